// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LETTER_TABLE: LearntTable = {
  scale: 0.05562,
  lines: `!	4C:RU~C
! !	UPRV?h"
! .	aLYRC;8
! a	=;J];YV
! die	0:DJia5
! if	CR8AA<h
! il	H_XB9D=
! je	@ARN]6T
! the	a6OPYBD
! to	jRD>A8@
! tu	JUV?8@X
! uw	CaLJFK>
! votre	@ZP^=BB
! we	KPK/@_[
! wir	8[I?Q_7
! your	PbABa97
! ¤	Y*9UUFC
! ⏎	6CQUCuE
%	HK:B2~B
% %	HRKIAa=
% .	EiX<2R>
% :	_<GBZE7
% a	RTFYQC7
% and	YeCH;@5
% auf	:3<G>p6
% chf	WUPZ1C4
% de	c;S@7^:
% des	<OMe>FB
% en	BOWJIa:
% fino	?ANA?Af
% gros	@PaAIMU
% is	XNL[@H8
% jusqu'au	3ES7X:i
% kort	XKXD<[=
% less	=@>DCj8
% mwst	K=V=UXO
% of	UNDY[>0
% off	)=:4=~"
% on	E9GB<iL
% p	BrT13E9
% penalty	lLNF;IE
% per	jHONH=3
% si	dMNHDLK
% skonto	hDF:I3?
% sur	W@@DGg;
% to	G;G>?a[
% until	>?C58;n
% ust	QFJ=Pa=
% ¤	RF=?BGm
% ⏎	ML9UCk;
.	OU;NWH_
. %	EHILSe>
. .	aOOBB8J
. :	C:TVJ:Z
. a	NaP9IPF
. ab	0VLNW<[
. accru	cKLJDKH
. after	IS]W;DA
. ah	KVNKVE=
. al	UU<NE]G
. all	H0SMa]D
. alla	IaM?=F=
. alle	;4W>QE_
. als	hTAE7Y8
. am	BmGI,=G
. an	a7KGG5]
. and	HSXCJ^9
. ander	WDVGRK?
. andernfall	OLcGAK6
. any	TLE/R5^
. anyth	8aUYDID
. april	FPFa86S
. aprè	aAZXD@5
. art	ES[MUK=
. as	mNKB@O8
. ask	_=PK?YA
. at	R@HDK^G
. aucun	NF1AjCC
. auf	lJ0AI>O
. august	PT<?YAT
. auto	Dp?K9E6
. avec	=FGJ_XE
. b	aQKX0;:
. bakker	eWHD9JC
. balance	-_K:pE3
. because	Y4O=_IX
. bedankt	XFFCS<C
. bei	VDZD<>U
. bel	?cLKHM@
. bent	KROC4Ga
. betaal	s;>>/IC
. betaalt	fGCIJMP
. bij	^:XJ7LN
. bitte	FBS&X^R
. book	A^??7aN
. both	aGHCIMQ
. box	U;DVIKZ
. brandl	kCBI7IK
. bring	^"9RM8a
. btw	N>aQRB=
. by	aOB<R6R
. c	NaST(HC
. c'est	JWA?[QR
. call	EdM:3YJ
. can	cK>03;Y
. can't	a8FADHZ
. cancel	RUYD:Q=
. card	;KC>XZO
. cash	l=E:2a2
. castellano	=^FU:HX
. ce	_3I;QT:
. check	V7DWI>Q
. chequ	gILGALF
. chf	a>>VGH;
. chi	aVa?E?(
. choose	BiABA=;
. ci	AE;a/@e
. claim	B5_fCI4
. collect	6;VLdAS
. come	A9EMX,i
. comme	WUaI?>@
. complaint	CGaKYM>
. con	DSFGfL=
. could	w3>083O
. customer	XEUA8Ia
. d	YES>FAU
. da	VPPYJ?2
. daarna	DN]V@AM
. daarom	[YC=7Y?
. dal	WPRDRH=
. damit	JXK@]G6
. danach	PWXH6R@
. danke	7^PJVHK
. das	EXJJV9S
. dat	JMGCaSK
. date	Q1RWMIT
. datum	JFAEbLH
. de	;TIKa?R
. december	UAOZAS;
. decorso	U^HMHO@
. del	HF>ZaOF
. den	Ja<NGRR
. dent	b@G=NL:
. deposit	FAKDPGa
. der	BCDGU>g
. des	P;<<Q[Y
. deshalb	_CPS<LE
. despué	;YU8;WN
. deze	RFFPTW>
. dezember	RMNcDK>
. di	LTOGaL7
. dial	@JD^76W
. die	:XMZdM5
. diese	=OMX1Ad
. dit	R.RSJFY
. dlamini	^:ULWJE
. do	A_K5IcD
. doe	IPcH:G@
. don't	-D^YN>a
. dopo	BUc@7GI
. dr	V5U>BBX
. du	JPJ_H9=
. due	a>LDX?9
. dès	UCaLDJ?
. dürfen	Y@CAE@W
. e	_OBN%?W
. each	QXDZBL@
. een	XKQP=ES
. ein	SaLJPR+
. eine	Ik=EDDN
. either	4RUKKGa
. el	UHICeC>
. elle	U>UC[CG
. en	aDR<DCU
. ends	F@FHCe8
. ensuite	KKU?T[6
. er	PR59H@l
. es	DPU*_>O
. este	;GaKXG:
. et	SJR>WCM
. eur	X8ESDEQ
. eén	KUIH@]C
. f	Jj9BFG<
. fall	9XSLWM>
. februar	JIT[?XC
. fecha	aIGV?LD
. fees	S9TE_I9
. ferreira	YI@QO=H
. fill	RC?AEDb
. fin	NSVLJL>
. fino	DJ[E?LW
. first	],]RPH@
. for	PLSNGX@
. free	:/D9ZXX
. from	XWTB92a
. für	UXaI*AH
. g	K;QZQGO
. gardez	@RLZVK>
. geen	S=T;BNY
. geht	c3[E?J;
. get	WII=:WW
. give	4T4Ah70
. gli	FFNLaLB
. go	Q=FBYAT
. god	8@IV@f<
. good	O8FIcL;
. graag	hAHE=FC
. gracia	GC<7h;T
. grazie	D>>?e@V
. gst	XIPDOI@
. guest	QPSJXL=
. h	>H<_]@M
. half	rJC91R1
. happy	<F?aV;S
. hasta	;Q>IcCO
. have	LTL<<?^
. hb	aUF=DJD
. he	D8CUHX_
. her	VCI?HK^
. here's	>9VQ_Q<
. het	HKBLe<M
. hij	R@ILZNO
. his	1:YCSDc
. hoekstra	HOB_OR>
. hoor	:^QIDK@
. hören	<Y]FEJ3
. i	=IX=JY[
. i'd	jNG:A@A
. i'll	G<Ob:;W
. i'm	MQ6kB6)
. i've	8NRJa4U
. ibarlucea	=WR;IHX
. ich	a=;X@IL
. if	LY]8G?O
. ihr	G@KB^ZJ
. ihre	L@^TVS2
. ik	d:H@VG7
. il	LJHaB<a
. im	RB]GH[<
. in	]0bBOFL
. interest	_GRM3>O
. iqbal	QUTKTK;
. is	h8PL<AF
. ist	ZS5_GF7
. it	Lg8E=2a
. it'll	.PKaX4O
. it's	ZNM4@?_
. j	[>N^JJ=
. j'ai	RB?RUIV
. jan	VDSJXE3
. je	GJ7XoC+
. juni	VXR<EU:
. just	MPJB?M[
. jänner	XJQO>KN
. k	IYDV@HT
. keep	;;<+acT
. kindly	^W]?=@6
. klachten	<HWFVHX
. kosten	>MC?[H]
. kowalchuk	TR@RWI3
. kowalczyk	SM?[9CP
. l	YOKaGL:
. l'abbonamento	9KKGNI]
. la	NYG=_>M
. laat	6<QB9?g
. las	VQXE@HL
. last	d?H8@OR
. late	LCKB?C_
. later	EKaIFDK
. le	[BMLD=Y
. leave	HKXU7:[
. ledna	I?E?bF:
. les	[FWC=FS
. let	<HRE+Mh
. lindqvist	TSE>WCH
. lo	Ua6HYH/
. look	QPRa8I9
. los	I=cKNRO
. love	;NOZ@D[
. luego	IOYH>JN
. lunch	?>EEJFk
. maak	pQ>>4F:
. mahnung	kIFJ7LF
. mai	FSK4IRW
. mail	f[M;7E8
. make	k^A6@;3
. me	oC?>,>K
. med	baC7KH/
. member	c8a=FHJ
. merci	UDP)c8@
. minimum	C<]KRYI
. minut	<LNJKJf
. miss	ZSGEM=L
. moving	M5kOLLD
. mr	W=WCBI]
. mrs	];AaP<8
. mulhearne	[V<TNC3
. mwst	MVK@[B6
. my	Hg925XG
. möchten	<ZTFEI6
. n	DWE?_C?
. nach	BXNW;HS
. name	?NIKCBa
. nandakumar	TGM^7C3
. ne	T@HZHNL
. new	GU52da5
. next	@^B+p59
. nicht	PZ@^BE7
. niet	=+R59g[
. no	4M(9oT]
. nobody	6YGXaAM
. non	"R9Rfaa
. nos	6=WLTDb
. not	TKpQ+K4
. noth	%FY]]IK
. nous	LZ6URBS
. november	Y4E[GXE
. nr	k:D;=D;
. number	_MLPAE<
. of	X:DPLDW
. offen	WC>[AKJ
. og	N:8_CH]
. ohne	bPOD:L?
. okafor	adKICG6
. oktober	EaB;WSB
. on	Hf[C3OC
. once	FaP=XC8
. one	B2H5KkO
. only	K;K]@UV
. onze	4BZZaLT
. ook	][EG<NI
. op	DXO9V@N
. opzeggen	a>VF>I6
. or	ZFLG=[<
. order	Bc@:=_/
. osei	FRS_=D5
. otherwise	a,e596V
. our	VHE+ca8
. owner	>LPLXOZ
. p	UYID9CT
. paghi	kE?B;DG
. para	L]k>,S)
. park	BHGFKCe
. pas	UI<T[BP
. passé	IPaV@>G
. pay	n.=+"i&
. payment	T<Z:>Ba
. pensez	Kg@E>HI
. per	]YWU+9.
. pero	a]6;=I@
. pick	@]BXDM=
. pls	eKA=H@=
. poi	NgN?18.
. por	ZMTHIL?
. postma	H:A>PCd
. pour	FYa20a7
. precio	E9SJFXY
. pric	F9[ICNY
. price	?8QH]ZI
. pued	EH0FYVZ
. puede	eNACMGJ
. può	O76ALHh
. quartal	TE=PNAO
. question	=APIaIZ
. quien	Q=aB7IU
. quote	ZDIA?J[
. r	hPFK98B
. rate	c=?DSB1
. reed	4OPMmON
. register	N>PWHK_
. renew	3{0D1E)
. renewal	F^VNJM?
. rent	BXZI:IT
. reply	CEQC8aV
. return	W:T9O@d
. ring	NaBN-MU
. rozeboom	TSDFF>W
. rs	aUW5P=0
. s	[K9IKXC
. s'il	OB@]CCO
. same	ELRU6E]
. sans	a_J1?[+
. scadenza	k8CACE>
. se	SRVS>LE
. security	>PK<Y_6
. see	2.M;kYI
. send	A1WE=ca
. september	a=PB0AT
. shall	<RGeOF;
. she	?XPBZIS
. shop	@SJBDJa
. should	UeKEIA6
. show	YeEC6S4
. si	MaQT;EE
. siamo	<SNDHa<
. sie	A3SOa?[
. sign	@XIXJPN
. sin	bOF@>DM
. since	<OHP^GN
. sinon	[SP;?IQ
. so	e%08NI^
. son	YaI>UD6
. sonst	QIV@8CX
. sorry	G:QZT/V
. stay	HhMB<D;
. stock	R+PGGZV
. stop	T:@ABS^
. su	CS<@YF^
. t	[@<GUXD
. ta	_V66Y;/
. take	QD@T]>H
. tasker	L>aSXJ8
. tax	7ZL_QK@
. te	=K;nX>/
. tell	-VJ1[NW
. termine	K]WLEM4
. terpstra	L>^DZJB
. text	NQ]:;^:
. thank	=2DI]O]
. that	CeKND]'
. that's	X6C@bVH
. the	NRANaEF
. then	BadD<>>
. there	MP9LSQU
. there's	,XPZb9A
. they	OAFSY.Y
. they're	WWGGV><
. this	7aWTaD>
. those	g]E?:C1
. ti	GA^[:H?
. ticket	OHP@]=Q
. tiene	aTLH>NC
. to	V?]"5^Z
. toch	I[QNJI@
. ton	=4SAa[A
. total	O>H[@FR
. traer	VC<EV>U
. traiga	Xa:>CF:
. tranter	C?Z?Ta;
. treasurer	]UJ7V:8
. tu	MV@a<3R
. u	BI7ZZCZ
. um	L:_?FFZ
. un	]RU>-SD
. una	b=?M[NE
. und	U<T:S=W
. under	WSNMNE:
. une	EYQI<WS
. unit	@dSE?@9
. unles	[B[58CT
. unser	3ENDaaB
. unsere	aHME8Ma
. until	WV=C7_M
. up	aTJJEK@
. use	Oj71*?J
. ust	a@^C@H=
. usted	BE>TdL8
. uw	RQL:ORP
. v	IVH%a:D
. va	b=QLANA
. van	KIZg:E@
. vanaf	KQG=AU[
. vat	PFG;RVU
. veit	XaTB=JD
. vencimiento	T@NISJE
. visit	<d@@S=M
. vom	Q8MBcG6
. voor	R[EYOL7
. vos	K=PXZM=
. votre	BRDGfAJ
. vous	5XT8_=R
. vraag	^Y?LFM>
. w	<NWCaFJ
. want	PfFJC>@
. was	XGAa>GO
. we	aVMOF?H
. we'd	PQ5526h
. we'll	5%YafFU
. we're	K=:US-_
. we've	^:I7aW2
. wear	X8FBC7d
. well	5PHhM>D
. wenn	XMUI9>L
. wer	XVa;2?<
. what	K?_DZLC
. what's	ZYIUCE9
. wie	H>l@HZ9
. wij	5NJdTCO
. wil	@[XG<H=
. will	_5[XGD5
. wilt	RZK>;PO
. wir	M=Ja9N[
. with	hAEEDFD
. without	AY]@?AL
. wolter	YVFTGA:
. would	sOQ0/>.
. write	a@XHEHH
. x	C74hI6K
. y	QZR<?EM
. ya	a;RJWK?
. you	?EGJd/d
. you'd	@KRIA>a
. you'll	/A/dc5I
. you're	@aIOI8M
. you've	V[@]ACB
. your	DX(SjEF
. zahlen	TAF:9Ca
. ze	dU<IDMD
. zij	PGQ@OHU
. zonder	[Lh@4G/
. zorg	XaG@OM;
. zorgt	HYP>UCA
. zu	XC@B]DJ
. ¤	o.GBUT#
. à	QZd6)7H
. è	a86:5Df
. über	aAM[>MB
. überweisen	i<C;II8
. ⏎	^Q@UIJS
:	XO@PT>[
: %	7>O3@mR
: .	b@HB@DF
: :	@%G"94~
: a	KHFDPEa
: ab	L;H>?[X
: account	?<aFXNR
: all	4TLXR@W
: am	L6Y1aA[
: and	5:TYCGb
: annual	9@TF_Ma
: apr	BBKEbKU
: april	.CaWH7^
: au	UB>VAHX
: august	6PBD>Li
: avant	^9EU9;O
: bank	KZK^DL>
: bis	>hP4=:Q
: biscuit	MeODRE1
: bitte	CTZI?IX
: bonifico	g?FS:G;
: by	a<?RM91
: c	LZA?>Ia
: c'est	BO>IQX^
: chf	QHXJXA/
: d	OXN<X@A
: dagen	WKEUKU6
: dal	eQ[:,8I
: das	DV_N5D@
: date	>]ECRFR
: days	iDaVG7)
: de	ZUHRC7M
: dear	8VM>fG:
: dec	a5GM?9U
: december	@Y=]<RQ
: dein	TUXFAI<
: del	MaKXOC:
: der	aMVI>N6
: desde	F_BF?F[
: deux	a>_H?NF
: dhr	?LPKZHU
: die	MAc@2DZ
: domiciliación	7KIEjOC
: dr	CPFV=Ca
: du	/bV<QE[
: due	-@]?kJZ
: días	F4^aJa(
: e	<]J>:FW
: el	=JY>aCO
: en	Z:XHLLN
: enero	YV;a3C>
: er	<UYYNK4
: es	GEI>GIb
: estacionar	dHKHDMG
: eur	^?GTV/9
: euro	fP=?T29
: f	-cI<OIV
: fam	<Y<2RQa
: familie	8P^WZFI
: favorable	FaGFHE@
: feb	b=M09ZP
: febbraio	TS?@EVL
: februari	aPKa*6@
: february	a9TW2AR
: fino	AZOJJL=
: flat	9]NV;HO
: fr	bIH9<BP
: frau	M^E;0a:
: from	2qB@%A^
: février	U;SKV?O
: g	7lB@XP1
: garage	^TH?QI9
: gb	=dBCTE:
: gennaio	W5^5BTZ
: giorni	R6]IAMZ
: h	CSHSK=Z
: hasta	_LUJ)V4
: het	WU@JUMD
: hi	SG7O[8M
: hora	G_BC9GU
: hr	D7XU?Ia
: hrs	<HVHQDa
: i	>8K^YET
: if	B9fGaH9
: ihr	<Qc]:E9
: ihre	QEMDaK;
: in	[QI<FAQ
: information	@[QOYN=
: it	B@UaD]E
: j	HXKNZ;A
: ja	1aZ>aD5
: jan	aW:[:K8
: januari	T3)[XNF
: january	VGGFM;]
: janvier	SHAAX:H
: je	VRIJ?KX
: jour	a>WMHR?
: jun	DLOKBNa
: june	Vi?-;<G
: k	TKHQ:CY
: keine	>]8=PEY
: km	FWHaAJ<
: ksh	WYIAZE6
: kwh	YHFEWM6
: l	^MDWAD@
: le	;aGGZ?Q
: lease	NXSIEL<
: lena	JEO;>Ie
: les	F@DEcFI
: los	A=QIXLa
: m	3]C,g<V
: maart	QTX:D;J
: mar	:D@HU_U
: march	1VR.@5p
: marcu	J=]YCIS
: mars	SQRB8HW
: mart	9FNaCLT
: marzo	HYKL<]@
: may	N:E:P8k
: mese	X<UHSLB
: miss	LSIT?DS
: mme	WRLF4PW
: mo	SCSS=BU
: monate	9>f?9BW
: month	?L_DAEY
: mr	BEFOX2a
: mrs	SGRFaT?
: ms	aQ]=??K
: must	Y^MOJM>
: mw	I_;=B^8
: n	Ia;UY@<
: net	kMOIANF
: niet	KYNKMH>
: nil	1OJXe@<
: no	^k+R7:T
: non	aQ<UP?B
: none	/1?;aRi
: not	q^@G/K5
: nous	_VF6QT=
: nov	=?MJXK]
: november	5lCHVG2
: nur	XZLK<LG
: nuria	gYEE5G;
: obermoser	h:UX8B9
: oct	aYG9MB6
: october	?d@H6?H
: off	=aJIV<<
: on	UaW:'9K
: one	AXSEK^;
: ore	LO@=;Ed
: oui	<[ZJaGA
: p	DJaa+;V
: page	>FNBEJd
: paid	BGN=aMQ
: passport	FKLD<Mb
: payment	iAL</CT
: payroll	?PGNaJ>
: please	a=:=[BL
: pln	c=CDRL9
: plus	:JOaM?=
: pm	GBa1_*P
: r	Y;AVO1M
: re	@3SPnG0
: rechnung	XC=CZG?
: recibo	dGBILND
: rs	XU<ZL>5
: samstag	T8:CBY[
: saturday	g6:7a.?
: se	?Q>7SA[
: see	^UK=PF?
: september	?aG:?DY
: si	ONYG;FS
: sie	SJ9aXI<
: smt	LBEQDKa
: sparer	@QH>XC]
: su	ZA>1WaI
: t	<WaOU>F
: tage	bI@Y5:M
: tan	VQJQ@MT
: ten	GHDBc?J
: th	[aIDYH1
: the	e[Q9@9C
: tischlerei	MFD:LE]
: to	U]DKH?C
: troi	N>UCNF[
: tu	UaU:5B7
: tuesday	Y<ICC;]
: two	T?AAM@^
: u	LO9YUW9
: uhr	Q8?6*Ju
: unit	XTPJQH9
: uur	X<AX<GY
: uw	7NdRNEB
: votre	?Va?MXN
: vous	-OJZaDS
: we	4]cPCN>
: we'll	9KZFaK@
: with	EDIDDEa
: x	^4AJM=Q
: y	@;HD=Gl
: you	=S>@RZX
: your	<dMA^M8
: ¤	UMAda.2
: à	ZBP;E9Y
: ⏎	ER?MO>j
;	LO]PX<E
; a	Z@_MBM:
; after	TJXT;AP
; der	O@WKBNW
; despué	<SKe<F=
; el	2L[HXIQ
; es	FJeI?ME
; if	FdUVAK1
; il	aRLVAM>
; it	B;Qg;@L
; la	iOJ<HI5
; le	LS;AaD<
; no	WOED@K_
; otherwise	^KaBEB4
; se	H7l]>M:
; si	NaEJSM=
; the	N^MJa<"
; u	3aHGHG_
; we	J3aCXGU
; you	ND=WaDK
; ⏎	NTRPJS@
?	ZAk44bE
? ask	aQLBTF8
? bel	[]=?<TP
? call	N*fOH?U
? cancel	?[[C<68
? dan	T[K1>SP
? dann	2P_;WX8
? even	SM]KAJ;
? geef	LCPa<IA
? give	VF]MKB?
? if	^VUICJ:
? la	e_;F<I?
? laat	5PZYMEB
? le	T[RE>LF
? let	6Q_ADBR
? meld	CSfLFB<
? no	2Hf:ZZJ
? reply	MFTCV@P
? ring	K[OCXC<
? send	c=GJX=<
? stuur	HSF>NE^
? switch	7UbF:;S
? tell	HB^CY@Q
? thank	hJMK6FE
? the	aT@D:QH
? then	JMOF]@P
? un	?OaGWC1
? we	_;N>4_G
? we'll	W_HG=N;
? yes	:YPFEWL
? your	AfMIKA8
? zeg	>9mICJ>
? zet	?AfLEKK
? ¤	PGIJZX@
? ⏎	J2I0>~F
a %	a@JD:]:
a .	FeDLV=G
a :	DJR=L6b
a bill	2@KXH_c
a bit	MFGWN?Y
a c	YN9QR8A
a call	]bT;9;1
a car	OSEaND8
a card	w888%<a
a cargo	QOT:WB<
a carico	F5I7f@M
a casa	QJI[:[=
a case	=8F>@m8
a cent	<VRIaC>
a certificate	JAKDUJb
a chara	PgEV=B.
a charge	_>eA;FD
a check	TG6j@B@
a cheque	SL@o&7+
a chi	JATG@b;
a claim	H]X1S<G
a close	MdKGJC;
a cobrar	9;HdVD>
a collection	kFKGBM=
a computer	@ZOHaH9
a copy	TITV0NT
a courtesy	<>[@WWS
a credit	<ZGXYA,
a cuenta	aFI8KEA
a current	Aq?MIK7
a different	GP[<ZGM
a direct	RCL?[G6
a disposizione	=YKN<DW
a domicilio	UVMZ?K<
a días	aUMJ>NI
a euro	5ETTV[:
a febbraio	HIaKDLE
a fee	AbB@<RR
a few	QPV<TMI
a final	V^ET>L5
a finger	Z0]C[D8
a first	CFGa?BQ
a fixed	V^RHCK9
a form	UNHY=JR
a fortnight	VXR5U9E
a free	MV9=Q^:
a fresh	9fD7IBQ
a friend	8J?@bd5
a full	AWI7BR]
a further	GPl@TE+
a gap	aE<K^F8
a giorni	e?UA<D<
a glance	@X[JDIK
a good	_8ZW?;L
a grace	K<dKEMA
a h	JMTZ9FR
a head	aEB9RZ6
a ingresar	mJL:9DD
a la	aBURFDD
a las	XGNJA>X
a late	UaKHMG<
a list	HCL@KMc
a little	;KCQ5aX
a look	3^?@WPI
a los	I5ANXCf
a m	DZK?WFQ
a mano	JZL@>GO
a medical	:bJE[F?
a member	[@OUGMO
a meno	S5gH7J9
a metà	XQBA;=^
a mezzo	S=eJENC
a month	/^aJLP<
a month's	A7DJ@Gf
a más	d1X]"=0
a name	7?JFFVc
a new	EsR6%6L
a nombre	][MH:J?
a notice	dXEKHLD
a nuestro	fEXF<J>
a pagar	r.C1L=>
a pagare	gLK?CJG
a paid	9RcFYHB
a partire	@]PHCLO
a pasar	fHDI<MJ
a payment	X4D=VBX
a penalty	lXQB4=2
a penny	RaPDB9;
a percibir	=@I[?FS
a photo	LIH>@@d
a place	i=734,a
a plan	URZHAO7
a plazo	4^A=7?c
a posto	)?AGsI<
a prepayment	m;KGD>:
a presto	K[@F<VS
a quarter	EAQKP_?
a questa	=VZY:F?
a quick	;fUE?@B
a quiet	bFIGGW7
a r	Q:YUSIA
a rate	kGL7AHC
a read	YCJA^K<
a refund	9GD,eZU
a reminder	IZB>RGT
a restrict	cKLLJND
a review	^UEC7@Q
a s	k@R?I??
a saldare	hLIC=IE
a saldo	HDI?bG>
a second	[EAN2aL
a service	>OZHDKU
a short	=OIZE@[
a sign	]<ODD>Z
a single	8c8S^NB
a small	eV?87J?
a special	YWDPAD<
a student	VGEC<G_
a su	+YXaO>I
a summon	fIKK=IB
a sunday	[CDAZK?
a suo	FAFiIAL
a tax	N=KDBaW
a tempo	IW8DUHX
a term	IJbJFJG
a testa	gCBC<A>
a thing	8USTRIF
a ticket	aWJHA?D
a tiempo	P5BB^HZ
a time	I@]HHFZ
a todo	_;:[E@D
a travé	D@XHLNa
a tu	=:a@UDY
a tutti	]2R<8JV
a u	aCOEMGI
a un	?XRTIGJ
a usted	PEaKDLE
a valid	P^KNHJ@
a voce	>N_KGKP
a vroom	R@IAOWS
a wait	GYTZIK:
a warrant	kBJE9@G
a week	DF<^OIS
a year	'Po8TP>
a zone	X?DE]C:
a ¤	<?UPJ]S
a été	S4.aWBW
a ⏎	?MDPJ@c
aalst ⏎	VTIFKW=
aan	SQN]=LD
aan .	VWEF9JQ
aan :	EGRPKa?
aan bij	PLD^>I<
aan de	SEH-SBa
aan euro	EVULEL>
aan het	XMD<YCH
aan huis	[FG@6G_
aan je	BBAbUIE
aan ons	Z9QKPAM
aan u	=HKg:HG
aan vast	E0^A;aU
aanbetal	_GEQ7E@
aangetekend	ZQPF9KJ
aangetekend ⏎	cKBLEN@
aangetekende	NLZLQL>
aangetekende brief	aOQMCM@
aangifte	L@ZRVG;
aankomst	>@ACYDd
aankondig	aFHFMJ@
aankoop	7[E<Y[7
aanman	Q<@BcJ:
aanman ⏎	dHIN;OM
aannemer	EBDGDFg
aanslag	O:FM_:4
aanslag inkomstenbelast	RJK^5HH
aanslagbiljet	_AAQKE?
aanslagnummer	YGDKQF@
aanslagnummer ⏎	^HHOEG@
aansluit	PD=DaM>
aanvraag	ZIBQ3;a
aanvragen	WBOHWN?
aanwezig	36DT??h
aanwezig :	7:@>B@k
ab	KJJ>GTY
ab .	AJ[H:?b
ab :	%V=5i<V
ab dem	EaRIF@U
ab erhalt	gLBICLC
ab februar	e;?GYA5
ab uhr	;+AR0Vg
ab ¤	33V1Kn,
ab ⏎	YW3MF5C
abajo	kEJF;K@
abara	EQNW4DX
abbey	K@CTFG]
abbiamo	HA8S[?a
abbiamo ricevuto	B:8A[I_
abbonamento	.kV1IY"
abbonamento annuale	0hXC9A>
abbonato	V7O>VAR
abbraccio	F2V9NA^
abbuchen	gCWE3JC
abbuchen .	fDYG6KF
abbuchung	bCZ5H?@
abbuchung :	OUO@UIC
abbuchung ⏎	_LOIBH>
abend	]=SZ;JD
aber	c:YCX;<
aber nicht	<eJMBMB
abernathy	^P@@QEN
abernethy	Q=^a8E@
abernethy ⏎	PB]Z?ID
abfallwirtschaft	X>G>WAM
abgeben	YSG=2?T
abgebucht	*IT3lBU
abgebucht .	*1F7kG^
abgegeben	71>S:>i
abgeholt	RT@9S;O
abgeholt ⏎	QU@:P<Q
abgelaufen	[7ABXHU
abgelesen	T=3;dHL
abgerechnet	f1:W894
abgeschlossen	%Q^@rI7
abgeschlossen ⏎	0JSEnMJ
abgestellt	A>FGFHf
abholung	6NLaXBH
ablauf	HcL>I>?
ablauf .	:YeG@J6
ablauf :	EfBJFN=
ablauf der	S<QK?Ma
ablauf des	YR?KJGS
ablauf uhr	BeLHFG4
ablauf ⏎	AOJJZI@
able	Wc;O2O9
able to	Wc;O2O9
ablesung	A7PZFEa
abn	NKUNYH8
abn ⏎	NKUNYH8
abo	RSaMIC.
abo bis	J@cNMNB
abogada	dBBKBOV
abogado	^AOJ@NY
abona	T554l@2
abonada	=]X>ZH6
abonada el	@a@DUJ>
abonado	8cFTO?N
abonado :	?[;MFI[
abonado ⏎	CUOTaJ@
abonar	Z<?.Sa5
abonaremo	8?Pl5E=
abonará	8GFa9=Z
abone	kEDB4KU
abone el	eJKIBNJ
abonnement	7pa*D54
abonnement est	@NaKTFL
abonnement loopt	KUPLUN>
abonnement op	B7fI>HC
abonnement se	?aNJCJ?
abonnement ¤	]H@CKJG
abonnement à	HUUJTI@
abonnement ⏎	IYZG:J5
abonné	TMg:;FD
abonnée	AS]LFL?
abono	RaKa(1P
abono en	ZDLb:I>
abono joven	?m6CCB8
about	"Y@OX@m
about .	Z<JO@YT
about a	<aSW>>I
about february	3@K>d@[
about it	a>BUGBI
about march	<@ZYEXQ
about our	hFKAIM8
about ten	M<OHHFf
about the	)CGdI6f
about to	.]QV76O
about two	CX<BC@_
about your	=pSPL:"
about ¤	@Y9?@La
above	cWD%BWD
above .	dDTD>IP
above the	ZDC8<WV
abr	B<E?:aQ
abrazo	5RP:Y7^
abrazo ⏎	;OPEbEO
abrechnung	WF4]F=G
abrechnungszeitraum	SC;YXK:
abreise	>HKCaGS
abril .	eQMFIJ3
abril de	G[MK>AX
abrimo	?KGKLaQ
abroad	8a_V>T>
absagen	7<RWCJb
abschaltung	eEIF=KH
abschlag	W7C,fE7
abschlag beträgt	_D>ERMC
abschlagsplan	8GEAlIK
abschläge	L;G]O?J
abschläge ¤	TG>VOIA
abschnitt	CFC:9=h
absent	U6W9@XR
abteilung	SX>GAFP
abwasser	^LNV:MF
abzug	mDKK,>P
abzug bis	kKKE;HG
ac	a=L=DEg
acaba	8fQ9S9+
acaba el	<aY;891
acacia	5OVU5ZL
academia	f6<LSQ/
academic	K6=X;Ad
academic year	N:=Y=FT
academy	ZPCX;?H
acc	b;D9T>B
accept	F"XfcT=
accept .	QJX^;H>
accept a	GE_ZBJ?
accept by	;ILU?bK
accept it	T;EOI>^
accept that	@FLaaL>
accept this	:IG@R_V
accept your	=;A[cG<
accept ¤	iGKD?CD
accept ⏎	HDK[VD>
acceptance	=;I_G^M
accepté	WRB:MDR
acces	LnE:N64
acces to	XUTDWJ=
acceso	Z]NE9H:
accolta	R<D]OI;
acconti	fBF9LJ;
acconto	V9@CYA7
acconto versato	SKM@VKC
accord	BDCC8b[
accordé	QXCa@M?
account	N0E^g>H
account .	>_B^])2
account :	G8K[XAL
account and	6?SOaaL
account are	?XU]9@E
account as	[8DaHJG
account at	CV=J9Ib
account balance	3@J%sEF
account before	ZLWB9W:
account by	aA3r>+"
account clos	F>JVaF?
account ending	L=W[NGK
account for	[NS-U<G
account goes	iCM?@L>
account holder	a:K@7Gb
account in	IFJJX]:
account is	I,6EnLJ
account number	TNF."Hn
account of	C<K0[>a
account on	E2DVmJ6
account ref	eJNK>IH
account statement	AEHD=Kj
account that	Ba@^@I>
account to	n:F?7C<
account up	fEFRGK@
account we	A>>_TNU
account with	Z=M9TJL
account within	IJL[PL>
account ¤	jGJP>F.
account ⏎	R>RD:4l
accountant	YXL:HF_
accreditata	6IJgUKG
accreditato	7@Di<JH
accredito	1=Bj/BO
accru	[AIQ7EP
acct	a4:>b;,
acct ⏎	aGHLKDC
accu	S^H<O?<
accuson	ADPEdN?
accuson réception	ADPEdN?
accè	IR[ATE:
aceite	L;A=QE^
acequia	aG]G7JC
ach	;<dQ<K^
achat	R[H8OT6
achebe	RRRKW;C
achebe ⏎	V<J>XEY
acheté	;aJ@:X=
acheté le	FbHIDEG
achetée	6b<K:]6
achieng	a?F>EYH
achille	:IQG_FY
acht	LTHNaV8
acht weken	?ZLUXGI
acht wochen	URHL[L9
achter	OL<6aVG
achter de	GVHAR[7
achterberg	IhCEIQ0
achterberg ⏎	JbHONA;
achterkant	:T>C]FV
achterstand	U_BI9NI
acknowledgement	<KL<]Lb
acompt	R>=SYB=
acompte	]:;a8L:
acompte de	RGHY3VB
acompte reçu	aJLV4LF
acorn	R7APT;W
acorn nursery	??F<aD_
acqua	kFG<5AV
acque	QDJFZL@
acque del	QDJFZL@
acquedotto	A?CfO?T
acquedotto del	JGIdGD:
acquisto	[^E.5@]
acquitter	wCEA0G?
acquittée	*ZA2vA;
acre	YgF<;G9
acros	Y9F>;aQ
act .	U=IK^NI
act for	J;J=;_]
acta	>6B@WEh
acta de	=>HFWKa
acte	RLCV=VN
actif	R^PD>HH
action	@0@a]F]
action is	=F@AWIa
action need	9HLaUHC
action ⏎	<ELRBMc
activa	8L[D[IQ
active	]dF>FB/
activity	F@C<FQ^
activo	=]JIaMJ
activé	F4fGYAF
actual	Q>mR,DL
actual :	I<eJELD
actual ¤	a?DIBNV
actual ⏎	a>VJ?Ka
actuel	D?aKGIY
actuelle	@?aJ@JW
acuerdo	I?PN^JG
ad	M^J:GKO
ad adempiere	dJGJFNI
ada	If?E4HP
ada lovelace	@iAH7LB
add	sE>;1_:
add a	H>GT?aG
add ¤	f?A?K[7
adda	E>_I]K@
addebitata	;=iJYMD
addebitato	/VEOgHB
addebiteremo	>FhJGF?
addebiti	7I;A[HX
addebito	7,b5v?4
addebito diretto	L;BBaID
addebito il	>>dHQIF
addebito in	IIUAbF:
added	f?UW:AA
added .	fJMI=IF
added to	cC]S7H:
addition	IGM@IMc
additional	aBB9WC@
addres	,a2KIa_
addres .	<IFLaHU
addres :	TCGBLJa
adempiere	dJGJFNI
adesso	a?dC@M=
adeudo	aKJIOMA
adeyemi	EKFOdPH
adeyemi ⏎	?PKDcKN
adhérent	QOOLST6
adhésion	@QaHSL<
adicional	_?TMROA
adicional .	Z@TNUOC
adjust	7,Jab<R
adjustment	F=QKaGM
adjustment ⏎	@JXJ[OU
adm	UHML]L>
admin	b@?NME?
administración	R4M5cDL
administración :	DIDKeLO
administratie	VVL>SF6
administratiekosten	QII<YLE
administration	NEO;6Wb
administrator	QEPa9FD
admission	Y*;8WN]
admit	S[@<97N
admitt	D9HEZ>_
adre	WWL>5FQ
adresse	T@XB[G=
adresser	I?aFEKM
adriatica	Z7DRG@Y
adult	>h1]OK<
adult ⏎	5UHQXTO
advance	ZNa^?35
advance .	MFeKEL?
advance and	T>a[KM@
advance on	CcEEXJ8
advice	.QHx-:>
advice ⏎	%LLw,?G
advise	IaI?<HG
aert	AH;O]>M
aert ⏎	DK<4_?P
aeschlimann	aRUB:M7
af	6dO2a/J
af .	MTO*T8U
af op	;g@;W>D
af te	b7P?TD<
af van	3[Q7ZJ<
af ⏎	6Z:>6D_
afbetalingsplan	eFCNDOJ
afdel	9NZRaJ;
affect	B97=>Cs
affect .	97D@BIo
affitto	eEN>2DI
afgegeven	CaFAKCH
afgelopen	LaOO=I=
afgeschreven	_?ICAIQ
afgeschreven .	bCFF3LT
afgesloten	a?=BKDa
afgesproken	EfHL;L7
afloop	TZTM@KF
afraid	?]a]7H3
afreken	K=HWaF4
african	ZKKS?NL
afschrijv	*;f>bAI
afschrijven	d;=<VF;
afschrijven .	a<?=WF<
afsluit	_CJEQJ;
afspraak	;ZGDaDO
after	cbJ97NF
after .	JQD<IRa
after april	KaTA;;S
after days	C6aaBIL
after december	XNIV>a1
after due	iJMD=NC
after easter	KTZJSG8
after february	Da?>?WV
after it	aSIFAME
after january	JKA7GfA
after march	a_63NT<
after that	Lg[;*@M
after the	U<XLNKO
after this	YHX>MQA
after which	PaJCQI;
after year	9^JE8ZO
after you	U@aJNE4
after your	]QCSI<M
after ⏎	J^@>VY)
afternoon	HTF6O9a
afterward	RSM96DW
afterward .	a?:>?=d
afvalkalender	@AB>R=b
afvalstoffenheff	JDE7cF=
ag	T=EAVGZ
ag ⏎	RM;M]PJ
again	STH9O1a
again .	Pa[RJ@8
again before	8aLC[KI
again by	7=>VTGg
again for	PR]GAI>
again from	:9H=9Sj
again on	PXD:GHX
against invoice	9[KVWK?
against the	4XUGGMa
age	A?I7FTm
agence de	L?][EZ=
agence du	:FS7R>a
agencia	d>4[7DH
agencia tributaria	AKLdDL?
agency	PHCTQ6T
agency .	fEIEPL7
agency ⏎	JPHWS9K
agenda :	^XQMBL:
agent	NDFTNd5
agentur	@JQIMNa
agenzia	fCITFD3
agenzia delle	SHGb9K@
agenzia di	P?YCXKH
aggiornamento	?aD@>FS
agm	bBIGA9S
agm on	aP:NR@I
ago	@bUEB;?
agosto	@_XFFFG
agosto .	LChOKO>
agosto ⏎	;aFF@FQ
agre	RQ7d2&T
agre .	-H@TQBf
agre to	FZIKP?U
agree	bE<MJPI
agreement	8hY<H2P
agreement .	^G[GFM@
agreement come	;fRG?K:
agreement has	D>aC_OE
agreement is	GYW>aJ2
agreement sign	9SEG?G_
agreement ⏎	=eH,34[
agréer madame	>TJITNY
agua	A3JhT<E
agua del	:KHhHJC
ah y	ISZHID:
ahead	KFW<UFV
ahead .	:MVOVGU
ahead of	F4[<]E[
ahmed	C_DJDZ4
ahora	W8OAXJT
ahorro	;UDS'>f
ahorro ⏎	:aR><FX
ahí	NVQBWB7
ai	FGR>X>Y
ai genitori	a>PFRJ>
ai sensi	TIUL>MX
aid	@b:@YIJ
aid at	InKKIC/
aide	>CEh6SO
aids	B_IEOV=
ailleur	@_NLLJC
ainsi	L:_LHWE
air	TQB7JLT
aircon	]XTH@K?
aire	I4M9YA^
airport	=LGIfGE
akela	cC=;Q>M
akkoord	MA>CXE[
akte	C]F<bH>
aktenzeichen	?@EaQDS
aktenzeichen ⏎	HBJ]OD8
aktiv	@aXA@@A
al %	JHLB<bD
al .	D7I[LXW
al :	]LJF4Ja
al aprile	^^HH;D7
al año	=<^AOHW
al banco	WVOAQF=
al betaald	cZ=O9LB
al cobro	<fU@FL8
al correo	O:eGGL=
al corriente	L8?BNEa
al de	GW>O5]U
al dicembre	@9FOSAc
al día	VC;AQJ]
al e	G@VN[NE
al een	EAPJaLH
al febbraio	EXQ1)aP
al gennaio	IRHI?/a
al giorno	<bSHDKD
al giugno	GZLEaE0
al luglio	AbLGDI9
al maggio	9EaD<GY
al marzo	MKX>MKQ
al mes	1eSO53E
al mese	,Lc].W&
al numero	3>VGdF3
al per	[>F;;C]
al più	J.Ta@BR
al vencimiento	@]XJ@L?
al ¤	AA@:I=g
al ⏎	WXGD-*b
alameda	bDCJAGP
alan	CQDW?F]
alarm	AjP-J2D
alarm monitor	IWRHHK;
alarm ⏎	@LVB=A]
alarma	PLWKRM@
alba	<XRJBIY
albacete	SSKU?X<
albert	VLDD]K>
alcun	4ZH;RG^
alcuna	;[BROMZ
alder	eUJ<.<T
aldou	^KYQ;@@
alert	>CGFXd<
algemene	XLOY=DJ
alguien	Q5Pa8KT
alguna	;9_LZNT
all	+EBS[]W
all .	HI?L?0i
all at	ZVISW4,
all day	ARIHC@_
all in	V>]FBTI
all member	G?H<VG_
all of	>.TXTC^
all paid	4W@^R9@
all set	E9L>@If
all staff	8^<_<CJ
all the	TLMRQQ=
all your	GJ;/cYB
all'ufficio	T=XHEIX
alla	Fe;JE2[
alla scadenza	4aKKcMB
alla sua	L=HA;Ld
alle	B7P5QSm
alle .	BWO8-9g
alle gute	?=JZ;Fa
alle in	A>FIXF^
alle ore	DKID>Hc
alle stesse	HAhMJL=
alleen	8>K5ZU_
allegata	k:VG5KB
allegata .	fFCL>NF
allegati	fDI>>LE
allegato	z;@;2EH
allegato .	kKDJ@JI
allein	DaKLHK;
allemaal	ZNEH@IW
allen	e8[?EH?
aller	=Rd:?KQ
allgemeine	@KAA[GY
allo	RK<7Q?[
allo sportello	IML<THY
allocataire	SSAO:FU
allocation	;MG_<JV
allora	;aNJALJ
allotment	LZ_II9E
allotment plot	UF^GKJ;
allotment ⏎	@^OZ+CS
allow	D^=eA4J
allow until	=ALj9E?
allowance	CMOqC=%
allowance ⏎	LAK^WF9
allée	HXHaJK<
almacén	KCMLV?W
almenara	6XG?gG?
almendro	a=LH4H_
almeno	I:nJHJK
almeno giorni	HJaNFME
almost	4p:7]?4
aloi	aSR=1DK
along	OgPW0K+
along with	MaM]9I8
alor	]ZW<7B3
alpina	LNW@=Ga
alquiler	UFS6KFW
alquiler del	hRBG@KA
alquiler ⏎	[TICMK@
already	F7;TWS]
already paid	aSFQ5EI
als de	S:TWOK<
als gegenstandslo	WED=aGD
als je	8I[B<ZM
als tage	VCL^>OF
als u	?]gQ8A*
also	qIWNI2*
also bis	YaQ:=>2
also nicht	IO7^YMG
alt	9<C4n?:
alta	CaGM>IT
alta ⏎	KV8[NBK
altdorf	]IPSMH=
alten	1CTB?>f
alter	DQH>RJ[
altijd	N'Y=ABa
altiplano	DBYUYL>
alto	W=ALGJ[
altogether	j;XG:D<
altri	CJ^IU9H
altri dodici	E=iNLM@
altri mesi	9Y_D:A9
altrimenti	]JO9PS:
altrimenti il	SO?@RZM
altro	;G_K]BE
altro .	:;FS_KZ
altro anno	=2wI;J8
alumna	JIOWX>A
alumna :	WDGAVF<
alumno	l<K:EDD
alumno :	R@HCXIR
alway	HI[VA7Y
alway .	M1aSHA[
am	<S;RNAj
am :	=gFNF8C
am and	9AR;>Ao
am auf	DBHd?KD
am aus	L_DY>F>
am b	8nI<AI1
am bei	CTRGaMC
am dienstag	99UBD[X
am donnerstag	>QTGEJY
am ein	DDB>ZH^
am in	@<XJJLd
am ist	@7V?]JV
am markt	XNW?Q>E
am mühlbach	UGJJ@N]
am on	Ba<7IYT
am pleas	>SMRNHX
am pm	OIJg:8B
am samstag	UEY@U:I
am schalter	aBKB;FW
am see	IUP=^G7
am seine	IaFKGMA
am tag	:bYFDH9
am to	E1@G7Mp
am um	^M6M.DT
am und	aSOH?LC
am von	4-J2nGa
am ¤	PBK7aB[
am ⏎	H^:@QCS
amalgamat	W<D6a8N
ambulatorio	a/67F<a
amend	<?dEEKZ
amende	FFUCX^8
amende forfaitaire	eHGKGI@
amende minorée	fIFJHF@
america	@]KCJWJ
america ⏎	KaMNML=
amica	SR?YQF:
amici	5]PE@WR
amis	X9TZHA=
amm	_FFF?JT
amministratore	RDQ@?G]
amministrazione	V:W@ZF;
amount	GAIkWA;
amount .	bLLTANB
amount :	3SZ[L<W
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
amount ⏎	b2@Y?LM
amparo	1a6XZAL
amrani	V[XT6H<
amrani ⏎	ZYRI=KD
amt	aJQW(V/
amt für	NTC_8>7
amtsgericht	a@HSNEE
an .	EH[YZ9?
an account	T[;;;[=
an alle	[YK:45L
an au	D?IKaNF
an das	I<YTYG7
an dem	T4ZRKHT
an den	I4BJ[F_
an der	PXE<N5R
an die	HR?ZS9Q
an dies	:DGHIcQ
an email	D>aNMMS
an end	KZPLI7M
an engineer	CRVGE@X
an entry	K<NMMMa
an envelope	cKH]DG2
an estimate	K@TDCAa
an hour	;<=R5]c
an ihrem	<g:V<F2
an initial	eHNFGMI
an instalment	bCXEKOC
an invoice	O=F@LaK
an offence	EgNICCG
an sie	7>Mj>D<
an uns	TYCDYD9
an ⏎	M:bENT9
anbei	bEM=KED
anche	?[bBFMG
anche per	=5hB@GN
ancien	CRFB8Ic
ancona	JUDT@HV
ancora	jECAX<9
ancora fino	A9GJfI<
and .	U/QRG<X
and addres	G>LEGHh
and after	>]XFE]6
and again	K;R>a?N
and all	?DPZ_7D
and am	DGQ??Ef
and any	]I>YPHA
and april	]>@@/SX
and are	ZNWPSE=
and as	>]]MAM:
and back	J>I>SYU
and benefit	<FHLJIb
and bring	CaND4:Z
and by	P^IJET?
and can	X9DC?Hj
and collect	=0ZDaMT
and come	_BC7T>S
and content	??W[ZK9
and cost	K=[UR=L
and december	Q-KHN7i
and don't	[3LGUV5
and ends	:f1EXDS
and february	"@:5Uag
and final	TSCQVB=
and for	7X:FTH_
and get	5>@+4uI
and go	]>NC^J9
and has	f>SB=HP
and have	bV5G5SJ
and i	]CO[6<I
and i'd	AYYY=GG
and i'll	W.IgLX.
and i'm	mHD>AF9
and if	X6[A^=6
and includ	X^e08A+
and insurance	:VFECXY
and interest	f]Q56E1
and is	d>jU%8M
and it	X@LLVIP
and it'll	CGZSD_:
and it's	QbSQ8F4
and jan	bEM;6^@
and january	G->L1Vf
and june	83bFeL7
and keep	ILWE?a9
and last	Ed<GAML
and let	:_LYKGI
and look	X>SHHYI
and mail	RcEC;HF
and march	73O*SSu
and may	Y9WB@_G
and mr	aUC04:M
and mrs	>Z?OWRI
and must	IUG[IZ4
and need	X3R6;@g
and never	kULC5I>
and night	WWLKKT9
and no	NdG2QS<
and not	T[O593R
and noth	UA>U_=M
and november	Q7GUWCT
and on	J>=[C>[
and only	I;R[YAS
and open	KAIF<Ef
and other	E<WKLLd
and paid	D=HGfEH
and pay	UJK1)fD
and please	OB]ZJK;
and pm	>GTHIIb
and re	R=[F7TV
and renew	H0bMBKN
and reopen	;>YCVYa
and return	QR789X^
and roll	J9gNMNB
and runs	6eVGRK6
and send	Sa?([4T
and shall	9QZZBJS
and should	5BHuO77
and so	XcHRM>%
and stop	;VCI^<O
and take	IZL_NN&
and tax	DGMFKJc
and tell	6Q>UQ?]
and that	NCV=Y;Y
and that's	8bCTa9%
and then	VVT@S-H
and there	@AGKY@]
and there's	B;M?JRf
and this	M<FJdKH
and two	GYO?^B:
and we	UX]T>FA
and we'd	Tf>F>M9
and we'll	N;N@+uD
and we're	;>U^@Fa
and will	%:Vf[NZ
and would	f<ERFI=
and you'd	P[R@@BN
and you'll	=W[?-F_
and you're	IWZa/;A
and your	Vf14VDE
and ¤	_8j_;21
and ⏎	gHL;G:I
ander	aDZ2F;I
ander wordt	VAeDBMA
andere	SLK>[DJ
anderen	IJ9@aVT
andernfall	]W[=8A0
andernfall wird	OaTA>J9
andina	aDOX5IS
androhung	dKBLEOL
anfrage	I?[CBa7
angabe	HCDFKJa
angaben	B?9>SKb
angeben	eEJDLL<
angebot	"H4/,xM
angebot nr	.5D9;kZ
angebot ⏎	9AD?@g>
angekommen	MCHTaC.
angekommen .	UH6WXF7
angela	@C[JUNV
angepasst	DPEY]I:
angler	AHKB;<a
anil	UTI<SAL
animal	]dG806I
animal servic	?eJGDEB
anja	QP?YWHF
anke	aY@X%?Q
ankündigung	cCFH@JW
anlage	aWIV<NE
anlagebetrag	4fW@<S8
anlas	LF[GYN=
anmeldung	?8a9T]O
ann	QJD>JAa
anna	<cIG@GB
anne	aSHL5CT
anne ⏎	XaLW<L@
anneke	>@@;X=c
anneli	aa-O@C@
anneli ⏎	O_BQS9A
anni e	IBdOJOJ
anni ⏎	GCaG?JZ
annika	IYE>B5_
annika ⏎	[YJT>DF
anniversary	S_LNJL>
anno	=:iAYQJ
anno .	J?iCTG1
anno a	OSTJ=Y=
anno e	LYLI@KT
anno in	HGaZ;L>
anno ⏎	G;LBX@Z
announc	T;C[FWK
annual	BKR6PEf
annual assessment	iLMIAL=
annual benefit	HFL?ILa
annual fee	f0G8YY)
annual general	>OYDGL[
annual leave	@YBdBK4
annual meet	L9@:IBg
annual multi	BaRKKK:
annual pass	PeSG><<
annual premium	QIZB7LX
annual rent	OaAFAKG
annual statement	4AF62Et
annual travel	BL9LAXY
annuale	KYe966,
annuale ⏎	3]aH;GD
annuel	RbT=NA3
annuelle	QFW0TMT
annuelle :	Z4^5RCN
annuelle ⏎	9=UG@Gd
annuity	6LMi@LJ
annulation	<:?VNR]
annuler	@RIAHaU
annuleren	U?IF.Bd
annullata	:A>?pH?
annullato	;90ee?5
annulé	6/TadCM
annulée	F:=7cBN
annulée le	8LMHeNK
annulée ⏎	5KIGkKD
annuo	<RcDJIN
annuo ¤	<>bKVMJ
année !	?<VC?Gc
année .	JZYIQI3
année et	@NWLKMU
année ⏎	VC>VNKU
another	@an7L1=
another insurer	8Y>K^J:
another month	>ImJ>I7
another one	WGQEaC8
another season	?aVLIKB
another six	NAaMKLE
another twelve	P<eLJM>
another year	NDf;E6I
another ¤	dLGHHH?
anouk	UZKR=C7
anreise	GA=:U<b
anruf	=][B?Y0
anrufen	F=ZHKKZ
ans	=a:_<QZ
ans .	<GN]YUK
ans ⏎	@XI?1Na
anschlus	]VEFE[:
anselm	BYNV^B8
ansonsten	?AcFDa=
answer	BFLK2Ph
answer within	UP[LHK=
ante	fLVU"IF
ante .	QGA:XAa
ante de	hK[J6E6
ante del	cFRY"MI
anteil	R3Q9^7O
anteil ¤	K@=?e?=
anterior	^LO6LOI
anterior .	_BP@OI=
anterior ¤	WFUASI8
anterior ⏎	NKNE=N_
anticipación	NPcH=J7
anticipación .	SVRKGL@
anticipación a	AGfONOG
anticipato	VFXIPK@
anticipo	PGg<QE6
anticipé	Z_>MEHI
antigüedad	@BHbUJ9
antiviru	.^]D3Aa
antrag	<W>^D2T
antrag auf	Ma8Pa<+
antwerpen	Y;K@8Gc
antwort	:EQACBe
anual	hDf7>;1
anual de	[<]LBK>
anual ¤	9Z]FRH;
anual ⏎	>T]LHN?
anualidad	:FeMDMR
anula	CGTWXM?
anulada	.68TlBT
anulada .	7IFaaMC
anulado	=D<@mHC
anwesend	=ADG@Fe
any	9O>=ToN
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
anyone	N8@MAjJ
anyone who	J2LS=aR
anyth	FD=QX?Z
anyth .	".@?gBm
anyth and	E8@b9N^
anyway	I]QGAN>
anzahlung	f+4WID"
anzahlung erhalten	[CD[D?9
anzahlung ¤	UE@WY6<
anzahlung ⏎	LAHBaD@
ao	@FRd<LH
aoife	MP_TOD9
août	I^NQU=;
août ¤	OHF[IF?
aparte	I>OEaI:
apartment	BVW@MSL
apartment ⏎	LJ]F@FR
apellido	CbB?8DP
aperta	kE=@1CE
aperti	XNBM@^@
apertura	A@^FYW@
apk	2c9CECW
apologi	4FL^SG]
apotheek	P8HPVFD
apotheke	8F=c:[?
app .	NMUc8JA
appareil	8V^H=ES
appartement	bE7SR<3
appeal	CE9"lMS
appeal .	MUG>IaM
appear	U,@5ZRZ
appear on	a8O<[C4
appel	c@Q9QE@
appel de	jGA<KG0
appli	OaUBO]0
appli .	WM92<aJ
appli after	BeKGDJ@
appli to	^LK>I]9
applianc	BIES3XX
applianc ⏎	9HHC;Z^
appliance	5j>>XA/
applicant	+;D[5Mq
applicant :	7>Fa2>g
application	JP;N*Hh
application for	gHJ2FFD
apply	AURL8aK
apply .	5:cWNc@
apply again	]GC?BJV
apply for	SaVV/5;
apply from	M:BBK[]
appoint	5:VHIFj
appoint my	;@KJJGh
appointment	D?C/"Sy
appointment .	A>KHDGe
appointment :	aIMH?FQ
appointment is	EEFJEHe
appointment on	B<LG:Kg
appointment ⏎	GDHLILa
apporter	_=EGDFZ
approv	2=CvKTF
approv .	B6CUC[c
approv on	VQIW;IN
approv ¤	3ALjUB9
approv ⏎	6KGlP99
approval	I^DPPX8
approvato	H@B<QGb
approve	TOFA@Fa
appuntamento	CMLH<Ja
apr	NE7HJR]
apr .	5HHXSCY
apr jun	j?H@FI:
apr ¤	ZHIWEE<
apr ⏎	Sa=6RKH
apre	<V_K@H=
apreciada	O@TY;MT
apremio	dGHJCLG
april	GORO=8c
april .	0XaQL:U
april :	+CF8pGc
april ;	a;IDEXF
april and	=;R0hZH
april at	K7]IMM]
april en	KYQKUL8
april if	8EVIDM_
april in	;0UDIZa
april to	;DAY<Ue
april your	@IZW1DW
april ¤	]4IQE9O
april ⏎	?SVO,;d
aprile	9VV6=Na
aprile .	@ZVA/AQ
aprile e	NMaMGN@
aprile ⏎	FMQCU];
aprobada	MIQAZL?
aprovechamo	G@[OYOL
aprovechamo para	G@[OYOL
aprè	a[NV@G(
aprè .	@ARJ[IS
aprè la	cNRM@L@
aprè le	EoDIJ>&
apt	IRR?RKT
apt ⏎	K@LDRM]
aquarium	QGA<QIV
aquarium .	PJI=EJW
aquí	VCS=FYO
aquí .	_Q@H?a:
aragón	<?RVVLW
arbeid	XZ;BT4F
arbeit	GT:OMEY
arbeiten	JP;CEGc
arbeitsprei	9eO4N9J
arbeitsvertrag	>i<>AHG
arch	L@EHRKa
are	VYI=>HY
are .	JBTNP=Z
are a	CO?;O]R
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
are kept	VVODB<S
are no	8Y88a7T
are not	IF]O_4J
are now	]>]EBFI
are on	Q']6S>b
are over	GcE?X=9
are paid	ZRD;Q@L
are payable	V;QU4?O
are protect	6_>@<@[
are ready	SOJ7T:Z
are requir	^OBW3?M
are review	FHaOXO;
are send	;;Sb?VJ
are still	LFSL]W/
are the	<8Za@D^
are to	FFXh8BA
are up	Si?LCJ8
are you	8VCG=b<
are your	YCY=MIR
are ¤	i=>0^J*
area	=DUV2_^
aren't	K]@CY>G
arequipa de	;KYGYMN
arequipa ⏎	[VKG1EN
around	:FIETHd
around .	VSPJ@CR
arrang	aQ@3;Aa
arrange	Ha>BSCN
arrangement	OD<RaR2
arrangement .	B;GX^U;
arrear	f.CZS<%
arrear of	A@MNfIA
arrear ¤	cINY6J;
arrear ⏎	dKLDCMC
arrendador	UUTJ@MG
arrendamiento	@[TJRL7
arrendamiento de	BQXLUM@
arrendatario	AURMWN@
arrest	@>HFDbV
arriba	IaLH7UJ
arriendo	EgRA8G-
arriv	7?Hca"Q
arriv by	V8EO2C]
arriv on	-P8Pf2H
arriva	9H[eI??
arrival	C2CW07m
arrivare	]<MB6DW
arrivata	U8LQUX4
arrivato	JQ:PYHR
arrive by	Q8Cb6>C
arrive à	;cN?<FO
arrivera	C[O]@M>
arriverà	B;G^TJX
arrivo	I::NM<g
arrivé	E9GX[GQ
arrivée	5MHHOUZ
arrêt	P6]HFB[
arrêter	M9oM7>5
arrêté	MCHD?Lc
arrêté au	MCHD?Lc
art	OMWF?BV
article	TQRC=FS
artigiani	B=RRGCa
artigiani ⏎	NME@:G^
artikel	GSQR=]7
artisan	GE[IVU@
artículo	?TWMRKB
as	Y3FDg<Y
as a	D;NTfGG
as agre	QV=W@>K
as alway	F)aaECX
as at	B;F,1Bs
as before	J%>7l9Y
as ever	A=[LHFb
as it	R,OYO:[
as last	S[@H^H4
as long	?NW:W5_
as much	?aIGBEQ
as normal	=;D@JJi
as of	T@W7aX;
as on	D<LC^LQ
as per	[OU6V=B
as request	J2>:oF7
as soon	QFXE<ZN
as the	aQNY;Y0
as they	?>CB@Dj
as usual	Q1>NK?i
as we	QZSQ->R
as well	K3abKX;
as you	H9FNhLM
as you've	KBAGdG=
as ⏎	hCJ8+FV
asamblea	GBLF>Kc
asbl	_IVY3M?
ascensor	X+M5Z>W
asegurado	?QcTTE9
asegurado :	G<VXZLC
aseguradora	FcCOVD6
ash	bEKD7PT
ashdown	<ZIRTBQ
ashgrove	aDEP9@V
ashworth	:gDMOa5
ashworth ⏎	CjDRBK<
aside	B4BSRT^
asilo	L:D<ZAU
asilo nido	L:D<ZAU
asistencia	QYW9SC9
ask	aXMT>H;
ask at	I]CUVE=
ask for	rNMF#H8
ask the	RZEY@I:
ask us	L=QWJ<Y
asked	B7K;l+b
asked .	OP?LWBJ
asked for	F-=Fd7b
asked to	OPaCc@)
asked us	TM49RCY
asked you	=CF8gJY
asking	+A]:l8S
asking for	9KA?h?N
asks	RcWM38D
asks for	U]YF;E?
asociación	_<YF7IT
asociación de	dBQI:KN
aspettiamo	F8RAHEb
assembly	?>WGaTX
assemblée	Y>ZG>JJ
assemblée générale	YA[G>JG
assenze	I?HFYMY
assess	ZYFF>EQ
assessment	e*BCPFZ
assessment :	R;KHUHd
assessment statement	aNNH9LQ
assessment year	?CMVMM[
assessment ⏎	a@FOHFI
assessor	C>KZCU_
assicurata	FO?BGLd
assicurato	VHNS>MV
assicurazione	WYG<MG<
assicurazioni	LYDZG=G
assicurazioni monviso	a6@DWJG
assicurazioni san	D[MZ?IC
assicurazioni ⏎	I^AF<IY
assistance	>fISC?K
assistant	JQC[?IQ
assistenza	EaTKDR7
association	H8RJhHH
association ⏎	VCQM[:A
assunta	SGGY<IN
assur	9Y>UTGM
assur :	JHJZVL=
assur shorthold	?]FIGMN
assuranc	ISNYKU4
assuranc ⏎	[^AG6H>
assureur	Te=CND7
assuré	=da>RE3
assuré :	?aRCVJ?
asunto	CUSEd?"
asunto :	?VTFe?"
así	>SPZ_=&
así que	?a>PfA2
at	MMFC:Tj
at %	[f8HKL-
at .	T9I6,?q
at :	Q=M1C<u
at a	Z_[I,M=
at all	JH;@^LT
at am	KE?36Hm
at any	dR50?QX
at december	=SX9ADb
at home	IDL:=Og
at it	VJL]>HG
at least	P=hEALQ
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
at reception	bYGF9T3
at sharp	L@HIJC_
at this	A4>Fa^T
at work	BnIYE@,
at your	PG7[L6X
at ¤	T=z8CBE
at ⏎	;/KWPAi
atelier	T^Y5><C
atención a	M<VNXOW
atención al	KaNSMI5
atla	N6JU[4?
atla des	LDK3]CS
atm	:DDD?Ii
att	a5I:V>?
attach	bPIOI93
attach .	k<E5GC5
attend	H53^DMa
attend .	@>I>LDd
attendance	C8G@IFj
attendiamo	gFM@:LF
attendiamo il	gFM@:LF
attendu	_6;9L?]
attention	9Ja?8dK
attest	H[D>[C;
attestation	*j@J+:Z
attestation d'assurance	=^JH@FP
attestation de	<K@R<Fb
attestato	>l>B@E6
attestazione	6TNFiB:
attiva	VXO;DU2
attiva dal	LaUHBE@
attivazione	I;?FOcF
attivo	_3gDAIB
atto	eNMJ@NH
attorney	cKA7BXF
attract	f<C5M;H
attract a	]IJCXB:
au	GOMP4Ra
au .	c4LLNRI
au avril	RB?KYWN
au bureau	OEF?WER
au comptoir	l>UF8I>
au delà	jc;@5A4
au dos	YRVF:FR
au décembre	L[:a0;P
au er	A7YG<X_
au février	:@K12h^
au guichet	VeIB;C0
au janvier	aBVENN=
au lieu	6VJOKaM
au mars	A4Y8^AX
au moin	SRcKCL:
au même	==PEYJY
au plus	UJWX2HE
au secrétariat	jEFFDI7
au tarif	ETSMWK?
au taux	X@^NCNG
au titre	@WLH^JB
au ¤	@=><8Cj
au à	=]WIELI
au ⏎	@WFMC>b
aubin	hCGC>JO
aubry	HPFCX[?
auch	aEQ?DAT
auch .	:G?Z?La
auch im	@;iG?K>
auction	NKNX<XF
auction on	M>H[:EW
aucun	=_/7aJV
aucune	JA>ZWHQ
aucune démarche	JA<aODU
auf	RNHk;Z+
auf .	BPR>aBP
auf das	e>N_*E0
auf dem	eKFMK8>
auf der	[VKCNK5
auf die	TXFVDK@
auf einen	=IMEaZA
auf einmal	kHIFAOC
auf ihr	%^;m/?:
auf ihre	ZQLK;Z3
auf ihrem	9=?i=Y=
auf ihren	B@@US]P
auf sie	^8S<A^:
auf unbestimmte	M9_KWKC
auf unser	nGFA>JC
auf unserem	oH;C;KH
auf ¤	DQcV=J4
auf ⏎	O:B^IGJ
aufbewahren	8_BBOB]
aufenthaltserlaubni	@o=III7
aufforderung	N=?@8Hf
aufgehoben	B=E@SMc
aufhören	NUXG:HN
aufschiebende	dLLM<OJ
aufschiebende wirkung	dLLM<OJ
auftrag	TCSM7YQ
auftrag !	gMOK<I>
auftrag ⏎	UU@9;?X
auftraggeber	VHHE<KZ
auftraggeber :	VHHE<KZ
aufzug	WNNR6>I
aug	>ZI6>8^
auguri	4IRBP^O
august	<EBBV,s
august .	.HNNX6c
august :	VJN=^G;
august and	OM;XWCJ
august at	5Ya@[IR
august or	aAaKAK=
august ⏎	C?==@<r
augustu	P6V[6<U
augustu ¤	LAI^=FB
aula	N7B7BBk
aumento	H@ZVEKQ
aunt	3MS]4;_
auntie	U_I7K7E
auparavant votre	JBgOIMA
auprè	[JVINM>
auprè de	YJVIPM>
aura	>HX[Q9O
aura lieu	S?TFW<Q
aurora	==K<E_]
aus	DaEaOK<
aus .	La8]=;N
aus :	:CHk;J@
aus dem	H1a9NBY
aus den	VZNLBN<
aus der	B>UZY?H
aus und	DJYJaM=
ausgabe	:Xe9NE8
ausgeglichen	PB99fG9
ausgeglichen .	XDE>[L<
ausgenommen	H^ECNP>
ausgestellt	4m8758J
ausgestellt :	EjDGED7
ausgestellt ⏎	FbHJIE?
ausgleich	n>C2MB4
aushang	@^;N:>X
auslagen	gLJKBLK
ausländerbehörde	@m?JJJ7
ausländerbehörde ⏎	BgDKJL=
australia	7POW?ZM
australia day	A=QFFaO
austritt	3KhBODP
auswei	DZPR,8M
auszahlung	"=.~"P"
auszahlung ⏎	8T>e@C;
auszug	>QR747g
auszug aus	WaTJ?M6
author	8CKbCOa
authoris	=ZRCUFP
authority	Bg>VCAO
authority of	EAGWBLb
auto	QFY=]2L
auto debit	5BLIlKE
auto loan	b=B5JEX
auto renew	LVKBT2J
auto renewal	51iB]60
auto ⏎	GY6V=FX
autohau	Oj61J9=
autolettura	VFAJ<FZ
autolinee	UaDF<C?
automatic	9ZE=[NN
automatic renewal	?b5H7H[
automatically	Q<kQH?E
automatically .	XTZ?>AM
automatically for	?=iOKNH
automatically on	I>[F^I4
automatically unles	RAaNGOG
automatico	08oR[C/
automatico .	B[VFZL;
automatico ⏎	G?aKGHH
automatique	I7cB_F8
automatiquement	>DAZ1Fi
automatisch	IDa2XP.
automatische	=SW:b9E
automatische incasso	D2C?j=R
automatische verlängerung	EaKJBI@
automática	,:uCLA:
automática por	>7kMIKA
automática ⏎	AFbKDJC
automáticamente	TDYKWM8
automáticamente por	V;SMYN@
automático	)?Z<vD1
automóvil	LY?GVHH
autopay	.N4"|,U
autopay is	SCH?[C:
autopay schedul	-ELAs8>
autorización	K[@3WCX
autoscuola	I]HHWM?
autr	N:QH[VG
autre	_dAD6F/
autre avis	fCHKDNA
autumn	GLT]P9I
autumn term	[>?W/CP
autónomo	DW:QWHV
aux	3GMXHKh
aux frai	gCV7GFC
aux même	>8XEBLc
aux parent	>BUI^HQ
außer	<4NA<El
av	TX8L0A[
av .	gW=A.GV
av ⏎	;VKc9H?
available	VZB2]G7
avant	Y@TJ'[U
avant .	>_=GaCS
avant l'échéance	V:bNIL=
avant la	I=kJ>K=
avant le	]<SQ"[T
avant son	QaIOLKH
avanti	MFjG2G5
ave	STBJB?T
avec la	NZ9EWZ:
avec le	e_;71;P
avec les	HPM=@[S
avec nos	2X]IRJB
avec nous	??]JaI>
avec un	VS^JCG8
avec une	<TY<VGU
avec votre	<c6Y>R3
aver	:ZXCWG?
average	<TUW3>^
avere	NRX>QGN
avesse	WE?N[OL
avez	M<QYa?C
avez choisi	ODI:aJB
avez jusqu'au	^;AN/9[
aviez	<=GZaH6
avis	a5X>,>d
avis aux	7N>EGDj
avis avant	hMMLFKC
avis d'échéance	kQQ9?H2
avis de	Y8WK=FW
avis des	gMMM>OI
avis ⏎	I?BDBDa
avisa	NQMW;LT
avisando	W<aMGNA
avisando con	W<aMGNA
avise	CNME?H^
avise ante	<=SGJLb
aviso	Y*P5RLa
aviso a	ABBEBEe
aviso de	Y>^BRAE
avoid	N=h1;e2
avoid a	L;=GXa>
avoid being	6WaL?@F
avoir	SFLVT=-
avoir n	5@JdNH=
avon	?Q4QKAf
avon bien	CU;NRJS
avril	ILZX1KV
avril .	@TXULEI
avril et	;aEXUSN
avril ⏎	aR^:,UE
avrà	UORHQI@
avv	WI;V9EQ
avv .	WI;V9EQ
avviene	8WMG^KU
avvisa	G=SIEDa
avvisare	3Z_C<DP
avvisi	LS;>;=e
avviso	c@A-S;T
avviso del	aTOH<HA
avviso di	]/L:TDX
avviso ⏎	P@BHEH_
avíseno	43jDEER
award	"U<z@IH
award you	3?LeX@J
award ⏎	<BLdCLN
away	LF;5O[^
away .	MY3MOFQ
away from	OAI;aSS
away on	YaFD7?G
axs	bWNM?KJ
ayuda	<PH^69X
ayuntamiento	UT:VI>L
ayuntamiento de	UU;VJ>H
az	Ve:EMB0
az .	Ld=7WD2
az sint	[JIW=NG
azienda	_9@50=c
azienda sanitaria	TCEH@IZ
azul	J:a?ZHN
azul ⏎	>CaE_L?
aïssatou	UTNR?KB
año	M;lNGBE
año !	@UJYZGB
año .	ILdRJE:
año más	DFhJDK7
año salvo	TA>JRLc
año y	TVQL@MH
año ⏎	Q7_TQE5
años	>aLEMZM
años de	SQCKSX>
años ⏎	9[SDH]J
b	S^:>DA_
b .	GRH9ZHR
b :	JIE4I6c
b b	=ZREXU7
b be	FcLILN=
b c	TeAGBH8
b f	:KI?_JY
b is	TNEYVG7
b v	=QR]IJN
b ¤	j8IV5@8
b ⏎	YQ;NG9[
baby	GNEa'C[
baby is	SCC=?<^
bacheca	;YQ@9@[
back	4M:eOOZ
back !	Ia<;]N@
back .	Ma@QJJE
back :	91R;[^X
back and	;NEKST[
back at	EXO^X;9
back by	RTTZ5M?
back for	Na7N<JP
back from	<XM9aY@
back in	TOFDS6V
back into	TUFX?C@
back of	X7GU=>d
back on	D?Od<NT
back or	OQZ@HKN
back the	Ca4j23A
back to	BU7{80D
back with	^JEN>9S
back ¤	g<FJL>6
backdat	@CKi@J5
bacs	ADGe<KH
badge	5hFB_J9
badge .	EhDB>Y2
bag	)VFU][5
baggage	;@IX@Sa
bagno	FVP:3_O
bags	M=6Q+Vb
bahnhofstrasse	Q8F@YCW
bail	<i[:(=B
bail .	CcKLEL?
bail du	=BkIHM;
bail en	B]MNLL<
bail ⏎	@XXKHIJ
bailiff	VVIG>Z<
bailleur	HiB<IC9
bain	UPA=FUR
baja	C9dQX>F
baja .	AMGGbC<
baja a	S=;JeK<
baja de	B7K_^J;
baja ⏎	NVIZ/KY
bajo	L6OXZHH
bajío ⏎	dNOM<NJ
bakery	LTIZ:[@
bakfiet	G]F=OBN
bakker	VIBML@W
bakker ⏎	E?GWSI]
bakkerij	CF?AF[_
bal	Yd?F1?@
balanc	j?GI,PC
balanc payment	_OO;8LS
balance	JQ?/a=V
balance .	4MEFg4V
balance :	5aC7r9%
balance at	R[Q@;CY
balance by	fFLCJI=
balance due	nBH2:EL
balance for	dMOK?ME
balance forward	9BWCWC^
balance in	T;GEJJa
balance is	_6BI]B.
balance nil	:GOEjO>
balance of	hNJ?@Q*
balance on	7FD.U<k
balance owing	hNLKEN?
balance to	aIM?ZI:
balance ¤	S4CKFDa
balance ⏎	S1D#ACn
balcony	aBII>[A
bald	J_EDWI<
balie	MXD9U=N
balie .	UaREBJ?
ball	]8KD7Ac
ballarat	GHP?G^Q
ballot	=1E94?r
banca	>8GCTQj
banca del	<@W;KFc
banca delle	9=ECaK]
banca popolare	:Z=AKG_
bancaire	<YFW[B6
bancaria	M9[;aF:
bancaria ⏎	;KMDiNG
bancario	gNNM;ON
banco	aQGC?:R
banco del	=dX?;E<
banco el	NcXC<GH
banco nos	aD9CZMB
bancomat	1@K=oFJ
bancontact	4OOLh<2
band	QI=?VMQ
bank	V:6eOOH
bank .	RQ9WV7@
bank :	OZGRS?6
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
bank transfer	X:B_IR*
bank will	^;D63c7
bank ⏎	)_EM;^_
bankomat	=CK=dGR
banksia	KBIIaC<
bankverbindung	aA:@TC;
banque	PQ<;G;a
banque du	I=DA;If
baobab	_KCHR?7
bar	BMEEu98
bar .	O;JH<B^
bar bezahlt	9]LA^MA
bar erhalten	->J5tD@
bar ⏎	:TTAd;G
barca	M]QE<A4
barcode	UAHLIb@
bari	L?Sa2=X
bari ⏎	W>Ya<D9
barn	TX;*>aF
barn ⏎	I?KB[XO
barra	SAP[?JB
barrier	CaFDX?M
barrio	?TNGYIL
barrière	E]PJGH@
base	b9ON%I[
base ⏎	T8PS;DN
based	b=W9:H[
based on	_FL>@JY
basi	UJU@PUD
basic	4PLk"9S
basic pay	AGNM@Ka
basisschool	]:<9E9_
basisschool de	]:<9E9_
basta	aPY86P,
basta una	NQUH<X>
bastano	YPJD5aH
bastien	Ha?PSI;
basura	S?BA^I?
batch	W6CY>TX
bateau	JYSLRN@
bath	GZP=VGH
batteri	Ua>F;?K
batterie	DY>LRFZ
battery	RMP47UU
bay	PMQCO6U
bay ⏎	@F]GPHV
baz	a@J@NS8
baño	KCF8Ld9
bb	@FGE]IL
bd	7MBBU?a
be	RY:ZHGQ
be .	F?IWLLU
be a	JaBN:?P
be able	Wa=@7S>
be accept	aNMGJL?
be added	QEKaCL?
be announc	T;C[FWK
be at	>8PZ;9j
be auto	<LUIbLB
be back	M1@UU9c
be bill	Q]Y3;BQ
be cancell	vQ./%EC
be carri	BXD>@D[
be charg	?Oc&e8>
be claim	FSG=gL<
be clear	jFLA>GA
be clos	K<WFPD_
be collect	J4VXZ:S
be credit	E/EcI>R
be debit	)QH2tE4
be delet	9_@@;b;
be deliver	:LDK3[_
be disconnect	I[Q?_>4
be empty	6nCFAE3
be extend	BWaHIM=
be given	[[AN1P=
be grateful	r9F::C;
be hand	_FGB4>[
be held	[9S;DRT
be in	[2Qb>;L
be issu	DUQaHA8
be kept	RJM=WCW
be left	_LHR=FH
be levi	ICKDGKa
be lodg	pD?M;A6
be look	Qh@HJJ8
be made	KG?fU@0
be mail	R);[a>R
be no	4EYY;?d
be oblig	gEL<GGE
be off	1FL?<3r
be offer	Kd@DBBK
be on	CT7OLUV
be out	4QC857k
be paid	i+@p-F&
be pick	B8WYGHc
be post	C:TdWA4
be put	bW;S%Y.
be read	]@V@MJQ
be receiv	bCFHBW?
be refund	8/WcPBH
be releas	@8Bb]DL
be renew	=H]7[8P
be replac	>KXEDF_
be return	0ROfKAS
be seen	:HD]LSS
be sent	aCQb@??
be settl	g@H<5Z=
be shut	<>MGFIk
be sold	UIXF>a=
be suspend	UHMDB];
be switch	AT>@TBY
be taken	GKO+kBL
be test	KaKNNK?
be the	JSWC=KS
be there	55FaVB]
be used	%j84NEU
be with	M"^bF,S
be your	NfBCNE8
be ¤	CY;/TO^
be ⏎	3JX]aA>
bea	[:MWVA;
beach	[XK:15T
beachten	F][JDG;
beacon	<MH<PBa
beagle	Ki>H1HH
beagle mix	LbNKBI=
bean	3MW1)[]
beantragen	XZS7/6E
beantragen .	Og.C>=K
beantragen sie	DbBLHLL
beantworten	NG7KdNE
bear	XHE48]N
beat	A6X@eUC
beatriz	]aB?OE6
beca	JKI^AF@
because	J]XaLI%
because it	aIFDQI?
because of	;NEg.[C
because the	[e=EI=/
because you	94VVgFQ
because your	Ke@^0B0
beck	S]GEXG?
becom	=bUR7X>
become	MSGI=VR
bed	MRIZ4SM
bedankt	R&A.VNZ
bedankt voor	R4B9T>^
bedarf	JfEI=K:
bedarf .	Dg=JGL:
bedd	:]JDaY6
bedenktijd	VY>HGZA
bedingungen	LGADQDb
bedraagt	^PRQ8I<
bedrag	Y;=Y[>8
bedrag :	@bM;EJ[
bedrag af	8:X=fKL
bedrag binnen	OML]<NJ
bedrag over	ZJD_;KG
bedrag rond	RcH9@MH
bedrag staat	DGGe9LF
bedrag uiterlijk	ZFEY7JD
bedrag van	XDVWIM=
bedrag voor	eCUC9KA
bedrag vóór	^EFS?HA
bedrag wordt	?IGX^KD
bedrag ¤	<6>[e95
bedrag ⏎	U:J[SB6
bedragen	GMPM<Ha
bedroom	<9==Ffa
bee	H@[GKD]
been	HW2GeSC
been .	eGHB6DQ
been a	:F>O[TR
been approv	aNBIK@G
been award	4AMoAG;
been cancell	3:aUeK;
been credit	H<K1]@[
been grant	CjKX;K4
been in	a9DF_D5
been made	Z=FDQ@S
been offer	T9LF?Ae
been on	ZaQJFI;
been paid	_I?SN?A
been paying	BfIS<@A
been receiv	c=a;4a/
been renew	NI5=VCb
been select	BHNAFe?
been taken	5CI^[EX
been told	GMF>YGW
been withdrawn	;BMZcI2
beenden	]5]J=J@
beendet	?AA?jG6
bees	YGN[;EK
beffroi	M=FB]H=
beffroi ⏎	M=FB]H=
before	]PO;<g:
before .	S,;OcJ]
before and	=8@Bbd9
before april	C;<1U<o
before december	Ob?<CPE
before departure	>EM@iFA
before feb	DNY@>ZE
before february	L0MK@t8
before i	mQA?45:
before it	B_T@WU&
before jan	_CBP?TO
before january	O@[I=^I
before june	G_TF=D;
before march	OVWB*Y>
before midnight	CKJ@Qd=
before or	ONB?EVQ
before september	ABfYBJ8
before th	O>_KDKO
before that	8wI:P:"
before the	[HZ;:SM
before then	]o".77P
before to	VBE>>TY
before we	N;TaNQ+
before you	k.MBQ3P
before your	>TaQ_D-
before ⏎	]X?@1XB
beforehand	B_]KU4C
beforehand .	@Ka;bAR
befreit	SDG<aG=
befristet	.w465@@
began	DaMNG:Q
began on	7TNW6@a
begin	QE3LMMY
begin .	X5=aYB@
begin :	P[D;9HQ
begin february	f>WA=>B
begin march	WTIZ?B?
begin on	-?AP0_j
beginn	RQS;B1[
beginn :	XA5N9Ab
beginn balance	:EJ?=Lg
beginn uhr	?dVHEF1
beginn ⏎	9TdBSG:
beginnen	OFE@SJY
beginner	LT?PNQL
beginnt	DS?HQQ[
beginnt am	<_=>BUZ
beginsaldo	W8>9<;]
beginsaldo ⏎	W8>9<;]
begint	SARE:ZO
begint op	A@VKD]L
begleichen	r<J()?T
begleichen sie	xFB65G4
beglichen	C]4EgD&
beglichen .	4N<?kJ7
begonnen	<8eGKHU
begun	*TSXa94
behalten	,]RNSDQ
behalve	I>XKYLM
behandel	E;M>a@U
behandlung	T=>N[FH
behind	dM9?>UI
behind .	h9E?MH<
behind the	><=QL_[
behouden	?>mNBOA
bei .	UObL6GM
bei allen	aDXHEM=
bei der	?GCjQCA
bei ihrer	?JKBeLB
bei mir	Q^9O9IW
bei uns	ZLKJQ=K
bei verspäteter	dHKAAJC
bei zahlung	pEJE7DE
bei zahlungsverzug	eJ>NFOM
beide	8LTMfGE
beiliegendem	oF=E=JC
beiliegenden	a[EC>J=
beim	UaOB3BS
being	UUQZ9;J
being a	a3ZEV??
being charg	SHcH8IC
beitrag	[HN+Y>C
beitrag für	eU<GOH>
beitrag von	lBDG9G@
beitrag ¤	IWT>VF@
beitragsnummer	YAE:[E9
beitragsnummer ⏎	dDJ<RF:
beitragsrechnung	_?@BSIA
beitragsservice	[DJ=[F:
beiträge	WAV1TEN
bekannt	LWAVWK<
bekannt gegeben	PEEU[M@
bekannten	aONMCON
bekannten konto	aONMCON
bekanntgabe	aA@FRL>
bekommen	KHGe+0Q
bekommen sie	6N=_CA^
bel ons	Yc;MAW4
belastingdienst	bBKS8ME
belastingen	MAN8aC:
belastingen ⏎	OCG:aC@
belastingkantoor	O@Fd/E=
belastingkantoor oost	LAI^=FB
belastung	?7R@p96
beleg	M,CDZH[
belege	P<<MIC_
believe	R^LVCH3
believe it's	EbIMMJ<
belkacem	@a=G>IS
bell	KY?PF4[
bell fête	aWMMDN@
bell ⏎	JVG@WLS
belle	8CVUULU
bellerive	Ef@HLH>
bellinzona	CIJaPH<
bellinzona ⏎	CIJaPH<
belong	UXJMKG?
belong to	SXJNKG@
below	Q?XEH_N
below .	URR6Ba4
below and	Z;K;C?_
ben	W0RWARM
benali	aA[?4?[
benali ⏎	]O^=?F9
bene	A[US5Z.
beneficiario	QM=ISN]
beneficiary	9IIa>D]
beneficiary :	KLJBBKa
benefit	9H/lF-Y
benefit statement	BDKJGLb
benefit was	cFNP8M7
benefit ¤	6:En9@N
benefit ⏎	Q?DX0Ga
benhaddou	Jb@FDFB
bent	ZB4?YRV
bent .	RO>S<L^
bent u	WGF>REZ
benötigen	=D]A@Fa
bepaalde	Ak>CAI7
bepaalde tijd	Ak>CAI7
berechnen	lN;5;BM
berechnen .	^S@:?FR
berechnen wir	gEECBID
berechnet	TAC@KCa
berechnet .	^ADH0Gb
bereit	GE?JaZE
bereken	aJLJALE
berg	JLKDaDG
bergen	?BaCAM]
bergsig	iI>:58O
bericht	CRY?XHF
bernasconi	aSM?LG7
bernasconi ⏎	SMQFWL=
bernd	AbXG?H9
beroep	[EJBUK?
bert	HLF?TaH
berth	TJa-U6C
berth c	]<[@KD6
berth licence	OTaI<GJ
berth ⏎	M]FEWJ4
berücksichtigt	UCHX9FX
berücksichtigt .	UEJR>FZ
bescheid	a3OdB<;
bescheid .	B=O:UEa
bescheid für	^EGTHI?
bescheid vom	KCF^RF;
bescheid über	REGe=F6
bescheinigung	5FHN:Fh
beschikk	GBDRaH=
beschlossen	m@GH6A3
beschlossen .	fHGF@E>
beschwerden	BGHMaOK
besluit	;b=?aHK
beso	X1G;S>a
besoin	XI_Q:CB
besoin de	Y?^UBG;
besprochen	THPY;IC
best	ES@aE=U
best wish	4UEXGG^
beste	9WGJX@a
beste bewoner	<9@@<a_
beste klant	IUXFSK<
beste lezer	S>I=^E6
beste meneer	>b:R>Ba
beste mevrouw	EYLZC@N
beste ouder	O3T=GA^
beste wensen	9UWJFLQ
besteht	GLaCVH4
besteld	85Hp.<C
bestell	H67dU;?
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
betaal	~8Y(#;0
betaal je	LHe>J@:
betaal uiterlijk	eJLBBLH
betaald	TP*kE1@
betaald .	XB5ZFAW
betaald met	0:?Zf@2
betaald op	NL>j1A4
betaald ¤	XXHY1H9
betaaldatum	Q-=UR6P
betaaldatum ⏎	]EHUKG8
betaalde	<QBPJ=a
betaalde termijnen	9KIcWKH
betaalt	aNC"W?W
betaalt in	mKNC5KJ
betaalt u	oI7-DDa
betaaltermijn	Z9B,U3<
betaalwijze	2GJHnKL
betaalwijze automatische	4IKKjKN
betal	a;H:ZK"
betal :	V59YaF:
betal uit	fJEMCNH
betal van	:aAC_K?
betal ⏎	hDHGAKF
betala	iCH5:AA
betalen	o&<"a>/
betalen .	W=ICZHK
betalen :	kDB2EID
betalen ?	aJIKBKJ
betalen binnen	N@QATGY
betalen door	EEH7bIW
betalen in	dLNI=MN
betalen op	_HM9KJG
betalen tegen	^LI=JG?
betalen uiterlijk	KEB?aAB
betalen voor	@=B6k@=
betalen vóór	e<C9F79
betalen ¤	aHNCFAD
betalen ⏎	K?EBaEC
betalingskenmerk	]JG?QMH
beth	ZTC::5a
beto	a?>>VGP
betrachten	WED=aGD
betrachten sie	VEE=aGD
betrag	V>CLgA.
betrag :	PBFTUE;
betrag am	5@SePI<
betrag bis	fGHW3J9
betrag bitte	jAMH<NF
betrag chf	U[?ELKF
betrag dankend	QDM@ZGD
betrag eur	YCI@NHK
betrag ist	lD@9=L@
betrag nicht	cMMNCOJ
betrag von	UCDF]E:
betrag wird	/?NLpG9
betrag zu	eKJH=MH
betrag ¤	;ED8e[A
betrag ⏎	a@EJIIP
betreff	IJP7d=?
betreff :	IJP7d=?
betreft	GEOMW<P
betreft :	ICP=[;R
betrieb	EKHV)4a
betriebskostenabrechnung	J>LaRC4
betriebskostenabrechnung ⏎	MAEaTD9
betrifft	P4TR_J8
betrifft :	^9WUAL@
beträge	L??KdI<
beträge von	?GK>cJD
beträgt	_H9YZA"
beträgt ¤	RW:ZSG6
better	P]WIE3M
between	66DX"Qy
between am	9BS;>An
between and	I"URF5m
between february	5I:?>Qd
between january	5:K>?Xd
between march	G@I[C[D
between november	;OYeBH<
beur	8GWf;HB
beurt	JAMA8>a
bev	H<K9W<_
bevalt het	?^RDEDE
bevor	_BS@@IL
bewaar	5XFN_AI
bewaar dit	>aHQVGA
bewij	Bk:7F5J
bewij van	YYA@2HV
bewilligung	:cN_8F1
bewohnerparkauswei	Bi<HFA9
bewoner	?P46>]a
bewoner van	G9=GUZ[
bewoner ⏎	@XHE;BZ
beyond	L{F039(
beyond the	XfF>CH9
bezahlen	r;H(>X5
bezahlen .	eMMG?NA
bezahlt	HSGZ[<:
bezahlt am	YSH7IFK
bezahlt mit	1FMbXIA
bezahlt ⏎	T[M4JGN
bezirksschornsteinfeger	VEED7Hb
bezoek	HZK>@BU
bezorg	KLNRX>H
bezorgd	]FFW>DM
bezorgd .	aMKNFNK
bezorgen	EQaFGD=
bezwaar	F:LJaEO
bezwaar maken	Z>CIMIZ
beëindigd	aDACULH
bianca	EUU?TGL
biblioteca	?2)F:3|
biblioteca civica	P>EOHI]
biblioteca municipal	8JAAAEf
bibliotheek	BTD?G8e
bibliothèque	IY=?<O[
bici	VJ<IVKT
bicycle	4LASXCZ
bien	RGLL[<K
bien .	g7U:2EP
bien reçu	=U9UXJH
bien vouloir	nEBG7LB
bientôt	BUW=UU>
bientôt sur	QMTJXH?
bientôt ⏎	C:RIWWU
bienvenue	L:>@=Za
big	GT:FMVM
biglietto	:@DS=@g
bij	NI;9FTl
bij .	cQO?6JL
bij de	]g:.NN6
bij een	bSFMDNC
bij het	HQP>IVQ
bij laattijdige	YIWL<NH
bij ons	JKG9RS^
bij onze	=ZNKD]:
bij te	j<><,XV
bijdrage	cJG?M:H
bijdrage :	aCH8WKB
bijlage	MWYNBO>
bijna	CVa88>P
bijna op	EaPKHI?
bike	7a;IaIO
bilbao	CTP=_D@
bill	O@KO[GI
bill .	IJD@[RP
bill :	E^;RT=P
bill date	j==)GEM
bill for	c:[7UM*
bill from	T@I?^G7
bill is	T8B-SD[
bill no	A=I;nKJ
bill number	jILG8LH
bill of	44AY_VU
bill period	aHN=JMK
bill to	S0Q+TNV
bill will	@]E=[EB
bill you	7_X7RCN
bill ¤	^>XO7Ga
bill ⏎	B0Of*:o
biller	eJMJBMH
billet	OBAIK<a
bin	AD;>e8_
bin .	6XBXeK9
binnen	i=HO=PJ
binnen acht	YFPY>MD
binnen dagen	PMM@LZL
binnen de	X>THWLD
binnen drie	K<aRUF;
binnen eine	hHS>?HA
binnen is	fJWE5LD
binnen maanden	V@HLZMH
binnen tagen	gQP:DT5
binnen twee	IKSS;HV
binnen werkdagen	PIK]>MF
binnen zes	>>[E]MV
binnen zijn	V2U?4XY
binnen zwei	[FWYDF<
bins	f8H:D8Z
bins will	X@JDSJD
biology	ADOIIMc
birch	VFM@B^6
birchmount	XBH;ZGS
bird	9+PN@mL
birth	FVIA:Gb
birth :	;TKGEG[
birth certificate	a8MHCF[
birthday	RaP33LL
bis	QRWB.VU
bis .	TLL=7V[
bis :	PhMZ/(9
bis beantragen	ITaAB=6
bis bei	Z9S>TG6
bis dahin	eJB<UFH
bis danach	@PE5>7g
bis einschließlich	SY]S4E8
bis ende	fGN?OC?
bis freitag	g2aM=FA
bis im	b6YA?CS
bis längsten	iLDCBLG
bis mit	SVEJ>IQ
bis mittwoch	Z:N>??V
bis ohne	^DZI;HK
bis sonst	@>K=?9f
bis spätesten	LCMaCOH
bis uhr	<HRACPb
bis und	LTaLFK9
bis zeit	]?BB9La
bis zu	46??AlJ
bis zum	N@XF;]K
bis zur	VJFE@Ja
bis ⏎	;iO/IGW
biscuit	?aJ,_JJ
biscuit .	F;JIEX]
biscuit beagle	QcLK>J<
biscuit's	HDKBi@7
bise	YCST59M
bise ⏎	[=RBBGW
bisher	=-C_MXU
bisher ¤	<CV]NEC
bisogno	RdKE5J5
bisogno di	<k@JCM<
bist	6ZVD]H7
bit	BXOTT7J
bit of	@aQZLJ;
bite	q@I@6C;
bits	VYUEGQ5
bitte	[T?,?Gg
bitte an	CbMUAM<
bitte begleichen	lHMI=LA
bitte bis	eCL#;:Y
bitte den	;hHI=NH
bitte denken	_A_J=M?
bitte geben	a=CD?EV
bitte nicht	1;I<wEH
bitte schriftlich	A8aXIMN
bitte selbst	hLLI<NB
bitte sorgen	W@CB?Ka
bitte zahlen	X6E'=^U
bitte zum	jJL?BK8
bitte überweisen	l;=1VD1
bitten	d5>+O?U
bitten sie	lEH:AJ>
bitten um	V9B8NAZ
bizum	n,8SC>5
bizum ante	f?C>DCA
bj	FcB:R9;
bl	KAKV<DX
bl ⏎	JAKV=DX
black	MGLH?8f
blad	UIE?8Ga
blanc	F>DGV7a
blanca	>=EcPEQ
blanco	;AZ=N[X
blanket	ASLV_H8
blatt	6[G?6Ga
blaue	?^ZJAJ:
blauwe	[YRGCH@
blazer	UCJU8[@
bleiben	<THPC9a
bleiben sie	AZSUPE<
bleibt	W"lL:AZ
bleibt bis	KBSB;G_
bleibt die	G=PEXJX
bles	H4F0_c6
bles you	I8K8Ya@
bless	7BE<TeP
bleue	Z<D8QCS
blick	>POM]NF
blijft	Z5a.IQU
blijft betal	gJDMBNH
blijft gewoon	GV7EUZO
blijven	:gF=M=K
bloccato	GZT>LZ4
block	UKI7YSL
blood	?LA7.7q
blood pressure	SVKI=KT
blood test	F;JHIKb
bloqué	W;aK=LV
blowout	?AE@Cg=
blue	NOKRL<T
blue badge	8N@<]Da
bluff	?VJF>[R
board	ME5KGV[
board has	QGIIaF6
board of	QTO5,7[
board ¤	QCIDRY8
board ⏎	:B?a6?b
boat	ZVG6US6
bocciofila	Pf9F<EI
bodega	;QaD@a7
body	^BJ9ZV@
body corporate	eCH?XC7
boek	Q>27Q?d
boeken	@@@:hX;
boekhandel	?ILT]ED
boer	BMHV9WW
boete	Ta:1Z?-
bogotá	SMGMN@U
bogotá d	LOPX>JS
bogotá ⏎	YQE@TE9
boiler	>aL4G@V
boiler service	HjD=UH-
boiler ⏎	ZGFI;QT
bois	aA>ZIW3
boleta	C9?[_;F
boletín	?>VFVJb
bolletta	N.>U^@C
bolletta di	EFSaALG
bolletta n	UB@C]FB
bollette	VLC^:LC
bollettino	u)P<;BD
bollettino allegato	r??H1GF
bollo	aJQ>KDH
bollo ¤	gHJDGHG
bologna	7XPEAGa
bolzano	KZ?Xa86
bolzano ⏎	VTBZS99
bon	G@:MPl@
bon .	??G@YZQ
bon de	PR>_"ND
bon pour	D>CICdK
bon à	FRFP<^B
bon ⏎	H>D,gN6
bond	BYDf7MF
bond matur	9^XVBE7
bonifica	eHLEAJD
bonificación	aRUF8JG
bonifico	f+Ad+7S
bonifico a	S>Da9EO
bonifico entro	VHCa*EG
bonifico ⏎	_BKX;H<
bonjour	EaIUF/L
bonjour m	Q_?Y=CP
bonjour madame	GY7R[?O
bonjour mme	I<HB;Tb
bonjour monsieur	6S_S/C]
bonjour ⏎	MVDLW=I
bonne	I>NQ-Lg
bonne année	Q>QP9A]
bono	8g4IP<?
bonu	E2GgJUa
book	EF(8TaY
book .	_J<I99e
book :	cAJBCEI
book a	7ZIC;g:
book before	3:?DBjT
book by	)V@4?x.
book for	ZJ>UK(T
book on	ja<N2:6
book the	UT=H9[G
book with	A7UF@Pd
book ⏎	@MADS1d
booking	=cABWa8
bookkeep	]RH;NIB
booster	X,Z6CUY
boot	JR@U3Y[
booth	aMRECR:
borg	_a9S:H9
borgo	JKH[E>T
borgo ⏎	@TJ]>IQ
born	=9>^3Oi
born may	7@HEU][
born on	B;OIENg
born ⏎	FND[7EY
borough	BQDR^>M
borough council	N@KSSKR
borrow	NL62^MM
borrower	Q3C7O?]
borrower :	N:F?^FN
bos	5JKBeES
bosco	OdHB;H?
bota	><DVK^M
bote	<TVC?IU
boten	K=aDaK?
both	gM:U&AS
both keys	?fFJLM?
bottl	=0bPZYB
bottle	9DCY>ZU
bottom	@g[DP>-
bouge	SXBE@CV
bought	C~-"/6H
boulangerie	2[L<BU]
bouma	YPTY;G@
bounce	hU>B3@G
bourg	YCYM@MP
bourse	@;Gp0?7
bout	9CRdJER
bout de	K<QGWJV
bowl	J[E0NGR
bowl club	SX><N6N
box	7Xe?A[K
box .	Ne=8P;6
box :	RKQ5d@7
box is	:NZ?bE4
box m	GW[?EH=
box office	TGXU?[=
box ⏎	U?c9NTD
boxe	0TD:[RT
boxe ⏎	ID<C^QQ
boxing	a>HG=a<
boy	a>IAY@J
boyd	E;[VF=[
boîte	QT^</<Q
boîte à	N]UE=JA
bp	;5aCOFb
bpay	d?I;KF?
brake	<RL<XE_
brake pads	@DN>[H[
bram	fS:DSB:
bramble	TZ>B8?V
branch .	P>ZFUXF
branch ⏎	Q?@Na1N
brand	RDZY4EU
brandl	aQ8=EFW
brandl ⏎	^WCD@LR
brandt	aL?U+/X
brandt rawcliffe	RVWO4;R
brandt ⏎	[S9]:7;
bras	JBM_@AV
brauchen	+?aQMN]
brauchen nicht	5NSR_JC
brauchen sie	7>^P6Fc
brauchen wir	PLZG<LQ
braucht	PcFKCJD
bravo	NWN]6FJ
breach	KG<ZGLa
break	NI]JWO6
break the	E5iLMM>
breakdown	=kKVIC(
breakdown cover	DcHFUF0
breakfast	MJRGM9a
breda	aC[F=K?
bremen	@AJa;<^
bremsbeläge	JCH@_F@
brendan	aAJANIF
brendan's	HDL@XHX
breng	;:Cc:a>
brengen	NHG]@IL
brennstoffe	cMNI@LH
brenta	b>E97Ca
brest	JXEP9EY
brest le	[gDH5L7
brian	UZONQK7
bridge	Y<=;L?a
bridge street	a;HIDSQ
bridge ⏎	W?HBYBR
bridget	FXFTO>O
brief	9RS?jCC
brief .	C8QKQL^
brief of	ACeOMOL
briefje	<?YD>Ca
briefkasten	H]LU?DA
bright	L=GNKEc
brightwater	B[EM;GW
brightwell	ZYV8ALD
brigid's	6]H=VBX
brindle	aLM<BMd
bring	X<:MMG^
bring a	I@GY@B_
bring glov	>RULESP
bring it	]GHVB8M
bring the	d@PK,SN
bring this	L@B</cX
bring your	^T74IOL
bring ¤	F>LBCEb
bringen	MX9:LE]
bringen sie	;Y>;OF^
bristol	=RHBN[Z
broadband	ATf5RK?
broadband ⏎	C^T;R:K
broken	G7N]:^L
broker	YVB2JPH
broker ⏎	I[S?VA8
bronwen	;KKZEG^
brother	a-=.VGS
brought	M=MPBW[
brought forward	O;D[CBU
brown	Z[P82>P
brown bin	aVR;:>O
bruno	RY?@WAE
brush	WGM=KSG
brut	(OPx+=8
brut ⏎	CJMaDME
bruto	%];d*5R
brutto	O:1oA60
brutto ¤	JC;aVH<
bs	H^LA?GV
btw	_7Y>OI+
btw %	f6H<DO7
btw ⏎	Q<^=UF:
buche	W5SYNAE
buche cm	SADZ?CJ
buchen	HIV#h/I
buchen wir	8N[/e8R
buchhaltung	RTTW=JA
buchung	UOA9@B^
budget	I>AMaES
buena	a=XS:I7
buena tard	X@UXBM=
bueno	8LNHT?^
bueno días	GYIC_G9
build	8iIMJ/Q
build society	2aJTU4O
builder	HEAE>@k
building	;WRTZG2
building and	??W[ZK9
built	F@KMGIc
buiten	FGH?XUZ
bukit	7RHF^Ha
bulb	_@HA;[?
bulle	aG9RN@5
bulletin	LF8]F>Y
bulletin de	3@SiGGJ
bundel	8_>C]H@
bundle	7CTD^A]
buon	G1IL_ZH
buon anno	G5FMWaO
buona lettura	>NPFCJa
buongiorno	YHN;RCI
buongiorno sig	O8XE[I@
buono	.mN24a=
bureau	EF;NX1b
bureau de	@=B>SEc
buren	U65]=BZ
burgerzaken	XaFHDI>
burgerzaken ⏎	GaIMHLE
burgo	=NRIWIV
burial	kT;.K</
burn	JM=<SaL
burofax	O>^KBMW
burofax con	]?^LFOA
bursar	aDaPCA9
bursar's	GNFVaF5
bursar's office	GNFVaF5
bursary	.POvT@/
bursary of	8YHfDJ=
burst	L=BV<Ed
bus	VTM#FCW
bus .	=SU=OAU
bus ⏎	PXRF>AG
buse	B18794u
busines	XHYa7S=
busines day	MCW_>K=
busines days	j5^IEM:
busines on	Z9FX?IK
busse	V^HH@FM
busta	R6:TN=V
busy	SgBA;D9
but	oU:?&;Z
but i	eTED:GV
but not	]UEI<KO
but only	JYEK=?U
but the	jQG63>I
but you	QYB<FCU
but your	SaIASI:
button	hDC>9>T
buurthui	D?@DE:h
buy	<V4P0s0
buy now	X=CCBa=
buy the	QVRYER9
buyer	-6BGRc]
buying	>gO>>W7
bußgeldstelle	C@G?[GZ
bußgeldstelle ⏎	C@G?[GZ
bv ⏎	Ub>PBCL
bx	T;J9QKc
by	^>OZ>QP
by %	<<C^ZTF
by .	n5@^-6N
by :	[[Y:H4;
by a	8EdTMNO
by am	8=F<Oa_
by and	N6RVUQC
by apr	O@MD>Id
by april	i]9L"CG
by august	C*adL=L
by bank	N?F^JU6
by card	</@@m2Z
by check	VLMDTL?
by cheque	S];X+CO
by close	aQET<A5
by dec	g(@f-'K
by december	E88j,R[
by direct	"aO:z@E
by e	>?]DZM[
by email	K<Y]WL<
by feb	]IDQBY.
by february	f"RH"al
by fri	a9S=:;U
by friday	a4IC;GY
by giving	L]MIHJ8
by half	W>@BGB[
by hand	aaCHBG<
by itself	IHN5]4a
by jan	h5PPGN0
by january	l"YLBTH
by july	;a:a4>L
by june	LKUa*6U
by law	;V=;>De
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
by november	LeS>04O
by october	RBGU<@X
by or	qMG<.@?
by paying	o<ED>C?
by phone	aBSL5;T
by please	jIMJ>F<
by pm	RMQ7X<Q
by post	PHX87OV
by sat	nEGB?;;
by september	?XLXHAM
by st	F;EA^CZ
by sunday	_BM@BMO
by th	aEOR0RG
by that	XVV:3CR
by the	^9OEF?]
by then	llM'"80
by thursday	b8^D=FH
by to	bBaC5?9
by transfer	DEHY<XX
by tuesday	H>]UGIN
by upi	CAHEdH=
by us	@ZRJZCR
by visa	;@LAiF;
by wednesday	c>UDGAK
by you	m^C#B5G
by your	9;ERr>?
by ¤	QLTf7C/
by ⏎	Y;JZWJ5
básico	BUHU?I[
bénéficiaire	FHCa9Y:
bénéficiaire :	O9Ic<B<
büro	b]R>5B:
c	E[CEN;b
c .	LdMN=?J
c :	>6DUcIJ
c a	H>ZM@[W
c b	]NYL;ME
c c	<@A@kGK
c f	QZJB?KS
c goes	PJI=EJW
c o	N=TDZJK
c reihe	PM9CZKP
c ¤	ZFD[KE>
c ⏎	?[OY.5^
c'est	aRG.XFL
c'est le	[[>COHA
c'est ¤	SVHEWJ@
c'è	EG[YI>O
ca	1R3^ZNQ
ca .	=JAC@[_
cabane	HCQFAaG
cabin	Y?M?>UU
cabinet	aLLAD@P
cabinet dentaire	oHK@0JC
cable	BTE5[?Z
cactu	aDOa6F6
cad	]RUJ=F>
cada	<BF^SL_
cada año	HF=NJNe
cada mes	8RORaB3
cada tres	@USLXOH
cadeau	4oF,RW'
caduca	7y,H.U-
caduca :	<iED@G@
caduca el	At266Y"
caducan	BSJaHL?
caducidad	8kQB9E;
caffè	O/I8NPb
café	5OYW9aL
caisse	>OHYTRJ
caisse d'allocation	RBET7DZ
caisse de	9EIh9FG
caisse des	aVRM6G6
caja	0RG^IFb
caja de	?SP_BU;
caja del	/]C?>:m
cake	DFULK=_
cake .	b=E=WP5
cake ⏎	IRF[B7Z
caldaia	CaS<LMJ
calder	7TFDEZb
caldera	5EbXZD8
calendar	KJTJ@3e
calendar month	[TUAEL8
calendar year	ZJPS@JL
calendario	Q2QQ[GG
call	LY=62_a
call .	<JBeL=R
call for	aM>?Q@I
call in	c?V>AW=
call me	:fC?@]7
call off	6gCN3=:
call on	[?M14>d
call or	IVbIID7
call out	q?F=L5-
call the	D@Y7c@L
call to	OJHPW?R
call us	NW66"0o
calle	8FAREMp
calle olmo	9W?[HDc
calloway	TcE67@T
calloway county	AcF?EHU
callum	MHJ%a2i
callum ⏎	QPD0[:_
calma	?[]HCM>
calor	:XPCU?X
cambia	JM?[NWN
cambia .	8>TMU[P
cambiar	CWUJXL?
cambiare	aNDMFNM
cambiato	C6fWUM:
cambio	L=L-e:L
cambio de	[IK9S@D
came	GV>he""
came back	_7@]7;6
came in	HFB)r<4
came to	^IIKM>I
came up	:UKeDCA
camera	Z.<;@[^
cami	N7Haa;=
camille	<^HFAJ[
camp	TLM/UFR
camp ⏎	_?IESPE
campo	r<K@@A1
can	JXKI@ST
can apply	WaHHFJ<
can ask	YRGLYH6
can be	<a6TDYD
can change	>37DREk
can come	I;=ZFCa
can do	Eb<C<]E
can get	7JI8XBa
can give	N<ZA@RZ
can go	BV1bUXE
can have	J?7aBP]
can hold	a7E>Da:
can i	a=ZECCA
can keep	^G<;dA3
can leave	A?pHXA*
can only	PW??<QP
can pay	Y:G;98c
can renew	AMEH?Ka
can see	;aLDLFO
can still	AQcA0WJ
can stop	MA]<aW-
can take	@CU].>a
can you	YOA>(OZ
can't	W}3@"?L
can't be	DuES'39
can't carry	U_CEEE<
can't come	X=D>7Ch
can't do	X]BA?FO
can't make	K8;ZC;^
can't manage	]RFD@GM
can't pay	VJYQ=FR
can't renew	:Y;HGGZ
can't take	30dBGaV
canada	HV@Y2YI
canal	Ma,9[U?
canal road	Fe6BaE5
cancel	I1p396Z
cancel .	V8[?J<V
cancel before	JQeD587
cancel by	+%y@.7K
cancel it	>AaL?JQ
cancel the	mQ:D=E;
cancel with	F86OIMm
cancel your	T&R>SFX
cancel ⏎	FCaN[N6
cancela	H-r>7?6
cancelación	V]82+9a
cancelada	J@<DfLB
cancelado	JK9aaB/
cancelar	hK<87EQ
cancelaremo	sA4<8D:
cancele	D@VIKCV
cancele ante	EAiJMD8
cancell	O9=Ur/:
cancell .	f&&Ka:J
cancell and	b:JAZK=
cancell by	BCb<_D8
cancell on	P;D]WFD
cancell your	L/O>gG7
cancell ⏎	+IL_lH>
cancellation	U5_BT'P
cancellation for	bSCF:NB
cancellation until	;>9=I1k
cancellation ⏎	OJDEaJ9
candidate	[KEDE=Q
cane	PX]D8G<
canna	eFF?BI@
cannot	Zk5I"VB
cannot be	9bBEAPU
canone	NbP;Q9=
canone annuo	<@dMVMI
canone di	HJ94_CS
canone trimestrale	WSXK>OH
canone ¤	PaAA>D@
canteen	Y<F5Z?Z
cantidad	G?;6nHG
cantidad de	8GI=kJ9
cantiere	=[<F?Ha
cantine	[8@.VBU
cantonale	[@NDVMA
cap	]S=OF?R
caparra	a5XQ153
cape	OANOV]<
capital	=SEHQ8a
capitale	?>R?WIZ
captain	QETCa;J
capucine	OCaNHMI
car	UGH9]RG
car .	>:RY]K=
car insurance	l+DC8Oa
car park	TEL;]M=
cara	PKEU_>E
caravan	:nPA/C>
card :	baE:E>1
card and	BMPP&Kf
card as	K29DMIl
card at	F[MFYA;
card by	X%Mn"]F
card detail	4^L88g5
card ending	PXOFa+8
card expir	ELZM@GW
card for	QbL<X90
card has	>aGGWK9
card holder	WVJDDW;
card in	7W<CSQR
card is	TH;ZH8P
card no	ZcDR5=:
card number	XVBA5aB
card on	PDhTH.C
card or	[W>@FU?
card payment	=9E@qD8
card statement	YMM=SK<
card that	LYXGXG;
card to	dAKG>JN
card was	W[>_;@=
card will	YCV3V6Y
card you	3@IvR;>
card ¤	DUJOP-]
card ⏎	JrI"2@Q
care home	AJLV=I^
care of	l6E(QC+
care plan	;XOB_?B
care ⏎	CWT>OIT
carer	Ya=a3;2
carer ⏎	gFGLIL?
caretaker	a;GP;HS
carga	P?X>WGT
carga y	Q@IHULX
cargará	PCV=ZF3
cargará en	P6X=[F5
cargo	J>W:Z:V
cargo .	ZX7IXL?
cargo :	3TFEdNV
cargo a	2IaDJCW
cargo del	STW@KKA
cargo en	79]:fJB
cari	V5BDME_
cari genitori	VERJWL>
carico	Q7H.b?G
carico .	kBH;FL<
carico del	>APDdED
cariño	_RPBEI?
carlo	a=W>3IP
carmen	8f9IKAP
carnaval	GMMB9?d
carnet	>aA>6C[
carnevale	J0X?HAd
carné	FeX@:D2
carné de	9jEBBH9
caro	<DaQK<V
caro saluto	KVLaBG<
carol	3/QU&7w
carpet	F1OOUg?
carpintería	VDI<NX@
carri	AGX=P3d
carri forward	.BBPVGe
carri on	Q?YDQ7X
carri over	<EB>EHj
carriage	JZHXBT9
carrier	>WGZUJO
carrowbeg	8OA<IYb
carry	F_S.ILK
carry on	OjP<7A:
carry over	HVaLJK:
cars	M=DF>Qg
cart	S7G6K:b
carta	*TZ_e09
carta .	H[E?<G[
carta certificada	R;[MBOR
carta che	I3hFXIC
carta d'identità	I]8?[EA
carta di	B^@:aI;
carta il	;@fFYKA
carta ⏎	=>U]EFQ
carte	6y>M?E<
carte bancaire	=[GSZB;
carte d'identité	_TCZBB/
carte de	IY)4OOU
carte le	1Ab8iE9
carte ou	jGBJ?LH
carte ⏎	?Z@[I>V
cartolina	OYW=LI?
carton	76;a:Ld
carver	fZOK<MC
cary	<EWZ?Ca
cas	NQRMJ@U
casa	<N>XaGP
casa .	FKVU=CT
casa de	NaCD:GU
casa ⏎	FEQSbD6
cascade	Y<M>PK^
case	/FNNMca
case is	Q<T@Ja9
case no	>AMJGMh
case ⏎	=SCOVWO
casella	TaCH9W=
casella pec	C_DJ>Y@
cash	N7:AqN@
cash .	aV=IPK<
cash card	cEIG4]A
cash in	ZOB3_8,
cash or	f4B2(aJ
cash to	RDGXJW>
cash ¤	1EL;kBU
cash ⏎	;EMAcJO
caso contrario	dWHG@K?
cassa	OH8GFR[
cassa del	S@AA9@a
cassa malati	XDCWRL<
cassetta	XTb:?A3
casta	;VXa>ED
castellano	5^B[3CZ
castellano ⏎	9JF_6Ia
castle	HV=0-6j
castle street	P?KF?Je
casualty	HdCLSN6
casualty company	@eGMTO;
cat	^PN?7BV
cat .	]XC@:DQ
catalogue	_QB>SU<
cataract	W?IGEI]
category	GjIBEG1
categoría	@XFN@DU
caus	9<D^aKD
causa	U6HV<AQ
causale	B:G6_C]
causale :	<<E8]Fa
caution	G?CY?Fa
cave	I;Aa8VG
cavour	HHFD9W^
cazal	UVLG>TO
cb	8>R9m<C
cb ⏎	E5VDgG?
ccori	ATaF>KR
ce	OX@SKY?
ce contrat	N^LJBM>
ce courrier	V<@MKS]
ce document	P:MU:Hc
ce délai	QMOO*TV
ce jour	RMB;a<D
ce lo	FZU8+WC
ce message	Y@UZ<LB
ce montant	PCFQ[J8
ce que	I;@WTWX
ce qui	8dEV?EJ
ce ⏎	hYP?0FC
ceas	Ik8W9F/
cease	CsD<9A.
cease to	7pG?CB3
ceci	BLaRRH;
cedar	[FJ[+CN
cedolino	.=Db<BU
ceip	Z:@;9Aa
cela	5[A=XZQ
cellar	R2Y=7Z]
cello	OZbF)6K
celui	aKXFGF8
cementerio	_OVCDJ<
cena	a>C@?@Z
ceneri	BaTFRK>
cent	8cZCNA@
cent .	8Wb@Z61
center	Z@EZBHO
centinela	GPXLVM?
central	NNP?M:[
centrale	=kI8.DO
centre	PVJ?HKW
centre .	7dK@DER
centre de	_KLC:IX
centre hospitalier	P>EFaKQ
centre ⏎	PeTFSK1
centro	1a9KJ2^
centro de	;U<@5Ff
centro ⏎	HWPZBJ>
ceresio	Z@cI;KE
cerrada	F=>FXBb
cerro	?Q]ICNQ
cert	S^C<;?N
certain	C?dMJNG
certifi	]UE;6;R
certifi copy	K<NMMMa
certifi that	>gGKCDF
certifica	:HB=;Hf
certificada	Q9[LBNW
certificado	4V[WK=N
certificado de	/aL[Q>J
certificat	Qm84*KE
certificat de	@WEJ>Ea
certificat médical	ac>EFI9
certificate	+^B8CEh
certificate .	H6HDVFi
certificate is	?aBH@BT
certificate no	>aJI=JT
certificate number	I8IHfGV
certificate of	.XD0-Gk
certificate ⏎	6Q:<ZEa
certification	d:IC>MS
certificato	Tb9?F?I
certificato di	9a=B@ES
certificato medico	dO:GSH=
certify	;AI@=Bo
certify that	</JC?Ez
ces	@FM9UEa
cessa	Go9LAL:
cesse	?[@@VC4
cesse de	B[8@VC4
cesserà	Rb<=4H>
cesserà il	[WAB<IB
cet	W@_LDLW
cette	aXOQE>,
cette date	Laa>FB9
cette lettre	[IXL@MI
cette somme	[>?QP@C
ceux	V:hCBI5
ceux qui	S:iDCJ7
cfa	[IILXL9
ch	gQ>V6F>
chacun	MSU>[C?
chair	jE=366_
chairman	cHB;M=@
chambre	IQ?Z^C4
champ	Q@VIEC^
chance	TI[?DY0
chang	C)PDSCs
chang .	TPBP"_O
chang :	HNaIFID
chang on	b:PGCDU
chang our	:-b@;:g
chang to	G3U789o
chang we	<DZE_JS
chang ⏎	7NL=U@^
change	*<:Lf*t
change .	Y>JNR=P
change the	9X99R>c
change your	IPQPK>V
change ⏎	TNG6Z>H
changement	J=PJKEa
changer	VNRJSL?
changé	RV@]KE;
channel	fG;;R6O
chantier	YM<CH@^
chapel	H:B6SAh
chaque	P>K7YXT
chaque année	O>JLDWY
chaque mois	>NA=eYB
chara	PgEV=B.
chara ⏎	QbFY>D2
charg	R?[=d3I
charg .	X9R>]AQ
charg :	J>J9ZIX
charg at	8T[<;@d
charg courant	dMMK:LE
charg de	hCJG>JC
charg for	>YL;_EN
charg on	Z@a9WEK
charg rs	TCH^:GA
charg to	7?P(w:7
charg ¤	LRTNE8]
charg ⏎	S3=?ZGY
charge	n6U0NDS
charge .	H3^L8Og
charge :	[/X;JF[
charge for	O3Y?PDa
charge is	W6D7[EP
charge notice	e=DDKCJ
charge of	lPD5=a3
charge up	8@?JWUa
charge you	>c8KZK5
charge your	?AW?jF8
charge ¤	r7R7FJ?
charge ⏎	a8BX>:M
charity	1QMGP<d
chassi	JdOMHN=
chassi no	JaONIOA
chat	ZOP6G[?
chaud	M<bHWH:
chaudière	Q4I8X=]
chauffage	T7QSX>>
chauffe	]=aFDJC
che	<UXKfA:
che ci	M=YVUI@
che ha	]DYF8JB
che il	BKYHdC5
che la	:WQPKJW
che le	:cPS8KQ
che non	V=aI>M<
che termina	@YWSCK?
che è	YX=H=KS
check	P29nO/V
check .	ZTE7WO;
check account	;INcJNE
check at	cEL;FJR
check by	pAI>7D5
check for	C:GnB@/
check in	V2C*aCR
check on	XFBaT>/
check or	uJJ>6<2
check out	R0IM[>S
check payable	lNOD<OC
check that	?EVaWML
check to	oZ=55B3
check up	I4?85]d
check will	0CLq9K5
check your	QRU_3BG
check ¤	CJNZ]L=
check ⏎	/GANa=f
cheer	D9[O_OJ
cheer ⏎	aF]?:FC
cheese	F<A8KeN
chemical	_[[FAB3
chemin	QXMHWK7
chemin des	M]LJPM<
chemistry	[<JMQGT
chequ	lF:JO89
chequ to	fEFY;B.
cheque	^:*yD;"
cheque .	YX?:8@Q
cheque by	[CKT<CD
cheque for	<:FnC>9
cheque or	iFMA;JE
cheque ⏎	R<F<]K/
cher	_JE2]CH
cher monsieur	YMM?]P1
cher parent	[C;7b?<
ches	i:DG>=:
chez	AQGU)_V
chez nous	[XLC7F7
chf	l8IPX3)
chf .	DTVZ/EL
chf ⏎	t-3Ja9#
chi	dPNBBY2
chi non	^JL9XCC
chi vuole	=FhJ>J;
chiami	FOITUW:
chiara	MOOZ?HR
chiara ⏎	=]BHZUA
chiavi	HcL<UA5
chicken	;P=A?@f
chiede	a8QR1IR
chiedere	XZ<X5G8
chiediamo	kEL=2G<
chiediamo di	jGH>5G=
chien	XPRE2UO
chiesto	0:FXkGC
child	^%UN4+a
child .	X>FCXES
child :	I=KIDHf
child benefit	TEIV4IV
child's	JJFaS>J
childcare	CbFHaE;
childcare account	FdHDSI@
children	DM9A6Ci
chimney	Rg?40^1
chip	aQR@7NG
chipkarte	UaBLFND
chiude	>]aI?HG
chiudo	h78>V<6
chiusa	HG6>SOb
chiusi	<;PDE[Y
chiuso	A3BLYU[
chiuso il	;<>NY[P
chiusura	LHEQ9>c
chocolate	9?AC@Gi
choir	a<<5G4S
choir ⏎	_@>;<8W
choisi	^AH7QE=
choisi le	ZBH:TE=
choos	WaI<CEB
choose	%uMI/J9
choose a	4ZZA=RB
chose	X0ORK;V
chose to	W?NH;Da
chosen	*-2;d?r
christma	U7XXBOL
christma .	Z[ROH>9
chur	;QPFQKZ
chur ⏎	;QPFQKZ
church	aE=JS3J
chèqu	aCWQ=JC
chèque	m:9>PR4
chèque .	bMTD>NE
chèque de	4?FYQc>
chèque ou	~D>7-F;
chèque à	xBB=/F5
chère	6eFJS?V
chère cliente	;PKKaKU
chère madame	L_I?OBP
ci dessou	eOQE9VA
ci dessu	WCPJWK?
ci ha	I=XTVL?
ci joint	Jb>PKEK
ci risulta	gJECBNH
ci scusiamo	:MLVPJ]
ciao	QEMQ_G5
ciao a	^7T@<:Q
cie	GBG>Qd:
cierra	bMRF2DS
cierra el	aEXJ=ID
cierra por	VIRJ<HY
cierre	B:S?]KS
cimitero	WTXF8K>
cinco	FYQ_I?1
cinco días	I8[c9F8
cinema	@aEE>[A
cinq	3=LgV?Q
cinq ans	7;MdVGQ
cioè	O<^JXKA
circa	P]<a@K?
circolo	KYNGYG;
circular	]BF:9@[
ciro	I?VFUKY
cita	:K@6MBl
citation	NQJIZH@
citizen	CDEFIHc
citizen ⏎	DFEFKIa
citizenship	CKMD@Ka
città	FIVaOK;
città di	FIVaOK;
city	TF>@[FO
city council	hTNF8IG
city of	C>AMfMP
civica	P>EOHI]
civil	;KDTVBa
civile	ISC>/Ta
ck	=^M@a><
ck ⏎	=^M@a><
cl	XXQV9DH
clae	QOT?ZB8
clae ⏎	P;QBaFB
claey	TaTH>=;
claim	.B?~7XB
claim .	N]U_/7E
claim :	@;VaAIY
claim and	<FMQeL>
claim for	2<ap2?V
claim no	RBNV<JT
claim number	?<NP?[a
claim was	F>Jc;FO
claim ¤	A>W_BDV
claim ⏎	[JIZ.34
claimant	C8IgA=P
claimant :	EENa=JU
claire	BXI^;TE
clara	=FGFMVc
clas	E_2J5;c
clas :	?R@LW>Y
clas c	FJA4=Ae
clase	K^7R?TI
clase de	TC;IJXW
class	LXACO@Q
class begin	I@KSaR6
classe	E@:<R=k
classe de	MBJD<Ha
classic	@LZ>aG=
clause	SIbQ8G6
clave	IKYA@Fa
clean	J1FWZ@X
clean ¤	?BM^[I@
clean ⏎	@FMS_IC
cleaner	a<E6_?5
clear	eJ?1bL1
clear .	[VF@VC9
clear by	l=JP1?=
clear fund	m8E=PD:
clear it	MZGHWJ@
clear the	=[M.^9a
clear ⏎	YDIJWI?
clearance	?^VMaW1
clearview	M7K?VZG
clerk by	_@JEDJR
clerk of	?EJYaGA
click	NHB?8d;
client	UHX6DJa
client .	GWX@SKO
client :	RTN5ZI?
client account	mIM9GJ?
client will	Y?OMXMA
clienta	R8bX:MM
clienta :	L?ZZ?NP
cliente	PGZOWH8
cliente .	_bAG>IF
cliente :	J,bi<Q+
cliente ¤	6<HQgFC
cliente ⏎	GUXHI@[
clienti ⏎	MBcNFOI
climb	Jf;6Y8:
clinic	BLD+X4e
clinic ⏎	P]O3U>D
clinique	UMI4Z?G
clinique sainte	VHK<[E>
clinique vétérinaire	OVPCTG8
clio	GCCELJd
cliënt	UUE?JGS
clock	aSPW/L2
clos	:DGD[Nc
clos .	9JJFx5:
clos balance	DMD2N?a
clos date	k7DC5>E
clos december	IDFaKGP
clos february	i=K?4:N
clos for	=Ia5NWU
clos on	A]W_DI=
clos the	ZTGC@BQ
clos ⏎	CCJ3eOQ
close	caZL'>6
close of	bQTR7?7
close on	?gTT:N6
close the	T@BCDC]
close your	9aXA>AK
closure	4^I>KaM
cloth	X7=0KUV
cloud	GEZ=G]S
club	hZR.BB3
club .	>VXX>CK
club de	OXQ:Y?6
club social	^DRM>MK
club ⏎	ia9(CD6
clubhouse	VQPT=FK
cláusula	8^UB>GR
clé	^NMMO?8
clés	IaFB<BV
clínica	iJ?8B:G
clínica dental	b9C?IB?
cm	D91e/Ja
cm ⏎	SA6V:8_
cn	4SLcUH;
cn ⏎	8SLX]I<
co	EV=QXCJ
co .	PI?T^T5
co op	O4CaJGL
co operative	HLBV[@I
co ⏎	S^F<M?K
coach	P:1NOU[
coal	U8E8F?b
coast	:HFSTQY
coat	QWNL:[8
cobertura	WiCE=B0
cobertura de	X9SRQLA
cobertura queda	a>RNGOK
cobra	VCaV7@E
cobrado	.RB<r?9
cobran	P<ZDDJY
cobranza	^CDBWJ9
cobrar	2E?cOc-
cobraremo	EMO;U4W
cobrará	58JeLCU
cobro	MZ?YK7H
cobro en	/dWVEG7
cobro ⏎	ZI=YCKE
coche	]SD=1YO
cochera	JVbIAK:
cod	N=SRLWM
cod .	SBSUSL@
code	TF;G&oS
code :	CN?O5bM
code account	bKMB:GY
code at	NEM@IEb
code de	>;[GWFa
code l	@GMOHJa
codice	TWLHHY9
coffee	:DL=DSh
coin	Q=N?YWI
col	gaB=A>C
col .	eHEHEND
colaboradora	k?DADG>
colaboradora .	bBJKHJF
cold	ZEB:>aR
cole	96]_QVE
colegio	c>9,P:Y
colegio san	TFG;aI7
colette	?_BSRDS
coli	O,>Z'TU
colin	CKOK[4V
colle	W6HY:7a
colle ⏎	TAE^@AP
collect	E3JMs?L
collect :	;<LSYMa
collect by	BGT[VG=
collect from	MN@YZ<D
collect it	=AAW[B[
collect on	N@Q8dFE
collect the	IXCAaV>
collect this	7CSAbH^
collect your	-cKKDBX
collect ¤	YAGHd6&
collecte	;9B9H;n
collection	aU5IFFD
collection .	Ca>>R]9
collection agency	gJOHFN?
collection ⏎	^OD>6@X
collector	o?KL9B8
collector ⏎	fJMBAK@
college	KR7h<BK
college ⏎	GG;fF/N
colli	>6>aA@W
collège	V6N6L?^
colonia	LR?CVGV
colour	<TR?UWL
com	8SC<J[Y
com .	G4HFE]U
combi	@fEFZH8
combi boiler	BaLH^L<
combustibl	]GF5S>>
come	QJHFb;Q
come .	:MOeE<T
come and	=WD-XNU
come back	BWFSZU<
come by	[7CW.;a
come da	HXXATH<
come down	X@PA=@]
come first	=4]F]WP
come from	XAI:aHL
come home	J>LXZ=J
come in	aFJaJ0?
come off	aSa/]."
come on	<;,RZ/k
come out	H8:@mCD
come prima	A?TKHWZ
come sempre	LRZ;WA3
come through	C9F[[CQ
come to	bXI8;PG
come up	^:P?:?^
come with	HLWU6XS
comedor	EJ7PE9b
comercial	?aOJVKD
comfort	]IFH6ZN
comida	d?E9QC7
comincia	BO^LFM=
coming	UEa?=IU
coming .	NaNJFKG
coming back	?]Ca<DP
coming to	CNGA^>Y
coming up	]L^B<?E
comisión	?PD?NVb
comité	O=YQ8FT
comité de	PD@UDIW
commande	?/SlAT=
commande du	D9Hm6::
comme convenu	X<USZ==
comme vous	9[59RSY
commenc	9nKFSX,
commenc on	AfTO;L9
commence	[;BC?E[
commencement	BlBEOE*
commencement :	RaMMRO>
comment	40OB@=s
commercial	CbLHDHH
commission	<G5o0EV
commitment	JUJYBV;
committee	H0GN:3u
committee ⏎	R<FY;<Y
common	A]W:a@?
commun	hD?HAKI
communale	iGD=6EK
commune	UQD6>8^
commune de	RO77C7a
communication	kX@I?G1
communication :	bLMIDNG
community	YI6ZD*P
community college	^6EU6:S
como muy	aIXM3TA
como no	cX@A>G>
como siempre	6FUFWKZ
como tarde	P8aU;C?
comodato	JO]a=F:
compact	<dVDGF8
compagnia	>WVYRK>
company ⏎	PaT4N?L
compare	Z>QHEZN
compañía de	NIO:RJZ
compensation	::Rj1>U
competenze	AEJdFH9
competition	19K]=>f
complaint	PCZ]RI?
complet	1jJ>]HE
complete	.NLB_S[
complete .	;7A@aJ[
completion	>SM[+ZP
completion .	JJOL;_A
completo	Z<M<LDX
completo ¤	ZFM>PEE
compliance	S>J^GD<
composition	c=GEJEN
compra	OY7Z(]2
compra :	CdDH?H@
comprende	@RVaFM@
comprensivo	YQA?7CX
compresa	bBBUADK
compreso	OUJ>Q>S
compri	SP:;5ZY
compri .	UMF?9<^
comprise	aM7;S>H
comprobante	HT>TWHB
compromiso	SX5TIZ=
compt	VL6X4:T
compte	9.F]i5W
compte .	:JLhUB1
compte :	OESE[I@
compte de	_?A6ZB1
compte est	ABF;]H^
compte le	@4LcZB)
compte présente	[MGF=LX
compte se	?EG>dLG
compter de	aGLH<KU
compteur	[>C:KJ^
comptez	=YKYKGK
comptoir	mRQB4?6
compton	bGF@;KV
computer	CWC6cT@
computer generat	<YOHbH9
comunale	KH<6S?c
comune	LT/CTNX
comune di	OU3EW9S
comunica	?BfQSGK
comunicación	aYOC=L4
comunicamo	FTEc7IK
comunicamo que	KOJe7IC
comunicar	I;bLDNQ
comunicarlo	<?mMFND
comunicazione	@MPLJC_
comunichi	XMRB>IU
comunidad	[BG1K=]
comunidad .	eHNJAN@
comunidad de	[KJ8NBP
comunque	aEaI<H<
común	S[FJUL:
con addebito	DDKIaNG
con bonifico	U>DZMGC
con calma	?[]HCM>
con cargo	66gIbI=
con carta	@@FX^KB
con dos	U=aMCNG
con días	NGbD8GF
con efecto	>CK[HXV
con el	VaNDU9*
con este	YPF@ZJ;
con fecha	Y>M^9N<
con giorni	MDaMTLB
con i	KZM82E[
con il	eWJF1?M
con la	FFaPXB?
con le	VAbKBNE
con lettera	J?dPMPL
con lo	[[EI<L<
con los	YQWB<CJ
con preavviso	OBkMAN>
con raccomandata	D;iNFMB
con reducción	kEKF@KD
con scadenza	?<JU]NZ
con su	D-K_/Aa
con tarjeta	J8:PiC2
con todo	RSSKQN?
con un	JHOO:Oa
con una	R/a@JHW
con valuta	9:AaTHV
concede	Wb>KFM>
concedida	=b=^=DG
concepto	]983FGd
concepto :	JEBAdL?
concepto importe	]GFC;La
concern	94VUVLa
concern ⏎	D<NIHNh
concerne	a5VBLGI
concerne :	R:SGWJP
concert	Q>ONL.^
concession	RdMBGB6
concessione	<eBBRG:
conclu	XA[NHM@
conclud	7qJBFF/
conclude	<cOC=FC
conclude il	=dJD?FE
concluye	:M^KWN<
concluye el	;S^LHN>
condicion	=PX>>Na
condicion particular	?^VJFIF
condition	3Ge99Hi
condition .	?CaMJWM
condition :	BbVMIMB
condition de	YBaN>OK
condition of	HQ?JXKX
condition ⏎	>P[LJGU
condizioni	O<g@ACV
condizioni generali	DGODBJa
condomini	:?NCbJR
condominio	a/E?W8G
condominio le	h=IA6DJ
condominio via	O6II[?Q
condominium	eBH5TDI
condomino	[GRS=K@
conducir	CeEEDH;
conductor	IY@AaU?
conduire	EbBGLY=
conduit	aHEBPO;
conduttore	FeCIBL=
conero	^a8??<=
conero ⏎	_b;A-=B
conferma	1;C[LTY
confermato	=<D?QDf
confermiamo	:[QCTBL
confidence	Q[UHEH>
confidential	;fMB3_@
confidential ⏎	OfPI9G;
confirm	+B>VjMO
confirm .	@HLYTDT
confirm that	1KLOf=F
confirm your	2NGWR]F
confirm ⏎	7QFaa=;
confirmamo que	D<ZEWMY
confirmation	4D5>a6f
confirmation of	:QGEaKL
confirmation ⏎	@5AJa?[
conforme	IQGU<D^
conformément	Q<gMFN@
conformément à	P>eMFNB
confort	CBaJULG
congratulation	3(9lTEY
congratulation !	2:FaRRU
conguaglio	QFFc1H@
congé	:IdeC>A
congé donné	?QeIGJ;
connection	_Q?8^6?
conocimiento	?PQLZMI
consegna	;CBeBaF
consegnata	QYE@VE>
consegnato	S:?Q_A9
conseil	@>9APFh
consent	JY<H;@b
conservancy	RLMCYK>
conservancy charg	RLMCYK>
conservatory	TBAAN]<
conserver	>PaSZAI
conservez	6IEIVF]
conservez ce	>TMKDJ_
consider	Xa>DLI9
consideración	SUKY=M=
consideración :	SUKY=M=
consideration	88KE@=q
consommation	c7VPBFH
consorcio	[XE>ME=
consorzio	eHLEAJD
consorzio di	eHLEAJD
consta	lJIB;NB
constabulary	OUHF@IU
constancia	E_C;a@:
constaté	RDFGaD<
constaté le	RDFGaD<
consular	QKAJS9S
consular section	W3E4W;]
consult	NaKX=J=
consulta	>8XGVKX
consultant	@YLVBKO
consultation	T8@YMAN
consultation ¤	JIMCaIA
consumer	hCUEGC8
consumi	D6FU[DV
consumo	c7W<OG7
consumption	bALSIJ<
contact	;JDEZaR
contact lens	=dDHE?O
contado	KXKa>IA
contador	;DC^OFa
container	ZSA<2@^
contamo	BTWZGJ>
contant	IO<.dU*
contanti	L2I=i>0
contatore	a572:;i
contatori	=@PJGKb
conteggio	cGIU5J;
content	KPhQJ?#
content cover	L=ZaSK:
content ¤	D_?ERIH
contest	L@KI@H^
contestation	EDCCeG9
contester	^B@WRK9
conti	V@C8C^5
conti ⏎	aJICKAA
continu	GEb>ZEJ
continu for	L;dLEK=
continua	=LcXCGB
continuare	;gFJHIA
continue	5Sm9LQ3
continue .	>;bGPGN
continuer	Aa@?IJa
continuou	OP]D?EK
conto	F"GWg5T
conto .	LDbW9J<
conto al	=FF;RJ[
conto corrente	;EHTaLA
conto del	sFA<1EA
conto della	aHBIRLH
conto deposito	:<C?>@j
conto di	>HK@cJR
conto entro	=JGf8KC
conto il	8NSGhI;
conto ⏎	9E[NXJV
contract	PVZI<8O
contract .	W^PD9V6
contract :	S9^T@L>
contract eindigt	b?_A=H4
contract ends	;AjIACN
contract is	<dPAFCK
contract loopt	=bOBFK>
contract no	FV[KEJ>
contract price	g_<E9=;
contract runs	B1ZL^Ia
contract with	;YLP8GZ
contract ⏎	KO[W:C>
contractor	c>QS;DG
contraente	KXZF=D;
contraente :	>ZYHAF@
contrario	a@]8@IJ
contrario con	J:gMKOI
contrario se	F<aJKLY
contrassegno	?ZRF>KS
contrat	OPX@P<E
contrat .	RXSJ>L<
contrat :	QB[GYC,
contrat arrive	@CXI@MY
contrat d'entretien	CPaMEM?
contrat de	QhJC?G5
contrat est	M>[JZL?
contrat habitation	AaTA2JQ
contrat n	@LX[EKC
contrat qui	JBgOIMA
contrat sera	aCVG=LH
contrat ⏎	CYIE^J@
contrato	IaPA.>Z
contrato de	3oO8*AS
contrato vence	HGaOLOC
contrato ⏎	NTDZ>JR
contratto	OYZ<I?D
contratto di	GaaC5H2
contratto scade	P<ZOTOJ
contratto si	N/lLAMB
contratto è	JSRJ@KQ
contrattuali	GJaOLOK
contravention	aDDICEP
contravention ⏎	cLKKIIG
contre	VdK5N?0
contribuente	[@F]HJ;
contribute	a:GN:DS
contributi	I79W8>a
contributi ⏎	2BJe?FT
contributie	aFD1V;>
contributie van	T?><^G>
contributie ¤	NZTG?KJ
contribution	S;HOTGQ
contribution ¤	J=D7W<_
contributo	V<PPXD6
contribuyente	aADOTD4
contro	L[GX5BC
control	2YKN_X>
control room	;GGDgJ=
controle	Y8;H1=d
controllo	YHHHB9X
contrôle	Oe5C8?J
contrôle des	;R?CMCY
contrôle technique	>^GCDCO
convenience	bLNFILF
conveniencia	bZCNBPI
convenio	HAOG?X[
convention	JHTLT]=
convenu	WIPPX;9
convert	3]W@UCW
conviction	R5IJaKZ
convient	?BJFCaN
convocation	NBDHHHa
convocazione	S;CD?Hd
cook	IEFHAGa
cool	?NMDHDa
coolabah	[>HD;F_
cooperative	bLM8MM<
cooperative ⏎	bLM8MM<
coopérative	P6LX29U
copertura	GaTCHO3
copi	]F4X7JJ
copia	ONB4aQF
copia di	bHGP8HG
copia per	<PKBfH;
copie	?HG9UAi
copier	;SaK:IG
copper	<]<6[7M
copperfield	BUaTQ?H
copperfield rise	VTVH@EM
copperline	:CXISLa
copre	HVJC^F:
copropriété	l=7B1<U
copropriété les	aB@?;AV
copropriété ⏎	hGB7DFQ
copy	(<C=fNq
copy .	3<JAeF_
copy for	7OJ?^J_
copy of	->WWT<f
copy to	B@MK>Ke
copy ⏎	<cMHeL5
cordial	8KYXYJE
cordial saludo	>OSZYJ7
cordial ⏎	=BZKRNW
cordiale	>NVJAMX
cordiale saluto	>NVJAMX
cordialement	B]^G9K<
cordialement ⏎	EXaI<L=
cork	aEO4U_6
corn	V>YT4XG
corn exchange	Y7G;=]U
corner	CW>N^>D
coro	R>OWLDN
corolla	CRALCLa
corona	jFHC9KB
corp	QHO?^HG
corporate	dNH>WB6
corporation	bIVQ=C6
corporation ⏎	aNZGCJ<
corre	[6WANJV
correct	CMT;;Md
corrente	25aRaIC
correo	DO_K:W<
correo de	]A^FGN=
correo del	>KZJJLP
corresponde	C>DgJI<
corrido	IDI_>NR
corriente	HYC?C@[
corriente .	B]<@BF[
corrispondere	dKJJ<MG
corsa	5K:9Q?d
corso	IQYO[B7
corso :	4_R@YH9
corso di	G4Q5h>I
corso finisce	?N^KFNG
corte	f?;9FFX
corte a	dMNL;NH
cortesia	eEIO6FE
cortile	P7GG^EO
corve	?fFA=H>
corve garage	?fFA=H>
cosa	EYV>OBN
cose	<^XIEK=
cost	gWFAD6L
cost .	BR@6bQS
cost :	JdCEKE9
cost and	URTKWH<
cost noth	?VEHEAa
cost of	Q2Ag1QC
cost you	L[S=UT<
cost ¤	bHN,M3U
coste	HRcIHL>
costi	N9LMSIW
costituzione	aNDNJON
costituzione in	aNDNJON
costo	<NS>GXZ
costo .	NMHERGa
costume	n8B951M
così	X<S?LQS
cotisation	a3DKZAH
cotisation :	PGYG=JZ
cotisation annuelle	jA<ENE=
cotisation de	[KR9TB;
cotisation ¤	GPVQTG@
cottag	Z=[ZAU;
cottage	aL6MMIG
cottage ⏎	VNBF=KX
couch	>bJHFT9
coucou	VKWV9<:
cough	fNF>7<J
cough up	m;B@=B<
could	o<4)"mF
could be	]WK>FQE
could have	K?=EAeH
could not	.IGN@hW
could start	8AKECeS
could you	~I8&(1F
couldn't	oL=;/@7
council	U[C7P9Z
council of	QbIGAJC
council tax	h?C9M>M
council ⏎	Ma@GO=V
council's	]]HBIE;
count	cA?57Ie
counter	a2OJW.H
counter .	?JDUSEZ
country	RQ:</WX
county	LT5ET<_
county council	PSAI8F[
county court	VAC6KZQ
county of	A9LFYHb
county tax	aMNFGKL
county treasurer	WJITLI>
county ⏎	OOMQ9BZ
coup	IQU_?F<
coup de	<SXaAG>
coupon	S.:35y5
coupure	O=HBFEc
coupure d'eau	>DHGKJc
coupée	E@Q?3Aj
coupée le	SFGB9Gb
cour	S[f6<FE
cour .	PYLZ;E3
cour :	XWUE?M:
cour de	=Rd6M>^
cour en	jUF3DF:
courant	W9M7KBY
courier	26I3eaL
courier ⏎	>U@@I]O
couronne	aDF8MG>
courriel	Q>jLDL;
courrier	I?LNWLX
cours	WLQ7;]N
course	NM54TGa
course .	VKE<<Aa
course fee	PEJ<PCW
court	I<TUX:Q
court .	_NIX9B@
court :	]>KDAKS
court at	]5D>-6f
court jusqu'au	E<i[BE,
court of	J>JFTH_
court on	=9FH?Hl
court ⏎	ET5MOAa
courtesy	>F]>VTO
courthouse	BFMDIJb
couvert	U[MD;U:
couverture	[]CANC4
cove	Q@K>YES
cover	MfT7U6@
cover .	aBU9V;Q
cover :	?uC;CB:
cover by	L4F5dDK
cover ends	3sMN"9M
cover for	]XRCU?"
cover from	BIDKIHa
cover has	@KCEhD5
cover if	b@RE@KB
cover is	eFKEVJ2
cover it	Y=B<YDQ
cover on	<aYZKI@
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
coverage	;p7IM:;
covid	=9MIFFk
cowork	OZOIVK6
coût	UQFD=<]
coûte	a655WUX
coûte ¤	b795XUN
cp	bMP7HNO
cr	5CJb_FE
cr ⏎	<HK_YHG
cra	Q@;]aK=
crack	[.GXSAV
crat	>:_A@D[
cream	_:G9Y9H
credit	2^;S^KH
credit .	?NGCJUa
credit balance	6ILTfKG
credit card	e<NFGX9
credit note	>dFC]5*
credit of	.hCFR<M
credit on	21ZaOSJ
credit to	@*@mX9@
credit union	SPL(?Pe
credit ¤	O8HSAH[
credit ⏎	7ZLAf:=
crediti	QIB?UKW
creditnota	6@FmLC<
credito	:2EvA?D
credito ⏎	:BJaDJ[
creditore	dJKIEKE
crema	J?UETYJ
cres	T@H=[HI
crest	Q>WY@CZ
crete	rSNG/L@
crew	J[X4R:K
criminal	UANNKLa
cros	RaE*@8W
cross	>K;:pQE
cross with	FGDAiC<
crown	YB=/KVY
crown court	?=HFHCi
cruis	PGK?=aN
cruise	X?T>6eB
crèche	Q7:<^8S
crèche les	N:>6_=R
crédit	6M7ZMRY
crédit ⏎	EDJ?QK^
crédito	A:NYZGP
cs	@RLA<bM
ct	@aH8[PH
ct kwh	?eIEP@9
ct ⏎	GCUI[[4
cu	c^@H>H>
cualquiera	jX>B>K;
cualquiera de	f@JCGLB
cuando	HW>OYGR
cuando quiera	S[=LBN[
cuatro	KNCHaIM
cubierta	1aV@VC5
cubre	WfJ=B?5
cucina	1HY:eWG
cuenta	E:BWd=R
cuenta .	PP;_HW6
cuenta :	?UK@cH:
cuenta ante	OJLb7LA
cuenta de	Z-@TJ?T
cuenta del	iGF>EM;
cuenta el	I,MIdC+
cuenta que	OHB]RN=
cuenta ⏎	R54MJGa
cuento	<8_[@KP
cuesta	a^496^6
cuesta ¤	cV:<9Z;
cugino	P7JAZBV
cui	M_C[;I?
cuisine	9VFKQ_<
cum	?NIFZLP
cumple	9[aG=IF
cuneo	W@KFVKE
cuota	d5T:P@H
cuota .	9;BHWA]
cuota :	bLJ=KB>
cuota a	L?LJCJa
cuota anual	Q=dGOF7
cuota de	t/9.KN%
cuota del	hBY=@K:
cuota ¤	HQT;[E>
cuota ⏎	eAFLCKC
cup	S?FBAE^
cupo	C[^I@LD
cura	YRKB8G]
cure	DLDOLMa
curie	dBC9;BY
curie ⏎	dBC9;BY
current	D[aP@8H
current account	+1Ud*=d
current charg	bMN8LM>
current term	6ZaFAH0
curso	RdO5Q=5
curso :	<cMDGK?
curso de	]YO>=?D
cursu	N7Q8[QM
curtain	<NW=FTS
custom	Q>H3@Z^
custom ⏎	OGJ;1Ed
customer	;OPGJgT
customer :	3ISRO>d
customer care	7PNb8^>
customer no	jJOM9O?
customer reference	2<L^8Ke
customer service	@<JBIId
customer your	C_A7N_5
customer ⏎	HXI)QMW
cut off	dH@b.4J
cycle	:X9We?1
cylinder	X:IGU?N
cédula	QOMaCJ<
código	aBP>1?]
código de	cRFH<LN
cómo	JCSGcG8
côté	DPYZ1DR
cœur	CDVGaKL
d	IV=<SOY
d .	Pa6K_J:
d c	R>VKBLa
d d	LFO@UGX
d o	E4KHGKf
d ª	]SGH?ZF
d ⏎	BQG,O]V
d'accordo	7ZYUV=6
d'activité	B?Ca<?X
d'allocation	RBET7DZ
d'année	Z3aW<HI
d'année en	[>]MFL;
d'assurance	KiHG1OF
d'assurance scolaire	HbJJHKB
d'avance	2T^?cF5
d'eau	>>ADRGg
d'effet	=][K?KB
d'entretien	KJaJNK;
d'entretien chaudière	GJaNEMD
d'envoi	XFBC?a=
d'escompte	lHI>4?B
d'essai	8WH@;aY
d'expiration	DdKKCK;
d'habitation	fEI;1EX
d'habitude	[BRIWL@
d'hiver	LDf7ISM
d'hiver ⏎	L:^DPEa
d'honorair	Q5@?XUN
d'ici	d;SU"<]
d'ici au	lFTa"=4
d'ici le	_+[E"J_
d'ici là	0O6X8>h
d'identità	I]8?[EA
d'identité	FO9_<3S
d'impôt	>DJLIBd
d'office	-aaEHC;
d'office pour	?OcKIH:
d'un	QWY@NV,
d'un an	AX]AIT4
d'une	=<J=LcU
d'échéance	gUPH<F0
d'échéance ⏎	aOSJ=G9
d'épargne	3H;dAF[
d'être	=WHAeED
d'œuvre	[YHDGS8
da	FMENaZ?
da .	ZF8PTEW
da :	4INKdVA
da a	2MTCa^3
da euro	CMBAY^;
da inviare	B@_LFaD
da ist	FNP_?HR
da lei	9ZNXK?R
da lunedì	<PeLCME
da nino	RMRT5=N
da noi	FV?ZISW
da pagare	b1LLG?C
da parte	@a8QYHQ
da sie	NaJW@J<
da sola	MOVIVG7
da solo	E^UAOB2
da sé	;RcK>L@
da un	Fb@XOIA
da versare	W=@NZ@1
da ¤	<SXC>^F
daan	a?RW5CI
daar niet	:X<KWL_
daarna	DXVQY86
daarna een	NWUM?NH
daarna gaat	fFDY->I
daarna niet	<f@G8GS
daarom	cYH;1W7
daarover	L?OJOM]
daarvan	cC]J8MB
daarvoor	HUVJTL=
dabei	ZOa;SA)
dabei .	>ReKFM8
dach	lJI4BKA
dad	FTBP^5I
dadurch	]:CR<KU
dafür	OTY[-IC
dag	MRQ9FHV
dag .	AGB>TDc
dag nadat	dHFMFNI
dag om	N8dH:IB
dagen na	VQ@VBZ9
dagen op	CE]TXM?
dagen vooraf	;@cNZM?
dagen ⏎	98aYZG>
dagteken	X@@^LC9
dagteken :	@IJbYJ=
dagteken januari	eHG9KHG
dagteken ⏎	fLKG?KM
daher	[^NC<I;
dahin	eJB<UFH
dai	BaA8Q>R
daily	lcEG77*
dairy	cBJOE@7
dak	Q7@I6aR
dal .	XTWJ>M@
dal :	aSLI@FN
dal al	aK?AG0[
dal aprile	CKJD@Ja
dal dicembre	I>YH]K?
dal febbraio	5VSWIKT
dal gennaio	:ZGG<cO
dal marzo	V^LE67R
dal suo	8=L6lF;
dal tuo	=P]Z?H<
dal ⏎	7WKTPUM
dale	XK>WBW@
dalen	FJ>B@Va
dall	E=DBUH_
dall'app	dINI<LB
dalla	aD_8??T
dalla notifica	[VFF@MP
dalla scadenza	aITNANL
dalle	BIF5'Xk
dalle alle	INF=7;f
dalle ore	I^=H?LZ
damage	>[MfL@?
damit	+MT5qRH
damit erledigt	:JJ[aKF
damit ist	=AUDaKD
damit rechnen	Y@CAE@W
damit sie	T]CIOL>
damo	RW2c:F7
dan	haV0"AQ
dan ?	EaPLIH=
dan bent	SaSJ>K?
dan blijft	D1gJDZ@
dan de	AYMJMa>
dan een	Ad>YUI?
dan gaat	Z]=KGN?
dan is	PNJL@K^
dan komt	j:>?;DM
dan krijgt	>QO@YIX
dan kunt	f=SD@JO
dan moet	K<^LDZ;
dan niet	Ga>C;Fa
dan op	TaKG9K8
dan stopt	bU8DUG>
dan uiterlijk	A5iBBGR
dan wordt	f<aD:M9
danach	=]e+E:M
danach ist	6ZK@aF1
danach können	SFaKRJ9
danach nicht	BUBHaLA
danach verlängert	P8LMFL[
danach verlängerung	G=cOLMG
danach wird	Y]O?=A9
dance	N@GHIO^
daniel	VP:QOVB
daniel t	P9JXQGY
daniel ⏎	WRHILX>
dank	POA<TNQ
dank !	a=X@HB5
dank .	QPCFSY:
dank für	W;BNBN[
dank u	CXFDaM=
dank voor	>aEK>JT
danke	EUG,_1T
danke !	><6BeE]
danke .	AGJGcLA
danke für	DJW6U<a
danken	TYC9IFZ
dankend	FDA1k@6
dankend erhalten	GHC5hB9
dann	Fcd8;W'
dann noch	ZYKKFM?
dann zu	aONMCON
danni	R>QTVL=
dans	N=QJPPW
dans le	V8LQRBS
dans les	^6KN]P8
dans votre	GGV<OTT
dar	VKTI;JT
daran	a:aG:M>
darauf	DgFW?J0
dare	a;AD=BX
daremo	j<C<=H?
darf	MS>@YIP
darin	4FEZiJ@
dark	8iGG@BN
darren	>DKHWa@
darse	I:aJWK<
darse de	I<^JWK=
das	R@T^O@F
das erste	I8cF=HR
das geld	a;/cU:9
das grab	<aBE;LZ
das guthaben	F?CaJGR
das ist	YOMDWL9
das jahr	RJ@GWAO
das konto	b=?a7I4
das mietverhältni	OcP<EJ6
das neue	>AdKDLW
das nicht	X-g<ECJ
das nutzungsrecht	NMD@YJS
das nächste	K5gVBH3
das probeabo	D9VIEYV
das wasser	G@GEXK_
dass	DULUP4J
dass die	F@ZMZKK
dass es	<c;EAEU
dass ihr	RM?TRDN
dass sie	SZQ6M>C
dat	JLbBTK>
dat de	DZ]COJ?
dat er	9>XH[MX
dat het	aBT=NL?
dat in	R?VTFLR
dat is	PM^JJL@
dat je	MWKDY<:
dat kan	G9Z:LaR
dat niet	^;aC;IP
dat op	];aD:G=
dat u	bRST=C<
data	6EE^WOX
data :	NAXJ-Jb
data de	fE@A8EU
data di	CaPDKK>
data ⏎	R9JaGFN
date .	:WG7c]F
date :	GLGOJDe
date amount	a7GYDE/
date and	WKEGG>]
date by	kCGB>K=
date d'envoi	iIFGBKA
date d'expiration	DdKKCK;
date d'échéance	WYLOFJ@
date dec	GAK<bF=
date december	UaDTNO1
date description	IHL:TM[
date detail	LBID=Kc
date du	AV:TaR;
date due	iDFA-FT
date et	=QCKG^O
date february	f@XE7=J
date for	lRP1"0V
date is	DIG49@j
date issu	:TJ@WFQ
date jan	AEEQaDR
date january	.VLqY>A
date june	FGHJ@Mc
date limite	ZKa(RI-
date march	ZRDJ=LR
date on	WE2:PC]
date to	hCIJAM=
date transaction	FIMC8Ng
date with	aFMIFLD
date without	f@IH@I@
dated	9=DEn6^
dated december	7OFIYJa
dated february	RPFW>@R
dated january	8EM9kGS
daten	=4EFUdH
dati	:?O][JQ
dato	;[Sa7EF
datum	Q@LG_8H
datum :	>RRK_DM
datum der	:d?DBKC
datum januari	?K>L[MZ
datum splatnosti	a9<4Y=0
datum vystavení	q=@8%@7
datum ⏎	L8@S[FN
dauer	?YD:<<^
dauerauftrag	[3B8[?L
dauert	9ZOCVIO
daughter	WO<RH5W
daughter funeral	fEL@EIC
davide ⏎	[WN<6DS
davon	EZSKYG:
dawn	V7EHJHe
day	J^??:Wa
day .	DOQ[B<a
day :	HI8]9WQ
day after	V]JB@<K
day and	WT;K9NX
day before	[KN;^98
day feb	ZAHL<ZP
day february	V[JIDY7
day for	SH;/XQN
day is	aWR45JL
day january	75NI=Tj
day march	LKE@M<^
day notice	V8JMGNa
day nursery	V[MNCK@
day of	'a0OYL]
day to	]9kB"MI
day will	YXKJ?ET
day with	9UO=NIW
day you	Ba;P?=W
day your	ReMJFG4
day ⏎	U;<60Nb
days	[JaBHJB
days .	HE_=eSB
days :	ZWC>EEJ
days after	UGX@FHT
days ahead	eJaA<E;
days and	SUXX<K?
days before	G?lCa>-
days beforehand	98_YeL3
days for	NBAHIEa
days from	eNY93P=
days i	aAHDLU@
days in	QaaQ6C0
days late	[@AB@DZ
days later	LX?V^I8
days left	>nU>2:2
days notice	O0fFMFM
days of	QE[QDb-
days please	eIN@ELD
days prior	Y;aGAL>
days so	f8IB=>[
days that	Wg=R:A3
days written	A4XNIMb
days ¤	OCLTVQ>
days ⏎	=LTG_[D
dayton	MB]@OCN
dayton oh	a;TKGMZ
dazu	:?FWTaN
daño	8YQa>D<
dd	QQJY7HR
de	IX?JNEd
de %	J?BB[XI
de :	?>YLbJJ
de ;	Z9a@<HR
de a	DN[Z,?V
de aanslag	ACH;gG@
de abajo	gJEI@MI
de abril	S[MCC>R
de acuerdo	ABXE_L@
de agosto	QQUMQN?
de ahorro	AY=V,A^
de al	TaI9D<G
de algemene	YaNL<J:
de alquiler	XNG@@J^
de andere	fD=KQM:
de ans	Y?ACCYV
de anticipación	NPcH=J7
de apremio	dGHJCLG
de arrendamiento	?aVKEL9
de arriendo	BaUIDNB
de años	LYBE@^G
de baja	_9P7^J6
de balie	P[A;T>H
de barra	bIGMFNJ
de base	7HSMPM[
de beste	9UWJFLQ
de betal	fLJE7HJ
de bewoner	H:DGUZW
de bien	gE@V6L>
de bijdrage	aH]E;L>
de boer	@TNW>FY
de boete	LDF>aF>
de bon	X5?a^92
de borg	Y]:U>I9
de bus	GPQ=L=Z
de c	@JM?aJ[
de cada	S>@[XL:
de caisse	DbHGEGC
de caja	2EE?kJK
de caldera	@AaJXKD
de cargo	4GGW]MT
de ce	Y:EA6c9
de cette	fGR@ALI
de chf	N?aHRKQ
de cinco	BaCS:EM
de clas	Z=DHCHZ
de classe	<BCGUKb
de cliente	hHFB>LG
de cobertura	=aQIOKG
de cobranza	eGHIEMG
de cobro	[<CSWG6
de comedor	HXEaPH2
de compte	NAC9OH^
de conducir	CcFEEH=
de contrato	;VMZSKL
de contravention	hHFJFF?
de contributie	];::[E<
de conveniencia	bZCNBPI
de copropriété	hGB7DFQ
de corte	fKFFJL=
de cotisation	lIKE5KI
de crédito	I@S_LL=
de cuenta	F2I6;Go
de d	P@KHXLR
de dag	VSFH7KZ
de de	U/;[ZFT
de deceso	<SYLaNI
de dekk	]OOIAL@
de denuncia	gCJGCKA
de depósito	AJZ_BK9
de derde	aKMOFOI
de descuento	aKPKCMI
de deur	>XHMBMZ
de deurwaarder	aECHSMA
de deux	MGaT;ES
de devolución	V<<KCIa
de diciembre	G@J[_?K
de dos	<@gMUOE
de douze	FYZMFI>
de décembre	XBHO[='
de días	VWOL+PS
de e	GW9S/>Z
de einddatum	;STMXKE
de electricidad	4IHDeNV
de emisión	[=HE@M^
de en	[EVO6GS
de enero	XAE@VWS
de esa	DdEIGK@
de ese	N3aJVEA
de esta	bUFGEN>
de euro	Sa>?X=.
de expensa	dDKF:GS
de factuur	P<O[QF6
de febrero	POQ6?ZR
de fil	<SXaAG>
de fin	MMNa8JM
de fond	dJGTCH2
de février	PLP<^D:
de garantie	KdLV>N(
de garantía	Ne@BJT4
de gas	X=OF>J_
de gelegenheid	aKLMGOK
de gouden	GaBV@J>
de h	BK96/[j
de haven	Z^:B7AP
de heer	[a?>EHQ
de hogar	SaNZ6E5
de huur	^SPC?GJ
de huurprij	@?bLEMR
de invierno	9AGD@Dj
de janvier	aFE4U>I
de jour	H=ZLCVS
de julio	JIO=PD]
de junio	BWZJF>N
de justice	[?D?]H8
de kaart	SSaK?J>
de kerk	FC;AW[Q
de kosten	V>C<[CG
de krant	=^KCXE=
de l'année	Z4H6;W[
de l'enfant	dGII@HJ
de l'étude	bGF=UHB
de la	ZANDK@[
de laatste	0a><NAb
de las	O1e>YGG
de le	IaCY=J?
de lectura	SYMZ6HO
de linde	bH;E7>^
de livraison	95Hg85N
de lo	YKO9:JX
de location	8bSJCJ<
de looptijd	@T]KCM@
de lopende	HEbNKOF
de los	W;Q[CMA
de loyer	8?S@iKD
de lui	EMaMIN>
de luz	BET@;Ld
de m	ICE4YWR
de ma	a=ILGKY
de machtig	WGEFWM?
de mantenimiento	b8]D;J;
de marzo	KFQ=H5g
de mayo	MEa>NBW
de me	fFGP6E=
de mese	ML^K>MF
de mme	A=EVJEa
de moin	Q]NKPN>
de musique	T8WJ.>Z
de más	^?LT=WH
de naam	bFYK?L>
de ne	6?UR_KO
de nieuwe	RQS2Z;>
de no	Q(aLN>W
de nos	Q?KGAM^
de nota	M>[QYI7
de notre	NL>A]JS
de nous	kPYP'G/
de novembre	aL>?HJ;
de noviembre	aK;NTAF
de noé	XRYKHI=
de nuevo	QYBCXE>
de nuit	OPSO7JV
de o	_?TAA@;
de obra	VW:5U6N
de octubre	PJIQ<Ka
de overeenkomst	CZ_HIL<
de pago	P3HSd?9
de paie	,BGm.HN
de paiement	[1AUW@&
de paix	ZKIMVN@
de passage	EBB;FQb
de payer	gHGJ>IB
de penningmeester	]HWJ@LD
de pension	-;3fE;Z
de permanencia	?THVNKV
de personn	cEDEBVE
de piano	TK=6KAW
de plein	GaKFOK=
de plus	=5aO<[P
de poli	fLBJBMB
de por	HRMGaJ:
de preaviso	TS<KYMR
de premie	WRH@FHQ
de prij	QVNKYE8
de printemp	BYZ><CK
de propietario	U;N<TCU
de prueba	CIT=W]/
de prélèvement	Q?O>ZH?
de que	gCHFLCB
de quoi	PBJE@Ha
de recaudación	aMMLENK
de rechter	aJIY8L<
de reconduction	:[HI^J8
de reken	Y8GTWG2
de relance	dNMMHME
de renovación	>GcJCLB
de rente	:ZL><CY
de reserva	Y@H@OES
de retard	rIE@5IC
de retraite	;>Em6D8
de règlement	ZEC:WH>
de régler	aOOLCNM
de régularisation	BLLcDME
de résiliation	=Ej@UE'
de rôle	bKKFDKF
de saint	ISE6]AS
de sainte	@VGBUKZ
de salario	7?Hb7DQ
de salud	C:G?PEh
de san	Z4:WF7V
de santé	<U@DSaP
de se	MGLJ]N@
de seguridad	a?@EaNC
de seguro	4YB:ZbH
de septiembre	MaNA=GO
de service	GCNF>V]
de siempre	QNJT[H.
de siniestro	@VH_GJA
de six	>6pJFM:
de sleutel	?bFJDKP
de smedt	LSR[>H?
de socio	XZVJ8L7
de soin	gVCM2F5
de soria	eFL>HD@
de sport	DVSMI[>
de stationnement	I^9:M7R
de stemvork	>VXMXK=
de stroom	a[@A6HD
de su	H1XDa9X
de suministro	H;[G>Ga
de séjour	>fKRVC+
de série	FaSKGHG
de taxe	bIH=LK;
de todo	aMJHENE
de trabajo	Em8EFJ5
de transport	BaAEEGK
de tres	OCaNPNF
de troi	U@a]@B5
de tu	;ZRDZT9
de tweede	]FCHNN?
de un	]APONV8
de una	GVNZ?KM
de uso	XWJG<MN
de usted	W:MRTNP
de vacacion	P=X>aCJ
de validité	IaHKIKC
de vehículo	CZWX?EA
de vencimiento	WZH9JF7
de vente	SEJS@KU
de verano	D@OKYVU
de versement	RTS<aK7
de verser	kBFD6I=
de verzeker	AS[E=KU
de viaje	:hGE@CA
de vida	<LMQAE^
de villa	MX@?aJ=
de voile	cBB@C=U
de volgende	Z5g=9W1
de vos	X@UO>KS
de votre	=EV?]PP
de vous	7O_=ODT
de wachtlijst	a:AJTEK
de website	M=?UVLX
de week	?LXWTHM
de wit	MXDZ48N
de witte	>KVKZJK
de y	AXE9[RR
de ¤	P6XSVZ,
de ⏎	GXH[P@E
dead	Wf;5F:=
deadline	<%S%a]X
deadline :	K8M<2Wa
deal	+VAL"v@
dealer	9ZJ@6H[
dear	N^@RFYE
dear callum	W7F3eCN
dear customer	L_O%LZC
dear declan	^WEC9DK
dear dr	9V[h:E>
dear famili	V5@AD@a
dear friend	]?=5TaA
dear margaret	aEHNQD4
dear mdm	DTKU9?Z
dear member	a4SC_<C
dear miss	*R/_LIa
dear mr	Ko;MH;K
dear mrs	C^YaZ03
dear ms	Da:QS2O
dear neighbour	X/C87lB
dear noreen	cO@DCDL
dear oluwaseun	a@FCHPR
dear owner	OQO;dF8
dear parent	_>MNU3E
dear policyholder	V?LUTNG
dear reader	,TY<ZLG
dear resident	I;GQDXa
dear sir	R<UJ8c>
dear tenant	~BG8+>I
deb	FI[EaG6
debe	bAQ<BTN
debe llegarno	[YY;>G5
debe ¤	aEH:<DU
deberá	b[O=AI5
debit	(FN"~9:
debit .	@_EAaN?
debit :	8DL@mI=
debit card	6]>B:@^
debit credit	QHH?aOM
debit date	>HNBiN?
debit for	:FW;]LW
debit from	>>K>lJ9
debit is	QDRCYH>
debit of	i7J<HB=
debit on	<NM4m@8
debit order	'=W<xD3
debit so	LOCEaL4
debit the	:US=gL8
debit ⏎	'O]Uf:7
debito	cW2-L?G
debt	~><+F0"
dec	S-5T^IR
dec .	O24aZ+V
dec :	G9J2W;d
dec ?	lEK@;=?
dec and	D7I6gY6
dec dec	C=AYaAI
dec is	[DM<ZB7
dec to	T?C5a5O
dec ¤	c7@7Y5"
dec ⏎	FJ:YJYK
deccan	PWE9?D^
deceas	K=Kb?EE
december	S;9]IK^
december !	N?CP9Ra
december .	^.7hFLG
december :	T%>@_5R
december ;	h=DQ6A@
december ?	lDJ<9><
december and	b'LKIQR
december at	5JMYEO]
december bij	;E[D>A[
december december	HEI[7Da
december en	aICKIOH
december for	ZDII4[U
december has	CCI?dNU
december in	S;F6R=a
december is	><DPaGa
december or	=7Af<8]
december so	p/KGH3,
december t	K<Kc:B;
december to	@KGa@EX
december tot	ADHEeHC
december was	2XIeRD<
december with	FdG1S?E
december ¤	UG:@N0a
december ⏎	?QKPHJc
deceso	:Q^K[NG
decid	9TD;WXR
decide	ZZ;CHIV
decir	ELaEAIK
decision	6<DaO:d
deckung	Ea@:^D.
declan	dYNE87H
declan ⏎	YYVF:JE
declar	QHJW=DP
declaración	H2UTOAW
declaración de	@3W@WI]
declaration	EaKCDJO
declin	iLG<5V;
decorrenza	GcWQ5D1
decorrenza :	=aUKIKB
decorrenza ⏎	TWHU=I;
decorso	c[DJAN:
decreto	YIGI?MV
decreto ingiuntivo	dJIMANG
deduct	1<SLa>c
deduct ⏎	FCKHALc
deductible	Ad@aEF6
deductible ¤	<fB[>M;
deduction	:1Qba:C
deduction ⏎	I?FPTFU
deed	J1B8_<g
deed ⏎	;:NHAGm
deel	Q8TVU<5
default	w=B:4E6
defaulter	h;JACK;
defendant	Y9GIU@Q
defendant :	V?I?QHV
definitieve	aHQO=KD
definitieve bereken	aJLJALE
defunto	^TGE>H@
defunto :	aUIFAH@
degli	@3O=3Bn
degree	M>LHHGd
dei	CH:QP3h
dei mille	]KQC8FU
dei tigli	LCGaSD>
dein	J7d?]9?
dein team	QGYFUH>
deine	AIFUQ9a
deinen	I<;8X=c
deja	GZKE>KY
dejarlo	>.hLHMU
deje	OZYD>IC
dekk	R[TF:H<
del	DLC[JGa
del %	uCR;B@1
del .	X-V^C8G
del :	UXX=NG<
del al	RM=l0P=
del ascensor	K;R<cJF
del borgo	VP<X7CO
del campo	_RNJ<I?
del cliente	8UaTSI:
del club	SRYKCL@
del colle	E@E]B=_
del condominio	TDD8]E<
del contatore	aBB@HFa
del contratto	P?]KOKE
del de	R;NC9]_
del dicembre	AFQOc>J
del duero	DFC@ACe
del edificio	cFRN;OE
del febbraio	;NE>L^[
del gennaio	#HFYjOG
del litoral	R^@O3AG
del marzo	JOZLFM@
del maule	@DG@^Ia
del mes	d?JC<LQ
del novembre	[BIXMG;
del periodo	_<WHHMN
del presente	VeADGJ6
del puerto	aJUV3=7
del río	L<QESHa
del servicio	W<TE@Ja
del suo	ObBA2HT
del sur	A4Lh+:a
del trimestre	?ICCfMC
del valle	]IV>HIH
del vencimiento	MAcOIOJ
del º	XJHEPY7
del ⏎	@S5^WID
delacroix	I^TTLG:
delay	2>GhKb3
delcourt	A^JF_K<
delegación	aCQVFK?
delen	Z6KaC>0
delen :	nEH99JA
delen aan	AFJe:GD
delet	<dA==a5
delet .	Df;G@V?
delgado	GRDQcC2
delight	QGGX9?[
delight to	SFJZ=BT
delinquent	v4<3163
delinquent after	q4<:875
delinquent if	aMMEKLK
deliver	?5SEjUB
deliver on	ZBF2[8[
deliver to	>9QSaOU
deliver ⏎	XNGU8X9
deliveri	?ARKFbI
delivery	H?5IVWS
delivery .	@KB=N>a
delivery note	@DUg9F=
delivery ⏎	X>?9]:O
dell'art	^KAK@NY
dell'art .	^KAK@NY
dell'infanzia	R?=TCE_
della	SWKFC9Z
della fattura	mEDB8LF
della polizza	T=TE;J[
della presente	kFNJ8MD
della scadenza	9QaKWK=
della sua	ZOGNI9U
delle	86X]M6e
delle entrate	SHGb9K@
delle parti	N;gMFOG
dello	aLGDWH8
delphine	FaNK6BP
delphine !	OORN?FX
delvaux	YYOU8H8
delvaux ⏎	TQOX@K=
delà	jc;@5A4
dem	OBKMO6]
dem .	PbATHN@
dem konto	a42]S=0
dem sie	G;bVGMG
dem uns	aONMCON
demand	oA@1RS'
demand ⏎	n=GC<J=
demanda	Ia?ICNR
demande	XW75PMO
demande de	WX3?HDS
demander	:TKa1AX
demander .	BFMT;Ga
demandez	Vb?E=[7
demandé	5@G7aXa
demandé .	3FECVYa
demeure	k>;CJSF
demeure impayée	fDDMGND
demirel	H^KTBM>
demirel ⏎	H^KTBM>
den	QPHJV9O
den .	KNXZQC:
den antrag	4a4BCFX
den beitrag	oHS@3KI
den betrag	bKRRH7&
den eingang	GR@C]M:
den ferien	MQI?MHX
den jahresbeitrag	N@=HaH@
den nachwei	_=BF<JZ
den neuen	;Za@B<0
den platz	MXVIAK;
den vertrag	_6UF5FU
den ⏎	YPI@RLJ
dendermonde	EWTLXN@
dendermonde ⏎	@WULYN@
denise	Ka;2[8C
denken	dJZF1JB
denken sie	aRZI<M=
denn	@U_W2DE
dent	]8@4YIE
dent .	b@G=NL:
dentaire	fHG>CJA
dental	l8C0I4S
dental ⏎	@:QAYH^
dentistico	]KWBIE=
dentistry	fKLI5OQ
dentro de	a5OSEKM
denuncia	bBaP<H:
depart	@JLG][:
departamento	KBKWZG7
departamento de	ODM@]J@
department	FT=aINO
department of	G_?b5LH
department ⏎	@VJEVYI
departure	2:I:Q@h
departure .	;DM?eFJ
deportivo	aYFCGF>
deposit	e><t6E1
deposit advice	;[?ODFR
deposit are	4=Y?@[c
deposit by	GAEi>;8
deposit date	8ZHiFK4
deposit held	?UCX=FT
deposit is	7EFS_a8
deposit of	aDCAaS.
deposit on	69KOiC4
deposit paid	IXDTJ<R
deposit receiv	uHM?3D8
deposit to	JCKg?C:
deposit ¤	zF?U//"
deposit ⏎	b:IQ<GU
deposito	/YKY2Na
deposito ⏎	=<SBABe
depot	A7T9KMf
dept	a.=a>aE
dept .	e7BD>[I
depto	=cKHQJ3
depui	BAMQGFd
depui le	F2CNK:l
depósito	3MXW=>^
depósito a	8;[>8@h
der	Q9IOB<n
der .	Q,^OH>W
der app	9GXF>D^
der beitrag	a6B;OAT
der betrag	WFMGaA&
der jahresbeitrag	Z>?;aC8
der kassenwart	aB??VJ7
der laufzeit	U=MKS[>
der neue	AJDJFKc
der plas	=[?98d:
der rechnung	_HDFOL9
der rest	lFC?@H:
der rückseite	^NHKHM@
der stadt	aRYJEK;
der theke	iU?BBE1
der unterricht	QQW@=CQ
der verlängerung	F[WFHL=
der vertrag	7ScB6FP
der vorstand	_7B>Q?N
der woche	@^GJHKS
derde	bVKG@LC
derecho	LD8RACc
derecho a	GU@a=NQ
derecho de	fHKM>NH
dernier	]NU/5SK
dernier avis	kLLLDKA
dernier jour	BIK:N[Q
dernière	BfO?KCB
derrama	c;<5Y>>
derrama ascensor	YLKKNN@
derrama del	NBADdI2
derrama para	mGIA?B:
dertig	MEdNFO@
dertig dagen	NFaOGOC
derzeit	ZUSR>L5
derzeit bis	^>XKGM;
des	GGCIFEo
des .	RT=>8I^
des condition	HIaOKOH
des deux	>ONIbEP
des eaux	O>DZL@Q
des frai	WFF7SZ6
des fête	;>^HDFU
des hall	[VA=HDM
des impôt	WBC;VD>
des intérêt	iGN7FFC
des lieux	EaA_CI?
des mont	aAWGM?:
des parent	GDQB<Hb
des rois	DBAA<X_
des somm	gMMM>OI
des tilleul	BQ84/Rn
des troi	EPXRH>P
des érabl	SSF>LFW
descanso	6;UcGEO
descontará	AHBAhH?
description	=1L:<Tv
description amount	PKN@>N]
description charg	OHLS[N5
description charge	_LLK<OT
descrizione	ZADX4JS
descuento	U5RXLZ7
descuento de	K4Y?J^@
desde	HaG>9K]
desde la	ZOQE8LX
desde las	@iDE:B;
desde ⏎	<XPBBW<
desea	;]TIXJ2
desert	?WLHWKU
deshalb	YdHO4H8
deshkar	NA=aW5M
deshkar ⏎	<QJXCHU
deshpande	HHK[WM<
deshpande ⏎	JIL[UN<
desidera	M_DAZH8
design	P_UHCV7
desistir	B7WJDY_
desk	ZnNIH5&
desk .	>Z?a_@A
desk by	SUX:3NV
desk or	HaRK>ME
desk ⏎	X3=]YM@
desmond	DRKTaC;
despué	IgSN&HF
despué de	d_FC1J7
dessou	eOQE9VA
dessou .	_YKN@NG
dessu	SOGZSF2
dessu .	WFUKSL?
destinatario	T6@Y0A]
destinatario :	P;C_7ET
destination	CdIICLA
destino	:d@<[EB
destroy	@HHDPHa
detach	lJJG?N<
detach and	iKJKDO@
detail	TPDC4dL
detail are	cOR=RBB
detail ⏎	HHNAINa
detalle	LaIB:I:
detto	>2lGXE6
deuda	g8:;UGE
deuda es	gNIG@MF
deur	KVRH:FU
deurwaarder	a@AGPMQ
deutsch	GGW?;@[
deutschland	<^OGYU;
deux ans	DaEU1PT
deux fois	P?DSJB[
deux jour	C;_L]NE
deux rive	ADJBbKV
deuxième	C4]bFV+
dev	98BdS:L
devant	O;JP7Gc
deve	AFSaGNL
deve fare	88SF^YM
devengado	;MMZ;FR
devengado ⏎	?AJY<GU
devez	W<P6VFS
devi	15,ES~(
devi d	=ADEBdI
devi fare	?6CaaX@
devi ⏎	55@=<o4
devic	KXa:FL5
devic ⏎	KHbGL6=
device	ROZQK;O
devient	G=gFE?D
devo	V[GELH;
devolucion	9>TTdI=
devolución	B28l;;P
devolución de	-DCpL@8
devolución ¤	gLACGNK
devolvemo	5DJi>PA
devolver	*6WaA=^
devolveremo	4XHj?H;
devon	IOWa?I=
devuelta	dC;H1Fa
devuelto	l3BB;DZ
devuelto .	ZFD?ILa
devuelto el	jD>HFME
devuelto por	jJH@8MI
deze	]@@A:eV
deze brief	V;<CWJa
deze factuur	MCEEaJ=
deze nota	eIET;NK
dezelfde	X:OBFF[
dezember	XEFRYD@
dezember .	ICTiDB-
dezember :	F6]4e?:
dezember bei	S8O[8FP
dezember war	GaDOKOF
dezember ¤	f<EO*BB
dezember ⏎	?aKE_6F
dhr	9FZaK?R
dhr .	;IacRA@
di	N_>NI5Z
di .	7R7::aa
di almeno	?Q]NHNH
di anno	Z=_NBND
di anticipo	J<lLCMG
di aver	<aDDYKF
di bonifica	eHLEAJD
di borgo	LQVE=JV
di cortesia	bHGP8HG
di credito	.=@lQF:
di dicembre	LRF7X@L
di disdetta	;aUJBL9
di due	ITcMEO:
di emissione	aGLMJOK
di euro	[_=VD:(
di fr	KLbJHN:
di garanzia	Dm?=5@5
di gennaio	8J9Sa?T
di giorni	AEhWKL;
di manutenzione	CNfJGJ?
di mesi	QTUD4HR
di musica	<DYD]GO
di noleggio	D>YFFJZ
di non	J<]WTND
di pagamento	a9?6[F;
di pagare	aDUDRK=
di ritardo	aBH]4F=
di saldare	aLNHDMI
di san	Q;@BRB]
di scadenza	P_JEGK>
di sicurezza	<S^LXL?
di spese	dIUC?NA
di tre	ITKaDI>
di treviso	XCTDUM@
di versamento	Z=[EOIA
di via	G^O>5ER
di ¤	WKEPPX-
dia	X?;_0CL
diagnosi	EBONGNe
dial	=R?]5<T
dial to	CI?^;:X
diallo	BS=c.>W
diallo ⏎	RaAS7E;
diary	JGQAa<K
diary ⏎	>[RJHIX
dic	jB1UA9F
dic ¤	RCL=XIE
dic ⏎	aM8IGCT
dica	0WXC=?N
dice	MGc@OP*
dice nada	LPaC@A5
dicembre	WH<EX:W
dicembre .	X=LOYDI
dicembre :	j+<<3B_
dicembre e	S[D;LJW
dicembre non	aBDFRLE
dicembre ⏎	;_BWaDC
dich	a3a75;Y
dichiarazione	H:BO[HV
dicho	VOSSFM@
dicht	@5=7;4r
diciamo	?[LILXE
diciembre	Y;AVT<R
diciembre .	eHJ3AAX
diciembre al	L@RPSHU
diciembre se	?B[?^GO
diciembre y	C8>caGJ
diciembre ya	XB=CTKT
diciembre ¤	cHS@EJ=
diciembre ⏎	K;@QM;a
did	XINUM?L
did not	nO?B9F?
did you	C7Oa8O[
didn't	e>S[&7T
die	AN?U_DW
die abrechnung	]CDN;JW
die beiträge	N<dKUM4
die belege	NA=WCFY
die beträge	HBF;fI>
die eigentümer	FABd?B=
die erste	]DVU?JB
die euro	U:W[UF7
die forderung	^CB9MES
die frist	Y?@QZL@
die garage	[@VC[C3
die gebühr	T>M1S^G
die hauptversammlung	GDIZUI?
die karte	CZ<;X>P
die kaution	P?Q]@ME
die kündigung	d?PHNID
die letzte	@]>EZJO
die lieferung	W<<;Kb<
die mahnung	;JIHhOF
die miete	U3R@^IK
die mitgliedschaft	:9iHVJ9
die nachzahlung	ZHIY>H@
die nebenkosten	VI9]HJK
die neue	=1YCaV@
die nächste	?HaVIFK
die rechnung	A8X2Y?d
die sache	dIIHGNG
die schlichtungsstelle	IG9LeOI
die sie	aOMO?G7
die tijd	CaUJDJ:
die u	L??SaL?
die uhr	CURJYK8
die van	e=SDIJ?
die verlängerung	=PaLHGC
die warteliste	BaQLEN9
die wir	<WIHaLE
die wohnung	:TDaICX
die zahlung	UZIM?OK
die ¤	j2IIOD7
die überweisung	IAEf6G<
dieci	RN9U]EC
dieci anni	NZ@[PI9
dieci giorni	^GDH<MW
died	R<GKGYS
diefstal	OTaI?L>
dienst	<^H[D7T
dienstag	LKG3FPa
dienstag .	Q-E:=Tc
dient	KTU7FZO
dierenkliniek	dHP@<HA
dies	RaH3Ja5
dies angebot	5DGHAjQ
dies schreiben	h7HBOII
diese	I>GOW9W
diese rechnung	ZFC<]K4
diesem	Bd@TTK6
diesem schreiben	[TPN@OL
diesem tag	CaJG>FB
diesen	HQ@L]W1
diesen bescheid	VCDWUK;
dieser	U1OJD]P
diesmal	LT;V]B2
diez	FY<SXHP
difetto	gDLH?KB
difference	^4F^=::
difference ¤	MFFaDC:
difficile	PF?L_K?
difficult	TDIFH_=
diffida	bDIFPLC
diffida ad	cJGJFNJ
diga	@=dAEAL
digital	DZIF1ZV
digitale	STA;ZH9
dimanche	@<W8/_a
dimanche janvier	B:Q<8Ya
dinero	X:;h+J:
dinner	3Z7I@aW
dinosaur	FTB96@g
dinsdag	LGPT=KU
dinsdag januari	M4NBM@c
dios	@S?O[DU
dipendente	<CIU@Ia
diploma	S[EL9=L
dir	G,XhG=?
dire	O[a82>)
dirección	]Z4QG@P
dirección de	]W=CUIB
direct	0=RI~>@
direct debit	8FU0{A;
direct deposit	3CKr7F@
direct ⏎	8<G^?Jb
directie	R=[KXM?
direction	SEHPB@[
direction des	bJKP9G9
directiva	B?TMTNV
directly	;FNa^C>
director	BFQVM=a
director ⏎	NOV?[G?
directrice	EOHAaHQ
direkt	<AK9lG;
diretto	O;A>_IC
direzione	O:Qa<IL
diritti	8eL]3GA
diritti euro	BaIE>KI
diritto	U1MbIC5
dirk	E?XJSMZ
disabl	>bBaEC2
disagree	R<EH?Ba
disappear	>H@=.Yb
disattiva	>-rEB;>
disc	VT98a;;
discharg	V9H7]CS
discharge	X-?U1>d
disclosure	9WX_=IL
disconnect	P[P>]<4
disconnection	oFIB3D:
disconnection notice	gJMF:H?
discount	P_JJLQ7
discount ¤	MBKC^J?
disdetta	SEc;??N
disdetta .	Wa3D_H6
disdetta :	<HbL;LB
disdetta a	CAhOKPH
disdetta con	R;HOJN]
disdetta da	G;gNINI
disdetta del	W]?B0K]
disdetta entro	9<nH:JB
disdetta giorni	JHiPMM?
disdetta è	@67EmMA
disdetto	[ASL@LA
dish	T=aIJAS
dishwasher	>_H?G^6
display	@cJEVHB
dispone	T@TJBKX
dispone de	M@UKFLY
disponibile	<Ma]UF>
disponible	LHUW@Z6
disposez	aJSE=MJ
disposizione	=YKN<DW
dispute	ZO@EZI;
disregard	.6G5uDJ
disregard the	3FMCpK9
distacco	_?aD:LF
distinti	UHRC[K5
distinti saluti	UHRC[K5
distribuidora	F?<ZDKa
distribution	J>ZQJJU
district	MEQKF8b
district ⏎	[9BK8DV
distrital	^JEDMJ>
distrital de	^JEDMJ>
dit	]OJLLE<
dit bedrag	bU<S=BE
dit graag	jIK=9LD
dit is	Q9C?UIS
dit jaar	BMLc4IP
dite	,6hKIS^
dite le	BJ]USG=
ditta	L?KF@Jb
diventa	;=dCEAU
diversion	A@HGFGe
dividend	(0Rw0=N
dividend of	7>ZgBJG
dividend ⏎	BBKaEG@
division	B[TA@H[
dix ans	M@YYVG:
dix jour	N[FH;UQ
dk	[Y>KIKE
dl	3RD?7Df
dl ⏎	=9FC;Fj
dlamini	V;XPVEI
dlamini ⏎	aDaJ]H3
dni	.aBP.<^
dni .	?RPCAH^
do	KCU1iHP
do .	C*UG];b
do :	Y=^;TE;
do a	?:WPYLR
do anyth	<0GVaB_
do bis	XWHWDK;
do it	]aH6MN@
do not	)6O@tdP
do noth	%cfKK5@
do so	aOYH-M8
do that	A[Y]=E3
do the	HaM<K6T
do uhr	INZLUM<
do zapłaty	m<>34;5
do ⏎	N;=7e<:
dob	FD;2M@k
dob :	?EJHEKe
dob ⏎	MJA6QA^
doble	REG@NIY
doc	UKH?ZBC
doce	>MeW;L<
doce mese	<6lYFNB
doch	IbY:NC7
dock	LDMNU;[
doctor	=X:EH6e
doctor's	C_KA?JU
document	J77KV3j
document .	:>@9IIi
documento	7Z=C[/a
documento di	:9X[7AY
dodici	L^ZI>@6
dodici mesi	L^ZI>@6
doe	G?e?V=?
doe dat	C;hJ@KE
doe je	GLZCY@;
doen	4DGPe=X
doen .	'=<Z_Ab
doen we	OS>AXHQ
does	XaHY7AA
does not	EaF^CAI
doesn't	Z<FNR5[
doesn't suit	@=VICFe
doet	SFd=A@J
doet u	WGa?4BI
dog	NV9FTTH
dog :	=PLJ[J@
dog licence	VQ<HZB8
dogs	KUI<Oa@
doing	9CYAaNV
dois	TGFW9?F
doit	[C^;CX@
doit nous	a5fA4Q1
doit être	X3QFH[N
doivent	YGD>Q[:
dollar	1O>2Kl<
dolor	ISP?RGW
dom	>:TEDBe
domain	MYI=OUA
domain name	DTXI>^8
domanda	E[463@d
domenica	OAW5>VW
domenica gennaio	RIV:DYH
domestic	YhIB;I1
domestica	F@C@aIV
domicile	=TS[KAP
domicile ⏎	8?ZbNKM
domiciliación	U6W>XH9
domiciliación bancaria	=?]CcJ>
domiciliado	:aC8iE4
domiciliado en	3]HFaIF
domiciliation	S;V9WH<
domicilio	NaTU5HC
domiciliër	DF^=RFV
domingo	(Uc=6SO
domingo de	6TVF=>[
dominio	V@cC2GL
don	aRF<JJL
don't	GM^VK/R
don't .	R@ZMFNZ
don't be	[?VF>KU
don't have	M?S^TLC
don't hear	?Sa@A?S
don't let	6XEY;NQ
don't make	a=[CCDQ
don't need	<1GZd;T
don't pay	FV@:PRX
don't reply	L>aOSF:
don't want	@.]DOJ_
donateur	5>D@kFP
donati	MSC?^H;
donati ⏎	DYKDaL?
donation	37F:S;j
donc	EM*Kr;K
donc pas	9O<EdJT
donderdag	S/T:@:f
donderdag januari	55NBRCh
done	TY0DX/N
done !	N4BaZ;<
done .	QI<9_=P
done on	4q=<S?/
done ⏎	i=G=<CS
donne	<^BB[CR
donner	W[S>6F5
donnerstag	?GUCQH[
donné	CJmDMG7
donné par	FDbNMNA
dont	e4KNYI/
door	I/aDL]]
door .	GEa:AcN
door :	^:;;U4U
door de	F6FaNES
door on	I:GZ=XU
door open	=EEI9Pf
door tot	I7kH?B7
door uw	fJHEBJI
door voor	@IfKIE=
door ⏎	<FK1_OZ
doorgaan	T[QNDL?
doorgeven	C=UA;B_
doorlopende	IXLCZ@9
doos	D8Ua=WC
dopo	RVX>N7E
dopo il	CIaJTKD
dopo non	?aOLCEB
doreen	^=Z^@I9
dorpsstraat	9A7A8Za
dort	C3FT_UO
dos	a=OCPVB
dos .	aPPF<FM
dos años	F;TE[IW
dos días	I>YMGMY
dos mese	Z*TFWVB
dos vece	Q>CZOH>
dose	=8>74=w
dossier	D>3D_ZW
dossier .	M>?>YEW
dossier :	JGF9bB?
dossier ⏎	KIK^TD2
dot	THWZ>C7
dott	^]O<?A=
dott .	NYYJCM?
dott ssa	_YG=CBD
double	C:KIScE
douze mois	D^VLAS4
dove	KLMCa?D
dovrà	aWNHEK@
dovuta	cGXD<M=
dovuto	H0LKeNJ
dovuto .	;:BGdIU
down	aXH#ON:
down .	Ji:;VK+
down and	ZaPC;D7
down for	W?c;O7Q
download	9Z[D8UC
doy	OV<AHD_
doyle	?[OIJPS
dozen	).WLQgF
doña	9@2*SVk
dpto	TV>YGF:
dpto .	TV>YGF:
dr	TEDT:1e
dr .	WLKU85W
dr ⏎	DaLLOLJ
dra	aQNELG>
dra .	aQNELG>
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
drei jahre	YLSXVJ1
drei monate	S=XDUFD
drei monaten	SHYV@LF
drei raten	dMKGEKM
drei tage	>UOKJLY
drei teilen	YDCV9F:
dres	R:;?S4c
drie	OaUDFN>
drie jaar	FcOJQK:
drie keer	]EI=SKG
drie maanden	J]N<@BP
drie termijnen	eHG8CDD
drill	=]K?>ZP
drink	HMES2aK
dritte	]CP@AMX
driv	2w0F=P7
driv licence	Br<EDC-
drive	CUN@9SY
driver	PF8^O7P
driver :	^EG]7?M
driver's	AnEIBE7
droit	E[KWBT@
droit .	@FKY]LE
droit de	ITaGRM@
droit à	PMO?NCX
drop	aB?ST#Z
drop in	]LFA;DU
drop it	eBQI:=M
drop off	IW=>[9U
dropp	a1C9^:G
drukkerij	E<P<]DV
drum	B2d]T6S
ds	9<LCNFe
dt	f4B7J=I
dt .	a<F?TB;
du	@TAEaHW
du .	NAHaLH9
du :	Q>^O9LU
du au	IHLP2Z^
du bail	?^SKBLA
du bist	;?SHdKB
du bois	Z;FQS@I
du code	N=_NWN?
du contrat	DG_KTI6
du décembre	Q:GJZ;Q
du e	ZZSH@LD
du er	@_OCIGS
du four	ZTDG=RP
du février	MaX;RN8
du garage	MMaDBHL
du haut	I@ZW9ES
du janvier	-*C)l[e
du jour	I=YKJIZ
du lac	@RS[EBQ
du littoral	B?6XXU[
du locataire	DOcNJNE
du logement	Q?aKVNG
du lundi	?KYTRIS
du mars	OSPOYO>
du mois	T=U<[LS
du moulin	]DEQG:I
du novembre	LBP[VG8
du parc	M=L9aBO
du ponant	HZJY5ES
du pont	ODE8_MG
du port	TY9L3CX
du premier	X<=A[IT
du rhône	6AY]<IZ
du service	4XWBbE:
du val	RS>YD?Q
du vallon	VBM>ZHJ
du vieux	ZT[A:D:
du ¤	gLGG>I>
du ⏎	F[*cSE6
duarte	K[JY@FA
dublin	A^VM6BT
due	J>ALE4}
due .	[IZ0B9R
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
due giorni	B<XH@VY
due in	92;d/.h
due jan	=5C#u>G
due january	eC="Q7A
due march	eP8';0Y
due may	a8I@UFL
due mesi	IK]EWC3
due on	r7BZ49H
due september	f@KD7LY
due to	,D?v"3Z
due volte	?XFeII2
due within	?KL4Vh7
due ¤	sDIM0=I
due ⏎	X7:"^,a
duero	CBO?@Cd
duero ⏎	BFC@DCe
dues	I%K+o4H
duluth	L6VP=Aa
dunmore	I[IMV9H
dunmore ⏎	?VL=jG5
duplicado	DROYWJ7
duplicata	ONM>[A<
dura	OLW@VEH
duración	>gS><BH
duración .	>MLJHM^
duración :	IBaNFOI
duración del	EfCFIJ8
durante	R;aMZG;
durante seis	>SKJ]MB
durante un	X<YSOL@
durata	;YcF@[8
durata di	OYMF7LU
durata mesi	D<WH@aC
duration	K][KJI:
durban	SXGAXD;
durch	PNWGTU7
during	JBaTI<P
during the	RIVN4AX
durée	5hTB<DL
dus	KK2Ej<Y
dus niet	0ME<mKU
dust	5R=IX;_
duty	[KN7KLM
duty ¤	X9X@VJB
duurder	Z=IBBXU
duurt	M^BK7EW
dw	CWKL^C@
dwangbevel	iGFG;ME
dwell	6qCD?J:
dwell ¤	EaMJINE
dylan	HITLSZ;
dès	[BH4C[S
dès h	LGIEdM8
dès le	BGL@/Za
débit	I+B"n<P
débit crédit	HFK@KLa
débito	+Zd6g=.
débito automático	A:PDeG@
débité	=<Z>j<-
début	8bS<.>Y
début de	BOYC:DZ
décembre	YD;WNIM
décembre .	NT>[A6V
décembre :	^>EREC@
décembre au	FPeTLL6
décembre nous	>HFY[MU
décembre ¤	PJLLWB2
décembre ⏎	NaNAM>T
déchet	eFJDAHQ
décision	PO<WFLU
déclaration	P;NF5Ba
décompte	@9Ja_B7
décompte de	P@CZPD@
découverte	EZ]HHE:
défaillanc	?dHEHD>
défaut	g:aE0F7
défaut de	bBTJ=IA
déjà	YNH[@LG
délai de	X6LJRWM
délivré	@mBCOG0
délivré le	AkECOG0
délivrée	<^@@YCK
délivrée le	@VJGaLG
démarche	EJ9eNDS
démarche à	I@@aOEU
déménagement	^ZOH<H;
déménagez	J:bG[L<
déneigement	Y4a5U?P
dénonciation	KCeMFLA
départ	HV2EK7f
déplacement	PXGF;QY
déplacé	@<PEA=e
déposer	T^A83?U
déposé	<KQa[;G
déposée	f<CHNLX
dépôt	U=Df8P6
dépôt de	QEE[KT6
día	RLN3X8Y
día .	LVO:^C;
día :	B=CFWJ]
día de	SH46[?Z
día en	JZA??HV
día para	G7jGAI@
día y	a?aOGOH
días	KFbZBO@
días .	RPVL=WA
días a	A@eNYOG
días ante	RQb@7H2
días calendario	_AVH@NA
días de	ZTK<ZGA
días natural	d>NG@MR
días para	T@SI=KZ
días y	I@aKZM>
días ⏎	;OXE<SR
díganoslo	@QXYJMB
dña	C;aGSNW
dña .	C;aGSNW
dû	T@9IZBN
dû :	?LMAeMD
dû le	ZECDQH?
dû ¤	hKL:DJG
dürfen	YXPP/9G
dürfen sie	RAX]>H>
dürfen wir	_?>>@?U
e	XQF=LIV
e .	PR=I]?D
e a	U@[I>GV
e bike	HaH=ZF@
e ci	NBTJ@MZ
e f	^>HHQMO
e famiglia	M?[LELS
e ha	;;GCXXZ
e il	BaTTQ?B
e in	^BbE=LC
e kwartaal	F;CA_JW
e la	NTWJTA>
e le	QPLa5EQ
e mail	2W]ZVK:
e non	SaE2M?P
e per	dFGJHNJ
e poi	ZJaG8FC
e se	ba6H9WD
e semestre	jFKB:KA
e si	O-NIFHb
e termijn	gABO4@:
e termina	QaFLEM@
e ticket	32I;H:m
e transfer	U>E?d:/
e trimestre	Q9GTHBV
e v	aMORW7%
e versement	{==<"A0
e étage	@I[BXLT
e ⏎	G<QQTWR
each	n@?V>GB
each .	n,?S%N<
each month	OQ;7d9W
each on	bFM=8Da
each time	X]NE?AN
each year	JZ6:SFQ
each ⏎	^BZE3AV
ear	B<EAY>b
earl	UBLD_?=
earlier	GhQ888B
earlier .	PV^CC@8
earlier than	IeIKJF=
earliest	Qa::A7T
early	"EQYSjD
early .	?=UZGCY
early bird	A8=6?p2
earn	6]4[%B^
earn %	;[D9ACd
earning	29GrF>O
earning statement	@HMiHN6
earning ¤	:GM[AFa
east	DH94fFX
easter	1[N5XPa
easy	bRF?J9H
eat	@ZC=87i
eau	p:H<5G6
eaux	J;DaR>R
eaux du	M?D]OBN
eb	EKBC@Ia
ebro	D=aBXJT
ec	1BLJnJU
ec karte	2GLJnKM
ecco	V@FSCTT
ecg	PTEF?J[
ed	d>UD8IO
edificio	b[OC<I>
editor	=RVEEVW
education	=RC[@ZM
een	EJf??QQ
een aanman	DKEFdNH
een afbetalingsplan	bHENFOK
een afspraak	=^DL[HB
een bewij	YVEF2JX
een dwangbevel	fHFK>NF
een factuur	Y@ZFJLA
een half	C@cGDWA
een incassobureau	fJEH@OJ
een jaar	Q"~O6C%
een maand	RKVE9EQ
een machtig	BGQHbND
een mailtje	>JaKEJJ
een nieuw	5aLIUWG
een nieuwe	@_K?RDP
een opzegtermijn	T@bLGL@
een pasfoto	HaINLLC
een reken	C?]JHKV
een termijn	M:aH@MT
een week	Y@<JYKU
eens met	M>AZQLV
eerder	<o:aBB(
eerst	Q<iSMI6
eerste	UNRV/PJ
eerste jaar	]>PMLMJ
efectivo	E3:+t3.
efecto	IeGFLO>
efecto desde	PdEE8G>
effect	8bSVP;>
effect .	OXTYFI9
effect from	@RITZFK
effect on	:cSBAFA
effective	H^PaD>F
effective date	VeKI@L=
eft	a6B^L>0
eftpo	3FKAtD=
eg	2aHaJ:L
eg ⏎	1[CcN;L
egger	MS<b<B>
eggs	a9D1U:T
egregio	<SR[YI6
egregio signor	HWR]7I9
eh	WS;=VIW
ei	FCFPHKb
eiche	E_H78OV
eigen	UQG:[AG
eigen bijdrage	WAA?WDO
eigen risico	PWP?THF
eigenaar	bMH8RG8
eigenanteil	c[@.E@6
eigenanteil ¤	P^E5NCB
eigentum	dZCL=NC
eigentümer	K7;_9>W
eigentümer ⏎	A@Ae@HM
eight	Gf>aZG+
eight week	JgI>TM1
ein .	HNC'i:O
ein anruf	A]XHDV4
ein gute	dQFJGK@
ein guthaben	7SHdDLB
ein halb	4^QBXJ:
ein jahr	F>eFOFI
ein neuer	DbADOI@
ein und	bITDAKH
ein weiter	Z6ZF9FQ
ein ⏎	?;UIEEa
einbau	BEC@K[a
einbauschrank	[DH8NX=
einbehalten	FS=La>7
eind	@.aAJFZ
eindafreken	S:AcDC:
einddatum	,sO:A<0
einddatum :	DaOI<I?
einddatum ⏎	>c;ESFB
einde	>lC:E?K
einde van	JZTMQL7
eindigt	QZY?Q>#
eindigt op	RPUDZ>%
eindsaldo	W8>9<;]
eine	Pb7E:_R
eine frist	XBNV?I=
eine kündigung	Aa<<0B^
eine letzte	eHFEGNL
eine monat	m=N3ICE
eine neue	8o8C5IU
eine verlängerung	8jHGDK;
einem monat	R8SGTKS
einen	NOWB6UR
einen blick	>POM]NF
einen monat	R1^OJFI
einen neuen	Di>KCJ6
einer	DXe<:ME
einer frist	G3gIJFK
einer kündigung	Dg=JGL:
einer woche	SEXF<KT
einfach	7Hg-O8Q
einfach weiter	=6pI>H9
einfacher	aONMCON
einfacher für	aONMCON
eingang	V;SRKBV
eingang bei	]9W@9KZ
eingang ihrer	AR@]QK8
eingegangen	XH?6aE:
eingegangen .	CR<CfK:
eingegangen danke	AGJGdL@
eingeht	fCNBDL=
eingeht .	fCNBDL=
eingestellt	2XN:mB9
eingetroffen	O4RSBYK
eingezogen	,EH2w?-
eingezogen .	)1K9x@2
einhaltung	LDcLJO?
einhaltung einer	QEaMKO@
einheit	kFFG7E;
einkauf	T>LCN_I
einkommensteuer	h=CV8A4
einkommensteuer ⏎	fFHK=C:
einladung	<>JGHHf
einlösbar	6e@77X5
einlösbar bis	6gC:9Q8
einmal	fXEI>H6
einmalig	B_BVON<
einsatz	ZZQD<EG
einschließlich	[UaQ5C7
einschließlich .	R[ZE<J=
einschreiben	R;UXSN=
einspruch	_AIWCF6
einstellgebühr	[GJCWJ;
einstellgebühr .	[GJCWJ;
eintritt	C:BP2Tb
eintritt frei	@IJFFCc
eintritt ⏎	KBIN9D[
einverstanden	@@eIQKK
einwendungen	FU8RIG_
einwendungen gegen	NY@GPKQ
einwände	MGJ]SM>
einzahlen	OEHBaH>
einzahlung	wDA6-C=
einzahlung bis	bKKG>JF
einzahlungsschein	pC>D?HB
einzel	X[DIPM@
einzug	<<_RaI?
einzureichen	-:I<E:m
einzureichen .	;FLGLIb
einzuzahlen	r9<8EC5
einzuzahlen .	n>E=9G<
either	LCg51?a
either party	::jLGIO
ejercicio	@RV[KL@
el %	e=OU<K?
el .	NYAa;HH
el :	dJUF=LF
el ;	GT?]VNC
el administrador	aMLHLM@
el amrani	WN_E9JG
el ascensor	e9K=KEP
el aviso	I8^C[JH
el año	aEHQ8AX
el banco	lC=LHHG
el bono	<_=_WJ8
el certificado	XITA@IU
el cliente	<ONJWJ[
el como	R]>8T?;
el curso	KbDEMH;
el código	fIIK@MI
el de	@SFFSKa
el del	aHEAZD6
el descuento	PC]K@FR
el dinero	e6D[3O*
el domingo	:XbE>G5
el día	YHD7V@O
el ene	O>IaGDL
el expediente	aLSGBLG
el hasta	Na:EEHN
el idrissi	E^FXTH9
el importe	a>LWGI6
el ingreso	i@HY3F6
el juev	SQNR8<S
el lune	XI^T6C8
el mart	O8GDTE_
el miércol	W@aEGIC
el nuevo	P?]=TKK
el número	EOWK9La
el padrón	JBNH@La
el pago	r;D4LD9
el para	dKMKCHJ
el plazo	g:SG>IL
el portal	>QTa<HK
el procedimiento	bJHOGOI
el próximo	a4^>@KM
el recargo	aKFJEMJ
el recibo	T"T+cCC
el registro	SMMZ>LM
el resto	oBD95C>
el siguiente	C@MW_M<
el sistema	XTCX?KE
el sábado	T4cL7@N
el taller	aFPFGF?
el vehículo	Ua@JULA
el viaje	]?GDEFa
el viern	m=R@5E2
el y	EBNaN;M
el ¤	e<U;CE=
el último	=a=GcJA
election	//J8Y9r
electoral	:7A>:?p
electric	VJASH3V
electric cooperative	bLM8MM<
electric ⏎	REMbD:?
electrical	?fJ@XB?
electricity	DPHt"CT
electricity bill	;ILq&MS
electricity kwh	XGOG7Na
electronic	5EGWPaP
electrónica	D;E>[B_
elektriciteit	_S?@OK@
elektrische	<dF@:[?
elektro	Jb>VP;4
elementary	R:CG@@c
elena	fXG7ABE
elettrica	L<ABaHO
eleven	TiEIG:A
eleven year	8MLGWEW
eligible	L2T]Cb4
elk	J:]8PSV
elk jaar	IA_MEZ?
elke	,BacaFC
elke maand	;6aZ]E9
ella	HXa>LGN
elle	VWLJR8@
elle est	XSQ^/A-
elle sera	^<U9LHS
ellen	2KK:hBU
ello	eDHE;MT
elm	[I=[*>O
elphin	n;K??B;
else	<_L>aHG
else .	[:RSJ?L
else can	;]<JGI]
elsewhere	6eH;EB[
eltern	ZERFB@V
eltern der	PML=<EZ
eltern ⏎	MWST9HL
elternabend	M<<ACDf
elternbeitrag	UEB<]F?
elvira	hKC@AFD
em	>PT[W8G
email	@9dNYTB
email is	^<aOJOC
embassy	]PF:^?6
emeka	7[=:K8[
emergency	dQRI0;K
emergency dept	PJMVYN>
emergency first	HjMMJL3
emessa	[MC@GBR
emessa il	^YIDHI>
emi	W[B7T<2
emi of	VYHBL@;
emil	[fHQG7&
emilia	HXGS=KX
emily	R?C??Ea
emisión	[NC=HFT
emisión ⏎	dCHGJK<
emitida	hLHACB9
emitida ⏎	^TLGHE@
emp	BIMbDK=
empfangsschein	bIJLCMJ
empfangsschein zahlteil	bIJLCMJ
empfänger	H7AZ6DW
empieza	B6MASDd
empieza el	D@AG@Hh
emplacement	B_LB]K6
employ	MKF:DDd
employee	*8@eMDc
employee :	2??hUHX
employee no	DJOfHOG
employee ⏎	F=MI]LW
employee's	C@KFCKg
employer	0X8AK;m
employer :	?YB>?HY
employer contribution	:DLGEIg
employer's	??FA[Gc
employeur	0]@RIH_
employment	IU?G1?e
employment ⏎	E=K=EJj
empresa	?QVBVDT
empti	k9CA?GG
empty	Gf/<R?J
empty .	:YAF]E;
en .	H>OYPES
en agence	KWR?8GX
en année	[>]MFL;
en caja	7aLVY@A
en cas	RSNBK@X
en casa	ELOa9DJ
en caso	XWQH?MC
en charge	MGL=VEX
en cour	1QkU@C:
en cualquier	WMOUQG7
en cuenta	-TW]bB-
en curso	PAaMFOF
en daarna	V:GIaL=
en dan	bMOC8AI
en dat	8RNGa[H
en de	QF@MC@f
en december	fDDHRN?
en demeure	eE=DLSJ
en deux	[F=TJ>R
en diciembre	a>8C?Jb
en die	^ZBHJK:
en dos	i?XB4J>
en décembre	lCK=6D=
en días	ZaBJ=X>
en efectivo	I7@0k6:
en eindigt	CdFHGN?
en el	GJMU?Ha
en enero	SROW:IM
en espèc	H>I5g=6
en esta	JQ<J]W?
en febrero	G=aEVKB
en februari	EC<>WaV
en gaat	RXZCLD2
en gas	J?FT[IH
en het	R7SWRJK
en is	BP[J=LR
en januari	N9NQ<Kb
en je	MGPA]@M
en junta	cMLHJMB
en la	a>N]@:L
en las	J:aXRIO
en ligne	RXUGA7L
en los	aa=A6UM
en línea	TJ?]QK4
en met	QhQG<M6
en mevrouw	P_KLCL>
en moet	Nj:H?H:
en notre	aDB0[J9
en nuestra	b=S]4H7
en op	PTAMaN?
en ordre	BP@CgG@
en place	O>DDXGT
en plusieur	eDG>@CE
en que	Pa>@>JT
en remercion	>]KKZND
en schrijven	EaGMIKG
en secretaría	WSM@VF<
en su	<5KrZ?)
en suspenso	aEHNENK
en taquilla	@VZKIN=
en tres	X>KDXZ0
en troi	jHAT0K"
en tu	BgV<9U2
en u	?UQTJHL
en un	[YIK>[.
en une	aKaE?TA
en uur	74TM]@S
en uw	Kb=HNL<
en ventanilla	ROI?^L=
en vigor	GXL?VFL
en votre	"BFtEF<
en wij	MVOHAZ7
en wordt	]FNJ5JY
en zona	dHKHFLF
en ⏎	8SNRgG.
encaissé	EAO9bA7
encarnación	MYLF>LU
encina	O6@7SFb
encina ⏎	P:;8TH_
enclos	RHJX@BV
enclos .	YROGN;E
enclos form	>YV>D[F
encore	gC]F=9>
end	W]TCFN9
end .	RVP?VB:
end date	7[EJbB)
end it	LZRAFH9
end of	YXO9J5N
end on	LfF7T<8
end the	J8aDKHa
end your	[Gb=8AI
end ⏎	Gj?KDC<
ende	H=WG=<h
ende :	4:>@;Co
ende der	O6OERGW
ende des	G<hMSM7
ende januar	fDCIHLB
ende ⏎	;iOD?G<
ended	C2BSX=d
endet	4aR+Dc@
endet am	B>o8<["
endet auf	CAVKgGC
endet mit	:aHB;GO
ending	5bSMR,Z
ending .	aAFEL@P
ending :	JIMU_L9
ending balance	:EJ?=Lg
ending in	97Y=jD?
ending on	[]VGJ:1
ending ⏎	DZ^QR9=
ends	"f^+Ff:
ends .	8fVJTP3
ends :	AYYE?QD
ends and	?a=FPDV
ends at	>^Aa?V8
ends february	8?KG[LX
ends january	9UP@Qa6
ends march	6SD80Ua
ends on	0ao7O<:
ends ⏎	EBOF?;d
ene	YA8T[9:
ene .	E<BgIE<
ene ⏎	bRJ9OA1
energia	aHCLC6O
energie	Ep.OGIA
energie haven	XGLY>JC
energie ⏎	Wc@0LE<
energy	a]CJ?GM
energy bill	OGID=YZ
energy ⏎	NT<PI@W
energía	02UMZEc
energía ¤	B<[ERGX
enero	^?AGSUN
enero :	F>R<WEa
enero ;	63aDXIV
enero a	[CU9SEL
enero al	@QE?:gC
enero de	WB?F]AN
enero el	_G@KOLL
enero la	=G@YbMG
enero no	HP9YTWM
enero por	KEaBHAB
enero que	NI>S_G?
enero se	7;KHfKW
enero y	?#a@JT^
enero ¤	H=R[XE2
enero ⏎	M#=PJSb
enfant	HQ^NTT,
enforcement	]JMMTH>
engagement	K4KKK_Q
engine	VVI@>^1
engineer	"JG;JHr
engineer :	>@KERJb
england	<XKUOLT
english	OEA:?=k
enjoy	PPQPG0V
enjoy the	N0OOaBL
enkel	MYGI>IX
enough	U5pPHR+
enough .	?:adGG?
enough in	M=MF^M@
enough of	;:mKDT;
enroll	[F4=ZER
enroll in	]E5<SFV
enrollment	aILH?NV
enrolment	Y-V;9YR
ensuite	fMRI@J:
ente	a:@<VEN
entenderá	>FjJENA
entenderá prorrogado	C=eMJOF
enter	?];@_QM
entfallen	eHGGBI>
entfällt	CS>Bb>V
entgelt	I:V@9C^
entgeltabrechnung	8>IXBCV
entidad	eEB<SJ?
entidad colaboradora	fIGBFKD
entiende	Y=bMDL<
entiende prorrogado	GBgNKOE
entier	GUa[AJ:
entitl	MaDa0@A
entitl to	H[E_3BI
entitlement	Ib9<7;R
entitlement to	AgKDBJ=
entièrement	DaFDYLH
entonc	Da7SDEY
entonc no	TYBR5LU
entra	7V[J@WP
entrada	YFL6;9^
entrate	^PC[2H<
entrate ⏎	SUF^:JB
entre	4MI]9Dg
entre el	GIKU,Ed
entre h	D;aS>LX
entre las	;;[EDJ^
entre le	8OCd9NU
entrega	LDCh"5R
entregado	N;AZN9R
entreguen	i@D5D:G
entreguen ¤	fEG9HA@
entretien	II>Ka=U
entretien chaudière	Q7:?a@a
entri	VKV2.3]
entrichten	p7D'=U=
entrichten .	[:K7GZG
entrichten :	bHH<BHG
entrichtet	@QG]=JW
entro	n/UN4NG
entro :	SaT@0Y8
entro e	ZKLX@E:
entro giorni	U:YTYI=
entro il	c&PU:NS
entro le	>SRFUGS
entro mercoledì	8WbDAE5
entro sabato	g;YA4=7
entro venerdì	[<F@HAT
entro ⏎	R;OMO@R
entry	aV6AQGF
entry fee	j<GD;>7
entry of	J<NLMMb
entré	9cFH:>U
entrée libre	:<AEDMi
entschuldigung	1EJCXNe
entstehen	QPF9U@R
entsteht	W]EQ;F7
envelop	VI>TW=H
envelope	nO<TJ60
envie	NPaKFK?
environ	P@BW9SW
envoi	aAKF=HY
envoyé	[6a:MG6
envoyée	>ZVIXMG
envío	[T8PKJU
equal	RXQ;NIQ
equipment	3DWIRZZ
equipo	AcN@D@K
er	VDG6R<b
er avril	6@RP[@V
er bijna	PUD?>Ea
er een	TDbJMK6
er février	aHF>YJF
er geen	?TbKEKC
er gilt	9JN[KK[
er is	QQ[J?KI
er ist	T5^CLGH
er janvier	MNT:TNM
er mai	FZKI^M>
er mars	LJF>D9h
er nicht	U6IEGJa
er niet	a^GH3JG
er nog	BcPIBL>
er octobre	>QOaAL@
er op	]<>Y6JU
er semestre	ALJIbMH
er staat	G5]F_G<
er trimestre	R@@RMBU
er verlängert	V<CLEKa
er versement	s@C?(C6
er weer	Y>XNINB
er ¤	^=AA;I]
era	T,*VlA6
eraf	TZBC=^6
eras	5oJC4?@
erbij	SN[LBJ=
erf	_QSCJC=
erfolgt	?]Mj:2)
ergebni	>]JE_F=
ergibt	^@LX3H9
ergibt sich	dBMO6I:
erhalt	e>D>EKU
erhalten	3E7ai@K
erhalten .	C8>Hf=a
erhalten :	ZGJH2Ha
erhalten am	6cDHZL?
erhalten sie	'<OjTBE
erhalten ⏎	bGJ;QF=
erheben	Q@OFLKX
erheben .	R@LFLJY
erhoben	T:B:^DO
erhöht	^8YB=HR
erhöht sich	_@BFDLY
erinnerung	aWR:ZD2
erklärung	#?J?>Fv
erlauben	gJCBBK>
erledigt	*>AakE6
erledigt .	:IJZaKE
erlischt	Fp6;;C@
erlischt am	;jEA?D8
ermee	?TaLEMJ
erneuern	<6KCUFb
erneuert	UC]6T?Q
erneuert sich	:RdLHO;
erneuerung	;^QHSH7
erop	VI_EME2
erreichbar	K>aLGOG
erreichbar .	K>aLGOG
erreur	X;?OZC3
erreur de	^A@LVH?
error	5H:PX7d
ersatz	AfMGFD9
ersetzt	MMLMN=V
ersetzt .	9U[H_LA
erst	_*CNHTV
erstatten	O7DYO;P
erstattet	U@XU8JQ
erstattet .	=FT^DMU
erstattung	A=Km=A6
erste	aMZR%U;
erste miete	aFQG@MG
erste rate	[BH?EZG
erstellt und	P@UJSMU
ersten	[7LM]V-
erstmal	;GaKYA4
erstmal am	=WG?aKA
ersuchen	h>PA?G>
erteilen	]JLI?KX
erteilen .	aONMCON
erteilt	[TMDRJ=
eruit	BYRLUK;
ervan	H:hJHL=
ervoor	9/THaWH
erwachsene	?a<EWDQ
erwarten	dHI:4E[
es	HD[JN=a
es am	<[DA:>]
es bei	aGKMJOD
es bitte	Wd>N@MB
es de	XWRSCD/
es einer	Dg=JGL:
es el	YXK?JIK
es gilt	B@aGQLW
es ihnen	9L<c<EX
es ist	:EMGhM:
es kommt	@@aD[K?
es nicht	NXYW8KB
es nur	]LDIDZ?
es por	C<QJWL]
es sei	WDaLIM6
es sich	]@IJINU
es sind	caD<=H=
es un	UMG@3Jc
es válido	]:hJII5
es wenn	aONMCON
es wird	<G^IGIV
es ⏎	R3U:a@A
esa	I[_<HC0
esa fecha	P^N?KE7
esch	^EE@SE;
escrita	AJbOLPM
escrito	WPZAOF=
escrito con	Z@HK[NC
escritura	j=@D4AP
escrow	6IMjTD0
escuela	a9G:XDI
escuela infantil	OIF@aJF
ese	[ZMEH>D
ese día	>K[WRCJ
ese mismo	Qa?HYM;
eseguito	YQ9<NBQ
esercizio	gKK8DMC
esito	MaM=RE8
esos	PQ@FWLY
espace	WE_<LGL
espace client	X=eBBLB
español	5ZEJ6^U
especial	7XB6aA[
especial de	9U>6aAa
espera	^R2U<GN
esperamo	QSW?WE7
esperanza	ZUMH?FM
esplanade	R9KFZAL
esporre	KYHC<EW
esporre sul	DVJD@EY
esposito	7FQEGDj
espèc	Q:C3e:2
espèc au	hHIE<JE
essai	>=lI?9C
essay	3<GR3Gn
essen	]>N?QFN
essensgeld	NQC4aA2
essere	NAX>U]@
est	C@KR]TO
est annulée	>CEE]IY
est bien	1PO<mJ=
est bloqué	F<ZNMNY
est de	?Og>X<B
est due	c:eH8M;
est en	)[ZGeW6
est garanti	G^aHCD<
est là	ZCU8LBL
est parti	B?DO^@Y
est payé	aBDW4ER
est reconduit	C2bH@IT
est reconduite	GEcNLMB
est sans	F>KAdKP
est soldé	EFJ:aHX
est valable	9dJFV>C
est à	jV.&FSN
esta	eN.OOGP
esta carta	a;<T>H[
establish	cQLA:=O
estacionar	aBGARJB
estacionar en	aBGARJB
estado de	N?ZCSLI
estado ⏎	Q<JTUG=
estamo	P@ORYNI
estar	aL;9JDT
estará en	=MSYYM=
estat	XQC93B]
estat ⏎	VUH=8JV
estate	ZDJaK8B
estate of	T?Hf5=@
estate tax	WNOBVM?
este	H2b1]aA
este aviso	BI@AT_R
este año	LCgH9K<
este correo	<_IZIL@
este papel	^G=EA<V
estensione	BbHFBF@
estimada	IY@Y]?9
estimada clienta	VBTY;NP
estimada familia	K@I@YD[
estimada señora	:XU[UL9
estimada socia	<aOHZMA
estimada sra	XS;PZE;
estimado	>WSUQT=
estimado cliente	A9WaXG9
estimado socio	a6[FGK=
estimado sr	5RTROIX
estimado vecino	UaEJRN?
estimat	WR=G%Ra
estimat payment	ZJMUAL@
estimat tax	nSH*7GK
estimate	5&B>@na
estimate ⏎	-5G=3sI
esto	4LOGQWZ
estratto	S>O1Q@X
estratto conto	M=>1X@V
estuary	@IK^]GL
estudio	RGC[KH6
está	NHH8a9R
está en	PaAAOGJ
están	G7WFIW[
esté	T]GE6IO
et	R_@HLKJ
et aprè	a:ZA=U>
et c'est	a?SECBO
et de	Ba8GaUI
et décembre	TGI<PKa
et fils	WOC?[A2
et h	>7^S:Ka
et il	X]:5[L9
et le	KNGY3Ea
et les	^OO8QDE
et main	IaKKHHG
et mme	KSW@ZCF
et ne	Bf9NIXC
et nous	<YLP[EN
et novembre	[G@@VKS
et on	6E]?bAK
et rien	:Q:H[ZT
et sans	fP;H<IT
et sera	H7jLKMB
et si	S<LKXW?
et signature	@TGJF]I
et une	GJMaENG
et votre	4aJ=aDQ
et à	a>^CII8
et ça	^@IJ<^G
etwa	CVBd,PA
eu	ONZ1TB^
euch	K6V[REC
euer	d8]<:DB
eur	z)4aKD-
eur .	U-T_3c6
eur bezahlt	[OJ8MH:
eur bis	Y9CR8X8
eur by	lFLGI?2
eur fällig	p9K85F8
eur zahlung	^CGBQC@
eur ⏎	k38[Y6#
eure	Z9<XW?B
euro	~*@AbU"
euro .	j>JW?b"
euro a	T9cE?C:
euro al	?XaC@==
euro che	QAaERKC
euro da	nLH;:LE
euro e	[_BK>M@
euro entro	RBD@]H;
euro ist	P>A?Wa5
euro per	NVHG>^;
euro ⏎	s":%_N/
europa	?bSG@H@
europe	BHGHELa
eusebio	BbOEDE?
eux	B@FA^^A
eve	P=UABbP
even .	XR=GUN5
even for	YY>NAAL
even if	KRVTVE=
evening	P8H;Z=V
event	F7CT-k<
event ⏎	;GL@<h<
ever	3GKQ=aX
ever .	84FU8^Z
evergreen	V_.:Ia@
evergreen insurance	Gp0KFLE
every	@HB:DvM
every day	V?JGI]H
every four	ODGeFH;
every month	Gi=AO;U
every three	YH^E=HO
everybody	YNOQ:3X
everyday	GW@EBJ]
everyone	QaRBPN8
everyth	@3-YTda
evitar	a7dB=D8
evitar la	]8bB>D9
ewan	>JEaAE]
ex	<NQfJC>
exactly	A6aAIIa
exam :	?VYMKKR
examen	Sa8QFW;
examination	h*;X(2U
examination fee	aEMKIL@
examination ⏎	S7F@><]
example	"Ya#O~C
example .	;6]C9ba
example ⏎	.ba;FYA
except	PM^WIC:
exception	e<B>:KP
exces	MXYa#=)
exces ¤	O]]G3A4
exchang	D;IVa?K
exchange	ALA0T_Q
excl	TMfK3K?
excl .	TMfK3K?
excursión	Z>;B<=a
excus	4=EAUDe
exemption	W?L;SGZ
exercice	WCCa6IA
exercice ⏎	REF]9KC
exigible	m8<1OA+
exigible le	i9?6MA3
exigirá	bJIJBMH
exist	;VTJ[IH
exit	>cSKN4E
exit fee	BjLNH72
exp	3c9MIY5
exp ⏎	CeGE?FE
expect	H48q#-b
expect it	OXKaBM4
expect to	?<Ia?Fa
expedición	?b@@>DK
expedición ⏎	B^CA?FN
expediente	b;H8TAG
expens	8EEhP:M
expensa	a?I?HDO
expensa diciembre	jFKC9IC
expense	T[DA?CS
expir	?pJ)0j-
expir .	c@4:HXJ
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
explanation	CCNW;Na
explanation of	CCNW;Na
export	8^Kk.@5
expres	5>IePS9
expte	SUA=ZF9
expte .	SUA=ZF9
expédié	CHUWaK>
extend	Ceg87>:
extend .	<l<GGI7
extend by	E,pCAJP
extend for	CQhKIJ7
extend it	=hFEEG=
extension	LcGIH@I
extension .	XZLGVB/
extingue	^h4J=J<
extra	LH<XAaF
extra .	Y0VGAb8
extraction	S:JC_E4
extracto	?QM@;Je
extracto de	>VF@6Jf
extrait	KEUNH@V
exécutoire	fHIF@LF
eye	T.:?R=l
eye clinic	U@JJCJ]
eyes	V[TP?D;
ez	8bBF=B_
eén	FaFE<a=
f	Mk>/Z5G
f .	UV<H^;8
f :	jGP>;LB
f cfa	[IILXL9
f lli	<RS@bG>
f ¤	[@QB?KY
f ⏎	0d:5P?V
fa	]2[/%SV
fa ⏎	N]KJ@?V
fabbri	[<VS5DR
fabio	[YCY:LB
fabrizio	Q]OA:CJ
faccia	UZR>8IL
facciamo	@9bLELR
face	NYV:IVK
fach	T<]IUN=
facile	UY?>XD=
factory	9aD?QDR
factur	S<^>LKP
factura	YD=HX8G
factura .	Z;P<GGW
factura :	3gY?AMS
factura de	B7D_XGM
factura ⏎	f1B6BDN
facturado	SEJb*JX
facturation	[CXWFM6
facture	].E;e8>
facture .	<CIa[IQ
facture date	V>JDWC@
facture de	]?GWFD>
facture du	a;<AWBE
facture f	d:H3KB:
facture n	WCI>P@V
facture à	=CG;eCW
facture ⏎	_:CIF@P
facturé	Z2D?ONa
facturé .	C@NJXVQ
factuur	[DEHV9'
factuur :	LdJV;KC
factuur datum	L>SJaC=
factuur niet	>JUNcOH
factuur van	a=LHME2
factuur ⏎	R9>4]=A
factuurdatum	s=9A:D<
factuurnr	aEBBJJD
factuurnummer	hI;ICJK
fahren	:@UH=Ie
fahrer	L@EPTCT
fahrrad	O9;WWCT
fahrt	NKPUE>T
fahrzeug	8bB<:CN
fai	_E?Y<K?
fail	lCbK4;:
fail which	hGb?4F.
failure	D?I;8iB
failure to	D?I;8iB
fair	%Cab.I^
faire	M:ONW;Z
faire .	;>3RhC[
faire parvenir	jAA7-DV
fais	KNOXU?<
fait	FSHD>Mb
fait .	BJaMKJJ
fait le	XH?=;O_
fait à	ASC@_FP
faite	IZPEXK;
faithfully	Q1UCWKY
faithfully ⏎	O2VITL]
faktura	[/8%b4(
faktura ⏎	L5=+h92
fakturadatum	i<A55=;
fakturadatum ⏎	i<A55=;
falegnameria	rQK5,@F
fall	hLICPC=
fall away	3aDXjD)
fall due	m4Q2SD(
fall on	eBXN7S3
fall sie	TPXF?KQ
fall to	gQE=<I:
fall ⏎	@@JHVBa
fallen	U9<F^IK
false	VASHWM?
falta	TB<M^:Q
falta de	a9CF_JC
falta que	<7Q_RJU
faltan	kS@>6G8
fam	OV2?J_I
fam .	OV2?J_I
famiglia	0JbPQMS
famiglia ⏎	H@_I?WF
famili	eI8A:-[
famili who	e:S@PG6
famili ⏎	V/9<@9h
familia	[KOPT<8
familia :	]=D;V?N
familial	3O>[3E^
familiale	Z>NMWMD
familiar	INSP[H6
familie	[WONT0,
familie yildiz	MBVW@LO
familie ⏎	E^LF@DM
famill	]@DHMFK
famille	LYVMPO5
family .	V:DAVUV
family dentistry	bKLI9OT
family ⏎	:aWTTI>
fancy	?ROVEHS
fanno	b=UE;F@
far	aWP<8<J
far ¤	aKNJCLS
fare	O@JIaTI
fare niente	<4Q[VY5
fare nulla	9OUCaOP
farm	_Q?BSFF
farmacia	L3BTaEH
farmer	SUI[<DJ
faro	E?FJUF_
farrow	S@W;KST
fast	6^C6DaQ
father	aHH<KGV
father's	M7MKPKc
father's name	G9MMSLb
fatima	6UXFT?]
fatta	N<JAOJ_
fatti	[EIU:LE
fatto	]?a>6JI
fattura	_19?b<+
fattura del	SI<NXA5
fattura di	[@UCJKB
fattura n	c1>:ODA
fattura ⏎	Q6H3_B8
fatture	_^JN+J@
fatura	f180W75
fault	Sj@DL7@
faut	PZZ1LBH
faute	H;O8ZFa
faute de	T>QE9H^
favaro	MTE<?Ba
favaro nino	KTE=ABa
faveur	E;<gPA.
favor	[HBe)>F
favor .	dKVG=LJ
favor :	M^G_6I:
favore	VORj%9:
favour	>TKf?E=
fd	@RDMDLY
fdo	N@K=aHN
featherstonehaugh	<aLWSH:
featherstonehaugh ⏎	FbLa>L@
feb	NKF5CaU
feb .	H_9LMEM
feb :	L:Z?97i
feb ?	sOD72:3
feb am	b>X_9A3
feb and	NVQS:a9
feb feb	S@LE]Y<
feb for	8E]^<AO
feb mar	_:G?7=X
feb or	XWD>;<Y
feb pm	X=GDLWN
feb to	DAUX-aL
feb ¤	p4<@CM%
feb ⏎	VPQ;O]2
febbraio	BMN8EcY
febbraio .	=Ub*7ZQ
febbraio ;	EPWJ?IS
febbraio e	5H^VSAR
febbraio è	?EAUaLY
febbraio ⏎	CJ=A@iU
febrero	OMT>?ZP
febrero .	EfQ6E1R
febrero :	L=ZKIG]
febrero a	[P;G:Ja
febrero al	;7FIFEj
febrero de	MHT@E^J
febrero y	OKb;:8T
febrero ⏎	>4F@:ab
februar	T>YUKT=
februar .	GD_T:QK
februar :	=[LJDKS
februar an	?B]JJJY
februar aus	:9VTZIX
februar bis	JLL?:Q]
februar fällig	hDI;@I<
februar und	FW4R6cG
februar von	QFb@QD8
februar ¤	fIEIEJH
februar ⏎	HU;%^KS
februari	XCHU;SQ
februari :	G89XVaA
februari ?	X?>GJ?a
februari de	8@WB[]@
februari een	@ca><I4
februari en	MXXG7IK
februari is	V@TCKLR
februari om	YV=B:CR
februari tot	85aF@Ga
februari ¤	X'c]/L.
februari ⏎	SS8DIMW
february	UGCH5a^
february .	MTOS@WG
february :	L,FLQMe
february ;	LWOK1LT
february ?	pOF288M
february am	3>KBBAo
february and	aIR9D]C
february as	9;?>jBV
february at	?4UN+Er
february between	A?KBAGj
february fees	HLNE^G>
february for	DSdP@T-
february from	]5;E=;f
february if	UH5FCVa
february in	URZ[CF7
february is	F?O7gTJ
february on	fIM>O;=
february or	mNA4JY*
february paid	TOOEPN;
february please	O;IY>BP
february pm	P6A92Z_
february so	Ea;QNIK
february the	YQM8=@a
february then	8YT9=]6
february to	E:]6-^a
february unles	TiP:4?6
february until	>?DKHV]
february we	YS4:=OU
february we'll	FSC4RM[
february will	c4@5,Cb
february with	>BOF<iA
february you	QMZV<>T
february your	2VFQKQa
february ¤	Y6=KSS:
february ⏎	SG@=HId
fecha	LNLRR>P
fecha :	@DB.lFL
fecha concepto	SCKG?Ka
fecha de	D[Nc=>F
fecha límite	yLV<"H6
fecha tope	a=[E9LO
fed	HAHgBL=
fede	>7WK[JX
federal income	FKNDFMa
federal tax	DNOaMOC
fee	c4E?Yc3
fee .	J:Y(aVK
fee :	eHLIQ>;
fee appli	ODMW=aD
fee for	O5A<L[X
fee is	a-V4MOS
fee of	W7P@=fD
fee r	X:?ELCZ
fee receipt	=TJIbLB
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
fees and	H:HUYDR
fees are	_RQ?VD6
fees for	a;A6a=%
fees ¤	zOA.89C
fees ⏎	c9N8SB0
feet	A[@YEWA
fehlen	S2@Y6BY
fehlt	t?:C9L<
fehlt noch	nBAE;M=
feld	YP?<UEI
feld c	SM8CZKO
feldman	TBLZ4B_
feliz año	FXIU[B6
fell	dGG;SCD
fell due	l;ED@M<
fellside	6[DYPa5
felt	TTJF:OT
femi	G?D[5:g
femke	S_D?RHB
fenc	bOFDGT<
fence	CR6]Gg4
fence weld	]OH_>H2
fenland	IVH;U=X
fenna	?[H4_UB
fenna ⏎	Q_@CWD5
fennel	=PT]TC?
fennimore	:kNJ6EH
fenwick	HCMW@EZ
fera	F=]LaKE
ferie	<<MiCEC
ferien	GKHOI@]
ferma	@cCDIGN
ferme	a:a?S6F
fermeture	=9RG?@g
fermo	KMNB4Ba
fermé	MO@M@XW
fermé le	Z@HI@WS
fermée	C6D?C8o
fermín	GS?FaK@
fernand	9]FV;DQ
fernhill	?HPVaGS
ferramenta	Wa?FWD?
ferrand	S8BLVAY
ferrand ⏎	Z;FK7F_
ferrante	VMUa7?F
ferrante ⏎	POW^@AG
ferrari	B8SCSIb
ferreira ⏎	BSRaW<5
ferrero	LLO^DB:
ferretería	QLJ1^DK
ferreyra	GD<WB^V
ferri	XUB=S=I
ferrovie	9XLQYGQ
ferry	Ba?NJ<W
ferrybank	JMA;15e
fertig	X=EOBDW
fest	:e]K0PC
festa	=WX?HBX
feste	HVIH=I_
festgeld	9iL99U5
festgesetzt	UADa5EY
fetch	JV>Z5?Q
fetch it	@>H[?OY
feuille	^RRB@EG
feuille de	cEODEM?
fever	S;LJJJc
few days	b;QEZG7
fewer	W>aKILB
fewer than	W>aKILB
fi	aHTH>FS
fianza	?_B^2BH
fiat	YB@CYHI
fibra	QQR1M]-
fibre	IKF4ab/
fibre ⏎	QNJLXS@
fiche	:RHdIJ;
fidélité	Y:B2Ud/
field	Z_G.A:Q
fiesta	EGFE8Z]
fiet	5K8PGaW
fifty	:aABTZG
figli	aPIL@L@
figlia	M@RLSMT
figlio	BFN^UH<
figur	JMHJJJa
figura	aB8A3Gh
figure	M9P_XD5
fija	XVFa7KT
fijn	_3^DHC<
fijn dat	Z4_DJC?
fijo	[XXD1V5
fijo ¤	jMNH6MK
fil	<SXaAG>
fila	@eO<HCL
file	FVa6G>W
file .	ZMRJ/C[
file :	FS?KPLW
file ⏎	7V@C_FX
filed	CSC28Xd
filiale	;>a6?aT
filing	g>JF8AK
fill a	AAHJHGe
fill in	DA_Q4UU
fill up	>aRHHUG
fille	[9^Q@<B
film	AZS7XS7
fils ⏎	OQI@ORR
filter	0:T<SCj
fin	?kUH0R;
fin .	93iMJKP
fin de	:h]L<M"
fin del	ca<KAMH
fin le	Kc>:7a%
fin previsto	I:>KJJh
fin à	UAXMYN@
fin ⏎	DiBI>J?
final	M08R]WM
final balance	bANWCG>
final bill	:<GEdBR
final date	fILI<J@
final day	CKI<BaJ
final de	V@RZ=LC
final demand	KHK>bJ@
final notice	_;<G?c.
final payment	Q?K7cB9
finale	E2A<A=p
finaliza	JYaKDK9
finaliza el	JYaKDK9
finally	0PeG:GS
financ publiqu	UKJ:MJY
finance	bE5VDT@
finance ⏎	V,BUb?;
financial assistance	SGN>ZKI
finanzamt	V.*O@+b
finanzamt kiel	^8?25@R
finanzamt ⏎	K9E83?h
finca	H;E0dBW
finch	O[P74EX
finch ⏎	QWN=?BU
find	D8BaD]a
find a	69GSEPd
find it	@9C^Qa=
finden	?PWAR>U
finden sie	CUIET@V
findet	J3XTCVS
findet am	6<>WMYY
fine	aMD"[BH
fine .	T8OCa@Q
fine :	b?JE?Z:
fine and	[?I>^@5
fine del	M^IG?NE
fine if	h@FJCGB
fine of	hLEFAD<
fine rs	dFLLELB
fine ¤	>=J>n:3
fine ⏎	gLQG;I=
finger	X-aRZB2
finger .	^5TCYD<
fini	16YBVDc
finisce	7^g816.
finisce il	.a^<8:9
finish	-uC"NVA
finish by	;N:B9Ci
finish on	4tM%F;C
finit	FX[PM?1
finit le	:aVDBG>
fino	ITTH<MR
fino a	PIU:[Z7
fino al	IVPK8HV
fintan	;SDaYH6
fire	IPEJ>3a
firm	aMTA:HM
firma :	1MLRSBU
firmada	aDKAGAN
firmado	O?N^49S
firmata	U2aJ4ZN
firmato	<;X@MXZ
first	V8BYFaS
first aid	8i?:GJF
first clas	^>OJF]A
first day	3YC90Ng
first half	ZBJGX=J
first instalment	KDXIS[?
first lesson	EQaDZM5
first month	].EU5j2
first name	IDNIJLa
first of	uI:1@90
first on	:TW?a?T
first one	e=Q;S<>
first payment	^4Lj7G7
first term	G4RMBJd
first three	HDEIEd@
first time	8T@GjE7
first ¤	fKJPI7B
fiscal	<8V6PZ^
fiscale	8TTM[DT
fish	RM6J,La
fissa	TWD?YE:
fit	cWIDJ=@
fitnes	PaM;QQ@
fitnes ⏎	W]EDX@7
fitt	>4B%YnV
fitt .	C9G:KZ_
fitt ¤	N7C>_6Q
fitter	OHGIGa>
five	CaYaC/C
five days	UWKX>HC
five minut	@PKJJI^
five week	7a]??OB
five work	WEY@]I5
five year	7fU[4;B
fix	Vm33FC7
fixe	Cb4M_K-
fixed	<xE/H6O
fixed .	HaRHWK:
fixed penalty	nBM;GD?
fixed rate	,fM?8PZ
fixed tariff	MJaHGIM
fixed term	7k0@VC>
fixée	cGOIDC?
fjord	GDHDFf8
fk	DBIaNIA
flame	ccMA?E:
flat	NQ=OMCU
flat .	[^JIBB=
flat b	^@H@PLR
fleur	C9J3^>b
flexible	IYDA@BY
flight	RH9X"Qa
flight from	U@KSA[F
flood	4P@]C<]
floor ⏎	=9QIIWd
flor	T>LMGLa
florian	E?aa;EH
flower	K5FV:;a
flown	[eFA<?5
flu	/ET>9<n
flue	JDD2a=V
flue swept	N;K7aA;
flur	IcG<9U@
fly	<m8,[I5
flying	WPJ<:a9
fob	WKO=^C7
foglio	ZZMB3BR
fois	g>EINH=
fois .	M?E[BIX
fois :	dCGT6C@
fois ¤	ZBFEZI<
fois ⏎	mAL75CC
fold	LL=?9aX
folder	7H?VUQZ
folgen	V]?JJNF
folgende	cGSLEN?
folgenden	9HVB[aE
folgt	B=GP2=d
folio	?8GLRF^
folk	FVY?YP@
follow	^>LSQHB
follow .	]8NPRCA
follow in	?=WCcFK
follow on	[WTCRM<
foncière	N;AG]Z6
fond	XJ@DA6]
fond de	A=CFYHa
fond er	aMKJNM>
fond travaux	]KIVEH;
fondo	JIE]C5X
fondo de	VUCZDF6
fondo pensione	8=@[<>_
food	Na7AMGP
foot	a9RV?FJ
for	JJIEIaW
for %	<<FFCi:
for .	cC<:P2U
for :	PL8>]LF
for a	4Z^5?aN
for all	E]CB]S2
for an	SL64F=g
for another	P9u240R
for any	>YKO[H?
for anyone	7MRIHk6
for april	BEDIQ;_
for as	9YPFUDU
for beginner	LWFR9EP
for being	f6YRK?;
for by	J5BPb6N
for choos	X^I=CED
for christma	LSOUEY9
for collection	KZJa7BM
for days	?XcF>a?
for december	a?G:[EN
for delivery	7?I6UaU
for each	bRT?=JI
for every	MIX?7OW
for february	[)8,e6Y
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
for is	g8FE>BJ
for it	Y,Nm73=
for jan	^:BT78Y
for january	W4><bJF
for july	eCNCIGB
for jury	BBJFIHe
for lett	9SADaFJ
for march	Z2a9O;I
for me	^7C@EC[
for money	R7>PMDb
for month	-fU>O["
for more	P_VY?I4
for mr	RXA76PS
for new	8IH:NbP
for next	HC_B5:a
for nine	KbF/ZE5
for non	UT7H;L^
for noth	9[?CYOO
for now	XKG@9D_
for october	[NOLZN<
for on	P3@82k6
for one	DXa4Oa"
for our	Y?VIF[:
for paying	=LO7kHA
for payment	L:E2i8I
for renewal	-bB;ZQE
for room	K<GWOGW
for sale	IaHJ<GC
for service	DjHHIK1
for shopp	46HRb=T
for spring	N<DCXTP
for stay	>J9D2cZ
for successive	C:lOIO?
for taking	[ZXGAH?
for tax	A8IRC_W
for that	FEY[P8L
for the	R0PUOD]
for this	VRM^KG0
for those	8;DVQDe
for three	FcG]P:4
for to	EHMJ>Kc
for twelve	7^U]9AA
for two	0}ERDI"
for up	YIYY8AL
for which	^RXIBE2
for work	9eGd3BB
for year	B>a=89h
for you	TKLaQBA
for your	[F<-TQQ
for ¤	CGS?Eu3
for ⏎	N,UNMaK
force	FYR5N:Q
force until	<VS>6AY
ford	QI>D>[U
fordern	gHFIAMH
fordern sie	aHGNHOM
forderung	^??4WDM
foreign	AfKJKL=
forfait	RDYQI8M
forfait ¤	ZC;DVJB
forfaitaire	o>FFFE<
forfaitaire ¤	f?GGPHB
forfeit	MWW79a0
forget	"YA2u3K
forgiven	3BMAp?4
forgot	_QBXBH=
form	CFQAC5k
form .	C8aXJGY
form a	DkIKFH5
form and	GB6C]<^
form by	LEMR@9a
form no	E:JZ@G_
form of	@FSJbFM
form to	@LcQ;FR
form w	aLMQIGC
form ⏎	SZJ:I@O
forma	<RSBgBA
forma de	?LU9fF:
formation	7]MD;>W
former	FE<PGcI
formula	>BUGURT
formulaire	dc=A<D6
formular	iKJG<KA
formular alegacion	bKNIDMG
formulario	=CCWBG_
formule	:^SDLOF
formulier	PV;[6@X
fornitura	hDOAFJB
fort	FKf:7PR
fort .	E?hJFN<
fortbildung	=iK??C4
fortnight	ZXNSGG;
forty	:aLSNT<
forward	J2NJK3f
forward to	YMLI6CZ
forward ¤	8@QYJB^
forward ⏎	Q>H:/Hk
foto	Q_P<EAH
found	PWGNaG5
foundation	WUHWDD>
four of	YYOG?E9
four week	N5ai;2T
four year	Im<?EC1
four ⏎	?JDEZL_
fourni	I[DA<?Y
fournisseur	>AMGWFb
fourniture	M]FJCV@
fourteen	bPKFGB:
fourth	aVIKAG;
foyer	SHORB>W
foyer ⏎	O=UW9CR
fr	WHF>L/Y
fr .	r/TM:1@
fr uhr	G^KFaJ8
fr ⏎	6]>BcBM
fra	7YHF_FA
fragen	==YBYZJ
frai	Z?F4KgB
frai .	[C?H>[A
frai de	[I<5Pf"
fram	?=L<dV;
frame	][@:G7B
france	7QH@_Ca
franchise	aAVKTA7
française	?SKHFKa
frau brandt	DaGUG>H
frau dr	G_[OFD;
frau mag	^Q?R5FL
frau petersen	EaAG7EY
frau wolter	XSP-I@S
frau ⏎	U4I?^YI
free	1J;86~P
free .	KJ+)TR^
free cancellation	;>9=I1k
free entry	:e9HWK5
free for	GDJ@<[[
free hear	C@HFJf<
free month	?][=0.N
free of	>ESX=2a
free on	:VVGDGY
free to	9b9??ZA
free trial	;Sc@@L:
free until	=IUIA:c
free with	W;ZI>a;
free ⏎	T4=;:j6
freezer	<EEY=Ab
frei	=a;PF4]
frei .	GjM?>F6
freiburg	9FTF[MV
freight	VDQE?ZT
freitag	YE[R0SI
freitag .	NN[V?IE
french	EMFKIFa
fresh	2m@VB:K
freuen	1RHRRST
freundliche	GSXTSH:
freundliche grüsse	DXQOaI/
freundliche grüße	PFaV6MQ
freundlichem	B]<U5K[
freundlichem gruß	B]<U5K[
freundlichen	[KPS@AI
freundlichen grüßen	aLNS@AJ
freya	mBG@9>E
fri	C-C%W#r
fri feb	N@I?Y;W
fri jan	S8B:B<i
friday	]7RdC-G
friday december	X=E]6<M
friday february	7QTaa=0
friday january	P8RIWCU
friday march	[RMWA9D
friday may	fKNCGMD
friday th	WJVR==M
fridge	<4BX@7i
friedhofsverwaltung	cW;?/IM
friend	=T5*]i@
friend of	/I.,a__
friendly	aFAY9UK
frist	ECYIa?E
frist .	OYCAXI@
frist bis	L@BT_H;
frist kündigen	?cIA@G:
frist von	J1gHKFI
fristgerecht	Q^7@WJ4
fristlo	qC?F9M@
from	?P=MNY]
from .	V0@W0Ld
from :	;aZDAUO
from all	OCW[;>T
from am	9@EB9<n
from april	HRIQ@*a
from august	K=@6YEc
from feb	Z>SS7aN
from february	BV5P;RZ
from jan	5iT_BO3
from january	QTEU0WM
from july	E?SR;Ka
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
from r	8:aAAh=
from september	K?CXRHQ
from the	MT<=W:Z
from then	Fb[<NM/
from this	SKOE:<[
from to	YP<+@J[
from until	_QLJJ=M
from us	SG6aRMG
from year	Z;dNJN:
from you	dQd:8;>
from your	JMQ"y%D
from ¤	"H@&V~A
from ⏎	9a@WH2R
front	UMLV1IR
front and	HWJBTZ:
front back	^DLAIR>
front desk	JYYXC;7
frontscheibe	Qb78W?@
frozen	MBNWQ^;
fruta	:EZA@XU
frühesten	9SL@U5[
ft	]H/<HAH
ft ⏎	Z@=4?3S
fue	RRF?VGQ
fuel	NI<K[]'
fuent	N6RA[H[
fuite	TZ>GTO:
full	5VEKbSL
full .	0?AKV_[
full amount	rGKC7CB
full by	c:FKJO6
full fibre	D9DIFeQ
full on	OCJ9]KU
full year	R8Y:9Qa
full ⏎	7]G7V=Y
fully	0CDEkY>
fully paid	9QKGgB4
fumi	LWKG@FU
function	LIE@B@d
fund	KP2mB0D
fund .	YMH5SAQ
fund hour	aJMESK>
fund ¤	W@CEa<6
fund ⏎	84@s?;Q
funeral	WDE<eR+
funeral director	_BK5YD>
funkwerk	^@[S9LC
fuori	X@RIPX>
furgone	=TJAYIJ
furniture	U;@R+aU
further	OI[Hf6;
further is	>=KC^L^
further month	A7lNFM@
further notice	VVRD6BS
further to	;:QZWJU
future	U@BH=VX
fx	gLEA9I>
fz	EbAGUK?
fällig	ha.&H6H
fällig .	xY;4)B+
fällig :	LXG8HCS
fällig am	fP@4@=D
fällig zum	TGLa?HI
fällig ⏎	IWI+aBC
fälligkeit	aAX"P9A
fälligkeit der	a:@:6DM
fälligkeit ⏎	M?_4X>=
fälligkeiten	hIIFEKB
fälligkeiten ⏎	hLLK7NH
fällt	XYL;UG0
février .	OTU<LCQ
février et	S^LH?JA
février pour	XIIUU4L
février ¤	Q@Bb:=8
février à	UTJ=8KW
février ⏎	SH>:W]@
fête	MQaA5XD
fête .	EGZH?UO
fünf	>eCSTS4
für	8RQFUNY
für :	@ST9Y[5
für alle	O^QB@FI
für das	FOMS@0_
für deinen	MGJBZJ@
für den	EcFCT7K
für dich	K9X?>?a
für die	G@MOR0d
für ein	<4hJZM:
für ihr	@9VeLEG
für ihren	TZG6@@W
für januar	eQN;TG5
für monate	8aaE>D?
für sie	<S:[I_P
für weitere	UO[G?IE
für ¤	F,v<,Z/
für über	^EGTHI?
fürs	SE4;YB[
g	JNE:QO[
g .	XEJ>aIE
g ¤	B<J9Ea_
g ⏎	Ie=UOM4
g'day	*ZTQXGG
ga	R];@VBN
gaan	JPQ;GCZ
gaat	UMW9RFI
gaat de	iF>K?LD
gaat het	_IHZ0CK
gaat in	R[;E7Ka
gaat niet	TJJ@UGO
gaat om	gLJKDMC
gaat op	@2a<hC:
gaat vanzelf	BMeNHL>
gabi	MVUMKM>
gagnon	ETT7]FK
gal	b=G2MO6
gal ⏎	iIK=LA@
galette	JEJ9>]V
galette des	DBAA<Xa
gallery	SAHFF@e
galway	XZNS1O<
galway ⏎	QUIY7RI
game	W]=41MM
ganz	U2]FTGR
ganze	]BPEXN8
gap	ZFOBa>0
gap .	aQCLJF@
gar	>IJB6Gh
gar nicht	AIEC6Gi
garag	9_LE?E]
garage	]bH;A*M
garage n	QMTHUL?
garage ⏎	K_7CT/J
garaje	9a[GDC3
garanti jusqu'au	DXbKDP;
garanti seront	dDRH=JC
garantie	Fu8MSG%
garantie :	aaBE<H=
garantie de	Xb=D@FC
garantie jusqu'au	JBgOIMA
garantie ¤	MEPW:[F
garantie ⏎	GlD>:>:
garantiebewij	@l?B7?9
garantiebewij ⏎	@l?B7?9
garantiekarte	@fB@==@
garantiekarte ⏎	DbHB?BB
garantito	DZL@Q@Q
garantizado	C7bMJY@
garantizado hasta	D8aMJY@
garantía	9fOXNL0
garantía .	MIFaUN?
garantía ⏎	@eBD?U>
garanzia	Ik7@GGB
garanzia ⏎	=n@@?@3
garda	Qa?HCIJ
garde	3GfXOVC
garden	YDII[3P
garden waste	Y>UDNGQ
garden ⏎	XSaFNB7
gardener	_SO;P?9
garder	Er%C=WF
garderie	cEQCLKC
gardez	RaXNN52
gare	HIR<T>[
gare ⏎	IO@C[BO
gareth	EaLGJGF
garnier	?QEJDIa
garten	P;aE>JX
gartenbau	^@C>@?T
gartenbau holm	Y@CAE@W
garza	F]V;TK>
gas .	X<[KDMT
gas bill	[IK:XL;
gas del	Y.ETF=X
gas main	I=JMKHe
gas safety	Co@89C>
gas ⏎	LW?MD2c
gastherme	L<VD?Ga
gasto	L49@PcS
gasto de	[=E:G^=
gate	J_IJO?K
gate .	TWBU99K
gate on	IOUWN>W
gate ⏎	P=IRDaI
gauche	T[;AHBQ
gave	;PKVZGQ
gave us	9QFXSVU
gave you	9iPFEG4
gavin	?>V?cIF
gaz	B1Q4hMW
gb	2VCHkMB
gb ¤	>=FEaZH
gb ⏎	4abFZE4
gbp	O;BTJj+
geachte	MWP<LXK
geachte heer	:^KKUTL
geachte mevrouw	SND5HZX
geb	KkD(F8I
geb .	LmD(F7F
geben	l@_B5?A
geben sie	i6]93BP
geben wir	[_BCJG;
gebi	;j@D6F=
gebitsreinig	aBaJ?KI
geboren	8OHUJ2a
geboren am	;;EX@Dc
geboren ⏎	MLGWUB;
gebreke	dAGJDNF
gebruik	FJND:Ta
gebt	bE>?ZC=
gebunden	78KA=eV
gebunden .	6BBEGfL
gebühr	cLD:FV7
gebühr ist	^ZSF7D8
gebühr ¤	^CMFNE?
gebührenbescheid	mGDG6KD
gedaan	JJ7P:Ad
gedacht	M^<IBES
gedekt	=]PFQI@
geef	TPCa2@U
geef het	Q?^WEL@
geehrte	?LJ[TOL
geehrte frau	:LHaUQL
geehrter	XQFNG;S
geehrter herr	TRBQI;T
geel	AW=CQAa
geelong	=dEJ=W9
geen	DKG%QRf
geen reken	7L<EhLQ
geen zin	8>oC;C6
geen ⏎	_D>GKKT
gefragt	G8aHEJT
gefällt	>[JV=Y5
gegeben	FABIbH9
gegeben .	PEEU[M@
gegen	RM@XT]1
gegen die	PKD_CK=
gegen diesen	QTDUTH9
gegenstandslo	H@?7kC8
gegenstandslo .	MB@7gC:
gegeven	>KQEXEX
gehalt	63?4P>l
gehen	FNUXQC?
geht	U[_Y5<.
geht am	7I[aBLF
geht bis	TMbC?D1
geht dann	PX[I>LB
geht das	aC>T<H=
geht der	iEOA9I<
geht es	:aPa:F<
geht's	K6nH@K:
gekauft	:i;C76N
gekauft am	>bG>:8S
gekeurd	HiFC::8
gekregen	Aa;Ce:@
gekregen .	@[KGbL@
gekündigt	WPOF<FR
gekündigt .	eIQJCL;
gekündigt wird	T4OKIJX
geld	d+-fKV;
geld .	J@F6VaJ
geld bis	PADa>KA
geld ist	;WJaKMJ
geld nicht	k=9R5G9
gelden	BTLI?ZU
geldig	6sD1=[;
geldig t	<r@>@;/
geldig tot	3gIBOa/
geldig van	GbCHFE@
geldt	ATU6[VA
geldt tot	9UO>VZ;
geleden	B[JZ<KU
gelegenheid	bIHLEMF
geleverd	_6SQV>0
geliefert	G>L_S>?
geliefert am	XEIMXF@
gelieve	p?HB<G>
gelieve te	fLMK;LH
gelijk	:>B?dLa
gelten	82Z?WV[
gelukt	ZP=?RBB
gelöscht	DV=RQIW
gelöscht .	DV=RQIW
gemeente	K^@@O1U
gemeente haven	jIN@9IL
gemeentelijke	dFE?KG@
gemeinde	LL:IA4h
gemeindewerke	aA=U9Ea
gen	SERNG;W
genannten	CC:CgLT
genehmigt	7Q:ASDb
genehmigt .	:?@CWGa
general	?aFEVRK
general insurance	?a>YTF?
general rate	hJLLEM>
general ⏎	MRKJ@KZ
generali	OFNC>J^
generat	UVX@YF2
genitori	T-Y6B?a
genitori di	]ECKVN=
genitori ⏎	D8[BNE^
gennaio	[<DJJKZ
gennaio .	GHJaFQQ
gennaio :	@AMS[>S
gennaio ;	RDQaAJ@
gennaio ?	pG@C4F=
gennaio a	@XYCRH>
gennaio al	Q/@9-bX
gennaio alle	3:fFSIR
gennaio dalle	DQ@E;=e
gennaio in	TBO<[EI
gennaio la	Y9TOKV9
gennaio non	F5O_>WL
gennaio ore	C=K>K8j
gennaio poi	OL4Q5;^
gennaio si	@7fEJJZ
gennaio è	7Q@XcGJ
genoeg	MMW?TEL
genoegen	aBQDNH=
genoegen ⏎	dEYG8I?
gent	MJDJO@^
gent ⏎	WDQUMH?
gentile cliente	IQcOJD>
gentile sig	FLIXY:E
gentile signor	>ZEa6BO
gentile signora	a:XIOCH
genügt	JZa;EU%
genügt .	;XVGRT6
genügt ein	I^SHGM<
geoff	[QF@RGJ
geom	RNH>LUS
geom .	RNH>LUS
gepind	0QCDm>R
geplaatst	IUU@WC:
gepland	>SHLSEa
geprüft	HT@WA>Q
geraghty	a=LQEGF
gerda	=TI?VAR
gerechtsdeurwaarder	WCGBXJ;
gerlinde	>ZSUPCH
gern	GaK3IJX
gerust	=R>E_FT
gerät	;gA;:?R
geräte	;jE@<C?
gesamt	o=7O=N?
gesamt eur	_FGT9X9
gesamt ¤	mEC3D>;
gesamt ⏎	TD?BYLE
gesamtbetrag	BDG@gJD
gesamtbetrag ¤	>DMAhJE
geschlossen	MHb>F9T
geschlossen .	UDM>LB]
geschorst	b6DJ?MZ
geschrieben	L;;C]J[
geschäftsbedingungen	AC^H?J_
gesendet	J?VICJY
gesendet :	J?VICJY
gesetzt	I?N^GJX
gesine	TVGZQ-'
gesine ⏎	@]W4aC;
gesloten	CS>9UOa
gesloten .	>OYKaNA
gesloten op	OANCZX7
gesperrt	U_2;M:T
gesperrt .	Tf;KGK8
gestellt	[BOD=YL
gestion	EPUFO[?
gestione	bPCANB:
gestión	a=aT?L>
gestrichen	HBI?bEJ
gestructureerde	eEFH<MD
gestructureerde mededel	eEFH<MD
gesund	@RIWSJN
get	D<2b,y@
get a	IB=G@m>
get in	7:D_@=h
get it	aGNGNNG
get on	9NH_:VO
get one	CEXJLaB
get that	fSK?HAC
get the	OOKW'_9
get them	K7DWB[O
get to	L@GHFMb
get your	MC:?EW^
get ¤	4*An0b<
getekend	]RJFOL<
gets	tOLH-P5
gets you	SXMYY@6
gett	CWTQ)QU
gett this	X<bI@RE
geven	RQUF6DS
gevraagd	LbBIKM>
gewartet	JVOAZJ@
geweest	O=JIOL^
gewesen	W;@BUKZ
gewohnt	*:QDa>c
gewone	]SWE>F;
gewoon	D?a1VVO
gewoon door	BO_LSH?
geworden	T<@U>Da
gewünscht	9Q:DhIT
geyser	M@GEbHC
gez	@FPIRH_
gez .	@FPIRH_
gezahlt	F62eH6S
gezahlte	E;9KU@_
gezien	g?BJCK@
gezin	7aTASBM
geändert	K=OHZX<
geölt	SQ<?9P[
gf	_=X@@JX
gg	Y^VQ3?3
gh	JcGELH>
giada	EaUH@P@
gialla	<<VBUF]
gibt	8JH4Ia^
gibt es	,OH7Ea]
gift	"wB,VGN
gift card	'f>I=VK
gift of	:USCXLN
gift voucher	5pF<?;8
gil	1c8:aBG
gilt	LdYD14R
gilt als	iQ[G4M>
gilt bis	:eBA@AB
gilt der	?>OKGN]
gilt für	8Q]I@MQ
gilt noch	>aVHCI7
gimnasio	GFD4_2Y
ging	<<;;lCM
gino	Z?PN<BX
gio	UX>H:FY
giorni .	E8XUWUJ
giorni dal	a>UGHJ@
giorni dalla	aOQ>IGH
giorni lavorativi	MFfMCMC
giorni prima	M,dI9HT
giorni ⏎	Z<^MEND
giorno	IaJA%?_
giovedì	CI[:T=X
giovedì gennaio	7K_C<BY
gira	[XHEPL=
girasole	O=<R[=E
girl	[2</e8<
giro	D:X4_EU
girokonto	:cKKTQ3
gita	N6D:Y>X
giugno	ZERJW94
giugno .	7_NEZG1
giugno ⏎	_=7>YD:
giulia	aDK6P9J
giulia ⏎	@=<BbDX
give	NSh8BKI
give a	@P^GBGR
give days	KHaMPM7
give it	4OeOJ6P
give me	4ZUAKE]
give the	RaYC5;F
give us	9^d9D8G
give you	dDJRB^-
give your	aPKWG?6
given	aPT;KEB
given .	L[K?SV5
given name	IeMLKKA
given to	W6B==bL
giving	%ENYX]O
giving you	AgDR?O6
già	L^<PNMF
già pagato	WA@CJHY
già versato	HAaC_I>
gk	^XDH:FH
glad	GCY<[BM
glance	@X[JDIK
glas	ERLR_N;
glass	CYB42QT
glaz	KFM@R[O
gleich	K2GU@Gb
gleich .	N6MHGHa
gli	XOM3JUO
glov	8OOI<Q_
gläubiger	DDDBdLB
gmbh	aLGXF=C
go	]T=3NYL
go !	aU<1Z<;
go .	RX?<J^A
go ahead	8RGD[b;
go back	]L>M2XK
go off	k1A7M2S
go on	ZZF+AOS
go out	V:WS,S[
go through	fV6B:J?
go to	SFHXA7]
go ¤	9GJLhAB
god	=;AS[c6
god bles	@>G8Ye8
goed	0POH_WR
goed om	OSGJ^L?
goede	VS]GHD=
goes	D4PiZLE
goes back	8>5dHbN
goes from	83M9V<i
goes in	X?HQ=RR
goes into	=]NVVJ>
goes on	1?kJc6B
goes out	P8=Hi>B
goes to	n9>UD'I
goes up	9?AfIUI
goff	EUBRN9Y
goff ⏎	O?P=THa
going	AWYa@^"
going to	eCIOEFF
gold	a<@7bOD
golden	OJEKQ_>
golf	QQK9a<H
golf club	U8HC]CP
gone	5]WKVTE
gone .	BBBLZ:a
good	.x@HAUA
good .	5eCCN:O
good for	2vE9<QB
good news	E;JkFOI
good on	dHW@AI4
good remain	aINMBKD
good through	-iC5Hg4
good till	8NAIAaU
good time	<UJ=^>N
good until	?iO8)IH
good ⏎	W@HV?JZ
got	5RMR]7T
got a	@GT/KT^
got it	S:G4n@/
got the	B@Z>WCY
got your	UTHGO:P
gott	5EW<aF]
gouden	B_DURH7
govern	SaIFTM7
government of	:YHEYHM
gp	IRO;;Da
gr	Ia@aZ7*
gr .	F?@aY>5
graag	v?V,+7M
graag overmaken	eKMJ?LI
graag uiterlijk	nJI<4LD
graag voor	p@FC2?9
grab	cQ:.@aF
grabstätte	LO7CZKP
grace	g<W7C=N
grace .	dABL?JH
grace period	NEaJOK9
gracia	aL@.[2F
gracia !	c<V:J@@
gracia .	GbGNXG5
gracia por	8HJ3h<^
graciela	bQVC9J=
grade	dKJXF6?
gradska	iMOC;OE
gradska plinara	iMOC;OE
graham	H[GS3BS
gran	9IXBAS[
granada	gIK>DFD
grand	A6a1IeS
grande	.aJR<VU
granite	L^=D3>_
grant	3g5k"OF
grant .	GjE=?FE
grant for	9[La@BQ
grant of	a=RF=YX
grant on	OaMXDI>
grant ⏎	GaAI?CP
gras	Q7I3CUa
grateful	r9F::C;
grateful to	i@G?AGB
grati	"N^6/oU
grati .	BBLS:_P
grati ⏎	4C=PZaJ
gratuit	ERU;Q_9
gratuita	7)a1EZb
gratuite	<HE>EGg
gratuite .	=KHLBDc
gratuitement	KYYCHO>
gratuito	3T2W1E_
grave	[^=@<FJ
gravel	k=XD>?5
graz	C_F[^7%
graz ⏎	;X9_^:2
grazie	aFI:J-Z
grazie !	h<9;B?R
grazie .	Q:M@VJS
grazie per	4OUS>?_
great	[XA:ZW%
greco	Z=GM7H_
green	WWOJKH>
green ⏎	9<Ib5QP
greenhouse	V?ERQFP
greet	K@SHGKY
greta	jS?@1P8
grey	/?HL];i
groen	JPYT=CQ
groene	?RX_NIC
groep	Q95:78a
groet	PQXDKR@
groet ⏎	=HaJLYN
groeten	+WaPUBF
groeten van	=RSLKMV
groeten ⏎	8J^U[J<
groetj	[?Q?M@T
groot	V]THFK=
gros	3@Gg9:a
gros pay	ALMg@G:
grote	HDI;4Y^
ground	bMD*+MX
ground rent	u5E:6B4
group	EV>)NV]
group is	BeOGFI9
group ⏎	gJ=96?U
groupe	EVAeEK2
grove	K@HBAOb
grow	Z>J7cV5
grower	<=Tf;>G
grown	[7CX99Q
gruber	>Q_[VG7
grund	C>PQTA]
grund :	EEB?XD_
grundabgabenbescheid	aHHGJL@
grundprei	D^H?WA=
grundschule	HFB<L<e
grundschule am	O9:=7=j
grundsteuer	d?=ALD5
grundsteuer b	QEE?aJ<
grundsteuerbescheid	cEI@KE?
grundversicherung	D>TATH[
grupo	8URGDUa
gruppo	4aYFSJ:
gruß	NgO9><B
gruß ⏎	Ag/S=IO
gráinne	3X^a?F<
grüezi	?SY?]F5
grüezi frau	?:gDUH@
grüezi herr	Ka@H[L>
grün	[YCFRJ:
grün weiß	SZ=KTLA
grüsse	>VTYYG+
grüsse ⏎	CXROaI.
grüße	@VTHRCO
grüßen ⏎	PLT<ZHK
grüßt	b?T@@MB
gsm	dJIMANK
gst	d4P8LYB
gst %	cVOJ@N?
gst ¤	EJM?aU>
gst ⏎	c:?FFWE
guadalupe	8BZMZIY
guadual	SFJXRK?
guarante	6KN4gOO
guarante until	=QZFK?U
guarantee	&^?4[2a
guarantor	IPMUaM@
guard	gDDH9U?
guardamo	?a<I]N<
guarde	LbBU<K7
guest	9ETFaQS
guest pass	=L]Eh<1
guichet	[eF@8A9
guida	UWA@YH8
guild	hHC+G?G
guild of	e@I5=CS
guildhall	;<KN[CY
gull	RJY<UGF
gun	Z]H=YI=
gunsten	OCFh.C8
gut	SXM8V;@
gute	WJTRA8R
gute fahrt	ZXVK;K:
gute neue	eQEECH?
guten	JJLUY@L
guten tag	JKJUY@L
gutgeschrieben	>URa9AN
gutgeschrieben .	@WUZ@FP
guthaben	059aL.g
guthaben von	5GGj@IB
guthaben ¤	-1=QZ6h
gutschein	*V8TJUS
gutschrift	CA>g%;X
gutschrift ⏎	CFKb@MH
gutter	?5C5WhH
guy	jM@;L@7
gwen	2P4GS1i
gwen ⏎	;aFVWK;
gym	HEb6[V%
gym ⏎	ZQUBJI=
gärtnerei	KR>WUFL
générale	R3QLL<Z
générale du	TA?TA@Y
gérance	VKGXRG7
gérard	LaAPQE=
gültig	5eH5KO>
gültig bis	5rK?JP"
gültig vom	F[RA<V3
gültig ⏎	7C9@]5a
gültigkeit	Ak>CC@@
gültigkeit .	DdAFEKF
h	JI@KC:r
h et	Y4^Q6FW
h h	A6:O4@j
h on	[GN>LKN
h salle	==[F@@_
h à	OJ?9/Th
h ⏎	9A5L,*~
ha	M@4aILa
ha de	RYWFHO@
ha devuelto	pD=I:NE
ha durata	HZXKCM@
ha renovado	f<1BBD]
ha sido	E43PWaY
haalt	@IADTBa
haar	<LcSTG@
hab	g=DR?D9
habe	_26MHAZ
habe ich	X7;@PGa
haben	NO@UQPJ
haben bis	[?CC:La
haben sie	Y:>bF=J
haben wir	RJ0GXPW
haber	4M=kBBT
habitant	>_DJFJP
habitation	CaY<8BP
habitual	<AZL=Da
habrá	>NF>JDe
había	:@HGhMD
hace	BU6S_PQ
hace falta	3N=YhAL
hacer	J)OgS>H
hacer nada	K0aaN?D
hacerlo	X:^FHKL
had	bRT3FTF
had a	TTF4IVJ
had been	RTKRPF?
had enough	64nHXR6
had it	aNJ>=FS
had no	iVY=.?:
had to	AV?a>FM
had your	R8?VMZJ
had ¤	iDL7<KZ
haddad	=OEN8Hg
hadden	9>IFgKT
hafen	fS:27X@
haftpflicht	Y>R_<E=
haga	8Bf6_?R
haggi	;DABGbS
hai	FQVXX4+
haie	aFYU8I?
hail	?GL]@EY
hairdresser	P<J9c>F
hal	CWE?BAZ
halb	2^SBXJ9
halb jahr	4^QBXJ:
halbjahr	LLQ@D@a
hale	Z7O;SHX
hale ⏎	]:C;THU
halen	33b:a]B
half	k*L<Ei;
half is	^CK;UR=
half jaar	>@cHEXB
half of	V8M?W5W
half off	@<YKGd>
half on	U?T]7AQ
half price	3I<;Ew%
half term	RKT9UWD
half year	f7R>8>a
half yearly	aDHVDD5
half ¤	VGH8]<7
halifax	GZYY9EI
hall	IV9HFBd
hall .	ZHUZ==G
hall on	=;Y?aDW
hall ⏎	Ya0/'@R
halle	E_]:>7A
hallo	hU3OK5?
hallo herr	Sg=HGI8
hallo zusammen	q<6<968
halt	LQUH?@W
halten	B7BRBdF
halten wir	EGBGHaB
halv	gGV6<BG
halv :	^=I<>IS
halve	9CN@=aH
ham	J>QWCHW
hamburg	I?@Aa>V
hamburg ⏎	HGH@a@L
hammer	TDCQX03
hand	_GBTR1K
hand .	]^?A>BE
hand back	3MUIfGP
hand by	^RaEFL9
hand in	TMJW=EP
hand it	=C?gU;K
hand out	Z8AK9A_
hand over	eR>C8>F
hand the	[YV>>DC
hand to	lGJD8JD
handl	TPG4]79
handsender	9a^GAM;
handset	a8Q@VBS
handteken	OSRBZI=
hang	BQKON6^
hann	H;^7WBW
hannah	8V=U6Ee
hanno	35TLNCe
happen	YIY?W7D
happen next	9MaUXI9
happy	MaZPR-=
happy new	JCZ?ROU
har	7X91c3=
harbor	L@KFRH[
harbour council	dXKF9K?
harbour office	F9_2_:I
harbour saving	9SC8@Rf
harcourt	S[FIVG8
hard	k:d2G9>
hard feeling	:<mGUE9
hardship	]FLHWK>
hardware	GRI9aY1
hargreave	YUFWLH7
harmonie	WGJITK@
harnwick	aKNLJOF
harnwick district	aKNLJOF
harold	a7S;<Bg
harrogate	A=I]ZW9
harrow	B:YB9Hf
hart	AQGM3>e
hart ⏎	JVJL9D[
hartelijk	c=WIBF=
hartelijk dank	cBJJBF?
hartelijke	:[VIAHG
hartelijke groet	=aTLDJL
hartley	VWJ?YE>
hartwell	aSNLENF
hartwell card	bPNKEOH
has	KR7GdIP
has a	M"]P9El
has already	L2=SEEh
has arriv	]5A_?AJ
has been	CE0IkIQ
has chang	2V67T<h
has come	MB;CYP^
has expir	SS>K=XC
has gone	K[A3a>5
has no	aDUF@HO
has not	aKZE2FN
has now	M>H_WC?
has paid	SJD>aD?
has pass	T]IYCI8
has reach	6ETC]]L
has to	kWP8"Q:
hasn't	d_UC%2/
hasn't been	TgW51>4
hasn't come	Z<BVJET
hasselt ⏎	LOT[LH9
hast	?2[AWA[
hast du	C:ZE]BN
hasta	TSV;2VR
hasta :	VSSA7=Q
hasta el	U:]D5RY
hasta entonc	;_>IQLZ
hasta las	:oFA8A5
hasta ⏎	Nk?6K.E
hat	[6EOV4X
hat .	JQY87C^
hat die	_C[Q;J9
hat es	Q5OH^MV
hat keine	cHCL;NX
hat sich	?;B8lCQ
hatch	j5F?ODA
hatchback	Va<KQL+
hate	To<>0H/
hate to	VgCF;G<
hauptforderung	aMJMHOK
hauptuntersuchung	;m=<CA5
hauptversammlung	GDIZUI?
hauptzollamt	S8B:XHa
haus	RDF,CIe
hause	<=ACDYd
hausmeister	<NYEFFW
hausrat	D1R@lE=
hausratversicherung	Hf6>ZBE
hausratversicherung ⏎	Lg6HEFM
hausverwaltung	XDRUP;:
haut	L[]R09C
have .	PO=a<GO
have a	C<a0AlV
have agre	5[Ma@HM
have already	X@ICFIc
have an	>S[MG]G
have been	<U7JgYF
have cancell	E@^HWK<
have days	XGPB?K[
have gone	EhCIDF9
have had	HVP;UAS
have heard	dKGKDMH
have it	[YWV%6D
have look	RPLPXK6
have moved	X[GRED<
have no	^k1@@A@
have not	l>FAGBJ
have noth	DYKT[L>
have paid	W?C],CO
have receiv	Z5F^]B1
have the	YV6X><N
have this	uWC6-E3
have told	MH8Di<2
have two	@LKFFaD
have until	I;b)aZ:
have you	SPF;[X0
have your	c)OPR>U
have ¤	a5:R5:Y
haven	i^-M4H6
haven ⏎	eVB<?A>
haven't	YaR94HL
haven't paid	VDLEZK?
having	LYFOR9L
hay	V[QIK:=
hay que	gSV@.E.
haya	PA]?VFH
hb	OL4aA:Y
hb ⏎	RW=MGER
hc	]aBU6J<
he	G9EXVJZ
he has	?:@^>Ha
he is	J;UB@Y]
he'll	&OMRS>]
he's	EaEPU0O
head	eTM@GP1
head .	a<>A<YB
head of	Q>XLKZK
head up	.jW?M43
health	@P6MG0g
health form	K=DA>Ec
health fund	V?GXLDP
health insurance	@aMG[M>
health medical	==W<SH^
health plan	bF?@7J]
health ⏎	YQA:;G[
hear	<PWIOWO
hear about	;?IJ[J[
hear from	CHj9/HT
hear noth	]QHX5:F
heard	RbHQ/QC
heard from	PbRX6D6
heard noth	dKGKDMH
heat	<UMVCXQ
heat ⏎	^QIOID9
heater	EOOB_Z6
heb	o-O=R?.
heb ik	m<@?JA4
hebben	L:EKeDP
hebben de	A@GBaJY
hebben je	LDBe=G>
hebben uw	9MD8bBW
hebt	aJCFN8R
hecho	aHF:1a8
hecho :	fFKGDLF
hecke	R;@;=?a
hedg	CRQKV[:
hedgerow	BZ=IZX<
heeft	CP7M_<]
heeft de	NaE?UH9
heeft dit	<FX_RLE
heeft een	6ESJcMU
heeft ons	CHHFdNG
heeft u	MLIAHIa
heel	N2cWGOK
heer en	SaELCM>
heer hoekstra	YGULSL=
heer s	SPTB9LZ
heer ⏎	@FWHBLa
heft	:Pg@@;E
height	UZMFOU>
heike	>XDW[F?
heil	;VJWCEX
heizkostenverteiler	B>MHJHb
heizkörper	E<DV@Fb
heizöl	^FI8LH8
held	PBOP#][
held at	McMPLI9
held for	QY[JHI:
held in	:;SCGXf
held on	21YV8Mi
held until	e5K@E[2
held ⏎	aSP[7J?
helen	aHMD@LR
helft	[/N@XE@
hello	AT;Yb'L
hello mrs	AWLaQFB
hello ⏎	X>8BJFf
help	?S@QTaL
help .	Ra@E9BR
help ⏎	9YARbE3
hem	3RaRT=T
hemi	;aY@NQ<
hemo	@]1Ra;B
hemo recibido	O]BKTI:
hen	JEJLUa@
hendrick	<AD_9C_
henk	Z;FESHT
henrike	RHCA:[P
her	]VIS85M
here	gE>MHc/
here !	RCIB@UZ
here .	eL<FHY2
here by	r=@:=FD
here is	MVDT[G5
here's	G"QMae>
here's how	I<H^VH:
here's what	;>WE^KT
hereby	TB@@6Gj
hereby certify	JAONLNa
herinner	cM?>RJ:
herinner ⏎	dZGK5MD
hermano	Ya?@4CO
hernán	CIY[UK;
herr	^k9T;6?
herr obermoser	VSKBXF<
herr pohl	XFDF]N9
herr yıldız	YGJ>TKQ
herrn ⏎	ETCJaMO
hervé	ZWV;>H>
herzlich	@SKEGIa
herzlich ⏎	UaMKHM6
herzliche	?YPAZIA
herzliche grüße	@ZJAaIC
het	^GKFO;S
het .	CMHDbL;
het ?	=VSDEYA
het abonnement	YHAJ@H_
het bedrag	a6<YSA%
het bestuur	V?bKEL7
het binnen	B>?PUE]
het contract	a+Q>MGU
het door	C@^XGMH
het dossier	BBGDfK7
het eerst	?HcYBME
het eerste	Z0QU=ER
het einde	B]RKUK7
het formulier	RP<W8@a
het geld	;<Y^RJU
het in	S8ZI6I[
het is	RT=EUJS
het jaar	^@I?PKM
het kantoor	^VJH>IB
het laatste	?SWH>LP
het niet	^WM<-CR
het nieuwe	F@kJ7KL
het ons	2HaQ<FT
het op	PT0@JGa
het oude	F=NJBY]
het seizoen	N@JMXOT
het terug	JO6N]BQ
het uiterlijk	JGfJDL>
het verzoek	U=GFZDI
het weten	ETSY>I;
heuer	T6c[?H/
heur	]/Na2>X
heur .	_AVF<GO
heure	N@R?;@e
heute	N?UaJA>
hexham	A=MGAGj
hey	ZYU;HG9
hh ⏎	FDaJaO<
hi	US0T].L
hi !	YdD<M;8
hi all	iLM?:<F
hi anneli	[g>1>4J
hi its	V:QCQCT
hi mr	T?=FcEP
hi mrs	EOI?YB[
hi priya	K9XIUKY
hi tom	NCKE>Id
hier	TEC4]YE
hierbij	YRE90A]
hierbij de	Z<P?,F_
hiermit	W[B5FHQ
hiermit eine	bJGLIOM
hieronder	_?K?<^K
hiervoor	L@EHUF]
high	L=>DJU_
high school	G6KZOGW
high street	5AEIKRf
higher	c9XG@KP
hij	/AXVR?a
hija	Cc@a?H.
hijo	_NHI=LU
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
hinterleitner	Z;VQAHQ
hinwei	PXSIPK>
hip	@YJHAF^
hire	x_O2"G:
hire agreement	G]RNIM>
hire charge	~LMH"NJ
hire of	XXR@YA.
hire ¤	g4E?;U@
hire ⏎	L_QBSE8
his	SAM5d=M
history	PDM9UFZ
hiver	cOBEHHM
hiya	KaANUH1
hm	JMBF'Xd
hm revenue	PEI>2][
hm ⏎	MaFC=LO
hnos	NVAHa=9
hnos .	NVAHa=9
ho	Q_9OX38
hoa	^<IDUGN
hoa ⏎	aGKEVK<
hob	JkLJFL4
hobart	HSE:NaH
hochachtungsvoll	]@TRKL?
hochachtungsvoll ⏎	a@TSML?
hockey	OBM>O_B
hoe	QMRLE[=
hoef	;QN>Xa>
hoeft	";A[f=f
hoeft niet	(9=[b<_
hoeft u	74MPRJa
hoekstra	Mb7VMH7
hoekstra ⏎	KYAVPO9
hof	LRU6KWE
hof ⏎	@7RBD]P
hofer	VB@@RGT
hofstätter	aEJB:XD
hogar	RZRP3>V
hogar ⏎	WWJV5BL
hoi	YKXJR0:
hoi !	YXW>5AF
hoi sanne	J7T1aCY
hoja	aGH=J9Z
hola	U_JGFF<
hold	ML>S4_P
hold a	?UE8a@Z
hold for	>Y@LCAb
hold it	RW9S9SI
hold on	?aBL_JC
hold the	h>XM6:9
hold until	7UAB?WR
hold your	kAEE16F
holder	=c9X1VI
holder :	Dc8XO5>
holder of	IJGL6cJ
holder ⏎	;;Jd??W
holen	Kd3ZRJ5
holiday	O2Nt/GM
holiday .	^0Ga-<P
holiday ⏎	EULM:D_
holli	IaOWJ<G
hollin	5DX1M:n
hollow	gHBGI=E
holloway	=gFa@K0
holm	T4@=O=_
holm ⏎	TEEG8E]
holt	:XEAWZL
holy	@KKXGGa
home	TBA@YRU
home .	I6KZQJY
home and	aPTG@I8
home in	?LDV]AM
home insurance	HR_@U?@
home loan	WdIW3;0
home on	hDG64?W
home ⏎	aN9&U4W
homeowner	TU=CXa0
homeowner association	^FFOXD/
hon	cWJ:L7;
hon .	cWJ:L7;
honda	JLFA5Hc
hondenbelast	XGG?OGC
honorair	^HGSLU3
honorar	MBFV4F]
honorario	^VNK<MA
honorarium	MAI[SI<
honour	X^GB;B;
hoofdsom	bKKFJLA
hoor	SUZE<E3
hoor ik	:^QIDK@
hoort	?PXNJMV
hope	?XXYO4N
hope the	KZVISI>
hope to	>JG^<Fa
hope you	H:]Y<JX
hora	?V?BSO[
hora :	A;DH=Kg
hora de	T:I[CMU
hora del	?]CGTHH
hora ⏎	6hCDDIE
horario	:QY=UBX
horen	9UcKFK;
horizon	FVQF;=]
hors	[WOAGF>
horst	V3:TCUY
hospice	V?JGU:U
hospital	K4=0b.l
hospital ⏎	a+F*J>d
hospitalier	P>EFaKQ
host	iXS?3=8
hostel	^6>TU?6
hot	Ga<L.QS
hotel	<?+eKSW
hotel ⏎	OLB[@PR
houden	4TY7^NI
houden .	CQaLAL8
houdt	>l7<7AZ
houdt u	MaIHCMD
hour	<SEa@LV
hour .	6IIF?]h
hour at	X=HVWC:
hour before	9>G?]Db
hour mon	JbOHALA
hour of	NaSU?U4
hour ¤	kGIH.BM
hour ⏎	aUEOM=K
hous	TC;VWQF
hous association	H@QaCNT
hous benefit	hAFI6F>
house	VLIQ5^J
house .	XU;,:YR
house is	=EM<aBZ
house rule	cNQF@D>
household	W*3Z0Hd
householder	?6DEFaZ
householder ⏎	GAHKJbG
housekeep	C=iNMK<
how	>IJPY>]
how many	/<>DIDp
how we	H7>CBBk
how you	7?HZ^FX
how your	=@YZ[G>
hoy	K@aJPMT
hp	Cp-HWI?
hp ⏎	Gp0KFLE
hr	1^Eb@WC
hr .	U3P;W[4
hr ⏎	=RIU8[M
hrs	FJN_C;U
hrs ¤	^MNLJK?
hrs ⏎	OABcAAH
hs	:QXWQHQ
hst	g9_G;O8
hst ¤	fAWJ>DE
ht	S6TC=QY
ht ⏎	]8KCEPR
hu	[]=>:GE
hub	VDX?YAE
huber	^YVU:E0
huerta	><]AD^:
huerto	7aV>@>>
hugh	8UVBEFZ
hugo	HICS?Bc
huguette	LXM9JH[
hui	O>E;V[N
hui min	M>E<VaO
huidige	GXWC=KK
huis	WAW?2Ea
huisartsenpraktijk	:5D?]Cf
huisvuil	R=DAAD_
hull	D_CFQQ;
hulp	@dBCSDE
human	=]H?<FZ
human resourc	A^B@@IY
hun	XWPX@H7
hund	?ADBMIc
hundr	:4IGc:a
hurry	T3CL7g/
husband	:aIMCIH
hut	PGERV6Q
huur	FTS2Y=K
huur van	fUDCEGE
huurder	>_aARF,
huurovereenkomst	>fX@AH;
huurprij	<S_E?LO
huurt	5bWIBK@
hw	UQJZCC?
hx	5XUT<Fa
hydro	aLH5NL>
hydro ⏎	OMO=[MH
hygienist	@8IEdHV
hygienist visit	B>KF^JZ
hábil .	JPZLWN>
hängt	W>;HFCa
höchsten	YWTHRG9
höhe	I4Ld6Z8
höhe von	J=Bb;[2
hören	:_aA=G/
hören wir	9^ZECJ2
i	QSIRYF:
i .	=_OKOQI
i am	8T<Y7aV
i can	3hVC>_.
i can't	eJSIDB5
i conti	jDIF8DE
i do	dPV<:Q0
i don't	dFWIAG<
i e	jOM:AR5
i euro	O.1Vj8+
i giorni	CVWFSI?
i go	hJMDAEH
i have	OAL65]Z
i know	d;AE>GL
i lavori	CWN=QFT
i must	LaHX>H:
i need	aJFAa:.
i owe	6KMl>DG
i shall	TWC=DJR
i tuoi	8SMEbG=
i will	NEFW4@^
i ¤	KGI^LE@
i'd	nMIF.2B
i'd be	hBK?CEF
i'll	O"KpMDD
i'm	_>SaO%:
i'm afraid	?]a]7H3
i'm sorry	VROL@KP
i've	^BWGW"I
i've been	IaVHJJ7
i've got	KW_FSF7
iban	W4EPL=U
iban de	?HLGMK_
iban it	iELC@K;
ibarlucea	HOXIJ>V
ibarlucea otal	Y_BQ;H>
ibarlucea ⏎	Q=]<?H[
ice	X;B]J;J
ich	c:LNACQ
ich den	@fA>8KS
ich die	]4M;aE:
ich hab	i@>@EG>
ich habe	[CCP?GP
ici	KA8GREa
id	"KMSP>n
id .	VLTHJ:T
id :	<2IR1Go
id and	WIaXGK=
id card	MPFE>FZ
id ⏎	5dDW1CX
idea	6MaX=ES
ideal	7CAMg8U
ideal op	9FMEhLH
identification	8LNDCCd
identiteitskaart	=ME[<DU
identity	cPE/.;V
identity card	fJI31>P
idraulica	a@JFDHI
idrico	IGCZ;GZ
idrissi	E^FXTH9
idrissi ⏎	@aFYWH;
iedereen	O>=JVD^
iemand	WSLX>BA
iets	BIUPaT;
if	_ZK=7WP
if a	A5cUVLQ
if any	AHANa@S
if i	QT9E?[O
if it	ULK^J2I
if it's	[aSC:A8
if no	=A^WELY
if not	P5BY(g*
if noth	aNRX9@2
if paid	pCG>-U?
if payment	gDMMFOD
if that	NFWOL;T
if that's	Z4UBAG^
if the	ZSY=T0B
if they	9R_?>GZ
if this	w98#*SA
if we	bQHADMI
if you	G][E"]P
if you'd	KTUA)@a
if you're	aLJ6V(M
if you've	AHP9bXE
if your	F5GGVT_
if ¤	_B@EWI:
ignatiu	J<F]>@Y
ignore	7.9F{X(
ignore if	kGNG9MI
ignore the	%@I9|J1
ignore this	dEGK?MT
igual	J1n?N?G
ihn	^SA8G<W
ihn bis	g[>A4G>
ihnen	MFKiJJ<
ihnen .	eNS;=;;
ihnen ab	CYO=:JZ
ihnen bis	M7Bo1>5
ihnen das	O8UX;Z9
ihnen den	OYK[9I:
ihnen ein	A@ZaPLC
ihnen eine	bP;MCJE
ihnen hiermit	dIFLEOM
ihnen hören	>VYIELF
ihnen wird	^OB@6JN
ihnen zu	AGG>eGU
ihnen ¤	+EGs?EA
ihr	:bKOIMI
ihr abo	TZUFAI*
ihr abonnement	AWRHYJ2
ihr anteil	HB?LbB9
ihr antrag	T<C]N?7
ihr arbeitsprei	Q;aG?LX
ihr beitrag	a?_@:LE
ihr festgeld	>eP>=D?
ihr kind	9MM_9JQ
ihr konto	J1>fJY6
ihr neuer	SA>9cH@
ihr paket	?8PY9f6
ihr platz	C8cA?KP
ihr schutz	@aNCUE5
ihr tarif	C;@HGBf
ihr termin	04<?>Er
ihr vertrag	X?;CQHh
ihre	?NHRWBX
ihre anfrage	I?[CBa7
ihre bestellung	A=>MSEe
ihre daten	JA:?aa=
ihre hecke	Y@CAE@W
ihre krankenkasse	DFI=fG:
ihre kündigung	<Oa8PAJ
ihre letzte	aDZJ7MQ
ihre mitgliedschaft	K>lJAK2
ihre rechnung	7JRBLIc
ihre rente	6DLm:GA
ihre stadtwerke	S@UG@MY
ihre versicherung	f7F7PA8
ihre vorauszahlungen	_FET:D<
ihre zahlung	_CB@VI:
ihre überweisung	aHL=OJ:
ihrem	>LJXdP0
ihrem kind	c=DBFDO
ihrem konto	?>MMm>*
ihren	IGBY?YW
ihren antrag	FDGY:I_
ihren auftrag	ZBJ=6?a
ihren gunsten	-EJp=GB
ihren vertrag	YZXC9I0
ihren zählerstand	MBEFAKa
ihrer	1OQVfY1
ihrer kündigung	GR?@aL6
ii	UR=BW?Q
ii ⏎	IX>HXCE
iii	fSC;OC8
ik	]DM@F2Z
ik ben	R<RZ;EU
ik heb	aAWK?ME
ik niks	9]SIBK>
iker	B^CBYG@
il	XUBPD<Y
il %	ZRLW?KA
il .	L[WZA/@
il :	iBI:0EV
il ;	DX^<PH:
il a	:ZJ^CC=
il aprile	2[O:F8c
il bollettino	p-T?9FH
il bollino	B<TKXLV
il bonifico	LKX[CG>
il canone	1^P<V?S
il certificato	eK9HTJ?
il cliente	V7aB>IV
il comune	WP@JVKD
il con	WN@<WKP
il conto	a=[IAHC
il contratto	IHV>VCS
il corso	49V^RCO
il credito	eFKHDKC
il dicembre	_B==WIP
il doit	<SPNHXX
il e	BPa=>E[
il est	B=N[6Ab
il faut	6^XADIJ
il febbraio	JRK9NRT
il gennaio	aUNa">H
il giorno	=8IS5>h
il girasole	O=<R[=E
il giugno	AKaWUJ;
il maggio	^UNF:D<
il mancato	a>[J>NI
il manque	k<6L6EE
il martedì	b@CMQMF
il marzo	+VJCORa
il me	gAOK>MB
il modulo	H9FS::a
il n'y	?iBF>J9
il ne	Ag@?4XN
il nostro	>IFEaK_
il nous	b8L6CCV
il novembre	DLL?XHY
il numero	UYN;1UN
il nuovo	EH[G@LX
il pagamento	eAEHMG:
il posto	fKVB4F2
il premio	^PH7.EV
il presente	T=aFVMB
il presidente	TUOAYJ;
il prezzo	7OPOLd<
il primo	?9FB>cY
il prossimo	VQNHVJ:
il repart	B9dZBG8
il reste	aTEX/C4
il rinnovo	GPT80QV
il saldo	mCHL4H:
il sera	4=TI7aZ
il suffit	aTMJEM?
il suo	L^NYIK'
il tecnico	@?IFGS]
il tuo	MVU3I;S
il verbale	J;JDaGJ
il versamento	oDDA4LB
il vous	9VK[ZGF
il è	E;E@dJM
il ⏎	LW?Bb-D
ilaria	YMYH9S@
illustration	6LOZ?Id
ils	T>RY6@T
ilse	LGHaC:S
im	IUTNHU@
im auftrag	>ZFA^K1
im büro	XYSG=EE
im dezember	XSF<a=3
im hof	>DUGJa;
im januar	7aAS<XD
im juni	I7QGUZM
im monat	/^QJG.X
im märz	:UYFFMW
im neuen	ADaaBJ=
im november	aVQD@E7
im onlinebank	<EMB?Gg
im vereinsheim	]76]N80
im vorau	]CaB=F?
imag	I@HF@Kg
immatriculation	EaJHDJA
immer	NEKVV:L
immer zum	fJEH?LI
immigration	P9D;+?o
immobiliare	YSRC7JR
immobilière	^SPK?NE
immondic	aHKEFKF
immunisation	D;KJHFd
imogen	<OEd@>R
impaga	X@HB:JX
impago	XCPKUN@
impayé	pFM?)HN
impayée	V@DE3a?
impayée .	RB?E8aB
impfung	QDBB:Ba
import	WZL8O:=
important	^UC>6XJ
important information	d=QOJPD
importe	_@6VR;<
importe :	]RBHHB3
importe ante	fLIG?NI
importe ¤	JL@Ch?(
importe ⏎	m8;7KC5
importo	aEKUPE.
importo :	R9S>aKA
importo chf	]EGETL=
importo da	kKHC>JB
importo ¤	RTT)QOJ
importo ⏎	a=CV7W@
impos	aMOIALG
imposta	]@O;RHH
imposte	bCARCDD
imposte ¤	GJHKaJK
imprimerie	Y^C:?AN
impuesto	b6@OQ@H
impuesto de	]@CZBJB
impôt	V5?OI<Z
impôt sur	HMMD:Kd
imran	Q?Y@;Tb
in !	G9MaZ<<
in .	Z6T<[NK
in :	dR?4H4N
in ?	T>ESAc4
in a	gF?:Fa?
in advance	bYbD@A#
in agenzia	mG8E<HB
in all	cXH9>=M
in an	bSW5<a*
in and	]B[+Z>E
in anno	Z=_NBND
in any	QZS9Fa>
in april	:aYEVI?
in arrear	i5G4TFB
in at	ZNXL0@R
in automatico	<@^BaJB
in balance	9BMC@Ki
in banca	C?WL]JC
in bar	AEJBaaA
in before	Z<JAXOO
in busta	[=?V7FQ
in by	p7Q<HQ9
in casa	;/7Ua<b
in cash	COEQbT0
in contanti	C:RKdG=
in conto	JH_=_E7
in corso	KCbEFQP
in credit	P2C_TC9
in data	=KKKaDR
in days	[LBIHW:
in de	6DZOQMW
in december	kR>@CF2
in den	[@]L*QJ
in der	FFaA?2b
in die	RbC:>GO
in dieci	??KDdLB
in dienst	7WJ_NFI
in difetto	gDLH?KB
in drei	[H5a2BM
in drie	b>EJJA>
in due	YCLV<IR
in einer	bKFMFOL
in england	>FMWINa
in februari	:ag??G3
in february	?BaWSDM
in for	FUUE2LV
in force	HZR6O<N
in four	aCI@ZH7
in full	.J@QqCH
in giorni	K?THHaE
in good	UTGIV<J
in het	;ZaM&>M
in höhe	H>Bb<a3
in ihrem	R7T?BHa
in it	ZZ[<F>1
in january	aHS.0PV
in je	b5QV0F<
in june	EBF@MKc
in maart	IAfJHKC
in mancanza	OQ[H9MQ
in march	PKjPM=-
in mijn	KG^BTJ=
in mora	hLAKANK
in my	dHY968K
in negozio	Dd;XAR<
in nome	aLIJGNJ
in november	aQFN>EI
in october	ZL<KNHV
in oggetto	>IRU8M_
in ogni	K>GVQKa
in on	:<ABkRQ
in one	sH>6E;7
in ons	bDPM>ME
in op	=Q;:_E]
in open	?BL?aFQ
in or	]5SF@TV
in our	SKHT7QR
in payment	lMO>:ED
in plaat	U@W=AFa
in place	:aNBWVT
in raten	aCIGDVB
in re	OBK^9GB
in regola	?cBAVK?
in respect	ZZIG@LF
in ritardo	TNHa=NH
in sala	?=aG@Z:
in scadenza	CWbJDGD
in segreteria	iVBH4I@
in seguito	OAbLIOI
in service	?O[JBHW
in so	WMbF@I;
in solidarity	B7E5^Aa
in store	87QUK_M
in tabaccheria	fEFH;JC
in te	Y@[J?LQ
in teilen	GEEf7F=
in textform	XBNL[N<
in that	R9PD;R^
in the	NO:HLGa
in this	aaVK;?C
in three	g4@GPL>
in time	P=<QY]K
in touch	=;Je]H3
in tre	J;IeGH9
in tutto	hEOB<I@
in twee	^95aJA4
in two	XTGQJM7
in una	ODaKAMC
in unica	E]ICTJ@
in uw	/6KXKcZ
in via	9AAY8W]
in vigore	:2Z@TBa
in with	WXaUDS*
in writ	H3sBDEU
in your	"RH~"^F
in ¤	M4YG,U_
in één	^UCIPK<
in ⏎	S@RU78_
inachtnem	GOaNHNF
inachtnem van	GOaNHNF
inbegrepen	9^MCCDT
inboedel	N[I@<KR
inc	G0aXK[K
inc .	M8aZFHQ
incassato	-V;Ud97
incasseren	?>^D_JA
incassi	V=>?aJB
incasso	S=T2X9V
incasso van	aGFIJLF
incasso ⏎	A=]IaKC
incassobureau	gFCV3LB
incassokosten	TEBGaMB
inch	B9JHCaV
inchangé	5QTG=FZ
inchangé .	;VQLFKS
incl	a0LC[HR
incl .	P6NE]JS
includ	RVaTGY)
includ .	XYLSOV-
includ february	>PaLEG>
includ january	Q^A?;=Q
includ ⏎	<[KFEa8
incluida	?QcLGLI
incluido	D6[F4_N
incluido .	UBUN?NW
inclusief	TWYLEM:
inclusive	QZXAIC8
inclusive .	XTXE<HG
income	Q,IKMHb
income tax	F7IEXGa
income ¤	@HL_XKB
income ⏎	@GM@GKd
increas	U7V>[HK
increase	1NZbGAK
indemnité	YSA^>A<
indemnité forfaitaire	bBMILJH
independent	^^CJME:
indeterminato	L?<FWJ_
index	<IKOVGa
indicada	I@UXONR
indicando	uCNB3N7
indicando el	eEZCBN=
indicato	OEKb=JB
indien	aBTK?ND
indiqué	aBJ:DM[
individual	<CU=?Jf
industrial	7AaYYHV
ine	G?XMDNa
ines	]=@9T8[
infant	:[Ca?AK
infantil	OFE?aHQ
infirmary	N;KJDIe
infirmary ⏎	P<MJDKc
info	IP<6WNa
inform that	XaOKKL8
inform you	=XGNDYT
informa	aA^ECM@
información	O8F=SC^
informamo	KM86^ET
informamo de	SX6>THJ
informamo que	F>BHcLN
informarle	BRaNGOE
information	.=E'_<t
information .	66E8Z@b
information about	b<UNJOJ
information ⏎	FFF?LEf
informativa	8MAF[Ga
informativo	9@WD]J[
informe	MXD=;EZ
informiamo	:PZJ;MZ
informiamo che	:PZJ;MZ
informon	FSaMJN>
informon que	GV^MJO@
infortuni	6XUB[G9
infortuni n	9RaFWKJ
infracción	]DHCWK>
infraction	RFCHZI>
infringement	P@K<fF7
infringement ⏎	M@L?dF?
ing	AaWETH=
ing .	AaWETH=
ingang	GfIE=G3
ingangsdatum	4hD<4>V
ingangsdatum ⏎	<hJE;F<
ingebrekestell	cFINDOI
ingebrekestell ⏎	dGDNEOJ
ingiuntivo	dJIMANG
inglé	YBDB>ZR
ingresar	mFH6KA:
ingresaremo	4KIm;JI
ingreso	aA7d5N5
ingreso ante	jFL>AHB
ingreso en	a?GZ)F7
ingresso	A<F86Aj
ingresso libero	9EID=Df
ingrid	3IUSaTU
inh	[YSPL?0
inh .	[YSPL?0
inhaber	>gRGB@8
inicial	L?RWAIY
inicio	ZZW<0;?
inicio :	;JXHEH[
inicio de	__@GBH6
inicio ⏎	=_VHCG:
initial	YXUJ?CG
iniziale	7IHDMIe
inizio	GQF>>YW
ink	EgOIIS5
inkl	SDV1[DH
inkl .	SDV1[DH
inkomen	_>@U3FX
inkomstenbelast	M>Ff-A;
inkomstenbelast ⏎	aIKX8KD
inleveren	8b60+Ja
inner	QYC=ZA:
inner harbour	dXKF9K?
innerhalb	X:D>VE[
innerhalb eine	aCM>QH;
innert tagen	ZMIUMG3
innsbruck	>VT>T]5
innsbruck ⏎	>VT>T]5
inps	N>@]4ET
inps ⏎	<BGWCHZ
inquilina	fKRI8NG
ins	F3[K<^V
ins .	IDI[?IV
inschrijv	B[_D=J=
inscription	SRI>RVJ
inside	?WU7R[K
insieme	OJ:W[CP
inspect	)a0OS:N
inspect and	8Y?FdA6
inspection	I[=P59T
inspection due	F^G@EJI
inspection ⏎	=EI^EB]
inspector	Cc<A=?V
instalación	D>DB_ZE
install	4m9>.aG
installation	32NRa_R
installer	YaPL7F9
installment	p2@&YA&
installment agreement	ZEL;UL@
installment of	p=L<9J7
installment ¤	f@D4TD;
instalment	i1F7e@)
instalment :	VHK>5Ga
instalment are	jGN:KK8
instalment due	TFMIZK>
instalment is	d>UA?MD
instalment may	aMNK=MJ
instalment of	QF;E]LC
instalment ¤	NHR]<BH
instalment ⏎	p?I@@DB
instead	8CLVDIh
instead of	1IOTBQc
institute	[7F]>II
institution	G^D<TYL
instituto	AI@bLFP
instruct	m5=SR@0
instruction	8RXG^2J
instrument	EX_G<AP
insur	AiSN/S@
insur .	XHGJEa@
insur :	2aHU2FX
insurance	EpBI7OP
insurance .	ORCG>TY
insurance broker	E[>>VY6
insurance company	A]H@EMU
insurance is	ENaJFW=
insurance paid	XIMYKM2
insurance payment	EJM>Wa=
insurance plc	Gq0KFLB
insurance policy	8hDDNL=
insurance schedule	GaDJGKH
insurance ¤	KMGa2HY
insurance ⏎	IiJTF4>
insure	5NHMG^Z
insurer	>UTAi;<
insurer has	EHL@bMB
int	hRCF7DF
int .	iSCG9D=
intend	=TYa@GB
intend to	?WZbBI7
intende	ACbE=JZ
intende tacitamente	J?bNIOI
interac	6aG:lE?
interes	ULM9-aM
interes .	b8?DDe7
interessi	L7KOMC_
interessi ⏎	AEH>hJ:
interest	aE?b"@U
interest %	VVERMJ:
interest .	[VVANR.
interest at	ZSQ?Y?0
interest free	eWCBAR5
interest from	Q?I];BH
interest is	X=WSBMK
interest of	U8S_OH1
interest on	PTF[D?J
interest paid	68U13Bq
interest rate	aN[4HGC
interest runs	m@M>CF=
interest ¤	a;EU6DY
interest ⏎	BSU<9K^
interim	MGHa>E=
interim dividend	?IJbDID
international	7Oa8[_K
internet	IgAJDSC
internet ⏎	@BRJaTF
interno	aGHT9HD
intero	Z?YEMG?
interruption	HPAGLGd
interval	>DMMUE^
intervention	eIACRCE
intervento	TEaICMD
interview	<SFBa=U
intestatario	PTJEWD>
into	2[aw,D1
into a	9WeD8P4
into your	(6L~"=1
introductory	A^?GFY<
intégral	;?PWbI>
intérêt	]KF%E4b
inutilmente	cMDNJOM
inv	X9CDb8-
inv ⏎	aEL5aD:
invece	UKZCKQ5
inventaire	G?NV?I]
inventario	P8NY>F[
invernale	D?O]LHP
investment	;QD:CUb
inviare	;TIAAWZ
inviata	@CeKYMF
inviato	@ZYTQJC
invierno	6SEA<Ba
invit	7<FV?Pf
invit to	D>JHKW]
invitation	K/*:]hN
invitiamo	pICL5NJ
invitiamo a	kJIL6NK
invito	cLJJENK
invoic	R3YQ?K[
invoice	f@C8YK?
invoice .	XOLG0Sa
invoice :	Q;HCb@>
invoice date	mCH6,_I
invoice dated	<KMaWNC
invoice due	>BK8jE4
invoice for	x><5>-C
invoice has	4MOFbL_
invoice number	>HNF3Dj
invoice of	d-EaF7+
invoice ⏎	aSD3HAS
inès	EOOYU3G
inès ⏎	?PQ_LIC
inés	8PQF^BC
io	a60QXCS
ipc	K<aFWM>
ireland	JdLP6S5
ireland ⏎	Pj?Q8@8
iris	.m?6CT?
irish	CRLY;KZ
iron	YLI=VBL
iron shed	JXGE[F;
ironbark	8QPNN^B
irpef	/;Bb5CW
irpef ⏎	8?FV>FY
irpf	C=FW0>]
irpf %	?EIC<Ag
irpf ⏎	OFK^=I=
is	YSDMK>a
is %	?QR^RMB
is .	a7OW:7a
is about	;eYZBC2
is added	dELRIE4
is all	[DP9[@<
is almost	Fg=>SFA
is an	@[MKIOT
is april	Z?HIXU:
is at	cJ9N5DJ
is attach	?XGScA1
is away	7HXAcGZ
is back	9R^A>XK
is being	"S0^PUT
is betaald	a;W7LH;
is bill	_LVL=L@
is book	T[I416[
is by	]GHU:BK
is cancell	U'J2j:Q
is chang	1O5:pC<
is charg	EClCTDK
is clear	gAJBMH>
is clos	/aOFa0K
is collect	aXKH>@:
is complete	09=S_<_
is cover	T[Q98GW
is dat	cBHW<J=
is dated	P[RZ@@A
is de	=QOD_HR
is december	k9DC??K
is due	PLHV7QW
is dus	;FCOfMF
is een	CMOH6Ic
is er	X8QR1EY
is extend	L5kNLL8
is february	^T9GR1B
is fine	k:QB:GM
is fixed	GLWV[I:
is for	KCNJY@W
is free	=:D>4_e
is geen	B<JEcMT
is geldig	:dPKC[7
is gesloten	N<OHXMP
is gett	HV@=>R[
is going	PH;cS<1
is gone	=X?VWAR
is good	)uE9-V?
is grati	B>OXDEa
is guarante	N=KAe@>
is held	@8UAWY]
is hereby	<ZCEHM[
is het	Y]C=GEL
is in	GOEU<SS
is includ	S8Ya]C4
is january	73[VLP[
is left	Cj?@WD5
is lost	PhM:897
is march	a9GCV<K
is nearly	,nXN1G(
is need	1EJVc<W
is niet	YTM[1EE
is no	AU6ZL8V
is nog	aX@IBH@
is not	@WMSPOQ
is noth	"/O^XEd
is now	Z9?KU8T
is off	Vf9[=<G
is on	8(GI]g_
is only	Kq96/F)
is op	SO64Q>a
is open	U1PT>5a
is order	XGMS7FO
is over	ItL9BK"
is owed	3>FXMS_
is paid	WQ@U@;P
is payable	J5PYII]
is r	b=L7aD8
is ready	H.N/N;o
is receiv	r1U<@K5
is register	QaDL>GL
is renew	?/~KFF"
is requir	NSN5]@K
is right	2PA]9B_
is runn	<VHXYDP
is set	<T=:FDc
is spent	VfG;EE6
is still	^B5N)Hd
is switch	Hh=M<GA
is taken	B2[;-Tg
is that	MV[JIU?
is the	7^]BYK=
is then	GId[TI7
is therefore	PPHa;EO
is to	dE@H87Z
is unpaid	n>GB6HS
is until	[VVDIJ:
is up	T^b/@H;
is uw	T:OKRI<
is valid	;ZbAMG;
is van	]NOH=LN
is verlengd	JB8AaIa
is verwerkt	B?AYRMY
is void	aIDWRF5
is voor	OaSAMI;
is wait	9>KZA^Q
is what	aKG<TI;
is withdrawn	?CI=kBI
is your	0PZkVK+
is ¤	~95O23%
is ⏎	c@S=6EO
iscritti	9RQG[Y?
iscritto	ORZB2>U
iscrizione	Cc<G[G4
iscrizioni	=;TDREa
ish	WL?;<KV
isidro	=@F]?GX
isla	8BIYaFN
island	O@D:I^R
isle	;]B_PHK
isn't	bP@a"LI
isn't paid	qADB9I@
issu	N[IT?NG
issu .	C?U<bGU
issu :	LRRO5Ga
issu at	G8XKGMg
issu by	GPG^=GS
issu for	4^W@8c3
issu january	jBYCCI:
issu on	T^LW;E@
issu ⏎	JaFWG;N
issue	PZS<H@Q
issue .	a>bG9FK
issue :	>aSEIJS
issue a	_ME:AG[
issue date	bKEU-CN
issue of	8HVEUVS
issue ⏎	@dPF>GH
ist	ZOADT=P
ist .	i4IE)?a
ist ab	OUaBOC=
ist am	[?WGO7K
ist bei	S8FWdI6
ist bezahlt	DWX>THM
ist binnen	XWQJDM?
ist bis	aQK@-8T
ist da	JK8UYAR
ist damit	(?BNmET
ist dann	<aYLHN:
ist das	=5aD@Je
ist der	Z=aJB>O
ist die	^OS<LG8
ist eingegangen	fJNK@OH
ist es	eZ@E=Z7
ist für	I@@DbJV
ist ihr	OMW?XJ>
ist im	VYSQ:?C
ist mit	RP[=HEI
ist nicht	LP/F[>O
ist noch	R_@<7JS
ist nur	9b:G^F:
ist ohne	a>SCBJT
ist vom	;AZYDJZ
istat	I>eOKOI
istituto	OI6T1=^
istituto comprensivo	YQA?7CX
it	fVGQE9H
it !	S<D;J;e
it .	LPGRQ4U
it :	aNWC5IE
it ;	^=UQAI<
it ?	OCfNCP6
it again	CaNLP>H
it all	]4OV<?Q
it and	LKfJP6J
it arriv	fIL??LI
it as	FDOVaI8
it at	[RUW7W.
it back	<Y5ZM5Y
it before	Sa5BWS%
it but	XQDC?[=
it by	V;CW/(i
it came	1RIhO?>
it can	=^<R3_9
it can't	KZ?YDFJ
it come	aM4P4;V
it does	7g3c9GE
it doesn't	MS.WXDM
it ends	AOeJCC1
it expir	Ki<KFJ?
it finish	>HEG0Ei
it from	QVLMVY8
it goes	CNSaL(J
it has	OT?OW:O
it hasn't	OZ@Q=FO
it if	UCBU=D[
it in	RGQUQ+S
it into	BZIe=L9
it is	a]XC<>E
it isn't	JYMm2="
it last	[Q@DD[E
it look	aV<<WC1
it may	LW<BEJe
it must	MBG=TF[
it no	J:aPAIO
it now	<E?C6Ck
it off	TRV;Y@:
it on	IBLeW(B
it online	K]AGB>S
it or	PWD@AFV
it out	]>EWP6B
it over	B^OYS=-
it reach	gHBJFFA
it renew	>"<J4Fx
it right	TNOTUG5
it runs	Ga]K>I*
it should	FBEm8@;
it so	jHB3-@Z
it stay	AS>a[E3
it stop	GgBL8L@
it that	95aDJE^
it the	QIYB9>X
it then	T:gCHFJ
it this	K;HGWI]
it through	gHCA:6R
it to	_VH[@+B
it two	C>cM]M5
it until	Ha0X/OF
it up	aFaU"7R
it was	LVANR4P
it will	DCL>^SU
it with	ZSL[6=I
it within	WIMYLE=
it without	M_N>ZD1
it won't	aR.FNAY
it x	kELA>J;
it yourself	hMMD4KU
it ⏎	CKL9gU4
it'll	4REaVPF
it'll be	8J7kNO<
it's	PfQJ5DE
it's been	9VHV:]J
it's due	UXSU?H9
it's gone	;NS?>R[
it's not	DaVIEG@
it's the	F^aE=>C
it's your	*T0]dQ:
it's ¤	ZXHGQL"
italia	FZCG8UW
italiana	@eFC<IA
italiana ⏎	BaIF>KG
item	F@BZS*Y
item :	RDLXSI8
itinerary	O@NLVIZ
its	=aN^9EK
its door	H;FH@aW
its end	2oME?C5
its mot	HaFKFHB
its way	?KQlR2&
itself	]AN'V-Y
itself .	V=R>T9Y
iv	R:CS;@Z
iva	aAS4I^>
iva %	a38HCMT
iva compresa	c>L?FJ@
iva incluido	C@_MANX
iva ¤	O4C5Nc2
iva ⏎	L]OCPE:
iván	UZ>REX=
j'ai	O;IVW8J
ja	&T^Go7:
ja ⏎	3BX?iA=
jaar	<CwS7BM
jaar .	K&mQYJ2
jaar aan	U8fLHH;
jaar bij	MRSXFM@
jaar en	Tf7XBN;
jaar geleden	C]@Z=MW
jaar op	H>_JBJY
jaar verlengd	K:kLKL6
jaar ¤	D>USDGV
jaar ⏎	2^L8K9W
jaarcontract	B^JK?LB
jaarlijkse	ZMLK@MT
jaarnota	cCBQ4LJ
jaaroverzicht	?>VDG[X
jab	=R98O:^
jahr	M@nFR9<
jahr .	ADdCMFN
jahr weiter	?3nLBL?
jahr wenn	R@IMON[
jahr ⏎	P>LRW@L
jahre	?URROJN
jahre .	>;X_BKU
jahre garantie	JZ@XRR7
jahre ⏎	Sa>DBIA
jahren	CHV?:YY
jahren .	L<HEBUb
jahresabo	2KjFOH=
jahresabrechnung	W=>TKAP
jahresbeitrag	]2A7e>.
jahresbeitrag von	NBEFaC@
jahresbeitrag ¤	UGI?ZKC
jahresbetrag	TAAA]E:
jahresbetrag eur	VFHFXJ>
jahresgebühr	GBa@aJF
jahreshauptversammlung	RFUFWM@
jahreskarte	<o>C@C5
jahresrechnung	RD<SSGR
jahreswechsel	AYNMZO@
jammer	5Q3RlB3
jan	WC>F_:T
jan .	_AJRK?O
jan :	S1WHH5a
jan ?	q>DB9@8
jan am	PI<^::[
jan at	^7QI5MY
jan feb	a:B5A9_
jan is	RYD;X@B
jan jan	<C8[<@c
jan mar	_@GANG8
jan please	hJLI@L@
jan so	T5E2fAH
jan to	HO<DDZT
jan ¤	L9=QaH"
jan ⏎	FaDRc<:
jannik	K^G?UH6
januar	VI=GNPU
januar .	[ICI[F;
januar :	S;X=JYP
januar an	b>9^CJB
januar auf	T;9b>:O
januar bis	CZI?1_J
januar damit	Y@CAE@W
januar in	9OQZOIR
januar ist	IKC=QH_
januar uhr	[@R>:=Y
januar und	Yd5Y;A5
januar zu	eGT<FJG
januar ¤	a[LJ8J5
januar ⏎	CS?IXMU
januari	OJ<LLJa
januari .	XNXSK-E
januari :	F7O0P;g
januari aan	U@Ea;KH
januari af	EdC@CNJ
januari bij	Z<QL=N[
januari dan	SOTF@IP
januari de	h=A?9IP
januari en	X^16EWO
januari februari	=@BFD>d
januari in	=ZK]=G@
januari is	b:BJ6FW
januari niet	_XHN:L=
januari om	;7ZA>@a
januari op	H1McGAQ
januari over	=AEa@ZO
januari t	N>D;>aH
januari te	AYSB^D;
januari tot	NM<H'W_
januari tussen	::S9aDT
januari uur	3CY7+_Z
januari van	L<O:dI<
januari via	I:O]@JP
januari ¤	P*CIUFW
januari ⏎	PN6LROP
january	N8GUSSZ
january !	D>NHFZT
january :	DFP8gMA
january ;	JCW@L7a
january ?	{D<I345
january am	81CYA8d
january and	6T=IKeX
january at	FFQ7ISb
january because	S@aENM<
january between	:Q]S8BW
january by	N@GNYQN
january february	B=HE=Wc
january fees	aJKBNL;
january for	2FW^K^J
january from	FAGLICe
january has	?TKQdH4
january if	1QE8a3a
january in	a:M:1=k
january is	OGYAZ:J
january january	BAJA>Ai
january no	58PCY[X
january on	;TR@aXJ
january or	^(]DIPA
january otherwise	]SIE;Y>
january please	e?B99@T
january pm	>MQ7WJ]
january r	]GHCUD9
january so	F+B.afE
january thank	LaQDKE9
january the	R"C>UMk
january then	U7FH6Wa
january to	7HUK._f
january until	6EHKECh
january was	;DJ]C=^
january we	jECP>FA
january we'll	;5=AeEX
january whether	B>YYBE]
january will	_=U>Z?7
january you	L5b0W8[
january your	m:PI0BJ
january ¤	b,@GWI:
january ⏎	TH?BKJa
january's	SPI^:W;
janv	XW@DH?S
janv .	XW@DH?S
janvier	SAF@[LV
janvier .	SDPF]2N
janvier :	C1MAYLa
janvier ?	kD>F?H?
janvier au	KEJ78eT
janvier en	YPJJUH?
janvier entre	<>bb@A>
janvier est	6BNUYKW
janvier et	XYR+SK=
janvier h	<a?B;<X
janvier il	Q6X:5?c
janvier nous	L=Y<VHX
janvier par	WCJK@]=
janvier pour	P=PW:ZR
janvier sans	IS@WDJW
janvier sur	J?XUUH=
janvier votre	[CUB;DD
janvier ¤	[=C;X<2
janvier à	I<a9GOa
janvier ⏎	ZG:'SIa
japan	]UMMGH@
jardin	MPMRHY2
jardin de	8FUZaK=
jardinier	[@aGEL?
je abonnement	S5O;aD?
je bestell	M:<eIAE
je bij	;MLMcK?
je contract	U2>XcLF
je dat	US^C>E7
je de	@O_I>DL
je gewoon	GQCEaLA
je hebt	[EOPS@>
je het	XROG?DR
je hoeft	1JLGlH1
je in	P=QWBXF
je krijgt	MI9aXH<
je kunt	N]K>WH9
je monat	NBT?JGa
je ne	l-P9L:I
je niet	LYQC?AN
je nieuwe	94MPhK?
je niks	@DYKaG@
je nog	VSG];HB
je op	cQ?G=JV
je reken	A7Lb[E9
je vous	o,BK@>O
je zit	X<FJGXX
je ¤	]MZ7JBC
jean	aK@R?7W
jeanne	bCA?9BR
jede	N?KKaW?
jedem	[a:I8KO
jeden	[^AD;UF
jeden dienstag	M_9IQLK
jeder	cE2@8aB
jederzeit	F1GDHYe
jederzeit mit	G>NHSK^
jeevan	U;KTWNE
jelle	OaOG@B@
jens	VZHEO>G
jens obermoser	JdI;7EM
jens ⏎	U@WKSKB
jess	_=RBIES
jeter	7DGJa]W
jetzt	aEO(DNT
jeudi	GPaL<ZH
jeudi février	TFCKYW;
jeudi janvier	4MWI=Df
jeun	8JEA6Ak
jeweil	C0i[X?1
jeweil ein	E;jLGN<
jeweil um	X:]FFGO
jeweil ¤	CMJDbJK
jij	O<]G;HV
jim	^JOC;BU
jn	?AJZ?J_
jo	5TSAN9c
joan	I5AEf3S
joanne	GLU[UI<
job	WH/]<LO
job :	QVCR48W
joe	V1Y>X5W
johan	QXK[ZN6
join	+:HRFoS
join fee	I9;G@j:
joinery	:[EJNAY
joinery ltd	HVN[UG:
joint	eX9H+>P
joint .	oZ=50B8
joke	MMO;GAa
jona	DVT3a5?
jona ⏎	K9V@aBC
jonna	NSZZ8A5
jonte	U1=7W?X
jori	HWI:OEU
josef	:AR=[Ca
joseph	;4JZTGa
josiane	_CQZCM>
josé	]FDG>Z?
josée	LWYH:L;
jour	X5Q@RZI
jour .	[MSC<NQ
jour aprè	a@NHULB
jour avant	?GhIUT1
jour de	W8KVMS@
jour là	]>NF9B]
jour ouvrabl	P;[KULE
jour pour	a0_B5?O
jour ⏎	^NP:3YH
journal	eX:;9EF
journey	N;@WX6N
journée	I=DA;Od
jouw	BQeG?F:
joven	:oD@=A2
jubilación	4XF_4?T
judge	]@KFDKV
judgment	IRJE_@N
judith	Y??S:HS
judo	]^AB<H;
judo club	[]AC@H;
juev	THVNC9U
juev de	OMa:K:T
juf	RC?F=Fa
juillet	XUZG5>N
juillet .	VNa:@BO
juillet ⏎	MLYI=HY
juin	IQm7<9Q
juin .	7CiDVGJ
juin et	NMgLDL1
juin ⏎	]aKE5@:
jul	_E>@D8^
jul ¤	yGIC-E:
jule	OFY<PDU
juli .	9MV[IIQ
julie	eEHBBMR
julio	MHM>OD]
julio de	XOLG<IX
julián	OHOC>La
jullie	HUJ@L?[
july	UNDQ03f
july .	[/U[C5U
july at	GXKY?LN
july to	]7GX=?L
july ¤	cCL=SG@
july ⏎	KV=A@<f
jun	RdBA14V
jun rs	a=I[=F7
june	DJ]>>Ef
june .	OIS7OPR
june ;	Q>CLODa
june and	F6vN1IH
june ¤	L8DVQW@
june ⏎	:cD5<Ak
juni	ZLY58RJ
juni .	77tP9Y=
juni und	FV]GRK=
juni ⏎	_XH7;HD
junio	CVaJF?M
junio de	8]Z:BAL
junior	nPJ>>B>
junior ⏎	^Y@@=DI
juniper	PCH>ICc
juniper court	S?JC?N_
junta	i8>7UAH
junta del	Q>FE[GQ
juridique	N=SH^MC
juror	3AK]?Cd
jury	0IB^48j
jury service	:9FU8Aj
jury summon	@BJJLFd
jusqu'au	<Db4>[c
jusqu'au .	OEXT;QI
jusqu'au :	F]RKUE<
jusqu'au avril	MbR?9RA
jusqu'au décembre	LDS94b>
jusqu'au er	N8TJ]@5
jusqu'au février	AJaV?HR
jusqu'au inclu	aE]I>MB
jusqu'au janvier	YOP/7ZR
jusqu'au juin	=Jj?8=[
jusqu'au mai	DUKK@J[
jusqu'au mars	CHb33LV
jusqu'au pour	ZHG5@D[
jusqu'au ⏎	OAI4SN]
jusqu'à	GG]=5d@
just	<[S<gT;
just a	FiNK>C:
just after	?<Q;kG:
just to	O]O@M=G
just ¤	<?FAFh?
justice	WLD=aGF
juzgado	]8;5TDR
juzgado de	U>A=ZIN
jährlich	:8cDCCP
jährlich .	CHfMGN7
jänner	^IOO<JM
jänner .	i?K57FR
jänner bis	I@D:@Dd
jänner uhr	9QYC?EW
jänner ⏎	UY2SBJK
jörg	UW@Z5AK
k	Wb1LC;Q
k .	N]:U?7R
k qz	TAM>?I^
k ⏎	V]B]3R>
k:after	XgR:DI@
k:after already	>bIKHGE
k:after amount	UXCR4W7
k:after bill	p=BR3IK
k:after by	RR<5F9]
k:after cancel	[JFC;YP
k:after closed	8H7ABaa
k:after contract	U9cNIOE
k:after cut	Rg>IDE6
k:after dated	Y]U7&OE
k:after day	I[G=]@H
k:after debit	FBZDbID
k:after deliver	M9_YEKL
k:after dunning	gBFKEME
k:after ends	U_@BCSE
k:after from	;IZH<^L
k:after goeson	XRbC?B.
k:after if	PMK:3T]
k:after itself	7AqFXI;
k:after lateby	]8VI6XR
k:after leave	>l5JXL<
k:after money	h7ZIOA&
k:after month	OK]^);G
k:after must	>JaJTDV
k:after new	>a[Y/W0
k:after not	Gt@4H<?
k:after owed	g5V>QF+
k:after pay	P>PaF9N
k:after please	5U[DCGa
k:after price	AB[>JB_
k:after received	a?M:NKH
k:after refund	LTUH@EW
k:after renew	C>UI;Ga
k:after rent	:JQJFMa
k:after send	IDHSZ?R
k:after starts	aVLIAW8
k:after subscri	IL_GF@Q
k:after tell	a]C>2CM
k:after visit	;aT@W@8
k:after we	W[N2MS>
k:after year	CImC=V?
k:after you	?gYVH?4
k:already after	S7kG?I>
k:already amount	RFGGT7R
k:already before	_VZ>4V9
k:already bill	U>BBXG[
k:already by	AEYQ)P[
k:already can	RWLG@JR
k:already cancel	d5aA<H9
k:already closed	:7Y@;^W
k:already contract	M^MIPK>
k:already dated	W;ME7Ja
k:already day	OUL6C<a
k:already debit	?PW>QJY
k:already dunning	QAP?WHQ
k:already ends	S^TF/GG
k:already from	YNKK9ON
k:already goeson	EBaLIKJ
k:already lateby	U7Y?TEN
k:already money	cK0M>;X
k:already month	0Vd[%M4
k:already must	H@JLHKc
k:already new	>NACZP[
k:already not	YI8IZOR
k:already owed	MDGH]Z<
k:already paid	jF2U@7B
k:already pay	G0DHUUY
k:already period	BF<IaNS
k:already permit	UL?LHI]
k:already please	fDGE:KM
k:already premium	JXN@<BU
k:already price	OJ=EOWX
k:already rent	AaUI@OC
k:already send	[PNM,?U
k:already subscri	1QPFHW[
k:already we	O4PWV:V
k:already week	C@^KBMZ
k:already year	6;tJ3XF
k:already you	5WLBXJ[
k:amount	i;?KiDF
k:amount after	hPF>;AJ
k:amount already	N:D;/?k
k:amount before	i1QR%SA
k:amount bill	K;PWDDa
k:amount by	~4=B95>
k:amount can	@OEFZZA
k:amount closed	?CXF_LF
k:amount dated	P2LSYHP
k:amount day	T8:WQ?Q
k:amount debit	:-M;r>M
k:amount deliver	DCA8c<R
k:amount dunning	PFS^8K@
k:amount ends	[Z4>L4E
k:amount form	J>K9^FM
k:amount from	HJ:Jk74
k:amount goeson	8W<E;Fg
k:amount if	fXPG;?/
k:amount instalment	L[@UZB4
k:amount insurance	5^TQJAV
k:amount itself	@GJAdNK
k:amount lateby	l3;X<FE
k:amount money	a@@8dJS
k:amount month	;X_A>CS
k:amount must	hKJ;PG:
k:amount new	A9R7dDQ
k:amount not	e)/VN]0
k:amount notice	EXE;WXJ
k:amount owed	a=CYQ@7
k:amount paid	8GN?m:L
k:amount pay	iM<F>BS
k:amount period	D[ZJ[N5
k:amount permit	7[DC]HJ
k:amount please	pFGGBF1
k:amount premium	:QB4VHe
k:amount price	WDFE@TV
k:amount received	>2C)z<+
k:amount refund	%<JwCE1
k:amount rent	#4L4gDh
k:amount send	h6K=SDN
k:amount starts	5CCQ5Ek
k:amount subscri	WSNB=JT
k:amount tell	J5FWUCS
k:amount thanks	PHNG^K;
k:amount valid	M3[C9aU
k:amount we	r1B-]R"
k:amount within	X@Da:IL
k:amount year	[[8G;TE
k:amount you	<M3wVM,
k:apply	@VKJHJ^
k:apply after	RjGQ:G0
k:apply amount	UHL;aI?
k:apply before	9S@<9aa
k:apply by	aRR9)RA
k:apply can	RXD@REP
k:apply cancel	62cCZXB
k:apply dated	>KHSYIR
k:apply day	>ROZ>UP
k:apply from	T9H?SYX
k:apply guarantee	WOKJ:FW
k:apply if	ZTG@L?Q
k:apply money	[5E^;VH
k:apply new	MdUA4=B
k:apply not	DLHD4Xa
k:apply notice	^?HA;LV
k:apply owed	PNKG<WY
k:apply pay	H5ANOCa
k:apply period	VEXSHM@
k:apply permit	U;CCAKd
k:apply premium	N2FcD:U
k:apply price	?aGNILa
k:apply rent	aQ[G9KD
k:apply send	<9Y=Z^M
k:apply subscri	K_@@:CT
k:apply tell	AcFZ8<M
k:apply week	BTT[>EL
k:apply year	_W>;N@N
k:before	YKX?:WM
k:before after	Q75a6Pd
k:before already	S7aa>G8
k:before amount	WLSHUB3
k:before by	CQA0>fZ
k:before can	Q;I63^Z
k:before cancel	?"R?b=a
k:before closed	D@C;8Vb
k:before contract	XG]=@F9
k:before cut	bFKK?SI
k:before dated	@nNM8S0
k:before day	MlGFNF;
k:before debit	TZa9-GS
k:before deliver	OIV?D]B
k:before discount	cMJDAPF
k:before dunning	Q;QDPF[
k:before ends	BOmFQ:B
k:before form	c@QKCGI
k:before free	U7PC9WV
k:before from	DBJ?[WS
k:before goeson	CFfXNA3
k:before guarantee	KWXCWB=
k:before if	TUZPJF8
k:before instalment	UEQK^?2
k:before insurance	R1cT7XR
k:before itself	LXH@?LZ
k:before lateby	@gYAI<+
k:before money	Z<Q?.nD
k:before month	UcG5BY5
k:before must	P]OIQF?
k:before not	LQLJXa*
k:before owed	-FRMlFW
k:before paid	S[6]<@;
k:before pay	F=DAWeN
k:before period	a?aJAL:
k:before price	C?fH9SQ
k:before received	M8X@UEU
k:before renew	2NoBSA(
k:before rent	aKT?<KR
k:before send	aMK7(YO
k:before starts	[9XCUP2
k:before subscri	U/a@8YN
k:before tell	DQaG?_@
k:before thanks	A[CDW;V
k:before unless	LQb>>@=
k:before valid	>OOI^BL
k:before want	nOC=3A3
k:before we	a=UC@SI
k:before within	E<PCSTY
k:before year	NJp>'K?
k:before you	L?c@_FF
k:bill	g8E@s=>
k:bill after	C@H<UE^
k:bill amount	NL@cQ9>
k:bill before	G9=>h@P
k:bill born	bDJBRJ8
k:bill by	[&VOZ:>
k:bill can	GDSADIe
k:bill cancel	/<CIvC7
k:bill closed	ZW=QDH<
k:bill cut	]HDF;GY
k:bill dated	cEA:DQY
k:bill day	g4aJDE,
k:bill debit	rDT>8LK
k:bill deliver	V;L]N86
k:bill discount	UGL>XF<
k:bill ends	G6B&rHG
k:bill form	U>NHYH?
k:bill from	ZOT&_4,
k:bill goeson	KB@?dF1
k:bill if	aFORSD/
k:bill instalment	]5FJGOO
k:bill insurance	DHIaNO3
k:bill lateby	[5B2V?O
k:bill money	lA=%d67
k:bill month	ONS;UJM
k:bill new	c?EAMFU
k:bill owed	HG9%s<-
k:bill paid	@GPCiB0
k:bill pay	Q9B;g6G
k:bill period	aB9MP@R
k:bill permit	BaTGK@5
k:bill please	cGFR9HT
k:bill premium	H<LVZH?
k:bill price	C9K?aGU
k:bill received	D6QRRGT
k:bill refund	:BJhFH@
k:bill renew	KUcA6H9
k:bill rent	OMO9HG^
k:bill send	J=Qc7GW
k:bill subscri	]4HIEGY
k:bill tell	IEIUaG@
k:bill want	VaI>K?E
k:bill we	VHCHJ=^
k:bill year	d6U9DFO
k:bill you	d6K=[AE
k:born	Ja<C"@k
k:born amount	IBKS^J:
k:born by	9aG=<AY
k:born can	6:GDQ[c
k:born dated	@ZCR=EW
k:born ends	7nKB>E1
k:born money	hFM5D=P
k:born month	?;K]Ea=
k:born not	JCI?CAd
k:born period	bIJDALK
k:born permit	UIJB=C]
k:born starts	PaHUBI=
k:born tell	I;KIKNd
k:born valid	EiSED91
k:born visit	Z^GT6AC
k:born we	:WG:>@c
k:born you	E:DS5Nn
k:by	SQSI8XU
k:by after	NQm=61N
k:by already	ESQN@RO
k:by amount	^SF(QEI
k:by apply	>J[6/OZ
k:by before	J>aV&TQ
k:by bill	c<M8SB4
k:by can	QXFM8=U
k:by cancel	60l?fG0
k:by closed	@RI5@U_
k:by contract	Y;o?[B*
k:by cut	V;E>/Pg
k:by dated	FKQCMaL
k:by debit	A2O>c;b
k:by deliver	48<<XpE
k:by discount	X2I:M]H
k:by ends	dQO3CKE
k:by form	^O;M%MS
k:by free	LT?14eO
k:by from	NSBS#ZZ
k:by goeson	K:gY.]4
k:by guarantee	<_D:a:L
k:by if	aD[A8?X
k:by instalment	rDJ40Y9
k:by insurance	cUS6P28
k:by itself	KIT3^@P
k:by lateby	TH?a7[M
k:by leave	THRC6RT
k:by money	jF78KLL
k:by month	d(^MK^2
k:by must	aV?I/8R
k:by new	NMVI-Ka
k:by not	YSWIGQ@
k:by notice	BF^GP<Q
k:by offer	CXF>@WU
k:by owed	BRG0qN:
k:by paid	SFDW^,8
k:by pay	h4?["aE
k:by permit	:;aOfAB
k:by please	]2:AJM_
k:by premium	GaZG<P=
k:by price	1EEHCZm
k:by received	2=YY^XD
k:by refund	rWD4%SG
k:by renew	Jaa9N-"
k:by rent	^Ia>B@L
k:by send	[,M>Z2]
k:by starts	b>]H,FP
k:by subscri	NG]R@6V
k:by tell	NDZL=B]
k:by thanks	g*>%VO8
k:by unless	a8P92YN
k:by valid	LPhK@BH
k:by visit	aFTABSH
k:by want	UaY:8;3
k:by we	T;DLGZ[
k:by week	AN^@QFQ
k:by within	ISO^>F=
k:by year	MGc1MDS
k:can	WWJ=>Ma
k:can after	CWG1MNY
k:can already	[:QULW=
k:can amount	ONMM4F]
k:can apply	RS:X3WJ
k:can before	aJI:[8M
k:can bill	IBO<@Lb
k:can cancel	D0d<G;b
k:can closed	2MhDW[5
k:can confirm	U>LVCLY
k:can contract	ONXK=JR
k:can cut	_RELOM@
k:can day	7*Va==b
k:can debit	jeJ@2C2
k:can dunning	PCOG?Ib
k:can ends	HTVF1EY
k:can form	TKC=^VA
k:can from	6RbZ/KM
k:can goeson	TYJ<R<M
k:can guarantee	[DBF=C]
k:can if	^QU4.:T
k:can itself	IB^L7CX
k:can lateby	E=W>RFZ
k:can leave	=9i8RJR
k:can money	R=K_POC
k:can must	>EI=<^X
k:can new	MaIDOQ@
k:can not	cc=?"=Z
k:can owed	6iN7^G7
k:can paid	]9_X>I@
k:can pay	}:6<@EA
k:can permit	]aAMAL?
k:can please	WWNTL<A
k:can premium	aGG64Ba
k:can price	kBJ9&^K
k:can received	9OJaF]G
k:can refund	>EaYCNT
k:can renew	>v*6C@V
k:can rent	:TgFDLB
k:can send	GVL,Z3W
k:can starts	IBK>@dJ
k:can subscri	=OWH[IL
k:can tell	<8VWH=c
k:can trial	CkFCEB?
k:can visit	.a_APAG
k:can want	KZ=JXLR
k:can we	][7F@7V
k:can week	7fLF@:F
k:can within	W6QLOFX
k:can year	JEZVN=Q
k:can you	WN@0OQ^
k:cancel	8/|?o7H
k:cancel after	:7JKVIc
k:cancel already	FR=EFHb
k:cancel amount	1^?;jC4
k:cancel apply	>9fI]F7
k:cancel before	3Oo88-T
k:cancel bill	"?LX|E/
k:cancel by	""~?D"P
k:cancel can	a>i7%7S
k:cancel confirm	;25?gDT
k:cancel dated	?>TCeLQ
k:cancel day	T&j>SW<
k:cancel ends	B+T4]aN
k:cancel free	V5K94/i
k:cancel from	[PDQa;(
k:cancel goeson	C'kD[C4
k:cancel if	Y^FEJJ8
k:cancel insurance	f=IX:J@
k:cancel lateby	K&z>>CB
k:cancel money	CLR;hT.
k:cancel month	E58EdLi
k:cancel must	=RhCPC%
k:cancel new	QYVCLJ1
k:cancel not	,c;Jd<_
k:cancel notice	WKM@@CT
k:cancel owed	MFPAaI;
k:cancel pay	6UKGjM?
k:cancel please	GR3V]IM
k:cancel premium	GFbPTB2
k:cancel received	VXG=WC0
k:cancel refund	1@Ae[I;
k:cancel renew	2F~D5H'
k:cancel rent	VSU:MI4
k:cancel send	COQZVI3
k:cancel subscri	8CUEUGT
k:cancel tell	3E{EYE/
k:cancel unless	KBbMIG<
k:cancel we	ah>6R72
k:cancel within	H=WEa>E
k:cancel year	M;ba7E:
k:cancel you	]9OOg;9
k:closed	M=J27ch
k:closed after	PSEDN]@
k:closed already	R4>CaA[
k:closed amount	YQ@6;9]
k:closed before	=JIAaAT
k:closed by	B'a4C?n
k:closed can	V9EC2>f
k:closed day	^?_1GBK
k:closed ends	SG^NEM>
k:closed form	L?MJFGc
k:closed free	F>KKKG_
k:closed from	FCR90Ta
k:closed goeson	ZJKJJa>
k:closed instalment	UWO@BV7
k:closed insurance	?@]JRLX
k:closed lateby	a4XG>IN
k:closed money	i/=LG8O
k:closed new	FWXYM=E
k:closed not	Y8MAV@P
k:closed pay	HGE?Sd:
k:closed please	P=aMGYC
k:closed renew	IZKH>VI
k:closed year	=U:=QTZ
k:closed you	G[KGY?H
k:confirm	"@6IhDp
k:confirm by	1UH=4Vf
k:confirm dated	9JHU1Fe
k:confirm money	IHA%gOL
k:confirm received	6R=@aKR
k:confirm tell	G@ULINa
k:confirm you	"PGAhOO
k:contract	?kc;C;N
k:contract after	9[UJQH5
k:contract amount	L<CLUGY
k:contract bill	U>SAEN[
k:contract by	0QW>V9Q
k:contract can	P.RI@Ha
k:contract cancel	uD9PRC1
k:contract closed	GScLDIG
k:contract dated	3Sk:9FH
k:contract debit	f@PG?MF
k:contract dunning	EHoNKN4
k:contract ends	Fba5M@7
k:contract form	UILAI?X
k:contract from	=aH>>BX
k:contract goeson	<Xe?@DC
k:contract if	V@Y>LEM
k:contract instalment	TIM@ZIA
k:contract insurance	=aaI7L?
k:contract itself	GR]ELH=
k:contract lateby	5]aAHDM
k:contract leave	Ma:KSB0
k:contract money	NdPD?0C
k:contract month	IMhKOK5
k:contract new	1aiF7I-
k:contract not	*d9?ZBb
k:contract pay	YF2aR6+
k:contract period	NcYL9J1
k:contract please	Ea6FaF2
k:contract price	dMaD;9.
k:contract renew	C<lH1AS
k:contract rent	6rG<4EA
k:contract send	W6@aHC7
k:contract starts	-h)A2Bt
k:contract subscri	:YPKDIS
k:contract tell	3KbGMHP
k:contract valid	AFaHCIW
k:contract visit	c;NE>GR
k:contract we	PVWLYD'
k:contract within	^S<KXLE
k:contract year	OVYH;LJ
k:contract you	GaG:_B>
k:cut	o4:8IQ_
k:cut after	>DUFTI^
k:cut already	>>KT>Ke
k:cut by	G/U6_:Z
k:cut day	e=P:OAE
k:cut debit	UDHB_H=
k:cut ends	OACGCaF
k:cut from	hKRB*BS
k:cut if	aN?ETJJ
k:cut money	^>H<ZM)
k:cut month	:Gc^BMB
k:cut not	o?7AFGH
k:cut notice	gJMF:H?
k:cut owed	eFC[7K=
k:cut pay	a@FE<YO
k:cut tell	SUPE?KT
k:cut we	b6CLDQS
k:cut year	F<XZZB<
k:cut you	gE0=>U]
k:dated after	PeIA7EH
k:dated already	JORH=Ka
k:dated amount	SNBJW@K
k:dated apply	>SD@;[[
k:dated before	;KF?C>g
k:dated bill	JRHUG?Z
k:dated born	:]EG:I]
k:dated by	ZP6.P5Q
k:dated can	BIJ-OPb
k:dated cancel	C=TVQVR
k:dated closed	]@IG>FS
k:dated day	KSPK>KZ
k:dated deliver	VKG:5Df
k:dated dunning	XZKS@N<
k:dated ends	Tw@A+S4
k:dated form	KEU?Va@
k:dated from	?NPYMWI
k:dated goeson	cPTA<K@
k:dated if	TYD^,HI
k:dated instalment	VI?GEWV
k:dated lateby	jSV2<@A
k:dated leave	H>]G@L^
k:dated money	>CDHeQM
k:dated month	S6fTQF4
k:dated must	DaDJKJG
k:dated new	Ha.cK74
k:dated not	XL<=aAI
k:dated notice	I1E6LFl
k:dated owed	y5@LE@,
k:dated paid	AAJaWJ4
k:dated pay	W3B[V:<
k:dated period	UMH?UJU
k:dated permit	F>ZGGHh
k:dated please	IUH27;d
k:dated premium	YZ=LB7A
k:dated price	<XWDPDP
k:dated received	Y5G5ZHS
k:dated refund	EJE=Q>d
k:dated renew	3faO?K(
k:dated rent	FL:=VI^
k:dated send	_;ELCBU
k:dated starts	OM[?KCP
k:dated subscri	cGIE8BZ
k:dated tell	@VOUVAJ
k:dated thanks	M:RB^KG
k:dated valid	<rCB:U1
k:dated visit	aQVRE>A
k:dated want	a]M@=F@
k:dated we	%;SYUBl
k:dated week	9ALZWAX
k:dated year	WNP7GEZ
k:dated you	DFFUiIB
k:day	QQQG?RW
k:day already	g,Z@7GQ
k:day amount	a?=U4TG
k:day apply	U9UEYEF
k:day before	BDrJLE<
k:day bill	UVH?PHM
k:day by	CHZaFFI
k:day can	8EMOX@b
k:day cancel	E;d@N:R
k:day contract	VIaLCLC
k:day cut	_DTLIE?
k:day dated	GaN@J@Q
k:day debit	OIS=-3e
k:day deliver	NbD8:DM
k:day dunning	]@GD>Ia
k:day ends	OF?SH^=
k:day free	>;JF]MW
k:day from	aGLO;]A
k:day goeson	9IPFCSa
k:day guarantee	_RCC9^?
k:day if	GRU<CH]
k:day insurance	QY;?QDN
k:day lateby	FaA6E-a
k:day leave	_Y:@;DW
k:day money	YJGVDW4
k:day month	NJ4Uc:H
k:day must	7_OGQET
k:day not	@UbE+]O
k:day notice	R<JTGIc
k:day owed	[JM<7AR
k:day pay	x8N>D<8
k:day period	FCa]FO?
k:day permit	<[EFDDU
k:day please	VRPU6AM
k:day premium	d<^G=?8
k:day price	aGN?QU2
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
k:day you	@]UQP=J
k:debit	HZP9lCD
k:debit after	SUR?VF5
k:debit already	ORaV=DN
k:debit amount	J;>,XLa
k:debit apply	FV?>7YX
k:debit before	VNIIBc/
k:debit bill	XB8:REW
k:debit by	DN=]1_T
k:debit can	KRKH[9J
k:debit cancel	cBY0C7I
k:debit closed	G?DHcGC
k:debit contract	??IFcM>
k:debit cut	WYL>F[0
k:debit dated	c0E3Q@b
k:debit day	;]Z<QTF
k:debit deliver	LEE_N?P
k:debit ends	3lO0WH>
k:debit form	X]:FPG?
k:debit free	ZZ9BN6F
k:debit from	TdG+]>:
k:debit goeson	>SAI4Ci
k:debit if	:DqKK6U
k:debit itself	S+P:dF=
k:debit lateby	SaIJQ@(
k:debit leave	P_DSR8)
k:debit money	VPg/T9:
k:debit month	TEaBIA<
k:debit must	=ZP;9_6
k:debit new	NEc6P?Q
k:debit not	caL4HG>
k:debit notice	a;CCUBC
k:debit owed	O1=O_7N
k:debit paid	Ia8N]C1
k:debit pay	U>@AZQK
k:debit please	s<DN,?F
k:debit premium	ILA@^W@
k:debit price	RFVG@Ka
k:debit refund	WCQ?;Ka
k:debit renew	3GYE6B_
k:debit send	U(HDWE[
k:debit subscri	I[^>@7O
k:debit tell	W4dMTIM
k:debit thanks	K4<XHFd
k:debit unless	?@R_@DU
k:debit valid	7~3>P%9
k:debit want	B<bKSFA
k:debit we	b>XMKL5
k:debit week	ZcB<8D=
k:debit year	ZTX8N<A
k:debit you	JGQ6r=C
k:deliver	I6=o5[P
k:deliver already	SHHc?;;
k:deliver amount	VFF8<6_
k:deliver before	H:9Z=LZ
k:deliver bill	7XGRW2]
k:deliver by	:D?ZUaM
k:deliver can	GP@1eBH
k:deliver dated	OREJ*;c
k:deliver day	lZ<G3KB
k:deliver ends	IOK?Da?
k:deliver from	PHZC4]H
k:deliver guarantee	?MSVMFS
k:deliver money	o8R)KS"
k:deliver month	8Ta?:@T
k:deliver new	]ZJ?>E=
k:deliver not	JOKWFY@
k:deliver owed	a;VO1YF
k:deliver paid	@LHbU:/
k:deliver pay	f9CDNN.
k:deliver please	F>FY5Aa
k:deliver received	B>F]K?M
k:deliver tell	K@NaDKB
k:deliver we	H0ZXDUO
k:deliver within	[E[I?LA
k:deliver year	9AYd;@G
k:deliver you	=J6k3LX
k:discount	<H<BVoN
k:discount already	VZ8@[;5
k:discount amount	7CJ=[?a
k:discount bill	H>PWULV
k:discount by	RKILWR3
k:discount day	LGVa<QR
k:discount debit	9QBBcW;
k:discount from	Cb>>Z;S
k:discount if	a?WDCWH
k:discount money	=E<ARiQ
k:discount not	YM<G=XV
k:discount pay	mCH?/<>
k:discount starts	WCA<UAO
k:discount we	CASCfN;
k:discount week	:?XMTa;
k:discount you	'NUNQSa
k:dunning	g7EC^@C
k:dunning apply	>CIWFCd
k:dunning by	PPfRL?1
k:dunning can	iIO?7AH
k:dunning contract	C>GEUNb
k:dunning from	CILUDJa
k:dunning if	^C<GHLY
k:dunning insurance	hI@JMI<
k:dunning money	b2SEW38
k:dunning new	:ZCFQFR
k:dunning not	[SKFL;K
k:dunning notice	H8B</ac
k:dunning owed	lHEV6M?
k:dunning pay	THHQVD/
k:dunning price	RADCcI5
k:dunning tell	I=@KaBY
k:dunning we	QB2Mf=7
k:ends	O~M8EL1
k:ends after	CZr>.:"
k:ends already	IVL>E>[
k:ends amount	VC1RZ@F
k:ends apply	Ea?VHE<
k:ends before	DSNNR9N
k:ends bill	Y6U@X@;
k:ends by	3ZZKK,V
k:ends can	VaH?;MC
k:ends cancel	CDMBgO>
k:ends closed	XQCI8UQ
k:ends contract	/Sh@JB5
k:ends cut	Z;VMGNY
k:ends dated	@gF6VX;
k:ends day	NpKPF@"
k:ends debit	MKa5a77
k:ends deliver	_GD;CTT
k:ends form	?qEDHG5
k:ends free	<[RHBHT
k:ends from	ZKV.MLM
k:ends goeson	NOc;J:E
k:ends guarantee	?[@ZCGC
k:ends if	b5iCRQ#
k:ends instalment	NGG1VC[
k:ends insurance	ZXGFMR1
k:ends itself	0]X<?[E
k:ends lateby	aGaHH>E
k:ends leave	hO:=8K9
k:ends money	a^8M8D>
k:ends month	cX@R@77
k:ends must	<QR?C@a
k:ends new	a&iCG:Y
k:ends not	<lCFTG>
k:ends notice	J2iMBMP
k:ends owed	ZH;WC<W
k:ends paid	;2=Dr=6
k:ends pay	H-8Dt?3
k:ends permit	FaOE6CL
k:ends please	ia/2/9M
k:ends premium	AaN<J?I
k:ends price	.fRIVB<
k:ends received	.>K^ZFD
k:ends renew	JVa;&:J
k:ends rent	Oc?=1Ca
k:ends send	@E_YD@S
k:ends starts	A1][DaN
k:ends subscri	;UcLGM8
k:ends tell	@Dk9bT"
k:ends thanks	qJB=4?9
k:ends unless	^KQKCK@
k:ends valid	>aHG@MO
k:ends visit	VZZCEM7
k:ends want	]W1JECZ
k:ends week	OFP9aTK
k:ends within	H^FZ@H:
k:ends year	7PoPAQB
k:ends you	NXP)a9M
k:form	=EGI?[l
k:form already	I[Ca8M<
k:form amount	SD>OSDV
k:form before	,A8VIa_
k:form bill	_=LBLHD
k:form by	"1KS"e~
k:form dated	AXC@TKV
k:form ends	@OBE@c>
k:form from	GM6P7Me
k:form if	^LRQ9>H
k:form lateby	?EFDZa>
k:form money	vKL+>J1
k:form month	<XNXKEL
k:form must	JDTC?D_
k:form new	2hF;LE]
k:form not	LJ8CDWb
k:form owed	Q:PEI=a
k:form paid	UUHKZA6
k:form pay	YHG>V:W
k:form permit	Ye@LGL8
k:form premium	hBSD>>:
k:form price	H=DJJ[[
k:form renew	?_LFDKS
k:form rent	aJ]D>?C
k:form send	DL9OC?k
k:form starts	>XIHEEU
k:form tell	9bKIFJH
k:form valid	O8VFKaL
k:form we	WXUH<?M
k:form within	_<PAEGO
k:form year	]3XUB@L
k:form you	8UVJRVR
k:free	+GC51|^
k:free already	EX@DFDa
k:free before	BaHI@[5
k:free by	45MLJ]^
k:free can	ZTHJIW@
k:free cancel	7758C+r
k:free day	?D[IEPX
k:free debit	?AVX=3a
k:free ends	7Aa[8aE
k:free form	@AIHCbE
k:free from	WZV<7EP
k:free if	I:V>EcM
k:free money	Z.RJQ^=
k:free month	AYX<7LJ
k:free not	-d251Ua
k:free pay	W@]A?R<
k:free price	W@FLCZS
k:free renew	:Z>ICF[
k:free subscri	aMa>8E>
k:free tell	;Q=BDh>
k:free trial	;Sc@@L:
k:free visit	KV@HA[D
k:free we	A7aD@bS
k:free year	aFGLJHL
k:free you	Na07HUM
k:from	@SCHFWf
k:from after	YKS>E9U
k:from already	NSN0KRU
k:from amount	Q?G3h:=
k:from apply	YHF:Ba=
k:from before	A5c5h:B
k:from bill	iJQR>E-
k:from by	4Z8X"Q_
k:from can	BCf[0TO
k:from closed	7LKH7Sf
k:from contract	Q/PE6?l
k:from dated	QDP?BBa
k:from day	]aF7=NK
k:from debit	]G?4/^U
k:from deliver	W9[8TPG
k:from ends	5gHQ'NL
k:from free	N7ADgVE
k:from goeson	NUPAJ=X
k:from if	SFCOR-a
k:from instalment	;VW>cB@
k:from insurance	?SQPRCR
k:from lateby	QP?R@TP
k:from leave	S[<U?RC
k:from money	:.OAS{F
k:from month	MZDL/UT
k:from must	7R_C=C^
k:from new	:UIY;N_
k:from not	DiPP2LA
k:from owed	?:LVPBc
k:from paid	_YBS6CO
k:from pay	EBHVX0V
k:from period	eJXO@L7
k:from permit	OUHB:UL
k:from please	J<W7C<h
k:from premium	LGJ7c=M
k:from received	g==VKI9
k:from renew	;EZGZ>N
k:from rent	EZL?JEZ
k:from send	UDQ=UTN
k:from subscri	?:hCPSQ
k:from tell	V?U)I]O
k:from unless	W=]KDIU
k:from valid	>iHa31<
k:from visit	EQL?=Qa
k:from want	SZZ;U>?
k:from we	IP>SLJY
k:from week	KQ<LPRU
k:from year	.:a2<Dr
k:from you	JLTD[>R
k:goeson	/Zx9SK?
k:goeson after	PbJDPC9
k:goeson amount	mEV7:JA
k:goeson before	H1pC^='
k:goeson bill	aI@=[D/
k:goeson by	C^_E>FB
k:goeson can	Pa4A@EX
k:goeson cancel	O-ZGZG8
k:goeson closed	;R?E5Oe
k:goeson contract	LKcI?L=
k:goeson dunning	eHJK@MJ
k:goeson ends	TLYS:PL
k:goeson from	NbN305M
k:goeson if	2H[MP_A
k:goeson insurance	>dGXOF<
k:goeson itself	M@OJXGP
k:goeson leave	VP:KYGJ
k:goeson money	@S]1VLK
k:goeson month	BHy;L@"
k:goeson new	(FjKS>F
k:goeson not	FVJ:_QD
k:goeson owed	kK<J<KB
k:goeson pay	V>V:EAY
k:goeson period	JCkFCF:
k:goeson please	<QYMLJX
k:goeson premium	C<]MaN5
k:goeson price	YMWJ8BL
k:goeson received	F=]B_D?
k:goeson renew	NcJL@M=
k:goeson rent	V;PL^NC
k:goeson send	7UY:;ST
k:goeson subscri	B8kMHLF
k:goeson tell	FUZAP@B
k:goeson valid	H[NHVH@
k:goeson want	5ZVUBG0
k:goeson we	W_QD(BO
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
k:guarantee pay	e<BA7]A
k:guarantee permit	KlIL?I6
k:guarantee premium	GbNE:KE
k:guarantee starts	NXEBX<<
k:guarantee year	NR?VEIU
k:guarantee you	Du:=AMC
k:if already	aPL<ICN
k:if amount	p4CR7FF
k:if apply	SMJGXY5
k:if before	aC8DD_@
k:if bill	aNR9LEC
k:if by	k,GU6DV
k:if can	fa80G;O
k:if cancel	ZVDUWE'
k:if closed	jB>U<MD
k:if contract	CRfLDN9
k:if cut	G>QJYJW
k:if day	8OP[QBZ
k:if debit	ILH-h>B
k:if deliver	b_<L1;G
k:if discount	7FN=_I]
k:if ends	UZ<LO?S
k:if form	9YG=TYU
k:if from	JIKU[@P
k:if goeson	?TZBQGG
k:if insurance	GP@A[KO
k:if itself	H=dNIOH
k:if lateby	6VbLH?B
k:if leave	OUP@BFU
k:if money	o<T@D<3
k:if month	_7KPPCN
k:if must	U:X9<Ia
k:if new	@bWFQF<
k:if not	XDeT%RD
k:if owed	]4YMSF.
k:if paid	w5?P%O/
k:if pay	g8HQ99S
k:if permit	:BPEDLf
k:if please	YGLH=HX
k:if premium	lO;B8KI
k:if price	T=_[?E:
k:if received	[ZH+LCP
k:if refund	H:c<aH>
k:if renew	AKhAOBL
k:if rent	DNSXWK=
k:if send	+hCYM^2
k:if subscri	:6bE;]<
k:if tell	QPM<Q;W
k:if visit	A1Td7RS
k:if want	LkKH=@?
k:if we	PGcIKEH
k:if week	R@aAPEE
k:if within	_SUK?I9
k:if year	KV]IUG6
k:instalment	kFEPVC0
k:instalment amount	A/HEhUF
k:instalment apply	IUcC@G@
k:instalment before	ZMHV@R<
k:instalment bill	XPGFaG9
k:instalment by	aFM86>Z
k:instalment can	aQTGUE1
k:instalment contract	P9N7aG<
k:instalment dated	NZU4<FO
k:instalment debit	7[O9aDS
k:instalment ends	T9F9WUL
k:instalment from	0PWNWJY
k:instalment if	C5aYKQO
k:instalment insurance	OUG6OEW
k:instalment lateby	YVA@UFB
k:instalment money	s?EMF@-
k:instalment month	NaV?6DQ
k:instalment new	i7ZL<H6
k:instalment not	aD@PWP<
k:instalment notice	f@IWAH5
k:instalment owed	[2K.XFH
k:instalment paid	e7S9TD:
k:instalment pay	f*HTI;2
k:instalment premium	V;HD[W?
k:instalment received	_?FKDFT
k:instalment refund	>@Fh9K@
k:instalment tell	EM>VbC4
k:instalment we	QQI,VZK
k:instalment year	JXH=VKM
k:instalment you	QYYJNG:
k:insurance	FkQKQB:
k:insurance after	Hn<G5F1
k:insurance already	PTC]<Q8
k:insurance amount	7YWWbA&
k:insurance before	9ZX?.d0
k:insurance bill	NP>C^CK
k:insurance born	FbEEPH<
k:insurance by	AKh>^??
k:insurance can	F_QX1FJ
k:insurance cancel	eFR?U>"
k:insurance contract	B_aDMG0
k:insurance dated	N[D1UDL
k:insurance day	XJJ[<IE
k:insurance debit	dW:C;TD
k:insurance ends	PK[BN>P
k:insurance form	WPK]CE;
k:insurance from	Ne>3&9W
k:insurance goeson	:VR7V=V
k:insurance guarantee	SaE@:DC
k:insurance if	dDQ3TI1
k:insurance instalment	=2@SaHZ
k:insurance lateby	KgA?7BS
k:insurance leave	Vn<:JC*
k:insurance month	a:bD7G;
k:insurance new	aUJ4<CR
k:insurance not	J[B5eGA
k:insurance notice	D8OXQFY
k:insurance owed	WM>;YKR
k:insurance paid	R4BUUGU
k:insurance pay	^#HLZU.
k:insurance period	FqY46B+
k:insurance permit	;fED8DS
k:insurance premium	dTM;KE"
k:insurance price	]Q=BTGO
k:insurance received	WPGVQI7
k:insurance refund	a<E[1HP
k:insurance renew	V?n.48S
k:insurance rent	K[E:ZJI
k:insurance send	7<^aaL=
k:insurance starts	5pVD7A,
k:insurance subscri	>PHCJFa
k:insurance tell	SNATOW<
k:insurance thanks	VZ?GWM6
k:insurance valid	EcWA9K5
k:insurance visit	a^NF=E2
k:insurance we	@_JaNJ:
k:insurance year	WJT;P>P
k:insurance you	KTOW@SI
k:itself	DIu7]@:
k:itself after	B=XCbJ>
k:itself amount	GTVB]L4
k:itself before	K^SIOI6
k:itself bill	aFQM;VE
k:itself by	a<aV-W.
k:itself can	XPFIZJ=
k:itself cancel	@U^C,IO
k:itself debit	NA@8j7F
k:itself from	WCPD[M:
k:itself goeson	H-]FPFX
k:itself if	@OiYEF"
k:itself insurance	[2BYUH;
k:itself lateby	V6a9[F6
k:itself leave	=8mNFK@
k:itself money	C0mCP5S
k:itself month	E2zK=J>
k:itself new	4IkK>I:
k:itself not	kI.@QCT
k:itself owed	??IFiIC
k:itself period	G@iMIO@
k:itself premium	YDaJ@ME
k:itself renew	3]c;J?;
k:itself tell	?THZNII
k:itself we	MWH<I?X
k:itself year	C-qD9Ia
k:itself you	8@HEaEc
k:lateby	cT]A=EB
k:lateby after	PDN6XUO
k:lateby already	G^EFUK=
k:lateby amount	T78.6:i
k:lateby bill	fE6@MGT
k:lateby by	YYMN>)K
k:lateby can	TAPRYI>
k:lateby cancel	1@z59K"
k:lateby closed	S]MJ8KO
k:lateby contract	Oc@E:J?
k:lateby dated	qID-,5O
k:lateby day	>MgH@a9
k:lateby debit	de1>MG>
k:lateby deliver	7NV8Xb0
k:lateby ends	@EaL^LC
k:lateby from	?>PQaTL
k:lateby goeson	D8a@@Hb
k:lateby guarantee	KeIC;E?
k:lateby instalment	WHB1cB1
k:lateby insurance	V:TH<M_
k:lateby leave	B6aHFKU
k:lateby money	[KH;W3O
k:lateby new	=ba5TD?
k:lateby not	VVNED.R
k:lateby owed	ba<>PE+
k:lateby paid	00C5o?]
k:lateby pay	~I3"?D;
k:lateby period	8NIZYNV
k:lateby please	Y;ASRCM
k:lateby premium	J^9=BCT
k:lateby received	[NK9RF;
k:lateby renew	MNeEKI5
k:lateby rent	S[G9[H5
k:lateby send	P?Na8HH
k:lateby tell	^BL;]?D
k:lateby thanks	a;FHBH^
k:lateby trial	;bNGBCG
k:lateby unless	^@Y?/TG
k:lateby valid	R^QI=D=
k:lateby visit	Ef?=4=R
k:lateby we	XT^<?T?
k:lateby week	EG]@Z7P
k:lateby you	KQXb@CA
k:leave	Ead=PG;
k:leave after	<aKE[@-
k:leave amount	LVHYRM>
k:leave before	]BaS<A6
k:leave by	_OT-:IM
k:leave can	WNXA8X7
k:leave cancel	O6^L@Y>
k:leave closed	Ka9B=;R
k:leave dated	KNRA<Kb
k:leave day	ZY6=WBI
k:leave debit	=AEJ]GW
k:leave ends	gO=?0RC
k:leave from	>?8G]aH
k:leave goeson	?UKEWKU
k:leave if	DUR:Y=R
k:leave insurance	[LDGYL?
k:leave itself	Zi(C4R5
k:leave lateby	/Sf7X94
k:leave money	kH26DNC
k:leave month	C7aK^LB
k:leave must	<XaLXN?
k:leave new	Gm2C:DD
k:leave not	HfF4T;<
k:leave owed	XQHEXM<
k:leave pay	l;C<:?P
k:leave permit	@G[H?GX
k:leave please	6S^FDI[
k:leave renew	9:pI:B;
k:leave rent	]T;[BJ:
k:leave send	AAaSB[D
k:leave starts	>4Gd<DY
k:leave tell	M+}=3X"
k:leave we	8>maO7C
k:leave year	[DR;4=a
k:leave you	MmQ.R@8
k:money	l<E[ZV.
k:money after	^QF+H^<
k:money already	@PaPX=G
k:money amount	Y5@MRXY
k:money apply	P]a9U=-
k:money before	a[<I#^4
k:money bill	O>B'mB/
k:money by	v%6?;n<
k:money can	tFHRHM"
k:money cancel	;Fv7UN4
k:money closed	r#07NAE
k:money contract	W[TE@C7
k:money cut	O2>X.fK
k:money dated	f,2OUB1
k:money day	X#RV7LZ
k:money debit	V:_B]K%
k:money deliver	J/F>IeU
k:money discount	=Q>MOYS
k:money dunning	R9MRa>C
k:money ends	_L:7UF2
k:money form	G1G-SaU
k:money free	Ja?7P]:
k:money from	d"IWGf/
k:money goeson	W*>E?a[
k:money guarantee	<HF6aN^
k:money if	b"dPD^1
k:money instalment	nNS0%Ba
k:money insurance	H<NR]9P
k:money itself	G0PM_OF
k:money lateby	m.)XDH>
k:money leave	J;aIZQA
k:money month	3cYB6RK
k:money must	~'F2"I"
k:money new	aHXOFJ5
k:money not	~,>57LO
k:money notice	P<ZBXHL
k:money offer	7?4O;p0
k:money owed	~+@DMC"
k:money paid	4^8Qh:O
k:money pay	e9<Z]A6
k:money permit	X:WDP_.
k:money please	~F@6K92
k:money price	MA7COs0
k:money received	GS?Oh"A
k:money refund	1=>zF2J
k:money renew	MMY>47Q
k:money rent	W.JaV:=
k:money send	SN?]%d&
k:money starts	dAVBGZ&
k:money subscri	qIT5?F6
k:money tell	c"UROJ>
k:money thanks	0CM%l2a
k:money unless	E@gAS?;
k:money valid	<K?78x"
k:money visit	UZS/SO2
k:money want	|IK=%,;
k:money we	s47T^L"
k:money week	9GU_WWB
k:money within	]1UMCEQ
k:money year	OSWB>LP
k:money you	b-FrQE)
k:month	=YjLEFA
k:month after	kBWLJE/
k:month amount	^HOZ?AG
k:month before	;'hD^GM
k:month bill	X5V0^U0
k:month by	QYc+HX"
k:month can	OHIe>T4
k:month cancel	N&uD>R>
k:month closed	OHbKCIG
k:month contract	NS_=3OM
k:month dated	ESHaQK5
k:month day	MCRZ@V?
k:month debit	J<lKOJ*
k:month ends	dU[D;56
k:month form	3QI?MDb
k:month free	[E<CJcG
k:month from	[>Qa<=M
k:month goeson	M=h@[@2
k:month guarantee	VZGC;Z8
k:month if	U=v?<>/
k:month instalment	ABe3IXY
k:month insurance	@aZQ7D3
k:month itself	B;kBWC5
k:month lateby	HTQPEZ<
k:month leave	QgO:?;/
k:month money	PQaIEFB
k:month new	:5QkQG<
k:month not	OJc?KX<
k:month notice	FVN<S>P
k:month owed	J-L-gH]
k:month paid	HS<[=JS
k:month period	>SdMENB
k:month please	cZLL4?3
k:month premium	LNa+ALV
k:month price	GaC=<YQ
k:month refund	?JKWBYP
k:month renew	A@NFIFb
k:month rent	9caCJI9
k:month send	_VHR7IA
k:month starts	HIe2@KS
k:month subscri	-[LCWDY
k:month unless	=AkHPF<
k:month valid	^_?J@F=
k:month want	6XVJDY7
k:month week	R;Dc@IO
k:month year	=@k8[U8
k:must	]NV>FSI
k:must amount	j8VV@@8
k:must apply	FiBCHHA
k:must before	]UE5a/>
k:must bill	QXUA;KR
k:must by	dYS)6>J
k:must cancel	aGa@9GA
k:must day	KJbINU<
k:must debit	@aTMEIJ
k:must dunning	S@VJDLa
k:must ends	<_I@<a6
k:must form	.G]a2:X
k:must from	F@UC>Ta
k:must if	EQWNM;U
k:must insurance	/_FAT_O
k:must lateby	iEZ66?D
k:must leave	caN@=N8
k:must money	x2%"GVF
k:must month	PAk:A=F
k:must new	?Qa@L@N
k:must not	'G=FlOa
k:must paid	x?UK5F7
k:must pay	t*9O7Z5
k:must please	N];aS>:
k:must received	OAYW3a5
k:must refund	o=7H4X.
k:must renew	Rb0C=EW
k:must tell	5@hXQ3T
k:must unless	?>WVAJa
k:must visit	O]LA7FO
k:must we	h<h42FN
k:must within	]2X@HFT
k:must year	aa]419A
k:must you	IaLOBRE
k:new	>SZADNa
k:new after	I>/6,8s
k:new amount	O7:ZS?Q
k:new apply	6kET=4L
k:new before	GTQLE]>
k:new bill	KEYPN<W
k:new by	9AF,SNk
k:new can	8Y?4UOV
k:new closed	;G[BDTY
k:new contract	<w2KERQ
k:new dated	_JVD;HM
k:new day	K=WQF>^
k:new debit	AMZ9BMa
k:new deliver	LaSC<=F
k:new dunning	8>Z?T^L
k:new ends	PHV5UGP
k:new form	4XW_=GH
k:new free	6XLD<XO
k:new from	5WK_ISE
k:new goeson	ZD]E.PX
k:new guarantee	;ZVIXF?
k:new if	J]N3O5S
k:new instalment	r+PY<2'
k:new insurance	=ON=aQO
k:new lateby	Ta;+J-O
k:new leave	a3Y<4D_
k:new money	^4c49aM
k:new month	9VeAK3W
k:new not	MJQbBd,
k:new owed	"]DP'2h
k:new pay	Z%:q>P)
k:new period	W@l8?EC
k:new permit	CjU7B9.
k:new please	E5TNX@[
k:new premium	K?j@]A0
k:new price	K;g>QGK
k:new renew	PJc?NF.
k:new rent	Bg:6R>K
k:new starts	L3[:[UN
k:new subscri	ARQ:TXJ
k:new tell	6aDIXJT
k:new thanks	gBPHTD1
k:new trial	Da9@>:J
k:new visit	JUP/C5b
k:new want	8XMHJ_?
k:new we	'LOCOXe
k:new week	MGWV?JS
k:new year	NDu6GY/
k:new you	R?^:SKR
k:not after	WcF9:U;
k:not amount	X=FBm34
k:not apply	0LO_Y;T
k:not before	IH[K20g
k:not bill	>R7VWEa
k:not born	JUEA@?]
k:not by	bNkI)<A
k:not can	Q1GQJ3m
k:not cancel	B_j;7:D
k:not closed	2a68QjJ
k:not contract	O[QKVQ%
k:not cut	T4JK_BP
k:not dated	MG=;KAg
k:not day	GPWP:3Z
k:not debit	iJD:;KY
k:not deliver	FH=(ZcN
k:not discount	YQ<CHXO
k:not dunning	D-HGa>f
k:not ends	Ud@C*0_
k:not form	K:fO4Cb
k:not free	JCH64]Z
k:not from	=IdVI1V
k:not goeson	EmGGTA4
k:not if	K|+^LF5
k:not insurance	gb<=9?G
k:not itself	Y~":'N<
k:not lateby	PSQHI7R
k:not leave	OWaLSD"
k:not money	_,BPDn,
k:not month	[7k;IL?
k:not must	"?:gnGY
k:not new	8]aIAKD
k:not notice	QSO9GDS
k:not offer	6gBF@_>
k:not owed	S@>.jW8
k:not paid	~'24#<8
k:not pay	D88I~L9
k:not permit	GUTEC<W
k:not please	J^ZLJ5E
k:not premium	aI+QO?P
k:not price	]BW9>UO
k:not received	d1BUDFY
k:not refund	@cX>a@>
k:not renew	;x56a==
k:not rent	ROSR)CX
k:not send	7OCOcMP
k:not starts	fRF7=BP
k:not subscri	3c[<V@9
k:not tell	[DfA+IW
k:not thanks	UHa?<>Q
k:not unless	T>_P0XH
k:not valid	In=F+a(
k:not want	:%~LOE>
k:not we	i=]O1FJ
k:not week	OOFK^:N
k:not within	a>?K,YU
k:not year	PXO6WV:
k:not you	@TRUUOD
k:notice	Q;m@F?Y
k:notice amount	]LL9QMB
k:notice apply	_4?;NOX
k:notice before	Z)[H<E]
k:notice by	8@r?P7N
k:notice can	OZX=7@P
k:notice cancel	KQW=aJ2
k:notice dated	]:;@QE]
k:notice day	=7kDWH@
k:notice ends	?<aEX?S
k:notice from	?ISC:Va
k:notice if	XXVESI-
k:notice instalment	RZTLGN>
k:notice insurance	REE[<KP
k:notice lateby	I.T]H@Z
k:notice leave	F[3GHLX
k:notice money	iQOFE>4
k:notice month	H@h=:AO
k:notice must	3[cHAI2
k:notice not	M;PZS=X
k:notice owed	_8Z>aD(
k:notice pay	^5CM3A]
k:notice period	JQT]AI6
k:notice rent	a*_?4J_
k:notice send	IWM[>HK
k:notice subscri	IAVHELa
k:notice tell	a3Y6WVA
k:notice thanks	Ca<@N?W
k:notice we	Q3WPNLV
k:notice week	D2RGQJd
k:notice you	DZE;]TF
k:offer	"<7>4~7
k:offer by	19PW7m5
k:offer ends	/6T64ea
k:offer from	<=GGG]]
k:offer money	A7<MGf4
k:offer month	AgG<V:9
k:offer not	7S?>BeV
k:offer valid	A4FBJl:
k:offer we	B/<ISeW
k:offer year	AMMD?fB
k:offer you	KOa0EWO
k:owed	h?<:a<[
k:owed after	]aB:D?G
k:owed amount	lJD@HI5
k:owed before	LTYZGB>
k:owed bill	[7?;[E/
k:owed by	aR0AL9F
k:owed can	jX9)=:G
k:owed cancel	FG:>kJ3
k:owed closed	]7IG?B[
k:owed contract	_LOJLN@
k:owed dated	f;DDaC1
k:owed day	QWWX+OG
k:owed debit	OMK8HTY
k:owed deliver	S?H<8Qb
k:owed ends	G-aLgBA
k:owed free	K<DGNV]
k:owed from	d4<KN1Q
k:owed goeson	HaSEZD1
k:owed guarantee	>;XLeC@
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
k:owed notice	iHKFIF>
k:owed paid	+7F@yCI
k:owed pay	[1=<aS,
k:owed permit	JcPGPJ?
k:owed please	U<@/a?O
k:owed premium	BCA3WQb
k:owed price	?^Y8E:Z
k:owed received	]=DVHA5
k:owed refund	]8?b7>B
k:owed renew	?eJ7T=A
k:owed rent	]4TS6IR
k:owed send	I5Q-aAS
k:owed starts	U5C4TYH
k:owed subscri	PAS@aI8
k:owed tell	R-HaP7K
k:owed thanks	eCK=JG*
k:owed we	_DH:aH@
k:owed week	K4eC2Bc
k:owed within	@JH4Yg7
k:owed year	PVS_PB/
k:owed you	D;CkY4N
k:paid	AI7g{29
k:paid after	b9?TF?H
k:paid already	R6a>ZA=
k:paid amount	B?DY^BD
k:paid before	T+9OGPV
k:paid bill	R@W@PLY
k:paid by	bBAC];=
k:paid can	]A[>QBE
k:paid contract	LaMK@M;
k:paid cut	kCJD>FA
k:paid dated	4fNMUI;
k:paid day	ZQNGRG4
k:paid debit	+:DWo?I
k:paid ends	>aOaFB6
k:paid form	:ECQ^@N
k:paid from	PM<^P6H
k:paid if	MEHI^?R
k:paid instalment	aRB6GBH
k:paid insurance	7XBDNM_
k:paid lateby	NVOMH:Q
k:paid leave	I9F_HDX
k:paid money	T?=HQ<_
k:paid month	fM?OLA8
k:paid new	PFJaME:
k:paid not	[I57f9A
k:paid owed	g;>]6DF
k:paid pay	?@DOh=K
k:paid please	BKG6a>U
k:paid premium	L<?^BE]
k:paid price	fFKFMK:
k:paid received	HDK;dH:
k:paid refund	?FNeDMG
k:paid send	X@Ia9I8
k:paid subscri	BY_PL=6
k:paid tell	E8;VaGO
k:paid thanks	BJD-nD?
k:paid we	M<2gWM7
k:paid you	JC4ba7;
k:pay	u38aiJ0
k:pay after	LD1aMJJ
k:pay already	R=IOX;S
k:pay amount	L8<PcSE
k:pay apply	aEASK<D
k:pay before	p;23PT"
k:pay bill	Q1BQU=R
k:pay born	ICKY@L[
k:pay by	~1:@QL"
k:pay can	w,HPM;#
k:pay cancel	1=g=k5:
k:pay closed	s?C@2EA
k:pay contract	]UKGMH4
k:pay cut	fKQFCJ=
k:pay dated	>%;nHSM
k:pay day	r)CH:DU
k:pay debit	#@Q2~FE
k:pay deliver	S>EP^9@
k:pay discount	G>B9aX9
k:pay dunning	n@E3LD2
k:pay ends	aT?^H*"
k:pay form	V=SaK><
k:pay goeson	BS><cSK
k:pay guarantee	X8IUQKD
k:pay if	JH?XTCW
k:pay instalment	zDK@6??
k:pay insurance	0?:TdcV
k:pay itself	29V@n>X
k:pay lateby	r@6A:M@
k:pay leave	HEOQdK.
k:pay money	g<7UVH=
k:pay month	M:Ci7[B
k:pay must	w7@EI=9
k:pay new	Y:H_O;<
k:pay not	UN.KQZJ
k:pay notice	XDUW/NP
k:pay owed	Y=HMWS,
k:pay paid	#W@ha?Q
k:pay period	.ILsEH7
k:pay permit	9GLEaIT
k:pay please	m+DGL??
k:pay premium	TL8D?iD
k:pay price	P^F?/TQ
k:pay received	EBKEk=8
k:pay refund	QIITRK?
k:pay renew	U:EPV[A
k:pay rent	f147HGa
k:pay send	c8<TF=S
k:pay starts	MGCTZ;N
k:pay subscri	bDSKK=1
k:pay tell	X.LQBNV
k:pay thanks	U<G3XIM
k:pay unless	ZBUHRC@
k:pay valid	i@>E8EG
k:pay we	a/8QYFQ
k:pay week	Y5Hf6N8
k:pay within	h3L=HNH
k:pay year	V<RBJDa
k:pay you	a9-qEIE
k:period	SJZQL=O
k:period after	>NdQTM>
k:period already	b=9XFHF
k:period amount	mA;=F>N
k:period bill	J@P:]JS
k:period by	OVMPJ>L
k:period can	^EaIBN>
k:period dated	W9Ua3JT
k:period day	JS@KYFL
k:period debit	Q;TGUJO
k:period ends	V3vL6A,
k:period from	a]V41?F
k:period goeson	LaOD=EQ
k:period if	C/iQNEN
k:period insurance	CvR?'F-
k:period lateby	S5I>6G^
k:period leave	P:gHNN?
k:period money	N5-W]5R
k:period month	BInSNJ*
k:period new	LMYBZF9
k:period owed	d;OV<F5
k:period pay	ZZBW7FA
k:period price	RL]HMI7
k:period renew	RQY@>Y6
k:period rent	a9SZ4H9
k:period starts	R:XLMDU
k:period tell	k;HKDJG
k:period we	_8RRFV=
k:period year	L=Y_LMB
k:permit	2~M3>8K
k:permit after	RaDRBD3
k:permit apply	BMIA=Ed
k:permit before	8IYCXLU
k:permit bill	PVCC@[B
k:permit by	aeET"-;
k:permit can	Km>JDF0
k:permit cancel	q46[1B5
k:permit closed	?GcK@FY
k:permit day	5gTC5@M
k:permit ends	BxF7D?'
k:permit form	?LMS7@a
k:permit from	I[M1+7V
k:permit goeson	JIdHPJ?
k:permit guarantee	?gOFCE7
k:permit if	9KM<K_P
k:permit insurance	0XS90Aa
k:permit lateby	@dYDX?*
k:permit leave	=[QA8FV
k:permit money	8?CJc1]
k:permit must	fAa;:U+
k:permit not	<gK=DIK
k:permit notice	ThMHDJ3
k:permit owed	Hi98R>:
k:permit paid	5FD9VHc
k:permit pay	R8A;JVb
k:permit period	;R?9LEd
k:permit please	i^BE7C8
k:permit premium	NVM*X7J
k:permit price	<AHHHaX
k:permit renew	b2N?USN
k:permit starts	>bFKYE-
k:permit subscri	8UBa2JL
k:permit tell	7W^B:aQ
k:permit thanks	9BMISMb
k:permit trial	Ja=D>9N
k:permit valid	Dl?AU.A
k:permit visit	A>VJBIc
k:permit we	5TaZ@V;
k:permit week	aKBJMK?
k:permit year	IQU5O=W
k:permit you	VaN?E8H
k:please	qKA=E@[
k:please after	HBHEdDI
k:please amount	d:Q=XH4
k:please apply	7sCHCE.
k:please before	qSEC"-H
k:please bill	=OY<RC[
k:please by	l5ID"3d
k:please confirm	9XLZDGW
k:please debit	PQKJ@FW
k:please dunning	^^@KEK<
k:please form	3YGV3<f
k:please from	A<aDHH^
k:please if	J:aU=LX
k:please insurance	VWDC;KU
k:please itself	gJLFBM?
k:please lateby	oOO-?D@
k:please leave	Y898SBe
k:please money	]>8i(BL
k:please new	QfEG2AL
k:please not	)DSV|6I
k:please owed	:GNAlK=
k:please pay	~F>%=C)
k:please permit	K?IZSKM
k:please send	V@LA4Jb
k:please tell	6FPCKMi
k:please visit	_bC@<D5
k:please we	aaOP<74
k:please week	]MV=9?E
k:please within	kSWS*@+
k:please year	GaJXUA3
k:please you	NLR?F]R
k:premium	lDD>ZM;
k:premium after	^6DIT[@
k:premium already	6U9<-Tc
k:premium amount	@@HJaCW
k:premium apply	LUUNDY<
k:premium before	R=FU4[H
k:premium bill	Y>E<WC@
k:premium by	KS?aHa-
k:premium dated	N_HHQK8
k:premium day	LMMC4Ca
k:premium debit	R@^DaN1
k:premium ends	lB?ND?A
k:premium from	G:cGF@]
k:premium if	W9Y0KRQ
k:premium instalment	TLLDaI>
k:premium insurance	[,?>^AR
k:premium lateby	cU3;VC8
k:premium money	cOPDOB2
k:premium month	RWFIRU9
k:premium must	_8K2VX/
k:premium new	FPhU/E1
k:premium not	s+5%YQL
k:premium notice	g>HLCLF
k:premium owed	W-JTa>"
k:premium paid	Aq@;F5D
k:premium pay	n2IGJI<
k:premium period	lQHEH>"
k:premium please	sAX62B0
k:premium received	aSP>CDM
k:premium refund	N=CPc>.
k:premium renew	]KOB9GO
k:premium starts	_LSDCA;
k:premium subscri	Z::DcC-
k:premium tell	XFR<JYO
k:premium we	H*SZXML
k:premium within	EALHEGb
k:premium year	[.UA]N=
k:price	FJS8;nV
k:price after	P[KF?X6
k:price amount	c?=a%>A
k:price apply	O]FBT>K
k:price before	P>JF]EJ
k:price by	E:M5<w?
k:price can	aMHLCXB
k:price cancel	cCEK6JT
k:price contract	J9^JRFM
k:price ends	6CcB=^L
k:price from	E_fV0;8
k:price goeson	C5SHCDb
k:price guarantee	;ScIIU0
k:price if	ZX:=:^N
k:price money	YK]1C0d
k:price month	BWVFLZ9
k:price new	AcWK<P3
k:price not	AL9?GSf
k:price offer	C>JHUbB
k:price owed	_?JZDHC
k:price paid	[ALX:HL
k:price premium	_SVH@G;
k:price rent	<QIJbJP
k:price starts	AQRHaX4
k:price tell	a]8@=I[
k:price valid	B>LHH^P
k:price we	HA_VCaE
k:price year	CUXF=[A
k:price you	NVQ.IJW
k:received	9:>Y~=B
k:received after	X?G4:Y]
k:received amount	ASAQdA=
k:received before	G.YIbOD
k:received bill	F>[1dFQ
k:received can	U>WE@HW
k:received cancel	a??X?IM
k:received contract	^=AM;O_
k:received dated	T:Z<BKb
k:received day	^S08>PZ
k:received debit	3K[:c@Z
k:received form	F6AJU?c
k:received from	8A<CrGG
k:received if	=fK8WB4
k:received lateby	A9X;TaP
k:received money	S'>kQA=
k:received month	WaVB5J7
k:received must	a?MKBLT
k:received new	YCG9CR_
k:received not	R[TSJ45
k:received owed	=TERbE+
k:received paid	=9GQfCO
k:received pay	ODERW?M
k:received please	ZW@X@D?
k:received premium	TQ6:aC7
k:received rent	D8RXEL_
k:received send	=BFYaN;
k:received subscri	WHFFUI@
k:received tell	T<O,e?U
k:received thanks	XNKOT8"
k:received visit	8[OF^K>
k:received we	I?aUI<P
k:received within	iQKA@JA
k:received year	TG8ISCX
k:received you	80@Y{FA
k:refund	&E9~AAK
k:refund amount	@8;rN@2
k:refund bill	>aGH^4%
k:refund by	FCAqG2*
k:refund can	W:aR<^7
k:refund dated	D=Km-I;
k:refund debit	W7ITO_1
k:refund from	CaCb7G4
k:refund goeson	B>DBXFa
k:refund if	8TLh7GE
k:refund instalment	?EHYZLA
k:refund insurance	CENY^L=
k:refund itself	X8J_EB.
k:refund lateby	D;Da5OZ
k:refund money	"J1y=4_
k:refund not	6QMCa[Q
k:refund notice	6HKiCKR
k:refund owed	X?@R;KV
k:refund pay	I<<jC=@
k:refund premium	U?8U1Z]
k:refund received	6NCS]a7
k:refund send	7?G][D@
k:refund subscri	,0LKG<o
k:refund tell	RXLS?IS
k:refund we	a>RaB5*
k:refund within	B^WD=MP
k:refund year	MML[PF3
k:refund you	H<Oz61<
k:renew	3a~5A9P
k:renew after	CmHK>K7
k:renew already	S@RKDHX
k:renew amount	S>^:KA<
k:renew apply	CW>KBNY
k:renew before	/_aG5O'
k:renew bill	d8TA0K_
k:renew by	JIj4BDN
k:renew can	3r?DO=E
k:renew cancel	]HZ?1K>
k:renew closed	CaTMJDI
k:renew contract	X[WC<D*
k:renew dated	-bY>@DU
k:renew day	;XaGDEH
k:renew debit	RIaE7H:
k:renew ends	;WSEMEL
k:renew form	?R6;^:Y
k:renew free	DiLMEL5
k:renew from	.gU;T95
k:renew goeson	O@aLFMN
k:renew guarantee	HbZJ6J7
k:renew if	MjG</:R
k:renew insurance	XF[@/GV
k:renew itself	:5~ED@F
k:renew lateby	7/wH;H3
k:renew leave	?FPJ]FL
k:renew money	MPl&J(@
k:renew month	@)rC->W
k:renew new	?LY9P?V
k:renew not	C~5=-=5
k:renew owed	V_FX2G5
k:renew pay	hR;Y+>2
k:renew period	F@iFHK6
k:renew permit	Td>JGL?
k:renew please	YTUD6?@
k:renew premium	MFb8[?(
k:renew price	+@gS-:a
k:renew rent	:GaJ?KV
k:renew send	FaO;9EK
k:renew subscri	U=CD_BO
k:renew unless	>/WAE?g
k:renew visit	aAP@2AU
k:renew want	BLdLKM5
k:renew we	<Gc-V7R
k:renew year	@"tJ@E]
k:renew you	*Zh1W6F
k:rent	_kQ7I7@
k:rent after	F;RTZJR
k:rent already	N^QHBK?
k:rent amount	_AA4,Ak
k:rent apply	hURD=H4
k:rent before	Q^OMEA>
k:rent bill	g?[F?K3
k:rent by	HdZN@?%
k:rent can	0lED>FL
k:rent cancel	[d7?MJ5
k:rent contract	C[UE2?O
k:rent dated	BhOCKLG
k:rent day	aGLB8?Y
k:rent dunning	_?<6LGU
k:rent ends	JYZHQ;/
k:rent form	KSL<R:U
k:rent from	J]Q9SAF
k:rent goeson	HJZ@X@K
k:rent if	A"wRQJ9
k:rent insurance	<TiK?M9
k:rent lateby	[L=@SJR
k:rent leave	9i4F9J_
k:rent money	XPJA[?5
k:rent month	FQhI+CL
k:rent new	OK9P,Bg
k:rent not	OWOMX?>
k:rent notice	Zd<>?F?
k:rent owed	}GH.,BB
k:rent paid	>KTYOKW
k:rent pay	K[L2c=-
k:rent please	WKZ6OFJ
k:rent premium	fAUE>K>
k:rent received	bKUJ@GH
k:rent renew	65vC6DM
k:rent send	;NUBeM=
k:rent starts	;m>9U;@
k:rent tell	AQaHQLA
k:rent want	a;HUFLA
k:rent we	2QMFb:Y
k:rent week	@PGBaHQ
k:rent within	MBbOIOF
k:rent year	WLa6SB7
k:rent you	ScV>HA=
k:send	C;AsIMR
k:send after	cPF@<DP
k:send amount	Q6ObDQ,
k:send before	Db?=GVP
k:send bill	R>cER@8
k:send by	TRA=?<a
k:send closed	T<O]Da7
k:send dated	WTNZ9U:
k:send day	L4YZSS5
k:send debit	M;^YASJ
k:send dunning	Y<JPVGG
k:send ends	DNQVaW7
k:send form	I]JI7TR
k:send from	ZBHB8V^
k:send if	98=LT?l
k:send lateby	B;Bj2QE
k:send leave	;Ia=XG@
k:send money	Z(=l=Z(
k:send month	WDa6;Ec
k:send new	JLdK9HH
k:send not	EU2[:2c
k:send owed	78N.i@V
k:send paid	;@EW-Di
k:send pay	T3CP_:0
k:send please	S1W]KDF
k:send premium	W8@[;V=
k:send received	^[CZ2@7
k:send refund	B=Kd?HX
k:send rent	?9a_GGA
k:send tell	NIaDPGH
k:send want	LYBFaM<
k:send we	TCMR?NY
k:send within	7Q]BP;_
k:send year	BCEQN=a
k:send you	?8DnHRO
k:starts	B]>;?Og
k:starts after	NJOF>E]
k:starts amount	58GCWBi
k:starts by	OA8+N)p
k:starts can	J%GBRXg
k:starts cancel	6MP;46d
k:starts dated	;WEAaHA
k:starts day	[ORT;@G
k:starts debit	JBMEBNa
k:starts ends	0wJ51:J
k:starts from	YV<EASW
k:starts if	OL5@KEk
k:starts insurance	Ij?GDH8
k:starts lateby	EXA:H3]
k:starts leave	<XVJ]A>
k:starts money	UOO=4VT
k:starts month	HSc9PA@
k:starts new	7A^J<ZU
k:starts not	TBdGQ1J
k:starts owed	O>SFOH[
k:starts pay	4LC^PC]
k:starts period	h6MQ;II
k:starts please	=8XFBDe
k:starts premium	]R=9A:Q
k:starts renew	HA>MFLh
k:starts rent	0_C=KB]
k:starts trial	9J^A:SX
k:starts we	a7CQ09Z
k:starts week	OL?PRWI
k:starts year	EOKH_Y<
k:starts you	HQM_Sa1
k:subscri	D^i@H9E
k:subscri already	>IbIDI:
k:subscri amount	_JS0E4O
k:subscri apply	89F<lDH
k:subscri before	JY9@N<b
k:subscri bill	A9a>RDT
k:subscri born	=LGbB[@
k:subscri by	V=VBQDU
k:subscri can	F@gG8EQ
k:subscri cancel	bDJ6aM4
k:subscri closed	Y^WA*=B
k:subscri dated	EIRGICc
k:subscri debit	]n:D5A.
k:subscri deliver	F;MX@E]
k:subscri discount	ZILFDZ?
k:subscri ends	GTMJT9J
k:subscri form	8UbU<G:
k:subscri from	#_^0D2Z
k:subscri goeson	@>pL2BH
k:subscri if	QKY@U@B
k:subscri instalment	HDF?aDS
k:subscri insurance	<kDRP>1
k:subscri itself	98]HSJT
k:subscri lateby	><p<T=%
k:subscri leave	>cB?SBG
k:subscri money	caXO.,,
k:subscri month	aVUD8V"
k:subscri must	R:@C>@d
k:subscri new	KVH8WFT
k:subscri not	EqR0C8@
k:subscri notice	bEWJ@KI
k:subscri owed	OUQ[IA4
k:subscri paid	YPC+HDV
k:subscri pay	[f@(K79
k:subscri period	<ALUaED
k:subscri please	Q[aE>J7
k:subscri premium	PNX8UAH
k:subscri price	TD81T^]
k:subscri received	=CR]SNC
k:subscri renew	Q"m1B<Y
k:subscri starts	5TYJZD6
k:subscri tell	bHP1G?U
k:subscri valid	>rJAF7%
k:subscri visit	J^[X;:A
k:subscri we	VQ[8WR:
k:subscri week	V8kHCI@
k:subscri year	<aiJ6B@
k:subscri you	7OaXN2R
k:tell	7GdJQH_
k:tell after	RKUW=a;
k:tell already	F9ESUB]
k:tell amount	i,I1FSL
k:tell apply	JK]JPY7
k:tell bill	_DBWUD,
k:tell by	"/fNFRp
k:tell can	T8GZb=9
k:tell cancel	X2sCCK0
k:tell closed	4B??bXa
k:tell confirm	>8UAQEc
k:tell contract	DS_[LK0
k:tell cut	g@HG>JU
k:tell day	IAfEHBO
k:tell debit	RRW7S<G
k:tell discount	_>DITS:
k:tell dunning	EA_X>a@
k:tell ends	jLH0F6Q
k:tell form	O0VTW@R
k:tell free	>]NICaA
k:tell from	9Q^HEJY
k:tell goeson	N7URGaG
k:tell if	VRKc9<B
k:tell instalment	UF?B[I?
k:tell insurance	VTNAUK<
k:tell itself	UZTLBK@
k:tell lateby	6@aBhC@
k:tell month	IPdE@FD
k:tell must	+;qOL>T
k:tell new	QNQ]JD?
k:tell not	5H_WGKS
k:tell notice	:/mGHH[
k:tell owed	e7_7;CN
k:tell pay	ZA="[QX
k:tell period	_?EP?MY
k:tell permit	=>VEQFg
k:tell please	O2VIXSK
k:tell premium	r<FD:H3
k:tell received	LJU8cQ3
k:tell refund	3MKn8I:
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
k:tell you	NN;OHCf
k:thanks	W:;5p5S
k:thanks before	MU=8Q<^
k:thanks by	E8B>KCg
k:thanks from	7BDAnAE
k:thanks money	T1=*e.C
k:thanks new	V:H@N]H
k:thanks not	W4==fD>
k:thanks owed	RcBEHI:
k:thanks pay	DGL;iHC
k:thanks tell	8QYTXI=
k:thanks we	0_N/h6?
k:thanks year	3ZHVLEQ
k:thanks you	N<C<aAa
k:trial	-ap1"WT
k:trial after	Q]9F<?Z
k:trial before	=aRDGX9
k:trial by	8]^DCJ;
k:trial dated	GjIKFI9
k:trial ends	;LX@<]D
k:trial free	D=r82O2
k:trial money	:f:50^W
k:trial new	?iYFCC/
k:trial not	SYH>8TM
k:trial owed	<Y6=87V
k:trial permit	CdWOJK:
k:trial premium	ROXEB?P
k:trial we	VOT8S9H
k:trial you	IQa37OP
k:unless	Q9l98RU
k:unless bill	7VYJaLB
k:unless by	F9^@PFY
k:unless can	Q[BT@FO
k:unless cancel	a/<D1Ao
k:unless dunning	dJGJJLC
k:unless goeson	M9d@JZ/
k:unless if	K@hVNE3
k:unless month	V;fHHJ<
k:unless must	=c?<JER
k:unless not	:XaC>LE
k:unless renew	B9rH<C1
k:unless tell	J.XGWIX
k:unless we	aQa6+0E
k:unless year	aF]GEJ9
k:unless you	D?eD-bJ
k:valid	&x>.,dI
k:valid after	:dTG=Q7
k:valid already	?SRJGZA
k:valid amount	aXJH8??
k:valid by	,}J7Ai"
k:valid from	BjC:@9L
k:valid month	VFFT4QV
k:valid new	FENGEVa
k:valid not	LI9;LRa
k:valid offer	B>G]DZE
k:valid pay	j;JA4FU
k:valid please	DgPMJN7
k:valid renew	>W^JFL@
k:valid we	;_CJ[W6
k:valid year	:^NC=?S
k:valid you	Hl+N3T?
k:visit	EW?>IPe
k:visit after	WOSIZJ9
k:visit already	E9@@W@f
k:visit amount	H8GMaYI
k:visit before	JW:>8YR
k:visit by	OIJX2aE
k:visit can	8LFF8Fk
k:visit cancel	AY7X0EY
k:visit closed	]8?LFGa
k:visit confirm	F@HHRJ^
k:visit contract	?PZJAJR
k:visit dated	R1>OR@a
k:visit debit	GYGFR?U
k:visit ends	[R<5DET
k:visit free	:N?FFTZ
k:visit from	AQVI>VT
k:visit goeson	9=_GO?^
k:visit if	RaX<MO:
k:visit lateby	ZWSB3AM
k:visit leave	W;CKaDM
k:visit money	gHD;PR'
k:visit month	I:^MRYJ
k:visit must	<?P;DEj
k:visit new	OO>a1@Q
k:visit not	NSR9@TN
k:visit notice	D:hNKLE
k:visit owed	@_V;C@Q
k:visit pay	a6HJONI
k:visit permit	@9_F?I_
k:visit please	3WGB<>g
k:visit premium	U97V5k6
k:visit price	gENACJA
k:visit subscri	XaLD>BK
k:visit tell	BQR>NC[
k:visit year	K@REM]K
k:visit you	EKL@WKZ
k:want	JUuF;A<
k:want before	_HJ9EPO
k:want by	rFS)JM0
k:want can	F6STDBe
k:want cancel	@KlDMF*
k:want day	>M8FAKj
k:want ends	E9c=WZ*
k:want from	=UXKGHQ
k:want goeson	AuAA6T'
k:want if	Z5>C=Ij
k:want leave	(%~QCD#
k:want money	mQ<TE.,
k:want month	NeK<8F6
k:want new	Ja?FCXO
k:want not	KAlP*:P
k:want pay	]LFTL6+
k:want please	MIU<>Da
k:want renew	T1tFQ=%
k:want send	;9YIAbL
k:want tell	:_T6OFM
k:want we	VT[OQ>*
k:want week	?VYMDL=
k:want year	2d<S]Z,
k:want you	FaaADCA
k:we after	^D]L+EP
k:we already	N.RHm;5
k:we amount	HYVHX7D
k:we apply	[?B;>@b
k:we before	]Ba,8LW
k:we bill	M"O0jSA
k:we born	=EFCECg
k:we by	j3d45C]
k:we can	aMR</_E
k:we cancel	gL8QFGJ
k:we confirm	#TC'tQ;
k:we contract	VeN=@DB
k:we cut	W<>RT:R
k:we dated	GDIR[<V
k:we day	QGRCR?X
k:we debit	A#S.p=]
k:we deliver	>AWAHSa
k:we discount	fZ?H:PC
k:we dunning	aX@U2T.
k:we ends	^GFa2JH
k:we form	REUK5XW
k:we free	58L:acO
k:we from	E1a4[Na
k:we goeson	IDoADN=
k:we guarantee	JJQIaB>
k:we instalment	Ca<6PJT
k:we insurance	7bZ.YU:
k:we itself	Q9SIaJ/
k:we lateby	OPK8RLT
k:we leave	cV*"MVM
k:we money	d9P^VG"
k:we month	W=i2OIH
k:we must	i<f8%OH
k:we new	^IG-ATZ
k:we not	eeOA<G:
k:we notice	5Ea9N:_
k:we offer	WU<0RRM
k:we owed	K9Fai99
k:we paid	S3M[S7B
k:we pay	6-:~CLJ
k:we period	dEVG?M?
k:we permit	PeCEQF6
k:we please	kBO=;KN
k:we premium	X5<[PBU
k:we price	3ZWCI_O
k:we received	a9A=a9X
k:we refund	J2Ed?TR
k:we renew	-"~E>6a
k:we rent	BPiYBN<
k:we send	;+W{<Q@
k:we starts	MK;L6aX
k:we subscri	OY:QGa?
k:we tell	9HaRELZ
k:we thanks	L]<WMND
k:we trial	M_JABW3
k:we unless	P?h=9AW
k:we want	QFDUT[>
k:we week	OUT8QQC
k:we within	ZIK]GQ?
k:we year	CGaKKBX
k:we you	JN:YZTL
k:week	@P]FIQP
k:week after	L>KVV@T
k:week already	53dDAS^
k:week amount	C>CiQA3
k:week before	PPc;J4E
k:week bill	F?ZJUJR
k:week by	PHTK>TQ
k:week contract	HU_KFN=
k:week ends	C_P8RMF
k:week from	[aPL7KE
k:week goeson	WXUNEM:
k:week if	HJJ@MTa
k:week instalment	RIM_>F=
k:week lateby	RbJ?5T)
k:week money	HNQKUY;
k:week month	X<NJBNa
k:week must	5aHDU_8
k:week new	G>Q?fJI
k:week notice	=DUDMEX
k:week owed	9>FVS=X
k:week pay	A-QeQ=O
k:week premium	RX?GKIU
k:week price	E8TG<aP
k:week rent	M=QCbG@
k:week send	9bMYGLA
k:week starts	I1MGWU_
k:week subscri	L2cF4IZ
k:week tell	DLYI4QZ
k:week we	AIaQXFG
k:week year	@?]YHMT
k:within	V9IVJUV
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
k:within we	U.c>8A[
k:within week	E>U_a<F
k:year	CXcAFE[
k:year after	EX_@YS+
k:year already	JZB>YBS
k:year amount	b;8U-5d
k:year apply	YaCT@G=
k:year before	EBlFQ9J
k:year bill	Q?J0PaP
k:year by	HWP<5>c
k:year can	HPaN;OM
k:year cancel	4=lE7CJ
k:year closed	MJYD7A[
k:year contract	.PaYCGX
k:year dated	?PRYFCU
k:year day	=a=8HXO
k:year debit	ZTHJW25
k:year dunning	QX]I@ID
k:year ends	2qPJI1E
k:year form	aKHVK@I
k:year free	O;=CMU_
k:year from	QWc3EQ;
k:year goeson	K9wO5F)
k:year guarantee	VL0BWRM
k:year if	RF^LRK=
k:year instalment	=aSb6C=
k:year insurance	RSX5@MR
k:year itself	TFhBBE2
k:year lateby	EKbPKN?
k:year leave	RLQaBE?
k:year money	c.XARGL
k:year month	LYb<(@K
k:year not	7SlI3LP
k:year notice	@1l>WJF
k:year offer	8CFE>kI
k:year owed	XJY7QP@
k:year paid	GMFF?Hb
k:year pay	RV9G4;k
k:year period	bLIO8BC
k:year permit	0dX>ZFE
k:year please	GRbY3AM
k:year premium	c4aMLO=
k:year price	ZaGFV=2
k:year received	K?_VQE?
k:year refund	7CIF9Bg
k:year rent	P[[O5F@
k:year send	eQ<NE7F
k:year subscri	ZMa84FL
k:year tell	8HvGE0P
k:year thanks	F<aH7EZ
k:year trial	KG8ED?e
k:year unless	a'GTBGa
k:year valid	OnIFB:2
k:year want	YF]?89N
k:year within	C<dMD[;
k:year you	1cZQCOK
k:you after	<uACT4B
k:you amount	dO7QHFD
k:you apply	AH<aJB]
k:you before	T]9b=K?
k:you bill	_6R<a>G
k:you born	8FQOJaT
k:you by	8OPl8WL
k:you can	>XVGHHY
k:you cancel	-IX?w2A
k:you confirm	@<Y1A]d
k:you contract	OcQ7H;I
k:you cut	]L<@:aU
k:you day	TVI=R=T
k:you deliver	6SVfAR@
k:you discount	CQa@aEC
k:you dunning	eH+@S=U
k:you ends	DmKDTA9
k:you form	KTW:Wa6
k:you free	1aM"FH]
k:you from	1E<]N[_
k:you goeson	9]]QWF1
k:you guarantee	EaA>UTM
k:you if	MaNPDEF
k:you instalment	SLJS^=6
k:you insurance	_ZW8DN>
k:you itself	SCT3b5H
k:you lateby	Yd@PEF?
k:you leave	.VaGIKQ
k:you money	Z,5~JS1
k:you month	@V^IXAB
k:you must	PeJ7NDL
k:you new	:AfBbGS
k:you notice	?C]DL9^
k:you offer	EMEH:gK
k:you owed	Y-CLWJV
k:you paid	5(Nhk7C
k:you pay	eF9DbN6
k:you period	SDlIH;E
k:you permit	YUS?CLA
k:you premium	W6MUTV:
k:you price	Hg;2FI_
k:you received	0YAmCES
k:you refund	2TCiQ@B
k:you renew	/]T4M1]
k:you rent	JfS>F=C
k:you starts	0KEUUM]
k:you subscri	REaDR2I
k:you tell	9MSK[OQ
k:you thanks	@WDKb9L
k:you trial	"M~:"K,
k:you unless	BhJB6NH
k:you valid	HaY9B&H
k:you visit	:?IN_Fb
k:you want	BKl??DO
k:you we	@TNYPBS
k:you week	V_V66RD
k:you within	;IFae>I
k:you year	:]XONII
ka	<ZWE?GP
kaap	SHA:YAN
kaap mutual	SHA:YAN
kaart	Hl>=*Z;
kaart ⏎	?f<IAC@
kaartje	@XNGDYJ
kabel	FCP<NDa
kade	H=HRZZJ
kaffee	DQB?Q[O
kaffee und	K?CDU]I
kalender	8<<TV[M
kalenderjahr	X>J@>G[
kamer	Ce>FVI9
kamp	W9=<1=a
kan	]4_BBFR
kan de	X=ZH?LT
kan niet	cQB=7IP
kan ook	d?TJ?MH
kan t	94kC=Y:
kan tot	X"gVH3I
kan via	dI9ELM;
kann	XQ8M>U[
kannst	B8;GkK>
kans	QAaLDK@
kantine	;:PBFBd
kanton	JRC==>a
kantoor	UQIX>DN
karim	[PE0K6W
karim ⏎	QKN;a?=
karoo	XHYXDT=
karte	5dFCdP;
karte .	D>SWWHR
karte ist	BjFK?H8
karte ⏎	HcGHRF:
kas	QRL:PDP
kassa	X[N8>X7
kasse	O3/>C4m
kasse ⏎	a>F>;CV
kassel ⏎	VOR:MRK
kassenwart	Z9A=aH/
kassenwart ⏎	UB<AaJ;
kassenzeichen	u>A?5C6
kassenzeichen ⏎	q@BC2D:
kassierer	e?BAOF9
kater	ZUE8S>C
kauf	fYBU3HC
kaufdatum	?h@?:<=
kaufprei	^BAOL;;
kaufprei ¤	[JK<RFL
kaufvertrag	fJN=AFJ
kaution	OQBa?8.
kd	OXPWQ:8
kd ⏎	T[H>YBA
keep	KeU-PEI
keep a	UcOIDJ;
keep it	NcE>H=M
keep this	+IEObR^
keep with	EkIH;A0
keep you	AlMU;>.
keep your	hOX5%UL
keeper	FPGDCGa
keepsafe	LTC@aK=
keer	gRAAT@6
keer ¤	c=JFSKH
kehrung	a@BA8GW
kein	aIT>*UM
kein lastschriftmandat	fGGF@HD
kein sepa	lMMH6MI
keine	Dk;LMDK
keine aufschiebende	dLLM<OJ
keine kündigung	<ObK@J<
keinen	aWUF:H5
keith	<@aMF[O
keller	j?67:PS
kempen	]R?GPEE
kennzeichen	jP883@P
kenteken	@gE9O<N
kenteken r	=aGHYJD
kept	IaI3E-^
kept for	?fTI>J;
kerbrat	IXB5YSM
kerbrat ⏎	DK??SYa
kerk	DO;>UZO
kerosene	HIL?bEI
kerstbomen	B>@<P=d
kervella	GBVL@^@
kes	_CNRDa;
kessler	A@[D=aY
kettle	PAPLS7a
kev	8OW:aa>
kevin	YaTA<S5
key	IN<8]BV
keys	Fq@AXB9
keys .	9eJCXW4
keys are	PaOKBK;
keys on	;hD@<AN
kfz	X?ODOAR
kg	FY7TSS3
kg ¤	K2F2^ZA
kg ⏎	XR:^=P2
khatib	?LaKVLO
kia	@JZQ=aH
kia ora	8J[R@aH
kid	aVG;;:K
kids	7IR/KeM
kiel	]D</.;U
kiel ⏎	NEO@KHa
kies	I^7;SBW
kijk	<?[KG]?
kijken	JT<KDM_
kilo	.G[C=Ca
kilowattstunde	6Qf;=<E
kim	g?IC9DM
kind	Mj@PM08
kind :	gKLAALG
kind regard	5SA=aGX
kind ⏎	An<>8A4
kinder	3UJC]>S
kinderen	;QM75aT
kinderopvang	a8;8[>9
kindly	mJRET8-
kindly let	m<S>9I?
kindly pay	eGNNELI
kindly remit	bHNL@NJ
kindly settle	kDID:JD
king	P8O96bG
kiosk	=SU]CU8
kirti	a[IACE9
kirti mandir	a[IACE9
kit	J9KXWRN
kita	PM@+^:M
kitchen	OI7BDfG
kitchen ⏎	?HE:7]Z
kl	oF>8'?Z
kl ⏎	bWCA9GK
klaar	P>MU=HY
klaar .	Y4JE1Ra
klachten	@GVGUIX
klage	YIIU>H<
klant	PRK=NTG
klant :	9GPYbNI
klant ⏎	X0Q6T;O
klantenservice	NAP>QGY
klantnummer	S<APWFE
klantnummer ⏎	P@FJZFG
klasse	INHOJ@X
klasse b	a>JDFKX
klavier	_RX9<@=
klein	fWGH9J:
kleine	>NaAP^+
kleine lettertj	PQKLZL?
kleingartenverein	QX7U3=L
kleingartenverein sonnenhang	I:Ba=D[
klick	ROf<;G<
klinikum	PVG3aB9
klm	VPHE7G[
klm ⏎	RRLE9H]
kloofnek	TCH>WJV
kloofnek primary	VEI>WKS
klopt	H@UXTKE
km	aHE@a.M
km h	eIH=I?H
km ⏎	]YP9RA)
knee	M:W:a<R
knie	@DQKSK[
knock	Z[?K3X/
know .	]3PR>XP
know by	"BQ59Ox
know that	MJBAdEH
know where	K?RB<Ld
know you	LaFX<S5
know your	b9T@[L4
known	9[U^DMI
koffie	=aOA98T
kom	TT>61VX
kom lang	Na;LG]8
komen	EL3Q[Pa
kommen	Z#n@<X?
kommen sie	E4_HFZR
kommt	EMQb@?N
kommt am	Z3KTGQK
komt er	dQOF8IE
komt op	Y5XA@=S
konnten	aIIU>MH
konto	Z-8sS>%
konto .	F<Cv;1+
konto ab	GFE6jD@
konto abbuchen	fNMK<OM
konto de	.BAQnKB
konto ein	MRZ8WI9
konto ist	eBAANK;
konto ⏎	J:TU:J^
kontoauszug	5G=7EBp
kontoauszug ⏎	A@BD9Hf
kontostand	a7=63E^
kontostand ⏎	Y;?<<FZ
kontrolle	@1U5U9j
koper	[VK9KJF
kopie	U9V,X?Q
kopie für	LEKC]M@
kort	K?E4ad/
kost	R;a/Q3V
kost ¤	NNU:[<0
kosten	UI9[G5T
kosten daarvan	dMJM?OI
kosten te	aMJNENK
kosten ¤	XPD_>B1
kosten ⏎	ODHc7G6
kostenfrei	FCIFHCa
kostenlo	8L^HARW
kostet	W@a+K'S
kowalchuk	FV:_aC%
kowalchuk ⏎	RZ@?_:4
kowalczyk ⏎	J@YESLY
kowalski	Y<Q:KD[
kowhai	I>]BGIa
kr	s@%MI""
kr ⏎	c'/QX-)
kraamzorg	BUYPXK7
kraan	aBWP9EC
kraftwerk	OW7FOGZ
krankenkasse	>#EXb-P
krankenkasse ⏎	K=CZOCT
krankenversicherung	RBGN5Ja
krant	AdJ9S=C
kreditkarte	C^OAUE>
kreeg	DH@?eKW
krei	aYLI@K;
krijg	HHCaOU1
krijg je	6KFaVV6
krijgen	[>NQ7FO
krijgt	']=pAXG
krijgt daarover	E?OKPN_
krijgt een	jAI@AMB
krijgt nog	KEH_>MH
krijgt terug	=KLcDII
krijgt u	4_KMVWI
krijgt van	Ie<Q2EJ
ks	QUN@PKM
ks jo	KXQHWK;
ksh	v(4WWR"
ksh .	X>H?aU6
ksh ⏎	h1=SLY)
kt	Ue<JHC3
kt ⏎	RbEEIE=
ktr	OJIE@Ka
kuiper	K:Af9>I
kuiper ⏎	LAEh@A9
kulkarni	8=IaUGU
kun	XXDY?@E
kun je	XXDY?@E
kunde	egEG=:#
kunde :	hSCLIK4
kunde ⏎	UcP@6G6
kunden	K?LVVJT
kundenkonto	LA[JZN@
kundennr	aNLNDOK
kundennr .	aNLNDOK
kundennummer	EOH:cGD
kundennummer ⏎	EPM;^GF
kundenservice	Z@aHNNB
kundin	>^SQAB=
kunnen	]KR?;AV
kunnen wij	W>JKBJY
kunt	HTG4aRK
kunt de	C^Q=YE:
kunt u	J>E;c[L
kurs	Z<ACWDC
kurz	Lh@;K@K
kv	LL@V0:T
kw	AHERTaG
kw ⏎	ZA?[WI8
kwabena	?VFM?Ea
kwam	SK7YGEX
kwartaal	R+Y4eDB
kwartaal ¤	L9F@cI<
kwh	Xa>HQG8
kwh .	?_[B=Q4
kwh ¤	L;;PZHU
kwh ⏎	ZT:LU;;
kwijt	J:UR[H>
kwijtscheld	9EE>mK>
kwitantie	V?B:^J?
kx	KPORB:X
kx ⏎	:EOCNCc
kxd	U]IEKI?
können	SNY;NLJ
können .	F/j<<[4
können den	J?TV>JW
können sie	DaLA^0J
können wir	jY492ER
küche	VFIA4YW
küchenstudio	KSD??C^
küchenstudio wels	LHHA@D_
kündbar	8(w>O8,
kündbar .	IC^KRJ@
kündbar bis	@2qE>@?
kündigen	lQY3+:9
kündigen .	JTV?2BN
kündigen sie	01yFD?6
kündigen wir	w97:6H<
kündigt	@SPCQKU
kündigung	;Ma/];=
kündigung .	RVGJWK>
kündigung bedarf	Mf;JBL:
kündigung bis	M8kE7E8
kündigung ist	+P99]?[
kündigung läuft	I6jLEME
kündigung muss	I@eK?I:
kündigung möglich	I?bMGMK
kündigung nicht	>ZVL;M;
kündigung spätesten	H>cNFNG
kündigung vom	BcB=TI-
kündigung ⏎	Y;?AbMA
kündigungsfrist	?AcCEBO
kündigungsfrist :	O<aKDKS
kündigungstermin	:7gCHB?
kündigungstermin :	>8hC:B?
kč	a%)KG(P
kč ⏎	N*.QU-V
l	;JFJT?i
l .	ALOaJQJ
l febbraio	T>V>QJV
l x	aVL?BCP
l ¤	U8C6^=6
l ⏎	PF6I::i
l'a	=OIDSI_
l'abbiamo	:TW>S?Q
l'abbonamento	TEX6X3E
l'abonnement	U?c@8T1
l'accueil	[fEF6FF
l'acte	[GER>T=
l'addebito	U7X>ZF7
l'agence	FdGGKG=
l'an prochain	]YBI>IO
l'anno	P>aHNIF
l'année	L=YNBUU
l'année ⏎	URJ@9FY
l'app	FaG@SGP
l'appli	^LGFVJ<
l'argent	cEZ<?F<
l'article	JAaNVN@
l'assemblea	A?WEaLS
l'assemblée	T=FR:?a
l'assemblée générale	U?IS<@Y
l'assicurazione	hEKI9KE
l'assurance	b[BC<KA
l'atelier	h8AD8?U
l'autorisation	PA?CUFY
l'avance	bAgE=J2
l'avance .	OF_JSL=
l'avis	G>O<aIU
l'avoir	TXEaBF=
l'eau	JNWD9A]
l'eau sera	IFHGFDa
l'enfant	eTDH?FC
l'entrée	PY=F?TS
l'ha	:5aCaHK
l'hiver	CKZ@QRP
l'ho	c4J>XC5
l'importo	;BCiMH<
l'importo entro	eLKF=NH
l'importo sarà	6HH[^KF
l'iscrizione	TVTJ@H=
l'ordre	fZ@<5GJ
l'ordre de	jHHF<LC
l'ufficio	KNY_7H;
l'ultima	O[@JALW
l'échéance	PQT;[C-
l'échéance .	XUPCCM>
l'écrire	B=mLFNC
l'équipe	?S[Q>:W
l'équipe de	?MWB@Ea
l'état	GJC[<Fa
l'état des	FVEaFJ@
l'étude	]:>ISOH
la	YSI9RC[
la administración	_@RJCMO
la app	XKa>;F9
la aseguradora	S[G@SJD
la baja	>MiPQF(
la barrière	E]PJGH@
la boîte	]UWA8F=
la caisse	V:[2_S-
la caldera	?UTIXK?
la calle	CWDJQ@Z
la cantidad	?GI;iI7
la carta	DPD9aCQ
la carte	^XBX/;A
la casa	Gi3A5F]
la cláusula	HCaOMOI
la cobertura	_KPNFJ<
la comida	d?E9QC7
la compañía	T@MRGNS
la comunidad	m;TC3JJ
la consommation	I:dNKJT
la copertura	_:RKDNF
la cotisation	g<_E5G:
la cuenta	[=O_?@H
la cuota	b=]CDAD
la de	USMGYE8
la dernière	LZWH@J?
la derrama	PDBBbK1
la deuda	aE=IQLU
la deuxième	[?BDWY9
la devolución	@BPbTK:
la disdetta	@OfDEH3
la domanda	@S<>@Cb
la duración	Hh<GKK9
la empresa	UEUMUN@
la encina	W:MDKKX
la factura	LALbICL
la facture	WF_0QCA
la fattura	U1Z8YG4
la fecha	W@PSSLN
la feuille	ZVTFDG=
la fianza	Ea?W3CK
la fin	SKbD:GL
la formule	=eFKFU<
la fornitura	lIGE<LG
la galette	aMOB8YA
la garantie	GaEHLUA
la garanzia	=ZJB1Kb
la gare	N2TBZHR
la haute	IaIFPFG
la hora	S;R[DMH
la informiamo	<W[NDNC
la invitiamo	oICL5NJ
la invito	aMKKGOL
la junta	a;>;^FH
la lettre	@GQaHEX
la lettura	XDDB?H^
la ley	n<GG:N?
la ligne	D??C_IX
la linea	FYHDYI?
la lista	RWHX:EI
la location	NcFFAL9
la línea	c;C;JGN
la macchina	Q>CIUK_
la mairie	CAQA<Ae
la mano	>6Q_aI<
la matrícula	U_@X9H>
la mensualidad	G@LZ[L=
la misma	E[=^7JV
la mitad	ZVRJJN<
la mutuelle	_gAB;G9
la même	KBXE]L?
la notification	dMELGOH
la nouvelle	ERX>J]9
la oficina	>_HY=IE
la otra	W9fLKOE
la piscina	H^JFSJ<
la place	GP^A6ZB
la plaza	LE[?@Fa
la police	_FQM@NI
la polizza	aDb9:B1
la porte	>@JF^H[
la poste	aLXH:MC
la potenza	dKDLEKK
la preghiamo	cQG=PJ8
la première	Ua/=RAX
la presente	R;L^JHP
la prima	URIMUL:
la primera	^4b<:Q9
la prochaine	aa:FBKM
la prossima	U5^Y;K=
la prova	6OfCE;:
la présente	bIGFKU9
la próxima	EJdFOLJ
la période	=>gWVK9
la póliza	^PWC1G=
la quota	g1HPIBF
la rata	F75Z]D9
la reconduction	O;eLBJ?
la remise	N=CD[J_
la renouveler	BaSKEF3
la renovación	2@nG=C7
la renta	2JW9aCW
la revisión	VZNHRH;
la réception	Q<aG7J[
la résiliation	YBFFXB?
la saison	BJgH?IF
la scuola	<^RI=F8
la seconda	V;?GSLX
la sede	=87TWJe
la segreteria	AMhAXC0
la semana	?;eKKIT
la serrure	IXGJZK;
la sierra	@<SBZKY
la signature	_?BAVLD
la siguiente	?<fETH;
la solicitud	;]E^;KL
la somma	O:?jF?,
la somme	G<BZaD5
la source	4FI_2K^
la sra	I?PASZP
la sua	DYC[P6L
la suite	HW]CTE6
la suma	aDTHGNB
la suscripción	AZZJDJ@
la suspension	bKLIDLE
la suspensión	cNJHFNF
la tarjeta	JHX9QIa
la temporada	6RhH@K2
la tessera	ZBHAZN@
la tienda	_G?:V[7
la trésorière	KHLGaK@
la vega	OQ@[<LV
la venta	9bHT=MM
la verser	lBC3PD=
la visita	aWIA9ED
la voiture	;XKI]LG
la vôtre	G@KDAHc
la web	Q9[FNKT
la última	F]EaEJ=
laat	@JaG;;W
laat dan	aHWI@NB
laat het	0OaXKC9
laat weten	>R_GFM;
laatst	MHY[JM?
laatste	CX_BKI?
laatste dag	-]]3SX*
laatste op	KGcVC?:
laattijdige	YIWL<NH
laattijdige betal	YIWL<NH
lab	RVJG7BX
label	U[K@R=L
labor	A?Q2Z8c
laboratoire	U<H7S?X
laboratorio	QJ:4T<[
laboratory	[@LG3Lb
labour hrs	bFLAOJ>
labrador	QOTH@KU
lac	?]QYA=J
lac ⏎	@KT[HCR
lacombe	aLUP6JE
ladder	HJOaMT<
ladi	VOAA5SO
ladle	:bR@>^4
lado	3Q[ISGT
lads	_7?:O7^
lady	V=QGYS=
lag	A5BMaUR
lage	TGNW4Ja
lago	U<_:JAO
lago ⏎	UHSHXL?
laisser	9?Y>TL]
laissez	@AZLZTQ
lake	XN>2MOR
lakeshore	PCJ=U@[
lakeside	5K?6SdT
lakshmi	bAFKIT;
lamal	HIGUaN?
lamb	QT@94YM
lambert	ULM;WGH
lambrecht	a<LJVH<
lambrecht ⏎	V@JO[J?
lamp	O6U],XQ
lamp ⏎	P8Uc;DQ
lampada	TD[IRH@
lampade	]LXG9M?
land	AN7VQ7_
landkrei	Fd;7[;E
landlord	-j4aP8C
landlord :	;eEDWIC
landlord gas	GrJCFJ%
landlord may	G9ROMNa
landlord's	GhB;6AI
lane	LAJ8;Cr
lane allotment	@OAF2Jg
lane primary	ABLJSJa
lane surgery	A@KJIIc
lane ⏎	ORIE%9e
lang	EaO?:d@
lang .	PZEXIM=
lange	BeGDTI6
langer	C0gA@I[
langer dan	>>[BHJ^
language	BVJd?AD
language servic	:GMe?EP
lantern	2Q;<W]O
laps	caKIBU"
laps on	^YO>QL,
lapse	Ce:6@AI
lapse on	JOE@WIQ
laptop	KF]5?e0
larch	7^=M[NP
large	T5ADBY[
larkfield	SR[SW;0
larkmobile	ACFQWZ/
larkmobile ⏎	ACFQWZ/
larkspur	O=@C_YC
las	LMOBEBc
las :	=^F=C@a
las clas	H<EXOK[
las cuota	aBGC4K]
las h	LSXY9FI
las misma	COaMKN=
las molestia	A?BTWKa
las obra	NV;IWKT
las part	L2kJON<
lascia	DPcJEK>
lassen .	;TK[BLV
lassen sie	TQQC@DQ
last	PYI.WFO
last .	6^>ANf4
last chance	JM^C6Z6
last date	u3@336N
last day	6LLVXZL
last days	YcGE>E;
last lesson	Oa;DCBW
last of	>^ZDWI6
last on	U?J@aG6
last one	XVP7R0>
last payment	eBJM@Z8
last three	ZbGMJM;
last time	RCA6WJW
last two	W^@AGF>
last until	7dQA86J
last visit	Y^@EAKJ
last will	9>JFEJj
last year	gIH0P8N
last year's	F]>>44[
laste	mCI93J>
lastschrift	?+9*y:L
lastschrift ⏎	8CMCmIC
lastschriftmandat	j@?>HD>
lastschriftmandat erteilen	aONMCON
lastschriftverfahren	M=FG_J>
late	],FL?Wa
late .	aBDa4NI
late charge	XQLK:MZ
late fee	IJD@aa<
late payment	aFRKOF7
laten	Ad;E_FB
laten weten	VY>KIMV
later	_CjP4:=
later .	OYEIL?R
later is	RKWD9HX
later than	d4iT,D;
latest	g"OJ9XE
latest .	g/Sb+2>
latest by	aG;CAHV
laufende	;WaG?L3
laufzeit	8a[9EIB
laufzeit :	HaV@A@C
laufzeit bis	<[UISE<
laufzeit monate	?WOME[=
laufzeit ⏎	I@dOFOD
laufzeitende	F8kK@FB
launch	V>V>L^:
laundry	9WDN?Dd
lausanne	G^U=ZH8
laut	P;SXR@N
lave	@a8<Q]6
lave linge	;jDE<EB
lavoie	M^Q=QKC
lavorativi	MFfMCMC
lavori	OQE2?La
lavoro	XJ86MAY
law	R^LS/=M
law ⏎	PELa@J=
lawn	0RX5dSO
lawn care	;Ba>RR[
laws	a>TEJMQ
lawyer	HCRDEc8
lb	>eKGRF<
ld	E@K@^@^
le .	ZKQaCE-
le :	FaNKH@M
le août	V^LD>IB
le au	fFC@?I@
le avant	R;]^A68
le avril	<QPV>MX
le bail	LMfD?G1
le box	7eRA@J?
le bulletin	Wa8<aJ7
le bureau	KMKJ_M?
le certificat	[X<BCEQ
le chiavi	Q[G@QK?
le chiediamo	dHOC;ME
le cobrará	>:H[OHa
le comité	KB]V?KH
le compte	U:>WaA.
le comunicamo	TQ?Z@KV
le contrat	QClRKG)
le copie	ARHHEJa
le corresponde	@BNbOI?
le damo	FW7c@G<
le devolveremo	;YIaBJ>
le dimanche	>?Y@BcJ
le dossier	d@?=AFU
le décembre	NCBUP3a
le délai	L>HXVLT
le er	Y(I,U@f
le et	VHON;J[
le faire	F@WMEOa
le fatture	]SNT;NE
le formulaire	d_?A=E<
le février	JNS=LYN
le goff	EUBRN9Y
le ho	^Z>EHM=
le informamo	NO77YFX
le janvier	NJ@UQGV
le jeudi	HMIMOb9
le juillet	XOW@6=Y
le juin	?MdB>GR
le le	GTMH_I<
le locataire	ZGb=FKD
le logement	C:]KUM[
le loyer	eJR?2HJ
le lundi	VN]I>W;
le magnolie	V@VJCLS
le mai	DDRAGUa
le mardi	IMP@O9]
le mars	IaPA8<U
le mois	GOKaGL=
le monde	NNTIUV;
le montant	g;LAJJM
le nous	:]XT?H@
le nouveau	L?MKXLX
le novembre	b6@V@?L
le numéro	Oc=F:FS
le octobre	TLIQ;VS
le par	<VD4gFX
le petit	:KaD<IR
le premier	G=S^AVA
le prix	M=fOLNI
le prochain	;CRYQJU
le préavi	::dJFHL
le prélèvement	gE@9KE:
le recuerdo	P^MKPN8
le renouvellement	??kI?F=
le reste	X=J?ZD=
le ricordiamo	TXMS?KC
le rogamo	qVFE/MA
le règlement	iCU==G?
le samedi	[=DGV[B
le sarà	9ESg?M>
le septembre	RA=HXHX
le service	UcD<4DX
le solde	lF>EMH>
le sur	<HECGj=
le terme	?C^HZLG
le trésorier	C@CBaHU
le verrà	=HNaSLI
le virement	9EIl<JD
le ¤	RCG4VFR
le à	SJVQO8H
le ⏎	TZENK<H
lead	V6JCN^H
lead to	NCL?9aG
leaf	HME:QK[
leaflet	@6KSDhI
league	ZHH=[N5
leak	KZ>R]7?
learn	A3L=LfN
lease	&z^)?19
lease begin	RW9G>B[
lease ends	?XaL?K/
lease is	OaQDAK;
lease of	>XBI]IV
lease renew	G4QONNa
lease ⏎	;ZBJFJ]
least	R=hE@LQ
least days	Z?dK@LM
leav	P=LRUTK
leav .	OWTFTK8
leav us	K/XWJEY
leav your	kBC-P<0
leave	FIgSG*T
leave .	DPe75;^
leave at	B:GG[Gc
leave begin	?9He>EQ
leave it	p@?P?4?
leave the	I:c:BTT
leave us	37bdPM6
leave your	1EM9h@[
leaver	AX[UIL?
leclerc	aWX0F9A
leclerc luc	aQFF:JP
leclerc ⏎	MVR@Z?<
lecteur	DVRTN=K
lectura	LJ@XOAZ
lectura actual	cMOIAOL
lectura anterior	bMOICOM
lecture	8NK>BDf
ledenvergader	aF?JAMT
ledger	J@CBeB3
ledna	I?E?bF:
ledna ⏎	I?E?bF:
lee	R8P<GK[
leed	G^IEN5Y
leed ⏎	VT@FQFQ
leeg	Bb>JGMN
leer	PRRB>WJ
leest	<[TE@DJ
leest u	DLaKFK@
left	9uDTNH0
left .	9_K0S^)
left :	@eVIE26
left after	RXB>=@W
left for	f=S4DKT
left in	Z3]?FDX
left of	HB^GC@a
left on	4kBSO;1
left over	26EaYIY
left the	TUM;YD8
left to	4BT<b=a
left us	6aIaDH:
left ¤	bBPU5L=
left ⏎	Pu2O15-
legal	RCQG+][
legale	f0M=REQ
legen	-_d?7T1
legen .	;U_HEI>
legen wir	6YaC=X8
legge	TN]M@LF
leggen	W>ADFc9
lei	MRCZI;T
lei per	K=DIeKD
leid	8BFbSFP
leider	ac:Q0<L
leider nicht	FaIU5>K
leipzig	SEVFVN@
leistung	f95CMGU
leisure	@LX?W>W
leisure centre	I;ZANC^
leith	?PBDBZV
lekker	<FTXXLA
lemon	CCVX==Z
lena	Jf;=-QR
lena hart	GSJ/:Af
lend	9k?U:;Q
lendemain	K@^LCJV
lender	EYF>8Fa
lening	TPA44=Y
lent	ZK<T?ZE
lenz	RENBE@W
leo	e<VO6>B
leonie	@=FG7Fi
leopold	:_Qa9GG
lerato	X^KBPI:
les	W;BDXRT
les compt	TU;[;<8
les deux	TZCY?V6
les factur	DIaLEMV
les fond	RISFYD@
les frai	IO<90j7
les jour	a?MSDTK
les parent	HIQMbN8
les pièc	bBNDDLF
les tilleul	a:LD8I]
les ¤	f50XV9"
lesen	?DRPCa=
lesen sie	F@UXGWD
leserservice	AZP@AX?
leserservice ⏎	G;eKJJI
lesgeld	YL]9QC4
less	E:S]Qd3
less %	;BRG_[D
less than	=OaY6PM
lesse	MTP[CL?
lessen	OSU@QTE
lesson	QDa>AbE
lesson :	cESA@E<
lesson on	VCKX<CN
lesson ⏎	FGT@^DN
let	QYOD;?T
let it	SKW418d
let me	?XOLSRR
let op	XMJ>6c;
let the	KLKQ]=C
let us	aNWR%CK
let you	JgE=Y99
let's	lSE??@5
letra	[XPM;MF
lets	4pNON62
lets you	;e[DA?6
lett	4c9C_@A
lett us	@PFIZKQ
letter	R5E0mBa
letter .	e>?*FM[
letter is	?:aO^HE
letter of	88A<mAW
letter with	O?FZ?J]
letter ⏎	M=K9[ZM
lettertj	PQKLZL?
letting	IX8YU<?
lettre	F6tLQO&
lettre recommandée	X;fGHK6
lettura	U<A5E:j
lettura contatori	=AKJGKc
lettura del	eCDA7H]
letzt	[BYJDL@
letzte	aaF7EDF
letzte frist	^=A?6JY
letzte mahnung	bG<KRLA
letzten	KW<?WFU
letzter	CSb16Z@
letzter tag	5Da@<]G
leuk	>X9@[Db
leur	@YX:VBP
levante	V.?3I@e
level	KXUO/.Z
lever	AR9]=XE
levi	UGW8UCM
levy	i659[CB
levy for	d=D;S<>
levy ¤	[VE>PAA
levée	0BDUOJh
lexbridge	:GMe?EP
lexbridge language	:GMe?EP
ley	hJEGNM;
lezer	R9N=^D5
lezioni	a)_;IBA
lezioni di	i2A>EF@
lf	M^IHKJ@
lg	bV=Q:<5
li	D9,af4C
liability	UYT<UB9
liability ¤	@]YKJNC
liable	l8^=7E7
liberale	7KQQcG>
libero	7HQAJ?f
libero ⏎	B>BFNFc
librairie	=L>Va<C
librari	QNE:P:Y
library	RC.=M:j
library ⏎	[DB@D5Z
libre	.NH:7Xh
libreta	^KEDZC7
libretto	:=YE:Ag
libro	WJ>>G:d
licenc	7^V[YH5
licence	QiW3GG,
licence fee	[P@BNIC
licence for	CcPLHH?
licence is	aLLE6;S
licence no	Z?CGXFY
licence number	[KHW?HP
licence renewal	a]BIAM=
licence ⏎	a]::PO%
licencia	:dU?GCF
licencia de	>a[D>E;
licens	]SA=Q<G
licens ⏎	XN@BMBT
license	Tf?A5X:
license ⏎	FmHGEE1
licentie	9WcGEI9
licenza	9aaF;BA
licht	W<F3XEU
lichtbild	?l<DCK7
lid	UL]RBM(
lid .	RAbNKND
lidmaatschap	Q8oK>J2
lidnummer	HZVA8V=
lidnummer ⏎	HZVA8V=
lieb	RFED]H@
liebe	WEE[O(N
liebe eltern	YMS3KBP
liebe familie	TMMWOC@
liebe frau	YaLU&;;
liebe mitglieder	W@<I]L;
lieber	DaIaK7-
lieber herr	Nb8ZEA;
lieferant	7GWHDId
lieferschein	>5:j/8E
lieferschein ⏎	:7:j/8F
liefertermin	4EE<=Yh
lieferung	V+RZ;WK
lieferung ⏎	L@TM<@]
liegen	QOLY;[B
liegt	WPPN2GW
liegt bei	dJNH.AZ
liegt nicht	dIJG>ME
liegt uns	KA^JNH?
lieke	bJ=EP@9
lien	aHJ6+TV
lies	@DMKeNC
lieu	?FH>fWM
lieu de	9]HMI_4
lieu le	L=X@b8C
lieux	EaA_CI?
lieve	74NCZBg
liever	QSk@-?*
liever in	cNJLDNM
liever niet	<LgF>E9
life	2G.cERc
life .	C/DKFRo
life assur	>UFVNJR
life assurance	O=JIQNY
life cover	aaAC:H:
life ⏎	>^;OGSM
lifeboat	2@IUYCc
lift	_"M&PIg
lift a	X-YBXAU
lift maintenance	M<fONN>
lift out	N=CCVHY
light	WLC;HZO
lighthouse	QJZ;W?M
lign	NaSLDJ=
ligne	TKFBH1_
ligne .	[7[VPC6
ligne ⏎	aIFDCKS
ligt	E6NaE;T
ligt klaar	UJ8^AGM
lijst	UWTAVE7
like	PAZ&BMh
like .	K508-an
like a	.a-@aXR
like it	a>];R7T
like the	X1d]:D3
like to	BN_8/@a
like you	<aZITG8
like your	O0XEDZZ
lille	cCJ7DA]
lim	QHVIN=V
lima	POIa2;F
limit	L_P<0aG
limit .	TNF93aL
limit ¤	DXK;[LR
limite	ZQUDPE&
limite :	QaCBOG=
limite de	U<YOT@5
limpieza	i1I8K<P
linde	aQ:B==Z
linde ⏎	a9=G@?[
linden	>NFS@aC
lindenau	[@AU<L[
lindenhof	a@;MN@B
lindenhof ⏎	b8BO9A>
lindenstraße	@<ADDEg
lindenweg	:@<UfDF
lindenweg ⏎	?FEWaE<
lindgren	;:KS>Eg
lindner	V;GSUA7
lindqvist	UGO3STM
lindqvist ⏎	<MK=fIV
line	C[:=GRa
line is	NQ9XEHU
line ⏎	?[?:B8]
linea	Ua1/GDP
linea ⏎	[O@>BDU
ling	>bL[DD;
linge	MeG?>LL
linie	R??EOYT
link	F4IH3uR
link .	LYXB3a8
link ⏎	O=YKKFU
lion	CA?;8Qh
liquidación	bF<Y?Q@
liquidación de	a9=TCSH
lisbon	C=FRZ:[
list	R<Q'[JX
list .	QAX=bE;
list for	N04>W4m
list of	8ZN<?Ba
list ⏎	B@DD;Qb
lista de	P];KFMT
liste	CeNB<EI
listino	gHXC>J8
listo	^KUH@LC
listo .	_LQH@MD
listopada	iMOC;OE
litoral	R^@O3AG
litr	U@G;YRG
litr ⏎	VCKRQD<
litre	aIO<>WQ
little	P?<O:Hb
little acorn	K8AQS;]
littoral	A<6XX]W
littoral ⏎	FA8G[V]
living	2@Oa8^S
livraison	70LbBWN
livraison ⏎	6:GiV;;
livret	2@F4/7r
livré le	[RIO8>N
lizenz	;bY=???
liège ⏎	=aZFNJE
llamada	^=[H?KE
llame	JXK@LAS
llav	<a@aMKG
llave	SPLaDH>
llc	UZEK)RL
llc ⏎	RUHJ2UN
llega	;Sa]99A
llegada	5QL>bF[
llegado	X=aMFM@
llegarno	[YY;>G5
llegarno ante	^aA=@L?
lleva	@ZYM6U@
lleve	[K=CRCQ
lli	<RS@bG>
lm	B^>C]G9
lm ⏎	A]?HZI@
ln	@XLGDJZ
lo	JZTYT>2
lo contrario	V-c:JKQ
lo de	T8XW8GP
lo dica	0WXC=?N
lo hace	aVELAOA
lo que	OaCQLF>
lo sportello	BTMV?LT
lo stesso	L?VLXKF
load	Z1a]7BO
loan	BO6<UNa
loan a	HYH<VF>
loan ⏎	TGJZR:A
local	AL>:MbZ
locale	PRF>aAF
locataire	RaZNB?0
locataire :	aQWI7K@
location	YhO93?>
location :	JbJKAHM
location du	dRBE5LM
locatore	FaKJCMC
locazione	<hIH@K:
lock	WaL'XP*
lock in	JaN>:a/
lock up	SCC?ZO:
locker	LaO3a>-
lockridge	^k7R&+=
lodg	Z6=SUU7
lodg by	o@B;IG;
lodge	Ka<XS/B
loft	I?>MS[U
loft ⏎	MJLUWM=
log	T_I=I>D
log in	UaK@KC5
logement	QLPJP<P
logement :	a=UX@LA
logistic	>5JZPHZ
lohn	AV=N=C]
lohnabrechnung	@AGfEA<
lohnsteuer	,0;h6;X
lohnsteuer ⏎	6?HUADY
loi	bKSFGL@
loire	]6L>_DR
loket	bUHS/F?
lomax	FCT>GJf
london	@UQ?bBD
lone	OUBVO[6
long	LVG+OJX
long .	Ck<LFF;
long as	IFW:X6^
long term	N@MICLc
longer	Hi@A_E1
longer .	G_D;ZCC
longer be	JdFMKK<
look	LX9WB<V
look after	LfLKMB8
look again	?=KNXHa
look at	6a;XICT
look for	JYI^9HF
look forward	VNMI7Da
look out	X:Gc7I;
loon	d?E^8H7
loonheff	;=F_=FQ
loonheff ⏎	?>GYAHS
loonstrook	CDAbMB4
loopt	:lX6<L:
loopt af	<v@;/A%
loopt de	_?QOKOJ
loopt het	@8jMGKC
loopt t	=;L?X_1
loopt tot	IfSK>CB
looptijd	-cf@CD0
lopen	IOO@]LC
lopende	>/uK@L8
lordo	08Wm:CG
lordo ⏎	?HVaFK>
loredana	R[<ECHT
lorna	9_BIKTQ
lorraine	SBI<VLS
lorry	RU?;NDT
lors	DCS]<AV
lorusso	WCQZAH?
los cinco	KMQ_=G?
los interes	aUVC=I<
los primero	@LSFTVR
los que	H=bJNLS
los recibo	X>GH]J:
los vecino	OA@FNKa
los ¤	g@;>SA3
lose	@Q:KQ3b
lose you	>aC@]C8
loss of	R<YIFJa
lost	AxM->;G
lost .	Yk93E7-
lost property	R>W?ELY
lot	b9TBVK9
lot .	KJ?S8cC
lot ⏎	]ET4R7G
lots	m1;H/X@
lotte	YWRB9DK
lou	M1T7a7b
loup	K?KF>Dd
love to	[JK=?^6
lovelace	@iAH7LB
lovelace ⏎	@iAH7LB
lovely	aDMJ]:A
lover	;1GA?p7
low	P2JXDQZ
lower	UP^R7KG
lowther	?ZLa>DL
loyer	WTL'SQA
loyer de	b-R5UC?
loyer ⏎	H;E@cJD
loïc	QaTKAE<
lp	3SI^LBU
lp ⏎	4RJaFBW
lr	TcFEJH9
lr kxd	U]IEKI?
ls	_[G<TGF
lsv	K9N0fA7
lt	]dAH8G;
ltd	MES^R?I
ltd .	TNN=ZEH
ltd payslip	@HMgLK?
ltd ⏎	Q@JdOBH
ltda	ENX?;L_
luc	cF^?>>=
luc ⏎	g8NQ=I=
luca	F_OKM=L
luca ⏎	@ZZJ;IQ
luce	S[JHU:5
lucia	;EMXZMY
luck	49IcZDR
lucky	8DLQCg;
lucía	PEPP@Ja
ludlow	SKPH@ZM
luego	SCaU4C?
lugano	ZHYB5EU
lugano ⏎	ZHYB5EU
lugar	]^CB4EI
luglio	<bN@3@S
lugo	O^?JJFD
lui	AG^TX<L
lui même	MM^LIN>
luis	DT9[SGO
lukt	cHLKAMC
lukt dat	aLDNFOK
lumen	HYAaOJ9
lump	B6>cW>O
lun	CKJDWAa
luna	Sj8?4;K
lunch	69?41[s
lunch ¤	AKN?<e>
lund	;N@;UTa
lund ⏎	DAFAYGa
lundi	MGaNFPK
lune	UEZI*<[
lune a	NQKX=HS
lune de	a9_95BU
lunedì	FIR7?Wa
lunedì gennaio	LJ_E:GU
lupita	XCXJ<CZ
lust	>PWX<GT
luz	JS@LEJ_
luz del	TCOY7HX
luz ⏎	RDKE;Ma
lycée	S=BQVAP
lyle	J=MC[VP
lyon	2QG]U?^
là	V7a<GRT
là .	Y6LQC[N
länger	NMU[8LM
länger als	RTM]=N<
längsten	Z[I:<DO
längsten .	iLDCBLG
läuft	5jY7ID=
läuft am	T^I;OAC
läuft bis	=JaI@GK
läuft der	NHcJ<LB
léa	IGU@VDS
légal	bNUI;IF
lì	lU4IOJ@
límite	aQS8?EJ
límite de	YSL>EKR
línea	N1:NZ8a
línea ⏎	?8=OY=a
líquido	58Eo.?I
líquido a	=@I[?FS
líquido ¤	<CKh=G:
löschen	>;UEUKa
m .	HRAM[=R
m :	]MeD8F6
m december	M7:^2_7
m februari	.1LYTXV
m januari	:HR<AaT
m n	KNR;aHE
m pesa	R<DeU;4
m ¤	M7NKZCV
m ⏎	MbJX/FL
ma	Y1H7HDd
maak	{R0>6A:
maak het	x=>5,G:
maakt	k=G>=CR
maakt u	cGLGFKE
maand .	<LPaIMO
maand van	L6hJDJ:
maand voor	ATaOJL<
maandag	N=a@ITN
maandag januari	KNXAPV>
maandelijkse	>CES<Ia
maanden	PdR7HU6
maanden .	QIZD?UL
maanden en	Pa?HOL?
maanden na	aCQOBOK
maanden voor	L2MK]]7
maanden vooraf	a<ONINH
maanden ⏎	SeB96CJ
maar	d4BP]><
maar niet	TICHYM?
maart	LIXL9H]
maart en	_N]F9I;
maart ¤	_ADP9Q=
maart ⏎	LaFP<4W
maas	;>QA>Xc
maat	44HnO@;
mabel	EX>BaFC
mac	<aW@<FQ
macchina	N<JHTJ]
machen	2mYL3@&
machen wir	Ak5E?E;
machine	2aD<J5^
macht	nOY.0?0
machtig	]?F=ZI7
madam	CkHO=a-
madam ⏎	OVLS>^8
madame	DV@VLJT
madame nos	QQ?GZNQ
madame ⏎	DX:WVBK
made	@I3]VKZ
made .	Y?H8SBR
made by	LCL_7KR
made for	<NSRXVJ
made on	4WAXX>X
made the	YUIA]H4
made to	F=AGDUX
madrid	PZ?89J[
maes	KQHOaB6
maestra	P>LD@DY
maestro	F^MWMC<
mag	Um6FV;3
mag .	_ZAO3D?
mag u	?cNHUJ8
magasin	DET:@Z^
magazine	[FX?W>,
magazine ⏎	a;XEKG8
maggio	ITZ9DQL
maggio .	TT[DJD4
maggio ⏎	CBNE<[]
magister	]aHDIM?
magistrat	[@C=X?K
magistrat court	T;E@aCN
magnolie	V@VJCLS
mahnbescheid	gIKF?KF
mahnkosten	TD9FcM>
mahnung	o<2=aH1
mahnung und	aKCNFON
mahnung vom	IGAAdKA
mahnung ⏎	uFDF4I:
mahnungen	iIFHBMF
mai	FOJG@O^
mai .	GKP>QI[
mai ¤	OHF[IF?
mai ⏎	8aDB@OO
mail	EXaiAF+
mail .	RF[WR?A
mail a	SSJPaK6
mail by	;?GbQCI
mail genügt	ABeMIMG
mail it	U>D^7DG
mail to	e,R7NBb
mail you	2HKf5I_
mail ⏎	P];aS9*
mailbox	ScDX@E:
mailtje	UQVI@HG
main	RHO5GL_
main d'œuvre	[YHDGS8
main in	J@IMKIe
main ⏎	CEFDGIb
maintain	_3G:SCT
maintain sufficient	^>I;TDA
maintenance	k2ZL%6Q
maintenance bill	aLONEPG
maintenant	>aNJNE:
mairie	LLKAO2a
mairie de	OQIGT8T
mais	aFU?I=O
maison	VE?Q3eD
majoration	KHH<T_A
majoration de	YIJ?XKB
make	mO@>AEG
make a	OdAAI>8
make check	kNOE?OE
make it	[;HT:RH
make model	GcNKHN>
make payment	cKOK@LG
make sure	eOK;PA1
make your	f?GC<EW
make ¤	UAHTVB=
maken	O26c;<^
maken .	Z>L6QDW
maker	0^J9Qa7
making	ESI>;bH
mal	RB]VUC&
malabar	?XC=CJV
maladie	ESOMaG<
malati	XDCWRL<
male	Q?MT7Hc
malerbetrieb	SCIVUD<
malgré	gA?F8KR
malgré nos	_CCJ@MU
mama	e86W17P
mamani	ZTSN1CH
mamani ⏎	_AHTEL=
mamá	V=VI:IU
man	^+NJ%S]
man .	a@FCB>[
manage	gOH@;GD
management	WSE=MKT
management ⏎	a[<L4U<
manager	<OSJPTY
manager ⏎	KRZUQM9
manca	KSS6HAX
mancano	o;7F@G=
mancanza	OQ[H9MQ
mancanza di	G=fNGOJ
mancato	_<^I<MD
manda	W9H[AFQ
mandamo	Y=BXWI:
mandar	U]F8AMS
mandat	U9G,aLB
mandate	7HA4jBQ
mandi	QHUZ:KD
mandiamo	XTRK?KH
mandir	gWE>AB2
mandir college	a[IACE9
mando	MK_O2Z7
manifiesta	I@ZNYOJ
mano	ITHOU^4
mano de	YMQ<XA:
manon	K?aZA@?
manor	Y;KDB[H
manque	g))W":Y
manque encore	bCDD;IU
manque toujour	kBBDBK@
manteaux	GHHCVc:
mantenimiento	WN[@MF4
mantenimiento de	O<YJVKB
mantiene	?FWJVMW
manufacture	h:FD:;[
manufacturer	;JLFLGd
manufacturer's	ARFCDa?
manutenzione	?T_E;RI
many	BID'URc
many thank	Q=OBXDN
map	?TQLDLV
maple	^VS2ENE
maple harbour	WUEC=VR
mar	UU816Nb
mar :	;VDG=H]
mar ¤	QHMSVE@
mar ⏎	Re30EPG
marca	LUU5PDO
march	JaQ<1Va
march !	EX;894a
march .	Daa=?TH
march :	JA=6M=h
march ;	HDYV8=a
march and	;SaJFh6
march at	Y8dG-5U
march for	>E[GCTQ
march if	X4THD?b
march is	6K@:iAM
march or	HH?9?@h
march so	XEOY;DM
march the	LV@W;Y:
march to	VV=25TV
march unles	^d<9?A1
march will	ZGDXGX:
march ¤	Y9I[MG3
march ⏎	CgE/@Da
marchetti	TRE;ZAI
marchetti ⏎	PMG?]HI
marché	28W8]8f
marco	KPEM:D_
marco ⏎	BUFA7Id
marcu	TEQDE6a
marcu ⏎	DT[F[H5
mardi	IAZ8>-g
mardi janvier	O4]A8<c
margaret	Sf0Ba'8
margaret kowalchuk	;WN@cLH
margaret ⏎	FSGZX@5
marguerite	HPF:eF?
maria	DWB9[<T
marina	BJX=-]]
marina ⏎	_EEJ?EZ
marine	8^FQ9G_
marisol	Ki=J;JJ
marisol ochoa	;hCAHAJ
marisol's	R[J]D;?
marisol's cake	O[J]H;?
maritime	Sa==<CV
mark	>WRW7BY
market	HUXTQU6
market ⏎	a>E;>UC
markt ⏎	XMK;J<X
marktgemeinde	PQMN9EZ
marktgemeinde st	VVVE@KM
marktplatz	=;LTNX]
marktplatz ⏎	H9AGSKd
marli	aMDSFI@
marlo	U@Y>NAR
marri	1AAUBBn
marriage	J5H6]Ab
mars	IJWS35Y
mars .	LRa?HAH
mars au	?PJBACb
mars et	TEaXM?1
mars kr	L49i0=5
mars ¤	MIL^8EI
mars à	XGZK?IJ
mars ⏎	RHJ>Q9[
marsh ⏎	HSZW:BL
mart	R+Pg6PD
mart de	)CP^E?c
marta	aS:LK4G
martedì	]LJ/HOS
martedì e	XSEGTL@
martedì gennaio	RRVAR>D
martin	4K_X7=c
martine	QaFVEK>
mary	OJHa@EI
marzo	BJO<CBo
marzo .	4YU3aMC
marzo al	PFWJ>I[
marzo de	9UMJE6b
marzo e	;EKL<Ja
marzo si	b?WLCME
marzo ¤	X:Qa4DM
marzo ⏎	GJ>CUXW
maschinell	J9YaIIM
maschinell erstellt	J9YaIIM
mascota	I^RDQF<
mason	gLNA>KE
massage	0hC>?^0
massimo	WPaG>K=
master	]:T@TA6
mastercard	E4I9p@3
mat	@G@YYNX
mat .	>L>[aAT
match	U-@^TBI
mate	SE8;NXZ
mateo	X^K5G>C
material	QC=OIWU
material .	YSNW?G>
material ¤	RGMQ8?]
maternity	=U@m0?;
maternity pay	94Hj;CO
math	9;9K)]m
math :	=EMBEIe
math tuition	TGL[6H?
mathematic	R?LaBEO
matin	8@OWa<R
matr	<Y[]8E=
matr .	<Y[]8E=
matricola	HgHM6@>
matricola ⏎	Q^GHEG@
matricule	WINEUL=
matrícula	fh8G3M&
matrícula del	YP@ZBLC
matteo	X?V<HEW
matter	^)P9VYH
matthia	UcCYBG5
mattina	CQDY6=Y
mattres	;MDMYNW
matur	8bZc5;&
matur on	0dTa=@,
maturity	7b]]A<8
maturity .	VQ[SEH7
maturity date	6aPZ;EM
maturity ⏎	UMTFWM?
matériel	bOLG<IH
maule	I@G>VEa
maureen	OaTaD5'
max	@XDEOXT
maximum	NAFFCLa
may	OVF><Ld
may .	GhP6ALF
may and	6:[@^YX
may ask	B[RY>BN
may be	_P?+*T]
may cancel	J;dMDLK
may concern	A:LHGMl
may end	3[PGGGO
may follow	iGMJ:KD
may have	JaFARNF
may i	X^LDEH:
may lead	dIMI@GD
may need	?ED=>aU
may not	WaFC:@M
may pay	]FMF>EU
may so	9CUZEC^
may take	V^EX@J9
may we	a:KTW@6
may ¤	d?IQHE3
may ⏎	CD9X@Wc
mayo	B?Z;Z@^
mayo .	HSJJ_K<
mayo de	MBa@SBS
mayor	HAC6LVc
mazda	^>=FYT9
mazout	WDE?UG>
maître	bJ<@Q@F
mb	JY@FPYA
mc	jKQB>KA
md	CIFIRGa
mdm	MVTTD:M
mdm lim	LJa[EH@
me	~;P"CL>
me .	TUW=0AT
me a	ELa<H>W
me before	a6TD=YO
me by	r(Q*ATA
me know	3VSJHZM
me la	^^E98D=
me le	R?XECFX
me li	aC=GVF@
me lo	mNH;6>6
me the	KR?C^?H
me ¤	l>K?9EA
meal	V7@HOXX
mean	ggA=1,F
meanwhile	Y?GZ=DR
measure	:8@W9U[
mechelen	@;Pa_J9
med	9a6#k,J
med .	[H9/a7L
mededel	v-207>W
mededel .	gB>LFNH
media	B8>B>Ve
mediante	IKXY;MO
medical	HZ;2IN_
medical aid	WAL9SLU
medical center	e?JHIJE
medical scheme	[2SLHBX
medical ⏎	>>LAa]@
medicare	K9DSO6g
medicin	APNH?Ma
medico	c[:?ECF
medien	J;H>?C_
mediodía	ASTI@MX
mee	E3XQ4Ie
mee .	CC:SLU^
meer	B_;-hIF
meer .	?d6>eG.
meer te	16;;nKV
meet	^#@6GFn
meet is	O?IGEL_
meet of	TGJ=:Gc
meet on	bCW?OBB
meet you	;9GEX]T
mega	HJFG@]W
mehr	3]N9eID
mehr .	Zp8@BF-
mehr ?	ALfJAK=
mei	KZKI14^
mei .	TX[9BG7
mei ⏎	7aE85?_
meilleur	EMaI[H>
mein	f8UFEH5
meine	UJCY<CM
meinem	aHSGG?K
meld	RPXG>AN
melden	JaA;H@Y
melden sie	CaDDGLI
member	H>B_CJa
member .	g5<D3=^
member :	DHDWI=a
member are	>AH^KFP
member no	;aEG>KO
member of	X:?LVCR
member who	D7bUMEK
membership	SaU/P&B
membership .	PB[GSJ=
membership is	VMN@-Ea
membership runs	LFaMKK8
membership will	>bTIGM;
membership ¤	ZE]D>I@
membership ⏎	]fCD9;G
membr	aDWH<JL
membre	aWQE;C6
membresía	W<cH8I;
memo	_ME4UCE
memorial	XCEVU;E
memory	>EJA^C^
mend	X5CU>4]
mend .	VDM[?KL
meneer	=_>VHAZ
meno	Z?YIFRD
meno que	a;aLBMB
menon	;@HVCIc
menor	C[YJGK=
mensa	YL62Y8M
mensa ⏎	YYKDOK9
mensen	HV_OKN@
mensile	5cNEQA<
mensile ¤	=XYLDNK
mensual	%SYXW9S
mensual .	U^ME<KC
mensualidad	[VASNH7
mensualidad de	R?CYYL=
mensualité	QOVL=>a
mensualité :	cCE<OBB
mensuel	GH<Fa[T
menu	P<e6MML
menuiserie	T?GJNZC
menü	ETP>YAO
mer	FC<;e=D
merci	Y/?KcEB
merci !	d:X79>a
merci .	><UAgIG
merci de	[F?ISRE
merci pour	4CJ9jDJ
mercoledì	6NSN@Qa
mercoledì gennaio	,EN:FWg
mercredi	O=X@ADa
mercredi janvier	MDWB9E]
meridian	>LM>[J]
merle	PYYW:H:
merlion	8_FZ:CY
merry	@AIMe>6
merten	QADZ;ER
mes .	6_Z5V3A
mes ante	K6UMELW
mes ⏎	CDaU?W=
mesa	QKL=5T_
mese	9RaNEYA
mese .	FKa4SV:
mese de	^9]JDMA
mese di	G^AH9JT
mese más	5.vLEJD
mese prima	PWEK?LY
mese salvo	EBcOKMH
mese sin	H:THU_>
mese y	F9kKDK>
mese ⏎	@OE[CaP
mesi	?VaIFY/
mesi .	SDeQ.DF
mesi dalla	V@aKINK
mesi di	I_PE=G8
mesi prima	W4aFSC3
mesi ¤	?=ZHB]G
mesi ⏎	<SX?1b@
mess	XDH:]J;
messa	e>AC3FQ
messag	a]?D8DJ
message	;JbHa6D
message .	TFVWRD2
messaggi	<aSJ?B<
messaggio	I;Ua6Y>
messe	0;E<27s
messr	WXF=TKA
met %	@JVUUJL
met .	IYP?XE;
met de	cN9N=7P
met december	TX:OBEO
met deze	AA>TAcA
met een	IV[DOF8
met februari	BQNRW^2
met het	2BVPXUW
met inachtnem	GOaNHNF
met januari	UQPVIO9
met je	?QQMFLZ
met maanden	B@iN@ME
met maart	Q@NDfH3
met mei	?eVD8OK
met ons	RFhI>L<
met uw	ESICaG=
met vriendelijke	?@ZMP[O
met ¤	^AI??a=
met één	S>dMHMB
met ⏎	TPLQ>DW
meter	ZLJ;N4V
meter .	]VX>VE8
meter read	U4EM(@m
meterstand	MC78N?e
method	>T>Hg=T
method direct	(^FIqD?
metr	T[ED;CR
mettre	X/iG:CJ
mettre fin	Q7eLIM=
metà	_OC@8<Y
meubl	QXHJ8=X
meuse	_TKM>KG
mevr	S;3JQUW
mevr .	S?7MWWI
mevrouw de	K@PBMK_
mevrouw s	DGJNaOJ
mevrouw ⏎	Ib8@Ta6
mews	LTLB]J?
mezzo pec	EAfOLOH
mg	?O:L:4j
mg dl	>>HC=Gf
mh	HeIGGK?
mi	a?ODF+U
mi .	35S_7?S
mi chiede	X?QK;KW
mia	X8=3]@O
mich	XU;G:aG
mick	7EFY?Ab
microchip	cUXC5K>
mid	:=E@YDf
midi	_]WN2B/
midi .	a_DF=H=
midland	PQUI@]<
midnight	JR59EhF
midnight .	?GEG=Gj
midnight on	Y[:D>]:
miete	CJE'[:^
miete ⏎	<=TH<Je
mieter	>WSZDAL
mieter :	>JQaPIR
mieter ⏎	UJE@CMa
mieterin	iE@4VA7
mieterinnen	OJ@GHNa
mieterinnen und	OJ@GHNa
mietverhältni	OcP<EJ6
mietvertrag	AiLHDA6
mietvertrag für	4bL@9KP
mietzeit	SWRLEK=
mietzin	U7XCMHU
might	cYV8<?:
mij	V<B_J;7
mijn	YFME<4X
mijnheer	O<RM]ND
mil	L=N=QK[
mila	M=HX3D_
milano	YV>NKXI
milano ⏎	WV?NKYI
mile	8Y;GH-c
mile ⏎	5MG<R;d
mileage	@UJj*CS
mileage ¤	BFKk5F:
milk	_7C@MHT
mill	QMMT5F^
mill lane	VSE=MGO
mill road	V<HJHKZ
millbrook	I[FaVB9
mille	bGK:MBN
million	<<:JHnH
milner	_AJ9M@J
mimosa	[@YFETH
min	bAA)L[N
min .	^XH<5P<
mind	aPY*M3J
mind .	S:VEDEW
mind ?	TVQJTI3
minder	=]HaDK?
mindesten	GDYTXZ8
mindestlaufzeit	=5lJTG<
mine	G[SO;9Z
mini	E-S9N_Y
minimum	aZ[/;?J
minimum payment	jGJ9AH<
minimum term	*d^:>8C
ministerio	DDNCHJc
ministry	<TC]9DU
ministry of	<RC]9DV
minorée	fIFJHF@
minsten	@6fIWHU
minuit	LdQ>2FO
minuit .	>fLC7GO
minut	"C@BDL|
minut .	TTB<8QU
minut and	DCIMLKc
minut before	;<M<_CU
minut of	1BK@@Rk
minute	3U@A?bQ
minuten	6KLb7D_
minuti	6MBK7Wd
minuto	F=MVDZR
mio	W8[FPFJ
mir	tBC@,7H
mir bis	q8D7>?3
mir bitte	aEC=KHZ
mir das	NTL>HJZ
mirador	:OSSPRQ
miramar	AC>JXK_
miramar ⏎	FC@JX>a
mis	DOOB4Ta
mise	W8DaCZB
mise en	Z=<SHWJ
misma	:WSc4IK
mismo	Af?OG?U
mismo día	WaJIGN;
miss	QGH[9LX
miss .	K[NN8JW
miss a	]G@V1@a
miss the	FSJa8W9
miss you	HNC6aUO
missen	b<HC;FW
mistake	YEG>bG@
mit	6aEPhDB
mit .	aGWO/AN
mit ablauf	MY5LBGY
mit beiliegendem	oF=E=JC
mit dem	4XENb=O
mit diesem	TWLL?VF
mit einer	F3cHKUJ
mit freundlichem	B]<U5K[
mit freundlichen	[KPS@AI
mit ihrer	@FTAbKC
mit verwarnungsgeld	nEGB;J0
mitad	WSRJGa8
mitbringen	UFB96<b
mitgeben	kI>K?JB
mitgli	MaY:M<5
mitglieder	PV3VU:T
mitglieder ⏎	Q86[ZBN
mitgliedschaft	4Pe@I@C
mithin	aIETCF@
mitnehmen	Ce?C;DO
mits	S:aLTL:
mitteilung	84PgABK
mittente	D8;]5@a
mittwoch	KIT@96c
mittwoch .	NATKA9^
mix	>aLAIEN
miércol	T:[C>GW
ml	ECH=i>/
ml ⏎	VGIF]E7
mlk	G;JKBT]
mlk day	G;JKBT]
mm	FTII4:c
mm ⏎	EVLKC=Y
mme	CMH=ORc
mme solène	HGOGBJa
mn	ITTV>MS
mn ⏎	ITTV>MS
mnd	4F[?9@X
mo	4ZORSGJ
mo .	?:Va>CD
mo do	QVYIQK7
mo fr	MZ?HSLN
mobiel	9=JD^J[
mobil ⏎	P?YRTIB
mobile	MENEY.X
mobile :	7YP@a9H
mobile ⏎	TA77ZIS
mobilfunkvertrag	@cK;:G<
modalità :	;KNLaML
mode	:CK5vV'
mode :	L=JCiH3
mode de	C@G;iJA
model	>VIB/]P
modello	fC@R3UN
modelo	_ME>IMS
modem	J5P@cY;
modifica	CAVK@M_
modo	QPP8PB[
modulo	B4QR89_
modèle	@aNXEI=
moet	_aM4JH>
moet er	XRIKRM@
moet u	Sb7SHD?
moeten	_NLA=HS
mogelijk	LS[MIO?
mogen	HPG<NZS
mogen wij	VOSK>HV
moi	l2M?A=L
moin	XKjIAQ2
moin d'un	MbAGUN?
moin de	aQKCBEQ
moira	TYNN7CN
mois	2SeDQP?
mois .	>SbJ<Y6
mois au	GQ_MEL>
mois de	CRYXOD1
mois en	R:a^ALA
mois et	QV^M?L=
mois pour	DTJT^M:
mois sur	dQEJCK?
mois à	S8dGQI=
mois ⏎	-Rf?;GN
moitié	dSH=8Z0
mokoena	aK<LT6F
molestia	H?ATUJZ
molestia .	J@BUVLV
moment .	>PRSN?U
mon	I>GD9Gn
mon compte	a8V;MG<
mon jan	U8EB@;e
monat	ISaAE/P
monat .	R9VU=4Y
monat nach	g@>FOL>
monat vorher	E7^IBEM
monat zum	QIaMVN=
monat ⏎	:8]VYJB
monate	DGuGIE#
monate .	Q5kORF-
monate an	=RcIDDA
monate lang	LY@RVL@
monate vor	WMWL@M?
monate vorher	G0ZM^K%
monate wenn	CIkOHO;
monate ⏎	;SZHKW8
monaten	PRRXCJ:
monaten zum	QHaLGN9
monatlich	C:Nc/:]
monatlich .	_CCG=M]
monatlich ¤	PGP];JC
moncayo	MQXF@MR
monday	a8O8CQX
monday april	9QEDSLa
monday february	9GWEJTa
monday january	n'N>JAJ
monday march	[1Y<R8S
monday th	dVSH?F5
monde	MWSHTU7
money	o0EVLJ7
money .	;QCQW]J
money back	NYNI<=W
money by	z2;D:</
money for	TLNDYH>
money in	[EI3IWQ
money is	T/QQDaI
money on	iM>:98F
money order	nCD>K?=
money out	7IaEAB_
money to	W@Ab:A7
monique	N@XR=DT
monitor	XaOPG8)
monsieur nos	NAXK?NZ
mont	a=VFL?B
mont ⏎	]BTFM?;
montag	<MVB@Ea
montage	F.8-U]]
montage .	6>C<=Mi
montage ⏎	2>B;[TX
montanari	IZLDYB>
montant	U/;a];E
montant :	B@NZ^I8
montant de	bJGTDMB
montant dû	kNIC;NJ
montant sera	@HZWVN@
montant ttc	AEFDcIE
montant ¤	XACBW@5
montant ⏎	kAB@EK7
montaña	8aVVIF;
monteur	=;HBR>i
month	PW_KBK8
month .	;TOJV[B
month :	PQMJ5N[
month after	[-WaJK<
month and	]aH:A>G
month are	DaRLRN>
month at	DPd?KAA
month before	A:]GWBO
month by	YB@ISIW
month commenc	H_LNMN@
month end	s2BW,;9
month for	AG/CMfO
month free	VP@EC^>
month from	X<bSLAF
month in	?HcGEHU
month instead	>TTWYK4
month is	]HTZML(
month notice	5b^HBH&
month of	KUe[A:)
month on	J=eG8]R
month payable	<fLJHM=
month so	AYBb=U5
month start	aKZ>AF<
month the	TWHV7IF
month to	RXER<6V
month unles	K3]NHIW
month until	MUIG]D<
month ¤	oAP6@O.
month ⏎	FCeU8UO
month's	N2N*a:]
month's notice	E3MBaC^
monthly	PICCG1o
monthly charge	UMYNRM=
monthly direct	QGB@eD0
monthly payment	YGBGL@Z
monthly premium	aL9>aG1
monthly rent	:_JLVML
monthly ¤	:E_I?IX
monto	V48O[EI
monture	G5?M[Y<
monture verr	J;CJ]CA
monviso	a6@DWJG
mooi	KKB>bCC
moor	ZO8,Y7;
moorland	OIL]<CO
mora	vQ;9>H?
more	>aVQUE@
more .	La<6P6Z
more ?	W;fJEH>
more and	<a^FCF;
more than	U:_a>NH
more to	9W@RaI:
more year	CaWJCG=
morel	TFHXUK>
moreno	K?PISM^
morgen	UUYZCB8
morn .	=VGXRKP
morning	h<H>:BO
moroso	fLEI>NC
mortgage	Ma7(a0J
mortgage company	EILChI2
mortgage ⏎	OaIE:BQ
morvan	KDPTVQ9
moss	?-7XRT_
most	RZJW3GP
mostra	<AEGE<f
mot	JaV>H13
mot runs	DcEJDG@
mot test	McAE@=/
mother	N5K>EWb
mother's	N9MJHaT
mother's name	L>NNLN^
motif	?<aMKXa
motivo	>AGWUD_
motivo :	K=H]7Ia
moto	bW:R@H7
motor	_J57JYQ
motor insurance	aBLW4IU
motor policy	eAF5SB<
motor vehicl	GNGB8Ea
motor vehicle	<PKKaMY
motor ⏎	cP:=O=H
moulin	a7JQ;6W
moulin ⏎	[BOG?JX
mount	GGS@Kg0
move	2ZZ^5@W
move in	aOO>E:N
move out	HbT>VD,
move to	/SeTN<J
moved	WLHT:.]
moved in	fWI98HG
moved out	ELH]SI;
moved to	TQC;Q?_
movilidad	=cECTIF
moving	<ZbBETD
moving out	WZYE<L;
moyen	^EUGNM<
moyennant un	?DhNJOD
mq	_8NI@Z9
mq occupanti	[JLT:LH
mr	La4MQBT
mr .	6MN?=c]
mr a	?hJGZ=:
mr and	J[7SUW5
mr ashworth	Gp0KFLD
mr b	9P?:3[^
mr d	NU:[YG=
mr k	T[QGCI@
mr mrs	EWS5QXI
mr okafor	7/K?^Dd
mr osei	Q@?Z8K_
mr p	KPC>ZKS
mr r	DYL^QG9
mr rawcliffe	eKKA>Q?
mr s	UPFOWD6
mr t	_K?CN?P
mri	=>MEZLb
mrs	OKATaNB
mrs .	MLNFS<V
mrs a	MKG7aBP
mrs adeyemi	BLRHdL7
mrs b	^AM>REO
mrs d	U>AEQd:
mrs e	FLX>aL@
mrs f	>BRDaFQ
mrs hale	dFKD?6Z
mrs j	TYU=TT)
mrs m	cIMGFLC
mrs oldershaw	aKNLJOF
mrs p	A^7RUER
mrs rawcliffe	SGK]8X6
mrs tasker	SURKNO>
mrs winifr	9aHSaC8
ms	De2FV9W
ms .	RPLS?SP
ms a	oHK=:J=
ms r	@@9LLLf
much	TN;GVQL
much .	cGB:aC1
mucha	MV=ISVU
mucho	M<JE>ZU
mud	Y<I>WMO
muddy	TBM;XSS
muebl	d?70J;V
mulder	S?X8>Gg
mulhearne	gY2_;0/
mulhearne ⏎	^a:T?7A
multa	aGA=TKN
multi	9aSF@I[
multi trip	BaRKKK:
mum	AZ=0_OJ
mumbai	@]A=RHQ
municipal	kRI8H7J
municipal de	aCCC;EX
municipale	JS?<YAN
municipalidad	dY=?G=0
municipalidad de	]_CG>@8
municipalidad distrital	^JEDMJ>
municipality	[HJ=RDN
municipality of	T9L@TG[
municipalité de	@^IIWKL
municipio	9F??CGi
museo	JZ2QJ4W
museo della	NaFH?EM
museum	JeHL<<L
museum ⏎	:]AZ@EI
music	GNa<L8T
musica	8>W@ZXI
musikschule	_a@HO>'
musikschule ober	Z>YX<K?
musique	T8WJ.>Z
musique des	EAE;AFd
musique du	[FGQ7E7
muss	Y&kF@W;
muss am	dEBDRM=
muss bis	]:d<=@8
muss ich	Z>FLEMT
muss uns	I;cME[;
musst	aFO;9CX
must	i[U2"SE
must be	rOG/1KI
must come	;fDMEJE
must end	@ADLHcA
must give	XP5MHLa
must go	CRHMHb>
must have	YMZL:3I
must pay	REOVCa8
must reach	S:d;7@P
must receive	@JaGE[G
mutua	;WS8[;L
mutual	KaWNG;;
mutual bank	QG^<<DQ
mutual insurance	IeFD<L:
mutual ⏎	EcI=YJ7
mutualité	AAHWaL=
mutuelle ⏎	X@GYJJ?
mutuo	E<O;TH^
muy	]QLP,SO
muy señor	WRXJ>OD
muy tarde	aIXM3TA
muziekschool	cI[7B?5
muziekschool de	iOT::@9
mw	Pa0L1SR
mw .	Qa0?4TU
mwst	cCC/XI?
mwst %	oEC<8ED
mwst .	LPM<ZNA
my	aVB">LS
my account	j<S69E?
my door	i@FFA?E
my last	?aFC?DU
más	h7SRBK;
más .	KIcDNIG
más iva	@XOMGNU
más tardar	d1X]"=0
más tarde	W^IM5BN
máximo	SFYT8FR
máximo de	C@UYCJZ
mängel	BdOW?A:
märz .	FNPVG?Q
märz bis	F8IWTG[
märz uhr	E?KDYE^
märz und	?FaA>WP
märz ¤	h<ON8A:
märz ⏎	M/><1Zb
médecin	O>?H?W_
médiateur	G?]KIIZ
médiathèque	G=?>6?i
médical	KU:>D@a
médicaux	?bIBOIH
médico	WZI^7E1
ménage	g@S@IG<
ménage de	eGIDCID
même	VNf4K<A
même .	U]WF5I1
même durée	EKaONPI
mí	c9LFPI<
mínima	C@HLOMb
mínimo	W<[J;XF
móvil	0QHChaD
móvil ⏎	=?UGaKF
möbelhau	V-3IOQQ
möbelhau brandt	]=AZ;B;
möchten	CVg;6A3
möchten sie	-We@=C%
möglich	VQOE;FU
möglich .	a[5M3NI
möglich bis	<6cD]Z:
música	?UTFQDP
mühlbach	UGJJ@N]
müssen	6QTNR7W
müssen nicht	3;CW_Ia
müssen sie	FL_6S:G
müssen wir	Za@E=IP
müssten	di0BAI6
müssten wir	_]<FEK?
n	?hBLUDI
n .	@aESSQ>
n :	L@KaANV
n a	U8FYUDA
n b	^VJLJN?
n c	_6KQUJ=
n client	]EUX=B@
n de	HWJ;eC6
n g	M?G9]GU
n rue	_INB9KR
n v	QQJa8U<
n º	AmF9M?H
n ⏎	KkQ6I>I
n'a	KaINFSA
n'a pas	Rc<H=UG
n'avez	DL1Pb=W
n'avez aucune	MD?XNK[
n'avez pas	oERC2H>
n'avez plus	@?JIfM=
n'avez rien	%X7PcA[
n'avon	aGH[6LD
n'en	M9cFGT9
n'est	Nc@M=;W
n'est pas	_ZGO,@Q
n'est plus	N_SJBL;
n'y	ChFF;J9
n'y a	?iBF>J9
na	LJK^SE/
na de	WVL@NQD
na het	Z8GL]LD
naam	adX0;60
naam :	QgEIEH5
naam van	WZIGLK?
naar	Y(WSEZH
naar een	aDEJXM<
naar het	VTO]<I8
naar ¤	<EdLGNI
nac	XaIH;FJ
nach	TR@6LVT
nach .	bDOFBGC
nach ablauf	X[EGCJ>
nach bekanntgabe	aAAFRL>
nach dem	SL=H.=c
nach den	7MaDMIY
nach der	:5UOSBa
nach rechnungsdatum	aNOMBOL
nachforderung	XSALUJ8
nacho	L_6DYJS
nachricht	>;nF<L;
nachrichten	CNOT@M[
nacht	JWENVX0
nacht ⏎	QUCR5[=
nachtvissen	9i?A:G?
nachwei	SU:;6EX
nachzahlung	o37b43"
nachzahlung von	hJJ:?IA
nachzahlung ¤	S>=[G9=
nacimiento	:XLDVHM
nacional	?aH?@EK
nacionalidad	@XDDHIU
nada	"AZSwFA
nada .	=GG][OJ
nada :	33l:bD6
nadat	hEKLBNF
nadat deze	cJILENJ
nadia	DY;7a7V
nadia ⏎	dI>EWL=
nadie	SXV:HHI
nadien	YYHI:NO
nadine	TSRO?LM
nadège	KDFa3Z>
nagpur	O?NURNX
nail	j;V>;A?
nair	HMO?BQa
nairobi	g1DV5SB
nairobi ⏎	e9HZ:;7
nakagawa	9QOFaHI
namaste	ZdD9<68
name	1d69>No
name .	Re6CSV3
name :	*_@HHGa
name and	[<B?:Ae
name for	;=JDGaa
name in	8PG>>Fh
name is	Ti8JCD>
name of	V<J@YEZ
name on	aPN=9QJ
named insur	?[GaKK;
namelijk	BcILHJ?
namen	^@BTRHB
namen het	X@RMCNT
namur	OSQ6X@I
namur le	WA>G^MD
namur ⏎	QLP7ZAM
nandakumar	RTK^6@B
nandakumar ⏎	TUK^7A6
nant	RELYRH=
napoli	DKDDIIa
nashik	==GaSDT
nashik ⏎	>@JaUHG
nata il	ZWGPHF3
national	F[=O5GW
national insurance	>GI_DLY
nato	PRA<6E_
nato il	PRA<6E_
natural	rQFJ+A?
nature	]=IY8IV
nc	aAH_8JC
nct	PbQIEF:
nd	^F>S:MH
nd february	N=QW:SQ
nd half	cGJ?RD=
nd instalment	?LOaALY
nd january	[aCHCK6
nd part	bDLHHEN
nd payment	YLMLTI4
ne	NYF9UFU
ne le	ZL[A=IJ
ne pas	6@XVhJE
ne pourra	Xa@EBF:
ne rien	JVYE<@R
ne se	Di9KGMA
ne sera	BI<;aJX
ne seront	Fb@KZL9
ne sont	aVCGMF/
ne souhaitez	F;iNKBD
ne vaut	hWII8LD
ne vous	2N8UhRO
near	E-9O23q
near you	:0>599r
nearly	5hUF(X8
nearly over	@dWJG??
nebenkosten	aA5X<IW
nebst	cEFZ=J7
necesitamo	OVM[C?:
nederland	VXVT2GJ
nederlandse	R[?JDJS
nee	waA6%?4
need	@HLJ^SN
need .	'70[_aR
need a	OF[LBaA
need by	UGBAW?U
need days	O:dMHKC
need do	3E[UKIX
need it	i<M7GBM
need not	7DBQd?R
need the	YNV>7YF
need this	JTI?<Ga
need to	1SQOc)V
need your	MKS31[U
need ⏎	Fa=X<HR
needn't	"%Ka_@a
needn't do	47PMIJh
neem	TUEA6;^
neem een	UaHMIK=
neem uw	DAUK@Ha
neemt	a9=BaK9
neft	=JMcGKD
negozio	Pc8W>Q<
nehmen	3ELaeC4
nehmen wir	E>QcLE:
nei	A>AA[T]
neige	B:X:TAb
neighbor	OCPG<Cb
neighbour	L,5Q2oN
nein	_F^H=L4
neither	i<B;KDL
nel	H;iFMGR
nella	GH[?[?N
nelson	<;bX?UJ
nemen	L8aS_=1
nemmeno	Ih;J@J@
neo	hF<H/7N
neo ⏎	bVBQ>@7
nerea	^a@B=JJ
nergen	IF5B?gS
neri	IVBd;A7
neri ⏎	IFHd;B;
nessun	9RC8iW4
nessuna	@QHIXaF
nessuno	>1a@QCa
nest	iFC>7=9
net	[(<~;1)
net days	k=K1@F7
net pay	6EKi9FF
net payé	@JLR<Na
net to	9AFlAD:
net ¤	?JTf:H=
net à	F?DTXBQ
net ⏎	e<Bc;>)
nether	eBP<<HO
netj	>RMZCJ[
neto	H=Qk0<8
nett	PLL^WK<
netto	M(:|"-I
netto .	IJRD?Ka
netto in	;DJKDH_
netto ¤	9ACq1@3
netto ⏎	K.3xB=%
nettoyage	b=MD7FM
network	5VW<QZI
neu	GYNWD^5
neue	6XL-LJa
neue jahr	bKUEBG7
neuen	<b_KD70
neuer	ARI@a;V
neuer kontostand	BECG@Kc
neuer saldo	M>E6VCV
neuf	SOE;^DB
neuter	]KFD;IU
neve	E9ZB>Ca
never	X@IO8T[
never ask	@CNd@CW
new	DMLAHcU
new addres	I=ZKVJX
new agreement	EjGMLN9
new amount	.:B]a@K
new balance	XGH:XH6
new card	:U=KQ7]
new certificate	E]IK]K1
new charg	OJJJZM;
new customer	A8RCAj:
new deal	Ll<;79E
new one	NYWEE;I
new ones	9g@H59S
new payment	b@W>HKE
new plan	C]NKXK<
new price	FA[C[=J
new purchas	gMLL9OI
new rate	L7]j1=9
new season	HaSF@Q<
new year	IA^3>gD
news	J7CgP:W
news !	3UCZXa2
news from	HTFVC6W
newsletter	=C^QBZI
next	JLY<HC_
next .	Ma;JQLD
next bill	TU?LR@3
next check	<XF@UFR
next day	7LZG;AW
next door	U?<O:U]
next draw	CINbHDI
next inspection	?SA=CEW
next instalment	kAA?CE>
next meet	IAGBCCg
next month	XJT9DCT
next on	KP8C]CS
next one	EEaTEQL
next payment	a-Qa7:I
next premium	^9@WQN>
next season	:<ZJ^>Y
next service	-a85H?R
next term	FaPC8EI
next test	AmEHFE1
next to	O>FVBWV
next visit	I=GC>Bh
next year	BSb?WA4
next year's	X2YJ:C_
next ⏎	4GLN@Bf
ng	XQKT@HQ
ngozi	:[C]JT3
nguyen	@iPVM@5
nguyen ⏎	F^aEJK6
ni	Gn.MUED
ni ⏎	@INcIK@
nicht	@JXHZ7W
nicht !	AMUJZI=
nicht .	'Q39h9q
nicht ?	Q9SS@VL
nicht ab	L=VC@A[
nicht an	b<FIaM;
nicht auf	ZXWC?M>
nicht bis	n)a=-G"
nicht drei	ZEaMEN5
nicht ein	RR@USI>
nicht eingegangen	hFKM<NK
nicht gezahlt	YF=LYNG
nicht kündigen	JSdJIF6
nicht mehr	*aU>e@C
nicht mit	S9IGPZV
nicht möglich	cAOF;[B
nicht nötig	Q]4L8JX
nicht rechtzeitig	e?YE=M<
nicht spätesten	O@aNMOB
nicht tun	3AS[KE[
nicht von	OnU<*?"
nicht vor	X38X,Ca
nicht zu	-EOAdDZ
nicht übertragbar	>j=BAA<
nido	_6@5R:N
niederschlagswasser	aLLKKNF
niemand	L67eGCV
niente	1MVaXTB
niente .	00TZO]O
niet .	M^;J0Aa
niet ?	0FdaC9F
niet af	Pl0I=JE
niet betaald	z168&HM
niet binnen	bCEGFJD
niet dan	eON=,CP
niet door	Ka4EaG4
niet eens	M>AZQLV
niet gelukt	nGGI2LI
niet in	ZXFU;KH
niet meer	>c82k?A
niet naar	LEFcKK8
niet nodig	1WBVXCT
niet ontvangen	iJKI:L=
niet op	fT6MKIN
niet opnieuw	M]XC7IE
niet over	6GS?bMV
niet te	">?Ve:h
niet thui	@==9;Ek
niet van	a@BHO[<
niet vanzelf	ZeCE<J>
niet verlengd	<m2HaH1
niet verlengen	=8aIPHW
niet voldaan	fDLG=JA
niet voor	IbIBUH>
niet vóór	^<_3C=F
nieuw	3b>S@S^
nieuwe	=RZBX3M
nieuwe termijnbedrag	PJC_?NL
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
niks voor	?:XZaM=
nil	"7AP~6C
nil .	47G8iHQ
nil ⏎	0MGWu9+
nimmt	[6aDF>P
nine	BTG?SA]
nine month	=QUZKIF
ninety	aE^=EGE
ninety days	WP]EJJ=
ninguna	=FN_RJT
ninguna de	F=fMLOE
ningún	2h.NSBZ
nino	TPMO;6V
nino ⏎	TNQUA=K
niño	8OG@aXQ
nl	>@IQ_QQ
no .	C]DRS=T
no :	LEUNJ<[
no abona	QD<>dF?
no action	.>>[aBW
no card	^a2F6V3
no cash	b_G:4Q5
no change	FbF=@R@
no charge	?;IY(Ze
no claim	T?8<XAb
no desea	E9bJYK?
no earlier	=bIJIFG
no es	S;MA8@h
no está	DBI?]HW
no esté	^DKI=MT
no exception	gAC?=K>
no exit	Ha=O^F4
no extension	BNOH>Q]
no fee	K5C=S=e
no form	60ka8HK
no further	QT>Ob>0
no gap	TO]MJF?
no good	5HBBM@g
no habrá	8C:@JFk
no hace	6M?YhAK
no hacerlo	ZERK:MT
no haga	7;bCcE=
no hard	:<mGUE9
no hay	CYL?cGG
no haya	ZKWGKG;
no hemo	f9KF8KZ
no hurry	aCIY@I9
no interest	WWJA<[A
no join	;<?HDk:
no la	>]RPXH8
no later	a2lV(>;
no le	9DF[iC5
no lo	DUacPC%
no longer	FcEKc3-
no me	bUPE=E:
no money	a3DZ-VW
no more	TX46a;)
no más	d>HL7AQ
no need	0JA_Y?W
no new	9HLf;CM
no nos	SIj;7E.
no notice	4_PJaJ7
no obligation	73I>:bZ
no paga	jG@D8GV
no payment	FA<6[OZ
no podremo	<ND:=?e
no podrá	pD;G6K9
no problem	::S@[]P
no puede	P4EU@G_
no quier	<@^JG]F
no recibimo	SBRC9Ha
no refund	N^R4Z;C
no renovación	E7fLIJJ
no reply	H=cVOJD
no responda	9XTZGI@
no school	<;II@?j
no se	Gj._Q<C
no si	U1aEVH<
no signature	P]OFXH:
no te	=AQ6VZV
no tenemo	X_BE?IC
no tien	<7VaUCR
no tiene	M.6hQDR
no volveremo	bIHKAMH
no ⏎	Q^CYP;1
nobody	<PJQ^RH
nobody has	3]WIDJR
nobody will	:a?ZWA:
noch	caA5E:I
noch .	aCCVDM:
noch bis	+iD,aJ?
noch einmal	fPO<<ID
noch immer	X>>B8Ja
noch nicht	a8T</DX
noch offen	S@D<YH8
noch zu	hJJC>LF
noch ¤	_4=MR65
nodig	;a;LI=Z
nodig .	@OJRT?W
nog	sS=>M83
nog dagen	SH>L]OG
nog een	9NXDTGa
nog even	<_RJWF:
nog niet	~I8:"C.
nog open	^BM=TB8
nog steed	YZLMGM>
nog te	V:N6SFN
nog tot	R<WAPDX
nog zes	V_7L?HV
nog ¤	j<;RDE7
nog één	a=<N]NL
noi	<;ZWTHa
noi !	T@JIYHE
noi .	G9C]VJS
noir	GP[YQD?
noleggio	NBT7V:V
nom	UeQ:0I@
nom de	eIYB:EE
nom ⏎	TaRMKN@
nombre	h]C3#;U
nombre de	aXE<4D]
nominat	AJMb?LK
nomination	@J>FEAh
nominee	?_IDDMQ
non	UTIPPO;
non c'è	J8c]CF8
non ci	83eRMQV
non desidera	Y;OLXME
non deve	&,S_XVU
non devi	=6>aaX@
non ha	Oa?D<MY
non la	ERcI<EB
non le	M[AG>^A
non lo	[FYGRE;
non occorre	;>QUaJ@
non oltre	k?QJ=D8
non paga	T?B?5Za
non payment	XP7H;Ma
non più	P?RKZKB
non può	[FLH;LX
non refundable	Y9VDWJJ
non risulta	nEKH6MG
non sarà	QF<PR@W
non serve	=a5bBDA
non si	Np'ZN=@
non sono	BYPATS?
non ti	<OaC?W<
non viene	W>]LFMF
non è	oG<F37X
none of	hUWE3L8
none ⏎	1[JRNYN
nonna	.cV:2=W
nonostante	hJII?NH
nooit	PaMJDA?
noon	IMW#.Xa
noon .	7]K?8XS
noon on	JPa4IaD
noon ⏎	[>K@<QU
noor ⏎	^E?LXJF
noord	VG?_H8J
noord ⏎	XKBaN?/
nor	^@9<ZGG
nord	GZKW;?P
nordlicht	?_@T;B[
nordlicht versicherung	EWBE:K_
nordwest	P<E9XGa
noreen	aY8W33K
noreen mulhearne	Z_KA>F9
noreen ⏎	TN=_::I
normal	>3FFNOo
normal .	KSG?MD^
normalement	M@DNBMb
normally	E7Fe9a9
norman	O@E@X>X
norte ⏎	M@Q;JF]
north	BHJBX<]
northbound	aKNJELQ
northern	_C?[(;P
northgate	:DW8?Ua
northmoor	_INDU;M
nos	G9UUO<c
nos ha	Z55i1D4
nos lo	Pa>BWL=
nostra	JNCW4Ia
nostri	WS]JBL?
nostro	fLC3QD>
not	[OIGI^?
not .	g9JA9MT
not a	%OBWWMf
not affect	BIDKFLa
not an	BQKK?aC
not attend	R>I?SDY
not be	CZ7<UXQ
not been	aSD84AW
not cover	gVVU(AH
not drive	X9GC@Li
not even	<bTJLI?
not extend	Vb>OLN:
not for	7Yo<,G#
not go	aAHV?G>
not had	aYEFAJ<
not have	30RaTF_
not in	k?GVAA1
not includ	YaSKDK:
not later	WS=O2VG
not less	J?lNHM9
not make	6<LVUKa
not need	;a1SX<J
not on	JY>EART
not paid	w6:O*:-
not pay	1D>?xCA
not reach	n;GP;L>
not receiv	oKJG6EH
not renew	Dw'ITB&
not requir	W=JH_H=
not return	lFLBHB4
not send	9@FQmFK
not settl	XLLJUJ?
not take	;GJWZNV
not taken	<hFRCE5
not the	XUIZ6B1
not to	JIM:fT7
not transferable	EhKI>??
not valid	6EDDAeN
not want	K7lMCM;
not wish	R=cNIN?
not yet	aQIJADO
not you	:PMbTEB
nota	W<?j>7F
nota .	e=TF:L@
nota de	KDBZVC:
nota di	+CCoHH=
notaire	dA=O5PK
notaire ⏎	VDER<TP
notarial	P>M>_AH
notariskantoor	RCD9FZ[
notary	4OIX@Ta
notdienst	B[R^@L7
note	BXULT0O
note .	]7Z6:Ha
note :	L@WJAWY
note cn	9EL_WIA
note d'honorair	S5A?XIP
note de	@?D^IF[
note ⏎	FW?aFBM
noth	"GJB~Dc
noth .	%QN>cUT
noth and	@YbAJ;?
noth else	8P[FeH3
noth for	&.>:o^S
noth further	G:J<cKW
noth has	^XS]3@4
noth is	(AVJ_Cg
noth left	?8LCLKj
noth more	7Z:NcJ8
noth owing	4EM=aJY
noth to	"9ILkDe
noth we	?XWWKM<
noth will	7a6G^EJ
noth you	<6VaFGZ
noth your	eQ1?:@W
notic	@fJJOLC
notic that	C[IOVJ;
notice	R:bBI@_
notice .	EBH@IAk
notice :	7DR>abS
notice about	QaPF@J?
notice before	a3QK>Ga
notice by	<5qMHC=
notice date	S?IATJ[
notice for	h/7CIJ_
notice hw	aKNLKOF
notice in	a.WAbG>
notice is	T0g?GGS
notice must	8ReJHK:
notice no	N@ZBZHH
notice of	X0XU?=_
notice on	6[]HVE<
notice period	HSVNJN<
notice that	YfL;5D@
notice to	R:HER8d
notice you	<X9BdDF
notice ⏎	hBQW'0T
noticia	TB]IIN@
notifi	I]aGAM1
notifica	]UEF>LP
notification	]TAHDZ=
notificato	m>SE6G=
notificato il	k@JF:G@
notre	VZ2"k;?
notre compte	^JF8TKE
notre faveur	aDB0[J9
notre rappel	CFFDeLC
notte	^EOC=JT
nous	WKUML3Q
nous .	?GKDcCO
nous a	aBI=IEJ
nous accuson	ADPEdN?
nous au	D4mGCML
nous avant	8>]CA>a
nous avon	CS1RLDa
nous devez	=JIKSN]
nous est	9RO@eK@
nous faire	dED;1HX
nous l'écrire	A=kLFNE
nous la	HEMV^A9
nous le	L]P^3O-
nous les	GJFd;L<
nous n'avon	aGH[6LD
nous ne	D^L2S>W
nous parvenir	U6d>8RL
nous régler	gMEGDKJ
nous somm	N:VD]=P
nous vous	GUCo17H
nouveau	>OGWSAZ
nouveau solde	@FLY1Jd
nouvel	S:JE?Gd
nouvell	4OiHNE6
nouvell de	<KiLDH8
nouvelle	2QXJ8bN
nov	b<'HNGU
nov .	W=:VIQN
nov :	cHL6OB;
nov and	]M>OOG4
nov to	U;JH=aG
nov ¤	k7G?S7&
nov ⏎	EK8KOSX
novanta	@EXJDNZ
novanta giorni	@EXJDNZ
novedad	7X^KFJC
november	hL5a>B?
november .	>U.]VX@
november :	V5GaM?L
november and	P7F]J4Z
november at	@:DHIVd
november en	aC@JXNB
november haben	f=DQ:A1
november is	bNKDSC6
november ist	V??V5Ka
november to	BVLa@D@
november und	f?9C=LZ
november ¤	pAI.>UA
november ⏎	RbM=J4M
novembre	d4>QS?>
novembre :	IIS>^KD
novembre au	]KXJ@MG
novembre e	WD>CWKU
novembre et	NFH<NKb
novembre ¤	V@PSJ?:
novembre ⏎	[=Q_D@7
novena	?@TLDIa
noventa	P>_MELP
noventa días	PBbNIO>
noviembre	jJ4LP@C
noviembre .	[@G>?I[
noviembre de	^?GCNIQ
noviembre y	aE9F]M9
novità	KAcNHME
now	ON>9V^J
now %	9bWCABO
now .	XXDOI=C
now :	5UC=iH=
now clos	5@W;mG;
now due	gEL;AIP
now have	LCK:YR]
now runs	HPAK<K]
now ¤	?a80Rd9
now ⏎	bCX<@GU
nowak	OKI:^GT
noé	[^UB;E7
nr	OgKT;C;
nr .	NeKS<C>
nr :	LaOXFM:
ns	:[V^OH<
ns .	?HV[VNH
nsw	RVNCRJ<
nsw ⏎	IZQFUK=
nu	PWR1<PR
nu ¤	IJFE=Gc
nudge	ZVEC?FO
nuestra	QJFXI@R
nuestra consideración	SUKY=M=
nuestra oficina	M3Na6EX
nuestro	^U]1%>Q
nuestro :	UPOI>OV
nueva	SUT3IJM
nuevo	=DZB_MN
nuit	V<U@H<^
nulla	"VHUpXD
nulla .	8S:OW]X
nulla è	;9EDiIM
number	DS:6,]v
number .	=HXH0fQ
number :	5Z@78Bx
number and	J[@;9XN
number by	_WAHD?F
number ending	gYMI:HA
number of	RcH[8D3
number on	SFAa0TL
number to	;WS=@@a
number will	9TA@S]D
number ⏎	aFHL5Ac
numeri	W5b>=>I
numero	MMP3OMT
numero del	@NVHCKT
numero verde	A4R=KV_
nummer	Ge<KI=P
nummer ⏎	=SGEXHX
nummerplaat	[^@C7H?
numéro	;Nb9>?_
numéro du	JVTF?FT
nun	_:BQaB5
nunca	F><WeJ>
nuoto	;RB=cGS
nuova	2n;QWA/
nuove	L9eGNI<
nuovi	86WD[H]
nur	:YI(Gv;
nur auf	GdBJBHC
nur bis	5LPA2bI
nur die	ba>L=LD
nur für	278Okd7
nur mit	Q=YKBCa
nur noch	6jG?=T7
nur zum	^AYNCN?
nur ¤	J:?>AeC
nuria	hZE8I=/
nurs	hjE<&?,
nurs home	fUMC7HA
nurs ⏎	Y[JI=K;
nurse	4SJK>Af
nursery	CZ:3a7M
nursery ⏎	=Q>5]>_
nuts	ZEK>;[K
nutzungsrecht	LTB@WIM
nutzungsrecht an	6PGD[LQ
nwosu	XDD:TOW
nwosu ⏎	UGE;VBa
nº	5aMCG@^
nº ⏎	@UPMSDT
nächste	:YbL90R
nächste abbuchung	CFeNEMF
nächste hu	U[=?;HJ
nächste wartung	<gRA:H:
nächsten	(Bh^AEV
nächster	k=SA1BJ
nächster termin	iGHI6KO
nächte	=B>Ub>S
nämlich	da8E>K6
né	W[C8*>W
né le	aSE?2FR
néant	7BJAgLV
nómina	4?B^dCH
nómina ⏎	EEMaFJO
nötig	Fc2T4FT
nötig .	Fc2T4FT
número	7UKL+d]
número de	^GXD<MU
o	vPR<)FC
o b	E7KHGKe
o con	iT>F>KC
o en	uV?4,G2
o pec	C:iMEMC
o por	eQP;1GK
o v	iHAI@JJ
oak	m4T=#Fi
oake	QUL]GL>
ob	EBW<:Ba
ober	YTXT7I;
obermoser ⏎	Z[6>KDL
oberwiesach	FG>JSMb
objection	kSH@;E2
objekt	N;<?_HM
objekt :	JDBEcI:
objet	?QQ@aCT
oblig	aQ9;ACU
obligation	<GG:FaS
obligation .	7;HAOT_
obligation to	D>PHHf<
obra	KQ9PP4_
occorre	9QUS_H7
occupanti	^HJS:LF
occupanti ⏎	[JLT:LH
ochoa	YaBJ5;I
ochoa :	eJME<I<
oct	PPALZ:D
oct to	Y@KT=FW
oct ⏎	aQFYRH&
october	DRHP=*e
october .	FDQWJ2[
october and	]HHDC>]
october to	HWEWX=F
october ¤	JCN@]LL
october ⏎	=a;B0=W
octobre	dCK[;NB
octobre .	U@WFVX=
oder	vJV)"7Q
odette	HPF9e;6
odile	XNF>VBF
odile ⏎	LLD@WHT
oduya	;YQYBBV
oduya ⏎	7fW]GH7
of %	WRZS(QE
of .	VORTD8I
of :	OcEUV>.
of a	VU^J:LA
of account	F=S9gJF
of addres	I_HM[M<
of admission	DCNJLLa
of america	KaMNML=
of an	I:WMLM^
of any	F=XC8Ga
of assessment	U7GWPIT
of august	QJH[:IU
of benefit	;CN[;N[
of birth	=YJC>J_
of busines	aKBU:B@
of cancellation	YM@@ZL;
of charge	9FTXQ4[
of commencement	RNLKYO>
of completion	aLMM9IV
of contract	EcENKJC
of course	_GCJ8EV
of court	@GMaAMP
of cover	,tU:>D)
of date	1tFJRB"
of days	X<]MQOA
of dec	>GNhHC:
of december	O.9VTEY
of deposit	8EKYEZY
of each	GW8>a?N
of employment	D:K=GKl
of eur	a?H<CZ2
of expiry	7|GHDH"
of grace	aJIH@MH
of india	C<ISTLa
of insurance	InCA?G3
of interest	4a[6=GZ
of invoice	cBSI3EU
of issue	8]Q>HH]
of it	TY]JB6E
of its	OO^J?JK
of january	HEL7j4S
of job	?QIHC_M
of land	G:Ka;E_
of mail	@bYC@FD
of march	6^1SZTE
of may	7L9^U<X
of month	>7a_aI>
of motor	=QG@SF^
of mr	NYW:V<E
of my	W;F>ADd
of november	BSEaT;K
of one	V=UA4g4
of op	aXHR7H8
of order	?BKBZG^
of our	=AUU@ZY
of payment	BIOUe<@
of port	LCIOaGJ
of premium	UaID?MC
of r	a;:QcO"
of registration	@RJI:Ia
of rent	><:@KJi
of revenue	FUK^aI/
of rs	^C;Sa.1
of s	[RPX8@@
of secondary	S8F@><a
of service	T8RCOIX
of shar	a?GU<B>
of six	ONPGR[8
of social	>OLf;J;
of st	V:I7]9B
of stay	HiKLJB6
of ten	B7VG^a>
of term	?]_GHDB
of that	_RVSRI+
of them	^BY9KHO
of these	CdOVIA4
of this	LKE+LV]
of twelve	?RaaGD;
of u	G9lMIM:
of up	JON;MM[
of us	R(laA1F
of use	9HPD@Ac
of via	a6]HAX;
of which	aYU=CGG
of work	aGK.K;T
of year	;UF?XFW
of you	aD]M.7Y
of your	D=JRhJN
of ¤	l2D=Ld?
of ⏎	UQ=B<Qa
oferta	FJBGKaD
off	=CT0T{>
off %	fKVO=JG
off a	8N?6Cn5
off and	Ic4GO>H
off any	H=aHF[?
off auto	Q'dBa:2
off by	XFLAYE@
off for	UA<I3[a
off from	B>LXER_
off in	AQfH:@I
off on	JE@3U]V
off peak	@NdDQ<4
off so	aa=a0G=
off the	LOZ7]N:
off to	RJ=<a5H
off your	S.W)XgI
off ¤	<WC]>[:
off ⏎	2SJ;Rg>
offen	sB7AC;H
offen .	WS=QJ>O
offen :	kGE@:K>
offen sind	eK>GEMD
offen ⏎	^FHBKI9
offence	_aHIG?C
offence .	MeGKDCD
offence :	jGIIEK=
offener	KUJAaI6
offener betrag	KIBB]I@
offer	G>/LAtH
offer .	=OGYF^9
offer of	I5ISD?h
offer to	hK54I-S
offer you	X^A<=9U
offert	,R@GPm<
offert .	I?CDPaM
offerta	HW7OF]<
offerte	"L52HwP
office	QGOZQ0R
office .	NiA=<:Q
office by	YL_1I1K
office clos	b=RAPEL
office is	a@RRCBF
office notarial	MGEAaA?
office of	RJEXM>N
office on	7:J^]EJ
office or	hEMG=KD
office visit	ZGO^>O;
office ⏎	PM=KQFW
officer	;,MHHka
official	6LH>]XU
offline	aa:LQL@
offre	<BU;Pi2
oficial	P<ARZGE
oficina	F[@S-=a
oficina de	LVBR8ET
oficina o	bTP=@I9
often	Q?aBZG=
og	R97^CHZ
og link	R=9VJI]
oggetto :	GXRMTO6
oggi	Hb??<AV
ogni	L]ACT;T
ogni anno	TI@KXNa
ogni momento	M?HKRK^
ogunleye	<KJZDVP
oh	HMY<D9b
oh ⏎	P:SJVLa
ohne	cgG85JE
ohne abzug	sEK4.>Q
ohne dass	Cn5JFK:
ohne kündigung	GBmF9I:
ohne unterschrift	R@XJNMV
ohne weitere	oFAJ7LH
oil	=6BNaOQ
ojo	MTID_L>
ok	S8CaNHH
okafor	DMH+Z8a
okafor ⏎	?OG5b=T
okonjo	8ZAJaBH
okonjo ⏎	=dGNLE=
okoro	J]FC=@P
oktober	KM<[UJJ
oktober .	M_ADUI;
oktober ¤	QDH@]MD
oktober ⏎	OYCB]C@
ola	QIIB=Gc
olave's	I<I>YDa
old	>U:WEI[
old .	IQ^LKU9
old card	L.HGAGp
old one	8=IbP:_
older	<_NFE;R
oldershaw	aKNLJOF
oldershaw ⏎	aKNLJOF
olga	K?JWOHW
olive	R@?ZX>F
oliver	8@JZ8Gh
olmedo	aAHN?GQ
olmo	GO7XF=a
olmo ⏎	T=CYC@U
oltmann	CaYCTJ8
oltre	p9UG?C.
oltre il	_B[NGF;
oluwaseun	R4><YM_
om	C4e5??h
om de	S9P?cI0
om op	4>h>PF5
om u	V9ZR4BL
om uur	QRBI)9a
oma	G/5W5:j
omaggio	JDPXUH?
omar	Y_7VDF@
ombudsman	X8RaPI4
omdat	E^D>MWR
omschrijv	DNUU^I:
on .	FNHKfAD
on :	4KKR^KW
on a	J[UBQ@M
on account	f@FCA>W
on after	S[QBQ?5
on all	;;LNBh>
on an	U^ULIL:
on and	Q?NR<5c
on any	EYJCCa@
on anyth	R5CW;XU
on apr	8TM^QKK
on april	/]IcEIK
on as	]63UaFJ
on at	H@NHVQ^
on august	.]9VTDV
on by	F6SIUA_
on continue	R?aIFEB
on dec	IH7Na%S
on december	M/Fa_)T
on est	W?HVAHP
on feb	IXC6MPT
on february	JeGAM7S
on file	?Y_P,CU
on for	B8y@T6"
on friday	?S]aV>/
on from	K3WEGZa
on hold	66D95df
on it	>_70_MH
on its	)K^lX/"
on jan	RTR[NJ.
on january	:R0UiEQ
on july	N5MaH<Z
on june	R_W@.PF
on last	bEXFDNF
on late	VILO:IV
on loan	4UO97Ff
on mar	ZHS8U;O
on may	"T[H]BV
on me	Z=JGOBQ
on monday	U8VBX<T
on my	dZDH2CD
on n'a	b[I?8D?
on nd	EaQKML?
on ne	N[ED;FY
on new	Ya@IJT9
on nov	KK:[MGR
on november	UL>aBDB
on october	URIN>9X
on or	U;Vi9>M
on order	JHLEGa@
on our	WOB-YSI
on repart	H3oMJMB
on sale	ZXE33c7
on sat	H1Tc63U
on saturday	8:fe)NM
on sept	ON8D[FW
on september	QRa=3=S
on st	OMaXX;(
on sunday	d7O:1J]
on th	7[^^XE>
on that	M[XX@B6
on the	cNBDQ9S
on this	9i46V:6
on thur	KAL9MGc
on thursday	Q9XTO1Y
on time	eCJG7FY
on to	E_IQ^:.
on top	_?Ra8M:
on tuesday	RAOa=7X
on until	HJWDdI6
on us	',DGTz/
on vous	TSQY>RB
on with	]9;C7Ef
on work	MTC@XCR
on you	fCOD;DN
on your	Qg1YJA3
on ¤	R5gFUE>
on ⏎	X*PW95e
onbeperkt	>UIM]KC
once	aYhII<-
once .	2NOgLDI
once ?	gGIIIOC
once a	PS>=XDP
once it	hXF9>C9
once the	PZ]D+ZA
onder	c:a?LG7
onder vermeld	fJKC?JD
onderhoud	PSU@5AX
onderlinge	]_O94?P
one	^VQ/@b9
one .	CGXIa>S
one :	HY?DBD]
one ?	CC3A:Ee
one and	HcF=C^5
one by	]>JV<@S
one come	JWQB:BZ
one day	VNQI?[?
one free	JOII]O<
one from	=aTCRDD
one go	bFLCQH>
one half	UUSKJR=
one in	gdQB3D-
one is	MVA]<>D
one month	a6LFAIZ
one month's	MJcITH:
one more	IaaKC;=
one of	VaC]7].
one on	L4Z;a9S
one per	B:FD@g@
one year	>OeMQV#
one ⏎	W6D:PaJ
one's	^9Z5N:U
oneri	JHELaJK
ones	@k6,XNB
online	NS<H:Qa
online .	^W3P(XP
online at	RdJJEL>
online by	a1S;:YR
online from	MBL_HV:
online or	Tk@;1@L
online ⏎	FEEc>CV
onlinebank	<EMB?Gg
only	:S@.;zN
only .	R8T(>hV
only if	XJH?W<R
only need	4EH<>hZ
only the	N9HC[Ha
only until	=aDHFUG
only ¤	;DI7Dq2
only ⏎	?Q;7RPZ
ons	JNSGJ:^
ons .	WNV@8FZ
ons binnen	^>SS4Z=
ons dan	PaMTDJ;
ons een	A9VHbK@
ons genoegen	aGZI@JB
ons kantoor	aEKL=MU
ons niet	JAW[IL@
ons voor	XPJE5A[
ons weten	?<aHGKN
ons ¤	[FJa:H?
ont	KJUU,P^
ont été	Q=NT3Ea
ontario	UaJT@E9
ontvangen	=K4Rj?O
ontvangen .	OY5;aFA
ontvangen dit	nIL95LC
ontvangen op	A<N1hEO
ontvangen van	7EK?kF=
ontvangen wij	KRX@6HR
ontvangen ¤	<JHlEEG
ontvangen ⏎	RL=Y78U
ontvangt	C4RrAC4
ontvangt dit	7JKgEMH
ontvangt ¤	;JEgAJG
ontvingen	T8F?YB7
onze	bHQ0:XS
onze monteur	D?XLCJ[
onze reken	wBC.<F:
ook	_YROCJ+
ook .	PbBI7DP
ook als	8Ze^:F6
ook niet	R^4J^K?
oost	UVHQ2NQ
oost ⏎	[T:S5QC
op	7HCTY7i
op .	?JM;hJC
op :	B?TTOYM
op ?	E^E[GL;
op april	GCaX>CQ
op de	CMS0a2T
op december	8O07a6j
op dinsdag	@VQJRBY
op donderdag	O;ME<Hb
op een	6=NaTYN
op en	U_BA<HS
op februari	IcOJOA@
op januari	BL?S[:[
op je	@9UQ^E:
op juli	:F]_=JO
op juni	BMRJ?IX
op maandag	U?SIAYH
op maart	LZMT9KL
op met	O[=HULT
op november	aCCIRLH
op oktober	M<I?XI[
op ons	APSB<G]
op onze	kG='=TV
op proef	E]NKHI=
op reken	TCI^@?A
op te	JCfB6E6
op tijd	ad5<YC:
op uw	"VRxN8"
op voorhand	?PcLFL=
op vrijdag	ZYOS7F=
op vóór	>MYB>E]
op woensdag	HOM>>Ea
op zaterdag	5@MUFWa
op zondag	:GXNXNT
op ¤	CN>[ZB9
op ⏎	RDPIR2L
opa	8^<BB=Z
opdracht	Z6Q@V?:
open	^DQ64ZT
open .	oLT?;?/
open :	P?6LWFa
open again	PQSA6=]
open at	:=EKZFa
open balance	@QD:><k
open day	TVa@D9E
open for	cU?H;EJ
open on	ICV;NTR
open the	Ue;D:V.
open to	ZLJLGY=
open ¤	lDJ>=D@
open ⏎	lL[?2KF
openstaand	&GI?rH]
openstaand ¤	9MNGiML
operation	VWOA<BT
operative	HLBV[@I
operative ⏎	PDG^AF@
opgehaald	Z7G75<a
opgemaakt	?QGHURV
opgemaakt op	O@BOBA[
opgezegd	T,RGbC3
ophalen	>VGVK?R
ophalen .	@aGNJOE
ophalen kan	9IM[;CS
opnieuw	SUf6'?G
oponerse a	CBdOLOK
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
opzeg	7MbJTM>
opzegg	:Ca;cF?
opzeggen	VLb@?B#
opzeggen :	?XOLCLF
opzeggen doet	P@_OGOI
opzeggen kan	Z"fE<G8
opzegt	F2RELE_
opzegt .	D9FFPFe
opzegtermijn	PU[KB@/
opzegtermijn .	YXJJKJ9
opzegtermijn :	CF^H>HQ
opzegtermijn van	X>aLFL?
opération	SHMK9L]
or	uWK="SM
or a	VQLRY9F
or about	7:DaLBa
or after	*ARQ9Xl
or ask	dHHEELB
or at	U_E;NS0
or bank	^KNW?MC
or before	mDUi"/&
or by	V2S^4;S
or call	PaXF=A@
or cancel	TaUDOD7
or card	b3>?3UW
or cash	fEJJ?BF
or cheque	tCKE4E@
or in	W^TG<F>
or it	Q-VC1^Y
or january	<?FBCQe
or just	H:O7f;H
or km	6BAEUAe
or leave	@<VF:La
or more	:FaIE_A
or no	dGQ@AAM
or not	HTF>DCa
or on	XVJH>?Q
or online	]c?G9M8
or pay	lKJJ;I>
or quit	PU6LGKa
or ring	UGV;@YK
or send	_:FCBKa
or the	[J?G<[K
or through	dHSF>ID
or to	B]J?GE[
or transfer	tEF:7<;
or we	cTE?;<S
or write	JAcLJMG
or you	IXJL[L3
or you'll	=gUC<?5
or your	eYU2']'
or ¤	V:@WE_4
or ⏎	aAIJCJI
ora	O@NGG]V
orario	AC[<2?e
orchard	N==,SYV
orde	WY=>:4S
orden	NY@JLFP
order	@+9aZk?
order .	17ECXab
order :	JXZaI3=
order a	OhC<9T5
order by	2Y>5@n<
order date	W>G4_;I
order for	FJK>c>=
order from	>>KaDY@
order of	8EJaXEH
order on	P>I4Z>^
order or	eINM?LH
order plac	:EAf4_4
order that	a?H77D]
order to	<CJZb>E
order total	VCM8R<W
order ¤	VJN;MTD
order ⏎	b,?]N/@
ordinaria	N9JL_DK
ordinary	O0Hi0US
ordine	B1QhL=B
ordnungsamt	JPC:a>O
ordnungsamt ⏎	[HIEOF9
ordre	Y9E6b<9
ordur	dMKLENK
ore	EU4N:+n
ore .	?YRDRGO
ore :	ERGM3Bb
ore del	>fCG;KW
ore ⏎	FS+A,/i
oreste	LCK9Xa@
original	FLB6f6O
original ⏎	ILRI_L:
orla	KMUa5LS
orme	F=TT[GV
ornella	PIaBTB@
oro	GXOC[C=
oro ⏎	MXOETD?
ort	=>HZ?Aa
ortega	6MAYSGa
orthodontic	_=J=TG;
orthodontic ⏎	c=J>NG<
orthopedic	[EP[;M=
orto	>MKDaD8
os	9@bb;J?
osei	BNCYH<Z
osei ⏎	FP9ZLDR
ost	]?KGPJJ
ostheim	T;E[>>9
ostheim ⏎	T;E[>>9
otal	Y_BQ;H>
other	kNO<CF?
other .	aPUGAG@
other half	g@HN?D=
other ¤	o4DLB4L
otherwise	q>v'"63
otherwise .	a7h@8E6
otherwise the	aAQ=9UO
otherwise we	@QZJKIW
otherwise we'll	W^XB;<6
otra	AFTKV=X
otro	8;}>;IG
otro año	>0wE;H4
otro seis	ALbMJG?
otter	[>GYOAQ
ottilie	O?I]CFQ
ottobre	N9GC[@X
ou	~Pa,"DH
ou en	j=C@8FU
ou par	gTM:2GL
ou virement	wGA:3ID
oud	8L?AETe
oud papier	9@CFWY]
oude	TIC9LaS
ouder	UAI8O:X
ouder van	^:NELEK
ouder ⏎	W;W@:AT
oui	@VIYaU3
our	JM:M@zD
our account	u<B(O@/
our agent	=LF:Cg@
our bank	kDF5;X9
our best	EMO_NG?
our book	YRI?a:;
our client	rI>0LC>
our fees	9BBYKId
our first	?Q]NG[;
our invoice	UEI?[G8
our last	8QDGdJN
our office	J[RYQH9
our property	aFZH8KQ
our ref	YPK>ZIK
our solicitor	eFMDEKF
our standard	ElDED==
our team	W6Ea7BX
our term	e5_;/:a
our van	BAH[Fa<
our warehouse	<CKl5>?
our website	Z9AHRGY
our year	IDWO]H7
our ¤	V9ID<cA
ours	URLSHX5
out	;DLQbJW
out .	@KOFVC^
out :	K7@U7Mf
out ?	[<cK<@O
out and	ZQAGL[/
out at	G4M]S9P
out by	:aDWN2Q
out for	^G?]N@-
out in	8?I?VTm
out of	2K?>v5Z
out on	ROGNTH@
out or	>U[MFW?
out the	?2V8]Ff
out with	X]DOEI@
out your	N=LVCDX
out ¤	MAMC8]V
out ⏎	V8>;R?]
outback	LXTF=JV
outdoor	KFJX<^@
outpatient	<;FJWKf
outside	c*;/?]U
outside the	V@FHIWV
outstand	a">]VN"
outstand .	YFJEaM<
outstand :	b5BTG=4
outstand ¤	OIN@ZEC
ouvert	ZEPK3e*
ouvert le	<BEADl8
ouverte	[S@?:BV
ouverture de	P@DGTJZ
ouvrabl	P;[KULE
oven	?a[V=OA
over .	>p>W@G7
over :	7NQg>I>
over and	I9CGHUb
over christma	aAU>:EW
over de	A8V^YBB
over for	45a^a@0
over on	EgI5R><
over op	CX=a>JH
over s	>>KQB_P
over so	>aCGEJW
over te	e<C3PAH
over the	X>a>E;U
over to	^FY?K@K
over vóór	ZCB^;FC
over ¤	K3E3_e4
over ⏎	:PICDUY
overdraft	XMWO1BQ
overdue	bHS5Q;H
overeenkomst	A_aHIL8
overeenkomst wordt	CaLODOF
overleaf	dNVF8CJ
overleaf .	aBLQBJX
overmaken	~86*=9*
overmaken ?	wA?9:B9
overmaken uiterlijk	cMMICMJ
overmaken voor	fKGJBJJ
overnight	RAX@?A^
overpaid	5<CiY=<
overpayment	aDM7aI5
oversea	aGJP?IQ
overtime	P@EO6E]
overzicht	G>L2P7a
owe	a:@UNEG
owe by	bNNFDMI
owe noth	A?IBaKS
owe you	%DJ|,BK
owe ¤	yAE&LB+
owe ⏎	QFJ;PLZ
owed	L.MTWBU
owed .	8JMCkI?
owed ¤	aKLG5JW
owen	KBF@5Hl
owing	Q<C6k:;
owing .	<RL>kH9
owing ¤	[EH:XD6
own	EcLA:XN
own .	=NXX]E5
owner	WUA@a9@
owner :	9dMUCDQ
owner name	EaLFWN>
owner of	JIK<_EQ
owner ⏎	_8O9UEV
oyelaran	QW>USD@
oyelaran ⏎	LY@SVF@
où	TFYIEY@
p	KaKK=C^
p .	IW@MK@Y
p a	OaP@NG@
p m	PAa;A8^
p o	_.<W4EZ
p s	WIaO<G7
p ⏎	ANNIAKd
pa	H<?8dBY
pa ⏎	6NLEaFZ
paar	;<=hAZ>
pacht	f5<6U;2
paciente	a4@4QDW
paciente :	a=D:MES
pack	RRH=JOQ
package	=]Q2_a-
paco	X3OVK=K
padr	eBEBEGV
padrón	OAMH@La
pads	A>G=cAT
pads ¤	@DN>[H[
paga	L<,PZO]
paga a	^>IF<L_
paga ante	mFA@:JE
paga entro	hJLC=H@
paga hasta	cMMIDLI
paga la	>@VAXK]
paga ⏎	ACEVaH8
pagabile	h5G;L@6
pagabile fino	n:@>5B9
pagada	0^MU_?D
pagado	?H3Ya9I
pagado con	AAH_WI<
pagado en	4VLNfE9
pagado ⏎	<OJGfMA
pagamenti	ScJ@CG?
pagamento	RF=[SAB
pagamento :	aI>MHS:
pagamento a	gFFH=FD
pagamento entro	k?KA6IC
pagamento ⏎	E6=2iCY
pagando	dBADBU?
pagano	N9aFRHC
pagar	~8-*L;6
pagar .	cGLKEHG
pagar :	KLKK>O]
pagar ante	kCF9K>1
pagar en	lE<>HHC
pagar ¤	[?N9VB9
pagare	g+R?I:C
pagare .	WBKaCH6
pagare entro	qBU:<F5
pagare in	kKLL7ML
pagare ¤	XIK9TH@
pagare ⏎	U;F7UGC
pagarlo	mO;F9I@
pagará	5X]]691
pagata	X)3.WAZ
pagata .	TCC?YLB
pagata ⏎	Y<EBJEZ
pagate	ZEK]3K@
pagati	OJKbAB>
pagato	<MDK_FV
pagato il	7KS=hJ?
pagato in	0USUdA6
pagato ¤	PVG9FF]
page	IHC,@<q
page .	aQJ@MIK
page of	QVHB?LZ
page ⏎	UNIE=KY
paghi	vO7<)S7
pago	a2DUa<*
pago .	VQSCRE>
pago automático	6JWIhNC
pago con	]AOGOE<
pago de	QD>:dG8
pago domiciliación	:B_K[KG
pago en	KCDbCME
pago ⏎	NU@7[G<
pagopa	eI;8ME0
pague	i60/[H&
pague en	WGHHUT?
pagó	UGKFZJ<
paid	O<AZq0A
paid .	R;NJL?Y
paid :	aRKGOJ8
paid at	^8H6Z@5
paid by	S:8GjE8
paid cash	<GOCiNH
paid december	jGJM<H4
paid for	XJGAV1T
paid in	ND:QOGT
paid into	ACIi<L@
paid it	WXKNNK<
paid january	/dHZaD1
paid no	hIKGDME
paid on	F%IgY9M
paid online	^HL[FJ9
paid out	J?Zd8I@
paid plan	]BdC5IH
paid r	e;I8OF6
paid thank	eNOD:OS
paid the	X9HAaG8
paid to	JCJZZA6
paid too	;LOb7MV
paid up	1bOEY0D
paid with	%6Uar@2
paid within	QDVM8Da
paid you	R<BXD?Q
paid ¤	U9GJE1d
paid ⏎	JO?SQ-U
paie	;>EfN=I
paie ⏎	CILbEM@
paiement	d3?RBT@
paiement :	d9ENIA1
paiement en	jJJA;HG
paiement par	MEZE2G]
paiement prélèvement	7FFJjNI
paiement ⏎	I;Ve?@6
pain	?IQDCHe
paint	73INFeW
pair	2T@ULYM
pair of	AaKBQZ<
paix	ZKIMVN@
pakbon	88?k/<I
paket	;0Ya9e/
pakket	N9O=4Wa
palermo	L>^KAKW
palermo ⏎	O@YLCLX
palestra	GTI:L<a
palm	Z=I]>B<
pan	OKXE??Z
pancak	7EIHGBk
panda	QP8<aB9
pane	ZBSCSD;
panel	KhWW9P+
panier	?Jb@@PL
panier de	9NcCER:
panne	IGZa6FO
paolo	PT@Z6EB
papadaki	?WH<_BL
papel	Z?V<49[
paper	KDT"VEa
paper .	LR[J:DQ
paperwork	AGcKLMS
papier	/,JOXTc
papier .	<:JYXXH
par .	=P=_]I:
par carte	hGIOGC7
par chèque	[T90RBR
par courrier	:KMU]EP
par la	CMUC_4R
par le	V^H25=T
par lettre	P5lMOM7
par mois	?SaUFS5
par périod	R<aNGNI
par recommandé	JHcNEME
par téléphone	W8bIB=U
par virement	R7;f:AP
par vos	aIIF<LT
par votre	bRE;FHA
par écrit	H4bERGO
para	OPa/>YR
para cualquier	EJMDaOI
para el	eQBE?KG
para evitar	]8bB>D9
para la	=RV=UWL
para no	h9JC8GV
para pagar	jLLH?GE
para que	H<d>+Cb
para su	6MG9]G_
para ti	BdDNGLB
parade	P@EA=Qa
parado	W@GD@J^
paragraph	GCW_EI:
paramaribo	l9<?>EO
parc	H4Q7aPR
parce	M;YCTU<
parcel	B&MPTPa
parcel ⏎	VKIUSF3
parcela	eRX<3BB
parcela :	fINA8EM
parcella	m4GABA@
parcella n	e6JGJHG
parcheggio	aDAJMH?
pardo	@aWIEKF
parent	c6C?V*Z
parent :	];CFYIH
parent and	bKNMKN?
parent de	BATDeG<
parent even	N:IEF@a
parent of	W8X?VFO
parent ⏎	^6P9X4M
pargeter	O^UNCG;
pari	3ELRa9O
pari a	5LF^aD7
parish council	>SSJJMY
parish hall	GQQ@^Y:
parish of	SVDJW<3
park	;]I3hOA
park appeal	CMOKaNG
park charge	_>E8Y<1
park in	]CLKI[>
park office	SFUCYK<
park on	[9BE=9j
park permit	@e=FUDI
park servic	=HHNXKZ
park ⏎	Q^M:]:3
parkeervergunn	<cUDIF4
parken	JAI?_C9
parkeren	6fK9X?<
parkkarte	ESmMGM/
parkschein	UBIEWE9
parle	QBIXXK<
parochie	VV>:AAX
parque	?9T?@aW
parrocchia	U5GAXDT
parroquia	>VLA;A_
part	TATTE=X
part .	8VNEa<Q
part :	Y;=]=>J
part and	aaBF>?L
part nous	FaKHKNC
part of	V7R[:<V
part time	>SJg@G4
part until	QaKL?F:
part ¤	_CJ3PG<
part ⏎	JLMGH?c
parte	9PWPZ;G
parte il	B;cDYJ?
partenza	:MTVD;_
parti	IHZMR<R
participation	n::R4;)
participation aux	WB>aAC=
partie	[GYZFA4
partir	CDaHCTQ
partir de	NBW<SRO
partire	@]PHCLO
partire dal	@]PHCLO
partner	KGRUF?W
partner ⏎	RNL7P?U
party	^Oa+Q4;
party give	HAdOMM;
parvenir	h2^1&LR
parvenu	=DEChMB
parviendra	H>CYVLW
parzelle	Wb;0?9A
parzelle ⏎	V@?D>F[
pas	^QAD??a
pas .	KTCI)Ai
pas avant	A9fHBEX
pas besoin	[OVVBK:
pas de	afE3@M?
pas en	PLJN]O?
pas encore	lCOB5KC
pas le	^=QDIJC
pas les	eZ>EBE<
pas op	=;]KZMJ
pas payer	"BH[nKV
pas reconduit	Fn5MFM=
pas tout	Cf=NHMI
pas une	MHTa>W?
pas votre	4ZYZPK>
pas à	?;OC[J[
pas ⏎	QhH@;B3
pasa	S9cNMDE
pasa a	B9hZ@H;
pasada	aQaB8H=
pasada esa	XR]C=I@
pasamo	cSCJAMJ
pasar	pMAB3J;
pasaremo	%gL6aF1
pasará	MB@GQL]
pascal	Y>UI^K>
pase	Wh;?9D8
pasfoto	GcHMKK@
pasje	G_8=VGF
paso	Y-QZ;?Y
pass	5oMGRM4
pass .	XA_Z5E7
pass is	6QYA0VU
pass on	GaHa=A8
pass to	Z]A:OW2
pass ⏎	;r=@77C
passa	gOKW(H:
passage	M?DLHOa
passare	bKMA<LJ
passe	JaLLH2N
passe à	?Maa:B7
passen	MCR]9GH
passenger	>?8Z5.n
passenger :	X7ICG>]
passeport	@eCIFFF
passer	o<K7>J/
passera	>8XGBF^
passerà	CWEAC;_
passez	c_FC4@5
passi	WOP@GU9
passo	X<HD[HC
passport	]]=C;1N
passport office	A?LE?Ki
passport ⏎	>gKJVK3
passt	MA]R;;T
passé ce	LIQO?SY
passé cette	VZW@2EF
passé le	M]B@GIU
past	MqDQ":F
past due	tQB:-DG
pasti	j;FDOF7
pat	B/]8SPb
patente	Wm68+C=
path	NAS>5>f
patience	:PUB>bW
patient	UA:<^=V
patient :	KZ@2O<[
patient balance	mING9O7
patient name	>FOL:Og
patientin	LLLEaM?
patio	O7UB;[a
patiënt	T6;Da@M
patiënt :	U<>IYDI
patiëntenfactuur	eGLG>KI
patrol	<[HDD;]
patron	ZHV?a@.
patron :	ZSHFOF=
patronato	EZ3>OE[
paul	<:E?I>i
pauline	Q[PPED9
pause	V3m<8<H
pavilion	HDKPFMb
paw	?[WHDG@
paws	XSJ2a<;
pay	a<>[MY7
pay .	6[8VU3Y
pay :	g@J?HCI
pay a	?XaJTJ=
pay advice	FJMaHL;
pay at	y:F6IR%
pay before	LO<2Lf-
pay by	~8B'R="
pay date	4AI_7EW
pay for	5[G=+bT
pay in	X:CR5YV
pay it	a;CSJ?I
pay monthly	aLKBBRK
pay no	]IME?XA
pay noth	MDKD;d8
pay on	[,PFV:Q
pay online	~8H7,A6
pay or	bLNIELF
pay period	>FKiFL5
pay r	AALbZE7
pay slip	?MOe?LH
pay the	HU;RaY7
pay this	bFJ<IEC
pay to	D@Kd2?X
pay until	6>HVWaI
pay us	]DKQ<MW
pay within	Z1EQJ<V
pay you	"MEq^]K
pay your	:mA:>>8
pay ¤	b5LOKHH
pay ⏎	1.NdaVG
payabl	<GWMJXa
payable	LFBrJ3>
payable .	:DOUeBJ
payable :	aVMR<MF
payable at	SDKA^F8
payable au	rCE,GK=
payable by	EQC#k8U
payable en	vFJ49J3
payable in	f[NH'@B
payable jusqu'au	[@E<NE=
payable le	VQC9UD>
payable on	SOBU"OZ
payable to	%6H~+=T
payable within	QGaUFL;
payable ¤	XaH7ND0
payable à	dKFA;LD
payable ⏎	QIUX;NQ
payant	:FV;e=U
payant ⏎	5TJJgKH
paybill	gHMH<GF
paye	97F]8F]
paye ⏎	A@Ji>I7
payee	<EHg6AT
payee :	7HMc9CX
payer	a@:9Z4G
payer :	=CJ3]Ja
payer au	_HI3OL;
payer avant	IBB3a:U
payer eur	lDG:DE<
payer le	@LL=fKB
payer pour	tBF;4G?
payer ¤	Z>AMKC;
payer ⏎	O6?QaCG
payez	];L5Ba5
payg	DJMK;Ja
paying	OV8AXV?
paying the	aRL7JC@
payment	a,7cbH.
payment .	P:<Ie;O
payment :	^<CO^3"
payment are	RRJX9DW
payment at	RHSa>L>
payment by	J]D4O;U
payment can	bGLa<M>
payment date	GDLo+A,
payment due	t/NV6@"
payment for	rRV08B-
payment in	aJMLFNO
payment is	1F?^ZbQ
payment january	F?IK]>Z
payment method	RW@FU?<
payment must	oKLF;MB
payment of	P:1DTU]
payment on	j6DTMF)
payment plan	g==/RF/
payment receiv	R>F<cI2
payment schedule	S9CaICO
payment term	jJN@<HI
payment thank	hLH<,MT
payment to	@S@n<>4
payment was	S:@7]Y=
payment will	/NEhWF1
payment would	BfJFE<A
payment ¤	T@<DY8U
payment ⏎	GPFaJ5M
paynow	K>K]V:7
payout	.=Ku096
paypal	*RXYl/(
paypal on	6^ITa:@
paypoint	|;E?)D<
payroll	?A:cP=R
pays	-RE[cQM
payslip	(NCu8<:
payslip ⏎	4>Ga:GQ
payé	CD/dY+O
payé en	3IN;iMa
payé ¤	DXOa;NI
payé ⏎	DELLaG=
payée	^_S7<I=
paz	NMS:WEP
paziente	ALB9f>P
pc	=b:@US<
pcc	_XNKKL<
pcn	C>IGO_N
peak	4UcFO<K
pec	BUbGCS3
pec con	Q@aOIOG
pec o	GFaOLNM
pecan	fZGA?9D
pechhulp	@aTJAKB
pedido	J89j06S
pedimo	UXKS5IO
pedir	9]LN2C[
pedir la	MJ[G<KS
pediste	8UIIaG@
pedrazzini	a9dH@LC
pedrazzini ⏎	P;eMENH
peel	9NP@?]Z
peeter	JRK9N];
peeter ⏎	Z<YBPAC
pelican	]@G:aG:
pellet	V9Ci3;3
pen	CEJNGbP
pena	a<ZJ@L?
penale	bUIE=KH
penalti	X_I@OF5
penalty	gCB+YFE
penalty .	?TBE>_S
penalty charge	aTFBN@D
penalty is	XDMCXE@
penalty of	z6F>9?9
penalty ¤	hBJ6ECJ
penalty ⏎	bEKPCAK
pencill	aKM@;;W
pencill in	dQEFFBC
pendant les	8D]JCE_
pendant un	KUCCXY@
pendient	d@<^EG4
pendiente	X6=,bB(
pendiente :	?JKFeKH
pendiente ¤	VGG;SJE
penhallow	=[Ba@WR
peninsula	QOUTE?P
pennine	EQ?<aPN
penningmeester	d;KDGW8
penny	RaPDB9;
pensez	JcK@<EP
pensez à	TZ=BCGV
pensioen	BFHcCH>
pensioenfond	G7=X7@d
pensioenpremie	>?IVBIV
pensioenpremie ⏎	B@ITCJW
pension	%"0w8?m
pension .	WEHS=LS
pension del	@JHd@IA
pension fund	GBFiBE7
pension ¤	;IHi>D;
pension ⏎	(<Ea>A[
pensione	507^*7i
pensioner	K:F_QVC
pensionskasse	D7>i2>U
pensión	9/9dD:c
pensión ⏎	;>E^HJZ
people	DSY[3]C
people in	?<F?KcJ
per	H6]LQWQ
per .	OR^GML>
per aangetekende	EBfNJOG
per altri	1UhC9@1
per brief	<8oNDMD
per chi	UU:BM^=
per child	[CaCUC;
per day	cRFB:HB
per e	PCbKEOF
per favore	VB^I<AU
per februari	B@ULXMX
per giorni	ZUSK@JH
per i	>[DCKRV
per il	c*KMN+U
per iscritto	SYVIBK7
per jaar	;UL>CB_
per januari	BREIN<a
per kwh	WcGC9X8
per la	L2Z.[=^
per lastschrift	78:7tA5
per maand	3NOVPHV
per mail	Y?MNZN?
per mesi	Q>aKCTH
per month	R?YNBIY
per non	OBfB;A:
per person	>>VHJe>
per post	W?]EBKW
per posta	E@JEcNE
per share	FEHdCG?
per tutti	K@aKFNA
per un	8Zg@DS(
per week	<bG7;GW
per year	VcEBCI?
per ⏎	Q:UZDCY
perché	gXI1J4.
perché il	a<OESF7
percibir	=@I[?FS
perde	AjFD4E7
perderá	[h8E>K1
perdita	aCWH?MF
perdu	VBTGW@H
perdue	:VRc<KD
pereira	M:Dc<GH
performance	:A@F@?j
period	8oXL.FX
period .	ATKQ8IZ
period december	;VUK9HZ
period ending	8TJa:Na
period from	DeFBFHB
period of	6laH?W"
period to	K<OU7Dd
period ⏎	UV@B4@b
periode	OO[aF=(
periode :	VDSYAL=
periode t	I@Qb;GB
periode ⏎	M@UUQD>
periodo	V.aASCT
periodo :	@8LNNFc
periodo de	HDNJaNE
periodo di	WYSJCM<
periodo facturado	SLNJ7N[
periodo ¤	FEGHbOD
periodo ⏎	Y=LRGGT
permanencia	,[ZK@TT
permanent	N@<TIWT
permanente	W<[F<N[
permessi	<TC]?HQ
permessi ⏎	@WELBMY
permesso	8w<B=C9
permesso di	Cp@GFF4
permi	4oC<9P;
permi de	Dl?@?T3
permiso	WaC@=E;
permiso de	RaED?E=
permission	UfC@<?C
permit	Sa@5A5S
permit no	A_RKFI6
permit zone	EgKISG;
permit ⏎	JrBF=C*
permitt	L<X0[7Z
permitt .	GSG<cB9
pero	aVCCK@@
perrin	V<HJSBW
perrin ⏎	f>IG;E[
perrot	g@HD7LX
pers	PO;[2X1
pers nr	<WDa=B:
person	@XJ:KgG
person .	MUY?FUL
person discount	G@LCeG=
person ⏎	DaHGQD@
persona	CXM3,Ua
personal	=^4?IWZ
personal loan	FAG7a9a
personal ⏎	Ia7<5C[
personalauswei	Al>KEG4
personale	BT>;T>a
personen	3dL70aI
personen ⏎	GS?D<YW
personn	[OF=9SW
personnel	4UUP^GJ
pertanto	aJNNIOI
pervenire	YDcDCMD
perçu	JK?i8F:
período	eE>X7EP
período de	RW5LUN]
pesa	O;Dc];1
peso	LO>UNAS
peso m	^INIRN>
pest	AaYKJD;
pet	OO:.aON
pet :	WcDI>L=
pet cover	hE9FMH6
pet insurance	:]:KRMZ
pet plan	ONJ<YDS
pete	1DTb;A_
peter	2FACV@h
petersham	aLA<PEQ
petersham property	_OD?RGE
petición	S<EJWNa
petit	@K]KVFN
petit rappel	aDYGFK@
petite	_MTF=EE
petrol	_KHVAF;
pets	M_??HW>
peut	RWZFEL9
peut vous	AbKLCLF
peut être	YRUI:R?
peux	nABD=D;
peña	17BZa;a
pf	BUKb@A8
ph	O=LLHMd
pharmacie	X=<IY8D
pharmacie du	[9A<Z>:
pharmacy	G]>NC5V
pharmacy ⏎	=JCSK<^
philippa	C_B?YU9
philippin	LaONMMA
phon	S7I?TCa
phone	VHPU1WP
phone .	QTOWL8K
phone by	F;ZYAXG
phone call	G5U?aGV
phone on	YJNR<W?
phone or	YBYD>CV
phone us	=>Sc?KS
photo	QS5D5Ce
photo id	PBDZ7<]
photocard	@dFFVB4
photograph	FSCJF?]
photography	ZEH=CH[
photography ⏎	ZEH=CH[
physio	KQ=a:BY
physiotherapy	a4T1R<M
physiotherapy ⏎	a5U1S=G
piano	VR96M*a
piano di	ZBBC<K^
piano lesson	hBE?NE:
piano ⏎	SD;9aBH
piave	N3:^SBF
piazza	7N:;69k
pick	8HIiMDM
pick a	:bMCCR:
pick up	C'ClG:]
pickle	IQB<_CT
pickup	8AYGaUJ
picture	R=CaIOO
pida	__EI=a8
pide	9UKIBaY
pie	A9=RT[N
pie ⏎	9@ENWVR
pied	C>@8e;]
piera	aUD?PI;
pierde	BUAYaF9
piero	KQYI<IT
pies	;JU?@R]
pietro	M]PE<S7
pieve	I_SJ>KD
pieza	UNU?JBQ
pike	TLH<QEX
pike ⏎	MUMJYM?
pilar	J@aIWLL
pillay	USMHUN@
pin	AN9LaWC
pin ⏎	FPLEaD?
pina	cRJDH=8
pine	CNDY4WW
pink	]TDMB@I
pins	L^MTMK?
pintura	K8N7M_M
piotr	FaA?MGV
pipe	L0?OO5k
pira	@UKCTIV
pis	aHUHAKD
piscina	4dP=[C?
piscine	:_FASBT
piso	gM@LKA7
piso .	f=LO5H8
piso º	WKNLRG?
pitch	YXYS6D7
pittet	SAWAaL=
pizza	76H:NhU
pièc	JUS<[@F
pièce	<GIW@TV
pièce d'identité	;I@YF:]
più	CZFWX<M
più .	;ZSBZLN
più tardi	I.[a@CL
pl	ETRG?Ga
pl ⏎	@UTKCN^
plaat	OWEO:?V
plaat van	JUM;?E[
plac	EFQe-h0
plac ⏎	CAIf8Q>
placa	X^L;C?G
place	C]H=A>d
place .	BZJSN:T
place :	ZMFJ>MS
place at	QAJAACe
place de	aQQD8IM
place in	Pc=>99K
place of	:TFDTTY
place on	dF;;4XM
place ⏎	@THEDHa
placement	8aEa@;;
plafond	AYbG?VA
plain	_^AH6CE
plan	XEO=N<^
plan .	g@;HFD[
plan :	hCI0ZLA
plan and	BLVE>[P
plan anual	ICaOKNM
plan before	QU;D?H]
plan by	ZPZA>@9
plan carri	aSIV9HL
plan de	C5B5]?e
plan for	PNF:XBT
plan is	RDU?^Y2
plan no	E[RL<IP
plan on	<[RHBAW
plan paid	JBJ7=Le
plan renew	S3U<MHW
plan runs	KT^MIK?
plan will	aS6DZI9
plan ¤	YUK2N<K
plann	33C'W=|
plann for	=3V<e6]
plant	PURBTL@
planta	:[HE?AZ
plaque	b[BL2=2
plas	aV:11a2
plat	aVE>>IU
plate	Va8RH0F
plate :	IbJMCLB
plateau	VW?A:IY
platz	IT^7E>E
platz ⏎	PTVC9DK
play	FlS6O-9
playhouse	IZK@T_;
plaza	?LLGCaV
plaza de	?XXFaJ?
plaza mayor	QASIC]>
plazo	TJQ/RBR
plazo :	cPHFKLB
plazo de	dHC:MMH
plazo fijo	6a_JDF:
plazo para	R?bKHNB
plazo se	h@KJ:MD
plazo ⏎	B5T9O=e
plaît	a@MW?C?
plc	8eFXNFN
plc ⏎	9eFSSFL
pleas	ISKYG<Q
pleas to	ISKYG<Q
please	WQG>K<_
please !	Q8Q7<Bc
please .	iBD+=4X
please accept	5aAe:DB
please apply	=iHJFG5
please be	<HTHBLe
please bring	eBU:C@M
please by	SCaK=HI
please call	DICIGIb
please check	P<T7VLW
please clear	E[N=>GX
please collect	IAHH?Gc
please disregard	=JMAjL>
please do	:8YT^EV
please hand	aYHDBHB
please ignore	2>HWpL9
please keep	=LOSHEa
please leave	]MFF9JX
please let	^RR,3ER
please make	WLOKUK>
please pay	kXA/G7*
please put	Y?HIZK7
please remit	hMNDDJI
please return	W>Y/;?V
please ring	YQDF>JT
please send	eGGM>UC
please settle	uC@G:G:
please sign	:XH=AE^
please take	>_H^@ED
please tell	9Q]ZAEH
pleasure	4I@=VCh
pleasure to	>QJBBJa
pledg	f8C4a82
pledg ¤	f=G7U;6
plein	TbEDMI8
plein droit	GaKFOJ=
plek	S^UB9?.
plenty	U:FIBR^
plinara	iMOC;OE
plinara ⏎	iMOC;OE
pln	c=CDRL9
pln ⏎	c=CDRL9
plomberie	GGYIaR@
plot	WPI=Q*S
plot b	^d48M<6
plot ⏎	H<[FYGH
plouvenec	aQKLIMD
plow	aMDGAEU
pls	|A3&2/?
plug	;5AAa<h
plumb	PaG=X>3
plumb heat	iSOH9KF
plumber	_5V;>DS
plus	JR^U>L@
plus rien	/S/7fS[
plus tard	VHXW1HE
plus tax	aQNCCE>
plus taxe	GAaMJLH
plus vat	cCSDEGI
plus ¤	VLQT9V:
plus ⏎	;cP>8S=
plusieur	dBT>@BB
plusieur fois	eDG>@CE
plätze	5g[=<;9
pm	D5I0NGt
pm .	P'J/VSa
pm on	PLW@%Ma
pm to	W=IBYAM
pm ⏎	D6<IVDb
pn	<DXf@F>
pneu	FDH?[]?
po	EQK;FQf
po box	FX>DLVZ
poche	Ga;BUT;
pocket	^TF=?BS
poder	W<Pd7@3
podremo	HNB:9?c
podrá	aNFA^A)
pohl	R?O?UGU
poi il	9aA;7;^
poi la	[VSE=I=
poi si	H*f@SFP
poi va	QFaKDK?
point .	LaTACA<
point ⏎	M<DY[>L
poli	NTZ2@7T
poli ⏎	McU>6DA
police municipale	GKDA^E=
police ⏎	PR]L?K=
policy	[VWHJ:9
policy expiry	e;JLENJ
policy hh	DD^KVO=
policy hp	Gq0JDLD
policy laps	]>ILXLI
policy no	YFNOYK8
policy number	Dg26GHU
policy period	NcSBAL3
policy renew	lCO=II-
policy schedule	<oJ?7K9
policy which	>]<aNMF
policy will	YIa5GED
policy ⏎	bI7X@>.
policyholder	N[7JLEK
polikliniek	^FDI=Ga
polisblad	<hDF>FD
polish	SAHAWD@
polisnummer	^E^C@MJ
polisportiva	J>E@cIE
polizia	QO>>]AI
polizia locale	QO>>]AI
polizza	RYb3A=9
polizza casa	X=c?<G;
polizza infortuni	7TWBaH=
polizza si	N>_LHMI
polizze	P]ADUM;
poll	8FIb<Kc
polo	aEGM1DT
ponant	HZJY5ES
ponant ⏎	R[NF6LU
pons	aEGPGH@
pont	EKBAaCU
pontile	;[YDBJB
poot	_SVC<H>
pop	a@^W59L
pop in	U:]ZHIS
pop it	mLC>;=3
popcorn	:[UB;[A
popolare	5S;=XF]
popolare del	AZ=A6H_
populaire	4]DHPBV
popular	7E@@MDi
population	?T@BH@a
por	K?aTHLS
por anualidad	KFaNLOG
por bizum	i5@T6HB
por carta	LTWG>MJ
por correo	>TWJJMQ
por el	bGNKUE+
por escrito	XQZ@JE?
por este	Q@ULaO@
por favor	l>D7=DD
por lo	E=H_KLV
por mese	[0gJ>I?
por obra	@XNHFG]
por otro	V6hH:K;
por periodo	F@bLELF
por su	HOE;YZS
por transferencia	Q35cIDO
por un	?EjCL;P
por vía	aISLDNI
por ¤	6QhC@]6
porcelain	D>IJXHa
porch	aMa6A<S
porfa	k@A=;H<
porque	SYT96CP
port	PM?GRNQ
port .	@QVKDKZ
port ⏎	WGUJC:U
porta	aTR7KV2
portail	RUKS@EO
portal	CLVT,=^
portal .	[?YC<JT
portal by	<PRKMN]
portare	B7;EQIh
porte	M:KVP?W
porter	QfFBDX2
porti	DbAD<KW
portion	]DKOOI7
porto	XB;407h
portrait	ODG;XRR
portugal	PbKD>G@
porté	I?]CaJ>
pos	KACXT<P
pose	O<@:MbN
position	?1UD>Gn
posizione	>@G:PAe
possession	DsEC>C/
possibile	@HQA[a=
possibilité	NAbOKOI
possono	TBcMBN@
post	8EASQZa
post .	@"RJ[8o
post by	KJXb>I;
post it	5=IBYAg
post office	S]=_.7M
post to	@]FcA?6
post ⏎	HFV<CT]
posta	W4M?XHY
postage	=ADeA^4
postal	N;OXQHO
postale	>AJNJ?c
postbu	BOSSXX@
poste	PMPE7A_
posterior	UYaB7ME
postfach	IWH?[HK
postma	QBIMA>a
postma ⏎	PKPO2@[
postmark	p=I=;GA
posto	DSO7eU(
posto barca	M]QE<A4
posto è	DH]GXH?
poststempel	DWaJHO?
posé	b<K=?T;
pot	PFO,SLZ
potato	H9BYLVN
potenza	dKDLCKJ
potrà	]a<MCNC
pots	TC;@6Ld
pottery	?cIKU(P
pound	a8<?V^<
pound .	bMLMMQ?
pour	Q:_ABbH
pour accord	=AGJEdM
pour arrêter	R6gEGDB
pour douze	=X^NIL:
pour information	7?KIiJJ
pour la	TTOLQL<
pour le	x)FG/FR
pour les	a=P:DLV
pour mois	7Sf?FJ;
pour ne	RYW<6D7
pour nous	P9I:PBa
pour régler	gML=AII
pour répondre	OSOBZM>
pour six	HGcNMND
pour tout	PMQ?:_<
pour toute	6a:@9h4
pour troi	N>NYYF=
pour un	L"g@TFS
pour une	?UaA6RM
pour vos	0AC=fDa
pour votre	B5a7dAR
pour vous	hFZ2<R5
pour y	a;fH=H>
pour ¤	;SPMWWA
pour éviter	MBT@>^<
pourra	Xd?DAE8
pourrez	Nf6T=Z:
pourriez	XAXG=JY
poursuit	P:dIOL?
poursuite	dAEINI=
poursuivre	S@aJ<AW
pouvez	U:V2>2f
pouvez contester	ZKEOWL=
pouvez résilier	C@bHGEK
pouvez vous	_BfIDI9
pouvon	MC>XFJ[
power ⏎	M<AC[SS
pp	K:OCKaN
practical	=OEDGCb
practice	hQJ6E;D
practis	AjJIAF7
prairie	ObAXA7E
praktijk	R@QESKV
pranzo	;JGA@De
pratica	MX;TXW4
praxi	R;<GQ>_
praxi dr	M=@JXBZ
pre	=JG7UdA
preaviso :	@RSH[H<
preaviso de	D7kLFM@
preavviso	SKa=@EL
preavviso .	DaLD5FL
preavviso di	b?eD:L:
precedenti	VH?JTJT
precio	AD]:*aU
precio ¤	UYPIHC8
prefer	d>P;ABZ
preferisce	JLZI=KV
prefier	AHbKIGD
prefiere	HGeU@L9
prega	d=SR;I@
prega di	d=SR;I@
preghiamo	ePN<KI7
preghiamo di	eQG=NJ7
pregunta	@8@GaKb
prei	=QM-4jL
prei .	=Y?DF]S
prei :	@bQFDL?
prei ¤	?QHB@@a
prei ⏎	BGGEBa=
preise	=ZS@:[P
preisgarantie	AaU?XD1
preisgarantie bis	KZUGTF5
prelievo	8>B=aFa
premie	IcQ?D@C
premie van	OZTT8I=
premie ¤	HaPCBFA
premier	FKVWLU?
premier rappel	gLGJANH
premio	DbL@>a=
premio di	aT9D<IE
premio ¤	=k=E8JE
premis	AaT8LCM
premis :	U]FC<GL
premium	VaGAH7B
premium :	VMSMTJ3
premium for	GV:V[G8
premium is	e:P?NJ;
premium notice	eAJMENJ
premium of	l,1HWBO
premium ¤	_[OQ"?9
première	IY4JaUS
prend	KlH<I>9
prend fin	Lo<F3@6
prendra	Wf5>CF-
prendra fin	Zb9?DG.
prendre	:MO_DCL
preneur	QaNEIF?
preneur :	Ya=G;IF
prenez	>Z[HFLL
prenotazione	E3:64Co
prepaid	%lALV,C
prepar	WKa80UK
prepayment	bBAAY<L
pres	M<=d<>J
prescrib	<4DB<Ci
prescription	Ed33C/R
prescription for	@kDGDA5
presence	:<NDCFk
presence of	??PIEKe
present .	<JF@aIU
present :	>HME?Hi
present cover	PTGJF[;
presenta	PP<X_M8
presentar	XL:GPMZ
presentare	H;OaAM]
presente .	jHGK:MJ
presente contrato	GcKGLL:
presente ⏎	aBNIVJ=
presenza	O<GT<E^
president	FDI<FaW
president day	EKN>9aS
presidente	WO?>WDR
presso	OMRaCB?
pressure	=9C;V=l
prestation	CR<bUH4
prestazione	jBFP4G?
prestazioni	PEPP6Ea
prestito	:PP62Bg
presto	JZ?E;UX
presto ⏎	7[CGDWY
presupuesto	1;?5AtQ
prevail	?bUEHI;
prevent	^;[GCE9
preventivo	7C0+%{3
previa	O]P>=FL
previdenza	C?NO;Cb
previou	k4EI=GZ
previou balance	aLLAKM8
previou read	jHKIEM6
prevista	:GD[1VX
prezzo	;WZJ?a9
prezzo bloccato	E^QJIL@
pric	/EO9AiP
pric .	CV<EJ9d
pric are	S?[NMV@
price	0=H@-~J
price .	;d@@9[,
price :	QCPA@M^
price for	IM5>Qc6
price is	F5AXdUL
price of	B<YJ7k+
price until	?;SJWb?
price ¤	NCbN"Af
price ⏎	6FS=Y]P
prieto	L]H[<M;
prij	5QX7>i.
prij .	@V^JDF>
prij blijft	C8[LFYT
prima	NJ_9JKM
prima .	d7>SG=X
prima che	[FRGSE:
prima del	D4U=8aU
prima della	?SaKNKM
prima ¤	DeLF<CF
prima ⏎	U9PJPFZ
primaria	D?EIRI^
primary	ZD>0W5]
primary school	MRF:_DJ
primary ⏎	R;IEUBa
primavera	7PcV8GN
prime	>OKcGKL
prime annuelle	QIX<MY@
prime de	9VBYREU
primer	S1]OT?N
primer pago	aDGU>A:
primera	Q>V85^P
primero	>aR:LLA
primero .	O[HGOF>
primi	<aFKaTG
primo	0aL3)[[
principal	XVU*C:S
principal and	T_R=@D=
principal ¤	N@aF=KX
principale	?SDEcNF
print	:@ZMQEb
print .	>G^FIXM
print and	Q5H^LJY
print on	TFA:XDP
print ⏎	M:YJNLY
printemp	@Xa;8>N
prion	iELF7L>
prion de	kFCE6L?
prior	a2aB9AT
prior to	Y7dH?CF
prise	LQO9S;R
prise en	MJ>CSFa
pritchard	;QVLEHa
privileg	d:JCIFA
prix	GXY7K]8
prix de	RAaICK?
priya	K[_W4CG
priya ⏎	C:aWQGQ
prize	K)OlFT4
prlv	EFLB8Md
pro	[JaGHD9
pro ⏎	YT]F<KF
probate	UBPZ4@J
probe	OFaMLNE
probeabo	>6_DCVP
proberen	c?PC4IZ
problem	::S@[aQ
procedimiento	_GFMUO@
proceeding	ZEGLYM?
proces	cBGW9J8
process	<NFU'Zd
prochain	9VO[N4L
prochain contrôle	AgB;AD:
prochain prélèvement	<EPKXNV
prochain rendez	fILG@LA
prochain versement	>EJaRMH
prochaine	dKL8J=K
procè	@lM2:99
procè verbal	Bn56?=;
product	(Q[R^>O
product :	:>dEaV<
proef	8aRAAW2
proefabonnement	CYZGFF:
prof	CQBP8;^
prof .	CQBP8;]
profesional	L_NJGK@
professional	VSG:WBN
professionnel	>FQTVKS
profile	>M9<_a<
profilo	GOf>?@9
profit	7<W^8ZX
profitez	P;hH?=<
program	(^UHcBI
program ⏎	B]BTW@@
programm	=URC;CW
programme	73O=F7k
project	9XFJB]O
prolongée	UXRH7LD
promemoria	aPN=*>a
promi	I@JYA?Z
promis	c[B:H7?
promise	0i@DYUE
promo	=UQIK^<
promoción	:4NCSg;
promotion	?5>>Bl9
promptly	?SI]ZJ:
pronta	[9NCYG;
pronto	f(J6SPG
proof	DV.GK0e
proof .	TAG?KG^
proof of	1S7TRAb
propane	dCP8KS;
propane ⏎	YFK>UUA
property :	MHNU;I[
property id	<EIOfLC
property management	Bf<D<V?
property tax	B?Ga[A5
property ¤	CbLJHNC
property ⏎	XBL@EMX
propietario	R8N;RB]
propietario c	GCDJaKW
propos	LW>AAC^
proprietor	9hPH?FB
proprio	d<;GRE?
propriétaire	JIG8[E]
propriété	IaASLE=
prorogato	@9qJAL8
prorroga	GQfFFJ:
prorroga por	X=^LRN;
prorrogable	BAfK?KC
prorrogado	M.iIMLP
prorrogado por	I:iLDN@
prosegue	36rFWF5
prospetto	a;FC3UX
prosser	T^?ZIJ6
prossima	SF^LD>I
prossima rata	TCUR@GF
prossimo addebito	?CPM_MG
protea	II?=URZ
protect	Ef<1HPI
protect .	][2CIA8
protect up	5UV@?Ca
protection	-eV>MTA
protection is	@]?B8G^
protection juridique	N@XHZND
protection ⏎	<YBD@@a
protezione	@:JHEFe
protokoll	@A8=3:n
prova	P[XL+Q"
prove	ZCH68Ga
provid .	PSXXY<)
provident	>HGZ=[P
provider	5TBRFCa
provider :	AENGANd
provision	l.4DK<Y
provvedere	lFDH=MH
prueba	<Ia4ETQ
pryce	LLC^:BR
prämie	8gKV+CM
préavi	<Xf>>@5
préavi :	DEbLDJC
préavi de	L6mKDL?
précédent	aSIY-LQ
préfecture	OZAF?AQ
préférez	@OiJ?D=
prélevé	):N/w>P
prélevé le	2=VDlC;
prélevé sur	=QJ6iK<
prélevée	8QQ7dFP
prélevée le	6AI=fIV
prélèvement	M"YFdBM
prélèvement .	NFRAZF?
prélèvement de	^DUF:KW
prélèvement du	k?IB.Ja
prélèvement le	W>dIEJE
prélèvement à	PBBdID6
prélèvement ⏎	4@TGjME
prénom	Q_QE>R6
prépare	JdDNIM>
présent	=LHA;Gi
présentation	IHH>=dC
présentation de	M=I=@e:
présenter	9bG=9]5
préstamo	?T78A=k
prévenez	:KNCRC^
prévenez nous	@MLDAD_
prévoyance	TKIa<XE
prévu	?3VfMDK
prévu le	OGCdAHE
prêt	HT11RWS
prórroga	NSYFOF4
prórroga automática	?>ZLaMG
próxima	[UUKG?=
próximo	Q:bg0@C
próximo de	eC[B9N?
próximo pago	EIAaMLG
próximo recibo	?@cMTOI
prüfbericht	7[=<AHS
prüfen	=LL;=Eg
prüfer	?g>@SI>
prüfung	;a?a5AI
ps	O<WaLDM
pt	SBaM=VJ
pta	2;@18Yi
pte	USOVI>H
pte ltd	PQPVN?J
pty	?ITZEWM
pty ltd	?ITZEWM
public	^a:IOH;
public .	cVIC>D:
public library	HNFVd?6
publiqu	UKJ:MJY
publiqu ⏎	TKJ:NJY
publish	TLK6?B_
puebla	?^HDWHH
pued	MUE@LQS
puede	aW7LBAY
puede cancelar	a>?GGKT
puede pagar	lF@J>NH
puede venir	W=TJJLV
puerto	XYTS/<4
puerto ⏎	WNYL@B<
pues	KDHIaNB
puesto	@aCDCVC
pugh	ZRI@?YG
puis	aAQP6UJ
pulizia	p9P<;D9
pull	TR@RQE9
pullman	f@@BQF9
pump	^>R<6I^
pump ⏎	M<AS;_U
pune	ESRTR@Q
punta	:MNF^HV
punti	SR?ZTF7
punto	^IO[=G6
puoi	W+aUP?9
pupil	S6O>8W_
pupil :	QCLJBLa
purchas	Ma>+R1M
purchas .	FTK:R=Z
purchas ¤	cNNL?ND
purchase	7UBS5Zg
purchase of	aaL:@C9
purchase order	;HK5?Gl
pure	<Ka;VTJ
purpose	PaH:;DP
purtroppo	NZLD7LV
pusteblume	JVNB;LY
put	ZNIS>GM
put back	;XANHAW
put it	TBGaK7H
put on	c8?Y-=X
put right	GbIEG>H
put the	'SeNIXH
put you	XAW=9<a
put ¤	YaD66=A
può essere	FBQFaZ7
può pagare	dIHMCMK
può recedere	DaZEI;8
pv	VAB88Gb
px	HWJSa?3
páguese	mBJB7E=
pásate	^];DCH?
på	S]5D]1,
père	UEU?EYL
pénalité	[CBC8G]
pénalité de	dMMI@JF
périod	O;eNFNH
périod de	N?cOJOJ
période	MDc]7DD
période :	=JPMNM]
période du	UB>dCF5
période en	BFdLHM?
pêche	>fEG>DI
póliza	SnO?=C#
póliza .	aMOD9H@
póliza :	Z?YNBOJ
póliza de	KhG<I?7
póliza hogar	cRR?:LD
póliza se	U;WGOMC
público	CaKa=M6
pünktlich	XCELU@;
q	0V5U[a@
q ⏎	?XDKHaP
qf	FMPCX?W
qq	ANL?JMh
qq c	JJOAMOd
qr	r5@>ADH
qr code	bKGNHML
qr einzahlungsschein	dJALIML
qty	D.>M#Dt
qty item	ZDGY5<J
qu'il	cOO</FN
qu'on	W:cHFF=
quadrimestre	TMUDF@V
quai	<BGXdR5
quai des	?CCHdV@
quai ⏎	A?PZZG@
quail	VJJC[I<
quale	O@XH>Na
qualify	:U?WTTM
qualora	MXXLAN@
quand	a>E7E@d
quando	T<;OBYa
quando vuoi	S=6E7a^
quanto	GFGEeU8
quaranta	J[@BWMN
quartal	XA7OL>S
quartal ⏎	X=ALM@P
quarter	p"XAMC=
quarter .	V<aa;;5
quarter :	WFI9XI5
quarter ⏎	S9YFYBO
quarterly	EbTHMKA
quarterly ⏎	EXYG<W8
quatre	PQ[Y6S:
quatre ans	JYUKVK?
quatre semain	=AaaGE?
quay	<aMDYAI
quayside	K6IJU?a
que	JVPQ[;G
que a	^=GINLN
que de	I<[Y?LV
que el	GKa6aF?
que en	OHNY@XE
que figura	^?FGBOa
que hacer	H+[iL>B
que haya	Q=UDWKO
que je	a;TDPK:
que la	=R[5NAa
que le	A5XPRZV
que lo	a7a=0CM
que me	c:PDAEB
que no	QJ^FaI(
que nos	4Ta[V<6
que se	?[@aWAI
que su	E[:QaG>
que te	B^BK_D6
que termina	<ESM^LA
que usted	A=X]SMO
que viene	NDaLENB
que votre	DWN?YHS
que vous	VWTZ<L:
que ya	Q=MH_M>
queda	<OY"s4<
queda en	AOP:TB^
queda por	FJL>aJG
queda sin	OO8?iK;
quedamo	D8REPJb
quedan	VPMQSG6
quedará	OT]R4F9
quedará sin	L^?U>J@
quel	MfEO>B5
quel giorno	P]NCHF?
quella	Y[>CJHP
quello	T]NR7BG
quello di	XYZG7K>
queremo	LMTG@GX
queri	[4MBaD<
querida	T6B=9Ae
querido	8KHFAGf
queré	>ZTKHKD
querétaro	IW[DUJ>
quest'anno	EG^BWI:
questa	aLLRGBI
questa lettera	HR@XYNJ
question :	ZZO=:HN
question ?	BT<TaLG
questionnaire	@1B4B>p
questo	a7Z:DCV
queue	ZQ?H?VP
qui	HM]MW?D
qui se	JBgOIMA
qui vous	=YBaSM=
quick	IbK7EGP
quien	X'X;OEX
quien no	hARI9K8
quier	BbDF@aC
quiera	RZ?LBM[
quiere	MaD=7@T
quiet	JNC>UUR
quietanza	@:>SiA8
quill	XM<=aAE
quillfeather	KZTYHK>
quilt	B@CJVFf
quimper	N9KDWE^
quince	W-P<NDa
quince días	b1SERGC
quindi	FQDRe=>
quintanilla	cINI?DI
quinto	ONNH_I;
quinze	M=UTYH5
quinze jour	M=TTZH5
quiroga	R]M>OCE
quiroga ⏎	SXH@RF<
quispe	eNRP2E=
quispe mamani	ZPFWAL?
quit	RD4AYB]
quittance	C?F@eJC
quittance de	9BG@iKE
quitter	J=_LDJP
quittung	#8D0~@6
quittung nr	8<L>lDB
quittung ⏎	3DH=mIC
quoi	RQV<3?Y
quot	T>AP9c;
quota	a=H<[3M
quota di	[U8TVF7
quotation	"4>A.~S
quotation for	=?KEAaV
quotation q	8AIA?bV
quote	>60FOqL
quote for	?AI<9hI
quote part	NA<O[?5
québec	KWFVNS5
québec ⏎	PWGWCS6
qx	O5AG)9o
qz	OGF>QHa
r	aCB^UL1
r .	Xb?F60T
r a	W:GFCTU
r for	m2ARB>3
r in	UPJLWU1
r l	1J_aMVH
r on	a?GEUG7
r r	X8?XF=L
r to	a?]@:HH
r ¤	V;I6EXU
r ⏎	f7>FcS(
ra	INF;bV?
ra ⏎	NNGIbK7
rabi	<gBA=?K
raccolta	=gHSLA1
raccomandata	S&qC9GP
raccomandata a	aBYJAMG
raccomandata o	G;gMEMD
race	SKC<a=@
rad	@Y8XUET
radio	YEUM28Y
radiology	O=MT9La
raffle	?4YO64g
rag	dFI6ODE
rag .	dFI6ODE
rahman	?LMRCLa
rail	5YIGAY[
railcard	;r??86O
rain	@=]SELY
rais	F9UHG8g
rais ¤	5BFGC<l
raison	>TEHaKT
ramonage	ZAE;XL6
ramonage ⏎	>YMN]ED
rang	Y^Q=HF;
rappel	hJIRF@:
rappel :	LAMD]H=
rappel de	TEW[:J>
rappel ⏎	hEODBJE
rapport	??ZB[NU
rapporto	JdP??B9
raquett	NSD@<F]
rata	j-:PS@9
rata :	p=R57D?
rata di	I=<cG@;
rata entro	gGFC9HA
rata ¤	aGDHRKG
rata ⏎	V=?VFDQ
rate	ZVN^5CD
rate %	L@Y/-:i
rate .	]Ha@;AR
rate :	dXC5@@I
rate amount	N=JN1Y]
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
rateale	fAGB<IG
raten	Y>B7VR:
raten sind	:IKCjJE
raten zu	aHLBBUE
ratenplan	n;@0CC?
ratenplan ⏎	r?D41DA
ratenvereinbarung	YFH?RHB
rather	XC[Z"EH
rather not	TVPZ?I@
rather than	^ODP8;M
rating	a?TKEFY
raum	B?GGHU_
raus	BAFg1[1
ravalement	cHJIBKN
ravi	YJ@FMAY
rawcliffe	fYOG"IM
rawcliffe ⏎	PbR8%SW
ray	nT?T346
ray ⏎	cRHT7D9
raymond	IaQ56<a
rc	WT>>_C2
rc auto	aL>NTNJ
rd	a<9/>Sb
rd ⏎	V;G<5Qg
re	LFaQ^B=
re :	8IeTf7A
re ⏎	QE@AXH?
reach its	@a;G?KY
reach the	7J_0Y6a
reach us	|)Q0G9E
reach you	&O=q?[:
reach your	=>I][X2
read	UNA=DM_
read .	Q<=^aJ5
read by	S6?;:Ei
read on	O8ESTCZ
read the	<:VA<Yb
read ⏎	OTDB<H[
reader	"ARMhd6
reader ⏎	.NN7aVD
ready	T/GBRBa
ready .	PCL1E3g
ready for	MM_[6BJ
ready to	LAD7@Ya
real	JR>=H<e
real estate	T]K?TL9
real ⏎	^IJP?HQ
really	UKUL>a3
rear	Ia<5YY;
reason	TC7EFT^
reason for	CFMKONa
rebaja	B<EDHi8
rebate	21;uRF#
rec'd	DYA5i5)
recall	d,FI+8a
recargo	sPB?:E6
recargo del	jJIJ@KF
recaudación	lIII;LD
recaudación ⏎	bLMLDMI
recedere	AYaDE;6
receipt	"+8G~CS
receipt .	8L>8Z>a
receipt for	28DCk:T
receipt no	-=KVvB%
receipt of	g6D?GDY
receipt ⏎	"HB#~6R
receiv	Y)FIr2C
receiv .	R:H_4ZV
receiv :	P@IBdH?
receiv after	o?JF<L>
receiv by	W,U0b8J
receiv dec	aDL6W=@
receiv from	#2I/o;S
receiv in	@=ISe@J
receiv jan	A>J=hHJ
receiv january	2VERX<^
receiv november	TZK=;JU
receiv on	H>WLbC9
receiv thank	jGN@AM?
receiv the	bDMBTGE
receiv this	ZCXG=LW
receiv with	gPE4K:0
receiv your	_7DCKAa
receiv ¤	U?HQDFX
receiv ⏎	U3CaWDF
receive	8FWa>[S
receive it	?:[V>E_
receive the	FU@XDIX
receive your	FMa<KXW
receive ¤	N:7h7MA
recepción .	RD[ISK>
reception	dMX45AR
recesso	GNXIWT@
recevez	@OYT?U;
recevoir	8Q6N9fU
recevon	S@aB:LB
recevrez	5<?o7>N
recevrez ¤	=CFhEC9
recharge	Ch;>/WO
rechnen	a;K;=?S
rechnen ?	^?B>??U
rechnung	W1IAe;C
rechnung .	]JY>LG7
rechnung begleichen	NIK;>G^
rechnung folgt	;@RV8B[
rechnung ist	&ABBzJ5
rechnung nr	a>?:X<:
rechnung vom	R7KUVCD
rechnung über	SSJ>GJX
rechnung ⏎	T?E4]?:
rechnungen	HXLS?K[
rechnungsabschlus	DHDKDLa
rechnungsbetrag	[CG<TA;
rechnungsbetrag ¤	mJKA=BG
rechnungsdatum	P989bB=
rechnungsdatum .	eOPO<OM
rechnungsdatum ⏎	GIAJaLI
rechnungsnummer	aKJIRL@
recht	TK;WHJW
rechter	aJIY8L<
rechtsanwältin	YCBX@D:
rechtsbehelfsbelehrung	XEEE[M?
rechtsschutz	;CdHUM:
rechtzeitig	Yg;:PA:
reciba	FJPTaM<
reciba un	FJPTaM<
recibida	XN;VMI;
recibido	SNDK^B(
recibido su	aV?DMOI
recibimo	AEG7YEa
recibimo su	:LSBbK=
recibir	Z8QL1aU
recibirá	/RId3F[
recibo	HIAHj?H
recibo .	LaHDSJ8
recibo de	DICXX=Q
recibo domiciliado	EVIAaK>
recibo se	M@LL_MB
recibo ⏎	I=<BhI6
recibí	0GQYa?D
recipient	8aFK<<L
reckon	e<H8RT8
reclamación	SCFa8J?
reclamo	VNRQ8JQ
recogida	_=;U8CT
recommandé	T;XH[H9
recommandée	X;gGHK6
recommend	0m>;W<3
reconduction	/HkFXC'
reconduction .	9a:KeI8
reconduction :	?WYMEMD
reconduction de	S=aMDKA
reconduction tacite	C?hNGMD
reconduire	L>_ONOI
reconduit	K3h<:BX
reconduit .	W8aA?FR
reconduit pour	<3rJEJ;
reconduit sauf	=<THII[
reconduit tacitement	FCdMUN<
reconduite	FOaNJL?
reconexión	fMLK>ND
reconnection	dFJHBGE
record	+i>NHRQ
record .	3IL[]AP
record date	?JNe@KD
record for	AaHSZM=
record of	AFIYHIa
record show	CRM74a_
record ⏎	Hn96C@7
recordamo	R[V>KH=
recordamo que	N]YCGH8
recour	aHCW:MB
recouvrement	TA@FZDP
recouvrement ⏎	UI@NaNJ
recover	>;C]eD5
recoveri	cFLAPCA
recoveri ⏎	aHMBPDB
recovery	]GV]8C8
recuerde	M=VH]J?
recuerdo	WaHJSM4
recupero	aCGBTH=
recurso	NW;DYGR
recycl	9KbFXYS
red	DX7VaP>
redeem	.e=.Oh1
redevance	eNS?4I7
reds	9AI@AcU
reduc	a7TFDaH
reducción	lDJE?KC
reducción del	eJLGCLF
reed	XDTBaC@
reembolso	NCUe9KD
ref	P8IEW=b
ref .	gUHU,@:
ref :	GON?HSa
ref ⏎	K2GUSAa
refer	eCK<RF;
reference	DA:IELo
reference .	WUB:dA,
reference :	65C>5_o
reference to	aSFA>IR
reference ⏎	JFMGFNa
referencia	KS>U8J_
referr to	NaGMJM?
refill	7S?8a9a
reflect	Q>F]TE7
reforma	[VF?LJE
refresher	Ta?G><F
refund	26@~@DG
refund .	>a83_=M
refund for	CIUaGFF
refund of	44EAbcL
refund to	:EKj:F:
refund ¤	@<DjJD=
refund ⏎	<DMcQF@
refundable	Q@MMaU3
refundable .	H;L?gC@
refundable deposit	aZJALJ@
refus	WaGAJI<
refuse	RZ[<WA,
refuse r	VLNETM=
refusé	yDH=(H@
refusée	f[9GCH8
reg	ZP=RGKG
reg .	NPE;ARZ
regalo	,y:60F6
regard	QMGLa@?
regard ⏎	:RKD]OQ
regd	O_NMPM=
regd .	O_NMPM=
regel	aSOF7IF
regelen	OX<G]H9
regional medical	gIMT=N:
regionale	aGH<FJa
regione	KWQYEJ<
register	F_0@K7e
register .	aUGAJF5
register for	a[IFE>?
register in	;HNUJMd
register of	CFOKIKa
register to	DeAK>W?
register your	aZJGHDF
register ⏎	=X>RU>V
registrar	ECOCRDb
registration	Um/2GM<
registration :	U:MMHLX
registration mark	MeOOOO<
registration renewal	eD<F[E8
registration ⏎	<^IGNFQ
registrato	8d@CVK9
registrato il	;iCE=M@
registry	T3CAa9a
registry ⏎	TOM<ZBG
reglamento	cFLLCND
rego	cN:?X=4
regola	Ac?AUJ>
regolamento	O[HK;MR
regolare	S@LLDLZ
regolarmente	FJNLaOJ
regret	ZG<ZQG@
regular	=WJaZJ8
rehearsal	H0<66^h
reichen	S4A77?f
reichen sie	U6C99?b
reicht	MF_FFY@
reihe	AU]=RF?
rein	hMKC;IC
rein netto	hMKC;IC
reis	4SP@N_K
reiseversicherung	S[JE>E@
reisverzeker	AY]7AZ4
reitverein	[GJCWJ;
reitverein einstellgebühr	[GJCWJ;
rejet	bJMMBMK
rejeté	nEDG6LQ
reken	W/>oW3"
reken .	6V<nDCG
reken op	THPa7IB
reken staat	aFG<ZMD
reken van	b<b;CH<
reken ⏎	L9EaUA>
rekenen	d6N<>DR
rekenen we	R>UISLP
rekenen wij	dNLJ?NN
rekeningnummer	XCC^=L?
relai	L8Jh::A
relance	nDC>IF:
relance :	bONLINE
relance ⏎	cIJICKG
relation	T9WMQTH
releas	060[p6?
releas .	A@C[fJ3
releas on	A:I[VFP
releas to	NMG^=HA
release	Q4FXA_E
relevé	*,>R]1o
relevé au	>GPAQA_
relevé de	<59OG>l
relevé du	]KLKKL@
relief	1aJcAV>
remain	kVJ"L@;
remain balance	gDLBDF@
remain in	QbDH=HF
remain our	cWGK<ND
remain unpaid	cBJJ=LD
remain ¤	_X@4B<7
remainder	UNJB@^5
remark	FcJKJFB
remboursement	RO6f9S%
remboursement de	KJNa;LE
remboursement ⏎	@]>a?LA
remboursé	)REq9U0
remboursé .	AZIIEZ@
remedio ⏎	a[W>>J@
remember	_WQ;35M
remember the	^aAE@?8
remercion	_NJ@QB9
remercion .	>]KKZND
remercion de	iCMBDB@
remettre	j5=<+8[
remettre au	b>FHHDU
remi	<FJaYXI
remi en	F@XDQ^G
remind	_RW;=AA
remind you	ZXW?AH8
reminder	a[A7S:B
reminder .	UbPF3EM
reminder :	L@K;UJa
reminder dated	<NOFeMJ
reminder notice	dLNN?NI
reminder that	>[ECdG7
reminder ⏎	i^=<3CA
remit	s@L;ED@
remit by	hLOC@MI
remitt	@?Gaa@9
remittance	<:Jm3VD
remittance advice	0INo6IC
remov	PMHMaC-
remov from	U[JGQM>
removal	]<I?<]:
remove	AiFJDF:
remplacement	GDP>SUW
remplacement de	@GGCaaJ
rendez	OVEP1<V
rendez vous	UWI83?Y
rendre	LA4L=0j
rendre le	PC@><;d
rendu	H8GZS6W
rendu exécutoire	bHKGDLH
renew	BIa5N5a
renew .	FBU>aAJ
renew :	DPVN3BQ
renew and	aR;GVD-
renew at	=iRLE@8
renew automatically	@BfEKDQ
renew before	>_>NDZ<
renew by	cV>?;;K
renew every	VD<CBHg
renew for	*2nFS;U
renew in	NIO?6D]
renew is	Do=L=D6
renew it	CPh<J?E
renew on	P0]36Qa
renew online	4bCC@JU
renew please	^6aMJGB
renew the	<VaK>IH
renew unles	@>bK@IK
renew your	5X;CXCY
renew ⏎	>QGLaF2
renewal	KXi8Q17
renewal .	MGlI<G1
renewal :	OlS=BC%
renewal date	*fY@BDQ
renewal for	JJ:GbD;
renewal invitation	d@4F7D[
renewal is	WTOJ4HV
renewal notice	Zb;FQG+
renewal of	S?dG7BS
renewal on	QUF=ZHB
renewal premium	WQ=EXH=
renewal ⏎	i?XB7A>
renouveler	?aVGAC.
renouvelle	?DWONET
renouvelle le	LKdNNOE
renouvelle pas	DaJKGMA
renouvellement	4Vb>/5E
renouvelé	NLX[9A7
renovación	"Ow:1;1
renovación :	.>rC<B8
renovación automática	4@nE;E8
renovación de	<TTFIIN
renovado	]9G:7A^
renovado por	;?lJFNB
renovar	SZ6EOEZ
renovarlo	J[NB@IM
renovará	=XcJ=L;
rent	r>8EH3T
rent .	AdN4SFH
rent :	7^BGUKQ
rent account	T6ATGHS
rent arrear	aNNJJOG
rent demand	h?KG?J@
rent for	b3C7UAG
rent is	yHH6'CK
rent of	VI@6g=&
rent receipt	?FMAVLV
rent stay	92NB?In
rent will	@=UHBHg
rent ¤	eWH4J<;
rent ⏎	JNPB=H_
renta	7LR6ZB]
renta .	?SN@<Ka
rental	YJUQV99
rental agreement	<JV:VI[
rental of	Q_QFEI=
rental ⏎	h;UA=J>
rente	;T0]4D_
rentenkasse	U@FR:H[
renter	9dE><YH
renueva	4Fd?I@Q
renueva por	AFeLLL=
renueva sola	<Q_NJLI
renueva solo	8YcF4H3
renuncia	bILLENF
renuncia a	bILLENF
renvoyer	Z9AH4Ua
renvoyez	>]A]5]1
renvoyez le	HQ?Y?^8
renvoyez nous	?^GZ=T?
reopen	1PX;OZ^
reopen on	6VZASVN
rep	gFKL4AR
repa	W@NBUMO
repa x	hIND9JI
repaid	O;GEVFX
repair	CRJI2Ne
repair .	<PQCEaO
reparación	EZ9W6AY
repart	4EjWJB+
repart pour	;(zGRH5
reparti	>;LZTJR
repay	[2EJ_<D
repayment	uB6/EF8
repayment of	p?E=6D7
repeat	OVD?3OZ
replac	kLM683U
replac the	N>DEYDa
replace	EPX8A[R
replacement	WLIJK-T
reply	>=QKDgW
reply .	QS9T2VZ
reply by	1.aCB[Z
reply to	MI?G^?V
report	>N56C'v
report to	AEK<FJd
report ⏎	90GA9Gs
reposición	_=RI;IV
reprend	TYBJ4>U
reprend le	UTJM;EU
reprendre	a_DB<L8
reprennent	K?RASI]
representative	=TPMJ^D
repri	JbTJBD8
reprise	R5aRR?O
repubblica	<iE?9I;
repubblica italiana	@eFC<IA
republic	HUFG4SW
requerimiento	jIKI?ND
request	>"VEt5Z
request .	H9CSYDY
request for	7BXIS?d
request to	Y;V4f=B
request ⏎	POORZM>
requiere	a^>MCNG
requir	JMOYaT1
requir .	1B=Va_E
requir to	]OJ=WDH
require	PMcHFK8
rescue	WRQ9Z<=
rescue ⏎	ST[BYC1
reserv	]/C;7R^
reserva	c:=9FAX
reservation	_4>Y3;V
reserve	A:D:Hfa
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
residente	JfD?7IB
residenti	<aSD<HM
residential	CS8EY=_
residential home	F<I;eHK
residential lease	;a=NJL^
residentie	VFFY7I<
residue	KAAcNIB
residuo	KVBL@AZ
reso	J<OdZ>3
resolución	@OJZ]L<
resourc	@^BH=IX
respect	UQCXSD5
respect of	ZZIG@LF
respinto	nEBC2KD
responda	8WUZEI@
respondent	I;K[<=^
responsabile	]?WHBLR
responsabilidad	GaNLLJA
responsabilidad civil	GaNLLJA
responsabilità	CRSI=Ma
responsabilità civile	EGXJ@M^
responsabilité	N_=B:W:
responsabilité civile	Q[BD<W<
responsable	?aKITKP
responsibility	QBL;OF^
responsibility .	V8RF?N]
responsible	M7WT[HI
respuesta	J9A<U@c
rest	k+@J3ER
rest by	kHKO2H=
rest ¤	X?I14<[
rest ⏎	]GJT9FB
resta	Z.m?ON?
restano	j6Q7,@a
restant	b:J41@Z
restaurant	>?PXORX
restbetrag	g<=2W38
reste	QS=4e4?
reste dû	E@J8fG=
reste en	RONC>K[
reste impayée	bKSLANK
reste ¤	gT5/ME5
reste à	[&O&[?M
restent	mRH7887
rester	Sa[C5E5
restera	R]@HWJ>
resterà	AC;DWLd
restez	JgBD8HJ
resti	Qb=LIMG
restituire	9BPbGIK
restituito	Sa9HDKV
restitution	4TEm;F7
resto	qS6*=3N
restrict	kFIGBL>
restrict street	cKLLJND
restschuld	>b=36:[
restzahlung	P;J6XF@
resuelve	>B_M_NC
result	=C8J6=t
result in	aOKGFGL
result ⏎	@FN]RLN
resultado	LWAR<=U
resumen	MaF:6HZ
resumen de	OWG:6H[
retail	fL>T5KJ
retail park	e>CECQ>
retailer	?5FDA_b
retain	K@DIbKN
retainer	]@^<RG7
retard	dG>N?FP
rete	XGOC@FX
retenu	:;EQXC[
retenue	M<?R^95
retest	RRJDG;T
retirement	+LAD1?t
retirer	CBC=EEe
retiro	VAZZ7FL
reto	=B[=[@[
retour	1?@o>JV
retour .	OLM[:LJ
retrait	P3ZHRAY
retraite	>8@j+AZ
retro	WUV=5DT
retta	m8U;H<3
retta gennaio	e=?CMB@
return	CIARO<_
return .	CSANF1c
return :	K=IMTKW
return by	[R8IM?P
return for	@FEJ]DT
return has	IFHI@Fb
return it	?8@ZUG_
return of	4RNWBGa
return this	Q3_38PV
return to	3W>aV]=
return with	WGIDaK:
return ¤	pIM87C:
return ⏎	CdEE@9K
reunido	<aNKCM@
rev	V?ABZHP
revenu	C<NM-Bm
revenue	R6CZHTQ
revenue custom	RMMB4L_
revenue office	QMM]<J?
revenue service	WCKO>MV
revenue ⏎	K]KTZG9
reverse	XZKGBW<
review	BNMSB5e
review .	VZIT?II
review your	DJOYYL<
revis	G>IWYHQ
revis bill	NING]J@
revisado	;LGa@FU
revisión	VNXAJU@
revista	BNaJIMA
revoke	D=EGBJf
revue	FK_FRI:
reward expir	XDN?PBK
rey	WO>?P=V
reye	ZOQ>Q=M
rezept	7Q<79Ad
reçu	;AMGt5?
reçu de	1@F;pH:
reçu le	aJR>PD6
reçu par	S[IX9D=
reçu votre	>X;U[K0
reçu ⏎	7IMAmK8
reçue	@6RJbDR
rg	fJLCBFH
rhône	I/TY"fQ
rhône énergie	P5HI%g;
rib	@GAa[E=
ribera	<PP7]G]
rice	=FVV@@Z
riceve	OL[AVJ9
ricevere	aYDX3@;
riceverà	=TR^8FP
riceviamo	QDXAVJ@
ricevimento	aHAHNME
ricevimento della	gJBLANK
ricevuta	5&ABx:M
ricevuta .	P@J]NK?
ricevuta n	F;G?fF;
ricevuta ⏎	DDC7gC9
ricevuto	QE3Oa;N
ricevuto il	UVCWHI;
richiamo	hIFL;OH
richiesta	ZHHh&A;
richiesta .	HBS^<HK
richiesto	BYE@OKW
richten	_CVU>K@
ricordiamo	RaIPEV6
ricordiamo che	P[DFNW8
ricorso	fSGF=H=
ride	;XBW7ZH
ridge	N2D3^SM
ridgeway	Z?@DNQR
ridotta	f=JG=JC
ridotto	M;?A9>d
riego	PK>FFXU
rien	3^BOdCL
rien .	B]D8YQM
rien n'est	HNC[@KY
rien ne	UW=AX]1
rien à	(NIPo6Q
riepilogo	@>_C[MB
riesgo	YE?FXWA
rifacimento	E?XGXJV
right	aUFT?)M
right .	PBR4X?S
right to	aZF=;DK
rijbewij	HaFD@JN
rijden	a_>H:H<
rilasciata	5o@A3FG
rilasciato	4dH:5?T
rilasciato il	<SMD<G]
rilevata	aLHKLLD
rimborsi	8V[c6I;
rimborso	9;Hw'D6
rinaldi	MS@V9GW
ring	Ga:@=ZU
ring .	5NGbFHR
ring before	Oc:8@T5
ring the	NZF?=;T
ring to	?B@AXE_
ring us	XWGAL8O
ring you	ZF999Z[
rinnova	:O]DP?N
rinnova .	=>XJaL>
rinnova da	JPbHHH0
rinnova per	A6tMGLA
rinnovata	NKU62;a
rinnovato per	P<eLBNC
rinnovi	Qh:JAA@
rinnovo	0Pi:2JO
rinnovo automatico	=.jJNG@
rinnovo tacito	BaMLALD
rinnovo è	EaEMLND
rioolheff	YEF;VG@
riparte	C3dHTIC
riquelme	W:Ja<LX
riscaldamento	dHEK?NC
riscossione	cFL?@NF
rise	XTRMGT9
rise to	aDUFDI?
rise ⏎	7W[M[BA
riservata	VKPGCZ@
risico	LZS?SHD
risposta	81Q7DXc
risposta entro	A9I=Ia]
risulta	aR6NWF,
risulta che	ObFV>L;
ritardo	dALa+E8
riva	ad;:1C8
rive	>CKZYKM
rive ⏎	BCGAeKQ
river	DMP4?@e
riverside	XU@;QDP
riviera	Y>OZ@CD
rivista	CHZKWK=
rivièr	KCP:KAa
rm	?GR3cBP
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
robl	_ETR<NS
roble	Y?J?NFT
roble ⏎	W?K?OFU
robo	E]SI>KK
roca	HYK>PGT
rochat	OWP>NEJ
rocío	T=GUMKV
rod	KeGMMGC
rod licence	KdGMMHD
rodari	P=I@_KF
rodari ⏎	Q@IA_K:
rodrigo	WLYK9MO
rogamo	nMO96E:
rogamo que	kJEHBNE
roger	LSBbCD5
rois	DBAA<X_
rol	JDHa=DC
roll	CAsLEFC
roll on	ABeHFGN
roll over	(HjVUO'
roll ⏎	SXJYAP<
roma	==E[J;d
roma ⏎	M=@aPDH
roman	<=F<XZT
ron	E:VPVWP
rond	'OMfH9a
rond januari	<^>[IAJ
rood	b?B6YD>
roof	WE?@(ba
roof .	fFS;M:@
roof ¤	}INH"Z?
roof ⏎	UVGT4^@
room	KW:DDEY
room .	HaVBGCD
room ¤	V<KZ=A@
room ⏎	@E?JeCE
rosalind	5hXAV9H
rosalinda	CbGH@@K
rosario	UVLDU?4
rosario ⏎	RVRQLE8
rose	UBQ9QRQ
rosenmontag	JQVE=HV
rosenmontag .	MTNF?HY
rota	/K5IUKg
rotterdam	?<FFCaT
round	U[LSJQ2
roussel	NLCV*a1
roussel ⏎	XVL@=UA
route	C=RA,[f
route .	F<_Z>O<
route ⏎	?L<GACd
router	<eC;V=A
roux	<WY=TEV
rover	9JF^Z?H
row	LaIAX1F
row f	WWECJ;O
row k	0]<EdAE
rowan	Pa>;:7Q
rowe	@aI>ILV
roy	FUWH>LU
royal	NQT;^@E
rozeboom	L]LDK9R
rozeboom ⏎	MaP;S>;
rp	AaA;XCB
rp ⏎	DUH=ZGI
rr	A>Q:B<e
rs	|4=Z@K"
rs .	u;6VCD.
rs ⏎	i>XU>B9
rt	]a9XC=4
rt ⏎	Za@C:B?
ruben	UdOF:EF
rubén	Va6>BDY
rue de	LO@aT?H
rue des	=OCGPPb
rue du	YL>NISO
rueda	L^RETG8
rufen	3[OZ3BV
rufen sie	3[OZ3BV
rufnummer	NNKKXK>
rugby	EN=HaT?
ruilen	:?M;h@B
ruiz	ZVCBS:D
ruiz ⏎	T>M;Z>O
rule	eXa/72>
rule .	YUb@KE2
run	M:KVCCa
run for	UBJ3VJG
run out	EKDa-Aa
rund	8_NP>GP
rundfunk	UFK>]G<
runn	4[;aGHY
runs	HcW6M=C
runs for	NS_JKO8
runs from	aN:<Z5V
runs on	e5d>FLB
runs out	*~A7AG/
runs through	I[FJ[L=
runs to	D<c9TUU
runs until	NGcFM@K
ruolo	fHJJBL?
rupe	6OJO[FT
rupe twenty	DWKMaM@
rural	R3QP8>e
rush	PQEB><[
russo	RYH@/Ia
russo vincenzo	SMOI6L^
rut	i?SAEK8
ruth	;[@SSMN
räumen	^ZNCGJ@
règle	Z>D;S=P
règlement	mEI%V=/
règlement :	MGU>[I@
règlement au	mHJC6BK
règlement de	XSN9YG>
réception	MLU=XHN
réception .	SHXI;KU
réception de	CTJAeK:
réduction	7FP=JaX
réel	QTLY5GA
réf	QQKNR@N
réf .	QQKNR@N
référenc	MLKR>MZ
référence	SEPH<L_
régie	[ITJS?;
régie des	R?NWSE<
régler	s8;(BIK
régler avant	m<J?D?6
régler cette	aMH=@IY
régler en	gDLG>JD
régler par	mHD@<KF
régler pour	XFIDRI@
régler ¤	eNLK@NJ
réglez	d?4)-c;
réglé	OT=EWOE
réglé le	CVL=P@[
réglé par	2X>TgD;
réglé ¤	aDL;EEK
réglée	?[F8jF6
réglée le	HILDbNI
régularisation	[EA^IK:
réparation	e[S;/I@
répondre à	>EL[IMX
réponse	I2?X?c[
république	?SKHFKa
république française	?SKHFKa
réseau	ZKI<KC]
réservation	a<7J/<e
réservée	LKDCAg:
résidence	MOFHW:Q
résidence les	SKK;[>?
résident	If>DOHD
résiliation	C0c<I8a
résiliation avant	?BiMILH
résiliation un	K>JNHI]
résilier	31]BNC[
résiliez	?>lH??9
résilié	s?'O]>(
résilié .	kA7@GB@
résultat	/a9V6LU
résultat :	9aBa??;
réunion	2@PFOGg
révision	?7W=S@a
río	<XZ9@aP
ríos	<QK[?LX
rôle	aFGBOI@
rückgabe	B/BTJ>b
rückseite	fREG?J=
rücksendung	BAM]^=5
rückstand	q?6<8HB
rückzahlung	)9?t;A:
s a	_QK2DHU
s d	bNL?RA/
s l	HR?b>TM
s n	QSHMVI<
s p	Q0IBZSN
s r	9RXVHXH
s v	<ZBH?K[
s ¤	UNHVX(A
s ⏎	Z1AWUPF
s'achève	CbVDAJ9
s'achève le	CbVDAJ9
s'applique	>YNKWCM
s'arrête	4mJB5E2
s'arrête le	=[SIDH=
s'il	d;GU;?L
s'il vous	dETABIE
s'élève	X>HWXF3
s'élève à	X>HWXF3
sa	S=W@ZCK
sa ⏎	WQSKXH1
sabato	JDa1IXQ
sabato febbraio	CMY>M[F
sabato gennaio	W8;@VRQ
sabe	RUVHOM>
sacchi	=<Gg5Z2
sacco	h7GP7<=
sache	eATEBI?
sack	TCEK<@a
sad	N7Y<ZDL
safe	6SGXi:;
safe .	D2JUhDC
safety	;r<1-HH
safety check	E6JA=Hf
safety record	=wB>AF'
sage	Z@DNRCH
sagen	MEc?==I
sagen sie	CAcBC>T
sagt	R2c;]A-
sagt uns	MD_NKL>
sahyadri	:VIYOAQ
sai	R:RB_J;
said	xL)=L%-
said .	T?HUYD7
said no	ja?F6G=
said you'd	Ma@CO?;
sail	LWR+NZK
sail club	OTX@OIH
saint	PCA6XNa
saint aubin	hCGC>JO
sainte	BLB>a>]
sainte anne	XKLW=JT
saisie	R?EGZII
saison	QY]@89F
saison ⏎	iOGA:I@
sala	SWK0HQQ
sala ⏎	=UKE=HV
salaire	5>D[XGS
salaire brut	AJLg>M>
salari	3B;Pa>V
salario	7NDd6BL
salario base	>BIV@FW
salario ⏎	EFMcAL:
salarisspecificatie	?CJSCIX
salarié	DaIXGG;
salary	8:<jG9[
salary on	R<IcHI6
salary ⏎	:ELZCIa
saldare	nFG;?D=
saldare entro	kJIF8IF
saldata	)YKDsKF
saldato	PBKZQK?
saldi	@>C>:j6
saldo	F/16V3y
saldo .	JcS:EH9
saldo :	E;I4bFR
saldo a	RLFS;NR
saldo anterior	KCU>PIX
saldo final	=BGB7Ii
saldo finale	<IHB<If
saldo iniziale	<JHD>Je
saldo ¤	T0G+X?T
saldo ⏎	@3;16:v
sale	>=GZ:y7
sale .	SHSY??@
sale el	QAX]<D9
sale of	R?Cb6@O
sale tax	B@JK^=R
sale ⏎	I6C6DbT
salida	T3=YL5S
salina	C]K?8JX
salle	>?YG?]a
salle de	PSW@=^;
salle des	L:_GAFQ
salon	UECQ8VN
salt	0TOI1Nk
salt path	;ALG?Hh
salt road	COK<AVZ
salud	37O[W@b
salud ⏎	<BSKZLX
saludo	JVQTZC6
saludo .	CND[]K>
saludo cordial	=BZKRNW
saludo ⏎	WU_BIJ*
salut	ZES2^4@
saluti	Z?TAYFD
saluto	>RVY8EM
saluto ⏎	>NVJAMX
salvatore	KX?YTK>
salvo	8(X@YNa
salvo aviso	D9MNIL_
salvo disdetta	O4JLAJ^
salvo que	J4aAKAO
salón	K>BUGa/
sam	J>GK:>f
same	MGbBM8S
same .	:LDVIIb
same account	W8Cb7JS
same as	CYg<Q@,
same day	[_@<ZB/
same term	CAVKHMb
samedi	D5O<TT]
samedi janvier	D:HFZWR
samedi mars	KGaNWN?
samen	l.6IM>M
samen ¤	a<><UB>
samira	N]JJ;GN
samira ⏎	G^SNFJ>
sample	Q>HD@[P
samstag	O;@1MY[
samstag .	7AZBWOZ
samt	M:YTBFS
san	W36GKJb
san isidro	=@F]?GX
sand	H@aEWOO
sander	L9@SE@e
sandhu	;]]aBI9
sandoval	Y?GaRG9
sandra	T3]_I=1
sandrine	MSTI@LT
sanitaria	EI?FRCb
sanjay	>KCa?=Y
sankt	YY6T2?N
sanne	HWL<S:S
sanne ⏎	MXLKXG7
sans	UMO>ITH
sans autre	fCHKDNA
sans engagement	69EMJbZ
sans frai	</R3FWa
sans nouvell	;IiICF8
sans objet	2BL@nNF
sans règlement	hFIH9HI
sans réponse	U8?[-N]
santa	OBAO^8J
santé	@SIOTXK
sanz	=M?YSIY
sanzione	j8HB6IP
saoirse	WG>:WVI
sapere	UREBM>W
saranno	DF:?WG^
sarl	O@OZYN3
sarl ⏎	NKP[LH@
sarr	WLJMVN?
sarà	CT8eE7a
sarà accreditato	7EEi=K<
sas	YC?IWLU
sat	Q>R>FCe
sat feb	M7P[7:Z
sat jan	O3AR?Ja
sat january	6CTT9Va
sat th	CTcLDF>
satisfi	OMMC^H>
saturday	M/QJMYX
saturday .	J=NG>[V
saturday december	f6CN:9M
saturday february	X3W92OZ
saturday january	5AKOXP]
saturday march	OD]A@a;
satz	4a3U^>6
satzung	NXUFRJ:
sauer	M>D_G=:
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
save ¤	G=KCJb?
saved	=F;X]RB
saver	#fQM+9a
saver ⏎	=TZSBJR
saving	=I>P8Ye
saving account	??MWZLP
saving bank	UY;M3BU
saving ⏎	5]:O<OZ
saw	:UVRaID
say	:RhRDQ>
say no	M2nE>95
say so	:[UZ9=P
say that	<IBSfBA
say yes	?7?FGm9
says	a:EUE&a
sb	SSLU@LR
sc	GMJ<A8j
sc ⏎	MVRD7F^
scad	[<R=UC=
scad .	[<R=UC=
scade	[]K3LD+
scade il	OZM8SK;
scadenza	agQ.H5)
scadenza .	JW]AUC8
scadenza :	ab696>4
scadenza contratto	JaDOFOM
scadenza del	<>]K^MD
scadenza il	A^YG@K;
scadenza importo	a:GQBXC
scadenza rata	;?UEZL[
scadenza ⏎	_RG/O77
scadeva	IFJHaNI
scaduta	_Q:GUKB
scaduta il	ZB@HXMF
scaduto	m7FG>JB
scaduto il	f;HJBNH
scaffold	-7I=>ak
scala	ERBC6Fd
scala b	T>?I@Kb
scale	EDMMaFM
scan	HA8Q'Sh
scan is	AINJBNa
scelto	<[MI_HB
scelto il	U_FL?IG
schade	<WFZY>B
schade dass	KU7RaG3
schaden	8MCaaDJ
schaden nr	<>Gf<IQ
schalter	W@D:aAO
schedul	94EGo0V
schedul for	G;GPU<[
schedule	PfNT"1F
schedule of	QTLWAA9
schedule ⏎	SlEM%B?
schein	[[@F9GC
scheme .	EZbA;F8
scheme ⏎	EFRaV8D
schicken	9Jc7DIa
schicken sie	NW@HCM]
schicken wir	93g;<Ke
schildersbedrijf	TJMG5]H
schlichtungsstelle	IG9LeOI
schließt	E_?F>a;
schlus	4eNB8@T
schlussrechnung	SXCWBE9
schlüssel	*mOVO=-
schnee	BJQGREa
schneiden	9BQGBGe
schon	SCWYOL;
school	N<?CIJi
school .	1<@EBGq
school :	8A]EYGU
school fees	cILASG9
school office	f=J7YAF
school ⏎	W>I:R+a
schoolreken	aKMF@LF
schreiben	[<V@]?A
schreiben vom	M<HVbL9
schreiben wurde	S<VKRLU
schreibt	VQ[IBM=
schreinerei	VAG5V@S
schriftelijk	I0rVFL2
schriftlich	D&jI6@Z
schriftlich bis	SBaYEN6
schrijven	+VQ-l>M
schrijven dit	B^J4UJF
schrijven we	CKSJaE<
schrijven wij	99A9QGc
schuhhau	U=:a;a4
schuld	L=B@8Ia
schuldeiser	JGIF_J=
schulden	sD>-@D@
schuldig	aCRW9H<
schule	PT7>9Hc
schulgeld	jJBCAI;
schuljahr	TRVDOG7
schutz	FaLDTE5
schuur	8UKIAKZ
schweiz	<STJaKB
schäden	K[BX@F?
schätzen	>DCKKLb
schätzen wir	>DCKKLb
schön	MHVSX:C
schön dass	X6cCMB9
schüler	gAMK@N>
schülerin	cIRKDKC
schülerin :	cIRKDKC
sci	]K>>6>]
science	Y@F;;=a
scolaire	T^C8W@B
scolaire ⏎	PaF:WDC
scolarité	e>DBLHC
scolarité de	_FHDQI<
scolastica	f:F@MD5
scolastico	K[@IXL>
sconto	VX<8^J<
scontrino	@[DEaD@
scor	OaG8CET
scorso	BE]JZL?
scout	dHO>T<>
scout ⏎	eDIHGDC
scratch	UI6V_60
screen	@R6SaIS
scritta	aSPL;NB
scritto	J3G8l?3
scrive	DLaCTB;
scuola	OHJBX6Q
scuola dell'infanzia	R?=TCE_
scusiamo	:MLVPJ]
sdd	?JSGaKS
se abonará	:JGa:=]
se acaba	P[OIFG=
se aprobó	XFBKYM9
se carga	>BaIaMA
se cargará	OCW=ZF4
se cobra	]?a<>CN
se entenderá	>FjJENA
se entiende	Y=bMDL<
se entrega	XQIX@E<
se exigirá	bJIJBMH
se extingue	Wh6JBJ=
se ha	c90[JA[
se il	bEOPJJ9
se invece	D5kKEIB
se la	U]6YN=G
se le	^;1DXOL
se lo	)WEbUVQ
se no	[9cK;K>
se non	EKg:"SM
se paga	d7JYL@/
se pagan	Z>CHGK[
se poursuit	J:eJQM@
se prorroga	GQfFFJ:
se puede	ca=A>H3
se queda	KYU8LCS
se renouvelle	@GSONFU
se renovará	=XcJ=L;
se renueva	5Ha@I@R
se te	P_?A@E?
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
season ⏎	JTGCI9^
seat	TDV6SWJ
seat and	[QYCO?<
seat for	a8[<K>V
seat ⏎	3SPDGT[
sec	QO]FR@E
sech	TYa;2DE
sech monate	PbJKFN8
sech wochen	ETd@;FJ
second	n#LV8PI
second half	_<BRXA'
second payment	pKM:=J=
second reminder	ZbJMGM7
second year	=M[UGFO
seconda	Z-9@TUZ
seconda rata	Y::CUHV
secondary	Z4E?H;Y
secret	>_>;9bH
secretario	JFLC_J<
secretary	YTL25<Y
secretaría	PID8_?P
secretaría de	CHCCaIQ
secrétariat	d=QO;BH
secteur	9gEB9CO
section	eMC;T3G
section ⏎	dD>@S4L
security	0^OURUC
security deposit	<YFSe@.
security ⏎	CLTE<Ac
sede	J4KLNEf
see	JU9LcP?
see it	MNDlA<5
see the	P?9PT]L
see us	LUMCW?N
see you	AXFAjM;
see your	QbG<NFM
see ⏎	CRQ@]BJ
seed	-C]gAOO
seen	HC<H;Vh
seen :	eBKE=JR
segreteria	[Va=I?&
segreteria .	fB?LIMG
seguimo	<SbKFLJ
seguir	FcE;b=%
seguito	HDbR?MT
segunda	F^L?BOJ
segundo	l=6GDW@
segundo pago	hGH??@@
seguridad	D4@_V[3
seguridad social	?=GcRE<
seguro	RVZDFS:
seguro .	CGNKaNH
seguro de	EbTSH<,
seguro del	aULM;NE
seguro la	aK;DQI:
seguro se	]?HGXG>
seguro ⏎	R]XB9JA
según	VPVVIF/
sehr geehrte	?LJ[TOL
sehr geehrter	XQFNG;S
sei	O9aTE9U
sei denn	WDaLIM6
sei mesi	_6M[IK>
seid	[@VBMG@
seidel	CO9UaH9
sein	v,S7E9:
sein .	h4_B)<F
seine	EaRKGM>
seine gültigkeit	IaFKGMA
seis	=U_>PN>
seis mese	<Sa?PO:
seit	MFIKDCc
seit .	HRCNH9]
seit dem	3CHZXWU
seit ⏎	ZVM?<FN
seizoen	[H[HFH?
sekretariat	H9aZDLG
sel	>P[a=GB
selbst	^Q>7CYU
selbst .	JW?=M]H
selbstbeteiligung	Z=RW6G?
selbstverständlich	<X^H]K5
select	E:?;:p2
select for	AEJ@Ae>
self	S6QGLJ]
self assessment	UMML:KW
self storage	^2U=aCF
sell	3W@G8^S
sell it	MREYHY;
sell the	;bF=OHQ
sell you	:TE[=?T
seller	.UBeE3_
sello	dLAH@I@
selon	A>OVWIS
sem	^>Z?DGJ
semain	BNbXHG@
semain .	P@>FNTa
semana	B^a@I6F
semester	_I=E0AY
semestral	IBY=:?a
semestrale della	T@>GNL[
semestre	N-c4[?H
semestre ⏎	aEBCQL@
sempre	MCZDT<N
sempre .	]>KFXI>
send	S>CRO[J
send a	@bBIOSK
send an	F?SKZMS
send back	EA>]WBW
send by	JJPN9ZQ
send in	;5[=e?R
send it	R?HTDUQ
send the	COUMBc?
send this	YGLM8KV
send us	T'RHO=d
send you	F8O[GS[
senden	Ja96;@X
sender	KKI08_Y
sender .	X=L4BVU
sendung	?;BYB^S
senior	E_4E@RT
sent	a<SEY7P
sent :	GHbFDHP
sent back	aVNK:E:
sent by	DDLgEK@
sent it	EZJPaE7
sent to	=6QTS;_
senza	_UK7KAH
senza bisogno	Bl6KHM<
senza tacito	Fe=MHMC
sep	MfA8=8O
sep ⏎	KdLMJN>
sepa	C5D5vC-
sepa lastschrift	5HBHmIF
sepa lastschriftmandat	gNLM<NK
sepa mandat	[C@:ZI8
separately .	EBY@TMV
sept	AN<IY;c
september	QMUQ.2a
september .	=S_a=4O
september and	S9_@@J[
september to	N=GGWUV
september ¤	[6Ea&>F
september ⏎	@]D%N>]
septembre	RVM:XBH
septiembre	LZUA=GN
septiembre de	MaHCAHJ
ser	:IEbI@_
sera	?5O]IUa
sera coupée	OEEC?Cb
sera fermée	?DLHHBc
sera pas	;J1?^<a
sera prélevé	@OP:eL>
sera prélevée	PC_@UNF
sera reconduit	:#oE;IZ
sera remi	?JSHI^X
sera renouvelé	;<lGEKD
sera résilié	t;3;KC:
serai	MN@EQE]
serena	JYQ=XF>
serial	NiHA23H
serial ⏎	GWLF?>Z
serie	<kRC7B5
seront	K<Oa>VR
seront plus	GcAKVL:
seront prélevé	?BWEaLB
seront suspendu	RHBG?]F
serrure	BWGaVD8
serv	:MaHDEa
serv .	?;G>UCe
serve	DZF[5QP
serve più	E^SF<H:
server	F=UMXHa
servic	0dLPHBa
servic on	?hFQ9KA
servic ⏎	5_<aCPO
service	CgN=GBX
service .	N7S;F]Z
service :	APP9UTZ
service abonnement	;ScF<J:
service addres	cOOKDO@
service charg	cLOJCOE
service charge	i5=2CAY
service client	KARF5Hg
service des	>^M]VF2
service description	_JMWBO=
service due	2n@>9E?
service is	BSZMWL;
service on	W@FS6=_
service will	JCGHiK4
service ⏎	MV?JLDR
servicekosten	eAEP6HW
servicio	>YKOR?W
servicio de	=ZQKPCW
servicio público	I_Fa?N9
servizi	IZN@]G9
servizio	LXM8X;K
servizio clienti	O@_LSMF
servono	UTLDVH9
será	FHFNOBb
será de	?VZLEMG
serán	fJDI;NG
ses	NMR=ETZ
session	f[C<F*@
session ¤	[>L<TA@
session ⏎	dBJI=DK
set	V.E;GXc
set for	W6a?HPO
set up	i@+,OOS
sets	[4Bd-PA
settembre .	HKaC7I]
settembre e	U>QU8L^
settimana	L/a=J@W
settimane	CLkUE<F
settimane .	6T[_:HO
setting	[5[KMF<
settl	J77IyA"
settl .	EEPBfK;
settl by	k:>2PC6
settl on	aKJKEKF
settl the	9GHY^IB
settle	~,88@C9
settle by	dDFCQG:
settle it	o<BL:L?
settle this	dJNF>LH
settle up	o8G?=<<
settlement	Z<AcHO/
settlement administrator	SMMY;I@
settlement date	f>LFKD7
settlement ⏎	9TLaKIL
settore	DdEFSJ7
setzen	wAC2:HA
setzen ihnen	hE?HFNJ
setzt	@AdJWN<
setzt sich	@AdJWN<
seul	ZfA?AR>
seul .	Tj5JBKB
seven	LNBN;XU
seven year	M_R?<W5
severn	G9E?^Da
sevilla	R>Q@YI@
sewer	eIKFIH>
sewerage	bCMDPL;
sex :	EDMKHLa
sex sexe	MaONOO?
sezione	aGRR:I8
señal	cWJH<LG
señor	OG^7aD@
señor nuestro	WRXJ>OD
señora ⏎	=E[Y>LV
sg	@WF<U@W
sgd	[8EKY9@
shall	YaRa356
shall be	FLSi?>B
shall not	[^9G>HQ
shall pay	aSP:CHF
shanti	a7@@OEW
shar	B>6q"QF
shar held	DMOaDMI
shar ⏎	MGI[>TA
share	_&Ko/3)
share :	PEHYGG@
share is	VCFVNC:
share of	aCIZAB,
share ¤	qEHC3H7
sharp	Z=BFA@Y
shaw	KWIX5AX
shaz	XEQX:9O
she	=UNOOGX
she is	>eDA:FP
she'll	JJ?5e:L
she's	ZVZ8L?=
shed	.bUPU9I
shed ⏎	KaP:9BP
sheet	P998=(w
sheet ⏎	:?E@7Hp
sheila	MIFH7Eb
shelf	?SGTb?6
sheriff	MJM^DJ@
shift	Ia<E5UM
ship	DFeJDUK
shipp	XMHV.TF
shire	aBDZ?T7
shire of	l<GU:C9
shirt	a=FMZ@.
shoe	G0T[JTS
shop	Ri@L6R<
shop .	Og@>4a0
shop by	PbC;@O6
shop with	aaHF=G<
shop ⏎	>]>XV@D
shopp with	4GER_=Q
shopper	MRFX:RO
short	J@J[@:b
short .	aIU;ACP
short sleev	99LHEAm
shortfall	b>I<@HQ
shorthold	?]FIGMN
shorthold tenancy	?]FIGMN
shot	=jL=D<D
should	CD=oA:R
should a	KXI>_FF
should arrive	<INdBJR
should be	B6GkH+[
should have	cI?I*8Q
should the	ARW^HJ=
should we	9Y>MB=a
should you	UQYN=X1
shout	<TP<L:a
shout if	<[VJNIS
show	<Q8RAbQ
show it	8cZTQH4
show on	R4Fq-;1
show that	WGMF[>L
show the	ADIGVIc
show this	8;N?Ci=
show up	:KXaUB:
show you	I6E5T[V
show your	>UJ:RPV
show ¤	K?K?HC_
shown	W;D6aKQ
showroom	AaIEJ[@
shri	MH@^QBF
shut	ZEUMG0W
shut at	^<D[7CH
shut for	aMQV@E>
shut on	P?WCEG]
si	NFdDFES
si comunica	@OTUWIG
si conclude	<cOC=FC
si el	]OPV;K:
si fa	S9[GCHP
si intende	?IbHAMX
si la	ZSSG;MM
si le	6^TJWW=
si ninguna	F=eMLOE
si no	]8fC7CL
si nous	Q<dB:L?
si paga	TOB:FD^
si prefiere	L:cWALC
si prega	a?VR>IA
si può	WOVA7GQ
si quiere	SdAFFK9
si rinnova	<EbDPCO
si se	X]DF?M=
si su	L=BF^LX
si te	?LV@WW5
si tiene	=7U;?Cf
si votre	K^QW@L9
si vous	9>o;FKY
si ya	eNSH7J<
si è	T88QSGa
siamo	=RO>OVP
sich	FCW8EBd
sich bitte	VK@GELW
sich der	C7nIUH2
sich die	Z<YIDMP
sich eine	eCGM7J?
sich ihr	IZVFFK>
sich ihre	RCdL@N<
sich jeweil	ZAVLQM>
sich mit	9IJAiLD
sich nicht	8i6@.Ba
sich um	H)cIALN
sich verlängert	VF=HFLa
sich wenn	?TDKGJ[
sicher	W4G?>Ga
sichtbar	JbEI?JB
sichtbar hinter	EbEJAJB
sicurezza	;R_LWL?
side	<GBF<Hp
side .	=HDDBLg
sido	FL,PVaX
sie am	ZF?;a@L
sie an	T_NS:H8
sie auf	^>PHOKA
sie bei	S^6HFIQ
sie bis	B9lT"d7
sie bitte	T]I>F>P
sie brauchen	0MXOaGA
sie das	CJcDd8;
sie den	gHQ>0BV
sie die	X3_3J[I
sie dies	fZD?9FC
sie ein	XDH<FAZ
sie erhalten	+2>p>YN
sie es	ZaM=7EN
sie für	QVT?<IU
sie ihn	cWH9;AM
sie ihre	:GJ=A_T
sie im	9[IWCXK
sie in	a?=[5@8
sie innerhalb	=DHDXNb
sie ist	UM?HODa
sie können	Z<GEKRX
sie mir	eKH3?AQ
sie mit	@[X?;[3
sie müssen	0DK][HU
sie nicht	"<mLa@Z
sie noch	8OB[9WZ
sie rechtzeitig	Sd?ICK=
sie sich	C^I3FCX
sie sie	B_V62Da
sie sind	82Q8WCe
sie so	=C[d?J@
sie spätesten	iZA3DLD
sie uns	YKMA3H]
sie weiter	Z[KK@L=
sie ¤	m@CG?C>
siempre	JRIMaCF
siempre .	O>OUSIR
sierra	<E]ONFX
sierra ⏎	A>HB[LZ
siete	7:ZK[HW
siete días	CGbONOM
siew	@TaY<FK
sig	TEEIVS9
sig .	XCHTWH1
sig ra	LML=RWL
sign	1PTHGPd
sign .	GSaRK<H
sign and	LK@?CQe
sign by	%H:T6Vj
sign for	QCC_:;V
sign on	[1WQRQF
sign the	<]<PNAZ
sign up	>GOAKn+
signature	J?GDMaZ
signature .	X7J<MDe
signature :	/1O]@aV
signature de	SLIKFa?
signature du	?KN?JEc
signe	MR>W?RH
signor	7WRcQ>B
signor ⏎	<a>UZO@
signora	^4YFVA>
signora bernasconi	T<KL]NB
signora ⏎	R8eKMN@
signore	6F<BgK[
signore ⏎	:M>GhNF
signé	OUN9JWH
signé le	]K=GSAS
signée	O=BXT@Q
sigu	2Xc>?>2
sigue	F<XH]KS
sigue en	I=^Z?KO
sigue igual	A9YIDL[
siguient	]PJITM9
siguient .	WNOKUO>
siguiente	C<jLTA@
siguiente .	M>fJBG8
siguiente :	U?QNDNW
sikkema	[AG:<>a
sile	aOJJ<JW
silke	M<VVJJS
silver	CI;WAQa
silver ⏎	CQH>@]L
sim	6_S5]X%
sim only	:QIIdDC
simon	Ig6>A5Z
simon rawcliffe	A^J=;Fb
simple	F8]>TVX
simply	6MX<RA[
simply carri	C7iNBNW
sin costo	:ITDSF^
sin efecto	KR=:cL@
sin que	>BiHCG=
since	YYP=.<Z
since .	XRRD<KO
since :	dTID<GB
since january	A9F@QGj
since march	;WaHBCE
since november	VVA:;@V
since september	P8FGIMg
since the	X[OU8D?
since you	P^PHWL)
since ⏎	J;MD?@j
sincerely	XEaEFEP
sincerely ⏎	EHbJOGR
sind	YDUL5@]
sind .	r-@7+>b
sind bis	dFM=CKP
sind december	;YYDAEG
sind eingegangen	-JKHpKG
sind innerhalb	=GSJKJa
sind januari	=4Q]@ET
sind noch	iP8?3GU
sind sie	JR^FLM@
sind wir	X=YH@JS
sind zu	^LKS=MF
sind ¤	hD=R4C=
sing	LMTD9TX
singapore	9;EK=Sk
singapore ⏎	8;GQGCg
singer	e?AB?<S
singh	:TLA@Ge
single	KW0:d=K
single person	G@LCeG=
single trip	@PKIBKa
siniestro	8_M_6EJ
sinistre	JHSaN@:
sinistri	@DXb>JE
sinistro	5>OZaHC
sink	eFK<KH@
sink fund	gCK?CJ?
sino	XaDG@EE
sino al	VaGG@EE
sinon	ZIV?)_?
sinon on	N?bLGLH
sint	EW9C_6O
sinéad	SSNHZF?
siobhan	PHS^2DU
sir	OdKPB^)
sir ⏎	@ZTZNF?
sistema	CNFNaHJ
sister	EG8Za;R
sit	XPUASL,
site	=WTD+R]
site .	DQKE@N[
siti	@UJYDLQ
sitt	cVS2BU1
situación	2;<:aDk
situation	QL5EGD_
six	JCpX.PG
six .	a6Ea>RF
six mois	D0vJBH6
six month	5V_b9JJ
six semain	QOaJFM<
sixty	M/bAXIU
sixty days	Z2cGDLM
sk	ZEK<MF[
ski	OTGN2TN
skikur	j;A8<?=
skip	e.f*IN*
skip the	FF]C]D<
skoda	TgCF=F6
skonto	hDF:I3?
skylark	VaJH>GW
sleep	FDT1GcO
sleev	99LHEAm
sleutel	MaK5K;O
sligo	UTI@PX@
slip .	PJIH]H>
slip below	WYV?;BK
slip by	,<W>D=q
slip ⏎	IGIQ9U[
slipp	aTB;6RH
slipper	4P@BDaa
slot	BUY55Ka
slot .	J?F@DW]
sluit	@;VE^GW
sluiten	NJU8U=Q
sluiten wij	T>D:T>U
slx	MiDICF<
slx b	MiDICF<
small	OH=cFRD
smart	T2X<REY
smc	aEQICJI
smedt	LSR[>H?
smettere	EDcMFNG
smile	^8G:.?d
smit	]AD?R@;
sms	Q2SEVTW
sms .	X.P:RTT
smt	@7DMPEj
smt .	H9DPRFc
sn	ZIDB7H^
snap	bLLATL2
snc	PVaHAJB
sneek	SaEN5UF
sneek ⏎	TaJ:<W@
so	^R=ZP5L
so .	TM?S39[
so by	7OSbD?P
so can	kAH>=A<
so could	fKLG>HD
so do	NWG@[SA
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
so please	WU@1^>/
so that	aCZH.5V
so that's	pS?37C8
so the	;T<Sd=J
so there	<ORWD@_
so there's	9>P4]6c
so this	fREOF;4
so we	RI5S+Ra
so we're	DRBObB7
so we've	RKMQ:_:
so you	E[[.^2J
so you'll	V_CH:H<
so you're	;:R][DK
so your	ES=NC7e
so ¤	d<GR5=V
so ⏎	bHGW9AB
sobre	l6N7GDF
soc	VUHYAI>
soccorso	IaVE=K;
soci	R>aMIN>
socia	6cE?KHS
socia :	:^YAOJE
social	;;<x2AZ
social security	<?IZ=@a
social ⏎	2F=tKA,
sociale	Z)DXZ;:
society	AaDOX:D
society ⏎	;XOWT>M
società	[NRIRJ;
socio	QH[RV<:
socio :	g]9A4GG
socio ⏎	EaEE_H8
société	XHPL7SW
sock	;0[6R>f
soep	G?PD4@h
sofa	T-<?BZb
sofern	G*s@;HB
sofern er	KCcMKL4
sofia	b?@CDKQ
sofort	NLT[?MD
soft	UOL=SR>
software	_;aJ:GI
soggiorno	7R=>MY^
sohn	H[UKX:;
sohn ⏎	QGVSQH=
soin	WSNZ6Y4
soin .	VINW<XD
soin du	?@EaBa?
soin ⏎	ZLNV@MI
soir	Q[GTLM@
soit	jLO=M.:
soit le	dLIJDNE
soit ¤	cADHU<6
sol	PVAU<a6
sola	UOY6@>M
sola .	FPXE8GV
solange	ISODX]1
solar	5E>O]d1
solar ⏎	9UCKeN8
sold	"B>mLdP
sold .	+a<d3CQ
sold the	7PUaVO9
sold to	Z:VCXAU
solde	I4:HU0f
solde au	7>L<BHi
solde de	cTHJ5C8
solde en	OHCaPJ9
solde précédent	IML]:NW
solde ¤	@<A?Y1e
solder	VLL]?M=
soldé	FWE7[DR
solicite	<cYC@F:
solicitor	YLAIa7:
solicitor ⏎	J>FT[AQ
solicitud	MVEX7DQ
solidarity	:6DWY<^
solito	J9[X;HT
soll	9SUFaKS
sollecito	m=Q<EB?
sollecito ⏎	jIMI8NJ
sollte	fBKS6H8
solo	0^W1[QI
solo .	VaUA)E,
solo per	B@OEYSU
solution	aE[RDC@
solène	>KJ8V<a
somebody	:Q]KOFU
somebody else	VTL?;@X
someone	EYF5F:]
someone else	>e;>VCC
someth	*fVRAGP
somit	?g=WFH6
somm	Y4XNY=I
somm à	gMMM>OI
somma	U6>hD?+
sommation	iCHJAL?
somme	d0AHa<1
somme .	bLKMAHG
somme avant	jEG>AIB
somme de	<??IkE:
somme est	cKIR7KC
somme pour	iHKH7MJ
somme sous	aOJKFNN
sommer	>Q>>R7g
sommersemester	VGIY:I@
sommersemester ⏎	eJJA>KD
son	eR=NB8>
son terme	=][JEJ:
son ¤	n[G3*8,
son échéance	^LJ@JMB
sonderumlage	lJI4BKA
sonnenhang	E6A[:>a
sonntag	E1W>>dO
sonntag .	?>HEI_R
sono	o^C'RD"
sono euro	j?:F;AB
sons	fWABAJL
sons ⏎	lPME:DE
sonst	DIZH"VT
sonst läuft	PDMDF^>
sont	WTU(BTQ
sont pas	_QGGNG3
sont payabl	?KXNKXV
sont à	X9B>4a[
soon	LMZ8^N;
soon .	BYZCa>0
soon as	QFXE<ZN
soon ⏎	MCRD_G=
sooner	UQKD>ZD
soort	LcCFKH=
sorgen	F0G8g@O
sorgen sie	H7@9bCS
soria	bBC>HW;
soria ⏎	eFL>HD@
sorry	6IBna4M
sorry !	=NKVdR,
sorry .	NWJYL=H
sorry about	ADJaKDR
sorry for	L0?PL<c
sorry to	9WB]V<L
sorry we	h:L99BZ
sort	w7LI?;D
sort code	qBE:2?Q
sort it	p6LDGE4
sortie	DR=Oa9T
sosa	GaP;XG;
sospesa	ZB?AHLa
sospesa .	eJGEGNK
sosta	PV=@K[E
sostituito	<GeKPNI
sostituzione	PHI=KRY
sotto	T29Na:J
souhaitez	>L_LHW3
souhaitez pas	C6qMJB7
soup	8;C>P=e
source	0?Ha-Ie
sous jour	J?LY?C]
souscrit	_]BF1DS
souscrit le	CZAJ?FV
southern	APC[@ZL
soy	bUGNJ5+
sozialversicherung	W;Da;C:
sozialversicherung ⏎	@?JbGE@
spa	[[U-*KO
spa ⏎	aOI7.NS
space	F_O@YH,
space .	I?OH_HB
sparbank	PS<?5<b
spare	57TUZNZ
sparer	4HK9g?T
sparkasse	>VDa13V
sparkle	>DJ@bV?
speak	Ya@D?[4
speak to	]TDFAX9
special	M.7HNiI
special assessment	jAJ0<BU
special levy	YCJ?aE9
specialist	B<HW@Ga
spectacl	+o3:8<O
spedito	RALa8H<
spedito il	MAOa:H=
speed	W8ZCXT9
spend	"U5L"nR
spend it	/ZFc<9R
spend ¤	02B49u:
spent	@u?N56*
sperre	H><>]Ha
sperren	lIEF7IE
sperren wir	gKHF;JH
sperrung	H>GINKa
spesa	@:@DBfR
spese	n0G+WN:
spese .	kFEB<N@
spese di	i8E<IW:
spese ⏎	WDFA]I>
spett	PIO@KTX
spett le	PIO@KTX
spielzeit	C7iJ@NT
spital	CJKFaKI
splatnosti	a9<4Y=0
splatnosti :	I?E?bF:
split	a5Oa4E2
split it	d?THEME
sponsor	[GJ>c?-
sport	Df>GL];
sportcentrum	T@ZGULF
sporten	JSAG^L?
spot	P]H1B?Y
spread	j,=/Q];
spread it	n>C>AH:
spread the	HBJCb[8
sprechen	>W=>=ZY
spring	T@NELYI
spring .	GZZB6UF
spring term	c-AJL2K
spring ⏎	P<?N6Qa
spät	RFIa=IA
später	=ZcC:F?
spätesten	fFaY#C0
spätesten .	KJMd7AN
spätesten am	^I^^%@*
spätesten ⏎	]CZK>NI
sq	]Q;E?HX
sq ft	Zb>JEB7
squad	_>GFZC6
squar	MCJ>cH:
square	L?K0rC)
sr	W;EcK:C
sr .	V;GdB=G
sra	?=HKaaH
sra .	=>JKaaH
srd	d0QUM@3
srd ⏎	a=F>TH=
sri	UHC>SOS
srl	ZWIKK@C
srl ⏎	aSCTRD8
ssa	ZVJ6@AP
ssa ilaria	[ZLK>HD
ssn	@@Jd?FL
st	S=ALY@Y
st .	WIEUI5M
st brigid's	=PJ?XGa
st february	A<[W[8R
st half	_HKBTH>
st january	[LQI=EN
st march	=[YG?XA
st of	aVAA:EG
st part	bDLHHEN
st payment	ZLMLSI3
st quarter	ZIN<PM<
st wilfrid's	GGJKHKa
st ⏎	MBS9PYV
sta	YUX@3?6
staan	c.a?O>A
staan .	^8ZFHKS
staat	a1R[R:5
staat .	b@@;WMN
staat er	:FQZUKS
staat het	aGCZ?KD
staat in	THTIVN?
staat klaar	M?R>O>a
staat nog	aXJ<O@*
staat op	22a][Y=
staat uiterlijk	HFHb:HA
stad	M^S;4AO
stadlbauer	]WEVCF;
stadt	S]D9P5H
stadtbücherei	HN0/H:e
stadtkasse	fBH<QI;
stadtwerke	W0KI]DH
staff	2[>SP)b
staff train	U?VQ@IX
staff ⏎	<WFb6CG
stage	[EB4]CH
stagione	B7hJUKE
stair	(C>M)Cv
stairlift	C^>B@b1
stall	@6U-Oa_
stamp	IL@KOSR
stamp duty	TAT<3W^
stampa	LZPF?II
stand	IRB2V0g
stand .	Q:ND5Ch
stand :	QJFR<La
stand charg	QGJJ]N8
stand order	S4D4_>L
stand ⏎	YLB?FAX
standard	2sLJN8A
standard rate	>hKKA@:
standard time	AbLGUMC
standard variable	GdGLJEE
star	TGT>Y[5
start	>;JCRb_
start .	VNaC6@O
start :	(CLSW6a
start again	U=G8G?d
start date	AEGDaKK
start jan	9c?ETM>
start january	VWGN>8T
start march	CXX<eL-
start of	S]LD;a6
start on	Y&JFH%p
start ⏎	5eHGNBL
stat	@SQLB]M
stat of	KaMNML=
stata	S<;Q^CO
state	FRGQD=]
state pension	8>E[>Ia
statement	A(FR>4~
statement .	aBUX@L9
statement as	6EMMQLa
statement date	e6DP=ES
statement for	OQBL/@c
statement is	RINg7NB
statement no	@FTMLJ^
statement of	ZKI@A=^
statement period	PBK;7Je
statement will	A:NJTBa
statement ⏎	C0AW"7~
station	8c12MNb
stationnement	J^;2R2S
stationnement ⏎	9^CBP:X
statistic	R>D>E7c
statnik	O?Ac8BQ
stato	NTA@T?W
stato ⏎	Z@HGRI?
statt	A%MJOfR
statt .	95UUIWX
statt euro	Z89>bBA
statu	5>CFe^P
statu :	9QGVY]9
statu ⏎	SAI1VE6
stay	GZICM@X
stay .	:nEJAF0
stay as	51OUB?m
stay at	73KV8Hm
stay in	4V]UGVH
stay on	C[@5eC?
stay open	FGaJ;HO
stay the	<5WITHe
stay where	G3:UXCa
stay with	AbN?,=[
stazione	J@GEV]9
std	F3=aZ;K
std .	I9?aI<O
steady	K[GR<FQ
steed	QJfKBK6
steel	D>LbV@;
stefano	E>ZLZMK
steg	?TZKWN=
steht	M7_[LLC
steht ihnen	9@ZaQKG
steigt	4Cd<L;^
stellen	Wg:5E@E
stellen sie	Bm=CAH4
stellen u	cDBNHOH
stellen wir	P8J=TFX
stellplatz	=YmC>H*
stempel	R]>=FCL
stemvork	>VXMXK=
step	Y1EHDP]
stern	hIN:BFC
stesse	F?jMIL<
stesse condizioni	HAhMJL=
stet	TBEFBIa
steuer	I;BNODZ
steueramt	V6>MV>I
steueramt ⏎	^@E7TB8
steuererklärung	?AJD^J^
steuerklasse	BCKaIIC
steuerklasse ⏎	BCKaIIC
steuernummer	aEGRII@
steuernummer ⏎	aEHOLJA
sticht	5IOXfFD
stick	U=C77VY
sticker	SmI9F?&
stijgt	=CeLGNG
still	hYB1=HQ
still be	EAGDaCI
still got	M]BE>;T
still have	[WR?UF4
still haven't	ZUFD;JT
still in	aZR>8;A
still need	<TWA:Dc
still open	pR@A1C3
still owe	VWBYCD=
still owing	jUMB6EB
still to	YEI=NZ9
still unpaid	o?GI;E=
still want	Ra7J;E^
stillschweigend	S4iIAN:
stilzwijgend	O1sK7I7
stilzwijgend verlengd	[EaM>M>
stimmen	G7OB?Cd
stitch	]:F:MDT
stock	CIBCAkF
stock last	EEMKNaD
stock ⏎	S>FTGKU
stond	=ED=iC9
stone	R^JUPB1
stop	Ma]"XU0
stop .	9RR?U]E
stop at	aY<AL=?
stop by	cNSC<;>
stop it	R1lJ?H>
stop on	Oo4,9PA
stop the	L6cL[DK
stop to	VKGG=]9
stop using	A5@I<>l
stop work	_a.D??G
stop your	I7ZCd<7
stopgezet	aEDJGLI
stopp	PWC:Y:H
stopp the	U:AFQDa
stoppen	PJ]@A?N
stoppen .	Q=EJFKb
stopt	Qt64MK*
stopt op	?_FLTLA
stopt uw	Y_Q>6F9
stopt vanzelf	@n4G@WB
stopzetten	M8hEED=
stor ⏎	T]JGMR?
storage	cPQ(YD5
storage unit	QNb>RH4
storage ⏎	UE>AaAG
store	LH@JP]J
store .	B@TGYVO
store ⏎	TOKORR<
storey	@=DKLJf
storm	PJSa9JG
storniert	3CGFsL6
storno	,XLZeJ?
stornorechnung	%KKHlLZ
stort	i3;KI:4
storten	v6<9A=5
storten tegen	dFIFAKF
story	L?E_;CQ
str	S<@X^C9
str .	S<@X^C9
straat	FF8:7Zb
straat .	I>CDA^Q
strada	B?IF?Hg
straight	;G>VhW:
straight to	9BKa[H=
strait	J_E=5GY
strak	@6MH:aX
strand	CGUEJQa
strata	a>U8XB3
strata plan	VCB<^C8
straße	T7DIRE^
street	B@91<dn
street .	A1A=UTh
street dental	^JL>GKP
street ⏎	BY;?aEH
streichen	AK@<_]8
strictly	O>K<UWT
strike	FJG]L?W
string	VWTS7<J
strip	A4C=3e[
strom	bQ@7C;L
strom ⏎	g6<E=DO
strookje	A7A:NRc
stroom	QM@WI?R
stroom en	I>PUYIH
struck	Z:DBRGU
struggl	bAFGKU;
struggl ?	cDKGLG?
stub	ECLT6D_
student	@VAaEVL
student :	L@aGYJJ
student award	U>KPZJE
studenti	Pb@GAD?
studenti ⏎	QaAHBEA
studi	aPKE;AO
studiedag	HA=A7Di
studio	eMA5TF?
studio dentistico	WLXDOF?
studio legale	h6ED:FV
study	;[F@;DZ
stufa	^@NX@G;
stuff	>TWY=FS
stuk	II>0CiG
stunden	PH4?aCX
sturen	Ma7RR[4
stuur	PHR-08h
stuur ons	gUJF8KF
stuurden	DLHLcOK
stuurt	<MaM[G;
su	F@IaJLX
su abono	LeJ>XF)
su banco	_<GORH4
su cargo	lEOG4LA
su carta	=ZZFKJC
su contrato	OKP5C<a
su cuenta	5J,egAC
su cuota	C<XC[CU
su declaración	H>RU7B[
su deuda	TJGDZK;
su dni	8?PW6@^
su favor	)XDm1HS
su iban	aEVEEL?
su pago	V<;7_HN
su parte	aEJVEN>
su pensión	9EBXMCZ
su plan	:CD<bI[
su póliza	OUWOLH5
su recibo	U[E<NMF
su saldo	c=S@?K?
su seguro	c,[:L?/
su servicio	<aDNRMJ
su suscripción	aAICEH?
su tarjeta	FVOOD:V
su transferencia	LWF<aIA
su voluntad	H?]OZPK
su ⏎	7GJ_?HI
sua	7T?aa,S
sua disdetta	B7GCfM@
sua richiesta	RJDf3F8
sub	AYZX6EO
subaru	M_FF<HS
sube	H;eMGa:
subito	d<KHKID
subject	J;aMZR@
subject :	N@bNaH3
subject to	R9LT:ZW
submitt	TGBD2Ab
subs	k7>,a)>
subs for	RGIEZ@A
subscriber	TVc;R:7
subscription	_4d"[7G
subscription .	:HB;iCF
subscription renew	9EiL@E:
subscription to	;XQE:@X
subscription will	a@KHXI?
subscription ¤	k;=34AV
subscription ⏎	UKZI9GR
subsidy	>GJAkF6
succeed	9aM@aIA
successful	><IRo8C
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
suffit	=FjSO?F
suffit .	?>e[DJ<
suffit de	aPVIAM>
sugli	FOQG7L_
suit	WNE8H.c
suit .	HVLB6D^
suit :	LaBWAK<
suite	FUcOY>%
suite .	@SdH<N;
suite à	N3LaZG/
suite ⏎	7KZ?dD>
suivant	UMYS6X2
suivant :	<VUWD[8
suivante	<QkGRH5
sul	EBIdX5G
sul c	9BFDhJ>
sul conto	M1BcX>8
sul retro	ZWY>9EB
sul suo	.?CjVF;
sulla	C<[aMKI
sulla carta	<*ih1E4
sum	YFQYQJ-
sum assur	8XDVPHR
sum insur	>aZEHL=
sum of	T2HA[ZE
sum ¤	VAJK_=7
suma	X<L:WF=
suministro	h5Q?;CS
suministro ⏎	VC^K?J>
summary	&OS(/>y
summary ⏎	4ZF:3Ce
summe	T7<Qb1(
summe eur	3AG@p9=
summe ¤	ODHC_B:
summe ⏎	[ACc*E:
summer .	RRB6aII
summer school	O;C;=[S
summer term	P*aRI=K
summit	2JI;iVS
summon	O5C7MRa
summon to	U@GD:XS
summon ⏎	;@JDKCh
sums	E>DXWBY
sun	*%ASG]j
sun jan	H;DZ5P^
sunday	Y,S@T_@
sunday february	Q>WDAXR
sunday january	Q.QO7X[
sunita	IWD=KEa
sunny	]EKJLQ;
sunny tour	fMO<@L7
sunrise	HCPFGGc
suo	8ULkX@/
suo abbonamento	9aQDNF3
suo carico	_BH8NJC
suo conto	&2CYj?P
suo contratto	XRZB:H=
suo credito	7IKb3I]
suo debito	aCC?aL=
suo favore	4GJl9LC
suo posto	EP]LIN?
suoi	K4FFcFK
super	<RJHSE[
superior	@BI>O]X
superior court	?ENGYJZ
supervisor	?]KQFHW
supper	D;>T4U_
suppli	NaGC5YL
supplier	:3VS_<Y
supply	^FJ/KJW
supply will	b>ICAEY
supply ⏎	dK@:5SC
support	'ZXm;V(
support ⏎	RBTW?DQ
sur	9@<iSZM
sur la	:X]LO^4
sur le	G<BVWGU
sur les	Q:LNQ^>
sur notre	d@D7LGW
sur place	5[IEBDe
sur présentation	IIK=?e9
sur ton	@<=ba;9
sur votre	+KFsS8F
sur ⏎	aEHaD2-
surcharge	[BJ9a>2
surcharge ¤	FNMEdE?
sure	dLO;P@6
surgeon	]EM=QIE
surgery	:T=H=,o
surgery :	<TIID?a
surgery ⏎	ZLD=8?a
surname	KWGD@TQ
surrender	9WODbJ8
survey	<'=*7al
surveyor	G?WDEXU
sus	PQKJXR5
suscripción	SJa;8>.
suscripción se	X:VHGJ;
suspend	Y6N=Hb=
suspend .	]<WF@^;
suspende	aHYG@OE
suspendu	N6;FK[^
suspendue	jBAFIJ@
suspension	URKG?a<
suspensión	lGJF:LP
suspensión del	bHJHAMS
suspenso	aEHNENK
suya	G9XIWMY
sv	A@O^ZK9
svp	bOPEBC;
swap	>M]5[CR
swap it	7]RDEDS
sweep	He=6KY:
sweet	JWIdCC7
sweet marisol's	O[J]H;?
swept	MbM,[:6
swim	5eM<a8A
swimm	h78>>3a
swimmer	]XAH@BP
switch	*Sa;AaK
switch off	KZ[9<QE
switch to	23O2MjO
sycamore	=P]AYDO
sydney	ZA<<BVS
sylvie	QUOMCY@
syndic	[=<GIAY
syndic ⏎	[LJV;JC
system	Y?L3_>J
szymanski	SNP[?FA
sábado	K+cGD;]
sábado de	B6cM9>a
säumniszuschlag	dBK@@GB
sé	VPb@5I2
séanc	NC@EFDd
séance	^AGD4Ia
sécurité	D[Y=XO7
séjour	OeAEF9I
séjour du	YBKS1FZ
séjour ⏎	I[FQVB6
série	@hQG=CB
sérénité	=YaGEG=
sì	KTVELT6
sì ⏎	D6fMIMN
sí	;HYBTSS
söhne	0]HU[GJ
süd	AY9XRCV
süd ⏎	DWCZ8GV
südheide	LDIW=JW
südheide ⏎	LDIW=JW
t	:EFOVQ[
t .	8M<PkGR
t a	;JaHWJJ
t e	Z@GFJLW
t m	ADQY,_X
t ⏎	8FDY=4k
ta	LWE3q",
ta !	D_H<Z:=
ta carte	PSLK]D;
tab	]9J7SDW
tabaccheria	a>@a8F;
tabl	M>BFUXT
table	iBFA&^M
table .	@YJVHZ9
tableau	:QC@QPW
tablet	9[P@UBW
tacitamente	GQaL?L>
tacitamente .	ELaOFNG
tacite	BN_MQJ>
tacitement	LIbMRM8
tacitement .	SSXNFN?
tacitement pour	P8gOKOF
tacito	6dUH9H<
tacito rinnovo	;aYJ@JA
taco	@?XB>aO
tae	9:GEXV^
tag	=^UEIOD
tag der	JUSY@J@
tag herr	MP<YLHS
tag ⏎	;a:<QWF
tage	_+dU:KK
tage netto	bGH?8EW
tage vorher	;=aIHZM
tage zu	^FH[@IC
tage ⏎	K6^WR@R
tagen .	>[WXNH6
tagen ab	iIACCK<
tagen mit	bKQLDNF
tagen nach	eFSG>MC
tagen ohne	QJF>UKY
tagen zu	OVOE9LZ
tagliando	XS@;4BW
tags	EYHD_F9
taille	b=PU49P
take about	?XMFAYQ
take away	DaIKYW5
take five	KaHFHFI
take it	N@O'SKb
take notice	aSH@@FM
take off	^FSJ:XL
take place	O1MNCY]
take this	BIG?hZ7
take up	UTYXBE3
take us	aNLDEC@
take you	[@hP/:S
take your	QQOOC9W
take ¤	ENZ4V5S
taken	.MB?p@_
taken .	4RK?aaE
taken by	.[<Ge>T
taken from	G+IQE>l
taken off	K9GPcDH
taken on	RW[-K0U
taken out	@_C;fK5
taking	LeF5J9P
tale	_SAI=JS
tale termine	aYCLEN>
talk	Cm<./?U
talk to	MkI>BC5
taller	nRH4'5X
taller de	J>_GEDZ
talon	dFIZ9G;
tamarack	PLKO]A6
también	OI@]Ma:
tamm	IaD=ECN
tamm ⏎	Q[F?IGO
tan	QLK<:Va
tandartspraktijk	OCO@aG=
tandartspraktijk de	OEH@_GA
tank	T>=)UYX
tanneur ⏎	B?PGWFb
tante	RE7:15p
tanto	JTUHWM;
tanvi	VW0^Q<8
tap	TQ66PQR
taquilla	ESTG7GZ
tard	XGZY.GB
tard .	h<Y7LF4
tard le	DMX_2FQ
tard ⏎	dVJC?MF
tardar	d/Ua)<9
tardar el	_5Ya/>*
tarde	]GaS"KE
tarde .	aAR;>@W
tarde del	YDPN<AU
tarde el	GDhP3U?
tardi	O+TaC@T
tardi il	=9Pa0FV
targa	aa59O?<
tari	h>HS>H:
tarief .	9ZTHXIB
tarieven	PALG]F;
tarif	8aK;NDX
tarif de	>CQH>Fa
tarifa	8Ga?_AW
tariff	LfR@A4E
tariff ⏎	LaZL;C;
tarjeta	@cQIW7A
tarjeta :	;VTKWLE
tarjeta de	Go?CGF,
tarjeta el	G6K8ZD[
tarjeta en	bE=EQLB
tarjeta ⏎	1aROYEI
tarn	SS@T=UH
tarrant	BMKU<aK
tasa	aN^7JB1
tasa de	W@G@XJ>
tasker	AJ^TR<S
tasker ⏎	O[X=W;A
tassa	r1U>-F6
tasso	<PT:4Nb
tauschen	<AWYEN[
taux	8ZH@C.f
taux %	8SF97:j
taux légal	dMOI=JI
tax	WD:RHAa
tax %	ZWHIPH8
tax .	]SRa*?B
tax and	?=LTAJe
tax bill	QIL;HK]
tax code	;=GP;Ff
tax collector	cLMFCJB
tax deduct	<8HK4Hm
tax for	O^?PSD8
tax invoice	O;F1a<K
tax office	3e=W6CW
tax on	QfJA.?E
tax return	O:I?MFd
tax revis	NING]J@
tax to	RDNS>MV
tax withheld	:GJF=Ii
tax year	Y3MA8Ae
tax ¤	MCHL85f
tax ⏎	r/ADA=R
taxable	EGLP;Jb
taxe	a4KC[CD
taxe d'habitation	iKME7LG
taxe de	PCSG^B7
taxe foncière	[FE>UKB
taxe sur	P?R@[B@
taxe ¤	LL@E]JI
taxe ⏎	aHR>PIC
taxi	BAHYZC=
taxpayer	eKGNU@4
taxpayer :	gBJU4JE
tb	XXe6M6)
tb ⏎	WY[CBD@
tc	b>B?IHO
tds	:ZKa=ID
te	Y;WLTH;
te betalen	h1="a<>
te doen	&5IRf=a
te geven	RBcLCNE
te la	I<YUd=.
te laat	n?R=5J;
te lo	Va>[)=P
te maken	cAH4MBL
te ontvangen	69@o>X8
te rekenen	^>?A>FU
te schrijven	S?MHQKV
te storten	w?@35?:
te vas	@^BF[JC
te veel	RZ9JW>6
te vereffenen	WFGY8I<
te voldoen	h9A*HS6
te weten	OSGJ^L?
te worden	NaGOCOE
te zeggen	;BfANC4
te zijn	PE_D;LX
tea	aXI7%CQ
tea .	fRK<AB>
tea and	:@HGEZb
tea room	AfQI=I>
teacher	:DSc7WS
team	@RYPSRG
team belastingen	BHHAcID
team vom	ORSKSL8
team von	a?ZEDI>
tear	+CD@p[@
tear up	08LCqF<
teatro	8XN[<FT
technician	U;aBXHC
technique	6]EZABL
tecnico	6/Z@<Od
ted	b;?:[@G
tegemoet	iLLH2JI
tegemoet .	fMLI5LI
tegen	k@E<@LG
tegen .	nDH;8G:
tegen de	>FaE_JE
tegen het	?W_OCOJ
tegen januari	eBCE;EE
tegen ⏎	I7=6a=^
teil	SIT9aF2
teil .	D>XE^J>
teilbetrag	V:B[4DL
teilen	I>Gf(=T
teilen sie	6H>YAHa
tejado	_=>>AA]
tekenen	>:fG?LU
tel	9HO;JAi
tel .	=KM:E?g
telecom	F[=;bFB
telefon	IXA@NCZ
telefonata	8]W?JFM
telefonisch	EXI=LGY
telephone	:DM_<aN
television	X;CTMa8
telken	^&ZPXJ3
telken een	_?PMDNI
telken met	T9dKDM>
tell	4IfQK1[
tell me	X0]L7>R
tell the	1N]Y_=,
tell us	9RbQO6N
telt	E>gL=MK
temp	OU6ObBE
tempo	R7,VU9a
tempo fino	^-2OL<V
tempo indeterminato	L?<FWJ_
temporada	-XhA8DH
temporal	Bm;FEJ5
temporary	Ub>:8CA
ten	[RS@a=3
ten instalment	W4CDcE9
ten laatste	c>aP7:2
ten laste	eCI@9MD
ten minut	HPP?GVV
ten work	FS@aACL
ten year	7e4=d5E
tenancy	&aHKi<C
tenancy agreement	;SE@AK^
tenancy at	VRTJ[I:
tenancy ends	?]DBWFK
tenancy is	7cEJaK1
tenant	IXCOL:X
tenant .	AO?BEIb
tenant :	6d<<MFT
tenant ⏎	wXD6%=E
tenant's	OaJ>YK;
tenant's copy	KaMMJNC
tendrá	aaB<4JQ
tendría	cGGL=KH
tendría que	aIHL@KJ
tenemo	QgBB:FE
tener	;^V>=KX
tenga	K@XJSCO
tengo	i]2;8E3
tennant	RMUFLY;
tennant ⏎	RMUFLY;
tenni	VIH>K[2
tenni club	U6=AN]6
tenth	b<O>AYF
tenu	<MOGD[V
tenzij	Y.UBGFZ
tenzij u	PDFF9Ha
ter	G3;ShBB
tercero	IZGEK^1
teresa	QU4]T@+
teresa ⏎	WS8]HD:
term	ab^4C::
term .	=RXMT6P
term :	IYQ.e98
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
term to	>XSDDJO
term ¤	~<L;'A:
term ⏎	?ZP3]:Q
terme	:jb8F?%
terme :	@UXKFM>
terme de	?WUOMNI
terme le	B_UMGL?
termijn	m<j7050
termijn :	i;J8:?=
termijn van	WOX7GAI
termijn ¤	_KKR9JJ
termijnbedrag	O6MTXHB
termijnen	P?=^S@:
termijnen van	;JKYaMF
termijnen ¤	;HDbXLG
termin	Q5A4N,j
termin .	=Z=FGA^
termin :	H5?7OCg
termina	1qZ?D66
termina con	HJX[@LE
termina el	6qT5E;"
termina il	@^O@FEO
terminación	EVNZQL?
terminada	2>NPiH6
terminada en	2>NPiH6
terminado	ab<?=C9
terminal	D3R?XGd
terminant	0SJSeF3
terminant par	5?JNgH=
terminat	UgR?HF+
terminat with	IOdOMMB
terminate	MaY?2DA
termination	V]T=LB<
termine	We]4@A3
termine :	^QMIBJ:
termine di	]MQ@DIP
termine le	2[a@PE-
termine per	[7eI8K<
termine ⏎	LcJB8GE
terminen	AEH=hGC
termo	DaP=OB;
termoidraulica	9YUAVDG
terpstra	MXYHGE6
terpstra ⏎	NYUHGE8
terra	PEPa<BJ
terrace	Ia?DFaI
terrace ⏎	XaGBRE8
terre	D7PA^IY
terug	9=5oQBO
terug .	7WLo7X%
terug te	VHMQ=DG
terug ¤	<JHeCJJ
terugbetalen	cJS:EMH
teruggaaf	1AIn;G=
terza	gXJA5E9
terza rata	eFGHBID
tes	7e8A;=T
tesorería	RBE>XJS
tess	7FWH?<]
tessera	?mF4C?N
tessera ⏎	DcJEQI;
tesserino	9i@F@H<
test	Ec89#Ha
test :	EcIMKKB
test due	;[@B@?O
test from	KdJNNH;
test is	??BDC@m
test on	?<H[DE^
test ⏎	P9KDA@d
testa	gCBC<A>
teurer	aRRDCA@
tevoren	8SdD>FH
texa	KbO?:>L
text	,IXCFca
text .	YYBP@AM
textform	YAQLVN<
textform gekündigt	[FMNSO>
textil	5]>WIDO
th	YPJBE>W
th .	@5I(d4c
th and	1Q3YFJa
th day	.a@B>E_
th dec	hEIHD@>
th december	DE^6WSQ
th feb	LRbE9DS
th february	DRYaPU4
th january	Z8ZODKO
th march	=hcK?8,
th of	NTS2V:Q
th so	b:Ba4>:
than	cDhR)M7
than .	ZHIXIH>
than april	P=]_GI@
than days	Y@cF:JI
than december	e?EG>A[
than february	SZEK5MO
than january	S9Ra3X0
than march	Sj>DBI;
than that	WWQBMF8
than the	SZVLJJ=
than three	B:dXRKF
than you	c1I<a@F
than your	ZX[M9FB
thandeka	FePIQK<
thandi	m:408DY
thank	M<>Es8D
thank !	WGMBWC=
thank .	daEJ>D+
thank for	>UTJWFM
thank from	4EHCoH6
thank to	>9ZA3;l
thank you	P0:HlBM
thank ¤	oGHE5?A
thank ⏎	EIKBeA?
that	TmHBT;>
that .	HmASW."
that are	FcK[DK0
that come	Nk=Q4@9
that date	g[K6,<F
that day	LmDN+1M
that has	EPRGHa;
that i	7L[9ZGW
that is	eTLJ55H
that it	a_*6/9a
that it's	ALUDaY/
that leav	W7<V6Ga
that make	SIIA?ZP
that morn	[R?Q=DQ
that one	XKV>LU;
that our	RaOB>BD
that price	9;QEDh?
that take	R4YBZ>V
that the	VKLM]8H
that there	aGFUAHO
that time	D_[:59Q
that unles	dYCC@H8
that was	,1[Jg]X
that we	ZQJTLL:
that would	[XUAPF0
that you	H>hRcB=
that you're	/4rBZFI
that your	ItBEDD9
that ¤	h6WV5?4
that's	WGCOhD3
that's a	T?EYP>=
that's all	=2>Bk@K
that's not	E=cM[OG
that's the	QZWQ;GA
that's when	MJPFB=Z
that's ¤	Z9Ea4K0
the	OT;MUOW
the above	QX?=TFM
the account	_(BW^59
the addres	G[NX@[7
the agm	cS@OME9
the agreement	?Xp9EG8
the amount	-IS]p[=
the annual	[LV=JGN
the app	YX?YBBJ
the aquarium	PJI=EJW
the arrear	;VQaYL<
the assessment	KGJNaH8
the association	R<[JYH>
the autumn	CYQX<DS
the baby	8aJ[?VA
the back	^;;/=Oc
the balance	taA;<<+
the bank	Q9HWcJ;
the bar	[QKFH4J
the bell	G@CV[FO
the best	NQ?R=PZ
the bike	I?I[DJZ
the bill	C4aMh:,
the bin	<@@UaG_
the bins	G?EF[Ia
the blue	U?TV6Aa
the board	N3GJQP]
the boiler	IFMC;Dg
the bond	?SHNP_<
the book	j=O@N=A
the bottom	<][J]J:
the box	TMaL+5T
the branch	NV[9?XD
the budget	MHJ:gK;
the build	HfFG=E:
the cake	OCV<:B[
the cancellation	^A@IWIA
the car	<^?GZSG
the card	=]YeG;;
the case	KXD9=NY
the cash	[TGLFR;
the certificate	SJP>QYG
the charge	l;A7T@.
the christma	B3[_L=P
the claim	D0=N_?a
the clerk	k6Q>@GE
the club	aCX<7RF
the clubhouse	SRQU=GL
the co	L<HM_N:
the code	KKET=YQ
the coming	T:bI?HL
the committee	F8M8DAm
the company	8ZMT2<a
the concert	79VSa@Q
the content	dVT@6E<
the contract	V6dB]E?
the copper	?gH:a<,
the corn	I:EX>ZS
the cost	Z4BVaP;
the cottage	cJIV<?:
the council	,SWJUCa
the council's	]]HBIE;
the counter	SCSMN5U
the country	M_?B=]2
the county	RRG1_=G
the course	U>>>59e
the court	[5CP]=:
the cover	e?V?TE-
the credit	:aQMb9+
the crown	K=KJ_KK
the current	BajU9F'
the cut	DAF]7Ha
the date	IP=BaVD
the day	RMR;Q6W
the debt	m<F@??<
the december	>JKW_M@
the deposit	dG>SXK"
the desk	<pSATB.
the difference	T=DWQD9
the direct	YFP>WHG
the director	:GGgCDM
the doctor	=PJBXI]
the door	Z6=.EZ]
the draw	PKDb9N4
the driver	>=Kk7EL
the due	>FPAkJ<
the earliest	Z[ILMK9
the end	TYIBO@J
the envelope	]?H@EOU
the estate	W<Ia4BB
the even	^=G<>CV
the extra	9YBTFBW
the factory	9aD?Q?S
the fee	o"[=Q?D
the fence	P@CV@AY
the file	aWGAJH>
the final	1MGaWZ>
the fire	:OKW9Ea
the first	iAMaHL.
the fixed	Fa<HD@V
the flat	Ba7P1>_
the follow	AKE9?Vh
the form	=IPBUUX
the free	.Z;7[[9
the friday	iNR7:D3
the fridge	Q?IS>FY
the front	QaRWEB6
the full	dUOZ669
the garage	_MH=:IV
the gate	QhN?0P=
the good	F7WVCM]
the green	HXK?ZDN
the half	TQW[8?D
the hall	Z3C5S:[
the harbour	6]XI<[9
the health	]YF6XC8
the hear	a?G4HZC
the heat	8PQS?YS
the hire	J]O@]@6
the hirer	=PYKLK[
the home	ATCK]Z7
the hospital	XVFPH>=
the hour	<aCZ?@F
the house	NVH@SZ>
the hut	b>KW2:N
the instalment	=7G7qD6
the insurer	?dY[1C3
the interest	H@M?EFf
the invoice	L<I8]&R
the issue	9GP>aDO
the january	?LMfALD
the key	DWH@XJY
the keys	Mn@NGI2
the kitchen	E4T<VAc
the landlord	Ka[;/?H
the last	^aKAb9"
the late	T7FaMO8
the latest	o)aU*2<
the law	[aJG.DD
the lease	1[f=RBA
the letter	<CZKdN>
the library	U6D?:UW
the licence	RTZGVD,
the lift	/AV93^_
the lighthouse	:L[IOEV
the line	Hk7C>C3
the link	:cC@=fD
the list	XIK5TUI
the loan	@aPCTC=
the lock	H_G<U:M
the lot	G4[8^a/
the lower	SMUI@VH
the machine	?QNJSDX
the magistrat	gHLICI;
the mail	J<FcQB4
the main	>UYD>AV
the matter	l9F>PBB
the meet	OB=B:Ff
the meter	GAM=WG^
the minimum	Z=KHMLW
the miss	dGCU;LJ
the money	bXKaBK"
the month	iE1WJQ6
the monthly	>[aIMK:
the morn	f2CXGP:
the mud	[<I>WBP
the museum	FB@ATDd
the name	Qm(OX=0
the new	ACQUFEd
the next	=GaXOAP
the night	WUP5E2V
the notice	VEI:aE<
the number	agND9L%
the office	IIgUL,M
the old	6KD^?8h
the ombudsman	Z;VWTN<
the one	OQIEX/U
the online	VVF<ADX
the open	cIYE?=F
the order	<>GZQAa
the original	7XCObGP
the other	hHPJQ)7
the owner	T[I7J@N
the pack	KOC?cI9
the paper	a<U-V^1
the parish	=TR:gAL
the pass	GcaF5C3
the pay	I7LLa>N
the payment	@<LcFAP
the penalty	eDH?PDK
the period	OQ<=UIS
the permit	[JFJ@JV
the person	V?MRJJ[
the phone	dYCU&5G
the place	aFUVBJ8
the plan	*cSVD=L
the plant	RCG<_>Q
the policy	b=TVRD4
the pool	ZNH@TAJ
the porch	ATD>QEV
the portal	>URAEG[
the position	GEMDLLa
the post	.:@gcQM
the premium	UGKQ;J_
the presence	??PIEKe
the present	_LWJ@M>
the price	;5_?IhE
the property	8U^=SJS
the public	S^BARO8
the rate	PHaKIT9
the receipt	<WQIQIU
the record	?OHGZJU
the red	GT@GYFT
the reference	O[C>OAQ
the register	>YGB[FT
the registrar	F?LKILc
the remain	mE^3<9.
the reminder	4AQ=mGO
the renewal	A:qBW<&
the rent	T:]Z0E[
the respondent	JBK]A@Q
the rest	fGI<GDN
the reverse	_XNIEH@
the right	Z7L[6I[
the road	XY:B<AR
the roof	?AIKO;h
the room	]ZC@AAF
the said	^JO<?KZ
the salt	4GIL5Qi
the same	LJUCT@T
the scaffold	:GQADPa
the scheme	RJ^O.CN
the school	f9H7[7D
the season	[=V=LKU
the second	_,RY9?N
the secretary	1cLCDGU
the sender	aAL6?>a
the service	XTYHCI9
the shed	HYXAYC3
the sheet	aXCDGC@
the shop	]U:22FV
the sign	<<ZPLDV
the site	NcFDGKC
the slip	W^N3G:L
the slot	>?YLML]
the small	_ILKPU9
the spot	Q_CCT>7
the spring	T[[:PJ1
the st	fL<M-8N
the stair	0IA87?p
the standard	=cRJ@I<
the statement	aAJD_F=
the sum	]4ILMRH
the summer	G[cNB7A
the surgery	@hIHA=A
the system	_9X@CHS
the table	[<RVGDG
the tax	Sj<)88K
the tea	TZJE:=S
the team	@TYLXV:
the tenancy	4SaIVGI
the tenant	5aa3XFM
the term	8[dA:BH
the test	hHFA<>N
the third	P7E^O@N
the three	Y_A7[7/
the till	C:I=B]a
the time	VW:95AX
the tin	O^KD:HK
the tour	_;IaD<9
the treasurer	Z?BBaE,
the truste	L>Je;AA
the two	IM?aYCH
the unit	DEfN6MT
the usual	QI_Z;;F
the van	Y4E8YRR
the vehicle	DCE?OFc
the very	Y=D=TCV
the wait	YVU8M3E
the wall	WGL>BYM
the water	PNJ@aBH
the way	N9aVICS
the week	f>SN;QA
the whole	RJaRb9%
the windscreen	@cLH@EF
the winter	5JKB=Rc
the work	T7D59Ol
the wrong	6CX[HH[
the yard	d=K><>^
the year	a4XOEBP
the yearly	RNTF?GV
the yellow	XUL;:@Y
the ¤	h,8Va00
the ⏎	P/?W,bF
theatre	4_Z@ZVC
theft	9RAV=Bb
their	OBV^8,]
their own	CaFE=FY
theke	fZ8AUC-
them	KcON?FH
them by	8VHa;DP
them for	SSSX=R:
them on	dO[438J
them to	MIFZA<Z
then	ThV=A>@
then .	]RMX>7G
then and	]Z7<4OR
then be	=IPPYKS
then extend	E5lOMND
then if	We7E>F=
then it	>?b[DAI
then monthly	XCQD4A]
then on	aTZ?MK0
then or	bVKFH>=
then the	<X_=;AS
then you	:^U=VGI
then ¤	Ba7>T]4
theory	R=VKWCX
there	)PAhO[Q
there are	IT5<RXM
there by	>SHfAFI
there is	5BGjNHZ
there will	9[G:>E_
there'll	-Q6UZLV
there'll be	-Q6UZLV
there's	EVEJT?Y
there's a	Xe:MI>F
there's noth	%.B<[2u
there's ¤	J_=.UGL
thereafter	^SPEIT0
therefore	fNDOK99
these	E[E@A/h
they	:^XKG<T
they are	YCHII7^
they were	a>KF3@]
they'll	F]9RS0I
they're	_R-5Da=
thibodeau	CKL;QGb
thibodeau ⏎	JE=>@Ie
thierry	KTO@VES
thing	LD[TT4O
thing .	3APVOFa
thing we	UATMYN?
think	:VHN7bP
think of	?O?EEf=
third	TLO[:DK
third instalment	bCLGDIH
thirty	QQQH7QT
thirty days	]OMD:IU
this	CQI:ZdL
this .	;[XQQHH
this account	oIHJ8K@
this agreement	Da=B6A[
this amount	V6I[HGG
this because	H=_K@RT
this bill	PGI5_G2
this by	l:F8N77
this card	5hS4"SM
this certifi	CbKMHKI
this certificate	=FGESDe
this contract	GLjBHJ<
this email	X<]LRK?
this for	W9C>]Ca
this form	>YDCCA]
this from	FBU9jD0
this has	aZAK;EP
this in	KINYaM?
this invoice	QIMFXI?
this is	GD?HMOh
this isn't	JCJ5=][
this lease	AdGOJNB
this letter	M?@MOMa
this message	KaIFHEA
this month	]FVVFE0
this month's	[EI6UGI
this must	kJI<FK;
this notice	XI88D?c
this one	ZG^OZ:"
this order	FCM1[C^
this page	OaBC8RS
this period	4SJ_PJQ
this plan	TZDH>IO
this policy	CaOMCKC
this price	60=CBt3
this receipt	99H?fXE
this slip	B;V;bQP
this statement	CHVd:NQ
this sum	l:JL;G9
this term	SECXb@1
this text	=[DLC]9
this th	4MDFEHk
this time	LUVIH4V
this to	C;Q_7C]
this up	TQH@KY:
this visa	HiEK=GB
this week	G=8;OeR
this will	=IJVZHM
this year	X<UZa)7
this year's	j5UFM>G
this ⏎	R;TE8Je
thistle	<IUVQZQ
thoma ⏎	F<NWVKS
thornbury	R@>UF7a
those	dKDQC/L
those who	Z4QZR<C
though	Yh6?Q=0
thought	W?H[HL@
thousand	/FFXaZI
three	bYPI,c/
three days	aGL[;G9
three installment	XJNIWM@
three month	F6q;S_5
three week	]dT?645
three work	H?I^HVB
three year	5rCVG77
threlkeld	BSHBaX9
through	=jBDKa:
through .	2YVOXGN
through :	S]ED<W<
through and	^<WDHJD
through february	-eF9Ib:
through january	QUZ??WE
through march	@e?K@>N
through the	dLaJ9S7
through to	=iT?FA3
through your	8L.V_VG
through ⏎	?XF9?Q_
throw	49@3J^f
thru	EWN*4iI
thru .	A;SBRNb
thru ⏎	=aZF>EO
thu	B<M<FXg
thu ⏎	G@TCIEa
thui	%=:Y@8m
thur	97KQRCg
thur jan	>3B;JAm
thursday	a%RV>GX
thursday .	aaJF=K7
thursday february	f0L:79Z
thursday january	A,W^M;^
thursday march	W:;RaR:
tick	a@K9]=?
ticket	@^D<aFH
ticket .	HO<8U=a
ticket :	C9FPiA5
ticket are	XJR@;WR
ticket de	DbHGEGC
ticket office	LUGI[K?
ticket will	[OGXTE8
ticket ¤	W7=P5^J
ticket ⏎	R5XCK@d
tidewater	M]@8LKU
tidwell	hR?_6;)
tidwell fence	]OH_>H2
tidwell ⏎	UVIZE@@
tidy	W7?CYGX
tie	PIPZ3<U
tiempo	O?I7Q[T
tien	EgFUGJ:
tien que	:_JSO?M
tienda	QM5,Y_L
tienda de	OS?D:I_
tiendra	I@MHEU[
tiene	QF2cQ:V
tiene que	Q+:aSDX
tienen	A5OFSJf
tient	P<?]VB;
tier	@JMJd=H
tier payant	<F?=fGV
tierarztpraxi	fRG<EH;
tietjen	BRPX;WM
tietjen ⏎	FTSX<Y7
tight	]IaLHJ=
tigli	MCHaRD>
tijd	Ca0AG4a
tijd .	<aIFWHH
tijd een	GgBKHL;
tijd ⏎	>bA@AGS
tijdelijke	9f?G<IM
tijden	aBRG=LS
tijdvak	ZBJX=JO
til	3UK>Q@a
tile	VX?20UX
tiling	QGW>5aQ
till	>P@FSi:
till .	6@OP/aZ
till february	6Y??<aE
till march	NYFCZT4
till the	[PIT6S<
tilleul	@E;0CPp
tilleul ⏎	NN74/7l
timbro	M<IGbLD
time	MLDGP:b
time !	ZHH[8EL
time .	EDS=QPa
time :	L2G><Fk
time ;	N:aJYMC
time ?	Y[WGBD6
time before	<SDDYB^
time for	S=O[8AX
time in	YR:EdE2
time it	4W=JaNa
time of	^?HKLSJ
time on	Ta8;_C2
time so	aZRJCL<
time to	TaQU7<=
time you	Xa@MGJ?
time ¤	dBK>XL9
time ⏎	?RH^:AW
timetable	<:SHB:j
tin	NaA79WE
tip	aMU7U=C
tip :	UEVFVL?
tipo	=dA91@[
tipo %	>@LB=Hf
tipp	cHWN;OL
tipp :	cHWN;OL
tips	7IVgFHO
tire	=AYaCV;
tischlerei	Q=FKFXT
tischlerei lena	NIK;>G^
title	Y7?M@2g
titolare	9lKGAH5
titolo	RPRPWF4
titre	L_AIV@@
titre :	I_LIUI?
titre de	KhCP?G/
titulaire	Eq9J4=8
titulaire :	FdBR@K@
titular	=cSFGAL
titular :	NaMO5FM
tl	j:A60;8
to	KQC_>NZ
to %	;:HD?cW
to :	DgLRH@G
to a	YUWV1O:
to add	V8JB7]W
to agree	kQH?DL:
to all	=QJD>Kl
to am	B<WGB@e
to and	U[h17@2
to another	)Oa:aKS
to answer	=?BAA[c
to any	OdJF7DL
to appear	T>C@OXP
to apply	TV8NO:L
to april	<"S-SLn
to ask	FWVY9@H
to attend	<AICHDh
to august	EODG<Ic
to avoid	OCj3>a"
to bank	>?Jf@JK
to be	oOBM3C>
to book	,Q<?9Nl
to bring	:f<@^CH
to call	3Q=aSVP
to cancel	H?iKG:N
to carry	MRJE=CY
to certify	AJKB?Bd
to change	;JVFC6j
to check	V5Ed07W
to choose	;^>CGC^
to claim	/DT_P^K
to collect	gEFRCH>
to come	OV/SN=T
to confirm	8YU7I?]
to continue	:Z^A7Z4
to court	XBIU;HW
to customer	^@YEDJJ
to date	O8KA^DR
to days	]S_=:EG
to dec	aW=<HM=
to december	AP>RPUR
to do	3+KQtFS
to drive	NbA;4UJ
to end	N@cB8TQ
to every	R1@N=]a
to everyone	8_TCU@B
to expire	EV>LEJW
to extend	Ci?HEF7
to feb	5GVRCbL
to february	"aHOWZG
to fill	;5e[XI=
to find	WJDGL_9
to finish	KH;Ed?B
to follow	Z=Ge5;:
to fri	?OJFGEa
to friday	=GUNZNW
to get	PV./DMa
to give	bGdI.P0
to go	YJ""BXh
to hand	YMS;_K6
to have	kaHFAI*
to hear	;VDBXHa
to hold	xB=F/-:
to inform	=XGNDYT
to it	jHS92CM
to its	@mT<9C0
to jan	AZ=>ZYB
to january	5_4S/UZ
to july	^<RUM>F
to june	OU?LEAX
to keep	S~E7:@(
to know	D1aC@Ea
to late	lLND>IA
to leave	4So5X;)
to let	aP?IRIN
to lift	86cEaH?
to lose	>aC@]C8
to make	hT?6C:A
to mar	WT=IN?N
to march	6KT>>aX
to may	S=@QOUW
to me	q4T9N:.
to member	:6EVBIg
to midnight	ZT@G?Y;
to month	<XR=:@W
to move	A6cHULV
to mr	iF@1AAX
to mrs	WAB>FF]
to my	I9ICEBg
to october	IcVGEF7
to offer	WS?;@:a
to on	JMADDJc
to other	iMA@<?C
to our	MP8M6]S
to pay	H:B=sP@
to pm	L5H0LBl
to prevent	^;[GCE9
to put	L][PI:@
to r	b=ZB>IE
to reach	mE3W"LL
to receive	@H@l7Z*
to remain	Nj6E@JF
to renew	SIg9?<D
to reply	J:GH>Lj
to return	dFT5SK=
to say	*ZcSWG2
to school	ZHJHH?Y
to see	^h0EM,@
to sell	?bIW@[,
to send	=;SaaZ)
to september	WFB^:PC
to show	8WZi5F5
to sign	@S[[5<L
to somebody	SH^AC?I
to someone	^=AKXFL
to st	]WC?@@M
to start	e?NE<9W
to stay	RpCK@9"
to stop	1Bq5a=;
to take	[DLLN_2
to tell	QaRVH<D
to tenant	I5Nc6IT
to that	ONB_GL6
to the	d:MTKCK
to this	HHGR[>W
to those	a@D?@DS
to us	UTb9OY.
to use	?aHA?DK
to vacate	;C^CeH6
to vote	^C@LMHN
to whom	A:LHGMk
to withdraw	L;BGADe
to work	GXUZQG3
to year	M7a??G]
to you	"C?~%99
to your	'4P~LE=
to ¤	X=PLQQE
to ⏎	HWH:0Sc
tobia	@[GMa;7
toca	_VKIAE;
toch	6RaF]D4
toch liever	DNaL@J@
tochter	Qc<?<a7
toda	N]LF:EM
toda la	OYRLEJ>
todavía	Vb8_5I<
today	EL8,Ig[
today .	:K=5c;[
today and	;OI>a]9
today ¤	iILI6GN
today ⏎	QBK;3X]
todo el	UBOX<?U
toe	NRNBVZ;
toegang	DMFGTCa
together with	7<>Q_T^
togliamo	X?EEZIA
toi	Q:Va:@P
toitur	B@A@d[:
token	M[DLb:3
told	<IFJl5F
told .	@T@CTH]
told us	GDCZa;P
toll	I<AF][J
tollgate	NgIBAE7
tom	ZLO8%5a
tom ⏎	UZHC:FR
tomador	K[[J@J?
tomador :	P[TJ@K@
tomasz	KQ?VVDF
tomasz ⏎	c>FQCHM
tomato	O5]QNVL
tommaso	?T:@YE[
ton	==LWdOG
ton compte	B8Eb[:7
tonight	P_DSO=6
tonn	CSG[V<G
too .	PL@PH_@
too little	7KOj>N?
too much	g4A8<ZY
took	>aBCS0a
took out	EbJIHJB
tool	2BBQXN_
top	aBD/?Uc
top of	W9N[8HS
top up	bXE,J/P
tope	_HZD7KM
torch	PCDCG>c
torna	0aJY>AJ
torneo di	J=CHTG]
torre	KbOA<D@
tort	kJE7CI@
tot	7_U:PDW
tot .	TEZ4U=K
tot april	NYG5WBH
tot december	=I@EfIE
tot eind	=<_LHLQ
tot en	OfUG=M5
tot februari	;?iR&aK
tot januari	T<I*U'_
tot juni	F6gWBK?
tot maart	86R<JWi
tot mei	>VIF[KM
tot u	Y>]JBM@
tot uur	ERCI0;g
tot zes	dXIJ9MG
tot zien	8FMCYE]
tot ¤	CCbOXMJ
tot ⏎	QYJO*/Q
totaal	V2<7bR4
totaal ¤	T7;%^X?
totaal ⏎	T<O>^?;
total	a?CHXTH
total .	a7<8V[/
total :	SaS.P;B
total a	_AJV=JQ
total amount	;[Gj6DQ
total charg	=GK8OJf
total chf	m5A5J?L
total de	H8@[VFO
total deduction	AJNgDL5
total due	C?JOe7L
total eur	J?JNZBL
total for	]MNHQI@
total ht	Y>MEEXM
total payable	W]LP@M?
total rs	Y7K:FC_
total tax	EGM>?Jd
total to	TGMI)Ga
total ttc	K6D6YaF
total ¤	i<B6NUC
total à	bIJJNNI
total ⏎	[%E6d3A
totale	U:2<cW>
totale euro	b1A=LN?
totale iva	VPGG6_?
totale ¤	W+?+^V)
totale ⏎	K7EFaS1
touch	F@aWT?Q
toujour	kKBKKB0
toujour pas	iCBB>JD
tour	eJQNEE3
tour to	cDK?HIK
tour ⏎	eEKKCN0
tournoi	S7@FYFY
tous	CIUQ@WW
tous les	:CYWN[M
tout	=[EG[XK
tout est	;SCIjJD
tout moment	DAPQ^V>
tout seul	Qi@BGBD
toute	U[C9:i%
tow	gXB;62H
toward	aB;QSa(
toward the	h9APH7.
towel	^8S@AIW
tower	DSXT=RP
town	CK@I;Kh
town council	QMH;SEV
town hall	HOGC5?e
town of	MUHI59_
township	a[KF@KA
toyota	Bb<J?HQ
tr	9YD>XXT
tr ⏎	WTLKZK;
tra	@>VY<?a
trabajador	:a=dUH1
trabajador :	AUIfAK4
trabajadora	:VMT>DQ
trabajadora :	@]@^EI9
trabajo	Gi93F<W
trabajo temporal	Gg@FHK6
track	TFJ?SYC
trad	ZaFMH@E
trade	AXK,-Va
trade in	P<E;Ag>
trader	_HG7>a7
trae	+IZ?XYX
traer	h65;D9Z
traer el	jDAB<FB
tragen	=]QEEKL
traiga	Nd6P8CG
trail	QME8YY@
trailer	^WEBB;V
train	5e;NLBW
train .	=8^S^M@
train on	@;FUa<O
train ⏎	KX=:ETP
trainer :	FaJEGFH
trainieren	W4BGiH4
traitement	OHKOYF<
tram	XCW>?>^
tramite	PEIX9K[
tran	aN><;AV
transaction	O4G7CFg
transcurrido	hCLI:NA
transcurrido el	eFGJ>NE
transfer	C;8hD^F
transfer .	eGN?=EW
transfer :	LMO9NI]
transfer before	FBK_6VA
transfer by	iHLB8BC
transfer it	[FIXIB?
transfer on	=;Gk9E8
transfer the	^9GA6Z7
transfer this	FDMf6B<
transfer to	PIDd'a/
transfer ⏎	2XNCeHH
transferable	EhKI>??
transferable .	EhKI>??
transferencia	fM0Z>>@
transferencia .	a?DCMLG
transferencia a	pKJE4LF
transferencia ante	>IMf@JF
transferencia o	iK@I>OM
transferencia ⏎	EZH@XLG
transitoria	Dd=MKOG
translator	eHM7?JP
transmi	cONLBNK
transport	SYJ+P3S
transport office	N>JLZKY
transport ⏎	CZYH:IR
transporte	Ec?W@CN
tranter	C=WRQ]8
tras	=gEEBM?
trascorsi	NXRM>HP
trascorsi giorni	IXSM?HQ
trascorso	gD>LBND
traslochi	Ea>B?GQ
trasporto	H8?GXYU
trasporto e	OFD@R]=
trastero	TSMMRM@
tratamiento	aAFENJ=
tratta	9f?D;BO
trattenute	1BEr=C0
trattenute ⏎	AIJbEJ>
trattoria	LNZW:@G
trattoria da	LNZW:@G
travail	Rc::Q@:
travaux	X7MF3P_
travaux ¤	jNMI9LE
travel	/xABQP7
travel card	;hEEWD6
travel cover	?KSH<XY
travel insurance	=gRDES4
travel ⏎	JaUEVI5
travé	D@XHLNa
tray	@;[Y??X
tre	KJ]aJC5
tre anni	C<OKXXS
tre mesi	UK]PFE1
tre settimane	A]PW9GO
treasurer	i<:Ib.)
treasurer ⏎	RKM=^K<
treasury	WGNT;LT
treat	NY:0>aH
treat as	aGLDJIB
treatment	KXT*GPT
tree	O.AKB[d
tremblay	NRW>UE=
tremblay ⏎	[WBDUJ<
trenta	aHSNEOG
trenta giorni	aHSNEOG
trente	T?UFHTT
trente jour	Y@QFHKV
treppenhau	D?EVYSK
tres mese	?SLUTWJ
tres semana	XZOCBH9
tres vece	]TKHNH:
treviso	ZE@SN5O
treviso ⏎	VLBUQ<G
treviño	TEN]@OD
trial	BTd.%VH
tribunal	L7Q_RBB
tributaria	NGFbOJ9
tributario	dBJDDKH
tributi	d>GR@H:
tributi ⏎	h>HS,H;
tributo	Y@SFRJA
tried	nMGP<>E
tried to	kYC@:@M
trim	h@F86;P
trimestral	8^XDBJ;
trimestrale	UQ]K>OD
trimestre	SEP<aBH
trimestre .	eEUFCI?
trimestre :	hKHB<L@
trimestre ¤	TCB;]K9
trimestre ⏎	L;;5XDZ
trip	Vi674%_
trip to	gUF;?G:
trip ⏎	XJD>8>a
trocken	:CMaADI
troi	R@]XJ9J
troi ans	VWLX;J?
troi fois	b:LWDB+
troi jour	CX@aONF
troi mois	FAoCUG.
troi rivièr	KCP:KAa
troi semain	U=VGYT8
troi séanc	L?CB8Gd
troi vallé	WXIB9HP
troi versement	aBCMEB'
troisième	gJIJ?MH
trop	Z;Ni'<1
trop perçu	=GCl9J@
trotz	nD?G=NI
trotzdem	Z;]MANG
trout	JaKLHJ?
trouver	cULI>D?
trouverez	fTX;<G@
trova	aEBJZM@
truck	_Q97.a:
truly	FaPNFL>
trust	^d9P<D:
trust ⏎	Pc=8CAW
truste	U-Sa.6T
try	SI6A:o,
try again	_5DOO:N
try the	V5<DAf<
trámite	F;JNJCa
trámite .	;DQQPDY
trägt	S:A?HFg
trésor	jAHB>KD
trésor public	jAHB>KD
trésorier	F;X@_FI
trésorière	JEHDdJ=
tsh	L;E=IDc
tsv	EI0W[?R
tsv grün	SZ=KTLA
ttc	O7G=^XF
ttc ¤	O6C:RaP
ttc ⏎	;8HLkMJ
tu	CeZ;EBF
tu peux	nC?D@E=
tu plan	CS[L@I>
tu tarjeta	4Q_AaF;
tu veux	@WRMWKG
tua	JF@KcRG
tube	KY>CV?U
tuck	aRL>9];
tucson	Y:EZLF?
tue	I?U@V=[
tue jan	7JVG_HQ
tues	k0U547V
tuesday	^4NL"Sa
tuesday february	=:ReHAN
tuesday from	];C9;/^
tuesday january	E3Z42<l
tuin	XMV?N=A
tuition	pC=LH4.
tuition is	cIMPII=
tuition ¤	]ENV:J>
tuition ⏎	V?J/_F9
tulsa	8GLC[Da
tun	54V_P@W
tun .	2FAaZFT
tunde	Y?GSUE<
tuned	Q=K=aB;
tuner	cBJAJJ?
tuner ⏎	bBKAKKA
tuning	wAK=5@;
tuo	?VXWD7Q
tuo profilo	?W[HDI>
tuoi	8SMEbG=
turismo	T9G<YCa
turkey	A@RUNaD
turn off	J6c9^5E
turn on	K>Ca<?]
turn up	;/^X]OP
turnhout	Z<FDXJA
turno	A=U?B?c
tus	IV?UMaM
tussen	9@NKQXX
tussen en	2>NRR;^
tutor	?4KX?Dj
tutte	C9C>7Hl
tutti	S?Q2AWX
tutti i	=<MDF]V
tutto	GXF1FcH
tv	KDK-PaS
tv .	F<MLdKE
tv licence	HG:CTaM
tv ⏎	;JSES<a
tva	a-O:6NW
tva %	[5V7:RW
tvac	ZCG?WKC
twaalf	5KaVAZ:
twaalf maanden	6LaMCZ>
tweddle	E@LJaRP
twee	XR@TS<E
twee delen	O?H[N@9
twee jaar	KY@VBIZ
twee keer	a9:GVLA
twee maanden	O1SSaGA
tweede	n+]8@;8
tweede helft	Y9PDWIF
twelfth	VUE6aBL
twelve	AU^X.VB
twelve month	ILdW5<K
twelve week	Ri?H==7
twenty	@V[FVBK
twice	;>DMu7B
twice .	8<FYiLN
twint	N:AO_::
two	Fh>BPMI
two .	U9IQ@WW
two days	Q'HNMZ[
two flue	M8J7b@8
two halv	]IW:JCI
two hour	=QP?A?a
two minut	YcGGCA2
two month	E;gC_R"
two night	M9AXJ5a
two of	TL^LGI;
two part	L<I^TE>
two payment	MTHNYB;
two week	J>=KaB]
two wheeler	Q_K@RE8
two year	3x6.1QE
tx	Ud9S4DU
tx ⏎	Ia=O:La
txt	S]V:9Z;
tyne	KOJ_<IP
type	4~:='I6
type :	;aEF;XJ
type p	NeOOOO:
tyre	JFK3aUJ
tácitamente	Q?aN?OJ
técnico	6aUDRFK
téléphone	S5aBN=X
télésurveillance	CQaKRK;
télésurveillance ⏎	DRZKRL<
término	OXaE3F6
tösstalstrasse	_Y><9JQ
tú	>aM;2TY
tür	VKYEDY3
u	UDHUR>R
u .	M,ZPW6P
u a	JRE^;HC
u aan	_MHH2LZ
u b	aFSHFK>
u bent	]DE2I]M
u betaalt	_CK0TE=
u bij	RFCJ?Ha
u binnen	<QF:]HZ
u dan	>WLB;H^
u dat	VS^X(D?
u de	KaNPIC=
u dit	s<<<-U=
u een	QS@ONGa
u en	M9SKWJU
u er	7KYKZLM
u geen	[5ME6Kb
u heeft	:S<Zk?2
u het	lUM<4EP
u hoeft	+6@aa?e
u in	LVG>RAV
u is	aMKNFNK
u krijgt	0YEr"9P
u kunt	MWO7J>S
u mag	?FHKbOX
u met	EaINXO>
u moet	fRB1U?2
u niet	N6e<PAS
u nog	CE]XWK:
u ons	@RaEACK
u ontvangt	3:QqFF=
u op	YKM98XW
u s	^<I51Kf
u te	Y<C?XD;
u terug	:?C^aFB
u tot	aTGHRK>
u voor	HSM?_C9
u vroeg	D7V<aGN
u vóór	ANYCPZ?
u weggooien	>@IIfKB
u wel	?V@CfLA
u zelf	bb@B2E<
u zich	PbIKBM?
u ¤	o3;6'N^
u ⏎	[>@V>;V
ue	=bFEFEF
uf	f8fC7G>
uffici	<>UHEG_
ufficio	PPTV@;N
ufficio crediti	RM@EJN]
ufficio permessi	@WELBMY
ufficio tributi	c@ILEJ=
ugo	UTI;9FW
uguale	@CfNHMA
uhr	:IID.Bz
uhr .	N3RLR?^
uhr fr	LPTNWM@
uhr im	fWBA6?E
uhr in	S9N>A=a
uhr ⏎	8O4R;He
uit	N=aT+OY
uit dan	jJBM@NH
uit dat	BCfKMM?
uit de	EMUAN<Z
uitbetaald	.<Cd5?T
uitbetal	0>>v5>6
uiterlijk	a3V]*:L
uiterlijk .	mJHH6LE
uiterlijk betalen	QHL:YJH
uiterlijk februari	cXVE.E7
uiterlijk januari	R8ah"44
uiterlijk mei	aBN@CIQ
uiterlijk op	cTEV2KD
uiterlijk ⏎	aHI;NH?
uiterste	g8[D?>5
uiterste betaaldatum	pAE9;D@
uiterste datum	GAa=XH?
uitker	<;QMcA<
uitslag	?U>=<;^
uittreksel	SA^<NEM
uittreksel uit	=MWIGLW
ulteriore	WGbK=NG
ultima	RBAD:D_
ultimo	qNF:3@@
ultimo giorno	eYP=.A7
um	UD^9E=U
um :	UJ;6LF[
um ausgleich	uDH@7I7
um die	CURJYK8
um ein	W=QJDKX
um eine	F[e?@F7
um monate	H6hINI6
um uhr	TONF@<X
um überweisung	jKL=@KC
umlage	_:@P=E?
umlage aufzug	X;BT@FB
umsatzsteuer	=@H<C;f
un	9NaUEUM
un %	LIZX;X6
un abbraccio	F2V9NA^
un abrazo	8TQ;N9b
un altro	6SeFMD3
un an	:0g<_OP
un anno	PQ^>PR%
un año	LHkQDN"
un bonifico	bD>@;KW
un caro	KVLaBG<
un chèque	OBE^KI?
un cordial	DHUT[L:
un cordiale	>NVJAMX
un coup	<SXaAG>
un courriel	UF_MIM?
un délai	MFWJ;L^
un mes	S<ZBCFW
un mese	Ie<CDFW
un mois	N2RNI[U
un mot	@J_JGF=
un máximo	C@UYCJZ
un nouveau	Ci=FVJC
un nuovo	F]RJCM?
un po	SBaLJMA
un préavi	N:hLIM?
un rappel	DA?ZTKW
un saldo	^XBT2K6
un saludo	PX:MaEF
un solde	SJF_1LR
un virement	UEFY=@D
una	KYZG=a9
una antelación	HFfOEOL
una mail	Y@WLFLF
una settimana	U7ZENFM
una telefonata	<TWD>HS
una vez	]7;Q?Ja
unabhängig	cDDUBN?
unas seis	RXILUM?
unbefristet	L:IJWMb
unbestimmte	M9_KWKC
unbestimmte zeit	M9_KWKC
unchang	>BQaBFV
uncle	7KC]FST
und	JiBK9QL
und .	NHC<T[J
und am	=OXTWAF
und androhung	aLBMGOM
und danach	@ZUKCNI
und das	_VH?:KS
und den	QBEH^M@
und der	]NZASI4
und die	L>a8]EI
und endet	Ga@IIXH
und frau	T?TLCOW
und geht	@P_KHLE
und ist	PFgCNGF
und mieter	OJ@GHNa
und müssen	>eVEFA2
und sie	=S]EJa;
und uhr	2NPa:BQ
und verlängert	R_JI<GI
und wird	HBQ8cAP
und zwar	gKR7QA+
und ¤	eEDGJF=
und ⏎	W:D?>Ed
under clause	WRIT>I>
under s	OQI@VAT
under section	W@VGBK[
under the	RL5Na4E
under your	G>Sa?IH
understand	d;AON@Q
une	FaNH9NS
une année	UMaF=H<
une durée	@ZOGAKR
une erreur	JGSTWG=
une fois	d6X>JIL
une majoration	dLLH@NJ
unhappy	^6KYMKH
unica	Y];6EFJ
unico	6T:U8?c
unidad	ENF<Fg:
uniform	N5=3?X_
union	IYD=DUZ
union ⏎	PHQ/MW]
unione	BaTGBH@
unique	BFQB?Ie
unit	aZS3OG9
unit .	fJXJ?H;
unit :	aEKBIEN
unit b	X[SCAA4
unit c	OGFBd>:
unit is	Q=aKDKO
unit stat	KbMNML=
unit ¤	U8CECXY
unit ⏎	Y]O>M@<
university	d3A@%=i
university of	jDGD0BW
university ⏎	B=M@ELh
unles	[Yp1":B
unles either	E9kNLK8
unles it	WNhA3H5
unles terminat	NBcPNNH
unles the	dEK[0:/
unles we	T6jE1:T
unles you	%j]/"JS
unles you've	WbCB8AS
unlimit	:]IFg@7
unlock	NLG1NZO
uno	ad?@1FE
unos	@?_FHIW
unpaid	r3H(<^0
unpaid .	n<CAECE
unpaid after	aGGK@IH
unpaid for	FAeOIOF
unpaid on	dFMJ@JE
unregister	UXIGSK@
uns	I=aANFa
uns .	TZYTAK<
uns auf	8OT=WVR
uns bekannten	aONMCON
uns bis	I<i50_F
uns bitte	ZDSZ2HN
uns das	JYTUQL2
uns den	JS@X9FR
uns eingegangen	E=IAhL9
uns im	AXRWQM?
uns nicht	_IZC0IO
unser	TPC+RXS
unser konto	nFJ<;JE
unsere	?<WEdSJ
unsere mahnung	=HDCiLF
unserem	fY4<IDI
unserem konto	nH=C<KI
unseren	aEU01E_
unserer	=O;BI>h
unsubscribe	A?HCAh8
unten	mR8:FIF
unter	D;cNLFX
unter angabe	PKIH<N[
unter einhaltung	EEfLLO?
unterlagen	L9C=aEa
unterricht	WKW>IBJ
unterrichtsvertrag	ZVILIL@
unterschreiben	:WTH>FY
unterschrieben	;<OIULb
unterschrift	aG[H?JM
unterschrift gültig	R@XJNMV
untersuchung	[b<;4IF
untersuchung ⏎	^d@B6J3
unterweg	G8a^BBQ
until	-iV%IaQ
until .	Pl5EH8;
until :	/aB><<W
until about	=:YJHFd
until april	EEb=NGQ
until august	?O_Z5AG
until december	TOKLR@O
until feb	H^3XGFE
until february	6jT2(bD
until it	QCU<XL[
until jan	d@EYWD4
until january	AZJ"ZQL
until june	:Dg3.[]
until mar	M?LLGJe
until march	5dZ%;VP
until may	4[Y@N;R
until november	2N[W7VU
until the	SFA-ZTS
until then	M::J]?a
until we've	kDG=;Q<
until you	DR_WB?E
until ⏎	8[3KUf7
unus	6i=a0;0
unverändert	Q;LGGD]
up	L]O9PRE
up !	RZ>A=7U
up .	C3PEnMK
up :	M?OVQ@W
up a	OL>WWAO
up again	MaXIA>G
up and	d_K?.X3
up before	_8PO=]3
up by	hX3D6T?
up for	J%Q7TRi
up from	1SCZb:9
up front	[MDRE^%
up in	JMOdK:F
up on	GhUCSI/
up so	[@HD6Kh
up the	I=B.l4Y
up to	>pZ3ET9
up until	6CGVN?g
up with	f:A@<QN
up your	RMSS4=a
up ¤	[;M<]G1
up ⏎	bJVA%G[
updat	2IRJWCa
update	LCAY"a_
update your	a:8:0f3
update ⏎	<BQa<>c
upgrade	ZaF51^3
upholstery	GPLHZ[8
upi	:]:Di;;
upload	LHH7=Sa
upon	Y@I-*Zg
upper	S?R8O>^
upright	CPD6[=Y
ups	XQIRPP5
upto	aHX5HU<
ur	cJ>>2<Y
urbana	=DXAeM@
urbano	7bN^8C?
uren	/QIa_DE
urgencia	HNE@cH;
urlaub	T;O]AB;
ursina	QNVE6JY
us .	K^8ZXS3
us :	f=K<=Lc
us ?	?RdJFH9
us a	B^]H*5X
us about	ZL<BT?X
us and	:>]VWYM
us anyth	67B9QLk
us at	J<dCYHM
us before	aUO;/KM
us by	c1q360X
us days	Q;YMaMB
us for	VlQJ9/B
us have	uS=L+=*
us if	:b8Y8RL
us in	-TaGUB^
us know	1FaULIa
us no	I1]>BIc
us noth	=SGFZaB
us on	?XQZW?F
us or	X[BYFJ<
us otherwise	@NeGDKA
us since	YHaF@@;
us six	L@^ONMF
us so	K[H5[CO
us that	[.EDfAI
us the	cF87HVK
us to	L];DR=T
us two	J9aGYMS
us until	MZYD=DC
us with	gEKGAHA
us within	V;ZVRJ@
us you	438ZZMe
us your	K5C?7Ui
us ¤	h7PHCB5
us ⏎	,=LV:ac
usa	4iR>=BK
usage	h[G@<IF
uscita	Y;O@]B:
usd	AIE3Ol.
use	J^U,0Aa
use .	9NZ<UHZ
use by	5IESYXN
use it	0j6-0D^
use the	k(X3;7b
use them	<jEAC>6
use your	]:bG=J?
use ⏎	ZSH<;@O
used	=pHSI*B
used .	;aNc<F@
used up	Xa?5P;J
used ⏎	C^ICUB?
user	F1B9_Y8
using	GCG8[5c
using it	TC=C@Da
using the	E][MCJ?
uso	O]K=RF@
ust	Y:Y3SV2
ust %	GGLDbEB
ust .	PEWF9aB
usted	I:@Wg?O
usted .	M>WW[N;
usted no	FDFNbJ:
usted nos	YBBZ9I@
usted puede	cF;M<NX
usual	Q:RW:<g
usual .	Q,EOK?i
usually	J;EAE]a
usuario	SdOF:FB
ute	UZX<MC<
utente	AKPX8L]
utenza	Q@@@UET
utile	gBAD5EZ
utr	POOO=NV
utr ⏎	POOO=NV
utrecht	:TF?5Ge
utrecht ⏎	?_IH@MZ
uur	BA?A.H|
uur .	KMOIG?Z
uur in	>BUDE]N
uur ¤	]EBS8XB
uur ⏎	=;D@LGq
uw	<KRYTGN
uw aanvraag	VC>O6>f
uw abonnement	MLUIXL;
uw administratie	7WJHeH>
uw auto	MW?K9K[
uw bank	99LaeD;
uw betal	5WB7lB9
uw contract	Kgb97I5
uw inkomen	_>@U3FX
uw kenmerk	[TMK=JO
uw nieuwe	T>LMEI_
uw opzegg	A.ZCaKK
uw poli	aLaA5D:
uw proefabonnement	CYZGFF:
uw reken	0K7yQ;)
uw straat	=9E>?a[
uw verzeker	WFY91DV
uw verzekeraar	cKLCFLJ
uw woning	NTRKTN@
uw zorgverzekeraar	bEJ>DEF
uwe	hDL>6GL
v	E[@JVOG
v .	HW@VWI?
v v	k>?B7Fa
v ⏎	ZTH9+]=
va	TCfEFD@
va a	Y=]J?KJ
va avanti	P4mI9I7
va bene	E]PA<[3
va inviata	GEeN@NJ
va pagato	h=:EQG8
vaart	BA@Ad@N
vacacion	E+XXO:[
vacanc	>UKRPAZ
vacat	KIAHeJ:
vacate	;C^CeH6
vaccination	;3>>H=q
vaccine	VIHD7>a
vacuna	UHUC=Ea
vado	Z8RDWH=
vaisselle	:DIAX_=
val	M[=U7Ga
valable	?f>85aD
valable du	<aAA@WI
valable jusqu'au	DUB?CaQ
vale	:OAGj^:
vale fino	MaPH@@<
vale per	<RYLVKF
vale por	>68a4VT
vale un	R9LF^K?
valencia	@GDWaNF
valeur	FMZH2>a
valid	0SIDEbN
valid after	?aFIAR>
valid for	@X>B?I[
valid from	@FGD[NY
valid thru	AdLKGQ7
valid till	VH:7aBW
valid to	2X3WGCN
valid until	@aUOCV1
valid with	I@MKL]I
valida	@aKC[Q6
valida fino	Ja=ETS:
valide	JaC@J@S
validez	P^=?4WH
validity	CnFJBI8
validity :	LeMNJL>
validità	8hFD6BI
validité	@kDD>F<
validité :	HdHIEJA
valido	EfL@CSF
valido dal	IaJLII?
valido fino	=hPC>V/
valle	PaZJMA=
valle del	RUTGQI@
valley	UFGJ7Q^
vallon	TVL=XGB
vallon ⏎	PJH?]JM
vallé	PZHU8HN
vallé ⏎	QWIU8IQ
vallée	DDH;aIT
valmont	@EHbA?S
valor	Y?OMT4?
valor de	:?L9aI[
valor ¤	O=D6_D8
valore	D<F?QHc
valt	@RQ5T<Z
valt op	9]NA=Ha
valu	F@Oa?RJ
valuation	I5FOMN]
value	<S=T"[c
value ¤	aK</27_
valuta	;&4f[7J
valuta ⏎	5;D^c@3
valve ⏎	aGMKNKF
vamo	9DNEcHI
van	HRBMaDH
van .	=/K9dQU
van :	GRU=^H8
van dalen	CQGSS];
van de	W+^9K:Z
van december	OJPZ]<+
van der	PYTI@a0
van deze	e@<HTLN
van drie	KM_MIM?
van een	E9kD;[:
van euro	^RUH6L5
van februari	G9QPPBa
van het	IcN8TEC
van jaar	B=bMGMU
van januari	?7Z?^QT
van je	N=S([8[
van mei	VH?HSNY
van november	]8M>XI=
van ons	C[6^I;W
van tevoren	;PeD@FJ
van tot	NO8V34a
van twee	R@bNINF
van u	]CGJVW-
van uw	NWI"e=?
van wyk	XCGTaJ5
van ⏎	8V8k,9G
vanaf	+FRL(Yk
vanaf april	L;@G?Ki
vanaf de	XCKL?MY
vanaf februari	CHSJJ;d
vanaf januari	6A]]1aE
vanaf maart	3YHLAT[
vanaf uur	CBDG?@e
vanaf zaterdag	?VXLJMD
vandaag	TIJH@NY
vandamme	NOPBXF?
vane	?VVDCDW
vanish	>mD<;96
vanno	FUVSWL9
vanwege	J<Z]:JP
vanzelf	=q:4UJC
vanzelf .	U^6=HUT
vanzelf door	@6aK?IY
vanzelf op	Bf1JaL>
variabele	Ea;WWJD
variabele tarief	@a<WYJD
variable	0nJ><OA
variable rate	>iHGC?>
varifocal	F=M[[?8
vas	>VJCaE7
vas a	FEVKaJ=
vasseur	]S?VI<B
vast	JQXE<c8
vast .	E>_A:[Q
vast tot	OZOJIK=
vaste	>[PS4WL
vat	s<I<HP<
vat %	Y?Q;[A+
vat .	FIKN[X@
vat at	NSPK;Ha
vat return	IDL6NI_
vat ¤	mFIGDG5
vat ⏎	mASS.Q(
vault	9_VYHL@
vaut	eX@B@X@
ve	1VaTJEJ
vecchia	P[>J>VG
vecchio	K8^G8Gb
vece	UXCXNB.
vecina	cBD@W<7
vecino	bW;>J=M
veel	RTSIX>-
veel betaald	:IMj9LD
veel betaalde	5];=aI@
veertien	QSOKWL;
veertien dagen	OUMKYM>
veg	O>b9WIG
vega	NW;Z5K[
vehicl	CZD=1=^
vehicl ⏎	ESFC=Da
vehicle	Cw9EK;<
vehicle :	H]R8F?T
vehicle is	GeF8=>G
vehicle licence	BhMOHOB
vehicle was	gHNHGEA
vehicle ⏎	<KLRYJ]
vehículo	QbDKQ@6
veicolo	NUHQ<HT
veille	_FZGDF?
veinte	aKXBAL>
veit	^[T=;GC
veit am	WVVC@JM
vemo	9XGUOKX
ven	?GF@U<g
ven ⏎	B:=DZ@g
vence	pDY0D6"
vence :	=YRJYJ@
vence el	nGX=5A"
vence ⏎	KTD@_CA
vencida	c=CJEKR
vencimento	V3@aG@=
vencimento ⏎	_9F9LA?
vencimiento	YWJ0N5O
vencimiento .	C6aZLMS
vencimiento :	bNX3CAA
vencimiento del	>8Q>6Bh
vencimiento ¤	k;AG:J@
vencimiento ⏎	Ia?3[;>
vencía	8BJ=iJ?
vendeur	9CEfSD9
vendita	LMF67Xa
vendredi	PE[FO<Q
vendredi février	H@aHYJE
vendredi janvier	N8NLK?_
venerdì	SGOCI9W
venerdì .	>XaKYL?
venerdì gennaio	UGCGG<Y
venez	69WWBAb
vengono	<8f?aK7
venir	LHXA2Da
vent	MYOa1I?
venta	J^RR8KI
ventanilla	aLG6PG:
vente	YCBW,UQ
verandert	5]T]?H:
verano	7JUCaTW
verbal	Al>6?=;
verbal ⏎	If=;ED:
verbale	T%J6[=Z
verband	RaOKDK?
verblijf	LaBY=L?
verboden	HXWCSK>
verbrauch	b=?a6F3
verbraucht	AWDZYJ=
verbruik	YGUQEE=
verbruikt	YABY;NG
verde	/_X=>Oa
verde .	@_OKNF?
verde ⏎	<Z]DOJ=
verder	GO]?[A,
vereffenen	WFGY8I<
verein	PFaEVL4
vereinbart	d=9?]D2
vereinsheim	[5@^M8/
vereinskonto	mE9K>M@
verenig	Xa9J7ES
verfahren	I=O<bD7
verfallen	YdDC;D6
verfällt	0i?O6P7
verfällt am	8fLM9<7
verfügung	UAQUC[=
vergader	SENG?L[
vergeben	Zi2KGM>
vergessen	a^GGPB5
vergo	BRQU[G@
vergoedt	fGK??KG
vergunn	7cQ?VC4
verhoeven	WYDY9C=
verhuur	RSC;T?K
verhuurder	4gEAPG9
verification	EBI?DMg
verkauf	AG@[<d6
verkoop	E?NHGWY
verleng	6_a?)B3
verlengd	OHQ9V@T
verlengd .	MHW:[>B
verlengd met	O@YN>NV
verlengd tenzij	K3DGSJb
verlengen	&iX70<?
verlengen .	?TPHEFU
verliert	TeCHAL8
verliert am	GfEIFL9
verloopt	0vH=6>*
verloopt op	@aRIEI5
verloren	HXIJ<K]
verlust	=jHFFD5
verlängern	'Vd>0<D
verlängert	F>VADAb
verlängert .	U;D=TD_
verlängert sich	EK]F2ET
verlängerung	/mS<I<"
verlängerung um	JIaLCLB
vermeld	s?;5AF3
vermeld van	nFG=9IB
vermieter	BMR^9DS
vero	NUBKUX?
verplicht	T=EIAa:
verr	J;APaC?
verrechnen	KZMa?C;
verrechnen wir	KaOVFC?
verrechnet	GWMJVH:
verrà	YN8NYCA
vers	MJ8W@<c
vers le	<8BZN?e
versa	_AAC:Ia
versa entro	fKDGBJL
versamento	a=M"a>G
versammlung	]>FI;B[
versammlung vom	]BBJ<BX
versand	BaD;[W<
versare	e:>ET@/
versare entro	gFG;FIA
versare ¤	cKLH=JH
versata	Ua:@NF6
versati	NTA;QDT
versato	OH<Ga;A
versato il	GaJ?VIB
versato ⏎	HDIR^I?
verschuldigd	fEMDKK6
versement	a-1eM/5
versement .	IT?d:I:
versement :	=EIeIKI
versement de	a>?=7A]
versement ¤	f?BL"@N
versement ⏎	g@AL??*
verser	~90#47"
verser cette	fDKH@MJ
versi	k;7;H?9
versichert	;h:?4AQ
versichert .	?a>B7EV
versicherte	BaCPSD<
versicherung	]DJ9O=X
versicherung ag	NWFT6HY
versicherungsbeginn	ITTKTL>
versicherungsnummer	U>DY9CR
versicherungsschein	DaFXLD2
versicherungsschutz	Tb<IKI:
versicherungsschutz mehr	Vb@LCLA
versicherungsteuer	BGCHeNF
versicherungsverein	WPRINL<
version	;MN>]8T
verslag	L8B>=>i
verso	Y=[<FKY
verspäteter	eHGA@JB
verspäteter zahlung	eHGA@JB
verspätungszuschlag	/A8<F;m
verstraete	aDUL;NI
verstuurd	TRI^;I=
versé	48BpV6N
versé le	1NKnFC,
versé sur	?]?[?KD
versé ¤	ABFTD>b
versé ⏎	=FK]aH>
versée	?G?k6Q7
verte	LZCZMH7
vertrag	GTS8I@Y
vertrag :	FaBHYK9
vertrag auf	V@aODOH
vertrag bis	:ZIJ@FS
vertrag endet	Td1HLJ/
vertrag hat	QE=JIMa
vertrag verlängert	8BWI<I]
vertrag zum	LPaENJ=
vertrag ⏎	J>W=XFS
vertragsbeginn	=b@:DFZ
vertragsbeginn ⏎	?ObLTK@
vertragsende	.XaMM;"
vertragsende :	8a<QSB-
vertragsende ⏎	>LcE;A4
vertragskonto	9[;IdFB
vertragskonto ⏎	8a@JaGF
verträge	^R:KGHG
vervaldag	a=^3N75
vervaldag :	Z?K<TIA
vervaldag ⏎	?BaKdKI
vervaldatum	YQ6(S3C
vervaldatum :	c4@@GED
vervaldatum ⏎	L[D7VA8
vervallen	8O<]jC6
vervallen op	[8Ba:K>
vervallen ⏎	4FLRlJK
vervalt	Na=QV9'
vervalt op	KgBGNF;
vervalt ⏎	Q5EYVH;
vervangen	TBWZD=D
verwacht	U5Ma-;a
verwachten	j=U;.CG
verwachten wij	kEI>5F:
verwaltung	aFIF>GU
verwarnung	LCG?ZHN
verwarnung mit	nEGB;J0
verwarnungsgeld	K7A5b>F
verwarnungsgeld :	THJG>NV
verwarnungsgeld ⏎	lGJE>L6
verwendungszweck	gI;LGNI
verwerkt	:Z?YKLX
verwerkt .	C?BYPMY
very good	>cJA[BC
very sorry	=dATOGE
verzeker	TXVL2AJ
verzekeraar	YUU@IIA
verzekerd	P_R>LD/
verzekerd .	MaMK@KA
verzekerde	=ZYFVJC
verzekerden	MaCG?KF
verzekeringen	P[a;?D,
verzekeringen ⏎	?^TEKIG
verzekeringnemer	@UaLFLJ
verzend	LEC?cJ?
verzichten	W=dIGM>
verzoek	M7B7dAA
verzoeken	eKGH>LH
verzoeken u	eKGH>LH
verzonden	SMPUC;T
verzonden ⏎	aEBJ2A[
verzugszinsen	eKGJ@NI
vessel	E^B@XCG
vessel :	?aIEdG9
vet	]KK?1<V
veterinario	^>QCPHB
veterinary	PPN0jA%
veterinary clinic	DDXEbK<
vets	R+R-V7^
vets ⏎	V9H5Q>Y
veut	WBZMEN@
veux	?[MMWKF
vez	aAXL6BV
vi	L0IMb0L
via	OGFRX@L
via de	aB:VJSL
via dei	NTJVS?D
via del	=cJKDK?
via domiciliër	.C[EiLC
via mijn	c8NC/:P
via roma	A?F^C;a
viaggio	VU=_4C8
viaje	KcA0,[@
vic	ZZJFEF:
victoria	JZHA<]B
vida	<LMQAE^
vidal	@UFEMD_
vidange	d?GEDHP
video	B8R;?]Y
vie	:LHEBY_
vie .	@PNJFWX
vieja	8DQTVPW
viejo	EaZI9J>
viele	:Z[A=CP
viele grüße	=PYDCIU
vielen	FE7EZK^
vielen dank	HH9H[LW
viene	NJc:Y@.
vieni	Z<IIUW:
vient	ACaGYJ@
vier weken	NSVRPF:
vier wochen	J7]=ONU
vieren	;RNEAZP
viern	aCU;EAQ
viern de	]MR?HEF
vieux	]NYNF@;
view	I4C8W[X
view ⏎	_FLU;LL
vigencia	TeX:692
vigencia :	ObLD7E8
vigencia actual	FEaNHME
vigencia hasta	?aSJGD<
vigente	^KcB0A0
vigente hasta	MV_I?E:
vignette	?cTBKG8
vigor	DNH?aEH
vigor hasta	OY<E]K@
vigore	:2Z@TBa
vijf jaar	E<S_XLJ
villa	QWB7VAO
village	QHD5+Cg
village hall	QQOD:>Y
ville	Fd:9NAP
ville de	Ga@:NAQ
vin	5[R7*9k
vin :	?aME8KX
vincenzo	SMOI6L^
vincenzo ⏎	PNOJ7L^
vindt	>ORYQEJ
vindt plaat	CSU]=L>
vingt	>;cEAH]
vingt jour	@DcNLMG
violation	KBI@cD8
vir	FHMC<Nd
virement	a:2s*78
virement .	YEISNE:
virement avant	SIJY=>D
virement du	:LMh<MD
virer	y=A1,A3
virtual	^>[ICKD
viré	3EEq1C<
viré sur	AKIg6MD
visa	CFKEn2D
visa ending	D:a?OE]
visa expir	IhGK=GE
visa on	S8T9aA5
visa ¤	7HKaHBa
visa ⏎	Ta:8^<*
visible	@aIPBII
visit	LdL:TAD
visit is	@J_MCCU
visit of	M?ISWBP
visit on	C<KCfY1
visit ¤	ZKOHRJ@
visit ⏎	WeMR.1;
visita	VSE+;PZ
visita :	c;WECJ:
visita ⏎	HSJ?6]Q
visite	YHP9]5<
visite annuelle	JGbOKOC
visitor	LdSC/8C
visser	YR<;CFS
visser ⏎	YAG<<FW
visto	aK<S7KP
vitali	VOKa=J:
vite	B_KIXJ;
vito	UCN>[FD
viva	W@^BTF:
vo	HLWD=F[
voce	OGUY?HP
vogliono	NZNI@JK
voi	I5_YWV.
voici	O@W=PaF
void	&]0Pd]4
void .	d>BNMLA
void after	0j>N5S1
voile	cBB@C=U
voir	;Mf?4<[
voiture	?XKIaLF
vol	T5Z?Q]7
voldaan	"]A"~*H
voldaan .	GAJ>[EW
voldaan ⏎	1cI=^A@
voldoen	t08'DO*
voldoen .	MLLF@]J
voldoen ¤	iKIA;EK
volgen	_aEF;J6
volgende	Z'^JCRO
volgende termijn	l?<95A?
volgt	gQ=M:KN
volgt een	iGGFANA
volksbank	LB[U6>R
volkskasse	:c@W;DR
volle	aaQECH>
volledige	DHSFaMD
voller	DXS?FJW
vollständig	9K>HWFa
volta	b9UP4HS
volte	>TCcGCP
voluntad	H?]OZPK
voluntario	h>AAJH=
volunteer	ASHDA;e
volveremo	hFCH;KF
volveremo a	hFCH;KF
vom	ACAIaQX
vom .	D=>PY^T
vom bis	<ZB.H]O
vom ist	LDNZXI;
vom lohn	I]DQDG?
vom ⏎	U(6IY+]
von	K3=JgUV
von %	aEX?CG=
von .	>QN:ABb
von allein	Kf?LHL=
von bis	J2PRFQc
von der	b5Z2QAW
von drei	XC_LFM:
von einem	R:UKMLT
von eur	T/3S"^V
von euro	K/2>[bK
von ihnen	hNT2O3%
von ihrem	D@Q)s@,
von ihrer	H>QT]G<
von sech	9=hEKHM
von selbst	5_0<O^U
von uns	N:2PREh
von vier	D<_MSIU
von zwei	S;XIQMN
von ¤	R9DiSL"
von ⏎	OKEP;E]
voor	DCT,YQ]
voor .	M7ZZ,5V
voor :	/LRBmBH
voor de	AZC8[<Z
voor drie	PaKGDK=
voor een	EdR@NQ:
voor euro	KYSLAL;
voor februari	rJAI:E5
voor het	R5jII<E
voor januari	i*G%N3Q
voor je	INV=V=O
voor maart	Z@LXEFK
voor te	@<VZXNC
voor twee	?f>GAGI
voor u	CE]@a>N
voor uw	4W2L]7c
voor ¤	(8_2Hs"
voor één	XU@MWNA
voor ⏎	NS@9[><
voordeel	R>Ka6H8
voorhand	?PcLFL=
voorjaar	I@NI;Za
voorlopige	MHO_>KB
voorrijkosten	U@MM[J?
voorschot	k;;7PA;
voorschotten	a?HY?E;
voorstel	;c9;VYH
voortgezet	N9iMCLC
voortgezet .	A=gNJME
vooruit	;]GK9M_
vor .	WO<<NAV
vor dem	TDOOL@N
vor der	:A[XM]9
vor ende	U?VLTNA
voranmeldung	4?G?T<f
vorau	]CaB=F?
vorau .	GKaMMNH
voraussichtlich	1FOi??V
vorauszahlung	QKH]@K?
vorauszahlungen	m7>KG8,
vorauszahlungen zur	fEJ9?GB
vorauszahlungen ¤	R>AWWB3
vorauszahlungen ⏎	nHL56AF
vorbei	Be<SKDQ
vorbei .	;eA[DH<
vorgang	C?MDMLa
vorgeworfen	[FHB9JR
vorgeworfen am	[FHB9JR
vorhanden	Ja@E:DO
vorher	>CSLLG[
vorher .	5HbG]JQ
vorher gekündigt	F@WNJLQ
vorher sonst	:VWJIIR
vorig	P9RT7Fa
vorig jaar	W?NXAKL
vorige	jLDA?AG
vorliegen	=1YU9WU
vorliegen .	A4QV<XW
vorliegt	C9gCMKI
vormittag	:XVEEFU
vorn	ADZEaIG
vorname	McMNNK@
vorschreibung	UHUARJ@
vorst	=<YDEFc
vorstand	[.G9N:X
vos	HMHM@Jb
vos droit	QFJN=a;
vos garanti	SSLDWH=
vos soin	YVKZ6KB
vostra	<Y]E@W7
vote	b5;;Z6Q
voted	DHL_R<L
votiva	OOWITH@
voto	U<FFIHZ
votre	7CLaaNP
votre abonnement	LbW5>:?
votre adhésion	@?cMXM?
votre assurance	U<a;WFK
votre assureur	PQMITG@
votre badge	GbGLCM=
votre banque	hEGK@J>
votre box	MLaE=DS
votre carte	1OMaD'Z
votre charge	WR8B]D-
votre chèque	a<BOX>.
votre coli	E;>S;aR
votre compte	"CC]n;N
votre contrat	fCJ2H8V
votre cotisation	YLUASF8
votre demande	XS6:]GC
votre espace	VJa>NH;
votre facture	a>>QQEC
votre faveur	"BFtEF<
votre forfait	78aJ7:Z
votre lettre	<1h@_E4
votre mutuelle	Y?JRPL>
votre nom	Q?VEAIZ
votre paiement	_IF;SLA
votre part	=8YPTS[
votre police	ND]LUN@
votre prime	@HIeC?A
votre quote	ZA<a8A9
votre rue	@FQJIZY
votre règlement	aVI>NJD
votre titre	PSES?KQ
votre virement	WZG>MI;
votre échéancier	@CKAbIE
voucher	<x;QAI"
voucher for	AVMb@BA
voucher ⏎	IiCTG,6
voulez	BId?9@Q
vouloir	nEBG7LB
vous	HNKc=MP
vous .	S6TAUES
vous :	gEHG?JJ
vous a	VTQ7QH7
vous acquitter	cKJJCMJ
vous attend	8T4a=SI
vous au	T]NH?I;
vous avez	O>NS^?G
vous aviez	<=GZaH6
vous convient	?BJFCaN
vous devez	iCQ9<H@
vous disposez	aJSE=MJ
vous déménagez	J:bG[L<
vous en	UcH:CFE
vous est	2AKbT<a
vous et	U<:UMHY
vous informon	FSaMJN>
vous le	RaTICN*
vous même	iRJE2K;
vous n'avez	DL1Pb=W
vous ne	47a>R;a
vous nous	^g@:D?M
vous parviendra	H>CYVLW
vous payez	]F_E=KE
vous plaît	a@MW?C?
vous pourrez	IZ<YDaD
vous pouvez	U=b5@4V
vous prion	iELF7L>
vous préférez	@OiJ?D=
vous recevez	BPWT?V<
vous recevrez	:>?l:@N
vous remercion	iCMBDB@
vous restez	JgBD8HJ
vous sera	48=rXV5
vous seront	<<=i4HW
vous trouverez	fTX;<G@
vous y	AL_MWL7
vous êtes	+XI5adW
vous ⏎	6DT9XQ_
voyage	JS;IDIa
voyage à	bFECYH3
vr	V;DDEC_
vraag	RGbB3V@
vraagt u	_a=K=K?
vragen	cAPX28J
vragen ?	;@AaQEI
vragen u	gHL;<EA
vreni	TRL];I=
vriendelijke	B@ZMN[N
vriendelijke groet	F<X@LaV
vriendelijke groeten	AOWXTM8
vrienden	A6f@_A:
vrij	+;B956x
vrijdag	^HQMI8M
vrijdag februari	H_LLHL>
vrijdag januari	V?TAS<T
vrije	U=VC?Da
vroeg	K1M:dEG
vroom	[P9BAXL
vroom anneli	UKJZUJ9
vroom ⏎	^T<648X
vs	:YGC:Fb
vto	_TB>FC9
vto .	_TB>FC9
vu	OJNT3A^
vue	EWB>;Ja
vuelta	16Nf9AZ
vuelve	?<RFEFb
vuoi	K6RB4_[
vuole	INhBH?+
vve	e;?GM?Q
vystavení	q=@8%@7
vzw	QORc1C4
válida	;WFCX[9
válida hasta	EaNFGS<
válido	LMVH>KR
válido hasta	=b_DCO-
véhicule	ZJ?<XQJ
vélo	HC=D<aW
vétérinaire	MVUCTG8
vétérinaire des	AYRE[I:
vía	]ERH:KT
vóór	[SPK-GP
vóór .	l;OK7B7
vóór de	a?WE<K?
vóór december	2c[7Y4E
vóór februari	G"NV2Xe
vóór januari	];NO=VK
vóór maart	YTOR>JC
vóór of	cQ@T8I;
vôtre	HQOC<G_
vœux	X@WBKHJ
w e	_>JHAMT
w ⏎	NNaTJGB
wa	QX9AU?O
waar	J;]T>GX
waarborg	R_GD?F?
waarborgsom	UW>:T?:
waarde	CAU@HI^
waarvan	H?[FTGS
waarvoor	J@EFWYQ
wachtlijst	aL?JTDF
wage	575qJ-V
wage on	I<KcL@2
wagen	N6HXMSQ
wait	O[KW5W=
wait .	BP6HTUN
wait for	aC<_.5M
wait list	[aX?M50
waiv	?8AMj<D
wakefield	IH=LaIY
walk	;V;WdZ0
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
want to	5O_;_V;
war	BK5@k4a
war am	L;FXBGa
ward	0L@YD6c
ward ⏎	<TH:8@g
warden	NaEE;BN
ware	K@@LOUU
warehouse	FF6j"aG
waren	a1CSP?S
warm	K^N-?7R
warme	aECW:JV
warmtenet	a86967a
warn	aVTCMB;
warn ⏎	aWBJFKE
warrant	bWG=DQ5
warranty	=hN8RAA
warranty card	FjHJ<B1
warranty certificate	LhJNHI:
warteliste	FaPLEN9
wartezeit	BOaMGME
wartung	?kX<@F1
wartungsvertrag	BaY?8D<
was	:B:^iEU
was .	b6HCJGV
was approv	GN@h3DE
was cancell	aA?g"DS
was due	80BQtA;
was for	=k@DEC9
was grant	SfIN:A3
was in	[XNDBJ9
was issu	UdG?AAA
was last	IXZKEJ?
was not	^S>H?^3
was on	37YUYI_
was op	C>aKBJW
was paid	a7F)L?a
was park	aINLIND
was payable	JGN>YLZ
was renew	GF/C?Fi
was return	R?C?aJQ
was taken	?O?:O]U
was the	JaEGALY
was to	:@LHkMD
was ¤	J%DM?bZ
wash	3V<6RJ_
wash machine	:Y9FR?W
wasn't	kYAB?A0
wasser	W[NS7;F
wasserverband	RCH5XIX
wasserwerk	N?AFKBa
waste	JMN1d=K
waste water	@KOMUM_
waste ⏎	gFKE;IO
wastewater	YIJMSN<
wat	GB_FS<Q
watch	'a/QbKL
water	i*T0a*R
water .	a6B>^=3
water arrear	fNOB9LC
water will	@>FID@i
water ¤	dKA>LCD
water ⏎	aXF:EBK
waterschap	P?COT?P
waterschap de	aNNW9KM
watersysteemheff	XHK?REJ
wattle	AJBOa<W
wattle creek	F?MIWI_
wauter	@YWDSH:
way	UDSaN?;
way .	MH_A^7@
way and	>NHh8EG
way ⏎	E7AW<YX
ways	gRK=@DM
we accept	FACUbJ>
we af	IYHYPM@
we agre	pWL5-G6
we also	X>[^LH8
we are	JaQP2DT
we ask	wLN86D*
we call	a7F;7@d
we can	e4YD#WQ
we can't	GtHC%3I
we cannot	Pe=Q/Y,
we charge	ZH>J7?a
we check	;YUG<E^
we collect	>Q6ZWb.
we confirm	59H<nFK
we could	AIDQ6dR
we couldn't	iU>>5B9
we count	a[A=UC<
we de	aU?K7LX
we did	UWOWBD=
we do	J[S<FEU
we don't	@iR2K7L
we expect	d?IIAKO
we get	[:?A[Z6
we give	_GI@7?Z
we got	@V;eGF@
we had	WCCGbI9
we have	U@;FoH=
we haven't	Z[G;>]1
we hear	RB^N2OE
we hebben	D6Qc]F2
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
we must	i2gF67'
we need	]=aA"CY
we never	^FDU6=W
we niet	bCIHZH8
we notic	FIHPWX?
we op	/[H8iBI
we owe	3JNl2JP
we paid	dAY07JV
we pay	-7Tp19V
we receiv	U;IGLJ[
we receive	YAW73Ga
we said	VPGXJE9
we schrijven	OQUAYH;
we send	<@O^=H^
we shall	]QZNR?&
we should	WHA46V[
we start	GTG[N6I
we still	P:V=6De
we take	d<T6I?V
we then	:ZSJBLY
we tried	mSA<?@N
we u	DAVNaOK
we were	AKEXaC<
we will	/A^[jBB
we wish	[3TVR<Q
we won't	DGR1h=D
we would	[T7=2[S
we write	8_M?EBT
we wrote	^XGCQF;
we ¤	]5XFXK<
we'd	ZX?CBHQ
we'd be	eP?>:X5
we'd hate	OlAA7A7
we'd like	EI;=<Lj
we'd love	MBK^IK;
we'd rather	PSFGDZ?
we'll	/1US_Pa
we'll be	:FI=[Bc
we'll cancel	dD9@=FX
we'll carry	Z6WG>?W
we'll charge	"DX3w7F
we'll collect	9VM8k@J
we'll do	=OXH]MN
we'll give	DH<=QgF
we'll have	f98S.=Z
we'll hold	?J?Y=>a
we'll keep	a3b1Y<2
we'll pay	-UBm-TK
we'll post	B;G@d?[
we'll put	UZPNDE:
we'll refund	CGIY9Ka
we'll renew	20p@SDJ
we'll send	D+_]COU
we'll take	5Lg*_GK
we'll try	]9>PM:P
we'll write	V0QJCLd
we're	M5;TUDb
we're chang	8.Z=<:n
we're clos	DaKZZ>-
we're in	;CM<?a]
we're sorry	JM>gRF5
we're work	?=KCFaS
we've	KDGEeTC
we've been	WhQ<9<5
we've cancell	<5FAgKU
we've got	Y6aUJBF
we've had	JG[S=PS
we've look	:JDa:[O
we've not	__CA>E;
we've put	DXB3_UG
we've stopp	QaBH3I^
wear	Z6C3S1j
weather	KE>3]8]
weather permitt	HDH=dC?
web	O@V[;Z@
website	]_2EH9N
website .	^B<ENCa
website and	Hf<MEHH
wechseln	>WMGXLQ
wed	M1B&Y<n
wed feb	S?AC>Ae
wed jan	E@T>a?X
wedd	MPALB_8
wednesday	J4XC:Ik
wednesday february	:@JKKIg
wednesday january	N4[<NJ]
weds	a@JI6@_
week .	7NJgGJS
week :	T:HYCVN
week ahead	ZJ]>T=@
week and	>[a6N?I
week at	YYANEQ2
week before	bFW:P2A
week end	PVK?ZB;
week for	a>>BJb7
week from	a]GKH@3
week is	GgEEDH:
week notice	LMHF8Ga
week of	?ZTJUQE
week so	O[>Y<BR
week start	S:HI:@b
week to	NZ@O[O3
week van	?LGWUHa
week you	c>MIVN?
week ¤	NYH6VAL
week ⏎	IXMcC78
week's	V=S>TAR
weekday	ECN>ZXR
weekend	NDR8?eL
weekend .	]?H>WM@
weekly	K/ai7RD
weer	J>kNL8>
weer een	X/kE;F0
weer op	KYQSCK<
weet	bACGPK=
weg	RUOK<7S
weg .	[a7PIF9
weg lindenhof	Y;BT@FA
wegen	9EXPX@X
wegen der	>SaYSG5
weggooien	3;SEpI:
weggooien .	7=OFmJ>
weil	TERPN?O
weil sie	K=XXDLO
weir	NU@YOGO
weiter	6BzC?IA
weiter .	5MdCDDQ
weiter für	?R]JH@D
weiter jahr	Z6ZF9FQ
weitere	j6[NSB*
weitere ankündigung	eHILAMK
weitere monate	@PcJBGE
weiterhin	c7d<:D9
weiß	hI;TF<>
weken	A_aRI<=
weken van	?PkLGK6
weken voor	K[THAF:
wel	EQU9]ED
wel .	XW@EPMB
welcome	;NLLXO[
welcome .	[9[CA;S
welcome to	4[<[6>^
weld	aNG^=E1
weld llc	dQITFI3
well	H7PaGTS
well .	G;B[E;c
well done	?@GhS:F
welli	J:F@R=d
wels	YA@@G<Y
wels ⏎	]BAC4=Y
wenden	NX>K^N@
wendy	<PGYO:S
wenn	eDU??EN
wenn das	dD=FAMP
wenn der	m;S?;I2
wenn er	T<BGLKc
wenn nicht	G9ZDGZM
wenn sie	TMSN:CU
wenn wir	QZR8VD6
wensen !	>QWLILV
went	5*]9lDW
went out	@2cN]X+
went through	<RH@iG7
went to	51U8a?]
wer	iYO7A?8
wer nicht	VVVH@HB
werd	bJRB:KT
werden	HAIJMHf
werden .	T@L:FQ]
werden am	JWSJ@NQ
werden ¤	YHOWBL@
were	T.:Og5V
were out	Q6GKTRV
werkdag	VFC]@ND
werkdagen	a?aY4G3
werkdagen .	[E]JCL@
werken	KHE=MBb
werken .	:aAGWNT
werkgever	7^8GLHa
werknemer	AQBR9C[
werkt	R]/CUa3
werktagen	M@YKEOZ
werte	CX[VUB8
wertstellung	HBDc:AB
weserland	DS@Y:GW
west	K[B;N=T
west ⏎	AVFDO@Z
western	S3?P=]U
wet	N@RTU@N
weten	7TWLG;U
weten of	B6ZGHH^
weten vóór	>RICAE^
weten ⏎	Y@AJ^LC
wettelijk	ICRbDL>
wettelijke	YJC_9I=
wettelijke rente	iEDGBKE
wexcombe	OV@FUDQ
wharf	UF[9LWA
wharfside	FPF@QHV
what	AGNJd4]
what happen	9J^Q^ED
what it	GS9BeG5
what the	]WC>HDM
what we	Y6U0JB]
what you	C@NIa7h
what you'll	;LPaMFP
what's	PSU?IKQ
what's left	I^RT?F:
what's new	G;_NXMN
whatever	?^a8L;E
whatever is	8lAGIG9
whatsapp	UA^=6a4
wheel	ZHCMUM6
wheeler	Q_K@RE8
when	]C?G2Z[
when :	>>GVWE_
when i	p5X48C4
when it	A[F5;XX
when it's	=2QD_]R
when the	PWX.LUG
when we	kKK<P?4
when you	_<?+2_b
whenever	?86SE]b
whenever you	E=9<ObX
where	2QFLSN]
where the	McP7@HC
where they	?T@CXBS
whether	<5]R29l
whether you	F?_EFH[
which	bN]IFH4
which is	_APIV=K
which mean	a_F6GAC
which must	aDKGCHO
which the	WXW>=F;
which was	=EWKaNP
which we	@DHQdJS
which would	:GLGdLX
which you	OG=>Baa
whichever	?AY@aZ@
while	AkI71^F
while the	HZUU@;K
while we	J:I@6;k
while you	DdD::Z>
whisker	DaSJBP;
whitby	IGR;SEa
whitby ⏎	SJT=WIG
whitcomb	aOUHDMA
whitcombe	h?X3CA5
whitcombe ⏎	fCH8?D=
white	<cGJM-]
white ⏎	A^SVRG9
whitlock	<TBDaGT
whitlock ⏎	@UILaKB
who	D3YDNaa
who has	Z7aE:AR
who have	Y8_JHHD
who haven't	NCYC[H=
who was	@LOYAWU
whoever	HcMDACL
whole	J>YY_Q4
whole of	JRaIaL1
whole ¤	]EFa1H>
wholesale	RTD>VW:
whom	F6XC4Gl
whom it	A:LHGMk
whose	z@@?/@0
why	6>K<c]Q
wichtig	CSMK[K;
wick	JEMcGDC
widerrufen	aF=JCK[
widerspruch	b;>RMG3
wie	8*[JiUL
wie besprochen	QIRY<JF
wie gewohnt	*:QDa>c
wie gewünscht	BN;G_KV
wie immer	C*XVaB,
wiebe	bQGD9CN
wieder	FEcVFEH
wieder am	@<T[FKU
wien	V4OGK:Y
wien ⏎	T=QT>GS
wife	GBG;_RU
wij betalen	;IKfGJA
wij de	n/W9)@M
wij een	Z=NA3E^
wij gaan	JAGG<Ja
wij hebben	@GH1a?_
wij het	P7I7^BU
wij maken	1HKn9JH
wij niet	OM[G5ZE
wij ontvangen	rHK48I=
wij schrijven	#_I5gJ@
wij stellen	a?SNGMB
wij u	OUJIYM@
wij uw	P4V;,>d
wij verlengen	>OaC9GS
wij verzoeken	eKGH>LH
wij vragen	dPU:9D:
wij zijn	8:^BA^O
wil	XVW<=:G
wil je	QaUE7E8
wilfrid's	GGJKHKa
will	6NBja=O
will .	aRNB:IN
will accept	hKJD@HJ
will be	=CKZWAa
will bring	N7Ei3@E
will call	E0USB?d
will collect	-]G2mEL
will come	/NKZIaM
will drop	R4SWZFU
will end	UZ;@WL<
will follow	J@R5gBK
will get	@GJgAE<
will go	ZCaRD=H
will have	BdHe'0F
will leave	0QH=bHT
will need	AkFIWH2
will no	UfIF8C;
will not	a]41Z6@
will pay	5Q<lN<N
will reach	8?CeXDI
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
will write	JQ:EHKa
will you	M<GLHYX
will ⏎	U=Kb=EF
willemstad	d<QJ<KO
willen	MRBF=Gb
willkommen	H_HGQF9
willow	Sa8;KLD
wilma	=UDa>DV
wilt	WS]8-GK
wilt u	_SL:2JU
wim	QKE7aDR
win	<@Ka;cC
wind	;UaX.]<
wind up	D[YEEV9
window	OR<"]Z@
window done	LDM>aA=
windscreen .	JcMMIL@
wine	6RNK5f>
wing	7IDZRZR
winifr	8[Dc]><
winkel	H_7VKY1
winn	OAH8<cI
winner	29DW8fQ
winter	C@VCNfK
winter .	7IIB@W^
winter storage	VVGMUC?
winter ⏎	aDLK=TN
winterthur	aONA??W
winterthur ⏎	^RTIDG4
wiped	,a>2XIY
wir	GJ@RMO]
wir %	hINL=HI
wir .	99^BX?T
wir ab	ePb>4K9
wir am	@_Ha:;K
wir auf	EcEFGBL
wir bestätigen	=N>>jF6
wir bis	TXJa(K@
wir bitten	e5?.J@W
wir brauchen	@HMCBEd
wir buchen	W=H3]:6
wir danken	WCB9LEa
wir das	aQCV.F;
wir den	PQN0a7N
wir die	[6X?MCW
wir ersuchen	j?EA@G?
wir fordern	aHGNHOM
wir gern	EUXA<E]
wir haben	MJF^D9P
wir ihn	JG>IFIb
wir ihnen	=aNY@ZF
wir ihre	[G_6J>D
wir ihren	TRV6._2
wir in	78Id?Ga
wir kündigen	cY:H>M?
wir leider	Hl9DHM:
wir mit	@BbC]K>
wir nicht	MRNa,EQ
wir ohne	cHKLBMK
wir setzen	nD?>@MI
wir sind	=RTFA^T
wir uns	T9Q=L_7
wir von	A^B>_C<
wir wie	.4PBdD]
wir würden	TCNE?D^
wir ziehen	BJ81l>J
wir zum	4UJCOId
wir ¤	U?YC;GU
wir überweisen	)DJu6F=
wird	)FLacBR
wird .	F9P?HIa
wird am	+YV3]@V
wird auf	IEIdJJ>
wird bis	7D@aCC]
wird das	T]HC=EK
wird der	DaP=>BZ
wird die	PWA7-aD
wird ihnen	@8=o1D:
wird mit	8RHG]EQ
wird nicht	EWA9^>J
wird vorgeworfen	[FHB9JR
wird wie	;=>ZWEY
wireles	?WA=]WH
wirklich	C;^aEMP
wirksam	YEDWDM:
wirkung	dLLM<OJ
wish	H;cUP=P
wish for	=SR_DM=
wish to	HJhABKA
wish you	b1T;J:X
wish ⏎	;FCXKEc
wit	JZGY;6K
wit ⏎	MXDZ48N
with	QU8JLbJ
with a	TO6IMaH
with any	R2QJEeB
with best	6JJ]QJY
with children	FMEI=I]
with dr	EAFU7Gd
with effect	@RITZFK
with fine	dBLKCK=
with interest	M3^cBL7
with it	HrTA78%
with kind	ULP@YKB
with me	iDE>>>O
with no	Sf9O9U1
with one	<D[FIZR
with our	2^NL7k5
with payment	aAK=R=I
with thank	CIE*t5%
with the	JUEVM3V
with them	_;SE=BY
with this	==FBRkD
with us	NcS6EHI
with you	4UDdKJM
with your	CEHaI^D
with ¤	qDRV37%
withdraw	OEC2?Ve
withdrawal	?%bHBQi
withdrawal ⏎	=AL@ZI]
withdrawn	3-VE~O%
withdrawn .	AA[5kA?
withheld	X;EC2Fa
withhold	G@IIVFX
within	=?W]NXT
within busines	[>aOMOF
within days	KAY?QRX
within five	PF]KWN?
within six	@VJ[VBN
within ten	<dHb>E9
within the	ERIS<b7
within two	@3WOQBa
within work	BDUaXK@
without	jhJ5-=?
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
wks	aU@4FG3
wm	IgJMCH9
wo	.>HPMNg
woche	FaL;PQO
wochen	NTZ8FWB
wochen .	BO]?[R<
wochen ab	cJILEMC
wochen nach	R;ZYUJ8
wochen vor	OChIOE2
wochen vorher	VXBL;IZ
wochen zu	AHLIDLa
wochen zum	>;hK>FP
wochenende	SHMAa=K
woensdag	3>a6W<a
woensdag januari	;5T;_Da
wohnbau	]E<OK@P
wohnung	QT4PI:[
wohnung .	M=<T>Je
wollen	HO_:YE3
wolter	bQHEI/E
wolter ⏎	gPD:J<?
won	'6=p1b1
won't	>ZAFe:K
won't be	SR.6eF@
won't open	Gj<H8FK
won't pay	O]Z?;;A
won't renew	a7MKYKV
won't take	6U3>bDS
wonen	Ia>O6GY
woningsticht	M:@=O?b
wood	X@Q=)<f
woonsticht	c;C?4Ga
woonsticht de	aCNE@LT
word	>&ZP>7m
word ⏎	39XB5In
worden	_Ta6CD+
wordt	>8aVF=V
wordt de	]9aJ:M?
wordt het	A1lDVF1
wordt in	2:^h6EH
wordt je	aHTDEMH
wordt niet	<t.ATC@
wordt op	Y2ZP2CH
wordt per	V?MM=MY
wordt stilzwijgend	Y:_NDNG
wordt verlengd	>?QIAJZ
work	2UChIFW
work .	>VBQT0^
work :	AFF[DNa
work day	=XE^VG:
work days	CCRhaF1
work hour	DNE@ZF[
work in	6TIWBaD
work is	ZMK:WFU
work on	?H9a2P^
work out	V1S^;BG
work permit	EQaMMN5
work until	GTGEY?R
work with	JTB=PIW
work ¤	QLJ<YLF
work ⏎	K^>OHRF
worker	/U7aXX?
worker :	@[IX:HK
workshop	OPMA]:K
worktop	S:B:6_W
world	@JKKHGc
worldwide	?VTHKY?
worm	C;WD:Da
worri	GV[K@R@
worry	J;<8QKk
worry .	V>JCX@T
worth	7^QS9d?
worth ¤	&aTY7cI
would	mSP2<IB
would be	hZ@4=-I
would go	BfJFE<A
would have	;AM;kFQ
would like	JK@K?Va
would love	XV:EEXC
would rather	6WZ_=J2
would you	gQaI2:(
wouter	>EOYQBQ
wrap up	;TLH=VW
wren	8UJXUDY
wrist	XW?U*@T
writ	MIlQQ;>
writ about	aU?GEHF
writ by	97bHEHa
writ not	FDbOMOC
writ to	GMa>YFC
writ within	b?UOLOE
write	R>mI+8X
write the	kFK33KW
write to	RIi?/7O
written	M9m8YAD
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
wurden	I7HM2Wa
wx	=cDFVAE
wx ⏎	>aFGYAD
wyk	XCGTaJ5
während	X:<H<Wa
während der	P<?I?X]
wäre	IE9:eDY
würden	PBMX=CY
würden dann	aONMCON
x	Q@8^a>D
x m	M@K7JaZ
x ray	[IN>1Na
x ¤	c>3NSK5
x ⏎	P9:fZE,
ximena	WEP:7G^
xx	JH6T^MJ
xx ⏎	@aH[VEG
xxx	U9AVEUT
xxx xx	AFJa?JZ
xxx ⏎	aFOMNNE
xxxx	UUORQ?2
y a	^-LQZD1
y así	D9aLaKA
y despué	OWUA=IQ
y diciembre	aF<I^N<
y el	UKFD@;e
y la	Z<SEO=Q
y las	:9^ECJ]
y le	EGQaAJ=
y lo	N9PI[IQ
y los	RWNGQJ;
y mettre	X?aOKNE
y no	=CZFO;_
y nos	NVNCWK@
y que	LFNScK4
y se	JGU9O?X
y si	<#g>aSN
y solo	GU<J]a;
y te	A:MI[_>
y un	>SRaFK5
y ya	YS?APFQ
y ⏎	5TOG]EZ
ya	X;Q.c6J
ya está	d*E6aEB
ya están	>;SJPM^
ya lo	O[@POK=
ya no	KNS5Y>K
ya pagó	fGKK?LA
yani	T^WHDC7
yann	P@DQP?a
yard	W:GCW-^
yd	nHBG7@;
year	GY];G@Y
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
year fixed	9fSIGH8
year from	[USD>Q>
year guarantee	@YCCZ9L
year if	EWZKJK<
year in	Q_SBFE9
year is	XUXE:BG
year of	EBaEd6E
year old	7aaU@R+
year on	=;^[b@/
year or	=_?]KY8
year so	>a??9F[
year to	:T]E74_
year unles	A'[H?GY
year we	6h?BJQL
year with	;<NB_?[
year without	<HTXILY
year you	aJSKGL=
year ¤	DFaIf=(
year ⏎	XLY,@OQ
year's	nLP0/'M
year's cover	V6aMLL>
year's price	_SMKEA<
yearly	SOSQ@5S
yearly plan	>@[I9IZ
yellow	NTD2L7a
yes	@GU8DlI
yes .	E_MKFR=
yes by	@;@GIeN
yes ⏎	=ORFaFP
yet	^RP3)RN
yet .	NUA:5=a
yilmaz	Gc>T@HM
yo	l?TK,;=
yoga	8S]C;XK
yolanda	W8NCPIX
you	>RG_UNK
you .	HZMXMQ8
you :	:Oai/7J
you ?	<XaR)X'
you a	II9MLI^
you about	cHEWFCJ
you accept	;>I_D_N
you after	kPMA8L8
you agre	fBM<:I[
you all	?>IYP?[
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
you both	g?CDEBP
you bought	.a9KW3U
you by	53Wv8DU
you came	RVRWIE=
you can	8KY?[0d
you can't	;V=;+_a
you cancel	</XEEB^
you change	<<FC]Ja
you choose	BaIBEZ9
you chose	W9CSN=Q
you come	T8YJWAV
you could	AX:7@^N
you days	]QOG>FB
you disagree	R<EH?Ba
you do	ZOKJS.L
you don't	BBa[T:J
you down	MQT:MCW
you drop	p@IC<E3
you earn	FVI@3=c
you fancy	8SHX?=Z
you fly	DX?<Z5S
you for	OA6Vc=G
you from	LY><]?7
you gave	8ENYe9N
you get	V0Nh%4T
you give	9EdGNZ>
you go	4XGUa>?
you had	WGS;BR]
you have	YNQ9DRP
you haven't	NaU823S
you hold	8UOS_DL
you join	;<LD]TY
you keep	_aU51B>
you kindly	[PKR?EA
you leave	K??;.;l
you left	GZGWN@>
you let	h;RGG?I
you like	NDO/K_N
you make	cSS<BFE
you may	8S[HJSV
you miss	d=IM5NQ
you move	KYL[EK:
you moved	AhBWPA.
you mr	@II?kI3
you must	PdJ?,RK
you need	5O[PY8P
you needn't	"#Kaa@a
you no	>XO;]FN
you now	B>K7fFX
you off	G4bQb8:
you on	;E=zF;J
you order	CKC,WeH
you overpaid	5AIgVAE
you owe	p;C"^M3
you paid	6?TSnA?
you pay	9[R=Z*b
you please	fFMFEM@
you ring	aI:>Aa2
you said	mM73T0(
you say	7PXN6_B
you see	TOHDXG8
you send	Aa>@8aU
you should	_L7P*VC
you sign	TaG%R[6
you so	IP>>[FW
you spend	D>LFHbB
you start	;Y]dD=,
you stay	VQYAW>>
you still	So77C8K
you switch	QZ=J?Y;
you take	[PFC@OL
you tell	2:la<AJ
you that	@aGY5SN
you the	I:JfTCD
you think	GK=TG<c
you this	7aFNRY=
you through	2aRQ6a,
you to	U_B5Z9D
you told	DE;TRE_
you took	5c:9a<T
you turn	C=5DhAN
you two	a^DHF<5
you until	]Q=SS5:
you up	_aA@9V1
you used	Y.LaJD1
you wait	2bBa7Y>
you want	aFT6VGH
you were	r3H<YC;
you when	>9OZGAb
you will	8W<eL4K
you wish	3N_A]N9
you with	Gc:A8Aa
you within	9]T^DL6
you won't	APZKUK@
you would	AaTV:W)
you your	<WC;hE;
you ¤	<>=~(JG
you ⏎	^D/^?GN
you'd	I_PG9>Y
you'd be	6Y>GDTT
you'd have	JcOO?C6
you'd like	:^O4RCX
you'd rather	a)^P29V
you'll	"m?z>"N
you'll be	7f;g"4O
you'll find	;=Ha;@b
you'll get	AKDr*7B
you'll have	1AY]V9X
you'll need	NfFD=IG
you'll pay	B^ZANC<
you'll see	B:CdRHA
you're	OPSTX8H
you're a	@TQN??X
you're all	7/AXW@W
you're away	T8@AABf
you're gett	X<bI@RE
you're happy	@INJSLX
you're in	<Kg]H=9
you're leav	DNOQ^L=
you're not	k:=AP?T
you're on	dOB2X43
you've	OaCHY3H
you've asked	E9XChD4
you've got	_S?@S<G
you've had	bjO:,5-
you've paid	c1PP6Ea
your	CaAXSJK
your %	J^LWBD;
your .	Q2@eTS"
your account	A?QsQ9>
your addres	2R0T<Te
your agent	LUK^CG:
your agreement	?_a@YG*
your alarm	Ka;DXH/
your annual	VOU9XCN
your appeal	OCNG^M9
your application	XD>P9?a
your appointment	G6I80Gp
your area	CFW=Kh3
your autopay	=I@9KEd
your award	?ULb;G?
your badge	RX^MQ=1
your balance	*bFN^9>
your bank	:7Bxi>"
your bill	AP?HcNJ
your birthday	GNKCDcE
your boiler	2W?97=i
your bond	NG_aB@5
your book	k5Q1<?R
your breakdown	GeBJEJA
your busines	Q<TV:aT
your card	O4caV?=
your case	a3K_BFU
your certificate	JaFMUK5
your check	[=DaFD=
your cheque	a8C,[S/
your child	J1HV78g
your child's	aDHV@AI
your claim	8+Cz-PO
your code	CaU?>Z?
your contact	AbDA@^4
your contract	?T]:PLD
your course	YGJO>BQ
your cover	:fJJ@:U
your coverage	UWIJVJ@
your credit	U1P.]<]
your current	_.Wa'LZ
your daughter	bX@Q?F=
your day	Db7B8;Y
your december	]MHY8FA
your deposit	QL;YU7<
your detail	CiGTBJ9
your diary	>YUJGIW
your direct	W6?JYGQ
your doctor	BMFB:Ia
your door	Q;+ZSa/
your driv	<i:FC^3
your e	QPT5NVV
your electricity	d;HQ.A[
your employer	FG@E^DR
your employment	D_K<;IW
your energy	?iAF>?Q
your entitlement	VeFABC7
your estimat	cVH5>IN
your faithfully	Q1UCWKY
your family	aJC9UT7
your father	W=J@SKW
your favour	BWM_BJ@
your february	_>DPCKG
your file	;7S7bCc
your final	U4DGW@T
your first	Q1,=3rY
your fixed	4dK:P:M
your flight	cLHQ>;A
your fob	@PKJ_H<
your for	<D[X=B^
your free	+fb7"%G
your gas	aRA9Y<J
your gift	UKU:[;M
your glass	OFME?Ha
your half	n]A21:9
your health	KDE9R<a
your house	iBET9?A
your id	K^[@@=N
your information	@BK@ZH^
your instalment	dBW6II4
your insurance	PI;K1Dd
your insurer	UQE0TFL
your invoice	5JOWLGc
your is	OVOa6AL
your january	[EOFWA9
your landlord	8?9bWD_
your last	<LN7ZSV
your late	;]M=fL>
your lease	@Y_7KBB
your letter	+BU8m@N
your licence	kCEI.RL
your line	[RC@@GO
your list	:R>?^NJ
your loan	8TF0SZa
your locker	STPCTT/
your medical	GEF8YGa
your membership	4TZ3I1Y
your meter	@;=FBEj
your mind	]US5H9E
your minimum	Fe=HQCC
your money	1F^ND7e
your month	+xEH-40
your monthly	S@FGh:?
your mortgage	LJA8j>E
your name	EGM,=gY
your new	Q3?0t,V
your next	W"Z9B[a
your nominat	GLNc@M<
your notice	'H]SUCS
your number	jDG2CRS
your old	E_/_"LU
your on	LJDd=N7
your order	R:EWF8W
your own	ReEP7SC
your package	;JaDVa:
your paper	E]HC<GV
your parcel	17I[K^[
your passport	=a@YO8M
your pay	15HUi?G
your payment	MP75^[E
your pension	T(8iE5K
your permit	Z_=JFGB
your pet	H<<EXJc
your phone	WA=SOPH
your photo	aMBa7;8
your pin	5_Ca@CN
your place	a]AB=H@
your plan	k1FKC5Z
your policy	dU[=4@=
your premium	=^@YJ>R
your present	UKM;WVA
your price	9]@RZVC
your rate	CRNaFIA
your receipt	?A<SDY[
your record	3/BNf;b
your refund	DELa8EU
your registration	]N;;;WT
your rego	@NDMaI?
your renewal	U44U[Ec
your rent	jBU>DD3
your rental	G[PWBK:
your request	1+TDg<Z
your return	B:Ca4<]
your right	ScDFEKA
your road	<ENFB[Z
your roof	PaC>KTF
your room	NiU?DB/
your salary	P>ER^>?
your saving	4MSY_Q?
your season	BJY=fH4
your seat	iH33VX-
your service	EFKQ[Y?
your share	[3Va;:0
your shed	=ZC[CEN
your shop	GAGc;CT
your sim	FUX:La5
your six	HCYF;H_
your son	Z@LN>KW
your stand	N>G;^FB
your state	<=NXAJ^
your statement	=INNTN[
your storage	>UbICJ9
your street	2CB;3sA
your student	;OMXEK^
your subscription	NJb2M-K
your supply	a?GE?C]
your tariff	S[;M<Da
your tax	E2@>W>i
your tenancy	3Q=8hDP
your th	IaP@TKC
your ticket	6H[aZ3C
your till	BeD?WE7
your time	5YGKUTF
your to	U><^[S,
your travel	<X_H>RA
your trial	?7aCBa:
your two	Mf:7W;?
your until	<LZCWFR
your vehicle	lLDECAG
your visa	LPZ[DN;
your wage	LA>ZN4S
your wallet	>FG:7gP
your water	KXD>6L^
your website	Cc=[FI@
your windscreen	W_GIFT9
your work	<>_Z;E]
your year	;eLBS?;
your yearly	MNOM:@_
your ¤	4H?ef:=
your ⏎	G9MR_7S
yourself	MDN^;P^
yourselv	P9_BUDF
youssef	=]HJ>K]
yr	=a8PaK9
yusuf	Qp<MM<&
yverdon	W?SASIM
yverdon ⏎	S?SBVLM
yvonne	FN;ScC=
yıldız	l@>7FGT
yıldız ⏎	gD<9RIN
z	HDL/+8k
z ⏎	KILD9Ec
za	[&9Y"NR
zaal	NND:2?e
zahlbar	Z9ID[D'
zahlbar bis	P2G"gI0
zahlbar in	fMNH<KI
zahlbar innerhalb	^LXL@NJ
zahlbar innert	bUGDAL=
zahlbar ohne	dMMG?KJ
zahlen	V9ATNLO
zahlen .	XAH;MBX
zahlen bis	v?B4C:3
zahlen eur	THK?UJC
zahlen sie	VG;H1Y[
zahlen wir	.Q@s2HM
zahlschein	x7LQ*G4
zahlt	E5IPbAR
zahlteil	bIJLCMJ
zahlteil ⏎	bIJLCMJ
zahlung	NK1FiJ3
zahlung bis	aAE:S5;
zahlungsart	EEA<dK?
zahlungsart :	LGA>^L@
zahlungseingang	aBBBLHD
zahlungserinnerung	_GG?PI;
zahlungserinnerung ⏎	gILE;JF
zahlungsfrist	_@E2RB8
zahlungsfrist :	UDI@TG=
zahlungsplan	h<D:=@>
zahlungsverzug	hG>ICNK
zahlungsziel	l/="P4-
zahn	bITJ>NG
zahnarztpraxi	WEG<VHO
zahnarztpraxi dr	PGL@aLC
zahnreinigung ⏎	eJOJ=NJ
zahnärzte	aJLFDLH
zanchetta oreste	O9aHWIS
zanchetta ⏎	KZYGRG:
zanon ⏎	ZaK?OG9
zapłaty	m<>34;5
zaragoza de	@IWKXMY
zaragoza ⏎	IZRG?HN
zat	]9PGTBI
zaterdag	PIQB&W[
zaterdag februari	WFTD7FY
zaterdag januari	*ON:KaU
ze	?U=WE6W
ze niet	EELd>G9
zeg	@Pa[9G/
zeg dan	BVRLGM>
zeggen	fJ[59R.
zeggen wij	lC=E=K:
zegt	>:[HWLR
zehn	Y8aRLL=
zehn jahre	U<_WBND
zeichen	S?OK[K?
zeit	@D?Pd:[
zeit .	HMDJbL=
zeit vom	UYG=LKP
zeitraum	H1AWXAX
zelf	qR:%IP4
zelf over	n=>;@F?
zelle	UGM>>[E
zero	]IY1WT#
zero .	W=I=]M7
zes	OTa:KR>
zes weken	EZ_>PD;
zet	D)a>YaR
zettel	S>^T<BI
zetten	I2hHIIO
zetten we	M<dNHMG
zgraggen	XcJM.>>
zgraggen ⏎	L_NC8KG
ziehen	EGH&o8=
ziehen die	?GK>cJD
ziehen wir	MJT6_D4
zieht	^GREPK=
ziekenfond	X=?[PH8
ziekenhui	V>E[9LW
zien	L:D>Q?b
ziet	HOK=^KR
zij	D@T=BEb
zijn	Q?ID7Vc
zijn op	TJM:0Fb
zimmer	?[3=^CS
zin	>Bo@5S0
zinsen	JZIG(6]
zinssatz	4a@06Cg
zinssatz %	5a517Cg
zit	EJYQ7aI
zit .	DXWMIN>
zit er	@aLKIK=
zit u	@DaHIY:
zn	OOKMLZ0
zn .	UTPXDH:
zo	9HG<VZY
zo ⏎	DJCU?^J
zoal	5d>5R>X
zoal u	>L=DbGQ
zolang	KQ8@5]Y
zoll	HEE=V[F
zona	KdDK5<S
zondag	?MV7L7^
zondag januari	B9_FCB_
zonder	ZXVB.MK
zone	SnC>D+A
zone b	A[THXL<
zone c	@KT8@E^
zone d	CbJLF@B
zone k	FdLLFI>
zone ⏎	WaF9a</
zoo	PW>C>;W
zoon	VV<HPKR
zorg	LZEGaK<
zorg dat	]]C9RK?
zorgt	NWQ9UA<
zorgt u	OXN9UA<
zorgtoeslag	RAB]<EA
zorgtoeslag ⏎	XBCV>HD
zorgverzekeraar	PNBIU@S
zorgverzekeraar ⏎	NGH@XDF
zou	[;DE9Ha
zr	V^RJFI=
ztl	SeGF@I8
zu	h8D=RPI
zu %	L<=>Af@
zu .	CLTV:A^
zu begleichen	lDVA9I<
zu berechnen	dJK@CKA
zu bezahlen	jJLC>K=
zu den	FBU=eG>
zu ende	>WWZBM;
zu entrichten	p7D'=U=
zu erheben	RH;FNKa
zu ihren	HAFj2E6
zu ihrer	hKSCBL8
zu je	gJK=>IG
zu kündigen	Yb9NFOL
zu melden	BLKHBMa
zu rechnung	9FF9nF:
zu spät	RFIa=IA
zu tun	=9QTaHS
zu unseren	^IH12Ea
zu zahlen	W;C)a;K
zu überweisen	jDU:FFF
zugang	J8ODEFa
zuid	UB:VUIJ
zuid ⏎	XG?Z;KP
zulassungsstelle	K;G>QLb
zuletzt	J:CFCJb
zum	K2a@9[a
zum .	WEOQ>ET
zum auf	QDKK5BZ
zum ende	J:SGJGX
zum gekündigt	;INMKKZ
zum jahreswechsel	AYNMZO@
zum kündigen	FIeNKN8
zum laufzeitende	I=eMDGC
zum möglich	Q;dT<C1
zum und	B_OLAK4
zum von	k<R5B:9
zum zu	dFJ=GFC
zum ⏎	fBG8JC=
zur	9aHU@Fa
zur einkommensteuer	fEJ9?GB
zurück	33MgT:T
zurück .	:@TfT-H
zurück ⏎	6;?YYCZ
zurückgegeben	nIHH3LD
zusammen	h9?+^N)
zusammen ¤	Y6B:T[8
zusammen ⏎	p<@<966
zusatzbeitrag	d9?EQ<8
zustellung	aEH^=H7
zustimmung	7<MBCDf
zusätzlich	>PWL[V?
zuzahlung	l=BW2@9
zwar	]DU5N>L
zwar bis	eVN:?A2
zwart	VWR[8D8
zwei monate	MJkIFK+
zwei monaten	=aMMGN?
zwei wochen	b@CNQPD
zweimal	W>Ka=LP
zweite	TKX;6GZ
zweite halbjahr	RHQD;J]
zweitschrift	KHJ?_D?
zwembad	KFK8L8^
zwembad de	L[UAQ?I
zwemmen	aKMF@LF
zwischen	)UMY/;^
zwischen und	2HMa6?Z
zwolle ⏎	X8@Z8Ca
zwölf	C2tZ9J1
zwölf monate	E2uT:K3
zzgl	=INEYaI
zzgl .	=INEYaI
zzz	2>C?pKC
zähler	OT;<ZFK
zählerstand	=35>RBl
zürich	8J=WIBa
zł	a*.a&-<
zł ⏎	W+/a*/@
¤	l<E[ZV.
¤ !	846C1tM
¤ %	XbC=;D=
¤ .	}6QM3T:
¤ :	s&I0(e"
¤ ;	POUW8IS
¤ ?	KUDFRa@
¤ a	FMXO?ZJ
¤ ab	];c<9C8
¤ af	4;bDeH9
¤ after	O9D<O^N
¤ al	/VcUJL"
¤ all	SaT<:O;
¤ am	aBN8SD@
¤ and	o=F_5A3
¤ ante	x1+Q76)
¤ appli	][IF?G7
¤ april	cBSAUG4
¤ are	a_FW4@0
¤ arriv	A7GLgA4
¤ as	g?D=8DR
¤ at	e=FX/Y=
¤ au	JN<WBaQ
¤ auf	OT[HCM:
¤ avant	Z@46H_8
¤ back	LM?o,5+
¤ before	dI@R7R<
¤ behind	e3AZ6B6
¤ betaald	U_@5<BV
¤ betalen	VEG>QGC
¤ bezahlt	]^TG5LF
¤ bis	n99?*P,
¤ bitte	p<@A@H4
¤ bruto	9W<a<AO
¤ by	~%;;>H2
¤ card	:;KGcBY
¤ cash	F5D8f7U
¤ chacun	OEa?ZDC
¤ charg	6bHAaD7
¤ come	S"eLU5O
¤ con	@NaKZG9
¤ cost	[HM>KHR
¤ cr	:EKmMI1
¤ credit	8ZGQYN<
¤ day	hHMDK;;
¤ de	^0G=SWJ
¤ del	QVJ@TJA
¤ deposit	W1>c,HT
¤ di	PC>^6FB
¤ die	HFFNaGB
¤ due	^B>KP=8
¤ each	pACP"["
¤ el	9AdZOH<
¤ en	W=YSQR"
¤ entro	UC5_9>K
¤ est	O=K5Va;
¤ excl	CMgL:M?
¤ fall	cHKEFKD
¤ feb	[OB4FZ5
¤ february	eJM<IE;
¤ fee	]<V;S?6
¤ for	a4EYQM5
¤ from	d1DCYGM
¤ fällig	c1@-P@J
¤ für	M3[7aW4
¤ goes	>0cnD=>
¤ has	l#;(ZZ9
¤ hasta	f;IE=>N
¤ hebben	RWE<QFQ
¤ if	X,S0#iG
¤ im	?aLHF-X
¤ in	eC9W@N0
¤ incassokosten	aKKLHOI
¤ incl	YODGVJ<
¤ includ	YHKUXM8
¤ inkl	HYV?XE<
¤ instead	8ZPB?WY
¤ into	X;@d<B<
¤ is	w>>_%?C
¤ isn't	gFEV9JA
¤ ist	]Q?5EEW
¤ iva	@YV=TQ2
¤ january	t9H@??(
¤ je	26jk7>@
¤ jusqu'au	dKJJGHD
¤ kort	KU1<Tb;
¤ kwh	;VaFA=V
¤ la	HRX>:]8
¤ last	8?NFaDW
¤ late	CNNLCcF
¤ le	Z-^NT4-
¤ leav	.WU?b@;
¤ left	I4FLbDT
¤ less	P@JYAY?
¤ march	b9G5Ea5
¤ mensual	8WNK>L^
¤ mese	?IQC>bC
¤ met	N=G?LDa
¤ monatlich	I?VG?G[
¤ month	_U9@V?4
¤ monthly	H[_K:G7
¤ more	^OXE0Z;
¤ must	oCY;/>0
¤ niet	o766ID.
¤ no	]7EMNFP
¤ nog	fIKI=MD
¤ non	v=D:2F:
¤ not	I=Ka8X[
¤ now	K=aF9_=
¤ of	kIAH5H<
¤ off	'"D>(~"
¤ offen	q@KE5MH
¤ on	R>JKr?+
¤ ontvangen	:];?TCa
¤ op	O*SaM?J
¤ open	~;A=)D7
¤ or	T[189b0
¤ over	]>J2DSY
¤ p	9Y^I=LD
¤ pagato	4a@:GE]
¤ paid	;E8Ar'M
¤ par	TO]Q3ME
¤ payable	[]EJG@9
¤ payé	OWKAUK?
¤ penalty	kGMK?HD
¤ per	NOZ:=LO
¤ plus	yBRG+7(
¤ por	RJVTM=;
¤ pour	]42RU0;
¤ que	P1=aa>:
¤ reach	OYBDYB>
¤ receiv	5P?&b1]
¤ remain	cCEP9CF
¤ reward	R?M;O>a
¤ réglé	7aGU4=Y
¤ scadenza	aCFCGHD
¤ schuldig	]FKX;I?
¤ se	P.aVO8;
¤ sera	@B]_IK=
¤ seront	@=aH]JC
¤ should	]@H]:B6
¤ si	T;l<:?3
¤ so	e8aI6FC
¤ still	b>IHWG:
¤ sur	IUYG2a:
¤ taken	4@WUTGY
¤ te	O=A4dW4
¤ terug	COD_>Y<
¤ that	O6E-e^)
¤ the	NCX[QG;
¤ this	d=1^2U8
¤ to	b)XRY,@
¤ too	jGLI1F;
¤ total	7PD5IIk
¤ ttc	aPRV8>7
¤ uiterlijk	bC@O:JD
¤ und	jB?AFG7
¤ until	E5A>?l2
¤ van	W7>LKGX
¤ vat	bDZI?HA
¤ vence	h3XF=D>
¤ voldaan	;kE<*BU
¤ voor	g:<LQ83
¤ vous	P;@k':-
¤ vóór	DILc<LJ
¤ was	D"9"gYX
¤ water	iBJH;I?
¤ when	U@Z?4UZ
¤ which	26UaaMS
¤ will	7D[vS3"
¤ wird	>NPo9B1
¤ with	Z4VbIS%
¤ within	JIKXBX=
¤ wordt	TC:h4G9
¤ y	K+ee8E1
¤ you	G:aTTJQ
¤ zahlbar	TAH4W>?
¤ zu	a:CX)=,
¤ ¤	v8?P7C;
¤ à	}>?-=72
¤ è	XaKD<LG
¤ ⏎	a;9__Q;
ª	a?F?EKU
ª rata	dEDCKG@
º	HW<)M]V
º a	CDDL]]7
º b	Z,@3NaG
º c	<JFE[L[
º de	MJWF^J8
º ⏎	:dO@<VI
à	ZWI7?G[
à :	;XU?9?V
à ce	QF@XNFY
à charge	]AGWPK9
à domicile	B:YaFCT
à défaut	f;aF3G9
à déposer	E^>=<E[
à effectuer	R[?OACN
à faire	*HKWl=M
à h	C7M>ADs
à heur	aBIGAFP
à jeun	C<PHCIb
à jour	fAQ38HK
à l'accueil	abFF6FK
à l'agence	FdGGKG=
à l'article	EBeOLOE
à l'avance	bAgE=J2
à l'ordre	fN?E>HM
à l'échéance	NM>@aC=
à l'étude	[?DKMCP
à la	YIT3;N^
à minuit	>jPG8I3
à notre	H=V=gE4
à nous	hMT97FK
à partir	BIIM<V_
à payer	^=47]:?
à présenter	:bA=9^6
à remettre	[8AB::_
à rendre	@D8;I9k
à renvoyer	]@H=5VV
à régler	b;F,HOR
à sa	NXYIGL=
à son	7^YHBHF
à tous	SBVH@HW
à tout	B@UQ^U:
à très	@UNIXV>
à une	FC^D?H]
à venir	TVWNEM<
à verser	z5979<0
à virer	r>B60C:
à votre	ZDOPX;7
à vous	;YKS^?E
à ¤	NEUXIb"
à échéance	?aK?;Ga
à ⏎	Y=TT:DR
área	a@XH?LS
ändern	I7M>VL^
ändert	ZBWA1E[
ändert sich	F3ZFAGa
änderung	D<PHEF_
ça	b%P7WY6
è	NH9[YCT
è a	M=J_>F]
è annullato	7E@^aJ?
è arrivata	H?VCTY<
è arrivato	JQ:PYHR
è bloccato	LHLAP^<
è di	gh==1I3
è dovuto	67REeTV
è già	]W;E:HX
è in	UMHWA>N
è previsto	GZER>LX
è prorogato	C>iNIN>
è rinnovato	^@AKZJD
è stata	M=<RaCQ
è stato	7TAKaBa
échue	Z?=>WG;
échue le	OK?E[H@
échéanc	jBHG<J@
échéance	O^MDM4G
échéance .	P[:G7Ja
échéance :	^ROTH7"
échéance annuelle	FKdMBNE
échéance au	V<?QSI@
échéance du	C4aAZHW
échéance ⏎	@ML3l:,
échéancier	CBIEeG=
école	I5NEG8j
école de	R9UJ-;_
écrire	VSRU=K@
écrit	I0aCPEU
écrivez	EJXZ>UE
écrivez nous	GLZ[>V8
édition	?RT_<MI
édition du	?RT_<MI
édité	IPMG^E:
édité le	IPMG^E:
électricité	JE?4cT9
électricité du	GLL?cKA
électrique	M]@EAI[
élève	R^A=SEH
émis	LWCUTG=
émis le	KWCUTG=
émise	TaE@OF?
énergie	[GGX-a*
énergie ⏎	V5FI%g:
érabl	NUH<JE[
érabl ⏎	SSF>LFW
établi	MFKD>aC
établi le	MFKD>aC
étage	@HZAWKX
était	H99TeB6
étant	eJGW3FB
état	TMCUQF@
état de	Y>I@TKK
étienne	I>ZZGLY
étude	iA=ILA8
étude de	iEBK8B;
étudiant	Wi6EJD3
été	V)4[S>a
été réglée	XDIGaN@
éviter	QAT@<^8
évitez	aNMICJN
évitez des	aNMICJN
één	iMLL@U:
één jaar	SH]V:K<
één keer	[WEIOL=
één maand	b6RJ@JS
êtes	)VN5[dX
être	YIS5JYG
ñuñoa	JNPa4@G
óptica	<S>PLa9
özdemir	KPTYOG:
özdemir ⏎	PQTZ;I:
öztürk	:^GBWAS
última	2aDNLRY
último	hTK6@LA
último día	cN^:*?A
último pago	fHMI:KI
über	/]D]F9_
über das	B_NGWG?
über den	>2[VEaH
über die	3XAaH7K
über einkommensteuer	YGF[DF:
über ¤	JaF3F-[
übergabe	SfD5@Z6
übergeben	LME^SH<
übergeben .	INF^TH<
übernimmt	aCV><KP
übertragbar	>j=BAA<
überweisen	g60]SN"
überweisen .	aDO?[I9
überweisen ihnen	6JLjAIE
überweisen sie	~42#:V*
überweisen wir	2V=iSHB
überweist	fKFIDME
überweisung	p06a366
überweisung bis	tGK53J=
überwiesen	0==z,?3
überwiesen .	4DHl;IB
übrigen	M[N8V>D
क	b@HAACK
त	a=G@?BT
त थ	a>F@?BQ
थ	a=G@?BT
न	a=F??BU
य	a@H@ACM
ल	a@H@@BN
⏎	Q[5PNKd
⏎ %	V-JU'n-
⏎ .	JEEM>0k
⏎ :	)'23~"I
⏎ a	I_:hG=C
⏎ aan	M@PMJ_I
⏎ aangetekend	bFENGOJ
⏎ aanslag	VAG3Z?;
⏎ aanslagbiljet	gID>FGG
⏎ aanslagnummer	[HF;OGG
⏎ aanwezig	7:@>B@k
⏎ ab	O6BBWVV
⏎ abbiamo	O?>DNI_
⏎ abbonamento	>lG>4U8
⏎ abgeholt	aPB<OA=
⏎ ablauf	9hMC6F0
⏎ ablesung	H=F[9G]
⏎ abn	FPYSYM@
⏎ abonado	3WGaaD4
⏎ abonnement	aaM3HA1
⏎ abonné	aLa@<J9
⏎ abono	TaSU-=F
⏎ abrazo	FJOM^J>
⏎ abrechnung	=M>hJD8
⏎ abrechnungszeitraum	WFCZJK=
⏎ abschlag	SJL7[KG
⏎ abschläge	JCU]4GS
⏎ abteilung	XaCMCI?
⏎ accept	;HMU>bO
⏎ acces	@W?G[BL
⏎ acconto	S=E5[D<
⏎ account	I;J@a8]
⏎ accredito	8AHa6E[
⏎ acct	Q=E7eG=
⏎ accu	VZH=PA>
⏎ ach	<<da?LL
⏎ acompte	aFII@Q5
⏎ acquittée	&FM=wFI
⏎ acta	@ALJEMf
⏎ addebito	N5N;aBA
⏎ addres	?^DBNWL
⏎ adeudo	bMNK?MJ
⏎ adhérent	SKVISI@
⏎ admin	]FFQKF@
⏎ administración	O@LBaHH
⏎ admission	U@KE8Ba
⏎ admit	TZDA=8M
⏎ admitt	B=LJCIe
⏎ adre	PT=E@HW
⏎ adult	CaF<C;S
⏎ advance	<@Id3Bc
⏎ afdel	?PZTZL>
⏎ afgegeven	:bHC>DI
⏎ after	N^RN"SH
⏎ afvalstoffenheff	aIF@QHB
⏎ agence	FGXSaT3
⏎ agm	T7RH;?]
⏎ agreement	QMONS<I
⏎ agua	]GESOG:
⏎ ai	T?HBXFU
⏎ aktenzeichen	FAFaSD7
⏎ al	;[=WYCO
⏎ all	2L8]YNU
⏎ alla	MP@W3@R
⏎ alle	-7@LfX[
⏎ alquiler	O;T=ZIN
⏎ already	PDGXF[9
⏎ als	M<N9YVO
⏎ also	aUAEVH6
⏎ alta	AdPB<G;
⏎ alumna	QNT@SCL
⏎ alumno	^AD?RFL
⏎ am	ARF,J^Z
⏎ amende	OIII[F?
⏎ amount	[;FKY>B
⏎ an	UY?HGSI
⏎ anbei	[>XJAJN
⏎ and	a%_&<Gj
⏎ ander	GP>C5Id
⏎ angebot	3=C<;mH
⏎ anke	NY=A4:e
⏎ anlagebetrag	4fW@<S8
⏎ anneli	Q;D6TVX
⏎ anno	OaIJTH@
⏎ annual	W?KFM8a
⏎ annulée	/ILDmLH
⏎ anreise	BD@BW?_
⏎ ante	aRPG>MC
⏎ any	.OQ>HW^
⏎ anyone	S>EVB;]
⏎ anzahlung	X:B.UT4
⏎ apellido	@fHGEG8
⏎ appel	eG;<OGE
⏎ applicant	3>F^;=l
⏎ application	LDCG@Wa
⏎ apply	Q[JIB]6
⏎ apr	L@CSVCT
⏎ apreciada	O@TY;MT
⏎ april	m*D<O:K
⏎ aprovechamo	G@[OYOL
⏎ aprè	TLRV9<3
⏎ arbeid	SU@EY<?
⏎ arequipa	;KYGYMN
⏎ arrear	N4EaW?0
⏎ arriv	B=Q[A;X
⏎ arrival	F>?E5:m
⏎ arrivée	;UF>T<]
⏎ art	OaRFNI?
⏎ as	NRWV@IL
⏎ ascensor	H?IICEc
⏎ ask	>UIF>YV
⏎ assemblée	aEYJCL:
⏎ assess	U_J@DIG
⏎ assistenza	EaO@GT9
⏎ assurance	;AeJPW?
⏎ assuré	=cRBTG8
⏎ asunto	BO]=^K2
⏎ at	aI;W?QG
⏎ atención	SYPSGI7
⏎ att	a?TC;DK
⏎ attendiamo	gFM@:LF
⏎ attestation	2cAN1>X
⏎ attiva	LaUHBE@
⏎ attivazione	G?FJR^K
⏎ au	EYLC]1G
⏎ aucun	Ja6F4HY
⏎ aucune	4@LYbEM
⏎ auf	?K5ZPaM
⏎ august	a;>EFHZ
⏎ augustu	LAI^=FB
⏎ aus	V;_LKK?
⏎ ausgestellt	5k;878K
⏎ auszahlung	"A1~&.&
⏎ auszug	WaTJ?M6
⏎ auto	HT^1U/K
⏎ automatische	WM]EHG?
⏎ autopay	6>H-x5.
⏎ autumn	SCBVOE8
⏎ aux	9@aIWIN
⏎ av	Y;IH7Od
⏎ avis	WEVO=BT
⏎ aviso	Z1X:S>W
⏎ avoir	UEIUMB:
⏎ avviso	_8T<UB?
⏎ award	=[HDF<T
⏎ az	>aIB_K=
⏎ b	YRK(?AS
⏎ back	=D@a,9m
⏎ bail	U_IICK;
⏎ baja	LMeD5H9
⏎ balanc	dNOEEMB
⏎ balance	WHC2a8N
⏎ bank	Y<IZQ=G
⏎ bar	F:B1h>E
⏎ base	rHGK,C8
⏎ basic	8THm)AD
⏎ be	b;L;LBM
⏎ because	@KHd]?7
⏎ bedankt	T2P?M;Y
⏎ bedrag	>Z=[];4
⏎ before	RNBa<;E
⏎ begin	CdCA>BH
⏎ beginn	IUQC%6a
⏎ beginsaldo	W8>9<;]
⏎ behandel	DGKBaBH
⏎ behandlung	JCGQaI;
⏎ bei	aL<O0:V
⏎ beitrag	H[QATE:
⏎ beitragsnummer	YAE:[E9
⏎ beitragsrechnung	]?CCPJC
⏎ beleg	REHTSF8
⏎ benefit	;NG_NER
⏎ bent	bFGK@NU
⏎ berth	YQD:K>P
⏎ bescheid	RI?eMA(
⏎ best	?[EP<AY
⏎ besteld	;<Cp0@1
⏎ bestellt	>:<o4=6
⏎ betaal	xGG3-GC
⏎ betaald	2>;^a4C
⏎ betaaldatum	=5B]P:Y
⏎ betaalde	I9BW+Ce
⏎ betaalt	k;WA9I:
⏎ betaaltermijn	X;D/U3>
⏎ betaalwijze	2GJHnKL
⏎ betal	Y<X7QC>
⏎ betalen	L8H0a36
⏎ betrag	JM>AaS3
⏎ betreft	IEXRD?X
⏎ betriebskostenabrechnung	ECF_XI8
⏎ betrifft	^=RUBLA
⏎ between	VWCO4?U
⏎ bev	CEGBQGd
⏎ bewaar	5VKD^CM
⏎ bewohnerparkauswei	EcGIHF=
⏎ bezahlt	:<DahC3
⏎ bezwaar	KIT=[JH
⏎ bij	gRAC4QQ
⏎ bijdrage	bYEC:AD
⏎ bill	P6DEc=H
⏎ bird	@AE^R@X
⏎ birth	V9NKILb
⏎ bis	g&K-=SP
⏎ biscuit	MGZ<V=T
⏎ bise	_II@=ET
⏎ bitte	_O<.H9a
⏎ blijft	dE;I<M]
⏎ blue	A>IGaMa
⏎ board	bAJ9XD9
⏎ boete	]GJ:OH@
⏎ bogotá	KSKX;KU
⏎ boiler	=POBUFV
⏎ boleta	Q;F6[DO
⏎ bolletta	Q7AGaD@
⏎ bond	83IaUGZ
⏎ bonifico	I>D_?;[
⏎ bonjour	@aNVF:M
⏎ bonne	<@LH/Ri
⏎ book	HX7HUg.
⏎ borrower	L>L<VEV
⏎ both	LHKb<HM
⏎ bought	Cl>605M
⏎ box	@URMC[K
⏎ bpay	fIMIAMG
⏎ brake	IDN?aJ;
⏎ branch	C7I_XSB
⏎ brest	@iKH9N9
⏎ bring	KN3EFUW
⏎ brother	f@H?:=R
⏎ brut	@HLe@L=
⏎ bruto	>?HWAHW
⏎ brutto	aAEU;<H
⏎ btw	c5D9KN4
⏎ bueno	GYIC_G9
⏎ building	Cb?DRJD
⏎ bulletin	:@Fb9F^
⏎ buon	;6NPU]Q
⏎ buongiorno	<LSCaEO
⏎ bureau	>Y:WLDY
⏎ burgo	?RUKXKE
⏎ bus	L<OHGAa
⏎ buse	B@ILJGb
⏎ busines	RMII?A[
⏎ buy	:PES;XU
⏎ by	BN@TX,_
⏎ bénéficiaire	PHDb9A:
⏎ c'est	J>=?]E]
⏎ caduca	2e<O4Y7
⏎ caducidad	9hTB:E?
⏎ caja	V8MPOIS
⏎ call	GN;>G_X
⏎ calle	?@EE:Xa
⏎ cambio	MLI7k?1
⏎ can	fQIZ,7F
⏎ can't	F6:Z;7d
⏎ canal	V@MLWMJ
⏎ cancel	4Sc>>SL
⏎ cancell	V7;?gG3
⏎ cancellation	]=<EaH:
⏎ canone	^XR1M?0
⏎ capital	EbG+RAY
⏎ car	ObA:]<)
⏎ card	HmF+a+&
⏎ cargo	[?_7KC3
⏎ cari	Y;PHRIP
⏎ carné	PgEB<F6
⏎ caro	;8c=QAW
⏎ carry	8a@>=]K
⏎ carta	>c>OQ=G
⏎ carte	2sC3P7>
⏎ case	;QPUW7W
⏎ cash	F'L8i;V
⏎ cassetta	;aWIWK>
⏎ cb	2;E@jBI
⏎ ce	@KLUSQO
⏎ cedolino	?EHfGI6
⏎ certificado	9MYBYDX
⏎ certificat	NbH>2MB
⏎ certificate	+];6NPW
⏎ certificato	@dEJFJ>
⏎ cette	A^I[WB1
⏎ chang	GI^=MAT
⏎ change	X9M4X>S
⏎ charg	D3F_O>V
⏎ charge	O0>P[CN
⏎ chassi	JdOMHN=
⏎ che	E?UAVDW
⏎ check	GW=]N9J
⏎ cheer	==^QSSR
⏎ chequ	]AEV8@L
⏎ cheque	Z=ETN?2
⏎ cher	ZMK7eJ)
⏎ chf	k18[>=2
⏎ chi	RMR:QNN
⏎ child	C>JGVG_
⏎ chèque	_?A>aB7
⏎ chère	<eCNPAT
⏎ ci	VWT6NB7
⏎ ciao	CNO5dK@
⏎ cita	?7DBQIg
⏎ claim	B@9l2VQ
⏎ claimant	JJN_<LS
⏎ clas	Jh:EEKH
⏎ classe	QWFA=EZ
⏎ clear	p:KD3E<
⏎ clearview	[7LEG[I
⏎ client	N>LAO>b
⏎ cliente	AFWWXW.
⏎ clos	O:F<6Il
⏎ club	1SQ?R^O
⏎ co	EnEZ9C2
⏎ coach	a2E8a:L
⏎ cobrado	-8IErB@
⏎ code	4+940kc
⏎ codice	MaN?Ea7
⏎ col	gTDA?A:
⏎ collect	C:?Wd4F
⏎ collecte	6?F=L=k
⏎ come	DKK>eRE
⏎ comedor	WGCA>C]
⏎ commande	V:Ho1;-
⏎ comme	P>OHYIP
⏎ commencement	;jFHEF5
⏎ communication	qHE@4JB
⏎ como	^C@JRME
⏎ complet	;eFGa=;
⏎ compte	MOGT@C[
⏎ comunicazione	@@JNRD^
⏎ con	XUWLLG(
⏎ concepto	TB@?RKX
⏎ concerne	R:SGWJP
⏎ concert	c=H@@AT
⏎ condicion	I]THIK<
⏎ condition	B_RB9SM
⏎ condizioni	ZAYJPI@
⏎ conduttore	HbIIBL>
⏎ conferma	>HSaHX;
⏎ confermiamo	BaAFLBS
⏎ confirmation	A9KHWI_
⏎ conformément	E?gNLNC
⏎ congratulation	D??aW7O
⏎ congé	FXAe=I4
⏎ consegna	=5Ec1UN
⏎ conservez	@]OSPKB
⏎ consommation	cE?QDH<
⏎ consumer	dEM>KJ;
⏎ consumo	f@K=IG>
⏎ content	;V]PKG=
⏎ contract	JY[Z?99
⏎ contraente	LW[F=D;
⏎ contrassegno	AaKJEKC
⏎ contrat	?bMEU@C
⏎ contrato	XXK@8BP
⏎ contratto	UWY?7H?
⏎ contribuente	aBIWKK=
⏎ contributi	C<AP4?d
⏎ contributie	_NH;JBA
⏎ contribution	N<S:YBY
⏎ contributo	fCECKHB
⏎ contribuyente	RHGQ[F8
⏎ controllo	^cD?2@:
⏎ contrôle	Zd=8:?/
⏎ copia	VQFC[:+
⏎ copie	+BN=hId
⏎ copy	2EL9cFe
⏎ cordiali	U=RIPFW
⏎ corso	Kc>8ZA1
⏎ corte	YBG=2H]
⏎ cost	YSGIX<6
⏎ cotisation	OC4aU9E
⏎ could	mV>73L-
⏎ council	C:H5cEZ
⏎ coupon	C5@BMn7
⏎ coupure	AEJHLMb
⏎ cour	a9;3M=[
⏎ couronne	YII;SIC
⏎ course	NPG7U;X
⏎ couverture	XYBFMG<
⏎ cover	BSO3_8P
⏎ coverage	J[F8XC7
⏎ coût	LT@JA<_
⏎ credit	06ArYJ1
⏎ creditnota	NBGf7E?
⏎ cross	JDICaBQ
⏎ crown	c@IBIKI
⏎ cuenta	SE9M^F9
⏎ cuota	d5TEO6G
⏎ current	FU_-a@J
⏎ curso	Xa=;A?C
⏎ customer	;KNMX6c
⏎ cut	>?JBW_:
⏎ código	F:SCA?e
⏎ d	7QNOX;]
⏎ da	TN<JPKD
⏎ daarna	QMeB7C;
⏎ dag	MXN>K>S
⏎ dagteken	W@EaGC:
⏎ dal	+YFHPaP
⏎ dalle	=ND@B^T
⏎ dan	Z;aFACR
⏎ danach	D_W6D5H
⏎ dank	@VJLPK[
⏎ danke	UNK9>8a
⏎ dankend	6BI>iG?
⏎ das	NL<^]T2
⏎ dat	P^ZF:KA
⏎ data	7KEZMSa
⏎ date	CNEMR=e
⏎ dated	2KH6YGm
⏎ datum	LNK?V;Q
⏎ days	Me>PJH:
⏎ de	MXGKH6[
⏎ deadline	H2V66YZ
⏎ debe	mD<P6I5
⏎ debit	)<D4tBN
⏎ dec	a-CJG*c
⏎ december	ODa^KD=
⏎ decision	7FLSUDd
⏎ declan	ad?=7<E
⏎ decorrenza	DgOD<E8
⏎ deductible	>_G[?MD
⏎ deduction	IKNcTK9
⏎ defendant	YDL=YEI
⏎ dein	IFdGM=D
⏎ deine	/<LS_C[
⏎ del	G-=aI[J
⏎ delinquent	dHJACCH
⏎ deliver	TEAI_I9
⏎ delivery	V9IVN/P
⏎ den	OY:XTI<
⏎ deposit	aR;QIE>
⏎ der	TBQJN1[
⏎ dernier	RHQ9&aS
⏎ derrama	qCF;B@,
⏎ description	EDL@H[a
⏎ descrizione	_CLV8KC
⏎ descuento	SIBc5BO
⏎ desde	3YB=QTU
⏎ destinatario	R9CZ2CZ
⏎ destino	:d@<[EB
⏎ detach	gKKHANA
⏎ deux	bKL6BI[
⏎ deuxième	EGI^?QB
⏎ devi	E3C=4nH
⏎ deze	T@T>@ZR
⏎ dhr	CG8eSHE
⏎ di	-A?HL7r
⏎ dic	[CCLOF=
⏎ dicembre	aUE<DBR
⏎ did	NESd8O>
⏎ die	KY6VI;a
⏎ dienst	FZIR9KZ
⏎ dienstag	W9N@B?Z
⏎ dinner	6fDU=>E
⏎ dirección	RW<K^NB
⏎ direct	S?LUXB-
⏎ diritti	<gGD:JC
⏎ disdetta	aDe?%A7
⏎ distinti	VIQC[K5
⏎ dit	F]?GM[=
⏎ dividend	6?Jb<G]
⏎ division	@^LIELV
⏎ dni	BeJFCJ=
⏎ do	R>J@MSV
⏎ dob	>VJIEJV
⏎ document	PB@:QC_
⏎ documento	2IFaHAX
⏎ does	a;?T<FQ
⏎ dog	Z]EB9BL
⏎ don	U:;PK@X
⏎ don't	MNN[1DS
⏎ done	HiF:3GD
⏎ door	A5I:H^d
⏎ dopo	F7hFQHE
⏎ dos	WZG@BW7
⏎ dossier	LH;Ma;E
⏎ dott	@STMCNT
⏎ dpto	]YB=JKA
⏎ dr	T?PR@B[
⏎ driver	aSESF:B
⏎ drop	YDC8R?X
⏎ du	%VF?TfP
⏎ due	_:ERC=W
⏎ duplicata	WJNCRB?
⏎ duración	CVaH=I?
⏎ durata	AZT@F_7
⏎ durée	<Z[><HL
⏎ duty	YTJAQ@8
⏎ débit	I@@3eG5
⏎ début	6aQ=/>Z
⏎ décembre	HXQVQG7
⏎ déjà	ONVZ=CG
⏎ délai	[>SRLH6
⏎ délivré	EbKHGH@
⏎ délivrée	=bCEZF<
⏎ départ	UUBO7BX
⏎ dépôt	NWBV8[>
⏎ día	;ABH?Eg
⏎ e	m/3K>WK
⏎ each	4KObDB[
⏎ early	7SQ:9dL
⏎ earning	4BKr;GJ
⏎ ecco	UHCT:VV
⏎ een	RZ6BKa6
⏎ eerste	MaFa,;.
⏎ efecto	CfLI8FD
⏎ effective	BmOCRE2
⏎ eft	Y=IaGH<
⏎ eftpo	0OOKoLG
⏎ egregio	<TP[ZI7
⏎ eigenanteil	T]E8NE;
⏎ ein	a[M@DD0
⏎ einbauschrank	[DH8NX=
⏎ einddatum	9q<@C?1
⏎ einde	4eB:8@Y
⏎ eindsaldo	W8>9<;]
⏎ eine	FB=H8_a
⏎ einfacher	aONMCON
⏎ eingang	HARa>IU
⏎ einkommensteuer	bCHS<KC
⏎ einladung	?@HIIJc
⏎ einzahlung	nHK;6GH
⏎ el	T=QQF6a
⏎ electricity	UaNR@BH
⏎ elle	XK<:UEW
⏎ elternbeitrag	SEC<^F?
⏎ emergency	iMIK1@G
⏎ emil	Qd?D?F:
⏎ emisión	R^JEUG4
⏎ emitida	i=JC:BB
⏎ empfangsschein	bIJLCMJ
⏎ empfänger	H7AZ6DW
⏎ emplacement	KZMMWN@
⏎ employee	.=?cREa
⏎ employer	0S@E8Bo
⏎ employment	?FL^GKP
⏎ empresa	4WEDYEZ
⏎ end	I=^F;@b
⏎ ende	1AR<F?i
⏎ ending	;WJE=Ia
⏎ ends	7UP=6aG
⏎ energy	b>MTHKU
⏎ enfant	TTQ;WD9
⏎ engineer	>NICPHZ
⏎ english	C;LIGLh
⏎ enjoy	?HA[QB[
⏎ enter	3^LEcUD
⏎ entrada	VQDB7Gb
⏎ entrega	OBIi+;>
⏎ entregado	P>C[O;K
⏎ entri	aLW=@CM
⏎ entro	e?52S83
⏎ entrée	K[=;F>]
⏎ equipo	DbMCJD:
⏎ er	l.M>Y4)
⏎ es	O4LK^<M
⏎ esporre	DVJD@EY
⏎ estado	9aP<YGO
⏎ estate	W?W[:@A
⏎ este	>C?;bHa
⏎ estimada	R_?QUB<
⏎ estimado	?TOYPV<
⏎ estimat	<TCS?XR
⏎ estimate	H=K<;g;
⏎ estratto	W@P6HEV
⏎ et	Q0MFQZV
⏎ euer	a?T=<GL
⏎ eur	a"1aE/"
⏎ euro	n(,<M-P
⏎ exam	b>TAD9L
⏎ examen	SbA=8RE
⏎ exces	<a]T3C8
⏎ exigible	d<C?LC:
⏎ exp	9b:=6]5
⏎ expect	39Gg<@Z
⏎ expedición	FaEJHG@
⏎ expediente	fGLHBHG
⏎ expir	Ek,:-d"
⏎ expiration	>eBE=b9
⏎ expire	8YU>:[;
⏎ expiry	4kGFE9J
⏎ extra	jNE61=S
⏎ extract	RNUNYM9
⏎ extracto	BVEA:Kb
⏎ extrait	GGaVEMC
⏎ factura	VT:?U?B
⏎ facture	V68-b9N
⏎ factuur	aT>.N93
⏎ factuurdatum	hAEE@E?
⏎ fahrzeug	;j=ECG7
⏎ fait	MR@6TKV
⏎ faktura	u<C8%?5
⏎ fakturadatum	i<A55=;
⏎ fall	R56TM=^
⏎ fam	aaGA:@9
⏎ familie	L>WH[H?
⏎ famille	9ZQ?hJ;
⏎ family	QcBCT6F
⏎ fare	>5G<b;V
⏎ father's	J9NMTM_
⏎ fattura	_3:'X:7
⏎ fd	@RDMDLY
⏎ fdo	N@K=aHN
⏎ feb	g.B8BI[
⏎ febbraio	QAF>EWW
⏎ februari	[07a;27
⏎ february	X"GKPEc
⏎ fecha	HQHWI;V
⏎ fed	CGMaJNB
⏎ fee	NFIOc/B
⏎ fees	a>N2Q;T
⏎ feliz	=VUD;[=
⏎ ferie	@EKfHH8
⏎ festgesetzt	aHHZ<I?
⏎ fibra	?:;F]bF
⏎ fiche	>PHc=L=
⏎ file	<bHU<GW
⏎ fill	[LU@DDQ
⏎ fin	8aKLH7U
⏎ final	a/CTUT%
⏎ finanzamt	a:@:6DM
⏎ fine	VYG/[2:
⏎ finish	WY?B9LP
⏎ fino	:>YD@aH
⏎ fire	a3FCC@c
⏎ firma	V=YS?BW
⏎ first	N69QU[T
⏎ fitt	9XBD@_T
⏎ five	<[J_BEB
⏎ fixed	A]F7=B[
⏎ flat	^]:NDT7
⏎ flight	:NK[9B]
⏎ fond	PFE@?F^
⏎ fondo	gQC:@DO
⏎ food	IRKRV=Q
⏎ for	;GE8fZS
⏎ forderung	fIFDAK>
⏎ forfait	QT=RRFM
⏎ form	a<?OJ7S
⏎ forma	:KW9iF:
⏎ fornitura	aMNKDMM
⏎ four	bSFK=@:
⏎ fr	O00//5o
⏎ frai	bSO[%@1
⏎ franchise	T;XTYI<
⏎ frau	M9GNNMa
⏎ free	+PF:1nK
⏎ freundliche	GSXTSH:
⏎ fri	PEGER@Z
⏎ from	2ZETK4a
⏎ fuel	@IJTiG;
⏎ full	MSB8TX>
⏎ fund	BXAX,:a
⏎ further	J3@aVEY
⏎ fällig	XSC-[<"
⏎ fälligkeit	hQR-?C9
⏎ fälligkeiten	bJIGJKC
⏎ février	PRN[3CD
⏎ g	JOV;Q@U
⏎ g'day	4_U<KLG
⏎ gaat	I5bDWI?
⏎ galette	BCGDR?b
⏎ garage	WQC?^G6
⏎ garanti	9I[?_@<
⏎ garantie	@gD9Z?7
⏎ garantiebewij	CgBE>D>
⏎ garantía	@]EUTE>
⏎ garanzia	AcA>VQ>
⏎ garde	YJUT@JG
⏎ garden	;=VGN<f
⏎ garderie	hKNE;MI
⏎ gasto	gM>PFG<
⏎ gaz	N;REWTJ
⏎ geb	YaKDDJ>
⏎ gebi	<hED6G>
⏎ geboren	E]A;==T
⏎ gebühr	hYAL7;0
⏎ gebührenbescheid	kGDH8LD
⏎ geen	TLa=ER;
⏎ gegen	T@ETN_8
⏎ geht	]@DOKF8
⏎ geld	c8J=8CN
⏎ geldig	4wB84.:
⏎ geleverd	Z?BN^A4
⏎ geliefert	=BDaXBF
⏎ gelieve	pBJD2IB
⏎ general	aKJEBHV
⏎ gennaio	^DJJD>V
⏎ gent	OSL@MGV
⏎ geoff	aRFADGL
⏎ gerät	EdEIECB
⏎ gesamt	i>:JGP/
⏎ gesamtbetrag	@DM@hJD
⏎ gesendet	J?VICJY
⏎ get	X6F@Va:
⏎ gezahlte	LD=TKE[
⏎ gift	9iEQX33
⏎ give	9aC@CI]
⏎ given	?bJHFFN
⏎ già	EXPDYI?
⏎ goed	BOBQgJ8
⏎ good	0q?M3R@
⏎ got	3;E=fZK
⏎ government	HCLFSIa
⏎ graag	aFIA:CX
⏎ grab	]@E:JUR
⏎ gracia	dHP1G<?
⏎ grand	@CLDI[X
⏎ grant	1XCj3Z%
⏎ grati	:^UDB6P
⏎ grave	WcADDI9
⏎ grazie	YYBI56c
⏎ green	^VWJ;G@
⏎ groet	b]EFJ;*
⏎ groeten	7aMGBEU
⏎ groetj	ZAN@NBU
⏎ gros	9GGa8?]
⏎ ground	h?IB?I<
⏎ grund	>;D>aAc
⏎ grundabgabenbescheid	aHHGJL@
⏎ grundprei	C_L?T@>
⏎ grundsteuer	XCCIWF9
⏎ gruß	ZOW4UB/
⏎ grüezi	AZUFTK@
⏎ gst	iHV??I9
⏎ guarantee	CcFF?@V
⏎ guest	O3]9[AL
⏎ gut	aYBIAJ<
⏎ gute	?H^PJDU
⏎ guten	MNJWI@R
⏎ guthaben	--;S.2n
⏎ gutschrift	8=Gk7EB
⏎ gültig	1cH91EJ
⏎ h	a<<RS5O
⏎ ha	UM/OP:V
⏎ haben	aDLNHOK
⏎ hai	X3fALJC
⏎ half	a6LQERD
⏎ hallo	LfCVE7=
⏎ hand	NJGb@C:
⏎ handteken	RUFBZK?
⏎ happy	B^a:[5F
⏎ hartelijke	:[VIAHG
⏎ hasta	@_9;7aC
⏎ hauptforderung	aMJMHOK
⏎ have	G;OD?Vc
⏎ he's	e@K<>CQ
⏎ hear	?>H:]F^
⏎ hebt	JZGWRM@
⏎ hecho	UAF>6b<
⏎ heizung	F@IR[JQ
⏎ held	@KMEKDc
⏎ hello	SR@E[,M
⏎ hemo	A[=ZRG9
⏎ henk	a@?KWM>
⏎ here	IaVW:I5
⏎ here's	?;P=S_Q
⏎ herr	kaG=)8E
⏎ herrn	[MFJYK7
⏎ herzlich	ATJFHIa
⏎ herzliche	?YPAZIA
⏎ het	["NW/8f
⏎ heur	NBHj>I;
⏎ hey	YPa?IL)
⏎ hi	^NAJV;B
⏎ hierbij	<WN;=Aa
⏎ hiermit	<aM<JKH
⏎ hire	~?PC&G6
⏎ ho	NOGbEJ=
⏎ hochachtungsvoll	]@TRKL?
⏎ hoi	OTNGZC:
⏎ hola	I[K8KUF
⏎ holder	Bu@a35"
⏎ holiday	HDOf:LL
⏎ home	DZ<4T>Y
⏎ honorair	aGKW5J?
⏎ honorar	OEHX7GV
⏎ hora	:=EBRKf
⏎ hospital	ETKG=K^
⏎ hot	B;HFABj
⏎ hotel	<7DW5aR
⏎ hour	=MEY]>N
⏎ hous	MFNb=LB
⏎ house	UIQXUF<
⏎ how	INV7cT=
⏎ hr	1W@]V=N
⏎ hst	dFXL>IH
⏎ huur	@M]7a>L
⏎ huurder	A^]G@H9
⏎ i'd	aKDEHID
⏎ i'll	UGI]<=L
⏎ i'm	]NL@29W
⏎ iban	a>D5OBN
⏎ ich	[52QN<Y
⏎ id	U]KUGK;
⏎ if	eKIS5?U
⏎ ihnen	^COA7JN
⏎ ihr	JWNGK+U
⏎ ihre	A[He5:V
⏎ ik	@JGALEe
⏎ il	QMJRM>O
⏎ im	U_DNV@0
⏎ immatriculation	EaJHDJA
⏎ import	TLNAS>G
⏎ important	^NJHDY?
⏎ importe	GV;L]=@
⏎ importo	PJTUTG#
⏎ imposta	aAC;SID
⏎ impuesto	d<?=KCM
⏎ impôt	M;GV/Ca
⏎ in	>EMaL>]
⏎ incasso	Y>U<AF^
⏎ información	I=NAKE^
⏎ information	Z;MGEK]
⏎ ingang	?j<F@H6
⏎ ingangsdatum	5gC<8>V
⏎ ingreso	U?F^1EM
⏎ inh	PY]I?HG
⏎ inhaber	Bh@GC@<
⏎ inicio	[ZN?4=C
⏎ inizio	IRB>2YX
⏎ inkomstenbelast	LAI^=FB
⏎ inscription	WJ>@OBY
⏎ inspect	ESD?BDV
⏎ install	?cCG7TR
⏎ instalment	vQA(4>H
⏎ instruction	6[M8GGV
⏎ instrument	?YH>:Da
⏎ insur	7oSF,@F
⏎ insurance	a3HNNE>
⏎ int	aGIF>JD
⏎ interes	BPKA>Hb
⏎ interest	a:LQ"8d
⏎ intervention	XMHHZE>
⏎ intestatario	PTJEWD>
⏎ intérêt	=VM5D?f
⏎ inv	R@F0i>8
⏎ invoice	WMC8PSO
⏎ irpef	:@HPCE]
⏎ irpf	?AIW>FV
⏎ is	Z0WX>SK
⏎ iscritto	:OV<AA_
⏎ issue	bIYX6F+
⏎ it	IEKhEHN
⏎ it'll	AaJd;@8
⏎ it's	K@;HIbY
⏎ item	@IPa>6Z
⏎ iva	j/5DBJP
⏎ j	U0PTURG
⏎ j'ai	TBM<VFQ
⏎ jahresabrechnung	XEHVKH?
⏎ jahresbetrag	RBCB]E=
⏎ jahresgebühr	ILN@aJK
⏎ jahreskarte	AgFFDJ<
⏎ jan	d%E9;Bd
⏎ januari	UJJT>2T
⏎ je	EBT_R;K
⏎ jean	UIIXFK@
⏎ jens	NOIHaJ:
⏎ job	dVAHB4A
⏎ join	EL>Z5d?
⏎ jour	<@R>^Ga
⏎ july	cHBM/FO
⏎ june	I/RSYVH
⏎ juror	:BKTFEd
⏎ just	aV59MHK
⏎ k	QQ6UZEK
⏎ kan	_?DBMJX
⏎ kantoor	PRHYUK>
⏎ kassenzeichen	n@AA=D9
⏎ kaufdatum	?h@?:<=
⏎ kaution	[[AF3E<
⏎ kd	YBPa:FC
⏎ keep	8SETMOY
⏎ keine	9a9[5AF
⏎ kennzeichen	jP@<,CN
⏎ kenteken	AhB;O<I
⏎ key	LPHVUE?
⏎ keys	BXH>[?S
⏎ kg	XXCY696
⏎ kind	PO<1Y>U
⏎ kindly	j2BOHAJ
⏎ kit	K=E[VHH
⏎ klant	SMDFO<T
⏎ kleine	OPRLYL<
⏎ km	CVI>e<;
⏎ konto	PI:X/@]
⏎ kontoauszug	8PH>;Ff
⏎ kopie	RFJ?WKB
⏎ kosten	ZJ=a0AQ
⏎ kr	a:G?YJ6
⏎ kunde	cZ@LHB,
⏎ kundennummer	QNF<]GF
⏎ kündbar	?0sE<?>
⏎ kündigung	F:_EP?L
⏎ kündigungsfrist	?SPIRJQ
⏎ kč	i13W"4%
⏎ l	LG?<TBa
⏎ l'abbonamento	;[SMULC
⏎ l'assemblea	GGYG]M?
⏎ l'importo	4GFl?KB
⏎ l'équipe	GR[SB;M
⏎ la	NVVGS=J
⏎ laatste	BS_KAW-
⏎ labor	BEK?TBa
⏎ labour	W@J=aB=
⏎ land	PSG@UHJ
⏎ landlord	>e:J_F?
⏎ las	E+REW>b
⏎ last	LSD<GUW
⏎ late	U1C1UGY
⏎ laufzeit	2bZA3T0
⏎ lave	UQCHZE@
⏎ lavoro	g@GB9IV
⏎ le	EXNm:7J
⏎ leak	CFKIfLA
⏎ lease	NfY@0@,
⏎ leav	FB]??Wa
⏎ leave	lC2Q/7J
⏎ left	TZ=Aa:/
⏎ leider	QFUG9M]
⏎ lesgeld	]RI9SD=
⏎ less	[GFFZ9,
⏎ lesson	[AS;a=.
⏎ let	CQ?5YWQ
⏎ letter	aB<98De
⏎ lettura	X;BC;Ce
⏎ letzte	a_/@CIN
⏎ letzter	FQ]2/[H
⏎ lever	8<E_8aD
⏎ levy	lCCATB5
⏎ licence	RcK:P62
⏎ licencia	BfWD5I:
⏎ license	O^MMIL?
⏎ lid	NZLX:A;
⏎ lidnummer	HZVA8V=
⏎ liebe	LNPPQ;N
⏎ lieber	7a8dU;:
⏎ lief	=RUQAEY
⏎ lieferschein	HCHM?G_
⏎ lieferung	S>Ba9EL
⏎ lien	bFLI<JW
⏎ lieve	H:RHOI]
⏎ liever	T[ZE6H:
⏎ lift	S0;7a9Z
⏎ ligne	W??PPGS
⏎ limit	FUGFCa;
⏎ limpieza	c@BEDFU
⏎ line	TEE;O>[
⏎ linea	fK?;.AS
⏎ liquidación	j=EO5T8
⏎ livré	aTGS;=F
⏎ lo	,=UjMCR
⏎ loan	;WBH]:V
⏎ local	XEOE>XM
⏎ locataire	UYNGII=
⏎ location	]CTD@GX
⏎ logement	R]K>RI7
⏎ lohnsteuer	4=Ea=BV
⏎ loonheff	;=F_=FQ
⏎ loopt	6eWC<F9
⏎ looptijd	AbZA6F8
⏎ lordo	;GJgBG;
⏎ lost	YYSQ8BG
⏎ lot	QDOV[A-
⏎ love	ANW8RJ[
⏎ loyer	VY?1SU>
⏎ lugano	]RLH?MB
⏎ lugar	a=FF?KY
⏎ lunch	G@KMOGa
⏎ luz	FSSSYI=
⏎ läuft	=_MDXC4
⏎ línea	R5G<]E=
⏎ líquido	;8Ek0@J
⏎ m	PF<[:MY
⏎ ma	?4GA;Ml
⏎ maak	qEED6JG
⏎ maart	[=SMM?<
⏎ mahngebühr	hKCM=NE
⏎ mahnkosten	ZI>KXNG
⏎ mahnspesen	cIKMAMH
⏎ mahnung	lKLK2L>
⏎ mail	TS=a?IE
⏎ main	V<HIESZ
⏎ maintenance	c@K>6IW
⏎ make	aNME>KV
⏎ malgré	nC@K@N@
⏎ manager	9LFTSKa
⏎ mano	h>CETE?
⏎ mantenimiento	=TQJYKD
⏎ many	U@NCTAO
⏎ mar	E7GJEFj
⏎ march	N@>a2SO
⏎ marcu	Z<HMF@_
⏎ margaret	hW75J=7
⏎ mars	C?Eg0<@
⏎ marzo	I8=X9Rf
⏎ material	?SKLNaU
⏎ math	=?G=>Ug
⏎ matricola	MaHB8BI
⏎ matricule	RIOFYM?
⏎ matrícula	Oe<<GS3
⏎ maturity	5bKY;DH
⏎ may	V-8S]5Z
⏎ me	i;?<9>S
⏎ mededel	g:AB4D[
⏎ medical	TWI;PIJ
⏎ medicare	KFKa<LW
⏎ mei	GVCa:BK
⏎ member	LMK_9BT
⏎ membership	s[J<"9,
⏎ mensa	e;GHFJK
⏎ mensualité	Xa=OCED
⏎ menu	eQSBA=A
⏎ merci	Y8<R[Q5
⏎ met	7CVHS]V
⏎ meter	eOERA>J
⏎ meterstand	IJ><RCa
⏎ method	5EHJjKZ
⏎ mevr	L5ETPVW
⏎ mevrouw	<@E]WRS
⏎ mi	HKQ6E<c
⏎ miete	MYQ:5@N
⏎ mieter	8_TPMDD
⏎ mietvertrag	M^>S7F7
⏎ mietzeit	SWRLEK=
⏎ mileage	NWJV<KR
⏎ mini	=:SIZLX
⏎ minimum	iSO7CC-
⏎ minut	9GMHDGg
⏎ mise	VLSL@WG
⏎ miss	OFL7_<P
⏎ mitgli	W]UA@D<
⏎ mittwoch	G=D?DGf
⏎ mme	BX9QgK6
⏎ mobile	>@G=9Gn
⏎ mode	8@L9wF1
⏎ model	EVFD7YJ
⏎ moin	T9YFYJ8
⏎ mon	V:H>E<a
⏎ money	a?GLM=K
⏎ monitor	d[DG7E<
⏎ montage	L9?6WRT
⏎ montant	J8?cO7S
⏎ month	XXML4RJ
⏎ monthly	MRZN11]
⏎ monto	Q:=5_GQ
⏎ monture	J;APaC?
⏎ more	YESa?LA
⏎ mortgage	EYD;A=a
⏎ mot	Tb=A88+
⏎ mother's	N:NJJaR
⏎ motivo	.FOYZDb
⏎ motor	;q?@4[.
⏎ move	2KQT4Mc
⏎ moving	a?[NIN?
⏎ mr	FS9TGJ[
⏎ mrs	cPJOG<F
⏎ ms	>MH=W;e
⏎ must	KcE?<V3
⏎ mutuelle	cDI=IJ@
⏎ mwst	w?:=7=O
⏎ my	Y.>89<o
⏎ ménage	dHKEBIC
⏎ möchten	8^YHFM:
⏎ n	7k<?TKD
⏎ na	aOOD;@D
⏎ naam	Kl5@6:F
⏎ nachzahlung	l@>AJC;
⏎ name	&q7GI5W
⏎ named	>NF[JIV
⏎ national	FFMaJHW
⏎ nationality	LnNNNN1
⏎ nd	o<F?G>C
⏎ ne	1SGEgXQ
⏎ net	O*=yB70
⏎ neto	HAGk0<8
⏎ netto	E*8t#3I
⏎ neu	?MYEE^<
⏎ neue	>3TFTUW
⏎ neuer	EJGKQ=a
⏎ new	U-QGFWZ
⏎ next	EVPRI:P
⏎ ni	EJNaHM>
⏎ nicht	8aUUGR<
⏎ niet	HQECb:K
⏎ nieuw	UANC7Da
⏎ nieuwe	JVUE8AY
⏎ nieuwjaarsborrel	>>SAE>c
⏎ nieuwsbrief	?TVLIJR
⏎ night	W9CL5^S
⏎ no	"U-TdSc
⏎ noch	AJR<f=L
⏎ nog	VZA.X;7
⏎ nom	8gHGCP:
⏎ nombre	<S@;?Bd
⏎ nome	NW=KTJT
⏎ nomination	DEAIHJf
⏎ nominee	?_IDDMQ
⏎ non	9[TUVSA
⏎ nonostante	cJIIENJ
⏎ normal	J;EM;V]
⏎ nos	KGIaL>O
⏎ not	PWMU"f1
⏎ nota	BLCaU<E
⏎ note	X,NLRPB
⏎ noth	"5=2|Ig
⏎ notice	XBSCK9a
⏎ notificato	j@JF<GB
⏎ notre	RQQBUF:
⏎ nous	GBKWR5[
⏎ nov	D3AHIQf
⏎ november	b8AR@@S
⏎ novembre	VFSAUJ@
⏎ now	N^G;WC4
⏎ nr	IcIP<HA
⏎ nu	DO=I<a]
⏎ nueva	R<UAaEL
⏎ nuevo	B=IaA[Q
⏎ nulla	:DGClI9
⏎ number	ZaGW4CD
⏎ nummer	5eCAQF@
⏎ numéro	GAKHMMb
⏎ nuovo	N>WICIa
⏎ nur	16A:Uq1
⏎ nº	6eB:GG[
⏎ nächste	BaQD=1O
⏎ nächster	kAUC2DF
⏎ née	X[I@CHM
⏎ o	MaN84;W
⏎ objection	aJNLJOE
⏎ objekt	U<<?ZIN
⏎ objet	LaR<A=[
⏎ oct	<HJU[HP
⏎ october	a:C69Jc
⏎ of	YaFIF3C
⏎ off	:WR>I6a
⏎ offen	rDC?=G4
⏎ offence	d>GOGHJ
⏎ offener	IVNCaJ7
⏎ offer	20<;=qJ
⏎ office	aDH:@C^
⏎ official	F?OHaL[
⏎ offre	E==FFl>
⏎ oggetto	RUFRRR<
⏎ ohne	XNh@/>:
⏎ old	PG;SK=Z
⏎ omschrijv	EOQU^I:
⏎ on	lJ=>EHI
⏎ onderwerp	SOWJPL<
⏎ one	NPW)FbA
⏎ online	[F@HU>R
⏎ only	a<C;9a:
⏎ ons	L=QF[JK
⏎ ontvangen	):?-|@8
⏎ onze	O>UIPIV
⏎ open	0GUB9Wq
⏎ openstaand	+GI?lH^
⏎ opgemaakt	LRE:DTV
⏎ ophalen	FGJXO@Q
⏎ opvang	cEHB>GB
⏎ opzeggen	9IiH2F=
⏎ opzegtermijn	<<bFOHP
⏎ or	R.<@<Fh
⏎ orario	F3Q=6@i
⏎ orchard	FDLG>aW
⏎ order	/G;wCa1
⏎ ordinary	BCLaCTP
⏎ ordine	H6Km1?1
⏎ ore	=9H_XCQ
⏎ original	[JOEWB6
⏎ otherwise	_EXJHE>
⏎ our	W2BBFhV
⏎ out	L4>6V;a
⏎ outstand	^1>SW:,
⏎ over	b?>H?a6
⏎ overdue	]EN?YI/
⏎ overtime	<AFOBH_
⏎ owing	?BLLcFO
⏎ owner	Aa@Q^>6
⏎ p	P8UUN>W
⏎ paar	?9:lIC5
⏎ pacht	[<:?Y@<
⏎ paciente	a5A7NDX
⏎ pack	QOGX<@R
⏎ paga	0:EXmS2
⏎ pagabile	o>@=/C:
⏎ pagada	6;YEkLA
⏎ pagado	9LAYg:+
⏎ pagamento	MDCQ]68
⏎ pagar	YKJ?SF@
⏎ pagato	.LCViA6
⏎ page	;ID>@Ed
⏎ pago	T:QG^>2
⏎ pague	gFEC3QA
⏎ paid	)ORXtA5
⏎ paiement	c?JPDP6
⏎ pakbon	@;Gj5B6
⏎ paper	Z1W9Q=V
⏎ papier	G;?;;:k
⏎ par	WaIZ;D8
⏎ para	P9dO9V@
⏎ parent	P9JATC^
⏎ parish	L>FHF[T
⏎ park	BDC1[Nc
⏎ part	QV=CF0V
⏎ parzelle	Mf<43=B
⏎ pas	QV^8+8S
⏎ pass	=fEAB>E
⏎ passage	^HICU<A
⏎ passenger	U2H=A=c
⏎ passport	cID5?@Q
⏎ passt	T9]R=;O
⏎ passé	TXD85YQ
⏎ past	U;U>:Fa
⏎ pasti	e=GFQF;
⏎ patient	LL>8]CX
⏎ patiënt	T;>GZBH
⏎ patiëntenfactuur	aHLIBKJ
⏎ patron	JXZIYH5
⏎ pay	~0?S";M
⏎ payable	V09gB/2
⏎ paye	@@Ji@I8
⏎ payee	3GLh8CV
⏎ payez	^FGE:[D
⏎ payment	b4>b?L:
⏎ payroll	P>IJZJP
⏎ payé	BME5q<5
⏎ paziente	@NC>d@R
⏎ pedido	F7Do-B,
⏎ penalty	OID3a?P
⏎ pendiente	Q@H:ZH@
⏎ pensioenpremie	>?IVBIV
⏎ pension	1BHd8FS
⏎ pensioner	T?Ja;=K
⏎ pensión	B6AZB=c
⏎ period	5jMM3RY
⏎ periode	a4ROF@;
⏎ periodo	Y6HLSES
⏎ permesso	DfJHGK<
⏎ permit	Um?O5>)
⏎ personal	NaAJRCA
⏎ período	XBIY<JM
⏎ petit	FN_EYG9
⏎ phone	STSA=JV
⏎ photo	[aQ?5>K
⏎ piano	YWD:XD<
⏎ pick	:=AbYNR
⏎ pin	3YF:n88
⏎ pitch	S_UCBH<
⏎ pièc	DfKHFG@
⏎ plac	]>IAVW8
⏎ placa	]XB@IF9
⏎ plan	RMWKP8E
⏎ plann	?PTDFB]
⏎ plaque	X[CT9D4
⏎ plate	T_D?A9G
⏎ plazo	P>S7a@@
⏎ please	MJADO:a
⏎ plot	EgA8Y:@
⏎ plus	<<XQCSU
⏎ poi	6WC:>]Y
⏎ poli	:QW?SAX
⏎ policy	QhBMB@B
⏎ policyholder	K[9BIEP
⏎ polisblad	CaCJDII
⏎ polizia	QUEH;HW
⏎ polizza	LdKB7H>
⏎ pool	R@DCa=T
⏎ pop	W9Fa?8a
⏎ portare	;;@GCKi
⏎ porto	O=EC>Ga
⏎ pose	B>C?ScR
⏎ position	K@GSKNc
⏎ post	.WW<H>b
⏎ posto	9_KA;]=
⏎ pour	T=^9FUL
⏎ practical	?PEEGFa
⏎ pratica	HW@OUX=
⏎ pre	Y=VJBBX
⏎ preaviso	FEcHEH?
⏎ preavviso	H6[F=Ka
⏎ precio	MHZD5TR
⏎ prei	?aG7F:V
⏎ preisgarantie	<ZGG]FA
⏎ premie	GdT@<D9
⏎ premier	S@^B=CP
⏎ premio	MdN?E;1
⏎ premis	DcI@BHK
⏎ premium	Wa--NA@
⏎ prepar	CCJD?aa
⏎ present	SDY=6ST
⏎ prestazione	iBFP5G@
⏎ presupuesto	<;A;GlD
⏎ preventivo	D5;40r3
⏎ previou	f;GNJJJ
⏎ prezzo	NIb>8QK
⏎ pric	E/TFNiE
⏎ price	;LTQ3_W
⏎ prij	@P]L?Y>
⏎ prima	S^R9FH?
⏎ prime	KXVL@TH
⏎ primer	aCE@D@X
⏎ primera	@TDMJaC
⏎ principal	aLV1CAR
⏎ print	HEa>YP;
⏎ prise	KMF<T=W
⏎ private	A^[K@GJ
⏎ prix	RaI=3[2
⏎ priya	7bCZ;?E
⏎ prlv	EFLB8Md
⏎ process	RVLa=H7
⏎ prochain	@SHAR>X
⏎ prochaine	e;O<9AW
⏎ product	/ZY;aG/
⏎ promemoria	8FVF?Cf
⏎ promoción	?;DFEg>
⏎ proprietor	AbIJCLH
⏎ prospetto	UAGD:UX
⏎ prossima	NRWCM=P
⏎ prossimo	:ATaJFM
⏎ prot	USQH=NP
⏎ protection	8bOC;X9
⏎ provider	@@NR>Mb
⏎ provision	g@EJ5HC
⏎ prämie	AiN9-DO
⏎ préavi	CVUKCL@
⏎ prélèvement	b/JSA>Z
⏎ prêt	KR@=]?F
⏎ prórroga	V?aH>F?
⏎ próxima	iVD;@?D
⏎ próximo	>8^j+AI
⏎ ps	VBa_7J0
⏎ puede	R[QU9H6
⏎ pulizia	rAB>2G>
⏎ pupil	bCHBDFO
⏎ purchas	KgEBS?0
⏎ put	LaG<L>O
⏎ può	dG;W7DC
⏎ páguese	kHKC8G@
⏎ période	WRRa6C;
⏎ póliza	SeW@==/
⏎ qty	Y>FU,:Z
⏎ quarter	o:E<5CG
⏎ quarterly	H@Z[VG4
⏎ que	VQLUTE6
⏎ queda	JFH=aCA
⏎ queri	h<DCXG1
⏎ querido	9OQFCG_
⏎ question	IZ=ZTH@
⏎ quittung	,BG7rH@
⏎ quota	JJF7Z;W
⏎ quotation	*>E85{2
⏎ quote	.B>9NmW
⏎ r	Z@6aM;D
⏎ raccomandata	hJFKENJ
⏎ rappel	[?OVLG5
⏎ rata	a/BMPM@
⏎ rate	aVWRC4)
⏎ ratenplan	i?D2AC@
⏎ ray	YQDd/:/
⏎ rd	M@JAUD[
⏎ re	QWZFVF<
⏎ read	THA7H8d
⏎ ready	Y5<PU/O
⏎ real	OGK>MF^
⏎ reason	LT@MNDW
⏎ recargo	jGHF:KC
⏎ receipt	6(BD~2-
⏎ receiv	G8GJk>8
⏎ rechnung	h;<JQ:&
⏎ rechnungsbetrag	^CG<RA;
⏎ rechnungsdatum	V:>9ZB?
⏎ rechtsbehelfsbelehrung	XEEE[M?
⏎ reciba	FJPTaM<
⏎ recibimo	6SG@XMW
⏎ recibo	<2?U[Aa
⏎ recibí	@QEUQFQ
⏎ reconduction	@<kMDKC
⏎ record	?GLb>ES
⏎ recuerde	L=YJWLG
⏎ redevance	[TZG;KD
⏎ reference	URCKWX2
⏎ referencia	NIEY>NY
⏎ refund	)BEw?>;
⏎ refuse	eKNGBM>
⏎ reg	PW@_=?5
⏎ regard	HZMaY@/
⏎ regd	O_NMPM=
⏎ register	4Z:QLE[
⏎ registration	UjAB1;@
⏎ rego	aDGFWB@
⏎ regular	@@YfHM@
⏎ reken	d<?BI>=
⏎ relance	aNMHBJM
⏎ relevé	?7<G^;_
⏎ remain	PWF0YB:
⏎ remboursement	RBGa6G<
⏎ remi	CIN_YC:
⏎ reminder	UPHETJ:
⏎ renew	UgUC67"
⏎ renewal	QaH7D;F
⏎ renouvellement	GTQIA:R
⏎ renovación	4DiABCF
⏎ rent	aKBGG8O
⏎ rental	]C^FBO@
⏎ rente	8Y>X6:W
⏎ repa	[8C8WS<
⏎ repair	V:QC8Ra
⏎ replace	R:HCRa3
⏎ replacement	b>D5Q<W
⏎ reply	G>A=7hO
⏎ report	A*?4P1m
⏎ reprise	U@QAREU
⏎ reserve	QFIGS_>
⏎ resident	DiX=O8@
⏎ respect	MSKYNK>
⏎ responsabilité	UR@G@ZB
⏎ rest	[6>F32^
⏎ resta	[YC:KB?
⏎ restbetrag	a>C5W<;
⏎ reste	U0;%j>4
⏎ restzahlung	P;J6XF@
⏎ result	DJBJ:Nd
⏎ resultado	QWFS=AK
⏎ resumen	RTB:7I]
⏎ retour	(6CgN8^
⏎ retrait	^DI?KEV
⏎ retta	n;<;I<8
⏎ return	BG7KKHh
⏎ review	:KIFCHa
⏎ reçu	9PN@n>1
⏎ ricevuta	:5C.nAP
⏎ rien	?aWBRF=
⏎ rilasciato	<e@>@AL
⏎ rimborso	:HTe>KG
⏎ rinnovo	;IfI8FA
⏎ road	;6I<]Dc
⏎ roam	:<YJlGC
⏎ rogamo	eHF<BFE
⏎ rol	JDHa=DC
⏎ roll	a7a?5PG
⏎ roof	LKUE=@]
⏎ room	IV<6I9[
⏎ round	NSK;Z@M
⏎ route	T@E8A_W
⏎ rs	aFMPHKA
⏎ rue	CS?M=[Z
⏎ runs	9aLD;UO
⏎ rupe	>DOSNGa
⏎ règlement	NAU7a@<
⏎ réf	TTPU:BP
⏎ référence	SFJH=La
⏎ réglé	X<H5UA<
⏎ résiliation	Q;eL>HE
⏎ résultat	7gCB@R?
⏎ rückzahlung	);As=B=
⏎ s	M=Ma>BZ
⏎ safe	PULAaI6
⏎ saint	BEMJ^]<
⏎ sala	G6BCOAi
⏎ salaire	6HJ_5LX
⏎ salario	8RE]:CS
⏎ salary	;>EcBI[
⏎ saldo	B"5<P+~
⏎ sale	83NfHbA
⏎ salle	YMD?6VZ
⏎ saludo	YOaD6J>
⏎ salut	X3[:VAK
⏎ saluti	_;aJAJC
⏎ samen	f:=;U?:
⏎ sans	=BbY/aE
⏎ sanzione	g8IB9IQ
⏎ sat	46K?A[d
⏎ saturday	1=VDWXR
⏎ sauf	iICKBLF
⏎ saving	@U_GGNN
⏎ scade	<iE<]?-
⏎ scadenza	PfJ-M+0
⏎ schade	<O7_TDQ
⏎ schaden	=QBf=H@
⏎ schlussrechnung	UJJX?GD
⏎ school	[2Q9_=F
⏎ schön	R=QAa>C
⏎ se	S-aOWR<
⏎ season	>bVFS@B
⏎ seat	ZVCQ-a?
⏎ second	r=BA=6L
⏎ section	?]BIbK9
⏎ security	NIa^M?5
⏎ see	=FNLXZR
⏎ seen	a[JF>L@
⏎ segundo	m;@9GP6
⏎ seguro	YUPQ-?M
⏎ self	KEJO<N^
⏎ send	Q2DRCJY
⏎ senior	LOLV=UR
⏎ sent	ZKaF;BC
⏎ senza	[WHKEJ@
⏎ september	^NDX4D@
⏎ serial	CtDF<:*
⏎ servic	CKG<2Ei
⏎ service	S^M:Q:E
⏎ servicio	NMRRR@J
⏎ servizio	N5]G^J8
⏎ session	G_@NJ=I
⏎ settle	qEH=5;<
⏎ settlement	d:JMJ?:
⏎ sewerage	dNNJDN>
⏎ señor	SGa<QEG
⏎ shar	=BIY>D]
⏎ sheila	OFML=N^
⏎ shop	>SHD@Eb
⏎ should	DHaUS=P
⏎ show	=[<H)cF
⏎ sie	CNFeEIK
⏎ sig	aO=aA>B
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
⏎ site	BGPVG?_
⏎ six	e>CG9UV
⏎ sneek	[8MU;Z:
⏎ snow	P?IFZEV
⏎ so	72=SX;i
⏎ socio	XTN:ICM
⏎ soep	LFDE9Dd
⏎ soft	YJM>VI>
⏎ sold	>W>JKUT
⏎ solde	F4;DW2f
⏎ sollte	dKQB>IA
⏎ sommation	iCHJAL?
⏎ somme	r?R4<CC
⏎ son	l<L3+9<
⏎ sono	]5XFSFB
⏎ sonst	C@WDCa=
⏎ sorry	<,AbL8c
⏎ sort	jBKD9DP
⏎ sostituzione	QKD>MDZ
⏎ sozialversicherung	@?JbGE@
⏎ special	;=IN_^;
⏎ speed	N<WG]HD
⏎ spend	8fG@7]3
⏎ spese	x@@=IE;
⏎ spett	MIP@LTX
⏎ spring	b7DRAOD
⏎ sr	SOF]KE8
⏎ sra	F5HVOaH
⏎ st	Y7COG?Y
⏎ staat	nG@;6H>
⏎ stamp	]CHM+@a
⏎ stand	Q,A/S5i
⏎ standard	DVXaAO@
⏎ start	0aJDHf5
⏎ state	M9LZFB^
⏎ statement	Y*GNJA[
⏎ station	=KGJAW_
⏎ statu	+]KJrE8
⏎ stay	=g9VSG5
⏎ steuernummer	cEHOJJ@
⏎ still	^AO2QIO
⏎ stop	a7]J9<L
⏎ stoppen	ROYKHI=
⏎ stor	SWEHZH;
⏎ storno	2YI^ZKC
⏎ stornorechnung	)KKIfL[
⏎ street	>QJJGEY
⏎ strip	G;HC7bW
⏎ strom	c@LIEKL
⏎ struggl	cDKHKG?
⏎ student	TXNLXF0
⏎ studio	_9I:TCO
⏎ stuur	cUFE8JG
⏎ su	IUKaG:F
⏎ sub	=^JFCJW
⏎ subject	K@gQ;TK
⏎ subs	bFKHSD<
⏎ subscription	kAJ)H:J
⏎ suite	P6L]RF8
⏎ sum	BXZQV;=
⏎ summe	I:BFm3,
⏎ summer	X=BRHSM
⏎ sun	95@9W^W
⏎ sunday	QBJTVO<
⏎ supplier	4HNZ>Ig
⏎ suspensión	bGNK>MW
⏎ swap	ABaE>EY
⏎ séjour	U@KS;FZ
⏎ t	AJOZY;L
⏎ ta	MR>Aa>:
⏎ tacito	BGaLFLL
⏎ tag	>aEC?UI
⏎ take	V_AM?HD
⏎ taken	@SN<aBR
⏎ taller	F@LGDFa
⏎ tan	DSK?<[a
⏎ targa	_]?@>G8
⏎ tari	a?HTEI<
⏎ tarif	4WbFZD8
⏎ tarifa	=P;EaGY
⏎ tariff	IeAKIA:
⏎ tarjeta	<iG=UC1
⏎ tasa	^XI<CF9
⏎ tassa	k<BB6G;
⏎ tasso	;CG@@@g
⏎ taux	+aM.*4m
⏎ tax	V)?RS7[
⏎ taxe	_EJ.YI7
⏎ taxpayer	j8IJOI;
⏎ te	_DIYHJ4
⏎ tel	>ZNFSIO
⏎ tell	Q_NW)=M
⏎ ten	mTC95>:
⏎ tenancy	FQFTgG*
⏎ tenant	9d7USFK
⏎ tenga	XEKVRM<
⏎ ter	4EQHgKT
⏎ term	OBU=]DG
⏎ terme	LaWBEE5
⏎ termijn	o=:5;=<
⏎ termin	O=G5]AI
⏎ termine	aYV66=G
⏎ terug	S=EJL>Z
⏎ terza	fDGG?ID
⏎ tessera	3qM>GA3
⏎ test	6kB?>;B
⏎ text	39?[7^Z
⏎ th	XQU@6YF
⏎ thank	MDBTa@C
⏎ that	P3R4l<5
⏎ that's	TADbIK=
⏎ the	WEHZG@X
⏎ then	aQ8:JPI
⏎ there	9OAfV9K
⏎ there's	TR9WY@<
⏎ these	4CFVA<j
⏎ they	Cj?D,<H
⏎ third	aaEF@D>
⏎ this	,TJ5_Vd
⏎ three	]E606[U
⏎ thursday	aJGA7Ca
⏎ ti	RLC6IYU
⏎ ticket	.E4EjXD
⏎ tiene	a@G^9BD
⏎ tier	DVPC_M;
⏎ tijdvak	ZBJX=JO
⏎ time	DZTZ>=K
⏎ tip	LJ[FT@O
⏎ tipo	C^C<6C]
⏎ title	>FJH>Je
⏎ titre	UXGFUE>
⏎ titulaire	;q>N7E4
⏎ titular	?eUJ;AO
⏎ to	ZN_X>:>
⏎ toch	<I]JVK=
⏎ todo	?<>FZ[Z
⏎ ton	GOM9d9G
⏎ top	I/?;U6g
⏎ tot	SO:6YOS
⏎ totaal	V1<7bR4
⏎ total	P>ANfY=
⏎ totale	S</AcT@
⏎ toute	iVJF7L;
⏎ town	5JI]?<]
⏎ trabajador	BUJe@K5
⏎ trabajadora	@Z?aBG5
⏎ trade	HW@?;SY
⏎ train	SWKH?HT
⏎ trainer	FaJEGFH
⏎ transaction	EAM@RL]
⏎ transcurrido	aKJKBNI
⏎ transport	VEN?^ED
⏎ trasporto	GED9]a9
⏎ tratta	9f?D;BO
⏎ trattenute	4DHl?E7
⏎ travaux	YBOH@G[
⏎ travel	9UJb@a@
⏎ treasurer	gHFHAHA
⏎ treppenhau	QHJ@VBO
⏎ trip	XgC35=O
⏎ trop	6ECl=D@
⏎ trotz	cIGHDNK
⏎ try	BDJDEh:
⏎ tsh	ZBJA5H_
⏎ ttc	P<K@T6]
⏎ tu	Cna*"DC
⏎ tuesday	cML??YI
⏎ tuin	[WXG7I=
⏎ tuition	c8E(W>H
⏎ tutto	O@OIV_=
⏎ tv	X@CJ8Gd
⏎ tva	f1N=8OP
⏎ tvq	eGGCHLF
⏎ two	IJ7;WD_
⏎ type	8l>D<U6
⏎ término	AYYH@GB
⏎ u	EK@]PNO
⏎ uit	aSBF=BW
⏎ uitbetal	5@?r8@9
⏎ uiterlijk	TBIPOE@
⏎ uiterste	l8a?9>6
⏎ uittreksel	VPWJGL<
⏎ un	<BN]HKa
⏎ und	KKXA=WO
⏎ under	B>RXW>Y
⏎ une	HVTO5JV
⏎ unidad	WWIH@FO
⏎ unit	QLIBcV*
⏎ unles	kIU63@H
⏎ unser	HZG7R>V
⏎ unsere	>8[9b[6
⏎ until	8VBOJ[K
⏎ up	J[BB<MT
⏎ usage	daKH;M@
⏎ use	IM7/I_Q
⏎ usted	SQ7PU>G
⏎ uur	U:@?Q<]
⏎ uw	Y]AW=5M
⏎ vacacion	9?VcDHR
⏎ vaccine	@SJMBGV
⏎ vacuna	LJRF@F^
⏎ valable	6m??5SE
⏎ valeur	LQJ=9>^
⏎ valid	&UEDK^B
⏎ validity	KdMMJK;
⏎ validità	DcCI?F@
⏎ valido	EnBGF>2
⏎ valor	a<P&T8>
⏎ valuation	a:HTTE6
⏎ value	3aDX<>X
⏎ van	:Z3Ma]6
⏎ vanaf	-@QFNUa
⏎ vat	bBMIN?G
⏎ vehicle	BuFFE5;
⏎ vehículo	M^G@WGD
⏎ vence	L]N9Y:2
⏎ vencimiento	Q^F,M3P
⏎ verbale	O2E<QFd
⏎ verbrauch	eB:T:G8
⏎ verbruik	ZHOQEE=
⏎ verlängerung	SaLE8F<
⏎ versamento	PSI0PHX
⏎ versement	K4<YT:Q
⏎ versicherte	Kc@U3F?
⏎ versé	<HKaTJ@
⏎ vertrag	;ZTBTG5
⏎ vertragsbeginn	8bQ:GE<
⏎ vertragsende	3cQOQ?&
⏎ vertragskonto	?a?CZHE
⏎ vervaldag	a9S6R7>
⏎ vervaldatum	TV@2O<P
⏎ vervalt	Xa?4GA;
⏎ verwaltung	aFIF>GU
⏎ verwarnungsgeld	M=E?[DL
⏎ verzekeringnemer	@UaLFLJ
⏎ verzonden	OQW]B@;
⏎ vessel	H]FCaD3
⏎ vet	8Z^KHKA
⏎ veuillez	TPNV>JR
⏎ vi	]:MHC<V
⏎ vidange	hELJ=JB
⏎ viele	;O]D>IU
⏎ vielen	V?GNSQC
⏎ vigencia	VaU<9<=
⏎ vin	8UKC1Hg
⏎ vir	FHMC<Nd
⏎ virement	OBIi2C<
⏎ visa	9[G9i=<
⏎ visit	M<CVS?a
⏎ visita	MQJ=>YX
⏎ visite	cGTJ<KG
⏎ void	'aBNaS8
⏎ voldaan	"=B=~<:
⏎ volgende	a,BKI1W
⏎ vom	<?DMTaK
⏎ von	G4Q4m>V
⏎ voor	IDb7a58
⏎ voorschot	eDBCHBC
⏎ voorschotten	P@H]HGC
⏎ vorauszahlungen	c@E3W><
⏎ vos	OOEM?=a
⏎ votre	G_MWH6I
⏎ voucher	IeB76BN
⏎ vous	OLPRX3K
⏎ vreni	YTOU>K?
⏎ válido	Cj?GG>8
⏎ véhicule	TWOC;DO
⏎ w	=MJBHG_
⏎ walk	SYLCL;N
⏎ want	9OL8Xb=
⏎ ware	@DIO<E_
⏎ warm	_?VF@JO
⏎ warranty	<]IGZCN
⏎ wartung	;i>DNK6
⏎ wartungsvertrag	G_VD=L5
⏎ was	M4IMc6P
⏎ wasser	dC>OEIL
⏎ wastewater	YIJMSN<
⏎ wat	UOQMN@K
⏎ water	a3I/U?Y
⏎ watersysteemheff	XHK?REJ
⏎ we	MJIWV8R
⏎ we'd	TI;R1Ha
⏎ we'll	&%_c]"e
⏎ we're	O<;MVLV
⏎ we've	AD;aaHL
⏎ wed	X?GC?@_
⏎ wedd	_ZJS;?9
⏎ week	GD;JeKB
⏎ weekly	Y;GbED6
⏎ wegen	87XCQGf
⏎ welcome	D@R[APa
⏎ well	A:cN[FI
⏎ wenn	NWWC<DK
⏎ wer	eX>AAHG
⏎ wertstellung	CBDc>CC
⏎ wharf	SN[K?HG
⏎ what	@RSYY;L
⏎ what's	M:aK[LL
⏎ when	;_;_F:Q
⏎ who	HY?I@DY
⏎ why	8BUAdE[
⏎ wie	5PCPfOU
⏎ wien	OEJ:WFU
⏎ wij	IX>CWKR
⏎ wilt	kFXB;E>
⏎ winter	M,@2W_V
⏎ wir	NL,JT4b
⏎ wird	<6L]]:8
⏎ with	L<ITdS<
⏎ withdrawal	[7R8H@Z
⏎ without	eN>@;IR
⏎ wo	98@>>>m
⏎ wordt	+Daac:%
⏎ work	BITBS<b
⏎ worker	>^FX:FH
⏎ would	^NOY<H@
⏎ x	D%H]Y2W
⏎ y	59VMQdM
⏎ you	WE5KY@[
⏎ you'll	:C8lC3U
⏎ you're	aLUO:;Q
⏎ you've	?c9QK@L
⏎ your	PYITH-Z
⏎ za	@6??>Nk
⏎ zaal	NCF@?Ea
⏎ zahlbar	]99ONH6
⏎ zahlen	iFEC@GC
⏎ zahlung	O?CDXJS
⏎ zahlungsart	EEA<dK?
⏎ zahlungsfrist	[AF:RD:
⏎ zahlungsziel	g1@,S:/
⏎ zeitraum	E7;VPA^
⏎ zinsen	V>M;;Ac
⏎ zinssatz	4aF19Dg
⏎ zo	=LABCXa
⏎ zoal	6lDJ?L3
⏎ zona	W_IHDJ?
⏎ zone	?aFC=EQ
⏎ zu	S=CD_9F
⏎ zusammen	N;U<Ua9
⏎ zuzahlung	j>BX2@9
⏎ zwei	aXJG;JB
⏎ zwemmen	aKMF@LF
⏎ zwischen	BcGCBGK
⏎ zzgl	9INFYbI
⏎ ¤	|N+JE9)
⏎ ª	jNH9B?5
⏎ º	H9A>]A[
⏎ à	R[H<V6H
⏎ è	bTEIBKA
⏎ échéance	WfKDC29
⏎ édité	TVQNCI?
⏎ élève	O]EBWG6
⏎ émise	R^H@MG?
⏎ établi	BFKKFaD
⏎ évitez	aNMICJN
⏎ último	hF]>'CG
⏎ überweisung	;<?dL:M
⏎ übrigen	WMaI=LC
⏎ ⏎	HRPEDBr`,
};
