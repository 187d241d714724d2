// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LETTER_TABLE: LearntTable = {
  scale: 0.05552,
  lines: `!	5B9QU~C
! !	VPQV@g"
! .	aLYRC;8
! a	>:Ja;YV
! die	/:EKia5
! if	BR7AA<h
! il	I_XB8D=
! je	BAROa6T
! le	@UTF[HL
! the	a6PPZBC
! to	iRD>A8C
! tu	JUV?8@X
! uw	DaLJFK>
! votre	?ZP^=BC
! we	JPK/A_[
! wir	8[I?Q_7
! your	ObABa97
! ¤	X*9VUFC
! ⏎	7CPUDuE
%	JK;D2~9
% %	IQKH@a>
% .	JiX=4S1
% :	a=HCZE7
% a	RTFYRC7
% and	XeCH;@5
% auf	<3<:@p8
% chf	WUPY1C5
% de	c;S@7^:
% des	<OMe>FB
% en	BOWJIa:
% fino	AAPA>Ac
% gros	?PaAIMU
% is	WNM[@H9
% jusqu'au	6HU:Z>d
% kort	XKWD=[>
% less	=@>DCj8
% mwst	L=V=UXP
% of	UNDY[=0
% off	)=94=~"
% on	E9GB<iL
% p	DpS13D<
% penalty	kLNF;IE
% per	kHONH<3
% skonto	iCF:H2@
% sur	V@@DGh;
% to	F;G>?a[
% until	>?C58;m
% ust	QFJ>Pa<
% ¤	QF>=@Fo
% ⏎	LL8TCj>
.	PU;NWH_
. %	FHILRe?
. .	dMOB>8K
. :	>:WWD;[
. a	MaP9HPH
. ab	0VLOW<Z
. accru	cKLKEKH
. after	HS]W;DB
. ah	MVNKVE=
. al	TU<NE]H
. all	H0SMa]D
. alla	JaM?<F=
. alle	:4X?RE^
. allow	HKKaDHF
. als	hTAE6Y8
. am	DiGK.=I
. an	a7KGH6a
. and	HSXBJ^9
. ander	XDVGQK?
. andernfall	OLcGAK6
. any	TLE/R5^
. anyth	8aUYDID
. april	FPFa86S
. aprè	aAYXD@5
. art	ES[MUL=
. as	lOKBAO8
. ask	^=PJ?YA
. at	Q@GDK^G
. aucun	NF1@jCC
. auf	jJ0CJ?R
. august	ST<?X@S
. auto	Dp?K9E6
. avec	=FGJ_XE
. b	aQLa1><
. bakker	dWHD9JB
. balance	-_K;pE3
. because	X4O>_IW
. bedankt	YEFCS<C
. bei	WCYC<>U
. bel	@cKLHM@
. bent	JRNB4Ga
. betaal	s;>>0IC
. betaalt	eGCIKMO
. bij	_:XJ7LN
. bitte	GBR&X^S
. book	B^??7aM
. both	aGGCIMQ
. box	U;DVHKZ
. brandl	lCAH6IJ
. bring	^"9RM8a
. btw	N>aQRB=
. by	[OB<R6S
. c	O]SV+HE
. c'est	JWA?[QR
. call	FdM:2YI
. can	bL>03;Y
. can't	]7FACHZ
. cancel	RUYC:Q=
. card	;KC>XZO
. cash	m=E:2a2
. castellano	=^FU:HX
. ce	a2I:PT:
. check	W8DWI>Q
. chequ	gILGALF
. chf	a>>VHH<
. chi	aUa>D>(
. choose	BiABA=;
. ci	BC;a/@e
. claim	B5_fCI4
. collect	6;VLdBS
. come	A9ENX,i
. comme	WUaI?>@
. complaint	CGaKYM>
. con	CSFGfL=
. could	w3>083O
. customer	XDVA7Ia
. d	YES>FAT
. da	VOPYJ?2
. daarom	aYC=7Y>
. dal	SQSFSH>
. damit	KXJ?]G5
. danach	OVWH7QD
. danke	6^PJWHK
. das	EXJKV9S
. dat	JMGCaSK
. date	Q1RWMIS
. datum	KFAEbLH
. de	<THJ_>S
. december	VANZAS<
. decorso	V^HMGO@
. del	FG>ZaPG
. den	Ja;NGRS
. dent	dAG=LL<
. deposit	H@KCPG_
. der	@DEIT?h
. des	P;<<Q[Y
. deshalb	_CPS<KE
. despué	;YT8;WO
. deze	RFFOSW>
. dezember	RMNcCK>
. di	JSOG]L6
. dial	@JD^76W
. die	;XM[dM3
. diese	=NLX1Ac
. dit	R.SSJFY
. dlamini	^:UMWJD
. do	A_K5JcD
. doe	IPcH:G@
. don't	-D^YO>a
. dopo	CUc@6GH
. dr	W5U=BBW
. du	KPI_H9=
. due	[>LDX?9
. dès	UBaLDJ@
. e	aOBO%?V
. each	QYDZBL@
. een	XKQP>DS
. ein	RaKKRR+
. eine	Hk=FDDM
. either	4RUKKGa
. el	XHIBdC=
. elle	U>UC[CG
. en	cCS;DCP
. ends	F@FHCe8
. ensuite	KKU?T[7
. er	QR59I@k
. es	EPV+_=N
. este	<GaJXG;
. et	LKT?XCP
. eén	LUIH@]C
. f	Jj9BGG=
. fall	9XSLWM>
. februar	FJU[@XD
. fecha	eIKW3LF
. fees	S9TE_I9
. ferreira	YI@RO=I
. fill	SC?AEDb
. fin	MSVLJL?
. fino	EJZE?LW
. first	^,]RPH@
. free	:/D9[XX
. from	WVTB:2a
. für	VXaJ*BH
. g	K;PZQGO
. gardez	?RLZWK>
. geen	R=T;CNZ
. geht	c3[E?J;
. get	WII=:WW
. give	3T4Ah70
. gli	FFNLaLB
. go	Q=FBZAS
. god	7@IV@f<
. good	O8FJcL;
. graag	hAHD>FD
. gracia	DE=<f=X
. grazie	=ABBfBX
. gst	XHPDOI@
. guest	QPSJXL=
. h	=H<_]@M
. half	rIC81R1
. happy	<F?aV;S
. hasta	<Q>HcCO
. have	LTL<<?^
. hb	aUF>DJD
. he	D8DUHX_
. her	VCI?HK^
. here's	>9VQ_Q<
. het	KKCId<O
. hij	R?ILZNP
. his	1:YCSDb
. hoekstra	KJGaJR3
. hoor	9^QIDK@
. hören	<Y]FDJ3
. i	=IX=JY[
. i'd	jMG:A@A
. i'll	G<Ob:;W
. i'm	LQ6jD6)
. i've	8NRJa4U
. ibarlucea	<XR;IGW
. ich	a=;X?IK
. if	KY]8G?O
. ihre	O@^PUS1
. ik	d:H@VG7
. il	MIGaB<a
. im	RBaFG[<
. in	]0bAOEM
. interest	^GRM3>O
. iqbal	QUTKTK;
. is	g8PL=AF
. ist	ZS5_FF7
. it	Lg9E=2a
. it'll	.PKaX4O
. it's	YNM4@?_
. j	[>N^JJ=
. j'ai	QB?SUIV
. jan	UDSKXE3
. je	HI7XnB+
. juli	T^PM@FG
. juni	WXR?CT:
. just	MPJA>M[
. jänner	YJQN=JO
. k	JYDV@HS
. keep	;;<+acT
. kindly	^W]?=@5
. klachten	=HWFVHX
. kosten	=MC?[H]
. kowalchuk	TR@RXI3
. kowalczyk	TM?[9CO
. l	TPL]HL<
. l'abbonamento	8MKGMH]
. la	LZG?a>I
. laat	6<QB9>g
. las	URXE8HN
. last	d?H8ANR
. late	MCKB?B_
. later	GKaJFDK
. le	ZBMKD=[
. leave	HKYU7:[
. ledna	I@E?cF:
. les	[FWD=FS
. let	;HQD+Mh
. lindqvist	SRE>WCH
. lo	Va6HYH/
. look	QPRa8I9
. los	M=cKIRO
. love	;NOZ@D[
. luego	IPYH?JN
. lunch	@>EEJFk
. maak	oQ>>6F:
. mahnung	lIEI5LF
. mai	GSJ4IQW
. mail	f[M;7E8
. make	l^A6?:2
. me	jC?@4?N
. med	d]C6JG0
. member	c7a=EHJ
. merci	YEP-]9@
. minimum	C;]KRYI
. minut	<LNJKJf
. miss	ZTGEM=K
. moving	N5kOLLD
. mr	W=WDBI]
. mrs	a;AaP<7
. mulhearne	[V<TNC2
. mwst	OUJ@ZA4
. my	Hg925XF
. märz	?PTENNT
. möchten	<ZTFEI6
. n	DXE?_B?
. nach	BXNW;HS
. name	?NIKCCb
. nandakumar	UGM^7B2
. ne	V@PZIN:
. new	GU52da5
. next	@^B+p59
. nicht	PZA^BF6
. niet	=+R49g[
. no	3M(9pS]
. nobody	5YGWa@M
. non	"R9Rgaa
. nos	<AYPUJ[
. not	SKpQ+K4
. noth	%FYa]IK
. nous	LZ5URCT
. november	X4EaGXE
. nr	k:D;=D;
. number	^MLQAE<
. of	X:DPLDX
. offen	VB>[@KJ
. og	O:7]EI^
. ohne	bPOD:L>
. okafor	aeKICG6
. oktober	GaB;VSB
. on	Hf[C3OB
. once	FaP=XC8
. one	B2G5KkP
. only	K;Ka?UW
. onze	5BYZ]LT
. ook	][EG=NI
. op	CXO9V?P
. opzeggen	a>TF?I5
. or	ZFLG=[<
. order	Cc@:<_/
. osei	FRS_>D5
. otherwise	[,f596W
. our	WHE+ca7
. owner	>LPLXOZ
. p	UYID9CT
. paghi	kE@B<DH
. para	M]k=,S)
. park	BHGFKCe
. pas	RI<TaEP
. passé	IPaU@>H
. pay	l-=,"i'
. payment	S<Z:>Aa
. pensez	Lg?E>HH
. per	aYVV,9.
. pero	a]6;=I@
. pick	@]AXDM=
. pls	eKA<H@=
. poi	OgN?18.
. por	ZMTHIL?
. postma	F:A>QCd
. pour	FYa20_6
. precio	E8SJFXX
. pric	F9[ICNZ
. price	>8QH^ZJ
. pued	DH0GXWZ
. puede	gM@BMFJ
. può	O66AMHh
. quartal	RH>TJCU
. question	=APIaIZ
. quien	T=aA7IS
. quote	ZDIB?J[
. r	hOEK:8C
. rate	c@AJPE5
. reed	4OPMmON
. register	H?QLFLb
. renew	3{0D1E)
. renewal	F]VNJM?
. rent	BXYI;IT
. reply	CEQC8aV
. return	W:T:O@d
. ring	OaBN-MU
. rozeboom	SSDGG>V
. rs	aUW5P=0
. s	[K9HKXB
. s'il	OB?^CCO
. same	ELRU7E]
. sans	b^I1?Y,
. scadenza	i9DADD>
. se	RRVS>LE
. security	>PK<Y_6
. see	2-M;lYJ
. send	A1VF=ca
. september	a=PF/AT
. shall	<RGeOF;
. she	?XPBYIS
. shop	@TJBDJa
. should	UeKEIA6
. show	ZfEC5S4
. si	NaPS;EF
. siamo	<SNDHa<
. sie	B2ROa>[
. sign	@XIXJPN
. sin	bOF@>DM
. since	<OHP^GN
. sinon	^SU;AI>
. so	e%08NI^
. son	H^JFZK<
. sonst	PIU?8BY
. sorry	G:QYU/V
. stay	GhMB<D;
. stock	R+PHHZV
. stop	T:@BBS^
. su	CT<@ZF^
. t	Z@<GUXD
. ta	^V66Y;/
. take	QD@T]>H
. tasker	L?aSXJ8
. tax	7ZL_QK@
. te	=K;nY>/
. tell	.VJ1ZNW
. termine	K]WLEM3
. terpstra	L?^DYJC
. text	NQ];;^:
. thank	<2DI^Oa
. that	CdLND]'
. that's	W6C?cVH
. then	BadD<>>
. there	PP9MOQU
. there's	+XOZc9A
. they	PAFSY.X
. they're	XWFGV>;
. this	7aWS]D>
. those	g^E?:C1
. ti	HA^[:H?
. ticket	OHP@]=Q
. tiene	bULH=NC
. to	X?]%6^U
. ton	>4RAa[A
. total	O>H[@FR
. traer	WC;DU>V
. traiga	Za:>CE9
. tranter	B?Z?Ua:
. treasurer	]UJ7V:8
. tu	NV?a<3R
. u	BD7[[DZ
. um	N9_>EEY
. un	aRV>-SE
. una	b=?M[OF
. und	S<T;T=X
. under	WSNMOE9
. une	FYQI<WR
. unit	@eSF?@9
. unles	aB[58CT
. unser	3ENDaaB
. unsere	[HME9Ma
. until	XV=C7_L
. up	aTJJEK@
. use	Pj71*?J
. ust	a@^B@G=
. usted	AF>TeL8
. uw	PQL:ORR
. v	IVH&a:D
. va	b=QLANB
. van	JIZg:E@
. vat	HGG;SVX
. veit	XaTB=JC
. vencimiento	V?MHRJD
. visit	<d@@S=M
. vom	S8M@bE6
. voor	P[EYOL8
. vos	K>PXZM=
. votre	CRCGfAJ
. vous	5XS9_<S
. vraag	^Y?LFM>
. w	9NXE]FK
. want	OfFJC=A
. was	XGAa=GO
. we	aVMNG?H
. we'd	OQ5526h
. we'll	7%Y^eFV
. we're	K=9UT,_
. we've	_:I7aW2
. wear	X8FAC7e
. well	5PHhN?D
. wenn	YLUI8>L
. wer	ZVa;1?<
. what	K?_DZLC
. what's	ZYIUCE9
. whitlock	@QNT[KM
. wie	I>l@GZ8
. wij	8NJeNCQ
. wil	?[XG<H=
. will	_4[XGD5
. wilt	O[K?;PO
. wir	Q>Ka9PU
. with	hAEEDED
. without	AY]??AL
. wolter	XVETHA;
. would	sOQ0/>.
. write	a@XGEHH
. x	B74hH6K
. y	QZQ<>EM
. ya	[;RJWK?
. you	@EGHe/d
. you'd	AKRIA>a
. you'll	/@/dd5I
. you're	AbIOI8M
. you've	V[@]ACB
. your	DX(SkDF
. zahlen	UAF89Ca
. ze	cV<IDME
. zij	PHQ@OHU
. zonder	[Lh?4G/
. zorg	XaG@OM:
. zorgt	HYP>UCB
. zu	WC@B^DJ
. ¤	o.GCUS%
. à	RZd5)6G
. è	a8695Cg
. über	aAM[=MB
. überweisen	h;C;II:
. ⏎	^P@UIIS
:	WOAPT>[
: %	;?Q4:mO
: .	b?HB?DG
: :	A%G":4~
: a	LIGDOEa
: ab	K;G>?[Y
: account	?<aFYNR
: all	4TLXR@W
: am	K6Y0]A[
: and	5:TYBGb
: annual	9@TF_Ma
: apr	BBKEaKU
: april	.CaWH7]
: au	UB>VBHX
: august	6PBD>Li
: avant	Z9GU:@Q
: bank	JZK^EL>
: bis	@gP4<:Q
: biscuit	NeOCRE1
: bitte	DSZH?HW
: bonifico	h?FS:G:
: c	J[A?>Ia
: c'est	BO>IQX^
: chf	RHWJWA.
: d	NXN<Y@A
: dagen	WJETKU5
: dal	eQ[9-7J
: das	CVaN4D@
: date	>]ECQFR
: days	iDaVG7)
: de	_THQ?6M
: dear	8WM>fH:
: dec	a5FM?9U
: december	@Y=]<SP
: dein	TUXEAI<
: del	MaKXOC;
: der	aMVI>N6
: desde	F_BF?GZ
: deux	a>_H?NG
: dhr	>LPKZHU
: die	LAcA3DZ
: domiciliación	9LMFgOE
: dr	DOFV?Ca
: du	/bU;RE[
: due	-?]?kJZ
: días	F4^aKa'
: e	>]J>9FW
: el	>JX>aCO
: en	Z:XHLLO
: enero	[V:[3B>
: er	>UYYNK4
: es	GDI=IIc
: estacionar	dHKGCLG
: eur	[@HUU0<
: euro	dR>?R2:
: f	-cI<OIW
: fam	<Y<3QQa
: familie	8O^XYEI
: favorable	FaGFHE@
: feb	b=N09ZP
: febbraio	VS?@EUL
: februari	WSM^*8D
: february	a8TW3AS
: fino	AZOJJL=
: flat	9]NV;HO
: fr	bIH9<BO
: frau	O^E;0a:
: from	2qAA%A^
: février	U;RKV>O
: g	7lA?XP2
: garage	]TG?QI9
: gb	=dBCTE:
: gennaio	Y5^4@SZ
: giorni	Q6]IBMZ
: h	ESGSK<Y
: hasta	_MUI)V3
: het	VU@JUME
: hi	SG7O[8M
: hora	G_AD9GU
: hr	D7XU?Ia
: hrs	<HVHQDa
: i	>8K^YEU
: if	B9fGaH9
: ihr	;Qc_:D9
: ihre	PDLD]K:
: il	RMQ[@LE
: in	aQH;FAP
: information	@[POYN>
: it	C?UaD]E
: j	IXKMZ;@
: ja	1aZ>aD5
: jan	aW:[:K8
: januari	Q5*]WPL
: january	WGGEL;]
: janvier	TG@@W9H
: je	VRIJ?KY
: jour	_>WMIR@
: jun	DLOJBNa
: june	AjB0DDO
: k	UKHP:CX
: keine	>]8=ODY
: km	FWGaAJ;
: ksh	WZHAZE5
: kwh	YHFFWM6
: l	^MDWAD?
: la	Ga@NSMM
: le	;aFGZ?Q
: lease	MXSIEL<
: lena	JEO:>Ie
: les	F@CFcFI
: los	B=QIXL[
: m	3]B+g<V
: maart	RSX:D;J
: mar	:D@HU_U
: march	3UR-@4p
: marcu	K=aYCHR
: mars	TQSB8HV
: mart	:GNaDLT
: marzo	KYJK<]@
: may	N:E:P8k
: mese	W=UHTLC
: miss	KSIT?DS
: mme	XRKF3PV
: mo	YDTD>CV
: monate	:?g?:BW
: month	?L_DAEX
: mr	BEFOX2a
: mrs	TGRFaT?
: ms	aQ]=@?K
: must	X_MOKM>
: mw	I_<=A^7
: n	J];UY@;
: net	kMOIBNF
: niet	KYNKMH=
: nil	1OJXe@<
: no	^k+R7:T
: non	[R=UP?C
: none	01?;aRh
: not	q^@G/K6
: nous	aVE6PT=
: nov	=?MJXK^
: november	4lCHVG2
: nur	XZLJ<LG
: nuria	fYEE5G;
: obermoser	g:UY8B9
: oct	aYG9LB5
: october	?d@H6?H
: off	=aJIV<;
: on	UaW:'9K
: one	AXSEK^;
: ore	LN@=;Ed
: oui	<[ZJaGB
: owner	OHIT[E@
: p	DJaa+;V
: page	=FNBEJd
: paid	AGN<aMQ
: passport	FLLD=Mb
: payment	iAL<0CT
: payroll	?PGNaJ>
: please	a=:=[BK
: pln	c=CDRL9
: plus	9JNaM?=
: pm	GBa1_)P
: r	X;AVP1N
: re	B3ROnE/
: rechnung	ZB=BYF?
: recibo	dGBIMND
: remedio	@YZCTIF
: rs	XU<ZM>5
: samstag	U9:CAYZ
: saturday	V9>?c5I
: se	@P>7TA[
: see	_UK=PE>
: september	?aG9?CY
: si	NNZG;FS
: sie	SJ9aWI<
: smt	KBFQDKa
: sparer	@QG=XC]
: su	a@>0VaI
: t	<X[OU>G
: tage	bI@Y5:N
: tan	VQJQ@MT
: ten	GIDBc?J
: th	[aIDYH1
: the	e[Q8A9C
: tischlerei	MED:KE]
: to	V]DKH?C
: troi	J?UCOJa
: tu	VaU:5B7
: tuesday	Y<ICC;]
: two	T?AAM@]
: u	LN9YUW9
: uhr	R8?6+Ju
: unit	XSQKQH9
: uur	X<AX=GY
: uw	7OdRNEB
: votre	AV_>MWI
: vous	-OJZaCT
: we	.^dPANA
: we'll	9KZFaK@
: with	FDIDEEa
: x	^4BJM=R
: y	A;GD=Gk
: you	=S>@RZW
: your	<cMA^M8
: ¤	SMBda-2
: à	]AP;D9X
: ⏎	DS?NO>j
;	MN]PX<D
; a	[@_MBM:
; after	TJXT;AP
; despué	<SKe<E=
; el	3K[HXIQ
; es	FJeI?ME
; if	FdUVAK1
; il	aRLVAM=
; it	C;Pg;@L
; la	iOJ<GI5
; le	LS:AaD;
; no	WOED@K_
; otherwise	]KaBFB5
; se	G7l]>M;
; si	NaEJSM=
; the	M_MJa<"
; u	5cKJIIV
; we	J3aCXGU
; you	ND=WaEK
?	ZAk43bE
? ask	^RMATF=
? bel	[]=?<TQ
? call	N*fOH?U
? cancel	?[[C<67
? dan	T[K1?SQ
? dann	2P_;WX9
? even	RM]JAJ<
? geef	MCOa<IB
? if	[VUJDJ=
? la	f_:E;H>
? laat	5PZYMDA
? le	T[RE>LF
? let	7Q_ADBR
? meld	CSfLFB<
? no	2Hf:ZZI
? reply	MFTCV@O
? ring	K[OCXC<
? send	b=GJY=<
? stuur	HSF>NE^
? switch	6UbF:;R
? tell	IB^CY?Q
? thank	hJMK6FE
? the	aT@D;QH
? then	JLNF]@P
? un	4PbHWC3
? we	_;M>4^G
? we'll	W_HG=N;
? yes	:XOFEWL
? your	AfMIKA8
? zeg	>9mICJ>
? zet	?AfLFKK
? ¤	PGIJZX@
? ⏎	E2I0@~I
a %	aAID:]:
a .	EdDMW<G
a :	EJQ=L5b
a bill	1@JXH_c
a bit	MFGWN?Y
a c	YN8QR8@
a call	]bT;8;0
a car	OSEaMD8
a card	w888#<_
a cargo	QOT9XB<
a carico	G5J8fAJ
a casa	QKH[9[<
a case	=8F>@m8
a cent	<VRIaB>
a certificate	IAKDVJb
a chara	PgEV<B.
a charge	_>eA;FD
a check	QH6kABA
a cheque	SL@o&7+
a chi	K@SF@b;
a claim	H]X1R<G
a close	MdKGJC;
a cobrar	9;HdVD>
a collection	lFKGBM=
a computer	@ZOHaH9
a copy	UHTV0NT
a courtesy	<>[@WWS
a credit	<ZGXXA-
a cuenta	aFH7LDA
a current	Bq?MHK7
a different	GP[<ZGM
a direct	RCL?[G6
a disposizione	=YJN<DX
a domicilio	WUMZ?K;
a due	CSLGaM@
a días	aUMJ=MI
a euro	6FTSV[:
a febbraio	IIaKDKE
a fee	@bB@<QR
a few	OPV<TMI
a final	R_GT5L9
a finger	Z0]C[D7
a first	CFGa?BQ
a fixed	V^RHBK9
a form	UNGY=KS
a fortnight	VXR5U9E
a free	MV9=Q^:
a fresh	9fD7IBQ
a friend	8J??bd5
a full	AWI8AQ]
a further	GPl@TE*
a gap	]D<K^F8
a giorni	e@UA<D<
a glance	@X[JDIK
a good	^7ZW?;L
a grace	J<dLFMB
a h	JMTZ9FS
a head	bEB9RZ6
a ingresar	mJL::DE
a la	aBUPHCD
a las	XGNJC=W
a late	UaKHMF=
a list	HCM@JMc
a little	;KCQ5aX
a look	3^>@WPI
a los	I5ANYBe
a m	EZK?WEP
a mano	LZL@>GO
a medical	:bJD[F>
a member	Z@OUGMO
a meno	S4gG8J9
a metà	XRBA;=_
a mezzo	L>fLFNE
a month	/_aIMP<
a month's	A7DJ@Gf
a más	e1Xa"=0
a name	7@JFFVc
a new	EsR6%6K
a nombre	[[MH;J?
a notice	cXEKHLD
a nuestro	fEXF;J>
a pagar	l/D5MAA
a pagare	gLK?DIG
a paid	9RcFYHB
a partire	?aPHCLP
a pasar	fGDI<MJ
a payment	X4D=VBX
a penalty	lXQB4=2
a penny	RaPDB9;
a percibir	<@I[?FS
a photo	MHG>@?d
a place	i=744,a
a plan	TRZHAO8
a plazo	4_@=6?c
a posto	)?AGsI;
a prepayment	l<KFE?:
a presto	Ka@F<VT
a quarter	EAQJPa?
a questa	=UZY:E?
a quick	;fUE?@B
a quiet	bFIGGW7
a r	R:XURH@
a rate	kFL8AGB
a read	YCIA^K;
a refund	9GD,eZV
a reminder	IZB=RGT
a restrict	bKLLJND
a review	^UEC6@Q
a s	k@R?K??
a saldare	hLIC=IE
a saldo	HCI?cG=
a second	[EAN3aL
a service	>OZHDKU
a short	=OHYE@Z
a sign	]<ODD>Z
a single	9c8S^NA
a small	eW?87J?
a special	YWDPAD<
a student	THED<G_
a su	*ZWaO>J
a summon	fIKK>IB
a sunday	[CDAZK?
a suo	EAEhIAM
a tax	N=KDBaX
a tempo	IW8DUHX
a term	IJbJFJG
a thing	8UTTRIF
a ticket	aWJHA@D
a tiempo	P5CC^HZ
a time	I@]HHFZ
a todo	U?;^KFH
a travé	F@WGKMa
a tu	=:a@UDY
a tutti	V3W<8NY
a u	aCOENGI
a un	?XQUHFJ
a usted	PEaKELF
a voce	=N_KGKP
a vroom	R@IBNWT
a wait	GYTZIJ:
a warrant	jBJE:@G
a week	DF<^OIS
a year	&Po8TP=
a zone	W?EE]D:
a ¤	:>UPJ]U
a été	R4.aVAW
a ⏎	?MDPH@d
aalst ⏎	VTIFKW<
aan	TQNa?MC
aan .	WVEE9IQ
aan :	EGRPLa?
aan bij	PLD^>H<
aan de	TFH(UCZ
aan euro	EVUKEL?
aan het	WMC<YCI
aan huis	[FG@5F_
aan je	ABAbUIE
aan ons	X9QLQBM
aan u	=HKg:HG
aan vast	D0^A;aU
aanbetal	aGEQ7D?
aangetekend	ZQPF9KJ
aangetekend ⏎	cKBLFNA
aangetekende	OLZLPL>
aangetekende brief	aOQMCM@
aangifte	L@ZSVG<
aankomst	@@ABXDd
aankondig	aFIFNK@
aankoop	8[E<Y[7
aanman	Q<?BdJ9
aanman ⏎	dHIN<OM
aannemer	EACFCFg
aanslag	P9FL^95
aanslag inkomstenbelast	UIKa5GF
aanslagbiljet	_A@QLE>
aanslagnummer ⏎	aHIO?GE
aansluit	OD=DaM>
aanvraag	aMCR5<[
aanwezig	46DT??h
aanwezig :	8;@>B@k
ab	KJJ>GTZ
ab .	BJ[F;>b
ab :	%U=5i<V
ab dem	EaQIF@U
ab erhalt	gKBHBLB
ab februar	d;?HZB5
ab uhr	;+@R1Vg
ab ¤	33V1Km-
ab ⏎	YW3ME6C
abajo	kEJF;K@
abara	EQNW4DX
abbey	L@CTFG]
abbiamo	HA8S[?a
abbiamo ricevuto	B:8A[I_
abbonamento	7cX1MZ"
abbonamento annuale	:Z]EAC>
abbonato	V7O>V@R
abbraccio	E2W9M@^
abbuchen	gCWD3IC
abbuchen .	fDYF6KE
abbuchung	aCZ6I??
abbuchung :	NUO@UIC
abbuchung ⏎	_KOIBH=
abend	]=SZ;JD
aber	d:YDX:=
aber nicht	;eJMBLB
abernathy	]P@@QEN
abernethy	P=^b8E@
abernethy ⏎	PB]Z?ID
abfallwirtschaft	X=G>X@M
abgeben	YRF<1>U
abgebucht	+IT3mBU
abgebucht .	)2E7lG^
abgegeben	70>S:>i
abgeholt	RT@9R;O
abgeholt ⏎	RU@;O;Q
abgelaufen	Z7ABXHV
abgelesen	S=2<eHK
abgerechnet	g09V893
abgeschlossen	*R^BkJ7
abgestellt	A>FHFHf
abholung	5MLaYBH
ablauf	JbL@I??
ablauf .	9ZeG?J5
ablauf :	EgAJFN=
ablauf der	S<QJ?M]
ablauf des	YR>LIGR
ablauf uhr	BeMHFG4
able	Xc;O1O8
able to	Xc;O1O8
ablesung	D:Q]GFY
abn	NKUNYH8
abn ⏎	NKUNYH8
abo	RT[NIC-
abo bis	J@cNMNC
abogada	dBBLCOV
abogado	^AOJ@NY
abona	V543l?2
abonada	<]X>ZI7
abonada el	@a@EUJ>
abonado	=fFURA,
abonado :	Da<RNMA
abonado ⏎	DTOSaJ@
abonar	];?-R[4
abonaremo	9?Pl5E=
abonará	:GF^9<[
abone	lEDA3JT
abone el	dJKIBNK
abonnement	7pa)D55
abonnement est	?N[KTFM
abonnement loopt	LUPLUN?
abonnement op	B7fI=HC
abonnement se	>aNJCJ?
abonnement ¤	aH@CKKF
abonnement ⏎	IYZG:J5
abonné	UMg9;FE
abonnée	AS]LFL?
abono	R_Ja(1P
abono en	[DLb9I>
abono joven	?m6CDB8
about	"Y@PX?m
about .	Z<JO@YT
about a	=aSW>>I
about february	3@J>e@[
about it	b>BUGBI
about march	<@ZYDXQ
about our	iFKAIM8
about ten	M<OHHFf
about the	)CGdI6f
about to	.]QV76O
about two	CY<BC@_
about your	<pSPL:"
about ¤	@Y9?@Ka
above	cVD%CXD
above .	dDTE>JP
above the	ZDC8<WU
abr	C<E?9aR
abrazo	7RP:Y7]
abrazo ⏎	;OPDbEN
abrechnung	YG4]G><
abrechnungszeitraum	SB9YYK;
abreise	=HKCaGS
abril .	TUWMKM9
abril de	JZLJ>AX
abrimo	?KFKLaR
abroad	8a_V>T>
absagen	7<RVBJc
abschaltung	eEIF=KH
abschlag	W8E-dE7
abschlag beträgt	bFBGIMC
abschlagsplan	9JL@jIJ
abschläge	L;F]Q?I
abschläge ¤	SF<VQI@
abschnitt	DFC::=g
absent	U6W:AXR
abteilung	TX=GAEP
abzug	mDKJ,=P
abzug bis	jKJE;GG
ac	[=L=DEg
acaba	:fP8S9+
acaba el	=aY:891
acacia	6OVU4ZL
academia	[8=VWW3
academic	K6=X;Ad
academic year	N:=Y=FT
academy	YPCX;?H
acc	b;D9T>B
accept	F"XfcS=
accept .	QJX];H>
accept a	HE^ZBI?
accept by	;ILU?bL
accept it	T;ENJ>^
accept that	@GLaaL>
accept this	:IG@RaV
accept your	=;AacG<
accept ¤	iGKD?CD
accept ⏎	IDKZVD>
acceptance	=;I_G^M
accepté	WRB:NDS
acces	LnD;O64
acces to	XUTCWJ=
acceso	Z]ND9H9
accolta	P<D^PI;
acconti	fBF9LJ;
acconto	X9?BYA7
acconto versato	SKM@UKC
accord	BCCC8b[
accordé	QWCa@M?
account	N0E_g>F
account .	=^B^^(3
account :	H8J[XAL
account and	5?SOaaL
account are	?XU]8@E
account as	[8CaHJG
account at	CV=K9Ib
account balance	4@J%sEF
account before	ZLWB9W:
account by	aA3r>+"
account clos	F>JVaG?
account ending	K=W[NGK
account for	aNS-T;G
account goes	iBM>@L>
account holder	a9K@7Gb
account in	HFJKX]:
account is	M-7HoM:
account number	TNF/"Hn
account of	C<K0[>a
account on	E2DVmJ6
account ref	eJNK?IG
account statement	@EHD<Kj
account that	B]@^@I>
account to	n:F?7C<
account up	fEFRGK@
account we	A?>_TNU
account with	Z=M9TJL
account within	IJL[PL?
account ¤	kGJP<E/
account ⏎	S?RD:4l
accountant	YWL:HF_
accreditata	7IJfUKH
accreditato	6@Dj<JH
accredito	0=Bj/BP
accru	[AIQ7EP
acct	a3:>a;,
acct ⏎	bFHLKDB
accu	T^G<N?;
accuson	BCPEcM?
accuson réception	BCPEcM?
accè	HS[ATE:
aceite	J<A=QE^
acequia	aG]G8JC
ach	;<dQ<K^
achat	WZF6MS5
achebe	RRRKW;D
achebe ⏎	V<J>XEY
acheté	<aJ@:X=
acheté le	FbHIDEG
achetée	7b<J:a6
achieng	a?F>EYG
achille	:IQF_FY
acht	KTHN]V9
acht weken	=ZKTZGI
acht wochen	URHLaL9
achter	KL=6aWI
achter de	HVGAS[6
achterberg	IhCEIQ0
achterberg ⏎	JbHONA;
achterkant	:T>B^FV
achterstand	X^BG9NG
acknowledgement	=KL<aLb
acompt	R>=SYB>
acompte	a9;a8L:
acompte de	QGHY3VB
acompte reçu	aJLU4LF
acorn	R7APT:V
acorn nursery	@?F;aD_
acqua	YRI=GGX
acquedotto	B?CeN?T
acquedotto del	KGIdFD:
acquisto	[^D/5?]
acquitter	wCE@0G?
acquittée	*ZA3uA;
acre	YgF<;G9
acros	W9G>;aS
act .	U<IK^NI
act for	J;K=;_]
acta	@5B?WEg
acta de	=>HFWKa
acte	RLCV=VM
actif	T]PC=HG
action	A0@a]F]
action is	>F@AVIa
action need	:HLaUHC
action ⏎	=ELRBMc
activa	8L[D[IQ
active	]dF=FB/
activity	E@C<FQ^
activo	=]JIaMJ
activé	G3fGY@E
actual	Q>mR,DM
actual :	I<eJFLD
actual ¤	a?DICNV
actual ⏎	a>VJ>Ka
actuel	D?aKGIY
actuelle	??aJ@KX
acuerdo	H?PO^JH
ad	M^J:GKO
ad adempiere	dJGJFNI
ada	Jf?E4HO
ada lovelace	@iAH7LB
add	sE>;0_:
add a	H>GT?aG
add ¤	e@A?L[8
addebitata	;=iJYME
addebitato	/WEOgHA
addebiteremo	>FhJGF?
addebiti	7J;BZHX
addebito	7-a5u?5
addebito diretto	L<BBaID
addebito il	>>dHQIF
addebito in	HJUAcF9
added	f>UW:AA
added .	fJMI=IF
added to	dC]S7H:
addition	IGM@IMc
additional	aAB9WC@
addres	,a2KI[^
addres .	<IFLaHU
addres :	SCGBMJa
adempiere	dJGJFNI
adesso	[?dC@M=
adeudo	aKJIOMA
adeyemi	DKFOdPH
adeyemi ⏎	?PKDbKN
adhérent	POOMST6
adhésion	@QaHSL<
adicional	_?SMROA
adicional .	Z@TNVOC
adjust	7,Jac<R
adjustment	F=QKaGM
adjustment ⏎	@JXJ[OU
adm	UHML]L>
admin	bA?NME?
administración	S4L4cDJ
administración :	DIDKeLN
administración de	NCZ@MKW
administratie	WVK=RF6
administratiekosten	QII=YLE
administration	NEO;6Wb
administrator	REPa9FE
admission	Y*;8WN]
admit	Ta@<97M
admitt	D9HDZ>_
adre	WXL>5FP
adresse	U@XBZG=
adresser	H?aGEJN
adriatica	8EHU]IZ
adult	9i2]PK=
adult ⏎	6UHQXSO
advance	ZMa^?35
advance .	MFeKEL?
advance and	T>a[KM@
advance on	CcFEXJ8
advice	/QHx-:=
advice ⏎	%LLw+?G
advise	HaI?<HF
aert	BH;Oa>M
aert ⏎	EK<4_?P
aeschlimann	aRUB9M7
af	9aN2].N
af .	MTO*T8U
af op	;g@;X>C
af te	b7P>TD;
af van	2ZQ6ZJ<
af ⏎	7R8=3Ab
afbetalingsplan	dFDNEOJ
afdel	9NZRaJ:
affect	A97<>Cs
affect .	87D?BHo
affitto	fDN>1CI
afgegeven	DaFALCG
afgelopen	LaOP=I=
afgeschreven	a?ICAIP
afgeschreven .	bCFE4LT
afgesloten	[@=BLD]
afgesproken	IfHL:L7
afloop	SZTM@KE
afraid	?]a]7H3
afreken	K<GW[F4
african	ZKKS?NL
afschrijv	);f>cAI
afschrijven	d;=<WF<
afschrijven .	_=?>XF=
afsluit	^DJFRJ;
afspraak	:ZGFVDR
after	baJ88NG
after .	KPD<HR]
after april	KaTA;;S
after days	C6aaCIL
after december	WNIV>a1
after due	iJMC=NC
after easter	LTZJRG8
after february	Da?>?WV
after it	aSIF@ME
after january	JJA7GfA
after march	__63NU<
after that	Lg[;*@N
after the	T<YLNKP
after this	YHX>MQA
after which	PaJCQI;
after year	9^JE8ZO
after you	U@aJOE4
after your	]QCSI<M
after ⏎	J^@>VY)
afternoon	FTF6P9a
afterward	RSM:6DW
afterward .	a>:>?<d
afvalstoffenheff	IDE8cFA
ag	T=EAVFZ
ag ⏎	QM;M]PJ
again	SSH9P1a
again .	Pa[RK@8
again before	8aLC[KI
again by	7=>VTGg
again for	QR]FAH>
again from	:9I=9Sj
again on	PXD:GHX
against the	4XUGGMa
age	B?I7FTm
agence de	K?][EZ>
agence du	;FS8Q>a
agencia	e>4[7CH
agencia tributaria	BKLdDK?
agency	PHCTQ6U
agency .	fEIEPL7
agency ⏎	JPHWS:K
agenda :	_XQLBL:
agent	NDFTNc4
agentur	@JQIMNa
agenzia	fCITFC3
agenzia delle	SGGb9KA
agenzia di	O?YDXKH
aggiornamento	@aD@>FS
agm	bBIGA9S
agm on	aP:NR@I
ago	@bUEA;?
agosto .	LChOKO>
agosto ⏎	;bFF@FQ
agre	QQ6d3%U
agre .	-H@TQAf
agre to	FZIJP?T
agree	bE<LJOJ
agreement	8iY<H2P
agreement .	^G[GFM@
agreement come	;fRG?K:
agreement has	E>aC_OE
agreement is	GYW=aJ2
agreement sign	9SEG?F_
agreement ⏎	?eH,24[
agréer madame	>SJITNY
agua	B3JgU;E
agua del	;KGhHIC
ah y	KSZGHC9
ahead	KFW;UFV
ahead .	:MWOVGU
ahead of	F4a<]E[
ahmed	C_DKDZ4
ahora	X9O@WJT
ahorro	?ZFY0CX
ahí	MVQAWB7
ai	GFQ?X>X
ai genitori	a=PERJ>
ai sensi	TIUL>MX
aid	@b:@ZIJ
aid at	JnKKIC/
aide	>CFh6SP
aids	B_IEOV=
ailleur	@aNMLJC
ainsi	L:_MHWD
air	SRB8KLT
aircon	aXTH@K?
aire	F5N9YAa
airport	=LGIgGE
akela	dB<:Q=M
akkoord	NA>BXE[
akte	C]F<bG>
aktenzeichen	?@EaQDT
aktenzeichen ⏎	HBJ]OD9
aktiv	@aXA@@A
al %	JHKA<bF
al .	C7IaLXW
al :	]KJG4Ja
al aprile	^^HH;D7
al año	@=^A=HX
al banco	XVOAQF=
al betaald	cZ<O9LA
al cliente	RS^E<KK
al cobro	>fT@FL8
al correo	N:eGHL>
al corriente	K8>AMDa
al de	NV>M3aT
al dicembre	=9GPTAd
al día	VC;AQJ]
al een	DAPJaLH
al febbraio	FXQ1)aO
al gennaio	JQGI@/a
al giorno	;bSHCKD
al giugno	GZLEaE0
al luglio	BbKGDI9
al maggio	8FaD<GX
al marzo	LLY>LKP
al mes	1eSO53E
al mese	,Lb^.W&
al numero	3>VGdF3
al per	[>E::C^
al più	J.Ta@BR
al ¤	>=?8G<i
al ⏎	ZZHE-+_
alan	BQDW>F]
alarm	AjP-J2C
alarm monitor	IWRGHK;
alarm ⏎	AKVB=A]
alba	=WRJBIY
albacete	SSJU@X<
albert	VLDD]K>
alcun	4YG:RG^
alcuna	;[BRPMZ
alder	eUJ</<T
aldou	^KYQ;@@
alert	?CGFWd<
algemene	XLOY=DJ
alguien	R5Pa8KT
alguna	;9_LZNT
all	+EBSa]W
all .	HI?M?/i
all at	[VJSW3,
all day	<RJHC@a
all in	V>]FATJ
all member	H?H<VG_
all of	?.TXTC^
all paid	3W@^R:@
all set	E9L>@If
all staff	8^<_;CJ
all the	TLMRQQ=
all your	FJ;/dYB
all'ufficio	T=XHEIX
alla	Cf<LF4Y
alla scadenza	4aKKcMB
alle	@7P6OSn
alle .	DWO8.8f
alle gute	>=J[:Fa
alle in	@>GIXF^
alle ore	DKID>Gb
alle stesse	HAhMJL=
alleen	7>L6WUa
allegata	k:VG5KC
allegata .	eFCL>NG
allegati	gDI?>LE
allegato	y<@<3DJ
allegato .	iMEKAJK
allein	CaKLHK;
allemaal	ZNEH@IW
allen	e7[?DH@
aller	=Qd:?KR
allgemeine	@LAB[GX
allo	RK<7P?[
allo sportello	JML<SHY
allocataire	TSAO:FU
allocation	:MG_;IV
allora	;aNJALJ
allotment	MZ_II8E
allotment plot	WE^GJJ:
allotment ⏎	@^OZ,BS
allow	F_=dA5H
allow until	<ALj9D?
allowance	DMOqC=%
allowance ⏎	LAK_WF9
allée	HXHaJK<
almacén	LCMLV?W
almenara	5XG?gG@
almendro	^=KG4H^
almendro ⏎	X@OJAKW
almeno	I9nJIJK
almeno giorni	HKaNFMF
almost	4p:7]?4
aloi	aRQ>2CM
along	OgPW0J+
along with	MaM]9I8
alor	]ZW<7B3
alpina	MMV?;Ga
alquiler	VFT6IEX
alquiler del	gRBFAKB
alquiler ⏎	[THBNJ?
already	F7;TWS^
already .	EQM@aTN
already paid	aSFQ6EI
als de	S:TWPK<
als gegenstandslo	WED>aGD
als je	8I[B<ZN
als tage	WCK^>OE
als u	A]gQ7A)
also	rIWNH1*
also bis	ZaQ;<>1
also nicht	IO7^YMG
alt	8<C4n?:
alta	E_GL>IT
alta ⏎	LV8[NBK
altdorf	]IPSMH=
alten	1DTB?>e
alter	DQH=QIa
altijd	O'Z>3Bb
altiplano	EBYUXL>
alto	X>ALFJ[
altogether	j;XG:D<
altri	DK^IT9H
altri dodici	F=iNLM@
altri mesi	9Y_D9A9
altrimenti	]JO9PR=
altrimenti il	SO?@QZO
altro	;G_J^BE
altro .	9;FSaKZ
altro anno	=1wI;J8
alumna	JINWX=A
alumna :	XDFAVE;
alumno	n;J8CCB
alumno :	U?HBWHQ
alway	HI[VA7Y
alway .	M0aSHA[
am	>R:QOAj
am :	>hFNE8C
am and	9AR;>Ao
am anger	OEFEFEa
am auf	DBHd?JC
am aus	K_DZ>F>
am b	=hIAGJ6
am bei	CTRFbMC
am dienstag	99UBC[Y
am donnerstag	=SUKELR
am ein	DCB=ZG^
am in	@<XIJLd
am ist	A7V?]JV
am markt	GPXD[@F
am mühlbach	WGJJ@N[
am on	B]<7IYT
am pleas	>SMRNHX
am pm	OIJg:8B
am samstag	UEY@U:J
am schalter	aBKB;FV
am see	IUP=^G7
am seine	IaFKHM@
am tag	:bZFDH9
am to	E1?G7Mp
am um	aM6M-CS
am und	aSOH?LE
am von	4,I2oGa
am ¤	N@J6a@]
am ⏎	H]:@RCT
amalgamat	W<D6a8N
ambulatorio	a/66E<a
amend	<?dDDK[
amende	FEUCX^9
amende forfaitaire	eHHJGIA
amende minorée	fIFJHFA
america	@]KCJWJ
america ⏎	KaMNML=
amica	SS?YQF;
amici	5aPE@WQ
amis	X9SYHA=
amm	^FFG=IU
amministratore	SCQA?G]
amministrazione	G?YE]L@
amount	GAIkWA;
amount .	aLLU@NB
amount :	3SZ[L<X
amount by	qAKR3D>
amount due	OBFaLB@
amount is	;>Ga_H3
amount overdue	eNMJCLJ
amount owing	ZLM=OL?
amount payable	XaKPCI.
amount receiv	3IM<nJ@
amount rs	WYKJNI<
amount will	9GIXeJ:
amount you	GIO:bLK
amount ¤	E?CaV:M
amount ⏎	b2?Y?LM
amparo	1a6WZAL
amrani	U[XT6H<
amrani ⏎	YYRI>KD
amt	bIQX'V/
amt für	NSB_7>6
amtsgericht	a@HRNEG
an .	FHZYZ8@
an account	T[;;;[>
an alle	aYK:45K
an au	C?IKbNG
an das	H<YTZH8
an dem	T3ZRJHT
an den	H4AK[Fa
an der	QXD=M5Q
an die	YV@<V9R
an dies	:DGHIcS
an email	D>aNMMS
an end	JZPLH7M
an engineer	CRVHE@X
an entry	K<NMMMa
an envelope	cKH]DG2
an hour	:<=R5]d
an ihrem	<g:W<F2
an initial	eHNFGMI
an invoice	O<F@KaK
an offence	EgNJCCG
an sie	7>Mj>C<
an uns	UYCDXD9
an ⏎	M:bENT9
analisi	@BNFYH^
anbei	bEM<IEE
anche	@ZbBGMF
anche per	=4hB@GM
ancien	BRFA8Hd
ancora	hEBAY<:
ancora fino	A9HJfI<
and .	U/QRG<X
and addres	G>MEGHh
and after	?]XEE]6
and again	K;R>a?N
and all	?DPZ_7D
and am	DGQ??Ef
and any	]I>YOH@
and april	]>@@/SX
and are	[NWPSD<
and as	?]]MAM:
and back	J=H>SYU
and benefit	<FHLJIa
and bring	CaOE4:Z
and by	Q^IJET?
and can	X9DC?Gj
and collect	<0ZDaMT
and come	_BC7T>S
and content	>@W[ZK9
and cost	K=[UR=L
and december	O-KHO7j
and don't	[3LGVV5
and ends	:f1EXDS
and february	#@:5Uaf
and final	TSCQVB=
and for	7X:FTH_
and get	5>@+4uI
and go	]=NB]J9
and has	f?SB=IP
and have	bV5G5SJ
and i	aCOa6<J
and i'd	AYYY=GG
and i'll	V.IgMX.
and i'm	mID>AF9
and if	Y5[@^<6
and includ	X^e08@+
and insurance	:VFECXY
and interest	f]Q57E2
and is	e>jT%8M
and it	X?LLUIP
and it'll	CGZRD_:
and it's	QbTQ8F4
and jan	cEM;6^?
and january	F->L1Vg
and june	83bFeL7
and keep	ILWE?a9
and last	Ed<G@ML
and let	9_LZKFH
and look	X>SHHYI
and mail	RcEC;HF
and march	82O*SSu
and may	Y9WB@_G
and mr	aUC049M
and mrs	?Z?OWRI
and must	IUGZIZ4
and need	Y2R6:@h
and never	kULC5I?
and no	NdF2QS<
and not	T[O593R
and noth	V@>Ua=L
and november	Q7GUWCT
and on	M?=a:>a
and only	H;Q[ZAS
and open	K@IE;Df
and other	D<WKLLd
and paid	<DKHfGK
and pay	UJK1)fD
and pm	>FTHIHc
and re	R=[F7TV
and remov	YJLHSG@
and renew	H0bMBKN
and reopen	;>YCVYa
and return	SR789X]
and roll	K9gNMNB
and runs	6eVFRK5
and send	G]@*a6W
and shall	9QZZBJS
and should	5AHuO76
and so	XcHRM>%
and stop	;WCI^<O
and take	IZL_NN&
and tax	CGMFLJc
and tell	6Q>UQ?a
and that	NCV=Y;Y
and that's	9bCTa9&
and then	VVT@T-H
and there	@AGKY@]
and there's	A;M?JRg
and this	N<FJdKH
and two	GYO?_B:
and we	UX]S?FA
and we'd	Tf>F=M9
and we'll	N:N@+uD
and we're	;>U^@Fa
and will	%:Vf[NY
and would	f<ERFI>
and you'd	P[R@@BN
and you'll	>W[?-E_
and you're	IWZa/;A
and your	Vf14UDD
and ¤	_8j_;21
and ⏎	hHL;G:H
ander	bDZ2E;I
ander wordt	W@eDBL@
andere	QLL=[DJ
anderen	II8AaVU
andernfall	]V[=8A/
andernfall wird	PaTA>I9
andina	]DOX5IS
androhung	dKALFOL
anfrage	H?aCBa8
angabe	JCDFJJa
angaben	A?8?TJb
angeben	eEIDLL<
angebot	"G4.,xP
angebot nr	-4C9:ka
angebot ⏎	9AD?@g>
angekommen	LCITaC/
angekommen .	UH6WXF7
angela	@C[KUNV
angepasst	DPDZ]H:
angler	AHKB;=a
anil	UTI<SAL
animal	^dG706I
animal servic	?eJGDEC
anja	QP?YVGF
anke	aY@X%?Q
ankündigung	cCFI@JW
anlage	[WJV<NF
anlagebetrag	6cWA<S<
anlas	ME[HYN<
anmeldung	>9]:T]P
ann	QJE>JAa
anna	;cJG@GA
anne	]THK6BS
anne ⏎	X]LV<L@
anneke	?@@;X=c
anneli	ba-PAC?
anneli ⏎	P_BQS9@
anni e	IBdOJOJ
anni ⏎	HC[G?JZ
annika	IXE>A5^
annika ⏎	[XJT>DF
anniversary	S_LNJL>
anno	>:iAYQJ
anno .	J?iCTG0
anno a	OSTJ>Y=
anno e	MYLI@KT
anno in	HGaZ;L>
anno ⏎	G;LCX@Z
announc	U;B[EVK
annual	BKR6PEf
annual assessment	iLMI@L=
annual benefit	HFL?HLa
annual fee	e1G8YY*
annual general	>OYDGL[
annual leave	@YBdBK3
annual meet	L9@:IBg
annual multi	BaRKKK:
annual pass	QeSG><<
annual premium	RIZB7KX
annual rent	OaAFBKG
annual statement	4@F52Et
annual travel	AL9LAXY
annuale	UKg9<7,
annuel	RcS<M@3
annuelle	LGX1UOU
annuelle :	S5a7THS
annuelle ⏎	9=UG?Gd
annuity	6LMi?LJ
annulation	<:>VNQ^
annuler	@QIAHaV
annuleren	X?IE/Bc
annullata	9A>?qH?
annullato	<:0ee?5
annulé	5/TadBN
annulée	F:=7bBP
annulée le	8LMIfNK
annulée ⏎	5KIGkKC
annuo	<QcDIIP
annuo ¤	<>bKVMJ
année !	?<VC?Gc
année .	J[YIQI3
année et	?NVLJMV
année ⏎	VC>VNKT
another	Aan7L1=
another insurer	8Y>K^J:
another month	>ImJ>I7
another one	XGQDaB8
another season	>]VLIKA
another six	NAaMKLE
another twelve	P<eLJM>
another year	NDf;E6I
another ¤	eLGHGH?
anouk	UZJR<C8
anreise	FA=<U<b
anruf	<^[B@Y0
ans	>[9_<QZ
ans .	<GM^YVK
ans ⏎	AXI?1Na
anschlus	aVEFE[:
anselm	BYNU_A9
ansonsten	?@cFDa=
answer	BFKK2Ph
answer within	UP[LHL=
ante	cMWV"KE
ante .	QGA:XAa
ante de	hK[J6E5
ante del	]HT["PH
anteil	S3Q2_8O
anteil ¤	K@=?e?=
anterior	]LO6KOK
anterior .	_CP@OJ=
anterior ¤	VFVASI8
anterior ⏎	MKMD<Na
anticipación	NPcH>J7
anticipación .	TVRKGL?
anticipación a	AGfONOG
anticipato	XEWHNJ?
anticipo	RGg;QD5
anticipé	T_>MHLK
antigüedad	@BHbUJ8
antiviru	.]]D3Aa
antrag	<W>]D1U
antrag auf	Ma8Oa<+
antwerpen	Y;KA8Gc
anual	jEf79;2
anual de	[<]LBK>
anual ¤	:Z]FSG:
anual ⏎	>T]LHN>
anualidad	:FeMDMR
anula	CGTWXM@
anulada	.68TlBT
anulada .	7IFaaMC
anulado	<D<@mHC
anwesend	=ADG?Ef
any	:O><ToM
any branch	yGE=2<2
any change	B>WaZNF
any day	:=ObTAB
any more	>KB;_<a
any of	;RKYVWE
any other	E>;MJa^
any paypoint	q@GD5H@
any post	e^DB4F@
any time	DKJ.RZX
anybody	Co<R3<L
anyone	N8@NBjJ
anyone who	J2LS=aR
anyth	FD=QX?Z
anyth .	".@@hBm
anyth and	E8@b9N^
anyway	I]QGAN>
anzahlung	h,4LLE"
anzahlung erhalten	aHJ<HB@
anzahlung ¤	WD?WW5;
ao	@FRd;LH
aoife	MP_TOD9
août	K]NQT=;
août ¤	PHFZIE=
aparte	I>OFaI:
apartment	CVW@LSK
apartment ⏎	LJ]F?FR
apellido	EaB?9DQ
aperta	jE<@6CE
aperti	YMBM@^@
apertura	A@^EYW?
apk	2c9CECW
apologi	4FL^SG]
apotheek	R8HPUFD
apotheke	:F=c9Z?
app	ZKWS?IA
app .	PPXc2K<
appareil	8V^H=ER
appartement	cE7SQ;2
appeal	BF9"mMS
appeal .	MUG>IaM
appear	U,@5ZRY
appear on	_8O<[C4
appel	c@U9QE1
appel de	iG@<KG4
appli	NaUBP]1
appli .	WM92<aJ
appli after	BeKGDJ@
appli to	^LK>I]9
applianc	BHDS3XX
applianc ⏎	9GHC;Z^
appliance	5j>>XA/
applicant	,:D[5Mr
applicant :	7=Fa2>h
application	KP;M*Gh
application for	gHJ2EEF
apply	@URL9aK
apply .	4:cWNc@
apply again	^FC?BJV
apply for	SaVV04;
apply from	L:BBL[]
appoint	5:VHIFk
appoint my	;@KJJGh
appointment	=?C0"Ty
appointment .	B>KHDGe
appointment is	FEFJDHe
appointment on	B<LH9Kg
appointment ⏎	HDHLILa
approv	3=BvKTG
approv .	B6CTC[c
approv on	VQIW;IN
approv ¤	3AKjUB9
approv ⏎	7KGlP99
approval	I]DPPX8
approvato	J>A>OFb
approve	TOFA@Fa
appuntamento	CMKH<Jb
apr	NE7HJR^
apr .	5HHXRCY
apr jun	j?HAFI:
apr ¤	ZHIWEE=
apr ⏎	T[=6QKH
apre	<V_K@H<
apreciada	P@TY;MT
apremio	cGHJCLG
april	HORO=8c
april .	0YaQL:T
april :	+CF8pGc
april ;	a;IDEWF
april and	>;R/hZH
april at	>8^ILMb
april en	LXQKTL8
april if	8EVIDM_
april in	;0UDHZa
april to	:CAY;Te
april your	@IZW1DV
april ¤	]4IQF9O
april ⏎	?SVO-:d
aprile	;VU5<Ma
aprile .	@ZVA/AQ
aprile e	MM[MHN?
aprile ⏎	GMQCT]:
aprobada	MHQ@[L?
aprovechamo	G@[OZOK
aprovechamo para	G@[OZOK
aprè	][OV@G#
aprè .	@ARJ[IS
aprè la	dNQM?LA
aprè le	EoDHJ>&
apt	IRR?SKT
apt ⏎	K@LDSM]
aquarium	SGA:QHU
aquarium .	RII;DIV
aquí	YCS<EXN
aquí .	aQ?G>a:
aragón	=?RVVLW
arbeid	YZ<BS4F
arbeit	FT:ONEZ
arbeiten	KO:BDFc
arbeitsprei	;eP4I9I
arbeitsvertrag	?i<?AHE
arcade	@OMZNa@
arch	M?EGSKa
are	VYI>>HY
are .	JBTNP=Z
are a	CO@;O]R
are at	9aKJLZR
are chang	CJa?9F[
are clos	J^XU@H6
are coming	>8YJIGf
are due	V2CR'3f
are entitl	4XKYCKZ
are free	3XLB=?_
are given	W@BA]CH
are giving	6OEHXKX
are going	;SFIIc;
are guarante	QYWOKI@
are hereby	d8KJ?JP
are in	O0La_C>
are includ	JQGA[W9
are kept	UUODC=S
are no	8Y88b7T
are not	IF]O_4J
are now	]>]EBFI
are on	Q(]6T>b
are over	FcE>Y=9
are paid	ZRD;Q@L
are payable	V;QV3>O
are protect	6_>@<@[
are ready	SNJ7T:Z
are requir	]OBW4?M
are review	FHaOXN;
are send	:;Sc>VJ
are still	LESL]W/
are the	<8Za@D^
are to	GFXh8BA
are up	Sj?LBJ7
are you	8VCG=b<
are your	YCY=MIQ
are ¤	h=>1^J+
area	9EUV-_a
aren't	Ma@CX=G
arequipa de	;KYGYMN
arequipa ⏎	ZVJG1EO
around	:GIETHd
around .	VSPK@CR
arrang	aQ@3;Aa
arrange	Ia>BSCN
arrangement	OD<RaR2
arrangement .	B;GX^U;
arrear	e-CZS<%
arrear of	A@MNfIA
arrear ¤	cINY6J;
arrear ⏎	dKLDCMB
arrendamiento	?[TJRL7
arrendamiento de	AQXLUM@
arrendatario	AURMWN@
arrest	@>HFDbV
arriba	HaLH8UJ
arriendo	FhRA8G-
arriv	<?HfT"R
arriv by	V8DN2B]
arriv on	6Q8Ua5L
arriva	9HZeI?>
arrival	D2BW07m
arrivare	];MB6DW
arrivata	U7MQUX4
arrivato	PR:QNIR
arrive by	Q8Cb6>C
arrive à	:cN?;FP
arrivera	C[O]@M?
arriverà	B;G^TJX
arrivo	J;:NL<g
arrivé	D9FY[GQ
arrivée	5MGHOTZ
arrêt	O6^HFB[
arrêter	M9oM7>6
arrêté	CDID@Me
arrêté au	CDID@Me
art	OMWF@BV
article	TQRB=FT
artigiani	C=RRGBa
artigiani ⏎	OME@:G^
artikel	HRQR=]7
artisan	GEZIVU@
artículo	?TWLRKB
as	Z3FDg<Y
as a	E;NUfGF
as agre	PV=WA>K
as alway	F)aaECX
as at	B:F,1Bs
as before	J%>7l9Y
as ever	B=[LHFb
as it	R,OYO;[
as last	S[@H^H4
as long	?MW:W5_
as much	?aIGBEQ
as normal	=;D@KJi
as of	SAW7aX;
as on	D<LD^LQ
as per	[OU7V>B
as request	J1>:oF7
as soon	QFXE<ZN
as the	aQNX;Y0
as they	?>CB@Dj
as usual	Q1>NK?i
as we	QZSQ->R
as well	P3ac?X=
as you	G8FOhLM
as you've	KBAHdG=
as ⏎	hCJ7+FU
asamblea	IBLF>Kb
asbl	_IVY3M@
ascensor	Y+M4Z>W
ascensor .	[JJI@MT
asegurado	>PcTTE9
asegurado :	F<VXZKC
aseguradora	FcBNVD5
ash	bEKD7PT
ashdown	<ZIRTBQ
ashgrove	aDEP9@V
ashworth	?hDN<]6
ashworth ⏎	CjDRBK<
aside	B4BSST^
asilo	P@FD[BC
asilo nido	P@FD[BC
asistencia	:[X?XI?
ask	]XNT>G;
ask at	H]CUVE=
ask for	sNMF#G8
ask the	RZEX@I:
ask us	M=QVJ<Y
asked	B7J;l*b
asked .	PO?KWBJ
asked for	F-<Fd7b
asked to	OPaCc@)
asked us	TM49RCY
asked you	=CF8hJY
asking	+Aa:m8S
asking for	8KA>h?N
asks	RcWL38D
asks for	U]YF;E?
asociación	b;XF7HR
asociación de	eAPH:KL
aspettiamo	F8RAHEb
assembly	D?XIMVY
assemblée	Z>YG=JJ
assemblée générale	Y@[G>JG
assenze	I?HFYMZ
assess	ZYEF>EQ
assessment	e+BCPEZ
assessment :	R;KHUHd
assessment statement	aNNH9LQ
assessment year	?CMVMM[
assessment ⏎	a@FOHFI
assessor	C>KZCU_
assicurata	EO>BHLd
assicurato	UHNS?MW
assicurazione	WZG<MG;
assicurazioni	LYDZG=E
assicurazioni monviso	a6@DWJG
assicurazioni san	D[MZ@IC
assicurazioni ⏎	I]AE<IX
assistance	=fHSC?L
assistant	JQC[?IQ
assistenza	EaTKDR7
association	H7RJhHG
association ⏎	VCQM[9A
assunta	SGGY<IN
assur	9Y>UTGM
assur :	JHJZVL=
assur shorthold	?]FIGMN
assuranc	ISNYJU4
assuranc ⏎	[^AG6H>
assurance	BRZHW=P
assureur	Te=CNE7
assuré	=d[?RE3
assuré :	?aRCVJ?
asunto	DUSEe?"
asunto :	@VTFe?"
así	?SPY_=&
así que	?a>OfA1
at	KNFC;Tj
at %	Zf8HKK.
at .	T:I6,?q
at :	Q=M1C<u
at a	Z_[I,M=
at all	KH;?]LT
at am	KF?35Hm
at any	dR40?QX
at december	=SX9ADb
at home	JDL:<Ng
at it	VJL]>HG
at least	Q=hEALQ
at maturity	UHW[=I=
at midnight	9bCND^9
at mine	3TWAAEf
at no	L<R<Sh?
at noon	SYP=LY<
at once	V;A]P@>
at our	NaOS)a:
at p	SEDH;YX
at pm	@HT,]/]
at present	2aA>S?a
at reception	cYGF9T3
at sharp	M@HHJC_
at this	@4>F]^T
at work	BnIYE@,
at your	OG7[M7X
at ¤	U=z7CAE
at ⏎	:/LVRAi
atelier	U^X4@<C
atención a	M<VNXOW
atención al	RaOS<I6
atla	O6IUZ4?
atla des	MDK3aCS
atm	:DDD?Ii
att	a5I:V>?
attach	cOINI92
attach .	k<E5GC5
attend	I53^DMa
attend .	?>I>LDd
attendance	C8G@IFj
attendiamo	gFM@:LG
attendiamo il	gFM@:LG
attendu	_6;8K>a
attention	9Ja?8dK
attest	H[C>ZC:
attestation	)k?J+:Y
attestation d'assurance	=^JH@FP
attestation de	<L@R<Fa
attestato	=l>B@E6
attestazione	6TNFiB;
attiva	WXO;CU2
attiva dal	K]UHBE@
attivazione	I;?FPcF
attivo	_3gDAIB
atto	fNMJ@NH
attorney	cKA7BXF
attract	d;C5O;J
attract a	ZIJCZB=
au	IOMP3Sa
au .	c4LLNRI
au avril	TB?JXWN
au bureau	OEF>WDS
au comptoir	k>TF8I?
au delà	jc;@6A4
au dos	]RVI;GL
au décembre	M[9a0;N
au er	A6YG<X_
au février	;@J12h^
au guichet	UeIB<C1
au janvier	_BUELN<
au lieu	5VIPKaM
au mars	C3Y7]AY
au moin	TRbKCL:
au même	==PEYJY
au plus	UIWX1HF
au tarif	DTSMWK@
au taux	Y@^NBNH
au titre	@VLH^JB
au ¤	@=><8Cj
au à	=]WIELH
aubin	cEGFCLQ
aubry	IOFCW[?
auch	aEQ?D@U
auch .	:G?Z?La
auch im	@;jG?K>
auction	NKNX<XF
auction on	M>H[:EW
aucun	>_/7[JV
aucune	J@>ZWHR
aucune démarche	IA;aPEV
auf	QOHk:Z-
auf .	BOQ=aBQ
auf das	g=M_(D/
auf dem	dKEMK8>
auf der	ZWKDOK5
auf die	TXEVCK@
auf einen	<ILE]ZA
auf einmal	kHIFAOC
auf ihr	#^;m/?;
auf ihre	XQLN:Z3
auf ihrem	7<>j=X>
auf ihren	B@@UR]Q
auf sie	^8S=@^;
auf unbestimmte	R:aMOKD
auf unser	lHE@@JE
auf unserem	oH;B;KH
auf ¤	JQcF?K6
auf ⏎	M:B^IGJ
aufbewahren	8_ABOA]
aufenthaltserlaubni	@o=III7
aufforderung	[@@E:J]
aufgehoben	C=E@SMc
aufhören	NUXG:HN
aufschiebende	bLLM?OJ
aufschiebende wirkung	bLLM?OJ
auftrag	PDUO<aM
auftraggeber	XHGE<JZ
auftraggeber :	XHGE<JZ
aufzug	NTRD>CR
aug	?ZI6>8^
auguri	3HSBP^O
august	=EBBV+s
august .	.GNNY6c
august :	VJN=^G;
august and	OM;XWCJ
august at	5Ya@[IR
august or	]@aK@J=
august ⏎	D?<=@<r
augustu	Q5VZ6<T
augustu ¤	LAI^=FB
aula	O7B7BAk
aunt	3MS]4;_
auntie	U_I7K7E
auparavant votre	JBgOJMA
auprè	aIVINL=
auprè de	ZJVIOM>
aura	>HX[Q8P
aura lieu	T?TFW;Q
aurora	<>K<E_]
aus	K]EVQL>
aus .	La7]<<N
aus :	9CHk<J@
aus dem	G1b:NBY
aus den	UZOLBN=
aus der	SDW/[@L
aus und	CJYJaM<
ausgabe	:Xe9NE9
ausgeglichen	UB98dG9
ausgeglichen .	WDE>aL<
ausgenommen	L^HD?P>
ausgestellt	4m8768J
ausgestellt :	EjDGED7
ausgestellt ⏎	GbHIIE>
ausgleich	m=B2NA3
aushang	B^:?;>Y
auslagen	gLJKBLK
ausländerbehörde	@m?JJJ7
ausländerbehörde ⏎	CgDKJL=
australia	7POW@ZM
australia day	B=QFFaO
austritt	2KhBNDQ
auswei	EZPR,8M
auszahlung	"=.~"P"
auszahlung ⏎	8T>d@C;
auszug	MSUO;LP
auszug aus	VaTJ?M7
author	8CKbBOa
authoris	>ZRCUFP
authority	Bg>VCAN
authority of	EAGWBLb
auto	QFY=]2L
auto debit	5BLIlKE
auto loan	b=B5JEX
auto renew	MVKBT2J
auto renewal	52iB]60
auto ⏎	FZ6V<FX
autohau	Oj61J9>
autolettura	WFBI=FZ
autolinee	U]DF<C?
automatic	8ZE=aNN
automatic renewal	?b5H7H[
automatically	Q<kPG?E
automatically .	XTZ?>AM
automatically for	?=iOKNH
automatically on	I>[F^I4
automatically unles	RAaNGOG
automatico	08pRZC/
automatico .	B[WFZL;
automatico ⏎	G?aKGHH
automatique	I7bBaF8
automatiquement	=D@Z1Ei
automatisch	JDa2XO-
automatische	=SV:b8E
automatische incasso	D2D>j=Q
automatische verlängerung	EaKJAIA
automática	/:vCCA:
automática por	>7kMIK@
automática ⏎	AFbLDKC
automáticamente	SDYKWM8
automáticamente por	V;SMYN@
automático	)?Y<vD1
automóvil	LY@GVHH
autopay	/N4"|,U
autopay is	SCH?[C:
autopay schedul	.ELAs8>
autorización	C^A6ZMR
autr	N:QH[VG
autre	_dAD6F0
autre avis	fCHKDNB
autumn	GLT]P9I
autumn term	[>?W/CP
autónomo	DW:QVHW
aux	4GMXHKh
aux frai	gCU7FFB
aux même	>8XEBLc
aux parent	@ATI]HR
außer	=4MA;Dm
av	VS8M2A]
av .	fX<A.GV
av ⏎	>KMd=IA
available	VZB3]G6
avant	V@UJ'aV
avant .	>_=GaCS
avant cette	T]LMFM@
avant l'échéance	V:bNIL=
avant la	J=jJ=K>
avant le	Z=TR"aV
avant les	XXUJ@MK
avant son	RaIOKKG
avanti	NEjG2G5
ave	TTBIC?S
avec la	NZ8EWZ;
avec le	d_;71;Q
avec les	GPM=@aS
avec nos	2X]IRJB
avec nous	@?aJaH=
avec un	VS^JCF8
avec une	=SY=UGU
avec votre	=c6Y>R3
aver	9ZXCXG?
average	<TUW3>^
avere	OQX>PFN
avería	RTN]=LD
avesse	WE?M[OL
avez	L<QZa?D
avez choisi	PDI9aJB
avez jusqu'au	a;AM.9a
aviez	;<FZaG6
avis	a4X>,>e
avis aux	7N>EGEj
avis avant	iMLLEKB
avis d'échéance	kQQ8?H2
avis de	Z8VK<FW
avis des	gMML>OJ
avisa	MQMW;LT
avisando	W<aMIN@
avisando con	W<aMIN@
avise	CNLE?H^
avise ante	==SGJLb
aviso	Y+P5RKa
aviso a	ABBEBEe
aviso de	X>^BSAF
avoid	M=h1;e2
avoid a	L;=GXa>
avoid being	6WaL?@F
avoir	SFLVS<.
avoir n	5@JeMG>
avon	?Q4SKAf
avon bien	CU;ORJS
avril	JKYX0JW
avril .	@TWULDJ
avril et	<aEXTSN
avril ⏎	aR^9,UE
avrà	TPRHQI@
avv	WH;V9DQ
avv .	WH;V9DQ
avviene	8WMG^KU
avvisa	G<RIEDb
avvisare	3Y_C=DP
avvisi	LS;><<f
avviso	e@A-R:T
avviso del	]TNG;G@
avviso di	^/L:TDX
avviso ⏎	R@BHEH^
avíseno	53jCEDS
award	"U=y@JH
award you	3?LdX@I
award ⏎	;BLdCLN
away	KF;5O[^
away .	MY3LPFQ
away from	OAI;aSS
away on	YaFD7?G
axs	bWNM>KJ
ayuda	CPJa7=P
ayuntamiento	OU:WJ?N
ayuntamiento de	OV:XK?K
az	Ue:EMB1
az .	Kd=6WD3
az sint	ZIHW>NG
azienda	a9@40=c
azienda sanitaria	TBEH@IZ
azul	J9a>ZHO
azul ⏎	>BaDaL?
aïssatou	UTNS?KC
año	O;kMEBF
año !	?UJYZGB
año .	KLdRDE<
año más	EFhJDK7
año salvo	SA>JRLd
año ⏎	P7_TRE5
años	?aLEKZM
años de	SQCKSX=
años ⏎	:[RDH]J
b	R^:>EAa
b .	GOH:aHS
b :	KIE4H5c
b b	=ZRDYU7
b c	UeAGBG8
b f	;JI?_JY
b is	TNEYVF7
b v	=RR]HJN
b ¤	j8IV5@8
b ⏎	WR;OG9[
baby	GNEa(C[
baby is	RCC<?<^
bacheca	;YQ@9@[
back	3M:ePO[
back !	Ia<;]N@
back :	91Q<[^X
back and	;NEKSU[
back at	EXO^X;9
back by	VUUU7M?
back for	Na7N;JP
back from	<XN8aY@
back in	SPFDS6V
back into	TUFX?C@
back of	X7GU=>d
back on	D?Pb<NT
back or	PQY?GJM
back the	Da4j23A
back to	CU7|80C
back with	TJFS@=X
back ¤	h<FJL>6
bacs	ADGe<KI
badge	7gEB^J9
badge .	DhDB>Y2
bag	)VFU][5
baggage	:?IY@Sa
bagno	FVO:4_O
bags	K=6Q+Vc
bahnhofstrasse	Q8G@ZCV
bail	<i[:(=B
bail .	CcKLEM?
bail du	=BkIHM:
bail en	B]MNLL=
bail ⏎	@XXKHIJ
bailiff	VVIG>Z<
bailleur	IiB<IC9
bain	VPA=FVR
baja	E9cPW>F
baja .	CMGFbC<
baja a	S=;JeK<
baja de	B7J^^J;
baja ⏎	MVIZ/KX
bajo	M6OWZHG
bajío ⏎	dNOM<NJ
bakery	MSI[:[?
bakfiet	G]F=OBN
bakker	VJAML@W
bakker ⏎	F?GWSI]
bakkerij	EA>@DZb
bal	Yd?F1?@
balanc	k?GH,PB
balanc payment	_OO;8LS
balance	JQ?/a=V
balance .	4MEFf4V
balance :	6aC6r9&
balance at	S[Q?:CY
balance by	fFLCJI>
balance due	nAH2:EK
balance for	dMOK?ME
balance forward	9BWCVC]
balance in	T;GDJJa
balance is	_6BH]B.
balance nil	:GOEkO>
balance of	hNJ??Q*
balance on	6FD.T;k
balance owing	gNLKFN?
balance to	XJN>aH?
balance ¤	S4CJGDa
balance ⏎	R1D#ACo
balcony	]BII=[A
bald	J_EDWI<
balie	NXD;R=P
balie .	UaRFBJ?
ball	]8KD7Ac
ballarat	GHP?G^Q
ballot	>0E94?r
banca	@8GDSQh
banca del	=@W<KFb
banca delle	9=EC_K]
banca popolare	:Y<@JGa
bancaire	<YFWZB5
bancaria	L:Z;]F:
bancaria ⏎	:KLDjNF
bancario	gNNM;ON
banco	^RGCA:T
banco del	=dY?:E=
banco el	PbXC<GG
banco nos	aD9C[MB
bancomat	1AK=nFL
bancontact	4OOLi<2
band	QI>?XMP
bank	V96dPNI
bank .	RQ9XV7@
bank :	OZGRS>6
bank account	.2Vme9+
bank by	@?Fm<O>
bank can	IHMd<KB
bank credit	aMOAHNF
bank detail	N=BeFU<
bank holiday	CQTc9DE
bank ltd	=@NOVJa
bank on	m.EAMA1
bank sent	kACA:HD
bank terrace	XWJB@X<
bank transfer	Y:A^HR*
bank will	^;D63c7
bank ⏎	(_EN;^_
bankomat	<CK=dGR
banksia	JBIJaC<
bankverbindung	DE<IcF@
banque	OQ<;G:b
banque du	H=DA<If
baobab	_KCHR?7
bar	DLDDu87
bar .	O;JH<B^
bar bezahlt	8]LA_MA
bar erhalten	+>J5uC@
bar ⏎	:TTAd;G
barca	M]QD<A4
barcode	UAHLIb@
bari	M@Ra1=X
bari ⏎	W=Ya<D9
barn	TX;*>aF
barn ⏎	J?KB[XO
barra	TAP[?JC
barrier	CaFDX?M
barrio	?TNGZIL
barrière	D]PJGI@
base	c9PN%IY
base ⏎	T8PR;DP
based	_<X9:I^
basi	UJU@OUE
basic	3QLk"9R
basic pay	AGNM@Ka
basisschool	^:<9E9_
basisschool de	^:<9E9_
basso	LTWHQL@
basta	aPY87P,
basta una	OQUH<X>
bastano	YPJC6aG
bastien	Ha?QRI;
basura	T?BA^I?
batch	W6CY>TX
bateau	LYSLQN?
bath	HZP=VGH
batteri	Ua>F;?J
batterie	CY>LSFZ
battery	SMO46UU
bay	PMQCO6T
bay ⏎	@F]GPHV
baz	b@J@NS8
baño	JCF8Md:
bb	?FGE]IL
bd	7MCBU@a
be	RY:ZHFQ
be .	F?IWMLU
be a	JaBN:?P
be able	Xa=@7S>
be accept	aNMHKL?
be added	QEKaCL@
be announc	U;B[EVK
be at	>8OZ:8j
be auto	<LUIbLB
be back	L1@UV9c
be bill	Q]Y3;BP
be cancell	vQ.0%EC
be carri	BXD>@E[
be charg	?Oc&f8=
be claim	DTG=gM=
be clear	jFLA>GA
be clos	K;WFPD_
be collect	K4VXZ:S
be credit	D/EcH>R
be debit	)QH2tE4
be delet	9_@@;b;
be deliver	:KDJ3[_
be disconnect	I[Q?_>4
be empty	5nCFAE3
be extend	BWaHIM=
be given	[[AN2P=
be grateful	r9F::C;
be hand	aFFB4>[
be held	[9S:CRS
be here	]BC@AFa
be in	[2Pb?;M
be issu	CVQaHB8
be kept	SJM=WCW
be left	_LHQ=FH
be levi	ICKDGKa
be lodg	pC?M:A6
be look	Ph@HJJ8
be made	JG?fU@0
be mail	R);[a>R
be no	4FYY;?d
be oblig	hDL<EGE
be off	1FL?<4r
be offer	Jd@EBBJ
be on	@T8OJVX
be out	3QC857k
be paid	j+@p-E&
be pick	B8WYHHc
be post	C:TdWA4
be put	bW;S%Z.
be read	]@U?MJP
be receiv	bCFHBW?
be refund	8.WcPBH
be releas	@8Bb]DL
be renew	7I]8a9P
be replac	>KXECF_
be return	2ROfJAR
be seen	;GD]LSS
be sent	aCQb@??
be settl	g@H<5Y=
be shut	;>MGFIl
be sold	UIWF>a=
be suspend	UHMDB];
be switch	@T>@TBZ
be taken	FKO+kBL
be test	KaKNNK?
be the	JTWC=KR
be there	44FaWBa
be used	%i73OET
be with	N"^bF,S
be your	NfBCND8
be ¤	CY;/TO^
be ⏎	4JX]aA=
bea	[:NWVA;
beach	[XK;15T
beachten	G][JCG;
beacon	<MH<PBa
beagle	Ki>H1HH
beagle mix	LbNKAI=
bean	3MW1*[]
beantragen	YYS8/6E
beantragen .	Og.D>=K
beantragen sie	DaBLHLL
bear	XHE48]N
beat	A6X@eUB
beatriz	_aB>OE6
because	J]XaMI%
because it	aIFDQJ?
because of	:NEg.[C
because the	[e=EI=0
because you	94VVgFQ
because your	Ke@^0B0
beck	S]GEYG?
becom	=bUR7X>
become	MSGH=VR
bed	MRI[4SL
bedankt	F(D/YQa
bedankt voor	T4B9S>]
bedarf	IfEI>K:
bedarf .	Dg=JGL:
bedd	;]JDaY6
bedenktijd	VY>HGZA
bedingungen	LGAEQEb
bedraagt	^PQQ8I;
bedrag	Z:<YZ=7
bedrag :	AbM;EJ[
bedrag af	8:X=fKL
bedrag binnen	NML]<NJ
bedrag over	[JD_<KF
bedrag rond	RcH9@MH
bedrag staat	DFGf8LF
bedrag uiterlijk	YFEZ7JD
bedrag van	YCVWHM=
bedrag voor	fBUC9KA
bedrag vóór	^DET?H@
bedrag wordt	?IGX^KD
bedrag ¤	>5>[d94
bedrag ⏎	T:J[TB6
bedragen	HMPL;Ha
bedroom	<9==Fea
bee	H@[GKD]
been	HW1GeRC
been .	eGHB6DQ
been a	:F>P[TR
been approv	aNBIK@G
been award	4AMoAG;
been cancell	3:aUeK;
been credit	I<K0a@[
been grant	CjKY;K4
been in	a9CF_D5
been made	Y=FDQ@S
been offer	T9LF?Ae
been on	ZaRJFI;
been paid	^I?SN?B
been paying	BfIS<@A
been receiv	c=a;4a/
been renew	OI5>VCb
been select	BHNAFe?
been taken	5BI^aEX
been told	GMF=ZGW
been withdrawn	;BMZcI2
beenden	]5]J=JA
beendet	?AA?jG6
bees	ZHN[;EK
before	^PN;;f:
before .	S,;OcJa
before and	>8@Bbd9
before april	C;<1U<o
before december	Ob?<DPE
before departure	>EM@iFA
before feb	DNY@>ZE
before february	M/LK?t8
before i	mQA?35:
before it	B_T@WU&
before jan	_CBP?TO
before january	O@[I=^J
before june	F_TF=D;
before march	OUWB*Y>
before midnight	CKJ@Qd=
before or	PNA?EVQ
before september	ABfYBJ7
before th	O>_KDKO
before that	8vI:P:"
before the	aHZ;9RM
before then	ao"-77Q
before to	VBF>>TY
before we	M;TaNQ+
before you	k-MBQ3P
before your	>UaQ_D-
before ⏎	^X?@1XC
beforehand	C_]KU4C
beforehand .	@Ka;bAQ
befreit	SDG<aG=
befristet	.v466@A
began	DaMNH:Q
began on	6TNX6@a
begin	RE3LMLY
begin .	X5>aYB@
begin :	P[D;9HQ
begin february	f>WA=>A
begin march	WUIY?B?
begin on	-?AP0_j
beginn	QQS;C1Z
beginn :	YA5N9Ab
beginn balance	:EJ?=Lg
beginn uhr	?dVHEF1
beginn ⏎	8TdBSF:
beginnen	OFE@SJZ
beginner	LT?POPL
beginnt	FQ?IPQa
beginnt am	<]=>BU[
begint	SAQE:ZO
begint op	A?VKD]L
begleichen	q;J+)>U
begleichen sie	tFB;5G6
beglichen	D]4FgD%
beglichen .	5N<?kJ7
begonnen	;8eFKHV
begun	)TSXa94
behalten	,]RNSDQ
behalve	I=XKYLN
behandel	E;M>a@U
behandlung	T=>M[FI
behind	dM9?>UI
behind .	g9E@MH=
behind the	><=QL_[
behouden	?>mNAOA
bei .	TObL6GM
bei allen	aDXHEM=
bei der	=GBjRCB
bei ihrer	:JKBhLC
bei mir	R^9O8HW
bei uns	[LKFQ=L
bei zahlung	pEIE6CE
bei zahlungsverzug	dJ>NGOM
beide	8MU>fHG
beiliegendem	oF=D=JC
beiliegenden	a[ED>J<
beim	P]PD4BU
being	UUQZ9;J
being a	a3ZEW?>
being charg	SHcH8IC
beitrag	YHO+Z>D
beitrag für	fT;GNG=
beitrag von	hDHI<KG
beitrag ¤	IWT>VE@
beitragsnummer	Z@E9[D9
beitragsnummer ⏎	eCI;RE:
beitragsrechnung	^>?ATI@
beitragsservice	aCI<[E:
beiträge	VAV1TEN
bekannt	MVAWVK;
bekannt gegeben	PEEUZM@
bekannten	aONMCON
bekannten konto	aONMCON
bekanntgabe	aA@ERL>
bekommen	KGFe*/R
bekommen sie	5M<_B?_
bel ons	Yc;MAW5
belastingdienst	bBKR8LE
belastingen	LAO9_C=
belastingen ⏎	NCF9]B>
belastingkantoor	P?Ec/D=
belastingkantoor oost	LAI^=FB
belastung	>7S@p95
beleg	M,CDZGa
belege	S<<FJCa
believe	R^LVCG3
believe it's	FaIMMJ<
belkacem	Aa=G>IS
bell	JY?PF4[
bell fête	[WMMDN@
bell ⏎	JUG@WLS
belle	8CVUULU
bellerive	Ef@HLH>
bellinzona	BIIaQH;
bellinzona ⏎	BIIaQH;
belong	UXIMKG?
belong to	TXJNLG@
below	L?XFIaP
below .	VRR5Ca3
below and	O<LAFCf
ben	W0RWARM
benali	aA[>4?[
benali ⏎	]O^=?F9
bene	B[TS5Z.
beneficiario	QL=ISN]
beneficiary	9IIa=D^
beneficiary :	KLJBBKa
benefit	8H/lF-Z
benefit statement	BDKJGLb
benefit was	cFNP8M8
benefit ¤	6:En9@N
benefit ⏎	R?DX0Ga
benhaddou	Kb@FDEB
bent	[B3>YRV
bent .	RO>S<L^
bent u	WFE=REZ
benötigen	>D]A@Fa
bepaalde	Bk>CAI7
bepaalde tijd	Bk>CAI7
berechnen	lN:5:AM
berechnen .	]S?9?ER
berechnen wir	gDECBID
berechnet	V@C?JBa
berechnet .	_@CG/Fa
bereit	IE?I_YE
bereken	aJLJAKE
berg	JMKDaDG
bergen	?BaCAM]
bergsig	jI>:68O
bericht	CRY?XHE
bernasconi	_SM?MF6
bernasconi ⏎	SMQFXL=
bernd	AbXG?H9
beroep	ZEJCUK@
bert	JKE?SaH
berth	TJa,U5B
berth c	]<[@KD7
berth licence	OTaI<GI
berth ⏎	M]FDXJ3
berücksichtigt	YCHQ<GZ
bescheid	a4PeB<>
bescheid .	C=O9UEa
bescheid für	aEFQGH@
bescheid vom	JBF^SE<
bescheid über	LEGh=H8
bescheinigung	6EH=:Fj
beschikk	GBDR]H=
beschlossen	k?FO5@1
beschlossen .	eGFJ@D=
besluit	;b=?aHK
beso	Y1G;S>a
besoin	YI_Q:CA
besoin de	Y?^UBG;
besprochen	SHPZ:IC
best	ER@aE=U
best wish	4TEXGF^
beste	9XGLXAZ
beste bewoner	<9@@<aa
beste klant	IUWFSK=
beste lezer	S>H=_E6
beste meneer	?a:Q=Ba
beste mevrouw	EYKZC?O
beste ouder	T3V?GC[
beste wensen	:VWJFLP
besteht	HLaCVH4
besteld	95Hp.<C
bestell	H67cU;@
bestellen	3EA5=ka
bestellen sie	?J:;Dm:
bestellt	J>Wo,9/
bestellt ⏎	>BFe?C9
bestellung	D7:VE;f
bestellung ⏎	NHK:>F_
besten	]7KATH2
besten dank	UBTFSI;
bestuur	V:cFCIG
bestätigen	3J11dB[
bestätigung	DT@EaE<
betaal	~8Y'#;0
betaal je	MHe=I@:
betaal uiterlijk	eJLBCLH
betaald	UP)kE1@
betaald .	XB5ZFAW
betaald met	0:?Zf@2
betaald op	ML>j1A5
betaald ¤	WXHZ1H8
betaaldatum	P.=TS6P
betaaldatum ⏎	]EHULG8
betaalde	<QBPK=a
betaalde termijnen	9KIcWKG
betaalt	aMC"X?W
betaalt u	oI7-DDa
betaaltermijn	Z9B,U3;
betaalwijze	2GJGnKL
betaalwijze automatische	4IKKjKN
betal	a:G:ZK"
betal :	W59YaE:
betal uit	eKEMDNH
betal van	;aAC^K?
betal ⏎	gEHHAKF
betala	iCH5:@A
betalen	n%<"]>.
betalen .	S<ID]HK
betalen :	iDC1FJD
betalen ?	aIIKBKJ
betalen binnen	O@P@TGX
betalen door	FEH7aIW
betalen in	dKNG=LM
betalen op	_HM9KJG
betalen tegen	^LI=JG>
betalen uiterlijk	LEB>[AA
betalen voor	<?C7mA@
betalen vóór	f;C9F68
betalen ¤	bHNBEAD
betalen ⏎	K?EB]EC
betalingskenmerk	aJG?RMH
beth	aSC:;5[
beto	a?>=VFP
betrachten	WED>aGD
betrachten sie	VEE>aGD
betrag	W<BKg@/
betrag :	NBETVE>
betrag am	5@SeQI<
betrag bis	fGHW3J:
betrag chf	V[?DLKF
betrag dankend	PDM@ZGE
betrag eur	ZCI@MGK
betrag ist	lE@9=L?
betrag nicht	cMMMBOJ
betrag von	TBCE_E;
betrag wird	/@NLpG8
betrag zu	dKJH>MH
betrag ¤	<ED8e[B
betrag ⏎	]@EIFHQ
betreff	IJP7e=?
betreff :	IJP7e=?
betreft	HEOMW<O
betreft :	JCP=[;Q
betrieb	EKIV*4a
betriebskostenabrechnung	K=L_RC7
betriebskostenabrechnung ⏎	OADYUD<
betrifft	O4TR_J8
betrifft :	]9WUAL@
beträge	QA@MaK=
beträgt	aH:ZX@"
beträgt ¤	UW=[LG5
better	O]WIE3M
between	56DX"Qy
between am	9BS;>An
between and	I"UQF5m
between february	4I:?>Qd
between january	59J=>Xe
between march	G?I[CZD
between november	;PYeBH<
beur	8GWf;HB
beurt	JAMA8>a
bev	I<K9W;_
bevalt het	?_RCECE
bevor	_BS@@IM
bewaar	5XEMaAK
bewaar dit	>aHQVGA
bewij	9n;:L79
bewilligung	:cN_8E2
bewohnerparkauswei	Bi<HFA9
bewoner	@P46>]a
bewoner van	G9<GUZa
bewoner ⏎	@XHE;BZ
beyond	L{F039(
beyond the	XfF>CH9
bezahlen	s:G)>X4
bezahlen .	eLMF?NA
bezahlt	HSG[Y;;
bezahlt am	YSH6JEK
bezahlt mit	1FMbXIA
bezahlt ⏎	^[M7=GO
bezirksschornsteinfeger	^GFG9Ja
bezorg	BORV[C5
bezorgd	^FFW>DL
bezorgd .	aMKNFNK
bezorgen	DQaFFD>
bezwaar	G9LJ_DR
bezwaar maken	Z>BINIZ
beëindigd	aDACULH
bianca	EUU?UGL
biblioteca	@2(F;4|
biblioteca civica	O=EPII]
biblioteca municipal	8JAAAEf
bibliotheek	CUE@H9d
bibliothèque	JY=@<OZ
bici	WJ<IVKT
bicycle	4LASXCY
bien	NGKM]<L
bien .	h8U92EO
bien reçu	3V;VXJI
bien vouloir	nEAG6LB
bientôt	BUV<UU@
bientôt sur	PMTJXH?
bientôt ⏎	D9QIVWU
bienvenue	L:>@=Za
big	FU;FNVM
biglietto	:@DS>@g
bij	NG;9GTl
bij .	cQO@6JL
bij de	^f9.NN7
bij een	bSEMDNC
bij het	GRP=IVQ
bij laattijdige	YIWL<NH
bij ons	JKG9QS^
bij onze	>ZMKD]:
bij te	j<>;,XV
bij u	UNC@NG]
bijdrage	bJG>P:I
bijlage	MWYNCO>
bijna	BV[78>R
bijna op	EaPKHI?
bike	8a;IaIN
bilbao	CTP=_D@
bill	N@KO[GJ
bill .	IJD@[RP
bill :	D_;RT=P
bill date	j<=)GEL
bill for	c;[7VN*
bill from	T@H@_G6
bill is	T7B-SD[
bill no	A=H;nKI
bill number	jILG8LH
bill of	44AY_VU
bill period	[HN>KML
bill to	T0Q,TNV
bill will	@]E=[EA
bill you	7_X7RCN
bill ¤	^>XN7Ga
bill ⏎	B0Of+:n
biller	eJMJBMH
billet	PAAIJ<a
bin	@D;>f7_
bin .	6XBXeK9
binnen	i>HN=OK
binnen acht	WFPY@MD
binnen dagen	PMM@LZL
binnen de	X>SHWLC
binnen drie	L<aRUE:
binnen eine	gHS@>HA
binnen is	eJXE5LE
binnen maanden	U@HMZMH
binnen tagen	fPP:GT5
binnen twee	JKSS;HU
binnen werkdagen	OIK]?MF
binnen zes	>>ZE^LU
binnen zijn	X2T?4XY
binnen zwei	ZFWXDF;
bins	f9H:E8Z
bins will	X@JETJD
biology	ADOIIMc
birch	VEM@B^5
birchmount	XBH:ZGS
bird	9+PN@mL
birth	GUIA:Gb
birth :	<SKFDG[
birth certificate	a7MHCF[
birthday	RaP23LL
bis	PTXD.XP
bis .	QMM>6W]
bis :	AkN^2,=
bis beantragen	KSaBB=5
bis bei	a9S=SG6
bis dahin	fIB;UFG
bis einschließlich	RY]S4E9
bis ende	eGNAPD@
bis freitag	i1aL<E@
bis im	c6YA>BS
bis längsten	iLDCBLF
bis mit	TVEJ>IQ
bis mittwoch	Z:N>??W
bis ohne	^DZI<HK
bis spätesten	LCLaCOH
bis uhr	<GQ3CPd
bis und	LTaLFL8
bis zeit	]?BC9La
bis zu	46??AlK
bis zum	N@XF;]L
bis zur	TJFE@Ka
bis ⏎	4iP)LG[
biscuit	?aJ,_JJ
biscuit .	G;JIEY]
biscuit beagle	QbLJ=J<
biscuit ⏎	>PAG[LQ
biscuit's	IDKBh@6
bise	XDTT69N
bise ⏎	a=RBBGW
bisher	<-C_MXV
bisher ¤	;CV]OEC
bisogno	RdLE5J5
bisogno di	<l@JCM;
bist	5ZVE]H7
bit	BXOUT7K
bit of	A[QZKJ;
bite	q@I@6C;
bits	VYUEGQ5
bitte	YT@.>Hg
bitte an	>bMUBN<
bitte begleichen	lHMI=LA
bitte bis	cFN"<9X
bitte den	;hII=NG
bitte denken	^A_J>M?
bitte nicht	2;H;wDH
bitte schriftlich	B7aXHMO
bitte selbst	iLLJ;NB
bitte sorgen	W@CC>Ka
bitte zahlen	Y5E'<]T
bitte zum	hJL>BJ;
bitte überweisen	n;?1TE1
bitten	a4>,S?W
bitten sie	lEH9@J=
bitten um	O8B9RA]
bizum	n,8RD=6
bizum ante	g>B<BB@
bj	EcC:R9;
bl	KBKV<DW
bl ⏎	IBKV=DW
black	NGKH?8f
blad	THD?8Ga
blanc	F>DGU7_
blanca	?=DbPEQ
blanco	;@Z=M[X
blanket	ASLVaH8
blatt	5aG?6G_
blaue	>^[JBJ:
blazer	UCJU8[@
bleiben	=SGPD9a
bleiben sie	AYRUPE=
bleibt	U"lN;@[
bleibt bis	IBSA<Ga
bleibt die	G=ODXIX
bles	H4F0_c6
bles you	I8K8Ya@
bless	7AE<UeP
bleue	Z<D8QCT
blick	>PNM^NE
blijft	Z5a.IQU
blijft betal	gJDMCNH
blijft gewoon	GU7EUZO
blijven	:gE=M=L
bloccato	HZT>LZ4
block	TKI7YSL
blood	:LA707r
blood pressure	TVKI=KT
blood test	F;JHIKb
bloqué	X;[K<LV
blowout	>AE@Cg=
blue	OOKRL;S
blue badge	8N@<]Da
bluff	?VJF?[R
board	ND5JFV[
board has	QGIJaF6
board of	RSO5+6[
board ¤	QCIDRY8
board ⏎	:B?a6>b
boat	ZVG6US5
bocciofila	Qf9F=EH
bodega	;Q_D?a7
body	^BJ9[V@
body corporate	eCI?XC7
boek	DH:?SCf
boeken	??@9hX;
boekhandel	?ILS]EC
boer	DMHV9WW
boete	S_:1[?-
bogotá	TMGMN@T
bogotá d	LOPX>JS
bogotá ⏎	ZRD@SE8
boiler	?aL4H@V
boiler service	HjD=UH-
boiler ⏎	[GFI;QS
bois	aA>ZIW3
boleta	C9?[_;F
boletín	?>VFVJb
bolletta	Q.=Ua@C
bolletta di	GFSa>LF
bolletta n	TB?B^FB
bollette	VLC^:LC
bollettino	v)P;;BD
bollettino allegato	r>?G1GG
bollo	]KR>LDC
bollo ¤	gHJCGHG
bologna	7XQEAG]
bolzano	KZ>Xa85
bolzano ⏎	VSAZS98
bon	H?9LOkA
bon .	@>G@YZQ
bon de	OS=_"ND
bon pour	E>CICdK
bon à	ERFP<^B
bon ⏎	H>D,gM7
bond	AYDf7LF
bond matur	8^XWBE7
bonifica	eGLE@JD
bonificación	aRUF8IG
bonifico	f+Ac,6S
bonifico a	S>Ca9EN
bonifico entro	WHCa*EG
bonifico ⏎	_CKW;G<
bonjour	@bIVG.P
bonjour m	Q_?Y=CP
bonjour madame	HX7RZ?O
bonjour mme	J<HB;Tb
bonjour monsieur	5R_T/C^
bonjour ⏎	3[FN]?S
bonne	I>NQ-Kg
bonne année	Q=QP9A]
bono	<g5H><?
bonu	F2GgIUZ
book	EF(8TaY
book .	_J<I99e
book :	dAJBCEH
book a	7ZIC;g;
book before	4:?DAiT
book by	(V@4?x/
book for	YJ>UM(T
book on	ka<N1:6
book the	UT=H9[G
book with	A7UF@Pd
book ⏎	@MADT1e
booking	<cABWa8
bookkeep	aSH<OIC
booster	U,[6EUZ
boot	KR@U2Y[
booth	aMQECR:
borg	^a9T:H8
borgo	JKGZE>T
borgo ⏎	@TJ]>IQ
born	=9?^3Oi
born may	7@HFU][
born on	B;OIENh
born ⏎	FMD[7EZ
borough	BQDR^>M
borough council	N@JRSKR
borrow	NL62^MM
borrower	Q3C7O?]
borrower :	N:F?^FN
bos	5JKAeES
bota	><DVK^N
bote	<TVC>IU
boten	J=aEaK@
both	fM:U&@T
both keys	@fFJLM?
bottl	:1bTV[D
bottle	9CCY>ZV
bottom	Ag[DP>-
bouge	RXAE@CV
bought	C~-"/5H
boulangerie	2[L<BU]
bouma	YQTY;G@
bounce	hU>B3@F
bourg	ZCYM@MO
bourse	M=Hd9@>
bout	9CRdJER
bout de	J<RGWJV
bowl	L[E/NGQ
bowl club	VW><M6M
box	8Xe?A[J
box .	Oe=8O:6
box :	SKQ5c@7
box is	:NZ@bE4
box m	GW[?EI=
box office	UGXU>[=
box ⏎	U?c9NTD
boxe	0TD;[RU
boxe ⏎	HD<C^QQ
boxing	a>HG=a<
boy	a>IAY@J
boyd	E;[VF=[
boîte	SS^<.<Q
boîte à	OaUE<J@
bp	;5aCPFa
bpay	d>I;KF>
brake	<RL<XE_
brake pads	@DN>[H[
bram	fS:DRB:
bramble	TZ>B8?V
branch .	O>ZFUXF
branch ⏎	P??Nb1M
brand	RCZY4EU
brandl	^Q8=DFV
brandl ⏎	^WCD?LR
brandt	^PCP/0a
brandt annika	RXKJ@JT
brandt rawcliffe	RVWO4:S
brandt ⏎	Ua>XB<A
bras	KAM_?@W
brauchen	1@bSNPU
brauchen nicht	4MSR_JD
brauchen sie	6>^P6Fc
brauchen wir	PLYG<LQ
braucht	PcEKCJD
bravo	OWN]6FJ
breach	KG<ZGLa
break	MI]JXO7
break the	E5iLMM=
breakdown	>kKVIC(
breakdown cover	EcHFUF0
breakfast	MJRGM9a
breda	_D[G=K@
bremen	BAJa;<^
bremsbeläge	KCH?_F?
brendan	aBJANIG
brendan's	HDL@XHX
breng	::Cc:a>
brenta	c>E86Ca
brest	KXEP8DY
brest le	[gDH5L7
brian	UZOMQK7
bridge	Y;=;L?_
bridge street	];HIDTQ
bridge ⏎	W?HBYBS
bridget	FXFTO>P
brief	:RS@iCC
brief .	C8QKQL^
brief of	ACeOMNK
briefje	?@aI@Ga
briefkasten	JaLU>CB
bright	L=GNKEb
brightwater	B[EM<GW
brightwell	ZYV8ALD
brigid's	5]H=VBX
brindle	aLM<BLd
bring	X<:MNG^
bring a	H@GY@B_
bring glov	>RULESP
bring it	]GHVB8N
bring the	d@PK+SN
bring this	M@B;0cX
bring your	^T74IOK
bring ¤	F>LADEc
bringen	MX9;LE]
bringen sie	;X>;OE^
bristol	=RGBO[Z
broadband	ATf5RK?
broadband ⏎	C^T;R:J
broken	H7N]9^M
broker	YVB2JPH
broker ⏎	IaS?VA8
bronwen	;KKZEG_
brother	a-=-WGS
brought	N=MPBW[
brought forward	Q;C[BBU
brown	[[P82>P
brown bin	aVR;9>O
bruno	QZ?@WAE
brush	XGM>JSG
brut	)OPx,=/
brut ⏎	BJMaDMF
bruto	%]:d+5R
brutto	N:0oC61
brutto ¤	GC:aYH;
bs	H^LA?HW
btw	_7Y>OI+
btw %	e6H<EO7
btw ⏎	Q<^=UF:
buche	W4SYNAD
buche cm	SADZ?BI
buchen	GIV#i.I
buchen wir	7NZ/e8R
buchhaltung	LTTX?JC
buchung	VNA9AA^
budget	I>AMaET
buena	a=XS:I6
buena tard	Y@UXBM=
bueno	8LMHT?^
bueno días	GYIC_G9
build	8hHLK0P
build society	2aJTV4N
builder	HEAE=@k
building	;WRTZG2
building and	>@W[ZK9
built	F@LMHHc
buiten	EGH?XUZ
bukit	7RHF^Ha
bulb	_@HA;[?
bulle	aG9RO@5
bulletin	NF7aF>Y
bulletin de	3@RhFGJ
bundel	7_>C]H?
bundle	7DTE]A]
buon	G1HK_ZH
buon anno	H5EMWaP
buona lettura	>NPFCJa
buongiorno	YHN;RCI
buongiorno sig	O8XEZI@
buono	.mN23a=
bureau	FF;NX0b
bureau de	A=A>REc
buren	U64]>BZ
burgerzaken	XaFHDI>
burgerzaken ⏎	GbHLHLE
burgo	=MRIWIV
burial	kT;-K<0
burn	IM=<SaM
burofax	P>^KCMW
burofax con	a?^LHOA
bursar	aDaOCA9
bursar's	GNFV]F5
bursar's office	GNFV]F5
bursary	.POvT@0
bursary of	8YHfDJ=
burst	L=BU<Ed
bus	XTM#EBW
bus .	=SU=OAV
bus ⏎	PXRF>@F
buse	B18794u
busines	XHYa7S=
busines day	MCW_>K=
busines days	j5^IEM:
busines on	Z9FX?IK
busse	V]HH@FM
busta	S7:TN=U
busy	ThBA;D9
busy bees	aWDFCIE
but	mU:?(;Z
but i	eUEE:HV
but not	]VEI=KO
but only	JYEK=?U
but the	jQG63>I
but you	RYB<EBU
but your	KaJAYI<
button	hDC>9>T
buurthui	E?@DF:g
buy	<V4P/s0
buy now	X=CBBa=
buy the	QVRYER9
buyer	-6BGSc]
buying	>gN>>W7
bußgeldstelle	C@G?aGZ
bußgeldstelle ⏎	C@G?aGZ
bv ⏎	U^=NB>R
bx	S;K9QKc
by	]>OZ>QP
by %	;<C^ZTG
by .	o5?^-6N
by :	]ZY9G4;
by a	8EdTMNO
by am	9=F;Oa_
by and	N6RVUQC
by apr	P@ME>Id
by april	ia9L"CG
by august	C*aeL<J
by bank	O?E^IU6
by card	</?@m2Z
by check	VLMCTL>
by cheque	S];X+BO
by close	aQDT<A5
by dec	i'@e-&J
by december	E88i-Ra
by direct	"aO:y?E
by e	>>]CZM[
by email	L<Y]WL<
by feb	]IDQBY/
by february	f"RG"am
by fri	a9S=:;T
by friday	a4IB;GY
by giving	L^MHHJ8
by half	W>@BGA[
by hand	aaCHBG<
by itself	IHN5]4a
by jan	i5PQGN1
by january	k"ZLBUH
by july	=a:a4>K
by june	NKUa*5U
by law	<V=;>Ce
by mail	QfEIEJ:
by mar	MOWE9IY
by march	QL_E"Qa
by may	ag@H"G9
by midnight	^>NCDc:
by monday	jSSAEA3
by month	[>VDQLE
by noon	<M?:>aX
by notice	J>aOOMG
by nov	C>BX;ZU
by november	LdS=/4O
by october	RBGU<@X
by or	qMG<.@?
by paying	o<ED>C>
by phone	aBSL5:U
by please	jIMJ>F;
by pm	SMP7X=Q
by post	PHX87OV
by sat	jEHEG=>
by september	@XLXHAL
by st	G;D@^CZ
by sunday	_CM@BMO
by th	aDOR0SG
by that	XVV:3CQ
by the	^9ODF>a
by then	llM'"80
by thursday	b8^D=FH
by to	bBaC5?:
by transfer	DEHY<XX
by tuesday	H>]UGIN
by upi	CAHEdH>
by us	@ZRJZCR
by visa	;@LAiF;
by wednesday	c>UDHAK
by you	n^C"B5G
by your	9;EQr>?
by ¤	QKTf8B/
by ⏎	Y:JZWI5
básico	BUHU?Ia
bénéficiaire	GGCa8Y9
bénéficiaire :	Q8Ic;B;
büro	c]Q>5A:
c	EZCEN;b
c .	MaMO??K
c :	=6CUdII
c a	H=ZM?[X
c b	]NYL;ME
c c	=B@?jGK
c f	QZJB?KS
c goes	RII;DIV
c o	O=TDZJK
c reihe	PM9DZLO
c ¤	YFD[LE>
c ⏎	?[NY-5]
c'est	[SG.XFL
c'est le	[a>CPHA
c'est ¤	SVHDWJ@
c'è	BG[YJ>P
ca	1S2^ZMQ
ca .	=JAD@[_
cabane	ICQFAaF
cabin	Y?M?>VU
cabinet	^LLAD@S
cable	BTE5[?[
cactu	aCOa6F6
cad	aRUJ=F>
cada	=BE]SL_
cada año	HF=NJNf
cada mes	8ROQaB3
cadeau	6oE+QV'
caduca	7y+H.U.
caduca :	<iDD@G?
caduca el	Bt266Y"
caducan	BRJaHL?
caducidad	8kQB9E;
caffè	O/I8NPb
café	5OXX9aK
caisse	?OHYTRH
caisse d'allocation	QAEV6CZ
caisse de	9EHh9FF
caisse des	^URL6F6
caja	2QG_HFa
caja de	>TO_AT>
caja del	2YFA?<k
cake	EFULK=_
cake .	b=E=WP5
cake ⏎	IRF[C7Z
caldaia	BaR<MMJ
calder	7SEDFZc
caldera	4EbX[D8
calendar	KJTJ@3e
calendar month	aTU@DK8
calendar year	ZJPS@KL
calendario	O3RSYFJ
call	MY=61_a
call .	<JAeL=R
call for	bL=?P?H
call in	d?V>@W<
call me	:fC?@]7
call off	6gCN3=:
call on	Z?M14>e
call or	HVbHID7
call out	uAG=C6.
call the	D@Y7c@L
call to	NJHPX@R
call us	NW66"1o
calle	8FAQELp
calle olmo	:W?[GCc
calloway	TcE67@S
calloway county	AcF?EHU
callum	MGJ%a2i
callum ⏎	ROD0a9^
calma	?[]GCM>
calor	:WOCU?X
cambia	JM?[NWN
cambia .	8>TMU[O
cambiare	aMDNFNM
cambiato	=7gXVM;
cambio	L<K,e9M
cambio de	ZIJ9S@E
came	GV=he""
came back	_7@]7;6
came in	IFB)r<3
came to	^IIKN>I
came up	:UKeDCA
camera	Z.<;@[^
cami	P7H[a:<
camille	<^HFAJ[
camp	TLL.TFR
camp ⏎	_?IESPE
campo	o<KDAC3
can apply	VaHIFJ;
can ask	YRGLYH6
can be	<a6TDYD
can change	=37DREk
can come	J;=ZFCa
can do	Eb<C<]E
can get	6JI8XBa
can give	N<Z@@RZ
can go	BV1bUXE
can have	J?7aBPa
can hold	a7E>Da:
can i	a=ZECB@
can keep	^G<;dA3
can leave	A?pHXA*
can only	QV??<PO
can pay	Z:G:87c
can renew	AMEH?Ka
can see	;aLDLFO
can still	@QcA0WJ
can stop	NA^<aW-
can take	@BT].>a
can you	YOA>'OZ
can't	V}3@"?K
can't be	EtES'28
can't carry	U_DEEE;
can't come	X=D>7Ch
can't do	Y]BB?FN
can't make	L8;[C;^
can't manage	]RFD@HM
can't pay	WJYP=FR
can't renew	:Y;GGGZ
can't take	40dBGaV
canada	GV@Y2YI
canal	N[,9[U@
canal road	Fe6BaE4
cancel	I1p3:6Z
cancel .	U8[?K<V
cancel before	IReD587
cancel by	,%y?.7K
cancel it	>AaL?JQ
cancel the	nQ:D=E;
cancel with	G76OIMm
cancel your	U&R>SFX
cancel ⏎	FCaN[N6
cancela	I-r=7?6
cancelación	WZ92+8^
cancelada	I@<EfLB
cancelado	JL9aaA/
cancelar	aM@=9GW
cancelaremo	t?3:6B6
cancele	E?VIKCV
cancele ante	FAjIMC8
cancell	O:=Qs/:
cancell .	i&'1c;L
cancell and	c9JAZK=
cancell by	CCa<_D8
cancell on	K;E][FF
cancell your	K/O?gG7
cancell ⏎	*ILalH=
cancellation	U5_BT'P
cancellation for	bSCF:NB
cancellation until	<>9=I1j
cancellation ⏎	PKDEaJ9
candidate	aKEDE=Q
cane	QXaD8G;
canna	eFF?BI@
cannot	Yk5I"VA
cannot be	9bBEAPU
canone	NbP;Q9=
canone annuo	<@dMVMI
canone di	HJ94aCR
canone trimestrale	WSXL?OH
canone ¤	PaA@>E@
canteen	Y<F5[?Z
cantidad	G?;5oGE
cantidad de	8GI<lI8
cantiere	<[<F?Ha
cantine	[7?.VBV
cantonale	[@NDVMA
cap	]S=OE?R
caparra	a5XP153
cape	PANOV]<
capital	>QJHP8a
capitale	?>R?WIZ
captain	RETCa;I
capucine	OCaNHMI
car	UGH9]RF
car .	>:RZ]L>
car insurance	l*DC8Oa
car park	SEL;]M=
cara	MLEV_>E
caravan	:mP@/C>
card :	baE9F>1
card and	CMPP%Kf
card as	J29DNIl
card at	G[MEYA;
card by	Y#Mm"]F
card detail	4]L88g6
card ending	PXOFa+8
card expir	EKZM@GX
card for	RbL<X90
card has	>aGGWK:
card holder	XVJDDW;
card in	7W<CSQR
card is	UH:YH8P
card no	ZbDR5=:
card number	XVBA5aA
card on	PDhTI.C
card or	[W>@FU?
card payment	:9F@qD:
card statement	YLM=SK<
card that	MYXFXG;
card to	eAKG>JM
card was	X[>_;@=
card will	YCV3V6X
card you	4@IvR;>
card ¤	CTJOQ-]
card ⏎	KqI"2@Q
care home	BILV=I^
care of	m6E(QC*
care plan	;XOB_?B
care ⏎	:WTDPIW
carer	Ya=a3;2
carer ⏎	gFGLJL?
caretaker	];GQ;HS
carga	N?Y>XGT
carga y	P@JHULX
cargará	PCV=ZF4
cargará en	O7X=[F5
cargo	K>W:Y9V
cargo .	ZY7HXL@
cargo :	5UIEaNV
cargo a	1IaDJCW
cargo del	STW@LK@
cargo en	69]:gJA
cari	V5BCMDa
cari genitori	VEQJWL>
carico	R8H.b?C
carico .	jBH;FL=
carico del	>BPDdEE
cariño	aROAEI?
carlo	b=W=3IO
carmen	9f9IJAP
carnaval	GNMB:?d
carnet	?aA>6C[
carnevale	J1X?HAd
carné	GfX?:D2
carné de	9kEAAH9
caro	<CaQK<U
caro saluto	KWLaBG<
carol	3/PU&7w
carpet	I1OJUg?
carpintería	VDH;NXA
carri	AGX>O3d
carri forward	/BBPVGd
carri on	Q?YDQ7X
carri over	<EB>EHj
carriage	KZHXCT9
carrier	>WG[VJO
carrowbeg	9NA<HXb
carry	F_S.ILK
carry on	OjP<7A:
carry over	HVaLIK:
cars	M=DF?Qg
cart	S6F5K9b
carta	,PZaf/8
carta .	H[E?<Ga
carta certificada	Q;[MCOS
carta che	H3hEXJC
carta d'identità	KZ9@]FB
carta di	@a>9[H9
carta il	<AfFXKA
carta ⏎	>>U]CFQ
carte	3x>N?E>
carte bancaire	>[GSYB:
carte d'identité	MUE[EF8
carte de	JY)3NOU
carte le	1Ab8jE9
carte ou	iGBJ@LI
carte ⏎	?Z?[I>V
cartolina	OYW>LI>
carton	76;a:Ld
carver	eZOK<MC
cary	<EWZ?Ca
casa	=N>XaGP
casa .	GLVU=DS
casa de	OaCC:GU
casa ⏎	EEQSbD6
cascade	Y<M>PK_
case	0FNNMca
case is	R<T@Ia9
case no	>AMJFMh
case ⏎	=SCOVWN
casella	TaCH9W=
casella pec	C_DJ>Y@
cash	N7:AqN?
cash .	aU=JPK<
cash card	cEIG3]A
cash in	YOB4_8-
cash or	f4B2(aJ
cash to	SDGXJV=
cash ¤	1EK;kBU
cash ⏎	;EMBdJN
caso contrario	dVHFAK?
cassa	NH7FEP^
cassa del	P=?>7>c
cassa malati	WDCWRL<
cassetta	YTb:?A3
casta	:VXa>ED
castellano	5^B[3CY
castellano ⏎	8JF_6Ia
castle	IV=0-5j
castle street	Q?KF?Je
casualty	HdCLSN6
casualty company	@eFMTO<
cat	^PN?8BW
cat .	]XC@:DR
catalogue	^QB>SU<
cataract	W?IGEI]
category	GjIBEG1
categoría	AWEM@DU
caus	9<D^aKD
causa	U5HV;AR
causale	A:G6aC^
causale :	<<E8]Fa
caution	G?CY>Fa
cave	J:@a8VF
cavour	HHFC9W^
cb	8>R9m<C
cb ⏎	E5UDgF?
ccori	@TaE>KT
ce	LYASLY>
ce contrat	N^KJBM>
ce courrier	Q=GOQVX
ce document	P;MU9Hc
ce délai	QMOO)TW
ce jour	RMB;a<E
ce lo	FZU8+WC
ce message	X@UZ<LC
ce montant	PCER[J8
ce que	J:@WTWX
ce qui	;dLV@F:
ce ⏎	fYQ@1GE
ceas	Ik8W9F/
cease	CsD<9A.
cease to	7pG?DB3
ceci	BLaRQH;
cedar	[FJ[+CN
cedolino	.=Db<BU
ceip	]9?:8@^
cela	5[A=XZR
cell	>OYIXLM
cellar	R2Y=7Za
cello	PYbF)5J
celui	aKXFFF8
cementerio	aOUCCJ;
ceneri	BaSFRJ?
cent	8cZCNAA
cent .	8Wb?Y61
center	Z@EZBHO
centinela	FPXLWM?
central	NNP?M:[
centrale	>jI8.DN
centre	QVJ>HKW
centre .	7dK@DER
centre de	aJLC:IX
centre hospitalier	Q>EFaKP
centre ⏎	NfTGTK1
centro	2a9JI2^
centro de	:U<@6Ff
centro ⏎	GYOZBJ>
ceresio	Y?bI;KE
cerrada	F=>FYBb
cerrado	EJLGGDa
cerro	>Q]ICNQ
cert	S^C<;@N
certain	C>dMJNG
certifi	]UE;6;R
certifi copy	K<NMMMa
certifi that	>hGKCDF
certifica	:HB=;Hg
certificada	P9[LCNW
certificado	.W]XL=M
certificado de	0aLZP=J
certificat	In84*LF
certificat de	AWDJ>Da
certificat médical	Qf@FJM;
certificate	,^B8CEh
certificate .	H6GDWFi
certificate is	?aBH@BT
certificate no	?aJI<JT
certificate number	J7IHfGW
certificate of	/XD0-Gk
certificate ⏎	7Q:<ZEa
certification	d:IC=MS
certificato	Pc9@G?I
certificato di	9a=B?ES
certificato medico	aQ:JTI=
certify	;AI@=Bo
certify that	=/JC?Ez
ces	@FM9VE_
cessa	Go9LAL:
cesse	?[@@VD4
cesse de	B[8@VD4
cesserà	Rb<=4H>
cesserà il	[WAB<IB
cet	U@_MDMX
cette	aXPQE>'
cette date	Laa>FB:
cette lettre	YJXM@MJ
cette somme	[>?RP@C
ceux	V9hCBI6
ceux qui	S:iDCI7
cfa	[HILXL9
ch	fR>V6F?
chacun	NSU>[C>
chair	jE<366_
chairman	cHC;N=@
chambre	IQ?Z^C4
champ	Q@VIEC^
chance	TIa?DY0
chang	B)PDSCt
chang .	TOBP"_O
chang :	HNaIFIC
chang on	b:PGCDU
chang our	:,b@<:g
chang to	G3U789o
chang we	<DZE_JS
chang ⏎	7OL=U@^
change	*<;Le)t
change .	Y>JNS=P
change the	9W99R=c
change your	HPQPK>W
change ⏎	TNF6Z>H
changement	L<OJKEa
changer	VMRJSL@
changé	RU@^KE;
channel	fG;;R6P
chantier	XM<CIA^
chapel	I:B6SAh
chaque	N>K7ZXU
chaque année	O>JLDWY
chaque mois	=NA<eYC
chara	PgEV<B.
chara ⏎	QbFY>D2
charg	Q?[=c2J
charg .	X9Q>]AQ
charg :	J>J9[IX
charg at	8U[<;@d
charg courant	dMLK:LE
charg for	>XL;_EN
charg on	WA]9VEM
charg rs	TCH^:GA
charg to	8?P'w:6
charg ¤	LRTND7^
charg ⏎	S3<?[GX
charge	n6U0LDS
charge .	G3^L9Og
charge :	a/X;IFZ
charge for	O3Z>PDa
charge is	V7E7ZER
charge notice	e=DDKCJ
charge of	lPD5=a4
charge up	8@?JWUa
charge you	>c8KZK5
charge your	?AW>jF8
charge ¤	q7R7GJ?
charge ⏎	a8AX?9M
charity	1QMGP<d
chassi	IdOMHN=
chassi no	JaONIOA
chat	ZNP6G[?
chaud	L<bHWH;
chaudière	R4I8X=]
chauffage	R7QSX>>
chauffe	]=aFDJD
che	=UXJfA:
che ci	L=YVVJA
che ha	_DYE8JC
che il	BJYHdC6
che la	9WQPLJW
che le	:cPT8KP
che non	W=aH>M<
che termina	@ZWSCK?
che è	XY=G=KT
check	O29nO/V
check .	ZUF7WO;
check account	;INcJNE
check at	cEL;FJR
check by	pAI>7D5
check for	C:GoB@/
check in	V2C*aCR
check on	XFBaT>/
check or	uJJ>6<3
check out	R0IM[>S
check payable	lNOD<OC
check that	?FVaWMM
check to	oZ=65B3
check up	E4?78]e
check will	0CLq9K5
check your	QRU_2BG
check ¤	CINZ]L=
check ⏎	/FAN[=f
cheer	D9[O_OI
cheer ⏎	aF]?;FC
cheese	G<A8KeN
chemical	^[[FBB3
chemin	RXMHWK7
chemin des	M]LJPM<
chemistry	[<JMQGT
chequ	lF:JP89
chequ to	fEFY<B/
cheque	_9*yD:"
cheque .	YX?:8@Q
cheque by	aCKU<CD
cheque for	<:FnC>9
cheque or	iFMA;JE
cheque ⏎	R;F;]K/
cher	[LF3aFG
cher monsieur	ZML?aP1
cher parent	WF<:dE6
chez	?QGU)_W
chez nous	ZYLD7F7
chf	m8IPX3(
chf .	DTVZ/EL
chf ⏎	v-3I[9"
chi	bRPCC[3
chi non	_IL9WBC
chi vuole	=GhJ>J;
chiami	GOITUW:
chiara	NOOY@HQ
chiara ⏎	=^AGZU@
chiavi	IcL<UA5
chicken	;P=A?@g
chiede	a9ST2IT
chiedere	XZ<Y5G8
chiediamo	lEL<2F;
chiediamo di	kFH=5G<
chien	XORD2UQ
chiesto	0:FXkGC
child	^%UO4,a
child .	X>FCXER
child :	I=KIDHf
child benefit	TDIV4HV
child's	JJFaT>J
childcare	CbFGbD:
childcare account	FdHDSI?
children	EM9A6Ci
chimney	Rg?40^1
chip	aQR@7NG
chipkarte	UaBMFND
chiude	@]aI?HF
chiudo	h78>U<6
chiusa	KH6?LOc
chiusi	;;PDE[Y
chiuso	A2BLYUa
chiuso il	;<=NY[P
chiusura	LHEQ9>c
chocolate	9>AC@Gi
choir	S?@:M:a
choir ⏎	IEBDGAa
choisi	^AG6QE=
choisi le	ZBH:TE=
choos	WaI<CEB
choose	%uLI/J:
choose a	4ZZA<RC
chose	X0ORJ;V
chose to	W?NI;Da
chosen	*-2;d?r
christma	U7XXCOL
christma .	Z[ROH>9
chur	;QPFRKZ
chur ⏎	;QPFRKZ
church	aE=JS3J
chèqu	]BWQ<JC
chèque	m:9>NR6
chèque .	bLTD?ME
chèque de	4>FYQd?
chèque ou	~C>6,F:
chèque à	vDD=0F7
chère	8eHJS?Q
chère cliente	>PRKaLB
chère madame	L_I?OCP
ci dessou	dOQE9WA
ci dessu	WCPJWK?
ci ha	H=XTVL?
ci joint	Kc>OJEL
ci risulta	gJECBNH
ci scusiamo	9LLVQJ]
ciao	NGNR_I6
cie	FBF=Pd;
cierra	cLQF2DR
cierra el	aDXJ=ID
cierra por	XIRI<HX
cierre	B:S?]JV
cimitero	WTYF9K>
cinco	DZQ_G?2
cinco días	J8[b:F8
cinema	?aEE>[A
cinq	3=LgV?Q
cinq ans	7;LcVGQ
cioè	P<^JXK@
circa	P]<a@K?
circolo	KYMGYF:
circular	]BF:9@[
ciro	I?VEUKY
cirugía	aGBWLM@
cita	:K@6LBl
citizen	CDEFIHc
citizen ⏎	DFEFKIa
citizenship	CKMD@Ka
città	EHVaPK;
città di	EHVaPK;
city	UE>@[FO
city council	iTNF8IG
city of	D=AMfLO
civica	O=EPII]
civil	;KDTVBa
civile	JSC>0Ta
ck	<^M@a><
ck ⏎	<^M@a><
cl	WXQV8DH
clae	ROT?ZB8
clae ⏎	P;QB[EC
claey	UaTH==:
claim	-B?~5XC
claim .	L]V_/7F
claim :	@;VaAIZ
claim and	<FMPfL>
claim for	2<ao2?V
claim no	SBNW<JT
claim number	?<NP?[_
claim was	F>Jc;FO
claim ¤	A>W_BDV
claim ⏎	[JHZ.34
claimant	D8IgA<O
claimant :	DENa=JU
claire	BXI^;TD
clara	<FGFMVc
clas	G_2J4:b
clas :	@R@KW>Y
clas c	GJA3=Ae
clase	L^7Q?SH
clase de	VC;IJXV
class	MXACN?Q
class begin	J@KSaR6
classe	F@9;R<j
classe de	PAIC;Ha
classic	BMZ>aG=
clause	SIbQ8G6
clave	IJYA@Ga
clean	J1FW[AW
clean ¤	?BM^[I@
cleaner	[<E6_?5
clear	eJ>1bK2
clear .	[VF@UC9
clear by	l=JO1?=
clear fund	m8E=PD:
clear the	=[M.^9a
clear ⏎	YDIJWI?
clearance	@^VN[W1
clearview	M6K?VZF
clerk by	_@JEDJS
clerk of	>EJY]GA
click	OGB?8d;
client	UGY6EJ[
client .	GWX@SKO
client :	RTN5YI@
client account	mIL9FJ?
client will	Y?OMXMA
clienta	R8bX:MM
clienta :	L?ZY?NP
cliente	QG[OVH6
cliente .	_bAG>HF
cliente :	K,bi<Q+
cliente ¤	6<HRgFC
cliente ⏎	GUZHK@X
clienti ⏎	MBcNFOI
climb	If;6Z89
clinic	BMD+X4e
clinic ⏎	O]O3V>D
clinique	TLH4Z?H
clinique sainte	VHK<[E>
clinique vétérinaire	NVPBTG:
clio	GCDEKJd
cliënt	UUE>KGR
clock	aSPW/L2
clos	5EHD[Oe
clos .	9IJFx5:
clos balance	FME2M?_
clos date	b@KG<M[
clos december	JDFaKGP
clos february	j=J?49M
clos for	>Ia4OWT
clos on	B]W_DH=
clos the	ZTGB@BQ
clos ⏎	CCJ3eOQ
close	caZL'>6
close of	bQTR6?6
close on	>gTT9N6
close the	S@BCDC]
close your	9aXA=AK
closure	4^I>K]M
cloth	W7=0KUX
cloud	GDZ=G]S
club	a]U/DD6
club .	>VWX?BJ
club de	HZT9[B9
club social	_CRM>LK
club ⏎	d_9)DF:
clubhouse	VQPT=FK
cláusula	7^VB>FQ
clé	_NMMN?8
clés	JaFC<BV
clínica	hJ@7C:H
clínica dental	a:D?JC@
cm	E90f/Ia
cm ⏎	TA6V98^
cn	5SLbVH;
cn ⏎	7SLY]I<
co	DV=QXBK
co .	OI@T^T6
co op	N4CaJGM
co operative	HLBV[@H
co ⏎	S]F<M?L
coach	R:1NNU[
coal	U8E8F?b
coast	:HFSTQY
coat	QWNL:a8
cobertura	WiBE=B/
cobertura de	X9SRQL@
cobertura queda	a>SNGOK
cobra	WCaV7?D
cobrado	-RA;s?9
cobran	Q<ZCDJY
cobranza	]CDAXJ8
cobrar	3D>bOb-
cobraremo	DMO;U5W
cobrará	68JeLCT
cobro	OZ?YK7H
cobro en	/dXVEG7
cobro ⏎	ZI=YDKF
coche	^RC=0XO
cochera	KVbI@K:
cod	N=RRMWM
cod .	TBSUSL@
code	SF:F'oS
code :	CN?O4bN
code account	aKMA;HY
code at	OEMAIEb
code de	>;aGXFa
code l	?GMOHKa
codice	TXLGHY8
coffee	9DL=DSg
cognome	@bFR@JE
coin	P=N?YWJ
col	gaB=A>C
col .	eHEHDNC
colaboradora	k?D@DG>
colaboradora .	bBJKIJE
cold	YEB9?aR
cole	96]_QVE
colegio	c>8+O:Z
colegio san	VEG:[H6
colette	>_ASSDR
coli	R,>Z'TU
colin	CJOK[4W
colle	W5FW86_
colle ⏎	UBEa>AP
collect	D3JLs?M
collect :	;=LSXMa
collect by	BGS[UG=
collect from	MN@Y[<C
collect it	=AAW[B[
collect on	O@P8dFE
collect the	IXCAaV=
collect this	2DTAfH_
collect your	-cKKDBX
collect ¤	[AGGb6'
collecte	;9B8H:n
collection	aT5IEFD
collection .	Ca>>R]9
collection agency	gJOHFN?
collection ⏎	^ND>6@X
collector	o?KL9A8
collector ⏎	fJMBBK@
college	LR7h<BK
college ⏎	HG;fF/N
colli	?6>aA@W
collège	O8O7LBa
colonia	OR?BUFU
colour	<TR?UWL
com	8SC<J[Y
com .	G4HFE]V
combi	@gEFZH8
combi boiler	BaLH^L<
combustibl	]GF5S>>
come	PJHFb;Q
come .	;MOeE<S
come and	=XD-XOT
come back	CVESZT<
come by	[7CW.;a
come da	EXYAVI=
come down	X@QB=@]
come first	=5]G]WP
come from	XAH9aHL
come home	K>LXZ=I
come in	aFJaJ0?
come off	[Sa/^."
come on	;;-RZ/k
come out	H8:@mCC
come prima	B?TKHWZ
come sempre	LRZ:WA2
come through	C9F[[CQ
come to	aYI8:PG
come up	^:P>:?_
come with	HLWU6XS
comedor	GI7OD8b
comfort	]IGH6ZN
comincia	BO^LFM<
coming	UEa?=IU
coming .	NaNJGKG
coming back	>]Ca<EP
coming to	BNGB^>Z
coming up	]L^B<?D
comisión	>PD?LWc
comité	O=YR8FS
comité de	PD@UDIV
commande	@/Rk@T=
commande du	E9Hm6::
comme convenu	X<USY<<
comme vous	9[49RS[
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
common	A]W9a@>
commun	hD?H@KI
communale	iGD>6EK
commune	UQD7?7^
commune de	SO77C7a
communication	lX@I?G1
communication :	bKMIDNH
community	YI6ZC*Q
community college	^6EU5:S
como	LKV@VIJ
como muy	aIXM3TB
como no	dW?@=G=
como siempre	6FUFWKY
como tarde	O8bU;C?
comodato	JOaa=F:
compact	<dUDGF8
compagnia	>WVYRK>
company ⏎	Q[S4N?K
compare	[>QHDZM
compañía de	MIO:RKZ
compensation	::Ri1>U
competenze	AEJdFH9
competition	19K]<>f
complaint	PCZ]RI?
complet	1kJ>^HE
complete	.NLB_S[
complete .	;7@@aJ[
completion	>SM[*YP
completion .	JJOL;_A
completo	Y;L<MDZ
completo ¤	YGM>QEF
compliance	T=J^GC<
composition	c=GEJEN
compra	PY6Z)]1
compra :	CdDG?H@
comprende	@RVaEM@
comprensivo	YQA>7BX
compresa	cBBUADJ
compreso	NUJ>Q>S
compri	UQ=;5ZU
compri .	WNL?:<Z
comprise	aL6;S>H
comprobante	JT=TVGA
compromiso	TY5THZ=
compt	TM7X5:V
compte	:-GYj4Y
compte .	EKM[YC5
compte :	NDSG[H@
compte de	^=@6ZD0
compte est	9FI<^Ha
compte le	>4LeZB(
compte n	IHLD@M^
compte présente	[LGG=LX
compte se	?EG?dLG
compter de	aGKH=KU
compteur	a>C:KJ^
comptez	=YKYKFL
comptoir	mQQB3?7
compton	bFF?;KV
computer	CWC6cT?
computer generat	<YNHbH9
comunale	KG<6R?d
comune	MT/EUNT
comune di	QU4HY9M
comunica	>AfPSGM
comunicación	aYOC=L3
comunicamo	ITDc7HK
comunicamo que	MNJd8HC
comunicar	H;bLDNQ
comunicarlo	<?mMGND
comunicazione	@MOLJC^
comunidad	ZDH/J<_
comunidad .	eHNJAN@
comunidad de	^KJ8MAP
comunque	aEaI<H<
común	S[FJUL:
con addebito	BEKIaNG
con bonifico	U>DZMGB
con calma	?[]GCM>
con cargo	66gHbI<
con carta	@AFW^KB
con dos	T=bMCNG
con días	NHbD8GF
con efecto	>CK[HXV
con el	YaNBU8)
con este	YPF@YJ;
con fecha	Z?L]9N<
con giorni	MDaMTLB
con i	MYL82DZ
con il	cWJF0>N
con la	FFbPYB?
con le	WBbKBNE
con lettera	J?dPMPL
con lo	a[EI<L<
con los	JRXF=GU
con preavviso	OBkMAN>
con raccomandata	D;iNFMB
con reducción	kEKE?KC
con scadenza	?<IU]NZ
con su	E-K_0Aa
con tarjeta	L7:PiB1
con todo	SSSKQN?
con un	KHOO:O[
con una	Q/a@KHW
con valuta	9;AaTHV
concede	Wb>JFM>
concedida	=b=^<DH
concepto	]871FGd
concepto :	IDBAeL?
concepto importe	[GFB:L]
concern	94WUWLa
concern ⏎	D<NIHNh
concerne	a5VBLGI
concerne :	R:SGWJP
concert	N?PNL._
concession	RdMCHB6
concessione	<eBBSG:
conclu	XB[NHM@
conclud	7qJBFF/
conclude	<cOC=FC
conclude il	=dJD?FE
concluye	;M]KWN<
concluye el	<S^LHN=
condicion	=PX>>Na
condicion particular	?^UJFIF
condition	4Ge99Hi
condition .	?CaMJWL
condition :	BbUMIMB
condition de	YBaO>OK
condition of	HQ?JXKX
condition ⏎	>P[LJGU
condizioni	P;f@ABW
condizioni generali	DGODBJa
condomini	;>NDaJR
condominiali	MDLCaK@
condominio	[0G.[9K
condominio le	aBNE:HN
condominio via	J7J5_?V
condominium	eBH5TDI
conducir	BeEEDH;
conductor	FY@AaU@
conduire	EbBGLY=
conduit	aHDBPP;
conduttore	FeCIBL=
conferma	1:C[LTY
confermiamo	:[QCTAL
confidence	Q[UHDH>
confidential	:fMB3_@
confidential ⏎	OfPI9G;
confirm	,B>UjMN
confirm .	@HLYSDT
confirm that	1KLNf=E
confirm your	3NGVRaF
confirm ⏎	8QF[a=:
confirmamo que	D<ZEWMY
confirmation	5D5=a6e
confirmation of	;RGE[KL
confirmation ⏎	@5AJa?[
conforme	HQGT<D^
conformément	Q<gMFN@
conformément à	P>eMFNB
confort	CBaJTLG
congratulation	2(9lTEY
congratulation !	1:FaRRU
conguaglio	PGFc1HA
congé	9IddD?A
congé donné	?QeIGJ<
connection	_Q?8^6?
conocimiento	?PQLZMI
consegna	<CAdAaG
consegnata	RYE@VD>
consegnato	S:?P_A9
conseil	A>8AOEi
consent	KZ<I;?a
conservancy	SLMBXJ=
conservancy charg	SLMBXJ=
conservatory	UBAAN]<
conserver	>PaSZAJ
conservez	7IEIVF]
conservez ce	>TLKDJ_
conservé	WPET@HR
consider	Wa>DLI9
consideración	SUKY=M=
consideración :	SUKY=M=
consideration	88KE@=q
consommation	c7VPAFH
consorcio	[YD>NE<
consorzio	eGLE@JD
consorzio di	eGLE@JD
consta	mHIA:MB
constabulary	NUHF@IU
constancia	EaC;a@:
constaté	QDFGaD>
constaté le	QDFGaD>
consular	RJAJS8S
consular section	X3E4W:a
consult	OaKX=J=
consulta	?9XGVKX
consultant	?YLVCKN
consultation	S8@YNAO
consultation ¤	JIMC_I@
consultation ⏎	:GMYQKT
consumer	hCUEGD8
consumi	E6FUZDW
consumo	c7Y<MG8
consumption	bALSHJ<
contact	;JDFZaQ
contact lens	=dDHD>N
contado	KXKa?IA
contador	>DD_KF]
container	[S@<2?^
contamo	DTWYGJ=
contant	JO<.eT)
contanti	L2H=j>0
contatore	a475<<k
contatori	=@PJGKb
conteggio	cFIU5J;
content	LPiQJ?#
content cover	L=[aRK:
content ¤	D_?ERIH
contest	L@KI@H^
contestation	@DDDfG?
contester	^B@WRK9
conti	W?C8C^5
conti ⏎	aJIDJAA
continu	HDb>ZEJ
continu for	L;dLEK=
continua	=LbXCGC
continuare	;hFJHH@
continue	5So9MQ-
continue .	=;aGOGO
continuer	Aa@?IJa
continuou	OP]D?EK
conto	E"GXf3T
conto .	LDbW8J<
conto al	<FF;RJa
conto corrente	;FHTaLA
conto del	rFA=2DA
conto di	>IK@cJR
conto entro	<JGg7KC
conto il	7NSGhI:
conto ⏎	:F[NXJV
contract	KW[J=9P
contract .	W^PD9V5
contract :	T9^T@L?
contract eindigt	FJjMGM:
contract ends	;AiIACN
contract is	=dQAEDK
contract loopt	<bOBGK>
contract no	FV[KEJ>
contract price	h_<E9=;
contract runs	B1ZL^Ia
contract with	;YLP9GZ
contract ⏎	KO[W;C>
contractor	c>QS;EG
contraente	KX[F=D:
contraente :	>ZYHAF?
contrario	a?]8@HJ
contrario con	J:gMKOI
contrario se	E<]JJLY
contrassegno	?[RF=JS
contrat	PPX@P<E
contrat .	QYTJ>L<
contrat :	QB[GYC,
contrat arrive	@CXI@MY
contrat d'entretien	CPaMEM?
contrat de	QhIC?G6
contrat est	L=[IZLA
contrat habitation	AaTB2JQ
contrat n	@LW[EKC
contrat qui	JBgOJMA
contrat sera	bCUG=LG
contrato	MaP@)=Z
contrato de	3oO8*AS
contrato vence	GGaOLOC
contrato ⏎	MSDZ?JR
contratto	OYZ<J?D
contratto di	FaaC5H2
contratto scade	P<ZOSOJ
contratto si	N/mLAMB
contratto termina	JAXLaL@
contratto è	MRQI@KQ
contrattuali	GJaOLOK
contravention	aDDICEQ
contravention ⏎	bLKKIHH
contre	VdK5M?0
contribuente	X@G^HJ<
contribute	a:GN:DS
contributi	I69V8;a
contributi ⏎	2?Ic=BV
contributie	bEC1U;=
contributie van	U?><^G>
contributie ¤	NZSF@KI
contribution	S;HOTFQ
contribution ¤	K=D7W<_
contributo	W<PPWC5
contribuyente	[ADPUD5
contro	H[HY6BD
control	2YKN_X>
control room	;GGDgJ=
controle	Y8;I2=d
controllo	ZHHGA8Y
contrôle	Oc5B7?L
contrôle des	:P?BLC[
contrôle technique	>^FCDCO
convenience	bLNFILF
conveniencia	bZCNBPI
convenio	GANG@X[
convention	JHTLT]=
convenu	XHPQW;8
convert	2^W@UCW
conviction	R5IJaKZ
convient	BBSFEa?
convocation	QBDHHHa
convocazione	T;CE?Hd
cook	IEFHAGa
cool	=NMDIDa
coolabah	a>HD:F_
cooperative	aMM8MM<
cooperative ⏎	aMM8MM<
coopérative	Q5KX29V
copertura	GaTCIO3
copi	NN7]@MR
copia	PNB3aQE
copia di	bJFP8HG
copia per	<PKBfH<
copie	7JH:WDl
copier	;SaK:IG
copper	;]<5]7M
copperfield	BUaTQ?H
copperfield rise	VTVH@EM
copperline	:CXISLa
copre	IVJD^F9
copropriété	j=7B1;W
copropriété les	aB@?:AV
copropriété ⏎	eGB7DFT
copy	)<C=gMq
copy .	2<JAeF_
copy for	7OJ?^J_
copy of	->WWT<g
copy to	B@MK>Ke
copy ⏎	<cMHeL5
cordial	8KXXZJD
cordial saludo	?OSZYK7
cordial ⏎	<BZKRNW
cordiale	>NWJAMX
cordiale saluto	>NWJAMX
cordialement	B]]G9K=
cordialement ⏎	EXaJ<L>
cork	aEO4U_6
corn	V>XT4XG
corn exchange	Z7G;=aU
corner	DW>M^>D
coro	T>NVKCM
corolla	CRALCLa
corona	jFHC:JA
corp	QHO?^HG
corporate	dNH>XB6
corporation	bIVR=C6
corporation ⏎	aNZGCJ;
corre	[6WANJU
correct	CNT;;Ld
corrente	15]RaIC
correo	CO_K:W=
correo de	]A^FGN=
correo del	=J[KJLP
corresponde	B>DgLI<
corrido	JDI_>NR
corriente	IVD?BA]
corrispondere	dKIJ<MG
corsa	5L;9P?d
corso	IPYOaB8
corso :	4_Q@YH9
corso di	G3Q5h=I
corso finisce	@N^KFNG
corte	e?;9FFX
corte a	cMNL;NH
cortesia	eFIO6FE
cortile	Q7HG^EO
corve	@fEA=H@
corve garage	@fEA=H@
cosa	DYV?PBN
cose	;^XIEK=
cost	gWFAD6L
cost .	AR@6cQS
cost :	KdCEKE9
cost and	VRTKVH<
cost noth	?WEHDAa
cost of	R2Ag1PC
cost you	L[S=TT<
cost ¤	aHN,M4U
coste	HScHGK>
costi	N9LMTIW
costituzione	aNDNJON
costituzione in	aNDNJON
costo	;NS>HXY
costo .	MMHERGa
costume	n8B951N
così	Y>R?LQS
cotisation	a3DKYAI
cotisation :	RFYG=JY
cotisation annuelle	dC>HRKD
cotisation de	]JQ9SA;
cottag	Z=[ZBU;
cottage	aL6MLIG
cottage ⏎	VNBF<KX
couch	>bJHET8
coucou	VJWV9<:
cough	fOF>7<J
cough up	m<B@>B<
could	o<4)"mF
could be	]WK>FQE
could have	K?=EBeH
could not	.IGM@hW
could start	8AKECeS
could you	~H8&(1E
couldn't	nL=;/@:
council	UaC7P9Z
council of	PbIGAJC
council tax	h?C9M>M
council ⏎	Ma@GO<V
council's	a]HBHE;
count	eA?51Ie
counter	a2OJW.H
counter .	?IDUSEZ
country	RR:</WX
county	LT5ET<_
county council	OSAI8F[
county court	VAC6JZQ
county of	@9LFYHb
county tax	aMNGGKL
county treasurer	WJITMI>
county ⏎	PNMQ9BZ
coup	IQU_?F<
coup de	<SXaAG>
coupon	T.:35y5
coupure	O=HBEEc
coupure d'eau	=DHGKJc
coupée	E@Q?3Aj
coupée le	SFFB8Hb
cour	KagF>H9
cour .	QXKZ:D4
cour :	ZWUE<L:
cour de	AUhAPCJ
courant	V9M8LAY
courier	36J3eaL
courier ⏎	>U@@I]O
couronne	cDE7KG=
courriel	Q>jLDL<
courrier	F?POXMT
cours	WKQ7;]N
course	MM54UGa
course .	VKF=<Ba
course fee	QEJ<PBW
court	J<TUX:Q
court .	_NIX9B@
court :	]>KDAKS
court at	^5D>-6f
court jusqu'au	F;i[BE+
court of	J?JFTH_
court on	<9FH?Hl
court ⏎	FT5NNAa
courtesy	>F]>VTO
courthouse	BFMDIJa
couvert	U[MD;U:
couverture	[]CBND3
cove	Q@K>YFR
cover	MfT7U6@
cover .	aBU9V;Q
cover :	@vC;CB9
cover by	L3F5dDK
cover ends	3sMN"9L
cover for	]XRCU>"
cover from	BIDKIHa
cover has	@KCFhD5
cover if	b@RE?KA
cover is	eFKEVJ2
cover it	Y=B<YDQ
cover on	<aYZKI@
cover runs	W?OKBG]
cover start	7cPHRI8
cover stop	_Z;L8H@
cover the	X8L;HHa
cover this	:FK=hKF
cover to	@_UKFI<
cover until	;TSEdH<
cover will	>ZQFZK>
cover you	YRL=NBQ
cover ⏎	QTMYCM?
coverage	;q7IM::
covid	=9MIFFk
cowork	NZOIVK6
coût	WQFB<<a
coûte	]756XUZ
coûte ¤	^9:6XVQ
cp	bMP8HNP
cr	5CJb^FE
cr ⏎	<HK_YHF
cra	P@;]aK<
crack	[.GXSAV
crat	>:_A@D[
cream	_:G9X9H
credit	2];S]JJ
credit .	@MGCIUa
credit balance	1JMUgKK
credit card	e<NFFX9
credit note	?dFA]5*
credit of	.hCFR<M
credit on	21ZaOSJ
credit to	?*@nX9@
credit union	SPK'?Pe
credit ¤	M7HS@Ha
credit ⏎	7[LAf9>
crediti	PIB?UKV
creditnota	6@FnMC=
credito	:2DvA?D
credito ⏎	9BIaEJ[
creditore	dJJHDKD
crema	K?TDTYJ
cres	SAH>[HI
crest	Q>WY@C[
crete	rSNG/L@
crew	K[X4R:K
criminal	U@NNLLa
cros	PaF*B8Y
cross	>K;9pQE
cross with	FGDAiC<
crown	YB=/KVX
crown court	?=HFHCi
cruis	PGK?<aM
cruise	Y?T>6eB
crèche	R7:;^7S
crèche les	N:>6_=R
crédit	2M7ZMRY
crédit ⏎	?EKAQL^
crédito	@9NYZGQ
cs	@RLA;bM
ct	B]J8XOG
ct ⏎	HBUH[[4
cu	b^@H>H>
cualquiera	iX>B>J:
cualquiera de	e@JCGLB
cuando	HX>OYGR
cuando quiera	S[=LCN[
cuatro	KNCGaIM
cubierta	1aV@UB5
cubre	WfJ<C?4
cucina	1HY:eWG
cuenta	H:BWe=L
cuenta .	PO;^HW5
cuenta :	?TK@dH9
cuenta ante	PJLb7LC
cuenta de	a-@VN?K
cuenta del	kFE=EL:
cuenta el	I-LIeC,
cuenta que	[HB];N>
cuenta ⏎	Q64LJGb
cuento	<8^Z@KQ
cuesta	]_4<6a8
cuesta ¤	_W:?:a>
cugino	Q7JAZBV
cui	M_C[;I?
cuisine	9VFJP_<
cum	>MIFZLP
cumple	9[aG>IF
cuneo	W?JFVKE
cuota	c6U:QAJ
cuota .	:;AHWA]
cuota :	aKJ>LB>
cuota a	L@LJDJ_
cuota anual	S=cGOF6
cuota de	q09.MO&
cuota del	jAY;@J9
cuota ¤	CRV>]F?
cuota ⏎	eAFLCJB
cup	S?FB@F_
cupo	D[^I@LD
cura	XRKB8G]
cure	DKDOLMa
current	D[aP@8G
current account	+1Ud*=d
current charg	bMM8LM>
current term	6YaE@H0
curso	FfP9RC6
curso :	=dLCFJ?
cursu	M7Q7[QN
curtain	<NV=FTS
custom	Q>H3@Z^
custom ⏎	OGJ;1Ed
customer	:OPGIgT
customer :	3ISRP>d
customer care	7PNb8^>
customer no	jJOM9O?
customer reference	2<L^8Ke
customer service	@<JBIId
customer your	B_A7N_5
customer ⏎	HXI)QMW
cut off	eH?b.4I
cycle	;Y:We?0
cylinder	W:IGU>O
cédula	QOMaCJ<
código	aBP=1>^
código de	bRGH=LN
cómo	KCSGcG8
côté	DPYZ1DR
cœur	CDUGaKL
d	HV=<SNZ
d .	Qa5K_J9
d c	R>VLBL]
d d	KFP@UGX
d o	E5KHGKf
d ª	aSGH@YF
d ⏎	@QF,O]X
d'accordo	7ZYTU=6
d'allocation	QAEV6CZ
d'année	U5]X=HK
d'année en	Z>]MFL;
d'assurance	GiHG2OF
d'assurance scolaire	HbJJHKB
d'avance	2T^?cE5
d'eau	??AERGg
d'effet	=][K?KB
d'entretien	KJaJOK;
d'entretien chaudière	GJaNEMD
d'envoi	XFBC?a=
d'escompte	jII>6BC
d'essai	NYIE>a7
d'expiration	DdKJBJ;
d'habitation	eEI;1EY
d'habitude	[BRHWL@
d'hiver	MDf6ISN
d'hiver ⏎	K:^DQE]
d'honorair	P4@?XVO
d'ici	d;SU"<]
d'ici au	lETa"=4
d'ici le	_,aE"J_
d'ici là	/O6X8>i
d'identità	KZ9@]FB
d'identité	9O;_=4W
d'impôt	=DILJBe
d'office	,aaEHC;
d'office pour	?OcKIH:
d'un	RWZ@OV%
d'un an	AXaAIT5
d'une	=<J=McU
d'échéance	gUPG<E0
d'échéance ⏎	aOSJ=G9
d'électricité	KN@PaJP
d'épargne	3H;c@Fa
d'été	aQFF@JT
d'être	?WMAeE3
d'œuvre	[YGDGT8
da	ENEO][>
da .	[E8PSDW
da :	2INKeV@
da a	2NSC[^3
da euro	CMBAY_;
da inviare	B@aLF[D
da ist	LPQa@I?
da lei	8ZNXK?R
da lunedì	;PeLCMF
da nino	SMRT4=O
da noi	FV?ZJSV
da pagare	c1LME?E
da parte	@a8PYHQ
da sie	OaJW@J<
da sola	LPWIWG7
da solo	D^TAOB2
da sé	;RcK>L@
da un	Fb@XPIB
da versare	X>ANY?2
da ¤	<SXC>^F
daar niet	:X<KWL_
daarna	DXVQY85
daarna een	NWUM>NI
daarna gaat	eFDY.>J
daarna niet	;f@G8GS
daarom	cYG;1X6
daarover	L?NJPM]
daarvan	dCaJ8MB
daarvoor	HUVJTL=
dabei	UP^>TB*
dabei .	>ReJFM8
dach	kIH6AK?
dad	FTBP^5I
dadurch	a;CS<KU
dafür	OTZa,IB
dag	LRR;GHT
dag .	BFA=SCd
dag nadat	dIGMFNJ
dag om	N8dH:IB
dagen na	VQAVBZ:
dagen op	BE]TXM?
dagen vooraf	;@cNZM?
dagen ⏎	98aYZG>
dagteken	Y?@]JB;
dagteken :	BIKbUJC
dagteken januari	fHF8KFE
dagteken ⏎	cLKGCJL
daher	[]NC=J;
dahin	fIB;UFG
dai	BaA8R=R
daily	lcEG77+
dak	R7?I7aR
dal .	XTWJ>M@
dal :	aSKI@FN
dal al	aK?AF0]
dal aprile	CKJD@Ja
dal dicembre	H>YH]K?
dal febbraio	0VTXJJU
dal gennaio	:[GG=cO
dal marzo	W^LE57R
dal suo	8=L5lG:
dal tuo	<Q]Z?H<
dal ⏎	7WKTOUM
dale	XK>WBW@
dalen	FJ>B?Va
dall	D=DBVH_
dall'app	dINI=LC
dalla	]Da8?>T
dalla scadenza	aITNANL
dalle	AIG5(Xl
dalle alle	KNF=7;f
dalle ore	I^=H?LZ
damage	>[MfL@?
damit	"NV7sUC
damit erledigt	8JJ[^KF
damit ist	=?UCaKD
damit sie	T]CIOL>
damo	QW2c9F7
dan	haV1"AP
dan ?	D[PLHG>
dan bent	S]SJ>K?
dan blijft	D1hJDZ@
dan de	@YMJOa=
dan een	Ad>YVI?
dan gaat	Z]=KGN?
dan komt	g>CI>JB
dan krijgt	<RPASI[
dan kunt	f=SDAJO
dan moet	L<^KCZ;
dan niet	Ga>B<Fa
dan op	UaJH9K8
dan stopt	bU8DUG>
dan uiterlijk	B5iBBGR
dan wordt	e<aD:M:
danach	@^e4F?;
danach ist	5ZK?aE3
danach können	QF[KSJ:
danach nicht	CUBHaLA
danach verlängert	O7KLFLa
danach verlängerung	G=cNLMJ
danach wird	X]O>=A:
dance	O@GGIO^
daniel	VP:QNVA
daniel t	O9JXQGY
daniel ⏎	WRHILX=
dank	OO@<UNR
dank !	c<X@GB5
dank .	ROCFSY9
dank für	Q<BNEN^
dank u	CXFCaM<
dank voor	>aDJ>JT
danke	MUG,X1T
danke !	=<5CeE]
danke für	DJV5V<a
danken	TYC9HEZ
dankend	FC@1l?5
dankend erhalten	FHB5hA8
dann	Cdd9;W(
dann noch	[YKKFL?
dann zu	aONMCON
danni	R>QTVL=
dans	P=PJPPW
dans le	W8LQRBS
dans les	^6KN]P8
dans votre	EGU=OUU
dar	WKSH:JT
daran	a:aG;M>
darauf	EgFW?J/
dare	V?EG?K]
daremo	j<B<>H>
darf	NR=?YIQ
darin	4FEZiJ@
dark	8iGF@BN
darren	>DKHWa@
darse	J:aIWK;
darse de	J<^JXK<
das	Q@T_O?H
das erste	H8cF<HS
das geld	a:/cV99
das grab	<aBE;LZ
das guthaben	E>B^IGT
das ist	YOMEWL9
das jahr	QI?HWAP
das konto	b>>a7I5
das mietverhältni	OcP=EJ6
das neue	=AeKDMW
das nicht	W,g<FCK
das nächste	K5gWBH3
das probeabo	D9VIEYU
das wasser	G@GFXK_
dass	DULUP4J
dass die	F@ZMZKK
dass es	<c;EAEV
dass ihr	RM>TRDM
dass sie	SZQ7M>C
dat	ILcBTK>
dat de	EZ]DOJ>
dat er	9>XHaMX
dat het	aBU>NL@
dat is	PM^JJL@
dat je	NVJDX<:
dat kan	G9Y9MaS
dat niet	^:aB;HQ
dat op	];aD:G=
dat u	bRSS>C<
data	6GD^WOX
data :	MBWJ-Jb
data de	fE@A7EU
data di	DbOCKJ<
data ⏎	R9JaGFO
date .	:WG7caF
date :	HLGOIDe
date amount	b7GYDE/
date and	WKEGG>]
date by	jCGC>K=
date d'envoi	iIFHBKA
date d'expiration	DdKJBJ;
date d'échéance	WYLPEJ@
date dec	HAK<aF<
date december	WaDTOP-
date description	IHL;TM[
date detail	ACJDAKe
date du	BV:TaR;
date due	iDFA-FS
date et	=QCKF_N
date february	XG[G;HW
date for	lQP1"0U
date is	DJF48@j
date issu	;TJ?WFQ
date jan	AEDQaDR
date january	.VLqY>A
date june	GGHJAMc
date limite	ZKa(RI-
date march	YRDJ>LR
date on	WE29QC]
date to	hCIJAM=
date transaction	EIMC8Ng
date with	aFMIFLD
date without	f@IH@I@
dated	9=DEn5^
dated december	7OFHZJa
dated february	SPFW=@R
dated january	8EM9kGS
daten	<3EFUcK
dati	9?O]aKQ
dato	:[S]6DF
datum	R@KG^8G
datum :	?RRK^CM
datum der	9d?DBKB
datum januari	?K>LaMZ
datum splatnosti	a9<4Z=0
datum vystavení	q=@8%@7
datum ⏎	L7@TaFN
dauer	?XD:;;_
dauerauftrag	[4B8Z?L
dauert	8ZNCWJO
daughter	WO<RH5W
daughter funeral	fEL@FID
dave	]ITIAI@
davide ⏎	[XN<6DR
davon	HTTNYI;
dawn	V7EHKIf
day	J]??:Xa
day .	COQ[B<]
day :	II8]9WP
day after	U]JB@<K
day and	UT<K1NZ
day before	[KO;]97
day feb	ZAHK=ZP
day february	W[JIDY7
day for	TH;.XQM
day is	aWR45JL
day january	75NI=Ui
day march	LKE@N<]
day notice	V8JMHNa
day nursery	V[MNCK@
day of	(a0PUM^
day to	a9kB"MI
day will	YXKJ?ES
day with	9UO=NIW
day you	Ba;P>=W
day your	QeMJFG4
day ⏎	V;<60Mb
days	[KaBHJB
days .	HE_=dSB
days :	ZWC>FEJ
days after	TGX@GHT
days ahead	eJaA<E;
days and	OVYX3LB
days before	G?lCb>-
days beforehand	98_YeL3
days for	NAAHIEa
days from	eNY93P=
days in	Q]aQ6C0
days late	[@AB@DZ
days later	LX?V^I8
days left	>nU>2:2
days notice	O0fFMFM
days of	REZPCb,
days please	eJNAFLD
days prior	Y;aGBL>
days so	f8IB<?[
days that	Vg=R:B3
days written	A4XNIMb
days ¤	OBLTWQ>
days ⏎	>LTG_ZC
dayton	NB]@OCN
dayton oh	a;TKGMZ
dazu	<?FWTaM
daño	8YQa>D<
dd	QRJY6HQ
de	IX?JNEd
de %	I?BA[XJ
de :	>>YLbJK
de ;	a8a?<HR
de a	DO[Z->U
de aanslag	ACH;gG>
de abajo	gJEI@MI
de abril	J[OEC?U
de acuerdo	ABXE_L@
de agosto	RQUMQN?
de ahorro	?[>Y0CX
de al	VaI8C<H
de algemene	YaNL;J:
de alquiler	XNG?AI]
de ans	X?ADDZV
de anticipación	NPcH>J7
de app	UKQSMV1
de apremio	cGHJCLG
de arrendamiento	?aVKEL9
de arriendo	AaUIDNA
de años	MYAE@^F
de baja	a9O7^J5
de balie	P[@<T>I
de barra	aIGMGNK
de base	7HSNPM[
de beste	:VWJFLP
de betal	eLJF7HJ
de bewoner	H:CGUZW
de bien	fE?V5K>
de bijdrage	aG]D;L>
de boer	BSNW=FY
de boete	LDF>aF>
de bon	W5?a_92
de borg	Y]:U>I9
de bus	JOQ<L<Z
de c	@JM>[J[
de cada	R>@[XL:
de caisse	EbHGEGC
de caja	1DD>kIN
de caldera	@AaJYKD
de cargo	6GJX[NT
de ce	V9FC9d:
de cette	eGR@BLK
de chf	M?aHRKR
de cinco	AaCS:EL
de clas	a=CGCHZ
de classe	=ABGTJb
de cliente	hGGC>LG
de cobertura	<aQIPKH
de cobranza	eGHIDNG
de cobro	a<CSWG7
de comedor	JWD[PH3
de compte	N@C8MHa
de conducir	CcFEEH=
de contrato	?VNZDLM
de contravention	hHFIFF@
de contributie	^;::[D;
de conveniencia	bZCNBPI
de copropriété	eGB7DFT
de corte	dKFGKL=
de cotisation	mHJE5KH
de crédito	G@S_LL=
de cuenta	F2I59Gp
de d	O@KHXLR
de dag	VTFH7K[
de de	U/;Z[FT
de deceso	<SYLaNI
de dekk	aOOIBM@
de denuncia	gCJGCKA
de derde	aKLOFOJ
de descuento	aKPJCMI
de deur	=XHMBMZ
de deurwaarder	aDCGSM@
de deux	LGaT;ES
de devolución	V<<KCI]
de diciembre	I@J[]?K
de dos	;@gMUOE
de douze	FYYMFI?
de décembre	UCHP]>(
de días	UWNL+PS
de e	GW9R/=Z
de einddatum	;STMXKE
de electricidad	6IKDbNW
de emisión	[=GE@M]
de en	aEUN6FR
de esa	DdEIFKA
de ese	M3aJWEA
de esta	aUFHEO?
de euro	Sa>?X=-
de expensa	dEKF:HR
de factuur	Q<O[PF6
de febrero	IOR8@[U
de fil	<SXaAG>
de fin	GOOa9JO
de fond	aJGTDH7
de février	OLP<_D9
de garantie	LcLV?N)
de garantía	QaCBJT7
de gas	Z=OF>J_
de gelegenheid	aKLMGOK
de gouden	GaBV@I>
de h	BK96/[j
de haven	[^9B6AQ
de heer	[a?>EHQ
de hogar	RaNZ6E4
de huur	_RPB@GI
de huurprij	@?bLEMR
de invierno	8@FC@Dj
de janvier	aFE4U=I
de jour	H=ZLBVT
de julio	LHN=PD]
de junio	EVZJF>M
de justice	[?C?]H9
de kaart	SSaK@J>
de kerk	GB:AX[Q
de kosten	V>B;[BG
de krant	>^JCWE?
de l'année	[4H7;WY
de l'enfant	dGHI@HJ
de l'étude	bGF=UHA
de laatste	1a=<MAc
de las	Q1e>YGE
de le	KaBY<J>
de lectura	SYMZ5HN
de linde	YJ<O:Ca
de livraison	95Hg86N
de lo	XKO9;JX
de location	8bRJCJ<
de looptijd	@T]KCM?
de lopende	HEbNKOG
de los	Y;PZCMB
de loyer	7?S@iKD
de lui	ELbMIN=
de luz	BET@;Ld
de m	ICD4WWU
de ma	a=ILGLX
de machtig	XGEEWM?
de mantenimiento	b8]D;J;
de marzo	PGQ<I4d
de mayo	NEa=NBW
de me	gEFQ6E<
de mese	LL^L?MF
de mme	C=EVLF_
de moin	Q]NKOM>
de musique	YH^EDL>
de más	^?KT=WH
de naam	bFYK>L>
de ne	6?UR_KO
de nieuwe	RQS2Y;@
de no	S(aKN=V
de nos	Q?KG@M^
de nota	M>aQYI7
de notre	NL>A]JS
de nous	jPYQ'G/
de novembre	aL>?IJ;
de noviembre	aK;LTAE
de noé	YQYJHI=
de noël	:PWHXLR
de nuevo	SYABWE=
de nuit	OPSO8JV
de o	a>S@??<
de obra	WW:5U6N
de octubre	PJIQ=Ka
de overeenkomst	CZaHIL<
de pago	N3HSf>:
de paie	,BGl/HN
de paiement	a0@UV@'
de paix	ZKIMVM@
de passage	EBB<EQb
de payer	aKLKALG
de penningmeester	^HWJ?LD
de pension	,:2eE;[
de permanencia	?UHVNKV
de personn	cEDEBVE
de piano	bQAEPI;
de plein	GaKFOK=
de plus	>5aN<[P
de poli	fLBKBMB
de por	IRMGaJ9
de preaviso	TS<LZNR
de premie	XRH@FGQ
de prij	QVNKYE8
de printemp	CYZ><CK
de propietario	W:N;TBU
de prueba	DIT<W]0
de prélèvement	P?N>ZH@
de que	hCHFMCA
de recaudación	aMMLENL
de rechter	aJIX8L;
de reconduction	9[HI^J8
de reken	Z8FSVG1
de renovación	>HcJCLB
de rente	<aP><DV
de reserva	XAH@PFS
de retard	qJE?5LE
de retraite	;>Dm6D8
de règlement	ZEC:VH>
de régler	aOOLCNM
de régularisation	@KLdDNE
de résiliation	>EjAVE'
de rôle	bKKFDKF
de saint	GSD6]@T
de sainte	@VGCUKY
de salario	7?Hb7DQ
de salud	C:G?PEh
de san	[4:VF6U
de santé	<U@DRaP
de se	NFKJ]N@
de seguridad	a?@E]NC
de seguro	4YB:ZbG
de septiembre	OaNA=GN
de service	GCNF>V]
de siempre	RNJT[G.
de siniestro	@VH_GJA
de six	>6pJFM;
de sleutel	>bFJDKP
de smedt	MSR[=H?
de socio	XZVJ8L7
de soin	iUBL1E4
de sport	DVSMH[>
de stationnement	J]9:L8R
de stemvork	?VXMXK=
de stroom	a[@A6HD
de su	L1WFb9S
de suministro	H;[H?Ha
de séjour	>fJRVC+
de série	FaSKGHG
de taxe	dHG=JK9
de todo	aNKIFNE
de trabajo	Em8EFJ4
de transport	BaAEEGK
de tres	PCaNPNE
de troi	U@_]@B5
de tu	<ZRD[T8
de tweede	]ECHNN?
de un	]BPOOV8
de una	HUNY@KL
de uso	WVJF<MP
de usted	W:MRTNQ
de vacacion	P=W>aCJ
de validité	HaHJIKC
de vehículo	DZWW?EA
de vencimiento	WZG9JE6
de vente	SEJT?JU
de verano	D@NJYVU
de versement	STR<aJ7
de verser	kBFC7I<
de verzeker	AS[D=KU
de viaje	;hGE@CB
de vida	;LMQAE^
de villa	LY@?]K>
de volgende	[5g=9W1
de vos	W@UO>KT
de votre	>EV@^OO
de vous	8O_=ODT
de wachtlijst	a;@JUEL
de website	P>@WPM[
de week	?LYWSHM
de wit	NYDY47N
de witte	>KVKZJL
de y	BXE9[RR
de ¤	Q6XSS[+
de ⏎	JVGaN@F
dead	Wf;5F:=
deadline	=#S%a]V
deadline :	M8M;1XZ
deal	*UAM"vA
dealer	8[J@6G[
dear	O^@SCZE
dear callum	W7F3eCN
dear customer	KaO%MZC
dear declan	^WEC9DJ
dear dr	9V[h:E=
dear famili	V5@AD@a
dear friend	]?=5UaA
dear margaret	aFHNRD5
dear mdm	ETJU9?Z
dear member	]4SC_;C
dear miss	+R/_MHa
dear mr	Jo;MI;K
dear mrs	C^YaZ02
dear ms	Da:QT2P
dear neighbour	X/C87lB
dear noreen	dN@CCDK
dear oluwaseun	a@FCGPS
dear owner	OQO:dF8
dear parent	]>MPV5F
dear policyholder	U?LUTNH
dear reader	,TY;ZLG
dear resident	J;GQDXa
dear sir	R<UJ8c=
dear tenant	~BG7+>I
deb	GH[E_G6
debe	aBS;CTM
debe ¤	aEG:;CT
deberá	b[O<AI4
debit	(FN"~9;
debit .	BaEAYN@
debit :	8DL@mI=
debit card	6]>B:@^
debit credit	HIH?^OQ
debit date	>HNBiN?
debit for	:FW;]LW
debit from	>>K>kJ9
debit is	QCRCYH>
debit of	j7J<GC<
debit on	=NL4m@8
debit order	'<W<xD3
debit so	MOBE_L4
debit the	:US=gL8
debit ⏎	'O]Uf:7
debito	aW1-M?I
debt	~><+F0"
dec	T-5T^HR
dec .	O24aZ+V
dec :	F9J2X;d
dec ?	lEK?;<>
dec and	E7I5fY5
dec dec	C=AYaAI
dec is	[EM<ZB7
dec to	T?C5a5O
dec ¤	c6?7Z5"
dec ⏎	GJ:XJYK
deccan	PWE9?D]
deceas	K=Kb?EE
december	T;9]HK^
december !	N?CP:Ra
december .	_.7iCLG
december :	T%>@a5S
december ;	h=CQ6AA
december ?	lDJ<9=<
december and	a'KJKQR
december at	5JLYDOa
december bij	;E[D=A[
december december	HEI[7Da
december en	aICKIOI
december for	[DII4[U
december has	BCI?eNU
december in	R<F7R=a
december is	><DPaG]
december or	=7Af<8a
december so	q/KFH3+
december t	K<Kc:A;
december to	@KGaAEX
december tot	ADHEeHB
december was	2XIeRD<
december with	FdG0T?D
december ¤	UG:?N/a
december ⏎	?RKPGJb
deceso	9Q^K[NH
decid	9TD;WXR
decide	ZZ;CHIV
decir	FLaEAHI
decision	6<DaO:d
deckung	Ea@:^D.
declan	dYNE87G
declan ⏎	YYVF:JD
declar	RHJW=DP
declaración	G2UTOBX
declaración de	@4W@WI]
declaration	EaKCDJO
declin	iLG;5V<
decorrenza	FdWQ5E2
decorrenza :	=aUKIKB
decorrenza ⏎	SWHU=J<
decorso	c[DJAN:
decreto	ZIGI>MV
decreto ingiuntivo	dJHLAMG
deduct	0;SKa>c
deduct ⏎	EBKHBLc
deductible	@d@aFF6
deductible ¤	<fB[>M;
deduction	:1Qba:C
deduction ⏎	H?FPTFU
deed	J0B8_<g
deed ⏎	;:NHAGm
deel	S9UWO<8
default	w=B:5E6
defaulter	h;JACK;
defendant	Y9GIU@Q
defendant :	W?I?PHV
definitieve	aHQO=KD
definitieve bereken	aJLJAKE
defunto	^TGE?H?
defunto :	[VIFAH@
degli	A3N=3An
degree	M>LHHGd
dei	CH9QP2g
dei mille	^KQC8FU
dein	I8d?]9?
dein team	QGYFUH>
deine	AIFTP8b
deinen	H<;7Y=c
deja	GZJF>KY
dejarlo	=-hLIMU
deje	QZXD=IB
dekk	Q[TF:H=
del	BLC[KGa
del %	t3U:D@5
del .	Z+UaC5H
del :	WXX=LG<
del al	SM=l0P=
del ascensor	M:Q<bIE
del borgo	XO<W7BP
del campo	aQMJ;I?
del cliente	7UaTSI:
del club	TRYKDL@
del colle	D=C[?;b
del condominio	TDD9]E<
del contratto	P?]KOKE
del de	G=OF;_a
del dicembre	AEQOd>J
del edificio	cFSN;OE
del febbraio	;OE@9^a
del gennaio	#GFYjOG
del litoral	Q_@N3AG
del marzo	JOZLFM@
del maule	@CG@^Ia
del mes	e?IC<LP
del novembre	aCJY9H>
del periodo	_<WHHMN
del presente	VeACGJ5
del puerto	_JTR3:6
del río	L;QESHa
del servicio	V<TE@Ja
del suo	NcBA2HS
del sur	B4Kg*9a
del trimestre	?ICCfMB
del valle	^IV>GIH
del vencimiento	LBcOJOJ
del º	XJHDPY7
del ⏎	@T4^WHE
delacroix	I^TTLG:
delay	1>GiKb3
delcourt	A^JF_K<
delen	a5K[C>0
delen :	oDG88IA
delen aan	DEId9GD
delet	<dA==a5
delet .	Df;G@V@
delgado	GRDPcC2
delight	QGGX9?[
delight to	TFJZ=AT
delinquent	v4<4264
delinquent after	q4<:876
delinquent if	aMMFKLK
deliver	@4SDiUC
deliver on	ZBF2[8a
deliver to	>9QSaOV
deliver ⏎	XNGU9X9
deliveri	?ARJEbJ
delivery	I?4IUWT
delivery .	@KB<N=a
delivery note	?DUg9F=
delivery ⏎	Y>?8a9P
dell'art	]KAK@NY
dell'art .	]KAK@NY
dell'infanzia	S>=TCE_
della	RWKFE9Z
della fattura	mFDB8LF
della polizza	V=SD;IZ
della presente	gFNK=ME
della scadenza	9QaKWK=
della sua	ZOGNI9V
delle	76X]L6e
delle entrate	SGGb9KA
delle parti	N;gMFOF
dello	]LFDWH8
delphine	GaNK5BP
delphine !	OORN?FW
delvaux	YYOU8H7
delvaux ⏎	SQOX@K<
delà	jc;@6A4
dem	QAJKO6^
dem .	Qa@THN?
dem konto	_32]S=0
dem sie	G;bVFMF
dem uns	aONMCON
demand	nA@0RR'
demand ⏎	n=GC=J=
demanda	Ja?IDNQ
demande	XW76QMN
demande de	WX3?IDS
demander	:SKa2AX
demander .	AFMT<Ga
demandez	Va?F=[7
demandé	4@G7_Y^
demandé .	2GDCVY]
demeure	j?;DJSI
demeure impayée	fDDMGND
demirel	H^KTBM>
demirel ⏎	H^KTBM>
den	PPGKW8P
den .	JNXZRC:
den antrag	4a4BBFY
den beitrag	nGS@3KI
den betrag	aKQRI5'
den eingang	GR@C]M:
den ferien	MPI>MGY
den jahresbeitrag	P@=HaG?
den neuen	<Za@B</
den platz	MXVIAK;
den vertrag	_5UF5FU
dendermonde	EWTLXN?
dendermonde ⏎	AWULXN@
denise	La;2Z7D
denken	dIYF2JB
denken sie	[RZI=M=
denn	?U^W2CG
dent	_8@4YIG
dent .	dAG=LL<
dentaire	cGG=EJB
dental	h8D3J3V
dental plan	QWI@IET
dental ⏎	A9QAXH]
dentistico	]KWBIE=
dentistry	fKLH5OQ
dentro de	a5OSEJN
denuncia	cBaO;H9
depart	@ILG][:
departamento	LBKVZG7
departamento de	PDM?^I@
department	FS=aINN
department of	G^?b5LH
department ⏎	@VIEVYI
departure	29I:P@h
departure .	;DM?eFJ
deportivo	bYFCGF>
deposit	d><t7E1
deposit advice	;[?ODFR
deposit are	4=Y??ac
deposit by	HAEh>;8
deposit date	8ZHiFK4
deposit held	?VCW=FT
deposit is	7EFR_a9
deposit of	_DBB]S/
deposit on	59KOjC4
deposit paid	HXDTJ<R
deposit receiv	uHN?3D9
deposit to	JCKg?C:
deposit ¤	{E?T0."
deposit ⏎	b:IR<GV
deposito	0ZLY1NW
deposito ⏎	;9R?>@g
depot	B6T8JMg
dept	[.=a>aE
dept .	e7BD>[I
depto	=cKHQJ3
depui	CAOQHFc
depui le	H2GOL9i
depósito	3IZX=>_
depósito a	7<[>8@h
der	R:ILD<n
der .	Q+^OG=X
der app	9GXF?D^
der beitrag	^6D;QCW
der bescheid	aBERHLC
der betrag	Z4MHaC&
der jahresbeitrag	[>>;_C8
der kassenwart	[B?@WJ6
der laufzeit	U=MKS[?
der letzte	IN[LFM@
der neue	@JEJFKc
der plas	=Z?98d:
der rechnung	_HDFOL:
der rest	lFB?@G:
der rückseite	^NHKIM@
der stadt	aRZJEK:
der theke	iU>ABE1
der unterricht	PQV@=CR
der verlängerung	F[VGGL>
der vertrag	8ScC1FQ
der vorstand	_7A?Q?O
der woche	@]GJHKT
derde	bVJG@LD
derecho	LD8PBBd
derecho a	HU@_>MR
derecho de	fHKM>NH
dernier	]NU05SJ
dernier avis	kLKLCJ@
dernier jour	BIK9N[Q
dernière	CeN?LCB
derrama	f:;4Z==
derrama del	QA@BdH1
derrama para	lGJB@C<
dertig	MEdNFO@
dertig dagen	OFaNGOC
derzeit	YUSS>L6
derzeit bis	]?XLGM<
des	GGCKFDn
des .	TT=>8I]
des condition	HIaOJOH
des deux	>ONJbEP
des eaux	O=DYL@Q
des frai	RFG9V[7
des fête	;>^HDEU
des hall	aVA<HDL
des impôt	WBD;VD>
des intérêt	iGN7FFB
des lieux	DaA_CI?
des mont	aAWFM?8
des parent	HCQB<Gb
des rois	EB@A<Xa
des somm	gMML>OJ
des tilleul	GT;?3Tg
des troi	FOXRF>Q
des érabl	RSE>KFX
descanso	6;UcGEO
descontará	AGB@hH>
description	=1L:<Tv
description amount	OKN@>N^
description charg	PGLS[N5
description charge	_MLK<OS
descrizione	ZBDW4IT
descuento	T5RXMZ7
descuento de	K4Y?K^A
desde	IaF>9K]
desde la	[OQE9LX
desde las	@jDE:B;
desde ⏎	<XPBBW;
desea	<]TIXJ2
desert	@WLGWKT
deshalb	ZdHO4H7
deshkar	NA<aW5M
deshkar ⏎	<QJXCHU
deshpande	GHK[XM<
deshpande ⏎	JIL[UN<
desidera	M_DAZH8
design	P_UHDV7
desistir	A7WJEY_
desk	[mNHH5&
desk .	?Z?a_@@
desk by	SUW:3NV
desk or	IaQJ=ME
desk ⏎	X3=]YM@
desmond	DQKSaC<
despué	OhSO*I9
despué de	c_FD2J8
dessou	dOQE9WA
dessou .	_YKN@NG
dessu	LQI[TF6
dessu .	VFUKSL?
destinatario	T6AY1A]
destinatario :	O;D_7ET
destination	DcIICL@
destino	:d@<aEA
destroy	@HHDPHa
detach	lJJG?N<
detach and	hKKKEOA
detail	RPDC6dM
detail are	cPR=QBB
detail ⏎	HHNAINa
detalle	KaIA:H;
detto	>2lGXE5
deuda	f8:<VGD
deuda es	eNJHAMG
deur	KVRH;FV
deurwaarder	a@AFQMP
deutsch	LFW=:?[
deutschland	<^OFYU;
deux ans	DaDV1PT
deux fois	R>DSIA[
deux jour	C;^L^NE
deux rive	ADJBbKV
deuxième	B3]bFW)
devant	O;JP7Gc
deve	CERaGNK
deve fare	98SF^XM
devengado	<<RZ<FT
devengado ⏎	>AJY<GU
devez	W<P6VFS
devi	15,ET~(
devi d	>ADEEbK
devi fare	?7CaaX@
devi ⏎	54@<<o4
devic	KXa:FL5
devic ⏎	KHbGL6=
device	SOZPJ;O
devient	H=gFD?E
devo	V[FEMH;
devolucion	9>TTdI=
devolución	C28k;:Q
devolución de	.DCoL@9
devolución ¤	fLACHNK
devolvemo	4CJj>PA
devolver	*6W]A=^
devolveremo	4XHj?H;
devon	HOW]?I=
devuelta	cC;H2Fa
devuelto	k4BB;DZ
devuelto .	XFD?ILa
devuelto el	jD>HGME
devuelto por	iIHA9MI
deze	^??@:dV
deze brief	U;<BXJa
deze factuur	NCEDaJ=
deze nota	eIET;NK
dezember	YEERXC@
dezember .	ICTiCB,
dezember :	H5]3d>9
dezember bei	S9O[8FP
dezember war	GaDNKOF
dezember ¤	g<EO*AA
dezember ⏎	@aKF^6F
dhr	9FZaF>S
dhr .	<IacM@B
di	Q^=NI5Y
di .	6R799ab
di almeno	?Q]NHNH
di anno	Z=_NBND
di anticipo	I;lLCMG
di aver	<aDDZKE
di bonifica	eGLE@JD
di borgo	KRVD<JW
di cortesia	bJFP8HG
di credito	-=@lQF9
di dicembre	LRF7X@L
di disdetta	;aUJBM9
di due	JUcMEO:
di emissione	aFKMJOK
di euro	[^=VE9'
di fr	JLbJHM:
di garanzia	Cn>=5@5
di gennaio	:K9S_?S
di giorni	@EhXKL;
di manutenzione	CMfJGJ?
di mesi	QTUD4HR
di musica	<CYD]FO
di noleggio	D=YGFJZ
di non	J<aWUNC
di pagamento	]9?6[F:
di pagare	aDUCSK=
di ritardo	_BH]5E>
di saldare	bLMGCMI
di san	Q<@BRB]
di scadenza	PaJEGK>
di sicurezza	<S^LXL?
di spese	dIUC@NA
di tre	HUKaDI?
di treviso	YDSDTL?
di versamento	Y=[DOIB
di via	G^O>5ER
di ¤	UJEPSX-
dia	Y>;_1CL
diagnosi	EBONGNe
dial	<R?]5<S
dial to	CI?^;:X
diallo	BS=c.>W
diallo ⏎	RaAS7E;
diary	JGQAa<K
diary ⏎	>[RJHIW
dic	kA1T@8F
dic ¤	RCL=XIE
dic ⏎	]M8IFBT
dica	/WWC=?O
dice	NGc@NO*
dice nada	LPaC?A5
dicembre	XH;EX9W
dicembre .	V=LOZDJ
dicembre :	k+;;3A^
dicembre e	S[D;MJV
dicembre non	aADFRLE
dicembre ⏎	<_BW[DC
dich	^3]85=Z
dichiarazione	M@CU]J:
dicho	VOSREM@
dicht	>5=6:4s
diciamo	?[LILXE
diciembre	[;AUS<S
diciembre .	bIK3CBY
diciembre al	N?ROSHT
diciembre se	?BZ?^GO
diciembre y	D8>caFI
diciembre ya	WB=CUKT
diciembre ¤	eHS?CI<
diciembre ⏎	L<?OM:a
did	XINUM?L
did not	nO?B8F?
did you	C7Oa8O[
didn't	e>Sa&7S
die	DN?RaDV
die abrechnung	aJGO<LA
die beiträge	N<dKUM4
die belege	RA<QEF[
die beträge	MEH<bK@
die erste	]CVU?IB
die euro	V:W[TF7
die forderung	^DB9NES
die frist	Z??QYK?
die garage	[@VD[C3
die gebühr	U>M2R^F
die hauptversammlung	GDJZUI?
die karte	DZ<:X=Q
die kaution	O?Q^?ME
die kündigung	d?PGOID
die letzte	@]>FZJP
die lieferung	Y<<;Ib>
die mahnung	:JIGiND
die miete	U2R@^IK
die mitgliedschaft	;9iHUI:
die nebenkosten	UH9]HJL
die neue	<1YCbV@
die nächste	?HaUJFK
die rechnung	99Y6cC^
die sache	bJIIJNI
die sie	^NMS=F6
die tijd	C_UJDI:
die u	I?@SbL@
die uhr	BURJYK8
die van	e=SDIJ?
die verlängerung	<PaLHFC
die warteliste	AaQLEN9
die wir	<WIHaLF
die wohnung	:SCaIBX
die zahlung	UZIM?OJ
die ¤	e3KKPF9
die überweisung	IAEf6G<
dieci	PO9U^ED
dieci anni	NZ@[PI9
dieci giorni	[HEH=MY
died	Q<GKGYS
diefstal	OTaI>K=
dienst	=^H[E7T
dienstag	NKG3EO_
dienstag .	R-E:<Tc
dient	JTU7GZN
dierenkliniek	dHPA=HB
dies	SaG4Ja5
dies angebot	5DGGAiR
dies schreiben	h7GCOIH
diese	L>GOT9X
diese rechnung	XEC;]J6
diesem	Ed@TSJ5
diesem schreiben	aTON@OL
diesem tag	EaKG>FA
diesen	KD@M_W1
diesen bescheid	VCDWVK;
dieser	U1OKCaQ
diesmal	NT;UaA2
diez	GY<RYHP
difetto	hCLH>KB
difference	^4F^=::
difference ¤	MFFaDC:
difficile	PF>L_K?
difficult	TDIFH_=
diffida	aDHFPLB
diffida ad	cJGJFNJ
diga	B=dAEAL
digital	DZIF2ZV
digitale	TT@;ZH9
dimanche	@<W8/_a
dimanche janvier	B:R<8Ya
dinero	Z::h*I8
dinner	4Z7I@aW
dinosaur	FTB96@g
dinsdag	MFOT=KU
dinsdag januari	M4NBM@c
dios	AS>O[DT
dipendente	<CIU@Ia
diploma	T[FL9=L
dir	H,WhG=>
dire	OZa82>)
dirección	]Z3QG@O
dirección de	^W=BTIB
direct	0=RI~=A
direct debit	8FU0{A;
direct deposit	4CKr7F@
direct ⏎	9<G^@Jb
directie	R=[KXM>
direction	SEHPB@[
direction des	bJKP9G;
directiva	C>TMTNV
directly	;FNa^C>
director	BFQVM=a
director ⏎	NOU?ZG?
direkt	<AK9kG;
diretto	P;A?^IC
direzione	O:Pa<IL
diritti	;aQ_;JD
diritto	U0McIC4
dirk	E?XKSMZ
disabl	>bBaDC2
disagree	R<EH?Ba
disappear	>H@=.Yb
disattiva	>-rEB;>
disc	VS98a;;
discharg	V9H7]CR
discharge	X-@U1>e
disclosure	8WW_=IL
disconnect	P[P>]<4
disconnection	oFIB3C9
disconnection notice	hJMF:H?
discount	O_JJLQ7
discount ¤	NBKC^J>
disdetta	SFc;??N
disdetta .	Wa3D_H5
disdetta :	<HbL;LA
disdetta a	CAhOKPH
disdetta con	Q;HOIN]
disdetta da	G;gNINI
disdetta del	X]?B0K]
disdetta entro	9=nH:JB
disdetta giorni	IHiPMM?
disdetta è	?67EnMA
disdetto	[@SL@LA
dish	T=aIJAR
dishwasher	=_H?G^6
display	AcJEVHB
dispone	S@TJCKX
dispone de	L@UKGLY
disponibile	<M[]TF>
disponible	LHUW@Z6
disposez	aJSE=MJ
disposizione	=YJN<DX
dispute	ZO@EZI;
disregard	.6G4uDJ
disregard the	2FMCpK9
distacco	_?aC:LE
distinti	VHRD[K4
distinti saluti	VHRD[K4
distribuidora	F@<ZEKa
distribution	J>ZQJJU
district	NEQJF7a
district ⏎	a8BK8CV
distrital	^JEDMJ=
distrital de	^JEDMJ=
dit	]NILKE>
dit bedrag	cT;S<BD
dit graag	jIK>9LD
dit is	Q:C?UIT
dit jaar	BMLd5IP
dite	,6hKIS^
dite le	BJ]USF=
ditta	M>JG@Jb
diventa	;>dCDAU
diversion	A@HGFGf
dividend	'0Rw/=N
dividend of	6>ZgBJG
dividend ⏎	BBKaEG@
dix ans	M@YYVH:
dix jour	N[EH;UQ
dk	[Y>KHKE
dl	3RD?8Df
dl ⏎	=9FC;Fj
dlamini	V<XPVEI
dlamini ⏎	aEaJ]H3
dni	/[BQ.=^
dni .	?QPDBH^
do	LCU0hHP
do .	E+UGZ;b
do :	X=^;TD;
do a	?:XPYLR
do anyth	;0GVaB_
do it	[]H6NNA
do not	(5O@udP
do noth	%cfKK5@
do so	aOYH-M8
do that	A[Y]=E3
do the	HaM<K6T
do uhr	HNZLWM<
do you	SFMC@E^
do zapłaty	m<>44;5
do ⏎	N;=7e<:
dob	FD<2M@k
dob :	?EJHEKe
dob ⏎	LJA6QA_
doble	SEG@OIX
doc	VKH?YBC
doce	>MeW;L<
doce mese	<6lYGNB
doch	IbY9MB7
dock	KDMNU;[
doctor	=X:DI6e
doctor's	D_KA?JU
document	J07LW3j
document .	;>@9IIi
documento	8Y<B[/^
documento di	:9X[7AY
dodici	M^ZI>@6
dodici mesi	M^ZI>@6
doe	G?e?V=?
doe dat	B;hJ@KE
doe je	HLYCY@<
doen	4DHQf=V
doen .	(==[_Ba
doen we	PS>AWGR
does	XaHY7AA
does not	EaF^CAI
doesn't	Z<FNR5[
doesn't suit	@=VICFe
doet	TFc<A?K
doet u	WFa>5BJ
dog	NV9FTTH
dog :	<PLJ[J@
dog licence	VQ<HZB8
dogs	KVI<Oa@
doing	:CYBaNV
dois	UGFW8?F
doit	WD^;CYA
doit nous	a5fA4P2
doit être	Q5SGJ]O
doivent	ZGC>P[;
dollar	1O>2Kl<
dolor	ISP?QGW
dom	?:TDEBe
domain	NYI=OUA
domain name	DTXI>^8
domanda	K^5;8A^
domenica	OAW5?VW
domenica gennaio	RIV:EYH
domestic	YhIB;I1
domestica	AADAaIW
domicile	>TSZJAP
domicile ⏎	7?ZbNJN
domiciliación	V6X>WH:
domiciliación bancaria	:?aCfJ=
domiciliado	:aB8jE4
domiciliado en	2]HFbHF
domiciliation	T:V9VG<
domiciliazione	SAJ@VHH
domicilio	OaTU5GC
domiciliër	DE^<RFU
domingo	(Uc<6SO
domingo de	8TVF<>Z
dominio	W@cC1GL
don	dMF?CKO
don't	GM^VL/R
don't .	R@ZMFNY
don't be	[?VF>KU
don't have	M?S^TLC
don't hear	?Ra@A?S
don't let	6XEY;NQ
don't make	[=[CCDQ
don't need	;1FZd;T
don't pay	GV@9ORX
don't reply	L>aOSF:
don't want	@.]DOJa
donateur	4>D@lFQ
donation	36F:T:j
donc	EM*Kr:K
donc pas	:O;EdJT
donderdag	S.T9A:f
donderdag januari	54NBRCh
done	TY/DY/M
done !	N4BaZ;<
done .	QI<9_=Q
done on	4q=<T?/
done ⏎	h=G==CS
donne	<^BB[CR
donner	W[S>6E6
donné	CJmDLG8
donné par	EDbMMNA
dont	e3KNYI/
door	I/aDL]]
door .	GEa:AcN
door :	_:;;U4T
door de	F5FaMES
door on	I:GZ=XU
door open	=EEI8Qf
door tot	J7kH>B7
door uw	fJHECJI
door voor	@IfKIE>
door ⏎	;FK1_OZ
doorgaan	S[QNEL?
doorlopende	IXLCZ@9
doos	E8Ua<WC
dopo	PVY>N7F
dopo il	CIaJTKC
dopo non	?aOLCEB
doreen	^<Z^@I9
dorpsstraat	9A7A8Za
dort	C3FT_UO
dos	c<OBNU@
dos .	cPPI<G@
dos años	M<VFTIX
dos días	I>YMHMY
dos mese	[*TFWVB
dos vece	P>CZPH?
dose	>8>74=w
dossier	E>3D_YW
dossier .	N>?>YEV
dossier :	KGE9aB?
dossier ⏎	KIK^SC1
dot	THWZ>C7
dott	_]O;?A=
dott .	PXYIBL?
dott ssa	_YG=CBD
double	E9KHScE
douze mois	D^ULAS4
dove	KLNCa?E
dovrà	_WNHEK@
dovuta	cFXD;M=
dovuto	H/LJeNJ
dovuto .	;9AFdIV
down	_XI#NN;
down .	Ji:;WK*
down and	ZaPC<E7
down for	V?c;O7Q
download	9Z[D9UC
doy	MV<AGD_
doyle	>[OIJPT
dozen	).WLQhF
doña	9@2*RVk
dpto	SV>YHF:
dpto .	SV>YHF:
dr	UEDT71e
dr .	XMKV24X
dra	aQNELF=
dra .	aQNELF=
drachten	QORK<KX
draft	O3JMZ7Q
drain	WCI8E>b
drama	a;_CKC7
dran	Z[J>NG8
drauf	aZFI;J8
draw	DF8h.h,
draw is	YWIVCA:
draw ⏎	O<F^@a;
drawing	?QUF]?@
drawn	g.ZU)a(
drei	R>aRFQ9
drei jahre	ZLSXVJ1
drei monate	T=XDUFD
drei monaten	RIYV?LF
drei raten	cMKGFKM
drei tage	?UOLJLY
drei teilen	XBBZ8E7
dres	R:;?S4c
drie	H]VGHO?
drie jaar	HcOJRK9
drie keer	aDH;QJE
drie maanden	K]N<ABP
drill	=aK?>ZP
drink	HMES2aK
dritte	]CP@AMX
driv	2w0F>P7
driv licence	Br<EEB-
drive	CUN@9SY
driver	QG8^N7P
driver :	_EG]7?M
driver's	@nEIBE7
droit .	@EJY]LE
droit de	ITaGRM?
droit à	PMO>OCX
drop	aB?ST#Z
drop in	]LFA;DU
drop it	eBQI:=M
drop off	HW=>[9U
dropp	a1C9^:G
drukkerij	E<O<]CV
drum	B2e]T6S
ds	9;LCNFf
dt	e5A7J=I
dt .	a<F?TB;
du	@SADaGY
du .	NAGaLH:
du :	S>^O8LU
du au	HHLO2[_
du bail	?^SKBLA
du bist	;?SIdKA
du bois	Z;FQS@I
du code	N=_NWN?
du contrat	DG_KUI5
du décembre	Q:GJZ;P
du e	ZZSH@LD
du er	CaQBIGP
du février	M[X:SN8
du garage	MMaDBHL
du haut	I@ZW9ES
du janvier	.*B)l[d
du jour	C=YLKJa
du littoral	B?6XXU[
du locataire	DOcNJNF
du lundi	=KYTSIS
du mars	OSPOXO>
du mois	T=T<ZLT
du moulin	_DEPG9H
du novembre	LBP[WF7
du parc	M=K9aBO
du ponant	HZJY5ES
du pont	ODD8_MG
du port	N[:C5C_
du premier	W<=A[HU
du rhône	6@X]<IZ
du service	4XWAbE;
du val	SR>ZD@R
du vallon	VBM?ZHI
du vieux	[T[B:D:
du ¤	gLGG>H=
du ⏎	G[*cRE6
dublin	A^VM6BT
due	L>AKE4|
due .	[IZ0B9R
due :	>e<d"3]
due after	iINH@IH
due amount	cEJW>F9
due april	bAA1:;[
due around	>9KK?Cg
due at	Q;G6WYH
due back	86AK5:n
due by	Hb:@_75
due date	o7EGLD7
due dec	NJL@[E@
due december	D=HL]HT
due dt	hBH<:D<
due feb	75;4G2k
due february	V5O%L2W
due for	%m2TZS?
due giorni	B<XH@VY
due in	:2;d//h
due jan	>5C#u>G
due january	dC="R6@
due march	aP8)=2Z
due may	a8I@UFL
due mesi	HK]EWC3
due on	q8BZ4:H
due september	f@KD7LY
due to	,D?v"3[
due volte	@XFeJI3
due within	?KL4Vh7
due ¤	sDIM1=I
due ⏎	X7:"^,a
dues	K%J*n4G
duluth	L6VP=Aa
dunmore	H[INV9H
dunmore ⏎	?VL=jG5
duplicado	CROYWJ7
duplicata	ONM>[A<
duración	=hR>=BH
duración .	?MLJHM]
duración :	IBbNFOI
duración del	EfCFIJ8
durante	R;aM[G;
durante seis	?SKJ]MB
durante un	W<YRPL@
durata	;YcFA[8
durata di	OYMF8LU
durata mesi	D;WH?aC
duration	Ka[KJI:
durban	SWG@XD;
durch	PNWIST6
during	KBaTI<O
during the	SIVN5AW
durée	4iSB<EL
dus	KJ2Dj<Y
dus niet	0ME<mKU
dust	5R=IX;_
duty	ZKN8LLL
duty ¤	W9X@VJC
duurt	N^AK8EW
dw	CWKL^C@
dwangbevel	iGFG<ME
dwell	6qCD?J9
dwell ¤	EaMJINE
dylan	HIULSZ;
dès	aBG4C[S
dès h	MGIEdL8
dès le	CGL@/Za
débit	I+G"n<J
débit crédit	CGMBKNa
débito	+[d5g=/
débito automático	A;OCeG@
débité	=<Y>i<.
début	8bS=.>Y
début de	AOYC:D[
décembre	YE:WNIL
décembre .	NU>aA6U
décembre :	Y@ETHEB
décembre au	FPeTLL7
décembre nous	?HFY[MU
décembre ¤	PIKLWB2
décembre ⏎	PaN@L>T
déchet	eFIDAHQ
décision	RP<WFLU
déclaration	F=QG:Gc
décompte	@9J]_B8
décompte de	P@CZPD@
découverte	EZ]GHD:
défaillanc	?dHEHD>
défaut	g:aE0F7
défaut de	cBSJ=IA
délai de	Y5LIPWN
délivré	@mBCOG0
délivré le	AkECPG0
délivrée	<_@@XDJ
délivrée le	@VJGaLG
démarche	DJ9eNDT
démarche à	H@@aOEU
déménagement	]ZOH<H;
déménagez	I;bG[L=
déneigement	[4a4U>O
dénonciation	KCdMFLA
départ	JV6EL7c
déplacé	@<PEA>e
déposer	U]@83?U
déposé	<LQa[;G
déposée	g<CHNLX
dépôt	V=Dg9P/
dépôt de	QDD[KT6
día	SLN2X8X
día .	MWN:^C;
día :	B=CGWKa
día de	TG45[>Z
día en	IZB@@HV
día para	F7jHAI@
día y	a?aOGOG
días	JFbYCO@
días .	QPVL>WA
días a	@AeNYOG
días ante	QQb@8H2
días calendario	_AVI@NA
días de	YSK<ZGA
días natural	b>NGAMS
días para	S@SI>KZ
días y	J@aKZM=
días ⏎	9PWE=SS
díganoslo	@QWYJMB
dña	C;aGSNV
dña .	C;aGSNV
dû	T@8IZBO
dû :	@LM@eMD
dû le	ZECDQG>
dû ¤	gKL:DLF
dürfen	WaUU1@1
dürfen sie	SAXa=G>
e	SRF=OJW
e .	RR=G]>C
e a	TA[I>GV
e bike	JaH=YF?
e ci	OBSJ?MZ
e f	^=HHQMN
e famiglia	L?[LFLS
e ha	=;GBYXZ
e il	GaTUL?A
e in	^BbE=LB
e la	NTVJUA>
e le	ROL[5EP
e mail	2W]ZVJ:
e non	SaE1M?O
e per	dEGJHNJ
e poi	ZJaG9FC
e se	ca6H8VD
e semestre	jEJA9J@
e si	O-OIGHb
e termijn	]JKQ<KH
e termina	QaELFM?
e ticket	42I;H:m
e transfer	U>E?d:/
e trimestre	T8FSFAV
e v	]MORW7%
e versement	{BAC&G3
e étage	@IZAXKU
e ⏎	G<QQTWQ
each	o@?V<FB
each .	n+?S%N<
each month	NQ;7e9W
each on	cFM=8D[
each time	X]NF?AM
each year	JZ6:SFQ
each ⏎	^BZE3AV
ear	B<EAX>b
earl	TBMD_?=
earlier	GhQ888B
earlier .	PV^CC@8
earlier than	IeIKJF=
earliest	Ob;:;7U
early	#EQZPjD
early .	?=UZGDZ
early bird	?8=6@p2
earn	6]4Z%B^
earn %	;[D9ABd
earning	29GrF=O
earning statement	@GMiHN7
earning ¤	:FM[AFa
east	DH94fGX
easter	1[N5WPa
easter .	]NHG@ES
easy	bRF?J8I
eat	@ZC=87i
eau	n:I=5G;
eaux	J;D[Q>R
eaux du	M?D]OCN
eb	ELBC@I_
ebro	F<]@WIT
ec	4CLJkJV
ec karte	5HLJkJN
ecco	V?ESCTT
ecg	PTDF?J[
ed	e=UD8IO
edificio	b[NC=I=
editor	=RVEEVW
education	<RC[AZM
een	EJf?@QP
een aanman	DKEFdNG
een afbetalingsplan	bHENFOK
een afspraak	>^DKaHB
een dwangbevel	fHFK>NF
een factuur	X@ZGJLA
een half	D@cGDW@
een incassobureau	gJEH@OJ
een jaar	Q"~O6C%
een maand	RKVD8EQ
een mailtje	?J_KDJK
een nieuw	5aLIUWG
een nieuwe	@^K?RDP
een opzegtermijn	U?bLGL@
een pasfoto	HaINLLC
een reken	D>]JIKV
een termijn	O:aF?LT
een week	Y@<JYKV
eens met	M?A[JLZ
eerder	<o:aDB(
eerst	Q<iSMI6
eerste	UNRV0PJ
eerste jaar	]>PMLMJ
efectivo	>4>1u81
efecto	JeGELO=
efecto desde	QdED8G?
effect	9cSVP;=
effect .	OXTYFI9
effect on	9cSBBF@
effective	H^PaD>F
effective date	UeKI@L=
eft	a6B^M>0
eftpo	3EKAuD<
eg	,]HbK;N
eg ⏎	2WBdO:L
egger	KR;c<B>
eggs	b9E5O<V
egregio	<SR[ZI6
egregio signor	IWR]7I9
eh	WT;=VIW
ei	FCFQHKa
eiche	E_H89OU
eigen	SQG:]BG
eigen bijdrage	SBA?[FQ
eigen risico	QWP?SHF
eigenaar	aMH8SG7
eigenanteil	c[?.F@5
eigenanteil ¤	P^E5NCB
eigentum	bZCL?NF
eigentümer	a;?D<?[
eight	Hf>aZF+
eight week	KgH>TM1
ein .	JPD)i:L
ein anruf	@]XHDV4
ein gute	dQFJGK@
ein guthaben	6SHdDLD
ein halb	4^QCXJ9
ein jahr	F>dGOFJ
ein neuer	DbACOIA
ein und	aITDBLH
ein weiter	Z7[F9FR
ein ⏎	>:THEDb
einbau	BEC?J[]
einbauschrank	[DH8MX>
einbehalten	FS=Ma>7
eind	A-aBJGZ
eindafreken	R:AdDC:
einddatum	,tO:@</
einddatum :	DaOI<I>
einddatum ⏎	>c;FSFB
einde	?mC:E?I
einde van	JZTMQL8
eindigt	GaaCR@&
eindigt op	ESXHaA(
eine	Nb6F:^T
eine frist	YBMV?I=
eine kündigung	Aa;<0C^
eine letzte	eHFEGNL
eine monat	l<M4ICE
eine neue	8o8C5IU
eine verlängerung	8jHGDK;
einem	COWT?DT
einem monat	W:TGKKT
einen	NOVB6UR
einen blick	>PNM^NE
einen monat	S1^OJFI
einen neuen	Di>KCK5
einer	DXe<<MD
einer frist	F3gILFK
einer kündigung	Dg=JGL:
einer woche	SEWG<KT
einfach	9Hg-N8Q
einfach weiter	<6pH>H:
einfacher	aONMCON
einfacher für	aONMCON
eingang	V;SRLBV
eingang bei	]9W@9KZ
eingang ihrer	AR@]QK9
eingegangen	[I?7aF>
eingegangen .	OR<D^K:
eingeht	fCOBDL>
eingeht .	fCOBDL>
eingestellt	2XN9nB8
eingetroffen	O4QRAYL
eingezogen	,EH2w?-
eingezogen .	)1K9x@2
einhaltung	MDcLJO?
einhaltung einer	QEaMJO@
einheit	iEFK8D:
einkauf	S=KCO_J
einkommensteuer	f=BV7A7
einkommensteuer ⏎	cFIM=E>
einladung	<>IGHGf
einlösbar	5e@77X6
einlösbar bis	6gC:9P9
einmal	gXEI>H5
einmalig	B_BWON<
einsatz	ZZQD;EF
einschließlich	aTaQ6B6
einschließlich .	RaZE=J=
einschreiben	R<UXSN=
einspruch	a@HWBE5
eintritt	D:BP2Tb
eintritt frei	@IJGFCc
eintritt ⏎	LAIN9D[
einverstanden	@@eIQKK
einwendungen	MH8HLKb
einwendungen gegen	UM@LSNS
einwände	MGI]TM?
einzahlen	PEHBaG=
einzahlung	wD@5-B=
einzahlung bis	bKKF=JE
einzahlungsschein	pC>C>GB
einzel	Y[DIOM@
einzug	=<_SaHA
einzuzahlen	q9;9GC5
einzuzahlen .	m>E=:G<
either	KCh62?a
either party	::jLGIO
ejercicio	ARV[KL@
el %	d=OU<K?
el .	NYAa;HJ
el :	eJTE<LE
el ;	GT?]WNC
el administrador	aMLGLM@
el amrani	VN_E:JG
el ascensor	f8J=KDO
el aviso	J9_CZJE
el año	[EHQ:AY
el banco	iC=MLHG
el bono	B_?_FK:
el cliente	<ONJWJ[
el como	S]>7S?;
el curso	NbDELG:
el código	eHJKAMI
el de	@SFDTJa
el del	_HFBZE6
el dinero	f6CZ3N*
el domingo	:XbE>G4
el día	YHD7V@P
el ene	N>IaHCK
el hasta	Na:EEIO
el idrissi	E^EXTH9
el importe	_>LVGI6
el ingreso	eAH[3H7
el juev	SQNR8;T
el lune	XI^T6C8
el mart	O8FDUE^
el miércol	W@aEGHC
el nuevo	Q?]=TKJ
el número	FOWK:La
el padrón	JBOH@La
el pago	r;D3KC8
el para	dKMKCHK
el plazo	g:RF>IL
el portal	>QTa=HK
el primer	aFUHDMB
el procedimiento	bJHOGOI
el próximo	a4^>AKM
el recargo	bKFIBLJ
el recibo	X"S*aBB
el registro	TMLZ>LN
el resto	oAC96B>
el siguiente	C@MWaM;
el sistema	XTCX?KE
el sábado	V4bK7@M
el taller	bEOEFF>
el vehículo	Ua@JULA
el viern	n=R?4E1
el y	DBNaO;N
el ¤	d<U;DE=
el último	Ba>H^KB
election	//J8Z9r
electoral	:7A=9>p
electric	VJASH2V
electric cooperative	aMM8MM<
electric ⏎	REMbD:?
electrical	>fJ@YB?
electricity	CPHt"CT
electricity bill	:ILq&MS
electricity kwh	XGOF7N]
electronic	5EGWPaP
electrónica	D;D>aB_
elektriciteit	_S?@OK@
elektrische	<dF@:[>
elektro	Jb>UP;4
elementary	R:CG@@b
elena	eXG7BBE
elettrica	M<ABaGO
eleven	TjEIG:@
eleven year	8MLHXEV
eligible	K2T]Db4
elk	J9]8PSU
elk jaar	IA^MEZ?
elke	+BadWEF
elke maand	;6aZ]E9
ella	GXa?MHN
elle	VWLJR8A
elle est	VTR^/@.
elle sera	^<U9LHT
elm	[I=[*>O
elphin	n;K??A<
else	;^L>bHH
else .	a:RSJ?L
else can	<a<IGH]
elsewhere	5eH;DB[
eltern	YERFC?W
eltern der	PML=;DZ
eltern ⏎	KWSU9HK
elternabend	Q;<ABCe
elternbeitrag	UDB<]F>
elvira	hLC?AFD
em	?NT[W8H
email	?9eNYUB
embassy	]PF:^?6
emeka	7Z=9L8[
emergency	bRRI2:L
emergency dept	PJMVYN>
emergency first	HjMMJL3
emessa	[NC@GBR
emessa il	^ZHCHI>
emi	W[B7T<2
emi of	VYHBL@;
emil	]fGQG6%
emilia	HXGS=KX
emily	Q?C??Ea
emisión	ZKC=JGU
emisión ⏎	cCHGKK<
emissione	VZFGLK?
emitida	iLJB;B;
emitida ⏎	cTNH;EC
emp	BIMbDK=
empfangsschein	aIJLDMJ
empfangsschein zahlteil	aIJLDMJ
empfänger	I7AZ6EW
empieza	D6L@RCc
empieza el	F@@G?Gg
emplacement	C_LB^K6
employ	NKF:DDd
employee	*8@eMDc
employee :	3??gUHX
employee no	DJOfHOG
employee ⏎	F=MH]LW
employee's	C@KFCKg
employer	0X8AK;m
employer :	@YB>?HY
employer contribution	:DLGEIg
employer's	??FA[Gb
employeur	.]AQIH_
employment	JV>G0>e
employment ⏎	E=L=EJj
empresa	?QUBVDU
empti	k9CA?GG
empty	Fg.;S>J
en .	G>NXPET
en agence	KWR?8FX
en année	Z>]MFL;
en caja	7]LVX@A
en casa	JLO_7CJ
en caso	XWPG@MC
en charge	MGK=VEX
en cour	1PkU?C>
en cualquier	]MPUHG8
en cuenta	-TWacB-
en curso	PAaNFOF
en daarna	U:GIaL>
en dan	bMOC8AH
en dat	8RNGa[H
en de	RF@MC@f
en december	fCDHSN>
en demeure	cE=EMSM
en deux	aE<SI=Q
en diciembre	b>8B>Ja
en die	^ZBGJK:
en dos	i?XA4I>
en décembre	mBJ<5C<
en días	XaBJ=Y>
en een	L@SLHLW
en efectivo	@9F6l<=
en eindigt	DdFHGN?
en el	KJMT;Ha
en enero	SROW:IM
en espèc	BBK7h@;
en esta	JQ<J]W?
en febrero	F=aEVKB
en februari	FB;>WaW
en gaat	RXZCLC2
en gas	K>FT[IH
en het	R7SWSJK
en is	BP[J=KR
en januari	N9NQ<Kb
en je	LGPB]@M
en junta	bMKHKMB
en la	_=Na>9K
en las	J:aYRHO
en ligne	SWUGA7L
en los	[a=B6UN
en línea	TJ?]QJ4
en met	PhQG=M6
en mevrouw	Q_KLCL>
en moet	Pj:H>H:
en notre	]DB/YI;
en nuestra	b=S]4H7
en op	PTAMaN?
en ordre	DO@CfG@
en place	P>DDXGS
en que	Pa>@?JS
en remercion	=]KKZND
en schrijven	EaGMIKG
en secretaría	QTMCVI?
en su	<,LrZ?.
en suspenso	aEHMDNK
en taquilla	@VZKIN=
en tienda	DWBI]U@
en tres	X>KCYZ/
en troi	dLCW9Q)
en tu	BgV<9U2
en u	?UPTJHM
en un	^YJK0Z.
en une	]K[D>SA
en uur	73SL]@S
en uw	Mb=HNL<
en ventanilla	RPI?^L=
en vigor	GXL?VFL
en votre	"BFtEF<
en wij	MUOHAZ7
en wordt	]FNJ5JY
en zona	dGKGELF
en ⏎	7SNRgF-
encaissé	FAO9bA7
encarnación	NYLF>KU
encina	O6@6TFc
encina ⏎	P;;7TH_
enclos	SHJX@BU
enclos .	YROGN;E
enclos form	>YV>D[F
encore	gC]F<9@
end	W]TCFN8
end .	PVP?WC:
end date	7[EIbB)
end it	MZRAEH9
end of	YXO9J5N
end on	LgF7S<8
end the	J8aDKH[
end your	aGb=7AI
end ⏎	Gj?LDC<
ende	F=VH><h
ende :	5:>@;Co
ende der	O6OERGW
ende des	F<hMSM6
ende januar	eDCIGLC
ende ⏎	:iOD?G<
ended	D3BSY=d
endet	5bQ+Cb@
endet am	C>o7<a"
endet auf	CAVKgGC
endet mit	:aHB;GO
ending	4bSLR,Z
ending .	aAFDL@P
ending :	KIMU_L9
ending balance	:EJ?=Lg
ending in	98Y=jD?
ending on	[]VGJ;1
ending ⏎	DZ^QR9>
ends	"f^+Ff:
ends .	8fVITP4
ends :	AYYE>QD
ends and	?b=FPDU
ends at	>^Aa?W8
ends february	9?KG[LX
ends january	9UP@Qa5
ends march	5SC80Ua
ends on	1ao7N;:
ends ⏎	EBOF?;d
ene	ZA7T[9;
ene .	D<BhIE;
ene ⏎	bSI9NA1
energia	PSDNS:R
energie	Dp/PFIB
energie haven	WGLZ>JD
energie ⏎	Vc@0LE<
energy	[]CJ?GN
energy bill	OGID=YZ
energy ⏎	NT<PH@W
energía	/3VMXEd
energía ¤	>=[DVGX
enero	X@BIUWO
enero .	<PSSLIT
enero :	@=R@YFa
enero ;	63aDXIV
enero a	]BT9RDK
enero al	DQE>9fC
enero de	UD?H^DL
enero el	_G@KOLM
enero la	=F@YbMH
enero no	HP9XTXL
enero por	LEaAH@B
enero que	QH=R_G>
enero se	7:KHfLW
enero y	B#a?IS^
enero ¤	L<Q[VD2
enero ⏎	J"=RJUc
enfant	JQ]NSS,
enforcement	^JMLTH=
engagement	M4PLLaH
engine	VVI@>^1
engineer	"JG;JHr
engineer :	>@KESJb
england	?YJIRMT
english	OE@;@=k
enjoy	OPQPG0V
enjoy the	N1OOaBL
enkel	NXGI>IX
enkele	GDURE[@
enough	V5pPHR*
enough .	?:adGG?
enough in	N=MF]L?
enough of	;:mKDT;
enroll	[F4=ZER
enroll in	]F5=SFV
enrollment	aILH?NV
enrolment	Y-V;9YR
ensemble	@GaIUJT
ensuite	gLQJAK7
ente	a;@<VEN
entenderá	?FjJEN@
entenderá prorrogado	C=eMJOF
enter	@a;@_PM
entfallen	fJI=DMC
entfällt	BS>Db>V
entgelt	H:V@8B_
entgeltabrechnung	8>IXBCU
entidad	dEB;SI?
entidad colaboradora	eHGAFJD
entiende	Y>bMCL<
entiende prorrogado	GBfNKOE
entier	GU[[@J;
entitl	MaDa0@A
entitl to	H[Ea3BI
entitlement	Ib9<7;R
entitlement to	BgKDBJ=
entièrement	CaECZLH
entonc	Da7RDEX
entonc no	TZBQ5LT
entra	6VZJAWO
entrada	SFK7=;b
entrate	]PC[1G<
entrate ⏎	SVE^9IC
entre	6LIa8Dg
entre el	IIJU,Dc
entre h	C;aS>KY
entre las	;;[EEJ^
entre le	9NCd8NU
entrega	IEBh"5T
entregado	N;@ZN9S
entretien	JI>Ka>U
entretien chaudière	Q7:?aAa
entri	VKV2.2^
entrichten	o6D(=U?
entrichten .	W:L<H[I
entrichten :	bHH;BGF
entrichtet	BQGa=IX
entro	n0UO6NG
entro :	TaT?0Y8
entro e	ZKLXAE9
entro giorni	S;YTYI>
entro il	a'PV<OS
entro le	>SRFUGS
entro mercoledì	8WbDAE5
entro sabato	h;Y@3=6
entro venerdì	[;E>G@T
entro ⏎	S;OMO@R
entry	P[8BSJK
entry of	J<NLMMb
entré	9cFG:>T
entrée libre	:<BEDNh
entschuldigung	1EKCYNe
entstehen	QPF8U?R
entsteht	N_FV;H;
envelop	VI>TW=H
envelope	nO<WE80
envie	NPaKFK>
environ	O?AW9SW
envoi	_AJF=HY
envoyé	a6a9LG5
envoyée	?ZVHXMG
envío	[T8PKJU
equal	RXQ;NIR
equipment	3DWIRZZ
equipo	@cN?E@K
er	TEG6S=c
er avril	7@RP[@V
er bijna	OUD>>E]
er een	TDbJNK6
er février	^GE>XJE
er geen	@TbKEKC
er gilt	9JN[KK[
er is	RQZJ?KH
er ist	S5^BMGG
er janvier	NOT9SNL
er mai	GZKH]M>
er mars	NJG>C9f
er nicht	U6IEGJa
er niet	a^GH4JE
er nog	CcPIBL>
er octobre	?QOaAL@
er op	];>X7JV
er semestre	BKJHbMH
er staat	G4]G_F<
er trimestre	T??QLAT
er verlängert	V<DLFLa
er versement	nIJF/K=
er weer	Y?XNINB
er ¤	^=AA;I]
era	T,)VmA6
eraf	TZBC=^5
eras	5oJC4??
erbij	SN[LBJ=
erf	_QSCJC<
erfolgt	?]Mj92)
ergebni	?]IE^F<
ergibt	_@LV3G9
ergibt sich	eCMN5H9
erhalt	e>D>FJU
erhalten	5F7Xk@L
erhalten .	C8>If=[
erhalten :	ZGJI1Ga
erhalten am	4cDHaL?
erhalten sie	.?QbWDI
erhalten ⏎	bGJ<QE=
erhoben	S:A9^CP
erhöht	^8YC=HR
erhöht sich	^@CGDMY
erinnerung	[VQ:[C1
erlauben	hJCBAK>
erledigt	5@Cc^F8
erledigt .	9IJY]KF
erlischt	Ep6;;BA
erlischt am	:jEA>D8
ermee	@UaLEMJ
erneuern	<6KCUFa
erneuert	TB]6T>R
erneuert sich	:RdLHO<
erneuerung	;^QHTH7
erop	VI_DMD2
erreichbar	K>aLGOG
erreichbar .	K>aLGOG
erreur	W<@PZC4
erreur de	^A?MVH>
error	5H:QX7d
ersatz	@fMGFD9
ersetzt	NMLMN=U
ersetzt .	9U[H_LA
erst	^*BOJTU
erstatten	N6CXP;Q
erstattet	T@XU8JR
erstattet .	=FT^CMV
erstattung	A=Kn=A6
erste	bMZR%U;
erste miete	aERF@MF
erste rate	aBH>DZG
erstellt und	Q@TKSMU
ersten	[7KM]U-
erstmal	:G_JYA5
erstmal am	=WG?bKA
ersuchen	h>P@?G=
erteilen	]JLI@LX
erteilen .	aONMCON
erteilt	ZUMEQJ=
eruit	BZQLUK;
ervan	H:hJHL=
ervoor	9/THaWH
erwachsene	@a<EVDQ
erwarten	dHI:4E[
es	JD[JN<a
es am	=ZDA:>^
es bei	aGKLIOC
es bitte	Xd>N@LA
es de	YWRSDD-
es einer	Dg=JGL:
es el	TYK?NIL
es gilt	B@aGRLV
es ihnen	8L<c<EX
es ist	:ELGhM9
es kommt	@@aD[K@
es liegt	[@aIMLB
es nicht	MXZW8KA
es nur	aLCEAY@
es por	C<QJWL]
es sei	WDaLJM6
es sich	a@JJINU
es sind	baD<>H<
es un	SMG@4Jc
es válido	]:hJII6
es wenn	aONMCON
es wird	;F^IGIV
es ⏎	R3T:a@B
esa	I[_<HB0
esa fecha	P^N?KE7
esch	aDE@UE<
escolar	?ZAYGIT
escrita	@JbOLPM
escrito	VPZAPF=
escrito con	Z@HK[NC
escritura	j=?D5AP
escrow	6IMjTD/
escuela	a8F:YCI
escuela infantil	MIF@]JE
ese	]ZMDH>B
ese día	?K[WRCJ
ese mismo	Qa?HYM:
eseguito	ZR9<LAQ
esito	NaM=QE8
esos	QQ?FWLX
espace	VE^<LGM
espace client	X=eACLB
español	6ZFJ6^T
especial	7WB6a@[
especial de	9T>6a@a
espera	^R2U=GO
esperamo	QSW?WE7
esperanza	ZULH>FM
esplanade	Q9KF[AL
esporre	KXGB<DX
esporre sul	DUIC@EY
esposito	7FQEGDj
espèc	L=E5f=7
espèc au	hHIE<JF
essai	==lI?9C
essay	2<GR3Gn
essen	^>N>PFM
essensgeld	QPC3a@2
essere	O@W>U]?
est	@@KS]UP
est annulée	>CEFaIZ
est bien	1PO<nJ;
est bloqué	F<YNMNY
est de	?Ng>X<C
est due	b:eH8M>
est en	)ZYGeW7
est garanti	G_aHCD<
est là	[CU8LBL
est parti	B?DO^?Z
est payé	[BDX4ER
est reconduit	C2bH@IT
est reconduite	HEcNLMB
est sans	G>KAcKP
est soldé	EFJ;aHX
est valable	9dJEV>D
est à	][3(IYO
esta	eN.OOFP
esta carta	a;<T>H[
establish	cQLA;=O
estacionar	_BG@QJA
estacionar en	_BG@QJA
estado de	M?ZCTLI
estado ⏎	Q;JTUG>
estamo	O@ORYNI
estar	aL;8JDT
estará en	=MSYYM=
estat	XQC93B]
estat ⏎	VUH=8JV
estate	ZDJ]L8B
estate of	S?Hf5=@
estate tax	WNOBVM?
este	M2a2]a;
este aviso	BI?AT_R
este año	LCgH:K<
este correo	=_HZIL@
este papel	_F<D@;W
estensione	AcHFBF?
estimada	JZ?Z]B4
estimada clienta	VBTX;NP
estimada señora	:XUZVL9
estimada socia	<aOGZM@
estimada sra	XS;PYE;
estimado	9YVTRT?
estimado cliente	A9VaXG9
estimado sr	7STQNIW
estimado vecino	W[EIRN>
estimat	WR=G#Qa
estimat payment	[JMTAL?
estimat tax	nSH*7GK
estimate	1&B>Anc
estimate ⏎	-5G=3sI
esto	4LPHQWZ
estratto	R@P2RAW
estratto conto	M=>1X@W
estuary	@IK^]GL
estudio	QGC[KH6
está	NGG8a9R
está en	RaA@NGJ
están	H7WFIXZ
esté	T]GD6IO
et	R_@HKKK
et aprè	a:ZA=U>
et c'est	]>SECBN
et de	Ba8GaUI
et décembre	TGI=PKa
et fils	XOC?[B1
et h	=7^S9Kb
et il	X]:5[L9
et le	INGY2Fa
et les	^OO9QDF
et main	IaKKHHG
et mme	HSW@ZCI
et ne	Bf9NHXC
et nous	=YKPZEM
et novembre	[G@@VKS
et on	7E]?bAK
et rien	:Q:H[[T
et sans	eP;H<IT
et sera	G7kLKMB
et si	N?MLYWC
et signature	@TGJF]I
et une	GJMaDNG
et votre	4aJ=aDQ
et à	^=^BGI8
et ça	^@IJ<^G
etwa	CVBd,OA
eu	PMZ1TB^
euch	K6V[QEC
euer	_;^;:EH
eur	y,6]MF"
eur .	T,S_3c7
eur bezahlt	hOJ=6H;
eur by	lELGI>2
eur fällig	e:L;BI:
eur ⏎	h38Y[5)
eure	a9<XV?A
euro	~(BCdW"
euro .	m>IW>a"
euro al	?XaC@==
euro che	RAaERKB
euro da	mLH::KD
euro e	[_BK>M?
euro entro	RCD>]G;
euro ist	KAB?X]8
euro per	OVGG=^<
euro ⏎	v"8#]M-
europa	?aSG@G@
europe	BHGHELa
eusebio	BbNECF?
eve	Q=UABbO
even .	XS=GVO6
even for	YY>OAAL
even if	KRVTVE=
evening	P8H;[=U
event	F7DT-k=
event ⏎	;GL@<h<
ever	4GKQ=aX
ever .	93FU8^Z
evergreen	V_.:Ia@
evergreen insurance	Gp0KFLE
every	?HB:EvM
every day	V?JGI]H
every four	ODGfFH:
every month	Gi=AO;U
everybody	YNOQ93X
everyday	GV@EBI^
everyone	RaRBPM8
everyth	@3-YSd[
evitar	]6cA=B8
evitar la	^8aA>B8
ewan	?JEaAE]
ex	<OQfJD>
exactly	A6aAIIa
exam	aNHKDJG
exam :	?VYMJKR
examen	Ua8RFW;
examination	i*;W(2U
examination fee	aEMKIL?
examination ⏎	S6F@><]
example	"Ya#N~D
example .	;6]C8b]
example ⏎	-ba;FYA
except	PM^WIC:
exception	e<B>:KQ
exces	NXYa#=)
exces ¤	O]]G3A4
exchang	E;IVa>K
exchange	BLA0T_Q
excl	SMfK3K?
excl .	SMfK3K?
excursión	[>:A;<]
excus	4=EAUDe
exemption	W?L;SGY
exercice	WCCa6HA
exercice ⏎	REE]9KC
exigible	n7;1O@+
exigible le	j9?6MA3
exigirá	bJIJBMH
exist	;VTJ[IG
exit	>bSJN4E
exit fee	BjMNI72
exp	3c9MIY5
exp ⏎	CeGE?FE
expect	H48q#-a
expect it	OXKaBM4
expect to	?<Ia?Fa
expedición	>b@@>DK
expedición ⏎	A_CA?FM
expediente	b:H7T@G
expens	8EEhP:L
expensa	a@I?HDN
expensa diciembre	jGKC8IC
expense	T[DA?CS
expir	?pJ)0j-
expir .	c@4:IXK
expir :	-d;C;a2
expir feb	@UEIV>U
expir on	DyT:%3(
expir ⏎	=m>@JX-
expiration	,kQ=0e>
expiration .	IaIOMKF
expiration date	3VE>6hM
expiration ⏎	DcCJELD
expire	&jS/%LT
expire le	8Ta;:Z/
expire on	:I=<8:h
expiry	TkH=C:8
expiry .	IZWMEN>
expiry :	JjNNNN7
expiry date	cRH=<6P
expiry of	Q[LL?K@
expiry ⏎	<aEGaG+
explanation	CCNV:Na
explanation of	CCNV:Na
export	8^Kk.@5
expres	6>IeOS:
expte	QVA=ZG9
expte .	QVA=ZG9
expédié	CHUW[L>
extend	Ceg87>9
extend .	<l<GFI7
extend by	E,pCBJP
extend for	BQhKIJ7
extend it	=hFEEG<
extension	LbGJH@I
extension .	XZLGVB/
extingue	^h4J=J<
extra	MH<W@aG
extra .	Y0UGAb7
extraction	S:JC_E4
extracto	CDRD<Md
extrait	KEUOH@W
extraordinaria	U@BFQHX
exécutoire	fGIF@KG
eye	S.:?R=l
eye clinic	U@JJCJ]
eyes	V[TP?D:
ez	8bBF=B_
eén	GaEE<a=
f	Kk>/[5I
f .	UV<H^;8
f :	jGP>;LA
f cfa	[HILXL9
f lli	<SS@bG>
f ¤	[@QB?KY
f ⏎	2e:5O@V
fa	]2Z/%SV
fa ⏎	N]KJ@@V
fabbri	Z<VT5CR
fabio	aZCX:LB
fabrizio	P]OA:CJ
faccia	UZR>8IL
facciamo	@9cLELQ
face	NYV:IUK
fach	T=]IUN=
facile	UY?>XD=
factory	9aD?QDR
factur	S;^>LKP
factura	YD=GX7G
factura .	Y;P;HGW
factura :	4fY?AMS
factura de	C7E_WGM
factura ⏎	f1A6CDN
facturado	RFJb+JX
facturation	aCWWDL7
facture	].D<e8?
facture .	;CHa[IQ
facture date	V?JDWC>
facture de	a?GWFC>
facture du	a;<@WAE
facture f	c;H3LF;
facture n	WCI=O@V
facture à	=CG:eDW
facture ⏎	a:CIGAR
facturé	[3H?QCZ
factuur	aDEHV9'
factuur :	LdJV<KB
factuur datum	K>RJaC=
factuur niet	?JUNbOH
factuur van	a<LGMD2
factuur ⏎	S9>4a=A
factuurdatum	s=9A:D<
factuurnr	aEBBKKE
factuurnummer	iJ;ICJK
fahren	:AUH=Ie
fahrer	L@EPTCT
fahrrad	P9;XXCS
fahrt	MKPUE?U
fahrzeug	9bB=:DM
fai	aD?Y;J>
fail	lDbK4;9
fail which	hGb>3F.
failure	D?I;8jA
failure to	D?I;8jA
fair	%Cac.I^
faire	M:PNX;Y
faire .	<?6RiCW
faire parvenir	iBA7.CV
fais	HPPXV?@
fait	FTGD?Kb
fait .	BJaMKJJ
fait le	XH?=;P_
fait à	ASC@_FQ
faite	JZPDXK:
faithfully	Q1UCWKY
faithfully ⏎	O3VITLa
faktura	[/8%b4(
faktura ⏎	L5=+h91
fakturadatum	i<A65=;
fakturadatum ⏎	i<A65=;
falegnameria	qQK5-@F
fall	iLICPC:
fall away	3aDWjD)
fall due	n4Q2SD)
fall on	dBXN7S3
fall sie	TPXF>KQ
fall to	gPE=<I;
fall ⏎	@?JHVBa
fallen	U8;E^IL
false	VASHWM?
falta	ZB<LZ9R
falta de	Z9CG_JC
falta que	<6Q_SIU
faltan	eT@?AH<
fam	OV2?J_I
fam .	OV2?J_I
famiglia	0JbPQNS
famiglia ⏎	G?_I@WF
famili	dJ8@:-a
famili who	d:SAPF6
famili ⏎	V/9<@9h
familia	TNPTUC5
familial	3O>a2E^
familiale	Z>NMWMD
familiar	JNSO[H6
familie	RYPRU3.
familie yildiz	NAUW?LP
familie ⏎	F^LG@DL
famill	_?CGMFK
famille	MYVMPO6
family .	V:DAVVV
family dentistry	bKLI9OT
family ⏎	:aWTTI=
fancy	?ROVEIS
fanno	b=UE;F@
far	aWP<7<J
far ¤	aKNJCLS
fare	O@JIaTI
fare niente	;5Q[VY5
fare nulla	9OTDaOP
farm	_Q?ASFF
farmacia	M3BTaDI
farmer	TUI[<DJ
farrow	T@W;JSS
fast	7^C6DaQ
father	aHH<KGV
father's	M7MKPKc
father's name	G8MMSLb
fatima	5UXFU?]
fatta	L=JAPJ_
fatti	[EIU;LE
fatto	a>_<4IH
fattura	a39?a;+
fattura del	UJ<NUA7
fattura di	a@UCIKB
fattura n	c2=9PDA
fattura ⏎	R7H2^A8
fatture	_^JN+J@
fatura	f180W74
fault	RkAEK7@
faut	QZY1LBH
faute	J<T7[FV
faute de	V?VE:HY
favaro	OTE<?Ba
favaro nino	MTE<@Ba
faveur	F;<gN@/
favor	[HAd(=H
favor .	dKUF=LI
favor :	M^G_6I9
favore	UPQj%9:
favour	>TKf?E<
fd	@REMDLY
featherstonehaugh	<aLWSH:
featherstonehaugh ⏎	FbL[>L@
feb	NKF5DaU
feb .	G_9LNEM
feb :	N:Z>87i
feb ?	sOD72:3
feb am	b>X_:A3
feb and	NVQS:a9
feb feb	S@LF]Y<
feb for	8E]^<AP
feb mar	_:G?7=X
feb or	XWD?;<Y
feb pm	X=GDLWO
feb to	CAUY-aL
feb ¤	p4<@CM%
feb ⏎	VPQ:P]3
febbraio	?NO8DdZ
febbraio .	0Vc+9aS
febbraio ;	FPWJ?IR
febbraio e	5H]VSAR
febbraio ⏎	EI<A@hT
febrero	HMU@@[R
febrero .	:gT:H1S
febrero :	P<YJHGa
febrero a	UQ<H@K]
febrero al	=7EHFEj
febrero de	MIS?E^K
febrero y	PJb::8T
febrero ⏎	B4F?9[b
februar	S>ZULT>
februar .	FDaR:RK
februar :	>[MJDJS
februar an	>B]JJJZ
februar aus	:8UTZHX
februar bis	MLL?:Q]
februar und	GV4S6cF
februar von	PFb?RD9
februar ¤	gIDIEIG
februar ⏎	JT;%]JS
februari	SEJW;TS
februari .	A_KU@RI
februari :	>9:Z[aB
februari ?	[>>GI?[
februari de	7@WB[]?
februari een	@ba><I3
februari en	MXXG7IL
februari is	V@TCKLR
februari om	XW=C:CR
februari tot	95aF?Ga
februari zijn	HW[MIM@
februari ¤	M(ea2O.
februari ⏎	TR7CILV
february	SGCH5b_
february .	LTOS@WG
february :	M,FKQMd
february ;	LWOK1LT
february ?	pOF288M
february am	3>KBBAo
february and	]HR8DaC
february as	9;?>jBV
february at	A4UN*Eq
february between	A>JBAGk
february fees	HLND^G>
february for	ESdO@S-
february from	^5;E=;f
february if	UH5FCVa
february in	URZ[CF7
february is	F?O7gTJ
february on	fIM>O;=
february or	mNA5JY)
february paid	TOOFPN;
february please	P;IY>BO
february pm	P6A91Za
february so	Ea;QNIK
february the	YQM8<@a
february then	8YT9=]6
february to	F:^5-^a
february unles	TiP:4?6
february until	>?DKHV]
february we	XS4:=OU
february we'll	GSD4RMZ
february will	c4@5-Cc
february with	8BPFAiF
february you	PLZV<>U
february your	3VFQKQ[
february ¤	[6<KSS:
february ⏎	RGA>IJd
fecha	MMMRQ=Q
fecha :	@DB.mFL
fecha concepto	RCKF?Ka
fecha de	EaNc<=F
fecha límite	yLV<"H6
fecha tope	a<[E9LN
fecha ⏎	H@EVYEJ
fed	HAHgBL=
fede	=6WKaJX
federal income	FKNDFMa
federal tax	DNOaMOC
fee	b5F>Zc4
fee .	J:Y)aVJ
fee :	eHKIQ=:
fee appli	ODMV=aD
fee for	O5A;M[Y
fee is	b,V3MOR
fee of	W6PA=fE
fee r	W:?ELCZ
fee receipt	=TJIcLB
fee rs	^BDX/?K
fee ¤	VUMIW?)
fee ⏎	I6?^NZI
feed	R:CQSAM
feel	TKYGBa8
feeling	:<mGUE9
feeling .	C?gKBKD
fees	z>J/U(;
fees .	JT@?UFQ
fees :	M]GAa@2
fees and	I:HUXDR
fees are	XSQ@XD:
fees for	];A6a<%
fees ¤	zOA.89C
fees ⏎	d8M7SA0
feet	@[@YEWA
fehlen	V2?Y6@W
fehlt	u>9B8L;
fehlt noch	nA@D:M=
feld	YP?<UDI
feld c	SM8DZKO
feldman	SBLZ4B_
feliz	@PHNZSP
feliz año	DXIUaB6
fell	cFG;TCE
fell due	l;EE@M<
fellside	5[DYPa5
felt	STJF:OT
femi	H?D[5:f
femke	TaC=QH@
fenc	aOFDGT<
fence	CR6]Gg4
fence weld	]OH_>H2
fenland	JUH:U=X
fenna	AZG4_UB
fenna ⏎	Q_@BWC6
fennel	=PT]TC>
fennimore	=kN;8EI
fenwick	HCMW?EZ
fera	F<]LaKE
ferie	<<MiCEC
ferien	HKGMH?^
ferma	@cCDJGN
ferme	a9a>T6F
fermeture	=9RG?@g
fermo	LLNB4B_
fermé	LO@M?XW
fermé le	YAHJ@XR
fermée	D5C?B7o
fermín	GS?DaJ?
fernand	9]FU<DQ
fernhill	?HPVaGS
ferramenta	Wa?FWD>
ferrand	S8BLVAY
ferrand ⏎	[;FL8G^
ferrante	VMUa8?F
ferrante ⏎	PNW^@AG
ferrari	B8SBRIb
ferreira ⏎	ASRaW;5
ferrero	EPQ^JD?
ferretería	PLJ1^DL
ferreyra	HD;WB^U
ferri	XUB<S=J
ferrovie	8ZKPXFQ
ferry	Da?MJ<W
ferrybank	JMA;15e
fertig	X=DOBDW
fest	=b]L2QD
festa	=WX?HBX
feste	HVII=I^
festgeld	:gL::U9
festgesetzt	_DE^6FF
fetch	JV>Z6?R
fetch it	@>H[?NY
feuille	aRRA?EE
feuille de	dDOCCM>
fever	R;LJJJc
few days	b:QEZG7
fewer	W>aKILB
fewer than	W>aKILB
fi	[ITG>FT
fianza	>^B]3BH
fiat	YB@CYHI
fibra	UQP0M]-
fibre	IKF5ab/
fibre ⏎	QNJLXS?
fiche	:RHdIJ;
fidélité	Y:B2Vd/
field	Z_G.A:Q
fiesta	FGFD7Za
fiet	6D7PCa[
fifty	:]ABTZF
figli	aPIL@L@
figlia	M@RLSMT
figur	IMGJKJa
figura	aB8@3Gg
figure	N8P_XD5
fija	XVFa7KT
fijn	_3^DHB;
fijn dat	Z4_DJC>
fijo	[XXD0V5
fijo ¤	jMNH6MK
fil	<SXaAG>
fila	AdO<HCL
file	GVa6G>V
file .	[LRJ.C[
file :	ES?KPLW
file ⏎	7V@C_FX
filed	DSC28Xd
filiale	;>a7>aT
filing	g>JF8AJ
fill	EJTCAPa
fill a	BAHJHGe
fill in	8AaT5WX
fill up	?aRHHUG
fille	[8^Q@<B
film	CZS7XR5
fils ⏎	NPI@PRS
filter	0:T<SCj
fin	?kUH/R;
fin .	:2iMJKQ
fin de	?h]K3M"
fin del	ca<KAMH
fin le	Kc>:7a#
fin previsto	I:>KJJh
fin ⏎	DiBI>J>
final	L08RaWO
final balance	bANWCG>
final bill	:<GEdBQ
final date	gILH<J@
final day	CKI<BaJ
final de	U@R[=LC
final demand	JHK>bI@
final notice	_;<G@c.
final payment	P?K7cB:
finale	F2A<A=o
finaliza	HYaKDK9
finaliza el	HYaKDK9
finally	0OeF:GT
financ publiqu	RKJ:MJZ
finance	bE4VCT@
finance ⏎	W,AUb>;
financial assistance	SFN>ZKJ
finanzamt	R84WI4U
finanzamt ⏎	L8C83>i
finca	C>G/eAX
finch	O[P74EX
finch ⏎	QWN=>BT
find	D8BaD]a
find a	59GSEPd
find it	@9C^Pa=
finden	>PWAT>U
findet	K3XTCVS
findet am	7<>WLXY
fine	aMD"[BG
fine .	S7OCa@R
fine :	b?JE>Z9
fine and	a>I>^@5
fine del	M^IG?NE
fine if	g@FJCGB
fine of	iLEFAC;
fine rs	cFLLELC
fine ¤	>=J>n;3
fine ⏎	gMQG;I=
finger	X-aRZC3
finger .	^5TDXD<
fini	05YBVDd
finisce	7^h926-
finisce il	.a^<8:9
finish	,uC"NVA
finish by	;N9B9Ci
finish on	3tM%F;C
finit	FX[PM?1
finit le	:aVDBG>
fino	ITUH<LR
fino a	QIT:[Z7
fino al	HWQK8GW
fintan	;SDaXH6
fire	IPEJ>2a
firm	aNTA:HM
firma :	1MKQSBT
firmado	O?M^49T
firmata	F6aJ9aQ
firmato	<;X@MXZ
first	V8BYF[R
first aid	8i?:HJF
first clas	^>OJF]A
first day	3YC:0Mg
first half	ZBJGX=J
first instalment	KDXIT[?
first lesson	EQaEZM5
first month	].ET5j2
first name	JDNIKMa
first of	uI:1A90
first on	:SW?a?T
first one	f=P;S<>
first payment	a3Li6F6
first term	G4RMBJd
first three	HDEIFd@
first time	8T?FkE7
first ¤	eKJPJ6B
fiscal	B<W<7[a
fiscale	8VTL[DT
fish	KP8K/Mb
fissa	RWDAZE;
fit	cWJDJ=@
fitnes	PaM;QQ@
fitnes ⏎	V^EDX@7
fitt	?4B#YmV
fitt .	C9G:LZ_
fitt ¤	N7C>_7Q
fitter	OHGIGa>
five	BbZaA.D
five days	UWKW>HC
five minut	@PKJJI^
five week	7a]??OB
five work	UFZ@_I:
five year	7fU[4;B
fix	Um23HC7
fixe	Cc4N_J-
fixed	<xD/H6O
fixed .	HaRHWK:
fixed penalty	oAM:FC?
fixed rate	,eL@8O[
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
flexible	IYDA@BX
flight	RG9X"Pa
flight from	U@JSA[F
flood	4P@^C<]
floor ⏎	=9QIIWd
flor	T>LMGLa
florian	E?a];EH
flower	J5FV:;a
flown	ZeFA<@5
flu	/ET>9<n
flue	KCD1a<V
flue swept	N:K6aA;
flur	LcG<7U@
fly	<m8-[I5
flying	WOJ<;a9
fob	WKO=^C7
foglio	W[MD4BR
fois	i<DHLI=
fois .	N>E[BHX
fois :	dBFT4A>
fois ¤	aAEEXI=
fois ⏎	m?M54EE
fold	LL=?9aX
folder	9H?UUQZ
folgen	W]?JINF
folgende	dGSLEN?
folgenden	9HVB[aE
folgt	MBJR7C[
folio	?8FLRF^
folk	EVY?YP@
follow	_>LSOHC
follow .	_8NPKCC
follow in	?=WDcFJ
follow on	[WTCRM<
foncière	M;AH]Z6
fond	XJ?CA6^
fond de	B=CFXHa
fond er	aLKINM>
fond travaux	aKIUFH<
fondo	IBG]D5Z
fondo de	WGIZEF9
fondo pensione	8=?Z<>a
food	Na7AMGQ
foot	a9RV?FI
for	JJIEIaW
for %	<<FFCi:
for .	bC<;P2U
for :	OL8>]LG
for a	4Z^5?aN
for all	D]CA]S2
for an	RM65F=f
for another	P9u240R
for any	>YLO[I?
for anyone	7MRIHk5
for april	CECIQ;_
for as	9YPFUDU
for beginner	LWFR9EO
for being	f6YRL?:
for by	B;DQc8O
for choos	X^I<DED
for christma	LSOUEY9
for collection	JZJa7BM
for days	@XcF>a?
for december	a?G9aEM
for delivery	6?I6TaU
for each	cQT?=JI
for every	MIX?6OW
for february	[)8+e6Y
for five	AWEU=HZ
for free	^LDCA^@
for from	:MWL_KY
for giving	<8@9M^W
for good	a[?>NE/
for her	@a[KJE<
for his	WXDA:BS
for home	H=DG@Y[
for income	?DNA]JX
for information	4>@7U@e
for is	f8FE>BK
for it	Z+Nm73=
for jan	]:BT78Z
for january	V4>;bJE
for july	eCNCIGC
for jury	BBJFIHe
for lett	9SADaFI
for march	Z2a9O;I
for me	^7C@ECa
for money	R7>PMDb
for month	/fU>Ja"
for more	Q_UY?I4
for mr	SW@76PS
for new	8JH:NbO
for next	HC_C5:a
for nine	KbF/ZE5
for non	UT7H;L^
for noth	9[?BYOO
for now	XKG@9D^
for october	ZNOLZN;
for on	Q3@82l6
for one	DXa4Oa"
for our	Y?VIFZ:
for paying	>LO6kH@
for payment	L:E2j8H
for renewal	-bB;ZQE
for room	K<GWPGW
for sale	JaHI<GB
for service	DjHHIK1
for shopp	46HRc<T
for spring	O<DBXTP
for stay	>J9D2cZ
for successive	D:lOJO?
for taking	[ZXGAH?
for tax	A8IRC_W
for that	FEY[P8L
for the	R0PWKE^
for this	VRM^JG0
for those	8;DVQEe
for three	FdG]P:3
for to	EHMK>Kc
for twelve	7^U]9A@
for two	0}EREI"
for up	YIYY8AL
for which	_QWIBE2
for work	:eGc3BA
for year	B>a=89h
for you	TKLaRA@
for your	ZF<,UQQ
for ¤	BFS@Eu3
for ⏎	O,UNLaJ
force	FYR5N:R
force until	<VS>6AZ
ford	QI>C>[T
fordern	gGFIAMH
fordern sie	aGFNGOL
forderung	^@?4WDM
foreign	BfKJJL=
forfait	RDZQJ8I
forfait ¤	ZD:DVJB
forfaitaire	n>FFEE=
forfaitaire ¤	e@GGPHB
forfeit	MWW79a0
forget	"YA2u3K
forgiven	3BMAp?4
forgot	aQBXBH@
form	CERAC6k
form .	C8aXJGZ
form a	DkIKFH5
form and	AB6C]A_
form by	MEMR@9a
form no	E:JZ@G_
form of	AESJbFL
form to	ALdQ;FQ
form ⏎	UYJ:I@N
forma	=RSBfBB
forma de	?LV9eF;
formation	7]MD;>W
former	GE<PGcI
formula	=BUFURU
formulaire	dc=A<E6
formular	iLIF;K@
formular alegacion	cKMHCMF
formulario	=CCWBG_
formule	;]SDLOF
formulier	PV;Z7@X
fornitura	hCO@FJB
fort	FKf:7PR
fort .	E?gJFM=
fortbildung	=iK??C4
fortnight	YXNSGG;
forty	9aLSMT<
forward	L2NJJ3f
forward to	YMLI6CZ
forward ¤	8@QYJB]
forward ⏎	R>G:/Hk
foto	Q_P;EAG
foto .	SQBH@M[
found	PXGNaG4
foundation	WUHWDD>
four of	YYOG?E9
four week	O4ai;2T
four year	Im<?EC1
four ⏎	<LEFaAa
fournisseur	>@LGWFb
fourniture	O]FIBU@
fourteen	bPKFHB:
fourth	aVIKAG<
foyer	THOSB>V
foyer ⏎	O=UX:CQ
fr	XFE?M/Z
fr .	r/SM:1A
fr uhr	F^KF]J8
fr ⏎	7[>CdBO
fra	7WIFaFB
fragen	==YBZZJ
frai	W>G3KhA
frai .	aC?H>[B
frai de	YH;5Qf"
fram	@<L<dV:
frame	^[@:F7B
france	8QG@aCa
franchise	aAVKTA7
frau brandt	FaHUG>G
frau dr	I_[NFD9
frau mag	^Q>R6FK
frau petersen	EaAF8DY
frau wolter	ZRP-I?Q
frau ⏎	T4I?_YJ
free	0J;87~P
free .	KI+)TR_
free cancellation	<>9=I1j
free entry	:d9GWK5
free for	GDJ@<a[
free hear	C@HFJf=
free month	?][=0.N
free of	?ESX=2_
free on	:VVGDGY
free to	9b8?>ZA
free trial	;Sc@?K:
free until	>HUIA:c
free with	W;ZI>a;
free ⏎	U4=;:j6
freezer	<EEX=Ab
frei	=a;OF4^
frei .	FkM>>F6
freiburg	9FTF[MV
freight	UDQE?ZT
freitag	[D[R/SH
freitag .	MN[V?ID
french	EMFKIFa
fresh	2m@VC:K
freuen	0RHRRRU
freundliche	FSXTSH:
freundliche grüsse	CXQOaI/
freundliche grüße	OF]W7MQ
freundlichem	A]<U4J[
freundlichem gruß	A]<U4J[
freya	nBG@9>E
fri	A-C%W"s
fri feb	N@I?Z;W
fri jan	T8B9B<i
friday	]7RcC-G
friday december	X=E]6<M
friday february	7QTaa=/
friday january	O8RIWCU
friday march	ZSLWA9D
friday may	fKNCGME
friday th	XIVR<=L
fridge	;4BXA7i
friedhofsverwaltung	cW;?.IL
friend	=T5*]i@
friend of	/I.,a__
friendly	aEAY9UK
frist	FCYIa?F
frist .	PYB@XI?
frist bis	M@AS_H;
frist kündigen	@cIA@G9
frist von	H1hHMFI
fristgerecht	Q^7@WK4
fristlo	qC?F9M@
from	?P=MNY]
from .	V0@W0Le
from :	<aZDAUO
from all	OCW[:>T
from am	9AEB9<n
from april	HRIQA*a
from august	K=@6YEc
from feb	Z>SS7aN
from february	AV5P:R[
from jan	5iT_BO3
from january	QTEU0WN
from july	D?SR;Ka
from last	RDBb8?T
from mar	W5[S>_O
from march	U7EAGCh
from may	?3_aGUM
from me	XGI>a><
from mr	BBM:qC4
from mrs	@?LGa[@
from ms	?HMCgI9
from next	a>@?CG]
from november	4=JiY<P
from october	EQIb4>M
from our	GYAZB[?
from pm	9VGFA9b
from r	89a@@i=
from september	K?CXQIQ
from the	MT<=W:Z
from then	Eb[<NM/
from this	SKOE:<[
from to	YP<+@JZ
from until	_QLKJ=M
from us	RG6aRMG
from year	Y;cNJN:
from you	eQd:7;=
from your	JMQ"y%D
from ¤	"H@&V~A
from ⏎	:a@WI2R
front	TMLV2IR
front and	IVJBTY9
front back	^DLBIR>
front desk	JYYXC;7
frontscheibe	Pb78W?@
frozen	LBNWR^;
fruta	;EZ@@XU
frühesten	8SK?U4]
ft	aH/<HAH
ft ⏎	[@=4?3S
fue	SQF>VGP
fuel	OI<J[]'
fuent	N6RAaHZ
fuite	R[>GWC=
full	6VDKbSL
full .	0@ALU_[
full amount	qGKC8CC
full by	d:FKJO6
full fibre	E9DIFeQ
full on	OCJ9^KU
full year	N8Y::Qa
full ⏎	8aG7V=Y
fully	0CDEkY>
fully paid	9QKGgB4
function	NIE@B@c
fund	KP2mB0D
fund .	YMH5SAP
fund ¤	W@CEa<6
fund ⏎	84@s?;Q
funeral	WDE<eR+
funeral director	_BK5YD>
funkwerk	^@[S9KB
fuori	Z?RINX=
furgone	=TKAYIK
furniture	U:@R+aV
further	OI[Gf7:
further is	>=KC^L^
further month	A7lNFM@
further notice	VVRD6BS
further to	;:RZWJU
future	U@BH=VY
fx	gLEB:I?
fz	EbAGUK?
fällig	ea-&I5J
fällig .	wZ;3*B-
fällig :	LYG8HCR
fällig am	fQ@3?<E
fällig zum	TGLa?HH
fällig ⏎	@YI,eCD
fälligkeit	[H[%S;3
fälligkeit :	WYB?PND
fälligkeit ⏎	M?_4X>?
fälligkeiten	gJIFFJC
fälligkeiten ⏎	fMLK9NI
fällt	XYL<TG/
février .	MUU<LCS
février et	T^LG>J@
février pour	YIIUU4K
février ¤	R@Bb7<8
février à	WTJ=8KV
février ⏎	PH><X]A
fête	MQaA5YD
fête .	DGZH>UP
fünf	<eCSVS4
fünf jahre	>^AC^BJ
für	9QPFVMZ
für :	AST9Y[5
für alle	Q^PB@FH
für das	GOMT?0_
für deinen	LGIB[J@
für den	FcFBT6L
für dich	L9Y?>?a
für die	H>LPR/e
für ein	<4hJZM:
für ihr	A8VeLEE
für ihren	L[G6B@Z
für januar	fPN;SG5
für monate	8aaD>CA
für sie	:S:aJ_Q
für weitere	TO[G>IE
für ¤	F,v<,Z/
für über	aEFQGH@
fürs	UD4:XA[
g	KNE:RO[
g .	XEI>aIE
g ¤	B<J9Ea_
g ⏎	Ie=VOM4
g'day	*ZTRXGF
ga	R];@VAN
gaan	LPQ:FBZ
gaat	UMW9SEI
gaat de	iF>K?LC
gaat het	^HHY0CM
gaat in	T[;E6Ka
gaat niet	TJJ@UGO
gaat om	gLJJDMC
gaat op	@2a<hC:
gaat vanzelf	CMeNHK>
gabi	NVUMJM=
gagnon	FTS6]EL
gal	a=G2MP6
gal ⏎	iIK=K@A
galette	GFK9@]X
galette des	DA@A<Xa
gallery	SAIFF@e
galway	XZNT1O<
galway ⏎	QUIZ6RH
game	W]=42MM
ganz	U1]FTGR
ganze	]BPEXN8
gap	YFOBa>0
gap .	aQCLJF@
gar	?IJB6Gh
gar nicht	BJEB6Gh
garag	9_LE?E]
garage	^aH;A*M
garage n	QMSHUL?
garage ⏎	L^7CS/J
garaje	9aZGEC3
garanti jusqu'au	DYaKDP:
garanti seront	dDQH=JD
garantie	Eu8MSG%
garantie :	aaBE<H=
garantie de	Xb=D@FC
garantie jusqu'au	JBgOJMA
garantie ¤	LEOW:aG
garantie ⏎	GlD>:>:
garantiebewij	Al?B6?8
garantiebewij ⏎	Al?B6?8
garantiekarte	@fB@==?
garantiekarte ⏎	DbGB?BB
garantito	@ZK>O?V
garantizado	C7bMJY@
garantizado hasta	D8aMJY@
garantía	:dPXOL1
garantía .	MIFaVN?
garantía de	C5_B[KS
garantía ⏎	@eBD?U>
garanzia	Il7AHGB
garanzia ⏎	=n@@?@3
garda	Qa?GCIL
garde	3FfXOVD
garden	YDII[3O
garden waste	Z>UDNGP
garden ⏎	XSaFNC7
gardener	_SO;Q?9
garder	Er%C=XF
gardez	RaXMN52
gare	HIR<T>Z
gare ⏎	JO@C[CN
gareth	EaLGJGF
garnier	?QEKDIa
garten	Q;aF>JW
garza	F^V:UL>
gas .	W<[KEMT
gas bill	aIK9WL<
gas main	J=JLKHe
gas safety	Do@89C?
gas ⏎	NX@PE3]
gastherme	M;VD?Ga
gasto	N49?PbS
gasto de	a=E:H^>
gate	I_IJP?K
gate .	TWBU99K
gate code	PDMAa@L
gate on	IOUWN>W
gate ⏎	P=IRDaI
gauche	U[<AHBP
gave	:QKVYGQ
gave us	8QFWSVU
gave you	9iQFDG4
gavin	@>V>cIF
gaz	C0Q3gLW
gb	0VBIlMB
gb ¤	>=FDaZH
gb ⏎	3abFZE4
gbp	P;BTJk+
geachte	NVP;LXJ
geachte heer	;]KJUTK
geachte mevrouw	TND5HZW
geb	LkC'C7J
geb .	LmC'C7F
geben	fCaD5BC
geben sie	a:_;4GS
geben wir	a_ACIG;
gebi	;j@D6F=
gebitsreinig	_BaJ?KI
geboren	9OHUJ2a
geboren am	;;EY@Dc
geboren ⏎	NLGWUA;
gebreke	dAHJDNF
gebruik	GIMC:Ta
gebunden	68K@<dX
gebunden .	6BAEGfM
gebühr	_NE=GW9
gebühr ist	^ZSF7D8
gebühr ¤	^CMEND?
gebührenbescheid	lGDG8KD
gedaan	LJ7P:Bc
gedacht	M^<ICET
gedekt	=]PFPI?
geef	UPC]2@U
geef het	R?]WEL@
geehrte	?LJaTOL
geehrte frau	:LHaUQK
geehrter	XQEOG:S
geehrter herr	TRAQI:T
geel	AX=CRBa
geelong	=dEJ=W9
geen	EKF%QQf
geen reken	7L=EhLQ
geen zin	8>oC;C6
geen ⏎	_D>GKKT
gefragt	G8aHDJU
gefällt	=[JV=Y6
gegeben	D@BKcH9
gegeben .	PEEUZM@
gegen	TE@YU]1
gegen die	OKD_CK=
gegen diesen	VCDWVK;
gegenstandslo	I@?7jC8
gegenstandslo .	MB@7gC:
gehalt	54?3P>l
gehen	FNUXQB@
geht	VZ_Y5<.
geht am	6I[aBLG
geht bis	VLbB?D0
geht dann	QXaI=LA
geht das	bC>S;H<
geht der	iEOA9I=
geht es	<aOa:F<
geht's	K6nH@K;
gekauft	:i;C76N
gekauft am	>cG>:8S
gekeurd	HiFC::8
gekregen	Aa;Ce:@
gekregen .	@[KFbL@
gekündigt	VPNF<FS
gekündigt .	dIQJBL<
gekündigt werden	O@PJDJW
gekündigt wird	T4PKIJX
geld	d*,fLV;
geld .	I@F6WaI
geld bis	QACa>JA
geld ist	;WJaLMI
geld nicht	l;9Q4F8
gelden	BTLI?ZU
geldig	7sD1>[:
geldig t	<r@>@;.
geldig tot	4fIBOa/
geldig van	FbBHFE@
geldt	ATT6aV@
geldt tot	9UO>UZ;
geleden	B[JZ=KU
gelegenheid	bIHLEMF
geleverd	^6SQV>0
geliefert	G=K_S>?
geliefert am	XEHMXE@
gelieve	p?HB;F>
gelieve te	fLMK;LH
gelijk	:>B?dLa
gelijke termijnen	@LJW]NK
gelten	72[@WVZ
gelukt	ZP=?RBB
gelöscht	CV=QQHX
gelöscht .	CV=QQHX
gemeente	KaA@Q0Q
gemeente haven	kHN>8HK
gemeentelijke	eFF@GFF
gemeinde	KL9IA3k
gemeindewerke	Z@;U:D]
gen	SFRNF;W
genannten	DC9CgLS
genehmigt	7Q:ARCc
genehmigt .	:??DVGb
general	?aFDWQJ
general insurance	?a>YTF?
general rate	hJLMFM>
general ⏎	NSKI@KZ
generali	LGNC>J_
generat	VVX@XF2
genitori	U-Y6B?_
genitori di	]ECKVN>
genitori ⏎	D8[BNE^
gennaio	[<DJJKZ
gennaio .	GGIaGQP
gennaio :	@AMSa>S
gennaio ;	SDPaAJ@
gennaio ?	nF?B6F=
gennaio a	AXYCSH>
gennaio al	Q/@9.bX
gennaio alle	3:fFTIR
gennaio dalle	?R@E<=g
gennaio e	KXCO5CX
gennaio in	UCO<[FH
gennaio la	Y9TOLU9
gennaio non	F5O_?WL
gennaio ore	D<K>J8j
gennaio poi	OL4Q4;^
gennaio si	?6fEJJZ
gennaio è	6Q@WdGJ
genoeg	LLW?TDM
genoegen	aAQDOH=
genoegen ⏎	dEYG8I?
gent	MJDJO@^
gent ⏎	WDQUMH?
gentile cliente	HPcOKD@
gentile sig	GLIXY:D
gentile signor	?ZEa6AO
gentile signora	^;XJKDH
genügt	KZa;EU&
genügt .	;XVGRT7
genügt ein	I^SIFM=
geoff	aQF@RGI
geom	TMH@KTQ
geom .	TMH@KTQ
gepind	0QBDn>R
geplaatst	IUU@WC9
gepland	@RHLSE[
geprüft	IS@WA>Q
geraghty	a=LQEGF
gerda	=TI?VAR
gerechtsdeurwaarder	WCGBXJ;
gerlinde	=[SUQCG
gern	Q^N5DLK
gerust	>R>E_FT
gerät	;gA::?R
geräte	;jE@<C?
gesamt	k=6L@ND
gesamt ¤	mEC4C>:
gesamt ⏎	TC?BYKD
gesamtbetrag	BDG@gJE
gesamtbetrag ¤	>DMAhJF
geschlossen	NHb>F9U
geschlossen .	TDL>LB]
geschorst	a6DJ?MZ
geschrieben	M;;DaJZ
geschäftsbedingungen	AC^I?J^
gesendet	I@VJDJX
gesendet :	I@VJDJX
gesetzt	I?N_GJX
gesine	UUFYQ,&
gesine ⏎	BaW4aC:
gesloten	CS=9UOa
gesloten .	>OYKaNA
gesloten op	OANCZX7
gesperrt	U_2;L:U
gesperrt .	Tf;KFK9
gestellt	[BOD<YM
gestione	bPCBLB9
gestión	a=aT?K=
gestoría	ZWMOAJ@
gestrichen	IBI@aDJ
gestructureerde	eEFH<MD
gestructureerde mededel	eEFH<MD
get	D<1c,y@
get a	IB=F@m>
get in	6:D_@=h
get on	9NH_:VP
get one	CEXIKaB
get that	fSK?HAC
get the	OOKW'_8
get to	L@HHFMb
get your	MC:?EV^
get ¤	4*An0b<
getekend	]RJFPL<
gets	tOLH-O5
gets you	SXMYY@6
gett	DWTQ)PU
gett this	X<bI?RF
geven	RQUE6DT
gevraagd	LbBIJM>
gewartet	JVOAZJ@
geweest	O=IHOL^
gewesen	X;@ATKZ
gewohnt	)9PDa>d
gewone	aSWE>F<
gewoon	>?_0ZUP
gewoon door	BO^LRH?
gewünscht	8R;EhIR
geyser	M@GEbHD
gez	@EQIRH_
gez .	@EQIRH_
gezahlt	H62eH6R
gezahlte	D:8KU?a
gezien	g@BJCK@
gezin	7aS@TBM
geändert	H=OHZX=
geölt	SQ<@8P]
gf	_=W@@JX
gg	Y^VQ3?3
gh	IdGDLH=
giada	EaUH@PA
gialla	=<VBUFa
gibt	:JG4Ia^
gibt es	,OG8Ea]
gift	"wB,VGM
gift card	'f>I=VK
gift of	:USCXLM
gift voucher	6pF<?;8
gil	:]=AYEQ
gilt	?dYE=4R
gilt bis	=eAA?AB
gilt der	?>OKGN]
gilt für	8Q^I@MQ
gilt noch	>aVHCI7
gimnasio	IED3^2Y
ging	;<:;lCM
gino	Z>PN<BX
gio	VX>H;FY
giorni .	D8XUXVJ
giorni dal	b>UGHJ@
giorni dalla	^PQ?IGH
giorni lavorativi	MGeMCMC
giorni prima	M,dI9HT
giorni ⏎	Z<^MEND
giorno	HaJA%>_
giovedì	AJ[;T=X
giovedì gennaio	7K_C=BY
gira	ZXHDQL?
girasole	P<<R[=F
girl	a2</e7<
giro	D:X4_EV
girokonto	<aKMTP5
gita	N7D9X=Y
giugno	[ERJW93
giugno .	6_NE[G1
giugno ⏎	a<7>YD9
giulia	_DJ6Q9I
giulia ⏎	?=<BbDX
give	NSh:@KE
give days	KHaMQM7
give it	5OeOJ6P
give me	4ZU@KE]
give the	RaYC5;G
give us	4ae>D95
give you	dDIRB^.
give your	aPKWG?6
given	aQT;KEA
given .	L[K?SV5
given name	IeMLKKA
given to	W6B==bM
giving	%DNYY]N
giving you	AgDR?O6
già	K^<PMMG
già pagato	YA@BHHY
già versato	CB]E_J?
gk	^YCH:GH
glad	FDY<ZBM
glance	@X[JDIK
glas	DRLRaM;
glass	DYB42QT
glaz	KFM@R[O
gleich	N1FU@Gb
gleich .	P6MHFHa
gli	YNL3JUO
glov	9OOJ<Q^
gmbh	[MIYA>F
go	]T=4NZL
go !	aU<1Z<;
go .	RX?<J^A
go ahead	8RGD[b;
go back	]L>M2XK
go off	k1A7M2S
go on	YZF+AOS
go out	V:WS,S[
go through	fV6B:J?
go to	SFGXA7]
go ¤	9GJLiAB
god	=;AS[c7
god bles	?>G8Ye8
goed	0OOG_VR
goed om	OSFJ^L?
goede	ZS]GED=
goes	C4PiZLE
goes back	8>5dHaO
goes from	83L9V<i
goes in	X?HQ>RR
goes into	=]NVVJ>
goes on	0>kJc6A
goes out	P8=Hi>B
goes to	n9>TC&J
goes up	9?AfIUH
goff	FUARM9Y
goff ⏎	P?P=SHa
going	@WYa@^"
going to	eCIOEFF
gold	a<@7bOD
golden	OJEKQ_?
golf	RRK8[<G
golf club	V8HC]BP
gone	4]WKWTE
gone .	ABBMZ:a
good	.x@HBUA
good .	6eCDN:P
good for	1wE9<QB
good news	D;JkFOI
good on	dHW@AI4
good remain	aINMBKD
good through	-iC5Hg4
good till	9NAHAaT
good time	<VJ>^>M
good until	?iO8)IH
good ⏎	W@HV@JZ
got	5RMSa8T
got a	@GT.KU]
got it	V;G8jA0
got the	C@Z>WCY
got your	TTHGP:P
gott	5EW=aF]
gouden	B_DURH8
govern	SaIETM7
government of	:XHEXHM
gp	IRO;;Da
gr	J[@aZ7,
gr .	F>@aY>5
graag	t?V,,6N
graag overmaken	eJMJ@LI
graag uiterlijk	nII<4LC
graag voor	jAGF:?;
grab	cQ:.@aE
grabstätte	MP7DZLO
grace	g<W7C=N
grace .	dABL?JH
grace period	MFbJPK9
gracia	aL@1X2G
gracia !	d;V:J@>
gracia .	GbFNXG4
gracia por	4IJ8f>a
graciela	bQVB9J<
grade	eKIWE5>
gradska	iMOC;OE
gradska plinara	iMOC;OE
graham	H[GS3BR
gran	9HXB@S[
grand	A6[1IeS
grande	/aJR;VU
granite	L^=C2>_
grant	3g5k"OF
grant .	HjE=?FE
grant for	9[La@BQ
grant of	a=QF=YX
grant on	OaMXDI>
grant ⏎	GaAH?CP
gras	Q7I3CUa
grateful	r9F::C;
grateful to	i@G@AGB
grati	"N^6/oS
grati .	FCNT;aB
grati ⏎	4C<PYaJ
gratuit	ERT:P_;
gratuita	8)a2EZ_
gratuite	?IE>FHf
gratuitement	JYXCHO?
gratuito	2S2V1E_
grave	[^=@<FJ
gravel	j=XD>?5
graz	C^F[]7%
graz ⏎	;X8_^:2
grazie	]GJ:H-Z
grazie !	i?<<>AS
grazie .	P9L?WJS
grazie per	4OUS>?_
great	[XA:[W%
greco	X=GM7H_
green	VWOJLH?
green ⏎	9<Ib5QP
greenhouse	V?ERQEP
greet	L@SHGKY
greta	jR>?1P7
grey	/?HL];i
groen	KPXS>CQ
groene	=RYa;IG
groep	Q95:78a
groet	SPWDJQ@
groet ⏎	=HaJLYN
groeten	,WaPUBF
groeten van	>QSLKMU
groeten ⏎	9J]U[J<
groetj	[?Q?N@S
groot	V]THFK=
gros	4@Gg::a
gros pay	ALMh@G:
grote	IDI;4Y^
ground	cMD*+MX
ground rent	u5E:5B4
group	FV>)NV]
group is	CeOGEI9
group ⏎	gK=95?T
groupe	EVAeG<4
grove	L@GAAOb
grow	Z>J7cU6
grower	<=Tf;>F
grown	[7CX89Q
große	@PQUDDW
gruber	=Q_[WG7
grund	D>PQTA]
grund :	FEB?XD^
grundabgabenbescheid	aHHGJL@
grundprei	E_I?U@=
grundschule	KEB;L;d
grundschule am	Q89<7=j
grundsteuer	g></LC6
grundsteuer b	PEE@]I<
grundsteuerbescheid	dEH?JE?
grundversicherung	D>SATH[
grupo	=TQFBT[
gruppo	4aYFSJ:
gruß	MgO:><C
gruß ⏎	Bh/S=IO
gráinne	3X^a?G<
grüezi	?SX?]E6
grüezi frau	?:gDVHA
grüezi herr	Ka@H[L>
grün	aYCFQJ:
grün weiß	TZ=KSLA
grüsse	>VTYYG+
grüsse ⏎	CXROaI-
grüße	@VTHRCO
grüßen ⏎	RLS>YHI
grüßt	b?T@?MB
gsm	dJIMANK
gst	d4P8LYB
gst %	cVOJ?N?
gst ¤	EJM?aU>
gst ⏎	c:?FFWE
guadalupe	8BZMZIY
guadual	SFJXRK>
guarante	9LN4dPO
guarante until	=QZFK?T
guarantee	&^?4a2[
guarantor	JOMUaM?
guard	gDDH:U?
guardamo	?a<I]N<
guarde	LbBT;J6
guest	:ETFaQR
guest pass	=M]Eh<1
guichet	ZeF@8A:
guida	WMAEZI=
guild	hHC+H?F
guild of	f@I5=CR
guildhall	;<KN[CY
gull	RJY<UGF
gun	Z]H=YI=
gunsten	NCFh.C8
gut	SXM8V;A
gute	XJSR@8R
gute fahrt	ZXVK;K9
gute neue	eQFFDH?
guten	JJMUX@L
guten tag	KKJUX@L
gutgeschrieben	BBRb;DP
guthaben	5?=gO8X
guthaben von	5GGiAKE
guthaben ¤	6HJd^IB
gutschein	*T8TITT
gutschrift	BB>g%:Y
gutschrift ⏎	BFKb@MH
gutter	?4C4WhI
guy	jM@:L@7
gwen	1P4GS1i
gwen ⏎	;aFVWK;
gym	IEb6ZV%
gym ⏎	ZQUBJI=
gärtnerei	KR>VUFL
générale	Q2QML<[
générale du	VA?T@@W
gérance	VJHYRG7
gérard	LbAOQE<
gültig	5eG5JO>
gültig ab	DaAIEAK
gültig bis	6rK?JP"
gültig vom	G[RA<V4
gültig ⏎	6C:@]6a
gültigkeit	Ak>DB@A
gültigkeit .	CcAGEKG
h	KH?KB:s
h et	Z4]Q6EW
h h	?6:O4@j
h on	[GN>LJN
h salle	8=[F@@a
h à	OJ>90Ti
h ⏎	8A5L,*~
ha	Q?3[GKa
ha de	RXWFIO@
ha devuelto	oD=I;NE
ha durata	HZWKCM@
ha renovado	h;1AAC]
ha sido	I45OQ[[
haalt	AIACTBa
haar	<LcSTGA
hab	g<DR>E9
habe	_26MHA[
habe ich	X7;@PGa
haben	LO@VQPL
haben bis	Z?CD:La
haben sie	[9=bE;J
haben wir	KK1IXRZ
haber	4M<kBAU
habitant	>_DJFJP
habitation	EaY=8BP
habitual	<BZL=Da
habrá	7OF>FDf
había	:@HGhMD
hace	HU6RZPP
hace falta	6N=YeAL
hacer	J)NgS>H
hacer nada	K0a_O?C
hacerlo	];aF2KM
had	aRT4GTF
had a	STF4IVK
had been	RUKRPF?
had enough	64nHXR6
had it	aNK>=FS
had no	hVY=.?:
had to	AV?a>FL
had your	Q8?WNZJ
had ¤	jDL6<KZ
haddad	=NEN8Hg
hadden	9>IFgKT
hafen	eR:37W@
haftpflicht	Z>R^<E<
haga	8Bf6_?Q
haggi	;DABGbT
hai	GPVXX4+
haie	_FYU8I@
hail	?GL]@EY
hairdresser	O<J9c>E
hal	DWD?BAY
halb	2^SCXJ9
halb jahr	4^QCXJ9
halbjahr	NLQ@D?a
hale	Z7O;SHX
hale ⏎	]:C;THU
halen	33b:b]B
half	k*L<Fi;
half is	^BK:UR<
half jaar	>@cHFXB
half of	V8M?W5W
half off	@<YKGd>
half on	T?Ta7@R
half price	3I<:Ex%
half term	RKT9UWD
half year	f7R>8>a
half yearly	bDGVED4
half ¤	VFH8]<6
halifax	GZYY9EJ
hall	IV9HFBd
hall .	ZHUZ<=G
hall on	=;Y?aDW
hall ⏎	Ya0/'@R
halle	F_]9>8@
hallo	XZ7TN<D
hallo herr	Tg<GGI8
halt	LQUH?@W
halten	C7AQAdH
halten wir	EGBGHaB
halv	hGV5<AG
halv :	^<H;=HR
halve	:CN@=aG
ham	J=QWBHW
hamburg	I?@@a>V
hamburg ⏎	HGHAa@L
hammer	TDCQX04
hand	^GBTS1K
hand .	]^?A?BD
hand back	3MUIeGP
hand by	_QaEFL:
hand in	QMJX=FP
hand it	>C?gU;K
hand out	[7AK8@_
hand over	eQ>C8>F
hand the	ZYV>>DC
hand to	lGJC8JD
handl	TPG4]78
handsender	9a^HAM:
handset	a8Q@VBS
handteken	OSRBZI=
hang	BQKPN6^
hann	H;^7WBW
hannah	8U=U6Ee
hanno	35TLNCf
happen	ZIY?W6D
happen next	9MaUXI:
happy	MaZPS-=
happy new	JB[?ROU
har	7X91c4=
harbor	M@KFRHZ
harbour council	eXKF9K?
harbour mutual	RZHH@NC
harbour office	F9_1_:H
harbour saving	9SC8?Rf
harcourt	S[FIVG9
hard	k:d2G9>
hard feeling	:<mGUE9
hardship	]FLHVK=
hardware	GRI9aY1
hargreave	YUFWLH7
harnwick	aKNLJOF
harnwick district	aKNLJOF
harold	[7S;<Bg
harrogate	A=I]ZW:
harrow	A:YB8Hf
hart	AQGL3>e
hart ⏎	JUIL9Da
hartelijk	c<WIAE>
hartelijk dank	cAJIBF@
hartelijke	9[VIAHG
hartelijke groet	=aSLDJL
hartley	VVJ>YE>
hartwell	bSNKENF
hartwell card	bPNKDNH
has	KR7GcIP
has a	L"]P:Em
has already	K2=SEEi
has arriv	]5A_?AI
has been	CE0IkIQ
has chang	3V67T<h
has come	MB;CYP^
has expir	TS>K=XC
has gone	J[A3a>6
has not	aLZE2FN
has now	N>H_WC?
has paid	SJD>aD>
has pass	T]IYCH8
has reach	5ETC^]L
has to	lWP8"Q:
hasn't	d_UC%20
hasn't been	TgW51>4
hasn't come	Z<BVIET
hasselt ⏎	LOT[LG9
hast	@2[AWA[
hast du	C:[FaCM
hasta	URW:3UP
hasta :	WSS@7=P
hasta el	U9^D6SV
hasta entonc	;_>IPLY
hasta las	:oFA8A5
hasta ⏎	Nj?6K.F
hat	Z5EOW4X
hat .	JQY97C]
hat die	^C[R:J9
hat es	Q5OI^MV
hat keine	aHCL>OX
hat sich	=;B8mCR
hatch	j5F>ODB
hatchback	Va<KQM+
hate	To<>0H0
hate to	VgCF;G<
hauptforderung	aMJMHOL
hauptuntersuchung	<m=;BA5
hauptversammlung	GDJZUI?
hauptzollamt	S9B:XH_
haus	RDF,CHf
hause	;=ACDYd
hausmeister	<NXEEFW
hausrat	E1Q@lE<
hausratversicherung	If6>ZBD
hausratversicherung ⏎	Lh6HEFL
hausverwaltung	WCRWP;;
haut	L[]R09B
have .	PO=a<GO
have a	C<a0AlV
have agre	5[Ma@HM
have already	X?HBFIc
have an	>S[MG]G
have been	<U7JfYF
have cancell	E@^HWK<
have days	XFPB?K[
have gone	EiCIDF9
have had	GVP;VAS
have heard	dKGKEMH
have it	aYWS%6D
have look	QPLPYK6
have moved	Y[GRED;
have no	^k0@@A@
have not	l>FAGBJ
have noth	DYKTaL>
have paid	V?C^,CO
have receiv	Y5G_]B0
have the	YV6Y?<M
have this	uWC6.E3
have told	MH8Di<2
have two	@LKFGaD
have until	V<c1:a=
have you	SPF;[W0
have your	d)PGU@W
have ¤	a5:R5:Y
haven	la,J1F5
haven ⏎	fVB;=@=
haven't	Y]Q:4HL
haven't paid	UDLEZK?
having	KYFPR9L
hay	TaRKG;=
hay que	aTXC1F/
haya	QA]?UFH
hb	OL4aA:Y
hb ⏎	RW<NFER
hc	]aBU6J<
he	H9EXWJY
he has	?:@_=Ha
he is	J;UB?Y]
he'll	&OMRT>]
he's	EaEPU0O
head	eUM@GP1
head .	a<>A<YB
head of	R>XLKZK
head up	.jW?M43
health	;P5OH0h
health form	K=DA>Ec
health fund	V?GXMDP
health insurance	?aMG[M=
health medical	=<W<SH_
health plan	[G?@:Ja
health ⏎	YQA:;G[
hear	=PWIOWO
hear about	;?IJ[J[
hear from	CHj8/HT
hear noth	]QHX5:F
heard	RbIQ0QC
heard from	QbRW6D6
heard noth	dKGKEMH
heat	>UMV@XQ
heat ⏎	]QIOJD9
heater	EOOB_Z6
heb	o,O=S?.
heb ik	m<@?JA4
hebben	M9ELdDP
hebben de	A@GAaIZ
hebben je	KDBe=G=
hebben uw	:LD8aAX
hebt	aIBFN8R
hecho	_HG90b7
hecho :	fFKECKE
hedg	CRQKV[:
hedgerow	BZ=IZX<
heeft	EP7M]<]
heeft de	MaE>VH8
heeft dit	<FXaSLE
heeft ons	CGHEdNF
heel	N2cWHOJ
heer en	SaELCL>
heer hoekstra	VHVLTM=
heer s	TPTB8LZ
heer ⏎	@FWHBLa
heft	:Og@@;E
height	VZMFOV=
heike	@XCWZF?
heil	;VJWDEX
heizkostenverteiler	C>LHJHb
heizkörper	E<CW@Eb
heizung	GJO?[IU
heizöl	aEH8JG7
held	PBOP%][
held at	McMOLI9
held for	PY[JHI:
held in	:;SCGXf
held on	21YV8Mi
held until	e4K?F[2
held ⏎	aSP[7J?
helen	aHMD@LR
helft	a/M@WE?
hello	AT;Yb'L
hello mrs	AWLaQFB
hello ⏎	X>8BIFf
help	>S@QUaK
help .	Ra@E9BR
help ⏎	9YARbE3
hem	5Q[SR<T
hemi	;aY@NQ<
hemo	B^2Qa:A
hemo recibido	P]BJTH9
hen	JEJLTa@
hendrick	<AD_9C_
henk	Z;FERHT
henrike	RGBA:[P
her	]VIS85M
here	gE>MHc.
here !	RCIB@UZ
here .	eL=FHY2
here by	r=@9=FD
here is	LVDT[H5
here's	F"QMae?
here's how	I<H^WH;
here's what	;>WE^KT
hereby	TBAA6Gj
hereby certify	JAONLNa
herinner	dM@>RI:
herinner ⏎	dZGK6MD
hermano	Y_?@5CO
hernán	BIY[VK;
herr	_j9T;5?
herr obermoser	WSKAWF<
herr pohl	WFDE^M8
herr yıldız	ZFJ=TKR
herrn ⏎	ETCJaMP
hervé	ZWV;?H>
herzlich	ASKEGIa
herzlich ⏎	UaMKHM6
herzliche	@XPAZIA
het	aILFO;R
het .	CMHDbL;
het ?	=VSCEYB
het abonnement	YHAJ@H_
het bedrag	a6<YSA%
het bestuur	V?bKEL7
het binnen	B>?PUE]
het contract	N1UGRJW
het door	C?^YGMH
het dossier	CBGCgK7
het eerst	?HcYBME
het eerste	Y/QV=ES
het einde	C]RKTJ7
het formulier	RP<V9@a
het geld	;<Y^QJU
het in	S8ZI6I[
het is	RT<EVJS
het jaar	b@J@=LQ
het kantoor	]VJH?IB
het laatste	?SWH>KP
het niet	^WL<.CR
het nieuwe	F@lJ7KL
het ons	7KcS=HG
het op	OT0@KFa
het oude	G=NJBY]
het seizoen	N@JMXOU
het terug	KN6M]BR
het uiterlijk	IGfJDL>
het verzoek	V<FEYDH
het weten	DTSY?I:
heuer	T6ca?H.
heur	^/Na1=X
heur .	_AUF<GO
heure	O@Q?:@f
heute	P?UaH@=
hexham	A=MGAGj
hey	[YU;HG9
hh ⏎	FDaJ[O<
hi	TS0T].L
hi !	YdD;M;8
hi all	iLM?:<E
hi anneli	[g>1>4I
hi its	V:QCPCT
hi mr	T?<FcEP
hi mrs	ENI?YB[
hi priya	K9XIUKY
hier	TFB4aYF
hierbij	YRF9/A]
hierbij de	[;P?,F_
hiermit	YZC6FHP
hiermit eine	bJGLION
hieronder	_?K>;^L
hiervoor	M?EGTF^
high	M=>DJU_
high school	G6KZOGX
high street	5AEIKRe
higher	c9XG@KP
hij	(BZXTC_
hija	Hc@a=H.
hijo	_NIH=LT
hill	G7<,PXf
him	R7FP[ME
him .	A@TFaKS
hin	_>;HCM_
hinfällig	8GH9oJ>
hinfällig .	?HI:iJ@
hinten	]CFVPG>
hinter	=fPH@H<
hinter die	BcEJEIC
hinterleitner	Y;VOAHQ
hinwei	PWSIPK?
hinweise	VFNLXN@
hinweise ⏎	aKPNDOH
hire	x_N2"G;
hire agreement	G]RNIM>
hire charge	~LMH"NJ
hire of	XXRAYA.
hire ¤	h4E>;U?
hire ⏎	L_QASE9
his	TAM5c>N
history	QDM9UFY
hiver	cOBEGHN
hiya	KaANUH2
hm	KLBF&Xd
hm revenue	QEI>3][
hm ⏎	O[FB=LO
hnos	MW@H]=9
hnos .	MW@H]=9
ho	Ra9OX37
hoa	^<IDUFM
hoa ⏎	aGKEVK<
hob	JkLJFL4
hobart	HSE:OaI
hochachtungsvoll	]@TRLL>
hochachtungsvoll ⏎	[@TRML?
hoe	RMRLE[=
hoef	<QN=Xa>
hoeft	";B[f>e
hoeft niet	(:>ac>a
hoeft u	74MPRIa
hoekstra	Nb9WJH3
hoekstra ⏎	KUBVQN;
hof	MRT6LWE
hof ⏎	A7QBD]Q
hofstätter	]EIB9XE
hogar	QZRP3>U
hogar ⏎	WWJV5BK
hoi	YKXJR0:
hoi !	ZXW>5AF
hoi sanne	J7T1aDY
hoja	JLL@N<c
hola	QaIHHG=
hold	ML>S4_P
hold a	?UE8a@Z
hold for	>Y@LCAb
hold it	RW9S9SJ
hold on	@aBL_JC
hold the	i=XL6:9
hold until	7UAB?WR
hold your	kAEE16G
holder	>c8X1VH
holder :	Db8XO5>
holder of	IJGM6cJ
holder ⏎	;;Jd@?V
holen	Lc3ZRJ5
holiday	O2Nt/GM
holiday .	^0Ga-<P
holiday ⏎	ETLM:D_
holli	HaOVJ<G
hollin	2EY5?<n
hollow	gHBGI=E
holloway	=gFa@K0
holt	:WDAWZM
holy	@KKXGGa
home	UAA?YRU
home .	I6JZQJX
home and	_PTG@I8
home in	6LFV^AP
home insurance	IR_@U?@
home loan	WdIW3;0
home on	gDG64?W
home ⏎	[N9&U4W
homeowner	SU=CYa1
homeowner association	^FFOXD/
hon	cWJ:L7:
hon .	cWJ:L7:
honda	JKFA5Hc
hondenbelast	YEF>OFB
honorair	_GFRKT3
honorar	NBFV5Fa
honorario	^WNK<MA
honorarium	MAI[SI;
honour	Y^GB;A;
hoofdsom	bKKFJLA
hoor	SUZE;E3
hoor ik	9^QIDK@
hoort	>PXNJMV
hope	>XYXO4N
hope the	KZVITI>
hope to	>JG^=F]
hope you	G:]Z<JX
hora	?W?ATOZ
hora :	C;DG=Kg
hora de	R:JaCMU
hora del	@]CGSHG
hora ⏎	6hCBDHC
horario	:QY<TBY
horen	:UcKFK;
hors	[WOAHF?
horst	V2:TBUZ
hospice	V?JGV:U
hospital	K4=0b.k
hospital ⏎	a+F*J>d
hospitalier	Q>EFaKP
host	iWS?2<7
hostel	]6>UU?6
hot	Ha<K.QS
hotel	<>+dKSX
hotel ⏎	OLB[@PQ
houden	4SY7^NI
houden .	CQaLAL9
houdt	>k6;7@[
houdt u	NaIHCLC
hour	;TE_ALV
hour .	5IIF?]h
hour at	X=HWWC:
hour before	9>H?aDb
hour of	NaSU?U4
hour ¤	kGJH.BO
hour ⏎	aUEOM<K
hous	TC;VWQF
hous association	H@QaCNU
hous benefit	hAFJ6F>
house	ULIQ6^K
house .	XU;,:YR
house rule	cMQFAD=
house ⏎	R@KUEYB
household	V*3Z+Ie
householder	>6DEFaZ
householder ⏎	GAHKJbF
housekeep	C=iNMK<
how	>IJPY>]
how many	/<>DHDp
how we	H7>CBBj
how you	7?HZ^FX
how your	=@YZZG>
hoy	L@aIPMS
hp	Cp-HWI?
hp ⏎	Gp0KFLE
hr	1^DbAWC
hr .	U3P;W[4
hr ⏎	=RIU8[M
hrs	FJN_D;U
hrs ¤	]MNMJK?
hrs ⏎	NABcCAH
hs	=R[XGIQ
hst	g9_G<O8
hst ¤	fAWJ?DE
ht	S6TB>O[
ht ⏎	a8KCFLS
hu	[]=>:GE
hub	VDX?YAE
huber	]ZUU:E1
huerta	?<a@D^;
huerto	8aU>@>?
hugh	8UVBDFZ
hugo	KHCQ>Ac
huguette	LXM9JH[
hui	N>E;U[O
hui min	L>D<V[P
huidige	FXWC=KL
huis	XAV?2Da
huisartsenpraktijk	:5D?]Cf
huisvuil	R=DAADa
hull	D_CFQQ;
hulp	AdBCSCE
human	=]H?<FZ
human resourc	@^B@?IY
hun	WXPXAH7
hund	?AEBMIc
hundr	:4IGc:a
hurry	T3CL7g/
husband	:aILCIH
hut	OGERV6Q
huur	EPR2Y;P
huur van	gTDBFGD
huur ¤	CUSB[G@
huurder	?_aAQF+
huurovereenkomst	0gYBEH<
huurprij	<S_E>LO
huurt	5bWIBKA
hw	UQJZCC?
hx	6XUT<Fa
hydro	aLH6OL>
hydro ⏎	NMO=[MH
hygienist	@8IDdHU
hygienist visit	B>KF_JZ
hábil .	JPZLWN>
hängt	W>;HFDa
höchsten	XWSHTG8
höhe	J4Kd6Y9
höhe von	L=Bb;[3
hören	9_aA<G/
hören wir	9^ZECJ2
i	QRISYE:
i .	;_OKPPK
i am	8T<Z7aU
i can	3hVC>_.
i can't	eISIDB5
i conti	jDIF7DE
i do	dPV<:R0
i don't	dFWIAG;
i e	kOM:@R5
i euro	P.1Uj8+
i giorni	CVWESI@
i go	hJMDAEH
i have	OAL65]Z
i know	d;AE=HL
i lavori	CWN=QFT
i must	LaHX>H:
i need	aJFAa:.
i owe	6KMl>DG
i shall	TWC=DJR
i tuoi	8RMFcG=
i will	MEFX4@^
i ¤	JGI]ME@
i'd	nMIF.2B
i'd be	hBK@CEF
i'll	N"KpMCE
i'm	_?SaO%:
i'm afraid	?]a]7H3
i'm sorry	WROL@KP
i've	]BWGW"J
i've been	FbVHJJ9
i've got	KV_FSF7
iban	V6ENM<X
iban de	?HLHMK_
iban it	_GMSCL?
ibarlucea	HPXHI=V
ibarlucea otal	Y_AP;H>
ibarlucea ⏎	R=]<>G[
ice	X:A]J;J
ich	f:LOACO
ich den	@fA>8JS
ich die	]4L;aD9
ich habe	aCCP>GP
ici	JA7GREb
id	"KNSO>m
id .	VLTGK:S
id :	<2IR1Go
id and	WIaXGK=
id card	MPFD>FZ
id ⏎	5dDW1CX
idea	5MaX=FS
ideal	7@@Lg5Y
ideal op	9FMFgMH
identification	8LODCCd
identiteitskaart	<ME[=DT
identity	=UK?9B^
identity card	GPOG>F[
idraulica	cAJFAHI
idrico	JGCZ<GZ
idrissi	E^EXTH9
idrissi ⏎	@aEYWH;
iedereen	P>=JVD^
iemand	XSLX>B@
iets	BIUPaT;
if	_ZK=6WP
if a	?6cUWLR
if any	@HANa@S
if i	QT9E?[O
if it	TLK^K2I
if it's	YaSC:A9
if no	=A^WELX
if not	P5BY(g+
if noth	aNRX9@2
if paid	pBF>-U?
if payment	gDMMFOC
if that	NFWOL;T
if that's	W4WBAGa
if the	YSY=T0C
if they	8R_@>GZ
if this	w98#)SA
if we	bPHBDMJ
if you	G]ZE"aP
if you'd	KTUA(?a
if you're	aLJ5W(L
if you've	AHP9bXE
if your	A6GGWUa
if ¤	_B@EWI:
ignatiu	J<F]>@Y
ignore	7.9G{X)
ignore if	kGNG9MI
ignore the	%@I9|I1
ignore this	dEGK>MT
igual	K0o>N>G
ihn	^RA8D<X
ihn bis	gZ>@4G?
ihnen	OFKhII=
ihnen .	eNS:=;<
ihnen ab	CYO>;JZ
ihnen bis	L8Bn1?6
ihnen das	O7UX:Z:
ihnen den	PXK[9I:
ihnen ein	@?ZaPLC
ihnen eine	dP;LCJD
ihnen hiermit	dIFLEOM
ihnen hören	>VYIELF
ihnen wird	_NBA6JN
ihnen zu	BGF>eFT
ihnen ¤	+EGs@EA
ihr	9bKOHLK
ihr abo	T[UEAI*
ihr abonnement	AWRHYJ2
ihr anteil	JB@EbC;
ihr antrag	T<C]N?7
ihr arbeitsprei	Q<aG?LX
ihr beitrag	a?^@:KE
ihr festgeld	=fP==D?
ihr kind	9NM^9JP
ihr konto	J1=fJY7
ihr neuer	Q@<8eH>
ihr paket	?7OX8f6
ihr platz	C8c@?KP
ihr schutz	AaNCUE5
ihr tarif	C;@HHBf
ihr termin	/4;?=Es
ihr vertrag	X?;CQGh
ihre	?OHOXBY
ihre anfrage	H?aCBa8
ihre bestellung	A=>LREf
ihre daten	IA:?a_>
ihre krankenkasse	CFH=fG9
ihre kündigung	<Oa9QAI
ihre letzte	aDZJ7LQ
ihre mitgliedschaft	L>lIAJ1
ihre rechnung	7JRBMIc
ihre rente	5DLm:FA
ihre stadtwerke	S@UG@MY
ihre versicherung	f7F7PA7
ihre vorauszahlungen	cEEP:D?
ihre zahlung	^BB@WI9
ihre überweisung	]HL<NJ:
ihrem	<JLZcR4
ihrem konto	@@POj>*
ihren antrag	FEGX:I_
ihren gunsten	-EJp=GC
ihren vertrag	YZXC9I0
ihrer	.NQWgY3
ihrer kündigung	GR?@aL5
ii	UR<BW>Q
ii ⏎	HX>HYCE
iii	eSC<PC8
ik	]DM@F2Y
ik ben	R<RZ;EU
ik heb	aAWK?ME
ik niks	8]SICK>
il	XUBPC;Y
il %	[RLW?KA
il .	JaXZD/<
il :	iBI:1DW
il ;	DY^<OG:
il a	:ZJ^CC=
il aprile	3[O:F8b
il bollettino	p-S?8FH
il bollino	B=UKXLV
il bonifico	NJXZCG=
il canone	1^P<W?R
il certificato	aN:KVK?
il cliente	W7_B>HU
il comune	VP@JVKD
il con	SNB>WKR
il conto	b<[H@HB
il contratto	IHU>VBS
il corso	39V]RCP
il credito	fFJHCKB
il dicembre	_A=<XIP
il doit	<SPNGXX
il e	AQ_=>E[
il est	F=P[7A^
il faut	5^XADIK
il febbraio	DTK:OSW
il gennaio	^UOb"?J
il giorno	>9IS5>h
il girasole	P<<R[=F
il giugno	BKaWTJ;
il maggio	^UNE;D=
il mancato	]>[I>NI
il manque	j<5L6EF
il martedì	b@CLQMF
il marzo	(WJBPRa
il me	cEQM@MG
il modulo	E:FT;:b
il n'y	?iBF>J9
il ne	Ag?>3XO
il nostro	DJFGRLa
il nous	b8L6CCV
il novembre	DLL?YHY
il numero	SZP<2VP
il nuovo	FH[G?LX
il pagamento	kBFHFG;
il posto	fKVB5F2
il premio	^PH80EV
il presente	P>^HVMD
il presidente	UVOAYJ:
il prezzo	9OPOKc<
il primo	>8EB>cY
il prossimo	UQOHVJ;
il repart	A9dZBG8
il reste	_UEX0C8
il rinnovo	FPT80QV
il saldo	lCIL5H;
il sera	4=TH7aZ
il suffit	aTLJEM?
il suo	M]NZIK&
il tecnico	A>IFGS]
il tuo	LWU3I;S
il verbale	J;JDaGI
il versamento	pDC?3KA
il vous	:VJZYGE
il y	K@aSPJG
il è	D;E@dJN
il ⏎	LU?Cb-E
ilaria	ZMYH9R@
illustration	6KOZ>Id
ils	T>QY7@T
ilse	LGHaC:S
im	GVTNHV@
im auftrag	?[F@^K1
im büro	YXRG=DE
im dezember	YSF;a<1
im hof	?DUGJa;
im jahr	PWCY=DK
im januar	8aAS<XD
im juni	K7QGUZM
im monat	0^RJE.Y
im neuen	@Da]BJ<
im onlinebank	=FMB?Gg
im vereinsheim	]76]N80
im vorau	_BaC;F=
imag	I@HF@Kg
immatriculation	EaJHDJ@
immer	QEJVU:L
immer zum	fJDG?KH
immigration	Q9D;+?o
immobiliare	YSRD8JR
immobilière	_SPK?NE
immondic	aHKFFKF
immunisation	D;KJHFd
imogen	=OEd@>R
impaga	Y@HB:JX
impago	XCPKUN@
impayé	pFM@*HN
impayée	V@DE3a?
impayée .	RB?E8aB
impfung	REBB:B_
import	WYK8O:=
important	^UC>5XJ
important information	e=QOJPD
importe	aA5UQ:=
importe :	_QAGHB2
importe ante	eLIG@NI
importe ¤	HN?Bh>(
importe ⏎	m8;7JB4
importo	[FKUOE0
importo :	R9S=aKA
importo chf	aEGEUL=
importo ¤	STT)POJ
importo ⏎	a>CV7W?
impos	aMOIALG
imposta	_@O;RHD
imposte	bC@RBDD
imposte ¤	GJHJaJK
imprimerie	Y^C9?@M
impuesto	b6ANO@H
impuesto de	^@CZBIB
impôt	V5?NJ<[
impôt sur	FMME:Ke
imran	R?Y@;Tb
in !	G9Ma[<<
in .	Z6T<[NK
in :	dR?4H4N
in ?	T>ESBc4
in a	gF?:Fa>
in advance	bYbD@A#
in agenzia	mH8E<HB
in all	cXH9==M
in an	bSW5<a)
in and	]B[+Y>E
in anno	Z=_NBND
in any	QZS9F]=
in april	;aXEVI?
in arrear	h5G5TFB
in at	ZNWL0?R
in automatico	=@^BaIB
in balance	9BMC?Ji
in banca	C?VL]JC
in bar	@EIBa[A
in before	Z<JAXOO
in busta	[>?W7FP
in by	q6Q<GP9
in casa	408U]<c
in cash	DOEQbS0
in contanti	C:RKeG=
in conto	KH^=^E6
in corso	JCbEFQP
in credit	P2C_SC9
in data	=KKKaDR
in days	[LBIHW:
in de	8E[ONLV
in december	jR>@CG2
in den	a@aL*QI
in der	FF_C>1c
in die	RbC:=GN
in dieci	??KDdLB
in dienst	7XJ_MFI
in difetto	hCLH>KB
in drei	ZH4_1AK
in drie	[@IQLGA
in due	YBLV<IR
in einer	bKFMFOL
in england	AFMLLNb
in februari	:ag??G3
in february	8BaXUEO
in for	FUUD2LW
in force	HZR6N<N
in four	aCI?ZH7
in full	.J@QqBH
in giorni	K@THHaE
in good	WTG;X<J
in het	<YaM&>M
in höhe	J>Bb;[3
in ihrem	R7T@BGa
in it	ZZ[<F>1
in january	aHS.1PV
in je	b4QV0E<
in june	EAE@MJc
in maart	IAfJIKC
in mancanza	OQ[H9MQ
in march	PKjPM=-
in mora	hLAKBNK
in my	dHY967L
in negozio	Ed;XAR<
in nome	bLIJGNI
in november	aQFN>EI
in october	ZL<KNGU
in oggetto	=HRU8M_
in ogni	K=FUQKa
in on	:<ABjRQ
in one	sI>6E;7
in ons	bDPM>ME
in op	@Q;:^E]
in open	?BL?aFQ
in or	[5TF@TX
in our	SKHT7QR
in payment	lMN>:DC
in plaat	GEaCDMZ
in place	:aNAWVU
in raten	aBIFDVA
in re	OBK^9GB
in regola	?bAAVK>
in ritardo	UNG[<NH
in sala	@=aG?Z:
in scadenza	BWbJDGD
in segreteria	iWAH3I?
in seguito	O@bLIOI
in service	?O[JBHW
in so	UMbF?I>
in solidarity	A7E5^Aa
in store	87QUK_M
in tabaccheria	fFFH;JC
in te	Y?[I@LQ
in textform	XBMMZN<
in that	T9PC;R^
in the	LO:HLGa
in this	[aVJ;?C
in three	g4@GOL=
in time	Q=<PY]K
in touch	=;Jd]H3
in tre	R=K^JI;
in tutto	hENB;H?
in twee	[85aN@4
in two	YTGQJM6
in una	OCaKAMC
in unica	G]HBSJ@
in uw	/5KXKcZ
in via	8AAY8V]
in vigore	92Y@UBb
in with	WXaUDS*
in writ	H2sBDEU
in your	"RH~"^F
in ¤	M3YG,U_
in één	aUCHQK=
in ⏎	T@RU78_
inachtnem	GPaNHNF
inachtnem van	GPaNHNF
inbegrepen	9_MBCCT
inboedel	M[I@<KR
inc	G0aXK[K
inc .	L7aZFHQ
incassato	-U;Ud87
incasseren	?>^D_I@
incassi	U>>?aJB
incasso	T=T2W9V
incasso van	aFFIJLF
incasso ⏎	@=^IaKC
incassobureau	gFCV4LB
incassokosten	SEBGaMB
inch	C9JHDaU
inchangé	5QTG=F[
inchangé .	;VQLFKS
incl	a0LC[HQ
incl .	Q6ND]JS
includ	RVaTGY'
includ .	XYLSOV-
includ february	>PaLDG>
includ january	P^A?;=Q
includ ⏎	;[KFEa8
incluida	?QcLGLI
incluido	D6[F5_M
incluido .	UBUN@NW
inclusief	UWYLEM:
inclusive	RZXAHC8
inclusive .	YTWE;HG
income	Q-IKMHb
income tax	F8IEXGa
income ¤	@HL_XKC
income ⏎	@GM@GKd
increas	V7V>[GL
increase	1MZbGAL
indemnité	ZR@^?A<
indemnité forfaitaire	bBMIKJH
independent	^_CJME:
indeterminato	L?<FWJ_
index	;IKOVGa
indicada	H@UXONR
indicando	rCNB;N9
indicando el	eEZCBN>
indicato	OEJb=JA
indien	aBTK?ND
indienen	KHHaHIA
indiqué	aBJ:DM[
individual	<CU=?Jf
industrial	7AaYYHU
ine	G?XMEN[
ines	]=@8T8Z
infant	:[Ca?AK
infantil	MED@]GQ
infirmary	N;KJDIe
infirmary ⏎	O<MJDKc
info	IP<6WNa
inform that	YaOJKL8
inform you	=XGNDYT
informa	aA_DBM@
información	R9H=JC_
informamo	KM76_ET
informamo de	SX6>THI
informamo que	F>BGcLM
informarle	BRaNHOE
information	/=D'_<s
information .	76F9Z@b
information about	b<UNJOJ
information ⏎	GFE?LFe
informativa	8M@F[Ga
informativo	9?WD]J[
informe	OXC<:DZ
informiamo	:PZJ;M[
informiamo che	:PZJ;M[
informon	ESaMIN?
infortuni	6XUB[G9
infortuni n	9RaFWKJ
infracción	^DHAWK>
infraction	RFCHYI?
infringement	Q@K<fE6
infringement ⏎	M@L?dF?
ing	@aWEUH=
ing .	@aWEUH=
ingang	GgIE>G2
ingangsdatum	4hD=4>V
ingangsdatum ⏎	<hJF<F<
ingebrekestell	cGINEOI
ingebrekestell ⏎	dHDNEOJ
ingiuntivo	dJHLAMG
ingresar	vFH5=B;
ingresaremo	4KHm;JH
ingreso	[A5e;P6
ingreso en	]@G[/F9
ingresso	B<F86Aj
ingresso libero	9EID=Df
ingrid	2JUSaTU
inh	[YSQK?/
inh .	[YSQK?/
inhaber	>gQGB@8
inicial	J?RW?Ia
inicio	ZZW<1;?
inicio :	<JXHFHZ
inicio de	__@GBH6
inicio ⏎	<_VHDG:
initial	XXUJ?CG
iniziale	8IHDMId
inizio	GQF>>YW
ink	EgOIIS4
inkl	SBU0[BI
inkl .	SBU0[BI
inkomstenbelast	P=Ee-@:
inkomstenbelast ⏎	]IKX8JC
inleveren	9b60,I_
inner	QYC=ZA9
inner harbour	eXKF9K?
innerhalb	X:C=WD[
innerhalb eine	aCM>RH:
innerhalb von	W@KFWHR
innert tagen	YMJUNG3
innsbruck	=VS=T]6
innsbruck ⏎	=VS=T]6
inps	N>@]4ET
inps ⏎	<BGWCHZ
inquilina	eKRI8MG
ins	G3aK=^V
ins .	JDI[?HV
inschrijv	Ca_C<J>
inscription	SQI>RVK
inside	>WU7R[K
insieme	PJ9W[CP
inspect	(a/OT:O
inspect and	8Y>EdA6
inspection	I[=P58T
inspection due	F^G@EJI
inspection ⏎	>EI^EB]
inspector	Db<A=?V
instalación	D?DBaZE
install	4m9>.aG
installation	32NRa_R
installer	YaPL6F9
installment	p1@&YA%
installment agreement	YEL<UL@
installment of	p=L;9J7
installment ¤	f@D4TD;
instalment	j0E7e@)
instalment :	VHK>5Ga
instalment are	jGN:JK8
instalment due	TFMIZK>
instalment is	d>UA?LC
instalment may	aMMK=MI
instalment of	RF;D]LB
instalment ¤	OGR]<BH
instalment ⏎	o@I?@DC
instead	9CLVDIh
instead of	2IOTAQc
institute	a7Fa>II
institution	I^D<SXL
instituto	AI@bLFP
instruct	m5=TR@0
instruction	/RYGa2J
instrument	FX_H<AP
insur	AiSO/S@
insur :	2aHU2FX
insurance	EpBI7OO
insurance .	ORCG=TY
insurance broker	E[>>VY6
insurance company	A]H@EMU
insurance is	ENaJGW<
insurance paid	XIMYKM2
insurance payment	EJM>Wa<
insurance plc	Gq0KFLC
insurance policy	9hDCOL<
insurance schedule	GaDJGKH
insurance ¤	KMGa2HY
insurance ⏎	IhJTE4>
insure	5OHMG^Z
insurer	<UTAj;=
insurer has	EHL@cMB
int	hTD99DI
int .	iUD9:D@
intend	<TYb@GC
intend to	?WZbBI7
intende	ACaE=J[
intende tacitamente	J?bNIOI
interac	6aG:lD?
interes	aKO;2b=
interes .	a9?DDe7
interessi	K7LOMB[
interessi ⏎	AFH>hJ:
interest	aE?b"@U
interest %	VVFRMJ;
interest .	[VVANR.
interest at	ZSQ>Z?0
interest free	eXCBAR5
interest from	P@I];CH
interest is	X=WSBMK
interest of	T8S_OH1
interest on	PTF[D>K
interest paid	68U13Bq
interest rate	aN[4GGC
interest runs	m?M>CF=
interest ¤	];FU6EW
interest ⏎	BSU<9K^
interim	MGHa>D<
interim dividend	?IJbDIC
international	7O]8[^L
internet	IgAIDSC
internet ⏎	@BRJaTF
interno	bGHT8HC
intero	Z?YENG>
interruption	HPAGLGd
interval	?DMMUE]
intervention	eI@CRCF
intervento	UEaIBMD
interview	=SFAa=T
intestatario	NVJEXD=
into	3[aw,D1
into a	8WeC8P4
into your	(6L~"=1
introductory	@^?GFY<
intégral	:>OWbI>
intérêt	aKE%D2d
inutilmente	cMDNJOM
inv	Y9CDb8-
inv ⏎	]EL5_D:
invece	VKZDKQ5
inventaire	G?NV?I]
inventario	Q7NY=F[
invernale	D>O]MHP
investment	;PD:CUb
inviare	;TIAAWZ
inviata	@CeKYMF
invierno	5SDA<Aa
invit	8<FV?Pf
invit to	D>JHKW]
invitation	K/*9^hM
invitiamo	pICK4NJ
invitiamo a	kJIL6NK
invito	cLJJDMJ
invoic	R3YQ?K[
invoice	f@C8YL?
invoice .	WOLG1Sa
invoice :	S;HBa@>
invoice date	lCH6+_I
invoice dated	<KMaWNC
invoice due	?BK8jE4
invoice for	x><5>,C
invoice has	4MOEbL_
invoice number	=HNF3Ek
invoice of	d-E^G8,
invoice ⏎	aRD3IAS
inès	DNOZU3G
inès ⏎	>PQ_LIC
inés	8PPF^BC
io	]5/QWCR
ipc	K;aFWM>
ireland	JdLP6S5
ireland ⏎	Pj?Q8@8
iris	.m?6BS@
irish	CRLY;KZ
iron	YLI=VBM
iron shed	IYGE[F;
ironbark	8QPNO^B
irpef	/<Bb5CW
irpef ⏎	8?FV>FY
irpf	C=EV0>^
irpf %	>DIB<Ag
irpf ⏎	PFK^=I=
is	YSCMK>[
is %	>QR^SMB
is .	a7OW;7a
is about	;eYZAC2
is added	dELRIE5
is all	[DP9[?<
is almost	Fg=>SFA
is an	@[MKIOT
is april	[?HIXU:
is at	dJ8M4DJ
is attach	?WGScA1
is away	7HXAcGZ
is back	9R^A?XK
is being	"R/^QUT
is betaald	a;W7LH;
is bill	_LVL=L@
is book	S[I406[
is by	aGHU:BK
is cancell	U'J4j:Q
is chang	1O5:pC<
is charg	EClCTDK
is clear	g@JBLH>
is clos	/aOGa0K
is collect	aXKH>@:
is complete	09=S_<_
is cover	T[Q98GW
is dat	cCHW<K=
is dated	P[RZ@@@
is de	>POC_HR
is december	k9DC??K
is due	PLHV7QW
is dus	:FCNfMF
is een	CMOH6Ic
is er	X8QR1EY
is extend	M5kNLL8
is february	^T9GR1B
is fine	k:QB:GM
is fixed	HLWV[I:
is for	ICOJX@Y
is free	=:D=4_e
is geen	C<JEcMT
is geldig	:dPJCZ8
is gesloten	N=NHXMQ
is gett	GV@=>Q[
is going	PH<cS<1
is gone	=X?VWAR
is good	(vE9-V?
is grati	H@R[EIU
is guarante	N=JAe@>
is held	@8UAWY]
is hereby	<ZCEHM[
is het	Y]C<GEK
is in	LPEX=SL
is includ	R8Ya]C5
is january	73ZVLP[
is left	Ak?@XD6
is lost	OiM:997
is march	a9GCV<K
is nearly	+nWN2G'
is need	1EJVc<W
is niet	YTM[2EE
is no	AU6[M8W
is nog	aX@IBH@
is not	@WNSOOR
is noth	"/P_VEe
is now	Z9?KU7U
is off	Vf9[=<G
is on	8(GI]f_
is only	Lq95/F)
is op	RO53Q=b
is open	W1PT>4a
is order	YFMS7FN
is over	HtM9BK"
is owed	3>GXMS_
is paid	XP@T?;Q
is payable	J5PYIJ]
is r	b=L7aD8
is ready	H.M/N;o
is receiv	r1U<@K5
is register	QaDL>FK
is renew	?/~KFF"
is requir	NSN5a@K
is right	2PA]9Ba
is runn	=VHXXDP
is set	=T=:FDc
is spent	WfG;DE5
is still	^B5N)Gd
is switch	Hh=M<FA
is taken	B2[:-Tg
is that	MV[JJU?
is the	7^]CYK<
is then	GId[TI7
is therefore	QPHa:DN
is to	dE?H97Z
is unpaid	n>GB6HS
is until	[VVDIJ:
is up	T^b.@H;
is uw	T:OKQI>
is valid	;ZbAMG;
is van	^NNG=KM
is verlengd	LB8AaI[
is verwerkt	C?AYRMX
is void	aIDWRF5
is voor	PaRAMI;
is wait	9>KZ@^R
is what	aKG<UI;
is withdrawn	@CI=kBI
is your	0PZjWK+
is ¤	~94P23&
is ⏎	c?T<6EN
iscritti	9RRGaY?
iscritto	OR[A2>U
iscrizione	Cc<F[G4
iscrizioni	=;SDSE_
ish	WL?;<KW
isidro	>@F]>FX
isla	8BIZaFN
island	N@D:I^R
isle	;]B_PHK
isn't	bP@a"LI
isn't paid	rADA9I?
issu	N[IS?NH
issu .	C?U<bGU
issu :	LRRO5Ga
issu at	G8XKGMg
issu by	GPG^>GS
issu for	4^W@8c4
issu january	jAYCBI:
issu on	S^LW;E@
issu ⏎	J]FWG;M
issue	PZS=G@P
issue .	[>bG9FK
issue :	?aSDHJS
issue a	_NE:@GZ
issue date	aKEU-CN
issue of	8HVEUVS
issue ⏎	@dPF>GH
ist	]OBFQ=N
ist .	e5KH)@^
ist ab	PUaBOC=
ist alle	@EHIQL_
ist am	a>VEO7J
ist bei	S8EWeI6
ist bezahlt	TXX@7IN
ist binnen	XWQJEM?
ist bis	^UPE,:Q
ist da	KK8UYAQ
ist damit	(?BMnET
ist dann	<aZLHN:
ist das	<5aDAJe
ist der	Z=aJB>O
ist die	_OS;KG8
ist eingegangen	cJNJCOG
ist es	dX@D=Z8
ist für	PA@E]JV
ist ihr	PLV?YJ=
ist im	WYSQ:?B
ist mit	VQ]?5EI
ist nicht	MP/F[>O
ist noch	Q_@;7IT
ist nur	8b:F^F:
ist ohne	a>SDCJT
ist vom	:@YYCJZ
istat	I>eOKOI
istituto	OH6T1<^
istituto comprensivo	YQA>7BX
it	eVGRD9H
it !	S<D;J;e
it .	KPGQQ4V
it :	aMWB5IF
it ;	^=UQAI<
it ?	OCeMCP6
it again	DaMLP>G
it all	^4OV;>Q
it and	LKfJP6J
it arriv	fIL>@LI
it as	HCOUaI7
it at	]RUW6V-
it back	7Y4ZN6[
it before	T[5BWS%
it but	YQDC?[=
it by	Y;CV)(j
it came	1RIhP@>
it can	=^<R3_9
it can't	KZ?YDFJ
it come	aL4P4;V
it does	7g3c8GE
it doesn't	NT.WXDL
it ends	AOeJCC0
it expir	Kj<KGJ>
it finish	>IEG0Ei
it from	QVLMVY8
it goes	DNS_M(J
it has	PT?OW:N
it hasn't	OZ@R<FO
it if	VBBU=D[
it in	SGQUQ+S
it into	BZIe=L9
it is	a]XC==E
it isn't	JYMm2="
it look	aV<<WB1
it may	LW<BEJe
it must	NAG=TE[
it no	J9bPAIO
it now	<E?C6Ck
it off	URV;Z@:
it on	IBLeW(B
it online	K]AHB>S
it or	PWD@AFV
it out	]>EVQ6B
it over	C^OYS=-
it reach	fHCJFFD
it renew	="<J4Fx
it right	SMOTUF5
it runs	Ha]K>I*
it should	FBEl8@<
it so	qKD8.CK
it stay	AS>][E3
it stop	HgBL8L?
it that	95aDJE^
it the	PIYB9>X
it then	T:gCHFJ
it this	K;HFWI]
it through	gHCA:6R
it to	aVH[@*B
it two	C>cM]M5
it until	Ga0W0OG
it up	aEaU"7R
it was	MVANR4P
it will	DCK>^SU
it with	[SL[6<I
it within	WIMYME=
it without	M_N>ZD1
it won't	aS.FNAY
it x	cGMPAL?
it yourself	hMMD4KU
it ⏎	CKL9gU3
it'll	4RFaVOF
it'll be	7J7kOO<
it's	OfQK6CE
it's been	9VHV9]J
it's due	UXSU?H8
it's gone	;NS?>R[
it's not	DaVIEG@
it's the	F^aE=>C
it's your	*T0]cQ:
it's ¤	YXHGRL"
italia	FZCG8UW
item	F@BZT*Y
item :	RDLXSI7
itinerary	O@NLVIZ
its	=aN^9EK
its door	H;FH@]W
its end	1oME?C5
its mot	HaFKFHB
its way	=KQlS2'
itself	^AN'V-X
itself .	V=R>T:X
iv	R:CS;@Z
iva	^AS4G^>
iva %	b49I@LU
iva compresa	c?L?GJ?
iva incluido	D@_MANX
iva ¤	P4B4Nc2
iva ⏎	L]OBOE9
iván	VZ>QDX<
j'ai	P:IVW8I
ja	'T^Go6;
ja ⏎	3BX?iA=
jaar	<CwT4AN
jaar .	J&mQZJ3
jaar aan	T8fLHH<
jaar bij	NRSXFM@
jaar en	Tf7XBN;
jaar geleden	Da@Z=MW
jaar op	G>_JBJY
jaar verlengd	K:kLKL5
jaar ¤	D>USDGV
jaar ⏎	1^L8K9W
jaarcontract	B^JK?LB
jaarlijkse	ZMLK@MT
jaarnota	cCAQ4LJ
jaaroverzicht	>>VDG[X
jab	=R98O:^
jahr	N@nGP9=
jahr .	AEdCMFN
jahr ist	QXDaFM@
jahr weiter	?3nLCL?
jahr wenn	R@IMON[
jahr ⏎	Q>NSS?M
jahre	>URSOJN
jahre .	=:W_AKU
jahre garantie	LZ@WRR7
jahre ⏎	Ta>DAIA
jahren	CHU?:YY
jahren .	L<HFBUb
jahresabo	2KjFOH=
jahresabrechnung	W=>WI@O
jahresbeitrag	_2@7d>-
jahresbeitrag von	PAEFaB?
jahresbeitrag ¤	VGI@YKB
jahresbetrag	T@AB]E:
jahresbetrag eur	WFHFWJ>
jahresgebühr	DBa?aIF
jahreshauptversammlung	RFUGWM@
jahreskarte	<o>C@C4
jahresrechnung	QD;TSFS
jahreswechsel	AYMMZO@
jammer	5P3RkB3
jan	WC>G_:U
jan .	^AJRK?O
jan :	S1WHH5a
jan ?	q>DB9@9
jan am	PI<^::[
jan at	^7QI5MY
jan feb	a:A5B8a
jan is	RYD;X@A
jan jan	<B8[=?c
jan mar	_@GANH9
jan please	hJKI@L@
jan so	T5E3fAH
jan to	GO<DEZT
jan ¤	L9=QaH"
jan ⏎	G[CQd<9
jannik	K^F?UG7
januar	SJ?HNQU
januar .	]IBHZF;
januar :	T;X?HYP
januar an	XB<_CLN
januar auf	V:8b<9P
januar bis	EYH>1^K
januar in	9OPZPIQ
januar ist	IJB<RGa
januar uhr	a?R=9=X
januar und	Zd5Y:A5
januar ¤	a[LJ7J5
januar ⏎	FS?HWLT
januari	JL=MMK^
januari .	VPYTM-C
januari :	K6O0H:h
januari aan	U@Fa<KG
januari af	EdC@CNJ
januari bij	Z<QL=N[
januari dan	TNTE@IP
januari de	h<@?:IP
januari en	Y^06EWP
januari februari	>?BFE>d
januari in	=ZK]>G@
januari is	c:AJ6FX
januari niet	aXGN:K=
januari om	;7YA>@b
januari op	I1McFAP
januari over	=@Ea@ZO
januari t	P=D:>aH
januari te	AYTB^D;
januari tot	PL;G'V^
januari tussen	;:R8aDU
januari uur	5CY7+_Z
januari van	K<O:dI=
januari via	I:O]@JQ
januari ¤	H+DQVIZ
januari ⏎	IP7MSQT
january	O8GURSZ
january !	C>NGFZT
january :	DFP8hMA
january ;	JCW@M7a
january ?	zD<J346
january am	80CYA8d
january and	8T=IHeX
january at	EEQ8ISc
january because	S@aENM<
january between	:Q]S9BW
january but	ESH@aCT
january by	N@GNYQM
january february	C=HE=Wc
january for	1EW^K^J
january from	FAGLICe
january has	?TKQdH4
january if	0QE7a3a
january in	a:M:1=k
january is	OGYB[:J
january january	BAJA>Ai
january no	58PCZ[W
january on	9TR@aXK
january or	](]DIQB
january otherwise	]RIE;Y>
january please	f?A89@T
january pm	?MQ8WJa
january r	]GHCVD9
january so	D*B/bgE
january thank	LaPDKD8
january the	R"C>UMl
january then	T7FH7Wa
january to	6HUK._f
january until	6EHJECi
january we	jECP>FA
january we'll	;5=AeEX
january whether	C>YYBE]
january will	_=U>Z?7
january you	K5b0W8Z
january your	m:PJ1BJ
january ¤	b,@GWI;
january ⏎	UH?AKJa
january's	SQI^:W;
janv	XW@DH?S
janv .	XW@DH?S
janvier .	OEQG^4O
janvier :	C0L@ZLa
janvier ?	gH@GAHD
janvier au	MFI67eS
janvier en	ZOIJTI>
janvier entre	=>bb@A>
janvier est	7BNUXKW
janvier et	SZS+TL?
janvier h	>a?B;<X
janvier il	T6W94>b
janvier nous	L=X<VHX
janvier par	WCJK@]>
janvier pour	P<PV:ZR
janvier sans	IS@VDJW
janvier sur	I?WWUH=
janvier votre	[BUB;DC
janvier ¤	[=C<X;3
janvier à	J<[7FOa
janvier ⏎	YG;'TIa
japan	]UMNGH@
jardin	MPMRHY2
jardin de	8FUZaK>
jardinier	Z@aGEL>
je abonnement	T5N;aD?
je bestell	N:<eIAE
je bij	;MLMcK?
je contract	U2>YcLF
je dat	US_C?E7
je de	@N_H>DM
je gewoon	HQBEaL@
je hebt	aDOPR@>
je het	XRNG?DS
je hoeft	1ILGkH1
je in	Q<QWCXF
je krijgt	NI9aXH<
je kunt	Q]K=VH9
je ne	m-P9L:J
je niet	LYPB?AO
je nieuwe	:4MPgJ?
je niks	@DYKaF@
je nog	VSG];HB
je op	cQ?G>JV
je reken	@7LbaE9
je vous	o,BK@>O
je zit	X;FJGXX
je ¤	aMZ7KBC
jean	]J@R?7W
jede	M?KK]W?
jedem	[a:J8KN
jeden	a^AD;UF
jeden dienstag	N_9JQLK
jeder	dD2@7aB
jederzeit	E1GDJXe
jederzeit mit	E>NHUK^
jeevan	U<KTWNF
jelle	OaOG@B?
jens	WZGEO=F
jens obermoser	JdI;6DN
jens ⏎	V?WJRKB
jess	_=RBHES
jeter	7DGJa]X
jetzt	]EO)DMS
jeudi	HP[L;ZH
jeudi février	UEBKYW;
jeudi janvier	4MVH=Cf
jeun	9JEA6Ak
jeweil	C0i[Y?0
jeweil ein	F:jLGN<
jeweil um	X9]GFHN
jeweil ¤	CMICbJK
jij	O<]G;HV
jim	^JOC;BU
jn	>AJZ?J_
jo	6TT@N9c
joan	H5AEg3U
joanne	GLU[UI<
job	VH/]=KO
job :	QVBR48X
joe	V1Y>X5V
johan	RXJ[ZN6
join	,:HREoS
join fee	I9<G@j:
joinery	:[EJNAY
joinery ltd	HVN[UG;
joint	eX9H+?Q
joint .	nZ=50B8
joke	NMO;GAa
jona	GWT2]4>
jona ⏎	L8V?aBD
jonna	NSZZ8A5
jonte	U1=6Y?W
jori	HWI:ODU
josef	:AR=[Bb
joseph	;4JZTGa
josiane	aCQZBM>
josé	]FDF>Z?
josée	KWYH:L;
jour	X5Q@RZI
jour .	[MRD<NR
jour aprè	a@NHULC
jour avant	?GgIUT1
jour de	W7JVMSA
jour là	]>NG:B]
jour ouvrabl	P;ZKULF
jour pour	a0_B5?O
jour ⏎	_NO:3YG
journal	eX:;9EF
journey	O;@WW6N
journée	N<CA9Nd
jouw	BQfG?F:
joven	:oD@=A3
jubilación	3YF_5?T
judge	]@KFDKW
judgment	IRJE_@N
judith	Y?>T:GT
judo	_^@A<G:
judo club	]]@C@H;
juev	UHUNC8U
juev de	OL[:K:U
juf	SC?F=E_
juillet	YUZG5>N
juillet .	VN[:@CO
juillet ⏎	MLYJ=HY
juin	9So5=7X
juin .	;CmDVG>
juin et	OMgLCL0
juin ⏎	PaNJ;C?
jul	aE>?C7^
jul ¤	zFHB,D9
jule	PFX<PCU
juli .	9MV[IIQ
julie	dEHBBMS
julio	OHM=ODa
julio de	WOLG<IX
julián	PIOC=La
jullie	ITI@L?[
july	VNDQ03f
july .	[/U[C5U
july at	GYKY@LN
july to	]7GX=?L
july ¤	bCL=SG@
july ⏎	MV=@?;f
jun	RdBA14V
jun rs	a=J[=F7
june	>J]?@Fh
june .	OIS6PPQ
june ;	Q>CLODa
june and	G6vN1IH
june to	?VGFaIS
june ¤	M8DVQW@
june ⏎	;cC5<Aj
juni	SMZ8=SM
juni .	87tP8X=
juni und	FU]GRJ=
juni ⏎	LaK:FNL
junio	FUaJE>L
junio de	:]Z9BAJ
junior	lSK?@C>
junior ⏎	_X@@>DH
juniper	QCH>IBc
juniper court	S?JC?N_
junta	n8>7R@G
junta del	S?FEZGQ
juridique	N=TH]MD
juror	3AK]?Cd
jury	0IB_38j
jury service	:9FU8Ak
jury summon	@BJJLFd
jusqu'au	<Db4?[c
jusqu'au .	MEXT>OK
jusqu'au :	E]RKUE<
jusqu'au avril	MbR>9RB
jusqu'au décembre	IDT:4c?
jusqu'au er	N8TJ]@6
jusqu'au février	:KaV@IU
jusqu'au inclu	aE]I>MC
jusqu'au janvier	[NO/7ZR
jusqu'au juin	=Jo;6:[
jusqu'au mai	DUJK?Ja
jusqu'au mars	;Ic35MX
jusqu'au pour	[HG4@Da
jusqu'au ⏎	O@I4SN]
jusqu'à	GH]>5e;
just	<[S<gS;
just a	GiNK>C:
just after	?<Q<lG:
just to	O]O@M=G
just ¤	<@FAFh?
justice	WLC>[GF
juzgado	^8;5TCR
juzgado de	T>A=ZIN
jährlich	:8cCDCQ
jährlich .	CHgMHN6
jänner	_HNN<JM
jänner .	j?K67FR
jänner bis	H@D:@Ce
jänner uhr	9RZD?FV
jänner ⏎	UX2SCIL
jörg	UW@Z4AK
k	Xa0LB;Q
k .	P]:T?6Q
k qz	TAM=?I^
k ⏎	T]C]1R>
k:after	ZgR;EJ<
k:after already	?bHJGGF
k:after amount	UXCR4W7
k:after bill	p=BR3IK
k:after by	SR<4F8^
k:after cancel	aJFC:YQ
k:after closed	8G7BA]a
k:after contract	U9bNIOE
k:after cut	Qg>HDE7
k:after dated	Y]U6%OF
k:after day	G[G=]@J
k:after debit	FBZDbHD
k:after deliver	L:_YEKM
k:after dunning	gBFKFME
k:after ends	Ya@EDSF
k:after from	;IZG<^N
k:after goeson	XRaC?A/
k:after if	QMK93T]
k:after itself	8AqFXI<
k:after lateby	]8UH7XR
k:after leave	=l5JYL=
k:after money	j7ZFPA(
k:after month	NK]^*;H
k:after must	>JaJTDV
k:after new	=a[Y.W1
k:after not	Gt?3H;@
k:after owed	g5V>QF,
k:after pay	O>PaE9O
k:after please	5U[DDGa
k:after price	?AZ>LBa
k:after received	_?M9OKH
k:after refund	LUUG@DX
k:after renew	A=TH;F]
k:after rent	;JQJEMa
k:after send	HDHSZ?S
k:after starts	aTLI@V8
k:after subscri	IL^GF?Q
k:after tell	a]C>1CM
k:after visit	;aT?W@8
k:after we	X[N)MS@
k:after year	CImC=V?
k:after you	?gYVG>6
k:already after	S7kG?I>
k:already amount	WJIJV9G
k:already before	aUZ>4U8
k:already bill	U>BBXG[
k:already by	BEYQ)OZ
k:already can	SWKG@JR
k:already cancel	c5aA=H9
k:already closed	;7X?:^X
k:already contract	M^MIPK=
k:already dated	V<ME8Ja
k:already day	NVL6C<]
k:already debit	?OW>QJY
k:already dunning	R@P?WHP
k:already ends	SZUF0GJ
k:already from	YMKK9ON
k:already goeson	EBaLJJJ
k:already lateby	U7Y?SEN
k:already money	cJ/L=:Z
k:already month	1Vc[#M4
k:already must	I@JLGKc
k:already new	=NACZPZ
k:already not	WI8I[NR
k:already owed	LDGH^Z<
k:already paid	jF2U@8C
k:already pay	F1DGTUZ
k:already period	CF;JaNR
k:already permit	VK?LGH]
k:already please	gCGE:KK
k:already premium	IYO@=BU
k:already price	OJ=EOWX
k:already renew	@GYOPVP
k:already rent	@bUI@OC
k:already send	^PML,?S
k:already subscri	1QPEGW[
k:already we	N4PWV:W
k:already week	B@^JCMZ
k:already year	8:tJ"XH
k:already you	6VKBXI[
k:amount	i:?JiDF
k:amount after	gPF=<AK
k:amount already	J8C8.=m
k:amount before	j0QQ%S@
k:amount bill	J<PWDEa
k:amount by	~4<B954
k:amount can	=OEFZZA
k:amount closed	?CXF_LF
k:amount dated	O2LSYHO
k:amount day	T8:WP?R
k:amount debit	8.M;s>N
k:amount deliver	CC@8c=S
k:amount dunning	PGS^9KA
k:amount ends	a[3>J4F
k:amount form	K?J9^FM
k:amount from	HJ:Jk74
k:amount goeson	8X<F;Eg
k:amount if	fXOF<?/
k:amount instalment	M[?UZB4
k:amount insurance	5^TQIAV
k:amount itself	AFJ@dNK
k:amount lateby	k2;X<EE
k:amount money	aA?6dJR
k:amount month	;Y_A>CU
k:amount must	gKJ;QG:
k:amount new	5:S7jFT
k:amount not	e)/WN]0
k:amount notice	EXE;WXI
k:amount owed	b<CXQ@6
k:amount paid	9HM>l:K
k:amount pay	mB=F>BT
k:amount period	D[ZK[N4
k:amount permit	7[DC]HI
k:amount please	nFGHBF2
k:amount premium	:QB4VHe
k:amount price	XDFE@TV
k:amount received	=3C)z<+
k:amount refund	%<JwBE2
k:amount rent	#4L4fDh
k:amount send	g6K=SDN
k:amount starts	5CCQ4Dk
k:amount subscri	WSNB<JT
k:amount tell	K5FWUCS
k:amount thanks	QHNG^K;
k:amount valid	N3[C:aU
k:amount we	s1A,]Q"
k:amount within	X@Da:IK
k:amount year	a[7G:TE
k:amount you	;K3wVM-
k:apply	@VKJFJ^
k:apply after	RjGQ:G/
k:apply amount	UHL;aI?
k:apply before	9R?<8aa
k:apply by	aRQ8)RA
k:apply cancel	52cC[XB
k:apply dated	>KHRXHT
k:apply day	?ROZ>UP
k:apply from	T9H>TYX
k:apply guarantee	WOKJ;FW
k:apply money	[5E^;VI
k:apply new	MdU@3=B
k:apply not	CLGC4Xa
k:apply notice	^?HA;LV
k:apply owed	QNKG<WY
k:apply pay	H5@NPCa
k:apply period	VDXSHM@
k:apply permit	W;BCAKd
k:apply premium	N2FcD:U
k:apply price	>aGNILa
k:apply refund	@AHXWLQ
k:apply rent	aQ[G9KD
k:apply send	<9Y=[^M
k:apply subscri	K_@@:CT
k:apply tell	BcFZ7<M
k:apply week	BST[>EM
k:apply year	fWA<:@P
k:before	YKY?:WL
k:before after	Q75a7Od
k:before already	T7aa>F8
k:before amount	ULSIWB3
k:before by	EP@0=f[
k:before can	R;I64]Y
k:before cancel	:"R?b>^
k:before closed	C@C;8Vc
k:before contract	APbGFJ@
k:before cut	cFKK?SI
k:before dated	@nNM7S0
k:before day	JmJIOH4
k:before debit	TZa9-GS
k:before deliver	OIV?D]D
k:before discount	cMJDAQF
k:before dunning	R;QDPFZ
k:before ends	COmFP:B
k:before form	c@PJCGI
k:before free	T7PC:WV
k:before from	DBJ?[WS
k:before goeson	CEgXNA3
k:before if	TUZQKF8
k:before instalment	PFRL_B4
k:before insurance	O1cT8YS
k:before itself	MXH??LZ
k:before lateby	@gY@I<+
k:before money	U>U?/nD
k:before month	UcG5BY5
k:before must	Q]OIQE?
k:before not	MQLJWa+
k:before owed	-FRLkFV
k:before paid	T[6]<@;
k:before pay	D=DAWeP
k:before period	a?aJAL:
k:before price	C?fH9SQ
k:before received	L8X@UEV
k:before renew	2OoBSA(
k:before send	NOL98ZP
k:before starts	a9WCVP2
k:before subscri	K1^@9ZQ
k:before tell	DQ[G?_@
k:before thanks	A[CDW;V
k:before unless	LQb>>??
k:before valid	>OOI^BL
k:before want	kOD=4B4
k:before we	a=UCASJ
k:before within	E=PCSTY
k:before year	OJp>'K?
k:before you	K?c?aFG
k:bill	h7E@r=>
k:bill after	KDMCaMH
k:bill amount	OL@cO9>
k:bill before	G9=>h?P
k:bill born	aDJBSJ8
k:bill by	a&VOZ:>
k:bill can	FDSBDIe
k:bill cancel	/<CJvC8
k:bill closed	ZW=QDH<
k:bill cut	^HDF;GX
k:bill dated	cE@:DQY
k:bill day	h4aJCE-
k:bill debit	rDT?8LK
k:bill deliver	U;L]O86
k:bill discount	THL>XF=
k:bill ends	H6B%qHG
k:bill form	[@OLSKB
k:bill from	[OS&^4-
k:bill goeson	JB@?eF1
k:bill if	aFNQTC.
k:bill instalment	[7INBQT
k:bill insurance	EIJaOD5
k:bill lateby	]5B2V>N
k:bill money	mA=%d66
k:bill month	PNS;UJM
k:bill new	b?E@NFU
k:bill owed	HF9%s;-
k:bill paid	;JQHlD2
k:bill pay	O8A:g5J
k:bill period	]B:LO@S
k:bill permit	BaTGKA8
k:bill please	dGFR9HT
k:bill premium	I;KVZG>
k:bill price	C9K?aGU
k:bill received	A6QRRGU
k:bill refund	9BJhFH?
k:bill renew	KVc@7H9
k:bill rent	OMO9IF]
k:bill send	L=Qa7GX
k:bill subscri	^4HHDFY
k:bill want	VaI>K?E
k:bill we	UHCIK=^
k:bill year	a6V9EFQ
k:bill you	b6K=ZBF
k:born	La;D"@j
k:born amount	HAKS_J:
k:born by	9aG=<AY
k:born can	6:GDQ[c
k:born dated	AYCR<DW
k:born ends	6pI@<E0
k:born money	hGM4D=P
k:born month	?;K]Ea=
k:born not	JCI?CAd
k:born period	bHJC@LK
k:born permit	VIJB=C]
k:born starts	PaHTBI=
k:born tell	J;KIKNe
k:born valid	DkSED9/
k:born visit	Z^GT6AC
k:born we	:WG:>@c
k:born you	F6DS5Np
k:by	RQTI8YS
k:by after	NSnE87@
k:by already	DSQO@RO
k:by amount	]SF'RDJ
k:by apply	>I[6.O[
k:by before	G?^V&UR
k:by bill	a;M7TB6
k:by can	UYFN9=R
k:by cancel	7/l?fG1
k:by closed	@QH5?Ta
k:by contract	a;p?XB*
k:by cut	V;D?/Ph
k:by debit	B1O=c:b
k:by deliver	47<<WpF
k:by discount	Z2H:LaH
k:by ends	dOO3DKF
k:by form	]O<M&LT
k:by free	MT?14dO
k:by from	MSBT#Y[
k:by goeson	K9gY/]4
k:by guarantee	<aD:a:L
k:by if	]DZ@7?X
k:by instalment	sCI5/Y8
k:by insurance	cUS6P28
k:by itself	KIT3^@P
k:by lateby	TH>a7ZM
k:by leave	THRC6RT
k:by money	jE78KLM
k:by month	d(^LK_3
k:by must	aW?I/8Q
k:by new	PMUI-Ka
k:by not	ZSWHGP@
k:by notice	BF^GQ<Q
k:by offer	CXE>@WV
k:by owed	?RG/qN:
k:by paid	TFDV^+8
k:by pay	g4@a"aF
k:by period	VKaFIE5
k:by permit	:;_OfAB
k:by please	Y29CMLa
k:by premium	IaZG<P<
k:by price	1EEHCZn
k:by received	1=YZ]XF
k:by refund	rWD4%RG
k:by renew	J_a9N-"
k:by rent	^Ia>A?L
k:by send	a,M>Y2a
k:by starts	b=aH+FQ
k:by subscri	PG]R@6V
k:by tell	MDZM<B^
k:by thanks	d+@%XO7
k:by unless	i9T:3[9
k:by valid	MPhK@BI
k:by visit	aGUB3SI
k:by want	UaX99;3
k:by we	T:DLHZ[
k:by week	BN^@QFQ
k:by within	ISO^>F>
k:by year	JGc2MDU
k:can	VWK==La
k:can after	BWG2LNY
k:can already	a;SV7X>
k:can amount	ONMM4F^
k:can apply	SS:X3WI
k:can before	]JI9[8M
k:can bill	ACP<DLe
k:can cancel	<1e=H;c
k:can closed	2MhCW[5
k:can confirm	U>KVCLY
k:can contract	ONXK=JQ
k:can cut	_RELOM@
k:can day	7*Va>=b
k:can debit	jeJ@2C2
k:can dunning	PCOG?Ia
k:can ends	HTVF1EY
k:can form	UJC<^V@
k:can from	2RbZ0KN
k:can goeson	TYJ<R<M
k:can guarantee	[DBF=C]
k:can if	^QU4-:T
k:can itself	IB^L7CX
k:can lateby	E=V>RF[
k:can leave	>9i8SJQ
k:can money	R=J_POC
k:can must	?DI=<^X
k:can new	MaIDOQ@
k:can not	dc<?"=Z
k:can owed	6iN7^G6
k:can paid	a9_X=I@
k:can pay	{:6;AEC
k:can permit	^aAM@L>
k:can please	XWNTL<A
k:can premium	aFG74Ba
k:can price	hBJ:'_K
k:can received	9OJaG]G
k:can refund	>EaYCNT
k:can renew	>w*7D@U
k:can rent	:TgFDLB
k:can send	IUL,Y3V
k:can starts	HBK>@dJ
k:can subscri	=OWH[IL
k:can tell	<8VWH=c
k:can trial	CkFCEB?
k:can visit	.a_APAF
k:can want	KZ>JXLR
k:can we	Za7F@7X
k:can week	8fLE?:F
k:can within	V6QLPFX
k:can year	JEZWO>Q
k:can you	YO@/NQ[
k:cancel	8/|>n7I
k:cancel after	:7IKWHc
k:cancel already	FR<EFHb
k:cancel amount	0^?;iC6
k:cancel apply	>9fI]F8
k:cancel before	4Lo89-U
k:cancel bill	"?LX|E0
k:cancel by	""~@E"R
k:cancel can	Y>i6%7S
k:cancel confirm	;25@gES
k:cancel dated	>=TCdLQ
k:cancel day	T%j>TW=
k:cancel ends	B+T4^aN
k:cancel form	Q@NJaMD
k:cancel free	V4J83/j
k:cancel from	[PCQa;(
k:cancel goeson	D'kD[C4
k:cancel if	Z^EEJJ7
k:cancel insurance	g=IX9J@
k:cancel lateby	K&z>=DB
k:cancel money	CLR;gT.
k:cancel month	D58EdLi
k:cancel must	=RhCPC&
k:cancel new	QYVDLJ1
k:cancel not	,c<Jd<]
k:cancel notice	XKL@?CT
k:cancel owed	MFQAaI;
k:cancel pay	6UKGjM>
k:cancel please	HQ4VaIM
k:cancel premium	GFbQTA2
k:cancel received	UXG=WC1
k:cancel refund	1@AeZH;
k:cancel renew	1F~D5H&
k:cancel rent	VSU:MI4
k:cancel send	DOQZVI2
k:cancel subscri	8CUEUGU
k:cancel tell	4E{EXE/
k:cancel unless	MAbMIF<
k:cancel we	_g>6T71
k:cancel within	H=WEa>E
k:cancel year	M;ba7E:
k:cancel you	a9NKg;9
k:closed	N<J27ch
k:closed already	R4>CaA[
k:closed amount	ZQ@6;:a
k:closed before	>JIBaAT
k:closed by	D&[4C>m
k:closed can	S9ED7?g
k:closed day	_>^0HBL
k:closed form	L?MJFGc
k:closed free	F>JKKG_
k:closed from	FCR90Ta
k:closed goeson	ZJKKJa>
k:closed instalment	VVO@BV7
k:closed insurance	?@]JRLX
k:closed lateby	a4XG>IN
k:closed money	i/=LG8N
k:closed new	EVXYM=F
k:closed not	Y8MAV@O
k:closed pay	NHEA>e;
k:closed please	Q=_MGYC
k:closed renew	IYJH>VJ
k:closed year	=V9=QTY
k:closed you	I[KGY?H
k:confirm	"A6IgDq
k:confirm by	0UH=4Uf
k:confirm dated	9JHU0Fe
k:confirm money	IJA%fNM
k:confirm received	6R=@aKR
k:confirm tell	H@VLINa
k:confirm you	"PGCgPQ
k:contract	?kc;C;N
k:contract after	8[UJRH5
k:contract amount	K<BKUFZ
k:contract bill	U>SAFN[
k:contract by	0QW>V9Q
k:contract can	P-QI@H]
k:contract cancel	sC8PQC2
k:contract closed	GScLDIG
k:contract dated	3Tk:8FH
k:contract day	WYQH@KG
k:contract debit	f@PG@MF
k:contract dunning	EHoNKN4
k:contract ends	=cb7OA9
k:contract form	VHK@I>W
k:contract from	=aH=>BX
k:contract goeson	=Xf?=DC
k:contract if	Y@Y=KDM
k:contract instalment	UIL@ZH@
k:contract insurance	>a[I7L>
k:contract itself	HR]ELH<
k:contract lateby	5^aAHDL
k:contract leave	Ma:KSB1
k:contract money	NdOD@0C
k:contract month	HMhKPK5
k:contract new	2aiF7I,
k:contract not	)d9@ZCb
k:contract pay	[E1_Q5*
k:contract period	OcXK8J1
k:contract please	Fa6FaE2
k:contract premium	BUF^@KB
k:contract price	cMaD<9.
k:contract renew	F<lH+AS
k:contract rent	6rG<4E@
k:contract send	W6@aHC7
k:contract starts	-h)A3Bt
k:contract subscri	:YPKDIS
k:contract tell	2KbGMHP
k:contract valid	@FaHCIW
k:contract visit	c;NE?GR
k:contract we	PVWKZC'
k:contract within	^T<LXLE
k:contract year	NVYI<LI
k:contract you	GaF:_B=
k:cut	o3:8IQ_
k:cut after	>CUFTI^
k:cut already	>>KT>Kf
k:cut by	G/U6_:[
k:cut day	e=O:OAE
k:cut debit	UDGB_H=
k:cut ends	NACGCaF
k:cut from	gKRB+CS
k:cut if	_N?ETIJ
k:cut money	^>H<ZM)
k:cut month	:Gc^BMB
k:cut not	n?6BGGI
k:cut notice	hJMF:H?
k:cut owed	gFCZ7K=
k:cut pay	a@FE<YN
k:cut tell	STPE?KT
k:cut we	b6BKDQT
k:cut year	F<XZZB<
k:cut you	gE0>>U]
k:dated after	QeHA7EG
k:dated already	IORH>K]
k:dated amount	SNAJW@M
k:dated apply	?SDA;[[
k:dated before	;KF?C>h
k:dated bill	LRGUE?Y
k:dated born	;^EG:Ia
k:dated by	ZP6.P5R
k:dated can	BIJ-OPb
k:dated cancel	E=TUQVR
k:dated closed	_AJH?HO
k:dated day	KSPK>KZ
k:dated deliver	UJF:5Dg
k:dated dunning	YZKSAN<
k:dated ends	Vw@A+T4
k:dated form	JEU?Va@
k:dated from	?NPYMWI
k:dated goeson	cQTA<K@
k:dated if	TZC^,GH
k:dated instalment	WI?GEWV
k:dated lateby	iSV2=@B
k:dated leave	J>]G@L^
k:dated money	?AEGeQO
k:dated month	S6fTQF4
k:dated must	DaDJKJG
k:dated new	Ha.cK74
k:dated not	XL<>_AH
k:dated notice	I1E6LFl
k:dated owed	y5@ME?,
k:dated paid	AAJaWJ4
k:dated pay	X3A[V:8
k:dated period	TMH?VJU
k:dated permit	F>ZGGIh
k:dated please	IVH37<d
k:dated premium	L_@NE>J
k:dated price	<XWDPDO
k:dated received	Y5G4ZHS
k:dated refund	EJE=Q=d
k:dated renew	3faO?K(
k:dated rent	EL:=WI_
k:dated send	a;ELBBT
k:dated starts	NM[?KCP
k:dated subscri	cGIE8BY
k:dated tell	@VNUVAJ
k:dated thanks	M:RA^KF
k:dated valid	<rCB:U1
k:dated visit	aQVQD>A
k:dated want	a]MA>F@
k:dated we	%;SYVBl
k:dated week	8ALZWAX
k:dated year	XNP7GEZ
k:dated you	DFFUiIB
k:day	QQQG?RW
k:day already	h,Y@7FP
k:day amount	b?=T3TF
k:day apply	P:VEXEI
k:day before	BDrJLE=
k:day bill	UVH?PHL
k:day by	CGZaFFJ
k:day can	9EMOX@b
k:day cancel	E:d@N:S
k:day contract	VIaMCMC
k:day cut	_CTKKD>
k:day dated	GaM@J@Q
k:day debit	PIR=,3d
k:day deliver	OaD7:DO
k:day dunning	]@GD>Ia
k:day ends	OF?SH^=
k:day free	>;JF]MW
k:day from	[GLO;^A
k:day goeson	9IOECS]
k:day guarantee	_SCC9^?
k:day if	HRU;BHa
k:day insurance	OY;?QDO
k:day lateby	FbA5E,a
k:day leave	^Y9@<DW
k:day money	ZIGVDW5
k:day month	PK4Ua9I
k:day must	7_NGQET
k:day not	@UcE+]N
k:day notice	Q<JTHIb
k:day owed	aIN<7AR
k:day pay	x9N>D<7
k:day period	FCa]FO@
k:day permit	=[EFDEU
k:day please	VRPU5@N
k:day premium	e<^G=?8
k:day price	]FM?QT3
k:day received	PM5?_HN
k:day renew	MObI@D9
k:day rent	RWMHSK;
k:day send	V=OM>NX
k:day starts	O=WLEUV
k:day subscri	OXJE<IY
k:day thanks	]QP?KJB
k:day unless	L9]LWZ>
k:day valid	CL?FEDa
k:day visit	?aKCWVD
k:day want	;bBHFJV
k:day we	?EQIXIY
k:day week	PbF@SCA
k:day within	JEaF@HR
k:day year	QQaM<FB
k:day you	A]URP<J
k:debit	GZP9lCD
k:debit after	SUR?VF5
k:debit already	ORaV<DO
k:debit amount	J;>,WKb
k:debit apply	GV?>7YX
k:debit before	POJKBd3
k:debit bill	ZB7:RDV
k:debit by	EM<a1_T
k:debit can	KRJH[9J
k:debit cancel	dBX0C7I
k:debit closed	F?DHcGD
k:debit contract	>?IGdM>
k:debit cut	XYK>E[0
k:debit dated	d1E3P@b
k:debit day	;]Z<QTF
k:debit deliver	KED_N?Q
k:debit ends	4lP0UH>
k:debit form	X]9GOG?
k:debit free	[Z9BM6F
k:debit from	UdG+]>:
k:debit goeson	>SAI3Ch
k:debit if	7DqKM5W
k:debit itself	R+P:eF=
k:debit lateby	SaIJQ@'
k:debit leave	M_DTR7,
k:debit money	WPh/U88
k:debit month	TEaBIA=
k:debit must	>ZP:9_6
k:debit new	NEc6Q?P
k:debit not	eaL4GG=
k:debit notice	a:CCUBC
k:debit owed	;6@Te;U
k:debit paid	Ha9N]C1
k:debit pay	V=@@ZQK
k:debit please	t<DN,?E
k:debit premium	ILA@^W?
k:debit price	RFVG@Ka
k:debit refund	XBQ=:J]
k:debit renew	4GYE5B_
k:debit send	U'GDWEZ
k:debit subscri	J[^>?7N
k:debit tell	W5dMTIL
k:debit thanks	K4<XIFd
k:debit unless	?@R^@DU
k:debit valid	6~3>P%9
k:debit want	B;bKSFA
k:debit we	b>XMJL6
k:debit week	ZcB<8D=
k:debit year	XUY8O<A
k:debit you	KGP7q=C
k:deliver	I7>p6]K
k:deliver already	SGHb?;;
k:deliver amount	fJJ=C:T
k:deliver before	E?@^BPN
k:deliver bill	<ZISX5S
k:deliver by	>J?aWa>
k:deliver can	GP@1eBI
k:deliver dated	QREK,;a
k:deliver day	lZ=H3KB
k:deliver ends	IOK?Da@
k:deliver from	QIaH6^6
k:deliver guarantee	>LSVLFU
k:deliver money	j:S,LT#
k:deliver month	7Ta?;@U
k:deliver new	]ZI>>E=
k:deliver not	JOKXEY@
k:deliver owed	]:VN1YG
k:deliver paid	?LHaU:/
k:deliver pay	g9BCMN.
k:deliver please	8>F[6B_
k:deliver received	A>F^K?L
k:deliver tell	J@M_CJE
k:deliver we	H0YXDUP
k:deliver within	[E[I@LB
k:deliver year	9AYd:?G
k:deliver you	4J5k2L]
k:discount	=G;@UnQ
k:discount already	VZ8@[;5
k:discount amount	7CJ=Z?a
k:discount bill	H>PWULV
k:discount by	SKHLVQ4
k:discount day	LGUa;QR
k:discount debit	9QBBcW;
k:discount from	Ac>=Z;T
k:discount if	]?WCCWH
k:discount money	<F<?ShT
k:discount not	ZM<F=XV
k:discount pay	mCH?/<=
k:discount we	@ATCfN>
k:discount week	9?XMTa;
k:discount you	(NUOQSb
k:dunning	g7EC^@C
k:dunning apply	>CIWFCc
k:dunning by	PPfRL?0
k:dunning can	gJO?8AI
k:dunning contract	C>GEVNb
k:dunning from	BILUEJa
k:dunning if	_C<GGLY
k:dunning insurance	gI@JMI<
k:dunning money	a1SEW39
k:dunning new	:ZCFQFR
k:dunning not	[SLFL;J
k:dunning notice	H8B</ab
k:dunning owed	lHEU7M?
k:dunning pay	THGQVD/
k:dunning price	S@DCcI5
k:dunning tell	H=@KaCY
k:dunning we	PB2Nf=8
k:ends	O~M8EM1
k:ends after	CZr>.:"
k:ends already	JWL=C=a
k:ends amount	O37TcEG
k:ends apply	Ea?VHE<
k:ends before	DSNNR9N
k:ends bill	W6U@YA;
k:ends by	3YZKK,V
k:ends can	VaH?:MC
k:ends cancel	BDLBgO>
k:ends closed	XQCI9UQ
k:ends contract	2RhAFB7
k:ends cut	[;VMHNX
k:ends dated	AfF6VX:
k:ends day	NqKPF@"
k:ends debit	NK[5_76
k:ends deliver	_HD;CTT
k:ends form	?qEDGG5
k:ends free	<[RHBHT
k:ends from	YLV.MKM
k:ends goeson	PNb:I9E
k:ends guarantee	?[@ZCGC
k:ends if	b3iCRQ%
k:ends instalment	QHG2QDa
k:ends insurance	ZXGFMR1
k:ends itself	0]X<?[D
k:ends lateby	[G[IH>F
k:ends leave	iO:=9K9
k:ends money	a]8M9D?
k:ends month	cX?R@67
k:ends must	=QR?C@_
k:ends new	]&iDH:Z
k:ends not	<mCFTG>
k:ends notice	J2iMBMP
k:ends owed	ZH;WC>W
k:ends paid	=2<Dq=6
k:ends pay	I-8Ds>2
k:ends permit	FbOE6BK
k:ends please	i_.109L
k:ends premium	BaN;J?I
k:ends price	-fRIUB<
k:ends received	-=J^[ED
k:ends renew	LUa;%:J
k:ends rent	Pc?<1Ba
k:ends send	AE^YE@R
k:ends starts	A1][DaN
k:ends subscri	;VcLGM9
k:ends tell	>El:cT"
k:ends thanks	qJA<3?9
k:ends unless	^KPKCK@
k:ends valid	>]HG@NN
k:ends visit	VZYCEM7
k:ends want	aW2JFC[
k:ends week	MFP9]TL
k:ends within	H^FZ@H:
k:ends year	3QoQAQC
k:ends you	KYP)a9N
k:form	<EGI?al
k:form already	J[C_8M<
k:form amount	SD>OSDV
k:form before	-A9VKa]
k:form bill	_>LCKHD
k:form by	"0KS"d~
k:form dated	AXC@TKV
k:form ends	@NBE@c=
k:form from	GN6P8Md
k:form if	VMSV:?I
k:form lateby	@DEDYa>
k:form money	tKM+?I4
k:form month	<XNXKEL
k:form must	IDUC?D_
k:form new	3hF:LEa
k:form not	MJ8CDWb
k:form owed	R:PEI<[
k:form paid	VUHKZB6
k:form pay	ZHG=V:V
k:form permit	Ye@LGM9
k:form premium	fBSD>B;
k:form price	H=DJI[Z
k:form renew	>_LFDKS
k:form rent	aJ]E>>C
k:form send	7N;RFCo
k:form starts	>XJHEEU
k:form tell	:aKIEJI
k:form valid	O8VGKaK
k:form we	XXUH<?L
k:form within	^<PAEGP
k:form year	]3XUC@K
k:form you	:UVJQUR
k:free	,GC51|^
k:free already	DX@DFDa
k:free before	BaHI@Z5
k:free by	44MLJ]^
k:free cancel	8758C+q
k:free day	>D[IEPX
k:free debit	@AVX=3a
k:free ends	7Aa[7aE
k:free from	XZV<6EP
k:free if	I:U>EcM
k:free money	Z.QJQ^=
k:free month	AYX<8LJ
k:free not	,d251U]
k:free pay	X@]A?R<
k:free price	W@FLCZR
k:free renew	9Z>ICF[
k:free subscri	]Ma>;EA
k:free tell	;Q=BDg?
k:free trial	;Sc@?K:
k:free we	A8aD?bS
k:free year	aFHLJHL
k:free you	Na/6HUN
k:from	@SCHFWf
k:from after	YKS=E9V
k:from already	NTM/KRV
k:from amount	Q?G3h;<
k:from apply	YGF:Ba>
k:from before	@5c6h:C
k:from bill	iJPQ>E-
k:from by	5Y7X"Qa
k:from can	BCf[0TN
k:from closed	8LKH6Sf
k:from contract	Q/PE6?l
k:from dated	QDP?BBa
k:from day	^[F7<MK
k:from debit	aH@4/^V
k:from deliver	W9[8TPH
k:from ends	6hGQ'NL
k:from free	O7ADgUE
k:from goeson	MUPAK=X
k:from if	SECOR-a
k:from instalment	<UV>cB@
k:from insurance	@SQPRCQ
k:from lateby	QQ>QATP
k:from leave	S[<U?RC
k:from money	;.O?T{G
k:from month	NZDL/TT
k:from must	7R_B=C^
k:from new	:VIX;N^
k:from not	CiQP.LB
k:from owed	<:LVPBd
k:from paid	_XBS6CP
k:from pay	FAGVX0W
k:from period	eJXN@L6
k:from permit	OUHB:UL
k:from please	L<V7B;h
k:from premium	MGJ7b>L
k:from received	g==WKH8
k:from renew	;EZGZ>N
k:from rent	D[L>JEZ
k:from send	TDQ=VTM
k:from subscri	?:hCPSQ
k:from tell	V?U*J]O
k:from unless	V=]KDIU
k:from valid	>iGa31;
k:from visit	DQL?=Qa
k:from want	SZZ;V>?
k:from we	IP>SLJY
k:from week	KQ<LPRU
k:from year	-:a2<Dr
k:from you	JLTE[>Q
k:goeson	0Zx9SK?
k:goeson after	QbJDPC9
k:goeson amount	lFV7:JA
k:goeson before	H1pC]='
k:goeson bill	[I?=aD/
k:goeson by	C^_F>FB
k:goeson can	Na4AAEY
k:goeson cancel	O-ZG[F8
k:goeson closed	<S?E5Od
k:goeson contract	LKcI@L=
k:goeson dunning	eHKKAMK
k:goeson ends	TLYS:PL
k:goeson from	McN406M
k:goeson if	2H[MP_B
k:goeson insurance	=dHXOF<
k:goeson itself	M@OJXGP
k:goeson leave	VP:JYGI
k:goeson money	BS]&VLK
k:goeson month	CIy<H?"
k:goeson new	)FiKT>F
k:goeson not	FVJ:_QC
k:goeson owed	kK<J<KA
k:goeson pay	U>V:FAY
k:goeson period	JCkFCF:
k:goeson please	<QYMLKX
k:goeson premium	C<]MaN5
k:goeson price	XMWJ8BM
k:goeson received	F=^A_D?
k:goeson renew	NcIL?M=
k:goeson rent	V;OL^NC
k:goeson send	6UY:<ST
k:goeson subscri	B9kMHLF
k:goeson tell	FUZAP@B
k:goeson valid	F[OHVH@
k:goeson want	5ZWUBG0
k:goeson we	W_QD(BO
k:goeson within	VaGQ;M>
k:goeson year	WAn9F>:
k:goeson you	CNi:LOH
k:guarantee	6~:8^D,
k:guarantee by	%ac*_IC
k:guarantee cut	cFFKJLJ
k:guarantee debit	LaFH7AM
k:guarantee ends	5b@<O<T
k:guarantee goeson	HdID:D:
k:guarantee insurance	aTGL>IJ
k:guarantee money	>W:^*XT
k:guarantee month	RELIa>E
k:guarantee not	LKUU_V(
k:guarantee pay	e<BA7]@
k:guarantee permit	KlIL?I6
k:guarantee premium	FbNE;KE
k:guarantee starts	NYEBX<<
k:guarantee year	NR?VEJU
k:guarantee you	Fu:<BMB
k:if already	_PM<JCO
k:if amount	p4CR7EF
k:if apply	WMKHPY7
k:if before	cC8DD^=
k:if bill	YNR8OEC
k:if by	h,GU6DX
k:if can	b];1B;R
k:if cancel	YVCUXE(
k:if closed	jB>U<MC
k:if contract	CRfLDN9
k:if cut	G=QIZJV
k:if day	8OP[QBZ
k:if debit	LLH-e>C
k:if deliver	Sa>V7FL
k:if discount	7FN=^I^
k:if ends	T[<LO?T
k:if form	:YF=UYU
k:if from	JIKTa@O
k:if goeson	?TZCQGG
k:if insurance	FO@A[KO
k:if itself	H>dNIOH
k:if lateby	7VbLH@B
k:if leave	PUP@AFU
k:if money	m=VAD=4
k:if month	b7LPLCO
k:if must	U:X9<Ia
k:if new	@bWGQF<
k:if not	ZDeS%RC
k:if owed	]4YMSF.
k:if paid	x5>O%N0
k:if pay	d8IR:8S
k:if permit	:BPEDLg
k:if please	YGLH=HX
k:if premium	lO;B8KI
k:if price	T=_[?E:
k:if received	ZZG+MBP
k:if refund	H:c<aH>
k:if renew	BKh@NBL
k:if rent	DOSXXK<
k:if send	,iCYM^2
k:if subscri	:6aE;]<
k:if tell	ROL;Q;X
k:if visit	A2Sd7RR
k:if want	ElKH=AA
k:if we	PFcIKEH
k:if week	R@bAPEE
k:if within	_SUK?I9
k:if year	JV]IUG6
k:instalment	iGFPWD1
k:instalment amount	A/GEhUG
k:instalment apply	HUcC@GB
k:instalment before	SNJXBT>
k:instalment bill	XPGFaG9
k:instalment by	bEL85=Z
k:instalment can	aQTGUE1
k:instalment contract	R:S8^G<
k:instalment dated	OZU4<FN
k:instalment debit	7[O:aDS
k:instalment ends	V8E9UTL
k:instalment from	/PWNXJZ
k:instalment if	C5aYLQN
k:instalment insurance	OUG6PEW
k:instalment money	s>END?-
k:instalment month	NaV@6DQ
k:instalment new	i6YL<G6
k:instalment not	]C@PXP<
k:instalment notice	f@IXAH5
k:instalment owed	[2K.YFH
k:instalment paid	f6S:RC9
k:instalment pay	b*IZI:3
k:instalment premium	V;HD[W?
k:instalment received	eBIP.JX
k:instalment refund	>@Eh9J@
k:instalment tell	DM>WcC3
k:instalment we	PQI+XZL
k:instalment year	LXL>OKM
k:instalment you	TZYDNH;
k:insurance	GkQKRB:
k:insurance after	Hn<G5F1
k:insurance already	PSC^<P7
k:insurance amount	7YWWbA&
k:insurance before	9ZX?/c0
k:insurance bill	OP=C^CK
k:insurance born	FbEEPH<
k:insurance by	BKh>^??
k:insurance can	F_QX1FJ
k:insurance cancel	dFS@V>"
k:insurance contract	B_aDMG0
k:insurance dated	O[D1UDK
k:insurance day	XJJ[<IE
k:insurance debit	dX:C;TC
k:insurance ends	OL[AO>P
k:insurance form	WPKaCE;
k:insurance from	Ne>3&9W
k:insurance goeson	:VR7V=V
k:insurance guarantee	RaE@:DC
k:insurance if	dDQ3TI1
k:insurance instalment	=1@SaHZ
k:insurance lateby	KgA?7BR
k:insurance leave	Vm<:JC*
k:insurance month	a:bD7G<
k:insurance new	aUJ5<CS
k:insurance not	I[B5eG@
k:insurance notice	D8OYQFY
k:insurance owed	WN>;YKR
k:insurance paid	R4BUUGU
k:insurance pay	^"GK[U.
k:insurance period	FqX36B+
k:insurance permit	;fEC8DS
k:insurance please	aBUHJMD
k:insurance premium	eTL;JE"
k:insurance price	aQ=DTGN
k:insurance received	WPGVQI7
k:insurance refund	a=F[1HQ
k:insurance renew	V>n-47S
k:insurance rent	K[E:YJI
k:insurance send	6<^a]L=
k:insurance starts	5pVD7A,
k:insurance subscri	=QHDJFa
k:insurance tell	SOATPV<
k:insurance thanks	UZ?GXM6
k:insurance valid	BdWA=@7
k:insurance visit	a^NF=E2
k:insurance we	@_JaNJ9
k:insurance year	XKT<P>O
k:insurance you	KUOX@SJ
k:itself	DIu7]@:
k:itself after	B=XCbJ=
k:itself amount	GTVB]L5
k:itself before	K^SIOI6
k:itself bill	aFQM;VE
k:itself by	a<aV-W/
k:itself can	XPFIZJ<
k:itself cancel	@U^C,IO
k:itself debit	OA?8k7F
k:itself from	WCPE[M:
k:itself goeson	H-]FOFX
k:itself if	@OiYFF"
k:itself insurance	[2BYUH;
k:itself lateby	V5a9[F6
k:itself leave	=8mNFJ@
k:itself money	B0mBP5S
k:itself month	F2zK<J>
k:itself new	4IkK>I9
k:itself not	jI-@QCT
k:itself owed	??IEiIC
k:itself period	G@iMJO?
k:itself premium	YDaJ@ME
k:itself renew	2]c;J?;
k:itself tell	>TH[NIH
k:itself we	LWH<J?Y
k:itself year	D-qD9Ia
k:itself you	8@GEaEc
k:lateby	cT]A<EC
k:lateby after	QDN6WUP
k:lateby already	G^FFVK=
k:lateby amount	O77/7<k
k:lateby bill	gE6@LGS
k:lateby by	YYMN>)K
k:lateby can	ZAQFZJ@
k:lateby cancel	1@z59K"
k:lateby closed	U]MJ7KN
k:lateby contract	Oc@D9J>
k:lateby dated	rEF-,4P
k:lateby day	>MgH@a9
k:lateby debit	df0>NG?
k:lateby deliver	7NV8Xb1
k:lateby ends	@EaL^KD
k:lateby from	?>PQaTL
k:lateby goeson	D7a@@Hb
k:lateby guarantee	KeIC;E?
k:lateby instalment	WHB1cB0
k:lateby insurance	V:TH<M^
k:lateby leave	B6aHFKU
k:lateby money	ZKH;W3P
k:lateby new	=ba5TE?
k:lateby not	UVNEE.R
k:lateby owed	aa<>PE+
k:lateby paid	00B5o?]
k:lateby pay	~H3"?C;
k:lateby period	8MIZYNW
k:lateby please	Z;ASRCL
k:lateby premium	J_9=@CS
k:lateby received	ZNK9SF;
k:lateby renew	POhF8I6
k:lateby rent	T[G:[H5
k:lateby send	Q?Na8GH
k:lateby tell	^BL;]?D
k:lateby thanks	a;FHBH^
k:lateby trial	;bNGBCH
k:lateby unless	]@Y@/TH
k:lateby valid	Q_QI=E=
k:lateby visit	Ff?=4=R
k:lateby we	WT^=?T?
k:lateby week	DG]AZ7O
k:lateby year	SWPK?HL
k:lateby you	KQWb@CA
k:leave	Ead=PG;
k:leave after	<aKE[@-
k:leave amount	MVHYQM>
k:leave before	]AaS<A6
k:leave by	_NT-:IM
k:leave can	WNYA8X7
k:leave cancel	O6^L@Y>
k:leave closed	Ja9B=;R
k:leave dated	ANRB<Le
k:leave day	YY6=WBI
k:leave debit	=AEJ]GW
k:leave ends	gO=?1RC
k:leave from	>?8G]aH
k:leave goeson	?UJEXKU
k:leave if	CUR:Z=R
k:leave insurance	[LDGYL?
k:leave itself	Zi(C4R5
k:leave lateby	/Sg6X94
k:leave money	kG25EMC
k:leave month	C7aK^LB
k:leave must	<XaLYN@
k:leave new	Fm2C:DD
k:leave not	HfF4T;<
k:leave owed	XQHEXM<
k:leave pay	l;C<:?O
k:leave permit	@G[H?FX
k:leave please	6S^FDI[
k:leave renew	8:pI:B;
k:leave rent	]T;[BJ:
k:leave send	AAaTB[D
k:leave starts	>4Gd<DY
k:leave tell	N+}>3X"
k:leave we	8>maO7C
k:leave year	[DR;4=[
k:leave you	MmQ.R@8
k:money	l<E[ZV-
k:money after	_NF+H^=
k:money already	BNaOW=H
k:money amount	Y5?LRX[
k:money apply	Q][9U=-
k:money before	[]?J%^7
k:money bill	M>B'pB/
k:money by	y%7A:p0
k:money can	tFHRHL"
k:money cancel	<Gu7TN4
k:money closed	r#06N@E
k:money contract	WaSD@B8
k:money cut	O1>X.fK
k:money dated	f,2OUA1
k:money day	Y#RV1L[
k:money debit	W:_B]K%
k:money deliver	K/E>IeV
k:money discount	;P>LOXV
k:money dunning	S8NRa>C
k:money ends	aM:6TE4
k:money form	H0G-SaU
k:money free	Ja?6P]:
k:money from	d"JWGf0
k:money goeson	V*>E?a[
k:money guarantee	9GE5_La
k:money if	a"fPC^3
k:money instalment	mMS0%Aa
k:money insurance	H<MR]9P
k:money itself	H/ONaOE
k:money lateby	n-)WCH>
k:money leave	K;aIZQA
k:money month	4cYA7RJ
k:money must	~&F1"I"
k:money new	^GWNEJ7
k:money not	~,>47LN
k:money notice	P<ZBXHM
k:money offer	7?4N<p0
k:money owed	~+@CMC"
k:money paid	5_8Ph:K
k:money pay	f9<Z]A2
k:money permit	Y9WBP_/
k:money please	~D@7G94
k:money price	MA9DNs1
k:money received	HS>Og"@
k:money refund	1<>wF0N
k:money renew	MMY>57Q
k:money rent	X.OaU98
k:money send	TN>]%d&
k:money starts	cAVAIY&
k:money subscri	rIT5?F6
k:money tell	b"TSPJ>
k:money thanks	/BM%m1a
k:money unless	E@gAS?<
k:money valid	=K?67x"
k:money visit	VWS0TO4
k:money want	{JK<%-=
k:money we	u46R_L"
k:money week	8GU_TWE
k:money within	]1UMCEQ
k:money year	OSWB=LP
k:money you	a,GrQE*
k:month	=YjLDF@
k:month after	kBWLKD.
k:month amount	^INZ>@G
k:month before	<&hD^GN
k:month bill	X5V1^U0
k:month by	QYb,IX"
k:month can	OHIe>T4
k:month cancel	M&uD>R>
k:month closed	OHbKCIG
k:month contract	MR_=3ON
k:month dated	ESHaQK5
k:month day	LCRZ@V>
k:month debit	A<mKPK1
k:month ends	bV[D<57
k:month form	3QI?MDb
k:month free	VE<CNcJ
k:month from	[>Qa==M
k:month goeson	L=g@[@3
k:month guarantee	VYGC;[8
k:month if	V<w@=>(
k:month instalment	BAd3IWY
k:month insurance	AaYQ7D3
k:month itself	B;kBVC5
k:month lateby	ITQQ>Z;
k:month leave	QfO9?;/
k:month money	PQaJFF@
k:month new	;4QkQG<
k:month not	OJc?JX>
k:month notice	EVN=S>P
k:month owed	K-L-fH]
k:month paid	HT;[=IS
k:month period	=SdMENC
k:month please	dZLL4?3
k:month premium	LMa+ALW
k:month price	FaC==YR
k:month refund	?JKVBYQ
k:month renew	A@NFIFb
k:month rent	9daCJI9
k:month send	_VHR7H@
k:month starts	HHe2@KT
k:month subscri	-[LCWDY
k:month unless	=AjHPG=
k:month valid	]a?J@F=
k:month want	6XVJCY7
k:month week	R;Dc@IO
k:month year	=@k8[U8
k:must	aNV>GSI
k:must amount	j7VV@@8
k:must apply	FiBCIHA
k:must before	ZVF4a0?
k:must bill	RXUA;LQ
k:must by	eXR)5>K
k:must cancel	aGa@9GA
k:must day	JJbINU<
k:must debit	@aTMEIJ
k:must dunning	S@VJDLa
k:must ends	<_I@<a6
k:must form	.G]a2:X
k:must from	F@UD>Ta
k:must if	FQWNL;T
k:must insurance	/_EAT_O
k:must lateby	iEZ55?D
k:must leave	daN@=N8
k:must money	y1%"FVF
k:must month	MAl:C=F
k:must new	?Qa@M@M
k:must not	'G=EmOa
k:must paid	x>UK5F7
k:must pay	s)8O:Y5
k:must please	S^<aC>;
k:must received	OAYW3a5
k:must refund	o=7H4W.
k:must renew	<d1FCGX
k:must send	DAX_Z@B
k:must tell	5@iYQ3T
k:must unless	?>WVAJa
k:must visit	O]LA8EO
k:must we	g<g33EO
k:must within	^2W@GFS
k:must year	aa]419A
k:must you	IaLOBSE
k:new	>SYADNa
k:new after	G>/6,8s
k:new amount	P8:ZR?R
k:new apply	6kET>4L
k:new before	HTQLD]?
k:new bill	KEXPN<W
k:new by	8AE,TNk
k:new can	8Y?4UOV
k:new closed	;G[BEUY
k:new contract	<w2KERQ
k:new dated	aIVD:GL
k:new day	J=XQG>^
k:new debit	BNZ9BMa
k:new deliver	LaSC<=F
k:new ends	QHW5UGP
k:new form	4XW_<GH
k:new free	6XLD<XO
k:new from	6WK_ISE
k:new goeson	ZD]F.PX
k:new guarantee	;ZVIYF?
k:new if	J]N3O5S
k:new instalment	s)NX>0%
k:new insurance	=ON=aQO
k:new lateby	Ua;*K-N
k:new leave	a3Y<4D_
k:new money	^4b49aM
k:new month	8UeAK3X
k:new not	LJQcBe+
k:new owed	"[DP&2h
k:new pay	[%:q>P)
k:new period	W@l8>ED
k:new permit	DjU7B9.
k:new please	F4TMW@[
k:new premium	L?j@a@0
k:new price	L;g>QGJ
k:new renew	QJc@OF.
k:new rent	Bg96R>K
k:new starts	L4[:[UN
k:new subscri	BRQ:SXJ
k:new tell	6aDIXJT
k:new thanks	aCPIYE8
k:new trial	Ca9@>:J
k:new visit	BUP0I7c
k:new want	8XLHI_?
k:new we	&LOCLYf
k:new week	GIXW?KT
k:new year	NDu6GY/
k:new you	Q?^:TKS
k:not after	VcF9:U;
k:not amount	X=FBm35
k:not apply	-MOaZ;U
k:not before	IHaL/0f
k:not bill	>S9VXC[
k:not born	JUEA@?]
k:not by	cMlI)<A
k:not can	T1FQK2l
k:not cancel	C_j<7:D
k:not closed	3a68QjJ
k:not contract	O[QKWQ%
k:not cut	T4JK_BO
k:not dated	MG=;KAf
k:not day	HPWP93[
k:not debit	iJC;;KY
k:not deliver	BI>)[dQ
k:not discount	YQ<CHXO
k:not dunning	D-HGa=f
k:not ends	Td@C*/_
k:not form	L:fO4=c
k:not free	JDH64]Z
k:not from	<JeVI0V
k:not goeson	EnGGUA4
k:not if	I}+^MF5
k:not insurance	gb<<9?G
k:not itself	Y~":'N<
k:not lateby	PSQHI7R
k:not leave	OW]LSD"
k:not money	^+BPEn-
k:not month	a7k;IL?
k:not must	">9gnGY
k:not new	7]aIBKD
k:not notice	RSO:GEQ
k:not offer	6gBF@_>
k:not owed	T?>.jW8
k:not paid	~'23%<8
k:not pay	F77I~L9
k:not permit	JUT9D<W
k:not please	J^ZKK4E
k:not premium	cI+QN?O
k:not price	aBW8>UP
k:not received	e0BUDFY
k:not refund	?bX?a@?
k:not renew	;x56a><
k:not rent	ROSQ)CY
k:not send	9ODObMP
k:not starts	mRF7&BP
k:not subscri	3c[<V@9
k:not tell	YEfA+IX
k:not thanks	VHa?<>P
k:not unless	T=aP0XH
k:not valid	Io=F,a'
k:not want	;#~LOE>
k:not we	j=]O1FJ
k:not week	POFK^:N
k:not within	b>BJ,YP
k:not year	OXO6WV:
k:notice	Q;m@F?Y
k:notice amount	]LL9RMB
k:notice apply	^4?;NOX
k:notice before	Z)[H<E]
k:notice by	8@r?Q6O
k:notice can	OZY=7@O
k:notice cancel	KRW>aJ2
k:notice cut	^FID@La
k:notice dated	]:;@QE]
k:notice day	=7kDWH@
k:notice ends	?<aDY?R
k:notice from	?ISC:Va
k:notice if	XXVFSI,
k:notice instalment	RZTLGN>
k:notice insurance	REF[;KP
k:notice lateby	I.T]H@Z
k:notice leave	F[3GHLX
k:notice money	hPOGE>4
k:notice month	H@h=:AO
k:notice must	3[cHAI1
k:notice not	L;PZS=X
k:notice owed	_8Z=aD'
k:notice pay	^5DM4A]
k:notice period	JQT]AI6
k:notice rent	[*_?5J_
k:notice send	IWM[>HK
k:notice subscri	I@VHELa
k:notice tell	]3Y6WVA
k:notice thanks	Ca<AN?W
k:notice we	Q3WQNLV
k:notice week	C2RHSJd
k:notice you	DZE;]UF
k:offer	"<7=4~8
k:offer by	19PX7m6
k:offer ends	/6U64e[
k:offer from	<=GGG]]
k:offer money	@8<MGf4
k:offer month	BgG<V:9
k:offer not	8S?>BeV
k:offer valid	A4FBJl:
k:offer we	B/;HSeY
k:offer year	BMLD?fB
k:offer you	JOa0EWP
k:owed	f><:a<]
k:owed after	aaB9D>I
k:owed amount	jJDAHJ8
k:owed before	MTZZGB=
k:owed bill	[7?;[E0
k:owed by	XV1EP;K
k:owed can	jX8)=:G
k:owed cancel	GH:?kJ3
k:owed closed	]7IG?B[
k:owed contract	^LOJLN@
k:owed dated	f;DDaC1
k:owed day	RWVX+OG
k:owed debit	OMK8HSZ
k:owed deliver	U?H<7Qb
k:owed ends	G-aLgBA
k:owed free	L<DGNVa
k:owed from	d4;KM0Q
k:owed goeson	I[SEZD1
k:owed guarantee	>;XLeD@
k:owed if	g:5SKa3
k:owed instalment	o;X4IH5
k:owed insurance	O9AC^HT
k:owed lateby	XTEPSF1
k:owed leave	?dQOLK>
k:owed money	x;=EN?4
k:owed month	=7a5aaI
k:owed must	YMHSUG:
k:owed new	Y'Z.dM@
k:owed not	iIB;D=S
k:owed notice	iHKFIF=
k:owed paid	+6F@zCH
k:owed pay	[/<<aS+
k:owed permit	KbPGPJ?
k:owed please	W;@.a?N
k:owed premium	DCA3WPa
k:owed price	@^Y8E:Z
k:owed received	]=DVHA5
k:owed refund	a8?b7>D
k:owed renew	?eJ7T=A
k:owed rent	]4TS6IR
k:owed send	J4Q,aAT
k:owed starts	U5C4TYH
k:owed subscri	Q@S?aI7
k:owed tell	S-HaO7J
k:owed thanks	eCK<JG*
k:owed we	aDH:ZH@
k:owed week	K3fC2Bb
k:owed within	@JH4Yg6
k:owed year	OVS_PB0
k:owed you	C;BkZ4N
k:paid	BJ6h{28
k:paid after	a9@UF?I
k:paid already	Q6a>ZA=
k:paid amount	A?DY^BF
k:paid before	V*8OGOW
k:paid bill	R@W@PLY
k:paid by	bBAC];=
k:paid can	^B[=PBE
k:paid contract	KaMKAM;
k:paid cut	jCJD?FA
k:paid dated	2eNMUI<
k:paid day	YQNGSG4
k:paid debit	+9DWo?J
k:paid ends	>aOaEB6
k:paid form	:ECP^@O
k:paid from	PM<_P6H
k:paid if	MDHH^?R
k:paid instalment	YRC:NCH
k:paid insurance	7XBDOM^
k:paid lateby	NVOMH:Q
k:paid leave	I9F_GDX
k:paid money	VA=IP<]
k:paid month	fM?OMA8
k:paid new	PEJaNE;
k:paid not	XI57h:B
k:paid owed	g:>]6CG
k:paid pay	D@DOc=L
k:paid please	DJF5a>T
k:paid premium	L;>^CEa
k:paid price	fFKEMJ:
k:paid received	HCJ:dG9
k:paid refund	?FNdDMH
k:paid send	W@Ia:I8
k:paid subscri	AY_PL=6
k:paid tell	E8;UaGO
k:paid thanks	BID,nD>
k:paid we	M<2gWM7
k:paid you	JC3ba7;
k:pay	t28biJ0
k:pay after	KD0aNIK
k:pay already	R=HOX;S
k:pay amount	K8<PcSF
k:pay apply	XFCUQ@G
k:pay before	o;03QT"
k:pay bill	Q1BQV=R
k:pay born	ICJY@L[
k:pay by	~29@QL"
k:pay can	w,HQL:"
k:pay cancel	)=i=m6<
k:pay closed	t?C@2FA
k:pay contract	^UKGLH4
k:pay cut	fKQFBJ=
k:pay dated	?&;nGSL
k:pay day	r)CG9CV
k:pay debit	%@Q1~FH
k:pay deliver	O>EQ^:C
k:pay discount	G>B9aX9
k:pay dunning	mAE3MD4
k:pay ends	aT?^G*"
k:pay form	W=SZK=<
k:pay goeson	BT><cSK
k:pay guarantee	W9IURKC
k:pay if	VJ@YUEG
k:pay instalment	zEK?4A?
k:pay insurance	0?9TdcT
k:pay itself	29V@n>X
k:pay lateby	r@5B:N@
k:pay leave	HEOQdK.
k:pay money	f<6UVH>
k:pay month	M:Ci7[B
k:pay must	w6?EI<9
k:pay new	[:G_N:<
k:pay not	XN.KOZI
k:pay notice	YDUV/NP
k:pay owed	Y=HLXS+
k:pay paid	"W@ha?Q
k:pay period	/HKsEH7
k:pay permit	:GLEaIS
k:pay please	m*CGL>?
k:pay premium	UL8C>hE
k:pay price	Q^F?/TQ
k:pay received	FBJDl<8
k:pay refund	QIITRK@
k:pay renew	U:EPV[A
k:pay rent	f246HFa
k:pay send	a;<SF?U
k:pay starts	KGCT[;N
k:pay subscri	bDRLK=1
k:pay tell	Y.KQBNU
k:pay thanks	T<G2ZIM
k:pay unless	[BUHRC@
k:pay valid	j?>E7EG
k:pay we	^/7PXFQ
k:pay week	Y5Hf7N8
k:pay within	g4L=IMI
k:pay year	X<QBJD[
k:pay you	Z9,sEIF
k:period	TJZQL=N
k:period after	>NdQTM?
k:period already	a=9WGGJ
k:period amount	qB:>F>D
k:period bill	I@P9^JS
k:period by	QWMQI>J
k:period can	^EaIAM>
k:period dated	W9Ua3JU
k:period day	KS@JXEL
k:period debit	Q;SFUJO
k:period ends	W2uL6A,
k:period from	a]U41?F
k:period goeson	KaOC<ES
k:period if	C/hPNEO
k:period insurance	CvR?'F-
k:period lateby	S5I>6F^
k:period leave	Q:gGNN@
k:period money	M5-Va4S
k:period month	BInSNJ*
k:period new	LMYCZF9
k:period owed	c:OV<F5
k:period pay	ZZBW6FA
k:period price	SLaHNI7
k:period renew	RQY@?Y6
k:period rent	a9SZ4H;
k:period starts	R:XLMCV
k:period tell	k;HKDJG
k:period we	X:TU7XE
k:period year	K>Y_LMC
k:permit	.~M3>8L
k:permit after	XaDCDE5
k:permit apply	CMIA=Fd
k:permit before	9HYCXLT
k:permit born	OUFD@HT
k:permit by	^eFU",<
k:permit can	Km>JDF0
k:permit cancel	q46[1B5
k:permit closed	?GcK@GY
k:permit day	5gTB5@M
k:permit ends	DwF7D?&
k:permit form	?LMS7@a
k:permit from	IaM1+7V
k:permit goeson	JIdHPJ?
k:permit guarantee	@hOFCE8
k:permit if	:KM<K_Q
k:permit insurance	1XS90Aa
k:permit lateby	AdYDX?+
k:permit leave	=[QA8FU
k:permit money	8@CJc1]
k:permit must	ZE_=@X/
k:permit not	=hK=CIJ
k:permit notice	ThMHDJ3
k:permit owed	-n;FZB?
k:permit paid	5GD:VHc
k:permit pay	S8A;IVb
k:permit period	;R>8LDd
k:permit please	i^BE7C7
k:permit premium	OUL*W7K
k:permit price	<@HHGaX
k:permit renew	b2N?USM
k:permit starts	>bFKYE-
k:permit subscri	8UAa2IK
k:permit tell	7W^B9aP
k:permit thanks	8BMISMb
k:permit trial	Ja=D>:O
k:permit valid	El?AU.@
k:permit visit	C>VJBIc
k:permit we	4TaZ@V:
k:permit week	aLBJNK?
k:permit year	JQU5O<W
k:permit you	UaO@E8H
k:please	qKA=E?a
k:please after	HBHEeDI
k:please amount	c:Q=XG5
k:please apply	7sCHCE.
k:please before	pSED"+H
k:please bill	>PY<RC[
k:please by	k5JD"1e
k:please confirm	:XLZDFW
k:please debit	QRJJ?FW
k:please dunning	^^@KEK=
k:please form	5YGV3<e
k:please from	B<aDHH^
k:please if	I:aU<LX
k:please insurance	UXDC;KT
k:please itself	hJLFBM>
k:please lateby	mOO0@DA
k:please leave	Y899SBe
k:please money	^>7i(AL
k:please new	PfDF2AM
k:please not	)CSV}6H
k:please owed	;GMAlK<
k:please pay	~F>#=C)
k:please permit	L?HZSKM
k:please send	T?LE4Jc
k:please tell	4FOCLMj
k:please visit	_cC@<D5
k:please we	_aPQ=65
k:please week	]MU=9?E
k:please within	lSWS)@*
k:please year	EaJXV@3
k:please you	NLQ?F^R
k:premium	kEE>ZN<
k:premium after	^6CHT[@
k:premium already	2U9=-Td
k:premium amount	A@HJ_BV
k:premium apply	LUUMDY<
k:premium before	S=GU4[G
k:premium bill	Z>E<WC@
k:premium by	IT@aHa.
k:premium dated	M_HISK8
k:premium day	MMMC4Ca
k:premium debit	R@^CaN1
k:premium ends	lB>ND?@
k:premium from	G:cGF@]
k:premium if	Y8Y0JRP
k:premium instalment	VJKC[H=
k:premium insurance	Z+>>^AS
k:premium lateby	dU3;VC7
k:premium money	cOPDOC2
k:premium month	QWFJRV9
k:premium must	a8J2UX/
k:premium new	GPhU/E1
k:premium not	s+5%YQL
k:premium notice	g>HLCLF
k:premium owed	Y-ITa="
k:premium paid	Aq@;F5E
k:premium pay	l3IGKJ=
k:premium period	mPGCH>"
k:premium please	sAX61B0
k:premium received	aSP>CDM
k:premium refund	N=CPc>.
k:premium renew	]KOB9GN
k:premium starts	aKSDCA:
k:premium subscri	[<<FaD.
k:premium tell	YEQ<JYO
k:premium we	H*SZXML
k:premium within	EALHEGa
k:premium year	Y.UB]O>
k:price	FJR7;nW
k:price after	P[KF?X6
k:price amount	e?=X%>D
k:price apply	N]FAT>K
k:price before	O>JF]EJ
k:price by	F;N4:v?
k:price cancel	dCEK6JT
k:price contract	J9]JTFN
k:price ends	6CcB=^K
k:price from	D_fV0:8
k:price goeson	C5SHCDb
k:price guarantee	;ScIIU/
k:price if	aX:;9]N
k:price money	YJa1B0d
k:price month	BWVELZ9
k:price new	AcWK<P3
k:price not	?L9?HSf
k:price offer	C=JHUbA
k:price owed	_?JZDHC
k:price paid	[ALX:HL
k:price premium	_RVHAF;
k:price rent	<QIJbJP
k:price starts	ARQHaX4
k:price tell	a]8@=I[
k:price valid	B>LHH^Q
k:price we	H@^VDaF
k:price year	CUXF=[A
k:price you	NVQ0JJV
k:received	::>Y~=B
k:received after	X?G4:X]
k:received amount	BSAQcA>
k:received before	H.YHbOD
k:received bill	E>[1cFR
k:received can	U>WE@GW
k:received cancel	a?>X@IM
k:received contract	^>AM<O_
k:received dated	T9Z<BKb
k:received day	^R09>PZ
k:received debit	2KZ:c@Z
k:received form	F6AIV?c
k:received from	7A<CsGG
k:received goeson	AQR@OIX
k:received if	=fK8XA4
k:received lateby	?8X;UaQ
k:received money	T(>lMA>
k:received month	VaVB6J7
k:received must	a?LKCLS
k:received new	XCG9CR_
k:received not	R[TRK45
k:received owed	>SDRbE*
k:received paid	<8GQfBO
k:received pay	PCDRW>M
k:received please	ZW@X@D?
k:received premium	aS7;ZC8
k:received rent	E8RXFL_
k:received send	=BFYaN;
k:received subscri	VIFFUI@
k:received tell	S<P,f?U
k:received thanks	]NKOP7"
k:received visit	7[OF_J<
k:received we	F?aVK;Q
k:received within	iQKA@JA
k:received year	TG8ISCX
k:received you	;0@V{FA
k:refund	(F:~ACF
k:refund amount	>8;qP?5
k:refund bill	>bGG^3%
k:refund by	FCAqG1*
k:refund can	V:aR<^7
k:refund dated	C=Jm-I<
k:refund day	@LCZXTP
k:refund debit	W6ITO^1
k:refund from	CaCb7G4
k:refund goeson	A>CBWEa
k:refund if	7TLh7GF
k:refund insurance	CDNY^L=
k:refund itself	X7J_EB.
k:refund lateby	C;Da5O[
k:refund money	"M3{>:S
k:refund not	6QMDa[Q
k:refund notice	5HKiCKS
k:refund owed	X?@R;KW
k:refund pay	I<<jC=@
k:refund premium	U?7T1Z]
k:refund received	5MCS]a7
k:refund send	7?G^ZD?
k:refund subscri	,0LKH<o
k:refund tell	RWLS?IS
k:refund we	a>RaB5+
k:refund within	B^WD=MP
k:refund year	LML^OF3
k:refund you	H;Nz60=
k:renew	4a~5@9Q
k:renew after	CmHK?K7
k:renew already	S@RKDHX
k:renew amount	R>_:LA<
k:renew apply	BW>KBNY
k:renew before	/_aG5O'
k:renew bill	d9TA1K_
k:renew by	IIj4BDN
k:renew can	3r?DO=F
k:renew cancel	^HZ?1K>
k:renew closed	BaTMJDI
k:renew contract	Y[WB<C+
k:renew dated	.bY=@DT
k:renew day	:XaGDEH
k:renew debit	SIaE7G:
k:renew ends	;WSELEL
k:renew form	@R6;^:Y
k:renew free	EiLMEK5
k:renew from	-gU;T94
k:renew goeson	PAbLGNM
k:renew guarantee	GbZJ6J7
k:renew if	OjF;/:R
k:renew insurance	WG[@.GV
k:renew itself	:5~EDAF
k:renew lateby	7.wI;H3
k:renew leave	>FPJ]FL
k:renew money	NPl&J'?
k:renew month	@)rC->W
k:renew new	?LY9P?V
k:renew not	C~5<-=5
k:renew owed	U_GX2G5
k:renew pay	hR;Y+>2
k:renew period	EAiFHK7
k:renew permit	Td=JFL>
k:renew please	YSTD5?B
k:renew premium	NFb9[>(
k:renew price	+@gS-9a
k:renew rent	:GaJ>KV
k:renew send	EaO<8FL
k:renew subscri	U=CD_BO
k:renew unless	>/VAE?g
k:renew visit	aAP@1AU
k:renew want	BMdLKM5
k:renew we	=Fc-T6S
k:renew year	A"tJ=E]
k:renew you	,Zh0W6E
k:rent	_jQ7I7A
k:rent after	E;RUZJR
k:rent already	O^PHBJ?
k:rent amount	_AA4+@k
k:rent apply	hURD=H4
k:rent before	R^NMEA>
k:rent bill	f?[F@L4
k:rent by	IdYN@?%
k:rent can	0mED>FL
k:rent cancel	[d7?MJ5
k:rent contract	D[TE1?O
k:rent dated	AhOCJLG
k:rent day	bGLB9?Y
k:rent dunning	_?<6LGU
k:rent ends	KYZHP;.
k:rent form	KSL<R:U
k:rent from	J]Q9SAF
k:rent goeson	HJZ@W@L
k:rent if	A"wRQJ8
k:rent insurance	=TiK?M9
k:rent lateby	[M=ASKR
k:rent leave	8i4F9J_
k:rent money	WPKB[?5
k:rent month	FQhI+CK
k:rent new	OK9P+Bg
k:rent not	OWOMX??
k:rent notice	Zd<>>E?
k:rent owed	~GH.,BB
k:rent paid	=KTYPKW
k:rent pay	J[L1c<-
k:rent please	WKZ6OEJ
k:rent premium	fAUE>K>
k:rent renew	55vC7DM
k:rent send	;NUBeM=
k:rent starts	;m>9U;@
k:rent tell	@QaHRLB
k:rent want	a;GUFKA
k:rent we	1QMGc:Y
k:rent week	@PGBaHP
k:rent within	NBbOIOF
k:rent year	XLa6SB7
k:rent you	TcW?HA;
k:send	C;ArJMR
k:send after	cOF@<DP
k:send amount	Q6NcDR,
k:send before	@b@:KWR
k:send bill	R>cES@9
k:send by	RSC7B=b
k:send closed	T<O]Da7
k:send dated	WTNZ9V9
k:send day	L5XZSS5
k:send debit	M:^Y@SJ
k:send dunning	Y<JQVGF
k:send ends	DNQVaW7
k:send form	L]JH7TQ
k:send from	ZAHB7V^
k:send if	98=LT>m
k:send lateby	B;Aj2QE
k:send leave	;Ia=XG@
k:send money	X(=l=Z)
k:send month	XDa6;Ec
k:send new	KLdK9HH
k:send not	FV2[21e
k:send owed	69N.j@V
k:send paid	;@EW-Di
k:send pay	S3CPa:1
k:send please	T1W]KDE
k:send premium	W8@[;V<
k:send received	][CZ3@7
k:send refund	A=Kd?HY
k:send rent	>9a_GGA
k:send tell	NJaDOFI
k:send want	MYBFaM<
k:send within	7Q]BP<_
k:send year	ACERN=a
k:send you	A7DnHRO
k:starts	C[>9>Oj
k:starts after	OJOE=E]
k:starts amount	58HDXBi
k:starts by	OA8+O)p
k:starts can	J%GBRXf
k:starts cancel	6MP;46e
k:starts dated	;WFAaH@
k:starts day	[PRT;@G
k:starts debit	JBMEBMa
k:starts ends	1wJ51:I
k:starts from	YV<EASW
k:starts if	PL5@KDk
k:starts insurance	Hj?GDH7
k:starts lateby	EXA:H3]
k:starts leave	<WVJ]A>
k:starts money	TON<4VU
k:starts month	ISb9PA@
k:starts new	7A^J<ZU
k:starts not	TBdFQ1K
k:starts owed	O>SEPH[
k:starts pay	4LC^PC]
k:starts period	i;PS<K8
k:starts please	=8XFBDe
k:starts premium	]P<5@8S
k:starts renew	GA>MFLg
k:starts rent	0XB=I?a
k:starts trial	8I^A9SY
k:starts we	a6CQ09Z
k:starts week	LL?RPWJ
k:starts year	EOJH_Y<
k:starts you	JPM]S_1
k:subscri	E]j@H9E
k:subscri already	>IbIDJ:
k:subscri amount	_KS0D4O
k:subscri apply	89E<lDI
k:subscri before	KY9@N;b
k:subscri bill	A8a=RDT
k:subscri born	<MGbB[@
k:subscri by	R=VBTDV
k:subscri can	F@gG8DQ
k:subscri cancel	cDJ5_M4
k:subscri closed	S_XA,=C
k:subscri dated	EJQGHCc
k:subscri debit	]n:D6A.
k:subscri deliver	9@Q^DKY
k:subscri discount	ZILFCZ?
k:subscri ends	GUMKS9I
k:subscri form	8UbU<G:
k:subscri from	#_]0D2Z
k:subscri goeson	@>pM2BH
k:subscri if	RKX@T?B
k:subscri instalment	IDE?aDS
k:subscri insurance	=kDRP>1
k:subscri itself	97]HSJT
k:subscri lateby	<<p<U=#
k:subscri leave	>cB?SBG
k:subscri money	aaZO/,/
k:subscri month	aVUD8V"
k:subscri must	S:@B>@d
k:subscri new	LVH8WFT
k:subscri not	EqQ0C8@
k:subscri notice	bEWK@KI
k:subscri owed	OUQaI@4
k:subscri paid	YPC+HDU
k:subscri pay	]f@'J68
k:subscri period	<ALUaEE
k:subscri please	Q[aE>I7
k:subscri premium	RNX7TAI
k:subscri price	VD81T^a
k:subscri received	=CRaTNC
k:subscri renew	Q"m1B<Z
k:subscri starts	5TYJZC6
k:subscri tell	aHO1G?U
k:subscri valid	=sJAF7%
k:subscri visit	J^[X;:A
k:subscri we	VQ[8XR:
k:subscri week	V8kICI@
k:subscri year	CSjK:C@
k:subscri you	7OaYN1R
k:tell	7FdIQHa
k:tell after	SKUW=a;
k:tell already	D:DSUB^
k:tell amount	i,H/ESL
k:tell apply	JK]JPY7
k:tell bill	_DBVTC+
k:tell by	"/gOFRq
k:tell can	T8GZb=8
k:tell cancel	X2sCDK0
k:tell closed	4B??bXa
k:tell confirm	>8UAPEd
k:tell contract	DS_[LJ0
k:tell cut	e@HG?KU
k:tell dated	ETYEJ@V
k:tell day	HAgEHBO
k:tell debit	QRW7S<G
k:tell discount	^?DJTS:
k:tell dunning	EA_X>a@
k:tell ends	q>J2E7R
k:tell form	P0VTW@R
k:tell free	>]NIBaA
k:tell from	:Q^HDJY
k:tell goeson	M7URGaH
k:tell if	SSLd9=C
k:tell instalment	UF?CaI?
k:tell insurance	VTNAUK<
k:tell itself	UZTLBK@
k:tell lateby	7@aChC@
k:tell month	IPdE@FD
k:tell must	,;rOK>R
k:tell new	QNQ]JD>
k:tell not	3H_WHKS
k:tell notice	:/mGHH[
k:tell owed	g6^7:BM
k:tell pay	XA="[QY
k:tell period	Z@EQAM[
k:tell permit	=>VEQFg
k:tell please	P1VIXRK
k:tell premium	o=HF;H5
k:tell price	NZV8LLG
k:tell received	KJT9cQ3
k:tell refund	2MJn8I;
k:tell renew	RNhEDB/
k:tell rent	JUSFYI>
k:tell send	^[V0S;&
k:tell starts	=V=GADa
k:tell subscri	1:gRcBB
k:tell thanks	]_HY3>4
k:tell trial	B[FKL_:
k:tell unless	AgMLDJ6
k:tell valid	<bJG@II
k:tell visit	>>FDWPc
k:tell want	VCaJGM>
k:tell we	6KpAQAU
k:tell week	IDc@9?Y
k:tell within	[9aVOE8
k:tell you	NN;PGCf
k:thanks	W;;6n5T
k:thanks before	OU=7P<]
k:thanks by	G8B?KCg
k:thanks from	7AD@nAD
k:thanks money	R1<)f.B
k:thanks new	S:I@P]J
k:thanks not	W4==fC>
k:thanks owed	QcBDII9
k:thanks pay	DGL:iHC
k:thanks tell	8QYTXH=
k:thanks we	1_N.i6?
k:thanks year	3[HVMDP
k:thanks you	N<C<aAa
k:trial	2ap2"VO
k:trial after	P]8F;?Z
k:trial before	=_RDGW9
k:trial by	8]^CCJ;
k:trial dated	FkIKGI9
k:trial ends	;LX@<]C
k:trial free	E=q81N3
k:trial money	Ff=72_(
k:trial new	?jYFCC/
k:trial not	TYG>8SM
k:trial owed	;X6=87W
k:trial permit	CdWOJK:
k:trial premium	RNXEA?O
k:trial we	TOU8S9I
k:trial you	IQa37OQ
k:unless	R9m:9SR
k:unless bill	7VYJbLB
k:unless by	E9^@PFY
k:unless can	B^DT@GV
k:unless cancel	a/<D1Ao
k:unless dunning	dJGJJLC
k:unless goeson	M8c@JY0
k:unless if	K@hVME4
k:unless month	U:fIHJ=
k:unless must	>c?<IES
k:unless not	:XaC>LF
k:unless renew	A9rH<B3
k:unless tell	H.XHXIX
k:unless we	aQa6+0G
k:unless year	aFaGEJ;
k:unless you	E>fE-bI
k:valid	&x>.,cJ
k:valid after	:dTG<Q7
k:valid already	>TRIGZA
k:valid amount	_XJH8??
k:valid by	,}J6Ah"
k:valid from	CjC:@9K
k:valid month	UGFT4QV
k:valid new	FENGEVa
k:valid not	LI9;LR[
k:valid offer	A>G]DZE
k:valid pay	j;JA4FT
k:valid please	EgPMJN6
k:valid renew	>W^JFL?
k:valid we	;_CJaW6
k:valid year	:^MC=?T
k:valid you	Im+N3T?
k:visit	EW?>IPe
k:visit after	WOSI[J9
k:visit already	I;@AWEa
k:visit amount	H9GMaYH
k:visit before	KW:>8YR
k:visit by	REIX3aE
k:visit can	8LFF8Fk
k:visit cancel	AY8X0EY
k:visit closed	a9?LGGa
k:visit contract	?PZJAJQ
k:visit dated	R2>OR?[
k:visit debit	JXFEQ?T
k:visit ends	[R;5EET
k:visit free	9N?FFT[
k:visit from	CQUI=US
k:visit goeson	9=_GO?^
k:visit if	PaX<NO;
k:visit lateby	ZWSB3AM
k:visit leave	W;CKaDL
k:visit money	bII;PR+
k:visit month	I:^MRYJ
k:visit must	<>P;DEj
k:visit new	OO>a0@R
k:visit not	OSR9@TN
k:visit notice	D:hNKLE
k:visit owed	A_V:C@P
k:visit pay	b5GJOMH
k:visit permit	A9_F?I_
k:visit please	4WHA<=g
k:visit premium	V97V5k5
k:visit price	gFN@BJB
k:visit subscri	YaLD>BK
k:visit tell	=RR>OB[
k:visit year	J?RHL]K
k:want	JUuF;A<
k:want before	_HI9EPO
k:want by	rFS(IM0
k:want can	G6STDBe
k:want cancel	@KmEMF*
k:want day	>M8FAKj
k:want ends	E9c=WZ*
k:want from	>UXKFHP
k:want goeson	BuAA6T'
k:want if	Z5>D=Ij
k:want leave	(%~QCD#
k:want money	mQ;TE.,
k:want month	NeK<9F5
k:want new	Ja?FCXO
k:want not	KAlO*:P
k:want pay	]LFTK6+
k:want please	FJV<>Ea
k:want renew	T0tFQ=%
k:want send	;9XHAbM
k:want tell	;_T5NFM
k:want we	WT[OQ=*
k:want week	?VYMEL=
k:want year	2d<S]Z+
k:want you	E]aBDDA
k:we after	]CaL+EQ
k:we already	N.RIm;5
k:we amount	HYUHY7E
k:we apply	Z>B;>?c
k:we before	]Cb-;LS
k:we bill	M"O0jSA
k:we born	=FFDFCg
k:we by	j3d34C^
k:we can	^MR<0aF
k:we cancel	eL8QHGJ
k:we confirm	#TC'tQ:
k:we contract	WeM=@DB
k:we cut	W<>RT:S
k:we dated	GDHR[;V
k:we day	PGRCR?Y
k:we debit	A#S/o=]
k:we deliver	?AWAHRa
k:we discount	gZ?H:PB
k:we dunning	aXAU2T.
k:we ends	^GFa2JH
k:we form	REUJ5XX
k:we free	58L:acO
k:we from	D1a4ZNb
k:we goeson	JDnACN>
k:we guarantee	FJQIbC>
k:we instalment	Ca<6QJT
k:we insurance	5bZ.YU:
k:we itself	Q9SIaJ/
k:we lateby	PPJ9RKU
k:we leave	cU*"MVN
k:we money	e9Q^UG"
k:we month	W<i2OIH
k:we must	i<g8%PH
k:we new	]IG-AT[
k:we not	ceOA=G;
k:we notice	5Da9N:a
k:we offer	XU<0RRM
k:we owed	M9Faf9:
k:we paid	R3M[S7B
k:we pay	8,9~BKJ
k:we period	eEUF?M?
k:we permit	QeCEQF5
k:we please	hCP??KK
k:we premium	Y5;aPBU
k:we price	2ZWCI_O
k:we received	[9A>a9X
k:we refund	I2Dd@TS
k:we renew	-"~E>6a
k:we rent	BPiYBN;
k:we send	<+W|<Q?
k:we starts	MK;L6aX
k:we subscri	OY9RFb?
k:we tell	8HaSFLZ
k:we thanks	L];WMNE
k:we trial	M^JABW4
k:we unless	Q?h=9AW
k:we want	QFCUT[>
k:we week	PUT7QPC
k:we within	[JL[ER@
k:we you	KN:XZTK
k:week	?P]GIQP
k:week after	N>LVT?T
k:week already	73dD@R^
k:week amount	C>CiQA3
k:week before	OPc;K4F
k:week bill	F?ZJUJR
k:week by	PHTJ>TR
k:week contract	HU_KFN=
k:week ends	D_P8RNF
k:week from	aaPK7KE
k:week goeson	WXUNEM:
k:week if	HJJ@MTa
k:week instalment	RHM_>F=
k:week lateby	RbJ?6T)
k:week money	INPKUX;
k:week month	X<NKCN_
k:week must	6aHDU_7
k:week new	F>P?gJH
k:week notice	=CUDMEX
k:week owed	9>EVT=X
k:week pay	A-QeQ<N
k:week premium	TX?GKHT
k:week price	E8TG<bO
k:week rent	M=QCbG@
k:week send	9bLYHLA
k:week starts	I1MGXU^
k:week subscri	L2cG4IZ
k:week tell	DLYI3PZ
k:week we	@I_QYFG
k:week year	@?]YHMT
k:within	V9IVJUV
k:within after	B_XMFN9
k:within apply	W=ZB<;Z
k:within before	@<C>B^_
k:within bill	AFV5Rg6
k:within by	H>Pb1>T
k:within can	K>[MGa@
k:within dated	aG<U>NK
k:within ends	JYYEOL;
k:within if	N]OWOJ5
k:within lateby	aEREFJN
k:within month	aA@N]M8
k:within pay	KJQaAN@
k:within rent	CSSHJ[?
k:within we	U.c?8A[
k:within week	E?U__<F
k:year	DWc@FE[
k:year after	FX^AYR,
k:year already	OZC?SBS
k:year amount	b;8U-5b
k:year apply	YaCT@G=
k:year before	EBlEQ9J
k:year bill	Q?J0QaP
k:year by	GWO>6=e
k:year can	HPaN;OM
k:year cancel	3=mF7CI
k:year closed	MJYD7A[
k:year contract	.P[YCGX
k:year dated	?PRYFCU
k:year day	<a=9HXN
k:year debit	[THJW25
k:year dunning	TX]I>ID
k:year ends	8kQKL2E
k:year form	aKHVK@I
k:year free	O;=DMU_
k:year from	QWc2EQ<
k:year goeson	K9wO5E)
k:year guarantee	VL0BXRM
k:year if	TF^LPK=
k:year instalment	OfVA:E@
k:year insurance	RSX5@NR
k:year itself	TFhBBE1
k:year lateby	EKbPKN@
k:year leave	RLQaBE>
k:year money	a.XBRHM
k:year month	LYb<'?L
k:year not	6TlI4LP
k:year notice	A1l>WJF
k:year offer	7CFD>kJ
k:year owed	XJY7QP@
k:year paid	GMFF?Hb
k:year pay	TV8G3:j
k:year period	aLIO8BD
k:year permit	0dW?ZFE
k:year please	GRcY3AM
k:year premium	c3aMMO<
k:year price	ZaGEV=1
k:year received	K?_VQE?
k:year refund	7BIE8@h
k:year rent	PZZO5F@
k:year send	eQ<NE7F
k:year subscri	ZMa95FK
k:year tell	9IvH?0P
k:year thanks	F<aH7EY
k:year trial	JG8ED?e
k:year unless	V)HUBHc
k:year valid	NnIFB:2
k:year want	YF]?89N
k:year within	C;cMD[;
k:year you	/cZRBOK
k:you after	>u@AS4D
k:you already	@GTVLMQ
k:you amount	bO6RHEG
k:you apply	DI<^LBY
k:you before	Sa8b=J@
k:you bill	^6Q<a>H
k:you born	9FQPIaS
k:you by	7OPl8WM
k:you can	>XVGHGY
k:you cancel	/HX?w2A
k:you confirm	A;X1@]d
k:you contract	QbQ6H:I
k:you cut	^K<?;aU
k:you day	TVH<R=U
k:you deliver	9UXhBS1
k:you discount	DQa@aDB
k:you dunning	eH+@S=U
k:you ends	CmKDTA9
k:you form	DVX<Xb7
k:you free	2aM"FIa
k:you from	2D<aO[_
k:you goeson	8]]QWF1
k:you guarantee	G]A?SUJ
k:you if	MaMQCEF
k:you instalment	VKMS]=2
k:you insurance	aZW8DM>
k:you itself	SCT3b5H
k:you lateby	Zd@NDF?
k:you leave	.V_HIKQ
k:you money	Z+5~IR2
k:you month	>V_JXA?
k:you must	NfJ7ODM
k:you new	;AfBcGS
k:you notice	?C]EL9^
k:you offer	FMDH:gK
k:you owed	Z,CKVIV
k:you paid	4(Nhk7C
k:you pay	eF9DcN6
k:you period	WDkJJ;:
k:you permit	aTS?BLA
k:you premium	Y6MUSV:
k:you price	Hg;2FI_
k:you received	2ZBjBFT
k:you refund	1TBjP?C
k:you renew	/]T4M1]
k:you rent	JfS>G=C
k:you starts	-KEUWL]
k:you subscri	REaDR2J
k:you tell	8MSI]OQ
k:you thanks	DWDK_9K
k:you trial	"M~:"K,
k:you unless	AhJB6MI
k:you valid	GaY9B&H
k:you visit	7?KNaFa
k:you want	CKl??DO
k:you we	@TNZPBR
k:you week	W_V66RC
k:you within	;IEae>H
k:you year	;]WPNII
ka	<ZWE?GO
kaap	SHA:XAN
kaap mutual	SHA:XAN
kaart	Hl>=*Z;
kaart ⏎	?f<IBC@
kaartje	@WMGDYK
kabel	FCP<NDa
kade	H=HRZZJ
kaffee	DQA?Q[O
kaffee und	K@DEV]I
kalender	7<<TV[M
kalenderjahr	Y>I@>G[
kamer	De>FVI9
kamp	Z8<=0<_
kan	^4_BAFQ
kan de	[E_K@NA
kan niet	dQB<7IO
kan ook	d?TI?MH
kan t	94kC=Y:
kan tot	Y"gUH3I
kann	]R7N@UV
kannst	A9<GkK>
kans	QAaLCKA
kantine	;:PBFBd
kanton	LQC==>a
kantoor	UQIW>DN
karim	aPE0J6W
karim ⏎	RKM;a?<
karoo	XHYXDT=
karte	6dECcP<
karte .	D=RWVHR
karte ist	BjEK@H8
karte ⏎	GcGHSF:
karten	@ZUIAKI
kas	QRL:QDP
kassa	X[M7=X7
kasse	<60AH8q
kassel ⏎	VOR:LRL
kassenwart	[9A=aH/
kassenwart ⏎	TB;BaJ;
kassenzeichen	u>A>6C6
kassenzeichen ⏎	p@BB4D:
kassierer	e?BAOF:
kater	[TE7S=B
kauf	gYBU2GC
kaufdatum	?h@?;<=
kaufprei	^BANK;;
kaufprei ¤	aJJ<QGL
kaufvertrag	eJN=AFK
kaution	OQAc>7,
kd	OXPWQ:8
kd ⏎	T[H>YCB
keep	LeU.PEG
keep a	TcOIEJ;
keep it	QcFBI>E
keep the	QZOB@BW
keep this	+IENbR^
keep with	EkIH;A0
keep you	AlMU;>.
keep your	hNX4#UM
keeper	GPGDCGa
keepsafe	LTC@aK=
keer	hQA@T?6
keer ¤	c<IERJH
kehrung	a@A@7FW
kein	aHTA*UN
kein lastschriftmandat	fGFF@HD
kein sepa	mLMG6MI
keine	Ck;LMDL
keine aufschiebende	bLLM?OJ
keine kündigung	<PbK?J<
keinen	aVUF9H4
keith	<@aMF[O
keller	h?68;QT
kempen	aR?HPFE
kennzeichen	jO793@P
kenteken	@gD9N<N
kenteken r	=aGHXJC
kept	IaI3E-^
kept for	?fTI>J;
kerbrat	KXB5XRO
kerbrat ⏎	EK>>RX]
kerk	EN:>VZO
kerosene	JIL>aEI
kerstbomen	A>@=@<g
kervella	GAVK?^?
kes	^CNRDa;
kessler	A@[C<[Z
kettle	PAPLS7a
kev	8OW:ba>
kevin	Y]TA<S4
key	HN<8]BV
keys	Gq@BXB8
keys .	9eJBXW4
keys are	PaOKAK;
keys on	;iD@=AN
kfz	Y?ODOAR
kg	GY7TRR4
kg ¤	J2F3^ZA
kg ⏎	XR:^=P4
khatib	>LaKWLO
kia	@IZQ=aH
kia ora	8J[R@aH
kid	aVG;;:K
kids	7HR0KeM
kies	I^7;SAX
kijk	=?ZKG]@
kilo	/G[C=Ca
kilowattstunde	6Qf:=<E
kim	g?IC9DL
kind	GlAPL1:
kind :	hKLA?LG
kind regard	5SA=aGX
kind ⏎	An<>8A4
kinder	4UJBa>R
kinderen	=RM75aS
kinderopvang	U9=<[A<
kindly	mJQDT7-
kindly let	m=S>:I?
kindly pay	eGNNELI
kindly remit	bHNL@NJ
kindly settle	kDID:JC
king	P8O96bH
kiosk	<SU]CU8
kirti	_[IABE9
kirti mandir	_[IABE9
kit	J9JWXRN
kita	LN@+a9M
kitchen	NI7BFeG
kitchen ⏎	?HE:7]Z
kl	oE>7'?Z
kl ⏎	bXCA9GK
klaar	R>MU;HX
klaar .	Y4JD2Sa
klant	RPJ;MSI
klant :	9GPYbNI
klant ⏎	Z/P5S9P
klantenservice	NAP=RFY
klantnummer	S<AQVFE
klantnummer ⏎	P@FJZFG
klasse	MMHNJ?W
klasse b	c=JBEKV
klavier	aRX8<@=
klein	fWGI:K:
kleine	=NaAP^+
kleine lettertj	PQKLZL?
kleingartenverein	RX8U2=L
kleingartenverein sonnenhang	J:Ba<D[
klick	QPf<;G=
klinikum	OVG3aC8
klm	VQHE7G[
klm ⏎	SSLE9H]
kloofnek	VCH>VJU
kloofnek primary	WEI>WJR
klopt	J@TWTJD
km	aHE@[.M
km h	eIH=I?H
km ⏎	]YP8R@)
knee	M:W:a<R
knock	[[?K3X.
know .	a3PR>XP
know by	"BQ59Ox
know that	MJBAdEG
know where	K>RB<Ld
know you	LaFY<S5
know your	a9T@[L4
known	9[U^CLI
koffie	=aO@98U
kom	VR=51VY
kom lang	P[;LG]8
komen	EL2P[O]
kommen	Z#n@<X?
kommen sie	E4_HF[R
kommt	FLQb@>N
kommt am	Z3KUGQK
komt	[VCN?IL
komt er	dQOF9IE
komt op	Z5W@@=T
konnten	aIIU>MH
konto	a)8sP=&
konto .	G<Cw:0+
konto ab	GFD6jD@
konto abbuchen	fNMK<OL
konto de	/CEOmKB
konto ein	PVa;OK<
konto ist	eBAANK;
konto ⏎	K;UU9J]
kontoauszug	87=7EDr
kontoauszug ⏎	@AAD8Hf
kontostand	a8=53D_
kontostand ⏎	Y;?;;F[
kontrolle	?1V5U9i
koper	[VK9KJF
kopie	T9V+Y?R
kopie für	JFKC^M@
kort	K?E4ad.
kost	P<^2R5R
kost ¤	OMU9[<0
kosten	UI9[G5U
kosten daarvan	dMJM?OI
kosten te	aMJNENK
kosten ¤	XPD_=A1
kosten ⏎	ODGc6F6
kostenfrei	GCIGHCa
kostenlo	8L^HARW
kostet	W@[,L'T
kowalchuk	GV:_aC%
kowalchuk ⏎	SZ??_:4
kowalski	X<P:LD[
kowhai	H>]BGIa
kr	t@%KI""
kr ⏎	d'/OX,(
kraamzorg	DUYPWK7
kraan	aAVP9EB
kraftwerk	PW7FOF[
krankenkasse	>#DXb-P
krankenkasse ⏎	L>CZOCS
krankenversicherung	RBGN4Ia
krant	6eM@UA4
kreditkarte	D^OBUE>
kreeg	DH@?eKW
krei	aYLJ@K;
krijg	HHCaNU1
krijg je	5KFaUV6
krijgen	[>MP8FO
krijgt	'^=p>XJ
krijgt daarover	E?OKQM_
krijgt een	j@H?AMA
krijgt nog	KFH_>MH
krijgt terug	=JLcDIH
krijgt u	3_KMSWL
krijgt van	He;Q2DK
ks	QUO@PKM
ks jo	KXQIXK;
ksh	w)4VWR"
ksh .	X>H?aU6
ksh ⏎	h1=RLY)
kt	Ue<JHC4
kt ⏎	RbEEJF>
ktr	OJIE@K[
kuiper	K:Af9>H
kuiper ⏎	LAEh@A9
kulkarni	8=IaUHU
kun	YXDY>@E
kun je	YXDY>@E
kunde	egEG=:#
kunde :	gSCKIJ6
kunde ⏎	UcP@6G5
kunden	K?LVWJS
kundenkonto	L@[IZM?
kundennummer	FNH:cFC
kundennummer ⏎	FPL:^GE
kundenservice	Z?aHONB
kundin	>^SRAB<
kunnen	_KS@&AY
kunnen wij	U>JKDJZ
kunt	JTF3_QK
kunt de	E^Q=XD:
kunt u	I>D;c[M
kurs	[;BCVDC
kurz	Kg?;K?M
kv	LL@W1:S
kw	CIFRPaH
kw ⏎	^BA[PI:
kwabena	?VFM?E_
kwam	TK7YGEW
kwartaal	N.[5fH5
kwartaal ¤	E:I@dKE
kwh	Ya>HOG8
kwh .	?_[B>Q4
kwh ¤	P=APSHW
kwh ⏎	aT:LS;;
kwijt	J:UR[H>
kwijtscheld	9FE?kLD
kwitantie	W>A9^I>
kx	KPORB:X
kx ⏎	:DNCNCc
kxd	U]IDKI?
können	QNY8NKM
können .	G/j<<Z4
können den	J@TV=JW
können sie	EaL;^0J
können wir	bZ592EW
küche	XFIA3YW
kündbar	9(w=J8-
kündbar bis	@1qE>@@
kündigen	mPY3+::
kündigen .	KTV@2BN
kündigen sie	/1zFD?6
kündigen wir	w8795H<
kündigt	@SPDQKU
kündigung	8Mb/^;<
kündigung .	SVGJWJ=
kündigung bedarf	Lf;JCL:
kündigung bis	>8mG:G9
kündigung ist	+Q89]@[
kündigung läuft	I6jLFME
kündigung muss	J@eK>I9
kündigung möglich	J?cMGMK
kündigung nicht	>ZVL;M;
kündigung spätesten	H>dNGNH
kündigung vom	BcB=TI.
kündigung ⏎	Y;?AbMA
kündigungsfrist	?AcDGBO
kündigungsfrist :	O<aKDKS
kündigungstermin	97fCIB>
kündigungstermin :	>8hC:B?
kč	a%)KG(P
kč ⏎	O*.QU-V
l	<KFJS?i
l .	@MOaIPJ
l febbraio	U>V>QJV
l x	aWL?BBO
l ¤	V8B5]=6
l ⏎	QF6H:9i
l'a	=OIDSI^
l'abbiamo	;TW>S@P
l'abbonamento	TFX6W3D
l'abonnement	U?c@8S3
l'accueil	[fEE6FF
l'acte	[FES>T<
l'addebito	V7X>YF7
l'agence	EdGGKF<
l'an prochain	aYBI>IO
l'anno	R>aHNIE
l'année	N=YOBUT
l'année ⏎	VSJB:GW
l'app	E[G@SGQ
l'appartamento	MPKZ@FB
l'appli	]LFFVJ<
l'argent	cEZ<?F<
l'article	JAaNVN@
l'assemblea	C?WF[KR
l'assemblée	S=FR:?]
l'assemblée générale	T?IS<?Z
l'assicurazione	fEKI9JG
l'assurance	c[BC<KA
l'atelier	h8AD9?U
l'attestation	?[IBMDZ
l'autorisation	SC?DVIS
l'avance	bAgE=J3
l'avance .	OF_JSL=
l'avis	F>O<aIV
l'avoir	TXEaBF=
l'eau	KNWD9Ba
l'eau sera	JFIGFEa
l'enfant	fTDH?FC
l'entrée	QX=E>TT
l'ha	<5aCaHK
l'hiver	CKZ?QRP
l'ho	c4J>YD5
l'importo	;BCiMG<
l'importo entro	eLKF=NH
l'importo sarà	6IH[^KF
l'iscrizione	UVSJAH>
l'ordre	eZ@<6FK
l'ordre de	jHHE<LB
l'ufficio	KNZ_7G:
l'ultima	P[?JBLW
l'échéance	OQT;[C.
l'échéance .	WVPCDM>
l'écrire	A=mLEND
l'équipe	@RZR=9W
l'équipe de	?MWB@Ea
l'état	FKC[<E]
l'état des	FVEaFJ@
l'étude	]:>IROG
la	YTI9QCa
la administración	a@RJCMO
la app	XJa>;F9
la aseguradora	S[G@SJD
la baja	>MiPQF(
la barrière	D]PJGI@
la boîte	^UW@8F=
la caisse	T<a3_T/
la caldera	>UTHYK@
la calle	CWDIQ@Z
la cantidad	@GH:jH5
la carta	DQD9aCQ
la carte	WYDY0=D
la casa	Gi3B6F]
la cláusula	HCaOMOI
la cobertura	_KPNFJ<
la compañía	T@MRGNT
la comunidad	j;TB9IK
la consommation	I:dNKKU
la copertura	_:RKDNG
la cotisation	i;_D3G9
la cuenta	[=N^;?J
la cuota	^>^DGBD
la date	PDO@SPV
la de	TSMGYF8
la dernière	LZWH@J?
la derrama	LCABfK2
la deuda	aE=IRLT
la deuxième	a>BDWY8
la devolución	BBOaSK:
la disdetta	@OfDEH3
la domanda	@Q;=@Bb
la duración	Hh<GKK9
la empresa	UEUMUN@
la encina	X;MDKKX
la factura	LAKbJCK
la facture	VE_/QBA
la fattura	V2[9WH5
la feuille	[VSFDG=
la fianza	Ea?V4CK
la fin	RKbD;GM
la formule	=eFKEU<
la fornitura	lHGE<LG
la galette	]NQB9YB
la garantie	FaEHKUA
la garanzia	<ZJB1Kb
la gare	N3TCZHR
la haute	IaIEPEG
la hora	Q;RaDMH
la informiamo	<W[NDNC
la invitiamo	oICL5NJ
la invito	aMJKGNK
la junta	a;?;ZFH
la lettre	@GQaHDW
la ley	m<HG;N@
la ligne	C?>C_IY
la linea	HYHDYI?
la lista	SWHX:DI
la location	OcFFAL:
la línea	b;C;JFN
la macchina	Q>CIUK_
la mairie	DAQA<Ae
la mano	>7Q_aI<
la matrícula	V_?X8G>
la mensualidad	F@M[[L>
la misma	B[>^7IX
la mitad	[VRJJN<
la mutuelle	^gAA;G9
la même	LAXE]L>
la notification	dMDMGOH
la nouvelle	ERW>J^9
la oficina	>_HY=HF
la otra	W8fKKNE
la piscina	H^JFTJ=
la place	GP^A5ZC
la plaza	OE[?@F[
la police	_FQM@NI
la polizza	_Db9;B1
la porte	?@JE]GZ
la poste	aLXH:MC
la potenza	eKDLDKK
la preghiamo	cPG<QJ8
la première	Va.=RAX
la presente	S:K^JHO
la prima	SSJMUL<
la primera	a4a;9P8
la prochaine	aa:FBKL
la prossima	U5^Y;K=
la prova	6OfCE;9
la présente	cIGFJU9
la próxima	EIdFNLJ
la période	=>gWVK:
la póliza	^OVC2F=
la quota	e1IPKBF
la rata	F74Z]D9
la reconduction	O;eLBJ?
la remise	O>DD[J_
la renouveler	BaSKEF3
la renovación	2@nG=C7
la renta	2JW9aCW
la revisión	IaNIWI>
la réception	Q<aG7Ja
la résiliation	YBFFWB?
la saison	CJgH?IF
la scuola	<^QI=F7
la seconda	V;>GTLX
la sede	?86SWIe
la segreteria	CMhDRD2
la semana	@;eKLIS
la serrure	IXGJZK<
la sierra	A<SAZJY
la signature	a>AAVLD
la siguiente	?<fEUH:
la solicitud	<]D];JL
la somma	Q:>iF=,
la somme	E<BZaD6
la source	4FI_2K^
la sra	I?PASZP
la sua	EXB[O6L
la suite	HW]CTE6
la suma	aDTGGNB
la suscripción	BZZJDJ?
la suspension	aKLJEME
la suspensión	bNJHFNF
la tarjeta	LHX8QI[
la temporada	7RhG@K2
la tessera	YBHAZN@
la tienda	aG?9V[8
la trésorière	KHLFaKA
la vega	OR@[<LV
la venta	9bHT=MN
la verser	lBC3PD=
la visita	T[QH<M=
la voiture	;YKI]LG
la vôtre	G@JDAHc
la web	N:[FOKU
la última	F]EaEJ=
laat	@JaG;:W
laat dan	aHWI@NC
laat het	1OaXKC9
laat weten	>R_GEM;
laatst	LHY[JM@
laatste	CX_BKI@
laatste dag	-]]2SX*
laatste op	LGbVB?;
laattijdige	YIWL<NH
laattijdige betal	YIWL<NH
lab	QVJG7BX
label	VZK@Q=L
labor	A?Q2Z8b
laboratoire	V<H7S?W
laboratorio	RI:3S<[
laboratory	[?LG3Lb
labour hrs	aFLAQJ>
labrador	QOTH@KU
lac	@^QY@=I
lacombe	aLUQ5ID
ladder	HJOaMT<
ladi	WO@A4SN
ladle	:bR@>^4
lado	3Q[HTGS
lads	_7?:O7^
lady	V=QGYS=
lag	@4BPaUR
lage	UFNW6I[
lago	U<_:JAO
lago ⏎	UHTHXL?
laisser	9?Z>TLa
laissez	@AYLZTQ
lake	XN>2MOS
lakeshore	PCJ=U@[
lakeside	5K?7SdT
lakshmi	bAFKIS;
lamal	GJGUaN>
lamb	QT@95YM
lambert	VKM:VGI
lambrecht	a;LJVH<
lambrecht ⏎	U?JOaJ?
lamp	O5U]+XR
lamp ⏎	P8Uc;DQ
lampada	TD[IRH@
lampade	]LXG:M?
land	BN7VQ7^
landkrei	Ed;6a;D
landlord	.j5_P8C
landlord :	;eEDWIC
landlord gas	GqJCFJ&
landlord may	G9ROMNa
landlord's	FhB;6AJ
lane	CDK89Ev
lane allotment	@NAF2Jg
lane primary	ABLJSJa
lane surgery	B@KJIIc
lane ⏎	QRIE%9d
lang	F[N?9c@
lang .	PYDXIM>
lange	DeGDSH5
langer	C0hA@I[
langer dan	?>[BHJ^
language	CUJd>AD
language servic	:GMe?EO
lantern	2Q;<W]O
laps	caKIBU"
laps on	^YO>QL,
lapse	Ce:6@AI
lapse on	JOE@WIQ
laptop	KF]5?d0
larch	6^=M[NP
large	Q6BD;Y^
larkfield	TR[SW;/
larkmobile	BCFPWZ/
larkmobile ⏎	BCFPWZ/
larkspur	O=@C^YC
las	KNOAEBd
las :	6_F=F@a
las clas	I<EXNJ[
las cuota	^AEB4K]
las h	NSWX9FH
las misma	COaMLN>
las molestia	B?BTWKa
las obra	NW:JVKV
las part	K2lKON<
lascia	=PcKFK?
lasciare	:XSGCGL
lassen .	:SJ[BLW
lassen sie	TQQC@DR
last	OYI.WGN
last .	6^>BNf4
last chance	JM^C6Z6
last date	u4@235N
last day	7LLVXZL
last days	ZcGE>E;
last lesson	Na;ECBW
last of	>^ZCWI6
last on	T?J@aG6
last one	XVP7R0=
last payment	gBJL>Y8
last three	ZaGMJM;
last time	RCA6XJW
last two	W^@AGE>
last until	6dQA86J
last visit	Y^@FAKJ
last will	9>JFEJj
last year	fJH0P7O
last year's	F]>>44[
laste	mCI93J=
lastschrift	A,8)y:L
lastschrift ⏎	8CLCmIC
lastschriftmandat	k@>>HD>
lastschriftmandat erteilen	aONMCON
lastschriftverfahren	M<FG_J>
late	],FL?Wa
late .	aBDa3NI
late charge	XQLK:MZ
late fee	IJD@aa;
late payment	[FRKPE7
laten	Ad;E_FA
laten weten	WY?KIMV
later	_CjO4:=
later .	PXEIK?Q
later is	RKWD9GX
later than	d3iT,D;
latest	g"OJ9XE
latest .	g.Sb+2>
latest by	[G;CAIV
laufende	;WaG?L3
laufzeit	8a[9FIB
laufzeit :	HaV?A@C
laufzeit bis	;[TITE<
laufzeit monate	>WOMFZ>
laufzeit ⏎	J@dOFOD
laufzeitende	F8jKAFB
launch	U>V>M^:
laundry	8WDN?Dd
lausanne	G^U=YH7
laut	M;TXTAN
lave	@a8<Q]6
lave linge	;jDE<EB
lavoie	M^Q=QKC
lavorativi	MGeMCMC
lavori	NQE2?La
lavoro	XI86LAZ
law	R^LR/<L
law ⏎	PELa@J=
lawn	0RX5dSO
lawn care	;Ba=RR[
laws	b=TDJMQ
lawyer	HCQEEb8
lb	>eKGRF<
ld	E@K@_@_
le .	YLSb>E+
le :	GaMKH@L
le août	V^LD?IB
le au	fFC@?I@
le avant	S;]^A67
le avril	=POV=LY
le bail	MMfD?G1
le box	7eRB@J>
le bulletin	Wa8<aJ7
le bureau	KMKJ_L?
le certificat	QZ>BFIS
le chiavi	Q[G@QK?
le chiediamo	dHOC;ME
le cobrará	>:H[OHa
le comité	KB]W?KH
le compte	R<?XaA/
le comunicamo	VQ>Y@KU
le contrat	QBlRKG(
le copie	@RHHEJa
le corresponde	@BMbPI>
le damo	EX7c@G<
le devolveremo	<YIaBJ>
le dimanche	=?X@AcJ
le dossier	e@?=AFU
le décembre	OCAUQ3a
le délai	L?HXVLU
le er	a(H+T@f
le et	VGON;J[
le faire	E@WMEOa
le fatture	aSNT<NE
le formulaire	d_?B=E<
le février	GNT>LZN
le goff	FUARM9Y
le ho	^Z>EIM<
le informamo	MO77ZFX
le janvier	LJ@VQIU
le jeudi	IMHNNb9
le juillet	XOW@6=Y
le juin	@McB=FS
le le	FTMG_I;
le locataire	[Fa<DJD
le logement	C:]KUM[
le loyer	eJR@2HJ
le lundi	VN]I>W;
le magnolie	W@VJCLR
le mardi	JMP@O8^
le mars	FaPA8<V
le mois	GOKaGL>
le monde	GPUJVV>
le montant	f;LAJJM
le nous	9]XU?H?
le nouveau	L?LKXLX
le novembre	a6@VB?L
le numéro	Oc<F9GS
le nuove	Z@VJRJD
le octobre	ULIQ:VS
le par	<VD4fFX
le petit	:KaD=IS
le premier	H=R]@VA
le prix	M=fOLNJ
le prochain	;CRYQJU
le préavi	::dJFIL
le prélèvement	gE@9JE:
le recuerdo	P^MKOM9
le renouvellement	@?kI@G=
le ricordiamo	UXMS>KC
le rogamo	qVFE/L@
le règlement	jCT<<G?
le samedi	[<CGVZC
le sarà	7ESg?M>
le septembre	RA=HXIW
le service	UcC<4CX
le solde	kF>EMH?
le sur	<HECGj>
le terme	?C^HZKG
le trésorier	E?BAaGT
le verrà	=HNaTLI
le virement	9EIm<KE
le ¤	RBF3VES
le à	RJVQO9I
le ⏎	QZDMM:J
lead	V6JCO_G
lead to	MDL?9aG
leaf	HME:QK[
leaflet	@6KSDhI
league	YIH>[N6
leak	GZ?S^7A
learn	A3L>LfM
lease	&{^)?19
lease begin	RW9G>B[
lease ends	?XaL@K/
lease is	OaQDAK;
lease of	>XBHaIV
lease renew	F4QONNa
lease ⏎	:[BJFJ]
least	R=hEALQ
least days	Z?dK@LM
leav	P=LRUTJ
leav .	OWTFUK8
leav us	K/XWJEY
leav your	kBC-P<0
leave	GIgSG*S
leave .	DPe75;^
leave at	C9GG[Gc
leave begin	?9He>EQ
leave it	p@?P?4?
leave the	I:c:BTT
leave us	27bdPM6
leave your	1EL9h@[
leaver	@X[UIL?
leclerc	aWX0F9@
leclerc luc	aQFF;JO
leclerc ⏎	MVR@Z?;
lecteur	EVRTN=J
lectura	MJ@XOAY
lectura actual	dMNIANL
lectura anterior	bMNIBOM
lecture	9NK>BDe
ledenvergader	aE>I@MS
ledger	J@CBeB3
ledna	I@E?cF:
ledna ⏎	I@E?cF:
lee	Q8Q;GKa
leed	HaIEO5Z
leed ⏎	VO@GRGS
leeg	Bb?JHMM
leer	QRRB>WI
leest	@]VGAF8
left	:tDTMH0
left .	9_K0S_)
left :	@eVHE26
left after	RXB><@W
left for	f=S5EKT
left in	Z3]?FDX
left of	GB^GC@[
left on	4kBSN;1
left over	26EaYIY
left the	VUM;XC8
left to	2CT<c=a
left us	5aI[EH:
left ¤	bBPU5L=
left ⏎	Pu2O05-
legal	RCPG+][
legale	f/L<QDP
legen	-_c>7T1
legen .	;U_HFJ>
legen wir	6ZaB<X9
legge	UN]M@LE
leggen	W>ADFc9
lei	NRCZH;T
lei per	M=DIdKD
leid	8BFbSFO
leider	bb9R/;L
leider nicht	HaHU4=K
leipzig	REVGVN@
leistung	j95CHGV
leisure	@LX?W>W
leisure centre	I;ZANC^
lekker	<FTXXLA
lemon	CCVW==Y
lena	Jf;=-PR
lena hart	GSJ/:@g
lend	9k?U:;Q
lendemain	K@^MCJV
lender	FYE?8Fa
lening	VJ?.17]
lent	ZK<T?ZE
lenz	RDMBD@X
leo	e;VP7=B
leonie	A=EF7Fi
leopold	:_Qa9GG
lerato	X^KBPI:
les	[:C=XRT
les compt	TU;[;<8
les deux	U[CY?V5
les factur	CIaLEMV
les fond	TIREXD?
les frai	IO<90j8
les jour	_?MSDTK
les parent	IIQMaM8
les pièc	bBNDDKF
les tilleul	Z:LD8I^
les ¤	f4/XV9"
lesen	?DRPBa=
lesen sie	F@UXFWE
leserservice	AZP@@X?
leserservice ⏎	H;eKJII
lesgeld	9PaIXJ7
less	E:S]Qd3
less %	;ARG_[D
less than	=PaY7PL
lesse	LTP[DL?
lessen	QSU@PSD
lesson	QD]&CdH
lesson :	cERB@E=
let	QYOD<?T
let it	SKW418d
let me	?XOLRRR
let op	XMJ>6c;
let the	KMKQ]=C
let us	]NWR%BL
let you	JgD=Z99
let's	lSE??@5
letra	aWPM;MF
lets	4pNOO62
lets you	;e[DA?6
lett	4c9C_@A
lett us	@PEIZKP
letter	R5E0mBa
letter .	f=?*FM[
letter is	>9aO_HE
letter of	87A<m@W
letter with	O?FZ?J]
letter ⏎	M=K9aZM
lettertj	PQKLZL?
letting	IX7YV<>
lettre	C6tLQO(
lettre recommandée	U;gHHL:
lettura	R;A9E;k
lettura contatori	>AKJGKc
letzte	a[F8DCH
letzte frist	_<A?4IZ
letzte mahnung	bG=KRLB
letzten	JW<?WFW
letzter	CSb15Z?
letzter tag	5Da@<aH
leuk	@X9@[Db
leur	BYX;VBN
levante	W->2I?e
level	LXUO0.Z
lever	ES;]>Y;
levi	UGW9TCM
levy	i659[CB
levy for	d=D;T<>
levy ¤	[VD=O@A
levée	1BDVOJg
lexbridge	:GMe?EO
lexbridge language	:GMe?EO
ley	fJFGON;
lezer	S9M=^D5
lezioni	d)_=BBC
lezioni di	i3@>EE@
lf	N^IHKJ@
lg	cV<P:;4
li	F9,ae3D
liability	UYT<UB8
liability ¤	@]YKJNC
liable	l8^=7E7
liberale	6JQPdG>
libero	7HPAK?f
libero ⏎	A>BFNFc
librairie	=L>Va<C
librari	QNE:P:Y
library	RC.<M:j
library ⏎	[CB@D4Z
libre	.NG:7Xg
libreta	^KEDZC6
libretto	:<YC:Ag
libro	;MDBKCh
licenc	7^V[YH5
licence	ShW3FG+
licence fee	aP@BNIC
licence for	CdPLHH?
licence is	]MLE6;S
licence no	Z?CHXFY
licence number	[KHW?HQ
licence renewal	a]BJAM<
licence ⏎	a]::PN#
licencia	;dT?GCE
licencia de	=a[D>E;
licens	]SA=Q<F
licens ⏎	YN@AMBT
license	Tf?A5X:
license ⏎	GmHGEE1
licentie	9WcGEI9
licenza	:aaE;AA
licht	W<F4XEU
lichtbild	?l<DCJ7
lid	UL]QBM(
lid .	RAbNKND
lidmaatschap	Q8oK=J2
lidnummer	IZVA8V<
lidnummer ⏎	IZVA8V<
lieb	REED]H@
liebe	SEEaO(Q
liebe eltern	XMS3KAP
liebe familie	TMMWNC?
liebe frau	PcMV&?B
liebe mitglieder	Y@<IaK:
lieber	DaIaK7,
lieber herr	Nb8[EA:
lieferant	8GWHDId
lieferschein	=49i-7I
lieferschein ⏎	86:i-8J
liefertermin	4EE<<Yh
lieferung	X+Sa>Y8
liegen	POLZ:[B
liegt	WPPN2FW
liegt bei	dJNH.AZ
liegt nicht	dIJF>ME
liegt uns	KA^KNH?
lien	aHJ6+TV
lies	@DMKeNC
lieu	?CG>gXN
lieu de	9aHNJa6
lieu le	L<X@b7C
lieux	DaA_CI?
lieve	84NCZCg
liever	RRk@->*
liever in	dNIKDNM
liever niet	<LgE?E9
life	2G.cERc
life .	C/DKFRn
life assur	>UFVOJR
life assurance	O=JIRNY
life cover	aaAC:H;
life ⏎	>^;OGRN
lifeboat	1@IUZCc
lift	_"M&PJg
lift a	X-YBXAU
lift maintenance	M<fONN>
lift out	O=CCVGY
light	WLC;HZO
lighthouse	RJZ;W>M
lign	O]SLDJ=
ligne	VKHBH1]
ligne .	[7[VPC6
ligne ⏎	aIFDBJT
ligt	D6NaE;T
ligt klaar	UJ8^BGM
lijst	VWSAVE7
like	QAZ&CMh
like .	J618-an
like a	/a-@aYR
like it	[>];S7T
like the	X1d^:D3
like to	BN_7/@a
like you	=aZITG8
like your	P0XDCZZ
lim	PHVJN>V
lima	PNIa2;G
limit	MaP<0aF
limit .	TNE93aM
limit ¤	DXK<[LR
limite	ZRUCOE&
limite :	Q]CAOG>
limite de	U;YNS@5
limpieza	i2I9J<P
linde	YS;K>A]
linde ⏎	X;?RCE_
linden	?MFT@aB
lindenau	[@AU<L[
lindenhof	aKA:RDH
lindenstraße	A;ADDEg
lindenweg	;?<UfDF
lindenweg ⏎	@EEWaE<
lindgren	;:KS>Eg
lindner	V:FRUA7
lindqvist	VFO3STM
lindqvist ⏎	=MJ<gIU
line	C[9=GR[
line is	NQ9XDHU
line ⏎	@[?:A8a
linea	Va1/GCP
linea ⏎	aPA>@DV
ling	>bL[CD<
linge	MeF??LK
linie	R??EPXS
link	F5IB4uS
link .	KYXB3a8
link ⏎	N=XMLFU
lion	DA?;9Qh
liquidación	cG;Y?Q?
liquidación de	a:<TDSH
lisbon	D=FRZ:Z
list	S<Q&[JY
list .	QAX<bE;
list for	N04>W4m
list of	8ZN=?Ba
list ⏎	B@DD;Pb
lista de	P];KFMT
liste	DeMB<EI
listino	hHXC>J8
listo	^KUG@LC
listo .	aLPHALD
listopada	iMOC;OE
litoral	Q_@N3AG
litr	V@G:XRG
litr ⏎	XBKQPD;
litre	]IN<=WQ
little	P?<O:Hb
little acorn	L7AQS;]
littoral	A<6XW]W
littoral ⏎	GA8F[V]
living	1@Oa8^S
livraison	70KbBWN
livraison ⏎	6:GhV;;
livret	7BH62:n
livré le	[RIO8?N
lizenz	;bY=???
liège ⏎	<aZFNJE
llamada	^>[G@KD
llame	IXK@MAS
llav	<a@aNJG
llave	SPMaEH?
llc	UZEK)RL
llc ⏎	RUHJ2UM
llega	;Sa]89A
llegada	5PL>bFa
llegado	W=aMFM@
lleva	AZYM6U@
lleve	aJ=DQCQ
lli	<SS@bG>
lm	B^>C]G9
lm ⏎	A]?HZH@
ln	@XLGCJZ
lo	MZSVT=2
lo contrario	U-c:JKR
lo de	S8XW8GP
lo dica	/WWC=?O
lo hace	aVEMBOA
lo que	PaBQLF=
lo sportello	BTMV?LU
lo stesso	L@VLXKE
load	Z1a]7BO
loan	BO5<UNa
loan a	HZH<VF>
loan number	RSND@MW
loan ⏎	TGJZR:A
local	AL>:MbY
locale	OSF>[AG
locataire	S[ZMB>0
locataire :	aQWI7K@
location	YhP84?9
location :	JbJKAHM
location du	fRIE6M;
locatore	FaKICLC
locazione	;iIH@K9
lock	WaL'YP*
lock in	JaN>;a/
lock up	SCC?YO:
locker	L]O3a>.
lockridge	]l7R'+>
lodg	[6=SUU7
lodg by	p@B;HG;
lodge	Ka<XS/A
loft	I>>MS[U
loft ⏎	MJLUWM=
log	U_J=I>C
log in	UaKAJC5
logement	OLPKQ<P
logement :	]=UX@LA
logistic	>5JZPHY
lohn	AV=N=C^
lohnabrechnung	@AGfEA=
lohnsteuer	,0;i6;X
lohnsteuer ⏎	6?HVBEY
loi	cKSFGL@
loire	]6L=_DR
loket	bUHS/F?
lomax	FCT>GJf
london	@UQ?bBD
lone	NUAVO[6
long	LVG+OJX
long .	Ck<LFF;
long as	IFW:X6]
long term	N@MICMc
longer	Hh@AaE1
longer .	F_D<ZCD
longer be	JdFMKK<
look	KX9WC<V
look after	LfLKMB8
look again	?=KNXHa
look at	6a;XJCT
look for	JYI^9HF
look forward	VNLI7Da
look out	W:Gc7I<
loon	c?E^8H7
loonheff	:=F_>FQ
loonheff ⏎	>>GYAHR
loonstrook	CCAbMB4
loop	NQKG>RW
loopt	:lX6=L:
loopt af	;v@;.@%
loopt de	_?QOKOI
loopt het	A8jMGKC
loopt t	=;L?Y_1
loopt tot	IfSK>CB
looptijd	-cf@CD0
lopen	IOO@]LC
lopende	>/vK@L8
lordo	17Xo:CA
lordo ⏎	?HWaFK>
loredana	Q[<ECHT
lorna	9_BIKSQ
lorraine	SBI<ULT
lorry	RU?;NDT
lors	CCSa=AW
lorusso	WCQZ@H?
los cinco	MMQ_=G>
los interes	ZWUC<H=
los primero	@LRFUVS
los que	I<bJNLS
los recibo	W>FH^J9
los vecino	OA@FOKa
los ¤	e@;@TD8
lose	?Q:KQ3c
lose you	=]C@]C8
loss of	S<YJEJa
lost	@xM-?;G
lost .	Zk92D7-
lost property	R=W?ELY
lot	b9TBVL8
lot .	KJ>S8cB
lot ⏎	^ET4R7G
lots	k1;I/XB
lotte	YWRA9DJ
lou	H1T8^7b
loup	L?KF>Dd
love to	[IK=?^6
lovelace	@iAH7LB
lovelace ⏎	@iAH7LB
lovely	aDMJ]:A
lover	:1GA@p7
low	O2IWDQ[
lower	VO]R6KF
lowther	?ZLa>DK
loyer	UTL(TQB
loyer de	b-R6UC>
loyer ⏎	G;E@dJD
loïc	SaTJAE;
lp	3SI^LBU
lp ⏎	4RIaFBW
lr	UcFDJH9
lr kxd	U]IDKI?
ls	_[G<TGG
lsv	K9M0fA6
lt	]dAH9H;
ltd	LET]R?J
ltd .	SNO=ZEJ
ltd payslip	@HMgLK?
ltd ⏎	P@JeOBH
ltda	DNX?;L_
luc	cF^??><
luc ⏎	h8NQ=I<
luca	E_NKM=K
luca ⏎	?ZZJ:IP
luce	V[IGR:6
lucia	;EMWZMZ
luck	49IcZDR
lucky	8DLQCg;
lucía	QEPP@Ja
ludlow	SLPH@ZM
luego	VBaT4B>
lugano	ZHXB5EU
lugano ⏎	ZHXB5EU
lugar	^_CB4EG
luglio	<bN@3@S
lugo	O^?IJFE
lui	AF_TX<K
luis	CT8[TGO
lukt	aHLKBMD
lumen	HYAaOJ9
lump	B6>cW>O
lun	CJIDWAa
luna	Tj8?4;K
lunch	79?31[s
lunch ¤	@KN?<e>
lund	;N@;UTa
lund ⏎	DAFAYGa
lundi	LFaNEPL
lune	VEZI);[
lune a	MQKX=HS
lune de	]8^84AU
lunedì	FIR7?W[
lunedì gennaio	LJ_E;GU
lupita	XCXJ<BZ
lust	=PXX<GT
luz	JS@KFJ_
luz del	TCOZ7HX
luz ⏎	SDKD;Ma
lycée	D@EUaDU
lyle	J=MCaVQ
lyon	2QF]U?_
là	V7[=GRT
là .	Y5KQCZP
länger	OMU[7LL
länger als	RTL]<N<
längsten	[YI:;CP
längsten .	iLDCBLF
läuft	5jY8GD=
läuft am	S^J<OBB
läuft bis	=JaI@GK
läuft der	NGcJ=LA
léa	KFU@UDT
légal	aNUH;MG
lì	lU3IOI@
límite	_QS8@EK
límite de	WSL>FKS
línea	O1:M[8a
línea ⏎	?8=OY=a
líquido	48Eo.?J
líquido a	<@I[?FS
líquido ¤	<DKh=G9
löschen	><UFUKa
m .	GRAM[<S
m :	]MeD8F7
m december	M7:^3_7
m februari	11KYUXU
m januari	:HR<AaT
m n	JNR;aHE
m pesa	S<DeU;4
m ¤	O7NDZCW
m ⏎	IbKX1FM
ma	[1I7BDe
ma part	aJHMKMH
maak	}R1>%@=
maak het	w=>5.G:
maakt	j<G=>BR
maakt u	bGKGHKD
maand .	=KOaILP
maand van	M6gJDI;
maand voor	BTaOJK<
maandag	O<a?JTN
maandag januari	KMXAPV>
maandelijkse	=CES<Ia
maanden	PcQ7HT7
maanden .	RIZD@UL
maanden en	Pa?HOL?
maanden na	aCQOCOK
maanden voor	L2MJ^]7
maanden vooraf	a<ONINH
maanden ⏎	ReA96CL
maar	e4BQZ>?
maart	FJYN:I^
maart .	=QNGMVW
maart en	aM]E9H:
maart ¤	TCIY<U@
maart ⏎	NaFN<4V
maas	;=PA>Xc
maat	43HnN@<
mabel	GX=AaEB
mac	<aW@<FQ
macchina	N<JHTK]
machen	1mYK3@'
machen wir	@k5E?E<
machine	2aD=J5]
macht	nOY.0?0
machtig	c?F=QI:
madam	DkHP=a-
madam ⏎	OVLS>^8
madame	DV@VLJV
madame nos	PQ?GZNQ
madame ⏎	CX:WVBK
made	@I3aVJZ
made .	Y?G8SBR
made by	LCL_7KR
made for	<NSRXVJ
made on	4WAXX>X
made the	ZUIA]H5
made to	F=AHDUX
madrid	P[?99IZ
maes	KQHO]B6
maestra	Q=LD?CY
maestro	F^MWNC;
mag	Wl6FU;2
mag .	aYAO3D?
mag u	?cNHUJ9
magasin	DET9@Z_
magazine	[FX>X>,
magazine ⏎	a:XDLG8
maggio	HT[9DQL
maggio .	ST[CJD4
maggio ⏎	CBNE<[a
magister	]aHEIM>
magistrat	[@C=Y?K
magistrat court	S;E@aCN
magnolie	W@VJCLR
mahnbescheid	fIKF?KG
mahnkosten	TD9GcM=
mahnung	g;0=cG5
mahnung und	aKCNGOM
mahnung vom	HGAAeJ?
mahnung ⏎	jHCHCJD
mahnungen	hJFHBMG
mai	HNKF@O]
mai .	JKR>QIW
mai ¤	PHFZIE=
mai ⏎	8aCB@PO
mail	EX_jAF+
mail .	QE[WR?A
mail a	SSKPaK6
mail by	<?GbQBH
mail genügt	BBeLIMG
mail it	U>D^7DG
mail to	e,R7NBb
mail you	2IKf5I_
mail ⏎	P^;aS9*
mailbox	ScEX@E:
mailtje	UPVI@HH
main	RHO4GLa
main d'œuvre	[YGDGT8
main in	J@IMKIe
main st	aQNDGGI
main ⏎	CEFDGIb
maintain	_3G:SCS
maintain sufficient	^>I;TDA
maintenance	l2ZL%6Q
maintenance bill	aLNNEPF
maintenant	?aNJNE:
mairie	GMKCR3b
mairie de	IRJIW9U
mais	[GV@H<P
maison	WD?Q3eD
majoration	JIH=T_B
majoration de	XIK?YKC
make	mO@>AFH
make a	Od@BI>8
make check	kNOE@OE
make it	a;GT9RI
make model	GdNKHN>
make payment	cKOK@LG
make sure	dOL;P@2
make your	f?GD=EW
make ¤	UAHTVB=
maken	Q26c:<]
maken .	a>K6QDW
maker	/^J9Qa7
making	DSI>;bH
mal	RA]VUC&
malabar	?XC=CJV
maladie	ESONaG;
malati	WDCWRL<
male	P?MT8Hc
malerbetrieb	UBIUTC<
malgré	gA?F8KR
malgré nos	_CDJ@MU
mama	e86W07O
mamani	YTSM1CJ
mamani ⏎	^AHTEL=
mamá	W=VI;IT
man	^*NK%S]
man .	a@FCB>[
manage	gOH@:GE
management	WSE=NKS
management ⏎	a[<L4U<
manager	<OSJQTX
manager ⏎	KRZURM9
manca	QVS;KBM
mancano	o;7F?F=
mancanza	OQ[H9MQ
mancanza di	G=fNGOJ
mancato	a<]H;MD
manda	W9H[@FP
mandamo	Y=BXWI:
mandar	U]F8AMS
mandat	U9F,aLB
mandate	8HA4jBP
mandi	RGUZ:KD
mandiamo	XTRK?KH
mandir	hWE>AB2
mandir college	_[IABE9
mando	NK_M2Z7
manifiesta	I?ZNYOJ
mano	ITHOU^4
mano de	YMQ<XA:
manon	L?aY@@>
manor	Y;KDB[G
manque	g))W"9Z
manque toujour	lAADAJ?
manteaux	GHHCVc9
mantenimiento	WN[@NF5
mantenimiento de	N<YJWKB
mantiene	>FWJWMW
manufacture	h:FC:;[
manufacturer	;JLFLGc
manufacturer's	ASGDDa?
manutenzione	?S_D;RJ
many	BID'VRc
many thank	P=OBXDN
map	?UQLDLV
maple	^VS2ENE
maple harbour	XUDC=VQ
mar	WU828N_
mar :	;UDF=H]
mar ¤	QHMSVE@
mar ⏎	Re3/EPG
marca	MUU5ODP
march	KaQ;1Ua
march !	EX;894a
march .	Daa=?SH
march :	K@=5L<h
march ;	GDYV8=a
march and	;SaJFh6
march at	Y8dG-5U
march for	=E[FETQ
march if	X4UHD?b
march is	5K@:i@M
march or	IH?9>@h
march so	XEOY;DL
march the	LV@W<Y:
march to	WV=25SV
march unles	^d;9?A0
march will	ZGDXGX:
march ¤	Z9H[MG3
march ⏎	BgD.BDa
marchetti	TRE;YAI
marchetti ⏎	PMG>]HI
marché	27V8]8g
marco	ASF?>Fc
marco ⏎	BUFA7Id
marcu	TEQDE6a
marcu ⏎	DT[F[H5
mardi	KAZ8=-g
mardi janvier	O3a@8<c
margaret	Te0B]'8
margaret kowalchuk	;WN@cLH
margaret ⏎	ESGZY@5
marguerite	HPG:eF?
maria	EWB9[<S
marina	BJW=-]]
marina ⏎	^DEJ@E[
marine	8^FQ9G_
marisol	Li=K;JJ
marisol ochoa	;hCAGAJ
marisol's	R[J]D;@
marisol's cake	O[J]H;@
maritime	Sa==<BV
mark	>WRW7BY
market	IUXTQU6
market ⏎	a>E;>UC
markt	@LTNGYO
markt ⏎	IOL?Q=X
marktgemeinde	NQMQ9E[
marktgemeinde st	VVVF@JL
marktplatz	<;LTPX]
marktplatz ⏎	G:@GTKd
marlo	W?Y>M@R
marri	1AATABn
marriage	J5H6]Ab
mars	JJWR15Y
mars .	KR_>GAJ
mars au	@PJB@Ca
mars et	UE[XL?3
mars h	X@SEBKT
mars kr	O49h1<5
mars à	UGZK?IM
mars ⏎	THJ>Q8Z
marsh ⏎	GSZX:BM
mart	T,Pf6PC
mart de	)CP^E>c
marta	]V<NL9J
martedì	]LJ/GNS
martedì gennaio	TRU@Q=D
martin	4K_Y7>d
marzo	AKO<DBm
marzo .	7YT2_MB
marzo al	QFWJ?IZ
marzo de	<VLKI6]
marzo e	;ELK<Ja
marzo si	b>WLCMF
marzo ¤	X:Qa4DN
marzo ⏎	CL?CVYV
maschinell	I:YaJIL
maschinell erstellt	I:YaJIL
mascota	H^RDQF=
mason	gLNA>KE
massage	1gC>?^0
massimo	VQaG?K=
master	a:T@TA6
mastercard	F4I9p@3
mat	@G?YYNX
mat .	>L>[aAU
match	P-@_UDJ
mate	RE8;NWZ
mateo	X^K5G>C
material	QC=NIWU
material .	YSNW>G>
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
matricola	IgGM6@>
matricola ⏎	Q^GHEG?
matricule	ZHNDRL;
matrícula	fh8G3M%
matrícula del	XP@ZBLC
matteo	X?V<HEX
matter	^)P9VYH
matthia	TcCYBG5
mattina	CQDY7=X
mattres	;MDMYNW
matur	8bYc5;&
matur on	0dTa=@+
maturity	7b]]A<8
maturity .	VQ[SEH7
maturity date	6aPZ:EM
maturity ⏎	UMTFWM?
matériel	dPQG=I7
maule	K@F=UEa
maureen	PaT[D5'
max	@XDEOXS
maximum	MAFFDLa
may	OVF>;Ld
may .	HhP6ALF
may and	6:[@^YX
may ask	B[RY>BM
may be	_P?+*Sa
may cancel	K;dMDLJ
may concern	A:LHGMl
may end	3[PGGGO
may follow	iFMJ:KD
may have	JaFARNF
may i	X^LDEH:
may lead	dIMIAGD
may need	?DD=>aU
may not	XaFC9@L
may pay	^FMF>DU
may so	9CUYEC^
may take	V^EX@K8
may to	ZFGRO@P
may we	a:KTW@6
may ¤	d?IQHE3
may ⏎	CD9X@Wb
mayo	C?Z:Z@^
mayo .	HSJI_J<
mayo de	MBa@TBS
mayor	HAC6MVc
mazda	^>=FYT9
mazout	WDE?VG=
maître	dJ<@P?E
mb	JZ@FPYA
mc	jKQB>KA
md	BIEIRGa
mdm	MVTUC:M
mdm lim	LJa[EH@
me	~;P"EL>
me .	SUX</AU
me a	ELa<H>W
me before	a6TC=YO
me by	r(Q*@TA
me know	3VSJHZM
me la	_^E98D<
me le	S?XECFW
me li	cB=GVF?
me lo	mMH;6>6
me the	KR?B^?H
me ¤	l>K?9D@
meal	U7?HOXX
mean	ghA=1,G
measure	:8?W9U[
mechelen	@;Pa_J9
med	9a5#j,K
med .	aI8/[6L
mededel	v-208>V
mededel .	gB>LGNH
media	B8>B>Vf
mediante	IKXY;MO
medical	HZ;2IN_
medical aid	XAL9SLU
medical center	e?JHIJE
medical scheme	[2SLHBY
medical ⏎	?>LAa]@
medicare	K9DSO6g
medicin	AQNH?Ma
medico	_]:AFDF
medien	K;H=@C_
mediodía	ASTI@MX
mee	E3WP4If
mee .	EC9SLT_
meer	@_;-hIH
meer .	9d6@eI3
meer te	26;;nKV
meet	^#@6HFn
meet is	O?IGEL_
meet of	UGJ=:Gc
meet on	cCV?OAB
meet you	:9GEX]T
mehr	3]N9fID
mehr .	Zp8@CF-
mehr ?	@LfJAK=
mei	LZKH04^
mei .	TX[9BG7
mei ⏎	7aE85?_
meilleur	DMaI[H>
mein	f7UEEH4
meine	VJBY;CM
meinem	aHSGG>K
meld	RPXG?AN
melden	D]B;G@[
melden sie	CaDDGLJ
member	I>B_CJa
member .	g5<D3=^
member :	DGDVI=a
member are	>AH^JFO
member in	]@YKJNB
member no	;aEG>KO
member of	X:@LWCR
member who	E7bUNEK
membership	TaU/P%B
membership .	OC[GSI=
membership is	WMN?-E[
membership runs	LFaMKK8
membership will	=bUIHM;
membership ¤	[E]C>I@
membership ⏎	]fCE:;G
membre	bWPE:C5
membresía	X<cH9I:
memo	_ME4UCE
memorial	XCEWU;E
memory	>EJA^C_
mend	W5CU?4a
mend .	UDM[@KL
meneer	>_>VH@[
meno	[>YHFRD
meno que	a;aLBMB
menon	;@HVCIc
menor	C[YJGK=
mensa	ZL62Y8L
mensa ⏎	XYKDOK9
mensen	IV_OKN@
mensile	4cNEQA=
mensile ¤	=XYLDMK
mensual	%SYWV9S
mensual .	U^ME=KC
mensualidad	ZWASNH7
mensualidad de	R@CZYL>
mensualité	RO[L=?X
mensuel	JI@F]aB
menu	P<e6MML
menuiserie	S=GJNZD
menü	ETP>YAN
mer	GC<:e=C
merci	W0@MbGD
merci !	d:X6:=a
merci .	?<TAhIF
merci de	ZF?JSSD
merci pour	:EK@dGK
mercoledì	2NSNAQa
mercoledì gennaio	,DN:FWg
mercredi	Q<W@@C]
mercredi janvier	NDVB8E]
meridian	=LM>[J^
merle	PYYW;H:
merlion	8_FZ:CZ
merry	?AINe>6
merten	NAC]9DQ
mes .	7_Z5V3A
mes ante	J6UMFLX
mes ⏎	CDaV?W=
mesa	QKL<5T_
mese	8RaNEXC
mese .	FJa3TU;
mese de	^9^JDM@
mese di	F^AH9JT
mese más	5.vLEJD
mese prima	PWEK@LY
mese salvo	DCcNKMH
mese sin	H:THU_>
mese y	F9lKDK>
mese ⏎	?PEZBaP
mesi	?UaIFY/
mesi .	SDeQ.DF
mesi dalla	W@aKINK
mesi di	I^PF=G8
mesi prima	W4aFSC3
mesi ¤	?=ZHB^G
mesi ⏎	<SX?1bA
mess	XDH9]J;
messa	f>AC3FQ
messag	a]?D9DJ
message	:JbHa7D
message .	SFVWRD3
messaggi	<aSJ?B<
messaggio	I;Ua6Y>
messe	0;D;27s
messr	WXF=TKA
met %	?JWUUJM
met .	GYP?XE;
met de	dM9O65R
met december	TX:OCEO
met deze	AA>TBdA
met een	HVaDPF8
met februari	CQNQW^2
met het	2BVPXUW
met inachtnem	GPaNHNF
met januari	SQQVJO:
met je	@QPMGLZ
met maanden	B@iN@ME
met maart	R?NDfH2
met mei	?fVD8OK
met ons	QFhI>L<
met uw	GRHBaF;
met vriendelijke	?@ZMP[O
met ¤	^AI?@a<
met één	R>dMHMB
met ⏎	TPLQ>DX
meter	[NK=N4S
meter .	^VX>VE8
meter read	X5FQ*Bi
meterstand	IB88N?f
method	>S=Hg=S
method direct	(^FIqD>
metr	S[ED;CR
mettre	Z.iF:CI
mettre fin	Q7eLIM>
metà	_OB?7<X
meubl	UWGH6;X
meuse	_TKM=KG
mevr	T;3JPTW
mevr .	T>7MWVI
mevrouw de	M@PALK_
mevrouw s	DGJNaOJ
mevrouw ⏎	Hc8@Ua6
mews	LTLB]J>
mezzo	<H_BYLJ
mezzo pec	EAfOLOH
mg	BN:L;3j
mg dl	>>HC=Gf
mh	GeIHGK?
mi	a>ODG+U
mi .	+6S_9?T
mi chiede	Y>QK;KW
mia	X7=3^@O
mich	XU;G:aI
mick	6EFY?Ab
microchip	cUXC5K>
mid	;=F@YDe
midi	_aWN2B/
midi .	a_DF=H>
midland	PQUJ@]<
midnight	IR69EhG
midnight .	?GEG=Gj
midnight on	Y[:E>^:
miete	CKE&[:^
miete ⏎	<=UH<Jd
mieter	>WS[DAL
mieter :	=JQaPIR
mieter ⏎	TJF@CMa
mieterin	iE@3VA7
mieterinnen	NJ@HHNa
mieterinnen und	NJ@HHNa
mietverhältni	OcP=EJ6
mietvertrag	BiLIDA5
mietvertrag für	5bL@9KO
mietzeit	TWRLDK<
mietzin	W7XDLGT
might	cYV8<?9
mij	V=B_J;8
mijn	aELD42Z
mijnheer	O<RM]ND
mil	L<N=RKZ
mila	M<GX4Da
milano	ZV>NJXI
milano ⏎	XV?NKXI
mile	8Z;GG-b
mile ⏎	5NG<R;c
mileage	@UJi*CS
mileage ¤	CFKj5F:
milk	a8DDFIW
mill	QMMT5F^
mill lane	WSE<LGN
mill road	V;HJGKZ
millbrook	IZFaVB9
mille	cGK:MBN
million	<<:JHnH
milner	_AJ9M@J
mimosa	[@YFETH
min	dAD(L[J
min .	^XH<6P<
mind	[PY*N2K
mind .	S9VEDDX
mind ?	TVQJTI3
minder	=]H]DK>
mindesten	GDYSXZ8
mindestlaufzeit	=4lJUG=
mine	G[SO;9Z
mini	E-S9N_Y
minimum	]Z[.;>I
minimum payment	jGJ9AH;
minimum term	*d^:>8C
ministerio	EDNBGJc
ministry	<TC]9DU
ministry of	<RC]:DV
minorée	fIFJHFA
minsten	@6gHWHU
minuit	KdP>2FP
minuit .	>fLC7GP
minut	"BACDL|
minut .	TTB<7QU
minut and	DCIMLKc
minut before	;<M=_CT
minut of	1CK@@Rk
minute	3U@A?bP
minuten	6KLb7D^
minuti	6MBK7Wd
minuto	G=MUDZR
mio	W8[GQFI
mir	qCDB*7I
mir bis	o9E8?@5
mir das	NSL=HJ[
mirador	:OSSPRQ
miramar	BC>IWK_
miramar ⏎	GCAJX>a
miriam	WGK@QLU
mis	DPOB5Ta
mise	U8C]CZD
mise en	X=<THWL
misma	7WSc3HM
mismo	Bf?NH?U
mismo día	WaJIGN:
miss	RGH[:LW
miss .	KZMN8JW
miss a	aG@V1@a
miss the	FSJa7W9
miss you	INB5[UO
missen	b<GC;FW
mistake	YDG>cG?
mit	3aENiEF
mit .	WJXP/EN
mit ablauf	OZ5MAGX
mit beiliegendem	oF=D=JC
mit dem	8XEJb=N
mit diesem	UWLL?UG
mit einer	D2cHMUJ
mit freundlichem	A]<U4J[
mit ihrer	=FUBcKD
mit verwarnungsgeld	nEGB;J0
mitad	XSRIGa8
mitbringen	THB96=c
mitgli	NaX:K<6
mitglieder	PV3WT:S
mitglieder ⏎	R86[YBM
mitgliedschaft	6Pe@H@D
mithin	aIESDF@
mitnehmen	Be?C<DN
mits	S:aLTL:
mitteilung	84OgABJ
mittente	D8;^5@[
mittwoch	KIT@95d
mittwoch .	MATJA9_
mix	>aLAJDN
miércol	U:[C>FW
ml	CCH=j?2
ml ⏎	RGIF^F;
mlk	G;JKBT]
mlk day	G;JKBT]
mm	GTII4:c
mm ⏎	DVLJC=Y
mme	CMG<OQd
mme solène	GGOFAIa
mn	ITTV>MS
mn ⏎	ITTV>MS
mnd	4F[?9@X
mo	7VNPTFL
mo .	>;Va?CD
mo do	OVYISK7
mo fr	MZ?HSLN
mobiel	8=ID^J[
mobil ⏎	P?XRSIB
mobile	MENEZ.X
mobile :	7YP@a9H
mobile ⏎	SB87[IS
mobilfunkvertrag	@cK;;G<
modalità :	<LNLaML
mode	;CK4vW'
mode :	L>JDiH3
mode de	D@F;iJA
mode of	EaLOVN@
model	=VIB0]P
modello	fC@R3VM
modelo	_LE>IMT
modem	J5O@cY:
modifica	DAVK@M_
modo	SQP8OBZ
modulo	>4QS99a
modèle	A_MXEH=
moet	^aL4LH=
moet er	XRIKRM@
moet u	Ub7RGD>
moeten	_NLA=HS
mogelijk	LS[MIO>
mogen	HPG<NZS
mogen wij	VNSK>HV
moi	l2L?@=L
moin	XKiIAQ2
moin d'un	Mb@GUN?
moin de	aRKCBFR
moira	TYNN7CN
mois	2ReDQP?
mois .	?ScJ<Y2
mois au	HQ_LEL?
mois de	CRYXOD1
mois en	Q:[^AMB
mois et	RV^M?L=
mois pour	DTJT^M:
mois sur	dQDJCK?
mois à	S8dGQI<
mois ⏎	-Qf?;GN
moitié	eSG<7Y/
mokoena	aK<LT6F
molestia	H?BTVJZ
molestia .	K@BUVLV
moment .	=ORTN?U
mon	G?GD:Go
mon compte	a8V;LG=
mon jan	U8EB@;e
monat	IT]CE.K
monat .	L:XY25[
monat nach	g@>EOL=
monat vorher	F7^IBEN
monat zum	QI[MVN=
monat ⏎	:8aV[JA
monate	EGuHIE#
monate .	R5kNSF-
monate an	=ScHCDB
monate lang	LY?SVLA
monate vor	XMWL@M>
monate vorher	G0ZM^J%
monate wenn	CIkOHO;
monate ⏎	;SZHKW9
monaten	RRRTDJ;
monaten zum	QHaMGN8
monatlich	C9Md/:^
monatlich .	_CCG<L^
monatlich ¤	OFP^:JC
monday	a8O8CQX
monday april	9QEDSLa
monday february	9GWEJTa
monday january	o'N>IAJ
monday march	[1Y<R8S
monday th	eVSH?F4
monde	FXTIUU9
money	p0EVJJ7
money .	:RCQW]J
money back	NYNI<<W
money by	z1;E:</
money in	[EI3IWQ
money is	T/QQDaI
money on	jM>:98F
money order	nCD>J?=
money out	7IaEABa
money to	W@Ab:A7
monique	N@XS=DT
monitor	X[OPG8*
monsieur nos	MAXK?NZ
mont	]=VFL?A
mont ⏎	]ATFM?:
montag	<MVCAEa
montage	J.90Y^T
montanari	KZLDXB?
montant	V.:aa;F
montant :	C?NZ^I8
montant de	bJGTDMB
montant dû	kNJC;NJ
montant sera	@HZWWN@
montant ttc	@EFDcIE
montant ¤	YACBV?4
montant ⏎	jAA@FK7
montaña	8aVUIF;
monteur	<;GBR>j
month	PW_KBK8
month .	:TPJT[C
month :	PQMJ5N[
month after	[-XaKK<
month and	]aH:@>G
month are	EaRLRN>
month at	DPd?LAA
month before	A:]GWBO
month by	XB?ISIW
month commenc	H_KNMN@
month end	s2BW,;8
month for	AG/CNeO
month free	VP@EC_>
month from	W<bTLAF
month in	?HcGEHT
month instead	>TTWXK3
month is	]HTZML(
month notice	5b^HBG'
month of	JUe[B:)
month on	J=eG8aR
month payable	<fLJIM=
month so	AYBb=U5
month start	aKZ>AE<
month the	TWHW8IF
month to	RXER<6V
month unles	K3]MHIW
month until	MUIG]D<
month ¤	oAP6AO.
month ⏎	DCeU9UP
month's	N2N*a:^
month's notice	E3MBaC^
monthly	OICCG1p
monthly direct	QGB@eE1
monthly payment	ZGBGK@Z
monthly premium	aL9>aG1
monthly rent	9aJLVML
monthly ¤	:E_I?IX
monto	U47OZDL
monture	G5?MaY<
monture verr	J;BJ]CA
monviso	a6@DWJG
mooi	JKB>bCC
moor	aO84N;=
mora	vQ:9>H>
more	=aVQUE@
more .	La<6O6Z
more ?	W;fJEH>
more and	<a^FDF;
more than	U:_[?NI
more to	9W@RaI;
more year	CaWJCG=
moreno	K?PISM]
morgen	UTYZCB9
morn .	>VGXRKP
morning	i<H>9BO
moroso	eKEI>ND
mortgage	Ma7(a0J
mortgage company	EILChI2
mortgage ⏎	OaIE:BR
morvan	KDOSVQ9
moss	?-7XQT_
most	RYJW3GP
mostra	<AEGE<f
mot	JaV>G14
mot runs	DcEJDG@
mot test	MbAE@=1
mother	N4K>EWb
mother's	O8MJHaU
mother's name	L>NNLN^
motif	?<[MKXa
motivo	>AGXTD_
motivo :	J=H]7Ia
moto	bV:Q?H7
motor	_J57JYQ
motor insurance	aBLX4IU
motor policy	eAF5SB<
motor vehicl	HNGB8Ea
motor vehicle	<PKKaMY
motor ⏎	cP9=P=H
moulin	b7IP:5W
moulin ⏎	[BOG>JX
mount	FFS@Kg0
move	2ZZ^5@X
move in	^OO>E:O
move out	HbT>VC,
move to	.SeTN<K
moved	XKHS:-]
moved in	gWI98HF
moved out	EKHaSI;
moved to	TRC;Q>_
movilidad	=cECTIF
moving	6[cBBTE
moving out	WZYE<L;
moyen	^EUGNM<
moyennant un	?DhNJOC
mq	_9OI?Z;
mq occupanti	aJKT:KG
mr	La3MPBS
mr .	6MN?=c]
mr a	>hJGZ=;
mr and	KZ7SUW5
mr ashworth	Gp0KFLD
mr b	9P?:3[^
mr d	SV:aPI>
mr k	T[QGDI@
mr mrs	DWT5QXJ
mr okafor	7/K?^Dd
mr osei	Q@?Z8K^
mr p	LPC>YKS
mr r	DYL^PG9
mr rawcliffe	dKKA?Q@
mr s	UPFOXD6
mr t	_K>DN@P
mri	=>MEZLb
mrs	OKATaNB
mrs .	LLNGS=V
mrs a	MKG7aBP
mrs adeyemi	ALRIdL7
mrs b	^AM>REP
mrs d	U>AERd9
mrs e	FLX=aL@
mrs f	>BRDaFQ
mrs hale	eFKD?6Z
mrs j	UYT=ST)
mrs m	dHMGEKB
mrs oldershaw	aKNLJOF
mrs p	A^7RUER
mrs rawcliffe	SGK]8X6
mrs tasker	STRKNO>
mrs winifr	9aHTaC7
ms	Cd2FW9W
ms .	QPLS?SP
ms a	oHK>:J=
ms r	@@9LLLf
much	UM;FVQL
much .	bFB:bC1
mucha	NV=ISVT
mucho	L<JE>ZU
mud	Y<I>WMO
muddy	TBM;XSS
muebl	e?71I;U
muestra	SDL?SGV
mulder	R?X8?Hg
mulhearne	fY2_;0/
mulhearne ⏎	^a:T?7A
multa	aGA=TKM
multi	8aSF@I[
multi trip	BaRKKK:
mum	AZ=0_OJ
mumbai	?]A=RHQ
municipal	kRI8H7J
municipal de	aCCB:DY
municipale	JR?<X@O
municipalidad	dY=?F=/
municipalidad de	]_CG>@8
municipalidad distrital	^JEDMJ=
municipality	aHJ<RDM
municipality of	U9L?TFZ
municipio	8F??CGi
museo	JZ2PK4W
museo della	O_FG?DL
museum	KeGL<;L
museum ⏎	;]AZ?EI
music	HNa<K7T
musica	8=W?ZXH
musikschule	_a@GO>&
musikschule ober	Z>YX<K>
musique	YH^EDL>
muss	Y&jG@W=
muss am	dEBDQM<
muss bis	a9d==?9
muss ich	[>EKEMT
muss uns	H;cMF[;
musst	aEN;9BY
must	i[V2"SE
must be	rPG/2KI
must come	;fDMEJD
must end	@ADLHcA
must give	XP5MILa
must have	WMZL:6J
must pay	SEOVCa7
must reach	U:d;6@O
must receive	?JaGE[G
mutua	;WS8a;L
mutual	LaWNG;;
mutual bank	PG^<<DR
mutual insurance	JdFC<L9
mutual ⏎	DcJ=YI6
mutualité	@AHXaL>
mutuelle des	GaFLQ@L
mutuelle ⏎	X@GYJJ?
mutuo	E<O;TH^
muy	]QLP-RO
muy señor	VRXJ>OD
muy tarde	aIXM3TB
muziekschool	[L^EDD7
muziekschool de	bRWK=F=
mw	Oa0L0SR
mw .	Qb0?3TU
mwst	dBC/VH@
mwst %	oEC<8DE
mwst .	NPL<XMC
my	aVB">LS
my account	j<S69E?
my door	i?FE@?E
my last	?aFD>DU
más	g7SRBK;
más .	KIcDNIH
más iva	@XOMGNT
más tardar	e1Xa"=0
más tarde	W^IN5BN
máximo	RFZT8FQ
máximo de	C@TYCJZ
mängel	AeOW?A9
märz	?MXCKMU
märz .	KNPWG@K
märz bis	F8IWTG[
märz uhr	D?JEYD^
märz und	?FaA=WP
märz ⏎	N0==2Zb
médecin	N>?H?Wa
médiateur	J?]NKKV
médiathèque	H=?=5>j
médical	?W<>FCa
médicaux	?bIBPIH
médico	M[La:G2
ménage	g?S@IF<
ménage de	dFIECHE
même	UNf4J<C
même .	U]WF5I1
même durée	EKaONPI
mí	b9LGQJ<
mínima	C@HLPMb
mínimo	W<[J;XF
móvil	/QHChaD
móvil ⏎	<?UGaKF
möbelhau	Q185UUX
möchten	CVg;5A2
möchten sie	-Ve@=C%
möglich	RQPB<FX
möglich .	_[6J5OK
möglich bis	<6cD]Z<
música	>UTFQEP
mühlbach	WGJJ@N[
müssen	5QTMT7W
müssen nicht	2:BTaIa
müssen sie	FL_6T:F
müssen wir	Ya@E<IQ
müssten	di0BAI7
müssten wir	_]<FEK?
n	@gBMTDH
n .	B_FTQR@
n :	MAKaANU
n a	U8FZUDA
n b	^VJLJN?
n c	_6KQUJ=
n client	]EUY=C?
n de	HWJ;eC6
n g	L?F9]GU
n rue	_INB9KQ
n v	RQJa8U<
n º	AmF9M?H
n ⏎	KlP7I>I
n'a pas	Sc;H=UG
n'avez	DL3Pb=U
n'avez aucune	MD?XNK[
n'avez pas	nERC2H?
n'avez plus	??IIfM?
n'avez rien	%X:PdAX
n'avon	aGG[5LC
n'en	M9cFGT:
n'est	Nc?L<;X
n'est pas	aZGO,@R
n'est plus	N_RIAL;
n'y	EhFF;J8
n'y a	?iBF>J9
na	MIK]TD0
na de	VVL?PQC
na het	[8GL]LC
naam	adX0=6/
naam :	QgEIEH5
naam van	VZIGMK>
naar	Z(WR@YJ
naar een	aDEJXM<
naar het	VTOa=I8
naar ¤	<DdLGNI
naast	aDECFKU
nac	aXJI;GP
nach	UQ@6MXR
nach ablauf	_UEKEM@
nach bekanntgabe	aA@ESL>
nach dem	SM=H-<c
nach den	6MaCLHY
nach der	A7WTZGV
nach rechnungsdatum	aNOMBOK
nachforderung	WSAMUJ7
nacho	L_6DYJS
nachricht	?;nG<L:
nacht	HWDNVY0
nacht ⏎	PUCR6a=
nachtvissen	8i?@:G?
nachzahlung	Z78d74.
nachzahlung ¤	U=<[E8;
nacimiento	:[LCVGJ
nacional	@_H@AFL
nada	#@ZSvEA
nada .	@GG]YOJ
nada :	33l;bD6
nadat	hEKLBNF
nadat deze	cJHLENJ
nadia	DY;7_7V
nadia ⏎	dI>EWL=
nadie	SXV:IGI
nadien	ZYHI:MP
nadine	TSRO?LL
nadège	KDFa3Z=
nagpur	N?NURNX
nail	k;V>:A?
nair	>MP?EQc
nairobi	g1DV5SB
nairobi ⏎	e9HZ:;7
nakagawa	9QOFaHI
namaste	ZdD9<68
name	2d69>Nn
name .	Re6CSV2
name :	*_@HHGa
name and	a<B?9Ae
name for	;=JDGaa
name in	7PG>?Fh
name is	Si8JCD=
name of	V<J@YEZ
name on	aPN=9QJ
named insur	?[GaKK;
namelijk	AcILHJ?
namen	^@BTTHA
namen het	Y@RMCNT
namur	OSQ6X?J
namur le	WA>G^MD
namur ⏎	PLO7ZAM
nandakumar	RTJ^6@A
nandakumar ⏎	UUK^7A6
nant	TDLYRG=
napoli	COCCIHa
nashik	=<GaSDT
nashik ⏎	>@JaTHH
nata il	ZWGOIF4
national	F[=O5GW
national insurance	>GI_DLY
nato	OTA;5D^
nato il	OTA;5D^
natural	qRFJ+@?
nature	]=IY8IW
nc	[AH_8JD
nct	PcQIEF:
nd	^F>S;MH
nd february	N=QW:SQ
nd half	cFJ?RD<
nd instalment	?LOaALY
nd january	[aCHCK6
nd part	bCLGGEM
nd payment	YLMLTI5
ne	MYG9VEU
ne le	ZLZA=IK
ne pas	7@[VhJ=
ne pourra	Xa@DAE:
ne rien	JVYE<@R
ne se	Di9KGMA
ne sera	EI<;a<Y
ne seront	Fb@KYL:
ne sont	aVCGMG0
ne souhaitez	E;iNKBE
ne vaut	hWHI8LD
ne vous	3O;UhSI
near	E-9O24r
near you	:0>69:r
nearly	5hUF(Y8
nearly over	@eWJG??
nebenkosten	[@5X<IW
nebst	bDFZ>J7
necesitamo	OVM[C?:
nederland	XQVV3GO
nederlandse	R[?JDJS
nee	waA6%?4
need	?HLJ_SO
need .	(70[_aQ
need a	OF[LBaA
need by	UGAAV?V
need days	O:dMIKC
need do	3E[ULIX
need it	i;M7GBM
need not	7DBQd?R
need the	YOV>7YG
need this	KTI?<Ga
need to	0SQOc)W
need your	MKS30[U
need ⏎	Ga=Y<HR
needn't	"%Ka_@a
needn't do	47PMIJh
neem	SUE@5:_
neem een	U]GMIK=
neemt	a9=BaK9
neft	=JMcFKC
negozio	Rc8W=Q<
nehmen	1DMafC4
nehmen wir	E>QcLE:
nei	@>AA[T]
neige	B:Y:TAa
neighbor	OCPG<Cb
neighbour	K,6Q3oO
nein	^G_I=L4
neither	i<B;KDL
nel	G;iGMGS
nella	GHZ?[?M
nelson	<;bX?UJ
nemen	L8aT_=1
nemmeno	Ih;JAJ@
neo	hF<H07N
neo ⏎	bVAR>@7
nergen	HF5B?gS
neri	JVAc;A8
neri ⏎	JEHc;B;
nessun	9RC8iW3
nessuna	@QHIXaF
nessuno	@1[@PCa
net	[(<~;1)
net days	k=K1@F6
net pay	6EKi9FF
net payé	?JLR=Na
net to	9AFlAD:
net ¤	?JTf:H=
net à	F?CTXAQ
net ⏎	e<Bc;>*
nether	eBP<=HN
netj	>RLZDJ[
neto	I=Qk0<7
nett	PLL^WK<
netto	M(9|"-J
netto .	HIRD?Ka
netto in	;DJKDI_
netto ¤	9ACq1@3
netto ⏎	K.3xC=&
nettoyage	b=LD8FL
network	5VW<PZI
neu	GYNWD^4
neue	6XL.KJa
neue jahr	aKUECH7
neuen	=b_LD7/
neuer	@RH@a:X
neuer abschlag	^C@AQMB
neuer kontostand	AFCF@Jc
neuer saldo	M?E5UBX
neuf	SPD;^DB
neuter	]KFC;IU
neve	I9ZA<B_
never	X@IO7Ta
never ask	@CNd@CV
new	DMLAHcU
new addres	I=ZKVJX
new agreement	EjGMLN9
new amount	.;B]a@K
new balance	XGH:XH6
new card	:U=KQ7]
new certificate	E]IK]K0
new customer	A8RCAk:
new deal	Ll<;79F
new one	NYWEE;I
new ones	9g@H59S
new payment	b@W>HKE
new plan	C^NKWK;
new price	FA[Ca=J
new purchas	gMLL9OI
new rate	K7]k1=8
new season	IaSF@Q<
new year	IA^3>gD
news	J7DgP:W
news !	3UCZXa2
news from	HTFWD6W
newsletter	=C^QBZI
next	JLY<IC_
next .	Ma;IRLD
next bill	TU?LR@2
next check	=XF?TER
next day	7LZG;AW
next door	U?<O;U]
next draw	CINbHDI
next inspection	?SA=CEW
next instalment	k@A>CD>
next meet	IAGBCCg
next month	XJT8DCT
next on	KP8C]CR
next one	EEaTEQL
next payment	a-Q_6:I
next premium	^9AWPN>
next season	:<ZJ^>Y
next service	.a85H?R
next term	FaPC7EI
next test	AmEGFE1
next to	O>FVBWV
next visit	K=GC=Bh
next year	BSb?VA3
next year's	X1YJ:C_
next ⏎	5GLN@Bf
ng	YQKT@HP
ngozi	:[D]JT3
nguyen	?iPVM@6
nguyen ⏎	F^aEJK6
ni	Go.MU;E
ni ⏎	@HNcIK?
nicht	AIXGZ7X
nicht !	@MUJZI=
nicht .	'R4:g9q
nicht ?	Q9ST?VL
nicht ab	L=VD?A[
nicht an	_=FJ]M<
nicht auf	[XWC?M>
nicht bis	o(a=,F"
nicht drei	ZE_MEN5
nicht ein	SQ@USI=
nicht eingegangen	hEKM;NJ
nicht gezahlt	XF<LYNG
nicht kündigen	ISdJIF5
nicht mehr	+aU>e?C
nicht mit	T8IGPZU
nicht möglich	bAOF;ZC
nicht nötig	Q]4L8JX
nicht rechtzeitig	e?YE=M<
nicht spätesten	O@aNLOB
nicht tun	3ASYME[
nicht von	NnU<*?"
nicht vor	Y38X-Ca
nicht zu	-EOAeDZ
nicht übertragbar	>k=BAA;
nido	b;A;R<;
niederschlagswasser	aLLJKNF
niemand	Q78fIEO
niente	1NVaYTA
niente .	/0TZP]O
niet .	L^;I1Aa
niet ?	2Fd_C8F
niet af	Pl0I=JE
niet betaald	y168'IM
niet binnen	bCEGFJD
niet dan	eNN<-CQ
niet door	Ja4EaG4
niet eens	M?A[JLZ
niet gelukt	nGGI2LJ
niet in	YXFU;KH
niet meer	;d83k@C
niet naar	LEEcLK7
niet nodig	1WBUXCT
niet ontvangen	hJKI:L=
niet op	fT6MKHO
niet opnieuw	M]WB7IF
niet over	6FS?bMU
niet te	">@We;g
niet thui	@==9;Ek
niet van	aACK;[B
niet vanzelf	ZfBE<J>
niet verlengd	;m2HaH1
niet verlengen	>8aIPHV
niet voldaan	fELG>KB
niet voor	IaIBVG>
niet vóór	^<_3C=E
nieuw	2b>RAS^
nieuwe	<RZCX3N
nieuwe termijnbedrag	OJC_?NL
nieuwjaarsborrel	P:H@B;d
nieuwsbrief	<RTLGHX
night	FX>?Kb@
night .	Ra?<KOM
night before	F=GCADh
night from	GCGE=_T
night in	<RKHB]X
night of	f2E8@V@
night ⏎	KXUQU5A
niks	8S[M]?6
niks dan	D[QEWB5
niks voor	?:WZaM>
nil	"7AP~6C
nil .	47G8iHP
nil ⏎	/MGWu:+
nimmt	a5aCF>R
nine	BTG?TA]
nine month	>PVZLIE
ninety	aF^=EGE
ninety days	WP]EJJ=
ninguna	=GN_RJS
ninguna de	E=fMLOE
ningún	2i.NSB[
nino	TOMN;6W
nino ⏎	TNQTA=K
niño	8OG?aWQ
nl	A=JO^PS
no .	C]DRS=T
no :	LEUNJ;Z
no abona	RD<>dE?
no action	.>>[aBW
no card	]a2F6V3
no cash	b_G:4Q5
no change	GbF<?R?
no charge	@:IY(Zd
no claim	T?8=XAb
no desea	E9bJYK?
no earlier	<bIJIFG
no es	R;M@9@h
no está	CBI?]IX
no esté	^DKI=MT
no exception	gAC?=K>
no exit	Ha=O_F4
no extension	BNOH>Q]
no fee	K5C=S=e
no form	60ka8HK
no further	QT>Oc>0
no gap	TO]MJF?
no good	4GABN@f
no habrá	8C:@JFk
no hace	:M?Yd@K
no hacerlo	YESK;MT
no haga	6;bBcE=
no hard	:<mGUE9
no hay	GZM@^GG
no haya	ZJWGKG;
no hemo	f9KF8KZ
no hurry	aCJZ@I9
no interest	VWJA<[A
no join	:<?HDk;
no la	?^RPXH7
no later	a2lV(>;
no le	8CF[iC4
no lo	ET[cPB%
no longer	FcEKc3-
no me	cUPD=D:
no money	[3DZ.WW
no more	UX45a;)
no más	c>HM7BQ
no need	0JA_Y?V
no new	9HLf;CL
no nos	SIj;8E.
no notice	5_PJaJ7
no obligation	63I>:bZ
no paga	fF@D<HW
no payment	FA<6[PZ
no podremo	=MD:=>e
no podrá	oD;G7K9
no problem	::S@Z]P
no puede	S3DT@G_
no quier	<@^JG^F
no recibimo	SARB:Ha
no refund	N^R5Z;C
no renovación	E7fMIJI
no reply	H=cWOJD
no responda	9WTZGI@
no school	<;IIA?j
no se	Dk._S<C
no si	T1aEVI<
no signature	P]NFXH:
no te	>AP5UYV
no tenemo	Y_BE?IB
no tien	=7VaUCQ
no tiene	M.6hQDR
no volveremo	bIHKAMG
no ⏎	P^CYQ<0
nobody	;PJQ^RH
nobody has	4^WIDJQ
nobody will	:a?ZXA:
noch	g_@4E9F
noch .	aBBVCM:
noch bis	*iD,aJB
noch einmal	fPN<;IC
noch immer	W>=A7J]
noch nicht	a8T;0DW
noch offen	R@C;ZH;
noch zu	iJIB=KD
noch ¤	_4=MQ65
nodig	;b;LI=Y
nodig .	AOJRT?V
nog	sS>?M90
nog dagen	SH>L]OG
nog een	:NXCTGa
nog even	<_RJXF:
nog niet	~I8:"B.
nog open	^AL=TB8
nog steed	YZLLGM>
nog te	V:N6SFN
nog tot	Q<WAQCY
nog zes	V_7K?HV
nog ¤	i<;QDD8
nog één	a=;N]ML
noi	<;ZWUGa
noi !	T@IHYHD
noi .	G9C]VJS
noir	HP[YQD?
noleggio	NCS7V:V
nom	VdQ:0JA
nom de	eIXB:EE
nom ⏎	T]RMKM@
nombre	jaC2#:U
nombre de	ZXE<5E]
nominat	AJMb?LK
nomination	@I>FEAh
nominee	?_IDDMQ
non	VTIPOO:
non c'è	H8d]DF8
non ci	84dRMPU
non desidera	X;OLXME
non deve	&,S_XVU
non devi	<6>aaX@
non ha	Pa?D;MY
non la	FRcI;EB
non le	M[@G>^A
non lo	ZEYHRE;
non occorre	<>QUaJ?
non oltre	j?QJ>D8
non paga	U?C?5Za
non payment	XQ7H;Ma
non più	P?RKZKB
non può	[FLH:LX
non refundable	X9VDXJJ
non risulta	nDJH5MG
non sarà	RF<PR@W
non serve	6b6cCDB
non si	Op'ZM=?
non sono	BYPATS?
non ti	<NaC?W<
non viene	X>^LFMF
non è	oG<E37X
none of	hUWE3L8
none ⏎	1ZIQLYN
nonna	-cU:2=W
nonostante	hJII?NH
nooit	QaMJDA?
noon	JMW#-Xa
noon .	8]K?7XR
noon on	JPa3IaD
noon ⏎	a>K@<QU
noor ⏎	_D?LWJF
noord	ILEaK9M
noord ⏎	KRIbPB3
nor	^?9<ZGG
nord	LZKW;@K
nordlicht	@_?S=AZ
nordlicht versicherung	DXBD:K^
nordwest	P<E9XGa
noreen	]Y8V33K
noreen mulhearne	Z_KA>F8
noreen ⏎	UN=_:9I
normal	>3FFNOp
normal .	JSF?NC^
normalement	L@DOBLc
normally	F7Ee9a9
norman	N@E?Y>X
norte ⏎	L@Q;KF]
north	DHJBX<]
northbound	aKNJELQ
northern	_C?a(;P
northgate	:DW8?Ua
northmoor	_INCU;L
nos	G:UUP=a
nos ha	[55i3C5
nos lo	Oa>CWL=
nostra	JMCW4Ja
nostre	KPDKaLD
nostri	WS]JAL?
nostro	hMC4JD@
not	ZPJGJ^?
not .	g9JA9MT
not a	%OBVWMf
not affect	BIDKFLa
not an	BQKK?aC
not attend	R>I?SDY
not be	C[7<UXQ
not been	aTD83AW
not cover	gVVU(AH
not drive	X9GC?Li
not even	<bSKKI?
not extend	Vb>OLN:
not for	7Yo<+G"
not go	bAHU?G>
not had	bYEFAJ<
not have	30RaTF_
not in	k?GVAA1
not includ	YaSKDK:
not later	WS=O2VG
not less	J?lNHM9
not make	7<LVUKa
not need	;a1SW<J
not on	JZ>EARS
not paid	w6:O*9,
not pay	1D>?xC@
not reach	n<GQ;L>
not receiv	oKJG6EH
not renew	Dw'ITA%
not requir	W=JH_H=
not return	lGLBHB4
not send	9@FQmFK
not take	;GJWZNV
not taken	<hGRCE5
not the	XUIZ6B1
not to	JIM:fT6
not transferable	EhKI>??
not valid	6EDDAeN
not want	L7lMCM;
not wish	R<cNIN?
not yet	aQIJADO
not you	8PMbTEE
nota	W<>i>6F
nota .	e=TF:LB
nota de	LCBZUB:
nota di	*CCoHH=
notaire	d?<O4OK
notaire ⏎	VCER<SQ
notarial	Q=M>_AH
notariskantoor	SCD9FZ[
notary	4OIX@Ta
notary public	@THKIGZ
notdienst	C[RZBM8
note	AXUKT/O
note .	]8Z6;Ha
note :	M@WJ@VY
note cn	:EL]XIB
note d'honorair	S5A?XIQ
note de	@>D^IF[
note ⏎	FW?aFBM
noth	"GJB~Dc
noth .	%QN>cUT
noth and	AYbAJ;?
noth else	8P[FeH3
noth for	'.>:o^S
noth further	G:J<cKW
noth has	^XS]3@4
noth is	(AVI^Cg
noth left	>8LCLJj
noth more	6Z:NcJ9
noth owing	4EM>_JY
noth to	"8ILkDe
noth we	?XWWKM<
noth will	6a6G^EJ
noth you	B6Va?G[
noth your	eQ1@:@V
notic	@fJKOLC
notic that	B[IPVJ;
notice	R:bBI@_
notice .	FBH@IAj
notice :	7DR>abS
notice about	QaPE@J?
notice before	a3QK>Ga
notice by	<5qMHB=
notice date	S?IATJ[
notice for	h/7BIJ_
notice hw	aKNLKOF
notice in	a.WAbG?
notice is	T0g?HGS
notice must	8ReJHK:
notice no	M@ZBZHH
notice of	X0XU?=_
notice on	6[]GVE<
notice period	ISVNJN<
notice that	YfL;5D?
notice to	Q9HES8d
notice you	<X9BdDF
notice ⏎	hBQW'0T
noticia	UB]IHN@
notifi	I]aGAM1
notifica	ZVFH>LQ
notification	]T@HDZ=
notificato	n>RD6G=
notificato il	k@JE:G@
notre	WZ2"k:A
notre compte	^JF8UKE
notre faveur	]DB/YI;
notre rappel	CFFDeLC
notte	^EOC=JT
nous	ZJTHL2S
nous .	?FKDcCO
nous a	aAI=IEJ
nous accuson	BCPEcM?
nous au	C4mGCMM
nous avant	9>aCA>a
nous avon	CS1TLCa
nous devez	=JIKSN]
nous est	9RO@eK?
nous faire	cFD;2HY
nous l'écrire	@=kLFNF
nous la	HDMV_A9
nous le	LaP_2O-
nous n'avon	aGG[5LC
nous ne	D]L2T>W
nous parvenir	T7d>8RL
nous régler	gMEGDKJ
nous somm	N:WD]>P
nous vous	FTBq06I
nouveau	>OFWRA[
nouveau solde	?FKX1Jd
nouvel	S:JE?Gd
nouvell	4OiHNE5
nouvell de	<KiLDH8
nouvelle	2QXK8bN
nov	c<&HNGU
nov .	X=:UIQN
nov :	cHL6NA;
nov and	^N>OOG4
nov to	U;JH=aG
nov ¤	k7G?S7&
nov ⏎	FK8KOSX
novanta	@EXJDNZ
novanta giorni	@EXJDNZ
novedad	7Y]KFJC
november	gL4b?C@
november .	?U.]VX@
november :	V5G]M?L
november and	P7F]K4Z
november at	A:DHIVd
november en	aB@JXNA
november is	bNKDRC5
november ist	T??W5Ka
november to	CVLaAD@
november und	f?9C<L[
november ¤	q@H.=TA
november ⏎	RbM=J3M
novembre	e4>PR?>
novembre :	HIS>_KD
novembre au	^KXI?MF
novembre e	WD=CXKT
novembre et	NFH=NJa
novembre ¤	W@OSI>9
novembre ⏎	]>R_>A9
novena	@@TLEI_
noventa	P>_MELQ
noventa días	PBbNJO?
noviembre	lJ4JP@B
noviembre .	a@G>?I[
noviembre de	a?GAMHP
noviembre y	aE9F]M9
novità	KAcNHME
now	ON>9V^J
now %	9bWCABO
now .	XYDOI=C
now :	5UC<iH=
now clos	5@W;mG;
now due	gEL;BIP
now have	LBK:ZR]
now runs	HPAK<K]
now ¤	@a80Qd9
now ⏎	bCX<@GU
nowak	OKI9^GT
noé	]]TB:E6
nr	NgKS;C=
nr .	MeLR<C@
nr :	MaOXFM:
ns	:[W^PH<
ns .	?HV[VNG
nsw	RWNDRJ=
nsw ⏎	IZPFUK<
nu	QWQ0<OS
nu ¤	JJFE<Gc
nudge	ZVEC?FO
nuestra	QJGXI@R
nuestra consideración	SUKY=M=
nuestra oficina	M4Na6EX
nuestro	_Ua1%=Q
nuestro :	TPOJ>OV
nueva	SUS3JJM
nuevo	@DZA^LM
nuit	W<U?H<^
nulla	"UGUpXE
nulla .	8R:OW]X
nulla è	;9ECjIN
number	DS:6,]v
number .	=HXH0fQ
number :	5Z@88Bx
number and	J[?;:XN
number by	^WAHD?F
number ending	gYMI:HA
number of	ScH[6C3
number on	SFAa1TL
number to	;WS=@@a
number will	9TA@S^C
number ⏎	]FHL5Ab
numeri	W6c><>H
numero	KNQ3OMU
numero del	@NVHCKT
numero verde	B4Q=KV_
nummer	Ge<KI<P
nummer ⏎	<SGEYHX
nummerplaat	[^AC7H?
numéro	;Ne8>?a
numéro du	IUUF>GT
nun	_:AQaA5
nunca	F>;WeJ?
nuoto	:RB<dFS
nuova	2n:PWA/
nuove	L8eFNI;
nuovi	85WD[G]
nur	<XH'Fu<
nur auf	GdBJBHD
nur bis	6LO@1bJ
nur die	d[>L;LD
nur für	278Okd7
nur mit	Q=YLCCa
nur noch	6jG?=S8
nur zum	]AZNCN?
nur ¤	K:>>AeC
nuria	hZE8H=.
nurs	gjE=&?,
nurs home	fUMC7HA
nurs ⏎	Y[JJ=K;
nurse	4SJK=Af
nursery	CZ:3a7N
nursery ⏎	>Q>4a=_
nuts	[EK>:[J
nutzungsrecht	LTC@WIL
nutzungsrecht an	6QHEZLP
nwosu	YDD:SOV
nwosu ⏎	VFD;UAa
nº	4aLCI@_
nº ⏎	@TPMTDU
nächste	<XaL80S
nächste abbuchung	DFdNEMF
nächste hu	Ua=?;HI
nächste wartung	<hRA:I9
nächsten	(Cg^ADV
nächster	_>UC=EQ
nächte	>A>Ub=S
nämlich	da8E>K6
né	X[C8*>V
né le	aSE?2EQ
néant	6AJAgLX
nómina	3?A^dBJ
nómina ⏎	EEMaEJQ
nötig	Dc2V4EU
nötig .	Dc2V4EU
número	:UKK+da
número de	^GXD<MU
o	wPR:*FC
o b	E7KHGKe
o con	iT>G?KB
o en	rW@5/G4
o pec	C:iMDMB
o por	fQP;1FJ
o v	hIAJAKJ
oak	m4T=#Fi
oake	QUL]GL>
ob	EBW;:Ab
ober	YTXT7I;
obermoser ⏎	[[6=KDK
oberwiesach	DG=KUMb
objection	kSH@:E2
objekt	N;<?_GM
objekt :	JDBEcI:
objet	?QQ@aBU
objeto	SPPGRK@
oblig	aP9:@CU
obligation	;GG:GaS
obligation .	7;HAOT_
obligation to	C>PHHf<
obligatoria	@MPCXGW
obra	IR9OO3a
occorre	:QUS_H7
occupanti	aJKT:KG
occupanti ⏎	aJKT:KG
ocho	R@[GBHZ
ochoa	[_BJ4;H
ochoa :	fIMD;I;
oct	PPAL[:D
oct to	X@KT>FW
oct ⏎	aQFYQH&
october	DRHP=*e
october .	FDQWJ2[
october and	]HHDC>a
october to	GWEVY<F
october ¤	MDOB]N@
october ⏎	>a:B0=W
octobre	dCK[;NB
octobre .	S@WFWX>
oder	vJU)"7Q
odette	EQI:e<9
odile	YMF>UBF
odile ⏎	LLC@WHT
oduya	;YPYCBV
oduya ⏎	6fW]GH7
of %	WRZR(RD
of .	VORTD8I
of :	OcEUV>.
of a	VU^J:LA
of account	B=S9iJH
of addres	I_HM[M<
of admission	DCNJLLa
of america	KaMNML=
of an	I:WMLM^
of any	G=XC8Fa
of assessment	U7GWPIT
of august	QJH[:IU
of benefit	;CN[;N[
of birth	>XJC>J_
of busines	aKBU:B@
of cancellation	YM@@YL;
of charge	:FTXQ4Z
of commencement	RNLKZO>
of completion	aKMM8IV
of contract	FcENKJB
of course	_HCJ8EV
of court	@HMaAMP
of cover	,tU:>D)
of date	1tFJRB"
of days	X<]MQOA
of dec	>GNhHC:
of december	N/8TUEZ
of deposit	8EKYEZY
of each	IX8>_?O
of employment	D:K=GKl
of eur	a?H<BZ2
of expiry	9{GHDH"
of grace	aJJH@MH
of india	D<JSTLa
of insurance	InCA?G3
of interest	5a[6=FZ
of invoice	cBSI3EV
of issue	9]Q>HHa
of it	TY]JB6E
of its	OO^J?JK
of january	IDL7i4S
of job	?QIHC_M
of land	G:Ka;E_
of mail	@bYC@FD
of march	3^1T[TE
of may	7L9^U<X
of month	>7a_aI>
of motor	>QG@TF^
of mr	NYW:V<E
of my	W;F>ADd
of november	CSEaU;K
of october	SEWM@JY
of one	U=UA4g4
of op	aXGR6G7
of order	?BKBZG_
of our	=AUU@ZY
of payment	CJOUe<?
of port	MBHOaGJ
of premium	UaID?MC
of r	a;:QcO"
of registration	@RJI:Ia
of rent	>;:@LJi
of revenue	ETK^aI/
of rs	_C;Sa.0
of s	[ROX9@@
of secondary	T7F@><a
of service	T7RCOIX
of shar	a?GV<C>
of six	ONPGR[8
of social	>NLf;J:
of st	V:I6]8B
of stay	HiKLKB6
of ten	B7VG^a>
of term	@]_GHDA
of that	_RVSRI+
of them	_CY9JHO
of these	CdOVIA4
of this	LKE+LW]
of twelve	?RaaGC<
of u	H9lLIM:
of up	JON;MM[
of us	R'lbA2E
of use	9HPD@Ac
of via	a7]HBX;
of which	aXU=CGG
of work	aFK.L;T
of year	;UF?XFX
of you	[D]M.7Z
of your	D=KRhJM
of ¤	l1C=Me?
of ⏎	TQ=B=Qa
oferta	FJBFKbD
off	=CT/T{?
off %	fKVO>KH
off a	9N?6Cm5
off and	Ic4GO>G
off any	H=aHF[?
off auto	Q'dBa:1
off by	YFL@YD@
off for	UA<I3[a
off from	A>LXER_
off in	@QfH:?I
off on	JE@3V]V
off peak	@NdDQ<4
off so	[a=a0G=
off the	LOZ7^N:
off to	RJ=<a5H
off your	R.W)VgJ
off ¤	<WC]>[:
off ⏎	3SI:Rf>
offen	qB7AD:I
offen .	[S?QC=N
offen :	iHE@;L@
offen sind	fK>GEMD
offen ⏎	]FHBLI;
offence	_aHIF@C
offence .	MeGKDCD
offence :	iGIIEK=
offener	IVKBaI8
offer	G>/KAtG
offer .	=OGYF^9
offer of	I5ISD?h
offer to	hK54I-S
offer you	W^A<=9U
offert	,R?HPm<
offert .	I?BDPaM
offerta	HW7OF^=
offerte	"K52HwP
office	QFOZP0R
office .	NiA<<:Q
office by	ZK_0J0K
office clos	b<QAPEL
office is	a@RRCBG
office notarial	OFEAaA?
office of	RJEXN>N
office on	7:J^]EJ
office or	hEMH=KD
office visit	YGO^>O;
office ⏎	QL=KQFW
officer	;,MHHka
official	6LH>]XU
offline	aa:LRL@
offre	<BU:Qi2
oficial	P;AQYGG
oficina	E[@S-=a
oficina de	KVAR8ET
oficina o	aUP>@J9
often	Q?aAZG=
og	S97aDI[
og link	T=9QLJ^
oggetto :	JWRNQO6
oggi	Hb>?<AV
ogni	L]ABT:T
ogni anno	TJ@KYNa
ogni momento	M?HJRK^
ogunleye	=KJZDVO
oh	HMY<C9b
oh ⏎	P:SJVLa
ohne	cfG86JE
ohne abzug	sEK3.>Q
ohne dass	Cn5JFK:
ohne kündigung	GBmF9I9
ohne unterschrift	R@XKNMU
ohne weitere	nG@J8LH
oil	>6BOaOQ
ojo	LTIE_L?
ok	S7CaNGH
okafor	EMH+Z7a
okafor ⏎	?OF5b=S
okonjo	8ZAJaBG
okonjo ⏎	>dGNLE<
okoro	J]FC=@P
oktober	MM;[TIJ
oktober .	N_ADUI;
oktober ¤	RDG@]MC
oktober ⏎	NYCB]C@
ola	QIIB=Gc
olave's	I<I=YDa
old	>U:WEH[
old .	IQ^LKU9
old card	L.HG@Gp
old one	8=IbQ:_
older	;_NFE;R
oldershaw	aKNLJOF
oldershaw ⏎	aKNLJOF
olga	K?JVOHW
olive	S@?[X>F
oliver	8@JZ9Gh
olmo	FO7YC=c
olmo ⏎	T<CZ=@V
oltmann	CaYCUJ8
oltre	p9UGAC.
oltre il	_B[NGF;
oluwaseun	Q4><YL_
om	C3e5=?i
om de	V8P@aI3
om op	4>h?PF5
om u	V9ZR4BL
om uur	QRBI*8a
oma	H/5W4:i
omaggio	JCPXVH?
omar	Ya7VDF?
ombudsman	X7R_PI4
omdat	E^D>MWR
omschrijv	CNUU^I:
on .	FOHKfAD
on :	4LKR^KV
on a	J[TBQ?M
on account	g?FB@>W
on after	S[QBQ>6
on all	:;LNBh?
on an	P^WLJM=
on and	O?OR<5d
on any	EXJCCa@
on anyth	R5CW;XT
on apr	8TM^PKK
on april	,]JcEIL
on as	]63UaFI
on at	G@OHVQ^
on august	-]9VTDV
on by	F6SIU@_
on continue	R?aIFEC
on dec	IH7Na%S
on december	N/Fa])U
on est	W?HV@HO
on feb	HXC6MPT
on february	KeGAM6R
on file	>Y_P+CT
on for	B8y@T6"
on friday	?T]aV>.
on from	K3WFGZa
on hold	56D95df
on it	Aa60aMH
on its	&K^lY/"
on jan	RTR[OJ.
on january	;R0SiDR
on july	M5M]I<Z
on june	R^W?.PF
on last	bEXFDNF
on late	UJLO:IV
on loan	4UO97Ff
on mar	ZIS8T;O
on may	"T[H]BV
on me	[<JGNBO
on monday	U8VBX<T
on my	eZDH2CD
on n'a	c[I?7C>
on nd	EaQKML?
on ne	H]FD=FZ
on new	Ya@IJT9
on nov	MJ9ZLGS
on november	VL=bBDA
on october	URIN>9X
on or	U;Vi9>M
on order	JHLEGa@
on our	UPC,ZSJ
on repart	H3oNJMB
on sale	ZYE33c7
on sat	H1Tc63U
on saturday	::fd)NL
on sept	ON8D[FW
on september	RRa=3=S
on st	OM]XX;)
on sunday	c7O;2J]
on th	7[^^XE>
on that	M[XX@B6
on the	bNBDQ9T
on this	8i46V:6
on thur	LAL9LGc
on thursday	Q9XUO1X
on time	eCJG7FY
on to	D_IR^:.
on top	_?Ra8M:
on tuesday	RAOa=7X
on until	GJVDdI6
on us	',DGTz0
on vous	TRQX>QB
on with	a9;C7Eg
on work	LSC@YBR
on you	eCOD;DN
on your	Rg1XJA4
on ¤	R5gFUE>
on ⏎	X*PW95e
onbeperkt	>UIM]KC
once	aZhIJ<-
once .	2NOgLDI
once ?	gGIJIOC
once a	OS>=YDP
once it	iXF9>C9
once the	OZ]D*ZA
onder	d:a?KF6
onder vermeld	fIJB?ID
onderhoud	OSU@5AX
onderlinge	]_O94?P
one	^VQ/@b9
one .	CGXIa>S
one :	HY@DBD]
one ?	DC3@:De
one and	HcF=C^5
one by	^>JW<@S
one come	JWQB:BY
one day	VNQI?[?
one free	JOII]O;
one from	=aTCRED
one go	cFLBQH=
one half	UUSKJR=
one in	gdQB4D-
one is	MVA]<>D
one month	a6LFAJZ
one month's	MJcITH;
one more	IaaKC;=
one of	VaC]6]/
one on	L4Z;a9S
one per	B:FD@g@
one year	=OeMQV#
one ⏎	X6D:OaJ
one's	^9Z5M:U
oneri	JHDLaJK
ones	@k6,XMB
online	PS<H9Q[
online .	^W3P(WP
online at	ReJJEL>
online by	a1S:;YR
online from	MBL_HV:
online or	Uj@<1@L
online ⏎	FEEc=CV
onlinebank	=FMB?Gg
only	;S@.;zN
only .	S8T(=hV
only if	YJH?V<R
only need	4EH<>hZ
only the	N9HC[Ha
only until	=aDHFUH
only ¤	;DI7Dq2
only ⏎	?P;7RPZ
ons	HOSHN:X
ons .	WNW@8FZ
ons binnen	^>SS3Z=
ons dan	PaMTDJ<
ons een	A8UHbK@
ons genoegen	aGZI?JB
ons kantoor	aEKL=MU
ons niet	KAW[IL@
ons weten	@<aHGKO
ons ¤	ZFJa:I?
ont	LJUT+P^
ont été	Q=NT3Ea
ontario	UaKT@E9
ontvangen	;K3Rk?O
ontvangen .	PY5;aFA
ontvangen dit	mIL96LB
ontvangen op	B;N1hEP
ontvangen van	7DK>kF=
ontvangen wij	ASYB@IS
ontvangen ¤	;JHlFEG
ontvangen ⏎	RL=Y78U
ontvangt	B3QrBC3
ontvangt dit	6JKgGMG
ontvangt ¤	<JEg@IG
ontvingen	T8F?ZB8
onze	bHQ08XT
onze monteur	D?WLCJa
onze reken	wBC.<F:
ook	aYROBJ+
ook .	RbBH6DP
ook als	8Ze^:F6
ook niet	R^4J^K?
oost	TWIQ2OQ
oost ⏎	ZT:S5QC
op	7HCTY6i
op .	?IM;hID
op :	C?TTOYM
op ?	F^E[GL;
op april	HCaX>BR
op de	CMS0a2T
op december	7O07b6j
op donderdag	O:LD<Hb
op een	6=MaTYO
op en	U_AA<HR
op februari	KcNIO@@
op januari	EK>SY9a
op je	D8TO]E9
op juli	:F]_=JO
op juni	CMRI?IX
op maandag	U?SIAYH
op maart	C]OT;LM
op mei	OO]LAJ@
op met	O[=HULT
op november	aCCIRLI
op oktober	M<I?XI[
op ons	APSB<G]
op onze	kG='=TV
op proef	E]NKHI>
op reken	UCI^A?A
op te	JCfA6E6
op tijd	ae5<YC:
op uw	#VRwN8"
op voorhand	?PcKFL=
op vrijdag	ZYOS7F=
op vóór	?NYB>E]
op woensdag	HOM>?Fa
op zaterdag	7@MUEWa
op zondag	:GXNWOT
op ¤	CN>[ZB9
op ⏎	RDPIS2L
opa	8^<BB=Y
opdracht	Z7Q@V?:
open	^DR64ZS
open .	nLU?;>0
open :	P?7LVFa
open again	PQSA6=]
open at	:=EKYFa
open balance	ARE:>=j
open day	TVa@D:E
open for	cU?H;EJ
open on	JCV<NTQ
open the	Te:D;W/
open to	[LJLGY=
open ¤	kDJ>=D@
open ⏎	lL[?2KE
openstaand	'GI?rHa
openstaand ¤	9MMGhLL
operation	VWOA<BT
operative	HLBV[@H
operative ⏎	QDG^AF@
opgehaald	[7F75<a
opgemaakt	@QFGURU
opgemaakt op	O@BOCA[
opgezegd	S,RGbC2
ophalen	?VGVK?R
ophalen .	@aGNJOD
ophalen kan	9IM[<DS
opnieuw	SUf5'?G
oponerse	JBaOLOK
oponerse a	BBeOMOL
opposer	R7nNDM:
oppure	mW7K=LF
opt	E3XK-_T
opt out	F4X7/_V
optical	BLDa<G^
optician	8SN6bMN
optik	98OH_ZE
option	YEMWMX;
optional	@BICYaL
optique	PM@STI:
opvang	YBB@UFC
opzeg	8MbJTM=
opzegg	<Ca;bF>
opzeggen	WKb@?B#
opzeggen :	?XOLCLF
opzeggen doet	Q@_OGOI
opzeggen kan	Z"eE<G7
opzegt	G2QDLE_
opzegt .	E9FFPFe
opzegtermijn	PU[KB@/
opzegtermijn .	YXJJKJ9
opzegtermijn :	CF^H>HQ
opzegtermijn van	Y>aLFL?
opération	UIMM:MZ
or	uWJ="RM
or a	VQLRY:F
or about	7:DaLBa
or after	*ARQ9Xl
or ask	dHHEELB
or at	UaE:NT0
or bank	_KNW?MC
or before	mDUi"/&
or by	V1S_3;S
or call	PaXF=A@
or cancel	UaUDND7
or card	b3>?3UW
or cash	fEIJ?BF
or cheque	sCKE4E@
or in	W^TG<E>
or it	R-VB1]Y
or january	<>FBCQf
or just	H:O8f;H
or km	6BAEUAe
or leave	@<VF:La
or more	:FaIE_A
or no	cHR@AAM
or not	HTF>DCa
or on	WWJH>?P
or online	ac?G9M9
or pay	lKJJ;I?
or quit	PU6LGKa
or ring	VFV;@YK
or send	_:FCBKa
or the	[J?G<[K
or through	dHSF>ID
or to	B]J?FE[
or transfer	sEF:7<<
or we	bTE?;<T
or write	JAcLJMG
or you	JXJL[L3
or you'll	<gUD<?5
or your	fYU3&]'
or ¤	V:@XE_4
or ⏎	bAIJCJI
ora	O@NGH]U
orario	AC[<2?e
orchard	N==+SYV
orde	WX=>:4S
orden	PY@ILFO
order	<-9b[k=
order .	7:GJY^W
order :	KWZaI3=
order a	OhC<9S5
order by	2X>4@m<
order date	W>F4_:J
order for	FJK=c>>
order from	>>JaDY?
order of	8EJaXEI
order on	P=I4Z>^
order or	eINM?LH
order plac	:DAf4_4
order that	]?H77D]
order to	<CJZb>E
order total	UCM8S<W
order ¤	VJN;LTD
order ⏎	T1AaT2E
ordinaria	O9JL_DJ
ordinary	P0Hi0UR
ordine	B0QhK=A
ordnungsamt	KOC9a>O
ordnungsamt ⏎	[GIEOE8
ordre	R:G6c?>
ore	FU3M:+n
ore .	?YRCSGO
ore :	ERFM2Bb
ore del	>fCG;KW
ore ⏎	HR+@,/i
oreste	LBK8Ya?
original	GLB5f5O
original ⏎	ILRI_L:
orla	KMUa5LS
orme	F=TT[GV
ornella	PJaBTB@
oro	GXOC[C=
oro ⏎	MXODTD?
ort	=>HZ?Aa
ortega	6MAYTGa
orthodontic	^=J=TG;
orthodontic ⏎	c=J>NG<
orthopedic	aEP[;M=
orto	>MKDaD8
os	:@bb;J>
osei	BNCYH<Z
osei ⏎	FP9ZLDR
ost	]>IFQJJ
ostheim	S;E[@>9
ostheim ⏎	S;E[@>9
otal	Y_AP;H>
other	oNO@4G@
other .	aPUFAG?
other half	g?HN@D=
other ¤	m4DJG4L
otherwise	o>v'"65
otherwise .	a7h@8D6
otherwise the	_AQ=9UP
otherwise we	?PZIKHX
otherwise we'll	V^XB<;7
otra	CFTKV=W
otro	6;}=<IG
otro año	>0wE<H4
otro seis	ALbMIG?
otter	a>FYO@Q
ottilie	P?I]CFQ
ottobre	N9GBa@Y
ou	~P[+"DJ
ou en	j=C?8EU
ou par	fTM92GM
ou virement	xF@92IE
oud	8L>AETf
oud papier	9?CFWY]
oude	UHB9LaR
ouder	[AJ9N;T
ouder van	_9MDKEL
ouder ⏎	^;YC;DK
oui	@VHYaU4
our	JM:M@zD
our account	u;B(P@/
our agent	=LF:Cg@
our bank	kCF5;X9
our best	EMO_OG?
our book	XRI>a9;
our client	rJ=0LC>
our fee	OEM@ZPF
our fees	9BBYLId
our first	?Q]NG[;
our invoice	UEI@[G8
our last	8QDGdJO
our letter	SFGG^M@
our office	I[RYQH9
our property	aFZH8KQ
our ref	ZPK>ZIK
our solicitor	eFMDEKF
our standard	ElDED==
our team	W6Ea7BX
our term	e5_;/:a
our van	BAH[Fa<
our warehouse	<CJl4>?
our website	W9BHSHa
our year	IDWO]H7
our ¤	V9ID<cA
ours	SSLSIY5
out	<ELQbJV
out .	@KOFWC^
out :	K7@U7Mf
out ?	[;cK=@O
out and	[QAGK[/
out at	G4M]S9P
out by	:aDWO2Q
out for	^G?]O@.
out in	7@I?VTn
out of	2K?>v5Z
out on	ROGNTH@
out or	>U[MFW?
out the	?2V8]Gf
out with	W]DOEI@
out your	N<LVCDX
out ¤	MBMD9]V
out ⏎	W8>;R?]
outback	LYTF=JV
outdoor	JFJX<^@
outpatient	<;FJVKf
outside	b*;/@]U
outside the	V@FHHWV
outstand	R&AbZR"
outstand .	ZFJDaL<
outstand :	9GN^TKG
outstand ¤	SHM>WDB
ouvert	ZEOK3e+
ouvert le	<BEADl8
ouverte	[TA@:BV
ouverture de	R@DHRJZ
ouvrabl	P;ZKULF
oven	?a[V<NA
over .	?p>W@G7
over :	7NQg>I>
over and	I9BGHUb
over christma	aAU?:EW
over de	A9V^YAC
over for	45a^a@0
over on	EgI5S?<
over op	CX=b>JH
over s	>>KQB_Q
over so	>aCGEJW
over te	e<C3QAH
over the	X>a>F<T
over to	^FY?K@L
over vóór	ZCB]=FC
over ¤	L3D3_e4
over ⏎	;PICDVX
overdraft	XMWO1BQ
overdue	bHS5R;H
overeenkomst	A_aHHL8
overeenkomst wordt	CaLODOE
overleaf	eNVG7CI
overleaf .	aBKQBJX
overmaken	~96*;9.
overmaken ?	sDA::DA
overmaken uiterlijk	cLMHCMJ
overmaken voor	fJFJBJI
overnight	RAX@?A^
overpaid	5;CiY<<
overpayment	aDM7aI5
oversea	]GJP?IP
overtime	P?EO7E]
overzicht	G>L2P7a
owe	a9@UNEG
owe by	cNNFCMH
owe noth	A?IBaKS
owe you	%CJ|,BK
owe ¤	yAF&LA+
owe ⏎	PFK;PLZ
owed	M.MTWBT
owed .	8JMCkI?
owed ¤	aKLG5JW
owen	LBG@4Hl
owing	Q;C6k:;
owing .	<RL>kH9
owing ¤	ZEH:YE6
own	CdLA;WN
own .	=NXX]E4
owner	VUA@a9@
owner :	9dMUCDQ
owner name	EaLFWN>
owner of	IIK<_EQ
owner ⏎	_8O9VEV
oyelaran	RW>TSC@
oyelaran ⏎	NY@RUF@
où	TFYIFY@
p	K[KK=C_
p .	IV@MK?[
p a	QaP@MG?
p m	PAa;A8]
p o	_.<W3E[
p s	VIaO<G8
p ⏎	ANNJAKd
pa	G<?8dCZ
pa ⏎	6NLEaEZ
paar	<<=hAZ>
pacht	f5<6U:2
paciente	]3?3QCV
paciente :	]=C9MER
pack	TRG=JOQ
package	=]Q3_a.
paco	Y5P[3?O
padr	eBDBEFW
padrón	PAMH@L_
pads	A>G=cAT
pads ¤	@DN>[H[
paga	L<,OZO]
paga a	]>IF<La
paga entro	hJLB=G@
paga la	=@V@XK]
paga ⏎	BCEUaH8
pagabile	h5G;L@6
pagabile fino	n:@>6C9
pagada	0]MT_?G
pagado	?I3Xa8I
pagado con	AAH_WI<
pagado en	5WKLeD9
pagado ⏎	<OJFfMB
pagamenti	ScJ?CG?
pagamento	SG=[QAB
pagamento :	aI>MIS:
pagamento a	gGFH<FD
pagamento entro	i@LA:JD
pagamento ⏎	D7>2jCY
pagando	dBADBU@
pagano	N8aFRHC
pagar	}:.,M=8
pagar .	bGLKEIG
pagar :	KLKK>O]
pagar ante	aJJDQH;
pagar en	nE<=GHB
pagar ¤	a@N8UB9
pagare	g*R@H9E
pagare .	WBKaCH6
pagare entro	qBU9;E5
pagare in	lKLL7ML
pagare ¤	VJK=SJG
pagare ⏎	V;F6UGC
pagarlo	mO;G9J@
pagará	5X]a681
pagata	Y)2-XAY
pagata .	SCC?ZLB
pagata ⏎	Z;EBIDY
pagate	[EK]3K?
pagati	OJKbAB>
pagato	=NDJ]EV
pagato il	8KS=gJ@
pagato in	1USUdA6
pagato ¤	RWF8DE]
page	JHB,A<q
page .	aPJ@MIJ
page of	PWHB?LZ
page ⏎	UNJE=KY
paghi	wO7;)R7
pago	]2DVb>+
pago .	UQSCSE>
pago automático	6JWIhNC
pago con	]AOGOE<
pago de	RC=9dF7
pago domiciliación	:B_K[KG
pago en	ICEbCME
pago ⏎	JV@8^G>
pagopa	eK;8LE0
pague	i6//[G%
pague en	WGHHVT>
pagó	TGKGZJ<
paid	O<AZq0B
paid .	S:NJL?Y
paid :	aQKGOJ8
paid at	^8H6Z@5
paid by	T97GiE8
paid cash	<HOCiNH
paid december	jGJM<H5
paid for	ULHAV2T
paid in	OD:POGT
paid into	ACJi<L@
paid it	WXKONK;
paid january	/dHZbD1
paid no	hIJGCME
paid on	G%IgY9M
paid online	^GL[FJ8
paid out	J?Yd8H@
paid plan	]BdC5IH
paid r	e;I8OF6
paid thank	eNOD:OS
paid the	X9HAaG8
paid to	JCKZZA6
paid too	;LOb7MV
paid up	1bOFY0D
paid with	%5U_r@2
paid within	QDVM8Da
paid you	Q<BYD>Q
paid ¤	T9GJE1e
paid ⏎	IO?TQ-V
paie	<=EeN=I
paie ⏎	CILbEM@
paiement	c3>RAUB
paiement :	d8EMJA1
paiement en	dLNC;NM
paiement par	MEZE2H]
paiement prélèvement	6FFJjNH
paiement ⏎	H;Uf?@6
pain	>IQCCHe
paint	73INFeW
pair	2U@ULYM
pair of	BaKBRZ<
paix	ZKIMVM@
pakbon	98>k/<I
paket	;0Y_:e/
pakket	N9O=5Wa
palermo	L>]KBKW
palestra	X1M<Q?]
palm	Z=I]?B=
pan	NKXE?@Z
pancak	8EJHGBj
panda	QP8<aB:
pane	ZCSCTD;
panel	JhWX9P+
panier	?Jb@@PL
panier de	9NcCER:
panne	IGZb5FO
paolo	QT@Y5EC
papadaki	?WH<_BL
papel	[>U;39[
paper	LDT"VEa
paper .	LQ[J:DQ
paperwork	AGcKLMT
papier	)-NRZVa
papier .	<:JXYXH
par .	<P=_]I:
par carte	iFINGC7
par chèque	]T90PAS
par courrier	:KLU]EQ
par la	DMUC_4R
par le	T^H26=U
par lettre	K5lNOM<
par mois	AS]UFS-
par périod	S<aNGNI
par recommandé	IHdNEME
par téléphone	W8bIB=U
par virement	Q7;g;AQ
par votre	bRE;GHA
par écrit	H5bERGN
para	LQa.BXS
para el	aRBFEKH
para evitar	^8aA>B8
para la	6RV=XWM
para no	h:JC9GU
para pagar	iLLH@GE
para que	G<d=+Cb
para su	6MF9]G_
para ti	BdDNGLB
parade	P@EA>Q_
parado	X?GC?J]
paragraph	GCW_EI:
paramaribo	l8<?>EO
parc	H3Q7aPR
parce	M;YCTU<
parcel	B&MPTPa
parcel ⏎	UKIUSF4
parcela	fQX<3BC
parcela :	fHMA8EM
parcella	m4GA@@@
parcella n	e6IFIGF
parcheggio	aDAIMH?
parent	b7CAV,Y
parent :	];CFYIH
parent and	bKNMKN?
parent de	C@SDeG<
parent even	O:IEF@a
parent of	X7X>VFN
parent ⏎	Z8Q=[:M
pargeter	P^UOCG:
pari	3ELR_9O
pari a	5LF^[C7
parish council	>TSJJMY
parish hall	FPQ@^Y;
parish of	SVDIW<3
park	=]I2hO@
park appeal	CMOKaNG
park charge	_>E8Y;2
park in	]DLKI[>
park office	SFUCYK;
park on	[9BE=9j
park permit	@e=FUDI
park servic	=HHNXKZ
park ⏎	Q^M:]:3
parkeervergunn	<cUDIF3
parken	J@I>_C8
parkeren	4fK8X?=
parkkarte	ESmMHM/
parkschein	UBIDWD9
parle	PBHYXK<
parochie	WU>:B@X
parque	@;UAAaQ
parrocchia	T6GAYDS
parroquia	@VK@;@^
part	TATTF;X
part .	8VNEa<Q
part :	Z;=]<=J
part and	aaBF>?L
part nous	FaKHKND
part of	V6Q[:<V
part time	>SJg@G4
part until	PaKL?G;
part ¤	^CJ3PG=
part ⏎	JLMGG?c
parte	;PWPZ:F
parte il	C;cDYJ?
partenza	9NSUC;_
parti	IHZNR;R
participation	o99Q3:(
participation aux	WB>[@B=
partie	aFXZEA4
partir de	NAW<TRO
partire	?aPHCLP
partire dal	?aPHCLP
partner	IGRUG?X
partner ⏎	RNL7P?U
party	^Oa+Q4;
party give	HAdOMM;
parvenir	h2^0&LS
parvenu	=DECiMA
parviendra	H>BYVLW
parzelle	Wb;0?8A
parzelle ⏎	V??C=F[
pas	aQAE@?a
pas .	LTCI(Ah
pas avant	A9eHBEX
pas besoin	[OVVBK;
pas de	_gF3@M@
pas en	PLJN]O?
pas encore	mBNB5JC
pas le	^=QDIKC
pas les	dZ>EBE>
pas op	=;aKZMK
pas payer	"BH[oKV
pas reconduit	Fn5LFM=
pas tout	Cf=NHMI
pas une	MHTa>W>
pas votre	4ZYZPK?
pas à	@;OC[I[
pas ⏎	QiH@:B3
pasa	T9cNMDE
pasa a	C9hZ?H:
pasada	aR[B9H=
pasada esa	XS]C=I@
pasamo	cTCKBNJ
pasar	pMAB3I;
pasaremo	%gK6aF0
pasará	DB@GWL^
pascal	Y>UI^K>
pase	Xh;?8D7
pasfoto	GdHMKK@
pasje	C_8=WGG
paso	Y-QZ<?Y
pass	6oMFRM4
pass .	XA_[5E8
pass is	5QYA0VU
pass on	IbHX@A8
pass to	ZaA9OW1
pass ⏎	;r=@77C
passa	fOKX&H<
passage	N?DMHOa
passano	B@aKEWM
passare	bJMA=LJ
passe	KbNKI2I
passe à	>Maa:B8
passen	LCR]9GH
passenger	>?8Z5.n
passenger :	X7ICG>]
passeport	AeCHEGF
passer	o<K7>I/
passera	>8WGBF_
passerà	DWEAC;_
passez	d_FC3?5
passi	XOO@GU9
passo	W<HD[HD
passport	Pa>H?2Q
passport office	C?LE?Ki
passport ⏎	>gKJVK3
passt	MA]R;;T
passé ce	LIQO>SY
passé cette	VZW?2EH
passé le	L]B@HIU
past	NqDQ":F
past due	tQB:-DG
pasti	j;FDOE8
pat	B.]8SPb
patente	Xj5;-D@
path	NAS>5>f
patience	:PUC>bW
patient	VA:<]<V
patient :	MZ?2N<[
patient balance	mING9O7
patient name	>FOL:Og
patient ⏎	JEHVQ@W
patientin	LLLE]M=
patio	P7UA;[_
patiënt	T6;Da@N
patiënt :	U<>IZDJ
patiëntenfactuur	eGLG=KJ
patrol	<[HDD;a
patron	ZHV?a@/
patron :	ZSHFOF=
patronato	EZ3>ODa
paul	<:D?I>i
pauline	Q[PPED:
pause	V3m<8<I
pavilion	HDKPFMb
paw	?[WHDG@
paws	XSJ2a<:
pay	b<>[MY6
pay .	6[8VU3Y
pay :	h@J?HBI
pay a	?X]JUJ=
pay advice	FJMaHM;
pay at	y:F6IR&
pay before	LO=2Lf-
pay by	~8B&Q="
pay date	4AI_7EW
pay for	5[G=+bT
pay in	W;CR5YV
pay it	a;CSJ?H
pay monthly	aLKBARK
pay no	]IME?XA
pay noth	MDKC;d8
pay on	Z,PFW:Q
pay online	~8H7,A6
pay or	bLMIELF
pay period	>FKiFL5
pay r	@ALbZE7
pay slip	?MOe?KH
pay the	HT;RaX7
pay this	bFJ<IEC
pay to	D@Kd2?X
pay until	5>HVWbI
pay us	]DKQ<MW
pay within	Y2EQJ<W
pay you	"MEq^]K
pay your	:nA9=>8
pay ¤	b5KOKHI
pay ⏎	1.NeaVF
payabl	;GWMJXa
payable	KFBsJ3?
payable .	:DOUeBJ
payable :	aVMR<MF
payable at	TDKA]E7
payable au	sCD,FJ=
payable by	BQB&k8W
payable en	lIL;>LC
payable in	f[NH'@B
payable jusqu'au	a@E;NE=
payable le	WQC8TD>
payable on	SOBU"NZ
payable to	%6H~,=T
payable within	QGaVFL;
payable ¤	XaH7ND0
payable à	dKFA<LD
payable ⏎	RIUX;NP
payant	9EV;g=U
payant ⏎	5TJJgKH
paybill	gHMG<GF
paye	97F]8G]
paye ⏎	A@Ji>I7
payee	<EHg6AT
payee :	7HMc9CX
payer	^A:8Z4I
payer :	=CJ3aJb
payer au	aGI2NK:
payer avant	GDB5b:V
payer eur	kDF:CE=
payer le	?LL=fKB
payer pour	pHJ;5JB
payer ¤	X?CNLD<
payer ⏎	O6?Q[BH
payez	];L5Ca6
payg	DJMK;Ja
paying	NV8@XVA
paying the	aRL6IB@
payment	a,7cbH/
payment .	Q:<Ff:O
payment :	P>ESb8'
payment are	RQJX9DW
payment at	RHSa>L>
payment by	K]D5O;U
payment can	cGLa<M>
payment date	HDLo+@+
payment due	u/NU5A"
payment for	rRV08B-
payment in	aJMLFNO
payment is	2E?^ZbQ
payment january	E?IL]?Z
payment method	RW@GU>;
payment must	oKKF:LB
payment of	Q:1DTT]
payment on	j6DTMF)
payment plan	g==.RF/
payment receiv	R>F<dI2
payment schedule	T9CaHCN
payment term	iJN@<HI
payment thank	gLI<.MV
payment to	@S@n<>4
payment was	T:?7]Y=
payment will	.NEhXF1
payment would	AfJFE<A
payment ¤	U@<CX8U
payment ⏎	HPFaJ5K
paynow	K>K]V:6
payout	.=Ku196
paypal	)QWXm/'
paypal on	5^ITb:@
paypoint	|<F>)D<
payroll	?A:cP=R
pays	-RD[cQM
payslip	'NCu8<:
payslip ⏎	4>Ha:GP
payé	DD/cX*P
payé en	4IN;hMa
payé ¤	CXOa;NJ
payé ⏎	HDLJ^F<
payée	__R7<I=
paz	NLR9WEP
paziente	ALB9f>P
pc	<b:@UT<
pcc	_XNKKL<
pcn	D>HGO_M
peak	4UcFO<J
pec	BUbGCS2
pec con	Q@aOIOG
pec o	GFaOLNM
pecan	gZGA?9D
pechhulp	@aTKAKC
pedido	?9;l0<T
pedimo	WXKR4HN
pedir	9]LN2C[
pedir la	MJ[G<KS
pediste	7UIIaG@
pedrazzini	[9dHALC
pedrazzini ⏎	O;fMFNH
peel	<OQ@@^U
peeter	JRJ9M];
peeter ⏎	Z<YBPBD
pelican	]@H:aG:
pellet	V8Ci2;3
pen	CDINGbP
pena	a<YJ?L?
penale	bUID=KH
penalti	X^I@OF5
penalty	hCB+YEE
penalty .	=TCF?_S
penalty charge	aTFBN@D
penalty is	WDMCXE@
penalty of	z6F>:?:
penalty ¤	hBJ5ECI
penalty ⏎	bEKPC@K
pencill	[KM@;;X
pencill in	dQEFEBC
pendant les	8D]JBFa
pendant un	KUCCXY@
pendient	d@<^DG4
pendiente	Y5<,aA(
pendiente :	@JKDdKH
pendiente ¤	VGG;SJF
penhallow	>[B_@WQ
peninsula	QOUTE?O
pennine	EQ?<aPN
penningmeester	e:KDFW7
penny	RaPDB9;
pensez	KcK?<EO
pensez à	TZ=BBGV
pensioen	BFHcCH>
pensioenfond	F7=X8@d
pensioenpremie	>@IVBIV
pensioenpremie ⏎	B@ITCJV
pension	%"0w8>n
pension .	WEHS=LS
pension del	?JHd@IA
pension fund	GBFiAE7
pension ¤	<IHh>D;
pension ⏎	(<Ea>@[
pensione	517^*7j
pensioner	L:E_QUC
pensionskasse	B7>i3>V
pensión	:08eB:b
pensión ⏎	;?E_GJY
people	DSY[3]C
people in	?<F>KcJ
per	I6]LQVQ
per .	OR^GML>
per aangetekende	FBfNJOG
per altri	1UhC8A1
per brief	<7oNDMD
per chi	QV;DN^>
per child	[CaCUC:
per day	cRFA:HB
per e	OCbLEOF
per favore	XB^I;AU
per februari	B@TLXMX
per giorni	YUSK@JH
per i	>[ECKRU
per il	c)KMO+U
per iscritto	SYVJBK7
per jaar	;UK>CB_
per januari	BRDIN;a
per kwh	WcGC9X9
per la	M2Z.[=^
per lastschrift	98:7tA4
per le	LWOI8SV
per maand	4NOXQHR
per mail	Y?MNZN?
per mesi	R>_KBTH
per month	R?YNBIZ
per non	OCfB;A:
per person	A@WIJe6
per post	W?]EBKX
per posta	F@JDcNE
per share	EEHdCG?
per tutti	L@aKEM@
per un	7Zg@DS(
per week	<bG7;GV
per year	WcEBCI?
per ⏎	P:UZECY
perché	gXI1K4.
perché il	a<OESF7
percibir	<@I[?FS
perde	BjFC4E8
perderá	Zh9E?K1
perdita	bCWG>LF
perdu	SBTGW@L
perdue	9VRc<JD
pereira	M:Dc<GH
performance	:A@F@?j
period	7oXL/FY
period .	ATJQ8I[
period december	<VUK9HZ
period ending	9TJa:Na
period from	DeGBFHB
period of	6laH?W"
period to	L<OU7Dd
period ⏎	UV@B4@b
periode	OOZaE=(
periode :	VDSYAL=
periode t	I@Qc<GB
periode ⏎	N@UUQD>
periodo	X/aBTCO
periodo :	@:OQNH_
periodo de	GDNJbNE
periodo di	WYSJCM=
periodo facturado	RLNJ7N[
periodo ¤	FEGHbOE
periodo ⏎	Z=KQGGU
permanencia	-[ZK@TS
permanent	P@;THWS
permanente	W<[G<N[
permessi	<UC]>HQ
permessi ⏎	@WEKBMY
permesso	8v<B=C9
permesso di	Cp@GEF4
permi	5oC<9P9
permi de	Dm>@?T2
permiso	VbC@<E:
permiso de	QbDC?E=
permission	VfC@<?C
permit	QbA6B5S
permit no	A_RKFI6
permit zone	EgKJSG;
permit ⏎	;uDHBE,
permitt	L<W0[7Z
permitt .	HSG<cB9
pero	bVCCK@?
perrin	T<HJRBX
perrot	f@HD7LY
pers	OO;[2W1
pers nr	<WDa=B:
person	>YK:JhG
person .	OUY@FVG
person discount	FALCdG=
person ⏎	DaHGQDA
persona	0YM60Wb
personal	=^4?HWZ
personal loan	GAG7a9a
personal ⏎	Ha7<4C[
personalauswei	Al>JEF4
personale	BU>;T>a
personen	3dL60_J
personen ⏎	IS?D;YW
personn	aOF=9SW
personnel	4UUP^GI
pertanto	aINOIOI
pervenire	YDcCBME
perçu	JL?h8F:
período	dE=W6EQ
período de	QW5LUN]
pesa	O;Dc];1
peso	LO>TOAS
peso m	^HNHRN>
pest	B_YKJD;
pet	MO:.bON
pet :	XcDI>L=
pet cover	hE9FNH5
pet insurance	:a:KRMZ
pet plan	ONJ<YDS
pete	1DTb;A_
peter	2FACV@h
petersham	aLA<OEQ
petersham property	aOD?RGE
petición	T;EJWNa
petit	@KaKWFN
petit rappel	aCYGFK@
petite	aOUG?EG
petrol	_KHVAF;
pets	La??HW>
peut	OX[GFL;
peut vous	AaKLCLG
peut être	ZRUI9R>
peux	nABD=D<
peña	37AYa:a
pf	BUKb@A7
ph	O=LLIMd
pharmacie	W<<IY8E
pharmacie du	Z9@<[>:
pharmacy	H]>MC5V
pharmacy ⏎	=JCSK<^
philippa	C_B?YU9
philippin	LaONMMA
phon	R7I?TCb
phone	VHPU1WP
phone .	RTOWL8J
phone by	G;ZY@XG
phone call	G5U@aGV
phone on	YJNS<W?
phone or	YBYD>CV
phone us	>>Sc?KS
photo	GV6H8Dg
photo id	RADZ7;a
photocard	?dFEVB4
photograph	FSCJF?]
photography	ZEH=CHZ
photography ⏎	ZEH=CHZ
physio	KR<a:BY
physiotherapy	a4T1R<M
physiotherapy ⏎	a5U1S=G
piano	ZS9;N+T
piano di	[ABB;J^
piano lesson	hBEAME;
piano ⏎	RD;9aBJ
piave	M2:^SBG
piazza	7M:;69k
pick	8HIiMDN
pick a	9bLCCR:
pick up	C'ClG:]
pickle	IQB<_CS
pickup	8AYHaUJ
picture	R=CaIPO
pida	__EI=a8
pide	9UKIBaX
pie	;:=SR[P
pie ⏎	8@EOWVR
pied	D>@7e;^
pierde	CVAY[F9
piero	LQXI<IS
pies	<JU?@R]
pietro	L_OE;S7
pieve	K_SJ=KC
pieza	VMT?JAP
pike	ULH<QEW
pike ⏎	NUMKXM?
pilar	J@aHWLL
pillay	USMHUN@
pin	AN9LaWD
pin ⏎	DOLEaD@
pina	cRJDH=8
pine	BNDY4WW
pink	]UDMB@I
pins	L^LSMK@
pintura	L8N7M_L
piotr	FaA?MGV
pipe	M/?OO4j
pira	@UKCTIV
piscina	4dP=[C?
piscine	9aEASBT
piso	hM@LJ@6
piso .	f<MN5H9
pitch	YXYS7D7
pittet	RAWBaL<
pizza	75H;NhU
pièc	JUR<Z@F
pièce	6FJWASX
pièce d'identité	:I@ZF9]
più	FZEWU<M
più tardi	I.[a@CL
pl	ETQF?Ga
pl ⏎	@VTJCN^
plaat	KXGQ<BT
plaat van	<WSAAJY
plac	EFQe-h1
plac ⏎	CAIf8R>
placa	Y^K:B?G
place	J]H=A?]
place .	AYJSM:U
place :	ZLFJ=LS
place at	QAJAACe
place de	_QQD9HN
place in	Qc==89K
place of	9TFDTTY
place on	cF;;5XN
place ⏎	ATHEDHa
placement	9aEa@;;
plafond	AYbH?W@
plain	_^AH6CE
plan	WFO<N<^
plan .	g@;HFD[
plan :	hDI0ZLA
plan and	BLVE>[Q
plan anual	ICaOKNL
plan before	PU;D?H]
plan by	YPZA>@9
plan carri	aSJV9HL
plan de	C5B4]?e
plan for	QNF:XBT
plan is	REU?^Y2
plan no	E[RL<IP
plan on	<[RHBAX
plan paid	JBJ7=Le
plan renew	S3U<MHW
plan runs	KT^MIK?
plan will	[S6D[I:
plan ¤	XTK2N<L
plann	43C&X=|
plann for	=3V<e6]
plant	OURBUL@
planta	:[HE?AZ
plaque	b[BL2=1
plas	]U:10a2
plat	aVE>>IU
plate	V]8RH0E
plate :	IbJMBLB
plateau	UX?A;IY
platz	JS^7D>E
platz ⏎	PSVC9DK
play	GlS5P-9
playhouse	HZK@T_;
plaza	AKLFCaV
plaza de	;XYFaJ?
plaza mayor	TARHC]>
plazo	UFQ.SBS
plazo :	cPHFKLA
plazo de	fGC9MMG
plazo fijo	6a_JEF9
plazo para	U?bJGMA
plazo se	g@KI:MD
plazo ⏎	B5T9N<e
plaît	[@MX?D@
plc	8eFXOFN
plc ⏎	9eFSSFM
pleas	ISKYG<P
pleas to	ISKYG<P
please	WQG>K<_
please !	P8R8<Bc
please .	jBD*=4X
please accept	5aAe:DB
please apply	=iHJGG5
please be	<HTHBLd
please bring	eBU:B?M
please by	SCaK=HI
please call	DHCIGIb
please check	M<U7VLY
please clear	E[N=>GX
please collect	JAHH?Gc
please disregard	=JMAjL>
please do	88ZT^EW
please hand	aYHCBHB
please ignore	1=HWpL8
please keep	=LORHEa
please leave	]MFF9JX
please let	^RS,3ER
please make	TLPKVL@
please pay	kX@.G7*
please put	Y?HIZK6
please remit	hMNDDJI
please return	Q>Y5>@W
please send	eFFL>TD
please settle	uC@G:G:
please sign	:XH=AE^
please take	=_H^@EC
please tell	9Q]YAEH
pleasure	4I?=VCh
pleasure to	>QJBBJa
pledg	f7C4]72
pledg ¤	f=G7U;6
plein	TbECNI9
plein droit	GaKFOJ=
plek	S^VC9?.
plenty	U:FICR^
plinara	iMOC;OE
plinara ⏎	iMOC;OE
pln	c=CDRL9
pln ⏎	c=CDRL9
plot	XPI=Q*S
plot b	^d48M<6
plot ⏎	I<[FYGG
plouvenec	aPJKGMD
plow	aMDGAEU
pls	zB3'40@
plug	;5AAa<h
plumb	RbG=U?3
plumb heat	iSOH:KE
plumber	a5V;=DR
plus	JR]V>LA
plus rien	.S/7fSa
plus tard	VHXX0HF
plus tax	aPNCCE>
plus taxe	GAaNJLI
plus vat	cCSDEGJ
plus ¤	WLQT9V:
plus ⏎	<dP>8R=
plusieur	c@V=?ED
plätze	5g[=<;9
pm	E5I/NGt
pm .	P'J/VSa
pm on	PLW@%Ma
pm to	X=IBXAM
pm ⏎	D6<IVDb
pn	<DXf@F=
pneu	EDH?[]?
po	EQK<FPf
po box	FY>DLUY
poche	Ga;BUT;
pocket	_TE=?AS
poder	W<Pd7@3
podremo	JMB99>d
podrá	aNFA^A)
pohl	Q?O?VGV
poi	]KXMBB@
poi il	:aA;7;^
poi la	aVRE<I=
poi si	H*g@SFQ
poi va	QFaLDK?
point .	LaTACA<
point ⏎	N<DY[>M
poli	NTZ2@7U
poli ⏎	McU>6DA
police municipale	GJDA^E>
police ⏎	PR]L>L=
policy	[VWHJ:8
policy expiry	e;JLDNI
policy hh	DE^KVO=
policy hp	Gq0JDLD
policy laps	]>ILXLI
policy no	YFNOYK8
policy number	Dg16GHU
policy period	NcSBAL4
policy renew	lCO>II-
policy schedule	<oJ?7K9
policy which	?]<aNMF
policy will	YIa6GED
policy ⏎	bJ7Y@>.
policyholder	N[7JMEK
polikliniek	^FDI<Ga
polisblad	<hDF>FD
polish	UAHAVD@
polizia	QP>=aAI
polizia locale	QP>=aAI
polizza	RYb3A=8
polizza casa	Y=c?<G:
polizza infortuni	7TWBaH=
polizza si	N>_LHMI
polizze	P]ADUM:
poll	9FIb<Kc
polo	aFGM1DU
ponant	HZJY5ES
ponant ⏎	R[NF6LT
pons	aEFOGG?
pont	DKABaCU
pontile	<ZYDBJB
poot	_SVD<H?
pop	_@^W69M
pop in	T:]ZHIS
pop it	lMD>;=6
popcorn	9[UB;[A
popolare	5S:<WF_
popolare del	AY<@6Ha
populaire	3]DHOAW
popular	7E@@MDh
population	?T@BI@a
por	I>aUIKU
por anualidad	LFaNLOG
por bizum	h5@T6GB
por carta	KTWG?MK
por correo	>SWKJMQ
por el	^FNKXE+
por escrito	XQZ@JF?
por este	Q@ULaO@
por favor	m>D6<DD
por lo	C=HaKLV
por mese	[0hI>I?
por otro	U6hH:K<
por periodo	FAbLELF
por su	IND;YZS
por teléfono	@OSSRGS
por transferencia	R35bIDO
por un	@FjBL;P
por ¤	9QgB?a5
porcelain	E>IJXH[
porch	aM]7A<S
porfa	k?A<:G<
porque	TYT96CQ
port	LN?=RNW
port .	@QVKDKZ
port ⏎	GJX;K?[
porta	[UQ7KV3
portail	SULS@EO
portal	DLVT,=^
portal .	a?YB<JT
portal by	<PSKMN]
portare	C6:EPHh
porte	N:LWN?X
porti	EbAC<KV
portion	]DKOPI7
porto	XA;4/7h
portrait	PDF:XRR
portugal	QaKD>G?
porté	I?]DaJ>
pos	KACWS;Q
pose	P;@9LbM
position	?1UD>Gn
posizione	@@G:PAe
possession	DsEC>C/
possession .	L_LMLN@
possibile	@HQA[a=
possibilité	NAbOKOJ
possono	TBcMBN@
post	9EASQYa
post .	@"RIZ8p
post by	KJXb>I;
post it	5=ICYAg
post office	T]=_-7L
post to	@]FcA?6
post ⏎	HFV<CS]
posta	W4M>WHY
postage	>ACeA^4
postal	N:OYQHO
postale	>AJNJ?c
postbu	BOSSYX@
poste	QLPE6A_
posterior	TYaC8ME
postfach	JWH@aHJ
postma	SAIJA>a
postma ⏎	SKOM2@[
postmark	p=I=;GA
posto	DSO7fU(
posto barca	M]QD<A4
posto è	DG]GXH?
poststempel	EWaKGO?
posé	b=K=@T;
pot	PFO,SLZ
potato	G9BZLVN
potenza	dJCKCKJ
potrà	]_<MCND
pots	SC;@6Ld
pottery	?cIKU(Q
pound	a8<?V^<
pound .	bMKMMQ>
pour	S:_A@cI
pour accord	=AGJEdM
pour arrêter	R6gEGDB
pour douze	=X^NHL:
pour information	7?JHiJJ
pour la	UTNLQL<
pour le	w(EG0FR
pour les	^=O:BKU
pour mois	6Sf?FJ<
pour ne	RZW<7E7
pour nous	P9I:PBa
pour régler	gML<AIJ
pour répondre	OSNBZM?
pour six	HGcNMND
pour tout	RLQ?:_<
pour toute	6[:@9h4
pour troi	N>NYYG=
pour un	M"g@TFS
pour une	?U[@6RN
pour vos	/AB=fCa
pour votre	D4a6dAR
pour vous	hFZ2<R5
pour y	[;gH=H=
pour ¤	;TPMWW@
pour éviter	NAT@?^;
pourra	Xd?C@E8
pourrez	Mf6U<Z:
pourriez	YAWH=JY
poursuit	P:dJNL?
poursuite	dAFINI=
poursuivre	S@aJ<AW
pouvez	Q:V3?2f
pouvez contester	ZKEOWL=
pouvez vous	aBfHDH9
pouvon	MC>XFK[
power ⏎	M<@B[ST
pp	K:PCKaN
practical	>OEDGCb
practice	hQJ6F;D
practis	AjJIAF7
prairie	ObAX@7E
praktijk	P@RESKX
pranzo	<IGA@Ce
pratica	NX;TXV4
praxi	O;<IP>b
praxi dr	O>AMTC[
pre	=JG7TdB
preaviso :	@RSH[H<
preaviso de	C7kLFM@
preavviso	SKa=@EL
preavviso .	C[LD5FL
preavviso di	c?eD9L:
precedenti	WH>JTJT
precio	AD];+aU
precio ¤	WYPIHB8
prefer	d>P;ABZ
preferisce	JLZI<KW
prefier	BGbKIFC
prefiere	GGdVAL:
prega	d=SR;I@
prega di	d=SR;I@
preghiamo	eON<LI7
preghiamo di	fPG<NI7
pregunta	A8@G[Kb
prei	=QM-5jL
prei .	=Z?EF]S
prei :	?bPFDL?
prei ¤	?RHBAAa
prei ⏎	BGGEAa=
preise	=ZT@:aO
preisgarantie	C]W?RD1
preisgarantie bis	P[XHDF6
prelievo	7=B<_Fa
premie	IcQ?D?C
premie van	PZTT9H<
premie ¤	IaPCBFA
premier	HKUVLU@
premier rappel	fLGJANI
premio	FbK?>[<
premio di	aT9E=IE
premio ¤	<k<E8JD
premis	AaT8LCM
premis :	T]FC=GL
premium	VaGBH7A
premium :	VLSMTJ3
premium for	HV9V[G7
premium is	e:P?NJ:
premium notice	eBKMEOJ
premium of	l,1HWBN
premium ¤	a[OQ"?9
première	IY3JaUT
prend	LkH<H=:
prend fin	Mo;F3@6
prendra	Wg6?CF-
prendra fin	Yc:@DG.
prendre	;LN_DCL
preneur	QaNEJF?
preneur :	Ya=G;IF
prenez	>Z[HFLL
prenotazione	F2954Co
prepaid	%lAKU,D
prepar	WKa80UK
prepayment	bBAAZ<L
pres	M<=c<>J
prescrib	=4DA<Ci
prescription	Cd33E/R
prescription for	@kDGDA5
presence	:<NDCFk
presence of	??PIEKe
present .	=KF@aIU
present :	>HME@Hi
present cover	PTGJF[;
presenta	OP<YaM7
presentar	VL:IRMZ
presentare	I;OaAM]
presente .	fHGL>NK
presente contrato	GcKGLL:
presente ⏎	aANIVJ=
presenza	O;GT<D_
president	FDJ<FaX
president day	FKN>9aS
presidente	YP?=WDP
presso	OMQaDB?
pressure	>9C;V=l
prestation	CR<bUH4
prestazione	jBFP3G?
prestazioni	PDPP6Ea
prestito	:PP62Bg
presto	JZ?E;UX
presto ⏎	7[CGDWZ
presupuesto	1;>5BtP
prevail	?bUEHI:
prevent	^;[GCE9
preventivo	8D0+%{3
previa	M^P><FM
previdenza	C?NP;Cb
previou	k4EJ<G[
previou balance	aLLALM8
previou read	lJMI>N<
prevista	:GD[1VX
prezzo	=VZI>a9
prezzo bloccato	E^QJIL@
pric	*EP9>iQ
pric .	CV<EJ8d
pric are	S?[NMV@
price	0=H@.~J
price .	:d@@9[,
price :	QBPA@M^
price for	HM5>Qc6
price is	F5AXdUL
price of	C<YJ7k+
price until	?;SJWb?
price ¤	NCcN"@f
price ⏎	6FS=Y^P
prieto	K]H[<M;
prij	5QX7>i.
prij .	@V^JDF>
prij blijft	C8ZLFYT
prima	NJ_9JKM
prima .	c8>SH=X
prima che	[FRGSE:
prima del	D4U=8bU
prima della	?SaKNKL
prima ¤	FeKE<CF
prima ⏎	U9PJPFZ
primaria	C?EISI_
primary	ZD>/W4a
primary school	MRF:aDJ
primary ⏎	S;IETBa
primavera	7OcV8GM
prime	?NJcGKK
prime annuelle	RIX;LY?
prime de	9VBYREU
primer	E2_UVHS
primera	T=U75^P
primero	>aR9ML@
primero .	N[HGPF>
primi	<aFKaTG
primo	/]L3*[[
principal	YVU*C:S
principal and	T_R=@D=
principal ¤	O@aE=KY
principale	?SDDcMF
print	9@[MPFc
print .	>F^FHXM
print on	TEA:XDP
print ⏎	N:YJNLX
printemp	AWa;8>N
prion	iEKE6L?
prion de	kFBE6L@
prior	a2aB9AT
prior to	Y7dH?CF
prise	JRP9S;T
prise en	MJ=BSFa
pritchard	;QVLFHa
privileg	d:JDIFA
prix	HXX6K[9
prix de	RBaICK?
priya	K[_W4DG
priya ⏎	C:aWQGP
prize	K(OmFT3
prlv	EFKB8Md
pro	YK]HED:
pro ⏎	YT]F;KF
probate	UBPZ4@J
probe	OFaMKNF
probeabo	>6aDCVO
proberen	b?PC4IZ
problem	::S@ZaR
procedimiento	_GFMUO@
proceeding	ZEGLYM?
proces	cBGW9J8
process	<NFT'Yd
prochain	7VO[O4L
prochain contrôle	AhB;AD:
prochain prélèvement	<EPKXNV
prochain versement	>EJ_QMH
prochaine	gJL6I<J
procè	@lM2:98
procè verbal	Cn56?<:
product	'Q[R^>O
product :	:>dEaV<
proef	8aRA@W3
proefabonnement	CXZGEF;
prof	CRBQ8;a
prof .	CSCQ8;[
profesional	M_NJGK@
professional	WSG:WBM
professionnel	>FQSVKS
profile	>M9<_a<
profilo	GPg>>@9
profit	7<V]9YY
profitez	P;hH?=<
program	(^UHdBI
program ⏎	B]BTW@A
programm	<USC;CV
programme	25Q>G7k
project	9XFJB]N
prolongée	UXRH7LD
promemoria	TQP>0?]
promi	I@JYA?Z
promis	b[B:I7?
promise	0h@BZUE
promise .	DMH@]VG
promo	>UPIK^<
promoción	:4NCSf;
promotion	@5>>Bl9
promptly	>SI]ZJ:
pronta	[9NBYG;
pronto	f(J6SPG
proof	DV/FK0e
proof .	S@G?LH^
proof of	2S7SRAb
propane	dCP8JS<
propane ⏎	XFK>UUB
property :	KHOU;I[
property id	<EIOfLC
property management	Cf<D<W>
property tax	B?Ga[A5
property ¤	CbLJHNC
property ⏎	XBL@EMX
propietario	S8N;RB^
propietario c	FCDJaKX
propos	MW>AAC]
proprietor	8iPH?FB
proprio	e;:FQD?
propriétaire	LIG8ZEa
propriété	Ha@SME=
prorogato	?9qJBL8
prorroga	EQfFGJ:
prorroga por	W=_LSN;
prorrogable	BBfK@KC
prorrogado	L.iINLP
prorrogado por	I;hLDN@
prosegue	26rFWF5
prospetto	N;GO5W[
prosser	T^?ZJI6
prossima	TE^MC=I
prossima rata	UBUR@GE
prossimo addebito	?CPM_MG
protea	KH?<TRY
protect	Ff<1HQG
protect .	][2CIA8
protect up	8VVA?D]
protection	-dV>MTA
protection is	@]?B8G^
protection juridique	N@XHZND
protection ⏎	;YBD@@[
protezione	@:JHEFe
protokoll	?A8=3:n
prova	P[XL+Q"
prove	ZCH68Ga
provid .	PSXXY<)
provident	>HG[=[O
provider	5TBRFCa
provider :	BDNFANd
provision	l.3EK;X
provisional	]CG@DGa
provvedere	lFDH>MG
prueba	=Ia4ETQ
pryce	MLC^:BR
prämie	9gKV+CN
préavi	<Xf=?@5
préavi :	DEbLDJB
préavi de	M5mKDL?
précédent	aSHX-LR
préférez	@OiJ?D=
prélevé	):M/w>Q
prélevé le	2=VDlC:
prélevé sur	<QJ7jK<
prélevée	9RV8eF=
prélevée le	8AR=gIE
prélèvement	M"XFeBM
prélèvement .	NFRAZF?
prélèvement automatique	JDFDaLI
prélèvement de	^DUE:KW
prélèvement du	j?IB.Ja
prélèvement le	W>dIFKE
prélèvement à	PBCdID6
prélèvement ⏎	4@TGjME
prénom	S^QD>R9
prépare	JdDNIM?
présent	>LGA;Gi
présentation	IHH==dC
présentation de	N<H=@e;
présenter	9bG=9^5
préstamo	@T68?=l
prévenez	9KMCRC_
prévenez nous	@LKD@Ca
prévoyance	SKI]<XE
prévu	@3UfLDL
prévu le	OFCcAHE
prêt	HT11RWU
prórroga	SSYGEF5
prórroga automática	F>aMXMJ
próxima	]TUJF><
próxima anualidad	@VaOIPL
próximo	P:bg0@D
próximo de	eC[C9N?
próximo pago	DIAaNLH
próximo recibo	@@bMTOI
prüfbericht	7Z=;AHS
prüfen	9ML;?Eg
prüfer	@g>@SI>
prüfung	=a?a4AG
ps	I=XaMDP
pt	SBaM=VK
pta	2;@18Yi
pte	TSOWI>H
pte ltd	PQPVN@J
pty	>IT[EWM
pty ltd	>IT[EWM
public	]a:IOH<
public .	cVIC>D:
public library	GNFVd?7
publiqu	RKJ:MJZ
publiqu ⏎	QKJ:NJZ
publish	TLK6?B_
puebla	@^HDWGG
pued	MUE?LQS
puede	^W8M?A[
puede pagar	lF@J?NG
puede venir	X<TIJLU
puerto	aYSO/:2
puerto ⏎	[MYGA?;
pues	LDHIaNA
puesto	@aBDBVD
pugh	ZRI@?YG
puis	aAQP5UK
pulizia	o:P<:D:
pull	TS@RQE9
pullman	f@@APE8
pump	^>R<7I^
pump ⏎	M;AS:^U
pune	ESRTS@Q
punti	RR?ZUF8
punto	]HPa<G6
puoi	W+aUP?8
pupil	T6N>8W_
pupil :	QCLJBKa
purchas	Ma>*R1N
purchas .	FTK:R>Z
purchas ¤	cNNL?ND
purchase	7UBS5Zg
purchase of	aaL:@B8
purchase order	;GK5>Gl
pure	>K[;VTJ
purpose	QaH:;EP
purtroppo	NZLD7LW
pusteblume	KWNB;KY
put	YNIS>GM
put back	<XANHAW
put it	UBFaK7G
put on	c8?Y-<X
put right	GbIEG>H
put the	'SeOHXH
put you	XAW=9<a
put ¤	YaD67>A
può essere	FAQGaZ7
può pagare	dIHMCMK
può recedere	D[ZDI;:
pv	UAB88Hb
px	HWISa?3
páguese	mCJB8E=
pásate	_]:CCG>
på	T]5C]1,
père	UEU?FYL
pénalité	ZCBB8J^
pénalité de	bMMHANG
périod	O;eNFNI
périod de	N?bOJOJ
période	JDc]8EE
période :	=JPMNM]
période du	QB>eEI5
période en	BFdLHM?
pêche	>fEG=DG
póliza	SnO>=C#
póliza .	aMOC9G?
póliza :	Z?ZNCOJ
póliza de	JhG<I@8
póliza hogar	cRR?:LD
póliza se	T;WGOMD
público	DaKa=M6
pünktlich	YBELU@:
q	0U5Vaa@
q ⏎	>XDKHaP
qf	GLPCX?W
qq	AOL?JMh
qq c	IJOAMOd
qr	r5@>ADI
qr code	cKGNHML
qr einzahlungsschein	dJALIML
qty	E.>M#Dt
qty item	ZDGX5<K
qu'il	dNO</FN
qu'on	P<dJHFA
quadrimestre	ULUDF@V
quai	<BFXcR6
quai des	?BBHdVA
quai ⏎	A@PZZGA
quail	VJJC[I<
quale	O@XH>Na
qualify	9U?WTTM
qualora	MWXLAN@
quand	b?E7E@c
quando	S>:OBYa
quando vuoi	S=6E7a^
quanto	HFGEeU9
quaranta	J[?BWMM
quartal	VC8RG?X
quartal ⏎	U@DQGCW
quarter	p"XANC>
quarter .	U<aa:;5
quarter :	WFI9XI5
quarter ⏎	S9XFYBP
quarterly	EbTHMKB
quarterly ⏎	EXYG<W8
quatre	OR[Y6S9
quatre ans	IZUKVK?
quatre semain	<AaaGE?
quattro	FaRG=GM
quay	<aMDYAI
quayside	K6IIU>a
que	IVPP[:H
que a	^=GINMN
que de	I<[Y@LV
que el	GLa6aF>
que en	MHNY@XE
que figura	^?FGBOa
que hacer	I+[hL>B
que haya	R<UDVKO
que je	a;SDPK:
que la	=QZ5NAa
que le	C5WORZV
que lo	^7a<1BM
que me	b:PDAEB
que no	PJ]FaI(
que nos	5Ta[U<6
que se	A[?[WAH
que su	E[:QaG>
que te	B^BKaD6
que termina	;ETM^LA
que usted	H=X^>MO
que viene	NDaLENB
que votre	EWN?YHT
que vous	NXT[<N?
que ya	R<MG_M>
queda	;OY"t3<
queda en	BOP9TA]
queda por	GIL=aJF
queda sin	OO8?iK;
quedamo	E8QDPIa
quedan	VPLQRF6
quedará	PT]R3F9
quedará sin	K^?U>J@
quedó	^C[LCM@
queen	@GKGAYa
quel	MfEO>B5
quel giorno	P]NCHG?
quella	Y[=BKHP
quello	S]NR8BF
quello di	XXZG7K>
queremo	NMSF?GW
queri	[4MBaD<
querida	F7C@:Ej
querido	9JGEAFf
queré	>[SKHKD
querétaro	HW[DUJ>
quest'anno	DF^BWI:
questa	aLLRFBH
questa lettera	HR@XYNJ
question	@MRSSFV
question :	ZZO=:HN
question ?	BT;TaKG
questionnaire	21A=E@r
questo	a7Z:DCV
queue	ZQ?H?VP
qui	IM^MW?B
qui se	JBgOJMA
qui vous	=YBaSM=
quick	IbK7EGP
quien	a'W:ODV
quien no	i@QH8J8
quier	BbDF@aC
quiera	RZ?LBMZ
quiere	N_D<8?T
quiet	JNC>UUR
quietanza	A:=SiA7
quill	XM<=aAE
quillfeather	KZTXHK>
quilt	B@CKVFf
quimper	N9LDWE^
quince	V-Q<ODa
quince días	a2SFRHC
quindi	GPEQe<=
quintanilla	cINI?DI
quinto	NONH_I;
quinze	M=TTYH5
quinze jour	N=STYH5
quiroga	R]M>OCD
quiroga ⏎	TXH@RF;
quispe	dORO2E>
quispe mamani	ZQFWAL>
quit	RD3AYB]
quittance	C?F@fJC
quittance de	8BG@jKE
quitter	K=_LDJP
quittung	'8D2{@7
quittung nr	7<K>lDB
quittung ⏎	:EIAfIE
quoi	TQZ=4?S
quot	S>AP:c<
quota	[>I>Z3N
quota di	XV:VXG7
quotation	"4>@.~S
quotation for	>?KEAaV
quotation q	8AIA?bV
quote	?60FOqL
quote for	?AI<9hI
quote part	N@<O[>5
québec	KWFVMS5
québec ⏎	PWFWDS6
qx	O4AG(9p
qz	PGF>RHa
r	]CB^UL1
r .	Vb?F7/U
r a	W9GFCTU
r for	m2BRC>4
r in	UPJMWU1
r l	2K_]LVH
r on	a?GEUG7
r r	X8@XF=L
r to	a?]@:IH
r ¤	U;I6EXU
r ⏎	f8>FbS(
ra	HNF:cV@
ra ⏎	NMGJbK7
rabi	=gB@=?K
raccolta	7iITLA2
raccomandata	S'qC8GP
raccomandata a	aBYJAMG
raccomandata o	F;gMEMD
race	SKC<a=@
rad	AX8XUET
radio	[ETL07Y
radiology	O=MT9La
raffle	@4YO64g
rag	dFJ8NCE
rag .	dFJ8NCE
rahman	?LMRBLa
rail	5YIGAY[
railcard	;r??86O
rain	8>^S>L[
rais	F8UGG8g
rais ¤	5AFGC<l
raison	>TEHaKT
ramonage	ZAE;XM6
ramonage ⏎	?XMN]FC
rang	Z^P<HF;
rappel	hJIRG@9
rappel :	LAMD]I<
rappel de	TEW[:J?
rappel ⏎	gEODBLD
rapport	@@ZB[NT
rapporto	JdP??B9
raquett	ORD@<F]
rata	h.:OTA;
rata :	gDV8<IH
rata di	J=<cG?:
rata entro	gFED8G@
rata ¤	aGCGRKF
rata ⏎	R?ATJFV
rate	VXO^3DG
rate %	K@X/-:j
rate .	]Ha@;AQ
rate :	eXB6@A>
rate amount	O=JN1X]
rate bond	;bTMII9
rate for	_A[SBM;
rate goes	GRXYJN>
rate has	Q]Q@QK7
rate notice	aCIXCH:
rate of	Id@:9NI
rate on	HaQHFEB
rate p	:dRV;E9
rate von	d>=49?]
rate ¤	OQPaF<>
rate ⏎	lM?G6AI
rateale	gAGB;HF
raten	^@D:RS>
raten zu	bGLBCUE
ratenplan	bEHHLMK
rather	WCaZ"EH
rather not	TVPZ?I@
rather than	]ODQ8;M
rating	a?TKEEY
raum	A?GGHUa
raus	BBFh1[1
ravalement	cIJIBKN
ravi	ZJ@FMAY
rawcliffe	fYOG"IM
rawcliffe ⏎	PbR8%SW
ray	nT?T446
ray ⏎	cRHT8D9
raymond	J]Q46;[
rc	WT?>_D2
rc auto	aM?NTNJ
rd	a<9/>Sa
rd ⏎	V;G=5Qg
re	LFaQ^C=
re :	9IeTg6@
re ⏎	RD?@XG>
reach its	Aa;G?KY
reach the	8J_0Y6a
reach us	z(Q0J8E
reach you	&N=q?[;
reach your	<>Ia[X2
read	VOA?DNa
read by	[9AB<Ig
read on	Q8ERSCZ
read the	<:VA<Xb
read ⏎	OTCB<G[
reader	"ARMhd6
reader ⏎	.NN7aVD
ready	U/FBRAa
ready .	QCL1E3f
ready for	MM_[6BJ
ready to	L@D7@Ya
real	JR>>I=e
real estate	T^K?TL9
real ⏎	^IJP@HP
really	UJUL>a3
rear	Ia=6XY;
reason	TC7EFT^
reason for	BGNKONa
rebaja	C<EDHi8
rebate	11<vRF%
rec'd	DYA5i5)
recall	d,FI+8a
recargo	rPA?;F6
recargo del	eKILEMG
recaudación	lIII;LD
recaudación ⏎	bLMLDMJ
recedere	AYaDE;8
receipt	"+8F~CS
receipt .	8M>8Z>a
receipt for	28DCl:T
receipt no	-=KVvB%
receipt of	g6D?GDY
receipt ⏎	"GB#~6R
receiv	X(FIt2B
receiv .	S9H_5ZV
receiv :	O@IBdH@
receiv after	o?JF<L>
receiv by	W,U0b8K
receiv dec	[DL6W=?
receiv from	"2I/o:S
receiv in	@=ISe@J
receiv jan	A>J=iIJ
receiv january	2VERX<^
receiv november	TZK=<JU
receiv on	H=WLcC8
receiv thank	iHNABM?
receiv the	bDMBTGE
receiv this	ZCXG=LW
receiv with	fOE4M:0
receiv your	^7DCLA[
receiv ¤	U?HQEFX
receiv ⏎	U3CaWDG
receive	7EXb?ZS
receive it	?:[V=E_
receive the	FU@XDIX
receive your	EM]<LXW
receive ¤	M:8i8MA
reception	bMX47@S
recesso	GNWIWT@
recevez	ANXT?U;
recevoir	8Q6N8fV
recevon	R@aC:LB
recevrez	5<?o7>N
recevrez ¤	=CFhED9
recharge	Bh;>0WP
rechnung	V0JBf;A
rechnung .	]JY?KG8
rechnung begleichen	NHK:>F_
rechnung ist	.ABDsK6
rechnung nr	^>?9V;;
rechnung vom	S6KUVCD
rechnung über	TSJ=FJX
rechnung ⏎	S>D3]?;
rechnungen	HWKS?KZ
rechnungsabschlus	BIDKDKa
rechnungsbetrag	aCG<S@<
rechnungsbetrag ¤	mJKA=AH
rechnungsdatum	P97:cB<
rechnungsdatum .	fOPN<OM
rechnungsdatum ⏎	GH?JaLI
recht	TL;WHIX
rechter	aJIX8L;
rechtsanwältin	XCBX@D9
rechtsbehelfsbelehrung	WEDE]M>
rechtsschutz	;CeHUM:
rechtzeitig	Yg;:PA:
reciba	FJPT]M<
reciba un	FJPT]M<
recibida	XO;VMJ;
recibido	TNDJ_A'
recibido su	aV>DMOI
recibimo	BEG7ZEa
recibimo su	:LTBbK=
recibir	Z8QL1aT
recibirá	/RId4F[
recibo	HI@Hj>J
recibo .	LaHCSJ8
recibo de	CHBXY<Q
recibo domiciliado	EVIAaK>
recibo se	N@KL_MA
recibo ⏎	O<;AdI7
recibí	6HR[X@E
recipient	8aFK<<L
reckon	e<H8RT8
reclamación	RCFa8J@
reclamo	TORP8JR
recogida	a=;S8CS
recommandé	S;YH[H9
recommandée	U;gHHL:
recommend	1m>;W<3
reconduction	/HkFXC'
reconduction .	8a:KeI8
reconduction :	?WYMEMC
reconduction de	S=aMCKA
reconduction tacite	C?hNGMD
reconduire	L>_ONOI
reconduit	J3h<;BX
reconduit .	W8aB?FS
reconduit pour	<3rJEK;
reconduit sauf	=<THII[
reconduit tacitement	FCdMUN=
reconduite	FOaNJL?
reconexión	fMLK>ND
reconnection	dFJHBGE
record	+i>NHRQ
record .	3IL[]AP
record date	>INe@KD
record for	AaHR[M=
record of	AFIYGIa
record show	CRM84a_
record ⏎	In96C@7
recordamo	LaW>PI>
recordamo que	F^YDMI9
recour	_HCX:MC
recouvrement	TA@GZEP
recouvrement ⏎	TJ@MaNJ
recover	>;CaeD5
recoveri	cFLAOCA
recoveri ⏎	aHMBPDB
recovery	]GV]7D8
recuerde	M=VH]J?
recuerdo	VaHJSM4
recupero	aCGBTH<
recurso	OV;DYGS
recycl	9KbFXYS
red	DX7VaP>
redeem	.e=.Ph1
redevance	eNR?4I7
reds	9AI@BcU
reduc	]7TFDaH
reducción	lCJD>JB
reducción del	eIMFBLF
reed	WDUBaC@
reembolso	MCUe:KD
ref	N9IGW>b
ref .	aWJZ-D=
ref :	HPN?HS_
ref ⏎	K2GUSAa
refer	eCK<RF;
reference	DA:IEKo
reference .	WUB:dA,
reference :	65C>4_o
reference to	]SFA>IR
reference ⏎	IFMGFNa
referencia	KS=U9J_
referr to	NaGMJN?
refill	8S?8a9a
reflect	Q>F]TE7
reforma	ZVF?MJE
refresher	Ua?G><F
refund	25@~?CI
refund .	=a83a=N
refund for	CIUaGFF
refund of	34EAbcM
refund to	:EKj:F:
refund ¤	?<DjJC>
refund ⏎	<DMcPF@
refundable	Q@MMaU3
refundable .	G;L?gC@
refundable deposit	aZJALJA
refus	WaGBJI<
refuse	RZ[<WA+
refuse r	VLNETM=
refusé	xCH=(H@
refusée	g[9FCG7
reg	ZP=RGKF
reg .	OPD;ARY
regalo	,y960D7
regard	RLGKa??
regard ⏎	:RKD]OQ
regd	P_NMOM=
regd .	P_NMOM=
regel	cSOE6HF
regelen	PW;F]G9
regional medical	gIMU=N:
regionale	aGH<GJ]
regione	JWQYEJ=
register	D_0>J8f
register .	aUGAKE4
register for	]aJGEC@
register in	>INILMe
register of	CFOKIKa
register office	>URIGHZ
register to	DeAK>W?
register ⏎	>X>RU=U
registrar	ECOCRDb
registration	Um/3GM<
registration :	U:MMHLX
registration mark	MeOOOO<
registration renewal	dD<F[E8
registration ⏎	<^IGNFQ
registrato	7e@CVJ8
registrato il	;iCE=M@
registry	U3CAa8a
registry ⏎	UOM<ZBG
reglamento	dFLLCNC
rego	bN:?X=4
regola	Bb?@VJ>
regolamento	JaHL<NS
regolarmente	EJNLaOJ
regret	ZG<ZQG@
regular	=WJaZJ8
rehearsal	H0<66^h
reichen	;8D<ADk
reichen sie	>:G>DEg
reicht	BGaHGZC
reihe	BU]>QE?
rein	hMJC:ID
rein netto	hMJC:ID
reis	5SP@L_K
reiseversicherung	S[JE>E@
reisverzeker	AY]7AZ4
rejet	aJMMBMK
rejeté	nEDF6KP
reken	W/>nX3"
reken .	5W<mEDH
reken op	UHPa7IA
reken staat	[FG<[MD
reken van	b<a;CH<
reken ⏎	L9EaVB>
rekenen	c7O=>DR
rekenen we	R>UISLQ
rekenen wij	dNKJ?NN
rekeningnummer	WCC^>L?
relai	M7Ih9:B
relance	fFEANJ@
relation	S9VMQTH
releas	060[p6?
releas .	A@C[fJ3
releas on	A:I[VFP
releas to	MMG^=IA
release	Q4FXA_E
relevé	,,>R]2n
relevé de	<59OE>m
relevé du	]KKKKK@
relief	1aJcBV=
remain	kVJ"M?;
remain balance	gDLBDF@
remain in	PbEI=HF
remain our	cXGK<NE
remain unpaid	cBJJ>LD
remain ¤	_X@3B<7
remainder	TNKB@^5
remark	FcJKJFB
remboursement	QO6g9S%
remboursement de	LJNa;LF
remboursement ⏎	?]>a?LB
remboursé	)REq9U1
remboursé .	AZHIEZ@
remedio	IaK@D[H
remedio ⏎	aaW=>J@
remember	_VR<35L
remember the	_aAE??8
remercion	_NJARA9
remercion .	=]KKZND
remercion de	hCMCDB@
remettre	m5<;*7Z
remettre au	c=EGFCU
remi	;EIaZXI
remi en	F@XDQ^H
remind	aRW:=@A
remind you	ZXW>AH8
reminder	[[A7T9C
reminder .	ScPG3EM
reminder :	M@K;UIa
reminder dated	<NOFeMJ
reminder notice	dLNN?NI
reminder that	?[ECdG7
reminder ⏎	h^=<3CB
remit	s@L:EE@
remit by	hLOC@MI
remitt	@?Ga_@8
remittance	<;Jm3VD
remittance advice	0INo6IC
remov	OMHMaC-
removal	^<I?<]:
remove	AiFJDF:
remplacement	GEP>TSX
remplacement de	@GGBaaJ
rendez	NVEP3;W
rendez vous	SWH85?Y
rendre	IC9NA3h
rendre le	QB?=;:e
rendu	H7GZS6W
rendu exécutoire	bHKGDLH
renew	AIa5N5a
renew .	GBU=_AJ
renew :	EPVN3BQ
renew and	YT=JXF0
renew at	=iRLE@8
renew automatically	@BfEKDQ
renew before	>_>NDZ<
renew by	cV??;;K
renew every	VD<CBHg
renew for	*1nFS;U
renew in	OHO?6D^
renew is	Ep=L=D6
renew it	CQh<J?E
renew on	O0]46Qa
renew online	3bCD@JU
renew please	^5aMIGB
renew the	<VaK>IH
renew unles	@>bK@IK
renew your	5X;CXCY
renew ⏎	?QGLaF2
renewal	KXi9Q16
renewal .	MFlI<G1
renewal :	PlS>BC%
renewal date	*fY@BDQ
renewal for	JJ:GbD;
renewal invitation	d@4F7D[
renewal is	WTOJ3HV
renewal notice	Yb;FQG+
renewal of	R?dG7BS
renewal on	QUF=ZHB
renewal premium	VQ=EXH=
renewal ⏎	i?XB7A?
renouveler	?aVF@C/
renouvelle	>DWONET
renouvelle le	LKcNNOF
renouvelle pas	EaIKGMB
renouvellement	5Vb>/5D
renouvellement automatique	GHaKEKE
renouvelé	OLW[9A7
renovación	"Ow:1;1
renovación :	.>rD<B8
renovación automática	4AnE<E8
renovación de	>TTFIHN
renovado	a9E86?]
renovado por	;?lIFNB
renovar	SZ6EOEZ
renovarlo	JaNB@IM
renovará	=XcJ=L;
rent	r>7EH3T
rent .	BdN3SFI
rent :	7_BFUKQ
rent account	T6ATGHS
rent arrear	aNNJKOG
rent demand	h?JG?J@
rent for	b3C7UAG
rent is	yHH6'CK
rent of	VI@6h=&
rent receipt	?FMAVLV
rent stay	92NB?In
rent will	@=UHAHg
rent ¤	eWH4J<;
rent ⏎	JMPB=H_
renta	6LR6[B]
renta .	?SN@<Ka
rental	YJUPW99
rental agreement	;KW9UI[
rental of	Q_QEEI>
rental ⏎	i;UA=I=
rente	:U1]4D_
rentenkasse	T@FS:Ga
renter	9dE><YH
renueva	4Gd?H@Q
renueva por	AFfLLL<
renueva sola	<P_NJLI
renueva solo	8YdF5H3
renuncia	bILKEMF
renuncia a	bILKEMF
renvoyer	S;CK7Va
renvoyez	=]A]4]2
renvoyez le	GQ>Y?^8
renvoyez nous	?^GZ=T?
reopen	1OX;OZ^
reopen on	5VZATVM
rep	gFKL4AR
repa	V@NBVMP
repa x	fJND:KL
repaid	O;GEVFX
repair	CRJI3Ne
repair .	<PQCEaO
reparación	FZ9W6AY
repart	3EjWJA+
repart pour	:({GRH4
reparti	>;LYTJR
repay	[1EJ_;D
repayment	uB60EF8
repayment of	p?E=6D6
repeat	AVD?6O]
replac	kLM683U
replac the	N>EEYDa
replace	EPX8A[R
replacement	WLIJK-T
reply	?>PKDgW
reply .	QS9T1UZ
reply by	1.aCA[Z
reply to	NI?G^?V
report	>N45C'v
report to	AFK=FJc
report ⏎	90GA9Gs
reporte	YBMGXL@
reposición	^=RI;IV
reprend	UYBI4>V
reprend le	VTIL;EU
reprendre	a_CB=L8
reprennent	L?R@SI]
representative	=TPLK^D
repri	JbTIBD9
reprise	S4[RQ?O
republic	JUFG4SV
requerimiento	iJKJ?ND
request	="VEt5[
request .	=:DSXD[
request for	7BXIS@d
request to	Y;V4f=C
request ⏎	OONRZM>
requiere	a^>MCNG
requir	JMOYaU1
requir .	1B=V_aE
requir to	]OJ=WDH
require	PMcGFK8
rescue	WRQ9[<=
rescue ⏎	ST[AZC1
reserv	^/C;6R]
reserva	c;=9GAX
reservation	_4>Y3;W
reserve	A:D:Ifa
reserver	ECC>aDW
residence	>MID=E_
residencia	RS>DSCR
resident	=Z@@5:l
resident :	OQ^AYG6
resident of	>6J?CGm
resident park	JbLKDJ?
resident permit	EdLYBK;
resident ⏎	<?CQ9Aj
resident's	OUEEXH;
residente	JfD>7IB
residenti	;aSD;HM
residential	CT8EY=_
residential home	E<I<eHK
residential lease	;]=NJL^
residentie	WEEY7H<
residue	KAAcOIB
residuo	KVBL@AZ
reso	I<OdZ>3
resolución	@OJZ]L<
resourc	@^BH=IX
respect	UQDXSD5
respinto	nDBC2KD
responda	8WUZEI@
respondent	J:J[<=]
responsabile	X@XJCLS
responsabilidad	GaNLLJA
responsabilidad civil	GaNLLJA
responsabilità	CRRI=Ma
responsabilità civile	EGWJ@M^
responsabilité	O_=B:W:
responsabilité civile	R[BD;W<
responsable	>aKITKP
responsibility	QBL;OF]
responsibility .	V8RF?N]
responsible	M7WS[HI
respuesta	R9B<C?d
rest	l+?J3DS
rest by	kGKO2G=
rest ¤	Y?I03;[
resta	a.l>PN>
restano	j6Q7,@a
restant	b:H40?Z
restaurant	??PXNRY
restbetrag	f<<3W39
reste	PT=4e3@
reste dû	E@I7gG<
reste en	SONC>K[
reste impayée	cKSK@NK
reste ¤	bV8/NG:
reste à	[&N&[?M
restent	mRG7987
rester	Ta[B5D5
restera	R]@HWJ>
resterà	@B;DWLe
restez	JgBD8HJ
resti	Pb=LIMG
restituire	9AObGIK
restituito	Ta9HDKV
restitution	4TEn;F7
restmüll l	FKJKaNC
resto	vU6.'4O
restrict	kFIGBM>
restrict street	bKLLJND
restschuld	=b=269a
restzahlung	P:J8XE@
resuelve	=B_M_NC
result	=C8J6=t
result in	aOKGEGL
result ⏎	@EN]RLN
resultado	KWBS=>U
resumen	KaF:6Ha
resumen de	MWF96H]
retail	eL>T5KJ
retail park	e>CEDQ>
retailer	?5FDA_b
retain	K@EIcLN
retainer	]@^<RF7
retard	cG=N?IQ
rete	YGOC>FY
retenu	;;DQXCZ
retenue	M<?S^95
retest	QRJDG;T
retirement	+LAD1?t
retirer	CBC=EEe
retiro	W@Z[6EK
reto	=Ba=a@Z
retour	+?@p@JX
retrait	R3ZISBV
retraite	?8@j+A[
retro	ZUV<4CT
retta	m7U:H;5
retta gennaio	e=?BMBA
return	DI@SO<_
return .	DS@NE1c
return :	L=INTKW
return by	[R8JM?P
return for	@FEJ^DT
return has	IFHI@Eb
return it	@8@ZTG^
return of	4ROWBFa
return this	R3_38OV
return to	3X>aV]=
return with	WHIDaK:
return ¤	pIM87C:
return ⏎	DcEE@9K
reunido	=aNKCM@
rev	V?ABZHP
revenu	<=OO0Bn
revenue	R6CZGTQ
revenue custom	RMMC4L_
revenue office	QMM]<J?
revenue service	WCKO>MU
revenue ⏎	K]KTZG9
reverse	XZKGBW<
review	BNLSB5e
review .	VZIT?II
review your	DJOXYL<
revis	F>JWYHR
revisado	<LGa@FU
revista	BNaJIMA
revoke	D=EGBJf
revue	FK_FRJ:
reward expir	WCN>QBK
rey	XO>>O=V
reye	[NP=Q<M
rezept	8Q;79@d
reçu	<AMHr5A
reçu de	1@F;pH;
reçu le	aIQ=PD6
reçu par	S[IX9D<
reçu votre	=X;V[K0
reçu ⏎	7HM@lK:
reçue	A6RJbDR
rg	eJLDCFJ
rhône	I0TZ"fQ
rhône énergie	P6HI%g<
rib	AGAa[E=
ribera	>OO6aG]
rice	?FVW@@Y
riceve	NL[AWJ8
ricevere	cYDW2>9
riceverà	<TS^7FP
riceviamo	RDXAVJ?
ricevimento della	hIBL@NK
ricevuta	8&BBu9M
ricevuta .	P@J]NK?
ricevuta n	N<I@_G;
ricevuta ⏎	CFC7gC:
ricevuto	QE3O]:N
ricevuto il	TUBWII;
richiamo	hIFL;OH
richiesta	WIIi&A<
richiesta .	HAS^<HK
richiesto	CYE@OKW
richten	^BVU>KA
ricordiamo	RaHOEV6
ricordiamo che	P[DFNW8
ricorso	dTIH>H>
ride	:XBV6ZI
ridge	O2D3_SL
ridgeway	Z?@DNQR
ridotta	g=IF=JC
ridotto	L;?A9>d
riego	QK=FFXV
rien	4^BOe?K
rien .	B]D8ZQL
rien n'est	HNC[@KY
rien ne	WX<AYY4
rien à	'MJPo7O
riepilogo	@>_CaMB
riesgo	XE?FXW@
rifacimento	F>XHXJU
right	aUFT?)M
right .	PBR3X?T
right to	_ZF<;DL
rijden	_a>H;H<
rijdt	QKGJHEa
rilasciata	5n@A4FG
rilasciato	3dH:5?T
rilasciato il	;SMD<G]
rilevata	aLHJLLD
rimborsi	9U[b6I<
rimborso	?<Js)E8
rinaldi	OS?V7GV
ring	Ga:@=ZU
ring .	6NGbFHR
ring before	Oc:8@T5
ring the	N[F?<;T
ring to	?B@AXE^
ring us	YWG@K8N
ring you	ZF998Z[
rinnova	9O]DO?N
rinnova .	<?XJaL>
rinnova da	IQbHHH0
rinnova per	A6tMGLA
rinnovata	MLU53;a
rinnovato	aHAFTER
rinnovato per	P<dLBNC
rinnovi	Rg:JAA?
rinnovo	/Pi:2JO
rinnovo automatico	=.kJMG@
rinnovo tacito	BaMLALE
rinnovo è	EaDMLND
rioolheff	ZEF<SFE
riparte	C4dHTIB
riquelme	X:Ia<LX
riscaldamento	eHEK?NC
riscossione	cFL@@NF
rise	XTRMHT9
rise to	aDVFDI@
rise ⏎	7W[M[BA
riservata	VJPGDZ@
risico	MZS?SHD
risposta	90Q7DXc
risposta entro	A9H<Ia^
risulta	]S6OTG-
risulta che	NbEU>L;
ritardo	cALa+E9
riva	ad;:2C8
rive	>CKZYKM
rive ⏎	ACGBeKP
river	CMO4?@f
riverside	XU@;QDP
riviera	X>OZ@CE
rivista	CIZKWK=
rivièr	KBP:KAb
rm	AFR3cBP
rm ⏎	BIT3cEK
rn	Eh>U;@C
rn ⏎	NjAE?C<
road	DX2:NKc
road .	TY>FUEF
road ⏎	JT@PEOU
roadside	;XRWJDF
roadside cover	BFU[=JW
roadside rescue	C^RJOI>
roam	:<YJlGC
robl	aETR<MR
roble	Y?J?NFT
roble ⏎	W?J@OFT
robo	E]SI?KK
roca	JYJ>PFS
rochat	PWP<MEL
rocío	U<GUMKU
rod	KeGMLGC
rod licence	KdGMMHD
rodari	P<I@_KF
rodari ⏎	Q@I@_K:
rodrigo	WLXK:MO
rogamo	pKN65B7
rogamo que	kJFHBMD
roger	LSBbCC5
rois	EB@A<Xa
rol	KDH_=DC
roll	DAsJEFD
roll on	@BeHFGN
roll over	(HjWTO(
roll ⏎	SXKYAP<
roma	3>FYL;f
roma ⏎	E@B[UFL
roman	<=F<XZS
ron	E:VOWWP
rond	&NMgH8a
rond januari	<^>[IAJ
rood	b;B3X@?
roof	VE?@%b]
roof .	fFT;L:C
roof ¤	}INH"Z?
roof ⏎	UVGT4^?
room	KX:DDEX
room .	HaVBGCE
room ¤	V<KZ=A@
room ⏎	@E@JeCD
rosalind	5hXAV9H
rosalinda	CbGH@@K
rosario ⏎	TORRNF8
rose	V=Q9RSR
rosenmontag	KQVD<GV
rosenmontag .	NTNE>GX
rota	/K5IUKg
rotterdam	?<FFCaT
round	U[LTJR2
roussel	OLBU*a1
roussel ⏎	XVL@=VA
route	B=RA,[f
route .	E<_Z?O<
route ⏎	>K<FACe
router	<eC;V=B
roux	<WY=TEU
rover	9IF^Z?H
row	KaI@Y1F
row f	XWECJ;N
row k	0]<EdAF
row ⏎	JaGSI@H
rowan	Pa>;:8Q
rowe	@aI>ILV
roy	FUWH?LU
royal	NQT;^@E
rozeboom	K]LDK9R
rozeboom ⏎	LaP<T>;
rp	@aA;XCA
rp ⏎	DVH=ZGI
rr	A=Q:B<e
rs	}4=Z?K"
rs .	u;6VCD-
rs ⏎	j>XU=B9
rt	^a9XC=4
rt ⏎	[a?C:B?
ruben	TdOF:EG
rubén	Ua6>CDY
rue de	LO@aT?H
rue des	=PCGPPc
rue du	YL=MKOP
rueda	M^RESF8
rufen	1[OZ3BV
rufen sie	1[OZ3BV
rufnummer	ONJKWK=
rugby	EN=HaT>
ruilen	9>L;i@C
rule	eXa/82>
rule .	YUb@KE2
run	M:KVCCa
run for	UBJ3VJG
run out	EKDa-Aa
rund	8_NP>GO
rundfunk	UEJ=]G<
runn	4[;aGHY
runs	GcW6M=C
runs for	OS_JKO8
runs from	]N:<Z5V
runs on	e5d>FLB
runs out	*~A7AG/
runs through	I[FJ[L=
runs to	D<c9UUU
runs until	NFcFM@K
runs up	S[OOEM@
ruolo	fHJJBL?
rupe	6OJP[FT
rupe twenty	DWKMaM@
rural	R4PP8>e
rush	PREB><[
russo	QZH?.I^
russo vincenzo	QQOH5K]
rut	g?SBFK9
ruth	;[@TSMO
räumen	]ZNCGJ@
règle	[=D;R=P
règlement	mDI#W=-
règlement :	NGT>[I@
règlement de	[RN8XF>
réception	NLT=WHN
réception .	SHXH;KV
réception de	DSIAdK9
réduction	7EP=KaX
réel	QTKY6GA
réf	QQKNR@O
réf .	QQKNR@O
référenc	KLKR?M[
référence	QEPH<La
régie	YITJT@;
régie des	R?NVRF=
régler	z:=)CL4
régler avant	k;J>E>;
régler cette	aMH<?HY
régler en	gDKG<IG
régler par	lIC@<KJ
régler ¤	dNLLANK
réglez	e?4)-b;
réglé	LT=FYOF
réglé le	BVL=P@a
réglé par	2X>TgD:
réglé ¤	aDL<FEK
réglée	@[F7jF7
réglée le	IILDbNJ
régularisation	VEA_IK@
réparation	e[S;/H@
répondre	HQLXVL<
réponse	J2>W>c[
réseau	YKI<KCa
réservation	_<7K/;e
réservée	KKDC@g:
résidence	KPFHW:T
résidence les	SKJ<[>@
résident	If>DNHD
résiliation	>0d<J9a
résiliation avant	?BiMILH
résiliation un	K>JNHI]
résilier	51aBOCW
résiliez	>>lH??;
résilié	r?'Oa>(
résilié .	kA7@GA@
résultat	/a9V6LT
résultat :	8aBa??;
réunion	3?PFNFg
révision	@7V=R@a
río	<XY9?aO
ríos	;QK[?LW
rôle	aFGBOH?
rückgabe	B/BTJ>b
rückseite	eREG@J=
rücksendung	BBL]^=5
rückstand	q=6;8GA
rückzahlung	6=Dl=B=
s a	^QK2EHU
s d	bMK?SA.
s l	JR@b;SL
s n	QTHLVI<
s p	S1IAXSN
s r	9RXVGXG
s v	;ZBG?K[
s ¤	VNHVX(A
s ⏎	Y1AWUPG
s'achève	CbVDAJ9
s'achève le	CbVDAJ9
s'applique	>YMKWCM
s'arrête	4mJB5E2
s'arrête le	=[SICH=
s'il	d;GV:?M
s'il vous	cFTABIG
s'élève	Z=GVWE2
s'élève à	Z=GVWE2
sa	U>XAYBH
sa ⏎	WRSKXH1
sabato	JDa1IXQ
sabato febbraio	BMY>M[F
sabato gennaio	W7;@VRQ
sabe	QUVIPM>
sacchi	><Gg5Z2
sacco	h7GP7<<
sache	dAUEDI@
sack	UCEK;?]
sad	N6Y=ZDK
safe	9SHXf;;
safe .	E2JUhDB
safety	<r<1-II
safety check	E6J@=Hg
safety record	=wB>@E'
sagen	MEc?==I
sagen sie	DAcBC>T
sagt	G3e?]C/
sagt uns	ND_NKL>
sahyadri	:VIYOAP
sai	R:RB_J;
said	xL)=L%-
said .	T?HUYD6
said no	ja?F6G=
said you'd	Mb@CN?;
sail	LWR+NZJ
sail club	OTX?OIG
saint	OD@6YKa
saint aubin	cEGFCLQ
sainte	CLB>a>]
sainte anne	YKLW=JU
saisie	V?DFXHH
saison	SX]?88F
saison ⏎	jNFA9I?
sala	QXK0HQQ
sala ⏎	=UKE=HV
salaire	4>D[XGS
salaire brut	@JLg>M?
salari	6A:Oa=V
salario	7NDd6BL
salario base	>BIV@FX
salario ⏎	DGMcAL;
salarisspecificatie	?CJSCIW
salarié	CaIXGG;
salary	8:<jH9[
salary on	R<IcHI6
salary ⏎	:ELZCIa
saldare	nFF:>C<
saldare entro	kJIF8HE
saldata	*YKCsKF
saldato	PAJZQK?
saldi	@>C>:j6
saldo	G114W2x
saldo .	JcS:EH8
saldo :	MDJ8dJ5
saldo a	PMFR:NT
saldo anterior	IDU>OIY
saldo final	;BGA5Ik
saldo finale	<IHB<If
saldo iniziale	=JID>Jd
saldo ¤	X1G-Y@K
saldo ⏎	A4<16<t
sale	>=GZ:y8
sale .	SHRY??@
sale el	RAX]<D9
sale of	R?Cb7@O
sale tax	A@JK^=R
sale ⏎	I6C5DbT
salida	U3=YM5Q
salina	C]K?7JX
salle	:?ZH?a^
salle de	PSV@=^;
salle des	D:aGBET
salon	UECQ8VN
salt	0TOI1Nk
salt path	;BLG?Hh
salt road	BPK<AVZ
salud	38O[W@b
salud ⏎	<BSLZLX
saludo	HVQTaC7
saludo .	CND[]K=
saludo cordial	<BZKRNW
saludo ⏎	XU^BIJ*
salut	ZDS2^4@
saluti	[?TBYEC
saluto	>RVY8EL
saluto ⏎	>NWJAMX
salvatore	LX?XTK>
salvo	8'X@YNa
salvo aviso	D9MNJLa
salvo disdetta	O4JLAJ_
salvo que	J3aAK@O
salón	N=ATGa.
sam	I>GK:>f
same	NGbBK8S
same .	:LDVIIb
same account	V8Cb7JS
same as	BYg<R@+
same day	__@<UB1
same term	BAVKHMb
samedi	D5N<TS^
samedi janvier	D:HFZVS
samedi mars	KGaNWN@
samen	k-6IM=N
samen ¤	a;><UB>
samira	OaJJ;GN
samira ⏎	G^RNFJ>
sample	Q>HD@[P
samstag	Q;?1MY[
samstag .	7AZAXOZ
samt	N:YUBFS
san	Y35FKIb
san isidro	>@F]>FX
sander	L9@SE@e
sandhu	;]]aBI:
sandoval	X?GaSG9
sandra	V3]aH=0
sandrine	NSTI@LT
sanitaria	EJ>FRCb
sanjay	>JCa?=Y
sankt	YY6U2>N
sanne	JWL;S9S
sanne ⏎	NXLJYG7
sans	XMO=HSG
sans autre	fCHKDNB
sans engagement	8:JNKbR
sans frai	?/U3HW]
sans nouvell	;IiICF8
sans objet	2BK@nNE
sans règlement	iEIH7HI
sans réponse	V8>[-O]
santa	QCAP]8H
santé	@RIOUXK
sanz	5N@YUJZ
sanzione	j8GA6HO
saoirse	VG>:WVK
saranno	@H;?WG_
sarl	OBOZZD6
sarl ⏎	OKPZLH@
sarr	XKIMUN?
sarà	FS7eE6a
sarà accreditato	6EEj=K<
sas	XC?IXLT
sat	O>RADDf
sat feb	M7Pa8:Y
sat jan	O3BV/Lb
sat january	6CTT9Va
sat th	CTcLDF>
satisfi	OMMC^H>
saturday	B/RNQ[Z
saturday .	K<NG?[V
saturday december	f6CM:9M
saturday february	07Z@ATf
saturday january	7AKOXQa
saturday march	PE]A@a;
satz	3a3U]=7
satzung	OWUGRI:
sauer	M>D_G=:
sauer ⏎	M=F[J?<
sauf	P.aL3LP
sauf congé	F=hILK=
sauf erreur	oD?J>KC
sauf résiliation	:7DK?Eg
sauf si	C?dYEL?
sauna	MYLJW@K
save	6=B.?|4
save %	A:EFBi9
save a	M@HBMd?
save ¤	G=KCJb?
saved	>F;X]RB
saver	#fQM+8a
saver ⏎	=TZSBJR
saving	<I=O7Yf
saving account	>?MWZLP
saving bank	UY;M3BU
saving ⏎	5]:O;OZ
saw	:UVRaID
say	:RiREQ>
say no	N2nE>94
say so	:[UZ9=P
say that	<IBSfBA
say yes	?7@FGm9
says	]:EUE&a
sc	GNJ<B9j
sc ⏎	LVRD7F^
scad	a<R=TC>
scad .	a<R=TC>
scade	a[L4ND+
scade il	PWN9UL;
scadenza	YfS.L6)
scadenza .	JW]ATC7
scadenza :	ab694=4
scadenza contratto	JaDOFOM
scadenza del	<=^K]MD
scadenza il	A^YG@K;
scadenza importo	];FQ@XB
scadenza rata	;@TEZLZ
scadenza ⏎	XJO0Y>7
scadeva	IFJHaNH
scaduta	^Q:GVKA
scaduta il	ZB@HYLE
scaduto	m7FG>JC
scaduto il	f;HJBNH
scaffold	-7I=>ak
scala	BRCC7Fe
scala b	R>@IBKd
scan	HA8Q'Th
scan is	AINJBNa
scelto	<[MI_HB
scelto il	V_FL?IG
schade	<WEZY>C
schade dass	LT7R[G4
schaden	9MCa[DJ
schaden nr	<>Gf<HR
schalter	WAD;aAO
schedul	94EGo/V
schedul for	G;GPV<[
schedule	PfNT"0E
schedule of	RTLW@A9
schedule ⏎	TlEM%B?
schein	[Z@F9GB
scheme	JJQV@PM
scheme .	DZbA;F8
scheme ⏎	EFRaV8E
schicken	9Ib7EHa
schicken sie	NW@GBM]
schicken wir	92g;=Je
schildersbedrijf	UJMF5]H
schließt	Da?G>a;
schlus	3eMA8?W
schlussrechnung	TXCWAD8
schlüssel	)mORO>-
schnee	AJQHREa
schon	SCWYPL<
school	M<?CIJi
school .	1<@EBGq
school :	8A]EYGU
school fees	cILASG:
school office	f=J7ZAF
school ⏎	X>I:S*_
schoolreken	aKMF@LF
schreiben	^=U5]?A
schreiben vom	N=IJcM<
schreiben wurde	T<ULRLU
schreibt	VQ[IBM=
schreinerei	VAG6V@S
schriftelijk	I0rVFL3
schriftlich	D&iI5?[
schriftlich bis	SB_YEN7
schrijven	-VQ-j>N
schrijven dit	B^J4UJE
schrijven we	DKSJaE;
schrijven wij	9:A9SGc
schuhhau	T=:a;a4
schuld	L=B@8Ia
schuldeiser	JGIF_J=
schulden	sD?-@D@
schuldig	_CRV9H<
schule	PS7=9Hc
schulgeld	jJACAH;
schuljahr	TRWDOF7
schutz	GaLDTE5
schuur	8UKIAKZ
schweiz	<SSJaKA
schäden	KaBX@F?
schätzen	>CBJJLc
schätzen wir	>CBJJLc
schön	OHVSW:D
schön dass	X6bCMA:
schüler	g@MK?N>
schülerin	bIRKDJC
schülerin :	bIRKDJC
sci	^K>=4>]
science	Y@F<;=a
scolaire	W^C7V?B
scolaire ⏎	SaF8UCB
scolastica	g:F@LD5
scolastico	K[@JXL?
sconto	VY<8^J<
scontrino	A[DEaD@
scor	OaG8CET
scorso	BD]KZL?
scout	eHO>S<>
scout ⏎	eDIHGDB
scratch	UI6V_60
screen	@Q6SaIS
scritta	aTOL;NB
scritto	J3G8l?3
scrive	DM_CSB:
scuola	OHIBY6Q
scuola dell'infanzia	S>=TCE_
scusiamo	9LLVQJ]
se abonará	<JGZ:<]
se acaba	Q[OIFF=
se aprobó	XFBJZL9
se carga	>BbI]NA
se cargará	OCV=[F4
se cobra	^>a<>CM
se entenderá	?FjJEN@
se entiende	Y>bMCL<
se entrega	RRI[BH?
se exigirá	bJIJBMH
se extingue	Wi7JBJ=
se ha	c90ZMA[
se il	bENQJJ8
se invece	C5kKEIB
se la	W]6YM=G
se le	_;0CXNK
se lo	)XDbUVP
se no	[8cK;K>
se non	HJg9"SM
se paga	a9MZMA0
se pagan	[>CHHK[
se poursuit	K:eJQM@
se prorroga	EQfFGJ:
se puede	VaBFAK:
se queda	MYU8KCR
se renouvelle	@GSOOFU
se renovará	=XcJ=L;
se renueva	5Ha?H@R
se te	V^?A@D?
se terminant	5SJHgF4
se termine	3[a@PE.
sea	5AV8XZT
sea view	<AD@OL^
seal	<?MGa>b
search	J2B</]i
season	/Tk%]a:
season .	ZIX=ZM0
season on	?NLD[=U
season park	?OZGXE=
season ticket	2Yc;f/*
season ⏎	KTFCI9]
seat	TDV6RWJ
seat and	[RYCO?<
seat for	a8[<K>W
seat ⏎	3SPCGT[
sec	QO]FR@E
sec .	XHUI@GR
sech	TYa<2DE
sech monate	ObJJFN9
sech wochen	DTd@;EJ
second	o#LV8PI
second half	_<BRYA'
second payment	pKM9=J<
second reminder	WbJMGM9
second year	>M[UGFO
seconda	[,8@TTZ
seconda rata	[99CUGU
secondary	[4E?H;Y
secret	>_>;9bH
secretario	KELB_I<
secretary	YTL26<Y
secretaría	NJC:a@P
secretaría de	DHCBaHP
secrétariat	a@SP<EN
secteur	8gEB9CO
section	gMC;T3E
section ⏎	dD>@R4K
security	0^OTRUB
security deposit	<ZFSe@.
security ⏎	CLTE<Ac
sede	M4JKMEe
see	IU8LdP@
see it	MMDlA<5
see the	P@9OT]L
see us	LUMBW?N
see you	AXFAkM:
see your	RbG<NFM
see ⏎	DRQ@]BJ
seed	-C]hAON
seen	HC=H;Vh
seen :	eBKD=IR
segreteria	^W[>B?'
segreteria .	fB?KJMF
seguimo	;SbKFLJ
seguir	HcE:a=#
seguito	HDbR?MT
segunda	H^L>ANI
segundo	h>7JEZB
seguridad	D4@_V[3
seguridad social	?=GcQE<
seguro	UUZCFR:
seguro .	CHNKaNG
seguro de	FbTSH;,
seguro del	aULM;NE
seguro la	aK;DQJ:
seguro se	^?GFWF>
seguro ⏎	Q]XB:JA
según	VPVVIF.
sehr geehrte	?LJaTOL
sehr geehrter	XQEOG:S
sei	P8aTE8T
sei denn	WDaLJM6
sei mesi	_6M[IK>
seid	[@VAMG@
seidel	DO9UbG8
sein	u,R9E8<
sein .	h3_D(;G
seine	EaRKGM=
seine gültigkeit	IaFKHM@
seis	<U^>PN>
seis mese	;Sa?PO:
seit	MFIKCCc
seit .	GRCNH9^
seit dem	3CHZWWU
seit ⏎	YUM><FO
seizoen	[H[HFH?
sekretariat	H9aZDLF
sel	>P[a=GB
selbst	^Q>7CYU
selbst .	KW?=N]H
selbstbeteiligung	Z=RX6G>
selbstverständlich	<X^H]K5
select	E;?;:p2
select for	AEJ@Ae?
self	R6QGMJ]
self assessment	UMMM;KW
self storage	]2U=aBF
sell	3X@G7^S
sell it	LREYIY;
sell the	;bF=OHQ
sell you	:TE[<?T
seller	.UBeF3_
sello	dMAH?H@
selon	@>OWWJS
sem	^?Z?CGJ
semain	BMaXIGA
semain .	P?>FOUa
semana	@^b?E5F
semester	aI=E/AY
semestrale della	U?=GNL[
semestre	P,c3Z=I
semestre ⏎	aDBBPL@
sempre	ODZDU<I
sempre .	^>KFWH=
send	R>CSO[K
send a	AbAINSJ
send an	F?SKZMR
send back	FA>]WBV
send by	JJPN9ZP
send in	<5[=e?Q
send it	O?GUDVS
send the	COUMBc>
send this	YGLN8KV
send us	U'QGN=e
send you	F8O[HS[
senden	Ma95:@X
sender	KJI/7_Y
sender .	Y=K4AVU
sendung	?:BYA^T
senior	Da4EART
sent	a<SEY7P
sent :	GHbFDHP
sent back	aUNK9E9
sent by	DDLgEK@
sent it	FZJQaE7
sent to	>6QTS;_
senza	^TK6LAJ
senza bisogno	Al6KHM<
senza tacito	Fe=MHMC
sep	OfA8=8N
sep ⏎	KdLLIN>
sepa	D5C5vC-
sepa lastschrift	5GBHmHF
sepa lastschriftmandat	gNLM<NK
sepa mandat	[C?:ZH7
separately .	EBY@TNV
sept	=O=JY;c
september	QMUR.1a
september .	=S_a>4O
september and	S9_@@J[
september to	N=GGWUV
september ¤	Z5E^%>E
september ⏎	A]D%N>a
septembre	SVL:XCG
septiembre	MZTA=GM
septiembre de	MaHCBHI
ser	9IEbJ@_
sera	A5N]ISa
sera coupée	PEEC?Ca
sera fermée	?DMHHBc
sera pas	:J1?^>a
sera prélevé	@OP;eL>
sera prélevée	OC_@VNG
sera reconduit	:#oE<IZ
sera remi	?JRHI^Y
sera renouvelé	:<mHEKE
sera résilié	s;3;KC9
serai	MN?DRDa
serena	KYQ>WF>
serial	NiHA23H
serial ⏎	GWLF?>Z
serie	;kRC7B4
seront	K<O[?VR
seront plus	GcAKUL;
seront prélevé	?BWEaLB
seront suspendu	RGBG?]F
serrure	BWGaWD9
serv	:MaHEEa
serv .	?;G>VCe
serve	@[F[5QQ
serve più	E^SF<I:
server	F=UMXHa
servic	0dLPHBa
servic on	?hFQ9KA
servic ⏎	5_;aBPO
service	CgO=GBW
service .	N7S;F]Z
service :	APP9UTZ
service abonnement	:ScG<J:
service addres	cOOKDO@
service charg	dLOJCOE
service charge	j5=2CAY
service client	OAXF5Hc
service des	?]M]VE2
service description	aJMWBO=
service due	2n@>8E>
service is	BSYMXL;
service on	W@FS6=_
service will	JCGHjK4
service ⏎	NV?IKDR
servicekosten	hDEC8JW
servicio	@YLOQ?V
servicio de	>[PKPCW
servicio público	J_Fa>N9
servizi	JZN@]G:
servizio	MWM7Y:L
servizio clienti	O@_LSMF
servono	XTKDUG8
será	GHFMPBb
será de	?VZLEMG
serán	fJDH;NG
ses	OLQ=DTZ
session	fZC=F)A
session ¤	Z?L<UA@
session ⏎	dBJI=DJ
set	V.E;GXc
set for	W6a?HPO
set up	i@+,POS
sets	[4Ce.QB
settembre .	IKaC7Ia
settembre e	T>QU8L^
settimana	L/a=J@W
settimane	CKkUE<F
settimane .	5T[_:HO
setting	[5[KMF<
settl	J77HyA"
settl .	DFPCfK<
settl by	l:>2NC6
settl on	bKJJEKE
settl the	9GHY_IB
settle	~+87AB:
settle by	dCFCPG9
settle it	o<BL9L?
settle this	eINE=KG
settle up	o8G?==<
settlement	[;AbGO.
settlement administrator	SMMY<H?
settlement date	g>LFKD6
settlement ⏎	9TLaKIL
settore	CdEFRJ7
setzen	w@C2:HA
setzen ihnen	hE?IGNJ
setzt	FCgLIN=
setzt sich	FCgLIN=
seul	UgA?BRA
seul .	Tj5KBKC
seven	MNAN;XU
seven year	L_R?=W5
severn	H9D?^Da
sevilla	Q>Q@ZH@
sewer	eIKFIH>
sewerage	bCLDPL:
sex :	EDMKHLa
sex sexe	MaONOO?
sezione	aHRR:I8
señal	cVJH<LG
señor	QF^6aC?
señor nuestro	VRXJ>OD
señora ⏎	=E[Y>LV
sg	@WF;U@W
sgd	a9DKY9@
shall	YaRa345
shall be	FLRi>>B
shall not	a^9G>HQ
shall pay	aRP:CHE
shanti	a7@AOEW
shar	B>6q"QG
shar held	DMOaDMI
shar ⏎	NGI[>TA
share	]%Kp02*
share :	PEHYGG@
share is	VCFUNC:
share of	WCI]BD/
share ¤	rEHB4H7
sharp	Z=BFA@Y
shaw	JWIX5AX
shaz	XEQX:9O
she	?UNNNGX
she is	>eDA:FP
she'll	KI?5d:M
she's	[WZ8L?<
shed	.cTPU9H
shed ⏎	J]P99BO
sheet	N:98=(x
sheet ⏎	:?E@7Hp
sheila	MIFH7Eb
shelf	?SGTb?6
sheriff	NJM^DJ@
shift	Ia<E5UM
ship	EFeICUK
shipp	XMHV.TG
shire	bBDZ>S7
shire of	m<GU:C9
shirt	a>FL[@.
shoe	F0T[JTS
shop	Rj@K6R<
shop .	Og@=5a0
shop by	PbC;@O6
shop ⏎	>]>XV@D
shopp with	4GER_=Q
shopper	MRFX:QO
short	J@J[@9b
short .	aIU<ACP
short sleev	99LHEAm
shortfall	b>I;@HQ
shorthold	?]FIGMN
shorthold tenancy	?]FIGMN
shot	=jL<D<D
should	DD=oB9R
should a	KXI>_EF
should arrive	=HNcBIR
should be	B5GkH+[
should have	cI?I+8Q
should the	ARW^HJ=
should we	9Y>MB=a
should you	UQYN=X1
shout	<UP<L:a
shout if	<[VKNIS
show	=Q8RAbQ
show it	8cZTPH4
show on	R3Fq-:1
show that	WGMF[>L
show the	ADIGVIc
show this	8;N?Ci<
show up	:KXaUB:
show you	I6E4T[V
show your	>UJ;SPU
show ¤	K@J?HC_
shown	W;D6aKQ
showroom	AaIEJ[@
shri	MH?^QBF
shut	ZEUMG0W
shut at	^<D[7CH
shut for	aMQV@E>
shut on	P>WCEG]
si	RFdDEEO
si comunica	?OTTWIH
si conclude	<cOC=FC
si el	aNOU:J9
si fa	T8[GCHO
si intende	>IbHALX
si la	YSSG<MM
si le	;^WKFX>
si ninguna	F>eMLOE
si no	^7eB7BM
si nous	Q<dC:L@
si paga	VOB8ED^
si prefiere	K:cWBLC
si prega	a?UR=I@
si può	XNWA7GP
si quiere	TdAFGK9
si rinnova	;FbDPCO
si se	X]DF@M=
si su	L=BF_LY
si te	AMV@WW6
si tiene	<7U:?Cf
si votre	J^QW?L:
si vous	??o>JNG
si ya	eNSH7J=
si è	S98QSGa
siamo	>QO=OVP
sich	FCW8EBe
sich bitte	VI@GELX
sich der	H8qJFH2
sich die	Z<YIDMP
sich eine	fDGL7I>
sich ihr	IZVFEK>
sich ihre	SCdL?N=
sich jeweil	[AVLQM=
sich mit	:IJAhLC
sich nicht	4i6A/Ca
sich um	G)dIALN
sich verlängert	VE=HFL]
sich wenn	@TDKGJ[
sicher	Z3F<;Fa
sichtbar	JbEI@JB
sichtbar hinter	EbEJBJB
sicurezza	;R_LWL>
side	<GBF<Hp
side .	=HDDCLg
sido	IL.OP[Z
sie am	[F><[@K
sie an	S_NT:H8
sie auf	Z=QMSOE
sie bei	T^6IFIQ
sie bis	::lU"d:
sie bitte	RaH@F=R
sie brauchen	/MXObGB
sie das	DJcEd8;
sie den	gGQ?/BV
sie die	W2_3K[I
sie dies	fZD@9GC
sie ein	ZDH<EAZ
sie erhalten	*2>q>XN
sie es	]aM;4DN
sie für	QUT@<IU
sie ihn	bVH9;@O
sie ihre	:FJ=@_X
sie im	9[IWCXK
sie in	jD@M:B<
sie innerhalb	=DHEWNa
sie ist	WM?GODa
sie können	[=GFJQX
sie mir	eKH3>@Q
sie mit	@aW><Z2
sie müssen	/CJ[^GT
sie nicht	"<mM_@Z
sie noch	8OA[9W[
sie rechtzeitig	Sd?JCK<
sie sich	B^H3ICX
sie sie	E_U61C[
sie sind	82P7WCf
sie so	;C[e?JA
sie spätesten	gZA3DLE
sie uns	XKMB5H]
sie weiter	Z[KK@L=
sie ¤	m@CG>C=
siempre	JQIMaBE
siempre .	P>OVSIR
sierra	;E]NOFW
sierra ⏎	B?HB[LY
siete	7:YJ[HW
siete días	CGbONOM
siew	@TaY<FL
sig	TEEIUS9
sig .	ZCHTVG0
sig ra	KML<RWM
sign	2PTHFPd
sign .	ETbRK<H
sign and	MK@?CQe
sign by	%H:T6Vj
sign for	QCC_:;V
sign on	a0VQQPE
sign the	=]<QNAZ
sign up	?GOAKn+
signature	K?FDMZZ
signature .	X6J<MDe
signature :	/1O]@aV
signature du	?KN?JEc
signe	QQ>U>RH
signor	8WRbR>B
signor ⏎	;a>UZO?
signora	a4ZHTA?
signora bernasconi	T<KK]NA
signora ⏎	R9eKNN@
signore	5F<BhKZ
signore ⏎	:L>HhNE
signé	PUN9JXI
signé le	^J=GSBS
signée	Q>BXUBK
sigu	2Wb>>>2
sigue	H<XH^KR
sigue en	K=]Z?KN
sigue igual	B9YIDL[
siguient	]PJITM9
siguient .	WNOKVO>
siguiente	C<jLT@B
siguiente .	N>fIBG8
siguiente :	U@QNENW
sikkema	[AG9<=a
sile	aPII;JW
silke	N=VW8JV
silver	CI<WAQa
silver ⏎	CQH>@]L
sim	6^S6]X%
sim only	:PIIdDC
simon	Ig6>B5Z
simon rawcliffe	A^J=;Gb
simple	E8]>TWY
simply	6MX<RA[
simply carri	C7iNBNW
sin costo	:ITDSG^
sin efecto	KR=:cL?
sin que	?BiHCG=
since	YYP>.<[
since .	XRRD<LO
since :	dTID<GB
since january	A9F@QGj
since march	;WaHBCE
since november	UVA:;@V
since september	P8FGIMg
since the	X[OU8D?
since you	P]PHWL)
since ⏎	K;MD?@j
sincerely	XEaEGDO
sincerely ⏎	EHbJPGR
sind	ZCUK-@^
sind .	e-@92>c
sind bis	cFL=EJS
sind december	;XYDBDG
sind innerhalb	=GSJKJa
sind januari	=5Q]AES
sind noch	jO8>2FV
sind wir	Z=YG@JQ
sind zu	aLKS@MG
sind ¤	gD=R4C=
sing	LMTD9TW
singapore	:;DK<Sl
singapore ⏎	8;GPFCg
singer	e?BB?<S
singh	:TLAAGf
single	KW09d=K
single person	FALCdG=
siniestro	8_M_6EJ
sinistre	JHSaN@:
sinistri	@DWb?JE
sinistro	5>OZaHC
sink	dFL<JHC
sink fund	gCK>CJ?
sino	XaDG?EE
sino al	VaGG?EE
sinon	[JW@)_,
sinon on	M?bMGLI
sint	FV9B_6N
sinéad	SSNHZF?
siobhan	PHT^2DU
sir	OdKOC^(
sir ⏎	AZTZNF?
sistema	CNFNaGJ
sister	EG8Za;R
sit	WPUASL,
site	<WTD*R]
site .	DQKE@N[
sitt	cVS2BV0
situation	SL5GHE]
six	ICpX-PH
six .	a6Ea>RE
six mois	D0vJBH6
six month	1Wab6JM
six semain	QNaJFM<
sixty	M/bAYIU
sixty days	Z2cGELM
sk	ZEK<ME[
ski	MUHN3TO
skiing	LPHHF@a
skip	e.f)IN)
skip the	FF]C]D=
skoda	TgCF=F6
skonto	iCF:H2@
skylark	VaJG?GW
sleep	FDS1GcN
sleev	99LHEAm
sleutel	MaK5K;O
sligo	UTI@PX@
slip .	RJIHaH>
slip below	JYVE<GQ
slip by	,<W=D=q
slip ⏎	IFIQ9V[
slipp	aSB:6RH
slipper	4P@BD[a
slot	BTY55Kb
slot .	J?F@CW]
sluit	?:UE^GX
sluiten	NJT8U=Q
sluiten wij	T>C:T>U
slx	MiDICF<
slx b	MiDICF<
small	OH=dFQD
smart	T2X<SEY
smc	bEQIBJJ
smedt	MSR[=H?
smettere	EDcMFNG
smile	_9G:.?c
sms	Q1REVTX
sms .	X.P9RTU
smt	@7DMPEj
smt .	H9DORFc
sn	ZIDB7G]
snap	bLLASL2
snc	PVaGAJB
sneek	TZFP6UG
sneek ⏎	V^J;=W@
snow	@B[LRQW
so	^R=[P5K
so .	TL?S29a
so by	7OSbD?P
so can	k@G><@;
so could	gKLG>HD
so do	NVG@[SA
so don't	f?RB:GP
so far	i7G><CV
so i	[PAY4X/
so i'm	DGGY[H?
so if	RXTAW?D
so in	H=_K[M>
so it	cZ>T9A;
so it's	TNCVUD5
so jan	aAE@VFA
so lange	R_BFEJ?
so no	6)aYH>d
so please	VV@1^=0
so that	^CZI.7X
so that's	pS?37C8
so the	4T<Si=K
so there	;OQWD@_
so there's	8>P4]6c
so this	fREOF;4
so we	RI5S+Ra
so we're	DRBObB7
so we've	RJMQ:_:
so you	E[[.^2K
so you'll	V_CH:H;
so you're	;9R][CK
so your	ES=NC7e
so ¤	d<GQ5=V
so ⏎	aHGW9BB
sobre	p7O78DE
soc	VTHYAI>
soccorso	JaVE=K;
soci	R>aMIN>
socia	7cD>JGT
socia :	9^YANJG
social	=:<x-AZ
social security	<?IZ>@a
social ⏎	2E=tKA,
sociale	[*DXZ;9
society	@aDOX:D
society ⏎	;XOVU>L
società	aMRIRJ;
socio	LJaST==
socio :	a_@F6IM
socio ⏎	E_EE_H8
société	XHOL8SW
sock	90a6R>g
soep	I?PC5@g
sofa	T-<?BZc
sofern	F*s@;HB
sofern er	KCcMKL4
sofia	b>?CEKQ
sofort	OLSa>MC
soft	UNK=TR>
software	^<aJ;GJ
soggiorno	8R=>LY_
sohn	I[TLV9;
sohn ⏎	QFVUPH=
soin	YRNZ5Y4
soin .	WIMX;XC
soin du	>@EaBa?
soin ⏎	[LNV@MI
soit	kLN=L.:
soit le	dLIJDNE
soit ¤	cACIT<6
sol	QVAU;a6
sola	VOY6@>M
sola .	EPYE8GV
solange	JSODWa1
solar	5E>P]d1
solar ⏎	8UCKeN8
sold	"B>mLdP
sold .	+a<d3CQ
sold the	7PUaVO9
sold to	Y:VDXAU
solde	J4:IU0e
solde au	7>L<BHi
solde de	cTHK5C8
solde en	PGBaNI;
solde précédent	IML]:NX
solde ¤	C=B?Z3a
solder	VKL]?M=
soldé	FWD8[DQ
solicite	<cXBAF:
solicitor	YLAJ[7:
solicitor ⏎	K>FTZAP
solicitud	?WFY8HT
solidarity	96DWY<^
solito	I9[Y;HU
soll	8TUEaKS
sollecito	q>R==CA
sollecito ⏎	iIMI9NI
sollte	fBJS5H8
solo	1^W1[QI
solo .	VaUA*E,
solo per	C@OEYTT
solution	[D[RFC@
soluzione	aEEETJ@
solène	@JJ7U;a
some	@QSKIB[
somebody	:QaKNFV
somebody else	VTL?;?X
someone	EYF5F:^
someone else	>e;>VCC
someth	*fVSAGP
somit	?g=XFH6
somm	Y3XMX>I
somm à	gMML>OJ
somma	V6>hC=+
sommation	iCHKBL?
somme	e/AHa;+
somme .	cLKKAHI
somme avant	jEF>@IC
somme de	<??IkE:
somme est	bJIS7KD
somme pour	iHJG8MJ
somme sous	aOJKFNO
sommer	>Q>>R7f
sommersemester	WGHY:I@
sommersemester ⏎	dJIA>KE
son	dR<OB8=
son terme	=][JDJ9
son ¤	iaG6.;0
son échéance	_LJ@ILB
sonderumlage	kIH6AK?
sonnenhang	F6A[9=a
sonntag	F1W>>dP
sonntag .	?=HFI_R
sono	maD'SF"
sons	fWAABJL
sons ⏎	lPME:DE
sonst	GKaJ"XJ
sonst läuft	PDLDF^?
sont	VUW)BTN
sont pas	_RGHNG3
sont payabl	?KXNKXV
sont à	U;C>5aa
soon	LMZ8^N;
soon .	CYZCa>0
soon as	QFXE<ZN
soon ⏎	MCRD_G=
sooner	UQKD?ZD
soort	KcCFMH<
sorgen	F0G9f@P
sorgen sie	H7@:aCS
sorry	5IBna4M
sorry !	>NKVdR,
sorry .	NWJYL=H
sorry about	ADJaLDR
sorry for	L0?QM<b
sorry to	9WB]V<K
sorry we	i:L99BZ
sort	w7LI?<C
sort code	pCE93?P
sort it	p6LCGE4
sortie	EQ<O_9S
sosa	G]P;XG;
sospesa	ZB?@ILa
sospesa .	eIGEFNK
sosta	PW=@J[D
sostituito	=GeKPNI
sostituzione	PHI=KRY
sotto	T29Na:K
souhaitez	>L_LHW4
souhaitez pas	C6qMJB8
soup	8;C>P=e
source	0?Ha-Ie
sous	USITCW?
sous jour	K@SZ?DX
souscrit	_]AF1ET
souscrit le	CZAJ?FW
southern	@QC[@ZL
soy	cUFMJ5+
sozialversicherung	W;C];C9
sozialversicherung ⏎	@?IcGE?
spa	HaW.1MO
spa ⏎	PWM98RT
space	G_OAYH,
space .	I?OI_HB
sparbank	OS<?6<b
spare	27UUZOZ
sparer	4GK9g?U
sparkasse	=WDa13W
sparkle	?DJ?bV>
speak	Xa@D?[4
speak to	aUEFAX9
special	M.7HNiI
special assessment	kAJ0<BU
special levy	YDJ?aE9
specialist	B<HW@Ga
spectacl	+o398<N
spedito	SALa8G<
spedito il	OAOa:G=
speed	V8ZCXT9
spend	"U5L"nR
spend it	/ZFc<9R
spend ¤	02B49u:
spent	@u?N55*
sperre	I><>]Ha
sperren	lIEE6HE
sperren wir	gKHF;JH
sperrung	H>GIPKa
spesa	@:@DBfR
spese	m1G+WN<
spese .	kFEB<N?
spese di	g8E;KW:
spese ⏎	XFFAaI?
spett	QIO?LTW
spett le	QIO?LTW
spielzeit	C7iJ@NS
spital	CJKFaKH
splatnosti	a9<4Z=0
splatnosti :	I@E?cF:
split	a5Oa4D1
split it	e?SHEMD
sponsor	aFJ>b?-
sport	Df=GL]<
sportcentrum	T@ZGULF
sporten	KTAG^L?
spot	O]H1B?Y
spread	j,=.Q]:
spread it	n>C>AH:
spread the	HBJCb[7
sprechen	>X==<ZX
spring	U@NELYH
spring .	D[ZD6UF
spring term	c-AJM2K
spring ⏎	T<?N6Qa
spät	RFHa>IA
später	=ZcC;F@
spätesten	fF_X%B0
spätesten .	LILd6AN
spätesten am	_I^a&@+
spätesten ⏎	]CZK>NI
sq	aQ;E?IX
sq ft	Yb>JFB7
squad	_>GFZC6
squar	NBJ=cG:
square	K>K0sC)
sr	V<EcL;C
sr .	U;GdC=F
sra	?=GKaaG
sra .	=>IKaaG
srd	e/QTM@2
srd ⏎	a=E>TG<
sri	UGC=SOS
srl	ZWIKJ@D
srl ⏎	]SCSQC7
ssa	[VJ6@AP
ssa ilaria	[ZLK>HD
ssn	@BJd>FK
st	S<AKY@Y
st .	VIDUI5N
st brigid's	=PJ?XGa
st february	A;[VY7S
st half	_HKBTH=
st january	[LQI=EM
st march	=[YG?XA
st of	aVAA:DG
st part	bCLGGEM
st payment	YLMLSI4
st quarter	YIN<PM=
st wilfrid's	GGJJHJa
st ⏎	MBS9PYV
sta	YVX@3?6
staan	c._>O>A
staan .	^8ZFHKS
staat	b0RXO97
staat .	a?@;XMN
staat er	:FQZVKS
staat het	aGCZ?KC
staat klaar	O?R>N>a
staat nog	_XK<O@*
staat op	22[][X=
staat uiterlijk	GEGc9HA
stad	N^S;4AO
stadlbauer	aVEVBF=
stadt	T]D8O5H
stadtbücherei	JN0/H9e
stadtkasse	eBG=RH;
stadtwerke	X0JH]DG
staff	1a>SP)b
staff train	Q?WQ@IY
staff ⏎	<WFb6CG
stage	aDA2]AH
stagione	B6hJVKE
stair	)C>M)Cv
stairlift	C^>C@b1
stall	A6U-Oa_
stamp	IL@KOSR
stamp duty	TAT<3W^
stand	IRB2V0g
stand .	Q:NE6Ch
stand :	PJFR<L]
stand charg	KILKaO=
stand order	S4D4_>K
stand ⏎	ZLB>F@X
standard	2sLJN8A
standard rate	=hJKA@:
standard time	AbLGUMC
standard variable	FdGLJEE
star	UGT>Y[5
start	=<JCSb^
start .	VNaC6@O
start :	(CLSW6a
start again	U=G9G?d
start date	AEGDbKK
start jan	8c?ETM>
start january	VWGN>8T
start march	AXX;eL-
start of	S]LD:[6
start on	Y&JFG%p
start ⏎	5eGGNBK
stat	?SQLB]M
stat of	KaMNML=
stata	S;;R_CO
state	FRGQD=]
state pension	7>E[>Ha
statement	A(FR?4~
statement .	aBUX@L:
statement as	6DMMQLa
statement date	f6DP=FQ
statement for	OQBL/@c
statement is	RINf7NB
statement no	@FTMLI^
statement of	XKJ@C=_
statement period	OBK:7Je
statement will	A:NKTBa
statement ⏎	C/AW"7~
station	8c12MNb
stationnement	J^;3R2S
stationnement ⏎	:]CBO:X
statistic	S>C=E7c
statnik	P>Ac7AQ
stato	NT@?T?X
stato ⏎	Z@HGRI?
statt	C%MIOfR
statt .	95UUIVX
statt euro	Y88>bBA
statu	6>BEe^P
statu :	9QGVY]:
statu ⏎	TAI0VE4
stay	GYIBN@X
stay .	:nEJAF0
stay as	41OUA?m
stay at	73KU8Hm
stay in	4V]UHVH
stay on	C[@5eC?
stay open	FGaJ;HO
stay the	=5WIUHe
stay where	G39UXCa
stay with	@bN?,=[
stazione	J@GEV]9
std	F2<aY:L
std .	H9>aH<P
steady	K[GS<FQ
steed	RJeKBK6
steel	D>LbW@:
stefano	F?ZLYMK
steg	?TZKWN=
steht	K8aaGME
steigt	5Cd<L;]
stellen	Xg:6E@F
stellen sie	Bm=BAH5
stellen u	bEBNHOH
stellen wir	Q8J=TFX
stellplatz	=YmC>H)
stempel	Q]==FCM
stemvork	?VXMXK=
step	X1EHDO^
stern	hIN:BFC
stesse	F?jMIL<
stesse condizioni	HAhMJL=
stesso	NLVFUH@
steuer	J:ANNDZ
steueramt	W6>MV=I
steueramt ⏎	_@D7TB8
steuererklärung	?AIE^I^
steuerklasse	BCKaIIC
steuerklasse ⏎	BCKaIIC
steuernummer	bDGRHI?
steuernummer ⏎	bDGOKI@
sticht	5IOWfFD
stick	U=C77WY
sticker	RmI9F?&
stijgt	=CeLGMG
still	hYB0=HQ
still be	FAGDaCH
still got	L]BE?;T
still have	[WR?UF3
still haven't	ZUFD;JT
still in	]ZR>8;A
still need	<TWA:Dc
still open	pR@A2C3
still owe	VWBYBD<
still owing	jUMB6EA
still to	YEI=NZ9
still unpaid	o?GI;E=
still want	Ra7J;E]
stillschweigend	S4jIAN9
stilzwijgend	O1tK7I7
stilzwijgend verlengd	[EaN?M>
stimmen	G7OC?Ce
stitch	]:F9NDT
stock	CIBCBkG
stock last	EEMKNaD
stock ⏎	S>FUHKU
stond	>DD>hC9
stone	R^JTQB1
stop	Ma]"XU/
stop .	9RR?U]E
stop at	aY<BL=?
stop by	cNSD;;>
stop it	S1lJ?H>
stop on	No4,9PB
stop the	L6cL[DL
stop to	VLGG=]9
stop using	A6@I<>l
stop work	^a.D??G
stop your	J7ZCd<7
stopgezet	aEDJGLI
stopp	PWC:Y:G
stopp the	U:AFQDa
stoppen	PJ]@B?N
stoppen .	R=EJFKb
stopt	Rt54MJ*
stopt op	>_FLTLA
stopt uw	Z_Q>6E8
stopt vanzelf	@n3G@WC
stopzetten	M8hEED>
stor ⏎	T]JGMR?
storage	cPP(YD5
storage unit	QNb>RH4
storage ⏎	TE>AaAG
store	MH@JPaJ
store ⏎	TOKORR<
storey	@=DKLJf
storm	OJSa9JH
storniert	4CGEsL7
storno	,XL[cJ@
stornorechnung	%KKGlLZ
stort	i3;KI:4
storten	v6;9A<4
storten tegen	dFIFBKF
story	K?Ea;CQ
str	R<@X_B9
str .	R<@X_B9
straat	GF8:7Za
straat .	J=CDB^Q
strada	A>HF?Hg
straight	;G>VhW:
straight to	9BKa[H=
strait	J_E=5GY
strak	A6MH:aX
strand	CGUEKQa
strata	a>U8XB2
strata plan	VCB<^C8
straße	S7CJQE_
street	?@93<do
street .	A1B=UTh
street ⏎	CY:?aEI
streichen	CK@<^]7
strictly	O>K<UWU
strike	GIF^K>W
string	UWTS8<J
strip	A5C=3fZ
strom	bQ@5D:L
strom ⏎	h6;C>DP
strookje	@8A:NRc
stroom	QM@XI?R
stroom en	J>PUXIH
struck	Z:DBRGU
struggl	bAHFEU@
stub	ECLT6D_
student :	M@aFYJJ
student award	V?KPZJE
studenti	Nd?GAC>
studenti ⏎	Ob@GBD@
studi	aPKE;AO
studiedag	JA>A6Di
studio	eNA5TE?
studio dentistico	WLWCOF?
studio legale	h6DD9FV
study	;[F@;DZ
stufa	_@NX@G;
stuff	>TWY>FS
stuk	II=0DiG
stunden	PH3?]CX
sturen	F]8SSa:
stuur	ILT/:9f
stuurden	EKGLcOJ
stuurt	<MaM[G;
su	I>HaIKW
su abono	NeJ>XF)
su banco	_;FOQH3
su cargo	lEOG4LA
su carta	=ZZFKJC
su contrato	UJO3A;[
su cuenta	7F-fhA3
su cuota	E;WC[CU
su declaración	G>RU8Ca
su deuda	RJGE[K<
su dni	8?PW7@^
su favor	(XCm1HT
su pago	U=;7aHM
su parte	aEJUDN=
su pensión	9EBXMCZ
su plan	8CD<bIa
su póliza	NUWOLH5
su recibo	T[E=OMG
su saldo	c=SA?K>
su seguro	e,Z9L>/
su servicio	<aDNQMI
su suscripción	bAHBDG>
su tarjeta	FUOOE:V
su transferencia	LWF;aIA
su voluntad	H?]OZPJ
su ⏎	6HJ_@II
sua	:U?aa-N
sua disdetta	B6GCfM@
sua richiesta	QJDf3F8
sub	;ZaY6FP
subaru	MaFF<HS
sube	H;eMGa:
subito	c<KHLID
subject	J;aM[R@
subject :	M@cNaH3
subject to	R9LT:ZW
submitt	TGBD2Ab
subs	l7>,[(>
subs for	SFIEY@A
subscriber	TVc;S:7
subscription	a5d"[6F
subscription .	:IB;iCF
subscription renew	9EiLAE:
subscription to	;XQD:@X
subscription will	]@KHXI>
subscription ¤	l;=34AV
subscription ⏎	VKZI9FQ
subsidy	?GJAkF6
succeed	9aMAaIA
successful	?<IQo8C
successive	Q9lJBN=
successive period	FAeOLOC
successive term	JAbOLOF
successivo	a@YERKA
such	OKHC>Jb
sud	H?]Y?IU
sue	WCJSSS:
sueldo	JDEQaJ;
sufficient	W9L;]D>
sufficient balance	T:H;_D@
suffit	=FiSO>F
suffit .	?>e[EI;
suffit de	[PVIAM>
sugli	GOQF7L^
suit	WNE8H.c
suit .	IUKB5C^
suit :	LaBWAK<
suite	FUcOY=%
suite .	?SdH<N<
suite à	N3KaZG/
suite ⏎	7KZ@dD>
suivant	UMYS6X1
suivant :	<VUWD[8
suivante	;QkGRH5
sul	GDI_X3J
sul c	:DEDhJ>
sul conto	L0BcX>;
sul retro	]WY=7DA
sul suo	3ADdXG=
sulla	A=[bMKJ
sulla carta	;*ih1E4
sum	YGQYQJ-
sum assur	8XDVPHR
sum insur	>aZEHL=
sum of	T2HA[ZE
sum ¤	UAJK_=7
suma	Y;K9VF<
suministro	h6P?<CS
suministro ⏎	VC^K@J?
summary	%OS(/>y
summary ⏎	4ZF:3Ce
summe	V5;Pa0)
summe eur	4@FAp9=
summe ¤	QDH3^B>
summe ⏎	a@Bc*D:
summer .	SRB6[II
summer term	P*aRI=K
summit	2JI;iVS
summon	O5C7LRa
summon to	T@GD:XS
summon ⏎	;@JDKCh
sums	F>CXWBY
sun	*%ASF]j
sun jan	I;DZ5O^
sunday	Z,S@Ra@
sunday february	Q>XDAXR
sunday january	Q.QO7X[
sunita	IWD=KEa
sunny	aEKJMQ;
sunny tour	eMO<AL7
sunrise	HCPFGGc
suo	;UMiW@0
suo abbonamento	8aQDNF2
suo carico	aBH7MJB
suo conto	%2C[i?P
suo contratto	XRZB:H=
suo credito	7HKa3Ia
suo debito	^BC?]L=
suo favore	3GJl9LD
suo posto	EP]LIN?
suoi	K4FFcFK
super	<RIIREa
superior	?BI>O]X
superior court	@ENGYJZ
supervisor	?]KQFHW
supper	D;>T5U_
suppli	MaGC5YL
supplier	=3VSZ=Z
supply	_FJ/KJW
supply will	b>ICADY
supply ⏎	cK?:5SC
support	&ZXm<V(
support ⏎	RBTW?DQ
sur	;A=gS[I
sur la	9WaLO^5
sur le	G;AWWGU
sur les	P:LOR^?
sur notre	d@D7KGW
sur présentation	IIK=?e9
sur ton	A<=b[;8
sur votre	1KEnT7G
sur ⏎	SIPaF65
surcharge	[BJ9a>2
surcharge ¤	EOMEdE?
sure	cLP;P@7
surgeon	]DM=RID
surgery	;T=H=,n
surgery :	<SIID?b
surgery ⏎	ZLD=8>a
surrender	9WODbJ8
survey	<'=*7ak
surveyor	F?WDEXU
sus	OQKJXR5
suscripción	TJa;8>-
suscripción se	Y9UHFI:
suspend	X6O=Hb>
suspend .	]<WF@^;
suspende	aHYF@OE
suspendu	O6:FK[^
suspendue	jBAFIJ@
suspension	TRKH@a<
suspensión	lGIE:LP
suspensión del	bHJHAMS
suspenso	aEHMDNK
suya	G9XIWMY
sv	A@O^ZK:
svp	cOPDAC;
swap	?L]4aCQ
swap it	7]RDEDS
sweep	He=6KY9
sweet	JWIdCC7
sweet marisol's	O[J]H;@
swept	NbM,[:5
swim	6eM<a8@
swimm	h68?>3a
swimmer	]XAH?AP
switch	)Sb;AaK
switch off	KZ[9<QE
switch to	23O3MjO
sycamore	=P]AYDO
sydney	ZA<<BVS
sylvie	QUOMCY@
syndic	[<<GHA[
syndic ⏎	ZLJV;JE
system	Y?L3_>J
szymanski	TNP[>FB
sábado	M*cFC;]
sábado de	E6cL8=a
sé	WPb@5I2
séanc	aGCHHJR
séance	_BGD4Ja
sécurité	C[Z<ZC8
séjour	OeAEF9I
séjour du	XBKS1FZ
séjour ⏎	H[FQVB6
série	?hQG=CB
sérénité	=Y_GEG>
sì	LTVELT6
sì ⏎	D6fMHMN
sí	;HYBUSS
söhne	0^HV[GI
süd	BY9XRCU
süd ⏎	EVCZ9GU
t	<DFNUPZ
t .	9N<PlGO
t a	:J_HWJJ
t e	Z@GGKLW
t m	CDQX)^Y
t n	aAJUBJA
t ⏎	7FEY=3l
ta	MVE3o"-
ta !	D_H;Z:=
ta carte	PSLK]C;
tab	^9J7SDW
tabaccheria	a>?a8F:
tabl	M>BFVXT
table	jBFA&^M
table .	@YJVHZ9
tableau	9PBAQPX
tablet	:[O@SBW
tacitamente	GRaL>L>
tacitamente .	ELaOFNG
tacite	BN^MQJ>
tacitement	KIbMRM8
tacitement .	RSXNFN?
tacitement pour	P8gOKOG
tacito	6eUH9H<
tacito rinnovo	:aYJ@JA
taco	@?XA>aO
tag	>^VFHOD
tag der	JUTY@J@
tag herr	KO<YNGT
tag ⏎	;a:<QWF
tage	_*cT9JM
tage netto	aGH@7EX
tage vorher	;=aIHZM
tage zu	_FHZ@IC
tage ⏎	L6^VR?R
tagen	^J@TDHN
tagen .	?[WXMH6
tagen ab	iIACCK<
tagen mit	bKQLDNF
tagen nach	dFSH>MC
tagen ohne	RJE>TLY
tagen zu	OVOE9LZ
tagliando	YR@;3BW
tags	EYHD_E9
taille	b<PU48P
take about	?XMFAYQ
take five	JaHFHFI
take it	O@N'SKb
take notice	aSH@@FM
take off	]FSK;XL
take place	N1MNBY^
take this	BIG?hZ7
take up	UTZXBE3
take us	aNLDEC@
take you	[?hP.:S
take your	RQOOC9W
take ¤	ENZ4V5R
taken	.MB?p@_
taken .	4RJ?aaE
taken by	.[<Ge>T
taken from	F+IQE>l
taken off	K9GPcDG
taken on	RW[-K0U
taken out	@_C:fK5
taking	LeF6J9P
tale	_SAI=JS
tale termine	aZCLFN>
talk	Dm<..?T
talk to	MkI>BC5
taller	nQF3'5X
taller de	K>^GEC[
talon	[KLa>MA
tamarack	PLKOaA6
también	NI@]Ma:
tamm	IaD=ECO
tamm ⏎	Q[F?JGP
tan	RLK<:Va
tandartspraktijk	NDO@aG>
tandartspraktijk de	OFH@_GA
tank	S>=)UYX
tanneur	J[I@LUK
tanneur ⏎	A>PFXFb
tante	SE7:15o
tanto	ITUHWM<
tanvi	UW0^P<9
tap	SR76QQR
taquilla	DSTG7GZ
tard	XFZY.GC
tard .	j;Y6KF3
tard le	BMXa2FR
tard ⏎	dVJC?MF
tardar	d0U[*<9
tardar el	_5Ya0>*
tarde	]FaT"JE
tarde .	a@R;>@W
tarde del	XEPO<BU
tarde el	GDhP3U?
tardi	P+T[C@T
tardi il	=9Pa0FV
targa	a]59O?<
tari	g?IS=H<
tarief .	9ZTHXIB
tarieven	PALG^F<
tarif	;aJ:NCX
tarif de	>DPI>Fa
tarifa	7Ga?aAV
tariff	LfQ?A4F
tariff ⏎	LaZL;C:
tarjeta	?cQHW6B
tarjeta :	;VTKWLE
tarjeta de	Fo?BHE,
tarjeta el	F6K8[D[
tarjeta en	bE=EQLA
tarjeta ⏎	1aROWEM
tarn	SS@T=UH
tarrant	BLKU<aK
tasa	aM^6JA0
tasa de	W@G?XJ>
tasker	AJ^TR<S
tasker ⏎	N[X=X;A
tassa	r2U>-F6
tasso	>QV:3N^
tauschen	;AWYDN[
taux	;[HBE2b
tax	WD9RIAa
tax %	YWGIQH8
tax .	]SRa)?A
tax and	@=LT@Je
tax bill	RIL;GK]
tax code	;=GP;Ff
tax collector	cLMFCJB
tax deduct	<7HK4Hm
tax for	O^?PSD8
tax invoice	N;F1b<K
tax office	3e=W6CW
tax on	QfJA.?F
tax return	O:I?NFd
tax to	RDNS>MU
tax withheld	:GJF=Ii
tax year	Y3MA9Ae
tax ¤	MCHK85f
tax ⏎	r0ADA=R
taxable	EGLP;Jb
taxe	^4JCZCC
taxe d'habitation	hKMF7LG
taxe de	QCSG^B7
taxe foncière	ZFF?VKB
taxe sur	P?R@[BA
taxe ¤	LL@E]JI
taxe ⏎	bHQ=PIB
taxi	ABHY[C>
taxpayer	eKGNU@4
taxpayer :	gBJU4JE
tb	XXe7M6)
tb ⏎	WY[CBD@
tds	:ZKb=ID
te	Y;WLUH:
te betalen	f0="]<?
te doen	&5JSf>^
te geven	RBcLCNE
te la	J<YTd=.
te laat	n@R>5J<
te lo	Xa>[)=O
te maken	dAH4MBL
te ontvangen	68?o>W8
te rekenen	^>?B>GU
te schrijven	R?MHQKW
te storten	x>?25?9
te vas	@^BF[JC
te veel	RZ9JX>6
te vereffenen	WEGY8H<
te voldoen	h9@*HT6
te weten	OSFJ^L?
te worden	OaGOCOD
te zeggen	;BfAOC4
te zijn	PE_D;LW
tea	aXI7#CQ
tea .	fRK<AB>
tea and	:@HGDZc
tea room	AfQH=I>
teacher	:DSc7VS
team belastingen	BHHAcIC
team vom	PRSKSL8
team von	a?ZECI=
tear	+CD?q[@
tear up	08LBqE<
teatro	8XN[<FT
technician	U;aAXHB
technique	6]EZABL
tecnico	7/Z@<Od
ted	a;?:[@G
tegemoet	jLKH2JH
tegemoet .	gMLI4KH
tegen	l@E<@LF
tegen .	nDH;8G;
tegen de	=FaFaJE
tegen het	?W_OCOJ
tegen januari	eABE;EE
tegen ⏎	I7=7a>^
teil	RIT9aF3
teilbetrag	W:BZ4EL
teilen	M?Ha*>U
teilen sie	6H>Z@Ga
tejado	a=>>BAa
tekenen	>:fG?LV
tel	9HO;JAi
tel .	=KM:E?g
telecom	E[=;cFB
telefon	JXA@NCZ
telefonata	8]W>KFL
telefonisch	EWH=LGZ
telephone	;DL_;aN
television	X;CTLa8
telken	^&ZPXJ3
telken een	_?PMDNH
telken met	T9eKDM>
tell	2IgQL1[
tell me	X0]M7>R
tell the	2N]Y_=,
tell us	7ScQQ6N
telt	E=fL=MK
temp	OU5ObBE
tempo	R7,VV9a
tempo fino	^,1OK<W
tempo indeterminato	L?<FWJ_
temporada	.XgA8DG
temporal	Am;FEJ5
temporary	Vb>:8CA
ten	[RR@a=3
ten instalment	W4CDcD9
ten laatste	c>_P7:3
ten laste	eCI@9MD
ten minut	IPP?GVV
ten work	FS@aACL
ten year	7e4=d5E
tenancy	&aHKi<C
tenancy agreement	;SE@BK^
tenancy at	VRTJ[I:
tenancy ends	?]DBWFK
tenancy is	7dEJ[K0
tenant	IXCOL:X
tenant .	@P?BEIb
tenant :	6d=<MFT
tenant ⏎	wXD5&=E
tenant's	NaJ>YK;
tenant's copy	JaMMJNC
tendrá	aaB<5JP
tendría	cGFL=JH
tendría que	aIHL@JJ
tenemo	RgAB9FE
tener	=^V>=KX
tenga	H@XJTCQ
tengo	i]2;8F4
tennant	SMUFLY;
tennant ⏎	SMUFLY;
tenni	YIG=IZ1
tenni club	X5<@M]6
tenth	a<O>AYF
tenzij	Y-TAGFZ
tenzij u	PDFE9Ha
ter	G3;RhBB
tercero	HZGEK^1
teresa	QI5_YA,
teresa ⏎	a::aNF;
term	ab^4C::
term .	9RXOU8Q
term :	JYQ.e98
term and	=Q]F@GX
term are	kGLA=BB
term date	<9[BSDa
term due	f;>0JD/
term iii	_?JJSI>
term is	MlKEDD2
term january	LCAZ@DR
term month	FWd@IE/
term on	5Vd<;@L
term term	hOOIBMG
term to	>WRDDIO
term ¤	}<L;(A;
term ⏎	>ZP4]:Q
terme	9kb9F?%
terme :	AUXKEM=
terme de	?WTOMNJ
terme le	A_UMFL?
termijn	e?m85:9
termijn van	ZNW5D?H
termijn ¤	aIJQ8IH
termijnbedrag	P6MSXHB
termijnen	=@?faC<
termijnen van	:JJY]ME
termijnen ¤	<HDbXLG
termin	R6B4S,g
termin :	>5?7VDj
termina	1qY>C65
termina con	HJX[?LE
termina el	6qT5E;"
termina il	@_O@EEN
terminación	EVNZRL?
terminada	2>MOiH6
terminada en	2>MOiH6
terminado	ab<>=B9
terminal	F3R?WGd
terminant	0SITeF3
terminant par	4?INgH=
terminat	UgR?HF+
terminat with	IPdOMMA
terminate	LaY?2DA
termination	U]T<LB<
termine	Ue]4AA3
termine :	^RMIBJ:
termine di	[NR@EIP
termine le	3[a@PE.
termine per	[7eI9K=
termine ⏎	LcJB7GF
terminen	@EG=iGB
termo	FaO<OA:
termoidraulica	9YUAVDG
terpstra	MYYHFE8
terpstra ⏎	NZTHFE9
terra	SEPa;AI
terrace	La?D4aI
terrace ⏎	abGC>G9
terre	D7PA^IY
terug	:=5nNBP
terug .	8WKn8X%
terug te	WHMQ=DG
terug ¤	<JHeCJJ
terugbetalen	cJS9EMH
teruggaaf	1AIn;G=
terza	][LD8J?
tes	7e8@;=U
tesorería	SBE>XJS
tess	7FVH?<]
tessera	@mF4C?N
tessera ⏎	EbJEQI;
tesserino	9i@E@G<
test	Db89#H]
test :	EcIMJKB
test due	;[@B@?O
test from	KdJNNH;
test is	?>BDC@m
test on	><H[DE_
test ⏎	P9KDA@d
tevoren	6SdD?EH
texa	JcO?:>L
text	-HXCFba
text .	YXBP@AM
textform	Z@QLVN<
textform gekündigt	[FMNSO>
textil	5^>WIDO
th	ZPJBE>V
th .	@5I(e4b
th and	1Q3YFKa
th day	.a@B?E_
th dec	hEJHD@?
th december	CE^5WSQ
th feb	LRbE8DR
th february	DRYaPT4
th january	Z8ZNDKO
th march	=hcK?8,
th of	NTS1V:Q
th so	b:Ba3>:
than	cDhR)M7
than .	YHIXIH>
than april	P=]_FI@
than days	Y@cF;JH
than december	e?EG>A[
than february	SYEK4MO
than january	S9Ra3X0
than march	Tj>CAI;
than that	WWQBMF8
than the	SZWLJJ=
than three	C:dXRKF
than you	c1I<a@F
than your	ZX[M9FB
thandeka	FePIQK<
thandi	m:407DX
thank	N<=Fr8D
thank !	VFMAYB<
thank .	caDJ?C+
thank for	>UTJXFM
thank from	4DHBoG6
thank to	>9[A3;l
thank you	R0:IjCM
thank ¤	oGHE5?A
thank ⏎	EIKBeA?
that	SmHAT;?
that .	GmASX."
that are	GdK[DK0
that come	Nk=Q4@9
that date	g[K6,<F
that day	LmDN+1M
that has	EQRGHa<
that i	7L[9ZGW
that is	eTLJ65I
that it	]_*6/9a
that it's	@LUCaY/
that leav	W7<V6Ga
that make	SII@?ZP
that morn	aR?Q=DP
that one	XKV>LV:
that our	QaOB>BE
that price	9;QEDh?
that take	S4YBZ>V
that the	TKML_7H
that there	aGFUAHO
that time	D_a:59Q
that unles	cYCC@H8
that was	,1[Jg]X
that we	VRJUMN<
that would	[XUAPF0
that you	H=hRcB<
that you're	/4rBZFI
that your	HtBEED9
that ¤	h6WV5?5
that's	WGCOhD4
that's a	T?EXP>=
that's all	=2>Ck@K
that's the	RZWQ;GA
that's when	MJPFA=Z
that's ¤	Z9Ea4K0
the	OT;MTOW
the above	QX?=TFM
the account	^(BW_5:
the addres	G[NX?[6
the agm	cR?NME9
the agreement	?Xp9EG8
the amount	-IS]p[=
the annual	[LV=JGN
the app	XX?YCBJ
the aquarium	RII;DIV
the arrear	;VPaYL<
the assessment	KGJNaH8
the association	Q<[JYH>
the autumn	DYPX<DS
the baby	8aJ[>VA
the back	^;;/>Oc
the balance	taA;<<+
the bank	Q9HWcJ;
the bar	aQKFH4J
the bell	H@CV[FO
the best	OQ?R=P[
the bike	I@I[EJZ
the bill	D3aMh:+
the bin	<@@UaG_
the bins	G?EF[Ia
the blue	U?TV7Aa
the board	N3FJPP^
the boiler	JFMC;Dg
the bond	>SIOP_<
the book	j=O@O=A
the bottom	<][J]J:
the box	TMaL+5T
the branch	MV[9>XD
the budget	MHJ:gK;
the build	IfFG>E:
the cake	OCV<;Ba
the cancellation	^A@JWI@
the car	<^?HZSF
the card	=]YeG;;
the case	KXC9=NY
the cash	[TGLFQ<
the certificate	TJP>QYG
the charge	l;@7T?.
the christma	B3[_M=P
the claim	D0>N_?a
the claimant	[@KPO@E
the clerk	k6Q>@GF
the club	bBX<7RE
the clubhouse	SRQU=GL
the co	L<HMaN:
the code	KKET=YQ
the coming	T:bI?HL
the committee	G8M8DAm
the company	7ZMT2<a
the concert	79VSa@Q
the content	eVT@6F<
the contract	V6dB]E?
the copper	=gH9c<+
the corn	I:EX>ZS
the cost	Z3BV]P:
the cottage	cJIV<?:
the council	,TWJTCa
the council's	a]HBHE;
the counter	SCSLN5U
the country	M_?B=]2
the county	SRG1_=F
the course	V>>>59e
the court	Z5CO]=:
the cover	e?V?TE-
the credit	;aQLa9+
the crown	K=KJ_KK
the current	AajU9F'
the cut	DAF]7Ha
the date	IO=BbVD
the day	RMR;R6W
the debt	n<F@?><
the december	>JKW_M@
the deposit	bG=UXL"
the desk	=pSATB-
the difference	T=DWQD9
the direct	YFP>WHG
the director	:GGgCDM
the doctor	=PJBXI]
the door	Z6=.FZ^
the draw	PKDb9N4
the driver	==Kk7EL
the due	=FPAlJ<
the end	UYIBO@J
the envelope	]?H@FOU
the estate	V=Ia4BC
the even	^=G<=CV
the extra	9YBSGBX
the factory	9aD>R?S
the fee	n"[=QAD
the fence	P@CV@AY
the file	aWGAKH>
the final	2MGaWZ=
the fire	:PKW9Ea
the first	iAMaJL.
the fixed	Ga<HD@V
the flat	Ba7P1=_
the follow	BKE9>Vh
the form	=HPCUUW
the free	.Z;7[[9
the friday	iNR7:D3
the fridge	Q?IS>FY
the front	QaRWEB6
the full	dUO[658
the garage	_MH=9IV
the gate	QhN?0P=
the good	E7WVCM]
the green	GXK>ZDN
the half	TQW[8?D
the hall	[3C5S:[
the harbour	6]XI<[9
the health	RZF@ZD<
the hear	b?G4GZC
the heat	8PRT@YS
the hire	J]O@]?6
the hirer	=PYKLK[
the home	ATCK]Z7
the hospital	XVEPI>=
the hour	<aCZ?@E
the house	LVI?SZ?
the hut	b>KW2:N
the instalment	=7G7qD6
the insurer	?cY[1C3
the interest	H@M@EEf
the invoice	L<I8]&R
the issue	9GP>aCO
the january	@LMfALC
the key	DWH@YJY
the keys	Nn@NHI2
the kitchen	E4T<WAc
the landlord	La[;0?H
the last	]aKAc8"
the late	U7FaMO8
the latest	p)aU)2;
the law	[aJF.CD
the lease	1[f=RBA
the letter	<CZJeN>
the library	V6D>:UW
the licence	RUZGVD,
the lift	/AV:3^_
the lighthouse	:K[IOEV
the line	Hk7C=C3
the link	9cCA<fD
the list	XJK5TUI
the loan	@aPCTC=
the lock	G_G<V9N
the lot	G4[8^a/
the lower	TLUH@VG
the machine	>QOJSDX
the magistrat	gHLICI;
the mail	J<FcRB3
the main	>UYD>AV
the matter	k9F>PBB
the meet	PB=B:Ff
the meter	HAM=VF^
the minimum	Z<KHMLW
the miss	dGCV;LJ
the money	bXK[CK"
the month	iE1WKP5
the monthly	=[aINK:
the morn	g2CXGP9
the mud	[<I>WBP
the museum	FB@ATDd
the name	Pn(OX=0
the new	?DQUDEe
the next	=GaXOAP
the night	WUP5E2V
the notice	VEI:bE<
the number	agNC8L#
the office	JIgTL,M
the old	7KD^?8h
the ombudsman	Z;VWTN<
the one	OQIEX/U
the online	VVE<ACX
the open	cJYF?=F
the order	=>GZQAa
the original	7XCOcGP
the other	nIPP@,9
the owner	S[I7K@O
the pack	KOC?cI9
the paper	a<U.V^2
the parish	=TR:gAL
the pass	GcaF5C4
the pay	I7LLa>N
the payment	A<LcGAP
the penalty	eDH?PDK
the period	OR=<UIS
the phone	dYCU&5G
the place	aFVVBJ8
the plan	+cSVD=K
the plant	RCG<_>Q
the policy	b=TVRD3
the pool	[NI?TAJ
the porch	ATD>QEV
the portal	>URAEG[
the position	GEMDLLa
the post	.:@fdPM
the premium	UGJQ;J_
the presence	??PIEKe
the present	^LWJ@M>
the price	<5_?IiE
the property	8U^=SJS
the public	S_BARO8
the rate	PHaKIT9
the receipt	<WQHQHU
the record	?OHGZJU
the red	GT@GYFT
the reference	O[C>OAQ
the register	=YGB[FS
the registrar	F?LKILc
the remain	mE^3<9.
the reminder	4AQ=mFP
the renewal	@:rBX<'
the rent	U:]Z/E[
the respondent	KAK]@@Q
the rest	fGI<GDM
the reverse	_XNIEH@
the right	Z7M[7I[
the road	YY:A<AQ
the roof	?@IKP:i
the room	]ZC@BAF
the said	_JO<>KZ
the salt	4GIL5Qi
the same	MJVCR@U
the scaffold	:GQAEPa
the scheme	RJ^O.CN
the school	g9H7[7C
the season	[<V=LKU
the second	_,RY9?N
the secretary	1cLBDGU
the sender	aAL6>>a
the service	XTYHCI9
the shed	HYXAYC3
the sheet	aXDDGC@
the shop	^U:22FV
the sign	<<ZPLDV
the site	NcFDGKC
the slip	S^N6H=M
the slot	??YLML]
the small	^ILKPU:
the spot	Q_CCT>7
the spring	S[[;PJ2
the st	fK<N-8N
the stair	0IA87?p
the standard	=cRJAI<
the statement	]@JC_E<
the sum	]4ILMRH
the summer	D[dNB:A
the surgery	?hIHA=@
the system	_9X@CHS
the table	[<RVGEG
the tax	Sj<)88K
the tea	UZJE;=S
the team	ATYKXV:
the tenancy	4TaIVGH
the tenant	4aa2XFM
the term	1aeB9FI
the test	hHFA=>N
the third	P7E^P@N
the three	Y_@7[7/
the ticket	CV@XS@O
the till	C:I=B]a
the time	VX995AW
the tin	O^KC:HK
the tour	a;IaC;8
the treasurer	Z?BAaE,
the truste	L>Jd;AB
the two	GM@aYCJ
the unit	DEfN6MU
the usual	PI_Z:;F
the van	W3E8[RR
the vehicle	DCE?OFc
the very	Y=D<UCV
the wait	YVU8M3F
the wall	WGL?BYM
the water	ONK@]BH
the way	O8aVJCR
the week	f>SM<QA
the whole	PI]Rd9%
the windscreen	@cLH@EE
the winter	5KKB>Rc
the work	T7D58Ol
the wrong	5CXaHH[
the yard	d=K><=]
the year	a4XOFBP
the yearly	QNTF?GW
the yellow	YUL;:@X
the ¤	h,9Vb00
the ⏎	P/?W,bF
theatre	4_Z?YVB
theft	:RAV=Bb
their	NBV^9,^
theke	gY7AUC-
them	KcON?FH
them by	8VHb;EO
them for	TSSX=R:
them on	dO[438J
them to	GJGZA<[
then	ThV=B>@
then .	aRMX>7G
then and	]Z7<4OR
then be	=IPQYKS
then extend	E5lONND
then if	Wf7E>F=
then it	>?c[DAI
then monthly	XCQD3A]
then on	aTZ?MK0
then or	bVKFH>=
then the	<X_=;AS
then you	:^U=VGH
then ¤	Ba7=T]5
theory	R=VKWCX
there	*PAhN[Q
there are	IT5<RXM
there by	>SHfAFI
there is	6BGjKHZ
there will	:[G;>E^
there'll	-Q6UZLV
there'll be	-Q6UZLV
there's	FVEJT?X
there's a	Xe9LJ>F
there's noth	%.B<a1u
there's ¤	K_<.UGL
thereafter	^SPEIT1
therefore	fNDOJ99
these	E[EA@/h
they	:^XKH;T
they are	YCHIJ8^
they were	a>KF3@]
they'll	F]9RS0H
they're	aQ-4D[=
thibodeau	CKL;QGb
thibodeau ⏎	JF=>AIe
thierry	KTN@VFS
thing	LD[TT4O
thing .	3APVOFa
thing we	V@TMYN>
think	:VHN7bP
think of	?O?EEf=
third	TLO[:DK
third instalment	cCLGDIH
thirty	QRQI7QT
thirty days	aOMD:IU
this	CQI:[dL
this .	;[XQQHH
this account	oIHJ8K@
this agreement	Cb=B6A[
this amount	V6I[HGG
this because	G=_K@RT
this bill	HHL5cG6
this by	m:E8N77
this card	5hS4"SM
this certifi	CbKMHKI
this certificate	=EGESDe
this contract	GLjBHJ<
this email	U<]LRKC
this for	V9C>^Ca
this form	?ZDDBA]
this from	FBU9jD0
this has	aZAK;EP
this in	LINYaM?
this invoice	PIMFXJ@
this is	HC?HMOh
this isn't	JCJ5=]Z
this lease	AdGOJNB
this letter	M>@MPMa
this message	JaIFIEA
this month	]FVVFE/
this month's	[EI6TGI
this must	kJI<FK:
this notice	XH88D?c
this one	ZF^OZ:"
this order	GCM1ZC^
this page	PaBC8RS
this period	5SJ_PJQ
this plan	TZDH>IO
this policy	CaOMCKC
this price	60=CBt3
this receipt	99H?fXE
this slip	C:V;aRP
this statement	CHVd:NQ
this sum	k:JM;G9
this term	SECXb@1
this text	=[CLC]9
this th	4MDFEHk
this time	IUVJF4X
this to	C;Qa7C]
this up	TQH@KY:
this visa	HjEK=GB
this week	F=8;OeS
this will	=IJVZHM
this year	X<UYa)7
this year's	j4UEL>G
this ⏎	R;TE8Je
thistle	<IUWPYR
thoma ⏎	G<NWVKS
thornbury	Q?>UG7a
those	dLDQC.L
those who	Z4QZR<C
though	Yh6?R=0
thought	W?H[HL@
thousand	/FFXaZI
three	aYOI-c/
three days	aGL[<G9
three installment	XJNHVM@
three month	C6q;U_6
three week	]dT?645
three work	I?I^GVA
three year	5rCVH77
threlkeld	BSHBaW9
through	=kBDKa:
through .	2YVOXGN
through :	T]ED<W<
through and	_;WDHJD
through february	-eF9Hb9
through january	QUZ??WE
through march	Ae?K@>N
through the	cLaJ9T8
through to	=iT?FA3
through your	8L.V_VG
through ⏎	?XF9?Qa
throw	49@3J^f
thru	DWN*4jI
thru .	A;SBSNb
thru ⏎	=aZF>EO
thu	C<M<FXg
thu ⏎	H?TCIEa
thui	%=:YA9m
thur	:6KQRDg
thur jan	>2B;JAm
thursday	b%RV>GX
thursday .	aaJF>K7
thursday february	f0L:79Y
thursday january	B,W^M;^
thursday march	X:;RaR9
tick	aAK9]=?
ticket	B^C<aFH
ticket .	HN;8U<a
ticket :	C9FPjA5
ticket are	XJR@;XR
ticket de	EbHGEGC
ticket office	LUGI[K?
ticket will	[OGXTE8
ticket ¤	V7=P5^J
ticket ⏎	R5XDK@d
tidewater	M]@8LKU
tidwell	hR?a6;)
tidwell fence	]OH_>H2
tidwell ⏎	TVIZE@@
tidy	W7?CXGX
tie	PIPZ3<V
tiempo	P?I7Q[S
tien	FgETGJ9
tien que	;_JRN?L
tienda	OM5,Y_M
tienda de	NS?C9I_
tiendra	F@MHFV]
tiene	UF2cN9V
tiene que	R+:aSDY
tienen	A5OFTJf
tient	P<>]VC;
tier	BIMId<G
tier payant	;F?=gGU
tierarztpraxi	fRG;EH;
tietjen	BROX;WN
tietjen ⏎	FTSX<Y8
tight	]IaLIJ=
tigli	IDI]SD?
tijd	Ca0@G4b
tijd .	<aIGWHI
tijd een	GgBKHL;
tijd ⏎	?bA@AGR
tijdelijke	8f?F<IM
tijden	aBRH=LS
tijdvak	[BJX<JN
til	3UK>R@a
tile	VX?20UW
tiling	QGW>6aQ
till	?P@FSi:
till .	6?OP/aZ
till february	6Y??<aE
till march	NYFCZT4
till the	ZQIT6S=
till ⏎	@UJBSZF
tilleul	DH=9FRj
tilleul ⏎	XQ;?3;f
timbro	N;IGbLD
time	MMDGO:b
time !	ZHI[7EL
time .	FCS=QPa
time :	L2G>=Fk
time ;	N:aJYMC
time ?	Y[WGBD6
time before	<SCDYB^
time for	T=OZ8@W
time in	ZR:EdE2
time it	4W=JbNa
time of	^?GJLSJ
time on	Sa7;_C1
time so	aZRJCL<
time to	UaQU7<=
time you	Ya@MGJ>
time ¤	dBK>YL9
time ⏎	?RH^:AX
timetable	<:SHB:j
tin	NbA79WE
tip	]NU7T=C
tip :	TEVGVL?
tipo	JdE>9DI
tipp	cHVN;OL
tipp :	cHVN;OL
tips	7IVgFGO
tire	=@YaCV;
tischlerei	R=EKEWU
tischlerei lena	NHK:>F_
title	Z7?IA2g
titolare	8lJG@H4
titolo	SPRPWE4
titre	K_@JV@@
titre :	I_LIUI@
titre de	KhCP?G/
titulaire	Eq9J4=8
titulaire :	FdBR@K?
titular	=aTEGAP
titular :	N^NN6EP
tl	j:A50:7
to	KQC_>NY
to %	;:HD?cX
to :	DfLRH@F
to a	WVWW(O<
to add	W7JB7^V
to agree	kQI?DL:
to all	=QJC>Kl
to am	B<WGB@e
to and	U[h17@2
to another	)O]:aKS
to answer	=?BAA[c
to any	QdJF6CL
to appear	T?C@OXO
to apply	TV8NO9L
to april	8"S,QLo
to ask	FWVY9?H
to attend	<AICHDi
to august	EODG<Id
to avoid	OCj3>a"
to bank	>?Jf@JK
to be	pOBM2C>
to book	-Q<?8Nl
to bring	:f<@^BH
to call	3Q=aSVP
to cancel	H@iKH:M
to carry	MRJE=CY
to certify	AJKB?Cd
to change	;JVFC6j
to check	V5Ed07W
to choose	<^>CGC^
to claim	/DT_Q^J
to collect	gEFRDH>
to come	OV.SN=S
to confirm	8YT6J?]
to continue	9Z^A7Z5
to court	XBIU;HW
to customer	^@YEDJK
to date	N8KA^DS
to days	]S^=:EG
to dec	aW=;HM=
to december	AP>ROUS
to do	4*KQsFS
to drive	MbA;3UJ
to end	N@cB8TQ
to every	R1@N=]a
to everyone	8_TCV@B
to expire	EV>LEKW
to extend	Ci?HEF7
to feb	5GVSDbL
to february	"aHOWYG
to fill	;5e[XI>
to find	WJDGM_8
to finish	JH;Ed?B
to follow	Y=Ge5;:
to fri	?OJFGEa
to friday	=GUNZNW
to get	PV-/DMa
to give	bGdI.P1
to go	YJ""BXi
to hand	YMS;_K7
to have	jaHFAI*
to hear	;VDBWHa
to hold	xB=E/-:
to inform	=XGNDYT
to it	jHS:2CM
to its	@mT;9C0
to jan	AZ=>YYB
to january	5_4R0UZ
to july	^<RUM>F
to june	OU?LFAX
to keep	V~D:;A"
to know	D1aB@Ea
to late	lLND>HA
to leave	4So5X;)
to let	aP?IRIN
to lift	86cEaH?
to lose	=]C@]C8
to make	gU?6B:B
to mar	WT=IN?O
to march	6KT>>aX
to may	S=@QOUW
to me	q4T9M:.
to member	:6EVBIg
to midnight	ZT@G>Y;
to month	<XR>:@W
to move	A6cHVLV
to mr	hF@1BAX
to mrs	W@B>FF]
to my	I:IBEBg
to october	IcVGEF7
to offer	WS?;@:a
to on	JMADDJc
to other	iMA@<?C
to our	MP8M6]S
to pay	G:B=tP@
to pm	M5H0LBl
to prevent	^;[GCE9
to put	K][QJ:@
to r	b=ZB=IE
to reach	kE3W%KL
to receive	@H@l7Z*
to remain	Mj6D@JG
to renew	SIg9?<D
to reply	J:GH>Lj
to return	dFT5SK=
to say	*ZcSWG2
to school	ZHJHH?Y
to see	^h0DM+@
to sell	?bIV@a,
to send	=;SaaZ)
to september	WFB^:PC
to show	8WZi5F5
to sign	AS[[5<K
to somebody	TH]AC?I
to someone	^=AKXFK
to st	]XC?@@M
to start	e?ND<9W
to stay	RpCJ@8"
to stop	2Bq6a=;
to take	[DLLN_2
to tell	QaRVH<C
to tenant	I5Nd6IT
to that	PNB_HL6
to the	d;MTKCK
to this	HGGR[>W
to those	a@D?@DR
to us	UTb9OY/
to use	?aHA?DK
to vacate	:C^CeG5
to vote	^C@LMHN
to whom	A:LHGMk
to withdraw	L:BGADe
to work	GWU[RG3
to year	M7a??G^
to you	"C>~%99
to your	'4O~LD>
to ¤	X=PLRPE
to ⏎	HWH:0Sd
tobia	?[GMb;7
toca	aVJHAE;
toch	6R_E]D5
toch liever	DNaL@J@
tochter	Qc<?;a6
toda	O]LE9EM
toda la	OZRLEJ>
todavía	Xa8^4I<
today	EL8,Ig[
today .	:K=5c<[
today and	;OI>a]9
today ¤	iILI6GN
today ⏎	QBK;3X^
todo el	UBOX<?U
toe	NRMBUZ:
toegang	FMEGTCa
together with	7<=Q_T]
togliamo	W?EEZIA
toi	R9Ua:@Q
toitur	C@A@d[:
token	K[DLb:3
told	=IFJl5F
told .	@T@CTH]
told us	HCCZa;P
toll	H<AF][I
tollgate	NfIBAE7
tom	ZLO7%4a
tom ⏎	UZHC:FR
toma	ZMNGRM@
tomador	K[[J@K?
tomador :	O[TK@K@
tomasz	KR?VVDF
tomasz ⏎	c>FQCHM
tomato	O5]QNUM
tommaso	@T9@YE[
ton	@<KVcNG
ton compte	C8Eb[:7
tonight	O_DSO=6
tonn	CSG[U<G
too .	OL@PH_@
too little	6JOj>N?
too much	g3A9;ZY
took	>aBDS0a
took out	EbJIHJB
tool	2CBQXO_
top	aBC/>Ud
top of	W9N[8HS
top up	bXE,I/Q
tope	aHZD7KM
torch	QCDCG>c
torna	/aKZ=AI
torneo di	J=CHTG]
torre	LbO@<C@
tort	kJE7CIA
tot	8_U9PCW
tot .	SEY5U=K
tot april	O[H6WCB
tot december	=I?EfIE
tot eind	>;_LHLQ
tot en	OfUG>M5
tot februari	>>iR&aK
tot januari	W;I*Q&_
tot juni	F6gWBK?
tot maart	:6R;JWi
tot mei	>VIF[KM
tot u	Z>aJBM@
tot uur	EQBI0<g
tot zes	dXIJ9LH
tot zien	9FMCYE]
tot ¤	CCbOXMJ
tot ⏎	QYJN*/Q
totaal	V1<7bR4
totaal ¤	S7;%^X@
totaal ⏎	T<O>^>;
total	[@CHXSH
total .	^6;7V[/
total :	RaS.Q;B
total a	aBJU<JP
total amount	;[Gi6CP
total charg	=FK8OIf
total chf	l5A7J?K
total de	G9@[VEO
total deduction	AJNhDL5
total due	C?JOe6L
total eur	L?JOYBL
total for	]MNHQI@
total ht	X?MEFVO
total payable	W]LP?M?
total rs	Z7K:FC_
total s	LLIJ^L@
total tax	EGM>?Jd
total to	THMI*Ga
total ttc	K6E6YaH
total ¤	g;B5MVE
total à	cIIJLNI
total ⏎	a%D6e2@
totale	Q.6=gX?
totale euro	W?D?QRA
totale iva	VQFF6^>
totale ¤	R9?*aV)
totale ⏎	L:DGaS1
touch	F@aWT?R
toujour	lJAJKB0
toujour pas	iCCC>JD
tour	eJQOFE2
tour ⏎	eEKKDN0
tournoi	W7?EWEX
tous	DIUQ@WV
tous les	;CYXN[L
tout	=[DHZXK
tout est	;SCIjID
tout moment	DAPQ^V>
tout seul	Qi@AFBE
toute	U[B9:i&
tow	gYB<62H
toward	[B;QTa(
toward the	i9APH6.
towel	^8S@AIW
tower	ESXT=RO
town	BK@I;Kh
town council	QMH;SEV
town hall	HOGC5?e
town of	MUHI59_
township	a[KF@KA
toyota	Cb<J?HQ
tr	8YD>XXT
tr ⏎	VULKYK;
tra	@>UY<?a
trabajador	:a=dUH1
trabajador :	AUIfAK4
trabajadora	:WLS=CQ
trabajadora :	A]?]EI9
trabajo	Fi93F<W
trabajo temporal	Gh@FHK6
track	UFJ?SYC
trad	ZaFMI@E
trade	AXK,-Va
trade in	P<E;Ag>
trader	_HG7>a7
trae	,IZ>XXW
traer	d87>E:[
traiga	Oc5O9BF
trail	QME8YY?
trailer	^WEBB;V
train	4d;NLBX
train .	=8]S^M@
train on	@;FUa<O
train ⏎	KW=:ETP
trainer :	FaJEGGG
trainieren	X4BGiH4
traitement	OGKOYF=
tram	WCW>?>^
tramite	QDIY9J[
tran	aN><;AV
transaction	O4G8CFg
transcurrido	gCLI;NA
transcurrido el	dFGJ>NE
transfer	D;8hD^E
transfer .	eGN?<EX
transfer :	LMO9NI]
transfer before	FBK_6VA
transfer by	iHLB7BC
transfer it	[FIXIB@
transfer on	=;Gl9E8
transfer the	]9GA6Z7
transfer this	FDMf6B<
transfer to	PIDd(a/
transfer ⏎	1XNCeGH
transferable	EhKI>??
transferable .	EhKI>??
transferencia	fM0Y?>@
transferencia .	b?CBLLF
transferencia a	oLJE5LF
transferencia ante	>HLg@JE
transferencia o	iK@I?OM
transferencia ⏎	EZH@XLG
transitoria	Dd=MKNF
translator	fGM7?JP
transmi	cNNLBNK
transport	SZJ+P3R
transport office	M>JL[KY
transport ⏎	CZYH:IR
transporte	Ec?W@BO
tranter	B=WRR]7
tras	=gEECM?
trascorsi	NXRL>HP
trascorsi giorni	IXSM>HR
trascorso	gD?LBNC
traslochi	Da>B?GQ
trasporto	I8?FWYT
trasporto e	QFD@Q]=
tratamiento	c@FDLJ<
tratta	7g>D;BO
trattenute	1BEq=C0
trattenute ⏎	AIJbEJ>
trattoria	LNZV:?G
trattoria da	LNZV:?G
travail	Sc::R@9
travaux	W7LF3Pa
travaux ¤	jNMI8LE
travel	0yAAQP7
travel card	;hEEWD6
travel cover	@KTH<XY
travel insurance	=gRDES4
travel ⏎	JaUEVI5
travé	F@WGKMa
tray	@;[Y??X
tre	OK]VKC7
tre anni	C<OKXWS
tre mesi	UJ]PFE1
tre settimane	A]PW8FO
treasurer	h<:Ic.)
treasurer ⏎	QKM>^K<
treasury	WGNT;LT
treat	OX:0>_H
treat as	aGLDKIC
treatment	DWU/GPW
tree	P.AKB[d
tremblay	NRW>UE<
tremblay ⏎	[WBDUJ<
trenta	aHSNDOG
trenta giorni	aHSNDOG
trente	U?UFHTS
trente jour	Z@QFHJU
treppenhau	G>DQXSN
tres mese	?SMUTWJ
tres semana	XZOBBG9
tres vece	]TKGOH9
treviso	ZE@SN5O
treviso ⏎	WMBUO<H
treviño	SEN]@OD
trial	ASd.%VJ
tribunal	M7Q_QAB
tributaria	PGFbOI9
tributario	eBJCDKH
tributi	d>HR?H;
tributi ⏎	g?HS,H<
tried	nMGQ<>D
tried to	kYC@;AM
trim	gAF86;P
trimestral	8]XDBJ;
trimestrale	UR]L>OD
trimestre	UDO:[AH
trimestre .	eDUFBH>
trimestre :	iJGA<KA
trimestre ¤	SCA;]K9
trimestre ⏎	M::4WCZ
trip	Wi684%_
trip to	fUF;?G:
trip ⏎	WJD>9>a
trocken	:BLaADI
troi	TB^ZM<@
troi ans	VWKX;K@
troi fois	d9KVAC+
troi jour	BX@aONG
troi mois	FAnCTG.
troi rivièr	KBP:KAb
troi semain	U=VFYT8
troi vallé	WXIB9HP
troisième	gJIJ?MH
trop	Z;Nh&<1
trop perçu	<GCl9J@
trotz	nC>G<NH
trotzdem	Y;]MANG
trout	JaKLHJ?
trouver	dTKI>D>
trouverez	fSX;<G@
trova	aEBJ[M?
truck	_Q97.a;
truly	FaPNFL>
trust	]d9P<D:
trust ⏎	Pc=8CAW
truste	T.Sa/6U
try	TI6A:n,
try again	_5DOO:N
try the	V5<C@f<
trámite	F;JMJCa
trámite .	;DQQODY
trägt	T9@?HFg
trésor	kAHB=KD
trésor public	kAHB=KD
trésorier	H9X?_FH
trésorière	JDGCdI=
tsh	L;E=IDc
tsv	HI0W[?Q
tsv grün	TZ=KSLA
ttc	N7G=^XH
ttc ¤	N6C:R[Q
ttc ⏎	;8HKkNJ
tu	EeY:DAF
tu peux	nC?D@F=
tu plan	CS[L@I>
tu tarjeta	4Q_@aF:
tu veux	@WRMWKH
tua	KFAJcRF
tube	KY>CV?T
tuck	aRL>9];
tucson	Y:EZKF>
tucson az	aMLFCMO
tue	I>T@V=[
tue jan	7JVG_HQ
tues	k0U447V
tuesday	^4NL"Ra
tuesday february	=:RfHAN
tuesday from	];C9;._
tuesday january	E3[42<l
tuin	XMV?N=A
tuition	pC>LH4.
tuition is	cIMPII=
tuition ¤	]ENV9I=
tuition ⏎	V?J/_E9
tulsa	8GLC[D_
tun	54V^R@W
tun .	1FAa[FT
tunde	Z?GSUD<
tuned	P=K<aB<
tuner	cBJ@JJ?
tuner ⏎	bBKAKKA
tuning	wAK<5?;
tuo	>WWWD7Q
tuo profilo	>W[HDI>
tuoi	8RMFcG=
turismo	T9G<YC]
turkey	B@RUNaC
turn off	J6c9^5E
turn on	K>Ca;?]
turn up	;/^X]OP
turnhout	Y<FDYJA
turno	B=U?B?c
tus	JV?ULaL
tussen	9@MKQXX
tussen en	2>MRR;^
tutor	>4KX?Dj
tutte	C9C>8Hl
tutti	I@U2BY[
tutti i	<<MDF]V
tutto	HXF1FcH
tv	KDJ-QaS
tv .	E<MLdKE
tv licence	HH:DTaM
tv ⏎	;JSET<a
tva	a-O96LX
tva %	[5V7:PX
tvac	ZDG?WKC
twaalf	5KaVAZ;
twaalf maanden	6LaMCZ>
tweddle	E@LJaRP
twee	YR@TR;F
twee delen	O?H[N@9
twee jaar	JX@UBIZ
twee keer	a9:GVLA
twee maanden	O0SSaG@
tweede	n+]7@:8
tweede helft	X8PDXIE
twelfth	UUE6aBL
twelve	AU^X.VB
twelve month	ILdW5<K
twelve week	Ri?H==7
twenty	@W[FVBK
twice	;>DMu7A
twice .	8<FZiLM
twint	N:AOa::
two	Fh>APMJ
two .	U9HQ@WW
two days	Q'HNMZZ
two flue	N7I6b?8
two halv	^HV9JCI
two hour	>QP?A?a
two minut	YbGGCA3
two month	D;hC_R"
two night	M9AXJ5a
two of	TK^LGI<
two part	L<I^TF>
two payment	NSHMYA;
two week	H>=LbB]
two wheeler	P_K@RE8
two year	3x6.1QE
tx	Ue9S4DT
tx ⏎	Ia=O:La
txt	R]V:9Z<
tyne	KOJ_<IP
type	4~9='I6
type :	;aEF;XJ
type p	NeOOOO:
tyre	KFK3aUJ
tácitamente	Q?aN@OJ
técnico	6aTCRFK
téléphone	S5aBN<X
télésurveillance	CQaKRK;
télésurveillance ⏎	CRZKSL<
término	OXbE4F6
tösstalstrasse	_Y><8JQ
tú	?aL;2TY
tür	WJYDDY2
u	WCHTR>S
u .	N,YOX7O
u a	IRE^;HC
u aan	aMHH2L[
u b	aFSGFK>
u bent	]DE1I]M
u betaalt	]CJ0VE>
u bij	RFCJ?Ha
u binnen	;QF:^HY
u dan	?WLA;H^
u dat	TT_X)EC
u de	LaNPIC=
u dit	s<<;-U<
u en	M9SKWJU
u er	7KYKZKN
u geen	[5ME8Lb
u heeft	>S<Zh?3
u het	mUL<4EP
u hoeft	+6Aaa@c
u in	NVG?K@X
u is	aMKNFNK
u krijgt	1ZEr"9Q
u kunt	OWO6I>R
u mag	@FHKbOX
u met	DaINXO>
u moet	bRB1X?2
u niet	M6e<QAT
u nog	CEaXWJ:
u ons	@R[E@CL
u ontvangt	2:PqGF<
u op	YJL88XY
u s	^<I51Lf
u te	X<C?YE;
u terug	:?C^aFB
u tot	]SFHRK=
u voor	GSL?_C9
u vroeg	D7V<aGM
u vóór	ANYCQZ>
u weggooien	>@IIfKB
u wel	?U?CfLA
u zelf	cb?B1E;
u zich	PbIKCM?
u ¤	o3;6'N^
u ⏎	[?AW>;W
ue	=bFEFEF
uf	f8fC7G>
uffici	<>UHEF_
ufficio	PPTV@;N
ufficio crediti	QM@EKN]
ufficio permessi	@WEKBMY
ufficio tributi	bAJMDI>
ugo	TUH<9FX
uguale	@CfNHMA
uhr	=IHB.Az
uhr .	P3RES?_
uhr fr	JPTNXM@
uhr im	gWBA6?E
uhr in	U:N?@=a
uhr ⏎	8N4Q;Gg
uit	N=[T,OZ
uit dan	iJBMANH
uit dat	BCfKLM?
uit de	FNU@N<Z
uitbetaald	.<Cd5?T
uitbetal	1>=v5>6
uiterlijk	a3V]+:L
uiterlijk .	lKHH6LD
uiterlijk betalen	QGL:YJH
uiterlijk februari	cXVE-E7
uiterlijk januari	S7ag"34
uiterlijk mei	aCN@CIQ
uiterlijk op	bTEV1KD
uiterlijk ⏎	aHI;NH?
uiterste	f8[D@>5
uiterste betaaldatum	oAE8<D@
uiterste datum	FAa>YH?
uitker	<<QNcA;
uitslag	?U>=<;^
uittreksel	TA^<NEM
uittreksel uit	=MWIGLW
ulteriore	WGbK=MF
ultima	VBAD9C_
ultimo	pPF:3@@
ultimo giorno	dZP=.@6
um	SC]9F<V
um :	UJ;6LF[
um ausgleich	sCG?9H6
um die	BURJYK8
um ein	V>QJEKX
um eine	G[e?@F6
um monate	H5hIOI5
um uhr	VOME?;W
um überweisung	jKL=@JC
un	9N_UETN
un %	NIYX;X7
un abbraccio	E2W9M@^
un abrazo	:TQ:O8a
un altro	6SeFMD3
un an	:0g=_OP
un anno	PQ^>QR%
un año	MIkQEN"
un bonifico	bD>@;KW
un caro	KWLaBG<
un cordial	DHUTaL:
un cordiale	>NWJAMX
un coup	<SXaAG>
un courriel	TFaMIM@
un délai	MFVJ:L^
un mes	V<ZB:FW
un mese	Ie<CDFW
un mois	N2RNI[V
un mot	@J_IGF=
un máximo	C@TYCJZ
un nouveau	Di=FUJB
un nuovo	E]RJCM?
un po	SBaLJM@
un préavi	O:hLIM?
un rappel	DA?ZTKW
un saldo	XZCT6L8
un saludo	KX;L^EG
un solde	SJFa0LR
un virement	VEEX=@C
una	LYZF<a9
una antelación	HFfOEOL
una settimana	T7[EOFM
una telefonata	<TWD>HS
una vez	a8=Q0Jb
unabhängig	cDDUCN?
unas seis	SXHLVM>
unbefristet	K:HKXMb
unbestimmte	R:aMOKD
unbestimmte zeit	R:aMOKD
unchang	>BQaCFV
uncle	7KC]FST
und	NiBK8PL
und .	MHC=T[J
und am	>OXUWBE
und androhung	aLBMHOM
und danach	@ZUKCNJ
und das	aVI?:KR
und den	PBEH^M@
und der	]NZ@SI4
und die	M>a8]EH
und endet	Fa@IIXH
und frau	S?ULCOW
und geht	?PaKHLE
und ist	TGiEDGF
und mieter	NJ@HHNa
und müssen	?eVFFA2
und sie	<S]EJa;
und uhr	/NPa9BN
und verlängert	Q_JI<GI
und wird	IAP8cAP
und zwar	gJR7Q@+
und ¤	eECGJF>
und ⏎	U9D?>De
under clause	WRIT>I?
under s	NRJ@VAT
under section	W@VGBK[
under the	SL5O^5F
under your	G>Sa?IH
understand	d;AON@Q
une	EbNH9NT
une année	UMaF=H=
une durée	@ZOGAKS
une erreur	JFSTVF<
une fois	e6W=JHL
une majoration	dLLH@NJ
unhappy	_5JYMKH
unica	[];6DEJ
unico	5S:U8?d
unidad	CNF<Fg:
uniform	M5=3?Y_
union	HXD=DU[
union ⏎	PHQ.MW^
unione	BaTGAH@
unique	BFQB@Ie
unit	aZS3NH9
unit .	eJXJ?H<
unit :	aEKBJEN
unit b	W[SCAA4
unit c	NGFBd>:
unit is	Q=aLDKO
unit stat	KbMNML=
unit ¤	U8CECXY
unit ⏎	Z]N>M@;
university	d3A?%=i
university of	jDGD0AW
university ⏎	B<M@ELh
unles	[Yp1":B
unles either	E9kNLK8
unles it	XNhA3H4
unles terminat	NBcPNNH
unles the	dEK[090
unles we	S5jF1:T
unles you	%j]/"JR
unles you've	WbCB7AS
unlimit	9]IFg@7
unlock	MLG1NZO
uno	bd?@2FD
unos	@?_FHIW
unpaid	s3H(<^/
unpaid .	n;CADCE
unpaid after	aFGK@HG
unpaid for	FAeOIOE
unpaid on	eFMJ@JD
uns	I<a@NF]
uns .	TZYTAK<
uns auf	8OT<WVR
uns bekannten	aONMCON
uns bis	J<i50_G
uns bitte	UDS[7IO
uns das	JYSUQL2
uns den	JR@X8FS
uns eingegangen	E<IAiL8
uns im	AXRWQM?
uns nicht	_HZD1IO
unser	VOC*RWT
unser konto	nFI;;JE
unsere	=<WGdSJ
unsere mahnung	=HCDiLE
unserem	eY4;IDI
unserem konto	nH=B<KI
unseren	aEU01E_
unserer	=N;BJ>h
unsubscribe	@?HCAh8
unten	nR7:FHE
unter	C;cQLFX
unter angabe	QKIH;N[
unter einhaltung	DEfLLO?
unterlagen	>>GC^La
unterricht	VKW>IBK
unterschreiben	9WTH>FZ
unterschrieben	;;OIULb
unterschrift	_H[I?JL
unterschrift gültig	R@XKNMU
untersuchung	[b<;4IF
untersuchung ⏎	^d@B6J3
unterweg	G9a^CBR
until	.iV&GaQ
until .	Pl5EI8<
until :	0bB><<W
until about	=:YJHFd
until april	EEb=NGQ
until august	?O_Z5AG
until december	SOKLS@P
until feb	H^3YGFE
until february	6jT2)bD
until it	QCU<XLZ
until jan	c@EYWD5
until january	FZJ"RQM
until june	:Dg3-[]
until mar	M>LLHKe
until march	6dZ%;UP
until may	4[Y?N;R
until november	2N[W7VU
until the	SFA-[TS
until then	M::J^?a
until we've	kDG=;Q<
until you	ER_VB>E
until ⏎	8[3KVf7
unus	6i=a0;1
unverändert	Q;LIGD]
up	L]O9PRE
up !	SZ>A<7U
up .	C3PEnMK
up :	M?OVQ@V
up a	OL>WWAN
up again	MaXI@>G
up and	daK?.X3
up before	_8QO=]3
up by	iX3D6T?
up for	I%Q7URi
up from	1SCZb:9
up front	[MDRE^%
up in	JLOdK:F
up on	GhUCSI/
up so	[@HE6Kh
up the	I=A.l4Y
up to	>pZ3EU9
up until	6CGVN?g
up with	f:A@<QN
up your	SMSS4<a
up ¤	Z;M;^G4
up ⏎	bJV@#G[
updat	2IRJXCa
update	MCAY"a_
update your	a97:/f3
update ⏎	<BQa<>c
upgrade	ZaF51^3
upholstery	GPLHZ[8
upi	:]:Di;;
upload	KHH6=Sb
upon	Z@I.*Zg
upper	T?R8N>^
upright	BPD6[=Z
ups	XQIRPP5
upto	]HX5HU<
ur	cJ>>2<Y
urbana	=CXAdMB
urbano	8bM^9C@
uren	.QIa_DD
urgencia	INE@cH;
urlaub	U;OaAB:
ursina	RNVE5JY
us .	K^8YXS3
us :	f<J<=Lc
us ?	?RdJFH9
us a	B]aH*5X
us about	ZL<BT>X
us and	:>]VVYM
us anyth	67B9QLk
us at	I<dCYHM
us before	aUO:/KN
us by	b1r37/X
us days	Q;YMaMC
us for	UlQJ9/A
us have	uS=L,<)
us if	:b8Y7RK
us in	-TaGUB^
us know	1FaTLH]
us no	J1]>BIb
us noth	=SGFZaB
us on	?XQZX?F
us or	X[BYFJ<
us otherwise	@NeGDKB
us since	YHaF@@;
us six	L?^ONMF
us so	J[H5[CO
us that	S.EEjAJ
us the	cE87HVL
us to	M];DR=T
us two	J9aGYMS
us until	MZYD=DC
us with	gEKG@HA
us within	U<ZVSK?
us you	438ZYMe
us your	N8DF:We
us ¤	i8PHBB4
us ⏎	-<LV:ac
usa	5iR=<AL
usage	haI?3JJ
uscita	a;O?[@8
usd	BIE3Ol.
use	K]T+0Aa
use .	9NZ<VHZ
use by	5IESYXN
use it	0j6-/D^
use the	l(X3:7b
use them	<jEAC>6
use your	]:aG=I>
use ⏎	ZSH;:@P
used	<qHTI*C
used .	;aNc<F@
used up	X[?5P;J
used ⏎	D^HCVA=
user	G0B9_Y8
using	GCG8Z5c
using it	TC=C@Da
using the	E][MCJ?
uso	P]K=QFA
ust	Y9Y3RV2
ust %	HGKCaDB
ust .	QEVF9aB
usted	J;@Vf?O
usted .	M=WW[N;
usted no	CDFNcJ:
usted nos	YBBZ9J@
usted puede	cG;M=NX
usual	Q:RW:<g
usual .	Q,DOL?i
usually	J;EAEaa
usuario	TdOF:FB
ute	U[X;NC<
utente	ALPX8L]
utile	gAAE5EZ
utr	POOO=NV
utr ⏎	POOO=NV
utrecht	;TF?5Ge
utrecht ⏎	?_IH@MZ
uur	BB@B,H|
uur .	LMOI@?a
uur in	>BTDF]N
uur ¤	]EBR9XB
uur ⏎	>:C?LGp
uw	<LRZUGM
uw aanvraag	YG>P7?c
uw abonnement	MLUIXL;
uw administratie	7WJGeH>
uw auto	MV?K9K[
uw bank	99KafD;
uw betal	7WB7kB8
uw contract	Lga97I5
uw kenmerk	[TLK=JO
uw nieuwe	S?LMEH_
uw opzegg	B.ZCaKK
uw poli	]LaA5D:
uw proefabonnement	CXZGEF;
uw reken	/K7xR<*
uw straat	=9E>?a[
uw verzeker	WFX81DW
uw verzekeraar	cKLCFLI
uw zorgverzekeraar	aEK=EEG
uwe	hEL>6GL
v	E[@JVNH
v .	IW@VVI@
v v	k>@B7G[
v ⏎	ZTH9+]=
va	PDgEFEB
va a	Y=]J?KJ
va avanti	Q4mI9I7
va bene	F]PA<[3
va inviata	GEeN@NI
va pagato	g>:EQG8
vaart	AA@Ad@O
vacacion	F+XWO9[
vacanc	?UKROAZ
vacat	KIAHeJ:
vacate	:C^CeG5
vaccination	63>>I=q
vaccine	VIHD7>a
vacuna	UHUC=Ea
vado	Z8QCWH<
vaisselle	9EIAX_=
val	Na<U6Fa
valable	>f>76_E
valable du	<]@A@WI
valable jusqu'au	CVB>E[R
vale	:OAGh^<
vale fino	OaPH?@<
vale per	<RYLVKF
vale por	?68a3UU
vale un	Q9LF^K?
valeur	FMZG1=a
valid	0SIDEbM
valid after	?aFIAR>
valid for	@X?B?I[
valid from	@FGD[NY
valid thru	AdLKFQ7
valid till	VH;7aBW
valid to	2X4WGCN
valid until	@aUODV0
valid with	I@MKL]I
valida	@bJC[Q6
valida fino	J_=ETS;
valide	JaC@JAT
validez	Ra=@5WI
validity	DnFJBI9
validity :	MeMNJL>
validità	7iEC6BI
validité	@kDD>F;
validité :	HdHIEJA
valido	EfL@CSF
valido dal	HaJLII>
valido fino	=hPC>V/
valle	R][JHA>
valle del	PUTGSI@
valley	VHIN5SX
vallon	SVL>XGA
vallon ⏎	OJH@]JM
vallé	PYHV7HO
vallé ⏎	PVIV8IQ
valmont	BEGb@@S
valor	Y?OLT4@
valor de	9?L9aI[
valor ¤	O=D6_D7
valore	D<F?QHc
valt	@RQ5S<Z
valt op	9]NA>Ha
valu	E@Oa?RJ
valuation	I5FOMN]
value	;S=T"[c
value ¤	aJ</27_
valuta	9&4g[6K
valuta ⏎	5;E^c@3
vamo	9DNEcHI
van	IRBLaDH
van .	<0K9dQU
van :	HQU<^H8
van dalen	DQGSR];
van de	X*^9I:[
van december	OJPY];+
van der	PYTJ@a0
van deze	d@=HTMN
van drie	LM_LHM>
van een	D9lD;[:
van euro	_RUH6K4
van februari	H9QPPBa
van het	IdO9OEF
van jaar	B=cMGMU
van januari	C6Z>]QS
van je	M=S(a8a
van mei	UH?HTNY
van november	^8M=WI<
van ons	CZ6^I;X
van tevoren	9PeD@EJ
van tot	NN7V34b
van twee	R@bNINF
van u	aCGJWW-
van uw	KYJ"h=2
van wyk	XBGTaJ5
van ¤	EUNPXE=
van ⏎	8V8k,9G
vanaf	,FSL(Yj
vanaf april	L;@G?Kj
vanaf de	XCKL?MY
vanaf februari	EIVOK=a
vanaf januari	6A]a1aF
vanaf maart	4YGLAT[
vanaf uur	DBDF@@e
vanaf zaterdag	?VXLJLC
vandamme	POPBWE>
vane	?VVDCDW
vanish	=mD;;96
vanno	FUVSWL9
vanwege	F<[]:JR
vanzelf	=q:4UJD
vanzelf .	U^5=GTU
vanzelf door	@5aK>IY
vanzelf op	Bf1JaL?
variabele	Fa;WWJD
variabele tarief	Aa<WYJD
variable	1oJ>=P<
variable rate	=iHGC??
varifocal	F=M[[?8
vas	?VICaE7
vas a	GEVKaJ=
vasseur	^S?VH;A
vast	JQXE<c9
vast .	D=_A:[Q
vast tot	OZNJIK>
vaste	=[PS4WL
vat	r<I:HP=
vat %	W?Q<aA,
vat .	GIKO[X@
vat at	NSPK;H]
vat return	JDL6NI_
vat ¤	mFIDEG5
vat ⏎	mARS.Q(
vault	9_VYHL@
vaut	fX@C@X?
ve	1VaTKEI
vecchia	S[>J?VG
vecchio	K8^H8Gb
vece	UXCWPB.
vecina	dBC?V<6
vecino	cV:=J<L
veel	RTSIX>,
veel betaald	9IMj9KD
veel betaalde	5];=aI?
veertien	QSOKXL<
veertien dagen	NULKYM?
veg	O>b9WIH
vega	NW;Z5K[
vehicl	DZD=1=^
vehicl ⏎	FSFC=D[
vehicle	Dw8DK;<
vehicle :	H]R7F?U
vehicle is	GfF8=>G
vehicle licence	ChMOHOA
vehicle was	gHNHGEA
vehicle ⏎	<KLRZJ]
vehículo	PbDJQ@6
veicolo	NUGQ<HT
veille	_FZGDF?
veinte	aKXCAL>
veit	^[T=;GC
veit am	WVVD@JM
vemo	9XGTOKW
ven	?GF@U<g
ven ⏎	B:=DZ@g
vence	oEZ/D5"
vence :	=YSJYJ?
vence el	lGY=7A#
vence ⏎	JTD?aCA
vencida	c=BJDKQ
vencimento	V3@aH@=
vencimento ⏎	^:G9MB?
vencimiento	ZVJ0N5O
vencimiento .	B7aZLMT
vencimiento :	dNX2B@@
vencimiento del	=8P>5Bh
vencimiento el	?VPGXLB
vencimiento ¤	k<AF;J?
vencimiento ⏎	Ia@3a;?
vencía	8BJ=iJ?
vendeur	9CDgSD9
vendita	NME67Xa
vendredi	QD[EN;R
vendredi février	J?aHXJE
vendredi janvier	O7NLK?_
venerdì	TGNBI8W
venerdì .	>YaKYL?
venerdì gennaio	VGCFG;Y
vengono	<8f@aK7
venir	MGW@2Cb
vent	MYOa1H?
venta	I^RR8KJ
ventanilla	bMF6OF:
vente	YCBX,UP
verandert	6aT^?H;
verano	7JUCaSV
verbal	Bl>6?=:
verbal ⏎	Hf=;EC:
verbale	U%J6[=Z
verband	RaOKEK?
verblijf	LaBY=L?
verboden	GXWCTK>
verbrauch	b<=[7F4
verbruik	YGUQEE=
verbruikt	YABY;NG
verde	0_Y=4Oa
verde .	@_OKNF?
verder	GO]?[@,
vereffenen	WEGY8H<
verein	OFaFVL4
vereinsheim	[5?_M80
vereinskonto	mD8J>M?
verenig	Xa9J7ES
verfahren	H=O<bD7
verfallen	XdDC;D7
verfällt	0i>O6O9
verfällt am	8fLL9<6
verfügung	TBQVCZ=
vergader	TENG?L[
vergeben	Zj2KGM=
vergessen	a]FFOA5
vergo	ASRU[G@
vergoed	aJUIAOK
vergunn	8cQ?VC3
verhoeven	VYDY9C=
verhuur	RSC;T?K
verhuurder	4gEAOG9
verification	EBI?DMg
verkauf	AF@[<d5
verkoop	H?MHGWX
verleng	6__?)B2
verlengd	OHQ9V@T
verlengd .	NGW:[>B
verlengd met	O@YN?NV
verlengd tenzij	K3DGSJb
verlengen	'iX70<?
verlengen .	?TPHFFT
verliert	TeCHAL7
verliert am	FfEIFL9
verloopt	1vH<6>*
verloopt op	AaRIEI4
verloren	IXHJ;K]
verlust	<jHFFD5
verlängern	&Vd=0<D
verlängert	E=UAEAb
verlängert .	T:C=UDa
verlängert sich	EK^F3ET
verlängerung	0mS<H;"
verlängerung um	IIaLCLD
vermeld	v?<62F8
vermeld van	mEF=9IB
vermieter	?MRa9DR
vero	MVBKVX?
verplicht	S=EIAa:
verr	I:AP]C>
verrechnen	KZMa?C<
verrechnen wir	L[OVFC?
verrechnet	GVMJVH;
verrà	YN9MZBB
vers	OJ=WA<_
vers le	<7BZN?e
versa	ZBBF<J]
versamento	V?N&]=J
versammlung	Z=FN:A[
versammlung vom	[AAO;BY
versand	C]C:ZW<
versare	f;>ET@/
versare entro	hFF:DH@
versare ¤	cKKH<JH
versata	Wa:?ME6
versati	NTA;QDT
versato	OI=Ga;C
versato il	GaJ>VHC
versato ⏎	FFKR^I@
verschuldigd	gEMCKK6
versement	Q04iT0@
versement .	IT?d:I:
versement :	?EIdIKH
versement de	c=?<5Aa
versement ¤	iDHC*FU
verser	~:0%59#
verser cette	eDKG@MJ
versi	j<8:H?9
versichert	;h9?4AQ
versichert .	?a=A7EW
versicherte	BaCPSD<
versicherung	aDI:P=W
versicherung ag	NXFT6HX
versicherungsbeginn	JTSKTL>
versicherungsnummer	U>DY9CR
versicherungsschein	EaFXLD2
versicherungsschein nr	SVBLUN@
versicherungsschutz	Ub;IKI9
versicherungsschutz mehr	Xa?LBL@
versicherungsteuer	AGBHfNF
versicherungsverein	XPRINL;
version	;MO>]8T
verslag	M8C?=>h
verso	Y<[<FKY
verstraete	bDUL;NI
verstuurd	VRI^;I=
versé	68BqP3S
versé le	6PLp-F/
versé sur	>]?a>KC
versé ¤	?ADSA:e
versé ⏎	=FKaaH>
versée	>G?k5P7
verte	D[EZNH9
vertrag	ITS8H@Y
vertrag :	FaBHYK9
vertrag auf	V@aOEOH
vertrag bis	:ZIJ@FS
vertrag endet	Ud1HLJ.
vertrag hat	QE=JJN_
vertrag läuft	KSQI8JT
vertrag verlängert	8BXI=Ia
vertrag zum	LOaDNJ<
vertrag ⏎	I>W=YFT
vertragsbeginn	<a@:GF[
vertragsbeginn ⏎	>OaLVK@
vertragsende	/WaMM;"
vertragsende :	8a<QTB-
vertragsende ⏎	?LcE;A3
vertragskonto	:[>IcFB
vertragskonto ⏎	:]DJ^GF
verträge	^R:KHHG
vervaldag	a=^3M75
vervaldag :	[?K<TIA
vervaldag ⏎	>BaKdKI
vervaldatum	YP5(S3D
vervaldatum :	c4@@GED
vervaldatum ⏎	L[C7V@9
vervallen	7O<]jC6
vervallen op	Y9Ba;K?
vervallen ⏎	4FLRlJK
vervalt	Oa=QU9(
vervalt op	LgBGNF;
vervalt ⏎	R5EYUH;
vervangen	TAWZD<D
verwacht	U5La-:]
verwachten	j<U;/CF
verwachten wij	kEI>5E:
verwaltung	]DIF<EU
verwarnung	LCG?ZHO
verwarnung mit	nEGB;J0
verwarnungsgeld	K7A4b>E
verwarnungsgeld :	THJG>NV
verwarnungsgeld ⏎	lGJE>K6
verwendungszweck	gI;LGNI
verwerkt	;Z>YJLX
verwerkt .	D?BYPMY
very good	>cJ@ZBC
very sorry	=eATOGF
verzeker	UXVL2AJ
verzekeraar	YVU@JJA
verzekerd	P_R>LD/
verzekerd .	MaMK@K@
verzekerde	>ZXFVJD
verzekerden	MaCG?KF
verzekeringen	Q[a;?D,
verzekeringen ⏎	?^TELIG
verzekeringnemer	@UaMFLJ
verzend	LEC?cJ?
verzichten	W=dIGM>
verzoek	O6A6cA@
verzoeken	eLGH?LI
verzoeken u	eLGH?LI
verzonden	TMPUB;T
verzonden ⏎	aEBJ2A[
verzugszinsen	eKGG?MJ
vessel	F]B@WCG
vessel :	@aIEcG9
vet	]KK?2=V
veterinario	^?QCPHB
veterinary	MPO0k@&
veterinary clinic	DDXEbK<
vets	R+R-W6_
vets ⏎	W9H5P>Y
veut	WBZMEN?
veux	?[MLWJG
vez	_AYK(BW
vi	L0IMb0L
via	OHFRW@N
via de	eB:W?SP
via dei	KTJXS?D
via del	=cJKDK?
via domiciliër	.C[EiLC
via mijn	d7MA.9P
via roma	6AGaF<b
viaggio	VU=_4C8
viaje	JdA1+[A
vic	ZZJGFF:
victoria	JZHA<]B
vida	;LMQAE^
vidal	@UEEND^
vidange	d?GDDHP
video	B8R;@]Y
vie	:LHDBZa
vie .	@PNIFWX
vieja	9DQSUPW
viejo	FaYI9J=
viele	;ZZA=BP
viele grüße	?PYECIU
vielen	BE7EaKa
vielen dank	DI9H]LY
viene	AMf;[E.
vieni	Z=IIUW:
vient	ACaGXJ@
vier weken	QTWTIF<
vier wochen	K7^>KNV
vieren	;RNEA[O
viern	^BU;D@P
viern de	_MQ?GDE
vieux	]NYNF@;
view	I4C8W[Y
view ⏎	_FLU<LL
vigencia	TeX9692
vigencia :	ObLD7E8
vigencia actual	FEaNIME
vigencia hasta	?aSIGD<
vigente	^IcB/A0
vigente hasta	LVaI?F:
vignette	@cTBKG8
vigor	DNH?aEH
vigor hasta	OY<E]K@
vigore	92Y@UBb
vijf jaar	E<S_YLJ
villa	QWB7VBO
village	QGD5+Cg
village hall	QQOD:>Y
ville	Gd:9MAP
ville de	H_@9MAR
vin	6[Q7*9k
vin :	?aME7KX
vincenzo	QQOH5K]
vincenzo ⏎	OQOI6L]
vindt	?ORYQEK
vindt plaat	BSU]=L>
vingt	>;cEAHa
vingt jour	ADcNLMG
violation	KBI@cD8
vir	FGMC<Nd
virement	a:2t*65
virement .	XEISNE<
virement avant	TIIX<>D
virement du	9LMh=ME
virer	y<A0+A3
virtual	_>[IBKC
viré	2EEq1C;
viré sur	@KIh5MD
visa	EEJEn2D
visa ending	E:a?OE]
visa expir	IhGK=GE
visa on	S8T9aA5
visa ¤	7HKaHBa
visa ⏎	Ua:8^<*
visible	@aIPBII
visit	MdL9SAC
visit is	@J_MBCU
visit of	M?ISWBP
visit on	D<KCfY1
visit ¤	[KOGRJ@
visit ⏎	XeMR.1:
visita	RTH,:PZ
visita ⏎	HSJ>5]Q
visite	[IQ9]66
visite annuelle	JGbOKOD
visitor	McTB/8C
visto	aK<S8KP
vitali	UPKa=J:
vite	C_KIXJ;
vito	VCN>[FD
viva	X@^ATE:
vo	GLWD=F[
voce	OGUY>HP
vogliono	OZNI@JK
voi	I4_YWV.
voici	Q@V<NaF
void	&]0Pd]4
void .	d>BMLLA
void after	1j>N5S1
voir	<Mg@5=X
voiture	?XKI[LF
vol	U5Y?R]7
voldaan	"]A"~*H
voldaan .	FBJ>[DW
voldaan ⏎	2cI<]AA
voldoen	t07&DO*
voldoen .	KLLF@]I
voldoen ¤	iKIA<FK
volgen	aaEF;J5
volgende	^&^HBRN
volgende termijn	n=;73><
volgt	gQ=M:KN
volgt een	iGGFANA
volksbank	LB[T5>S
volkskasse	<_@X;EW
volle	[aQEDH?
volledige	DHSFaMD
voller	EWR?FJW
vollständig	9J=IWFa
volta	d9UO4HS
volte	?SCcGBQ
voluntad	H?]OZPJ
voluntario	i=@AJH=
volunteer	BSHDA;e
volveremo	hFCH;KF
volveremo a	hFCH;KF
vom	CCAKaSQ
vom .	D<=QY]V
vom bis	>YB.H]Q
vom ist	LDNZWI<
vom lohn	I]CQDG@
vom ⏎	Y/9M[4N
von	J3=LfUW
von .	=QM9@Ac
von allein	Jf?LHL=
von bis	H1PREQd
von der	a5Z2RAW
von drei	XC_LFM:
von einem	Q:UKNLT
von eur	R03U"aR
von euro	I02AZbK
von ihnen	hNT1P3&
von ihrem	ECS)qA-
von ihrer	G?QT]G;
von sech	9<hEKHM
von selbst	5_0<O^U
von uns	N:2PQEg
von vier	B<_MUIT
von zwei	R;XISMN
von ¤	Q8DjRL"
von ⏎	OLEP;Ea
voor	CEU-[RZ
voor .	Q;a[-6L
voor :	/LRAmBH
voor de	@ZC8a<[
voor drie	S_KEDK<
voor een	5eR@UR;
voor euro	LYSKAL<
voor februari	fWHGBK<
voor het	S5jII<E
voor januari	d0M)Q5N
voor je	JNV=U=O
voor maart	[@KXEFK
voor te	?<UZXNC
voor twee	?f>GAGI
voor u	CD]?]>O
voor uw	6V1Ka6c
voor ¤	)8^2Hr"
voor één	XU@MXNA
voor ⏎	JUB:^?=
voordeel	S>Ja6G8
voorhand	?PcKFL=
voorjaar	I@NJ;Za
voorlopige	OHO^>JA
voorrijkosten	U@MM[J?
voorschot	k;;7PA;
voorschotten	a@GY?E<
voorstel	>c9:UYI
voortgezet	N9iMCLC
voortgezet .	A=gNIME
vooruit	;]FK9M_
vor .	TQ;<MBX
vor dem	VDNPL@M
vor der	9A[XM]8
vor ende	U?ULUNA
vorau	_BaC;F=
vorau .	GKaMMNH
voraussichtlich	2ENi>?V
vorauszahlungen	n5<IE7-
vorauszahlungen zur	fDJ8>FA
vorauszahlungen ¤	T>@UWA6
vorauszahlungen ⏎	nGK55@H
vorbei	Bf<TKDQ
vorbei .	;e@[DH<
vorgang	D?MEMLa
vorgeworfen	[FHB9JR
vorgeworfen am	[FHB9JR
vorhanden	Ia@E;EN
vorher	>CRLLGa
vorher .	5HbG]JQ
vorher gekündigt	F@WNJLQ
vorher sonst	:VVJIIS
vorig	R9QT8Fa
vorig jaar	X?MXBKK
vorige	jLDA?AH
vorliegen	<1YV:VV
vorliegen .	@5QW=WW
vorliegt	D9gDKKI
vormittag	9WUDEFV
vorn	ADYFaIG
vorname	McMNMK@
vorschreibung	VGUARI@
vorst	=<YEEGc
vorstand	[.G:M9Y
vos	HMHM?Jb
vos droit	RFJM=a<
vos garanti	SSKDWH>
vos soin	YWKZ4KB
vostra	=Y]E@W7
vote	b5;;Z6Q
voted	CGL_Q<K
votiva	OOWITH@
votiva ⏎	@VSKXME
votre	:BKZaMP
votre abonnement	JbX6>:@
votre adhésion	@?cMXM?
votre assurance	T<[;WFL
votre assureur	PQLITH@
votre badge	GbGLCL=
votre banque	hEGK@J>
votre box	MLaE=DS
votre carte	0OMaD'Z
votre charge	WQ7B]D.
votre chèque	^<BPY>1
votre coli	F;=S:aS
votre compte	&CCVp;O
votre contrat	fCJ2H8V
votre cotisation	ZKUBSE8
votre demande	WS6;^GC
votre espace	VJ_>NH<
votre facture	[>=RQDC
votre faveur	"BFtEF<
votre fidélité	@TRAG]C
votre forfait	:8_K99U
votre lettre	<1hA_E4
votre ligne	aD@BAG^
votre mutuelle	Y?IRPK>
votre nom	Q?UEAIZ
votre paiement	aHF;SK@
votre part	=8YPUO[
votre police	ND]LUN@
votre prime	AGHeC?@
votre présence	OHEJGLa
votre quote	[A<a8A8
votre rue	@FPJIZY
votre règlement	aVI>MJE
votre titre	OSET?KQ
votre virement	T[H>NI@
votre échéancier	?CKAcIE
voucher	=w;Q@I"
voucher for	AVMb@BA
voucher ⏎	IiCTG,6
voulez	BHd?9@R
vouloir	nEAG6LB
vous	JMKd=MM
vous .	T5TATES
vous a	VSQ6QG7
vous acquitter	cKJICMJ
vous attend	8T4a=SJ
vous au	S]NH?I<
vous avez	M?OS_@H
vous aviez	;<FZaG6
vous convient	BBSFEa?
vous devez	iCQ9<HA
vous disposez	aJSE=MJ
vous déménagez	I;bG[L=
vous en	UcH:CFD
vous est	1AJcT<a
vous et	V<:VMHX
vous informon	ESaMIN?
vous le	RaTICO+
vous même	iQJE2K;
vous n'avez	DL3Pb=U
vous ne	37a>Q;a
vous nous	^g@9D?M
vous parviendra	H>BYVLW
vous payez	]F^F=KF
vous plaît	[@MX?D@
vous pourrez	IZ<YDaC
vous pouvez	Q=d6A4V
vous prion	iEKE6L?
vous préférez	@OiJ?D=
vous recevez	BOWT?V<
vous recevrez	9>?l:@O
vous remercion	hCMCDB@
vous restez	JgBD8HJ
vous sera	47=rXW5
vous seront	;<=i5HX
vous trouverez	fSX;<G@
vous y	AL_MWL7
vous êtes	,XK5]dQ
vous ⏎	7DT9WQ_
voyage	?S<JDJ^
vr	V;DDEC_
vraag	RGbB3V@
vraagt u	^a=K=K>
vragen	c@OX28J
vragen ?	;?@aQDJ
vragen u	gGL;;EA
vreni	TRK]:I=
vriendelijke	C@ZLN[O
vriendelijke groet	E<W@LaV
vriendelijke groeten	BOWXTM8
vrienden	@6f@_A:
vrij	-=D;67u
vrijdag	_GPLJ7M
vrijdag februari	I_LLHL>
vrijdag januari	W?SAS<T
vrije	U=VC?Ea
vroeg	K1M:eEG
vroom	aP9BAXK
vroom anneli	UKJZUJ:
vroom ⏎	_T=649X
vs	9YGC9Eb
vto	_TB>GC9
vto .	_TB>GC9
vu	PJNT3@^
vue	DWB?;Ja
vuelta	17Nf9A[
vuelve	?<RFEFb
vuoi	L7RC4_[
vuole	JNhAH>+
vve	e;?GM@P
vystavení	q=@8%@7
vzw	PORd1C4
válida	;WFCXZ8
válida hasta	EaMFGS<
válido	LMVH?KR
válido hasta	<b_DCO-
véhicule	ZJ><XQJ
vélo	JC=C;aW
vétérinaire	MVTCSG9
vétérinaire des	AYRE[I;
vía	]ERH;KU
vóór	]RPJ*FR
vóór .	l9NG6>8
vóór :	aDU@HBA
vóór de	a?WE;K>
vóór december	1c[8Y4D
vóór februari	E"OW%Xh
vóór januari	_:NO<VK
vóór maart	[TOQ>JB
vóór of	cP?S8H:
vôtre	HQNC<H_
vœux	Y?WAKHI
w	F^RD?PM
w .	MULN=RT
w e	_>JHAMS
w ⏎	ONaTJGB
wa	RX9AU?O
waar	LBaU?IM
waarborg	R_GD?F?
waarborgsom	UW>:T?9
waarde	CBVB8Ia
waarvan	H>[ETGS
waarvoor	K@EFVYQ
wachtlijst	aL?JTDG
wage	575qI,V
wage on	I<KcL@2
wagen	O6HXLSQ
wait	O[KW5W=
wait .	BP6HTUN
wait for	aC<_-5M
wait list	[_W>M50
waiv	?7AMj<C
wakefield	IH=LaIX
walk	;W;WdZ0
walk in	4VK?aTA
walk ⏎	;XFC_GJ
wall	PXK4YMB
wallet	EQ8IFe?
walt	CDC=W@b
walter	KE@T]JQ
wann	?LXEXGK
want	^FV&RMI
want a	GM=HH>e
want it	]D];R>;
want the	[aJ7.QE
want to	5P_;_V<
war	CK5@k3[
war am	L;EXBG[
ward	0L@YC6c
ward ⏎	<TH:8@g
warden	NaEE;BN
ware	J@@LNUW
warehouse	FF6j"aG
waren	G5EVSF]
warm	K^N.@7Q
warme	aEBW:JV
warn	aVTCMB;
warn ⏎	aWBIFKE
warrant	bWG=EQ5
warranty	<hN8RAA
warranty card	FjHJ=B1
warranty certificate	LhKNHI:
warteliste	FaPLEN9
wartezeit	COaMFMD
wartung	?kX<@F0
wartungsvertrag	BaYB9D<
was	:B:]iEV
was .	b6HCJHV
was approv	GN@h3DE
was cancell	aB@c'GX
was due	70BQtA:
was for	=k@DFC9
was grant	RfIN;A2
was in	[YNDBJ8
was issu	UcG?AAA
was last	JXZLDJ?
was not	]S>H@^2
was on	37YUYI^
was op	C>aKBJW
was paid	b7G(L?a
was park	aJNLIND
was payable	JGN=YLZ
was renew	HF/C?Fi
was return	S>B@aJP
was taken	?O?:O]U
was the	JaEGALX
was to	:@LHkMD
was ¤	J%DN?b[
wash	3V<6RJ_
wash machine	:Y9FR?W
wasn't	kYAB?A1
wasser	X[NR9;G
wasserverband	OJM9[LG
wasserwerk	O>@EKBa
waste	JMM1d=K
waste water	@KOMUM_
waste ⏎	gFKD;IP
wat	GA_ES<R
watch	(a/QbKK
water	j*T0a)R
water .	^7D>^<6
water arrear	fMOC9LC
water will	@>FJD@i
water ¤	dLB>IBF
water ⏎	aXG9DAL
waterschap	P>COU?P
waterschap de	]NNV9JL
watersysteemheff	XGK?SEJ
wattle	AKBOa<W
wattle creek	G?MIWI_
wauter	AYVDSH;
way	TDT_M><
way .	MH_@^7@
way and	>NHh8EG
way ⏎	F7AW<XX
ways	gSK=@DM
we accept	EADVbJ>
we af	IYHYQM@
we agre	oXL5-G5
we also	X>[^LH9
we are	KaPP1DT
we ask	xLN76D)
we call	a7F;8@d
we can	b3YD#XR
we can't	CuHD(3I
we cannot	Pe=Q.Y,
we charge	ZH>J7?a
we check	<YUG<E^
we collect	=Q6YXb.
we confirm	59H<nFK
we could	AIDQ6dQ
we couldn't	hU>>5B<
we de	[U?K6LX
we did	VWOWBC<
we do	I[S<FEU
we don't	AiQ2K7L
we expect	d?IIBKO
we get	Y:?@a[6
we give	aGI?7?Z
we got	?V;eHF@
we had	WCCHbI8
we have	UA;FpH=
we haven't	[[G;>]0
we hear	RB_O2OE
we hebben	D6Pc]F2
we hereby	C>LKBMi
we het	=*lDPHT
we hold	PQLY*:V
we hope	1J_XP?[
we je	eEJG>BN
we keep	ZRJJ0<X
we know	_MP>8ZI
we look	];=E.?i
we mail	LBEa8HY
we may	MjOL6W"
we miss	X<I;=ZY
we must	g2hF6:(
we need	^=aA"CY
we never	^FDT7=W
we niet	aDJKZK@
we notic	FIHPWX?
we op	/[H8hBJ
we owe	3JNl3JP
we paid	eAY07JV
we pay	.7Tp19V
we receiv	T;IGMJ[
we receive	YAW74Ga
we said	VPGXJE9
we schrijven	OQTAYH;
we send	9AP^>H^
we shall	^QZNR>%
we should	WHA47V[
we start	FUHaN6I
we still	Q:V=5De
we take	c=V6G?X
we then	:ZSJBKZ
we tried	mSA=?@M
we u	DAVNaOK
we were	AKEXaC<
we will	/A][jAB
we wish	[3TVR<Q
we won't	DGR1h=C
we would	[S7=2[S
we write	8_M?EBT
we wrote	^XGCQF;
we ¤	]5XFXK<
we'd	ZX?CAHQ
we'd be	eO?>9X5
we'd hate	OlAA7A7
we'd like	EI;==Lj
we'd love	MBK^IK;
we'd rather	PSFGDZ?
we'll	00UR_Pa
we'll be	:FI<[Ac
we'll cancel	eD9@=EX
we'll carry	[6WG=?W
we'll charge	"DX3w7F
we'll collect	;VM8i@K
we'll do	=OXH]MN
we'll give	DH<=QgF
we'll have	h98N/=[
we'll hold	?J?Y=>a
we'll keep	a3b1Y<2
we'll pay	,UBm-TK
we'll post	A;G@d?[
we'll put	UZPNDD:
we'll refund	CGIY9Ka
we'll renew	30p@SDJ
we'll send	D+^]COU
we'll take	5Lg+_GK
we'll try	]9>PM:P
we'll write	V0QJCLd
we're	M5;TVDb
we're chang	8.Z=;:n
we're clos	CaKZZ>/
we're in	:CM<?a]
we're sorry	JM>fRF5
we're work	?=KCFaT
we've	KDGEeTC
we've been	WhQ<9<5
we've cancell	;5FAgKU
we've got	X6aUKBF
we've had	JG[S=PS
we've look	:JDa:[O
we've not	__CA>E;
we've put	DXB3_UG
we've stopp	QaBH2I^
wear	Z6B3T1j
weather	KE>3]7a
weather permitt	HDG<dC?
web	L@W[=ZA
website	aa3FA8Q
website .	aC<FDC^
website and	Hf<MEHH
wechseln	?WMGWLP
wed	M1B&X;n
wed feb	T?AC=@e
wed jan	E@T=a?W
wedd	MPAKB_8
wednesday	J3WD:Ik
wednesday february	9@JKKIh
wednesday january	M4[<OJ]
weds	a@JI6@_
week .	7NJgGJS
week :	T;HYCVN
week ahead	ZJ]>U=@
week and	>aa6N?H
week at	YYANER2
week before	bFW:Q2@
week end	QUK?ZC;
week for	a>>BJc7
week from	a]FKG@2
week is	FhEEDH9
week notice	LMHE8Ga
week of	?ZTJVQD
week so	O[>Y<BR
week start	R;HJ:Ab
week to	NZ@O[O3
week van	?LGXUHa
week you	c>LHUN?
week ¤	NYG6V@M
week ⏎	IXMcD78
week's	V=S>TAS
weekday	FCN>ZXR
weekend	NCQ8?eK
weekend .	]?H>WM@
weekly	K/ai7RC
weer	J=kNL8>
weer een	X/kF<F/
weer op	KYQSCJ<
weet	bABGPK=
weg	LYQ9@8V
weg .	aa7PHF8
wegen	9DXPX>Y
wegen der	>SaYSF5
weggooien	4;SEpI:
weggooien .	7>NFmJ>
weil	TDRPN?O
weil sie	M<XXCKP
weir	NU@YOGO
weiter	5BzC?HB
weiter .	5MeCEDP
weiter für	?R]JH@D
weiter jahr	Z7[F9FR
weitere	h7ZNSB*
weitere ankündigung	eHILAMK
weitere monate	@QcJBGE
weiterhin	c7d=;D8
weiß	[L<WIBJ
weken	B_aRG;=
weken van	?PkLGK5
weken voor	JZTHBF;
wel	AQU9aDD
wel .	XW@DQMB
welcome	<NLLXOZ
welcome .	[9[BA;S
welcome to	4[<Z6>]
weld	aNG^=E1
weld llc	dPITFI3
well	I7QaFTT
well .	L<Ca:<c
well done	@@GhS:F
welli	J:F@S=c
wenden	LX<K_N@
wendy	<PGYO:S
wenn	eCU??DN
wenn das	dD<FAMP
wenn der	m;S?:H2
wenn er	S<BGLKc
wenn nicht	G:ZDGZM
wenn sie	TMSN9CU
wenn wir	QZQ8WD6
wensen !	>QWLHLV
went	5*]8mDW
went out	@2cN]X+
went through	;RH@iF7
went to	50U8a?]
wer	f[P6A?9
wer nicht	XVUG?HB
werd	bJRB:JU
werden	KAHKNHb
werden .	X@L<HRV
werden nicht	FOHU@HZ
were	V-:Pe5V
were out	P6GKURV
werkdagen	[@aY4G3
werkdagen .	ZE]JCL?
werken	KGE<MBc
werken .	;aAGWNT
werkgever	7^8HLHa
werknemer	@QBR:C[
werkt	S]/BUa3
werktagen	M@YKEOZ
werte	CX[VTB8
wertstellung	HBDc9AB
weserland	CS@Y:HW
west	LaB;N=S
west ⏎	CWECN@Z
western	S3@P=]U
wet	M@STUAN
weten	8TVLH;V
weten of	C6ZGHI^
weten vóór	?RICAE^
weten ⏎	Z@AJ]LC
wettelijk	HCSbEL>
wettelijke	XJCa:I=
wettelijke rente	iFDGBKE
wexcombe	PV@FUDQ
wharf	UE[9LWB
wharfside	FPE@QHV
what	AGNJd3]
what happen	9J^Q^ED
what it	GS9BeH4
what we	Y6U0KB]
what you	C?NI]7h
what you'll	;LPaNFP
what's	QSU?JJP
what's left	I^RT?F:
what's new	H;_NXMN
whatever	@_a8L;E
whatever is	9lAGIG9
whatsapp	UA^=6a5
wheel	[GCMTL6
wheeler	P_K@RE8
when	]C?F2Z[
when :	?>GVWE_
when i	p5X48C4
when it	AZF5;XX
when it's	=2QD_]R
when the	PWX.KUG
when we	kKK<P?3
when you	]<?+3_c
whenever	?87SE]b
whenever you	E=9<PbX
where	1QFLSN]
where the	McP7@HB
where they	?TACXBS
whether	=5]R29k
whether you	F?_EFH[
which	bN]IFH3
which is	_APIU=K
which mean	b_F6GAC
which must	aDKFCHO
which the	WXW==F;
which was	=EWKaNP
which we	@DHQdJS
which would	;GLGdLX
which you	OG=?Baa
whichever	>AYAaZ@
while	AkI70^F
while the	HZUU@;J
while we	I:I?6;l
while you	DdD9:Z=
whisker	DaSJAP;
whitby	IHR;SE_
whitby ⏎	SJT=WIG
whitcomb	aOUHDMA
whitcombe	]La@LG:
white	<cGJN-]
white ⏎	A^SVSG8
whitlock	<UBDaGT
whitlock ⏎	@VILaKA
who	D3YDOaa
who has	Z7aE9AR
who have	Y8_JHID
who haven't	NCYC[H<
who was	@LOYAWU
whoever	GcMEACL
whole	H>ZYaP4
whole of	KRaIaL1
whole ¤	VEGa6H@
wholesale	RTD>UW9
whom	F6XC5Gl
whom it	A:LHGMk
whose	y??>1?2
why	6>K=c^Q
wichtig	CSMK[K;
wick	JEMcGDC
widerrufen	aF=JBK[
widerspruch	c;=RLG2
wie	9)ZKjTL
wie besprochen	QIRZ;IE
wie gewohnt	)9PDa>d
wie gewünscht	BN<G_KU
wie immer	F*WVaB+
wieder	IEcVFDH
wieder am	@;S[FKU
wien	X3OFJ9Y
wien ⏎	S<QU=FT
wife	HBG;_RT
wifi	B@ZMJSU
wij betalen	;HKfFJA
wij de	n.W9)@N
wij een	Z=NA3E^
wij gaan	L@GF<Ja
wij hebben	?FH1a?a
wij het	Q7I6^BU
wij maken	0GJn8JG
wij niet	NM[G6ZE
wij ontvangen	rHK48I=
wij schrijven	(_J5bJE
wij stellen	_?SNGMB
wij u	OUJIYM@
wij uw	Q4U:,>d
wij verlengen	>OaB8GT
wij verzoeken	eLGH?LI
wij vragen	dPU:9D9
wij zijn	9:]BA^O
wil	YVW<=:F
wil je	PaUF7E8
wilfrid's	GGJJHJa
will	6NBia<O
will .	aRNB:IN
will accept	hKJD@HJ
will be	=DKZWAa
will bring	M7Ei3@E
will call	E0USB?d
will collect	-]G2mEL
will come	/NKZIaL
will drop	R4SWZFU
will end	UZ;@WL<
will follow	I@R5gBK
will get	@GJg@D<
will go	ZCaRD>H
will have	DeHb)1G
will leave	/QH<bHT
will need	AkFJWH2
will no	UfIF8C;
will not	a]41Z6@
will pay	5Q<lN<N
will reach	9>CeXDI
will renew	,&e@aFT
will ring	^O<><DY
will see	@YFd;B<
will send	K7?fAFV
will show	B8EiMD6
will still	M]QG?HK
will stop	9o3=HAO
will take	TEc;GCQ
will then	L^@KUH9
will work	THAE[>U
will write	JQ:EHKa
will you	N<GLHXX
will ⏎	U=Kb=EF
willemstad	d<RJ<LO
willen	MRBF=Gb
willkommen	H_HGRE8
willow	6f;=PQP
wilma	=VDa>DV
wilt	TS]8-HL
wilt u	aSL:3KV
wim	RJE7[DQ
win	;@K];bC
wind	;UaX-]=
wind up	D[YEEV9
window	OR<"^Z@
window done	LDM>aA=
windscreen .	JcMMIL@
wine	7RNK5f=
wing	8IDZRZS
winifr	8ZDc]><
winkel	J^6VJY1
winn	OAH8<cI
winner	39DW8fQ
winter	C@VBNfK
winter .	7IIB@W^
winter storage	UVGMUC?
winter ⏎	aDLL>TN
winterthur	aNN@A>W
winterthur ⏎	^QTGEG3
wiped	+a>3XIY
wir	EJ@QLO_
wir %	iHMK<GI
wir .	:9]AX?U
wir ab	eOb?4K8
wir am	@_Gb;;J
wir auf	DcEFGBL
wir bestätigen	>N>>kF5
wir bis	OaL_*P4
wir bitten	b5?.N@Y
wir buchen	W=H3^:5
wir danken	WBB8KE]
wir das	aPCW.F:
wir den	QQM0[7O
wir die	X6X@NCW
wir dir	WDKQOL@
wir ersuchen	k?EA@G>
wir fordern	aGFNGOL
wir haben	NIE]E9P
wir ihn	JG>IFIb
wir ihnen	@_MTAZG
wir ihre	GKa<MER
wir ihren	WQV6._1
wir in	77Ic>F]
wir kündigen	cY:H>M?
wir leider	Jl9EGM9
wir mit	@BbB]K>
wir nicht	NRNa+DQ
wir ohne	bHKLCMK
wir setzen	mC??@MI
wir sind	=RTFA^T
wir uns	U9Q<L_6
wir von	@^B=_C<
wir wie	.4PBdD]
wir würden	TBND>D_
wir ziehen	EN;2i@M
wir zum	4UJCPIc
wir ¤	T?YC;GV
wir überweisen	(EJv6F>
wird	+EK[cAS
wird .	D:P?HIa
wird am	*YV3]?U
wird auf	IEIdJJ?
wird bis	6D?aCC]
wird das	U]HC=EJ
wird der	HWP??C[
wird die	PWA7,aF
wird ihnen	@8<p1D:
wird mit	8RHH]EQ
wird nicht	EWA9^>I
wird vorgeworfen	[FHB9JR
wird wie	:=>ZXEY
wireles	?WA=]WH
wirklich	C;^aELO
wirksam	WEEXDM;
wirkung	bLLM?OJ
wish	H;cUQ=P
wish for	=SR_CM<
wish to	HJhABJA
wish you	a1T;J:X
wish ⏎	;ECXKDc
wit	JZGY<6L
wit ⏎	NYDY47N
with	QT7JMbK
with a	UO6IMaH
with any	R2QJEeB
with best	6KJ]QJX
with children	GMEI=I^
with dr	FAET7Gd
with fine	dBLKCK=
with interest	M3^cBL7
with it	HrTA78%
with kind	ULP@YKB
with me	hDE>>>P
with no	Sf9P8U1
with one	<D[FIZR
with our	2^NL7k5
with payment	aAK=Q=I
with thank	CHE*t5#
with the	IUEUN3V
with them	_;SE=BY
with this	><FBQlC
with us	McS6FHI
with you	4UDdKJM
with ¤	mDSX49'
withdraw	PEB2?Ve
withdrawal	?%bGCQi
withdrawal ⏎	=AL@ZI]
withdrawn	3,VD~O%
withdrawn .	A@[6kA?
withheld	X;EC2Fa
withhold	G@IIVFY
within	<?W]NXT
within busines	[>aOMOF
within days	JBY?QRX
within five	PF]KWN?
within ten	<eGc>E9
within the	ERIT<b7
within two	@3WPPBa
within work	BDUaXK?
without	jhJ6->>
without a	KbS:J=F
without any	M8aXBI^
without fine	h>IJAI<
without further	fCYF:J7
without insurance	AeKKANB
without it	QlN628@
without one	@iGMIH<
witnes	?BLJKJe
witte	9ASEXF]
wk	MWVJSJ>
wks	bUA:4H5
wm	IgJMDH9
wo	.>GPMNf
woche	B[L<QRQ
wochen	NT[9DWC
wochen .	@Oa@]R;
wochen ab	bKILFND
wochen nach	R;ZYUI8
wochen vor	OCgIPE2
wochen vorher	UXBL;IZ
wochen zu	@ILJELa
wochen zum	>;hK?EO
wochenende	THMA[>K
woensdag	4>a6W<a
woensdag januari	;5T;_Da
wohnbau	]E;OK@P
wohnung	QT4OJ:a
wohnung .	O=<G@Kf
wollen	HO_:YD3
wolter	cPHEJ/D
wolter ⏎	fPD:K<>
won	'5=p0b1
won't	>ZAFe:J
won't be	SR.6eF@
won't open	Fj<H9FK
won't pay	O]Z?;;@
won't renew	[7MKYKV
won't take	6U3>aDS
wonen	9c?DAIZ
woningsticht	O7?:N;e
wood	X@Q=)<f
woonsticht	e9A>1Dd
woonsticht de	bCND?LS
word	>&ZP>7n
word ⏎	39XB5In
worden	aTa5DD*
wordt	@8aUF=V
wordt de	a9aJ9M?
wordt het	A0lDVF0
wordt in	2:^h5EH
wordt je	aHTDEMH
wordt niet	<t.ATB?
wordt op	Z1ZP2CH
wordt per	V@ML=LY
wordt stilzwijgend	Z:_NDNF
wordt verlengd	>?QIAJZ
work	3UChHEW
work .	?VAQT0^
work :	BFFZDNa
work day	=XE^VG:
work days	ACShaF2
work hour	ENE@ZF[
work in	6TIWBaD
work is	YMK:WFU
work on	AH8a3P^
work out	W1S^;BF
work permit	FQaMMN5
work until	FTGEY?Q
work with	JTB=PIW
work ¤	QLI=YLG
work ⏎	K^>OHRE
worker	0U7aXX>
worker :	@ZIX:HK
workshop	NPNA]:K
worktop	S:B:6_W
world	@JKKHGc
worldwide	>VTHKY?
worri	GV[K@R?
worry	K;<8QKk
worry .	V>JCX@T
worth	8^QR9c?
worth ¤	&[TY7bI
would	mSP2<IB
would be	gZ@4>-I
would go	AfJFE<A
would have	;AM;kFP
would like	JK@K?Va
would love	XU;FEYD
would rather	6WZ_=J2
would you	gQaI2:(
wouter	?EOYQBQ
wrap up	;TLH=VW
wren	8UJXUDY
wrist	XX?U*@T
writ	MIlQR;>
writ about	aU?GEHF
writ by	97bGEHa
writ not	GDbOMOC
writ to	GMa>YFC
writ within	b?UOLOE
write	R>mI*8X
write the	kFL44KW
write to	RIj?.7N
written	M9m8ZAC
written notice	<%pJ@JX
written off	IHMChM8
written on	X]DBWI:
wrong	F:BPfNF
wrote	WQDA^F5
wulp	Z8@E1:a
wulp ⏎	Z8@E1:a
wunsch	6LC8VRa
wurde	D(CSeaH
wurde am	D9ERWAc
wurde maschinell	F:ZaKIM
wurden	I6GM1Wa
wx	=cCFVAE
wx ⏎	?bFFXAD
wyk	XBGTaJ5
während	X:<G<W]
während der	P<>I@W^
wäre	JE9;dCY
würden	PALX<BZ
würden dann	aONMCON
x	P=8_a>F
x m	M@K7I][
x ray	[IN>1Na
x ¤	c>3NTK5
x ⏎	R8:eYD+
ximena	WEP;7G^
xx	KE7UaMK
xxx	T9AWFUT
xxx xx	AFJa?JZ
xxxx	WUOQP?1
y a	^-LPYD1
y así	D9aLaLA
y despué	QWUA=IP
y diciembre	aF<I_N<
y el	WJFC@:e
y la	[;SDO=P
y las	:9^EDJ^
y le	EGQaAJ=
y lo	M:PI[IQ
y los	QYMFPJ<
y mettre	Y?aOLNE
y no	=BZEO:a
y nos	NVNCWK@
y que	LFNScK4
y se	IGU8O?X
y si	@#h?VSO
y solo	GU<J]a;
y te	B:MI[_>
y un	>SQaGK5
y ya	YS?BPFQ
y ⏎	5TOG]EZ
ya	Z;Q-c6I
ya está	e)E6aEA
ya están	?;SJPM^
ya lo	Na@POK<
ya no	KNS5Y?K
ya pagó	fGKL?LA
yani	T]WHDC8
yann	O?CQQ@]
yard	W:GCX-^
yd	nIBG7@;
year	GY];H@X
year !	^GTHA7W
year .	BTfMHJB
year :	BR6UUMR
year ?	XXTJI@:
year after	J;aNYN?
year and	PdMKFF?
year as	J_FVNK<
year at	/KmF<X)
year end	T7MUNGP
year ending	>W;39Bl
year ends	QC;D;Fa
year finish	[FRL@I=
year fixed	8fSJGH8
year from	aTSD>Q>
year guarantee	@YCCZ9L
year if	EVZKJK=
year in	Q_SBFE9
year is	XUXE:BG
year of	FBaEd5E
year old	7aaU@R+
year on	<;_[b@/
year or	=_?]KY8
year so	>a??9F[
year to	:TaE84_
year unles	A'[H@GY
year we	6h?BJQK
year with	;<OB_?[
year without	;HTYILY
year you	]KTL@MC
year ¤	CFaHg=(
year ⏎	XMY,@OQ
year's	nLP0/'L
year's cover	V6aMLL=
year's price	^SMKEA<
yearly	SOSQ@4S
yearly charge	aKODHNL
yearly plan	>@[I9IZ
yellow	OTC2L7a
yes	@GU8DlH
yes .	D_MKFS=
yes by	@;@GIeN
yes ⏎	=ORFaFP
yet	^RP3*RN
yet .	NUA:5=a
yilmaz	Ic=T?GM
yo	k@TK,;=
yoga	8S]C;XJ
yolanda	W8NCPIX
you	?RG_UNK
you .	J[MWLQ8
you :	;Oai/6J
you ?	<YaR)X'
you a	IJ9MLI^
you about	cHEWGCI
you accept	;>I_D_N
you after	lPMA8L8
you agre	fBM<:I[
you agree	EDEGFUa
you all	=>IZP?[
you and	X:HN]PJ
you another	NjAGCB8
you any	BOiLMH;
you are	<7[ISYa
you as	CV9LSa:
you asked	MECNI3c
you at	2@>aHI_
you back	@R;[=d8
you believe	YaGKHI5
you book	,TB<RhE
you both	g?CDEBP
you bought	.a9KW3U
you by	53Wv9DU
you came	RVRVHE=
you can	8KY>[/d
you can't	=U=:+aa
you cancel	<0XEEB^
you change	=<FC]Ia
you choose	BaIBEZ9
you chose	W9CTM=P
you come	T8YJWAU
you could	AX:7@^O
you days	]QPG=FC
you disagree	R<EH?Ba
you do	YNKKS.L
you don't	BBa[T:J
you down	MQT:MCW
you drop	p@IC<E3
you earn	FVI@3<c
you fancy	8SHX?=Z
you fly	CY?<Z5S
you for	NA6Uf<F
you from	LY><^?7
you gave	7EMYe9N
you get	W0Nh%4S
you give	:DdGNZ?
you go	4XGUa>?
you had	WGS;BR]
you have	XNQ9ERP
you haven't	NaU923S
you hold	8UOS_DK
you join	;<LD]TY
you keep	_aU51B=
you kindly	[PKR?EA
you leave	L??;.;l
you left	GZGWN@>
you let	i:QGG>I
you like	NDO0K_N
you make	cST<BFE
you may	7T[HISU
you miss	c>IM5NR
you move	LXL[EK:
you moved	AhBVPA.
you mr	?HI?lI2
you must	PdJ?+RK
you need	7O[QW8Q
you needn't	"#Kaa@a
you no	>XO:]FN
you now	B>J7fFX
you off	F4bQc8:
you on	<E=zG;I
you order	CKC,WeI
you out	RMP[CM@
you overpaid	5AIgV@E
you owe	p;C"_M3
you paid	5?TSoA>
you pay	;[R=W*c
you please	fFMFFN?
you ring	aI:>Aa2
you said	mM73T0(
you say	6QXN6_B
you see	TOHDXG8
you send	Ba>@7aT
you should	_L7Q*VC
you sign	UaG%R[7
you so	IP>>[FW
you spend	D>LEHbB
you start	;X]dD=,
you stay	VQYAW>>
you still	To77C8J
you switch	QZ=J?Y;
you take	[PFC@OM
you tell	2:la;AJ
you that	@aGY5SN
you the	I9JfTCD
you think	GK<TH<c
you this	7aFNRY=
you through	2aRQ6a,
you to	U_B5Z9D
you told	DE:TRE_
you took	5c:9a<T
you turn	C=5DhAN
you two	a^DHF<5
you until	^Q=SS59
you up	_aA@8V1
you used	W/MaHD5
you wait	2bBa7Y>
you want	aFT6VGH
you were	t3H<VC<
you when	>9OZHAb
you will	9W<cM5M
you wish	3N_@]N:
you with	Gc:A8Aa
you within	9]T^DL6
you won't	APZKUK@
you would	AaTV:W)
you write	ARWX@IJ
you ¤	<>=~)JF
you ⏎	]D/^@GN
you'd	J_PG9>Y
you'd be	6Y>GDTT
you'd have	JcOO?C5
you'd like	:^O4RCX
you'd rather	[)^P29W
you'll	"m?z?"N
you'll be	7f;g"4N
you'll find	;<Ha;@b
you'll get	AKDr*7B
you'll have	1AY^W9X
you'll need	OfFD=IG
you'll pay	B^ZANC;
you'll see	B:CcRHA
you're	OPSTX8G
you're a	ATQN??X
you're all	7/AYW@W
you're away	T8AAABf
you're gett	X<bI?RF
you're happy	@INJSLW
you're in	;Kh]H=9
you're leav	DNNQ^L=
you're not	k:<AP?T
you're on	cNB1Y33
you've	NaCHY3H
you've asked	F9XChD3
you've got	_S?AS<F
you've had	ajO:-5-
you've paid	c0PP7Ea
your	CaAXSJK
your %	J^LWBD;
your .	Q2@dTS"
your account	C?QtQ99
your addres	2R0T<Te
your agent	LUK^CG:
your agreement	@_a@XG)
your alarm	La;DWH/
your annual	VOU9XCO
your appeal	NCNG_M9
your application	WD>P8?]
your appointment	I6I8/Gp
your area	:GX>Gh7
your autopay	=I@9JEd
your award	@VLb;G?
your badge	RX^MR=2
your balance	*bFN^9>
your bank	87Byj="
your bill	?P@HbOL
your birthday	GNKCDdE
your boiler	3W?97=i
your bond	NF_aB@5
your book	k5Q1<?R
your breakdown	HeBJDJA
your busines	P<TV:aT
your card	P4caW?=
your case	a3K_BFU
your certificate	IaFMUK5
your check	[<DaFD=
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
your credit	V1O.]<]
your current	_.Wa'LZ
your daughter	bY@Q?F>
your day	Eb7B8;Y
your december	]MHY8FA
your deposit	OL;YV7;
your detail	CiGTBJ9
your diary	>YUJHIW
your direct	W6?KYGQ
your doctor	CMFB:Ia
your door	Q;+ZSa/
your driv	=i:FC^3
your e	QOT5NVW
your electricity	c;HP.A[
your employer	FG@E^DS
your employment	D_L<;IV
your energy	?iAF>?Q
your entitlement	VeF@BC7
your estimat	cUH5>IN
your faithfully	Q1UCWKY
your family	aJC9UT7
your father	W=J@SKW
your favour	BWM_BJ?
your february	_>DOCKG
your file	<7S7bCc
your final	U4DGW@T
your first	R1+<3rY
your fixed	4dK:P:M
your flight	cLHQ><A
your fob	@PJK_H<
your for	<C[W>B^
your form	9TDLWLY
your free	+fb7"%G
your gas	aQ@8Y<K
your gift	UKU:[;L
your glass	PEMD>Ga
your half	n]@21:9
your health	KDE9S<a
your house	iBET9?A
your id	K^[@@=N
your information	@AK@YH^
your instalment	dAW6II4
your insurance	PI;K1Dd
your insurer	SQF0VFO
your invoice	5JOWLGc
your is	OVOa6AL
your january	ZDOFXA8
your landlord	8?9aWD_
your last	<LN7ZSV
your late	;]M=fL>
your lease	AY_7JBA
your letter	+AU8m@O
your licence	kDEI-RL
your line	[RC@@GO
your list	:R>?^NJ
your loan	9TF0SZa
your locker	RTPCUT/
your medical	GEF8YGa
your membership	4TZ3I1Y
your meter	C??NFIg
your mind	]US5H9F
your minimum	Fe=HQCC
your money	.F^ND7f
your month	+xEH-41
your monthly	S@EGh:@
your mortgage	LJA8j>E
your name	DGM,=gY
your new	Q3?0t,V
your next	W"Z9B[a
your nominat	FLNc@M<
your notice	'I]SUCS
your number	iCG2CRS
your old	E_/_"KU
your on	KJDd>M8
your order	R:EVF8W
your own	SeEP7SB
your package	;JaDVa:
your paper	E]HC<GV
your parcel	17I[K][
your passport	?a@XO8L
your pay	15HUi?G
your payment	MP75^[E
your pension	T(8iE5K
your permit	Y_=JFGB
your pet	H<<FYJc
your phone	WA<SPPH
your photo	aMBa7;8
your pin	4_CaACM
your place	aaAB=HA
your plan	k1FKC5Z
your policy	dU[>4?<
your premium	=^@YJ>Q
your present	UJM;WVA
your price	9]@RZVC
your rate	FSOaFK7
your receipt	?A<SDY[
your record	3/BNf;a
your refund	DELa8EU
your registration	]O;<;WT
your rego	?NDMaI?
your renewal	U44U[Ec
your rent	iBU>DD3
your rental	G[PWBK:
your request	0+SDg<[
your return	B9Ca4<^
your right	SbDGDKA
your road	<ENFB[Z
your roof	D]E>GUG
your room	NiU?DB/
your salary	P>ER_>?
your saving	4MSY_Q?
your season	BIY=fH5
your seat	iH43VW-
your service	EFKQ[Y?
your share	X3Wa<:3
your shed	=[C[CEM
your shop	HAGc;CT
your sim	EUX;La5
your six	IBYF;H^
your stand	N>G:^FA
your state	;=NX@J^
your statement	>INNSN[
your storage	>UbICJ9
your street	2CB:4sA
your student	;OMXEK^
your subscription	NJc1M-K
your supply	a?GE?C]
your tariff	S[;L=Da
your tax	E2@>W>j
your tenancy	3R=8hDP
your th	IaP@SKB
your ticket	6H[aZ3D
your till	AeD?WE7
your time	4YGKUTF
your to	T>;^[S,
your travel	;X_H>RA
your trial	?7aCBa:
your two	Lf:7X;?
your until	<LZCWES
your vehicle	lLDECAG
your visa	LPZ[EM:
your wage	MA>ZM3S
your wallet	>FG:7gP
your water	KXD>6L_
your website	Cc=[FI@
your windscreen	W_GIFT9
your work	<>_Z;E]
your year	;eLBS?;
your yearly	MNOM:@_
your ¤	;I@e_<?
your ⏎	G9MR_7R
yourself	NDN^:P^
yourselv	O9_BUEF
youssef	=]GJ>K]
yr	<a8PaK9
yusuf	Qp<MM<&
yverdon	W?RBSIM
yverdon ⏎	S?SDVLM
yvonne	FN;ScC=
yıldız	k@=8FGU
yıldız ⏎	gD<9RIN
z	HDL/+8k
z .	N@aMLOK
z ⏎	KILE9Ec
za	a'9Y"LR
zaal	PND:2?d
zahlbar	[8IDZC'
zahlbar bis	Q2F"gI0
zahlbar in	fMNH=KH
zahlbar innerhalb	]LXM@NJ
zahlbar innert	bUHDAL=
zahlbar ohne	dMMG?KK
zahlen	V8AVKLQ
zahlen .	UAK;MCY
zahlen bis	t=A3E84
zahlen eur	eKMH?MJ
zahlen sie	XF:G1XZ
zahlen wir	.Q?s3IM
zahlschein	w7LT*F4
zahlt	E5HPb@R
zahlteil	aIJLDMJ
zahlteil ⏎	aIJLDMJ
zahlung	JL1HiK5
zahlung bis	aEH>R7?
zahlungsart	DEA;eJ?
zahlungsart :	KGA>_L@
zahlungseingang	aCBALGC
zahlungserinnerung	[HF>WJ;
zahlungsfrist	_?E3RA8
zahlungsfrist :	TDI?TF=
zahlungsverzug	hH>IDNK
zahlungsziel	l/=#P4-
zahn	bITJ?MG
zahnarztpraxi	VEG<VHO
zahnarztpraxi dr	MGK@]LC
zahnreinigung ⏎	eJNJ=NJ
zanchetta oreste	N9[HWHS
zanchetta ⏎	LZYGQG:
zanon ⏎	ZaK?OG:
zapłaty	m<>44;5
zaragoza ⏎	IZRF@HM
zat	_8OFRAH
zaterdag	OIQB&W[
zaterdag februari	WFTD7FY
zaterdag januari	*NM:KaT
ze	?T=WE6W
ze niet	FELd>G8
zeg	APa[8F/
zeg dan	BVRLGM>
zeggen	eJa5:R.
zeggen wij	lC=E>K9
zegt	=:[HWLR
zehn	Y9aRLL=
zehn jahre	U<^WBND
zeichen	R?OK[K?
zeit	@D@Pb:a
zeit .	HMDJcL<
zeit vom	UYG=KJP
zeitraum	H/@WX@X
zelf	sR:#IO3
zelf over	n<=:@E>
zelle	UGM>>[E
zero	aJX0WS%
zero .	W=I=]M7
zes	OS[:LQ?
zes weken	EY^=RD;
zet	E(a=Y[R
zettel	R=]T<BK
zetten	I2hHIIO
zetten we	L<dNHMF
zgraggen	YcJM-=>
zgraggen ⏎	M_NB7KG
ziehen	HIJ'l9>
ziehen wir	LIT6_D3
zieht	_FQDOK=
ziekenfond	Y=?[OG9
ziekenhui	W>E[9LW
zien	N:D>Q?a
ziet	JNK=^KR
zij	D@T=BEb
zijn	P@JF7Wa
zijn op	UJM:0Fb
zimmer	?[3=^CS
zin	>Bo@5S0
zinsen	GZIE'4a
zinssatz	<fE@=T>
zinssatz %	=e<B?T?
zit	DJYQ7aJ
zit .	DXWMIN?
zit er	AaLKIK=
zit u	@DaHIY:
zn	NOKMNZ0
zn .	TTPXDH:
zo	9HF<VZY
zo ⏎	EJCU>^I
zoal	6d>4S>X
zoal u	>L=DbGQ
zolang	LQ8@5]Y
zoll	IDD=V[G
zona	JdDK5<S
zondag	?MV7L6^
zondag januari	B9^FCB_
zonder	ZXVA/MK
zone	SnC>E+A
zone b	B[THXL<
zone c	@KT8?E^
zone d	DbJLF@B
zone k	GdLLFI>
zone ⏎	WaF9a</
zoo	QW=B>;X
zoon	VV<HPKR
zorg	LZEG]K<
zorg dat	a]C:SK>
zorgt	OWQ9TA<
zorgt u	OXN9TA=
zorgtoeslag	TABa=EB
zorgtoeslag ⏎	XBCV=GD
zorgverzekeraar	PNBIU?S
zorgverzekeraar ⏎	MGH@XEF
zou	a;DE9Ha
zr	W^RJFI>
ztl	SeGE?I8
zu	i8E>PPI
zu %	L<=>BfA
zu .	DKUU;A^
zu begleichen	lCVA8H=
zu berechnen	eJK?BK@
zu bezahlen	jJLC>K<
zu den	EAT=fF=
zu ende	?WWZAM;
zu entrichten	o6D(=U?
zu erheben	QH:GOK]
zu ihren	G@Fj2E7
zu ihrer	gKRAAL:
zu je	gJK>>IG
zu kündigen	Xb9NFOL
zu melden	ALKIBMa
zu rechnung	-KJ@pKB
zu spät	RFHa>IA
zu tun	=9QTaHS
zu unseren	^II12Ea
zu zahlen	V:E*a:M
zu überweisen	iDU:HFF
zugang	P9PFFG^
zuid	TB;WUIJ
zuid ⏎	XF?[<KP
zulassungsstelle	L;G>QKb
zum	N2]A:[^
zum .	UCOR>DW
zum auf	UDJJ4@Y
zum ende	J:SGJGX
zum gekündigt	:HMMKK[
zum jahreswechsel	AYMMZO@
zum kündigen	FIfNKN8
zum laufzeitende	I=eMEGD
zum möglich	R:dT;C0
zum und	A_OLAK5
zum von	i<R5E:;
zum ⏎	eBG8JC=
zur	>aIV@FW
zur einkommensteuer	fDJ8>FA
zurück	53NbX:W
zurück .	:?TgS,H
zurückgegeben	nIHG3LC
zusammen	UBJ0aX+
zusammen ¤	]4A9S[6
zusatzbeitrag	d9?EP<8
zustellung	^EH^=I8
zustimmung	7<LBCDf
zusätzlich	>PWL[U?
zuzahlung	l>BW2@8
zwar	]DU5N>K
zwar bis	eUO:?A2
zwart	XWR[7D8
zwei monate	NIkIEK,
zwei monaten	<aMMGN?
zwei wochen	a@CNRPF
zweimal	W>Ka=LP
zweite	UKX;5GY
zweite halbjahr	SHQD:J]
zweitschrift	KHJ?_D>
zwembad	LFL8K8^
zwembad de	M[VAP?H
zwemmen	aKMF@LF
zwischen	&VMX.;a
zwischen und	0HMa5>Z
zwolle ⏎	Y8@Z8C[
zwölf	D2uU:K4
zwölf monate	D2uU:K4
zzgl	>IMEXaI
zzgl .	>IMEXaI
zzz	4?H?nKB
zähler	OT:=ZFK
zählerstand	:67CQCj
zürich	8I=WJBa
zł	]*._&-<
zł ⏎	X+/a*/@
¤	l<E[ZV-
¤ !	946C1tL
¤ %	XcC=;D<
¤ .	~5QN3T9
¤ :	t%H0(e"
¤ ;	POUW9IS
¤ a	FMXM?ZJ
¤ ab	];d<9C8
¤ af	4;bDeH9
¤ after	O9D<P^M
¤ al	.WbUJK"
¤ all	TaT<:O;
¤ am	aBM8SD?
¤ and	n=Fa6@2
¤ ante	o61U881
¤ appli	^[IF?G7
¤ april	cAS@UG3
¤ are	a^EW4@0
¤ arriv	>7GJi@3
¤ as	g?D=8DR
¤ at	f=FX.Y=
¤ au	JN<VBaQ
¤ auf	NT[IDM:
¤ avant	YA65I_9
¤ back	PN?m/6-
¤ before	dI@Q7R<
¤ behind	e3AZ6A6
¤ betaald	T_@5<BV
¤ betalen	XEG=PGB
¤ bezahlt	a]TF5LF
¤ bis	n98?*O-
¤ bitte	k@CB@I;
¤ bruto	9W<a<AO
¤ by	~%;;>I6
¤ card	:;KGcAY
¤ cash	F5D8f7V
¤ chacun	OE[?ZDC
¤ charg	7bHAaD7
¤ come	T"eLU5N
¤ con	?NaK[G9
¤ cost	[HM>KHQ
¤ cr	:EKmLI1
¤ credit	8ZGRYN<
¤ day	hHMDK;;
¤ de	W1G@WXN
¤ del	RVI@TJA
¤ deposit	V1>c,HT
¤ di	QC>]6FC
¤ die	FEFS_F?
¤ due	_B?KP=8
¤ each	p@CQ"["
¤ el	8AdZPH<
¤ en	K?ZXSU"
¤ entro	VC6^9>L
¤ est	L?L4W]<
¤ excl	BMgL:M?
¤ fall	cHKEFKE
¤ feb	aOB4FZ4
¤ february	eJM<IE;
¤ fee	]<V;S>6
¤ for	b5EaJN6
¤ from	c1DCZGM
¤ fällig	c0?-O@J
¤ für	M3[7aW4
¤ goes	>0cnD=>
¤ has	k#:(ZZ9
¤ hasta	d;JE==Q
¤ hebben	SWE<PFQ
¤ if	Y,S/"iG
¤ im	@aLHC-X
¤ in	cD9W@N2
¤ incassokosten	aKKLHOH
¤ incl	YNDGVJ<
¤ includ	ZHKUXM7
¤ inkl	IYU@WD;
¤ instead	8ZPA?WY
¤ into	W;@e<B<
¤ is	v==_%?D
¤ isn't	gFDV9IA
¤ ist	aRA4GFX
¤ iva	AYV<TQ2
¤ january	u8H@?>'
¤ je	25jk7>A
¤ jusqu'au	cKJJGHE
¤ kort	KU1<Ub:
¤ kwh	;VaFA=V
¤ la	HRX>:]8
¤ last	8>NFaDW
¤ late	CNNLCcF
¤ le	],^MS3,
¤ leav	.WU?c@;
¤ left	K4FLaDT
¤ less	O@JYAY?
¤ m	FIX<YEU
¤ march	c9G4Da3
¤ mensual	8WNK>L^
¤ mese	?IQC>bC
¤ met	N=G?MEa
¤ monatlich	I?WF?H[
¤ month	_U8@V>4
¤ monthly	=[aK=G;
¤ more	]OXE0Z<
¤ must	oCY;/>0
¤ niet	m776ID.
¤ no	a7DMLEM
¤ nog	fIKH=ME
¤ non	v=D:2F;
¤ not	I=Ka8X[
¤ now	K<aF9_<
¤ of	kIAH5H;
¤ off	("D>(~"
¤ offen	q@KE5LH
¤ on	R>JKq?,
¤ ontvangen	:];?TCa
¤ op	Q*S[M?J
¤ open	~<A=(D7
¤ or	T[179b0
¤ over	^>J3DSY
¤ p	8Z^I=LC
¤ pagato	4a@:GE]
¤ paid	;D8Ar'N
¤ par	WO^Q3MB
¤ payable	YaDMG@<
¤ payé	TWJ@RJ>
¤ penalty	iHMK@HF
¤ per	OO[:>LN
¤ plus	yBQG*7(
¤ pour	^32RV0:
¤ que	M2>aa?>
¤ reach	PYBDYB=
¤ receiv	5P?'c1a
¤ remain	cCEP9CG
¤ reward	Q>L;P>a
¤ réglé	7aGU4=Y
¤ schuldig	]FKX;I?
¤ se	N0bXP9:
¤ sera	@B]_HK=
¤ seront	@=aHaJC
¤ should	]@H]:B6
¤ si	S;n=;?4
¤ so	e8aI6FC
¤ still	c=IHVG:
¤ sur	IUYH2a:
¤ taken	4@WUTGZ
¤ te	E?B6iX5
¤ terug	COD_>Y=
¤ that	P6E-e^)
¤ the	KCY[QG>
¤ this	d=1^2U8
¤ to	b)XRY,@
¤ too	iGLI2F;
¤ total	7PD5JJj
¤ ttc	_PRV8>8
¤ uiterlijk	bC@O:JC
¤ und	jB?@EG6
¤ until	D5A=@l3
¤ van	W7>MLGW
¤ vat	bDZI?HA
¤ voldaan	=kE;*BU
¤ voor	[CEPT;7
¤ vous	P;@k':-
¤ vóór	DILc=KJ
¤ was	D"9"gYX
¤ water	iBJH<H>
¤ we	@A^RXJC
¤ when	U@Z?3UZ
¤ which	25UaaMR
¤ will	8D[vR3"
¤ wird	>OPo9B0
¤ with	Z4VbIS%
¤ within	JIKXBX=
¤ wordt	UC:i4G8
¤ y	L+de7E0
¤ you	H:aTSIQ
¤ zahlbar	UAH3W>?
¤ zu	^9CX+=-
¤ ¤	y7AN7B9
¤ à	y@D.?8(
¤ è	XaJD<LF
¤ ⏎	b:8a_Q9
ª	b?E?EJU
ª rata	dDCCKF?
º	IV;'M]V
º a	ADEL^]7
º b	a+?3MaF
º c	=JFDZLZ
º de	MJWF_J8
º ⏎	;dO@<VI
à	[WI7?HY
à :	;XT>9?X
à charge	aAGWPK:
à domicile	C:YaECT
à défaut	f:aF3G8
à déposer	F^>=;Fa
à effectuer	R[?OACN
à faire	*HNWm=J
à h	C7M>ADs
à heur	bBIGAFO
à jeun	C;PHCIb
à jour	eAQ39HK
à l'accueil	abFF6FK
à l'agence	EdGGKF<
à l'article	EBeOLOF
à l'avance	bAgE=J3
à l'ordre	eN?E>HN
à l'échéance	MM>@aC>
à l'étude	[?DLMCO
à la	YIT3=N^
à minuit	>jOG8I3
à notre	G=U=gF4
à nous	iLS96FJ
à partir	CIIM<V_
à payer	]>37]9A
à présenter	:bA=9^6
à remettre	^8AB9:^
à rendre	1F>>N=i
à régler	l=G.KQ*
à sa	OXXIGL=
à son	7^YHAHF
à tous	TBUH@HW
à tout	B@TQ^U:
à très	?UNIXV?
à une	EC^D?Ha
à venir	TVWNEL=
à verser	w6;8<?3
à virer	r>B6/C:
à votre	ZDNPX;7
à vous	=YJSa?E
à ¤	QDVXHb"
à échéance	=aK?<Ga
à ⏎	Z=SS:CQ
área	a@XH>LS
ändern	I7M>VL]
ändert	ZBXA1FZ
ändert sich	F3ZFAHa
änderung	C=QHFF_
ça	c%O6WY6
è	OG9aXCT
è a	M=J_?F]
è annullato	6E@^aJ>
è arrivata	I>VCTY;
è arrivato	PR:QNIR
è bloccato	NHKAP^<
è di	gg==2I3
è dovuto	57RDdTV
è già	]W;D:HX
è in	VLHWA>M
è previsto	FYER>KY
è prorogato	C>iNIN=
è rinnovato	^@ALZJD
è stata	L<<SaCP
è stato	8SAKaBa
échue	Y@>>WG;
échue le	OJ?E[H?
échéanc	kAGG:JB
échéance	P^MDL5G
échéance .	QZ9G7Ja
échéance :	^SOTG8#
échéance annuelle	GKdMBNE
échéance au	W<?QSI@
échéance du	D4aAZHW
échéance ⏎	@ML3l:,
échéancier	BBIEfG>
école	B<Q7R>d
école de	SCZB@FT
écrire	VSQU=KA
écrit	I0aCPEU
écrivez	EJXZ=UF
écrivez nous	GLZ[>V8
édition	>ST_<MI
édition du	>ST_<MI
édité	HPMH_E;
édité le	HPMH_E;
électricité	KE?4cT8
électricité du	GLL@cK@
électrique	N]@D@I[
électro	RUIFVD@
élève	U^A;REH
émis	LWCUSG>
émis le	KWCUTG>
émise	TaE@OF?
énergie	[HGX-a*
énergie ⏎	U6FI%g;
érabl	NUH<JDa
érabl ⏎	RSE>KFX
établi	LFKD>aB
établi le	LFKD>aB
étage	@HZ@WKY
était	H98TeB6
étant	eJGW3FB
état	TNDVQF@
état de	X>IATKK
étienne	I>ZZGLY
étude	iA=ILA8
étude de	iDAK8B;
étudiant	Xi6EJC3
été	W)4aR>a
été réglée	XCIGaN@
éviter	QAT@=^8
één	hNLL@U:
één jaar	SHaV:K<
één keer	ZWEIPL=
één maand	b6RJ@JS
êtes	*VP5[dS
être	TKT6KZI
ñuñoa	INPa4AG
óptica	=S>OLa9
özdemir	KPTYOG:
özdemir ⏎	QPTZ;H:
öztürk	:_FBXAS
última	2aDNKQY
último	jTL6;LA
último día	cN^:*?@
último pago	fHMH:JI
über	.]D]C8b
über das	C_NFWG>
über den	=2[VEaI
über die	4YCb@6K
über einkommensteuer	UGF[EG?
über ¤	LaE3G-[
übergabe	SfD5@Z6
übergeben	JNE_SH;
übergeben .	GNF_TH<
übernimmt	aCV=;KP
übertragbar	>k=BAA;
überweisen	h60[RM"
überweisen .	bDO>[H:
überweisen ihnen	5JLkBIF
überweisen sie	~33#7V+
überweisen wir	6V=dTIE
überweist	fKEHDME
überweisung	n/5a567
überweisung bis	uFK53I=
überwiesen	0==z+?3
überwiesen .	4EHl;IC
übrigen	N[N7U>D
क	b@H@ACL
त	a=F??BT
त थ	a>F??BR
थ	a=F??BT
न	a=F??BU
य	b?H@@CM
ल	a@H@@BN
⏎	Oa5PNKd
⏎ %	U-JV(n.
⏎ .	JBDO;/l
⏎ :	+'24~"I
⏎ a	J^9hG=C
⏎ aan	M@PMK_H
⏎ aangetekend	bFENGOJ
⏎ aanslag	VAH3Y??
⏎ aanslagbiljet	fHD>HFF
⏎ aanslagnummer	[GE:PFE
⏎ aanwezig	8;@>B@k
⏎ ab	N6BBWVV
⏎ abbiamo	O?>DNI_
⏎ abbonamento	NaM?;W8
⏎ abgeholt	[PB<OA<
⏎ ablauf	8hMC6F0
⏎ ablesung	KAJ^:HU
⏎ abn	FPYSXL@
⏎ abonado	2WGaaD7
⏎ abonnement	aaM4HA1
⏎ abonné	[La@=J9
⏎ abono	SaRU,<G
⏎ abrazo	EJOM^K>
⏎ abrechnung	>L>hID9
⏎ abrechnungszeitraum	WEBZKK>
⏎ abschlag	QJK8[KG
⏎ abschläge	KCU]4GR
⏎ abteilung	XaBLCI?
⏎ accept	;HMU>bO
⏎ acces	@W?G[BL
⏎ acconto	T=D4ZC<
⏎ account	H:J@b7^
⏎ accredito	7AHa6Ea
⏎ acct	Q=D7dF=
⏎ accu	WZG<PA=
⏎ ach	<<da?LL
⏎ acompte	aFIIAQ5
⏎ acquittée	'FM=vEH
⏎ acta	A@LIELf
⏎ addebito	N6M;aBB
⏎ addres	?^DBNWL
⏎ adeudo	bMNK>MJ
⏎ adhérent	RKVJSI@
⏎ admin	]FFQKF@
⏎ administración	P@LBaHG
⏎ admission	T@KF8Bb
⏎ admit	U[D@<8K
⏎ admitt	B=LJCIe
⏎ adre	PU=F@HW
⏎ adult	>aF<D;S
⏎ advance	=?Id2Bc
⏎ afdel	?PYTZL=
⏎ afgegeven	:bHB>CI
⏎ after	N^RN"SH
⏎ agence	FGWR]T2
⏎ agm	T7RH;?]
⏎ agreement	RMONR<J
⏎ agua	^GESOF:
⏎ ai	T?HBXFU
⏎ aktenzeichen	GAFaSD7
⏎ al	<X>WZCO
⏎ all	3L8]YNU
⏎ alla	PTAZ7AF
⏎ alle	87@NXX^
⏎ alquiler	P;V=VIP
⏎ already	QDGXG[9
⏎ als	N<N9YVO
⏎ also	aUAEVH6
⏎ alta	AdPB;G;
⏎ alumna	RNT@SBL
⏎ alumno	a@C>QEK
⏎ am	CQF,H^[
⏎ amende	OIIIZF@
⏎ amount	[;FLY>C
⏎ an	UX?LFRH
⏎ anbei	[>XJ@JN
⏎ and	a#_&=Gj
⏎ ander	HP>D5Id
⏎ angebot	2=B<;lI
⏎ anke	NY=A4:e
⏎ anlagebetrag	6cWA<S<
⏎ anneli	R;D6TVX
⏎ anno	OaIJTH?
⏎ annual	X?KFL8a
⏎ annulée	/ILDmLH
⏎ anreise	BD?CX?_
⏎ ante	bROF=MC
⏎ any	.OQ>HV^
⏎ anyone	S>EVB;]
⏎ anzahlung	U:B1VU6
⏎ apellido	AdHHFG:
⏎ appartement	]DG@QHG
⏎ appel	eGA<PG5
⏎ applicant	3=F^;=l
⏎ application	MDCGAVa
⏎ apply	QZJIB^6
⏎ apr	L@CTVCT
⏎ apreciada	P@TY;MT
⏎ april	m*D<P9J
⏎ aprovechamo	G@[OZOK
⏎ aprè	TKRU9;3
⏎ arbeid	TUAEX<?
⏎ arequipa	;KYGYMN
⏎ arrear	N3EaW?0
⏎ arriv	B=Q[B;X
⏎ arrival	F>?E5:m
⏎ arrivée	:UE=T<]
⏎ art	NaRFOI?
⏎ as	OQWV@IK
⏎ ascensor	H?IICEc
⏎ ask	>UJF>YV
⏎ assemblée	aDYJCL:
⏎ assess	U_J@DIG
⏎ assistenza	DaN@GT9
⏎ assurance	>BfJRMC
⏎ assuré	=cRCTG8
⏎ asunto	BO]>_K2
⏎ at	aH;W@QG
⏎ atención	TYPSHI7
⏎ att	a?TC;DK
⏎ attendiamo	gFM@:LG
⏎ attestation	1cAN1>W
⏎ attiva	K]UHBE@
⏎ attivazione	G?FJR^K
⏎ au	EYLC]1I
⏎ aucun	Ka6F5GX
⏎ aucune	4@LYbEN
⏎ auf	=K4[PaO
⏎ august	a:>DFHZ
⏎ augustu	LAI^=FB
⏎ aus	U;_MKK?
⏎ ausgestellt	6k;778K
⏎ auszahlung	"A1~&.'
⏎ auszug	VaTJ?M7
⏎ auto	HS^1T/K
⏎ automatische	WL]EHG@
⏎ autopay	7>H-w5-
⏎ autumn	SCBVOE9
⏎ aux	:@aIVIN
⏎ av	W<JH7Oe
⏎ avis	WEVO=BT
⏎ aviso	Z1X:S>W
⏎ avoir	UEIVMB<
⏎ avviso	a9T<TA>
⏎ award	=[HDF=T
⏎ az	=aH@aK>
⏎ b	ZMK)AAT
⏎ back	=D@a,9m
⏎ bail	T_IIDK;
⏎ baja	LMeD6H9
⏎ balanc	cNOEEMC
⏎ balance	VHC2a7O
⏎ bank	X<J[Q=G
⏎ bar	H9A1f>F
⏎ base	qHGK,C9
⏎ basic	8UHm)AD
⏎ be	b;L;LBM
⏎ because	@JHd]?7
⏎ bedankt	45UDUDb
⏎ bedrag	?Z=[a;3
⏎ before	RNBa<;E
⏎ begin	CdC@>BH
⏎ beginn	JUQC%6_
⏎ behandel	DGKBaBH
⏎ behandlung	JBGQ_I;
⏎ bei	eM>S/;Q
⏎ beitrag	I[P@TE9
⏎ beitragsnummer	Z@E9[D9
⏎ beitragsrechnung	a?BBRIC
⏎ beleg	QEHTTF8
⏎ benefit	;NG_NER
⏎ bent	bFGJBNT
⏎ berth	YQD:L>O
⏎ bescheid	NI?fNA*
⏎ best	?[EP<AY
⏎ besteld	<;Cp0@1
⏎ bestellt	?:<o4=7
⏎ betaal	xGG3.GC
⏎ betaald	4>;^_4C
⏎ betaaldatum	=5B]Q:Y
⏎ betaalde	I9BV,Cd
⏎ betaalt	k;WA9I:
⏎ betaaltermijn	X;D/U3>
⏎ betaalwijze	2GJGnKL
⏎ betal	Z<X7QC>
⏎ betalen	M8H0_36
⏎ betrag	KM>@_R3
⏎ betreft	JEXRD?X
⏎ betriebskostenabrechnung	GDG[YJ<
⏎ betrifft	^=RUBLA
⏎ between	VWCO4?U
⏎ bev	CEGBQGd
⏎ bewaar	4VJC^CN
⏎ bewohnerparkauswei	EcGIHF=
⏎ bezahlt	9<D[iC2
⏎ bezwaar	JIT<aJG
⏎ bij	jUCE4SF
⏎ bijdrage	bYFC:AC
⏎ bill	Q6DEc=H
⏎ bird	@AE^R@X
⏎ birth	V9NKILb
⏎ bis	Q,O7FaY
⏎ biscuit	NFZ<U<T
⏎ bise	aJKA?EV
⏎ bitte	]Q=.G:a
⏎ blijft	eE;H<L]
⏎ blue	A>IGaMa
⏎ board	bAJ9XD9
⏎ boete	aHJ;PH@
⏎ bogotá	KSKX;KU
⏎ boiler	=POAUFW
⏎ boleta	Q;F6ZDO
⏎ bolletta	T8@GZD@
⏎ bond	83IaUGZ
⏎ bonifico	H>D_@;a
⏎ bonjour	AaNVD9N
⏎ bonne	<@LH/Qj
⏎ book	GW7HUg.
⏎ borrower	K>L<WEW
⏎ both	LHKb<HM
⏎ bought	Cl>605L
⏎ box	@UQLC[L
⏎ bpay	fIMIAMH
⏎ brake	IDN?_J;
⏎ branch	C7I_XSB
⏎ brest	@iKI9N9
⏎ bring	LN3EFUV
⏎ brother	f@H?:=S
⏎ brut	?HLe@L>
⏎ bruto	=?HXAHW
⏎ brutto	a@EU;<I
⏎ btw	c5E9KN4
⏎ bueno	GYIC_G9
⏎ building	Cb?DRJD
⏎ bulletin	;?Fa9F^
⏎ buon	;6MOU]Q
⏎ buongiorno	<LSCaEO
⏎ bureau	?X:WKDX
⏎ burgo	?RUKXKE
⏎ bus	L;OHFAa
⏎ buse	B@ILJGb
⏎ busines	SLIH?A[
⏎ buy	9PES:XU
⏎ by	>OAUY-a
⏎ bénéficiaire	RGDa9@9
⏎ c'est	J=<?]E]
⏎ caduca	1f<O4Y6
⏎ caducidad	9hSB:E?
⏎ caja	V8MPPIS
⏎ call	IO;>DaX
⏎ calle	@@EE:Xa
⏎ cambio	LLI6k>0
⏎ can	eQIZ-8G
⏎ can't	G6:Z;7d
⏎ canal	V@MLWMJ
⏎ cancel	4Sc?>SL
⏎ cancell	W7;@gG3
⏎ cancellation	^=<EaG:
⏎ canone	^XR1M?0
⏎ capital	F^J+RA[
⏎ car	PbA:]<)
⏎ card	GmF*a+'
⏎ cargo	[?_7KC3
⏎ cari	X;PHSIP
⏎ carné	QhDA<F6
⏎ caro	;8c<QAV
⏎ carry	8a@>=]K
⏎ carta	Ca?RW>I
⏎ carte	2rC5P7@
⏎ case	:QPVW7W
⏎ cash	F'L8j;U
⏎ cassetta	<]VIWK=
⏎ cb	2;E@jBI
⏎ cedolino	?EHfGI7
⏎ certificado	9MYAYCW
⏎ certificat	ObG>2MB
⏎ certificate	+^;6NPW
⏎ certificato	@dEJFJ>
⏎ cette	@^H[XB2
⏎ chang	FI^=MAU
⏎ change	X9M4X>S
⏎ charg	C3E_P>V
⏎ charge	O0=Q[CN
⏎ chassi	JdOMHN=
⏎ che	E@UBVDW
⏎ check	GW=]N9K
⏎ cheer	==^QSTQ
⏎ chequ	]AEV8@M
⏎ cheque	Z=ETO?2
⏎ cher	YMK6eK*
⏎ chf	j17[@=2
⏎ chi	SNR9QMN
⏎ child	C>JGVG^
⏎ chèque	a>A>[B6
⏎ chère	=eFOPAN
⏎ ci	KWT;RD<
⏎ ciao	EON5dJ?
⏎ cita	@7DBQJg
⏎ claim	B@9l2VQ
⏎ claimant	JJN_<LS
⏎ clas	Lh:DDKH
⏎ classe	RWF@<DZ
⏎ clear	o:KD4E<
⏎ clearview	[6KEHZI
⏎ client	N>LAO>b
⏎ cliente	@FWWXW.
⏎ clos	E?I=7Lo
⏎ club	1RQ?R^O
⏎ co	DnEZ9C2
⏎ coach	]2E8[:L
⏎ cobrado	.8HDrA@
⏎ code	4+940kc
⏎ codice	MaN?Ea6
⏎ cognome	@bFR@JE
⏎ col	gUDA>A:
⏎ collect	C9?Wd3E
⏎ collecte	7>F=K<k
⏎ come	DKK>fRE
⏎ comedor	XFBA>B]
⏎ commande	W:Ho1;,
⏎ comme	Q>NIXIO
⏎ commencement	;jFHEF5
⏎ communication	qHE@4JB
⏎ como	^B?JSMD
⏎ complet	;eFGa=;
⏎ compte	NNGT>C[
⏎ comunicazione	A@JNRD^
⏎ con	YUWKLF'
⏎ concepto	SA@?SKX
⏎ concerne	R:SGWJP
⏎ concert	a?KABAV
⏎ condicion	I]THJK<
⏎ condition	A_RB9TM
⏎ condizioni	Z@YIPH@
⏎ conduttore	HbIIBL>
⏎ conferma	>GSaHW;
⏎ confermiamo	BaAFMBS
⏎ confirmation	A9KHWI_
⏎ conformément	F?gNLNC
⏎ congratulation	D??aW7N
⏎ congé	GWAe=H4
⏎ consegna	>4Eb0TN
⏎ conservez	@]NSPKC
⏎ consommation	dE>QCH<
⏎ consumer	dEM>KJ<
⏎ consumo	d@K=JG>
⏎ content	;V]PKG=
⏎ contract	KY[Z?99
⏎ contraente	KX[F=D:
⏎ contrassegno	AbJJDKB
⏎ contrat	?bLEU@C
⏎ contrato	XXK@9BP
⏎ contratto	UXX?7H?
⏎ contribuente	YBJWLK>
⏎ contributi	E:@O3<d
⏎ contributie	aNH;IB@
⏎ contribution	N<S:YBY
⏎ contributo	fCDBKGB
⏎ contribuyente	PHGQ[F9
⏎ controllo	_cC>2@:
⏎ contrôle	Zd=8:?.
⏎ copia	UQFCa:+
⏎ copie	*BN=hId
⏎ copy	2EL9cFe
⏎ cordiali	U<RIQEW
⏎ corso	Lc=8ZA1
⏎ corte	YBG<2H]
⏎ cost	YSGIY<6
⏎ cotisation	KD5aU;H
⏎ could	mV>73L-
⏎ council	C:H5bEZ
⏎ coupon	C4@BMn7
⏎ coupure	AFJHLMa
⏎ couronne	YHI:RIC
⏎ course	NOG7U;X
⏎ couverture	XYBFMH;
⏎ cover	BSO3a8P
⏎ coverage	J[F8XC7
⏎ coût	LT@J@<_
⏎ credit	05AqZJ1
⏎ creditnota	MBGf7E?
⏎ cross	IDIDaBR
⏎ crown	b@IAJKH
⏎ cuenta	SE9M^F9
⏎ cuota	a6UEP5I
⏎ current	FT_-a@J
⏎ customer	:KNMX5c
⏎ cut	>?JBW_:
⏎ código	H:SC@?e
⏎ d	7QNNY:a
⏎ da	VN;IPKD
⏎ daarna	RLeB7C;
⏎ dag	OXN>K>R
⏎ dagteken	X@F_DB=
⏎ dal	+YFHPaP
⏎ dalle	<ND@B^T
⏎ dan	[;aFACR
⏎ danach	C^V4E3M
⏎ dank	@VILPK[
⏎ danke	UNJ9>8_
⏎ dankend	6BI>iG?
⏎ das	IM<_]U4
⏎ dat	Q]ZF;KA
⏎ data	7KEYLSa
⏎ date	CNEMR=e
⏎ dated	2JH6YGm
⏎ datum	NOK?U:Q
⏎ days	Me>PJH:
⏎ de	LWFKJ5[
⏎ deadline	H2V66YZ
⏎ debe	mD:P7H5
⏎ debit	)<D4tBN
⏎ dec	a-CJG*c
⏎ december	ODa^JD<
⏎ decision	7FLSUDd
⏎ declan	]d>=7;E
⏎ decorrenza	DgOD<E8
⏎ deductible	>aG[?MD
⏎ deduction	IKNdTK9
⏎ defendant	YDL=YEI
⏎ dein	JFdGM=D
⏎ deine	/<LR_Ca
⏎ del	H-<aIZJ
⏎ delinquent	dHJACCH
⏎ deliver	UEAI_H:
⏎ delivery	V8IVO/P
⏎ den	PY:VUI=
⏎ deposit	aR;QIE>
⏎ der	RBRIO0a
⏎ dernier	SHQ9&aS
⏎ derrama	tCE;?@.
⏎ description	EDL@H[a
⏎ descrizione	^ELV8JD
⏎ descuento	RIAc6BO
⏎ desde	3YB=QTU
⏎ destinatario	Q9CZ2CZ
⏎ destino	:d@<aEA
⏎ detach	fKKHANA
⏎ deux	bKL6AH[
⏎ devi	F4B=6mJ
⏎ deze	T@T>@ZR
⏎ dhr	CG9fKHH
⏎ di	/+@HP7s
⏎ dic	[CCLOF<
⏎ dicembre	aUE<DBS
⏎ did	OESd8O>
⏎ die	IY6XM<Y
⏎ dienst	FZIR9KZ
⏎ dienstag	X8M@B?Y
⏎ diese	HDAOX@M
⏎ dinner	6fDU<>E
⏎ dirección	RX<K^NB
⏎ direct	S?LTYB-
⏎ disdetta	aEe?%A7
⏎ distinti	VHPD[K4
⏎ dit	Fa?GNZ=
⏎ dividend	6?Jb<G]
⏎ division	@^LIELV
⏎ do	R?J@MRV
⏎ dob	>VJIEJU
⏎ document	PB?:RC^
⏎ documento	2IFaGAX
⏎ does	a;@T<FQ
⏎ dog	Z]EB9CL
⏎ don	U;;PK@X
⏎ don't	MNN[1DS
⏎ done	IiE92FD
⏎ door	A5I:H^d
⏎ dopo	F7hFRHE
⏎ dos	XZG?BW8
⏎ dossier	LH:Na;E
⏎ dott	@STMBNU
⏎ dpto	aYB=KKA
⏎ dr	S@PQABa
⏎ driver	]SESD:B
⏎ drop	XDC8S?X
⏎ du	#WE>TeQ
⏎ due	_:EQC=W
⏎ duplicata	XJNBRB?
⏎ duración	BVaH>I?
⏎ durata	BZS@F_7
⏎ durée	<Z[><HN
⏎ duty	YSJAR@8
⏎ débit	I@@3eG6
⏎ début	5aQ=/>Z
⏎ décembre	EXPWSH8
⏎ déjà	QNUY=BG
⏎ délai	[>SRJH8
⏎ délivré	EbKHGH@
⏎ délivrée	=bCEZF;
⏎ départ	UTAO7BX
⏎ dépôt	LXBV8[>
⏎ día	;AAG?Eg
⏎ e	d36KB[T
⏎ each	3JOcDB[
⏎ early	6SQ;9dM
⏎ earning	4BKq;GJ
⏎ ecco	UHBT:VW
⏎ een	SW5BLa8
⏎ eerste	MaFa,:.
⏎ efecto	CfLI8FD
⏎ effective	BmOCRE2
⏎ eft	Z=IaGH<
⏎ eftpo	0OOLoLF
⏎ egregio	<TP[ZI7
⏎ eigenanteil	S]E7OE;
⏎ ein	aZM@CD1
⏎ einbauschrank	[DH8MX>
⏎ einddatum	9q<@C?1
⏎ einde	5fB:9@X
⏎ eine	FB=H9_a
⏎ einfacher	aONMCON
⏎ eingang	HARa?IU
⏎ einkommensteuer	cBGS:KC
⏎ einladung	@@HIIJc
⏎ einzahlung	nHK:6GH
⏎ el	Q=RQG5a
⏎ electricity	TaMS@BH
⏎ elle	YK<:TEW
⏎ elternbeitrag	SEC<^F?
⏎ emergency	jMIK1@G
⏎ emil	Rd?D>E:
⏎ emisión	SaJFUH6
⏎ emitida	i>JC;BA
⏎ empfangsschein	aIJLDMJ
⏎ empfänger	I7AZ6EW
⏎ emplacement	LZLMWN@
⏎ employee	.=?bQEa
⏎ employer	0S@E7Bo
⏎ employment	?FL^GKP
⏎ empresa	3WEDXE[
⏎ end	J=^F;@b
⏎ ende	1AR<F>i
⏎ ending	;WJE=Ia
⏎ ends	7UP=6aG
⏎ energy	a>MTIKU
⏎ enfant	UTQ;VD:
⏎ engineer	>NICPHZ
⏎ english	C;KIHLh
⏎ enjoy	?IAaQB[
⏎ enter	3^LEcTD
⏎ entrada	WPDB7Ga
⏎ entrega	PBHi+:>
⏎ entregado	P=C[O:L
⏎ entri	aKW=@CM
⏎ entro	b?55U96
⏎ entrée	M[=:F>a
⏎ equipo	FbMBJD9
⏎ er	g1OA[5,
⏎ es	P4LI_;N
⏎ esporre	DUIC@EY
⏎ estado	8aQ<XGQ
⏎ estate	W?Wa:@A
⏎ este	>C>;bHa
⏎ estimada	R_>RUB=
⏎ estimado	:USXQV>
⏎ estimat	=TCS?XR
⏎ estimate	H<K<;g<
⏎ estratto	V@P6IEW
⏎ et	R/LFQZV
⏎ euer	c>T;<GK
⏎ eur	a%3[B/"
⏎ euro	n(+<N,O
⏎ exam	c>TAD9K
⏎ examen	SaA=8RE
⏎ exces	<a]T3C8
⏎ exigible	d<B?LC:
⏎ exp	9b:=6]5
⏎ expect	39Gg<?Z
⏎ expedición	FaEJHG@
⏎ expediente	fFKHBGF
⏎ expir	Ek,:,d"
⏎ expiration	>eBE=b:
⏎ expire	8YT>:[:
⏎ expiry	4kGED9J
⏎ extra	jNE60=U
⏎ extract	RNUNYM9
⏎ extrait	GGaWEMB
⏎ factura	VT;?T?B
⏎ facture	U57-b:O
⏎ factuur	bS=.N94
⏎ factuurdatum	hBEE@E?
⏎ fahrzeug	;j=FCG7
⏎ fait	LS@6TLU
⏎ faktura	u<C8%?5
⏎ fakturadatum	i<A65=;
⏎ fall	V67UM>[
⏎ fam	aaGA:@9
⏎ familie	N>VG[H?
⏎ famille	9ZQ>hJ;
⏎ family	RcBCS6F
⏎ fare	>5G<b;V
⏎ father's	J9NMTM_
⏎ fattura	a49&W97
⏎ fd	@REMDLY
⏎ feb	h.B8BHa
⏎ febbraio	QAF>EWX
⏎ februari	Y19b<59
⏎ february	Y"GKPEb
⏎ fecha	HQHVI:V
⏎ fed	CGMaJNB
⏎ fee	PFHNb/A
⏎ fees	]>N2P;T
⏎ feliz	>UTC;[=
⏎ ferie	@EKfII8
⏎ festgesetzt	aHHZ<IA
⏎ fibra	>:;F]bF
⏎ fiche	>PHc<L=
⏎ file	<bHU<GW
⏎ fin	;aLLE7U
⏎ final	a/CSUT%
⏎ fine	VYH/[2:
⏎ finish	WY?B8LP
⏎ fino	:>YD@aI
⏎ fire	a4FCC@d
⏎ firma	X<XS?BV
⏎ first	O59QTZT
⏎ fitt	9XBD@_T
⏎ five	<[J_BEB
⏎ fixed	A]F7=Ba
⏎ flat	]]:NDT7
⏎ flight	:NK[:B]
⏎ fond	PFD?@F^
⏎ fondo	eCI;BET
⏎ food	IQKSV<Q
⏎ for	;GE8fZS
⏎ forderung	fIEDAK?
⏎ forfait	RTBRSF;
⏎ form	a;?OJ6R
⏎ forma	;KX9hF<
⏎ fornitura	aMNJEMM
⏎ four	bTFK<@:
⏎ fr	N0///5p
⏎ frai	aSOZ%?5
⏎ franchise	T;XTYI<
⏎ frau	L9FNOLa
⏎ free	+PF:1nK
⏎ freundliche	FSXTSH:
⏎ fri	PEGER@Z
⏎ from	2YETK4a
⏎ fuel	@IJTiG;
⏎ full	MRB8TX?
⏎ fund	CXAX,:a
⏎ further	L3?[UEY
⏎ fällig	ZSC*Y;"
⏎ fälligkeit	iPQ,>B:
⏎ fälligkeiten	aJIGKKD
⏎ février	PRNa2BD
⏎ für	W?KROHN
⏎ g	JOV;P@U
⏎ g'day	5_U=KLG
⏎ gaat	I4bCWI?
⏎ galette	BCFCR?b
⏎ garage	XPC?^G6
⏎ garanti	9I[?_@<
⏎ garantie	?gD:Z?7
⏎ garantiebewij	CgBE>D>
⏎ garantía	@]ETUE=
⏎ garanzia	AcA=VQ=
⏎ garde	ZJTT@JH
⏎ garden	:>VGN<f
⏎ gasto	fM>PFG<
⏎ gaz	N;RDWTK
⏎ geb	YaKCCJ=
⏎ gebi	<iED6G>
⏎ geboren	F]B;>=T
⏎ gebühr	aaCO;?3
⏎ gebührenbescheid	jGDH:KE
⏎ geen	ULa<ER;
⏎ gegen	V@DTL_7
⏎ geht	^?COKF8
⏎ geld	c8K=8DN
⏎ geldig	4wB85.9
⏎ geleverd	Y?BO^A4
⏎ geliefert	=BDaXBE
⏎ gelieve	pBJD3HB
⏎ general	aKJEBHV
⏎ gennaio	]DJJE=W
⏎ gent	OSL?MGV
⏎ geoff	aSF@DGK
⏎ gerät	EdEIECB
⏎ gesamt	c>9KLQ4
⏎ gesamtbetrag	@DM@hJE
⏎ gesendet	I@VJDJX
⏎ get	X6F@Va:
⏎ gezahlte	KD=ULE[
⏎ gift	9iEQX32
⏎ give	9aC@CI^
⏎ given	?bJHGFN
⏎ goed	BOBQgJ9
⏎ good	/q?M2R@
⏎ government	HCLETHa
⏎ graag	ZGJB;DY
⏎ grab	]@D:KUR
⏎ gracia	eHP1H<>
⏎ grand	@CLDI[X
⏎ grant	1XCj3Z%
⏎ grati	:^UDA6P
⏎ grave	WcADDI9
⏎ grazie	YYBH66c
⏎ green	]VWJ;G@
⏎ groet	d]DFH9*
⏎ groeten	7aMGBEV
⏎ groetj	Z@M@OBU
⏎ gros	9GF_8>]
⏎ ground	i?IB?I<
⏎ grund	?;D>[Ac
⏎ grundabgabenbescheid	aHHGJL@
⏎ grundprei	EaM?Q@>
⏎ grundsteuer	YCC8XG;
⏎ gruß	YPW5VC/
⏎ grüezi	AZUFUK@
⏎ gst	iHV??I9
⏎ guarantee	CcFE?@V
⏎ guest	O3]9[AK
⏎ gut	aYBIBJ<
⏎ gute	>H^OKDU
⏎ guten	NNKXG@R
⏎ guthaben	5>F]3=]
⏎ gutschrift	7=Gk7EB
⏎ gültig	0cG91EJ
⏎ h	[=;RS5O
⏎ ha	VM.OO:V
⏎ hai	X3fAMJC
⏎ half	a6KQERD
⏎ hallo	OeBVD7>
⏎ hand	NJGb@C:
⏎ handteken	RUFBZK?
⏎ happy	C^a9[5F
⏎ hartelijke	9[VIAHG
⏎ hasta	@_9:7_D
⏎ hauptforderung	aMJMHOL
⏎ have	G;OD?Vc
⏎ he's	e?K=>CQ
⏎ hear	?>H:]F^
⏎ hebt	IZGWSM?
⏎ hecho	U@F=5c<
⏎ held	@KMEJDc
⏎ hello	SR@E[,M
⏎ hemo	B[=ZRG:
⏎ henk	a@?KVM>
⏎ here	JaVW:I4
⏎ here's	?;P=S_Q
⏎ herr	kaG<)8E
⏎ herrn	[MFJYK6
⏎ herzlich	ATJFHIa
⏎ herzliche	@XPAZIA
⏎ het	U"QZ2;e
⏎ heur	NBHj=I;
⏎ hey	YPa?IL)
⏎ hi	^NAJV;B
⏎ hierbij	=VN;<Aa
⏎ hiermit	>aM=IKF
⏎ hire	~?PC'G5
⏎ ho	NNGbEJ=
⏎ hochachtungsvoll	]@TRLL>
⏎ hoi	OTNGZC:
⏎ hola	GaK9LUF
⏎ holder	Bu@a25"
⏎ holiday	HDOg:ML
⏎ home	EY<4T>Y
⏎ honorair	aFKV4J=
⏎ honorar	PEHX7GU
⏎ hoofdsom	aLLGKMC
⏎ hora	;=EBRKf
⏎ hospital	ETKG=K^
⏎ hot	B;HFBBj
⏎ hotel	;7DW5aS
⏎ hour	=NEY]>N
⏎ hous	MFNc>LB
⏎ house	UIQXUF<
⏎ how	HNV8cT=
⏎ hr	1W@^V=N
⏎ hst	cFXL?II
⏎ huur	=Ha7]<S
⏎ huurder	B^]G?H9
⏎ i'd	aKDEIID
⏎ i'll	UGI]<=L
⏎ i'm	]NLA29W
⏎ iban	c?C4M@M
⏎ ich	]63SP?U
⏎ id	U]KUGK;
⏎ if	eKIS4>T
⏎ ihnen	^COA7JN
⏎ ihr	JWNII+V
⏎ ihre	FaIa9:R
⏎ ik	@JGAKEe
⏎ il	QMJQM>O
⏎ im	9aFQXF9
⏎ immatriculation	EaJHDJ@
⏎ import	TLNAS>G
⏎ important	_NJHDY?
⏎ importe	GW9K^<A
⏎ importo	NKTVTG%
⏎ imposta	aAC;RIF
⏎ impuesto	e<A=GCN
⏎ impôt	L;GV/Da
⏎ in	>EM]L=]
⏎ incasso	Y>U<@E^
⏎ información	M=P@8D_
⏎ information	Z;MGEK]
⏎ ingang	?k<FAH5
⏎ ingangsdatum	5gB<8>V
⏎ ingreso	P?F_9EO
⏎ inh	OY^H?HG
⏎ inhaber	Bh?GC@<
⏎ inicio	[ZN?5=C
⏎ inizio	ISB>2YW
⏎ inkomstenbelast	LAI^=FB
⏎ inscription	WI>@NBY
⏎ inspect	DSD?BDV
⏎ install	@cCG7TR
⏎ instalment	vQ@'4>H
⏎ instruction	5[M8GGV
⏎ instrument	?YG>:Da
⏎ insur	7oSF,@F
⏎ insurance	a3HNNE>
⏎ int	bFIG<JC
⏎ interest	a:LP"9d
⏎ intervention	XMHHYF>
⏎ intestatario	NVJEXD=
⏎ intérêt	<VM3A<g
⏎ inv	R@F0h>8
⏎ invoice	WLC8OSP
⏎ irpef	:AHQDF]
⏎ irpf	>AIW>FX
⏎ is	V0YX>SM
⏎ iscritto	:PV;@A_
⏎ issue	bIYX5E+
⏎ it	IDKhEHN
⏎ it'll	AaJd;A8
⏎ it's	K@;GJbY
⏎ item	@IPa?6Z
⏎ iva	k05D@IQ
⏎ j	U/PTURG
⏎ j'ai	TBM;VFQ
⏎ jahresabrechnung	YEGUJH@
⏎ jahresbetrag	RBCB]E<
⏎ jahresgebühr	FMN@bIK
⏎ jahreskarte	@gFGDJ;
⏎ jan	d%E9;Bd
⏎ januari	NLKX?4U
⏎ janvier	KHGHZ@T
⏎ je	FAT^S;L
⏎ jean	UIIYFK@
⏎ jens	NPIHaJ:
⏎ job	dVAHB3A
⏎ join	EL>Z5d?
⏎ jour	<@R=^Gb
⏎ july	dHBM/FO
⏎ june	I.RRYVG
⏎ juror	:BKTEEd
⏎ just	[V59MHL
⏎ k	RQ6TYEK
⏎ kan	a?DAMJX
⏎ kantoor	QRHXUK>
⏎ kassenzeichen	n@AA<D9
⏎ kaufdatum	?h@?;<=
⏎ kaution	aZAF3E<
⏎ kd	YBPa:ED
⏎ keep	9SESLOY
⏎ keine	9a9[5AE
⏎ kennzeichen	jP@=,CN
⏎ kenteken	BhB;N<H
⏎ key	KPHVVE?
⏎ keys	BXH>[?S
⏎ kg	XYCY695
⏎ kind	RO<1W>U
⏎ kindly	j2BOHAK
⏎ kit	L=DZWGH
⏎ klant	UKCDM:T
⏎ kleine	NPRLZL<
⏎ km	CVJ>e=;
⏎ konto	S7:Z0A]
⏎ kopie	QGJ?XKA
⏎ kosten	ZI<a1AQ
⏎ kr	a9G>YJ5
⏎ kunde	bZ@LHA-
⏎ kundennummer	PNF<^GF
⏎ kündbar	?0sE<??
⏎ kündigung	9;aFQ@N
⏎ kündigungsfrist	?SPISJQ
⏎ kč	j13V"4%
⏎ l	KE?;TBa
⏎ l'abbonamento	;[SLVLC
⏎ l'assemblea	HFYH]M>
⏎ l'importo	4GFl>KB
⏎ l'équipe	HR[SA;M
⏎ la	HXXHT?J
⏎ laatste	BS_KBW-
⏎ labor	BEK?UBa
⏎ labour	ZAJ=YC>
⏎ land	QSF@UHJ
⏎ landlord	>e:I_F?
⏎ las	A*SFW@c
⏎ last	MSD;GUW
⏎ late	U0C0UGY
⏎ laufzeit	2bY@3S1
⏎ lave	UQCH[E@
⏎ lavoro	h@FB8IV
⏎ le	CYNl;8K
⏎ leak	BFKIgL@
⏎ lease	NfY@0@,
⏎ leav	FB]??Wa
⏎ leave	lC2Q06J
⏎ left	SZ=Ba:/
⏎ leider	PFUG9M]
⏎ less	ZHFF[9,
⏎ lesson	VAS>aB0
⏎ let	DR?5YWQ
⏎ letter	aB<97De
⏎ lettura	[;BC:Ce
⏎ letzte	]_/@BHO
⏎ letzter	GQ^2/[H
⏎ lever	8<E_8aE
⏎ levy	lCBATB5
⏎ licence	TcK:O62
⏎ licencia	BfWD5H:
⏎ license	P^MMIL?
⏎ lid	NZKX:A;
⏎ lidnummer	IZVA8V<
⏎ liebe	NMPQQ9M
⏎ lieber	6a8dT;:
⏎ lief	>QURAEX
⏎ lieferschein	ICHN?G^
⏎ lieferung	VAFc>I3
⏎ lien	bFLI<JW
⏎ lieve	I:QHOI]
⏎ liever	V[ZE7G9
⏎ lift	T/:7[9Z
⏎ ligne	X@FQQGB
⏎ limit	FVGFCa;
⏎ limpieza	cABFDGU
⏎ line	TEE<P?Z
⏎ linea	fL>;.AS
⏎ liquidación	j=EO5T7
⏎ livré	aTGS:=G
⏎ lo	1>VdNCS
⏎ loan	;WBH]:V
⏎ local	XEOE>XM
⏎ locataire	UYNFJI=
⏎ logement	Q]K>RI7
⏎ lohnsteuer	4=Fa=BV
⏎ loonheff	:=F_>FQ
⏎ loopt	6eWC<F9
⏎ looptijd	@bZA7F8
⏎ lordo	;GJgBG;
⏎ lost	YYRR7BG
⏎ lot	QDOV[A-
⏎ love	ANW8RJ[
⏎ loyer	UX>1SU?
⏎ lugano	]RLH?MB
⏎ lugar	b=FE?KX
⏎ lunch	F@KMOGa
⏎ luz	GSSRYI=
⏎ läuft	=_MDXC5
⏎ línea	R5F;]D<
⏎ líquido	:8Ek0@J
⏎ m	OF;Z;LZ
⏎ ma	@4GA<Ml
⏎ maak	qEDD6JG
⏎ maart	O?WUQD?
⏎ mahngebühr	gKCN=OG
⏎ mahnkosten	[I>KXNG
⏎ mahnspesen	cIKMAMG
⏎ mail	TS=a?IE
⏎ main	V<HIETZ
⏎ maintenance	d@J>6IV
⏎ make	aMME>KV
⏎ malgré	nD@K?NA
⏎ manager	9LFSSKa
⏎ mano	g>CETD?
⏎ mantenimiento	=TQJZKE
⏎ many	U@NCTAO
⏎ mar	E7GIEFj
⏎ march	O@>a2SN
⏎ marcu	Z<HMF@_
⏎ margaret	hW75J<7
⏎ mars	F?Eg/;@
⏎ marzo	J8=X9Rf
⏎ material	?RJLNaT
⏎ math	=?G=>Ug
⏎ matricola	NaGB8BI
⏎ matricule	VHNFWM=
⏎ matrícula	Oe<;GS3
⏎ maturity	5bKZ:DG
⏎ may	W-8Sa5Z
⏎ me	j;?<:>S
⏎ mededel	g:AB4DZ
⏎ medical	TWI:PIJ
⏎ medicare	KFKa<KX
⏎ mei	HVCa:AK
⏎ member	MMJ_9BS
⏎ membership	s[J;"8+
⏎ mensa	d:GGFJK
⏎ mensualité	a[;LABB
⏎ menu	eQSBA=@
⏎ merci	R9>S]S7
⏎ met	7BVGS]W
⏎ meter	eNEQA>K
⏎ meterstand	JH=:QB]
⏎ method	5EHJjKZ
⏎ mevr	K5EUQVW
⏎ mevrouw	=@E]WRS
⏎ mi	GKP7E<c
⏎ miete	MYQ:5@N
⏎ mieter	8_TQMDD
⏎ mietvertrag	N]>S6F6
⏎ mietzeit	TWRLDK<
⏎ mileage	NWJW<KR
⏎ mini	=:SIZLW
⏎ minimum	jSO7CC-
⏎ minut	9GMHDGg
⏎ mise	VLSL@WG
⏎ miss	PEK6_;O
⏎ mitgli	Y]UA>C<
⏎ mittwoch	F=D?DGf
⏎ mme	CX9QhH7
⏎ mobile	>?G=9Gn
⏎ mode	8@L8wF1
⏎ model	EVFD7YJ
⏎ moin	T9YEYJ8
⏎ mon	U:H>F<a
⏎ money	]?GLM<K
⏎ monitor	d[DF7E<
⏎ montage	S;B<aTA
⏎ montant	K8?bN6T
⏎ month	XXML4RJ
⏎ monthly	NRZN01^
⏎ monto	Q9<5_FS
⏎ monture	I:AP]C>
⏎ more	YESa?LA
⏎ mortgage	EYC;A=a
⏎ mot	Tb=A88-
⏎ mother's	P:NJJaS
⏎ motivo	.FOYZDb
⏎ motor	:q?@4[.
⏎ move	2KQT4Mc
⏎ mr	HS9TDJ[
⏎ mrs	cPJOG;E
⏎ ms	>MH=W;e
⏎ must	LcD?<V3
⏎ mutuelle	cDI=IJ@
⏎ mwst	v?:=7=Q
⏎ my	Y.>8:<o
⏎ ménage	eGJEBHC
⏎ möchten	9^YHEM:
⏎ n	9j<?TKE
⏎ na	aOOD:@D
⏎ naam	Jl5@6:F
⏎ nachzahlung	l?=DHB9
⏎ name	&q7GI5W
⏎ named	>NF[JIV
⏎ national	FFMaJHW
⏎ nationality	LnNNNN1
⏎ nd	o;F?H>C
⏎ ne	0SGEgXQ
⏎ net	P*<yB70
⏎ neto	I@Gk0<8
⏎ netto	F*7t#2I
⏎ neu	>MYEE^<
⏎ neue	?3SESUX
⏎ neuer	EKGKP=]
⏎ new	T-QGGWZ
⏎ next	CVPRJ:P
⏎ ni	DJNaHM=
⏎ nicht	8aVUFR=
⏎ niet	GQEDa:M
⏎ nieuw	TAOC7Da
⏎ nieuwe	JVTE8AX
⏎ nieuwjaarsborrel	>>SBE>b
⏎ nieuwsbrief	@TVLIJR
⏎ night	W8CL5]S
⏎ no	"U.TdSb
⏎ noch	AJQ;f<O
⏎ nog	VZA.X;7
⏎ nom	9fHGDQ<
⏎ nombre	=Q@<@Ce
⏎ nome	NW=KTJT
⏎ nomination	DEAIHJf
⏎ nominee	?_IDDMQ
⏎ non	8[SUVSA
⏎ nonostante	cJIIFNI
⏎ normal	I;EM;V]
⏎ nos	LFHaL>O
⏎ not	OWMU"f1
⏎ nota	BLBaU;E
⏎ note	X,NLRPB
⏎ noth	"4=2|If
⏎ notice	WBSDK9a
⏎ notificato	j@JE<GB
⏎ notre	QQRBUF:
⏎ nous	LAKLS4]
⏎ nouveau	F@JULE^
⏎ nov	E3AHIQf
⏎ november	c8AR@@S
⏎ novembre	VFRATJ@
⏎ now	N^G<WC5
⏎ nr	KcIP<H@
⏎ nu	CO=I=a]
⏎ nueva	P<UAaEM
⏎ nuevo	D=HaB[Q
⏎ nulla	:DGBlI9
⏎ number	ZaFV3CD
⏎ nummer	5eC@OFA
⏎ numéro	FAKHNMb
⏎ nuovo	M>XICIa
⏎ nur	16A:Uq1
⏎ nº	5eB:GG[
⏎ nächste	D_QD=1P
⏎ nächster	aAUC?EK
⏎ née	X[I?DHM
⏎ o	NaN83;W
⏎ objection	aJNKJOE
⏎ objekt	T<<?[IN
⏎ objet	JaR<B=[
⏎ oct	<IJU[HP
⏎ october	]:C6:Jb
⏎ of	XaFIF4C
⏎ off	:WR>I6a
⏎ offen	oDC@AH4
⏎ offence	d=GOGHJ
⏎ offener	GVND]K9
⏎ offer	20<;=qJ
⏎ office	aDH:@C^
⏎ official	E?OHaL[
⏎ offre	E==FEl=
⏎ oggetto	UUFSMR=
⏎ ohne	YOh?/=:
⏎ old	PG;SK=Z
⏎ omschrijv	DOQU_I:
⏎ on	mJ=>DHI
⏎ onderwerp	ROWJQL;
⏎ one	OPW(FbA
⏎ online	aF@HT>R
⏎ only	a<C:9a:
⏎ ons	L=QG[IK
⏎ ontvangen	)9>,|?8
⏎ onze	O=TIPIW
⏎ open	.GUC:Wq
⏎ openstaand	,GI?lH^
⏎ opgemaakt	MQD:CSV
⏎ ophalen	FGJXO@Q
⏎ opzeggen	8IjH2F=
⏎ opzegtermijn	<<bFOHP
⏎ or	Q.<@<Fh
⏎ orario	F3Q=6@i
⏎ orchard	GDLG>aV
⏎ order	0G;vBa1
⏎ ordinary	BDLaCTP
⏎ ordine	I6Kl1?0
⏎ ore	=9H_XDQ
⏎ original	aJOEWB6
⏎ otherwise	_EXJGE>
⏎ our	W2ABFgV
⏎ out	L4>6V;b
⏎ outstand	E=E]]C3
⏎ over	b?>H?a7
⏎ overdue	]EN?YI/
⏎ overtime	<@FOBH_
⏎ owing	?BLLcFO
⏎ owner	Aa@Q^>6
⏎ p	Q9VUN>V
⏎ paar	?9:lIC5
⏎ pacht	Z<:@Y@<
⏎ paciente	]4A7ODW
⏎ pack	ROGX<@R
⏎ paga	0;EXmS1
⏎ pagabile	o>@=/C:
⏎ pagada	6:YEkL@
⏎ pagado	9LAXg9,
⏎ pagamento	LECQ^67
⏎ pagar	XKJ@RF>
⏎ pagato	-NBViA6
⏎ page	<HC>@Dd
⏎ pago	U:PG]>2
⏎ pague	gFEC3QB
⏎ paid	)ORXtA6
⏎ paiement	a@KPDR8
⏎ pakbon	A;Gj5B6
⏎ paper	Z0W8Q=V
⏎ papier	:>DB?>i
⏎ par	VaHZ:C8
⏎ para	U8cN8U?
⏎ parent	O9JATC^
⏎ parish	M>FGE[T
⏎ park	BDC1[Mc
⏎ part	QV=CG0V
⏎ parzelle	Mf<43=C
⏎ pas	RV^8+8S
⏎ pass	>fEAB>E
⏎ passage	^GJCU<A
⏎ passenger	U2H<A=c
⏎ passport	TPH?LDV
⏎ passt	T8]S<;O
⏎ passé	TXD85YR
⏎ past	U;T>:Fa
⏎ pasti	e=FEQE<
⏎ patient	MK>8]CX
⏎ patiënt	S;>G[BH
⏎ patiëntenfactuur	aHLIBKJ
⏎ patron	JXZIYH5
⏎ pay	~1?R";M
⏎ payable	X08fB/1
⏎ paye	@@Ji@I8
⏎ payee	3GLh8CV
⏎ payez	^FGE:[D
⏎ payment	_4>c@N=
⏎ payroll	P>IJZJP
⏎ payé	BME5q<6
⏎ paziente	ANC>c@S
⏎ pedido	I7Do-A-
⏎ penalty	OID3a?P
⏎ pendiente	Q@H:YH@
⏎ pensioenpremie	>@IVBIV
⏎ pension	1BHd8FR
⏎ pensioner	U>Ia;<K
⏎ pensión	C7AZA=b
⏎ per	PHGDaLK
⏎ period	5jMM3RY
⏎ periode	a4QNE?<
⏎ periodo	[6JMTFL
⏎ permesso	DfJHGJ;
⏎ permit	Vm?O5>)
⏎ personal	NaAJSC@
⏎ período	WBHY;JO
⏎ petit	FN_EYG9
⏎ phone	SSRA=JV
⏎ photo	[aQ?5>K
⏎ piano	XWD:XD=
⏎ pick	:<AbYNR
⏎ pin	3XF:m78
⏎ pitch	SaUDBH<
⏎ pièc	DfKHFG@
⏎ plac	]>IAUW8
⏎ placa	]XB?IF9
⏎ plan	RMWKP8E
⏎ plann	?PUDFB]
⏎ plaque	X[CT9D4
⏎ plate	TaD?A9G
⏎ plazo	R=R6a??
⏎ please	MIAEO:a
⏎ plot	EgA8Y:@
⏎ plus	<<XQCRV
⏎ poi	6WC:>]Z
⏎ poli	:PW?SAY
⏎ policy	QhBNC@A
⏎ policyholder	K[9BJEP
⏎ polisblad	DaCJDII
⏎ polizia	PVEG:GW
⏎ polizza	LdJB7H>
⏎ pool	R@DCa=S
⏎ pop	W9Fa?9]
⏎ portare	;:?GBKi
⏎ porto	O<EC=Fa
⏎ pose	B>C>ScR
⏎ position	J@GSKNc
⏎ post	/WW<H>b
⏎ posto	9_KA;]=
⏎ pour	R=^9FUM
⏎ practical	?PEEGFa
⏎ pratica	HV@NUX=
⏎ pre	Z=VJBBX
⏎ preaviso	FEdHFH?
⏎ preavviso	H6[F>Ka
⏎ precio	NHZD5TR
⏎ prei	>aG8F:V
⏎ preisgarantie	>[JHXFA
⏎ premie	GdT@<D9
⏎ premier	T@^B<BP
⏎ premio	MdN>E;0
⏎ premis	DcIACHK
⏎ premium	X_--NA@
⏎ prepar	BCJD?aa
⏎ present	RDY=6ST
⏎ prestazione	iBFP5G@
⏎ presupuesto	=;@;GlD
⏎ preventivo	C5;50r4
⏎ previou	e;HOIJL
⏎ prezzo	OIb=8QK
⏎ pric	</UFNiH
⏎ price	;LTQ3_W
⏎ prij	@PaL?Y>
⏎ prima	U^R9EG>
⏎ prime	LXVL@TG
⏎ primera	@SDMJaC
⏎ principal	aLU0BAR
⏎ print	IEa>YP;
⏎ prise	KME<T=W
⏎ private	A^[K@GI
⏎ prix	UaI<3X5
⏎ priya	7bBZ<?E
⏎ prlv	EFKB8Md
⏎ process	RVLa=H7
⏎ prochain	<SHBT>X
⏎ prochaine	h9O97?U
⏎ product	/ZY;aG/
⏎ promemoria	8FUF>Bf
⏎ promoción	@;DFEg>
⏎ proprietor	AbIJCLG
⏎ prossima	OQWDM=O
⏎ prossimo	:BTaJFL
⏎ prot	USQH=NP
⏎ protection	8bOC;X9
⏎ provider	A@NR>Mb
⏎ provision	g@EK5HC
⏎ prämie	BiM8-DO
⏎ prélèvement	b/JSB>Y
⏎ prêt	LR@;]?H
⏎ prórroga	W>aH>F?
⏎ próxima	jUD<?>C
⏎ próximo	>7^j+AJ
⏎ ps	OC]a8J4
⏎ puede	P[QU:H5
⏎ pulizia	pBB>3G?
⏎ pupil	bCHBDFO
⏎ purchas	KgEAR?0
⏎ put	MaG<K=O
⏎ può	dH;W7DC
⏎ páguese	kHKC8G@
⏎ période	SSSa8E<
⏎ póliza	SeW@=>/
⏎ qty	Y>FT,:[
⏎ quarter	n:E<5DH
⏎ quarterly	H@ZaVG5
⏎ que	VQLUTE6
⏎ queda	JEG=aBB
⏎ queri	h<DCXG1
⏎ querido	:NQFCG_
⏎ question	JZ<ZTGA
⏎ quien	YB[KLL@
⏎ quittung	0BH;kHB
⏎ quota	JJF7Z:W
⏎ quotation	*>E85{2
⏎ quote	.B>:MmW
⏎ r	a@6_L;D
⏎ raccomandata	hJFKENJ
⏎ rappel	[?NVLG4
⏎ rata	_0BJRNC
⏎ rate	a[[PF5,
⏎ ray	ZQCd/:/
⏎ rd	M@J@UDZ
⏎ re	PXZFVG<
⏎ read	SIA7H8e
⏎ ready	Y5<PU/O
⏎ real	OGK>NF^
⏎ reason	LT@MNDX
⏎ recargo	fGIH=ME
⏎ receipt	6(BD~2,
⏎ receiv	F8GJl=8
⏎ rechnung	g:;IQ8(
⏎ rechnungsbetrag	^CF<Q@<
⏎ rechnungsdatum	W9>9ZB>
⏎ rechtsbehelfsbelehrung	WEDE]M>
⏎ reciba	FJPT]M<
⏎ recibimo	6SG@XMW
⏎ recibo	<1=UZA^
⏎ reconduction	A;kMDKB
⏎ record	?GLb>ES
⏎ recuerde	M=YJWLG
⏎ redevance	[TZG;LD
⏎ ref	=EOQUQ[
⏎ reference	URCKXX3
⏎ referencia	MIEY?NY
⏎ refund	)AEv>><
⏎ refuse	eLNGBM>
⏎ reg	PV?_>?5
⏎ regard	HZMaY@/
⏎ regd	P_NMOM=
⏎ register	,Z:RMGa
⏎ registration	UjAB2:?
⏎ rego	aCGFWB?
⏎ regular	@@YfHM@
⏎ reken	e<>AH==
⏎ relevé	>7;H_;a
⏎ remain	PWE0YB:
⏎ remboursement	RBFa6G=
⏎ remi	BIN_ZC:
⏎ reminder	SPHEVJ>
⏎ renew	UgUC67"
⏎ renewal	RaH7D:F
⏎ renouvellement	GTQIA:R
⏎ renovación	5Di@BCE
⏎ rent	aKAGG8O
⏎ rental	]B^FAO?
⏎ rente	9[CX7;T
⏎ repa	]8C7VR<
⏎ repair	W:QC8Ra
⏎ replace	R:HCS_3
⏎ replacement	b>D5P<W
⏎ reply	G>A=7iN
⏎ report	A*?3P1n
⏎ reprise	W@QAQFU
⏎ reserve	QEIGS^>
⏎ resident	DiX=O8@
⏎ respect	LSKYNK>
⏎ responsabilité	VR@G?ZA
⏎ rest	[5=G22_
⏎ resta	[YB9LB?
⏎ restbetrag	_=C5W<;
⏎ reste	U/:%j=3
⏎ restzahlung	P:J8XE@
⏎ result	DJBJ:Nd
⏎ resultado	PWFT>AL
⏎ resumen	PTA97I^
⏎ retour	(7BgN7_
⏎ retrait	aEIANGQ
⏎ retta	n:<:I<:
⏎ return	BG7KKHh
⏎ review	:KIFCHa
⏎ reçu	<QODjA3
⏎ ricevuta	;4B-m@P
⏎ rien	?aVBQF=
⏎ rilasciato	;e?>?AM
⏎ rinnovo	;IfI8FA
⏎ road	:6I<]Db
⏎ roam	:<YJlGC
⏎ rogamo	hFC9ABB
⏎ rol	KDH_=DC
⏎ roll	a7a@5PG
⏎ roof	LKUE=@]
⏎ room	IW<6I9[
⏎ round	MSK;Z@M
⏎ route	T@E8A_W
⏎ rs	aFMPIKA
⏎ rue	CS?M=[[
⏎ runs	9aLD;UO
⏎ rupe	>DOSNG[
⏎ règlement	J@W8bB:
⏎ réf	TTPT:BQ
⏎ référence	QFIH>La
⏎ réglé	X;H5UA;
⏎ résiliation	A<gMAKJ
⏎ résultat	7gCB@R?
⏎ s	L=Ma?B[
⏎ safe	PVLAaI6
⏎ saint	BEMJ^]<
⏎ sala	G6BBOAi
⏎ salaire	5HJ_5LX
⏎ salario	7RE]:CT
⏎ salary	;>EcBI[
⏎ saldo	C"5=Q)|
⏎ sale	83NfHbA
⏎ salle	ZMD?6WY
⏎ saludo	ZOaD6J=
⏎ salut	X3Z:V@K
⏎ saluti	a;aIAJC
⏎ samen	f:=;T?:
⏎ sans	?BaY.aE
⏎ sanzione	g8IB9IQ
⏎ sat	46K?A[d
⏎ saturday	2<VCWXQ
⏎ sauf	iHBKBLF
⏎ saving	@U_GHNM
⏎ scade	=fE>a?.
⏎ scadenza	NcM,R-/
⏎ schade	<N7_TDR
⏎ schaden	>QBf=H?
⏎ schlussrechnung	VJJX>GC
⏎ school	[2Q9_=F
⏎ schön	S=QAZ?C
⏎ se	S.^NTR>
⏎ season	>bVFS@B
⏎ seat	[VCR-a>
⏎ second	s=B@<5K
⏎ section	?]AIbK9
⏎ security	NIa^L?5
⏎ see	=FNLXZR
⏎ seen	a[JF=L@
⏎ segundo	e>BAKT=
⏎ seguro	[UOP->M
⏎ self	KEJO<N^
⏎ send	Q2DRCJY
⏎ senior	LOLV>UR
⏎ sent	ZKaF;BC
⏎ senza	[VHKEJ@
⏎ september	_MDX3D?
⏎ serial	CtDF<:*
⏎ servic	CJG<2Ei
⏎ service	R^M:Q:E
⏎ servicio	OMRSQ@I
⏎ servizio	M5]H^J9
⏎ session	H^@NI=J
⏎ settle	qDH<4;;
⏎ settlement	e:JMI?9
⏎ sewerage	dNNJDN=
⏎ señor	UGa;ODF
⏎ shar	=BIY=D]
⏎ sheila	OFML=N_
⏎ shop	>THC@Db
⏎ should	DHaTS<P
⏎ show	>[<H)cF
⏎ sie	CMFdFIK
⏎ sig	aP=a?>C
⏎ sign	#TJMELg
⏎ signature	U2UaD<S
⏎ sin	>AEEK[a
⏎ since	N]LWE@E
⏎ sincerely	ELWE@H_
⏎ sind	?M^HDHO
⏎ single	NaKFXI/
⏎ sink	dINH@LC
⏎ sir	GjBHJF7
⏎ sister	M@H:d>H
⏎ site	BHPVG?_
⏎ six	e>CG9UV
⏎ sneek	Z8MU;Z;
⏎ snow	P?IFZEU
⏎ so	84@SS:j
⏎ socio	ZSM:HCL
⏎ soep	MFDE9Dd
⏎ soft	YIL=VH>
⏎ sold	=W?JKUT
⏎ solde	G4<EX3c
⏎ sollte	eKPB=I@
⏎ sommation	iCHKBL?
⏎ somme	t>S5<D4
⏎ son	m;K2*9;
⏎ sono	]5XERFB
⏎ sonst	C@VDDa?
⏎ sorry	=,AbL8b
⏎ sort	iCKD:EP
⏎ sostituzione	QKD>ND[
⏎ sozialversicherung	@?IcGE?
⏎ special	;=IN_^;
⏎ speed	M<XG]HD
⏎ spend	8fG@6]3
⏎ spese	wB@<IE;
⏎ spett	NJP?MTX
⏎ spring	b7DRBOD
⏎ sr	SOF]KE7
⏎ sra	F4HVPaH
⏎ st	Z6COH>X
⏎ staat	nG@;6H>
⏎ stamp	]CHM+@a
⏎ stand	O-B.S4j
⏎ standard	DVXaAO@
⏎ start	0bJDHf4
⏎ state	M8L[FB^
⏎ statement	X*GNKA[
⏎ station	>KGJAW_
⏎ statu	,]JJrE7
⏎ stay	=g9VSG5
⏎ steuernummer	dDGOII?
⏎ still	^AO2QIO
⏎ stop	a7]J:<L
⏎ stoppen	SPYKGI=
⏎ stor	RWEH[H;
⏎ storno	3YI_XKD
⏎ stornorechnung	)KKHfL[
⏎ street	?QJJHEY
⏎ strip	G;HD7bX
⏎ strom	b@LIFKM
⏎ student	UXNMXF0
⏎ studio	a:H:SCO
⏎ su	KTLaE:F
⏎ sub	=^JFCJV
⏎ subject	J?gQ;TK
⏎ subs	bFKIRD=
⏎ subscription	kAJ)H:J
⏎ suite	Q6K]RE8
⏎ sum	BXZQV:=
⏎ summe	K:ABl2-
⏎ summer	X=BQGSL
⏎ sun	95@9W^V
⏎ sunday	QBKTVO<
⏎ supplier	4HNZ>Ig
⏎ suspensión	bHNK=MX
⏎ swap	@BaD>EY
⏎ séjour	T@JS;FZ
⏎ t	@KNZY;L
⏎ ta	OQ=@_=9
⏎ tacito	BHaLFLL
⏎ tag	=aEC?UI
⏎ taken	@SN<aBS
⏎ taller	E@KGDEb
⏎ tan	ESK?<Za
⏎ targa	^^>@>F8
⏎ tari	a?ITEI=
⏎ tarif	3WaF[D9
⏎ tarifa	<Q:EaGX
⏎ tariff	HeAKJA9
⏎ tarjeta	=iF<UC0
⏎ tasa	_XI;BF9
⏎ tassa	l<AB5G;
⏎ taux	-bN0,7i
⏎ tax	V)?RT8[
⏎ taxe	aEI.XI7
⏎ taxpayer	j8IJOI;
⏎ te	_DHYHJ4
⏎ tel	=YNFSIP
⏎ tell	R_NW)=M
⏎ ten	mTC95=:
⏎ tenancy	EQFTgF*
⏎ tenant	9e7USFK
⏎ tenga	XEKVRM<
⏎ ter	4DQHgKS
⏎ term	PBU<aCG
⏎ terme	LaWBEE5
⏎ termijn	l>;8>>>
⏎ termin	Q=G5a@I
⏎ termine	[ZV67=G
⏎ terug	S=EJL>Z
⏎ tessera	4qM>GA2
⏎ test	6kA?>;B
⏎ text	49?[7]Y
⏎ th	XPU@7YF
⏎ that	P3R5l<5
⏎ that's	SADbHJ>
⏎ the	WEIYH@X
⏎ then	aQ8:JPI
⏎ there	:OAeV9J
⏎ there's	SR9WY@<
⏎ these	4CFVA<j
⏎ they	Cj?D,<H
⏎ third	aaEF?D>
⏎ this	+TJ5_Vd
⏎ three	]E606[U
⏎ thursday	aJGA7C[
⏎ ti	RLC7IYU
⏎ ticket	.F4EjXC
⏎ tiene	a@F]:CD
⏎ tier	CVPBaM;
⏎ tijdvak	[BJX<JN
⏎ time	EZTY==I
⏎ tip	KJ[FT@O
⏎ tipo	V^IDAI?
⏎ title	>FJH>Je
⏎ titre	TXGFUE>
⏎ titulaire	<q=N7E4
⏎ titular	?cVJ;AQ
⏎ to	[N_X>:>
⏎ toch	<I]JWK=
⏎ todo	?<>FZ[Z
⏎ ton	HOL9c9G
⏎ top	I.>;U5h
⏎ tot	SO96ZOS
⏎ totaal	V1<7bR5
⏎ total	O>ANfY=
⏎ totale	O03BgUA
⏎ toute	iVJF8L=
⏎ town	5II]?<]
⏎ trabajador	BUJe@K5
⏎ trabajadora	@Z>aBF5
⏎ trade	HW@?;SY
⏎ train	UWKH>HS
⏎ trainer	FaJEGGG
⏎ transaction	FAM@RL]
⏎ transcurrido	aKJKBNI
⏎ transfer	@LNWWHU
⏎ transport	VFN?^ED
⏎ trasporto	IFC9[a:
⏎ tratta	7g>D;BO
⏎ trattenute	4DHl?E8
⏎ travaux	UBOH@F_
⏎ travel	9UJb@a@
⏎ treasurer	gHFH@HA
⏎ trip	WgC36=O
⏎ trop	6ECl=C@
⏎ trotz	cIFHDNK
⏎ try	CDJEEh9
⏎ tsh	ZBJB6H_
⏎ ttc	Q;K@R8]
⏎ tu	Dna)"CC
⏎ tuesday	cML??YI
⏎ tuin	[WXF7I<
⏎ tuition	c8E(W>H
⏎ tutto	N@OIV_<
⏎ tv	W@CJ8Gd
⏎ tva	e2M=8LQ
⏎ tvq	dGGCHLF
⏎ two	JI7;WD_
⏎ type	9l>D<U6
⏎ término	@ZYH@GA
⏎ u	GJ@[PNQ
⏎ uit	aSBF>BW
⏎ uitbetal	5@?s8@9
⏎ uiterlijk	UBINOD@
⏎ uiterste	l9a>9>6
⏎ uittreksel	VPWJGL<
⏎ un	:BN]JKb
⏎ und	JLXA=WO
⏎ under	C>RXW>Y
⏎ une	GVTP5JV
⏎ unidad	UWJH@GO
⏎ unit	RLHBbV*
⏎ unles	kIU63?H
⏎ unser	IZG7R>V
⏎ unsere	<8[9b[6
⏎ until	7WBOJ[K
⏎ up	J[BB<MT
⏎ usage	daJH;M@
⏎ use	JL7.I^Q
⏎ usted	SQ7OV>G
⏎ uur	U:@?Q<]
⏎ uw	[a@V=4M
⏎ vacacion	9>UcDHR
⏎ vaccine	@SJMBGV
⏎ valable	6m??5TE
⏎ valeur	KQI<9>^
⏎ valid	&UEDK^B
⏎ validity	LdMMIK;
⏎ validità	DcCI?F@
⏎ valido	EoBFF>1
⏎ valor	a<P&T8>
⏎ valuation	a:HTSE7
⏎ value	3]DX;>X
⏎ van	9Z3Ma]6
⏎ vanaf	.?QEMUa
⏎ vat	bBMGP?G
⏎ vehicle	BuFFE5;
⏎ vehículo	J^G@XGE
⏎ vence	M]N9Y:2
⏎ vencimiento	Q]F+M3Q
⏎ verbale	P2E<QFd
⏎ verbrauch	eA8U;G7
⏎ verbruik	ZHOQEE=
⏎ verlängerung	TaLE8F<
⏎ versement	A7?YZ>V
⏎ versicherte	Kc?U3F?
⏎ versé	<HKaTI?
⏎ vertrag	;ZTBTG5
⏎ vertragsbeginn	8bP:IE<
⏎ vertragsende	3bQOQ?&
⏎ vertragskonto	=a>BaHE
⏎ vervaldag	a9S6R7>
⏎ vervaldatum	TV@2O;P
⏎ vervalt	Ya?4FA;
⏎ verwaltung	]DIF<EU
⏎ verwarnungsgeld	M=D?[CK
⏎ verzekeringnemer	@UaMFLJ
⏎ verzonden	OQW]B@<
⏎ vessel	IaECaD3
⏎ vet	8[_KHK@
⏎ veuillez	UONV>JR
⏎ vi	^9MGC;V
⏎ vidange	gEKI>JB
⏎ viele	=O]D>HU
⏎ vielen	Q@GOUQJ
⏎ vigencia	WaU;9<=
⏎ vin	8VKC1Hg
⏎ vir	FGMC<Nd
⏎ virement	PCIj1D,
⏎ visa	:[G9i<<
⏎ visit	M<CVR?a
⏎ visita	NQI==YX
⏎ visite	cGTJ;JG
⏎ void	'aBNaS9
⏎ voldaan	"=B<~<:
⏎ volgende	c+AIF0W
⏎ vom	<>D:UaM
⏎ von	F3P3n>U
⏎ voor	IDb7a58
⏎ voorschot	dDBCHBD
⏎ voorschotten	P@HaIGC
⏎ vorauszahlungen	d@E3V=<
⏎ vos	PODO@>_
⏎ votre	K_MRI6I
⏎ voucher	JeB76BN
⏎ vous	PLQQX3J
⏎ vreni	XTOU>K?
⏎ válido	Bj?GG>8
⏎ véhicule	UWOC;CO
⏎ w	>QNDII[
⏎ walk	SYLCL;N
⏎ want	:OL8Xb<
⏎ ware	?DHO;E_
⏎ warm	_?VG@JO
⏎ warranty	<]IG[DM
⏎ wartung	;j>CNK5
⏎ wartungsvertrag	G_VF>L5
⏎ was	M4IMc6P
⏎ wasser	iD>@EKN
⏎ waste	AHLCaLY
⏎ wat	UOPLO@K
⏎ water	a3I/T>Z
⏎ watersysteemheff	XGK?SEJ
⏎ we	OJIWV8Q
⏎ we'd	TI;R1Ha
⏎ we'll	&%_c]"e
⏎ we're	O=;MVLU
⏎ we've	AD;aaHL
⏎ wed	X?GC?A_
⏎ wedd	_ZJS;?9
⏎ week	GC:JeKA
⏎ weekly	Y;GbEC6
⏎ wegen	76WCQFf
⏎ welcome	D@R[BPa
⏎ well	A:cN[FH
⏎ wenn	MWXB=DK
⏎ wer	dY>?AHK
⏎ wertstellung	BBDd=CC
⏎ wharf	SN[K?HG
⏎ what	>RSYY;M
⏎ what's	L:]K[LL
⏎ when	:_<_G:P
⏎ who	HY?I@CY
⏎ why	8BUAdE[
⏎ wie	5PBRfOU
⏎ wien	PDJ:VFU
⏎ wij	JW>CWJQ
⏎ wilt	hFXC=F>
⏎ winter	N+@1W_U
⏎ wir	KL,LR4d
⏎ wird	<6La]:9
⏎ with	M<ITcS;
⏎ withdrawal	a8S9IBX
⏎ without	eN>@;IR
⏎ wo	:8@>>>m
⏎ wordt	+Da[c:&
⏎ work	HITBI<c
⏎ worker	?^FX:FH
⏎ would	_NOY<H?
⏎ x	D%H]Y2W
⏎ y	59VMQcM
⏎ ya	EQF@TCZ
⏎ you	WE5KY@a
⏎ you'll	:C8lC4U
⏎ you're	aKUO::Q
⏎ you've	?c9QK@L
⏎ your	PYITH-Y
⏎ za	;7@@D@l
⏎ zaal	OCF@?Da
⏎ zahlbar	]89ONH6
⏎ zahlen	iFEA@FC
⏎ zahlung	P?CDWJS
⏎ zahlungsart	DEA;eJ?
⏎ zahlungsfrist	[@F:RD:
⏎ zahlungsziel	f1@,S:0
⏎ zeitraum	F5:VP@^
⏎ zinsen	U<L::?e
⏎ zinssatz	=aKBAU?
⏎ zo	=LAACXa
⏎ zoal	6lDJ?L2
⏎ zona	W_HGDJ?
⏎ zone	?aFD=EQ
⏎ zu	U<BEa8G
⏎ zusammen	R;U;Ta7
⏎ zuzahlung	j>BX2@9
⏎ zwei	aWJG;JB
⏎ zwemmen	aKMF@LF
⏎ zwischen	BcGCBGJ
⏎ zzgl	:INEYaJ
⏎ ¤	~N*KE8#
⏎ ª	kMG9A?4
⏎ º	J9A=aAZ
⏎ à	W[I<X6=
⏎ échéance	WfKDC2:
⏎ élève	P]EAWF7
⏎ émise	Q^H@NG?
⏎ établi	BFKKFaC
⏎ último	gF]>'CG
⏎ überweisung	;<>dL:M
⏎ übrigen	WMaJ<LC
⏎ ⏎	IRODCAr`,
};
