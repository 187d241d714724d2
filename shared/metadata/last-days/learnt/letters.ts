// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LETTER_TABLE: LearntTable = {
  scale: 0.05484,
  lines: `!	0E5WW|D
! !	[HST@a"
! .	aKVQA:;
! a	;8Ka8[W
! die	3;D>gb9
! if	CS6AB;g
! il	SQYK>IE
! je	48S@aBY
! le	=YUL^L?
! the	a4VOWA;
! to	jPC<@8E
! uw	DaOIBJ=
! votre	EYPa<BD
! we	JNK/.a^
! wir	8XLG^FJ
! your	Xd/>_;8
! ¤	[+;PSLC
! ⏎	6GNXBqF
%	OD<I2~%
% %	HRLGC_>
% .	IfV=7T-
% :	_FHFUI=
% a	XTC[AC:
% and	[fBF<=4
% auf	A-=9@n;
% de	a;Q?;^=
% en	APSHGa=
% is	UPN[BH=
% less	<@@CBl:
% mwst	L?UIVGV
% of	VNDT]<0
% off	+6:4>~"
% on	E9H=<gO
% p	Hi[8<N,
% penalty	eJMD@HG
% per	iIPOI>8
% skonto	sDF>=5E
% sur	T<<ABd;
% to	F;GAA_Z
% ¤	HP>BB;m
% ⏎	EPJMS_;
.	OS>KYG^
. %	HANLPbJ
. .	eMV5:>S
. :	FAW@G>f
. ab	5LJPW>_
. account	UFHHZK>
. accru	gKKIBKI
. after	KJaW9DI
. al	Ya;UFJ>
. all	?4SPaa?
. alla	MbJ>;D;
. als	dR@C8Y:
. am	HkME.@C
. an	R<JGM7a
. and	FQ[BJ_>
. ander	P@YFVI>
. andernfall	MQdFAI5
. any	YEE1Q7a
. anyth	<cVLFIE
. april	GOBa35U
. aprè	ZGXVA=:
. as	lONE?P4
. ask	a<QJ@a>
. aucun	[C4HbD:
. auf	cH3FIBZ
. august	XPB<Y?V
. auto	CnCL8D6
. b	XGLZ>CN
. balance	2XL;pF7
. because	V4P>^HX
. bei	_9Y?,<Z
. bel	=eKKFL@
. bent	JHMF9Ia
. betaal	aCIIFLI
. bij	a;WE6JQ
. bis	fGHHUC)
. bitte	7JL%]][
. book	C^@@8]H
. box	S<ETJJ[
. bring	Z(8UK9a
. btw	NCbX6LC
. by	ZNB<T6R
. c	QSP[.FL
. call	GfP;4VG
. can	cK=12<X
. can't	a7E@BHY
. cancel	PVWD<O>
. cash	i<E;9a1
. ce	X=MJQVD
. cette	RSMV@KE
. check	Q7BY@<Y
. chi	^TW>I@.
. choose	CjCEB=;
. ci	UJAY8HY
. claim	B4^fDJ5
. come	A3DMY+h
. comme	XX[J>=>
. como	=VUECKT
. complaint	@H_LZN@
. could	v4?/43L
. d	[EM:EDV
. da	]OQV<B7
. daarna	CV_Y?@=
. daarom	]XF=9Y<
. dal	NOWETH@
. damit	KWH=aD3
. danach	OWVE:QC
. danke	>^PGXK:
. das	CZLTM=M
. date	O6TUKIU
. de	AXHGV>^
. december	UBPYAS>
. den	>W=<AW_
. deposit	GCKCLFa
. der	D?GIPAg
. deshalb	^BRS;JI
. despué	AT^E@G6
. dezember	PIKeAJ>
. di	JTLF]M?
. dial	>ID_86U
. die	=aI[]E0
. diese	MVRT9DJ
. dit	J>VZALT
. dlamini	]:SNXK@
. do	BaK4Hd@
. doe	>NeG;FA
. don't	/D[ZSA[
. dopo	CRa>1GQ
. dr	V4U;BDW
. du	:[J]N@5
. due	aCLBY>5
. dès	Y@^IBID
. e	jaD;/BD
. een	_?[SCJ7
. ein	TaL>TH0
. eine	=oBLQG8
. either	5RTKJHa
. el	LLKFbEG
. elle	T>TDZAP
. en	_AT;<CY
. ends	C@DHBg9
. ensuite	VMUITJ?
. er	ZR0:A?k
. es	@J_8eB)
. este	;GaIWH=
. et	_6WF;KT
. f	Na;GMJ>
. fall	5XVKWL>
. februar	KGR_BY=
. fees	T9TD_H9
. fill	U@@CEEa
. fin	JXSKGI?
. first	c-PPNKB
. free	=1G8YQY
. from	ZTU5</a
. für	^WaL/G3
. g	H>LI[KW
. geen	PNNHVY7
. geht	b1aA>I=
. get	WII=:WX
. give	5T6Bg73
. gli	EFIJaLE
. go	L:ECaAW
. good	><FGeO?
. graag	aDJLFKE
. gracia	>N>BhEQ
. grazie	;CCEiHH
. guest	ONTJYM?
. h	HR<V_K8
. half	oQF94F3
. happy	<H@^T:P
. hasta	=Q>JbEN
. have	NTN9=?a
. he	H=FYJXU
. her	X@H>HJa
. here's	=:UR]S=
. het	CFGLd@W
. hij	S>ILXMS
. his	28[@QCd
. hoekstra	A>EWaY?
. hoor	9]RIDJ@
. hören	?aVGFK8
. i	CN]>N]K
. i'd	jJF;A=@
. i'll	J9Na9:Y
. i'm	OQ4kB5(
. i've	AMOM[5R
. ich	c?:VCJ;
. if	KT_;F?T
. ihr	:KHEYZV
. ihre	C0nSZE)
. ik	f7F<UC8
. il	KHGaD?d
. im	AJ[HF]=
. in	].fEGHL
. interest	aIRM5=N
. is	f:EQCBF
. ist	]W4WOK<
. it	Hh;E:2a
. it'll	.OKaX5M
. it's	ZQP3<?a
. jan	NEPPVH9
. januar	O8EKI[^
. je	GK3RrJ"
. juli	IbITDEG
. juni	a[P=@U6
. just	OOMA>JY
. jänner	S@ZNU@C
. keep	<;>,^cS
. kindly	fUa=0>4
. kowalchuk	PQ>Q[H4
. kowalczyk	SO@X;CQ
. l'abbonamento	:KNGOKZ
. la	PVHB_@D
. laat	:EVC9B]
. last	eAH9AJR
. leave	H@ZV:<^
. ledna	K@DAbE<
. les	VJa@LLH
. let	>IOC)Lh
. lindqvist	UWF>YD>
. lo	Y]84YP;
. look	SKSa8H8
. los	J7dAKTQ
. love	=LOV@F[
. luego	MUQH>KQ
. lunch	==EEJFl
. m	V1XX<GP
. maak	gN>E@IB
. mahnung	mHCF5KE
. mai	U:K7PQZ
. mail	g[M:5C7
. make	ka@5B81
. may	Q^@JIMO
. me	oI9B9?:
. med	aX@BTG?
. member	W9]JFIO
. merci	IJT4b>A
. miss	UXILO<F
. moving	M2mOLLB
. mr	W9WD@I[
. mrs	a:BaK=5
. mulhearne	RW;YPD/
. my	Dg737XK
. möchten	BVXFGI5
. na	KL^JOJ?
. nach	EXLW7FX
. ne	;ETIaUD
. new	KT45f]*
. next	A_@,o55
. nicht	PXA]@E6
. niet	N5S?FUa
. no	7N(4wSU
. nobody	6ZEW]AK
. non	"S;aaR[
. nos	:F^VYNE
. not	G?mU1P@
. noth	%<RXeBV
. nous	[W2XD>V
. november	^9?ZIT?
. number	_KLQAD=
. of	U>EOJC]
. offen	eK@IAMD
. og	K:4aEGa
. ohne	aROC;K@
. oktober	JXFFRZ>
. on	=eaD2RD
. once	GaP=WD9
. one	C2I5IjP
. onze	8?Z[TJX
. ook	XaDI=MI
. op	MWR=NAM
. opzeggen	aAVEBH7
. or	ZCKD<]<
. order	?a@;:a/
. otherwise	]-a7;6S
. our	WKE+a]2
. owner	>MPLXNY
. p	Tb@R5GJ
. paid	L[MET@E
. para	CPj>2U2
. park	?IEHJAe
. pas	RL=RYCU
. passé	CScBGCJ
. pay	i1A-%h'
. payment	c;a:<EX
. pensez	AfDJBK8
. per	[aPW0;"
. pero	bZ5<?IF
. pick	A^AXBO>
. pls	hLA=F@;
. poi	R_PE1A5
. pour	FbH:3aH
. pric	B8aIAMZ
. price	@9QJ_VL
. pued	IN/IRYa
. puede	dEG?JDO
. può	F7:FMIh
. quartal	QQCE>Ga
. question	<@PFaHY
. quien	]DXJ<L@
. r	]OI[<9C
. rate	qD@9=GB
. reed	8OPMhPM
. renew	6y1D0D'
. renewal	D[ZNIL>
. rent	AYYI8HQ
. reply	<ETE7b[
. return	X:R;>?h
. ring	L]AP4LQ
. rs	dRV5N<1
. s	YL<IUBJ
. same	EMST4C^
. sans	eUJ3>Z-
. se	RPTX<PA
. security	?OJ<X_7
. see	2,K9fVL
. send	G0Y:=eX
. september	_;UC5DS
. shall	4UGfPH;
. she	=ZPBZIQ
. shop	<SHBAL[
. should	ZeEGI@4
. show	afIB6I1
. si	N^P[.FB
. siamo	9QPEHb<
. sie	=DL[^@N
. sin	[a?JCMD
. since	9NHP^HM
. sinon	ZO[;BHA
. so	e%1.KGe
. son	LYNEXI>
. sonst	ULaGBE=
. sorry	.?U_[6W
. stay	>fOCAE;
. stock	S'PMMP[
. su	DZ??ZGX
. ta	TW7=^>5
. take	PHBWU>P
. te	?P8iY?.
. tell	-VI3ZNW
. termine	M^SHBK5
. terpstra	N@aFTKF
. text	JZP:<^=
. thank	A0EF^Q]
. that	AdLOCa%
. that's	X7C>aWI
. the	LW@QXGD
. then	A[dD:>>
. there's	,VMXa;G
. they	TBGRX/V
. they're	XXFFW>;
. this	:]TN^EC
. those	e^G><C0
. ticket	JJP>[=T
. to	WHY#3_Q
. total	S@G_BI<
. traer	a@7@R<X
. treasurer	ZVK:W<3
. tu	SWF]57J
. u	D3?>aHk
. um	U:^@DDS
. un	TTWB.UB
. una	a9?M[NG
. und	SDU=RHQ
. under	WYCMPE;
. unit	<dWE>@:
. unles	^CV79BU
. unser	3DPBYbH
. until	VS<B5aM
. up	]RJKCJ<
. use	On8-+=A
. ust	X@_GDK@
. v	NHK7]AP
. va	a<NM@MH
. van	ONKd?GB
. vat	GEL;QUY
. vencimiento	W>IGQEH
. visit	>c?=O?R
. vom	L:K?eE9
. voor	PQHZQJ>
. vos	K<TM]ND
. votre	?RALe>R
. vous	>KGBeAU
. vraag	[]=KHL>
. w	BXUI?IQ
. want	PeGI@<A
. was	ZGAZ<MO
. we	ZRJQN<A
. we'd	RM3557g
. we'll	<%a][IY
. we're	L:;RV+_
. we've	Z>J5eV4
. wear	W5E@D7f
. well	5PGgM>G
. wenn	[KPF6:R
. wer	YTZ80@E
. what's	]YITCE:
. wie	FEeAG],
. wil	BZXIAH>
. will	U7[aLE:
. wilt	EaKD?PK
. wir	U?GWDOQ
. with	hAEHCEC
. without	FX]@?@K
. would	mLR35?1
. write	^@WGGIG
. x	L?<UVFW
. y	P]O;=CQ
. ya	Y:QIYJB
. you	DAGLd,d
. you'll	,A/ef6K
. you're	EbMKJ;I
. you've	S[>YBDB
. your	B[*Uh?C
. ze	eX;FBLB
. zij	URMFTK?
. zonder	UVaF7E1
. zorg	aaG?OL<
. zu	^@=?ZAN
. ¤	j2JK]G.
. à	aCgE6F6
. è	c@6E9JZ
. über	[CNZ<MG
. ⏎	cM=VDIX
:	]OAJQ=Y
: %	K@S;2hL
: .	d,Q5LQ=
: :	2/L(;2}
: a	KK?<KKb
: account	?<aHWNQ
: all	6DMYUF^
: am	N7Y2[>[
: and	=:U[FGX
: annual	9>TE_M]
: apr	C?LCcKT
: april	57]YM7^
: august	4PAC>Mj
: bank	LZKaGL>
: bis	NXW?F>O
: biscuit	aZRF?H7
: bonifico	hLGK<OL
: c	VR?E2JZ
: c'est	AO=IQX_
: chf	N=aZ<A=
: d	GaH9Z@C
: da	[FMW<KB
: dagen	JOC];X=
: dal	hEM@6JF
: das	EXaB7D7
: date	>aEFSIP
: days	lKaFE7-
: de	aOT6L:E
: dear	9VL>eG8
: dec	^9HSB:P
: december	AHAa@SQ
: del	DRPaTB.
: der	aOUH?M:
: die	QOaC:EJ
: dr	68GSHDk
: due	.=_>jKY
: días	S<]KTI@
: e	BYLA9G_
: el	<Q]@aH0
: en	Y9WINLP
: er	;[bJ?L<
: eur	i,NQ:=R
: euro	_[@K3<5
: familie	<ZXXTD7
: feb	_B32<XY
: february	b6P]1CS
: flat	>ZCXBLN
: fr	S@KFBI[
: from	0qF@+EV
: février	KGPOX>G
: g	>^JITV=
: garage	TTJBXJ@
: gb	<dDDWF:
: giorni	R9XG=JY
: hasta	VWTE:D?
: het	TT@IYME
: hi	RK7M]6K
: hora	?c@E;DV
: hr	C8XU?H^
: hrs	7KVGSC]
: i	@9M_VBM
: if	?8eGaH;
: ihr	EJhR=F;
: il	[PQQEK=
: in	_?KFNIO
: information	@ZQNWM@
: invoice	SFIHYE=
: it	:AU]C]C
: j	LaMNJ>K
: jan	a[=Q@K1
: januari	I8:MZ[L
: january	VJ@KI6a
: jour	a?[L?TD
: july	@LFMUG]
: jun	FJOJ@Na
: june	?gC,GBV
: ksh	XWHAYE5
: kwh	hGEDLM7
: la	SUDW1XO
: le	DZLUUG9
: lune	VYOICK@
: m	>b?6Z@R
: maart	XI_7EB7
: mar	9HBHR^S
: march	9WQ-@%j
: marcu	M<aXBKR
: may	M<G<M:g
: miss	QYK@DJS
: mme	]TKN9@O
: mo	^STHAJ=
: month	;MaI@FU
: mr	AH5OW3b
: mrs	T;FM_VI
: ms	XV^;2BN
: must	[aMOIN=
: n	Oe9POD@
: net	iMOJCNE
: nil	.SIWg@A
: no	Wi-S:9R
: non	XVAHWJ:
: none	34@<aQe
: not	f_>H9L6
: november	:iDJVH6
: oct	aYG;PB7
: october	G_AN8@K
: off	?SYIV?D
: on	[cC8%:P
: one	@ZQCN_?
: p	5I_S>Da
: page	=INCFJa
: paid	AHM;cMO
: passport	DOLG<Ma
: payment	kAL=1CN
: please	M==IdJP
: pln	a=FBOK:
: pm	HNY7c/O
: r	VLDWR3A
: re	:3TOnF3
: recibo	^E?KRNH
: remedio	<OPHYKY
: rs	VR=]O;9
: rue	9RPF]Ma
: s	QPD7DE]
: saturday	[;@@d9=
: se	BR?9L?a
: see	aYK;LD;
: september	AbG8ACV
: si	OP]K@I>
: sie	@O8]aKA
: su	[>A:Y[5
: t	=aSSP?E
: tage	hGGA:HH
: tan	XRIP@LR
: ten	KHEAc?C
: th	ZaICVG1
: the	b_UA49B
: tu	2_XH8A:
: u	JR;WRZD
: uhr	S<D?+Im
: unit	LPRKZM>
: uw	CAaVIJQ
: vendredi	PAVF@HW
: votre	FTa)>WO
: vous	5QL@^HW
: we	DQ_TOP3
: we'll	9NYDcKA
: with	HBGDACb
: x	^9AA6A]
: y	H?JJ?Ke
: yes	fAMLAKX
: you	CN89W^V
: your	;gL:_H=
: ¤	RJDl[&0
: à	ILXDXI;
: ⏎	FK>FW<j
;	WT[@W8D
; a	]=^M?L:
; after	RJZU;AO
; de	CTaJPL<
; der	O>WJCNY
; el	;MULXMR
; es	FOfH>MA
; if	IeWG@K3
; il	Y?SYCMA
; it	C;Sh:>M
; la	PSIAaJ7
; le	aJ?KPMK
; no	TSCC=K]
; otherwise	aKaCFB5
; se	P:kLDN;
; si	MaAKSMC
; the	FaMK_<"
; we	=4cGYHW
; you	MB<W]DO
?	[Fl20c?
? ask	^FR?WG<
? bel	VT@CNWN
? call	P-ZOJHW
? cancel	A_YE;98
? dan	MWO9NUF
? dann	0SX;ZV?
? de	aJLJGMJ
? even	QJ^KEJ=
? geef	TESY=LH
? if	^WUJCJ:
? la	b^9H<H@
? laat	;TTZMCD
? le	XYTA9IF
? let	8OaADDQ
? meld	LFaNGNH
? no	2Jh<]]/
? reply	LFT@X@N
? ring	WZPEED=
? switch	3VeE8:Q
? tell	IBWCY>X
? thank	mINK6EB
? the	aR?B:SM
? then	IGTF[@Q
? un	5MbHUA5
? we	a=R?4_2
? we'll	Y^IG=N<
? yes	:WNFEYL
? you	NKMQR@U
? your	CfPJKB6
? ⏎	@4O3I~D
a	DRFGLaW
a %	bBHC@Y<
a .	PdC?QDF
a :	V7JJC<a
a bill	'CNTL_f
a bit	LIEVO?Y
a c	LD6U_6M
a call	aaV:89/
a card	t889*;a
a casa	=IL]?[@
a case	<7F>>n9
a certificate	L=KHIKf
a chara	OhDT;B,
a charge	_:d@>EE
a check	LI6jCEH
a cheque	VI@m'8&
a chi	Q@SI@_;
a claim	3aY7S;D
a close	KgKFJB:
a collection	lFKGAM;
a computer	AZNJ^H<
a copy	<IT]=BY
a courtesy	:@[?XXS
a credit	:XF^W@,
a current	Al>MGJ8
a day	GVIZ?NO
a de	=ZXIQL:
a deposit	]IQ@BSC
a different	GNa;[GO
a direct	RBJ>_G2
a due	DUKG_M@
a fee	?d??9RS
a few	POX<VMG
a final	S^FU6L;
a fine	aHFIGNI
a finger	Y0[B]B8
a first	CGFa?BS
a fixed	XaQHCL7
a fortnight	UWS6T7K
a free	NU==M^3
a fresh	=dF:ICQ
a friend	8KB?ac4
a full	>^A@?Qa
a further	GRj>SE+
a gap	]A;K_E7
a good	^:YYB:I
a grace	K;dLFMC
a h	TUUHDL<
a head	bIH9VV+
a la	YGUKT8F
a las	WJPCG=W
a late	Q]KHOF;
a list	GDL@IMc
a little	9KCS2bZ
a look	6_?AWQI
a los	N<EBWJa
a m	BVK@VDY
a medical	:aKD]E?
a meno	T3fI:J:
a metà	YT??:<^
a mezzo	I<gMINF
a month	.]_DST@
a month's	A;GJ?Gf
a más	Z7bT/CF
a name	6;JFFTf
a new	KsE<(9L
a notice	bYDLGKA
a pagar	d?Q>/ER
a paid	:SdHXH?
a partir	JHOPZU=
a partire	CaHMJOF
a payment	^2D<Q?Y
a penalty	oXRA5;2
a penny	UaNEC:;
a photo	RDF@B>d
a place	i?636,b
a plan	STYH>Q8
a posto	-@>HnIB
a prepayment	k;JFC><
a quarter	F@QJN_A
a questa	<SXZ8HD
a quick	;cVE>?B
a r	U<TVRIC
a rate	aKMKELH
a read	[BI@aJ?
a refund	:ED.eZW
a restrict	cKLLIMD
a review	_VDC5?P
a s	X>OHTIQ
a second	[D@O;]G
a service	;OaJEKT
a short	<NGXF>[
a sign	^<OED>X
a single	<g<D^N:
a small	dV>87I>
a special	XYDOFD>
a student	TJEF>G]
a su	,_P[^G>
a suo	PGFdCDN
a tax	S@L@@]T
a tempo	Q>;GUJ^
a term	IGbJEJG
a thing	7TVVTIC
a third	NYTLFR@
a ticket	^XIGA?D
a todo	SC<^OF:
a tu	B=aDVER
a tutti	U:ZH=XA
a u	aIBINLE
a usted	OEaJELG
a v	?a[M@LC
a valid	N]JNKI?
a vroom	M?H@N[S
a wait	B[P[JK<
a warrant	nBJD9@H
a week	BE@_JGW
a year	(Sp;NL?
a ¤	B<]WN^<
a été	J9-W_@[
a ⏎	POH7N9]
aan	HRT]=GL
aan de	MPJ;LPZ
aan euro	CRZLEL>
aan het	R?LIYKR
aan je	HD=aUHF
aan ons	Z=a@DKT
aan vast	J1]E@VW
aangetekend	VTPF9JO
aangetekende	SMXJMK>
aangetekende brief	]QOLCM@
aanman	X>=BaK=
aanslag	XCN5YAA
aanvraag	?IHY?>a
ab	WNN"BM^
ab .	@Hl<MFI
ab :	*SA:h=R
ab dem	A[NEO;T
ab uhr	=+@72To
ab und	FKTJ=HY
ab ¤	8?D=>i=
ab ⏎	iD7398=
abajo	dDKJCKE
abara	HPQX6FV
abbey	N@DSGF[
abbiamo	NH5SU@]
abbonamento	BQW=VS-
abbraccio	L4a?PGS
abbuchen	dKLG@KK
abbuchen .	dKLG@KK
abbuchung	cKY95<I
abbuchung :	YZMB=JH
abbuchung ⏎	aOQHAC?
aber	_>XCV:@
aber nicht	>eJLAL@
abernathy	aPA@ODO
abernethy	I>_b:E<
abgeben	YT294;[
abgebucht	-NW/b@]
abgebucht .	/5B8fGd
abgegeben	<0=V>=f
abgelesen	TG5IeMA
ablauf	N]K@R<A
ablauf .	:HgJFM<
ablauf der	Q<TG>L]
ablauf des	V[?MOFE
ablauf gekündigt	PLaOKO<
able	Yb;N2O4
able to	Yb;N2O4
ablesung	Q<S]3HR
abmeldung	DP5[YLY
abn	R?XOVJ;
abn ⏎	R?XOVJ;
abo	PP]NGC8
abo bis	IEgOLN=
abo läuft	K?ZXENE
abogada	cB@MCOW
abona	lA8?AD@
abonado	AcJ<XJ9
abonar	_>A6F[:
abone	gGED6FV
abonnement	Kaa4C5C
abonnement est	@P^INEL
abonnement loopt	IXOLPM=
abonnement se	?[WJDK;
abonné	PMcC9GL
abono	HYCZC5K
abono joven	?o4CAB:
about	"U@MT<r
about .	Y@KQ@YM
about a	CaWD>?Q
about february	4>J<e@^
about it	V?CTPEO
about march	=>YWCXR
about our	nIKBCM>
about ten	V=NHIM_
about the	+CHcK4i
about to	,_FU<7O
about your	ElUSA:(
about ¤	C[:=DI^
above	_ZG%@XE
above .	aCTJ@LQ
above the	ZDA8<WV
abrazo	6TR:Y=Y
abrazo ⏎	8MODbER
abre	NPZGPI<
abrechnung	WM2aF=C
abrechnungszeitraum	X@9UVI;
abril .	PTWKKM>
abrimo	@JCJKKa
abroad	9Y_V?T@
abschlag	T=I?aH7
abschlag beträgt	aCADMK?
abschläge	TE??aGB
abschnitt	JID=??a
abzug	oDIM5;@
abzug .	aMHKGKK
abzug bis	mJI@=CE
ac	YDM=FE_
acaba	>dN<R>/
acaba el	C]Y=;?4
acacia	9TX>9aM
academia	[9=UCZ;
academic	J5=Z:Ab
academic year	L;>a<FU
academy	YODV@?G
academy ⏎	ODLaIF@
acc	a:D:U?C
accept	Q%Qh^@A
accept .	MJX_:H?
accept it	K=ERE?a
accept this	7HG@RaT
accept your	=:?YdH9
accept ¤	jGLC=AD
accept ⏎	FAL[ZD>
acces	TjJ7N65
acces to	XTUBUH:
acceso	^UOE?I>
accident	I6LVP[W
accolta	O:AaRF7
acconti	^CD=UJD
accord	NKFD9Hb
account	N0D^e?J
account .	B]<a]&+
account :	G9MVUBU
account and	5AKMaaN
account are	9YVa9?F
account as	Y:EaJJF
account balance	2?J"wED
account before	[JXC<V:
account by	dK6s"/"
account clos	F?JUdG=
account ending	M>X[HGH
account for	_KR1L<N
account goes	hDM?AL?
account holder	R?LA:Gd
account is	J18DqP9
account number	TJE,"Fq
account of	F;J.^=^
account on	G7IXjL/
account statement	CCGE<Kd
account that	>_A_AH?
account to	o:H>7B=
account up	dDFSIK>
account within	IJKXSL@
account ¤	qHJF<E2
account ⏎	OFTB;0m
accreditato	7BAl>J;
accredito	6EFc1A^
accru	ZBHQ6ET
acct	]2:>b9/
accuson	EDOEaM@
accuson réception	EDOEaM@
ach	<=dR;K^
achebe	NSRKX;I
achebe ⏎	T;K>YFX
achieng	^<G=GYK
acht weken	;QMUZIS
acht wochen	TVFKYJ=
achter	a?MLSNH
achterberg	GgD>JQ4
achterberg ⏎	KaHLMA=
achterstand	P_>K<NI
acknowledgement	?KK>[Ka
acompte	kBAV):9
acorn	Q5@LS7[
acorn nursery	A>E:ZCa
acqua	]ZHJ@LH
acquitter	mFFA<JE
acre	WgH==H:
acros	];FA@]>
act .	V=HJ_NF
act for	A=KA=_a
acte	JUD]CW?
action	A4HWaG[
action is	;GB@ZI]
action ⏎	=ELOFMd
activa	<OUE]IQ
active	?iGEOA1
activity	G?D=ER_
actual	TIZX*DR
actual ¤	a>EJALW
actuelle	C=]J@HY
acuerdo	aBVLNM?
ad	Va=>JKN
add	yK>;6T6
add a	J=FVEd:
add ¤	kCB?NAA
addebitata	>=iKTLH
addebiteremo	BKaMHKC
addebiti	?SBEMH[
addebito	.A]<nF5
addebito diretto	GAEBbLC
addebito in	9URK^KD
added	d>TU@?D
added .	jKMI<IJ
added to	dB[Q7E;
addition	JGMAIMa
additional	^DB:[CC
addres	)_0BK]^
addres .	;JEG^HT
adesso	R>fKEM>
adeyemi	=QJQcJJ
adhérent	HV;Q[U<
adhésion	BR]FPK=
adicional	a?WLSO@
adicional .	V?XNUOB
adjust	<+JXe;M
adjustment	@<NIfEL
admin	a@@MQG@
administración	V6M=_FI
administración :	AHAHeKQ
administración de	ZG^F@NE
administrador	[GSFQL@
administratie	bKKDLD:
administration	C9R>=Yf
administrator	QFPZ:EG
admission	W0?8OPa
admit	VZA;87N
admitt	H8HC]Ba
adresse	MMWAaF:
adult	;d2VEMN
adult ⏎	<XHP?UN
advance	XM_WD18
advance .	BFeNGMB
advance on	EdEDXJ8
advice	0TIv-7E
advice ⏎	%ONw+=L
advis that	U@SJGMa
advise	GbJA<GG
adviser	IXHFVT@
aeschlimann	YSVD@M>
af	BWM;e;B
af .	UIM=RCU
af op	HfGASA5
af te	J?UMZLC
afbetalingsplan	dHBMENJ
afdel	@PZS[I;
affect	@08;;Au
affect .	65C>?Gp
afgelopen	:aOTDH>
afgeschreven	a5OC6HS
afgesproken	LdGH<I8
afraid	C]aT7I4
african	YOJV?MG
afschrijv	0Df>^CM
afspraak	9RHH^GV
after	caK;6OB
after .	JQF9HR[
after april	J]Q?::S
after days	C7aaCKM
after december	YLGR=]/
after due	hIMC@NB
after easter	IV[IQH9
after february	F_>>AVT
after it	bUHFANF
after january	QIE>1i*
after march	]_53OU;
after that	Oe[8*AH
after this	aGZ>HP@
after which	OaJDQJ<
after year	;aME;ZI
after you	ALaY=I8
after your	XHMRQ>R
after ¤	cNNJHME
after ⏎	H_?=TX*
afternoon	GPF7M=^
afterward	KU3>8I^
afterward .	Q?@D??g
afvalstoffenheff	HFD7eHA
ag	VF;VROR
ag ⏎	SP?PURK
again	NSL8T0a
again .	NaZSOA3
again before	8cLBaJD
again by	8>AQRFe
again from	;8H=7Sk
again on	OYE>HJU
against	VUO7SJI
against the	4WUFFMb
age	@?H@?So
agence de	L@]ZHKC
agencia	]E<a<I=
agency	ONBUP5S
agency .	iDJCOL3
agency ⏎	CVHWR:J
agenda	PMTH>WL
agenda :	^TRKDK:
agent	JEKOMe3
agentur	=GSINN]
agenzia	dSAIBF=
agm	bDGKA8O
agm on	aO:OP?L
ago	Cj?DB<@
agosto	IP]MPM9
agosto .	M@hNKN@
agre	PQ7g,&R
agre .	2JBXMDb
agre to	QZIO5?U
agree	iLAR3QA
agreement	7jS:N1S
agreement .	_IZFIM>
agreement come	9jSF>K6
agreement has	C>aBaOE
agreement is	GSV?cJ6
agreement no	AVKD@Ia
agreement ⏎	=hG-64[
agréer madame	;ULHUMZ
agréer monsieur	aFRKBMA
agua	Q>VUTH;
ah y	OQXFHF?
ahead .	8OWRVKR
ahead of	R2aBPFa
ahmed	@cDKDZ4
ahorro	U=K^BLC
ahí	KSRAVB;
ai genitori	]@JFQKC
aid	IX<@X:U
aid at	KoJKIB1
aids	AaIFQT9
ailleur	?bMKKJ?
ainsi	O@TNIXI
air	NWD7KKT
aircon	]ZTE=J<
aire	D;SBXHU
airport	9OGXaIG
akela	cH@?=?O
aktenzeichen	8CEWXAV
al aprile	a_FI9F:
al betaald	a[<U?LC
al cliente	QPZD9JS
al de	JWAX-aO
al dicembre	MQNZNJ=
al día	WS:DQKT
al febbraio	=WZD7X;
al gennaio	W[DDPH=
al giugno	MYKGRH6
al marzo	JLM>D?]
al meno	@UONLNW
al mes	5dSB=<:
al mese	<U]A;X:
al numero	4BWFcI2
al più	C;^WOLB
alarm	BdN0M5K
alarm monitor	JWVHHL9
alarm ⏎	GNKB<B]
alcuna	8_?HSLa
alder	d@NB7?Y
aldou	]QWP@D<
alert	?BHGUd<
alguien	P6MZ9K_
alguna	A=ZMGOZ
all	,EEOaYY
all .	OG>MC0d
all at	OKLY]=-
all day	;PIHEAa
all in	Z@^JFI>
all member	J?H=VEa
all of	H0TZCF]
all paid	3Z@YR>J
all set	E9N>@Ge
all staff	<a>^=CK
all your	FJ9/fVB
alla	GeF;59[
alla scadenza	8ZLIaMD
alle	GMV;KB_
alle .	=]R@4?a
alle stesse	EChOMOA
allegati	gDF:=KD
allegato	uI?78CN
allegato .	cLCIHHL
allein	@aKKHJ>
allemaal	aNCKEIS
allen	]9^DLJ5
allergi	V@IKHFa
allo	UF99Q?Y
allora	<ZNMBMT
allotment	UNa/I<K
allotment society	@_>FTGF
allotment ⏎	LLEJ8Ib
allow	N[<a45K
allowance	CMLrJ<%
allowance ⏎	I>I]VE;
almacén	PHL>PCY
almendro	P>KE;Ia
almeno	K>mHGI@
almost	8m=8_A4
alone	aDW@LIB
along	SbRX2K-
along with	MZN]8H9
alor	XUY@;H>
alquiler	HQYC6J]
already	G;8XPRc
already paid	_XFX3DI
als	VOZO<P?
als de	Z:UZ<K@
als je	;RWIFIT
als tage	VBJ^=NF
als u	BUiM;B%
also	rBVNI03
also bis	dUS=<E8
also nicht	JS7_WNF
alta	JQbG>J<
alte	V]FNOG7
alten	;LRGDD_
alter	DVK@WJS
altijd	^/aJ<KO
alto	O?KFBK_
altogether	k:YF8C>
altri	LNWLL:Q
altri dodici	D8jLJMB
altri mesi	9[[F;CA
altrimenti	bPGAUA1
altro	-MaSUDH
altro .	:<FXZJZ
altro anno	:1yI=K:
alway	HD^WA:Y
alway .	N0]SFAa
am	?Q@KHBj
am :	9eI68=I
am and	:@Q=>?k
am dienstag	98RBBZ[
am in	=:WGIJf
am mittwoch	?NVKGLU
am montag	QWVJEM?
am on	CZ:8FYU
am pleas	=VLQLGW
am pm	STKa>C<
am samstag	HKWG_H8
am to	A0?K9Km
am um	[Y7O4CP
am und	^XGC=GA
am von	?5S4eQO
am ¤	PHL<aJG
am ⏎	Mk47F4G
amalgamat	V;D4a7L
ambulance	aPLBUJ@
amend	>DeHHLQ
amende	KFSB=]=
amende minorée	hHFKEBE
america ⏎	LaMNLL;
amica	OR<XUC<
amici	6OREEXX
amis	U9RYK=@
amministratore	aGQ@BFV
amount	F@LlVA>
amount .	aLLTHM@
amount :	/N[YT<W
amount by	m@LT8D:
amount due	NDG[TB=
amount is	=DGUeI8
amount payable	TaLOKJ.
amount receiv	8HM=lK=
amount rs	UWJJTH<
amount will	AJLY[J:
amount you	FHO8cKJ
amount ¤	F?B_T7N
amount ⏎	]6AW9PP
amparo	8f@NQGH
amrani	K<_V?KJ
amt	a7R[,Y5
amtsgericht	Z>FOQAL
an .	MTQU[60
an :	>GO>TAb
an account	Q^:9;a=
an alle	<_PD?EE
an au	D:JJbMI
an dem	Q9_UOK@
an den	F4DP^JW
an der	ZOGJJ=O
an die	UQ>6Y7[
an end	LXOHI8O
an engineer	AQXFD@Z
an entry	L=NMNNa
an envelope	bLH]CG3
an hour	;==S5]b
an initial	aFNGJMI
an offence	AfPIDCF
an sie	5>Nk@CA
an ⏎	FOYJUM@
anbei	aFQ=HGM
anche	6aaFBTL
ancora	[GDLa>)
ancora fino	E;GJcK?
and	MT?BI[a
and .	U-TRJ8Z
and addres	G@LFHHb
and after	?aVDF]6
and again	R<RBaB:
and all	@CO[_5C
and am	BEP@?Ce
and any	dH@FHGD
and april	aC??3UZ
and as	>a_MAM9
and back	L:H>RXV
and benefit	<DHLJHb
and bring	C_ME39Z
and by	P^HJCT@
and can	[<LCENa
and come	[CH7U=S
and cost	F<aWO;R
and december	R.NIO6f
and don't	Z4MEYV6
and ends	8h2FXBS
and february	"B93Rdh
and for	8U8FSHa
and from	PaGMGJA
and get	7>A.4tI
and go	Y>NA]J:
and has	f<TB<HM
and have	aT5I4QJ
and i	aAQ[7;K
and i'd	EYYZ<H=
and i'll	T-KhLW0
and i'm	lHE>AF8
and if	Y5[B_=6
and includ	Y]a2;E/
and interest	f^Q76E5
and is	b9lU%5K
and it	_?NNFGR
and it'll	AH[UD_8
and it's	OaVO<J3
and january	P*<N2Vg
and june	92cHeK8
and keep	ILXDA^=
and last	Kc<H?JJ
and let	?ZQWKIN
and look	X=SHHYI
and mail	IeGF<FH
and march	8,O'STt
and may	Z9WBA_J
and mr	^UD/29R
and mrs	=[BKYJO
and must	IUF[IZ6
and need	[4S8<@e
and never	gVLF:I>
and no	OcL2OB?
and not	XYQ762O
and noth	TD=Ra<L
and november	T9KPXDQ
and on	O>>]/>_
and only	J;RaY@Q
and open	L@IH>Ee
and other	F=WKKLa
and our	aCIDDNU
and paid	:EKJhHG
and pay	aDN/-d@
and pm	@FTIHHb
and re	E<[E@ZV
and remov	YJMISH@
and renew	G1hN@KJ
and reopen	<>YESW[
and return	UR8=?SX
and runs	6gWFRK6
and see	@MIH[ZF
and send	@_>6T:V
and shall	<OZ[@JR
and should	3;IvL7<
and so	ZbHOQ?(
and take	E]MaNN%
and tax	AGLDJIa
and tell	8N=UR=^
and that	NGV=X;W
and that's	<aET^:&
and then	TYW/U-J
and there	>=FI^?Y
and there's	DAP@ISb
and this	]<EKUKO
and two	G_RBYF9
and we	UV]QCG7
and we'd	Vh=E;M8
and we'll	L8IC,wL
and we're	:=V^?G[
and will	)9Vf_OP
and would	f<FPEJ=
and you	Ya<DQW6
and you'd	Q[PA@AL
and you'll	AVZ=+A^
and you're	LQ^a0:G
and your	Ma5.aDI
and ¤	[?]bE;5
and ⏎	hHC:F9J
ander	ZG_7S:/
ander wordt	K:jIBL<
andere	QHI@]CQ
anderen	R2/<cYX
andernfall	XX^<<?/
androhung	gJ@IDOL
androhung der	dKCJGOL
andré	P>FFRK]
angabe	R@CAFHa
angaben	ME:D]MW
angeben	eCFAOH=
angebot	1MB;@hW
angekommen	FJGW^D8
angekommen .	RN8[TG?
anger ⏎	M9IFPD[
anil	QUI<U@M
animal	YaH8-5O
anja	UR@YVI7
anke	][>W"9R
ankündigung	fGGK>NL
anmeldung	>;a=Y^8
anne	[[PBCG>
anneli	dg0??>C
anneli ⏎	R^@RQ:@
anni .	>RJRXVP
anni e	H@eOJNJ
annika	JXG>?3a
annika ⏎	^TJT@CG
anniversary	T]ONIM;
anno	I>dFRJF
anno .	LG^AWF7
anno in	KKZZ8L?
annual	BNN4PFh
annual assessment	hKMFBK=
annual fee	f0D6YY+
annual general	>NWDGKa
annual meet	F7A9J?k
annual multi	B_RLKJ;
annual pass	HeWC=;9
annual premium	TKGC;La
annual service	GONI^L?
annual statement	;FI76Jm
annual travel	>L9JBXZ
annuale	KI_IKI=
annuel	ZPUDMF<
annuelle	JUZHVG0
annuelle :	HCdMFMJ
annulation	>>CHOO_
annulé	C6_DcD6
annulée	6A@Fl?9
année	W9UNBJS
année .	NQ]LTJ6
année et	@OXJILU
another	?ai8P4@
another insurer	8X>J_J:
another month	@KeKEK8
another one	?MSFbH9
another season	?aVLHKC
another six	K=dMJLC
another twelve	L9eLIL>
another year	PGa<J;N
another ¤	bOGIFH?
anruf	?TaECJ<
ans	QX@Z<XF
ans .	DKM_QW3
anschlus	WW@FMa9
ansonsten	@<cCB_;
answer	IANK3Pd
answer within	UN[LHK>
ante	TSQO'MP
ante .	RJD<U?]
ante de	fOWP'G7
ante del	QNMQ*RQ
anteil	M=RG^G7
anterior	SQQ?UR0
anterior .	[AQENJ?
anticipación	MTaG:H7
anticipación .	OZQJFH>
anticipación a	>FgONOI
anticipo	UMeI5IA
antrag	9P;aC:a
antrag auf	9e8UXC/
anträge	BBJEGBa
antwoord	T@AB@@_
anual	[2c?LC>
anualidad	=MaMGNV
any	8LB<WoN
any branch	tJF@9<3
any day	9;NcUCA
any more	;JF;^>^
any of	>RKVWWE
any other	D@<MI]]
any post	aaDB4GA
any time	HIK/OYX
anybody	>p>R2<M
anyone	P<=KBeK
anyone who	K1JR>aS
anyth	JI=KW@Z
anyth .	3/EHaCj
anyth and	D8?a<N_
anyway	H[QIAP@
anzahlung	x06N*00
aoife	WEaANHD
août	JYQVP=2
aparte	X@RFTJC
apartment	@YYCNUC
apartment ⏎	PN^F@GJ
apologi	9FL_TIR
apotheke	CL@SBZQ
app	XNXQFJ?
app .	GLZc=N@
app or	aTJKAJJ
appareil	>aMK=FS
appartement	aM48[=8
appeal	CG9"gLZ
appeal .	KSG@G[P
appear	S.C6YQa
appear on	[:P<]A5
appel	iCQ<FH9
appel de	lJ>>?I<
appli	CaUCN^1
appli .	VM93<_J
appli for	aBK]@BO
appli to	VLK?L_9
applianc	CGFA4[^
appliance	8b<?^F8
applicant	+<Da3Lp
applicant :	6?Fb2<f
application	GU>I.Ig
application for	iDI3EEE
apply	GVQK4_I
apply .	,:bWNc@
apply again	]HB@?JW
apply for	TZWU04>
appoint	8>VIIEg
appoint my	;AJIIEh
appointment	88B1%T~
appointment .	DAKGGGa
appointment is	FEEIDFd
appointment on	?;MH<Ii
appointment ⏎	HCHLHJc
approach	LaHLHLE
approv	4BBsHSC
approv .	A6CWBac
approv on	VRJW>HM
approv ¤	8CKi<B=
approv ⏎	8NGiQ68
approval	F]CSNX8
approve	SLHE@G]
apr	S69KCUc
apr .	7IIZOA[
apr jun	jAHAGH<
apr ⏎	USA3WRH
apre	=SaK?ID
apreciada	M=TY<LV
april	DPQPB8d
april .	1UaRI9U
april :	+CF8qGc
april ;	b9IEDYH
april and	=;R/j[H
april at	?:YJMMf
april en	PSNKXL<
april if	;FVJGP]
april in	:7ZDKaY
april to	89AX9Ti
april und	?SWKHLP
april your	DH[U4DQ
april ¤	W4LSI;O
april ⏎	9IaR-6i
aprile	B[T<?UM
aprile .	?aSD2DT
aprile e	KL^MCM?
aprile ⏎	FJPBT^>
aprobó	WD?DXJO
aprè	a]QFGL"
aprè la	aJRM?KG
aprè le	:hMAMC3
apt	IQR?RKW
aquarium	SF@:RHV
aquarium .	RII;FIV
aquí	aJV@3[9
aquí .	]R<F<a=
arbeitsprei	KaO9:@P
arbeitsvertrag	=j9<AHE
are	WWKA>IT
are .	H?UPM>Z
are a	HP@>>]R
are at	8ZKILZT
are chang	BE]?<Ea
are clos	I^XU@G7
are due	V2CN&3f
are entitl	9XKTEK[
are free	.aLC;@]
are given	W?D?^AL
are giving	4PDGVJW
are going	9VGIIe9
are hereby	c9JI?IQ
are in	O0La_B?
are includ	ARGB^V=
are kept	TUND@<U
are no	7[:8b8R
are not	IJUL_1L
are now	^=]EBEJ
are on	V*]6VGU
are over	EbC=Z=;
are paid	USE?S@O
are payable	W:QR4<Q
are ready	ROI7W:Y
are requir	RRCZ8?Q
are review	DGaOYO>
are send	;8Sc=XH
are sorry	8RJPZIK
are still	CIUL]Z-
are the	>:Ya@F[
are to	HEXh6E?
are up	Sk?KAJ7
are you	6UCH>d:
are your	YDX=MHS
are ¤	o>?3[J/
area	7LSQ+^a
aren't	K^ACX>G
arequipa	QCTQ<LX
arequipa de	?LZIGNT
arequipa ⏎	THKR=MY
around	4HKFSFg
around .	XNSN@DS
arrang	^S>3<AV
arrange	Ja?BPDM
arrangement	TE>BaS0
arrear	f.CYU<%
arrear of	B?MPeH>
arrear ⏎	cKKDALA
arrendamiento	AYSJSM?
arrendamiento de	@PaLUNA
arrest	@@HGEaU
arriba	EXPG6WO
arriendo	H_UD:H5
arriv	:CMjP%P
arriv by	J>HV3C^
arriv on	8Q7X[6N
arriva	FRWU5EO
arrival	54E[19m
arrivata	P6PUZH9
arrive	H^BW=NK
arrive by	T7Cb8@4
arrive à	@bLA?DR
arriverà	D>DYWJZ
arrivé	;BLaaJ?
arrivée	A8BPIT]
arrêter	QIcS6@;
art	OPY?ACM
art .	WNZFJI9
artikel	G?ST@aA
artículo	<TZKQKF
as	Y/CDf=Y
as a	F<OSfIC
as agre	PW=UD>L
as alway	G*b^DBV
as at	D:E-5?r
as before	L(A7k;W
as ever	C=aMHF^
as it	S*PYM:Z
as long	DKV9Y4^
as much	BbJIAFP
as normal	B;FBMKh
as of	PBX6aW9
as on	A=LE^LU
as per	]LX6V=A
as request	K3?9oF7
as soon	PHXF<ZO
as the	[PMW;Z0
as usual	S8AR@@c
as we	PXTS,<R
as well	Q4[bCW9
as you	K48PgJQ
as you've	JDCHbG?
as ⏎	hBJ4+DT
ascensor	W5Q4^BD
asegurado	H9hLRLB
aseguradora	<bEY?IA
ash	^DJB<SS
ashgrove	a;EL<@Z
ashworth	>dHL<a4
ashworth ⏎	BgHQDJ>
aside	C3?QQU_
ask	aSQSAK8
ask for	rFRD%G:
ask the	QYDXAI9
ask us	H;RRU@V
asked	D5J:p(]
asked .	SO@CZBF
asked for	K-;Cb6c
asked to	QR]Cd@&
asked us	QR66SAW
asked you	:IN@hMC
asking	.C]<l8S
asking for	:K@Ch>Q
asks	QcaL38C
asks for	Va]E:F=
assembly	B@VILTZ
assemblée	aAWB=HL
assemblée générale	YAXC=HM
assessment	f(@BOE[
assessment :	S9KHTIc
assessment statement	XMOJ9KU
assessment year	?CLWNLZ
assessment ⏎	a>FLNFE
assessor	C<JYASa
assicurata	M>=CNLd
assicurazioni	aILA6FX
assistant	HTBY>FR
assistenza	;WYSFW9
association	_1RIRKB
association ⏎	Z?QOS=A
assur	:[@VTFK
assur :	KGJ[WL<
assur shorthold	@_GIIML
assuranc	OSLRUR4
assurance	IIaNT@C
assurance ⏎	U@WMROO
assureur	<aDLZKA
assuré	JWaHMI8
asunto	BUVJ]?&
asunto :	?VWJ]?&
así	:OPZd<(
así que	BZ>Nd@3
at	NMCD9Vj
at %	ba9IBN7
at .	R8K6+>q
at :	W:Q3?:l
at a	aa[G-L?
at all	NJ<AaOO
at am	KG?44Am
at any	ZW43FPU
at december	<TW7>Cc
at home	KDM;>Nf
at it	[KLY<HH
at least	S9hFGMJ
at maturity	TEX[>I=
at midnight	8aCPE];
at mine	3VVCAEf
at no	M>T><hF
at noon	RZP;KY<
at once	R<A_TB5
at our	N^NP+]>
at p	TGFH;ZW
at pm	CFU-a0[
at present	3bB=R?Z
at reception	^VLJ>V4
at the	aCNOBFS
at this	@2<EaaV
at work	BpHZD?.
at your	KK5XM7Y
at ¤	L@u1JEB
at ⏎	H2HCGHl
atelier	a;aG5EW
atención a	L>YNXOK
atención al	P_PT5H:
atentamente	HaJPFHP
atla	NMOXY94
atm	9EEE@Hh
att	^6J;Z?A
attach	dPHQH82
attach .	l@F6AA7
attend	O>7QEBg
attend .	>>JBQFa
attention	9M_?:dI
attestation	9SLV;Ea
attiva	J[DBKa?
attorney	^LA9DXK
attract	b;B3L:N
attract a	[HICWA?
au	LSNL@US
au .	U9KHNTX
au avril	TD<KZX@
au comptoir	eGUJ?JF
au delà	ce8E8>7
au décembre	ZQ<a:>E
au er	L<WJCYS
au février	EAI6<aa
au guichet	^UWFEH=
au janvier	cGWFCV)
au lieu	6UCRL_Q
au mars	J:^9^G@
au plus	QSVU:JB
au trésor	eJGFELH
au ⏎	QWI>@7Y
auch	]HQEH?P
auch .	>R?Z?Ka
auch im	D;iD>I?
auction	QMNU:X@
auction on	O=G[:EV
aucun	LV:CaOB
aucune	?H>]_IQ
aucune démarche	JB:_QBV
auf	G<GmBa?
auf .	::SA^CY
auf antrag	K?[GJNX
auf das	b:O[*E5
auf dem	e>GNG7M
auf der	E[LF^M9
auf einmal	kGGG=ND
auf ihr	1U;l:BC
auf ihre	aCVQAE9
auf ihrem	:=?j<X@
auf sie	a9R>C_:
auf unserem	lI9G?KK
auf wunsch	AX@AFUY
auf ¤	LQcD>I5
auf ⏎	O9@aDGK
aufenthaltserlaubni	Ci<JFH9
aufhören	QVTH8FQ
auftrag	<QG;VWS
aug	@VL:?9^
auguri	7NUHSLa
august	<DI>Q(r
august .	2AQOX5f
august :	XLN=[G:
august and	NP<TXBL
august at	3XaAaIU
august or	a@aI@J>
august ⏎	AD<>?:r
augustu	M8]];E;
aunt	3OW[5:Z
auntie	XaI9O93
auparavant votre	IGeNJM@
auprè	UHTLSK?
auprè de	SITMTL?
aura	M4]>T8X
aura lieu	S;S@Y9V
aus	FaEZQP=
aus .	@c<aA?P
aus :	<CGgAIB
aus dem	N4e>OFK
aus der	W7S9Z?H
aus und	COWEaK=
ausgabe	9DfAWH@
ausgeglichen	XH:<aHG
ausgeschlossen	JaGIHNH
ausgeschlossen .	JaGIHNH
ausgestellt	7a@::;X
aushang	Va=DDCL
australia	6RRU@a;
austritt	;NaANCU
auswei	NS[D=DL
auszahlung	#36z.S2
auszug	KNMM<La
author	7DLcCRX
authoris	;]RDTFM
authority	7j=RI@N
authority of	D@FW@La
auto	OOT&e:A
auto debit	:CMIhLC
auto loan	d?E9MEN
auto renew	LQPBR7M
auto renewal	:7dEa:3
auto ⏎	QaEHKM>
autohau	6m4.S7B
automatic	9QP<^ON
automatic renewal	=];G7G]
automatically	F<lRQ<F
automatically .	HUZ;IAO
automatically for	B;hOJNI
automatically on	J:^D^G3
automatically unles	SBaMEOF
automatico	0?j[YD2
automatico .	8XYJ^J>
automatique	Q<XEaJC
automatiquement	FDHZ6Eb
automatisch	]M[8/U:
automatische	OPB>^FQ
automatische incasso	S@8@aGT
automática	;U[HKEL
automática .	>SULEJU
automática por	A=iNJNH
automáticamente	WKNKVM?
automáticamente por	W:RKWM@
automático	3B_IcLB
autopay	0P3%v*S
autopay schedul	2EL>p8<
autr	O;MEYSN
autre	fVJH9I5
autre avis	fDEKDM@
autumn	GLS^O;F
aux	>?VQURU
aux parent	JFQK]I>
außer	:5J@;Gk
av	d3:AEJa
av .	b8?F6L^
available	ZZB5]G1
avant	KDQ<6Ya
avant .	>^=C^@T
avant cette	U^IMCL:
avant l'échéance	R>cNILB
avant la	I:kI>IB
avant le	L=NA5Ye
avant les	ZUPF?IP
avanti	SFiF1H5
ave	QHKP;G_
avec	MUOPKT>
avec la	XW7FVVA
avec le	[ZFG=IL
avec nos	4W^H>IO
avec un	WR^I?D9
avenue	@HJ@RPa
average	6WTT3=]
avere	FTYBXK?
avesse	WD=L[NL
avez	KERJaHC
aviez	;CGVbJB
avis	i=O1">a
avis d'échéance	gPT=2G<
avis de	mFVA2K6
avisa	QTDV>LW
avisando	R:bMHMD
avisando con	R:bMHMD
avise	DNGD@F_
aviso	V7H;XRZ
aviso de	aREFTF3
avoid	PBg09d/
avoid a	K<>GXa<
avoir	CRG=bI@
avon	;5>VT?a
avon bien	??BWXKS
avril	MOWR4>T
avril ⏎	fAa>3EC
avrà	TQQGRJ@
avviene	:YPK^KD
avvisare	;ObLFJC
avvisi	NU>C=B_
avvisiamo	Y=JFAKY
avviso	cYG?3EK
avviso di	hHLEAKH
avíseno	60jDBCN
award	%S<xEFH
award you	4@Lc[@G
award ⏎	<ALbELM
away	PC<8UYS
away .	TV2OBFR
away on	YaED7?G
axs	_UML>KI
ayuda	C9M];@Y
ayuntamiento	R[Ba2@G
ayuntamiento de	SaCa3A@
az	X[@S;KE
azul	C>aEQLY
año	JFcR@HB
año .	KOaWHE%
año más	LLaKBL7
año salvo	O@BJRKa
año y	OVUK@LI
b	PX8?:?h
b :	JP@3.2g
b b	<cSGFW6
b f	7OI>bHX
b is	ZQE[BF7
b v	7UQ_KGR
b ¤	d=PN<AB
b ⏎	LOAEG>e
baby	ITGQ,D^
baby is	PAB=?<b
bachelor	FDNKKLa
back	3M<cGOa
back !	CW:;]QA
back .	SaAQHI>
back :	<3><a]Z
back and	9PEISTa
back at	GZO_Y?(
back by	aMVQ,IG
back for	Mb5M8FS
back from	3^PDC[>
back in	TQEBP6Z
back of	W5FU<<f
back on	B;Rd=PY
back or	OPZ@HJQ
back the	D^5i28=
back to	EU;~1/;
back with	NNET>=Y
back ¤	g<EGN?7
backup	GBaIVAW
bacs	>@Ff=KQ
bad	:YQ4Lb<
badge	5fCKZM<
badge .	ChEB>Y1
bag	.TINX_>
baggage	9;HZ>S[
bagno	ESP52_Q
bags	KA76)Wf
bahnhofstrasse	DBQJaNE
bail	>_Z;.?N
bail en	F[NMIK=
bailiff	ZWIE=Z<
bailleur	?aHIEK@
baja	KBY5aE;
baja .	NNKD_?<
bajo	B9N@dKT
bakery	QUIR:ZB
bakker	Z4BQ:@a
bakker ⏎	IAIX@H^
bal	Sb@G/?D
balanc	dEK70RP
balanc payment	]OO;8KX
balance	KR@+i8R
balance .	8OFHd3T
balance :	1aD-x9&
balance at	9ZSHCC^
balance brought	NCK_PJ;
balance by	aFMDRI>
balance due	tJM:*GV
balance forward	8@XCTEa
balance in	Q=HFOI[
balance is	b4BNXD.
balance nil	:GNGhN<
balance of	eRJ@CO,
balance on	CGG-U?f
balance ¤	V2CLJ;]
balance ⏎	P8F&<Dp
balcony	a@IG>]C
bald	JYN?WH?
balie	QcAH8GM
ball	X=MICFa
ballot	;0C84>t
banca	;;IQNX_
bancaire	C]DZNF:
bancaria	ECL>bG@
bancario	eMNL<ON
banco	W5MNRCV
banco el	OCZ?NKS
banco nos	aC6D]MF
band	S8@B[PI
bank	OB5aSPL
bank .	JT:ZZ9;
bank :	L[GUQ=2
bank account	%2Zjk?+
bank by	C<En;P@
bank can	KFMb@ID
bank credit	cNOBBNG
bank detail	RCBfHU+
bank holiday	CQV]<GJ
bank ltd	=@NPWJ^
bank on	m-GDO@1
bank terrace	[XJ@>X:
bank transfer	S@B^LR-
bank will	_;E85c7
bank ⏎	)bDEF]a
banksia	GAHMdB<
bankverbindung	BC<GdED
banque	6UDR_DT
baobab	aMDJR?8
bar	O@EBhDB
bar ⏎	FZVB]=8
barca	O[PE9E5
barcode	WAGKHb?
barn	[Z</E^3
barrier	D[GAW>O
barrière	C^THFH?
base	ZCPU&OL
based	a=X8?I]
basi	R8UELYK
basic	4RMr"8L
basic pay	BHMaDKE
basin	B]D@^JH
basta	P[W;9T5
basta una	LURG=Y@
bastano	>SMG?ZQ
bastien	Nf86UC=
batch	Z6CY>SV
batteri	Tc@H<>F
battery	SOP<;WT
bay	OAUC^7S
bay ⏎	?:^HUJY
baz	_@K>NU=
bb	=DFG^HJ
be	O[;YLGP
be a	MaDD:<Q
be able	Va>@8T;
be added	MDIaDKE
be at	B9O[<9d
be auto	?OUJ_L?
be back	M1>VU7d
be bill	RZX4=AQ
be cancell	wQ/1%D@
be charg	BQa'c8C
be claim	FUF<eL=
be clear	jELB=G?
be clos	C=VGQDd
be collect	K8QYZ;P
be credit	B.CeC;S
be debit	44K9vH8
be delet	7_??<b=
be deliver	8LDP3Y_
be disconnect	IaP@a?6
be empty	3pDF@D4
be extend	AXaGIM<
be given	aVBO5OA
be grateful	n;F<@E=
be hand	_EFD5=[
be held	X:S;CRV
be here	bAB=?GX
be in	W3SXIAS
be issu	L4Q_QC>
be kept	SFM?ZBX
be levi	JBKDFJa
be lodg	o?@O9A6
be look	Rg@HIJ8
be made	KK>bX=/
be mail	R)<[X>T
be no	4FVW>>e
be oblig	gCK=GFD
be off	6JP?;:k
be offer	Jf@FBAH
be on	>S6RLTX
be out	3NA746k
be paid	e2A{"C/
be pick	@6VZHIe
be post	?:SdY@7
be put	bV;T&[+
be read	ZAU?QJR
be refund	7,WfNAG
be releas	>7Ab^DN
be renew	7Ia9X8M
be replac	>HYFCEa
be return	;SPaKGL
be seen	>HB]ORN
be sent	^CO^D?>
be settl	d@J>9Z=
be shut	<=KGCHh
be sold	QKVG>a=
be suspend	WFLC@]8
be switch	>W>AVDW
be taken	?HQ"oCN
be test	K_LNNJ>
be the	JUWD=JR
be there	44EaX@^
be used	%i54LFV
be with	M"[cH-N
be your	Se?ALB5
be ¤	@W@/XNa
be ⏎	F>T]LGL
bea	]8NVU@9
beach	bSJ=38Q
beacon	8OL=N@a
beagle	OXEL9MW
bean	7SP1*Ta
beantragen	WZR<07G
beantragen .	Wd/C9<P
bear	WHF88_N
beat	R8[?YW:
beatriz	NdC?TG7
because	GZ]cQI%
because of	8PHe.aB
because the	[]CFQ=2
because you	:9YWiBM
because your	Me?_1A5
becom	@_TO7U=
become	KRFL>VT
bed	TPIU@BS
bedankt	8.E9Z?i
bedankt voor	:9@<ZCc
bedarf	JdGI=L@
bedd	;[IBaW6
bedenktijd	S[>GEZD
bedrag	d0:eI<7
bedrag af	>:YHaKN
bedrag binnen	lMKL8NK
bedrag over	NKDa=IG
bedrag staat	8HDi<JA
bedrag uiterlijk	kFD:;ID
bedrag ⏎	M@GUXF?
bedragen	JWXW=NF
bedroom	D>=?RZ]
bee	G=YGNB]
been	AY4GiQE
been a	9H?OZVP
been approv	_MBIJ@F
been award	6?MmCG;
been cancell	5=[RbK?
been grant	?jJ[:K4
been in	a;CE_C5
been made	g?GEACR
been offer	R;LF>Bc
been on	aZPIDI;
been paid	aG?RM=C
been receiv	c=[;5]/
been renew	OJ6>UDc
been select	BHNCEd?
been taken	9AJ[YEW
been told	GNE?ZFT
been withdrawn	<DMXcI3
beenden	a;YK=IB
beendet	@E@?hG<
bees	OEM[?HR
before	^RJ;>g:
before .	Q(>PaJ_
before and	=9ABac7
before april	E;91T<o
before dec	MIMa>TG
before december	Ra@<EOB
before departure	?DL>iED
before feb	JXI?A^E
before february	M.PF<v;
before i	lQA=35;
before it	BVZASU+
before jan	D?CVWVQ
before january	KB_I6]I
before june	FaVI;C:
before march	OWOG+]?
before midnight	@OKCOc>
before or	QMA@ETQ
before september	A@iXCJ8
before th	Q>_JBJO
before that	7tG=R;'
before the	]EY5=RM
before then	al".85S
before to	XAE=;QY
before we	O>S_KQ.
before you	e3LAR0V
before your	=Q_RaC+
before ⏎	Z^@?2W@
beforehand	@a]8T2J
beforehand .	?Ca<a@V
befristet	:f=ECGP
began	EaL8S9R
began on	8NRG@?b
begin	QJ'OIOY
begin .	[8>XZB@
begin march	VWHX;?D
begin on	6E4Q1be
beginn	S[L<H0Q
beginn balance	:FJ?<Lj
beginner	HS>PMQN
beginnt am	Aa?BAWW
begint	aKKF=GM
begleichen	sAJ74B=
begleichen .	aHX@DJJ
beglichen	<L9TgK8
begonnen	;:_GKIZ
begun	/NHXe?5
behalten	6aPQ7FR
behalve	F<WJYJQ
behandlung	^==:MGU
behind	bQ9AESH
behind .	d:DBPI=
behind the	7E>QR_X
bei	a=LHJKO
bei .	S<bJ7HR
bei der	CKCbSBL
bei mir	Va9K8HR
bei uns	VLHL[>@
bei zahlung	hFHD=EG
bei zahlungsverzug	fI>NFOL
beiliegendem	kF<H?LE
beim	[aI53EM
being	XVPXB7C
being a	a3aET@=
beitrag	XLW'T<K
beitrag für	cT>JOIA
beitrag von	lACE;FD
beitrag ¤	KZP8SB>
beitragsnummer	cBH8SD:
beitragsnummer ⏎	cBH8SD:
beitragsrechnung	[A=@VF@
beitragsservice	cBH8SD:
beiträge	[KL7^I2
bekannt	IYAVWL?
bekommen	3RGg2:X
bel ons	P]:ROX8
belastingen	LHP>^KF
belastingkantoor	PBD^7CA
beleg	C1D?MNd
belege	dDDMKJ=
believe	Q^MWCH4
believe it's	FaKMMK<
bell	LY?RC5a
bell fête	^WIMAM@
belle	:CVWXMH
belong	XYKJIF>
belong to	VZKJKF?
below	K9ZELaO
below .	VNT5Bb/
ben	R4T[G;Q
benali	XNJ<<<[
bene	JaWW7G2
beneficiario	PP;ETMa
beneficiary	=JI^@FZ
benefit	=J/iE-Y
benefit statement	GDL;FKd
benefit was	aFMT9M8
benefit ¤	69Ek<BO
benefit ⏎	M>Ea0E_
bent	S74G[TZ
bent u	J>H?[E^
berechnen	hN81>CT
berechnen .	^T=5@EW
bereit	L@@NU[J
bergen	?DYF?M^
bergsig	iI=;78M
bernasconi	aLOCRI8
bernasconi ⏎	TMQEUK=
beroep	eHLG?ME
berth	SLa1R5G
berth licence	QT^H9GE
bescheid	a9LfE7'
bescheid über	GFGdGE;
beschlossen	l<DK5>1
beso	];KEYE<
besoin	WG^Q7?H
besoin de	V;_U@F<
besprochen	ZFKT<FE
best	AQ>cH=X
best wish	,XCaHGY
beste	:aEQ[@Q
beste klant	N@YFVJA
beste meneer	<d9O?>^
beste mevrouw	>]NUP<G
beste ouder	X:WC8EX
beste wensen	<[WLGM?
besteht	JWVIQM<
bestellen	G4U>Gd@
bestellt	W5_UAI?
bestellung	=?<aIE_
besten	P@QDZLA
bestuur	Z;aDBJ9
bestätigen	7I66iCU
bestätigung	R8DQ]LJ
betaal	hGU<CB9
betaald	_C7_:1A
betaald .	dQ5S.FP
betaaldatum	EBAX^C>
betaalde	5XD]]EB
betaalt	bX</CBb
betaalt u	^Q59GEe
betal	TLPPVD)
betal :	QBGa@J@
betal uit	fKDLENH
betalen	w-B/NJC
betalen .	X:GA]DM
betalen :	[FC6SGC
betalen ¤	_NQ>KHH
beth	aSD998W
betrag	aC=AaG2
betrag bis	lCFE;I8
betrag eur	bAF=KFQ
betrag wird	.@MLkG=
betrag ⏎	aACL=IQ
betreff	<NR8^<L
betreff :	<NR8^<L
betreft	G@R?a=S
betreft :	@<T?^=V
betrieb	FPPZ6AV
betriebskostenabrechnung	@>PaVH9
betrifft	F<RRaJ>
beträge	IE@JbKC
beträgt	YIBYTB+
beträgt ¤	=X@aQIF
better	LaQII3O
between	6;FY#Rv
between am	:AR=>?j
between and	I%YSB8l
between february	5K;><Qe
between january	97I<>ac
between november	<QXcBG=
beur	6EVdBHE
beurt	@>NCC=a
bev	L;K<K>c
bewaar	@HMVUN[
bewoner	B35:Pb]
bewoner van	G99EUY]
beyond	LxF/18)
beyond the	WeG>DH;
bezahlen	fDN5<a@
bezahlt	aMLND@K
bezahlt .	HMLW8J[
bezahlt am	a>K;OH<
bezahlt mit	:LOLgNM
bezahlt ⏎	RaH::HS
bezorg	HMT_>D;
bezorgd	cMKMENK
bezorgd .	cMKMENK
bezwaar	S?NMOIW
bezwaar maken	VB@>RK[
biblioteca	EM0aCCa
bici	[F:ETJU
bicycle	6OC^=CY
bien	C<MWj8>
bien reçu	=>@V[IQ
bien vouloir	jE@K8KG
bien à	OPNQZE4
bientôt	ATT<SUG
bientôt ⏎	>:OJVWW
big	FW=HOXK
bij	]O?ACR]
bij .	^RN?@KO
bij de	a]:8U<L
bij een	bVCKDMC
bij laattijdige	^FUI;MG
bij te	VB<B;ZX
bij u	aSDE9I[
bijdrage	URQO=FR
bijna	3a[D>EG
bijna op	A]PJHJ>
bike	1a+GhLL
bill	T@JKXEN
bill .	HII?ZUP
bill :	Ha=RS=N
bill date	o:;&HCG
bill for	k@D;OR-
bill is	N9B0WD]
bill no	L=G>cLJ
bill number	kHLD7MH
bill of	92@W^TT
bill period	kIN=0MK
bill to	[2T0CP]
bill you	9^Z?VBD
bill ¤	L<XKHG^
bill ⏎	=1Od89n
billet	RG?TL9Z
bin	GJ;@X>d
bin .	;YBZ_M>
binnen	]KHQOO@
binnen dagen	[PPKIS7
binnen de	W>PGWKD
binnen drie	J;aWPIB
binnen eine	bHSAAHF
binnen tagen	ZPO?NT8
binnen twee	EWUXAL=
binnen weken	]HFX=KD
binnen zes	E@XB[KU
binnen zijn	Y=NMF[D
binnen zwei	aBUSBC>
bins	a7H:O5Y
biology	ACOHILd
birchmount	V@H:aFR
bird	8-TMDmH
birth	?VI@:Jb
birth :	>UKEDIX
birth certificate	[8MKEM_
birthday	WaP-2KI
bis	BRZ><^K
bis .	BULQ4UW
bis :	3fA[L6J
bis beantragen	TSZA=<4
bis bei	[8S=TG5
bis dahin	eQ?@TF/
bis einschließlich	LRbV:C;
bis ende	gGG<NAG
bis freitag	a3[T@G7
bis spätesten	MMTYMS3
bis uhr	C7O;OTb
bis und	NR[KDL:
bis zu	77H=?k;
bis zum	WCWA;aK
bis ⏎	5cO3PRK
biscuit	BTP-WKQ
biscuit .	H9IJEY^
biscuit's	JENDc@8
bise	bMX@9@?
bise ⏎	_@VECIG
bisher	P:KJ?Ma
bisogno	UZPI7J<
bist	9TYDaH:
bit	BYORT6J
bit of	?aOZLJ:
bite	p@K=7D7
bits	XWUFGQ8
bitte	KS=,CHr
bitte bis	[LM%@7^
bitte den	<fGH>MK
bitte die	P?aGFLU
bitte geben	ZBEF>K]
bitte nicht	=>K9oG9
bitte sorgen	ZC?@=Ia
bitte vorher	^XJGDM>
bitte zahlen	QCG/;^X
bitte überweisen	n6;-V?0
bitten	_4B)X=W
bitten sie	jCG8=KA
bitten um	J:E7YBa
bizum	_4<PQD@
black	DJL>B7i
blanket	DPLX^G:
blatt	?UHB;Ja
blazer	VBJ?>]G
bleiben	6THRG<a
bleibt	L"cNG<_
bleibt die	?9LCXFa
bleibt es	aGPJJOK
bles	I3E2ab6
bles you	K7J7Z_@
bless	7BE=ReQ
blick	?RMM^MH
blijft	Q6c6JKV
blijft betal	gJCLDNH
blijft het	a>XLFGD
blijft zo	?]TJDHE
blijven	?jH9P<?
blk	BK_@aC?
block	WCJ4VTQ
blood	'QA;47r
blood pressure	@TLKDKZ
blood test	D>KJJMd
bloqué	A;]NLMY
blowout	ACF@FbB
blue badge	;R@=UC^
bluff	@NPFD]R
board	GA9OPVW
board of	UIQ547[
board ⏎	4PHa<DT
boat	]X45aS0
bodega	NX[H?MA
body	^DF8XUA
body corporate	dDH?VC5
boer	ISEYAZ=
boete	La;<Y@7
bogotá	=ULX?LX
bogotá d	=ULX?LX
boiler	A]H1ECZ
boiler service	BkH=XJ.
boiler ⏎	[GFI;PQ
boise	RHX?MHT
bolletta	^8?4W@;
bolletta n	a?;?XHC
bollettino	o,O?>CP
bollettino allegato	rG?F5GH
bollino	K;VITLT
bollo	H^XK>L<
bologna	6XOB?Ha
bon	N8N?7dP
bond	:SFf>PI
bond matur	:X[WDF9
bonificación	KTXK?KH
bonifico	d=GQ8<V
bonifico entro	ZI@Z:IK
bonjour	=bF]A2X
bonjour inès	MUCYRE?
bonjour m	N_<V;AV
bonjour madame	F];V<CU
bonjour mme	P:EO;R_
bonjour monsieur	<Q^X3BX
bonjour ⏎	>SJCX@Z
bonne	Q>SX1N]
bonne année	VDTP:AW
bono	:h3P:<>
bonu	O(Ch<Ua
book	FI(9Wa^
book .	_I<?7;e
book :	b>JACBN
book a	6RIDAi>
book before	5;?D?jR
book by	(V>4=z)
book for	WL?TM(R
book on	ia>P0:3
book the	XU=I:RL
book with	A8VE@Pc
book ⏎	GNBEV2a
booking	Kb@D?Y;
bookkeep	]UF:MH?
booster	S4X94V^
booth	aLRDES8
born	:A=a8Of
born may	:?HDV^T
born on	@=NIDNi
born ⏎	<EE_=F]
borough	DMCR^<R
borough council	S;KSEKV
borough of	AZGCaAL
borrow	FR51aMO
borrower	R3B8U>[
borrower :	K9FB_FQ
bos	=UJIaI?
bote	:SUB?IX
both	hJ=U"?P
both keys	>gFJKL@
bottl	60ZTX]K
bottom	Ea[EZG/
bought	A~0"18H
boulangerie	8DOVNZT
bounce	gU?B2@J
bout	?FQYQDV
bout de	J;QHUGY
bowl	IXH6aBL
bowl club	S<BAV<V
box	4OZHL[O
box .	Nf<6P93
box :	THR3aB9
box is	8M[@aD5
box office	TDVU>[A
box ⏎	MD^8NTP
boxe	0MC>[PY
boxe ⏎	GE;CaQR
boxing	^<HF:a<
boy	^;HEY@J
boîte	ZUb:/B;
boîte à	QaTA;GC
bp	E4SHOIc
bpay	a?J=VHA
brake	A@M9VD^
brake pads	DFN:aDU
bramble	UY?B7@V
branch .	R>YFSWF
branch ⏎	PCDOb1G
brand	9?_a=LS
brandl	XU8=FHZ
brandl ⏎	=aDFOMS
brandt	]Z@E2/[
brandt rawcliffe	VWVM48P
brandt ⏎	]a<CB8B
bras	>DKFAFg
brauchen	6FbTNRN
brauchen nicht	9NVSVLM
brauchen sie	9?[U?H]
brauchen wir	ROYE;IQ
braucht	VdBJAK7
bravo	SYJa9D:
breach	MH=ZFL]
break	PFbIXL2
break the	B4jLMM<
breakdown	AhIUJD.
breakdown cover	I^EHWG6
breakfast	QN5LW6X
bremen	FAEa79_
brian	RZONPJ9
bridge	R-?:X4d
bridge ⏎	T@IBZBU
bridget	HWFWN=O
brief	BSLEcCK
brief .	B8OIUK[
brief of	@BfNLNL
briefje	D9XD:Da
bright	L=GNLCa
brightwell	_XY9:ME
bring	Q>:NJJ^
bring a	L9HXE@a
bring glov	?TSLFSR
bring it	NHJYJ7U
bring the	b?OK*SO
bring this	J4C>/gX
bring your	bS75HNH
bring ¤	GBLBDEa
bringen	W]9BQKL
bringen sie	E^?DUMO
bristol	<RG@L[a
broadband	7Qd9^KF
broadband ⏎	=WY?T<R
broken	I3N^=]P
broker	]V42EUH
broker ⏎	NaBASC;
bronwen	;DKaFE_
bronwyn	:]BKNBZ
brother	c-</XDS
brought forward	Q:CZE@W
brown	UXR>=AO
brown bin	WWS>=AN
bruto	5OJj<C9
brutto	M=9^S<=
bs	>^MABKZ
btw	LIYSSE9
buchen	J%Y,j2B
buchen wir	C*a:a@N
budget	N=AJaDP
buena	ZEZT<J;
buena tard	X?TWAL@
build	8eHLI-S
build society	2]HSU3Q
builder	8E@B>?l
building	<TVVWG4
buiten	MGM>9U^
bukit	;PFFaG_
bulletin	VX?WJEC
bundle	:CUFaA]
buon	P6ET^DO
buon anno	P:FWWGT
buona lettura	>MNEEI^
buone	QXTHAI@
buongiorno	TKM;QCT
buongiorno sig	X;aCQJA
bureau	VM>IW8Q
buren	X>4EAJf
burial	iW9+Q;0
burn	H9?:Y[O
burofax	Q>]LAMU
burofax con	a?^MENA
bursar	aCaQB@8
bursar's	HNHT^E5
bursar's office	HNHT^E5
bursary	/NNtS?/
bursary of	9WGdFI>
burst	:<@]>Ed
bus	aUV*C>P
bus .	KJ[D<FQ
buse	J:76;6p
busines	ULaa&TA
busines days	i3_HDM:
busines on	Z9EUAIM
busy	KhAB>E<
but	qX8=%:V
but i	aSDF9HW
but not	aTFI=KO
but only	=aDLH@R
but the	kTI84C@
but you	]YBB+EV
but your	FaJA[J=
button	hCE?:>R
buy	7[6K6v1
buy now	T>GC@a?
buy the	VZUMDO9
buyer	*7BBTba
buying	AgN==V8
bv	BXFQR]:
by	_=LZ=PR
by .	l74b18M
by :	WYQCO9>
by a	:CdWKML
by am	8>F=N][
by and	R3RUSRB
by apr	NBME<Hb
by april	ha9K"IG
by august	H+]bJ<H
by bank	PCG[KT7
by card	>2C)k6[
by check	SLMBVN=
by cheque	Ka=a1CN
by close	aODP=A5
by dec	m(@b.%E
by december	G;6h1R[
by direct	"[T:w=C
by email	M;V^XL;
by feb	[FCQA]7
by february	f"RJ"^m
by fri	e5R;58X
by friday	V3KF@G^
by giving	L^LIHK7
by instalment	cLNBQME
by itself	NDI8X:a
by jan	i>FODQ0
by january	h"XM;ZG
by july	A];a8>O
by june	SLUa*6S
by law	<S<:>Cf
by mail	MeEHFI;
by mar	PKWD7GZ
by march	UIaF"PZ
by may	dbAH"G8
by midnight	^ANBCb:
by monday	eRVBFB5
by noon	>N@;=aZ
by notice	I;dONLF
by nov	D>BY<YT
by november	NcQ<-3R
by october	T@FV:>W
by or	vPF5/?=
by paying	n<GC=C=
by phone	b?UL3:V
by pm	SJO6Y<T
by post	LIT?=>[
by sat	hEFDF=?
by sunday	aHMBCP>
by th	[EPU/TH
by that	YTW95CR
by the	a<OED>R
by then	klP&"41
by thursday	a5aC;EI
by to	kGLD8?<
by transfer	EDHW8X[
by tuesday	H>^RGHQ
by upi	ECHDeF:
by us	=]QNXBJ
by visa	8CL@kE8
by wednesday	_>TGKBK
by you	e^D)G6J
by your	?9GXo@>
by ¤	UMTb;C/
by ⏎	c?9QPD;
büro	dRQ;;?H
c	MJBFL=b
c .	XYNA?AL
c a	F?YL>aY
c c	gCFJAMI
c goes	RII;FIV
c o	Y=SBPIT
c ¤	^EBZ@GC
c ⏎	@SKNJ4a
c'est	UTI0LHZ
c'est le	V]?BSHC
c'è	ENT<XER
ca	6V9cXH?
ca ⏎	KbFEADD
cabin	Z?L?<TU
cabinet	b5HM2FX
cable	DXI=_BI
cachet	?aXLGE=
cactu	aCOa6E7
cada año	DFAMHNd
cadeau	8nB0LO-
caduca	Bn1<3YB
caduca el	Cq4<4Y&
caducidad	KaGNJMC
caffè	R0G?aUP
café	7OVX7_B
caisse	LQN^'PI
caisse d'allocation	MBDX<AY
caja	FWQUQC9
caja de	L>L[XME
cake	GENNJ7a
cake .	e;E>VP5
cake ⏎	IQFZG6W
caldaia	U3VCKOU
calder	5SFFBZa
caldera	6Ma>_EC
calendar	OJUJ/5b
calendar month	]QU?FL:
calendario	_2PT=HP
call	JZ=83a]
call .	>FCeM:Q
call for	]O?@T@N
call in	c?W=>T9
call me	;gA??^7
call on	Z?P3=Db
call or	OWXHJN=
call out	q@G=I70
call the	B;Z6e>P
call to	FIKP^?R
call us	OX:5"3l
calle	9PDSLTd
calle olmo	:S=WKAe
calloway	KfD67@S
calloway county	@cE?CHR
callum	KQM)S5e
callum ⏎	VVJ7A?]
calma	BX[IAM@
cambia	;QDbUEQ
cambia .	>?ZVSJQ
cambiare	cMBLEON
cambiato	>7eYVM:
cambio	P4R:[EP
cambio de	U=N=ZF=
came	QP?ga""
came back	a7>Y<<6
came in	F7G-w>8
came to	gIHP;=K
came up	8WKcEB@
camera	P0C79[a
cami	P7E[Z:<
camp	g=O1BHR
camp ⏎	a@IESOE
campo	iCGFFE>
campu	eOAQ7CO
can	LTKD=RV
can apply	YcGIFJ=
can ask	XTFKZH5
can be	;c6U=^A
can change	<35ETEj
can come	F=>[FC^
can do	Ea<C:^E
can get	4HI8XAd
can give	P;ZA?TX
can go	EX1bUXC
can have	MB8^APV
can i	a<YHCCB
can keep	]G>;cA2
can leave	BAoHS@+
can only	OW?@=RR
can pay	];E847b
can see	@YLDRGR
can still	BRcA.WK
can stop	N>_:aW/
can take	G@JY3<e
can you	YLEB(NW
can't	P|5D"GH
can't be	IuGP%13
can't carry	W^CHDD:
can't come	K@FCEFf
can't make	P7:[D>Y
can't renew	;V<IFGY
can't take	31eBFaY
canada	JTD^:CL
canada ⏎	ZYJ@CIK
canal	>a/:[UE
canal road	Ge6DYE4
cancel	H*q767[
cancel .	V*b>O<Z
cancel before	DOkB273
cancel by	1*rB5;Q
cancel it	>@aL@KO
cancel the	pQ:D>C;
cancel with	E58OGNm
cancel your	S,RAQEY
cancela	I=hHCK=
cancelación	f9??2>]
cancelada	QC=K_NF
cancelar	O5QH:H]
cancelaremo	tB0;7A6
cancele	A>YHJBV
cancele ante	C?kILB6
cancell	D:FVv/5
cancell .	n'%2^:P
cancell and	_8HAaJ;
cancell by	4Gb=aD6
cancell on	N;F]UHJ
cancell your	P2PBeH6
cancell ⏎	0HLafI?
cancellation	V6[EV*P
cancellation for	aRDF<N@
cancellation until	:?:;F4j
cancellation ⏎	PGECcK8
candidate	aMEBD=R
cannot	Oj6H'VC
cannot be	:bAF?QT
canone	>aSQ=GP
canone di	JVDE>K]
cantidad	WD;GYMR
cantidad en	XKGM?NY
cantine	Y=<,a=:
cantonale	U@OGYND
cap	XS;N7@[
cape	QDMPSa;
captain	TGXBa=A
capucine	P?bMJLK
car	VFL>VSH
car .	@:TZaL?
car insurance	n-1B9Ma
car park	TFM>[NE
cara	RM?Ua>D
caravan	@fUA3BB
card .	Z>FNFIa
card :	_^LB@A2
card and	MHRV*N^
card as	J2:CPIj
card at	G[MFZA<
card by	V%5l"^I
card detail	7aK87g6
card ending	QZNBW,=
card expir	CO[L@ET
card for	PbM9W8,
card in	6Z?CUBQ
card is	VF>YG8R
card no	aaBR5>8
card number	ZVCB4aB
card on	SIgTB+J
card or	VV>BKTC
card payment	;<EBoE?
card statement	]MN>NK:
card that	MXWFXG<
card to	eFKH=IM
card was	W[>a:?=
card will	XCZ1W5W
card you	+DQtB@B
card ¤	CWC1Z/Z
card ⏎	Oo7":CN
care of	k8F)RC-
care plan	<XMC_?E
care ⏎	<XIHXIR
carer	]Z;a197
caretaker	b?IA>JP
carga	F8[DRJX
cargará	MDXAWF:
cargará en	N5Y@XF;
cargo	LJP6_>M
cargo .	XX9LWLE
cargo a	5Q^JTH@
cari	Q9DDQJ^
carico	g:J;GGN
carico .	hAF<JH=
carlo	e=Z@4KA
carmen	Dj9@TB8
carnet	CaAF?GL
carnevale	Z8XIQIC
caro	9F_VQBI
carol	3/RV)9v
carpet	C6OQEfC
carri	@HU6S2d
carri on	N=VGR6]
carri over	;JBCDGg
carrowbeg	;K?<:Wd
carry	MWX/FLL
carry on	PaU<@>?
carry over	IVaLIJ9
cars	OBBD<Pd
cart	I<PAA@_
carta	67j_R7H
carta .	LSJ>>H^
carta certificada	R;[KDNT
carta che	J5bHXID
carte	0qA;CNB
carte .	Q=bIOJF
carte bancaire	@^E[OF:
carte de	AZ0ARNN
carte le	>>aB_H?
casa	EQ=CbQY
casa de	^YFF@LB
cascade	Z>L>RK^
case	/FNKNb]
case is	S=T@N^:
case no	<?MKEMi
case ⏎	;VDOWXN
casella	S_FF7W@
casella pec	C]GI=YE
cash	D78GnKH
cash .	bO>JRM>
cash card	ZGJK<]D
cash in	PTD:a<4
cash or	b4B23ZJ
cash to	^DFW5V>
casi	NAaLELI
caso contrario	eXCE?IA
caso di	ZNUDFS?
cassa	MQCNbD5
cassetta	ZMa@4D;
castellano	9aAY5AJ
castellano ⏎	;LFa<IW
castle	CX@107j
casualty	GfBKPN6
casualty company	>fFMRO<
cat	[NT1DFU
catalogue	[TB=UU;
cataract	Y;LHEK^
category	CmF>AA0
cats	AbAFWC:
caus	9<D]]JE
ce	ISKZ=]A
ce document	R?NPNJZ
ce délai	SPU=.US
ce jour	QaHHME=
ce lo	,aV@6CF
ce montant	NJIYTK@
ce que	L?CXUWF
ceas	Fm7T7D-
cease	EoD?BC1
cease to	7rF?CC2
ceci	EP_GQH@
cedar	cLLQ0DN
cell	>PXIXKM
cellar	S0Y<8YY
cello	MGdQ59L
celui	?RY^BLB
cent	AVYLSG<
cent .	;Ta>Z60
central	SWG7O:W
centrale	@fI:1DU
centre	EcEC?SS
centre .	;eKHIHF
centre ⏎	HgHKSL9
centro	EM;P6<_
cerrada	gFBLGMH
cert	R]B=<>Q
certain	A>bLHML
certifi	^LE:9<Z
certifi copy	L=NMNNa
certifi that	?aGLDCT
certificada	O9ZIDMZ
certificado	?@c_3HR
certificado de	BONa<JH
certificat	8gA;6IT
certificate	'c;>@Ji
certificate .	K5HDUIf
certificate holder	JXKOXN?
certificate is	>aAH<CU
certificate no	?aJI;IN
certificate number	K6IGeET
certificate of	-WD,/Ek
certificate ⏎	7Z9:VCW
certification	d<HB>MS
certificato medico	aM<JUKD
certify	<7HB=Bv
certify that	<8HC>Cu
ces	MMSDZI?
cessa	Ji@L>LB
cet	V>aNCNI
cette	cSQIL>5
cette date	Q_TB@C<
cette somme	d>=JMCK
ceux	V;eB?H8
ceux qui	P<gCAH:
cfa	]DFKSI<
ch	fW>JALB
chair	vF=4"6a
chairman	eJD<N>;
chambre	LN<ZWDK
chance	UG_@E[*
chang	C(PHS?q
chang .	POCS#_O
chang on	c:PF@CU
chang our	:+aA=9f
chang to	D3V888m
chang we	;CYDaKR
chang ⏎	6PL=U?a
change	*D<Db*m
change .	W9IOS<U
change the	9T7:S=c
change your	ENTQL<V
change ⏎	VOH9XAC
changement	6=MK[Ga
channel	_J>:Y6O
chantier	cGEDAJV
chaque	G-QDUaQ
chaque année	O?IMGXW
chara	OhDT;B,
chara ⏎	RbEY=C0
charg	UD[B]/F
charg .	Y<S@[BM
charg :	Q:H8aIL
charg for	>XL<bEI
charg on	TC^:WDM
charg rs	UDI]<HC
charg to	<AP+p;C
charg ¤	OQYO89[
charg ⏎	F8<?aHY
charge	k=U4MDQ
charge .	H8[MBPa
charge :	a2N9NFX
charge for	P6Z>QCZ
charge is	_8F8SCU
charge notice	g@EH<FO
charge of	iOD78a5
charge up	7A@JZV_
charge you	>f9KYK5
charge your	?=X;jD8
charge ¤	m<Q=CJF
charge ⏎	Z;AZC7Q
charity	.OKEN;g
chassi	IbNMFN=
chat	[RR;/^6
chaud	==bJVI>
chaudière	<;ICYE^
chauffe	a>[EFKE
che ci	M=TVTID
che la	9TORQI]
che le	8bPV9IP
che non	Y8ZJ@L>
che è	WW;D=KX
check	T58fG0a
check .	YVE9XN5
check for	NBJiC@3
check in	S3@/aDW
check on	VDB[U?-
check or	oLJB8E5
check out	P2IM^>N
check payable	fOOHBOD
check that	;HWYWMN
check to	ia<7;A4
check up	I1@89[d
check will	5BLo9K7
check your	ASU^6BK
check ⏎	<6C3QAn
cheer	H;XM]MF
cheer ⏎	^F^@;EE
chef	JSQ[QF:
chemical	^aYD@A1
chemin	Z>LIYK@
chemistry	R=JPSFW
chequ	aF:MU8A
chequ to	aFGZ;B1
cheque	^A,w7="
cheque .	VY?;;@S
cheque by	aCJQ;BC
cheque for	;8Fo>=5
cher	aG@-]EO
cher client	^NMMGJ@
cher monsieur	VPH>]Q4
cher parent	W:65aAF
chez	PREJ&_T
chez nous	ScAI@IA
chez vous	O?ZE8TX
chf	d>[LL;3
chf .	NRXF5JS
chf ⏎	k9>RL<2
chi	aONM=V=
chi non	WLH@RFT
chi vuole	<FgJ@K=
chiami	J:QYXH;
chiara	<[O@JVQ
chiavi	4fBETE9
chiede	Y4PV8HU
chiedere	VI>a@LA
chien	V@TMAWG
chiesto	3;DYdJN
child	Z&UP6+c
child .	R@GCVEW
child :	E<JIGGe
child benefit	TEIV4HS
child's	MJF_T=J
childcare	BaDIbC9
childcare account	EdGCTH@
children	EP8@4Bg
children's	XNDV9UE
chimney	Gh?73_3
chiude	@aYH@IA
chiusa	XY9KDZF
chiuso	O;BVRAY
chiuso il	N?=SID[
choir	_AA:=;^
choir ⏎	ODBAI>_
choos	TaR;IDG
choose	&rMC.KA
choose a	2[[A;QE
chose	X2OTI9X
chose to	X@MI;C]
chosen	,-0=aCr
christma	T9UXHPG
christma .	YZPPH<:
church	k?C<?:E
chèque	g48;SY*
chèque .	gKT@<JE
chèque ou	zB<9.CA
chèque à	gHDF@HI
chère	9gJMZ?-
chère madame	G]M?WA9
ci ha	H;UUVLB
ci joint	Pb;9;JV
ciao	KNISaI"
cierra	[RVH3JA
cierra el	UG[M@OI
cierra por	[PUJ=KH
cierre	G;QA]KQ
cimiteriali	;aQMDMD
cimitero	MXUJ=LC
cinco	E^OaH?;
cinco días	L8Za9H<
cinema	=^EG>aC
cinq	CFSZYC<
cioè	Q<aHVKB
circular	aEF>8CU
cirugía	VH?WUMF
cita	KTD?PFa
citation	bWMIHIB
citizen	E>EEIGg
citizenship	CGME?Kd
city	UR>?[EE
civic	aKCA:EZ
civil	@JHXLHa
civile	ZS?E7L[
clae	IOTIZI<
claim	%;C~/XB
claim .	I[Va16H
claim :	A9UaAI[
claim for	39Yn3>U
claim no	QBNW<JV
claim number	>;NO>a_
claim was	D?Kd?GP
claim ¤	@?W^DEV
claim ⏎	P2Mi197
claimant	F8IeD<O
claimant :	CEN_?JU
clas	Aa1K-<c
clas :	;W?MP@Y
clas c	HJB3?Ad
class	UPBCM9X
class begin	K@LQ[R6
classe	DU:VaIK
classic	QTaC<JL
clause	RJbO:E3
clean	N9FVPCa
clean ¤	GDNaBKI
clear	iJA+^H6
clear .	YVF?XC:
clear by	n<JP1A<
clear fund	n6D<RD7
clear the	D[L.S8Y
clearance	=]TNZV2
clearview	^=LEKWJ
clerk	O6JaBTS
clerk by	Z@JIGKX
clic	PTPI@WC
click	ODC?8d:
client	X:]6<Na
client :	bWL8J>=
client account	iHL:IJ@
client will	Z>NLYL@
clienta	R7dH=NU
clienta :	G@[NFOX
cliente	JReLIJ:
cliente .	ZaCJ?IH
cliente :	T5dVAI8
cliente ⏎	FTbPOD6
climb	Fg:5]76
clinic	HIF*U2j
clinic ⏎	ZYR2Q@C
clinique	R[PBQI>
clock	a;TW8N4
clos	3GKBYWd
clos .	;LK:v5<
clos balance	APG1F@g
clos date	a>JGCMa
clos for	6Pb4PZP
clos from	AKVWA>Z
clos on	?[V]EGA
clos ⏎	FDK3bNS
close	a_[L(<<
close of	aPRN8>7
close on	>iRV7O1
close your	;^WA>@M
cloth	U4<0LUY
cloud	BEZ?L]R
club	aKV7OEB
club .	>WVX<@J
club de	DLL<aBL
club ⏎	pT7*7HE
clubhouse	UPQS?EJ
cláusula	7aQA?DS
clínica	V:D?UCS
clínica dental	XAFAUD;
cm	X@>@/Wc
cm ⏎	V>?F9Gd
co .	NL?O^V:
co op	G:DaPJO
co ⏎	XaM?ACM
coach	PA/GNT]
coast	J@FT:U_
coat	RXNL:[9
cobertura	Z[JKIH7
cobertura de	Y8RPQKA
cobertura queda	Z@TNGOL
cobra	QD[<?HV
cobranza	aEEHSLB
cobrar	4L?=Ze9
cobrará	76J^UCW
cobro	eT@@RE=
cobro ⏎	aK>LMNL
coche	]RJ>7a5
cod	S>IZMZ<
code	QI<B+mO
code :	@P>N3aM
code at	MBMCHEb
code de	D9bNZOH
coin	Q;N?YXH
col	fa?>8@J
col .	fICHFNG
cold	_;C:DcS
cole	87_aQV5
colette	E_IXSH<
coli	@;H:@^^
colin	A9QN[7^
colle	IBM:JAa
colle ⏎	IDF:JAa
collect	C.JGu;P
collect :	=:LUYL^
collect from	QSEWY@5
collect it	@ABV[CX
collect on	RCO9aEN
collect the	KK8D_XJ
collect this	%DT?oI]
collect your	/bKIFBX
collect ¤	a?OH^4%
collection	cV8LP/?
collection .	L^BGVK=
collection agency	hJNHEN=
collection ⏎	YSC@8CY
collector	r>KK7A4
collector ⏎	jKMA@K>
college	LN9f9DN
college ⏎	IG<fC/Q
collège	RDN@UHT
colour	;VTCQVK
com	>WG=;@b
come	OFEHi:Q
come .	<LObH<X
come and	=SB/ZLX
come back	IWGT[R7
come by	_8DX.<Z
come da	Q;YJWKD
come down	XARD=@Z
come first	<7]I^VM
come home	J=KUZ=N
come in	aFJ]M.>
come off	XT]0^/"
come on	=;,O[0l
come out	H:?Dl=F
come sempre	5Sa>XG=
come through	D:EZaBP
come to	aYH:;RE
come with	GOUT5WQ
comfort	VJKH:[L
comincia	APaLFM>
coming	W>YB@OY
coming back	=aBb9CR
coming to	CE<D_C]
coming up	_LaD9?<
comisión	BVII>ZZ
comité	R=WS<IS
commande	L<U^FP>
comme	N:YGVEU
comme convenu	X>RJ]9;
comme vous	CU5=OS[
commenc	6iJGVX+
commence	Z?GE>DZ
commencement	DeHGTI1
comment	:0QBA=s
commercial	?^LIFJQ
commission	=H5m4EX
commissioner	bCLKCMS
commitment	NTJWCW;
committee	N1HG>4r
committee ⏎	U4GU:;^
common	B_V;TBA
communication	]YAPIG8
community	WK7WD*U
community college	a7GR6;S
como	?RRJOGX
como muy	RQWR5IK
como siempre	6DUGUKZ
comodato	P=cNHLK
compact	<dVDGE8
company ⏎	MZS8P>N
compensation	=>Rf3=U
competition	29G[;=g
complaint	JD[]RI@
complet	,lJ.WJI
complete	0H=AbS_
complete .	<:BAaJa
completion	HSM[(>[
compliance	R=J_HC=
composition	a>EGJEQ
compost	?RWKFXM
compra	HH>W:b@
comprende	>ST[GMB
compresa	_@HFRL>
compreso	U]I=4AP
compri	aSAA>FU
compri .	^9VABJT
comprise	MV?@PEZ
comprobante	S_CS7J>
compromiso	LY5SI[?
compt	cS;N=B?
compte	87HWg,^
compte .	ERMaKC>
compte de	MCCBbJH
compte le	@8NdUD4
compte se	@DH<fJF
compter	]LH?KES
compter de	dHMFCLG
comptez	?a9ZLCQ
comptoir	eGUJ?JF
computer	AZB7_S?
computer generat	=ZMJaH<
comunale	SNA?QJY
comune	Fa2JVAX
comune di	LZ5LXAP
comunica	FJhF8JP
comunicación	W^LG>L7
comunicamo	9WG^>KS
comunicamo que	>SL_>KM
comunicar	F<bL@NS
comunicarlo	??iNENF
comunidad	[DK/T:R
comunidad .	dEOD>KA
comunidad de	VII2S=U
comunque	JIaJDLA
con addebito	FEKHaNE
con calma	BX[IAM@
con dos	P?fMAMF
con días	WGaB6FE
con el	JaLKT;2
con fecha	a?IX<MB
con i	TaIC4EN
con il	XLNP5@]
con la	9DdH[DG
con le	RAaKEMG
con nosotro	KHRSXA<
con preavviso	QJdK<L@
con raccomandata	C7mM@LC
con reducción	hHIEDKB
con scadenza	F=FWWLZ
con su	[@XKBNH
con tarjeta	?;C?nI=
con tu	@S^KBJF
con un	HLKR=La
con una	O-[CIJZ
concepto	iB9<=LY
concern	;6UVWLa
concern ⏎	D>NIFNg
concerne	J6VE]JN
concerne :	Q8RFYKQ
concert	QCRCK,c
concession	RURDSE@
conclud	8pJDEG0
concluye	@RRMWOC
condition	<Jf<:La
condition .	=BaMIYO
condition :	DbSLIL?
condition de	SBaODOL
condizioni	Q?lGGI6
condominio	^<N8R@E
condominio via	UDO>UDT
condominium	dBG3VBH
confermiamo	=<[IXAV
confidential	=fLA3^=
confidential ⏎	NfOH7F=
confirm	-?;UhJT
confirm that	4;JRh=L
confirm your	5SFTRaC
confirm ⏎	?TF^a=/
confirmamo	@>XEWMa
confirmamo que	@>XEWMa
confirmation	6K7EW<e
confirmation of	=THE]KJ
confirmation ⏎	@5CLXBa
conformément	V<aLENE
congratulation	4(:kRD[
congratulation !	2;E_PRY
congé	@TbRE@@
congé donné	@QdGDI9
connection	bQC9R8D
conocimiento	@QSLXNI
consegna	9WECAYV
consent	K[>M=CW
conservancy	RKMAZJ=
conservancy charg	RKMAZJ=
conservatory	ZAA??^<
conservé	WQIV?KD
consider	Ta>GKI:
consideración	TTHY?L@
consideración :	TTHY?L@
consideration	77KE@=r
consommation	a5aDFJB
constabulary	OQIG@IX
constaté	QDCG]=>
constaté le	QDCG]=>
consular	TLBIP7V
consular section	Y2F3T9^
consulta	>8aGXKV
consultant	@WLVCKR
consultation	Q=DaMCN
consumer	gBTLHD6
consumi	M?KINK]
consumo	Q:]GTL>
consumption	dCLRFI:
contact	;LHJK_T
contact lens	DfIKIE=
contact us	E@WPQKV
container	VA@CCI_
contamo	CSWZGH?
contanti	e;HW6KD
contatore	TA<GYJ[
content	NOhSM>#
content cover	I?a]UJ8
contester	^@>YPI7
conti	OCC6B_<
conti ⏎	]MJ@P>?
continu	GFa>ZFK
continu for	H;fKEJ<
continua	>N^XFIG
continuare	=iEJGH?
continue	8Zj:HP)
continuer	EaA@GI]
conto	61YbW5X
conto .	@Caa;HC
conto il	?RVUPLF
contract	KM[MH7Q
contract .	VaTA;V6
contract :	R<^T:K>
contract eindigt	D<oNHN<
contract ends	8DlI=BL
contract is	=fMAEDL
contract price	ca<G<>>
contract runs	C2VL^Ia
contract with	:YMM8GY
contract ⏎	D[YV=DB
contractor	bARP;CE
contrario	hC]8?G5
contrario con	H:hNJOJ
contrario se	N?cKJME
contrat	WFXIR<G
contrat .	TJ^J?K>
contrat :	BHaGTH:
contrat arrive	:PUKAMW
contrat de	RcNC7H:
contrat n	>QU]@KD
contrat qui	IGeNJM@
contrat sera	bIRL@LJ
contrato	SPO84?_
contrato de	>hK@-IO
contrato vence	GGeOKN?
contratto	HSZ>HBM
contratto :	JYQL>KA
contratto di	BZ^G=L;
contratto scade	O>YNQNI
contratto si	M-uKBM=
contratto termina	JEVMYL=
contratto è	?SQKBMS
contrattuali	EHbOMOL
contravention	aDCJCAU
contre	Q[UJBJ?
contributi	FACdKJ;
contributie	k684I<Q
contribution	T;HQSGO
contribution ¤	K@E6W;_
contro	UXQM<NG
control	0[KO_Z>
control room	:IGFfJ=
controle	T:<H6=a
controllo	G7JNS>a
contrôle	9Z7MBD[
convenience	gJNBHKD
convenu	Y=QJ]9:
convert	3^X?VCV
conviction	M9NJ^KY
cook	MEGJ@Ga
cool	>JPBOCa
coolabah	a>J>?GZ
cooperativa	YLGSQH;
cooperative	]MM8RM<
cooperative ⏎	]MM8RM<
copi	OR7]1OO
copia	PY@S5GZ
copie	0PG@VDk
copper	@[;7X6R
copperline	:DYIUKa
copropriété	ZI>T@IR
copy	&9EGSLy
copy for	>SIGIK[
copy of	.AYZ>@c
copy to	A?NJAKh
cordial	5JXZYHH
cordial saludo	;OS[XI:
cordial ⏎	@CYMPNV
cordialement	A_aD:H<
cordialement ⏎	EWaG<J?
cork	_IR6Q^4
corn	O>ZU7aF
corn exchange	W9F:<^V
corner	EZ>Pa=D
corolla	DQCLBJa
corp	QBO<_GJ
corporate	cOH?UB3
corporation	bGUP>B6
corporation ⏎	aNYHDI;
corre	S>YJQME
correct	6LV<ANc
corrente	;:_C]L?
correo	>VTQEXG
correo de	Y?aFFN?
corresponde	FDFaRMH
corriente	OUPLRK>
corsa	=VCAWGR
corso	EIb=KOG
corte	aB;DSFR
cortesia	YCFY>ID
cortile	a:IIZI;
corve	DeG>7E>
corve garage	DeG>7E>
cosa	CZW<RGE
cose	=UaKELB
cost	cYH=A8O
cost .	@TA8aPS
cost :	LdDELF9
cost and	RTSJWF=
cost noth	?REID@c
cost of	R3Af1PE
cost you	PaS<QS3
cost ¤	aKS.C7S
costi	O=OUXLA
costituzione	aMCNLON
costituzione in	aMCNLON
costo	<OTELVZ
costume	m6C950P
così	V@S>JTP
cotisation	a6GAUAL
cotisation de	aUJ?JDA
cottag	Y=[YCV9
cottage	aP6KMD@
cottage ⏎	SRBF<KW
coucou	]NZC=DB
cough	gJG<:<J
cough up	m:B=AB=
could	v?5""eH
could be	aVL>GQ;
could have	J<>EBeG
could not	1HG;DgZ
could you	~K9%'1D
couldn't	nK>:/@9
council	V^C3J5[
council of	WaIG@IB
council tax	gAC6K>P
council ⏎	MX>FQ:U
council's	^aICGE;
count	d??.#Kl
count .	VOG@ABa
counter	a>PKX1C
country	PW:90VV
county	CN7C[:d
county council	RN@J=Fa
county court	Y>C5JYP
county of	D:LDXHd
county treasurer	QJHWRH<
county ⏎	OMNT;A[
coup	MNT^?E<
coup de	=PX_BG=
coupon	L1618{7
coupée	G>N?2@k
cour	EGgXBN,
cour de	7FmKDID
cour jusqu'au	KWMIWI;
courant	_@LARH>
courier	4<K3aaN
courriel	P;iKCI?
cours	WIS5=aO
course	MJ41U?d
course .	XNJ=;DY
course fee	PHI>N@X
court	OASPW:O
court .	bNJP@CD
court at	]4EC.7g
court jusqu'au	OEjLDL3
court of	E@KGWH_
court on	;7FH=Ho
court ⏎	DS6HPCa
courtesy	<H^=VTN
courthouse	DGMEJJa
couvert	PTOL?WE
couverture	URDHYF?
cove	N>J@[FR
cover	CeR8a6<
cover .	]GT6T;N
cover :	4s7>GCB
cover by	@?K<eGQ
cover ends	5qEO#6K
cover for	[XRAT>#
cover from	BFILIHa
cover has	@LFEhD2
cover if	aBSEAJB
cover is	_MPEZI0
cover it	W>@8]DQ
cover on	=YZXMI?
cover stop	aV>M8H>
cover the	I?NEAKb
cover this	>IL<hKC
cover will	AZRGZK;
cover you	XQQA>CQ
coverage	?l=MQ<7
covid	><LJDFg
cowork	OZLITK:
coût	[CEA??a
coûte	FF;MGKf
cp	gMQ8?NR
cr	:BI[bHB
cr ⏎	@HKW]JE
crack	[3JWREO
crat	;8aCAD]
cream	_:G7Y7C
credit	1^8VaCH
credit .	+MG9EVg
credit balance	.GMYfLN
credit card	g@GHEY<
credit note	3dG2e83
credit of	+hCFP<P
credit on	50YbMUK
credit to	@+?lX4>
credit union	WKL+ARe
credit ¤	L7GS=G]
credit ⏎	>YMA_8G
credito	S:KbGG:
cres	O>H>[IK
crest	O>YWABZ
crete	sUNJ-LA
crew	J[Z4R:J
crew ⏎	O@]MRLJ
criminal	X=NOKMa
cristal	@CMMJZY
cros	SW>,I8W
cross	=O>7pQ?
cross with	GCD@iA9
crown	SA;.QUX
crown court	>=IFHEj
cruis	OFK?<aM
cruise	Z@Q=6dC
crèche	P@C=[DR
crèche les	N@C=aDR
crédit	@X<T8[Q
cs	@SMA;bO
ct	@XD6ZUI
ct ⏎	H@RGU^7
cualquier	[MKMSG@
cualquiera	dX;IAL@
cuando quiera	TQ?LCN^
cubierta	=CWJbN?
cucina	AXVJBL<
cuenta	WEK[WE"
cuenta .	@Q=Z[[>
cuenta :	BVMF_I@
cuenta de	c5G]3C2
cuenta del	_JF=QLH
cuenta el	L3VA^H>
cuenta que	aICX>NF
cuenta ⏎	bA;DPKB
cuento	=<YXAJY
cuesta	c_6<4X9
cuesta ¤	hU?A:IA
cui	PZEY>IF
cum	=QGF[JN
cumple	6[aG@K<
cuota	V5M5aJT
cuota .	@>FJQCa
cuota de	_7B5WU/
cure	DLCOLMa
current	F_aN<7J
current account	)0We+<f
current term	7[cFBH/
currently	>[NYEDM
cursu	R7OAETZ
curtain	<NY@DRU
custom	H?G2FYa
custom ⏎	KFI;0Dg
customer	9NSEGhV
customer :	9LPTI?c
customer care	7PN[=^;
customer no	jIOL9O;
customer reference	5=L^9Lc
customer service	B=K@NIb
customer your	CaB8N^4
customer ⏎	=UO-OOX
cut	R<IQNLX
cut and	ZKLIRH@
cut off	aH@c/5J
cv	Q8VDTAU
cv ketel	I=VHXEQ
cycle	;V:Vg>3
cylinder	U=KFW@O
código	aOLH>KQ
cómo	JBOFcE:
côté	J8Za>DM
d	HZ:=R@a
d .	Sa2JYPB
d f	SIDI[L?
d o	C6LJFMl
d ⏎	@PS5LAb
d'accordo	7aJXVJ:
d'allocation	MBDX<AY
d'année	Z6[I;HQ
d'année en	[?ZLEK>
d'assurance	KVOR7TQ
d'avance	HQaHFHC
d'essai	SMPLHY@
d'expiration	MaNNMM>
d'hiver	>?bFT[>
d'ici	WTTB.GW
d'ici au	[RVO0FI
d'ici le	V5^=3QR
d'octobre	AIC@[J]
d'office	2]ZGTH7
d'un	K^M6VW2
d'un an	KaJFNW<
d'une	><H><gS
d'échéance	lOT<0F9
d'échéance ⏎	fRS=5H=
d'électricité	CA=UaJW
d'être	HZQA[B:
d'œuvre	bELMCNF
da	TRDJVP?
da .	_G5PJDZ
da :	GLTX?Y?
da a	<TMKaLB
da lunedì	:PeLBLG
da noi	OWA<JUX
da pagare	[:P<OFR
da sie	UYHY@G:
da sola	OAXJXG<
da solo	J^JFRH8
da sé	:RaK>L@
daar	AOQ=^EN
daar niet	<Y<JVKa
daarna	O[KLU9E
daarna gaat	dLUG9D7
daarna niet	:]DI;E]
daarom	cYH:3X4
daarvan	eA]G7L=
daarvoor	KUTIUK?
dabei	SQ_:T>,
dabei .	<RfJDL7
dad	GUCNZ6M
dadurch	[<?O9HW
dafür	TUWY-FB
dag	NNN5P;[
dag nadat	fGFLANI
dagen .	MI]OIV3
dagen na	dTAHKK@
dagen van	PHaLFOI
dagen vooraf	<E]NZNF
dagen ⏎	>;b^<IC
dagteken	P@;TaD8
dagteken januari	ZJE<ZLF
dahin	eQ?@TF/
dai	UdFF;H<
daily	iYFF<8<
dak	8@C]<]Q
dal	TaLEI<J
dal al	WNN<QEO
dal contratto	S@aLHLG
dal febbraio	@VZAPT:
dal gennaio	HaRFQI6
dal ricevimento	aG?JQMI
dal ⏎	SYKH?JS
dale	RP=a0YC
dalla	_E]F5DQ
dalla notifica	XWDH>LU
dalla scadenza	aIQMANM
dalle	AFN:/]c
dalle alle	DRJH>?b
damage	>TLbNAB
damit	0IT<iUE
damit ist	A?T?aIE
damo	ca5GBKA
dan	ZbS6)BU
dan ?	BZRKJI>
dan blijft	@4fIC[B
dan gaat	Y]=KHMC
dan het	KCaK@LT
dan is	QWDJ@LY
dan komt	cEHMDNJ
dan moet	W@QIFYB
dan niet	Ka;B9B[
dan stopt	aa6ETHA
danach	MOc7MA>
danach ist	;VKFaH9
danach können	RI]IQH7
danach verlängert	J8OKBKa
danach verlängerung	E9jNHMG
daniel	WC=UJYC
daniel t	L:JXREW
dank	1R@CgPV
dank .	JVAGXY9
dank für	@;FU<Ha
dank u	@YCAcI;
danke	=T?6c@X
danken	Y^FJ@KG
dankend	BP?:gA=
dankend erhalten	ER?=cB?
dann	@ak6FQ'
danni	Y@RXEM<
dans	[;PNOLN
dans la	OGUW4T=
dans le	Y7LQRFN
dans les	_2LLaP0
dans votre	3MVF>O]
dar	YRJH<KY
darauf	I_E[>K9
daremo	j9D>9F@
darin	7EC_aHA
dark	5kGG=BN
darse	J:_JUM;
das	NDTbF/I
das erste	J8aD=GV
das geld	cJ0]CC*
das grab	C^FA=MW
das guthaben	?HGd@JE
das jahr	aQHMPJ6
das mietverhältni	CfM?EI6
das neue	;AcKBLV
das nicht	S8_ESL>
das nutzungsrecht	=TF>XLR
das nächste	N5jIEJ7
dass	LTFRY7:
dass ihr	QQ?PXC?
dass sie	QNK=TIQ
dat	NP^>UAC
dat de	LT[F6JN
dat er	;>VMSM[
dat het	]AV@RLC
dat is	ELaJSK?
dat je	TDFMW=I
dat kan	;I^GOVN
dat niet	_@bH<J9
dat u	aY>TDG@
data	>BIYaMK
data :	SXaG7K?
data de	dL@C7FT
date .	7aI<_^B
date :	GRCIH>g
date amount	[7GZJF2
date d'expiration	MaNNMM>
date dec	JFM@^G=
date december	Z_DSMB0
date description	LIMA>Na
date du	B[<AXHO
date due	gDGG/GP
date for	hSR/"4Q
date is	I9H7;Em
date issu	9XJ@WEO
date jan	H;FU[DR
date january	(QOsaD@
date limite	bBa8<O5
date march	aTFL>MP
date of	<^GCIA^
date on	PG3@LEa
date to	bDJJAK>
date transaction	HIMC<Mf
date with	aINHFMF
date without	i@JH;H?
dated	5CDLi5_
dated december	5QGLXI_
dated february	OPGX@AS
dated january	6BL7nFQ
daten	D8CJTb9
dati	<BK^^JC
dato	NTRD8JW
datum	JMTH]9D
datum :	>FRRYDX
datum januari	?R<M_NU
datum splatnosti	^7:2Y;3
datum vystavení	q;>6%>8
datum ⏎	R>@X]E;
dauer	>PA:<?a
dauerauftrag	_?Q?>HQ
dauert	<VRH[KI
daughter	TQ?LP5U
daughter funeral	fEM>GID
dave	_GWJBH@
davide	>JI=5Yf
davide ⏎	MPQD;Ga
davon	NVRROK;
dawn	R3EGHIh
day	J_>C;UZ
day .	BNR]@9]
day :	LI<Y8WL
day after	[aLBA?G
day and	OX;I/MZ
day before	ZJR;^7:
day february	O[LIFa8
day for	bG;/GPL
day is	aWS49KI
day march	KOG>P;[
day notice	T9OLINa
day of	*]5OQP[
day to	VDaD6EQ
day will	ZYKI?DU
day with	8UP=OHU
day you	E];Q?>V
day ⏎	W>=70Oa
days	^Ob=>ID
days .	SFb6aS?
days :	SYD>GEL
days ;	VPXM@ND
days after	SGY?IHT
days ahead	cH]B;F<
days and	RVXX5N@
days before	E8pBd>.
days beforehand	<<_JfL6
days for	O@@HJFb
days from	^PY84W?
days in	H^aHAJ0
days late	]?@ACDY
days later	IX>X]G;
days left	:mWA2:2
days notice	R;_GKGQ
days of	MDZSLb1
days prior	V9cGCL?
days so	k=J@=AO
days that	Zg<O9?3
days written	D4TNIMc
days ¤	]DLSIF=
dayton	W?NETHY
dayton oh	a:SJFK[
dazu	KJMX=US
dd	WRJY7IF
de .	=aVIMJK
de :	>BaQQ<R
de a	GNaZ8HB
de ahorro	W>C^BLD
de ahí	HSaJ>JF
de al	MUI<NBV
de anticipación	MTaG:H7
de app	UISSLU1
de arrendamiento	@ZXLFNA
de baja	^E>:aO*
de balie	Ra:I:HR
de barra	aJHNGML
de beste	<[WLGM?
de bewoner	I9AEVZV
de bien	eC=X6IC
de bus	?KXG=IY
de cada	WEEa?NC
de ce	T;B>8e;
de cinco	Ba?P:CN
de cobranza	bGKKDNJ
de cobro	a>FCTJA
de compte	G??:7@h
de contravention	hHFKEBE
de contributie	oC<>AHD
de cuenta	]=MEKMT
de dag	WUHG8KV
de de	a4>GWJV
de derde	aIJNENJ
de deux	LKaS>DM
de devolución	TC==KI^
de diciembre	KDE^W>P
de dos	:AiNUOF
de décembre	_Q@UME2
de días	X^U=.P5
de e	K^<Y7@:
de eerste	V:TLIQR
de einddatum	>@[MWNJ
de emisión	NDGK>Na
de enero	N>KRPQN
de esa	DdEJEJC
de ese	O<XKWJI
de euro	XaC8CA8
de f	aFCKOJ@
de factuur	V@NSRI?
de febrero	IOVF:TT
de fil	=PX_BG=
de fin	KVMX9IR
de fond	bIBR?H;
de garantie	AaPa3A8
de garantía	Y@DHPY@
de gelegenheid	cKKLDNJ
de h	39:;=Yj
de heer	XU9ANHY
de huurder	I@XMYNE
de huurprij	>>bKDMT
de janvier	XPLAXD;
de jour	S<[K@VC
de julio	J=O<RB_
de kosten	aGNK;MT
de l'année	DDQ@M[V
de la	bHRR>?N
de laatste	MO<FZGa
de las	N=aEWHH
de linde	VM=R<B_
de lo	aMT<<K;
de location	9][IDK>
de looptijd	=S_JEL?
de los	X6N]DP@
de loyer	9@Y?eLD
de m	ILM@aFA
de ma	a<HKDJX
de marzo	RIK=H9a
de mayo	LFb=QCF
de meeste	@SNMVNZ
de mese	JLaK<LF
de más	TALX?WI
de naissance	JdMNML;
de ne	>>VJYLW
de nieuwe	Z?]JAK>
de no	F*VNQ?a
de nota	T?[WKI;
de notre	RM;EXIV
de nous	]TYQ1H4
de noviembre	a-:C]@V
de noël	CRSH]L@
de nuestra	XRGX=L?
de overeenkomst	EPcLMMC
de pago	b5C5TEK
de payer	fKJHAJG
de permanencia	>XGUIIX
de plus	C5aP?[@
de poli	eS<ICLA
de preaviso	QR;LYNU
de prij	PRRJWF:
de printemp	KVWH@GL
de propietario	Q7L5T@[
de prueba	LDMEZZ8
de que	aKDNRD?
de quoi	YANC>EZ
de reken	B@L]YK@
de retard	hKCI@LJ
de règlement	eKCJAKF
de régler	aONKCMN
de résiliation	71eE]E2
de saint	VGG:L>X
de salud	SGEI@Ia
de santé	?R?FM[U
de seguro	BJCE<dO
de septiembre	W<XE?KW
de siempre	WS@UOIC
de six	A9lKEL=
de sleutel	MdEHBI7
de socio	M]WI<L<
de sport	FPULIZ>
de stationnement	B[??99Y
de su	V8aOYA:
de séjour	GgIWKD1
de troi	OAcNGMA
de tu	FbEH?W>
de tweede	NEBFaNB
de un	_4TS@W:
de una	GVN]@L<
de usted	W8KRRMT
de vente	ZDKV@KA
de versement	aUPJEJ=
de verser	cIHJALF
de verzeker	ISRH>LU
de volgende	Y6_@AZ3
de vos	ENR_AP<
de vous	GPaC@ES
de wachtlijst	Z=?JYET
de website	TI>YRMI
de week	IP^V=J;
de wit	KYHY:;K
de y	=NH<]UW
de ¤	U3LZOa%
dead	Te@:G:C
deadline	=(T*Y_U
deadline :	L;B>6V[
deal	,T6H%u@
dealer	5OM@:I_
dear	R[>VBXG
dear customer	J]P)HZE
dear declan	^VDC:BJ
dear dr	5YXf<FB
dear famili	R8ACFBb
dear friend	[D?6W_@
dear margaret	aIFNPD4
dear mdm	KSJU9>V
dear member	Y6UAa<F
dear miss	1L0_QHa
dear mr	Lo5LK:I
dear mrs	K]W_H3;
dear ms	Ca9QV0T
dear neighbour	W0B98lE
dear noreen	cP@?ADO
dear owner	NSO:eF6
dear parent	]=LQW5F
dear policyholder	V=KTUNG
dear reader	2NU@aPJ
dear resident	K;FRBX^
dear sir	V:U;=c@
dear tenant	|GG6,<H
deb	ED[CaI6
debe	SUVFKU%
deberá	ZXO?GK?
debit	%BJ"~89
debit .	EaF5YN?
debit :	;CLDhJ?
debit card	:a@B-A_
debit for	=EX:]LW
debit from	H=L=hH7
debit is	@DRFdH>
debit of	a;MCQD?
debit on	<9O:uA;
debit order	(;X>xC1
debit so	QPBF]K5
debit the	<ST;gK8
debit ⏎	/Z>Vg;6
debiteuren	JHDMaNJ
debito	m>A79F@
debt	~<<+D1"
dec	Q*3Q^IW
dec .	Q84ZU*V
dec :	4:J7]<c
dec ?	mCJ=9;<
dec and	D8I8fZ6
dec is	]CM:Y?4
dec to	WBD<Z=U
dec ¤	^<A@a9%
dec ⏎	MG;KLXP
deccan	QVF;CE[
december	T6:dDMX
december !	P<CL9Sa
december .	]*8jEJK
december :	J3DLO=a
december ;	d>CS<AE
december ?	lBI=:><
december and	a*MINMU
december at	3LKWBKb
december en	eFBJFNH
december for	ZBJM<Z9
december has	?DJ?eNV
december is	E<@PWGa
december or	>4Bd;=a
december so	r.ICJ3/
december to	AOEd@>U
december with	HcF2S?F
december ¤	NP5EW5Y
decid	9WB;ZWR
decide	XU;EGHU
decision	5<CaS;b
declan	aZNC(;J
declan ⏎	XZVF;ID
declar	OLKV<BR
declaración	J?Y^?K@
declaration	BaKFDKN
declin	aNG@?Y>
decorrenza	BQa[9G=
decorso	aZAG?M>
decreto ingiuntivo	eJFLENH
deduct	":UG];f
deduct ⏎	EBJACJe
deductible	Ec<]8D@
deductible ¤	Ag?X?I:
deduction	8,Ukd8'
deduction ⏎	E>H_VE:
deed	I1@7a@d
default	w=C93E6
defaulter	j;J?BJ:
defendant	W7GJV@Q
defendant :	S?I>SGY
degree	A>LJLId
dei	P=AAY:c
dein	C@aC_<1
deine	;UGNU=Y
dejarlo	:-jLGMW
deje	NaWDCJ9
del %	o;H9JB<
del .	W<aP1BY
del al	LRBgAM>
del ascensor	P<O;ZHO
del campo	_RJJ=HC
del contatore	TB@ISKa
del contrato	O;OKWNW
del contratto	T>aJLJG
del de	EBMQ=[]
del dicembre	=KTS^@N
del edificio	cGQM8OG
del febbraio	>WAF?Y]
del gennaio	/0U?iWR
del litoral	XSAX@NH
del marzo	HRWMGN@
del mes	c:JA=KS
del periodo	U<YILLO
del servicio	aHaH=MG
del suo	T[KJCM@
del trimestre	NICBaMF
del vencimiento	GEcOJOK
del º	ZJJDTK=
del ⏎	JaGRP:E
delacroix	K^RS?H=
delay	1=HhNa4
delen	Y;La5A7
delen aan	HHHaAFF
delet	;bB=Da8
delet .	Be:GBVA
delgado	USDSUD3
delight	UGIT:?[
delight to	WFLV?AU
delinquent	v4<3052
delinquent after	q4=7875
deliver	D3VCaXH
deliver on	Y?E6X6]
deliver to	>9QTaPV
deliveri	?ESKFb?
delivery	RB5=TXR
delivery .	DLA@H>a
delivery ⏎	X>A=_9O
dell'art	ZM>JDMX
dell'art .	ZM>JDMX
della polizza	PBPI>Ka
della presente	fELH<KG
della scadenza	=KfIPKD
della sua	RFIUG@]
delle	JD]Y7CX
delle parti	N=eNKOI
dello	a>IGOKF
delphine	H]PK:CP
delphine !	OOSM@EX
delvaux	ZCFV>KG
delà	ce8E8>7
dem	MCNSD5_
dem .	DfBQTM3
dem konto	^62^P=5
demand	kFA.VS(
demand ⏎	l=FA>I=
demanda	KaAJCNR
demande	PZ?>YRE
demande de	XW8GVHN
demandez	C_>MIaC
demandé	B.G8]Z]
demandé .	=;EGTY^
demeure	f=9ENUL
demeure de	cMGLGML
demeure impayée	eEBMGNB
den	WNGCQ9T
den antrag	8a3A>CX
den beitrag	hIU@:JH
den betrag	PWEFa;)
den eingang	GU@E[M=
den jahresbeitrag	KA>FaDC
den neuen	<Y^@C;0
den platz	NWWHBJ?
den vertrag	f2SC3BR
den ⏎	Y;HAQLU
dendermonde	HUUJUM=
dendermonde ⏎	CUVJVM>
denise	LX=<T;X
denken	UKYF=JK
denken sie	MR[KGM>
denn	?XVV2@S
dental	a;J5O0W
dental ⏎	E7QAaF[
dentro	_KJRMH:
dentro de	c3OTFK=
denuncia	YJZR;F;
depart	>HKFa[?
department	BY=[5QV
department of	H_?]8MH
department ⏎	@YIEUVF
departure	18H6R?i
departure .	;CL=eDO
deposit	b@@t4H6
deposit advice	:Z?QCES
deposit by	TCEb@>:
deposit is	;FFR_^9
deposit of	gBCCaQ%
deposit on	<>KTbD<
deposit paid	EZFVL=T
deposit receiv	sJN@4F;
deposit to	IDKbBC;
deposit ¤	yK?Q/0"
deposit ⏎	e9JN>FS
depot	?AN:GPf
depot .	ICVDFDa
dept	]-?[>]H
dept .	d6CJ?[J
depto	<aKJTJ7
depui le	TFM?SDX
depósito	O6_GSNP
der	T@GON4b
der .	V1cG6AT
der am	WH?GZNH
der beitrag	a:F<KDY
der betrag	X.OFb>'
der jahresbeitrag	a??6_A9
der laufzeit	T=HJV[B
der letzte	LK]JCK@
der letzten	TU>LFNW
der neue	BPCLFMb
der unterricht	QMU><AW
der vertrag	<?aC6GV
der vorstand	a=@B[I<
derde	aIJNENJ
derecho	aJ?HLNZ
derecho de	aHLNCOI
dernier	NH>4NXV
dernier jour	;H1BU]R
dernière	UaQ@9C:
derrama	b670V9L
derrama del	Y?@A]D5
derrama para	jFG?<A>
dertig	MBcNENE
dertig dagen	NDaNFNG
derzeit	[ZRR:J6
derzeit bis	^=YKEL?
des	JJBJ=Kl
des condition	FHaOJNJ
des deux	?CPQZGR
des eaux	R@K:OFZ
des frai	TBF?M[@
des mont	^@ZEL?9
des tilleul	7[;B6>a
des troi	OZRK7FR
description	=0L<(Xu
description charg	cHLUGN9
descuento de	K?BEN^G
desde	SVR<EPO
desde el	Y:U>QRK
desde la	OQTJ<LU
desde las	BbKJ>HF
desea	?^PJWK3
desert	?WLGVKT
deshalb	ZbIP6F6
deshkar	JD=^W3K
deshkar ⏎	>RKXDHU
deshmukh	?PGIPJ^
deshpande	HHK[YM<
deshpande ⏎	IIK[WM<
desidera	P^D@[I7
design	QaXHCU6
desk	TqHHQ0%
desk .	>Y>a_;A
desk by	TSP;9OV
desk or	JaQJ<LC
desk ⏎	X4>aZJB
desmond	FTKU_C>
despué	^aW10<@
despué de	aaFB2I:
destinatario	gIGKGNB
destroy	>EHCQHc
detach	hKJJFN>
detach and	gLJKHO?
detail	WOHI5cH
detail .	B]EWQL>
detail are	ePT@UE0
detail by	WaKSIF=
detail ⏎	DGMBHMf
detalle	aPIN@NF
detto	?0jFXF6
deuda	n>:HBKN
deur	:VVHAGS
deurwaarder	a@=HTMT
deux ans	IXIU5QQ
deux fois	X>DSR?B
deux jour	D=aK]MF
deuxième	C5^YLX4
devant	HCMI@La
deve	IRTQI?Q
deve fare	<>RRbJC
devez	]>KAVG>
devi	7G0LWm0
devi fare	?6D]UYB
devic	Ua6;MU4
device	QNZPJ8M
devolución	T>?WB;Y
devolución ¤	aMAKNOL
devolver	:D]^NK@
devon	RSN[>I>
devra	aJJLGLH
devuelto	a<CTOKC
devuelto el	jC<IFNH
deze	J>IOJaY
deze brief	ZB9ERH[
dezember	[GCeDH;
dezember .	PDRg@A+
dezember bei	U8MX:ER
dezember war	DcDNKNG
dezember ⏎	F]VROA*
dhr	82eXXEM
dhr .	82eXXEM
di	T^LPA<G
di anticipo	I@gMFMH
di dicembre	P[FERJ<
di disdetta	>YYMHNF
di due	JX]LFO=
di euro	lFFU)B2
di fr	IL_KEM?
di gennaio	BW@[IIW
di giorni	:HiWKJ:
di mesi	NTVA6GS
di non	K7aYTLC
di pagamento	a@=6WFC
di ritardo	PFGa<FC
di san	V=@CVGV
di un	Qb@X<L?
di via	<_OH=IP
dia	XN=a5B7
dial	;R@]7BP
dial to	@H?a;:V
diary	QIRDaA<
dic	eFCGLFF
dic ⏎	hGEK?HJ
dica	1VTC?DQ
dice	PFa?NR/
dice nada	LO]CBD=
dicembre .	V(HU[BL
dicembre e	Pa>CVJK
dicembre ⏎	?_LP9OZ
dich	W:aB?G?
dichiarazione	R@CRZKC
dicht	EG<A<;g
diciamo	<XOIKYD
diciembre	W?<aV=S
diciembre .	f467JFa
diciembre de	8LQ_XFL
diciembre y	J8=c[F6
diciembre ya	PC?BXMZ
did	a?PRO?O
did not	r<HB:J?
did you	A6Ma9O[
didn't	b>Ra)5T
die	FP?VaIQ
die abrechnung	aGGM>JE
die beträge	BJIAeLG
die dag	>XLHUJN
die erste	ZMUTAF@
die frist	XA>RVLG
die gebühr	DKO8T^N
die karte	>d<>LDS
die kaution	SBQa=LD
die kündigung	dBIFLHE
die letzte	DU?GZIV
die mahnung	8JHBkMA
die miete	E8MBaMQ
die mitgliedschaft	G@aJVKF
die nebenkosten	[D6YFIS
die neue	H;]JZL=
die nächste	;LWUNET
die rechnung	PA^OVG0
die sache	dIGFEMI
die sie	aONM;D8
die tijd	AaVGCH:
die u	ND?U^LB
die uhr	IASLaJ@
die van	T@TIUIE
die warteliste	?aOLFM@
die wohnung	:SAaHAZ
die zeit	QEMX=HT
die ¤	^6LMOH=
dieci	YS>XDFL
dieci anni	JZA[LH<
died	R>I@IZQ
diefstal	?ObLFM@
dienst	HAPc>BP
dienstag	ROJ5KRR
dienstag .	[1G>?VR
dient	GWYD7a<
dies	LZJ8VV>
dies schreiben	X:HGXJO
diese	VFLTN>J
diesem	Na@SNL1
diesem schreiben	[UNL@NK
diesem tag	HaKH@G;
diesen	ONEU[D7
diesen bescheid	PEDWXJ<
dieser	L3OQI[R
diesmal	JV=U]?4
diez	Oa8TLHS
difetto	fBJHAHF
difference	]7I]A==
different	?GaNYFL
difficile	RC=I^JB
diga	H>ZGDKU
digital	GRPF1ZW
digitale	_;GEOKA
dimanche	GFaMJKH
dinero	PJAc@U;
dinner	.^8LBaP
dinosaur	JUA85?i
dinsdag	W;U?ETT
dinsdag januari	X6PBJC[
diploma	B<LUHJc
dir	I4Z^NA5
dire	BcV=8@2
dirección	L_3VQHQ
direct	-ALF|>M
direct debit	5GL+~@=
direct deposit	7AJm7EF
direction	VOM7EBa
directiva	B>SLRNX
directly	?GM[[B>
director	KHRT5=^
diretto	GAEBbLC
direzione	T<N_<ID
diritto	U3WVSJ>
disabl	=bB]DC1
disagree	P<DM>Aa
disappear	9HE;-Xc
disc	RW:<a=9
discharg	T9F6^CU
discharge	Y+=V0<e
discharge summary	EDLLCLa
disclosure	:WW^=JM
disconnect	N[O?[=5
disconnection	lGJE7D<
discount	PaMKAL;
discount ¤	QBKC[I>
disdetta	CIY;R?V
disdetta .	]]/E_H3
disdetta :	;NdI4G>
disdetta a	D@fNKOJ
disdetta entro	=DjKBM@
disdetta giorni	HJaOJL@
disdetta è	=:4FnK?
disdetto	^>SKAL=
dish	R=^HJAR
display	BdIFRF<
disponible	ONVH=a;
dispose	eHCKALI
disposez	aITF@KI
disposition	@VOJYJO
dispute	^P@CZI;
disregard	-7F1xBG
disregard the	1FMApJ8
distinti	XHMAZI9
distinti saluti	XHMAZI9
distribution	C=aTOKS
district	U7RJ@4h
district council	IPMCP?^
district ⏎	]7AK4@X
dit	VJNX<IJ
dit bedrag	[=<Y:FP
dit jaar	BRI]=HR
dite	=<dRPZ6
dividend	)2Sy/=I
dividend of	>@[_CKK
division	DOV@HJb
dix ans	P>TXSG?
dix jour	LaCF:VT
dl	9^KGEKS
dlamini	W;XQWEE
dlamini ⏎	XD[H^I5
dni	D]KA9KU
do	MBU2gGP
do .	A.UB]?a
do :	W<^=TC<
do a	>;ZRYMO
do anyth	;0GUaBa
do it	[WG7NOD
do not	(,SDsfQ
do noth	*d[JR8D
do so	aNYI-O9
do that	B[Y]<E1
do the	FaL<K7T
do uhr	INWLWL@
do zapłaty	m;?27:5
do ⏎	U9==^>>
dob	=I;8B@j
dob :	A=IIEKd
dob ⏎	FOA?IB^
doce	8MeW>L<
doce mese	:6oYCMB
doch	=cV;MC=
dock	KDP;Y>[
doctor	@X8HA4d
doctor's	F^LC@JP
document	K@=HS5g
documento	J^FB:HW
dodici	MT[K@L=
dodici mesi	MT[K@L=
doe	MJZFVD:
doen	FDGRf>O
doen .	-BB[aEY
doen ?	WF>WUHC
doen we	aU;CDFK
does	KYN_*GH
does not	3^Md7DR
doesn't	V2KMS6a
doesn't suit	CAUKBFa
doet	RRbEFG0
doet u	VS_F9I7
dog	F[;9WVJ
dogs	QUK=P]C
doing	9?[B_MU
doit	R;Z<DaK
doit nous	X2gD6Q5
doit être	J9EHJaU
dollar	3OB1Il8
domain	TT=>QXF
domain name	ATZH<a7
domanda	XV9?<I]
domenica	KIX<NRM
domenica gennaio	KPVBRT5
domestic	adJC?H2
domicile	LcEMGL=
domiciliación	GGEIbND
domiciliado	?dE?TD9
domiciliation	@GRNaNJ
domiciliër	KQaKLL<
domingo	.Ph?8CP
domingo de	<ZZH>H8
dominio	YPQE8IQ
don	fIIN9W>
don't	LM^WO/L
don't .	R=]MFNV
don't be	Z=VE>KV
don't have	S?TaKLA
don't hear	?Ra?C=S
don't let	5VEZ9NQ
don't make	X<aBKER
don't need	>-D^c;V
don't pay	ET?9TRZ
don't reply	M;aMSG;
don't want	@-XGQNd
donc	;T&Nu;I
donc pas	7T:FfKR
donderdag	D.QBM@d
donderdag januari	:6KFSDc
done	[V1EX0E
done !	P3AaZ:@
done .	QH9:a<Q
done on	4r>;R@/
done ⏎	i>G==BT
donner	PaFE<ID
donné	FIl?;EB
donné par	FAdMLMB
dont	f9GQNG6
door	M2W=G_[
door .	HHa1Kb?
door de	O9IXUJS
door open	@CFI?Ta
door voor	APaJHI?
door ⏎	?R@9UN]
dopo	K[SCL;K
dopo la	NW?BVIU
dopo non	;aPLCFA
dort	B5GaRZW
dos	aAVINN4
dos años	LKZITK>
dos días	H=ZMDMZ
dos mese	U,ZDRWC
dose	B>?;6>o
dossier	WI4AWYN
dot	TJXZ@C9
double	?&K8[dF
douze	AaRJPS8
douze mois	B]VK@S9
dove	RLQU=JQ
dovuto	S:SH@VZ
down	aPF"WN@
down .	Ki::VL'
down and	[_QC<F6
down for	UBb;N7P
download	=VaEASD
doy	YY<IQKP
dozen	*-X5VkG
doña	PP7=WH^
dr	JEKXC-e
dr .	XBQV74Y
dra	a?RGSNG
dra .	a?RGSNG
draft	[4HMW7D
drain	ZDL9E?^
drama	^7aDGC6
dran	N]O<PG<
drauf	aXFF:J;
draw	IB:d/f,
draw is	aUIUAA;
draw ⏎	P<G[@[;
drawing	@SUI[?C
drawn	i-aQ*[(
drei	M9_KJQM
drei jahre	a<USXH4
drei monaten	UJWV?KH
drei raten	aLKDLKM
drie	EbWICN5
drie maanden	QaS>AB6
drie weken	:O]Y?ER
drill	?_LGE[9
drink	DMDV8bK
drip	O@MCWFU
driv	0y6I;Q2
driv licence	:sFEBB+
drive	FUQ?3RW
driver	TI:b>:Q
driver's	CjDKEG9
droit	IaIWFW&
drop	V?AVR([
drop off	EY>@^8S
dropp	_/C8a;G
drum	L3ca55Z
dt	e;D9K?>
dt .	a=F>TA:
du	GJDEgFN
du .	PBHUZJ=
du au	PED>C^X
du bist	;APGeJC
du code	Q=WNWNH
du contrat	FF_ITH9
du décembre	A@G]cC-
du er	5VYUJTI
du février	M[RGDU9
du janvier	63Q>bYV
du jour	S@[NMNJ
du lavoir	R@LE^KB
du littoral	DM9TXXX
du lundi	DAaVSLD
du mois	P@X@ZLC
du novembre	P@OUWD;
du port	4[B87S[
du premier	Y9:>XDV
du trésor	aLLGFKK
du val	?E:WX?^
du vallon	Z@L9TEN
du ⏎	Vd4DJ9B
due	L9AJF0}
due .	QLZ2P;S
due :	=a?b)5a
due after	aJNEDIG
due amount	aCIS>D8
due anni	@PU^MJH
due april	dBC09?Z
due around	A8KJ>De
due at	U=F<]>K
due back	97AD4;l
due by	Ja<C^94
due date	l7FGSD5
due dec	CKM@bD=
due december	D;HL^GT
due dt	iCI;9C;
due feb	=7@7?4k
due february	R5?%R2[
due for	)k8VSNC
due giorni	A@XF?R[
due in	:5:d".h
due jan	C6C'n?Q
due january	V9=#a9C
due march	[T9)?4X
due may	^8H=TEK
due mesi	BQaCWE/
due on	y<DZ";I
due to	.F@v"1Z
due volte	H[G]<I@
due within	=KL2Yg;
due ¤	uEJI/>J
due ⏎	Z"9"Z-e
dues	Z%@(g4F
duluth	Q8HNAA_
dunmore	LSKOY:G
dunmore ⏎	AVK<gH6
dura	W?[BMFM
durante	N9[OWFK
durante seis	?TMMZME
durante un	W:XSNKC
durata	AQbLCTE
durata .	HZTLEN@
durata :	QAaMINH
durata di	MXNC:KU
duration	IaZKII:
durban	TZHCXD:
durch	AYaDKY2
during	HE_OO?T
during the	PMX><DY
durée	@^RAFFV
dus	CI1Ph;_
dus niet	7QACdJY
duty	VPO6JPO
duty ¤	S<Y?YIB
duurt	QZ@L6C[
dwangbevel	gIDJANG
dwell	4sCF>I7
dès	LII;TKa
dès h	NFCDbH:
dès le	OLJA3?b
débit	R8PDWBR
débito	5?l>_F?
débité	8=cG^<9
décembre	R>>fLME
décembre .	PN>_G7N
décembre :	aDIUGID
décembre au	LOaSHH;
décembre nous	<KDW[KW
décembre vous	=?K[Z?H
décembre ¤	LZB;YH=
décision	RS:VCKV
décompte	M>OaSJC
défaut	b9cC2E6
défaut de	cBSH<H@
délai de	F<HVRYX
délivré	Fk?IGH5
démarche	EK9bPAU
démarche à	IB?_QBV
déménagez	K<aHYK=
déneigement	T3]:N@X
dénonciation	KEbNGMG
déposer	caE@>D3
déposée	b<@KMKW
dépôt	ERRa:F@
dépôt de	GSO^=GD
día	UUAAW<O
día .	AWP@ZFL
día de	NQ@=YIT
días	IKaRLGC
días .	DRU>JYJ
días a	>BeMXNI
días ante	VAeC;J9
días de	YVH;WEE
días desde	TXGL?MV
días natural	a=NEEMT
días y	L>aJVK>
días ⏎	<M]K@U@
díganoslo	@QWYGMD
dû	XI6MZC6
dürfen	Q]VQ6A6
e .	TJBGcE>
e che	P>aYFNB
e ci	P?NJ@L^
e f	a=FGNKP
e il	K]NUH=H
e le	SVMX>LA
e mail	5QaYVJ6
e non	aLL:E?V
e per	aFELLNL
e poi	aKYD5EJ
e se	i^7J6KK
e si	Q7OJEHa
e ticket	:;L>GAf
e transfer	OBE>f;2
e trimestre	PFSY:BC
e v	RJNTa;+
e va	XDFY@NH
e versement	jDCH1FC
each	nC8V?D>
each .	m/@S)L<
each month	MQ9=a:X
each on	bFM<:DZ
each year	IZ78UFR
earlier	JgR887B
earlier .	SU^CB?6
earlier than	HcJLIG:
earliest	Of=;98U
early	%EL]NfF
early .	>;VaEA[
early bird	@:=6?p/
earn	@a2a(ER
earning	28EnIAO
earning statement	AFMdKN=
earning ¤	>GMZCI_
east	CI:4fIW
easter	/[N5YKa
easy	fMGCK8C
eat	?WA<68h
eau	l:H?<H@
eaux	R;G3SAZ
eaux du	QCF:UEW
ec	>EJIaGX
ecco	W<DUBUT
education	;VEZ@ZH
een	?OfFHOJ
een afbetalingsplan	cICMFNK
een dwangbevel	gIDJANG
een jaar	T+wM6C5
een maand	QLWA9DQ
een mailtje	=I]JEKR
een nieuw	3[JFSVM
een nieuwe	[DYI?JN
een termijn	EBaIDMW
een week	PJ<KYKZ
eens met	RA>ZGJY
eerder	?o8[@E.
eerst	CFiEUJ9
eerste	M9Sa?JR
efectivo	[FC@SK@
efecto	BaO9LQG
effect	6eTWO;<
effect .	NXTYEI:
effect from	>QHUXEM
effect on	<dSDCGA
effective	HaPMH=D
effective date	UbLI?L<
eft	]6C_M=/
eftpo	=HL@kEA
eg	2MIcL;V
eg ⏎	7ODdN;L
eggs	f;E89<V
egregio	AUQT[K9
egregio signor	IZRW=L>
eh	YT;>VJX
eigen	EaLAIDP
eigenanteil	iKJAGJH
eight	Ga>aYG)
eight week	KhH=RN.
ein	VLZAZA<
ein .	]>G6cA@
ein anruf	BWZJEM>
ein guthaben	9VHbEKG
ein jahr	J<cFOIJ
ein sepa	FKHGaLH
ein weiter	TAXE:FQ
eind	71eIUIN
einddatum	1a]7G@8
einde	Q_JHTG.
einde van	G]NLSK:
eindigt	?TfQMB.
eindigt op	1YaTSD.
eine	VZ<H?aO
eine kündigung	GXA?4D_
eine letzte	dHFFFNM
eine monat	k=O1L@9
eine neue	@i@D;GB
eine verlängerung	:iJDAJ:
einem monat	V9UDJJT
einen	BaVIEZ>
einen blick	?RMM^MH
einen monat	@3cRNFK
einen neuen	Ik<K@J8
einer	FLg@ALF
einer frist	E3fHKCK
einfach	>Wk4OB>
einfach weiter	<5qI@I=
eingang	^KQ<WI6
eingang ihrer	GU@E[M=
eingegangen	QN?7dG.
eingegangen .	LU<C^K<
eingeht	eCOADL;
eingeht .	eCOADL;
eingetroffen	@9V><]W
eingezogen	-FL1q?3
eingezogen .	41S8n@8
einhaltung	LFcLHO?
einhaltung einer	QGaLIO@
einkommensteuer	c:?R>?;
einkommensteuer ⏎	fCGH=B>
einlösbar	4hC19M;
einmal	fUHG@G:
einschließlich	YLaR7?6
einschreiben	SBPXRN>
einschreiben ⏎	aKDMFOM
einspruch	c?ETEB8
einwendungen	UK<HQNX
einzahlungsschein	jC=EANE
einzug	O=_W6KA
either	KEg6/Ba
either party	:<iLHIO
ejercicio	@VVLRNG
el %	a@LV>LB
el .	[eGM@:8
el acuerdo	aLFMKNE
el amrani	G>bFBLO
el ascensor	e;F;LDO
el aviso	F7aFXIL
el banco	ZD=OaIN
el bono	>b;aGJ:
el contrato	VSOD?HT
el de	;UGN]>W
el del	YJFBaG9
el descuento	WPMM@MU
el dinero	T?E^@V@
el domingo	7XaC>G5
el día	];K=BB]
el importe	V<LNXJ@
el juev	UNJP6;X
el lune	JDaT8BN
el mart	G7JFUHb
el mismo	FbJNCND
el miércol	U>_EGGG
el móvil	?XMMH[J
el nuevo	QF[>RJK
el plazo	Y;VJKKQ
el próximo	]3aE<JM
el que	;N[ERLQ
el recibo	^%V3[C4
el registro	SLKY@LP
el seguro	@LLDZI[
el siguiente	E=JXaK>
el sábado	E2hU;EM
el viern	n:P<1B8
el y	9MSaL?P
el último	E^CG^K9
el ⏎	BWVLV@A
election	.0K7X;n
electoral	D=IE?Hf
electric	THATJ1T
electric cooperative	]MM8RM<
electrical	>aMAZDD
electricity	;TGt"CU
electricity bill	=IKo%MP
electricity kwh	WGNE8N[
electronic	6KHWP[P
elektro	RTAW:B=
elena	X]HCGG=
eleven	TjDIJ:<
eleven year	<LJH[GP
eligible	L3VZFb3
elk	K>aA6UW
elk jaar	LAaKCY?
elkaar	QG@ZTNH
elke	?FY[4KU
ella	DS[F>IS
elle	J_Q/U4A
elle est	R^UB;C9
elle sera	Z?X?SI>
elm	VM<Z,CQ
elphin	o:L??C<
else	<^K=aIG
else .	Z;TRK=L
else can	;_=JGIa
elsewhere	4bK:DB[
eltern	JISJJ@Z
eltern der	;TPHBJ]
eltern ⏎	NURS4CQ
elternabend	[B<GGI]
em	BUQUU7J
email	?C]K[UH
embassy	^NG9a?;
emeka	6[=:K8Z
emergency	bHWK6<P
emi	]ID;Y>;
emi of	a<JDWB?
emil	baNR=6'
emisión	H=B@XG^
empieza	;:KAOBf
employ	FME=EDc
employee	'7?hN@a
employee :	0A>bQFY
employee ⏎	C<MG]MU
employee's	CAKIEKd
employer	#V:GP;k
employer :	?[C?@HW
employer contribution	;ELGEIf
employer's	CBECHIg
employer's name	IFNJKNa
employment	HZ>E1=c
employment ⏎	E:K=DIj
empresa	OYWJNK5
empti	i9D@@GJ
empty	Cl01T9I
en .	KIYFXL=
en agence	VXRG<H@
en année	[?ZLEK>
en casa	:WPF@EW
en caso	XWQG>LF
en cour	6KiWCE.
en cualquier	aKUGMI>
en cuenta	B^X>OF8
en daarna	U;JH_KB
en dan	aPQD:B2
en dat	<TKI^KU
en de	TFAPJBa
en december	aCAITMA
en demeure	^B;FQUQ
en deux	_D;RG:R
en die	U]?KSI>
en dos	cBXF:K@
en días	N[GL?ZC
en een	L?SMHLX
en enero	LSMW?IQ
en espèc	DIN;iHD
en febrero	?>_DaK@
en februari	HO?>W^=
en het	R3TWSJL
en is	AUZI<IN
en kan	]BKI?[F
en la	WDQZ9;Q
en las	?;ZYSGX
en ligne	aS[B7C4
en loopt	U^:YBLD
en los	Za?B4UJ
en línea	aO>JWM>
en nuestra	^GUH?MG
en schrijven	DbFLGJI
en su	O8NaYB,
en tres	R;I?Y[4
en troi	^PBU=R7
en tu	:WXI?ZD
en u	>YMHNHR
en un	WRM>2]9
en une	X<aLETG
en uur	A8RDSD^
en uw	J]8FVL>
en vigor	IWODXG<
en vigueur	RCVATW@
en wij	UURKFJ<
en wordt	]MKG0HZ
en ¤	T7eLCNG
en ⏎	BUPSYK:
encaissé	LCQ;]HB
encina	O;C@UH[
encina ⏎	O;C@UH[
enclos .	dUR)A=J
enclos form	=YU?CaH
encore	_V;HH9R
end	UbTE@L7
end .	TVK@WC;
end date	6^GL^B+
end it	O^HBHI=
end of	V]O:I7L
end on	MiC3U;7
end the	I9^GKHZ
end your	Y5dD7DM
ende	T;WJD>Y
ende der	O6NCQEX
ende des	E:iKVM9
ende januar	eDCGFID
ended	@,BRa;f
endet	9ZN)DfE
endet am	>@g6C_'
endet mit	6bG><FQ
ending	2eKIR(a
ending .	cDFEF?O
ending balance	:FJ?<Lj
ending in	8:Z@gCD
ending on	aYWGI:,
ending ⏎	E]XSR7<
ends	"ha)Je4
ends .	8dVIUM2
ends :	?UaE=PD
ends and	?a?GNEU
ends at	=]Aa>V7
ends january	BKECTa8
ends march	7L?:6Vc
ends on	0ar6M82
ends ⏎	GK:H>;d
ene	aA7CaE>
ene ⏎	ZF@IXMC
energia	XHA@WJI
energie	SX7HMTT
energie ⏎	d<H5XH<
energy bill	OFJD=YZ
energy ⏎	QP:JR?O
energía	;B>T_K^
enero	R=IUNPL
enero .	:AR[OKY
enero ;	82bEWLQ
enero a	aHU>KHG
enero al	9VG?<e6
enero de	QAHWaO;
enero no	HR8YRYB
enero se	9?NHgLF
enero y	G#SANZ^
enero ¤	QARa?H<
enero ⏎	O/J9KZ[
enfant	U>cEMF>
enforcement	ZIMOVH<
engagement	O9GPNYO
engine	VVJ@=a0
engineer	#FK<:Ju
england	9YIDWKW
english	H-E>FDm
enjoy	QSQND1Q
enjoy the	Q1QM^BK
enough	U8pUID4
enough .	<:]eGH?
enough of	:8mLEV:
enroll	aE1=]CP
enroll in	aD3<VDT
enrollment	_HLE=NX
enrolment	[-X:4[Q
ensuite	WbHBQ@/
entenderá	@IfJDND
enter	Da9CZOG
entfällt	TX<Ea>8
entidad	aIELIMJ
entiende	^=]K@J=
entitl	RdCX.?B
entitl to	J]Ea3BJ
entitlement	Gc:78<S
entièrement	DaEBXKE
entonc	4f8YGIW
entonc no	C]BV9LW
entra	2WVIBXO
entre	7@K[DHh
entre el	;NM]6Ga
entre h	E<^W?KV
entre las	<>ZHDK[
entrega	ASLcBI<
entretien	E<I?[Ba
entri	TMT1*1a
entrichten	j6C/:U9
entrichten .	L>LCC^B
entrichten :	fDE6DCE
entrichtet	MIIY=JX
entro	d<RE;7a
entro e	YNPFOH@
entro giorni	R7VUYK8
entro il	^AOJ"?d
entro le	?WUHUJF
entro mercoledì	5WbB=D;
entro venerdì	W8B>D@V
entry	GY:DVON
entry of	K>NMMNa
entré	DaD@GA=
entschuldigung	6FIDaNa
entstehen	L<J;[AW
envelop	UL?RX;I
envelope	eP=aI>6
environ	Q;<Y8G_
envoyé	L@_BWIA
envío	][8ITMG
equal	RVU9NIP
equipment	4JY<QZW
equipo	AZUG?ER
equipo se	@ZRNHMH
er	LEM>GBm
er avril	>GS:]@V
er bijna	@[LIFHR
er dan	I>KM_MU
er een	SFaHMJ6
er gilt	@GKWLI]
er is	NY[JAJ9
er ist	R9aI>HR
er janvier	O3T9XQT
er juillet	SPTE@GR
er mai	IZHGaL?
er mars	PKJGM>Z
er nicht	V7KEFIa
er niet	]YEF4IO
er nog	<_QIBKI
er op	TDHa<MP
er staat	W9[GQE<
er trimestre	UE@TQ@7
er verlängert	S<GLFK]
er weer	V=WMILF
er ¤	a=B@<I]
era	b)/QdE0
eras	6w2G5?;
erbij	PWTKBJ@
erf	aPTCIA;
erfolgt	G<Wh9:8
ergibt	^?LW5H5
ergibt sich	cAMP7I6
erhalt	f?BB<KW
erhalten	4"6bmFJ
erhalten .	A'2Je;_
erhalten sie	7FPdWA2
erheben	S@UGRLQ
erheben .	T@RGRLR
erhoben	]>A6TCT
erhoben werden	VHHGYM>
erhöht	Z?MCAJZ
erinnerung	QUSATC8
erledigt	CFFU_G<
erlischt	OcA?CKP
erneuern	:7IDUEa
erneuert	NMXB=FX
erneuerung	@RNK[H>
erop	MIaFPE7
erreichbar	M=bJGNJ
erreichbar .	M=bJGNJ
erreur	a<@RVG<
erreur de	hA>EQHD
error	<N;FV5b
ersetzt	:ZUYAKB
erst	O+ANZVW
erstattet	D=YZ?LS
erstattet .	@FS[AMT
erstattung	;AOfGFA
erste	^3YR/UJ
erste miete	aQMA@LE
erstellt und	P>TIULS
ersten	d5JJSS/
erstmal	AIaDAA;
erteilen	aDJF@IZ
eruit	GXSJRJ=
ervoor	<5VJZY5
es am	O_KD@GI
es bitte	[c>L>KC
es de	UTVV9C7
es el	YWL>6IS
es ist	ABLDeL<
es kommt	=?aDZID
es nicht	FYXX6HC
es por	@:SJVL]
es sei	YJXLIM>
es válido	LAiMIM;
es wird	:MYHCFZ
esa	5VeCKF7
esa fecha	>[TGPI?
escribo por	H?PXVKF
escrita	>KcOMPN
escrito	]<SCPHJ
escrow	8JNeVJ3
escuela	U;G:aG8
ese	QbDNMCA
ese mismo	O_:HXL7
eseguito	e?:>=IU
esos	RL?BTI[
espera	jZ4?>IB
esposito	@EYDAJ^
espèc	PCH8eC@
essay	3=IT4Fk
essensgeld	fOD8T?2
essere	L1V=S]K
est	9AVN[US
est bien	AV>CaJA
est bloqué	F<YNLMY
est de	;S^CSDE
est en	:S[TLY2
est garanti	O>dNIMK
est reconduit	E1cI?IR
est reconduite	FEcMIKA
est sans	Q?IJYKS
est valable	;^PGT@J
est à	Xg5.EOK
esta	eX7Z;QD
esta carta	Y?=YBNW
estacionar	jCF?DKC
estacionar en	jCF?DKC
estamo	O=MRXLP
estar	XO<9OD^
estate	WEJ]L9C
estate of	T>Gg5=B
estate tax	PNOHZM@
este	L6eEJYF
este año	MEdJ<LC
este correo	=XPZFJB
estimada	L_<PY@E
estimada clienta	XDSI?OY
estimada socia	8aOGZMB
estimada sra	UU:RYE>
estimado	?WULNRL
estimado cliente	N=[F[K>
estimado sr	5RR[GGW
estimat	_V<H"7_
estimat tax	oWI&9HJ
estimate	9%@AEbf
esto	8NJINXa
estratto	:UV=HF_
estudio	LPDaOI>
está	NMT?Q:Q
está en	NaCCUG?
están	?9WGPZW
esté	CcJD9JT
et aprè	H>]JGVE
et de	IO=HcW=
et décembre	VGF<MHa
et fils	JAABdH?
et h	=7aV=Ka
et il	k^87?K@
et la	a^HEJD3
et le	XOFK5Ha
et les	bQR;9FB
et mme	aA]H@LF
et novembre	ZD>AUHS
et on	7Aa=c@O
et rien	<Q9EWZY
et sans	gO:G9FW
et si	N<MKYWE
et votre	BaH?TCM
et vous	UF]B:CT
et à	O>]IUIA
et ça	_?HI9^G
etwa	4ODb5RM
eu	7Q^<ZBX
euch	E5T[PEM
euer	XEaKDL9
eur	v&1d0G,
eur .	Y4E_*Y>
eur bezahlt	d;N=AI<
eur by	lCKFH<2
eur fällig	_=J:LH9
eur ⏎	e:0c?00
eure	^5=VV=I
euro	v/E<aa"
euro .	kBDP?^"
euro che	S=]EPLE
euro e	ZaBKAMA
euro in	RONID]@
euro per	UTTKDL>
euro ⏎	^4;Ca>2
eve	R:U>BaP
even	ZAQ@?MX
even .	a6CJUN;
even for	YX<PAAJ
even if	KOXTWE?
evening	O6H<];V
event	C6DT-l@
ever	3FKNB_Z
ever .	91EQ8^_
evergreen	S_.;Ka=
evergreen insurance	Gn0KGKE
every	AEF<HsO
every day	V>IFH^G
every month	Gh?BN;W
everybody	ROOQB3X
everyday	GW?CBG^
everyone	MaTDEO?
everyth	D1-NUd[
ewan	?JG[BE]
ex	BWCaRF@
exactly	A7ZAJIa
exam	aGGHGGM
examen	R=;VQ[;
examination	f,>W%1W
examination fee	cEMKGK=
examination ⏎	S8G@>;]
example	"UM*L~L
example .	>;QF;ca
example ⏎	/^X<K^L
except	PM]UKC9
exception	h;D>8FO
exces	MVHf.>,
exces ¤	RWIUCF<
exchang	F?HT]>N
exchange	<OA/UaT
excl	JLgI:L>
excl .	JLgI:L>
executor	H>HaOBK
exemption	U?L;UGa
exigible	rE:>:H:
exigible le	fJ@GCKD
exist	;VRJ[HI
exit	=cMIO4F
exit fee	?jOLG62
exp	1f<NLU/
exp ⏎	CcJD@HC
expect	PD;y'-G
expect it	OXKaCM5
expect to	A9H]=Cc
expens	9BFgJ=Q
expense	SYCA?BU
expir	;uK#%h*
expir .	a@@:KYI
expir :	/b;C9a2
expir feb	@YFIS>R
expir on	FzT8#1&
expir ⏎	@aCBPa1
expiration	-^[A9^?
expiration date	2^C@;_E
expire	.iP,'QY
expire le	BOaB?a2
expire on	8K:;79h
expiry	PjD@I<:
expiry .	I^YMBN;
expiry :	IkMMLN5
expiry date	bL@?C:R
expiry of	I^QMCJ?
expiry ⏎	=dFHYG+
explanation	GEOZ;NW
explanation of	GEOZ;NW
export	9aKi3@6
extend	Cdh7;;:
extend .	;m;FFI6
extend by	F,lBAIQ
extend for	ARfLFJ5
extend it	ChFFGE9
extension	IdIPC@J
extension .	SaLLRB6
extingue	[g3L;L=
extra	IF>WHdH
extra .	Y/WBAc8
extract from	L@THWIX
extraction	Q@L8cE4
extrait	MCbNFMG
eye	Q.=AV?k
eyes	T]TPAC<
eén	QaFKBJC
f	Ha?5a2Q
f .	aLAGa@4
f :	jFN>:KC
f cfa	]DFKSI<
f ⏎	1G?@cBX
fa	CAb<->a
faccia	=WQHALV
facciamo	=8eKBKT
face	>ZW>=WN
fach	W>ZIRM>
factur	KHaGPME
factura	T=FHU<V
factura .	V?SDQFD
factura de	>BKA_L[
facturación	@G[I^MC
facturation	NEV[@LB
facture	P5F>h6<
facture de	f?ISCFB
facture du	X>:9]E8
facture n	WFI@TG?
facturé	T7ECZCU
facturé ¤	>GGIUJ^
factuur	c.HAX9-
factuur van	^EN>OH>
factuurdatum	pF8G9LH
factuurnummer	nI9L>KJ
fahrrad	O8:SWHU
fahrt	XTQD@GO
fahrzeug	BaD@<GL
fail	n?dL-98
fail which	iDd?2E(
failure	H?I<7hB
failure to	H?I<7hB
fair	(Aae-L[
faire	M>RRT8W
faire .	:A5Sf@]
faire parvenir	eFEI=HF
fait .	@IdLKIL
faithfully	O1WEaLS
faithfully ⏎	P2WKWMV
faktura	Y/8%f1)
faktura ⏎	I6>*l72
fall	iKIGQE5
fall away	4_EXfD)
fall due	q4O5HE0
fall on	f=XO6S4
fall to	hPE==I:
fall ⏎	?@IJXAa
fallen	T6<A^FS
false	V=UFZL;
falta	K2L[XFP
falta que	<9O^OIU
faltan	gR>>AF8
fam	XJ14.e6
fam .	XJ14.e6
famiglia	CQaB6WD
famili	gJ9?:/X
famili who	a>SDPH;
famili ⏎	S2<=A<h
familia	UIVV1FL
familial	8R<b:CW
familiale	X?QLVMF
familiar	KQLYUL?
familie	S]LUM.2
famill	V@B=UFW
famille	DLRC]U>
family .	U8BDVUW
family ⏎	@aXU7K?
fancy	>MRWFLV
fanno	Z=UKANE
far	aaS>6>B
fare	QE?OVVG
fare niente	@8T]TG@
fare nulla	<W?RZYD
farm	]Q>0VGJ
farmer	TSHW=BM
faro	SAG?PHY
fast	.bD5K^X
father	aMH:MHS
father's	M:LJRJa
father's name	F<MLTKa
fatima	?<XN9Eb
fatto	IAcGCLS
fattura	aGBAT@2
fattura n	^;>?OGF
fatture	G_JV:LD
fatura	f18-X43
fault	Qj@9N6@
faut	S^Y;2G5
faute	W>P6QDW
faute de	[?SC9DX
faveur	NFA^MI@
favore	K?Wc1?T
favour	9UJfBD=
fd	?QDNDJZ
featherstonehaugh	AaKWQH9
featherstonehaugh ⏎	GdL[>L>
feb	PK=<EbV
feb .	Fb9MQAO
feb :	P9a?:6h
feb ?	pMD:0;1
feb am	_>V^<A5
feb and	QQPT<^9
feb for	6Ba^8?R
feb mar	Y;H@9;a
feb or	XVE>;<[
feb pm	U<HCIVT
feb to	FGVX/aK
feb ¤	y>AA.M/
feb ⏎	aMACNf"
febbraio	@UU:QRQ
febbraio .	+Qo/1IU
febbraio e	=NaWQE2
febbraio ⏎	XDA:Q[7
febrero	GLYK>SQ
febrero .	8dR?>5Z
febrero a	XL9F?Ja
febrero de	M?TBD^P
febrero y	KWc@>C4
februar	OAYaDV=
februar .	=@aMBXP
februar :	?]MJCLK
februar aus	?8UOZFV
februar bis	>SQEEVS
februar und	IO;Q?d7
februar von	XK^ADB@
februar ⏎	VSK<NWE
februari	T?SV3VK
februari .	MaGGG8S
februari de	9?Y@[]@
februari en	QNZI=IK
februari is	U?REMKV
februari op	UURO?I@
februari tot	A=aMFLV
februari zijn	=XYNIMF
februari ¤	E+ga8R7
februari ⏎	Z7?TGZ,
february	VIDD8_]
february :	M-GPSJb
february ;	LWIO4LU
february ?	pME186J
february am	2>ODHCl
february and	XGQ?F[G
february as	DCEGbCT
february at	C9TL0Bp
february between	B@IC?Ei
february fees	JJNB]E:
february for	CQiO@S+
february from	a38C=8h
february if	SI3FCWa
february in	SQ[aBD6
february is	K>S;bTK
february on	eIO?O<<
february or	oJ=:GU,
february paid	QOOGRN>
february please	R;Ia>GG
february pm	N3>;7a]
february so	Ia=QR4@
february the	WRQ7;>a
february then	5YU9<_:
february to	H3b0+a^
february unles	TgN<6@1
february until	>>CJEW_
february we	]Q3>=PP
february we'll	HOF4QM[
february will	a6A7/Ca
february with	8EPF@h?
february you	NMYH@>V
february your	3TBPNR_
february ¤	a5<ISP;
february ⏎	QE,@NKa
fecha	HFK?ZC[
fecha :	KWE?WHN
fecha límite	c>YG;I<
fed	L@DfAJ@
fede	<;VN_MG
federal	LJO<NS_
federal income	DKNCFLb
fee	a1E@]e2
fee .	N:a(_Y@
fee :	dDCKNB?
fee for	O6A;N[Y
fee is	[/W7RRU
fee of	Z>PC:dI
fee r	a;?DJAZ
fee receipt	;UJIeL@
fee rs	cEEU-=L
fee ¤	bAFF]C"
fee ⏎	E4@_SYJ
feed	A;CZ[CM
feel	QKYIC[8
feeling	=>mHTE8
feeling .	C@gLBLD
fees	|=J4S%=
fees .	CS@@XHR
fees :	K]GA_A2
fees and	I9HXYCN
fees are	PRR@[A?
fees for	X9A3c;%
fees ¤	}OB.59D
fees ⏎	l<N6H@0
feet	@^B[HX0
fehlen	a7>W8BK
fehlt	m=7C?KE
feld	=VF>WKQ
feldman	T@KY1B^
feliz	FZKSVC7
feliz año	FZJURG>
fell	eGH:TAD
fell due	m:GGAM=
fellside	6]B[@]7
female	LQII@GX
female ⏎	GCLKILa
femi	CAC[29j
fenc	aAGBHV?
fence	CO:_Lf%
fence weld	aNF^=F1
fenland	U?H<K<^
fennimore	9kN;9DK
fera	H9aJ[JG
ferma	BbDGQK=
ferme	dFUAL@6
fermo	VUQE9IM
fermé	_MEHE@X
fermé le	]AJL?KX
fermée	G=EAE<d
fernhill	D?ICaHU
ferrand	X9EQPAT
ferrand ⏎	[=HN=IX
ferrante	KVWR1FQ
ferrante ⏎	KW[T6GJ
ferreira	9SRXV?R
ferreira ⏎	9XWa^C7
ferry	B]<NJ<V
ferrybank	KP?9/5e
fest	GEaP:ZE
feste	JWHF;E_
feste .	?CaNINU
festgeld	;aQBBZB
festgesetzt	aBCX;BG
fetch	K[>F8EY
fetch it	D=GR=Qa
fever	R;LJJIe
few days	b:PD[H7
fewer	W>^KIJE
fewer than	W>^KIJE
fi	]TSJBH?
fianza	9aC[7FK
fiat	eG@?KHI
fibra	MSa:OO1
fibre	OKC6aa;
fibre ⏎	YLIKUR=
fidélité	GBBAVa9
field	[ZO0G<N
fiet	=X;R8d8
fietsverzeker	<VYIQIA
fifty	<_@CR^F
figur	HNGJJIa
figura	aG6B4He
figure	T9O[WC:
fijn	];SBKEB
fijo	N8cKBHE
fil	=PX_BG=
fila	EcO;OG0
file	Saa*.@T
file .	aNU9.B[
file ⏎	EV:S;KY
filed	KTG9;YW
filiale	>GZBA]L
filing	e;IK6?M
fill a	BBHKGGd
fill in	)A_[4YV
fill up	>aQHFVK
film	6[WDNX=
filter	7>T@AFf
fin	>dWK9R8
fin .	8/jLFIV
fin de	9dVP?@+
fin du	SJW@SJ?
fin le	Pa;>:]+
fin à	Q@[MWMB
final	Q18VaZ@
final balance	eBNTAH?
final bill	-<GEjDR
final date	jJLG:J?
final day	BLJ<BaK
final de	X?QX?LE
final notice	Y:>FFd3
final payment	L@K5eB=
finally	:RfNDL;
financ	NIJ99Fe
finance	dH5Y1UD
finance ⏎	Z0DWTEE
financial assistance	UEM<XJI
finanzamt	Y=4V15S
finca	GDL?ZG[
finch	MZN58NU
finch ⏎	RXJ=?CS
find	C7D[HYa
find a	59HUELc
find it	A9D]Sa>
finden	E8bCaI@
finden sie	I?WI^MF
findet	B2ZUKWN
findet am	8:<WNXV
fine	i;?"c;E
fine .	R7Q@a>U
fine :	b?KC=Z8
fine and	aAK@Z@8
fine del	P^FH?LE
fine if	fBGIGHE
fine of	iLEF>B9
fine ¤	D@J=f<2
fine ⏎	hPKH=K?
finger	V.aP[A4
finger .	a5VBZB:
fini	=9YHYHU
finisce	2Pm?9?6
finisce il	7KeDDE?
finish	%yC"N[?
finish by	=M9D8Bh
finish on	0tI&J:F
finit	MLaNJ?7
finit le	=Q_GDGC
fino	KVX>L>H
fino a	VPN;S?I
fire	ITHHA4[
firm	^PUA;HL
firma	DCKR5_a
firmado	a<FQ6=X
firmato	H@[JSAX
first	W7DWE]Q
first aid	B]A=S5T
first bill	YE@H^ND
first clas	a=OKGaE
first day	/XE7-Ki
first half	TAIG]<M
first instalment	IEXGU[;
first lesson	PR]H@O9
first month	].GR6j/
first name	JFNIJLa
first of	tH=0A:2
first on	<WX4[@P
first one	f>R8T<>
first payment	Z2Lk:B8
first term	M4LMCKd
first three	HBFIGbA
first ¤	dJNOI5B
fiscal	<;Y>9aa
fiscale	FaSY=K:
fish	NQ9M/K_
fisioterapia	NDS]?MF
fissa	LW@?_F=
fit	iY<9L>>
fitnes	B_I<YR=
fitnes ⏎	U_ADYA7
fitt	A/7"WmS
fitt ¤	X8C>Y9O
fitter	MIGGHc>
five	Ba[aI&A
five days	RXKW=GB
five minut	=MJIIIa
five week	9aaA@AD
five work	SIYD]I9
five year	6jVZ3<>
fix	]Y<;UHB
fixe	YY;IWWA
fixed	;uJ8J0K
fixed .	G]RHWK9
fixed rate	-bLC<PR
fixed term	6m/?WD:
fjord	F@HCEg9
flame	aaMBEE;
flat	QR>P?GY
flat .	a_KIBB:
flat ⏎	GQWX/JV
flight	SE8Z"O_
flight from	V@KTAYG
flood	2N@]A<_
floor	?NLT4Ca
floor ⏎	>8QJJVb
florian	PD_K@FT
flower	J7FT=:c
flown	ZfE?=?3
flu	2CR@8;k
flue	RFD:S>V
fly	>l5*YJ7
flying	WOJ:8a6
fob	VKN=aC6
foglio	TUTJ?LB
fois	ZAGOWJ>
fois .	Q?EZQE?
fois :	d@DR7?B
folder	7I>XVTR
folgen	]a@DKKI
folio	6=LTQK]
folk	FUX@YQB
follow	_DHJT=K
follow .	Y9NSMCI
follow :	OBJG?Z[
follow on	aWSASL<
fond	o<JK5>3
fondo	MNJUYK=
food	Jb6?PAW
foot	X:RYAGP
for	KLIFEaY
for %	:;GDBj<
for .	dA<9O2X
for :	JT9E[OI
for a	0Ya4A]M
for all	FRBDcS6
for an	BN8<:@j
for another	Q9v4:1R
for anyone	8MQIIi5
for april	ADDJV;]
for as	:WPEWCS
for beginner	JVFR9DQ
for being	g5[QK@9
for by	A:DQc7P
for choos	UXT<JEI
for christma	NPLWCW;
for collection	JYK[5BN
for days	>XbG>^<
for december	_>E8aCR
for delivery	4>H=QaW
for each	dVT@<K9
for every	OIX>6PW
for february	[+9,h8W
for five	@VCU=GZ
for giving	>9@;L_V
for good	d[@=Q90
for her	DdVJJE=
for his	XWDB<BR
for home	H=DF?Z]
for income	BCN?[JX
for information	;7C:9Bq
for is	e9ED=BJ
for it	]-Qn@2,
for jan	[;ET>9X
for january	[0;?_GH
for jury	ABJGIHe
for lett	:NBEbGL
for march	X4Z:Q?M
for me	]8B?DC^
for money	T8=NOBb
for month	3g[@LT"
for more	S]SY@J4
for mr	OaB9=@Y
for new	8KK:NdG
for next	HA_C2:]
for non	WR:H>M^
for noth	6Y?BYPM
for now	YJIB8C^
for october	^MNJYN8
for on	B3B86m7
for one	FUb5T^#
for our	Y?VIFZ;
for paying	2NOAnNF
for payment	T9G+g<E
for renewal	*]E9^SJ
for service	BkJIBL1
for stay	>J;D2cY
for successive	D:jOINA
for taking	[XYFAG<
for tax	E=JDC^W
for that	ECYaR9N
for the	O8RWMC]
for this	WWP[DK5
for those	9:EURDe
for three	FeJWS:6
for to	CHMI@Kb
for twelve	6aW]8?<
for two	-{IPIH"
for up	WGZZ:>N
for which	bUX<CD3
for work	<hFb3A=
for year	=@b?58g
for you	OINa[@A
for your	cD?-LYS
for ¤	<MTFFw3
for ⏎	T.WFK_N
force	5WT6T<R
force until	<TR=3?Y
ford	RM<C>ZS
fordern	dDCMEOL
fordern sie	dDCMEOL
foreign	BeKIIK>
forfait	J/TVT<N
forfaitaire	dHGKNFD
forfeit	PXW87_/
forget	%VE0s8I
forgiven	4EM>n@4
forgot	]QCXAG=
form	=DWFC;k
form .	07aYWGZ
form a	FkHLFG4
form and	NA5G]GW
form by	73MWBAd
form no	F:JYAGa
form to	BJbS;FQ
form ⏎	VZL=K@K
forma	QWH;WEE
forma de	LEDA_K?
formulario	>EFX@G_
formule	<_JCOPN
formulier	7[?_=ES
fort	/XeBHUD
fort .	F<hIEMA
forty	7aKTSU:
forward	=4PPL3h
forward to	RQMR>GS
forward ¤	2>QYJCa
forward ⏎	R@I:1Ig
fosse	bMKL>NL
foto	VLM;JAZ
foto .	TQAH@Ma
found	P[KKaF/
foundation	WVHVBE@
four of	[YPH?D9
four week	N6^i85S
four year	Jm=AJD0
fournisseur	L?KJXJY
fourteen	_RJIJD>
fourth	^UINBG=
foyer	aQDQLG6
fr	OHK4T7_
fr .	j:X7E>D
fr uhr	IZJH]J5
fra	:WKJ]JT
fragen	C@WHAZS
frai	S6H2LhL
frai .	aB<E=^?
frai de	TJ?AKd+
fram	>?K<gV8
frame	U:F?_@T
france	<QJBaFV
franchise	_>aHGM=
frau brandt	L^HRJ;E
frau dr	QVa:MKD
frau mag	WM@U?JP
frau petersen	EaAD;BV
frau ⏎	R5GA_XL
free	,F=86~R
free .	NK,)TRZ
free cancellation	:?:;F4j
free childcare	L[K?VHH
free entry	Ca9IZQ/
free for	K=KA?[]
free hear	E=IGKg<
free month	?_X>/0L
free of	?ARZ?2a
free on	:XVGDGX
free to	5a9@?[B
free trial	9Sd@=J9
free with	W8[J=c;
free ⏎	?6@?@k9
freehold	^AMC@KU
frei	MhEDUC1
frei .	EeMJBK8
freiburg	;BQE[LV
freight	SEQI@YS
freitag	QPYW3T<
freitag .	MPXT=HM
fresh	4nAVC:G
freuen	4JJS<W_
freundliche	KTXPMF=
freundliche grüsse	JYQNUG1
freundliche grüße	NFaR7LS
freundlichem	Db>U6KU
freundlichem gruß	Db>U6KU
freya	mBG>9>J
fri	A.D%U"s
fri dec	XCK>K?]
fri feb	L@HB]9V
fri jan	a8D:@>d
friday	X9QgF'I
friday december	X<DZ5<R
friday february	3PTba=/
friday january	K9RKYDU
friday march	[TJV?9F
friday may	aLNGJMI
friday th	ZIVR;=J
fridge	;7DPK8j
friedhofsverwaltung	UXF>:LV
friend	;S7*aiC
friend of	0K,-[]^
friendly	^HBF>TN
frist	MOa9R=C
frist .	X[E@PH>
frist kündigen	@cIB?F8
frist von	J2fEMDI
fristgerecht	Lb:CQJ5
fristlo	nGAH=LC
from	;N9MO[a
from .	S3?W0Kg
from :	7a]I:TS
from all	LDVZ@@T
from am	:IHC7<l
from april	HVHPB+Y
from august	M<@5YDc
from december	^JDQ;ZA
from feb	BBRS>aS
from february	?T4EGU_
from jan	<SV_TT<
from january	IUGW/aJ
from july	A?SQ;Ja
from last	VBCa7?Y
from mar	W6ZS=]L
from march	V4ABFHg
from may	;5^]GVO
from me	YEJ>a?>
from mr	SFMAaG<
from mrs	>BJFaa>
from november	38GhU:U
from october	9UJa<@H
from our	HXB[Aa?
from pm	8=GG@>i
from r	7;a=Ah>
from september	J=AYSGQ
from the	TW>7X6U
from then	D^a@MO/
from this	QMMH=?a
from to	[N>-AH_
from us	SF9]WPB
from you	cRe>6;=
from your	RNQ&q#D
from ¤	"HD-S~B
from ⏎	;aGBU:H
front	TKKZ4JR
front and	LUJATZ7
front desk	IYXZE<,
frozen	K?KXQ^>
frühesten	CRJTB;T
ft	^@1.@@N
fue	HXIEZK<
fuel	_N<NBa'
fuite	U]:DQA?
full	3UEI_VP
full .	-ED<Xa^
full amount	oGLJ<FG
full by	o:EQ-N4
full fibre	F:EJGcN
full on	OEJ<aLN
full year	C=P>ASc
full ¤	Y[ELI@H
fully	-EBJmY?
fully paid	:UKLg@4
function	PJF?E@a
fund	H]4fJ0E
fund .	ULH7VEQ
fund hour	cJMDTK?
fund ¤	UBFBa>8
fund ⏎	59Dq@<R
funeral	d8E>aT.
funeral director	mCL7CGA
fuori	a=SIMI@
furniture	J=CP.Zb
further	NDYHf5>
further is	C<KDaMa
further month	?7lNFMB
further notice	XMSC9AU
further to	?;TVXJY
future	X@BD=UZ
fällig	dS15G1N
fällig .	m_:3.E-
fällig :	REN<NAY
fällig am	Ya@8N9>
fälligkeit	^AM)T@=
fälligkeit ⏎	HIW>[HJ
fälligkeiten	aIIGJKC
fällt	X[N?PH/
février .	IUU4NFU
février :	>WPE=]L
février au	ESQFN]6
février pour	SJV;U5U
février ¤	R>A_;7;
février à	]@H??M[
février ⏎	XX5MMN>
fête	QUV=1ZA
fête .	OIYK?W?
fünf	E]BUVU1
für	JPPN2O^
für alle	Y_MBEH0
für das	OUGE/5a
für den	MXBFa:I
für die	OCRY90a
für ein	:9eHXM>
für ihr	A>ZcBG;
für ihre	[M?M@BZ
für januar	YZPK;M@
für monate	;_WA@EC
für sie	HY8?G_T
für weitere	>WcFBJD
für ¤	7/s9;]5
fürs	WJ6;NCb
g	QOI8AZW
g .	_DH=JXI
g ⏎	EbENMQC
g'day	,]QRVFH
ga	Sb<=U?N
gaan	JVRJWJ8
gaat	RIW6PKL
gaat de	gH@NENJ
gaat het	aTQJ>MA
gaat in	MW>G;Kb
gaat niet	6PIJfKO
gagnon	RD]E>LV
gal	d=F7DT7
gal ⏎	bHIDQ?C
galette	HIK3IaR
galway	R]RR6N<
galway ⏎	MUKY<QJ
game	a^>44KD
ganz	S2aFPFV
ganze	WCNEYM?
gap	VGQAb=-
gap .	^RBLIE>
gar	?9ND9Ih
gar nicht	B:IE:Ih
garag	:dNF@DX
garage	O_J)K9X
garage ⏎	Ga@/L7Y
garaje	7QaHFF:
garanti	H8PLYHQ
garanti jusqu'au	H=iNKMF
garanti seront	bERG@HB
garantie	MaBUWH.
garantie .	aVDKALJ
garantie jusqu'au	IGeNJM@
garantizado	C>jOINB
garantía	C,UW]UH
garantía de	>9^EZJS
garanzia	PI>QFMa
garde	7Om@?D>
garden	XBFA[3X
garden waste	X>TEOHS
garden ⏎	XIWGPH>
gardener	_RP;R?9
garder	Pp&C<YI
gardez	JQYES<@
gare	LLOG>Ia
gareth	GaLGKHJ
gas	J^K0NLO
gas bill	aIK7UJ:
gas safety	@nA>8B?
gas ⏎	SOF:?:a
gastherme	@7TJEGa
gasto	O279RbS
gasto de	S=EEP^A
gate .	SYBV<6K
gate code	S.NEa@O
gate on	HNWWN>V
gave	*NOWaFS
gave us	8MKXRVV
gave you	:mPFBH2
gavin	C?U>aIH
gaz	J9R@a@R
gb	1T?PbKI
gb ⏎	?cZIMI6
gbp	R<EBIj-
geachte	KXM?CZP
geachte heer	=fGKMUG
geachte mevrouw	OKB<FY]
geb	XMQB8FV
geb .	XMQB8FV
geben	c=[G:DL
geben sie	ZCW?4IY
geboren	EIS[:;W
gebreke	dBGHALE
gebührenbescheid	fLME<LK
geef	[VJV9F@
geef het	H?aYELH
geehrte	<KLZWKP
geehrte frau	:JF][NN
geehrter	Z[BHL:D
geehrter herr	[a:IM:E
geen	HQD-MVa
geen ⏎	aF=DLIV
gefragt	K8_JGJP
gegeben	QECVZL@
gegen	]L>MN]+
gegen diesen	PEDWXJ<
gegenstandslo	FEB<iI=
gegenstandslo .	IFC<fI?
gegeven	FOXUSK@
geht	]WaK-=<
geht am	6MZaCLF
geht bis	SIdC@D0
geht das	iC>FAMF
geht es	4fKE?JO
geht's	K2mEAH>
gekregen	AaCGaIH
gekündigt	WSQD;ES
gekündigt .	dHLGDK<
gekündigt wird	S9SKIJV
gel	YHPJ@KW
geld	i<4[BR<
geld nicht	jG;F>LC
geldig	JlK9.V/
geldig tot	CaLE=aE
geldt	MJU@XFE
geleden	ETLY@LV
gelegenheid	gGDH?KC
gelieve	gFKI=KD
gelten	=6bDPXQ
gelöscht	DU<OMFZ
gelöscht .	DU<OMFZ
gemeente	Ma;IQ=Y
gemeinde	NN@UE=X
genannten	>I;DeMS
general	>eCCUPG
general insurance	=a=WaF<
generat	TXVCWF5
genitori	X:ZEOI@
genitori di	aE@ISMG
genitori ⏎	F@[KYLG
gennaio .	?UFWNZM
gennaio a	K]ZA;J>
gennaio alle	48eETIV
gennaio dalle	EUBI@@d
gennaio e	M?LZBLW
gennaio non	R<VE?[C
gennaio ore	]NQJ=GC
gennaio ⏎	R8NPaAK
genoeg	QN[=VF:
gent	KYC>[ER
gentile cliente	FSiRAC2
gentile sig	DSC9e<O
gentile signor	E_?R7FS
gentile signora	b4ZMCD@
genügt	LPf8HD0
genügt .	:S[HSIA
geoff	^?H?RKQ
geom	SMMF;XT
geom .	SMMF;XT
gepland	@KDKUC]
gern	SaJ9KAO
gerust	:PBDaGX
gesamt	sA3<AC;
gesamt ¤	jHCA4FC
gesamt ⏎	]G>HRLH
gesamtbetrag	6IGFmLI
gesamtbetrag ¤	1JOInML
geschlossen	HQc:J@I
geschlossen .	NDN:Q@[
geschorst	_>CK@L[
geschrieben	L=8BaI[
gesendet	F>UHBIa
gesendet :	F>UHBIa
gesloten	iKM@1FM
gesloten op	hBPD=I<
gesondert	cGLJEOK
gesperrt	If5JVI9
gesperrt .	Og7LDJ;
gestion	@XZKEMG
gestoría	WTMU?I<
gestrichen	REJ@]JB
get	C<3a1y@
get a	ID>HDn=
get in	5:C^>;i
get it	aGO?PNG
get on	9JH];UR
get one	CDXIKaA
get the	NQOV'b<
get to	L@HGFMb
get your	NC:@DU_
get ¤	7-An1a;
gets	wCMA*L?
gets you	SVMXX@4
gett	FSXU)NT
gett this	X;dG@SC
geven	YP]E:J;
gewesen	W<=BRJ[
gewohnt	6DZTaL9
gewone	QQaE>F?
gewoon	@8]5^WN
gewünscht	>W;FaJP
geyser	N@FEaGB
gezahlt	L:2bP99
geändert	K:RDZW@
gg	TdNH8D9
gh	QaHMIL>
giada	;XWI>VD
gibt	EAF2NbZ
gibt es	.GJ9LeX
gift	"uD.PDK
gift card	*b?IDWL
gift of	:TTAYJP
gift voucher	4oE:<;:
gilt	BXVH9:Z
gilt der	>=MKGN]
gilt für	@SPHAMY
gilt noch	BU^JDI?
gimnasio	>GI6Z5a
ging	AE=IiLD
giorni .	J;TXRVG
giorni dal	e:PFIGB
giorni dalla	^NL?FGO
giorni lavorativi	LGgJCLB
giorni prima	R-cE5EU
giorni ⏎	T>^I?JB
giorno	1^NT2OQ
giovedì	9F_;[>T
giovedì gennaio	6HaB9Aa
girl	].=.d6:
giro	E8Z2bDS
gita	V7A>N>V
giugno	PRNOW@*
giugno .	9_OGPJ4
giugno ⏎	Z=8@aE>
giulia	PKRB^A6
give	PNj?DKD
give a	AM^G?FP
give days	NJ^MRN6
give it	8JgOJ5N
give me	4[V>MF]
give the	PaQC6:M
give us	4Xh@L9C
give you	d@JRB_3
give your	aQJWG?7
given	_TM9EII
given name	IgLLJJ?
given to	X6B=;cM
giving	(DOXQ^S
giving you	BgFS?N2
già	NQ?IUZK
glad	LCZ<XAM
glas	IKLT[Q=
glass	EaC63QS
gleich	G1EYCEc
gleich .	C5JGGFe
gli	ZJP>W>H
gloria	@?X@UL_
glov	9ONI=Pa
glycin	UL?QJBW
gmbh ⏎	RKE8MC]
go	aTA1OWM
go !	aU=4X;:
go .	VV?<F_D
go ahead	:PFC[]?
go back	aJ>J1WL
go off	j3C7I2S
go on	V[H+@E[
go out	JBXR6TW
go through	fV7B;K@
go to	TFIUB8]
go up	BLYG_R<
god	>;B:_d>
god bles	><F>Zf8
godelieve	QRUV>L?
goed	6@SHdQR
goed om	TPHIZK@
goede	DVaLEK?
goes	J3RhTIG
goes back	=;:aKaD
goes from	30P9W;i
goes in	W>GR?QU
goes into	>_MMXI?
goes on	'BhIe7@
goes out	]:AM]@B
goes to	q><W5)H
goes up	9ABfDWJ
goff	XKFO8I[
going	?aZ_D["
going to	fCHOGEF
gold	W<C?aNH
golden	KHCCV_<
golf	QLN8a?L
golf club	T;KC^AP
gone	1]YLSSC
gone .	ABALY<_
good	1uBIAME
good .	5gEEP?L
good for	0tD9>U>
good news	I<GfMQG
good on	fKX>B=7
good through	5bB8Ta:
good time	=UM=]=K
good until	@fO6)KJ
got	4SRW]3O
got a	>FU,NS^
got it	W;H8fA4
got your	QWKEO9R
gouden	CULVVL>
govern	NaJFUM7
government	@UJHVHT
government of	<ZHETGN
gp	KON;8Ea
gr	QaFTM=7
graag	^6Y?G?J
grab	N]A76aJ
grace	nBX<9=F
grace .	g=DL@JG
grace period	MBaKQK<
gracia	KZBC^8M
gracia !	OCXCaI;
gracia .	@bISMJ;
gracia por	?NH>_=Z
grade	dELYE6@
grade ⏎	W:JTMCS
gradska	fNOE@OC
gradska plinara	fNOE@OC
gran	8FaB?Ta
grand	A2^>RcL
grande	1aIP:UV
granite	;a=>5?a
grant	5i4h"NG
grant .	IkD<<EB
grant for	7YL_BBR
grant of	Z?RG>ZY
grant on	O[MVDI>
grant ⏎	KaDI@GK
grateful	n;F<@E=
grati	/OKH+mQ
grati .	LMBZ8WU
grati ⏎	4RFZP^<
gratuit	OPV>NV/
gratuita	G2a8/Pb
gratuite	?E@AIIg
gratuito	Eb>JGY9
grave	]d>B@G5
gravel	g<VE?>9
graz	IcWLCK:
grazie	EI@JY5a
grazie .	?>NG_LZ
great	VVA@X[,
green	V_Q6RH6
greenhouse	W>FNQFR
grey	6FITQ>d
groen	::YaMGN
groene	F@XY?LS
groep	I97:8:b
groet ⏎	?L[IIXQ
groeten	0V[QTDB
groeten van	;RPLJLW
groeten ⏎	>EaTXHB
groetj	]>O:K>Y
gros	:BKg9<T
gros pay	AKMcAG?
grote	??I9<Y^
ground	eGE)+Ja
ground rent	w0E75A0
group	ET<*GU_
group is	EeOFEJ8
group ⏎	dE>:8AZ
grove	FAFADQd
grow	Y?K6cS7
grower	9=Wg;?H
grown	]8DV98N
grund	BOOX<GY
grundschule	AOBAQ@a
grundschule am	G=:F@De
grundsteuer	kA>0MD9
grundsteuerbescheid	aEG>WD=
grundsteuerbescheid ⏎	WFHAZF>
gruß	NfMDA>@
gruß ⏎	Di1Q>IO
gráinne	5X_a?F<
grüezi	?TW=[D8
grüezi frau	A9gFRHD
grüezi herr	I^AD[J>
grün	[Y@HOK8
grüsse	IXTMTG/
grüsse ⏎	JYRNUG0
grüße	6WWEY@P
grüße ⏎	2YWOQJN
gst	l/U:Ga%
gst %	aZOK@OB
guarante	8UO2bPI
guarante until	:W[EF>T
guarantee	%_>.^4Y
guarantor	KTLT[L=
guard	bDCI@VA
guardamo	?a=J[NC
guest pass	IOaG]>3
guichet	bUVECG;
gun	a]I>WI<
gut	YGP;U?J
gute	BPSTF;X
gute fahrt	DZQLHK?
guten	LMOSN>O
guten tag	MNKSN>P
guthaben	'NCrRC;
guthaben von	:HGeAJI
guthaben ¤	7JK_]IE
gutschein	7OFSW^6
gutschrift	>9Ck6A?
gutter	L4E6CfR
guy	fL?>P@9
gwen	?K5UL6c
gym	JDa9aZ&
générale	O:RKMB[
gültig	BkJ3@T/
gültig bis	:fN@NT"
gültig vom	E[O@;U:
gültigkeit	De<GBII
gültigkeit .	Ea?IDKL
h	X0EOT:a
h .	[.RTR-V
h et	J5[U:I^
h on	VGM<RJQ
h à	:<E?@Qh
h ⏎	FEDR46k
ha	NI6aXSP
ha devuelto	rC;I5NH
ha renovado	h;2?BD^
ha sido	M>7VTa;
haar	B9[R[GL
hab	c>FU@H<
habe	^8:<QG]
haben	ES=PUSQ
haben sie	LE=aH?]
haben wir	:I4R]VZ
habitation	TMTC1G[
habrá	=NNGSJ]
había	9?JJhLH
hace	R?=ZWTR
hace falta	96E^^HS
hacer	I)NfS=J
hacer nada	I/abJ?G
hacerlo	a<^H2LT
had	aUU7DRG
had a	NSH?AXN
had been	RVKSPD<
had enough	42nIXS4
had no	dZZB0?7
had to	BX>b<FL
had your	U5>WMaH
haddad	=XGI;Ia
haga	?GaE_J9
hai	;QW[V9/
halbjahr	KRW?FEU
hale	a:Q:TIR
hale ⏎	_=F:UIO
halen	D4aB:aL
half	n(K<Dh9
half of	S8N?X4a
half off	>;WIEe>
half on	Q@S]8CT
half price	4K?:;v'
half term	POX9XZ;
half year	f9S;8?[
half yearly	bCGRMD6
half ¤	kFG>N?8
halifax	GVYZ7DH
hall	IU>K28i
hall .	ZJS[:@E
hall on	G>XDNE]
hall ⏎	Pa/06@Z
halle	JNe?I@4
hallo	Ma9RP@E
hallo frau	KQIZJV9
hallo herr	Lh<=OFB
halv	fGW4?@G
halv :	_?I;=HR
halve	<CKB:c<
ham	L=OTBE[
hamburg	Z@@?KKa
hammer	aMFRM57
hand	gJAPI2K
hand .	_WEB?FG
hand back	:PTI^FQ
hand by	]RaDHL7
hand in	QQKW;FO
hand it	?A?gV=G
hand out	V7BK:@a
hand over	_SBN=CF
hand the	ZWV?>DC
handl	W>G7a>;
handsender	8a]I@L<
handset	[:Q?W@S
handy	ZaEP@C8
hang	@PMLQ6]
hannah	6V>U4Dd
hanno	7:UVWIX
happen	^FV<W6A
happen next	>RYHXJ>
happy	NeUNU&7
happy new	GM_GTL>
happy with	T@BCZFV
har	9X:3c6<
harbour	LaQKGM8
harbour council	gXJF9JA
harbour office	=;c;a?D
harcourt	R]FJUG8
hard	a>e3I:B
hard feeling	=>mHTE8
hardship	^FLFYJ>
hargreave	KUGZWL<
harnwick	aJMLING
harnwick district	aJMLING
harold	X9V<DCa
harrogate	?<H^ZW;
harrow	@9[B9Gd
hart	>YI]=GI
hartelijke	9XYHBHL
hartelijke groet	=ZTJDIQ
hartley	USK>[E9
hartwell	cONLDNG
hartwell card	cONLDNG
has	FU6IdJJ
has a	S#aN;Ej
has already	O3<OFDi
has arriv	V?Jb?I>
has been	=>3ImGV
has chang	4Z79YBa
has come	IA:CYQ_
has gone	6aB8aB9
has no	^FVE@HO
has not	hN[M7G.
has now	S=HZZC@
has paid	TLE@^EB
has pass	O_JZEI8
has reach	7DWD[aL
has to	oUO9%Q>
has your	IQBDaLI
hasn't	h_SA#21
hasn't been	SfV62>4
hasn't come	[<@WHDT
hast	>1YAS?]
hast du	A:YF[AS
hasta	MWa47LS
hasta el	SCa;?EV
hasta entonc	8b<GLL[
hasta las	9iIG<E=
hat	a<CWX6G
hat .	UW[DDI@
hat es	S5JGaLY
hat sich	D8B:iBT
hatch	a6IGTEG
hatchback	Sa;IQM,
hate	Tp;=.F/
hate to	UgCF9F<
hatten	9OOC^FM
haus	[SG5OPC
hausrat	T:<EgI?
hausratversicherung	Di0;T@A
hausratversicherung ⏎	Eh7DBBE
hausverwaltung	WIRYJ8=
haut	<XaW?B@
haute	NeHJDE7
have .	NO=_=IO
have a	G9a1DhO
have agre	:[LaCGL
have an	=T[LE]H
have been	5U6MgZK
have cancell	HB^GWJ;
have days	VKQC?KZ
have gone	CiCHCF8
have had	IVQ>YCJ
have heard	gIGKCLF
have it	ZVZN)4?
have moved	YaHTEA;
have no	ag1@<@C
have not	n>FAGAI
have noth	CWLXYK;
have paid	W>Da,CN
have receiv	W4FaZA0
have the	[R:X><M
have this	oXB9:D:
have told	NJ9Dh<1
have two	@LJFE_G
have until	WBa4<XG
have you	PPJ:[X1
have your	a/PARC[
have ¤	_1<R38Z
haven	Dc:GR[<
haven't	Y[S;9HF
haven't paid	SFLE[L>
having	R[ISO:B
hay	O^QIE;E
hay que	XV[B1F2
hb	ZL7[<AQ
hc	[UBU>KC
he	L:E[PJW
he is	M:VC?Xa
he'll	%ONST=a
he's	BaEMV1R
head	fUS?KG2
head .	bBCA@Y4
head of	Q?WKKYN
head up	+h[=P34
health	9V7U:-l
health form	M<C?=Ef
health fund	M?FVTFR
health insurance	KcLHIM<
health medical	:>W:WF_
health plan	ZG?=;Ia
health ⏎	[SBB?FP
hear	?SXFJUO
hear about	:=HJ^Ja
hear from	AFk81IV
hear noth	^OKW3;G
heard	VaIQ0OA
heard from	RaSW7D3
heard noth	gIGKCLF
heat	@QKYH[J
heat ⏎	iPIQ8E9
heb	b.OB[F5
hebben	P4J@bIP
hebben .	>TPJTKU
hebben uw	<@@CjI:
hebben wij	N8I<[SM
hebt	TJNSH=R
hebt u	I9TPUDW
hecho	jPID?K>
heeft	SU9@Z7T
heeft de	JaF;VA<
heel	X0fB=PN
heer hoekstra	VHSKUL?
height	VaLIRH@
heike	;ZFUXE?
heizung	APO?aIQ
held	N,QV2^_
held for	PYZKHJ<
held in	7;SCEWe
held on	63[V;Pa
held until	e6L@D[2
held ⏎	VKRa@LB
helft	_2LAXEG
hello	?X;[]-O
hello mrs	FWL]RE?
hello ⏎	V;5ANDd
help	@V5MX[H
help .	Pb@D9AR
help ⏎	4ZBPcD2
hem	)XaTU@L
hemi	=aX@OS;
hemo	@Z5Hk@A
hemo recibido	C_G8_K=
hen	LBILS^?
hendrick	;<Fa;C]
her	aVIR8:I
here	eI?QGa/
here .	hK5FI[7
here by	v<>6>E7
here is	GWDW[I5
here's	C#QOabC
here's how	H<H_VH;
here's what	>?WFaKU
hereby	TA@@5Fh
herinner	eS?ANJ<
herr	Vj9UE.:
herr yıldız	]HG<OJT
herrn	OaILZC/
herrn ⏎	ITDIaMD
herzlich	BRJEGIb
herzlich ⏎	RZMJGL<
herzliche	@PR>]GF
herzliche grüße	AQO?^GG
het	VLMMH?Y
het .	DLIDaK=
het bedrag	m:;Z=?/
het bestuur	X>aFCJ;
het contract	P2OEQIY
het eerst	?FfMLNI
het eerste	T1WX@JO
het einde	CUUKZJ:
het geld	@9YaNGU
het in	T6XE4G^
het is	PZ<JaL@
het kantoor	^WMH?MC
het laatste	?QYG@KO
het niet	cLEA7GY
het nieuwe	DIgK;KR
het ons	=NaV=II
het op	RY6DJGW
het weten	GUPY@I<
heuer	a7bFAG4
heur	p3QA.@G
heur .	d=TG<F?
heute	@BRaOCK
hexham	@>LFAHj
hey	aXQ@GC9
hh	EKUU^M:
hh ⏎	HJUJaN;
hi	XQ2Ta/J
hi !	WcD;N:7
hi all	eONC;?E
hi anneli	_g>3;5L
hi its	U8PDREV
hi mr	W@=EaDO
hi mrs	LOJ?WBV
hi priya	L9XISJX
hier	SKE7]Z:
hierbij	i9TE6G:
hiermit	[VC8IIR
hiermit eine	aIGJGNN
hiervoor	XGFX=FU
high	P@B:PS]
high school	J:JGXGa
higher	c:WI=KO
hij	6K_EWGR
hija	JSJ_AJ:
hill	_<>.DR^
him	X5EMZOB
him .	?@RF_JW
hin	a<:EAM^
hinfällig	CIG;hJE
hinweise	[CLIVM@
hinweise ⏎	bIQLANI
hire	{dO3"G/
hire agreement	D^RNJM>
hire charge	~LMH"MI
hire of	dYQABB4
hire ¤	g6F<>T8
hire ⏎	H^SHIF=
hirer	aN[LHK9
his	QEQ<a;J
history	MGL;UFY
hiya	P]ANWA1
hl	M]NRTI@
hm	HNAD&Xc
hm revenue	NDJ?2]]
hm ⏎	QaGA=JG
hnos	QBEE^K=
hnos .	QBEE^K=
ho	Yc?5T99
hoa	_>ICUEP
hoa ⏎	]HLEVK;
hobart	HTF9PaJ
hochachtungsvoll	a@RPHK?
hochachtungsvoll ⏎	_@RQJK?
hoe	RIUKCZ?
hoeft	%FCRg@a
hoeft niet	5I76gD_
hoeft u	85QPXGY
hoekstra	EXAK^R>
hoekstra ⏎	AZC9aTA
hof	RIP:RYB
hogar	N^F>D@U
hogar ⏎	Sa/DDCR
hoi	QKYBY2A
hoi sanne	L9U>PEa
hoja	RSOJSI>
hoja de	TUJJTJ?
hola	LbFMKJE
hold	MLBU8[Q
hold a	ATF:_BQ
hold it	QW8S6SK
hold on	AaAH^JA
hold the	d=YN6<:
hold your	n@AD24E
holder	;_<a6VH
holder :	Cf7XL4;
holder of	JHGL6dJ
holder ⏎	:=Jf@>U
holen	Tb8HWL=
holiday	Q9Rp7AE
holiday .	[/Ha/<M
holiday ⏎	ETOL@I[
holli	>TPVPCX
hollin	83Y5A@l
hollow	eJ@EM8G
holt	<[FCZ[<
home	[C>:WSS
home .	O5IZOJV
home and	_QTF?G6
home in	5KFW]AQ
home insurance	NM]DXA@
home loan	TaGV2:8
home on	gAE94?Y
home ⏎	VT:.M7Y
homeowner	TU;FXa4
homeowner association	_DEOTA/
hon	_[L;P5@
hon .	_[L;P5@
honda	KLH?7Gb
honorair	N@IXSX<
honour	[_GA8A:
hoogacht	>ZOLGMY
hoogacht ⏎	>ZOLGMY
hoor	QSZD:E3
hoor ik	9]RIDJ@
hoort	=TRLHLX
hope	?RaYN2N
hope the	HZVHTH@
hope to	9IG^=D]
hora de	Q:GYDMZ
hora del	:b>FNGK
horen	?R_NKL@
hospice	^>II9<Z
hospital	L9=5Y/i
hospital ⏎	Y+F,N>c
host	eXR>5;6
hostel	a5@TU=3
hot	Jb<N6RD
hotel	<;.aESa
hotel ⏎	T5B[>UU
houden	=YQ@HST
houdt	Bi4B8>[
houdt u	MaJH?KE
hour	ARHZ<TT
hour .	:PKE<aa
hour at	U=HWZB@
hour before	<=KA_D[
hour of	O[TU>V5
hour ¤	sEJG/D6
hous	XC;YROE
hous association	F@RaBNV
hous benefit	fAGK4HA
house	YQKN4a?
house .	WW</EVJ
house rule	cMQHCD;
house ⏎	PELWIa@
household	T,4W(Li
householder	@5FGGaU
housekeep	A:jOMK>
how	ELFQL?]
how many	-;<AHDr
how we	N:>EDCi
how you	<?JZUGZ
hoy	C@aLSMV
hp	Mn-JDKD
hp ⏎	Gn0KGKE
hr	6^Ff0XC
hr .	b7R?8a6
hr ⏎	>MDU<YS
hrs	@APaN:W
hrs ⏎	JCDaF@O
hs	F@aZNJC
hst	b7aG=Q;
hst ¤	aBXIBFG
hu	?a;AHGJ
hub	VDX=X@B
huber	S]UG<I9
huerto	9^Q=B@H
hugh	8VWDCGX
hugo	HGFV9Db
hui	O=E9TaN
hui min	L=E:UaN
hull	C_AERR<
human	=aH>=EW
human resourc	?]A??GW
hun	SYPX@G9
hundr	:6IJa<]
hurry	Y1BK6j0
hut	PNG;Y>S
huur	KQP@PFT
huurder	AYWEXI9
huurovereenkomst	5bUDMKC
huurprij	=T^EBKQ
huurt	6^XGBKF
hw	]IMZFK@
hw ⏎	aKNLJNG
hx	7YUUBIX
hydro	]LI4SL;
hydro ⏎	LNO<]NF
hábil .	ITXLWM<
höchsten	WQSFUM;
höhe	N9K_<X1
höhe von	M<>a>Y2
hören	;bY>=F3
hören wir	=aSFDK7
i	XOMUUI5
i am	7V;U/aW
i can	7kWF=U2
i can't	gHTHEA7
i do	dOW;;S/
i don't	fEVGBE:
i e	cOM9HQ7
i euro	a85C^DA
i go	dIMCBDH
i have	P@K88aY
i know	c9@E?HN
i lavori	:TOF<Ka
i must	HbHY=G9
i need	_IGB]90
i tuoi	4OMDeD@
i will	PGHY5EY
i'd	pLJG,0=
i'd be	dAJBEDG
i'll	O"NpNG:
i'm	^@U[M%<
i'm afraid	C]aT7I4
i'm sorry	WSOI?JO
i've	a>VIR"N
i've been	EcVIJJ7
i've got	FX_FXF9
iban	Q86ZTDQ
ice	aBGY@C>
ich	j;KEL4M
ich den	JhCD:K;
ich die	P7L?aCI
id	*KKPJDn
id .	[>JKO>U
id :	92HR.Gs
id and	WL]XFJ;
id card	NTGF?DV
id ⏎	6_FO5Ca
idea	4M_Y@GU
identification	7NMEABc
identity	@TK?<A]
ie	@WVFNIK
if	aZL75UO
if a	<4cVZKS
if any	>J?Pa>S
if i	QU8E>[K
if it	RLL]O0H
if it's	XdPD8?6
if no	<A_WEKY
if not	X;E6-g,
if noth	[WSY9B4
if paid	lCH=.U=
if payment	eDMMEOH
if that	RFXRN<J
if that's	X7PC>Ga
if the	aRZ<T/B
if they	=R^?AHV
if this	u;=&+U=
if we	dNK><NI
if you	G]^D"]I
if you'd	LRXB)@a
if you're	aMB5X(O
if you've	7LR8dXC
if your	::HG^Td
if ¤	cB@CYH9
ignatiu	J8D^=<a
ignore	?.8GwV'
ignore if	kFMH:LH
ignore the	)BI;yI2
ignore this	bGHK@LR
igual	Q"i?UCN
ihn	WWE>N<S
ihnen	D=HnMHL
ihnen ab	AVL<;H^
ihnen bis	<:Fo9B=
ihnen das	U8a[?D@
ihnen ein	?>ZaQLC
ihnen eine	[T;YEMF
ihnen hiermit	dHGJCNM
ihnen hören	=W[DFJE
ihr	+eNS;RO
ihr abo	TFdFAI-
ihr arbeitsprei	V:YDAJW
ihr beitrag	a;^=9GD
ihr konto	68>eMX6
ihr schutz	G]MDV@8
ihr team	=TZJUKP
ihr vertrag	N=>DXFg
ihre	DIR]D>V
ihre bestellung	=?<aIE_
ihre daten	MB9>[_?
ihre kündigung	*@a6WAQ
ihre mitgliedschaft	M@nI?I.
ihre rente	7EKj<EE
ihre stadtwerke	W=QDDKX
ihre zahlung	VFA@ZHD
ihrem	?GIY_R9
ihrem konto	FDQKf90
ihren	KFGI=_a
ihren vertrag	TZZD8H2
ihrer	%MTZ[_@
ihrer kündigung	GT?DaL;
ii	WL>OECZ
ii ⏎	YMAV<JP
iii	aAC?VGB
ik	^HPEO3G
ik ben	Q;NW8E[
ik heb	_@WKBNG
ik niks	8]TIBJ?
iker	EWGEaI>
il	VLJID>a
il %	XQHY?JB
il .	KGZ^EI@
il a	;]J]DB?
il aprile	8]O?I@Y
il bollettino	l-Q@?DQ
il bollino	@=XJVLU
il bonifico	^JUH;I?
il canone	AYWE:IX
il certificato	aM<ITJC
il cliente	EDdLENG
il comune	WR=IWKC
il contratto	LOQ?KDW
il credito	cFIKFME
il dicembre	Z28KeKH
il doit	=SONFXY
il e	JKdHJJ>
il est	F,XU=Ga
il faut	:aWDDJ<
il gennaio	VPO[4KK
il giorno	<JKZ;AZ
il giugno	?M[WUG<
il luglio	B?[LHHX
il manque	j=7N:D<
il martedì	c>ALPLH
il marzo	.RQKQ:]
il me	cDQL>LJ
il modulo	G9DV?Aa
il ne	Bg?A4UM
il noleggio	JNYIVJ=
il novembre	>RLA^IR
il numero	V^R@9H?
il nuovo	HF[G@JW
il posto	dLSD6G9
il premio	VVM;7GT
il presente	Y@aLCMH
il presidente	a?LMANH
il prezzo	F4SGVVV
il primo	C<REBXa
il prossimo	ZT>JUKE
il repart	C=hJGM?
il reste	bQDQ6A9
il rinnovo	BHW@7SY
il sabato	YEXK?KJ
il sera	8=US:_X
il suo	CZQ9UR?
il tecnico	@?KGEQ^
il tuo	>XU?Z?8
il vous	LUR@TIL
il y	=A[HVKT
il ⏎	X<;Cd-K
ils	T@OZ;AR
ilse	TPRDWJ9
im	AZUNDa?
im auftrag	?[@F]L4
im büro	XUOD?BN
im dezember	X[HCCM?
im jahr	LWFY>CK
im januar	7a>W@Y/
im juni	I4KCUYS
im monat	4dKM14[
im neuen	ABa^@G<
im vereinsheim	aA8UR>?
im vorau	NIbGFLA
immer	WDKST8H
immer zum	gKC@BJJ
immigration	Q:E:,>o
immobilière	bQQI=MA
immunisation	D<JJGEf
imogen	ANEdAAL
impaga	eEIMANC
impayé	fENC/HU
impayée	W@@A4_=
impayée .	UA=A7_?
import	_[M;=E=
important	]SD>6XK
important information	d<QOIPD
importe	g(4RN8B
importe :	e<DW7G=
importe ⏎	a<:9QA;
importo	W:J[INF
importo ¤	IKT3PXV
importo ⏎	Z@@X<WA
impos	cMOIAMG
imposte	WE?WKEH
impuesto	U?H@SIV
impôt	^EGL,>Z
imran	SCK?;Ta
in !	I:Ka[A.
in .	U:[6aSH
in :	eRB:O5G
in ?	T<DTAc4
in a	aEA=J_C
in advance	bXc5>@"
in all	cZH:?=I
in an	aCZ7<a,
in and	_BZ,a@G
in any	LUR;KaA
in april	@d[IFK7
in arrear	j5G6UFD
in at	VKIJ2IW
in automatico	=>bJaIF
in before	Y;JBYOP
in by	m7S@JT4
in cash	COEQbT.
in caso	aVOCDQ:
in corso	<L^EFSQ
in credit	R3CZWC=
in data	O9QETLX
in days	aNDJ8Y<
in de	=Hb>HOX
in december	dQ??RF4
in den	g.a6?A,
in der	JEcH=9X
in die	VdB:@GH
in difetto	fBJHAHF
in drei	OK5a8CS
in due	Z?PX>MC
in een	3N[SPGQ
in effect	H]WOMO>
in england	?GKJKNd
in february	:A_SWJP
in for	JUWA0MR
in force	7XT7T<O
in four	_BI@ZF9
in full	1QBPmEI
in giorni	L=RHEaG
in good	YSL;V;G
in het	:Ma<.A_
in höhe	K<?a>Y3
in it	[XY=I>3
in january	eJS02OR
in je	V9WZ<KA
in june	BAC>PHe
in maart	GAfJGJD
in mancanza	NTYF9KS
in march	KMk>NB-
in may	SK<FGG_
in mora	jK=KBNL
in my	eGY867P
in november	aPCK?BO
in october	ZL<KPFU
in oggetto	8NQV;L_
in on	9)HBpRM
in one	rC@;H<=
in op	NO>LBLb
in open	<BL?cDR
in or	a7TECTU
in our	EJH[9RW
in payment	mMO=;AD
in place	8[ODAXT
in re	PBK];EG
in regola	Fc>CMJ>
in ritardo	WLE[=MH
in scadenza	IBcMIMK
in so	RMcFAI<
in solidarity	@6E4aA_
in store	;8S>T_S
in termijnen	[IBX>MJ
in textform	YCHMYN@
in that	N<PG=WY
in the	KI9KNGb
in this	YaVM>>C
in three	h7?IOI<
in time	W<<RZ^?
in touch	?>Id^G3
in tre	S<FaNE:
in twee	_=4[AD;
in two	VSFSMO5
in una	L@bMBNF
in uw	HBS?6aY
in vigore	C8aIaKD
in which	RLaAJIC
in with	:X]WAU/
in writ	I:nADDV
in your	"VH}"]G
in ¤	H3YI/Ta
in één	YVCFQK?
in ⏎	aHTR/:Y
inc	H0^FOaI
inc .	K;^GWAQ
incasso	T6J=^DO
incassobureau	hLFL=NJ
incassokosten	OC?FcLD
inchangé	;TQI@DX
inchangé .	?WQKEJP
incl	b0QPPQK
incl .	O9TRUTN
inclu	SDZGLT@
inclu .	RJZHOK@
includ	IVX[IT-
includ .	Q]MUMV1
includ february	?NaLBD<
includ ⏎	=^OJGX@
incluido	Q3aK;KV
incluido .	Q?VN@NZ
inclusive	@VaFRG>
income	P-ILLEa
income tax	@7HHUFb
income ¤	AHJaVJ@
income ⏎	BDMAGJh
increas	U:S>[HM
increase	1NYaGAM
ind	[VNOFN@
independent	a]BIPD:
indeterminato	Q>;GUJ^
index	FUN@VGS
indicada	D@RWONV
indicando	mDN@=L?
indien	aDUIAMD
individual	?EN@AJe
industrial	>E[RDLY
ines	Z>@;T9a
infirmary	P:LJDJf
infirmary ⏎	R<MKEMc
info	YXB>NS6
inform that	ZaNJJL6
inform you	=XFOCXU
información	V@UJSND
informamo	OR<>ZFQ
informamo de	SY5@UGK
information	=GK2L?r
information .	D:LDCDi
information about	b;UNIOJ
information ⏎	FEG?AEl
informiamo	9TWH;L[
informiamo che	9TWH;L[
informon	JDaOKOI
infortuni	E2]IXJ@
infringement	OAJ;dD:
infringement ⏎	LAL>cE?
ing	KLaLGNH
ing .	KLaLGNH
ingangsdatum	8cSG:FB
ingiuntivo	eJFLENH
ingresar	aHIBQND
ingreso	QN6a<W2
ingreso en	VJIZ7IB
ingrid	8QVYTVM
inicial	SCVXHJ>
inicio	FZXKDK;
initial	YWUG@AE
ink	ChNJGR6
inkl	I=Z8T@W
inkl .	I=Z8T@W
inkomstenbelast	QCEa9D@
inleveren	<d=/22]
inmobiliaria	=VPBNLZ
inner	RYD<TC=
inner harbour	gXJF9JA
innerhalb	Z8HATEY
innerhalb eine	a@M<RF<
innert	VIGWRB5
innert tagen	VLJWLC6
ins	K1Z[7_G
inscription	SVG@UX6
inside	:]@5O[P
insieme	OJ;XPCX
inspect	*a1RV;L
inspect and	7YAFeB5
inspection	EZAN3;W
inspector	B_:A<@Z
instalación	EJHDaMG
install	2i;=1aG
installation	55MNbaR
installer	Z_QL7F<
installment	q2A%ZA%
installment agreement	VFL:ZL>
installment of	q>L:8I8
installment ¤	f@D5QC=
instalment	h/G4f?'
instalment :	LKNE:Na
instalment are	gGM9MK:
instalment due	cFMHSM@
instalment is	h<V??LB
instalment may	gMNK=MJ
instalment of	PE;DaL@
instalment ¤	P<SaBAI
instalment ⏎	j?G=HBD
instead	/FITLMh
instead of	2KRTBSa
institute	Y:Ha>HH
institution	=a@?WYQ
instruct	k5?SQ?/
instruction	"SXPc0J
instrument	Q4aCKG]
insur	BlN=8R@
insur .	]FEICa>
insur :	8_O;8HW
insurance	Dt@G-OI
insurance .	JWAF>SY
insurance :	G_HKWO@
insurance broker	HY?@RZ8
insurance company	A^H@DMU
insurance is	GPaJHY>
insurance paid	MLMUYN4
insurance plc	Fo0KGKB
insurance policy	9jDD@K<
insurance ¤	MLIZ8HW
insurance ⏎	EjMQ:3?
insure	:EINK^Y
insurer	>WPEc;?
int	YQF<QHS
int .	YRF>SIN
intend	<PZa@FF
intend to	>S[bBH7
intende	KE_F?JS
intende tacitamente	L;aMHNH
interes	c5TE>U=
interes .	aACFFVD
interessi	V?NXQJ?
interest	aEAe"CO
interest %	WUDTMJ?
interest .	aUWAPR.
interest at	]VSAMA5
interest free	eXEAAS5
interest from	S@Ia<CI
interest is	W>WSHMH
interest of	U7RaPF4
interest on	OPGYC=S
interest paid	B<W9?Jf
interest rate	aQ[5GG?
interest runs	m>M<DD<
interest ¤	[:FP6FY
interest ⏎	GVV=?KW
interim	MEIa=E<
international	:O]5Z^K
internet	@aESWK?
interno	aGGO>EG
intero	Y<XBRH@
interruption	HM?FFEd
intervento	HGaMINH
interview	JSFHR@Y
into	2aau/F8
into a	;[dF9P:
into your	*9C~"=5
introductory	@_@GEZ;
intérêt	_UI>KC=
inutilmente	eKAMHNM
inutilmente tale	aLCNLON
inv	O=DHg6-
inv ⏎	PFL8cF<
invece	MLZEJU<
inventario	N8Ma@IT
investment	=QE;DUa
inviare	@QHFGBa
inviata	KCcMBNJ
inviato	HYVX=J@
invit	7:FX?Pf
invit to	C<JIKY_
invitation	K8+:UiP
invitiamo	jKAK<NK
invitiamo a	eLHL=NL
invoic	[;aFCMQ
invoice	gAC5XK9
invoice .	;QKSIXW
invoice :	Q>IBc=;
invoice date	lDI7/aD
invoice due	5BL=nE8
invoice for	y<<2A-3
invoice number	CHNC2Ff
invoice of	m5FSK<:
invoice ⏎	lRE3<BJ
inès	@@T^M6T
inès ⏎	>PT_OF@
inés	<=WF]CL
io	V;/VYBW
ipc	I>_CXKC
ireland	KaQP5W;
ireland ⏎	ScAR9C@
iron	VMM?VBL
iron shed	FZJF[F:
ironbark	?QDPO]C
is	TWBKN=]
is .	S"UUC6g
is about	<hPZEC2
is added	fELPKD5
is an	=ZOKKRR
is april	X?GJVT=
is at	gL<97HI
is attach	BaFU^A3
is back	;Q]B?XL
is being	"U-_PSU
is betaald	_9T:NF=
is bezorgd	bMKNFNK
is bill	]LWL=K@
is book	TWJ447^
is by	]EGT<?O
is cancell	V(L2i9O
is chang	3O5AmE:
is charg	I2mJZK7
is clear	i@JAKH>
is clos	3aOI_8E
is collect	aWKG=@;
is complete	1;?Q];_
is cover	R^R87FV
is dated	PYQY?AA
is due	TTGU6PS
is een	HVKI;G[
is enclos	XMS2ICV
is er	GA[B;H]
is extend	L3oNJL5
is february	bQ;GQ2@
is fine	g;SE;IO
is fixed	GMUUaH<
is for	2DPL^Da
is free	?=A=1ae
is geldig	=bOKFG=
is gesloten	a@LH>LT
is gett	HWB<>P[
is going	LL:cV;2
is gone	:T>WTCR
is good	+xE;-3C
is guarante	P>HAd@:
is held	H:VCVZS
is hereby	;XDEGL[
is includ	P8Y_]C2
is january	65FVQO_
is left	Dj>>WC5
is lost	NiM<;94
is made	UZRF@HH
is march	a7GAX:J
is nearly	*lWN3G'
is need	4@MXa;Y
is niet	V]MH<K=
is no	?T=ZR9R
is nog	dXCGAJ>
is not	=YQNUPP
is noth	%2P_VDg
is now	RB?NX5Q
is off	Vf8U?>G
is on	8(DOZdb
is only	Rq85/F*
is op	QV1?R@^
is open	U2RU=7a
is order	WELS:GP
is out	IM^DYK>
is over	JsR;@L"
is owed	3@HZKHa
is paid	YX@W?8G
is payable	H6PSQDa
is r	a=L7ZD7
is ready	F.O1F9q
is receiv	q1V<AJ6
is register	QbDL=FJ
is renew	>6|KEE"
is requir	OUQ6R>N
is right	2OA]9Ba
is set	>V>;ICa
is spent	UeF<DD6
is still	XE5J.Ff
is switch	HiAM:F?
is taken	I6S?0@k
is that	MUaJIV@
is the	E]V@ROE
is then	JL]LYJ8
is to	a<CK;7_
is unpaid	n?GD;HS
is until	ZVUEHJ?
is up	Ja]/JJ?
is valid	>XgDN98
is van	XXQKEL=
is verlengd	VF7FUH]
is void	cIFEOH8
is wait	8>JY@]U
is withdrawn	JEHAaDM
is your	1PTjYK/
is ¤	~:9M61'
is ⏎	e<C=8GQ
iscritto	^SRP7E6
ish	VI>=;KU
isle	9aE]MHI
isn't	cJB]"NH
isn't paid	pCC@9I?
issu .	D=V;cFV
issu :	FTSD7G_
issu at	H:UKGLa
issu by	IWK^>IG
issu for	8aBC@e>
issu on	VaKW9D;
issu to	RPGGFZ@
issu ⏎	TZG>S?F
issue	JYR?ICS
issue :	=_TDJJR
issue date	bPGU,DJ
issue of	7FZDUTS
issue ⏎	@jOGGI6
ist	VYGHR9G
ist .	e?LM2FV
ist ab	SYaBKA4
ist am	OGT9R8X
ist bei	N<EWaI=
ist bezahlt	QIZ?;IX
ist bis	ZZOL.>D
ist damit	<C@QdD=
ist dann	<aXLHM=
ist das	J3aIFMa
ist der	Z@_C<?O
ist die	bOS8JG<
ist es	dW>B<W;
ist für	CN=B[Ha
ist ihr	ROT?VI>
ist im	Q_RP=F1
ist mit	ARaH@EN
ist nicht	=R:Ga@[
ist nur	Ab=GWI@
ist ohne	U?RJOLT
it	bWIU@9J
it !	T;C=O;b
it .	RUCMA7Y
it :	bQEC7JI
it ?	NDiPCR/
it a	K^PS>EE
it again	8aMIU>H
it all	W4P[>AR
it and	^NaL08G
it any	IJQ@[GP
it arriv	jHM;?KF
it as	BEPU_J:
it at	_PVV6V)
it back	2Y3WO7]
it before	Wa5?VQ%
it but	WQCB>a;
it by	[8HN'&p
it came	0PHfP?>
it can	>a<P2_7
it can't	<a@[FGI
it come	aM4O5:U
it does	9^7d>GI
it doesn't	NI1XYFR
it ends	ALdJBE0
it finish	>IHG/Dg
it for	GVYNIR@
it from	QWLKYY5
it goes	DOQ_P,K
it has	PW?JO:U
it hasn't	Pa>S=EN
it if	ZGBW<CU
it in	OCSUT)R
it into	BaIg:K9
it is	WaW<E=E
it isn't	JXNm1:"
it look	a8A=^B<
it may	P[8ADJa
it must	_CJDWG?
it no	M9bOBIP
it now	<HDB6Gh
it off	VRV:[>6
it on	GFJgT(I
it online	MWFH@>U
it out	YCITS7L
it over	AaLZT>,
it reach	hGCIGFD
it renew	="BK3Gs
it right	NLMUaF5
it runs	Fa^K>H(
it should	IBCk:@;
it so	lMD=9CC
it stay	?Q?a]D4
it stop	LhBL5K?
it the	SHXC9=X
it then	S>bEJFM
it this	P=FGVHZ
it through	hNIC?=A
it to	aTJZ3'I
it two	C<jNaM8
it until	Ka1X1Q@
it up	YC^V&6S
it was	MVBQT4N
it will	HFL<aSP
it with	UOO]8>K
it within	WHLWPF<
it without	N^N?[C1
it won't	aK/LSBX
it yourself	_NME;KU
it ⏎	PMMHXW:
it'll	4RFaXKB
it'll be	:K6lOK<
it's	MhQJ;EA
it's been	9SGU7^L
it's due	WVTU?H7
it's gone	:OTA>R[
it's the	KZaE<=?
it's your	*R0^bR9
it's ¤	ZWLENL&
item	E=CaN*]
its	9aOa<<M
its end	3pID@C6
its mot	HbEJGH@
its way	;GRlU3&
itself	a<O)S/[
itself .	S>S>T:Z
iv	U@EC=Da
iva %	J;4UNU]
iva compresa	[AKFTL?
iva incluido	@?]MANZ
iva ¤	IBDDbJA
iva ⏎	?^UI@IA
j'ai	[8LRQA@
ja	AQbRJ?D
jaar	H1tX;GH
jaar .	D"rQaI3
jaar aan	T9cKFH;
jaar en	Rf6XAM?
jaar lid	MBYJBY@
jaar op	G?]KDKW
jaar tot	L:QKONa
jaar verlengd	R@aMRM:
jaarlijkse	ZJLI?LX
jaarnota	^G@T:LH
jab	?T8;O;^
jahr	QBgKL9A
jahr .	<KeALDO
jahr weiter	F8hMINF
jahr ⏎	W9HYLH;
jahre	<DaUVOM
jahre .	E@ZaCK@
jahre garantie	OQ?WOT?
jahren	HNX=6EZ
jahren .	QAICBMa
jahresabo	6NhEWI=
jahresabrechnung	aB?V:CO
jahresbeitrag	_481d91
jahresbeitrag von	TAFB_?@
jahresgebühr	BB[>aHG
jahresrechnung	NK?JaNG
jan	a:8Dd:T
jan .	ZHJVS7E
jan :	S2a;R:[
jan ?	r=CE8@6
jan am	JI>]<9]
jan and	@CBF]^L
jan at	^5PK4IZ
jan feb	]@I=I?W
jan is	SZE;X@7
jan jan	>>>^GJ]
jan mar	nBGC5G=
jan or	YIaA?I>
jan so	O5C3h@N
jan to	D1?LNaX
jan ¤	M9=RaF%
jan ⏎	QQ6KcEA
jannik	UTF@UH;
januar	X??RFWV
januar .	^LFB[F>
januar :	I?WJ;XR
januar auf	J=7a=AW
januar bis	GLKF8bA
januar in	:OSYBEU
januar ist	8O?AUGa
januar uhr	dPPA>C4
januar und	Jf7YC@5
januar ¤	T]MG@K:
januari .	DVbUP1-
januari bij	X;OKAL[
januari en	U]18L]D
januari om	L8OE@Gb
januari op	5:RiCGQ
januari tot	P:CQ8WW
januari tussen	B<QETF[
januari uur	6KdA>[5
januari van	VAU?ZJ=
januari ¤	4<J_QVV
january	N6GTRV[
january !	D=MFFXU
january .	NILQaEE
january :	BMP8eHI
january ;	OF[BK8Y
january ?	zB:H035
january and	:V=KDeT
january at	ICQ5GQb
january between	<Q^R:BT
january by	SDL:ZTL
january february	A>HJ>V_
january for	7G[Z6cH
january has	9WKRcH3
january if	1QF8^4c
january in	a<B<5Ae
january january	?>K???j
january no	>;PFJaW
january on	8TR@^YK
january or	_(^0JNE
january otherwise	XRLG?Y?
january please	cFIA?EO
january pm	LPT=5M[
january r	aGICTC8
january so	Q,A.TjG
january that	LXWESC?
january the	S"EBTLe
january then	ZBKM;[<
january to	3MZK8a[
january we	bOGQBGF
january will	^<W;Y=6
january you	87a7W:]
january your	e9PL5BP
january ¤	c1BHLK=
january ⏎	VF?CFNc
january's	ORI];W;
janvier	L=PMTMU
janvier .	=NTN^1Q
janvier :	I<SXQW@
janvier au	N<JE?aY
janvier entre	H@dMKOF
janvier est	>EQHaLF
janvier et	BRa9MOQ
janvier nous	O=W<PDY
janvier pour	H;NVAVW
janvier sur	F;XP^G=
janvier votre	a?VA:A@
janvier à	X3e;JR1
janvier ⏎	VII,[MH
japan	aWMNGG<
jardin	]VKAAW:
je abonnement	N?aITL@
je contract	T8=YaLE
je dat	TVaA;C7
je gewoon	IQCDaL>
je het	aQGB?AU
je hoeft	5HHRjH3
je krijgt	MO;X]JA
je kunt	[YJ=SF<
je ne	f.UER:?
je niet	a=ENHLZ
je nieuwe	@<QW]JC
je niks	>JYJYFD
je reken	7=N^ZG<
je vous	h,FNGAN
je zit	X?AHFZY
je ¤	aZ;@THH
jean	]IG^K?:
jeden	^ZBB?TG
jeden dienstag	OU>HQKV
jeder	aJ2:6aK
jederzeit	L9IDQX[
jederzeit mit	D>MFUI_
jeevan	S:KSYNE
jens	LB5HgJB
jess	U=RDLGY
jetzt	aNJ+I9S
jeudi	FR]O>V<
jeweil	O:j<QG>
jeweil ein	K?fNGNE
jeweil um	]<aIJL9
jij	R7aD:GU
jim	^KQB<AW
jn	BBIZ@J^
jo	+WSKUAa
joan	N8DNb:N
joanne	KOT]EM>
job	^L.a=9K
job :	KTBS9;[
joe	U0Z=W5U
johan	TXGTXN9
join	%2JRInY
join fee	F<=F?k9
joinery	=WFGNA]
joint	M[BK3CY
joke	VLP?BCX
jona	LLW7_9E
jona ⏎	T;W@UER
jonna	OZWY7B3
jonte	O=B@_CN
joseph	;2KYRF_
jour	_7PGD]G
jour .	RKV@?OX
jour aprè	[?MCWKC
jour avant	>6hGST9
jour de	_>LZ1S9
jour ouvrabl	S;YJVKF
jour pour	iD@L>JD
jour ⏎	fGWJ:G;
journey	MDCXQ9Y
journée	K;C?AMa
jouw	<IhLBI<
joven	?o4CAB:
jr	]RGISI?
jr .	XSJITJ?
juev	PJSNG;U
juev de	MNW;J;W
juillet	[MZ=3>U
juillet .	ZQV;>BQ
juillet ⏎	FL[M@GZ
juin	BRq>B;>
juin .	<=lDSD@
juin et	NTdLAK4
jul	vFEB%AV
jul ¤	uJJB3G:
jule	K4[<QD]
juli	EXNIO@O
julio	M=N<QB^
jullie	ATL?MA[
july	VMGP</b
july .	]-XVD5W
july to	a9KZH@A
july ¤	aAM;SHA
july ⏎	IS=>E8g
jun	KaB>;2X
jun rs	a>JZ;D3
jun ⏎	ISL@TJR
june	>I_?>Ng
june .	RIS3KSX
june ;	S=CKPBa
june and	F6uO3KJ
june to	@YGGRGV
june ¤	N8EUOWC
june ⏎	6_=4>?k
juni	[KY9<UI
juni .	=)tP4Y2
juni und	GYWELJ?
juni ⏎	UXM?JT;
junio .	RTIIXM<
junio de	<U[?@BK
junior	i7RIEFA
juniper	SBG=GCe
juniper court	T>JC?Ma
junta	h3>6^?9
junta del	QCFDaI6
juridique	P=SG[LD
juror	6@K^CDf
jury	34E_5<q
jury service	96FV8Bm
jury summon	>AKJLFg
jusqu'au	6Jc0EZQ
jusqu'au .	QBL>JNa
jusqu'au avril	L_N?9MJ
jusqu'au décembre	OAS=8b9
jusqu'au er	@=MM_J:
jusqu'au février	9KcULCM
jusqu'au janvier	PPR8I^1
jusqu'au juin	JQmJAC1
jusqu'au mai	ETKI>H]
jusqu'au mars	CGf67:O
jusqu'au ⏎	Y6ECYVH
jusqu'à	KMZ?3_E
just	6[W>_WB
just a	McQJ?D8
just after	E?Q@cJ>
just to	O^QB@>K
just ¤	=?FCGg@
jährlich	:8dB<@Q
jährlich .	BHeLHM8
jänner	_<UKR>?
jänner .	bDPIIMC
jänner uhr	<QYICIR
k	N_0NO=N
k .	NU@VA=S
k ⏎	LbA^5O>
k:after	YiQ@EE>
k:after already	<cHKHIF
k:after amount	TaHS:H<
k:after bill	q?AQ4L<
k:after by	M]<5K;U
k:after can	QUWHQG<
k:after cancel	[NGE?a;
k:after closed	B68AM^c
k:after contract	V=bMGNF
k:after dated	UVX;-QJ
k:after day	HaJ?T@K
k:after debit	A?]AcFD
k:after ends	a^=DIU<
k:after from	=QYF<a4
k:after goeson	XZZB?A0
k:after if	YMN82VS
k:after itself	9BmEVH:
k:after lateby	a:V4<ZW
k:after leave	?k6HXK?
k:after money	o>TM<C+
k:after month	OXQa';4
k:after must	C7]MVDa
k:after new	E[_Y/P;
k:after not	Mv=5G=?
k:after owed	c1X<SF-
k:after pay	V@P_C:3
k:after please	9S[ECHZ
k:after price	AA9<RLd
k:after received	aFLJ@NR
k:after renew	><YF6D]
k:after rent	5NOJHM_
k:after send	CNZ=_HA
k:after starts	]RJH?W8
k:after tell	a[F>4CQ
k:after visit	AXUCXG?
k:after we	XZV(NR8
k:after year	ISgA@Q9
k:after you	7hXWJ<5
k:already after	L6kJ=JD
k:already before	?K]NKXB
k:already by	K=]?3ZT
k:already cancel	^@YLAN@
k:already dated	V<NLAL_
k:already day	MMO7K@_
k:already ends	IIYK=MZ
k:already from	^DRWCQ*
k:already money	cS6G7RK
k:already month	C^^9,L?
k:already must	L?HKDKb
k:already new	O_FJ?TB
k:already not	aH=QZBL
k:already owed	FEDGaZ:
k:already paid	hX8S=@F
k:already pay	J8JMVXS
k:already period	QI=KWOZ
k:already rent	AaWH@NB
k:already send	XSRQ2CL
k:already subscri	5XRJPXB
k:already tell	K5WRGRX
k:already we	D:OU^@U
k:already year	>=pO'ZC
k:already you	@SMNWLP
k:amount	j<:Od@D
k:amount after	q:F@4FE
k:amount before	]6WT9@R
k:amount bill	O:N8RD[
k:amount by	~0>E9;:
k:amount closed	<@[FaKI
k:amount dated	X6LQDK^
k:amount day	P;>aXB7
k:amount debit	82U1jCR
k:amount dunning	MFW^:J@
k:amount ends	N_8PNBN
k:amount from	OK<Md94
k:amount if	_[N1L=2
k:amount instalment	Ma>ZPB;
k:amount insurance	2fCKT@L
k:amount lateby	m97OCE7
k:amount money	Y>>;e?S
k:amount month	DZWA:DV
k:amount must	aLL=YH;
k:amount new	FKQ@cHB
k:amount not	i-,C[P>
k:amount notice	DXH<ZZB
k:amount owed	e<AXL?2
k:amount paid	LNR@c@4
k:amount pay	oD:N.JM
k:amount period	EZZOVM>
k:amount permit	;^HBVGJ
k:amount please	lNH6BI;
k:amount premium	BTE>ZJX
k:amount price	ZBED>WT
k:amount received	>9D1p@3
k:amount refund	2EKhXJ6
k:amount rent	+9K5dEc
k:amount send	a7MOBIR
k:amount subscri	UTOB=JT
k:amount tell	L4G]XBG
k:amount we	a8C?YZ9
k:amount within	]?BZ@HS
k:amount year	^_@QBGB
k:amount you	G@%obP-
k:apply	9TJLSLa
k:apply after	QhFO;F0
k:apply amount	SIK>_J?
k:apply before	CR@?9aZ
k:apply by	bUB;-XG
k:apply cancel	63dCXW@
k:apply dated	;SJ=[IV
k:apply day	DPLY=TR
k:apply form	DDDDBaT
k:apply from	P:KCWaQ
k:apply money	X7DY@XO
k:apply must	@UO]FKH
k:apply new	:hZHBB>
k:apply not	NBI:9Y_
k:apply notice	bBLBCLF
k:apply pay	M8BOCAc
k:apply premium	M2EcA8R
k:apply refund	@>GZVLS
k:apply renew	E^SEAA=
k:apply send	=6Y>[]P
k:apply subscri	VVEE@IT
k:apply tell	BdJa;<G
k:apply we	M;EJPP^
k:apply week	@UV[<CK
k:apply year	jaB97@:
k:apply you	8KTIaIQ
k:before	TRV:<YM
k:before after	R:7KCRk
k:before already	a5[Z9D;
k:before amount	XPMKW>0
k:before bill	cEBGJIE
k:before by	P<>00ec
k:before can	Q8F:4aa
k:before cancel	A(Y>R<[
k:before closed	DIG=@YS
k:before contract	FNdLFKE
k:before dated	DrLB1R(
k:before day	GnNN=G;
k:before debit	U]ZG<J:
k:before deliver	JIT@DaE
k:before discount	dMIC@PE
k:before dunning	W=PJVKL
k:before ends	FKrHD;=
k:before form	bDOLFGD
k:before free	W7QB>UU
k:before goeson	BLbXN>0
k:before guarantee	OJaFXC>
k:before if	OY^THE-
k:before instalment	MS@PaF=
k:before insurance	Q3aU;ZS
k:before itself	PXG==JX
k:before lateby	E^aBM<-
k:before leave	]<UJBET
k:before money	L7_L)_P
k:before month	Wa@6AX<
k:before not	BNND_b1
k:before owed	<HTMfGF
k:before paid	WX9:OFK
k:before pay	E+IGFeY
k:before period	aDWH@K=
k:before price	BDaG7SU
k:before received	e8bE7KC
k:before renew	3ExEJ@&
k:before rent	TNM@GKW
k:before send	QLL:9[P
k:before starts	a9JBWP5
k:before tell	FKYJ@aE
k:before thanks	MZDBJ;Y
k:before unless	FZ^@>>D
k:before visit	[6MCUY6
k:before want	jJH?;E7
k:before we	j>NDFPC
k:before year	SOk:(IA
k:before you	P@d9ZJ@
k:bill	c;F9o<@
k:bill amount	Y8>e?6A
k:bill before	SA?CaF>
k:bill by	P*]O[B=
k:bill can	JDPCAHd
k:bill cancel	<DEFkKA
k:bill closed	YY8CLD>
k:bill dated	b3??;Y^
k:bill day	X4aPSC2
k:bill debit	pHVD.LM
k:bill deliver	PCQF]@E
k:bill ends	>:F0qNJ
k:bill form	_=MKQKC
k:bill from	dTT,N6<
k:bill goeson	NHGHbG:
k:bill if	aDM>XD3
k:bill instalment	YARB1VZ
k:bill insurance	^PPPEG6
k:bill money	cC="g0=
k:bill month	JOT?^K<
k:bill must	PF]H?MU
k:bill new	iBIGFJL
k:bill owed	GA9%v<"
k:bill paid	98VQhF;
k:bill pay	MCM,i61
k:bill period	VD8UY>H
k:bill permit	CaVH?B:
k:bill please	aFFCNG=
k:bill premium	F>OEaIF
k:bill price	Z@OF:H[
k:bill received	?DOKaMG
k:bill send	UAU=NMW
k:bill subscri	a9OU:JT
k:bill we	SNDJY@J
k:bill within	ONXGUK?
k:bill year	T:J<POV
k:bill you	]?LJ^F:
k:born	:U?T%Fm
k:born by	:fJ<>AO
k:born can	99GCSaa
k:born dated	JUCT@ET
k:born not	PDL?DAb
k:born permit	MKIC>G_
k:born we	<QH;<>e
k:born you	AA?V9Nj
k:by	LRUG>YT
k:by after	WUg9<==
k:by already	CVVBU@F
k:by amount	VSF,QLP
k:by apply	DKS7,M_
k:by before	ODYV#UM
k:by bill	[>PAVJ;
k:by can	XXHK5;T
k:by cancel	Q8jENM"
k:by closed	BSQ8JaN
k:by contract	W4s?YA3
k:by cut	O:LD<Va
k:by debit	B0T6e<^
k:by deliver	81>EUlE
k:by discount	a3I>BZM
k:by ends	dMR7FDC
k:by form	[O<M+QU
k:by free	OVD45g@
k:by from	PSFZ"bG
k:by goeson	H@cQ1^;
k:by guarantee	=_D;_:P
k:by if	UGaI>=U
k:by instalment	r:D08T1
k:by insurance	]OX=T7<
k:by itself	SEI6ZFW
k:by lateby	IPEZ;aI
k:by leave	V@XC7RW
k:by money	k=59SJE
k:by month	f-aQFR6
k:by must	aPMN2=E
k:by new	DMXS4E_
k:by not	aJPGIND
k:by notice	EHdDL9N
k:by offer	ATJ@E]S
k:by owed	<SO.rP)
k:by paid	bB>'[1L
k:by pay	a%7a5_H
k:by period	YK]DGE5
k:by permit	;E[?hAG
k:by please	S#7GTKc
k:by price	8TGJMVc
k:by received	BAa]D[2
k:by refund	ZYCA6TM
k:by renew	K_[>P1'
k:by rent	aLa=5BG
k:by send	a2DB[6V
k:by starts	c-aJ0QL
k:by subscri	FHaS=>O
k:by tell	JIPP>Ca
k:by thanks	W1J1XYD
k:by unless	q;P-8U<
k:by valid	LFjJ@DL
k:by visit	aLYB4X8
k:by want	ZYa8694
k:by we	OFGL>[Z
k:by week	GLfDDQD
k:by within	LSMa?EC
k:by year	RAh7OHE
k:can	WYH:<J_
k:can after	8XM6LPX
k:can already	X;RV8XF
k:can amount	NQLP6G[
k:can apply	OU8X;XH
k:can before	XND;Z5T
k:can bill	@FPGLLa
k:can by	NUQJE<R
k:can cancel	>/_?I@g
k:can closed	0KhCW[=
k:can contract	QLYI;JR
k:can cut	cSGJML>
k:can day	8,Tc<;d
k:can debit	giIA1C/
k:can dunning	RCPG>Ha
k:can ends	GRUG/GY
k:can form	WKE>XV?
k:can from	4LjY5?S
k:can goeson	Ta?;S;J
k:can guarantee	YKAD>Aa
k:can if	bQU6/:M
k:can itself	H?cM2>W
k:can lateby	J>U>OE[
k:can leave	@5m7ROH
k:can money	X;K^GRC
k:can must	CLK9<]S
k:can new	MaFCQQ:
k:can not	ag7G'?U
k:can owed	CeM?]J/
k:can paid	a9_V:I@
k:can pay	s;5BDBF
k:can permit	_]AMBM>
k:can please	YRLQM;C
k:can premium	aGG88A]
k:can price	eBI?4aG
k:can received	8PL[E]I
k:can refund	@F[ZCMT
k:can renew	%x+7C@T
k:can rent	:PfGCLE
k:can send	IVK.X2U
k:can starts	FCK;>dL
k:can subscri	<PUIaII
k:can tell	?9VXF:c
k:can trial	DhFCFCA
k:can visit	2[]AUAG
k:can we	_[0E?7[
k:can week	8eMC?9G
k:can within	W9OOQFU
k:can year	LHaTK=T
k:can you	UN>0QQ]
k:cancel	A-u8l4J
k:cancel after	99JKUGc
k:cancel already	K]@JZMD
k:cancel apply	::gI_G7
k:cancel before	8Pm77,U
k:cancel bill	-@O@rB6
k:cancel by	""~IO%Q
k:cancel can	ZMV528S
k:cancel confirm	@65AbES
k:cancel contract	XEX>TCG
k:cancel dated	F>TF]LT
k:cancel day	Q*e=TY(
k:cancel ends	C+O7__O
k:cancel free	W68@49j
k:cancel from	YR@Q]<,
k:cancel goeson	C1eD[C2
k:cancel if	VdEFLI7
k:cancel insurance	b=;[;I?
k:cancel lateby	:,tDCBD
k:cancel money	K>YFaA@
k:cancel month	>A?C]Nf
k:cancel must	>FrCOD)
k:cancel new	N^PDOI0
k:cancel not	:]>5FEi
k:cancel notice	SKR?<CT
k:cancel owed	9KTDkJ4
k:cancel please	M?:W[IN
k:cancel premium	P=aUTI:
k:cancel received	?T@GcL8
k:cancel renew	3I|D3G%
k:cancel rent	KXU@NK8
k:cancel send	EaMGZL7
k:cancel subscri	93VEZIW
k:cancel tell	ADmEPD9
k:cancel we	^a9:a61
k:cancel week	M4MLGLa
k:cancel within	ML@I[HU
k:cancel year	O?Ya6H<
k:cancel you	k6P2i=2
k:closed	OJM15__
k:closed after	SaOGPU3
k:closed amount	CN?6J;e
k:closed before	?HGAbEU
k:closed by	N5e9/J]
k:closed can	X;GEAD_
k:closed day	S@[0OAU
k:closed form	L?LKGFb
k:closed from	SJI:4XS
k:closed instalment	<^OFKZ;
k:closed insurance	@DaMEMX
k:closed lateby	a3]LFGI
k:closed money	l,>PF:F
k:closed new	IZa[P@0
k:closed not	f9OD;DP
k:closed pay	DSGGBe>
k:closed please	U:]LGY>
k:closed renew	GWKF>UQ
k:closed we	ANQG9[Y
k:closed year	BV@@RWR
k:closed you	I_M2OIM
k:confirm	":<Et<h
k:confirm by	7WLA7=d
k:confirm dated	7SDN2Eh
k:confirm money	6>H,nSG
k:confirm received	8W;@ZKU
k:confirm tell	G@VLIN_
k:confirm you	":NOtQA
k:contract	Cac<F8R
k:contract after	@_FLUI=
k:contract already	bBDDRKC
k:contract bill	VATC<M[
k:contract by	5WT<U8O
k:contract can	Q-RIAHa
k:contract cancel	kGBSM@/
k:contract closed	GSbLDJG
k:contract dated	6Wf79GD
k:contract day	XVSG?IG
k:contract dunning	AJjMJM8
k:contract ends	>Kj9[A?
k:contract form	VGEBL>a
k:contract goeson	H;bDPDN
k:contract if	ZC[B0DV
k:contract insurance	FYYJAI>
k:contract itself	?[UDLHE
k:contract lateby	6Q^CPFT
k:contract leave	I]ABZF6
k:contract money	BkXE945
k:contract month	EMiJPJ2
k:contract new	3ebF8I-
k:contract not	,c2?[Af
k:contract pay	bJ8_B4'
k:contract period	JaYL=K7
k:contract please	Ff4DYF1
k:contract price	bTWE?</
k:contract renew	I>iG&>U
k:contract rent	,qG>9GG
k:contract send	c9B]6G;
k:contract starts	1e%B5Ev
k:contract subscri	>a@MFLZ
k:contract tell	,QdGJGO
k:contract we	MRaJ[D'
k:contract within	aT>LULH
k:contract year	PWUI<ML
k:contract you	IaF<_D@
k:cut	k679PRX
k:cut by	L4WB^?G
k:cut can	aQPK@J?
k:cut day	f=O9P?E
k:cut ends	N@CDD^I
k:cut from	SOSH8DX
k:cut if	^L=DUGL
k:cut money	aEKEUG4
k:cut month	8Gc_AMB
k:cut not	g>6FPEQ
k:cut owed	fCBZ:J=
k:cut pay	V>GKBXR
k:cut we	e6@HCOU
k:cut year	H?WYYC;
k:cut you	[F.C>Tb
k:dated	IUCGY?]
k:dated after	TgKA7D>
k:dated already	ITTJ?KW
k:dated amount	PCAOa?I
k:dated apply	>VEB9ZV
k:dated before	:IGDB>i
k:dated bill	E2LG]D[
k:dated born	7[EI9J_
k:dated by	XW9,R6G
k:dated can	8JJ2OQe
k:dated cancel	J;UFXVR
k:dated closed	]CLI@IR
k:dated day	IRQO:KZ
k:dated ends	M~A46M0
k:dated form	^M]M:NK
k:dated from	>BSa?XR
k:dated if	SVHa.HI
k:dated instalment	JI>LIZT
k:dated insurance	?RFOMIa
k:dated lateby	^JaI*CL
k:dated money	IQ?/f6R
k:dated month	R3gCNG;
k:dated new	Xg1>J<4
k:dated not	RJ>Bf@F
k:dated notice	@1D6KFo
k:dated owed	~4?I@@*
k:dated paid	GDKQaJ9
k:dated pay	a6CQQAG
k:dated permit	F6ZGIHj
k:dated please	WXGB?BQ
k:dated premium	Lb?NA=I
k:dated price	F[DH<GS
k:dated received	P9F;aHF
k:dated refund	;<FLG?f
k:dated renew	8fXRAM/
k:dated rent	BO:=XH_
k:dated send	a:@NFBZ
k:dated subscri	RJNP@E[
k:dated thanks	T<RAWLE
k:dated valid	GsJKBD0
k:dated visit	^LZU2A@
k:dated want	Y]L?BEB
k:dated we	+=RRTCp
k:dated week	;ALXU?a
k:dated year	UPR8JET
k:dated you	DKM[bL8
k:day	PVOG?QW
k:day after	^Q@:M:Z
k:day already	e.X>>HK
k:day amount	rBBL2@?
k:day apply	S9SCXEJ
k:day before	@AqHHEA
k:day bill	RWG@OHQ
k:day by	O@VaEJE
k:day can	9FJSW?a
k:day cancel	THTBWA8
k:day closed	U=CTLXL
k:day contract	SHaLEMF
k:day cut	^BPHQC>
k:day dated	OXOE;BQ
k:day debit	PJEB37e
k:day dunning	aBGE?IZ
k:day ends	LM?<L_D
k:day free	<API]PK
k:day from	aOJR>aC
k:day goeson	4FOFBT_
k:day guarantee	]LAF<ZH
k:day if	TKY?3JW
k:day insurance	PU<@SEO
k:day lateby	Ea);M7c
k:day leave	^K>BDEZ
k:day money	MNFY;^6
k:day month	PS>ZY<H
k:day must	;]SGRER
k:day not	HOXL)cM
k:day notice	Q<LTHIb
k:day owed	^CL>4BW
k:day pay	sBR=B?7
k:day please	IUQY:FM
k:day premium	b>aG?A:
k:day price	VJP>RV7
k:day received	ZW4ASLP
k:day renew	IJgG<A4
k:day rent	L[KGVK?
k:day send	O<OXGRS
k:day starts	H=WJ@SZ
k:day subscri	O[IB:GZ
k:day thanks	YSVH>N=
k:day unless	J;ZMVX?
k:day visit	=aICUUE
k:day want	:aFJFJV
k:day week	MaE?U@D
k:day within	BJaIDLO
k:day year	RJcOBH3
k:day you	CcMQJ=K
k:debit	LYN6fDD
k:debit after	^VR=OE3
k:debit amount	JM@0OU_
k:debit apply	?XA@=XW
k:debit before	<OLRIc;
k:debit bill	aL=HRI@
k:debit by	DH1W>aX
k:debit can	3VOIe:J
k:debit cancel	dGL4E6N
k:debit cut	KTPGM]6
k:debit dated	p/=2;>e
k:debit day	6[^@8UL
k:debit deliver	U@L]6C[
k:debit ends	D^U2NKB
k:debit free	Za=D=7N
k:debit from	MZK1j=?
k:debit goeson	QEFL>Lc
k:debit if	:EnOE4S
k:debit instalment	WFPZ;JC
k:debit insurance	SJ[XCK9
k:debit itself	a7R>THA
k:debit lateby	FYPEaH0
k:debit leave	MdBSO7-
k:debit money	TVa(X=>
k:debit month	UE]?N@;
k:debit must	=WQ:8a8
k:debit new	RJ^:WB3
k:debit not	JaH:]FB
k:debit notice	a<EGREG
k:debit owed	B;ET^;T
k:debit paid	TS<PZD5
k:debit pay	J6D'iUP
k:debit please	h>E99?]
k:debit premium	=UMJTXE
k:debit price	QGVD@Ja
k:debit refund	cLTI?ND
k:debit renew	6PIJ9Gd
k:debit send	g%M0CGa
k:debit subscri	:aVHRAK
k:debit tell	c%hN.JS
k:debit thanks	@9>WNGe
k:debit valid	Cv3C<)B
k:debit we	^=[QOK2
k:debit week	QbBB?D>
k:debit year	WT[8M=C
k:debit you	?JSBq;C
k:deliver	D9?ZAkI
k:deliver amount	dHH?F8U
k:deliver bill	N]OAK@L
k:deliver by	;Q>]U]9
k:deliver day	hX=J9LE
k:deliver ends	HNG?EaA
k:deliver from	AKORE^>
k:deliver money	YBK4Na/
k:deliver new	cBOD>HE
k:deliver not	GTQ@Q^7
k:deliver owed	L;W[6XK
k:deliver pay	a>F[6S5
k:deliver please	<;E^3@^
k:deliver we	I;V^JZ1
k:deliver you	I6:bJU[
k:discount	9@8@JtT
k:discount by	LOM>YU8
k:discount debit	BUE@[W?
k:discount money	>>7/WjB
k:discount not	[O:C<XU
k:discount pay	hEJ>7?@
k:discount week	7@YLUa:
k:discount you	.UJW;V^
k:dunning	j>FGZ>D
k:dunning by	YSjE6G+
k:dunning can	iHN?8@J
k:dunning contract	B>GFVNb
k:dunning debit	YFD?WKK
k:dunning if	]@=HJKZ
k:dunning insurance	gM<HNG;
k:dunning money	_5ZMS<+
k:dunning new	;YFGSFR
k:dunning not	ZQIEN<M
k:dunning notice	K8C<0aa
k:dunning owed	bGDX@M?
k:dunning pay	RLKZNK9
k:dunning price	P@CBcG6
k:dunning tell	J<?G_A[
k:dunning we	NG4KdBL
k:ends	MvQ9GO6
k:ends after	IVo@/?'
k:ends already	CMPAJBa
k:ends amount	I>5IkGC
k:ends before	JIUQN;U
k:ends bill	M<[LXJE
k:ends by	6bUOJ+S
k:ends can	KbJC?KG
k:ends contract	4Rn<1>8
k:ends dated	=j==TO<
k:ends day	LhMVEA'
k:ends debit	cSU5M8.
k:ends deliver	QCFGYX?
k:ends free	<XTKCAW
k:ends from	]QO2OKD
k:ends goeson	RR^<J7H
k:ends if	]<fGKP,
k:ends instalment	QW>>OIW
k:ends insurance	R_PDMS2
k:ends itself	5]Y<9aH
k:ends leave	gN==<I<
k:ends money	iCBa2IE
k:ends month	gWBMD@6
k:ends must	>RT?B?_
k:ends new	X&bJTBY
k:ends not	DjGJQ=>
k:ends notice	H4iMDMO
k:ends owed	WP:Z:=[
k:ends paid	=7?ShAC
k:ends pay	P<@PaC;
k:ends permit	JYTI;FP
k:ends please	_i/4::E
k:ends premium	MU]K@I>
k:ends price	0aZL[HA
k:ends received	+?I^aBC
k:ends renew	DaZ:&8K
k:ends rent	JaC?8Fb
k:ends send	O5aBAJ]
k:ends starts	?2^VCaT
k:ends subscri	9UdKEL>
k:ends tell	GIk9RW%
k:ends thanks	cMC:D?6
k:ends valid	<aFF>MQ
k:ends visit	[O]AFP8
k:ends want	_X3IFGT
k:ends week	P<L9^UN
k:ends year	4YgGCRD
k:ends you	PLP%f;S
k:form	AHDD>Zl
k:form already	HWCb;M@
k:form before	26AOP^X
k:form by	"4QP%ay
k:form ends	CDGEDd@
k:form from	ES5R7Nc
k:form if	XJVY:@E
k:form insurance	?TEUaKH
k:form lateby	EDBDYa@
k:form money	tLC"BN1
k:form month	;ZLZKFK
k:form must	AETD@Eb
k:form new	1dG;PE_
k:form not	IC;NEYa
k:form owed	T7SFJ>Y
k:form pay	RIH=Y?W
k:form premium	j>=HBE>
k:form rent	[S[B=>A
k:form send	:P:5>:p
k:form tell	7bIJEMI
k:form valid	N7VFKaJ
k:form we	YXVI3?K
k:form within	a=OAHGP
k:form year	a2OVG?P
k:form you	=SWJRLN
k:free	0D@40{Z
k:free before	DaHHAY2
k:free by	8)41I]k
k:free can	WTKJIW@
k:free cancel	7494A-r
k:free day	?IPJFP[
k:free debit	@>VZ@3a
k:free ends	79a]:]J
k:free from	XXW96CL
k:free if	I;J>EcO
k:free money	]/TJTa,
k:free month	@[U<7LH
k:free not	0j372UY
k:free renew	9Z>JCFZ
k:free subscri	WNb;;H7
k:free tell	>R>CCgB
k:free trial	9Sd@=J9
k:free visit	OVBHAa<
k:free we	?;aE>cN
k:free year	aEHLJHL
k:free you	M_29LNN
k:from	FV?CGTe
k:from after	UW=@I?N
k:from already	USN3V@B
k:from amount	[DG3aC@
k:from apply	[EF:?a?
k:from before	A4b5f<C
k:from bill	aEYCND3
k:from by	?aCD)Na
k:from can	?Cfa+UO
k:from closed	9NOJ9=i
k:from contract	Q2IG6Bl
k:from cut	=TKJ]BO
k:from day	aSC6:TM
k:from debit	bFA8)aV
k:from deliver	^?QEZV9
k:from ends	5iKK,OM
k:from form	PXMB@ES
k:from free	O4BEdUI
k:from goeson	OUN@M<X
k:from if	ZD>SF6a
k:from instalment	=UX@aA8
k:from insurance	@TRSMGQ
k:from lateby	NSCOB0a
k:from leave	RU?ZCTA
k:from money	=.QFTx@
k:from month	PaAI.RV
k:from must	6UaD=Ca
k:from new	6RMKHU[
k:from not	BdVW"DI
k:from owed	<<O]DCe
k:from paid	NXAY@EO
k:from pay	9FITU1b
k:from period	aNWIIK8
k:from permit	QaJH>U>
k:from please	L9U<E>i
k:from premium	SEN>VDU
k:from price	C7RWEOW
k:from received	g;;WOF;
k:from renew	8VAI[@O
k:from rent	CWM<NCY
k:from subscri	=:fBORW
k:from tell	ZBN.DaM
k:from thanks	RYXYAM9
k:from valid	G[La36B
k:from visit	L9LC>>d
k:from want	RYW:T=A
k:from we	KI6TJNa
k:from week	M<CLGZa
k:from year	/E^4?Gj
k:from you	LQRB[@R
k:goeson	4Vu5PMB
k:goeson after	OdBDQC;
k:goeson amount	jEW8<JC
k:goeson before	G7u@]=%
k:goeson bill	[MBB[E4
k:goeson by	<[WQNL;
k:goeson can	bc3JLH5
k:goeson cancel	O6TJZG:
k:goeson closed	>S?G=S]
k:goeson contract	JT_H?L:
k:goeson debit	F<OD[WL
k:goeson dunning	dHJJ?NM
k:goeson ends	SFaT9QK
k:goeson from	RaI=9>S
k:goeson if	/PaAKXP
k:goeson insurance	>eDEME>
k:goeson itself	UGPI=JY
k:goeson lateby	OT>EaAL
k:goeson leave	XR<KZH@
k:goeson money	AJd-SDU
k:goeson month	GQu;B@"
k:goeson new	3DlQ0AM
k:goeson not	FSS=_Q<
k:goeson owed	fL@MANE
k:goeson period	GCkGCF;
k:goeson please	:RWMKJZ
k:goeson premium	B=aL[M;
k:goeson received	G;^@]C?
k:goeson rent	T9QL^NC
k:goeson send	;ZWDCU@
k:goeson tell	MUZCP?C
k:goeson want	5YUTAE-
k:goeson we	ZTVE/>M
k:goeson within	S_FQ@KE
k:goeson year	QGj9L<5
k:goeson you	<HkABQH
k:guarantee	5eB@jBA
k:guarantee by	0Dr+i8G
k:guarantee cut	aGGKNLH
k:guarantee dated	K@LUXNR
k:guarantee ends	6VD?[AY
k:guarantee insurance	caLM>L9
k:guarantee money	=W>a0Ja
k:guarantee month	VJJQT@E
k:guarantee not	QOQS[W%
k:guarantee permit	IdGLDG9
k:guarantee year	VJ?W;M[
k:guarantee you	Ao42ATT
k:if after	VJBS;IY
k:if already	^OLC<CW
k:if amount	r3AT>H8
k:if apply	WOGIOZ:
k:if before	e?4AE^>
k:if bill	gAWD2H:
k:if by	a:KZ;0V
k:if can	bZA3E<M
k:if cancel	c]7HSG2
k:if closed	h@=W;MG
k:if contract	@SfKEM:
k:if cut	G?OIZJT
k:if day	?TTZREI
k:if debit	K<L2eAK
k:if deliver	>a=a=IR
k:if discount	;KQFYKY
k:if ends	YZ><P>S
k:if form	;aFCWFV
k:if goeson	?YQCQEN
k:if instalment	aKMMINH
k:if itself	I;cMHNH
k:if lateby	8SeOL?G
k:if leave	NUR?>DW
k:if money	q?TAE;%
k:if month	c=QSFHC
k:if new	@aYKTHB
k:if not	WDcP%VH
k:if owed	O6ZQYG7
k:if paid	w7;M'N1
k:if pay	m&GF;@U
k:if please	^GNI?HR
k:if premium	hQ9B6JP
k:if price	J>cWBHD
k:if received	][F.BAR
k:if refund	J:c?aF@
k:if renew	C=e@QCR
k:if rent	FGVXYJ>
k:if send	2gDLM^1
k:if subscri	;9nG<LB
k:if tell	PSI0L=]
k:if visit	N7Rg6S3
k:if want	JkAK:CO
k:if we	UH^8GGO
k:if week	S=bAPDF
k:if within	aSUJ>H=
k:if year	OYaGSE)
k:instalment	mIKRLD.
k:instalment amount	R0LPOaB
k:instalment apply	JRbD@FC
k:instalment bill	WQGC[D:
k:instalment by	lEJ;0BD
k:instalment can	[RSHVF2
k:instalment contract	a<U8WJ;
k:instalment dated	EYU7FEP
k:instalment debit	@aJ;RDV
k:instalment ends	[DJ;LXF
k:instalment from	;Q]JOOP
k:instalment if	A3aYKQN
k:instalment insurance	MRG5TFZ
k:instalment money	s5JR@E3
k:instalment month	LaU>5BS
k:instalment new	h8OM:H7
k:instalment not	c<FSJQH
k:instalment notice	g>IV@G4
k:instalment owed	W5L.dG(
k:instalment pay	d0OOGA?
k:instalment premium	Z<HDVXA
k:instalment tell	=P>ZcD6
k:instalment we	WTO3E]?
k:instalment year	J[J<LNO
k:instalment you	a]XJB56
k:insurance	KcUMJA?
k:insurance after	Dm>C7D3
k:insurance already	bE?KAWG
k:insurance amount	>aOWZC)
k:insurance before	>OWA7d0
k:insurance by	I)iG_AI
k:insurance can	LaTK6HK
k:insurance cancel	cIX;R;"
k:insurance contract	LN]EUJ3
k:insurance dated	J_F6HEO
k:insurance debit	YV<CJTG
k:insurance ends	[B]GU;A
k:insurance form	YQJTGG>
k:insurance from	@tE9+;K
k:insurance goeson	9RX@W<S
k:insurance if	k;T3LI3
k:insurance instalment	H2AUWHX
k:insurance itself	JW;FRLY
k:insurance lateby	Of?KGGC
k:insurance leave	[h>9OB%
k:insurance money	CXU[H1J
k:insurance month	X;fB5E:
k:insurance new	^UO83EU
k:insurance not	EVJ:fI=
k:insurance notice	E>S>[F]
k:insurance owed	FOB=aLN
k:insurance paid	K3CQ]FV
k:insurance pay	_.MRJZ3
k:insurance period	ErP48D.
k:insurance please	X@TETMG
k:insurance premium	gJS4HM*
k:insurance price	^N>CUGO
k:insurance received	VRJPVI9
k:insurance renew	TEk-55O
k:insurance rent	<]VGGML
k:insurance send	9@^GdMD
k:insurance starts	@lLMG?1
k:insurance subscri	:WCBLB_
k:insurance tell	LVBWSV0
k:insurance visit	cIWHDL6
k:insurance year	bEM:O>V
k:insurance you	OTGX:RN
k:itself	CPn3YC?
k:itself after	;>[BaKA
k:itself amount	ETUEaL8
k:itself before	GaRHOH9
k:itself by	ION[8[<
k:itself can	UNGIZJ<
k:itself cancel	IRPF:LX
k:itself debit	]7B:ZDO
k:itself ends	:_KHDIV
k:itself goeson	H7VFOGZ
k:itself if	;WaZEF%
k:itself insurance	a<GDXJD
k:itself lateby	X6a:VD7
k:itself money	@AdPaA*
k:itself month	FNkK?LC
k:itself new	6LgKBKA
k:itself not	fK3AVAR
k:itself owed	BAJGfJA
k:itself period	DCjMJO?
k:itself renew	:Te8NAE
k:itself we	JXH<I=X
k:itself year	N#oFDIU
k:itself you	<DMHZI_
k:lateby	XQa@CJJ
k:lateby after	QFQ8WRK
k:lateby amount	dD@<6DX
k:lateby bill	YG6AVHY
k:lateby by	^YOG?'H
k:lateby cancel	2Mx4&J"
k:lateby closed	XWMH8KQ
k:lateby contract	S^DC:KB
k:lateby dated	mFH/12O
k:lateby day	7IWVPcD
k:lateby debit	ac0BVF>
k:lateby from	6QS?dM@
k:lateby goeson	K<TH?Ca
k:lateby instalment	YME3_A4
k:lateby insurance	S;RG>M_
k:lateby leave	?5cGDJS
k:lateby money	e1O<L0T
k:lateby month	KGOKbGD
k:lateby new	9Ze;XDE
k:lateby not	_BT;E-[
k:lateby owed	gAC?aF0
k:lateby paid	55D>g@]
k:lateby pay	qZ*06MN
k:lateby period	?PEJYNZ
k:lateby please	T:EPYDK
k:lateby premium	ba7CIG;
k:lateby received	_QMCIH?
k:lateby renew	TNeF9H5
k:lateby rent	>^A>aK;
k:lateby tell	eDL<^?.
k:lateby thanks	[:EHHHa
k:lateby trial	;_THACH
k:lateby unless	m;J0;U3
k:lateby visit	;fHH>GM
k:lateby we	QSZ@AKO
k:lateby week	J>]@_8I
k:lateby year	UaD6<ET
k:lateby you	QWNa@G?
k:leave	Da_@SD@
k:leave after	9_LCa>*
k:leave amount	MTHZOL:
k:leave before	aNQF=A=
k:leave by	ZWN0<JQ
k:leave can	UHWC;XD
k:leave cancel	T9_K=Y;
k:leave closed	Ja9C>;T
k:leave day	XW;@ZCJ
k:leave debit	>BGJ_GS
k:leave ends	[WGD3TO
k:leave from	<D<4aXV
k:leave if	EJ[:X>S
k:leave insurance	ZNDGXL>
k:leave itself	[^2D7V8
k:leave money	jO35BKB
k:leave must	>VaLXN@
k:leave new	Mp6F:D1
k:leave not	CdO7T9@
k:leave owed	aSGEUM=
k:leave pay	k;C;9?O
k:leave permit	CROJ>I[
k:leave please	8R[C@I_
k:leave renew	<GhK@D>
k:leave rent	_R<aBJ<
k:leave send	C?cHCaB
k:leave starts	<4Gf>DV
k:leave tell	V-s;1X%
k:leave we	<=naJ,E
k:leave year	XAU<9>Y
k:leave you	OjS2RA6
k:money	m7B_VX(
k:money after	ZNN4IV?
k:money amount	b5;KLAb
k:money apply	Oa[?N=0
k:money before	Td?G%]-
k:money bill	Z1A9eM)
k:money by	{36=<i"
k:money can	oL5TKF"
k:money cancel	>*h7Y7G
k:money closed	z'11FFA
k:money contract	Y<_JRF@
k:money cut	J4Ba=b1
k:money dated	a65Ea5C
k:money day	[%WM:6a
k:money debit	L'dNeP)
k:money deliver	T3LLBa+
k:money discount	AN?:_a7
k:money dunning	T6OTaA,
k:money ends	hA??PV"
k:money form	30F/Td[
k:money free	L[>76aC
k:money from	c"HTNd;
k:money goeson	S6DLGaN
k:money guarantee	<PKCc:R
k:money if	c"jX3]0
k:money instalment	fKV6':^
k:money insurance	E=OZ[:P
k:money itself	M9BU[X4
k:money lateby	t6"E>JN
k:money leave	QEXLQS?
k:money month	<iZA5MK
k:money must	~&H7'E"
k:money new	FPYPYK>
k:money not	|47@<FO
k:money notice	L=ZC[GN
k:money offer	8G3R@l3
k:money owed	~3:FJ="
k:money paid	6K:RrBI
k:money pay	f.=eJP4
k:money period	a#DSTN0
k:money permit	F<^3Z^<
k:money please	uD@6T21
k:money premium	Q/@K_JW
k:money price	KMA%Ok<
k:money received	F"BGv"G
k:money refund	/AAvJ6J
k:money renew	STR=78T
k:money rent	S4ShP>/
k:money send	WV?a)^+
k:money starts	^%_DQT0
k:money subscri	pQJ=3HB
k:money tell	["YRXH>
k:money thanks	:GM-o8Q
k:money unless	:EgKYK?
k:money valid	>FB<Dk+
k:money visit	RSJ2_R9
k:money want	wII?(/?
k:money we	s-9YWJ&
k:money week	8JDaSUK
k:money within	Q4WOMHS
k:money year	YbLG=I=
k:money you	a%I}OA%
k:month	E]dJCEH
k:month after	eEWIOD6
k:month already	PRU@OCK
k:month amount	U2U^ABK
k:month before	<'oD_CN
k:month bill	V5Y4aV4
k:month by	XI_9Ia"
k:month can	IJGf>T9
k:month cancel	P.jE<SC
k:month closed	IKaJBJL
k:month contract	IUc;2OO
k:month dated	D]MYRL:
k:month day	OJVH>ZD
k:month debit	B>oO@O1
k:month ends	hPaJ847
k:month form	?NHKSJa
k:month free	WC=COaH
k:month from	cP=W=HL
k:month goeson	JBlBND9
k:month guarantee	^^L@=H9
k:month if	YEsA<G,
k:month instalment	AJb@9]Q
k:month insurance	BZ^EAG?
k:month itself	GJiF>HB
k:month leave	@eX@H=4
k:month money	MSaV@?>
k:month new	>CfWKBK
k:month notice	FZH<R>X
k:month owed	F.K/gK^
k:month paid	NJBa@KR
k:month pay	RWGW@FF
k:month period	;SfLDMD
k:month please	^ZLO7?<
k:month premium	MUa/%NS
k:month price	J[A<<aR
k:month refund	@MLO@ZW
k:month renew	CDJFPHb
k:month rent	;k[BAF8
k:month send	YY@U?H=
k:month starts	QVN6EQV
k:month subscri	1]GB[FZ
k:month unless	:EkHOF=
k:month valid	Xa=G@G=
k:month visit	aHPF>AU
k:month want	5[UGDX;
k:month we	R@NWITL
k:month week	O<D_AKU
k:month year	EIf?WN?
k:must	aMY9HTH
k:must amount	m;XD5C<
k:must apply	HlCEHI;
k:must before	aZF6W1;
k:must bill	YUR@7JO
k:must by	^YQ,9AL
k:must cancel	KN[L?LP
k:must day	HHdINV:
k:must ends	@aJ?=_0
k:must form	0I_Y1=_
k:must from	K?XC>Bc
k:must if	GUKRQ<R
k:must insurance	/^G@VaP
k:must lateby	lKT57>I
k:must leave	daO>=N6
k:must money	}9+"'WB
k:must month	IBl;@=L
k:must new	?Oa?KAQ
k:must not	-L;NpHT
k:must paid	{>T<8F>
k:must pay	o(6U<X7
k:must please	Q];^C=@
k:must received	IBZV9[7
k:must refund	l;5Q2Y-
k:must renew	=l4JDGL
k:must send	R6^OSCP
k:must tell	.CgYQ2X
k:must unless	>=YWAJa
k:must visit	N^LA9EN
k:must we	f8b<9EO
k:must within	a9aJSL5
k:must year	^a[509?
k:new	@W[:BO_
k:new after	K?.4+6q
k:new already	;LWMNMY
k:new amount	M:9VUBW
k:new before	8SQPA_H
k:new bill	JJaJZ>?
k:new by	>LM.TRa
k:new can	>_?5RNP
k:new closed	AKbDIMS
k:new contract	:q6LFRR
k:new debit	CVT>DJZ
k:new deliver	OaSH;A7
k:new ends	IAF:cHU
k:new form	6SY[@JL
k:new free	8YLF>RS
k:new from	<bJZSS1
k:new goeson	RK^J<SM
k:new guarantee	<VYJZH>
k:new if	Q[P5P7J
k:new instalment	^+Pj<:*
k:new insurance	:VP=RSS
k:new lateby	^b?0.0M
k:new leave	c8L=5Ga
k:new money	R8a2AaX
k:new month	;cOEC7X
k:new not	SGa;Pa+
k:new owed	"aBP"2f
k:new pay	d3>g:N0
k:new period	SFc7CCL
k:new permit	=gW8B98
k:new please	Q/YSSAU
k:new premium	K1mKUD0
k:new price	O<c<TKF
k:new renew	WNRBTI5
k:new starts	H7[:aUP
k:new subscri	BVT:QWH
k:new tell	@d7I[KK
k:new thanks	bBOGWB7
k:new trial	Ca<A<=L
k:new visit	@Fa=K>d
k:new want	6VNII_D
k:new we	+BVALPo
k:new year	OEr7>]0
k:new you	SIY2KG[
k:not after	UfC=<X4
k:not already	TZLU>W:
k:not amount	VBECl20
k:not apply	2SUXR;Y
k:not before	FHWO73c
k:not bill	HR8UREa
k:not born	MVE?@>a
k:not by	cMg<(CH
k:not can	X1FID6m
k:not cancel	?So<79J
k:not closed	?d3:&hU
k:not contract	S_NHUO%
k:not cut	[2HN_@D
k:not dated	LJ<DLCb
k:not day	SS];97V
k:not debit	VNA;GO[
k:not deliver	SF>08eP
k:not discount	FQ=FR]Q
k:not dunning	D-I3e<c
k:not ends	McDA"5_
k:not form	J7nR3?a
k:not free	PEJ87VY
k:not from	9ESTO?d
k:not goeson	KkF@YA7
k:not if	Oo1UNJC
k:not insurance	ga;===D
k:not itself	@~.?>R3
k:not lateby	PTSCJ5R
k:not leave	A_UQVH%
k:not money	Y<AYJa6
k:not month	a@k@G?B
k:not must	":<cr>X
k:not new	F[WN?HI
k:not notice	ONV:BDX
k:not offer	5hDF?^@
k:not owed	dD;/[N9
k:not paid	~.1?"7;
k:not pay	T6/IxN;
k:not permit	CYS9B>V
k:not please	;Z^MY7H
k:not premium	_C.UW?K
k:not price	T>Z:@[R
k:not received	[9FTNJR
k:not refund	KZ_-[I6
k:not renew	>q27b??
k:not rent	:VZS8EX
k:not send	<SHNXPR
k:not starts	dVH5+AU
k:not subscri	2aa9P><
k:not tell	VGaI%JZ
k:not thanks	?La?BAT
k:not unless	P=^M4WK
k:not valid	5k:N2_6
k:not visit	>MJ3G^[
k:not want	D&~IPE:
k:not we	n@UK5IE
k:not week	OZFCY;M
k:not within	OBBQ9Ya
k:not year	WW:;XTK
k:not you	@VUTUKC
k:notice	Q?k>J>V
k:notice amount	[MM8VMC
k:notice apply	_2B>OPT
k:notice before	V*[G=F_
k:notice by	6CrDZ9<
k:notice can	L_Z<6?M
k:notice cancel	KX>>cK3
k:notice dated	W=>CJEb
k:notice day	<7kAVE@
k:notice ends	7C^EX?P
k:notice from	>HTD6X_
k:notice if	Y[XH9I-
k:notice instalment	QZRLGN@
k:notice insurance	aJGCBKS
k:notice lateby	M/VaGEX
k:notice leave	Ha4HGLX
k:notice money	hRPHB=4
k:notice month	GGb=7@V
k:notice must	3RgHFJ6
k:notice not	PCKYK<Y
k:notice owed	P7_?aG/
k:notice pay	^7EL6@a
k:notice period	HOWa<I5
k:notice rent	Z-a>7Ka
k:notice tell	_3Q4YUD
k:notice we	U4ZOBMZ
k:notice week	B2KHSJe
k:notice you	Ca8:aUI
k:offer	(55@=~;
k:offer by	7=MU<e<
k:offer ends	0*V64gZ
k:offer from	>9HHEaa
k:offer money	D?DVNa?
k:offer month	DaK>TA?
k:offer new	RQAMKa>
k:offer not	:X@BCg;
k:offer valid	A1C@Im;
k:offer we	N3=MUaW
k:offer year	GNOE>aF
k:offer you	LQO3DQZ
k:owed	d88=d8b
k:owed after	hEE8EBN
k:owed already	dAK@BHQ
k:owed amount	mMB8@L4
k:owed before	NUaVAB;
k:owed bill	a<A=SG9
k:owed by	YU3>N>O
k:owed can	iZ6)?9J
k:owed cancel	QG;C^I:
k:owed closed	^8HE?BZ
k:owed contract	_OOJJL>
k:owed cut	aGOGUI?
k:owed dated	d<EC_C/
k:owed day	XaU?,NG
k:owed debit	OU=9?Ua
k:owed dunning	bGEFKKA
k:owed ends	L1TOfCG
k:owed free	L:@BMU[
k:owed from	]9?EV5T
k:owed goeson	UIOJYK>
k:owed guarantee	<?VKfC<
k:owed if	_74TS^7
k:owed instalment	i9Y4PG6
k:owed insurance	X9@BZHT
k:owed lateby	QREQaF5
k:owed leave	BcQOKJ=
k:owed money	{:7JK<7
k:owed month	A?]7aKN
k:owed must	YNESUG:
k:owed new	W&a2nN5
k:owed not	dKB>B;W
k:owed notice	iHKCKE?
k:owed paid	-<IHwDC
k:owed pay	e397XV"
k:owed permit	>aPLVMI
k:owed please	e8?.P<O
k:owed premium	?FE;aRV
k:owed price	CYZ8F;[
k:owed received	U=CTQ@4
k:owed refund	E8@fE?D
k:owed renew	B^=8Y=M
k:owed rent	^5VO7IR
k:owed send	<3Q/gBW
k:owed starts	e5E4Y6L
k:owed subscri	OAT>aJ<
k:owed tell	S0KTP6R
k:owed thanks	KGLBdJ1
k:owed we	[N8>eH5
k:owed week	Q4dB4G]
k:owed within	<JH2[f;
k:owed year	FXL_SA<
k:owed you	I,FjV2R
k:paid	L<6X~1>
k:paid after	c9@QD>G
k:paid before	T07ZDOG
k:paid by	]@@Da;;
k:paid dated	.aPO^GA
k:paid day	WVO=SH7
k:paid debit	.9M:xD7
k:paid ends	@9VeVD9
k:paid from	[:ASZAC
k:paid if	QIM3cAM
k:paid instalment	M@HC[IR
k:paid insurance	E;FGXNd
k:paid lateby	MQGSQ9R
k:paid leave	K9E^EFW
k:paid money	S0:JZCY
k:paid month	i5DULF=
k:paid new	OHKbNC9
k:paid not	PS9;k86
k:paid owed	Z4>RNEI
k:paid pay	:4BAw;B
k:paid please	PRF0LBX
k:paid premium	OA=aTED
k:paid price	iHKIMJ9
k:paid refund	BHNaFLK
k:paid subscri	=[aQH<5
k:paid tell	aC?D6J[
k:paid thanks	:QD.nDK
k:paid we	VC0bSP2
k:paid within	MDUQ9Ca
k:paid you	LF9mX3=
k:pay	n23j^N0
k:pay after	HJ1^W:L
k:pay already	iEL:-DY
k:pay amount	H28XhV;
k:pay apply	RNHVW@5
k:pay before	oA-?H]"
k:pay bill	V7CTRBN
k:pay by	~::AHQ"
k:pay can	y0IZ==%
k:pay cancel	8BdCa;=
k:pay closed	pCADAH6
k:pay contract	bLJHQG3
k:pay cut	a=QESJ?
k:pay dated	:+:uA<V
k:pay day	w)EQ"OI
k:pay debit	WMT7U=F
k:pay dunning	n@C2LB5
k:pay ends	JXGfC-%
k:pay form	aBSNO>B
k:pay goeson	WY==LUS
k:pay guarantee	Q;HXUJA
k:pay if	T@BSZBM
k:pay instalment	wLMH9>)
k:pay insurance	2F:Q[cY
k:pay itself	I>BBZA_
k:pay lateby	jD6C?TM
k:pay leave	TDPQ]=4
k:pay money	o?2MTD?
k:pay month	C<>aC^N
k:pay must	p8DMP>:
k:pay new	XBGWY9=
k:pay not	ZA/BP^N
k:pay notice	PEVX7NU
k:pay owed	a?BOUS"
k:pay paid	4Q@f4FX
k:pay period	5HLqHL+
k:pay permit	<:LEbHW
k:pay please	t1AM<>@
k:pay premium	KO7LEk+
k:pay price	D^E=0UV
k:pay received	;BL9r;?
k:pay refund	YIIU6JC
k:pay renew	U7DNV[?
k:pay rent	a66?VG^
k:pay send	R9<[aF7
k:pay starts	Q4ERa9Q
k:pay subscri	b7ULK<7
k:pay tell	N/MSEM^
k:pay thanks	FAG9dIP
k:pay unless	aGEFPDB
k:pay visit	@FJP_EI
k:pay we	i.<ISJD
k:pay week	R<L^;SB
k:pay within	q6PJ0CP
k:pay year	XHY>GMU
k:pay you	S@(u;LT
k:period	MO^TG=G
k:period after	@JaJVM@
k:period already	S@>bGF7
k:period amount	hH7NM=7
k:period bill	>EP@cJU
k:period by	QRDTJ;N
k:period dated	T:UX3JY
k:period day	cXEBBIA
k:period ends	Q6uJ8C1
k:period from	_dS45A7
k:period if	U/aA4EW
k:period insurance	LtFC+H2
k:period lateby	Y9SFBHU
k:period leave	S8eGILA
k:period money	S?,TV.U
k:period month	=ElUNI-
k:period new	YPXHHH>
k:period owed	l=O=AF:
k:period pay	Z^AZ=D)
k:period premium	DPQ5a@V
k:period price	MSPQYM9
k:period renew	ASUI@Z:
k:period rent	]7UV@E;
k:period tell	i;GJFKA
k:period we	O>UUFa?
k:period year	E=YaNLE
k:period you	LN^@RNL
k:permit	3~M7E:L
k:permit after	GgGFFG9
k:permit apply	DEJDCEb
k:permit before	7JUDVIZ
k:permit by	]hIT#.1
k:permit can	Mm?JEG2
k:permit cancel	q46a0B5
k:permit closed	=HaK@GX
k:permit dated	DMSAM?^
k:permit day	4bXB<AN
k:permit debit	KaYBSC1
k:permit ends	JqK?<F,
k:permit form	@GQU9?a
k:permit from	IX;3.:a
k:permit goeson	FMcGLIE
k:permit if	=UQCL_@
k:permit insurance	3U>92=e
k:permit lateby	Bc[DY?.
k:permit money	<BHW]2T
k:permit must	ZF^=BW0
k:permit new	LJHF@I_
k:permit not	9lG;BIN
k:permit notice	VhOIDK2
k:permit owed	0n=FPC@
k:permit paid	9SCBaHW
k:permit pay	Y:A=JVY
k:permit period	;S=7I?e
k:permit please	a_CJBE9
k:permit premium	a:>/c9+
k:permit renew	a1DBSUY
k:permit starts	C^IMaI4
k:permit subscri	8XGa6JO
k:permit tell	6K_F<aW
k:permit trial	I]@E>;N
k:permit valid	8lAAW0<
k:permit we	5McaDW<
k:permit week	aOEIOK>
k:permit year	ONZ1Y=L
k:permit you	XXR<J;O
k:please	fLB;F>a
k:please after	NCI?cAC
k:please amount	T<UD^K9
k:please apply	9sEG@E-
k:please before	jWL0-3I
k:please by	a=MA",o
k:please confirm	:XKZCGW
k:please debit	KWKJ?EV
k:please dunning	a^@KFK<
k:please form	7XD[1=a
k:please from	>9aHHGa
k:please goeson	a?SKBFa
k:please if	J9aU=KZ
k:please insurance	Z]FB:JI
k:please lateby	XTSB3FR
k:please leave	[:99TCb
k:please money	dB<QBCH
k:please month	OQ[LEL@
k:please new	MgPR7F+
k:please not	<CTRp4H
k:please owed	?JNGfM>
k:please pay	~H:"@A*
k:please send	S>NO7KZ
k:please tell	,IICWMh
k:please visit	a^C><C9
k:please we	S[OTJ8;
k:please week	]QU<9?G
k:please within	cTWR1B/
k:please year	>RLZ^B>
k:please you	MBS=GZZ
k:premium	n8EBYT6
k:premium after	N>HE[Z@
k:premium already	:VCD;[Z
k:premium apply	DWUNHY@
k:premium before	P@KV?];
k:premium bill	k=E:LC?
k:premium by	B[HSGa9
k:premium can	Z?EIHLW
k:premium day	QSN<5Da
k:premium debit	[9[=^P6
k:premium ends	dO4;H;K
k:premium from	F@eI#@a
k:premium if	V>P0USO
k:premium insurance	a8CCaD1
k:premium lateby	a[6=VA/
k:premium money	i?OCLJ9
k:premium month	H^EJTX=
k:premium must	_8K6VV1
k:premium new	FQjU7H3
k:premium not	m=0'URK
k:premium notice	f?IKAKD
k:premium owed	T2JVb;"
k:premium paid	MR:Rb;3
k:premium pay	_?LGWN>
k:premium period	aTE<[;%
k:premium please	eDYA:J7
k:premium received	a6ABHF[
k:premium refund	L=CUa=0
k:premium subscri	MDDNeK5
k:premium tell	XKUCNZ8
k:premium we	N,QTVNP
k:premium year	I:_SNAP
k:premium you	I8SRWLS
k:price	GLS06k[
k:price after	OZHC<[5
k:price amount	rD>?6AN
k:price by	FGS5;p1
k:price cancel	]FFK>JX
k:price contract	I7^IPEM
k:price ends	?;SE@_S
k:price from	EaZY4E@
k:price guarantee	;SlJI@0
k:price if	aRD=:NR
k:price money	TIW4</i
k:price month	DZOEOS=
k:price new	EaSK=S9
k:price not	9PEGQVZ
k:price offer	D=HHTaA
k:price owed	_@KDRIH
k:price paid	YBLZ>EN
k:price pay	MSVOIR?
k:price please	RREFaE:
k:price premium	VSWIII>
k:price tell	[]8A@IZ
k:price we	F@aU@aD
k:price year	FT[G>TG
k:price you	HJX/KOa
k:received	<8<R~?G
k:received after	ZDE7JYP
k:received amount	;[@OeF4
k:received before	K0RK[TO
k:received bill	LDZHZL@
k:received by	UD@QQDO
k:received cancel	a@>WAIM
k:received contract	_ADL<O_
k:received dated	U@aD=MZ
k:received day	[W,>4Ta
k:received debit	2A^9e>[
k:received form	C7E:WBg
k:received from	;D;JiEK
k:received if	Cj;<SD=
k:received lateby	@=_@P^@
k:received money	P.BaT?G
k:received month	WcVA3I6
k:received must	^@NLALT
k:received new	=WHFPWS
k:received not	]SXOH3:
k:received owed	F>GW]G4
k:received paid	F@KEhF=
k:received pay	OGGNR>[
k:received please	T>CWaH7
k:received premium	UU?9]D8
k:received rent	M:RGFL^
k:received tell	S>R1_AS
k:received thanks	bHJGR6#
k:received we	SAd^IA4
k:received within	eQJ@DJ@
k:received year	FS>PVBV
k:received you	,7B>~GJ
k:refund	"F>~OFA
k:refund amount	K5;mJ=8
k:refund bill	,dE:l7.
k:refund by	LCFq90+
k:refund dated	PFLa>LD
k:refund debit	];CRFb5
k:refund from	GaB[:H>
k:refund if	?VJa<EI
k:refund itself	W:NaDB3
k:refund money	"T3nN;G
k:refund not	<PMFT[V
k:refund notice	8GKbDJW
k:refund owed	TACU@MW
k:refund pay	KA<_N=F
k:refund premium	L@8V4Z^
k:refund received	9NEVX]9
k:refund subscri	06NKL=j
k:refund we	Z:V[K;8
k:refund within	@]YD=MT
k:refund year	GLMdAE7
k:refund you	"EN~D.G
k:renew	5[|3B6S
k:renew after	ClHLDK8
k:renew amount	TA^;O@:
k:renew apply	CX>JBMX
k:renew before	:p?J:V0
k:renew bill	a9UB+Ja
k:renew by	LEd5HKL
k:renew can	3qCBK;D
k:renew cancel	dLM@;LH
k:renew contract	XVc?9C(
k:renew dated	6^H@KIZ
k:renew day	6VYGFGQ
k:renew ends	<VXFKEM
k:renew form	BO6Aa@V
k:renew free	CjJLCK2
k:renew from	,^]?T9;
k:renew goeson	PGeOKO<
k:renew guarantee	IaaL>I:
k:renew if	NiD=1;S
k:renew insurance	UMSB/FU
k:renew itself	9=zBCCJ
k:renew lateby	B=gMBL9
k:renew leave	>NQJ[E;
k:renew money	LRn'>*A
k:renew month	A5gB-?_
k:renew must	?URJFMS
k:renew new	DEY:W@X
k:renew not	;~49/9C
k:renew notice	T[8CF[F
k:renew owed	]QGY8L@
k:renew pay	hP:W'<3
k:renew period	UFaJLM?
k:renew permit	Ug9KFL=
k:renew please	XXTB3;=
k:renew premium	QBa8Z<+
k:renew price	)5nR17a
k:renew rent	8K^K?JU
k:renew starts	S^TJFM=
k:renew subscri	P@KD[DO
k:renew unless	83V?D>a
k:renew visit	aDT>5?U
k:renew we	@Be1W6R
k:renew year	C"jLACa
k:renew you	)[j1V5G
k:rent	agQ>E5F
k:rent after	G9QRZJQ
k:rent already	<_RKFMB
k:rent amount	?VG=PJ]
k:rent apply	eGRDAI>
k:rent before	U_OB?GB
k:rent bill	_?]JDL@
k:rent by	1aaUAA5
k:rent can	4qEFBF/
k:rent cancel	ad5<MH7
k:rent contract	AbLG6@S
k:rent dated	?ePDRLF
k:rent day	Z6OEBB^
k:rent dunning	_?<6MHS
k:rent ends	-fYI[@(
k:rent form	KFM<T?Z
k:rent from	AaU>6IU
k:rent goeson	MN^@8AR
k:rent if	G"uSTJ;
k:rent insurance	;DnM?N:
k:rent lateby	RG?DTK]
k:rent leave	>f5D7Ia
k:rent money	_SFEP8=
k:rent month	8[hG2BJ
k:rent new	L>+M0>k
k:rent not	BTUO_@A
k:rent notice	Ve:==D?
k:rent owed	~:K/%D?
k:rent paid	F7XWRKV
k:rent pay	b^N7P:/
k:rent please	XLY4ODL
k:rent premium	bCVF?K>
k:rent received	RU^FNM;
k:rent renew	+0yD8DM
k:rent starts	:iA6W;I
k:rent tell	?TaFSJD
k:rent we	>ILFa;[
k:rent within	Q>aNIOI
k:rent year	QOa9UC9
k:rent you	DZ^JP?@
k:send	FEDeEJY
k:send after	^PE@ABS
k:send amount	Y9U^7I0
k:send before	9b@.XWM
k:send bill	DKaPYK<
k:send by	PVG69Cg
k:send dated	WWQY?M@
k:send day	a2W[2S8
k:send debit	4CVa<YR
k:send dunning	a;KV@GN
k:send form	L]RL)GQ
k:send if	<8?KT?h
k:send lateby	B7Ai8MB
k:send money	d3DVLY"
k:send month	OA^96Fd
k:send must	A>O[PXP
k:send new	INdQ9M?
k:send not	Na6UB4X
k:send owed	1EE0hBY
k:send pay	m6FJF>A
k:send permit	@VZGDWB
k:send please	H5[VWIM
k:send premium	^>ANCWA
k:send received	R]D^7@8
k:send tell	RI_FRH<
k:send want	LYDGZL?
k:send within	DVa>S@I
k:send year	C>EVO<^
k:send you	B<El@UU
k:starts	CV9BKPi
k:starts amount	7BIFQEf
k:starts by	L:<)I,r
k:starts can	P)NDW<d
k:starts contract	=VZLFLD
k:starts dated	;XG@aGA
k:starts day	Y:ZT<BL
k:starts ends	.vJ<AB0
k:starts from	XQ@D?PX
k:starts if	MM6?FDm
k:starts insurance	KcCJMI9
k:starts lateby	_9Y?P;T
k:starts money	L[C:6VY
k:starts month	R^Q<>FK
k:starts new	6<aI:Z]
k:starts not	R?fGQ2J
k:starts owed	O=TEQHY
k:starts pay	5RE^QBX
k:starts period	dDPR@L5
k:starts please	:6XE@Ci
k:starts renew	JJ8NINj
k:starts rent	9ZJATGa
k:starts we	a<BS18Y
k:starts week	BPCTS?X
k:starts year	DQLF]W:
k:starts you	DEOeTc*
k:subscri	NMhCN6I
k:subscri already	FSYKEK>
k:subscri amount	aD>1F<S
k:subscri apply	;:E;lCH
k:subscri before	PZ7B6<c
k:subscri bill	C:a?HBT
k:subscri born	<8HdC^C
k:subscri by	O0aDV3[
k:subscri can	@BeF:BX
k:subscri cancel	bF@6cL%
k:subscri closed	DaWB5BK
k:subscri day	IJSFW@O
k:subscri debit	Hn>HCC.
k:subscri deliver	;?T[BKY
k:subscri discount	ZLLDA[?
k:subscri ends	FNUKX:J
k:subscri form	9XaV?J?
k:subscri from	+P^3H;c
k:subscri goeson	CCiQ+EK
k:subscri if	QIW?UA@
k:subscri insurance	>o.TPB0
k:subscri itself	?=ZJ[I?
k:subscri lateby	<Qa@_B,
k:subscri leave	@aBAUEK
k:subscri money	rL^F73-
k:subscri month	aVVI9K"
k:subscri new	LSI8XES
k:subscri not	HnR-I7C
k:subscri notice	dIUL=LJ
k:subscri owed	LTR[O@1
k:subscri paid	[LH1JCR
k:subscri pay	SfD0S6<
k:subscri period	;GL]SEM
k:subscri permit	M:OETJ]
k:subscri please	SaaF<I9
k:subscri premium	M8X=aDD
k:subscri price	FQBAIOa
k:subscri received	<DQaUND
k:subscri renew	S"p1@9R
k:subscri starts	9VRLaE<
k:subscri tell	bGY<QH7
k:subscri valid	JdCIUI7
k:subscri visit	8aZX<;A
k:subscri we	aLR4UVD
k:subscri week	V;gJELC
k:subscri year	JLnW3G:
k:subscri you	5P]]N/R
k:tell	5NaKJLa
k:tell after	OFWXBa@
k:tell amount	c3D6J[K
k:tell apply	JNaINY6
k:tell bill	]NEAQH?
k:tell by	"0aUCSs
k:tell can	TAEMe;B
k:tell cancel	Q8oGJN8
k:tell closed	8FCC_Y[
k:tell confirm	;9SBMEd
k:tell contract	<X_aOI/
k:tell cut	a@LKAKU
k:tell day	RCfEGBF
k:tell debit	UN_BN??
k:tell discount	Z>@IXR<
k:tell dunning	IAaT?[A
k:tell ends	mOK586N
k:tell form	Z6[DYH@
k:tell free	A]NJIZ8
k:tell from	DUe9>JN
k:tell goeson	I5QTGaQ
k:tell if	OSNb>?G
k:tell instalment	fHAKGLB
k:tell insurance	WTQBML?
k:tell itself	UYQLAJ@
k:tell lateby	5CUEkAJ
k:tell leave	:SLGNZT
k:tell money	U@NYQL.
k:tell month	IPcC=EG
k:tell must	3BjSI>I
k:tell not	6S^TOQH
k:tell notice	90mHJHa
k:tell owed	f5]6BCJ
k:tell pay	fO@)AUY
k:tell permit	?4ZETGh
k:tell please	A3aLRSZ
k:tell premium	l>HGAI5
k:tell price	JZX:RR8
k:tell received	2PTAeS8
k:tell refund	=OMcDLB
k:tell renew	URaEJC5
k:tell rent	LNWDVH@
k:tell send	[aX4R9+
k:tell subscri	3+kZUEB
k:tell thanks	a_IY1=2
k:tell trial	AZGKMc8
k:tell unless	AgKKDJ:
k:tell visit	A>GGIOd
k:tell want	W@bEEMB
k:tell we	;Kl=KES
k:tell week	PDa>6BR
k:tell within	Z9aTQC<
k:tell you	SK9QKDd
k:thanks	@@8=}6V
k:thanks before	4G>;X@g
k:thanks by	CCEFaGX
k:thanks from	;B@AkBK
k:thanks money	X4;/b2C
k:thanks not	J:CBcHO
k:thanks owed	<cBDXK:
k:thanks pay	5LMCjJM
k:thanks tell	6QWQYG>
k:thanks we	AXR/e38
k:thanks year	5[FTKBS
k:thanks you	M?<>g?[
k:trial	7gj-"HR
k:trial after	UW6G;A]
k:trial before	GbGMKGB
k:trial by	>fJHCO8
k:trial ends	?TZG?AO
k:trial free	D.p><D3
k:trial money	HgC92Y+
k:trial new	BiUHDE1
k:trial not	RMTB9WK
k:trial owed	=W:?9:Z
k:trial permit	CcWOHJ:
k:trial we	a?S<X=L
k:trial you	PZQ;9HP
k:unless	Y;k23PM
k:unless can	DaFV>FR
k:unless cancel	_:?E3Bi
k:unless dunning	dJGJGLD
k:unless goeson	N;gFOE6
k:unless if	KBeULC3
k:unless month	R9fGGJ;
k:unless must	@e:=KCS
k:unless renew	E8rG<B/
k:unless tell	E3YHWHU
k:unless we	a[U</5:
k:unless year	XEaLIL?
k:unless you	C>d>-cJ
k:valid	#o@./aU
k:valid after	9eXE9N5
k:valid already	@NPIF]E
k:valid by	6tN5<a"
k:valid from	Ca>AOER
k:valid month	aFBV8CW
k:valid not	DV>DSWN
k:valid offer	@AB]DaE
k:valid please	EfLLGL6
k:valid we	7a?H[Y7
k:valid year	:VTC=Fa
k:valid you	9j)V>X?
k:visit amount	H>JMV[L
k:visit before	YJDE@^>
k:visit by	UIIW3]C
k:visit can	@JBIBHh
k:visit cancel	?a>F8GW
k:visit closed	c=DNFNX
k:visit contract	=QWJAIU
k:visit dated	aDCX@EI
k:visit ends	a1D?3Oc
k:visit if	ZTU8NM:
k:visit lateby	[XS?2>J
k:visit leave	Y:CJ^BN
k:visit money	eHQJP;4
k:visit month	G?ZLSXJ
k:visit must	<>M:ECj
k:visit new	MS=c0<Q
k:visit not	TOF:BXS
k:visit notice	E?fNKMC
k:visit owed	I4Z@H@_
k:visit pay	i>HKCM;
k:visit permit	<:aD?Ib
k:visit please	8IHIBDj
k:visit premium	O=9U6l9
k:visit subscri	Z_PGDF8
k:visit we	HRGY>F[
k:visit you	?KRH[PO
k:want	HTuE;=?
k:want before	aS<;D4W
k:want by	oIR,GN6
k:want can	E7TUFGa
k:want cancel	DRcJNL-
k:want day	>J9I@Kk
k:want ends	L2d>Ya.
k:want goeson	>tC@8V(
k:want if	X3=E>Hk
k:want leave	)'~SBE)
k:want money	hL?^-64
k:want month	ScK;:G8
k:want new	JaBGFYF
k:want not	T?lP&8N
k:want pay	aJHUL3,
k:want please	LIT==Ca
k:want renew	Q2vDQ="
k:want send	:8XIBbM
k:want tell	;WX7PIT
k:want visit	aPPLBGC
k:want we	RVXNQ>3
k:want week	=WXMEL?
k:want year	4_;PaZ0
k:want you	Haf<@A<
k:we after	a;eJ/FF
k:we already	A4WQfC?
k:we amount	BXLHa2K
k:we apply	a@C<?@^
k:we before	[Eb3=OH
k:we bill	Y"M>gU.
k:we born	?;GHFEg
k:we by	g4a:C;V
k:we can	aHO:9[K
k:we cancel	lF=ELIF
k:we closed	VH^=MEJ
k:we confirm	%HG(wQE
k:we contract	ZjL>BC'
k:we cut	[<;PR9T
k:we dated	L7HM[@Y
k:we day	H@QHPCa
k:we debit	@(R,m'e
k:we discount	_a?GAOH
k:we dunning	WVGX>V/
k:we ends	[@Ha9HL
k:we form	;IULJaS
k:we free	67N:[aN
k:we from	F6c,TGi
k:we goeson	@Lj=@PG
k:we guarantee	G>RJaEA
k:we instalment	>_;3TLY
k:we insurance	=]S2VVA
k:we itself	O8PGbH3
k:we lateby	PGL"WK^
k:we leave	eJ."RWQ
k:we money	a>R[OL#
k:we month	X2h/SKM
k:we must	g?f7*PC
k:we new	a;M-:V_
k:we not	_gIF:F=
k:we notice	45f;S:c
k:we offer	UY;1QSL
k:we owed	L;B[e7D
k:we paid	]:ONM9K
k:we pay	,/8~HOM
k:we permit	Rj@FHF9
k:we please	gAQ>GME
k:we premium	[<?PJJ[
k:we price	<U_JEb2
k:we received	^6?Ea6T
k:we refund	L59cJUL
k:we renew	)'~CB7a
k:we rent	BPf]KO2
k:we send	65Wy4HP
k:we starts	FP?J5Oa
k:we subscri	@_<VGaH
k:we tell	<FbPFPV
k:we thanks	D^<[SP(
k:we trial	MaSCC@6
k:we unless	P=j;7>W
k:we visit	QG@>PWU
k:we want	OHLTX[4
k:we week	MYQ:SLF
k:we within	YKLZHT7
k:we year	BLaJL8U
k:we you	LL;XZUF
k:week after	H8OWZAa
k:week already	98mHDX@
k:week amount	D?Ck?E=
k:week before	RIf8M5J
k:week by	];XLDTA
k:week ends	HaR<:MH
k:week from	aYLL>JC
k:week if	GMD6NAe
k:week instalment	RIM_@H?
k:week lateby	@bKE<S0
k:week money	FM=J^a0
k:week month	Z<NIBM^
k:week must	4_FCV_8
k:week new	M=Q@cMA
k:week notice	<HTCIBX
k:week owed	8?DWS>[
k:week pay	21PcN@Y
k:week premium	UX>EIIU
k:week price	LBWL>^A
k:week rent	LAREaH@
k:week send	9_LXHKC
k:week starts	H4PBXUa
k:week subscri	N2cD5HZ
k:week tell	EX[I5RO
k:week year	@?aZGMV
k:week you	g@WJ?@J
k:within	X?IXMRI
k:within after	D^XMDN8
k:within before	A<IBE^Z
k:within bill	?EV2Vf9
k:within by	Q>Sc3@C
k:within can	R>WKD[C
k:within dated	aE<UANN
k:within day	bFTHLK>
k:within ends	PWYDOK:
k:within if	L]PYOJ3
k:within lateby	cDOAEHO
k:within month	cG<MZL4
k:within not	QM]TIG7
k:within we	Y3eB=CM
k:within week	AAW^]<E
k:within you	WDNT9JX
k:year after	MX[BWF1
k:year already	;ZKAVCX
k:year amount	c4?]D<I
k:year apply	[_DT@H6
k:year before	JD]LT@M
k:year bill	N>K6aTL
k:year born	Q=MNNNb
k:year by	GQRE?=b
k:year can	BS_N:RN
k:year cancel	=OZK?JS
k:year closed	OIXB5@]
k:year contract	1VVaKHM
k:year dated	?GQaFD]
k:year day	EVB8I[U
k:year debit	g4VKQ6A
k:year ends	<lKLP/I
k:year form	YOETK?L
k:year free	P:>CKT^
k:year from	IRi0IKE
k:year goeson	S<oR3D,
k:year guarantee	XR0AVTH
k:year instalment	SXaA<HC
k:year insurance	RVU:4MO
k:year itself	M3rAFE4
k:year lateby	@MZUR<N
k:year money	a-_NVF8
k:year month	TW_@/FB
k:year new	LLPI^T:
k:year not	:OgL8NN
k:year notice	@5h=WJF
k:year owed	[PX2OO?
k:year paid	IEEI@Fd
k:year pay	FXBN)?j
k:year period	cRT66GN
k:year permit	3bYA[ED
k:year please	BTcZ2AI
k:year premium	aBULRM8
k:year price	X^ICHE=
k:year received	Q?^KTFC
k:year renew	LLT>GMT
k:year rent	HZaL7FG
k:year send	dO;P@7H
k:year starts	K>XLPQT
k:year subscri	WUa;5JL
k:year tell	;FvGB2K
k:year thanks	FHZH;Fa
k:year trial	II=JFDa
k:year unless	S(JTAFc
k:year valid	QgFEA<5
k:year want	aGU@;9S
k:year within	C:_LD[C
k:year you	6a_R8MH
k:you after	DmARJ:A
k:you already	A<RKPQc
k:you amount	YP0QIUG
k:you apply	CF7]Y@V
k:you before	Pd4V?OL
k:you bill	Z8YD]>C
k:you born	=>MRJ_T
k:you by	1SWi?RG
k:you cancel	'?_8z/D
k:you closed	^VUU.0E
k:you confirm	)CW7K[a
k:you contract	SVX:P9H
k:you cut	]N;@=YS
k:you dated	OKB;WM]
k:you day	_aBABAN
k:you deliver	2]Rg"QA
k:you discount	=aV:YH<
k:you dunning	cI*HN<[
k:you ends	LnNDKD5
k:you form	IYR7R^B
k:you free	5bL'LJT
k:you from	;C>aJVa
k:you goeson	9[_MTI-
k:you guarantee	:aFGIWN
k:you instalment	PQQIc@-
k:you insurance	WZ[<@K<
k:you itself	KIT1^3J
k:you lateby	FgDOPCA
k:you leave	9RaFJNS
k:you money	X,4~DQ&
k:you month	AW]VOD>
k:you must	NiH:IDI
k:you new	C@a@Z@_
k:you not	@HXSXGT
k:you notice	DAaFD<a
k:you offer	FEJP@cM
k:you owed	Y0DDXH]
k:you paid	3,Jkj3I
k:you pay	YM3AcRA
k:you period	QApQF9>
k:you permit	aSWBCM=
k:you please	EUI<@Tb
k:you premium	V>IJQWJ
k:you price	Jl81?G^
k:you received	<aA^?HT
k:you refund	%ZChP?S
k:you renew	4aP6J,^
k:you rent	GgP@I<I
k:you starts	'IHVaP_
k:you subscri	VKe6M/K
k:you tell	;ISJ[OR
k:you thanks	4XEOaBN
k:you trial	0N|2&@A
k:you unless	GkBE<MK
k:you valid	Fa^9E.P
k:you visit	7CJTYCb
k:you want	JFkDC@M
k:you we	>TJ_SAR
k:you week	_X[12T<
k:you within	:LI_a=I
k:you year	=YXOLGK
ka	9aUB;DM
kaap	RGC;V@Q
kaap mutual	RGC;V@Q
kaart	MSOB;VQ
kaartje	BXOHFY<
kabel	=F=D?Jf
kade	J<BRYYN
kaffee	L>@BV[S
kalenderjahr	R:H==D]
kan	WHY6FFQ
kan de	OEaLGOH
kan ook	aBSIHMJ
kan tot	F+i>*>_
kann	]J<UFXM
kannst	A9>GiKD
kans	S?cJAJ>
kantoor	aPLTDEC
karen	W@D?UKW
karim	YCMD?Ba
karte	>cB?[S<
kasse	S<:Y<J_
kassel	@LWJRVN
kassenwart	X<>AbH3
kassenzeichen	nAE;BD9
kassenzeichen ⏎	fFHE>IB
kaution	[3Ic2D9
kd	LYPRVC8
kd ⏎	I[L?_F<
ke	YJDW=IL
keep	LaV2TGD
keep it	RdIBJ?<
keep this	,HFLgQX
keep you	CiNT<@/
keep your	dSN6+XP
keeper	HKHFBGb
keepsafe	NWC?_K;
keer	ZU?MWEB
keer ?	aLJNFOM
kein	_FMI<]%
kein sepa	lLMG7LF
keine	Cd=CTKL
keinen	cTRB8H8
keller	l9>>JI9
kenmerk	@UGXLKX
kenmerk :	@UMMTMW
kennel	TVN?OBN
kennzeichen	c;?@@FZ
kenteken	HUFF4H^
kept	>[M4?.c
kept for	BfUI<J:
kerbrat	<UFH;Q_
kes	[CMPE[<
kestrel	?E=W]BR
ketel	R:RGWCO
kettle	RAPMQ4^
kev	8QU?a^B
kevin	aUWA8R8
key	IO?#ZEW
keys	MuB@RE3
keys .	9cKCVW7
keys are	NbPK@J<
kfz	YNTNKB<
kg	"JBLfc>
kg ⏎	8L@XW^<
khatib	@LYJTLR
kia	?JYO@_K
kia ora	?JYO@_K
kid	aWF;<9I
kids	?GM1PgE
kies	JZ;<W?U
kilo	<O]MIHN
kilowattstunde	6Mf;>;G
kim	j?IF:G=
kind	GZ?aO8G
kind regard	9U:A^GV
kinder	@YOA_B0
kinderen	D5H7:_]
kindly	hKRGU4/
kindly let	i=Q@<I>
kindly remit	gFNK=MJ
king	b=R?9LM
kiosk	@YWHDU=
kirti	aZICDF8
kirti mandir	aZICDF8
kita	[SH8T?I
kitchen	MC8EHdM
kitchen ⏎	@MD<6Z]
kl	bHA7><X
kl ⏎	aTE?KDI
klaar	>LSV;QZ
klaar .	M4IB=Wc
klant	LHTSXF9
klant ⏎	H>VF]K=
klantenservice	>AWHDJ[
klantnummer	XC<WQLE
klasse	ION@8Ca
klavier	]S[7=A?
kleine	=LdCSY.
kleine lettertj	NQKL[L@
klick	:OgE<G>
kloofnek	UDH?SJU
kloofnek primary	XEI?TKQ
km	g@=7R1Q
km h	g@K?R>0
km ⏎	gS:DSJ7
knee	Q=U:]CM
knock	[a>F2Y/
know	M?aME:[
know .	X4OS>XR
know by	"AR594w
know that	QKABbDH
know where	K=RA<Le
know you	JbGY;T5
know your	a<U?ZK4
known	9XWZFMI
koffie	OQWE@JR
kom	VYED:GU
komen	FH:Ca=f
kommen	_"k:8X;
kommen sie	G5_EDZP
kommt	NJU_?4C
kommt am	U:MNODU
komt	_ZBH?=O
komt er	aQRE<L<
komt op	[7I@EEa
konto	S+6qQD"
konto .	8-;yD7/
konto ab	IHI;cG@
konto ein	QUa9RJC
kontoauszug	;>D>7Fh
kontrolle	D5V<L>c
kopie	S7R?BG_
kort	9CW;aZ8
kost	MPaB9CQ
kost ¤	G_XGDH4
kosteloo	U@OK?KX
kosten	YM:GS8W
kosten daarvan	hLIL=NG
kosten te	dMJNDNK
kosten ¤	RKFWQF8
kostenlo	<<kIDXB
kostet	S<]10-Y
kostet ¤	TGaAB?H
kowalchuk	BX9]^@%
kowalchuk ⏎	OZ?<a74
kowalczyk	EFJ[B@Y
kowalczyk ⏎	G?TDQK]
kowalski	[:O??Da
kr	u;%OL""
kr ⏎	h".IW)%
kraftwerk	:]8IRGa
krankenkasse	P,Lc*<W
krant	AaTHEF<
kreditkarte	AASFfJB
kreeg	SKB@_LF
krei	aZHKDI<
krijg	aJKVLE;
krijgt	"W:hQYQ
krijgt een	aGJJHNH
krijgt u	(aJPVWI
ksh	x)5XSP"
ksh .	a?H>]U5
ksh ⏎	j/?NJV&
kt	=iASNL6
kulkarni	5;JaVHU
kun	YZ?CMDO
kun je	YZ?CMDO
kunde	J_MAQF8
kunde ⏎	=_WDEI=
kunden	K<KSVIW
kundennummer	HUG<^EF
kundennummer ⏎	MVK=TEH
kundenservice	W?cMANA
kunnen	VKQ@0=[
kunnen wij	S>HKBGa
kunt	YJI:STL
kunt u	OM;>YaN
kurz	Tk>;IB8
kw	>5I<Z_X
kwabena	?WEO>E^
kwartaal	Y>YLCMF
kwh	bS1PIT@
kwh ¤	[EAR5KZ
kwh ⏎	^U;LW<2
kwijt	[>UW:I?
kwijtscheld	EGD@dJF
kx	D8RSL=b
kx ⏎	?9OAPCf
kxd	TaJDNK?
können	;SX?XIL
können .	G1k:9X2
können den	P>RV;JW
können sie	5_JAe.K
können wir	[a4=7GZ
kündbar	>7iAJ=1
kündigen	kP[2.86
kündigen .	IWV>2@J
kündigen sie	07qIED7
kündigen wir	w96<5G@
kündigt	9YMIYM@
kündigung	6H^+a6J
kündigung ist	,O>=[Aa
kündigung muss	NBfL<K7
kündigung vom	AaFBXK5
kündigung ⏎	^<<CaMB
kündigungsfrist	<EaBH>O
kč	^#(KF)Q
kč ⏎	N)-PS-U
l	5FGGa@f
l .	?DLTSOZ
l ¤	I>GCa@A
l ⏎	MP7DHCc
l'a	>MICPIa
l'abbonamento	MLU:T<J
l'abonnement	XEcD;B;
l'accueil	Mg7IAJJ
l'acte	XDDT>U?
l'addebito	F7[@aG<
l'addebito in	AHPNaNK
l'agence	EaJHLG>
l'anno	SAaFNI<
l'année	4E_VPWQ
l'appartamento	NQG[>BA
l'appli	dHHEQD:
l'assemblea	C@VGaKQ
l'assurance	cWAH<JD
l'avance	PIbHNJ<
l'avance .	SPUJQK@
l'avis	=@SBaK[
l'eau	JAXE;E_
l'ha	<2[CaGR
l'hiver	FJX=LOX
l'ho	^6G?aC8
l'importo	C?A_]I>
l'iscrizione	a<ULEKF
l'ordre	b[?C=ID
l'ordre du	fKCGEKI
l'ufficio	WSUI@LE
l'ultima	OW?KBKZ
l'échéance	YPTBOG5
l'écrire	B?iKFMF
l'équipe	1U^X5:S
l'état	JOES:>^
l'étude	^E?S:S;
la	ZVLKC<X
la administración	^BSJ@NS
la app	XHa=5D9
la baja	>>mBTF0
la barrière	C^THFH?
la bonificación	=UaKAKI
la boîte	YTY>:FD
la caisse	IDaJCZ=
la caldera	>TWHWLC
la carta	MTA?aE7
la carte	?aGI>FT
la casa	Nb5D9Ka
la cobertura	ZNPNIJ=
la compañía	T?NSFMT
la comunidad	i9U=9GJ
la consommation	L8kOLNJ
la cotisation	];cI<H>
la cuenta	cBPa&@(
la cuota	S=^FO<L
la de	RULFYF:
la dernière	N[VGAH>
la derrama	REBB_K;
la deuda	kB9J5LT
la disdetta	@FiBMG1
la empresa	UFTLTM?
la encina	O;C@UH[
la factura	QHPZ4FW
la facture	EPbCUE4
la fattura	Y5bIFKA
la fecha	P@QUQKS
la fianza	:a?[7FL
la fin	QLf@;IA
la formule	;fFIFUA
la fornitura	iLGL<NK
la galette	aOP>:Y:
la garanzia	=[HD6Lc
la gare	N9TH?L]
la haute	NeHJDE7
la hora	R;VZFMI
la informiamo	=XXMBNF
la invitiamo	jKBK<NK
la junta	Z=?<aGD
la ley	j;KH9MD
la linea	OWDCYI?
la liquidación	RX=RJKO
la lista	XX6W@GQ
la location	TaGC@L;
la mano	ACOX]L?
la matrícula	Sa?W=I?
la mitad	WUOHIN?
la notification	dLBMENJ
la nouvelle	KWTGRI<
la oficina	EfIU=L8
la otra	U8cJJNH
la place	QFaF9DP
la plaza	RCY??FX
la police	aHOL>LI
la polizza	a4b8BB,
la poste	^OTI>MH
la pratica	cDHLEOI
la preghiamo	aRHFFJA
la première	Yc,@UEM
la prima	ZTLQ<K@
la primera	_6WF<X>
la prochaine	_a;CBIR
la prossima	S2aa7H<
la présente	XEIKSX@
la próxima	AKaFLLP
la période	=@fXLK;
la póliza	a8UC4G>
la quota	a5GX9IU
la rata	^E<LUNK
la reconduction	K<hMDJ=
la renovación	9IcH?DC
la renta	<PaCXKA
la revisión	HZQHUI>
la ricevuta	Q@DHTL[
la réception	W9^J8LV
la régler	fIENBMJ
la résiliation	[BBEWA>
la scadenza	?_PKGNE
la scuola	9]PI>G;
la seconda	W:<FSJ[
la sede	E?;YZL[
la segreteria	B6lKDJ=
la serrure	LVJGZI<
la signature	a@A?XO7
la siguiente	A:gDRI=
la solicitud	>_EZ9JR
la somma	Z==d3H7
la somme	W@EFZF<
la sua	?M=Xa=V
la suite	P9aFTH?
la suspension	aFKKEJC
la suspensión	cLJFGLG
la tarifa	K]RMGN@
la tarjeta	LKZ9LHY
la temporada	5RhE=K7
la tienda	YKHHYK<
la tua	EQ@NVTT
la venta	8cFV;LQ
la vôtre	a@JHAHY
la última	LaFLKND
laat	5O]MA:Y
laat het	5SaXJA<
laatst	CEZaOL@
laatste	IPOF]<K
laattijdige	^FUI;MG
laattijdige betal	^FUI;MG
lab	PLKH>Aa
label	Q_NR8?K
labor	O=JA7Af
laboratory	FALI=Lg
lacombe	[JSQ;JI
ladi	ZU@69UE
ladle	9cR?>]4
lado	7V_HUIA
lads	a:B9R6Z
lady	W<QFYR<
lag	C7CT[YS
lago	Y@a?KF6
lake	VN=1PJT
lakeside	BN?>RXX
lakshmi	aCGMKR;
lamb	IQ@;9XU
lambrecht	N<IHaKH
lamp	F1YU-R_
lampade	SRVK?NE
land	BU<UQ9W
landlord	+n;^T6?
landlord :	>dFCVIF
landlord gas	FsKGFK(
landlord may	H8SOMNa
landlord's	GfD=6BL
lane	P6P;54v
lane allotment	EQ>G0Jd
lane surgery	A?JJIJc
lane ⏎	UQNL-:^
lang	GYE><aM
lange	:kCAUF4
langer	H7cA>F]
langer dan	>?aCDG^
lantern	5R>9W^N
laps	[dM9AV"
laps on	YZO@OM*
lapse	Cg:5?AG
lapse on	JRE@UIQ
laptop	NNS3@e2
larch	7a<NXOI
large	R6?B:Wa
larkfield	RRaRV<.
larkmobile	@BFGa^.
larkmobile ⏎	@BFGa^.
larkspur	M>>FaYG
las	QRI=>Ed
las :	7]J>F@a
las clas	M=FURKV
las cuota	aDKA>JV
las h	NQYX@J9
las hora	PaBKXM?
las misma	>MaMINC
las obra	QT7HUJX
las part	J7iKQNB
lasciare	;WUJEJ@
lassen sie	VWN@BBP
last	O]J.XII
last .	?[>DOa5
last chance	KLaD4[0
last date	r4@373M
last day	@ODURWK
last days	YbFE>C;
last lesson	Q[<FA@Z
last of	>bYDUH6
last on	U?J@aG7
last one	TWS8[2.
last three	XaGMJL:
last time	QB@6WJY
last two	aa@@CD<
last until	6bX?75H
last will	7=HFGHj
last year	fR90O7K
last year's	>_?=65_
lastschrift	.844wA5
lastschriftmandat	hED@<GD
late	W2FMGRZ
late .	a=B]6KK
late fee	INC>dY9
late payment	UERLTF;
laten	C_=FaFM
laten weten	Sa@KGLW
later	aHhJ;::
later .	RaHMN?B
later than	d7iQ-D>
latest	n%@P"YJ
latest .	g/Rb.1;
latest by	YH=BAHV
laufen	D?]JFMW
laufende	7[_D=J4
laufzeit	@QQBSTT
laufzeit monate	>^HME[A
laufzeitende	H8hJCEC
launch	X>G=M_<
laundry	9[EM@@f
lausanne	KRWKTM@
laut	M:RZI@T
lave	Ca2:S^2
lavoir	R@LE^KB
lavoir ⏎	CBOGaMF
lavorativi	LGgJCLB
lavori	VWK>4=]
lavoro	d<><9IW
law	P^IT1<L
law ⏎	JEL_AK@
lawn	:RI7cY>
laws	b?TEHMO
lawyer	EBREEc9
ld	??LBaA^
le .	IXSKRO=
le :	D_SRUG9
le avril	LURY>6N
le bail	PNeC>F,
le bulletin	Ra:GQK>
le comité	I@YU@JT
le compte	[=CWMF8
le confirmamo	@>XEWMa
le contrat	P7oRKG*
le coupon	ZO?BAOT
le dossier	_=?D<F]
le décembre	S9I[L0Z
le délai	O>HWVJR
le er	Q3P+OCc
le et	WKPT>IS
le feste	?B]MINT
le février	NKQ:DUS
le goff	XKFO8I[
le ho	[Y<DNK=
le informamo	NS9>[GQ
le juillet	X;[@8=a
le juin	CMaC:DU
le lendemain	O?_NLJJ
le locataire	>NdNKNI
le lundi	ZN]K=G>
le mai	9AZDCU^
le mardi	HJK<N6d
le mars	@cNK;?S
le mois	HOM_EK@
le montant	bCRNEMG
le nous	7^WT?F=
le nouveau	M>MIYLW
le novembre	e8CJOG9
le numéro	X]BHAK@
le octobre	V=MU:WU
le par	CCFAfG@
le premier	B=R^@WB
le prix	O?dOLNJ
le prochain	<ARVSKX
le préavi	;8cICFR
le recuerdo	RTRLRN>
le ricordiamo	PVNW@KG
le rogamo	gVFL6NG
le résiliez	KE]MLM?
le samedi	U;CHVYK
le septembre	QA;HWIa
le service	Wb>>6AZ
le solde	fD=FRIB
le trésorier	O?CA_ID
le virement	CCHdAID
le à	RVP=S8>
le ⏎	FRDa6(b
lead	L7JDU_H
lead to	NDK@:aI
leaf	DPF;^LN
leaflet	H8HEDd=
league	WMI=]M5
leak	K[=Ia7?
learn	C2L:NhP
lease	.va*12;
lease begin	Q[;D>BY
lease ends	BR]NLL3
lease expir	FIaNMNB
lease is	P]TD@J9
lease renew	F5TONOa
lease ⏎	:aGKHJZ
least	U9hFGMI
least days	Y8eK>LL
leav	O5PSOTN
leav .	^@SJVL?
leav us	H/XXJG[
leav your	nEH0I=2
leave	BDkTI&U
leave .	DPh68<W
leave at	D7HFVFc
leave begin	=7If?EL
leave it	oC@PB5@
leave the	L1a:@US
leave us	36eeM>8
leave your	5HM9cAZ
leaver	@Y[WKL?
leclerc	WZW1I8D
leclerc luc	^RJH<IP
leclerc ⏎	LYO@X>>
lectura	RSBA<Ca
leden	ARaMHK@
ledger	NFECbJ3
ledna	K@DAbE<
ledna ⏎	K@DAbE<
lee	R;T9D9a
leed	?]@KU:U
leed ⏎	TVFN[N;
leer	PWOGDY:
leest	@WYJDI<
left	9sFJOH7
left .	5_H3O^*
left :	BeY7F2:
left for	n=S4:KS
left in	Y3[AGDZ
left of	IA]IC@a
left on	9kCFN=6
left the	EWK>aE7
left to	.GUC_<b
left us	8aJWGJ=
left with	LRF_<FA
left ⏎	Pt5K262
legal	S?OG,a^
legale	X@LGPLU
legen	1cc;:<1
legen wir	9bY@=A<
legge	TPYL@MG
leggen	KC<ANb;
lei	SCC<V=b
leider	hk:A'A=
leider nicht	HiL53EH
leistung	a=4FQG[
leisure	FKM@^AU
lekker	<DUXWK@
lemaire	RHGM9Gb
lemaire ⏎	RHGM9Gb
lemon	DBVX?<[
lena	W^AU8EA
lend	>m>6:>Q
lendemain	O>]LBIW
lender	CYE=8Ed
lens	OaQNNN2
lent	XM8R>ZJ
leo	aCXQBB@
leopold	8_Qa9EE
lerato	V]KCQH<
les	^;JGOYF
les compt	_U<Q@CA
les deux	QZ@XAW:
les factur	PHaGEMG
les frai	HV=>6f>
les glycin	UPAU?HQ
les parent	LGLK_K>
les petit	NMSA[E9
les tilleul	W:OLFNY
les ¤	T:9W]A9
lesen	>FMMBe?
leserservice	FNX>C[>
less	D?QWRg)
less than	>TaY7T@
lessen	;TTHDYO
lesson	QA]'7dJ
lesson :	dCQAAC=
let	QSU@>6V
let it	QLW308c
let me	<YQNW@V
let op	FPDF@cA
let the	NJIR_<B
let us	^GaO%2L
let you	JlD=V;:
let's	jSE@?A3
letra	[WRL9LF
lets	4oNPM75
lets you	;eZDA@6
lett	6a:DaAC
lett us	@KEJ[KT
letter	R4G%mDa
letter .	e<B-DM[
letter is	?:aQZGK
letter of	7:B<pBV
letter with	N?GZ?I^
letter ⏎	E>J;]VU
letterbox	VSYHDS=
lettertj	NQKL[L@
letting	JY8_I<D
letting ⏎	JB@]JCX
lettre	<<q@VQ%
lettre recommandée	M:jINL9
lettura	=EEA>Fj
letzt	a@XICKC
letzte	[ZH8RCC
letzte frist	eHIF@LL
letzte mahnung	fG:IOKF
letzten	H^4EKE]
letzter	4WU>O[0
leuk	HU9FCCd
leuk dat	MMDGEFa
leur	EKW?[DQ
levante	J?HB<Jd
level	LZUK0.V
level ⏎	^HMWIO>
lever	Q;BT8Z>
levi	XFV7PAO
levy	h874[AC
levy for	b?E;S=<
levy ¤	[WE:P@D
levy ⏎	G?KNRFZ
ley	dJFHLLA
lezioni	?=hMGJF
li	R6*aY7S
liability	PXU:UBA
liability ¤	>aYNKND
liable	i:a?8D7
library	QF0<M:f
library ⏎	^<E?H8V
libre	7bQEAV=
libro	<K<J8Ch
licenc	:_VJZG9
licence	XlU1KE)
licence .	Q[RHPB5
licence for	AaRLHH>
licence is	_BQH4<U
licence number	]LHV<GQ
licence renewal	abDKAM;
licence ⏎	][<9SP%
licens	][A;L;F
licens ⏎	[O?ALBS
license	Ue??5S9
license ⏎	DkGFEA3
lichtbild	FcALGM@
lid	Z?c5IP6
lid .	MBaMHMH
lidmaatschap	ZCaLDM;
liebe	PQ>[P-L
liebe eltern	PNS8P@S
liebe frau	Pd:T+AO
lieber	KaIaH7-
lieber herr	Z_<M9DH
lieferung	P-V:S_L
liegen	SNIW7[H
liegt	MPNT@OR
liegt bei	Y;OI2Ga
lien	bKJ<.RM
lies	EHMKaND
lieu	F<D@aWV
lieu de	9aDRL_>
lieu le	O6X<a4F
lieve	G9REPD_
liever	SNgB/D0
liever niet	<S^J@I?
life	6L0^FRa
life .	D/EKFSm
life assur	@THVNJR
life assurance	O<KHQNY
life cover	ZaAC;G;
life insurance	FPJ@SNZ
life ⏎	>_>NLSJ
lift	^#U)JKc
lift a	X.YA[AM
lift maintenance	L=bOMM<
light	GKC=X]M
lighthouse	SIY<W?O
lign	QWULGK@
ligne	aHK4N:R
ligt	F<PAD?f
like	P?](EHh
like .	H217.al
like a	0a,?[XQ
like it	[?];S6T
like the	W.d];F5
like to	FNc7/5a
like you	@aXIRI9
like your	U0WCCZV
lim	R>XMP=W
limit	S[P<3dC
limit .	VND:1bO
limite	aKZT6K0
limite de	KNWZBD:
limpieza	]7OHOHP
linde	SV<Q;A[
linde ⏎	W6@U8Ca
lindenhof	aL?7TIR
lindenweg	I=:@cHF
lindgren	;;JS=Fe
lindqvist	UOI5TVE
lindqvist ⏎	9NM;hFV
line	ET1?HTc
line is	MT9WEHU
line ⏎	CTD<E;_
linea	D_==VT;
ling	>cKWMC8
linge	FbDCDSA
link	A1HA;tU
link .	G[XB9a:
link ⏎	A;XNVGV
lion	F<?88Ql
liquidación	ZS5OLUH
liquidación de	[::PPVM
lisbon	G;FRX:Z
list	X<O)YIU
list .	YBY=_H7
list for	Q/7>X4k
list of	;YQ=@G[
list ⏎	CBEC9Ob
lista	T[5VSFM
listo	aIVE=JA
listo .	bJQE=JB
listopada	fNOE@OC
litoral	XSAX@NH
litr	PEK@VUQ
litre	VGN?CXR
little	Q?=O@Kc
little acorn	G6AMV8b
littoral	CI8SXaR
littoral ⏎	DM9TXXX
living	6?Mb?IX
livraison	K;OX4_A
llav	=a@JTMR
llc	IVGO1VR
llc ⏎	NKJQ6XP
llega	MWX?AE<
llegada	<SNGaJP
llegado	V@^MFM?
lleva	BXaN4TB
ln	?XKFBI[
lo contrario	a,g<KK=
lo de	M8ZV=KR
lo dica	1VTC?DQ
lo hace	aVFM@NA
lo que	QaCPGDD
lo sportello	EUKW>KV
lo stesso	O>UKXKD
load	Y2a]9BL
loan	DK8;WKc
loan number	NSOD>M[
loan ⏎	RHLWR;E
lobby	?MZFEVR
local	J:=ESfJ
locale	ZLPE>JV
locataire	JTcHFL@
locataire :	TWVJ=LE
location	HiY9.@B
location :	KbIJBEK
locazione	?eBJGMC
lock	UaQ*SQ3
lock in	GaM=:^/
locker	KVS3_@3
lockridge	ci9Q&);
lodg	].>QWU7
lodg by	mAD;HF9
lodge	Pa<OU3=
loft	I=>NUaT
loft ⏎	LJLSXL<
log	QaG=M=A
log in	QaH@NB3
logement	^4QNMCP
logistic	<6JXRH[
loi	bMPDGIA
loire	Y4M>a?I
loket	TDPW?KQ
london	>YP=d@C
lone	KUDUR[7
long	LWG+NMW
long as	LDV9Y4]
long term	OBLIDMa
longer	Cj>BbH.
longer .	JaC:ZAC
longer be	JjEMJJ;
look	HX;ZC?Y
look after	OZSJTB=
look again	B:IKXFb
look at	/c<WAFX
look for	HUKa9HC
look forward	LRNT@IU
look out	W9Gb6I=
loon	cCFV@J>
loop	HTMH>XV
loopt	EYSANW/
loopt af	QcKD@G.
loopt de	^?QOJNJ
loopt het	BAdMGLB
loopt t	;9K?Qb5
loopt tot	=_QRTF.
looptijd	5]aDFI:
lopende	:3tK@L9
loredana	U_<KAJF
lorraine	Q@I;ZKQ
los	Q;KWMOU
los cinco	NNP]>I@
los interes	[<[HGJG
los primero	<LRHSUU
los que	K;bJLLS
los recibo	^AHIUK@
los ¤	b@:=XB7
lose	ES:2M2g
lose you	>[DA[C8
loss of	T<XIEJa
lost	AuR&C9G
lost .	Vk95H7*
lost property	R=V@BMY
lot	a:YFVM;
lot .	MG>Q5bG
lot ⏎	a9Y6J6O
lots	g0:I2XE
love to	aLN>BV9
lovely	aALKZ9E
lover	9/F@=q6
low	Q0JWBQ[
lower	SP^T9JH
loyer	V^Q4KB<
loyer de	d6L?MIN
lp	6RIaDBQ
lp ⏎	7NJa=CT
lr	RaHDLH8
lr kxd	TaJDNK?
lt	acBJ=E>
ltd	KHM]G@N
ltd ⏎	IFFhEDG
ltda	BOX@9Ka
luc	hGaD+>A
luc ⏎	g8QQ<G;
luca	D_LSQC3
luce	ZPKCUG<
luck	29GcYCR
lucky	6DLV@h:
luego	XJ]@5FJ
lugar	ZaBF9FM
luglio	@YUE:FP
lui	TGYTJ?F
lukt	dFLK>NF
lump	C6@dX?K
luna	L^?KFIW
lunch	9?>,:_m
lunch ¤	;IN:=g?
lund	:LA;TTa
lund ⏎	DAGCXHa
lundi	UDdPB@F
lune	UN]P0@E
lune a	TUKX?J?
lune de	a3a@;EN
lunedì gennaio	8MaI>JV
lust	>QaZ@KB
luz	KN>AVPY
lycée	GBD;[D_
lyle	B<PCaUW
lyon	9TGEIJf
là	GK_4IMP
là .	?DVJ@VY
länger	MOWa9M=
länger als	RSL^;N@
längsten	_^GGAJ:
läuft	>d]=<;B
läuft am	UXJ=U@D
läuft bis	;6rJBK2
läuft der	OR[J@M@
lì	mV0GNH@
límite	T=YEEHS
límite de	JISL@Na
línea	F<86W@b
m .	Za:IUBB
m februari	6IQJaF>
m n	R?YGTNM
m pesa	P;FdX;1
m ¤	M?NRB;d
m ⏎	:VTaT9C
ma	[:H:CMZ
ma part	aIFLJLJ
maak	nT/M0CI
maak het	lC>B=HA
maakt	Z@HGOHW
maand	IU[X'>O
maand .	>POa/?U
maand opzegtermijn	^WCKNL@
maand van	O>cLEL;
maand voor	@RaNJL?
maandag	T=_@L?L
maanden	UbNAKO/
maanden .	XOVHBV8
maanden na	bDQM@NK
maanden voor	M9RK_L>
maar	^6@Qa:?
maart	CN[SB@X
maart .	AVGEL5b
maart en	RYUKBK;
maart ¤	SEHV@TD
maart ⏎	YPRRE@7
macchina	O>HHRK]
machen	6baO6B3
machine	7WQ:I3^
machine ⏎	<YRI?IU
macht	bWW54C:
machtig	QAGHaM@
madam	EjGN:[.
madam ⏎	OVKS<a8
madame	P]:GIFZ
madame monsieur	CN_A6SU
madame nos	QS?GZMO
madame ⏎	LVB<_CG
made	FI6ZUJQ
made by	MDL]8KS
made for	:QSO[WF
made on	2VAU]<[
made the	YSHC^G4
made to	J;DKAUV
madrid	Na=96Ia
maes	]UFW:LA
mag	ab7IN?;
mag .	bICS:GI
mag u	=eNJDJ:
magazine	QNGH[D:
maggio	CVY>IUD
maggio .	IKaFNG>
magistrat	W6E;Z@R
magistrat court	T:E?aDL
mahngebühr	aI@JRNH
mahnkosten	RF7EcLC
mahnung	h8+8dC6
mahnung und	cKANEON
mahnung vom	JIACfK?
mahnung ⏎	mGAEAGC
mahnungen	iHEE>KG
mai	CHOIFLb
mai .	NNV;KEU
mail	AUckAC(
mail .	MEYXS?A
mail by	=BHaOBJ
mail genügt	?BfJGMI
mail it	T=C^<CJ
mail to	h-S;M@_
mail ⏎	N]:aT6,
mailbox	VbGW@D9
mailtje	WORH@IN
main	NAN3GGh
main d'œuvre	bELMCNF
maintain	^7G=QDV
maintain sufficient	^CJ>SE@
maintenance	f5[M"4T
maintenance bill	bLNNDOF
maintenant	AaKKJD9
mairie	MHK:@6f
mairie de	OOLAJ<a
mais	XJVDR=;
maison	=MAP>eA
majoration	FLJGIaK
make	hQCCGDH
make a	Qe@BJ=8
make check	bOOHJOG
make it	]7HU:VB
make model	GaMLHN?
make sure	dPL9P@1
make your	d?FD=EW
make ¤	Y=FQW?<
maken	Q;9]BBa
maker	1aL:Qa6
making	ESI=<bI
mal	VA^8YD*
malabar	=YB;@IX
male	T8NT8H_
malerbetrieb	cEHT;GF
malgré	fB=I<KT
mama	d95X18S
mamani	O7V_:IL
man	a+MK#J_
manag	?YGIXMN
manage	hNFA:FG
management	XGJ<ROS
management ⏎	aY<J5W=
manager	7PSLQQY
manager ⏎	HSZRPL;
manca	W7WCRDA
mancanza	NTYF9KS
mancanza di	EDdNKOK
mancato	U@]LENH
manda	W7I[>DT
mandamo	Y9CWVI?
mandar	PaE:AMU
mandat	N?L<dT2
mandate	2JG9aET
mandiamo	WTQL?LH
mandir	iVFACC1
mandir college	aZICDF8
mando	S9bW6E=
manor	[;KEC]G
manque	t/.H)8X
mantenimiento	NM]IPI8
manufacture	h=FD7:W
manufacturer	?NJHOJc
manufacturer's	@XGCE^>
manutenzione	BO^H:QO
many	<GD)[Tg
many thank	I@PI^DK
maple	^[=4JSC
maple harbour	XVDA;RU
mar	UP?49XY
mar :	>[FI?HV
mar ⏎	S_709UO
march	L^Q61S]
march !	IX;884a
march .	G_a<<RJ
march :	KA=5M<g
march ;	HAXV7=]
march and	8R^ICi7
march at	[:aH.4U
march for	:EaHEST
march if	Z5VHG@a
march is	4J@;i?L
march or	LG@8=Ag
march so	[HPY?EF
march the	NW?X<Y;
march to	TY=28QS
march unles	af:8@A.
march will	aGCWEX5
march ¤	V>J^P5;
march ⏎	@hC0@C^
marchetti	WSG:S@M
marchetti ⏎	YLI=VIH
marché	D>XBMBa
marco	C<THHK^
marcu	OHOF/5h
marcu ⏎	OV[MEI;
mardi	EA[4A.j
mardi janvier	N3a@9=a
margaret	Sc.B_&<
margaret kowalchuk	=VN=dKH
margaret ⏎	EVFYZ?6
marguerite	LTH9cGC
marie	]CVL6DQ
marina	EIQ:-]_
marine	5YHCDGa
marisol	Jj=E2FK
marisol ochoa	<iDAIBG
marisol's	NYJ[I9?
marisol's cake	NYJ[I9?
mark	8YSX8@W
market	PWWT?U9
market ⏎	_;D;@W@
markt	@W[V:FI
marlo	AJXI@IY
marri	2A@U??q
marriage	J5H7^@b
mars	IPSW@.O
mars .	GQ^AE-Q
mars et	BMZGWC?
mars kr	L49g0;6
mars à	UEVI=HT
mars ⏎	aNAL[F5
marsh	PZPO5TG
marsh ⏎	HTYV:AM
mart	P0Ta@RB
mart de	.GQTODc
marta	[Q<NO:L
martedì	ZJM7SOH
martedì gennaio	TQU@O@>
martin	:PaU:BW
martina	bDMJFK@
marzo	HHMCK6d
marzo .	;TN6Z=Z
marzo de	1THKP8d
marzo e	9JJJ=Ja
marzo si	c>TKBLG
marzo ¤	^6KS7?R
marzo ⏎	RC5Y_V2
maschinell	H9XZNGL
maschinell erstellt	H9XZNGL
massage	6hHDAU4
massimo	NBbKDMF
master	_<U=UC5
mastercard	I5L9jD4
mat	EM@FWO^
match	N0=]VIL
mate	TD:;PXT
mateo	Y^G4F<G
material	NO>OOBZ
material ¤	QHMO;F[
maternity	?XAo1?2
maternity pay	93Ik=CJ
math	2<;K,[l
math :	=FMBFIc
mathematic	Q?M^BDK
matin	CBKYT=Q
matr	DEaIANV
matr .	DEaIANV
matrícula	_a>P1X/
matrícula del	[R>XBKB
matteo	cAX<@A?
matter	b&R9VXI
mattina	ETCB<Da
mattres	=PD<[A[
matur	5]]f59(
matur on	0aXa>@-
maturity	9_a^@::
maturity .	VPZTEG;
maturity date	4ZPa9EO
maturity value	@PCTEJV
maureen	MaT]G5)
may	PWH<9Kd
may .	LfJ8?OH
may and	7:V@aY^
may ask	FTRV>AW
may be	]N@.)T[
may cancel	E@hLAKH
may concern	C<KIEMj
may end	4aSGHGM
may follow	kHNJ8KC
may have	K^E@QOG
may lead	bIMICID
may need	?JD:>^V
may not	a]HDDE=
may pay	^EMD?FT
may so	9CTWCCa
may take	XaFZ@J6
may we	]9KVY@8
may ¤	b@HQJD1
may ⏎	BB?W@Vc
mayo	FEa:RAQ
mayo .	XVFGSL?
mayo de	I@cCYF3
mayor	E?JDIaa
mazda	]=>CWV5
maître	g;8;L<M
mañana	D;XTGYV
mc	]@HKSNH
mdm	MVSVL8F
mdm lim	OIaZDG?
me	}>K"ILB
me .	OWX<0AU
me a	GL^:I=W
me before	a8VB<YO
me by	r)J)?T>
me la	aaF<=EC
me li	e?9FSC<
me lo	eOJ>;F?
me the	JQ>D]@L
meal	H:ATHZV
mean	agAA4,G
measure	96BZ8V[
med	0V3(r-O
med .	P@89a7Q
mededel	m;8AQJ=
mededel .	gD>IENI
mediante	KJXI;LW
medical	N[:4HJ^
medical aid	YAL8RLT
medical center	a?IKMIG
medical scheme	[5SMGBY
medicare	Q8CC58k
medicin	CROI@Oa
medico	[T<CPGR
mee	N>^5C:^
mee .	:QBHWH^
meer	@a9/dJS
meer .	>g1BaH3
meer te	748<kHU
meeste	@SNMVNZ
meet	a%@7HEo
meet is	M@FGHLa
meet of	TGI<;Ha
meet on	aAU?NBI
meet you	<7GBUaZ
mehr	=cIAbK:
mehr .	an6=5E-
mehr ?	?JhKAJA
mei	VDLMC4_
mei .	]9a?RD6
meilleur	ILaHWF8
mein	e6TEEI5
meine	c3HX9B8
melden	H^G8FB[
member	EA@aCH^
member .	c6>G1=b
member :	-Q;]F=Y
member are	D@H]IFM
member in	^CXKJN@
member of	V;?JXBS
member who	D;bULCK
member ⏎	Q6BNWLW
membership	UcS,N&G
membership .	MDZHSI>
membership is	WQLA.Fa
membership runs	NDkOKM4
membership will	=cWIIL:
membership ¤	XE^>EHA
membership ⏎	[_=H7@O
memo	cNE<HBG
memorial	VDFWZA5
mend	_4BP;4^
mend .	UDLZ>JO
meneer	=c=MK<[
meno	UCWPGX=
meno que	a<ZMDLB
menon	:BHVCIb
mensa	UY9?JAR
mensile	;ZGG]IC
mensual	,U]XFEO
mensualidad	Z@IYCMF
mensualité	H@_UJKE
menu	TCc8GPE
merci	H;GRe?N
merci .	?@XB^IQ
merci pour	BKK@eH;
mercoledì	;VV6JUR
mercoledì gennaio	2KU<LX[
mercredi	U@VGKHR
meridian	;OM=[I^
merlion	6aFW9CX
merry	<@HOg;4
mes	aDYC@:I
mes .	=aV@P<6
mes ante	O7UMAMX
mes despué	FJaOMOM
mese	?PZDLVJ
mese .	PNS>LRL
mese de	W;bKCMB
mese di	F]DH:JX
mese más	:2rLDKH
mese salvo	@?iNJMF
mese sin	J;XGRVD
mese y	D8mJCKA
mese ⏎	JV9IMZ]
mesi	ES[UGS8
mesi .	XF_R+CL
mesi dalla	W>[KJMK
mesi di	K]NG;H;
mesi e	Ra@LSNG
mesi prima	Y8_CSD1
mesi ⏎	E>]H=_F
mess	W@I8]H:
message	?Ie;d4A
message .	[FX?WB6
messaggi	<_TI<DD
messaggio	;:Vc9Z?
messr	WUH:VIB
met %	=KUJYIP
met .	J@U?_E=
met de	gDBa,EH
met december	Y@>UIIS
met een	KZXBNE5
met februari	/XN=O_B
met je	=POKEKa
met maart	VNHD^G5
met ons	<GjLBL@
met ¤	Z@D==aE
met één	T;bMIMF
meter	]EN?P2T
meter .	^UZ?RE<
meter read	T9GU+Eb
meter ⏎	a>VKAJS
method	MV;QI@U
metton	aMGMHNM
mettre	S9fJHIB
mettre fin	Z>]MIMC
metà	ZSA@9<^
mevr	YA6UYTB
mevr .	UC7V[TC
mevrouw de	<HP=XGa
mevrouw hoekstra	>PLDTZQ
mevrouw s	EFIMaOI
mevrouw ⏎	Ta9D=]=
mews	KVK>_H<
mews ⏎	DWMBaI?
mezzo	@LaLDMR
mezzo pec	E@gNLOI
mg	5ZCS9:a
mh	HeJGHJ@
mi	aIP2L9L
mi chiede	X;PK>JW
mia	L>AF]JX
mick	6CEU?Ce
midi	YXWQ6C4
midland	@QTMBa>
midnight	FQ69DkG
midnight .	>NEG>Fe
midnight on	[Z<E@a9
mientra	OU]M=NC
miete	GNJ%V<b
mieter	E:S[JBY
mieter :	?9WXRHU
mieter ⏎	>OAEEMa
mietverhältni	CfM?EI6
mietvertrag	JaFPJFG
mietzin	?=YHONY
might	cXU7>?:
mijn	STNK@=U
mijnheer	S<QKaLB
milano	aU;KFZG
milano ⏎	ZU<LFZG
mile	6a:CI+a
mile ⏎	4PG>U<c
mileage	=VLi-CS
mileage ¤	FEJh7F9
milk	f8DE-HU
mill	TBNU%Ha
mill lane	aXE>@IK
mill road	U>HKILX
millbrook	FZFaWB8
mille	Z@PDTIA
million	6A;HLoH
milner	_BI;O@K
min	aMK&OVK
min .	^YG>5L;
mind	]MW)M0M
mind .	T7TDBBZ
mind ?	TVLKWK6
minder	@bISCIB
mindesten	EKWRUX;
mindestlaufzeit	?3mILG=
mine	DaSO:7Z
mini	B1J>M_X
minimum	dYS-<BF
minimum payment	lHL8AH:
minimum term	2gT=B:J
ministry	<VB]9CR
ministry of	=TC]9DT
minorée	hHFKEBE
minsten	A=gKYN@
minut	"GBEHOu
minut .	VTC;8QS
minut before	>>L>XAZ
minut of	3AK@>Sk
minute	2T@@@aW
minuten	<RNa?CZ
minuti	>TGYEYC
minuto	K>MWC[C
mio	T=THRJP
mir	mJ@M/;G
mir bis	j?H?BH:
mir das	URM<GJS
miramar	BB>GVK_
miramar ⏎	HCAGW=_
miriam	ZDJ?RJW
mis	BYUE>WT
mise	REBbDMG
mise en	RM:XHOM
misma	>YS_;K;
mismo	JiFDME.
mismo día	U_EIBM8
miss	QH?WFJR
miss a	YNBE6Ca
miss the	GUIb6X7
miss you	NNC7XUN
mistake	aDF:^FD
mit	?]ORRKA
mit .	QMRQ6EV
mit ablauf	Fa:ONHL
mit beiliegendem	kF<H?LE
mit dem	1_E^KCT
mit der	>SGJ_CO
mit diesem	VTKK@TJ
mit einer	C3cFLPJ
mit freundlichem	Db>U6KU
mit verwarnungsgeld	hHGBCI7
mitad	VTRHHM?
mitbringen	JZC<?Ha
mitgli	AcO>R@5
mitglieder	UW6UP<R
mitglieder ⏎	X<7aWF5
mitgliedschaft	COaCHAM
mithin	dDCNCB@
mits	Q:_KUK:
mitteilung	<AVaKF6
mittwoch	HRVF/6_
mittwoch .	LHTP79Y
miércol	V9aCBGR
ml	KBD?b>9
mm	=RTKUJR
mme	E@HE>aa
mn	LWKV@MS
mn ⏎	LWKV@MS
mo	B[V<aP%
mo do	INWLWL@
mobil	VROQKI@
mobil ⏎	Z@QRGJF
mobile	IIFGY3^
mobile :	9a=Aa;H
mobile ⏎	O@6:[NW
mobilfunkvertrag	BcK:@F>
modalità	BIMFaKL
mode	OKQHcG,
mode :	O?KGfK5
mode of	FZLOUN?
model	?SHC2^P
modem	G;V?dH=
modulo	?3PV<@a
moet	aUKANL9
moet u	Qa7XTID
mogelijk	QUZLFN=
mogen	ETG=5Y[
moi	]9IROG>
moin	MKhLKQ*
moin d'un	Oa@GRMA
moira	9SUW>KV
mois	5]_FNID
mois .	E[aKAP6
mois de	@VWTUA0
mois et	PVaL>J=
mois pour	FSGT]L<
mois sur	dSELAK@
mois à	VEdJ>JA
mois ⏎	2Z_HFLE
mokoena	aL:PS4B
moment .	>PNSP=X
mon	GBGE9Mj
mon compte	[:XCQHA
mon jan	Y6GC5;e
monat	PT[?H1M
monat .	L8LY<<^
monat nach	a??DTL@
monat vor	KGaOTO?
monat vorher	B7aI>FO
monat zum	TJYITN>
monate	HYhHEH%
monate .	Q<kR<H/
monate lang	PY=QUJB
monate vor	WO[K=L8
monate vorher	E1aLaI"
monate wenn	>FgNFN:
monate ⏎	9bIEQY=
monaten	SURSCH>
monaten .	T@YLSME
monaten zum	SHhLGN7
monatlich	I3Oa/:[
monatlich ¤	NIN[@ID
monday	]8S<JNS
monday april	9QEDSLb
monday february	8DYEIV]
monday january	n*O@KB@
monday march	Z/Y;P7U
monday th	dWSE?F7
money	s.CYCJ:
money .	<S@VW]I
money back	LYMJ<=X
money by	t2;IB?0
money in	XGJ5KTS
money is	S1XTGTK
money on	kO?986E
money order	nCE>J?;
money out	9GbCBAa
monitor	Z^PQG6%
monsieur nos	P>XJ?MZ
monsieur ⏎	UOV7HLP
mont	_=XEK?@
mont ⏎	_AWEL?9
montant	R/;Qa<O
montant :	;>L[_F9
montant de	aJEHPMF
montant ⏎	XI?E[KG
montaña	;^VNNED
monteur	>JIDTDb
month	MY]LEM;
month .	9VPLO]<
month :	MUCI4P[
month after	].Ya?K?
month and	a[T+F>D
month are	G[TLPM>
month at	COh<O@?
month before	C5aJYDM
month commenc	FaKNNN@
month end	s0CY+:9
month for	DG.N1gO
month free	TOAEB^>
month in	FLcIGJK
month is	UIR^OM.
month notice	4baGAG%
month of	HTcXC:-
month on	H<cH8^Q
month payable	<fKIKN>
month so	2YFe>Y5
month the	TVIU:IE
month to	NZKS?7R
month unles	N9UNHJW
month until	KVID]D<
month ¤	nDL5CO2
month ⏎	IFhL?OQ
month's	L/O*a9c
month's notice	D2OBaCa
monthly	HGICF5q
monthly direct	RFD@fD.
monthly payment	ZHBHH?X
monthly rent	;aKNKMM
moor	cX>:M??
mora	rF7?MKJ
more	>_OPXBJ
more .	La@8Q7Z
more ?	W;eJCI?
more and	<Z]GDF9
more than	S8_]<MI
more to	:R@TaI?
moreno	P?NGRLa
morgen	US[FFI;
morning	dAGA<CP
moroso	hLGI=OH
mortgage	Na8'].K
mortgage company	KHLCjH/
mortgage ⏎	K^HD9@U
moss	<-8UMTe
most	UXJV0FO
mot	JcV?H67
mot runs	DfDJDF=
mot test	LcCF@>2
mother	Q1K@GYe
mother's	O8MIH[X
mother's name	L?NNKN^
motivo	T9GF:Ka
moto	a_9R@J;
motor	ZB<COUP
motor insurance	UKQV5FP
motor policy	bCH:UE=
motor vehicl	JOGB8F_
motor vehicle	;UKJ[KU
motor ⏎	bN;?R<I
moulin	[AV=NCG
mount	?GRJVa1
move	-]a[7CS
move in	aQO=F:O
move out	?bV?YD,
move to	+OeTP8L
moved	YLKV(*[
moved in	eWI8:FF
moved out	FOId8K>
moved to	VRC8S>a
moving	8YfBFUC
moving out	VXaE<L;
moyennant un	@FeMINH
mr	Mb.KQ@V
mr .	:NMBJaX
mr abara	IEPDFIa
mr and	Ja7PWO=
mr ashworth	Fn0KGKD
mr b	6UB:0Y]
mr d	TO;ZVIB
mr mrs	ATV1VXM
mr okafor	8/K>_Da
mr osei	R@@X8K_
mr p	DRC8]OS
mr r	;^Me:K9
mr rawcliffe	eFK>>R?
mr s	QTGKaD3
mr t	ZJ?EQ?P
mrs	KHAWcH@
mrs .	MMLGU=T
mrs a	P@H8dDQ
mrs adeyemi	CKTJaM;
mrs d	T=ADSe:
mrs e	DNV=bL@
mrs f	4DTDcFQ
mrs hale	dEJAA7Z
mrs j	TVZFVK5
mrs m	eGMEDKB
mrs oldershaw	aJMLING
mrs p	A[7IXHX
mrs rawcliffe	TJJa8Y4
mrs winifr	9_IQaC7
ms	Eb5CX9V
ms .	OQLV?SO
ms a	nEJ=;H=
ms r	??:LMLf
much	RO>HTQK
much .	]E@?cB4
mucha	@WAJTVW
mud	Y<I;YGM
mulhearne	bY1_B/.
mulhearne ⏎	a]:R@5@
multa	cI@?IKS
multi	9YSFCGY
multi trip	B_RLKJ;
mum	EZ=1]NJ
mumbai	?]C<OHS
municipal	jTA=O9>
municipal ⏎	V[?IOK>
municipality	YGI<QBS
municipality of	O:J?TD]
municipality ⏎	aYNL?LB
museum	Gg5P=CJ
museum ⏎	9ZCZAOG
music	FN_>K6U
musikschule	c]AJE>-
muss	[(lICGF
muss bis	V9i;=A8
muss ich	]@CHDLV
muss uns	H=ZLHZB
musst	BNQF>K]
must	l[V3"U<
must be	xQD)5N>
must come	<fDLCID
must give	YQ5MGL^
must have	SQZK;4J
must pay	TCOUB[8
must reach	V:d72?M
must receive	BJaEAZG
must tell	7EXXSHQ
mutua	WCPF;E]
mutual	OaQBM8>
mutual bank	PEa<<CT
mutual insurance	KcHC?K;
mutual ⏎	B_OEZI5
mutuelle	LV?VRHI
mutuelle des	?^LRMCN
muy	UQOU8IR
muy señor	WRXI<NG
muy tarde	RQWR5IK
muziekschool	BTXLXJ<
mw	Jc3FSF:
mw .	Jc3FSF:
mwst	f8FIN?J
mwst .	c@QLECC
my	fVC+:NM
my account	k:U6:E?
my last	@aEC>CV
más	[7TFNVI
más .	JLbCQL6
más tardar	Z7bT/CF
más tarde	LaILAN@
mängel	EaQX@H<
märz .	ATLWJ<Q
märz bis	G:IYRGZ
märz uhr	C;E@V?c
märz ⏎	U=;A:]V
médiateur	N?eNLNK
médico	K^QKDK>
même	GHi@W=>
même .	@XWMIMC
mínima	B?GMOMb
mínimo	O<[J=YG
móvil	6XQG[Y>
möbelhau	CGHFW^@
möchten	DXf53@0
möchten sie	1Si=>B%
möglich	YXIC/FM
möglich .	W^<I8KM
müssen	?QTKJ6Z
müssen nicht	5;;TbK^
müssen sie	RQa<<;1
müssen wir	V[?A=GX
müssten	dh.A?H7
müssten wir	_];DCKB
n	SWGHS;P
n .	URLXQ9=
n a	U7IK]HJ
n adhérent	Ba?VSMB
n b	]YFJKM?
n c	_6FKZMG
n de	aDKIMI@
n v	CaJ[0XH
n ⏎	KVY?E9Z
n'a	IaKTBS5
n'a pas	Qc@O6V7
n'avez	?D7Jj?[
n'avez aucune	PE>SOIa
n'avez pas	gIQE:JD
n'avez plus	?AJJdL@
n'avez rien	-MBNeF_
n'est	UaDME?H
n'est pas	hVIB=F@
n'est plus	SaNI@J<
n'y	R^JK?LB
na	KPK]Y5)
na de	RUL>RTH
na het	]8FJ[KD
na verzend	aLFNHOK
naam	aQZ8OC)
naar	a7aE<RN
naar de	WMY;FX/
naar een	^DGIVM?
naar het	RXWIFJ>
nach ablauf	cTDIALA
nach dem	OQ<G0>[
nach der	C7URWHV
nacht	ILCNZZ5
nachzahlung	N58fE5/
nachzahlung ¤	M;>ZR:?
nacimiento	@MPKLN]
nada	7@aRi7C
nada .	LAH_T=J
nada :	:<eJYLF
nadat	iCJK>MF
nadat deze	cIILDNJ
nadia	NVA8PBa
nadie	OUU;LGO
nadien	SXIJ?MT
nadine	WUUFAN=
nagpur	N@NTRNU
nair	>JM?IPa
nairobi	b0CX5TH
nairobi ⏎	e8Ha9;7
naissance	JdMNML;
nakagawa	7OSFaGG
namaste	^cF::76
name	.j86;Ok
name .	Wf8I=W1
name :	*]AENAe
name and	[>D@9?d
name for	9<JDF_^
name in	9LI?>Gi
name is	@j9MEFE
name of	Q@JGYCX
name on	_PM<6RL
named insur	G^HHSL?
namelijk	BdIKGJ>
namur	SPP?WE:
namur le	[@=F[KD
namur ⏎	V<ND[I@
nashik	>=GaREU
nashik ⏎	@?JaSHG
national	HVA_8JL
natural	lWFJ.@E
nature	a<IZ9HT
nct	N_SJFE>
nd	bG?S;KC
nd february	Y?RW>R=
nd half	dFJ@TC=
nd instalment	@NOaCLZ
nd part	aCJIHDL
ne	LUO2UIQ
ne le	BS^NJM9
ne pas	>@a:aIH
ne pourra	Sb@CCE;
ne sera	=H;Bb<Y
ne seront	Ib=KVJ<
ne sont	Y^FKJH9
ne souhaitez	F<lNIAC
ne vous	FR<AfU/
near	G/6Q13q
near you	<2=699s
nearly	2eXF&W9
nebenkosten	YA3X=Ha
necesita	aKEJ>L[
nederland	U]WG<FA
nee	S^SG;H9
need	;ING^QV
need .	#9.^abM
need a	OGaK?_>
need by	VKB@W?S
need days	Q9eNGKE
need do	6GUTNHZ
need it	m8N:5CM
need not	7FCKb>R
need the	YOXB9YE
need to	-ONQf'[
need your	OHR53aU
need ⏎	E^=[<IP
needn't	"#Haa>b
needn't do	36RKLJf
neem	aEYH9EM
neemt	b9=A_J<
neft	<JLdFJC
nehmen	DSSWTG;
neige	K@ZBRIR
neighbour	S/7P6q?
nein	[R]E<K8
neither	i<F:JBL
nel	L;cNJGK
nella	COaO=BV
nemmeno	Hh;IBID
neo	gF<J06O
neo ⏎	aVBQ??4
nergen	MQ6HCaW
nessun	7SFDhGC
nessuno	F,^BPB]
net	a)?w80%
net days	k=K4?G6
net pay	9EKn=E2
net ⏎	fAFa->5
netj	>SLZCLY
nett	LLLZVI>
netto	OGEj@?4
netto ⏎	ZD:I[MF
nettoyage	bGOKCKD
network	6TW<S[G
neu	TVR6/WK
neue	7UX0G9^
neuen	H^_N952
neuer	<HRPS>a
neuf	^]HH<J:
neuter	aHFD;HQ
never	UEJQ#RZ
never ask	?DMd?BW
new	GKJBJbS
new addres	G<aLTIY
new agreement	DeHMLN<
new amount	.=Baa?L
new balance	VFI9YH4
new card	9W>KP7a
new certificate	FaIKaK1
new customer	B7SDAk<
new deal	Kj<:87F
new one	QXUGJ>F
new ones	<i>I4:O
new payment	d=W@ILC
new plan	AbOKYJ9
new price	CD_C^<H
new rate	L-af5A=
new season	DbQE@S=
new term	L[;HCH]
new year	N?Z6?iC
news	?>DhNCV
news !	2TDYXa1
news from	NZFOH;O
newsletter	<D_QAZJ
next	IQR;M>a
next .	La<JQKD
next bill	DT@ObA4
next check	?aGBWEN
next day	6N]H;BR
next door	FF@TPXQ
next draw	DJNaHEI
next inspection	=SC?AEW
next instalment	eADGIL<
next meet	MDHCDFa
next on	HP7E]CQ
next one	GCbSDQL
next payment	c0B[@@H
next premium	b8=VON<
next season	><XIa>W
next service	/b<7G?R
next test	CmFHEF0
next year	BWdE8G;
next year's	V4WK;D_
next ⏎	8GM>ACg
ng	XPJU?FP
ngozi	:[C^LU3
nguyen	LiFWAB0
nguyen ⏎	JXSJVM<
ni	WY5R^B@
nicht	:HWJ]:[
nicht !	>NTJZG@
nicht .	3D;Hf>e
nicht ?	@@PIGXY
nicht an	_=EKYM?
nicht bis	l.c</C"
nicht drei	]FaMCN1
nicht ein	YQ>JUMD
nicht gezahlt	WG<JYNJ
nicht kündigen	LXWMHN6
nicht mehr	5aTG]A=
nicht mit	U8JDMXW
nicht nötig	D[7RBMY
nicht rechtzeitig	fAUD:L9
nicht tun	50USWF[
nicht von	=pR=7@%
nicht vor	E4=a7Ea
nicht zu	5IOG_GY
niemand	P88aMHa
niente	2@UW_MQ
niente .	42SaRXV
niet	RON9Q?]
niet .	Tg>P;GD
niet ?	2E^@LC]
niet alle	aMLODOJ
niet betaald	o44<8HS
niet dan	mHDA2CN
niet door	Ra7H_J9
niet eens	RA>ZGJY
niet in	ZREW9KQ
niet meer	;b56b?S
niet nodig	;UPENJY
niet op	^X4NOFQ
niet te	/:6XcBc
niet thui	><?D;Di
niet vanzelf	Aj?LAI>
niet verlengd	=f2J[I6
niet voor	BaHCZI6
niet vóór	a;^5G;E
nieuw	*o;OPW@
nieuwe	H8aKK?W
nieuwsbrief	<QVMHJV
night	Ea?@MaB
night .	M[??HPS
night before	H?HC@Df
night from	C@GD=_S
night of	e3E8CUC
night ⏎	MYUMX5=
niks	<NaNX?:
niks dan	DZTDRA4
niks voor	>>VZYM?
nil	"<AL~6E
nil .	1:G9gIY
nil ⏎	9RHRq9*
nimmt	^:aADC=
nine	CTFKF?^
nine month	ARUa?IF
ninety	_F^<DG8
ninety days	WQaEII=
ninguna	:OL^=KY
ninguna de	F=gMMOI
ningún	7i-R[GP
nl	ORGV@TA
no .	Fa@TQ=U
no :	LI=OK@^
no action	-=?UhDT
no card	^^4D6W2
no cash	aaI<5R3
no change	EcF=?R?
no charge	E>JY)Y^
no claim	a@:@9Gb
no earlier	>bKKIGC
no exception	j?E?;F?
no exit	GY=M^F9
no extension	DFPGBSa
no fee	K7G>R>d
no form	81j]8GN
no further	RS?Nc=0
no gap	OS]LJE>
no good	6IDBLBc
no hace	>4G^^GR
no hacerlo	YCUK9MU
no hard	=>mHTE8
no hay	HaI>ZGI
no hurry	c@IXBG:
no interest	SVK@>a@
no join	:=?GBl:
no la	D_QS;I<
no later	a6lW(@<
no le	AKIHdI>
no lo	F[Z]4E,
no longer	:dDNh3/
no me	[RPEDG@
no money	Z4Oa-<X
no more	L^89a>*
no need	0L@bQ?Y
no new	7ELh<CM
no nos	RLd;?F6
no obligation	52J=8dY
no paga	fD@D?FY
no payment	FA@8a=Y
no podremo	BLE<:?d
no podrá	hCBJ?MB
no problem	97T@Z]P
no puede	S/EV@Ea
no quier	:BaJG_I
no recibimo	RAQF6Ga
no refund	N_N5T9H
no reply	K<dYLI?
no responda	:QZZEG@
no se	Me1Ra?F
no si	W4]EUG7
no signature	Q]MGWH9
no te	=EV:MR[
no tien	@9UYPEU
no tiene	M,3dSCY
no ⏎	KUNaW;7
nobody	>R>OaSF
nobody will	8b?YXB6
noch	kdB9;A;
noch bis	3f@,aPA
noch ein	=]HJBLW
noch nicht	g@VD>F<
noch offen	kCD<@LG
noch zu	eJKDEMK
nodig .	O]OCKJ>
nog	kWD1X=5
nog dagen	VG=KaMH
nog een	5YREZIX
nog even	:aPGVE>
nog niet	x88@2F6
nog open	j>JG;E@
nog tot	T-aFQHQ
nog zes	V^5J?IU
nog ¤	dA=@PE?
nog één	aA=MYNL
noi	N?UDMI[
noi !	a;GFOBD
noi .	X;CGTMZ
noleggio	AAY@OC]
nom	VdHF;O>
nom ⏎	Q^RMJL?
nombre	_KP;2Fa
nombre de	YOKJ>NX
nomination	AQBGEGc
nominee	>_JCCLR
non c'è	>:dEUJ;
non ci	?=WUJVV
non desidera	[8MJWMA
non deve	,3RaaFa
non devi	=5@]ZXA
non la	GPaG;FC
non le	R^KJ@KE
non lo	XEXGPG;
non oltre	XJTTLF9
non paga	KDEE;[a
non payment	YO9H>M_
non più	T@OKXKF
non può	bMHF;KR
non refundable	Z=VDVIL
non risulta	eHGJAMH
non sarà	K><WVFV
non si	Ep1=VDS
non sono	REXH?XH
non ti	=RKJAaE
non viene	OBfMHNB
non è	pN.N;CU
none	:>R=bHa
none of	aVUGBK:
none ⏎	=GSBWZT
nonostante	cKEKBOK
noon	IF[#/Xa
noon .	8SJA;Y[
noon on	GOa2IaD
noon ⏎	]>K?<RT
noor	DXO>KRQ
noord	H?O[VIA
nor	]>:;]FG
nord	KZRZ<D6
nord ⏎	HNU^BF=
nordlicht	Jb8V1?R
noreen	XZ7T92O
noreen mulhearne	ZaK?<F8
noreen ⏎	TN>]<9L
norma	W<CH[JP
normal	;7KFQPk
normally	C6Fc8]<
norman	RAC@X>Y
norte	JON7VBX
north	DHMB[=Y
north ⏎	OK@IXFT
northern	a5AY,<R
northgate	=FYIDVP
northmoor	_INET<D
nos ha	a:5c2G;
nostra	IM@U8Ib
nostri	X?[JDMI
nostro	VWE<PJO
not	URK=Q^=
not .	^8JJCKW
not a	,QEQUNd
not attend	Q=J@UEZ
not be	>]78VXN
not been	oTF<5A8
not cover	[KZV6DM
not drive	W8GCALh
not even	<bSKKJ@
not extend	Tb=NLN;
not for	7Uq<)L&
not have	:7Sa6Gc
not hear	FaFWDMG
not in	i>FXB;4
not includ	V_SJBK:
not later	YY=E6UJ
not less	J=lNIM9
not make	9;KYRJa
not need	;^4U^;E
not on	KS?DDTV
not paid	y6:P)7)
not pay	4G?GsCC
not reach	i>HS<L?
not receiv	aLKLGKJ
not renew	4{)JU?(
not requir	X=JH]H>
not send	?@IBeIT
not take	9EIYWMZ
not the	^RI[6A0
not to	KPOBaW,
not transferable	CgKG?<;
not valid	6IBB<eP
not want	P;eNHM?
not wish	S;eNIN=
not you	:MNeRCB
nota	L4IaD@V
nota van	?MKZWMH
notaire	_D<S:R=
notarial	W<LAYAI
notary	3OHYBTZ
notary public	@THKJG[
notdienst	D[RYCL8
note	Aa_9N3O
note .	U<[A7Ga
note :	L@XJEVW
note that	KYZKNJ<
noth	"=K=~Be
noth .	#OS<cTV
noth and	BZYCO>B
noth else	8UXGcH4
noth for	(-@;p_P
noth further	G:I<bKT
noth has	R^S^5A8
noth is	,DUI_5c
noth left	>:LCKJh
noth more	:P?NdK>
noth owing	5IMA_J[
noth to	""MHlDm
noth will	7_5D_DM
noth you	>7X^DHY
notic	@eGGQKK
notic that	@aJNXK9
notice	S8c@O@[
notice .	GALAMAj
notice :	6DU;XcS
notice about	QaSE>I<
notice before	^5PJAI]
notice by	<5oLFA=
notice date	S=ICTJZ
notice for	f,9AFJa
notice from	DIVI@ZP
notice hw	aKNLJNG
notice in	a0L@dGF
notice is	Q7a>LFV
notice no	KAZ@YGK
notice of	Z2VS:<a
notice on	4aaGVD<
notice period	IPXMGM<
notice that	[fJ;5DB
notice to	R=?E[6b
notice you	>Y5AbCE
notice ⏎	bFIS./Y
notifi	H^aH@M2
notifica	ZVCG>LT
notification	_Q?HB[>
notificato	hEOE=IC
notre	X[9*e<6
notre part	aEBGSKG
nous	FRRPS5O
nous .	BGGEaAS
nous accuson	EDOEaM@
nous au	D9hG@KQ
nous avant	<?]E><Y
nous avon	A8<YWC[
nous est	:VMA_J@
nous l'écrire	?@hKGNH
nous le	FfFZ:S6
nous ne	LjKA:E;
nous parvenir	Q6eE=S9
nous somm	T<XJZ>B
nous vous	O_EYA@K
nouveau	3MGLX:a
nouvell	6OiLBI8
nouvell de	=>lMGJ>
nouvelle	8MZV<XR
nov	c9%EMFU
nov .	TA:PINU
nov and	^M<MQF4
nov to	P:JJAaF
nov ¤	m7F=R7%
nov ⏎	@N6HRQV
novanta	@AXJDM]
novanta giorni	@AXJDM]
novedad	3Y_KFJE
november	eL2aJ@A
november .	@Z/aRW?
november :	N7F[N?R
november and	O9I]L3Y
november at	;9FHFUe
november en	aB=JYM@
november so	JBLa@FH
november to	?WL^EEB
november und	gA6B;Ka
november ¤	l?G1?XA
november ⏎	QaN;R3L
novembre	a67Q[?H
novembre :	NGR:aGC
novembre e	Z@;DVKW
novembre et	NGE<LHa
novembre ¤	SBQWGA?
novembre ⏎	_BX>JKC
noventa	QDaNHOA
noventa días	NDaNJOB
noviembre	i+3@Z>T
noviembre .	Y=D>?F^
noviembre de	cAG?HFU
noviembre y	^F6E]L=
novità	L@cMEMI
now	EJ96]dM
now %	8aXA@BQ
now .	[[1BPDC
now :	9VA;jH=
now and	?PIJG]P
now clos	7CX=iG=
now due	gEM7BHM
now have	GBK8ZQa
now runs	GTCL9KY
now ¤	<]=0Lc:
now ⏎	fDK:>GW
nowak	TNJ9]HR
noël	EIPaYE:
nr	L^IYF1F
nr .	I[IYH1K
ns	:ZV^MF=
nsw	aRPG@JB
nu	SVT5G6Q
nudge	YTDF@EO
nuestra	aINZAI4
nuestra consideración	TTHY?L@
nuestro	ULW80C^
nuestro :	TPQI<NW
nueva	QZF<HTU
nuevo	<DZN]U?
nuit	U>aLHLI
nulla	)a9UaVU
nulla .	9YFYUGT
number	FQ;C+ao
number .	BGVD2cQ
number :	/YA83Cw
number and	K[?;:YJ
number by	_XAHD?F
number of	VdHW6B0
number on	XJBa5W-
number ⏎	aLHI.>b
numero	QRU7OBA
numero del	?PTHELT
numero verde	R9aDUKA
nummer	SZ>BIEU
numéro	KWL=IDS
nun	b?A7]@4
nuova	9i@YNF/
nuove	N5eGKI>
nuovi	<7ZFaIW
nur	8aM/9u+
nur bis	:RK@7]P
nur für	@=:Vaa?
nur noch	5eJ?>VE
nuria	c@N@PF>
nurs	hgF@-B.
nurse	4SKM>Ac
nursery	H]9)]5N
nursery ⏎	>R=5Z<b
nutzungsrecht	=TF>XLR
nutzungsrecht an	@JKCZMT
nv	L@[KXLC
nwosu	Z>D9RPX
nwosu ⏎	U@E:UD_
nº	HQP<RDa
nächste	.[^D99U
nächste abbuchung	EJcMEMH
nächste wartung	<jRC>F4
nächsten	7NhFVG6
nämlich	bd5B<J4
né	RRHC;@Y
née	>;LKTDa
née le	;<OLOEc
nötig	>Z7a=JX
nötig .	>Z7a=JX
número	AQK:2dQ
número de	XJRG=L[
o	lWP<0FF
o .	a97J@D_
o b	C8LJGMj
o con	dV>I=KD
o en	hYA=8J8
o pec	D?hMFMH
o por	hUPD-H5
oak	o6T?%Fh
ob	O2aA>C[
oben	<HQC[LR
ober	P?[Z@M?
objection	hXIEBK:
objekt	N>=@^GK
objekt :	MBACbH:
oblig	aQ8;BBS
obligation	;KG9GcR
obligation .	6:G@QTa
obligation to	B=QGEf;
obligatoire	LKUM[N=
obra	F[;MWFX
ocho	L>TGDHa
ochoa	Z];K4:M
ochoa :	hHKA<G:
oct	MXBFX>I
oct to	VFMU7HY
oct ⏎	]VHEZK/
october	MKKPE&d
october .	CETUI0^
october and	bDED9=_
october to	NXFNa;B
october ¤	LCO>^O?
october ⏎	E[<E0=[
octobre	g:HX7OE
octobre .	XDTKKX<
oder	qX]/"9.
oduya	4WPXHC[
of %	TTYO'PI
of .	WQRTA7D
of :	abE9VA.
of a	SV]G;LB
of account	R>T=[LK
of addres	HaHMaN6
of admission	CENHKKa
of america	LaMNLL;
of an	J;VMLN^
of any	F;YE7Ea
of assessment	X7E[MIM
of august	TMGZ:HU
of birth	=XJB>K_
of busines	^PAP<A?
of cancellation	XLA?[L8
of charge	:DTZR4[
of commencement	QMLK[O?
of contract	FaJMKJA
of court	@FLaBMO
of cover	3v@=AF/
of date	0tFGTC#
of days	V<aLROA
of december	R59QYJR
of deposit	7EMYF[Y
of each	HV>>c?G
of employment	D9J=FKk
of eur	a=H;BZ3
of expiry	>|HJAH"
of february	YAWZH7J
of fine	_ANGVH?
of grace	gGKE?MF
of india	F;ISQK_
of insurance	JjFA@G6
of interest	2][4=E]
of issue	7[Q=HGa
of it	^TaM%7E
of its	MQ^L>IK
of january	HKN>Z7[
of land	E:N_=HZ
of march	7a1V[KD
of may	6N8]P<Z
of month	>5aa^J=
of motor	?TG?UFa
of mr	TXXCC=F
of my	V<F<CDc
of november	BSEYU:N
of october	PFXM>Ia
of one	S;UC6j3
of our	<=SWC[Z
of payment	DHPTe:=
of premium	U^HB>MA
of r	b9;SaO"
of registration	?KLJ?Hc
of rent	7><BOLh
of revenue	EUKY]J3
of rs	e3=W].4
of s	[UOX7?>
of secondary	S9G@>;a
of service	L8QFXIV
of shar	a=HV<B>
of six	NLQIC]<
of social	<NLf<I:
of st	e;H<M<F
of stay	HjKLJA4
of ten	C8VGa^=
of term	=[aFFDA
of that	_OTRVH+
of them	aDX9LMH
of these	CcOPQA5
of this	LKH&HZ_
of twelve	>Q^]FC:
of u	H;jLGL8
of up	GQM:NL]
of us	Q(jd>2C
of via	[:YE@X<
of which	ZZS:DFJ
of work	R1I;T=a
of year	9WE<[FZ
of you	YD^C/9[
of your	G<SNfKK
of ¤	k9E9Lf8
of ⏎	VV==@PW
off	A>O/S}@
off %	aJVNBLJ
off a	7N@9Bl7
off and	Jf6FN=C
off any	H<aIE[@
off auto	U(eEb94
off by	[DL?ZD>
off for	S>@L4Ya
off if	UFJIB]@
off in	GBhI=CM
off on	PDC1Q^Q
off peak	DR]EX?5
off so	Ja?b5F<
off the	JOS8[T=
off to	UK==a7F
off until	UNQLH]9
off your	P0U0WfK
off ⏎	7T9;UcA
offen	wJB-FB/
offen .	]NK7SD>
offen :	eJEJDNK
offen sind	gJ@GAMD
offen ⏎	hMNF7NM
offence	WaJMK@E
offence .	PhHJDDD
offener	aXHF=L>
offer	F@)H?tF
offer .	=GI[Da8
offer of	L9JSDCe
offer to	mN72J-O
offer you	T_C<;8U
offert	9JG=Dk1
offerta	WB@WLVE
offerte	/N<86nM
office	OGSaK2T
office .	QmC=><C
office by	UG_6R2I
office clos	c<R@OCO
office hour	aIJFCMU
office is	a?QRC@D
office of	UFF[L<M
office on	7<J^]GG
office or	lFMH<JB
office ⏎	WG6NLDZ
officer	C-LAEj]
official	8NG?aWO
offline	Za:LVK?
offre	>RC>RaC
oficina	Df@N2B]
oficina de	SXHE;LT
oficina o	Y^FGEK:
often	R@aA[F=
og	O94[EF^
og link	KA8PPJ_
oggetto	:]LNTOG
oggetto :	@]MPRP>
ogunleye	>MJ[CSP
oh	GPY<E8b
oh ⏎	N9RIWJ^
ohne	afH5-LD
ohne abzug	tFJ98<B
ohne kündigung	H0lG=K8
ohne unterschrift	Q>YJNLT
ohne weitere	lF?I:MJ
oil	B:C6fPN
ok	X;@aPFG
okafor	EDL/Y>f
okafor ⏎	CDI9aBa
okonjo	6^AKZB:
okonjo ⏎	<cGOIF=
okoro	<aHE;AS
oktober	KA9cTOD
ola	QHHA<Fe
old	8V>YLEX
old .	GP^LJW9
old card	O/HG?Go
old one	7=HaU8a
oldershaw	aJMLING
oldershaw ⏎	aJMLING
oliver	:>IZ8Gf
olmo	<Q9WQAd
oltre	^CXPNE0
oltre il	OK[TMF9
oluwaseun	R7=<UM_
om	L?[;JA[
om de	Q>M@bG6
om te	SLSHXI;
om u	[=PV<IN
om uur	RZFN/:X
ombudsman	X6PaQI5
omschrijv	?QTT[LC
on	HW>TWJS
on .	@QJSc>B
on :	4QCQ]JU
on ?	[LWMFK>
on account	j=EC5?a
on after	R^L?S?7
on all	9;JP?i<
on an	PaWLJM;
on and	L?KTB7e
on any	DYJBCa>
on anyth	O6CX<XX
on apr	9UM^QKH
on april	-YJdGIM
on as	^72U]FH
on at	H@LITRa
on august	-a>USBT
on by	K7CKRB^
on dec	HJ7Nb"R
on december	U2GbY#M
on est	a?LUCK@
on feb	OU?:IPW
on february	OdI=H>U
on file	;XaC2AX
on for	C:yDX4"
on friday	AVa[W>*
on from	M7BFGac
on hold	65C84cc
on it	I_75POM
on its	'G_kY/"
on jan	RW@]OF1
on january	?R.SaAZ
on july	N8Q^G;Y
on june	QaZ=/SH
on last	bDWACMD
on late	[KLR>KC
on loan	4YT;:Ga
on mar	ZJS8O9U
on may	"VXAbES
on me	[:KEMAS
on monday	R6XAW>S
on my	^aEI>E9
on ne	J_JD=EW
on new	XaBHIU:
on nov	IM8YLCX
on november	[KBaCB<
on october	YBHQ?7^
on or	S:Sn5@J
on our	TJC*YRO
on repart	I2iMILB
on sale	aQG42d8
on sat	C2Sd62V
on saturday	8Bee.RE
on sept	OM8DZEU
on september	PV]=0=T
on st	MK^YW;'
on sunday	b7N:5Ja
on th	4]]^XC8
on that	NZXV?C9
on the	gLC?Q6S
on this	6m59T:)
on thur	M@M8LFd
on thursday	M:[VP4V
on time	T@JOJFa
on to	AbIZT<6
on top	a?Q]8M;
on tuesday	S@L^@5T
on until	HEWDcK3
on us	'+EFW|/
on vous	CTN_0QS
on wednesday	B@[PKA_
on with	]:=F7Ff
on work	?TD?WCV
on your	Tg3[FA)
on ¤	J>^F]HB
on ⏎	U+GY?5g
once	X^fHI<+
once .	8QOfNE>
once ?	fFJGINE
once a	QS?;VDR
once it	daIF=E7
once the	PZ]?,ZF
onder	b8a<ID;
onder vermeld	eJJ@?FI
onderhoud	GS^NHL?
one	_SR1Da?
one .	NDYKV?P
one :	NaAFDGL
one ?	EA4B9Ef
one and	HaG?D]4
one by	SHMY?EN
one come	EVR@9Aa
one day	VLRH>a@
one free	IPJI]P:
one from	;aUDPEC
one go	eGLBPH9
one half	VUSJJQ<
one in	WbSG@D1
one is	ORD^;=I
one month	X9JIFL^
one month's	NL^IVI<
one of	ZVDY7_2
one on	B7G;f;W
one year	<OjKTW"
one ⏎	X6D=Q_H
one's	U=Z4Z:X
ones	@j4,[L>
online	Z[G7=RJ
online .	Za>90JK
online at	MeKKFL@
online by	Z5R=:YT
online from	LAJaHT:
online or	HgFA@ED
only	7TA2:yT
only .	=8T)Ci_
only if	[KF?V<N
only need	2DG??jY
only the	P9ICZH[
only until	<aCGEUG
only ¤	6DK8:r1
only ⏎	:E=:aTS
ons	BHOLNAd
ons .	KOUA=D[
ons binnen	M@PZ?[C
ons dan	L^KVBJ>
ons een	E7XI]KB
ons kantoor	_EIK?LT
ons niet	JBW[JK=
ont	5GWTEQ]
ontario	V^KP?D8
ontvangen	=J9EoNI
ontvangen .	SU8GaJI
ontvangen op	6F@@lJF
ontvangt	G:T_QH;
onze monteur	><UKCK^
onze reken	cKD;MKE
ook	[bDNC@<
ook .	Q_BG=CS
ook als	9[eG=J9
ook niet	R]1G]J>
ook voor	SW5ENKX
oost	RNZV6@;
oost ⏎	UAKW8AC
op	>KIaK9a
op ?	EZG[HJ=
op de	PQNLY:B
op december	=E7En:X
op donderdag	S9JF?Gc
op een	:FRa@Z<
op en	W]DF>IQ
op februari	MZQV?0G
op het	cLJFLF?
op januari	JNIRV6P
op je	EAW_@JC
op juli	G8]GJKW
op maart	5^LSC9Z
op met	V]?IUM>
op onze	[O=8SWK
op proef	CZSKHI>
op te	RM[@;I8
op tijd	Kc0E]E9
op uw	1EWmJA+
op voorhand	??hLFL@
op vrijdag	YWOF=GC
op woensdag	ORP?<CZ
op zaterdag	<KQV8XT
op zondag	9BWLUMZ
op ⏎	Y8[6H?V
open	WGS-0aZ
open .	nKV?>5-
open :	ND9KRF_
open again	NOTC7=_
open balance	>MD:@>j
open day	YT^@C9D
open for	eT?H=DL
open on	P@W<MXP
open the	Ue;D:U.
open ⏎	dOSA;OA
openstaand	7MKBjLK
operation	VVOA;BT
opgezegd	L5RHbC5
ophalen	4aJENEV
ophalen .	BaGMJND
opnieuw	VIg?7H1
oponerse a	BJaOMPM
opposer	P7kNEM<
oppure	lV8G;KG
opt	H5RN3cU
opt out	I6R:3cW
optical	CND[<H^
optician	=VQ8aNH
option	fGNV>C@
opzeg	;R]LRLB
opzegg	6BW=fDA
opzeggen	ZP]=EA&
opzeggen kan	a(^EDG9
opzegt	C3PBND]
opzegt .	A;GDSFb
opzegtermijn	NaYJ>>-
opzegtermijn .	WYKIII8
opzegtermijn van	X@]LFLA
or	n]K="SP
or a	NVOSY8F
or about	:9Ea<Ac
or after	-@TP8Vg
or ask	eIGEEK@
or at	R_E<OT/
or before	iBNk".)
or by	W2T^1<R
or call	K_YE<@A
or cancel	[]:JUK8
or card	]5AC9UU
or in	PaTG<B=
or it	R-T12^]
or january	;;FBCPf
or just	D=Q?bFN
or km	5D?DR?e
or leave	C>TG9L_
or more	;H]GFaG
or no	cHTADAJ
or not	HVG@CE]
or on	VWJG=>S
or online	Pe@I@M7
or pay	hKJKCI?
or quit	OU7KHLa
or ring	[DU:=ZJ
or send	_9DCCKa
or the	aF?I<YI
or through	gFTE=HB
or transfer	mFH?G=@
or we	dRDB<;T
or you	P[JKXK4
or you'll	;kUE<?5
or your	b[W4'[-
or ¤	X7@XEb3
or ⏎	_@IOCJI
ora	3DTJM]Z
orario	=AjL@NE
orchard	O:=,T]T
orden	Fa?OTGD
order	E5?G^kA
order .	B?J>J][
order :	KUZXE6I
order a	QfD=:R3
order by	1W>6>n<
order date	WCG=_<C
order for	FIJ@d=?
order from	;>JbDY=
order of	?EKF^LU
order on	a;I=>@]
order or	gIMM>KE
order plac	>HDGGfB
order that	^>H8;DZ
order to	?@J]c>6
order total	UEM<O<Z
order ¤	VKM;OSD
order ⏎	a6ELa7G
ordinaria	D?LWaJK
ordinary	J/Fk1VP
ordnungsamt	D>D6c=U
ore	VTFXF:L
ore :	LaLF>G=
ore del	EQSJ@Na
original	1YGH_=R
original ⏎	MLQG_J7
orla	MSV;;RR
ornella	Q=SDaE<
orthodontic	a?J<ZF1
orthodontic ⏎	_?J>TF1
orthopedic	_FPV>M:
os	87da>KA
osei	FQ5VF>a
osei ⏎	FQ9[IDS
ostheim	S>EVK:<
ostheim ⏎	S>EVK:<
other	lQSC6DC
other .	aYFEAHA
other half	f?JOAE@
other ¤	k3DHL3L
otherwise	m9x(#70
otherwise .	a7h@;B5
otherwise the	[@R>:TR
otherwise we'll	VbN@>=8
otra	GISOL?X
otro	;={?<JH
otro año	I5qG>K;
otro mese	S@_JCLD
otro seis	AIaLGIC
ottobre	[0ISTJO
ou	~NX-"BF
ou en	qCB>5E?
ou par	^SN90CU
ou virement	jG@K;LJ
oude	JPCD<^X
ouder	c@N>1AW
ouder van	_@RF;IQ
ouder ⏎	X:WC;EU
our	DK;LB{B
our account	x<C'O@-
our agent	=LH<Cf@
our bank	_@F@G[:
our best	EKP^PG@
our client	nJ>4OBB
our fees	;ACXJHd
our first	?QaOG[<
our letter	TCFG_L@
our office	K[RXOH9
our record	OOM?PEY
our ref	VPK?^IL
our standard	JgECD@=
our team	Y5Ea7AW
our term	_5^?/;]
our van	BBIZE^<
our warehouse	;CKj6?B
our website	V>DFUHY
our year	:FXN_I7
our ¤	V:IB<b?
ours	MVLFRZ:
out	?NJP[JQ
out .	@QTGU4V
out :	F<@V;Mf
out ?	]=aK>CQ
out and	aRBH5[8
out at	J3L_Q7R
out by	8aISP2O
out for	OQE_PA1
out in	8AMCMWd
out of	1OGAx0O
out or	=V]NEW>
out the	C2U9^Jc
out to	VRQS;HM
out your	M<KWBDX
out ¤	LEN?:aS
out ⏎	_;A?<@_
outpatient	@<HKILh
outside	d,;/;_U
outstand	S'BaZV"
outstand .	YGJGZL=
outstand :	;IN]YJC
outstand ¤	aKN<NGD
ouvert	G3V[Na2
ouvrabl	S;YJVKF
oven	<aaU>K:
over	EaLHJUD
over .	=r;THD3
over and	J8BJFUb
over christma	a?T;9D[
over de	IAWZOI@
over for	23c_c@0
over from	OPO;ZDN
over on	HdF7QE>
over s	==JSAaQ
over so	=ZGHFKV
over te	cDE?FGU
over the	U@_>E;W
over to	aEZ<M>N
over vóór	KHBaALJ
over ¤	A2C4ai4
overdraft	YLWP2BP
overdue	^HR2R=I
overleaf	cKVK7GI
overmaken	z>597?=
overmaken ?	hD@GCHH
overpaid	;;Ba]A5
oversea	]DJO@HP
overstappen	PDQK[M@
overtime	J?Fa=EO
owe	c7?XSF8
owe by	iNMB@ME
owe noth	A?IAbLT
owe us	O?IRVY<
owe you	)DIt.CK
owe ¤	wAE%R@.
owed	K/NOZ7X
owed .	:KMEhJB
owing	L?E7i?C
owing .	;SMAiH:
owing ¤	qKLG6M>
own	AgR:9SN
owner	SP@Ad;B
owner .	JAI@YET
owner :	;cOV,CV
owner name	G^LGUN=
owner of	GKL;aDP
owner ⏎	^=O8TDT
oyelaran	UX:MVBA
oyelaran ⏎	Q[;MWD@
p	EYLF@N[
p .	=PEOMIa
p a	MjS1NK0
p m	YJR:?7[
p o	W3=RDFa
p s	SHaQ>F;
pa	O?>7aE[
pacht	g@>:R??
paciente	a=B=OFW
paciente :	V>DBQFY
pack	UWL'QNF
package	>^T3]Y+
paco	T=SZ5CJ
pads	BAGEd?O
pads ¤	DFN:aDU
paga	U>0KH[a
paga a	N@GF@Ka
pagada	:ONAhFA
pagado	P4>3aFM
pagamenti	MdBAEH?
pagamento	RO@YP<6
pagamento :	gU>FCLF
pagan	bMKJCMA
pagando	cEBCFUC
pagano	T:YJVJG
pagar	{G3;0BI
pagar en	dJFKBMI
pagar ¤	eFRF<KG
pagare	R.T3S?a
pagata	W016[Ga
pagata .	aEA@NMF
pagato	M;BEdRC
pagato il	1NSEiJD
page	IIA/38r
page .	aQJ>OIN
page of	PVGB?LZ
page ⏎	XPIF=KW
paghi	qY;=1?:
pago	a:DOZ>B
pago :	M7QURFR
pago de	aH?EULF
pago ⏎	eI@MCNI
pagopa	rB;=8J=
pague	t919HO0
pague en	TCGEXV>
paid	J?AXt-@
paid .	V>N?E@]
paid :	ZJLMVJ<
paid ?	aNNNCPL
paid at	p<H:HA6
paid by	N99ElE;
paid cash	CJOHaNJ
paid december	dIJN?H<
paid for	SP<FT2V
paid in	KI:ITIX
paid into	@CHi<K?
paid it	ZYJNNK;
paid january	1fHZaE2
paid no	gIJHGMF
paid on	E%Ig^7D
paid out	IAYd9H@
paid plan	WAdF6IG
paid r	d=I6OF4
paid thank	dMNA9MR
paid the	W:HF_G:
paid to	IDKbS@9
paid too	:KNa9LT
paid up	0_TGX.G
paid with	#6VZv?,
paid within	MDUQ8C]
paid you	T:A]B=H
paid ¤	a7=MG2a
paid ⏎	BS>QV,]
paiement	MAIXM_+
paiement :	iHMC9JA
paiement par	^DaH<MJ
paiement ⏎	;EV^XAD
pain	BHTDELc
paint	<6IQQSa
pair	1UCUMTN
pair of	B[LCSX=
paket	6=TN?f<
pakket	LQNJ<YR
palermo	K=aJEJW
palermo ⏎	N@VLHLX
palestra	V@CBWFX
pan	NHWHA>Z
panadería	X<UHVM>
panda	YL;<^C:
panel	6fOSHV)
papadaki	ASJ<_BP
papel	[8P>:<X
paper	GEO#UDi
paperwork	@HdLKLS
papier	58R@Oa^
par	5KZSXLQ
par .	>Q=^^F?
par carte	ZANAUG?
par chèque	_Q99YFA
par courrier	=KM[SCU
par la	F2ZOC9b
par le	F[RIDJ?
par lettre	L4kMMM@
par mois	1VaKGSB
par périod	P>aNENJ
par téléphone	Y<eM@@D
par virement	B8;cV<=
par écrit	N8^ARGN
para	VVX2@Y<
para el	aLB@NS<
para la	2TYCEG]
para no	e=QK<NJ
para que	VH[G/KU
para ti	CdDNDKC
parade	P@G<@<f
paragraph	FHQaEI=
paramaribo	f;>HBFS
parce	N:YEQVA
parcel	B+TETVa
parcel ⏎	VJFVUC1
parcela	eKV=4EN
parcela :	dNMB7GP
parcheggio	aX8EGB7
parent	d<?;Z*U
parent :	Z:AFZHL
parent and	cKMLJNB
parent de	K@PBaE8
parent even	N=GFD@a
parent of	[9W;WEN
parent ⏎	T/M?X9W
pargeter	D^VOJI>
pari	MZNY@K;
parish	^IVK+NM
park	AbN1aM:
park appeal	ALNJaME
park charge	Y?F9_<=
park in	[DLKHa<
park office	QHUAYK;
park on	Z7CGB?f
park permit	>a<EXBS
park servic	<JGR=Kc
park ⏎	YXM>X9:
parle	S@HVVJC
parque	>=E?BbR
parrocchia	QBDI_H@
part	Z>SW=>Y
part .	DYTHY<D
part and	aQFIEDO
part of	V4PW?;T
part ¤	eHL=MHE
part ⏎	IJNJJ>b
parte	@SWD[>H
partie	MKUaNB:
partir de	SCM>WSL
partire	CaHMJOF
partire dal	CaHMJOF
partner	L8OWFB]
partner ⏎	]DA<?CY
party	jIb0;3A
party give	GCeONM7
parvenir	c1a@2O5
parvenu	@ECGeME
parvenue	9YWHTKD
parviendra	P>AVQKY
parzelle	aCA@UCB
pas	aCM>PEY
pas .	Q[DM7A[
pas besoin	YOTV@I<
pas de	[aI6NS-
pas les	dY>IDCD
pas op	:9ZIXLU
pas reconduit	Do4LCL:
pas votre	7^ZGPKB
pas vous	MYaGFJ>
pas à	E=KB^IW
pasa	Y<a:QEH
pasa de	B?aE[LJ
pasar	jNDG:MD
pasaremo	1SOEhI=
pasará	TGKL?Na
pasfoto	HaDMJLB
pasje	LS8KYKR
paso	b8YO<G8
pass	2sPJAN=
pass .	SF_Y4E7
pass is	5QX?1UW
pass on	JaHUCA;
pass to	a_?8PW.
pass ⏎	<m<A;5F
passa	kS2Y%R4
passage	K@JMIS[
passano	G<XIDYS
passe	BeI2S7Q
passen	R@]IAMS
passenger	C;9Y2.p
passenger :	Y6IDE?^
passeport	EhFKFH9
passer	bAG@NQ=
passera	D9VLDLZ
passez	Y[JI@G<
passi	A^SJ?MD
passport	Lh>F?2P
passport ⏎	@mKKUJ1
passt	:MZKEHY
passé ce	LNX>DUR
passé cette	WWW@3DD
passé le	BaFKKLH
past	PrDM"=E
past due	oPB9/EF
pat	;/a?QR_
patente	Pc;B:JN
path	RBS>8?b
patience	<PTB=aT
patient	R?9DO?c
patient :	BS@;M>c
patient name	<HOM:Oh
patient ⏎	BPJW;D^
patio	T:ZC9aV
patiënt	YIFV>LH
patiënt :	YIFV>LH
patrol	<[GEC:Z
patron	NBXCcD1
pause	X-m=6;R
pavilion	GCLSCLa
paw	BZ[HBF>
paws	RSJ3aA?
pay	c8=[OW9
pay .	5S;Ra3[
pay a	?ZYKVK<
pay as	WOO@AK]
pay at	z;G9>U,
pay before	QO@3Ee/
pay by	~8B#M<"
pay date	7@Hd?FN
pay for	.aG;2cS
pay in	a?EJ6WV
pay it	e<DXB@K
pay no	aKNEAX?
pay noth	K4UC;e9
pay on	],QD]:B
pay online	}9I72B3
pay or	cMNHEKG
pay period	:DJkDJ9
pay r	A@KaYB>
pay the	IR;O]U7
pay this	cFJCGDH
pay to	L?L_3CX
pay until	6=HQZaG
pay within	c5FU,@W
pay you	"JDn][H
pay your	>m>7><5
pay ¤	c5IJLHL
pay ⏎	0-M^bUL
payable	BKDtO/B
payable .	;DNVdBI
payable :	]UNS>NF
payable at	RGKA_G8
payable by	ITD2^=W
payable en	jHJ==KI
payable in	^YLK1=E
payable on	YOCP#9Y
payable to	#6Iz2;Z
payable within	NGaVGL<
payable ¤	NaI;UF.
paybill	hGLF;CD
paye	==Gb?GQ
payer	[B,%U6a
payer :	6IK;[Hc
payer ¤	mHBC7JB
payer ⏎	^AC:HGZ
payez	X6L<Ca3
payg	FJML<H_
paying	RQ6;_UA
paying the	cTMCEGF
payment	c+7_eE*
payment .	M5CIi8K
payment :	XAJFf:(
payment at	BGSaHKA
payment by	RZE2N9R
payment can	eHLZ;M>
payment date	8IOm4J=
payment due	r1GV:7"
payment for	rTV-;?/
payment is	4KD]YdF
payment method	WX?QEBA
payment must	iKKC:KB
payment of	T82APX_
payment on	_=GRUE0
payment plan	h==.SE.
payment receiv	P>E?_G6
payment schedule	R9C^HCM
payment term	iHN>=HI
payment thank	]LID5NV
payment to	2SAoJ<4
payment was	f6A=EZ?
payment will	.OGb]E3
payment ¤	R>=Ba6W
payment ⏎	NPG_>5L
paynow	O<JZa81
payout	1=Kt1:5
paypal	4ZFVg:9
paypal on	6^IWb:<
paypoint	v:FD+E<
payroll	B=9dS<L
pays	2THaPSE
payslip	*NAx9:#
payslip ⏎	6?El6G:
payé	M36[^4F
payée	[CWJ?MO
paz	QCXA?KY
pc	:b>@TT<
peak	5Y[KT>H
pec	FPcECU6
pecan	bYG@=7G
pedido	:LDBNIc
pedimo	B]JV9LT
pedir	?fC=6HZ
pedir la	PWMH;LW
pedrazzini	U:cKAMG
pedrazzini ⏎	N;eKENI
peel	>TB@C]Q
peeter	J<U?G^B
pelican	a>H:aG<
pemberton	KZZB@GL
pen	GGHLDaO
pena	Z:^LCMG
penalti	U^I@QG6
penalty	hBC/XF=
penalty .	@TBE>_S
penalty charge	iSFDF@E
penalty of	z5G=:>:
penalty ¤	^BJ<KFO
penalty ⏎	^DKRA?G
pencill	[KMA;;X
pencill in	cREGFBB
pendant	aPWS?@5
pendient	eF@EJI>
pendiente	S;B1aF/
penhallow	7[A^EXR
pennine	BO>@aTS
penningmeester	^=KAMY;
penny	UaNEC:;
pensez	OdI?>EF
pensez à	X^<BDIK
pension	2"8u(Fm
pension ⏎	+:FfG?T
pensioner	J5DaQUD
pensionskasse	O@Ka?JG
people	@OaY2bE
people in	@>F?HbI
per	IF^LRW<
per .	VB^ENM@
per altri	0WfD;C7
per brief	=:mNHNH
per day	bSHC;HF
per e	OAbLDNH
per favore	VD^J:@X
per giorni	ZYOJ=IH
per i	;XHIUY>
per il	X?R8W?R
per iscritto	V[NGAK:
per januari	U?MHEJZ
per kwh	TdEB6W9
per la	G6W9a@S
per lastschrift	2;49qA9
per le	PVKG<WP
per maand	2ZOY=@Z
per mail	X@NLXMA
per mesi	O>]JBWI
per person	=<WGKh7
per share	DCHfBE>
per tutti	N=^MFMC
per un	;MkEAT3
per week	@ZB:BJa
perché	^^G2M7>
perché il	a;KEWE=
perde	=fII<K>
perderá	_h=F;K1
pereira	P;Bd<DJ
performance	@HFHFAc
period	7l[N&CX
period .	BSLQ:GY
period december	;VTK9H[
period from	AgGBDGA
period of	8j^HCY"
period to	I=OK?Ad
period ⏎	T[EN7BI
periode	DKab:A2
periodo	L*aRXAI
periodo :	=8OaRHU
periodo de	FFNIaNC
permanencia	>QQSTGS
permanent	9NCX4Z[
permi	HbMHFW7
permission	SfDB:BD
permit	MeC6>1S
permit no	AYRMJK9
permit zone	CdJHTD<
permit ⏎	8tCG@D.
permitt	HBX0]7^
permitt .	@VK=eD=
pero	cSDDH?F
person	CML?FjK
person .	OWW?FTH
person discount	IDMIaHD
persona	FWRG>JT
personal	JR96I][
personal loan	CAH5]:c
personalauswei	EiALFK5
personen	<aSA7Y=
personnel	CWZYKN=
pertanto	aJKMJOK
pervenire	BGbNJNJ
perçu	VM=b7G>
período de	NW6LSM[
pesa	N;Ec^;/
pet	IR<.fOI
pet cover	gI6DOF5
pet insurance	:_:JOMX
pet plan	KPK<ZCR
pete	2DScAHX
peter	.FACV?g
petersen	BQN>XOQ
petersham	YMA>ODQ
petición	R;GKYMa
petit	RIY9UO?
petite	aRVF?E<
peu	M@aKMHL
peut	QWZHFM0
peut être	YRUJ6R:
peux	n@BE<?A
peña	IFCZU>M
ph	H:KLILf
pharmacy	E^>7N5Z
pharmacy ⏎	CID<S=b
philippa	BaB?ZU8
philippin	KcONNN@
phon	R6L@SBa
phone	NIOW:US
phone .	WOPWK6J
phone call	I5X@aFW
phone on	[KOS<Y<
phone or	U@aD=CX
phone us	?>Pc=JU
photo	OX=J/Ea
photo id	Z7IR?<_
photocard	=lGEUB1
photograph	HYB8I>[
physio	IQ;a<@^
physiotherapy	f;V79?R
physiotherapy ⏎	f=V8<@M
piano	fdC',5Q
pick	<JJiG>O
pick a	9eOAAP9
pick up	A&DiI9Z
pickle	HRA<^AT
pickup	@EZFYUM
picture	Q;DaJNP
pida	OaIJEM=
pide	<_HKC_=
piec	[ZSE>DD
pierde	J[D<aJ=
pike	aRI;UD@
pike ⏎	JVLIYL@
pilar	BDcNUOE
pillay	TWMIUN>
pin	@R>ZJUK
pina	k/EBP@3
pine	DRDP9XX
pink	aVDNB@B
pipe	L1>VO4h
piso	ZQBIXD.
piso .	a>LQ8H@
pitch	[WVT8K&
pizza	::D<Ul5
pièc	NNVG[D9
più	N^EMQ@L
più .	>]TH@LL
più tardi	@9aWNLA
pl	FMRE?Gc
pl ⏎	CLUJCOa
plaat	LRPJ;JZ
plac	NRXM.j(
place	R]F?89^
place .	FYISL8S
place at	QDKCBCb
place de	^QOD:GM
place in	Pd>>8:L
place of	;OEFCTa
place on	^F;:2ZP
place ⏎	@VFEEG^
plafond	DFdOGNJ
plan	ZMR9P=Q
plan .	eB@GEGZ
plan :	k?I0WKF
plan and	ANVF>ZP
plan before	QU;CAI]
plan by	ZQ[A<@6
plan de	X8GBXLU
plan for	QPG<VCS
plan is	NBXA^Y0
plan no	C[SK:HR
plan on	;aUI@AT
plan renew	P2V=MHU
plan runs	JR]NIK?
plan will	YU5DaI8
plan ¤	]ZQ8H<1
plann	"97+a&}
plann for	;4C>f8a
plant	RXS7[R)
planta	>aLJGGE
plata	OSUU;E=
plate	_Y8QG0C
plate :	GbILCMA
plateau	aa>G?IA
platz	VX_>6<'
play	?fS:S3F
playhouse	GVK?R^9
plaza	XIT/BUS
plazo	TKU5YJA
plazo de	[QH?KQG
plc	7eGYLEM
plc ⏎	9dGSRFM
pleas	JVNXB;N
pleas to	JVNXB;N
please	[QH?H;Z
please !	Q:Q:<Bb
please .	aG?-B4[
please accept	6a@c=E4
please apply	=jJKFH7
please be	=ERIBLc
please by	UEbJ;JC
please call	FGCJGIa
please check	I?V8WKZ
please clear	C^O=8FW
please collect	K?GH@Dc
please disregard	>IL?hK>
please do	=;YK[Ca
please don't	IBSSaCE
please hand	bXHBAHC
please ignore	9?GVjL8
please leave	^ODE8IV
please let	cJS.8GY
please make	SKOIXK?
please pay	lY@,J4)
please remit	iLN?BJG
please return	Q>X4?@V
please send	aEHUGX=
please settle	pABG8H9
please sign	;VH?AF]
please take	B^Fa=DF
please tell	7R]X?FJ
pleasure	7J?;TBi
pleasure to	ASI@@Ia
pledg	f:D4^83
plein	Z_8GRJA
plek	RaQ@:=2
plinara	fNOE@OC
plinara ⏎	fNOE@OC
pln	a=FBOK:
pln ⏎	a=FBOK:
plot	aGH"R*[
plot b	c]3=O<5
plot ⏎	L=aFUGI
pls	yI6)62H
plumb	O]LDVE;
plumber	]4S=AFR
plus	M]ZR:N<
plus .	XSRHAK@
plus de	UULFKV9
plus rien	:S/9fTT
plus tard	TPWU7IB
plus tax	aOPBBE?
plus vat	bBTEFGI
plus ¤	XJTT>T=
plus ⏎	EbDE@VB
plätze	:fSEED3
pm	I1G.MJt
pm .	N%J/ZU]
pm and	?aVKGEH
pm on	PMI?&Mg
pm to	d=JBE?N
pm ⏎	F??H[G]
po box	EW?FLXY
pocket	_SF?@AT
poder	VDOZCL>
podremo	JLC<7?d
podrá	QVLB]B0
poi	_MZ3N50
poi la	aXMF>I<
poi si	K.hFSKA
poi va	UCaJDK>
point .	KbS@B@;
poli	[GZ46:X
police	MKW9YIJ
policy	XXX@L77
policy .	GZKU>BL
policy expiry	f;MKENJ
policy hp	Gn0JEKD
policy laps	]?JKXLI
policy no	RQOOYI3
policy number	?f39GIU
policy period	IbUD?L4
policy renew	mAO<GI*
policy schedule	:qK>7J9
policy which	Ga=WUNH
policy will	XGa6IDC
policy ⏎	eJ9RE?-
policyholder	E]<KSCJ
policía	aLCE;LY
polisblad	?bGHBGE
polizza	[8_6K?C
polizza infortuni	E2]IXJ@
poll	8DI_<Ia
poot	UTVCCG@
pop	aD_V9;G
pop in	T:aWGHR
pop it	oND;:<6
popcorn	;[UE<a<
por bizum	c7?T<FB
por carta	QL[F?MM
por el	Z;Q3_G2
por escrito	a2TCKHM
por este	M@SKaNE
por favor	[EI>KIW
por la	TUQO/UJ
por lo	D;J^MLV
por mese	[1hJ:J@
por otro	Q8jH:K@
por su	CTD<D[]
por teléfono	ATVVPI=
por transferencia	a=7TPHA
por un	DLnNFF#
por ¤	:[aJCKE
porcelain	D=IKYJZ
porch	fUF<CDK
porfa	g<F>:IC
porque	H[U@8GM
port	@M28aWX
port .	?NULBK]
porta	]TK;J>E
portail	a>QG@JY
portal	JJa;4Ba
portal .	^>VB<KS
portal by	=OTKMN[
porte	IAO]8EV
porti	NdEI@M>
portion	_EJOMH3
porto	[JCA6@_
portrait	Q@F;YQR
pos	[=IHTKD
pose	hAC<:T@
position	<2UD<Fo
possession	BtED=B.
possibilité	F=hONOL
possible	WRGD9NV
possono	QBbLBNE
post	8E<a[[R
post .	>#VTa:f
post by	IJXb=G;
post it	:;JC[Bc
post office	R[<X08U
post ⏎	ZYILRM=
posta	d5MDJJX
postage	9DEWSc7
postbu	?NNQ]XD
poste	bNSI:LH
posterior	RZYF7LE
postma ⏎	SOQP5BV
postmark	o>H<:F@
posto	NMK=h=1
posto barca	O[PE9E5
posto è	IGZDYG@
posé	a@P@HHB
pot	QDM+TLa
potrà	a_;KCMC
pots	UE=?6Nb
pottery	AeKLV'O
pound	b8;AO];
pound .	cLKMLM;
pour douze	<X]MIK=
pour la	VVLUEL<
pour le	^:APB:Z
pour les	QHRB>RY
pour mois	9W]GIK?
pour ne	RYVA8F7
pour six	HCcNLNC
pour toute	<Q<D;i5
pour troi	R;LXXDA
pour un	J"aBYGU
pour une	EK[E9RV
pour votre	@BiKELE
pour vous	ZHY5HU7
pour ¤	:<[LUWB
pourra	Tb@BBE;
pourrez	RZ;V<a?
poursuit	Q?YJTMI
pouvez	M>P=C5c
pouvez contester	YFDSUJ;
power ⏎	F;?EaUW
pp	K8NBJbP
pr	XHNG;GX
practical	AMDCFCa
practice	eWK5H<B
practis	@kJI@F6
prairie	EbDbI9;
pratica	OO=aNY?
praxi	A>>>WBc
pre	:IJ9PfG
preaviso :	=QXHXF:
preavviso	LMV?<DU
preavviso .	DYMD4FR
preavviso di	XIbI:L;
precio	HK]E9ZC
prefer	d?I<EAa
preferisce	HNUH;KZ
prefiere	CGbW?L@
prega	V<TYFLD
prega di	V<TYFLD
preghiamo	aQNFBJ@
preghiamo di	aRHFFJA
pregunta	D8AI[Ka
prei	==P7CeS
prei .	=V=GE]U
preisgarantie	A_[?QA/
preisgarantie bis	KaaFDC5
premie	HRU:UAO
premier	R?JVNUA
premio	BHTV;aI
premio di	hC<FDJE
premis	=bW9JCI
premis :	QaGC>JJ
premium	PhHAF6C
premium :	PNUOWK3
premium for	Ca=VYH7
premium is	h=P=OI5
premium notice	bCKLFNJ
premium of	o23MHBP
premium ¤	aZDJ&AB
premium ⏎	DVT:HHS
première	Ha2LYXQ
prend	JhH>K?@
prend fin	Sj>G8C6
prendra	Va=DKG?
prendra fin	Y[DGLH@
prepaid	%k@KV)G
prepar	YQZ95MN
prepayment	c>B@X;H
pres	O;>c<>I
prescrib	=3B?:Ai
prescription	;c32D-U
prescription for	BjEHDB3
presence	8:MDEDl
presence of	>?OIHJe
present	MK@ONSO
present .	=LFAZIW
present cover	LUHIFa9
presenta	OL;XaL=
presentar	WI<HQL]
presentare	G>Ca@M[
presente .	gGEI<LI
president	ICM=Oa=
president day	HIQ>Ba=
presidente	bF>EHHU
pressure	2?D:ZBj
prestation	NP:bKG4
prestito	N?ZFDJY
prevail	>aTGFH<
preventivo	DV866h8
previa	S]QFCJ:
previo	[F[M>OJ
previou	k4EK;EZ
previou balance	bLL@JM5
previou read	jJNJAN;
prezzo	=OVAKWV
pric	-FP:@hH
pric .	CW8DJ8c
pric are	R?aONXB
price	-8G?;~L
price .	:fC@9]*
price :	V57CDRc
price for	JR9?S^7
price is	C4FZiQI
price of	C;ZL7o(
price until	@;PLV^C
price ¤	Q0aS"Fd
price ⏎	9GU=VXT
prij	7NV6<f8
prij .	?KdJEG@
prima .	]8AUN>a
prima che	aFKEVC;
prima del	;7XEA[[
prima della	DIdIOKB
prima di	WVPN@NJ
primary	T7>-Z5c
primary school	B:G9eFY
primary ⏎	T=IFQB[
primavera	0NeF:FS
prime	?0LcO8T
primer	N4cVFIM
primera	U0QD7e8
primo	KHOC?WZ
principal	VPV,Q:N
principal and	U^R>?D>
print	;GW?BIh
print .	@E^GHVO
print on	SGA<ODX
print ⏎	R9ZJPLX
printemp	EWZE<AP
prion	lCKB8JE
prion de	oDAB7KE
prior	a3dB8?S
prior to	[6gH=BE
prise	DaAGKJC
pritchard	<TULDGa
private confidential	?^VPDLF
prix	HRR>MWD
priya	EKaVCHP
priya ⏎	C=_XOGO
prize	J*MnEQ6
pro	_OY>ID)
probate	VAPZ5BE
problem	96S?Z]R
procedimiento	bECMSN@
proces	b@FT9H:
process	;QHU-Za
prochain	3^ICY3V
prochain prélèvement	<DPLVLY
prochaine	]WL>>@R
procè	CiM:8>4
procè verbal	Ej6>=B6
product	&ZYU^@H
product :	=E]GaV;
proef	A_PJHH;
prof	EUFH>:[
prof .	EUFH>:[
professional	^ZIG;CK
profile	=K;?^[<
profit	67WZ;Za
program	([HIbJJ
program ⏎	E]EVED=
programm	?RQGAHW
programme	36UA:7l
project	@ZI<B]J
promemoria	]?[N@LH
promi	U?IGEF_
promis	cYA:K8A
promise	1eBHXWB
promo	=TPGK^>
promoción	83RAQg;
promotion	@1?>@n8
promptly	0TH^_I:
pronto	P/M<XQU
proof	GT.JM.d
proof .	SBG@NG^
proof of	4Q5UR@a
propane	ZAM>OT?
propane ⏎	VDI>RUA
property :	HJNU:Ja
property id	<CJPeJA
property management	H_AG?ZE
property tax	E@Ga[@1
property ¤	AcMLHNC
property ⏎	Z@JABMX
propietario	R6N5T@Z
propietario c	FDBHaKX
propietario calle	JDH;UFZ
propos	KU?A?D^
proprietor	6jPI?EC
proprio	g;7ENBA
propriétaire	?P?;^Ea
prorogato	><lNDN;
prorroga	JMfHGJ?
prorroga por	S@_LQM<
prorrogado	L._JQMX
prorrogado por	K=hNDNE
prosegue	44qEVG6
prosser	L_@ZQJ7
prossima	NLa[1C7
prossimo	URIHXJ@
protea	II>=UR[
protect	Ed@2JQB
protect .	_P7EQC7
protection	5aLFOZE
protection is	@^?A:E_
protection juridique	Q@WGWLE
protokoll	LM?B9?_
prova	L_UA9:6
provid .	PXTW[>+
provident	>JGZ;YP
provider	7S?XEB_
province	@aJGGJU
provision	f+3DS<Z
provisional	a?E>DF]
prueba	GA^AVT2
prämie	;EZ_FJE
préavi	<Ug<A<=
préavi de	L5nJAK?
préfecture	Ca@H@BL
préférez	>LgLCD>
prélevé	.AU4kET
prélevée	O8a>aJB
prélevée le	BERBaKG
prélèvement	a'[5VNB
prélèvement automatique	IGDGbMJ
prélèvement le	S;hFLJB
prénom	@aRIFS9
prépare	HcDNGLB
présentation	BND@=fI
présentation de	E?F@Cf>
présente	W=DCSTN
prévenez	AGLE>Aa
prévenez nous	AGLE>Aa
prévoyance	RVEY=WB
prévu	D2Ue>AS
prévu le	RFDa8FG
prêt	Q>=EBaT
prórroga	G[VJMG7
próxima	GaY?PC>
próxima anualidad	>UaOKOL
próximo	_6a?<HP
próximo de	bB[F:L=
próximo recibo	AFaOWOM
prüfen	@SODBF^
prüfer	Be=>QIA
ps	N;XXOBO
ps :	HIaFDLG
pt	QAaP=WI
pta	/=@39Yi
pte	OUOVI=I
pte ltd	KTPUM>L
pty	<FRXJZP
pty ltd	<FRXJZP
pu	BZNSNW=
public	W[:NLKA
public .	iSE>;A8
public library	IAKTcC1
publish	aJLABCM
puede	aU8KB>a
pues	LAGGbMA
puis	iIDW=I@
pulizia	a@RGQI>
pull	UT?SPD;
pump	Z@T<;Q[
pump ⏎	A8AS>bR
pune	HPRTT>O
punti	SR=ZTD:
punto	bGJMHNG
puoi	^3IWSE>
pupil	O2M<6Xa
purchas	M^@-T3P
purchas .	HSK:Q<Z
purchase	=XBO;ZX
purchase of	aZK:AD9
pure	IK[;NRL
purpose	S[G:@CT
purtroppo	PZIE7KX
put	UPHT@GL
put it	SCE_T6F
put on	b8?Z.@Y
put right	HbHEE>K
put the	-VbP?ZJ
put you	UAV;8<c
put ¤	Y^G56<@
può	RQ>WOMP
può essere	J?MD^Y7
può recedere	E]PHKH2
på	R_1E^2-
père	J=UEQ[>
périod	L=dMDMJ
périod de	M@cNIOJ
période	H8kTJH5
póliza	X^ICMI'
póliza .	aNMC8F?
póliza de	GaHAWD:
póliza hogar	Ya;H=MB
póliza se	R=UHSLD
público	;[MaBL9
q	9Q7ZR_I
q ⏎	L>JL<YX
qf	JMRAW?V
qr	n5@>KEM
qr einzahlungsschein	bJBNJOM
qt	H>KICNb
qty	G3?4-No
qu'il	QULA?GW
qu'on	P9fHGFD
quai	GDKFbR<
quai des	CBAGdR>
quale	QBRH>M[
qualify	9VBUSQM
qualora	OXXIAM@
quand	d0D6F>e
quando	P'BSD^_
quando vuoi	S=6D7b^
quanto	LIEG^X;
quaranta	Ia<@aKH
quartal	bM;C5EY
quarter	n"ZDTI*
quarter .	O<a[@?9
quarter ⏎	U9Y6Y@Q
quarterly	BcNNLIC
quarterly ⏎	DWZG=W8
quatre	RO^KAV4
quattro	HaLF<FU
quattro anni	?_KJFLE
quay	AaOEaC?
quayside	a7HE3<e
que	KWKWa>=
que a	[=EKNMS
que abone	YKGM?NX
que el	HLd;OFI
que figura	_@EI?O]
que hacer	H*YgH=L
que haya	a<QE=KT
que je	c:RBMI?
que la	BUZ@QEH
que le	E7ZUSZ>
que lo	Y8]C5GR
que no	TPJG]P3
que nous	=@JXUMa
que puede	;FXK_NN
que se	<_AV[AI
que su	@X:UbGF
que te	GZAL^C7
que termina	9GTL]LC
que usted	F<]Y@MT
que viene	OCbJDME
que vous	GZS=HNO
que ya	O<NI]LB
queda	DOW'n9A
queda en	KRU=8Fa
queda sin	RS4AfK>
quedamo	O:TKSMV
quedan	VMLFWJ;
quedará	][X52A7
quel	Ak9S=F9
quella	__=I7I>
quello	KaMT=DE
queremo	7KTGBHb
queri	[8MFaF5
querido	7NHECKd
quest'anno	NK_I<L>
questa	LOOWVD;
questa lettera	FS>XYMK
question	>EVONCa
question ?	@T<U[II
questionnaire	<9JDHGj
queue	YT=F?VS
qui	9LaWWEH
qui se	IGeNJM@
qui vous	AZ?YXKD
quick	FgN:EGH
quien	[,TAQFR
quien no	cCRG;K?
quiere	OcC<:CO
quiet	JNC>UXL
quill	XP=?]AE
quillfeather	O[TVHH=
quince	O/Q=ZGZ
quince días	W3QG[II
quindi	KUE9a@J
quinto	J:MKbLA
quinze	Q;RSWH<
quinze jour	Q;RSWG<
quiroga	>ZQISLP
quispe	Z@S]1DG
quit	SC4BYC[
quittance	M?H>aKA
quitter	M@[LAHR
quittung	7>H:oC9
quoi	XRX91<U
quot	ZADT=WC
quota	]6AOV=I
quota di	QG=YaJD
quotation	#2B20x[
quote	>>8O6r>
quote for	@CI9<i<
qx	V:GS-<i
r	i8BaXK-
r .	PbBO?0N
r a	W9IGETT
r for	k3ATD=3
r in	VNIKXU0
r l	5G^aQBS
r on	b?HFTG5
r r	Y?AZC=K
r to	_?a@>HI
r ¤	b@I8:CY
r ⏎	k-?BeN"
ra	DIEGcY@
ra ⏎	QPGK_L<
rabi	=aABA@T
raccolta	ASMZTG9
raccomandata	Q-rI9J?
raccomandata o	JAeLFMI
rad	GU=VVEV
radio	TBZ[DB>
radiology	P<LR:L_
raffle	C6YO68d
rag	ZJJ<VDO
rag .	ZJJ<VDO
rail	<QNKJXZ
railcard	=mB@78V
rain	==^U<RV
rais	M?WDK:]
rappel	nFAMC?H
rappel ⏎	hCML8MI
rata	c++RUJG
rata entro	cDDD<F=
rata scadenza	XIJ<<ZM
rate	V]Pa,GA
rate %	TAX1-:c
rate .	_JQC=DQ
rate :	S[KHMI>
rate amount	K<IL2aX
rate bond	>]TMKK?
rate for	a@ZQBL<
rate goes	FPYYKM@
rate has	PaN@TL9
rate notice	bAJWAG8
rate of	Je><;LF
rate on	GaPGGCB
rate p	;bQV<C>
rate ¤	[>Q_2>2
rate ⏎	dNBI8EQ
raten	nAB8;TA
raten zu	^GJ?HVH
rather	Z:cY#DO
rather not	VTOZ=IA
rather than	aOGS9;I
rating	^=SKGGX
raus	OLMa8F;
ravalement	aMIIFMH
ravi	ZG@EK@a
rawcliffe	iXPE"IM
rawcliffe ⏎	TaS<%RV
ray	dV=Y<56
raymond	A_RA::U
rc	MMAFiH;
rd	Z9;1GXc
rd ⏎	F=F>9Qk
re	@HaTfC<
re :	<JcTj63
reach its	?a:F>KX
reach the	9G^1U5c
reach us	v.R(I7H
reach you	'H=qBZ>
reach your	=>I^YV/
read	QO9@GHa
read by	Z9?A=Hc
read on	W:FTSCQ
read the	<9WC>Ya
read ⏎	PUA?9F[
reader	):NOi_4
reader ⏎	4IQ>bIG
ready	T4J0XDa
ready .	RGM1E0f
ready for	KM^Y5BL
ready to	TBD8BYY
real	CS=8O>d
real estate	L_LDXL9
really	TJUJ?]3
rear	DG?6aaB
reason	MI9I>V_
rebate	41<tSD"
rec'd	FQA;g:1
recall	c.IM,;a
recargo	fQC=JD9
recedere	C[UHHG1
receipt	""7D~DQ
receipt .	9L=7Z=[
receipt for	56D@g<V
receipt no	-<LVtC'
receipt of	a6DBQEX
receipt ⏎	"*B"~7U
receiv	V"HFt6A
receiv .	S:G]3YV
receiv :	J@JDfHA
receiv after	qAJE<MC
receiv by	R1W1a6M
receiv dec	XKM8X<B
receiv from	'9I3g?X
receiv in	P@JV^A;
receiv jan	@BI=iHH
receiv january	:CEVZ=_
receiv on	6=WNkD9
receiv thank	iJNA>N@
receiv the	aFMAVHC
receiv with	l=F1L;1
receiv your	a7BCKAY
receiv ⏎	Q4BZYBF
receive	:FPaD[R
receive it	A;]V?F[
receive the	DU@YAIY
receive your	BM]<MWW
receive ¤	N<:g6LA
reception	[Ga3>>T
reception .	U>OFNTP
recevez	BNYT=V@
recevoir	;Y99<fX
recevrez	=>Bh9>T
recharge	Cj=;0VO
rechnung	Q7O@j<)
rechnung nr	aC>BOJB
rechnung vom	@9MVeE:
rechnung ⏎	?=C;l=A
rechnungsbetrag	^II?O>E
rechnungsbetrag ¤	nKNE8?M
rechnungsdatum	SE9HaKD
rechnungsdatum :	[G@JVNI
recht	UP:a:FW
recht op	SYLR>LD
rechtsschutz	8KdGPM:
rechtzeitig	ad99M@=
reciba	BJPW[K>
reciba un	BJPW[K>
recibida	]H=DYNF
recibido	LTNH]@3
recibimo	GME;SE]
recibimo su	9TQAaJ;
recibir	GARJ>aL
recibirá	7UKY7F^
recibo	KDF<l<D
recibo .	DYII]K?
recibo se	O>LK]MC
recibo ⏎	<A>?lJ;
recipient	6bHO><K
reckon	d;G7TV8
reclami	S@TJVKG
reclamo	VOOV<KA
recommandé	O9VHaIA
recommandée	L;jINL9
recommend	1n??X?0
reconduction	9<hHZE0
reconduction .	>RDM_I?
reconduction de	Q>dMDK>
reconduction pour	?IVMZNJ
reconduire	K=eOMOH
reconduit	M;h>5@S
reconduit .	U>]D:CQ
reconduit pour	C6pLJL?
reconduit sauf	@9UJHIZ
reconduite	DNaMGJ?
reconexión	dILJ@KD
record	0i>MHKS
record .	3LMa]@K
record date	@JOf?LA
record for	BZHSZM<
record of	?HIYHJ_
record show	HQL50[_
record ⏎	Jq;:A@6
recordamo	NZP<SKH
recour	ZICY@LF
recouvrement	XDCUXH:
recouvrement ⏎	PI?N^OK
recover	=;D]eC7
recovery	bLGa4C6
recuerde	K>UG[J@
recuerdo	SRKJWM:
recupero	bHKKDNI
recurso	aV=MKND
recycl	@;cJ?[T
red	GW88^JP
redeem	0b>.Ph0
redevance	^VQF<KB
reduc	^:SFBaG
reducción	hHIEDKB
reed	7I[LhOL
ref	H>G?T?f
ref .	XUNN>JH
ref :	EPM?KRa
ref ⏎	W1HREB^
refer	_BK>ZG:
reference	>D;EKLo
reference .	WSC<aB-
reference :	75D<1_m
reference to	^QFB?HQ
referencia	JX=W:KY
referr to	OaHMJM@
refill	:V?:a8V
reflect	R?E^TE6
refresher	V]AIB>K
refund	,9D~:DL
refund .	>a85]<N
refund for	BHUcCEE
refund is	C@YLGM^
refund of	32EBabM
refund to	>FLg9D>
refund ¤	@;BhLC>
refund ⏎	<DMcMEC
refundable	PBMJbS4
refundable .	E=L?gBC
refundable deposit	aXJBKGA
refuse	UZ];W?'
refuse r	ULNEWL<
reg	XS@SPK>
reg .	MPH=ESW
regalo	=k889N5
regard	QMFNa?=
regard ⏎	;RHC_ON
regd	Q_NMNM>
regd .	Q_NMNM>
regel	WPXL?LF
regional medical	cHLUFN9
register	:a4=L6e
register in	;IMGMLf
register of	AKNJHJa
register office	>WRHFIZ
register to	BfBK<WB
register ⏎	ASERR@W
registrar	BHOCPDb
registration	Wl/3HL<
registration :	U;MMHKY
registration renewal	aG?EXD9
registration ⏎	<XJHOFV
registrato	=_DFUL<
registry	V-B@a8_
registry ⏎	VMM<ZBE
reglamento	eHMM?OG
rego	aS=>V;6
regola	Kb;ALH>
regolamento	IaIJ>MT
regolarmente	GIKKaNK
regret	XG:ZSFF
regular	9XKa^I:
rehearsal	H/=27ah
reicht	@I]ECYM
reihe	1QX>TGK
reihe nr	:QOBXLP
reis	@NQGHXT
reisverzeker	PP[>MA:
reken	I4Dla55
reken .	57?iUBP
reken van	J@fICJE
rekenen	T<PCJJ[
rekenen we	U@TGQKQ
relance	bFCFPJC
relation	R;WMOUI
releas	484Yq66
releas .	??B[eJ2
releas on	D;JZWFN
releas to	OOG_>G@
release	P2GVE^G
relevé	A2BVP9a
relevé de	E:;N0=j
relief	-VJhHVC
remain	e[F%LE;
remain balance	fFLBDG?
remain in	McEG:GJ
remain unpaid	fALH<LD
remain ¤	][@2?:6
remainder	fRLC@J:
remark	FcJJIFC
remboursement	MQ:d0W1
remboursé	/QIfFZ7
remedio	<MZGXKV
remember	cVR=26F
remember the	_aBE?>8
remercion	A_KHTM@
remettre	i>AB7GV
remi en	@>YHVaJ
remind	aNW;:AF
remind you	[VY??H7
reminder	a]D8R8>
reminder .	TcTE3DM
reminder :	]@JA?K_
reminder dated	:MODgMG
reminder notice	dMON@OK
reminder that	AZGCdE5
reminder ⏎	aa>>5CA
remit	t?K8GE@
remit by	jLO?@MH
remitt	A=HZa>9
remittance	9<Il2WH
remittance advice	0JNo7JC
remov	VLK>cE.
removal	S;H=>^<
remove	?lFIBC8
remplace	@Q[OKOK
remplacement	SCXJ:@[
rendez	PXE@8>a
rendez vous	PXE@8>a
rendre	DB:QB1h
rendre le	RGA<;:a
rendu	XMMa7B@
renew	;Je4O3_
renew .	EES>aBO
renew :	JIYO7IU
renew and	aV>JWF1
renew at	@gSKC?5
renew automatically	5=mCQBP
renew before	?aAND[;
renew by	dR:@B:I
renew every	VF=DBIg
renew for	,0oFQ<R
renew in	MDSB4C[
renew is	Cr;L<C2
renew it	GOf;KCI
renew on	P1b15P^
renew online	4aCC@KV
renew please	_4^MHGA
renew the	<WaK?JF
renew unles	?@cK?JK
renew your	2Y?DWBT
renew ⏎	CZ;L^D4
renewal	RQi7S25
renewal .	JBnH:F/
renewal :	KjR>ED'
renewal date	5_CDOIV
renewal for	IJ:HbD:
renewal is	ZY<K5GU
renewal notice	Ve<ENH*
renewal of	PAdG7BP
renewal on	R[><]G:
renewal premium	RW=CYH:
renewal ⏎	hDZ@7?3
renouveler	KSaJAE3
renouvelle	DBXQ;FT
renouvellement	1Z]>0;L
renouvelé	TMXY7=4
renovación	&aaC4>>
renovación :	9TZI=HE
renovación automática	8RaKDHB
renovado	a;C66?a
renovado por	;>kGFLE
renovar	RW;DNCZ
renovarlo	IWVD9IP
rent	r9=DF3R
rent .	OSVB9IS
rent :	6]CFVKQ
rent account	V7@RGHU
rent for	b5D4U?J
rent is	xKI3&CF
rent of	RM@9f>(
rent receipt	?HMC[LR
rent stay	82PCAHl
rent ¤	cT85P<D
rent ⏎	FOP><F^
renta	7LY@XIX
rental	RHMMa88
rental agreement	@HB:XK_
rental of	M_RHGJ>
rental ⏎	h=WD9H>
rente	K4=h9R1
renter	7fD@=XE
renueva	5BdAJAO
renueva por	;ClKLL:
renueva solo	9ZcH7J7
renvoyez	HaGI>V?
renvoyez nous	=aKL?WE
reopen	1OX=MX_
reopen on	7UZDQTP
rep	bEKP9BO
repa	[MRBJS>
repaid	N8FGXFY
repair	<YCJ5Md
repair .	<PPED[P
repart	6;pGMH3
repart pour	;(sIRI7
repay	[4DGa;E
repayment	uA64ED;
repayment of	p@E<6C9
repeat	@RDD7Q^
replac	jJM0:0Z
replac .	NRSD?@X
replac the	V3EFUCc
replace	KT[6.XU
replacement	aPKOB.M
reply	>8UKDfW
reply .	SU:R1SY
reply by	2.aB?Z]
reply to	SFAB]?S
report	@Q49?%u
report to	?KK=GJc
report ⏎	8.HC8Gu
reporte	X@MHWLD
reprend	ERCW>HY
reprendre	a^AB>L;
representative	<UOLI^E
reprise	U@UJXFA
republic	FVFG2QX
republic of	HVIGD@W
requerimiento	aKLMHOF
request	?%SGu6V
request .	8>CQXBZ
request for	8AZLP>c
request to	Z;X3f<A
request ⏎	QRLQXM=
requir	AUU[^R5
requir .	0G@ZY_F
requir to	SPK>]EJ
require	QKcFFK@
rescue	VQO:W?B
rescue ⏎	SUV@UD/
reserv	_-B;3U]
reserva	X<>?UGU
reservation	]6?X4:Z
reserve	>9D8Gg]
residence	:UGC<DZ
resident	=RBD><l
resident :	GR^CaH6
resident of	?5I@@En
resident permit	CdJXBH:
resident ⏎	><DS<Ai
residential	>Y9HK>e
residential lease	:^?MJK]
resolución	MQLaCN@
resourc	>]AJ;GV
respect	SSBWVC4
responda	9PaZDG@
respondent	F:I^>;]
responsibility	a@M;8Ha
responsibility .	V9RFAN]
responsible	]8YVDJN
respuesta	W@AADC^
rest	t2F<><O
rest by	fGIP1G<
resta	F.oMGUL
restano	a2_F9GA
restbetrag	^D?1^7E
reste	T_>7V0B
reste dû	GBK:cJC
reste impayée	aLPKALL
reste ¤	lV<1:E>
reste à	]5M:VF>
restent	]WOH<DA
rester	M[YE=E8
restera	X]?GUI@
resterà	AJ:IZL_
restez	Ch@F:FO
resti	Qa>LKMI
restituito	TO=HIKZ
resto	ra41499
restrict	kFIFBL>
restrict street	cKLLIMD
result	A;8L5;u
resumen	HaKJ:LV
resumen de	KVOJ;LW
retail	bP?S9FI
retail park	d=DGLLB
retailer	>4DD>ab
retain	J?DHdKN
retainer	^?^:QF7
retard	aH;TKHD
retest	RKLEG>V
retirement	+K@E2>t
reto	N@]EUK@
retour	GTGC@NY
retrait	D7[DVDW
return	IE<OU:^
return .	JQAK@2b
return by	YQ9LO?M
return it	G:?^PGT
return of	7ROYBI_
return this	U2V6=RX
return to	:W@WU]=
return ⏎	B_DK?;K
revenu	6@RZABe
revenue	Q6BSNYP
revenue custom	PMMB4La
revenue service	XAKR>MS
revenue ⏎	G[JUYF?
review	BLLP?5f
review .	VXIU>IJ
review your	FJOZXL;
revoke	A<CGDHg
reward expir	WFN=U@K
reye	fRV@>BA
rezept	8Q9:<>e
reçu	;/EJn9T
reçu le	ESRSXI@
reçu votre	L@@W]K<
reçue	>8T@hG;
rhône	I5SS%fS
rhône énergie	N9IJ)g@
rice	=CXNBCa
riceve	UN]BLK<
riceverà	?SQZ8FX
ricevimento	aG>IQLI
ricevimento della	jH?J?MJ
ricevuta	B5C?hGU
ricevuto	BO6SYHX
richiamo	gGCH=NG
richiesta	YOEa+DA
richten	^CUP?IC
ricordiamo	BaISMW;
ricordiamo che	J[DEQX<
ricorso	cWFF?JB
ride	7XBW4YJ
ridge	R7E7bBJ
rien	&[BXcGS
rien .	<]FCZU9
rien ne	Q[:B[Z8
rien à	&DSSf:Y
riesgo	WD@GWVD
right	ZVJRE(L
right .	@GU3_?T
right to	][E99CM
rijbewij	NaDLGLB
rijden	d^@D<H:
rilasciata	;cDD=LV
rilasciato	8ZMF9EZ
rilasciato il	8ZMF9EZ
rimborso	>BNg;LH
ring	J]==<[S
ring .	5NFbGHS
ring before	Me:8BT7
ring us	_VHB=6O
ring you	aG9?=aS
rinnova	7O]COAN
rinnova .	=/_K[M<
rinnova da	JO^IKH5
rinnova per	A=jLGL@
rinnova tacitamente	P[OM?MG
rinnovata	TQU72?Q
rinnovato per	R:bKFMC
rinnovo	0V[>:OX
rinnovo automatico	H8^MUMF
riparte	E7cIVJC
riscaldamento	eEGLEOG
rise	VUMNMV2
rise to	cCUECG>
rise ⏎	8aPJY@C
risico	@aUGCGC
risposta	A4V8FAc
risposta entro	J=M?MH^
risulta	OH1YdG6
ritardo	ZDI_3EA
ritiro	HUC@TZL
rive	GEOBbKA
rive ⏎	HEKBbKC
river	DDQ4=@h
riverside	YXA9RBO
rivista	BMWKUL>
rivièr	V?LISDV
rivièr ⏎	Q@NISEW
rm	6LH6eGN
rm ⏎	6LH6eGN
rn	Aa?Y;CL
rn ⏎	NcCIBIG
road	AT2(TMh
road .	T[=HSDE
road ⏎	HRB?KSY
roadside	>^GWGED
roam	=:[IhHD
rocío	M?JZ=LZ
rogamo	cRRI2MA
rogamo que	kJGL8NH
roll	H@oGJJH
roll on	CCbJNIN
roll over	)KiXXP)
roma	?SO@XJX
ron	??YPXUH
rond	>ASaN@K
roof	TD>C-[_
roof .	cHT9Q9I
roof ¤	~KNJ"ID
roof ⏎	NVFS8ZI
room	RW;@IIW
room ⏎	BJAIgH>
rosa	UBT8GYL
rosalind	2gWUS=:
rosalinda	CcHI??I
rosario	VUJU<HD
rosario ⏎	PWMV=JE
rose	X?Q9RSO
rosenmontag	JVVJ@NI
rota	1C89TNm
round	ZaMQIS-
roussel	J:AP1_5
route	J2RH7^b
route .	I@WY=X>
router	FQK=a=N
row	QUKD]<E
row f	bZEBN?5
row k	1];Db@J
row ⏎	hBJV<LL
rowan	Ob=;87R
roy	[AZIDY:
royal	MUU:]@C
rp	CaD@ZGC
rp ⏎	DVH@[HI
rr	C>S?@=c
rs	~36[?N"
rs .	t>8WDF/
rs ⏎	h:IVAJ9
rt	aG<YND<
rubén	Ff7@EFa
rue	/MA@QSn
rue des	7KHMERh
rue du	NND@WQR
rufen	5^P[6DI
rufen sie	5^P[6DI
rugby	IN<HbT>
ruiz	[XGB;ER
rule	eUb/?0>
rule .	XSa@NE5
run	K;M_:@a
run out	ENCa.A[
runn	4[;]GHY
runs	GeX2L?F
runs for	NW_JIN;
runs from	ZO;=Z4U
runs out	(}E7EI-
runs through	JYEG[L=
runs to	BG^9TVR
runs until	O=hGQCK
runs up	RaPOEN>
rupe	6PJQaIR
rupe twenty	CVKM_N?
rush	SRE@@<Z
rut	_DRDOL>
ruth	7MFTUVP
räumen	aYIACGA
règlement	rIL1B@6
réception	NKV>XGG
réception de	BTI@cI9
réclamation écrite	P@bONOL
référence	KCNH>Kc
régie	X9R9VHL
régie des	RFS>YK>
régler	u29.NN;
régler avant	b?J?S<;
régler par	jJC>BFL
réglez	]=25.b9
réglé	]O@CNU2
réglée	ALC?iH=
régularisation	VD?TUKG
répond	W@_JCKF
répondre	QPK?[K@
réponse	V7;?M[b
résident	Nb>KCJR
résiliation	=%Y;S7a
résiliation .	<EKKTLZ
résilier	82YEMH]
résiliez	<;nH<<1
résilié	j-(Q_9+
résilié .	m?7;E=>
révision	C:TA6<d
rückstand	q>3:8F>
s	QOGLS:Y
s .	KVOHV;L
s d	Z6LC]I6
s n	TWHIVK=
s p	R5J=TWR
s r	?RVTMHU
s v	=X@IEK[
s ¤	ULGX[*A
s'achève	B_XF?J:
s'achève le	B_XF?J:
s'arrête	5jM@8C4
s'arrête le	>aUE?E;
s'élève	X=ENZE:
s'élève à	X=ENZE:
sa	VG_CVB9
sa ⏎	YPTQOL4
sabato	QMa8FQB
sabato febbraio	CSX@RCQ
sabato gennaio	b==ILX;
sacco	g8LQ8=:
sache	cBUFCLC
sachen	a@JO@HT
sad	O6Y=[DN
safe	6OMYe9>
safe .	F1JQhDC
safety	7r<5,HJ
safety record	@vDCAF+
sagen	PLY@>DQ
sagt	G2cA]D4
sahyadri	;TI[O@M
sai	S;QB_H9
said	xD,=R"/
said .	W>GQYA4
said no	dTIH?L@
said you'd	Pd?BJ=:
sail	HXW4@[M
saint	[=A@GNZ
saisie	S>EDYEG
saison	EXQO0<W
sala	@YQD[GC
salary	6=:n98[
salary is	COKQDJa
salary on	P;HaMI4
salary ⏎	<AKY@GZ
saldo	C,-FS*o
saldo a	KXPX:K?
saldo ¤	PBKD[J>
sale	9-J^=|6
sale .	SHRW>?@
sale el	LAZa>G=
sale of	N?Db9CQ
sale tax	9CLQZBY
sale ⏎	M7D:AaN
salina	FFLD:Ne
salle	?>aOH[P
salle de	APXLFZ>
salle des	G@aHEJQ
salt	1XQG2Pe
salt road	CRL<?Va
saludo .	AOC]aI>
saludo cordial	@CYMPNV
saludo ⏎	UT_AFI-
salut	YMU:Y82
salutation	OHR@THS
saluto	6TUZ8EP
salvatore	JZ?JYMH
salvo	B"WE=Rd
salvo aviso	>8RMHKa
salvo disdetta	O5KK@I_
salvo que	K8ZHNIP
salón	MBF[R;>
same	KMaCH9Z
same .	;LDSKIa
same account	X8Da5IS
same as	@ae?OB4
same day	XdB>TD2
same term	@DQLINb
samedi	G?OAZZJ
samedi janvier	L<HH]Y?
samen	k>>DHFR
samira	RQJN=HW
sample	S;HD?]M
samstag	SDND]X4
san	Z5?V?:a
sand	M@aDVON
sander	N8@T4>e
sandra	a7a9M?8
sanitaria	@XQWBLO
sankt	X^9V.<3
sanne ⏎	TYNTCJ<
sans	YMF7MUO
sans autre	fDEKDM@
sans engagement	;;NRL[V
sans frai	=.S4GWa
sans nouvell	=>kMGJ?
sans objet	8BIIgLF
santo	OVKP@NQ
santé	FU@SKUP
sanzione	aFHG?LW
saoirse	XM>8WTA
saranno	JP9ENJa
sarà	MJ=eHAX
sat feb	S;Qa;<N
sat jan	M4AT,Ka
sat th	CVcLDGA
satisfi	OPLB_G;
saturday	H&SPPaW
saturday december	f7CM<9O
saturday february	3<[?DW]
saturday january	>CMMRLa
saturday march	QM_@?c2
satz	?g7BOCA
satzung	UaBCOH?
sauer	OAG[:>?
sauer ⏎	OAG[:>?
sauf	R#aM3JU
sauf congé	E:hJJJ9
sauf erreur	pA=J=ID
sauf résiliation	8?EJ@Ge
sauf si	BBaXEK:
save	7=C.Ez4
save %	?;GEAl6
save a	HAIDPa;
save ¤	J?KBKa@
saved	,VE[RTG
saver	&aRQ3:b
saving	FKAV;_P
saving account	?ALVYLP
saving bank	Na=P<BO
saving ⏎	1_9L<J[
saw	=WWCaID
say	?UdSCFF
say so	7[SZ9=R
say that	<FAUfBC
says	a=ERE%^
sc	LJOA5>d
sc ⏎	PKRH9H^
scade	aML5JJ"
scade il	MVM:YP"
scadenza	MZWBRF?
scadenza .	>JcFYK@
scadenza :	aUA5M=:
scadenza del	?>aJVLG
scadenza importo	YCER4XF
scadenza ⏎	CQX;_D@
scaduta	WR7G]KE
scaduta il	QC<HaLH
scaduto	dCFLCMI
scaffold	/@I=<Sm
scala	@WBC:Hb
scala b	S>BLFL_
scan	I>9T)Sf
scan is	?INKAMd
scelto il	V]FL=KK
schade	+TJM_AL
schade dass	9S9UaH9
schaden	F;Ic8JR
schaden nr	@=Ed;JS
schedul	:5FBo/V
schedul for	J<HQT<]
schedule	UbOW&/@
schedule of	SRLXC@9
schedule ⏎	UkIM(A>
scheme	K=XWBTT
scheme ⏎	J?TcL:J
schicken	CJa;DHa
schicken wir	84cA@Jb
schließt	DaBE@TH
schlus	8iMGBF8
schlüssel	8gUDBK2
school	O-A>PPf
school :	=@]JWJO
school fees	_JK@RG<
school office	a=J7Z@J
school ⏎	Y)P=[)a
schreiben	Y?W?aC8
schreiben vom	T>?IaN@
schreiben wurde	R<TJTLS
schreibt	YUVF@KA
schriftelijk	G6jTIJ<
schriftlich	I.cI3=W
schrijven	6KN@p@B
schule	T]9@@MV
schuljahr	VTUAPF:
schutz	L]LDUA8
schuur	8ZJJ@IY
schätzen	DDCLJMa
schätzen wir	DDCLJMa
science	YCE;9;^
scolaire	aBHCTEK
sconto	KH==eNL
scorso	LHaNCNF
scout	a:SAQ?H
scout ⏎	eEHHGCB
scratch	^I5VX7,
screen	GQ8WTHO
scritta	aUEM=NH
scritto	S5HEdG=
scrive	KPVFWI9
scrivo	S[?KQKP
scuola	ZVJ?OA3
se	JQURI@R
se acaba	Q[OHEG>
se aprobó	XE@H[L<
se carga	@AaJ[LB
se cargará	MDXAWF:
se entenderá	@IfJDND
se entiende	^=]K@J=
se entrega	>SKaILC
se extingue	Sg7L?L>
se ha	b<1RRAa
se il	aFLSIG8
se invece	@2oJBKC
se la	Wa>[0@L
se le	V9<:aEZ
se lo	:YGNGZY
se no	];aK9J<
se non	GRbI)S@
se poursuit	N?ZKUNJ
se prorroga	JMfHGJ?
se puede	SaBEAK;
se queda	PaT:LF>
se renouvelle	FISR<HU
se renueva	6DaAJAP
se te	Z]A>=C>
se terminant	>@H;iI?
se termine	;Xc>SD.
sea	=AP9ZaR
sea view	;BECSO[
seal	76MFd>e
search	A2B;3_j
season	3Xj'UW4
season .	aBX:YL1
season on	=OLD[DO
season park	<OZGXD<
season ticket	9aa?[0+
season ⏎	LRGCH9^
seat	Y>W6QVJ
seat and	YSXEN@?
seat for	a7Z=G?Z
seat ⏎	3NSDDVa
sech	RQa::EC
sech monate	LfHIAM>
sech wochen	DHgBGGC
second	t'PW/NB
second half	m9@RN:)
second payment	oJM8?K<
second year	>MaUFFN
seconda	W/8?XXV
seconda rata	W:7AWIY
secondary	W6F>J:Y
secondo	UP[KBK9
secret	>WA=@bM
secretaria	HEGCbNB
secretary	TQO06<]
section	aFD<Y1M
section ⏎	f7>>Q1S
security	1aKUSVA
security deposit	;YGSc@,
sede	O7NSQIW
see	KZ7J^N@
see it	P?DmD:?
see the	SD8NRZL
see us	LUM@V?S
see you	?XE>iM9
see your	VcH:LEC
seed	,K^VMWO
seen	DD<KCSc
segreteria	YC_FFE5
seguimo	;RbKDLI
seguir	O^D:_:(
seguito	DG[U>KV
segunda	M^S=EN;
segundo	i@7J>TP
seguridad	;9CcOZ;
seguro	UKX,IZ@
seguro de	NV[I9H;
seguro del	bSKL9NF
seguro la	UR8D[H:
seguro se	[>JEZG;
según	I8WXXI9
sehr	G]?WTBI
sehr geehrte	<KLZWKP
sehr geehrter	Z[BHL:D
sei	Z<ZYE=A
sei denn	YJXLIM>
sei mesi	b3GZGH?
sein	s0R8I89
sein .	h8cA);B
seine	DbOKDM<
seiner	@RXVGMJ
seis	:Q]CMRG
seis mese	;M_EOTC
seit	QSLR@JP
seit .	S_MV@B5
seit dem	5DJXUVT
seit ⏎	LVI@DGZ
sekretariat	J:aZCM=
selbst	NX@7BT[
selbst .	AZE;<XW
selbstbeteiligung	IATa>L@
selbstverständlich	=Y[FWJ9
select	E9A<9p6
select for	ACJ@?f@
self	P8A?SHd
self assessment	QLNK?IZ
self storage	^;B?]BF
sell	5UBC;aY
sell the	<bF>QHR
sell you	:TEZ>?U
seller	,WBdI3a
selon	?HR[OLH
semain .	SC=CRVW
semana	E_YEC>H
semana .	OV?DRIY
semester	aE;G8@Z
semestre	[/d@NE1
sempre	HMVNZB4
send a	?aANOTI
send an	E>TJ[LR
send back	L?=_XHR
send by	LGQQ;ZK
send in	;6Y=e?Q
send the	DUHMGaB
send this	UGLM:L[
send us	a(T@B>e
send you	=?Rd1XW
sender	KMI27aS
sender .	[@L7BXM
senior	Ba6A@OT
sensi dell'art	WM?JDNX
sent	[:RJT9T
sent back	[ZNB?F:
sent by	CCLhEJ?
sent to	@8RPW=a
sep	ShA7<6G
sep ⏎	N^MNJN@
sepa	QCG<bH<
sepa mandat	PFB>aI=
separate	OH_Y@IC
sept	>O>IY<^
september	PHVQ-0a
september .	=YYa>4O
september and	S;]@AKX
september to	O9GEXUW
september ¤	a4Ea'<D
september ⏎	:aF#N<^
septembre	VOC:XAP
septiembre	T6_E?JV
ser	8UISS@[
sera	N;KZDSa
sera coupée	PDAD:Cc
sera pas	<N.FY<^
sera prélevé	;QQ8fKB
sera reconduit	?'nG=JY
sera renouvelé	:9nGCK>
sera résilié	t<5:H@8
serai	SO?ESDU
serait	^AFI>F[
serena	QAQ@[IC
serial	KgKA56H
seront	QAMa7VO
seront plus	Id?LRK=
serrure	LVJGZI<
serv	@K^=2I]
serv .	D<HBCCh
serve	OaM?:UL
serve più	CaTF9I:
server	E=VLUFa
servic	2gLICAa
servic on	?hGQ8K@
servic ⏎	=a:Y>MR
service	LjA@<?Y
service .	Q7U9CaY
service :	AQS7OT]
service charg	aLOJFOE
service charge	j4?1HCU
service client	SCXF6Fb
service des	FaFZLE3
service description	aIMVIN@
service due	3qB>4E?
service is	CT[MVL:
service on	V@GU7=_
service will	HEHGgK8
service ¤	PXMKTM?
service ⏎	FV:PAGV
servicio	7bRUFFS
servicio .	[DOF@LY
servicio de	6cTV>M=
servizi	LaLETK<
servizio	ITMGbB.
servono	MRMIXJ?
será el	;PJTFHa
serán	gHDG>MH
ses	T1UCLWR
session	nNJB8-K
set	N4H4NWd
set for	Z8^CGPI
set up	aC++[PO
sets	S<G^=LS
settembre .	FK^C8Ja
settembre e	RANV7M^
settimana	N/c=OBN
settimane	>BiZD<L
settimane .	3SZ_8GT
setting	Y6]LNG:
settl	M<8MsG'
settl .	BEPAjK:
settl by	j<?5OE5
settl the	=FGVcI@
settle	~*8@4GB
settle by	[AHDWG=
settle it	p:BJ8K<
settle up	p7F?<=;
settlement	Z9Ba=O3
settlement administrator	TLMX=G?
settlement ⏎	BTLa<JN
setzen	pBB<;KB
setzen ihnen	dEAMFNK
setzt	C@hLIMA
setzt sich	C@hLIMA
seul	YaE=BSM
seul .	Xg6JEKB
seven	QMBP?XQ
seven year	J^R?=Y7
severn	J9D=]E_
severn vale	N@GA_GP
sevilla	Z>PGQLE
sewer	dKKDBF>
sewerage	aELFSJ=
sex m	M]NNMM?
sex sexe	LaONMN>
sexe	LaONMN>
sezione	V>WXAMD
señor	WR]=FI3
señor nuestro	WRXI<NG
señora	HK]]I@<
señora ⏎	<BZX?LX
sg	@FNAXAa
sgd	Y7DOZ8@
shall	WdU^33.
shall be	GGSl>>C
shall not	Qa<LDKT
shall pay	aSO=GGG
shanti	[8ADSJX
shar	BA8t"OC
share	a(Mo70"
share .	VDJTSI@
share is	PCFXSC>
share of	VCIZEE.
share ¤	kDHD:F8
sharp	T?FGFDa
shaw	HXIZ7@Y
shaz	YJSX?;A
she	>VQJQEV
she is	<fCA;FQ
she'll	HHA1d;K
she's	ZX[6O?6
shed	1cTPW@@
shed ⏎	G]T>:FI
sheet	K6;=@*w
sheet ⏎	;@FC7Im
sheila	TOEK;JZ
sheriff	NHM^EI?
shift	MZ>B9UO
shipp	CUHb8UA
shire	]ADZHU+
shire of	k:FU9B9
shirt	Y@G5_@1
shoe	J2VaCOS
shop	NhDF>T;
shop .	MiA76a,
shop ⏎	7RESa@T
shopp	BTBPbH1
shopper	NSEX8QM
short	O>IVA9a
short .	aLU<@CN
short sleev	99KIC@k
shortfall	d=H:?GQ
shorthold	@_GIIML
shorthold tenancy	@_GIIML
shot	@dJ>I=N
should	?D<n?@Y
should a	MYI?_CB
should be	74GkJ1]
should have	bI@F0:R
should reach	L@ETXGS
should the	@R[_GJ<
should we	7Y?NC<a
should you	YNWO=Y1
shout	?RQ?L:b
shout if	<ZVKOIR
show	CO9MAXW
show it	;dYDWH3
show on	S0Gq.9/
show that	TJME[>K
show the	A<NHWMf
show this	=;S?Ff<
show up	5IWdS@9
show you	I3C3U]V
show your	=UI9QRT
shown	X:D7[MT
showroom	=^IFJZ@
shri	MH@]RCG
shut	YGVQH)R
shut for	^LOVCH@
si	NNbJFEE
si chiude	EGaOLNM
si comunica	FSTI?KV
si el	aNLT;H=
si intende	HLaLEMD
si la	ZSVG6ML
si ninguna	H>eMMOI
si no	^?f;%FK
si nous	R=aE<KC
si paga	^6D8KF[
si prega	O?WZHME
si può	WUXE@K:
si quiere	RaEDDI;
si rinnova	:DaCPCO
si se	ZaCEAL?
si su	I;AE^K]
si te	?VDCYZ<
si votre	?_SWEK>
si vous	E@h<MMD
si ya	cKVG7I?
si è	T<9TRH^
siamo	JKVQ2_F
sich	NBW<EBa
sich der	J6qGAF/
sich die	Y@TFAMS
sich ihre	TFfL@N<
sich jeweil	aFKLPN>
sich nicht	7i<B4Da
sich um	D.fI?KN
sich verlängert	XC<IFL^
sich wenn	A<INJK_
sicher	V6DBBGb
side	BF@J7Mo
sido	OV.USa:
sie	MJYO?LR
sie am	aS=EQ=G
sie an	TaJP<G8
sie auf	]<NLSNG
sie bei	UX8MIJV
sie bis	7=fV#VO
sie bitte	C_MP6AW
sie brauchen	4PYL]J>
sie das	=UZIYL<
sie den	iLJ<(;Y
sie die	V?c8Da-
sie erhalten	2:Ao2X7
sie es	[dPH;K2
sie für	RSO>;FY
sie haben	PESWIZ1
sie ihre	:IE;?^a
sie im	8aKYCY<
sie ist	US@MMHV
sie können	F.KQZVT
sie mir	bNJ4DHO
sie mit	FOUCA]8
sie müssen	5EEZ_GU
sie nicht	10gRd@N
sie noch	AQAY6UY
sie rechtzeitig	Ue<J=I9
sie sich	JaG1KAW
sie sind	D8O9TEb
sie so	<A[aEHF
sie spätesten	ea?4ELF
sie uns	NOPE>OU
sie ¤	p<CF9;?
siempre .	I@ITVJY
siete	6=dL]KG
siete días	?HdOMON
siew	@TaU=EL
sig	PBHHVZ=
sig .	^EMMQP0
sign	/QV<GRh
sign .	DUc:Q?G
sign :	M[EH>HM
sign and	OMADE@d
sign by	&N<V7Xc
sign for	Q>Ba::V
sign on	[2VRSQD
sign the	Ea>K6BY
sign up	:GP@Lq,
signature	UJG0PQW
signature .	Z4H>MDd
signature :	58RMHXj
signor ⏎	<a=WYOA
signora	f,TKPB7
signora bernasconi	T<LJZND
signora ⏎	P4dGPMD
signore	<M:GhMD
signore ⏎	<M:GhMD
signé	Y:T?J<Y
signé le	a9;GPCU
sigu	4Vd;<>0
sigue	9BVKcNM
siguient	]OJHSK;
siguiente	G,jMVA=
siguiente .	MAfHBG9
siguiente :	Q>VNDNW
silver	:O<TEQZ
silver ⏎	@SI>@aK
sim	@aL6Qa"
simon	Lj7094[
simon rawcliffe	B^K;:Ga
simple	C:^?9a^
simply	8L[<R?[
simply carri	D8hNANV
sin	Za<7HWL
sin costo	8HYHRLW
sin efecto	QT<=_LA
since	QaH=4?]
since .	YNTF:MO
since january	?:FASFh
since november	RX@?<@V
since september	G:GIKMg
since the	Z[PJ?FC
since you	RaPHWN(
since ⏎	G@OD?Bk
sincerely	SCaFEBU
sincerely ⏎	?EbLPEX
sind .	c2C<<C^
sind bis	_BE9AB^
sind noch	]W8B8G[
sind wir	a8UA<FZ
sind ¤	YG?ZCEF
sing	NKSD9UW
singapore	3?EN>Rk
singapore ⏎	6:GSECg
singer	c@AC?:Y
single	K]22a<H
single person	IDMIaHD
siniestro	>^PW7JP
sinistre	=E]NWNH
sinistri	?OW^@JF
sink	eIL<MID
sink fund	hEK@FK?
sinon	^RL.0]-
sinon on	N=dKGJH
siobhan	PEU]3DX
sir	TdJFC]*
sister	DH7X^7R
sit	XWNAUH-
site	@XVB+WV
siti	@UKZDLQ
sitt	cVQ3BU0
situation	^Z7JSI7
six	LJia*QI
six .	a7Ja<S<
six mois	H0sICH9
six month	2XWa:LN
six semain	NS_HBJ;
sixty	J.aBaGT
sixty days	X2bGFKP
size	DXLE?QR
ski	ZTK76VF
skiing	NOGGD?]
skip	a.]1LT1
skip the	ID_?aC<
skonto	sDF>=5E
skylark	X_HD;DU
sleep	FBS2IbQ
sleev	99KIC@k
sleutel	IaUG@H3
sligo	USI?QW?
slip below	H[VH=FL
slip by	+<W>E=o
slipp	hSB949H
slot	I?[5;Kd
slot .	K>GACWa
sluiten	MIP<L=Z
slx	IcCHCF<
slx b	IcCHCF<
small	MG@cESC
smart	X6O<PF[
smile	]7F<.?d
sms	=5MI^U]
sms .	M1L=SW[
smt	?6COPCi
smt .	I8CQRDb
sn	LCLK?Lb
snap	bLLAQO4
so	aSBZS4>
so .	bXEW:@/
so by	7NUbD?R
so can	l@G>>@<
so do	QWH@ZS<
so don't	e>RA:GQ
so far	j>GA<EL
so i	YSAY4P3
so if	UaTCXB3
so in	K=_KZM>
so it	VY=VG?@
so it's	UOEWUC7
so jan	Z?D>UD?
so no	/*bXF=g
so please	[XA3Y<4
so that	aG[K"6X
so that's	oR@58B9
so the	?V<WY=O
so there	5NQZD@a
so there's	3,W4a6h
so this	WUEMX<4
so we	MJ5V.Rb
so we're	CPAIcC9
so we've	SJLN;^7
so you	DX],]1J
so you'll	Z[CH;I<
so you're	5<SaPHL
so your	HT=JD8c
so ¤	a>IO4AX
so ⏎	dGHS8BD
sobre	h<S99FR
soci	Q<_MHME
socia	;UEDUK^
socia :	@D]H[NC
social	=ADr*DR
social security	==GU>=a
social ⏎	6P?n6A:
sociale	[;LXOJB
society	?cFH[<G
society ⏎	9XPPU@P
socio	8DgXT@B
société	^CV>BUI
sock	<3T8P>h
sofa	Q0=H?U_
sofern	L2rB=IM
sofern er	NElNKM3
sofort	TNPY>KF
soft	MUO@ZH?
software	H<bQNLQ
sohn	L>]UQF<
sohn ⏎	MCVUQF@
soin	E;Gb7QU
soit	fEKE=:U
sol	XTGD?WD
sola	RNY3D?T
sola .	>G]F<FY
solange	RNGDQa:
solar	3G<Qae2
solar ⏎	8UAMdP9
sold	%2ErQVT
sold .	,SDf=GT
sold the	6OSaSO:
sold to	W<UFXBQ
solde	]D6J?5a
solde de	WTFU9DB
soldé	<YC=WDX
solicite	CXaG?JA
solicitor	jJBGD;E
solicitor ⏎	X?GLQDU
solicitud	<aGY8JP
solidarity	75DU]<]
solito	E7^Y>FT
soll	FSRH?IX
sollecito	l=O<F?B
sollte	b?RP9E:
solo	/aO9]HR
solo .	XWaF/I2
solène	6JJ:U=c
some	?QTDMD]
somebody	9P[LODT
somebody else	UUM>9>W
someone	DYG5F8^
someone else	>g;>UB@
someth	(cUUAFT
somit	Dd<YCB7
somm	V1aSW=>
somma	a<<d3G7
somme	a3D?]=<
somme de	OD?=aH@
somme sous	eMJF@KL
son	iL@P;<?
son terme	>a[ICH:
son ¤	iS@89C@
sonntag	82XAAcR
sonntag .	?>IDG^U
sono	iYD+NP"
sons	kVA5HG2
sons ⏎	lNLB8CE
sonst	IPaE(WE
sont	IOa=UT&
sont pas	XYKKLI>
soon	HM[9_N:
soon .	CWYDa?-
soon as	PHXF<ZO
soon ⏎	JBUE_G:
sooner	VSL2>XC
sorgen	T9F>VDX
sorgen sie	VB??II[
sorry	4IFoY7N
sorry !	;QPTaU2
sorry .	NXIUQ<G
sorry for	37CNWBb
sorry to	?ZB[T=G
sorry we	i;K;:CW
sort	r>KLF@5
sort code	jDF?<DJ
sort it	q4KCED4
sortie	NT;SP;R
sospesa	RH@HKM]
sostituito	?HeLHOJ
sostituzione	^?L?>QR
sotto	V<AFYIS
souhaitez	?JaKFW4
souhaitez pas	C8rMHA8
soup	7=E>S@e
sous	a[HPCP.
sous jour	U>WOPII
souscrit	FaDD9EQ
souscrit le	D]BE>FS
southern	EI=]DYM
soy	aTGOJ8/
spa	6eY36PA
spa ⏎	7[PADTM
space	J]R@XF)
sparbank	LP;507g
spare	09U@^Ka
speak	Za@C=[3
speak to	_TCE?X7
special	N-5JIiH
special assessment	jBJ2=BT
special levy	WDJ?_E6
specialist	B;ITAHc
speed	S>SFURB
spend	"Z6Q"lT
spend it	0aFa<9T
spend ¤	/4C79u;
spent	Cs?K65*
sperren	kIAG;FI
sperren wir	eKEGAGK
spese	p8A7ARJ
spese .	dFCJBNJ
spese di	d9A8NU8
spett	PLNA8WZ
spett le	PLNA8WZ
splatnosti	^7:2Y;3
splatnosti :	K@DAbE<
split	_6Ma5D2
split it	f>SGEME
sponsor	cHJ>]?,
sport	EX>>Qa?
sporten	MU@J^K:
sportliche	<aFKXMC
spot	X^I<HAG
spread	j.=1TZ)
spread it	o=C>CG:
spread the	GGKD_Z:
spring .	CaaE6W4
spring term	X/COT4N
spring ⏎	W=@N9QU
später	<ZdD=D2
spätesten	RFb[8F:
spätesten .	MSS]CE9
spätesten am	WM]Y*D.
sq	WS=F?AY
sq ft	[d?JBC5
squar	P@I:cG:
square	JDJ2pF,
sr	SE<fD;I
sr .	RC=gA;M
sri	RKE?TMR
ssn	>IIa=FK
st	X:F?S?a
st .	WML<V@L
st february	;AZV[9W
st half	_HKEUG>
st march	=TXJ=ZF
st of	^TA@>EI
st part	aCJIHDL
st ⏎	MES9NVV
sta	^TOA2B:
staan	]7]:P<I
staan .	Z:XDLHS
staat	a9Oa=<F
staat .	bD?@NLS
staat het	aHCT?LE
staat klaar	G>TECIa
staat nog	iTK?7=.
staat op	32Z[SXF
stad	V<XHCLR
stadt	NNJ2Z7O
stadtbücherei	<?7=;?j
stadtwerke	^,J=Y@P
staff	-^FaD,X
staff ⏎	8XFc8BE
stage	gHB4MHF
stagione	D5gHUKF
stair	+F>L*>v
stairlift	DaBDCa8
stall	D;M-L^a
stamp duty	O@U<4Wa
stand	GZO?d4F
stand .	:<SIFGh
stand :	aQJXCN?
stand charge	TZSD9IP
stand order	X8H>YCV
stand ⏎	JYKLZN@
standard	2oOKO:<
standard rate	>gJJB?;
standard time	@aKJUME
star	TEV=X[5
start	?>IATZ^
start .	UJbB4?R
start :	*ALNT6f
start again	I@J;GCe
start date	?JGCbKI
start jan	7dADOK=
start january	ZKMMA<U
start march	Ca=;h;5
start of	a]PE;>@
start on	X*HFD)o
stat	;PSNA^N
stat of	LaMNLL;
stata	ZF9XT@I
state	KWHOB;Y
state of	=PELaCV
state pension	:>GZCI_
state ⏎	GaIKIIH
statement	C,GQB1}
statement .	eCUFFM=
statement as	8EMPRKa
statement date	f4ES1FZ
statement for	KREL:A^
statement is	MJOd8NE
statement no	=HVRPKZ
statement of	TLJG6=b
statement period	O?K96Je
statement will	B<NGS@c
statement ⏎	I1:S"9|
station	8a10TIa
stationnement	EWC9N1X
stationnement ⏎	;[CA<9Y
stato	A^C;MB[
statt	@-XOP_H
statt .	>4VVLWQ
statu	2@:Pa^U
statu :	1N;WX^@
statu ⏎	LGM:[G@
stay	?^J?Q<V
stay .	8qFK=G2
stay as	41NXBBj
stay at	72OT8Kk
stay in	8T[HIWN
stay on	7]A8hG<
stay open	KFaL<HQ
stay the	>5YHTGc
stay where	I3:DVCa
stay with	DeQA.>R
std	K;@E]EW
steady	LZFP>DT
steed	VS[IBK9
steel	H@LaXC9
steg	@SZKSNB
steht	X=_a/C.
steigt	6Be9P<Y
stellen	SZ@?OAU
stellen sie	FhBIFI8
stellen u	fG@MENH
stellplatz	>YmB=G*
step	[,DFBR[
stern	lIM5?CD
stesse	C@kOLO@
stesse condizioni	EChOMOA
steuer	@:B8VAa
steueramt	Y;=SZ>3
steueramt ⏎	^CE8XF;
stick	Y:C75YW
sticker	QmG9GA%
stijgt	?GeNKNK
still	^ZA-EJM
still be	FD?FbBM
still got	LaCG=<S
still have	ZWS?VC1
still in	[]Q>8<C
still need	>QWA9Cb
still open	nS@B6B2
still owe	PXEZDI>
still owing	dTMB;IA
still to	VDH<P[8
still unpaid	r@HH:D=
still want	5a6MCF_
stillschweigend	R@bJGO=
stilzwijgend	Q@iJ;J:
stitch	]9D;PCP
stone	U]J@QD6
stop	P[T"^Y.
stop .	4MV@U^H
stop at	dU<@M<3
stop it	X8eI?IC
stop on	Jp>*AQ>
stop the	I4cK[EK
stop to	OMMH;_?
stop work	^b1DA?E
stop your	J5]Dd;6
stopp	QW:8Y:K
stopp the	X7CFOD[
stoppen	V@ZBCAT
stoppen .	S=CIFLb
stopt	DlB8QO:
stopt uw	[]CC;HD
stopzetten	[:bKGK?
storage	gWJ*SM3
storage unit	XVZ=PH3
storage ⏎	XJ?@a@F
store	D9C/a_V
storm	S:V^9MK
storniert	6EFFgLA
storten	cC>DQI?
straat	SS<B?]J
straight	AL5XdP@
strait	J^G>6GX
strak	L>YI;XR
strand	<FWP1Ta
strata	V@W7ZB5
strata plan	RFE<]E9
straße	D?MUAK_
street	5C;)Dfp
street .	?0?>VUi
street ⏎	FX<DaHD
streichen	ZWBCUG@
strictly	KCK=RWa
strike	EIF]O>V
string	TUTS6<H
strip	96F=>iO
strom	_RA8>>W
stroom	?<EXACa
struck	a=FD@FV
struggl	c?HDES@
stub	GDKU8D[
student	AU<YGWM
student award	T@LQZKE
studi	[QLF>BQ
studio	RY@@RLN
study	;^FB:DY
stuff	AJYX?HV
stunden	W>9FQK[
sturen	[a@JENC
stuurden	GKGKaNJ
stuurt	?OZM[JC
su abono	KdK:UD,
su contrato	WFU6=;U
su cuenta	K>7^aE0
su cuota	A:ZAXCU
su pago	R<:CaLS
su póliza	HA^AZG=
su recibo	P[D@QKE
su seguro	c-a;7?1
su servicio	:^BSQLV
su tarjeta	Ea7<T@U
su voluntad	F?[OZOK
sua	4I8bb6^
sua richiesta	ONCd5F7
sub	BZLY7DT
subaru	MXEH?MY
sube	H:iMHNA
subito	[?HHVIE
subject	F>dK^Q;
subject :	GAfLcJ,
subject to	S:KT9[V
submitt	RJ@H0Aa
subs	o8@.Q+E
subscriber	[[U;R::
subscription	X7j%X5E
subscription .	:KC<jAC
subscription will	[?MGXH=
subscription ⏎	VMYH8FP
subsidy	:DJElE9
succeed	5aL?eH?
succeed .	@aLBZIC
successful	A<ISi9F
successive	D9kOHN@
successive period	F@eOKOF
successive term	JBaOKOG
successivo	];WESLA
such	NJI@=Jb
sue	V?FUPR7
sufficient	W>M=^E>
sufficient balance	U?I>aD?
suffit	1Rc[SE4
suit	S6N9J.i
suite	NJaN]E.
suite .	D@eMFSG
suite à	U3JYUD6
suivant	^RT9:W8
suivant :	AaKII[@
suivante	A?eKXI@
sul	H:WcP9A
sul conto	B>SdN?>
sul suo	:A@^[E>
sulla	@"hR[TK
sulla carta	</oY?G>
sum	XIGYUH0
sum assur	9XGURIR
sum insur	BdBHSL>
sum of	U2H8[ZD
sum ¤	UEKNWC?
suministro	aA=LPLT
summary	*BT):A~
summary ⏎	8RB96Hl
summe	a>=[6<:
summe ⏎	UBD]3AA
summer	POO?KTH
summer .	JUD;aND
summer term	L*bVL>K
summit	7KJ;bUW
summon	O4C7KSb
summon to	U@HD:XU
summon ⏎	:?JELDk
sums	I@EYWDR
sun	.&ESJ^e
sun jan	G=EZ5Ma
sunday	_.U'Ua@
sunday february	M?VDBZP
sunday january	Q/PQ6W[
sunita	KXD@LFY
sunny	eBJI>U>
sunny tour	eLO:@L7
sunrise	EBQ?EFd
suo	AMV_XH4
suo abbonamento	7WSHVI8
suo carico	aCHELKE
suo conto	,6LaeBM
superior	8HHAT[Y
superior court	>DMGZIY
supervisor	@]KRGIU
supper	J<?M4Ta
suppli	DaFD;YN
supplier	I8WX_?<
supply	a@M=QIO
supply ⏎	d>C>8TD
support	(SanFW%
support ⏎	T@VV@EP
sur	CDEPWc?
sur la	?]Z<FT6
sur le	V.BVNKQ
sur les	RAIH?aN
sur présentation	?PF@@f<
sur votre	<VHX[9G
sur ⏎	[;^?MB9
suraksha	RRMLXO@
surcharge	aAI6a=0
surcharge ¤	NQLE]H<
sure	cNP9P?8
surgeon	]EM;QID
surgery	=R<J*/q
surgery :	=SIIE?a
surgery ⏎	Y9DA?Eb
surname	>SIFETW
surrender	;VMFaI:
survey	=&<+4_q
sus	@YMNaH8
suscripción	aYN>7@,
suscripción se	Z8XEBJ5
suspend	[4N;Eb?
suspend .	a<UD?]8
suspendu	M;:GO[Y
suspensión	dLJFGLG
suya	F:MLZN]
swap	;K^2[GU
swap it	7aSEFET
sweep	Af<6PZ9
sweet	JUHaDH9
sweet marisol's	NYJ[I9?
swept	TdN5Q<5
swim	9bD>_:F
swimm	i;:B59_
swimmer	_XAG@AP
switch	"Ua8FbK
switch off	7cT:CRA
switch to	60P1OkO
sycamore	P:aE@JW
sydney	]C;;BTU
syndic	OJ?XCKZ
syndicat	J@YA;GZ
system	[BJ1_=J
szymanski	URPYAF?
sábado	6*hPJBa
sábado de	86iR<DW
sé	XMa>5H4
séjour	HbDSO@H
séjour ⏎	KXHYQH>
sì	KaMBLV8
sí	C4bDXW<
süd	>]AK_GC
t	>MANVTP
t .	7X0SeKO
t a	8R_JOIN
t m	;TV8FaD
t ⏎	53F^9>j
ta	NN<+u*"
ta carte	UUIIZ@<
tab	]7J;RDV
tabl	R?BFTWS
table	j/F9+aR
tablet	=aPALBU
tacitamente	HQaK<KA
tacite	HP_M?LF
tacitement	KL^LQL>
tacitement pour	O8fNKOG
tacito	:iLI;I?
tacito rinnovo	>YZLDKK
tag herr	PJ@a4EY
tag ⏎	JUGF_B?
tage	V.cJBUR
tage netto	aLHLCMJ
tage vorher	:;aIGYS
tagen	bL>SBIN
tagen .	9]YLHLC
tagen ab	jH@CEJ@
tagen mit	aKPLEMG
tags	?aFCbB:
take about	AXLG@TS
take five	KaHFGGI
take it	TAP)RJa
take notice	cQG@>EN
take off	WESJ>XP
take place	K/MOAZ_
take this	HLHD_Y5
take up	TUYXAE2
take us	bOKDFD@
take you	_FZM0?U
take your	JOOPD8Z
take ¤	CQZ2Y4S
taken	2H=2s:b
taken .	6TUD^GM
taken by	2];;f?P
taken from	D-KTE@h
taken off	M9FQaDC
taken on	N[N2N3W
taken out	=aC9gK5
taking	LbF4J8T
tale	Za@LHNA
tale termine	Ya@MINA
talk	Em?/1CS
talk to	OhJ?DE1
taller	b]J96AK
tamarack	RLJMZB:
también	OKB_QU?
tan	RKL>?Ub
tan wei	EFKPAMa
tandartspraktijk	NCNAaD?
tank	T?=*SYW
tanneur ⏎	J?ICWK[
tanto	FTWFVM=
tanvi	UV0^O<<
tap	PR78TSR
taquilla	=YKH;J_
tard	TOZW4H?
tard .	c@R?LF;
tard le	MXTV3GH
tardar	Y5]R?AP
tardar el	];]TBB7
tarde	SXTL,DO
tarde .	SBR@CK]
tarde el	8TaG;JK
tardi	;8^UWK?
targa	P^<>NEP
tarief	BVRYQG=
tarief .	:XVHVHE
tarif	@WC6RGa
tarif de	>EODAAa
tariff	LdT>=3F
tariff ⏎	G^XJ;A8
tarjeta	>[S;_9H
tarjeta .	N?IEUEY
tarjeta :	:WXMHKF
tarjeta de	JcBGPH6
tarjeta el	I?W>]EA
tarjeta en	XR@GSKE
tarn	UL@X>VG
tarrant	FELR?_M
tasa	X9aI=IC
tauschen	;CYXDNZ
taux	DWQ<9A^
tax	T>9SIAd
tax .	ZVTZ+?C
tax and	B>KRAHd
tax bill	PIK9MJ[
tax code	C>H[;H_
tax collector	hLNCBJ@
tax deduct	:9HG6Fn
tax for	M^@DVH=
tax invoice	Q>G3^@M
tax office	3b<Y7CU
tax on	XfLC0>>
tax payable	HKM@aMK
tax return	Q;I?NDc
tax to	SBNR@MT
tax withheld	:HKB>Hj
tax year	U4LA=@h
tax ¤	J@GL85f
tax ⏎	t0AEI<E
taxable	JFKQ7J_
taxable income	TJLW?MP
taxe	e*PBUL9
taxe ⏎	ZHP?TIG
taxpayer	gKFGW?6
taxpayer :	nBJO2LD
tb	XMe:M8.
tds	:XJb<HI
te	QETH^J@
te betalen	q0@"W:F
te doen	-0FSjBY
te geven	V@aH@LE
te la	L>TTb=-
te laat	bGTF@LE
te lo	X]>a-?G
te maken	aEG@GGV
te vas	?a@FXHE
te veel	8Y<XaG=
te voldoen	MC?:[X>
te weten	TPHIZK@
te zeggen	@J]?SG6
te zijn	9EaLGM]
tea	dOJ7%FV
tea .	fQK<@<A
tea and	;AHGFWb
teacher	;3Sf?WR
team	6RaQRLJ
team vom	<YSJVM<
team von	S?aEQJF
team ⏎	I>aXHOR
tear	)AB>oZG
tear up	/9L@pD<
teatro	>aSKIOB
technician	V8a@UHK
tecnico	>4]E<Pa
tegen het	>VaNDOI
teilbetrag	Q>?Z8CP
teilen	EBI^0:a
teilen sie	7G>W@Ed
tejado	^:<<@>]
tel	<KUFTKa
telecom	CEI>eL@
telefonata	5^WB=HP
telefonisch	YNI@6H_
telefoon	R@SHG[F
telephone	>BL_;aN
television	Z>ESLa:
telken	a.LRZI4
telken met	X9cKCL>
tell	1BgNL1_
tell me	a/_M6<Q
tell the	1N]X_=.
tell us	2OcOQ:P
telt	H<eI:LP
teléfono	KWVOLI6
temp	BU4ScCL
tempo	K*.W_@b
tempo fino	V<6EYFY
tempo indeterminato	Q>;GUJ^
temporada	0WhC8I3
temporary	UX<<CBN
ten	OXIJaE=
ten instalment	T5ECcD;
ten minut	JPP=EUX
ten work	HA@bBFP
ten year	5g5=c5B
tenancy	'^KKi;A
tenancy agreement	;UEACK^
tenancy ends	@S:F_IP
tenancy is	5dGK[J0
tenant	PVFKH8T
tenant .	@RACEIa
tenant :	8a=>QFT
tenant ⏎	wZD4(;?
tenant's	ORK?ZMJ
tendrá	MhCF9J9
tendría	dGFJ?JI
tendría que	bHHKAJJ
tenemo	BhBE=GH
tenga	[DSNSG2
tengo	d^5<;I7
tenir	>GRJZHV
tenni	a=G=J[3
tenni club	Z4>>Ka5
tenth	a:O<?YE
tenzij	L7RAJDZ
tenzij u	KFJC;E^
ter	m9@JBLO
tercero	SNIKZN>
teresa	UI6gFA.
term	[ca7E5>
term .	8RZSN;R
term :	QZJ,a7?
term and	HQ^I@KF
term are	lEK@?B@
term date	I9[ANGZ
term due	c>?1ME2
term iii	aBJKSI>
term is	MmHFFD3
term month	L_W?KG5
term of	PQZF@IL
term on	6Wd<<@K
term term	aNNGCLF
term that	P[RMJM?
term to	?WUEEKN
term ⏎	AaN4^;O
terme	*faB=E4
terme de	>VWNMNL
terme le	@aSKDJ?
termijn	R.nQ;FI
termijnbedrag	S>NXMJ@
termijnen	GDCdPHC
termin	WGD2-5a
termina	4XZKY9>
termina el	3aU=YC%
terminada	9?PYaI:
terminada en	9?PYaI:
terminado	gT?E@KF
terminal	W7RARI]
terminant	5?HTgH>
terminant par	5@CThH@
terminat	ThV@ED)
terminat with	HNfOLL?
terminate	Faa@2BB
termination	]OZ?MFB
termine	W[^;KD*
termine di	S@NFQKU
termine le	;Xc>SD.
termine per	T7eL<KD
terminé	@REXYLO
termoidraulica	==ZJTLU
terpstra	WK[OFF=
terpstra ⏎	XNTPGG?
terrace	I]>C6aP
terug	2JBx?L7
terug .	ESKaGX&
terug te	DHMe?LF
teruggaaf	0DFn@FA
terza	YYLH?KC
tess	6FWG?;_
tessera	L^K=PI:
test	Bf3:"E[
test :	GbIMJKB
test due	;]DD?BM
test from	KcJNNH:
test is	@?DFDBh
test on	?=Ha@Ca
test ⏎	P;ME@@a
tevoren	6PeFBFL
texa	FfO>:=E
text	*QLAGdX
text .	MZHQ@CS
textform	ZAMLTN@
textil	BaFP@GR
th	VRMDH?S
th .	F8H,c6^
th and	5P3aML[
th day	,a@D?Da
th dec	hCIGBA?
th december	FG^7URO
th feb	MRaD9DS
th february	=RYaQU:
th january	X?]OCKE
th march	BgaN>9-
th of	OTT2[<@
th so	b6Ba4?:
than	eIhP*M4
than april	S<a[BI?
than days	V>dG;KH
than december	c=GB?@[
than february	[ZDL2OG
than january	V=Q[8X4
than march	Wo-CBJ<
than one	PAaJIOP
than that	XVQDMG8
than the	T[ULII=
than three	F<^WPLH
than you	g2K7a@D
than your	ZX[P:EA
thandeka	EcOHPJ>
thandi	k>3-6>Z
thank	P<CBr8F
thank !	ZEM?UA=
thank .	gaGI:D,
thank for	;RZH]FJ
thank from	6GHEmH:
thank to	@>[C9>f
thank you	R0<CkCM
thank ¤	gKHG>@B
that	WkJCO<>
that .	HiBRa,"
that are	OfJKEJ2
that come	Pk>O4?8
that date	iVK60@K
that day	JnLM.0I
that has	FOQGIa>
that i	2M_DaHP
that is	fRMG74H
that it	[_+60;[
that it's	@HWD]Z/
that make	UFI??[Q
that morn	]R>L<AR
that one	YLW>KV;
that take	T5ZAZ>U
that the	QMLKa5J
that time	Baa:4:O
that unles	aYDCBH5
that was	/1[CgaX
that we	UMMXMO=
that would	[WS@PF0
that you	O;hPaD8
that you're	-5qDZGJ
that your	PkJICC:
that ¤	k8FT7B7
that ⏎	IUHRA?V
that's	WIDLiD-
that's a	U@CZN>>
that's all	>1>Cj?L
that's the	UZUQ;EB
that's when	JJPGA=[
that's ¤	a7Da4I2
the	PS;MTPY
the above	N]?<QEM
the account	d.DUX5<
the agm	aU>PLD>
the agreement	@Un8FF5
the amount	*HR^q];
the annual	WKU;LGR
the aquarium	RII;FIV
the arrear	@VP[WK;
the assessment	KEINaD7
the association	Q<ZKYI>
the autumn	DaRX;CO
the back	e3<0@Rd
the balance	tZ@>C=+
the bank	U5HZ_L;
the bar	a2O:L9T
the bell	G@CX]EK
the best	HP?S?Pa
the bike	I@HYCJ[
the bill	K8JQbA2
the bin	?C@V[G_
the bins	G<DE[I[
the blue	UBST8?a
the board	C9GPVMa
the boiler	HEPC=De
the bond	=TFMS_:
the book	m;NAS0D
the bottom	6]ZJ_J<
the box	AIaO/5]
the branch	KXZ8=ZD
the budget	LGI8gJ<
the cake	QFU<;CZ
the cancellation	^A?JTI?
the car	<a>FZTH
the card	?_^c?>6
the case	KTE:CMZ
the cash	WTGNPR:
the certificate	>QSCRZK
the charge	o@B;N>;
the christma	F3Z]J;Q
the claim	T6CU;B_
the claimant	Z@JSO?G
the clas	EaEGFBS
the clerk	c7QAEHN
the club	bEV=@S6
the clubhouse	RQRT?FK
the co	J@HKaN8
the code	OLDT:YN
the coming	R7cI@HI
the committee	B;N:GDk
the company	9YKS3:_
the concert	75VUZ?U
the content	gVR@4E;
the contract	S7e@_D<
the copper	BfG:a<,
the corn	H<DV<[U
the cost	W6AXZR9
the cottage	dIIU=@9
the council	1WWP8CZ
the council's	^aICGE;
the counter	VESU@:S
the country	K_>A<]2
the county	OPF0a>K
the course	V@=>47d
the court	[5CR];:
the cover	c>W>TD-
the credit	=aRMa:(
the crown	H=JIbJI
the current	AaiV:F*
the cut	D?F_7I_
the date	GS>:dYB
the day	RKP=S6[
the debt	m<G@@?;
the deposit	_J=SZL"
the desk	>nMAaA0
the difference	Q?FXSG=
the director	9FHhEDO
the district	GDMHJLb
the door	U:=.EXa
the draw	SHEa9N6
the driver	=>Jl6EJ
the due	KDP>cJ:
the enclos	>ZEYNSI
the estate	V=I_6CC
the even	a?H=@BR
the extra	:VDSIBW
the february	X@MDWAL
the fee	m#_=M@D
the file	gUH@DH=
the final	-ME]Va>
the fire	7NJU9Da
the first	iDN[GK-
the fixed	Ea;ID?T
the flat	A[6R2@_
the follow	:JD=?Wh
the form	C@RGVWT
the free	,V<7Z]9
the friday	jLP4:D4
the fridge	TAJS;GV
the front	O^OYGA*
the full	eUMa647
the gate	PkN>1R>
the green	O[L?ZG5
the half	PRWZ8AH
the hall	b9C8;>a
the harbour	5^YG:[7
the hear	b>G6FZC
the heat	7OQXF^F
the hire	TaOEFA?
the hospital	PUFQP?E
the hour	=]DX??K
the house	EXJDXa1
the hut	^HNC:BU
the instalment	;7H5sD5
the insurer	<dYZ3D4
the invoice	R>J6a)6
the issue	7EU>bCL
the january	@ILdFKC
the keys	MrBKNK"
the landlord	J_];/=H
the last	baEEb7"
the late	V6DaLN:
the latest	p,OW-0>
the law	aZGI0CF
the lease	;Xg?9B?
the letter	;DYIeM=
the library	Y7D=8SY
the licence	PT^IWC.
the lift	3>W;4_a
the lighthouse	:KZINEY
the line	Tg8CDG5
the link	=bEB=f>
the list	]J@5UVD
the loan	BaTCRB>
the lobby	?MZFEVR
the lock	G^E<W7M
the long	]MRJ<VI
the lot	G3a9aa/
the lower	SNUH@WG
the magistrat	jILICJ:
the mail	J;FaTB1
the main	?UZE>CT
the matter	o7F<KAC
the meet	SB<B:Ee
the minimum	[;MGKLV
the money	eXL[BK"
the month	i@4XOO+
the monthly	=ZaHPJ9
the morn	f0CYIK?
the mud	Z<I;Z>N
the museum	GDA@SCc
the name	Nl,QZ@*
the new	@BQRJEf
the next	?F^ZODO
the night	XUO6D2T
the notice	SHK=aFE
the number	bfO?8K"
the office	IHgRN-I
the old	7LGa?5d
the ombudsman	Y;VXUN<
the one	UKKBV/U
the online	VUD>BDX
the open	aHXEA?I
the order	E>GHQDb
the other	mKMSB+3
the owner	Q[K6R@O
the pack	IPC?eH8
the paper	eD8/WX9
the pass	GcaF4B3
the payment	E>Ld>@O
the penalty	aDG@TCL
the period	OQ=:XIT
the phone	eTDU+2H
the place	aLHXEJ>
the plan	)gNVD<M
the plot	DS@E]CO
the policy	a8WGZE7
the pool	XPI@W?K
the position	DDMCKLd
the post	0>?a_OT
the premium	XC7SAJ_
the presence	>?OIHJe
the price	;/a?Km@
the property	?U]>TJR
the public	Q_@@QM8
the rate	OGbLJT;
the receipt	;WRIPHU
the record	?MIF[IU
the reference	?aGARDV
the register	>YGDaFQ
the registrar	G@KKGLe
the remain	kMY4?90
the reminder	4@QAjHT
the renewal	<:uBX:%
the rent	O9]a0Ea
the respondent	H@JaC>S
the rest	eEGB?DP
the right	[9L[5HX
the road	Y^:B:CK
the roof	<BJLN:j
the room	aXEAA@F
the said	]IO<BLZ
the salt	5LJJ8Qh
the scaffold	;HQBDPa
the scheme	QJ^Q-CL
the school	b7H9a7G
the season	X;X=MNQ
the second	a*Ta=7H
the secretary	0aOBCFV
the sender	cDM8>?a
the service	Y]PIDJ:
the shed	LVWA[B4
the shop	aN?8BGM
the sign	>>[SJEU
the site	LbEDGIF
the slip	Q]L5J<P
the small	^IKJRW8
the spot	NbCDU=9
the spring	Q]a9QK'
the st	jI;M/9F
the stair	0H@95Cs
the standard	?bTKAI=
the statement	RBJJ_I?
the sum	Y5JDUSM
the summer	B]eAI<:
the system	_:YAEHR
the table	a>SXHEG
the tax	Td<+@9P
the tea	YMLG??X
the tenancy	6S_IUFF
the tenant	;[]9AFR
the term	1__C;GI
the test	gKH@;AK
the th	WKH<Q>T
the then	Q@aOKOH
the third	P1E]P@N
the three	W_A8Z7/
the ticket	>U@WWAQ
the till	C6G@?^_
the time	[W;86?V
the tour	f<IYE?7
the town	OEHG<R^
the treasurer	VABDaE.
the truste	K=Je:?A
the two	GM>Z[AF
the unit	BLaS9JR
the usual	QK_W<;J
the van	V6G;[RJ
the very	aAFB?EV
the wait	Z[S8M1@
the wall	WOL@BYI
the water	@PLC_EO
the way	L7]VJBS
the week	eATL=CJ
the whole	TJ_Xa9"
the winter	7KLD?Sa
the work	R9C59Rj
the yard	d>KDEAP
the year	^7VLBFT
the yearly	PQTG>HU
the yellow	MVLB>Ha
the ¤	],:Yh13
the ⏎	P0?X.aH
theatre	@V[CWa/
theft	<JFUACa
their	JBYX8)c
them	MdOH:FE
them by	=ULb;DJ
them for	QRUY;Q:
them on	eNZ558G
them to	IGF[?:^
then	Tj[8@<8
then .	YUNO<:G
then and	ZW9=8MX
then be	:HPNYKW
then current	Q@aOKOH
then if	Ye5F@G?
then it	DGg]FG5
then monthly	TFRA4A^
then on	[R]@GM/
then or	dTKEF<?
then roll	Z>EHaMF
then the	<Ub=<BS
then you	<^S=VFH
then ¤	@T=?Y^:
theory	S;UKVEZ
there	+IAhP^L
there are	LS3=Q]F
there by	?SGfAEE
there is	3AImNIW
there will	8[E:?C_
there'll	-S8RXLW
there'll be	-S8RXLW
there's	HTGEW<Y
there's a	Yg8>K<I
there's no	MYY]9G@
there's noth	%"H3a1u
there's ¤	Ja;1REM
thereafter	^VTBJS2
therefore	gSCNN70
these	J^G>;0f
they	7aYFH6U
they are	NDIKO9]
they were	_=JC3@^
they'll	I[8RR0J
they're	dQ+2BYB
thibodeau	HE>HTLc
thing	KGaTS2Q
thing .	2@QWPGb
thing we	U@SLZN@
think	;V:O5fS
think of	>N>FFhB
third	XBRY:AQ
thirty	QQTI7QQ
thirty days	]NPB:HU
this	<SI8ZeN
this .	=aWPKGH
this agreement	=a>D5B[
this amount	e:KR-GL
this bill	KGL8dF7
this by	Z?FA^:>
this card	=k?;+QL
this certificate	=>GEVEd
this contract	HJnBGJ=
this date	GP[KFU@
this email	W<^JPKC
this for	U8D:[Ca
this form	@XDDEEZ
this from	GKUMaK;
this has	a[GK<JC
this is	KCA@NPe
this isn't	KBJ5:^[
this lease	AdFNKMC
this letter	Q=AHSN_
this message	L_JHJE?
this month	]CWXCE2
this month's	[BH5UFK
this notice	SK8;M>_
this one	aA^RX>"
this page	Ma?A8PP
this period	:PI_@JT
this plan	RZ?G>IQ
this price	82<DBo7
this receipt	<>G?aYF
this slip	C7X=[PV
this statement	FHV]?NR
this sum	m:JK<H7
this term	QMFZaC5
this text	@[FJD^;
this th	3LDGCGn
this time	IUXLD4T
this to	D;RY<Ba
this up	X>J@NX>
this visa	HgDI?EB
this week	EC;<LdN
this will	@JKMZKP
this year	S=LXe,:
this year's	i8PHM?N
this ⏎	=>UFAIe
thistle	;HTCVZV
thoma	HX;A[JL
thornbury	VA@OE:]
those	iNES4.K
those who	[2O[R:C
though	Zg7B><1
thousand	.DFX[ZE
three	gXSB)^/
three days	^KMZ=G;
three month	D7m8S_4
three week	[eT?856
three year	4tBOI7;
through	=aFHNaC
through .	7UYPZLC
through :	OaDF=W9
through february	3gJ=QO:
through january	Q?YB>XS
through march	?g?KA?J
through the	d;bM@Q4
through to	=hU@FA4
through your	:J.VaVF
through ⏎	>QJ:AVa
throw	48C9I_c
thru	@[N(2hG
thru .	B<RCNPa
thru ⏎	<]ZE>DP
thu	J=P=F][
thui	18?CNBm
thur	;:JQQBe
thur jan	<3D:JGk
thursday	d+ZRCHP
thursday .	a^IE<L7
thursday february	g0N:88[
thursday january	H5[YQCT
thursday march	Z6:RaS;
tick	f:R?UEG
ticket	>_H>bDE
ticket .	CH=:XAc
ticket are	XLR?:WO
ticket office	MSEI[J>
ticket will	XQGXRF6
ticket ¤	P7@K7_P
ticket ⏎	I?YQIC^
tidewater	JaB9GLQ
tidwell	fS;_57'
tidwell fence	aNF^=F1
tidwell ⏎	RXHZE>?
tidy	X8@CWHW
tie	V:R@;>a
tiempo	a;I<V@T
tien	IeHHELB
tien que	2^LQNAQ
tienda	[O>@UZ6
tienda de	bZ?KEOI
tiendra	K=KCEV^
tiene	QI5ZU>Z
tiene que	J(6_UBa
tienen	E7OIUKb
tient	O=9]XBA
tier	HQTY?CU
tietjen	E=Wa@Z@
tietjen ⏎	E=Wa@Z@
tight	ZKZLGJ>
tijd	>e9QX@D
tijd .	<ZKEVGN
tijd een	FfAJGK9
tijden	[ASF?IV
til	4UKBR?a
tile	aWA2/HY
tiling	QJV>6YP
till	>Q=?KgD
till .	2AP61]_
till february	7X>FBf4
till march	OZFDWS7
till the	ZP=U5QA
till ⏎	CaMEYX7
tilleul	BS>@2>d
tilleul ⏎	IV;B9@a
time	PQGCO:a
time !	[FGZ8DM
time .	DBSANOa
time :	N4H>=Fl
time ;	K:aKZMF
time ?	QZZGBE7
time before	9RCEWB]
time for	Y>P]:C;
time in	US:GdF1
time it	7W=JaNa
time of	^>GJJRM
time on	U_9DYC4
time so	][RHBI8
time to	Sd>V7>?
time ⏎	?TEZCBZ
tin	ZRF7:^A
tip	KVW8Y;G
tips	5ITgEFR
tire	BDXaH?=
title	^9?@@1k
titolo	DAUW^J?
titre	IaAOPCE
titre de	LhAU=F3
titular	EWH6YDT
titular :	GaG=SFP
tl	j<C729:
to	KRC_;O]
to %	<;GDAbW
to :	KbMQGBH
to a	aSTP(R=
to all	=ONECQc
to am	@:VGA?i
to an	JaH?JSK
to and	U[e29D6
to another	(K];^JU
to answer	=>CCBaa
to any	LdJF6BL
to appear	VAEA;XS
to apply	RX9QL8O
to april	:"R+PFu
to ask	?KXa>BQ
to attend	?BJGMFf
to august	FNDF>Ic
to avoid	PHh1=a"
to be	lPDT.@B
to book	3J?@@Oi
to bring	De;JJFU
to call	3P@]TTP
to cancel	E3oKI9M
to carry	OV7F?AZ
to certify	C@KF@Cj
to change	=HXFE8j
to check	[7Db17U
to claim	.DQ]P]I
to collect	^CESTI:
to come	K].TN>U
to confirm	5ZS7F?^
to continue	:WaC9Y1
to date	M:KB^CT
to days	^Nd<=HI
to dec	a;AAEUM
to december	AXAXST:
to do	=/LQjJY
to drive	Nb?<3VI
to end	EG^C5US
to every	O0>L<]b
to everyone	9bUI?CF
to extend	Ak?GDF7
to feb	>LXT2aO
to february	"_KQ^YB
to fill	<7f]XH5
to find	XIECP_6
to finish	KF<Gc>E
to get	SU/1HJa
to give	b;bI4Q5
to go	[L""KNh
to hand	XNS>^J8
to have	b^MHEM.
to hear	=WEALLb
to hold	wA<I//:
to inform	=XFOCXU
to it	kJR92CJ
to its	AnP::C.
to jan	EKBCcZ.
to january	1j5X(YN
to july	a;RUL>F
to keep	O~D;=="
to know	B1^BAEd
to leave	6Tp7X<,
to let	^T?JHJL
to lift	76dD_H>
to lose	>[DA[C8
to make	bS@7H<F
to mar	TO?NOBQ
to march	1RW=>bV
to may	P?@QOWX
to me	r5J:N:1
to member	97GVAIe
to midnight	XUBG?X;
to month	<XV>;AU
to move	Q7gNUN=
to mr	hID21@[
to my	I:GBFAf
to november	>^DRKCL
to offer	WV?:>9a
to on	;MBFGKf
to other	iMBA=@C
to our	NQ9L6^S
to pay	J1B;xLA
to pm	Q9G6:Di
to put	G^ZPJ;A
to r	b<Z?>HF
to reach	]K4^+LO
to receive	BHAm5Z&
to remain	Ok8AAJG
to renew	VLg7B;B
to reply	J;JHALe
to return	eET3SJ<
to say	4aTRX57
to school	ZFIID>Y
to see	_f/BM+G
to sell	?cJX?a-
to send	E<U_Va-
to september	VGB]:PC
to show	;WYa?F6
to sign	CRaV7?O
to somebody	SJ^@D?G
to someone	^@AJWEN
to start	c?NF9:Y
to stay	NtF?F:"
to stop	6Fi3cB<
to take	WDNOOa0
to tenant	M8Ca7JV
to that	QKB^MK6
to the	k?MNHBI
to this	EEHT[?V
to us	IXcG+]8
to vacate	<D_CeF6
to vote	[B>KLGS
to whom	C=LIEMi
to withdraw	F=CGAEf
to work	IVUaPG6
to year	O;S?AGb
to you	';C~#<:
to your	"7T~QEC
to ¤	]9SNQOF
to ⏎	ATD7>Tf
tobia	9^GTa;7
tobia ⏎	>^EL[M?
toch	5T_AZBA
toch liever	APbK?I@
tochter	VV?C<]8
toda	K_QF=J>
todavía	Ic8_>I@
today	FN:-KdV
today .	:M>6b2]
today and	9TI>]]9
today ¤	fHKI:KL
today ⏎	HAK97[a
todo	:UJaRIP
together with	8B;P_Sa
togliamo	X>BC[GD
toi	B>UaAAU
token	MaCLb93
told	=KHHm3F
told .	AV?DTGZ
told us	GDFYa;R
toll	H;@C]YK
tollgate	RjHA=D4
tom	dCJ<-;Y
tomasz	ND?WXCH
tomasz ⏎	c>FRCGK
tomato	P5^CQYH
ton	FCMOd4H
tonight	N_CQR>7
tonn	>VJCaCP
too .	PM>NIa@
too much	c1@>@ZX
took	@[BFW1a
took out	BeJHHIA
tool	5GCQaQT
tooth	OBS@NFa
top	bDC+ETZ
top of	X9La9GU
top up	aUE,I.T
torch	TBEDG>a
torna	8fLIBI<
tot	CFX/aGS
tot .	ON]HMJ=
tot april	VMEA_I7
tot de	@YLMEMZ
tot eind	:9aLGKT
tot februari	J*iD7RP
tot januari	a6UGVI8
tot juni	C6iX<I<
tot maart	>@F@NBc
tot mei	EQOMYN?
tot u	aCRICKD
tot uur	IWJ@9D_
tot ¤	FEbNWML
totaal	Q@@LaH>
totaal ¤	OI=B^KH
total	X>@L]DN
total .	o<<?>D>
total :	L8R8i?9
total a	ZIJE6KZ
total amount	=[Hh9FO
total charg	?GK5OId
total chf	^;BCLMV
total deduction	CINbEL@
total due	H>JPa;I
total payable	YaNP@N@
total rs	Y9K=EE]
total s	RGFH]I=
total tax	EEM??Jc
total to	YGLG-G^
total ttc	Y>J;JDU
total ¤	ZAB<WOI
total ⏎	W2J:Y=Q
totale	Z94J[M@
totale iva	eRFJ;LA
totale ¤	OC;=]FB
touch	H>]WS>T
toujour	jADKM@6
toujour pas	gEAEBKF
tour	eGUAIE<
tour ⏎	cFL5FS1
tournoi	W9@DXEF
tous	K?UW<ZM
tous les	>EVZCaI
tout moment	B@QT[UA
toute	@UE;Fl+
tow	eZC;71F
toward	a?<OOY%
toward the	j:BNH7.
tower	FXYS<RM
town	AC>JELk
town council	JNI:VFX
town hall	@RFE5@f
town of	V;HJ??b
toyota	DZBK>JW
tr	8SKJW[Y
tra	G9VbJG=
trad	VaG:JBM
trade	?YK./S]
trade in	S>F<@e?
trader	^FG8>c6
trae	6ObH>IR
traer	a>3>Q:W
traiga	Pe5U;EC
trailer	[WFFC;U
train	<a=RN8Y
train .	;9]P_MC
train on	>9EXa;R
train ⏎	V]>F>OE
tran	]N@:=AV
transaction	O5H8DFg
transcurrido	cBKLAND
transfer	@&6hMdK
transfer :	RNO6KHa
transfer it	[EHXJ@@
transfer on	?=Gk8D8
transfer the	a<G?5[7
transfer this	NFMd8A>
transfer to	MHDa-[5
transfer ⏎	7IOFhL>
transferable	CgKG?<;
transferable .	CgKG?<;
transferencia	gP3LOD4
transferencia o	hKAK@MM
transport	TWN7X8I
transport office	M@LKZJW
transport ⏎	EX[K=JT
tranter	B@XTJ]:
tras	<fIH@LA
trascorsi	TXQM>HG
trascorsi giorni	NYSM?HH
tratamiento	aACBPI=
travaux	P>OP:Aa
travel	5uCFEP8
travel card	;hEEWD5
travel cover	<KTH<XY
travel insurance	<aQDFT:
travel ⏎	JaSETI4
tray	B<[GCB_
tre anni	C:OJUYS
tre giorni	I@dJDLH
tre mesi	VKZUAE3
tre settimane	?]KW7FV
treasurer	i>9Ed,-
treasurer ⏎	PKM?aJ;
treasury	YENP<LW
treat	QP93<[V
treat as	cGLEHGB
treatment	=YU1KQZ
tree	G1A7D_a
tremblay	aTT=LE?
tremblay ⏎	_Z?BRH<
trente	X;PBCTW
trente jour	^<MBCGY
treppenhau	]DGV;HS
tres	BSH:YQX
tres mese	?XLCRZM
tres semana	WYPA?F<
tres vece	YRJEPH@
trial	>Rg1%NP
tribunal	J5QaS@F
tributaria	TEB]PG<
tributi ⏎	VMLW?MI
tried	cNGRI=D
tried to	bZAAE?M
trim	mAI;7<?
trimestre	ULOFYG>
trip	Sj764#]
trip to	fXG;@G=
trip ⏎	TJE?7=a
troi ans	WSLX8IK
troi fois	_=IUFA8
troi jour	DW>[OLJ
troi mois	HDl@UD2
troi rivièr	V?LISDV
troi semain	S8TCZS?
troi vallé	@[NE=JV
trop	XGMb3E=
trotz	o?<F9NI
trotzdem	Z:_L?MG
trouverez	aQW<BGB
truck	eJ<7-cB
truly	BcQNELA
trust	ad9L<C>
trust ⏎	Oc<8?>T
truste	W3Ta/9K
try	NJ9E@p,
try again	_5DQO;M
trámite	J@NVZKB
trägt	J8?DOFf
très	FVOIQU@
trésor	nBD>=GD
trésor public	nBD>=GD
trésorier	M<W@]G<
tsv	DK/Ua<R
ttc	aKL9LAN
ttc ¤	MF>BVGW
tu	I^M@PKG
tu peux	kC@GABC
tu plan	EUWM?JE
tu tarjeta	4VeF?E>
tua	@M<LcRQ
tube	PY@EOBR
tuck	SQKB@]<
tucson	Z;G]9GC
tue	FAU?a?W
tue jan	7NVHcJO
tues	m/T507R
tues jan	O?aDEF]
tuesday	_2MO"Ta
tuesday february	=:QgJ?L
tuesday from	a8C891^
tuesday january	H0^62:f
tuin	K?_GBIQ
tuition	m@=MP53
tuition ¤	aFNT8J<
tuition ⏎	Y@J0_E:
tulsa	:EK@[Ca
tun	:%XZU?X
tun .	22J_]GT
tuning	uEM=6A>
tuo	7[VTV;0
tuoi	4OMDeD@
turkey	4ERYTa8
turn off	O4^;d5E
turn on	R;D];@W
turn up	80a[ZQS
tus	MT>AM^R
tussen	9ELAO_X
tussen en	@7TPPDa
tutor	@4JT@Bl
tutti	JHV<G_D
tutti i	=@KGE]T
tutto	C^F3G>]
tv	T;B2RZY
tv .	E=LLcLG
tv licence	IH;DRaL
tva	T<X@LDU
twaalf	6K_V<Z=
twaalf maanden	7KaL?Z@
twee	aM9XS?I
twee delen	PFIZ?EC
twee jaar	Fa;VDGY
twee maanden	L=MTaEE
twee weken	V[MHDK9
tweede	].R9[DD
tweede helft	U9NBaGK
twelfth	VSF4]@K
twelve	>V_W.R>
twelve month	HIgV6;E
twelve week	Qh?H;<9
twenty	@Y[EUBJ
twice	;>HQt67
twice .	=;FZcMO
two	EgABSNA
two .	V:HR>XX
two days	K(IMMZ]
two halv	aIW9JAI
two hour	>PP=A=a
two minut	YbGGCA4
two month	G3oE_S"
two night	P:BUI6Z
two of	SL_MFI=
two part	K>I_UD>
two payment	QRFLX@9
two week	MA=H_A[
two wheeler	WILBaF:
two year	3v802TG
tx	Ka=W9HT
tx ⏎	A^>S=K[
tyne	ORM[<KP
type	4~8;'G7
type :	;bDE=XH
type p	NbOOOO=
tyre	THL1RXK
tácitamente	KBbN@NI
técnico	><UHWJY
téléphone	W9dEP>@
término	SR[H3II
tú	3^O<6T[
tür	XHXCCX5
u	Q@PLM?_
u .	H6TKfC@
u aan	cLDH5LX
u bent	O5D9V_M
u betaalt	f@K;SI@
u binnen	;]I?_JJ
u dan	GXTG=KU
u dat	VSbR+C&
u de	P^JMQA?
u deze	K:FEOV[
u dit	cC>D7ZB
u een	J^>PKEZ
u en	J:WJVJS
u er	8QZJYKM
u geen	W@SK;L]
u hebt	SUEO7FX
u heeft	EV8Of:7
u het	aTP@@BQ
u hoeft	-@FTZDg
u in	]VLE1DO
u is	cMKMENK
u krijgt	2LJk87[
u kunt	Y:XBHES
u met	?^GK[M<
u moet	eUF=JE6
u niet	G;hBL@R
u nog	JIaDZH;
u ons	D[THMJ>
u ontvangt	A=R_SH=
u op	VQIF<YP
u s	^;G72Ne
u te	SDBHaKA
u tot	^TCFOI>
u voor	NYM?WG?
u vroeg	>:YF]KP
u wel	:W=@iI?
u ¤	[:=59Ue
u ⏎	cC>QNH=
uffici	@BXKHL[
ufficio	DOOaNCH
ufficio crediti	KQ>GOMa
uguale	AAgMHMC
uhr	BEP/DHn
uhr .	O%XIVBY
uhr im	fOCD=IP
uhr ⏎	Q2F8RT_
uit	TDYT<VC
uit dan	jJALANH
uit de	HVWGSF;
uitbetaald	1DGjBCA
uiterlijk	^7QR.:S
uiterlijk februari	bJWL0E<
uiterlijk januari	WJU^070
uiterlijk mei	aAQ@@ET
uiterste	H=]GZE;
uittreksel	5RaMSMC
uittreksel uit	>V[NJNG
ulteriore	QHaM?MI
ultimo	h=BGLKB
um	T7aCN<S
um :	WQ;8PEW
um die	IASLaJ@
um ein	U0WIDJW
um monate	F:hISJ1
um uhr	MIRME=Z
un	ASaR@MB
un %	@EW[=a9
un abbraccio	L4a?PGS
un abrazo	9XS:L>]
un altro	2WfH:G7
un an	B:^@]EO
un anno	SQU<SQ+
un año	LIhTBO"
un cordial	@HTVZK=
un coup	=PX_BG=
un délai	OFUI;K^
un mes	Q9[B;EU
un mois	N5XPFNT
un nouveau	De9GTHL
un plazo	@XYJ@WG
un po	SBaLJMC
un préavi	N9iKGLA
un rappel	I?=]@JZ
un saldo	UWBX7J?
un saludo	H[@SUFJ
un solde	UHEW7IV
una	WRWK=PE
una antelación	EHfODOL
una delle	Q@_OMOL
una settimana	T6VETEQ
una telefonata	9UWFBJU
una vez	R8Ca=LX
unabhängig	^H?VFNK
unas seis	SZELSL>
und .	JIA=N]R
und am	?OWUYCD
und androhung	dKAJFOM
und danach	>ZWGCNK
und das	eZE:8LN
und der	[RU@QF5
und die	S3]=aIE
und geht	>QaLGLE
und ist	M4lGFJK
und müssen	@cQEF@3
und sie	<O]CG]<
und uhr	:JVIEJ^
und verlängert	PbJF9GF
und wird	=5YDaJP
und zwar	]HYDMJ9
und ¤	hDDCID>
under clause	[RHP=G<
under s	OXKCXF>
under section	W<XIAJ]
under the	OK3Qa2H
under your	I>Sb=IG
understand	c<AMKAR
une	OSNC<TU
une année	UO]G<GA
une fois	Z5TCPIS
unhappy	]:KWOJJ
unica	QG@CVLZ
union	JTD@GVZ
union ⏎	SIR/MX]
unique	@8O@AGf
unit	bUS4NI>
unit .	dKYI<H8
unit :	aFKDLFL
unit b	ZWTDEC9
unit c	RK=Aa>:
unit stat	LaMNLL;
unit ¤	U7CGDVX
unit ⏎	VaRDMC=
university	^<AD(;e
university of	dKFD3?T
university ⏎	D>M@ELh
unles	[ao."6F
unles either	E:kOLK5
unles it	WMg@2H1
unles terminat	MAdPMMD
unles the	gHEZ1:0
unles we	V:bB1;W
unles you	#ib."IM
unles you've	W^BA9AU
unlimit	>]ICcA7
unlock	QNG4MYO
uno	c^>@0HK
unpaid	q3I'Ea/
unpaid .	f>CDNDG
unpaid after	dFGIAGG
unpaid for	DAdOJOF
unpaid on	dHMH>ID
unregister	TYJGUJ>
uns	N?[GNBX
uns .	JXYTGL>
uns bis	6D_?>VS
uns bitte	XRK]=L7
uns das	>ZOXTL8
uns eingegangen	C<H@jL9
uns im	@YQSQLC
uns nicht	PJZB8IU
unser	CSC2_ZO
unsere	<2XGcVL
unsere mahnung	EKDJbNI
unserem	fY2?JE@
unserem konto	jI<G@KK
unserer	DWBNM@W
unsubscribe	>>IB>j8
unten	iQ::HIJ
unter	D=cNNDV
unter angabe	XHFD;LY
unter einhaltung	DGfLKO@
unterlagen	F=FCNLb
unterricht	WHX=9@R
unterschreiben	>[WLBME
unterschrieben	G<KJULa
unterschrift gültig	Q>YJNLT
untersuchung	Oc>E>I8
untersuchung ⏎	Oc>E>I8
unterweg	:8aa?C@
until	.iX&FaH
until .	Ok6JF;?
until :	4cE=<=R
until april	CFa<MJO
until august	@Ed[6DH
until feb	Ia5[JC@
until february	,lU4.cA
until it	RCU9YKY
until jan	a@6YVE0
until january	NWN"WLK
until june	BDg<1aI
until mar	MCKKFJb
until march	3a[%=VO
until may	0XY>N;S
until november	1WSW9SU
until september	EVWF?CO
until the	RJD.aVL
until then	C*@O_Dg
until we've	lAG<<Q9
until you	9TaVE@D
until ⏎	3a3Haf"
unus	4i=d08/
unverändert	N<OSHFZ
up	KaP<RQE
up !	C_A?@:W
up .	>5MImPK
up :	L@RWTDP
up a	QK?WS@R
up again	OaVI>=F
up and	UbK@3X5
up at	?HMEEV^
up before	b7RQ<^0
up by	nV3A1PB
up for	I(P7TTh
up from	1QD[^:;
up front	aHDQG^(
up in	IOPdN::
up on	QkW@KH+
up the	@AC0n4W
up to	>o[4CU;
up with	d9B><PQ
up your	TLUT3>Z
up ¤	X<M:aG5
up ⏎	bKX<%DR
updat	2ISHZAa
update	OAFX"[Y
update your	a97;.f2
update ⏎	>@S[<=c
upgrade	YaG70_/
upholstery	RNQHF]:
upi	<a:Bi;:
upload	N=H6<Rd
upon	[AJ00Gk
upper	NES9R=[
upright	BRD7Z=Y
ups	STKRQO5
upto	]SD3JX;
ur	[J?F=?a
uren	[ELK@NX
us	PP_Q?FJ
us .	Ma<XLT<
us ?	>RdKFH9
us a	AaaI/5R
us about	ZC<@WBX
us and	B?_[=ZL
us at	L@_CYIK
us before	ZTT:0IL
us by	a6p=,/V
us days	Q>ZMaNB
us for	<oWN03;
us have	~2DE/>-
us if	<a7[5QL
us in	,X]ITA^
us know	/F^WJ6W
us no	F2[FEJd
us noth	7TFE]]B
us on	G[KVO+L
us or	X_AYEI:
us otherwise	>LfEDJA
us six	L=gOMND
us so	M[G5[CM
us that	T/ICi@H
us the	aM80IWM
us to	S]0>NAR
us two	K:aFXMT
us until	LZaD<DB
us with	hBLG@G?
us within	a;YISJD
us you	16:ZVMe
us your	P6CI:Ya
us ¤	^:TRJB5
us ⏎	/CNV:]^
usa	9aTAFGK
usa ⏎	@^SEJKA
usage	kVL?4HH
usd	GCH6Rl-
use	E_W"5?a
use .	:DY=WK^
use by	5RH?^YM
use it	-k6.3C[
use the	k&a6;5d
use them	<kIEA=5
use your	a;aH=H?
use ⏎	^VC><@I
used	>lHTL-E
used .	;aMd;D?
used up	W]?3R;K
user	G0A<_Y8
using	GDHCY9]
uso	VZLA9JN
ust	M>]B=a<
ust .	MDTD@]A
usted	C@?ZbEZ
usted nos	a@FSBNE
usted puede	cC:M<N[
usual	PBTV-7c
usual .	U1IS3Ad
usually	K9FADab
usuario	PaTG;J9
utrecht	B[HC?Ka
uur	FHNE8Mh
uur .	MRU<IAS
uur in	=BUCC]O
uw abonnement	MSQHWJ7
uw bank	GDMCbME
uw betal	4^AEeME
uw contract	KKdDMI:
uw nieuwe	LCFLPEa
uw opzegg	A5TE^HI
uw reken	I0BgU@,
uw verzeker	TJX<5DT
uwe	g=PA=L?
v	CU>PTUO
v .	AS=a[PG
v ⏎	NVL=:]4
va	]MfD%<C
va a	V;aJAJN
va avanti	V1nG9H6
va bene	N^SH>J8
va pagato	a@8EVF>
vacacion	P5a?<DY
vacat	NLCIbK?
vacate	<D_CeF6
vaccin	?W]CLBO
vaccination	;;>?3<s
vaccine	X8HE>?g
vacuna	C@YMJM^
vaisselle	6EI>Za7
val	H;AXOPa
valable	8aC5>XO
valable du	;]>@=[I
valable jusqu'au	=YEALNU
vale	CUG?jV1
vale per	:QYLVKG
vale un	S8KD^IE
valid	/aF@=dG
valid after	?cDH=P;
valid for	?W=@>NY
valid from	?HGDWMW
valid till	PP=6YGS
valid to	8N8ZFFU
valid until	BaXM>W'
valida	C9SIbKE
validity	AmFIAG4
validity :	IaJKGI=
valido	PcH@O>3
valido fino	?fJF;A6
valley	VLL?9XX
vallon	Z@L9TEN
vallon ⏎	TGE;XHQ
vallé	>ZMT<IU
vallé ⏎	>ZMT<IU
valor	XEW1N=N
valu	E@Nb?RG
valuation	I4FLPNa
value	6O<V"ad
value ¤	Y@<169g
valuta	<9AeLLY
vamo	:FLEcHL
van	TNIHZS:
van .	L9ND_T<
van :	aOWGFK>
van de	]4_I?9R
van deze	b?9IVJP
van drie	IN^LHM@
van een	G9iB:[9
van euro	QRaK>M<
van het	PaRBCF>
van januari	Q*a7RUL
van je	IRR9]@3
van mei	XG<ESMZ
van november	a>MJSLC
van oktober	LD=E]LY
van ons	FF6TQ>f
van tevoren	:LeFDFN
van u	PMB?aX.
van uw	YSQ0Y?>
van wyk	XDFO]I<
van ¤	JRXRSG2
vanaf	7LTS;Sb
vanaf april	Q<AGBLe
vanaf de	XAKJ<LZ
vanaf februari	?JWWSHR
vanaf januari	?RTWEX:
vanaf maart	9]IRDXN
vanaf zaterdag	?WXLHKD
vanish	>kD;894
vanno	M<TUXLB
vanwege	J?[Z9JR
vanzelf	)o@;TKF
vanzelf .	>QCFSYY
vanzelf door	A<XKBJX
vanzelf op	Ci.KXLA
variabele	KZ:WUJG
variable	3hPA@S:
variable rate	<hHFC>B
vas	=aECaC8
vas a	FITKaI=
vasseur	SVGSW>5
vast	Q?YKD]F
vast .	M:bE?CU
vaste	:YPS;WP
vat	m;J8JNA
vat %	[FSJ[L5
vat .	EDLM]X=
vat at	MSQJ:I]
vat return	HGM6OI_
vat ¤	iHJ9OD8
vat ⏎	kASQ-R(
vault	8^UXIL@
vaut	aK<FEZJ
vd	ZICLXM=
ve	4VZVOJJ
vecchia	SY<HAQN
vecchio	>=_H?J^
vece	UWBURE6
vecino	_]9>O@M
veel	DQTUZE3
veertien	NQQJYK>
veertien dagen	KRPJZL@
veg	F>b:YIJ
vehicl	CaD>/=]
vehicl ⏎	HUGC=FZ
vehicle	Cy<;I<:
vehicle :	HXV8E@U
vehicle is	HfE7=<F
vehicle licence	EdMOEO?
vehicle was	eGMGHDA
vehicle ⏎	;OLQYH[
vehículo	^VNG;IC
veit	^VTA?H?
vemo	8WHQMH[
vence	nK[3(6"
vence el	fMY=/@'
vencida	d??KILT
vencido	^QRI@KC
vencimento	R3?WP>A
vencimento ⏎	[:E4S?B
vencimiento	aZO5I=<
vencimiento .	E;[NSOY
vencimiento :	bMV5E<8
vencimiento el	F?WL]OK
vendredi	P>XGO9X
vendredi janvier	P6MOO=^
venerdì	Q?LHN;X
venerdì gennaio	VE;II;[
vengono	>4h?aK4
venir	RBZ=2Ca
venta	6aPU9JN
vente	WPDR9WK
verandert	9YYVEJ=
verbal	Dh?>=B5
verbale	X;PBPGT
verboden	K=ZK[M@
verbrauch	]?AVMI;
verde	6WdJ?BX
verder	ASaBQF0
verein	REaDSK4
vereinsheim	[?>UR=?
vereinskonto	lF9JAN@
verfahren	F<O9dC<
verfallen	MbGFBE8
verfällt	4j899KF
verfügung	QARWB[@
vergeben	Wl/JCK=
verhuurder	5dFCPH>
verification	F@I=DLh
verkauf	D<Aa?^?
verkoop	H;LGFVZ
verleng	9gVC-E;
verlengd	RKM7R<U
verlengd .	WDT;R<H
verlengd met	QAWM>NW
verlengd tenzij	G6FFTHa
verlengen	)aa77:C
verliert	Uc?I@L<
verloopt	BcOGBJ4
verlängern	,Xd<2:=
verlängert	G;U?BAe
verlängert .	U.E?VEa
verlängert sich	CNaE0DR
verlängerung	&iR?R="
vermeld	lG?><FG
vermeld van	hHF?>FH
vermieter	JYPR6HO
vero	OU?HUY?
verpflichtet	U[@LJOO
verplicht	^AEH@[<
verrechnen	JDOa@LE
verrà	XU<NQHN
vers le	C=DZYET
versa	ZC@G=Ka
versamento	Y9QDXJD
versare	hAF8MGC
versato	[<ATNHT
verschuldigd	YDMHWL:
versement	c@8YM5)
verser	lE55OB6
versichert	=h:<1AY
versichert .	Ba=?7E[
versicherung ag	KYBT6JY
versicherungsschein	G>D]ZK@
versicherungsschutz	Pb;HSJ9
versicherungsschutz mehr	Y]?KAL=
versicherungsteuer	DGAFfMC
versie	@WWNHNG
version	>JO>[8X
verso	dDa;>KJ
versé	CIGl6;N
versé le	5ULl6E7
versée	5@@l>RC
vertrag	INQ8L?X
vertrag :	ISCIcK=
vertrag auf	R@aNDNG
vertrag bis	;[JH?EU
vertrag hat	TD<JHMa
vertrag läuft	MFNK?L]
vertrag verlängert	98ZJ;HZ
vertrag zum	FR]FPJ=
vertragsbeginn	>f89IFW
vertragsbeginn ⏎	AUYLVM>
vertragsende	0^dOH8"
vertragsende :	7eDQPA,
vertragsende ⏎	>KhD8?,
vertragsübersicht	>LaKCL?
vervaldag	HPZFTK@
vervaldatum	V6:2V;V
vervallen	fE?LFMF
vervalt	YWBFXB6
verwacht	Q@LK>@]
verwarnung mit	hHGBCI7
verwarnungsgeld	O;A2a;L
verwendungszweck	hG:KCNI
verwerkt	8Y<YMKV
very good	=cI@aAE
very sorry	=e?UNFG
verzeker	]RV97AM
verzekerd	FaPCWG2
verzekerde	<PaLCMI
verzekeringen	=^c@HD/
verzend	aLFNHOK
verzichten	T>dHGLD
verzoeken	jKDF<HF
verzoeken u	jKDF<HF
verzug	]JUM?OH
vessel	Fc??WCD
vessel :	C]GBbH:
veterinary	KVO2i@'
veterinary clinic	DFYEbL=
vets	V/M/U:^
vets ⏎	T;J9W@W
vez	X<VX2HU
vi	I9N2h8J
via de	^A3[CSX
via dei	U?LB[H?
via del	=aJKGKA
via mijn	aITB=H>
viaje	BXI;6a7
vicarage	V?MHIEa
vidal	6VIDMDb
vidal ⏎	>OOJBFa
vidange	bGFJIMJ
video	=5S:?^Y
vie	=OGHB^X
vie .	>PKHCXY
viel	9CScRH@
viele	6YZA;@T
viele grüße	9QXF@FY
vielen	9M9K[Ca
vielen dank	;O:OaDa
viene	ASd?TE0
vieni	Y;AGWX<
vier	IDW@FaT
vier weken	QVZAJF@
vier wochen	C<Z@LPW
vieren	:XQGEGV
viern	fFU9I@/
viern de	bNP<LE1
vieux	[BWIRJ>
view	B:D<_^R
vigencia	PaRCI@<
vigencia :	XYOJAH=
vigente	MOfG8J7
vigente hasta	TI^MCN>
vigor	GRKBaF6
vigor hasta	OV<E^J@
vigore	C8aIaKD
vigueur	RCVATW@
vijf jaar	G>O]WKL
villa	^ROF?JJ
village	OEK<3Ed
village hall	RQNA;=Y
ville	Q^=HRK@
vin	8_O<):j
vin :	=cMF4KW
vingt	@@iMGKE
vingt jour	=AfNKMG
violation	[EJ?YE9
virement	NF,nC2.
virtual	^>]HDJC
visa	<KIRg4H
visa ending	;>[GHEa
visa expir	IfEJ?EC
visa on	Q9D6dB4
visa ¤	4EK^GAa
visa ⏎	a];9U;1
visit	KiG5Q;E
visit is	?OTMCM]
visit on	G<J>iE5
visit ⏎	KfNU364
visite	TCZGYD<
visitor	O^UC28J
vista	SAIW@YH
visto	ZN?W9KX
vite	BaKISG?
vito	PCM;aEE
vivienda	H[HU4JW
vogliono	MYMH@KO
voi	7=aD[Y9
void	3a1Cac"
void .	b;DOKLA
void after	/k>K3U3
voir	KQgD:@<
vol	T5W>Qa8
voldaan	;=JCiFM
voldoen	U=:9ZW;
volgen	[^DMDJ;
volgende	I8_J<NZ
volgt	aV=U>L>
vollständig	IQ>@SMZ
volta	U7WM<GY
volte	JZF]<I@
voluntad	F?[OZOK
volunteer	DQHDB>b
vom	C;APaVT
vom .	J;AV[aH
vom bis	DW=*EZY
vom ⏎	S87MY5V
von	K8BUWZN
von allein	Hf>LIK@
von bis	S9USCNV
von dem	aF@JXKH
von der	M<X@aF;
von drei	ZCcLEM8
von einem	R:THLLT
von eur	V28S)bC
von euro	Q-0ASaQ
von ihnen	TVXP1E/
von ihrem	LGU)i=3
von sech	:?gGNI:
von selbst	>d291X[
von tagen	a[IQ@I9
von uns	O96OUHa
von vier	B:aLSFS
von zwei	P<UHTMO
von ¤	R>?cOP"
voor de	QSK4P<V
voor een	9bNALRG
voor euro	PUULCL:
voor februari	WWIJQM=
voor het	WAa<W@?
voor januari	X?CCAA]
voor je	;NW?VAU
voor maart	a=JYCEN
voor te	>@S[VME
voor u	9EYCZEX
voor uw	DL6Y_@U
voor ¤	9H^9Pa0
voor één	WY7MYNE
vooraf	J3QGQJZ
voorhand	??hLFL@
voorschot	hB;CO=A
voortgezet	M;gMEMC
vooruit	;^IJ;Ma
voorwaarden	;TWJMJT
vor .	LU?;UGT
vor dem	UALNP<O
vor der	;AZCN]>
vor ende	P?UKVMC
vorau	NIbGFLA
voraussichtlich	4SO^;?R
vorauszahlungen	m6<CJ61
vorauszahlungen ¤	O?CQYD7
vorauszahlungen ⏎	lFK/=@F
vorbei	0g;VSFS
vorbei .	<e@ZCI;
vorher	H=UPQGS
vorher .	;OaGXGI
vorher sonst	6UWJGHW
vorig	a<SHCIQ
vorig jaar	^@LJDJS
vorige	aVGP=KD
vorliegen	A0ZR9TV
vorliegen .	G4NR=VY
vorst	@A[MHLZ
vorstand	X5B;TBa
vos garanti	QWL?VF<
vostra	>VYFAX8
vote	]4:8Z5U
voted	DJM]T;K
votre	2NNXSUT
votre abonnement	IdT:99H
votre adhésion	BBaMXNB
votre assurance	SDV@TFL
votre assureur	@OONaLG
votre badge	FfAJCK;
votre box	@NWICGW
votre carte	1RQRP-T
votre charge	[a9O>D5
votre chèque	PIEUYE<
votre compte	3QEVb8S
votre contrat	fCM2I6T
votre cotisation	YQOFOB>
votre demande	FJ<CfIN
votre facture	L=<WZDL
votre forfait	:8[L:>W
votre lettre	A8^D_G6
votre ligne	a?=B@C]
votre paiement	bJDGNMG
votre part	LESJ@RV
votre rue	?DLJF[Y
votre titre	MUBV<IR
voucher	6w=SGE"
voucher for	@YMbA@?
voucher ⏎	ChEUK07
voulez	N@ZI<G[
vouloir	jE@K8KG
vous .	X8RH;I]
vous a	8[T?]I?
vous avez	LGNJaHD
vous aviez	;CGVbJB
vous disposez	aITF@KI
vous déménagez	K<aHYK=
vous en	>[IFQKV
vous est	BGJa5?]
vous et	N<:TQG^
vous informon	JDaOKOI
vous le	M]XL:B2
vous metton	aMGMHNM
vous n'avez	?D7Jj?[
vous ne	C5_BL9Z
vous nous	NbG;PEN
vous parviendra	P>AVQKY
vous payez	[EaGAIH
vous pouvez	RBa>E6V
vous prion	lCKB8JE
vous préférez	>LgLCD>
vous recevez	COXT>V@
vous restez	Ch@F:FO
vous sera	7A<eXZ@
vous seront	<><e8F]
vous trouverez	aQW<BGB
vous voulez	RDPK@I]
vous y	?IaKWJ:
vous êtes	1XG9]c7
vous ⏎	CTYDWS7
voyage	OPE<T=Y
vraag	NQeE:G3
vraagt	WKJDYM@
vraagt u	fICLANJ
vragen	WIV>I=T
vreni	WUNV;K?
vriendelijke groet	EAW>L[U
vriendelijke groeten	GNTYQJ:
vrij	6JTC@Ec
vrijdag	eNP>4<D
vrijdag februari	J]MKHL=
vrijdag januari	VHUE<FR
vroeg	O1R@aHJ
vroom	_N7HEMM
vroom anneli	RLJZSI7
vroom ⏎	fR9415Y
vu	HLPW7AZ
vuelta	=<SWCK[
vuoi	L9KB4a]
vuole	HIj@G@+
vystavení	q;>6%>8
vzw	QGXW@ME
válida	?FHCXa=
válido	7H[PC=X
válido hasta	BVfHGC6
véhicule	aOBE8CY
vélo	H7LF<aR
vóór	NXP;8JV
vóór de	[>TM?LG
vóór december	3cR3a4P
vóór februari	8"RC)Zk
vóór januari	aHQT+W<
vóór maart	TTTU;KA
vôtre	ZPNG<GU
w	N]L?7JT
w .	VNCY8CP
w e	b>KG@LS
w ⏎	ZN]K1GK
wa	_L@MAKU
waar	:BdZBLD
waarde	WHZL>NI
waarvan	P@aCTK?
wachtlijst	WS>IXDM
wage	);4y?.[
wage on	O@Ki6C4
wait	LYKY7TA
wait .	AK5JWUR
wait for	aF>a-6P
wait list	abV>O4.
waiv	<8AQh;H
wakefield	JH>MaIW
walk	9P?Vc[4
walk in	7<L@dUK
wall	UZJ4OLC
wallet	JC<HLe@
walt	FFD>aAT
walter	TG@H^JF
wann	>LaF[K=
want	aET&WKH
want a	IL>GG?d
want it	^NV<U?5
want the	[aM80SI
want to	6Jc8_X3
war	;K7Lj7^
war am	P;CWAG]
ward	2K?YI5b
ward ⏎	<UG:7?f
warden	NfHG8DE
warehouse	HH6g"aK
waren	O8CXRGW
warm	QRP1J>W
warn	[VOCM?<
warrant	baG<GQ4
warranty	8cO:[@C
warranty certificate	IdGLDG9
warteliste	DaNLEM?
wartezeit	=MbLGKC
wartung	Fha?:E1
wartungsvertrag	G_RD@FG
was	?E7^jCQ
was .	a5ECJHY
was a	WDFNWG;
was approv	GOBg7CE
was cancell	_BAd(FV
was due	80BSpA>
was for	<l@EJB8
was grant	PeHM:B3
was in	[YNFAJ;
was issu	UdH>>AB
was last	JX[KCK>
was on	36YSYH^
was op	@=bLCKT
was paid	^9G*J=[
was park	aINLJNE
was renew	JC0C;Hj
was return	V=CAZKQ
was taken	>Q>:L]V
was to	8@MGjMF
was work	[JNKMH?
was ¤	J"IMDcQ
wash	4a>5QJX
wash machine	;[:DO?U
wasn't	mX@@?@0
wasser	UCOSL;R
waste	BNN1h>N
waste ⏎	oLMG:J<
wat	FHaPOCL
wat moet	PG@YUNI
watch	(a1RaKF
water	f)U/^-Q
water .	a6D;a;5
water arrear	fMNA8L>
water ¤	TRB?YCG
water ⏎	WYG=IBP
waterschap	TDETPC@
watersysteemheff	WII<TFK
wattle	OJA8T@]
way	MCVbRC;
way .	OIaA]7A
way ⏎	G9AZ=WV
ways	fSJ9A@M
we agre	oYL40H3
we are	E_MP3HU
we ask	wJN74E,
we can	b0GF*aY
we can't	EtJA'1K
we cannot	Ra?P1X*
we charge	XI>K7@]
we check	=WUI<Ga
we collect	C5@WVa2
we confirm	4:H=nFI
we could	AHDQ7dR
we couldn't	hT?=5A;
we de	cFELBNI
we did	aCUVEG?
we do	C_U:GGT
we don't	ChR1J6K
we expect	a=IHDJR
we fitt	KNPKaK@
we get	Y;?BaY6
we give	aGI?5<Z
we got	1V=eIFB
we had	]CDJaH:
we have	T@5JoM=
we haven't	aYG;?^.
we hear	R@^L/RH
we hebben	K7PW_K:
we hereby	C<KKAMg
we het	=,m>OGY
we hold	PHKV+9a
we hope	1FbVS=[
we je	h6=ICCV
we keep	ZULP9@M
we know	^LO=:ZJ
we leave	_DK@AFP
we look	V<=O6Ae
we may	MiQA9U"
we miss	Z>I=<[X
we must	c4hH59(
we need	^?a:'CZ
we never	aHCR6<W
we niet	WGMJXJ@
we notic	CGGOYY>
we op	8cNJOJ8
we owe	6KNh3KQ
we paid	g?X17IU
we pay	;?Vl6<@
we receiv	W<IFNIZ
we receive	_FJ86HX
we said	UQFXND8
we schrijven	OEWAaI@
we send	BDQS?K^
we shall	XSZNR?*
we should	NI?::V]
we start	AVH[M7M
we still	M;T>6Ee
we take	h<X:3@Z
we tried	bS@>M@M
we u	G>XM^NJ
we were	HHEYaB;
we will	0<TajCO
we wish	_2UUQ;N
we won't	JFQ/i>C
we would	OY;>ARX
we write	4aK>FAT
we wrote	ZXGDTF;
we ¤	Q<XIZI>
we'd	]WA@CLM
we'd be	cO><;Y4
we'd hate	PnA@5=7
we'd like	HH9:<Mi
we'd love	O@KaJN<
we'd rather	TUEFCZ?
we'll	4-SRaPg
we'll be	8DI=[@e
we'll cancel	gD:A>DY
we'll carry	Y6XF>>W
we'll charge	%EY2q:H
we'll collect	>XR7b?L
we'll give	C;@<PhM
we'll have	h96N1;Z
we'll hold	>J;Y;=a
we'll keep	b6Y3]@,
we'll pay	)UBl0SL
we'll post	C9G?c=]
we'll put	VYRNCC8
we'll refund	DFJX9Ja
we'll renew	45mAUDI
we'll send	D+a]FRO
we'll take	<Lc-[KO
we'll try	]:?RK;O
we'll write	V/RJELe
we're	M6=RTDb
we're chang	8-Y>:9n
we're clos	A_KYZ<0
we're sorry	IM@eQE6
we're work	>>JCEaW
we've	MHG@iRC
we've been	UhQ?<<3
we've cancell	98DChLV
we've got	W4aSMAB
we've had	JJaT;OR
we've look	:GEa:aL
we've not	a^BA<E8
we've put	CVA2]UI
we've stopp	O_EH1H^
wear	V:A8B1m
weather	KOE6a;M
weather permitt	AGL=eDC
web	EJU@M]M
website	^f0AA6K
website .	bJ?FFCT
website and	Gg<MCGF
wed	M/C*Y;k
wed feb	S=BC<?e
wedd	PRAC@a2
wednesday	I,YG?Lg
wednesday february	7?JLJIl
wednesday january	L5a@TMX
weds	]>IJ7?[
week .	4SHgGFR
week ahead	aF]=T<G
week and	@ac6O>E
week at	[X@MDQ6
week before	^JX;Q7=
week for	a>ADGc8
week from	[]FKHA7
week in	DN@FH[X
week is	GiEFCI8
week notice	LQFE7F^
week of	8YTI[FL
week so	OX?X:CS
week start	P8HJ;Ad
week to	TaBBUR8
week van	IOLW@JX
week you	a>LHVM@
week ⏎	LR=aH:D
week's	^@TAUE;
weekday	D8M>]XZ
weekend	NFU*CeI
weekend .	[<F=XLD
weekly	I6]m??F
weer	GIaTJ;J
weer een	N1lD<E2
weer op	KWTJFK=
weg	RbQD><5
weg .	Qb7SUD:
wegen	;:_Q[GQ
wegen der	C:a[NE9
weggooien	:BUMbMD
weil	Q?TSK@S
weiter	3OsAF9H
weiter .	6V[@HCS
weiter für	>P_IIGD
weiter jahr	TAXE:FQ
weitere	aDTNRA*
weitere ankündigung	dHIK?NM
weitere monate	>VeFAID
weiterhin	W<cJCME
weiß	TW9NLHP
weken	CYaRA<H
weken .	VRIU4EV
weken van	?7qMFL9
weken voor	HOaGAH=
wel	@UW5_BG
wel .	QX=FVL@
welcome	<IIN[SX
welcome to	:V<a;@[
weld	]LD]=C7
weld llc	cOGTDH3
welkom	W7MGFZV
well	:2QcLVV
well .	K6Ca?;c
well done	B=FgS;G
welli	N;FAO>d
wenden	PI=I_NH
wenn	g8RA5DY
wenn das	dA;DBLR
wenn der	^@UJJM?
wenn er	R=FGJJb
wenn es	MFaNLNE
wenn nicht	G:VCDXT
wenn sie	OKOL?@Y
wenn wir	V[U9<D5
wensen	AVXJTJ<
went	;-^Cb4Z
went out	@9aVZK8
went through	<UH@iF7
went to	A6W>OEg
wer	fYN2D>:
wer nicht	WPWH?JH
werden	NAIKLGa
werden .	J2R:VTY
werden nicht	IRHT>EZ
were	V.;Ki&X
werkdagen	bI^D9G6
werkdagen .	aGZIDK@
werken .	9]>HULT
werkstatt	<UOIP@Y
werkt	NX/DX_>
werktagen	L?VKEO[
west	V9KMNEY
west ⏎	N@MUGH]
western	Q1?Q>]W
wet	OBS@X@N
weten	<VRMI;Z
weten of	@6WDFFa
weten vóór	@PJB@Ca
weten ⏎	]@AIZKD
wettelijke	jSAD=KB
wettelijke rente	jICD?LF
wexcombe	VJ>DMBY
wharf	PFa5OWF
what	8ILId4b
what is	X]IMLM@
what it	FQ9BeH4
what we	X9T0KA^
what you	<<JIY:k
what you'll	:KOaPFP
what's	PPU>GLT
what's left	JaRTBF;
what's new	F=_NXMN
whatever	B]_9L9C
whatever is	:l@HGF;
whatsapp	DFaB=_8
wheel	WLD@VQ8
wheeler	WILBaF:
when	aCBE'YZ
when :	?>GUZE^
when i	o6V4<B4
when it	=aE5:YY
when it's	=4RF]_M
when the	RZY-:OJ
when we	kJJ:O=2
when you	d6?-"bf
whenever	>86SJ]_
whenever you	B;99Ra[
where	=TFGQOW
where the	McO7AGC
where they	<V@DTBR
whether	68aM4;j
which	iH^?GF4
which is	]HQ<V=G
which mean	a_F7F@C
which must	eGKH@KE
which the	WXX>=F<
which was	=DXLaNP
which we	FFINcKK
which would	9KJDdKV
which you	KI<>?]a
whichever	8GXCaY>
while	BjG-1aF
while the	GaVHA<F
while we	L;I>69i
while you	HaC;;[>
whisker	FaUIAR8
whitby	MQT;TES
whitby ⏎	SLV>UHH
whitcombe	^QaBFG:
white	>aJ6P/_
white ⏎	A^UEVL>
whitlock	CVB9aGT
whitlock ⏎	>VHFaKE
who	J6XHA]X
who has	Y8^D<?T
who have	P:aLLJJ
who haven't	KEZCaH9
who was	?KOXAXT
whoever	IbKEABK
whole	J>][aT0
whole of	IRaIaL1
whole ¤	XFHa7H@
whom	F8WC5Gf
whom it	C=LIEMi
whose	vD?<0>1
why	6=M;c]P
wichtig	BULJ[J=
widerspruch	[>BROE6
wie	H6YNaOC
wie besprochen	WGNT>FI
wie gewohnt	6DZTaL9
wie gewünscht	@P>GaJW
wie immer	J,XUaA4
wie sie	Na>TFMR
wieder	K=bTKEH
wieder am	E;MVAH]
wieder für	?XWEEMH
wife	HFG;_MU
wifi	@CaLHRV
wij de	b?SFAH<
wij een	^DUC<HT
wij hebben	F<G@XH]
wij het	d8DC2>[
wij stellen	a@TMDMA
wij u	HZEG_K?
wij uw	L3P;3:e
wij verlengen	?Q]C:HP
wij verzoeken	jKDF<HF
wij zijn	AGcNLMH
wil	XZX:B<;
wil je	WZQD<B7
will	6JBkc=N
will .	aQP@9HP
will accept	hJJD?GI
will be	ABOSQ?a
will bring	O5Dh4?F
will call	C.USA>g
will collect	3ZH2lFI
will come	-HKZJZO
will drop	S5SUXFT
will end	XX=@YM:
will follow	@=T5iBK
will get	@GJh@C<
will have	JeJZ)0E
will leave	4RK?]JT
will need	AhGJZI5
will no	TiHF4A=
will not	X_23^5?
will pay	9R=hR9I
will reach	<<BdXDI
will renew	-&gAdER
will ring	aQ<?<BY
will see	=XFd<@<
will send	8@AcHIZ
will show	@8EiMC4
will still	OcIH>FL
will stop	<n3=GAN
will take	WG]:KAR
will then	La@JUG6
will work	SHBF]?W
will you	Q9DKGW]
will ⏎	V=Kb=DB
willemstad	a=RI@JN
willen	:OBH>Hf
willkommen	DaGDND:
willow	6e;<PPQ
wilt	JXa?6L>
wilt u	PZNB;NH
win	=?J]8dC
wind	CTV[4ZA
wind up	@^YCEU7
window	U5;"f[F
window done	QCL;]?<
windscreen	EaBO6IK
wine	7PPJ6h2
wing	<MEZ;XS
winifr	8[Da[>:
winner	7;DU:dS
winter	;?WCShI
winter .	<LMDCW[
winter storage	XTFMTC@
wiped	+a>/WEZ
wir	FP=KV@d
wir %	aLNJEHN
wir .	@7_BU?T
wir ab	SSaGDK=
wir am	DT@aE?S
wir bestätigen	<T@;eD9
wir bis	WcH:9CG
wir bitten	a4C-T@Y
wir buchen	Q>G5b88
wir das	VXHX4G>
wir den	[O:6S=T
wir die	Q4Y@NBX
wir fordern	dDCMEOL
wir ihn	PK;H@Ia
wir ihnen	-[Fb>]G
wir ihre	GQc@QD9
wir ihren	WPT71]2
wir in	89H^?D^
wir kündigen	dX8H=L@
wir leider	Mm7BFL<
wir mit	JIcLKO@
wir nicht	EXLW4GV
wir setzen	jDAABMJ
wir sind	=XUJFa@
wir uns	]<T<UI=
wir wie	54VHcJV
wir würden	P@MB=I_
wir ziehen	SRC9aH=
wir überweisen	1DKr5GC
wird	2IIcTFW
wird .	DBRCJHa
wird am	'TP?cAX
wird auf	QEG]KI>
wird das	RSNG?GV
wird der	LZR;;@V
wird die	WK@:/^M
wird ihnen	K;=i7E=
wird nicht	CWC9[@O
wireles	@VB<^YF
wirklich	E9[YEKW
wish	F;cSL<R
wish for	=TQ_CM>
wish to	GGhACKC
wish you	c1T<I9V
wish ⏎	2GCZLEa
wit	J[HY:;J
wit ⏎	KYHY:;K
with	RS;LHcJ
with a	PS7LSbD
with any	Q4QJDg@
with best	5KG]QIW
with children	FODI=I]
with dr	H>CO8Ef
with effect	>QHUXEM
with fine	fDMLAL?
with interest	M5]bBK7
with it	NrT186(
with kind	VMO>YJA
with me	gCG=>?Q
with no	Pf9P7U3
with one	;C[FKZR
with other	L@MKL_E
with our	3[NL7j3
with payment	^?J@U<I
with thank	P8E/k8)
with the	BPQXS5T
with them	_;SF;AW
with this	;=ICUk>
with us	RhW=;EB
with you	4XAaIKM
with your	A8JcO]O
with ¤	oBUV4:*
withdraw	EKC2ATe
withdrawal	>%eI;Sh
withdrawal ⏎	=BL>XHa
withdrawn	>-UEvM&
withdrawn .	DBZ8gB?
withheld	X=F>3Fc
withhold	@EJA:Lg
within	C=V^HZR
within busines	[>[OLPH
within six	GVKZXH:
within ten	>_Ga@K@
within the	FOIU?b6
within two	B5UKPBa
without	hlK1%<?
without a	MeY;;?E
without any	K5aY@H^
without fine	h?JK=I<
without further	mHRD8I6
without it	NnM738>
without one	>iFMGG;
witnes	>BKJJHe
wo	9SOAZY<
woche	C8R@TS]
wochen	NOY7IYD
wochen nach	J:[XSL>
wochen vor	P.hGTI3
wochen vorher	TZBI9FX
wochen zum	=9fJ@CO
woensdag	@D]9X?U
woensdag januari	A5V;[@Y
wohnbau	QI;RTFP
wohnung	ZT-K;9a
wohnung .	K@9E?If
wollen	JQcH@F7
won	)8>o4a1
won't	<[7Ej:M
won't be	MR2:lG>
won't open	Ih>G<GG
won't pay	Q_U?=<C
won't renew	^9EKaKW
won't take	9W5@aDT
wonen	<eBH?LQ
woning	NWGH@CW
wood	U>L=*<g
word	<,VR>8l
word ⏎	7@KE7Kj
worden	THf?LG.
wordt	MB_X6AS
wordt de	O>eM>MD
wordt het	F4qG8J7
wordt in	/<^d>CN
wordt niet	Dj+GUDL
wordt op	a3PU;DL
wordt stilzwijgend	Y8aMEME
wordt verlengd	;?QHDIZ
work	2UGdKCX
work .	>PCPS-b
work :	AGEZDMa
work day	<UG_XF>
work days	DDTcaI1
work in	6UIVAaD
work is	ZNL:VGT
work on	@L8_8N_
work out	Z/S[:AF
work permit	GPaMMM4
work until	HTFEY@Q
work with	JUA>OIV
work ⏎	M^>SLT?
worker	5X7UUXD
worker :	>ZJX;GL
workshop	H[;A^:Q
worktop	U;B;7[V
worldwide	?YRGJX=
worri	GVaK@RD
worry	A<=:TIl
worth	7^QP8d>
worth ¤	%aSX7aI
would	iPY2C?@
would be	fXF7@/J
would have	4BJ:mFQ
would like	XPBL@EX
would love	Xa?FFDK
would rather	;Afa@M6
would you	cOaM7:,
wouter	IIXHYJ9
wrap up	9UQF;WU
wren	8SJWUDW
wrist	NV<Y0?U
writ	GOgNS:@
writ by	87cGCF_
writ not	FBbOMOE
writ to	DKa<[FC
writ within	b>UOLOF
write	Q;mJ3;X
write to	NGiC67P
written	K8o5Z@B
written notice	<"pJ@JV
written off	JHMAdL6
wrong	G<@]aPA
wrote	SODA_E6
wunsch	6PB:TQ_
wurde	?"CIj^S
wurde am	=:EL]=e
wurde maschinell	D9Y[OGM
wurden	a?JQ:WA
wyk	XDFO]I<
während	a;@G?YT
während der	Y<CIDZV
wäre	NJ78_DY
würden	M?JS<F]
x	UJ;EY7N
x ray	NJNE;Na
x ¤	eO2PS0<
x ⏎	LLFAfE7
ximena	Z9T:6Fa
xx	MK3R[NG
xxx	U4>VFUW
xxx xx	BDIZ?I[
xxxx	[RQON<2
y	KLIDNIa
y a	a-J?aE4
y así	B9]KaLB
y de	[C^K?ND
y despué	STU>;GU
y diciembre	[G9I^M?
y el	VNBGF9b
y la	e;M0F>Y
y las	;<aHCK[
y lo	M:PHYIU
y no	FMMOJBa
y que	MEMSaJ9
y se	GDT>F@]
y si	?%g>VUQ
y te	A8MH[_=
y un	=SS_FJ;
y ya	d<DBTG@
ya	NEU4b7K
ya está	Z-H8cGM
ya no	UPa@OE/
ya pagó	dGLJ@KD
yann	UPDS:Ja
yard	a9ABS-X
yd	oHAD7?:
year	CaY:H?X
year !	_KTIB9Q
year .	AQiIGHG
year :	AN6U[LR
year ;	M[XLFM<
year and	QaPIEG@
year as	JaFUOK9
year at	2VjG:[*
year end	S8QUWH:
year ended	I>KRKK[
year ending	;T<4/Bl
year ends	PD7E=Hb
year finish	ZETK@G:
year fixed	:bSJIJ=
year from	QaXG=HA
year guarantee	?[CCZ8K
year if	ETaLIL<
year in	S^UBJD8
year is	ZTXF9AG
year of	DJ]Ha;E
year old	7a^S@R+
year on	=<][aB6
year or	=a?]IZ7
year so	>_@>:Ga
year to	4]VA<7a
year unles	A*aI?HX
year we	7iAAMFM
year with	:7MBb>a
year without	:EQYIL[
year ¤	ELT8f=,
year ⏎	ULZ*AWN
year's	kKM/0(S
year's price	aT@KFB<
yearly	ONRM@4a
yearly charge	cKNAHMJ
yearly plan	<B[I7Ja
yellow	JWF9U?Y
yes	HLH71iO
yes by	B;AIJeO
yet	kRT5-S5
yet .	cZD>5>J
yo	lFSM+::
yoga	7UaD:WJ
yolanda	O;OGSKa
you	?RFaZMJ
you !	?KMPR_L
you .	KUPXLS9
you :	=Qai06L
you ?	<WdQ%X#
you a	HI;PKHa
you about	a:LWJFN
you accept	9<I^DaL
you agre	eAM;;JY
you all	:AJ[O?^
you and	X9LLaOM
you another	KiBHBA7
you any	BMgLKH<
you are	9-[PP[d
you as	GU<LSa>
you asked	SA>LJ1d
you at	3A/bFJa
you back	BN:Y<e9
you be	OWS@HVG
you believe	WaILHI7
you book	,D@=SlG
you both	d?DCEAQ
you bought	/a;KU3T
you by	91Uq7CT
you came	SVSWID?
you can	:F^>[+d
you can't	5T=C/aa
you cancel	</YFDC[
you change	;;HC]G[
you choose	B_ICF[:
you chose	W:DUL;Q
you come	T7XIYAV
you could	DW;8B]K
you days	YSPH@FE
you disagree	P<DM>Aa
you do	aFKNV/L
you don't	IAaaQ9F
you down	MRS;KEV
you drop	jAHCFF6
you earn	ZULN9DO
you fancy	8RHZB>[
you fly	FX?;X6U
you for	OA9WcBD
you from	OV@?Z?>
you gave	7BRZd9O
you get	V6Qh'7R
you give	:@fGMZB
you go	4YES^>A
you had	QGV::Sa
you have	UOK>HQV
you haven't	OaU7.2N
you hold	8TLS_AJ
you join	:=MC]TZ
you keep	Q_V?4B=
you leave	N@@:0<k
you left	UXGW9AA
you let	l<VGGA8
you like	KAP0NaP
you may	3YYGJSR
you miss	eEKL8Q@
you moved	BlC^5A/
you mr	AHI>hJ5
you must	OfIB-QK
you need	9SWGX7S
you needn't	"#Haa>b
you no	9aTDZG:
you now	B>K5fEY
you of	I@MXPLU
you off	88VVd>@
you on	8J=yI;F
you order	KLD39gJ
you overpaid	8AIaXHB
you owe	o:C"^M4
you paid	48OZoAC
you pay	;aU9U(b
you qualify	@MG]BIX
you ring	_J9<Ca3
you said	oE?5R0+
you say	9QZO7YE
you see	VMGBXD:
you send	BZ?A7_U
you should	^N9N+XA
you sign	[[F'JZ5
you so	KR><XDV
you start	9X]cB>-
you stay	UOXAW>D
you still	Qk88F7K
you switch	SS>I?Z=
you take	]OEC@NM
you tell	09na<>G
you that	FaHT3RN
you the	F9OlJEH
you think	JL>NF:c
you this	5aCMUZ;
you through	/_RR6a)
you to	H]B9f9F
you told	BG;SSDa
you took	6d;>a<V
you turn	C=7Ff@N
you two	_^CGE<6
you until	bO;VR7+
you up	_aB?7U3
you used	Y0MaED6
you wait	4]A[8Z?
you want	_GT4WJC
you were	r:J<]5-
you when	87OaH>d
you will	@V;aN2I
you wish	0P^@]Q<
you with	Gb:?6@a
you within	5^U_FL6
you would	GU_W=H.
you write	@OYY@GJ
you ¤	>;;|-JE
you ⏎	TF-]MGR
you'd	I]SF9@W
you'd be	:[DHCWK
you'd have	KbNQ?C4
you'd like	8aS3RDY
you'd rather	]%^O59U
you'll	"mCx@"K
you'll be	6h=f"2L
you'll find	@;H_;Bb
you'll get	FLDq+6H
you'll have	,CY^Q7X
you'll need	PgGD=I;
you'll pay	FY[ARC:
you'll see	>9BfSHC
you're	RQUOQ4G
you're a	BUPO>?X
you're all	90CZODa
you're gett	X;dG@SC
you're in	<Mg]I=:
you're leav	CNPP^L;
you're not	l89BM>S
you're on	aND-^0&
you've	N]DB[2I
you've asked	E<YChE4
you've got	^Q?BU;E
you've had	^mR9/3,
you've paid	a-PQ7Eb
your	Ca@ZSIK
your .	N2AeTS%
your account	B=TrO<A
your addres	2K1R;Xi
your agent	PVK]BG=
your agreement	@b]AVG'
your alarm	Lb=CZH.
your annual	WLW;VCP
your application	[D=J9=_
your appointment	:7I93Gs
your area	9DY=Gh6
your autopay	BGA:KEb
your badge	>Y^X?B2
your balance	-eFN]::
your bank	:8Cwi<"
your bill	GM?J^LK
your birthday	INJ@BbC
your boiler	2SC;8<i
your bond	O1cbCB7
your book	m6R1=>L
your breakdown	HfBJAI?
your card	R:d]RA;
your case	Z4JbBDS
your certificate	IcENSK5
your check	Y9B_>AE
your cheque	d=F8ET9
your child	I2GW6<g
your child's	aCGW?@K
your claim	8+Cx0ON
your code	CaT>?Y>
your contact	>aC@A^2
your contract	8Qc=NOD
your cover	8fJJC8S
your coverage	XUIIUJ?
your credit	Y3G/a<^
your current	^-T[*NZ
your daughter	^VAS?F<
your day	Ja7C4?S
your deposit	PR:_P7+
your detail	CfETCJ?
your direct	X5B8UGP
your doctor	CLFF:Ha
your door	U9,WT^2
your driv	?_GID_6
your e	7QV<LWa
your electricity	c<HP0AZ
your employer	4I@LaCT
your employment	BaK=:GY
your energy	@gBF>>Q
your entitlement	WeF@BC8
your estimat	gTH2=HK
your faithfully	O1WEaLS
your family	]IB:WT5
your father	Z;J=SKW
your file	R4YAFFb
your final	V3CFY?T
your first	K5*@3sY
your fixed	2cJ8R=N
your flight	bLGS>;@
your fob	>QIKaH<
your for	=EST=Fa
your form	:QELYLX
your free	/ca9",M
your gas	cQ?8V9K
your gift	UGX6]:M
your glass	RGMG@Hb
your half	h^@6989
your health	FAD=Q=d
your id	J_aC@;M
your information	>@J>]F^
your instalment	aAY5MK5
your insurance	QG;I3Dd
your insurer	_RF3LGO
your is	RVNY7AK
your january	aFQMDBB
your landlord	2A:aXE^
your last	ALO5YQV
your late	A[MB_L=
your lease	@X_5NCC
your letter	,AV9m?M
your licence	jKEF'PO
your list	7V>?]MI
your loan	8QF-R[b
your locker	QRTBVT0
your medical	EGD7YGa
your membership	5U_4D2Z
your mind	_SQ5H8E
your minimum	Ed>HTCB
your money	,F^SE6e
your month	+~4G/60
your monthly	PFIO_:G
your mortgage	MHB7i?F
your name	?GG-<f_
your new	R3B,u*U
your next	R+NBB]f
your notice	*BcQUCU
your number	bAJ1NPV
your old	H[0["LU
your on	KHDc=P7
your order	T;CZF8U
your own	QhGJ/RC
your package	<I]DV_8
your parcel	5;J8O^a
your passport	?a?XN8P
your pay	96ITe?H
your payment	WL86WYD
your pension	X);aK6S
your permit	Wa@JGHB
your pet	G;;D[Jc
your phone	OB?UYOE
your pin	6]C_CBQ
your place	aR?@=JG
your plan	g-JNF4X
your policy	dR[:6@:
your premium	6a@YJ=O
your present	TKL:WXE
your price	7ZAR[U@
your rate	ERMaGJ:
your receipt	@<=RCZa
your record	</CL[;f
your refund	ECL_<MW
your registration	YK:@CYS
your rego	APEL_I@
your renewal	U49VWEa
your rent	j@U3ID2
your rental	J[QVBJ:
your request	,(UFe<[
your return	N:Hf4?Q
your right	QdCGEKC
your road	;ENFBZa
your roof	B]D?DVH
your room	NiS?DA.
your salary	U=FRW@B
your saving	59UX^RA
your say	?QDJID^
your season	?FZ?hH6
your seat	iI33PX.
your service	GENO[X?
your share	[0Xa@7"
your shed	<]C[ADL
your sim	GQZ:Ka3
your six	MIDI>H^
your state	<<OVCJ_
your storage	9UbHAJ6
your street	0CA96uA
your student	;OLXEI]
your subscription	PGc0I+I
your tariff	Q[8K=Ba
your tax	F1?@W<k
your tenancy	3T?8gDI
your ticket	4F[^]1G
your time	8ZHQUT@
your to	Q>9^[Q-
your travel	9W^H>T>
your two	Pe:8V:?
your until	<I[AXDR
your vehicle	kMCCC>E
your visa	ITT[GN:
your wage	>B=aP5V
your wallet	>IG:8gP
your water	KZC=5O]
your website	Kg>OEI?
your windscreen	VaGGFT8
your work	=?^Z;E]
your yearly	LCNL;Ad
your ¤	8I@aa?F
your ⏎	I7KRa6U
yourself	EFM]ANa
yourself .	KBLaFFS
yourselv	L:^AXEF
youssef	;PMJ?Kb
yr	=T8TeN5
yusuf	Na?]=;(
yıldız	iE<:MIR
yıldız ⏎	hF;:MHR
z	GAL3*:l
z .	LCaLKOJ
z ⏎	HMLH9Ia
za	_0AW"LK
zaak	WJTKRM@
zaal	aXLF<GI
zahlbar	V?JMWF,
zahlbar bis	O<L%cO:
zahlbar innert	fSG<@I?
zahlen	X@F_6SE
zahlen sie	PQ>O5YP
zahlen wir	2P=m9HS
zahlen ¤	gLGDBNM
zahlschein	m6IS2H7
zahlt	R:JVSDR
zahlung	QO.IbN-
zahlung bis	eLNGA?M
zahlungseingang	dCBCKJD
zahlungserinnerung	TGHC[L@
zahlungsverzug	fI>MFNL
zahlungsziel	jFJ;9JF
zapłaty	m;?27:5
zat	O<NIVKV
zaterdag	:UWS0TQ
zaterdag februari	RMUH>IS
zaterdag januari	/XQB?YP
ze	HHGG.?a
zeg	@QaZ9E.
zeg dan	FYOMFN=
zeggen	dMN4AT4
zeggen wij	fD=GEJB
zegt	=<[HVLO
zehn	@>cWSNE
zehn jahre	BBaYHNG
zeit	P:;Na>X
zeit .	HOIHbK:
zeitraum	D,?Fc@[
zelf	eSB6IU:
zero	aJ].VO&
zero .	Z<I=]L5
zes	VMR=PBO
zes weken	GVY>TEI
zet	G-M>X^T
zetten	P1dGKIR
zetten we	R;dMFLF
zgraggen	TTNY>MB
zich	Q@LDWY@
zie	S?aMHL?
ziehen	FOQ4jA/
ziehen wir	?KVBbF9
zieht	XEPHWM@
ziekenfond	VC?a?KC
zien	GCHCcCD
zijn	NOLK7R_
zimmer	IU8CXHW
zin	@HjD8W9
zinsen	DNUc:E<
zinssatz	;cK>>V>
zit	JEXH?PV
zit er	?aLJHK=
zit u	<FbFJY7
zitten	RYPLFI=
zn	NG?_MJA
zo ⏎	GQAVA^@
zoal	Fb?>TEL
zolang	CU7=9^a
zona	KYJ;GDW
zondag	JI]<TCI
zondag januari	MBcIFLB
zonder	XQUI69Q
zone	Ri?CJ'I
zone b	GcQKDK:
zone c	DJC:JEa
zone ⏎	]NL;X=8
zoo	SZ9>88V
zoon	XX;JSLB
zorg	[YF?KKI
zorg dat	aZC?LKJ
zorgt	KaS<OGA
zu	h=NC@VC
zu begleichen	fEUD=HC
zu ende	<XVYCL<
zu entrichten	j6C/:U9
zu erheben	UJ?GSLV
zu ihren	JDHa9DA
zu je	cJLAFJL
zu kündigen	^d7MCNJ
zu melden	?NGGFLa
zu tun	<;RUTKZ
zu viel	=FTaUJD
zu zahlen	q<I2K>6
zugang	L<PGGKa
zum	M6^B8Za
zum .	aHMC@GV
zum auf	WIMY?DD
zum ende	M9NEHFY
zum gekündigt	8GPMKK[
zum kündigen	HJlOLN7
zum laufzeitende	J>dLDFD
zum möglich	P;aT:B4
zum und	BUaK?J3
zum ⏎	gIME>IH
zur	GI?_LKN
zurück	+CR_9Da
zurück .	,HTZF4a
zusammen	N=T<aH:
zustimmung	79L@BBg
zwar	NAZ?JHY
zwart	UTUICM@
zwei jahre	GKZ>QUH
zwei monate	NGpHDK*
zwei monaten	>]LMGM>
zweimal	V@KZ>KS
zweite	ONT?7E[
zweite halbjahr	SNQB;IZ
zwischen	.UP:9Be
zwischen und	?JUHDJ^
zwölf	L8lS;K<
zwölf monate	L8lS;K<
zähler	VE=F_IL
zählerstand	>8;CRJi
zł	Z(.a'.B
zł ⏎	W*/a)0C
¤	m7B_VX(
¤ !	;46@0qL
¤ %	baGD@JC
¤ .	{:OI-R@
¤ :	Y*K1/k"
¤ a	@KZIG_J
¤ aan	[VOL?LI
¤ ab	a:c>7H8
¤ af	3'dBgE<
¤ after	O9C9OaQ
¤ al	<aU;:S8
¤ am	sBL39AG
¤ and	o;E]8=:
¤ ante	q63O782
¤ appli	^aIE<E5
¤ april	_AVDVH6
¤ are	^_GC8@7
¤ as	i?C;5DQ
¤ at	b'IY0Y@
¤ au	WQ7LH]:
¤ auf	PSZGDL<
¤ avant	c@684a;
¤ back	UP=i35.
¤ before	fI=Q6R<
¤ behind	f2@a7A7
¤ bezahlt	aNOI>NN
¤ bis	f9<I2Q5
¤ by	~"=?;H9
¤ cash	C9A9e9X
¤ charg	8bE>^F9
¤ come	S"cIX6F
¤ con	BUXRQI>
¤ cost	XHM@OHQ
¤ cr	AEKjLK1
¤ de	J1INWXQ
¤ deposit	W0=a+KT
¤ di	O=:a;AD
¤ due	aE=KP=%
¤ each	n@:P"X"
¤ en	W0I^KN3
¤ entro	hC8><DV
¤ est	VA@8:]A
¤ excl	ALhJ=L?
¤ fall	aGKFGKE
¤ feb	[TD5@X8
¤ february	jKL:9C@
¤ fee	XEQ>SEC
¤ for	c4GaKM<
¤ from	a3DNXHL
¤ fällig	a<G8NA@
¤ für	;6]@UZ?
¤ goes	9/boE<?
¤ has	e";/YZ;
¤ hasta	e=LF@A<
¤ if	W)P.'jH
¤ im	@fFK/2W
¤ in	]>;THS?
¤ incl	]LEIXI;
¤ includ	LPORYN;
¤ instead	9XSA=XZ
¤ into	V;Ac>B=
¤ is	{>5X"A@
¤ ist	aDB6QDE
¤ iva	5[aBIT6
¤ january	m:GAH=)
¤ la	NSZ>?V?
¤ last	6?QEbCU
¤ late	ANNKCdJ
¤ le	Y7fH>7.
¤ left	I4EOaES
¤ less	QBIXCY@
¤ m	O7]GBJa
¤ march	g9H45Y7
¤ mensual	8SPL=M_
¤ monatlich	@HSFFFa
¤ month	aU8@Y?4
¤ monthly	;XaJ@F:
¤ more	_QZ@-[9
¤ must	pBX:,=2
¤ no	_:GNOF>
¤ non	nBB>:D8
¤ not	F=K^7X]
¤ now	S@[D8^>
¤ of	kHBG:FA
¤ off	("H=*~#
¤ offen	cMMF=NL
¤ on	Q8CJu?(
¤ op	Z4HVA>I
¤ open	t@ED0F>
¤ or	Sa179d6
¤ over	bBN6EUJ
¤ paid	7F;Gn'O
¤ par	BW]U-P=
¤ payable	^]CEE==
¤ penalty	dJMJ@HG
¤ per	PcX5/LL
¤ plus	wATG*6,
¤ por	^EV=?FN
¤ pour	Z?7MV86
¤ que	C9@aeD5
¤ reach	IYCHa@<
¤ receiv	:-C)h3b
¤ remain	cEFR;EG
¤ reward	N@L:S<]
¤ se	P.cZB:A
¤ sera	<>ZaIH?
¤ should	]@H[<B7
¤ si	M8n=;=1
¤ so	f9a@5FD
¤ still	e<HGVE:
¤ taken	0@XWVFU
¤ te	Q@>8WX=
¤ terug	?RA^BW?
¤ that	Q<G4]_-
¤ this	b>2[3U<
¤ to	c-XM_-@
¤ too	hGJI9D8
¤ total	ATF6RT_
¤ ttc	TWVI<MA
¤ uiterlijk	kH@==HD
¤ und	dFBIJNH
¤ until	B4@=>n4
¤ van	D@<RSC[
¤ vat	bEZI=GA
¤ vous	2=Ap3<:
¤ was	E%=&gaX
¤ water	hBKJ>H9
¤ we	??_RYJB
¤ when	U@Z<4RY
¤ which	<8U^SMR
¤ will	5C]sW/"
¤ wird	1POiGA3
¤ with	Z3Wf4V-
¤ within	IGIZDW=
¤ wordt	QB:e>E>
¤ y	D'gc>D9
¤ you	J9[TRHO
¤ zahlbar	@DH;eCE
¤ zu	X@DW=D<
¤ ¤	{ADG?7;
¤ à	zFD2(8.
¤ ⏎	_>4gRN6
ª	]CI3I;Q
ª rata	aDCDKF=
º	IJA1QaU
º a	?GCJjM@
º b	P3;7EaO
º ⏎	DcPLOL<
à	Y]F9GIR
à :	PVYJCG>
à bientôt	INQFZ@O
à compter	[MI?LET
à défaut	b:aC3E7
à faire	/NQUa<T
à h	K,U7NBh
à jour	SNQ>EQR
à l'accueil	Oc9IBKN
à l'agence	EaJHLG>
à l'article	GEaOKOL
à l'avance	PIbHNJ<
à l'ordre	kJ>G@KH
à la	hSQ%3JQ
à minuit	@[TLHGE
à notre	N>UB^G>
à nous	WPPE@JU
à partir	LSDX=TW
à payer	_:6+R;O
à rendre	9E@=N<e
à régler	d4G/ZQ.
à son	8_ZHCH9
à tout	@?TT[U@
à troi	FB?ZXJD
à très	?XNIRUC
à verser	f;?@KGF
à votre	YVHVM=5
à ¤	GQKFMe%
ändern	P?M?ZLO
ändert	JIaH9LV
ändert sich	@9aIFLZ
ça	c"O6UWC
è	XT=LV@P
è a	^COV4KT
è di	Rj<I@KB
è il	NSXGTI8
è in	VQI>IET
è previsto	OcCLEOD
è prorogato	?<kNEN;
è stata	ZF9XT?I
è stato	DXC>HC_
échéance	OOX8T9H
échéance :	QHW6V=>
échéance du	<<]H^L@
école	A=OASBa
écrit	R6_@QGM
écrite	X?^NFNI
écrite .	PAaONOM
écrivez	PNUJ?VH
écrivez nous	VPVLAW9
élève	aVE@PIA
énergie	Z3MR2d-
énergie ⏎	S9FJ'g@
était	O69Rc?9
étienne	M>WYDKY
étude	f?=Q7B<
étude de	d@BQ:B<
étudiant	Ja;LULG
été	N/1Xa=[
éviter	MAVBD]9
één	aSHLIE?
één jaar	QIaV:J?
één maand	d5NI>JT
êtes	.UK7YbK
être	LKU:DXO
óptica	=S?UA_C
öztürk	8aB@U=S
última	QaHJAL=
último	^e3?NT0
último día	Z]JH:I<
über	4]G[UAG
über den	:8YTF^M
über eur	CSBYYE@
über ¤	LaL8Y44
übergabe	AdHA:a:
übergeben	NR@_RE=
übergeben .	ISAaTE=
überweisen	c5-R^P"
überweisen .	AHPIcME
überweisen sie	~20"?V)
überweisung	b44bE5*
überweisung bis	gLL9?FH
überwiesen	>F@n3B=
überwiesen .	=HGeAJJ
übrigen	EZM5Z>L
क	aAJ@ADJ
त	a>G>@BT
त थ	a@G>@BS
थ	a>G>@BT
न	a>G>?BU
य	a@I?ADL
ल	aBH>@BP
⏎	Q[1OJOd
⏎ %	H1MT;m9
⏎ .	R?GV10g
⏎ :	E*6%u)C
⏎ a	Ma;i9BA
⏎ aan	JKO=XGW
⏎ aangetekend	eHBLENI
⏎ aanslag	]FJ9QCD
⏎ aanslagnummer	FJE>cLI
⏎ ab	F<QEC[]
⏎ abonado	@UND_MG
⏎ abonnement	bUADFI>
⏎ abonné	aKOIEMI
⏎ abono	MWNGVN@
⏎ abrazo	CKNL^K@
⏎ abrechnung	BO>^SA?
⏎ abrechnungszeitraum	[CBVHI=
⏎ account	L;J6a5^
⏎ acct	U>E;aE@
⏎ ach	==da>KK
⏎ acompte	iGHQ2G>
⏎ addres	>aC@IZG
⏎ adjustment	>LNSaMW
⏎ admission	PINK>M]
⏎ admit	TZEA<9M
⏎ admitt	E<KIBGf
⏎ advance	6>Je8Cc
⏎ afdel	AQWT[J<
⏎ after	IbNO"VA
⏎ agence	ONUVHX7
⏎ agm	V7PK=?X
⏎ agreement	PPGMU;L
⏎ aktenzeichen	?DFXZA;
⏎ al	@:AUbKX
⏎ all	6Q:T_EV
⏎ alle	A4HYIAb
⏎ already	JCIc<]8
⏎ als	=CQEXYX
⏎ also	]XAEUH:
⏎ am	=TM3C^U
⏎ amount	^7GI[<B
⏎ an	^aCAG1L
⏎ anbei	W=YIAIR
⏎ and	a(a*>Hh
⏎ anke	OY<<19e
⏎ anneli	O9E7USY
⏎ annual	W=3>J7i
⏎ any	2RQ?IUa
⏎ anyone	Q=GVC:_
⏎ appareil	F^RM@KG
⏎ appel	gJ??LK>
⏎ applicant	2?F_9;j
⏎ application	OCAE=X^
⏎ apply	P[JIA^6
⏎ apr	Y@DSBAW
⏎ apreciada	M=TY<LV
⏎ april	k/D?L:K
⏎ arequipa	?LZIGNT
⏎ arrear	N5EaV?0
⏎ arriv	B;QaA9X
⏎ arrival	8>BD7=o
⏎ art	L^QFRI7
⏎ as	TNHY@KO
⏎ ask	=WIC>YV
⏎ assessment	S@KETIX
⏎ assistenza	9[PDJX=
⏎ asunto	FQ]CUK;
⏎ at	[K<TDTB
⏎ atención	KZNUKI<
⏎ au	F4XUK@a
⏎ auf	JD3]QWS
⏎ august	a9>BDGY
⏎ aus	Z7^AMJD
⏎ ausgestellt	7a@::;X
⏎ auszahlung	+:?s89<
⏎ auto	G[G8Z>M
⏎ autopay	=@J3o41
⏎ autumn	OGBZMH3
⏎ aux	=A]GTGP
⏎ av	U=FJ;Nb
⏎ avis	ZRT8&>[
⏎ aviso	_?:HSKR
⏎ avviso	[MYE=JB
⏎ award	>]GFF>U
⏎ b	bRK+>@M
⏎ back	2GDY3?h
⏎ bail	GaMMIK>
⏎ balanc	cNOEGMD
⏎ balance	ZME9X:G
⏎ bank	f>JMM>K
⏎ base	aOI><GE
⏎ basic	8UGt+@*
⏎ because	BLGb^>7
⏎ bedankt	=<WKVKW
⏎ bedrag	OCC^;F@
⏎ before	PMBa<<H
⏎ begin	HaCFB@J
⏎ beginn	J^EH-8V
⏎ bei	n+=T'<O
⏎ beitrag	E[C@ZG=
⏎ beitragsnummer	cBH8SD:
⏎ benefit	=NH[MDV
⏎ bent	eHCH@MU
⏎ berth	UWH;H>Q
⏎ bescheid	J?@fHB5
⏎ best	;aEV;BV
⏎ betrag	M@E:YX?
⏎ betreft	?HXATAX
⏎ between	WRCN5?Y
⏎ bezahlt	AJNGeLK
⏎ bien	MPXPVD1
⏎ bij	fJL<E<N
⏎ bill	U8DJX=M
⏎ birth	L7ONMNg
⏎ bis	S4S?Ua4
⏎ bise	aSMD=FF
⏎ bitte	UHD"H6m
⏎ blijft	dD:J@L]
⏎ blue	A>HHaNa
⏎ board	aAI7WC8
⏎ bolletta	YB?;XGD
⏎ bon	KJWP7:a
⏎ bond	93JXXG[
⏎ bonjour	>_J^F<L
⏎ bonne	@=TQ6T_
⏎ book	D[6CXf1
⏎ borrower	M=M@^EO
⏎ both	GGKc>GN
⏎ bought	Aj@817N
⏎ bpay	iHLH?LG
⏎ branch	D5H^[S=
⏎ bring	GK5@FSa
⏎ brother	e?H>:=S
⏎ btw	OBFHaFA
⏎ buon	C=MXXHT
⏎ buongiorno	>OR@VGW
⏎ busines	IRM@EM[
⏎ buy	;PFS>WU
⏎ by	=NAWV.c
⏎ c'est	R>?IUJ[
⏎ caja	H>XI^LD
⏎ call	GM;CHaT
⏎ can	cNJZ18E
⏎ can't	K8>Z?;]
⏎ canal	V?NKWMJ
⏎ cancel	1Ue@9UG
⏎ cancell	U<>HfI;
⏎ cancellation	X=@EaH<
⏎ canone	GaRFLI=
⏎ capital	HWO/XEW
⏎ car	S_F=X?1
⏎ card	MYG1g.-
⏎ cargo	VIX@QI>
⏎ cari	K@MJWLW
⏎ carry	?TE@BaP
⏎ carte	GS@KBGa
⏎ case	7TORY8W
⏎ cash	1'Q5n<Z
⏎ ce	MLGYQV?
⏎ centre	FXMF@GY
⏎ certificate	/W<4SU[
⏎ chambre	OU@BYIS
⏎ chang	HH]=OAU
⏎ change	W<N8R@T
⏎ charg	@:FeC@Z
⏎ charge	U/@SW@L
⏎ chassi	IaNMFN=
⏎ check	GP>^M8R
⏎ cheer	B>[PSSN
⏎ chequ	ZAFW8AO
⏎ cheque	ZBKU4@?
⏎ cher	YJF1cI4
⏎ chi	aGOAHUE
⏎ child	?<JHYG^
⏎ chèque	W??E[FD
⏎ chère	<gGOW?0
⏎ ci	W?]KIJH
⏎ ciao	ISO6_R,
⏎ claim	G:?h*WQ
⏎ claimant	IIN[?LS
⏎ clas	Hd>F:OP
⏎ clear	jBLH;I;
⏎ clearview	^=LEKWJ
⏎ client	M6NJC2j
⏎ cliente	L<UVGXA
⏎ clos	ADL@6On
⏎ co	IdIW;D<
⏎ coach	Y5F9a=D
⏎ code	73?:4hZ
⏎ col	fSBA@B;
⏎ colin	PIQYTD<
⏎ collect	C<@Ni7D
⏎ come	JIIChP;
⏎ comme	P<QJVGT
⏎ con	TZPEQF;
⏎ concepto	^G?L<N]
⏎ concerne	Q8RFYKQ
⏎ condition	@aVE@WH
⏎ confirmation	=:IHSGa
⏎ conformément	H>dNKNJ
⏎ congratulation	E>?aV8O
⏎ consommation	bH>DGJE
⏎ consumer	cFLAJK:
⏎ content	@ZUPWJ=
⏎ contract	MaGZ@:C
⏎ contrato	UPAK?Ja
⏎ contribution	N=S7a@W
⏎ contrôle	:j>>=A6
⏎ copie	6JMF^La
⏎ copy	:HKDDHd
⏎ cosa	H@_LSMJ
⏎ cost	UVGPZ<9
⏎ cotisation	^?BQ2@W
⏎ could	mW<76G-
⏎ council	E9G3_C]
⏎ coupon	A1>CPp4
⏎ course	OKH:P<Z
⏎ cover	JOH4[7U
⏎ coverage	QPJ:[J<
⏎ credit	/6AmaN6
⏎ cross	KJNDaH>
⏎ crown	_AI@PLG
⏎ cuenta	VH@WQLF
⏎ cuota	UJI<a=3
⏎ current	HWX.VAM
⏎ customer	9KNMQ5d
⏎ cut	A<J@W]8
⏎ d	EXOI@?[
⏎ da	VR@LWD6
⏎ dagteken	MDBXVD;
⏎ dal	KZQCKV7
⏎ dan	[8YD?@V
⏎ danach	WKP8M<W
⏎ dank	?TJGVJZ
⏎ das	=Y@a[8C
⏎ dat	HaVJ>MD
⏎ data	EXJ>PGP
⏎ date	;SHIN?h
⏎ dated	;IG88Hl
⏎ datum	G[OBX>H
⏎ days	Fh@O@CB
⏎ de	S_HIB=T
⏎ deadline	=5Y=;YZ
⏎ debit	);E3tAO
⏎ dec	W/DIN+a
⏎ december	KB[aOC@
⏎ decision	6EKSUCa
⏎ declan	Yc>=8;H
⏎ decorrenza	?U[LFKK
⏎ deduction	JGMaXK:
⏎ defendant	WBK;ZEI
⏎ dein	JLbFM=7
⏎ deine	6BOV_DR
⏎ delinquent	eIJ?CBH
⏎ deliver	V<B6_M8
⏎ delivery	a=KJO3R
⏎ den	G_=RWNA
⏎ deposit	aQ<TADG
⏎ der	E>RRa4M
⏎ dernier	DBFGCa?
⏎ derrama	l>@8G<1
⏎ description	BAK<I]Y
⏎ dhr	NB?UPIZ
⏎ dicembre	OOPF<M[
⏎ did	NDQa>QD
⏎ die	ER8W]EP
⏎ dienst	MLHU;I^
⏎ dies	>SNCZ[M
⏎ dinner	7cBV>=I
⏎ dirección	SU:J^MG
⏎ direct	'@MZtC1
⏎ disdetta	@W[K:JD
⏎ distinti	XHLAZI9
⏎ dividend	A@Mc?LW
⏎ do	WFELWO=
⏎ dob	?WIGEHU
⏎ domain	II7G[WV
⏎ don't	IRMa/LQ
⏎ done	=iG;5GD
⏎ door	98NB?a[
⏎ dossier	RN<Pa?5
⏎ double	L9Q@R[L
⏎ driver	[QDSI9B
⏎ drop	SEC9W<[
⏎ du	5EQ3J[]
⏎ due	a0HU<>a
⏎ durée	@WUF@IY
⏎ duty	WVK?VA7
⏎ décembre	7XNX[H;
⏎ e	S>3WDaX
⏎ each	4LObJCZ
⏎ early	4X>::cM
⏎ earning	6@Ij<HL
⏎ ecco	UB?V8VU
⏎ een	RV:JQY=
⏎ eerste	=FOf>H=
⏎ efecto	8eTI<GA
⏎ effective	8jOGPD3
⏎ eft	Y>K[HI;
⏎ egregio	AVNT[K:
⏎ ein	[[L?KE3
⏎ el	WJSX8;S
⏎ electricity	U^MS3AH
⏎ emergency	gPHK1AG
⏎ employee	+<>gSBS
⏎ employer	1SBD9Bk
⏎ employment	?IL]GKR
⏎ en	QKM5XNM
⏎ end	KEXE:<_
⏎ ende	J@^KVNA
⏎ ending	;XJD;Hb
⏎ ends	7UV<5b>
⏎ energy	b>MUKLS
⏎ engineer	=EKCQHa
⏎ english	F<KHFJc
⏎ enjoy	?GDaSCY
⏎ enter	7aLD[UB
⏎ entri	ZLW>@CP
⏎ er	^>TOO7;
⏎ es	G6JNa>Q
⏎ estate	W?V];AC
⏎ estimada	R_7RQ@I
⏎ estimat	EVAZ7<U
⏎ estratto	@QX?<Fa
⏎ et	Q0KDT[T
⏎ eur	X37b75.
⏎ euro	_3BOD=O
⏎ exam	_>SDD8O
⏎ exces	D[MWCF>
⏎ exp	6a?;5a7
⏎ expect	07Fi>=X
⏎ expir	Gh.6)d"
⏎ expiry	8b;DJ<M
⏎ extra	fOB378Y
⏎ extract	PPTNYM:
⏎ extrait	IFbNHMH
⏎ factura	X<@6RCQ
⏎ facture	T:24^=M
⏎ factuur	Q:@8eA;
⏎ faktura	r<E8)?7
⏎ fall	V7<WRAP
⏎ fam	lT>B:F>
⏎ familie	S>PCaFC
⏎ famille	@KRGbMH
⏎ family	MaDEY3F
⏎ fare	?5G:^9[
⏎ father's	I8NMUL_
⏎ fattura	g>7<JF=
⏎ fd	?QDNDJZ
⏎ feb	g1H7IFV
⏎ febbraio	Z@B<IUA
⏎ februari	U69c758
⏎ february	X#IGNAc
⏎ fecha	OJ??MAb
⏎ fee	P;HKb.H
⏎ fees	aAF1U8N
⏎ feliz	:aXJBJF
⏎ file	<aGS@GT
⏎ fin	=T?[TFO
⏎ final	a0DOYV(
⏎ fine	a3@6_9+
⏎ finish	aXCC;NF
⏎ fire	c:HDBDa
⏎ firma	[JV?9GU
⏎ first	K/=QUaV
⏎ five	=^K_BEB
⏎ fixed	I^K8CJO
⏎ flat	[[9NDS<
⏎ flight	:MKZ:@_
⏎ food	ISKOV=R
⏎ for	1LG<Ya_
⏎ forfait	OBGXYK?
⏎ form	_?@QI7N
⏎ forma	LEDA_K?
⏎ frai	jAES?C;
⏎ frau	M5ALSNa
⏎ free	2<8;8oR
⏎ freundliche	KTXPMF=
⏎ from	0FKaJ2i
⏎ front	ZFLB6?Y
⏎ full	I8C?ZaJ
⏎ fund	D[BV1:Y
⏎ further	G4CYVDa
⏎ fällig	XEH,ZB7
⏎ fälligkeit	bBO*M@>
⏎ février	QSO[3>D
⏎ für	U.IaL0Q
⏎ g	BVUF>EY
⏎ g'day	2bV>ELH
⏎ garage	UAEFaM@
⏎ garantie	U5PAcJ2
⏎ garden	8=TEK<g
⏎ gas	QOaO6UI
⏎ gasto	[L@KVNH
⏎ gate	P1[HaCO
⏎ gaz	Q=SIYIM
⏎ geachte	ST@CKRT
⏎ gebühr	bTDS<?9
⏎ gebührenbescheid	bMNI?ML
⏎ geen	YJa?5W7
⏎ gegen	MBETO]9
⏎ geht	kAGA7L@
⏎ gelieve	cKLJ@NI
⏎ gennaio	cJIJO=0
⏎ gesamt	qB7>BC<
⏎ gesamtbetrag	3JNFnLI
⏎ gesendet	F>UHBIa
⏎ get	Y8G?S_9
⏎ gift	9gFOT23
⏎ give	8aC?EI]
⏎ given	=dIHFDL
⏎ goed	EMCPeG:
⏎ good	-n9Q<ND
⏎ government	IALETHa
⏎ gracia	YUU@DB5
⏎ grant	3ZBi4]#
⏎ grave	Xd?DCI7
⏎ grazie	XY:U1;a
⏎ groet	JaJQHC:
⏎ groeten	6aNJCKN
⏎ groetj	a@L;L?Z
⏎ gros	;FJe=?P
⏎ grundsteuer	ZFF>XI@
⏎ gruß	SHY<WE6
⏎ grüezi	AYTFOK@
⏎ gst	jHX9GI:
⏎ guest	Q4];VCN
⏎ gut	eEDKDM>
⏎ gute	;I[?TBT
⏎ guten	MPJUE@T
⏎ guthaben	=JKf=KF
⏎ gültig	:jL>7N2
⏎ h	fDDMJFK
⏎ ha	O[7KaLG
⏎ hai	?6eMVLJ
⏎ half	c5NPFT>
⏎ hallo	Qf<U>/G
⏎ happy	;[_9^:,
⏎ hartelijke	9XYHBHL
⏎ have	D<NA>Vf
⏎ he's	d?J>>BS
⏎ head	@UXFAEX
⏎ hecho	iGJDEKC
⏎ hello	QR?HY,T
⏎ here	HcWW9I3
⏎ here's	@:N=S_Q
⏎ herr	ZPMZ16B
⏎ herrn	VKFIaJ?
⏎ herzlich	CTIFHIa
⏎ herzliche	@PR>]GF
⏎ het	E"Sc6=b
⏎ hey	ZL^>GN,
⏎ hi	aIFIY:F
⏎ hiermit	<aM>HJI
⏎ hire	~BPE"G3
⏎ hochachtungsvoll	a@RPHK?
⏎ hoi	^JJX?KC
⏎ hola	F^G?QVH
⏎ hold	NDMSV?@
⏎ holder	BmCc86#
⏎ holiday	PKT]=>O
⏎ home	AR>6a>Z
⏎ hospital	FSLH?L_
⏎ hous	NFMaALD
⏎ house	UGPWUG=
⏎ how	QTP?YV9
⏎ hr	6ZDaKBF
⏎ huur	<R_NRND
⏎ i	FNF4d@V
⏎ i'll	YGI]>?:
⏎ i'm	aRL:1;U
⏎ iban	T?B;TGW
⏎ ich	a81NRCV
⏎ id	TaKRGK<
⏎ if	aMHR89T
⏎ ihr	:]T[:8V
⏎ ihre	IMNaB>P
⏎ il	MUSUJ8N
⏎ im	;_@QZD@
⏎ important	^MJHDX?
⏎ importe	T@DLLEU
⏎ importo	K9]ZGT9
⏎ impuesto	aBEE8JX
⏎ in	RKKU:DX
⏎ information	W:MHEK_
⏎ ingangsdatum	;aRG?FD
⏎ inicio	<[ZLDK<
⏎ inspect	ERF?>EX
⏎ instalment	uNA'"?H
⏎ instruction	5[L:FEX
⏎ insur	6nGH0?F
⏎ insurance	]>IKSDC
⏎ interessi	cLDNFNK
⏎ interest	_<OU";]
⏎ internet	@GZIYKW
⏎ inv	TCH2e;7
⏎ invoice	ZKC:FVN
⏎ is	F4[aBSR
⏎ issu	NZI6JJS
⏎ issue	dOIY5G,
⏎ it	F>NfIEM
⏎ it'll	>aIe<A:
⏎ it's	K7=GLa[
⏎ item	B3SbF8T
⏎ iva	J:1RWTa
⏎ j	R1PR[TD
⏎ jahresgebühr	DLM>bHJ
⏎ jan	b)BADBa
⏎ januari	OTNT@?O
⏎ je	NJOZP-M
⏎ job	cUBHE5B
⏎ join	?@Aa:eD
⏎ jullie	=NTLELY
⏎ july	dJAJ0EO
⏎ june	N.AQYVG
⏎ juror	>@KTHGe
⏎ just	^Y6:HEM
⏎ k	C[6V]KK
⏎ kantoor	QPHZUH;
⏎ kassenzeichen	bEFCLI?
⏎ kaution	a>ES>LD
⏎ keep	8>DRNOg
⏎ keys	OTJ?OBT
⏎ kind	>V5FXIY
⏎ kindly	d1APN?M
⏎ kit	N@FE]IS
⏎ klantnummer	JGAaNNK
⏎ kleine	LNRK[L?
⏎ km	RESGY?@
⏎ kosten	M?=aFIS
⏎ kr	b=G?XI4
⏎ kundennummer	ISG=_EG
⏎ kündigung	>.ZEX@Q
⏎ kündigungsfrist	?WKISFR
⏎ kč	i03W"4&
⏎ l	F>BB[Ha
⏎ l'abbonamento	;[RLTLD
⏎ l'équipe	5S^Y8;L
⏎ la	GR_MK<I
⏎ laatste	UVIJTK<
⏎ labour	ZGK@XDD
⏎ land	RRI@TGJ
⏎ landlord	>b<K^E@
⏎ las	I0IJWAa
⏎ last	HV?>MOV
⏎ late	H2D0^C]
⏎ laufzeit	<[MFE[B
⏎ le	B[QZF:Q
⏎ leak	DFJIcMA
⏎ lease	XX^B9@2
⏎ leav	>A_?>Yb
⏎ leave	dG5S37N
⏎ left	W^=4];4
⏎ les	GB^T=RP
⏎ less	RFGGd70
⏎ let	.S<;aOX
⏎ letter	a@<76Bg
⏎ letzte	ad6DLK;
⏎ letzter	=aCAGa7
⏎ levy	fEECSB3
⏎ licence	^a7;O6:
⏎ license	Q_NNKK@
⏎ liebe	OVEGS5P
⏎ lieber	6c:]P;=
⏎ lief	?QUGDGX
⏎ lien	aFLH<JV
⏎ liever	]RQH;JH
⏎ lift	]:BAH?]
⏎ line	LFE;S>[
⏎ lo	<KV_:F]
⏎ loan	8YBNb=H
⏎ local	V<OG?YR
⏎ location	QHaD=JX
⏎ los	?PQUOIW
⏎ lost	^AVH@LL
⏎ lot	R=OVY@1
⏎ love	JTW=XPF
⏎ loyer	YZH9LF9
⏎ lukt	aJJLFNH
⏎ m	WKCS9QR
⏎ madame	ZT;MJHO
⏎ mahngebühr	eJBMANK
⏎ mahnkosten	YI<JYMH
⏎ mail	RT<aBHD
⏎ main	W?KM>J]
⏎ maintenance	bBJ>6JX
⏎ malgré	kC>LBMA
⏎ manager	9MESSK_
⏎ mantenimiento	?TUJWJD
⏎ many	NCOD[@N
⏎ march	O@>_2SQ
⏎ marcu	S<GE@>c
⏎ margaret	eX65J<@
⏎ mars	K;Bf-8<
⏎ marzo	V:9O>Na
⏎ math	=@F>@Sd
⏎ maturity	3aL[:BI
⏎ may	a-9VS4Y
⏎ medical	TYI:OIL
⏎ medicare	OHLM?L[
⏎ mei	HYBZ>AJ
⏎ member	HKAc=DW
⏎ membership	ub<8"7/
⏎ menu	cPRAA>B
⏎ merci	NC=YZJH
⏎ met	>K[KJWO
⏎ meter	[ODSK<G
⏎ mevr	F7EXXXN
⏎ mevrouw	<5HbaV8
⏎ miete	OGW?>DW
⏎ mieter	>7aXQGR
⏎ mini	=;SIWKZ
⏎ minimum	mPH6EC/
⏎ miss	K@L7];X
⏎ mit	CiEFJJI
⏎ mme	IT>Z_@G
⏎ mobile	@AJ=:Jj
⏎ modalità	BIMFaKL
⏎ mode	MLUM^K7
⏎ model	ISIE;ZL
⏎ moin	M;ZEZH;
⏎ mon	Y=N?M>W
⏎ money	Z?HKQ<K
⏎ monitor	d[FE:E9
⏎ montant	L8@LV=Y
⏎ month	]]>N:S0
⏎ monthly	NWYH-1a
⏎ more	VFRa@K?
⏎ mortgage	CZB7A:a
⏎ mot	Ta?B6;/
⏎ mother	M@OOOOa
⏎ mother's	P:MIJaV
⏎ motor	:pEK?K4
⏎ move	,NRR6Lb
⏎ mr	HU8U=J[
⏎ ms	?PJ8V<b
⏎ must	HdD@AU3
⏎ mwst	dB;PMFF
⏎ my	c3D?:=e
⏎ n	MJALY@V
⏎ na	bAPG@>H
⏎ nach	RBMEI9X
⏎ nachzahlung	ZCAIUF?
⏎ name	/t9F<,T
⏎ nationality	LiNNLM/
⏎ nd	o<F<I<C
⏎ net	V.<v:7(
⏎ netto	5>AoCD<
⏎ neu	;LXFC]<
⏎ neue	C;aK[K@
⏎ neuer	0JHUNAb
⏎ new	V6QBJXW
⏎ next	DYFMQ6S
⏎ nicht	K8Sa?X;
⏎ niet	M=IZYH=
⏎ night	L6DR8^W
⏎ no	%G:QcLf
⏎ noch	YUV?N@@
⏎ nog	ZVJ@UJ?
⏎ nome	OW<KPJT
⏎ nomination	BEBHGHf
⏎ nominee	>_JCCLR
⏎ non	9K_[ZA6
⏎ normal	G:DK:U_
⏎ nos	>MP[U?L
⏎ not	PRRK"e8
⏎ note	X6QSJRK
⏎ noth	"1<5~Ja
⏎ notice	PELGT7a
⏎ notre	MNYEUI>
⏎ nous	ABWTY?P
⏎ nouveau	GBP>IA_
⏎ nov	G6B-POg
⏎ november	a6@QB@S
⏎ now	D^H@aD6
⏎ number	ZXIT2CJ
⏎ numéro	BAJIPMc
⏎ nur	:9C<Aj;
⏎ nächste	/^F5-<V
⏎ o	7_S@?BQ
⏎ objection	dHMJINC
⏎ objekt	K>=@_HK
⏎ objet	OTYAN?G
⏎ october	a<C29Ic
⏎ of	W_EJJ2C
⏎ off	?X=@S7a
⏎ offen	fKGGBLK
⏎ offence	Z@IRLJO
⏎ offener	XYNJ?N@
⏎ offer	1.>::pI
⏎ office	]CH:CAa
⏎ official	D@NHYL[
⏎ offre	EA>JHbG
⏎ ohne	L][>4>=
⏎ old	PH=UF>^
⏎ on	mKAD,FO
⏎ onderwerp	RQUITI7
⏎ one	WUT,OU:
⏎ online	[UKMYE?
⏎ only	a9D9<]9
⏎ ons	ZAUK@MS
⏎ ontvangen	3HD@kJI
⏎ onze	==RJZI]
⏎ op	5/XJaPZ
⏎ open	0DTBAQn
⏎ openstaand	?MKFcML
⏎ ophalen	8PNGPG[
⏎ opzeggen	KCbL?LI
⏎ opzegtermijn	;M]BKFH
⏎ or	O.<A=Ai
⏎ orchard	C@KE@^S
⏎ order	5H<aQf8
⏎ ordinary	>BLbCSN
⏎ original	FQRT]D9
⏎ otherwise	YF[KJH?
⏎ our	V2ABDfY
⏎ out	I/A5a;_
⏎ outstand	K=FaYC0
⏎ over	aA>P2a8
⏎ overdue	VGP@ZJ5
⏎ overtime	9?G^BGQ
⏎ owing	?FNOaJR
⏎ owner	>Z?Nb=;
⏎ p	N=W]G=Q
⏎ paciente	V>DBQFY
⏎ pack	USF?F?U
⏎ pagada	5@WEjID
⏎ page	=C@==Dg
⏎ pago	ZIW=OGE
⏎ pague	fGDB:TD
⏎ paid	-JREvE@
⏎ paiement	dEHFGV=
⏎ pan	M?aMKAT
⏎ paper	@6aGDGa
⏎ par	VRLZ9GA
⏎ para	]?Z8?V<
⏎ parent	O@JDVDW
⏎ parish	G<FGF]W
⏎ park	LFE3UQ_
⏎ part	Y7IRA9a
⏎ pas	:JiC>@J
⏎ pass	@bCAC?J
⏎ passenger	U2I;=>f
⏎ passé	VXC>4XQ
⏎ past	V;T;<Da
⏎ patient	HD>APHc
⏎ patiënt	YIFW?MI
⏎ patron	MP[IYL7
⏎ pay	~1>T";E
⏎ payable	R6:p0/<
⏎ payment	Y6?^HQ>
⏎ payroll	L=IB^JN
⏎ payslip	CDLaGI<
⏎ penalty	SME5Z?O
⏎ pension	:GKgCGH
⏎ pensioner	R=Ib9<N
⏎ per	:VKNc@K
⏎ period	<l>:8TX
⏎ periodo	D6GZZBT
⏎ permit	Vl?P5<*
⏎ petit	KQ_IEK@
⏎ photo	a_R?8A:
⏎ piano	B^QB9IT
⏎ pick	<=BaWLP
⏎ pitch	RbSCBG;
⏎ plan	SIOOS=N
⏎ plate	^WF?D=I
⏎ plazo	IPNB^I;
⏎ please	PGBHW9]
⏎ plot	FdA@[<?
⏎ police	V=PEWIY
⏎ policy	PkABC??
⏎ policyholder	A[@AQEQ
⏎ pop	Z>F[=8]
⏎ por	>UP=RZN
⏎ post	CKLFIGa
⏎ postbu	>TNUOZJ
⏎ pour	JBS;L_O
⏎ pre	Z>WJDCX
⏎ prei	=AKEYA^
⏎ preisgarantie	=]OFVC?
⏎ premie	FTaGNH;
⏎ premis	=dJBFJK
⏎ premium	Y[1.QBD
⏎ present	[;@CDWP
⏎ previou	e;GPGIL
⏎ prezzo	;BaF?VV
⏎ pric	;2VFOi8
⏎ price	;?UTB^W
⏎ prima	Z:I@MOP
⏎ prime	LF^Y?KF
⏎ principal	]@U0PAT
⏎ print	>PWEaQ<
⏎ private	;^aL?LF
⏎ priya	=WE[EEQ
⏎ prochain	3Y88W>Z
⏎ product	1cR;aE+
⏎ promoción	?;ECCh>
⏎ property	ICDWaBN
⏎ proprietor	?dJLCLG
⏎ protection	5cTC:V9
⏎ provider	F?NXAMa
⏎ préavi	>WVIAJ@
⏎ prélèvement	]AL>NIA
⏎ próxima	EaLJWI=
⏎ ps	O@_^9I7
⏎ puede	cXEK?MA
⏎ purchas	M^IGZE/
⏎ purchase	K?TDUTX
⏎ put	IaI=OBP
⏎ póliza	S[ELRF4
⏎ qty	aDG@7=W
⏎ quarter	o:C:2AG
⏎ quarterly	LBF]VG7
⏎ que	WQJRTE5
⏎ queri	e>EGSI8
⏎ question	QT<UNEO
⏎ quota	NDGHaKH
⏎ quotation	->G;8v9
⏎ quote	?C<J5m0
⏎ r	W><_R:G
⏎ raccomandata	gK@MGNM
⏎ rata	NFLX6WJ
⏎ rate	a[]Z@7"
⏎ ray	UTCd1</
⏎ re	L_aJa8,
⏎ read	aKB7G7^
⏎ ready	W7@5[1S
⏎ receipt	?*BEy1*
⏎ receiv	A:FKi>?
⏎ rechnung	i?6FN>9
⏎ rechnungsbetrag	jKKD;AI
⏎ rechnungsdatum	UG?HXLG
⏎ reciba	BJPW[K>
⏎ recibo	=<LVXF[
⏎ recommandé	aNFMJNN
⏎ record	@BLb=GV
⏎ recuerde	J@ZKUMF
⏎ ref	=FOFVQ]
⏎ reference	PQDH]Y+
⏎ refund	*@Du?=:
⏎ refuse	nKME5L<
⏎ reg	TR@^@@<
⏎ regard	F[O]W?.
⏎ regd	Q_NMNM>
⏎ register	+a?RMHY
⏎ registration	WhBB6;?
⏎ regular	?@XbJNC
⏎ relevé	RB?RKEV
⏎ remain	R[G3MB:
⏎ reminder	aUILCKC
⏎ renew	XiQB24"
⏎ renewal	PaB4K9I
⏎ rent	aIAPE:K
⏎ rental	]A]ECN?
⏎ repa	fDAD<WG
⏎ repair	P9UA;Ua
⏎ replacement	ZCG8T=W
⏎ reply	H=C=7gP
⏎ report	B+@3S1l
⏎ reserve	MEKER_@
⏎ resident	D]Y@X:C
⏎ respect	OSKXLJ<
⏎ reste	O8=2cE<
⏎ result	GJBK9Mc
⏎ resumen	PQKK>NZ
⏎ return	HK;EAIh
⏎ review	:MJHCHa
⏎ reçu	9>T?jIA
⏎ rinnovo	EWVL=LD
⏎ road	=>MAaG^
⏎ roam	=:[IhHD
⏎ roll	e=HD9QL
⏎ roof	JMUEA@a
⏎ room	KY=:G:[
⏎ round	LSJ?[?J
⏎ route	V9C;Daa
⏎ rue	GX?RCXU
⏎ runs	7[LD=RP
⏎ rupe	>FOSPJY
⏎ réf	?aRMGEG
⏎ réglé	dEI9DDE
⏎ s	FADOJFg
⏎ safe	CMME]K>
⏎ saint	CELJY^?
⏎ salary	:=CaBHZ
⏎ saldo	80DMT7f
⏎ sale	15QdK]H
⏎ saludo	a7bD8KG
⏎ salut	O<_?VB=
⏎ saluti	a9ZH=HC
⏎ sans	DYX@;a9
⏎ sat	><EDC_S
⏎ saturday	2<UBVWV
⏎ sauf	iHBKAKH
⏎ saving	@U^EHMS
⏎ scadenza	FZW1YA<
⏎ schade	3U:TUHW
⏎ school	Y4R<a>F
⏎ se	T5MaW6D
⏎ season	AeUFQ?2
⏎ seat	WUDT5]?
⏎ second	o@BE@6K
⏎ security	KKa^M@3
⏎ see	5GPLYYP
⏎ segundo	^?CENX?
⏎ seguro	bDHMEOJ
⏎ sehr	KQBYS=P
⏎ self	FEIP<Mb
⏎ send	M1CV5K^
⏎ senior	KMLV>UQ
⏎ sent	[K_A?CB
⏎ september	]ODY6B>
⏎ serial	AoED<:+
⏎ servic	@MG?3Fj
⏎ service	Z[B=a::
⏎ servicio	;XVJ?LU
⏎ servizio	A4]Q_J;
⏎ session	J;HU=Ba
⏎ settle	mEI=?;=
⏎ settlement	^DLO=AK
⏎ señor	QSaF=K8
⏎ shar	@FKX>GY
⏎ sheila	OHJL<N]
⏎ shop	;VHEABa
⏎ should	DG]RW9O
⏎ show	BLAK0aQ
⏎ si	]RUH4FM
⏎ sie	VQJ^:HB
⏎ sig	MBDbDE?
⏎ sign	#PF79Ro
⏎ signature	Z9WDF>[
⏎ sincerely	;LXD?Fb
⏎ single	MaLJPJ4
⏎ sink	eLOK@ME
⏎ sir	GhAIIF6
⏎ sister	L?G7f>H
⏎ site	GI@VE@a
⏎ six	g>BD8RV
⏎ so	J?LaaA=
⏎ social	UCJW@CQ
⏎ socio	H<QG^KF
⏎ soft	NPP@[J=
⏎ sold	D=BOTI[
⏎ solde	N?<TSBU
⏎ sollte	aIT??F@
⏎ sollten	]VEW>MJ
⏎ somme	bJUG>LG
⏎ son	h?G4.:>
⏎ sorry	A-CbQ7a
⏎ special	>=HQZ]:
⏎ spend	9fGA7].
⏎ spese	qC@:CC=
⏎ spett	MMPB9W[
⏎ sportliche	<aFKXMC
⏎ spring	[8FRDQD
⏎ sr	RQAaQD0
⏎ sra	B9HZSH]
⏎ st	[:DQI<S
⏎ staat	oE>92F:
⏎ stamp	[BIO,@a
⏎ stand	a8O>H>]
⏎ start	9aKB>d5
⏎ state	T:MSHEa
⏎ statement	X'HPK?[
⏎ statu	1W@VcL=
⏎ stay	;f7VUF4
⏎ still	Y?Q/VMQ
⏎ stor	SZ@EYF<
⏎ strip	<:GA@dV
⏎ strom	bAJJOJ=
⏎ student	WSGLZI0
⏎ studio	E:LEaKW
⏎ su	J_Ad@9A
⏎ sub	>^IF@IW
⏎ subject	G@iR=TJ
⏎ subs	aFKISD>
⏎ subscription	ZGO8I=R
⏎ suite	X6KYJCB
⏎ sum	HYGQR?G
⏎ summe	aHIPJEB
⏎ summer	U<CTERN
⏎ sun	83C;Z]R
⏎ swap	@@]B;I[
⏎ t	ESQUaD7
⏎ ta	RY<>Z:7
⏎ tag	?aGDAVA
⏎ take	P_@MN6C
⏎ taken	>VH>aBP
⏎ tan	FVI?=[]
⏎ tarif	?JXM]MC
⏎ tax	U(=PW6Z
⏎ taxe	i<Q6=TH
⏎ taxpayer	h8HLQH<
⏎ te	_WNPB39
⏎ tell	OaSU)=N
⏎ ten	gYE>=?<
⏎ tenancy	DQGThG)
⏎ tenant	Ba;SRFP
⏎ tenga	ZCHTRK>
⏎ termine	WJcH5J=
⏎ test	<kEC?>>
⏎ text	59@a7[Y
⏎ th	SPU@5WN
⏎ thank	LIHY^B<
⏎ that	Q7U6d?<
⏎ that's	TACaIJA
⏎ the	UIFZF?V
⏎ then	aR<;QOA
⏎ there	>M>dV7K
⏎ there's	VR9UZ@9
⏎ these	4CFZC<j
⏎ they	6j@E3<F
⏎ third	aZGFABE
⏎ this	*QH-_Mk
⏎ three	^J7/9aJ
⏎ ti	ERB:PZU
⏎ ticket	"Q6LiZ>
⏎ time	E[U[><C
⏎ tip	GI[@R>T
⏎ title	?HJH<Hd
⏎ titular	GXL<PER
⏎ to	[MWQG?F
⏎ toch	:O]HSI;
⏎ tom	aDFLEIS
⏎ top	U5@<]9V
⏎ tot	MIC9cQC
⏎ totaal	P@@LaH@
⏎ total	HAARjHE
⏎ totale	Z:-J[MA
⏎ town	2HG^>=^
⏎ trade	=XBABVZ
⏎ transfer	D=NUZIV
⏎ transport	^R@@_E0
⏎ travel	;VLaAa@
⏎ trip	OhE58=M
⏎ trotz	cGEHBNK
⏎ try	DBJDFh8
⏎ tu	LaV2.IN
⏎ tuesday	aLM@?YK
⏎ tuition	_:D']BH
⏎ tv	T?BJ8Ge
⏎ tva	S>RAMEV
⏎ two	RE88Q:c
⏎ type	5m>C=U5
⏎ término	?QXLAKS
⏎ uiterste	V>^6NG=
⏎ uittreksel	@VXNKNH
⏎ un	AKW[L9T
⏎ und	MTV>>WK
⏎ under	C=RWW>[
⏎ une	GOPS:J[
⏎ unit	W3KF]Z;
⏎ unles	hHU63?K
⏎ unser	OXF8Y@O
⏎ unsere	@8Y5b[7
⏎ until	;QCMHaT
⏎ up	W<EDGRZ
⏎ usage	eYNF<K@
⏎ use	BQ84OaS
⏎ usted	[V:QHK?
⏎ uw	J^?_/7]
⏎ valable	<g;>9O@
⏎ valid	&[->Ja@
⏎ validity	IbJKFI;
⏎ valor	VJX3P==
⏎ valuation	^8ISVD5
⏎ value	4TDW;A^
⏎ van	OU@QLa8
⏎ vanaf	7XOJaHS
⏎ vat	aGMCODG
⏎ vehicle	@uH,E5A
⏎ vence	QaOI?HA
⏎ vencimiento	XcO:E>4
⏎ verbrauch	_F;FTL=
⏎ versicherungsschein	LICLaOF
⏎ vertrag	;ZKD^I?
⏎ vertragsbeginn	;fI9KF:
⏎ vertragsende	4eWPL="
⏎ verwarnungsgeld	aEGC<DU
⏎ vessel	IaCA^D4
⏎ viele	7PaE;FY
⏎ vielen	?HMW]MG
⏎ vin	8YKD0Hf
⏎ virement	GIMe8GH
⏎ visa	5^G<i=A
⏎ visit	VBEU2Da
⏎ void	7dBD7X?
⏎ vom	=C?CU]S
⏎ von	H9XI@J^
⏎ voor	_UZ>:<3
⏎ vorauszahlungen	f?A2Y<:
⏎ votre	4bMXN6O
⏎ voucher	KeB48>M
⏎ vous	XYOJC<I
⏎ vreni	WUNV;K?
⏎ want	8U<9Zd1
⏎ was	P;NEc=K
⏎ water	T+N0ZG[
⏎ watersysteemheff	WII<TFK
⏎ we	LLKSV9S
⏎ we'd	YI8O2L[
⏎ we'll	&%_ca"d
⏎ we're	OA=OVNT
⏎ we've	CD>VbMJ
⏎ week	EF<@dMH
⏎ weekly	U>IcJE5
⏎ wegen	;8[BJD^
⏎ welcome	H;B]OUT
⏎ well	A=bOXFG
⏎ wer	bVD=KHE
⏎ wharf	PO^I@GH
⏎ what	5PRaZ;L
⏎ what's	M;aL[LL
⏎ when	=b:aG6M
⏎ where	PFMD@Ia
⏎ why	8@U>eDX
⏎ wie	<R>JaOY
⏎ wilt	^OWIBL?
⏎ winter	F2D1Y_U
⏎ wir	CJ7NaAT
⏎ wird	A@Rc9=D
⏎ with	LBKQfV4
⏎ withdrawal	]:T:7Ga
⏎ without	dK;A<IS
⏎ wordt	==fMUK8
⏎ work	<IT>N?d
⏎ worker	=]HW;FI
⏎ would	XLNZ@GH
⏎ x	N0:YVBV
⏎ y	<BWSTGV
⏎ ya	VXRF?IC
⏎ you	SJ7Ga?Y
⏎ you'll	:I;kE3U
⏎ you're	aIUQ@4Q
⏎ you've	@e8KK?L
⏎ your	QZJVF(Z
⏎ zahlbar	d>7V'K;
⏎ zeitraum	?6<E^Ba
⏎ zinssatz	=[QCDXA
⏎ zone	=fEG>EL
⏎ ¤	~;'QI2*
⏎ ª	dME;FA7
⏎ à	]]JE=C:
⏎ échéance	XRa-J<;
⏎ último	dZ@I:ED
⏎ ⏎	L>aIUBa`,
};
