// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LETTER_TABLE: LearntTable = {
  scale: 0.05495,
  lines: `!	6C8RV|D
! !	UGWREf"
! .	^NWTD=6
! a	=5J]7ZT
! die	4>F?ga6
! if	@R5@@;g
! il	UN[L?I@
! je	47S@^BX
! la	=MMJWIX
! le	;YUKaJ:
! the	a7TRY@=
! to	iQC=@8D
! uw	D_OJCK>
! votre	@ZP^<A@
! we	LPM0+^]
! wir	9WMI^HE
! your	Ub-Db<5
! ¤	Y'<TOJD
! ⏎	7COTCsF
%	SA<N,~"
% %	KSJG@a>
% .	FiV=8S0
% :	b@HGRE<
% a	XTDYFC;
% and	YgCG<>6
% auf	>/=7Ap;
% chf	eEUD=E@
% de	a;Q?:^:
% en	>SVJJ]>
% is	UOMZAG=
% less	=B?CBk8
% mwst	O>V=JYW
% of	SNDU]<4
% off	(:83;~"
% on	F;G?=eQ
% p	EkZ6:L*
% penalty	eLNGAHG
% per	gIQMJ>8
% skonto	xDF::5C
% sur	U?=DEd:
% to	G;F@B_X
% ust	RKLA;]E
% ¤	JI=MBKl
% ⏎	TE?RCm,
.	PV=LWGa
. %	GFIKRaD
. .	_PUE;;P
. :	>:SWD;]
. ab	4KKPXA_
. accru	aKKJDKJ
. after	GQaV9BJ
. ah	MVNKSE?
. al	WW;SEa:
. all	=3ULa[E
. alla	LbM?>F;
. alle	=7V>SDa
. als	eQAC:Z;
. am	KgNA,?M
. an	R6LHO6b
. and	FRYBI]:
. ander	NBXFVI?
. andernfall	MObIBJ7
. any	WGH1P7]
. anyth	<cVKEHE
. april	JRCa66Q
. aprè	]@XXD>5
. as	lKMEBP3
. ask	^<PKBZB
. aucun	Z=7IdE:
. auf	dN1HK>T
. august	UM@;Y@Z
. auto	DqAK9C5
. b	aCS[<DJ
. bakker	cXF@:HE
. balance	.aK:oC3
. bank	YHLX@JM
. because	W6Q>_IU
. bei	aBZB-=U
. bel	>dKLGL>
. bent	FFOF;Ia
. betaal	aEJHELI
. bij	a6WE5KP
. bis	PGA<NE_
. bitte	:IO%Wa^
. book	D]?@6aP
. both	aFHBHLQ
. box	S;EUHJ]
. brandl	jB@E;JK
. bring	X*:XN<]
. btw	TCbV0JC
. by	[PD<S5S
. c	PSSW/HQ
. c'est	RWB@QRT
. call	HgM<3WG
. can	aK>22<Z
. can't	a6D?AHY
. cancel	QTXD;P>
. card	;ID?XZN
. cash	j=E;9a3
. castellano	>^FR:HU
. ce	W<MLSWC
. check	P6DZD=Y
. chequ	bHLHBLO
. chf	a??CQLB
. chi	^VZAHB)
. choose	CjBBB<<
. ci	TLDZ8IV
. claim	B4^eEI4
. come	>5DLY+g
. comme	VV^I?=>
. como	?WRFCLV
. complaint	@HaLZM?
. could	{2?052K
. d	_FP<FCR
. da	aLPX:?4
. daarna	@RaaEB<
. daarom	_WH=8X>
. dal	PPUFSI>
. damit	JZG;aD2
. danach	NUXG;TA
. danke	7_PFVFK
. das	E]JVL=L
. date	O5SUJIV
. de	BWLMT?[
. december	SCNYBR>
. decorso	WaGLGN@
. del	SBA_MT;
. den	>W=?CWa
. deposit	EAKCNGa
. der	I<EMQBe
. deshalb	]BQR:KF
. despué	ETaE@H5
. dezember	TIIaEH;
. di	ISOG^M8
. dial	>JDa75U
. die	<]MZ[F7
. diese	PUQS9EI
. dit	J>XZ@MS
. dlamini	a9TLYJB
. do	BaI4FcE
. doe	@OdG;F=
. don't	.CZYR@_
. dopo	DTbA2FK
. dr	a2U<BBT
. du	9[H]OAB
. due	[>LBX?6
. dès	WA_JCI?
. e	_W@R+AN
. een	a?YTCK7
. ein	UaK>RI-
. eine	=n=MPG8
. either	5QTKJH]
. el	SJMHcDA
. elle	U@SEZBO
. en	aCT=:BW
. ends	B>DGAh8
. ensuite	VNUJVK<
. er	XU7:??f
. es	DDa4bAH
. este	:IaIYF<
. et	Q>UAVDO
. f	Fl<CJF7
. fall	7WVLVM?
. februar	LHP^AX?
. fees	Q8SDaH9
. fill	TC@BGGa
. fin	KUULIJ?
. first	b.PROJC
. free	:2F:YWY
. from	YTW7?/[
. für	]_aI+E+
. g	G7PZOHU
. geht	a2]B?I;
. get	UMI=;WV
. give	3V4Ah73
. gli	DEKJcLA
. go	O<EC[BR
. god	8?IV?fA
. good	>9FKfM>
. graag	bDJMGLD
. gracia	II<@hBJ
. grazie	8ACEnGG
. guest	PNSJYM=
. h	EB9^U?S
. half	oNF94F4
. happy	@F>]T;R
. hasta	>P>JaEO
. have	PRM:<?[
. hb	aWD=GG@
. he	H<FXIZV
. her	WBI?IK_
. here's	A;VS[R=
. het	BFHLaAX
. hij	T=HLYMQ
. his	.:[BRCd
. hoekstra	LQGRTW:
. hoor	9^SHCJA
. hören	@]XIFK3
. i	AM];K]R
. i'd	iMG;C@@
. i'll	F:Nb7:X
. i'm	MQ4iA5'
. i've	@MQK[4U
. ich	a@:XAJ:
. if	IU^:HDS
. ihr	@HLFXZP
. ihre	I-lOSW9
. ik	f7H>UD6
. il	JDKaD@]
. im	DG]IIa;
. in	^,fDIGM
. interest	aFQM6>L
. is	e8DQCBH
. ist	^V5XOK:
. it	Ih9G91_
. it'll	.QJaY5N
. it's	ZMT5>AW
. j	K>MZXJJ
. jan	PDQNZF8
. januar	M?EHCV_
. je	DJ4RqK3
. juni	XZO;DT;
. just	OONA>K[
. jänner	UPR:>5Y
. keep	;8<*^cZ
. kindly	eVa>2?4
. klachten	?P[KWKF
. kowalchuk	SN@O[J4
. kowalczyk	TP>[:AO
. l	VOJ[JL>
. l'abbonamento	8GNGPKa
. la	SUI@^@E
. laat	8BTE:D_
. las	YSOF=IP
. last	^?H9DOU
. leave	JHXU6<[
. ledna	K@D@bF:
. les	WJaAOM@
. let	?GOH)Jh
. lindqvist	TTD>WCF
. lo	Z^<6YP4
. look	SPS^9I9
. los	G?g@LSO
. love	:OOY@DZ
. luego	MURI?KP
. lunch	A=EEJEk
. maak	fP@F@JB
. mahnung	pHCH6LD
. mai	KTI3IOU
. mail	i[N:6D6
. make	k]@5A:0
. me	nE=B:?;
. med	WTB@[H;
. member	Y8aIDIN
. merci	IHU8aA?
. miss	WUIJO;I
. moving	N4kNKLD
. mr	X<XEAI[
. mrs	a9B]M<5
. mulhearne	XV<XJC3
. mwst	dWHD8I8
. my	Ei844WH
. möchten	AWWGFK6
. n	NZB>XDC
. na	KL^KPK@
. nach	EVNW7FV
. ne	:DTKcVD
. new	GQ53f]4
. next	>]A*q39
. nicht	QXA^AF6
. niet	M4T>FVa
. no	6K'1vSW
. nobody	3WFV]AM
. non	"L=aaS]
. nos	B@[MWJV
. not	BJmS1P5
. noth	#JQZ^IL
. nous	WV6UB?Y
. november	]5E^KV;
. number	^MLQAC<
. of	U?DPJC[
. offen	YB>Z>JM
. og	M;7[GH_
. ohne	aROD<K?
. okafor	YbMIFF8
. oktober	?_E;^S8
. on	:d_I2PE
. once	E^Q=WC9
. one	D0G7LkO
. onze	6@ZZSKW
. ook	YaEI=NJ
. op	OXS=MBK
. opzeggen	cDOFCJ6
. or	[FKF>a<
. order	@b?:;a,
. osei	GWB_?C6
. otherwise	a,a8:7R
. our	UIE+b_2
. owner	@KPLXOY
. p	PY<H<AX
. paid	NZM@XCI
. para	HOk@2T2
. park	CEDFKCf
. pas	QK>T[DR
. passé	BReDFCI
. pay	i-A/%i(
. payment	c<a:=EX
. pensez	Ng@HAH6
. per	XZVW3;"
. pero	aa5<>IE
. pls	gKB=F@;
. poi	R^UE4A.
. postma	J9A;RBd
. pour	CcJ;6[D
. pric	C7aIBMY
. price	=7QI][J
. pued	JO1JRWZ
. puede	eLCCKEK
. può	G:=FPJe
. quartal	TNBD9G[
. question	9@QI_IZ
. quien	aCYI;L?
. r	dGGW89J
. rate	s@B9<H@
. reed	5OOLgOM
. renew	5|/C0E(
. renewal	D^ZNJL=
. rent	BW[I8IT
. reply	<EVE7aa
. return	U9R<>@g
. ring	M[BP4PP
. rs	cTW4P>/
. s	XI:BPYI
. same	HLSU5D[
. sans	f[F4?Z)
. se	NPVY8PB
. security	@OJ<Y^9
. see	2+K<lWG
. send	H1X:>dV
. september	a8TF6EP
. shall	5RGfRG>
. she	;XQBYHR
. shop	>SHACKZ
. should	WeEGKA5
. show	]hJC7L2
. si	SaNa0HD
. siamo	=PPEIa:
. sie	><OZa>U
. sin	Z_@JDNF
. since	9LHQ_HQ
. sinon	ZR[;CI?
. so	g%/+HGd
. son	KXPEYJ=
. sonst	VJaFCF<
. sorry	3?VaY0W
. stay	=hNB@E?
. stock	T&PKLZS
. su	DZ>>[GX
. t	YKBIM[;
. ta	TW8>_>2
. take	RG@VV=P
. tax	8YL^TK@
. te	>M:j[@.
. tell	.UL3XOW
. termine	N^VIDL4
. terpstra	P<aGTKF
. text	L]Q;;_=
. thank	?*EI_N[
. that	BeNPE^%
. that's	V7E>aXI
. then	C[cD:>>
. there's	/ZMWa9D
. they	SBHOZ0W
. they're	XVGGV>=
. this	9]WL^F@
. those	eaG>;B2
. ticket	MHQ?]>R
. to	ZCW%7^T
. toch	IZRMJI@
. total	P>Ga?H=
. traer	]@7BR;S
. treasurer	YTJ:U<A
. tu	TT@_L6A
. u	;3AB_Jk
. um	T;]?BES
. un	aOW@.U=
. una	b:@M[NF
. und	T=T;S?V
. under	WWCLQE;
. une	CVSI<XV
. unit	?bWF?@:
. unles	aAU78BU
. unser	4EOD[aF
. unsere	^HNC7K[
. until	WU;B6_K
. up	^SIJDJ<
. use	Om87*=B
. ust	U?aIDL?
. v	JYH,b8<
. va	c<PM@NF
. van	KKTb;E@
. vat	OEJ<NTW
. veit	V[UD>JC
. vencimiento	X=IGRHE
. visit	>e@@Q>P
. vom	P:NDbG9
. voor	QRHYPK=
. vos	M<SM^N@
. votre	=X?Nc@M
. vous	;ILDaAZ
. vraag	^]=KGL=
. w	>QZFRJQ
. want	OgHIA<@
. was	[HAa=IM
. we	aSKPO;D
. we'd	QQ4647f
. we'll	>%Z_aEX
. we're	K=9TT+^
. we've	[:J6fV6
. wear	W7E@C7h
. well	5NGgO?B
. wenn	^NRF7<K
. wer	[WX:2?<
. what's	[ZIUBD8
. wie	DEhCK]*
. wil	B[TI@H=
. will	V7a[MF9
. wilt	B]LD@PI
. wir	V=NYCNI
. with	h@EFEFD
. without	D[]??AI
. would	lNT35?2
. write	a@YFFHG
. x	E>=^UCS
. y	P]N;=EN
. ya	W9QIZKB
. you	DAGJe.e
. you'd	FOVJA@[
. you'll	,@-dc5I
. you're	CaMLJ7L
. you've	Ta>YBD@
. your	@a,UgDC
. ze	eX<HCMB
. zij	UQLDTK@
. zonder	URbF7G1
. zorg	[aF@RM<
. zu	]A>?ZBN
. ¤	k,DK^Q%
. à	fCf>1C4
. è	c?:F;KW
. über	]@M[<MC
. überweisen	nBE?9KE
. ⏎	aO>UGHV
:	ZP?OO=]
: %	@@Q5HhG
: .	b>O=IL@
: :	4&L&82~
: a	KN>GNK^
: account	=;cE[NQ
: all	4SMUR@X
: am	M7X1^@W
: and	>;TZFGX
: annual	:?UF_N]
: apr	D?LDcLT
: april	/@_WK7_
: au	SB>XCGZ
: august	5QAD>Mj
: bank	KXKYHL=
: bis	H]V5H;O
: biscuit	XeQD1E3
: c	Na<;/G^
: c'est	AO>IPX_
: chf	COaZNB:
: d	MYI<WBA
: dagen	JNEa5Y=
: dal	gDMC8IQ
: das	FYbD8E6
: date	?^GEQHR
: days	iD_TH7-
: de	XXKGH7I
: dear	:WL@fH9
: dec	_6HNA:S
: december	CJAcCUN
: dein	SSZCBH=
: der	aLVI>N8
: die	KJfA9HR
: dr	DNDW>Aa
: du	7Ta>YDU
: due	.<_>jJX
: días	?:[[K^4
: e	:_N>:EW
: el	9LX?]DO
: en	Y8VGMLR
: er	EXbJ=L:
: eur	cGQL9;J
: euro	Xe;HH:0
: f	=?QCWJ]
: fam	<Z92T<b
: familie	9SWXZEI
: feb	a>32=aT
: febbraio	XQ@<GVG
: februari	YXMQ9?@
: february	f<Ra.CO
: flat	:_CU=IM
: frau	E]E;1^?
: from	1oDB%@]
: février	I;TK^>O
: g	8iFFOS5
: garage	RUIBYJ@
: gb	:dCCVE8
: gennaio	V7]<.UW
: giorni	S8]HBLY
: h	HSGSQ;O
: hasta	RSZG;F<
: het	UT@IWMF
: hi	RH7Na6J
: hora	DcBH8FS
: hr	E8XT?H^
: hrs	8JVDSC_
: i	?;N_YEL
: if	@8fHaI:
: ihr	CIhR=H:
: ihre	FGOGaLA
: il	]MURBM:
: in	WNH<IAZ
: information	@[QOYM>
: it	D@U]B^C
: j	WWMJD>M
: ja	9^X=XC5
: jan	bW=HHF:
: januari	@26YTVW
: january	TMAKO6[
: janvier	STH9LBW
: je	VRFI=KX
: jour	a?ZU:TD
: jun	EKNICNa
: june	@iB-FCQ
: k	TLJO:C[
: ksh	XVHAYE2
: kwh	aGEDWM8
: les	@GSIaKV
: los	A<QHUK]
: m	?_A.];U
: maart	SQ_9@?=
: mar	9DAGT^V
: march	9US0@&l
: marcu	L<]YBJQ
: marzo	O[KS>JN
: mateo	>[NK[MP
: may	M>F:Q9f
: mo	XBQB>CW
: monate	;H^D>L[
: month	=N]D@EV
: mr	CD5OW2b
: mrs	NHJGbTD
: ms	UT^I3CO
: must	X[MOHM?
: mw	M^<>8]:
: n	F[7V[?=
: net	gMOKDNH
: nil	.OJWh?>
: no	aj*U58O
: non	]X=UN>0
: none	32@8aQh
: not	la>I4K8
: nov	7<MN[L]
: november	9lDKWH1
: oct	_[H9MB5
: october	?bAH5@I
: off	AQXIW>@
: on	VcB8-;N
: one	DXQBO^>
: owner	OGHTaD?
: p	0N]X4?[
: page	=HNCEJd
: paid	CGM<aMN
: passport	ELLD;Md
: payment	jBL;0CS
: please	K==IdJR
: pln	a=DBQL;
: pm	JEV5a,V
: r	a>DSL1N
: re	93UPoG1
: recibo	aGAMPNG
: remedio	>ORIYNT
: rs	XT=ZJ<:
: rue	@OPCaLa
: s	PMF5GEc
: saturday	Z:>>c8B
: se	ERA9MB]
: see	_WK=PD;
: september	?aG9@EY
: si	MO[J>HN
: sie	?Q:]bK@
: smt	MAFNDKa
: su	V==7[[M
: t	9_RTY>?
: tage	cNDW8A?
: ten	DHFCd@H
: th	X[ICYG0
: the	j[T=65>
: to	ZC@RKDT
: tu	1_XH:C:
: tuesday	Y>IBC:]
: u	KS<VQZB
: uhr	W9D:%Gn
: unit	WQRIQI<
: uur	X<@Q:D]
: uw	=;aRXIQ
: votre	JRb,=XM
: vous	4QKAbHT
: we	@QaTKQE
: we'll	9MYEbKB
: with	ICICCEa
: x	a7C>4A[
: y	B=GG>Hi
: you	EQ>7S[V
: your	=fO=_M;
: ¤	JMDiY'C
: à	JOWEWI<
: ⏎	AT>JT=l
;	TP]EV8E
; a	^>^MAM9
; after	RHYU:@O
; de	EUZJQL>
; der	O?XJCNW
; el	6MTIXKX
; es	IMcI>MA
; if	GdVHAL2
; il	X?SZAM?
; it	D;Sg:?L
; la	SQGAaJ7
; no	UREC?Ka
; otherwise	YH]BFC6
; se	L?bMGN?
; si	KdBKTM@
; the	H_MK^="
; u	9aJIHJV
; we	<3aEWGV
; you	MB<WaEL
?	]El3/a?
? ask	^GR@VG=
? call	O-ZOMHX
? cancel	C^YE<99
? dan	RSN9MWF
? dann	2SX<ZV@
? even	QM]JDJ;
? geef	VEQY>LH
? if	]WUICJ:
? la	d];F;H>
? laat	8TRZMDH
? le	VZSB;JD
? let	6ObAEBO
? meld	KSaMGLB
? no	1De9[[I
? reply	MBU@X?O
? ring	Y[PDFD=
? switch	3UdE::R
? tell	IDZCZ=T
? thank	kJNJ5EC
? the	]R@C9QJ
? then	IKSEa@Q
? un	4MaHVA1
? we	e:P@3_5
? we'll	W_HF=O=
? yes	8WPGDWM
? you	NLMRS@S
? your	CfNJK@6
? ¤	QDHJ[Y@
? ⏎	B2N2F~H
a %	^DIF?Z;
a .	NeGIO@A
a :	P@MID9a
a bill	(CNSKag
a bit	LGGWO?Z
a c	]E8QW7B
a call	_aT:99/
a car	OSF]MD5
a card	r97:*<a
a cargo	IPS;aD?
a carico	G3H4f>M
a casa	MGN[9Z>
a case	;7F>?o9
a certificate	M>LHIKe
a chara	QhEU;B-
a charge	_;dA;ED
a check	UE7g?FA
a cheque	TH>p'5'
a chi	MDTKC_:
a claim	5aY7U<F
a close	KgKFJB:
a collection	iFLFBM;
a computer	A[NI_I9
a copy	<LV^<BR
a courtesy	:?a>XXT
a credit	;[EaV@.
a current	Ap?MHJ7
a day	DVFZ@NP
a de	:WUFXKF
a different	FO[:ZGM
a direct	TAL<aG4
a domicilio	XRLX?J>
a due	DTMGaL@
a fee	@d@?:RR
a few	PNX;SKI
a final	P^FV6L<
a fine	aBJKGPI
a finger	[1aBaC9
a first	CGF_?BT
a fixed	VaQHBK9
a fortnight	VZS5U9B
a free	OW<=N^.
a fresh	9iD7IAO
a friend	8K@>ae1
a full	>ZB7@Sa
a further	ESl>TD+
a gap	]D<K]E9
a giorni	bAYH>EE
a good	a:XW>;J
a grace	J<dLFME
a h	MNWa;H@
a head	aII7UU+
a la	RLXJR8H
a las	aFPEE=V
a late	R]KIOG<
a list	GDL@IMf
a little	9LCR2aZ
a look	5]?AWPH
a los	I<D;]Gd
a m	HYJ>XDQ
a medical	8cJEaE=
a member	X@OSIOP
a meno	Q6dJ;J9
a metà	YQ?B=>^
a mezzo	I;hMJOG
a month	/^]AMSB
a month's	?7DJ@Gf
a más	m4[N*@>
a name	8@JFFTe
a new	HvA=';K
a notice	aZEKFKA
a pagar	U9O7U?O
a paid	8QcFYIA
a partir	LHOMYX<
a partire	CbHMJNH
a payment	[4D<VAW
a penalty	kXSB5;2
a penny	UaMED:;
a photo	RDF?B>e
a place	j=626,a
a plan	NSZHBQ9
a posto	.??InJ=
a prepayment	k;KGC>;
a presto	I[@G=WS
a questa	=SXY8F@
a quick	;eVE??A
a r	T;TVRIC
a rate	aLPKGLF
a read	YCI@^J>
a refund	9FD/eZW
a restrict	eKLLJMD
a review	]VED6@Q
a s	fBM@M?E
a saldare	hIFB<FB
a second	[D@M4[N
a service	=O[JDKT
a short	=OIZG@Z
a sign	^>NDE?V
a single	>h;E[N:
a small	eV?77JA
a special	WXDRED?
a student	UGEE=H_
a su	3WSaWF<
a suo	GEGgCCN
a tax	Q>LC@aT
a tempo	O?:FWIa
a term	HIbJFJF
a thing	7VVWSIB
a ticket	]ZJH@?C
a todo	O?;_MDI
a tu	>>bEVEO
a tutti	Y0U:4LZ
a usted	PDaKFLF
a v	@[^NANC
a valid	QdKNKI?
a voce	<P]JEKP
a vroom	P@IBOYS
a wait	DYSZJJ;
a warrant	m@JD8?H
a year	*Op?NLB
a ¤	B7aVPa:
a été	P8.YbAT
aalst ⏎	XSGDKX<
aan	NYR^*LK
aan :	JITX6[G
aan de	VOI6HK[
aan euro	BTZKEL=
aan huis	]EE?6C]
aan je	FB>]WJF
aan ons	_;]?EIQ
aan vast	E1Z?;aT
aangetekend	UTQG9KO
aankomst	EBDDVEa
aanman	X?>C_L>
aanslag	_@M4Q@@
aanslagbiljet	aGC@LFG
aanvraag	>VGZ?=W
aanwezig	23BR><k
ab	RLM=BOW
ab .	:BcCNH]
ab :	*a>9g?O
ab dem	AXSER=Q
ab uhr	B/C61Wf
ab und	GKVJ<HW
ab ¤	5=B<;n7
ab ⏎	gO0C?16
abajo	eDKIBLB
abara	FTOX2EW
abbey	O?CSEG^
abbiamo	HD:R[Aa
abbiamo ricevuto	==<BaI]
abbonamento	EaR6IX"
abbraccio	H0[=OE[
abbuchen	dKLH>LK
abbuchen .	dKLH>LK
abbuchung	cE];3@E
abbuchung :	XUTB<IC
abbuchung ⏎	^KPJDG?
aber	b<ZGX;;
aber nicht	;eKLBM@
abernathy	[R@@OFN
abernethy	S:^_8E?
abgeben	VV5;7=Y
abgebucht	-HT2fA]
abgebucht .	17A:dId
abgegeben	:0>U<=h
abgeholt	PV@<Q<S
abgeholt ⏎	PWAAG=W
abgelesen	]D4C^K?
abgeschlossen	=EfJZN=
ablauf	KfG@Q?9
ablauf .	8^fE<H5
ablauf :	BgFJDM9
ablauf der	P:TI=L^
ablauf des	[W@MQHE
ablauf gekündigt	RLdOLO=
ablauf uhr	EbHJEF6
able	Zc;N1P8
able to	Zc;N1P8
ablesung	H8P[CD[
ablesung der	JBFW>Ha
abmeldung	BR6[ZLX
abn	RMWNRH9
abn ⏎	RMWNRH9
abo	NJaNPD2
abo bis	IEaNLN@
abo läuft	L>aXFOE
abogada	bBALCOX
abona	T857i?8
abonada	2_RBaI?
abonada el	5bAGYIB
abonado	:gIXOB1
abonado :	Ea;ROLB
abonar	Z=?4P[;
abone	kED@3HT
abonnement	8n]2C3=
abonnement est	?OaJREF
abonnement loopt	KWOLPN@
abonnement se	>^VIDK;
abonnement ¤	aE?BMIH
abonnement ⏎	LZTKCJ>
abonné	SFiB6FH
abonné ⏎	KPaI?KM
abono	K^J]40L
abono en	>CIdFGH
abono joven	Am5EDB;
about	#T?PT=r
about .	Z@KQ?aH
about a	CaVD??N
about february	3>K<g?a
about it	V@DUQEK
about march	C@YUEUP
about our	mJLDDM?
about ten	U<NIIMa
about the	&CJbJ5h
about to	0^FV;7P
about your	FoUTA;"
about ¤	CZ:ABJa
above	_XF&@ZC
above .	bDUJAKO
above the	aDB8<XU
abrazo	:RR;X;X
abrazo ⏎	;NQEaFN
abrechnung	RN8aC?B
abrechnungszeitraum	TA9XXI;
abril	;WOKTOP
abril .	QUVLKM<
abroad	:Y_V?T?
absagen	8>SUGI_
abschlag	V:F:dF5
abschlag beträgt	aDDDOL@
abschläge	^C>>XEA
abschläge ¤	TH?PYLH
abschnitt	DCC8:;i
absent	9<WCGWa
abteilung	]^?HEH:
abzug	kCJP4<A
abzug .	bNJLHLN
abzug bis	fJIB@GG
ac	[BM>FG^
acaba	?eL<T=/
acaba el	C]X==>4
acacia	6OVY5[H
academia	Y5<UYV6
academic	J3=W;Ac
academic year	L<>Y=DX
academy	aLDV=?E
acc	a=D:T>B
accept	N'Si^AC
accept .	PJWa;I>
accept it	J<EQD?a
accept this	7IG@RaT
accept your	<:@ZeH;
accept ¤	jGLB>BC
accept ⏎	HAKYWD>
accepté	_SD@AGS
acces	RgI=O7:
acces to	YUTBVI:
acceso	X]ND;H8
accolta	N<@aNG;
acconti	cBD=SJD
acconto	a?DOHE=
accord	BJGD9a_
accordé	VTB]=K@
account	L3D_g=K
account .	A_:_]'/
account :	K8NWTBR
account and	4@KObaM
account are	=YU^;AF
account as	Y8D]IJF
account balance	1@I"wDD
account before	aJYB9W:
account by	fF4v"."
account clos	F>JVbGA
account ending	K>VXRGI
account for	^KS1N<N
account goes	hAM?@L>
account holder	Q=MA;Hd
account in	IEHMX];
account is	I/:BtQ9
account number	RJF."Go
account of	D<K0^=^
account on	D7GXjN3
account statement	CDGE<Kh
account that	>aA_@H?
account to	n;G>7B=
account up	dCFRHL=
account within	IJKYSL?
account ¤	hGJR8D3
account ⏎	SCSI22j
accreditato	5@@k>JI
accredito	0=@m/=X
accru	]BHO9ES
acct	d2=>]<.
acct ⏎	aFIJND@
accu	CcLEBF?
accuson	BCPEdM>
accuson réception	BCPEdM>
accè	IT_DSC9
acequia	bFaG:ID
ach	;=dO<K^
achebe	QPRJV<I
achebe ⏎	U>J>XFW
acheté	>dQF>ED
acheté le	GcGIDFH
achetée	;a<J7a6
achieng	_<F=HXG
acht weken	9RMV[IQ
acht wochen	VUHLXL=
achter	TPHEHa<
achter de	GSQGB]>
achterberg	LgC?HQ2
achterberg ⏎	JaHNM@=
achterstand	O_?K=NJ
acknowledgement	=KK=ZK_
acompte	mBAY%55
acorn	T6AMS7X
acorn nursery	B>E;aC_
acqua	ZRF;OGR
acquedotto	J>DWLC_
acquitter	iGHG<LF
acquittée	#aG7u@B
acre	XhG<<G8
acros	Z:E@:[T
act .	U=IJ^NF
act for	A>KC>^^
acta	B6@=YEd
acta de	>?IEYL]
acte	TRCWAV<
action	A3F]_FY
action is	<GB@WI^
action need	;HLaZJ4
action ⏎	@FLQEMa
activa	=JVE^JS
active	AgFFSB3
activity	F>C=FP_
activo	;YPG]KG
actual	WCeV(CO
actual ¤	a?FJBMX
actual ⏎	Y>XKAJa
actuelle	B>aKAJX
acuerdo	T?TINKR
ad	SX=@NMR
ada	If=C3EP
ada lovelace	?h?G8KC
add	qF>82]4
add a	E?FU@aG
add ¤	e?A=K[6
addebitata	<AeKTMH
addebiteremo	ANaNJLC
addebiti	@PBEOIZ
addebito	:1^7q?3
addebito diretto	F;BBbHD
addebito in	FKVB^D>
added	e<TUB>G
added .	iJMJ=IJ
added to	cB[Q6F;
addition	HGMBIMb
additional	_CA8YAH
addres	+a4AK^^
addres .	<LEF]GT
addres :	K@GDPJa
adesso	Q@dLGN>
adeyemi	?MKPhIH
adeyemi ⏎	DOOCdLB
adhérent	LLKPZV9
adhésion	?Q^HSK>
adicional	a>WLSOB
adicional .	W>XNUOC
adjust	;-IWe>P
adjustment	D;NJcFM
adjustment ⏎	>JWJ[OU
admin	aA@LNEA
administración	a4P?aDA
administración :	@G?IfKP
administración de	_E]H<NB
administrador	_FTDLM?
administratie	^OKGQG:
administration	K8R<<Xe
administrator	PDP[:EE
admission	Y.>9LQa
admit	U]B<:7K
admitt	H6ID^CZ
adresse	OFZC]H<
adriatica	7HFXaGX
adult	Bg1]DJB
adult ⏎	<VHS@UP
advance	ZN_ZA16
advance .	?DhMGMC
advance on	EcFDXJ9
advice	/TJv08E
advice ⏎	&NNv-?N
advise	HbIB>GE
aeschlimann	YQUECN>
af	HcJ5b64
af .	WIP=TCP
af op	>o?<L>7
af te	_8SBSD=
afbetalingsplan	iG?MDNI
afdel	BOZTYJ;
affect	B28;>Cs
affect .	87D>BIm
affitto	cBOF7D9
afgegeven	9fHDJD8
afgelopen	9bNUBI<
afgeschreven	d3ID7IT
afgesloten	[C<@LDY
afgesproken	GfEI=K8
afloop	TUVN?MH
afraid	D]aU8I5
african	[MKT=MH
afschrijv	/Bf?_DL
afspraak	:WIHaFQ
after	aaJ81MI
after .	KQD8KQa
after april	I^Q>::Q
after days	B5abCIM
after december	YMHS<^/
after due	gJNA=NC
after easter	KVaITG:
after february	F^==BVR
after it	dSHFBNF
after january	UJE=1i.
after march	_a51PU;
after that	PgY>)BD
after this	YG[>JQD
after which	N_JDQK<
after year	9^LE:aM
after you	AJ_Z=I8
after your	VGNST=P
after ¤	cNNJIMF
after ⏎	L]?=UY*
afternoon	HTF6P8Y
afterward	KV2>9G]
afterward .	RD?C??e
afvalstoffenheff	SED9ZDB
ag	YI?QSEQ
ag ⏎	OO<QZMM
again	POJ;P-b
again .	M]]SL?6
again before	8bLB[JG
again by	9=?RRGd
again for	PQaF@J>
again from	;;H<9Si
again on	NUG=IFU
against	VRO@TJH
against the	4YVEFMa
age	B;G3DTq
agence	@KUPKUS
agence de	L@XYGX?
agencia	d@6a9H:
agency	MLBTP5T
agency .	iCJDQL5
agency ⏎	ETHWS9H
agenda	LJRW;TJ
agenda :	_UQLFL9
agent	KHKTNe.
agentur	?IRGNN^
agenzia	kLGF;D9
aggiornamento	FbIHFL<
agm	bCIJC8S
agm on	[O:NQ?M
ago	Di@EC<>
agosto	>YZHJFM
agosto .	M?hNKNA
agre	OR7e+%W
agre .	.JBSMAe
agre to	PaIN6>S
agree	hLAN4RA
agreement	8jT:J0T
agreement .	aIYGHM>
agreement come	9jQF>J8
agreement has	E>_C_OE
agreement is	DYW?bJ4
agreement no	@RKBBI]
agreement sign	8SEG>Eb
agreement ⏎	=gE,83W
agréer madame	:SMJTMZ
agua	Z:SQKAQ
ah y	MRYGGD<
ahead	QCW<NHX
ahead .	:KWNWGW
ahead of	Q2[BRFY
ahmed	BaEKEZ5
ahorro	U:L_ALD
ahí	JTQAXD:
ai genitori	_ANHRL;
aid	@a:<Y@O
aid at	IqKJIB-
aide	;FJeCTB
aids	DaIFOT:
ailleur	?aPLLJB
ainsi	N?TOJWI
air	RTD8MOR
aircon	[ZVH>J<
aire	E:PAVGX
airport	2LGVfIA
akela	c?>:S;K
aktenzeichen	9>EXY@S
al .	U@RVKPM
al :	]HKG7H[
al aprile	^^JI9E5
al banco	>[UGWJA
al betaald	aZ<U?LB
al cliente	NR[E<JP
al de	MQ=N7Z]
al dicembre	;EGTcAR
al día	TH:CNJ]
al febbraio	2QY8/^[
al gennaio	BR96F1j
al giorno	:eSDCJD
al giugno	MYOIQH2
al maggio	>7]G@J^
al marzo	HSS>ILN
al mes	6eTC>94
al mese	:T^B>X5
al numero	4AWGdH2
al per	]?IE8F^
al più	A:[WOKM
al ⏎	OaCZ.+X
alarm	;jM,G1D
alarm monitor	JWUHGK:
alarm ⏎	CNJB=@a
albacete	VQJW=[>
alcuna	:^@HTMa
alder	fTL>.<U
aldou	aJVR;AD
alert	>BGFVd<
alguien	Q4Oa5IY
alguna	B;[NHOX
all	)EEVaYY
all .	NE>NB1e
all at	NWKV[71
all day	9QJGD>c
all in	W?^IEIN
all member	J?H;UF^
all of	L/SWDC]
all paid	3XA_Q:C
all set	E9N=>If
all staff	8a>^>CJ
all your	FL;.cWA
alla	@k@K;8U
alla scadenza	6WNJbND
alle	DCQ9KPg
alle .	9aS?2=a
alle stesse	FCgOMO@
allegata	h;VG8LD
allegati	gEG<?KE
allegato	v;A;8BM
allegato .	bLDKHIL
allein	CbKKHK<
allen	_:_FLK2
aller	>Sa?=LO
allo	VF>:S@W
allora	>ZQLAMO
allotment	OV_IH:F
allotment plot	WE^EIJ9
allotment society	?]@GUIH
allotment ⏎	BWE[0DX
allow	G^<_?4I
allowance	FMMqF<%
allowance ⏎	JAJ[WE:
allée	GWH[IJ@
almacén	UDPMK>W
almenara	9[E?eE<
almendro	]>LG6Ia
almeno	K<oIJI>
almost	5o96^@2
aloi	TaBD8IT
along	OfPY.J+
along with	OYMa8I:
alor	YVXA<I9
alquiler	PGR;FFa
alquiler del	gSCFBK>
already	E<;UNRc
already paid	^WFV3DE
als	^JZK:O>
als de	Y;TZ<K?
als je	=QWJGIT
als tage	V@K^>NG
als u	CYhM;B+
also	tAVOL1,
also bis	]_V<;B0
also nicht	LP6]YNF
alta	AaZN)3U
alta ⏎	ZH=]<GD
altdorf	[LNRNG=
alten	5GSDBDb
alter	FUJ?VJR
altijd	^+_I;FU
alto	T>EA5Je
altogether	k:ZG9C=
altri	GQXMM;K
altri dodici	D9kMKL@
altri mesi	9[YF;B<
altrimenti	eNFCSC.
altrimenti il	_RBJTJ<
altro	.K^RUDE
altro .	:=JWYJY
altro anno	;3sJ>J9
alumna	OKOWQ=D
alumna :	WCE<WC:
alumno	l@O8MC6
alumno :	]CHBWH@
alway	HJaUB7V
alway .	Q/]SHAY
am	>Q>NJ@i
am :	FeFP*6D
am and	:@Q<>@l
am anger	OIDEDDa
am auf	HDGa?JE
am dienstag	>9RDDZZ
am in	?;VHJLb
am montag	PUWKGM>
am on	B_:7H[Q
am pleas	<VLQMGU
am pm	LIIf98D
am samstag	JK[I]H4
am tag	8cWEAF;
am to	A4AG9Nn
am um	^S6Q/DP
am und	aVKC<GB
am von	@5U6dSO
am ¤	QFL?aKC
am ⏎	K^4>PJP
amalgamat	X<C3a7O
ambulatorio	W7?=P?^
amend	<AaAEIY
amende	HDUAU]7
amende minorée	hGFIDD?
america ⏎	McNONM>
amica	TO@YNF<
amici	4YPD@XT
amis	X6RXM>;
amministratore	WAQ?ADa
amount	DCKqSBA
amount .	_LKS@NA
amount :	/SXYO:Y
amount by	lALR5E<
amount due	PCF^QB?
amount is	=EHTeJ8
amount payable	XaLOCI0
amount receiv	6HM;mK>
amount rs	TWKMPI;
amount will	AHKY_J9
amount you	FIO:cKK
amount ¤	D>BaV8R
amount ⏎	_6AY7OR
amparo	3a:YKAN
amrani	QRaO;HB
amt	aKOW*T2
amt für	PUA^7;8
amtsgericht	^?ENRCI
an .	PKSY[84
an :	ALMPP>[
an account	T^99;a<
an alle	RVM>::R
an au	D<HJbNH
an dem	M6aSNHX
an den	A1@O^Ja
an der	XZJIO=>
an die	YRC9X7T
an end	KXOKG9O
an engineer	APXGB?Y
an entry	L:NNNNd
an envelope	dLG]BF3
an hour	9;=R3^e
an ihrem	:h:V:G4
an initial	aFNFGMH
an invoice	P>EBNb:
an offence	@gOJDDG
an sie	7?Nj?E@
an uns	?YFM]J?
an ⏎	OGaHQJ?
anbei	aCO>KHI
ancora	]EGIa?'
ancora fino	E8FLeJ<
and	NT?AJZa
and .	S0TSK:Z
and addres	F=LEGGj
and after	@]VEFa5
and again	L9Q>_?K
and all	@DPZ^7@
and am	DFO?@Ed
and any	dI@HIGC
and april	a>@@1UW
and as	<[aMAM9
and back	M?I@RXT
and benefit	<DHIJHb
and bring	B]ND59Z
and by	P]IICU>
and can	Y9LDDNa
and come	^AG9S=S
and cost	GDaVR;K
and december	Q0OLN7e
and don't	W2MFXV4
and ends	9g1FWCT
and february	%;83Udf
and final	VRCOUA>
and for	8W8FRHa
and get	6?B-6sO
and go	Z@OB]J9
and has	d<T@=HP
and have	bU5H4RG
and i	aBP[6;H
and i'd	AZYZ<FF
and i'll	Q.KjMW3
and i'm	iJE>AE:
and if	X6ZB_<6
and includ	V^b27D.
and interest	f]P56E4
and is	e9nT%6M
and it	^@OMGHT
and it'll	BH[UE^9
and it's	PaTP9J3
and january	O,=P2Vf
and june	92cGeL6
and keep	KLXE?_<
and last	Id<G?KI
and let	?[RXKIO
and licence	MaHMJNF
and look	X<SHHXJ
and mail	IfGE=GF
and march	8.O'UTt
and may	Z;XCAaI
and mr	aUD159R
and mrs	@ZALWQK
and must	JTGZIZ4
and need	Z3Q7:?f
and never	hULE:I>
and no	NcJ3SF>
and not	VaQ683N
and noth	SC=Ta=K
and november	T7KRXDT
and on	N=>a.>_
and one	L@GSGVS
and only	H:S]Y@R
and open	L?JF=Eg
and other	E=VKKL^
and paid	9CLGhGL
and pay	YFP1,e@
and pm	@GUIIHa
and re	G=ZFATX
and renew	E3hN@KJ
and reopen	<@YEUXZ
and return	TR8==TY
and runs	6dVGQK6
and see	@PII[YB
and send	>a?6R9U
and shall	:O[YBJR
and should	2BJtN84
and so	YbHPN<'
and take	FYMbPP(
and tax	CGLDKJd
and tell	8N>VP>^
and that	PEV>X;U
and that's	>aCU^:%
and the	VX@JLHN
and then	RZW/R+I
and there	?@HK]A[
and there's	?<N@JRf
and this	]>FKVKL
and two	B_RCZH:
and we	SU[RBI?
and we'd	Uh>E<L8
and we'll	K:IC/vJ
and we're	;=V]?Ea
and will	";Ve^MX
and would	h<FQGJ<
and you	XV;GOV@
and you'd	P]P@@AM
and you'll	@U[<,Da
and you're	JW[a0:C
and your	If31aBD
and ¤	a<acB;5
and ⏎	gJD:I9I
ander	VGa9W<,
ander wordt	K?cIDL@
andere	SEK=aDJ
anderen	P2/>cXY
andernfall	WX[?=A/
androhung	fJ@JCNK
androhung der	eKDJGOL
anfahrt	aUGD?KY
angabe	M@ABJJa
angaben	LE:E]MX
angeben	gCFANK<
angebot	(C?00rR
angekommen	HEHW_D7
angekommen .	SL8ZRG?
angela	A@aJSNV
anger ⏎	T:JGPEZ
angler	CENC?>_
anil	SVI<UAJ
animal	YeF9(6I
animal servic	=gJHFEC
anja	SM>XWFK
anke	[Y@Y"7R
ankündigung	fGGK?NL
anlage	WWHU?ME
anlagebetrag	;dBA>UA
anlas	ODYHYM<
anmeldung	<5_=Z]O
ann	WNFA<B]
anne	aRI>9AU
anneli	cc.O>@?
anneli ⏎	QaBQS;@
anni .	<SMS[VK
anni e	IBbNKNJ
annika	LYH8>4a
annika ⏎	]VJU?DD
anniversary	T_NNIM;
anno	C<cEaGA
anno .	KBbDWG2
anno in	MI[Z8L>
anno ⏎	D@PFbBE
annual	CNS1MDe
annual assessment	nKMG@L<
annual fee	d/H6VX,
annual general	;NWDGK]
annual meet	G9@9KAj
annual multi	@aSKJJ;
annual pass	KeWE><;
annual premium	NGZC6KY
annual statement	8EI74Jq
annual travel	AK:KBXX
annuale	AZ_CID8
annuel	TUVFJE<
annuelle	AJaCTRI
annuelle :	H?aHFKW
annuity	3KLk@LO
annulation	<<BIQOa
annuler	E?:EM][
annullata	>A<BnGC
annullato	??<VjFA
annulé	;6^@hC7
annulée	?;>;fAP
annulée le	:LMEfMK
annulée ⏎	6JIDhID
annuo	7XbEQI?
annuo ¤	:>bKYLJ
année	S2ZM?HZ
année !	B<UC=Fc
année .	LR]MVJ3
année et	>OXKJLT
année ⏎	UB;VOIV
another	;ck4M5=
another insurer	9Z>K_J;
another month	?LhJ>I9
another one	?KTFbH:
another season	?[VLHJB
another six	K>cMKLD
another twelve	M:hLIL>
another year	PH_=I:N
another ¤	dNHIGG>
anouk	NaNJ@D:
anruf	>WaABX5
ans	MWCZ<SK
ans .	ELJaRW3
ans ⏎	JPVF=RT
anschlus	aWBFH[9
ansonsten	?>eCAa<
answer	ICMI3Re
answer within	TO[LHK>
ante	^QSR"IL
ante .	QFC;UAa
ante de	mNWO%F6
ante del	aKPU"MM
anteil	U7OC_A0
antelación .	VBDHPKa
anterior	VPQ=UO3
anterior .	Z@QDPJ>
anticipación	MPaH<I7
anticipación .	OWSJFJ@
anticipación a	?FgONOF
anticipo	YKfH5I@
antrag	8N?aE8^
antrag auf	8e9VZC1
antwoord	SABC@@^
anual	^Ic;>?=
anual ¤	BYZFRE9
anualidad	:IaNEMT
anulada	0><>uC4
anulado	?F<EhGG
anwesend	<<BF?Bi
any	7NB9UpN
any branch	oIEA<<6
any day	;<NcVD@
any more	<KE<_=_
any of	;RLYWXD
any other	E=;NJ__
any post	b^EB4GB
any time	EMM/OYX
anybody	Cq:R2;N
anyone	S9BM@gJ
anyone who	M3LR=aT
anyth	HD>PTC]
anyth .	,/FEZBm
anyth and	E7@a<N^
anyway	H[QH@OA
anzahlung	z14R'/+
ao	ABUb=JI
aoife	OO_RID;
août	KYOTR>2
apartment	>WXBNTJ
apartment ⏎	LL]E?FP
apellido	R_DD<EI
aperti	QRBM?_@
apk	7[:F7I]
apologi	4FK^SGZ
apotheke	BF=b:Y>
app	]OZHCJ=
app .	PNZ^6MB
appareil	?aOKBHU
appartement	dH65Z:8
appeal	<I:"iNY
appeal .	MSH@IXO
appear	T-C5VSa
appear on	^6Q<]B3
appel	eES@HH:
appel de	jJBA=I>
appli	E^U@T^3
appli .	UL83A_I
appli after	BfKFDJ?
appli for	aBK]?BQ
appli to	UMK@M^9
applianc	?KCT2WY
applianc ⏎	9GGC;[_
appliance	6h>>Z@9
applicable	WWMMML@
applicant	,;D[8Lq
applicant :	4?Fa1=h
application	GQ=M/Jg
application for	i?J3DFG
apply	FVOM7aJ
apply .	-8aXMcB
apply again	aGCA?HZ
apply for	TaTU/2<
apply from	P>CCM[Y
appoint	7<WIIEh
appoint my	:?KIIEj
appointment	81C3%S|
appointment .	D?KHFFd
appointment is	FGGIEHb
appointment on	A<LH:Jg
appointment ⏎	HCILHKa
approach	KaGLHKE
approv	7<CuDTE
approv .	@5CVDae
approv on	VRIW=HK
approv ¤	<?Ki:C:
approv ⏎	7KFjO99
approval	G]DPMX8
approvato	M@EEVJZ
appuntamento	HNOG<Ka
apr	KA9GJVa
apr .	6JHXNB]
apr jun	kAGBDH9
apr ¤	XIIYGD=
apr ⏎	Ua@4QMF
apre	<RbL?J=
apreciada	N?SY<LW
april	JLQQB5e
april .	2SaQL6U
april :	+CE7qGb
april ;	b;IEEXF
april and	>:R/kZG
april at	?;XKLMc
april en	OPQLYM:
april if	8FXIEN]
april in	96YDKaW
april to	8CBX:Uf
april und	>SaKJMF
april your	AH[T4ET
april ¤	Y3LTE:S
april ⏎	?OVP)9i
aprile	AZW<ASK
aprile .	?YUE2EP
aprile e	MJ_MEM?
aprile ⏎	FMOBT^:
aprobó	WC?EXIN
aprovechamo	E?]OXOM
aprovechamo para	E?]OXOM
aprè	]SRMJL6
aprè la	cJTM>LB
aprè le	7iKOPB2
apt	INT>TKW
apt ⏎	J@LCQM_
aquarium	TF@;PHW
aquarium .	RII<CIX
aquí	ZFU@4YJ
aquí .	_R=G=a<
arbeid	H[=C]?I
arbeit	QW;T;HY
arbeitsprei	<bN7P>R
arbeitsvertrag	@h<?CIH
arcade	?MM^K]@
arch	J@FIXL]
are	TYK?AGX
are .	K?VON>Y
are a	DQ@=M]R
are at	9]KIL[P
are chang	BF]?:E]
are clos	J]WV@G8
are due	Y0CT'3f
are entitl	7YKTCK[
are free	3XNB<B_
are giving	4QDGWJX
are going	=TGIJd;
are hereby	b8KH?JQ
are in	O0Na_E?
are includ	DQFAaU>
are kept	UUOD@<T
are no	6Y98a8T
are not	IJUOa5J
are now	^=aECEH
are on	U.a7RD]
are over	DcD>Y=>
are paid	VTF=TAJ
are payable	W;QR4=S
are ready	UOI6U;X
are requir	VQCZ9?P
are review	DGaOXO>
are send	99Rb>WH
are sorry	9SJQZHI
are still	BMTL^Y0
are the	=9Ya@E^
are to	LDYh7E8
are up	Sh>LCK9
are you	7UCH=b<
are your	XCX<LHT
are ¤	q=?4YK.
area	6DWT,aa
aren't	NaADX=G
arequipa de	;IYFWMO
arequipa ⏎	[SML2EJ
around	7HJDTIg
around .	XSQG>DQ
arrang	[Q?4=AX
arrange	Ga?AQBP
arrangement	OH>BaU2
arrear	g.C[X=#
arrear of	D@MOdIA
arrear ⏎	mLLABMB
arrendamiento	@]RJRM:
arrendatario	>XTMUN>
arrest	>=HGCcU
arriba	F[OG6UM
arriendo	IbTA7E1
arriv	7DKjP"R
arriv by	H@GQ4C_
arriv on	6Q7ZX6M
arriva	;NZaKBE
arrival	D2EY07n
arrivata	R8PUYI4
arrive by	R9Ca9?C
arrive à	>aOCBEM
arrivera	B[RYDM=
arriverà	A<FZZJZ
arrivé	9;HaaIU
arrêt	Q6]GDAX
arrêter	OJcU6B8
art .	ZP[FJJ7
article	_?TG@FR
artikel	H=US@^@
artículo	>SXLQLD
as	Z0EDh<]
as a	D;QQeIF
as agre	MW=WE>I
as alway	I)aaDCT
as at	B7E+0@r
as before	N&B7k:X
as ever	@=aMFFa
as it	S*Q[O:X
as long	BLV:X6^
as normal	?;DAKIi
as of	RAV6]W;
as on	A>LE]LT
as per	]MW5W=A
as request	J4?:oF8
as soon	RGWE;YO
as the	^MLX@Y1
as they	@ABBBCj
as usual	Q9AS?Ag
as we	QXTS,>P
as well	P4abAW9
as you	I79QgJR
as you've	KFAGbG>
as ⏎	jAI6,DU
asamblea	SCLG@K^
asbl	VGVX;M@
ascensor	a-J6V<W
asegurado	BQbGIF@
asegurado :	N@ZKTNH
aseguradora	Jd=OM@9
ash	bDJB9PW
ashdown	>ZGQQAU
ashgrove	_DGN;@U
ashworth	>gFM=]4
ashworth ⏎	BjFSCK=
aside	C4BSRUa
ask	]SQS@I<
ask for	qDPE'J;
ask the	RYDXBI;
ask us	D<QTT=Y
asked	F5J<m(]
asked .	QP@IYBH
asked for	H,<Eb6b
asked to	QQ^Ce@'
asked us	SS67RBV
asked you	9IN?kLB
asking	/?^;m9S
asking for	:J@Bj>O
asks	Qd[L27C
asks for	U]]E9C>
assembly	E@VJMVZ
assess	YWEI=EO
assessment	d'@ASG[
assessment :	S9KHTHd
assessment statement	ZMNK:KP
assessment year	>CLXNLY
assessment ⏎	b?GLIGG
assessor	C=J[BTa
assicurata	FR=AJKb
assicurazione	Z^ID5IB
assicurazioni	R^G8D@O
assicurazioni ⏎	>a@H@KY
assistant	IRCZ?GR
assistenza	CaUKCP4
association	T=PPUFJ
association ⏎	WDPNV9E
assunta	XFFP<HX
assur	7Z>WTFL
assur :	JDIZXK;
assuranc	NVKONW.
assuranc du	TMLHKX@
assurance	ELaKU=C
assureur	9aFKXIB
assuré	DaaDMG4
asunto	DSTKa@%
asunto :	BTULa?%
así	5QQ[g;'
así que	=Z=Pg?3
at	PMBA9Ti
at %	ca9HAL9
at .	O6K6*;s
at :	U8P3@9o
at a	]^[I+M:
at all	KH=A]NQ
at am	LG?53@m
at any	ZW44ERV
at december	;SV9=Be
at home	ICN:<Rc
at it	XKLZ>IG
at least	R9iFGOI
at maturity	RGXZ>H>
at midnight	;bCPF]8
at mine	1RWBCDe
at no	Q<U>;lA
at noon	SWP:MY?
at once	R<B_SB4
at our	NaOO,[6
at p	TEFI;XY
at pm	CCT-a>Z
at present	3c@=R?[
at reception	aTKF:V5
at sharp	M@IHJCa
at this	?3=F[aU
at work	BqIYE@)
at your	KK6[G8Z
at ¤	XDt1HI?
at ⏎	@2GAFCn
atelier	V[W90<K
atención a	J8ZMXOX
atención al	N_QU9H9
atla	K>LW]3A
atm	8EED@Ii
att	a9K;[?@
attach	cPJOH83
attach .	k?F6AB5
attend	L>7NDEg
attend .	=<H@ODc
attendiamo	eGKB9KI
attendiamo il	eGKB9KI
attendu	b@A@MCW
attention	:Ia@9dI
attest	IRF=]DE
attestation	,iDM2<Q
attestation d'assurance	:aLGBEO
attestato	Bk;DCH9
attiva	O_L?FW3
attiva dal	MZWHAD?
attivazione	K@?IRaK
attivo	X:_FIID
attorney	bJ@8FXE
attract	d9C3N;L
attract a	]IICWB=
au	MMJN@RZ
au .	[8LSBSS
au avril	WC<HWWO
au comptoir	i?UG:JA
au delà	ic:A6>3
au dos	ZPVH=GO
au décembre	TQ;Y=>R
au er	N9ZJAYR
au février	D:K4<fY
au guichet	^RXHGJ<
au janvier	eJUE?T=
au lieu	5TEQLaN
au mars	D6Y7[@X
au moin	SPaKDK@
au même	>;PFZJY
au plus	WOWR3ID
au titre	<VLFaIC
au trésor	aKJIJMJ
au ⏎	GWBND?[
aubin	cDEEFJT
auch	bHPCIAN
auch .	:F<Z<Ke
auch im	C;jD>J=
auction	RMNT:WD
auction on	O=H[9DV
aucun	LT?EaO6
aucune	;H@_]IP
aucune démarche	HB;aQBW
auf	JGIiG[2
auf .	<RR>^@P
auf antrag	L@ZGJNX
auf das	a:M](E6
auf dem	dMFNE7G
auf der	JZMEaL8
auf einen	;LNC[ZB
auf einmal	kFHF=OD
auf ihr	,V<r8BD
auf ihre	aVOP@D6
auf ihrem	:=?i>X@
auf sie	a8R@Ea:
auf unbestimmte	V@YMQMD
auf unserem	oG;A:IH
auf wunsch	@X@CHUZ
auf ¤	NPaF?J4
auf ⏎	L:@_KEL
aufenthaltserlaubni	>n;IGI8
aufhören	OSXH8GO
auftrag	a@F5NSQ
aug	AUK8B8^
auguri	9OUJVMY
august	=DG@V*s
august .	1=POZ6h
august :	WIN=]G;
august and	NO:VWCJ
august at	2Y]@aIT
august or	aAbJAK>
august ⏎	EA<<B:r
augustu	M:Y^9E<
augustu ¤	LCH]<FD
aula	>:B<LCe
aunt	1LV[2:]
auntie	VaI7L8C
auparavant votre	ICfOIMB
auprè	VIUMSL>
auprè de	UIUMTM>
aura	ODY@S7T
aura lieu	U;SCY:S
aurora	>>L<9a^
aus	>aIXPOG
aus .	9e<Z:=T
aus :	:DHi?ID
aus dem	O3f?SFF
aus den	VYNLBN@
aus der	PFT9X@O
aus und	BMYG]L<
ausgabe	:Zd;PE:
ausgeführt	eLNHBJN
ausgeglichen	YH:<aFE
ausgenommen	IaI@<O=
ausgestellt	6j<677M
ausgestellt ⏎	FcHHHD>
ausgleich	hEGBAJ:
aushang	I^8A@>U
auslagen	aKHHBKK
ausländerbehörde	>l=IHJ8
ausländerbehörde ⏎	BgBKIK=
australia	8NNU>YP
australia day	C;RFE[R
austritt	5KcCRCV
auswei	KTZ9.?S
auszahlung	"-1~"K(
auszahlung ⏎	<@FdBC?
auszug	KNNO:LZ
auszug aus	W^LK@M?
author	7BLc@Na
authoris	=aRCVFP
authority	Bg>VD@N
authority of	EAFWALa
auto	MHT1a7N
auto debit	;DMIjLD
auto loan	b@E7MEK
auto renew	NQOAW7I
auto renewal	<5eEa;0
auto ⏎	C[>9BF^
autohau	Lk6/L7<
automatic	6TO<ZNM
automatic renewal	?a;H6H[
automatically	C=oOO=C
automatically .	BR_:G@M
automatically for	?=fNIMG
automatically on	I=]E^G0
automatico	)5qZ]B.
automatico .	9V[L_L>
automatique	I3]AcG>
automatiquement	F?H[5Fa
automatisch	aMZ7.X5
automatische	?YF<aBO
automatische incasso	E5E>eCT
automática	5ClGIDG
automática .	@PYKDJS
automática por	@>iOJNH
automáticamente	YKNJWM?
automáticamente por	Y<QKWMA
automático	;:aCbH<
autopay	1O3'v*W
autopay schedul	/FLBr7=
autr	P=QFZTH
autre	fTKI;I5
autre avis	fCGKDM?
autumn	ENT[Q9I
aux	<ERCKKh
aux même	>9WGAKa
aux parent	LESK]I@
außer	96J@;Dn
av	dQ8Q;@T
av .	dT<A1FX
available	W_A3ZE0
avant	NFP@8[W
avant .	=^=DaAS
avant cette	TaJMDM>
avant l'échéance	T:dNILB
avant la	K:mK=J@
avant le	SCMD*Y]
avanti	QFfH1I6
ave	HXEH:Ba
avec la	QV8FU]<
avec le	^_CF7EJ
avec nos	4Y^JAJF
avec nous	>BZKaJ?
avec un	WSaJ?D7
avec une	>KZFXHT
avenue	ACJANQa
average	7USU5=a
avere	IR^BXJ>
avesse	ZE>M[OK
avez	OEWIaH?
avez jusqu'au	aEN?@AX
aviez	:CIXbJA
avis	d3O>-=g
avis aux	9P>GGEj
avis d'échéance	hMT;2F9
avis de	[:RQIJN
avisa	RSCW=LX
avisando	U;bMGMC
avisando con	U;bMGMC
aviso	Y'P7NLa
aviso a	BDCJEFc
aviso de	_@XDOED
avoid	PBa19e1
avoid a	K:>IWa=
avoir	=NHaT?7
avon	8N<SS?b
avon bien	7X<NTIT
avril	IOYR2GU
avril et	@TA[SRR
avril ⏎	]L_:,TL
avrà	UNQFSI@
avviene	;[QK_LD
avvisare	<PaLFKC
avvisi	IS:A<?e
avvisiamo	X@MHBLY
avviso	fMC4E>O
avviso del	aPOE;E?
avviso di	W@JFUJH
avviso ⏎	U@CJFI^
avíseno	33jDBCR
award	%S<xBGG
award you	3ALdZ@H
award ⏎	=CMcDML
away	OG>5JYa
away .	TX4OCEP
away from	OAH9]UR
away on	YbFD7>E
axs	cWMM?KI
ayuda	A:Na;@X
ayuntamiento	YZ>U<<C
ayuntamiento de	Y[>U<<@
az	RZ=JOBB
az .	LWCAZG=
az sint	[JGW=NI
azienda	c<D@8@X
azul	Q7aBLHU
aïssatou	SSOV=KD
año	HCfSDHD
año .	JNaYGE%
año más	JKbKDL9
año salvo	PABKQKa
año y	PWSL@MH
año ⏎	W9YCVIC
años	?ZMFLZM
años de	UQBJRX?
años ⏎	9WSDK]K
b	Na<;;>c
b :	NJG524d
b b	:_RB[V3
b c	UdBGBG7
b f	8JI?bIY
b is	ZPDZBG8
b v	9TSaKJS
b ¤	c;MW:@;
b ⏎	PX=EG:a
baby	IMDY*Da
baby is	QAB>?<a
bacheca	=YP@9?[
back	8H;cJO]
back !	FY:;[QB
back .	QaBMKK=
back :	=4?>a]W
back and	9QEKTSZ
back at	BXO_X<8
back by	[OTP,PF
back for	Ma5O9JP
back from	4aOAC[D
back in	SQGCR6W
back into	UVFW@C@
back of	W6FU<<e
back on	B;Sb?PX
back or	PQY?HIN
back the	C]6i479
back to	CT;~,*=
back with	QLFU><W
back ¤	h;EHO<5
backup	L?^ITAS
bacs	CCHe?LO
bad	<MLIM^S
badge	-jDKXI9
badge .	CjDB>Y2
bag	+ZGZW_3
baggage	9;GW?Sa
bagno	GSO94_P
bags	K=6Q'Se
bahnhofstrasse	CBRJaNE
bail	@gV7*;F
bail en	EZPMIL=
bailiff	ZWIE=Z=
bailleur	?hBECG;
baja	F5d8_BB
baja .	KMLF_B<
baja ⏎	YBTL5L^
bajo	A4NXaIL
bakery	OUIV:YB
bakfiet	OcGC?D=
bakker	XF=HO>Z
bakker ⏎	F<GTUG^
bal	TeAE3?A
balanc	fDK61RN
balanc payment	aOO:9KS
balance	LT@2a=V
balance .	3OFHe3U
balance :	3^C0x8)
balance at	Q[R>9A]
balance brought	MFL_PK=
balance by	cFLBMJ>
balance due	kEL68FT
balance forward	7AWCVBa
balance in	R=IELIa
balance is	b6CLXC.
balance nil	8FNFkN<
balance of	iOK>@Q-
balance on	AHF-R>g
balance owing	aNLKINA
balance ¤	T3CJKC^
balance ⏎	M8F)<Dp
balcony	Z@IH;aB
bald	JXNAXJ>
balie	Z[?>2CT
balie .	[YSCBI>
ball	_9LE7@a
ballarat	DHQ=K_R
ballot	?/D75?s
banca	C4FPTV[
bancaire	@^D[SD9
bancaria	J?L?_GA
bancario	gMML:ON
banco	aBOIMAL
banco el	XAZ=FJR
banco nos	^E7DaMH
bancomat	6BK?jFH
bancontact	@VVR[B9
band	WE<<UNN
bank	K>5fSON
bank .	MV:ZZ98
bank :	M[GSP>5
bank account	#1Ylh@-
bank by	E@Fn:O>
bank can	JGMb@JB
bank detail	S>AfIU,
bank holiday	@QUb:DH
bank ltd	>@NNXJ_
bank on	o-FAPA0
bank sent	m@A@:HC
bank terrace	aXJA<X8
bank transfer	U<B^HQ0
bank will	a<D84c7
bank ⏎	.aDKBa]
banksia	MAHI_A=
bankverbindung	DB<HdFC
banque	MQ?TVDL
baobab	]HDGS>7
bar	GTD=n?<
bar .	Q:JH<B^
bar erhalten	0?J8oF>
bar ⏎	JWWEX;F
barca	O]NE;D4
bari	N:XY?BS
bari ⏎	S=YZCEA
barn	XX=.Ea/
barn ⏎	N@LDYY>
barra	S>Pa>HB
barrier	H]GCY?K
barrière	D]UJGI>
bas	UZSLIB6
base	[>O]+HL
base ⏎	V;O]@F9
based	Y=X<@I^
basi	MIU@SVH
basic	7RLr"9K
basin	A^D@^JH
basisschool	a??;7Ca
basisschool de	a??;7Ca
basta	WXX:8Q.
basta una	OTQG=Y=
bastano	@SMH@ZM
bastien	La=LUG>
basura	c=AERH@
batch	W6BY=TY
bateau	NYQLRN?
batteri	Tb?G;?K
battery	SNP:8WO
bay	HSS7Y4U
bay ⏎	?I^FOHX
baz	a>K?PT8
be	RZ;XHFN
be a	N_CD:=P
be able	Xb=A8T>
be added	LDJbBKC
be at	C:Q[;9c
be auto	@NVJaL?
be back	P3=VU7a
be bill	RaY38AP
be cancell	xQ.0#DB
be carri	@XD?CCZ
be charg	>Qd%a6?
be claim	DTG<fL?
be clear	fFKB=HB
be clos	F:WEODe
be collect	M6QXZ:O
be credit	G0CdB=V
be debit	16J6xH8
be delet	8_??;a=
be deliver	7IDM3[_
be disconnect	I[P?^=5
be empty	5pDFAD3
be extend	AYbEHM:
be given	^XBM6O@
be grateful	o9F:AE=
be hand	^CFB4>]
be held	Z:S;CRV
be here	^AA>BEa
be in	U5R^HEN
be issu	K3R_RC=
be kept	RHM>ZBW
be levi	HCKEGKa
be lodg	r8@N:@6
be look	PhAJJJ6
be made	LI>cW>4
be mail	R*;^X=T
be no	2EYX=>d
be oblig	iCL>GFD
be off	4GO@<6o
be offer	Ld@DA@K
be on	<S6MLV[
be out	3TA546h
be paid	e+Aw"D0
be pick	A9XYHIa
be post	D;RdYA3
be put	cU:T'[,
be read	ZBU>RIQ
be receiv	aDGGAVA
be refund	7,XePBG
be releas	@7AbaDL
be renew	5Ka7a7P
be replac	<JYFCFa
be return	:RQaKGM
be seen	:HC^NRQ
be sent	[@N]D?@
be serv	Q@[EBEU
be settl	eAI>9Z>
be shut	>@LHEHe
be sold	UIVE=a=
be suspend	XFLB@]9
be switch	<W?@UDW
be taken	@GP"o@P
be test	K^LNNK@
be the	IVZD>JR
be there	27F^XAa
be used	%i64PHU
be with	Q"_bI,P
be your	Rf@AJC4
be ¤	@U@.VO^
be ⏎	EOQaIAB
bea	[8NWTA9
beach	]YL;15P
beachten	IaYJEH<
beacon	9MI=OAc
beagle	Hh?G2GG
beagle mix	NbOKDI<
bean	7QQ4)Tc
beantragen	QZV<26E
beantragen .	Tc-C:<Q
beantragen sie	DeBKGL<
bear	VHD6:^O
beat	B6X>fU6
beatriz	]dC>LE7
because	JY[bNG(
because of	@NGe,[E
because the	Z^BFQ=5
because you	56XVhAT
because your	Je?b0@1
beck	Q]EE[G<
becom	?_UP8V>
become	MQGK?WR
bed	NOG[9UI
bedankt	8+D8R>n
bedankt voor	96B<ZDd
bedarf	JcGI>MA
bedd	<aJB]V5
bedenktijd	UY>HGZC
bedrag	W-;aW9A
bedrag af	>:YI]KP
bedrag binnen	gNLM;NL
bedrag over	KKCa=HE
bedrag staat	8GDk;KA
bedrag uiterlijk	lGF>@KE
bedrag ¤	><AUg;9
bedrag ⏎	K>IXXEA
bedragen	JXWV<NG
bedroom	D<=ATX^
bee	H>ZGPD[
been	CX4GhRB
been a	6H>N[TR
been approv	_MBHK>G
been award	6ALnAF;
been cancell	8?[UaKA
been grant	?iJ[9K3
been in	a9CF_C5
been made	iBGCBDO
been offer	Q<LE>@e
been on	[ZRJEH;
been paid	aHARN>@
been receiv	b=[;8[/
been renew	PF5=UAd
been select	@HMBEg?
been taken	5BJ^YEW
been told	FNF?ZGU
been withdrawn	:AMXdI3
beenden	b:WK>J@
beendet	>E?>iF:
bees	NJLa?HN
before	cRI<<g;
before .	S#CNcLa
before and	>:ABba;
before april	C<91T<o
before dec	JJM[?UE
before december	Pb?;BPC
before departure	>CM=hEA
before february	Q+MJ>r7
before i	mRB?359
before it	CYZBUV*
before january	L@^N3^K
before june	HaUH=D<
before march	TVO>+]=
before midnight	@PK@Oc<
before or	RNA@ETQ
before september	?CeXBI7
before th	R>_JDKN
before that	9vI;R:#
before the	YGX59WJ
before then	]k".87O
before to	XAF=;SX
before we	P;S^LQ-
before you	f1OAT0Q
before your	<T^RaC.
before ⏎	aXA?2XB
beforehand	@]^8U3H
beforehand .	>Ha<bAR
befristet	>h8BAEN
began	B]K8Q:T
began on	:LPGA@b
begin	SI.PLLZ
begin .	X5>]YBA
begin :	OYG>:HS
begin february	g<YA=<@
begin march	WTIY=A>
begin on	7A3Q/be
beginn	TTF9D/]
beginn :	Z>=O:@a
beginn balance	9CJ?=Lj
beginn uhr	BaUJDF4
beginn ⏎	;cWAWF:
beginner	IV?PORK
beginnt	?WFKQWR
beginnt am	@^=BCYX
begint	dLLF<HH
begleichen	z=J4.@7
begleichen .	aJX@CKH
beglichen	7V7QfH4
beglichen .	<S=BcL;
begonnen	<9bELJW
begun	.KGZc?5
behalten	8aOS6ER
behalve	G<XJZKN
behandlung	X==:[FO
behind	dK:@BTJ
behind .	f8EAMI=
behind the	:>=OO^a
bei	aIIKKKH
bei .	SObJ5DJ
bei der	?JDbWCK
bei mir	Y^:J7HN
bei uns	WVHLU><
bei zahlung	dGIGAFI
bei zahlungsverzug	eJ?NGOM
beiliegendem	lG>IAMD
beim	T^L1CEQ
being	UVN[=9J
being a	a4ZEW@C
beitrag	aBV)W=I
beitrag für	aT?JPJ@
beitrag von	pBCE9GA
beitrag ¤	IUT;ZC?
beitragsnummer	cBI9UD9
beitragsnummer ⏎	cBI9UD9
beitragsrechnung	a>;>WG@
beitragsrechnung zur	aLFKKNJ
beitragsservice	cBI9UD9
beiträge	]JM9_I0
bekannt	IWAVXK@
bekannten	aNNLBNM
bekannten konto	aNNLBNM
bekommen	5OHj2;S
bel ons	N];RNW9
belastingdienst	aEKS8LF
belastingen	[FP?OEF
belastingen ⏎	]HH@LFH
belastingkantoor	P@C_5CA
belastingkantoor oost	LCH]<FD
beleg	H/D2_Kd
belege	aEBOOK<
believe	P_MWDH3
believe it's	EaKMMK;
belkacem	Cc;G?HS
bell	GZ@PF4[
bell fête	aWKNCN>
bell ⏎	HUG?XKQ
belle	;FTWYME
bellerive	Ed>FOG?
below	K<[CMaN
below .	VPS5Ba2
belt	EMXW@EN
ben	R3UaK<N
benali	aDMF7>a
benali ⏎	^VSAAI<
bene	H]XW8H1
beneficiario	RN;ETMa
beneficiary	<GHa@EZ
benefit	>I/jD,U
benefit statement	@ALKDLg
benefit was	_GMT9M9
benefit ¤	79Dn<?T
benefit ⏎	N;EZ0F^
benhaddou	JaBDDBH
bent	P/7K]W[
bent u	K:IAaF]
berechnen	kL819BR
berechnen .	_R?6?DU
berechnet	CEDV<Od
berechnet .	CEDV<Od
bereit	L<FMX[H
bergen	>A[F?M^
bergsig	gJ>:77O
bernasconi	_SM>LD4
bernasconi ⏎	SLQFVK;
bernd	HaaH?H?
beroep	fHLI<NF
berth	RMa2T5F
berth licence	SR^H:GE
bescheid	aAJdC:%
bescheid über	MDFd>F;
beschlossen	k>FM6?2
besluit	Ba<BYGM
beso	X6HAUCU
besoin	ZH^Q9AB
besoin de	X<^VBF:
besprochen	YFNV;GD
best	CQ@aI=V
best wish	6TEYGGa
beste	;XFQZCR
beste bewoner	;;??>a^
beste klant	N?ZFVK@
beste meneer	;c:N<?_
beste mevrouw	AZLTK=I
beste ouder	T<ZF;IV
beste wensen	:XWJFKO
besteht	KVUJSM<
besteld	;4Hk0:F
bestellen	G5T<Ge<
bestellt	I,Xp-92
bestellt ⏎	=AEf;A:
bestellung	;?>dAD_
besten	M;O?cF3
besten dank	GATDaG:
bestuur	T6a@CGO
bestätigen	;C46iCR
betaal	mJT:<?5
betaal je	KRZGRF<
betaald	YW3k--:
betaald .	aM5NACN
betaald op	LQ=aA@9
betaaldatum	S>?]L>;
betaalde	6UD][FC
betaalt	UX;-UB_
betaalt u	aR79AFf
betaaltermijn	lIJD=CI
betaalwijze	5FJHiIK
betaalwijze automatische	5HJJhIM
betal	VKSNU@*
betal :	NBJaCLD
betal uit	eJDMFNH
betal ⏎	cFJIFJF
betalen	h%A"aC:
betalen .	W:IC[EN
betalen :	UGB:YJC
betalen ?	fLHJAKL
betalen voor	8@H;mAF
betalen vóór	tAEB.AB
betalen ¤	^KL7NAD
beth	aRD9;8W
betrag	X<=>jC.
betrag bis	hDFM5H<
betrag eur	aAF>LGU
betrag wird	1>OPjG;
betrag zu	hJIG<KG
betrag ¤	0GC:p[D
betrag ⏎	[>CKLJS
betreff	?PO8c=G
betreff :	?PO8c=G
betreft	FBP?a@R
betreft :	A<R?a@U
betrieb	CFIW-2a
betriebskostenabrechnung	>>OaWI8
betrifft	F<UTaJ;
beträge	ND@N^LC
beträgt	^H?VXB%
beträgt ¤	JV@aQI?
better	N^RHF3J
between	38IR"Sy
between am	;AR<>Ak
between and	F"XRC8k
between february	5G:>=Pd
between january	<9J==Yb
between march	E?I[B[H
between november	;QYeAH=
beur	:FUbBIE
beurt	<@N@B>_
bev	M=L;O?a
bewaar	8TJQ^HY
bewohnerparkauswei	BiCGEC:
bewoner	>P37H^a
bewoner van	I89EWZa
bewoner ⏎	BZKE?DV
beyond	L|F/09'
beyond the	YgF=EI7
bezahlen	dAK/H[6
bezahlen .	iLLE=K@
bezahlt	RPHYK=?
bezahlt .	CWIW6Ia
bezahlt am	WUH5TG9
bezahlt mit	4DLcXHB
bezahlt ⏎	X^G94IV
bezirksschornsteinfeger	[GEF7Ha
bezorg	GOU^?D:
bezorgd .	aNKMENK
bezwaar	J>NMXIW
beëindigd	cH?CSJF
beëindigd .	]H@EXKF
bianca	DWU=UEM
biblioteca	>9,TE7r
biblioteca civica	L=ERJHa
bibliotheek	;VE@O5b
bibliothèque	HX>FBOW
bici	ZG:FUKT
bicycle	7LC^>DZ
bien	A@KTf7P
bien reçu	7Y;UWIH
bien vouloir	oC@I5JA
bientôt	DWS=RTA
bientôt ⏎	G7QIUVV
big	EY>JRWI
bij	YN<@?Lf
bij .	]VQ@=KM
bij de	^];:S:H
bij een	bUDKDNB
bij laattijdige	ZHVJ=NI
bij te	g<>>.WW
bij u	aTFE7HZ
bijdrage	_UON2=L
bijna	3^ZC@EF
bijna op	B]PJIJ?
bike	5^.HdLL
bilbao	DSR=aAA
bill	Q@IE^EL
bill :	Gb<SQ=O
bill date	o=<&FDG
bill for	gBD<PR/
bill is	O9C/XDa
bill no	E=H;jKI
bill number	kHKE6LI
bill of	52AZ]UR
bill period	hJN<2NN
bill to	Q/Q*VLW
bill you	6^Z=UB<
bill ¤	O;YK@G^
bill ⏎	<0Og-9o
billet	UIAUL<U
bin	CE:@a9a
bin .	:YBZ^M?
binnen	aHKPKNA
binnen dagen	[NOJJS8
binnen de	V>RIYLD
binnen drie	F:bXQIC
binnen een	VMKK@MW
binnen eine	bIRBAHF
binnen tagen	]PMBLT7
binnen twee	EWUWBL>
binnen weken	[IHX@LG
binnen zes	D>XC[LU
binnen zijn	W>QMGZD
binnen zwei	[DUTCD;
bins	^7H9L9[
biology	ACOIILd
birchmount	UBH;]GQ
bird	9,QO?nJ
birth	BUI?8Jc
birth :	>SLEDIa
birth certificate	a;LHAJa
birthday	QaQ01MM
bis	ITX@3aQ
bis .	GNNH5Qa
bis :	2lJXE48
bis beantragen	PRaB@<3
bis bei	[6T>TG:
bis dahin	hP@>TF*
bis einschließlich	KRcW:D8
bis ende	gFM>OB@
bis freitag	e1[JABC
bis längsten	jLBCCMH
bis uhr	<GM7LUa
bis und	KQaMEM9
bis zeit	^BA?7H_
bis zu	7:H?Al;
bis zum	S>aA8[O
bis ⏎	,hS5POV
biscuit	E]K,WGL
biscuit .	G:JJDY^
biscuit beagle	QbMJAJ:
biscuit's	KCODe@:
bise	aHV=7?O
bise ⏎	[<RB?FV
bisher	M3LZKET
bisogno	WWQI6K=
bist	7aVEaH7
bit	DXPUS6L
bit of	?]Q[LJ8
bite	o?H@3C;
bits	UYTFGP4
bitte	PT?/@Gm
bitte an	?bMT@M<
bitte bis	kLK"=7Q
bitte den	;gIH>MI
bitte die	N>aGDLV
bitte geben	XFHJ?MZ
bitte nicht	8>L;sH9
bitte schriftlich	E8^TILP
bitte sorgen	ZCBA>Ja
bitte vorher	aXJGFM?
bitte zahlen	PBD.0a]
bitte überweisen	q8</S@/
bitten	a3?(U>Y
bitten sie	nBF6;I=
bitten um	N8C8SB^
bizum	f19XM?:
bj	GbA;R7:
black	NGL>E7d
blad	ZPIH?I[
blanca	@7BdM@Q
blanket	?QMU_G;
blatt	<aG?9Ha
blazer	TCIU9aB
bleiben	3TGQG6d
bleibt	T%gOC?Y
bleibt bis	KAVA=G^
bleibt die	G;OCZHV
bles	J2F0ba5
bles you	M5J7Z_?
bless	8EE>ReQ
blick	=QPM]MG
blijft	N/a6JR[
blijft betal	fJCMENH
blijft het	^?ZMGGE
blijven	8iF8P8O
blk	EK^A]C=
bloccato	LB[JRV@
block	aGJ5XRI
blood	:KA7/7r
blood pressure	UQLI;KV
blood test	C<JHJLf
bloqué	A:aNLMZ
blowout	>BF@Bf@
blue	PQJRB?R
blue badge	8R@<VCa
bluff	?UJE?aP
board	GE8MLWZ
board of	QSO3,5Z
board ⏎	8DAX7Db
boat	^U67ZV,
bocciofila	Te8F8EI
bodega	?UVC=a9
body	]CF9ZUA
body corporate	cBI?WC6
boek	HA<<SEd
boer	?QFX?WU
boete	Ub<;U>2
bogotá	VQLW8EV
bogotá d	;RNY?LY
boiler	?cF2N=V
boiler service	DkG;XJ*
boiler ⏎	[DGI9ST
bois	SA:VRW:
boleta	UJH@WA9
bolletta	Z3AEY@>
bolletta n	T?>@]FD
bollettino	s+Q@?BM
bollettino allegato	t>>F6DE
bollino	GZQ@QAF
bollo	eZVD0F9
bollo ¤	nIJH4HK
bologna	7XREAG]
bon	8OHPUaG
bon de	FUBa/V8
bon ⏎	?<B1jM<
bond	ASDd;OH
bond matur	8XaYCF9
bonificación	XTTG:JG
bonifico	a2DZE7M
bonifico entro	]JCX6HJ
bonjour	?aE]B3T
bonjour inès	JQC[SD@
bonjour m	O^>V;BR
bonjour madame	JZ:W:CT
bonjour mme	O>GQ;U]
bonjour monsieur	8SaT0A_
bonjour ⏎	;PNEYAX
bonne	K<QQ0Ne
bonne année	X<PN7>]
bono	:f5P><B
bonu	G0ChMT[
book	CK*6[_X
book .	aJ<;:;g
book :	aAJBDDL
book a	7RIEBh?
book before	58?D?jR
book by	(W?5=x*
book for	YM>TK&T
book on	j[>M297
book the	UR=I9aG
book with	A6UE?Pb
book ⏎	DNAFT2_
booking	Jb@D?[8
bookkeep	aTH<MJB
booster	P1X7FU]
boot	OUCN>XK
booth	aMRECS;
born	@9>^5Oi
born may	7?GET]X
born on	@9OIENk
born ⏎	JIE[9F[
borough	?RDRa<O
borough of	BZHB_@M
borrow	JO52eOJ
borrower	T3B6Q>^
borrower :	O:E>]FO
boréal	W[PF<KI
bos	6RJDgF=
bote	:RYD>JT
both	cH=Q"AV
both keys	>fEJKM@
bottl	43[QX]I
bottle	8@AY>ZY
bottom	?gZBR=-
bouge	XYBG@ES
bought	?~0".8K
boulangerie	8CRNQ[W
bounce	iT>B1@J
bourg	YDUM?LS
bout	>CRYSFS
bout de	J:TJWIV
bovengenoemde	AWGMaNF
bowl	F[E2QEQ
bowl club	TW?>O4M
box	6T]GG_I
box .	Pe<5R92
box :	VGS2c@9
box is	4PZ?cD4
box office	VFXT>[?
box ⏎	UB_7PTH
boxe	.NHA[RV
boxe ⏎	GE=B^QP
boxing	]=HG<[;
boy	]<HBY@K
boîte	XSa=2?I
boîte à	P[TC;HB
bp	B3SEQGd
bpay	[@J=WGC
brake	=SL8VC^
brake pads	BCN:aFZ
bram	cQ7?U?7
bramble	UY>B7?U
branch .	R@XGTWG
branch ⏎	UBBLa1G
brand	J<_Z7EV
brandl	cU8;<GX
brandt	eSCE1/a
brandt annika	PVKH@KV
brandt rawcliffe	UWVM39P
brandt ⏎	_]<JC:D
bras	?CKDBFf
brauchen	6AbTSQM
brauchen nicht	9NTO]KH
brauchen sie	;<]T>Ia
brauchen wir	RKZE;KQ
braucht	TeDKDL5
bravo	LYK]3CN
breach	MF;YGLZ
break	QDaIWN:
break the	B4iLMM<
breakdown	>fLVMD.
breakdown cover	HaDHZH8
breakfast	SM3KS4Z
breda	^B]FAJ<
bremen	DAH[9;_
bremsbeläge	QGLEYI?
brenda	XFYX@J@
brendan	aAI?RIG
brendan's	HEK@WIY
brest	VeHI3K:
brest le	ZdDI4L:
brian	S[PMQJ7
bridge	S:>:T@a
bridge street	a:GHCSN
bridge ⏎	X>IAZ@S
bridget	HWGTO=N
brief	AQPFaCM
brief .	A8PIUK]
brief of	AAfNMNL
brief van	I?aLUMF
briefje	C=ZF=F^
briefkasten	?QRXGFJ
bright	N>HLKCd
brightwater	FaGD<GX
brightwell	aZ[9:MG
brigid's	9]HCACZ
bring	V@8LKC[
bring a	J=GYED]
bring glov	>TTLFUP
bring it	OIJXM9R
bring the	gANK+TL
bring this	G@B=-hU
bring your	^V84JOJ
bring ¤	I?KBBCc
bringen	V[<DTLJ
bristol	>RGBN[Y
broadband	@Pd9WIE
broadband ⏎	?WY?S;S
broken	J5N^<^L
broker	^V52BSH
broker ⏎	PaB@QB9
bronwen	=BKaEFa
brother	e+</XES
brought	K?MKBWa
brought forward	S<CYEBV
brown	UaQ<6@M
brown bin	]WS<9@K
bruno	DZC@WAK
brut	1RSk:H:
bruto	-GDs5A0
brutto	Q44hJ63
bs	K]L@?FU
btw	YCWDS67
btw %	b=H;O5@
buche	X1QYL>J
buche cm	R<CZ:@N
buchen	L&Y*j2C
buchen wir	A,a9d@O
buchung	^<B95Da
budget	L=BKbFL
buena	ZC[U<J<
buena tard	W?UWAL@
build	7gIJJ.Q
build society	3^JST3O
builder	8FAC@@k
building	=XTXUF4
buiten	KGL>HUa
bukit	<PFG]Ga
bulletin	IG:dG?V
bulletin de	CCRi=H9
bundle	8DUE^A]
buon	Q4EV_EM
buon anno	Q8FXWHS
buona lettura	@MOFFK[
buongiorno	SNN?RDP
buongiorno sig	S;aFUJA
buono	/mY@9<J
bureau	FL=Qa3T
buren	R43a=C_
burgo	<LRIWHV
burial	mW8+O;0
burn	CK@;W]M
burofax	P>^L@MV
burofax con	[@^MEOC
bursar	_DaPDA8
bursar's	GLGU_F3
bursar's office	GLGU_F3
bursary	/POsT?0
bursary of	9XHdCI>
burst	6<@a?De
bus	YVO(@?Z
bus .	IMZC<FR
buse	E36773v
busines	XJ^a'VE
busines days	h5^GEM:
busines on	Z8EVAIL
busta	[>>a7F;
busy	JjBC>E:
but	qW;@(:W
but i	gVDE9HV
but not	_SEI<KN
but only	>ZELH@R
but the	hRG74>I
but you	][BB-CV
but your	K_JAYI=
button	gCD?:>S
buy	;W6K3s/
buy now	U>GBA_=
buy the	UYTLDQ8
buyer	-:BBUbZ
buying	>hN==U8
bv	ZY@W?W0
bv ⏎	[d@S7F=
by	a<Ma<PO
by .	k64a*;O
by :	]ZKEK8;
by a	9EdVMNL
by am	8:F;P^^
by and	Q4QUTS@
by apr	MAMD>Ic
by april	ia9J"FH
by august	I+^cN=J
by bank	M@F]LU8
by card	?,?Ch2[
by check	ULMAUK=
by cheque	Qa;X-CM
by close	aOCR<@5
by dec	e(@e/'E
by december	>=6h1T_
by direct	"^R9{=C
by email	L;V]XL;
by feb	_HHO@[0
by february	f"PI"bk
by fri	e6T;68V
by friday	_5JB9E]
by giving	L^LIFJ7
by instalment	bLNBOMG
by itself	MDL9Y;^
by jan	j;ESAQ9
by january	g"ZIBWI
by july	@^;^6?N
by june	OJV]+6T
by law	<V=:?Cd
by mail	QcEHGK<
by mar	PMWE9HW
by march	UIaE"SU
by may	bdAF#G>
by midnight	_?NCDb;
by monday	fTVBG@5
by noon	>LC9>aX
by notice	I;dOOMF
by nov	C>CY;ZS
by november	NeQ:/3P
by october	RBHU;?X
by or	rKF>.>=
by paying	o;FD>C>
by phone	aBTJ69U
by please	jILI=D>
by pm	SKO6W=T
by post	UJS;::X
by sat	mDFDF==
by september	@ZLYGAJ
by st	@;FA^Bb
by sunday	aEL?BNL
by th	bBNQ1QG
by that	VVW:4CQ
by the	a7OFG<^
by then	llP%"8+
by thursday	a7_B<EI
by to	hGLD;A=
by transfer	ADHY:W]
by tuesday	H>^TGIL
by upi	FBIEbH>
by us	;[SOVDL
by visa	;?L?iE9
by wednesday	b=SCH@J
by you	k]D%E6F
by your	C9ITm?@
by ¤	TMUc;D0
by ⏎	a:9VX>4
bât	O@WJKNX
bât .	O@WJKNX
bénéficiaire	=CDd>]=
büro	dST<:BC
c	ISBHM<d
c .	M]NEC?S
c a	F=YM?[X
c c	NKEIaID
c goes	RII<CIX
c o	[=UDOJO
c reihe	@P;D[LQ
c ⏎	BWGY<._
c'est	VSK4OHR
c'est le	[[?BRHB
c'est ¤	TUICVI@
c'è	BKS=VBW
ca	.O3^WSR
ca .	9L@AA]]
ca ⏎	NbFEBDB
cabane	IAOE=aI
cabin	V@L>;VW
cabinet	b5HDKBU
cable	CYH9_AI
cachet	B]XLJI@
cactu	aDP]6F8
cad	]QVI<E@
cada	HDFa?Aa
cada año	GF@NINd
cadeau	8oI/KO+
caduca	=q-82V:
caduca :	?dDEAF@
caduca el	Gl6<8['
caducidad	9nAB8E:
caffè	R/J?aSV
café	4KWV8YL
caisse	<OKeHIH
caisse d'allocation	M@DW;BZ
caisse de	7BHn;D<
caja	=SOdM?=
caja de	U6DaRL:
cake	I?PKM7b
cake .	c=E>XP6
cake ⏎	HPEYC6Z
caldaia	F]O=HKI
calder	9PF@F[b
caldera	4G^X[C<
calendar	NFVL<5c
calendar month	]RT?FL9
calendar year	[JPS?KK
calendario	a3PT<HN
calendrier	@FCXaTG
call	JX<84ba
call .	>GCeO<Q
call for	[P?BTAL
call in	d@V=?V<
call me	<hB>?]6
call on	[BO3<Cb
call or	LX[IJM<
call out	pAHAF52
call the	A>Z8d?O
call to	MIIQY=T
call us	RU94"4m
calle	=H=TCNk
calle olmo	:T?XJAd
calloway	NdD68@R
calloway county	CcF?EGS
callum	OIM)Q5f
callum ⏎	WUJ7@?^
calma	AYaJAN>
calor	9WODU>Z
cambia	LPEaOAK
cambia .	;?YVUJQ
cambiato	?7dYVM;
cambio	IAN1e;J
cambio de	YJH9WAD
came	PO>ha""
came back	a7?[:<6
came in	H6I.v>7
came on	@V^TGIA
came to	dJIN>?K
came up	9UKcCBB
camera	U/A3JZ_
cami	P5Fa[8>
camp	fKN1EEP
camper	ZHPH@MW
campo	k@MFDF8
can	LUKH?OW
can apply	ZgFHFI;
can ask	WSGJZH5
can be	<a7PAaE
can change	>16ESCk
can come	H:>YGB^
can do	Da;C;]F
can get	4IJ7Y@c
can give	L>ZA@RZ
can go	BW/aWXD
can have	LA9]BPY
can i	a<ZHBDB
can keep	]F>=d@3
can leave	B@qGUA+
can only	RV???RO
can pay	a=G:88_
can see	?[MEPHS
can still	=TaA/VI
can stop	O@]<aW/
can take	H?IV3<e
can you	YNBB(MZ
can't	R~7@"DL
can't be	KvGO%14
can't carry	V_BGCE;
can't come	MBGCEFd
can't do	Z]CA?EM
can't make	N99ZB;Z
can't pay	MJ[P@JT
can't renew	:W=IFF[
can't take	32eDH[V
canada	FP@[6ZK
canada ⏎	ZWJ@DHL
canal	>_-9_UC
canal road	Fg6BYE4
cancel	I.q9;8^
cancel .	W)a>N;Z
cancel before	IPjC367
cancel by	0)tB4<T
cancel it	>BaL>JP
cancel the	pQ:D>D:
cancel with	F67NGMm
cancel your	V(Q@QFX
cancela	H=fJDK?
cancelación	h:>B3>a
cancelada	SC=J^NI
cancelar	_2N>9FY
cancelaremo	vA-<8A9
cancele	D=WII@V
cancele ante	E?gJK@8
cancell	G:DUt-?
cancell .	m('3_;P
cancell and	a9HAaJ<
cancell by	BDa<^D5
cancell on	H:F^[FF
cancell your	L0SAhG5
cancell ⏎	,IL^kG>
cancellation	T7aCV'S
cancellation for	aRDG<NA
cancellation until	=>:=F1k
cancellation ⏎	QIDDcJ8
candidate	aOEDE>P
cane	TU[C:H?
cannot	Kj4I%XC
cannot be	9_@F>QU
canone	PbVH:?F
canone annuo	;@bLZMI
canone di	HSEE?L^
canone ¤	PaA>=B>
cantidad	O?93iHG
cantidad en	TKFN@NZ
cantiere	;a:E@Fb
cantine	Z9>-X>K
cap	aR<LG?T
caparra	Y6VW596
cape	QAMNUa=
captain	SDXB[:H
capucine	O@bMILJ
car	TLE;[RF
car .	>;U[ZL@
car insurance	m+1C=O[
car park	MHM9bL@
cara	RIBU^?I
caravan	=jSB2D?
card :	^bF@BC1
card and	NRSU%OW
card as	L0;DPIl
card at	F]MFYB=
card by	X#4h"]F
card detail	4^L:7g5
card ending	S[M=Z+9
card expir	EJ[L@FW
card for	PbN:W9+
card in	8Z?CUDQ
card is	WH;YI9O
card no	ZbCS5>9
card number	XXCB5aA
card on	RJhPD,I
card or	WV?AKUB
card payment	<9DApF?
card statement	[MN>QK<
card that	OYXEXF:
card to	eCJF<IN
card was	Ua>a<><
card will	[?X/V6V
card you	+FNuE@C
card ¤	CVAOU*]
card ⏎	KoB"5BT
care home	CMLS=J^
care of	k7E(RC-
care plan	<VLAa>G
care ⏎	:XIDUKX
carer	aY=a198
caretaker	b=G@=IT
carga	FBX@ZEU
cargará	NEU?[E9
cargará en	O6W?[E:
cargo	QEW1Z=J
cargo .	XX8LXLD
cargo a	3PaLTJ?
cargo del	TTV>MHB
cari	P;HFRKa
carico	K.G0f=J
carico .	hBG?HK@
carico del	>?PDeCD
cariño	aQM@CIA
carlo	f=Z@5J@
carmen	>n6KQA3
carnaval	BOLA<>c
carnet	Ba@D?DP
carnevale	K0W>H@c
carné	GbX?;B5
carné de	;gGABG:
caro	;D_VOCL
carol	6/RW%9u
carpet	D7OTFgE
carri	CGS6P2d
carri on	OCVFN7[
carri over	<ECBDFh
carrowbeg	8LA<IYa
carry	LaU0FMG
carry on	QbR<@@?
carry over	GVaMJK:
cars	O9DE>Ri
cart	N8I<>=d
carta	,Dha[2F
carta .	PPH@?I_
carta certificada	S;[LBNU
carta che	I6bGYIC
carta d'identità	JQ6>^FM
carte	6y::=L@
carte .	Q<^IFIV
carte bancaire	=_D[TD9
carte de	>a/AQNJ
carte le	@;aBaH=
carte ou	iGBJ;LH
cartolina	RXT<MI>
carton	848[8Ke
carver	cYOJ=MA
cas	?UUOT@Q
cas de	GYYHTF=
casa	BP?RaJQ
casa .	KMWW<GJ
casa de	aXDF@LN
casa ⏎	QFRB]G?
cascade	Z=M>PJ]
case	.EMNMba
case is	P;U@Ma9
case no	=@MKGMg
case ⏎	<TCOWXM
casella	T_HG6U:
casella pec	C_FJ<X?
cash	G88@uRD
cash .	_U>JQL>
cash card	ZFIJ=^D
cash in	PRC7c8.
cash or	e3A2,[J
cash to	ZDFX5V@
cash ¤	.CJ:n@T
cash ⏎	=FMEbJM
casi	MBaMEMK
caso contrario	cYEGBK@
caso di	[MSFFR>
cassa	NU=OW:L
cassa malati	UDCRVK?
cassetta	LW]?OB8
casta	;U[aACD
castellano	8^BY2BZ
castellano ⏎	;MF^5Ga
castle	GT?1/5j
castle street	OBJH@Ja
casualty	GeBLRN5
casualty company	>fEMSO;
cat	ZWQB>DM
catalogue	[TB?TU;
cataract	X;JGFJ[
category	HkHAFF3
cats	Aa@CSBR
caus	;;D]aJD
cave	FBDZ@YJ
cb	K@E@g@9
ce	IXLQHZ>
ce document	U?OOIKa
ce délai	NOS?0XX
ce jour	JZG;a;L
ce lo	.]VB5DF
ce montant	WFHXNH=
ce que	K@DZTXG
ce qui	?^QYBGB
ce ⏎	aYL@9FF
ceas	Hn6V8D-
cease	EoE@CB1
cease to	6rG@DB2
ceci	DM_HSH=
cedar	cJMT0DN
cedolino	5<Dm>B:
ceip	B<B<>Dh
cell	=MYIZKL
cellar	Q0[<6ZY
cello	GZaH,4J
celui	@S[_BL>
cent	<_]HOC;
cent .	9Vc>[7/
central	RVG5X:R
centrale	BeK:2DS
centre	MZJG<PU
centre .	:eKGIGJ
centre ⏎	IgTMSJ0
centro	4V;NP5_
centro de	=X>E>Ha
cerrada	Y<=IBDa
cerrado	EJJGEDa
cerro	?P^GAMS
cert	S]B<:=S
certain	D?bMJMI
certifi	_VF;7;N
certifi copy	L:NNNNd
certifi that	@cHKCEF
certificada	Q8ZJBN[
certificado	4R]ZJAO
certificado de	3^FaNAA
certificat	Pg;7-MI
certificat de	AWEJ?FZ
certificat médical	Pf?EHL=
certificate	'aD?BFl
certificate .	K6HEVJh
certificate holder	JWKOYN?
certificate is	=YAI>CX
certificate no	@aKI;JS
certificate number	L5IGeEV
certificate of	+VD,*Gp
certificate ⏎	9W:9ZBY
certification	d:IB?MS
certificato	Tg>CMD2
certificato di	:jCFBG<
certificato medico	aR:JTK=
certify	;@H@=An
certify that	=/HD?Cx
cessa	Kk9MBME
cet	W>bODNI
cette	kRNCJ=2
cette date	MaVCJC:
cette somme	l==DE@H
ceux	W<fD?I3
ceux qui	S=gDBI5
cfa	_EEKTK9
ch	cW=D?HE
chair	oE<3/5a
chairman	eJB:L>>
chambre	MR<[UEB
champ	P@TIEB]
chance	UI]@FZ/
chang	H&PGP?r
chang .	RMCU%_N
chang on	c7PFBCV
chang our	9-bA;9g
chang to	G1V889n
chang we	=CYEaJQ
chang ⏎	7NL=U?]
change	,<?Dg,s
change .	X=HNT<S
change the	7W79S<d
change your	GMTPM<W
change ⏎	VNF9a?B
changement	K=MJNG_
changer	WNQJTK@
channel	^D=;[6Q
chapel	H@J?TBa
chaque	H;RCUaO
chara	QhEU;B-
chara ⏎	SbFY=D2
charg	S:]A_1H
charg .	Y=R@aAM
charg :	J9J7]HW
charg courant	cNLHFKH
charg for	?ZL<aEJ
charg on	SE^9WCN
charg rs	SEI]:GC
charg to	7AO+v9<
charg ¤	HTYR@5^
charg ⏎	Q4==^GV
charge	l8S.MER
charge .	L0ZM:Oh
charge :	^0K9PFW
charge for	R3Y?LDa
charge is	]7F9TEQ
charge notice	a=DFODL
charge of	lOC65]6
charge up	6@?JXV_
charge you	@f8KYK4
charge your	>@X;jD7
charge ¤	j4Q4IMF
charge ⏎	]7AZA7N
charity	0OKFQ;f
chassi	HcOMHN?
chassi no	HaOMIOC
chat	dUO8([5
chaud	?=cKWJ=
chaudière	I7K?T@^
chauffe	a=[EFJE
che ci	J>VVVIB
che la	<ONSQJ[
che le	7bSW;KP
che non	W<[KAM;
che termina	>[RUEK@
che è	ZW;G?KT
check	U59jO-X
check .	XXF9YP5
check at	cDK8GLR
check by	q?G=8A4
check for	KAIiA>3
check in	W0C,]BU
check on	UFA[U?-
check or	vKJ;6<2
check out	P2IM^?R
check payable	hNNE<NE
check that	=DWaWLP
check to	m^=77A3
check up	I4@77]e
check will	2CLp9J7
check your	AQTa6BL
check ¤	>INZaL<
check ⏎	;FA3S@i
cheer	D;[O_MH
cheer ⏎	aF^?;FC
cheese	7<B>DgP
chemical	_]aF@A0
chemin	TUMIXJ7
chemin des	N]HKSL>
chemistry	Y<JQOFS
chequ	cE9NV9?
chequ to	eDEZ;B1
cheque	b@+u6>"
cheque .	VZ?;;AQ
cheque by	aCJU>CC
cheque for	:7Ep><5
cheque or	iDM@<HE
cher	aGG1aGH
cher client	aQLLGK?
cher monsieur	VLJA_Q6
cher parent	VF89cB<
chez	AVER"]W
chez nous	SbDJ@JA
chez vous	I;ZR;YM
chf	m5QKN:=
chf .	MQ[H5JQ
chf ⏎	t.9PR@"
chi	bTRK;Q9
chi non	YJO@NGM
chi vuole	<FgK@K;
chiamate	_PRD?HH
chiami	J;NYYH;
chiavi	3eFBaC6
chicken	;N>B?@g
chiede	[8PU5IT
chiedere	YY=a4E9
chien	PJQF>UU
chiesto	4:FZeID
child	a&UM6+a
child .	T?GCWEU
child :	K?JIFHa
child benefit	SEIY5IT
child's	LIG^U=I
childcare	DbEIbC8
childcare account	EdGCVH>
children	CO7@4Af
chimney	Jg?4<_3
chiude	A^ZI@I=
chiusa	DK6B7Pl
chiuso	E2DOUVa
chiuso il	E<?PH]W
chiusura	KJGD><c
chocolate	:?@CAHf
choir	]@A<A<Z
choir ⏎	KCCBK?]
choos	RaQ<MEH
choose	'vMD-J;
choose a	3a[B;SE
chose	Y1OSL;T
chose to	X?NG;C]
chosen	,-0:bEs
christma	T5VVBPO
christma .	]ZQNH;9
chur	=RRCNIY
chur ⏎	=RRCNIY
church	dD@8J6N
chèque	l577WV"
chèque .	eLUB?LH
chèque ou	~?<6)B<
chèque à	rCC>7D;
chère	4fELS>N
chère cliente	?QRL_NC
chère madame	F^I?SAN
ci	P?GYTIR
ci dessou	^NQK;VE
ci dessu	WBPKYK@
ci deve	aFNFDMG
ci ha	H<UUWLA
ci joint	Xd876IQ
ciao	KFLQeE5
cierra	bRVG3F?
cierra el	]FYK>IG
cierra por	aPUK>KF
cierre	A8Q@YJ[
cimiteriali	L]QJCG@
cimitero	OWVK=L@
cinco	E]P_F>9
cinco días	M8ab:H;
cinema	=]DE>ZD
cinq	BFS[[C8
cioè	P;^HWK@
circa	Qa?]>J>
circolare	Y[?JDMG
circolo	PWJFUD?
circular	^DG<;CW
cirugía	]F?VLLD
cita	AFA8XEh
citation	ISLH^H?
citizen	C@FDIHf
citizenship	DKNEAKa
città	HMRXPJ?
città di	HMRXPJ?
city	SG>CaDL
city council	fVOG>KH
city of	E=ANfLN
civic	aLDA9FX
civica	L=ERJHa
civil	7JFQS?a
civile	KR7<.Tb
ck	A_L?a=;
ck ⏎	A_L?a=;
clae	aNT>KBB
clae ⏎	[@TDIGL
claey	QaUG>?;
claim	%CB~-V@
claim .	H]Va/7D
claim :	@:VaCIZ
claim for	2=[o2>U
claim no	PCNW<JV
claim number	><NN>aa
claim was	D@Ld=FP
claim ¤	D>W]CEW
claim ⏎	MBKk086
claimant	E8Ig@;O
claimant :	CENa@JU
clas	C]2O6>c
clas :	;S@IW?Y
clas c	HJB3<Ag
clase	O[7CDUK
clase de	V?:GIYV
class	NZA@O:T
class begin	I?LT^T6
classe	BI5>W;c
clause	PIdO<G5
clean	G6IVVFY
clean ¤	=AMa]H=
clean ⏎	DDLR_G@
clear	jLB0_F1
clear .	ZTF?WC;
clear by	j=JS1B=
clear fund	o5D<PD9
clear it	NXFIXI@
clear the	D[L/U8a
clearance	<[TN]U4
clearview	a7KEJZG
clerk	SCJ]>PK
clerk by	a@JDFIS
clic	QRSJ@WC
click	NFA>7e9
client	]JX3<HZ
client :	dYQ6C;@
client account	lHL:II@
client will	Y=OMYLA
clienta	R:bH@NV
cliente	<WaSWE3
cliente .	]bAJ>IG
cliente :	Y.bd)D3
cliente ⏎	A[aMNB5
clienti	@]TAKEI
climb	Gg:4]76
clinic	BSD)T3d
clinic ⏎	WaQ2N??
clinique	VXO<SD;
clinique vétérinaire	W]VF>G?
cliënt	aEK>KHE
clock	^TQW4N2
clos	3FKBZTf
clos .	?KK7x46
clos balance	@PF2H?e
clos date	[=KGCLZ
clos december	HCFaMHO
clos february	j<J<5:P
clos for	6Ja6LZS
clos from	FLWWA@V
clos on	@aV^DI@
clos ⏎	BFI4bOT
close	b^ZO*?9
close of	cQRP7>4
close on	=hSV8O1
close your	9_W@?AM
cloth	T4;/NTZ
cloud	HDY>KaQ
club	[aS1MJ:
club .	=VXY=AJ
club de	LZG5a>;
club ⏎	ea;)EB<
clubhouse	UQPT<EK
cláusula	6aPB=DV
clé	GSPWVF;
clés	IaGC@FP
clínica	hG>7@:P
clínica dental	a9C>KBH
cm	C7/e'Ed
cm ⏎	QA2X;4b
cn	CUMQYJ?
co	FT?aREJ
co .	RH@TaU8
co op	F6C^MKR
co ⏎	Z[L>ACL
coach	O?1HLT^
coast	=HEQTR[
coat	SXOM;a6
cobertura	UbGKEE8
cobertura de	X8RQQLC
cobertura queda	Z>SNHOL
cobra	UB]U9BI
cobranza	bDEIRLA
cobrar	8I>UUc8
cobrará	65IaWBQ
cobro	_R=VKB;
cobro ⏎	UJ=[CIH
coche	[TH?7a3
cochera	PZZHCK=
cod	L=RQLXQ
code	OF=@-nS
code :	EO@L4cL
code account	dNNCELP
code at	MBMBGEd
code de	E;bNYOF
code l	AFNaIKL
code on	MPID@TR
coffee	@DPBHT_
coin	P>M@YWH
col	daA>D@D
col .	cHFIEOH
cold	WCB:;aR
cole	76]aRW?
colegio	[HA3AEd
coli	F6HS6]X
colin	BLQIX4[
colle	T=I9?<a
colle ⏎	MGF;BBb
collect	D5ILt;O
collect :	;;LUYMa
collect by	CGS]TF>
collect from	OREVZ?<
collect it	<@BW^DY
collect on	QFO:^FM
collect the	IJ7CaXF
collect this	%DV@rI_
collect your	.cLIG@W
collect ¤	Y?LJb5'
collecte	69@9M;n
collection	cV9NP/?
collection .	J_BGVJ<
collection agency	hIOGFN=
collection ⏎	ZPD=7Ba
collector	o>KM7A5
collector ⏎	fJMBAK@
college	LL9h=FJ
college ⏎	JB;dF/O
colli	=:AaODS
colonia	NR=DTFY
colour	?USASVI
com	:TE:KY[
com .	H3EEE]Y
combi	?aKGXK7
come	PFGGi:O
come .	>NPbI;V
come and	;TD/YOX
come back	EYGS[R6
come by	_8DV/;a
come da	O>XJXJB
come down	XCQD>@[
come first	<5aG^UQ
come home	I?LWZ=N
come in	aGJ[M0?
come off	[U[1[/"
come on	<<.SZ/k
come out	L5>BlFD
come prima	?=VKGWZ
come sempre	5R^?XE8
come through	D9D[aBP
come to	_[I:8OC
come with	FMUS6XT
comedor	S<=V4=_
comfort	TIIH:[N
comincia	BNaLHM;
coming	TB[E?OW
coming .	MaNHFJJ
coming back	;aAa;CP
coming to	DH=B_C]
coming up	^L_B:?<
comisión	HWJE<YZ
comité	M=WS:FX
comité de	RC@UEHY
commande	J1Ql3E<
commande du	>9Gh<;E
comme	O0VJaEP
comme convenu	X=QN]:;
comme vous	AT4<SS[
commenc	:iJJVX,
commence	a<DD=DY
commencement	AnEDPE)
comment	;1QB@>q
commercial	BaLIDHH
commercialista	Y@RVCDE
commission	>I6k6HV
commissioner	aBMLDMV
commitment	LSJWCW:
committee	M/GF92u
committee ⏎	U:HU;;]
common	C^X;VD?
commun	hC?F?IK
commune	ZWH=KAL
commune de	XW:>O@O
communication	hV>LBC4
community	SH8YF(W
community college	^7GW6:T
como muy	^JUM2TG
como siempre	8EUGVKZ
comodato	J<a[>HD
compact	<cTFGE:
compagnia	@XOXUJ=
company ⏎	NZS6O@L
compensation	=<Sf2>V
competition	59IY=>e
complaint	KD[_SI=
complet	-jI>WIC
complete	4G=CbS_
complete .	<9BAaJZ
completion	EXM[)>U
completo	aDOG:FT
compliance	S=J^HD?
composition	d=EEHCP
compost	>RXKEVI
compra	DW<Y3^6
comprende	?UR[GM@
comprensivo	]?H?>DW
compresa	bKFEMH=
compreso	WVN@2?T
compri	XY?<;XK
compri .	WTR?@EM
comprise	OQ@ASGZ
comprobante	LXA]0II
compromiso	NX5TJ[@
compt	cL8N7AQ
compte	61Hab.^
compte .	CSMaIE<
compte de	U@C?_JB
compte le	:5JmR>0
compte se	@FH=fLF
compte ⏎	Q@CT[ID
compter	aIICMFO
compter de	eGNGBLH
comptez	>[9[MEP
comptoir	jPRB4@9
computer	BXB6bR?
computer generat	=ZNIaI8
comunale	@D>=aCb
comune	IT.E[LV
comune di	MQ2G]5Y
comunica	EDfH=KO
comunicación	YaMG?M8
comunicamo	:UF_=KS
comunicamo que	?PKa>KL
comunicar	G:bLANQ
comunicarlo	>AhNENH
comunidad	_AL3O;Q
comunidad .	cFOGBMD
comunidad de	aFI5O=T
comunque	ZF_I>I=
común	M^FKTL@
con addebito	EDIGaNF
con calma	AYaJAN>
con dos	P?dMCMG
con días	QG^D;GC
con el	JaMJU;8
con fecha	Y>JZ=NC
con i	RZJ<2CV
con il	VRON7>V
con la	9HfK[D@
con le	RBaLFNE
con lo	^Z?D9J<
con noi	PFQDP@V
con nosotro	KCRS[C:
con preavviso	RGfK<M@
con raccomandata	B7mNCMB
con reducción	lBJF=I?
con scadenza	C=HYXMZ
con tarjeta	:2AOoE;
con tu	@S^LCKE
con un	JLIR>Na
con una	P,[BIJ[
concedida	<Y?aCFO
concepto	l973IGU
concepto :	VCB@[L@
concern	;5WUWK[
concern ⏎	D=NHFMe
concerne	J8VF^KM
concerne :	P:SFYKQ
concert	LCQFK-b
concession	TbKCHB3
concessione	AdDBTF8
conclud	8nJDEF0
condicion	>WYFHRN
condition	=Ge;<Kd
condition .	>DaNJXP
condition :	BaTLIL@
condition de	VCaO@OL
condizioni	R?lHIH6
condominio	a6J6R>S
condominio via	T>O;SBZ
condominium	eBG2WBI
conducir	DcGGFG=
conductor	IX?AZT>
conduire	F^BIJW?
conduit	PPDHTR@
conference	BC@QVGZ
conferma	7H=^ZW6
confermiamo	<aQFL@P
confidential	<eLF4^<
confidential ⏎	MeOL8E<
confirm	,><LkKT
confirm that	2;KQh=M
confirm your	3RFUQ]F
confirm ⏎	9PEaa;9
confirmamo	B=YFTM[
confirmamo que	B=YFTM[
confirmation	8G6AZ<f
confirmation of	>SGF^JJ
confirmation ⏎	@6CJXAa
conforme	TUJY@EJ
conformément	U=bMGNE
congratulation	3&9kUDW
congratulation !	09F_TSU
conguaglio	iLGI=LH
congé	=Ja^C>?
congé donné	AQdEDI:
connection	eRB:R6C
conocimiento	>RRLXNJ
consegna	7FFg*QL
conseil	AB<AUFe
consent	P[=L=BU
conservancy	QLN@ZK=
conservancy charg	QLN@ZK=
conservatory	SAA?O_;
conservé	VSHX@KB
consider	S_?GOI=
consideración	RTJZ>MA
consideración :	RTJZ>MA
consideration	76LEA=s
consommation	b8ZDFIB
consorcio	aUHIAFB
constabulary	OSHE?HX
constaté	TDEF]@;
constaté le	TDEF]@;
consular	RJBHQ8V
consular section	X4F3T:]
consult	O[LV?J>
consulta	?8ZGVKW
consultant	@WLUCKP
consultation	Q8?XO@U
consultation ¤	NINB_I@
consumer	iAUGGC7
consumi	B;KP]FY
consumo	b6aAFG<
consumo m	fKMK?LL
consumption	dBMQJJ<
contact	3JDIV[W
contact lens	>cEIG?L
container	_S?;7E[
contamo	FSUYGI<
contanti	a:GMXH>
contatore	U98BGBe
contatori	<?NJHIb
conteggio	aHIT;JG
content	PIlTI>#
content cover	K<[]UK8
contest	M@LGAH^
contester	_A@[PJ8
conti	TBB9?]:
conti ⏎	^JHBLA>
continu	IDa>YHL
continu for	J<fLDK=
continua	;N^YFHD
continuare	:hIJII@
continue	:Ui:MQ*
continuer	D^A?HIa
conto	<+Zba3N
conto .	ADaa=JC
conto il	>QVUPLE
conto ⏎	7BXGRA_
contract	JM^JA8M
contract .	WaTB;W8
contract :	Q;_R=L<
contract eindigt	I=kMIN<
contract ends	8DjH<BN
contract is	>eMBECJ
contract price	b_<F=>A
contract runs	C1UL]I]
contract with	:aIL7FY
contract ⏎	BV^W:ED
contractor	b?RP<DI
contraente	?YXHAHC
contrario	eC_:BI7
contrario con	G:hMJOJ
contrario se	M?cMKMF
contrassegno	AZPG>IS
contrat	ROWGO9?
contrat .	UI^L?K?
contrat :	BB]IZH:
contrat arrive	>FWLBNZ
contrat de	RaND7I?
contrat habitation	F]LG3MU
contrat n	?HV]BLD
contrat qui	ICfOIMB
contrat ⏎	BYICaH@
contrato	O[O65=]
contrato :	M@GHVMZ
contrato de	=mF<,EN
contrato vence	HHdOKO@
contratto	MYX;E@K
contratto di	GbaA5G3
contratto scade	Q=ZOROH
contratto si	M.sKCM@
contratto termina	HEUNXL=
contrattuali	FIaOMOK
contravention	cDCHABP
contre	MaSDAG<
contribuente	Z>FWPJ?
contribuente :	X@JRUL@
contributi	=?@kJG:
contributie	iG;3K;G
contribution	U8GPVFN
contribution ¤	L=E7V;^
contro	ScNI8H<
control	/YLPaZ?
control room	:IFFfJ=
controle	a<;E0<^
controllo	QIEJF9^
contrôle	?a8I?BW
convenience	hKNEILE
conveniencia	a[BLCOK
convention	HHUJQ[?
convenu	Z=PNa:;
convert	2]U@TDV
conviction	M9NK_KZ
convocation	P@GKKH_
convocatoria	P@GaRND
cook	HEGI@Gb
cool	>MOBMCa
coolabah	_=IE<G[
cooperativa	UFEQaF6
cooperative	]MM8PM>
cooperative ⏎	]MM8PM>
copi	LP7a0NP
copia	ZR?8[7K
copia di	cHFP6FJ
copie	9JG@WCk
copper	?[=5Z6N
copperline	9EYISKa
copre	TXJHVI<
copropriété	RD>UAH[
copy	"BE@bLr
copy for	9NI=aI]
copy of	-?XZ>@e
copy to	C=NJAKf
copy ⏎	<cMHdL2
cordial	4JX[YHF
cordial saludo	;NSaYI9
cordial ⏎	>BYMQNW
cordiale	>PUJBMW
cordiale saluto	>PUJBMW
cordialement	C]]E:I;
cordialement ⏎	GWaG=J=
cork	VGP5Ya5
corn	NAYV5[F
corn exchange	[7F:;]U
corner	ET?K]<K
coro	T<MZKAJ
corolla	DRCLCKa
corp	PIO<_GI
corporate	bPG>VB4
corporation	dJWQ?B7
corporation ⏎	aNZGDI<
corre	W;WIQNE
correct	3MT<@Od
corrente	:8^H]M=
correo	>TVPFXH
correo de	Z>aFGN@
corresponde	FCFaPMH
corrido	EDL_@NT
corsa	8P;=TB]
corso	ETb7WH5
corso :	9^VDRH;
corso di	P;SDaF:
corte	gA:>OFM
cortesia	eDIP4DH
cortile	T5GG]FO
corve	CeF=<G?
corve garage	CeF=<G?
cosa	D[S:P@M
cose	=V[LEN@
cost	eVH?D5Q
cost .	>RA8cPT
cost :	MeDFMF7
cost and	UQTIVH=
cost noth	?UEHE@b
cost of	R2Ae2QF
cost you	PaS<SS4
cost ¤	bFS0H7U
costa	Y[@KCPP
costi	N@OVXLA
costituzione	aNBNLON
costituzione in	aNBNLON
costo	<OTELUZ
costume	n9B;62O
così	W>S@MTN
cotisation	^7ANY>C
cotisation de	]PN@JEB
cotisation ⏎	H?IbLED
cottag	Y?[YBW9
cottage	cO5LIGB
cottage ⏎	UOBE;LX
coucou	aKZD<E?
cough	hKG=7<K
cough up	n;C??B<
could	q>6""mF
could be	aXK@GPD
could have	I=>EBeI
could not	2FF9GhY
could start	8AKF@eR
could you	~L9'%1@
couldn't	nL>:.?:
council	W]D6H8Y
council of	TaJHBJA
council tax	f?C6L>N
council ⏎	La?EP=S
council's	[]HCGE:
count	dC?-0Ig
count .	VQH?ACX
counter	f6PJU1G
country	OV;:.WU
county	MV6DO<a
county council	KU@J;Fa
county court	X?C6IZQ
county of	C9LDYHe
county treasurer	TJHVNI>
county ⏎	KMMR:Ba
coup	IOTa@F:
coup de	<QYaBH<
coupon	P0808{5
coupure	D@HEMIa
coupure d'eau	BEJILLa
coupée	E@QA5Bh
cour	NVeO<L2
cour :	aNVI>LC
cour de	8ReA9CS
cour jusqu'au	JWNJVK<
courant	]?LBRFP
courier	17J1ebK
courier ⏎	;Q>?H^R
couronne	]@E6SF9
courriel	P=iMCK<
cours	VGT8<]M
course	OL51XBa
course .	XMJ?<EY
course fee	ODI=QBV
court	L;UOZ=R
court .	aMJQ>CH
court at	_4D?/6h
court jusqu'au	PCgLEK0
court of	H>JFWHa
court on	:9FG>Hj
court ⏎	JR6KO@Z
courtesy	<I^<UUO
courthouse	DFNDIIc
couvert	ZQME=UC
couverture	RQEK[F@
cove	P>K?[FQ
cover	EgS:Z6@
cover .	_ET7S;P
cover :	1v6?JB;
cover by	C<K<fGP
cover ends	1uDP#8M
cover for	]YRBT>%
cover from	BFILJIa
cover has	BHEGjD3
cover if	aBSEAJA
cover is	aIPEYI0
cover it	Y?@;ZEQ
cover on	;XZYKI@
cover start	8bKISI;
cover stop	aV=M8I?
cover the	I>OFAKd
cover this	:FL<jLE
cover until	;SVDcG:
cover will	CZRGYK<
cover you	XQP@=CT
cover ⏎	VQKXFN>
coverage	>p:HJ99
covid	?9LJFGh
cowork	O[NIUK6
coût	XPEA?<[
coûte	GG;MGKg
cp	gMQ8@NP
cr	:BI[cG@
crack	[/IWVDK
crat	<:aABC[
cream	_:F7Z8H
credit	3[8WYHI
credit .	*OF9FUf
credit balance	/GMWgKN
credit card	f>FHE[<
credit note	.eG9b81
credit of	+jCEN:Q
credit on	33ZaLUJ
credit to	E,?hY6A
credit union	YHL.BOd
credit ¤	I6GTAG]
credit ⏎	?ZM@_9E
credito	B:Km>E8
cres	SAI?ZIH
crest	N=YVCCY
crete	pTNH0L@
crew	LZ[3P9H
crew ⏎	P?^LRLK
criminal	X;NOKMc
cros	Q_=-I:V
cross	;K<>oQA
cross with	IDCAfA:
crown	WB</MWX
crown court	>=IFHDg
cruis	NGK?;aN
cruise	[@T=6eB
crèche	U;=@T=W
crèche les	S=?8YAT
crédit	>V:S7ZR
crédito	C=PZZFA
cs	?SMA:bN
ct	AUE8^TH
ct ⏎	F@SGZ]3
cualquier	bJJLUH?
cualquiera	dY:J@M?
cuando	IZ@VOIS
cuando quiera	TR?MBN^
cubierta	6]TEVK;
cubre	]aK<FA8
cucina	6RWG]GR
cuenta	P<KaaC"
cuenta .	GS<YVY;
cuenta :	@VOFaJA
cuenta de	h4B]0A0
cuenta del	eIH=ILE
cuenta el	P4TDZI>
cuenta que	[JDX=NG
cuenta ⏎	W;9YTHD
cuento	:8aY?JT
cuesta	aa6>6X<
cuesta ¤	gWAE<KB
cui	OYHZ>JE
cuisine	?TFE=a=
cum	@MIGZKP
cumple	6X^F?IK
cuota	^.S>TAP
cuota .	@@DKSBa
cuota :	UJNDRG?
cuota a	P=LJAJ_
cuota anual	VB]FNE:
cuota de	a7@1YS-
cuota del	bAY?II:
cura	YSOG=IU
cure	CMDNLNa
current	K[aM=7K
current account	,0Wd,<f
current charg	^MM8NM@
current term	5[eGAH/
currently	=ZNZDDO
curso	JfQ9DE=
curso :	?dGDGJ?
cursu	T6O?OUR
curtain	<NX<ESR
custom	I=H6Ja^
custom ⏎	NFJ=2Ee
customer	;ORAKfW
customer :	6KOTI?e
customer care	7SO^<_<
customer no	jJOM9O=
customer number	QQQI;NZ
customer reference	4?K_8Ld
customer service	@=J@JHd
customer your	C_A7N_5
customer ⏎	;ZM-OQZ
cut off	bC@b,4J
cv ketel	C>VIZGR
cx	[XNMHI?
cycle	9V9Wg=0
cylinder	S;KDZ@O
código	YEVG:LW
cómo	M@PFbF:
côté	GNX[3BQ
cœur	@CTGaJR
d	EZ<;Z@[
d .	Qa5E]K9
d o	D5LIFLl
d ⏎	3XO1XP[
d'accordo	7[KXWJ:
d'allocation	M@DW;BZ
d'année	W5aV;GN
d'année en	a>[MDK=
d'assurance	M_KO2QL
d'assurance scolaire	DfIIGJ?
d'avance	C[[H?H=
d'eau	A?BFUHc
d'effet	@_QKCMD
d'essai	SMQMIZ<
d'expiration	FeLLBL>
d'habitation	gJLC:KG
d'habitude	Y>UFYK>
d'hiver	>3c<LUY
d'hiver ⏎	L;aBCG[
d'honorair	Y>CF?WW
d'ici	aIS;'C^
d'ici au	cRXM,DB
d'ici le	]/Y3%N^
d'ici là	;S=F<Bd
d'identità	JQ6>^FM
d'identité	KCDFFBd
d'octobre	AGE?aK]
d'office	1aZITI?
d'un	J[S7XV.
d'un an	F_OEMV;
d'une	:;I?HdU
d'échéance	jVS:/D6
d'échéance ⏎	eQS<5G=
d'électricité	>P=SaGT
d'être	DXSAaE7
d'œuvre	aWEA:Q>
da	IKDPZZ=
da .	_E9OLCX
da :	9ERQ^VA
da a	7OMI_V>
da inviare	A<eKFaF
da ist	KNS_@H@
da lunedì	;OeMCME
da noi	NVC>LTV
da pagare	b7N2N@K
da sie	UWJWCI=
da sola	Q>[JWH:
da solo	H_LGQH6
da sé	:S_L>L?
da versare	KDHS]C@
da ¤	AZLB@_G
daar	=NTA_FO
daar niet	9Z:JWKa
daarna	LZTOY:7
daarna gaat	eLVH7D7
daarna niet	>_EH<GY
daarom	eWI;2W5
daarvan	d@]I6L@
daarvoor	JWSISL?
dabei	TOa=U@*
dabei .	?SdIGL7
dad	GUBOa3H
dadurch	];?R8IU
dafür	PTYY-G@
dag	MUL/LJW
dag nadat	bGFLCNI
dagen	NJZZIK5
dagen .	OG_OHV4
dagen na	cSCIJK@
dagen vooraf	<EaMZND
dagen ⏎	96_ZVF@
dagteken	X?>TSB;
dagteken .	?LHW]NJ
dagteken januari	_IE<QHG
dahin	hP@>TF*
dai	N]A?7?[
daily	kaEE75.
dak	:AF_>^H
dal :	]RMG=DM
dal al	l@HD=1a
dal contratto	U@aKGKC
dal dicembre	G>WF]KA
dal febbraio	8RX@OQV
dal gennaio	5[JQDZL
dal marzo	VVCM@La
dal ricevimento	_H@JRMH
dal ⏎	8[R;WUH
dale	QQ=[1ZA
dalen	LJA?BPW
dalla	dC^D/CO
dalla notifica	XVDI@MS
dalla scadenza	dIQM?NM
dalle	?DM90Zf
dalle alle	CRLH??_
damage	=]LcN>=
damit	-IV@hWL
damit ist	@?T>bID
damit sie	QaBHSK:
damo	ca7HAK>
dan	Y^V4+DU
dan ?	AaRKJH=
dan blijft	?0gJEZB
dan gaat	X^=JIMD
dan komt	aFGLENI
dan niet	Ja;C8C[
dan op	I]IMCM@
dan stopt	^Y6DSH>
danach	GVd3J@C
danach ist	=VNEaG5
danach können	SI[IRG9
danach verlängert	K7PKBK[
danach verlängerung	D:kNJMI
daniel	XM9TNX9
daniel t	O9JWTFV
daniel ⏎	WQIIMX<
dank	KK?=VKU
dank !	i:ZB=B;
dank .	FVCG[X:
dank für	S;CQ5Cb
dank u	=YDDfL;
danke	CW>2a5[
danke !	7@6HfE]
danke für	FML;O<a
danken	V^GL?KG
dankend	BI@6iA;
dankend erhalten	GLA9dB=
dann	FYk6DP2
dann zu	aNNLBNM
danni	S9RYVK;
dans	Y;KLPQR
dans la	MTUX5S<
dans le	a5HQQCP
dans les	a2JM^P6
dans votre	:KVF@L^
dar	VQKI=KZ
darauf	EeDY=J2
daremo	l9D@<H>
darin	6DC^bI@
dark	7kIE=BN
darnell	UaTEDEA
darse	F=bJUK:
darse de	H>aJVK;
das	NKW^J:B
das erste	I8bD=GT
das geld	iD1aB@&
das grab	AaEB;LY
das guthaben	?GGe?JE
das jahr	RKFI[G6
das konto	LDCb<KD
das mietverhältni	DeN>EJ6
das neue	<AdKELV
das nicht	S6aETM<
das nutzungsrecht	<RG?YKT
das nächste	R4lJBI6
das wasser	DADFYHa
dass	POHVa95
dass ihr	SOASVE<
dass sie	ZLJ<QIP
dat	PMaATD;
dat de	MU^F6JJ
dat er	<>XLSM[
dat het	aAW?RMA
dat is	DM^JSL>
dat je	S=HMZBE
dat kan	9F_GNVO
dat niet	_@aH<J:
dat u	cYAU@H>
data	9;IZYQS
data :	JIYO2I^
data de	fD@C6ET
data di	GcOHHL>
date .	:WJ9c]C
date :	IOBGJ>i
date amount	_7GZEF.
date and	[HFEI>a
date d'expiration	FeLLBL>
date dec	IBM;aG?
date december	WaDRPC,
date description	QIM@<N^
date du	;S:R_UE
date due	kEH@,HP
date february	ZFZF;HU
date for	kTR-"4S
date is	F7G6:Fn
date issu	;WJ@XFO
date january	*ZNt[A@
date limite	eMa64M6
date march	ZQCK@LR
date of	?aGBIB^
date on	PF2?JEb
date to	kDJIBM<
date transaction	EIMC;Mf
date with	aIOIGMF
date without	fBJI?J@
dated	6BEKm5]
dated december	6PGJVI_
dated january	8DM7lFO
daten	C7BLTb8
dati	9BN_]K@
dato	MXUC7IQ
datum	N<OF]7N
datum :	;EUT[GS
datum januari	=L>K]LZ
datum splatnosti	^8<3Y=/
datum vystavení	s;?6%@6
datum ⏎	H9>YZDQ
dauer	?QD:=?b
dauerauftrag	^?O@=IT
dauert	:XNDVJR
daughter	VQ<OO=P
daughter funeral	eEM@GIE
dave	aEYI@H?
davide	@YH7ORa
davide ⏎	PPRF:HY
davon	OURQNJ;
dawn	V5FHJHg
day	K_>C5Ra
day .	ALSYE?a
day :	LI<Z9YL
day after	T]KAB>K
day and	TU;I1N[
day before	ZHR;_8;
day feb	W>JK?YO
day february	UZKHD[7
day for	aG=2HRK
day is	[WR46LL
day january	63PH>Si
day march	NJH?P;a
day notice	U8MMHNa
day of	*^5QRQa
day to	[AaE+DS
day will	XVKI>FT
day with	7TP=PHX
day you	D^=P>=Y
day ⏎	W:<70Pb
days	aMc>EKC
days .	SFb7[TA
days :	XVD>HEK
days after	WEX@HHQ
days ahead	dH[B:F<
days and	QVXX5MB
days before	F7pCc>0
days beforehand	<;]JfL8
days for	LAAIJEb
days from	aQZ;4T>
days i	W@HBQUB
days in	H^aG?J1
days late	a?AABCY
days later	IW>W]G;
days left	:oY?0:2
days notice	Q;aFKFP
days of	LC[TLb/
days prior	X8fHCM>
days so	g6I@>>[
days that	Vh<S;?3
days written	C5VNHMc
days ¤	QDLUWF=
days ⏎	CLVTT]?
dayton oh	]<SJGLZ
dazu	DFNU=aM
dd	VRKZ8IF
de	GZ>PJJ]
de :	><^J_;L
de a	AH_b2DJ
de agua	SCKV>GY
de ahorro	W>B_ALD
de ahí	ISaL@KD
de al	QWK=JAQ
de alquiler	MQIF<Ma
de ans	X=@BDYX
de anticipación	MPaH<I7
de app	TJRRNU1
de arrendamiento	A]WLEM<
de arriendo	@aVH@M@
de años	GZ@EB^M
de baja	aB;;aM;
de balie	a_8@4FK
de barra	aHGMGNL
de beste	:XWJFKO
de betal	gMKG:IL
de bewoner	J8AEWZW
de bien	hB=X3I>
de bus	=HVE=Ha
de cargo	=HLG^OZ
de ce	W;DB7e:
de cette	dFTB@KJ
de chf	K@aJSKR
de cinco	BaAR9CO
de cobranza	cGIKEMI
de cobro	Z=DXMF?
de compra	E[IX?I@
de compte	P?B:3Ah
de conducir	DcGGFG=
de contravention	hGFIDD?
de contributie	mB<@BIB
de conveniencia	a[BLCOK
de cuenta	d8OBBLQ
de d	@AIIbNW
de dag	ZTGG6KU
de de	a2?WRHS
de descuento	aJNJIMH
de deux	JEcT@FL
de devolución	[@=;GJ_
de diciembre	PDDXZ;Q
de dos	:?iNVOF
de décembre	ZKC[MF1
de días	aZT=/Q3
de e	Ja>Z8A;
de einddatum	=;aNYNJ
de emisión	SBGI;Na
de en	UCEV=KV
de esa	CeDKEKA
de ese	P:TLWJI
de esta	aTEJFND
de euro	WaC9@A<
de f	aHCKOK?
de factuur	UBNRTK>
de febrero	ELSA:Z^
de fil	<QYaBH<
de fin	INM^9HQ
de fond	_JFT@H<
de garantie	FgMS)Q0
de garantía	RaA@JS7
de gelegenheid	bJKLCNJ
de gouden	IaDP@GD
de h	KN7;1Ve
de heer	YS<CNIW
de hogar	QaHY?DA
de huurder	I@XMYNE
de huurprij	>?bKDMR
de invierno	=CJFEDc
de jour	S<aLAVA
de julio	GIP;OA_
de junio	GQ[LG@K
de kosten	_GPK<MS
de l'année	KAN<IYV
de la	_HRJB=W
de laatste	IO>H[H[
de las	K;bFZID
de lectura	YYMD;IP
de linde	aM9Q9Ca
de livraison	A6Gh;9G
de lo	_NV<>L>
de location	:ZaJFJ>
de looptijd	>QaIDMB
de los	X8P_EN=
de loyer	8@W@hKE
de m	IDH?^@W
de ma	b>GKEJW
de marzo	PMK9G5c
de mayo	ODa=RDF
de me	aEGT9GA
de mese	KLaK=MH
de moin	OaNKPM?
de más	Q?MYAWJ
de nacht	JTWL@KF
de nacimiento	?GDEZMY
de naissance	U_KGIL;
de ne	D@VJVLU
de nieuwe	Z?^JAK?
de no	G(_OQ?a
de nota	W=aXJJ:
de notre	QK;FYIU
de nous	cO[P.G2
de noviembre	a.=Ga@Q
de noël	<SSHXLT
de nuestra	GPGRaH?
de obra	aU:6M6U
de overeenkomst	EPaMNNC
de pago	V2@TV?C
de paie	3EIm<H<
de paiement	W6ISWB9
de payer	eIKHAKC
de permanencia	=VIUKIX
de personn	eBBD@UE
de piano	dN?EPH;
de plus	@3_Q;[Q
de poli	fO?ICMB
de preaviso	SU:KXMT
de prij	PTPKXF9
de printemp	HWUB@FS
de propietario	T8L7U@Y
de prueba	GLPCZX7
de que	dMBPPD?
de quoi	WAPF>EZ
de reken	T:LVRG;
de reserva	UFJGWJ>
de retard	eKEICMK
de résiliation	@GbBYD+
de saint	KSC4W=X
de salario	>FKe=GD
de salud	M>LE<Hf
de san	O6;WR@T
de santé	@R@FL[T
de se	RFMLZN@
de seguridad	Z@BIaNG
de seguro	<JI@SbO
de septiembre	R=VD?J[
de servicio	GYNE<MZ
de six	C;iLHM<
de sleutel	GdGJCJ8
de smedt	WTTG@IH
de socio	PaXJ;L:
de soin	]EHS8H?
de sport	HLXMI[<
de stationnement	;_?<M6W
de su	Y9aRY@:
de séjour	CfJUJF0
de taxe	ZHF?VK?
de troi	OAdNGM@
de tu	GcGJ@W=
de tweede	PDCFaNA
de un	a4WT?V=
de una	FUPaBL?
de uso	SWJF;LQ
de usted	W7MTQNS
de validité	HaGIGIC
de vencimiento	SaQ>@H=
de vente	XEJW@KC
de verano	B@PJZVS
de versement	^UTKEJ;
de verser	m?FD;H;
de verzeker	JPRH>LU
de volgende	U7_ACZ5
de vos	EMR_@O=
de vous	ARbD?CR
de wachtlijst	a:@KYFM
de website	VH>YPMJ
de week	IO^X?K=
de wit	N[FY56N
de witte	<JTKYHQ
de y	AOH<aTU
de ¤	R-RZSa"
de ⏎	LUFVN8Q
dead	Td@:J;B
deadline	:%S*[aX
deadline :	J:C?8V[
deal	,U5I"vC
dealer	4[K@4I]
dear	P]?UBWG
dear customer	L^P(D[D
dear declan	_XDB:CK
dear dr	1ZXh>GD
dear famili	P:BDFCb
dear friend	]C>5V_@
dear margaret	[IFNQD5
dear mdm	FSJU9?Z
dear member	X5TBa<I
dear miss	,S0^QH_
dear mr	Fo8MK8M
dear mrs	J]W_J3:
dear ms	D^9PT1S
dear neighbour	X1B97lC
dear noreen	cN?CBDM
dear owner	OQN:eE6
dear parent	]?LOX4E
dear policyholder	W=LUTNG
dear reader	1QU?]RJ
dear resident	J8FQDX_
dear sir	W;V<<d>
dear tenant	}BG7,>F
deb	GF[DaG6
debe	YPRMGV%
deberá	aYN?GL?
debit	%BQ"~:4
debit .	EbF4ZL@
debit :	BBMCdJ?
debit card	7a=A9A^
debit credit	HHI?^OQ
debit for	;EX<]KV
debit from	E=L=jH8
debit is	?ESEfH=
debit of	a;MAPD?
debit on	9:O:vA9
debit order	%=V<yC1
debit so	OQAD]K5
debit the	9TS<hK7
debit ⏎	,P_Xc:7
debito	lV<77D7
debt	~A<,A1"
dec	S(4SaHW
dec .	R35WW'Z
dec :	?9J3]<c
dec ?	mCI=;;<
dec and	E6H5f[6
dec dec	H=A[]@G
dec is	[DM;aA6
dec to	[?D9[9U
dec ¤	b8@@Y9%
dec ⏎	FL;ZPXC
deccan	RTE:@D^
december	X48eFKX
december !	P=BM9Q]
december .	]+;jGIL
december :	J5EKM<b
december ;	e<CT8AF
december ?	mBJ?8><
december and	^&MKPQS
december at	4ILXBKa
december december	KCJZ8C^
december en	dFCJFNH
december for	YCIG6ZS
december has	ADJ?gNW
december is	H>ANVH[
december or	=5Dh=8Z
december so	r/JAK3/
december to	BMGe>AR
december tot	BDGFeG?
december with	FdF0T?H
december ¤	UN8GT2U
decid	;TC<XWQ
decide	YW:DHIU
decision	4<CaQ:c
declan	eZOB6:F
declan ⏎	XYVE;HG
declar	PJKW=CR
declaración	J=X_?KB
declin	aMH@;X=
decorrenza	CbYP4C1
decorrenza :	:WZJHJA
decorrenza ⏎	QYBU=H=
decorso	cZBG@M9
decreto ingiuntivo	cJGLDNH
deduct	':TJ^;g
deduct ⏎	EAK@CKe
deductible	Cb>^ID<
deductible ¤	=iAZ?K;
deduction	;-Rld:)
deduction ⏎	F?G_TF<
deed	G0?5_=f
deed ⏎	;9NHBGk
deel	O=W];C@
default	u<C:7D7
defaulter	k;J@BK9
defendant	Y8GIW?P
defendant :	U?I?SHX
degli	C>SCBHa
degree	N?LHFGc
dei	JH<ML4e
dei mille	[KN@5DZ
dein	I;aEa<7
dein team	OGZDUI@
deine	8RFLU;]
deinen	MB@DSH_
dejarlo	=-gMHMV
deje	RaYE?J7
dekk	L[SH?HF
del	JSET>Ja
del %	n6K?JA:
del .	a<aO,EX
del :	[YXEBH>
del al	QI9j9DI
del ascensor	P=Q>aIK
del campo	aONH=H>
del cliente	<WY?WIF
del contrato	N7TJUNV
del contratto	S=^KOJF
del de	H?MM>^_
del dicembre	DHRM_>Q
del edificio	bFQN;OG
del febbraio	?UBE@Za
del gennaio	2PS1aSV
del litoral	bJ?T9FN
del marzo	INaLFM?
del mes	e=JC<LV
del novembre	aGGU>KD
del periodo	R:ZJOMP
del servicio	^BZH?LT
del suo	ReFG4K:
del sur	]?UZ9G=
del valle	c?Y=;JN
del vencimiento	HBbOKOL
del º	TGJCR[;
del ⏎	CP;dZC<
delacroix	M_TS=G>
delay	2=GhLa3
delcourt	B]LIWM?
delen	[8L[1C4
delet	=cB=@a7
delet .	Ef9GBVA
delgado	HSBRcC3
delight	RKIT8?a
delight to	WHLW<BV
delinquent	s6<3074
delinquent after	n7=8787
deliver	E5UIeVE
deliver on	Z@F4Z6^
deliver to	>:QS]OW
deliver ⏎	ZNFR9W<
deliveri	?BQLFaL
delivery	L?4NNYI
delivery .	CKA:M=b
delivery ⏎	Y=@7^9N
dell'art	^K?KCNX
dell'art .	^K?KCNX
dell'infanzia	R==TDCa
della	SQLU@AR
della polizza	R@PI?Ka
della presente	hFKH;LF
della scadenza	;JfKULB
della sua	S?JUJA]
delle	<=]UK=a
delle parti	P<cNKOI
dello	bFJGOKA
delphine	HaOL9BM
delvaux	^QOU9H:
delvaux ⏎	WPNW?I>
delà	ic:A6>3
dem	LGLTG4^
dem .	CeERTM4
dem konto	c92^N<2
dem sie	G=eVFLC
dem uns	aNNLBNM
demand	n>@.WQ)
demand ⏎	o;F@;J;
demanda	Ia?JANR
demande	Q_;;RQA
demande de	V_3AMGH
demander	OSSV>IJ
demandez	C_=MJ]?
demandé	?6C8aYZ
demandé .	?9HFSY^
demeure	g=9FMTJ
demeure impayée	eDCNFNB
demirel	I^KTAM@
demirel ⏎	I^KTAM@
den	QOJES8X
den .	FOXZTA<
den antrag	5a3@@CZ
den beitrag	eJS@=KH
den betrag	YSDJZ:,
den eingang	FT@C]M;
den jahresbeitrag	GB?HbFC
den neuen	<Ya@C<+
den platz	NVXHDK=
den vertrag	f4RD2CT
den ⏎	WRG>RKL
dendermonde	FTVIVM?
dendermonde ⏎	BTXIWM?
denise	[]:5G9N
denken	XKXH<JG
denken sie	LSZLHM?
denn	?WZV2BM
dental	f:G6I1W
dental ⏎	E:QAZHY
dentistico	aOXF<F>
dentistry	dKMK9OP
dentro	bIHSKH9
dentro de	e2OUEL>
denuncia	hCXS6F6
depart	>FKGa]A
department	=Y>Z3PY
department of	Fa?^7MI
departure	18I8Q>i
departure .	;BL=eDK
deposit	d@?v1B3
deposit advice	:[?MCET
deposit by	TDFa?>;
deposit date	:ZGhGL4
deposit is	:FFT_^;
deposit of	eCD@_R%
deposit on	:=LRcE<
deposit paid	EXFUN;T
deposit receiv	tHM>3E9
deposit to	ICKdAD7
deposit ¤	yG@V2/"
deposit ⏎	e8IR:GV
deposito	AaPH=Y9
depot	B9O:GPi
dept	]0?Z?^J
dept .	e7CA>aK
depto	?dLGPH3
depui le	S;K:J@d
depósito	GA[WWL>
der	W7FMC9m
der .	W/bI4?W
der beitrag	a7I=MDX
der betrag	_1LGZ>&
der jahresbeitrag	]=>9_A7
der laufzeit	T>KIWZA
der letzte	HK_KEL>
der letzten	TW?KGOV
der neue	BJBJEKd
der unterricht	POV@>AU
der vertrag	=DaD6GS
der vorstand	_?BE[J;
derecho	bE>FDMa
derecho de	gFML<NH
dernier	[JF3ETQ
dernier jour	GL;=Q[M
dernière	P]QB:EJ
derrama	e884S;F
derrama del	WAADaG6
derrama para	fGGBBC@
dertig	MBcNFOC
dertig dagen	NCaNHOE
derzeit	XXST<K4
derzeit bis	]<ZKGL>
des	DHFMEEm
des condition	FJbOKOI
des deux	5JPS_GV
des eaux	O?I;QG^
des financ	ULL<;F]
des frai	GBF=][<
des fête	@B]JGIT
des hall	U[AE@DQ
des lieux	EaCaEF?
des mont	_AYGJ>9
des rois	F@A?:U_
des tanneur	FSN>QUO
des tilleul	HS:>/Rd
des troi	ZOWI'>Y
description	;/M;,Xx
description charg	bIMVGO:
description charge	aLML@OR
descuento	PF@QB^K
descuento de	L=@BN^H
desde	HSW6>SV
desde el	U3Z<JUX
desde la	ORSI<MV
desde las	EdHI<CA
desde ⏎	?VUBAV:
desea	;]SJXK4
desert	>WKGVJV
deshalb	YdKP3G5
deshkar	NB=[X4J
deshkar ⏎	>RJXBHV
deshmukh	>NGIPI^
deshpande	GGL[XM<
deshpande ⏎	IGLaVN=
desidera	O_CA[I6
design	Q_VHDV5
desk	XnOGL2%
desk .	BW>aa:B
desk by	UUV71NX
desk or	KaPJ?MC
desk ⏎	X3=]YK=
desmond	HQKS_D>
despué	]gW//<2
despué de	daDB1J:
dessou	^NQK;VE
dessu	WBPKYK@
destinatario	[?@b8E<
destinatario :	R@Cb:F>
destroy	>GGCOIb
detach	iLKKFO?
detach and	gLKLHO@
detail	SRGH<bF
detail .	BaEVRL?
detail are	eQS@UF0
detail by	VaLUIF<
detail ⏎	EEM@HMd
detalle	aPJNANF
detto	?3lFWG5
deuda	j?:JCLO
deur	LWUF:EP
deurwaarder	]>?FSLR
deux ans	IYHV5QP
deux fois	Y:@RK<V
deux jour	D<aL^NF
deux rive	:EKAcKV
deuxième	K4]WLY,
devant	F=MT=Ib
deve fare	?@SS_JD
devengado	C@UaAHE
devengado ⏎	EEMaBIG
devez	Z=I@PGT
devi	09,ISw)
devi fare	@9E]WY@
devi ⏎	45@<<n9
devic	T^7:MT8
device	TJ[OJ9O
devolución	U;<SB:Z
devolución ¤	dLAHENL
devolver	:D]_MK?
devolveremo	9TEdBH?
devon	LSM^>I>
devuelta	gE<H1Fa
devuelto	n8APBG>
devuelto el	iE=JGNI
deze	L=MRNaO
deze brief	a?:EQI[
dezember	aFAaFD5
dezember .	NCQfCA+
dezember bei	T8NZ9FT
dezember war	BcDNKOF
dezember ⏎	J]PRT:6
dhr	:G]aLBD
dhr .	:G]aLBD
di	MdDRF/V
di .	:U8<?Dg
di anticipo	JBcMHMH
di cortesia	cHFP6FJ
di credito	8HJj9JH
di disdetta	?V[MFNG
di due	LV^MGO<
di euro	iGJW+E2
di fr	JLaKGN;
di garanzia	HeA?8D=
di gennaio	AP?]DGX
di giorni	>DkXMK=
di locazione	AcDJHLB
di mesi	PTVA8GQ
di non	L8]YTLA
di pagamento	a9=9REA
di pagare	VDUFVK@
di ritardo	SEHa;EB
di san	W<ADUHV
di scadenza	JeRH5L?
di sicurezza	;UVMaLG
di un	Qb?Z>M?
di via	7ZPE9G[
di ¤	ORHDZS?
dia	aH=^2C7
diagnosi	DDNNGNa
dial	9R?_4>R
dial to	AH?a;9W
diallo	7a@X>F]
diallo ⏎	?aDWJH=
diary	QIRDb@8
dic	bH6YF8/
dic ⏎	eUBR.D>
dica	3UTE@EP
dice	OFb@NR-
dice nada	KQ_D@B9
dicembre	ZN;OS:O
dicembre .	U+KT^BM
dicembre :	l/=;>AU
dicembre ⏎	D_@SJBP
dich	Y;aB?G;
dicht	>2<782s
diciamo	>WOILYE
diciembre	]?<ZS9P
diciembre .	b588IGb
diciembre al	M=PMXFT
diciembre y	H3<cZED
diciembre ya	SF@CXMX
diciembre ¤	dHQBCJ>
diciembre ⏎	O=?SX;P
did not	s=HC;K>
did you	D7Na9N[
didn't	d=R])7Q
die	BM@U[JX
die abrechnung	_IIO;JF
die beträge	FIIAaLG
die dag	=VKHVIQ
die erste	bETS>F>
die frist	ZA?SVLG
die gebühr	EGR6V^M
die hauptversammlung	HBIZVE?
die karte	<c?=MCT
die kaution	R<Qa>LE
die kündigung	gCFHKHD
die letzte	BV@H[JV
die mahnung	8GHBjM?
die miete	[3L>]GM
die mitgliedschaft	E>^JSJC
die nebenkosten	WE6ZGIO
die neue	I;]KZM;
die nächste	;MXUNDS
die rechnung	E=^LREX
die sache	aIIHHMJ
die sie	aMNM;E7
die tijd	AbTGCH9
die u	NC?U]MC
die uhr	K@RMaK>
die van	V=SIWIB
die warteliste	?aPLHN;
die wohnung	;QC[JAX
die zahlung	R[IM@OL
die zeit	RELW<IU
die ¤	_6MMRG=
dieci	YQ>XIHK
dieci anni	KWBZOI;
died	T>GAIZR
diefstal	@R^LFL?
dienst	;[M^A>P
dienstag	NJE6HP_
dienstag .	S*B<>Sd
dient	EWZD7a<
dies	NaH8TV:
dies schreiben	a:GGXKQ
diese	[GLPO>H
diesem	KcBTOK1
diesem tag	JbKH@G;
diesen	MLCV[F8
diesen bescheid	NDDWXK=
dieser	L3OQM]M
diesmal	JS=W^@3
diez	N[9ULIS
difetto	dBLIBIE
difference	a3IaE>:
different	@H_NYGI
difficile	SF>K^K?
diga	J@aIEKO
digital	GRLI3ZX
digitale	^LCDQI<
dimanche	8=U79^b
dimanche janvier	<:Q<<Xb
dinero	XIB]<S9
dinner	0[9KDbR
dinosaur	JTB95@h
dinsdag januari	R3SAKA]
dios	@T<N_CU
diploma	TZDI8;N
dir	I.VaM@B
dire	DcY>7@/
dirección	Ga3UQHT
direct	'BSL~?H
direct debit	4HT-~B;
direct deposit	6AJq6EB
direct ⏎	?=HZ@Jb
direction	SHI8BAc
directiva	D?UMRNV
directly	=FNaaC>
director	JGPT6>a
diretto	F;BBbHD
direzione	S9O_=IO
diritto	S5YVUJ=
disabl	=aB]DD1
disagree	R<EJ>Aa
disappear	:HD<-Ya
disc	US99a<>
discharg	W7G8aCU
discharge	Z*=W0=g
discharge summary	CBMLDLd
disclosure	9VX^=IM
disconnect	S[P=[;5
disconnection	pGKD3E;
discount	N_LGNN9
disdetta	UF_;D?P
disdetta .	]Y2GaJ3
disdetta :	9JbL9J@
disdetta a	D?gNKOJ
disdetta da	GCcOLNM
disdetta del	T^>C1Ja
disdetta entro	8:qG7H>
disdetta giorni	GHiOKL=
disdetta è	;86GnM@
disdetto	[ATL@L?
dish	S=^IJAP
dishwasher	?_H=D]4
display	?dJETG>
disponibile	<KaVZGE
disponible	XLUG6[:
dispose	bGIKDMG
disposition	@TPIYKO
dispute	]OADYI:
disregard	*6G2zBI
disregard the	1ENBrK8
distinti	ZGMAaJ4
distinti saluti	ZGMAaJ4
distribution	D@[SMKU
district	PBRFE7b
district ⏎	a9BK9CW
distrital	_IBDOG:
distrital de	_IBDOG:
dit	dHKMFDE
dit bedrag	a>;[<AQ
dit jaar	AQH]>IS
dite	:<bQMYL
ditta	P>LHCK^
diversion	B=IGFFg
dividend	)2Su0>I
dividend of	>>[aDKK
division	C]S@AGa
dix ans	M?VYVG>
dix jour	M[DG;VS
dl	:aKHEKW
dlamini	Y<XQVEI
dlamini ⏎	ZEaI^H:
dni	;aL>5IW
do	JBR/iES
do .	>,P?a;g
do :	W;^;SD;
do a	=9ZQ[MO
do anyth	<0FTaC^
do it	aaG7MO?
do not	*-RFoeR
do noth	%eZKN8E
do so	bOYF+O;
do that	AZZ]<D1
do the	DaM<O7U
do uhr	HOYLWL>
do you	TEMC>E]
do zapłaty	n;?26:3
do ⏎	M;>6g<8
dob	FF<0R?j
dob :	?EJHDKe
dob ⏎	LIA5V@a
doc	bOI??FT
doce	7MdX>K=
doce mese	94lZCMD
doch	?cW<QC7
dock	LFQ;X<Z
doctor	<U8DJ5f
doctor's	F_LB?JO
document	L;=KR7h
documento	CQDTY;M
dodici	NT[K@K:
dodici mesi	NT[K@K:
doe	MJZFXC5
doe je	QUMIXF@
doen	EECPf?O
doen .	-BBZ^E[
doen ?	VG>XUHD
doen we	aX<CCFI
does	NZM^*DG
does not	1aKd5ER
doesn't	X5JNS5a
doesn't suit	??VIAEg
doet	SOaDEFB
doet u	VR^G;J9
dog	OW86PTO
dog :	=QLK[JA
dog licence	TT<IZB;
dogs	LVJ<La>
doing	;AYB^OT
doit	MF[=G[H
doit nous	X2hF6Q5
doit être	M:EHL_Q
dollar	4O@4Fm<
dom	D9SCDAd
domain	SX?<PYG
domain name	BUZH<a7
domanda	WV9?<Fa
domenica	FEU;IUR
domenica gennaio	JMR@NWF
domestic	[fJB?H3
domicile	?VCZXCK
domicile ⏎	=AKaTLU
domiciliación	P:CAaI@
domiciliación bancaria	9KMGhMF
domiciliado	4aD8hB9
domiciliado en	1_DBdFG
domiciliation	T?YCRLD
domicilio	P]TT4G@
domiciliër	NJaIKJ;
domingo	*Td<5<W
domingo de	9TWD;@Y
dominio	ZKSF8JT
don	_GGV;RC
don't	KNaUK,P
don't .	P>aMFNW
don't be	X@XGALU
don't have	TATaIKC
don't hear	?P[?A=W
don't let	7UE[9NR
don't make	a;aBFDR
don't need	>/B]g=Q
don't pay	FW>9QSV
don't reply	N>aLRG:
don't want	=7WEMLd
donateur	4=B>kCR
donation	26G:U;j
donc	9T&Ot:O
donc pas	?O;GaIW
donderdag	B/S@MAb
donderdag januari	76METCb
done	XY2CW*L
done !	O2Bc]9=
done .	RJ:9a=R
done on	3s>;Q@,
done ⏎	j<F;;CT
donne	D_ADQ@V
donner	MaKB>JC
donné	GIm@<F=
donné par	FBeLLN@
dont	e7GSPH3
door	G6Y9P^Y
door .	OF[.FdB
door :	P<@>]8U
door de	O7LVVJP
door open	?DFJ?Ua
door voor	@O]KII@
door ⏎	<OQ6TMa
doorgaan	VZQMEL?
dopo	PYVFK;A
dopo non	<aOLBE=
dorpsstraat	:F:?;Za
dort	T5H[HYQ
dos	bBRCQY/
dos .	dNOH=G?
dos años	MHYJUJ?
dos días	I<ZMDMZ
dos mese	U.XERWD
dose	=9>95=u
dossier	RL7@ZaG
dot	VJXWBC8
dott	]^O@:@D
dott ssa	aZE@=@G
doubl	Z@BBA[C
double	J6M.ZbB
douze	B^RKQS6
douze mois	C^VLBT6
dove	RMST>IQ
dovuto	@6R?gRT
down	[ZF"UJ@
down .	Kh;<WM)
down and	[]QB<F9
down for	U@b;O7R
download	;W]D?TA
doy	XW9IRIP
dozen	/-X5VfJ
doña	aO8>MD[
dr	MIGXA2c
dr .	SNNZ33X
dr s	<HWHYYR
drachten	OMRJ?JX
draft	Y5IKY7C
drain	YBI9F=c
drama	[:_ELC7
dran	S[L=PG;
drauf	bYFF;K:
draw	EB9f,f/
draw is	]TJUA@:
draw ⏎	R;G]?Z<
drawing	@SUHa?@
drawn	h-[S*Z(
drei	Q:aNIPE
drei jahre	^9VVYI3
drei monaten	WFZU>KG
drei raten	cLJEKLN
drei tage	?YKJILY
drie	DaXKHQ.
drie maanden	S_Q>CB6
drie weken	:O]ZBFM
drill	A^LIFZ:
drink	BLEU:aJ
driv	5x5HAO-
driv licence	>sFFCC,
drive	@SPA3T[
driver	[I:_D>I
driver :	_EH[8>O
driver's	@mEHAD8
droit	J^HVMV#
drop	]>AQQ+[
drop in	_OGA;DU
drop it	]JUK?AM
drop off	FW?<]8T
dropp	_.D=a9H
drum	C.d^R4W
ds	::KCOEe
dt	d3A8I=G
dt .	b<F@UB;
du	>R@DaIa
du .	NBHW]K:
du au	N2<R@W^
du bail	BaOJEK?
du bist	:?SHeJ@
du bois	S;FSV?N
du code	R?WNWNF
du contrat	CH_HVG5
du décembre	G@Fa]>H
du février	O[TGDV4
du garage	SN[C>FI
du haut	E>aV@EU
du janvier	24J4U_i
du jour	N?^NMNK
du littoral	ED9SYX[
du locataire	EObLJNF
du lundi	@IYTPHT
du mois	N<X@WMS
du novembre	O?P^RC8
du ponant	CYNI8MU
du pont	>GF=aRV
du port	4aA;5R[
du premier	Z8;>ZGV
du service	9XZIWH@
du trésor	aJMHELL
du val	LV=PO<U
du vallon	T?N;YFM
du vieux	^UUB:FA
du ⏎	Ha+SYD:
duarte	J[IXBD@
dublin	EcJP8CO
due	M<AKG1|
due .	aGZ/E9T
due :	Ad?a%4_
due after	bHMFDIH
due amount	aDJW?E8
due april	aBB0>>a
due around	?9KK?Eg
due at	Z<G7a>I
due back	66CE7?j
due by	Kb;D]86
due date	l6EHPD5
due dec	BKL@cE>
due december	D=HL^HS
due dt	hAI<9D:
due feb	66>5G5m
due february	S6O&M5[
due for	%o6PORA
due giorni	D>ZHASX
due in	;4<c%.h
due jan	44C%z>L
due january	aF;%Q6F
due march	aS9*>3Z
due may	a6I>TEJ
due mesi	FKaDWD-
due on	}:DX);C
due to	+D?v"2X
due volte	G[I^=J<
due within	;KK4Zg;
due ¤	rDIO3=M
due ⏎	T:9"^*^
dues	O%J*l3E
duluth	J6XP>Aa
dunmore	I^IMY8C
dunmore ⏎	?VL<fG5
dura	T>[BMFQ
durante	L9]O[GE
durante seis	?RML[MF
durante un	W9YTNLC
durata	;RbI>[<
durata .	IXULEN@
durata :	QAaMHNG
durata di	OVOD<LV
durata mesi	F=VF=bG
duration	Ja[KJI9
durban	TZIBYC9
durch	AW[DJY1
during	JE_NO=U
during the	QJX=<CX
durée	?eODBFO
dus	EE5Ng:a
dus niet	4PADeKV
duty	ZMO9FPP
duty ¤	W;X?WIB
duurt	Sa@M6EV
dw	DVKJ]B@
dwangbevel	fGBIAME
dwell	8oCF?J;
dès	GBI=RZX
dès h	PDGFbJ8
dès le	FJJC2Ya
débit	;5M6nAM
débito	>?l>YE>
débité	7AaH^=9
début	>aM@:FP
décembre	VB<^LLM
décembre .	JJAaK9T
décembre :	aCFUCGN
décembre au	JPaSMJ6
décembre nous	<HEYZKW
décembre vous	A@KaZ@C
décembre ¤	LWD>ZI>
décembre ⏎	R_QCB<O
décision	PL<WDKX
défaut	c8bC1E9
défaut de	f?TI:HA
déjà	YCFU;SV
délai de	T9HPLWV
délivré	?n?BPF0
délivré le	@kDBPF1
délivrée	>aDCaD@
démarche	BK:dOBU
démarche à	FAAaQBV
déménagement	]ZPG<I=
déménagez	K;bH[K=
déneigement	[4^6S=S
dénonciation	LEbNGMH
départ	UT:OF>a
déplacé	C@RIEAa
déposer	e]DAAD-
déposée	c<ALNLW
dépôt	FNMf-V4
dépôt de	MMJZ6YA
día	TPC9T8[
día .	BUT@ZEJ
día :	J?EIXLV
día de	QG=6X>]
días	GE_VMS;
días .	FRU>LWD
días a	@?fNXOJ
días ante	YBcC:J8
días de	YSI;XFG
días desde	RXFK>MW
días natural	e=OE@MT
días y	M>aIWL=
días ⏎	>Q[JASA
díganoslo	?OXZHLE
dû	YD7G_A0
dû ¤	iJJA@KH
dürfen	SZVQ4?4
dürfen sie	TBVW?E?
e .	OV>Ja?<
e a	REVJ@JX
e bike	KaA=]FA
e che	Q?[ZEM?
e ci	RAQJ?MZ
e f	a;GGPLO
e ha	A;ICWVZ
e il	J[PUL@C
e le	RVPW?L@
e mail	0Q_YWI2
e non	]KN:E@U
e poi	YI[F7HD
e se	i^6J5IG
e semestre	iFJ?=KA
e si	Q4OJHH^
e termina	OaEMINF
e ticket	<8K>JBe
e transfer	W=D=e81
e v	YLNRZ;)
e versement	t@@B'E9
e étage	?Ia@RKY
each	mD6S<GC
each .	n*@U(M8
each month	OP8:^8Y
each on	aGM<:DY
each time	UaHG?@P
each year	JZ8:VFP
ear	G=G@O?e
earlier	IfQ897D
earlier .	PW_CB?6
earlier than	GdIKIF;
earliest	Nd=:<9W
early	%GNXQfJ
early .	=?VaEB[
early bird	>9=7?r/
earn	;a2_&DQ
earning	2:GoI@R
earning statement	?GMfJN;
earning ¤	=GMaAG_
east	EG:3eFY
easter	.aN5VN]
easy	gIGDM9D
eat	>WB=98e
eau	k8H><G?
eaux	U<G7NC^
eaux du	PCG?UFT
ec	<CJKcIU
ecco	V>GUBTT
edificio	[ZMC?HF
editor	BVWGDZ?
education	7SC[@ZN
een	;HiEISK
een afbetalingsplan	fHBNEOJ
een dwangbevel	fGBIAME
een jaar	X*xM7C/
een maand	RMVB9DQ
een mailtje	?K]KFLN
een nieuw	4[LGSVG
een nieuwe	ZCZI@MJ
een reken	D?^IFIV
een week	NL=KZLX
eens met	PA>ZJJY
eerder	>n8aAE,
eerst	EDiETK8
eerste	PWLZ7>M
efectivo	H?@0l@5
efecto	<fH9NMH
effect	4eTVQ:>
effect .	NWVZGI8
effect from	?SISYEK
effect on	;dTCBFA
effective	M_ONF=E
effective date	SaLJBM=
effetto	Sa@KEMJ
eft	_4B^R>.
eftpo	8FK@oC=
eg	0[HcJ8P
eg ⏎	6XBeN8J
eggs	h:E86<W
egregio	=URTZK7
egregio signor	GZRW=L<
eh	YS9?UJU
eigenaar	cNEEKH>
eigenanteil	R]C4QA?
eigenanteil ¤	L^E6SBC
eigentum	b[BJ@NH
eight	Ge>aWG)
eight week	KiH>RN1
ein	RMaB]?:
ein .	^>G0a<F
ein anruf	CX]KGM8
ein gute	aREIIMD
ein guthaben	;UIbEKE
ein jahr	HCaFMJI
ein und	aHUBBKL
ein weiter	V?WE:FS
eind	:1eJVJK
eindafreken	J<@aRAA
einddatum	/ha6B;2
einddatum ⏎	>e9DQB@
einde	BdF9J=O
einde van	F_PMSL7
eindigt	:XhPLC/
eindigt op	3[aTRE/
eine	U^=G<XN
eine kündigung	E];>1D_
eine letzte	bHGGFNM
eine monat	i>M2LA:
eine neue	:dBD5IV
eine verlängerung	;iJFCJ;
einem monat	V9SDKJS
einen	HZXE?YE
einen blick	=QPM]MG
einen monat	C4aQOFJ
einen neuen	Hl:KAK8
einer	GUf=?M>
einer frist	E4dHMDL
einer woche	PFWF>KV
einfach	7Hf1P8Y
einfach weiter	<6pHBI;
einfacher	aNNLBNM
einfacher für	aNNLBNM
eingang ihrer	CT@[SJ:
eingegangen	TJ>6bCA
eingegangen .	LV=C^K:
eingeht	hBNACL=
eingeht .	hBNACL=
eingestellt	2XP9m@=
eingetroffen	E6V?;^T
eingezogen	/CN2s@2
eingezogen .	51S9oA7
einhaltung	NEdLHO>
einhaltung einer	REaMHO?
einkommensteuer	h:@S:?:
einkommensteuer ⏎	fCGJ:B=
einladung	@@LGHEc
einlösbar	;hA37N9
einmal	hSGJAG8
einschließlich	aJbU8A4
einschreiben	S?RYRN=
einschreiben ⏎	aJEMFOM
einspruch	aAGRED7
eintritt	Q8@W1VX
eintritt frei	@GIGDCb
einwendungen	TK=GQNZ
einzahlung	nFB>8E=
einzahlung bis	eIKC?G@
einzahlungsschein	hC?GCNF
einzel	V^CKSM>
einzug	F>_TRJA
einzuzahlen	g;<<RE9
either	NFg61C]
either party	9=jLGIO
ejercicio	?TUMRNG
el %	c<MW=KB
el .	k^@J:88
el amrani	PL_G@IF
el ascensor	a9H=KDS
el aviso	E8]DZJK
el banco	aE?OYHM
el bono	=a=aHJ;
el de	7SDK[K]
el del	aJIE[G9
el dinero	a<FW<S=
el domingo	8WcD>H4
el día	_=N>=C]
el idrissi	DaEVPF8
el importe	X>MOUJ@
el ingreso	cBHX5I=
el juev	[NKS89O
el lune	LG_V8DE
el mart	F6KEUFb
el miércol	T@_FGHF
el nuevo	NE[>SKL
el pago	i@F@KFA
el plazo	V:XJKKR
el portal	APTa>HG
el primer	aDVECME
el próximo	_3aC<JO
el que	?K[GQMO
el recibo	b&W4XF8
el registro	VFLZ?LQ
el siguiente	D?LW^L>
el sistema	WUCX@KF
el sábado	M1dP8BP
el viern	k;Q>3C6
el y	=FPaK=U
el último	AaBH]J>
el ⏎	L>T=VLY
election	01L7Z=o
electoral	B>JE@Hh
electric	WGASG0V
electric cooperative	]MM8PM>
electrical	<cKBXCB
electricity	;THr"@V
electricity bill	6IKp%MS
electricity kwh	WHOG7Na
electronic	6EHXOaQ
electrónica	dGMLBHE
elektrische	=cE>;Y=
elektro	S]=U5=;
elementary	H>IJBEc
elena	aZI;?CM
eleven	SlEIL;<
eleven year	:MKH[HP
eligible	N3UYFb6
elk	L;aC7UW
elk jaar	KAaLFY>
elke	<GYa5KL
ella	OXWE:GN
elle	NaM0W6I
elle est	VaVD<E5
elle sera	Y<T<PGU
elm	aI;Z+DQ
elphin	k;K@BA>
else	?^I?bKF
else .	Y<TSK>L
else can	;]>JHH[
elsewhere	3dK;DBZ
eltern der	<RSJEJX
eltern ⏎	LVUV8EI
elternabend	N;<CBCd
elvira	c?BFJHL
eléctrica	??E[ZGZ
em	DOSWS7H
email	>A]PaVG
embassy	aNG9^?;
emeka	7[>8M8[
emergency	aPUK2;L
emergency first	HjNLJM2
emessa	WM?DI?U
emessa il	XZFGKH=
emi	^ID8[>4
emi of	]<JDVB?
emil	^bLR96"
emilia	JWFR<JW
emisión	RDA=MG_
emisión :	ER@BRK_
emisión ⏎	bEFGKI@
emitida	gKNB=@?
emitida ⏎	^SSL?EF
emp	BINbGLB
empieza	<8OBQCe
empiezan	a@BZJJA
empiezan el	a@BZJJA
emplacement	J]LKSL:
employ	EPF<DEd
employee	*7AjNCa
employee :	4<@cQG[
employee ⏎	A=LA^MY
employee's	DAKLFJh
employer	"Y8CJ9o
employer :	>aC=?HW
employer contribution	;DLHEIg
employer's	>?DAaGd
employeur	8bD^>JF
employment	HX>E0=d
employment ⏎	F<K>DJj
empresa	QUYJPK7
empti	h8DAAGI
empty	Fh01V9E
en .	LIYEYL?
en agence	S[QC<I?
en année	a>[MDK=
en cas	CWQEV@S
en casa	9RPW<EV
en cour	5ElWAEG
en cualquier	dGTENJ@
en cuenta	2XV^^A7
en daarna	U:HI_L@
en dan	^JSA7AL
en dat	;SMI^LR
en de	RE@MC@f
en december	aCCGTM@
en demeure	_C;GPTP
en deux	aC;RH9N
en die	Y[@KQK=
en dos	c@WF:J@
en días	OaFL?YC
en een	O@VLHMS
en efectivo	=KK9jJG
en el	PUJVF>N
en enero	LROX>KO
en espèc	8DL5o@@
en febrero	B?^DYLC
en februari	IN@?Y_7
en het	R5SWQJJ
en is	BSZJ=JQ
en junta	cLIEHLB
en la	XCU[:<L
en las	;;]YSHS
en ligne	[ZYP1@9
en loopt	V_;XDMC
en los	Z^@C5TJ
en línea	SD>aPJ9
en met	WaP?DT;
en nosotro	?N^NJNG
en nuestra	cFUF;LF
en op	RS@M]M@
en schrijven	DcGLGJG
en su	F7Jaa?+
en taquilla	>WYJGN@
en tienda	QW@IQXF
en tres	T;LAZ[3
en troi	aODU>R1
en tu	;VZK@XA
en u	@VMSJHP
en un	S[N>0]7
en une	W=[LETF
en uur	?6TTRAY
en uw	I_9FTL>
en ventanilla	SUNCRK@
en vigor	F[OCWG<
en we	C[SMGK?
en wij	TXRKFK=
en wordt	aLKH1IT
en ¤	T9cMENF
en ⏎	<YOR^I7
encaissé	HBR>aD?
encargo	aUKE@EE
encina	Q:JANH]
encina ⏎	U>@CQJZ
enclos .	eQR)@=N
enclos form	=YU>CaE
encore	dQ9KG:M
end	T_U?HM7
end .	TVK?UB:
end date	6]GKaB)
end it	O]JBFI=
end of	YZL;J7J
end on	KhB6U;9
end the	I6]FKHZ
end your	Y5cC7CO
end ⏎	JjCLDI;
ende	H<VG@7c
ende :	:1?A=Aq
ende der	N5PBSEY
ende des	G:jLTN8
ende januar	fCCGHIB
ended	D,ATZ;g
endet	6WP-NcB
endet am	H9i7Aa*
endet auf	A<ULfED
endet mit	7aH@@GS
ending	6_LGS(a
ending .	eBEEF?Q
ending :	HINS_L9
ending balance	9CJ?=Lj
ending in	84[=iCD
ending on	WaWHJ90
ending ⏎	EaXQS7=
ends	"ga*Ke9
ends .	7eUIVQ3
ends :	>WaE=QE
ends and	>b>FMCS
ends at	=^B]>W6
ends february	<=FH]JZ
ends january	:VQBO^4
ends march	7M;:4Te
ends on	.bq6N96
ends ⏎	HF;H>:d
ene	ZP/HZ4@
ene ⏎	_Z<8Q>4
energia	UBB@[EF
energie	Gf2DUOO
energie ⏎	aTB3aA:
energy	]aDF@KM
energy bill	LGID=YZ
energy ⏎	RT:IP?P
energía	8@=UbJ_
enero .	<BUaMFW
enero :	EASGBIa
enero ;	54bDXJS
enero a	Z@U=RCL
enero al	GQF<7dK
enero no	KS:YSX@
enero se	:@LHfLH
enero y	C%VBPY^
enero ¤	ZAS[9F8
enero ⏎	K"?@LXi
enfant	NF]KRS<
enfant :	hNT?CGC
enfin	DV]NHM@
enforcement	ZIMLVH=
engagement	P9HPM[M
engine	VWI@>a2
engineer	%GI=JKq
engineer :	?BKESKb
england	<YJIQLW
english	N0C:CBn
enjoy	QTPMF1T
enjoy the	O1QO_BK
enkel	?[GI@IY
enough	X9nTGE5
enough .	<9^eHG?
enough of	::kKFV:
enroll	^H3;[DQ
enroll in	^F5=SFU
enrollment	]ILD=NV
enrolment	Z/X:7[Q
ensuite	^^M=P@.
entenderá	=IgJEOE
enter	D]9AaSH
entfällt	FS;Ad:S
entgelt	>8Y@?Ba
entgeltabrechnung	A>JdHH>
entidad	bIGJINJ
entiende	Z<]LCK?
entitl	PdC[->@
entitl to	I]E^2@H
entitlement	Jb8?6<P
entonc	7d8ZIIW
entonc no	C^BW7LY
entra	5UXIBXN
entrada	XQJ@BCX
entre	5CMVBFl
entre el	;LKZ1Df
entre h	G9^P=I[
entre las	;<aHDKa
entrega	@PHl0;2
entregado	P?E]K8L
entretien	AFELZ?W
entri	TLV2-2_
entrichten	l9A,5U5
entrichten .	M>LCC^A
entrichten :	gDG6ADF
entrichtet	FLKZ<HX
entro	l;W@2AQ
entro :	J]VA3Z7
entro e	_NPEGH@
entro giorni	S5YXaI2
entro il	a:OE4;c
entro le	AVUHTI@
entro mercoledì	6XcA>E6
entro venerdì	^:C:F?R
entro ⏎	S9NQFAX
entry	Kc8BTJD
entry of	K;NMMNe
entré	AcEFE?=
entrée	LXB5EH]
entrée libre	<=ACEMe
entschuldigung	2FJCZNd
entstehen	Q<N=ZDP
envelop	UK>TY;G
envelope	eR>aN:0
envie	PR]LHL<
environ	N<?Z:UX
envoi	b>JF;FY
envoyé	M@aCUH=
envío	ZW5XNKC
equal	QVU9OIS
equipment	3FZ;RYZ
equipo	9fOB>@P
equipo se	@YROKNJ
er	UCN=F@i
er avril	:DU;]?S
er bijna	@[LIGGS
er dan	I=KM_MT
er een	SFbHMJ5
er gilt	>GNXNJ[
er is	RUaKBK7
er ist	T8]J<HQ
er janvier	X3R:TPR
er juillet	SQTE?HS
er mai	HYKHaL>
er mars	L>LFK=c
er nicht	V<HEGJa
er niet	^^FG5JF
er nog	=bPIAKG
er op	RA@Z9JZ
er staat	V5]GSE=
er trimestre	[FCSEC7
er verlängert	S=FLFK_
er versement	iGIE1IB
er weer	Y<WNHMC
er ¤	a=B?=Ia
era	d++PcAG
eras	5oJD4>A
erbij	RTVLCJ>
erf	_PSCKC<
erfolgt	H;Xi5;7
ergibt	Z>LZ2G6
ergibt sich	bAMR5I7
erhalt	d>BE=KW
erhalten	047_pCJ
erhalten .	M%7Ja=a
erhalten :	VHIR3HY
erhalten sie	7EOcWD3
erhalten ⏎	QFK?YIE
erheben	S?RFRMR
erheben .	S?OFRMS
erhoben	[@B8UEV
erhoben werden	WGHGYM@
erhöht	Y>MFBKX
erhöht sich	[@AGCKX
erinnerung	aRV<UC4
erledigt	>=Ac_D5
erlischt	Gj@<?FG
erneuern	:7HBUEc
erneuert	OLXC>GV
erneuerung	?]NHWG:
erop	NIbFOD5
erreichbar	M=cJGOG
erreichbar .	M=cJGOG
erreur	c;@RUG:
erreur de	f@>EQHA
error	<H:AV7c
ersatz	AaNIFG>
ersetzt	TaQT:@<
erst	X-DOSUR
erstatten	_BGVJC<
erstattet	V=WT:IR
erstattung	:APgEHA
erste	[K[R(T>
erste miete	dEOBALA
erstellt und	R?SITMV
ersten	e5MJUT/
erstmal	>G]TP?6
ersuchen	h<P>=E=
erteilen	]FKF?JY
erteilen .	aNNLBNM
erteilt	^SMBPH?
eruit	GYRJSK<
ervoor	>3TJaZ3
erwachsene	H_?EYFD
es	AAaNRDT
es am	M^LE@DO
es bitte	Zd=L@KA
es de	RVWX8E6
es el	SWL<LGP
es ist	?DMDhM:
es kommt	>A^D[JB
es nicht	FXZX:JA
es por	@<TJWL]
es sei	aIWMHM>
es sich	Y>MGFNX
es válido	KBjNKM;
es wenn	aNNLBNM
es wird	;J]IFGW
esa	4UbCLG5
esa fecha	=aSHPJ<
escribo por	F?M[WJF
escrita	@JbPMPN
escrito	YNU@OE>
escrow	9KNeRH2
escuela	T6H;^DL
escuela infantil	CLJEaMK
ese	SaENNCA
ese día	?NQWSGS
ese mismo	R];GWL8
eseguito	lQ7;0@S
esito	CcOCCG:
espera	h[4B?KD
esperamo	HTVEZI8
esperanza	[TMG>EM
esposito	=?W><Gd
espèc	C@G3l==
essay	3;IR4Gl
essen	aDQI<IP
essensgeld	hMG9TC2
essere	K2X>S^J
est	<>VQUTT
est bien	BQ>DcKA
est bloqué	E;YNLNZ
est de	:RaFUED
est due	c7eH6L=
est en	7T[PLX<
est garanti	KQaGGJE
est reconduit	E2_H@IQ
est reconduite	DDfNJLA
est sans	R=IKaKQ
est valable	6aPGV>C
est à	[a6-=MY
esta	iT5WCLC
esta carta	Z>>YBNW
estacionar	]AE?TJD
estacionar en	]AE?TJD
estamo	M=PTXMJ
estar	VJ<:QE]
estate	YDJaM9B
estate of	T@Hg5>A
estate tax	SNOEXM@
este	K5hERY<
este aviso	@IADR]V
este año	NDdK<LB
este correo	;XPZHLB
estimada	M];YT?>
estimada socia	;aMHYMB
estimada sra	WS9RYC?
estimado	<WYJQTF
estimado cliente	Q;[DXK>
estimado sr	5RRYJGW
estimado vecino	WXEFPM@
estimat	_T<C"9]
estimat tax	oTH)7HI
estimate	8%ACFdi
esto	7NKIOWa
estratto	6VX;RBa
estuary	=HK]aFJ
estudio	MPCaQJ=
está	PLQBU:T
está en	KaBDWI>
están	C:XHPYV
esté	DbIF9KS
et aprè	G>]KHUC
et de	Ga;HcV6
et décembre	VEG=OI[
et fils	PM?<aA6
et h	?5aO;Ib
et il	j^97CL<
et la	^]IFMF2
et le	XQIM5H^
et les	_RP<9EH
et mme	KKYBYD;
et novembre	aE?BUIP
et on	7Ca>bAM
et rien	=Q:GZ[U
et sans	fM;H:GV
et si	P>MLXWE
et votre	=_G?VCS
et vous	UH^D=DP
et à	S<aIUH:
et ça	^>IK<]I
etwa	7PBb3QK
eu	1MY9a@]
euch	K6VZPDH
euer	W@^EBKL
eur	y"4^>@%
eur .	Y1Da'ZB
eur bezahlt	f9M<>J@
eur by	lCKGG>4
eur fällig	a9K8LI;
eur ⏎	e06^P+&
eure	_7>WV?D
euro	y0@7a^"
euro .	e@KR?b"
euro al	JEaNLMF
euro che	R?]FRLA
euro e	aa@J@M?
euro in	QNPJFa?
euro per	RUSKEL?
euro ⏎	t#81aC"
europa	AaOH@FD
eusebio	@cOEAEB
eve	S;U@BbL
even	Y?Q@CNX
even .	[9DIUN<
even for	YY>P@AG
even if	HRWSVF;
evening	Q7G;[<S
event	A5DV+k@
ever	4ELP=_W
ever .	:4ET7^Z
evergreen	U_/:K]?
evergreen insurance	Fo1KGLE
every	@JB<FsK
every day	V<JFJ_I
every month	Hh<AN=U
every year	D?OKDG^
everybody	QMNQ?3Z
everyone	P_S@GQ<
everyth	F/-NWfW
ewan	:IG[BF^
exactly	A7[BHJa
exam	aQHKIHF
exam :	?VXMKIS
examen	Va6THV0
examination	j(=Y%0U
examination fee	dEMJHK=
examination ⏎	U7G?><[
example	"SP&K~L
example .	><NE9ba
example ⏎	-Y[=K_J
except	PL]WKE:
exception	g;D>9FP
exces	OYUe'<*
exces ¤	I]ZQ6B6
exchang	B:HT_=O
exchange	>OA2S_S
excl	ONhH5K=
excl .	ONhH5K=
excus	B=EDAEh
executor	J?IaPBH
exemption	T>K;TF[
exigible	x<=92A7
exigible le	t=B<7B@
exist	:XTJ[IG
exit	AcPKN6H
exit fee	BiRNH82
exp	5f;NKY1
exp ⏎	DdGE>FE
expect	M69w%+R
expect it	OXK]EM4
expect to	B;Ia@Da
expedición	A]CB?DQ
expediente	^;I<V?N
expens	9AFhJ=S
expensa	jCLG=F@
expense	SZCA=BR
expir	<oK(,l-
expir .	a<?8IZJ
expir :	2a>C;_0
expir feb	AWHJT=R
expir on	FyT9%/*
expir ⏎	9jB@JX.
expiration	/b[@8^@
expiration date	6[EB>aI
expire	*jO6%NT
expire le	>Va<<Z.
expire on	9K<<7:f
expiry	RmE?I=6
expiry .	I]YLCN;
expiry :	JlNNMN5
expiry date	aPA@@:P
expiry of	P[PLAK?
expiry ⏎	?aEG]G,
explanation	FDNZ;OW
explanation of	FDNZ;OW
export	<_Ji3@5
extend	Edi6;<9
extend .	;o;DFI5
extend by	F-oCCKP
extend for	@RgLGI3
extend it	BkFEGE:
extension	JeJOBED
extension .	UaLMOA7
extingue	^g2K>L?
extra	GD@YFcG
extra .	Z0WDAb7
extraction	S<L7bF5
extrait	WBaT?HA
eye	O/;?T=m
eyes	W]TM=D:
ez	9c?E<@a
eén	RbEKBJB
f	Ch;0W1Q
f .	[ZBHQ<9
f :	iEP?:KB
f cfa	_EEKTK9
f lli	7SSDcG?
f ⏎	5W=:]>N
fa	MF_9*7_
fa ⏎	LYII?@W
fabbri	a9WR6AT
fabio	YXCX<LE
facciamo	=<fMCLP
face	A[X><WN
fach	U<aJSN?
factory	9aD?REQ
factur	JHbHSNB
factura	V4DLT2R
factura .	Z<REOHC
factura de	D@M@XKZ
factura ⏎	d7@@@EV
facturado	MJKZ5JY
facturation	XDYY8M>
facture	a'GBa5D
facture de	a@JTFIB
facture du	U891]DH
facture f	X:I@PDH
facture n	^BH@JBU
facture ⏎	X7A?O>U
facturé	P7HESDa
facturé ¤	@HHJUK]
factuur	a,FD[6.
factuur van	ZGMTGI<
factuur ⏎	W=?;S<H
factuurdatum	pD9E=KD
factuurnummer	pJ:I;KL
fahren	?JVIBI]
fahrer	L<DNU@U
fahrrad	Q8;TXER
fahrt	OSM@PBU
fahrzeug	>cF@>EH
fail	mFeI.:7
fail which	iFf>1F+
failure	D@H<6jG
failure to	D@H<6jG
fair	#A_d.H^
faire	V=LPV8U
faire .	??3Si?Z
faire parvenir	mDDB7F@
fait	NNIA>QX
fait .	AJcMKIJ
fait le	SA><ARa
faite	LZNCVI<
faithfully	P0XDaLS
faithfully ⏎	Q2YKXMW
faktura	X/9"f2&
faktura ⏎	J6>'j80
falegnameria	h@JD6GY
fall	gPIESF9
fall away	2cEWgD)
fall due	t6P6HD0
fall on	eAYP5R4
fall to	dPF=>J<
fall ⏎	@?IIYA^
fallen	W8<C_HK
false	W?SHYL:
falta	N1L[WEO
falta que	::P_PIS
faltan	gS>@EF;
fam	NW3=C]O
fam .	NW3=C]O
famiglia	1LhTQOA
famiglia ⏎	G?aI>WF
famili	dH8==-]
famili who	a<TCRH:
famili ⏎	O3;>A:k
familia	OQUSTE7
familial	<U=_6DV
familiale	Y>PMVME
familiar	EVTWHK<
familie	QXRWT0,
familie yildiz	Q@SU=JS
familie ⏎	HbMGAB;
famill	[@D?WHR
famille	>aVQTP<
family .	W8CAVUV
family dentistry	aKMK<OS
family ⏎	=_XTWL<
fancy	>MSWHKV
fanno	[@TKBND
far	aWR>8<H
fare	KF=N^WH
fare niente	A;T]VH=
fare nulla	?W>SXYD
farm	[QF1XHH
farmacia	a<FU9FT
farmer	TSIV>CJ
faro	K>GEYFX
fast	/aE5I^V
father	]LI;NGR
father's	M:LJPKa
father's name	H<MKRKa
fatima	5VWEX?Y
fatta	M:HBRI_
fatto	K@cICMQ
fattura	[7?Ia;3
fattura n	b6@@LGG
fattura ⏎	K4I9aA?
fatture	Q^KT5KD
fatura	h1:0X63
fault	UkA:J7>
faut	Oa[:4H3
faute	T>S9QDW
faute de	W?VF;EX
faveur	LFBaGIB
favor	aLFa8B?
favore	=VWi.=F
favour	:WKgAE=
fd	?QDJDK[
featherstonehaugh	<aKVQH9
featherstonehaugh ⏎	EcL[>L>
feb	LNA5IaW
feb .	H]6QOJM
feb :	M9Z=97g
feb ?	pND90:4
feb am	b<W^:@4
feb and	QRQQ9_8
feb feb	T@QEaY9
feb for	6Faa9?N
feb mar	];I@;<[
feb or	XXD=;<[
feb pm	V:HDLUR
feb so	K@YENC]
feb to	EBVW._K
feb ¤	x=BA.M+
feb ⏎	VSB:S_5
febbraio	AJS;EaY
febbraio .	:Ol-0DV
febbraio e	8G_VPBP
febbraio ⏎	K;;@HiS
febrero	DIVH<Y[
febrero .	:fT?A3T
febrero :	Q=VJFHY
febrero a	VO:E?J^
febrero al	>4FIFFj
febrero de	L@WCAaO
febrero y	DR]=<@T
febrero ⏎	G6E@=Oh
februar	P@Z[EU=
februar .	F?aOCXG
februar :	>[LHDIU
februar an	@@aHIIa
februar aus	>8UR[GT
februar bis	@MMBAR^
februar und	JO<R@d1
februar von	WIa?WB8
februar ⏎	Oa@1LQT
februari	W?OS6OU
februari .	D^IIK:V
februari de	8?Y@]a>
februari en	SOaI>JH
februari tot	=:aKEJX
februari zijn	>XYNHNE
februari ¤	H'ga3Q5
februari ⏎	TM<KCJV
february	TGFD9__
february :	N/HPTKa
february ;	KXHL3IX
february ?	qME088J
february am	3=LBDAm
february and	XIS<F]E
february as	C?EEaBX
february at	>6TQ0Bq
february between	B?JC@Ej
february fees	JKND]E<
february for	CTiN>T+
february from	]69C>9d
february if	SF3ECWa
february in	VQ[[CE8
february is	K=R;bUK
february on	gHN>P;;
february or	oLA9IY*
february paid	TOOFNN?
february please	R;J]?FC
february pm	L4@:6[a
february so	A]<SPLH
february the	XOP7:>[
february then	7XV:;b5
february to	H3_0/_a
february unles	TjP:5?5
february until	??EJIVa
february we	aS5=<PQ
february we'll	GQE3RJa
february will	b9@6-Db
february with	8FQGBh>
february you	NMYHB=W
february your	0XDROP[
february ¤	[3:IRO=
february ⏎	QD==IJe
fecha	JCNQT>V
fecha :	FJC8dGI
fecha de	NMLY??S
fecha límite	lLV>,F7
fecha ⏎	5@HaaHR
fed	JAFeDL?
fede	=8WM_MH
federal income	FKNDDLd
federal tax	BMNaMOJ
fee	a7G:ad5
fee .	R:Z'^WB
fee :	aCNKPC>
fee for	N7A:OaZ
fee is	X.X7SRT
fee of	X6RC=bF
fee r	]9>DKCX
fee receipt	>TJIcM?
fee rs	aAEX/=K
fee ¤	YTMDZD"
fee ⏎	J3?^OZH
feed	R9COW@L
feel	QJZICa7
feeling	9=nGTF7
feeling .	C=hKBLD
fees	z;I1T%=
fees .	FR@?XGT
fees :	L]GAaA2
fees and	I:HYXCP
fees are	RTQ@ZB<
fees for	a;B5a;(
fees ¤	|PB/39B
fees ⏎	f8L6T@/
feet	AaAYEX?
fehlen	a5AX7BH
fehlt	p=8B?LD
feld	[NB9TEI
feld c	ON:CZKP
feldman	UALZ2A_
feliz	GXLUWC6
feliz año	IWIWSF<
fell	cFH;RBE
fell due	k9GGAM>
fellside	5^CaPa5
female ⏎	GBLKJLd
femi	I>EZ48e
femke	XXC;SGI
fenc	bOEDET:
fence	DT9aEg%
fence weld	[LH^?H2
fenland	HVG:U<Z
fennel	?OUaWB>
fennimore	8lO;9DL
fenwick	KCLU@D[
fera	H<^LZKG
ferie	=8KeCCM
ferien	PNHO=>Y
ferma	@_DEPIO
ferme	Y>a?S6H
fermeture	>:UFA@f
fermo	OONB5A^
fermé	PM@NBQ[
fermé le	a@HK?Ja
fermée	B5CAE8n
fernand	<aIB@ES
fernhill	BLHCaHT
ferrand	Q9BKV@Z
ferrand ⏎	Y;EK9F]
ferrante	[OUT@>I
ferreira	>RQUSPJ
ferreira ⏎	BVSZY?5
ferretería	TTM9YE@
ferreyra	I9;XB]W
ferri	VW@=V<I
ferrovie	;[KV?FT
ferry	DZ>NK<U
ferrybank	LM?:04e
fertig	a<CKCCX
fest	CTaM5VG
feste	HUJH=H^
feste .	@C^OJOP
festgeld	9aPA?WA
festgesetzt	aACa6DG
fetch	LW?U5GR
fetch it	D?HQ>Qa
fever	Q9LJJIa
few days	a;QEZG8
fewer	Y<_LIJB
fewer than	Y<_LIJB
fi	ZJTG<FU
fianza	:aAX8GN
fiat	aA?@XHI
fibra	SIW8MX4
fibre	KIH8a_9
fibre ⏎	UMMKYQ;
fiche	=SI^OJ@
fidélité	E@CBXa9
field	YXO0E;R
fiesta	EFJC7Z^
fiet	8S;N5bM
fifty	:_@CP[D
figlia	Q>RLSMU
figur	IMFKIIa
figura	]F7C5Gd
figure	R:PYXE<
fija	^VFL<LU
fijn	_6UDJI@
fijo	^R_E3C<
fil	<QYaBH<
fila	JdO<MG.
file	MXc*@AR
file .	aNU:-A]
file ⏎	?W:C[HW
filed	GTG;=YX
filing	g=JG8@L
fill	?LUHES]
fill a	B@HKHHh
fill in	*@aZ6YW
fill up	>[QHGUJ
film	8aUDQW=
filter	1;V;WBl
fin	<fVI0M=
fin .	81kMHJR
fin de	2iYJ9M%
fin del	^a<JBLI
fin du	SRS@UI:
fin le	Ja=<:["
fin previsto	L:CKKKe
fin à	Q>XNYNA
fin ⏎	BcAJBHA
final	R18V_UD
final balance	bANVDG?
final bill	8<FFeBP
final date	iILH;K>
final day	BHI<CbK
final de	V>Q[>LE
final notice	X;=FDd4
final payment	N@K5cB?
finale	L6D66:k
finally	0MeF9GW
financ	LIK;:Od
finance	bK5X6TH
finance ⏎	]2CUWDD
financial	]CBPO@F
financial assistance	RFN<ZJI
finanzamt	R95VJ3T
finca	PBK7XBT
finch	NZQ86MW
finch ⏎	TUQ=?CV
find	B7C[G[a
find a	5:HUENd
find it	?6DaSa=
finden	E7aD[IM
finden sie	I>XIaMF
findet	>3[UJWR
findet am	9<<XNYU
fine	aJD"a<J
fine .	R7RAa?T
fine :	c>LC=Z8
fine and	]@K@Z@9
fine del	P^GH@MD
fine if	f@GIFHB
fine of	kLEE?C=
fine ¤	>=J>n:2
fine ⏎	bPKH>KA
finger	W.aQZB5
finger .	a6VCZC;
fini	78X@aD^
finisce	5Oj>;A1
finisce il	:KcCDF?
finish	)x>"LYC
finish by	?O:C9De
finish on	6rI%I=G
finit	JL^PM?3
finit le	<R[FCGC
fino	DZQ;@NY
fino a	XJO=VV<
fino al	?^N=?K]
fintan	:TDYaI7
fire	GPFK=2_
firm	aMV@;HM
firma	BAL[?[[
firma :	7OOVMHV
firmado	^DJS6;R
firmato	J>[KSBW
first	W6BYGaN
first aid	9h>9J2K
first bill	YE@H^ND
first clas	]=PJF]D
first day	3XF71Mf
first half	UAIGa=M
first installment	cMNFMMF
first instalment	HDXHVZ>
first lesson	DQ]CZL5
first month	],GT7j2
first of	sH<2>:1
first on	?TW4Z?S
first one	d>R9V<A
first payment	a3Lj;B9
first term	J5LMAJe
first three	GADHFg?
first ¤	hILOH5B
fiscal	@:X>8Zb
fiscale	MZTTDM=
fish	NQ:M.L^
fisioterapia	@CRZYMD
fissa	QW@@ZE;
fit	fZ;9J<@
fitnes	IaM:UQ<
fitnes ⏎	WaBBXA9
fitt	@46"WoO
fitt ¤	V6C=X7Q
fitter	MJGHHa?
five	AaZaG&>
five days	UWJW=GC
five minut	@OKJJJa
five week	8b]@@AA
five work	TFZ?_I9
five year	7gVY3<>
fix	[_<7NH@
fixe	N[:SUS>
fixed	7wH4K3M
fixed .	GaRHXK:
fixed rate	/cLC;PP
fixed tariff	MIbGGHM
fixed term	6l0?WD9
fjord	GAHDDg8
flame	]aMAFG;
flat	NT=RDEW
flat .	a^KHBB:
flat b	_?HBOMQ
flat ⏎	@JVV+La
fleur	Q9ICM=a
flight	QG8Y"Q_
flight from	V?KT@aE
flood	2N?]C:]
floor	ANNR1Ec
floor ⏎	?7OIIVd
flor	S=MMDKa
florian	B@^Z=EO
flower	E4EU9:e
flown	[cG@=@3
flu	0FR@9=j
flue	QID;T=V
flue swept	[;KBWB9
flur	IaE8<YD
fly	<m9-ZI8
flying	YMI<9a6
fob	UIN=_C7
foglio	aaOD7F=
fois	V;IRXLC
fois .	K=AaGEW
fois :	e>DR7=:
fold	PK>@9W[
folder	8I?YVTR
folgen	]a>EKLH
folgt	PFM>AIa
folio	:6DNTG]
folk	FTY?ZQB
follow .	_:NONCF
follow :	O@IV=VU
follow on	aXSARL:
foncière	R<BPT[=
fond	jPBF07H
fond er	aKJEGL@
fondo	EHGaQ9I
food	Lb7:OCT
foot	a<SXCGJ
for	KIGDFaX
for %	:=HDBj;
for .	aD<:N1W
for :	KP<G[NI
for a	6Yb6D[L
for all	ESCAeR4
for an	BM8;9@j
for another	N=t381Q
for any	?YLMaFB
for anyone	6ORIHl6
for april	BEDIS;^
for as	;WOFWDT
for beginner	JYGS9CO
for being	e6YPL@?
for by	B:EOd8Q
for choos	SWR<MEJ
for christma	ORNUEV<
for collection	KYJ[5CM
for days	<YdG?^<
for december	a@G9[EP
for delivery	5?I6R_X
for each	dVSA<J9
for every	OHY>7PW
for february	W(8+g4a
for five	?WDU=GZ
for four	aDB@IEa
for free	]KDCA[?
for from	8MWK_KW
for giving	<8A9O^U
for good	aZ>>QH/
for her	CbUKJF>
for his	XWDA<BP
for home	H=CF?Z]
for information	=6B99Br
for is	f9ED=BK
for it	]/Om@3.
for jan	[;DS>8Y
for january	Z3<<bEH
for jury	ABJEIHc
for lett	8RADaFI
for march	X5Y9Q>O
for me	a5B>DC^
for money	V7=OLCa
for month	0fY;I["
for more	Q^TY?I5
for mr	MZC9=MV
for new	6IK:McQ
for next	GC]C5;]
for non	UR7H<M_
for noth	6ZABZPK
for now	XIHA7Ba
for october	XMNKZN<
for on	D5B75o7
for one	FWb6R_%
for our	X?UJFW;
for paying	/NOAoNG
for payment	W;H,a<E
for renewal	(cC:ZSC
for sale	KaII<E@
for service	AjJGCL2
for stay	>K:C1bX
for successive	C:lOJO?
for taking	[YXFBG>
for tax	C8KDCaW
for that	DDYaQ9N
for the	O3TRLF_
for this	_TMZDJ4
for those	8;DWQDe
for three	HcIXR:7
for to	FGML?Kc
for twelve	5_Va8@>
for two	+~IQII"
for up	XGYY;@M
for which	aUW<DE3
for work	9fGe4B@
for year	?Aa?76h
for you	LIM]Z<B
for your	^G=3NVR
for ¤	=GSH@v6
for ⏎	S0YFL_I
force	;XT7R=R
force until	=TT>4AZ
ford	RM=C@[Q
fordern	dEDMDOL
fordern sie	dEDMDOL
foreign	CfKIIL=
forfait	V@TRI:N
forfait ¤	]C:BSIB
forfaitaire	h@GFLD=
forfaitaire ¤	aCHHQHB
forfeit	MTX88a0
forget	%VF2u6J
forgiven	2@M>q>2
forgot	^QCYAH>
form	ADTDC7m
form .	/7bZXGZ
form a	EkHJEH4
form and	ND5F]HT
form by	<4KVAAd
form no	F:JYAGa
form of	@DRMcFL
form to	DKcT=FP
form ⏎	VZK=J@K
forma	CRF6fCG
forma de	D>C;fIB
formulario	=DBWAGa
formule	9[UCLNH
formulier	8Y>^?FU
fort	1QcAERT
fort .	E<iIEM>
fortnight	ZZNTDC:
forty	:aLSPV:
forward	I5OFL1g
forward to	aPLG9CQ
forward ¤	/@Q[HAa
forward ⏎	TAH;0If
fosse	hJIK;LI
foto	R]J:CAL
foto .	VO@I>Ma
found	N]JMWF5
four of	YXPH@D9
four week	P7]g<6N
four year	Km=?HC0
four ⏎	GNDIF@b
fournisseur	C@LH^JY
fourteen	aQJGJD=
fourth	_VIMAH<
foyer	]OARF>O
fr	MDJHN0^
fr .	h6TP<5G
fr uhr	IZKF^J:
fr ⏎	<a>BaBN
fra	8UMK]JQ
frai	R9J1PhD
frai .	^C?F=a@
frai de	NL??Ve)
fram	@:K=fX:
frame	R^A9U7E
france	8RKCaGX
franchise	d<aF=M=
frau brandt	K^HUC<F
frau dr	PS]=PJB
frau mag	^O?Q6GO
frau magister	aGSBGMH
frau petersen	H_AF:DX
frau ⏎	Q4F@aYM
free	-J>65~Q
free .	MK,(ROa
free cancellation	=>:=F1k
free childcare	LaL@XHE
free entry	:f7GXH5
free for	KCJA<Z[
free hear	C?IGIf>
free month	A]X>0/P
free of	>FTY>1a
free on	8XWFDFX
free to	7_:A=aB
free trial	:Rd@=K:
free with	V6[I?b<
free ⏎	K4<;<m9
freehold	aAMD@KT
freezer	<8HX=@e
frei	@R:QK4^
frei .	KbNIDJ>
freiburg	8GSDaLW
freitag	XE[P1PJ
freitag .	NL[T@IF
fresh	2p@VE9D
freuen	1FKP9Vb
freundliche	JSYPOG<
freundliche grüsse	HYSNWI1
freundliche grüße	OEaQ9LS
freundlichem	E^;V5LV
freundlichem gruß	E^;V5LV
freya	nAH?:>E
fri	>,F%Z"w
fri dec	WEK@MA[
fri feb	M@HC^9T
fri jan	U5B8>:j
friday	a9PeD.H
friday december	X<EZ5;O
friday february	7QTaZ<1
friday january	Q8RIZDS
friday march	aSKWA:B
friday th	WJWR<<L
fridge	:3BVJ5i
friedhofsverwaltung	ZYB>3IO
friend	?T:*]gC
friend of	/L+-[[_
friendly	aDCE?UQ
frist	DL]:]>E
frist .	WYC@QI?
frist kündigen	AcIA=F8
frist von	I2dFODI
fristgerecht	Lb8AVI3
fristlo	mF=I<MC
from	=N8PLZa
from .	S4?X1Kg
from :	6a[K>VN
from all	ODTY<?U
from am	8EJD9>l
from april	HRGNA)a
from august	L>@6YDf
from december	^IERDZ>
from feb	A@TT@]P
from february	@R2PBUa
from jan	2gTaGP1
from january	NTGR0WO
from july	@>RO<Ja
from last	VDDa:>Y
from mar	W5ZT>]K
from march	V3D>CEh
from may	>7^aGVO
from me	YEJ>a>=
from mr	REM@fE8
from mrs	=@JG^[?
from november	5:IjV;Q
from october	7TJc<?I
from our	GYB[A[=
from pm	:THEA9c
from r	7;Y?Bg?
from september	L>@XSHS
from the	TW<:V;V
from then	Ca^>PN.
from this	SNPF;=Y
from to	ZI>.BIc
from us	OH8[VNK
from you	dQg?5;;
from your	QNR"p"?
from ¤	"GD'S~>
from ⏎	9a@WG1P
front	VINX4MP
front and	LUJCTY8
front back	aCK?LR<
front desk	MV[YD;/
frozen	K@MWRa:
frühesten	AUKRB:S
ft	ZD11EAP
ft ⏎	[?<5D3P
fue	TVFCYI7
fuel	VJ<JSa)
fuent	[;UFPLT
fuite	SZ=GVBB
full	9TCK^SL
full .	*ACHXaZ
full amount	tGLF9DE
full by	m:FO.P5
full days	HLNG^J@
full fibre	D9DJGfO
full on	RFJ;bLM
full year	L;P;<Sc
full ¤	ZaGKJ@G
full ⏎	8[G8Q=W
fully	.ADJj[B
fully paid	9RKJgB5
function	OCFAD@d
fund	KX4gF1E
fund .	YMH4VBP
fund hour	bIMCTK>
fund ¤	X@E=Y<9
fund ⏎	69DoJ<Q
funeral	bFD=aS.
funeral director	kCL9DFB
fuori	Y=QHLW=
furniture	G8AY/a[
further	RIZFf4<
further is	A:KD^L]
further month	?6lMFLA
further notice	WLSC:AV
further to	:;SYWJW
future	TACH>UX
fällig	^_-&O/J
fällig .	u^92*C.
fällig :	PZI9ABP
fällig am	hYA3=;H
fällig ⏎	:XL6gDJ
fälligkeit	dLP*P<5
fälligkeit ⏎	XFT9WAH
fälligkeiten	aIIHKLE
fällt	YZO>NH;
février .	IQW4TGP
février :	>WTG=aF
février pour	VOT?X6M
février ¤	T>B_88=
février à	]RJ=7LT
février ⏎	QKHGHaA
fête	OSW?4X@
fête .	LIWJ@VL
fünf	GbERTT*
fünf jahre	H_BDZC;
für :	=RI:T^:
für alle	YaNBDH0
für das	IWFFF2a
für den	LX?F]<F
für die	C9QWN+c
für ein	<8eIYN=
für ihr	><ae>G;
für ihre	_I?FC>W
für ihren	BZHB?EV
für januar	bVQK7M>
für monate	;]XB@FC
für sie	GS<AI^U
für weitere	ATaIDIE
für ¤	81s<:a6
fürs	UF5:SC_
g ⏎	>aCZRM:
g'day	+YQPYDF
ga	P_;AUAO
gaat	LJV6ZKJ
gaat de	eJ@NENJ
gaat het	aTQI<MA
gaat in	OW=G;Lb
gaat niet	7OJIgIO
gabi	OWSMJL?
gagnon	ICX9aEQ
gal	i=H4AR8
gal ⏎	dHJ<OAB
galette	IEH8E[Y
galette des	F@A?:U_
gallery	RCIGFAd
galway	WaQS2O:
galway ⏎	QTKY8RI
game	WZ>62MN
ganz	T/aFTFT
ganze	YBOEYN=
gap	XHQ@a<.
gap .	_TALID=
gar	@KJA5Fh
gar nicht	CLDB5Fh
garag	9dNE?DX
garage	PaL>=0P
garage ⏎	Ea>CM2V
garaje	6SbHDD5
garanti jusqu'au	GKdLGIG
garanti seront	bDSI?GC
garantie	Gv8LLJ"
garantie de	Wa>DBGD
garantie jusqu'au	ICfOIMB
garantie ¤	PBOU=aG
garantie ⏎	@oB<;=:
garantiebewij	@k@A:A;
garantiebewij ⏎	@k@A:A;
garantito	RaKJUH=
garantizado	B;mOJNC
garantía	?aNRWN7
garantía de	@4aD[KU
garantía ⏎	BeBB<U=
garanzia	Ld7E?FH
garanzia ⏎	BgAEBD8
garde	2GgUU;P
garden	[GECa3R
garden waste	W>UDRIN
garden ⏎	XPUGOE@
gardener	^RO:T@:
garder	Ks%A<XE
gardez	E_X@S;6
gare	CPV@O@[
gareth	EeLEIG?
garnier	?HGODHa
garside	HGDDaIN
garten	Q;ZD>IX
gas	O]L/OLL
gas bill	_JJ9TK9
gas main	J<JLKGd
gas safety	Co@<5B>
gas ⏎	POH9G;b
gastherme	P8WC@Da
gasto	Q286TcM
gasto de	Z;E?IaA
gate	FaKIQDJ
gate .	SYCW<8J
gate code	PBOA^?K
gate on	HPVWN=U
gauche	a]CA;D=
gave	(PNWaFR
gave us	8MKXTVW
gave you	9jQFDH4
gavin	A?V>bIG
gaz	H;SBd@Q
gb	+R=NmPG
gb ¤	8>FCf[H
gb ⏎	>b[JMI4
gbp	S<DAIi0
geachte	LYO;CZL
geachte heer	?dJIMUD
geachte mevrouw	OLA=FYY
geb	LhH&P6C
geb .	LhH&P6C
geben	gH[C5BA
geben sie	dBV<2IP
geben wir	WaACKH;
gebi	>j>C8D<
geboren	CTLVL5R
geboren am	:?EVADb
geboren ⏎	SLETS><
gebreke	fBFIBME
gebühr	SUIBHW?
gebühr ¤	aJODPA?
gebühren	QQP?JDT
gebührenbescheid	gJHE6IH
gedaan	DH6R=Ae
gedacht	Ka>I@EU
geef	[VJV:G?
geef het	I>ZYFLG
geehrte	8PJXXLL
geehrte frau	5OI[ZNI
geehrter	XV>OI:L
geehrter herr	YW9OJ:M
geel	@Y<AP?b
geelong	>fFJ<W8
geen	CSD+VRb
geen ⏎	_C<EMKU
gefragt	H5^GCHW
gegeben	REDTZL@
gegen	ZICNQa-
gegen diesen	NDDWXK=
gegenstandslo	FBA:jH8
gegenstandslo .	JDB;gH;
geht	UX^G8=?
geht am	8K[aBLE
geht bis	TJdB>D0
geht das	lC?F?MC
geht es	DeKF?JH
geht's	K1oFAJ<
gekauft	<fBF::7
gekauft am	>eJA<;:
gekregen	AaBGaJG
gekündigt	XPOE<ER
gekündigt .	fGPI@K<
gekündigt wird	T9PKIKW
geld	s34aBO5
geld nicht	mH:F;MB
geldig	AvF8.S'
geldig t	BiEAE@7
geldig tot	;fHB8Y9
geldig van	EcAGFB?
geldt	NFT>WBM
geleden	DSMY?KX
gelegenheid	eFGJ@LF
geleverd	[?XV;E=
geliefert	E?MZV=C
gelieve	oBKC5FA
gelieve te	aKKKELG
gelten	@5aCNWT
gelöscht	IS=POFX
gelöscht .	IS=POFX
gemeente	Aa5@T,^
gemeentelijke	cGDDEGG
gemeentelijke belastingen	aKIDEGK
gemeinde	JO9K84g
gemeindewerke	aACR@BW
gen	S9XZ9AM
genannten	<E:DfMU
general	@bCFTPL
general insurance	@]>XYE>
general meet	?MVDFKa
general rate	bILMJM?
generat	UWXAYG1
genitori	H/Y8CAc
genitori di	^EAJTN?
genitori ⏎	::[BPE_
gennaio	X?EOFPY
gennaio :	7LUZWHP
gennaio ?	iF@E;F?
gennaio a	K]ZB=J>
gennaio al	@5E=4aa
gennaio alle	3;dFTJT
gennaio dalle	FVBIA?a
gennaio e	K=KY=Ja
gennaio non	T=UF=[D
gennaio ore	G=H?77i
gennaio si	@6cHIJZ
gennaio ⏎	U<?YMIR
genoeg	RO[=SG;
genoegen	[?QDUH>
genoegen ⏎	_BYF>I@
gentile cliente	JPjR@D2
gentile sig	=PH;f=N
gentile signor	HaAS9HT
gentile signora	c5XQEE@
genügt	ISe7FU*
genügt .	;R]HTI=
genügt ein	I^RGFN=
geoff	ZPG@SGK
geom	UPJE8UU
geom .	UPJE8UU
geplaatst	UQSAQE@
gepland	@PEKUE[
geprüft	P_BRFA:
geraghty	i=MR5GG
gerda	=VJ@X@O
gern	UaI4H?Q
gerust	:QAFaIU
gerät	AaOCA@?
geräte	<iBB<C<
gesamt	vA5K<>:
gesamt ¤	nFC;C?A
gesamt ⏎	aG>FNMI
gesamtbetrag	4HHHmMJ
gesamtbetrag ¤	-INJnML
geschlossen	MFc;H6T
geschlossen .	WBL;O@Y
geschorst	^;DKBMa
geschrieben	M<:B[JZ
gesendet	J=XJCJX
gesendet :	J=XJCJX
gesloten	VTB9-O]
gesloten op	d?PC=Y8
gesperrt	A^0CW>Y
gesperrt .	Oj6LGJ9
gestellt	aEOB@Z@
gestion	=NYFCaC
gestione	SSHFZE?
gestión	[<_IGLB
gestoría	YRNPBI@
get	H74a0zB
get a	GF>G@q>
get in	89D]?;h
get it	aDOAOPF
get on	8NH_9VN
get one	DFXILaA
get the	MRMW'a:
get to	M@HHFMb
get your	NA9@DUa
get ¤	4+An1a9
gets	rOLD*P4
gets you	TXLVV?5
gett	FUXU&OO
gett this	Z:dH@SC
geven	XN]G<J;
geweest	N?JGQKa
gewesen	O;>BWJ[
gewohnt	1=RG^Ba
gewone	TTaE=F;
gewoon	>3_6]WS
gewoon weer	KURMWK@
gewünscht	<U;F]IS
geyser	NAGEaHC
gez	@GLFSE^
gez .	@GLFSE^
gezahlt	L:2dP97
gezin	=[N?YFS
geändert	K;PFZX?
gg	[aMQ/>7
gh	BdEIRH=
giada	9aYI=S>
gialla	::WCVE^
gibt	BDF1Ma[
gibt es	.LF7IcZ
gift	"yF*WCM
gift card	'e<I@ZK
gift of	:UTBZIO
gift voucher	6sF<?<5
gilt	;aUG88Q
gilt bis	Bf?><?@
gilt der	@>NKGN]
gilt für	=STIBNV
gilt noch	ATaJCJ<
gimnasio	GLG8Z5W
ging	=A<DhIT
gino	R;PW<H[
gio	YU>E;DY
giorni	U@^PGLH
giorni .	I<WZUVE
giorni dal	d;QFJH@
giorni lavorativi	MEeKDMC
giorni prima	V,dH6GP
giorni ⏎	Y<aKEMB
giorno	FkFG"BR
giovedì	CC[8S=Z
giovedì gennaio	5JaB<DW
girl	a/=/d6;
giro	C<Y3_DV
gita	P6A:Y>X
giugno	]OQOQ?%
giugno .	8aQHQI3
giugno ⏎	a<8?]F<
giulia	eBL9N:*
give	RNj=DIE
give a	?O_H@FQ
give days	KL]MPN6
give it	4MfNK5O
give me	4ZV?JF^
give the	RaOA3;N
give us	3Zh@L9@
give you	eCJRA_-
give your	aRKWG?6
given	aXL8HHG
given name	IfMLKK>
given to	Z7C=<cM
giving	"DPZW]P
giving you	AgFT>M4
già	KY>HRXH
gk	c]DE4GF
glad	FA[<ZBO
glas	CQKPcK=
glass	BYC32SV
gleich	G1GTBFf
gleich .	H5LFIGc
gli	aIT?U?F
gloria	>QW@UKX
glov	8PMJ<Qa
glycin	UI@TNDS
gmbh	KNGXP<J
gmbh ⏎	WFCPH?Y
go	aU@-NVM
go !	aV=1V;<
go .	TW?=D^D
go ahead	7RGC[b9
go back	_M=J2XK
go off	k1C7L2S
go on	ZXJ+>GX
go out	H@ZS6WX
go through	hV6B:K?
go to	VGHWB7[
go up	BQYA^Q;
go ¤	9IJJiAA
god	?:BR]a9
god bles	?=G:[e8
goed	8MTHaQF
goede	ET]LEK?
goes	D3PhZGK
goes back	;::aHcB
goes from	52O8V;j
goes in	X=GQ>RR
goes into	A^MNWJ?
goes on	'DhJf6B
goes out	^8BK[@C
goes to	k:=OF&L
goes up	8CBhBVI
goff	S[EL9DM
going	?[ZaB]#
going to	fGHODEE
gold	a<C7aOE
golden	KFFIS[?
golf	VML9[?K
golf club	X7IDaBQ
gone	3aYLTSB
gone .	CABKa;a
good	0w?DBSE
good .	4bDDO;S
good for	1tD:?R@
good news	F=KgMQH
good on	dJX@BK6
good through	2eD9Ka8
good till	:J@JDaT
good time	<VK=^>M
good until	@fP6'JN
good ⏎	T@HZ?Ia
got	9NPVa0U
got a	?FV,LS]
got it	T;F8iA1
got the	B>Y<UCa
got your	PUKEN:Q
gott	6EW=_Ga
gouden	E^FORF=
govern	ObJEUM7
government	ASL@YHV
government of	;XHDTHO
gp	JQO;:Ea
gr	N_D]H:6
graag	l6Z3>:M
grab	YT>22_H
grabstätte	@P;D[LQ
grace	k>Z>:?K
grace .	f?CL>JH
grace period	MFbJPL<
gracia	]UA>W4A
gracia !	a:R8M?A
gracia .	>cJSLJ<
gracia por	;NI@b?X
graciela	bOTA=I?
grade	cMIWD6>
gradska	fMOD>OD
gradska plinara	fMOD>OD
graham	H[GC3BR
gran	<DaAASa
grand	@1a4OdQ
grande	0bHQ9VW
granite	=]>@8?b
grant	3g4f"KJ
grant .	HhE>>FD
grant for	9ZLaABQ
grant of	X@QH?ZW
grant on	O[MWEI>
grant ⏎	FbCJABQ
gras	P8J3BUb
grateful	o9F:AE=
grati	%MIC(ga
grati .	LMDY;WR
grati ⏎	1GBVQaS
gratuit	MRWBOX-
gratuita	>+^9/Ye
gratuite	C@EELKd
gratuitement	PaKHIT=
gratuito	?a9EAQV
grave	aa=@<FJ
gravel	h=VE@>7
graz	;jU@KC6
grazie	[E?CL/X
grazie !	e<>=BEC
grazie .	<>OFbL[
great	[WA<XW+
green	XaOLNH;
green ⏎	=<Ib4PU
greenhouse	V?GPSER
greet	K=QDDJ]
greta	j;DA9Q:
grey	1@HOZ;h
groen	4SZaIGK
groene	DLW[?KL
groep	I<9<<=b
groet ⏎	>JYJHXQ
groeten	0VaOUAG
groeten van	>SSLJMS
groeten ⏎	=E]TZI>
groetj	a?O<L?X
groot	XZTFEI>
gros	<HJg59Y
gros pay	EKMaCG=
grote	>BJ89Z[
ground	aJE*+K[
ground rent	u5F95B4
group	JQ?+EVa
group is	BePGEI9
group ⏎	eE=98AX
groupe	UWATND=
grove	J@F@APc
grow	[>J6cU7
grower	8=Wg;?G
grown	]6CV98P
große	@TNRCDW
gruber	EVaZAJ:
grund	<ALS;>c
grundprei	DaDAXA?
grundschule	KGB;O9c
grundschule am	Q59=9;i
grundsteuer	l?>4DE<
grundsteuerbescheid	_EH?OGA
grupo	>XAJIXT
gruppo	6_WGUK9
gruß	KhLCA>C
gruß ⏎	Ei.R=HO
gráinne	4X_a>E=
grüezi	?TZ?aE6
grüezi frau	A:gFSH@
grüezi herr	K]BFaK=
grün	^YADPI9
grüsse	HXVNVI/
grüsse ⏎	HYTNWI0
grüße	>WTEYAP
grüßen ⏎	JQS<YGK
gsm	gGHJ=MI
gst	o4U;Ga'
gst %	aXOJ@NA
gst ¤	KKMAaV=
guadual	VDHXQJ?
guarante	9JN2dOP
guarante until	=QaDI>W
guarantee	%]>1]0X
guarantor	GPLUZM@
guard	hBCF:W>
guardamo	@a;JaM@
guarde	I^@Z9K@
guest	8GVG_PN
guest pass	<L]Dg=1
guildhall	<<KLZA]
gun	[_I=XH:
gut	WYO8S:=
gute	VNQS6:S
gute fahrt	Y[QK=J8
gute neue	eQDDEJ@
guten	LIPST>M
guten tag	MJMSU>N
guthaben	&KBtR@8
guthaben von	<FGfAJH
guthaben ¤	7IJa]JF
gutschein	3YAaTa.
gutschrift	=QGg6@E
gutter	?3C3UiL
guy	gM>=PB9
gwen	<L3WO6c
gym	ME_6aY&
gym ⏎	a@VCMJC
générale	O<VLNDU
gültig	9fJ1=RC
gültig ab	Db?HD@J
gültig bis	8kP?KT"
gültig vom	EaM><T2
gültigkeit	Bi;DD>E
gültigkeit .	E_?IGLM
h	Q?@OE9o
h .	YQQNK;I
h et	K5aO8Ga
h h	?79N3>l
h on	[FM=PIN
h à	SK?8/Kg
h ⏎	<93U1%~
ha	SH8aNSO
ha devuelto	oE<K9OI
ha già	MCXHXJ@
ha renovado	h;.BBC]
ha sido	O=8VS]=
haar	@9]RZIK
hab	e>DT=H:
habe	a888NEb
habe ich	K>=DSHb
haben	IL<ROST
haben bis	[CB@8Ha
haben sie	S>>[M>W
haben wir	<J0SYS^
haber	8P?fEHV
habitant	?WEJGJZ
habitation	L[WA&CT
habitation ⏎	LKaJ?GT
habitual	=B[^DJK
habrá	@NNHSI[
había	8?IJhLH
hace	QJ=YTSJ
hace falta	64F__HQ
hacer	I*PgM>P
hacer nada	I0cdE@I
hacerlo	Y=_I3MT
had	ZWT9ETE
had a	QRG<DVO
had been	QVKQOE?
had enough	44lHYS5
had it	aOK>>ER
had no	eXZB2?:
had to	AW@a=FJ
had your	Q6=YK[I
haddad	>VHR;Ia
haftpflicht	Z@MWEGB
haga	=FaFaJ9
hai	>RSaY8,
hail	?FLa@EW
hal	CWH@@?X
halbjahr	TNT>HBR
hale	a7O<SFW
hale ⏎	_:E<TGT
halen	C4bD<^E
half	m.K<Fh5
half of	V7MAW4V
half off	>=YKGg<
half on	RASa9CR
half price	/K><Bs&
half term	PJV8XXD
half year	e8S=7?Y
half yearly	^CGVNC8
half ¤	kGH=L@8
halifax	FYY[8EG
hall	OU<O/;e
hall .	]ISa;@>
hall on	E<YCNDa
hall ⏎	Vb210AR
halle	<]a8?7F
hallo	R_;XRB>
hallo herr	Xh9;HF<
halt	KOTF?@Y
halten	G=IVHZO
halv	iDV4=AF
halv :	a<H:<HR
halve	8CL=9bG
ham	M<PUCFY
hamburg	]A@@JK]
hammer	]JDRO67
hand	aI@RO9G
hand .	]YDA>DH
hand back	8PTG^GS
hand by	]R[DFL:
hand in	SNKV<FP
hand it	?B@gW<J
hand out	Y9CJ:@_
hand over	aQAN;BF
hand the	aXU@=DB
handl	VQG8^>7
handsender	6_^H@L=
handset	]7R@VBT
handy	W^DOA@H
hang	AQLLR6^
hannah	5S@T4Dg
hanno	33TTSGa
happen	^GV<X6B
happen next	>RZIWJ?
happy	PeUPU%;
har	:Y72d69
harbor	L?LGPI[
harbour	G_NDTO<
harbour council	aVIE:J?
harbour mutual	QZIF@NA
harbour office	;9b9_=P
harcourt	RaFKTG8
hard	f<e4I9A
hard feeling	9=nGTF7
hardship	^CLGYK>
hardware	HOI9dX2
hargreave	UTGYOI:
harnwick	aJMLJOF
harnwick district	aJMLJOF
harold	Z6T;=Bh
harrogate	@;H]ZW<
harrow	A9YB9Hd
hart	>VI_>HK
hartelijke	6ZXIBHI
hartelijke groet	;[TKDJO
hartley	SVK?[E?
hartwell	dPNKDNH
hartwell card	dPNKDNH
has	JU6HcJL
has a	O"aN9Fm
has already	N1>RBDi
has arriv	U?JcBH=
has been	<D3HlMW
has chang	2Z:9ZB_
has come	KB<CYQ_
has gone	6aC9aB:
has no	aFUF@HQ
has not	iO[M5G1
has now	R=IY[C@
has paid	VKF@^FA
has pass	O]JXFI9
has reach	6FUDa]L
has to	nVP5%R=
hasn't	h^U?#21
hasn't been	ShW61>5
hasn't come	a;@XIDS
hasselt	WLRY?F7
hasselt ⏎	QNTZAG8
hast	B1[AT?[
hast du	D:ZF[AO
hasta	JR[.;Oa
hasta :	?TVF@?S
hasta el	Q7^38Qf
hasta entonc	:a=HML[
hasta las	<kGG9B9
hasta ⏎	@q>9R00
hat	^5EWX2V
hat .	QWZ?;ER
hat es	T4MH]LX
hat sich	B=C;iDT
hatch	a8HGSEI
hatchback	U]>HTM+
hate	Tp;=0K/
hate to	VfCF:F=
hatten	9MQD_HL
hauptversammlung	HBIZVE?
haus	MDB.GJd
hausmeister	=QXEDFU
hausrat	@:CCiGB
hausratversicherung	Hb:>WDH
hausratversicherung ⏎	Ma:IHGN
hausverwaltung	YDOWJ8?
haut	?[]R79M
have .	OP<_=HO
have a	E<b1DiT
have agre	6[MaCGM
have already	X?HCDJc
have an	>SaME]J
have been	5V5KiZI
have cancell	GB]GWK;
have days	WGQC?La
have gone	DhCIED8
have had	CWO;XAR
have heard	fJGKCLG
have it	aYYO(5C
have moved	Z^GSDC9
have no	_m.?>@D
have not	l>FBHBK
have noth	DXKTXL=
have paid	V?D],DO
have receiv	Y3E_XA3
have the	aP9Z?>M
have this	wOB:5D2
have told	KI9Dh<3
have two	@JJFFaG
have until	YBa39XF
have you	PRH<[Y0
have your	c1OFSBV
have ¤	^2<Q38Z
haven	A]:VOZ9
haven't	[[T<4GJ
haven't paid	VDMEYK>
having	P[IPO:G
hay	S]RKC:B
hay que	ZUaD3E4
hb	^K6Z8?Q
hb ⏎	WV@QQJ?
hc	ZZCV;K@
he	N:F[NNV
he is	L:TC@X[
he'll	%OOQS=^
he's	EaGOU1O
head	fTS@JN+
head .	c@CA>Z4
head of	Q=WKJXL
head up	,h[=P42
health	6O8QE/m
health form	J<C@>Ef
health fund	T>FWQCO
health insurance	BcMG[M:
health medical	<=U:VFa
health plan	YH?>;Ja
health ⏎	aSAA?FR
hear	;RVEOVO
hear about	:=HK]J[
hear from	@Ek9/IS
hear noth	aPIU1;G
heard	RdJP/QA
heard from	PaSW6C3
heard noth	fJGKCLG
heat ⏎	jSJO4E;
heb	a-ODaF5
hebben	Q4IBcKL
hebben uw	<?>BiH;
hebben we	S?KI@K]
hebben wij	J;L>aTL
hebt	UGPSG?T
hebt u	I9URUEV
hecho	aGD91c9
hecho :	hDLE@JC
hedg	EPOJW[9
heeft	SQ6C[9X
heeft de	IaG<VC8
heel	Q/hALPK
heer hoekstra	WHTLWL=
height	UZLFPV>
heike	:YEUYFA
heil	8TNWDFY
heizkörper	JBFW>Ha
heizung	GIN>]HU
held	L<RQ1^a
held for	QY[JGJ:
held in	9:TCGWd
held on	32ZX<Ob
held until	c6L@EZ2
held ⏎	aSQX7K?
helen	aGMDALQ
helft	Y.N=[E@
hello	<W<[a/K
hello mr	ICE[@?a
hello mrs	EYLaRD?
hello ⏎	W97ANEf
help	BX4MU_F
help .	Ra@D9AR
help ⏎	7ZBOdD3
hem	&UaVYBI
hemi	;aYAOT;
hemo	?Y4Hl?@
hemo recibido	C^D7_K?
hen	LCJLT_?
hendrick	9JD]:B]
henk	U;FDRGX
her	[[FQ8<I
here	eI@LBb/
here !	RCIA@TY
here .	dO2EHZ6
here by	t:?7?EC
here is	NWETZG3
here's	E%RNaaB
here's how	I>H_UI<
here's what	>>XFaKT
hereby	TAA?5Gf
herinner	jPA@IK=
hermano	S]@>5AT
herr	]o<P:3<
herr yıldız	aIK=SJQ
herzlich	BPJDHHa
herzlich ⏎	U[MKHM7
herzliche	AWN?^HA
herzliche grüße	BXK?^HC
het	VFMNI=Y
het .	CPEFaL:
het bedrag	m;<[<>.
het bestuur	T=aHEK:
het contract	N3PERJW
het eerst	?GdMLNH
het eerste	R.UW>HV
het einde	AWVLYJ8
het geld	<:Z[PHU
het in	U7XF6Ha
het is	PX<FVJT
het kantoor	]VNH>ME
het laatste	=SWF@KO
het niet	bNHB8HV
het nieuwe	HJeK9LS
het ons	:N]U>IJ
het op	SZ5EMIY
het oude	J?MHEXZ
het seizoen	L@JMYNT
het uiterlijk	IEeGCI<
het volgende	ESTYFL@
het weten	FUOY?I?
heuer	Y6aZAH2
heur	a0Na8<U
heur .	b?VG?F=
heure	PCRE?F]
heute	ECTaGCE
hexham	?>MGBHk
hey	[XR>HG7
hh ⏎	JHUKaO;
hi	VU0Rb-L
hi !	XbC<P:7
hi all	fOPA:>E
hi anneli	^i=1;5H
hi its	T;SDRDW
hi mr	U>=EaEO
hi mrs	HOI@XAZ
hi priya	L9YHUKZ
hier	XGD5aZ>
hierbij	j9QG7I<
hiermit	[SD6JIS
hiermit eine	bIHKHNM
hiervoor	VGGY>FW
high	L=?BKWa
high school	H9K[PGY
high street	6BDIKSe
higher	e8XG>KP
hij	4F_DWGV
hija	NPK_BJ:
hill	U??/RP_
him	W8FNZNC
him .	D?SF_KR
hin	b=:FAMa
hinfällig	AHG<iIB
hinter	@cSJFF<
hinter die	CdCJGG>
hinterleitner	[9SPAES
hinwei	DZRJSM@
hinweise	]DJIVM@
hinweise ⏎	cIPLAOI
hip	<XMG?Ea
hire	{aN5"F4
hire agreement	D^QNIM=
hire charge	~KMG"MI
hire of	cZQCBB3
hire ¤	d2E>ATB
hire ⏎	G_SFJG=
hirer	aPaKHK9
his	Q@P;_=Q
history	LGL;WFY
hiver	aODDHHM
hiya	OZ@NVI4
hm	IJAH'Ye
hm revenue	PDIB3]Z
hm ⏎	NaGB=LL
hnos	MPBO]?:
hnos .	MPBO]?:
ho	]b@7U:5
hoa	^>ICTFP
hoa ⏎	]HKEUK=
hob	JjLKFL1
hobart	FTF7R]K
hochachtungsvoll	_@SQJK=
hochachtungsvoll ⏎	]@TRKL>
hoe	RJULCZ>
hoeft	%C?RiAa
hoeft niet	3G84kCa
hoeft u	87RPVI[
hoekstra	Tf<APK5
hoekstra ⏎	L]D5[R>
hof	PTO4JVF
hof ⏎	C9PDDaR
hogar	RURP;>U
hogar ⏎	WVMT7@Q
hoi	TIXAY5;
hoi sanne	L8W=RGZ
hoja	NOMCR=Y
hola	JaHOLKB
hold	MNAS2]P
hold a	BVF;_CO
hold it	QW8Q7TI
hold on	BaAL^JA
hold the	e=YN7;8
hold until	8UAC?XS
hold your	n>AF15G
holder	<b;Z0WG
holder :	Ca7ZN5A
holder of	LKGN5bI
holder ⏎	;;JeA>V
holen	Tc8GWL<
holiday	Q5Oo1II
holiday .	[/Ga/<O
holiday ⏎	BTMK8Bb
holli	IaPUM<I
hollin	4EX7=<l
hollow	fDBIL;G
holloway	>gH[@K1
holt	8UBAXYQ
holy	?IKYJEa
home	V@B;[MY
home .	K6IWPKZ
home and	_SUF>H6
home in	6IGW^AS
home insurance	JS^AV?A
home loan	UcGW480
home on	h@F56@W
home ⏎	RS:-L6]
homeowner	VR<GZa3
homeowner association	aEEPUC.
hon	_XK<M5B
hon .	_XK<M5B
honda	KMEA5Hd
honorair	a<FPLS4
honour	Z_GA8@:
hoogacht	?YNMGNY
hoogacht ⏎	?YNMGNY
hoogachtend ⏎	W@TEXIF
hoor	RUZD9D3
hoor ik	9^SHCJA
hoort	>RTMJLW
hope	=T[ZP2L
hope the	E[WIUH?
hope to	:KH_>EZ
hope you	H9]Z;JT
hora	>XADQA[
hora :	I:DH>Kg
hora de	Q:I[DMT
hora del	@a?HQHH
hora ⏎	7fBCEHI
horen	?WYMHMA
hors	aTP?BE>
horst	@:BU[XN
hospice	X@IHV9P
hospital	H6;4a-l
hospital ⏎	Y*F+N=c
hospitalisatieverzeker	YJGW@NI
host	gXV=4;3
hostel	_7?TT>6
hot	GZ;K/SR
hotel	4B/]LSa
hotel ⏎	SKBa=QR
houdt	Ej6C8AW
houdt u	NaHI?LD
hour	;RHZFRT
hour .	;MLE=aa
hour at	T=IXZB?
hour before	?>K@aF[
hour of	NaSU>T3
hour ¤	tGID.E8
hour ⏎	aWCLE;I
hous	VG<XKQD
hous association	I@R[DNS
hous benefit	gAGK6GA
house	ROJO:]K
house .	TW<,=YP
house rule	dLRFBD;
household	S/3X-Hj
householder	>6DEEaY
housekeep	B<iNMK<
how	AKFTX=Z
how many	.;=BICq
how we	M8>DCCk
how you	9?IaZGW
how your	;AYY[GA
hoy	D@aMRMV
hp	Nn/JDKD
hp ⏎	Fo1KGLE
hr	2[DcBTF
hr .	R4O:X]6
hr ⏎	<KMT:[Q
hrs	G?N]K;U
hrs ⏎	LBBbEBM
hst	d8_G?Q;
hst ¤	dAXJCEF
ht	S:SFGPU
ht ⏎	c=HHO>=
hu	P_:;CFI
hub	YCX>Y@B
huber	aXVT9B0
huerto	BaR=@<@
hugh	6UWDDFX
hugo	SJDR;@a
hui	N=E:UZQ
hui min	L=E:UZR
huidige	QMXG@MR
huis	aAW?2C[
hull	E^BFPR:
human	=^J=;EX
human resourc	?_B>>HX
hun	WURX@G8
hund	?CHAUJ^
hundr	=3JH_<_
hurry	W2CK7h1
hut	LIGSV:P
huur	HZQ4S?L
huurcontract	N^@GAJM
huurder	?aYBVE-
huurovereenkomst	2hUAJG;
huurprij	;PaFBLP
huurt	6]ZHCKC
hx	8YTYBJX
hydro	[LH5SL=
hydro ⏎	MNO<[NG
hábil .	ER[LYM>
hängt	WC=IIC^
höchsten	XVSERG9
höhe	J6NcAY9
höhe von	L<>dAZ1
hören	=bY@;F/
hören wir	>aUHDK3
i	SPMP[H<
i .	<[LEQNT
i am	4V<X3aU
i can	5kXE=].
i can't	eHTID@6
i do	fOU<9R0
i don't	gDVH@E9
i e	dLM9ER5
i euro	^96GaD<
i go	bILDCEH
i have	OCJ73]Z
i know	d:@D>GN
i lavori	:ROF;Ka
i must	JcHY=G9
i need	aJGAa:1
i tuoi	6OOEcF>
i will	MHHZ4DX
i'd	nLKG-1B
i'd be	fAJ@FEE
i'll	K"MoO?H
i'm	b=RYN#;
i'm afraid	D]aU8I5
i'm sorry	XTPL?JM
i've	bAWHR#I
i've been	DbVHJI9
i've got	HX_GTG7
iban	T5FOU@U
ice	Y<BaJ:M
ich	i7KFL4R
ich den	JiBB9K;
ich die	Q5L@bDC
ici	M>7GQDc
id	&JLNMDn
id .	Z?KLP?T
id :	62HL1Et
id and	WH]WFJ>
id card	NRFF>FW
id ⏎	3dDL2BY
idea	4M^Y?FW
ideal	7EETa?X
identification	7INECCe
identification number	HDMLKJa
identity	@UK?;A[
identity card	HPOF@FZ
idraulica	fAIH>HM
idrissi	DaEVPF8
idrissi ⏎	AaCXVG:
ie	@YSFLIM
iedereen	R>=GUC^
iemand	WTNW@A<
if	^ZJ:7UO
if a	=4dWZKT
if any	AJ@P^?P
if i	RT:E@ZM
if it	PII^P1L
if it's	ZeOC9?9
if no	=A_WDLX
if not	Z=ED)f,
if noth	XWS[:C5
if paid	nCH=-V=
if payment	eDMNFOG
if that	OHWQL;S
if that's	X8QC?Ga
if the	ZRY7T/D
if they	:R_?@GW
if this	t;=%+W7
if we	cOJ=BLJ
if you	H]aD"^M
if you'd	ISX@+>a
if you're	aNC3V(P
if you've	8IS9cXD
if your	9:HEZWe
if ¤	bB?CXH9
ignatiu	M<FaA>Y
ignore	A-9GwW'
ignore if	dGMG;MI
ignore the	(@I:zH1
ignore this	bFGK>LR
igual	Q"h?UCN
ihn	YQ<8R;a
ihnen	=DHnVGH
ihnen ab	EXL=:Ga
ihnen bis	;:Dm:B;
ihnen das	S:^a<CA
ihnen ein	@>Y^MLC
ihnen eine	[Q:YEKF
ihnen hiermit	dHGKCNM
ihnen hören	<V[EBIE
ihnen wird	_NC@9IN
ihr	0bNS?VQ
ihr abo	SFjF@J*
ihr anteil	REIJZJ>
ihr arbeitsprei	U9ZD?KX
ihr beitrag	a=]>:HA
ihr konto	77@hNZ6
ihr schutz	C_OBVB5
ihr termin	34:<@Bp
ihr vertrag	W<;CVFg
ihre bestellung	;?>]LFa
ihre daten	KB8>[_?
ihre krankenkasse	NFKDaM?
ihre kündigung	><a9TAO
ihre mitgliedschaft	K@iI>I0
ihre rente	6FKl;FG
ihre stadtwerke	W=SDAKY
ihre versicherung	bCNI?LB
ihre zahlung	WHB@[JE
ihrem	@LKWaR-
ihrem konto	CCNNg:/
ihren	KDIG=aY
ihren vertrag	S[YC8G/
ihrer	"NYbYa;
ihrer kündigung	FS?A_L9
ii	SW=N@?V
ii ⏎	P_>S8DH
iii	aPB=TC:
ik	[HODO4L
ik ben	R:PX;FW
ik heb	_?WLANG
ik niks	8^UHBI?
iker	=aAA[FF
il	TSFDG;b
il %	YTIY>JB
il .	]:XSDD>
il :	[CHH=LZ
il a	<]J]EB<
il aprile	:ZR?JAX
il bollettino	m/SABEO
il bollino	?:WKXMU
il bonifico	XHTCPI=
il canone	<XXF;JV
il certificato	cI:JULA
il cliente	FBeLENI
il comune	WO>IYKE
il credito	bFKLGMF
il dicembre	a>9CaHN
il doit	:RONGWY
il e	IHcIMK=
il est	E)UU<Gc
il faut	9aXBEL<
il febbraio	JRLBR?U
il gennaio	ZSK[)AQ
il giorno	CDM[9AZ
il giugno	BKaWTI:
il maggio	YVOG@F?
il manque	h>9P<F8
il martedì	d>ALNMF
il marzo	-ZNKO:V
il me	dCQM?LI
il modulo	D:DW=@a
il ne	Ee??3VO
il noleggio	ILYHXJ>
il novembre	>LK@]HY
il numero	[^R@7G=
il pagamento	fFG=FID
il posto	dMSE7G5
il premio	aGM:5GW
il presente	X?]MDNH
il presidente	WTM@XI8
il prezzo	H6SHXVT
il primo	A>RGAXa
il prossimo	YU?JYLB
il repart	C>iJFM?
il reste	cRET1C3
il rinnovo	CF[A5RT
il sabato	XGYM?LH
il saldo	kDFR3H?
il sera	8:VN8aY
il suo	MVR6TR8
il tecnico	A>LGGR^
il tuo	>UT@aB3
il y	>C]JYLL
il ⏎	PW7-d)M
ilaria	[PVF9RB
ils	P>RY:>U
ilse	RNTDXJ;
im	DaRN=WD
im auftrag	>WDE_L5
im büro	WWRE?FI
im dezember	a[I?9I=
im hof	>FUFH_;
im jahr	RVEX<CJ
im januar	9^?R=XF
im juni	H6PDWZP
im monat	5bJJ14]
im neuen	ADaaBH:
im vereinsheim	a;7WS><
im vorau	MFcGFKB
immatriculation	EbJJDKC
immer	ZBMTQ8D
immer zum	hHBC@JH
immigration	P>E:,>n
immobilière	bQRJ=LA
immunisation	E;JJGFd
imogen	>PDd@<Q
impaga	dEHM@MA
impayé	jEMC.IS
impayée	Y?@D4_=
impayée .	V@=D8_?
impfung	SHB?;@]
import	^[L<<C?
important	aTE=4YI
important information	d=QOIOD
importe	_?/HZ5A
importe :	[V@SBC4
importe ante	hLHF<MK
importe ¤	H1B3k=4
importe ⏎	g8<:NC8
importo	ZAMOSI:
importo :	G?XH]LG
importo ¤	L=V0XSO
importo ⏎	[AAX:XB
impos	cMOI@LF
imposta	VCN>XHB
imposte	a@=UIBG
imposte ¤	EIEJcIL
impuesto	W;E<UEO
impôt	ZEHM/CZ
imran	VDL?:Ta
in !	E8K_a=<
in .	U6[6aPL
in :	iOC9K4F
in ?	T<DR@c5
in a	cB@=I^D
in advance	eXd7AA%
in agenzia	dM=I@IF
in all	cVH8?=M
in an	aC[8=a,
in and	_Ca,a?E
in any	LYR=G[>
in april	?d[HFK7
in arrear	j5G6WGA
in at	ZJJI3GU
in automatico	>=bK^JC
in banca	F>TL]KC
in before	Z<JAWON
in by	l9O?KT?
in casa	239UaC_
in cash	CMEQcS-
in caso	aVMEEQ9
in contanti	L?POaJA
in conto	EJ_?aD=
in corso	=BdFHRQ
in credit	R4CaSD@
in data	M6S@^HS
in days	aLDJ:Y;
in de	:Jd>HRU
in december	cQ?>SG6
in dem	^H@EENY
in den	c/_5;BE
in der	KBcI:8Z
in die	UaA7<FN
in dienst	;SJTOFT
in difetto	dBLIBIE
in drei	RJ6_7DQ
in due	T@LX>HT
in een	6NYSQGO
in england	?FLKKNd
in february	8=]VVKQ
in for	HWTB/OT
in force	<ZT8R=O
in four	^CI@[G8
in full	2L@RnGI
in giorni	K?UIHaC
in good	YTI:V<J
in het	3M^V-AZ
in höhe	K<?dBZ2
in it	]Y[<H>0
in january	dHR02NQ
in je	W:VY=K@
in june	DAD?NJe
in maart	GAfJGJD
in mancanza	OSaG7LS
in march	PLj<JB-
in may	TK<GGHa
in mora	jL>LCNL
in my	dEY:67M
in negozio	Ib;V@S>
in november	bQDGABN
in october	]K=JOFV
in oggetto	:KPX<L_
in on	6,GBnRU
in one	tC?;F;:
in ons	ZFRS?NK
in op	NN>LAMc
in open	>@L>aER
in or	a6TFBVT
in our	GKKa8SR
in payment	iLN=;BD
in place	8aPCAXS
in re	MCL^<FF
in regola	Gb@CNK=
in ritardo	XLE[;NG
in scadenza	AWaGDED
in segreteria	gYAJ5KC
in so	TKbE@I=
in solidarity	B5E4a@a
in store	85QUMaL
in termijnen	]JDX@NK
in textform	YBJMYO?
in that	M:PG;V^
in the	HP;LMFc
in this	Y[WM<?C
in three	i3?JOJ9
in time	U9<OXaL
in touch	@>Ic[H4
in tre	S<I]LH<
in twee	a:5YDF8
in two	YRFONL3
in una	KBbMCND
in uw	G@S<6][
in via	?OGHFL_
in vigore	93Y@VB^
in which	SJaBMJB
in with	JW]VLS*
in writ	H7nBDEW
in your	"RI~"]M
in ¤	H3YK/Tb
in ⏎	YFTS?9W
inbegrepen	:]LADDV
inboedel	I^@C<JQ
inc	L2^QHaL
inc .	N9]SN@O
incasso	LCQ6_;K
incasso ⏎	D=ZFZID
incassobureau	hMFL=OJ
incassokosten	QEAGaME
inch	A9KHCbT
inchangé	7PRF>D_
inchangé .	?USLFKQ
incl	d.OHOLU
incl .	V5QISOV
includ	MVZSIY)
includ .	RYOTOW1
includ february	AO_LDE=
includ january	@^EDA>X
includ ⏎	?]MGG]:
incluida	AQaLELJ
incluido	C6aF6^O
incluido .	QAVM@NX
inclusief	OVZMFM=
inclusive	AW[GSG;
income	Q-IGKGc
income tax	C8IFUFb
income ¤	AGKbXJB
income ⏎	BGLAGJc
increas	U8S>]GK
increase	0LWaH@P
ind	ZVOOFN?
indemnité	Y?IXKGF
independent	[]CIOE:
indeterminato	O?:FWIa
index	=OM@aHW
indicada	E?SXMNV
indicando	mCP@=M?
individual	=CU?>Ie
industrial	9@[WWFZ
ine	D=[MDN^
ines	a;A8S7]
infant	;XCa@EL
infirmary	O;KJDIf
infirmary ⏎	P=MJDKc
info	II=5YM[
inform that	Z^NJJL7
inform you	<YGPCXS
información	U@TJTNE
informamo	PT9?ZFQ
informamo de	T[4AUGJ
information	>GK1N?r
information .	E9KCDDi
information about	a;UNJOK
information ⏎	FDD<JCk
informativa	9OFIaHa
informe	XULD?JT
informiamo	8RZH<LY
informiamo che	8RZH<LY
informon	KCbOMOG
infortuni	AVQFSG:
infortuni n	;QaIDKJ
infracción	VDFBZJ=
infringement	Q?J=dE9
infringement ⏎	O@L?cE>
ing	AZ[EWI>
ing .	AZ[EWI>
ingang	EeLD=E8
ingangsdatum	8jQC5B<
ingangsdatum ⏎	<dPD;DB
ingebrekestell	aHHOIOJ
ingiuntivo	cJGLDNH
ingresar	sFF;=B?
ingreso	]I6^3Q?
ingreso en	VIIZ4IA
ingresso	A;D;9@i
ingrid	6PVTaRJ
inh	XVWTCE7
inh .	XVWTCE7
inhaber	BfSFE>8
inicial	TAWYJI=
inicio	OcL@7AF
inicio :	>OJJGJ_
inicio ⏎	>cLKHI=
initial	ZWWG@BH
inizio	KH;@BaY
ink	FdLIGR6
inkl	XCY4P>O
inkl .	XCY4P>O
inkomstenbelast	XAE]-E@
inleveren	6e:1/1a
inmobiliaria	CSK?GGc
inner	TVC<WA:
inner harbour	aVIE:J?
innerhalb	a:I?TFW
innerhalb eine	^BL<TH=
innert	UJHXSD4
innert tagen	VMKXMD5
inps	K?Gc?G<
ins	H0[ZE_E
ins .	KBJZ@KY
inscripción	HbIIHGA
inscription	ZVJ?QV1
inside	@[A8QaM
insieme	PJ=YOFU
inspect	)b3QU;O
inspect and	9XAFeB5
inspection	G[CN44W
inspection due	FaHCFKH
inspection ⏎	>FH]GAa
inspector	Bb:A;@V
instalación	FEHDaNH
install	3l:<.[F
installation	72LPaZS
installer	X^QK7H;
installment	r2@%WA%
installment agreement	VEM;XM?
installment of	p<L:9J8
installment ¤	d@D4SC<
instalment	i0F4hA)
instalment :	LKOE7Na
instalment are	iFM9KK=
instalment due	OFMIaL@
instalment is	h<W@?MC
instalment may	dLNK=MJ
instalment of	PG<EbMA
instalment ⏎	n?I>BCE
instead	/FGPLIk
instead of	2JPSAQc
institute	Z9G]>HJ
institution	;^CAWWN
instituto	HSC[SI@
instruct	m2=UN?0
instruction	"OZKe1K
instrument	EU^;@@V
insur	AkT@3S>
insur .	ZJEIC[?
insur :	8bK98FX
insurance	Ir=K1OL
insurance .	KTBF@TY
insurance :	H_GKVO@
insurance broker	KZ@@PZ7
insurance is	GQaJJY?
insurance number	DJNIHMa
insurance paid	SIMXPN2
insurance plc	Fq1KGLB
insurance policy	9mDE@M;
insurance ¤	ONH[3GV
insurance ⏎	FjKTE3@
insure	:GINK^X
insurer	AVPCe;@
int	_XE<@FK
int .	aYE=AGE
intend	;SZa@FC
intend to	=W[bBH6
intende tacitamente	J=cNINI
interac	3[I=jGD
interes	e3WE<U=
interes .	c@CGFWB
interessi	X@OXOI=
interest	aEAd"?O
interest %	UWDSOJ=
interest .	XWUHMP-
interest at	_TR?O@3
interest free	dYD@AR4
interest from	P@I^<BJ
interest is	T?WWHMH
interest of	V8R_NG4
interest on	ORFYD<Q
interest paid	A;X;>Ke
interest rate	aPZ6HG?
interest runs	m?M;DE:
interest ¤	Y9DU7EZ
interest ⏎	IUV?@KU
interim	LGGa<E=
international	5N]7Z_M
internet	DhDOQI9
internet ⏎	E?RI]VF
interno	bGGP<EG
intero	]:WEPE=
interruption	KOAGHGa
intervention	cTCC9AQ
interview	<RFCb>T
into	6_[s.B3
into a	6ZdD9P8
into your	*9C~">6
introductory	@^@HFY<
intérêt	aVK<HE:
inutilmente	eKANIOL
inutilmente tale	aLDNKOM
inv	V:E<g51
inv ⏎	[DL4aB<
invece	ML[FLT8
inventario	Q4NZ=D[
invernale	E>KZPGT
investment	:QE;DTb
inviare	<QHEAXY
inviata	KBbNBNK
inviato	HYWY=K>
invierno	=CJFEDc
invit	8;FX@Rg
invit to	B<JIKY_
invitation	N4*:TjO
invitiamo	lLBL<NK
invitiamo a	eMHM>NM
invoic	Z:aDDLQ
invoice	gBC7VM;
invoice .	:RKTJWV
invoice :	O;I?a>?
invoice date	jEH7-aI
invoice due	3CK;oF6
invoice for	v>=5A.5
invoice has	7NODQN_
invoice number	=INE3Cj
invoice of	i3FaG=9
invoice ⏎	cSD2F@R
inès	FSPaC2M
inès ⏎	<NTaOFA
inés	<STFaBB
io	V:/U[CX
ipc	J;aDWLC
ireland	KaPQ4U6
ireland ⏎	QgAQ7@;
iris	2kE<I7D
irish	BRLV=K[
iron	VNM?UBL
iron shed	GWKGZF;
ironbark	:QRMP]A
irpef	6<Dn=D<
irpf	PAJ]>EC
is	XTBKL>a
is .	V"SUC5h
is about	>gOZEB0
is added	dDLPND6
is almost	Gf=?RE@
is an	;aNMJQS
is april	X=EJXV:
is at	eL=99JF
is attach	?aFTaA3
is away	8GW?dGZ
is back	7S_A?ZH
is being	"R/^QTT
is betaald	a:T9NF<
is bezorgd	aNKMFNK
is bill	_LYM=L?
is book	TZH4/4a
is by	[FGU=@L
is cancell	W(J3i:P
is chang	4O4@lE>
is charg	K2nJXK8
is clear	h@KAKH>
is clos	3aMI]1O
is collect	aUKG??:
is complete	6:>S^;_
is cover	S[R68FY
is dated	PZSY@AA
is december	k8EB@>H
is due	RPFX6OU
is een	GOLG6Gb
is enclos	ZJT3HBW
is er	GCZC=IZ
is extend	L3nNKL8
is february	cQ;HP1A
is fine	i8SC;GO
is fixed	GLWVaH:
is for	2FPN]C_
is free	=:B>4]f
is geldig	<aPLFH>
is gesloten	_@OH>MR
is gett	HX?==QZ
is going	OK<bU<3
is gone	;W>XVBR
is good	-uF:-1G
is guarante	Q<I@d@<
is held	I9VCWZS
is hereby	;ZDEGLZ
is het	a^@;JCK
is includ	N6X_]B5
is january	77EWQO_
is left	Bl??YC6
is lost	NiN;895
is march	^8GCY<K
is more	@XSMKMW
is nearly	+nVM4H(
is need	5FLVa=V
is niet	V_LH9L=
is no	BS=[P7T
is nog	bWCHCK>
is not	:[SMVQO
is noth	%1QaREg
is now	T>?NZ7Q
is off	Vj7T??H
is on	3'FL[ga
is only	Os95.H+
is op	SU4@RAW
is open	U1SU?8]
is order	YEMR8FO
is over	LrR:AJ"
is owed	2>GYMT_
is paid	[Q@TA9K
is payable	E5OWQ<a
is r	a>L6]D8
is ready	G/O2K:q
is receiv	r1V<?J6
is register	SbDL>EG
is renew	>0~KEE"
is requir	NTP6S>O
is right	2PAa9Ba
is set	9S@9HCc
is spent	WgG:EE4
is still	WC3J.Eg
is switch	IhAL:E@
is taken	J7S?0@j
is that	KU[JJU@
is the	>aW?SRA
is then	MNbMYJ<
is to	^GBM>6a
is unpaid	j@HD:HQ
is until	[WSEIJ;
is up	La]/IJ=
is valid	=XdCN8=
is verlengd	VF9DWIa
is void	dHDEPH6
is voor	^PX@AL?
is wait	:<JY>_R
is what	]MF;WI=
is withdrawn	ICIAbDM
is your	/PViaM*
is ¤	~:8Q62%
is ⏎	eG@=7GN
iscritti	<RSGZXA
iscritto	^TQO7D0
iscrizione	<_AF[F4
ish	WJ>;<JV
isidro	A@CZ?EZ
isla	7DHYbEL
isle	:^E^OIG
isn't	bKC]"NJ
isn't paid	mCDA;I?
issu .	C>V=cFX
issu :	HVSD:G]
issu at	G<WLGMb
issu by	GQH_>GP
issu for	6]CB?e>
issu on	T_KX:DA
issu ⏎	V[G=N?G
issue	MWR=JBR
issue :	@]TCKJR
issue date	cLFV.EI
issue of	6IYCVWR
issue ⏎	>cPF?GM
ist	SUFIN@N
ist .	f>LP2FR
ist ab	SZa@OB5
ist alle	?BFCVLb
ist am	X@Z;L9P
ist bei	M;EVaI9
ist bezahlt	QU[?:IN
ist bis	ZTOL+9O
ist da	QN<?aEQ
ist damit	7@@RbBU
ist dann	=[XKHM;
ist das	E5dIFN[
ist der	aAaG:?I
ist die	eMT8HF8
ist es	gV?A:Y8
ist ihr	SOS>WH>
ist im	NZQP>BF
ist mit	BSaG?FN
ist nicht	=S8H[@a
ist nur	=d=FWG<
ist ohne	V@QJPMV
ist vom	:=[YDI[
istituto	W>AV9BW
istituto comprensivo	]?H?>DW
it	aXISD7J
it !	S9B;L:g
it .	LUDRH3Z
it :	dOFC6IJ
it ?	M@gODS<
it a	I^RS@ED
it again	9aMKW?G
it all	V4QZ=AR
it and	]OaM.7I
it any	IIS@[GP
it arriv	gHL<>KG
it as	?GPTaJ<
it at	^OVU7V+
it back	2]4RQ>_
it before	W]5@YP&
it but	YNDC?a;
it by	[;IR"+m
it came	1QHgR?<
it can	>[<Q3a:
it can't	;a@[FGI
it come	aM3N59W
it does	9_8d?HJ
it doesn't	OJ1WYER
it ends	?QgJAD-
it finish	?JGG0Dg
it from	QULJXY;
it gets	_@IBFJX
it goes	FSQ^N*H
it has	NZ?LR9Q
it hasn't	Pa>Q=EP
it if	XDBW;CZ
it in	TCRWS)Q
it into	CZId;L;
it is	X_W<@=E
it isn't	IXNn1;"
it look	]9B>^C<
it may	QY9ABJ_
it must	_DICWI>
it no	L9bRBIO
it now	<GDA6Ej
it off	XQV9Y>7
it on	GGJfR'I
it online	LYEGA=V
it or	OUD@BFW
it out	YDIOT6L
it over	A^LYU>.
it reach	hGCJGFD
it renew	<"@J2Gv
it right	OMOU[F6
it runs	G^^K=I*
it should	HBEk<@:
it so	iKE=;DF
it stay	@Q@]aE2
it stop	IhBL7K>
it the	UGXA9>X
it then	U9cFMGL
it this	Q:FGVHZ
it through	gMHD><B
it to	cTK[.(G
it two	C?aMZM7
it until	Ic0Y2R>
it up	[F^R#;Q
it was	LVBPT3M
it will	FGG@^UU
it with	VOMa8>L
it within	WIMYPF=
it without	N^O@ZD/
it won't	aN.JRBW
it yourself	^NMF;KV
it ⏎	BJK8fU2
it'll	7OCaZPB
it'll be	9N7kPO;
it's	NiRL8F?
it's been	7UGU8]N
it's due	WVSV?H7
it's gone	:PS@=O[
it's the	F^aE<;B
it's your	+Q1^bQ<
it's ¤	ZUMFPN%
italia	DYAG8VX
item	ACD]O(]
item :	MGLXTJ:
its	<dO]@AH
its end	1pID@C5
its mot	GbFJFGA
its way	<KSlR3(
itself	a;P*S1[
itself .	V?O>R:Z
iv	O;EX=@Y
iva	]GP2>ZK
iva %	b37?DKY
iva compresa	a>LFNJ@
iva incluido	A?]MAMZ
iva ¤	N8@8Mb7
iva ⏎	>aVJAJA
iván	B[=TQXE
j .	TSPMNK;
j'ai	[;LSTB=
ja	6X_NT:>
jaar	>DrV:EF
jaar .	B"rQaI3
jaar aan	U:dKGG9
jaar en	Tf6XBM>
jaar op	G<aIAIZ
jaar verlengd	Q?cNRM;
jaar ¤	C@]aCJG
jaar ⏎	3cQAK=8
jaarlijkse	YKMI@LX
jaarnota	bHBT5JH
jab	;S88O;a
jahr	NCgHX96
jahr .	<CeCOEP
jahr sofern	OGaOKOF
jahr weiter	D8fLBMD
jahr ⏎	PCGWXF6
jahre .	A:W]BJT
jahre garantie	M[?VOR5
jahren	BGY=7YV
jahresabo	6MjGSJ;
jahresabrechnung	c=AP.BV
jahresbeitrag	^3A4e:.
jahresbeitrag von	RBDE_A@
jahresbeitrag ¤	RGM?ZJC
jahresbetrag	SDFA[F?
jahresgebühr	C@[?aGF
jahreskarte	?k@EBD9
jahresrechnung	JD?H]JX
jan	ZA7E_:U
jan .	YAKTL?L
jan :	R1ZEJ7^
jan ?	m>CE:@8
jan am	PH?];8]
jan at	_6QI5I[
jan feb	Z9E4E8_
jan is	TYD;XA>
jan jan	<9:Z=?g
jan mar	nBGC8G:
jan or	ZH^@=I?
jan so	P5D4i@L
jan to	GO<BGYR
jan ¤	K9<QcD"
jan ⏎	MU7MaD>
jannik	LaI=PF7
januar	UG@H=Ra
januar .	aNE9YQ8
januar :	K=YK8YS
januar auf	L<6b?AS
januar bis	DGIC:aQ
januar in	9MSYCIU
januar ist	9NAAXHa
januar uhr	ZBQ>;<U
januar und	Zc5W:@3
januar ¤	^ZNH9I8
januar ⏎	8W@V;N[
januari	PPBH:Nd
januari .	GTcWO2<
januari :	N8SH?G_
januari bij	];NI>MZ
januari en	VY39L[M
januari februari	=:<AB9j
januari om	J5PG@Fc
januari op	D9QeADL
januari t	Q8@9?aH
januari te	BZSBaB<
januari tot	P.?K0Xa
januari tussen	B<SAVE[
januari uur	?E[73]U
januari van	WDR?ZI>
januari ¤	H9G]LTQ
januari ⏎	EX9LGO^
january	N6HVOU[
january !	D=NHEXT
january :	CEN9fPJ
january ;	GFYBO7^
january ?	xD:G137
january am	83BX@7e
january and	9P;KEeW
january at	F?Q7IRb
january between	9P_T:AS
january by	UCL?WSM
january february	E?HE=Wa
january for	9DXX5aN
january has	8VKNeH5
january if	2MI7a1c
january in	^<B<.=l
january is	Q@JD_GI
january january	CAKA>Ai
january no	=;OFLaU
january on	8TR@^YI
january or	a(^0JOC
january otherwise	ZQKG?Y?
january please	iFIC?CJ
january pm	EPS7NLY
january r	aEHCUD8
january so	R*B/ThC
january that	IYTFTC?
january the	R%FAXLe
january then	V;JN9ZO
january to	4PUJ9ab
january until	7DGIDCg
january whether	H@XSCEa
january will	a<V<Y>7
january you	98b6W:]
january your	f9RL4DN
january ¤	e-CJPL;
january ⏎	TIAGBMb
january's	OPI]:X;
janv	UUBAU>U
janv .	UUBAU>U
janvier .	PBTL_-P
janvier :	M6PFDPa
janvier au	J4G=8da
janvier entre	H@cNKOD
janvier est	9@NG[LY
janvier et	>Ra9QNR
janvier h	Aa?A;;[
janvier nous	O:Y;TEX
janvier pour	F<PYCYU
janvier sur	E>YQ^H=
janvier votre	a>TB:@B
janvier ¤	UDKFVD?
janvier à	Y-b;KQM
janvier ⏎	NP@"QKe
japan	_VMJHG>
jardin	_SE=@a4
je abonnement	M@aJSMB
je contract	V3=YaLD
je dat	TS]D=E9
je gewoon	GSDF_L;
je het	aSGE>BT
je hoeft	6JFOkJ6
je in	O>MVCYG
je krijgt	MO:Y^J@
je kunt	XYK?SH;
je ne	j.Q@R9L
je niet	Z>FNJLX
je nieuwe	@7OW_KB
je niks	>JYJZF?
je reken	3;McaE;
je vous	j.GOJ@J
je zit	W@AHGYX
je ¤	[X;BTJJ
jean	YMDX?=O
jeden	^^@?8TG
jeden dienstag	L_9HPKM
jeder	aG1<6^E
jederzeit	L8LERY[
jederzeit mit	E=PFVJ^
jeevan	W:KTWNE
jens	UA7HbKA
jess	a>RCJEV
jetzt	dGJ+JNM
jeudi	;SZJ9ZQ
jeudi janvier	9MVI<Ea
jeweil	J0lZMB.
jeweil ein	L>gNHOC
jeweil um	Y8cHIJ8
jij	O;_D:IU
jim	^IPA<BW
jn	BBI[?J]
jo	2PQAD9l
jo ⏎	QTVC<DV
joan	I5BLb6V
joanne	JLV^EM>
job	UM.[A4R
job :	KTBQ6;[
joe	U1Y=Y5U
johan	RXIUZN8
join	+9IPFnT
join fee	F:;G?l9
joinery	=]GCLA^
joinery ltd	KTNWVG;
joint	[Y>F'JT
joke	QOP<<@]
jona	E[R4Y5D
jona ⏎	V9X@WEN
jonna	OVZZ7@2
jonte	L9@<^AY
joost	EKE>]AX
jori	NYN?XG;
josef	9AQ=^Db
joseph	:4JZUHa
josiane	^ANaAL;
jour	U4Q>WaJ
jour .	ZQUC:PQ
jour avant	?6iIUU5
jour de	W6JRMPG
jour là	LLVI<C]
jour ouvrabl	O:[KVLG
jour pour	k=KJ9G?
jour à	UIKU@MX
jour ⏎	aFTD;[7
journal	gF>;?DI
journey	KBCYP9Z
journée	K=DBBOa
jouw	=KeLBJ9
joven	=p2A?A8
judge	]@LGDLV
judgment	JRJGa?J
judith	Y@@S9GW
judo	Y^@A@F<
judo club	Xa@CCF=
juev	WGROB8U
juev de	PKW=I9W
juillet	]J[A2=V
juillet .	XPX;>BO
juillet ⏎	MFZM<FZ
juin	EVm>B;<
juin .	;>mCTD@
juin et	OQbLAK2
juin ⏎	QaLI<BA
jul	]JCBH?U
jul ¤	wGIA.E8
jule	R9Z;QCX
julie	eDHCALR
julio	KHO;NA_
julio de	TOJH:H[
julián	PENE9Ma
jullie	GVL?PCU
july	WKHQ70c
july .	a1YWD6U
july and	TR@WCHS
july at	EXKW@LP
july to	_8J[J@A
july ¤	eBL<TH;
july ⏎	OT=@?9f
jun	PeAB.2Z
jun rs	_>JZ<E4
jun ⏎	HQM?RKU
june	?Ga<>Hh
june .	OHV3NQW
june ;	R<CKMCa
june and	D7vP3KL
june ¤	N7DUPVC
june ⏎	;]=1?@k
juni	SOV8AUL
juni .	9)sQ7Y1
juni und	EXXFPJ?
juni ⏎	MYF8FNP
junio	HOaLF@J
junio de	>Ya>CCF
junior	iTICB>B
junior ⏎	aX@A>EJ
juniper	QCG=GBd
juniper court	T?JC>M^
junta	gA?8T@E
junta del	N<FC^EQ
juridique	P=SIaLC
juror	4?K^ACf
jury	0GB_38k
jury service	86FV8Ak
jury summon	@@JJLFf
jusqu'au	6Aa(@]c
jusqu'au .	IPM9CUZ
jusqu'au avril	K_PA8RE
jusqu'au décembre	GHT>5b6
jusqu'au er	Q<KK]I8
jusqu'au février	3DcOJPU
jusqu'au janvier	NMN/BYS
jusqu'au juin	IMkK@B/
jusqu'au mai	ESMJ?I]
jusqu'au mars	BEa686V
jusqu'au ⏎	T/I4OLd
jusqu'à	JGZ>5dA
just	3aWAaU;
just a	KeQJ?D7
just after	E>Q@eI=
just to	P^QC@>I
just ¤	=>EBFg?
jährlich	:8dA8AR
jährlich .	CHdKHM5
jänner	^NO9<4W
jänner .	kAP<EJ@
jänner bis	K?B:@Ed
jänner uhr	<RZG=FV
jänner ⏎	Wa;4D>R
k	T_0IE=M
k .	Ea=[:7T
k ⏎	UY@[6Q=
k:after	YfQ=DG<
k:after already	<aIJHID
k:after amount	UaET:I=
k:after bill	p>DR4L=
k:after by	NQ;4L7a
k:after can	QRVLRJ@
k:after cancel	[JEC:[Q
k:after closed	A78CQ]a
k:after contract	U<dNHOE
k:after dated	TYX<.PH
k:after day	F^J@VBL
k:after debit	GB[CaHD
k:after ends	^aBDCU:
k:after from	AIVE=]J
k:after goeson	YW[B?A/
k:after if	ZMN:5VO
k:after itself	6@rEUH9
k:after lateby	Y7V5;aX
k:after leave	=l6IYK>
k:after money	q8UM@E+
k:after month	OVQb(;3
k:after must	A9]NWFZ
k:after new	B]^Z/P9
k:after not	My<3H=7
k:after owed	d4Y<SF.
k:after pay	TBNbF93
k:after please	=R[EDHY
k:after price	C>8=SKb
k:after received	bFMJ?NS
k:after refund	PVW=@CW
k:after renew	@;UG7E^
k:after rent	6JSKHMa
k:after send	?N[=_GB
k:after starts	]SLG@T:
k:after tell	[WF?2CU
k:after visit	>bS?TA9
k:after we	WZV(PS7
k:after year	COkA?W:
k:after you	7e[XH?7
k:already after	K6lK>H?
k:already amount	L:VP]>B
k:already before	@K]NLY@
k:already bill	Z=BEPEa
k:already by	@F[9+Rc
k:already cancel	d<QH>M;
k:already closed	:9I=;^]
k:already dated	V;OLBL^
k:already day	LVO3D:^
k:already debit	GN[GZJ=
k:already ends	HQXK<LU
k:already from	a2LO;RV
k:already money	bQ3Q6BU
k:already month	Aaa;0M9
k:already must	K?ILELc
k:already new	ESCF>Rb
k:already not	aH=P^AK
k:already owed	MBFGaY8
k:already paid	iS6U;>C
k:already pay	P3ISMTW
k:already period	SI>LTOZ
k:already permit	GR>LJI]
k:already price	OO?GPEX
k:already rent	?bXG@OB
k:already send	WRNQ/@S
k:already subscri	5XSJQXB
k:already we	B7OVa;]
k:already year	==rQ)Z<
k:already you	?LONUFa
k:amount	l8=IkCA
k:amount after	l<HC6FI
k:amount before	[3RV,QL
k:amount bill	M:O:UEX
k:amount by	~1<A>37
k:amount closed	?AZF_LE
k:amount dated	P7KRNK]
k:amount day	K;?a]B6
k:amount debit	I3P5bCQ
k:amount dunning	LFV^<JB
k:amount ends	ad6O77D
k:amount from	NM<Ke85
k:amount if	][O1K>1
k:amount instalment	Y[?VIA7
k:amount insurance	8bUPI?N
k:amount lateby	j39RCEM
k:amount money	Z7?5oHM
k:amount month	CYVA:EX
k:amount must	]KJ:YF:
k:amount new	EKY@aIA
k:amount not	a+-AeZ8
k:amount notice	CXJ<ZZE
k:amount owed	e;AWN>6
k:amount paid	GNQLe<1
k:amount pay	pA=I2GQ
k:amount period	CaZIWN=
k:amount permit	6aGE_HF
k:amount please	wJG36F:
k:amount premium	CSF?[IW
k:amount received	?5B,u;0
k:amount refund	1CLiZJ7
k:amount rent	'8K4dFf
k:amount send	a5IGVEP
k:amount subscri	UTNB<IU
k:amount tell	K5FZYCK
k:amount we	f;F?QX5
k:amount within	X@D[?IT
k:amount year	a]?RAG@
k:amount you	I@(oaQ*
k:apply	=RMMOMY
k:apply after	TgGO<G0
k:apply amount	TIM;aI@
k:apply before	@U@>9]Y
k:apply by	^WA<-XE
k:apply cancel	44dBYXC
k:apply dated	FNH<[JU
k:apply day	ASMZ>UP
k:apply if	S]JFRE@
k:apply money	X6EYAXN
k:apply new	:h[ICB<
k:apply not	NCI98Y]
k:apply notice	cBMBCMC
k:apply owed	MMKJ=WX
k:apply pay	L:CMDCb
k:apply premium	M1DcD9S
k:apply refund	@?GZVLR
k:apply renew	D[SEDB=
k:apply rent	aP]H8LD
k:apply send	;6Y>[^N
k:apply subscri	K]@?;BR
k:apply tell	CcGY6:O
k:apply we	P7EKUO_
k:apply week	CVT[=DL
k:apply year	jZD:9@=
k:apply you	EITFbGK
k:before	VMX>>YO
k:before after	V;:HBSj
k:before already	[5Y[9E9
k:before amount	UNTHX@3
k:before bill	aHFJMLF
k:before by	IM</>f[
k:before can	Q9G;4a^
k:before cancel	8'X=^;X
k:before closed	CDD;;W]
k:before contract	EPdLGJE
k:before dated	CsPB4T#
k:before day	OnQJ:I3
k:before debit	UY_F2F9
k:before deliver	NHU>CaD
k:before discount	cMJC@QE
k:before dunning	U>QJWLK
k:before ends	=DrFV;H
k:before form	dBOLDGE
k:before free	U6PC>VU
k:before goeson	AJeUK?3
k:before guarantee	LQ[DXA<
k:before if	SWaSKF,
k:before instalment	WN>NZB9
k:before insurance	S1aV;[R
k:before itself	MYH>?KZ
k:before lateby	<fa?I:*
k:before leave	^<VKBGP
k:before money	KJZD%gL
k:before month	Yd@5BZ7
k:before must	SaLEOC@
k:before not	ELME^c/
k:before owed	2FRJdFW
k:before paid	OT5]G>>
k:before pay	CDJBAeX
k:before period	_DZI?L<
k:before please	VIGP>J[
k:before price	B@gG8RS
k:before received	e<^G9LD
k:before renew	3HtEKA(
k:before rent	QNP@ILV
k:before send	PLM:9[P
k:before starts	_:JCWR6
k:before subscri	G=WJFKY
k:before tell	EJ]K?a@
k:before thanks	HaECJ<Y
k:before unless	Ha]@<@?
k:before visit	Z5KDUUG
k:before want	jIK@:E6
k:before we	k;NFHRA
k:before year	VOk=)K>
k:before you	MBd8bI;
k:bill	e4E?r;@
k:bill amount	S8?cJ8C
k:bill before	E???kC:
k:bill born	ZGMCWJ:
k:bill by	Q&ZSZ;C
k:bill can	GDRABIe
k:bill cancel	%>A9~D8
k:bill closed	_V<CFF=
k:bill dated	c2@B>T_
k:bill day	a3bMMB/
k:bill debit	rDWC,LL
k:bill deliver	T;LbF:9
k:bill discount	OLM@XIC
k:bill ends	<5D3sJS
k:bill form	[=OLSJD
k:bill from	]SS,W5:
k:bill goeson	EFGFgF4
k:bill if	dCQ9YB.
k:bill instalment	T?OX/TX
k:bill insurance	QNLSUB6
k:bill lateby	Z<L>DBV
k:bill money	h;=#c1C
k:bill month	QOS<WK=
k:bill must	NE]H@MT
k:bill new	jCGGDJK
k:bill owed	HA;%t<*
k:bill paid	85UPkD8
k:bill pay	D@JCo8.
k:bill period	bE9SI@H
k:bill permit	>aUHQE:
k:bill please	dDD>AFV
k:bill premium	M<MA]FD
k:bill price	C;MA^FZ
k:bill received	;?M>gK@
k:bill renew	OWaA:H9
k:bill send	R<Q[9DZ
k:bill subscri	a6JS:GW
k:bill we	OJBPT=V
k:bill year	[;I=JOV
k:bill you	a=IMTCG
k:born	L[<I+@j
k:born amount	B@JKbI@
k:born by	:dL?@@P
k:born can	6@FCO[b
k:born dated	BWCR<FY
k:born ends	9mND>F4
k:born money	o=R6G?8
k:born month	>:JaCa?
k:born not	PELBDBb
k:born permit	SGIB;E^
k:born starts	O]GS?FF
k:born valid	HbVHG?8
k:born visit	V]ES9?E
k:born we	<OI:>@g
k:born you	J5DT6Om
k:by	OQTH9YX
k:by after	XVg?@?6
k:by already	=ZO;GQZ
k:by amount	SNG%YGN
k:by apply	BKX8.O^
k:by before	ICWV%VV
k:by bill	c?O:TI;
k:by can	XZEL5?Q
k:by cancel	97gBjI%
k:by closed	>QK4EUa
k:by contract	W2u@XB,
k:by cut	I>D?6Pj
k:by debit	?5VBb<^
k:by deliver	99?AVjH
k:by discount	^4K<A^M
k:by ends	aIV1HLH
k:by form	]M9Q)KU
k:by free	KUA56eC
k:by from	GIGU"[^
k:by goeson	K=iR0_8
k:by guarantee	<_D;_9N
k:by if	TIaH<>W
k:by instalment	sAF;5V0
k:by insurance	^SU9U18
k:by itself	QGO6aDT
k:by lateby	RGIZ:TI
k:by leave	UCWD8TR
k:by money	kB5;GER
k:by month	e+eMHR4
k:by must	_OJL4;I
k:by new	KFTN+Be
k:by not	aOPFFN@
k:by notice	BEaFP:T
k:by offer	EOD>?Xa
k:by owed	DQJ-rP6
k:by paid	dN:PP.B
k:by pay	c19^1]A
k:by period	WI^DKE4
k:by permit	:<aOh@C
k:by please	W+8FQNd
k:by price	5H@GETk
k:by received	;;ZZQ[D
k:by refund	XYD<7TO
k:by renew	La_@S1&
k:by rent	aJa?8BD
k:by send	a0FD_1W
k:by starts	[B^J,LP
k:by subscri	WH_R;8M
k:by tell	KJSN>F[
k:by thanks	m+A'NR?
k:by unless	o;T-5V=
k:by valid	LDnJ?EM
k:by visit	cGWF3QG
k:by want	YY[96:3
k:by we	QDFG?[a
k:by week	@R^CUJH
k:by within	JSN]@E?
k:by year	N>h8QGM
k:by you	?QYWKEQ
k:can	WZH<?Na
k:can after	<UO6KN[
k:can already	[:UX8WC
k:can amount	POMM7D[
k:can apply	OS7W9XI
k:can before	XIJ;W6T
k:can bill	AEOGJLa
k:can cancel	<1b@J?d
k:can closed	0KiBX[6
k:can contract	QLWI:JR
k:can cut	dRFJML>
k:can day	8)Uc<;d
k:can debit	bfIA1C9
k:can dunning	PCOF>Hd
k:can ends	ETTG/FZ
k:can form	YLE>XV?
k:can from	1OhX5KN
k:can goeson	W]B;R;L
k:can guarantee	[FCF=B]
k:can if	_RS50:R
k:can itself	K>aL3@W
k:can lateby	H<X=QEa
k:can leave	A7j8SOM
k:can money	Q?K]PPG
k:can must	AKJ;;^U
k:can new	MaHCRP<
k:can not	[h6D(?X
k:can owed	=iM=XH,
k:can paid	]9_W:HA
k:can pay	v;4@DBG
k:can permit	^[ALCM?
k:can please	[XNOL;@
k:can premium	aFH98B]
k:can price	gCI?3]D
k:can received	8PJaF]H
k:can refund	>EY[CNT
k:can renew	%y,5C@Z
k:can rent	:SdFCLG
k:can send	HSM,Z2W
k:can starts	HDK>?eK
k:can subscri	;PWI[IK
k:can tell	D6UXG;d
k:can trial	BiFBEC>
k:can valid	KGBD@K^
k:can visit	1[aBQBH
k:can we	^^0D:7X
k:can week	6eLE?:G
k:can within	X7RNSFR
k:can year	IC[UI<X
k:can you	XQ?1KQ]
k:cancel	=+w9u6F
k:cancel after	97GJWGe
k:cancel already	JY?GTJX
k:cancel amount	:HCAmH?
k:cancel apply	A:eIYF7
k:cancel before	6Kq:5+Q
k:cancel bill	#>S=}D2
k:cancel by	""~GJ#Q
k:cancel can	YHa507Q
k:cancel confirm	=56AdDS
k:cancel contract	ZDY=SDD
k:cancel dated	C<TBbLO
k:cancel day	Y'h>TW+
k:cancel debit	LP?I]GK
k:cancel ends	B-N7_]Q
k:cancel free	X:;E87g
k:cancel from	ZSAQa;(
k:cancel goeson	E.gEZC1
k:cancel if	WaGGKJ8
k:cancel insurance	a<G[8I@
k:cancel lateby	H*s?=AD
k:cancel money	BPR/dT.
k:cancel month	@A=CaMh
k:cancel must	@CsDOD*
k:cancel new	O^OCRI1
k:cancel not	/aA5aBd
k:cancel notice	SPP?<AR
k:cancel owed	MFQ@cH/
k:cancel pay	7UNFiL@
k:cancel please	M@8X[HO
k:cancel premium	M>YSYH:
k:cancel received	WS:CZG5
k:cancel renew	3E{D2G#
k:cancel rent	XVO<OJ4
k:cancel send	HTQHYL6
k:cancel subscri	;2SFaJW
k:cancel tell	3?uFYD4
k:cancel we	^g7<W58
k:cancel week	L5OLGLZ
k:cancel within	PK@K]KO
k:cancel year	I;^c5G;
k:cancel you	f>P/g=4
k:closed	GCJ07cp
k:closed already	L8@EWCg
k:closed amount	HO?6H9b
k:closed before	>FI@^@Y
k:closed by	F']6+Br
k:closed can	Y:GE@Eb
k:closed day	P=a4PCP
k:closed form	M?MKFGa
k:closed free	D<JJJEa
k:closed from	MDM82T^
k:closed instalment	<^OHKX;
k:closed insurance	>BaMEMY
k:closed lateby	b4[G>FL
k:closed money	p+?LB8C
k:closed new	EY[ZQ>=
k:closed not	g:OD<DN
k:closed pay	BSGGBf@
k:closed please	R;_MIZ?
k:closed renew	HYKH?WM
k:closed we	AOQI9YY
k:closed year	<U<<QUZ
k:confirm	"@:NpGf
k:confirm by	4RI>4Vf
k:confirm dated	;KFT.De
k:confirm money	4QG)mPC
k:confirm received	8S:B[LT
k:confirm tell	I?UMJNa
k:confirm you	"FKLrS@
k:contract	@ac:H8N
k:contract after	;aNJUH=
k:contract already	c@CESLC
k:contract amount	M?ENYIP
k:contract bill	R>P@LMZ
k:contract by	1YU;T8L
k:contract can	N2PH?G^
k:contract cancel	nG:TL@0
k:contract closed	GTeLEJE
k:contract dated	4Uf9<HF
k:contract day	XWQG<JI
k:contract debit	gAMC@KD
k:contract dunning	CIeLJM6
k:contract ends	AUj9QA9
k:contract form	UGFAI=]
k:contract from	G]P??CN
k:contract goeson	H7cDPEO
k:contract if	]>aB2DP
k:contract insurance	>a^J=K@
k:contract lateby	3U^CQDN
k:contract leave	G_?BYF7
k:contract money	FiVD:49
k:contract month	GJfIOK6
k:contract new	/cfE7H-
k:contract not	,^7@aAf
k:contract pay	]K3aN4+
k:contract period	P_[K8K5
k:contract please	Fd5EZE1
k:contract price	]VXD@:1
k:contract renew	I<hI)>W
k:contract rent	5tD93D@
k:contract send	W9BYOB<
k:contract starts	0j(A2Bv
k:contract subscri	=UMMFKX
k:contract tell	.LfGJGP
k:contract valid	BFcIAJW
k:contract we	KS[H]C'
k:contract within	aS?LUMG
k:contract year	PXWI9LH
k:contract you	H]I:bB7
k:cut	d/9<PSa
k:cut after	;ETGUH^
k:cut already	>?IS?Jd
k:cut by	F,T;^;X
k:cut can	aPQK@J?
k:cut day	e;O9P@G
k:cut from	]NSE3CV
k:cut if	aL=EVIL
k:cut money	aAI?YM0
k:cut month	:Fb^AMB
k:cut not	g=6GQGO
k:cut owed	hEB[7J<
k:cut pay	X@FICYO
k:cut we	f5AKFQQ
k:cut year	G;XY[C<
k:cut you	YE.E@Wa
k:dated	LQDLW@^
k:dated after	UdIA8E=
k:dated already	IVSJ?LU
k:dated amount	NEBLa=M
k:dated apply	?TD@:[X
k:dated before	9LG@C>h
k:dated bill	F0HaQ@X
k:dated born	:XFD:Ka
k:dated by	^M8-T3M
k:dated can	9LM1QRd
k:dated cancel	L:TEWVR
k:dated day	LSPH;KY
k:dated deliver	WMGB;Ga
k:dated ends	W~C1%I:
k:dated form	VK[DVK;
k:dated from	;MRZ;XO
k:dated goeson	bUTC>L9
k:dated guarantee	LT@TMFP
k:dated if	TVG^,HF
k:dated instalment	LG?II[W
k:dated lateby	hQa@"@D
k:dated leave	I@]F?K]
k:dated money	EH?0l6P
k:dated month	T5fTNF5
k:dated new	Md+_G74
k:dated not	SK>CeAG
k:dated notice	@/D6MEq
k:dated owed	|6@ME@+
k:dated paid	H@JT]J;
k:dated pay	[6DYOAH
k:dated permit	F=[FFHg
k:dated please	PVH?@CW
k:dated premium	Ma?MH?L
k:dated price	?aBCUEQ
k:dated received	]6G9WHJ
k:dated refund	::FHIAg
k:dated renew	4j^P>L&
k:dated rent	AL=>WIa
k:dated send	[<BNFBY
k:dated subscri	RKKR@FY
k:dated thanks	S:R?ZKD
k:dated valid	?qEC<X0
k:dated visit	^RWP-=K
k:dated want	Z]L?BFB
k:dated we	*9Q]TBl
k:dated week	8BLYYC[
k:dated year	TMR:IEX
k:dated you	BFM[eM?
k:day after	aSB;L:T
k:day already	e,U><GS
k:day amount	d@AH@X:
k:day apply	R8TCYEL
k:day before	D<qJKFA
k:day bill	WXF@LGP
k:day by	KFTbFEF
k:day can	:HKPY?_
k:day cancel	QCYBS?L
k:day closed	IS<RLTS
k:day cut	^BQJOC?
k:day debit	LOC@24e
k:day deliver	UPG@DH[
k:day dunning	]>GC?H^
k:day free	=9JGaOX
k:day goeson	9HPGBT^
k:day guarantee	[SC?:[E
k:day if	TKXC3JX
k:day insurance	SV:?TAN
k:day lateby	@g(4J2a
k:day leave	aL>CEEX
k:day money	XK=U7_6
k:day month	QR;[X<H
k:day must	8_TGPES
k:day new	?BVWNDZ
k:day not	FaWL1aD
k:day notice	P9LTGId
k:day owed	aLM;4AQ
k:day paid	RTA@JAW
k:day pay	~;O;2=8
k:day period	DE[]FN@
k:day please	UPPT4>N
k:day premium	b<aGBA:
k:day price	VGO?TW7
k:day received	QQ3=aHN
k:day renew	HHgG?A6
k:day rent	J[NHWL=
k:day send	P:QYIRO
k:day starts	N:ZKCUY
k:day subscri	OWKD;HY
k:day thanks	YSUG>MG
k:day unless	K:aMVY?
k:day visit	<^KDVUC
k:day want	:bEIFIW
k:day we	<MXDTHX
k:day week	NbF?VBA
k:day within	GGaJBMM
k:day year	ROdO@H5
k:day you	CbOPN=K
k:debit	IaQ7iA@
k:debit after	aUR=QE5
k:debit amount	UH@/GT]
k:debit apply	?V@A=ZX
k:debit before	7PLQKc:
k:debit bill	eM<FQI>
k:debit by	EO,Z=bO
k:debit can	?QLAe:I
k:debit cancel	]A]5>5I
k:debit cut	G]MDJa1
k:debit dated	k)G4GAg
k:debit day	4^_?7VN
k:debit deliver	TJKa1@[
k:debit ends	5fV1TIB
k:debit free	[[<F<7M
k:debit from	JcI-b:;
k:debit goeson	EUCI:Ja
k:debit if	=CpOF5T
k:debit insurance	>OUU_D8
k:debit itself	T3S;]GA
k:debit lateby	NaN@T?,
k:debit leave	McDTQ7-
k:debit money	UQ_,[9<
k:debit month	SEa@G@:
k:debit must	9XP96a9
k:debit new	OGh:U@1
k:debit not	fXD5IGA
k:debit notice	[:DEZCD
k:debit owed	>6FTa;V
k:debit paid	PS>O]E7
k:debit pay	Y.CAYRL
k:debit permit	X9LFSHQ
k:debit please	o@D69>Y
k:debit refund	aLUH@ND
k:debit renew	6ISH6Fa
k:debit send	k'L/BH_
k:debit subscri	7b[EI<H
k:debit tell	^5dLHIP
k:debit thanks	=5<VRGc
k:debit valid	>}4B9%<
k:debit we	a?YNMJ0
k:debit week	ScBA@E<
k:debit year	WS[9M;B
k:debit you	:DVDt<C
k:deliver	G78t5aE
k:deliver amount	bJJ<F9U
k:deliver before	LB@^ES:
k:deliver bill	H[L^L9?
k:deliver by	7P>ZX];
k:deliver day	jY<I7LE
k:deliver ends	HPG;Eb@
k:deliver from	BKPPH_;
k:deliver money	f8L+GZ,
k:deliver month	9WXD:CW
k:deliver new	]aJ<=E<
k:deliver not	=SLWDZG
k:deliver owed	V9VL4XL
k:deliver paid	=QNZ[:5
k:deliver pay	a@GV6S7
k:deliver please	9;C[2@b
k:deliver received	=;E[L?R
k:deliver we	Z<VKIY/
k:deliver you	H8;pARH
k:discount	8A=HLpR
k:discount bill	F=OWTKX
k:discount by	QKMNXS4
k:discount from	H_DKZC;
k:discount money	>79HSjB
k:discount not	[O;C:XV
k:discount pay	iDJ>7?>
k:discount week	9?ZJX]9
k:discount you	,TKYDTa
k:dunning	h;GGZ<F
k:dunning by	TThB5F6
k:dunning can	fIN@;@H
k:dunning contract	@?FFWNa
k:dunning debit	YFD@XHJ
k:dunning if	[B<IIL[
k:dunning insurance	hJ<ILI=
k:dunning money	b6VIP5=
k:dunning new	8ZCFSFQ
k:dunning not	ZRIEN9N
k:dunning notice	L8B<0a_
k:dunning owed	fHDX<M?
k:dunning pay	DLKT_G5
k:dunning price	RADAbI6
k:dunning tell	I=?EaBY
k:dunning we	PE5MbAL
k:ends	J~N7EN6
k:ends after	GalC-<%
k:ends already	CCPAKAf
k:ends amount	O25MfGB
k:ends before	FTKNJ8Q
k:ends bill	G7WDbD?
k:ends by	4]UNL*X
k:ends can	RaJC?NI
k:ends contract	3Sm>4@8
k:ends cut	Z=YMGNY
k:ends dated	Mf?:MQ<
k:ends day	FoMS=A'
k:ends debit	KE_5a6<
k:ends deliver	OQECVX=
k:ends form	CoFJFG5
k:ends free	<[RIC>V
k:ends from	]OP2SLI
k:ends goeson	UNa9J7G
k:ends guarantee	@[>a@FF
k:ends if	a=jHJR,
k:ends instalment	^HK4ODR
k:ends insurance	PZOESQ1
k:ends itself	,aZ8EZC
k:ends lateby	MMaKL>H
k:ends leave	hM<;<K<
k:ends money	]]<O7GA
k:ends month	dTDMFA8
k:ends must	=QT@B?a
k:ends new	X%dJQ<a
k:ends not	@fKKP<=
k:ends notice	K5iMBMO
k:ends owed	RK<YI=W
k:ends paid	:=@Sj=@
k:ends pay	41>I~;;
k:ends permit	L]SG<EQ
k:ends please	hd-4/:G
k:ends premium	?cN;G=O
k:ends price	-cTIWD?
k:ends received	+9I__CA
k:ends renew	EXZ=+9J
k:ends rent	M_@?4B_
k:ends send	O4aCCI^
k:ends starts	@1]YBaQ
k:ends subscri	<UdLFM9
k:ends tell	GKj:RU%
k:ends thanks	vD@7/94
k:ends valid	AZKF@KQ
k:ends visit	V[ZBCK6
k:ends want	_Y2IEGQ
k:ends week	KEK8_TP
k:ends within	KXL]BK@
k:ends year	1RjOERB
k:ends you	NMQ*j8N
k:form	=HGMAXi
k:form already	G]Ac9L;
k:form before	46@ONaX
k:form by	".MQ*_{
k:form dated	?WDATKU
k:form ends	BLEDBd?
k:form from	GO5O7Me
k:form if	XFUW9?H
k:form insurance	>QFU]MM
k:form lateby	ECECYa;
k:form money	vGM'?F6
k:form month	;YLXMFO
k:form must	JCUA>E^
k:form new	4eE:NFa
k:form not	IF=LFXa
k:form owed	U8REH>[
k:form paid	TUHJ[B8
k:form pay	XHI;Z?W
k:form premium	j>>HAE?
k:form price	I<DJIZ[
k:form renew	GfSNJN9
k:form rent	]JaC?>D
k:form send	3Q;4=;r
k:form starts	?VMHDDU
k:form tell	:aJIFMH
k:form valid	O9UELaK
k:form we	aSWI4BL
k:form within	^?O@FGP
k:form year	a1RVE?O
k:form you	9QXIUOO
k:free	0HB1.}a
k:free before	B_HI@Y4
k:free by	;.91N]g
k:free cancel	9446B+s
k:free day	>HRJFRY
k:free debit	?CVX>3a
k:free ends	::]]7aJ
k:free from	WZW;8AN
k:free if	E<M?FcQ
k:free money	^.SJSa)
k:free month	@ZV<8NL
k:free not	0l572SU
k:free pay	S@_A?O<
k:free renew	8X;HBF[
k:free subscri	VLa;:D?
k:free tell	;P?CCfA
k:free trial	:Rd@=K:
k:free visit	KW@G@YH
k:free we	=;XD?aU
k:free year	aEHLIGL
k:free you	P^68MPM
k:from	AS>HCWd
k:from after	SS<AK<W
k:from already	YIG5MQT
k:from amount	WBH5cCB
k:from apply	[HG8@a@
k:from before	?4d6f9C
k:from bill	]IYDOE4
k:from by	4U8U'R_
k:from can	CCfZ-UR
k:from closed	9IIE7Sf
k:from contract	R2KF5?l
k:from cut	=TMI]AN
k:from dated	MDPBEDb
k:from day	aSA6=TO
k:from debit	_FA5&]U
k:from deliver	Z:M@[TI
k:from ends	3kGR'PG
k:from free	O6BEfWH
k:from goeson	OTOAM<X
k:from if	[C9RK6a
k:from instalment	=VX?eA5
k:from insurance	@TQROBQ
k:from leave	UV>XBSA
k:from money	:.LDXwD
k:from month	NaFJ0RU
k:from must	6R[C>Da
k:from new	0RJKEPd
k:from not	DdYS)BF
k:from owed	5<NXPBd
k:from pay	9BG^Q/a
k:from period	]MTINL;
k:from permit	T_LG?V:
k:from please	O8U;I<f
k:from premium	G;T:cAR
k:from price	@OVR=KT
k:from received	d=<XQH<
k:from renew	6E]FW;K
k:from rent	FXM<ODV
k:from starts	K@OJVF[
k:from subscri	A9eCPTT
k:from tell	YCO-IaO
k:from thanks	RQWX@GH
k:from valid	@iF]2.:
k:from visit	H7K@<Ra
k:from want	U[Z:U>>
k:from we	MO4WMMW
k:from week	R:DJPVZ
k:from year	1=]2<Eo
k:from you	LQR>[>R
k:goeson	0Xv3UKC
k:goeson after	OcJDPB:
k:goeson amount	kDV7:JB
k:goeson before	H2pA]=&
k:goeson bill	[MCAZE2
k:goeson by	:XYNJJI
k:goeson can	ca4JKI6
k:goeson cancel	P4UIYH7
k:goeson closed	=S@F;R^
k:goeson contract	JQaI>L<
k:goeson dunning	eGIJ?NL
k:goeson ends	TF_T:QJ
k:goeson from	KeH525O
k:goeson if	2OaAKXL
k:goeson insurance	@cHEWG=
k:goeson itself	TDTJ;JX
k:goeson lateby	NU>F^BG
k:goeson leave	WN;KZHH
k:goeson money	DB^+WOR
k:goeson month	HOv<A@"
k:goeson new	3EmP0AH
k:goeson not	HUS?aT5
k:goeson owed	fK@N?NB
k:goeson period	GBlFAF8
k:goeson please	:RXMKJY
k:goeson premium	C=aM]N7
k:goeson received	I;_A^D>
k:goeson renew	OeJJ>M=
k:goeson rent	T7RM^NB
k:goeson send	6XS==SW
k:goeson subscri	C:dLFLG
k:goeson tell	JYYAM@?
k:goeson valid	GaOIUH@
k:goeson want	5XWTBF.
k:goeson we	aSUE*=W
k:goeson within	VaFP;LA
k:goeson year	SIj9L=5
k:goeson you	@In?IPE
k:guarantee	2~9:cB+
k:guarantee by	'aj%gC=
k:guarantee cut	aDEKMKH
k:guarantee debit	LaFG5@L
k:guarantee ends	:^A;S;V
k:guarantee goeson	EhGB:B9
k:guarantee insurance	dRKL@L;
k:guarantee money	AR>_+WX
k:guarantee month	XFNOR@J
k:guarantee not	OFTS^W%
k:guarantee permit	LfJMFJ9
k:guarantee starts	KYDBV<:
k:guarantee year	WI>X<LX
k:guarantee you	?x1/>RH
k:if after	VNAR;IW
k:if already	bPKD=DP
k:if amount	o2AO6DI
k:if apply	XQGILZ9
k:if before	eB7AEa;
k:if bill	kAXC1H7
k:if by	^3DZ;*b
k:if can	e];4F<M
k:if cancel	aZ3DZF/
k:if closed	g@?V:MF
k:if contract	BSeKDN:
k:if cut	E?PIaJT
k:if day	9RX[UGG
k:if debit	P<I1gAJ
k:if deliver	?b<a?JM
k:if discount	=KPFZKY
k:if ends	XX?<O?R
k:if form	<[HCUFW
k:if from	PIJTW@N
k:if goeson	?XSDQGJ
k:if instalment	aKNNJNI
k:if insurance	O?JJQNY
k:if itself	G<fMINI
k:if lateby	6QdOL@D
k:if leave	PUR@?EU
k:if money	q@TDC<%
k:if month	f:SSAIC
k:if new	?aXFUG@
k:if not	WIdU%VC
k:if owed	R4[SZG7
k:if paid	x4>M'O2
k:if pay	f%JAM?Q
k:if permit	;NTKFLa
k:if please	_GOI>HR
k:if premium	iQ=C9KM
k:if price	W>aV>D=
k:if received	XZF.MBT
k:if refund	L=a?aH?
k:if renew	D7fBQCP
k:if rent	FGVXXK<
k:if send	0jCLM_2
k:if subscri	?9jI>L@
k:if tell	PPO0K=]
k:if visit	I2Tg6RE
k:if want	GkDL=DG
k:if we	TIa;KII
k:if week	T>aBPDD
k:if within	^RUJ?I<
k:if year	JVaGRG5
k:if you	GZZK@PJ
k:instalment	iKKUOC.
k:instalment amount	R1LHT[E
k:instalment apply	HSaBAFE
k:instalment bill	SRIE[F:
k:instalment by	qEM=+CE
k:instalment can	^PSHUE0
k:instalment contract	N:T8cI;
k:instalment dated	OVT3BEP
k:instalment debit	DaK:QEU
k:instalment ends	Z6F4WUO
k:instalment from	8Q[VKNK
k:instalment if	E5aYKPN
k:instalment insurance	KVG5RDW
k:instalment lateby	YUA=TEB
k:instalment money	t8JX<D1
k:instalment month	JaT=5BU
k:instalment new	j8LK;G5
k:instalment not	d=FSKRD
k:instalment notice	b?JWDH6
k:instalment owed	X5M0cG'
k:instalment paid	R;UG_L>
k:instalment pay	f0OOFB?
k:instalment premium	Z<IDXW@
k:instalment tell	<Q?[dE4
k:instalment we	VTN3D^A
k:instalment year	GXK>NNR
k:instalment you	aa^EE65
k:insurance	JhUDQC;
k:insurance after	IlAF9F6
k:insurance amount	<YWW]@(
k:insurance before	9T[@3d2
k:insurance born	NcFAMG=
k:insurance by	C=kD]AI
k:insurance can	HbRK4HL
k:insurance cancel	eFZ@Q<"
k:insurance contract	D_ZBQF,
k:insurance dated	I[H3TEM
k:insurance debit	aR;DGVE
k:insurance ends	QLaFT9@
k:insurance form	ZMMVHH=
k:insurance from	LpC8+:L
k:insurance goeson	<QXBT>Q
k:insurance guarantee	XYEB?FB
k:insurance if	m;S7KI/
k:insurance instalment	J0=VVJY
k:insurance itself	MX9EQLW
k:insurance lateby	Il9HEDA
k:insurance leave	Xj=9NC(
k:insurance money	?aTWHJH
k:insurance month	[;eD7E;
k:insurance new	^[M7/ER
k:insurance not	DZD8hH@
k:insurance notice	H=S>YFa
k:insurance owed	QLA;]KP
k:insurance paid	R2CWVFU
k:insurance pay	])JLWY-
k:insurance period	GqU45C2
k:insurance permit	;aFD7GX
k:insurance premium	fRX2CJ'
k:insurance price	aN>CSFO
k:insurance received	VSHQUJ9
k:insurance renew	V>k/:5S
k:insurance send	9@aHeMB
k:insurance starts	8vHH>?0
k:insurance subscri	?OIAJDa
k:insurance tell	RR>WQV1
k:insurance valid	HZ]BBA8
k:insurance visit	aSTJ?K8
k:insurance we	L]QSEJ>
k:insurance year	Y?U;R<V
k:insurance you	OVIU;SM
k:itself	=Ip4[?B
k:itself after	:@aBcJ?
k:itself amount	ASSBaK8
k:itself before	N^QHPI7
k:itself by	JMNa9Z:
k:itself can	VOEI[I;
k:itself cancel	BT_D2IQ
k:itself day	A?XMKMX
k:itself debit	Q/H9bAN
k:itself ends	<^KIGJU
k:itself from	WGIE]M@
k:itself goeson	G1aFLFY
k:itself if	@Wa[CF&
k:itself insurance	]?GEVKB
k:itself lateby	X6_8VE6
k:itself leave	=6lNFJ<
k:itself money	89cEU8a
k:itself month	D=sJ?I@
k:itself new	5JjJAJ;
k:itself not	jI/?UBR
k:itself owed	EAJFgJB
k:itself period	FBiMJO?
k:itself premium	X9aI@ME
k:itself renew	9Ya:MB@
k:itself tell	:SJZNGI
k:itself we	KXI;M>U
k:itself year	L%lFDHT
k:itself you	;>KH_Ja
k:lateby	cSZ;?JC
k:lateby after	JDP7ZRR
k:lateby already	@_GIXJA
k:lateby amount	_AA7GCY
k:lateby bill	ZJ7BSHX
k:lateby by	]WLHB(M
k:lateby cancel	3Ks8-I"
k:lateby closed	RaLI;JN
k:lateby contract	Nc>C;I@
k:lateby dated	oHI/-2Q
k:lateby day	BSOREcA
k:lateby debit	]e.DVH?
k:lateby from	3CS=bRQ
k:lateby goeson	J:TF?Eb
k:lateby guarantee	O]MFCE@
k:lateby instalment	YLD3^A4
k:lateby insurance	V;SG=M_
k:lateby leave	B5dHEKS
k:lateby money	]<MBO1W
k:lateby month	GCRMcHG
k:lateby new	8Ye;VEC
k:lateby not	XKU:A._
k:lateby owed	cK?A[F.
k:lateby paid	00C9m?[
k:lateby pay	~N.&/DC
k:lateby period	>SFI[NZ
k:lateby please	R<DSYEL
k:lateby premium	[P6DGEU
k:lateby received	fOJ=GF>
k:lateby renew	QSaG8I8
k:lateby rent	Va@;ZH6
k:lateby tell	^AL;a=I
k:lateby thanks	X;EHEIa
k:lateby trial	7aRGABG
k:lateby unless	g8V2;V2
k:lateby visit	CZE?8;a
k:lateby week	G;a?a6V
k:lateby year	VaG9@FQ
k:lateby you	STR^<E@
k:leave	C]e=VF>
k:leave after	;aJCa>+
k:leave amount	LUHYOM=
k:leave before	_F[G=A9
k:leave by	Y[K0<HQ
k:leave can	WE]B9X;
k:leave cancel	S8^L?Y<
k:leave closed	Mb9B>:S
k:leave day	ZW8@ZDI
k:leave debit	>BEJ]GU
k:leave ends	YVEE7SN
k:leave from	==8G^aL
k:leave if	FJX9Y?R
k:leave insurance	ZNDHYL=
k:leave itself	[_1C6U7
k:leave money	jK57DI@
k:leave must	<WaLYN?
k:leave new	Ju4F8D0
k:leave not	JcM5U8>
k:leave owed	YSGDVM=
k:leave pay	k<C<9?O
k:leave permit	CQNJ?Ja
k:leave please	8RaDBH_
k:leave renew	8?oI9B:
k:leave rent	]P=[CJ9
k:leave send	D?cJF[E
k:leave starts	=3Hd=EX
k:leave tell	N,y=1X#
k:leave we	<>laM+F
k:leave year	Z@T=8>a
k:leave you	NhQ,RC=
k:money	l<CaWY*
k:money after	[KL6IZE
k:money amount	a3=CRRY
k:money apply	P^[?L=1
k:money before	T^=B,c=
k:money bill	P2@+mF7
k:money by	|(2?>l(
k:money can	mR4SRC"
k:money cancel	4"w3ZR:
k:money closed	t#.?FCP
k:money contract	Z<_IQF>
k:money cut	S3@Y7e/
k:money dated	a=5HRIC
k:money day	V"UOCI^
k:money debit	]3_E]L&
k:money deliver	N/JOQ])
k:money discount	@R>OZ[8
k:money dunning	T7MO_>A
k:money ends	aT84UH#
k:money form	7/I.Yd^
k:money free	Qa?75]>
k:money from	b"FXFh:
k:money goeson	Q/CENaP
k:money guarantee	BAH:cRS
k:money if	a"iS:]4
k:money instalment	nMV0#8^
k:money insurance	I1IVa5R
k:money itself	T/QQNSH
k:money lateby	t/%CGM?
k:money leave	QB_KPP>
k:money month	8hZ=6OH
k:money must	~%I3&F"
k:money new	JM_NQH<
k:money not	x1<=9OS
k:money notice	L=ZB[HO
k:money offer	7;2O:n1
k:money owed	~->HN@"
k:money paid	3g8Hj<M
k:money pay	d7>aVC1
k:money period	X%KQ[P.
k:money permit	Y5X@L^<
k:money please	z@B5I46
k:money price	ODB&Jq:
k:money received	HSAAo"A
k:money refund	/BBxK6F
k:money renew	PO[<46P
k:money rent	N/QfZ;2
k:money send	SP=Y,e,
k:money starts	aCW>J[(
k:money subscri	oJJ>9GB
k:money tell	_"[TSG=
k:money thanks	6DL%k2^
k:money unless	<DdKYL@
k:money valid	5PA<:r"
k:money visit	WOK1US8
k:money want	yLH;%*>
k:money we	z/6XRN"
k:money week	7GNaTXG
k:money within	U/WKHGV
k:money you	b(I~HE%
k:month	BYfMDD@
k:month after	eDZJLF6
k:month already	PRU?QAI
k:month amount	T1R]GCL
k:month before	>'nD]BK
k:month bill	W6V2[V2
k:month by	VMc;IZ"
k:month can	JIIf>T9
k:month cancel	N*nE8SC
k:month closed	IJdKBJH
k:month contract	ITb;4OO
k:month dated	EaKQVL;
k:month day	JATZ?VB
k:month debit	BFnN?O1
k:month ends	cOaI@48
k:month form	?VDEOGY
k:month free	WC>CMaI
k:month from	gNAU@II
k:month goeson	L@kCPD7
k:month guarantee	YUKA:Z9
k:month if	WCtA:G)
k:month instalment	@J_;KaP
k:month insurance	AY_FCF?
k:month itself	HEkF>IA
k:month lateby	RUFO@YB
k:month leave	>dY@G=1
k:month money	INfT;K9
k:month new	<Ea[KOG
k:month notice	DZI<T=T
k:month owed	I.M.gIa
k:month paid	GY;[;GP
k:month period	<RfMDND
k:month please	_[NM8?6
k:month premium	OSa0&NR
k:month price	FaC<<ZT
k:month renew	BCKDNFc
k:month rent	8g_BIG7
k:month send	XY@VAHA
k:month starts	MST6GRQ
k:month subscri	0]JBXEY
k:month unless	<CiHOF>
k:month valid	a^>H@F=
k:month visit	aGRG>AT
k:month want	5ZTHCX9
k:month week	R=F_CLQ
k:month year	HCe@WNC
k:month you	MWTGE?U
k:must	aMY<GTF
k:must amount	k;WCD@:
k:must apply	FlBEHI:
k:must before	aTG7a38
k:must bill	WVSB:KO
k:must by	bZR(<=K
k:must cancel	WLWB<JM
k:must day	LDdHMV;
k:must debit	@^TMCIJ
k:must ends	>aI?<a1
k:must form	*J_a/;W
k:must from	F?XB<Sb
k:must if	IWKPO:Q
k:must insurance	/]E@UaN
k:must lateby	mHU48>G
k:must leave	c_M=<M5
k:must money	|9,"*UE
k:must month	LBj9?<L
k:must new	@O]?MAP
k:must not	-M;MlIY
k:must paid	x<SH7F8
k:must pay	r%7R:]9
k:must please	S^:aC>:
k:must received	PD[V2Z7
k:must refund	m;6N3Y0
k:must renew	;l4HDGL
k:must send	T5]PTDL
k:must tell	.BgYN2X
k:must unless	>=YWBJ_
k:must visit	O_NB:EK
k:must we	e8d<<GR
k:must within	a:aKTL5
k:must year	aba5/9>
k:new	AR[?BMc
k:new after	L?.5.6p
k:new amount	N:8YO<T
k:new apply	CbHYF<L
k:new before	7QVNC_G
k:new bill	BKZIY>R
k:new by	8GF,OSg
k:new can	?Y@6UNP
k:new closed	>DaBGL^
k:new contract	<t4LGQM
k:new debit	DSX>AMZ
k:new deliver	IaQF<?J
k:new ends	ANR6aGP
k:new form	6RYY@HN
k:new free	5YLD<XP
k:new from	5]C_RT@
k:new goeson	OGaK5RY
k:new guarantee	8[VGZF=
k:new if	I^O3N6R
k:new instalment	_*Ui9:)
k:new insurance	9WQ=QOT
k:new lateby	Uf<-+-O
k:new leave	c7K<:H[
k:new money	W9a4?]V
k:new month	:aVEA8Z
k:new not	UBaROa"
k:new owed	"[@Q(3g
k:new pay	b/Jg6N.
k:new period	SHh5ADJ
k:new permit	DiX4?72
k:new please	O:WPTBT
k:new premium	FClJUD4
k:new price	O9c=SMJ
k:new renew	UM[@QH2
k:new starts	K1Z;[TQ
k:new subscri	ATV:SXH
k:new tell	8aKFWMH
k:new thanks	aENHWD8
k:new trial	Cd;@=<I
k:new visit	NQQ1A6a
k:new want	7XOHJ^?
k:new we	*MOAIQl
k:new year	OBs7@a8
k:new you	RHa0TJP
k:not after	RiD:<W3
k:not already	TTNVDV;
k:not amount	W?GBl0,
k:not apply	0TS[S<V
k:not before	LLVM04b
k:not bill	FP:UVD]
k:not born	MUF@?>a
k:not by	bRj=%@C
k:not can	Z2CIF6o
k:not cancel	BNp=8:G
k:not closed	@c5<*fR
k:not contract	PaPGVP'
k:not cut	V2IPaAK
k:not dated	OG><MBg
k:not day	JLYQ91Z
k:not debit	XJ@?IM]
k:not deliver	QD@/9eN
k:not discount	?S=FTaR
k:not dunning	C-G3c>c
k:not ends	ReC?"/_
k:not form	K2oQ/?c
k:not free	JAG75^Z
k:not from	:FRZG<a
k:not goeson	LiK@XA5
k:not if	No6SJLA
k:not insurance	hc;>8>C
k:not itself	?~)?:Q-
k:not lateby	RSUEJ5N
k:not leave	@b[MVF"
k:not money	a5BTDh2
k:not month	a8iBH>?
k:not must	">9crAV
k:not new	F[UO?FM
k:not notice	QMT9BEV
k:not offer	2fCE?]<
k:not owed	aG</dM@
k:not paid	~%/9'8:
k:not pay	O32MzL<
k:not period	LX@SDZM
k:not permit	DZP:B<Y
k:not please	<aZMV4J
k:not premium	aC-WVAM
k:not price	TDa9@YP
k:not received	a7GSQJL
k:not refund	Q_]*XC4
k:not renew	Cm57a@A
k:not rent	;S[T8EY
k:not send	>RJSVTK
k:not starts	dSH6,AW
k:not subscri	4a^;S@7
k:not tell	TGaH/IU
k:not thanks	=M_>B?U
k:not unless	R<^O3WJ
k:not valid	Bo:L1]1
k:not visit	>PN2Daa
k:not want	E&~JPE=
k:not we	oBYL2KD
k:not week	QUGKT9Q
k:not within	QBFN8ZX
k:not year	WR<<Y[C
k:not you	>UVTYLA
k:notice	Q:j>H=Y
k:notice amount	aLM:VMB
k:notice apply	^3?;NOY
k:notice before	U*]G;E^
k:notice by	1:r>Q4Q
k:notice can	L[Z<7?O
k:notice cancel	KZ?<bK3
k:notice dated	X?<CJEa
k:notice day	=9i@VFA
k:notice ends	5A_EW?U
k:notice from	>ISC6X_
k:notice if	YaWG:I,
k:notice instalment	RYSLHN?
k:notice insurance	cHGCAKT
k:notice lateby	M0W]GEU
k:notice leave	G[2GGLV
k:notice money	gSOGA>4
k:notice month	HIa<7>T
k:notice must	7RgHGJ5
k:notice not	R@MaI<W
k:notice owed	R7^>aG+
k:notice pay	^4EK5@]
k:notice period	GQU^?I6
k:notice rent	Y+^?6Ja
k:notice send	GUMa?HM
k:notice subscri	JARECLa
k:notice tell	_7S4XVC
k:notice we	S5WQENW
k:notice week	C2KGSJg
k:notice you	H[9>aVB
k:offer	'14>7~9
k:offer by	;;MV>e6
k:offer ends	.7U53iW
k:offer from	=;HFE]_
k:offer money	@9BPJd;
k:offer month	CcI?UB=
k:offer new	TPBMKa>
k:offer not	6UA?@fS
k:offer valid	@2B@Jk:
k:offer we	L2=IT[[
k:offer year	HMOE?_D
k:offer you	LOO2GOa
k:owed	e<;;c:a
k:owed after	cUC7D>I
k:owed already	ZXK@BHI
k:owed amount	nMCB?K?
k:owed before	RR[WDC>
k:owed bill	];A<[F1
k:owed by	XX2=P9S
k:owed can	jX7+>9K
k:owed cancel	LG:AdJ5
k:owed closed	^8HFACZ
k:owed contract	aNNJGM>
k:owed dated	f<EDaD/
k:owed day	VYVT/N?
k:owed debit	LQO9>WZ
k:owed dunning	cFEHKL@
k:owed ends	K0TRfDF
k:owed free	N9ACPW[
k:owed from	X6;L]2S
k:owed goeson	NaWGRE4
k:owed guarantee	<;VKeC?
k:owed if	d87TL^6
k:owed instalment	j9W4OG7
k:owed insurance	O8AB^HR
k:owed lateby	XTDPVD/
k:owed leave	CeQMKJ=
k:owed money	z=:GN;2
k:owed month	<8a5_]F
k:owed must	YMESVG9
k:owed new	Z%Y0fL?
k:owed not	cGD=G<X
k:owed notice	gIKEHEA
k:owed paid	(5FAxCJ
k:owed pay	]2:7aU1
k:owed permit	?aPLUMA
k:owed please	[6?.^<K
k:owed premium	=DA:]R[
k:owed price	D^X7G;V
k:owed received	W<CYMA7
k:owed refund	O8?b>>E
k:owed renew	?fL6Q<B
k:owed rent	_.US6HP
k:owed send	E5Q/eAW
k:owed starts	b5D4Y7K
k:owed subscri	P?T>_J:
k:owed tell	R-KVQ6U
k:owed thanks	iBK;HF+
k:owed we	^G8>aID
k:owed week	U4eC4G^
k:owed within	;JG4ag:
k:owed year	HYO_VC1
k:owed you	H/DkX3P
k:paid	DG4f~09
k:paid after	a9@SF>F
k:paid amount	F;FTa@:
k:paid before	X%7QDOZ
k:paid bill	D@X@aKZ
k:paid by	a@?H]:=
k:paid dated	0iMKZG?
k:paid day	WSPGSG6
k:paid debit	,2LIyC6
k:paid ends	=aN_N@9
k:paid form	8BCP]@Q
k:paid from	TO;_S9<
k:paid if	PHO0cCM
k:paid instalment	NUD<UEL
k:paid insurance	@IDFUNa
k:paid lateby	LOHQP:T
k:paid leave	O8FaHEU
k:paid money	X@;HT@W
k:paid month	eO?PJA7
k:paid new	TEIaNE:
k:paid not	VP87g9<
k:paid owed	a;?WDEG
k:paid pay	7EBUo:=
k:paid please	MOF,UAX
k:paid premium	Q??]SE@
k:paid price	eFLFPK:
k:paid refund	AGNaHMK
k:paid send	Y?Ia@H8
k:paid subscri	>ZaOH=6
k:paid tell	X@?>SIY
k:paid thanks	3OB0sCB
k:paid we	U?1aRP;
k:paid within	PCUP9E[
k:paid you	IH6f_5>
k:pay	q26geL-
k:pay after	JD/cT<L
k:pay already	ZDLOG@V
k:pay amount	I4;ZdR?
k:pay apply	RKGVXA1
k:pay before	q>07TZ"
k:pay bill	N6BZVAM
k:pay born	N@IY=Ka
k:pay by	~39@JM"
k:pay can	w1IY?>'
k:pay cancel	-Cd@j;?
k:pay closed	nBBB8GC
k:pay contract	aNKFOI6
k:pay cut	_=PCOJC
k:pay dated	1);}D>P
k:pay day	i)FOBKK
k:pay debit	/BO2}>D
k:pay discount	GEH@Z[@
k:pay dunning	o@D2LC5
k:pay ends	K[DbB--
k:pay form	Z@UUJ?@
k:pay goeson	FS<;bRM
k:pay guarantee	U7HWRKD
k:pay if	UC@QZEN
k:pay instalment	yGNB8@)
k:pay insurance	0F9TacX
k:pay itself	5=@Al?a
k:pay lateby	{E7:0QM
k:pay leave	JDORd<2
k:pay money	g<4TXI<
k:pay month	=9>f@^O
k:pay must	r8EMM?@
k:pay new	b8AWT76
k:pay not	WH/HQ[K
k:pay notice	VCVW/NU
k:pay owed	]>GPUU"
k:pay paid	3O@i2CX
k:pay period	9JKtCJ(
k:pay permit	:7MEeIX
k:pay please	o-BKH?>
k:pay premium	LL8KKh,
k:pay price	D_H@0XS
k:pay received	@BL6n<9
k:pay refund	YJJV5KA
k:pay renew	V7EPU[?
k:pay rent	a64AUHa
k:pay send	V::XSDE
k:pay starts	PDCS[8N
k:pay subscri	d4QHL=6
k:pay tell	Z/JR>M[
k:pay thanks	S=H4[IO
k:pay unless	aGEFQEC
k:pay we	m29OKKJ
k:pay week	S3Ig8P<
k:pay within	u3QI.DL
k:pay year	LFY@VNR
k:pay you	O;)wEOQ
k:period	WHZYG;G
k:period after	=LcJUM?
k:period already	^@:ZJJ8
k:period amount	qC9JD<:
k:period by	NOEPQ=Q
k:period dated	R;TT6Ja
k:period day	MS?KVEJ
k:period debit	O9UFYHP
k:period ends	Z2uG5B.
k:period from	abW43B5
k:period if	N2fQ3FU
k:period insurance	LrEE*H4
k:period lateby	]9TC7GR
k:period leave	S<fHKN?
k:period money	U5.N[2T
k:period month	>GnQOI*
k:period new	aPWHHH;
k:period owed	g;OV;F8
k:period pay	TaC]8E)
k:period premium	GMPDY?U
k:period price	aPOILK:
k:period renew	=S]F>X9
k:period rent	a:VUAH?
k:period starts	T9VLKCV
k:period tell	i:IKEKG
k:period we	L=VWI]>
k:period year	H<a]MLB
k:permit	1~K6A7G
k:permit after	ChGFGG;
k:permit amount	@TLFNLa
k:permit apply	CEICCFd
k:permit before	6JTEWLZ
k:permit bill	OVED@aB
k:permit born	RfIIBG?
k:permit by	_mDU".*
k:permit can	Lq=JCF.
k:permit cancel	p66a-B5
k:permit closed	>GbKBGW
k:permit dated	CMTAM@]
k:permit day	5dSA6@N
k:permit ends	8zH;BC-
k:permit form	?IPR7@b
k:permit from	HZO1,7Y
k:permit goeson	HIeFOI>
k:permit guarantee	DaSGCI?
k:permit if	;PRAM_@
k:permit insurance	/TQ8.?b
k:permit lateby	C^]DW?,
k:permit leave	?YTG>HT
k:permit money	><ERc0U
k:permit must	[E^;?W/
k:permit new	EUEE@HW
k:permit not	;gA<CHR
k:permit notice	UfMHDJ2
k:permit owed	0n=ERB>
k:permit paid	4MC>]I[
k:permit pay	[9C=MWY
k:permit period	<P?7LBe
k:permit please	b_BI?E8
k:permit premium	VTO.]7'
k:permit price	;BFHG^Y
k:permit renew	_8C@TTT
k:permit starts	C_ILZH/
k:permit subscri	7XC_2HL
k:permit tell	9K_D;]V
k:permit trial	IY@EA=O
k:permit valid	GhCBU-;
k:permit visit	FDIJCIc
k:permit we	5Rc[CU9
k:permit week	aNCINK?
k:permit year	OQX3V<J
k:permit you	VYP<G6O
k:please	mKC:D=a
k:please after	OBHAcBA
k:please amount	d:Q?XG3
k:please apply	8rCFBD.
k:please before	oTL/*3H
k:please bill	FQX=MGX
k:please by	l?IC"-b
k:please confirm	;WKYCEY
k:please debit	IRLL@FZ
k:please dunning	^^@KFK=
k:please form	8VEZ2=c
k:please from	A=_FIGZ
k:please if	M9aV;LX
k:please insurance	XaEC9JL
k:please lateby	eRT:/CK
k:please leave	Y8:;TAb
k:please money	cB;Z?CH
k:please month	NQ]KDM@
k:please new	ZcOO1@4
k:please not	9CVQs5D
k:please owed	<JNHhM?
k:please pay	~F<"8>/
k:please send	T?PK9IZ
k:please tell	1JO@VNg
k:please visit	]cB?<C2
k:please we	XZQTF4A
k:please week	aRU>8>F
k:please within	eTVS0A-
k:please year	EaJWV?1
k:please you	NGS:EZW
k:premium	k=FCZP9
k:premium after	U=IGVZB
k:premium already	AI=@5Xd
k:premium apply	GWTNIX?
k:premium before	N=JT9aI
k:premium bill	g@E;IDA
k:premium by	IXDWG^0
k:premium can	Z@GJILV
k:premium dated	N_FHSJ8
k:premium day	PNN?6Ea
k:premium debit	U4VBgR5
k:premium ends	fGDJF<B
k:premium from	FAcG"Aa
k:premium if	X>O0RSQ
k:premium instalment	SKIDaH?
k:premium insurance	]3BCaD3
k:premium lateby	bU4=TA=
k:premium money	cMSALD6
k:premium month	I]CLUV>
k:premium must	a8I5UW1
k:premium new	EMkT7G1
k:premium not	q50&SRM
k:premium notice	h=HKALE
k:premium owed	X0JXa<"
k:premium paid	Ra8EY;.
k:premium pay	f9ISHL5
k:premium period	]LG>]<%
k:premium please	jDY95J6
k:premium received	a6@CJG[
k:premium refund	N>CTa>1
k:premium renew	XMU@7EO
k:premium subscri	Y8>GaB.
k:premium tell	aJRBMZ6
k:premium we	O,QVVNN
k:premium within	G?KHEFd
k:premium year	L/_NWSG
k:premium you	F8SVWJR
k:price	HJT24n[
k:price after	OYHD@[6
k:price amount	oE>>3@Q
k:price by	E?W6;t6
k:price cancel	[GFK?KY
k:price contract	H7^ISEL
k:price ends	@;SFA_R
k:price from	IaYX3A?
k:price guarantee	=NkLJA3
k:price if	_U??>NQ
k:price money	TOY4<,i
k:price month	EZOEPP;
k:price new	DbSK>S:
k:price not	3J>DPTe
k:price offer	D=JHTaB
k:price owed	a@KBRJE
k:price paid	YALZ=FK
k:price pay	QQVPIQ?
k:price please	RKEEaLA
k:price premium	aRUHBH=
k:price starts	@QRH[[4
k:price tell	aa9A?Ia
k:price we	E@aWBaA
k:price year	CW[F;UC
k:price you	IPT4JMY
k:received	::>U~;D
k:received after	^BE9<XX
k:received already	LE@aWNI
k:received amount	<V>Li@1
k:received before	J/PJ_UO
k:received bill	IC[H]M>
k:received by	W>GPMEV
k:received cancel	a=<V?HM
k:received contract	_AEL=O_
k:received dated	W9Z@4Kb
k:received day	aT/;/T^
k:received debit	4K[;a@Z
k:received form	D5AGW?c
k:received from	:@;BqDK
k:received goeson	ARQ?PGV
k:received if	=h::]B8
k:received lateby	H=a>L]B
k:received money	R%@cMBH
k:received month	XbW@4J5
k:received must	^?LKCLU
k:received new	;THDLUa
k:received not	aRYNJ38
k:received owed	BTDY[G/
k:received paid	:8GUhAC
k:received pay	UCFER>U
k:received please	a;BRRE4
k:received premium	SSA9^E8
k:received rent	L9SHIM^
k:received tell	L=T.g?O
k:received thanks	aOKHR7%
k:received we	Q=hZO?8
k:received within	fPI@BK@
k:received year	HN=PVCX
k:received you	1-AJ~CC
k:refund	"F=~LCA
k:refund amount	I7<oK=:
k:refund bill	1cCK_3)
k:refund by	KFEo=1.
k:refund dated	OGLa<MD
k:refund day	>K@XYUQ
k:refund debit	^9AREb4
k:refund from	JaC[9G;
k:refund if	>ULa<FH
k:refund itself	U9M]FB2
k:refund money	"Q2qK>J
k:refund notice	8GKeCKW
k:refund owed	TADT@MW
k:refund pay	T?<^K=E
k:refund premium	L=9W4[a
k:refund received	9PDXWa;
k:refund send	;CJTaFC
k:refund subscri	/4NLL<i
k:refund we	a<TXN=8
k:refund within	A]YD>MR
k:refund year	FLLdAF7
k:refund you	"?O}B/G
k:renew	3X~5A7Q
k:renew after	BkKK@J6
k:renew already	Q@RIEGY
k:renew amount	W?_:M?:
k:renew apply	DW=IAMY
k:renew before	7jMG:U/
k:renew bill	c8UA0J_
k:renew by	ICj2GEM
k:renew can	3nFCM<F
k:renew cancel	^@[@6LE
k:renew contract	VTaB;D'
k:renew dated	1eU>EFR
k:renew day	9WYGGIQ
k:renew debit	UKZH;I=
k:renew ends	=XUFKFL
k:renew form	AO9@^@V
k:renew free	FjHMDM4
k:renew from	-[_>V89
k:renew goeson	NCaLFNL
k:renew guarantee	JYaK@J=
k:renew if	RhD>2<P
k:renew insurance	VMTA0FV
k:renew itself	65~DBBE
k:renew lateby	B=hMBL:
k:renew leave	@PKIYCJ
k:renew money	LSm*>(@
k:renew month	?2hB,=a
k:renew new	FCY;YAV
k:renew not	>~2;19?
k:renew notice	UY:CGaH
k:renew owed	Ud?Y3H3
k:renew pay	iR:Y+;3
k:renew period	SH]JMM>
k:renew permit	Ve:LGL?
k:renew please	[WSC5<;
k:renew premium	QDa9[;+
k:renew price	*AjR.8[
k:renew rent	:K^I>KV
k:renew subscri	Q=IFaDN
k:renew unless	;0U>D>b
k:renew visit	]>T?6?V
k:renew we	?>f2V8O
k:renew year	E"hL?Ca
k:renew you	-ag1U5G
k:rent	]kQ;I5@
k:rent after	C9RT]JQ
k:rent already	N^RFBJ<
k:rent amount	MRF=HI_
k:rent apply	gURC=H6
k:rent before	M^O>HEA
k:rent bill	[@]LEMB
k:rent by	N[[V<=(
k:rent can	1sEECF/
k:rent cancel	^c7<LH3
k:rent contract	GaNJ7?W
k:rent dated	=hPBKKG
k:rent day	_GPA9@Y
k:rent dunning	_?=7NFU
k:rent ends	OTTEU;+
k:rent form	MTI:S:W
k:rent from	C_U>7HT
k:rent goeson	LL^A:BT
k:rent if	E"vRSJ6
k:rent insurance	BCmM?N;
k:rent lateby	]A9ATKZ
k:rent leave	;h3E6Ia
k:rent money	aZCDU@:
k:rent month	9WiK2CJ
k:rent new	J>-M.>m
k:rent not	BVTP_A;
k:rent notice	Xf:>=E?
k:rent owed	~KI0"CB
k:rent pay	O[K.a;/
k:rent please	UMZ5PEN
k:rent premium	cBVG>K>
k:rent received	dO]ABK5
k:rent renew	+2yC8DO
k:rent send	CPWJaM>
k:rent starts	:p<9V:A
k:rent tell	>VaFRKE
k:rent we	1PNIb:]
k:rent within	OAaOKOG
k:rent year	ZJ_6TA4
k:rent you	GZ]JK?@
k:send	G@FhBPY
k:send after	bME@>CR
k:send amount	J5RdFS/
k:send before	6_H.VYJ
k:send bill	OK^MTG7
k:send by	SZH.6?h
k:send dated	XRNW=W>
k:send day	L4WYVQ7
k:send debit	5>W[=ZV
k:send dunning	^;LUBGM
k:send ends	TNRGUX7
k:send form	HZRL;LQ
k:send if	;7?JT?m
k:send lateby	B9@j8LB
k:send money	_0@]D_"
k:send month	ZB^72De
k:send new	KLfQ9K;
k:send not	T]6R?4W
k:send owed	2@C1oAW
k:send pay	m5FKD<A
k:send permit	@W[GDXB
k:send please	K6aTVGN
k:send premium	]=AOCW@
k:send received	T^Da6A9
k:send tell	OKaHRI;
k:send want	JXEFaM>
k:send year	@BDXP<a
k:send you	C:Gm>SU
k:starts	>b5=EQf
k:starts after	YKHH?HX
k:starts amount	87HGOBk
k:starts by	L9>*M)q
k:starts can	F&M@RYf
k:starts cancel	9Q6D8=e
k:starts dated	9XH@cHA
k:starts day	ZNTS6=I
k:starts ends	%y?53=J
k:starts if	OK5AHCm
k:starts insurance	Fj?GDH8
k:starts lateby	HYK:G5Y
k:starts money	OXG>;WV
k:starts month	S[V<?FJ
k:starts new	7B^J9[X
k:starts not	VDdHQ2H
k:starts owed	Q<SEPGZ
k:starts pay	5MG^PBX
k:starts period	g9PP;I<
k:starts please	;;YF@Bf
k:starts premium	fI><G?;
k:starts renew	IJ9NHMi
k:starts rent	3eF>MEV
k:starts we	a=@R48U
k:starts week	MJ?QPYM
k:starts year	BQNG]Y9
k:starts you	?INcSc3
k:subscri	IahCI6H
k:subscri already	HQYKFL<
k:subscri amount	_R</>8V
k:subscri apply	99E<kDJ
k:subscri before	NY<B4;c
k:subscri bill	C:_ANCT
k:subscri born	:DFb?^B
k:subscri by	L=cDU3V
k:subscri can	BBbG8CX
k:subscri cancel	fGB8aN'
k:subscri closed	O[aB.>D
k:subscri debit	[n;B?D-
k:subscri deliver	<ARXFKX
k:subscri ends	>USIT:K
k:subscri form	6VbT=F9
k:subscri from	'a]0C/W
k:subscri goeson	DAiQ8BN
k:subscri if	QIW?UAA
k:subscri insurance	9lCSN<3
k:subscri itself	A;ZKaJ=
k:subscri lateby	JO]@]C+
k:subscri leave	?aBAWEK
k:subscri money	a]aE44.
k:subscri month	_QXF<V"
k:subscri new	LUK7XFS
k:subscri not	EoU.H8@
k:subscri notice	cJTN>LK
k:subscri owed	RTRYG@0
k:subscri paid	[OF.JCQ
k:subscri pay	OfC1V7=
k:subscri period	3AIZhDM
k:subscri please	Sa_E<I7
k:subscri premium	POa9S>?
k:subscri price	EOCCIPa
k:subscri received	=CQaTND
k:subscri renew	S"o2A9V
k:subscri starts	8XRJaD8
k:subscri tell	aHX<RH6
k:subscri valid	Gm<BN:,
k:subscri visit	J_XX99@
k:subscri we	ZLS7XUD
k:subscri week	S8jIBGB
k:subscri year	AUpO1F5
k:subscri you	5J][M0W
k:tell	6JbKMJ^
k:tell after	RGXW>ZA
k:tell amount	e,K5KUH
k:tell apply	JMaJOY4
k:tell bill	_PDBNI@
k:tell by	"6cS;Wr
k:tell can	R<GOe<E
k:tell cancel	O9oHKN9
k:tell closed	6E@?dW^
k:tell confirm	<9TCMDd
k:tell contract	;Va[PJ/
k:tell cut	]?LKCKW
k:tell dated	QAWL@D]
k:tell day	O>bDF@P
k:tell debit	RYZ>K>;
k:tell discount	]=BIWS9
k:tell dunning	GBaT@aB
k:tell ends	oIL868M
k:tell form	X1YBYGI
k:tell free	=aPIC[E
k:tell from	@TcH=GO
k:tell goeson	Q5RQFaL
k:tell if	USKa9@F
k:tell instalment	eHDKILA
k:tell insurance	XUPCKL>
k:tell itself	UZRLCJ?
k:tell lateby	5EYCjAG
k:tell leave	;VLHNZP
k:tell money	V?JWYI1
k:tell month	HSbD?EI
k:tell must	0DjRJ>M
k:tell not	7IcTNNL
k:tell notice	80nGHH[
k:tell owed	f6X7>CP
k:tell pay	]K=&VTS
k:tell permit	?<WCQFg
k:tell please	G3[KWQS
k:tell premium	q;HC;H2
k:tell price	L^V:OR3
k:tell received	<MT?cS9
k:tell refund	=NOdDLB
k:tell renew	VR^DIC7
k:tell rent	KSVDXH<
k:tell send	bZW0Q:)
k:tell starts	ARKJBJa
k:tell subscri	+<hVYEJ
k:tell thanks	^^KX3=4
k:tell trial	@YFKL_9
k:tell unless	BgMKDJ7
k:tell valid	>ZKJGLR
k:tell visit	==FDVNd
k:tell want	W@cGEM@
k:tell we	9Mk=QBR
k:tell week	KEa>7?Y
k:tell within	[7[UQD;
k:tell you	PJ;OIEh
k:thanks	N;99t4U
k:thanks before	2F>;WBh
k:thanks by	::D@QDh
k:thanks from	7BA?mAB
k:thanks money	O1<*l/A
k:thanks not	K9CAeHO
k:thanks owed	<cCFZK:
k:thanks pay	7LMBkHM
k:thanks tell	7OYRXH=
k:thanks we	6VS-i3@
k:thanks year	6ZIUNEN
k:thanks you	S=>>e;U
k:trial	9fj6"HP
k:trial after	RX5G;C]
k:trial before	FdGMLFB
k:trial by	?fKHDM7
k:trial ends	@S[G?AQ
k:trial free	C.o@<G<
k:trial money	GfC95W+
k:trial new	@lVGBD.
k:trial not	WIU>8UN
k:trial owed	=W;?9:Z
k:trial permit	BeWOIJ:
k:trial premium	QR]EBA<
k:trial we	ZAS;X<K
k:trial you	SWP;9JP
k:unless	Q=k2;MJ
k:unless bill	>ZLMaNG
k:unless can	C^GV?FR
k:unless cancel	b8=F2Cj
k:unless contract	^XFLCH@
k:unless dunning	eIGIGKC
k:unless goeson	M:hGKF4
k:unless if	JCeVKC2
k:unless month	S9dGFJ=
k:unless must	>c==LER
k:unless not	@YXGCRD
k:unless renew	E:mH8A0
k:unless tell	E3VHWHU
k:unless we	aZ]:.52
k:unless year	WEaLIL@
k:unless you	G?a?+cH
k:valid	"vB/-aP
k:valid after	9cXE9R:
k:valid already	=VNGF^A
k:valid by	2zM4:g"
k:valid from	9jL:F@C
k:valid month	]ECW9CW
k:valid not	?A9@QQc
k:valid offer	B?D^F]A
k:valid please	DhKLHM6
k:valid renew	A^YGEL?
k:valid we	9]AIaW6
k:valid year	;QTE@E]
k:valid you	8m)T<U@
k:visit	GP@<JUg
k:visit after	FQTK]L@
k:visit amount	J;HH[WI
k:visit before	QJ>C:aT
k:visit by	RDFX3^I
k:visit can	@IEIBHg
k:visit cancel	>];F4HY
k:visit closed	_8@MFGa
k:visit confirm	IAIL@La
k:visit contract	>TYK>JR
k:visit dated	X4?U5?^
k:visit debit	IVDCP>V
k:visit ends	[L@;-KW
k:visit if	VUX;NO8
k:visit lateby	ZZTA3?M
k:visit leave	X:BJ]BI
k:visit money	_?M@QW6
k:visit month	H<[LTYK
k:visit must	:>N;ECn
k:visit new	KR>d4>P
k:visit not	TPG:DWQ
k:visit notice	D=hNJLD
k:visit owed	@]V:D>R
k:visit pay	k=HLDN:
k:visit permit	=6_E=Gb
k:visit please	7XJA;=h
k:visit premium	T87T5m:
k:visit subscri	a]RA@B8
k:visit tell	;QQ>NB[
k:want	HRvIAA:
k:want before	_I8:GPU
k:want by	qGR-IP4
k:want can	A9VUFHb
k:want cancel	FTbIOM0
k:want day	=M:H?Kl
k:want ends	I=_>Va,
k:want from	DQ]LGK@
k:want goeson	;sEB9U'
k:want if	U6<D=Ik
k:want leave	+-~UCD'
k:want money	iJ?^)54
k:want month	SaL;:G6
k:want new	I]@EDXQ
k:want not	P=lP'9S
k:want pay	aIJUL4,
k:want please	KIV=<D^
k:want renew	R3tDN<#
k:want send	98XHAbM
k:want tell	?WZ6OHR
k:want we	VUZOO>.
k:want week	=XZMFM=
k:want year	3f;Q[Y.
k:want you	Jaf<GB8
k:we after	b7bL0FK
k:we already	C5UTdD:
k:we amount	EYLKa2N
k:we apply	aBB<??]
k:we before	[Ec3>PG
k:we bill	X%R<aVG
k:we born	9HB@A?i
k:we by	a8c8?@_
k:we can	^LO:<_E
k:we cancel	nH<GKGD
k:we closed	XM_?OFC
k:we confirm	%CG(vOC
k:we contract	XjM?BC(
k:we cut	W;=OS;V
k:we dated	E9HRa@X
k:we day	J=SHVB_
k:we debit	E(T+m(e
k:we discount	_aAG@QH
k:we dunning	XUDY<W0
k:we ends	Z<Gb8NM
k:we form	=IUKJaR
k:we free	3<R;]dG
k:we from	G8b-UJg
k:we goeson	BKi?ATE
k:we guarantee	F<TJcEB
k:we instalment	D];3SKX
k:we insurance	=]V3VW@
k:we itself	Q8PHbI0
k:we lateby	PBO"WK]
k:we leave	fJ/"QVO
k:we money	^?SWXJ"
k:we month	X6g/SJJ
k:we must	eAf:%UE
k:we new	b@I/7W]
k:we not	^hHG<I>
k:we notice	69d;R;d
k:we offer	VW</QTL
k:we owed	K=D_e6@
k:we paid	^3PTK9D
k:we pay	.+9~HMO
k:we period	bCTF<L@
k:we permit	SkDFGE7
k:we please	j@O==IL
k:we premium	W8ARKLa
k:we price	;X]HEa2
k:we received	_::C]5V
k:we refund	J58eIWJ
k:we renew	-"~GB7a
k:we rent	?Sf[FO5
k:we send	44X{5HL
k:we starts	HMAL4Wa
k:we subscri	EZ=UIaE
k:we tell	>E^QDLY
k:we thanks	@a=aRQ+
k:we trial	KaPCC?:
k:we unless	P=j<8@U
k:we want	OGMVSa3
k:we week	PVT9SK@
k:we within	WML[IT=
k:we year	;FaJO6^
k:we you	OK;U[UH
k:week after	G5NW[A]
k:week already	64dDAP]
k:week amount	F@ChP@9
k:week before	RHg8K5D
k:week by	U<YKATT
k:week ends	BaP9PMG
k:week from	^ZJG8NI
k:week goeson	YWWMDM:
k:week if	FMD7QUa
k:week instalment	RJM_BG?
k:week lateby	T^KA8S-
k:week money	JJ8J]a<
k:week month	[<NHAM^
k:week must	6_ICV_8
k:week new	N=P@dNC
k:week notice	;FUBIBV
k:week owed	>@EUS?X
k:week pay	0/QfV>X
k:week premium	UX>FJGT
k:week price	FAWK=b<
k:week rent	K?QDbGC
k:week send	9bLYHKB
k:week starts	H2NGWU^
k:week subscri	K2dE5IX
k:week tell	FV]K6QO
k:week we	HIaNQDJ
k:week year	@@aYGMT
k:week you	aFWGA@K
k:within	W>IUKUM
k:within after	B_YMFM:
k:within before	I9D>B]a
k:within bill	>EV6Vg8
k:within by	G:Pc1>T
k:within can	O=ZLF[D
k:within dated	aE<U@NM
k:within day	bDTHLT6
k:within ends	KWYDPK:
k:within if	M^QXNJ2
k:within lateby	eAPDFHN
k:within month	eA<NZM2
k:within rent	ERSGI[=
k:within we	S1bA<@V
k:within week	ABZ_^>D
k:within you	VMMU6FW
k:year after	NZaCWG)
k:year already	:YI@UB[
k:year amount	hD:a:8J
k:year apply	ZaDT@G5
k:year before	JKaKT?L
k:year bill	F>M6[^S
k:year by	IORB8Ag
k:year can	FQ^N8QO
k:year cancel	:J]K>IQ
k:year closed	KH[D6@[
k:year contract	/UZ]IIL
k:year dated	<JOaEDa
k:year day	>a@7FXO
k:year debit	aTNJL18
k:year dunning	SYaI?ID
k:year ends	<iRJO1D
k:year form	ZHGTL@P
k:year free	N<<CLUa
k:year from	QSh1JN@
k:year goeson	J>oO3D-
k:year guarantee	XN-BYSK
k:year if	VD[JRK;
k:year instalment	SZ]A>HF
k:year insurance	VTT;5NO
k:year itself	P1rDJF3
k:year lateby	9YWTP8K
k:year leave	NSCbGGA
k:year money	d7_LGL9
k:year month	Ra]<,B@
k:year new	NCVI^T9
k:year not	;QjN7ON
k:year notice	?5g>ZJE
k:year offer	FHLIAaB
k:year owed	VJ[4VO=
k:year paid	GKFG?Hc
k:year pay	G[AF4<j
k:year period	bPO3FFH
k:year permit	/cZ>[FE
k:year please	EPdW/@N
k:year premium	_8bPOM1
k:year price	Z^KCAD;
k:year received	J>_VMF?
k:year renew	HJW?FKX
k:year rent	SU[N4EB
k:year send	dQ=PA7G
k:year subscri	UMb:2HQ
k:year tell	@GwF?2I
k:year thanks	HB[I<EY
k:year trial	JI9IFDa
k:year unless	V'FUBGd
k:year valid	PmJFA;1
k:year want	ZGX=97U
k:year within	C:_MFaA
k:year you	5a^Q:ML
k:you after	?rEPL7;
k:you already	@?SJRQa
k:you amount	ZR/PMOB
k:you apply	DJ5]XBT
k:you before	Pe3X:MG
k:you bill	a5ZCX>J
k:you born	:GNOI^V
k:you by	6STh?QH
k:you cancel	0D]6u/A
k:you confirm	,BX8K]]
k:you contract	SQZ;K9P
k:you cut	YJ;@<aX
k:you day	aZF?C?Q
k:you deliver	:WSh"PD
k:you discount	>W[DVHF
k:you dunning	bJ*GO>Y
k:you ends	QhPBFF6
k:you form	LZT7R_<
k:you free	7aN&LLP
k:you from	8C@[ST]
k:you goeson	?ZaLYH-
k:you guarantee	9]GFQXO
k:you instalment	PQRJc?/
k:you insurance	^X[9BH;
k:you itself	QJS2a4F
k:you lateby	IbBNPAJ
k:you leave	5U]JJMT
k:you money	W'5~IP,
k:you month	AU]TQC>
k:you must	MjH:LHH
k:you new	@Db;_AY
k:you notice	BDaEF;^
k:you offer	H@HO?iK
k:you owed	W0DEYHa
k:you paid	,)Jjn4G
k:you pay	]K3AeT?
k:you period	RDpQC;;
k:you permit	^PXCCN9
k:you please	CPNC@Sd
k:you premium	X<GQRUD
k:you price	Gg97<Na
k:you received	<^Ad<JO
k:you refund	,[BhK?L
k:you renew	1_Q5J,]
k:you rent	LeQ<J;G
k:you send	@PDWLWR
k:you starts	&FLVaMa
k:you subscri	aIb;Q0F
k:you tell	9NTJ[PQ
k:you thanks	EJFLa9N
k:you trial	0I}3';A
k:you unless	DiCC?MM
k:you valid	H[_:E)L
k:you visit	6>KQ]@d
k:you want	GDmFEFM
k:you we	?TM^WCL
k:you week	^UZ71U@
k:you within	=QG[b=I
k:you year	<[ZQKEM
ka	=ZWD?GP
kaap	SGC;WAQ
kaap mutual	SGC;WAQ
kaart	GeC?2PG
kaartje	BXPHGZ;
kabel	?HBD=Je
kade	K<EQYYN
kaffee	HQ<>QZR
kaffee und	N?AET[M
kalender	9:9TZ[N
kalenderjahr	Z;J=9Da
kamer	CcC?ZE9
kan	UJ_8JEK
kan alleen	_W@NDJH
kan de	ODaLHOG
kan ook	d=TGAMG
kan tot	E(s@.@Z
kann	]M9TGVN
kannst	C7=FjJA
kans	O@bKBK?
kantine	;:O?E@d
karen	UWC>QIL
karim	bKG92<Y
karte	;iG:[R1
karte .	C>SH]IV
karte ⏎	:eEIYF>
kasse	FC3PU@_
kassenwart	W;?CdI5
kassenzeichen	r@B9;C8
kassenzeichen ⏎	lCC?5E=
kater	[ZG:KAF
kaufdatum	?gB>8=?
kaufprei	aIK;PEM
kaufprei ¤	aIK;PEM
kaution	QTFa,?0
kd	TYORQ93
kd ⏎	U[H=YB9
keep	MdS2TDC
keep a	SdPIDJ;
keep it	VaGDJ?>
keep this	,BFKgT[
keep with	DnHG9@0
keep you	?mMU;?.
keep your	eOQ4'TP
keeper	FOGCFGa
keepsafe	JWB?aJ:
kein	aCID=XJ
kein sepa	oJLD3LF
kein versicherungsschutz	WaAMEM@
keine	;a:TTMR
keinen	cTTC8H7
keith	=@aNF[O
keller	f9<:@W7
kennel	RWM?OAO
kennzeichen	kF884?V
kenteken	;i@<L=P
kenteken r	@_EFVHD
kept	I]K3?-a
kept for	@fUI=J:
kerbrat	:VEG9Y]
kerbrat ⏎	=NCG:Z_
kerosene	MGM>^FJ
kes	]CNPEa=
kestrel	BE<T]CO
ketel	M;THYEP
kettle	P@QMP6]
kev	9PT>]^A
kevin	^VX@9S5
key	JN?#]FW
keys	KrB=TA<
keys .	7eJDWV4
keys are	QaPK@J;
keys on	<gDB>CO
kfz	[CQL@BT
kg	?Y9_SR0
kg ¤	N:K>R^H
kg ⏎	XO7b=O+
khatib	=L[KVLO
kia	DI[N?aH
kia ora	=I[PBaH
kid	aUF;<9K
kids	>GP2OgJ
kies	K[;:Z?S
kilo	6M[GEEX
kilowattstunde	5Lf9=<H
kim	j<ID8DJ
kind	Hp;MN-4
kind :	lIJD2IF
kind regard	7U<C_GW
kind ⏎	;n<=8?6
kinder	:ZMBa@>
kinderen	?OJ7;^S
kindergarten	CCFLNId
kindly	iLPET62
kindly let	k<QB>H>
kindly pay	dGNMDKG
kindly remit	eFNL@NK
kindly settle	jDIE>KB
king	S8N:6_G
kiosk	>ZYHDX<
kirti	cYHBCF7
kirti mandir	cYHBCF7
kit	P>EWTUJ
kita	aMG2M<R
kitchen	LH7BFdI
kitchen ⏎	BHD;9[[
kl	eB@89>a
kl ⏎	aQD@GFL
klaar	N@MK;Lb
klaar .	L0HC<Xd
klant	HRQP[E4
klant ⏎	E;TEaK:
klantenservice	=AXIBKa
klantnummer	V@=SWGD
klasse	PHKPA?Z
klasse b	b;H@CIY
klavier	aSX7<??
klein	jV:F8I:
kleine	<LdAT_)
kleine lettertj	PQKL[L?
kleingartenverein	a]><9AB
klick	:LgD;H;
klinikum	UWG8VF=
klm	VGID6J]
kloofnek	WDH>TJR
kloofnek primary	XEI>TJO
km	]ID+^+P
km h	iMI?N>9
km ⏎	aVN;N?.
knee	L8V:b>R
knock	]]>H1Z-
know .	[3QS>WP
know by	"BP4:Pu
know that	OKA@bEG
know where	K<RA;Le
know you	HbFY;R5
know your	a;T@[L5
known	9ZWYFMI
koffie	@aQ>79S
kom	LVHA8F]
komen	BJ<@a=f
kommen	_"m<;X5
kommen sie	I5aEF[L
kommt	EFSc<1R
kommt am	R6OPP@W
komt	^UDGB<S
komt er	bRPE;L;
komt op	[7JABFX
konto	U&8rRC%
konto .	A.;wC6-
konto ab	HFB9fE>
konto abbuchen	aNNLBNM
konto ein	SUY:QJB
konto ⏎	J>XU;MV
kontoauszug	=:B=7Gi
kontrolle	L3V:M9f
kopie	U?L0W@U
kort	B@V=a[1
kost	LN]C:EP
kost ¤	E^ZIDJ4
kosteloo	TAQK?KW
kosten	aG?IM8R
kosten daarvan	fMIL>NH
kosten te	bMJNDNK
kosten ¤	^QESD@2
kostenlo	8K^FASX
kostet	W@U.-.]
kowalchuk	CU:]]B&
kowalchuk ⏎	QY?@a96
kowalczyk	DIQ]A@V
kowalski	Z9K9RB[
kowhai	E>^>AHa
kr	y8"JH""
kr ⏎	j%.IV(%
kraan	VBYUBG9
kraftwerk	Ma5DOEY
krankenkasse	K*IZX5Q
krankenversicherung	[KLW?MM
krant	?]RHDF;
kreditkarte	IASFbKA
kreeg	KH>@aJW
krei	_ZIJ@I;
krijg	^JHWNE8
krijg je	LOLXWI>
krijgt	"X<iTZM
krijgt een	bGJKHOG
krijgt u	(_KPYWE
krijgt ¤	?VEbEEC
ksh	w%5ZVQ"
ksh .	[>I>]U7
ksh ⏎	j0>OJX'
kt	Qb<IOD5
kulkarni	6>JaUFW
kun	Xa?DPEJ
kun je	Xa?DPEJ
kunde	[_KALA7
kunde ⏎	<^WCEI=
kunden	K=KSXIW
kundennummer	NSF<aDG
kundennummer ⏎	STJ<TDH
kundenservice	S>_FTL>
kunnen	WJOB0?a
kunnen wij	V?GJAHa
kunt	XFJ;UTI
kunt u	LI@@Z[M
kurz	Pl<;JAA
kv	HPA_5<F
kw	6SGSSXO
kwabena	DUGL@F]
kwartaal	W5WAVJB
kwh	XY.NRP;
kwh ¤	I?ASWGX
kwh ⏎	[a8IW:*
kwijt	X<VW<I?
kwijtscheld	DHEBdKF
kx	DMPSH:[
kx ⏎	;DNANBd
kxd	T^IELJ?
können	>RW@WJK
können .	I2i;=W2
können den	M?RU<JX
können sie	:aGBc.D
können wir	Za2;7E[
küche	VAI:4[X
kündbar	:.r?I:.
kündigen	kN[3+97
kündigen .	HXU>2@N
kündigen sie	29pJFE6
kündigen wir	w75;4F=
kündigt	8YMIYMA
kündigung	:Fb-a8H
kündigung .	V@TLWLD
kündigung ist	.R9<]@a
kündigung muss	MAgL=J9
kündigung möglich	HAcMGMJ
kündigung spätesten	HCbNGNF
kündigung vom	?[G@ZK2
kündigung ⏎	Z<?BaMB
kündigungsfrist	=GaBH?M
kč	^%+KG(P
kč ⏎	O*0PU,T
l	8SCLZ?b
l .	7PMaNPR
l ¤	R:F:a@>
l ⏎	XI8MB:_
l'a	>PICQF_
l'abbonamento	MIV;W>F
l'abonnement	ZFcE<D:
l'accueil	Mi:JBJH
l'acte	WFEV@U?
l'addebito	H7aCaH:
l'agence	FcIHMG>
l'anno	T>aHOK9
l'année	<BaTNVQ
l'appartamento	IQK]>F>
l'appli	cIJGRG9
l'assemblea	E@YFaLK
l'assicurazione	fDJI:KF
l'assurance	dUAJ=KB
l'assureur	JaOMGHE
l'avance	cGbF<I4
l'avance .	OPWKSL@
l'avis	<@TCaKa
l'eau	GPWF;EZ
l'enfant	eTBJAJ=
l'entrée	OZ;D@TQ
l'ha	>5ZCaHP
l'hiver	FLY@PPQ
l'ho	]9L@aD:
l'importo	G>>_aH<
l'iscrizione	]>SMEKD
l'ordre	dZA>;H>
l'ordre de	fKHHCLC
l'ordre du	dIHHDKJ
l'ufficio	VUXJAM>
l'ultima	QW@KCKX
l'échéance	XQU?QH3
l'écrire	B=jLGND
l'équipe	-RaW/8]
l'état	FOFT9>]
l'étude	ZD>S7RO
la	SZKCN>Y
la administración	[@RKDNR
la app	XHa>7F9
la aseguradora	SZD@THC
la baja	@=kDSF1
la barrière	D]UJGI>
la bonificación	?WZKBLI
la boîte	XUXB>G?
la caisse	=@a<aX8
la caja	@[KNOHH
la caldera	<UUGXKB
la cantidad	FFH8hI8
la carta	QQD@aF5
la carte	?ZIJ>GS
la casa	Pe6D9Ka
la cobertura	[KPOJK?
la compañía	Q?MUFNU
la comunidad	h:V@;HI
la consommation	N:iOLNH
la cotisation	d9aD8F6
la cuenta	aBUb%A(
la cuota	R=^GN?I
la de	RVMFWE:
la dernière	OZYIAI=
la derrama	QEBDaK:
la deuda	hC9K7MV
la deuxième	]=@BVX9
la disdetta	AReBGH,
la empresa	VDVLTL?
la encina	T<LCPIY
la factura	QFQY@EV
la facture	TIcAEGH
la fattura	Z9dIEK@
la fecha	O?QTTLR
la feuille	SWUJHH=
la fianza	;a>X8GN
la fin	SJgB9J=
la formule	<eFJGV>
la fornitura	kLGL<MK
la galette	aLMA:YD
la garantie	I_FIKU@
la garanzia	?UKC7Ld
la gare	I:WGUKY
la hora	R:T[EMF
la informiamo	;WZNDND
la invitiamo	kLBL<NK
la junta	V<B>_GI
la ley	j<HI;ND
la ligne	FBBGaKP
la linea	KXEDYI>
la liquidación	PW=TKLO
la lista	ZW6Z=FL
la location	PdEE@M;
la macchina	U>?JTL_
la mairie	A?PA?@g
la mano	B=QW]L@
la matrícula	S^>Z<I@
la mitad	YSSIIN>
la mutuelle	Sf@C?E9
la notification	cKEMCNI
la nouvelle	NVWGQH:
la oficina	DfJV>L7
la otra	T8dJJNH
la piscina	I[LHXL>
la place	POaG:EI
la plaza	QEa?@GW
la police	aFNN>MH
la polizza	_.d;AC.
la poste	_PSK=MI
la pratica	cEHLDOH
la preghiamo	hTFADI<
la première	Yb.BVFK
la prima	ZRNR=L@
la primera	e4Y=9V<
la prochaine	a_9ECJL
la prossima	X2]Y<K>
la présente	^DIJRW<
la próxima	DIbGNLL
la période	?BfXNK:
la póliza	^PWD2F@
la quota	b5HU5FL
la rata	_E=NTOL
la recepción	TIOL@NX
la reconduction	M=hMCJ>
la renovación	:IcJ@E?
la renta	<NaDWLB
la revisión	G[PHWH>
la ricevuta	S@FITN[
la réception	U<]K:LV
la régler	bIENCMK
la résiliation	ZACGWA=
la saison	EJdI>HH
la scadenza	@^RLHNH
la scuola	:^QJ?G8
la seconda	Z9>FSKX
la sede	B99WWJa
la segreteria	@9kLCK;
la semana	>>cKKJT
la serrure	LVIGZJ<
la signature	_BB>ZN5
la siguiente	@;eESH=
la solicitud	;]DZ;JS
la somma	]=?a.C2
la somme	O=EJaD;
la sua	CM@ZZ;T
la suite	Q;aGUH;
la suspension	bILKDKC
la suspensión	cMJGGNG
la tarjeta	JF[8MH[
la temporada	8QiF?K4
la tessera	ZAHAZN?
la tienda	[NGHYJ=
la tua	GO>OYUO
la venta	7cFV<LO
la última	OaDLKNC
laat	<N_IA<T
laat het	2R[XJCA
laatste	VQQ>TM<
laatste dag	4]OAT[4
laattijdige	ZHVJ=NI
laattijdige betal	ZHVJ=NI
lab	QLL??Aa
label	V_PQ8@F
labor	>DC;X:b
laboratorio	a?>:RBY
laboratory	[>LF3Kc
labour hrs	^ELCTK>
labrador	SNUF<KU
lacombe	aJTP8JJ
ladder	GJPaOF<
ladi	ZRA6;VE
ladle	9cR??a4
lado	6R]IVI@
lads	_:B9O7V
lady	V=QFYU=
lag	C6EQaUT
lage	QGPW9HZ
lago	P;[:MAW
lago ⏎	NFTG]L@
lake	VO=3NMS
lakeshore	G@LEVAa
lakeside	AL??QXZ
lakshmi	cCGKIR:
lamal	GHDWaMA
lamb	PR@:5YO
lambrecht	a:E=_H>
lamp	L.XS,V^
lampada	WCWGTG=
lampade	VOXL>MC
land	EM7OL6a
landkrei	?b?CaEI
landlord	/m8^R6?
landlord :	=eEDUJE
landlord gas	FtJFEK(
landlord may	H9ROLN]
landlord's	FgC;5AI
lane	HHM94?s
lane allotment	CMAF1Ih
lane primary	ACLIQJa
lane surgery	BAJKIIc
lane ⏎	UUNJ);a
lang	FVF=>aQ
lang .	QYEWIL@
lange	FgEBRG4
langer	G5dA@HZ
langer dan	@@]CFI]
language	_ZKJLI?
lantern	4R<9W^N
laps	aaLKBT"
laps on	a[Q?SL+
lapse	Fe:6AAC
lapse on	KNE@YJO
laptop	OLS6Ae1
larch	8^<NZMN
large	R7@C;[]
lario	DYD?]C@
larkfield	RSZSV<-
larkmobile	ACFKaZ2
larkmobile ⏎	ACFKaZ2
larkspur	N<?FaZ>
las	TKK=B@c
las :	8]K?F?a
las clas	M<GXRLU
las cuota	_CLB>KV
las h	QMZY@K8
las hora	R[AKYN?
las misma	@LbMJNA
las obra	QY:IWKP
las part	K4jLQNC
lasciare	9UVIDGM
lassen .	<QHXCLX
last	NYH2^JM
last .	=a>CLc3
last chance	KL_C3[5
last date	s3A323N
last day	=JEXUYO
last days	]cFD=C9
last lesson	N];EAAY
last of	=_ZDVI6
last on	U?JA_F7
last one	TXQ8W0?
last payment	eAKI?Y8
last three	ZcGMJL;
last time	SB@8RFY
last two	Z]@ADD;
last until	5bX?75I
last visit	V_AG@HL
last will	7>IDEIj
last year	gP81R7J
last year's	=_??94_
laste	cBH><LD
lastschrift	&7A4~@6
lastschrift ⏎	5HRLhMK
lastschriftmandat	nEDA1GC
lastschriftmandat erteilen	aNNLBNM
late	[+FLDT]
late .	Z>C]6NK
late fee	JIC@bZ;
late payment	aFSLPF:
laten	@b;E_FF
laten weten	U[?LIMT
later	bIjJ8<;
later .	QZJLN>D
later than	f6kP.F>
latest	l&BO"XJ
latest .	e-Rd-2=
latest by	ZH=ABIT
laufen	G?^KGMT
laufende	7YaE?K4
laufzeit	>I^AOQS
laufzeit bis	<<dLXGD
laufzeit monate	<XNLFZ?
laufzeitende	I:gKFGC
launch	W=F>N]>
laundry	;XFJACd
lausanne	P_RDQG3
laut	H8QZU>U
lave	BV7<S^3
lave linge	=hCF?FD
lavoir	R?JEXJS
lavorativi	MEeKDMC
lavori	ZRL>3?a
lavoro	XL;8MBV
law	Q]KR0<N
law ⏎	NEL^@I=
lawn	2PH5dXU
lawn care	=GL;UV]
laws	a=UEHMR
lawyer	GCREEc8
lb	AdJIPE;
ld	A@LBaA]
le :	=fUSQ?,
le au	jDDBDI@
le avril	GSNW<HS
le bail	OMaC@F,
le box	;aUB>I<
le bulletin	Sd8HRK;
le compte	]>CXGG5
le confirmamo	B=YFTM[
le contrat	O9jSLG*
le copie	@RHHHKa
le coupon	aSBA?PO
le devolveremo	9TEdBH?
le dimanche	>@W>CbN
le dossier	a??F?Ga
le décembre	VBDZE/]
le délai	P>GXVKS
le er	Q&O0SCd
le feste	@F[NJNP
le février	KKR?FZS
le goff	S[EL9DM
le ho	aY;ENL<
le informamo	NU6?[GQ
le janvier	FP@TSNQ
le jeudi	MMGKMc8
le juillet	Y7[D6<a
le juin	BLaB:DW
le locataire	=MdOKOG
le lundi	[N[K>G;
le magnolie	W?WKEMU
le mai	@@YBFV_
le mardi	KKP>P8]
le mars	@cOH:>R
le mois	FNMaEK?
le monde	JOSKTV<
le montant	k@RF=I<
le nous	7aYV?G>
le novembre	d8DMOF8
le numéro	ZaBHAK=
le nuove	X@WISJC
le octobre	UFNT9US
le par	BTDBdD@
le premier	@<S_?V@
le prix	M@aOLNJ
le prochain	=BRURKX
le préavi	=:cIEGO
le recuerdo	SSSKRN?
le rogamo	mUHE2LC
le résiliez	KFhOMOC
le samedi	^9GERXE
le septembre	S@<HVGa
le service	RaD@6DZ
le solde	gF>GRJB
le sur	=GC:Ij@
le trésorier	B@C?aGW
le vendredi	QNZQQD@
le virement	BCHf@IB
le ¤	QFH>aLF
le à	NSRQQ8C
le ⏎	LY=PI,W
lead	M6JGW_G
lead to	NBK@9aG
leaf	DME8TN[
leaflet	B8JTEd;
league	XLI>ZL5
leak	IY?R]7A
learn	B3K6OgQ
lease	,{[+21<
lease begin	UV8F@Ba
lease ends	?S]NJL2
lease expir	EFaNLNA
lease is	N^SDAK:
lease renew	G5TOMNa
lease ⏎	:[DJGJ]
least	T9iFGOI
least days	X7dK>LK
leav	N7OSPWN
leav .	^ATJVL@
leav us	H/XZMEZ
leav your	nGF0G<3
leave	CHhTG(W
leave .	COf68:[
leave at	B7HEWEd
leave begin	>8Ie?FP
leave it	mE@PA5@
leave the	J/b9BVU
leave us	38ceO>9
leave your	3HM9dB[
leaver	?YZVIM?
leclerc	[VZ1F8C
leclerc luc	_SFI=JP
leclerc ⏎	NVS?Y><
lecteur	D_LKV>E
lectura	NMA:RAa
lecture	9JI=DCf
leden	;Q]FFLT
ledger	NEECbH5
ledna	K@D@bF:
ledna ⏎	K@D@bF:
lee	O:S9I9a
leed	A]@GV9U
leed ⏎	VTFMZN;
leeg	Ia?JIMQ
leer	]VPD;Y7
leest	>YXJCH:
left	9rESMD3
left .	5aI3S^*
left :	CcWBG27
left for	m<S3:KT
left in	Z3a@GE[
left on	7mBCQ=6
left over	44FcYGX
left the	HVL<aE7
left to	+FV:e=d
left us	7bIYGJ>
left with	KRF]=FM
left ¤	_BQW5K>
left ⏎	Mt4Q.4-
legal	Q@PG+]_
legale	i1K@GEQ
legen	/da=9;0
legen wir	9_YC?B?
leggen	FC>CRc<
lei	MBF?Y?a
leider	_h:B%AM
leider nicht	PhJ62DH
leistung	i;4CLGX
leisure	BJW?X=V
leisure centre	J>YAMCa
lekker	<ERXYJA
lemaire	PGFP8Gc
lemaire ⏎	PGFP8Gc
lemon	DBXV><[
lena	Ig@U7@;
lend	>n>7:=R
lendemain	P@[MAIV
lender	AXE=8Ee
lent	ZJ;T>ZH
lenz	VBLBF?W
leo	c8WN><@
leonie	HFKM;Ga
leopold	9^Sa9GD
lerato	VaKARI@
les	^;HHFSW
les compt	_S<R?D<
les deux	TZBZ@V7
les factur	QIbIFNE
les frai	HR??6g=
les jour	a=KUHSK
les parent	OGNL^L;
les petit	LFQ@ZDL
les tilleul	U8MFAJa
les ¤	P74Za@3
lesen	<DMIDe<
lesen sie	D?VVIYC
leserservice	@K^<@Z<
less	J:QYTe)
less than	@UaZ4S?
lesse	PRP[CK@
lessen	RPR<SSA
lesson	QD^%CcC
lesson :	cDTBAE=
lesson ⏎	DFT?aDM
let	PXTB=?W
let it	SJY307c
let me	<XQLSSS
let op	HOGE@cB
let the	NHKR^:F
let us	_E]P&AM
let you	JiC?W:<
let's	kSE@>@3
letra	ZWPL9LG
lets	5oOQM73
lets you	;e[DA?5
lett	5a7B_A@
lett us	>MEHZJR
letter	U0E&n@Y
letter .	f=A+CM[
letter is	>9aQ[HK
letter of	89A=lAX
letter with	O@FZ@J^
letter ⏎	C?J;aZR
lettera	]MITNI?
letterbox	UPZIFR>
lettertj	PQKL[L?
letting	HZ9_J=D
letting ⏎	K@B[JCZ
lettre	?;s?XS2
lettre recommandée	N:jJOL9
lettura	P?A:->p
lettura contatori	=@JJHIb
letzte	a]B9QCA
letzte frist	gGIG?ML
letzte mahnung	dG:IPKE
letzten	H^8FOG[
letzter	KVP6H[=
letzter tag	:L[CB_:
leuk	GW:GEEc
leur	EKU=[CT
levante	P9H=;Ie
level	JZVL1.Y
lever	P6>]/X2
levi	WFV7TAL
levy	i385[C?
levy for	f=E<R<<
levy ¤	^UE<O?C
levy ⏎	F?KOSGW
levée	4DBUOIe
ley	cKDINMA
lezioni	e,];DAG
lezioni di	i3@<EDC
li	L?+eW8J
liability	LWW;UEB
liable	j8a=9D7
libero	<7OBP?g
libero ⏎	?=?DMDd
library	SB-=H8g
library ⏎	]@B@F5X
libre	,LI:8Vh
libreta	_KBBYB9
libretto	??ZKFBa
libro	4MCBJBg
licenc	7aXK[G8
licence	YlT1IH'
licence .	UXRHPC6
licence for	?gSLHG>
licence is	^DOG6;U
licence no	X?EHVFZ
licence number	^MGV<FQ
licence renewal	aaCJAM=
licence ⏎	^a>9SP#
licencia	@bU=G@E
licencia de	>_aE?D;
licens	]UB<S<G
licens ⏎	[O?ALBR
license	Se@A7U:
license ⏎	FkHHDD/
licentie	<Z_DLK<
licenza	9d^D=AA
lichtbild	Cg@KFL<
lid	[La/IM0
lid .	N@aNIME
lidmaatschap	V>fLAM;
lidnummer	L_<D:V@
lidnummer ⏎	L_<D:V@
lieb	WEC@[G?
liebe	OO>^M.O
liebe eltern	NOV;SAL
liebe familie	ZLPQHA>
liebe frau	NbAV*AL
lieber	JaIaJ6/
lieber herr	Xd8O8DA
lieferschein	<8>d4;Q
lieferschein ⏎	3:?d4<Q
lieferung	R*QSHaC
liegen	PLJX:ZE
liegt	PXIO4JS
liegt bei	YJNI1CX
lien	bFI6+RW
lies	FELKaNE
lieu	C:GAcYP
lieu de	8ZEQLa9
lieu le	N8W=b5D
lieux	EaCaEF?
lieve	A5PCMDd
liever	POjC0C/
liever in	aMGLGNL
liever niet	;T^J@I>
life	1I.aETc
life .	E/EKGSl
life assur	<SFVPIS
life assurance	P<IHPNY
life cover	[bBC:G;
life ⏎	>^:QJSL
lifeboat	1AHSYCc
lift	a%Q2OGb
lift a	Y-YAX?T
lift maintenance	L<jONN<
light	DKD<UZQ
lighthouse	UIY=U>M
lign	N]RLFH=
ligne	XNKIM3P
ligne .	U7]WPB5
ligne ⏎	bFDCAGX
ligt	J<SBJAb
lijst	>[WDXG:
like	NA[%BHc
like .	E415-_o
like a	.],AZYQ
like it	X=a;T5T
like the	Y/c^=E5
like to	BMa71A]
like you	<_YITH9
like your	V2XEDZS
lim	QFXKN>W
limit	P_OA1cA
limit .	SOE<2aN
limite	aVYO/G-
limite de	aD[T;B8
limpieza	h2J:E9U
linde	TU8PHAX
linde ⏎	N8>UPC_
lindenau	]@AS:LZ
lindenhof	aM?7RGM
lindenstraße	A;BCBDg
lindenweg	B;:PeCG
lindenweg ⏎	FDEQaD=
lindgren	:;KS>Fg
lindqvist	VIN6TVL
lindqvist ⏎	@KK;fGV
line	EX0:IRb
line is	MS9XFHV
line ⏎	<_C:@8Y
linea	]U>9GQ7
ling	?bKUJC;
linge	NaF??ON
link	C5J?:tR
link .	GZWC8a:
link ⏎	E=ZNUFU
lion	F@@;9Qi
liquidación	XM6]CQB
liquidación de	V79[HSJ
lisbon	D?FTY8X
list	U<M(ZLX
list .	aCY<aG7
list for	P/7>X4o
list of	:[S=>D^
list ⏎	>CEC9Pb
lista	U[8YSDF
liste	FdL?;DJ
listino	iHXI;I?
listo	aHUF?KB
listo .	bIRF?KC
listopada	fMOD>OD
litoral	bJ?T9FN
litr	PFI@TVT
litre	]HM;?WR
little	R@=L>Kb
little acorn	J7ANV8_
littoral	DA8RXaW
littoral ⏎	ED9SYX[
living	1@Ka8]W
livraison	G1Mf)Y<
livraison ⏎	>:Fe?<I
livré	QQAV4WG
livré le	YUI[;D;
liège ⏎	>VYGTKG
llamada	a>[E<IE
llav	;[A[LJH
llave	]PKJLI@
llc	K[EM,UO
llc ⏎	NTGL2WN
llega	@PYa6?A
llegada	8QOGbGR
llegado	W@_MFM@
lleva	BXaM5SB
lli	7SSDcG?
lm	:_>DcG>
lm ⏎	<_>G^HA
lo	QYWJOA:
lo contrario	a-i=KL?
lo de	M7YY:JP
lo dica	3UTE@EP
lo hace	aVGLAN@
lo que	SaEPHD>
lo stesso	N>ULXKC
load	Z0aa8BL
loan	GI7:VMc
loan number	ORND?MZ
loan ⏎	QFKYO9G
lobby	?K[FFWT
local	?L7@PaX
locataire	L^ZBLD1
locataire :	aRTG9I?
location	NfX:*?@
location :	KcJJBGH
locatore	?cGIBL@
locazione	8lBH>J9
lock	SbQ(UQ-
lock in	HbL<:^.
locker	MZP4_?-
lockridge	ah8S');
loculo	UXDHVG?
lodg	a(=RXW;
lodg by	oAC;IF:
lodge	Qc<MV1<
loft	HA>NR[U
loft ⏎	NJLUWM;
log	S_H=K>D
log in	SaIAMB3
logement :	Z<WX@JD
logistic	>5JWRH[
lohn	@a>KCFU
lohnabrechnung	;CFeC?@
lohnsteuer	619h<<O
loi	dKQFHJ@
loire	Y5NAbBO
loket	TTNT<GI
london	@TP=c@D
lone	IWATS[9
long	JTG,OPY
long .	Bk9LEF<
long as	KEV:X6]
long term	OCLIDMa
longer	Ah>CfG/
longer .	I]D;ZCF
longer be	JdEMJJ=
look	KV;VA<Z
look after	O]TKTA=
look again	A<IMWGa
look at	+a:XBFY
look for	JVK_:HD
look forward	ZQMH:DS
look out	W<Hc7H;
loon	_?D]<G;
loonheff	=>Fh>E?
loonheff ⏎	C?HdBGA
loonstrook	>DJdCHF
loonstrook periode	DFKaGJG
loop	HUNI?VV
loopt	CcV;DO1
loopt af	<s@:5>-
loopt de	^=ROJOI
loopt het	@>gMCLB
loopt t	=9Q>Ua0
loopt tot	KaRNJ?F
looptijd	2caBHF8
lopende	<1tI=K8
lordo	1>Xj;C=
loredana	SZ:G?HU
lorraine	RAJ<XKR
lors	@EXIEDa
los cinco	PLP^?H?
los interes	Z<ZIHKG
los primero	>MRGSUT
los que	J=bKMKQ
los recibo	aAJIUK?
los ¤	c>9?VB:
lose	?R9JO1e
lose you	=aD>[C8
loss of	S=WJFJ[
lost	DxN,>:G
lost .	Xk94F7,
lost property	R<XACMZ
lot	]@UDQNE
lot .	LF>R7bD
lot ⏎	_GU8K5N
lots	g0=J1XE
lotte	XZTA<D=
lou	H2Y7[5b
love to	]KN@BW;
lovelace	?h?G8KC
lovelace ⏎	?h?G8KC
lovely	aDML]9@
lover	81FA?o7
low	N2JTCS[
lower	VO_S9LC
lowther	:ZMa@DN
loyer	PaN4MS6
loyer de	]:OBQHM
loïc	T[UJ@D?
lp	6QH_OAS
lp ⏎	6OH_LAU
lr	TdGELI8
lr kxd	T^IELJ?
ls	WWG?XJN
lt	YfBI=G:
ltd	KFN_O@P
ltd ⏎	N@IgQDH
ltda	BPV@;Ka
luc	cF^B?<>
luc ⏎	g7PQ<H:
luca	@_GOQ<L
luca ⏎	B_PJ;JP
luce	WUIAUC8
lucia	8CKVYL_
luck	19GdZER
lucky	7DKQBg;
lucía	QCPN?H^
ludlow	SIPG>ZP
luego	ZK^A5EG
lugano	]NWF:K>
lugano ⏎	]NWF:K>
lugar	W[CD8GQ
luglio	EZSC9BM
lui	WH[UM??
luis	OP@FXIN
lukt	eFNK?NG
lumen	IY@^NI9
lump	@6@dZ>L
lun ven	F:QGZH[
luna	Uh6=5:L
lunch	;:>64^o
lunch ¤	@KM<<eC
lund	<L@:VT_
lund ⏎	CAFBYHa
lundi	QD^NB=T
lune	LIaN.:Z
lune a	RSNY?JD
lune de	V4_=9AW
lunedì	;@X;J[^
lunedì gennaio	9LbJ>KT
lupita	XAYI>B[
lust	>P[ZAK?
luz	WT>CHOU
luz ⏎	VBMB;M[
lycée	G>DRZCY
lyle	@<PB]WW
lyon	8RGFJHg
là	IC_6KNV
là .	9ETH>T]
länger	NIU[8LO
länger als	RRL]=N?
längsten	h^I>>G9
längsten .	jLBCCMH
läuft	<g]:85I
läuft am	UYO=UA>
läuft bis	=5wJBIL
läuft der	MO]K>MB
lì	kU4ILI>
límite	aKV;:EL
límite de	TXMB2KU
línea	B26P^:a
línea ⏎	E6>PU;a
líquido	7=Hn8@>
líquido ¤	AEMb@FF
m	JZ@KGPS
m .	WW>KRAF
m februari	J9O<X2^
m n	BPU:aGE
m pesa	U=EbV;0
m ¤	P9HHPD^
m ⏎	@dHW=MB
ma	U1D8DHi
ma part	aHGMILG
maak	qR1I/@E
maak het	q@=B8F=
maand	KMaY&?M
maand .	?MPa0@U
maand opzegtermijn	]XDKLL@
maand van	P?aLFL>
maand voor	@TaNKL=
maandag	O>^=NSL
maandag januari	JLY?SV@
maanden	VbLAMO-
maanden .	ZNTIBW9
maanden en	Qa@LQMC
maanden na	bAQNANK
maanden voor	M6TK^M?
maanden ⏎	V_=LFLB
maar	a4BTc<?
maart	:MaRA;Z
maart .	BUIGO8a
maart en	TWVKCL<
maart ¤	NDHY>WC
maart ⏎	RYPO>9N
mabel	GX?C^EB
mac	<aW@<FQ
macchina	R>JIRK]
machen	6eZN4@,
machine	0WQ9H2b
machine ⏎	>YTIBJY
macht	fSZ23@4
machtig	W?GF]J?
madam	DkGO=[,
madam ⏎	OVLS?]9
madame	O]:IIGX
madame monsieur	GLaA8RR
madame ⏎	L^><SDQ
made	JH5YOJV
made by	LCL]6KS
made for	8QSPYUF
made on	5WBVY<Y
made the	ZUHC]H4
made to	J<DEBVW
madrid	RY=87I[
maes	QYIROD=
maestra	Q=NC=CV
maestro	K^K[=D<
mag	[f4DS<=
mag .	aV@N3EC
mag u	=eOKEK9
magasin	DDS6CYa
magazine	OPJGaC6
maggio	FQV<ETR
maggio .	LK_FNG;
maggio ⏎	FCLH>[Z
magistrat	XFC<Z>L
magistrat court	T;E@aCN
magnolie	W?WKEMU
mahnkosten	RD9EcM@
mahnung	f8,8bE2
mahnung und	dKANEON
mahnung vom	IIACfL=
mahnung ⏎	gGAGCHB
mahnungen	iGFD?KE
mai .	MJV<NGW
mai ⏎	8_=ACQO
mail	B[cj=E%
mail .	PB[XS@9
mail a	YRJTSJ9
mail by	:BHbPBI
mail genügt	@AhLGMG
mail it	SAE^;DJ
mail to	g-R9LA_
mail you	2HKf5H^
mail ⏎	R]8bT6,
mailbox	QcFX@D9
mailtje	YPQH@JJ
main	ZJJ/=Kd
main d'œuvre	aWEA:Q>
main ⏎	CDFBGJc
maintain	a8H:SCS
maintain sufficient	^DK;UDB
maintenance	l3[K"5T
maintenant	AaMKKE8
mairie	GPJCJ2e
mairie de	KTIIQ9W
mais	XIXEO=I
maison	@F@IDeL
make	jMBBGBH
make a	Pe?BJ>9
make check	cNNECOG
make it	[:ES8TJ
make model	EcNKHN@
make sure	dNJ9QA0
make your	d?FD=FX
make ¤	V?GTYA=
maken	K;9_FD_
maker	1]L:Qa7
making	DRJ==bG
mal	U=_SSB%
malabar	>YB;@JW
malati	UDCRVK?
male	Q8NR6Ha
malerbetrieb	fAHU:E?
malgré	gB=J=LR
malgré nos	aCCK@MT
malte	@EPUWIU
mama	d75X.6R
mamani	XPUP3CD
mamani ⏎	]>ETCKA
man	a)LL"S[
man .	_=EBA:Z
manag	@WHHWMP
manage	gNG?;GD
management	USH<OKS
management ⏎	a[=L3U;
manager	;PTKTSS
manager ⏎	KS[VQM8
manca	TGXFVD:
mancanza	OSaG7LS
mancanza di	HAfNGOK
mancato	W@aMENH
manda	X:Ia?EP
mandamo	Z<AWTH@
mandar	QaE9@MW
mandat	a=L8^S/
mandate	0KE9bCU
mandiamo	XTPK?LH
mandir	kVE@AA0
mandir college	cYHBCF7
mando	N7bM2Z9
mano	QQKIJa.
mano de	^@T>RC<
manor	[<KDBaG
manque	u/-J(9R
mantenimiento	LI]ISI9
mantiene	<EXKZMW
manufacture	g9GC9<[
manufacturer	=JKFNGd
manufacturer's	AVFBE_@
manutenzione	DK_H<RK
many	;GD(ZRf
many thank	C@PIaDN
map	@VOLEKT
maple	^a<1FNH
maple harbour	VUEB<SV
mar	UT?/8Qa
mar :	8WDH>G[
mar ⏎	Wa6/>NL
marc	UD@KYLQ
marca	UaUI;K7
march	K[Q84S_
march !	G[;884a
march .	F_a=>SJ
march :	JA>5K=i
march ;	HBXU8=Z
march and	9S_G@j7
march at	Y9cH/5T
march for	;F]GCSQ
march if	[7XIGA_
march is	5LA;i@K
march or	JJ?9=@g
march so	VCPY;DO
march the	LS@X<Y?
march to	VT=34RX
march unles	ad<9@A0
march will	^FCXBW5
march ¤	W=I^O5;
march ⏎	AhC-BE[
marchetti	ZPH9T@J
marchetti ⏎	UKJ>XII
marché	34T8^7h
marco ⏎	HNMI;Ma
marcu	LFQN17h
marcu ⏎	PUaMFJ9
mardi	EGZ6@.g
mardi janvier	P/a=8;b
margaret	Uf0?^%8
margaret kowalchuk	:UN@dLI
margaret ⏎	EUFX[?4
marguerite	LRI;cFA
maria	9UB=_<X
marina	GMQ;-[a
marina ⏎	bEEH=CY
marine	6WHCEHa
marisol	Ji>H7II
marisol ochoa	<gDAGBI
marisol's	QaJ[E;@
marisol's cake	OaJ[H;@
mark	8XSZ=<W
market	NTXXFW7
market ⏎	a=E;>VA
markt	;RYSX?K
markt ⏎	FVPCa@E
marktgemeinde	OOLQ9FW
marktplatz	?9ISQXa
marktplatz ⏎	H:BGUJd
marlo	VIZ>9HT
marque	GYHD[F?
marri	2AAT@Ap
marriage	J5H6]Aa
mars	EKUT?-X
mars .	HN^FD/N
mars au	BJHCABc
mars et	CMaHXD<
mars kr	K69h1=4
mars à	VFYJ?IQ
mars ⏎	OLF@T9X
marsh ⏎	JRZW:BM
mart	N-Sd8RF
mart de	+AO^E=g
marta	]W?PM9K
martedì	VJK1RLS
martedì gennaio	VPVAS?9
martin	8L^T8>^
martina	T:XTSG9
marzo	EQJ?E<j
marzo .	:ZQ8Y;N
marzo de	6[GIM:]
marzo e	:EIJ;Ja
marzo si	d=TKAMD
marzo ¤	Z8PW7BK
marzo ⏎	EL0HZQX
maschinell	H9XZLHP
maschinell erstellt	H9XZLHP
mascota	I^QGNE?
massage	5jHDBV6
massimo	HRcICLB
master	a:U>WA5
mastercard	J3I9mA5
mat .	>N@YXAZ
match	Q->aTEJ
mate	RG7:NXX
mateo	Z^I4D=F
material	CI;ONZa
material ¤	SGMM:@]
maternity	@VAm1>8
maternity pay	:4Ij<CO
math	6:<L)am
math :	<FMBEIe
math tuition	TGLZ7HA
mathematic	P@L]CEK
matin	@BQXW=Q
matr	;RZ]6EF
matr .	;RZ]6EF
matricola	@dGK<AF
matricule	VGKCXL?
matrícula	bd8J7P*
matteo	a=S?:DX
matter	a'Q9WXH
mattina	GLDX6>Z
mattres	8JCMVOW
matur	5^]d49'
matur on	-aXb=@,
maturity	6_]]D;9
maturity .	UPYTEG8
maturity date	5ZP[9EM
maturity value	@QDREKW
maturity ⏎	TMSDXM@
matériel	bQNE?J=
maureen	KaV_G5)
max	@VBCPZR
may	PUF;?Kc
may .	MdN8BIG
may and	6;W?]X[
may ask	EaRT>AN
may be	^MA.*Sa
may cancel	G<fMBKK
may concern	C<LHEMh
may end	3ZRGFGN
may follow	kFNI9JB
may have	K^E@POI
may i	Y^LBEH9
may lead	dHMIBHD
may need	<HC;<_W
may not	^]HDCE=
may pay	]DME<EU
may so	9AUYDD_
may take	X_FY?J6
may we	a;KUWA8
may ¤	f>IPED2
may ⏎	BF;RBWc
mayo	K@_:TCT
mayo .	ZUGHQL=
mayo de	N>aCXF6
mayor	O=N>BY]
mayor ⏎	^GWE<GO
mazda	a==FWU7
maître	hJ9;O<C
mb	G[DEDZ@
md	BHDHQGa
mdm	LVTUJ9K
mdm lim	MJaaCH?
me	~>M"FK;
me .	OWX=0@V
me a	GI_;G>X
me before	Z7VB>YN
me by	q(R(>SA
me know	3TUIH[N
me la	Z]H;>EA
me li	cA;GUC=
me lo	jNJ::?9
me the	JU=C]?H
meal	I8BSMYZ
mean	^k@A3-G
measure	:7BW9Ua
mechelen	?9NY_I:
med	/V2%t-N
med .	N;85d7P
mededel	m.19G=[
mededel .	iA>KENH
medical	HZ<.IK]
medical aid	[@L7QMU
medical center	c@IHJJF
medical scheme	Z2RIJAZ
medical ⏎	?=KAa^@
medicare	L5DOL6i
medicin	CSNG?Ma
medico	_];?FDH
medien	K=IC@F_
medio	_FU=JIM
mee	H8Z3A6f
mee .	;QCHYIa
meer	A^>.cJP
meer .	Ee1BaH0
meer te	849<lIV
meet	['?6GFq
meet is	P@GHEL_
meet of	TGI=:Fc
meet on	dCU>OBE
meet you	99GCVaX
mehr	=dNC^L8
mehr .	^o7=6E.
mehr ?	AJeJBK>
mei	SEKNA6b
mei .	a8a@QE6
mei ⏎	DKT@;F_
mein	d5VFFJ4
meine	a3GX7BG
meld	ZXOHBK=
melden	EaG:JDU
member	F?DbEIW
member .	a4=E2>d
member :	/P<]F?X
member no	9cKH=JP
member number	KFKJJLa
member of	W9@JVCR
member who	E7aTJDK
membership	RcV.O&C
membership .	NBaHRI=
membership is	XNN?.FZ
membership runs	NBjOKM5
membership will	=cWJHM:
membership ¤	ZD^A?H?
membership ⏎	ae:F7;L
membre	Y]UD>C<
membresía	R>^KCNE
memo	aRE<HAE
memorial	SBFVY<E
mend	[8CS=4^
mend .	WBL[>LL
meneer	>_?KK=a
meno	R>XPFSL
meno que	Y>YLELC
menon	;AHWDIb
menor	A[[JFJ?
mensa	aM46O7S
mensile	;^OFTG?
mensual	'R]]MCQ
mensualidad	SVDZ@J?
mensualité	A?_TSJD
menu	R@c6INL
menuiserie	TIN<:_A
merci	P/GJh=I
merci !	a;_JDF=
merci pour	=GG?dGK
mercoledì	5RQLFOa
mercoledì gennaio	/FS:LUa
mercredi	X;X>=B[
mercredi janvier	UCZA7DY
meridian	<KL>ZJ_
merlion	9^EY:BY
merry	=BIPe>6
merten	R>AW=CR
mes	a>a?H6M
mes .	>^XAP:1
mes ante	N8TNBMX
mes ⏎	GJgI@I@
mesa	TOM?;UW
mese	?Q[KIVG
mese .	ONT?ORL
mese de	X8cLDME
mese di	H^BI:IU
mese más	83qMELH
mese salvo	B?dNIMG
mese sin	H<YGSWE
mese y	E7mKDK@
mese ⏎	HL9HLa[
mesi	?P^SBa5
mesi .	UH]S-CL
mesi dalla	X?[KIMK
mesi di	I^OH?G6
mesi e	Qa@LVND
mesi prima	X6_EQD0
mesi ¤	=;^EA^F
mesi ⏎	D7_D4dD
mess	YCI9aI:
messag	a[?C8CL
message	?Le8b5B
message .	aEX@VC3
messaggi	<_TJ<B<
messaggio	;<Ub9Z?
messe	6;C<9:n
messr	WWG:WJA
met %	>JWJYIP
met .	I8V?aE=
met de	fECY)FI
met december	VX=RHFE
met een	L[VBPF2
met februari	=VO=Pa=
met je	>QPLEL[
met maart	UKLE_H4
met ons	<HhKCL@
met ¤	Y?G??aB
met één	T>aLJME
met ⏎	[LMS>DU
meter	ZOL@Q2N
meter .	_VZ>TE6
meter read	]<GU)Fc
meterstand	aM;DNGa
method	;R<Kf@T
method direct	,_EJmD>
metro	Q@DGVAZ
mettre	Z7fIFH;
mettre fin	X<_NJNC
metà	YPBB<?]
meubl	<SRSCEU
mevr	S64NVXH
mevr .	P76NWYI
mevrouw de	>GO@SIa
mevrouw hoekstra	=NMETYS
mevrouw s	EGIMaOJ
mevrouw ⏎	Ta7C?a>
mews	KSK?^I=
mews ⏎	EUMC_K@
mezzo	9HaC[LH
mezzo pec	D>gNMOJ
mg	KXCP36]
mh	IfIGHJ@
mi	^<KMO+Q
mi .	27R^9?Q
mi chiede	Y?PK=KV
mia	L<?@cBQ
mich	iZ=F;K<
mick	5CEX?Cd
mid	;>G@YEb
midi	Z[VQ4C.
midi .	VbAKBJ?
midland	RORE=_<
midnight	JR6:AlG
midnight .	>IFG>Gg
midnight on	aZ:F>^9
mientra	OS^M>NF
miete	JTG#Q8Y
mieter	=VSZI?L
mieter :	?7VYUIV
mieter ⏎	ANDGFNa
mietverhältni	DeN>EJ6
mietvertrag	GdCLCA<
mietzeit	VTSKEK?
mietzin	>:ZIPNY
might	eZV8=@9
mijn	XOOHA=T
mijnheer	S<RLaMB
mil	FAQ@SMX
mila	MDHZ<BZ
milano	YT<NIZH
milano ⏎	WU=NJZH
mile	9[=FF,b
mile ⏎	6MH>S<d
mileage	?VKj-CU
mileage ¤	EEJj6F8
milk	i5CB,CZ
mill	QMMS-F_
mill lane	XSF>OHK
mill road	U:HKHJa
millbrook	GZE]WA9
mille	aFH9L?T
million	8<;JLmH
milner	_BI:O@H
mimosa	[?[EGTH
min	dFI&OTG
min .	_ZE?5P=
mind	ZOW)N1M
mind .	W8UDCCX
mind ?	SXJKWK6
minder	@_ITFJA
mindesten	GIWRWY9
mindestlaufzeit	?4lHMG<
mine	F[SO:8[
mini	H.J9OaZ
minimum	dYV.9AL
minimum payment	mHK9?H<
minimum term	1gS<D7M
ministry	<UD^<ES
ministry of	<SD^<EU
minorée	hGFIDD?
minsten	E<eKYN?
minuit	IgQA4G5
minuit .	?iNF7G6
minut	"IBCFJy
minut .	TTD<8QT
minut and	CHILLKb
minut before	;:M=[BY
minut of	.AJ?@Rl
minute	/W@??bQ
minuten	>OKZ;E_
minuti	8PBQ9V_
minuto	J>LXC[C
mio	V<WIQKM
mir	mF?K-;I
mir bis	l=I?CG9
mir das	UQN=HKS
mirador	AQTSUU<
miramar	@B>IXK^
miramar ⏎	EBAJX=_
miriam	[EJ@QJT
mis	BXSG@VS
mise	T@EaFLD
mise en	TF;XJOM
misma	?XTa9J9
mismo	JgABK@H
mismo día	W]HHDM9
miss	QJ>VBKY
miss a	]LBE8C_
miss the	GSJa6V;
miss you	LMD7YVK
mistake	_DF>_FA
mit	:ZMWQGK
mit %	aNNMFJO
mit .	WLTO4EO
mit ablauf	J^<POIO
mit beiliegendem	lG>IAMD
mit dem	1^E[IBU
mit der	>TLHaCL
mit einer	C4aFNRJ
mit freundlichem	E^;V5LV
mit verwarnungsgeld	mFFC=I6
mitad	XSUIHM=
mitbringen	EMC<=Ed
mitgli	RdU7J91
mitglieder	TR2UR:T
mitglieder ⏎	U75[XCL
mitgliedschaft	@NbBI@I
mithin	cGDQCD>
mits	R:_JTL;
mitteilung	79QfI@B
mittwoch	NJU>+5b
mittwoch .	LAUK59]
mix	;aMBODO
miércol	S8_B=G[
miércol de	V@SG@M]
ml	GCF=f=8
mlk	H:JKBV]
mlk day	H:JKBV]
mm ⏎	MUSXKD8
mme	HBDAPUb
mn	HUVV@LS
mn ⏎	HUVV@LS
mnd	6E[@8AY
mo	=SOTYLF
mo .	@<S_?DI
mo do	LUXJTJ;
mobil	OPKUTF?
mobil ⏎	Q@PQUJD
mobile	JDCJ]/a
mobile :	:]=Aa;K
mobile ⏎	J@77aKU
mobilfunkvertrag	AbN=AH=
mode	5ETHtC*
mode :	J>KEjH3
mode de	?FVHbMJ
mode of	F[KPUN>
model	?ZIA/^L
modello	WDDU=SS
modem	J6Q>aY=
modulo	<4OV;?a
modèle	EdKGII=
moet	aYLBLM3
moet er	WTGLSN@
moet u	O]8XTHE
mogelijk	OU[LGN=
mogen	PRH<1ZV
mogen wij	YQSH:HV
moi	Z6IRLFP
moin	XHkI@Q5
moin d'un	La@FVNA
moin de	aNKB?DU
moira	:RUV>KW
mois	/aaHSIB
mois .	GVaLDQ5
mois de	ARZURA1
mois et	PUaM?K>
mois pour	EQJU]L<
mois sur	eQCGCKA
mois à	UCgJ>K?
mois ⏎	0ZaA>HR
moitié	SVHDEa;
mokoena	bH;MU7B
moment .	=PNSP>V
mon	DAHD=Hl
mon compte	Y<XERH@
mon jan	X5EB?9h
monat	MZWFD0I
monat .	M9LW:<_
monat nach	a@AFSMA
monat vor	MGaOUO>
monat vorher	C9aH@FL
monat zum	TJXJUN>
monat ⏎	6=]YUIC
monate	HPlFGH%
monate .	P=lS=I/
monate lang	MZ?RTJA
monate vor	WQYK<M:
monate vorher	D1aLaJ%
monate wenn	AHmNHO9
monate ⏎	6W[DMV7
monaten	USSQCH>
monaten zum	RH_LFM7
monatlich	K/Pb,:[
monatlich ¤	OHOa>IC
monday	^1Q7KOZ
monday april	9SFCTL_
monday february	9CYFIW^
monday january	n(L=J>L
monday march	a/Z;P7T
monday th	dWSG@F7
monde	JOSKTV<
money	r4FXFG6
money .	<T?VSaH
money back	OXNJ==U
money by	t1;I@>0
money in	YHJ5LUR
money is	S/YUFTJ
money on	kM>888E
money order	oBD>G><
money out	6GaDBAa
monitor	Y]OQF5&
monsieur nos	M@YKANZ
monsieur ⏎	UNY9KLL
mont	a=XGH>B
mont ⏎	aBVGJ>9
montage	G7B>V@d
montanari	LaKCX@?
montant	^.8RY9B
montant :	?=Ma]G7
montant de	aKFGPME
montant ¤	SDEOV=>
montant ⏎	f?BCKJ=
montaña	<aULMEA
monterrey	V@TLVNK
monteur	:@IBU@f
month	NU^MBL8
month .	8UMSQZE
month :	MRCN5NX
month after	a/Y]?L>
month and	[aN,E@D
month are	E[RLQN>
month at	DPd<P@A
month before	D4aIWEM
month by	^E@JVJH
month commenc	GaKNMN@
month end	u0BY+;7
month for	DK0N0hO
month free	VO@EB^<
month from	[>ZVQCF
month in	FMaGHIK
month is	UHQ]ON,
month notice	3d_GAG%
month of	IXdVA<*
month on	I=fG:]Q
month payable	<fLJJN>
month so	3[Fb=X8
month the	TVIT;HE
month to	NXJS?6T
month unles	N5UNHIY
month until	KWHD^D;
month ¤	mCL6?M3
month ⏎	AAnF;TR
month's	N1M)a9^
month's notice	C4MCaCa
monthly	JBLCD2s
monthly direct	SGB>cD0
monthly payment	YGBII@]
monthly rent	9aLMVML
monthly ¤	;D_J>HX
monto	R<A[QIB
moor	iW@;G?A
mora	pT6=DID
mora .	aF@JYMJ
more	BaNOXBD
more .	K^@8O7Y
more ?	X<eJDI>
more and	<a^FEF;
more than	X;_];NL
more to	8PAScJ>
moreno	P>OGTMa
morgen	VPZGFJ:
morning	f<H=;BQ
moroso	gLFK?OH
mortgage	La7(_.J
mortgage company	HILDhI2
mortgage ⏎	M^GC9@U
moss	8-6ZMSc
most	UVJX2GN
mostra	:@EDD:g
mot	JdT?I44
mot runs	BgEIDF>
mot test	KcDFC@3
mother	O3L@GYa
mother's	R<NIH[S
motif	B9_MKXZ
motivo	?BG>^Dc
motivo :	MAKH@Je
moto	[^8SAK>
motor	YI7=MVO
motor insurance	WHPX5IS
motor policy	fBG7SD=
motor vehicl	KMGB:Ga
motor vehicle	<QLK]LW
motor ⏎	bN:=U=H
moulin	^@KJF=S
mount	:GSFLg2
move	1^Z[7DQ
move in	[ON>F9P
move out	AdS>XC+
move to	/RcUO9J
moved	VNIS**_
moved in	cUI99GH
moved out	HOHc:K=
moved to	TSB9S<a
movilidad	<aEBWIH
moving	6WeDFT=
moving out	TX[E<L;
moyen	cFRBLL@
moyennant un	AFfNJNF
mq	]:GMC[:
mq occupanti	]HJW:JG
mr	N_1OQCS
mr .	4OOA?c^
mr a	FkJJH>6
mr abara	JDOFGHa
mr and	L[6QVV7
mr ashworth	Fq1KGLE
mr b	7RB94Z]
mr d	QV:]QIA
mr mrs	ASU2SYL
mr okafor	50J@aEa
mr osei	R=@Z8K_
mr p	JPC8]NP
mr r	=]Md<K9
mr rawcliffe	dGK?@Q@
mr s	VQGMXC5
mr t	^I@IM?N
mrs	LJ@TbP?
mrs .	OLMEQ=X
mrs a	NHG7aAQ
mrs adeyemi	BJSIfL5
mrs d	S?ADQe;
mrs e	FLX=aLA
mrs f	4?TDbGO
mrs hale	eGKEA5Y
mrs j	ZYU;NV0
mrs m	bIMGDKC
mrs oldershaw	aJMLJOF
mrs p	@a6C]CR
mrs rawcliffe	TFJ[9X5
mrs winifr	:aHQaB8
ms	?b3EW<Z
ms a	oFJ<:I>
ms r	BD:KILe
much	SK=HWPQ
much .	[DA@cB2
mucha	?U@ITVW
mud	[:I=YIP
muddy	PAM9ZTT
mulhearne	dX2a;03
mulhearne ⏎	]a:T>7@
multa	^FA<VJJ
multi	9[TEAHZ
multi trip	@aSKJJ;
mum	AX=/^PM
mumbai	A[B>QHT
municipal	iJK:N9H
municipal de	[DCD>C[
municipal ⏎	WU>GRJO
municipale	LR?@W>R
municipalidad	^Y=AHC5
municipalidad de	QaEJ@IB
municipalidad distrital	_IBDOG:
municipality	[HI<RDQ
municipality of	T:K?SF[
municipality ⏎	_YNK@LC
municipalité de	@]IIVKK
municipio	9PDGBHe
museo	Ca3OJ4]
museum	Fk8Q;?I
museum ⏎	;^BY@HI
music	HMa=M5S
musikschule	c^AKF=,
musikschule ober	P=ZZEL@
muss	Y(kGCXA
muss bis	Z9i<<A8
muss ich	]>EJELU
muss uns	J=ZMI[B
musst	CLRF=Ka
must	kaX3"S>
must be	yRD34M>
must come	<cDLEJH
must give	VQ4MIM_
must have	SQYJ;4L
must pay	PDPVBa9
must reach	U9c82@O
must receive	?JaFCZH
must tell	8DYXUGS
mutua	;MQ@aA[
mutual	OaaAF:=
mutual bank	QF]==DV
mutual insurance	IgFC:L6
mutual ⏎	@aNAUH7
mutuelle	QU>QQDC
mutuelle des	BaJSKAM
muy	_KMQ3RQ
muy señor	USWJ>OG
muy tarde	^JUM2TG
muziekschool	cQWH;C;
muziekschool de	fUMJ;D>
mw	Ff0K5VN
mw .	Hf09:WQ
mwst	sC?3KI>
mwst %	kDD<;AF
mwst .	[RKANQ9
my	eVE(=QM
my account	j<U8:E@
my last	=aEC=AT
más	g7TCLSE
más .	LLaDRK5
más iva	@XPMGNU
más tardar	m4[N*@>
más tarde	KbGKANB
máximo	^UPH<LD
mängel	B_QV@B>
märz .	DSLYJ>P
märz bis	G:JZSFZ
märz uhr	D?IDYA_
märz ⏎	M51=6Zc
médecin	QG@KDXZ
médiateur	N@bOLNK
médiathèque	=?@=??g
médical	HdBEGIN
médico	QYOY;G5
ménage	e>QBKD=
ménage de	dEHECGF
même	DGi@X<A
même .	@ZWMIMA
même durée	EJaONPI
mí	c;JGQI=
mínima	B?FLOMc
mínimo	Q<^J;XH
móvil	/VO@hVI
móvil ⏎	:AWEcKF
möbelhau	FFIQV_=
möchten	CZh62@1
möchten sie	/Wg>=B%
möglich	XXMA-FP
möglich .	[a5H:ML
möglich bis	N8cEEY?
müssen	>NVML7X
müssen nicht	5;9V_Ia
müssen sie	QPa=<<-
müssen wir	Y[@B=IT
müssten	eh-A@H6
müssten wir	a];EDKA
n	EeCSSBD
n .	E^I[QL(
n a	T<GXYCI
n b	_UIKJM@
n c	X5FUaKA
n de	^WIGHE>
n g	NAF:]FR
n v	S[MZ,VF
n º	ChJ<J?P
n ⏎	BhV<H5M
n'a pas	Kb<MCUM
n'avez	=C8LjBY
n'avez aucune	NF?TOJa
n'avez pas	dIRI=LD
n'avez plus	?BKIcL>
n'avez rien	/MDNcG[
n'est	WeCMC@>
n'est pas	eZJ@=E:
n'est plus	Q_NIBK;
n'y	S^ML@L?
na	NILY]8.
na de	SUK?SRF
na het	a7GK[LC
na verzend	aLEOIOL
naam	UhT5H6"
naam :	SdDGEG9
naar	R3YBPPS
naar de	VLY=FX2
naar een	aBEHWN>
naar het	SVWJGJ>
nac	XXHF=DQ
nach ablauf	aRHIBM?
nach dem	PR<K-<[
nach den	BR^I@IN
nach der	D8UQWFV
nachforderung	VS@KWI4
nacho	K^7BXJU
nacht	LX@LXX2
nacht van	JTWL@KF
nacht ⏎	QUDO8a@
nachtvissen	6iA@:EA
nachzahlung	R38f@5/
nachzahlung ¤	R:=VL8<
nacimiento	8ULBXGS
nada	+>[Kx59
nada .	JBH_V=K
nada :	9=fKYMG
nadat	gDIK?MG
nadat deze	aJILDNJ
nadia	TU?BGAW
nadia ⏎	aO>ETK>
nadie	QWX;MGH
nadien	PZJJ@NS
nadine	SURQCM=
nagar	PZLDXH>
nagpur	O@NTPNV
nair	<MO@CRb
nairobi	d2DW5TE
nairobi ⏎	d9H[9;7
naissance	U_KGIL;
nakagawa	9OSFaGF
namaste	[fE::67
name	,g67@Nm
name .	Yf8H=V0
name :	*aB?L@b
name and	a:C?7>h
name for	9;JCEa]
name in	7OH>?Ff
name is	@i:MEEE
name of	V<JEZEZ
name on	_MM<6SN
named insur	F_IIRK?
namelijk	AbILHK@
namen	S@CT_JF
namur	WWS;R@3
namur le	Z@=HaKC
namur ⏎	ZSQ>TC9
nant	QDJZTE?
nashik	>=GaRDT
nashik ⏎	?BJaSGH
nata	aRDOKF9
nata il	aSDOKF6
national	GTAa9JL
nato	PTA?8EZ
nato il	PTA?8EZ
natural	pWHJ,BB
nature	]<JX:JU
nct	ObTJGE=
nd	^I>Q?LK
nd february	O<QU9RR
nd half	bFJASD?
nd instalment	ALOaBLY
nd january	]bDGCJ8
nd part	bCKIHEJ
nd payment	VLMLVG9
ne	GSQ3RJT
ne pas	;A_<fJF
ne pourra	Rc?CCD;
ne prend	YYMIFL@
ne sera	?E=Ca:a
ne seront	Ha?KWK<
ne sont	ZbDJHE5
ne souhaitez	F:nNJBC
ne vous	DT=BgU+
near	G27P14o
near you	<1=68:r
nearly	3eUF)Y9
nebenkosten	UA3Y>HZ
nebst	WGGaCK?
necesita	[OCK@MY
nederland	PWWW9F?
nee	^aSB2E8
need	@GNH_SS
need .	&9/^^aP
need a	OG^KAa>
need by	UFA@U?V
need days	P8hNHJC
need do	4HTUKH[
need it	l9N8HBK
need not	8EDJd?Q
need the	WPT@7[G
need this	JSJ=>Ga
need to	2MOPe(W
need your	OHS41[V
need ⏎	D^=[>IQ
needn't	"%Iab?a
needn't do	27RJJJh
neem	aEYH;FJ
neemt	a9<C^K:
neft	<JLdEKC
negozio	Ua7U<Q<
nehmen	DQSVVH;
neige	?:Z=GBf
neighbor	PAPE<Bb
neighbour	R/8L2pG
nein	]H_G=L7
neither	h<E;LDJ
nel	K=fNMHJ
nella	BPcP=DN
nelson	<;bX>UJ
nemmeno	Ih<IAJ?
neo	iE<E/7L
neo ⏎	cWBQ=@6
nergen	GM4B>gR
nessun	5RGEhI@
nessuno	G2aDSDZ
net	_'=~40"
net days	i;L1AE:
net pay	;EKp>F/
net payé	BKMaFNJ
net ¤	@IWe?GG
net ⏎	c=Fd.>0
nether	dBP<>GO
netj	>SOZDLV
neto	I@Vd5?C
nett	MMMXYJ=
netto	E-9~+2"
netto ¤	=CEi:CA
netto ⏎	P0/nE8-
nettoyage	_COG=JS
network	5WX<RaF
neu	UZPP-W<
neue	7QV,DDf
neue jahr	_KWCDI9
neuen	E]^O:73
neuer	<IPLV=Y
neuf	WVE:XD6
neuter	_GFC9IU
neve	88]HADc
never	TDJS+V^
never ask	>DNd?BV
new	EJIAMcU
new addres	H>[LUIW
new agreement	DhGMKN9
new amount	0>Ca^BK
new balance	ZGI:XH6
new card	9Y=JO8[
new certificate	GaHJ[K/
new customer	C9RCAj:
new deal	Ll<:66H
new one	OaUFI@D
new ones	8g?G49S
new payment	c>W?ILB
new plan	AbNKYJ9
new price	DCaC]<I
new rate	M.^h4?;
new season	H_REAR=
new term	La;ICH^
new year	P?[6?hB
news	=@GiNA[
news !	4SFZY_2
news from	LYFND:V
newsletter	<D^SBZK
next	FPU6LA^
next .	M_;JQKF
next bill	CX>OaA4
next check	@[GBSFN
next day	8M]I;BP
next door	CD@TDW[
next draw	BINbHEH
next inspection	?QC@DFY
next instalment	gADEGK=
next meet	HBGCECe
next on	LP9DaCP
next one	EFbTDPK
next payment	_.UZ<?F
next premium	c9=WQN;
next season	>;ZI[@W
next service	._<8G@R
next term	IZNE>EN
next test	AnFGDF/
next to	U>IGCWZ
next visit	M?HD@Be
next year	AZaE8F:
next year's	U2[J;D]
next ⏎	9GN?@Bg
ng	XRKU?FQ
ngozi	:[D]MU2
nguyen	AaRUK@A
nguyen ⏎	HQ]IRK6
ni	Je/[W=<
nicht	7NTF[:]
nicht !	ALUJZH?
nicht .	8?:Ha>k
nicht ?	@?RGHXY
nicht an	d=DIXL<
nicht bis	m.a=/C"
nicht drei	ZE_MCN4
nicht ein	WR@KUMD
nicht gezahlt	]G=KWNH
nicht kündigen	JWaLHN4
nicht mehr	0eTI[C;
nicht mit	V7HEPYU
nicht nötig	A]5Q=KY
nicht rechtzeitig	fBWE;L8
nicht spätesten	QBcOLOC
nicht tun	5CPUSEZ
nicht von	@rQ>4@%
nicht vor	W7;Y/Da
nicht zu	7CQGcGV
nicht übertragbar	@fFEBH>
nido	a;F=O>?
niemand	Q8:aPI[
niente	3HW[ZKJ
niente .	33V[TXV
niet	MNMDX>S
niet .	Si>Q<HA
niet ?	2G]AMC]
niet betaald	q14:4HR
niet dan	mGEB1DQ
niet door	O[6HaH7
niet eens	PA>ZJJY
niet in	[REW;LN
niet meer	?d96dAN
niet nodig	9VOFPKZ
niet op	aW4MNGO
niet te	-67WcBd
niet thui	?<@@<Di
niet vanzelf	@i@MCK?
niet verlengd	@f3J]K5
niet voor	?cIC[J6
niet vóór	[>a4H<H
nieuw	(g=JQUT
nieuwe	IH^EG:Y
nieuwjaarsborrel	P;H@C<b
nieuwsbrief	:STLIHY
night	GY>?OaG
night .	L^=?JQN
night before	I?HCAEg
night from	C@GE=_S
night in	;QKIA^X
night of	e3F8BW@
night ⏎	OVUNU4E
niks	;Q_LZ>7
niks dan	CaUCSA2
niks voor	=;UZZM@
nil	"9AN~6@
nil .	09G:gIU
nil ⏎	8OHUq:,
nimmt	^3aAC<Q
nine	DVHH?E^
nine month	?QV[@IE
ninety	_B]=FEC
ninety days	WP]FJH<
ninguna	DJL_;KY
ninguna de	E=fMMOI
ningún	7i+R]GP
niveau	DDSNGLa
niño	9EI=aZR
nl	@SCSZT>
no .	D_?TN;V
no :	MFGMK?_
no abona	ND;;gE@
no action	.>?[eCT
no card	^a3D5W1
no cash	^aI<5Q6
no change	GbF<?RA
no charge	D8JY)Yc
no claim	]@:A:Gb
no desea	E=]KZK?
no earlier	<bIKIGG
no exception	i@E?<F=
no exit	HY?O^F9
no extension	@NNH=R_
no fee	N8G?S@a
no form	90ka;HM
no further	RR>Qc=0
no gap	PR^LJD<
no good	5ECDI?g
no hace	?2G^^GO
no hacerlo	VCWK:MV
no hard	9=nGTF7
no hay	IaI>[HH
no hurry	cAIYAH:
no interest	UWJ@=a@
no join	:<?HCm9
no la	G^RU9I=
no later	a6nW'@9
no le	AGHGfH?
no lo	Ea[_6F-
no longer	:cENj/2
no me	bTPD<D<
no money	]6N[.<X
no more	R[87a>+
no need	/MCaN?Z
no new	7COh<DK
no nos	PLe<?F7
no obligation	43H<9aY
no paga	cE?F>HX
no payment	FD@9]PX
no podremo	@JD;<?e
no podrá	gCDJ>NC
no problem	:8T?Y^O
no puede	R1EU@Eb
no quier	;D]KH]H
no recibimo	SCOE9H]
no refund	M^O6T8H
no reply	J=dYLIB
no responda	9PZZFHA
no school	><JI@Ai
no se	Lc3Sa?A
no si	W6]DVG:
no signature	R^NFYI9
no te	;GV:RPW
no tien	@:W[NES
no tiene	O.1eNC[
no ⏎	I]IaU:1
nobody	:R?O_TJ
nobody will	8a@YYB8
noch	h]D:J?A
noch bis	1bD+aLN
noch ein	@]GLCNV
noch nicht	i>WD;F8
noch offen	lCF<AL@
noch zu	hJJBBLI
noch ¤	D=E_YDA
nodig .	O_LEMJ<
nog	nYE0U;5
nog dagen	WG<K]NG
nog een	8WPEYJX
nog even	:[SHXE=
nog niet	z57>/G3
nog open	lAJA9B>
nog te	_=L?QGT
nog tot	N'ZCQE[
nog zes	V]4K@IU
nog ¤	dB=ANF=
nog één	b?=NYNK
noi	H<ZEPH^
noi !	V>IFYEC
noi .	Y;BIVMY
noir	>Q[WSFA
noleggio	LHV?L=X
nom	RfLA6M:
nombre	_XL8*CT
nombre de	XYHG9KR
nomination	DPAGEHc
nominee	>_HBCLS
non c'è	?<aFTJ=
non ci	>;XVLVV
non desidera	Z:NKYNB
non deve	+5T][H]
non devi	=8@]aY@
non ha	SZ=D;KW
non la	FQbI9E@
non lo	XGXHQH;
non oltre	g@SN?D7
non paga	MBED;Za
non payment	WO7H<Ma
non può	bHLH=MP
non refundable	X;WEUKK
non risulta	mFGG8MG
non sarà	I>>UVDY
non si	Io3=UDP
non ti	>SKJAaB
non viene	NDaMIMD
non è	pK.K8ET
none	BKQ:XI[
none of	]VVGBK9
none ⏎	;PS>VYR
nonna	3hG?;CJ
nonostante	dLHLBOK
noon	EKW"/Z_
noon .	:[J@;ZQ
noon on	ILa1JaE
noon ⏎	[AK?<QR
noor	ZTP6APK
noord	CPJZJ9T
noord ⏎	CWNaRB9
nor	_>:;[GE
nord	K[OW@@G
nordlicht	Eb:X>AT
noreen	aZ6S52K
noreen mulhearne	[_JA<F9
noreen ⏎	TQ=]<9I
normal	<5KGTPl
normally	F7Hc8^>
norman	PCC?V=Y
norte ⏎	F>R9UF^
north	?IMB[;[
north ⏎	NL@IYFT
northbound	aJNIFLS
northern	a=AW+<P
northgate	>FXIDWP
northmoor	^INEU:H
nos ha	^:6f4F9
nostra	JJBV4Jb
nostre	JQ@JaKF
nostri	X?]JEMH
nostro	ZTE<PKN
not	VRK@K_=
not .	]9JGCMY
not a	+QEPXOc
not an	@PMK@bC
not attend	R<K@VEX
not be	@]74VZN
not been	qTG<3B:
not cover	aXYW1CH
not drive	W8GD?Kh
not even	>aRLKJA
not extend	Vd<OLN:
not for	6Xq;*H#
not had	cZEE@J:
not have	85S_2Gf
not in	k>FWB=3
not includ	V^TKCK:
not later	YW<D5VM
not less	J@kNHM9
not make	9<KXRIa
not need	<_4Ra=H
not on	KY>DASS
not paid	z5:N)8,
not pay	2E?DtCA
not reach	i>HV=L?
not receiv	fKJKBKI
not renew	2~%IU?#
not requir	Y=JI^I>
not return	lFLFIB3
not send	@?IAfHU
not take	9GJWYMW
not taken	=gFRBE7
not the	]SIa5A1
not to	LNNAbW,
not transferable	FhKH?>=
not valid	6EED?eO
not want	R<fNFM>
not wish	S<eNIN=
not yet	aQIKBDP
not you	7KNdRDB
nota	JGDkC7I
nota di	4EIiKIG
notaire	]@=Q;PN
notaire ⏎	UBBR=RP
notarial	X<M@ZAL
notary	6NIX@Ua
notdienst	BYTYCL9
note	AaZLG+S
note .	]9Z:7Gb
note that	LXZINJ:
note ⏎	BX>aG@K
noth	"@JC~Aa
noth .	"NS=dVS
noth and	C[ZCM@A
noth else	8QXGcH6
noth for	).@;n^R
noth further	G8J<dKU
noth has	RaT^3B7
noth is	*FUJaEa
noth left	<8LBMKi
noth more	9O?OeL=
noth owing	4FM?aJZ
noth to	"3JPiAk
noth will	5b3D^DK
noth you	@6X]DHY
notic	=hHHQKH
notic that	@aIOXJ9
notice	U6b?M?_
notice .	F>M@NAf
notice :	;?S;ZcT
notice about	QaRE?I<
notice at	M@WNINW
notice before	^4QK>H]
notice by	<7nLFB=
notice date	Q?ICSJX
notice for	h.7AHJ_
notice from	DJUI@[O
notice hw	aKNLKOG
notice in	a1O@cGB
notice is	O6a?NGX
notice of	[2UU6;]
notice on	3Z^GUD<
notice period	FSWNIN<
notice that	YeK;5DA
notice to	L9HDW6e
notice you	?Y7CcEE
notice ⏎	dIIT00X
notifi	I_bH@M1
notifica	YVCI@LS
notificación	PSXLCL?
notification	^SAHA[=
notificato	k>OE:E@
notre	Q]:*j<2
notte	_CME=IX
nous	UORKN4R
nous .	AFFGbCP
nous accuson	BCPEdM>
nous au	D8hHBLM
nous avant	9:^F=<^
nous avon	>Q8UTC[
nous est	:RNCdJ?
nous faire	jIHF7KD
nous l'écrire	A>iLGNF
nous le	GeFY8S5
nous ne	JfMB;E;
nous parvenir	Q5fG=S9
nous régler	cNEMHLL
nous somm	M7UGa=U
nous vous	ZWGT@:K
nouveau	3MJJW;^
nouvel	V>OKDL[
nouvell	3PeIRE@
nouvell de	:IlLCG8
nouvelle	8MZU<YO
nov	e6%KOFV
nov .	P@9VJQQ
nov :	bHL8RA:
nov and	]O<LRG3
nov to	U<JF@aI
nov ¤	l7F=R7'
nov ⏎	@K9KSQY
novedad	4Y]LFKB
november	dL3aFC>
november .	?V/aWW<
november :	P6G[P?Q
november and	T7I^K4W
november at	=;EHHVd
november en	aB=IYM@
november to	BULaBD@
november und	c@7E<L[
november ¤	n=G3>X@
november ⏎	MaO?M1P
novembre	]/;S]?G
novembre :	KGR>]IB
novembre au	bKWH>LG
novembre e	VB=EYLW
novembre et	NEF<MHa
novembre ¤	RAPRU>>
novembre ⏎	d?XPBH>
noventa	Q>aLEMS
noventa días	PCaNJOA
noviembre	j,6DZ>N
noviembre .	Y?E?>G^
noviembre de	bAHBGHS
noviembre y	^G8E[L?
novità	KAcNFNG
now	IN<7]_J
now %	9aXA@CQ
now .	a[1EP?B
now :	4TA<mH<
now and	@QIJH^Q
now clos	8DW=hH=
now due	gDL9AIN
now have	IAJ9[Ra
now runs	FPDK:La
now ¤	?^;2Kb=
now ⏎	a@Y<BGS
nowak	KLI7aDQ
noé	X_R@<F8
noël	@LPaVFI
nr	JjKVE:1
nr .	IhKUF:5
nr :	OaNWBM9
ns	9ZU^OG<
ns .	?EVaUNG
nsw	UVNDPJ?
nsw ⏎	LaQFSJ=
nu	LU[4I5S
nu ¤	IMDEDGa
nudge	[UDD@EN
nuestra	QFMTVF4
nuestra consideración	RTJZ>MA
nuestro	XKU:0B_
nuestro :	SQOJ>OW
nueva	URV6AKM
nuevo	M?ZCXPM
nuit	G6[NBGa
nulla	%Z9ToTR
nulla .	;YFZQGS
number	DO:B,^r
number .	BGWD1fN
number :	1YA26Ay
number and	J[@:9YM
number by	_XAHC>F
number of	UdH[6B0
number on	XCAc6V-
number ⏎	aFGJ2>c
numero	KMU5R;R
numero verde	I6T@QEY
nummer	Be>8H>V
nummer ⏎	@UJHSGU
numéro	JSV;HAW
nun	a>B<aB5
nuova	1j?RYC/
nuove	L6eHNI9
nuovi	:9YG_KU
nur	3TL-7u>
nur bis	;KJ?4cJ
nur für	A<9U^a>
nur noch	6iG@=V=
nur zum	aAYM@N?
nuria	__H;D=2
nurs	fnE@*?(
nurs ⏎	Y]IJ=K=
nurse	4RII>Ad
nursery	Ha:/_5L
nursery ⏎	>Q>6[<a
nuts	aDK=:ZL
nutzungsrecht	;XF>XJO
nutzungsrecht an	=PKCYKQ
nv ⏎	=MQDaJE
nwosu	[ED9PNW
nwosu ⏎	VGD:TA]
nº	>dN6PAQ
nº ⏎	IZQ?WE=
nächste	5YaL22P
nächste abbuchung	CFcMFLE
nächste hu	T[:;:FM
nächste wartung	;gR@=F9
nächsten	.NfCPGR
nämlich	eb7C<K8
né	ZYG:0>W
né le	]UE<6EU
née	UPHBJ=Y
née le	TQJBA=a
nómina	8@C^aFA
nötig	:]5a9IX
nötig .	:]5a9IX
número	?WI91dM
número de	aJQH;L[
o	lSQ:2IB
o .	]D6GH@Z
o b	D7LHFLj
o con	dT@I>JF
o en	iaA=7K7
o pec	E>fMFME
o por	hTPD0I7
o v	eF@JCHH
oak	n5U?"Fi
ob	R3]B>DW
oben	<DTDaLT
ober	PTXT;I;
oberwiesach	FF=IUMa
objection	fXKFDK9
objekt	S:==[HM
objekt :	LCBCbK<
objet	FLR@YCV
oblig	bO;<BBV
obligation	7KF8HaT
obligation .	5:G?QRa
obligation to	C>PHFg;
obligatoire	J[RJWJ6
obra	OS7SI3a
occorre	9STXZK=
occupanti	]HJW:JG
occupanti ⏎	]HJW:JG
ocho	N?XGBG^
ochoa	[]?K5:K
ochoa :	fINB<G:
oct	FSAIc:E
oct ⏎	bSGTSH)
october	JMHNC'c
october .	FDSUL1]
october and	aEEG:=]
october to	LYFL];H
october ¤	LEO?^NA
october ⏎	=a;@.<U
octobre	k:LW2LI
octobre .	XAUKLX=
oder	vZ^."9"
odile	SNF=ZAI
oduya	?XPWCBU
oduya ⏎	4eVaGH6
of %	TQYP)PJ
of .	VQPTE7H
of :	_cF9TB.
of a	UX^I:LA
of account	Q=T>_LG
of addres	HaIM[N<
of admission	DANILKc
of america	McNONM>
of an	J9XNMNa
of any	D=[D7G^
of assessment	Y8FXOHO
of august	SLHZ;IU
of birth	>XJA=K_
of busines	aL@R;A?
of cancellation	XM@@aL8
of charge	9HUYR4[
of commencement	RKLK[O>
of completion	aMNM9KV
of contract	FcINJJ@
of course	aNHH8HO
of court	?FLbAMN
of cover	0v?;BF1
of date	0wFIUC#
of days	W=]LPOA
of dec	=ENgGC:
of december	R29NUH_
of deposit	5DKXF[[
of each	KV=<a?G
of employment	E9K>GKj
of eur	a=G<AZ4
of expiry	:yHIDH"
of february	W@UaDFK
of grace	hGJF?NG
of india	C=IRRK^
of insurance	JkFA>G3
of interest	4][3<E^
of issue	8[R;JH^
of it	_U]I%6G
of its	NP^M?JK
of january	CKO6a6a
of land	E9Ka<C_
of mail	AbXCBEA
of march	0]0VZVF
of may	6K8aX<Z
of month	>6Za_H<
of motor	?PH@UG]
of mr	SZXAD>G
of my	V;G=BDe
of november	BWEZV9H
of one	T;UB4h5
of op	Z[KGCJ@
of our	<?UW@aY
of payment	BJOWe9=
of port	NAHQaFI
of premium	T^HA>MB
of r	b:9PeN"
of registration	=RJI:Gc
of rent	6=9BLKk
of revenue	HULXaJ3
of rs	a1<Ta./
of s	aVOY7>@
of secondary	U8G?><[
of service	T9RFQIV
of shar	a=GW<A=
of six	ONQJC];
of social	>OMf>I8
of st	i9I9O<A
of stay	IlLLKA4
of ten	E6WG]a>
of term	A[cFHD<
of that	aOTQUH+
of them	_GX8KKH
of these	AdNVO@2
of this	JMG%GZ^
of twelve	?SaaGD;
of u	G<hLFM:
of up	GON;LO^
of us	Q)kaA3F
of use	<KRDCBa
of via	[8XEBX=
of which	[WS<GHF
of work	NFJ;T=Y
of year	:UE=ZFY
of you	WDaF/9[
of your	C>SPgJK
of ¤	p6D:Jg;
of ⏎	UR>;?RZ
off	?AR.Tz<
off a	:L@8Bk7
off and	Ld6FN=H
off any	H=aHEa?
off auto	V'cDb92
off by	YDL?YC=
off for	S?>J3Yb
off in	>PiH;?J
off on	MDD0Q_V
off peak	APcDR=3
off so	La?a4F:
off the	KOR9^S9
off to	SK==b7G
off until	VLQLI_7
off your	R0V+VgK
off ¤	=WCa@Z<
off ⏎	;N97VeA
offen	o;9GJ8K
offen .	[EESK>O
offen :	hHEJ?NK
offen sind	iK?GCMC
offen ⏎	eHJDHL>
offence .	OhGKCDD
offene	VDFJ@M[
offener	aXJHCK=
offener betrag	bLCJFKK
offer	G?(I>uF
offer .	<JIZDa9
offer of	L6JSDCe
offer to	oM63I-L
offer you	U_B;<9V
offert	0UFLUe0
offerta	L=<SGa@
offerte	&I;3MuE
office	OGQ[O-U
office .	OkD@<>F
office by	XH^6T3E
office clos	a<R@OEL
office hour	aIJGBMT
office is	a@SSDAD
office of	TGEZK=M
office on	57Ia_DG
office or	hFMG<KC
office ⏎	XG7NNEU
officer	>1N?Dja
official	9MH?[WT
offline	a]9KUK>
offre	<HC;Sf<
oficina	Ed@O3AZ
oficina de	QYHC8JT
oficina o	Y[FGFK=
often	P@aCZG<
og	R:6ZGGa
og link	M?:QQJ_
oggetto	<ZPPUPD
oggetto :	AZQRSP9
ogni	EdFJX=L
ogni anno	PL@LZN]
ogunleye	>IIZEUQ
oh	HMZ<C9c
oh ⏎	M;SJVK]
ohio	GGMMKJa
ohne	ceJB*IA
ohne abzug	tEK87>B
ohne kündigung	H1lG<K:
ohne unterschrift	R?XIOMV
ohne weitere	mF>I:MI
oil	=6CNdPN
ok	U9C]TED
okafor	HRK.O9c
okafor ⏎	ERJ:VAW
okonjo	6^BIaB9
okonjo ⏎	:eGLJE9
okoro	>aHE;BP
oktober	NH:_ZJ?
ola	OHHA<Fe
old	<T?SJDX
old .	FO_LKX:
old card	P-GF?Gq
old one	4=GaU8a
oldershaw	aJMLJOF
oldershaw ⏎	aJMLJOF
olive	Q@?ZX?C
oliver	9BJY9Gg
olmedo	i@GM3FS
olmo	JK7UF9d
olmo ⏎	U8AXA=X
oltre	j;WLED/
oltre il	aBZPHF9
oluwaseun	S8><WL_
om	K;[:J@a
om de	P=OAbH5
om te	ONSHYJ=
om u	^<PT9GI
om uur	OXFM-6[
oma	66>[<Ac
omaggio	JAPXWH@
omar	[Y:WDEH
ombudsman	X7R_PH5
ombudsman .	aBQNGOJ
omdat	GVGGVZ@
omschrijv	7RTOcLE
on	IT>UVJT
on .	BMJTcAD
on :	3MLNaJY
on ?	[KWMFK@
on account	j>EJ2@X
on after	R]M@T?7
on all	8<JP>l>
on an	Q^WLIL<
on and	K?JSB4g
on any	DXJAC]@
on anyth	Q6EW<WV
on apr	9UL^NKK
on april	+UJdJMQ
on as	_93UZGI
on august	-aAUUDT
on by	H7CHTA_
on dec	HI7Kb"V
on december	T2IaY)R
on est	X<IUBGO
on feb	PW?4GQT
on february	PeHAI=P
on file	=ZaA,BV
on for	G7z@Y5"
on friday	>UaZX=4
on from	L6CGHZd
on hold	67C86ed
on it	Da72PPL
on its	&LakW/"
on jan	UQB]QI*
on january	?R/SdCW
on july	P5R^I<Y
on june	O^Y<2PH
on late	XJLP:JU
on loan	4VS:6Ge
on mar	[JS7P:P
on may	"TX@_DU
on me	[<KGNBP
on monday	S8Y@X=T
on my	a[CI=CE
on nd	DaRKNM@
on ne	J[HB:E]
on new	X[AHIS:
on nov	NL7WICW
on november	[LAb@C=
on october	XFJO@9]
on or	P>Rn4CL
on our	UMD+ZSM
on repart	H5mMJMA
on sale	[RH34b6
on sat	E2Te63U
on saturday	9<fc)PO
on sept	OO8DYFV
on september	QV_>/=R
on st	PK]XX;)
on sunday	b7O;5G]
on th	6Z]ZUF@
on that	NZZW@C7
on the	gKD@O9Q
on this	:l58V:'
on thur	N@M9MFc
on thursday	O6YVL1X
on to	CbH[V=4
on top	a?P[:M:
on tuesday	QDM^A5T
on until	GIWDdJ4
on us	),EHWy4
on vous	BXPa/SH
on with	^:=D6Ee
on work	@SE@ZCU
on your	Ui2]G@*
on ¤	P=]CXIA
on ⏎	W)KWA9c
once	X[gKH@)
once .	8PPgND:
once ?	fFJHHOE
once a	PT?;XEO
once it	caHF>E9
once the	OY[E+ZE
onder	c8^=JE9
onder vermeld	dIJ@@GG
onderhoud	QGV?8@a
onderlinge	GUUH>JZ
one	aRT1E^=
one :	IY@DBD[
one ?	DA6A9Eg
one and	HbG>D^5
one by	SDNY?DQ
one come	GTS@:A]
one day	TMRI=[D
one free	JNKJ^O;
one from	>_TDREC
one go	eELAQH;
one half	VVSKHS=
one in	YgRE=C.
one is	OUB^:=F
one month	V:KJGK^
one month's	NMaIVI@
one of	XUB[6^2
one on	B9G<g;V
one year	<QhLRX"
one ⏎	[5C<KaI
one's	T:X6Y;X
oneri	JGELaKL
ones	=i6*YOD
online	WXLD:NK
online .	Yd=S,HH
online at	McKJHM>
online by	[0R::XS
online from	MDJaGU:
online or	TkD=4DD
only	5T@09yS
only .	<7S*Dh^
only if	XMG@W<P
only need	2EG=?hX
only the	O9IB[Ia
only until	=aDHEVI
only ¤	6EJ7Gq1
only ⏎	:Q<7XST
ons .	KQUB>FY
ons binnen	Q@QX=ZB
ons dan	N]KUBJ=
ons een	C9XJ_KA
ons kantoor	aDJJ>LU
ons niet	IEVYLK@
ont	8KVV:S]
ont été	DBN[9L_
ontario	V_KQ?E:
ontvangen	<T:UeDB
ontvangen .	QT7GaKH
ontvangen op	6@BBnLG
ontvangen ⏎	XP@XB9=
ontvangt	H9W_SH<
onze	WLT@@RQ
onze monteur	@=WKCJ]
onze reken	kFB7DE?
ook	a_HNAA8
ook .	R^BG;DR
ook als	;aeH>K:
ook niet	T_2H_J>
ook voor	TW7GNLU
oost	RWTW/;N
oost ⏎	WSGX3?;
op	?FHcG6a
op .	LTSSOQ;
op :	9L?LJ[^
op ?	C]G[HK:
op de	TVIG[7A
op december	>I:Dm<X
op donderdag	S9JE>Ga
op een	6GM_?XQ
op en	[[@G@IQ
op februari	R[OW=3@
op januari	SR@KV.S
op je	A?Vd=IA
op juli	G9]EJLV
op juni	FKMI@KZ
op maandag	R>THBZK
op maart	1aKTF<W
op met	U]@KVN?
op onze	dL>5MTF
op proef	AaQJHI>
op te	ON^B=K9
op tijd	Kb1@_DC
op uw	*DWsC?+
op voorhand	>?gKGM@
op vrijdag	ZZPF=G>
op woensdag	NRR?>EY
op zaterdag	?HQU9YT
op zondag	:DXLVNW
op ⏎	VCRLJ0S
open	aJV0-WQ
open .	lGX?A=8
open :	MG9LTH]
open again	PQTB7>^
open balance	CND:;;i
open day	VT^AD9D
open for	dT?I=EK
open on	NBW;OVN
open the	Sf;E<X-
open ¤	gCJABBA
open ⏎	aJ[@:KH
openstaand	(GH@pH[
openstaand ¤	7MLFiLK
operation	UYOA:BR
opgehaald	Q?RDBI_
opgemaakt	7?RV_UA
opgezegd	T1PG_B1
ophalen	4ZIDPEX
ophalen .	@cEMIOD
opnieuw	XGj>7H3
oponerse a	DIaOMPM
opposer	R8jNFM:
oppure	iW5K<LE
opt	I3QJ0aY
opt out	J4Q:3aZ
optical	@ND[<Ha
optician	:SO6aMO
optician ⏎	GUW@[DF
optik	:?SQeA=
option	WGKVOW=
opvang	XBA>VCG
opzeg	:SaKSLC
opzegg	<@Y=dE@
opzeggen	VIc>@@%
opzeggen kan	[#fDAE6
opzegt	E2NBMD_
opzegt .	C8ECSFe
opzegtermijn	PZYH??.
opzegtermijn .	XXLIHI8
or	sXJ@"RO
or a	OTPSX9D
or about	;:Fa=Ba
or after	-@TO:Xg
or ask	eIHEFKB
or at	V_D8NT0
or bank	aJNW?LA
or before	iDRj"1,
or by	U0S^4<R
or call	M^ZE<@E
or cancel	a^;JUK5
or card	[4@B7UV
or cheque	gBMIEFD
or in	S_UH>D<
or it	T/V11^]
or january	<=FBEPh
or just	D<P?dEN
or km	7@BETAe
or leave	C?UG:Ma
or more	;GaHFaE
or no	bDU?DBM
or not	HUG?CD]
or on	WVJG=>P
or online	Qd@JCL9
or pay	iKJLCI@
or quit	OU5KGKa
or ring	WEV<?[L
or send	^9ECDJb
or the	[J@I=[L
or through	hFTD<HC
or transfer	tDE889>
or we	dQEB=;T
or write	KAbLJMF
or you	N[IKYL3
or you'll	=jVD<?3
or your	cZU2%a&
or ¤	X:@YEb1
or ⏎	a@INBKI
ora	<ASHM_W
orario	C0_<6>e
orchard	N9=,T[U
orden	EZ@MTHE
order	?.>_[h9
order .	D?K=Ia]
order :	IYZSJ7I
order a	OgE<:R5
order by	3V>3?m<
order date	WAG9a<B
order for	EIJ<e=?
order from	<<K_C[?
order of	>FKZVJM
order on	a=J;>@^
order or	fHNL=JF
order plac	:ABe3_4
order that	]?H78D]
order to	=BIZd>7
order total	UCL9N=Z
order ¤	UKM:PUD
order ⏎	Y0AbW16
ordinaria	M>LQ^GJ
ordinary	O/Gi1WQ
ordine	=5Nj1@L
ordnungsamt	HRB7_=Q
ore	PO7M=(j
ore .	PVWKCL>
ore :	FTJM4B]
ore del	?eBF=JX
ore ⏎	IQ-@,,j
original	:TGCa9T
original ⏎	LLQH^J8
orla	KOUa4JT
ornella	OJ[@UBD
oro	K@ME_HF
ortega	=O?I_HX
orthodontic	Z=J=WG;
orthodontic ⏎	^=J>SG;
orthopedic	[FQY=L<
os	95db;L?
osei	EL6YF;_
osei ⏎	GN9[ICT
ostheim	R=DXI;;
ostheim ⏎	R=DXI;;
other	kORA8FD
other .	bWGE?GB
other half	g?KO@E@
other ¤	k2DKK1I
otherwise	j=w)#72
otherwise .	^8iA;B5
otherwise the	a?Q<;UR
otherwise we'll	UaN@>=:
otra	CLXQL@U
otro	:8|A=JJ
otro año	G8nH?K<
otro seis	>LbLHG@
otter	X>FYNBS
ottilie	P>H]BFP
ottobre	Q2KP]HO
ou	~QZ/"CB
ou en	pCD=6G?
ou par	^UN92DT
ou virement	pF@F4JI
oud	;AEAITg
oud papier	;=?DVX_
oude	QMC@8][
ouder	]9P;O=O
ouder van	]ATH<LN
ouder ⏎	_9YC;BM
oui	T[DIOW9
our	EM;JBzD
our account	x;B(P@.
our agent	:LG:BgA
our bank	aAF>Ga<
our best	EJP_OG?
our client	mK>5PC@
our fees	:DDVLId
our first	=PaNGa;
our office	H[S[NG9
our standard	IhFDDA?
our team	Y6F[7CV
our term	a3_?1;_
our van	BBHZFa<
our warehouse	:AJk4=B
our website	U@EGTIY
our year	:GZO^J7
our ¤	Y7ID;d?
ours	NWKDQ[8
out .	@PQIUGU
out :	G<BU9Me
out ?	]<aL>CQ
out and	ZSCM6[8
out at	F5M^U8Q
out by	8_ISS2S
out for	RREaOA6
out in	8DMBNWe
out of	2KI?u/R
out or	=UaLEV@
out the	D0W9]Jc
out to	YSOQ;HK
out with	[^CLDH?
out your	M<LWDDW
out ¤	PANC9aV
out ⏎	U5@;R?a
outback	HZTG>HY
outpatient	=?HJWLd
outside	b);3C_Q
outside the	U?FHIYS
outstand	U%AaZS"
outstand .	YEJEaM=
outstand :	:GN^VKE
outstand ¤	YIN<UFC
ouvert	;LRSGg3
ouvert le	<DE?Ej4
ouverture	@WAIaJR
ouvrabl	O:[KVLG
oven	>Z[T;MC
over .	Ar9SII5
over and	G9AHFUb
over christma	a@T=;DW
over de	E=XYPGQ
over for	55b]c@0
over on	FeL6S?=
over s	A?KRA^O
over so	=aFGFJU
over te	aEEAHIU
over the	W?_>G;V
over to	bGZ=J?H
over vóór	PEC_>FF
over ¤	D5F4^d5
over ⏎	<LJCCSY
overdraft	ZMXQ2CO
overdue	_HS2P;I
overeenkomst wordt	BaLODOK
overleaf	fEWG5LJ
overmaken	~940141
overmaken ?	pB>>?AD
overnight	R@X>>@a
overpaid	:;CbaA7
oversea	]DJN@HP
overtime	M@GY@FR
owe	b8@XOG?
owe by	fNMCBLF
owe noth	@>IAbLT
owe us	J@IQIYV
owe you	(DIx)@L
owe ¤	yAE#MA.
owed	K-MQZCT
owed .	:KMDhH@
owed ¤	aJLF7JX
owen	HDHB7Kl
owing	M;D.m<?
owing .	7TM@kH9
owing ¤	[CI=UF9
own	AgS@<UK
owner	VRABb:?
owner :	<eMT+CO
owner name	GaLFUN=
owner of	HGL<aDP
owner ⏎	a8N8UCW
oyelaran	VW:PTBA
oyelaran ⏎	PZ;QVD?
où	WFWFEY@
p	B^NE@Ka
p a	MgREQI,
p m	OC^:B5a
p o	X2?SBFb
p s	UIaN>F8
pa	FC=7eCZ
pa ⏎	8OLDaFW
paar	GOJD>^J
pacht	j<><Q@<
paciente	b5@1OAQ
paciente :	a:B7MBT
pack	URI@MQI
package	;aS2^a-
paco	S6Q]4@P
pads	B=G?d?S
pads ¤	BCN:aFZ
paga	F53QaU[
paga a	Z?JH;K_
paga la	@AS@XK[
pagabile	n6G>7@9
pagabile fino	l:?@;C<
pagada	;WI>gB;
pagado	AF6ac:?
pagado en	6VKMdG?
pagamenti	KcEBIH=
pagamento	XE>XT:7
pagamento :	jU@I<LG
pagamento a	gHDH?EF
pagamento ⏎	P9@<aDD
pagan	aMMKCM@
pagando	cCCFEVA
pagano	T;YIUJG
pagar	pB32O7A
pagar ante	fHJBFG>
pagar en	hJHH=MI
pagar ¤	U<N;X??
pagare	f-Q,I:R
pagare .	jFLBMH:
pagare entro	h?U:CE:
pagare in	gHKK7LM
pagarlo	iQ:K>LA
pagata	H/12iDW
pagata .	MDA>_MB
pagate	bIRL?NM
pagato	>I@O_IP
pagato il	9JT@eJB
pagato in	7TQV^B:
page	HGA+D@p
page .	^RJ>NHJ
page of	PWGC=L[
page ⏎	VOJF<KX
paghi	pX<?1@8
pago	]7AYW;8
pago .	HVTJSM@
pago :	U5OZDFM
pago de	^F@EULF
pago ⏎	RW?;XG@
pagopa	oN=<6F8
pague	c711YM1
pague en	RDGFXV?
pagó	bGLJJKB
paid	N9Aat-B
paid .	T:NMI=W
paid :	]DLIVJ9
paid ?	bMNNCPL
paid at	r8H8FA6
paid by	QA9GhE7
paid cash	BIOFbNL
paid december	iHJO:I;
paid for	VN<BS3T
paid in	ID:RSIS
paid into	>BIk>L=
paid it	WXKLPK9
paid january	0eIYdD1
paid no	hHJGCLE
paid on	H"Jba8F
paid online	^KM[6L;
paid out	I>Yb;HA
paid plan	Y@cD7JH
paid r	h;I6LF5
paid thank	dMOC:NS
paid the	Z7HBaG9
paid to	MCL_TB:
paid too	;LN_8MT
paid up	1bQGX/G
paid with	'5UVs?1
paid within	PCVP9E[
paid you	T:BaG>H
paid ¤	^8=MG2a
paid ⏎	EO>PP+Z
paie	8EIm8H;
paiement	Z8HYCa&
paiement :	h@KT5H;
paiement par	cC[G7LG
paiement ⏎	F:S_O=>
pain	AIQDDGa
paint	66IQRaa
pair	4TCUPSQ
pair of	DaKCQY;
pakbon	@;Ej5>7
paket	5=WR>f8
pakket	JORI=XS
palermo	L>[JDKV
palestra	X4H=S@_
pan	PKXDA>Y
panadería	SGUSSI<
panda	LO69f@8
panel	IlMR:R)
panier	I9aEETR
panne	OG[V>EU
paolo	QH>[6DA
papadaki	>UH:_@O
papel	^9S@<;T
paper	IIO"S>f
paper .	MMZI8DW
paperwork	AGcLLMT
papier	16P?UXc
par	6S]QZIF
par .	=Q<aaG;
par carte	^=L@UF=
par chèque	]W88WD?
par courrier	=JN[SDT
par la	GGZDY4V
par le	?dP@:BK
par lettre	M5lNOM>
par mois	0ZYKIR@
par périod	S>aNGNJ
par téléphone	[<eMA@B
par virement	Q4;eK=<
par votre	bUFADKE
par écrit	M9bCSIJ
para	WVZ0EY8
para el	cLCANO@
para la	/UV;QYQ
para no	h=QK=NI
para pagar	cJLJCFE
para que	UGaH/KU
para ti	BcFNELB
parade	P=H;A<g
parado	V@EE@I^
paragraph	FHQaEH<
paramaribo	e<>ICFT
parc	H?WDPTW
parce	N=XETV>
parcel	C)RDVXa
parcel ⏎	VJGVSD3
parcela	eNY>3BD
parcela :	eFNB6EN
parcella	l6F@F@B
parcella n	e7GCLGF
parcheggio	aK>ING=
parent	a:AF[)T
parent :	]9CFYHI
parent and	bKNMKNB
parent de	J>TBdF5
parent even	M:HEF@e
parent of	X8X<XEM
parent ⏎	V7N;[8Q
pargeter	MaSODF;
pari	PWOX@K>
parish	VMVJ&JS
parish council	>SSHKLa
parish hall	SQQFFa?
parish of	gWDL9@5
park	<^K5eKA
park appeal	AMOJaMG
park charge	]<F7^<;
park in	_CLKIa=
park office	QGSAXK=
park on	W6BF>;k
park permit	B^=DVCP
park servic	<LHOQK_
park ⏎	SZN7]87
parkeervergunn	GbPG>G>
parkeren	>eT9ID<
parle	T@HWWJ?
parque	:<G@@cS
parrocchia	M8ID[EU
parroquia	=UJ?<Ca
part	WBOY@>W
part .	CaUIa=>
part and	ZZCED>J
part of	V7PX?;T
part time	<QJe@F;
part until	QeKL>G:
part ¤	mEL;FID
part ⏎	IKMHI?a
parte	<VVOY>?
partenza	E5UIM?]
partie	RHVZPC6
partir de	UEN@YTD
partir du	>REW@VY
partire	CbHMJNH
partire dal	CbHMJNH
partner	O?MVB<^
partner ⏎	]D?<?A[
party	iL^0=3B
party give	F@fOMM8
parvenir	k1a=/O2
parvenir pour	^@LHDUE
parvenu	CCCGeMB
parvenue	:VXKZLE
parviendra	N>DWRLX
parzelle	Xf<4E:3
pas	SML<O@a
pas .	HUFN0Bb
pas besoin	ZOUV@I;
pas de	VaL8NP;
pas encore	cBOF?JC
pas le	a9SJHI@
pas les	gX=D@C?
pas op	;8[IZLP
pas payer	1CGHjLY
pas reconduit	Eo4LCM<
pas votre	7[XIRKB
pas vous	KW]GFJ>
pas à	B:KCaH[
pas ⏎	VfAD>C6
pasa	Y9_;OEL
pasa de	A@bE[MJ
pasada	V>aI?KE
pasar	jODG;MD
pasaremo	.SODkG<
pasará	VIHL>Na
pascal	Z<TG]I=
pase	[aDE;E;
pasfoto	IaFMLMB
pasje	MT;KZLP
paso	N+TZ@@a
pasquali	[ULE@GG
pass	3pOJNM;
pass .	TFaZ4F7
pass is	6TW@0WU
pass on	JaIU@A:
pass to	[aA9OV.
pass ⏎	;p=@86B
passa	lN4Z(Q2
passage	SCA@PSY
passano	D?XKEYR
passe	EcL5Q5O
passen	Q?[J@MU
passenger	E=9a2.q
passenger :	X6ICE>a
passeport	BaEJFHJ
passer	bAHANQ8
passera	B:YLELW
passez	ZYLJAG;
passi	WTQCKC:
passport	Md<E=2R
passport office	BAKE=Jf
passport ⏎	@eJJSK4
passt	;MaKFIU
passé ce	IJW@FWW
passé cette	V[XA1CA
passé le	Na?DGGW
past	NtFN)<A
past due	oPB88DF
pasti	m>KC9F9
pat	<0a?SQ]
patente	Yj1<0C@
path	PBR>3>g
patience	9RUC>cV
patient	RI;<X<_
patient :	F^@9M=[
patient balance	oHNE:N6
patient name	>GOM:Og
patient ⏎	@MPX;E^
patio	O5U?;Za
patiënt	T=@G]C;
patiënt :	U>AJYH<
patrol	=[HDC9a
patron	MKUAbA/
patron :	JYIK[J>
pauline	NSUTLG?
pause	X0m>9;M
pavilion	GCMPDMb
paw	>Z[HCF>
paws	VUI1a<9
pay	b=>[MW6
pay .	/]:UR0[
pay :	cAL?LAQ
pay a	@ZWKTL=
pay and	VBMKDBa
pay as	TOO@BK]
pay at	z:G;>U+
pay before	SM>4Bf0
pay by	~9B%Q<"
pay date	5AIh=HP
pay for	.[F=0bS
pay in	]?EM5WQ
pay it	];CRM?H
pay no	_IND?Z?
pay noth	I5UC<c:
pay on	a,PF[;=
pay online	~9H7-B7
pay or	eLNHFLG
pay period	;GKgGL:
pay r	BBK^YD?
pay slip	=MOgBKK
pay the	MQ;LaV1
pay this	hGK>BFJ
pay to	M@M]2DZ
pay until	7?HT[aE
pay within	_4EV0@X
pay you	"KEn][I
pay your	?m@7=?7
pay ¤	^8JHRFL
pay ⏎	1/Ma^UI
payable	CGDrO0E
payable .	9FNTeBH
payable :	YUMR>NF
payable at	RFKB]F9
payable au	yDG7-JC
payable by	ARC0j<U
payable en	jFK>>KB
payable in	a[LK2?H
payable on	ZMBS"9Z
payable to	*8G{-=T
payable within	LGaVFM;
payable ¤	RaI5TE0
payable ⏎	[JVD>OV
payant	-=[:n<T
paybill	iHMF<EE
paye	<7Gh9GP
paye ⏎	B>Jg@I>
payee	GGIV>Ia
payer	[:.;Y7W
payer :	6DK9]Ic
payer pour	kFI7AIC
payer ¤	nDCL7GF
payer ⏎	X=BTJER
payez	W8M:Ha4
payg	CKMJ;Ib
paying	RS6;]W=
paying the	aTLCDGF
payment	g+8a_F1
payment .	I8?Dk9N
payment :	X?IIf;(
payment at	QFTb?K>
payment by	OaE3L9V
payment can	aHKZ;M<
payment date	4JOq5J;
payment due	r.OW8A"
payment for	oRW-:A1
payment is	4JC^XeG
payment method	RV>MQCB
payment must	sLKE9LA
payment of	T71DPV_
payment on	c<GSSE+
payment plan	g=<.TF1
payment receiv	R>E?]H/
payment schedule	S8B[ICM
payment term	jIN?<HI
payment thank	fLI;2LU
payment to	2VAoJ<4
payment was	d5A<EZ?
payment will	+PGdYF1
payment ¤	VB<AW6W
payment ⏎	LSG^>4O
paynow	L<J]X94
payout	.=Ku1:6
paypal	5ZF^a8:
paypal on	9]IVb:=
paypoint	z;EA-E<
payroll	AC:eR<O
payroll ⏎	Z[GP@HA
pays	2RG[ZTE
payslip	)JDz9;#
payslip ⏎	6AIj?G>
payé	GS5aZ2F
payée	RYVC=JI
paz	RPV?>GW
paziente	MTC@a?A
pc	>b=>RRA
pcc	_XNKLL;
peak	4WbGN<I
pec	ELeFBS2
pecan	eWGA=7G
pedido	3>@k:?P
pedimo	QaIU5IR
pedir	?eD<7HY
pedir la	PVPH=MU
pedrazzini	W8eKCNF
pedrazzini ⏎	N:gLGNI
peel	;PP>?^U
peeter	JUJ4O];
peeter ⏎	Y>Y?TBE
pelican	_BG:]H:
pellet	X6@i1<4
pen	CFIMFaO
pena	a:]KCMF
penale	bWGH>KH
penalti	XaJAQG6
penalty	hBC/WDA
penalty .	>SBF>aS
penalty charge	aSEBP?C
penalty of	w5F=<>;
penalty ¤	aAJ<HEM
penalty ⏎	aDKRB=I
pencill	[JM@::Y
pencill in	aQFGFAC
pendant	[QXU@A/
pendient	aA=YFF;
pendiente	X8@/aE0
pendiente ¤	aIH@DLG
penhallow	@[C^@WP
peninsula	SNVUC=O
penningmeester	j:NB@W6
penny	UaMED:;
pensez	TcJA9EC
pensez à	^a<D@HJ
pensioenpremie	GBJaEKC
pensioenpremie ⏎	GBJaEKC
pension	'"3|'@n
pension fund	?FLfJL=
pension ⏎	/<GdFAY
pensioner	N4E_TUE
pensionskasse	G<?g:>@
pensión	<5Dl4AM
people	AR[Z1aB
people in	@=F?HcL
pequeña	@YSMHNJ
per	K>_LQTC
per .	QP]ENK@
per altri	0ZdD;A4
per brief	=8oMGNH
per chi	VWCGOS@
per child	[D[CSC;
per day	cPGA9HD
per favore	SC^K>AX
per februari	A>UK[LX
per giorni	ZUSK>JI
per i	4TECQR^
per il	i9T1I8R
per iscritto	TYQIDK:
per jaar	@YYMELA
per januari	U?KJDJ[
per kwh	TdEB8W8
per la	I2[9a?X
per lastschrift	2:3:sB8
per le	LULG;TW
per maand	2UQY;@Z
per mail	W@NMXMA
per mesi	O=aJAVE
per non	KMaKFG?
per person	<=WHIh6
per posta	FCIDbME
per share	CCGeBE>
per tutti	M>aMEN?
per un	<KlF@T.
per week	>XN:>H_
perché	^^I4N87
perché il	]<NEWF8
perde	<gHI<K>
perderá	ag;E;L2
pereira	O:Bc<DK
performance	?EFLDAd
period	9nYN%DY
period .	ATMQ:HY
period december	=VVL9Ja
period ending	9UJ_9M]
period from	CdGAEHC
period of	8i]GDY"
period to	F=OR9Cc
period ⏎	RVCL7@W
periode	UB][F>/
periodo	X%aRMCJ
periodo :	@9P^OIV
periodo de	GFMHaNE
periodo facturado	LMNJ?Na
periodo voluntario	dKHIDMJ
periodo ¤	?DCIgNG
periodo ⏎	dGKV<GH
permanencia	=NSSTGR
permanent	:HCX4Ya
permessi	<WCa>HT
permessi ⏎	=ZEJBMX
permesso	=hDD@DC
permesso di	GgGGEF8
permi	:mD@>Q<
permi de	EdAGDV9
permiso	[^@E<E@
permission	YhD@;B@
permit	P_@7C2M
permit no	>_QKGI5
permit zone	EeLHTE9
permit ⏎	9sDGBD+
permitt	O>X/Y5Y
permitt .	IRG;cA8
pero	_UDEM?C
perrin	L=KLVBX
perro	N?HPWCW
pers	MM<W3Y5
pers nr	=UDa<DA
person	CPM>HjF
person .	OVY?FUI
person discount	ECLFcIA
persona	:]RC5^K
personal	IM6EFZa
personal loan	BBG7a9b
personal ⏎	XL<F<H^
personalauswei	Al>KDK4
personale	Q>DIEDd
personen	5bP69b3
personn	cPDC?U>
personnel	?TVXCKM
pertanto	aJLNJOJ
pervenire	RCdEEMG
perçu	VF?b7G?
período de	OV6LRM[
pesa	T<Eaa;/
peso	GJ>SUAQ
pet	NK8.fPL
pet cover	hF7FMF4
pet insurance	8]9KSMY
pet plan	MNK<[CR
pete	2ETa<Ba
peter	.DACV>i
petersham	[LB>NDR
petición	T;FLWN]
petit	KIW5NIV
petite	]NTF>DG
pets	N]@>HWC
peu	O@bLMII
peut	RXXGEL7
peut vous	AbKMCKG
peut être	[QRI7Q=
peux	lADF<B>
peña	9<@[e?P
pf	DBQbAB;
ph	M;KLHLe
pharmacie	E?GXXGD
pharmacy	Ia>SD4V
pharmacy ⏎	=GDWM<^
philippa	C_C?ZU7
philippin	LbONNNC
phon	R8L?UBa
phone	OEKU6YS
phone .	VMQVM6J
phone call	H4X?]FW
phone on	XLOS<W<
phone or	SBZD@DX
phone us	?@Sb=JR
photo	LX;I-Ie
photo id	XFIT;<Y
photocard	>gGEVB0
photograph	FSB8J>^
physio	IO<Z;@]
physiotherapy	e:W9:?R
physiotherapy ⏎	g;W9=@L
piano	fYAB(/[
piano di	_=BC<Ia
piano lesson	gAFAQE:
piano ⏎	aC==PCI
pick	8IKjLCQ
pick a	9bPABQ<
pick up	@'DkF8a
pickle	HPA<_AT
pickup	6?XK^TJ
picture	S;CZJON
pida	^aJI<L<
pide	;WKKCaR
piec	ZZTC@F>
pierde	HYG;^K>
piero	QEZI;JV
pies	:OT?@P^
pietro	MaN@<S8
pieve	JbQJ<IA
pike	UMG:RDV
pike ⏎	LWLJYM>
pilar	QAaJMKM
pillay	TVNHUN?
pin	1M>PaaH
pina	dSEEH;>
pine	BPDX7WU
pink	^TEKC@G
pintura	J7M:M^N
piotr	D]?ANGS
pipe	J1>TP3i
piscina	7WUC]GN
piscine	;a<E>BW
piso	_PCHR@;
piso .	a>MS8I@
pitch	XWWT6G;
pizza	77A;PjU
pièc	JUUFWB6
pièce	;JKAFYY
più	N]FMP@P
più .	>aSIALM
più tardi	?:_WOL@
pl	ERPEAGa
pl ⏎	@VSJDN]
plaat	DZLE5EX
plac	FIUc%h'
place	N[HA99a
place .	IYGRP:P
place at	PCJBBDc
place de	^LSD<HN
place in	Sa=>::K
place of	;TEEDUZ
place on	_E<:2[N
plafond	EGcOINH
plan	]GS;P=U
plan .	e=>JFI^
plan :	k?K1[LC
plan and	FNUF>ZN
plan before	MV<D@H_
plan by	ZSZA=@:
plan de	Z:CBYLU
plan for	PPF;WAU
plan is	NCZ?_Y0
plan no	CZSK:IR
plan on	;ZVIAAU
plan renew	P7W<NGW
plan runs	JR]MIK>
plan will	YU4C[I8
plan ¤	_WO:J</
plann	"96+_&~
plann for	;2C>f9_
plant	RUPAUN?
planta	6]GF=@Z
plaque	Z^HM6@:
plas	b=D:<a9
plat	bYD?:JU
plata	PQUV9DH
plate	X^:SF-B
plate :	KaJMCL@
plateau	aa?H>JB
platz	VXa<4?%
platz ⏎	RVSFAE;
play	>nS8P/>
playhouse	EYJ@U_;
plaza	CJPHCcP
plaza de	?OaHaI@
plaza mayor	R>WFB_<
plazo	YIS4WEC
plazo de	bIE:JKL
plc	4dHYLFN
plc ⏎	5dHSSFL
pleas	JVMZB<O
pleas to	JVMZB<O
please	YRI>J=Z
please !	R;P:=Ca
please .	jF@/?4T
please accept	6a@f=D2
please apply	<iIJFG6
please be	;HTIBLc
please bring	^DY@GAS
please by	UDbK;J?
please call	FHCIEId
please check	I:V6VKZ
please clear	D[N:9EY
please collect	J@GHAEd
please disregard	=IM@jK?
please do	98ZHaC]
please don't	GBTSaBH
please hand	bYHCBH?
please ignore	5>GWlL9
please leave	^NFE9IU
please let	eHR/6EX
please make	SMNIXK?
please pay	kY@.G5,
please remit	fMNAEJJ
please return	P>Y5<?Y
please send	cDHRIV:
please settle	rAAG:F:
please sign	9UG>AE_
please take	?^F]@CH
please tell	8PaW@FM
pleasure	5I@>SAh
pleasure to	>RJBAHa
pledg	e9E5_82
plein	X_<GTJ@
plek	TaRA9>0
plenty	T;FJDSa
plinara	fMOD>OD
plinara ⏎	fMOD>OD
pln	a=DBQL;
pln ⏎	a=DBQL;
plot	XNG;T*V
plot b	[f4:M=6
plot ⏎	K=[DXGE
pls	wH5)31F
plumb	XbH?LA6
plumb heat	dSNH>KG
plumber	]7V=@ER
plus	RWZS5M@
plus .	TKND?GZ
plus de	WTMGMV7
plus rien	6Q.8dT[
plus tard	YMXQ1IC
plus tax	aONCCF=
plus taxe	F@cMIKG
plus vat	bDSDGGH
plus ¤	XKQT;U;
plus ⏎	IbBE?WB
plätze	:eXFDD=
pm	D5C,MHu
pm .	N%L/WP_
pm and	?aVKHEE
pm on	SOJA(Me
pm to	a:JDCAR
pm ⏎	F7<JWEa
pneu	GFJ@R^B
po box	CW>HMXV
pocket	^SE?@AR
poder	a@OY;B;
podremo	HJB;:?d
podrá	PQKDaC2
poi	_H[2K2?
poi il	CENE?Dc
poi la	]UNG=I<
poi si	G*eDTIR
poi va	SCaLEL>
point	JLN>L^L
point .	JbS@C@<
poli	VQZ227W
poli ⏎	T^R>:BC
police	JJY;WIL
police ⏎	QNaLAL>
policy	]YVBL8<
policy .	H]KX?AJ
policy expir	QPXLJK@
policy expiry	c9LLGNJ
policy hp	Io1JEKD
policy laps	_>JLYMJ
policy no	RRPOVK8
policy number	Ch07AGX
policy period	IcUEAK4
policy renew	mAQ=KJ(
policy schedule	9qL?7J8
policy which	Ca=XUNG
policy will	WGa6EDB
policy ⏎	fE9SF@.
policyholder	H_8MODK
polisblad	<fFD=DG
polizia	MS?ASAT
polizia locale	MS?ASAT
polizza	WP]7C??
polizza casa	Y6aB@H=
polizza infortuni	BPTGTI@
poll	6FIa<Lb
polo	_CIK2DV
ponant	CYNI8MU
ponant ⏎	CYNI8MU
pont	9NA?aE_
pontile	=ZXFCIA
pool	BMLSaHI
poot	UTVDAH?
pop	_EaU6:K
pop in	T=]ZHKR
pop it	oMB<9;6
popcorn	8ZTB:YD
popular	9D>?KDh
por bizum	b:?X>GC
por carta	SH[H>MM
por correo	@XPLHMS
por el	[KQ2^F0
por escrito	[NV@JE@
por este	L>VKaOD
por favor	d>C:JFH
por la	QOOO/RW
por lo	C:JaKKV
por mese	Y2eJ>JB
por otro	Q4hH<KA
por su	NTB:A[]
por teléfono	ATUVSH=
por transferencia	d8;RMGB
por un	BLlOGG&
por ¤	;VbNAKD
porcelain	E<IKYJ[
porch	cNJ:CAW
porfa	j>E?;JB
porque	SaT97DJ
port	GH54]WT
port ⏎	@CQBJBa
porta	USO=KW7
portail	RSMT?CO
portal	EMXS+<a
portal .	aCYA=KM
portal by	>OSJMNZ
porte	D<OaDDY
porti	PdDJAM>
portion	aCKQMI5
porto	TEA<4<b
portrait	NCF<YPU
portugal	ObKC=E>
pos	R;KTYG=
pose	X:?7CeG
position	?0UG?Fn
possession	@tDC=C-
possibilité	H>fONOL
possible	OMT@6YO
posso	]EVN@NG
possono	TBbLBNB
post	5D?YXWU
post .	="STa:f
post by	JKVa=H;
post it	<=ICZCb
post office	Qa>Z,:S
posta	U3N?VHZ
postage	=?Dd?_5
postal	@?TaCHa
postale	NPNUUK?
postbu	<MQR^XF
posterior	VXaF9MF
postma	NAKJE;c
postma ⏎	VJOL1=[
postmark	n=I=>GB
posto	FUK9bU*
posto barca	O]NE;D4
posto è	GGaGWH?
posé	d;L<>S<
pot	PBN)VLZ
potato	G;FWNYN
potrà	__:KCME
pots	UF<@5Nc
pottery	@cKKW'O
pound	a8;?L_;
pound .	cLKMMP<
pour	Y<VG?aK
pour douze	>XaNJL<
pour le	t3IF3CV
pour les	KDO=:Nb
pour mois	8W^CHLA
pour ne	SaUB7G8
pour régler	gMK@AGI
pour répondre	RPPBWL@
pour six	IFbNLNC
pour toute	:W;C:d5
pour troi	Q>NXYDA
pour un	L"dCZGT
pour une	DJ[G;SU
pour votre	a<hA?G:
pour vous	[JX6KS6
pour ¤	;OVLVV@
pourra	Sf>BAC7
pourrez	Pa;W=[>
poursuit	R@ZLSNH
pouvez	S@N>;1e
pouvez contester	[GDSUJ<
power ⏎	D;?D^TW
pp	M9OAJaO
practical	?NDBGAc
practice	eTI5G;H
practis	?mJI@F6
prairie	PaCWE6:
pratica	SN<[LX@
praxi	H:?<aD]
pre	9KJ9NeI
preaviso :	?PWHZG:
preavviso	KMY??CP
preavviso .	BZME3EN
preavviso di	ZFcJ:M<
precio	NG[D4]H
prefer	b>I<EB]
preferisce	JPVJ<KX
prefiere	DFcX@K@
prega	a;QW?J@
prega di	a;QW?J@
preghiamo	jRMA=I;
preghiamo di	jSFAAI;
pregunta	C8BGYKc
prei	;RQ.6eL
prei .	>Y=EF^S
prei :	<cOEDL=
preisgarantie	E^Y@RC1
preisgarantie bis	OYaHFE6
premie	DaQ8H>M
premie ¤	HaO@AB>
premio	;ZQO3^I
premio annuo	>ZXIFLJ
premio di	iA<GAKC
premis	>aV8JDK
premis :	Q_FD>JJ
premium	RdKBB7B
premium :	VMULVJ0
premium for	DW=X^H6
premium is	f9O>QJ6
premium notice	dAJKENJ
premium of	m12NFBR
premium ¤	ZZTN"B@
première	M[2NXXN
prend	OhH;J<;
prend fin	NnAD4@3
prend pas	YYMIFL@
prendra	Qh:AFG4
prendra fin	TdADGH5
prendre	=SVSCFT
prenotazione	G9><7Fh
prepaid	%l@IW)F
prepar	aNZ85MK
prepayment	b@C@W;L
pres	O;=d;?I
prescrib	>5DA:Cl
prescription	Fc4/F.T
prescription for	@mDHCA1
presence	8:MBDEl
presence of	>?OHGJe
present .	>MEAZJW
present :	>IMD@Hg
present cover	NSHJG[:
presenta	MO:YaL>
presentar	XJ8IPL]
presentare	E<Na@La
presente .	hHDJ<MI
presente ⏎	a@LFUH?
president	FAH:GaU
president day	EHM;8aT
presidente	YQ@<TBM
pressure	?<E;RCi
prestation	FO;bXG2
prestazione	fAFR7E@
prestazioni	_FRT8LE
prestito	I;UD;Ka
presto	HZ>E<WW
presto ⏎	7ZBGDXY
presupuesto	43B82rN
prevail	>bVFFH9
preventivo	7E13-v1
previo	ZE[M@OJ
previou	j5EK:F]
previou balance	bLLBHM7
previou read	jLNJ@N=
prezzo	?N[@KUO
pric	*DR6@fO
pric .	DV9DM8d
pric are	R=aONYA
price	+;I>3~I
price .	9eBA9]-
price :	XC7CFP_
price for	KP9@T_8
price is	E5CYgOJ
price of	A<WL:j+
price until	A:QKW]A
price ¤	MCeK"Bc
price ⏎	2ES<YaO
prij	5LU5@h2
prij .	ALdIEF?
prij blijft	B9ZLDYU
prima	THa>;GT
prima .	g5CPM<S
prima che	]FMGVE7
prima del	E8V>=[Y
prima della	BHdKTLA
prima ¤	;hIF>?E
prima ⏎	P>LJRE[
primaria	E=AGSH_
primary	[4>3Y5a
primary school	L9F>cEV
primary ⏎	T9IESBa
primavera	0NdG:GP
prime	;9TeKOV
prime de	=ACYZFV
primer	L1aSHGW
primera	[/U<6d8
primero	?]T>PR@
primi	<aFJaVF
primo	7]J83Oa
principal	WNV+S;O
principal and	UaQ;?D<
print	9A_LBIg
print .	@F^GHVM
print on	SH@;QCY
print ⏎	Q8YJTLX
printemp	CT[@<@T
prion	mCJF5JA
prion de	oDBE5JB
prior	a4fC8AO
prior to	[5iH=C=
pris	IER]UF;
pritchard	<QVLEG^
private confidential	?]VQDLC
prix	JSZ7C[:
priya	B]^U;DB
priya ⏎	B>aYOGP
prize	N'NlAS3
pro	]RXDID*
probate	VAOa8AD
probe	SDaMJME
problem	:7T?Y]Q
procedimiento	aECMSN?
proces	cBFR9I9
process	AOGR)Za
prochain	;VOMZ3M
prochain contrôle	@fA>AB8
prochain prélèvement	=CQLUMY
prochaine	^VP@>@M
procè	IeL9;<3
procè verbal	Kf8<@?6
product	%UXT^@L
product :	;E]HaX;
proef	@aOJGH;
prof	BO?N5:a
prof .	COAO5:_
professional	^YIC9BM
profile	>K8=_a;
profilo	KU^?AF<
profit	89WY<[]
program	&aGHgEJ
program ⏎	?aDTW?D
programm	>QOGAHY
programme	26P>L6j
project	@aH<C]J
promemoria	Q5VE:Cb
promi	V@KGFH]
promis	aaA;I7>
promise	/dCAXWD
promo	>VOIJ]<
promoción	96RCSc=
promotion	>/>?Co:
promptly	1RH_^I;
pronto	Q.R?ZQL
proof	GQ/FN.e
proof .	TCG?MG]
proof of	2N8UR@c
propane	aCN8MT>
propane ⏎	VFK?TUC
property :	KHOT;Ja
property id	;BJPeKB
property management	Bf=D;W>
property tax	D?Ga[@3
property ¤	CaMMINC
propietario	U6N7T@X
propietario c	ECBHaJX
propietario calle	IFJ?WFZ
propos	MV?A@D^
proprietor	8jQI?E@
proprio	e::FSB>
propriétaire	>I??_Fa
prorogato	@;lNGM:
prorroga	LMfIHJ;
prorroga por	S>_LQN?
prorrogado	M.cKQMW
prorrogado por	K;dMGOG
prosegue	14sFXH3
prosser	S^?ZNI6
prossima	KFaX2BM
prossimo addebito	?FLMaNH
protea	MI><TQZ
protect	GbB3KQE
protect .	_Q7CPC:
protection	0dK@PXC
protection is	@]?A:F^
protection juridique	Q@XIWLD
protection ⏎	<^AA??Z
protokoll	?C:<29l
prova	HZVV:95
provid .	PTSV[>+
provident	>IGZ<[S
provider	8VBVCCa
provision	i-2DU<Y
provisional	a=F@CG]
provvedere	gGAHILH
provvedere entro	aJBIPMI
prueba	DFa?UQ<
prämie	9PYaAJE
préavi	@Ng<C=:
préavi de	L6nKBL?
préférez	DKhK@D:
prélevé	2BP5nDO
prélevé sur	@TI:dKA
prélevée	N8]?aLD
prélevée le	?EUBaMG
prélèvement	N"^7iK<
prélèvement le	U>fIHJD
prélèvement ⏎	6<SFjLD
prénom	BaSKIT;
prépare	JdDNJM=
présent	DCK@9Fh
présentation	HDF><eF
présentation de	L=G>?e;
présente	Y=ECUSG
présenter	AdIE?T8
prévenez	<GJERAc
prévenez nous	AIKG?Ac
prévoyance	TOEY:XI
prévu	?2UdKBO
prévu le	OEEa7HH
prêt	O9;=Q]X
prórroga	EXWHLF7
prórroga automática	B<aNXMJ
próxima	ZUY?DBC
próxima anualidad	?W[OJPL
próximo	O=da4EB
próximo de	dAZD9M@
próximo recibo	;BaNUNI
prüfen	;OO>?Fd
prüfer	>f>>SJ?
prüfung	AaD_9E4
ps	I<X[QCL
pt	TA^L=WH
pta	/:?29Zj
pte	TTPVG>I
pte ltd	OTQUN?L
pty	>FT[HWS
pty ltd	>FT[HWS
pu	CVPSNW;
public	WZ;KKLA
public .	dTFA>B:
public library	IMFTc>:
puebla	B]F@VFK
puede	eR7KA>a
puede pagar	iE@JANI
puerto	T^SE9H>
pues	K@IHaM@
puesto	<bCDAXB
pugh	]RI??[C
puis	gBCW<IP
pulizia	i8QG@G?
pull	TT@RPE:
pump	a?S=:N_
pump ⏎	K8AT:aQ
pune	GPRTS@Q
punti	RO>ZVG9
punto	gQHG?J?
puoi	]2KXRG;
pupil	V4M<7V^
purchas	Ga>,U0R
purchas .	GTK;Q=Y
purchase	;SAS<a_
purchase of	b]K8@C8
purché	Z@YJELG
pure	EI[;QTL
purpose	RYG9@DT
purtroppo	QWJE8LW
pusteblume	LTLA@KW
put	VSHS?JM
put back	9YAOGBW
put it	WCFaP5E
put on	a:?[2=Z
put right	IaIEG=K
put the	*QcR>YI
put you	U@W;9<b
put ¤	ZaD65=B
può essere	I?ND_Z7
può recedere	GaSHLG1
px	<ULV_L:
på	Qa4D_3)
périod	O=dNFNI
périod de	MBaOJOJ
période	E7gcEF=
période du	MEAbFI>
période en	J<fNJOJ
póliza	RlN>?@&
póliza .	bNME:FA
póliza de	FgG;O?7
póliza hogar	_PUC:JA
póliza se	R>UISLF
público	8]LaDM8
q	0T5TYcD
q ⏎	CTEJ8[V
qf	HJRBY>U
qr	n4@>MFJ
qr einzahlungsschein	aKCNJOM
qt	I?KIDNa
qty	G/?Q(Jn
qté	REMJ[G?
qu'il	URLA>GS
qu'on	R;fIGF@
quadrimestre	SMWG5D[
quai	EFKGaT;
quai des	CBBHcU>
quail	VJJCaH;
quale	R@SG?M[
qualify	;VBTSSN
quand	c2H6F?f
quando	N*CQEZb
quando vuoi	R>7E7a]
quanto	DEFDfV8
quaranta	J[=BZLH
quartal	aK;B1FZ
quarter	p"[BPF4
quarter .	M=ba>=7
quarter ⏎	U8Z5YAT
quarterly	DbMLPID
quarterly ⏎	EWZF;W8
quatre	QQaY9W0
quattro	I[NG=FQ
quay	<bODZ>C
quayside	P3JET;b
que	MUOV[>5
que a	Z>GKMMS
que el	JJd<LGI
que figura	a@FH@Oa
que hacer	H,^iC>L
que haya	]=SE?KO
que je	a:RCNJ<
que la	DRa@SEE
que le	D6ZVVZ=
que lo	a7[>3DS
que no	ZLKJaO2
que nous	9BLYTM[
que puede	<FZJ^MP
que se	;^CVZAC
que su	AW9RcGE
que te	GaBK^C8
que termina	:FSK^LE
que usted	F=aYAMU
que viene	ODbKDNC
que vous	FaR?LOG
que ya	R<OI]L@
queda	HJU(m7B
queda en	KQR<7Cb
queda sin	TP5@fK=
quedamo	I5SFOJb
quedan	VKLPWG;
quedará	[ZW66E;
quedó	^C[IDM?
quel	Bk;R@G8
quella	aa>J9I>
quello	KaPS=BH
queremo	7OSIBJa
queri	a8OG_E5
querido	8JHFBHf
quest'anno	HLaJ=M<
questa	MMOVVC6
questa lettera	IS>XYNJ
question	@DXKREa
question ?	AT;R^IG
questionnaire	<8JCHGl
questo	V?aCNIK
queue	ZR>G?VP
qui	6O^WXBF
qui se	ICfOIMB
qui vous	@XBZWLD
quick	BaN6GDR
quien	a,VAOFN
quien no	cBSG;K>
quiere	Lc?=:AS
quiet	KNC=UYO
quill	[L=>]AM
quillfeather	KaTXJJ=
quilt	A;@IXDe
quimper	X:MGCIa
quince	M1Q>YGY
quince días	V4QGZHH
quindi	PPF9b@D
quintanilla	dFOG@CK
quinto	JQMFaI;
quinze	R<TUXI8
quinze jour	R<TUXI8
quiroga	FaMCMDK
quispe	cLPQ0AA
quit	RD2AXBa
quittance	F=H?cJA
quitter	N=^LAIQ
quittung	)4D.|?4
quittung nr	7:J9nCA
quittung ⏎	<JMGbLE
quoi	VPZ<2=T
quot	R<AQ9d<
quota	Z:?Fa3K
quota di	PF<YaLC
quotation	"2A1-|T
quotation for	??KGAaV
quote	A85O1tE
quote for	BBJ<;g=
québec	NbG?JT;
québec ⏎	UbGB5U<
qx	P8CL(9n
r	a?CaXP1
r .	Qa?N3/V
r a	Y:IFDTU
r for	m4ARB<2
r in	YNILXV1
r l	5L][KUN
r on	b@GEUG7
r r	Y7AYD=K
r to	_@Z@>II
r ¤	X;G8CYV
r ⏎	h:<?iO#
ra	GME:dSC
ra ⏎	QKDIbJ7
rabi	?fBB<?K
raccolta	9jJUKA4
raccomandata	Q,rI;J=
raccomandata a	aCVLDNH
raccomandata o	I@cLEMG
race	UJC=a>B
rad	Ea;VSEQ
radio	OHWZ><N
radiology	Q>LS;M_
raffle	C3XN64g
rag	aJI<XDH
rag .	aJI<XDH
rail	3ZHE?Wa
railcard	;oA?77T
rain	>=_R=RU
rais	M6VKI9a
ramonage	WDD@UN;
ramonage ⏎	>YLNaED
rappel	qHDO:AB
rappel ⏎	kEOL4MG
rata	e49RSG>
rata entro	fBDE8H=
rata scadenza	OAG>UWF
rata ¤	bDAFRIF
rata ⏎	OCBU?KZ
rate	Y^Na'GD
rate %	SCY1/:c
rate .	dKP=;BO
rate :	W[KDLH<
rate amount	J;JK2[]
rate bond	>^TPIK=
rate for	_@[RDM;
rate goes	HQXXLN?
rate has	Q]O?VL8
rate notice	^BKXEH9
rate of	Gf>::MH
rate on	EbQGFCC
rate p	9dSX<D:
rate ¤	VRQa1=3
rate ⏎	cOBH:ES
raten	n?A;:TA
raten zu	^FJ@GVG
rather	[9eX"?N
rather not	SVQZ<IA
rather than	[PER8;I
rating	a>TKGFZ
raus	KEHa6_3
ravi	[G?GLAX
rawcliffe	hYNB"JL
rawcliffe ⏎	TbQ9%SU
ray	hR=Y956
ray ⏎	bTHR9E:
raymond	F]O76;Y
rc	NS>BhD6
rd	Z>;/ESc
rd part	aDKIJFJ
rd ⏎	I;H=8Sm
re	DG]TcG<
re :	9HbUh5<
reach its	@a;F?KX
reach the	;G]0U5a
reach us	z-Q(L7F
reach you	+O>q@Z;
reach your	;>IaZX0
read	UO8@GHa
read by	]7@A;Hg
read on	U9ETWCQ
read the	;9WB>Ya
read ⏎	NUCA9G]
reader	'>OOha3
reader ⏎	2LQ;bKF
ready	P1JBUD_
ready .	RAN0H2g
ready for	MM^Z5CJ
ready to	RAE8CZ[
real	DR<6Q>c
real estate	P_KAWM9
really	UJVL?_2
rear	A]?6Z[;
reason	LD6GHSa
rebate	30>sVE"
rec'd	D[A8d9-
recall	b/JK+9]
recargo	bSCALG;
recaudación	eIHIBLE
recedere	DZYHIF0
receipt	"%6A~?R
receipt .	8I>5_>a
receipt and	[@MXEHM
receipt for	25CDi9X
receipt no	,;KUuD%
receipt of	]6DDQFY
receipt ⏎	"CB"~5R
receiv	X%FDv5A
receiv .	R:H_5YU
receiv :	O?JBeH8
receiv after	r?JE;LA
receiv by	U.U0a7N
receiv dec	aDL7U<>
receiv from	&4I/n<U
receiv in	N?KT^B=
receiv jan	B=J>iHG
receiv january	7PDVY<a
receiv november	P[J>>JV
receiv on	5>VOhE;
receiv thank	hHM@@N?
receiv this	aDXG=LW
receiv with	gPE2N:1
receiv your	_6CBKBX
receiv ⏎	T3BY[DJ
receive	;DPaA[Q
receive it	B9[V?E[
receive your	DM];JWV
receive ¤	K;9h8N@
reception	]GZ3;AX
reception .	[<OCIUQ
recevez	AMZU>V=
recevoir	9Y89=eY
recevrez	>;Bh9?T
recharge	Df<95WQ
rechnung	U3P9f>?
rechnung .	OIYEYK<
rechnung nr	a>><SF=
rechnung vom	G5KQaBK
rechnung ⏎	Q>D7_??
rechnungsbetrag	lEH>C?B
rechnungsbetrag ¤	oJLB9?I
rechnungsdatum	TC9=aGD
rechnungsdatum :	WH@GZMH
rechnungsdatum ⏎	DIALcMJ
recht	SL;Z?HX
rechtsschutz	7KcFRM:
rechtzeitig	Yg=:QA;
reciba	BKOWaK=
reciba un	BKOWaK=
recibida	[R;BWMD
recibido	LPLFaD1
recibimo	EID7VE_
recibimo su	8QRAbK;
recibir	W>T@9]J
recibirá	6TJU8Ga
recibo	E<FPn>B
recibo .	EZHI^J>
recibo de	B>J_R@S
recibo domiciliado	>WMC_MF
recibo se	M?NK^LB
recibo ⏎	C=:?iH;
recibí	6OO[[B3
recipient	5cHN=<L
reckon	e<H7RT7
reclamar	aLFHINI
reclamo	WOQV<LA
recommandé	R:XH[H<
recommandée	N;kJOL9
recommend	1m?<X=1
reconduction	32rHWC,
reconduction .	@TDMaK<
reconduction de	R>cMDK?
reconduction tacite	BBeNEKI
reconduire	L;gONOH
reconduit	L3d>8?X
reconduit .	V6]F=CS
reconduit pour	C6qLIL>
reconduit sauf	@;SHIIZ
reconduit tacitement	HG^MVN@
reconduite	CNcNHK?
reconexión	cLLK?MC
record	.j=NHPQ
record .	1JN[aAM
record date	?JOc@LC
record for	A[IS[M>
record of	>FIZHHa
record show	ERL7/Z^
record ⏎	Go9:E?<
recordamo	MYQ<ULG
recordatorio	SVMM>LR
recour	ZICZ>ME
recouvrement	SCDUZH;
recouvrement ⏎	SH>M]MJ
recover	:<DaeC5
recovery	^FV]6B5
recuerde	M>VG[J@
recuerdo	UPMJWM:
recupero	dCHGAIA
recupero crediti	aKQLEOK
recurso	LU9D[FQ
recycl	;JbG<XR
red	CX<WaGD
redeem	/b<.Sh0
redevance	^XSE7I>
reds	9AI?BdU
reduc	b9TFAaC
reducción	lBJF=I?
reed	3DWYbKF
ref	F>IEX@b
ref .	^XKK7HF
ref ⏎	M3HXNBZ
refer	_CK=YG;
reference	DC:EFKo
reference .	WWB;b@-
reference :	76D?2_m
reference to	aQFA?JR
referencia	JX>U9K[
referr to	MbHLIM?
refill	8S>8a8a
reflect	S?E]TD8
refresher	Ta>G?;D
refund	(:A~?BM
refund .	=a:5Z<P
refund for	CHUcDFH
refund of	52EFabL
refund to	>CLh;F>
refund ¤	=<CjJCA
refund ⏎	:BMdMEB
refundable	SANJcR1
refundable .	G<L?gCB
refuse	TY]<Z@,
refuse r	ULNEVM=
refusée	f[:GCG:
reg	SN>PRJG
reg .	POF=GRZ
regalo	.}732L4
regard	SNGM_A?
regard ⏎	:UID_OO
regd	R_NLNM=
regd .	R_NLNM=
regel	YPVM?LC
regional medical	fIMS@N9
regione	@XRaIJ;
register	9^4=H:i
register for	[aJFDA>
register in	:GNGLLg
register of	CJNKJKa
register office	=WRHHIY
register to	CdBJ=VE
register ⏎	@UDSU@V
registrar	FDPCODa
registration	Xm/3JL;
registration :	V9NMILX
registration renewal	dE>EYE9
registration ⏎	=_HGLER
registrato	5i@BRI5
registrato il	9lCE<K=
registry	V*BA^9c
registry ⏎	WJM<YBH
reglamento	aGMNBOJ
rego	aP=@T;6
regola	Kb?BMJ<
regolamento	KaGL>MS
regret	XG=ZRGE
regular	;VJa[I7
rehearsal	F1>56^f
reihe	5WZ>TEB
reihe nr	9URBXKI
reis	9UM@=bN
reiseversicherung	RaLE=D@
reisverzeker	ITZ7B[6
rejeté	hIEJ>MJ
reken	X+>nY0+
reken .	35?lVCO
reken van	Q>fFAIC
rekenen	a5O=BCV
rekenen we	S>UHRKR
relance	aFDITKB
relation	S:WPMTH
releas	563]p76
releas .	??AZfJ3
releas on	D:JZWFL
releas to	NOG_>HA
release	O2FY?_D
relevé	:1BPc5]
relevé de	H;<M->j
relevé du	aJJ@IKD
relief	,VJeIWD
remain	hWH%PB=
remain balance	gDMBAEB
remain in	OcFG:HH
remain unpaid	hAKI<LE
remain ¤	aZ@2?<7
remainder	eRLDCK<
remark	FcKKJFD
remboursement	KP9e-V1
remboursé	1QFh@W5
remboursé .	AYIHC[@
remedio	>NZIWMP
remember	bVR=15G
remember the	_[BF>>8
remercion	aNHBNA9
remercion de	fBLEEA>
remettre	s8?=0CT
remi	?@KYZXG
remi en	I=XDS]G
remind	^TU;;AB
remind you	[XZ>?H6
reminder	cZA;O8=
reminder .	UcSF1EL
reminder :	X>J@AK^
reminder dated	<MODdMI
reminder that	@[GDdE8
reminder ⏎	c_>?5C@
remise	Q>RO@@a
remit	q@K;HFC
remit by	eLOABNK
remitt	A>Gaa?7
remittance	::Jl5VH
remittance advice	1JNo8JE
remov	VNI>bC-
removal	V:H=;];
remove	?lFJEE8
remplacement	UAYI8;_
rendez	ZLH;3=_
rendez vous	ZLH;3=_
rendre	F==SF2h
rendre le	SD@:;:b
rendu	KDHT:<b
renew	:Jc3N4]
renew .	DBT>a@R
renew :	KJXO8IW
renew and	[V=JVE/
renew at	=gTKC@8
renew automatically	4@mDNBM
renew before	@a@MDY=
renew by	fQ>?B;J
renew every	VE;CAGf
renew for	*2pFP:S
renew in	NDS@5Ca
renew is	Ds;K=B3
renew it	HIg;MDG
renew on	N1c27Q_
renew online	5aBAAKX
renew please	a5]MHEA
renew the	<XbK?JC
renew unles	??aK?IN
renew your	1Y<CWAY
renew ⏎	CX:LaD3
renewal	MXh6J31
renewal .	JAnH;F0
renewal :	NmL>FE#
renewal date	,hS@GFP
renewal for	II:GbD:
renewal is	ZWBK4GV
renewal notice	Xb>FPI,
renewal of	R?cG7BQ
renewal on	QWE<[H>
renewal premium	US>CXG=
renewal ⏎	hAYB7?C
renouveler	DWaG?C4
renouvelle	E@VQ;FX
renouvellement	7R_?2>M
renouvelé	VJTZ5<4
renovación	%Rl>3<>
renovación :	8OaH=HB
renovación automática	8DjKBG<
renovación de	<LXHHGN
renovado	a;E98?^
renovado por	<?iHDMF
renovar	TX9BNCZ
renovarlo	IVUC;JR
rent	q6<GG3U
rent .	NSWA9JT
rent :	:^CFWKO
rent account	W6AQFHV
rent demand	g?KFAJA
rent for	c2C4X>H
rent is	xIJ6%DI
rent of	TKA8g=*
rent receipt	>FNAWMW
rent stay	92RCAIm
rent ¤	dX82O;@
rent ⏎	JMP@=Fa
renta	8OW@VIY
rental	WHMOa7:
rental agreement	@GC:YKa
rental of	PaQFFI>
rental ⏎	g<WE7HA
rente	K1=o7P/
renter	:eE@=XF
renueva	5=dBIAO
renueva por	>DkKLL;
renueva solo	5RiH5I6
renvoyez	IbEG:a9
renvoyez nous	GaHK=WB
reopen	2NY>NZ]
reopen on	8TZDSUO
rep	bFKO6AQ
repa	^HR:SR8
repa x	eKODCKN
repaid	P:FGWFY
repair	ARDK6Ke
repair .	8QPDCaM
reparación	Ja8B:CW
repart	6:tHOI0
repart pour	<+vJSJ4
repartira	?EOILGa
repay	a3DG_;G
repayment	rD6/GD?
repayment of	pAF<5D8
repeat	?UDA5P]
replac	nEM881W
replac .	QRSDA@V
replac the	V3EESDb
replace	LSY6/aP
replacement	bPKKA.L
reply	:8TIDhX
reply .	QU;S/Sa
reply by	1.]C?X]
reply to	OFAB^?T
report	@M48C&x
report to	AIK<GKd
report ⏎	:-GA7Fv
reposición	]=QH=HX
reprend	UV@M2<Y
reprend le	USGP9CV
reprendre	__BC=L9
reprennent	Q@U?UGW
representative	>UQLIaE
repri	OaSFEE:
reprise	W5ZAT@R
reprise des	^BRC<FV
republic	GWGH6RV
requerimiento	aKKLGOH
request	?"TGu6Z
request .	9;DSXDY
request for	7A[JS>c
request to	[;U9c=F
request ⏎	PONPZM=
requir	AQVW^R7
requir .	0B?XX_K
requir to	UNJ@ZEI
require	SKcEFK7
rescue	VQU8X;@
rescue ⏎	SQaAWC0
reserv	a/C;4T^
reserva	b<=AJDS
reservation	^6@X3:X
reserve	@9E8Fg[
residence	:NHC<F]
resident	8TBB:;n
resident :	HQ]D[E5
resident of	@9I?BFk
resident park	JkMKEJ:
resident permit	EcLWBI:
resident ⏎	;=CP9Al
resident's	NVFBWG<
residente	>dEE@JD
residenti	<VTH?KW
residential	BR6LL?e
residential lease	:a=MKL_
residue	L=@^QGL
reso	@HUaBMK
resolución	ENL[VM>
resourc	>_BK:HW
respect	RPBZVD5
responda	8P[ZEHA
respondent	I9Ja><]
responsabilité	Q[BC:W;
responsabilité civile	Q[BC:W;
responsibility	P=L;RF^
responsibility .	T8QGAN^
responsibility ¤	NHK@ZKO
responsible	]7WUEIP
respuesta	V@BBEC^
rest	o-DK@7P
rest by	gGJO1H=
resta	Q.oKFTF
restano	b4^E:GA
restaurant	MBRU9SX
restbetrag	c>;2[8<
reste	SP@6a0I
reste dû	E?J8iG=
reste impayée	aLPMBMK
reste ¤	lU:23E<
reste à	V#O,_=S
restent	ZUPH;CM
rester	HaZC9C:
restera	Xa?HUI>
resterà	DG<IYM_
restez	Ci?F9FM
resti	Sa?LJMI
restituito	UP?IGMY
resto	q[82667
restrict	lFIFCL?
restrict street	eKLLJMD
result	@>8M5At
resumen	BaJH=LT
resumen de	E]NH=LU
retail	aM>U9IM
retail park	c;CGJR?
retailer	>6EC?ad
retain	J?CIdKO
retainer	]?^;QF7
retard	aH=SIIE
retenue	YCA[@D>
retest	OPKEH=W
retirement	+LAB2=u
retirer	MCDHGGa
retiro	T>ZY7FM
reto	FPa?[?D
retour	9GE]MOa
retrait	X5]=Q?W
retraite	ADGd:DQ
retta	l6T;;=7
retta gennaio	d>DEBEK
return	II:MX8_
return .	IOALC1b
return by	]Q9JJ?O
return for	=DDL^BW
return it	I:AaRHU
return of	6PNYCI^
return this	V3V4;PZ
return to	9W@WX^;
return with	SHIIaL:
return ¤	qHM76B:
return ⏎	BbCHB9M
revenu	:?RPEBf
revenue	W8CRJXS
revenue custom	RMMD5L_
revenue service	[BKP<LS
revenue ⏎	G[KTXF@
review	DIJPD4g
review .	VYIV<II
review your	DJO[YL:
revisión	]RXA=BJ
revoke	C<DEBHg
revue	OOZGSJ;
reward expir	YCN;RAK
rey	NR?GY>S
reye	aLN;S<L
rezept	7O;9;@d
reçu	:AHMr4F
reçu de	<AJ>iH?
reçu le	QMLG^D9
reçu votre	GY;VZK3
reçue	96XAiG<
rhône	F4TS%fT
rhône énergie	L:IH)h@
ribera	=VTE_ID
rice	@CWUB?X
riceve	KH[AXJ:
riceverà	<UQ[7EV
ricevimento	aH?JRMG
ricevimento della	jI@J>MI
ricevuta	;&=@r:U
ricevuta .	L?J[SKD
ricevuta ⏎	@FC6iC<
ricevuto	=J8YaBS
richiamo	hHDI=NF
richiesta	WLHb-EC
richten	[CWR=IB
ricordiamo	G[GSMV8
ricordiamo che	NZDFQW9
ricorso	gTFH>G>
ride	9WAV5YH
ridge	P4D1]UO
ridotto	K89=7;f
riego	SJ;FEXU
rien	"UBWiFS
rien .	6[EAXTP
rien ne	OY;D^Z5
rien à	"@OTo:Q
riepilogo	C=bKWNG
rifacimento	I?YHZKO
right	XUJPC(R
right .	AFT4^?T
right to	a[D9;CL
rijden	b[BH<J<
rilasciata	3nA@4FI
rilasciato	5fL@;AJ
rilasciato il	=SPIAHX
rimborso	I@Lf6JE
rinaldi	OP<T7DY
ring	H^A8:aS
ring .	5NFcFGT
ring before	Le:8BU6
ring to	;D?AXCc
ring us	]YIA=7M
ring you	XE8:8Za
rinnova	9K]DLAP
rinnova .	>/]L[M;
rinnova da	LLbIII2
rinnova per	@=pMHMA
rinnovata	SOR:1?U
rinnovato per	R8hKCNC
rinnovo	-Vb?6LR
rinnovo automatico	@0jJPG>
rinnovo tacito	CcJJBKE
riparte	F6bIVJC
riscaldamento	iFFJBMB
rise	XRLNLW1
rise to	aCTFCH>
rise ⏎	8aPLYCD
risposta	90Q5CZc
risposta entro	@9G:Ia^
risulta	RG3YaG2
ritardo	]CL_1E?
ritiro	WSE;NWE
riva	Wc?;9C7
rive	<DMAfJP
rive ⏎	<DHAfJR
river	BMP3@?g
riverside	VUA;TCQ
rivista	CLWKVL=
rivière	KXIM>FU
rm	BLF5eGM
rm ⏎	BLF5eGM
rn	Ei?V<?@
rn ⏎	NjBFAC<
road	BV29MIg
road .	T[>GUDF
roadside	8[RYHDD
roadside cover	AEU^<JW
roadside rescue	B_SJMI?
roam	7:ZHiGE
roble	R>H<UDV
roble ⏎	Q>H=UDV
robo	NXWL@NM
rocco	M>BDYIa
rochat	YWQ@<FK
rocío	U?Ja8MZ
rodari	H<GAbKJ
rodrigo	[SUM@NB
rogamo	mPSA,I=
rogamo que	mJFJ8MH
roger	NQBc3B7
rois	F@A?:U_
roll	EApMFJB
roll on	@AeIGHN
roll over	,JiUVP(
roll ⏎	SYKYAO>
roma	3JK7XCh
roman	<<C<[XR
ron	>:WPVUS
rond	19NqK8J
roof	RE>@+aa
roof .	dFT>P9F
roof ¤	|INH"[>
roof ⏎	KWGT9_C
room	LX;>JDW
room ⏎	<L@FgEA
rosalind	6jWVP:8
rosalinda	CbGH>@K
rosario ⏎	PPQSQE=
rose	W>Q8RSQ
rosenmontag	JOUC<EY
rosenmontag .	NQLD>E[
rota	0G99UJj
rotterdam	A?GHHcD
round	V^NTIS.
roussel	SKAS+]3
route	H?OG6_]
route .	J>WZ>Y@
router	IRG<a<J
rover	9HD^Z@L
row	LdMCX4=
row f	bXEAP?8
row k	2Z=Ec@K
row ⏎	S_GT5>I
rowan	Lb=;87S
rowe	>aI@HLU
roy	Q=Z@MWQ
royal	QSU;]@C
rp	@aD<XBB
rp ⏎	CUJ=ZDJ
rr	?=Q<A<g
rs	~15ZBL"
rs .	t=8VEF.
rs ⏎	h;KTAG:
rt	^R:VJB<
rt ⏎	_V@J;IJ
rubén	Dg6AHDY
rue	+RE>LYi
rue des	5SIMGPe
rue du	KSA@TUS
rueda	CaTBYG7
rufen	5]Oa6DI
rufen sie	5]Oa6DI
rufnummer	JW@KaJ<
rugby	GN=HbS?
rule	eVb-:0B
rule .	XUa?ND3
run	L<KW?@a
run out	FMD_-@a
runn	4[;aHMW
runs	HdW4H?G
runs for	MR_JJN;
runs from	ZL=<Z2V
runs out	(~E8AH+
runs through	IYCGaL<
runs to	B?a9UVR
runs until	O;jFQ@M
runs up	SaOODM?
rupe	4QJP]FS
rupe twenty	CXKMaN=
rural	W6RLB<a
rush	QREB@;Z
rut	d?RBHK@
ruth	;VERWMR
räumen	aZLAEH@
règlement	nDI+O;0
règlement :	dKVM:MH
réception	MJX?YHF
réception de	DSI@eJ8
réduction	<HRBU]?
réf	OTH@V@S
réf .	OTH@V@S
référence	MCOH<Lc
régie	QOO7[DG
régie des	MES>aKF
régler	}3=+BL9
régler avant	o<H;H99
régler cette	aLG@?GX
régler par	gJDACHL
régler pour	iFHC<JG
réglez	^=43,b;
réglé	RV<?SN=
réglé par	6X@=iG>
réglée	DMFBgI<
régularisation	aC>STKC
réparation	g[Q73EB
répondre	POM@ZK?
réponse	I0;;Lga
réseau	UMG@OBZ
résident	Jj?H>HK
résiliation	;2b<N7]
résiliation .	;aIFJKT
résiliation avant	EAcMIJG
résilier	94XEKHa
résiliez	=<oI;=6
résilié	o.+T[:)
résilié .	m?8>D==
résultat	9[>a>TF
réunion	<COFQGb
révision	F6TBC=d
río	AQa@4^K
ríos	=QLaBNU
rückgabe	92FKNDe
rückseite	^VDGMJ?
rückstand	r<3:8G?
s a	hGGA>HR
s d	^ML>VD.
s n	OTKUTJ<
s p	S0GQTSK
s r	=VTUGXN
s v	?YAHAI[
s ¤	VLHWZ'>
s ⏎	X<OIQQL
s'achève	BaXF>J9
s'achève le	BaXF>J9
s'arrête	7iKB9D3
s'arrête le	?ZUF?G<
s'il	bAOECIG
s'élève	[=HO[G4
s'élève à	[=HO[G4
sa ⏎	YSVOJG0
sabato	LEa6LZG
sabato febbraio	CMX>O[H
sabato gennaio	N9=BXVW
sacco	f9LP7=9
sad	M7X<ZDL
safe	9SJXh;8
safe .	B0JSiED
safety	9q>4+HG
safety record	;{BB>E'
sagen	PLY@?BN
sagt	G6c@^D1
sahyadri	<UIYOAP
sai	T<RB]I:
said	vH+?S#.
said .	V@GSWB4
said no	dTJG@L@
said you'd	OcACO?<
sail	F[U5A[K
saint	TC>6TK]
saint aubin	cDEEFJT
sainte	@QC:a@]
saisie	U<DDZFH
saisir	aGRMDNI
saison	QYSF,:Q
saison ⏎	bQHICKA
sala	LOJ8O8]
salaire	=GIj;JB
salaire brut	AKNbDMH
salari	;=F^AGT
salario	=BJh<EB
salario base	CEKaDID
salarié	AaKYGG@
salary	;:;l<9Z
salary on	Q=IbNH5
salary ⏎	>CLWCI]
saldare	kDC7G>=
saldare entro	jGFC9FB
saldata	6ZKDeKG
saldo	D(/@X'k
saldo :	DDJ8fJ8
saldo a	IYPY9LB
saldo ¤	Q=J6_CF
sale	86M[@{7
sale .	THRW??@
sale el	MAZa?G<
sale of	N>Dd9CO
sale tax	@BJMa=T
sale ⏎	P4C8BeK
salida	Q:AaRAF
salina	A_K?;IT
salle	65[JI^Z
salle de	<J[KBb6
salle des	E?_GEIU
salon	XFAR9QR
salt	1UPG1Nh
salt path	9EMJ@Jh
salt road	CNK<BWa
salud	7=KaU@a
salud las	CLBHFJa
salud ⏎	:DVL]LX
saludo	JQSXVB:
saludo .	@LD]]J>
saludo cordial	>BYMQNW
saludo ⏎	WU_@HI,
salut	YGR8^9B
saluti	a=RCYDD
saluto	5RWY9GO
saluto ⏎	>PUJBMW
salvatore	EW@WYKC
salvo	9"UEVRc
salvo aviso	C8PMIL]
salvo disdetta	O3JK@J_
salvo que	L:[HLIP
salón	M;>VGa3
sam	L<EH:=g
same	LL_@K9X
same .	<LDUKIa
same account	Y7Dc4IS
same as	:Zi?SB-
same day	_c?;S@2
same term	BCQKINb
samedi	I4L9TQ^
samedi janvier	H9GCZVT
samen	i/74W8B
samen ¤	]6;8Z=>
samira	L[LJ=EP
sample	Q<ID?aN
samstag	I?E9TaT
samstag .	:D^HFRV
samt	SBZWEI@
san	_08KH2b
san isidro	A@CZ?EZ
san rocco	M>BDYIa
sander	L:@SF=c
sandoval	Y<CaRF;
sandra	a9a9L?8
sanitaria	NLEO6C_
sankt	XW3O*=Q
sanne	N[LBH;Q
sanne ⏎	SZNTBK;
sans	VLL4MQQ
sans autre	fCGKDM?
sans engagement	:;NQL]U
sans frai	@0V6GWY
sans nouvell	:JjLCG9
sans objet	7AJJjMC
santa	M@CNW7S
santé	=P>SXWO
sanz	>PBXMLT
sanzione	l7E?7FQ
saoirse	WJ>9YTC
saranno	KK7FOJa
sarl	FBM]VH@
sarl ⏎	>JP]QMH
sarà	NK>dI?S
sat	CAQGFGe
sat feb	N8Oa79[
sat jan	N3@U+Jd
sat january	:BUW9VR
sat th	BScLFF?
satisfi	ROLB_F:
saturday	C2SKLaU
saturday .	K>NG>[V
saturday december	e5BK<7O
saturday february	28Y?BUe
saturday january	??LPPSX
saturday march	QJ^CAa2
satz	@g:EODE
satzung	UZCEOH?
sauer	O<C]H:<
sauer ⏎	O=EZK<>
sauf	P%^L3KU
sauf congé	D;eHJJ:
sauf erreur	nB=K=IB
sauf résiliation	;<EJ@Ff
sauf si	BBcZDK>
sauna	WaLLB@N
save	7?D,G{6
save %	?;FEAk9
save a	LAGCOe<
save ¤	I@KAMa@
saved	.SFYSTJ
saver	%gQP-6a
saver ⏎	@V[SFKI
saving	HG@X@_P
saving account	?BLUYLP
saving bank	Ya<O:AK
saving ⏎	5a:M;L[
saw	<UWB[IG
say	>SbTCLC
say so	8aU[9>O
say that	;FBSfBF
say yes	E?HJId<
says	^;DUF&a
sc	INK<A9h
sc ⏎	MVRD6Ea
scade	SVK5VE8
scade il	DUN<]LC
scadenza	QiQ1D75
scadenza .	9UcCVE=
scadenza :	_Z70:73
scadenza del	>>cL[MF
scadenza importo	YDGT5YJ
scadenza ⏎	RHN3Y:<
scaduta	VR7GaKD
scaduta il	RC>IaMF
scaduto	dCGMBMH
scaffold	.:I<=Zi
scala	@SBB8Eg
scala b	S<BIDKb
scan	DC9Q(Vf
scan is	CJNJANa
scelto il	V^FL<IG
schade	9TGN]AI
schade dass	JO:U]G8
schaden	=:JeSHP
schaden nr	A;Ef:IQ
schalter	U:D>aCT
schedul	9:FCo.Y
schedul for	H>INV;a
schedule	QcKR%/I
schedule of	TPNYA@:
schedule ⏎	SlGL%@<
schein	[a=C9E@
scheme	MEVV;UO
scheme .	Dab@;F8
scheme ⏎	J9SbM;I
schicken	@J^7DHa
schicken wir	95a<=Jd
schließt	A]@EA^@
schlus	4fK@7=Y
schlüssel	2kS6TA,
schnee	AHREQEa
school	P5>BMIi
school :	;@]GXGT
school fees	_IK@QG;
school office	f>I6Y@G
school ⏎	Y<H5T(a
schreiben	_=Y?[B9
schreiben vom	R<LHaM=
schreiben wurde	T<TJTLV
schreibt	ZTUFBL@
schreinerei	WEK6WAU
schriftelijk	J4gUIK9
schriftlich	I,gL6@U
schrijven	1GNAuAA
schule	WX9D>MU
schulgeld	iH?ABF=
schuljahr	VQWBQF7
schutz	H^OBVB5
schuur	;XLJAJW
schwarz	@[KHHIP
schäden	M[@Y<E>
schön	NO@RX>M
schön dass	Y?TDPHF
schüler	cCMMHNA
schülerin	aFRHCHC
schülerin :	aFRHCHC
sci	ZIGA<AY
science	[AF=9=_
scolaire	[YC6P=K
scolaire ⏎	YaF9LBF
scolarité	^@DJPMP
sconto	MG@>dPF
scor	NZG8CDV
scorso	LIcNDNC
scout	dFQ=S;?
scout ⏎	eEHHFCA
scratch	aJ5WV7/
screen	FT8UTGP
scritta	^SMM:MC
scritto	U;IFcH:
scrive	IOYGTI9
scrivo	Va@JPLK
scuola	PJHFP6Y
scuola dell'infanzia	R==TDCa
se	GMXPM@M
se acaba	Q]NGEF=
se aprobó	XE@I[K9
se carga	>B_J[M@
se cargará	NEU?[E9
se entenderá	=IgJEOE
se entiende	Z<]LCK?
se entrega	=SKaJMC
se extingue	Wg5LAM@
se ha	b=.USA]
se il	_FNTJI6
se invece	A6iKEKC
se la	Ya4a/=I
se le	Y7;;[DV
se lo	3WEE^X[
se no	a=^K9J<
se non	CRbI)SB
se prorroga	LMfIHJ;
se puede	UaCEBK;
se queda	PXV8JDQ
se renouvelle	HGPR<GY
se renueva	6?bBJAP
se te	W_@>?C?
se terminant	>@GNhI:
se termine	;Vd>RE,
sea	:BP;YaR
sea view	>DFEROZ
seal	:>LFa>a
search	A2B;5_h
season	6Qm)Wa;
season .	aFY<[L2
season on	<PND[=S
season park	=NZHZC:
season ticket	:YbB^/)
season ⏎	JSGCJ8]
seat	WCS7PZE
seat and	ZRYCO?>
seat for	Z6Y<J>Y
seat ⏎	5SQCHTX
sech	URa;:DB
sech monate	LcKICM=
sech wochen	GIgAGGE
second	t"LZ-QI
second half	o9ATKC'
second payment	oJM9=J<
second year	;KaTGEO
seconda	]+9>VUX
seconda rata	^67AWFV
secondary	Y4F>H;X
secondo	RR^KCL7
secret	?VB=BbL
secretario	FELAbJ=
secretary	XPL1<;]
secretaría	OJG@TDX
secrétariat	T@TR>GS
secteur	;eGC;FK
section	aN?9[0F
section ⏎	cA><S2O
security	2^LSQUE
security deposit	<ZGTd?-
sede	M:PNNF_
see	GS7LfO@
see it	RGDnC:7
see the	QC8OS]K
see us	KTMCW?N
see you	CYF>hL7
see your	QdH;NEC
seed	(E^hARN
seen	CB<G>Tj
seen :	g@JD?IR
segreteria	^PaC>C/
segreteria .	f?=LMMF
seguimo	9SbKELJ
seguir	M^D;a<&
seguito	EFZV?LT
segunda	LZT?FN<
segundo	l97I=RQ
seguridad	@5>dNX=
seguridad social	<@Kf@DF
seguro	ZK](HV:
seguro de	SV[E1B:
seguro del	aTIN<OF
seguro la	[N6EXJ;
seguro se	[>GGZF=
seguro ⏎	M]WF9HF
según	L7WZUI9
sehr	E]?YPCK
sehr geehrte	8PJXXLL
sehr geehrter	XV>OI:L
sei	X;XXF9M
sei denn	aIWMHM>
sei mesi	_4I[IJ?
seid	Z?WAPGA
sein	v.V:G94
sein .	k6cD%<>
seine	EbPKHM=
seiner	@RYWGNI
seis	:Y]>LOD
seis mese	;U_@KQ?
seit	NIHL;Ac
seit .	MSDQ:9Z
seit dem	8BJXSVT
seizoen	ZGZGGG@
sekretariat	I9^ZCLI
selbst	TZA7>TW
selbst .	IYE;6YS
selbstbeteiligung	I@Sb=K@
selbstverständlich	=X]GZJ7
select	C:?;9o4
select for	?DK@?f?
self	T6ABWGa
self storage	a7B=_AE
sell	4XBA8_U
sell the	;aG=PHR
sell you	9UE[>?T
seller	*VAgD1a
selon	>HQ]PLF
semain	HQaMLK<
semain .	RD=FRVW
semaine	FBYJ@B]
semana	BZZEC:O
semana .	OU@DRJX
semester	ZG;H2?Y
semestre	X-c8ZC&
semestre ⏎	fHEFBME
sempre	GMXOZB0
send a	?cAOPRH
send an	C=SJ[LS
send back	KA>_WHO
send by	IJQR8YN
send in	<5Y=e?S
send the	AVFNHaA
send this	YGKO9KU
send us	_(SBB>c
send you	<>Rc1WY
sender	JNJ38aT
sender .	a>L8BXO
senior	I_6C=UR
sent	Y7SMV4P
sent :	FGdGCHN
sent back	[[O@AG:
sent by	EDLkEK?
sent it	IXHQ]D5
sent to	@9RQV<a
senza	U]F@HIH
sep	OfB8@6E
sepa	=:P9rE;
sepa lastschrift	6JMKkMN
sepa lastschriftmandat	eNML<NM
sepa mandat	aCA:[H;
separate	SFaXBJB
sept	?R=JY<]
september	TLVM-2a
september .	<UZ^=5Q
september and	V<bA@LW
september to	N=HEWTX
september ¤	^4EZ&=H
september ⏎	=aG%N>]
septembre	YVD:U?H
septiembre	Q6aD?JZ
ser	;OKVTBZ
sera	K3N]CTa
sera coupée	OFFF@F^
sera pas	9M-FW;a
sera prélevé	=PP9gK>
sera reconduit	>&mG=J[
sera remi	@IQII]Y
sera renouvelé	:8mGCKB
sera résilié	r<6;H?8
serai	OL>DRC[
serait	^@FK@HZ
serena	PTNCWG?
serial	KkI@23D
serial ⏎	GYKF?>X
serie	AhBC;D:
seront	M@IXAVV
seront plus	JbALQK>
serrure	LVIGZJ<
serv	@P]92Ga
serv .	F:H@DBk
serve	NZO@;TM
serve più	DaTG9H9
server	F<VLXH[
servic	/gMEHD[
servic on	?gFP8KA
servic ⏎	8a;YDRP
service	JjCC?AY
service .	S2U8AaZ
service :	DOS7PS^
service addres	fOOK;OB
service charg	aLOKDOE
service charge	j3>2GAT
service client	OCXG7Gc
service des	@]IaJG4
service description	aJMWDO=
service due	3pA=5FA
service is	BT[MXL9
service on	V>GS7=a
service will	ICHHgJ8
service ¤	HVMXWL@
service ⏎	FT9RJEW
servicekosten	iFNC:KH
servicio	=XOUP>V
servicio de	6_QSRFO
servizi	KXL=aF7
servizio	JVHB^=J
servono	NTMJXJ8
será el	<NNVII]
serán	hIDF=MH
ses	S.O@JUa
session	iWEC3+L
session ⏎	aCJJADM
set	S3F<IWa
set for	W4^@KQO
set up	iB,,QPS
sets	I3Dl0QC
settembre .	GH_C8J]
settembre e	Q@QW7L]
settimana	L,a<MAV
settimane	BDkZH=F
settimane .	6TZ_:HQ
setting	Z6^KNH;
settl	M:8LuF%
settl .	EEPBgJ<
settl by	o9?5KC4
settl the	;HHWcI>
settle	~,8<3C:
settle by	dBGBRF8
settle it	p:BK:K=
settle up	p8F@>=;
settlement	[<Ca>O3
settlement administrator	QKMX=G@
settlement ⏎	:RL_MJJ
setzen	qAA;:HB
setzen ihnen	fE?MFNI
setzt	D@hLIN>
setzt sich	D@hLIN>
seul	YaF?GSF
seul .	Yf8KELD
seule	SRNJ@XM
seven	ONCO>XS
seven year	L^Q>=X7
severn	G9D?^Ea
sevilla	c>RGELC
sewer	gHKE@G@
sewerage	jDMEIK>
sex :	EFNLHLa
sezione	U@WXBNC
señor	WM^?HJ3
señor nuestro	USWJ>OG
señora	J?]WaS4
señora ⏎	;CYY?KX
sg	@JL@XBa
sgd	Y6ENZ:B
shall	XfT[53,
shall be	EKRiA>?
shall not	Qa:LDJU
shall pay	aRP;FHF
shanti	Y;AFTJY
shar	@A8q"QD
share	_)Mm82"
share is	OCEZSC>
share of	VCI[CD.
share ¤	mEI?6G:
sharp	Z<DEBKX
shaw	HTIX6AZ
shaz	XDRW;9P
she is	<dB?:DQ
she'll	LJ?3e9I
she's	]X[8M?6
shed	+dUNS9K
shed ⏎	I[R;<CP
sheet	J8<8=)z
sheet ⏎	;>G@9In
sheila	SNGJ;Ja
shelf	@THRb?4
sheriff	PJM^EJ?
shift	Lc<>6TI
shipp	VPGS2TA
shire	bADY@R9
shire of	i:GV=C9
shirt	Y=FLZ@-
shoe	K1V]LOR
shop	PlFI?P:
shop .	PfA76a0
shop ⏎	4WCYUCN
shopp	?UBPcI4
shopper	LQFW;QQ
short	J>IZ?7d
short .	aLT<?BP
short sleev	;;KIEAj
shortfall	c=H;?GQ
shot	AgI>F<H
should	@H:n@=X
should a	LYJ>_DB
should arrive	@IMbCJP
should be	64GgM0^
should have	dHAF2:S
should the	@Q[_HJ=
should we	8X@ND=a
should you	UQWP>Y3
shout	=SQ>L:a
shout if	<ZUJOIR
show	>T:NA]U
show it	:dZDXG4
show on	S/Ir.:-
show that	RJMF[>O
show the	BCJHVIc
show this	<<S@Ff<
show up	7IXdRA9
show you	J6C4VYV
show your	?TI;SQS
shown	X=C6aKQ
showroom	AaIEJ[@
shut	XAVLI1W
shut for	^MOXCG?
shut on	N=WDFG_
si	ONcJHDF
si el	^QMV<I:
si intende	FKcLFME
si la	XRUH9MM
si le	<_ULEY=
si ninguna	F>eMMOI
si no	^;h<&FH
si nous	P<bF<KB
si paga	e6G;FFX
si prega	a>UWBK@
si può	YQXFBK9
si quiere	QaEEEJ;
si rinnova	<AaDMCR
si se	ZaDEAM>
si su	J=?F^L[
si te	BSCC[Z=
si votre	@^TXFL=
si vous	@Al>MOD
si ya	eMVH7J>
si è	V=6URIa
siamo	FBSM-[Z
sich	MBX9CCa
sich bitte	WL?HEKU
sich der	N9kICE0
sich die	Z=UGCMR
sich ihre	QFcL@M<
sich jeweil	]?VKOL>
sich nicht	7i9A5E^
sich um	D*hI@KM
sich verlängert	WH:IFL^
sich wenn	B;JNJK^
sicher	U7EADHc
sicurezza	:TXMaLF
side	AK?G4Jn
sido	NU/VQ];
sie	QHWO>MP
sie am	dN<ES@B
sie an	V_KS;F7
sie auf	[;PLSNF
sie bei	Oa3IGHP
sie bis	9?fV"VH
sie bitte	E_OO3AU
sie brauchen	3LXJaFE
sie das	LV]GWG3
sie den	jKH?%=Z
sie die	[7a3=Z?
sie erhalten	36@p.[4
sie es	WdNH=K5
sie für	PSS?<HV
sie ihre	<IF=C^X
sie im	9aLZDY8
sie in	aIDOAIA
sie ist	RK<PME^
sie mir	bMJ6EIN
sie mit	HOUAB]7
sie müssen	6ED]]HW
sie nicht	.:iQaBU
sie noch	@OBZ7VU
sie rechtzeitig	Ug<H?J:
sie sich	FaH2KBT
sie sie	MVYA;LX
sie sind	E8Q:TEa
sie so	;B[aEIF
sie spätesten	ha>3CKD
sie uns	NLSI?NW
sie weiter	ZaIK<J:
sie ¤	m=AD;>>
siempre .	H@JVVJX
sierra	B7ca:GQ
siete	9=cM[LE
siete días	@GdONOM
siew	?T]U=EM
sig	QCIFaQ>
sig .	a;MOYL.
sig ra	HLK<WSP
sign	/TSIFPc
sign .	BUcQM=G
sign and	PLBBEAe
sign by	&N=T7Ye
sign for	Q>C_;<Y
sign on	Z1VPQQE
sign the	Ha?J6B[
sign up	<IP>Ho+
signature .	[8H<LEe
signature :	42P^EUa
signor ⏎	;a>WYN?
signora	h/ROPC6
signora bernasconi	U:KK]MA
signora ⏎	S4eHOMA
signore	8E:BfJX
signore ⏎	<L<FhND
signé	TKQ?LOS
signé le	^N7FQAS
sigu	4Yd<==2
sigue	:A[MbLJ
siguient	^MIISL;
siguiente	D,kNVA<
siguiente .	MAfHCF:
siguiente :	T>SNDNW
silver	:K:XBRa
silver ⏎	ASI>A]K
sim	9cL6Y[#
sim only	@WHLaEA
simon	Ij58@3[
simon rawcliffe	E]J<:Ga
simple	O7a@6XZ
simply	8Ga:OC[
simply carri	C7iNBNW
sin	ZYB7LPO
sin costo	8JYHRLY
sin efecto	PQ<=aLA
since	TZJ97<a
since .	WQTE;LO
since january	A9EARFi
since march	@[UMKKM
since november	SW@><@V
since september	G;GJJMf
since the	Z[PK>GE
since you	P[PHWN'
since ⏎	M9MD@Al
sincerely ⏎	EBaISEU
sind	SAXK@A_
sind .	_0D;8>c
sind bis	aDK<DHV
sind januari	>9UKIIa
sind noch	hS8C2HY
sind wir	[;YE=IT
sind ¤	YI>ZBGE
sing	MNTE:SW
singapore	6;CJ<Sm
singapore ⏎	6;FOEDg
singer	eAAD?;S
singh	;TMB@Fe
single	HX11f=N
single person	ECLFcIA
siniestro	;aMV9FO
sinistre	=PZNVNC
sinistro	8<PTdIC
sink	cHM=MIE
sink fund	hDK@EJ@
sinon	aRP0._,
sinon on	M=dLGKG
sint	>[?Ca<L
sint godelieve	XKGX?NI
siobhan	NHSa1DX
sir	TeKED^'
sir ⏎	AZVVRH>
sister	FE;ZaAQ
sit	ZUP@UH-
site	CTVD.WU
siti	@VJZBLP
sitt	dRR2AU/
situation	_X8KPJ6
six	LEkZ'SE
six .	_7Ja=S;
six mois	G4uJCH6
six month	0W]b:LO
six semain	QQaIEK9
sixty	J/c@[IT
sixty days	X3dGFLN
size	C[MX8QI
sk	[BL<JDa
ski	ZSI33UO
skiing	MQHHF@a
skip	d/a1MS0
skip the	JE_@aB<
skoda	@lGJ?H8
skonto	xDF::5C
skylark	[ZJE:FU
sl	?PJCTC[
slat	LNICFaB
sleep	GAT/IdM
sleev	;;KIEAj
sleutel	?aS@:DL
sligo	URH>RYB
slip below	G[WH<GJ
slip by	*<X>B=q
slipp	fOB96RE
slipper	6N@ACYa
slot	BQa32La
slot .	M@HBCVa
sluiten	MMR>O>U
slx	JhCIEF=
slx b	JhCIEF=
small	QE?dDSB
smart	Z4N<QGa
smedt	WTTG@IH
smile	b9G;.?d
sms	D8OJYTa
sms .	K2P>UVZ
smt	@5DNRDj
smt .	I7DPTEc
sn	KNHJ>La
snap	aJKASQ3
sneek	XLIO:VN
snow	E>[ISOW
so	_R?[Q4F
so .	XK>Q29a
so by	6NUbD?P
so can	l@G>=A;
so do	PVG@ZT>
so don't	f?S@;GQ
so far	j5G@=BR
so i	WPAZ3Y/
so i'm	FGFZ[H@
so if	U[VCXA1
so in	H<aJ[L>
so it	VZ<WG@?
so it's	UODUVD6
so jan	Y@E>VE@
so lange	Tb@DBH?
so no	/(cYF?f
so please	^VA2[<2
so that	]DaL"6Z
so that's	pP?48B8
so the	@W<WX=O
so there	5ORYDAa
so there's	8,V4_7g
so this	XVFNW;3
so we	PM6R.Q_
so we're	DSBIcC8
so we've	RJLN<_7
so you	Ba]+]2G
so you'll	XaCH;H;
so you're	6<RaNIK
so your	IV?KB8b
so ¤	_<JR3@Y
so ⏎	cIHR8CF
sobre	g<S::GR
soccorso	CaTGCK;
soci	T=^MINA
socia	?ZHDQJX
socia :	?Q[GWM?
social	:>>u&BY
social security	=>IU>>e
social ⏎	2H?r7?:
sociale	X/HPaD9
society	>dFG[:D
society ⏎	;XONZ>N
socio	JKaQO:B
socio :	aa?E5GL
socio ⏎	<dHIZJ?
société	USOH?SP
sock	91a5T>i
soep	N=O@3@e
sofa	S-<?DWc
sofern	M1vC>JG
sofern er	KEoNKN2
sofort	RMPY?LH
soft	NSO?ZHA
software	^9aE@FN
soggiorno	>TCCOZR
sohn	NaUOO;/
sohn ⏎	EEVVWH@
soin	J9F]IPJ
soit	dKLG?9L
soit ¤	bAHVAD?
sol	RSAQ=a7
sola	TKZ4B?P
sola .	<G^F;FX
solange	RVGDP^5
solar	3H=N[a5
solar ⏎	6SAIeP9
sold	%;ApO]R
sold .	*ZDe9DR
sold the	6NSaUP<
sold to	V:VCZBS
solde	L?9PU1Y
solde de	RUGZ:DC
solde ¤	P=B-]5Y
soldé	;XD>WEW
solicite	C[ZH?JB
solicitor	_LAAX9?
solicitor ⏎	W@GOQES
solicitud	9]HZ:JP
solidarity	84DVY:_
solito	G9aY=HT
soll	HSTG@KV
sollecito	m=P<D@?
sollte	e?PR6F8
solo	7^V8UDL
solo .	ZW[H/I1
solène	D?L9V>b
some	@NUEKC]
somebody	8S]IRES
somebody else	UTL?9?X
someone	FZH4C7]
someone else	?h<?UB>
someth	(dTTBGS
somit	?h;YDC8
somm	V/WSU<P
somma	b<>a,C2
somme	d/B9]87
somme de	KA@?dE?
somme sous	cNJKCMN
sommer	DP>@=7e
sommersemester	]EGX9H>
sommersemester ⏎	gHH?>JB
son	hJBO8;@
son terme	>a^IDI:
son ¤	oPB86@8
sonntag	91YAAdQ
sonntag .	A>JDH^R
sono	gWF/PO"
sons	bWA@FJI
sons ⏎	jPLD<CF
sonst	EPcF&W?
sont	IS_<TU9
sont pas	X^IJIE9
soon	HN[8aM:
soon .	EVYDa=/
soon as	RGWE;YO
soon ⏎	IDTD_E;
sooner	XSM3?YE
sooner .	PLBKGaA
sorgen	U9I>WFX
sorgen sie	XCB@GJa
sorry	1EDn[8Q
sorry !	2ROUiS-
sorry .	RWKTP:G
sorry about	ADJaMCQ
sorry for	39BPKBi
sorry to	;aD^S;E
sorry we	g=L;:CV
sort	u;HN@?:
sort code	mFF=8BC
sort it	o8LCFD5
sortie	CT9Rc;M
sosa	<aWHHJF
sospendere	YWPM@MG
sospesa	TE@GKM]
sosta	JMB@N]M
sostituito	<FeKRMI
sostituzione	TIKA;QZ
sotto	Q6=YQAV
souhaitez	=JaLGV4
souhaitez pas	C8rNIB7
soup	7:C=R=g
source	ABMa@LY
sous	YVHPCZ7
sous jour	V?WOMKH
souscrit	X[CE3DT
souscrit le	CYCI@FV
southern	AQ:Z@YJ
soy	]VGRL50
sozialversicherung	T:Ea;E@
sozialversicherung ⏎	?=IbFGD
spa	CaW20QJ
spa ⏎	LYP=<TN
space	G]OBXG+
sparbank	LL;516h
spare	.8URaKa
sparkle	AEJ<cR?
speak	XaAC>Y3
speak to	^UDF@V8
special	N-6GNjK
special assessment	iAJ2>BU
special levy	WCJ?_F7
specialist	>;HUAGc
spectacl	.q2=8:L
speed	W>TEVSA
spend	"[6N"nQ
spend it	0aEa<:S
spend ¤	10C38x;
spent	Dv?M66)
sperren	nJAG8HH
sperren wir	iLDH>IJ
sperrung	F?HHTKa
spesa	L<EUMH_
spese	v7D6=RE
spese .	eFDKCNC
spese di	e6B9PV7
spett	QJOC8VZ
spett le	QJOC8VZ
spielzeit	F9aLEOW
splatnosti	^8<3Y=/
splatnosti :	K@D@bF:
split	_4N_4D1
split it	d?SIEME
sponsor	]FJ=c?*
sport	Hd=7N^;
sporten	MT?J]K;
sportliche grüße	I^@JSMD
spot	Y^H=HFG
spread	n,=/RZ'
spread it	m=C=CH;
spread the	FEJD_[8
spring .	E]ZE8W5
spring term	_.BKO2M
spring ⏎	V>AM8QY
spät	TGH^?HA
später	;acC=F0
spätesten	]K]W-@8
spätesten .	LMN[=DS
spätesten am	^E[Y+A*
spätesten ⏎	^IXI=MH
sq	UU=GAIY
sq ft	Zc?KDB6
squad	^=GF[B5
squar	M@I:eH:
square	KDK1oJ,
sr	VA8dD;M
sr .	U?:eC;N
sra	@>FK^aK
sra .	=?HL_aK
sri	THE>UOS
srl	URHVFE>
ssa	[VH88>W
ssa ilaria	[[JJ@FG
ssn	?BJb>FL
st	S;CIWB_
st .	PGFTU5L
st february	>=[XZ8U
st half	]HKDUH?
st january	YMSI>FP
st march	=[XH>W@
st of	]VAA>EH
st part	bCKIHEJ
st payment	VLMLVG9
st wilfrid's	GGJIGHa
st ⏎	O@T:PUX
sta	aRSC4D9
staan	[.a>S>I
staan .	W7YGMJS
staat	^8S_?=E
staat .	cC>APMR
staat er	EESZ@JT
staat het	dJES<LD
staat klaar	B;TDAHa
staat nog	gYM?5>-
staat op	22a[SXC
stad	J_R:8AP
stadt	T[B<T1F
stadtbücherei	CN08=>e
stadtwerke	Y-H:b?M
staff	+[?a@)d
staff train	P?UPBH[
staff ⏎	9WHb7CH
stage	dEB4SEH
stagione	@4gIUKC
stair	+D=L*;w
stairlift	Ca?BAa3
stall	F5M-P]^
stamp duty	S?U<6X_
stand	GZM9f.F
stand .	;;SJIGf
stand :	aPIWDN@
stand at	?MGXaGH
stand order	J:F9cAQ
standard	0pOKM9?
standard rate	<iJIB?=
standard time	@^LJTME
star	TFU?Y[6
start	==F=Tac
start .	UJaD5DR
start :	,BJRT5d
start again	P=I8I?c
start date	AGGEbKJ
start jan	:_DERM?
start january	XUHN79W
start march	BZ=:eO0
start of	a^NE<??
start on	V,GFG%q
start ⏎	8bLHHBP
stat	?LTOD_N
stat of	McNONM>
stata	[?9ZRBK
state	GSHR=>Z
state pension	:>FYBH_
state ⏎	HaJKJJH
statement	B*IP>1}
statement .	gBVFEM>
statement as	6DMMSLa
statement date	d5ER7FX
statement for	JREN8Aa
statement is	MJNf9NG
statement no	;HWRMJ[
statement of	TMJ@<=a
statement period	P@K:7Ie
statement will	=:MGTAc
statement ⏎	J.AR"8|
station	/e00NFa
stationnement	;_D7R0X
stationnement ⏎	8[C@O7X
stato	BaB<LB_
statt	6,WMHeU
statt .	<4UUKWT
statu	2:9Qf_V
statu :	1N;XYa=
statu ⏎	QDL7XG?
stay	?aM<T>X
stay .	;lHK>G2
stay as	1/MXA?l
stay at	7/NT8Hn
stay in	8V[IIWI
stay on	<YA9iG@
stay open	FG^J<IQ
stay the	>5XIUFe
stay where	N4:DVCc
stay with	?cP>+<Z
stazione	KAGBS^:
std	G4>]U<R
std .	M:>^5=U
steady	MYGQ=ES
steed	TUZKCK9
steel	E>KbXB9
steg	>S[JXN?
steht	S8aZ,RA
steigt	6Dc;R<X
stellen	TU>?PCV
stellen sie	EhCJGK9
stellen u	dF?MGOI
stellplatz	>XoB=G'
stempel	5_<@QCS
step	[.CECOa
stern	jIM8BDC
stesse	D@jOLO?
stesse condizioni	FCgOMO@
stesso	QMVIRJ@
steuer	C8ALS@^
steueramt	Z:=PV>6
steueramt ⏎	aAE9QD=
steuern	=BP[XJF
steuernummer	cFGKKHD
steuernummer ⏎	aFGLMHE
sticht	9HPVbDJ
stick	W<C84WY
sticker	RnJ9GA&
stijgt	>FfNKOK
still	aWG-BHP
still be	FE?EaBL
still got	M_AF<;S
still have	]VS?VD3
still in	ZaP?7<C
still need	=VV@8Ba
still open	pO?@7B1
still owe	NXFZEI?
still owing	gTLC7HA
still to	UCI;R[6
still unpaid	o>GH:D>
still want	6[8MAE_
stillschweigend	T?aKGO>
stilzwijgend	P:jI7H;
stilzwijgend verlengd	ZIYM>L@
stitch	a9E7RDS
stock	DHCFEmD
stock last	EGMKNaD
stone	S]J@TC7
stop	QYa"WV0
stop .	5NU?U_F
stop at	_T=BM<D
stop it	T3jI>H=
stop on	Mn>*?Q;
stop the	I5cK[FM
stop to	ONLJ=]?
stop work	aa/C??D
stop your	I6]Be:6
stopp	PWE:X9G
stopp the	S:CFQCZ
stoppen	YBYBF@Q
stoppen .	Q=DIHKb
stopt	HiB8RO4
stopt uw	][CB;HD
stopzetten	X:bKIKB
stor ⏎	TaJFNS=
storage	eWK(SK4
storage unit	VVW=QG2
storage ⏎	TF@@a@E
storm	PKT^:LJ
storniert	9FEFpJ6
storno	7MQIhNG
stornorechnung	,JIEkKX
stort	bA?X:G>
storten	q;>;BA9
storten tegen	gFHC>JF
story	PAE^=CQ
straat	KI8<<Ya
strada	E@JF?Ge
straight	@H4XdW>
strait	I_E>7G[
strak	L<aI=XR
strand	9GWP4Qb
strata	X>V8XB5
strata plan	SDD>aD:
straße	T=MO<G^
street	;@;6;dq
street .	@4@>UTh
street ⏎	>W<C^EL
streichen	OQD?T[?
strictly	FAK=UX]
strike	FGF^O<V
string	VWSS9<E
strip	64C<;eZ
strom	O]C4M=L
strom ⏎	iB@E6IQ
stroom	H8FXNA[
struck	c:FC=GU
struggl	c@IEFS?
stub	BCLS9D_
student :	N?]GZIH
student award	W@LN[KD
studenti	HcADDBA
studenti ⏎	HcADDBA
studi	_PJF=BO
studiedag	QC?B:Hd
studio	bTD=LID
studio dentistico	[PXH@G?
studio legale	h6BB<EW
study	8^E?:CY
stufa	]@OY>HD
stuff	@SXW>ES
stunden	J>8@aEX
sturen	Zb>JENC
stuurt	<NZMaJB
style	NQGFYQ?
su	a@MWEJL
su abono	NdI<VD,
su banco	g@JR>JD
su carta	<EaLVKK
su contrato	XER5?;X
su cuenta	C<5adB0
su cuota	A:YB[BS
su pago	W=:?YKS
su póliza	KA]CXI?
su recibo	R[D?PLF
su seguro	f/[?6?5
su servicio	:aDSPLQ
su tarjeta	J]A;R?Q
su voluntad	F>aOYOK
su ⏎	5HKa@GK
sua	9D<fa6[
sua richiesta	OJCd6G:
sub	A[LX9ET
subaru	KbFG>HX
sube	J<iMHM?
subito	Z@JGXIC
subject	H=cK]Q>
subject :	J@eKaM2
subject to	S8LT:]X
submitt	SFAF/Ba
subs	s7=0R+C
subscriber	X[X;R;7
subscription	Z2f#Z7K
subscription .	<LD;iDF
subscription will	a?OHXH=
subscription ⏎	VLXG8GO
subsidy	;DJDlF7
succeed	8]L>cH?
successful	A<JSh;C
successive	B9mOIO?
successive period	FAeOLOD
successive term	IAbOLOG
successivo	]=VFRK@
such	LHJA@Jc
sud	MDa[>IN
sue	VAGRTP8
sufficient	V?N;^D?
sufficient balance	T@I;aD@
suffit	2Pe[UF0
suit	W7N7M.h
suite	NI]P]A,
suite .	FBdNFTE
suite à	U4K[TF4
suivant	QLaU5V2
suivant :	;UVWBZ;
suivante	A;mKXI8
sul	KESaL6@
sul conto	H:QdL><
sul suo	6BD_aH@
sulla	A"jT[SH
sulla carta	<0m[@H;
sum	VISXUH,
sum assur	8VDVPGS
sum insur	=aYFIK;
sum of	Z3H6YZF
sum ¤	TAIK_=8
suma	Q<J9]CA
suministro	fC@EIGM
summary	'MR'2=y
summary ⏎	7a=85Bf
summe	O5;Jf00
summe eur	3?DDq:=
summe ¤	MEH3^AB
summe ⏎	[ADZ+EA
summer	ONQ:NSM
summer .	ORC9[KI
summer term	J,aUN>J
summit	3IH:hVS
summon	R5C6ISa
summon to	W@HD9XS
summon ⏎	;>JEKCi
sums	G?DXWBT
sun	,%ARG[m
sun jan	J:DY2Nb
sunday	])V=X]@
sunday february	P=XCBaR
sunday january	M+QR8Z[
sunita	IYE?PEY
sunny	ZDKHKR;
sunny tour	eMO<BL8
sunrise	F@SDFGe
suo	ATUaSG-
suo abbonamento	5bMENH2
suo carico	aCG?PIE
suo conto	*:LadEN
superior	9DI?QaV
superior court	@DMFYIV
supervisor	?aKPFIX
supper	G>AN6U_
supplement	VRLGPW>
suppli	P]GC8WL
supplier	I8XX^>;
supply	]HI9MIP
supply ⏎	cIA97SE
support	(TapFV%
support ⏎	T@TW@CP
sur	IAF[Pb9
sur la	=[]=GT>
sur le	[3AQMMW
sur les	W?HH;aI
sur présentation	HFI=>e:
sur votre	8TKaU9D
sur ⏎	bG[9C=9
suraksha	SPMKXO@
surcharge	bAJ8a>1
surcharge ¤	NOLF^F>
sure	cLN9Q@7
surgeon	]BN<SID
surgery	CU<G),m
surgery :	>PHIF?a
surgery ⏎	[OD=<>[
surrender	9VOEaJ9
survey	=&:+6bl
surveyor	F?YDEYU
sus	CSMMaT7
suscripción	[UT>8A,
suscripción se	Y9XFDI8
suspend	^4M:Gb:
suspend .	]<VD?^9
suspendu	N9<GN[]
suspensión	dEIEDJT
suspensión del	cFJH@LU
suya	J;MMXN^
sv	AAM]WK=
swap	:K^3[IT
swap it	8aSDFES
sweep	Ad<3RZ:
sweet	JVHbCH9
sweet marisol's	OaJ[H;@
swept	SdN4T;8
swim	:aQ<_8>
swimm	i49>>1a
swimmer	]XAG@AO
switch	"Wa;FaH
switch off	8cU9BRB
switch to	7.R2PjP
sycamore	<Q_@ZDP
sydney	]G<:ASU
syndic	QC?U?F_
syndicat	N@ZB;Ha
syndicat des	I@[C;Ha
system	Y?K1_=K
sábado	B(dKD<a
sábado de	55eQ;?^
sé	WR]@5H3
séanc	eDBGEHP
séance	bAFC2I^
sécurité	?bM9]>7
séjour	PcCPG?B
séjour du	[IKX6MD
séjour ⏎	M_GVJE:
série	?fQE?DD
sérénité	@[[FFG>
sì	ORUEKV6
sí	?E]CXTJ
söhne	7^ESOHN
süd	Ja:IYF>
t	7FCLSSa
t .	9O.TiGN
t a	7M_HWIN
t e	S@IHPMY
t l	DMWY=MX
t m	5FOK3a^
t ⏎	6D>T:5l
ta	HW@)p&0
ta carte	TSLKZ@:
tab	^6L8UDX
tabl	P=ACUWV
table	iAF<)_H
table .	AWIVGZ7
tablet	;aPALBU
tacitamente	HPaL>M@
tacite	CGhM<IC
tacitement	MJ^LRM;
tacitement pour	P7gNJOF
tacito	4gPF;F=
tacito rinnovo	8]VIBHB
taco	A>ZB@]M
tag	=aQ@CUH
tag frau	OMQE]@D
tag herr	NMB]3FX
tag ⏎	8^?:SY@
tage	U-^W@OK
tage netto	hIIL>MK
tage vorher	;>]GHZP
tagen	_L@Q?KS
tagen .	;aZLJL@
tagen ab	gH@EFKA
tagen mit	aJQKHMF
tagen zu	BXNL<N]
tagliando	TUA?8DS
tags	CXHCaD;
taille	d@XD<DU
take about	BYMG@TS
take it	TBR(QL^
take notice	aQI@?EN
take off	XESJ?WN
take place	L5MND[a
take this	EMGDaY7
take up	TTZY?E3
take us	cNLDGC?
take you	aC[M/>V
take your	PNOPC7Y
take ¤	ENX3[5O
taken	3I<:o<^
taken .	6UUCaGL
taken by	0];Hd=S
taken from	D,NQE>k
taken off	K;GQbBF
taken on	PYM0M3X
taken out	>aC:gJ3
taking	NdD6I8P
tale	RV@LEKV
tale termine	[aBMIN@
talk	Ek</-ES
talk to	NjI?CD4
taller	aWP:36U
taller de	D>]KEDZ
talon	YLJ[;LE
tamarack	PLJMaA9
también	MFA^K]<
tan	OKI>ATa
tandartspraktijk	NCNAaD>
tandartspraktijk de	NEGBaDB
tank	U<?+UZW
tanneur	EVM=OTN
tanneur ⏎	C;QDZEa
tante	:J:D9?j
tanto	GUUFWM=
tanvi	TW0^Q:;
tap	QR78QTP
taquilla	HUUH5G[
tard	YK[S.HA
tard .	g@T@MG9
tard le	MUUS-IL
tardar	k1VM9>H
tardar el	k8XQ;@3
tarde	^RTH(PK
tarde .	bAP8<=Y
tarde el	3MdF:YI
tardi	T9XULI;
targa	Ua7:JAG
tari	a?IOIJ?
tarief	@]KUOBH
tarief .	=VVIVIE
tarif	=aH8UEY
tarif de	ACMF?Cb
tarifa	:UO=_ER
tariff	OeR>?4G
tariff ⏎	La]L;C8
tarjeta	4iR?W6@
tarjeta .	I=GWSBY
tarjeta :	8RaKYKB
tarjeta de	Fj?CIF/
tarjeta el	J<W?^G@
tarjeta en	aE@IUMG
tarjeta ⏎	;aWEFHA
tarn	SN@X<UI
tarrant	ALLT>aJ
tasa	_P]?2D=
tassa	b?WD6IB
tauschen	;CWXGNZ
taux	AURL5@]
tax	T?8RH=d
tax %	WVGIRI>
tax .	^RTW(>A
tax and	A=KTAId
tax bill	QIL8HK]
tax code	<>Ha:F_
tax collector	eLMEBJA
tax deduct	>7IH5Gn
tax for	K_?DXH=
tax invoice	[;G1X;M
tax office	4c;X9CU
tax on	UfJ@0>?
tax return	P:I>LDc
tax to	TBNQ>LV
tax withheld	:GJH<Hh
tax year	T3LD@@d
tax ¤	LAHJ65g
tax ⏎	q0BEI=K
taxable	DFLS8Ja
taxable income	SJMX?MO
taxe	d3O=ZI4
taxe d'habitation	gJLC:KG
taxe ¤	IL?E_IJ
taxe ⏎	ZGR>SIF
taxpayer	eLGDW@7
taxpayer :	nCKN3LE
tb	VRi8H6(
tb ⏎	YV]H5EA
tds	:XJa?JH
te	]BTM[B5
te betalen	f+?"^9C
te doen	1.DPiC[
te geven	S?cJCMD
te la	N;SUc</
te laat	f?R?>LB
te lo	X[B].AF
te ontvangen	5>Ak0Z?
te rekenen	a=?B<FV
te storten	pAC=4D?
te vas	>a@FXHE
te veel	7W;VaH?
te voldoen	b=@0QT8
te zeggen	=KaATH6
te zijn	ACaJCN[
tea	]YH0%ES
tea .	dQK=CB@
tea and	:?GEDZb
tea room	>eRI>G?
teacher	=1Qd<XY
team	?S[OLPH
team vom	RUSIPL9
tear	)CC>q[>
tear up	/:LApF<
teatro	@ZQKIMM
technician	U9aBWHD
tecnico	;/aB=M_
ted	a;=<^?G
tegen	hDN-B8Q
tegen .	iFH<9HD
tegen het	?W_NBOI
tegen ⏎	D<>@ZBe
teil	aQaH=M=
teilbetrag	V;@Y8DN
teilen	GCHa.=Z
teilen sie	9H=XAGc
tejado	_;;>A?Z
tel	9GO:H@k
tel .	=MN:E?f
telecom	HGI=cJB
telefonata	4_VB<HO
telefonisch	[SJ?6G^
telephone	;BLa:aN
television	[<DRLb:
telken	_-NS[J5
telken met	V:cKCM>
tell	0DiNL3]
tell me	Y1^O7=T
tell the	/O^Ya=,
tell us	4OdNR:O
telt	F;hK<MM
teléfono	KWVQMH7
temp	AV3ScEK
tempo	S&.Xa<e
tempo fino	^47@Q@]
tempo indeterminato	O?:FWIa
temporada	3XgC7G=
temporary	UX<=BCN
ten	aVEE_>6
ten instalment	Y4ECcD:
ten laatste	bFPKC=C
ten laste	cBH><LD
ten minut	JPQ?GVW
ten work	HR@aBCK
ten year	4d5=e5E
tenancy	%]IGl<E
tenancy agreement	;SG@CK^
tenancy at	VSVJZG7
tenancy ends	?U:E]HQ
tenancy is	7dGK[K1
tenant	NWELH:T
tenant .	AO@BCJc
tenant :	3d><NFT
tenant ⏎	vVD4)=B
tenant's	OaI>WK:
tendrá	UdCE:K<
tendría	eGEJ=JI
tendría que	bIGK@JK
tenemo	>fDG@HH
tener	G?aKSMR
tenga	UGTOUI4
tengo	d_4<:H7
tenir	<FSJ]HW
tennant	RNVELX;
tennant ⏎	RNVELX;
tenni	^FG<IY0
tenni club	^2;>Ma5
tenth	a;O>@YE
tenzij	P3Q@JEa
tenzij u	PAIB8Ea
ter	L7AAeGL
tercero	IUEFN]4
teresa	SL7]YA.
term	_b[1F7>
term .	<RYPM:N
term :	M[L._9=
term and	ESaJ?KH
term are	lFLCABA
term date	B8[CQF_
term due	c<?.ND7
term iii	aAKKSJ?
term is	NnGFDC1
term january	MABZ@CR
term month	K[YBLF4
term on	5Vc<;@L
term term	aONICLG
term to	?YSEDJN
term ¤	v=M?/B=
term ⏎	AXN3Y9T
terme	6g_<GB.
terme de	?VUNMNK
terme le	B]VMGK@
termijn	W*oMBCI
termijnbedrag	M<NWVHB
termijnen	@EBdTHE
termin	U<C(7/n
termina	2_XJU66
termina con	JKSa@LD
termina el	4[W>[C&
termina il	@_J@KGN
terminada	7?QZ_J;
terminada en	7?QZ_J;
terminado	ad:?<B;
terminal	L4QB[H]
terminant	6@FZeH:
terminant par	7AAUgI@
terminat	VeT?DE*
terminat with	GM^NLL@
terminate	JbZ?2CB
termination	X[X<JA9
termine	Vaa3A=6
termine :	RVRNMO=
termine le	;Vd>RE,
termine per	a5fI7J?
termine ⏎	EcKC6GI
terminé	@QGYYMH
termoidraulica	;ZUDSFG
terpstra	R[[H;C8
terpstra ⏎	SaUH;D:
terrace	Na>D2[J
terrace ⏎	_aGD?G6
terrier	J^LH:KU
terug	2GDw?JD
terug .	DQLaJW&
terug te	>JOe@MH
teruggaaf	3CFn?FA
terza	aXKF<J@
tess	6HUG><a
tessera	KmE2G?=
tessera ⏎	K_CBSJ@
tesserino	8j?A?F>
test	Df3:#K[
test :	FcILJKA
test due	9ZAC>AP
test from	JbJMMH;
test is	??DDCBl
test on	=;IaCCa
test ⏎	N9LEBAd
tevoren	9RcECFI
texa	IbP><?H
text	)LMANda
text .	NZGQ?CS
textform	[?OLUN?
textil	;_<XNBM
th .	C3I)e3a
th and	2Q3XHKb
th day	-[AB?Da
th dec	hDIGA@>
th december	GD_7VQR
th feb	MQbD:ER
th february	CPZ[MW3
th january	W9YPBLO
th march	CgbL@8,
th of	LTS4Z;H
th so	c6A^3>8
than	hGiO(J4
than .	WHIYJH@
than april	R>aaDI?
than days	Y=dF;KK
than december	b>FH>@[
than february	X[CN4OF
than january	X;TW6Y2
than march	Wn,EBI=
than that	XWQDMG8
than the	T[SLJJ>
than three	D=_ZRLH
than you	i2J5Z@F
than your	[XZK7FA
thandeka	GeNHPK<
thandi	n<3.6BW
thank	J8BCu8F
thank !	XEM@XA>
thank .	daFJ>D-
thank for	0OZK]HO
thank from	2DGAoG6
thank to	>9ZA3:k
thank you	R-<EiBN
thank ¤	fGHF=@E
that	VmJAQ=>
that .	Ji@RY,"
that are	NhLLFK4
that come	Ok>P5?9
that date	kXM7-?H
that day	JnKI-/H
that has	EQRHHa=
that i	2N]C[HO
that is	bULI64H
that it	[a,6.:]
that it's	?KWDaY1
that make	VHH?>YQ
that morn	aT?L=BQ
that one	YJX>LV9
that our	OaPCBBD
that take	U3ZBZ=U
that the	RHKKa5M
that time	D][849S
that unles	bZDDBH6
that was	,0YGfaV
that we	RSMWNO:
that would	ZXS@SE1
that you	P8kMa@9
that you're	,9qCZEI
that your	PiIGED>
that ¤	j:FT6B7
that ⏎	GJIQC?^
that's	ZGEOhA/
that's a	T?D[N=<
that's all	=2?Dj@I
that's the	SYUQ<FA
that's when	IKPF@=a
that's ¤	Z7Eb4K/
the	OS;MSOX
the above	OZA=SEL
the account	i(BWY49
the addres	H[PHEZ;
the agm	aS>NMC>
the agreement	>Wn9EG:
the amount	(IS]r]=
the annual	XMU=MGN
the aquarium	RII<CIX
the arrear	?VP[WK;
the assessment	KGIOaG8
the association	Q;ZJYI=
the autumn	EaPW;DO
the baby	9aJX>UE
the back	]:;+?Sc
the balance	q]B<@=+
the bank	U8HXaM;
the bar	_QL7F4M
the bell	F?CX[EO
the best	MP@Q?Pa
the bike	I?HYDJ[
the bill	M:KSaA3
the bin	A??WZH]
the bins	F>CE[H]
the blue	T=TU8@Z
the board	C6HQVO]
the boiler	FEOA<Dh
the bond	ATENR_:
the book	l=PAQ.=
the bottom	8]ZJ_J:
the box	?KaR/5Z
the branch	NVZ8<XC
the budget	MHI9gK<
the cake	QDV<;CY
the cancellation	]A@JVH?
the car	:a?HZTE
the card	Ba]e>;6
the case	IWD:AMY
the cash	WSGRLQ;
the certificate	>ORCS[L
the charge	m=B<M?;
the christma	E/[^L:N
the claim	T5DU8A_
the claimant	a?KPO?F
the clas	DaFGFBT
the clerk	k7Q>BFI
the close	TX[@DID
the club	dCT;:OE
the clubhouse	SRQU<FK
the co	L=GLaO;
the code	MLDU9YO
the coming	U:bIBHJ
the committee	H9N:DBj
the company	9ZKT2;a
the concert	78WT[@Q
the content	gTR?5D;
the contract	S6c@^D>
the copper	BfG8];,
the corn	G8DW<[V
the cost	Y6AXYQ;
the cottage	cIIU>?:
the council	2UXO9D]
the council's	[]HCGE:
the counter	YETTD;P
the country	Ja>A<a3
the county	NSG1c=H
the course	Y>==48a
the court	X5DO^<>
the cover	f=W@SD-
the credit	?_QKa9)
the crown	J<KJbKD
the current	A_iW:F)
the cut	E>G]6Ha
the date	GR<9dZE
the day	ONR<S2[
the debt	n<GA??;
the deposit	aG?TZK"
the desk	@oQAX@/
the difference	O<EXUE<
the director	9GHiDDK
the district	EELGJLa
the doctor	=QJAXH_
the door	X6>.EZ^
the draw	RKDd9N4
the driver	=<Kk7EI
the due	JEP?dJ;
the enclos	?ZFXMSG
the estate	Y?I]7BC
the even	a=G<=BW
the extra	7ZAUEAW
the factory	9aD?R>R
the family	@DFPaWJ
the february	X@LEWAJ
the fee	o"]=O@E
the file	dTIAEH>
the final	.NF]WZ>
the fire	7NKU:Ea
the first	k?MaHH4
the fixed	G_=IE@W
the flat	?]5P0B^
the follow	9LC;AVh
the form	H=QEVXV
the free	/[:7WZ:
the friday	jMQ4:C3
the fridge	Q@IR;FX
the front	Q[TYFB.
the full	aSO[;38
the gate	PkMA0R8
the green	RZM?ZG9
the half	NSX[:@F
the hall	f7D8:<Y
the harbour	5^YH;Z7
the hear	b?H5GZD
the heat	4ORU@ZR
the hire	SaNGFA?
the home	ARBIaZ6
the hospital	PVFQP@=
the hour	:_EY>@G
the house	IUH?VZ>
the hut	]AOX6?M
the instalment	;6H5tD6
the insurer	@cYZ2C2
the invoice	N=H7]&P
the issue	8HT>bCM
the january	=JMeFLC
the key	DUI@YJY
the keys	MpAIJH4
the kitchen	C3T;XBb
the landlord	Jaa;/>G
the last	[_EFd2"
the late	V7EaKM;
the latest	o*OX,1@
the law	a^HG/CA
the lease	<Yf?8CB
the letter	;CZJeM=
the library	V7D>:TX
the licence	PT]HWC.
the lift	2?W94^a
the lighthouse	;K[IOEW
the line	Lj6B<C0
the link	;dEC<f=
the list	^I@5SSF
the loan	@aRCRB>
the lobby	?K[FFWT
the lock	FaE;W7M
the lot	G4[7aa0
the lower	VLSH?WF
the magistrat	hHLHCI;
the mail	M;FbSB1
the main	?U[E>BT
the management	JFM@aIU
the matter	m8F=NAB
the meet	PC=B;Fe
the minimum	a<MFLKV
the money	eZMZ@O"
the month	lB2VNP/
the monthly	;[aGNJ9
the morn	e2CWJO=
the mud	a;I=Y@Q
the museum	FCAATEd
the name	Qk,P[@/
the new	=GRSFAd
the next	>H^VPHJ
the night	YUP5E3R
the notice	OKK>aFF
the number	deO?;I"
the office	JHeUK,H
the old	:LH]>9c
the ombudsman	X;WWUM=
the one	ULJBU/W
the online	VVE>ADX
the open	bIYFA?G
the order	C>GGSEb
the original	@XDRRIQ
the other	nOMTC+1
the owner	TXK6P?N
the pack	LMC?dH9
the paper	eF9/YV:
the pass	FdaF6C3
the payment	C>LcD@U
the penalty	eCG?RDJ
the period	PP>:WJU
the phone	cVCV*2I
the place	ZKWWDJ<
the plan	.ePXF<M
the plot	GR@C]BN
the policy	e7VDYD9
the pool	[OH?U@K
the porch	ATE>QEV
the position	GDMDLKa
the post	/;?aaNP
the premium	[C6S@Ja
the presence	>?OHGJe
the price	94]AJh@
the property	8Ua=TJR
the public	T]AAQP8
the rate	PHaLJU;
the receipt	:URIQJT
the record	>MIF[HS
the reference	MZC>QBS
the register	@ZGC[ER
the registrar	G?KKHLf
the remain	lIY5>91
the reminder	7BQBhHR
the renewal	><tBU9%
the rent	Q7a[0D[
the respondent	J@K]C?Q
the rest	fFH=HFL
the right	[5L[7HY
the road	][:@;CL
the roof	>@INP;g
the room	]XC@A@G
the said	^IO<?Ka
the salt	5GII5Si
the same	OOM?PAY
the scaffold	;GQADO^
the scheme	SN^N/DI
the school	e=H7[6F
the season	[@W<LJS
the second	e,SY>?D
the secretary	0bMCBGX
the sender	cBM:>?]
the service	XaPJEK:
the shed	I[WAWC5
the shop	cX>8?;J
the sign	<<YRKDX
the site	LbFDHJB
the slip	R]N6K<O
the small	_LKLTW7
the spot	RaCDV=9
the spring	P]];RM'
the st	eL<N-7N
the stair	1H@85>s
the standard	<cTJAH=
the statement	R@JIaI>
the sum	[7JCPTN
the summer	Bad@E:C
the surgery	@hHHA<@
the system	];YADGP
the table	[>RWGDH
the tax	Rh;);6M
the tea	VYKF<<S
the team	@RZKXX9
the tenancy	5S_IUGG
the tenant	;[a8@GR
the term	1_aD<HI
the test	hIGA:@N
the th	VKI?V?S
the then	Q@aOLOI
the third	P5E]P?N
the three	W_A5a52
the ticket	@X@VW@Q
the till	C9I?@]^
the time	]X;95@S
the tin	O]MD;CK
the tour	e<JYE@8
the town	PGHG>P^
the treasurer	W>BCbE.
the truste	N@Je;@@
the two	IK>[ZBH
the unit	EM_P6LS
the usual	RJ^X<:H
the van	V2F:[RS
the very	a?EB@DY
the wait	YVU8O2H
the wall	XIL>BXK
the way	M7^VICS
the week	a@SK?UA
the whole	SK_W^7"
the windscreen	@cLG@EC
the winter	7KLD?S_
the work	S5D7:Sl
the wrong	6BXaLGX
the yard	c;K?>=^
the year	b5TKFCS
the yearly	POTH>HV
the yellow	OWMA>Ha
the ¤	b+;Wh51
the ⏎	N2?W,aF
theatre	5a[AZ[-
theft	:PAT<Cb
their	M@Y];&^
theke	gZ7@U?.
them	KaON@EJ
them by	<XJb<EJ
them for	QRUZ<R;
them on	cMZ427M
them to	JGFZA;a
then	WkW5B8@
then .	WTOQ::N
then and	X[9=6NT
then be	:KPPXKV
then current	Q@aOLOI
then if	Ye4F>F>
then it	A=i^FG7
then monthly	VFPC3B]
then on	^T^?HL0
then or	bVKFG>?
then roll	Z?DI[ME
then the	<Vc>;BQ
then you	;_T>XGI
then ¤	FS<>X_8
theory	U>UKWCX
there	'LBiS]K
there .	?UQSVPG
there are	KT6APaE
there by	>SGfBDH
there is	7@IlHGX
there will	:aF:>Da
there'll	)Q7RXOV
there'll be	)Q7RXOV
there's	HRFCV<Y
there's a	Yf9>I>F
there's no	JaZa8HB
there's noth	'"G0_0w
there's ¤	K_</TDK
thereafter	aRSBJU0
therefore	eUCNL83
these	H^EG5/f
they	4aaHF:P
they are	R?JJN8a
they were	a<JE2?^
they'll	H]8PS1H
they're	aP,2C[@
thibodeau	?P>GRK_
thierry	NPK?TEW
thing	LEaUT2O
thing .	1>QXPFa
think	:V9P7eT
think of	<P>FFf=
third	WGPa8@M
third instalment	eAKFEHH
thirty	QQUH7QR
thirty days	[NPC:HT
this	BQH7YcM
this .	:[WRNFH
this agreement	?b?C4@X
this amount	e;KS6HK
this because	H<aK?SU
this bill	KHL6bH7
this by	h:E?W66
this card	8j>8&RL
this certificate	;<HEWFh
this contract	GNmDGJ=
this email	W<_JRLB
this employment	IDNGJMa
this for	V7D=[Ba
this form	?WDDBDa
this from	EKWMaJ=
this has	a[GL:IC
this is	JDC@MNg
this isn't	HDI5<]]
this lease	@dFOJNC
this letter	Q@AHPN_
this message	M_HGID@
this month	^EVVBF1
this month's	[DH5TFJ
this notice	VJ79N?^
this one	dCaSV="
this page	N[BB8QS
this period	9QK^AJS
this plan	S^=G=IO
this policy	@dPM@L@
this price	96;DAp4
this receipt	<9G>bZF
this slip	A9V<_SS
this statement	DGW^?NR
this sum	l;KK<H7
this term	SMF[aC3
this text	@YFKD^;
this th	4KEFEGl
this time	GTWJH4T
this to	F9RY=B]
this up	V?JAOXA
this visa	JaEJ@FD
this week	D>8:KdS
this will	?LLOYJP
this year	X?MYa,6
this year's	l7OGM>H
this ⏎	=>UEBIe
thistle	:GVURYS
thoma	BU<;aGP
thornbury	R=?QF7b
those	mIES0-H
those who	Z4PZP<E
though	]i7C>;1
thousand	.FGXaZG
three	g[PE*^-
three days	aHKY<G;
three installment	VJNHYM@
three month	C6p7U_5
three week	adS?645
three year	7qCPJ8;
threlkeld	FRIC^U;
through	7jECLa@
through .	4QXPZNL
through :	T[EE@X9
through february	1iF9JY@
through january	PXX@?WA
through march	>f?J?>N
through the	eJcJ7S1
through to	?gU@FA5
through your	=L.V[UG
through ⏎	AUH:<Sa
throw	59B6B^h
thru	GXN*1iG
thru .	C9RCPPb
thru ⏎	;[[F?EP
thu	H>O=FZc
thu ⏎	G>TBICb
thui	*.AOJ=n
thur	<8IMRHc
thur jan	?4D<HJl
thursday	b%WT=EY
thursday .	^]IF<P5
thursday february	g4N;89W
thursday january	A-W[J:^
thursday march	X9;SaT9
ticino	ISSFVM?
tick	e9RAUBG
ticket	=^D>aID
ticket .	CI<9X?c
ticket are	YJS?:WP
ticket office	KVGHaJ>
ticket will	[MGYRF7
ticket ¤	V7>M7]I
ticket ⏎	L8VJPG]
tidewater	L^C9GNS
tidwell	cR@]69*
tidwell fence	[LH^?H2
tidwell ⏎	RUIXF@C
tidy	U7@BWFZ
tie	U:RV7=Z
tiempo	T=G9QaK
tien	IhFJEL<
tien que	1aMQKAO
tienda	ZX<@PY6
tienda de	aZ@LCOK
tiendra	K?KFGU]
tiene	YM6ZO=W
tiene que	K)7aSB^
tienen	B4NGUIe
tient	O<<aWA>
tier	6IPLj?K
tier payant	/?A;pHU
tierarztpraxi	eSG;HG=
tietjen	>OOY:VS
tietjen ⏎	CSSZ=Y8
tight	]J[LHJ>
tigli	L@H[TD>
tijd	2^2GQ7a
tijd .	<[IEVGM
tijd een	FfAJIL9
tijden	ZBUF@JT
til	4ULBR@a
tile	WU?1-UW
tiling	SEV>5[Q
till	@R>CQh?
till .	3AOQ.aY
till february	3V>@=fD
till march	NZFDXT4
till the	ZR=U6R?
tilleul	KI<:+Qi
tilleul ⏎	YR9>/8a
time	NODHL:b
time !	ZGH[8DM
time .	EAR@MNc
time :	O3H>;Fl
time ;	K:aLYMF
time ?	PY[FCE7
time before	:TCDXB^
time for	W=OZ8@P
time in	XR:FeE3
time it	6V=K]N[
time of	[?HJJRK
time on	Re9@Y>-
time so	Z[QIDK:
time to	Rd=V8@>
time you	ZaANGJ>
time ¤	eBK?WK:
time ⏎	>PD^;@a
timetable	?9UHC:i
tin	OZF<BWC
tip	OTV:X<K
tip :	TIWFSK=
tipo	:dGE@II
tips	6ITdHGQ
tire	;@XaAX<
title	^9?<B0k
titolare	?cOHDJ;
titolo	V9UUWF8
titre	D]@JZ=G
titre de	HgBR?G2
titulaire	Cr;B8@2
titulaire :	KeAKCK?
titular	7fD3RAV
titular :	BcG>NGQ
tl	k;B7197
to	HPD_>MZ
to %	;:FCAbU
to .	HZ>TQME
to :	DhLPPAA
to a	aRTP*S>
to add	X7IB5_T
to all	=PLBCPb
to am	A>XFA@e
to and	T[e36C5
to another	(L]:_GT
to answer	=>CBC[a
to any	PbKF5CM
to appear	W?DA:XR
to apply	PY8NM6P
to april	8"R/UKq
to ask	?LY[>CN
to attend	>BIEGDf
to august	DMCE:Id
to avoid	QIc2<a%
to bank	@?KaBLN
to be	pMBQ,?D
to book	-H>A>Pk
to bring	Eh;IJCM
to call	2P?^SUQ
to cancel	D8oMJ8N
to carry	MV8E@BY
to certify	BIKB?Ac
to change	;JWHC5i
to check	W4De17U
to claim	.CQaP^K
to collect	^DETSH;
to come	E].TR>U
to confirm	6aS6F>a
to continue	8Ya@6Z3
to date	P8KA_DT
to days	aNe<<HI
to dec	^Z><IN@
to december	@UBYWS:
to do	6,JLqHX
to drive	Nb@;3WH
to end	HH]C5SS
to every	Q0?O=^c
to everyone	:aUI?CG
to expire	EV@KDJV
to extend	@n>FDF5
to feb	6FWRAbN
to february	"]ISZYI
to fill	>7e[WI4
to find	WIDFOa7
to finish	JH=Gc@E
to follow	U<Ge4;=
to fri	=PJEGEd
to friday	>GTNZNV
to get	QX.0FHa
to give	b=cK5Q6
to go	[J""ERi
to hand	YMS=^J:
to have	f]JIAM+
to hear	9VCAWF^
to hold	vC=F//;
to inform	<YGPCXS
to it	iIR:2CI
to its	AnP::C1
to jan	EY>:YXE
to january	1e3W,TW
to july	a<RRL>D
to june	OXCJC?Y
to keep	Q~D?@A"
to know	C2_B@Da
to leave	7Rm7Z;'
to let	]S@JHJM
to lift	66dD_I>
to lose	=aD>[C8
to make	eTB7E<D
to mar	SY>LO:O
to march	6KW=@_[
to may	Q??PMWZ
to me	n3U:O:.
to member	86FUBIf
to midnight	[TAG>Y=
to month	;XW><AV
to move	Q7fNVM=
to mr	jFB33AZ
to my	I:HAE@f
to november	?]DQLDP
to october	GeWFFF5
to offer	VS?:>:]
to on	<OBGFKd
to other	iIAA<?D
to our	MQ9J9_T
to pay	H:B<xLC
to pm	Q9H38@m
to put	MaYPJ:?
to r	a=X@>HE
to reach	dK5Z)JL
to receive	BF?l7Z(
to remain	Nj7CAJH
to renew	UKf7D:C
to reply	J<LG@Mf
to return	bDU6UJ<
to say	-bUTZ48
to school	YGJHG>[
to see	Zh.CJ+E
to sell	@bJW@[-
to send	B?TaU]+
to september	ZEA]9OB
to show	<UZa>G7
to sign	BT[[4>I
to somebody	SJ^@C?H
to someone	];AJWDL
to st	_XB>B@P
to start	c?NF;9Z
to stay	RsE>D8#
to stop	0Eo4a=;
to take	ZANMOa(
to tenant	L8Ba6JW
to that	ONC]LK6
to the	k?POFFH
to this	KEGT[>U
to us	KYaH1Y:
to use	AbGB>CJ
to vacate	?B^BfF5
to vote	]B@KMHR
to whom	C=LHEMg
to withdraw	E>BG@Ef
to work	HVV[PE3
to year	Q=S?@Gd
to you	">A~%9>
to your	&4S~MA=
to ¤	^7SMOOH
to ⏎	CJC?7Wj
tobia	>aHQ]:@
tobia ⏎	L^FGVI@
toca	YWNJEF@
toch	5SaBZC:
toch liever	AOaK@I?
tochter	Ua;A;]7
toda	E^QE:EN
toda la	OYVKDK<
todavía	Ea7a>J@
today	DM9,HfW
today .	8O=3d0[
today and	;QI?^]8
today ¤	eGLJ>KM
today ⏎	MBK95a^
todo	7MHbQRN
toegang	GKGESAa
together with	89<OaT_
togliamo	X>EF[JC
toi	C=W^B@O
token	O[CLa94
told	:KHHl4H
told .	@UBDTHY
told us	FDEX];Q
toll	J<BB]ZH
tollgate	OiHB?E6
tom	WMI7%4e
tom ⏎	UXID9FR
tomasz	NN?UVCI
tomasz ⏎	b<GPCGM
tomato	N7]RNUK
tommaso	DXDEaH<
ton	E7OQe4L
tonight	O_CQP>7
tonn	<XJDaDP
too .	PM?NGaA
too much	c4A=?ZY
took	>[@FS.a
took out	DdJHGIA
tool	5BCOYN[
tooth	L@S@ME_
top	Z>B,?Td
top of	X9L[;GT
top up	_WE-K.R
torch	RBDDF>b
torna	6dKFBFO
torneo di	L;BGUFa
tot	9RP2V@h
tot april	QHC?aGN
tot december	?I@FeHF
tot eind	=9bLGLP
tot en	UZU?DT:
tot februari	F%gB3WY
tot januari	PGF7K1d
tot juni	C6hX=J<
tot maart	><M;J>g
tot uur	BaG>7@^
tot zien	7CK?_AZ
tot ¤	BAcNYMK
tot ⏎	QNIR+1Y
totaal	W5;4]Q4
totaal ¤	T:8*ZU8
totaal ⏎	MAO?aEC
total	]:ACZPJ
total .	a:=8ZA6
total :	O5X3c>:
total amount	:[Hj7CP
total charg	?HL7KIg
total chf	j6A6J<N
total deduction	BJOdFL@
total due	C>JTd8K
total ht	XAOJOU:
total payable	TaMR@MA
total rs	X7L;FC[
total s	MHGJ_K?
total tax	CEM@>Jd
total to	UGMK*Fa
total ttc	R4G?I^Q
total ¤	d>B8OVE
total à	dJLNCNK
total ⏎	S1I9^=O
totale	X.65aZ2
totale euro	_?EBKSG
totale iva	VPFG9[@
totale ¤	K7=+cU3
totale ⏎	P@H9YU>
touch	J>]VR?R
toujour	hAENOB/
toujour pas	eDCEBKD
tour	gJUAGE3
tour ⏎	fEL6CR1
tournoi	X5?DXCW
tous	K9VR6XW
tous les	;DXYE]G
tout moment	C=QUaV?
toute	XVA<:f(
tow	fZB;6/F
toward	_?<RPa*
toward the	k;BNF70
towel	^8NABIX
tower	HSWS;QO
town	>L?KAGj
town council	OKI;TFY
town hall	EPFC6?e
town of	LWGI68_
township	aXKE?JA
tr	7WIHVXT
tra	G<VbKG=
trabajador	B[>^CJE
trabajadora	;YO_>E<
trabajadora :	@^>ZCH>
trabajo	Tb<<J=L
trad	Y^FLH?F
trade	BWJ..T]
trade in	O=F;Cd@
trader	aGG6?b5
trae	6PcI?IQ
traer	a72=M7]
traiga	R]5T;EK
trail	QMD8YZ@
trailer	aXFDC;U
train	6h;JN8T
train .	=:aS^MC
train on	D:FVa;P
train ⏎	LZ>@ONJ
trainieren	X4CGeH2
tram	XAX==>a
tran	]M>;=AZ
transaction	N5G8DEh
transcurrido	cCML@OF
transfer	D87f?aE
transfer .	cGN@=DV
transfer :	MNP9NH]
transfer before	L@K]7TA
transfer by	gGKC7@E
transfer it	]DIWI@@
transfer on	?=Gk9C:
transfer the	a9GC2[7
transfer this	KDMd7A>
transfer to	MHEb*a6
transfer ⏎	5HNIhL@
transferable	FhKH?>=
transferable .	FhKH?>=
transferencia	pP3GD?0
transferencia o	iKCK=NN
transport	RYL0Q3N
transport office	N>KK[KZ
transport ⏎	DY[L=KT
transporte	=_DWDDQ
tranter	I>WPH]9
tras	<gIGAL@
trascorsi	TXRM>GC
trascorsi giorni	NYSN?GE
traslochi	Ia>A@ER
tratamiento	^?ECQJ>
tratta	<cBC@CR
trattenute	4AEk<B<
travail	Ui?<:B1
travaux	R5MH0Qd
travaux ¤	fLKF=KG
travel	.vCDOM6
travel card	<fEFXE6
travel cover	<LUG;XV
travel insurance	<bSEEV:
travel ⏎	LaVFVI6
tray	=<[X@>Y
tre	EQZWLH=
tre anni	D;MKWYT
tre giorni	I?cJDMF
tre mesi	TJ]SDD.
tre settimane	@_OX8GP
treasurer	j:6Fc,2
treasurer ⏎	RJM=_K<
treasury	UGNS<LT
treat	OX:2;^L
treat as	bFLDJHA
treatment	?ZU0HQX
tree	J-?4E]e
tremblay	ZTU?MG;
tremblay ⏎	]X@BRI;
trenta	aHSMEOH
trenta giorni	aHSMEOH
trente	W=QDETV
trente jour	a>NDFHX
treppenhau	R?ES6ZR
tres	GRJ<UQY
tres semana	WYQA?G;
tres vece	[QLGPI<
treviso	NZJS?DS
treviño	PCNa@NJ
tri county	SWLH;LU
trial	<Pg/%PR
tribunal	K4QaSAC
tributaria	KEC^SH?
tributi	a>HOLH>
tributi ⏎	g?IP2I@
tried	eMFQG<E
tried to	dXB@B>N
trim	lBI:7<B
trimestral	:XaFIK@
trimestrale	WTXL?NG
trimestre	[KOAXH3
trimestre ¤	HFAAbKA
trimestre ⏎	hIKH<LH
trip	Vi68."^
trip to	fXF;?F;
trip ⏎	VHD=:=a
trocken	9?Kc?CG
troi	ZH[OK@@
troi ans	WTKX:IE
troi fois	]=JUHC3
troi jour	AX>]QMG
troi mois	GBkBTE0
troi semain	S;UFZT<
troi vallé	RZLC:GR
trop	X?Ob5F=
trotz	n@<F:MH
trotzdem	a9^L=NF
trout	JdKKGJ>
trouverez	bRX;@G?
truck	_U96+b=
truly	BcQNGM?
trust	_d:K9A>
trust ⏎	Ob<5A@V
truste	Y4Ta09J
try	PI7F?q*
try again	a4DRN:K
trámite	L:LUSJX
trägt	Q:?ALGf
très	DQOHYT>
trésor	n?GA>ID
trésor public	n?GA>ID
trésorier	D;W=aDN
trésorière	LDFAcFC
tsv	AG0V_<S
ttc	]=O6JUD
ttc ¤	M6I<UVT
ttc ⏎	W?ODUV6
tu peux	iDAG@DA
tu plan	ETXM@JE
tu tarjeta	7VdHAG?
tua	CK:MeSK
tube	KZ?ET@S
tuck	aQL>=]<
tucson	X:FZKFA
tue	I@U>Z=X
tue jan	6JXEbGR
tues	m.T607V
tues jan	M@[DEGa
tuesday	_1PN"T^
tuesday february	;:QeJAN
tuesday from	^9B8:._
tuesday january	F3]33;i
tuin	VQaC9FL
tuition	oB>IK41
tuition fee	@BL]THQ
tuition is	aIMQJI=
tuition ¤	^DNV7I>
tuition ⏎	V@J,aE:
tulsa	7GLA^Ca
tun	<5SZV?W
tun .	2FC^^EQ
tuned	_CL?UF@
tuning	tAM>8A<
tuo	7WTTW=>
tuo abbonamento	XO@MZLD
tuoi	6OOEcF>
turkey	@GQSMaB
turn off	O6a8d5H
turn on	H:C]:>_
turn up	61aaZQP
turno	??UAA>c
tus	NT@AP]N
tussen	7DORN]O
tussen en	=7UZNAU
tutor	?6LV?Cj
tutte	;7CCCHj
tutti	OCU5BYR
tutti i	<:MDEZY
tutto	DYK3CZP
tv	PKC1O[T
tv .	E:MKdLH
tv licence	KF:CRaK
tva	a1RB<SK
tva %	]5W69VP
twaalf	6KaU>Z>
twaalf maanden	6LaL@Z@
twee	Va9WR=<
twee delen	TDJX;G@
twee jaar	I[<UBF[
twee maanden	O;KTaGB
twee weken	W[NIDL:
tweede	_+S9[F@
tweede helft	V7NBaIG
twelfth	UTG3]@K
twelve	BZ_V.R@
twelve month	KKgV6=G
twelve week	Pi?H;<8
twenty	@UYEUCK
twice	6>GRw56
twice .	7;FYgLN
two	DfDBPPF
two .	U9HRAWX
two days	N)HOKXa
two flue	[8JCYA7
two halv	_FV8JBH
two hour	>RQ<?=a
two minut	YbGGCA5
two month	E2lD^S"
two night	N8BYH5a
two of	SLaMGJ;
two part	M<H[TE>
two payment	QRGKYA:
two week	LC<GaAa
two wheeler	WFLBaG;
two year	4u:03RI
tx	L^9W5G[
tx ⏎	Ca<T;K_
tyne	RRL[=JO
type	3~9;'I8
type :	<_FF>XG
type p	M^ONNN:
tyre	XGL3OVJ
tácitamente	N@cN?OJ
técnico	6aTBRDP
tél	EBRYZH=
tél .	EBRYZH=
téléphone	W9dFP?>
término	P^XD3G?
título	NMJG@C[
tú	3aO<6TY
tür	XJXCDY2
u	Q<OPQCa
u .	A.PRa=W
u aan	bIBF4La
u bent	K4F:W_O
u betaalt	]>K;aI>
u binnen	;aHA_KJ
u dan	HXQG=LV
u dat	XT_Q,D)
u de	SaHMOB>
u deze	M;HEMWZ
u dit	p@>83U@
u een	LY@QIGa
u en	K9VIXJT
u er	5QXIZJL
u geen	X=SL=M]
u hebt	VQEN9GY
u heeft	DW9Pg<4
u het	^XN??AP
u hoeft	+>DT]Dd
u in	^TPF4EN
u is	aNKMENK
u krijgt	2JMl69[
u kunt	^9W@HDP
u met	A^GLYN=
u moet	cVH>IF8
u niet	F4jBM@R
u nog	HGaG[J;
u ons	D[TILJ?
u ontvangt	==TaUI?
u op	WOIF=ZN
u s	a;H52Je
u te	PB?F_G@
u tot	_TDHOJ@
u voor	PZN?RIA
u vroeg	?8WG]KR
u wel	8W>DjK@
u ¤	a<=27Te
u ⏎	^>?TD:P
ue	;dGEHE;
uf	^:dI>H@
uffici	>BYKILY
ufficio	QRQZB:J
ufficio crediti	KO>GON]
ufficio permessi	=ZEJBMX
ufficio tributi	a>IPLH>
uguale	@CbMHMD
uhr	@KI.9Ev
uhr .	N#YJXB[
uhr im	eWBD8IE
uhr ⏎	<M4*?Fp
uit	MBWN;RX
uit dan	hIBMBNH
uit de	FSWDP?P
uitbetaald	/=En@A;
uiterlijk	j3UL"8S
uiterlijk februari	^JZM5G;
uiterlijk januari	WHT_,5C
uiterlijk op	fVED=LI
uiterlijk ⏎	oGH=4EA
uiterste	[9[<Q?6
uiterste betaaldatum	fDDBDB?
uittreksel	5RaMUNA
uittreksel uit	?VZNJOD
ulteriore	RHbM?NH
ultimo	jT=97=G
ultimo giorno	b^I<0?9
um	X7a@J>T
um :	XN;7PEU
um ausgleich	hEGBAJ:
um die	K@RMaK>
um monate	D4kGPG0
um uhr	PMSMC<V
um überweisung	iKL:>JE
umbau	AJBKKRa
un	<TbMFLH
un %	DHZZ=a;
un abbraccio	H0[=OE[
un abrazo	:US;L=]
un altro	4TcI<F5
un an	D7^A]ES
un anno	PQU?TR(
un año	JJjUEN"
un cordial	AITW[K<
un cordiale	>PUJBMW
un coup	<QYaBH<
un délai	OCVJ;K_
un mes	R9aC:FW
un mois	P0YRFOX
un nouveau	De<IVIJ
un po	TAaLJNA
un préavi	N:iKGL@
un rappel	H@?]@LY
un saldo	RX@Y6KA
un saludo	L[>QXEI
un solde	THDW5JV
una	_WZI9P8
una antelación	EFgODOL
una delle	S@^OMOM
una settimana	U4XESFK
una telefonata	9VUE@JV
una vez	X8E[;LY
unas seis	RXFLUL?
unbestimmte	V@YMQMD
unbestimmte zeit	V@YMQMD
unchang	?FU_FLJ
uncle	5JC]DTU
und	OaBK?PI
und .	LFB:T[M
und am	AN[T[C8
und androhung	eKBKFOM
und danach	?YXICNK
und das	bXH>:LK
und der	aQYBRH3
und die	O/[:]FR
und frau	N<UKDNY
und geht	>P^KGLD
und ist	M5iGIKK
und müssen	AcTFG@/
und sie	;Q]BH_:
und uhr	7UTDCIa
und verlängert	QdJH;GC
und wir	NCaNJNE
und wird	>5[FaKK
und zwar	]EZEOK8
und ¤	gCCDJE=
under clause	YRJQ>H=
under section	V=XJBK]
under the	SK3Q_2H
under your	I?Sb>JG
understand	a=AMMBQ
une	KYPD<SR
une année	UPaH>H<
une fois	Z6WDQIO
unhappy	]8KZOKI
unica	T[;7KFO
unidad	N5G>7eB
union	MUD>JVY
union ⏎	RFR2NUa
unione	BgDC@F@
unique	A;PABHg
unit	aYN3KJ>
unit .	eJYI>G9
unit b	Z^QBA>5
unit c	PI>Be=9
unit stat	McNONM>
unit ¤	V6CLBVW
unit ⏎	T_PCND;
university	c8BA%<e
university of	iIFB1AS
university ⏎	B;M@FKi
unles	aan."7C
unles either	D7mOLK5
unles it	XJgA2H2
unles the	fFEY090
unles we	U;dD19S
unles you	"ga0"KO
unles you've	V_AA8@V
unlimit	:aIDc@7
unlock	QLF3MXR
uno	ac@A0GD
unpaid	u3G'A_-
unpaid .	i;DDKDE
unpaid after	fFGJAHG
unpaid for	HAdOINF
unpaid on	eFLI?ID
unregister	TYJGVJ>
uns	M>]KOBW
uns .	LXXTFL=
uns bekannten	aNNLBNM
uns bis	OE]?8UR
uns bitte	YSH]<M9
uns das	HYQUTL4
uns den	I>E[<Ga
uns eingegangen	F9I@iL8
uns nicht	TJZB4IW
unser	EPA3^ZS
unsere	C2ZFaUK
unsere mahnung	EJDJcOI
unserem	jV2;FB:
unserem konto	nG=A;IH
unserer	FR?KKB^
unsubscribe	==IB?j8
unten	jQ7;IIA
unter	G;bMOET
unter angabe	THHE=MZ
unter einhaltung	EEgLKO?
unterlagen	<=IBaLa
unterricht	YJY>;@O
unterschreiben	>aWMCND
unterschrieben	B;MIVM]
unterschrift	bIZF@IL
unterschrift gültig	R?XIOMV
untersuchung	Yg<<6I1
untersuchung ⏎	Yg<<6I1
unterweg	87ca;AP
until	0iU*EaK
until .	Pj5FDA;
until :	2aC=<<X
until april	CDb<OGQ
until august	@FdZ4EF
until feb	I]6[JCE
until february	*kX6+cD
until it	QDS7YLZ
until jan	c>6XYC2
until january	MXP"XLO
until july	@WYDBEO
until june	BDi;0aK
until mar	M>KLHKe
until march	5a_">TL
until may	-Xa>O:S
until november	2UUV8TS
until the	TED-[TP
until then	>4@MaBe
until we've	lAH<=P9
until you	;V_VF?C
until ⏎	1Y3DTf8
unus	6i=c.8.
unverändert	I:JRECa
up	OaO=QNE
up !	B^AGB9V
up .	?9NCkQK
up :	N>PWUAT
up a	NM?WV@P
up again	O_WI@<E
up and	Y_KA2Y2
up at	>DMEFVb
up before	a8QO=^3
up by	jX2D5R=
up for	K.Q6VSf
up from	0SFY_9;
up front	ZNDPD[%
up in	HMNcJ9F
up on	MiWALG*
up the	=AC0n4X
up to	@o[4?T;
up until	4DGUNAh
up with	d;B@;QO
up your	RNUS4>Y
up ¤	U;N9_H4
up ⏎	eJW<"FZ
updat	1HTKXB_
update	Q?DW"Y^
update your	a88;.f3
update ⏎	;ASa<>d
upgrade	WaH40_1
upholstery	IPOFY]7
upi	=Z:Jg<6
upload	L@H6>Ta
upon	ZAH10Gj
upper	SBR8P>[
upright	AQB6[<[
ups	SUHQQO6
upto	aMD4IZ:
ur	fG<;6;W
urbano	?aNGEHF
uren	;?HSdFO
urlaub	V;P]BB=
ursina	MNXB6I[
us	NP_S=GM
us .	N[:aOQ=
us ?	?SbJFH:
us a	?YaI+4Y
us about	WC=BWAZ
us and	C>_Y=ZM
us anyth	=8C?DMn
us before	aWS81IL
us by	a5rC2/R
us days	R<YM]MC
us for	;lWO/4;
us have	~2DG.=-
us if	:_8Z7QJ
us in	+XaHUA^
us know	-E_UKFX
us no	M2Z?CId
us noth	9SGE]]@
us on	FYLXR*F
us or	V^AZGJ:
us otherwise	>LgEDJA
us six	KAaNLME
us so	MYG6aCK
us that	S/HBiAJ
us the	dI81HVN
us to	Q],AN@T
us two	L9_GYLR
us until	MYYC>EC
us with	gDJF?H@
us within	Y=[GUKE
us you	35;ZXMe
us your	R7DJ;Ya
us ¤	c9SRGA6
us ⏎	.>MW=]a
usa	9bWCEJG
usa ⏎	AaVGKL@
usage	eXJ@6JL
uscita	a:NBXB8
usd	EFD5Ql/
use	C^U(3Ca
use .	8OZ<TGY
use by	5MGOaYO
use it	0k7-0EX
use the	k&[7;6f
use them	;kFBA=6
use your	a;aH=I?
use ⏎	[VK<;AN
used	CnGSE*A
used .	<aMc<F@
used up	W[?4S<K
used ⏎	C^ICR@=
user	G2B:^X;
using	ICH>X9[
using the	BaaLBI@
uso	LZM=SEE
ust	S;^6LZ8
ust .	NCWG>]@
usted	E?@WcCW
usted .	L?KXZNF
usted no	LEJQZK@
usted nos	aBGTBNF
usted puede	bE9M<N[
usual	R@UZ/6f
usual .	T3JT1Ag
usually	J9FAEZa
usuario	SaNF9EB
ute	MZX;O@=
utente	BLPY6La
utenza	W<=<QDZ
utr	OOOP>NV
utr ⏎	OOOP>NV
utrecht	AZGF>K^
uur	EBC90Jz
uur .	KTV;J@S
uur in	=CXDE^H
uur ⏎	CACE:Dp
uw abonnement	OMSIWK;
uw bank	EDNDcNG
uw betal	8^CEcLG
uw contract	LNaCNJ;
uw nieuwe	OAGKMEa
uw opzegg	A3WE^JJ
uw reken	?.?lY?+
uw verzeker	TIY;4DV
uwe	g:P>8IL
v	BX;FXOP
v .	Ka=PXL=
v v	i;>B7Ca
v ⏎	TTK:0]3
va	XMdA8<D
va a	W<^K@KG
va avanti	S3lI9I7
va bene	MaWI?J7
va pagato	j=7BRF8
vacacion	R2aU9<X
vacanc	9YJRYHQ
vacat	MJBIbJ>
vacate	?B^BfF5
vaccination	34@?G=t
vaccine	WKGD;>_
vacuna	VFSC;D_
vado	a8MBVF<
vaisselle	8?KAYa9
val	H_?QCIU
valable	B]A6=_I
valable du	;[@A?ZJ
valable jusqu'au	HPD>G[P
vale	FPE@eX8
vale per	9QXLWLE
vale un	R8KG^KC
valeur	5a_YAHA
valid	3TCB@dI
valid after	?aFH?R@
valid for	AW?A?Ja
valid from	?IFBWNW
valid thru	A_KKFR;
valid till	TN<7YAV
valid to	2U8WEBO
valid until	FXXODY,
valid with	I@MKLaG
valida fino	Qa>JUGB
valide	SaDHHAD
validez	WRAH=LW
validity	BpFIAI4
validity :	KaLLJK?
validità	>aMHEIQ
validité	BgDC?E<
validité :	GdFGEH@
valido	JbIAHT/
valido fino	?cNE<V3
valle	Z^PO:?8
valley	ZII;=VZ
vallon	RPM:XEI
vallon ⏎	NHE;aHO
vallé	JaKV8FP
vallé ⏎	KXLW8HR
valor	_CV2E>L
valu	D?Oa>SH
valuation	K4FNOOZ
value	:T;S"[a
value ¤	YJ;/65a
valuta	03=pE@I
vamo	:FMEcHH
van .	Q7NBaS:
van :	STT@SH8
van dalen	DQFPVZ<
van de	a-aE::Y
van december	JGSMa?<
van der	RLRHF[@
van deze	c>:IVJP
van een	H;gA;Z:
van euro	QQaL@M>
van februari	K?UTJFa
van het	HbP@TFB
van januari	O?a3MST
van je	HMT9bA1
van mei	VG?FTNX
van november	c>NGPLD
van oktober	ND<FZLY
van ons	IG7UT?d
van tevoren	<LcEEFJ
van tot	PG?X95a
van u	OKGDaX2
van uw	LMQ/h?<
van wyk	YBFOaI;
van ¤	HNXSWJ/
van ⏎	DS9f66E
vanaf	3@NJ8Yi
vanaf april	N;?E?Jh
vanaf de	YAJK>MZ
vanaf februari	:AVST@_
vanaf januari	=HOVC_G
vanaf maart	5WEJ@U^
vanaf zaterdag	=WXMHLC
vandamme	ROQ?UC>
vanish	AiE<;95
vanno	GRRTWJ9
vanwege	G=][9JT
vanzelf	)o@;UME
vanzelf .	?PCERYX
vanzelf door	A8aK@JX
vanzelf op	Bj/IZL@
variabele	IY;WVKG
variable	5iQB@U9
variable rate	=hHEC>A
varifocal	H<MYa@:
vas	?YEBaD9
vas a	HGSJ]J>
vasseur	aQBUN9A
vast	MHXG=c?
vast .	H8^A;[T
vaste	AVRR8WN
vat	m:J=KR<
vat %	ZCTBZE6
vat .	GFKNaU@
vat at	JTRL<G_
vat return	KEL5OJ^
vat ¤	jHJDJC:
vat ⏎	kASQ1Q(
vault	8_UYGL@
vaut	cO=GFWE
ve	4T[TLHQ
vecchia	SX=HASL
vecchio	K8]G8Ga
vece	NWCUZC3
vecino	[[;AMBL
veel	EPQT[F4
veertien	ORRJXL?
veg	Q>b7UHE
vega	VZ8O<KW
vehicl	DZC=1<a
vehicl ⏎	JRGD>F[
vehicle	Ew=<KD:
vehicle :	GaT8F<T
vehicle is	GdE8>=G
vehicle licence	EhNOHOA
vehicle was	fGNGHDA
vehicle ⏎	<JKRZI]
vehículo	T[H=SB=
veicolo	JXHYEL@
veit	^ZU=;FB
vemo	8YHTPJX
ven	@DFAV=d
ven ⏎	B;;BX>e
vence	oMY082"
vence el	dPX>0A&
vence ⏎	LPD>^@C
vencida	b<?KIMU
vencimento	V0>XM?>
vencimento ⏎	a8D7Q@@
vencimiento	b]N-E4;
vencimiento .	G8ZNSNX
vencimiento :	aQW4<>N
vencimiento el	E?YM]OK
vencimiento ¤	k<AD=IA
vencimiento ⏎	BcG7[<2
vendredi	PFYHN8R
vendredi février	J?aGXGE
vendredi janvier	P8KOK<]
venerdì	S?MCN9a
venerdì gennaio	WG>GI;[
vengono	<4h?aK4
venir	RHW?1B_
vent	ZYIX9JC
venta	J^PS4JL
ventanilla	aSM@EJ@
vente	ZFFR6WR
verandert	;[WVFJ<
verano	6ITCaTV
verbal	Je?<@@6
verbale	U)J7T<a
verboden	FWYDUI>
verbrauch	h<>SCG7
verbruik	UKXU<KL
verde	3^[D8<]
verde .	A]OLNF@
verder	AR_ARG0
verein	PEbEVJ5
vereinsheim	[:>WS>;
vereinskonto	lE7KAM@
verenig	X^9=9CU
verfahren	J:P;cD=
verfallen	OcFGCE7
verfällt	.f6L5M>
verfällt am	5dBJ8;<
verfügung	R@RVD[?
vergader	TDPD@LX
vergeben	al1JDL<
verger	N@XFFUT
vergunn	FbJG?GB
verhoeven	PZBZ?C=
verhuurder	4dGBPG:
verification	EBI=EMg
verkauf	DJAZ=^:
verkoop	K<JHFXW
verleng	<cXD1E7
verlengd	PGR7O?U
verlengd .	VBU<U?E
verlengd met	O?ZM?NU
verlengd tenzij	I5EDTHb
verlengen	'^Z89<H
verliert	VbAJ@L=
verloopt	4pL;;A/
verlust	<hHIFG:
verlängern	+Yc<.9D
verlängert	E<V@F@f
verlängert .	V5??YEb
verlängert sich	BKaF2CQ
verlängerung	0kT=P;"
vermeld	kG>?;GE
vermeld van	gGF@>GF
vermieter	HUPS8HQ
vero	LU@HWY?
verplicht	]@IJC[?
verrechnen	OAPa?LC
verrà	[T:LRHL
vers	LB>SN?_
vers le	=8BUVBb
versa	[BAG>L]
versamento	THO:aF9
versammlung	W>DU<A[
versare	d<BHSA8
versare entro	aJL@MJF
versare ¤	eLLGDJJ
versata	OaBJBIF
versato	ZI>KR?L
verschuldigd	aDLIVM9
versement	c89cK3"
versement ¤	gHJF3JC
verser	x?53K>0
versichert	9m7=0@S
versichert .	>b<A6DZ
versicherung ag	MYCU6HX
versicherungsschein	FT?aTJ7
versicherungsschein nr	N[ALWO=
versicherungsschutz	Oh;ISI7
versicherungsschutz mehr	Za?L@L?
versicherungsteuer	AF@EeMF
versicherungsverein	WSQGLJ8
version	=NM=[8W
verso	cB^<=LJ
verstraete	c@SJ<MH
verstuurd	[YQK<MF
versé	7@EoL8E
versé le	5QLl7E7
versé ¤	HEJW5Fa
versée	6@@l?QB
verte	A]DYNF;
vertrag	HLR9M?[
vertrag :	ITDIcL=
vertrag auf	U?aNDNF
vertrag bis	;ZJH?ET
vertrag endet	]QAKTN9
vertrag hat	SG=JJM^
vertrag läuft	LCQK>Ma
vertrag verlängert	8:ZJ>I[
vertrag zum	DUaFLJ>
vertragsbeginn	?c;<LGY
vertragsbeginn ⏎	ATYLXM@
vertragsende	.ZbMK8"
vertragsende :	6bBQSA+
vertragsende ⏎	@KfD8?.
vertragskonto	:a<GfF?
vertragskonto ⏎	7^BIaHE
vertragsübersicht	AK_KEM@
vervaldag	c;a3K;9
vervaldatum	SV3(T2J
vervaldatum :	a5??JDA
vervaldatum ⏎	MaC9P>A
vervallen	;>=KmFC
vervallen ⏎	7HKQhIJ
vervalt	V^>UL:-
vervangen	S?aYI@4
verwacht	L<MU8<]
verwarnung	KCF>aFN
verwarnung mit	mFFC=I6
verwarnungsgeld	F6A3h<J
verwendungszweck	iH;LENG
verwerkt	8Z<YKLX
very good	?dH@a?@
very sorry	=f@SMEF
verzeker	[QY94BN
verzekerd	JaQCWH5
verzekerde	QU[H8JH
verzekeringen	;ad;JB/
verzekeringen ⏎	?aTBMED
verzekeringnemer	?T]LFKJ
verzend	aLEOIOL
verzichten	W=eHGM?
verzoeken	eLCG>JH
verzoeken u	eLCG>JH
verzonden	XQWML><
verzug	[IVM@OG
verzugszinsen	aMHMCON
vessel	Ha??XAE
vessel :	CaIDcF:
vet	BSMC;?^
veterinario	^=NBRFB
veterinary	QRN0h@'
veterinary clinic	HCYCaK;
vets	Q+M3Z:]
vets ⏎	U:J<UAX
veuillez	[MNW:GQ
vez	ZFTV0HR
vi	G2PBd3M
via de	]C5ZCTV
via dei	LSHWR?G
via del	<dIIEK>
via mijn	bGO=;H;
via roma	7NM=UDb
viaje	KVC40^F
vic	VaJGKF9
victoria	KZHA=^A
vidal	6RIENCa
vidal ⏎	@KOKBF_
vidange	l:CE:FQ
video	@7S<@]W
vie	9HFC@Zc
vie .	?PMICWY
vieja	<;VZZUC
viel	9CQdQH?
viele	6[[A<AP
viele grüße	9PZDAHV
vielen	HG5GXAa
vielen dank	II6JXB[
vielleicht	FWRJWM@
viene	CPc?RF0
vieni	Z:FHXX9
vier	LLW>FZI
vier weken	TVZBJG;
vier wochen	C=X?KPV
vieren	<YQHGHT
viern	bET<JB>
viern de	aLP>MF=
view	E3D;YYX
vigencia	EfW<@94
vigencia :	SaND:F8
vigencia hasta	EZUIFC:
vigente	MXcD8D6
vigente hasta	MWaIAF:
vignette	DbQ@IG8
vigor	CSNBaF5
vigor hasta	LX<F^K?
vigore	93Y@VB^
vijf jaar	E<P]YKJ
villa	SWE@:CU
village	P=H90Fi
village hall	QQNC;>Y
ville	Ad::T?R
ville de	C^@:V@V
vin	8aP:+7k
vin :	<dMF6JY
vingt	B@jMFKD
vingt jour	>AgNKMF
violation	NBI?aC6
virement	W:.r/1(
virement .	cDIM>AC
virement du	<MNdEMK
virer	nHD;:KG
virtual	a=aIDKC
visa	>LLKd2F
visa ending	=:]EHFa
visa expir	J_FJ@FF
visa on	S9D7bB4
visa ¤	6GKaEAa
visa ⏎	O^;9^<)
vision	P[IJ@LT
visit	QgD9T>A
visit is	@OVNBLa
visit on	E<JAgX0
visit ¤	aLNGQJ@
visit ⏎	McOU11A
visita	KTM39R^
visita ⏎	?UND8]T
visite	V>YDaA7
visitor	O]WC08G
vista	OQHU@XF
visto	WN?X<KY
vite	AaIGZH<
vito	RCM=^EF
viva	XAYCUF;
vivienda	HZIU7KX
vo	HJXV;GR
voce	TFSY>FQ
voi	6>aE[Y7
void	(_/Cia3
void .	c<CNKL@
void after	-i=M1S4
voie	M@>FVXS
voir	KOhE9?:
vol	S3W?R]7
voldaan	"eC+u1J
voldaan ⏎	2cK;]@A
voldoen	j7:-OS5
voldoen ¤	gJHBAGK
volgen	_]DMEK:
volgende	M2aR6MN
volgt	bW=V@M>
volkskasse	>^AT8CW
vollständig	@I=ILGb
volta	W9VO;HW
volte	GWEa9BV
voluntad	F>aOYOK
voluntario	m?BE>JF
volunteer	FSIEB>a
vom	C@CI_RY
vom .	I7?TUaX
vom bis	EX<+I[T
vom ⏎	L54Fc1S
von	C8@P]YZ
von .	CNL:@Ba
von allein	Jf>LIK=
von bis	P0SRDNa
von der	[7X.U>a
von drei	YD_KDL8
von einem	R;SIMLT
von eur	W27T%cD
von euro	L22EVbN
von ihnen	HTSNZA*
von ihrem	JFR'k>1
von sech	;@kGPI8
von selbst	=f491ZY
von tagen	[]HPCI:
von uns	O;9MTHa
von vier	C;_LUHT
von zwei	M:WHTMQ
von ¤	SC:eNM"
voor	>GO:bSX
voor :	2OTBfFP
voor de	JUN5W>T
voor een	9bPCNRF
voor euro	MWTKDL:
voor februari	aXJIFL=
voor het	ZC^=UB3
voor januari	X4=7T9[
voor je	:KY>YAS
voor maart	a;JXCDN
voor te	>>S[XMC
voor twee	>h<FBFF
voor u	=BZ@]DU
voor uw	=M7WcAR
voor ¤	1Ba7Ng)
voor één	WY8MZOC
voor ⏎	<HGDjEH
voorhand	>?gKGM@
voorschot	g><@PBC
voortgezet	O9hMEMC
vooruit	:^GH;L^
voorwaarden	<TVKNLT
vor .	MR<9RCZ
vor dem	QIPOQ>O
vor der	9?YWN[9
vor ende	S@SKXNB
vorau	MFcGFKB
voraussichtlich	1LPe3?Z
vorauszahlung	TKJY>KF
vorauszahlungen	k4=HK6/
vorauszahlungen ¤	H?CTaE7
vorauszahlungen ⏎	qFK14@H
vorbei	1f;VTFQ
vorbei .	>e@ZCH:
vorderen	[E@MYNG
vorgang	C;LAMKd
vorgeworfen	aDFA9IO
vorgeworfen am	aDFA9IO
vorher	E=YQRHN
vorher .	:O^FaIH
vorher sonst	7SXIHIU
vorig	a;SHCJN
vorig jaar	b?LJDKP
vorliegen	</ZT8UX
vorliegen .	C1OU<W[
vormittag	9SYDBEW
vorschreibung	aHWHCMF
vorst	=9WDEEb
vorstand	Z5@>VAX
vos	=ONVEMZ
vos garanti	PSMBYE>
vostra	?WYGAX5
vote	a4:9[6U
voted	DJLaR<L
votiva	QOSHVG=
votre	8IMUVST
votre abonnement	GdT;B8D
votre adhésion	@BaMWMA
votre assurance	UCU=TCJ
votre assureur	=UON[JF
votre badge	HfDLEL:
votre box	@KXICGW
votre carte	2ORUQ,T
votre charge	WM4E]?2
votre chèque	b<ASR<3
votre compte	,MA^c8P
votre contrat	hKH4B7T
votre cotisation	^MNEKC?
votre demande	DW7@^IJ
votre facture	H><ZaGL
votre forfait	:9ZN=>V
votre lettre	?6aDaH7
votre ligne	_@=B@E^
votre mutuelle	a=HOMJ>
votre nom	R>ZLDGW
votre paiement	eHFHKMB
votre police	SC[KTM@
votre règlement	]WH?MFC
votre titre	KRDV?JT
voucher	5z>RGE"
voucher for	=YMd@B?
voucher ⏎	HhEXN/8
voulez	P?ZH;G]
vouloir	oC@I5JA
vous .	X9TJ<J[
vous a	7ZS@]I?
vous avez	PFTIaH@
vous aviez	:CIXbJA
vous déménagez	K;bH[K=
vous en	=ZKHVLS
vous est	CFJa5?[
vous et	N>:VUH[
vous informon	KCbOMOG
vous le	OVZR7P-
vous n'avez	=C8LjBY
vous ne	>9_BE:a
vous nous	UaF:QEF
vous parviendra	N>DWRLX
vous payez	XEaHBJG
vous pouvez	PE[@?5X
vous prion	mCJF5JA
vous préférez	DKhK@D:
vous recevez	BNWU>V>
vous remercion	fBLEEA>
vous restez	Ci?F9FM
vous sera	5?@hW[>
vous seront	==<f6Ga
vous trouverez	bRX;@G?
vous voulez	TBRK@I^
vous y	AKaLWJ6
vous êtes	2VG<ad5
vous ⏎	?GW@URV
voyage	PTE8TNS
vr	V>CDCB]
vraag	PPfD:H2
vraagt u	gHBMBNI
vragen	XGTUB>K
vreni	SPL];H=
vriendelijke groet	D@V>J[W
vriendelijke groeten	FNVXTK8
vrienden	E<_?aD>
vrij	.HN=9<l
vrijdag	bLRN49I
vrijdag februari	H]NKJL=
vrijdag januari	TEWA;@X
vrije	W;U?>B^
vroeg	P1PA_HK
vroom	cP7GBKM
vroom anneli	TJKZRJ8
vroom ⏎	dS9527Y
vto	SWABOD?
vto .	SWABOD?
vu	EHNX4@a
vuelta	89SU@Ea
vuoi	L:MC5aa
vuole	JGkBHA+
vve	j;DO3?P
vystavení	s;?6%@6
vzw	J<Tc7E<
válida	<IJDY]>
válido	7RTN@MW
válido hasta	=_^DBQ0
véhicule	aJCB@UV
vélo	I=GH?aS
vétérinaire	UaZF>G?
vóór	SPU9+DZ
vóór de	[>TMALF
vóór december	2eQ6]5M
vóór februari	A"R>(Yi
vóór januari	cFOU'U3
vóór maart	TVPV>LA
vóór ⏎	[IHD6G]
vôtre	XPOH>HT
w	KcN@9LP
w .	L]ET@=I
w e	a<KHCMS
w ⏎	YJ^N?FI
wa	[P?L@KU
waar	;BdaBKD
waarborg	QaFA;C<
waarde	XG[M@NH
waarvan	F9]@UCW
wachtlijst	[L?KXEI
wage	-;5xB.]
wage on	O?Lj5C5
wagen	C9JZWX>
wait	M[LW=V?
wait .	?R4JVWN
wait for	[F>_-4O
wait list	a_X>P42
waiv	=7AQj;D
wakefield	JI>M_HX
walk	:S=TgX6
walk in	4VK?aUB
walk ⏎	:XFC^GM
wall	UVK3UMB
wallet	GP:HGf;
walt	BDA;W@d
wann	<HZDYFP
want	[IS&SOJ
want a	HM<GG=f
want it	_MV;T?7
want the	YaK7.QG
want to	4Na9_W6
war	@F7Kj7a
war am	M:EXBHa
ward	0JAWH6a
ward ⏎	<SH:7>e
warden	JbGF;AN
ware	B?>TUUP
warehouse	EF7j"bH
waren	K6EUPFa
warm	J_P/C7O
warn	[ZQCL?9
warrant	cXG<HQ5
warranty	9kP7W?A
warranty card	DlII<B2
warranty certificate	LfJMFJ9
warteliste	DaPLGN;
wartezeit	@NaLGLD
wartung	Fd^;EE4
wartungsvertrag	F_SD?FG
was	@B7^gCU
was .	a4FCKGY
was approv	INBf6CA
was cancell	]AAe(GV
was due	80BSsB<
was for	;k@DHB8
was grant	ShIN:A3
was in	[XMDBJ;
was issu	UdG?>@A
was last	IY[KCI>
was on	37XRYH_
was op	@=aJBIX
was paid	_7H/N?]
was park	aINLJNE
was renew	KA0D<Fl
was return	V@CAZKP
was taken	?Q><N]W
was to	8@MHkME
was work	ZKNOKG@
was ¤	H%DLAba
wash	2W>6SP[
wash machine	9Z:CR=V
wasn't	mW@A=A0
wasser	aXKL=5F
waste	JIM0d<L
waste water	?KOMWM]
waste ⏎	cFLD@JO
watch	-].QcKH
water	g*T1a&Y
water .	]4E<^;5
water arrear	jNO@9L?
water ¤	bLA>NCD
water ⏎	cYF=?AM
watersysteemheff	TGJ?WFK
wattle	NKBTO=T
wattle creek	WANJ@Ka
way	RBWaQA=
way .	OGaEa6>
way and	?OJf;GF
way ⏎	F7AX<XW
ways	hTJ:@BJ
we af	GXIYSM?
we agre	lYL40G4
we are	JaNQ3HV
we ask	xLN97A)
we can	c5HF,ZV
we can't	DuKB(0K
we cannot	Sa>Q1Y,
we charge	YH>J8@]
we check	<YUH;G]
we collect	@5AXXa2
we confirm	3<H?lFI
we could	AFDP5eP
we couldn't	hU@=3A=
we de	dDEMCNI
we did	^BVWDF=
we do	GZV:DET
we don't	EfQ/H5J
we expect	c=IHDJO
we fitt	IOPJ^J>
we get	W;?C]Y5
we give	aFJ?7=Z
we got	1X=fIFA
we had	^BCHaI;
we have	YA5HnM<
we haven't	ZYG:>]/
we hear	QD^K.SF
we hebben	L:QV_L8
we hereby	C=LKAMi
we het	;)m@PGX
we hold	MNIX+9Y
we hope	-IaYQ>Z
we je	h6<KCDP
we keep	ZVMO8@O
we know	_LO=9[H
we leave	^BK@AFQ
we look	a;=G2>b
we mail	MDE]:GY
we may	QjQA7V"
we miss	X>J==ZV
we must	d6gE79(
we need	]A^:%HY
we never	^JCQ6=W
we niet	aELIYI=
we notic	CGGPYY>
we op	4aKEKEL
we owe	7KNh1KQ
we paid	g?Y17IV
we pay	8>Um7<@
we receiv	P;IGQJ[
we receive	_FG95HY
we said	VRGYKE6
we schrijven	PEYA[I?
we send	BCRS?K^
we shall	YTZMT>)
we should	LKB9;W]
we start	HUGZM6K
we still	Q<T=5De
we take	j:W:0@Y
we tried	dQ@=J?N
we u	F>XN^OK
we were	IIEX_@=
we will	1CR]gCL
we wish	^1UTP<P
we won't	GJR/j<A
we would	XY;<8QX
we write	4aM?FBR
we wrote	ZYGESF;
we ¤	R:ZG[I<
we'd	[Y>>FIO
we'd be	cN?>>X5
we'd hate	PlB@6@7
we'd like	HH:;<Ji
we'd love	MCK]IN=
we'd rather	TSEFCZ>
we'll	32RSYQe
we'll be	8FI<a?a
we'll cancel	hC:B?EX
we'll carry	Z6XF?>W
we'll charge	'FX3r:H
we'll collect	<WQ8f?J
we'll do	?NXIaMM
we'll give	DG><PhG
we'll have	h:8O2;[
we'll hold	<J<Y;<^
we'll keep	d5Z5aC.
we'll pay	+TBn.SL
we'll post	A9G?d?a
we'll put	XYQMCC7
we'll refund	CFJZ9Ka
we'll renew	41nATEI
we'll send	D(_]FOQ
we'll take	7Kb-aLM
we'll try	a9>SM:M
we'll write	X.RKDMd
we're	H6>RTEb
we're chang	9.X;99p
we're clos	AaLZ[;.
we're in	:BM;Aa]
we're sorry	JO@ePF<
we're work	?<JCDaU
we've	OHFAfQC
we've been	VhP<=<5
we've cancell	;6FBiKU
we've got	V6[RPDD
we've had	HI[T=PR
we've look	;EEa:aM
we've not	a_CB=E:
we've put	CYB1]UI
we've stopp	OaBH0H^
wear	X6A9C1n
weather	LH?1Z7[
weather permitt	JBG;cB<
website	_c0CB7J
website .	bH>HFDU
website and	Hf<MCGI
wechseln	?VNEYKR
wed	K1B'Z<n
wed feb	U=BB<>f
wed jan	E>T>]?X
wedd	LPBKFa1
wednesday	N/W@>Kj
wednesday february	8AKLKIh
wednesday january	P6Z>NLZ
weds	_>IE5?^
week .	8TIiIHM
week :	Q;HZBXM
week ahead	ZG[?U=E
week and	?]b6M?E
week at	ZYANCR4
week before	_IX;R5:
week end	OTMAYA=
week for	[>@CGc7
week from	b^GIG?4
week in	EL@EEXZ
week is	DhEFDH8
week notice	JOIE7E[
week of	6ZRGaVE
week so	OZ=Z;BS
week start	R9HI:?c
week to	PXANZQ6
week you	b>MHUM@
week ¤	FXH;ZBP
week ⏎	JOMdF8C
week's	V>S>SAR
weekday	AHN<ZWT
weekend	RCR*@gL
weekend .	[AG>WOA
weekly	G6[l?>J
weer	FEaTL9M
weer een	Q3jE=E1
weer op	MYRJDK=
weet	a?DEPL@
weg	RaNC=;G
weg .	Oa8RUE7
wegen	:6aTWAT
wegen der	C=_[PG8
weggooien	8BUKhMC
weggooien .	=FQLeNH
weil	R<QQO?S
weir	PU?XOFN
weiter	9Nr?A:@
weiter .	8P_?CCQ
weiter für	>MaJHFD
weiter jahr	V?WE:FS
weitere	a>aNTB(
weitere ankündigung	dHHK@NM
weitere monate	@ReIBID
weiterhin	W<bJDMC
weiß	RP?RMIT
weken	@YdOJ>B
weken .	WQKT5GQ
weken van	?7oMHL:
weken voor	JQ^G@H=
wel	9VU8dDH
wel .	RY>FUM@
welcome	<HGLURZ
welcome .	[8[CC;U
welcome to	4Y<[5<^
weld	_LF]>D2
weld llc	bMISEI4
welkom	PQHB@ST
well	I4QcAUW
well .	K:Ba<=b
well done	@;GgV:G
welli	K;F@R<e
wenden	NX=I^MA
wendy	;OHWN;U
wenn	j6PB4FU
wenn das	dB;EAMT
wenn der	a?TEHK:
wenn er	R>EGLKb
wenn nicht	G:XBGYP
wenn wir	[YT::C6
wensen	?SYISIM
wensen !	?TSLIKV
went	8,_Bc3[
went out	@:bWZK6
went through	8TG?mF6
went to	?6W=MEg
wer	caO2H>7
wer nicht	SYTH@JC
werden	L9JIKGe
werden .	I(R7UU]
were	R-:Nh:S
werk	I[UU<F?
werkdag	aF@[EME
werkdagen	bE_D:G8
werken	IKG;P@c
werken .	:^@IUMR
werkgever	:a;DZKP
werkt	Hb.AX_5
werktagen	L?XKFO[
weserland	@RBZ;FZ
west	LPFAH@Z
western	T0@O<^W
wet	O=TAX>S
weten	:VQMJ=W
weten of	@6YCGHa
weten vóór	>QJC@E]
weten ⏎	[?BI[LE
wettelijke	gQAE@LC
wettelijke rente	fEEEBLH
wexcombe	MQ?ETCW
wharf	PCa6PWJ
what	>HKKc4_
what happen	@H]F^IC
what it	GR9BeH3
what we	X7V1MAa
what you	=;KH[9m
what you'll	9MNaNFQ
what's	QPU?KIT
what's left	J^ST?F;
what's new	E<^MXMO
whatever	C_a7L:@
whatever is	8m@GGE:
whatsapp	FB_B;_9
wheel	XLD>VP7
wheeler	WFLBaG;
when	aEAI,VY
when :	?<GTZF_
when i	q3X59B2
when it	<aE49YY
when it's	=1QD_^Q
when the	WWY.:OK
when we	jKJ:Q?3
when you	_=?/"^e
whenever	:77PH]e
whenever you	B;99Ra[
where	;PGKUPY
where :	TBIKGLa
where the	MdQ8@HD
where they	>TADVBR
whether	95]M4:j
whether you	G@^FFHY
which	gJ^DHD9
which is	_EQ;W=L
which mean	aaF7FBB
which must	bGLFBLF
which the	WXW>=G<
which was	=CXL]NO
which we	EIHMcKI
which would	9HJFdLW
which you	JG=A@[]
whichever	BBV@aZ@
while	BiH-0^G
while the	H]UH>;M
while we	J=J>6;j
while you	CeB9;a<
whisker	DZUJ@Q9
whitby	JJS;TD^
whitby ⏎	VHV=XHD
whitcomb	eEWHFM@
whitcombe	^M[DHG:
white	9aHKM-_
white ⏎	=]SWUE9
whitlock	AVB?[GT
whitlock ⏎	>VHHaKD
who	E3ZIK^a
who has	Z8aC=@U
who have	O:aLKKM
who haven't	ODZCZH<
who was	<JPXAXT
whoever	GbLDADL
whole	J>[[ZS1
whole of	IR[HaK2
whole ¤	WEH_7HA
wholesale	JVEHV[>
whom	D8XC6Gg
whom it	C=LHEMg
whose	yC==1>/
why	7BM;b^Q
wichtig	BVJK[J<
widerspruch	[;BRPF6
wie	G1aHaOL
wie besprochen	VGQW;HH
wie gewohnt	1=RG^Ba
wie gewünscht	=Q<G]IU
wie immer	K*ZWaA/
wie sie	Ka>VFMS
wieder	K>cUJAK
wieder am	A<PXDJZ
wieder für	?WXEDNG
wien	aDVBGIF
wife	HAG=_PU
wifi	B@aMHST
wij	V>SARMR
wij de	i@TB7E>
wij een	[FWB<IQ
wij hebben	D<H?ZGa
wij het	e:DC5@Z
wij niet	P?ILB[U
wij schrijven	3BMAkLJ
wij u	IWGH^L?
wij uw	N4R:1;e
wij verlengen	=S_D9GQ
wij verzoeken	eLCG>JH
wij zijn	=CbKKJU
wil	ZYS;C>A
wil je	VaND;C8
wilfrid's	GGJIGHa
will	6LBjc<N
will .	[QQ@9IP
will accept	iJKC@GH
will be	?BOUXC]
will bring	Q9Df5AD
will call	B/VSB=h
will collect	3aI2kFJ
will come	.IJZLZL
will drop	T6UXYEU
will end	VX=AWL<
will follow	B?T4hAL
will get	>FJk?C<
will have	KgJa*1C
will leave	/SJ?^JS
will need	AlFIXH2
will no	WhGF4B9
will not	Xa23^5A
will pay	5S=iQ:N
will reach	:=ChXEI
will renew	+&dAdES
will ring	]P;>;BZ
will see	<aEe=@>
will send	:?AbGI[
will show	@7FjMC3
will still	NdIG=FM
will stop	=r3<H@I
will take	WG_:JAT
will then	M^@JTH6
will work	QHCF[?U
will you	N:ELFX[
will ⏎	V=Ka=EC
willemstad	c:SH=JO
willen	EPBE=Fd
willkommen	H_IGRF:
willow	4e<;QRR
wilma	=YAY>BY
wilt	SWa;5H<
wilt u	[ZN=9KF
wim	SHE9aAU
win	>@K]:aD
wind	=[TY2YC
wind up	BZXEEW8
window	IS<"_YD
window done	OCL=a?=
windscreen	HaEO9JG
wine	6PON5g8
wing	:IDXSXS
winifr	9[Daa=<
winner	9:CW7eQ
winter	;=WFShH
winter .	;LLDBWZ
wiped	+a>0XE[
wir	HK?KTFb
wir .	A;^AU?R
wir ab	TSaGEK<
wir am	JYA_B=O
wir bestätigen	@R>=dE:
wir bis	TaH73WA
wir bitten	b3@*M?Z
wir buchen	S<G2c75
wir das	ZTFY1F<
wir den	_K:5S=U
wir die	U6Z>K@V
wir ersuchen	i>D>=F>
wir fordern	dEDMDOL
wir ihn	SE;ICIb
wir ihnen	*bI]6aM
wir ihre	FPcARE7
wir ihren	TQU92]3
wir in	69Ib?D^
wir kündigen	c[8I=L@
wir leider	Ok6CGL<
wir mit	JHeLIO?
wir nicht	FYKY2GR
wir setzen	kD?@BLH
wir sind	<VQE?]U
wir uns	]<V=TH>
wir wie	45UHcJT
wir würden	P@NB<H_
wir ziehen	TSC9^I;
wir überweisen	2CJr4FC
wird	0MIaQCa
wird am	,QT8cAV
wird auf	ODG^OJ>
wird bis	7C>aA@a
wird der	OVS<=BV
wird die	TU>7/^F
wird ihnen	L:=h6E;
wird mit	=TK@[GT
wird nicht	CTE<aAL
wird vorgeworfen	aDFA9IO
wireles	?VB>]VG
wirklich	C9aZFLT
wish	I>_TO;R
wish for	=RR_DM=
wish to	GJh@DKD
wish you	d0U;G:Y
wish ⏎	<ECXLDb
wit	M]GX56M
wit ⏎	N[FY56N
with	PR:LKaK
with a	QQ:HRcA
with any	R3QJEhB
with best	6LJaRJW
with children	FNCI<I^
with days	?JPMEGY
with dr	GAES7Ee
with effect	?SISYEK
with fine	dDMKCL>
with interest	M5]dBK7
with it	LtT/67)
with kind	VLP?ZJB
with me	iEH>??N
with no	Pf<Q8U4
with one	;C[FJZS
with our	2]LN5i3
with payment	_@J=U<I
with thank	KHE+n5#
with the	BPNXO5X
with them	_;UE=BY
with this	?<GCTj;
with us	QeT=9KC
with you	2VB_KKN
with your	A=JaO[P
with ¤	oDUV19%
withdraw	HHD1?Tf
withdrawal	>#eC8Si
withdrawal ⏎	=?K>YHa
withdrawn	;+WDyK&
withdrawn .	CAZ8hB?
withheld	U<EC2Fb
withhold	?FKD;Ke
within	A>WaHWS
within busines	[>ZOMOG
within days	NAX@KSY
within six	FWK[XH:
within ten	<eFb@F9
within the	EQIV=b5
within two	@5VLQBa
without	kkJ2%?A
without a	OcX9:?G
without any	L6aY@H^
without fine	h?JJ?J;
without further	kHRE9J7
without it	OpN517<
without one	AlHMIH:
witnes	>ALIJIg
witte	<JTKYHQ
wk	IXZJVJ=
wo	/=FRMNg
woche	BRP=TRR
wochen	OPZ8IY<
wochen .	CG_@YR@
wochen nach	L;XXUM;
wochen vor	O/fFTI4
wochen vorher	TZAJ9HZ
wochen zum	=9jJ@DQ
wochenende	NFOA[?P
woensdag	>DZ9Y?W
woensdag januari	?6T<_BW
wohnbau	TD:TREO
wohnung	[Q/M:9a
wohnung .	O>;E@Jf
wollen	LRcE@F7
won	&6;q1a1
won't	=a9Bi8H
won't be	MP1;kE>
won't open	Hi>H=GH
won't pay	Q^T@<=E
won't renew	^8DKaKT
won't take	7Y4?aDT
wonen	:cBE>JY
wood	Y@M<*<g
woonsticht	e<FB7J[
word	<(VQ=8m
word ⏎	6=KD7Kl
worden	SIh?LG.
wordt	E;[a=@V
wordt de	O=fM@NE
wordt het	H7nG:K9
wordt in	1;^d>FJ
wordt niet	Di-GWGJ
wordt op	]6LT;FL
wordt stilzwijgend	a;[MENG
wordt verlengd	==SFBIZ
work	1WHdMDW
work .	;WCRU/]
work :	ACE[EMb
work day	;XG^WG;
work days	BEUcbI1
work in	6TIWAaF
work is	XLL:WGU
work on	@I7a2M_
work out	Y0T];AC
work permit	FPaMMN5
work until	FTGEY@Q
work with	IU@>OHW
work ⏎	H]?PJVB
worker	1W8X^XA
worker :	>[IY9GK
workshop	G[;Ba9M
worktop	W9C:6aT
worldwide	?UTGJX?
worri	FVaK@R>
worry	A=>:TKl
worth	9^QP7d;
worth ¤	(ZSY6aH
would	nOZ5=C=
would be	kVH3=,H
would have	5CK;nFP
would like	TNCK@WQ
would love	Ya@FEEJ
would rather	<Ag_AL7
would you	eO^J19(
wrap up	9TOG;VX
wren	4SJWWDY
wrist	UU>V-@T
writ	HNgPR:?
writ about	]V@FEHF
writ by	:9aGEG_
writ not	GDbOMOD
writ to	BLa=ZEA
writ within	b?TOLOE
write	R<lK29T
write to	JEjD67O
written	L5p6Y@B
written notice	;%qK?JV
written off	IHMBeL7
wrong	>:A[dNJ
wrote	SQDC_F5
wunsch	6QC;WRa
wurde	?"DNi]M
wurde am	?9BP]>d
wurde maschinell	D:Y[NHQ
wurden	T<JQ:XT
wx	=dDEU?F
wyk	YBFOaI;
während	[8:E=V]
während der	R;=G@W_
wäre	OB:7bCX
würden	M>MS:Fa
würden dann	aNNLBNM
x	T?5^VGB
x ray	ZIN=6Na
x ¤	bC5LNN-
x ⏎	DB;e_H%
ximena	aEQ96Fa
xx	MK3TWLJ
xxx	S5>XDTW
xxx xx	BDJZ?I]
xxx ⏎	aFMMLND
xxxx	XSPQN=2
y	GIHALSc
y a	a-LAaE4
y así	B:_KaKB
y de	YBaJ@MN
y despué	QUU><HT
y diciembre	ZH;H]M@
y el	SLDFD6g
y la	e7T1C<V
y las	:;^HDKa
y lo	N:OIYIS
y no	EDPMHAb
y que	ODMUaJ:
y se	FHT@FA]
y si	@"i>VTO
y te	C:MHZ_>
y un	=SSaFK;
y usted	aKJNFOL
y ya	c<DCWG@
y ⏎	?VQL[JQ
ya	OBV7d6J
ya está	a,I8cFK
ya no	VN]APF0
ya pagó	fGLL?KB
yann	]LDT6HZ
yard	a7AHT+^
yd	qEBE6@:
year	DaX:J?a
year !	^GSG@7Y
year .	DUhKFH@
year :	@M6V[KS
year and	PcPKCFA
year as	JaFUPK9
year at	4QlG;]*
year end	T8RVWH:
year ended	R?JSIKX
year ending	>T<5<Bk
year ends	PC>E<Ga
year finish	aFULAH:
year fixed	8dRMGJ<
year from	ZZWF9C?
year guarantee	?XEDZ:M
year if	CTaKIK;
year in	S^U@JF8
year is	]TWE9@D
year of	HH]I]9I
year old	6_^T@S,
year on	>=][aB6
year or	?^>]IZ7
year so	?a@>:GZ
year to	8XUE96a
year unles	B+aI>GW
year we	6h@BLRK
year with	99MAb@[
year without	9ESZJLa
year ¤	IJT7g<.
year ⏎	YKY-@SP
year's	kLO02'R
year's price	^TPKE@:
yearly	NLSMC3[
yearly charge	bJNBHNK
yearly plan	=B[J7JZ
yellow	HVD6M=a
yes	FLF6HjH
yes .	E_NKER;
yes by	C<AIKaP
yes ⏎	:RLF^FT
yet	hRR5-T@
yet .	_VC>4>S
yilmaz	Pc?PDF?
yo	kDSN,;;
yoga	9VaC<YF
yolanda	M:PFSK]
you	?QEaWNJ
you .	IXPYOP8
you :	;Pag-7M
you ?	;XdR'X#
you a	DK;RLIa
you about	a?KXKFJ
you accept	9<I_CaL
you agre	dCM<;HX
you all	@?JZQ?[
you and	W>JOaOH
you another	Mi@GBA9
you any	ANgLKH>
you are	;1ZLRZb
you as	IV:LQa9
you asked	NA>MI2e
you at	/B0bGL^
you back	@P9Z<e9
you believe	VaIKII6
you book	+RA=PhE
you both	f@CDFCO
you bought	/^9JV4S
you by	52Ws9EU
you came	QXSWHD>
you can	:I];Z,e
you can't	6T?B-a^
you cancel	9.aFEC^
you change	;;HB^Ia
you choose	BaIBFZ;
you chose	Y9CTO<O
you come	T7YIXBR
you could	BZ:7A]J
you days	ZTQH?FC
you disagree	R<EJ>Aa
you do	]KJLR/J
you don't	HC_]O7I
you down	MOT:NDX
you drop	p@IB;E3
you earn	WULM9DT
you fancy	8QHYB=[
you fly	EW@<X4V
you for	PD<VcDC
you from	PY>>X><
you gave	6CQYd8N
you get	[4Qj&6O
you give	9BfFMZ?
you go	3ZFUa>A
you had	PJV:;Ta
you have	UTL=DQS
you haven't	NaV6/3O
you hold	9UMT^BJ
you join	=<ND]TW
you keep	Q_V@8C<
you leave	K@A</;m
you left	UYHU<B?
you let	k=UHGA8
you like	JCP/L^S
you may	6V[GNPS
you miss	a;IM6PR
you moved	CjCa6A1
you mr	>HH<mI3
you must	KcN?-TL
you need	:RWIY7Q
you needn't	"%Iab?a
you no	:]SFZG>
you now	?=J6hEY
you off	<:VTc>B
you on	:I=yA;I
you order	KMF38bJ
you out	QNP[DM?
you overpaid	9AJaWIB
you owe	o:C"^N5
you paid	47OWoAD
you pay	;ZS:S'e
you ring	^K:>Ba0
you said	oE?4T2,
you say	8P[O4]?
you see	WLGCXF9
you send	@]?B8aV
you should	_L9Q,VB
you sign	YaG'Ha7
you so	JQ=<[EV
you start	8Z^dB=,
you stay	UQXBV>@
you still	Op97E8J
you switch	SU>I?[<
you tell	09ma<@F
you that	G[HT4SM
you the	E6OjKCH
you think	GJ?RH<b
you this	7_EMSY;
you through	0aRQ7a+
you to	H_A3c=G
you told	DF;TRD_
you took	5e:;[;U
you turn	C?6Df@N
you two	aaCFD<4
you until	cO<US7,
you up	_bB>8U2
you used	a.JaDE7
you wait	2bA]7Y=
you want	]HT4TGG
you were	s;I7aF+
you when	<8O[HAc
you will	@Z<]P2N
you wish	1P_@[O9
you with	Ic:@7Aa
you within	8^V_FL4
you would	FRaX<Y,
you write	@OZYAHJ
you ¤	=?;}-GF
you ⏎	aD.aBGM
you'd	G_RE:?X
you'd be	9ZCGCUN
you'd have	JeOQ?C5
you'd like	8ZQ3PBX
you'd rather	_)^K58X
you'll	"lCz;"K
you'll be	6g<h"2N
you'll find	=;H^=Ab
you'll get	ELEq+7A
you'll have	.AZaT8Z
you'll need	RiFE>I8
you'll pay	EaZARC9
you'll see	@:BdRGD
you're	SMUST6G
you're a	CSPO>@X
you're all	92DYQEZ
you're away	V6@@A@h
you're gett	Z:dH@SC
you're in	;Ne]I?=
you're leav	BPPQ^K<
you're not	l<<AN>T
you're on	_JF.]21
you've	P^FBY4H
you've asked	C@XCgE4
you've got	_R>ET<D
you've had	^kP9.1/
you've paid	b/PO6Ec
your	Ca?YSHK
your .	O1AdVS#
your account	DCSqN<;
your addres	0Q1R:Ue
your agent	MUK^BG<
your agreement	Caa@WG'
your alarm	Kc;CYH0
your annual	WOW;UCO
your application	[H>I7>^
your appointment	=9J:1Hq
your area	:GY=Hh6
your autopay	>HA:JDd
your badge	>X^Y@B2
your balance	*cFP[8>
your bank	=8Cyh<"
your bill	AM@HcLI
your birthday	FOJBAdD
your boiler	4VD;8=g
your bond	P0bdCA6
your book	k5S3>?N
your breakdown	GfAJCJA
your card	U3aaUE9
your case	[3JaDGR
your certificate	IfENVK3
your check	]=Ca=BD
your cheque	b=D8HT:
your child	F2HY7;g
your child's	^DHW?@L
your claim	7+Dz-PN
your code	CaS?>[A
your contact	>bDBA^4
your contract	8Rb<NNE
your cover	:eKME:R
your coverage	WUIJUK?
your credit	X1G-];]
your current	_,Ta)Na
your daughter	^W@S@F?
your day	Ha8B5AS
your deposit	QQ9aP7,
your detail	CfFQCK<
your direct	_5@8UFQ
your doctor	CPFD8H_
your door	U<+ZS]2
your driv	=aGIC^5
your e	RKU4NU[
your electricity	e:HP-Aa
your employer	2H@IcDV
your employment	DbK=9GU
your energy	>gCF>?S
your entitlement	WgG@AC7
your estimat	eUH5>JM
your faithfully	P0XDaLS
your family	aKA8VT8
your father	X?K?TJV
your file	A4W8]Ec
your final	T3DG[?S
your first	M3+@3t[
your fixed	2bL8T<P
your flight	cMGS<;>
your fob	@PIL_I<
your for	<FSV=F_
your form	:RDOYLT
your free	1aa9")L
your gas	aS>:V9K
your gift	WHW9a;K
your glass	RHME?Hb
your half	f^@585:
your health	O?E:Q<a
your id	Ja[A@<N
your information	@AJ=[G^
your instalment	aAX6MK8
your insurance	PG<K2Ed
your insurer	aPE0KHQ
your is	SVMX8@J
your january	^FPNJC=
your landlord	6?;aVD_
your last	=MP8YTW
your late	AaMAaL?
your lease	@Y^6MCF
your letter	*BT:l@N
your licence	jAHE-QO
your list	7S>>_LL
your loan	:PF.Rab
your locker	PTRCUS.
your medical	DCD6YFd
your membership	4U]4D2Z
your mind	]VQ4G8H
your minimum	Ff=GQBB
your money	+G^PD6d
your month	,~2G040
your monthly	QFHMa:H
your mortgage	MGB9j@H
your name	CDG+9h_
your new	X5@-s*R
your next	U(N@D[g
your notice	)BcTUCU
your number	aGI1LRS
your old	Fa0a"MU
your on	IICc=P8
your order	S8DTK7X
your own	RiFM2UB
your package	;HaDVa:
your parcel	78J5Nad
your passport	?Z>YM8S
your pay	76ITd@H
your payment	UR82XYD
your pension	X)<_M7S
your permit	Xa=JGFA
your pet	D>:D[Ic
your phone	N>=TZOG
your pin	7_C^CBP
your place	a[?A>H@
your plan	i4IME5X
your policy	eP^>7?:
your premium	:_BYJ?R
your present	WKK:WWB
your price	7a@S[U>
your rate	DRNaEJ8
your receipt	;A;RBXa
your record	70BK]9i
your refund	DDL_>NV
your registration	WO:?AWT
your rego	AQDL_H?
your renewal	U57UXEb
your rent	fEV2JC5
your rental	KYRVCJ;
your request	1+VFc;X
your return	N;Ge4?S
your right	QdCFDJ@
your road	;FNEB[a
your roof	D]E?FXE
your room	OjU?BA-
your salary	V?FSVA@
your saving	5;VX_R@
your say	@SEKID]
your season	?JZ=fG4
your seat	gH63SY+
your share	Y0WbA9"
your shed	=XDaDEN
your sim	GQ[9I]4
your sincerely	a@aGNFG
your six	NHCH?Hb
your state	<<NUCIa
your storage	:TbHAK6
your street	0CB84sB
your student	;OLXDJ^
your subscription	REf0K+E
your tariff	TZ9L=C]
your tax	C3@?U=k
your tenancy	1S=:eDN
your ticket	8GZ_[2D
your time	4ZGPUUG
your to	T<:_[S*
your travel	;W^J@T@
your two	Mh:7V:=
your until	7H[@VCT
your vehicle	mICDD?E
your visa	KTSYFM;
your wage	@C=_P5V
your wallet	>GG:7gP
your water	KYD<6M]
your website	Kg?NEI>
your windscreen	U[IGGU;
your work	<?^[:D]
your yearly	LELN=Ac
your ¤	8JAba?@
your ⏎	D9LSa6V
yourself	IDN^@O^
yourself .	KBLaEHV
yourselv	J7_AXCG
youssef	=QKL?Kb
yr	<_:QcK4
yusuf	Mn<U?>(
yvonne	@ZDYOIN
yıldız	iD?9IGS
yıldız ⏎	gG>:QIP
z	I@O,)7k
z .	LAaLKOK
z ⏎	EIMD:Ed
za	[#>a"KR
zaak	YKTKSN>
zaal	PQI96?_
zahlbar	V;KIYE&
zahlbar bis	Q7J&aL2
zahlbar innert	hTI<?I=
zahlen	V>DYKLJ
zahlen .	XFNBXH>
zahlen bis	vDF:2?C
zahlen sie	PO?M(WY
zahlen wir	/O>m7IS
zahlschein	n6IT0H6
zahlt	E7KNdBJ
zahlung	SO/L[P/
zahlung bis	eNOIDCO
zahlungsart	FG@IdMJ
zahlungseingang	oAB?AHB
zahlungserinnerung	VJHD[L>
zahlungsfrist	aHJ9OFG
zahlungsverzug	gJ?NEOL
zahlungsziel	z3C%B;:
zahlungsziel :	fKMD=JL
zahn	cHTHBMF
zahnarztpraxi	fEG@;HU
zahnreinigung	]DKX>MF
zanon	SZGUFD=
zanon ⏎	V]JCLF>
zapłaty	n;?26:3
zat	Q=OKXKP
zaterdag	TNUF"[H
zaterdag februari	ZKUF;IN
zaterdag januari	,SP:;cQ
ze	AJFGA@c
zeg	@S[Y8G0
zeg dan	EZLMFN=
zeggen	aOT5BS6
zeggen wij	iD<FDKC
zegt	=:ZFVKR
zehn	@?cVSNC
zehn jahre	ABaYINF
zeit	M49Wa:_
zeit .	INIHbK8
zeitraum	C-=P]>Z
zeitraum ⏎	P@ATRGO
zelf	mQA6BT4
zelf over	mE=H9IE
zelle	XHL>>YD
zero	_M[/VP)
zero .	Z<I;^N7
zes	TMT?QCM
zes maanden	aILGLGM
zes weken	EUX@UGH
zet	J,M>[^P
zettel	JBaUDBC
zetten	Q4cGKIR
zetten we	O>eMHMG
zgraggen	aaKO7<C
zich	SAJFXY@
zie	SS^JDG<
ziehen	GMP4hC/
ziehen wir	>KUDbG:
zieht	ZFRHSM@
ziekenfond	d?=X0E>
zien	A;F<a=a
zijn	NNMK8S^
zijn op	YTSK@MG
zimmer	Ia4@WFH
zin	EBiD7X3
zinsen	FMTa<F;
zinssatz	;eJ>;U?
zinssatz %	;dBA>UA
zit	GEXC?_Q
zit er	@aKJHK>
zit u	<FbFJY8
zn	NV:W9a6
zn .	RX>WGH=
zo	?ND@CYa
zo ⏎	EP@UC^E
zoal	Cb=?WFK
zolang	CS8>:_Y
zona	IaCK79T
zondag	DRX9U8P
zondag januari	C8^EA@_
zonder	[LXJ:;K
zone	Vl<>A(C
zone b	K^SKGM>
zone c	BHD:LEb
zone k	FcMKDH>
zone ⏎	^SI<X;4
zoo	SW:@<:V
zoon	YY;JRM@
zorg	_ZE?KLF
zorg dat	_ZC?KLF
zorgt	MaR<JIC
zorgverzekeraar	QSA5X?T
ztl	[]IHCK?
zu	d;JCPOD
zu %	=>BEHf?
zu .	GJSS:@]
zu begleichen	hCT@:G@
zu bezahlen	jIKC=J<
zu ende	?UVYCL<
zu entrichten	l9A,5U5
zu erheben	UI?FRMW
zu ihren	MEIa6EB
zu je	bJKCFKL
zu kündigen	^c9NEOK
zu melden	AMGGCMa
zu rechnung	7LJJjLC
zu spät	TGH^?HA
zu tun	>:PQaIV
zu viel	>FRaUJC
zu zahlen	a9D,a;0
zugang	E:QFIIa
zuid	bE=?WLA
zulassungsstelle	J:D;UKd
zum	K;aB7][
zum auf	THM[<EE
zum ende	M9OEJFZ
zum gekündigt	9HOMKKa
zum kündigen	HJaNKM8
zum laufzeitende	K?cLFGD
zum möglich	T8cU:B2
zum und	BW_K@K3
zum ⏎	nFLE8GH
zur	B_@^>KG
zurück	0?R]G@e
zurück .	3JUaJ4[
zusammen	Q?L0a[.
zusammen ¤	S7B:V^9
zuschlag	ICHa?AC
zustellung	QGI_CJ?
zustimmung	69LADBh
zusätzlich	@RSJ[T@
zuzahlung	h<DY7B:
zwar	P>[@KHU
zwart	XXTZ6B7
zwei monate	NGpIEK,
zwei monaten	>]LMGM@
zwei wochen	aBBISQJ
zweimal	X=M[=LO
zweite	NKWA7GX
zweite halbjahr	THQB:IZ
zwembad	N?L6Q8a
zwischen	.VP:9Bd
zwischen und	<USDBJa
zwolle	J?CZWCM
zwölf	H9lT;K:
zwölf monate	H9lT;K:
zzgl	AKMD@dK
zzgl .	AKMD@dK
zähler	W>?D[GS
zählerstand	>==DSJi
zł	a-.a%-@
zł ⏎	Y.0a(/B
¤	l<CaWY*
¤ !	:26A/tN
¤ .	{6OJ-QB
¤ :	b&L10h"
¤ aan	ZUOL@LH
¤ ab	^;b<8C7
¤ af	4#gDgG:
¤ after	O8C;R_M
¤ al	7aW=<R3
¤ am	oAM6;CG
¤ and	n:Da8>7
¤ ante	n3/Y744
¤ appli	_[IE<F7
¤ april	_BUEVI5
¤ are	_^GD7@5
¤ as	j>E;7EM
¤ at	c(IY/Z>
¤ au	SP6HF^U
¤ auf	QSZGDM9
¤ avant	c@7:3a<
¤ back	TQ>j36.
¤ before	dG=P6Q=
¤ behind	g4B[8A6
¤ bezahlt	]^LD5LF
¤ bis	c9:K3P2
¤ by	~";B?I9
¤ cash	@6C:h7T
¤ charg	:_HB_C8
¤ come	V"aIW4N
¤ con	ETTSRH<
¤ cost	[IM@MIO
¤ cr	BEKjLK2
¤ de	F/HNSXY
¤ deposit	W1=a.KQ
¤ di	K@;c:EA
¤ due	aD>LL<6
¤ each	n=;P"a"
¤ en	[.I_FL0
¤ entro	gE8A=DU
¤ est	U@>:=^A
¤ excl	ANhJ<M=
¤ fall	aGLEFLG
¤ feb	ZPC4DY5
¤ february	bJM;NE<
¤ fee	WCP>SDC
¤ for	d5J_IO3
¤ from	b0AJYGL
¤ fällig	b0F8FAT
¤ für	=6^AUY;
¤ goes	>.aoG<?
¤ has	g";-[X>
¤ hasta	b=KE><M
¤ if	Z*P."jH
¤ im	EbDH/2Z
¤ in	aG:RGM:
¤ incl	aKCIXI:
¤ includ	NPNTZN8
¤ instead	:XRA>YY
¤ into	V<Ad>B>
¤ is	yC4^&C?
¤ ist	ZR@7HDU
¤ iva	GVa>HR0
¤ january	p:H>J>*
¤ la	IQV<<]9
¤ last	6>PFbCV
¤ late	DNNLBcI
¤ le	Z8dJ=6;
¤ left	H4FLcET
¤ m	BKY:]DW
¤ march	a8H3HZ5
¤ mensual	8SQK>Ma
¤ mese	AKTF?^E
¤ monatlich	@CTGGGa
¤ month	^V8?V>4
¤ monthly	;a_J=G:
¤ more	aOZC/Z9
¤ must	nCY7->2
¤ no	_8FNMEP
¤ non	iCCA<F;
¤ not	I=Ka7W]
¤ now	TA[E8^>
¤ of	kHAG=G>
¤ off	'"FA+~"
¤ offen	pDKF1NK
¤ on	Q?CJv>&
¤ ontvangen	Ka?CJE=
¤ op	[0EUBAN
¤ open	u>CA0D:
¤ or	V[27:d1
¤ over	]<K3EQ[
¤ p	9XaG>IE
¤ paid	?=:@n(R
¤ par	HW]U,N8
¤ payable	aaBGA?=
¤ penalty	eIMJAGF
¤ per	Q]W40LO
¤ plus	v=UJ-7*
¤ por	ZG]@?EL
¤ pour	X=6RT6P
¤ que	D8BYeE6
¤ reach	HYCGaA?
¤ receiv	5M?&b1a
¤ remain	dDER<EE
¤ reward	R>L8Q=]
¤ réglé	?dIF>HD
¤ se	P/aaD9B
¤ sera	:?[aJI<
¤ should	]@Ha;B6
¤ si	K:l?9>3
¤ so	g8aA6FD
¤ still	a<HFVF:
¤ taken	2AXUWFW
¤ te	OBB:XX=
¤ terug	>PAaBW=
¤ that	Q>G4]^.
¤ the	KCY[RG=
¤ this	a?1]2V;
¤ to	_-ZO]0B
¤ too	fHKI:E:
¤ total	?UF6QNa
¤ ttc	ZOSEIB;
¤ uiterlijk	hI@@?HE
¤ und	dEEIIME
¤ until	B3@=?n2
¤ van	FA>TSEX
¤ vat	aCZI=HC
¤ voldaan	7lD<3@@
¤ voor	JSLTWH?
¤ vous	2=@s2;6
¤ was	J#;%e[Z
¤ water	hAKI<H>
¤ we	@@_RZI@
¤ when	U@Z<6SW
¤ which	;8U^TMU
¤ will	5DarW/"
¤ wird	3MRjGA2
¤ with	Y1Wf3V*
¤ within	JHJZDW<
¤ wordt	UB9e>G<
¤ y	A'he=E7
¤ you	I9aRVHQ
¤ zahlbar	FCI=cDD
¤ zu	Y<DX;B9
¤ ¤	|9@O5@4
¤ à	xFD3<;0
¤ ⏎	c99baS1
ª	[>I?K6U
ª rata	dABCLF=
º	HQ?&KaW
º a	=FBFa^;
º b	U-:8=^Q
º de	JMXFXJ=
º ⏎	:aNA>XK
à :	C]V=@AM
à ce	eEIIDFX
à défaut	c9aD3E9
à faire	3LJTg;N
à h	E0UBJ?o
à heur	aAFF?ER
à jour	ZIR;@RP
à l'accueil	Nf;KDKL
à l'agence	FcIHMG>
à l'article	HEaOLOL
à l'avance	cGbF<I4
à l'ordre	nGCD=IA
à la	WKS6@F]
à minuit	>iMH6G7
à notre	C>V>eF=
à nous	^MRB=GR
à partir	CNDU:ZY
à payer	Z58B[:G
à présenter	BeCE?T9
à rendre	9B@=R=g
à régler	k3J.PS0
à son	7a]GBGI
à tous	WAUE>GW
à tout	A=UUaV<
à troi	DD@[YKB
à très	?SMHZU@
à verser	h;@@KDE
à votre	VGMQ_<0
à vous	@YD]R@L
à ¤	WIMS@a"
à échéance	A^GB9FX
à ⏎	T=TRDFQ
ändern	Q=N?[MP
ändert	FIfH:MS
ändert sich	B9dIGMX
ça	e%R9VW:
è	UL>MZ<X
è a	aCNW7LU
è di	Rj<JBL@
è dovuto	8:XIbWZ
è il	ORWHUK7
è in	SNI>KFW
è previsto	QbDLCOG
è prorogato	A<kNGM;
è rinnovato	^@ALXKB
è stata	Z?9ZRAK
è stato	BTD>GCd
échéance	KcR1M1I
échéance :	aVQ6F9/
échéance annuelle	ELaNDMF
échéance du	?9]HWLU
échéance le	>YKDKHT
échéance ⏎	EJJ4i96
école	G6M:S>b
école de	QAZD@EW
écrit	R7bBRHI
écrite	W@^OFOH
écrite .	PAaONOL
écrivez nous	SRWMDX8
électricité	BH@<gKG
électro	RRFCYB=
élève	U]A9VB2
élève :	RAEEaI?
émis	LRCVYF<
émis le	JRDVZF<
émise	QaF>PE>
émise le	WHI@VIF
énergie	]4JO-c/
énergie ⏎	Q:GH&g@
étage	>H[?QJa
était	M8:UeA7
étienne	J>XZEKZ
étude	dC>R:C<
étude de	aCBS<C<
étudiant	Eg6HQH=
étudiante	MV=YEKU
été	P-7[_>Y
éviter	OAUDB^9
één	aTHMJFA
één jaar	SFaV<LA
één maand	b4NI@JT
êtes	0UK;ZdC
être	TFT9DYL
ñuñoa	VVUD8DR
óptica	8Y?RR]@
öztürk	=^FDW@T
último	ia0<@MC
último día	fZI@0BE
último pago	aHMI?IK
über	3ZH[M<V
über das	D]OCUG>
über den	<9[TH_K
über die	8LEYHBY
über einkommensteuer	QCD^FG>
über eur	FUCWYI=
über ¤	H_K8U4Q
übergabe	>cI>F[8
übergeben	ONA]UF:
übergeben .	JOA^VF;
übertragbar	@fFEBH>
überweisen	j4.TTO"
überweisen .	PAODcK<
überweisen sie	~3/":W)
überweist	gHAGCLC
überweisung	_23jA6%
überweisung bis	oJL73HE
überwiesen	:@>t,>5
überwiesen .	>GHe@KI
übrigen	DXR6[@E
क	bAI@@CK
त	a>G?>BS
त थ	a>G?>BR
थ	a>G?>BS
न	a=F?>BT
य	a@H@@CM
ल	b>H@?BL
⏎	P^2PIMc
⏎ %	K,IN5p7
⏎ .	L;FU4.l
⏎ :	1%6"~"H
⏎ a	Ga9dM>H
⏎ aangetekend	hG@MENH
⏎ aanslag	bDI7IAC
⏎ aanslagbiljet	aGC@LFG
⏎ aanslagnummer	VIE=UFI
⏎ ab	G9OBMY^
⏎ abbiamo	OA?CPH_
⏎ abbonamento	Q]S?2U7
⏎ ablauf	9tBC7E.
⏎ ablesung	O@I]7FT
⏎ abonado	:YK[YD;
⏎ abonnement	WaV:G?5
⏎ abonné	_A]F>JE
⏎ abono	J]S[8?7
⏎ abrechnung	@M>cOB<
⏎ abrechnungszeitraum	XCBYKI>
⏎ abteilung	W^BIFI=
⏎ acces	@X=FaAK
⏎ acconto	bHJ>KHC
⏎ account	I;J=a6a
⏎ accredito	7CFe3A^
⏎ acct	Y>G9aG@
⏎ ach	<=da?LK
⏎ acompte	nFHO+A:
⏎ acta	B?JGELd
⏎ addebito	P3P;_??
⏎ addres	=_CAKYJ
⏎ adhérent	P?XKXIA
⏎ administración	S?JEaFG
⏎ admission	Q@ML>Aa
⏎ admit	VZFA=9J
⏎ admitt	C;KICIf
⏎ adult	>aG>C:S
⏎ advance	:?Je4Ab
⏎ afdel	CPXTYJ<
⏎ afgegeven	=fHE>E8
⏎ after	PaIN"S?
⏎ afvalstoffenheff	aIECHGI
⏎ agence	GLUURV6
⏎ agm	U7RJ>?[
⏎ agreement	PLGQR;K
⏎ aktenzeichen	@?FYZ@7
⏎ al	IV=PaDH
⏎ all	5K9]ZOR
⏎ alle	=<@VGXa
⏎ alquiler	P=KAVJU
⏎ already	GDHb<a9
⏎ als	O<O;VXR
⏎ also	aZ@BVH6
⏎ alta	@]ZFAI>
⏎ alumna	RNS<V@J
⏎ alumno	hCD>OD;
⏎ am	7UG2R]T
⏎ amount	];FKW=@
⏎ an	]ZCMR->
⏎ anbei	Y<YJAJN
⏎ and	](a)@Hh
⏎ anke	NZ??2:e
⏎ anlagebetrag	;dBA>UA
⏎ anneli	Q7E7VVY
⏎ annual	Y;KAE5g
⏎ annulée	:LMEfMK
⏎ any	/NR>JXZ
⏎ anyone	S>FUC;]
⏎ aoife	UYDDTJ?
⏎ apellido	CcHHFG=
⏎ appartement	_=C;TDC
⏎ appel	dJCAKI>
⏎ applicant	3>E^=<k
⏎ application	N<BH?Xb
⏎ apply	P]JGA]8
⏎ apr	K=CUWAW
⏎ apreciada	N?SY<LW
⏎ april	n*D?K;I
⏎ aprovechamo	E?]OXOM
⏎ arequipa	;IYFWMO
⏎ arrear	O5FaX@/
⏎ arriv	E9R[D9X
⏎ arrival	F=@E5;n
⏎ art	O]QFSK0
⏎ ascensor	J?GLBEc
⏎ ask	=VJF@ZS
⏎ assemblée	aEXHGK;
⏎ assessment	W@KFSJV
⏎ assistenza	C_O>HR5
⏎ assurance	EDeLEMF
⏎ assuré	=gTFAH;
⏎ asunto	GPaCTK;
⏎ at	YI:SDRI
⏎ atención	TXNTFH9
⏎ attendiamo	eGKB9KI
⏎ attestation	3b?Q6>T
⏎ attiva	MZWHAD?
⏎ attivazione	G@CJRaK
⏎ au	>aPJX5N
⏎ auf	IA4]SXS
⏎ august	c9>DEGZ
⏎ augustu	LCH]<FD
⏎ aus	X6aAOK@
⏎ ausgestellt	6j<677M
⏎ auszahlung	"27~*/.
⏎ auszug	W^LK@M?
⏎ auto	DVO3_;K
⏎ autopay	<?I6p41
⏎ autumn	PDCXQG5
⏎ aux	>>_HVGO
⏎ av	U<II:Od
⏎ avis	WGSJ:=a
⏎ aviso	^2T?H=]
⏎ avoir	=EJi?C@
⏎ avviso	]@T>MAH
⏎ award	=[HEG>U
⏎ b	ZNK+>@U
⏎ back	9BAa-9m
⏎ bail	RaLGBI;
⏎ baja	L:hK8J@
⏎ balanc	eNOEFMD
⏎ balance	XID6[5J
⏎ bank	d:IUF;H
⏎ bar	E<E3fBM
⏎ base	fKJJ:CC
⏎ basic	;THu+A)
⏎ be	b;K8O@I
⏎ because	?LGb^>9
⏎ bedankt	<;VHGKb
⏎ bedrag	;<=Wi;8
⏎ before	QPCa:<E
⏎ begin	CeDC=AH
⏎ beginn	LX?B(6_
⏎ behandlung	NGGA_J>
⏎ bei	fH:V%:M
⏎ beitrag	LSM=ZD?
⏎ beitragsnummer	cBI9UD9
⏎ beitragsrechnung	X>>?WHB
⏎ beleg	DJJAaGD
⏎ benefit	6MF_NEW
⏎ bent	aIEICNS
⏎ berth	TWG>H?R
⏎ bescheid	KL>fJB0
⏎ best	@aEQ:AX
⏎ besteld	=:Dl4=3
⏎ bestellt	>9<p1;7
⏎ betaal	iNLE;II
⏎ betaald	0CAgJ6J
⏎ betaaldatum	9FJcTFI
⏎ betaalwijze	5FJHiIK
⏎ betal	<>]FdKA
⏎ betalen	O=M4^:@
⏎ betrag	==E4lU=
⏎ betreft	?HXAUCY
⏎ between	WUCN7@W
⏎ bewohnerparkauswei	DgEGGD;
⏎ bezahlt	A?IY_F?
⏎ bij	fVFK56M
⏎ bill	O6D@e:F
⏎ bird	B@E]Q?X
⏎ birth	X<NKGLb
⏎ bis	J2S8QYU
⏎ biscuit	PIZ=W<U
⏎ bise	]MMA;DT
⏎ bitte	[KB"I5c
⏎ blijft	gD8E=I]
⏎ blue	A=HHaMc
⏎ board	d@J7WC7
⏎ bogotá	ITGY=KX
⏎ boiler	?RHDVEW
⏎ bolletta	T7?=[CF
⏎ bollo	dFYH<IH
⏎ bon	>LQUa:O
⏎ bond	84IYVG[
⏎ bonifico	J>G_L:B
⏎ bonjour	=_I]H<L
⏎ bonne	B>PG2Sf
⏎ book	CW8EUf2
⏎ borrower	N=L<WEU
⏎ both	HEKc>GL
⏎ bought	Cl?5.3I
⏎ box	?TPLBYN
⏎ bpay	dHLH@LI
⏎ brake	KCN;bH;
⏎ branch	C6I_XSB
⏎ bremsbeläge	QGLEYI?
⏎ brest	@hKI8N<
⏎ bring	IL3DIQa
⏎ brother	f?H>:=T
⏎ bruto	@BIdCIB
⏎ brutto	^BEU=;A
⏎ btw	Z:E6Y5=
⏎ building	De?CRIC
⏎ bulletin	E@IYEEa
⏎ buon	@:LYZIT
⏎ buongiorno	@PTDVGS
⏎ bureau	Ha>XPEF
⏎ burgo	=PUKYJF
⏎ bus	I;NFF@b
⏎ buse	BAJMKHb
⏎ buy	8MER;WT
⏎ by	AM?WT.c
⏎ caduca	9c?=8Y<
⏎ caducidad	:kCB9E>
⏎ caja	P:RYTI>
⏎ call	IM;AEbV
⏎ calle	@=DB?a^
⏎ cambio	HQL<j@7
⏎ can	dOKY06F
⏎ can't	H9=Y<8_
⏎ cancel	3Re@;TJ
⏎ cancell	h;<C^F7
⏎ cancellation	_=<EaE8
⏎ canone	Y^S6B?3
⏎ capital	IVN/WFY
⏎ car	JbC9_;+
⏎ card	LhK+a+'
⏎ cargo	_D[>GH;
⏎ cari	M@OJVLU
⏎ carné	PcF@>D8
⏎ caro	;:bCWII
⏎ carry	9[C?>aH
⏎ carta	6U@R]=U
⏎ carte	<s?A/7H
⏎ case	6TOWV6X
⏎ cash	@'N5k;Y
⏎ cassetta	<]LL[KB
⏎ ce	KMFYPW?
⏎ centre	RSOF@IX
⏎ certificado	7SO>UDZ
⏎ certificat	TWKB6OI
⏎ certificate	)];5OSZ
⏎ certificato	=fEHDH?
⏎ cette	I]KMYK?
⏎ chang	HJa?NAT
⏎ change	Z;O2X>U
⏎ charg	<0EaQ<Z
⏎ charge	Q0@Q[BN
⏎ chassi	HcOMHN?
⏎ check	KU=aL8K
⏎ cheer	A>^ORSP
⏎ chequ	^BDW9AN
⏎ cheque	aBIU4@=
⏎ cher	YIJ5eK,
⏎ chf	h:DP7D=
⏎ chi	aLR<AML
⏎ chiamate	_RID@HI
⏎ child	D=IHWGa
⏎ chèque	_=A<[@9
⏎ chère	9fCOT?J
⏎ ci	S?]MKLG
⏎ ciao	JLN4aMA
⏎ cita	?6B=UHi
⏎ city	>ZIEZHE
⏎ claim	ED<i(RQ
⏎ claimant	HIN[>KS
⏎ clas	Kd;DDMJ
⏎ classe	ETD<<B_
⏎ clear	jALH:H<
⏎ clearview	a7KEJZG
⏎ client	OALEE.h
⏎ cliente	=LQ^UQ6
⏎ clos	D@K=4Pp
⏎ club	/VP>U^L
⏎ co	HlIX:E3
⏎ coach	[4E6]:M
⏎ code	7/>83eb
⏎ codice	KaSFNG=
⏎ col	fSDB@B<
⏎ collect	C7?Ze6B
⏎ collecte	7=D;O=k
⏎ come	DEL@gQH
⏎ commande	M:Hl8;4
⏎ comme	R=ONTHR
⏎ commencement	;lJIDF5
⏎ communication	kEDA9HB
⏎ complet	=bGFX>:
⏎ con	WZTFKF6
⏎ concepto	X@>>MK[
⏎ concerne	P:SFYKQ
⏎ concert	aALACAV
⏎ condicion	?[SJSLC
⏎ condition	A^VC=VJ
⏎ condizioni	U@ZJPJE
⏎ confirmation	?;JITGa
⏎ conformément	H?dOLOJ
⏎ congratulation	C=?aX7P
⏎ congé	HW@^=G?
⏎ consegna	H;H_:>R
⏎ consommation	cHADFIF
⏎ consumer	eEM>IK:
⏎ consumo	fANCAGE
⏎ content	<SaPNG=
⏎ contract	L_R[>8?
⏎ contraente	?YXHAHC
⏎ contrassegno	?bIICJD
⏎ contrat	:cLFV>C
⏎ contrato	X^<?9@S
⏎ contratto	XVWA8G@
⏎ contribuente	[@JQRK@
⏎ contributie	_MG9I@<
⏎ contribution	M<R8[AY
⏎ controllo	_cD=3?:
⏎ contrôle	Bj?;:?3
⏎ copia	RQFAd9/
⏎ copie	2GMFeJa
⏎ copy	8CL;^Gg
⏎ cordiali	S;SLREV
⏎ corso	Gc<<Z@4
⏎ corte	aEHC<IX
⏎ cost	YSGM[<6
⏎ cotisation	OG8ZK;Q
⏎ could	iX?83P2
⏎ council	E9F3aDZ
⏎ coupon	C5@COl5
⏎ coupure	CFKHLMa
⏎ course	LPH9Q=Z
⏎ cover	FRP3X7T
⏎ coverage	G]E7UB8
⏎ coût	MRAID=^
⏎ credit	,7Am]L7
⏎ cross	HBKCaAP
⏎ crown	e>I@KLG
⏎ cuenta	XF:PWG@
⏎ cuota	a<UHP1J
⏎ current	HVa.S@J
⏎ customer	9ILNW4g
⏎ cut	B>J@W^:
⏎ d	;SQGT<^
⏎ da	TR3Wa78
⏎ daarna	MSbE<G>
⏎ dag	MXO@J<O
⏎ dagteken	WBEVLB=
⏎ dal	2ZGEXaE
⏎ dalle	<KC>A^V
⏎ dan	a9ZD>AS
⏎ danach	J[L4E5Z
⏎ dank	=TIKRL[
⏎ danke	UQ>;0;a
⏎ dankend	7@F8iD>
⏎ das	=T>_WT>
⏎ dat	F]WI>MF
⏎ data	8SITMVW
⏎ date	APGOK>g
⏎ dated	4HH6YGn
⏎ datum	HLKDX:T
⏎ days	?h?OQC;
⏎ de	OWKCB<^
⏎ deadline	<3Z=?Y[
⏎ debe	jA9Q8E<
⏎ debit	'>D3vAN
⏎ dec	_1CIE(_
⏎ december	GBabOG=
⏎ decision	8GLTUEa
⏎ declan	]c>>8:D
⏎ decorrenza	DdQC:D5
⏎ deduction	DIMaWL;
⏎ defendant	XCK<[EG
⏎ dein	NGbIR>2
⏎ deine	3=LQ]B]
⏎ del	F-;aRRR
⏎ delinquent	hGJ?CAG
⏎ deliver	ZEAJ[H2
⏎ delivery	X8JaK1H
⏎ den	I^=RUMD
⏎ deposit	bS;U<ED
⏎ der	E9PLX2a
⏎ dernier	[>O:*aQ
⏎ derrama	n@C:B>2
⏎ description	@BK>J]a
⏎ desde	9YB@TVO
⏎ destinatario	V@Cb9F>
⏎ deux	bKL8BFa
⏎ devi	K7D<7j?
⏎ dhr	DK9aIFO
⏎ di	2.BN68s
⏎ dic	OC?QYC?
⏎ dicembre	XPC6J>S
⏎ did	ODRa<PD
⏎ die	EP=WZCS
⏎ dienst	FYIO8Ia
⏎ dienstag	Z8OBE=V
⏎ dies	>RNCY[M
⏎ dinner	7eCT=<F
⏎ dirección	TX:I]MD
⏎ direct	HBNZ^C.
⏎ disdetta	^Ge?%@8
⏎ distinti	ZGLAaJ4
⏎ dividend	@@Ma@LV
⏎ division	BaKIELU
⏎ do	S;9HNPX
⏎ dob	>WIHDIV
⏎ documento	6IH]WBL
⏎ dog	R]FF<AM
⏎ domain	HK5FaVV
⏎ don	FB=]TIN
⏎ don't	LRMa.JQ
⏎ done	GiF90GB
⏎ door	A6J<H^a
⏎ dos	]YE<>X8
⏎ dossier	OO;Pa?6
⏎ driver	[QERM9D
⏎ drop	WHC7U<X
⏎ du	)MH9Mcb
⏎ due	a8FUA=U
⏎ durata	BVQ>C_9
⏎ durée	@^QB?HR
⏎ duty	XUJ<T@8
⏎ début	A^GE<GR
⏎ décembre	AYOUXG5
⏎ déjà	SQQO@ES
⏎ délivré	EcKIGG?
⏎ dépôt	NOGT<[A
⏎ día	<@AH>Di
⏎ e	^65QHYT
⏎ each	2LPbJBZ
⏎ early	6T?;9cM
⏎ earning	4AKm<GO
⏎ ecco	UCBV8VV
⏎ een	TW=JPY;
⏎ eerste	H^F]/<3
⏎ efecto	7jIH8AC
⏎ effective	BjNCPD3
⏎ eft	[>KYII;
⏎ egregio	>WNU[L8
⏎ ein	a[L>HD2
⏎ einddatum	=k9?I>8
⏎ einde	4a::8?]
⏎ eine	IF;E7^a
⏎ einfacher	aNNLBNM
⏎ el	OAJRE7e
⏎ electricity	RaOS>AK
⏎ elle	?S=?aGX
⏎ emergency	hOHJ2?I
⏎ emil	Nd=C=E:
⏎ emisión	TRJFXH=
⏎ employee	.=@jTDW
⏎ employer	2SAB8Ao
⏎ employment	?GL^HKP
⏎ en	PJJ>aPJ
⏎ end	N<YF;=a
⏎ ende	/DU:C<g
⏎ ending	8XJD=Gd
⏎ ends	2QU;3bK
⏎ energy	c?MTILU
⏎ enfant	PVQ;ZB=
⏎ engineer	>PJCOHY
⏎ english	C=LIHKg
⏎ enter	6]KDaTC
⏎ entrada	^WAF8GW
⏎ entrega	LKOd2=;
⏎ entregado	RAI^K:>
⏎ entri	[KW?@DP
⏎ entro	XC9@XC@
⏎ entrée	Sa::5=]
⏎ equipo	>eQG=D<
⏎ er	d6SHS67
⏎ es	H3MI]:V
⏎ estate	X@V^<AB
⏎ estimada	Sa7RQ@D
⏎ estimado	>WTMQUE
⏎ estimat	KVAU8>T
⏎ estratto	ARW@<F^
⏎ et	S0JDRYY
⏎ eur	X'3[Q.#
⏎ euro	l(0AV1@
⏎ exam	c<TDA8M
⏎ examen	UcA@=R9
⏎ exces	C_ZQ5D:
⏎ exigible	o?D<7A;
⏎ exp	:b<<5^3
⏎ expect	27Fi>>Y
⏎ expir	Ig0:,b"
⏎ expire	=^A;;Z;
⏎ expiry	3n<EE;I
⏎ extra	kJC129Y
⏎ extract	RNSNYM<
⏎ extrait	GFaWEKD
⏎ factura	W2>4U=Q
⏎ facture	S15>_:N
⏎ factuur	[1?3Y88
⏎ factuurdatum	cLGHCLI
⏎ fahrzeug	<l>DBF5
⏎ fait	RRF=OQP
⏎ faktura	q=E:*@6
⏎ fall	T69WQ=X
⏎ fam	_aE@9A5
⏎ familie	P:ZD[E@
⏎ famille	=ZPFaL<
⏎ family	NdCAW4D
⏎ fare	>6H;a:Z
⏎ father's	J;NMTM_
⏎ fattura	[391Z9=
⏎ fd	?QDJDK[
⏎ feb	g.H4FFX
⏎ febbraio	TBB@JUR
⏎ februari	T6;c466
⏎ february	["FJJHb
⏎ fecha	OJ@UG9[
⏎ fed	CGNaKND
⏎ fee	MHIJa,A
⏎ fees	_AF2R8O
⏎ feliz	<aWJCJF
⏎ ferie	??HeEF>
⏎ festgesetzt	aEFX=HB
⏎ fibra	??=G]_J
⏎ file	<aHT>GW
⏎ fin	B^?QG6W
⏎ final	a/CQWW,
⏎ fine	RX?0a5;
⏎ finish	WY?A8NP
⏎ fino	<GPID]N
⏎ fire	_5GDBAb
⏎ first	M0:QUaR
⏎ fitt	9XBCB^T
⏎ five	?]K]CEC
⏎ fixed	I_I7@IL
⏎ flat	[a9LDT=
⏎ flight	:OJ[8A^
⏎ fond	cMKGEKG
⏎ fondo	bDI:ECW
⏎ food	HQJQV=R
⏎ for	6MG<aXV
⏎ forfait	WSDROE=
⏎ form	_<@QF6T
⏎ forma	D>C;fIB
⏎ formule	E@YLXKI
⏎ fr	F24329n
⏎ frai	lPCO0C9
⏎ frau	L;>SSKa
⏎ free	/O8:5lO
⏎ freundliche	JSYPOG<
⏎ fri	ODHER@a
⏎ friday	DBECAVa
⏎ from	.[IVF6^
⏎ front	TPI@EOU
⏎ fuel	CIJTeF;
⏎ full	NRB9TZ=
⏎ fund	DWBV.:a
⏎ further	J3BZWEZ
⏎ fällig	Q]B)^:)
⏎ fälligkeit	aOS+JA:
⏎ février	RSNa2>D
⏎ für	O=ISOOP
⏎ g	RUTC:EV
⏎ g'day	5^V=KJG
⏎ garage	O?F@aI@
⏎ garanti	<JOA_B;
⏎ garantie	JcF7a<)
⏎ garantiebewij	BhAC?C=
⏎ garantía	CYG=[I@
⏎ garanzia	Cb@FCPB
⏎ garden	9=VEO<h
⏎ gas	QJaMDTH
⏎ gasto	fJ?CIIE
⏎ gaz	S>SIYIO
⏎ geachte	UUA@KSQ
⏎ geb	aaK@AI=
⏎ gebi	>hBD9D?
⏎ geboren	HgE=>?E
⏎ gebühr	_ZFP<>4
⏎ gebührenbescheid	dJIG:JH
⏎ geen	aNY=3UA
⏎ gegen	K?DUQ_9
⏎ geht	_>B?PH=
⏎ geld	i<N@<F9
⏎ geldig	9w6:<0+
⏎ geliefert	:DFWZBK
⏎ gelieve	kEJC7HD
⏎ gennaio	ZCHNM;U
⏎ gent	NRH=PFX
⏎ geoff	aQG@EGM
⏎ gesamt	pB8MA?;
⏎ gesamtbetrag	/HNHnMJ
⏎ gesendet	J=XJCJX
⏎ get	X6G?Ua9
⏎ gift	8hEPW01
⏎ give	8dB?CI]
⏎ given	>bJHGEN
⏎ goed	CMDSeH<
⏎ good	0q=M6T>
⏎ graag	aEH?8AW
⏎ grab	Y>EA?YW
⏎ gracia	aRT=AA1
⏎ grand	?CJDG[[
⏎ grant	3YCi3[#
⏎ grati	<^EDF7Q
⏎ grave	Xh>ECI8
⏎ grazie	]U<P69[
⏎ green	_UWI<E@
⏎ groet	]_IHF=*
⏎ groeten	8]MGAES
⏎ groetj	Z@K<M@Y
⏎ gros	;HGc>>Z
⏎ ground	h>J??J>
⏎ grundprei	DaIAUA@
⏎ grundsteuer	aDD>RI?
⏎ gruß	SQY;WF0
⏎ grüezi	AXWGPK?
⏎ gst	lIWACH:
⏎ guarantee	AcFCA>U
⏎ guest	M3a8ZAM
⏎ gut	aXAIDG;
⏎ gute	@KZCLCV
⏎ guten	NNKVL?Q
⏎ guthaben	<JJg>KE
⏎ gutschrift	@?Kd@FI
⏎ gültig	3aF83DN
⏎ h	aC?P8:[
⏎ ha	aZ9DSD;
⏎ hai	A5eLWLH
⏎ half	a4KRHSA
⏎ hallo	Tg@X=1=
⏎ happy	Caa9]8?
⏎ hartelijke	6ZXIBHI
⏎ hasta	B^8:7ZN
⏎ have	G>PB?Wb
⏎ he's	f>K=<CR
⏎ head	?VXE@EZ
⏎ hecho	Q>C?7d=
⏎ held	BGMEIDd
⏎ hello	OV<IV*Q
⏎ here	JaXV:I4
⏎ here's	>:O<T_R
⏎ herr	f]OK1:?
⏎ herrn	YKDHaK<
⏎ herzliche	AWN?^HA
⏎ het	I"Qa0<e
⏎ heur	MAHbHHA
⏎ hey	ZM^>IL)
⏎ hi	bMAGY;D
⏎ hiermit	;bN<HJI
⏎ hire	~@OD"G:
⏎ hochachtungsvoll	_@SQJK=
⏎ hoi	[KJX@LE
⏎ hola	G[F?SVI
⏎ hold	QEMTV>@
⏎ holder	BtA]24"
⏎ holiday	GHQd;LK
⏎ home	GX;4V<Z
⏎ honorair	aFIT7G>
⏎ hora	<;C>WJh
⏎ hospital	HSLI?L_
⏎ hot	B;HFCCh
⏎ hour	<JEV_=O
⏎ hous	OFNaBLC
⏎ how	LSP7cV7
⏎ hr	/V@]X<N
⏎ huur	@X[<XC6
⏎ huurder	BdLGCG:
⏎ i	DJGEaES
⏎ i'd	cJCEHGD
⏎ i'll	ZHJ]=@8
⏎ i'm	^NK=09Y
⏎ iban	a?A6LBV
⏎ ich	b31JP@[
⏎ id	T]LSHK=
⏎ if	aJGU:>U
⏎ ihnen	_CO@9IN
⏎ ihr	?QSZ95^
⏎ ihre	@QReC>I
⏎ ik	ANFCMEa
⏎ il	MLPPP6[
⏎ im	;]CQaF@
⏎ immatriculation	EbJJDKC
⏎ important	^MKHDZ@
⏎ importe	FV8=_9P
⏎ importo	OF[LWN.
⏎ imposta	XEC?YID
⏎ impuesto	^<B?KFP
⏎ impôt	EJLU@Fa
⏎ incasso	W=TBOCD
⏎ information	Y:NFEJ]
⏎ ingang	?g?E@F;
⏎ ingangsdatum	:hQB9B<
⏎ inhaber	Eg?FF?<
⏎ inicio	MaOB8AI
⏎ inkomstenbelast	LCH]<FD
⏎ inspect	GRF@AFX
⏎ install	>aDE7TQ
⏎ instalment	sP@)/@H
⏎ instruction	4aN7FFX
⏎ instrument	BYF?9D[
⏎ insur	5mTH+?G
⏎ insurance	d3IPJEC
⏎ interessi	jKEK?LJ
⏎ interest	^>NT">^
⏎ internet	?EYBaJW
⏎ intérêt	JZO@SKE
⏎ inv	RBI1f<:
⏎ invoice	[MC8FUP
⏎ irpf	BBKcAGC
⏎ is	H3aaATP
⏎ issu	NUI5NMV
⏎ issue	dKHY7H,
⏎ it	H=KjJHN
⏎ it'll	;aIg<@9
⏎ it's	K=;FJaX
⏎ item	:LQaD4Y
⏎ iva	f.4;FIW
⏎ j	T0NRTQL
⏎ jahresabrechnung	iGIJ5KA
⏎ jahresbetrag	UEHBXF@
⏎ jahresgebühr	DKM?aGJ
⏎ jahreskarte	@gFFCK:
⏎ jan	b%B:?De
⏎ januari	KIMa43P
⏎ je	QBOZN,R
⏎ job	bVCIB5C
⏎ join	EJ=a3e=
⏎ jour	:>Q=aDd
⏎ jullie	?KYLFMV
⏎ july	gIAK0FH
⏎ june	M-AQZUH
⏎ juror	<@LUFEg
⏎ just	_Y57HDM
⏎ k	JW6W]FH
⏎ kantoor	PPIYUI=
⏎ kassenzeichen	kBB>BE;
⏎ kaufdatum	?gB>8=?
⏎ kaution	WY@N5D7
⏎ kd	ZBNZ;EE
⏎ keep	6JCNMKa
⏎ keine	:[=a:F:
⏎ kennzeichen	hO>=/AQ
⏎ kenteken	:i<>P=K
⏎ keys	JYH?N@U
⏎ kg	;cGc8>:
⏎ kind	UP52[;U
⏎ kindly	g3ARL@L
⏎ kit	L<DZVGK
⏎ kleine	MORKZL=
⏎ km	BVI=f9;
⏎ konto	T><X<KZ
⏎ kopie	QCI:[G@
⏎ kosten	aG=[6@W
⏎ kr	b:F=WJ5
⏎ kunde	aTEDPDC
⏎ kundennummer	OQD<aDH
⏎ kündigung	<'cEU>O
⏎ kündigungsfrist	@WLHSGR
⏎ kč	j03W"4%
⏎ l	JD@<RBb
⏎ l'abbonamento	9aSMTLA
⏎ l'assemblea	HDXG]L?
⏎ l'équipe	3Q]Z3:V
⏎ la	IO^CR@O
⏎ laatste	I]J@LX0
⏎ labour	fAJ=RCA
⏎ landlord	>c9IaF>
⏎ las	H-MN[Ba
⏎ last	QO<>DQY
⏎ late	O1D.aBZ
⏎ laufzeit	6OeD<U;
⏎ lausanne	TRTETL?
⏎ lave	UMCGaD>
⏎ lavoro	i?EA<HF
⏎ le	GWR_D9J
⏎ leak	BFKHgMB
⏎ lease	Oa^A7@/
⏎ leav	B>_?@Xb
⏎ leave	gH4R28P
⏎ lectura	O@GE[HG
⏎ left	L]=Ga:2
⏎ leider	QESE9L]
⏎ les	CCaP7Sa
⏎ less	VHFG_9.
⏎ lesson	WAR;b@0
⏎ let	,R=8aVU
⏎ letter	aB=88Dg
⏎ lettura	[8>A1Bg
⏎ letzte	_e2BJJ:
⏎ letzter	OY=7?aB
⏎ lever	@=Da9Z7
⏎ levy	jBECSB5
⏎ licence	Rf6;O57
⏎ licencia	HaYF7JD
⏎ license	RaMMIL?
⏎ lid	V[P9KA=
⏎ lidnummer	L_<D:V@
⏎ liebe	RVHMP7K
⏎ lieber	3f7^S:@
⏎ lief	<RTDDGZ
⏎ lieferschein	JBFP;F]
⏎ lieferung	SBIa6?B
⏎ lien	cFLH<KV
⏎ lieve	J<SIQJY
⏎ liever	_RSJ<KF
⏎ lift	U3>>F;e
⏎ ligne	QAFPaC@
⏎ limpieza	dBBG>EX
⏎ line	PDE=T=Z
⏎ liquidación	f>FT:U>
⏎ livré	ZUET8;N
⏎ lo	:EYa:G]
⏎ loan	9XAL]:R
⏎ local	WDMF>YN
⏎ locataire	TZGCOH9
⏎ location	UGaD9JX
⏎ logement	[^LEEH8
⏎ loonheff	=>Fh>E?
⏎ loonstrook	DFKaGJG
⏎ loopt	2ca@;C:
⏎ lordo	<GJcCGD
⏎ los	>LOVNHZ
⏎ lost	YWSQ6BH
⏎ lot	QKPVW@0
⏎ love	@OW8QKa
⏎ loyer	Q[A7OW1
⏎ lugano	^RKH?K@
⏎ lukt	aJJLFOI
⏎ líquido	:=Ik:B>
⏎ m	II@YMHQ
⏎ ma	?9HD=Pe
⏎ maak	fDED@HD
⏎ madame	YW;MDHS
⏎ mahngebühr	eKBMANJ
⏎ mahnkosten	YI>JYNG
⏎ mail	RU=]@IB
⏎ main	]<JG9Qa
⏎ maintenance	bAK?5IX
⏎ make	^PMD?KR
⏎ malgré	jC>MDNA
⏎ manager	9KFSTK^
⏎ mantenimiento	=RTJYJF
⏎ mar	G>ILLCb
⏎ march	M?>a/SU
⏎ marcu	N=HQ@?c
⏎ margaret	iT83M<8
⏎ mars	H=Be/9=
⏎ marzo	P8?S@Pa
⏎ material	<SJGSaU
⏎ math	<@G==Uf
⏎ matricola	EaEA?BJ
⏎ matricule	VGKCXL?
⏎ matrícula	Na?<FU9
⏎ maturity	5aLZ:CH
⏎ may	Z.8R]3U
⏎ me	g:?<=@S
⏎ mededel	c<@B6DZ
⏎ medical	UXJ9MJK
⏎ medicare	MFJY?LV
⏎ mei	HXB[:AK
⏎ member	JLNa:@M
⏎ membership	sZL9"8,
⏎ mensa	a;FIKJJ
⏎ menu	dQRBA>?
⏎ merci	S8:ObFA
⏎ met	?JaJIWP
⏎ meter	bKESA=N
⏎ method	3FHIkJY
⏎ mevr	I6CRUSS
⏎ mevrouw	?7Ja^V9
⏎ mi	GOM5E;c
⏎ miete	OWP83=P
⏎ mieter	5aYUOCG
⏎ mietzeit	VTSKEK?
⏎ mileage	OVIW@KP
⏎ mini	=9SIXLX
⏎ minimum	oRF7DC1
⏎ minut	=KNPJK_
⏎ miss	KBK7^;W
⏎ mit	JeJFKHB
⏎ mitgli	X_U=?A<
⏎ mittwoch	G>FCFKc
⏎ mme	JY9UaJ1
⏎ mobile	>AG=;Fl
⏎ mode	3DVJqF4
⏎ model	FXFC7YJ
⏎ moin	P;aFZJ:
⏎ mon	W:J?G<_
⏎ money	Z>GJQ>L
⏎ monitor	c[EF:D:
⏎ montant	G8?M[7X
⏎ month	[a=N;S1
⏎ monthly	ORaO1/a
⏎ mortgage	DZB8@;a
⏎ mot	Ub@B9:.
⏎ mother	M@ONNO]
⏎ mother's	R=NIJ[Q
⏎ motivo	/HQ>cDf
⏎ motor	:rA@3Z/
⏎ move	/MRS9La
⏎ mr	GU;OBK_
⏎ mrs	aLKJL;H
⏎ ms	?JK>U<d
⏎ must	MdB=;X2
⏎ mutuelle	dQKE@MH
⏎ mw	I_BHOA8
⏎ mwst	r@:?@:D
⏎ my	a0C=8<j
⏎ ménage	gEGC?ED
⏎ möchten	9a]FFM;
⏎ n	<g@@WKE
⏎ na	a?QE@EG
⏎ naam	Ll:@9:4
⏎ nach	Q@IIIPU
⏎ nachzahlung	c@?FNE<
⏎ name	(t8FH,S
⏎ nationality	LoNNMN/
⏎ nd	q;F?H=A
⏎ ne	6GIGbYS
⏎ net	U+=}77(
⏎ netto	8,:{14,
⏎ neu	=LWDE^<
⏎ neue	<.OCVU^
⏎ neuer	3OLSG?a
⏎ new	U4VDFYV
⏎ next	JWOOL6Q
⏎ nicht	BYRY:U3
⏎ niet	K9NZZIA
⏎ nieuwe	N[LB9?U
⏎ nieuwjaarsborrel	>=TAF=c
⏎ nieuwsbrief	<TXMLJP
⏎ night	Q6DQ7^R
⏎ no	"L9VZRi
⏎ noch	KNS9];R
⏎ nog	_]F8I<@
⏎ nom	<gJFCR6
⏎ nome	O[=KQIS
⏎ nomination	DCBIGHf
⏎ nominee	>_HBCLS
⏎ non	5PaYf>/
⏎ normal	J:EK9W]
⏎ nos	>MK^V>L
⏎ not	KXTF"f6
⏎ nota	IQEbG:N
⏎ note	^4NOHPM
⏎ noth	".>1~Gc
⏎ notice	W?SHP7W
⏎ notre	VNWDMH<
⏎ nous	NFRMP7[
⏎ nouveau	ICQ?JA_
⏎ nov	=5AJSMd
⏎ november	]7AQE?Q
⏎ now	P]D:ZC4
⏎ nr	JbMM8HA
⏎ number	TaGT7AE
⏎ numero	=DKDLCa
⏎ nummer	9fE?JDA
⏎ numéro	E@JGRLb
⏎ nur	;7A;>n3
⏎ nº	4i@>GHT
⏎ nächste	9]NL*4P
⏎ née	W[H@CFM
⏎ o	C^Q?=@R
⏎ objection	bHNKJOD
⏎ objekt	Q:==aIM
⏎ objet	JUU@D=a
⏎ oct	=LJQaHH
⏎ october	[9C3:Ic
⏎ of	ZZFIK2B
⏎ off	:UU=I6a
⏎ offen	]GDAUI<
⏎ offence	_@HPJJN
⏎ offener	[YOKEM>
⏎ offer	30=:<pK
⏎ office	_CH9AB_
⏎ official	F>OJYL[
⏎ offre	D><FFh?
⏎ ohne	TYa;2<@
⏎ old	RI<TI:Z
⏎ omschrijv	8SOOcLE
⏎ on	oKAB-IO
⏎ onderwerp	SOUIUJ8
⏎ one	YPT5ORC
⏎ online	[TKLXE?
⏎ only	a:D8:^;
⏎ ons	aAUJ?MU
⏎ ontvangen	%;<3|??
⏎ onze	==TJZI]
⏎ op	79YTYOX
⏎ open	3GTF<Tm
⏎ openstaand	/GHAjI[
⏎ ophalen	9PNGUGX
⏎ opzeggen	:,rH6E@
⏎ opzegtermijn	>H]CLGM
⏎ or	Q-?B=@i
⏎ orario	G3N=:>g
⏎ orchard	DBKF@]U
⏎ order	/D9vBa)
⏎ ordinary	@DL_DTO
⏎ ordine	G8Bj7@9
⏎ ore	@9GWYDY
⏎ original	LPQQ_B7
⏎ otherwise	aD[KJF>
⏎ our	W2@EAgW
⏎ out	I9>6S<c
⏎ outstand	G<E^]C1
⏎ over	aA@O4_<
⏎ overdue	TFO?]J5
⏎ overtime	<AI]DIT
⏎ owing	?ALIgEM
⏎ owner	@^?Ob>5
⏎ p	Z<YUC>Q
⏎ pacht	]J?GWMB
⏎ paciente	^5A5QAR
⏎ pack	RQFW<>R
⏎ paga	'=EUqQ9
⏎ pagabile	j@A@9C=
⏎ pagada	68XEjJB
⏎ pagado	/M@]j;3
⏎ pagamento	GHBaY=C
⏎ pagato	/PDZa?:
⏎ page	=FC>@Dd
⏎ pago	R=TOXA=
⏎ pague	jDDC9TD
⏎ paid	-QNUrB8
⏎ paiement	m@K?;V<
⏎ pakbon	@;Ej5>7
⏎ pan	N@aKLAS
⏎ paper	Q5aE:Fc
⏎ par	W]JZ0D?
⏎ para	Z=^9BW;
⏎ parent	L8IATB_
⏎ parish	H;FGH^V
⏎ park	ECC1TNe
⏎ part	UY@GE1T
⏎ pas	7OgC=>O
⏎ pass	=fD@D>C
⏎ passage	ZKJHU=B
⏎ passenger	V3I<==g
⏎ passé	TTB>6YU
⏎ past	T:T=;D]
⏎ patient	KQ>7YCa
⏎ patiënt	O>AIaG<
⏎ patron	LWZIXH4
⏎ pay	~0?U"AB
⏎ payable	N5:kB/9
⏎ paye	B?KeBJ>
⏎ payment	]4>^EPB
⏎ payroll	M=IH]JQ
⏎ payslip	B=KjAH9
⏎ payé	:XLAhIB
⏎ paziente	EVCCaAC
⏎ pedido	<6Fn/A4
⏎ penalty	QIE1^>P
⏎ pendiente	NHJ;XKG
⏎ pensioenpremie	GBJaEKC
⏎ pension	4DIp<E=
⏎ pensioner	U>Ia><N
⏎ per	CQMBb:M
⏎ period	;k=C6S]
⏎ periode	]=TBOA@
⏎ periodo	Y3JUHCS
⏎ permesso	FgIGEI:
⏎ permit	WjAO5=&
⏎ petit	SQ_JCK;
⏎ phone	SSSA<JX
⏎ photo	[]P>6=J
⏎ piano	VZP<JDC
⏎ pick	;>CaVKR
⏎ pin	;WL=eC>
⏎ pitch	QaTDDH<
⏎ pièc	EbIHHGA
⏎ plan	PLXLP6M
⏎ plaque	AaIU=F>
⏎ plate	WaE>B6G
⏎ plazo	_FH:T?J
⏎ please	QFAGV:_
⏎ plot	CiB7X<<
⏎ plus	B=YaHSA
⏎ policy	Pm?CD?B
⏎ policyholder	Ba<BKER
⏎ polizia	SWCE:EV
⏎ polizza	Kf@B;F=
⏎ pool	Q?DCa<S
⏎ pop	Z=Ga>9[
⏎ porto	N:B@;Da
⏎ pose	@?D?RgM
⏎ post	3ZC9H>b
⏎ postbu	<SQUOYL
⏎ posto	9_K@<]>
⏎ pour	Q4R6S_J
⏎ practical	AOECHFa
⏎ pre	Y>WJCBW
⏎ precio	ZMSI=X<
⏎ prefer	X@JCEE_
⏎ prei	=aJ8H;T
⏎ premie	=cVAAB;
⏎ premier	]GN??HT
⏎ premio	@aROCEB
⏎ premis	;eJAEJJ
⏎ premium	Xa..OC@
⏎ present	O7R?@TZ
⏎ prestazione	dAFS9FA
⏎ presupuesto	>9?<2mF
⏎ preventivo	?8>:4q7
⏎ previou	d=HPGJP
⏎ prezzo	:IeC;SP
⏎ pric	;1TFOfG
⏎ price	8JRL;aW
⏎ prima	RVT;BFI
⏎ prime	;GaZ2VR
⏎ principal	aAX0RBV
⏎ print	GBa?XP=
⏎ private	@^[N@CI
⏎ prix	W]M:2V3
⏎ priya	5dBZ;@E
⏎ process	SVLZ=H6
⏎ prochain	>SDLU;U
⏎ product	3_Q=aG.
⏎ promemoria	<6aEBCc
⏎ promoción	?>GEEd@
⏎ property	GDDWaBN
⏎ proprietor	AdIKCLE
⏎ prossima	=RZR;CS
⏎ prossimo	<ESYNHS
⏎ prot	WRSF=NP
⏎ protection	7dSB8W8
⏎ provider	E?NW@M^
⏎ provision	fDKKAMF
⏎ préavi	BVUJAK@
⏎ prélèvement	n;UB:E>
⏎ prórroga	CIbKGG@
⏎ próximo	:A^g9I;
⏎ ps	O?__6I4
⏎ puede	gUEG>MA
⏎ pulizia	m@CI5JF
⏎ pupil	aAGAEEP
⏎ purchas	DeE@W?1
⏎ put	IaF>M=O
⏎ può	aJFGFKL
⏎ période	L:XaIFJ
⏎ póliza	OcREE;1
⏎ qty	[AGV2;Q
⏎ quarter	o;D<5CJ
⏎ quarterly	MBGaTH7
⏎ que	WQLTSD7
⏎ queri	f>EHUG9
⏎ querido	9MPFDHa
⏎ question	RU>TQFK
⏎ quittung	1DK;pK>
⏎ quota	MGC6b9O
⏎ quotation	)?E87y5
⏎ quote	;>;M/n@
⏎ r	Z::_Q;E
⏎ raccomandata	cJLLFNJ
⏎ rappel	dEFBLLA
⏎ rata	P:GYOT?
⏎ rate	aY[Y78,
⏎ ray	TSBe1;1
⏎ rd	QAI@UDW
⏎ re	QYZHUI7
⏎ read	_JC8H9]
⏎ ready	W5?SU-O
⏎ real	LGJ?QD]
⏎ reason	JR?NNCW
⏎ receipt	8'BG}2+
⏎ receiv	C7GIn>;
⏎ rechnung	t<:>F>4
⏎ rechnungsbetrag	qEH?1@D
⏎ rechnungsdatum	TE@=aHF
⏎ reciba	BKOWaK=
⏎ recibimo	8VE>SLY
⏎ recibo	@4DY^AS
⏎ recibí	EYCZLJ@
⏎ recommandé	bNEMJNN
⏎ reconduction	?;iLBIF
⏎ record	@ELa>FT
⏎ recuerde	J?ZKVMH
⏎ redevance	aQYE;IC
⏎ ref	9CPGWRa
⏎ reference	ZSEIXY*
⏎ referencia	JHEX>MZ
⏎ refund	(?Ev?=9
⏎ refuse	lLNF8M=
⏎ reg	UO>a=?9
⏎ regard	GZOaW@/
⏎ regd	R_NLNM=
⏎ register	*]@RNHW
⏎ registration	UhA@29C
⏎ regular	@AXcIN@
⏎ reken	a<@KR>=
⏎ relevé	E<@Ka>Q
⏎ remain	WXF4NC;
⏎ remi	EEMa[B=
⏎ remplacement	aJLL@FV
⏎ renew	VgVA05"
⏎ renewal	QcF6G9D
⏎ renovación	=M_CDFM
⏎ rent	_M@PI9G
⏎ rental	aB]FBN?
⏎ repa	c;C;QUA
⏎ repair	P9R>:Sa
⏎ replacement	]=F6S<U
⏎ reply	I<C?7fL
⏎ report	@*?3U1o
⏎ reprise	V>NASDW
⏎ reserve	PDKFR]?
⏎ resident	>gX?S5A
⏎ respect	NSJYMK>
⏎ rest	W:CQE9X
⏎ reste	Q+:)k>4
⏎ result	DMBL9Nc
⏎ resumen	J[GH>MW
⏎ retour	6>EVY<b
⏎ retta	l:@<=>=
⏎ return	AF;ALFj
⏎ review	:LJGCGa
⏎ revisión	aC[L<JC
⏎ reçu	9MOGm>4
⏎ ricevuta	<2B0k@U
⏎ rilasciato	=lBBAB3
⏎ ring	C@H@EY]
⏎ rinnovo	<LdH9D?
⏎ road	88J>^Ec
⏎ roam	7:ZHiGE
⏎ roll	a8^>5PF
⏎ roof	MMTE=A[
⏎ room	IV<9L9[
⏎ round	MQK=a@L
⏎ route	SCC6A]W
⏎ rue	BQ?Q>X^
⏎ runs	:WLF@UQ
⏎ rupe	>DOSOG[
⏎ règlement	SEV@ZE@
⏎ réf	UWQE>BQ
⏎ réglé	Z7G8S==
⏎ résiliation	?;iL@IG
⏎ s	J:KXB@]
⏎ safe	OULC[I4
⏎ saint	GFLKX^<
⏎ sala	I8CBNAe
⏎ salaire	9ILeBLC
⏎ salario	=DJf>EB
⏎ salary	;>D_DHa
⏎ saldo	;-EA^3b
⏎ sale	16PfLaF
⏎ salle	MOFH>T]
⏎ saludo	^6dE7KE
⏎ salut	J4[<]AL
⏎ saluti	^;ZI?HB
⏎ samedi	@PKGFB_
⏎ samen	^8<7Z;;
⏎ sans	ER^>;a6
⏎ sanzione	i8G?:GS
⏎ sat	:7B@@]]
⏎ saturday	4?UAWXT
⏎ sauf	gGALBKE
⏎ saving	?U]EGNQ
⏎ scade	9gJ>^=0
⏎ scadenza	UbH&D+0
⏎ schade	BQ:TSGW
⏎ school	a2Q:a=F
⏎ schön	Q;R@a?C
⏎ se	S>UYY3;
⏎ season	@cWGT?C
⏎ seat	VXDS4[>
⏎ second	o?BHA7F
⏎ section	>aBHcJ:
⏎ security	MG]aM?5
⏎ see	=EPJXYR
⏎ seen	baJE@L@
⏎ segundo	b<CANV<
⏎ seguro	gJOF8E@
⏎ sehr	HRA[P<Q
⏎ self	IDJP=M^
⏎ send	L/CZ5HZ
⏎ senior	KNLW?TQ
⏎ sent	ZJc=>BB
⏎ september	aOEZ6D?
⏎ serial	CqFG=;+
⏎ servic	AHH>3Fj
⏎ service	YaE8U9=
⏎ servicio	FJSSV@N
⏎ servizio	J3aN_I8
⏎ session	GWDQ>=U
⏎ settle	iDI@?<@
⏎ settlement	eCLL3?K
⏎ señor	SMbF=K8
⏎ shar	@DIX>GX
⏎ sheila	MGLL=N_
⏎ shop	?TJEBDa
⏎ should	AI^RV;Q
⏎ show	=[?J,aF
⏎ si	YOZJ?MG
⏎ sie	XQH_1KA
⏎ sig	YN>^F=6
⏎ sign	"UEPBLh
⏎ signature	V2UXF<W
⏎ signora	V@VISNF
⏎ sincerely	FLXC?F]
⏎ sind	=PYIIJS
⏎ single	EdKIaJ/
⏎ sink	cLNKAME
⏎ sir	HkBIIE7
⏎ sister	LAH8f=G
⏎ site	FF?VE@c
⏎ six	g=CD;SU
⏎ sneek	Z9MR=Y@
⏎ so	>3BVV<b
⏎ socio	WQM<GAO
⏎ soep	RFDB8Ca
⏎ soft	ONP@ZK?
⏎ sold	>Y@INVQ
⏎ solde	G;<Jd9N
⏎ sollte	cHT@?G?
⏎ sollten	aVCV@MI
⏎ somme	dAR>JD?
⏎ son	m:G3,9;
⏎ sorry	<.DaM8g
⏎ sort	kCKD@HF
⏎ sozialversicherung	?=IbFGD
⏎ special	>?IK^_;
⏎ spend	8hGA9a0
⏎ spese	uAB:;D<
⏎ spett	MKQC9V[
⏎ spring	e7EO@MC
⏎ sr	SNB]KD<
⏎ sra	A6GTPaR
⏎ st	Z8BMH>Z
⏎ staat	pF@;3G;
⏎ stamp	aAHO/@a
⏎ stand	W6L<P:b
⏎ start	4aGBCf8
⏎ state	V9MRIEa
⏎ statement	X)HMN@Z
⏎ station	:RGJBFd
⏎ stationnement	KRCF[@H
⏎ statu	'U?UpM<
⏎ stay	?f9URH5
⏎ steuernummer	cFGKKHD
⏎ still	Y@P.ULN
⏎ stop	_7[N7<N
⏎ stoppen	VUQNJL>
⏎ stor	O[BG[I;
⏎ stornorechnung	1JIHfLY
⏎ street	?TJJGDX
⏎ strip	:;ID@aY
⏎ strom	aALJRL=
⏎ student	VZPKXF-
⏎ studio	^<H;TDS
⏎ su	M]DbA:;
⏎ sub	=^IEAIW
⏎ subject	H?jO>TJ
⏎ subs	^FKITD=
⏎ subscription	aCO8H:U
⏎ suite	X5L[GD>
⏎ sum	AXYQV9?
⏎ summe	D:C6p43
⏎ summer	T<CSJTP
⏎ sun	94A:W]X
⏎ sunday	RCKTVP@
⏎ swap	BB[C=KY
⏎ t	BMOYY<N
⏎ ta	PT;?a96
⏎ tag	?]EDATL
⏎ taken	>UO<aBQ
⏎ tan	GUI>;Za
⏎ targa	VbA?FH?
⏎ tari	a@KPNKA
⏎ tarif	3aVG^F=
⏎ tarifa	BW>BcHC
⏎ tarjeta	DiHB9D5
⏎ tasa	aUM@7F@
⏎ tax	V'?OS5a
⏎ taxe	cFL2MOA
⏎ taxpayer	h8IJQH<
⏎ te	XOKWO-0
⏎ tel	?ZMGNHR
⏎ tell	P[SV*=N
⏎ ten	kPB65=9
⏎ tenancy	DRERjE'
⏎ tenant	:d7TTFK
⏎ tenga	WCIVSL?
⏎ term	UDT?YCG
⏎ terme	H]RBNG<
⏎ termin	a<G=TBI
⏎ termine	T]U479I
⏎ tessera	4pP=HB4
⏎ test	9iEB=>B
⏎ text	59@[7[Y
⏎ th	XOV?7WJ
⏎ that	S7T6d?>
⏎ that's	SCDaKK?
⏎ the	UGHXG@Z
⏎ then	_N;;KQG
⏎ there	;OBcR8J
⏎ there's	VQ9UZ@?
⏎ these	4BGXA<i
⏎ they	5k?F2<H
⏎ third	b[FGAB@
⏎ this	(VF-^Sf
⏎ three	]J919aL
⏎ thursday	[KE@8BZ
⏎ ti	KRD:MZP
⏎ ticket	3P6EiWG
⏎ tiene	aDEFCFT
⏎ tier	EVP=_K:
⏎ time	CYTY=<L
⏎ tip	IH[AS@T
⏎ title	>GJI=If
⏎ titre	STHFWD@
⏎ titulaire	?o>D;D7
⏎ titular	8hG8KAU
⏎ to	^KaOA?B
⏎ toch	8M_HSI=
⏎ todo	A:?FZ]W
⏎ ton	IIQEaBI
⏎ top	F-::W2h
⏎ tot	JN<3bLW
⏎ totaal	V5;4]Q4
⏎ total	L;AIiVC
⏎ totale	T/28dW7
⏎ toute	jUGF7K?
⏎ town	2IH_?<a
⏎ trabajadora	>]=a?E<
⏎ trade	GV@@;SX
⏎ train	SWLH@HS
⏎ transaction	EBM@RK^
⏎ transfer	@KNUXFX
⏎ transport	XEP=aD>
⏎ tratta	<cBC@CR
⏎ trattenute	7FIg@EC
⏎ travaux	V@OF?Ha
⏎ travel	8SKa@[F
⏎ treasurer	dHGGBHA
⏎ trip	XiE44<M
⏎ trotz	cGEHBNJ
⏎ try	CBJDEh:
⏎ ttc	a=MAV:A
⏎ tu	K]Z3.JM
⏎ tuesday	^LL>@XJ
⏎ tuin	WUYE;H?
⏎ tuition	^7D)[AI
⏎ tutto	N=NIW^=
⏎ tv	R@BI9Id
⏎ tva	a2NC=TL
⏎ tvq	lJHD@LH
⏎ two	U?89MCa
⏎ type	8l>B:S5
⏎ término	@^TH?GH
⏎ u	@AEWQWY
⏎ uit	ZS@IBEX
⏎ uiterste	f:a.G?8
⏎ uittreksel	?VYNLOG
⏎ un	;MVUJ8Y
⏎ und	MKV><VS
⏎ under	C=SXX=W
⏎ une	DVQQ9KY
⏎ unit	RLFG^Y2
⏎ unles	iHT63>H
⏎ unser	LXF:Z?P
⏎ unsere	>7Y5d[6
⏎ until	9XBMI[N
⏎ up	IYCA<LS
⏎ usage	c]LG:L@
⏎ use	BL81O]M
⏎ usted	RW6IXI;
⏎ utenza	a???EF[
⏎ uur	P<>>R;^
⏎ uw	WW>a#7V
⏎ vacacion	>@V^FHS
⏎ valable	;g;>8TE
⏎ valid	(U/@NaC
⏎ validity	KcLLIK;
⏎ valido	DgCFD?7
⏎ valor	]GX5J>:
⏎ valuation	[9ITVE6
⏎ value	3aCW;=Y
⏎ van	?V1WWa<
⏎ vanaf	1IJBWV[
⏎ vat	]EMIQ@H
⏎ vehicle	@wH.G3<
⏎ vence	V]G:O99
⏎ vencimiento	QaO7E5G
⏎ verbale	O0B<RCc
⏎ verbrauch	lB:>IJ;
⏎ verbruik	WLRU<KM
⏎ verlängerung	L[UC>D<
⏎ versement	;FH_[E@
⏎ vertrag	8SXBZG=
⏎ vertragsbeginn	:dK<NG<
⏎ vertragsende	3cWOP="
⏎ vertragskonto	?]=B^HC
⏎ vervaldag	a8U5P;@
⏎ vervaldatum	QW>1O8S
⏎ verwarnungsgeld	JBG@[ES
⏎ verzekerde	VSZI9JJ
⏎ verzekeringnemer	?T]LFKJ
⏎ verzonden	SRYRK?>
⏎ vessel	J_DB_C4
⏎ veuillez	TMOX?HR
⏎ vi	J=QTB<a
⏎ vidange	iAHH>H@
⏎ viele	7O^C<GV
⏎ vielen	P@FOUHN
⏎ vigencia	IcO>F=@
⏎ vin	8ZLD2Gg
⏎ virement	BEJk/A@
⏎ visa	.ZF<k=@
⏎ visit	P;DUT=Z
⏎ visita	VRN;;YI
⏎ visite	bIUJ>II
⏎ void	*cAB^V8
⏎ voldaan	)BA:v>>
⏎ volgende	M6NQA7[
⏎ vom	:?C=XaN
⏎ von	/2Q6n?W
⏎ voor	OK[6a5B
⏎ voorschot	iDA@;BE
⏎ vorauszahlungen	h=B0X::
⏎ vorschreibung	cKLHCMJ
⏎ votre	:aNYK8M
⏎ voucher	GeC79BQ
⏎ vous	aXPJA=L
⏎ vreni	XSPU>K@
⏎ válido	Dk=GE<8
⏎ waarborg	Va>C@F?
⏎ walk	RXKCN;O
⏎ want	<T=8Xd3
⏎ warranty	>[IFZCM
⏎ wartung	>i?BOJ3
⏎ was	T9K@a9T
⏎ wasser	bF=?LJR
⏎ waste	AHLCaLX
⏎ water	_5L/QBY
⏎ watersysteemheff	TGJ?WFK
⏎ we	MJJVW9S
⏎ we'd	XE8P3IZ
⏎ we'll	)#^cb"d
⏎ we're	L<<OTMZ
⏎ we've	CE>VdNJ
⏎ wed	X>GD?Aa
⏎ wedd	]aJR<=;
⏎ week	EA9EhHG
⏎ weekly	T>HdIC5
⏎ wegen	;:aDNFa
⏎ welcome	I5B[FS[
⏎ well	B=bMZHL
⏎ wer	^YA;KGL
⏎ wharf	RO^J?GG
⏎ what	8LR_[<R
⏎ what's	L:aK[LM
⏎ when	>a=^H6L
⏎ where	FDMCVIa
⏎ why	:AU@dDY
⏎ wie	>R?LbQV
⏎ wilt	jHT@>A<
⏎ winter	F6A5X^Y
⏎ wir	K=3Ka<_
⏎ wird	H>Sa7;@
⏎ with	O@JRcS<
⏎ withdrawal	^:R;8F]
⏎ without	fM=A;IQ
⏎ wo	;6?<>;m
⏎ wordt	66gaY@.
⏎ work	CGS8J>c
⏎ worker	=^GX9FH
⏎ would	aMOX9FB
⏎ x	Z#3dJ9J
⏎ y	7;VLRaM
⏎ ya	VXQG?JB
⏎ year	b?IWICL
⏎ you	WF7J[?Z
⏎ you'll	:E9mF3R
⏎ you're	ZHUS@5U
⏎ you've	Ac9PK@I
⏎ your	RXIVG)[
⏎ zaal	L<A:>Ae
⏎ zahlbar	_;6PDI6
⏎ zahlungsart	FG@IdMJ
⏎ zahlungsziel	o5G/J?<
⏎ zeitraum	?39PY>_
⏎ zinssatz	:_P@@V@
⏎ zo	>LAACXa
⏎ zone	@dGGCFJ
⏎ zu	O>EH[8R
⏎ zusammen	P7T8T^8
⏎ zwei	]]JI;JB
⏎ ¤	~K,II3*
⏎ ª	gIG:E@5
⏎ º	O=C@]BL
⏎ à	RdF=X?2
⏎ échéance	LgQ(J0(
⏎ élève	N[B>XD9
⏎ émise	P]H>ME?
⏎ último	oS=@-AL
⏎ überweisung	A:?kM:4
⏎ ⏎	LSSII?a`,
};
