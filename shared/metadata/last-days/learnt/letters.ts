// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LETTER_TABLE: LearntTable = {
  scale: 0.05526,
  lines: `!	6C7RX|C
! !	WLTT@f"
! .	aLXSC:7
! a	=9K^:XT
! die	1;E=ia5
! if	CQ7@A;h
! il	TN[L?IA
! je	/HURX;U
! la	=MMHWHZ
! le	7XUJcJ<
! the	a7SQYC=
! to	jQC=@8D
! uw	DaNIBJ>
! votre	@YP^=@B
! we	LPJ/,_a
! wir	9]IG]FB
! your	Pa<Ac:5
! ¤	X*;UVF@
! ⏎	8DMUCsE
%	LD<K/~8
% %	IRKH@a=
% .	GiV@8U*
% :	_@IHSF:
% a	TTEXQC9
% and	XgBG;>4
% auf	=2<8@p9
% chf	_CSW3D=
% de	c:Q?:^8
% en	BSWKI[;
% fino	CAQA=Bb
% is	WOM[@H:
% less	=@?CCi8
% mwst	J=V<XWS
% of	VPDSa=2
% off	(=93;~"
% on	E9H@<hN
% p	CkW46I?
% penalty	iLNF>IG
% per	fIQNI>7
% skonto	tEG:77A
% sur	W?>CFh;
% to	G<F@BaX
% until	?8E49>m
% ust	PIK@Ma@
% ¤	OG>K>Kj
% ⏎	PB=TCk<
.	NV<MWH_
. %	BKJJSe<
. .	ZTTFA<M
. :	A8VXC;[
. a	RaQ?JR?
. ab	3LKNZBa
. accru	bKKJDKH
. after	FS^V;DD
. ah	NUNJUD>
. al	WX;ND^B
. all	>0TLa^F
. alla	KaN><E<
. alle	;4V>RC_
. als	dTCD9Z<
. am	HcKO->L
. an	U7LHO6^
. and	FSYBI^;
. ander	QBWFUJ>
. andernfall	OOaIBJ9
. any	YEE0S6a
. anyth	<cVKEIE
. april	GRE[86T
. aprè	^AXXD>5
. as	lNLCBN6
. ask	]<PKAYA
. at	Q@GDJ^G
. aucun	Z>8HfF7
. auf	eK1DM?V
. august	TQ=<X?U
. auto	EoCK9D5
. b	^EQZ=DK
. bakker	cWGA;ID
. balance	/_J:nD4
. because	X5P>^IW
. bei	YBZB<=U
. bel	>dKKGL>
. bent	ATMD6Ga
. betaal	aEIIHMK
. bij	a9WG7LQ
. bis	QGB>NI^
. bitte	7DQ#[_a
. book	C]??6aO
. both	aFHCIMR
. box	U;ETGKa
. brandl	jBAG7JK
. bring	^%:TN:Z
. btw	QBcUCE@
. by	[NC<R5S
. c	NTTU,HN
. call	HdN:1VI
. can	aJ>12;Z
. can't	]7FABH[
. cancel	RUVD<Q>
. card	:KD?XZM
. cash	m<E82[1
. castellano	@^FT:HX
. ce	a8LEKU@
. cette	TROT@LH
. check	V6CWF>T
. chequ	aILHBLO
. chf	h?@=GJ=
. chi	aUX@HA*
. choose	CiBBB<<
. ci	RI@V7F^
. claim	B5_eDJ4
. come	@8BMY,j
. comme	WV_H@=>
. como	>WQEBKV
. complaint	AGaLYM?
. con	CSEFfL>
. could	x4@/73I
. customer	ZEVA6I[
. d	aGO>GCR
. da	XPOZ:?4
. daarna	?V_YBB=
. daarom	_SG?:Z<
. dal	SOTFSH?
. damit	KZH=^E4
. danach	QQVI8SF
. danke	8^OHTGL
. das	BZKTM<R
. date	Q1SWNIT
. datum	KGAGaLH
. de	>TKJ[?V
. december	VAPZBS<
. decorso	X]GMGO?
. del	JG?^WR<
. den	=V?ACXa
. der	F9IKPAe
. deshalb	_CPR;KG
. despué	@RZ?>Z3
. dezember	WNKaDI<
. di	@SNFeL6
. dial	@KD^75V
. die	9]K]aK6
. diese	BMLW3@a
. dit	N=XYAMS
. dlamini	_9UMWJC
. do	AaK7EcE
. doe	APdH:F?
. don't	.DYYO>^
. dopo	DSb@5GL
. dr	Y4V=CCU
. du	8TL]OAA
. due	Z=LCZ>7
. dès	WAaKCI@
. e	^SBO(@P
. each	RWDZCL@
. een	^AZTCK7
. ein	T_M>TI-
. eine	?p<KOF:
. either	4RTKJG]
. el	UGMFdE>
. elle	T@VDXCL
. en	cET=9BU
. ends	E@EHBe8
. ensuite	QIS@TY9
. er	VV8::@i
. es	CQX3]AG
. este	=GaJWF;
. et	O@UBZEM
. f	Dj9@FGC
. fall	6YULVL>
. februar	HGT^>a<
. fees	R8TDaH8
. fill	SD?BFFa
. fin	LSVLJK@
. fino	DIZE@LX
. first	a/QSPLA
. free	;.D:YXZ
. from	YWU:=1[
. für	^a_K*D+
. g	J7QZPGS
. gardez	>QKZWK>
. geht	c2[C>I<
. get	XJH=:WW
. give	4T4Ah70
. gli	HELKaLA
. go	P=EB[AS
. god	8@HW?f>
. good	@:FJeN?
. graag	bCLMFLF
. gracia	GG>?jAH
. grazie	:BFEmHG
. guest	POTJYM>
. h	EG:aV?P
. half	pMF:3F4
. happy	>F>]S<S
. hasta	=P?JcDO
. have	OTM;=?a
. hb	aTE=DHD
. he	D:CVIX^
. her	VBI?HK_
. here's	?:VR^Q=
. hij	T>HMYNQ
. his	18[BTCb
. hoekstra	JQHSVW8
. hoor	9^QHBJ@
. hören	?^WGDK4
. i	@LY8KZU
. i'd	iMG;B@B
. i'll	H<Nb::V
. i'm	NQ5jB5)
. i've	>OQKZ4V
. ich	f>;WBJ8
. if	IX_7I>P
. ihre	I,kPXU6
. ik	f8F?VE7
. il	J@HaL=a
. im	CG^HIa<
. in	a0cAOGK
. interest	_JSM4?J
. is	h:GL=@I
. ist	dV6WJI7
. it	Kg8G<2a
. it'll	/PK_W3P
. it's	XOQ6BA[
. j	L@NZVKG
. jan	NDSOaE4
. je	DI6TrK2
. juni	WYP<ES<
. just	NOKA?L[
. jänner	ZMOHB3W
. keep	;9<+_bV
. kindly	bU^>4?4
. klachten	@P[KWLD
. kowalchuk	TQ?RXI4
. kowalczyk	TM?Z:BO
. l	VOL[GL>
. l'abbonamento	7GMGOK]
. la	STK@aAD
. laat	8BTD:Ca
. las	XTPH<IN
. last	b@I9AOR
. leave	IGZU7;[
. ledna	J?E?bF:
. les	XG[?SMB
. let	=HPE+Lh
. lindqvist	TRE=WCH
. lo	V]8KXM1
. look	SPRa9I8
. los	L;dANSP
. love	;NOZ@D[
. luego	KOXI>IO
. lunch	@>EEJFk
. maak	fS=F@I@
. mahnung	kIDI6LF
. mai	JUJ2IOV
. mail	gZO:6D8
. make	l]@6?:3
. me	lG?B:>;
. med	[^@8UF4
. member	[8]IDIM
. merci	GJV6eBA
. miss	YVHGM<I
. moving	N4lOLLD
. mr	X=XDAIa
. mrs	^;A[O<8
. mulhearne	aV<UKD4
. mwst	UVKCRI7
. my	Fh827WF
. möchten	@VVGFJ8
. na	KM]LQL@
. nach	BXNX8GU
. new	GU52da3
. next	?^B*p49
. nicht	OZA^BE6
. niet	M4T=DU]
. no	4M)7pR_
. nobody	6XFW]@M
. non	"S;]aS]
. nos	A@ZMVKU
. not	FMnT2N8
. noth	%IT]]JM
. nous	OW5SPAX
. november	_5F[IW9
. number	^LLQAD<
. of	X:EQKCX
. offen	XB=Z?KM
. og	L:7[IH_
. ohne	aRND:K?
. okafor	adKHCF7
. oktober	@^D>]S8
. on	>f^B4OG
. once	GaP=WC8
. one	D1J5IjQ
. onze	8AYZULW
. ook	[[DI?NK
. op	RWR=OBH
. opzeggen	aCPD@I5
. or	ZEKG=Z<
. order	CcA;;_.
. osei	HPR^=D5
. otherwise	c/a7:9R
. our	YHE*ba6
. owner	?MQLXNY
. p	VXJE8AT
. paid	KXM@XCJ
. para	HQmA/V/
. park	AGFGJCf
. pas	QK;T[DQ
. passé	BTdCFCL
. pay	f0A.#j)
. payment	a=a;?DY
. pensez	Jg@F@HE
. per	ZYXW2:"
. pero	aa6<>IC
. pick	?]BXCL=
. pls	fMB=G@<
. poi	RaSB3?0
. postma	I:@=QCc
. pour	@cK96aA
. pric	F8aJCL[
. price	>8QH^[J
. pued	FI1GWWZ
. puede	eKBCKFN
. può	G::BNJg
. quartal	QH>RHB]
. question	:?QH^IZ
. quien	W?XB9IW
. r	YRFPJ8F
. rate	pAA;>H>
. reed	5OPMkON
. renew	4{/D0E(
. renewal	F]WNIM=
. rent	BXZH:IU
. reply	<EUE8aY
. return	V9S9L>g
. ring	KaBP3OP
. rs	aVW4P>0
. s	YH;EOYE
. same	EKSU7E]
. sans	f]C5>Z+
. security	@PK<X_6
. see	3-L;kXK
. send	G2X9>cX
. september	a7WG6DP
. shall	4TGfQG=
. she	?ZPBYIQ
. should	WeFEJ@7
. show	]gJC7L5
. si	SaMW1GB
. siamo	:RPDIa=
. sie	>:PS_=[
. sin	]a>HDNC
. since	;NGQ^GO
. sinon	ZRX;DI@
. so	g&/.IIa
. son	I]KEZI;
. sonst	UIYA9BR
. sorry	5>UaX3Y
. stay	>hOB@E=
. stock	S)PFK[T
. su	HW>@ZHW
. t	WJBJP[:
. ta	QW9=a?2
. take	RG@UU<P
. tax	7YL^RKA
. te	?K:j]?.
. tell	.UJ2YMX
. termine	M^UJEL3
. terpstra	P=^FSKF
. text	M[R<<_=
. thank	<,DI_O]
. that	AeKOD]'
. that's	X5C?cUG
. the	OR@P[GG
. then	BadC<=>
. there's	.ZOW_9D
. they	OBHUY0W
. they're	WWFGV><
. this	9^SM^D?
. those	g]F>:B1
. ticket	NHP@]=S
. tiene	aSMG>MB
. to	YCZ#7aU
. total	O?H^EI?
. traer	[@8CT;V
. traiga	Xa:>DE<
. tranter	B?Z@Ua;
. treasurer	XVK8V:@
. tu	VVB_K5A
. u	B+?N_Ig
. um	T<_@EEU
. un	ZSX?.U:
. una	a<?M[NG
. und	U>S:T?W
. under	WVCLPE:
. une	DWQI=XW
. unit	@dTF?@8
. unles	^ET6:CT
. unser	4EOCaaC
. unsere	]HLE8La
. until	XU=C7_M
. up	]TIJDJ>
. use	Ok82,?E
. ust	U@bHCL?
. usted	@D=UeL:
. v	GWH)a8E
. va	b=PLAND
. van	MGUg<G>
. vat	LFI<SSW
. veit	XaTB=KC
. vencimiento	V<JGTHD
. visit	>d@@Q<N
. vom	U8M=aE6
. voor	STGYOL<
. vos	L>TM^NA
. votre	;T@OfAN
. vous	<VH;]A[
. vraag	]Z>KGM?
. w	@PZGPJQ
. want	OfHIA=A
. was	ZFAa<GP
. we	ZVOKM@C
. we'd	RQ4546f
. we'll	:%a^_GW
. we're	I=:UT-_
. we've	^;I6bW1
. wear	X7E@C7f
. well	5PHhO?D
. wenn	[MRH9<N
. wer	[XW:2?=
. what's	ZXJUCE9
. wie	C?mALa(
. wij	2QLfOBQ
. wil	>ZXI?I>
. will	V6]aLF8
. wilt	E]KD@PL
. wir	X?MX?PJ
. with	hAEFEFD
. without	BZ]?>AK
. would	mOR35?3
. write	a@YGFHH
. x	C?=^UBS
. y	O[Q;>DP
. ya	Z9QJYK?
. you	BBGGd.f
. you'd	EMUJ@@[
. you'll	/A.ed5E
. you're	BbJNJ7K
. your	CZ'TiEE
. ze	dU<HCMD
. zij	TQMDUL?
. zonder	VPdG9H2
. zorg	]aI>OM<
. zu	aB?@ZCM
. ¤	m-FEVR%
. à	gCd>0C5
. è	^95;7Eb
. über	]@N[<MB
. überweisen	a<F:RH?
. ⏎	aP>TIHU
:	YQ?NS=a
: %	<AR3>iR
: .	c;KCBEA
: :	4(J'=2~
: ab	N=IBCaS
: account	?<aFYMQ
: all	5TMXR@V
: am	M5Y0a@Z
: and	?:UZEIZ
: annual	9?TG_Ma
: apr	E>LEaKT
: april	1A^WI6a
: au	VB>TCGY
: august	7QBD=Li
: bank	KYK[GL?
: bis	CcU2C:Q
: biscuit	PeOCLE3
: bonifico	oDG:=J?
: c	IY8:BH_
: c'est	BO?HRW^
: chf	BJWTa?2
: d	NXI=X@D
: da	WFSW@MC
: dagen	MOGa5Y<
: dal	]P]<39D
: das	HXcD7D6
: date	>aEDPFS
: days	jB]RH7-
: de	VVHRI8H
: dear	8XM?eG9
: dec	a5HOA9T
: december	AX=^?SK
: dein	TTYC@H?
: del	KVMYTC?
: der	aLXH=M8
: die	OGfC7HQ
: dr	DMEV?A^
: du	6[X@XCS
: due	,?^?lJY
: días	>:Y]L]4
: e	;aJ>:DY
: el	CKX>aBN
: en	W9VFMLT
: enero	cW=R4J?
: er	AYaY9K6
: eur	XGQRL:J
: euro	]T0;Y0A
: f	4aN>FIY
: fam	<X;3W<c
: familie	:RWXYFK
: feb	_B32=[S
: febbraio	YT>>CWC
: februari	ZVTT6>@
: february	b4PY,BU
: fino	BYQJIL;
: flat	;^BU?JN
: frau	H^G<2^?
: from	2qB>%@^
: février	J<QL]>O
: g	9nEEHQ1
: garage	[TIASI:
: gb	<cDDTE9
: gennaio	Y3]4=U[
: giorni	S7[GBMZ
: h	LTHRN<R
: hasta	^KZK2B4
: het	VT@IVMF
: hi	SE8Oa7L
: hora	JaBD7GR
: hr	F6YU>Ha
: hrs	;IVGQCa
: i	?;O_YFL
: if	C8fGaH9
: ihr	DIhS>I=
: ihre	GHOGaM@
: il	aMUP>N6
: in	VNI=ICW
: information	A[PNXM?
: it	B@VaD]E
: j	QWMIP=J
: ja	9aX=WE6
: jan	bW=Q@K:
: januari	I18XRVX
: january	THHMJ;a
: janvier	ZQDJA>S
: je	XPIH;JZ
: jour	_@XS9SD
: jun	DLOJANa
: june	?kA.FCP
: k	QLIO9CZ
: ksh	YYH@ZE4
: kwh	YHFCXM7
: la	CaEPMTD
: les	<DQFaJS
: los	B=QHWLa
: m	7aC,g=S
: maart	TS[<C@@
: mar	9DAGT^V
: march	5TO.@4p
: marcu	K<]YBHS
: mars	YKD@@Ha
: marzo	QYLQ@KK
: mateo	@ZMK[LN
: may	O:G:N7j
: mese	Y@KJUME
: mme	ZTKE:KQ
: mo	Z?RA<CY
: monate	=I^C=LZ
: month	?M^EAEX
: mr	BDFPX1a
: ms	XT^E1CO
: must	Z^MOIM?
: mw	M_<>8^:
: n	Ga;UY@=
: net	jMOJBNG
: nil	0OJWg?<
: no	aj-T67P
: non	]U<UP?1
: none	02@:aQh
: not	k^?H5K8
: nov	:=NJYK_
: november	7lDIVG1
: nuria	hYDB3E9
: oct	_ZG9MB6
: october	>d@H7?I
: off	>SWIX=A
: on	YcB8*;N
: one	AXQFL^;
: oui	<[ZGaFA
: owner	OHHSaD@
: p	2K]Y1@]
: page	=GNBFJc
: paid	AGN<bMO
: passport	EKLE<Mb
: payment	hAK<0CT
: please	K>>IgKO
: pln	c=DCRL9
: pm	JAX4a*V
: r	[;DTQ1K
: re	E2SNmE.
: remedio	?LRHYNT
: rosa	^8DN;IR
: rs	XT=[K=5
: samstag	X:<BAYV
: saturday	Z:>@b8D
: se	DR?:MA[
: see	^VK=NE>
: september	@bG:@CW
: si	NO[G=HO
: sie	AO:aaK?
: smt	MCFPDKa
: sparer	?PF<YA^
: su	X;>6YaI
: t	:aVSY??
: tage	cNDY4B<
: ten	FHECd?H
: th	ZaIDXH1
: the	jYQ997D
: tu	3_WH<B8
: tuesday	X<ICC:^
: u	LR>VNZD
: uhr	T5B78Hn
: unit	XPRKRI;
: uur	Z<AS;Ea
: uw	<9dRWJO
: votre	ERd.EYL
: vous	4QLAaIU
: we	>QaSLQE
: we'll	:NXFaKA
: with	HCIBCDa
: x	c7D>3AZ
: y	B:HF>Hj
: you	?SA9SaW
: your	<eLA_M8
: ¤	MPCg[*>
: à	KOXBYI:
: ⏎	DT;NQ=k
;	TQ[LW9A
; a	a>_M@L:
; after	SIXT;AQ
; de	GUXJRM;
; der	O>WJDNX
; el	7MSHXJX
; es	GNeH=MB
; if	IeVGAK2
; il	XTLXAM?
; in	PWM@MDR
; it	B9Sg:?J
; la	SQK@_K7
; no	WNFB@K^
; otherwise	[J]BFC6
; se	G8ka=L<
; si	ObAKSM?
; the	J_MJ_<"
; u	6dIHJHV
; we	=4bEXFW
; you	NB=V]EL
?	]Bk46a?
? ask	]FSAWG>
? bel	Q_>BIVG
? call	N-ZPKEY
? cancel	>Z^C:66
? dan	Q]M2IUC
? dann	/QZ:ZV@
? even	QL^JBJ;
? geef	UCSZ>MG
? if	[UUIDJ=
? la	e^;E<G>
? laat	7RWZLDD
? le	W[RB=KE
? let	6Ra@EBM
? meld	EPfLFA=
? no	2Hf:ZZI
? reply	METBW?P
? ring	U[PDED<
? send	c=FIY=<
? switch	5ScE::S
? tell	ICaCY?T
? thank	jIMJ4ED
? the	]R@D;QI
? then	JJRE]?Q
? un	5MdIWB4
? we	b;Q?3_5
? we'll	X_IG<M;
? yes	9XPFEWN
? your	AfNJKA6
? ⏎	F3M/E~D
a %	aBID<Y;
a .	NbCIV?B
a :	IIRAM6a
a bill	(@L[Hae
a bit	MFGWN?Z
a c	aB9PS8C
a call	_aU:7:/
a car	OTF]MC7
a card	q:8;*<_
a cargo	INS;]F=
a carico	I5I6e@L
a casa	PJJ[8[>
a case	=8F>@m9
a certificate	MAKGHKe
a chara	QfEU;B.
a charge	_=eA;EE
a check	RG6l:B@
a cheque	SK?q'6*
a chi	NEUJB_>
a claim	E^X1S<G
a close	LdKFJB:
a collection	lEKGAM<
a computer	AZNH_H9
a copy	?LV]<CT
a courtesy	;?]?VWR
a credit	=ZFYXA-
a current	Bq?MGK7
a de	7VVDaIB
a different	GO[<ZGM
a direct	QBK=aG5
a domicilio	WRLY>K>
a due	CSMGaL@
a euro	@HQ>V_@
a febbraio	JGaKEKE
a fee	AbB@;QS
a few	PPV<SMJ
a final	S^GU4L:
a finger	[0ZB]B8
a first	CFGa?BR
a fixed	V^RHBK9
a fortnight	UYR4V8C
a free	NW==O_1
a fresh	:fD7HBQ
a friend	8KA@bd5
a full	CWC:BS[
a further	GRk?SE*
a gap	aD<K^E8
a giorni	aAXH=FD
a glance	?SaJFJN
a good	^7ZW>;L
a grace	K<dLELA
a h	ENW[9GS
a head	cBH8SZ*
a ingresar	oHK98BG
a la	aBT=QEI
a las	[DPFF>T
a late	RaKJOG>
a list	GDL@JMc
a little	;JCQ4aX
a look	4^?@XPH
a los	L9C=aGe
a m	EZK?VDR
a medical	9bJDaE>
a member	Z@NTGMO
a meno	S5eH:J9
a metà	XRA?;=_
a mezzo	I<fMIOF
a month	0a^HPO:
a month's	@6FJ@Ge
a más	b1YZ%=7
a name	8AJEFUc
a new	ItI9&9L
a notice	cYFLHLC
a pagar	g3F6P@C
a paid	8RcFYHA
a partir	QHPMXW;
a partire	AbHLING
a payment	Y3D=UAY
a penalty	kXRB4=1
a penny	SaLEE:;
a percibir	DFLaEJB
a photo	NGF>A>d
a place	h=634,b
a plan	OTZHAO9
a plazo	6WI=7?d
a posto	'=@EtI;
a prepayment	m;KFD>:
a presto	IaAE<WS
a quarter	DARJOa@
a questa	=UZY9F@
a quick	;eVE>@B
a r	P9XVSHB
a rate	jGK9BGC
a read	YCIA]K=
a refund	9GD,dYX
a restrict	bJLLJND
a review	^UEC6?P
a s	hBP>K?C
a saldare	hKHB<HD
a second	[E@N3[M
a service	=N[IDKU
a short	=NHYF@[
a sign	^>OED@V
a single	=h:E^N:
a small	dV>88J@
a special	VXDRFD>
a student	UHED<G_
a su	'SWcLBS
a suo	D@DfK?N
a tax	R?LDAaT
a tempo	M?:DWIa
a term	HIcJFJG
a thing	6UTUTID
a ticket	aWJHA@D
a todo	T=:aKDG
a tu	B<aEYEO
a tutti	Y3V:5MY
a u	aGDGNFO
a un	?VQWGFK
a usted	QCaJELE
a v	@[]NAMC
a voce	=O^JGKP
a vroom	R@ICOWS
a wait	FYTYJJ;
a warrant	kAJE9?F
a week	EF<_MHT
a year	'Qp=PP<
a ¤	?7WQK_Q
a été	V3.]aAS
aalst ⏎	XTIDJX:
aan	aWO[2G>
aan :	MGUV6aH
aan de	WLH-TIT
aan euro	DTWLDM?
aan huis	XFFA6F^
aan je	EB?aWIE
aan ons	_:^?EJR
aan vast	E.[@;aT
aangetekend	WQQE9KM
aangetekend ⏎	aNDLFNC
aangifte	UCZTHI>
aankomst	BCBAYEa
aanman	V@>DaL?
aanslag	_=K2S??
aanslagbiljet	d@?UFE>
aanvraag	;UHYB>Y
aanwezig	33DQ==k
ab	INK?ERZ
ab .	=F_FGA]
ab :	'Y?8h?P
ab dem	B[PFN<R
ab uhr	D1E54Wf
ab und	FHUH=HX
ab ¤	;>E>?j7
ab ⏎	ZW2MJ4;
abajo	iDLG=KA
abara	GQQW2DW
abbey	M?CSEG^
abbiamo	MC9LXA[
abbiamo ricevuto	@98BaI^
abbonamento	;cU1D]"
abbonamento annuale	:Y^DBD@
abbonato	[<RA>DS
abbraccio	H2[8NDZ
abbuchen	dLMI?LL
abbuchen .	dLMI?LL
abbuchung	cCa<5@B
abbuchung :	WVUC<HC
abbuchung ⏎	_JPJCG=
aber	a<YGX:;
aber nicht	;eKLBLB
abernathy	^Q@@OEO
abernethy	R<^a8E?
abgeben	UT8=6>[
abgebucht	0IU1hAW
abgebucht .	-2F8hG_
abgegeben	71>S;=i
abgeholt	QUB=N=R
abgeholt ⏎	OVCBI>U
abgelesen	aF4B]K?
abgeschlossen	<TaIWM;
abholung	8TLGYFS
ablauf	LbK@M>;
ablauf .	9[eF=H4
ablauf :	DgDJEM;
ablauf der	Q:RJ>L]
ablauf gekündigt	QLZNLN@
ablauf uhr	DfGIFG6
able	Xc<O0O9
able to	Xc<O0O9
ablesung	H7P[BCa
ablesung der	J@DW>F]
abmeldung	CQ6ZZLW
abn	MLUMZH8
abn ⏎	MLUMZH8
abo	OJcMMD1
abo bis	JEaOMNB
abogada	cAALAOX
abona	T756j@6
abonada	<_N@ZI<
abonada el	?a?CVI>
abonado	4fFWWB/
abonado :	Ca;QNMC
abonar	[=?3Oa9
abone	nED>3IS
abonnement	9oc->07
abonnement est	?Q]JSEI
abonnement loopt	KVOLSN>
abonnement op	A7fH=GB
abonnement se	;_SIBI<
abonnement ¤	]D>AKIH
abonnement ⏎	EXaG;I5
abonné	OKj>5FF
abonné ⏎	OP]J@LP
abono	QUKW+0Z
abono en	XDKb9I@
abono joven	@o7DDB:
about	"V@NU=p
about .	Z>KP?ZO
about a	BaUE@@L
about february	2?J<e?a
about march	=@ZXDWR
about our	mHKECM>
about ten	V=NIIMa
about the	*CHdI5e
about to	0^EW;5O
about your	FnTSA;"
about ¤	AY:?AJa
above	bVE&CXD
above .	aDTJ@KP
above the	aCC8<VU
abrazo	9TQ;Z9X
abrazo ⏎	:OPEbEN
abrechnung	VN3a>@C
abrechnungszeitraum	UA8XYI:
abril	?[OHRON
abril .	RUVLLM<
abroad	8[_V>S=
absagen	:?RVFJ_
abschaltung	dFHF>JI
abschlag	T=D;dG7
abschläge	P;GZN@K
abschläge ¤	TH>OXMG
abschnitt	EDC99;h
absent	8;W@GXa
abteilung	[^@IAH=
abzug	qCJJ1=B
abzug bis	iKJC=GH
ac	]@M=FFc
acaba	<eQ8R9+
acaba el	?aZ:8:0
acacia	7OVT4ZN
academia	a5=UWV5
academic	L5=W9Ad
academic year	O:=X;EU
academy	aPCX:?E
academy ⏎	TEKaEF?
acc	b;D;S>B
accept	L"Rg^S?
accept .	PJX^;H>
accept by	;ILX?bK
accept it	K=EPD>c
accept this	:HH?SaV
accept your	;:?[eF;
accept ¤	jFKC?AC
accept ⏎	HCKYWD?
accepté	aQC?@FT
acces	OlF=N54
acces to	YUTBVI<
acceso	Z]ND9H8
accolta	P=C_NI:
acconti	aDE:SKC
acconto	U6@D[A7
acconto versato	VJL>UKB
accord	CFFB7aa
accordé	VVB_?K@
account	P0E_e=G
account .	B_:]Z(3
account :	M6KUYAK
account and	7@KOaaL
account are	=XV^9AE
account as	X8E]JJG
account balance	2>I#vDA
account before	[JXB:W:
account by	cF6t"-"
account clos	F>JUaG?
account ending	I>WZQFK
account for	^MS1M<J
account goes	iBL??L>
account holder	R=LB<Hd
account in	HFIMW]:
account is	H/:DsO=
account number	SMF,"Gp
account of	C;K0^>_
account on	K4GShI8
account statement	BEHF:Lj
account that	A]A]BI>
account to	o:F=7C;
account up	dDFSIK?
account we	A>?_VNS
account with	[<L7UIK
account within	IIL[QL>
account ¤	iFIP=D2
account ⏎	T@RG62j
accreditata	5HHhTJG
accreditato	5@Bj;JI
accredito	0:Ag1@U
accru	[AIR7EO
acct	_2;<c:+
acct ⏎	cFIKLD@
accu	BbIFAFA
accuson	BCPEcM?
accuson réception	BCPEcM?
accè	LT[@SD:
aceite	F=A>UF_
acequia	cFaH8IC
ach	<;dP<K_
achat	TZD5QS8
achebe	RPSKX;D
achebe ⏎	V;J>ZEY
acheté	>dPE=ED
acheté le	FaGICFG
achetée	7a=L;a7
achieng	_?G=FYI
achille	<HQG_FW
acht weken	9RMV[IR
acht wochen	SSGKaK:
achter	NSA>ZW4
achter de	HVG@RZ7
achterberg	HiCCHQ0
achterberg ⏎	IbHMN@;
achterstand	P_AJ<OK
acknowledgement	=JK:[Ld
acompt	MFB6bGE
acompte	i?@W+M/
acompte de	KFH[;SC
acorn	Q7AOT9W
acorn nursery	A>D;aD^
acqua	ZUE;MHU
acquedotto	D=AdF>W
acquedotto del	IGHbKE:
acquisto	a^D5<DA
acquitter	kHHF<LG
acquittée	%aA4t@?
acre	XhG==G8
acros	X8G>;aT
act .	U<IK^NI
act for	F<K==_^
acta	B5B>ZFe
acta de	>>JEYL]
acte	TRCWAV<
action	>1E]_G[
action is	>GB@WI^
action need	;HLbYI3
action ⏎	<FLRBMc
activa	?LUGaJS
active	?fHFRC2
activity	G?C=FQ^
activo	<[NGaLG
actual	U?hU)CM
actual ¤	a@DIDMV
actual ⏎	Z>VKAKa
actuelle	@>aI@JW
acuerdo	K<QB^JJ
ad	VX?>MNP
ad adempiere	cJFJGNH
ada	He>C4HR
ada lovelace	?i@G9LB
add	sE=:0^9
add a	F=GSAaH
add ¤	g@A>J[7
addebitata	=?hJTNF
addebitato	3^FVaJD
addebiteremo	<IfLHG?
addebiti	=OAFOH]
addebito	60^4v@7
addebito diretto	J=DBaID
addebito in	HGT?eD7
added	f>UV=@@
added .	gIMI=IE
added to	cC]R9H;
addition	GFMAIMc
additional	aAB9XB?
addres	.a2FHZa
addres .	<JFMaHT
addres ⏎	BTJAEFa
adempiere	cJFJGNH
adesso	R@eLGN>
adeyemi	<LJSeHJ
adeyemi ⏎	BNNCcKG
adhérent	MOOKXS4
adhésion	BSaGUL>
adicional	^?TMSOA
adicional .	Y?UNVOC
adjust	;,JWd=R
adjustment	E;PJcGL
adjustment ⏎	@JXJaOU
admin	b@@LME?
administración	S1N5aCN
administración :	EHCJdLO
administración de	NAZ>NJW
administrador	bHSEJL<
administratie	bJMCKH9
administration	K6Q<<Wf
administrator	RDPa:EE
admission	X,>:ONb
admit	T[@<96M
admitt	H:ID]C[
adresse	U?XA[E>
adriatica	8EGVaHZ
adult	:i1]NJ@
adult ⏎	7UGPWRO
advance	ZL^]A14
advance .	AFgNGMB
advance on	DcFDXJ8
advice	0QIv/8?
advice ⏎	%LMu,?I
advise	JbI@<HF
adviser	HYHFVT@
aert	AH;M^>N
aert ⏎	EJ<3_?Q
aeschlimann	XSWFBN<
af	?eR*W1C
af .	OLU1E;]
af op	BkB?N?6
af te	a8QAUE=
af van	2[R:XI=
afbetalingsplan	cICNEOJ
afdel	@O[SYK=
affect	B17<>Cu
affect .	87D?BIo
affitto	bBPD4EK
afgegeven	8fJDMG9
afgelopen	:aOUBI<
afgeschreven	a3IAFGS
afgesloten	]@>@LCZ
afgesproken	HfEJ=K7
afloop	TUVN@NH
afraid	B]aV7H4
african	[KJU>NJ
afschrijv	.Be?^DL
afsluit	aDIDUI<
afspraak	7WJG[EP
after	a_K:9NG
after .	LQC<GRa
after april	J]T@;:R
after days	B5aaCIN
after december	XMIU=a2
after due	gJNC?NC
after easter	KS[JRF9
after february	Ea>=?WU
after it	aSHEBMF
after jan	CVLEaGD
after january	THE>4h,
after march	a_62MT<
after that	Mg[:)@N
after the	T=WLNKO
after this	XHY?NQ@
after which	Q_JDPI<
after year	9]KF:ZP
after you	BIaZ=J9
after your	WHLSS?Q
after ¤	aMNKHMF
after ⏎	K^?>VX(
afternoon	FSF6Q9a
afterward	US/:9FZ
afterward .	[?;>>=d
afvalstoffenheff	NEE9^EA
ag ⏎	MN;M^NM
again	OTI9Q0a
again .	K^aRN?7
again before	9aLCZKI
again by	9=?TSGg
again for	SQaF?I=
again from	:9H=9Sj
again on	QVF<GGX
against the	4WVFGMa
age	B=H7FSo
agence	@GSIKR]
agence de	M?[YHY@
agencia	gA6X:H6
agency	PIBTQ5T
agency .	fDIDQL5
agency ⏎	IRHXS9I
agenda	LKQX<VJ
agenda :	^WQLEL9
agent	JEJUQd,
agentur	?FRION^
agenzia	hJJO:D5
aggiornamento	DcJGDJ;
agm	_AIHA8V
agm on	aO:MQ?K
ago	Di?EC;@
agosto .	MAgOKN?
agre	PS7f*%T
agre .	-IATQBf
agre to	M]IO5>V
agree	cI=M4PP
agreement	8jU<I1Q
agreement .	^GZFGM?
agreement come	;fRF@K9
agreement has	E=aC^OD
agreement is	EYX>aJ2
agreement sign	9TFG@F_
agreement ⏎	?eF+33[
agréer madame	<SJJUMZ
agua	A8NbU=K
agua de	QJC[;JT
agua del	9JEePIH
ah y	MRYGHC;
ahead	LDX;TFW
ahead .	:LWOVGV
ahead of	G3a<]D[
ahmed	CaEKEZ4
ahora	^@LFCMY
ahorro	I:IZ9Ha
ahí	LURBXB7
ai genitori	^?PGSM:
ai sensi	UIUK@MW
aid	Aa:@YHK
aid at	IoKJIB/
aide	IFJd<TA
aids	B_IEPU=
ailleur	>aOLLKB
ainsi	L:^MFWF
air	SRC7KMS
aircon	[XVIAK>
aire	@7Q>]GX
airport	5KGUeIE
akela	eA<:Q=K
aktenzeichen	>?CZX@R
aktenzeichen ⏎	FBH[T@8
al	FWJE?M_
al .	X?QVNQJ
al :	^GJF5Ia
al aprile	]_GG:D8
al año	@=]B=HY
al banco	=[VGYJA
al betaald	_Z<R=MB
al cliente	PQ]C=KN
al cobro	<fYC9N=
al correo	K9gEGK<
al corriente	G<?BPEa
al de	NR?L9XY
al dicembre	;9FQXAa
al día	UF:DSJa
al een	DDPIaLG
al febbraio	1YV5,_W
al gennaio	JO=JC0c
al giorno	;bTFDJF
al giugno	MZMGSH2
al luglio	C_MGDI:
al maggio	;3bE>Ia
al marzo	HMZ<LPN
al mes	8dPS@94
al mese	0GeT5[(
al numero	3@VFdH2
al per	]AJ<:H[
al più	<5XbIGE
al ¤	@<>7D;i
al ⏎	T^>H4,]
alarm	>lM-I1D
alarm monitor	IVTHHK:
alarm ⏎	BNKA=A]
albacete	VQJU;Z;
alcuna	;[BITNa
alder	gRK=.<V
aldou	aMVR;?B
alert	@CHGVd<
algemene	QXTHHL@
alguien	Q4Pa7JX
alguna	C;[NHOW
all	)EDT[[X
all .	LG>LB1f
all at	PVKXZ7.
all day	=QIHD@a
all in	T@^IFHN
all member	J>H<UF_
all of	I-TXFB^
all paid	4WA^Q9B
all set	E8M=AHe
all staff	8_=^<CI
all the	UNMQQP>
all your	FK;/cXB
alla	Ai?MD6U
alla scadenza	4[MKcMA
alle	C;O3NVk
alle .	9YO909g
alle stesse	HDdNMO@
alleen	BDJ7QX[
allegata	h;WH9LD
allegati	fFI=>LE
allegato	w9A;7CK
allegato .	eLDMHIL
allein	BaKKGJ<
allen	^;^GLK1
aller	>Sc:<IR
allergi	U@JKHE]
allo	UE>;SBX
allora	?[OKBMQ
allotment	NV_HL:F
allotment plot	VF]GJI9
allotment society	C]@EUHH
allotment ⏎	?WE[2C[
allow	G^=aB3J
allowance	DLOpD<&
allowance ⏎	NAJ]WF;
allée	GWGZIK@
almacén	UBNOK>W
almenara	5ZE?gE=
almendro	Y?MG5Ia
almeno	L=lIJJ@
almost	5o;7]?3
aloi	TZCC9IU
along	PgQV/I+
along with	N[Oa9H8
alor	YVX@;H:
alquiler	VEN6LEX
alquiler del	hRBFBL?
alquiler ⏎	XRICQI?
already	D7:VUS_
already .	7RMA]VT
already paid	aSEV3DI
als	XJaN>W9
als de	Q8STUJ=
als je	:NQBDaT
als tage	WBJ^>NG
als u	?XjN;A*
also	qBZMH2-
also bis	]]T<=C2
also nicht	JO7^YNF
alt	;;D4k?<
alta	B]TPD3N
alta ⏎	OH>aPE:
altdorf	aJOSLH=
altdorf ⏎	JOQXQK@
alten	6FTDCCb
alter	GRK?TIW
altijd	K&Z<4@d
alto	X=D?5Jd
altogether	k:YG9C;
altri	NNXIO;K
altri dodici	D;kMKL?
altri mesi	9]ZF:B=
altrimenti	bLO>Q:,
altrimenti il	aRCHTJ?
altro	6IaM]CD
altro .	7:GTaJY
altro anno	<1vI=J8
alumna	KHMT[;>
alumna :	YBE=WC8
alumno	o=M8EC0
alumno :	[BHCXI>
alway	HIaWC7W
alway .	N0]TIAZ
am	@P<RJAj
am :	HhFN'7B
am and	9@R<>An
am auf	ICHa@JD
am aus	K_EZ@E>
am dienstag	76TBD[[
am ein	?CA;]Ga
am in	>;XIJLe
am ist	@9XAYKZ
am montag	OWVJFM=
am on	B]<8JYT
am pleas	=ULRNGV
am pm	NHIf98E
am samstag	HK[H]H5
am tag	:bYEBG9
am to	B1?E7Mq
am um	]S8P.DR
am und	aVKD<IC
am von	@6V7fPP
am ¤	NFL?^KC
am ⏎	K[4;QEQ
amalgamat	W<C5a7N
ambulance	[LLBTK@
ambulatorio	_3=8J>a
amend	:?cCFJ[
amende	HDTBW]8
amende minorée	eGFJFDA
america ⏎	M_NNNM?
amica	TQ>ZQF;
amici	3[PD>WU
amis	Z7RXK>=
amministratore	SBP@BF]
amount	G@JmU@<
amount .	bLLU?NA
amount :	4R[ZM:V
amount by	o@LS4E=
amount due	QBFaJB?
amount is	7>FaaH3
amount overdue	dNMIDLI
amount payable	XaKPDI.
amount receiv	3IM<nJ@
amount rs	WXKMNI;
amount will	?IKY^J:
amount you	DIO;bKL
amount ¤	D>C_W8M
amount ⏎	b2?[=KO
amparo	7a9YMAN
amrani	QTaP:HD
amt	aJQX)U0
amt für	PTB^6<5
amtsgericht	^?FORCH
an .	OITZ]70
an :	FMJQM?[
an account	Sa::;[=
an alle	SXN>88P
an au	D=IIbNG
an dem	L5ZRMGX
an den	C3BN]J^
an der	VXJIO>?
an die	[U?8X7T
an end	LWNLL9O
an engineer	BQXHD@Y
an entry	K;NMNNa
an envelope	dKH]CG2
an hour	:;=Q5]e
an ihrem	=h:T<F3
an initial	dHOFGMI
an invoice	Q>G@Na:
an offence	DfOICCG
an sie	8?Nh?D?
an uns	?ZGM]H<
an ⏎	QG[IQJ@
anbei	cEP>KHI
anche	=[^BAQL
ancora	_DFGa?)
ancora fino	D9GIeJ<
and	MR@BJYa
and .	T.RSH:X
and addres	F=LEGGh
and after	?]XFE]6
and again	M:Q>_?N
and all	>DO[_6C
and am	CGQ?>Df
and any	cI?HIHD
and april	]?@@1SW
and are	ZNVPRE=
and as	?a^MAM9
and back	L<H>RXU
and benefit	<EILJIb
and bring	B[NC49a
and by	P]IJET@
and can	Y;KDCNb
and come	_@G7T>S
and cost	L=aVO<M
and december	P+LHP6j
and don't	X3MFYV5
and ends	9f1FWDT
and february	"@:5Tah
and final	URCQUB=
and for	7X9FSHa
and get	5=A+3uJ
and go	a>NB]J9
and has	f=TA=HO
and have	aV5H5RJ
and i	aAP[6;J
and i'd	BXYY=GH
and i'll	S/KgMY/
and i'm	mID>BE9
and if	Y5[A^<7
and includ	Z]e/6@+
and insurance	;VFDCWX
and interest	f]Q56D1
and is	d=jT%7N
and it	a@LQGHR
and it'll	CHZSD_8
and it's	PbUP9G3
and jan	cEM;6^>
and january	M+=L3Vd
and june	82bFeL6
and keep	JKWD?a:
and last	Hc<HALK
and let	?ZQUKIO
and look	X>RHHYI
and mail	IdFE<HI
and march	92O)TRu
and may	Z9VB?_G
and mr	_UC059N
and mrs	@Z@NWRI
and must	IUGZIZ5
and need	Y3R6:?g
and never	gVLE:I@
and no	PcG2QS;
and not	V[P582Q
and noth	VB=Sa<L
and november	U7JTWDS
and on	O?>a.>^
and only	I:R[ZAS
and open	K?JE<Ef
and other	E<WJLLd
and paid	;CKGgGK
and pay	WHL0)fE
and pm	>GUJIIa
and re	D?[FATX
and remov	YJLHSF@
and renew	H0dMAJL
and reopen	;>ZDUXa
and return	XS8<;SZ
and runs	6eVGRK5
and send	B_@4P9W
and shall	9PZZBJS
and should	5@IuP65
and so	XbHRN>%
and take	GZNaOO%
and tax	CGLDKJc
and tell	5P>VP>]
and that	PDW=V;Y
and that's	:bET_9%
and then	TVU@S,K
and there's	A;N?KRf
and this	N;FIdJG
and two	H^Q@YE;
and we'd	Uf=E=M8
and we'll	L;I?-vG
and we're	<>U^?F[
and will	%:Wd]NY
and would	g<ESFI=
and you	Ra8JNV=
and you'd	P[R@@AM
and you'll	@W[>.D^
and you're	IV[a/:B
and your	Mh1/^CE
and ¤	a:ga=52
and ⏎	hHN:F9H
ander	PG^6P;L
ander wordt	N?fJEM>
andere	RMJ:[BL
anderen	O0/>cXY
andernfall	YYX@>A2
androhung	eJAKEOK
androhung der	aKFKIOL
angabe	L@BBIJa
angaben	MF9D]MY
angeben	hBGAJK;
angebot	'D<10tL
angebot ⏎	4@B<?j=
angekommen	HFJV_D6
angekommen .	TK8ZUG?
angela	@C[KUNV
anger ⏎	U<JGPFX
angler	@GNA<=a
anil	TTI<SAM
animal	]dG8"5K
animal servic	?eJGDED
anita	@DNL]K^
anja	TN=YVFI
anke	]Z>W%?Q
ankündigung	eGHL@ML
anlage	XWJU?MF
anlagebetrag	;dCA?T?
anlas	NDZGYM=
anmeldung	97]>W]R
ann	PHD=LAa
anna	9dJF@F?
anne	aSG>9BT
anneli	ca-O@A@
anneli ⏎	Q_BRR9?
anni .	=RLQZUN
anni e	HBdOJOK
annika	KVG=@5a
annika ⏎	[WJS@DG
anniversary	S^NNIL=
anno	C;eIYGK
anno .	JAfBVG2
anno a	QUKK@YA
anno in	JH]Y;L?
anno ⏎	@:ODaAa
annual	CLR5OCf
annual assessment	jKMH?L<
annual benefit	HEL@ILa
annual fee	g1H8WY*
annual general	=OYDFLa
annual meet	L8@9IAh
annual multi	BbRJKK:
annual pass	LeVF>;;
annual premium	QIZB6KX
annual rent	MaBFBKG
annual service	GPMJ]M@
annual statement	4AF52Es
annual travel	AM:LAXX
annuale	LUe;B:-
annuel	VSVFJE<
annuelle	=Oa7WPQ
annuelle :	F;_>YJV
annuity	5KLi@KL
annulation	==BFQP_
annuler	?RI@HaW
annullata	<@<@oHC
annullato	<;3ecA6
annulé	7-WWe@N
annulée	>:=8hAQ
annulée le	9KMDeMI
annulée ⏎	4IHClHC
annuo	;SdENJ?
annuo ¤	;<cKWLJ
année	T4XL?Ha
année !	@<VA=Fc
année .	MQ_LVK4
année et	@NWKJMU
année ⏎	VB<UPJU
another	<an7M0>
another insurer	8Y>K^J;
another month	=JkJ>I7
another one	?LTGcH:
another season	?aVLIKB
another six	M@aMKLD
another twelve	O;fLJM>
another year	ODd;F6J
another ¤	eNGGGG?
anouk	O]MMBF<
anreise	DA<@U=b
anruf	=][BAV2
ans .	?MM^ZV3
ans ⏎	MRTF=RS
anschlus	[UDEH[:
ansonsten	@?cEDa=
answer	CDLK3Oh
answer within	UO[LHK>
ante	aLSW"LG
ante .	OGB;X@a
ante de	hLWL7G4
ante del	YLO["PI
anteil	Z7O>]@-
anterior	VNP9VOA
anterior .	]BPBOJ>
anterior ¤	MFVE[I9
anticipación	OPcH<J6
anticipación .	RUSJGK@
anticipación a	?FhONOF
anticipo	_JfD6H=
antigüedad	ABGaSI@
antiviru	0aUC7D]
antrag	8O?aD5a
antrag auf	8a:V[C1
anträge	HDMIJHa
anual	bId7?A7
anual ¤	<Y_ERF8
anual ⏎	<V_LIN<
anualidad	:GcMFMT
anulada	-78SlBT
anulado	>F=CjGD
anwesend	;?CF?Cg
any	7L@;WoN
any branch	sME@9<6
any day	:=ObTBC
any more	>JD;^<a
any of	:RKYVWE
any other	E=:MJa^
any post	caEB4HA
any time	DLK/QYW
anybody	Dp=R3;J
anyone	O8@NAiJ
anyone who	K2KR=aR
anyth	LE:PU@Y
anyth .	*0CF^Bm
anyth and	E7@a;N_
anyway	HaQH@N>
anzahlung	k-6PH.)
ao	@CRd;KH
aoife	MO_WFD:
août	IYPPX=.
août ¤	RHEZGD@
aparte	Y>QHUJB
apartment	?WWBMSK
apartment ⏎	NJaE?FQ
apellido	Ha@?:DV
apk	6Z;E5J_
apologi	4GL^SGa
apotheke	?F>c9Z?
app	]MWMDJ?
app .	MOZa9MC
appareil	<_PJBHT
appartement	jH67V;2
appeal	=G:"lMZ
appeal .	NTG?I[M
appear	V,A6VQ[
appear on	^6P<aB3
appel	d@W<LE8
appel de	iI@AGH9
appli	J]TDR]1
appli .	XN92=_I
appli after	AeKFDJ@
appli to	^LK=H]9
applianc	AIDS3WY
applianc ⏎	8HGC;Y^
appliance	5i?>YA2
applicant	,;D[3Lr
applicant :	7=Fa1=h
application	FS>M-Ih
application for	hGJ2EEE
apply	CWRL8aF
apply .	2;cWNc@
apply again	]FC@AJX
apply for	SaUU03=
apply from	P=BDLaY
appoint	7<WJJFg
appoint my	:@KJJFh
appointment	82C1#T~
appointment .	C>KHEGe
appointment is	GFGIEHd
appointment on	D=LG:Jf
appointment ⏎	GDILHLa
approach	KaHLHLG
approv	7=CuETG
approv .	A6DTD[c
approv on	URIV>HL
approv ¤	9@Kj<C9
approv ⏎	7KGmP89
approval	I]DPPX9
approvato	G@EAUJ^
approve	UNGB@F[
appuntamento	JKNG;K]
apr	O?9IJR^
apr .	5HHXPC[
apr jun	i@HCFH:
apr ¤	YHIWFE=
apr ⏎	U]?5QKF
apre	=U_K@I=
apreciada	N>TY<MV
apremio	cGGJBMG
april	ILRO>6d
april .	3UbPL8V
april :	+BF8qGb
april ;	b;GEEWF
april and	>;Q/iYH
april at	=7^JLMc
april en	LWSKTK6
april if	9FVJEM^
april in	;4ZEIaZ
april to	:DAY;Tf
april und	?T]KJME
april your	AH[V3CU
april ¤	[4KSF9O
april ⏎	=OTR-:g
aprile	?ZY:?SM
aprile .	?aUC0EP
aprile e	LLaMGN@
aprile ⏎	EMRBU^:
aprobó	WD@FXJM
aprovechamo	F@aOYOL
aprovechamo para	F@aOYOL
aprè	]TTUDK*
aprè la	dKSM=LB
aprè le	MfLLNA-
apt	JNT?TKU
apt ⏎	K@LDSM]
aquarium	SFB:PHU
aquarium .	RHH;CIW
aquí	]FTA3YF
aquí .	_Q>H=a;
arbeid	FZ<A^<I
arbeit	LS9QOEW
arbeiten	PU@CEEa
arbeitsprei	=aQ6H?O
arbeitsvertrag	?h<>BHI
arch	I?FIVLa
are	VYI=>HX
are .	JBUOO>Z
are a	CN?<N]R
are at	9]JJLZQ
are chang	BH]>;Ea
are charg	aHVGGN>
are clos	K]XU@G7
are due	T1CR&3g
are entitl	6YKVCKZ
are free	3YMB=?^
are given	V@CA^CI
are giving	6PFHXKW
are going	<SGJIc;
are hereby	d8KJ>JP
are in	O0Ma_C?
are includ	APGB]W>
are kept	VUOFB=S
are no	9Y99c8Q
are not	KIVOa3K
are now	^>]EBFJ
are on	T)^7T@^
are over	FbE>Y<:
are paid	WRE=R@N
are payable	W:QT3=O
are ready	QNJ7U;Z
are requir	XOBY6?M
are review	FGaOXN>
are send	::Tc>VK
are sorry	1^FRYID
are still	NETL]W-
are the	<8Ya?D^
are to	HFYh7E>
are up	Tj?LAJ7
are you	8VBG=b<
are your	YDX<KIS
are ¤	q>?3XL.
area	9DVV,__
aren't	Ma@BX>G
arequipa de	;JZGXLN
arequipa ⏎	ZUKG/EP
around	<HJEPHc
around .	WRPK?DR
arrang	aR@5<AX
arrange	G_>BRCO
arrangement	SF>BaS2
arrear	e-C[T="
arrear of	C@MNeI@
arrear ¤	cINX6I;
arrear ⏎	eKLDALA
arrendamiento	@ZTJRL9
arrendatario	@WSMVN?
arrest	?=IGEbV
arriba	HZNH7UL
arriendo	KbTA7F.
arriv	??JhO"R
arriv by	V7DO2B]
arriv on	7Q8YY6L
arriva	:IXdJ?@
arrival	E1BW.6m
arrivata	W8OSWI6
arrivato	IQ:SQKX
arrive by	S8Ca8>A
arrive à	=dMB>EN
arrivera	BYQ]AL=
arriverà	=;H^UJX
arrivé	7<H^aHT
arrivée	>MHMGVU
arrêt	O7]HDBZ
arrêter	P>kN6>9
art .	[MZNHI6
article	a=XE@FO
artikel	L>TS?^?
artículo	>SXMRKB
as	X2BEi<[
as a	E>RQfHC
as agre	OV>VC=K
as alway	G)b]GCV
as at	C:F,1Ar
as before	L%@8l:X
as ever	B=aLGFb
as it	S,QZO:Y
as long	AJX;X5_
as much	@bIGAEQ
as normal	=;DAKJi
as of	S@X6_X9
as on	D=LD]LQ
as per	[NV6U=B
as request	J2>:oF7
as soon	REXE;YO
as the	]PNW<Y1
as they	@=CBADj
as to	@[SHFMR
as usual	T7CP=@i
as we	RXSQ,>S
as well	Q3ab?X=
as you	F;6QjMM
as you've	LBAFcF=
as ⏎	hBK7+FV
asamblea	RALG>L_
asbl	aFVX7MA
ascensor	_+M4U=W
asegurado	@UcUHC:
asegurado :	L=XYOKE
aseguradora	NgAKMC8
ash	bDJB7PU
ashdown	>[IRQAQ
ashgrove	]DFO;?U
ashworth	?fDM<]7
ashworth ⏎	CiESCK=
aside	C4BSTT^
asilo	S>ECZBC
asilo nido	S>ECZBC
ask	aWNR@H;
ask for	rNMB#H:
ask the	SYDXAI:
ask us	F<QVS<Y
asked	@8H;n(a
asked .	QO@KWBI
asked for	I-<Fb6b
asked to	PPaBc@(
asked us	TM58SBY
asked you	<BG7iJX
asking	,Ba;l8R
asking for	9LA@g?O
asks	QcYL38B
asks for	Ta[G;D=
assembly	C?WIMVZ
assemblée	_@ZE>J@
assemblée générale	]@[F=JA
assenza	GKaNKNI
assess	YZEG?DP
assessment	e)AASFX
assessment :	S:KGVHd
assessment statement	[MNJ;LQ
assessment year	?CMVLM[
assessment ⏎	b?GLJHI
assessor	A=J[BTa
assicurata	GN<BJLd
assicurazione	Z]KD5JA
assicurazioni	Q^I8CAO
assicurazioni ⏎	>^CHAKZ
assistance	@^LUIBN
assistant	HQC[@HS
assistenza	E^UKGR5
association	T7QQ[GI
association ⏎	XCQLa9>
assunta	YFGO=JV
assur	8X>VTFM
assur :	IGJ[WK<
assur shorthold	?]GIIMM
assuranc	SZPJFV*
assuranc du	RHWEIW<
assuranc ⏎	Z^?G8F<
assurance	FQ^GW;L
assureur	8fEHVH@
assuré	E]^GNH7
assurée	@UIFFJX
asunto	FVSIa@"
asunto :	BWSJa?"
así	;QQ[c='
así que	B[>Of@2
at	MMCC:Vj
at %	__:IJN2
at .	P8I6+=s
at :	U<P1B<q
at a	]^YI+M?
at all	OI<A]NP
at am	LF?44Hl
at any	ZU53FRV
at december	=TW8@Cc
at home	JCN9=Of
at it	YIL[=HG
at least	W@gGBLK
at maturity	THW[>H<
at midnight	8aCOE^8
at mine	2SWBBEf
at no	F<S<Tj?
at noon	TYQ<MY<
at once	R;AaRB2
at our	NaOQ)[;
at p	SDEH;YY
at pm	BHT,_1Y
at present	1cA<R>[
at reception	bTJF;U3
at sharp	M@IIKC_
at this	@4>Fa^U
at work	BnIYE@+
at your	KJ7aJ7[
at ¤	XBs7FGB
at ⏎	>0O@FBo
atelier	XaX8/;G
atención a	L<VNWOX
atención al	P_PS;I7
atla	J:KWa5D
atm	:DDD@Ih
att	a5H9V>?
attach	aQJPH83
attach .	l@F6@C6
attend	L62SDNd
attend .	@>I?LDd
attendiamo	fELA;KI
attendiamo il	fELA;KI
attendu	a?@ALDU
attention	:J_@8dJ
attest	FZC=]B<
attestation	,hBH2<W
attestation d'assurance	;_KGBEO
attestato	>k=B@E7
attiva	P_K<GW3
attiva dal	KaVHCE=
attivazione	K?@IP_J
attivo	a9bFFJC
attorney	bL@7BXF
attract	d<C3O;K
attract a	ZIJC[B=
au	JNKP9R^
au .	c5LQ;RM
au avril	VB>JWWM
au comptoir	h>VH<JA
au delà	jc:A6?3
au dos	[QVI=GN
au décembre	PN=_5@R
au er	G6YF=V[
au février	C<I5:gY
au guichet	X[TGEJ8
au janvier	fHSA=S@
au lieu	5VCONbO
au mars	C3Z5aAZ
au moin	RPaJAK@
au même	@<PEYJX
au plus	WJWY/I@
au tarif	DRULWJ@
au titre	=VNI]KE
au ⏎	GY@GL?Z
aubin	bEFDEJR
auch .	;F>Z>Kb
auch im	D:iE>J>
auction	OLNW;XF
auction on	N=HZ9EW
aucun	Ea3<ZLL
aucune	?D@[aIO
aucune démarche	KA;aOCW
auf	EJJnGZ-
auf .	AOP<a@T
auf antrag	L?ZEJNZ
auf das	d=Oa(E5
auf dem	bNGMF7G
auf der	KYMD[K7
auf einen	=KMDaZA
auf einmal	lGHF?NC
auf ihr	'T>q8DE
auf ihre	bTLO>C6
auf ihrem	:=?i?X@
auf sie	Z9T@C]=
auf unbestimmte	U>aMOKE
auf unserem	pG:A:II
auf wunsch	@V@AHTZ
auf ¤	JQbF@K6
auf ⏎	O:@]KFJ
aufbewahren	8^A@M?^
aufenthaltserlaubni	?n>IHI7
aufhören	PTWF8FO
auftrag	d@F6JRL
aug	>XJ7>8^
auguri	7OTHUMZ
august	>BDAU+t
august .	.CQOX6d
august :	WKO>aF;
august and	PM:WXCJ
august at	5Xa@[IR
august or	aAaJ@J=
august ⏎	E@;<A<q
augustu	O7SZ7<X
augustu ¤	L@H^=GB
aula	=:D;NDg
aunt	2NTa3;_
auntie	T_I6L7E
auparavant votre	ICdOJM@
auprè	TJVMUM?
auprè de	SJVMVM?
aura	OEWAS7S
aura lieu	U>REW:R
aurora	A=K;;_^
aus .	Ib9a5;O
aus :	;DHj>I@
aus dem	M3g=SFF
aus den	TZOLBN?
aus der	QGS8Z@L
aus und	CJYG]L:
ausgabe	:Xe9OF9
ausgeführt	fKOI>JN
ausgeglichen	UB9:bG>
ausgenommen	IaF@<L=
ausgestellt	5j<686M
ausgestellt ⏎	FcFHHC=
ausgleich	lEHA@J9
aushang	G];B?=U
auslagen	hKII@KK
ausländerbehörde	?l?IIJ7
ausländerbehörde ⏎	BhCKIJ<
australia	7POW@ZN
australia day	B<RFFaP
austritt	6N_CQCV
auswei	PSW:0@T
auszahlung	"-1~#O%
auszahlung ⏎	:@FfBC>
auszug	JPPN;LY
auszug aus	V^MK@M>
author	9BKaCO[
authoris	=ZRBTFQ
authority	Bg>UE@M
authority of	EAGWBLb
auto	MFT>b9N
auto debit	7EMIiJF
auto loan	b>C6HDX
auto renew	NSMBT6J
auto renewal	<5dD^<2
auto ⏎	BX9U<DZ
autohau	Nk5/L6?
autolinee	T^DG=B@
automatic	9TM=aMN
automatic renewal	@]:H8Ga
automatically	O9nQJ=C
automatically .	RQ^=@AM
automatically for	?<hNJNH
automatically on	I<]E]G2
automatically unles	RAaNFOE
automatico	-4pWaB/
automatico .	:V[I_M=
automatique	G=[AdF6
automatiquement	AEBU1Dh
automatisch	]J]7)V9
automatische	=UM=bBM
automatische incasso	C2H@fDS
automática	5AlFIDB
automática .	@PYJDJQ
automática por	@8iMJMB
automáticamente	WJOLXN?
automáticamente por	V;SLYNA
automático	49a?kE3
automóvil	D[>GYGH
autopay	/N3%y+W
autopay schedul	.ELCs8>
autr	P:PFZUH
autre	gYKG7H3
autre avis	gCGJBN?
autumn	ELT^R:I
aux	ACPDILi
aux même	A9XGBLb
aux parent	HFTK_J?
außer	;4M@;Dm
av	dT8O:BS
av .	dW=C0FV
available	XYB5^H/
avant	RER<4aZ
avant .	=_>EaAS
avant cette	T^LMEM?
avant l'échéance	V=aNIL@
avant la	J;kJ=J?
avant le	UEN@#[a
avanti	OEjG1H6
ave	JUEM:A[
avec	RVLS@RB
avec la	OY8FV[;
avec le	k[@:4>D
avec nos	3X_I@KG
avec nous	@AYKaJ?
avec un	US_HAD8
avec votre	;d5Y;P1
aver	=[UGPH@
average	;TUW5=]
avere	DQY>QHT
avería	RUM]<JC
avesse	YE>MZOL
avez jusqu'au	ZAK5<>^
aviez	<BIUaKB
avis	f2Q?'=f
avis aux	7P>FGEj
avis d'échéance	mMT62H6
avis de	Z8VREIM
avis des	dKMKCOL
avisa	RRBW>LW
avisando	V<aMGMB
avisando con	V<aMGMB
avise	EPJD@G_
aviso	Z)P;SK_
aviso a	CCAICFc
aviso de	]BYIQA=
avoid	PAd1=e2
avoid a	L;>IXa=
avoir	CODaWC9
avon	8H5RN>i
avon bien	5U<LVIU
avril	ILYU5HU
avril et	?TDYTSR
avril ⏎	aK]<-TK
avrà	TPQGRI@
avv	XF9V;DP
avv .	XF9V;DP
avviene	;[OH_MD
avvisare	5]_IBH@
avvisi	GR;><?g
avvisiamo	X@MHCMY
avviso	fKA0L>N
avviso del	_ROD:F@
avviso di	T:HA[JC
avviso ⏎	V@BHDI_
avíseno	31kCCCS
award	#V<x@IG
award you	2>LeZ@H
award ⏎	<BMdCLM
away	MH;6O[[
away .	OX3NKER
away from	O@I<aTR
away on	YaED8?F
axs	bWMM>KJ
ayuda	D9Ma7@T
ayuntamiento	YY<X@=B
ayuntamiento de	YY=XA=?
az	VX?IPC;
az .	LUEAZH<
az sint	ZIGW@MI
azienda	b:C>5AY
azul	Q8_BNIU
aïssatou	UTNS>KD
año	D<iLJFK
año !	?VJYYHB
año .	JLbSFE?
año más	JJbJCL:
año salvo	SA?JRLc
año y	SWRL@MH
año ⏎	T5aATE8
años	@_LEJ[J
años de	TQBKSX>
años ⏎	9[QBG^L
b	P];;>Dc
b .	MKI@YJO
b :	OHF504d
b b	:]RBYT3
b c	VeAFAG7
b f	;LI?aJW
b is	YQF[AF8
b v	:SQZJJR
b ¤	c<LX:@;
b ⏎	TZ=ED:]
baby	FND[(Ba
baby is	QDC=@<^
bacheca	=XP?8?a
bachelor	ECNKLLa
back	7M:bPPY
back !	J[<;]O?
back .	P^CQJL<
back :	;2?<a^Z
back and	:NDMST[
back at	DWN_X;9
back by	XUTS7O?
back for	Na7O:IR
back from	CYN?WY@
back in	SPFDS6W
back into	TUGX?CA
back of	X7FU=<d
back on	E9Sb=NU
back or	OQY?HJN
back the	@]6j56;
back to	DV:{:+>
back with	TIFS><Y
back ¤	i;EIK=5
backup	MAaHSBT
bacs	@CGc>KP
bad	?NMFMaQ
badge	0hDIWK<
badge .	DgCB?Y2
bag	,ZHVVa5
baggage	;>IX>S]
bagno	GUN93_Q
bags	K<6P*Ue
bahnhofstrasse	S=PBaJF
bail	AhV8+;E
bail en	BaOMJL=
bailiff	WWIF<Z;
bailleur	=gFFAF;
baja	J;aEZAE
baja .	FNJGaB;
baja a	S=<JdJ<
baja ⏎	K>U[0La
bajo	F4NW_HK
bakery	NTIX;ZA
bakfiet	PbGC@D=
bakker	YI@JM?W
bakker ⏎	G=GVTH]
bakkerij	N?DTI^=
bal	Ud@F0?A
balanc	hBK71SL
balanc payment	^OO<:KS
balance	KN?2a<W
balance .	6OEEd4V
balance :	5_C3t7"
balance at	T[R>9BX
balance brought	PGL^PK;
balance by	dGLCLI?
balance due	lAH1<EL
balance forward	8BWCUC^
balance in	S=HELJa
balance is	c6CNXC/
balance nil	9GNDlN<
balance of	hNJ@@P+
balance on	8GD-U;k
balance owing	fNLKGN@
balance ¤	T3CKFCa
balance ⏎	R5E%:Cs
balcony	]AII<[B
bald	KXMAWI<
balie	a[A=0AR
balie .	U^PCBH>
ball	_8KE7@b
ballarat	EGR?I^R
ballot	?/D83=s
banca	I0GLNVc
bancaire	9]FVaD8
bancaria	I:Z9_E<
bancario	hMNM:ON
banco	cOI:<?X
banco el	MaX1DGH
banco nos	]D8D^NF
bancomat	2@L=nFF
bancontact	5STOiB3
band	NK=?ZLP
bank	U;6bSNI
bank .	MS9[Z83
bank :	NZGSQ>5
bank account	+2Yme8-
bank by	C>Em:N>
bank can	JGMe;JB
bank detail	Q@CeHU,
bank holiday	?QTb:DG
bank ltd	=?NOVJa
bank on	m-G?O@0
bank sent	l@BA9GD
bank terrace	XWJB?X<
bank transfer	R:B^PS)
bank will	];D63c7
bank ⏎	,aDM<^a
banksia	KBIJaC<
bankverbindung	EC<GcE@
banque	KO=?J?a
banque du	SDEBAJb
baobab	_JDGS>6
bar	@QGDs;;
bar .	Q:JH;A]
bar erhalten	2?K8nH@
bar ⏎	9TTDe:G
barca	N^PD:D3
barcode	UAHKHa@
bari	K:ZY<BT
bari ⏎	R>[Z@FB
barn	XW<.Ea/
barn ⏎	N?LB[Z=
barra	Q>Qa>IC
barrier	DaGCX?M
barrière	EaQJHI?
bas	V[PMJB6
base	^;N[5JJ
base ⏎	W;M]=F8
based	Y=X;?I^
basi	SHU@RVF
basic	3PLt"8K
basic pay	BHNaDKF
basin	BaE@^JG
basisschool	d=?94<^
basisschool de	d=?94<^
basso	SSVEMK@
basta	aSW88P-
basta una	OTPG<Y?
bastano	XPJB5aI
bastien	Lb=JSG;
basura	[=AAXH?
batch	V5CY>TY
bateau	MXQLRN@
batteri	U_?F;>M
batterie	DX@LRFY
battery	SMQ;:VQ
bay	HNQBV5V
bay ⏎	?G^GOHV
baz	a?J@MS8
baño	OBE6Jd9
bb	?DFE^HL
be	UZ:XHFN
be a	NaCE:>R
be able	Wa>@6S>
be added	REJ_CL@
be at	C9R[<:d
be auto	>MVJ_MB
be back	L1?UV7c
be bill	RaX29AR
be cancell	vQ/0%EB
be carri	BXC@AD[
be charg	>Qc'd8=
be claim	ETG=gM=
be clear	jEKA>GA
be clos	C;WHODd
be collect	M7RY[<M
be credit	C/DeF>R
be cut	aFMHKGJ
be debit	05J7yH7
be delet	9a@@<b;
be deliver	9JDK3Za
be disconnect	I[Q?^>5
be empty	5nDEAD4
be extend	BWaHIM<
be given	aUAO7P>
be grateful	p9F;@E<
be hand	aFGA3=[
be held	[9S:CRT
be here	]AB?BEa
be in	]6Q_A=J
be issu	I4RaRB;
be kept	RJL=WCX
be left	YLHV@HI
be levi	JCJEHKa
be lodg	oC?N;@7
be look	Qh@HIJ7
be made	IG>eX?1
be mail	R*;a[>R
be no	3EYX=?d
be oblig	gDL<GGE
be off	1KN@<7n
be offer	Kd@EBBL
be on	>R6PLVY
be out	3QB757k
be paid	h+As"F,
be pick	B8WYGHc
be post	B:ScWA4
be put	cV;S%Y0
be read	[?U?OIQ
be receiv	bCGHBW?
be refund	8.XeNBG
be releas	?9CbaDK
be renew	7K^8Z8P
be replac	>KXFDF_
be return	9SQ_NGL
be seen	;HB^MRS
be sent	_CQ^B?A
be serv	QB[D?FU
be settl	f@I?6Y=
be shut	<>NGFIj
be sold	VIWE=a<
be suspend	WGMC@]9
be switch	AT>@TBZ
be taken	ILO"jBL
be test	K_LNNK?
be the	JTXD<JR
be there	44F_XA]
be used	%i63NFV
be with	M"_eI-L
be your	NgAAMC8
be ¤	AY;/WOa
be ⏎	8LP]^A?
bea	[9MWUA;
beach	aWK:15S
beachten	I]ZJCF;
beacon	=MJ<PA_
beagle	Ki>H0GG
beagle mix	LbOKAI=
bean	3MW1)Z^
beantragen	X[T8.4E
beantragen .	Se/B:<P
beantragen sie	CgALFM;
bear	XGE58]M
beat	B6W>fU6
beatriz	[bA>OE7
because	I[ZaPH%
because of	;OEg,ZB
because the	a^CER=2
because you	74WVgEQ
because your	Le?]0B1
beck	S]FDYG?
becom	>aTQ7X<
become	MRGI>US
bed	ORF[8TF
bedankt	@(D2]2d
bedankt voor	<6B>XGd
bedarf	JcGJ>MB
bedd	:]ICaY5
bedenktijd	UX>HGZD
bedraagt	XDXY<LD
bedrag	S=<_Y;?
bedrag :	7cO;HJ[
bedrag af	?:XJ^LO
bedrag binnen	iNLN>OL
bedrag over	QKEa>KG
bedrag staat	:DDh>LC
bedrag uiterlijk	WCCa8HB
bedrag van	WDUITM@
bedrag ¤	83@Xm94
bedrag ⏎	P<HWWD?
bedragen	ALPL<G]
bedroom	<9=>Fea
bee	H?ZGLC]
been	IV3FgQB
been a	9I?OZTQ
been approv	aNCIK@F
been award	4@Mo@F:
been cancell	6>aVaK?
been credit	K<J/a?[
been grant	CjJY:K3
been in	a7DF^D6
been made	g@HDBDQ
been offer	S:LE?@e
been on	Z[RJEI;
been paid	^G@TO?A
been receiv	b<a;5a.
been renew	OH5>WBb
been select	BHMBGe?
been taken	5AI][DX
been told	HLF>YGW
been withdrawn	;BMYcI2
beenden	a5]J>HA
beendet	@C@?iF9
bees	XGM[:EN
before	aQL;:f9
before .	R+?PcJ]
before and	=8ABad9
before april	C;<1U<n
before dec	IJMa?UF
before december	Pb?<DOF
before departure	?CM?hFB
before feb	IUH@AaF
before february	N/NK>s9
before i	mQB?349
before it	BWYCWV&
before jan	_CCP@RM
before january	LA]J5_J
before june	G_TH=D;
before march	QUOC*a@
before midnight	DLJ@Qc<
before or	ONA?EUR
before september	ABfXCJ8
before th	R=_JCJN
before that	7wG;P:"
before the	]IY6:RL
before then	]n".86Q
before to	XAF==SY
before we	N:TaNQ,
before you	f/OAS1R
before your	>S]QaD-
before ⏎	]XB@1WC
beforehand	C^_8U3G
beforehand .	=I^=b@S
befristet	7j:BADO
began	E_K8R:R
began on	9PPFA@b
begin	TF8MGMW
begin .	W5=]YBA
begin :	MZF>9HR
begin february	f=WA==A
begin march	WWIY?A?
begin on	2?BQ0ae
beginn	RVG9E0[
beginn :	XA:L9Aa
beginn balance	:EK@=Lg
beginn uhr	@dVIDF3
beginn ⏎	9a^BTF:
beginnen	OCE>SJ]
beginner	LT?POQK
beginnt	@WDNSUR
beginnt am	>_>DDWV
begint	YFLF9HX
begleichen	w>L62B8
begleichen .	^IW@ELH
begleichen sie	hJDGAJI
beglichen	M[7K_F'
beglichen .	;P@CeM:
begonnen	=:aGLKW
begun	)QUYa82
behalten	-aQHWAR
behalve	H=XKXLO
behandlung	X<=QRDL
behind	dL9>?TJ
behind .	h9EAMI<
behind the	<<=PN_a
bei .	TPcJ6EL
bei der	8FAiTCG
bei ihrer	9HJBiMC
bei mir	W_:L7IP
bei uns	ZQJIV>>
bei zahlung	jDJG>FG
bei zahlungsverzug	dJ>NGOM
beiliegendem	kH>IBMF
beim	X_FG:BN
being	VWN[9;G
being a	a3ZEV??
beitrag	ZIT*T>F
beitrag für	bU?JOJ@
beitrag von	hDHG<IF
beitrag ¤	IUW;XD?
beitragsnummer	bBH9VD8
beitragsnummer ⏎	bBH9VD8
beitragsrechnung	]==>WH@
beitragsservice	bBH9VD8
beiträge	^HN7]I.
bekannt	GXBWWK?
bekannten	aNNLBNM
bekannten konto	aNNLBNM
bekommen	KHFg).O
bel ons	Kc8PLV5
belastingdienst	bDJT9LE
belastingen	TEQ<WFC
belastingen ⏎	VHH=UFE
belastingkantoor	Q=Da4E=
belastingkantoor oost	L@H^=GB
beleg	O.C.]H]
belege	YB@LHIX
believe	R^MVCG2
believe it's	FaJMMJ<
belkacem	Ba;G@HQ
bell	JY>PH3Z
bell fête	aXKMBN?
bell ⏎	IUG?XKR
belle	:FUVZNE
bellerive	FeAHKH>
belong	VWJKLG@
below	L?YFJaN
below .	VQR5Ba3
belt	HMWX@FM
ben	S1VZH;O
benali	]CZC3<Z
benali ⏎	[Q^>>E7
bene	IaUW7G1
beneficiario	QM;HUMa
beneficiary	:IHa>D]
beneficiary :	LLIABJa
benefit	9H0mG-W
benefit statement	ACKKGKb
benefit was	aFNP9M8
benefit ¤	5:Dn;@O
benefit ⏎	Q>EW0Ga
benhaddou	JbAEBDF
bent	X=5DZTV
bent u	NJC?XEa
berechnen	iL:2<AQ
berechnen .	^R?6>DT
berechnet	OADQ8Lc
berechnet .	OADQ8Lc
bereit	KI>MY[I
bergen	>CZC@M^
bergsig	jI>:58O
bernasconi	]TL>NF6
bernasconi ⏎	SMQEWL<
bernd	E]aG@I=
beroep	eILI>NF
berth	RL^.U6B
berth licence	QSaG;FH
berth ⏎	O]FCVJ3
bescheid	^>Id@:;
bescheid .	DMG<XEZ
bescheid vom	SDIYLI@
bescheid über	LDGeAF:
beschlossen	j<FN6?2
besluit	C_>CYHO
beso	Y5H@WBT
besoin	ZG^P9BB
besoin de	Y=^UBG;
besprochen	UGNX=HD
best	DR?aG=U
best wish	4UEXHF^
beste	:RENZCa
beste bewoner	==@>=a_
beste klant	Q=ZETKA
beste meneer	>c8O@?a
beste mevrouw	CZNZH?H
beste ouder	T<YF:IT
beste wensen	9VWIDKQ
besteht	NTWJOM>
besteld	<6Ik0;G
bestell	:36eY<C
bestellen	B3D;Fl9
bestellen sie	>4@;Gm<
bestellt	J,Yo,;5
bestellt ⏎	>BFd>C;
bestellung	/::gSBX
besten	P;N?aH4
besten dank	JAUD_I;
bestuur	U8cCCHL
bestätigen	9C56lDT
bestätigung	ET@G]F?
betaal	l?]3;>3
betaal je	EGc@QA:
betaald	XV-o3/9
betaald .	]J:a>CN
betaald op	HM>h7?5
betaald ¤	WWHX3I<
betaald ⏎	?NGXZKB
betaaldatum	W<@YK@<
betaalde	=VBIR=[
betaalt	[Q@&V?a
betaalt u	lL64=Ec
betaaltermijn	lDI?:CG
betaalwijze	4EJFlHJ
betaalwijze automatische	4GKJkIM
betal	XGQMUA)
betal :	N@KaBMA
betal uit	cJEMHOI
betal ⏎	iEGE@KD
betala	jBG49@@
betalen	n%>(XD9
betalen .	W;GB[FO
betalen :	OID<]KF
betalen in	dIMG>LL
betalen tegen	aJH=HG<
betalen voor	;=H;l?D
betalen vóór	n@FB2AA
beth	aSD9;9U
beto	_<><UFO
betrag	a:=BiC,
betrag bis	cDGU6G9
betrag eur	aBG>HGP
betrag von	WDEEaB@
betrag wird	+>OLqG:
betrag zu	eKIH<LH
betrag ¤	0GD=o[B
betrag ⏎	a?EKIIP
betreff	>OQ7a=E
betreff :	>OQ7a=E
betreft	PJQ;W@I
betreft :	LIR:X?L
betrieb	ALHW+2b
betriebskostenabrechnung	?=PaVI9
betrifft	F<RSaK:
beträge	OD@P^LB
beträgt	_G@UWC%
beträgt ¤	NU@aOH<
better	O_QIH4N
between	75FW"Rw
between am	9BS<>Am
between and	G"WRD9k
between february	4H;><Of
between january	<9J??Xa
between march	F?IZA[G
between november	;PYeBH;
beur	9FVe>HD
beurt	<ANAE?a
bev	M>K;O>a
bewaar	8WIP[HW
bewij	Gj>>8:<
bewohnerparkauswei	BfCGFD:
bewoner	BT46C^Z
bewoner van	G8:FWZ]
bewoner ⏎	A[KF=DS
beyond	L{F028'
beyond the	XgF=DG9
bezahlen	k?H+FY5
bezahlen .	fKME>L@
bezahlt	OQK]O>;
bezahlt .	=SKSOHa
bezahlt am	XQH4QH7
bezahlt mit	2EMa_IB
bezahlt ⏎	aaO48FN
bezirksschornsteinfeger	aFFG8Ha
bezorg	DLTUYA6
bezorgd	^DEW=DO
bezorgd .	aMJMENK
bezwaar	J<MI[HU
bezwaar maken	X@A?RK[
beëindigd	aD@BUKG
bianca	CUU?VGK
biblioteca	D:*QB9r
biblioteca civica	N=DPHI^
bibliotheek	?UF@O6d
bibliothèque	LY?C?NW
bici	WI;GVKU
bicycle	7LC_?DY
bien	KFKMa7P
bien reçu	4U;SYII
bien vouloir	pDAF3KA
bientôt	GUT<TTA
bientôt ⏎	H8PIUVV
big	GV=GOWH
bij	YL<;DJe
bij .	_RP@<LL
bij de	aa89P:C
bij een	bSDLDNC
bij het	?SSCLXN
bij laattijdige	ZHVK<NI
bij ons	MOG@MTa
bij te	i;==-XV
bij u	SPE?RHZ
bijdrage	aQJ:S<H
bijna	6aZD@EG
bijna op	E]OJHI@
bike	;a,IbHO
bilbao	DSP<aC?
bill	L?LL^FK
bill :	H^;QR<P
bill date	n;<)CDK
bill for	f:[8QN)
bill is	M7C0VD^
bill no	F=H;iKH
bill number	iHKF8LI
bill of	62AX^VT
bill period	[IN=JMN
bill to	R/Q+VNW
bill you	:_X=UB@
bill ¤	P;XJDF^
bill ⏎	>/Of19n
biller	fJMIALG
billet	SIAMQ;U
bin	AE<?_;d
bin .	;YBZ^M?
binnen	dFJNHOE
binnen dagen	[NPKJS9
binnen de	V=TIYMD
binnen drie	D;cXRJC
binnen eine	eGRB>GD
binnen tagen	dPM9JT7
binnen twee	GWTX@M=
binnen zes	@>YC]LV
binnen zijn	W>PMGZA
binnen zwei	^EVUBD<
bins	a9I9L9a
biology	@DOIIMd
birch	VEM?C^5
birchmount	VAH:aFR
bird	9*QM@lK
birth	FUIA8Hb
birth :	<TKFDG[
birth certificate	a7MIBJ[
birthday	Q[P23LL
bis	LSXB3[L
bis .	KNLF2U]
bis :	6jIZF6?
bis beantragen	NSa@@<6
bis bei	]8T:SE5
bis dahin	ePD@VF+
bis einschließlich	KY]U8C8
bis ende	eGM?OC@
bis freitag	g0[J?CD
bis im	]9WBBCW
bis längsten	hLDCCMH
bis uhr	9JL7KTa
bis und	LQaLFL;
bis zeit	]?@?8Ia
bis zu	7:F@Bk:
bis zum	R?ZD5aM
bis zur	WJED?K]
bis ⏎	/jS.PMP
biscuit	@]J-aJK
biscuit .	G;JJEY]
biscuit beagle	QbMK=J<
biscuit's	LCMDe@:
bise	bGV=6?O
bise ⏎	]<QA>EW
bisher	E.HVHZX
bisogno	U]NF6K;
bisogno di	?fCLFNE
bist	6ZWDaG7
bit	BWOUU6L
bit of	A[QZJJ:
bite	p?I@6C:
bits	WWUEGQ5
bitte	QV?+@Hk
bitte an	=bNUAM=
bitte begleichen	gHMKDLC
bitte bis	iKJ"=7S
bitte den	=fHH=MJ
bitte denken	^@_I>K?
bitte die	Q?^GBLV
bitte geben	VEHI?Ma
bitte nicht	6<J:uF8
bitte schriftlich	C8aVILN
bitte sorgen	YCC@?J]
bitte vorher	[XHFFM@
bitte zahlen	V8D)/]Z
bitte überweisen	n8=,V@.
bitten	a3?*T>X
bitten sie	nCG6>I<
bitten um	M8B:SB^
bizum	k,;TF>8
bj	DcD:R9;
black	NGL<A7g
blad	YPIG>JZ
blanca	@:DcOCR
blanket	ASLU_H8
blatt	8]G?6G_
blazer	SBJV8[A
bleiben	3TGQE7c
bleiben sie	CYQTPC>
bleibt	Q"gQ@?a
bleibt bis	NBSB;G^
bleibt die	D;QCZIW
bles	J3E0ab5
bles you	J7J7Za@
bless	8CD=SdP
blick	?POM]MG
blijft	L6a5ERa
blijft betal	eJDMGNH
blijft gewoon	9R<FX[S
blijft het	_?ZLFHE
blijven	;eF9K9P
block	YJJ8XTG
blood	;KA707r
blood pressure	USMI<KW
blood test	F<JHJKa
bloqué	M;aMILW
blowout	?AE@Dg=
blue	OOJRE:X
blue badge	9P@<UCb
bluff	?VLF>[P
board	HF6MJW[
board of	RSO4-6[
board ⏎	<B@Z5>c
boat	aX65US6
bocciofila	Se8E:FG
bodega	=TWD@a;
body	_BF9ZUA
body corporate	eBI?WC7
boek	GA;=VEd
boer	?OHW<WV
boete	Wa?<QA2
bogotá d	<QPX?LW
bogotá ⏎	]QD?RB7
boiler	=bE4IAU
boiler service	CkH=VI-
boiler ⏎	[GGJ;RR
bois	Z@;WMV:
boise	VDY@IGV
boleta	E@@aW;P
bolletta	[3AHUA;
bolletta n	QA?AaGC
bollettino	q(P=@AH
bollettino allegato	s==G3EE
bollino	C]P@RBF
bollo	VTS>NDH
bollo ¤	hFICGGH
bologna	6XQD@Ga
bolzano	MW=V]84
bolzano ⏎	WPAXT:8
bon	=J?UTd>
bon de	FVBa,R:
bon pour	HAGIDaB
bon ⏎	@@D0hP<
bond	BUFe:LH
bond matur	;XZYCG9
bonificación	aSTE8IG
bonifico	g.BW77T
bonifico entro	cIBQ4GH
bonifico ⏎	aBIW8G=
bonjour	<_DX@3W
bonjour inès	KPCZSE@
bonjour m	R_?W=BQ
bonjour madame	La9U9DR
bonjour mme	M:FE9Ra
bonjour monsieur	7R_R/C]
bonjour ⏎	6SJ>_AY
bonne	J<PQ2Ld
bonne année	T=QL7>_
bono	>g6H><@
bonu	H3DeKTZ
book	FE)7U_X
book .	_J;>:;f
book :	b@JCDDL
book a	7ZIC:g;
book before	4;AD@iT
book by	)V@5?x.
book for	WI?UN'V
book on	ia=N2:7
book the	UT=I9[G
book with	A7UF@Pd
book ⏎	@NAGV1a
booking	<c@AX[7
bookkeep	aSG<OIC
booster	V0X7?U]
boot	KQ?S6XZ
booth	aMREBR9
borgo	KFM]G>M
borgo ⏎	ADP]?IT
born	>;>_5Oh
born may	7?HEV]a
born on	A;NIENh
born ⏎	GNCa7DX
borough	CPCQ_=M
borough council	P?JQRKS
borrow	GN52eML
borrower	Q4B6P?]
borrower :	N:F?^FN
boréal	U]JE=KD
bos	5QKBgC>
bote	;SWC>HU
both	eK;V"@U
both keys	@gEJKM@
bottl	:4ZSXaJ
bottle	9BDY=ZW
bottom	>g[DS=,
bought	B~.".5I
boulangerie	7?QJL[Z
bounce	hV?B3@G
bourg	YBVM@MT
bout	>DSZTES
bout de	J<SGWIV
bovengenoemde	BTJMaOF
bowl	I]E2QGM
bowl club	UW?=N5L
box	5W^@HaM
box .	Re=6N95
box :	TIS5b@6
box is	9O[@aD3
box office	UEXV>[>
box ⏎	T=c8OSG
boxe	1OF<aQW
boxe ⏎	HE=B^PQ
boxing	a>HG<[<
boy	Z?IBYAL
boîte	TTa<1?I
boîte à	PaUC;HB
bp	B6REPHe
bpay	ZAJ=WHB
brake	=QL;XD^
brake pads	ACM<[GY
bram	eK9AX?7
bramble	TZ>B8?V
branch .	P>YFTXF
branch ⏎	T@BMa1H
brand	QCXY5CW
brandl	fQ7<6GW
brandl ⏎	aYCC>LS
brandt	bPAL//[
brandt rawcliffe	WXVK3:Q
brandt ⏎	YZ<V?:C
bras	8AK_>Ba
brauchen	4BcPMOV
brauchen nicht	6NTO^KI
brauchen sie	7<]P5Ee
brauchen wir	RKYE;KR
braucht	TdELDL7
bravo	LWNa6CM
breach	LG;ZFL]
break	MH_JXO5
break the	C4jLMM=
breakdown	?fJXLD/
breakdown cover	G[CHZH9
breakfast	RK4KR:a
breda	aC[F>J<
bremen	EBEZ:;a
bremsbeläge	OCHC]G=
brendan	aAI@PIF
brendan's	IDK@XHW
brenta	_AF:8Db
brest	XeIH6K:
brest le	acCH6L;
brian	T[OMPK7
bridge	S=>;T?a
bridge street	_:HHDSO
bridge ⏎	X?HAYBS
bridget	FXFTP=P
brief	>UPAcCJ
brief .	A8QJTL]
brief of	ABfOMNL
briefje	A>]H=G]
briefkasten	?ROZFFJ
bright	L=GMMDb
brightwater	C[GL<FW
brightwell	YXV8BLE
brigid's	7^IC@D[
bring	W<;NLG]
bring a	H?GYCB_
bring glov	?SUMESO
bring it	UHJVH9Q
bring the	e>OJ,SN
bring this	JAC=.dW
bring your	_V64IOI
bring ¤	G?LBCDb
bringen	WZ=DSMJ
bristol	>SHBN[Y
broadband	?Vf5UG>
broadband ⏎	F^V;O9I
broken	G6N]<^L
broker	^V42ERG
broker ⏎	OaB@QB9
bronwen	;KKZEF^
bronwyn	CZBKL@W
brother	a,</WFU
brought	O=MICWa
brought forward	S;DVDBV
brown	U[Q;7?P
brown bin	aVR;:?N
bruno	C^C@aAF
brut	-RPn5G6
bruto	*CBq3=J
brutto	S44hH74
bs	H_L@?GV
btw	a@VFQ55
btw %	b9H;M6=
buche	W3RWK?I
buche cm	R>DX;BN
buchen	K&X'i0M
buchen wir	>*]6b;V
buchung	SOB9ECa
budget	L=BMbEL
buena	a@ZU=K9
buena tard	Z?UWAM=
bueno	?QQPNDX
build	8fINL.Q
build society	2_JTV3O
builder	9EAC@?m
building	<WTVUF5
built	G?KEHId
buiten	IGI=PUa
bukit	7RGF^G_
bulletin	OH7dE=Q
bulletin de	9?RmKG4
bundle	7ETE]@]
buon	P4GUaEK
buon anno	Q7GVWGR
buona lettura	>NODEKa
buongiorno	aHM:NCK
buongiorno sig	S:[FUJA
buono	2nX97:I
bureau	FL=S_3U
buren	S54]<E^
burgerzaken	EbGKHKE
burgerzaken ⏎	EbGKHKE
burgo	=LTIWIV
burial	kV;+M;-
burn	GM><XaJ
burofax	O=^LAMW
burofax con	[>^MFND
bursar	aDaPCA9
bursar's	GMGT_E3
bursar's office	GMGT_E3
bursary	.ONuU>/
bursary of	8ZGfDI=
burst	7<Aa>Ee
bus	UUL%K;X
bus .	?VV=SCL
buse	C28784u
busines	UG[a8U>
busines days	j4_HDM:
busines on	[8FWAIJ
busta	a>>a7G8
busy	ShBA:C:
but	nU:@):Y
but i	eUDF9GV
but not	^TFH<JN
but only	?YDLG@U
but the	jNG63>J
but you	SZB<CBT
but your	LaJAXI<
button	gCC=9?T
buy	<X6L/s/
buy now	W=ECBa=
buy the	TXTLDR9
buyer	-6BEUca
buying	?gO>>V6
bv	TXJSEW0
bv ⏎	Zd@Q:G=
by	_?N[<QP
by .	o6>^.5L
by :	_]JBH7;
by a	9FcULNN
by am	8<F;Paa
by and	P5QUUQD
by apr	O@MD=Ie
by april	i]9M"BF
by august	D)adL<J
by bank	L@F^LU6
by card	;.?Am1a
by check	VLMCTL>
by cheque	Q];Y+CO
by close	bPDS<A5
by dec	i'@d0&H
by december	D88i0Q[
by direct	"]P:z=D
by email	L=W]WL=
by feb	^HGPBY.
by february	f"OG"al
by fri	b8R<89U
by friday	^4KB;H[
by giving	L^LIHJ9
by half	W>BBGA[
by itself	JFN9Y7^
by jan	k7MSAR3
by january	h"ZLEWF
by july	?_;]7@M
by june	NJVa+6S
by law	;U=;?Ce
by mail	QfDHFJ;
by mar	MNXE9IX
by march	SLaE"P[
by may	af@G"G;
by midnight	_?NCCc9
by monday	fSVCG@4
by noon	<M?:>aY
by notice	I=aONLG
by nov	C>BY:ZT
by november	MdS>/3P
by october	SAHT:?X
by or	rMG;/@?
by our	SEQCW@M
by paying	o<FD?D>
by phone	a@SK7:U
by please	kHLI<D<
by pm	RMP7X<R
by post	SGY77OU
by sat	jEGEF=>
by september	AXLWG@M
by st	A;EA^Ca
by sunday	_BM?BMN
by th	bDNR0SE
by that	WWW:4CP
by the	^9PGE>a
by then	llN&"6.
by thursday	b8^C=EH
by to	hHMC:A<
by transfer	@DHY:W]
by tuesday	I?^UGIL
by upi	D@HDdH>
by us	5[RL^DJ
by visa	;?L@iF;
by wednesday	b>UDH@L
by you	i_D'C6F
by your	D>GRk??
by ¤	TLTc:C0
by ⏎	^:KXTE7
bénéficiaire	<PEa>a;
büro	b]P<5B=
c	BTAGU:c
c .	P_ME>?P
c a	H=YM?[Y
c c	CDEAhH@
c goes	RHH;CIW
c o	Q;SCYIK
c reihe	AO<EaMP
c ⏎	BZIW43^
c'est	VVI4PIQ
c'est le	[Z>BQGB
c'è	BIV=WBX
ca	1T3^YON
ca .	<H@A@aa
ca ⏎	QaGEDFC
cabane	KAOF>aK
cabin	[>L?=TU
cable	DWH;^@M
cactu	_COa5F7
cad	aPUK=F@
cada	@GJYONZ
cada año	GF>NJNd
cada mes	<QSSZE6
cadeau	3qG/LO*
caduca	=x,4/V4
caduca :	=fEE@GA
caduca el	Fq386Z%
caducidad	9n?B8E:
caffè	U.H>[RU
café	5NXW:ZM
caisse	<OHaNGM
caisse d'allocation	PAEY6CW
caisse de	5BHi9EH
caja	9BKdFJY
caja de	F4O^LWH
caja del	4YFBB;g
cake	F?PKM>a
cake .	b>E=WP5
cake ⏎	IRF[D7Z
caldaia	E]O=IMJ
calder	6PFDG[c
caldera	4G^WaD<
calendar	MHUJA2e
calendar month	aSU@EK8
calendar year	ZJPR@JL
calendario	O1RRYFL
calendrier	?EA]XSA
call	JY;:4a_
call .	<IDeN;Q
call for	aO?BUAL
call in	c@V>AV=
call me	:fB>@]7
call off	5gCO4=:
call on	XAO5>Ca
call or	MWZIJK;
call out	r@G@H62
call the	A?Y7d?N
call to	NHJPX?R
call us	OW95"3m
calle	:IASIOj
calle olmo	:V>ZHBc
calloway	TcD66@S
calloway county	AcF@EGU
callum	PKM*Q5g
callum ⏎	XUK8B@^
calma	?Z^HAM>
calor	;VPCT?Z
cambia .	<?XTUJS
cambiare	aMEMHON
cambiato	?8dYVM;
cambio	H?L1k;G
cambio de	SII8^?D
came	JV=hc""
came back	^7?^8;6
came in	FGB*s=4
came to	]IILN>J
came up	8ULeDCA
camera	T.A3E[a
cami	Q5G[]8<
camp	eFP1FGR
camp ⏎	_?IESPE
campo	l?MEDF7
can	LXJG?QU
can apply	WaGGFJ<
can ask	[QGLYH6
can be	<a6TBYD
can change	<26DRDk
can come	I:=ZEC]
can do	Eb;B;]F
can get	4JI7Z@a
can give	O<Z@?R[
can go	CX/aUYE
can have	KA8^BPY
can i	_>ZHDCB
can keep	]G<;dA3
can leave	AApGVA*
can only	QV>?=PP
can pay	[:G:87c
can see	;aLDLFP
can still	BRdA0WJ
can stop	PA]<[W-
can take	BAUa/=a
can you	XMB?'Na
can't	R~4B"?I
can't be	HuFO%19
can't carry	U_DGCE:
can't come	K@GCDFg
can't do	Z]BA>FN
can't make	L7:ZB;_
can't manage	]QED@HM
can't pay	OK[P>JT
can't renew	:X<HFGZ
can't take	41cBGaW
canada	HOA[6YJ
canada ⏎	[XJ@DHM
canal	?^-:^VB
canal road	Ff6B[E4
cancel	I.q5:5a
cancel .	U(_?O=X
cancel before	GPgC465
cancel by	.'vB3:R
cancel it	>C[L?JP
cancel the	nP9D?D;
cancel with	F77OHMl
cancel your	T'S>SFX
cancel ⏎	EDaNYN7
cancela	H5kDBF=
cancelación	h8<=3?[
cancelada	J@<FeLA
cancelar	_JC:7FX
cancelaremo	t>288A7
cancele	D?WGJAV
cancele ante	FAiHMB9
cancell	J<=Rt->
cancell .	k(&2^;O
cancell and	b8I@aJ;
cancell by	ACb<_D7
cancell on	J;F][FG
cancell your	M0O?gG6
cancell ⏎	+HL_lG=
cancellation	Y7[CT'O
cancellation for	bREF<NA
cancellation until	;>9=F1l
cancellation ⏎	OKDDaJ8
candidate	aKDCD<R
cane	QYZB9G=
canela	P^MGBF@
cannot	Ll5J&VE
cannot be	9aAE?PV
canone	O_U@J?A
canone annuo	;@dMWMI
canone di	PM>9UFV
canone ¤	SaA?=D=
canteen	R=G;[C[
cantidad	J=:5mFF
cantidad de	7DH:lH8
cantidad en	SKGN@NZ
cantiere	=[:E@Ea
cantine	^8?,X@L
cap	]R=OF?R
caparra	a8VS3:8
cape	PAMNV^;
capital	GAPJD>g
capitale	C?SCPJ]
captain	RFVB[:H
capucine	PAaMIMJ
car	UGF9]RH
car .	>;SZ[L?
car insurance	n-0C<Oa
car park	NEM;aMA
cara	OJCU^=H
caravan	>iQA0DB
card :	^_G@AB3
card and	OQRS&MW
card as	K29DNIl
card at	GZMFYA;
card by	W%3j"_K
card detail	4^K97g6
card ending	UXL=a*9
card expir	EM[M@FV
card for	RaL;Y9/
card in	6Y?CTCS
card is	VH;XI8P
card no	ZaCS6>;
card number	VUBA5aC
card on	PDhSI-D
card or	aV>?FU?
card payment	:9EBpE?
card statement	YLM=SK;
card that	NYXFXG;
card to	eAJG=JO
card was	W]=_;?<
card will	YDW2V5X
card you	)COwA@C
card ¤	ASKOS,]
card ⏎	LpK"4?O
care	CQ@KaNN
care home	BLLT=I_
care of	k6E(QC+
care plan	:XKB_>G
care ⏎	<XHDQKX
carer	aY<a2:6
caretaker	a=FA=HU
carga	K@Y?YFV
cargará	LBU=^F4
cargará en	M6W=^F5
cargo	I@W?R;Z
cargo .	VX8JZLA
cargo :	9UKF[OY
cargo a	2H_DLDX
cargo del	VSV?KI@
cari	Q:JEQK[
carico	Q0H.c?G
carico .	gCH<HLA
carico del	@APDcDF
cariño	aPM@DHA
carlo	e>Z@5J@
carmen	?l9IIBE
carnaval	DOKA<?d
carnet	AdBD?EN
carnevale	L/V?GAd
carné	FfX>;B2
carné de	9jEAAG:
caro	9D_UPBM
carol	2.QV&6w
carpet	D6PSJiC
carri	EHU6O2d
carri on	R>UEP7[
carri over	>FBADGi
carrowbeg	9LA;IXb
carry	G[U/LLM
carry on	PeS=<@<
carry over	HVaLJK:
cars	N=DE?Qf
cart	F7I<T=d
carta	1Gabc.7
carta .	EZH?<Ha
carta certificada	R:ZLAOT
carta che	H5dHZJC
carta d'identità	KQ7?_FN
carta ⏎	>=VaFES
carte	7w:K:H@
carte .	STZA>FO
carte bancaire	9_GXWD9
carte de	;a*:LNU
carte le	:K]<cH9
carte ou	hHBI?MJ
carte ⏎	?X?]I<V
cartolina	PYV<LI>
carton	539[7Ii
carver	eZOK<MC
casa	?M>SaJQ
casa .	LNWV=GK
casa ⏎	JDRX[E8
cascade	Z<M=PK]
case	/EONMb]
case is	Q<T@Ma8
case no	=@MJFMi
case ⏎	=SCNXWM
casella	UaFG7W:
casella pec	D_FJ<Y>
cash	K69@sNA
cash .	_U>KPK>
cash card	bEIF5]@
cash in	PRC8d:.
cash or	c3A1-[K
cash to	UDFXHV<
cash ¤	0EK:kAU
cash ⏎	=EMCcJN
casi	O@aMFMJ
caso contrario	cVGFAK@
caso di	TYRFDR:
cassa	IL:EK6c
cassa del	R;?>5>b
cassa malati	TECQXL=
cassetta	OU_>HB8
casta	:VX[ACD
castellano	7]B[3CZ
castellano ⏎	9JF_6Ha
castle	HU=//4j
castle street	P?KF?Je
casualty	HdCLSN6
casualty company	?eFMTO;
cat	[SP7:CX
catalogue	[SB?TU<
cataract	X:KGEJa
category	IjIBDG2
caus	:<D^aKD
causa	S6JW@CN
cave	JBDY>ZN
cb	G>U?hA4
ccori	@V]C?KQ
ce	NWFQIZ>
ce document	U<OIEKb
ce délai	NNT=/WX
ce jour	OLA9a:G
ce lo	JaU<-AE
ce montant	VCGWNH;
ce que	J@BXWWF
ce qui	>]RXBGB
ce ⏎	aYRA7GF
ceas	Ik7V9E-
cease	CmE?CA2
cease to	7pF?DA3
ceci	CKaTNH<
cedar	ZFJ[,CN
cedolino	2;Cc?CQ
ceip	E=B><Eh
cela	@aEDYEP
cell	>NXIXKN
cellar	R1[>5Y]
cello	KYaH.6L
celui	?RY]BL@
cent	;aYFNE;
cent .	9Wa?[71
center	Z@EYBGP
central	OTHEQ:T
centrale	BgI8/DR
centre	O[ME<NS
centre .	7dJ?EDS
centre de	bTNE<NC
centre ⏎	IgTJSK4
centro	5V8NN2^
centro de	>X>E>G^
cerrada	I<=EXBa
cerrado	GLJFFCa
cerro	?P^HBNR
cert	RaD=;?R
certain	C>dMIMH
certifi	aVF;7;N
certifi copy	K;NMNNa
certifi that	?hHKCEF
certificada	P7ZKANZ
certificado	2Qb[O@J
certificado de	3aC]S@=
certificat	Lj:4*MI
certificat de	@SDI>E]
certificat médical	Qf@EHL<
certificate	+_C8ADi
certificate .	J6HEVJg
certificate is	?]AH@AT
certificate no	>aJJ<JT
certificate number	K7IHeFX
certificate of	.XD.,Fl
certificate ⏎	7R9;YD]
certification	c:IC>MT
certificato	Re=DKE5
certificato di	;gCGCH>
certificato medico	]S;JTK?
certify	:AI@=Bp
certify that	;0ID?Dz
cessa	Hk<MAMB
cesserà	Rb:;5HA
cet	W@bNDNI
cette	gTQP==.
cette date	JaXAFA:
cette somme	e=>V>@G
ceux	X:gB>H6
ceux qui	U:hCAI7
cfa	]FHLUL9
ch	bS;W8F@
chair	kD<265_
chairman	eGB;L=?
chambre	IP=Z[F?
champ	Q@UICA_
chance	UIa?DY/
chang	D)MGSCr
chang .	ONCQ%_Q
chang on	b9PGCCU
chang our	:,c@;9g
chang to	G1U789o
chang we	=DZF_JR
chang ⏎	6NL=W?]
change	,>=Jd(s
change .	X=IMS=Q
change the	8V78R<e
change your	HPQOL=V
change ⏎	UNH7[?E
changement	I?OJOG]
changer	WMQJTL@
channel	]G<;[5Q
chapel	H<D6TAf
chaque	H>OAUaP
chara	QfEU;B.
chara ⏎	SaEY=C2
charg	U:]@a0K
charg .	Y<SAaAM
charg :	K<J7[IX
charg courant	bMKI?KE
charg for	@XL;_DL
charg on	U@^9XDM
charg rs	TDI];GB
charg to	6>Q+s9?
charg ¤	IRWRB6^
charg ⏎	S2=>[GW
charge	n9S/LDS
charge .	I5YL;Ph
charge :	^2M;MFV
charge for	R2Z?KDa
charge is	^6E8SDS
charge notice	a=FFNEM
charge of	kPD66a5
charge up	8??JWUa
charge you	>d7KYL5
charge your	@@X=kE7
charge ¤	o3P6LI?
charge ⏎	]8CY?7Q
charity	0QMFP<c
chassi	IdOMHN=
chassi no	JaONHOA
chat	ZOP8Ka/
chaud	@=bJWK=
chaudière	O8L:T@_
chauffe	^<[EEJE
che	;WWEcE@
che ci	K<WVWJA
che il	@GX?bEB
che la	:OQPOKa
che le	8bPT8KR
che non	X:aI>M<
che termina	?ZUTDL@
che è	XX<F>KS
check	R18kO.W
check .	YWF8XP6
check at	cDL:GJS
check by	p@H=8B5
check for	D:Ho@?/
check in	V1A-^CS
check on	WECaU>/
check or	uKJ=6<3
check out	Q1IN^?M
check payable	jNOE=OE
check that	>EWaXLL
check to	p[=54A1
check up	F3@77]f
check will	0CLq:K4
check your	@RU]6CI
check ¤	DJNZ]L;
check ⏎	6FB2XAg
cheer	F9[O^NI
cheer ⏎	aD]?;FD
cheese	G;A8LdN
chemical	_ZaFAB2
chemin	SVMHVJ8
chemin des	N[KJPL>
chemistry	Z<JOPGV
chequ	eE:NT9;
chequ to	cDEY<B1
cheque	d>+s@;"
cheque .	YW?;9@Q
cheque by	aBKT;CD
cheque for	:8EoC=8
cheque or	iDMA<IE
cheque ⏎	QBHAZM6
cher	[KC0_FL
cher client	^QLLIL@
cher monsieur	VNK@^Q4
cher parent	VF98bC>
chez	FTBX+]Q
chez nous	[YLC5E7
chf	o6QJO66
chf .	ETT[/DL
chf ⏎	s";MZ>1
chi	cUKF8Z<
chi non	YMO=NFO
chi vuole	=FhJ?J;
chiami	HSHVXH<
chiavi	2fCBaB9
chicken	:O=A?@g
chiede	[9RU4IU
chiedere	aX;Y5G7
chiediamo	jEN>3I=
chien	XOPB2UQ
chiesto	0:FVkIB
child	]%UO4+a
child .	U>GCWEV
child :	I=KIEHe
child benefit	TDIW3HU
child's	JJF_T=K
childcare	DbEEbD9
childcare account	FdGDUI?
children	DO8@4Bi
chimney	Rg?31^0
chiude	C^[I>I>
chiusa	=I6>QQk
chiuso	B0@JXU]
chiuso il	=:;LWaR
chiusura	GICS::d
chocolate	:>@CAGh
choir	aA@;@=a
choir ⏎	JDBAK@_
choos	QaR<IEH
choose	"uNC.I;
choose a	3ZZB<QC
chose	W0OSK:V
chose to	V?MI;Ca
chosen	+-2:b>s
christma	U6WWDNN
christma .	[[ROH=9
chur	<PPEOJZ
chur ⏎	<PPEOJZ
church	cE>4V4I
chèque	p880ST%
chèque .	aLSCAMG
chèque ou	~A=2+D>
chèque à	wBB;/C;
chère	4fGKS?S
chère cliente	?RSM^ND
chère madame	F^I?SCP
ci	T>GR[BN
ci dessou	bOPG:WD
ci dessu	VAPIXK@
ci deve	aGQEDMG
ci ha	G=WUVL@
ci joint	Za84JHM
ci scusiamo	>ONYBK[
ciao	F=RTaN<
cierra	bQVG3F>
cierra el	]FZK?IG
cierra por	aNWK=LE
cierre	C8RBaKU
cimitero	NVYL<LB
cinco	DYP_G=6
cinco días	K7Zb8G9
cinema	?aEE>[A
cinq	BGSZ[C8
cioè	Q<^IWL@
circa	Sa<[?KA
circolo	NXLFWF;
circular	_EG<9DV
ciro	J>VEUKY
cita	=MB4NBi
cita previa	HWQA?HX
citizen	E?FFIHf
citizenship	CKMD@Ka
città	HIUZOK>
città di	HIUZOK>
city	SF>BaEO
city council	dWOH>KI
city of	D>AOfLN
civic	aICA9EZ
civica	N=DPHI^
civil	:NETX@X
civile	KU5<0Sa
ck	?^M@^>;
ck ⏎	?^M@^>;
clae	QNS>ZB<
clae ⏎	Q<QBZFD
claey	QaUG>@;
claim	&CB~)YD
claim .	M^V^06F
claim :	@;VaCIZ
claim for	1<ao4>U
claim no	QBNW<JV
claim number	?<NN?[a
claim was	E?Kb=FP
claim ¤	A>W^CDW
claim ⏎	LJKi285
claimant	E7IfD<Q
claimant :	CDN_?JV
clas	Fa3J59b
clas :	8S@JV?[
clas c	HJA2;Ae
clase	Q[8CDTL
clase de	VA;HIXW
class	NXACO>P
class begin	IAKSaR6
classe	CE9?Y=c
classic	DLU:_GC
clause	SHcP;G5
clean	I3FYYAV
clean ¤	?BM^]I?
clean ⏎	BFLS_H@
clear	kKA2aI3
clear .	[VF@VC:
clear by	l<JP1?=
clear fund	m7E=PC:
clear it	LZFHXJ@
clear the	DZN/S9a
clearance	?_UN[V0
clearview	Z6KEIZI
clerk	OCI_>TL
clerk by	a@JDEIR
click	PGB?7d:
client	WFW9EEY
client :	XSP3Y:<
client account	jIL:JIA
client will	Y?OMXMB
clienta	R8cI?NV
clienta :	G@ZNIOX
cliente	IP]SSB:
cliente .	abAE<HE
cliente :	O+^k6B.
cliente ¤	;:GPfEB
climb	Hf;5[78
clinic	AME)Z3c
clinic ⏎	R]R3V>@
clinique	QRL9YC6
clinique vétérinaire	KVQDWF9
cliënt	a=G:JGX
clock	^TQW4N1
clos	4FICXPf
clos .	<LL8w5;
clos balance	CQG3I@b
clos date	]?KHBM[
clos december	HDFaMGQ
clos february	i=J=49N
clos for	8Jb5NXW
clos on	A^WaDG<
clos ⏎	ECJ2cOP
close	cb[K):7
close of	cQSQ7>5
close on	?hTS9N5
close the	T@BCDCa
close your	9aXA>AL
cloth	W5=/LTX
cloud	GE[=G]R
club	^[R0GC:
club .	>VXX=BK
club de	JZI7a?<
club social	aBRL>LJ
club ⏎	e^9(DE;
clubhouse	XQPS<FJ
cláusula	7aPA<DU
clé	GSRWTG=
clés	McGC<FN
clínica	cH@7G;K
clínica dental	a7C?OBD
cm	C91b(Dg
cm ⏎	OB7T;7b
cn	<TMaVJ>
cn ⏎	>UMR^K?
co .	RI@S[T8
co op	I6BaKHO
co ⏎	Y]K?>CL
coach	S;0HNU[
coal	V8E6G?a
coast	;FESTQY
coat	QVNL:a8
cobertura	UfDH@B2
cobertura de	X8SRPL@
cobertura queda	[?RNIOK
cobra	SB^U:BH
cobrado	3[HDgF?
cobranza	aBDAXJ;
cobrar	:J?SVd5
cobraremo	KLS=N5W
cobrará	57JeNBQ
cobro	a_9S3;Q
cobro ⏎	VI=[DIC
coche	^MF</XR
cochera	OYaH@K;
cod	L=RPMWP
code	QG<C-pP
code :	CM?K4bO
code account	cNNDEMP
code at	OCM@GEc
code de	E;aNZNB
code on	NQID?US
coffee	=CN=FSe
cognome	@aHRAKI
coin	P<N?XXJ
col	eaA=D?E
col .	dGEIDOF
cold	ZDC:<aR
cole	85]_QVF
colegio	c@7,P:[
colegio san	YGI:WI9
coli	J-@a,XL
colin	BIOI[4X
colle	U2DW:6^
colle ⏎	SAD]B@Q
collect	C0JMu?N
collect :	:<LTXL_
collect by	CGS[TF=
collect from	OODXa@<
collect it	=BBV^CW
collect on	SBP9_FI
collect the	IM9CbXD
collect this	&ETAoH_
collect your	.dKJEAX
collect ¤	[ALIa5'
collecte	5:A9K;n
collectif	GYM?ZLH
collection	cU8LM.?
collection .	JaAGVK<
collection agency	hIOHFN>
collection ⏎	]NC=6AY
collector	o>KM9A6
collector ⏎	fJMBBK@
college	LM7gAAL
college ⏎	IF;dH.M
colli	@8?eFBN
collège	WCQ?WII
colonia	NQ?AVFV
colour	=USASVJ
com	:SD;IZX
com .	H3GFE]U
combi	>hFFYG6
come	PKFHc:Q
come .	;LOdF;T
come and	=UC,YNU
come back	DWES[S:
come by	a7CX.;[
come da	E[VAPI?
come down	W@QC>@a
come first	<5aG^VO
come home	J=LXY<M
come in	_EKaJ/@
come off	YSb1[0"
come on	=;-Q[/j
come out	I5<?oBB
come prima	@?UKHXY
come sempre	4Sa=ZD8
come through	D9E[aBQ
come to	fYF86QH
come with	GLVT5WU
comedor	M=?W2?^
comfort	WHIH<ZO
comincia	AO]LGM<
coming	WD[C?MU
coming back	=]Bc:DQ
coming to	DG<C^C]
coming up	]L_C<>=
comisión	FVIF9Y[
comité	M=WP;GW
comité de	QC@REIX
commande	F1Pj2U:
commande du	=9Ig>;F
comme	N;TJaEN
comme convenu	V=SO]:9
comme vous	:[3:SSX
commenc	9iLIWX+
commence	]=DC>EY
commencement	AlDEPD)
comment	91RBA>o
commercial	AbLHEHH
commission	=F5m2FX
commitment	LTJWDW:
committee	K.GM;2s
committee ⏎	R:FY;;Z
common	D^W<UD@
commun	iA>F=IL
commune	aXH<HAK
commune de	XX;?MAO
communication	nUAG=E2
community	XI7ZF)Q
community college	^6FU6:T
como	BPZ?SNK
como muy	aHWM2TE
como siempre	6CUFVK[
comodato	L>_a>HD
compact	;dUCGE9
compagnia	>XSYRL@
company ⏎	PaS4O?K
compare	]>QFBYK
compañía	HGUM<J[
compañía de	QHP9@Ka
compensation	;;Ri4>S
competition	18Ja<=g
complaint	NC[^RI>
complet	5lJ@UHE
complete	0M=BaSa
complete .	:8A?aJa
completion	@SNY+YO
completion .	KJOL;_A
completo	]<N;LBS
completo ¤	aEM<NCF
compliance	T=J^GC=
composition	c=FEHDO
compra	PY8[+a2
compra :	GbFIBJA
comprende	?SU[FMA
comprensivo	]SA?;DU
compresa	^KDYFF9
compreso	XUM?3>T
compri	UYA>:WL
compri .	VVR@>CM
comprise	OT?@SEY
comprobante de	<MJXVLL
compromiso	OW6UK[?
compt	aM8O8@Q
compte	4+F_a3a
compte .	CPO^TE8
compte de	V>B<aG<
compte le	;5JlP@/
compte n	GEKA?Ma
compte se	@FG>cLG
compter	aKKBLFM
compter de	fFNH@LG
comptez	?]:YNEM
comptoir	jORB5@:
computer	CVB6cS@
computer generat	=ZNHaH8
comunale	AD?<aDb
comune	IU0GZPP
comune di	LS2Ha7T
comunica	GFhF:LQ
comunicación	Z[OE@M6
comunicamo	;TF_=KQ
comunicamo que	@OLa>KJ
comunicar	G9cKDNQ
comunicarlo	:@lMFNG
comunidad	YCH.R;X
comunidad .	eGNI@MA
comunidad de	]JJ7P?Q
comunque	[FaI=H=
común	PaFLTL?
con addebito	DDMHaNF
con calma	?Z^HAM>
con cargo	<<eLaL@
con dos	S<bMBNH
con días	OHbC8FE
con el	K_MFZ;4
con fecha	[>K[;N=
con i	RZK:3EV
con il	aSNJ/@V
con iva	G@MCP^E
con la	;GdGaEE
con le	QBbLFNF
con lo	]ZCG:K=
con nosotro	IEQS[D8
con preavviso	QDiL>M>
con raccomandata	C:jNDMC
con reducción	mAID>J@
con scadenza	D<JVVN[
con su	G2NV4Da
con tarjeta	G7<NjB3
con un	LKKQ=P[
con una	P-ZBKIZ
concedida	>[@_=GP
concepto	d663CGb
concepto :	WCBBaL?
concern	:5WUWL^
concern ⏎	D<NHGNh
concerne	J7YFaKM
concerne :	O:TFXLQ
concert	O@REM-a
concession	TbMCIB7
concessione	?eCARG:
conclu	WB[NGM@
conclud	7pKCEF1
concluye	@RRLXOE
condicion	=UZGGSL
condition	>Ic8:Jb
condition .	?CaNJXN
condition :	DbUMIMB
condition de	ZB_N=NK
condizioni	QFiHII6
condominiali	PALC[J>
condominio	^3J0V=N
condominio via	I<M8]BW
condominium	fAG3VBF
conducir	BdEGEG;
conductor	IX?AaU>
conduire	FaAHKY=
conduttore	DfDIAL;
conference	CC@QVGZ
conferma	5C?_WX7
confermiamo	8[QBTAN
confidential	=gMC3_:
confidential ⏎	OfPI8F;
confirm	-:=SkLT
confirm that	29LNj=O
confirm your	4QFTO]G
confirm ⏎	:SFaa=5
confirmamo que	E=YEVMZ
confirmation	9D6@^:e
confirmation of	;QHEaJL
confirmation ⏎	A6BJZAb
conforme	OUGU?DW
conformément	S?aMHNF
confort	BAaHVLF
congratulation	3(:iUEZ
congratulation !	19F_SRU
conguaglio	aGEY6HB
congé	?Ma_D@=
congé donné	@PeGFI9
connection	aQ@8]5?
conocimiento	>QRLZMJ
consegna	1CDiIOF
consegnato	V8>N^A:
conseil	>B;DWGc
consent	Oa?K<AX
conservancy	RLMBZJ=
conservancy charg	RLMBZJ=
conservare	@YCHOIa
conservatory	WAA@Ma<
conservez	?WKLNKW
conservé	ZSHU?KC
consider	Ua?GNI;
consideración	QUK[<M<
consideración :	QUK[<M<
consideration	88LE@=q
consommation	_7[MHH<
consorcio	UVGCUF<
constabulary	OSHE?HX
constaté	SCEG[B=
constaté le	SCEG[B=
consular	RKAIR8U
consular section	X3D4V:^
consult	R[JV;I=
consulta	?9ZFVKX
consultant	@XLVCKP
consultation	M8>ZQ@P
consultation ¤	JIMBaH@
consultation ⏎	=HNYMKV
consumer	gCVGFD8
consumi	H:JUWFV
consumo	c5Z<KF7
consumption	bAMSHJ<
contact	3JDF][R
contact lens	>dDHF>N
contado	JXJ[@HE
contador	?HFZQJ[
container	aSA;3EZ
contamo	DTWYHJ=
contant	FR>6cX.
contanti	E4HDhC9
contatore	Z868??g
contatori	<?OIFIb
conteggio	aJIR=KH
content	OLlRH?%
content cover	K;a]TK9
contest	LAKH@H^
contestation	ABCBfG?
contester	]A@ZQK8
conti	TBC;>_:
conti ⏎	aJHCKA>
continu	ID_>ZIL
continu for	K;eLEK>
continua	>N]XFIE
continuare	:hFIHHA
continue	8Sp9NQ"
continuer	Bb?@HI[
conto	=%R^^4T
conto .	@Daa;JA
conto al	CEF<TJY
conto del	oDC<4CC
conto entro	=HFf7KC
conto il	<OVN_K;
conto ⏎	8DZLYHW
contract	LT[I@8Q
contract .	X[SC:W6
contract :	T=aV=L?
contract eindigt	I<lNIN:
contract ends	:BiI?CM
contract is	>gLAFCI
contract loopt	;dM@HJ=
contract price	g^=E:=<
contract runs	D2UL^J]
contract with	;ZKN9FY
contract ⏎	LO[V9C=
contractor	c=RP=EI
contraente	;[aF?C<
contraente :	>W[GBDA
contrario	g@_8@I6
contrario con	I:gMJOK
contrario se	P?dLLNE
contrassegno	@aQE=JQ
contrat	RNaCP:?
contrat .	TJ]L@LA
contrat :	B?^JYH9
contrat de	QdNF6G7
contrat est	K@WJ[LB
contrat habitation	EVUD4JV
contrat n	?IX]DLD
contrat qui	ICdOJM@
contrat sera	aBVH>KF
contrato	T_P5+>Z
contrato :	M@JJVNY
contrato de	;kQ=)DM
contrato se	J@^FFIS
contrato vence	FFbNKN@
contratto	LaY?BAH
contratto di	G_]C7H4
contratto scade	S;ZNROH
contratto si	O0lLCM@
contratto termina	HBWNaM=
contrattuali	FJaOLOK
contre	LeL9S?3
contribuente	W?E]KJ<
contributi	?8=aA=Y
contributi ⏎	/?Hb<@X
contributie	jF>3J<E
contributie ¤	MXWH@II
contribution	R:HMWFR
contribution ¤	K=D6X:^
contributo	TBP[GG?
contribuyente	b@BPIB9
contro	LaM:8GI
control	2ZLO^W=
control room	;HGEfJ=
controle	_;<E2=]
controllo	YHGFC8Y
contrôle	Ad4C:?R
contrôle des	=P?AKBZ
contrôle technique	@ZGEDCT
convenience	bKNEHKF
conveniencia	dZCM@OI
convention	KHTKR]>
convenu	Y=ROa:9
convert	1^X?UDV
conviction	K9MK^KZ
convocatoria	P@H[RND
cook	KFGH@Ga
cool	=MNBJDa
coolabah	]>HC;F_
cooperative	_MM8NM=
cooperative ⏎	_MM8NM=
coopérative	M<OG9A_
copertura	A[XDNS8
copi	PO7a?LN
copia	ZRD8V8E
copia di	cJGN6HI
copie	7NG>VCi
copier	BTYK@JN
copper	>]<6X6N
copperline	:BYITKa
copre	SXLFVJ<
copropriété	VC<V;HZ
copy	#<DBdKr
copy for	6OJ=^I^
copy of	/=XZ?Ae
copy to	C>MI@Ke
copy ⏎	<cMGfL4
cordial	8KXXYIF
cordial saludo	?OSYYJ8
cordial ⏎	=BZLRNW
cordiale	>NVHBMX
cordiale saluto	>NVHBMX
cordialement	B^]F:J=
cordialement ⏎	GXaH<K>
cork	aDP5W^5
corn	Q@YU6XH
corn exchange	Z7G;<aV
corner	CW?OZAG
coro	R<MYLBK
corp	RIN=_FF
corporate	dNH?VB6
corporation	cHVQ<B5
corporation ⏎	bNZFBJ;
corre	W;XJRNE
correct	3NU=?Nc
corrente	36]NaJ7
correo	BJaJ>W?
correo de	]@_EFN=
correo del	:JaIIKP
corresponde	IBGaONE
corrido	HCHa=NR
corsa	8Q<=TBa
corso	JRZMSF=
corso :	7aUDRH;
corso di	K4N8a@T
corte	c=:7HEY
cortesia	fFIM4FG
cortile	R7FF]GP
corve	AfG@<G?
corve garage	AfG@<G?
cosa	CZU<OAN
cose	<W[JEM@
cost	dWICB5M
cost .	@T@8aQS
cost :	LcCEME8
cost and	VRTJVG=
cost noth	?VEHE@a
cost of	S3Ae2PD
cost you	N[R=SS<
cost ¤	aIQ.G5V
costituzione	aMCNJOM
costituzione in	aMCNJOM
costo	<UPCLSW
costume	n7B:50M
così	X>S?MRP
cotisation	a2GOX?C
cotisation de	[MT?LE?
cotisation ⏎	G@IeKEC
cottag	Y=ZZBV:
cottage	aN6MMIE
cottage ⏎	TPBE<KW
couch	<bJGEX8
coucou	^LZC<D>
cough	fMG=8;I
cough up	m;B??A;
could	p<6("mD
could be	aWK?GQE
could have	L>>EBeH
could not	/HFKBgX
could start	8@KEAfQ
could you	~I:%%1@
couldn't	nL>;.?8
council	U]C8L8[
council of	QbIGAJC
council tax	e?C8P>M
council ⏎	Na?EO<U
council's	]^HCHD:
count	cB@.+Ii
count .	WPG?@BY
counter	b4OLR/L
counter .	?KDSTD[
country	RR:;.VY
county	KT6FV;^
county council	OS@J7F[
county court	V@C6KZQ
county of	A9LEYHc
county tax	aMNHHKL
county treasurer	TIIUOI>
county ⏎	ONMQ:BZ
coup	IOU_?G=
coup de	<RYaAH?
coupon	Q.93:z6
coupure	N>HCIGa
coupure d'eau	@FJHLLa
coupée	G?Q?3Bi
coupée le	UFGC8Ha
cour	OUjJ9F:
cour .	RUL[9C2
cour :	aOXG@LC
cour de	7UgB:CR
cour jusqu'au	HWNJWK<
courant	S8J4I>a
courier	37F3eaN
courier ⏎	>U@@JaO
couronne	_BE7QH<
courriel	Q=iLDK=
cours	WLS7;]M
course	LM64PG_
course .	YMK><DY
course fee	PDI;QAW
court	J<UUX:P
court .	aNHX9A?
court :	]?KDCKS
court at	^3C=.6f
court jusqu'au	F;gaAC,
court of	G?JFVHa
court on	<9FH?Hl
court ⏎	FS6MOA[
courtesy	=G_>UTN
courthouse	DFMDIJa
couvert	VZLC:T;
couverture	YYABPD7
cove	P?K?YES
cover	GdS;a5A
cover .	^CV8V<L
cover :	4v4>JB;
cover by	E;J<cHP
cover ends	4tCN"8K
cover for	^VRBV>"
cover from	CFHLJIa
cover has	AHDGiD4
cover if	a@SE@JB
cover is	_JNFXJ1
cover it	X<A<[DR
cover on	<[YYLI>
cover runs	V@OKBF]
cover start	8dKHSI:
cover stop	aZ:L7H?
cover the	H>NFAKd
cover this	;GL<hLE
cover to	A_VJFH;
cover until	;STEdH=
cover will	>ZRGZK=
cover you	YQO@=CT
coverage	<p7JN:9
covid	=9MIFFk
cowork	OZNJUK6
coût	XPFA?<[
coûte	B@8JFaf
cp	fMQ8@NO
cr	7CIb^GB
cr ⏎	>HK_YID
crack	a0KWTCO
crat	=:aB@D[
cream	a:F8Y8D
credit	2[;RaIL
credit .	ENG5KTa
credit balance	1JMThKK
credit card	f<OFEX8
credit note	.fG:d74
credit of	.hCCR<O
credit on	20ZcMTH
credit to	A+@kZ8A
credit union	UHL)APg
credit ¤	L7GT@G]
credit ⏎	7[M?g9>
crediti	NI@@YLU
creditnota	5=Dm;C;
credito	96Eo>@L
credito ⏎	<EI_3JZ
creek	UH@ITMO
crema	I=RBV[I
cres	S@I>aHI
crest	O=XZ@CZ
crete	rSNI/L@
crew	LZZ4R:H
crew ⏎	O?aLRLJ
criminal	U@NNKLa
cros	Ra=,F:T
cross	?K<8oPD
cross with	HFD@gB;
crown	Z@</KUY
crown court	?=HFHDh
cruis	OGK@;aN
cruise	Y@T>5eC
crèche	S;=BW<X
crèche les	R=@:[AS
crédit	5M8^5V]
crédito	C9N[WFQ
cs	ARMB;bM
ct	CVN7ZPJ
ct ⏎	ICTHZ[5
cu	a^AH@G?
cualquier	aGJI[H?
cualquiera	fY:H@M>
cuando	G]@TRIP
cuando quiera	QZ=LANa
cubierta	1aV@VB4
cubre	]aK<DA7
cucina	/HX9eWH
cuenta	K5FWe>H
cuenta .	CP<bMY7
cuenta :	DUNE_I;
cuenta de	a.?VM=K
cuenta del	iDF:GL=
cuenta el	J/PJaC0
cuenta que	aICY;OD
cuenta ⏎	Z99SHIW
cuento	::aXAKU
cuesta	^^3:5a8
cuesta ¤	aU9>:a=
cui	OZFZ=JF
cuisine	9SFJQa=
cum	=OHEZKQ
cumple	9Y]F?JH
cuota	c,T?PBO
cuota .	=<DITBa
cuota :	aHJ<NA=
cuota a	N@KKCJ_
cuota anual	TA_GPG9
cuota de	i4<.SO(
cuota del	dAY>IJ8
cuota ¤	FTS>YFA
cura	YTMD=IU
cure	DLCNLMa
current	FZaQB7F
current account	,1Ve+=b
current charg	_MM8NM>
current term	5YcE@H/
currently	@[OXEDM
curso	LeQ:CE=
curso :	>eGCGJ@
cursu	S6R@PTR
curtain	<MW=FTT
custom	K>H3HZ_
custom ⏎	NFJ<2De
customer	:RQEIfW
customer :	3HSRO>d
customer care	6PNc7^=
customer no	jJOM8O>
customer reference	2=L^9Ke
customer service	@<JAKHd
customer your	C_A8M_4
customer ⏎	CXL-PMY
cut off	fG@b-4I
cycle	;Y9Ve>0
cylinder	W9IHU>O
código	aETF6KU
código de	_PGH?LU
cómo	LBRFdF9
côté	GNWZ3BS
cœur	BCUGaKQ
d	BY<<WGa
d .	Qa6H^L9
d o	E4KHFKg
d ⏎	.VN2UYX
d'accordo	5[WUW?4
d'allocation	PAEY6CW
d'année	W4]V=HL
d'année en	[>aLEK:
d'assurance	IdIK3OJ
d'assurance scolaire	EcIIHJA
d'avance	:SaCYF8
d'eau	??AETIe
d'effet	@aQLBMB
d'envoi	WDAEAa>
d'essai	PVMF>a7
d'expiration	EeLLBK?
d'habitation	aBI<3CZ
d'habitude	Z?RHYK=
d'hiver	?2f<LVX
d'hiver ⏎	K;^CBG]
d'honorair	P5A@WVQ
d'ici	aBUK#@_
d'ici au	jMVH*C=
d'ici le	Z0^A%Ma
d'ici là	1M4X7<h
d'identità	KQ7?_FN
d'identité	EK;Y?<Z
d'office	0]ZHTIB
d'un	N]R5UW*
d'un an	G_OEMU:
d'une	<9H=LdV
d'échéance	bTRP<D4
d'échéance ⏎	[QQRAF8
d'électricité	@O>RaHT
d'être	EWSA]E9
d'œuvre	]XGBHN<
da	KRELZS>
da .	_F8PLDX
da :	2DQLdVA
da a	1LQAaa3
da inviare	@>bKD]D
da ist	LOS_?I@
da lei	6aKTK?S
da lunedì	;PeLCMF
da nino	UKPT5;N
da noi	OV@>NUZ
da pagare	c/J/L@H
da sie	RWKXCI=
da sola	HQXHVG9
da solo	DcJBRE4
da sé	:RbK?L?
da versare	O=DL^A8
da ¤	>YLC>_F
daar	=LQ@aGP
daar niet	9X;JWKa
daarna	MYWJT95
daarna gaat	fJTI9D7
daarna niet	:eAG7FV
daarom	eUJ=4X4
daarvan	dAaH8MA
daarvoor	JVTISL?
dabei	TP^<V@,
dabei .	>ReJFL8
dad	GSBP^4J
dadurch	^:@Q9IT
dafür	NUY[-H@
dag	PPT.EHS
dag .	NPDE@J^
dag nadat	fGFLCNJ
dag om	L8dF:HB
dagen	SKXZBM8
dagen .	OH^PGV5
dagen na	cSBIKL@
dagen op	AC]UWL@
dagen vooraf	<E_NZOD
dagen ⏎	87aZVF>
dagteken	[>=UOC;
dagteken januari	cIE:NHG
dagteken ⏎	eLKG@JL
dahin	ePD@VF+
dai	EYA6U=W
daily	mbFG87*
dak	<<D[<aU
dal	I^M;PFQ
dal :	_QLG=EM
dal al	iLCE93V
dal contratto	UAaKHLD
dal dicembre	H>YG^K>
dal febbraio	6ZV?KOV
dal gennaio	5[JHBaW
dal marzo	STKJ<@W
dal ricevimento	[I@KSNI
dal ⏎	5ZQ5SWS
dale	UM=[?W>
dalen	GH=?AS^
dalla	aCbA/AQ
dalla notifica	WVEG@MT
dalla scadenza	aISM@NM
dalle	?HI6+Zj
dalle alle	AQIA:<e
damage	@[LeM?=
damit	%IV;kUK
damit ist	:=S@dJD
damit sie	S_@IQK<
damo	QW2b:G6
dan	e]V,%CP
dan ?	D[PKJH?
dan blijft	F1gICZ?
dan de	BYLJNa=
dan een	Da?YUI@
dan gaat	[]=JFM@
dan komt	dEGMENI
dan krijgt	>QQAQGa
dan kunt	X@SGKLS
dan moet	VBSKDY@
dan niet	Ka>C9C[
dan op	W[NI?L8
dan stopt	bU7CSH@
dan wordt	a>_H@M;
danach	DVb6JA@
danach ist	;UKE]G6
danach können	OFaKRH9
danach verlängert	M6KLCK]
danach verlängerung	F;dNKMI
daniel	UO:QNVA
daniel t	P9JWRGX
daniel ⏎	XQHILX<
dank	ON@<TJU
dank !	i8YB=D;
dank .	OQAEWX8
dank für	X:BP1Da
dank u	=XFEfL<
dank voor	A_GJ=JT
danke	BXJ-T2[
danke !	7@7HeEa
danke für	=KV9J<a
dankend	BEA4k@7
dankend erhalten	FIA6gA9
dann	Faf6=V,
dann noch	[YIKFK@
dann zu	aNNLBNM
danni	S=PUUL=
dans	X>NKMQQ
dans la	LQVW3T<
dans le	a6JORCQ
dans les	^4LM]O:
dans votre	7MWC=L^
dar	aOJI:JV
darauf	DhDW=I/
dare	W?>F>K_
daremo	j8D<<H?
darin	7ED]cJ@
dark	8jGF>AN
darse	F;eIVK9
darse de	G=bJVK:
das erste	J9bD<GS
das geld	d</bP;"
das grab	AaCC:LY
das guthaben	4?Ce;FX
das jahr	PH@GY?R
das konto	a<>_5G7
das mietverhältni	LcN;DI6
das neue	<BeKELW
das nicht	P0iDSD:
das nutzungsrecht	<QF@ZKR
das nächste	O6iICI5
das probeabo	D9WHEWV
dass	NONTY75
dass ihr	TP@SUD=
dass sie	VRN:OBM
dat	RKaBSJ8
dat de	NT_G5KK
dat er	8>VFaMZ
dat het	]AW>PMB
dat is	HL]KRL?
dat je	V;DPZAF
dat kan	>>a>M]H
dat niet	d?aB;I<
dat op	a@ZD=IA
dat u	dWCT?H@
data	7EHXWQU
data :	ND[N.J_
data de	fE@C7ES
data di	JaQHGK>
data ⏎	P8IXOFP
date .	8XH7daF
date :	HNBELEh
date amount	a7G[DE0
date and	YIEFG=a
date d'envoi	gIEIELD
date d'expiration	EeLLBK?
date dec	IBM=_F>
date december	YaDUPB-
date description	EHL<UM]
date du	;O9T^SC
date due	iDGA.GR
date february	YG[H:HU
date for	jQQ,"1V
date is	H8G5;Dm
date issu	;TJ?WFQ
date jan	CEFRaCP
date january	)ZMtZAA
date limite	aN^0HL2
date march	YSEK?LP
date of	C]H@DA_
date on	QH4?JDa
date to	gCJJBM>
date transaction	DIMC9Ng
date valeur	CFLT@M]
date without	e@IH?JB
date ¤	LDaE@LU
dated	8=EIo5a
dated december	7QHIWJa
dated february	ROGW?AR
dated january	8DM8lFQ
daten	B7EIVc9
dati	:CP_]LA
dato	;ZRa5BI
datum	OALCa7L
datum :	5SSKaFS
datum januari	>I>L]LZ
datum splatnosti	]8<4Y=0
datum vystavení	r<?7#@6
datum ⏎	E7?VbDO
dauer	=ZC89;a
dauerauftrag	^@O@@JS
dauert	:WMDWJT
daughter	UP>RK5U
daughter funeral	fEM?GIC
dave	]HUI@H@
davide	>YF8PT]
davide ⏎	NQQF<HZ
davon	NVRQOK;
dawn	U6FHIIg
day	La@?9Wa
day .	BNT[D<[
day :	KI9]:WL
day after	U^IB@=J
day and	TU;I0M[
day before	YKO;]8:
day feb	WAIK?[N
day february	U[JIEZ6
day for	_H<2IRL
day is	[XR36IM
day january	85OI=Tj
day march	NKG@N<a
day notice	V7KMHNa
day of	)]3PSM]
day to	Y=gB'OL
day will	XYKJ>EU
day with	7UO=PHW
day you	B_;O>=W
day ⏎	V;<60Ma
days	ZM_?HJC
days .	PFa6_T?
days :	YWD?GEI
days after	UHX@HHQ
days ahead	eH]B;D;
days and	PVYW4KA
days before	F<nBa>.
days beforehand	<7aKfL9
days for	M@AHJEa
days from	aQZ95Q@
days i	X@ICOUA
days in	Q_bA8J0
days late	[?ABADZ
days later	KX>V]H:
days left	=nW?1:2
days notice	T6_FLFN
days of	OD[TFb-
days prior	X:aGCL@
days so	g7IA=>[
days that	Vg<R:A3
days written	B5VNIMb
days ¤	PDLUXF?
days ⏎	9MUO^ZD
dayton oh	];TKGLZ
dazu	CBKU;bJ
daño	>]UUCFD
dd	URK[8ID
de	IX>KPGa
de %	WBDETY@
de :	F:]La;M
de ;	TBaMENF
de a	;R^].AT
de abajo	eIFJBLK
de acuerdo	B?XD_L@
de agua	WDLQ<HW
de ahorro	K=?[9H]
de ahí	ISZL@JD
de al	QaO9J=I
de alquiler	UMG?CI]
de ans	Y>?CCYW
de anticipación	OPcH<J6
de app	TIRSLU2
de apremio	cGGJBMG
de arrendamiento	@aWLDM<
de años	KY@F@_K
de baja	cDA7^L:
de balie	_^;@3DK
de barra	aIGNHNL
de base	;HTaWMF
de basura	]?ECPJC
de beste	9VWIDKQ
de betal	hKHC5II
de bewoner	H9AFWZW
de bien	iB>V1J=
de bus	4UR>TEW
de cada	YCE]AN@
de cargo	<FKYTMV
de ce	W9CB9d:
de cette	cFTAALK
de chf	J?aISLQ
de cinco	Ba@R8CO
de cobertura	<aPHOIG
de cobranza	eFHHDMG
de cobro	a<DXOF8
de compte	S@C8CGd
de conducir	DbGGFH=
de contravention	eGFJFDA
de contributie	nA<?AIA
de conveniencia	dZCM@OI
de corte	dJEFLK=
de cuenta	Q2L6>Gg
de d	BAKIaMW
de dag	YVEH6KW
de de	X0=VaGP
de derde	aJKOFOI
de deurwaarder	aAAFTMA
de deux	KIaT@FL
de devolución	Z@<DGH^
de diciembre	QEDV[;N
de dos	:@hMUOE
de décembre	aILZJF3
de días	aZS;/R2
de e	>W9Q1<^
de einddatum	<;aNYNJ
de emisión	X@GI8Na
de en	[CET:KT
de esa	DeDIFKA
de ese	R:VKWKH
de esta	aUEIFNC
de euro	R]>1X;1
de f	_IELPL?
de factuur	S=OOWJ<
de febrero	FMP9BZ[
de fil	<RYaAH?
de fin	IQO]9IO
de fond	^HDTIG8
de février	OSR=XEB
de garantie	JjNS(R/
de garantía	RaBBJT8
de gas	Z?PJCMY
de gelegenheid	aJKMFNK
de gouden	HaCP@HC
de h	HM892Wg
de haven	aa?@:B>
de heer	XS>CKJY
de hogar	QaNW:D6
de huurprij	@?bKEMS
de invierno	;CGEBDg
de jour	S=[LCUB
de julio	KHN;PB^
de junio	GSaLI@J
de justice	Z<D>]H<
de kosten	_EQL>NS
de krant	=[JBZEA
de l'année	W7L;BXT
de l'étude	aHG<UJD
de la	_FQM?=V
de laatste	6X9=UCc
de las	O8bEYJ?
de lectura	PXMZ6HN
de linde	aL<O:D^
de livraison	@7Hg<9L
de lo	cNS;>L=
de location	:[ZJFK@
de looptijd	?T]IBLB
de los	X7OZBLG
de loyer	8@UAhKF
de ma	a=IJFJX
de marzo	SKM6H7c
de mayo	QD_@QEI
de me	bEGS9G@
de mese	KKaK>MF
de moin	Q]NJPM>
de más	S?LYBWH
de naissance	WaKGHL<
de ne	A@VBaLS
de nieuwe	[?aJ?L<
de no	L(^MP?Z
de nos	P?HF@L_
de nota	X>aXJJ<
de notre	PL<FZJT
de nous	fNZS*F1
de novembre	bK=>HI;
de noviembre	aJ;BV@M
de noël	;RUFWKS
de nuevo	URDBYF@
de nuit	TGGM?KZ
de o	c;T=?;:
de obra	aT;8L8W
de overeenkomst	DPbMMNC
de pago	T5IMa>B
de paie	1DIo;I:
de paiement	[7FZPC5
de payer	aJLICKG
de pension	1<7gOAO
de permanencia	>RKVOJW
de personn	bDBE?UE
de piano	cOACOG:
de plus	?4_M;[Q
de poli	dMDJDMB
de por	L@LJaLC
de preaviso	TS;KYMT
de prij	QTOKXF9
de printemp	HVVB?GS
de propietario	V7M9UAV
de prueba	CIS;X]0
de prélèvement	F<LAcGA
de que	hJCMME<
de rechter	]HHY:K<
de reken	[6ETTF5
de renovación	?M^LIND
de reserva	XEJIUJ<
de retard	hKEB>MJ
de régler	aOOLDNM
de résiliation	?Fg@VD(
de saint	IRB5Z>X
de salario	>FKe=HB
de salud	N=LF<Hg
de san	L7;YQ@U
de santé	>S@EPaQ
de seguridad	[@@EaND
de seguro	7XC;TbI
de septiembre	Q>UC@K[
de servicio	DVN?NKZ
de siempre	MOEU^H2
de six	@9kKFL<
de sleutel	AbEHAIQ
de smedt	NSR[<H?
de socio	P[XK<M:
de soin	dEIP5I=
de sport	DUTMGZ>
de stationnement	:a@>O7W
de stroom	aVCB8HI
de su	O4SAc8R
de séjour	EeJTGF1
de taxe	aHF>TK=
de troi	PBcNGN>
de tu	IaHJAW>
de tweede	MEAFbNA
de un	c2UT>W8
de uso	VWIF;MO
de usted	V9MTSNQ
de validité	HaHIHIB
de vencimiento	N_L;OF8
de vente	[EKT@LD
de verano	C?PJZWS
de versement	URQ<aI8
de verser	j@FD9I<
de verzeker	JPTG?LW
de viaje	:hGDBCA
de villa	MX?=]K=
de volgende	Q3fACW1
de vos	KIPR7KY
de vous	@S_D@CS
de wachtlijst	]:?KYEN
de website	SF>ZRNJ
de week	EN]UPI:
de wit	NXFY47M
de witte	>JUKYIQ
de y	CRH;YST
de ¤	T3RSW^%
de ⏎	NXFXK9L
dead	Xe:6F9<
deadline	:%V([^U
deadline :	J8O=6WZ
deal	+V5M#w@
dealer	9[J@6G[
dear	O]@SBZG
dear customer	HaQ(HYF
dear declan	^XEB:CJ
dear dr	5YYh=G?
dear famili	P:BCGCa
dear friend	]?=5Ta@
dear margaret	aFGNRD4
dear mdm	ETIT9?Z
dear member	Y3SCa:G
dear miss	-R0^PG^
dear mr	Hp8MJ;L
dear mrs	H]X_R05
dear ms	A]=QU1S
dear neighbour	X/B87lC
dear noreen	cO?CBCL
dear oluwaseun	a@FCFOT
dear owner	ORN;dF7
dear parent	^>MOW5E
dear policyholder	V=LUTNH
dear reader	.Nb<ZMC
dear resident	I:GRDXa
dear sir	T;UH9b=
dear tenant	}DG9.>E
deb	GIZEaG6
debe	cGP=?TK
debe ¤	bAF9>AS
deberá	[VQ?HL<
debit	'AP"~8;
debit .	BaF4ZO>
debit :	>DLAiI<
debit card	6]>A:A^
debit credit	JII@]OQ
debit for	;EX:aLV
debit from	B>K>jI8
debit is	?DSEdH?
debit of	a<LAOE?
debit on	;7O9tA;
debit order	'<X=wD3
debit so	QOAD]K4
debit the	9TR<hL8
debit ⏎	*P]Vd96
debito	lJ60KCJ
debt	~>=+E/"
dec	T-5S]IS
dec .	R25ZX+V
dec :	D8J3Z;d
dec ?	mDJ>:<>
dec and	E6I6fY4
dec dec	G=A[^AG
dec is	]EM;ZB6
dec to	Z@E:Z:S
dec ¤	a9A>[9%
dec ⏎	IJ;WHYK
deccan	PWF:?D^
december	U;9cCL[
december !	O=DO:Ra
december .	]-8hCLJ
december :	U0DES=a
december ;	f=DQ9AC
december ?	lCI<9=<
december and	a%MJKPS
december at	5ILXDO]
december december	JDIZ7Da
december en	bGBJGNI
december for	ZCJG5[U
december has	>DI?fNV
december in	V;F:G=a
december is	B<CN]Ga
december or	=7Bf=8[
december so	q-JDK3,
december to	DKGc<EV
december tot	ADGDeF@
december was	7WIf@E>
december with	EdG/U?E
december ¤	MH8AU,c
deceso	=QaOJNI
decid	8UC<XWQ
decide	ZW<DHIU
decir	DJaEAHK
decision	6<DaR:d
declan	eWOE96G
declan ⏎	YXWE:ID
declar	SCKV=DQ
declaración	T:Xa9C<
declaration	EaKBCJP
declin	bMF@;W<
decorrenza	FbXQ4D2
decorrenza :	=YXKIKB
decorrenza ⏎	SWBU>I=
decorso	eYCI@N9
decreto	XIFH?MW
decreto ingiuntivo	cKHLBMG
deduct	%;TM]=g
deduct ⏎	EAKHAKd
deductible	Bd@]IE7
deductible ¤	=gBY>L;
deduction	:0Rkd:*
deduction ⏎	H@GaVG>
deed	J1C6_;f
deed ⏎	;:NG@Fn
deel	X;V[;?<
default	v=C95D6
defaulter	h:J@BK:
defendant	Z8GHV?P
defendant :	V>I?RHW
degli	C>TCBIb
degree	N>LHGFd
dei	IF9RL3f
dei mille	aIO@6CX
dein	H;bA^;5
deine	5OEHS:d
deinen	KC@ETHa
dejarlo	<.gMIMV
deje	T[ZF?J8
dekk	Q[RE9F>
del %	p4M>JA8
del .	U0U_H7?
del :	^YXC>J>
del al	TH?k4CE
del ascensor	S;R=[JK
del borgo	V>>Z8AQ
del campo	aOMI;H=
del cliente	9W[URI>
del colle	A=B[B;a
del condominio	_AC9VC;
del contrato	N6VLVNU
del contratto	Q>]KOKE
del de	D@MF:ab
del dicembre	@FTJa=P
del edificio	cESN;OE
del febbraio	?UCD?Z[
del gennaio	,IFYbPJ
del litoral	aLAU9FL
del marzo	IOZLGN?
del mes	c=IC<LT
del novembre	fEJO=K@
del periodo	V;XJNMP
del puerto	a7XQ698
del servicio	]AZI@LR
del suo	SfEE5L8
del sur	D3Nb+:d
del trimestre	@FBBgKB
del valle	[IV=KHI
del vencimiento	IAdOKOK
del º	WHHCPY8
del ⏎	EO9dYD4
delacroix	J^SSMG;
delay	2=GhLa2
delcourt	B_JIXM=
delen	a6N]1@5
delen :	nCF8>HA
delen aan	EEJaBHE
delet	<eA=?_5
delet .	Cf;GAV?
delgado	GRCQcC2
delight	SJIS:?[
delight to	UJLT>AU
delinquent	v4<3263
delinquent after	q4<9875
delinquent if	aMMGKLK
deliver	B4TEeUG
deliver on	XAG2Z8]
deliver to	>9RT[OW
deliver ⏎	WNFU9W;
deliveri	?@RJFbJ
delivery	LA6MTXM
delivery .	BKB;K=a
delivery ⏎	Y>@9]9O
dell'art	_J@KBNX
dell'art .	_J@KBNX
dell'infanzia	Q><UCDa
della	TWJN=?X
della polizza	Q>RG?Ja
della presente	hGLJ;MF
della scadenza	:LfLRLC
della sua	S@LRHA]
delle	9C^QG8g
delle parti	P>bOJOI
delphine	H_NK8BO
delvaux	]VNS7F8
delvaux ⏎	WPNV@J>
delà	jc:A6?3
dem	OHLPL3Z
dem .	Eg@STM7
dem konto	b82]O=3
dem sie	G<bUGLE
dem uns	aNNLBNM
demand	m?@/UR'
demand ⏎	m<FA=I;
demanda	Ja@ICNS
demande	^[::SP@
demande de	Y_3@MGG
demander	NRSU=IL
demandez	@c>KGa<
demandé	9BG7_YX
demandé .	4HDDUYZ
demeure	f><FOTJ
demeure impayée	eEDNGNB
demirel	I^JU@M?
demirel ⏎	I^JU@M?
den	TOEGR9W
den .	HPXXVA;
den antrag	5]4A@DX
den beitrag	hITA=KH
den betrag	ZPDOX:-
den eingang	GR@C]M:
den jahresbeitrag	HB?HbGB
den neuen	:Za?B;/
den platz	MVWHDK<
den vertrag	a4TD4EU
den ⏎	ZOH>RKL
dendermonde	FWTIVM@
dendermonde ⏎	AWUIWM@
denise	Qa:3S:H
denken	_JYF5IG
denken sie	ZRZI=K=
denn	AVYW2BK
dentaire	aFF@GKA
dental	d5F2O1U
dental ⏎	C8Q@YGa
dentistico	[LWCMF>
dentistry	fKMI6OP
dentro de	^3NSCJR
denuncia	fAYO7G7
depart	AILG]Z;
department	CW>]9OV
department of	I_?_7LG
department ⏎	@WIFXWG
departure	28I9O?i
departure .	;CL>dEL
deposit	h@=s3E.
deposit advice	;a@PCEQ
deposit are	4=Z@@ac
deposit by	RCFaA?9
deposit date	8ZHiFK4
deposit held	@UEW>ES
deposit is	8EGTa]:
deposit of	aDDD^S%
deposit on	:=LTbD:
deposit paid	DXFVN<S
deposit receiv	rHN@5D:
deposit to	HCLhAC;
deposit ¤	xG>V1/"
deposit ⏎	b:JP=GV
deposito	9aMM3PV
depot	B7T5GKi
dept	[.>a>aG
dept .	d7CE?[K
depto	?dKIOI2
depui le	O6HQN;a
depósito	6>XY@@a
der	R7LRA?k
der .	V,aG1>a
der am	UH?I[NH
der beitrag	a6G=MEX
der betrag	a/MFa=%
der jahresbeitrag	^<<8aA5
der laufzeit	T=NITZ?
der letzte	INaKFL?
der letzten	RV?LFNX
der neue	AJDIEKd
der plas	<a=8:c9
der unterricht	QQV@=AS
der vertrag	:NaC4GT
der vorstand	X8@BVHR
derde	bUJE@LE
derecho	eE>FAM]
derecho de	gGJM=NI
dernier	^OM/;RN
dernier avis	kKLL@JA
dernier jour	DJE9PZS
derrama	i9;6T<A
derrama del	XABE]H6
derrama para	jHJCAB@
dertig	NDcNEOB
dertig dagen	OEaNGOF
derzeit	XXRS<K5
derzeit bis	a?YKGM=
des	AKEJCFq
des condition	HIaOKNI
des deux	7PMP_FU
des eaux	L>GVOBT
des financ	ULL:=G]
des frai	FCH<]a9
des fête	=@^IFHS
des hall	V[BD<DP
des lieux	F[B]EG@
des mont	^@VFL=8
des rois	F@A@;W_
des somm	dKMKCOL
des tanneur	LTL@NUM
des tilleul	JT:?1Re
des troi	NKTJG>X
des érabl	QRD?JCY
description	:/M;=Sw
description amount	IKNA@Na
description charg	OGLT[N5
description charge	_MMJ<OS
descrizione	WACV4IW
descuento	LB>XI]E
descuento de	M<BBN^G
desde	KTO<9O]
desde el	V1YPGVN
desde hasta	S>DFSFZ
desde la	PPSJ=MU
desde las	@iEE:B<
desde ⏎	;XRBAW8
desea	<[RJXJ4
desert	@WKGVKV
deshalb	YeHM4G6
deshkar	O@=aW4M
deshkar ⏎	;RJXCHU
deshmukh	>OHHPJa
deshmukh ⏎	BELJQKa
deshpande	GHK[XM;
deshpande ⏎	JIL[VN;
desidera	M^E@ZI:
design	O_VHDU7
desk	WnNHM4%
desk .	?Y>[a@@
desk by	SUW81NW
desk or	HaQJ?MD
desk ⏎	Y3=]XKA
desmond	FPKRaC<
despué	UcWL)K1
despué de	d_DB1J8
dessou	bOPG:WD
dessu	MQF[UE5
destinatario	]?Bb6F<
destinatario :	SAEb9G?
destroy	@GGCOHa
detach	jLKJAN@
detach and	fLKLGOA
detail	SOED7dK
detail .	B]EWQL@
detail are	fQT?TF1
detail by	XaLUJF<
detail ⏎	FFM?HMc
detalle	aOKNCND
detto	>1kFXF6
deuda	^>;?YIH
deuda es	cNJHBMI
deur	NWSG;ER
deurwaarder	a=?EQMQ
deutschland	A_RKYH?
deux ans	IaFV3QN
deux fois	T<APN>X
deux jour	B<]J^NE
deux rive	?CIAbJV
deuxième	K3^WMZ,
devant	F=MS<Ia
deve	DHRbDQD
deve fare	;8QJYZN
devengado	B@UbAIB
devengado ⏎	DFLaAJE
devez	[<I8UES
devi	57.HRz'
devi fare	@8C]XY@
devi ⏎	55@=<n8
devic	U^6<IU9
device	RM]PK;P
devient	I:hEB=E
devolución	M5:e86S
devolución ¤	fLAFGNL
devolver	1A]gGH;
devolveremo	6VGi?I<
devon	KRN^>J?
devuelta	fC<G1Ga
devuelto	p6COAG:
devuelto el	iD=IINH
devuelto por	iHHC9MJ
deze	W:EJLaO
deze brief	Q<:?]Ia
dezember	aID^IE9
dezember .	MAUgCA-
dezember :	N<^9[E=
dezember bei	T8OZ7FR
dezember war	EaENKOF
dezember ⏎	GdMPM;:
dhr	8C^aFAR
dhr .	:FabNC>
di	Oa?LK/Y
di .	:U9=?Dg
di anno	a@ZMBNE
di anticipo	K@gMFMI
di cortesia	cJGN6HI
di credito	2ABkGF;
di dicembre	UVG?IFT
di disdetta	>aTLENC
di due	LV_MHO;
di emissione	aFKMJOK
di euro	aWENFC+
di fr	KLbIGN:
di garanzia	GhA>7A;
di gennaio	AK8[XBP
di giorni	@DhWKL=
di locazione	BbFKHNC
di manutenzione	D=fNGNE
di mesi	NTTC7HR
di non	K:]XTMC
di pagamento	^5;8YE<
di pagare	WDUFVL>
di ritardo	XFJ^8FB
di san	W=ADSHU
di scadenza	EaQAMJ?
di sicurezza	<UWNZMF
di un	S_CX=M>
di via	7ZM?8G[
di ¤	SOHF[P:
dia	[D:_2C7
diagnosi	DAONGNf
dial	<S@]5<S
dial to	CI?^::W
diallo	<ZAY7E[
diallo ⏎	C^EWAG<
diary	JGRAa<J
diary ⏎	?[RJGIW
dic	fG1UJ9,
dic ⏎	dS8MEB:
dica	1XRD?EQ
dice	NGb?NP,
dice nada	LR^C@@7
dicembre	TN;FW:V
dicembre :	g.<=7Ba
dicembre al	JAMH_L@
dicembre non	b@CFQLB
dich	Y;bA<G=
dichiarazione	O?CM_J=
dicho	UNQTGM@
dicht	>3;683t
diciamo	=[LILXF
diciembre	^A<WS:O
diciembre .	cM58AGa
diciembre al	O=QMUHS
diciembre y	F5=d[EH
diciembre ya	QE@EWNX
diciembre ¤	eGS?DI;
diciembre ⏎	S<?LS<W
did	[HNQO?L
did not	oO?A8F?
did you	C7Oa8O[
didn't	e?SZ'7U
die	AO@TYF[
die abrechnung	aHGN<LD
die beträge	IJI@aMF
die erste	aETT=G?
die forderung	UCB;UFW
die frist	W>?QaLC
die gebühr	EER7V_N
die hauptversammlung	KBIYUG>
die karte	<a?=MBV
die kaution	S>Qa>MD
die kündigung	c>RGMHD
die letzte	@]>FYIP
die mahnung	7HGBlN@
die miete	V1O=]GL
die mitgliedschaft	@>bKWKD
die nebenkosten	YE9[HIN
die neue	H;]J[M9
die nächste	>KXULFQ
die rechnung	F;aFVCT
die sache	bIHHHNI
die sie	aLMP<D6
die tijd	BaTHBG9
die u	Q@@U^MB
die uhr	AVQIYJ9
die van	a<SHKIB
die warteliste	AaQLGN:
die wohnung	:SCaJBX
die zeit	RDNW<IU
die ¤	_5MMQG:
dieci	ZT?XBGK
dieci anni	IYBaOI;
dieci giorni	[GDF=MY
died	S>GAHYT
diefstal	MT]IAK>
dienst	FZIX49Z
dienstag	KIH3GNa
dienstag .	R*B9<Rf
dient	DTV=4[S
dies	P_I7RU8
dies schreiben	a8HFTHN
diese	PCKTI;V
diesem	HeBUOI2
diesem tag	HbLH>F<
diesen	HG@QXa6
diesen bescheid	QEDVXJ>
dieser	L4NPL]K
diesmal	RR;T[@1
diez	HY:RXGQ
difetto	fCLH>JB
difference	]4HaC=;
difference ¤	KFH^JF=
difficile	PE>K_K?
diffida	aCFFRLA
diga	B=dACAL
digital	HSNE3aY
digitale	aOCDNJ<
dimanche	7<V88^a
dimanche janvier	;;R=<Xa
dinero	S::i+JA
dinner	2[9ICbS
dinosaur	HTA86?g
dinsdag januari	R5OALB_
dios	BR=LaCS
diploma	T[DJ:;N
dir	J/Y_MAD
dire	>Zb<9?*
dirección	J^3TQHR
direct	,?TM}=B
direct debit	5GV-}@:
direct deposit	4BKr7EA
direct ⏎	9>G]@Ja
direction	RGJ7AAd
directiva	C>UMSNV
directly	=FNa[C>
director	GFSV6>a
diretto	J=DBaID
direzione	S8P]<HP
diritto	O6UaOI=
disabl	>bB]CC1
disagree	R<EI>Ba
disappear	>HB=/Xa
disc	UT99a<<
discharg	V8G7]BS
discharge	X+@U2>d
disclosure	8WX_>IK
disconnect	P[P>[<5
disconnection	oFIB3C9
disconnection notice	hJMF:H?
discount	N_MHLP8
discount ¤	QCKC[J@
disdetta	SEb:??O
disdetta .	W]2GaI4
disdetta :	;HbL;KA
disdetta a	C?hNKOI
disdetta con	P<HNINa
disdetta del	V]>B1K]
disdetta entro	8:pH8J@
disdetta giorni	HIiOLM?
disdetta è	>77FmMA
disdetto	[@TL@L@
dish	T<]IJAQ
dishwasher	=_H>G^7
display	AdJDTGA
disponibile	9OaZYGB
disponible	WKWF8[:
dispose	dHDKDMH
dispute	ZO@EZI;
disregard	-6G3vCI
disregard the	1EMBqK7
distacco	_?aD;LF
distinti	XFOB[K5
distinti saluti	XFOB[K5
distribution	D>ZQMJV
district	OFQIG6a
district ⏎	Z8AK7CY
distrital	^IDCOH<
distrital de	^IDCOH<
dit bedrag	Z[?Z-CM
dit jaar	<MHd:HR
dite	3;cNNXZ
ditta	R?KGAK_
diversion	A?IHGGf
dividend	*0Su/=O
dividend of	=?[aCLH
division	C[TA@Ha
dix ans	N@VYUG>
dix jour	M[EG:UR
dl	;^LHELT
dlamini	W;YPWEG
dlamini ⏎	ZD]I]I3
dni	5VFS0D]
do	MAS-hGS
do .	<+WC]:f
do :	X=^<SD=
do a	=:XPZLP
do anyth	<0EV^C^
do it	Y[H6NMD
do not	+1P?rdR
do noth	&f[MQ8D
do so	bOYG+L:
do that	A[Y]<E2
do the	H_M<M5S
do uhr	HMYLVL?
do you	TGMB>E]
do zapłaty	l=?46;5
do ⏎	M:=7f<;
dob	FD<1N?k
dob :	?CIGDKf
dob ⏎	MJA6R@^
doc	MNJ?[DP
doce	7MeX?K=
doce mese	:5mYENB
doch	>cX;PB;
dock	LEO;W<]
doctor	<W9DI5f
doctor's	DaLB?JS
document	L7=DR6l
document .	=>C:QJe
documento	FVCPM8W
dodici	NTaL@L:
dodici mesi	NTaL@L:
doe	MB_EWB6
doe dat	B;hK@LE
doen	CIGOc>P
doen .	0@BX^F[
doen we	_W>EAGI
does	OYO^+CH
does not	2_Md7ES
doesn't	[2KNR5^
doesn't suit	?=VIBEf
doet	WN_?DDD
doet u	[PaB9I9
dog	OW83TTL
dog :	<PLJ[JA
dog licence	VQ<IZA9
dogs	LUI<NaA
doing	:BYBaNV
doit	OC_<GZE
doit nous	V4fD9Q5
doit être	M5THK]P
dollar	1N>2Lk;
dolor	LWR@RGJ
dom	?9SCDAe
domain	QZ=<RXF
domain name	DTZI>^6
domanda	VV9?<E]
domenica	JFX9GUQ
domenica gennaio	KMW>LX@
domestic	WhIB=H0
domicile ⏎	;AK_TLU
domiciliación	S6X@XG;
domiciliación bancaria	8A]CeJ?
domiciliado	2]C8mD7
domiciliado en	1^EDcHE
domiciliation	M;W?VJB
domiciliazione	N@J?[HJ
domiciliazione bancaria	RDJ?VHJ
domicilio	QaRT3GD
domingo	*Ud<4;V
domingo de	9SWE;@Y
dominio	[JQE9JS
don	aCIFHLN
don't	JN]VJ.Q
don't .	Q?aMFOY
don't be	Z>VF?KV
don't have	T>TaKLD
don't hear	?Ra?@>S
don't let	7WEZ:NQ
don't make	[=[BEEQ
don't need	:2DYg;T
don't pay	GV?9PQY
don't reply	M=aORF:
don't want	?2WENKb
donateur	3>C?lER
donation	36F:U;i
donc	5M,Ov;Q
donc pas	<N:CdIU
donderdag	C.S<J@g
donderdag januari	;5NCRCf
done	UW0BZ.N
done !	N3BaZ;=
done .	QJ;9^=P
done on	3q><T?.
done ⏎	i=G<=BS
donne	=_ABY@T
donner	O^J@>K@
donné	EHmAJF:
donné par	FCbMLN@
dont	i5HPOI3
door	F6X<O^a
door .	IF[*BcP
door :	P@??[8V
door de	P8JWVKP
door open	ADFI>S_
door voor	@O_LIH@
door ⏎	=NP7RO]
doorgaan	TZPMEL?
doorlopende	NJMDY@A
doos	J:OWAYK
dopo	MaTBL;D
dopo il	HIbLCLF
dopo non	>aNKCE@
dorpsstraat	:F9E9Xa
dort	U6G[FYQ
dos	eCR=IZ.
dos .	dOPI<GA
dos años	MFaIUJ?
dos días	I=YNFMZ
dos mese	W*UFWVC
dos vece	U=CSQGA
dose	?6?74=v
dossier	LC1@XYW
dossier :	RGDA]B@
dossier ⏎	LTLXRJ<
dot	TGXY@B7
dott	_aN:?@?
dott .	TWWG?L@
dott ssa	^XG>DAE
double	N9M-VcA
douze	CaRKQR5
douze mois	E]VLBR5
dove	RORT=JP
dovuto	D2QMeRP
down	^YF"RM<
down .	Kh:;VJ*
down and	[_QB<E7
down for	V?b;P6Q
download	9XaD:TD
doy	LV;@IDa
doyle	>[OGJPU
dozen	-/Y5UhL
doña	BE4/W;g
dr	JJEX=2d
dr .	RNKX11Z
dr s	=FWGYWR
dra	^QODNG?
dra .	^QODNG?
drachten	QORJ@JW
draft	Q3JMZ7N
drain	WCI8E>a
drama	a:_DKB7
dran	R]L=QF9
drauf	bYEF:J:
draw	FE9g-g,
draw is	ZUJVB@:
draw ⏎	Q;G]@a:
drawing	@RUGa?B
drawn	g-[T)a)
drei	O@aOFN@
drei jahre	aKRUWI0
drei monate	S@YCSEC
drei monaten	THYU?KG
drei raten	eLJDFIM
drei tage	?XLKJLY
drie	GaYMAR-
drie keer	eHJE?LL
drie maanden	QaQ>DD6
drie weken	;OaZ@FL
drill	A_KIFZ:
drink	HMDS3aK
driv	6u5G>Q0
driv licence	@oGFDD,
drive	BTO@8RY
driver	XG;bE9N
driver :	^EGa7>N
driver's	@oEI@D6
droit	J[JRTW"
droit .	?FJX^LG
droit de	GS[FTL@
drop	YBARU#[
drop in	_NF@:DT
drop it	]FUK?BN
drop off	FW?<a8U
dropp	a1D;_:H
drum	C0e]S5T
ds	:<LDLFe
dt	f4A7J=H
dt .	a;F?SB:
du	?OBFaJX
du .	^AHSKK<
du :	P>_P9LV
du au	OBDQ=V]
du bail	A_OKCK@
du bist	;@RHdIA
du bois	V;FQU@L
du code	P>YNXNC
du contrat	EH^JUH6
du décembre	JBIZ[?F
du four	YUCG?GS
du février	O^SFCU5
du garage	RO]C@GM
du haut	I>[V:DR
du janvier	42J/V_e
du jour	R@aNNNH
du lac	:SSaG@R
du littoral	=B6aSWY
du locataire	EObMINF
du lundi	?KXSQIU
du mois	U<T:aLT
du novembre	N@O]SD:
du parc	SDN>WHV
du ponant	BZNH:MW
du pont	;DG<dQL
du port	KV<D#Ba
du premier	a9;?ZFU
du rhône	8@X^<HX
du service	5XYI]F>
du val	NR<UK<V
du vallon	W@M<ZGK
du vieux	aP_A7C:
du ¤	eMG@FG>
du ⏎	Da+^RE:
duarte	KZIYDD?
dublin	CaWL6CN
due	M=AKE1|
due .	]HZ.B9P
due :	>e>c%3a
due after	hINGAIG
due amount	bEJX=E8
due april	aBA1;;[
due around	>9KK?Dg
due at	R;G6WXG
due back	65@K5;o
due by	Ib:B_63
due date	o6EHMD6
due dec	OIL@ZE>
due december	D<GK]HU
due dt	iAI;9D;
due feb	75<3F2k
due february	T4O%N2X
due for	'm4TRR@
due giorni	D;ZG?VW
due in	:2;c%/i
due jan	;4D%v>H
due january	aC=%R6F
due march	aR8)?2Y
due may	]7I?UFM
due mesi	FMaBWC2
due on	{8DY';E
due to	,D?v"2Z
due volte	I[Ha>J>
due within	>KL4Yg9
due ¤	sDIN0=J
due ⏎	U69"_+_
dues	N%K*m4E
duluth	L6VP>Aa
dunmore	K^JKW8D
dunmore ⏎	@VL<jG4
duplicado	IUPXNJ>
duplicata	aQOG?KK
dura	U?ZAOEQ
durante	P:aO[G=
durante seis	?RLJaME
durante un	W;YTPL?
durata	;WaEAa:
durata di	OTPF;MW
durata mesi	E<TF=aE
duration	J][LJI9
durban	RXHBXD;
durch	PU[CFY(
during	IBbPM>P
during the	RJW>;CY
durée	<dUD@EK
dus	FE2Ll;^
dus niet	3OCAjKU
duty	]KO8FPN
duty ¤	V9X@WJC
duurt	QZBM4FY
dw	BVLL_B@
dwangbevel	fIEI?NE
dwell	5qBC?J9
dwell ¤	EaMIHNF
dès	NEG9P[T
dès h	OEGDdK8
dès le	DKKB0YZ
débit	?.J,r=L
débito	7Dh;cB5
débité	/?cDg=8
début	:]T<1>a
début de	@PYA;B[
décembre	RA<aOLJ
décembre .	KIB^G:V
décembre au	GQbRNJ6
décembre nous	?HDXaLV
décembre vous	BAMYZ@C
décembre ¤	LQPTRH:
décembre ⏎	P_O>P<J
décision	QO<WDLV
déclaration	PCXL@IZ
décompte	<?N^]H>
défaut	e8bD2F8
défaut de	dBRJ=HB
délai de	U8KQLWS
délivré	@n@BNE0
délivré le	AkEBOE0
délivrée	?aDDZE@
démarche	FI9cNCV
démarche à	J@@_OCW
déménagement	][OG;G<
déménagez	H:cHaL<
déneigement	X1^6X=O
départ	RX5KA<_
déplacement	T[LE@DS
déplacé	BARIFAa
déposer	l_D>;C(
déposé	B@TD]FU
déposée	c<BLOLX
dépôt	OLLe(UA
dépôt de	PNJ[5Y@
día	SNJ6U:Y
día .	CRR>aEC
día :	K>DHXLX
día de	UI68U?^
día para	K:eHFI@
día y	[?aNGOG
días	EF_[KQ=
días .	ERV=LXF
días a	@?gNWOH
días ante	XDdC;J5
días calendario	^@VIBND
días de	[RI;ZFE
días desde	SVEL?MW
días natural	d;MF?MT
días y	N=aJXL<
días ⏎	=QYJBT@
díganoslo	?OWZIME
dû	Y?6?]@M
dû ¤	eIJ8GJF
dürfen	YaUP1>1
dürfen sie	V?XY?E?
e .	PS=F_>D
e a	TFTI@JY
e bike	N_@>[EA
e ci	QARI>MZ
e f	_=GGPLO
e ha	?;F@WW[
e il	J[RTJ?C
e le	UWMW>L>
e mail	3U_YXJ6
e non	UaD/O<N
e per	aEGMLOL
e poi	YIaE7GF
e se	h^6J8JH
e semestre	hEJA9K@
e si	R0PJGI^
e ticket	;7M>LAd
e transfer	V?E=d90
e trimestre	UCOW@C?
e v	WOOSX<(
e versement	xAAB(F6
e étage	;I[?YJX
each	mA?W>DA
each .	o+?Q'N<
each month	PR8=a:W
each on	bFM=9DZ
each time	W^JF@AO
each year	KZ69UFP
ear	B<F@X>b
earl	SBMD_@=
earlier	HgQ888A
earlier .	QU_CB?7
earlier than	HeGLIF=
earliest	Qc=9;7T
early	"DRXQjF
early .	?<VZFCZ
early bird	@8=7@p1
earn	7]3Y%B^
earn %	:aC9ACd
earning	39GnH>S
earning statement	?GMgIN9
earning ¤	:FL[@Fa
east	FH94eGW
easter	1ZN4WO]
easy	dKHAL9J
eat	AZC=87i
eau	k8H>:F>
eaux	H9FYS@U
eaux du	K<C^Q@N
ec	<AKKcJW
ecco	U>DRDTU
ed	gBUE=K=
edificio	_aND<HC
editor	=RVEDUW
education	<QCZAZM
een	;EiBHUL
een aanman	JKCFaNK
een afbetalingsplan	aJENFOK
een afspraak	=TDK]IL
een andere	D[C@TFQ
een dwangbevel	fIEI?NE
een hospitalisatieverzeker	XJHY@OJ
een incassobureau	gJEG>NI
een jaar	W"|O7D+
een maand	RKWC=EP
een nieuw	5aLGTVH
een nieuwe	VOYI>KM
een reken	D=aIGIV
een week	PE>LZMY
eens met	O??ZJLZ
eerder	=n;[AD,
eerst	CCjGTK:
eerste	MPTT=IL
efectivo	E>@5l@1
efecto	BdH:OPG
effect	6bTVQ:>
effect .	NWUYGI8
effect from	@RITZFM
effect on	:cSBBF@
effective	H]P[E=F
effective date	UdKI@L>
effectuer	VWED;DS
eft	a5B^N>/
eftpo	8EK@pD=
eg	-aHbK7O
eg ⏎	4XCeN7H
egger	LP<d<C>
eggs	e:E77<W
egregio	CTSQ[K7
egregio signor	QXST9K:
eh	XS;<WIW
ei	GDFPIJa
eigen	TYJ4[DK
eigenaar	VMFCXH;
eigenanteil	Q]C4PB>
eigenanteil ¤	L^E7QBA
eigentum	c[CK>NF
eight	Gf>]XF-
eight week	IhH>SM0
ein	OGaCb@B
ein .	R<H*j:F
ein anruf	B^XJFL6
ein gute	aQGKIMD
ein guthaben	9TIaFLE
ein jahr	E>fENEJ
ein weiter	X<XE;ER
eind	@,aBKFZ
eindafreken	P:@fA@7
einddatum	.lY9C<3
einddatum ⏎	>d:ESDA
einde	AdE:J>S
einde van	G]PMTL8
eindigt	BTfNIB.
eindigt op	;Z_RPD.
eine	S_9L7^O
eine frist	WCLW@I=
eine kündigung	C^:;/B]
eine letzte	fGEDFNL
eine monat	l<N4K@7
eine neue	8k<B5HU
eine verlängerung	9iGEDJ;
einem monat	W9TEKKT
einen	MXXF=WB
einen blick	?POM]MG
einen monat	C4_QOFL
einen neuen	Fj=KDK8
einer	HXf>=M?
einer frist	F3gIKEK
einer woche	QFWF=KV
einfach	5Dg3L7X
einfach weiter	=6nHAH;
einfacher	aNNLBNM
einfacher für	aNNLBNM
eingang ihrer	@R@[TK:
eingegangen	XE>5cDD
eingegangen .	MQ:EaK;
eingeht	iCN@BL:
eingeht .	iCN@BL:
eingestellt	4YO6l@;
eingetroffen	E7T@:]U
eingezogen	:DM2o@/
eingezogen .	21R9pA5
einhaltung	MDcLHO?
einhaltung einer	REaLIO@
einkommensteuer	e<AT:@:
einkommensteuer ⏎	eDHJ;B>
einladung	>@JGIFe
einlösbar	6hB57P9
einmal	eTGIAG6
einmalig	A_@TPM<
einsatz	[YPB;DH
einschließlich	ZRaS:@5
einschließlich .	Da[JAJ=
einschreiben	S?SXRN=
einspruch	aAGTDD7
eintritt	O9AY3UY
eintritt frei	?GJGDBd
einverstanden	?DgKTM<
einwendungen	PF<HOM]
einzahlung	mGB>7F?
einzahlung bis	cJKD=IB
einzahlungsschein	kB>HCNE
einzel	XaDKOM?
einzug	B;aTZJA
einzuzahlen	l9:;MC7
either	KEg51?]
either party	;<iLGIN
ejercicio	@TXMSNF
el %	c;OV=L?
el .	LaCbB0A
el administrador	aLKELM@
el amrani	PM_F@II
el ascensor	e7I<MDQ
el aviso	I7_CZJG
el año	PKHB@Ka
el banco	iB<MNGH
el bono	D_>_FJ9
el como	S]=8T=:
el código	cHKKCMJ
el de	;WDFYK^
el del	[IHD]F8
el dinero	^8E]3P4
el domingo	:WcF>G4
el día	_:J:KBW
el idrissi	F^DXRG8
el importe	[>LORJ<
el ingreso	eAHX5H<
el juev	WPKS69R
el lune	LJaU7DA
el mart	H5HDVFa
el miércol	W?aDGHD
el nuevo	PB[=TKK
el número	EMXI9Ka
el pago	m>E>IF?
el plazo	[:VHHJO
el portal	>RUa=HF
el primer	bEUGCMA
el próximo	a5aC;KL
el que	>I]HQMO
el recibo	]"U,XBI
el registro	ULKY?LO
el siguiente	D?NW_L:
el sistema	XSCX@KE
el sábado	Q2cO8BN
el vehículo	_]@LCLB
el viern	l<S?3D4
el y	EDNbN<L
el ¤	dAA<HFD
el último	Ca@H^JC
el ⏎	P<X8VIS
election	03K8Z=o
electoral	C>JFAHh
electric	VIASF1X
electric cooperative	_MM8NM=
electric ⏎	SDMbD9@
electrical	=eKBXBA
electricidad	FGJ@XMX
electricity	<RGt"BU
electricity bill	;HKp%MS
electricity kwh	YHOG7Na
electronic	4EHXPaP
electrónica	VBLHXF=
elektrische	=dG?:Z<
elektro	K]@VR<6
elementary	H=IIAFc
elena	aYM;;EI
eleven	UjEII:<
eleven year	;MLHZGP
eligible	P3VYBb5
elk	T:a=8TW
elk jaar	L@^LDZ=
elke	7D_e0IE
ella	FYY>OGN
elle	OaN/X7G
elle est	WZYC:E6
elle sera	Y=T<RHV
elm	ZI<Z*=Q
elphin	n:K@@B<
else	<aK=bIF
else .	[;TRK?K
else can	;^>JHI[
elsewhere	6cJ;DB[
eltern der	;TQIDJZ
eltern ⏎	LVSU7EM
elternabend	P;=ABCe
elternbeitrag	[FK=UHB
elvira	cA@ELIK
em	BOTZV8E
email	?:cM[TB
embassy	aOE:^?8
emeka	7Z=9M7a
emergency	aQTI2:M
emergency first	IjMMJL3
emessa	WNA@JAS
emessa il	YZGDMI=
emi	aLD8Z>4
emi of	]<ICTB?
emil	afLO86&
emilia	HWGS=JX
emisión	XBC>JH]
emisión ⏎	dGHGJK=
emissione	XVGHQL?
emitida	jMK@9@9
emitida ⏎	cSPH:DB
emp	CIMaFKC
empieza	=8N@QCd
emplacement	KaMJTL8
employ	ELG<EEe
employee	*7AkNCa
employee :	2=?cUG^
employee no	FJOaIOM
employee ⏎	F=MI]LW
employee's	CAKEFKg
employer	#X9CJ9n
employer :	@YC>@HX
employer contribution	;DLFDIg
employer's	>?E@aFc
employeur	4]C[UI@
employment	IW?G0>d
employment ⏎	E=K=DJi
empresa	SSXJPK6
empti	k8DA@GG
empty	Gf/;S=I
en .	LKXFYL>
en agence	MVO=6CY
en année	[>aLEK:
en casa	APQV<DU
en charge	PTT@VKC
en cour	4LmU@B<
en cualquier	hDTDKI>
en cuenta	/VXbaC0
en daarna	V9GJaL?
en dan	aKPB7AM
en dat	<ROI^LQ
en de	QE?MD?h
en december	eBDFSM>
en demeure	_D=FQTO
en deux	aD;QJ:P
en die	XYBKQK=
en dos	j=XA3I>
en días	Q[DL?ZA
en efectivo	HHJ;aFD
en el	QOHT<>X
en enero	MQPY=JN
en espèc	;AK5l@@
en febrero	E=aEWK@
en februari	KK>AY_9
en gaat	V[LEMI6
en het	R6SWSJJ
en is	BQZH<KS
en je	?HSC]BN
en junta	bMKGKMB
en la	aBQWA;G
en las	>:]YSHT
en ligne	WTaJ+9J
en loopt	W^;YBMD
en los	]]>C5UI
en línea	TJ?]PJ6
en met	MbQIDN5
en nosotro	>PaNKNF
en nuestra	_>S^7H6
en op	SS@NaN@
en que	QZ>?AIT
en remercion	=]HJZND
en schrijven	FaGMHKI
en su	C0GmXA6
en suspenso	aDGMDNK
en taquilla	?XXJIN@
en tienda	GVAG[W?
en tres	W;KBY[/
en troi	aICW;P-
en tu	3hXA5W4
en u	>VNTKGP
en un	ZXM=0a8
en une	TM[KES@
en uur	93SJ]?U
en uw	L^<FSM?
en ventanilla	XRJ?TK=
en vigor	JZNCXH<
en vigueur	J>O?ORZ
en votre	*EHhRIB
en wij	VWRLEK<
en wordt	_JKI4JY
en ¤	QGaLELD
en ⏎	;USSaI5
encaissé	JAP=aC=
encargo	aUJEAGE
encarnación	?YMJDMX
encina	J5?6XEa
encina ⏎	L:97ZG^
enclos	MILV?CZ
enclos .	aQQH>;J
enclos form	>YU>C[G
encore	aCWGF9G
end	T_RCJN7
end .	RVL?WB;
end date	8[GKaB)
end it	OaGAFH<
end of	XZQ9K4K
end on	NgA7U;8
end the	J8aDKH[
end your	aGc=7@G
end ⏎	IeDLEJ=
ende	F=VF>9i
ende :	59@@:Bp
ende der	O5MCSEY
ende des	I;gLRM8
ende januar	eDCHGJB
ended	C3CSX;d
endet	:]T,Ed<
endet am	EBl4;["
endet auf	C?VKgFB
endet mit	9bH?>FR
ending	6cLIQ)]
ending .	a@EEK@P
ending :	JINT_L:
ending balance	:EK@=Lg
ending in	86a=hBB
ending on	aaWGJ:/
ending ⏎	K^YRK7>
ends	"ea+He9
ends .	8fUIVQ4
ends :	AWZE>RD
ends and	?b=FOCU
ends at	=]A]>W7
ends february	;=EGaNZ
ends january	8UQ?Qa5
ends march	6M<:5Ua
ends on	0aq6N98
ends ⏎	DBPG>;c
ene	YJ9E^6?
ene ⏎	_WK9O>1
energie	Dj0TELH
energie haven	QHKa>HD
energie ⏎	Uc>/QB7
energy	_aDG?IK
energy bill	OHID=YZ
energy ⏎	QW;KM?S
energía	59UP^G[
energía ¤	?D^D[J@
enero .	3NVVHLW
enero :	E@THAIb
enero ;	72cCWIU
enero a	]?T9RCM
enero al	FQE=7cI
enero de	UJDM^?B
enero no	KQ9YTY?
enero por	ODa?F?A
enero se	:<NJgLH
enero y	B%UBOX_
enero ¤	Y@T]8F6
enero ⏎	E"<OOWe
enfant	NF^KRS8
enfant :	fMT@BHD
enforcement	]IMMTH>
engagement	Q9INO[L
engine	VVJ@?^1
engineer	"IJ;LHq
engineer :	>@LFSJb
england	?XJIQMV
english	S.D<CBk
enjoy	PQMOH1W
enjoy the	N1PNaBL
enough	V5pRES,
enough .	>:[dGG?
enough of	<9lKFT;
enroll	]F3<ZDP
enroll in	_E5<REU
enrollment	]HLF>NW
enrolment	Y-V<9ZP
ensuite	bUIQJQ'
entenderá	?FiJDNC
enter	Ca;?^PK
entfällt	FR<@a;U
entgelt	<;VAACa
entgeltabrechnung	A?JbHG?
entidad	_FD>TKB
entiende	[<_LBL>
entitl	QcDY.?@
entitl to	JaE^2AH
entitlement	Ic996;R
entièrement	CaEB[KG
entonc	Ga8TEIT
entonc no	UXAQ3KU
entra	6WZIBWO
entrada	XNI@CDZ
entre	??MU>Gi
entre el	KGKW*Db
entre h	D9_O=Ja
entre las	;;[GFJa
entrega	KLFj-=-
entregado	Q@F]I:N
entretien	?ICLZ@X
entri	WLU2,2^
entrichten	j:B-8W7
entrichten .	J@NDD^B
entrichten :	eEG6@EG
entrichtet	HREX=HW
entro	q2WK2CL
entro :	RaU?/Z8
entro e	[KKX@E9
entro giorni	V6ZR]K4
entro il	c,OS8C[
entro le	AVTHUI?
entro mercoledì	7XaB?D7
entro venerdì	a;D=G@T
entro ⏎	X:PLCAV
entry	M]9DTJJ
entry of	J;NMMNe
entré	9bE?:>Y
entrée	KWC5KHa
entrée libre	;=ADDMh
entschuldigung	1DJAYMe
entstehen	NTH:Y?M
envelop	WI=SX<G
envelope	iQ=[L92
envie	PSaKGL>
environ	N=?W7SZ
envoi	a@JE<FY
envoyé	O>bBVH=
envío	]W9VMLC
equal	PWS;OHQ
equipment	5FY:RZZ
equipo	;bPB=@L
er	Q>I<P?f
er avril	9BSP[?S
er dan	I<KM^MU
er een	UGaIMJ5
er février	WPF>JPT
er gilt	<HNYKJa
er is	TU[JCL9
er ist	R9^J;HP
er janvier	X2T9TPP
er juillet	LQSW;HO
er mai	HZJF]L=
er mars	MAIDO>e
er nicht	T8JDGI_
er niet	a]FG5JF
er nog	EbNG@LG
er octobre	>QOaBL?
er op	a;>W8JX
er semestre	CKHGaMH
er staat	V4]GRF=
er trimestre	SB?RO@P
er verlängert	S=FLFK^
er versement	lHJE2J?
er weer	Z>WNHM@
er ¤	_<AA=I^
era	Y**Ml?>
eraf	SZ?D=]5
eras	4pIC2?@
erbij	RM]KAJ>
erf	_QTCKC<
erfolgt	?RTj173
ergibt	^ALX4H8
ergibt sich	cCMP6I8
erhalt	e>BD<KW
erhalten	0F6ZmBE
erhalten .	K=4J_>^
erhalten :	YGKN2H[
erhalten am	6dCFYL>
erhalten sie	6ARdXD2
erhalten ⏎	WGK@VHA
erhoben	[>B:TFT
erhoben werden	WHHHWM@
erhöht	Z=MGBLZ
erhöht sich	a?BHCLZ
erinnerung	]QT:XB3
erledigt	;>Ab_D7
erledigt .	>HIYZIC
erlischt	Fk;<>EE
erneuern	;6JBUEb
erneuert	PLZC;GT
erneuert sich	:WaLIO@
erneuerung	;_PGTG8
erop	PIaFNE5
erreichbar	L=aKGNH
erreichbar .	L=aKGNH
erreur	_<BVSF9
erreur de	c@?POG@
error	6I9QT6f
ersatz	BbMHGH<
ersetzt	NONQ6>W
erst	X*CORUS
erstatten	aBHVJD<
erstattet	X<XQ9IS
erstattung	L<NfDG9
erste	[MYS+T=
erste miete	aFOCBLD
erstellt und	P?UJSMV
ersten	d6KNUT-
erstmal	=J_TN@6
ersuchen	h=O?=F=
erteilen	^FKG>JZ
erteilen .	aNNLBNM
erteilt	]RMCNH=
eruit	DXRKTK:
ervan	T>bOMNB
ervoor	=2VJaY3
erwachsene	F^=DXEF
erwarten	aGH;5Ca
es am	IaKF@EQ
es bei	bFLKHOC
es bitte	Vd>MBLB
es de	YTUT6D3
es el	VWK>MHN
es ihnen	>N;_=DY
es ist	<DLFgM:
es kommt	??aDZKB
es nicht	EXZX<IB
es nur	bAFC@YA
es por	B;RJVL]
es sei	[IYMIM<
es sich	a>KIHMV
es un	RLH@3Ic
es válido	NAjLKM;
es wenn	aNNLBNM
es wird	;I^IGHV
esa	@Vb>LE3
esa fecha	H]PBPH;
escolar	CZ@YFIR
escribo por	H?M[VJG
escrita	?JcOMPM
escrito	WPXAPE>
escrito con	a@DK[NE
escrow	8JNeTH1
escuela	X7I>[FH
escuela infantil	CMKGaNJ
ese	Y^DFM@G
ese mismo	Sa=GXM7
eseguito	aT8;CAR
esito	CdOBAH:
esos	SN@FWKW
espera	f[3B@KC
esperamo	RTW?VF8
esperanza	ZUMG=EN
esposito	5EPEJBj
espèc	C>F3k==
essay	2<IS2Gn
essen	Y;O<UCM
essensgeld	gPI;QD5
essere	J1Y>U^F
est	=?QWYRR
est bien	<ONDbK@
est bloqué	F<YNLNZ
est de	IRaDOBC
est due	d8fH6M<
est en	6[[JIX<
est garanti	IRcGHJG
est reconduit	D2bG@IS
est reconduite	GDdNKLA
est sans	J=JCaKQ
est valable	8bNGV=F
est à	Ra6,QMW
esta	mQ2VCL?
esta carta	a>>YCNT
estacionar	]@G>TJC
estacionar en	]@G>TJC
estado	;RNV[FQ
estado de	S?SBUMO
estamo	O>OTYNI
estar	VJ<9PE^
estat	UTD<8HX
estat ⏎	WSG=9IU
estate	YEJaM8B
estate of	S?Hg5=?
este	L2c<W^8
este aviso	CI?BS^T
este año	OCcK<LB
este correo	>YNYILA
estensione	F_IIGG@
estimada	H[=VaB<
estimada señora	8WUYXK:
estimada socia	<aOHYM@
estimada sra	ZQ;PXE=
estimado	8WUWPTC
estimado cliente	B7WaTF9
estimado sr	7RRQNIX
estimado vecino	WZDGRM@
estimat	XQ;F%Q]
estimat tax	nSH)8GI
estimate	3%A@Anc
estimate ⏎	/5G@3rI
esto	5LLHPWa
estratto	MKQ5ODZ
estratto conto	:CC6UE_
estuary	@HK]]GM
estudio	JNEaOI9
está	KIM<a8N
está en	MbBDWI>
están	G9YGMYU
esté	P_FE7JQ
et aprè	H>aKHVC
et de	F^:HcU7
et décembre	UGH>PJZ
et fils	WLA=]A3
et h	=5]O:Jc
et il	j^97DL=
et la	_]ICME2
et le	VQGJ9I^
et les	]OO7QCJ
et mme	JLYCaF;
et novembre	[F@BVJR
et on	8C]>aAL
et rien	<Q:GZ[T
et sans	fO;H9GU
et si	N>MLZWD
et une	FJMaIMH
et votre	:bJ@WET
et vous	TG]@GEN
et à	Q>^HUH<
et ça	_@HJ;^I
etwa	EOCc0ND
eu	3MZ8[@_
euch	J5X[QDE
euer	V@^DAJM
eur	w(6_HH(
eur .	V-T]'b;
eur bezahlt	eMJ:;I:
eur by	mDKGH>2
eur fällig	c7K8HJ9
eur ⏎	h+5[[.*
eure	]8=WV>@
euro	}+E;bY"
euro .	o9MR=a"
euro al	C<kIFE>
euro e	a^AJ>M?
euro entro	V@A>aG8
euro in	RMPHF]@
euro per	NTHF@^;
euro ⏎	u"7(^F1
europa	BaPHAGC
europe	BHGGELa
eusebio	AcMDBEA
eve	R<U@BbM
even	TCM@GOY
even .	YR<ITM6
even for	YX>N@AL
even if	JPXTWE=
evening	O7H;a<U
event	A5DV-l?
ever	5GKP>aX
ever .	:4FT8^[
evergreen	V^.:Ka@
evergreen insurance	Gp/KGLF
every	@HB9EtN
every day	V>IGJ]H
every month	Fj=@O;U
everybody	SMOQ?3Z
everyday	GW?DBI]
everyone	QbTBGO:
everyth	D3-OXcZ
evitar	Z5eB=B7
evitar la	a7bB>B8
ewan	>HFaBE^
exactly	A6[@KIa
exam	aNHJEIH
exam :	?UXMJJT
examen	Wc7SGW.
examination	j)<W'1U
examination fee	bEMKIL>
examination ⏎	S6F@?<a
example	"TP%R~L
example .	=;PD;ca
example ⏎	-][=I_J
except	PM^XIC9
exception	f<B=:JP
exces	IV[d&<)
exces ¤	Da^P4B5
exchang	D;IVa=N
exchange	AMA1T_Q
excl	QLhI5K>
excl .	QLhI5K>
excus	C?ED@Eh
exemption	W>K<SGZ
exigible	u<=8;B5
exigible le	l>A=AC?
exist	;WSJ[IH
exit	=aVJM6H
exit fee	BiONI82
exp	3b:LJY4
exp ⏎	DdHD?FF
expect	H58s%-a
expect it	OVKaCM5
expect to	?;I]?Ea
expedición	@a@B?EL
expediente	]:J=WBN
expens	9FFhI=P
expensa	_AKCPE;
expense	T[CA>BS
expir	>pN(0j,
expir .	^:?<KZK
expir :	/d;C:a1
expir feb	AWGIT>T
expir on	E{S9"0'
expir ⏎	9lC@JX.
expiration	/eY=0f?
expiration date	4YD?6gK
expire	)jN1%LV
expire le	<Va=<Z2
expire on	9K<;79h
expiry	TkD>D;8
expiry .	IZWMDN=
expiry :	JjNNMN6
expiry date	bR>>>8P
expiry of	PZOLAJ?
expiry ⏎	>aFG[F+
explanation	IENZ;OV
explanation of	IENZ;OV
export	8^Kj/?5
expte	TU@:YF8
expte .	TU@:YF8
extend	Cfh86=7
extend .	;k<GFI8
extend by	E-oCBJP
extend for	BRhLHI6
extend it	>hFEDF;
extension	KcIILAD
extension .	VZLEYA/
extingue	^e4K?M?
extra	HE>Y@aK
extra .	Y/VHBb7
extraction	S=L7bE5
extrait	U<[R8HU
exécutoire	bHHGELH
eye	P/<?T=m
eye clinic	RCKMIJa
eyes	WZTO>C<
ez	9bAE=A^
eén	SaFLAJB
f	Fj?2X3N
f .	ZZ=FP<@
f :	iFP=<KB
f cfa	]FHLUL9
f lli	6TRDbH?
f ¤	]@QB?JX
f ⏎	1b:3U=T
fa	PA_:)6]
fa ⏎	PZII=@V
fabbri	Y:VT5BS
fabio	[YCX<MD
facciamo	>9cLCLR
face	I[X<IWN
fach	V=]ISN?
facile	SX@>ZD<
factory	:aD?QCR
factur	FHcKRNC
factura	ZHALQ5I
factura .	W<REQI@
factura :	7fZA6MT
factura de	I<J]JHU
factura ⏎	a0A7HCP
facturado	IIJb/JZ
facturation	TBYXJM:
facture	_&GDa7A
facture de	a>LY=IA
facture du	W99FYBH
facture f	X;J?QEF
facture n	^AH=JBU
facture ⏎	_6B4K>S
facturé	Z4G@RDY
factuur	WHG?[8,
factuur :	MeQ?6NH
factuur datum	P<RHXD>
factuur van	^BQREJ<
factuur ⏎	Y6>6U=F
factuurdatum	pC9F>KF
factuurnummer	mI:J>LK
fahren	@JXIAJ]
fahrer	N>DNSAU
fahrrad	R9;UYEQ
fahrzeug	<dF@=CG
fail	lDbK5:8
fail which	iGb?2F-
failure	D?I<8jA
failure to	D?I<8jA
fair	%Bac-H^
faire	P9MKY8Z
faire .	=>4Sh@X
faire parvenir	g?@:4BT
fait	LOG?AQ^
fait .	BIaMKJJ
fait le	UD>=>Qa
faite	KXQDWJ<
faithfully	Q2WEYLU
faithfully ⏎	Q3WKVMX
faktura	]/8"a2&
faktura ⏎	N4=)h81
fakturadatum	i;B65=;
fakturadatum ⏎	i;B65=;
falegnameria	l@J?2IV
fall	iNIENC7
fall away	2bDWkC(
fall due	t4Q5FD.
fall on	dAWN6R4
fall to	gOF<=I;
fall ⏎	??IGYB^
fallen	U7<C^HJ
false	V@SHYL=
falta	XEBUW?K
falta que	;4R_SIV
faltan	gS?=?F;
fam	PS0>I]O
fam .	PS0>I]O
famiglia	3MdTTPA
famiglia ⏎	G>aH?WF
famili	bJ8A;.]
famili who	a<TCQI=
famili ⏎	Q2:=B;i
familia	NPUVPF;
familial	8X>_6ET
familiale	Z=OMVMF
familiar	CWUWMK:
familie	SXNRU1/
familie yildiz	QAUV=KP
familie ⏎	GcMFAC<
famill	X?C?VHS
famille	A[UQTP9
family .	V;EBTUV
family dentistry	bKMI9OS
family ⏎	:aWSTI<
fancy	@NSVHIS
fanno	[?VIANC
far	aWP=6<K
fare	K?JM[UL
fare niente	:5P[U[3
fare nulla	<NVJSNQ
farm	aQE1UGH
farmacia	^8CTMEO
farmer	TTIX=BM
faro	J?HKWGW
farrow	X@W:LFR
fast	/^C5H_S
father	]JH;MGT
father's	M8MJQKb
father's name	G9MLSKa
fatima	5VXFU?a
fatta	L;I@OJ_
fatto	W>a?;KP
fattura	a4=@a:-
fattura del	VM>HRD9
fattura n	[3@>SFF
fattura ⏎	R7H2^A9
fatture	Y^KR.JC
fatura	f290Y64
fault	Sl@9M6?
faut	S]Y4OG,
faute	V?R9OFX
faute de	Y?TD;FY
favaro	MRD9<B^
favaro nino	MRD9<B^
faveur	@B?]XH>
favor	UIEd*?K
favor :	C^I^7K=
favore	FSTj)<@
favour	;UKf@E<
fd	?RENDLX
featherstonehaugh	=aLWSG9
featherstonehaugh ⏎	FcL[>L?
feb	MMA6EaT
feb .	E_6MQFL
feb :	L9a?96h
feb ?	tND70:3
feb am	b>W^;A4
feb and	PURR:a8
feb feb	T?PE]Y:
feb for	6D^_:@O
feb mar	[;I@;=a
feb or	YWD>:<Y
feb pm	W=HDKWQ
feb so	M@XENB^
feb to	CBWY-aK
feb ¤	u=AC5O*
feb ⏎	VVC:N]6
febbraio	BLS2FbW
febbraio .	3Ph'9PV
febbraio ;	EQVH@JS
febbraio e	5H]VRAR
febbraio ⏎	FK?CBiK
febrero .	1gT<J3W
febrero :	Q;YIGH[
febrero a	WO;G>J]
febrero al	>6DGEFk
febrero y	FQc?>@P
febrero ⏎	E5E@9Pj
februar	R=[XGX9
februar .	FBaOBVI
februar :	=ZLIDIT
februar an	>AaIJI[
februar aus	:9UQaGV
februar bis	=LLA?P_
februar und	JP?S?d4
februar von	SI]?XC9
februar zwischen	@PPMMMa
februar ⏎	OZ?)VNL
februari	V@MX:SP
februari .	>_JSPFG
februari de	8@W@]a>
februari en	SNaH>JI
februari is	S?TBLLU
februari tot	>9_LCJZ
februari zijn	=X[MIME
februari ¤	G)gb3Q3
februari ⏎	SV;I?OR
february	TFDG6a_
february :	M,GMQMc
february ;	KXIL2LV
february ?	qNF278M
february am	1=JAC@o
february and	]JQ7DaC
february as	B@DEaCZ
february at	@6SN.Dq
february between	A>JB>Gk
february fees	JLND]F<
february for	CSfO@S,
february from	^5:D=:f
february if	TH4FCWa
february in	TQ[[CE7
february is	K?Q<aTL
february on	eIM=P;<
february or	oM@4HY+
february paid	QOOGSN;
february please	K:HZ?BT
february pm	M6A95Za
february so	D]<QOJG
february the	XPO8<?^
february then	8YU9<]5
february to	H2]51]^
february unles	SiQ:4?6
february until	?@EKHVa
february we	ZR5;=PS
february we'll	GTD3PLZ
february will	b5A6.Cb
february with	9DPFAj=
february you	QKYHA>V
february your	3VFOLP[
february ¤	[5<EUR:
february ⏎	RF<>KIe
fecha	LINOS=T
fecha :	FHD7fGF
fecha de	GZR^6>J
fecha límite	rKW>(G4
fecha ⏎	E>DOaEK
fed	I@GfBL?
fede	?9WM_LF
federal income	GKNBFMb
federal tax	CNOaMOE
fee	a6F=Zd3
fee .	K=Y)aVF
fee :	aGMJSC=
fee appli	OENV=aD
fee for	O5A;O[X
fee is	Y/W6TQV
fee of	W6O@>fF
fee r	Y:?DKCZ
fee receipt	=TJIcL@
fee rs	_AEW/>K
fee ¤	VUMHZ?"
fee ⏎	J5@^MZI
feed	S9CNU@M
feel	RKYHCa8
feeling	9=mGTE8
feeling .	C?gKCKD
fees	z<K/T&=
fees .	GV??WGR
fees :	M]GAaA2
fees and	I9HVXCR
fees are	RRRAYC<
fees for	]:A6^;&
fees ¤	xNB089E
fees ⏎	h8M7PA/
feet	A[@YFX@
fehlen	a5AX8CH
fehlt	r>9C>K:
fehlt noch	kB@FAL;
feld	YQ@:UEG
feld c	MO:D[LO
feldman	TALZ3Aa
feliz	DXLS^A2
feliz año	CXIUaD8
fell	dGF:SAD
fell due	j;EGAM=
fellside	5[DYP]5
female ⏎	GCLKJLa
femi	I>E[5:f
femke	YVC<QGH
fenc	aOECFS<
fence	CQ6]Gf4
fence weld	aNH^>H3
fenland	KVG;U<W
fennel	=NT]VB=
fennimore	<kO;8DK
fenwick	ICMV?EZ
fera	F;]K]KE
ferie	<:KfEDJ
ferien	ONHOL?W
ferma	>dDALFL
ferme	W<a?U8H
fermeture	>9TF@Af
fermo	NMNB5C]
fermé	NM@L@R[
fermé le	[AJK@JY
fermée	C5@@C7o
fernand	8]EV;CP
ferrand	T6CIW?Y
ferrand ⏎	]:FI7E^
ferrante	WLU_7?H
ferrante ⏎	QNW^@BF
ferreira ⏎	CUT[Y@7
ferretería	TNJ1]D7
ferreyra	HC:YC]U
ferri	TVB=R=L
ferrovie	=ZMTAGV
ferry	Aa?NK<V
ferrybank	MMA:04d
fertig	[;DKBCV
fest	BZaO5VG
feste	JVHG<H_
festgeld	9_P@@W?
festgesetzt	bBDa7EE
festivo	CWDXXL@
fetch	KV>X5?T
fetch it	B>HY>N[
fever	S:LJIIc
few days	b;PEZH7
fewer	X=_KIKC
fewer than	X=_KIKC
fi	[JTG<ET
fianza	C_DX3CL
fiat	aA?AXGI
fibra	QLQ7SY6
fibre	JII8a_4
fibre ⏎	SMLLVS>
fiche	9SH_NI@
fidélité	E@E@[_6
field	[XM0D:R
fiesta	GHGD7Z[
fiet	=V:Q4bO
fietsverzeker	@RXKSJE
fifty	=]ACO[G
figlia	Q?QKRMT
figur	INFJKIa
figura	_F8B5Hd
figure	R:SWXF=
fija	WUFa7JT
fijn	_7UFJIA
fijo	_SaF2E:
fijo ¤	jLMH7LJ
fil	<RYaAH?
fila	JdN<MG/
file	MUc*B>V
file .	_MT:.A]
file ⏎	;VBEYGW
filed	ITG7;YY
filiale	>EaAB^N
filing	f=JE8AN
fill a	BBIKHHc
fill in	+Aa[6YV
fill up	?[RHGUG
fille	Z7]U>9C
film	6aVENV>
fils ⏎	NQG@QQR
filter	/:U;WBi
fin	?kRF1R<
fin .	81jLHJS
fin de	4kWK8P%
fin del	ba<KALH
fin du	LSSBVG4
fin le	Oa>96[%
fin previsto	K9@KJJg
fin ⏎	Aj?G>H=
final	L/7RaWK
final balance	dANVAG>
final bill	<<GDcBQ
final date	fILH<I@
final day	BKI<BbJ
final de	U?Q[=LE
final notice	Z;=GEc4
final payment	Q@K6bA:
finale	J4A;D<j
finally	0NeF9FU
financ	KJL:<Ie
finance	dI6W3VG
finance ⏎	[1DWWEE
financial assistance	SFN<[JI
finanzamt	T:7XG3P
finca	J?I2Z@]
finch	OZP64DY
finch ⏎	RVO=>BU
find	E6CZG]a
find a	5:HTEPd
find it	?8D]Sa>
finden	AQ[@YBH
finden sie	FWQE[F>
findet	@3YUJVS
findet am	9<=XNYU
fine	bJB"a=G
fine .	S7OBa@S
fine :	c?KD>Z9
fine and	a?K?[@8
fine if	g@HJDGA
fine of	iLEF@C:
fine ¤	>=J>n;3
fine ⏎	dNSH;J?
finger	Y._R[A2
finger .	^5UCZB:
fini	26YAVCd
finisce	<Tm<6</
finisce il	0UeA>B9
finish	,vB"NUA
finish by	<O9A9Ch
finish on	2tJ%H;E
finit	JL_NO@3
finit le	=QaHDHC
fino	FUQC?MV
fino a	THP8ZZ8
fino al	DXNF;H[
fintan	:SEZZH6
fire	IPEJA2_
firm	aNUA;HM
firma	EEL^8XV
firma :	7POVMHU
firmado	YEMT4;R
firmato	G>aKRBW
first	W7@ZGaQ
first aid	9h>9HIH
first bill	ZF@I[NE
first clas	]>PJF]B
first day	4XD80Lg
first half	XAJF[=J
first instalment	JDXIU[?
first lesson	DQ]EZM5
first month	]-FT6j2
first name	JDNIKLa
first of	uI;1=90
first on	;RX6]?T
first one	e<Q;T;?
first payment	a3Lk9G7
first term	H5MMCKe
first three	HCEIGd@
first ¤	hILQF7C
fiscal	>:Y>9Zb
fiscale	>XTR[J:
fish	NR:L.M^
fissa	PWC@ZE<
fit	gY;9L=A
fitnes	P[N:RQ?
fitnes ⏎	W]GBX@6
fitt	C58"WnS
fitt ¤	Y6C>W7Q
fitter	NHHIHa=
five	BbZaB'C
five days	TWLW>HC
five minut	@OKKJI_
five week	9a]@A@D
five work	UFZ@_H:
five year	8fVZ4<A
fix	Xa98OF>
fixe	NZ9TVT>
fixed	7wF2J6P
fixed .	G]RHWK9
fixed for	FBaPBHY
fixed rate	,dLA9Na
fixed tariff	NJaGFHL
fixed term	7j0?VC=
fjord	ICHDFf8
flame	]dMBFF:
flat	NS=RDDV
flat .	[^JIBB=
flat ⏎	AHSV-Lb
fleur	R;K9J>d
flight	SG9X"O]
flight from	U@KT@ZF
flood	4O@]C<^
floor	EQMV0D_
floor ⏎	<8PIIWe
flor	T>MMFL[
florian	F>_[<EL
flower	I5EU::c
flown	ZeFA=@4
flu	/ET>9<n
flue	UDE;R>V
flue swept	[;KCWC:
flur	LaH:9VC
fly	;n8,[H5
flying	WPJ;:a9
fob	WJO=_B7
foglio	_[MD6F:
fois	b<GJPID
fois .	F=C]IGV
fois :	g@EQ5>=
fois ¤	]>CCZG;
fois ⏎	fCN:>DE
fold	PK=@9XY
folder	9I?WUTT
folgen	[a?GJLF
folgt	OCK=>Ha
folio	<7FMTG]
folk	FUY?ZP@
follow	]>LUNHC
follow .	^8NQLCC
follow :	OBJV>WU
follow in	?=XDbFM
follow on	[XSBRM;
foncière	S<BMSZ<
fond	_L=B74Z
fond er	^KIDPK<
fond travaux	WJGVLH@
fondo	ACGaL6W
fondo de	SGIaGG<
fondo pensione	:?A^<?[
food	Ma7>LFS
foot	[;TXCHI
for	JKHFFbX
for %	;<GECj9
for .	c@<9Q1U
for :	NN<EZMH
for a	3Za5>aL
for all	DSBAcR4
for an	DN7:9?j
for another	O8w15/Q
for any	@XKN[HA
for anyone	6MRIIk5
for april	DECHQ;_
for as	:WPFVDU
for beginner	KWGS9EO
for being	f6XRK?;
for by	C:EQc7O
for choos	RYS=JFJ
for christma	NRNTEX;
for collection	KYJa6CM
for days	>WcG>a?
for december	a?G9aDN
for delivery	6=I4QaX
for each	gTT@=J8
for every	NIX>7PW
for february	Y(9+f6Z
for five	AWFT=HZ
for from	9MWL_KY
for giving	<9@:L^W
for good	aZ?>OE/
for her	BcVKJE>
for his	XWDA<AR
for home	H<DG?Ya
for income	@CNBaJY
for information	??B:9Bn
for is	g8FD=BJ
for it	X)Ok@2:
for jan	^:CS88Y
for january	W3<<aJF
for jury	BBJFIHd
for lett	8SADaFJ
for march	[4Z8Q?M
for me	_7B?EC[
for money	S6=NMCb
for month	/eZ=JY"
for more	Q_UY?I5
for mr	QXB99MS
for new	9II:MbP
for next	HB_B4:a
for non	US7H=L^
for noth	9[@CYPM
for now	YJGA9D_
for october	ZMNK[N;
for on	E5B96l6
for one	D[^4Oa"
for our	Y>VIFZ9
for paying	>LO8jIB
for payment	X:G+a=G
for renewal	,cA:ZQD
for sale	KaII;FA
for service	CjHHIK1
for shopp	68HVg?>
for stay	>K9D3cY
for successive	C:kOIO@
for taking	[ZXGBH?
for tax	C:KCD_X
for that	FCYaP8L
for the	P1SULE^
for this	ZQO_EH0
for those	8:DVODf
for three	IdIXS:5
for to	FHMI>Kc
for twelve	7^V]8@A
for two	/}GPIH"
for up	YHYY9AM
for which	aTX;BD3
for work	;fHc3B?
for year	?@b>68g
for you	QJKaXB?
for your	YF<,VQR
for ¤	BFPBCv3
for ⏎	R*WEOaK
force	FYR4N;R
force until	<US=5A[
ford	RJ=C>[S
fordern	iEEH>LH
fordern sie	bFFMEOL
forderung	ZA?:SEU
foreign	BgKIJL<
forfait	RAVQM:K
forfait ¤	YB:BXIA
forfaitaire	i?GEKD>
forfaitaire ¤	cAHGPGB
forfeit	NWW88_/
forget	#VE0u6J
forgiven	2AM?q?3
forgot	^PCXBH@
form	@ERCA7k
form .	27aXVG[
form a	ElHJEG4
form and	KC8E]GU
form by	:2NWB@b
form no	F;JY@G_
form of	ADSLcFK
form to	ALcQ;FQ
form ⏎	UZJ<J@M
forma	;TT5hAC
forma de	;MU8hE;
former	FG<QGbI
formula	>GKEUSZ
formulario	=ECWAG_
formule	<aRDMNI
formulier	8Y?]?GV
fornitura	dDDANKC
fort	1NcACQU
fort .	F>gIFM>
fortnight	XXNRHE<
forty	:aLSNT<
forward	M3OEK3f
forward to	[OLH:DT
forward ¤	7@RZIA_
forward ⏎	R>G:/Hj
fosse	hIHJ<LG
foto	S^I9C@K
foto .	UN@H?M]
found	PXIL]F4
foundation	WTHWCD@
four of	YXPG?D9
four week	Q7]h;4Q
four year	Il<@FC0
four ⏎	=KDFaAa
fourteen	aPKEIC;
fourth	aUHLAG<
foyer	]OAQF=S
fr	HLGFQ0^
fr .	j5UO:4I
fr uhr	I^ID[H:
fr ⏎	7[>AeBN
fra	:TMJaJS
fragen	:;W?aYO
frai	Q<L3JhH
frai .	]A>F>[A
frai de	QJ@COf%
fram	?<L=dV:
frame	P]@;U8D
france	9RJBaGV
franchise	SCZQYE6
frau brandt	LaGQD<H
frau dr	J^[NGC9
frau mag	^P?R5GL
frau magister	aHSBFMH
frau petersen	FaAF:DX
frau ⏎	Q5I@_XL
free	/J=65}R
free .	KI*(SQa
free cancellation	;>9=F1l
free entry	:e9GWJ5
free for	LCJ@<aY
free hear	C?HFJf=
free month	?^W>10P
free of	@DTX<2a
free on	9VXGEGX
free to	8a:@?ZB
free trial	:Sc@?K:
free until	=GXI@9c
free with	W:[I=a;
free ⏎	M4=;;j:
freehold	aAMC@KU
freezer	;CFX<?d
frei	?S<TI6a
frei .	GeNHFJ<
freiburg	:FRDaLW
freight	UEQE?ZU
freitag	ZC[P1QJ
freitag .	MM[T@IF
fresh	3n@VC9I
freuen	1FJOOSa
freundliche	HRYQRG;
freundliche grüsse	FXQOZH/
freundliche grüße	OF]S9LR
freundlichem	F]<U5LW
freundlichem gruß	F]<U5LW
freya	mBH@:=F
fri	B-D&X"r
fri feb	OAIBa:T
fri jan	T7B8A;i
friday	]6RcD,G
friday december	Y<D[5;O
friday february	8QSa[<0
friday january	O8SJXDT
friday march	YSLWB9D
friday may	aLOHKMH
friday th	WIVQ==N
fridge	93BWE6j
friedhofsverwaltung	Ya@>3IN
friend	>T7)ahA
friend of	.H..Z_a
friendly	aFBE?VN
frist	EDZEa=G
frist .	SXC@VI>
frist bis	M@AU^H;
frist kündigen	@dI@>G:
frist von	I1gFNEI
fristgerecht	O_6>WI4
fristlo	qB@E8MB
from	=O:NMY_
from .	T2@X0Le
from :	8^aL?UO
from all	OCW[;?T
from am	9EJC9?k
from april	HUGQB)[
from august	N<@6XEc
from feb	C>UT?]P
from february	CS1M?Q[
from jan	6iT]DO3
from january	KWFV0VM
from july	C>SS<Ka
from last	VCC[9?Y
from mar	W5[T>_N
from march	U6GBGDg
from may	=4_]GUM
from me	YGI=a>=
from mr	IAM?nD5
from mrs	@?LGa[@
from november	5;IiV;S
from october	5RIb;?N
from our	FXB[B[?
from pm	9UHFA9b
from r	89a?Ah>
from september	L>AXSHQ
from the	RU=6V:W
from then	Bba=OM.
from this	RLOF9<Z
from to	VJ>-@Jb
from us	MG9]ROK
from you	cQd:9:>
from your	LNS(r#E
from ¤	"IB)T~?
from ⏎	9]AWG1R
front	VMMV2IQ
front and	KVJCTY8
front back	_CLAIR=
front desk	KY[YC;1
frozen	L@NWS^;
frühesten	;TJSQ9T
ft	^G22ABM
ft ⏎	[@=6C3R
fue	YSGCXI6
fuel	NJ;Kaa(
fuel ⏎	FO?FQ[C
fuent	[<VEPLU
fuite	R[=GVCB
full	5WCLaSJ
full .	*@CJX_[
full amount	nGKG:DE
full by	m:FP.P7
full days	GMNG^J@
full fibre	D9DJGeP
full on	PEJ;aLL
full year	O;O:=Rb
full ¤	Y[GKI@H
full ⏎	:aG8Q=Z
fully	0CDFjY?
fully paid	9QKHfA4
fumi	JXKF@EU
function	LIFAC@d
fund	JQ2jE/E
fund .	ZMH5SAP
fund hour	_JMDTK@
fund ¤	W?DDa<6
fund ⏎	15@rD:T
funeral	aDE>aS+
funeral director	mCL8CF@
fuori	Z>QGLY>
furniture	S:?S+aW
further	OI[Gg6:
further is	><LD_M^
further month	@7lNFMA
further notice	WMSC;BT
further to	9;RYWJV
future	U@BH<UY
fällig	a_/&H1L
fällig .	ta;1*B+
fällig :	RWJ8BBR
fällig am	eUB1=<D
fällig ⏎	<[M5cDJ
fälligkeit	aKN(U=5
fälligkeit ⏎	QET7]AE
fälligkeiten	eJJEFJF
fällt	XZN=NH9
février	IFR@C^U
février .	LQU5SHO
février :	8TTB9[X
février et	UaME=IA
février pour	WOQ;Z7O
février ¤	S>Bb79:
février à	[SJ=7MU
février ⏎	QKIEHaA
fête	PSZ@4YA
fête .	JHYJ?WL
fünf	CdDSUT+
fünf jahre	E_BCaC<
für :	?TJ;P^9
für alle	X]PBDH1
für das	HTEFH0a
für den	FWAHZ=Q
für die	I7QUN,d
für ein	<7fIYM<
für ihr	=;]e?G:
für ihre	ZWFF=@S
für ihren	G[H<PAP
für januar	bTPK8M>
für monate	<^VC@FD
für sie	:S9aI^S
für unsere	L@aYFNE
für weitere	?UaHCHF
für ¤	=0s=9Y/
fürs	WG8;SB^
g ⏎	;cCVRN9
g'day	+ZORXFG
ga	Q^;@V@O
gaan	BNL>KDa
gaat	MOX,WJM
gaat de	fI@NFNJ
gaat het	_RQK@NA
gaat in	NU<H<Lb
gaat op	F5_?bK;
gabi	MVUMJL?
gagnon	GUS5aDK
gal	a=H3OP7
gal ⏎	iIK=L@A
galette	HDJ7C]X
galette des	F@A@;W_
gallery	TAHGF@e
galway	W[OS1O;
galway ⏎	PTJZ7RI
game	Xa>52MM
ganz	T1]DSFS
ganze	ZBPCYM:
gap	XHOAb>/
gap .	_RCLJE?
gar	?KHA5Fi
gar nicht	BLCA5Fi
garag	<dME@EW
garage	UcG>@1T
garage ⏎	Eb?EM4R
garaje	8W_GDC3
garanti jusqu'au	FLgMIIF
garanti seront	dEPH?HC
garantie	Dt9ISI&
garantie de	Xb=D?FD
garantie jusqu'au	ICdOJM@
garantie ¤	PDPU<[G
garantie ⏎	?mC;:=<
garantiebewij	Ak?A9@8
garantiebewij ⏎	Ak?A9@8
garantito	BYK>M?U
garantizado	C:iOKMB
garantía	@aOQUM4
garantía .	MHFaVM?
garantía de	@4^CaKT
garantía ⏎	AdBD>U>
garanzia	Ph7C>HE
garanzia ⏎	BiBCBB7
garde	6GiUQ<L
garden	YEDD^4Q
garden waste	W=TDQGQ
garden ⏎	XSUGPE<
gardener	^SO;Q?:
garder	Gs%C;WD
gardez	SaWNM32
gareth	EdLFJGA
garnier	AHHMGIa
garten	Q<[D>IX
garza	F]V;UL?
gas	Q^J8MIN
gas bill	^JJ:UK:
gas main	J=JMKGe
gas safety	Cn@;8B?
gas ⏎	PPG@E<d
gastherme	M:VC?Ea
gasto	M/9DWcJ
gasto de	a;E;H]?
gate	J_KKQ?G
gate .	TWCU;9K
gate code	PCOA]@K
gate on	INVXM>V
gauche	^a??HC=
gave	,OLVaGS
gave us	8OIVSUU
gave you	9iPFDG4
gavin	C>U>bID
gaz	I4Q9e>N
gb	*W=IoNB
gb ¤	6<DCgZF
gb ⏎	=_aIRG4
gbp	R;C@Kk.
geachte	GZO:HYP
geachte heer	<aIESTN
geachte mevrouw	MPC<CZ[
geb	LlF%K6A
geb .	LlF%K6A
geben	iG[B2BB
geben sie	bCW;3IQ
geben wir	]_@BGG;
gebi	=i@D8E=
geboren	@MKTK1Z
geboren am	:=EW?Cd
geboren ⏎	RJEVT>9
gebreke	bBIJENG
gebruik	HJLB;Ra
gebunden	?=NA?]W
gebühr	STHAIX?
gebühr ¤	^CNCQB>
gebühren	TOO@KDU
gebührenbescheid	mIGF7IE
gedaan	DF5Q;Af
gedacht	L]<IBFU
gedekt	=]RFOI?
geef	[VKX9G>
geef het	H=]ZFLG
geehrte	:NJ[XLJ
geehrte frau	8MH][NH
geehrter	VU@MK;Q
geehrter herr	WV;ML;Q
geel	>W=BT@a
geelong	>dFJ<W9
geen	AQG)TQb
geen ⏎	aC>EJKU
gefragt	G7aHEIU
gefällt	;ZKX>X4
gegen	QGAaO^,
gegen die	IKDaFLB
gegen diesen	QEDVXJ>
gegenstandslo	K@?;hF7
gegenstandslo .	OB@;eF:
gegeven	FUVUSK?
gehalt	95>85>m
geht	Ta^P4<8
geht am	4I[aCLH
geht bis	SMcA=D1
geht dann	PZaI<K?
geht das	aA=U:H<
geht es	?bPF=JH
geht's	J3nGAJ=
gekauft	:j>F::6
gekauft am	>eMA=<:
gekeurd	JfGA;99
gekregen	Ec>>c;1
gekregen .	>[NI^MC
gekündigt	ULOE>ET
gekündigt .	eIQIBK;
gekündigt wird	S8OKJJX
geld	k)/fHK7
geld bis	K@DaBKF
geld nicht	l:8S4F8
gelden	FTKG>YT
geldig	DtG80T%
geldig t	AkF@D@5
geldig tot	>dGC9Y:
geldig van	EcAGFC?
geldt	DXO6XVB
geldt tot	8XN=VZ:
geleden	ESMZ?LX
gelegenheid	dGGKBLE
geleverd	[4RPX<0
geliefert	J<K^R>A
geliefert am	aCHMWF>
gelieve	rBLC1GB
gelieve te	hJLI9KG
gelten	<4_AWVQ
gelöscht	EU;OOGZ
gelöscht .	EU;OOGZ
gemeente	D_6AR.^
gemeente haven	iEM==GI
gemeentelijke	aGE?LFE
gemeinde	MN9K85h
gemeindewerke	ZCBU<CW
gen	PUUW4AJ
genannten	<C;EgMU
general	?cFGTQI
general insurance	?a>XWE>
general meet	@OXDFL[
general rate	gKLMIM=
generat	VWXAXF1
genitori	K0[7DCb
genitori di	_CBJUN=
genitori ⏎	=;aCOF^
gennaio	W?BOHLX
gennaio ;	SEO]AJ?
gennaio ?	kG?D=FB
gennaio a	LaZC;J@
gennaio al	A4E>3aZ
gennaio alle	38eETIS
gennaio dalle	DVCHA?b
gennaio e	CUHW9JY
gennaio la	Z<VT:KA
gennaio marzo	ZDAD=B^
gennaio non	L9P^2Y=
gennaio ore	F;I<I6j
gennaio poi	NK3R9:a
gennaio si	?6eCJJ[
gennaio è	9QAYaHM
genoeg	KOZ<[G9
genoegen	[@RESH=
genoegen ⏎	_CZG<I?
gentile cliente	HRhOAF3
gentile sig	>OI:e=L
gentile signor	=a?a7BP
gentile signora	d1ZNHE?
genügt	KYb8CQ(
genügt .	;YWGRH:
genügt ein	I^TGEM<
geoff	[QG?TGJ
geplaatst	RUTBME?
gepland	@PFJTEa
geprüft	PQ?MC?S
geraghty	c=LPCGE
gerda	>VI>UAP
gerechtsdeurwaarder	]HGHOM@
gern	VaG4H?P
gerust	:NBGbJT
gerät	?k@C>A9
geräte	9l@A<AA
gesamt	o?6NB>6
gesamt ¤	sFC78@@
gesamt ⏎	PD>A]KD
gesamtbetrag	9GHHjMJ
gesamtbetrag ¤	3IOJlNL
geschlossen	PGa<G7U
geschlossen .	VBK<N@[
geschorst	a8EI@MZ
geschrieben	L<:B]I[
gesendet	J>WICIY
gesendet :	J>WICIY
gesetzt	I>M_FJZ
gesloten	LS>9NO[
gesloten op	Q?MAYX5
gesondert	TAK??L_
gesperrt	Ia1>Q9W
gesperrt .	Mg;LGK:
gestellt	aENC;Y@
gestion	;PWGU[C
gestione	TRFGXF?
gestión	[=^IFMB
gestrichen	PCH@]IM
get	E<3b-x?
get a	IC=H@m<
get in	79D_?<h
get it	aFOAONG
get on	9NH_:VP
get one	DEXIKaB
get the	OMLY&_8
get to	LAHHFMa
get your	MB9?EV_
get ¤	5*An1a<
gets	uMMF-O5
gets you	SXLYX@6
gett	EWVR(PR
gett this	X;bI@RE
geven	UO_H=K<
gevraagd	MaAILL>
geweest	O=JHOL]
gewesen	R;?CWJa
gewohnt	*;PDa=e
gewone	aRYC=D;
gewoon	<>a1[VT
gewoon weer	LSPMXK?
gewünscht	?S;G^JT
geyser	N@HFbHC
gez	?HMGSF_
gez .	?HMGSF_
gezahlt	F81fK7L
gezahlte	GC<?ZC[
gezin	:aL?SDO
geändert	I;QFZW>
gg	ZaMP2@5
gh	AcFHRH>
giada	:^VG>R?
gialla	<;VBTF^
gibt	@FG1Kaa
gibt es	/MI7GcZ
gift	"wC*VFM
gift card	'e>I?WL
gift of	:URCXKM
gift voucher	6qF;?:7
gil	=_ACOGU
gilt	<aXF<7O
gilt bis	@g@>=??
gilt der	?<OJFN^
gilt für	>STJBNV
gilt noch	BRaJDI>
gimnasio	FIG8a6V
ging	?A<@fJS
gino	U=QP=H[
gio	XV?H:FX
giorni .	L8XRUWF
giorni dal	a>SHJJA
giorni dalla	[NP@IIN
giorni lavorativi	MFeLDMD
giorni prima	R-cG8GQ
giorni ⏎	[:_LEMC
giorno	KgIG"@T
giovedì	CIZ8S=Z
giovedì gennaio	5MaB<BX
gira	XVKDRK@
girasole	J?=Sa?H
girl	a1=/e7<
giro	E:X5_ET
gita	O7A;Y?X
giugno	aHTNU>#
giugno .	7aNGRJ4
giugno e	_?KMTKA
giugno ⏎	a=9?]G;
giulia	f@M:Q<)
give	OQh9AKG
give days	KK^MQN7
give it	6NfNJ5O
give me	4ZU@KF]
give the	R]PC6;L
give us	3[d@K9@
give you	dDJRA^.
give your	aPKWG?7
given	_UL;HEF
given name	IeLLKK@
given to	W6C=;bN
giving	%EOZW]O
giving you	@fFT?N5
già	O]>TMT=
gk	cWAF5GF
glad	EB[;[AM
glance	?SaJFJN
glas	DSJPaL<
glass	EZB41QT
gleich	L1FS@Ed
gleich .	P5LGFGa
gli	_IP:T?G
glov	8OOJ;Q_
gmbh	WMKTL:D
gmbh ⏎	NEIRP@V
go	ZSC3OZI
go !	aU<2Y;:
go .	SX?;H^B
go ahead	8RGC[b:
go back	]N=L0XK
go off	k2B7L2T
go on	YUN,ANT
go out	K=ZT5WW
go through	fW6B:I>
go to	SFHXB6a
go up	CQYD]O<
go ¤	:GJKhAA
god	>:AR[b9
god bles	A=G9Ye8
godelieve vzw	XJHY@OJ
goed	:RREaOD
goede	@U[IUE?
goes	E5PhXMD
goes back	;<:cHcF
goes from	72O9W;i
goes in	X>HQ>QR
goes into	?_MOXI>
goes on	'AgKg6B
goes out	_:?I_@C
goes to	k:?UG&J
goes up	:@BhCUH
goff	UYDK9DL
goff ⏎	V@QBBKa
going	?WYaB]#
going to	dDIOFFE
gold	a<B7bOE
golden	OJEKQ^>
golf	TLM9a>I
golf club	W7HC]BO
gone	0^XOSTF
gone .	ACBJ[:a
good	/v@FCUB
good .	6dCDM:P
good for	1vD9=QB
good news	G9LgMQH
good on	dHW@BI4
good through	/eC7Ig7
good till	8N@IBaT
good time	=WJ>]=M
good until	>iN8(IH
good ⏎	U?HV>J[
got	5POR[6V
got a	?GU.MT]
got it	U:G8k@1
got the	C?Z=VBZ
got your	QTJJO:Q
gott	6DX>^Fa
gouden	D^EPRG;
govern	RaIEUM6
government of	;YHEXHL
gp	KRO;;Ea
gr	MZ@[V6/
gr .	H>@_V?7
graag	j1[0:;Q
graag overmaken	cLMKBLG
graag uiterlijk	kGG;;LE
grab	aS<33^I
grabstätte	AO<EaMP
grace	i;X87=O
grace .	d@CL>IH
grace period	NEbJOK9
gracia	]TB5a3@
gracia !	f8T9I?A
gracia .	:cJOaG9
gracia por	<LJ8d>X
graciela	cPUB;J<
grade	cJIXE4?
gradska	iMOB<OC
gradska plinara	iMOB<OC
graham	JZGT2BR
gran	8E[B@S[
grand	?4[1JdU
grande	/aHN:UW
granite	>^=@5?a
grant	3h5j"NF
grant .	HjE=?FD
grant for	:[LaABQ
grant of	Z=QH>YV
grant on	O[MWDI>
grant ⏎	H_BI@BP
gras	Q8I3CVa
grateful	p9F;@E<
grati	"OU61kX
grati .	ECQV8^I
grati ⏎	5C?NY^P
gratuit	NWR?J],
gratuita	8+_4HWc
gratuite	EAGELId
gratuitement	P[LEHT<
gratuito	7W6X8KV
grave	[^<?;EK
gravel	j=XD@?5
graz	=fQZF@-
graz ⏎	CZ@aJB7
grazie	[EHBO/T
grazie !	iA>?AGA
grazie .	J<N@YKY
great	]TB<XW(
green	XXOILH<
green ⏎	:<Ha4QU
greenhouse	W>FPREP
greet	L>QEEJa
greta	lD@@4Q7
grey	0?HNZ;i
groen	5SYZIHK
groene	=KXa;IL
groep	N:6:9:a
groet ⏎	;H[IOXP
groeten	,W[OTAI
groeten van	=SRKKLU
groeten ⏎	;F]U[J?
groetj	[=Q<K?V
groot	YZTFEJ>
gros	6BFh=8a
gros pay	DLNcBG>
grote	<AJ;>Z]
ground	bKD*.LX
ground rent	u4E97A3
group	FS>(OV^
group is	CeOGFI9
group ⏎	fE=97AX
groupe	WXBTMD=
grove	K?GA@Oc
grow	Z>J7cU6
grower	<=Ve<>F
grown	]6DW98P
große	>QORCCX
gruber	BS_YSG8
grund	@?NS:>d
grundprei	B^K>U@<
grundschule	JGC;M;c
grundschule am	P8:=9=i
grundsteuer	m@?4AE9
grundsteuerbescheid	cEH>LE?
grundsteuerbescheid ⏎	aHK@TFA
grundversicherung	B=S=XD[
grupo	>Z@JKWT
gruppo	4aYESI:
gruß	KeL?A?H
gruß ⏎	Eg.Q?HO
gráinne	3X^a?F;
grüezi	@RY=]D5
grüezi frau	A9hDTGB
grüezi herr	J[@FaL<
grün	]ZADQJ9
grüsse	EVVNXH-
grüsse ⏎	EWSOYH/
grüße	?UUDTAO
grüßen ⏎	JPS<ZHL
gsm	fFHK?NJ
gst	i4S=MY%
gst %	aWNJ@MA
gst ¤	CIM?cU>
guadalupe	9GKMaH[
guadual	UDIXRK?
guarante	;LO4dOM
guarante until	>R[FK>T
guarantee	&]?2^2Z
guarantor	JPLUaM@
guard	gDDG9T@
guardamo	?a<I]M?
guarde	N_AU;L:
guest	:FUEaRP
guest pass	=M]Eh<0
guichet	_[NC@F@
guida	YLADZH<
guild	aJDAABL
guildhall	=;KM[BY
gun	Z]H=YI<
gunsten	NEGd6C;
gut	XWM8V:>
gute	WLTS6;S
gute fahrt	ZXUK<J;
gute neue	cQFEEJA
guten	OJMQT?M
guten tag	OJJRT@N
guthaben	&C?wQ<O
guthaben von	:GGfBKG
guthaben ¤	8IKa^JE
gutschein	1YBaS[.
gutschrift	5GAc/=[
gutter	@4C5XfJ
guy	gM?<QA8
gwen	=M5UO6b
gym	KDa6YW'
gym ⏎	a@VBKIE
générale	Q:VMNDR
gérance	ZPKBWK;
gültig	<eG1;PA
gültig ab	D_@HDAL
gültig bis	5oO=JR"
gültig vom	EaK?>T2
gültigkeit	Ai<CD?I
gültigkeit .	Ea@GFKO
h	OFBLB8n
h et	I5^N8Hb
h h	?6:N3=j
h on	[GN>LJM
h à	RJ?8.Lj
h ⏎	9=1N4%~
ha	QD5aRNQ
ha devuelto	pD<J:OH
ha renovado	h;0@BCa
ha sido	K>7TU^=
haar	>RZQVGG
hab	e=ET=H;
habe	W47OLAa
habe ich	J:=CSHd
haben	HM@TSPP
haben bis	[?A@9Ja
haben sie	Y==aH<R
haben wir	AO1QSS^
haber	6N>fEEa
habitant	<^BIDIT
habitation	J[a<(@S
habitual	;CZM:Aa
habrá	=DKDHGe
había	9?HHhME
hace	PU8VTRK
hace falta	7L>]^ER
hacer	K(PfR=L
hacer nada	K/dbJ?E
hacerlo	Z>[I5MS
had	[TU6HTH
had a	MTH<AWN
had been	QUKRPF?
had enough	64mIXR6
had it	aNK>>ER
had no	dXYA1?;
had to	AU?a=FN
had your	Q7>WNZJ
haddad	>TGQ:Ha
hafen	aA@3;a@
haftpflicht	]?LXEGC
haga	9Ia8]AX
hai	CSTZW5,
hail	?GL]BEX
hal	EWG=@@X
halbjahr	RQU@FBT
hale	Z7O;TGX
hale ⏎	]:D;UHU
halen	:3a=W]D
half	m+K<Ci:
half is	bAK;VC@
half of	W8M>W5V
half off	@<YJGd>
half on	T?Sa8AQ
half price	2I<:Fx%
half term	SKT7UWE
half year	f7R<:>a
half yearly	]CGVNC5
half ¤	mGH<J@8
halifax	HYYZ8DI
hall	KX;M:>d
hall .	ZHT[;>G
hall on	@:Y>_CX
hall ⏎	Za0.(@P
halle	>_^8@5C
hallo	S^:WOB@
hallo herr	Xf;:HG:
halt	LOTF>@Y
halten	D8BRCcG
halv	hEV5=AG
halv :	_=I<=HR
halve	7AO?;aI
ham	L=PTCFY
hamburg	H=@B_HX
hamburg ⏎	FGHEbMM
hammer	^HDSN66
hand	_H@RT1K
hand .	]XDB@FG
hand back	4NTJeFQ
hand by	^QaEFL9
hand in	RMJY<EO
hand it	>C?fV<J
hand out	Z6BJ9@a
hand over	aRAK8AE
hand the	ZYV?=DB
hand to	lGJC8JC
handl	XQH8]@9
handsender	7a]F@L;
handset	]9R@VBR
handteken	VSPFTI>
handy	X^EM@AG
hang	BPLOO6]
hann	C8_5Y@[
hannah	7T>U5Df
hanno	45TOUHa
happen	aFZ:W6D
happen next	<N^HWI<
happy	PcUMU"=
har	8W81c3<
harbor	L?LGQG[
harbour council	dXJF:K?
harbour office	A;a4_<I
harbour saving	9SD8?Rf
harcourt	RaFJUG9
hard	d<e4I8@
hard feeling	9=mGTE8
hardship	aFLGXK=
hardware	GQI:aX1
hargreave	UUGYMH:
harnwick	aJMLJOF
harnwick district	aJMLJOF
harold	[7T;=Bg
harrogate	A<H]ZW9
harrow	A:YA8Hf
hart	AUI_>GO
hartelijke	7YWIBHK
hartelijke groet	;ZTKDJO
hartley	SVJ?[E>
hartwell	dSMLBND
hartwell card	ePMLBNG
has	JT6IcIN
has a	M"]O:Dm
has already	N1>REDh
has arriv	^8EaCF9
has been	?C2HmHU
has chang	6X89XBa
has come	LB:CYP_
has gone	7^B8aB:
has not	lMaK5G0
has now	O<H_XC>
has paid	WKE?^E?
has pass	U]IYCH7
has reach	5DUCa]L
has to	kUQ6#Q=
hasn't	e^TD%11
hasn't been	SgW61=4
hasn't come	Z;AWIEU
hasselt	VLS[=H9
hasselt ⏎	PNU[>I:
hast	A1Z?U?]
hast du	C9ZDaAQ
hasta	NOa97PZ
hasta :	>TVF@?T
hasta el	Q6aB;O]
hasta entonc	;_=IPL[
hasta las	9oFB8@6
hasta ⏎	Lj<5K/I
hat	]7CUX2T
hat .	QVZ>:DS
hat es	T5PI]MU
hat sich	B:B:hCT
hatch	g5G@ODD
hatchback	V_=ISL)
hate	To:<0G/
hate to	UhAF:F;
hatten	;NRD^HJ
hauptversammlung	KBIYUG>
haus	OFE-EHd
hausmeister	<NZDDEW
hausrat	F:?EiHB
hausratversicherung	Ja:?YCH
hausratversicherung ⏎	Na9IIGO
hausverwaltung	YCPWI9A
haut	NX]P18C
have .	RN=_;GO
have a	B;a0BkV
have agre	5[MaCGM
have already	W?HAFHd
have an	>S[MFaH
have been	=W6JdXG
have cancell	FB^HVK;
have days	VGQC?L[
have gone	EhCIEF9
have had	CWP<VAT
have heard	cJGKDMH
have it	ZZYP&5D
have moved	Y[HSFD:
have no	^j1??@B
have not	k=FCGCJ
have noth	DXLV[L<
have paid	U>C^+BN
have receiv	[5F_ZB3
have the	YT7Z@=M
have this	uWC5-D2
have told	LI9Di<2
have two	@LJFFaE
have until	X=a19a=
have you	RPH;[W0
have your	a,QGV@U
have ¤	^4:Q49X
haven	kQ0L;F(
haven ⏎	hDK9B?@
haven't	XaT:4HK
haven't paid	VDMEYK>
having	OZINQ:F
hay	QaRLG:@
hay que	]VXE1E2
haya	Z@^@EFH
hb	VT3WJ?I
hb ⏎	T^<RKI:
hc	Z[BW7K>
he	H8EXXIY
he has	@:@_>Ia
he is	J;UB@Y]
he'll	%OMQS>^
he's	CaEQV0P
head	eSQ?IP,
head .	b@BB>Z5
head of	Q>WKKZM
head up	-h[>O43
health	6Q6RC0k
health form	K<D@>Ed
health fund	T>FWPCP
health insurance	?bMGaL=
health medical	><V;TG^
health plan	[F??;Ja
health ⏎	]RAB>GR
hear	=OXGNVQ
hear about	:>IJ]J[
hear from	@Ij90GT
hear noth	aLIW4:G
heard	RaIP0PB
heard from	PbRW7D4
heard noth	cJGKDMH
heat	=VIWCXQ
heat ⏎	_QIOHC7
heb	l+P=S@/
hebben	SBH?aKM
hebben uw	;S;?jH9
hebben we	S?JJAK]
hebben wij	FQL>aUH
hebt	TNLRB@U
hebt u	I8URTFW
hecho	^HE91b8
hecho :	iDKDAKD
hedg	CQPKV[9
heeft	JM9O]<Z
heeft de	K_E>WF9
heeft dit	<EW^WKG
heeft ons	AGHEfME
heel	T3cCIQL
heer hoekstra	VGUKWL=
heer ⏎	BFVEBLa
heft	<Va@A:H
height	VZLFNV>
heike	9YDU[E?
heil	8WMVCEX
heizkörper	J@DW>F]
heizung	GHO?[HT
held	M:QO.^]
held for	QY[JGI:
held in	:;TDFXf
held on	51ZW:Oc
held until	e5K?FZ2
held ⏎	bTQX8K?
helen	aGMC@KR
helft	].L?WDB
hello	AW<Z['M
hello ⏎	X=8ALEe
help	@X2OWaG
help .	Ra@D9AS
help ⏎	9YAQcE2
hem	-TaVWBJ
hemi	;aY@OQ;
hemo	D_4Dd><
hemo recibido	I_D7]L=
hen	KEJLTa?
hendrick	<BD_;C^
henk	V<IDTHV
her	]XHR96K
here	fF>NIc-
here !	RCIA@U[
here .	fM4EHY3
here by	s;?9>ED
here is	MWET[G4
here's	G"RM^bA
here's how	I=G^VH;
here's what	;>WF]KU
hereby	UCA@5Gi
hereby certify	JBNNLNa
herinner	gM??PK<
herinner ⏎	]ZFK<MD
hermano	U^?@7BR
hernán	BGZaUJ:
herr	^j8S;2?
herr yıldız	aEK<SJR
herzlich ⏎	TaNKHL6
herzliche	?WN?aHB
herzliche grüße	@YI?]HD
het	YCNFO<X
het .	DPHDaL;
het abonnement	WL@JDH_
het bedrag	h7;^D?(
het bestuur	U>cIEK8
het contract	O2TFRJW
het eerst	?FeNLNG
het eerste	S.SX=HW
het einde	BUVLZK8
het geld	<;X^OHV
het in	U7YG5I[
het is	NU=FVJU
het kantoor	^XMG@ME
het laatste	?SXG>KP
het niet	WTN=4CV
het nieuwe	FGfK:LR
het ons	;N]V=JK
het op	QY7GOIU
het oude	I=MICX[
het seizoen	L@JMYNU
het uiterlijk	IFgIFK=
het volgende	ERTYFL@
het weten	ESUY>H:
heuer	Y6bZ?I-
heur	a/N]2<U
heur .	b@WG?F<
heure	PBSD@F_
heute	BBUaECC
hexham	?<LGBGk
hey	[[Q<IF8
hh ⏎	IGUJ_O=
hi	UR2R].M
hi !	ZcD;O:7
hi all	fMOB<>F
hi anneli	ag=0=4I
hi its	T9RDRCU
hi mr	T?=EbEP
hi mrs	GNI>XAa
hi priya	M9XITJY
hier	XGC7aZ>
hierbij	XPK<0AY
hierbij de	Q9P?6C_
hiermit	ZSF6KIU
hiermit eine	cIGKHOM
hiervoor	WEFW?GW
high	N<>CJTa
high school	E6KZOGY
high street	6AEILSd
higher	c9XG?KQ
hij	-F^CWH^
hija	NOK^AK9
hill	H9=*PWe
him	S7FOaMD
him .	@@SFaJT
hin	a>;FBMa
hinfällig	?JI=hKD
hinten	aBGWPF>
hinter	=cQIDF?
hinter die	@eCIDF@
hinterleitner	Z:UN@FS
hinweise	ZELJVM@
hinweise ⏎	bIQLANH
hip	@YLH?E^
hire	{_O5"G4
hire agreement	F^RNIM>
hire charge	~LMH"NJ
hire of	XWRAYA/
hire ¤	g5E><UA
hire ⏎	IaQGIF<
hirer	]OZKEK:
his	RBP:a?P
history	PEM:VEY
hiver	bNDDFHN
hiya	M[BMVH2
hm	JKBG&Xd
hm revenue	PDI@3][
hm ⏎	PaGA=KL
hnos	LN@Gc>9
hnos .	LN@Gc>9
ho	Ub:WM93
hoa	_<ICSFO
hoa ⏎	]GKEUK=
hob	JkLJFL4
hobart	HTE9OaI
hochachtungsvoll	]?UQLL>
hochachtungsvoll ⏎	a?UQML>
hoe	RKTKBZ>
hoef	=OP=Va=
hoeft	"ABUiCa
hoeft niet	0A9KhDa
hoeft u	86PQVJ[
hoekstra	Re:BRK6
hoekstra ⏎	KYD6aS>
hof	RTN4JVH
hof ⏎	A8QCDaR
hogar	UXSQ7?N
hogar ⏎	YSKU9BO
hoi	MPX6^1@
hoi sanne	D6T2]CZ
hoja	MNLCS?[
hola	OaELJI@
hold	ML>S:aO
hold a	@VG:_CQ
hold for	>X?LEAa
hold it	RW9R7SJ
hold on	?^BL^JB
hold the	e>YN7:<
hold until	7UAC?XQ
hold your	jADF26G
holder	;d;X4WF
holder :	Da8YP6>
holder of	IKGL6cI
holder ⏎	;:Id@>V
holen	Ic3ZTI4
holiday	N2Ns2GM
holiday .	]0Ga/<O
holiday ⏎	DTLM9Ca
holli	IaOVK<G
hollin	3EY5@<n
hollow	gGBDK;E
holloway	>fFa@K2
holt	8VD@XYO
holy	?JKXIFa
home	UBB<ZRU
home .	I6KZQJY
home and	aOUG?H7
home in	6JFW^@Q
home insurance	KR]BV>A
home loan	VdHW5;/
home on	hCF64?W
home ⏎	ZP9*M6[
homeowner	UU=BYa0
homeowner association	_EENXC.
hon	aWK<L6=
hon .	aWK<L6=
honda	KLE@4Hc
honorair	a;GQJT4
honour	[aGA:B;
hoogacht	@YMMHNY
hoogacht ⏎	@YMMHNY
hoor	RU[D9E3
hoor ik	9^QHBJ@
hoort	>QUMIMW
hope	?XYWP3M
hope the	JZWISH>
hope to	>KG^>F[
hope you	G9^Y;JX
hora	@WA@XAa
hora :	G:DG<Kf
hora de	R:I[CMV
hora del	@^BHRII
hora ⏎	6hDBCHG
horario	:QZ:VAU
horen	=YYNIL>
hors	aRQ>ID@
horst	D2>TWWZ
hospice	W>IGV:R
hospital	N4<5a-j
hospital ⏎	a*G*M>a
hospitalisatieverzeker	ZIHX?NJ
hospitalisatieverzeker ?	XJHY@OJ
host	gWV?3;6
hostel	]6?TV?6
hot	Ja<K/QR
hotel	<<-dMVU
hotel ⏎	OLB[>PR
houdt	El7>6@W
houdt u	PaHI@LD
hour	>SF^CLR
hour .	=HLE?ac
hour at	U<IWXC<
hour before	@>LA]G[
hour of	MaSU?U4
hour ¤	oHJH.F:
hour ⏎	_UDKE;K
hous	XD<XOQF
hous association	G@R]CNT
hous benefit	g@GJ6G?
house	RLJO<^J
house .	WT;,;ZQ
house rule	bMQGBE=
household	R+3Z+Gh
householder	=6DEFbW
housekeep	B<iOMK<
how	>HJQY=]
how many	.;>CICq
how we	N7>DCBh
how you	7?I[^FX
how your	<@YY[GB
hoy	D?]LTMV
hp	Eo-IVIA
hp ⏎	Gp/KGLF
hr	/WHbEWI
hr .	Q3R:Xa4
hr ⏎	=JNV:ZR
hrs	EJN^E:V
hrs ¤	]LNNJK@
hrs ⏎	MABcDAJ
hs	?U[YIJ@
hst	f9_F<O8
hst ¤	eAXI@EE
ht	Z9RFANT
ht ⏎	f=IHM?<
hu	Sa==AGH
hub	WDX>Y@C
huber	^XUS:D1
huerta	?;[@C^<
huerto	>aS=?<@
hugh	7UXCCEZ
hugo	NJCR;A^
hui	P=E;U[O
hui min	M=E<V[P
huidige	MI]D>LQ
huis	VAWA2F]
hull	D_CFPR;
human	<^H><EY
human resourc	?^B@?IW
hun	WUPX?H:
hund	>AGAUKa
hundr	=4JGa;a
hurry	T3CL9g/
hut	MHGQW9P
huur	LWY2O@I
huurder	?aa@SD-
huurovereenkomst	1hU@HG;
huurprij	=PaEBLP
huurt	7^YH@JB
hw	WTJUCH@
hx	:ZUWBIX
hydro	_LH5QL=
hydro ⏎	NMO=aMG
hábil .	FQZKYM>
hängt	V?<HICa
höchsten	[WRERF9
höhe	L9Ma>Y:
höhe von	N=Aa?Z2
hören	:cY?;F/
hören wir	<bTFBJ3
i	SPJSVE=
i .	8ZPERPT
i am	5W<V7_V
i can	5hWD>[/
i can't	fITIDA5
i do	ePV<:Q/
i don't	dEWHAF;
i e	hON9DR5
i euro	a43]Z@3
i giorni	DVVETH>
i go	hIMCBEH
i have	OAL64][
i know	c;AE>GM
i lavori	;SQF;L_
i must	LbHW=H:
i need	_KGBa:.
i shall	TWC>DJR
i tuoi	6QMEcF>
i will	PIHX5EW
i ¤	@HK_THB
i'd	oLIG-1B
i'd be	gBK@EEF
i'll	M"MqMDB
i'm	a?T^O#:
i'm afraid	B]aV7H4
i've	aBVGR"K
i've been	DbVHKJ:
i've got	IV_FUE7
iban	Y3EVQ;L
ice	Y:BaH:L
ich	e9LKL4R
ich den	JiBA9K8
ich die	O5L?cDE
ich habe	YBDQ@GO
ici	M?7DPCc
id	&KLNL@n
id .	Z>KKN?V
id :	<0HN1Fs
id and	WIaXGJ=
id card	MPFF>EY
id ⏎	9cDO3BY
idea	5N^Y>FT
ideal	6DCMf>R
identification	8LNDBCd
identity	>UK>:B]
identity card	GPOF@FZ
idraulica	_@JFEGL
idrissi	F^DXRG8
idrissi ⏎	@aDYVH:
iedereen	Q<=HUB^
iemand	YTLX>A;
if	_YL:9WP
if a	=5cUXKS
if any	@L@Pa?Q
if i	QS9E?[O
if it	SLK]L1K
if it's	ZdPD9?8
if no	=A_WDLY
if not	Z5DE)g/
if noth	aOQY8?1
if paid	pBH?-U=
if payment	eDMNHOF
if that	ODWPM;T
if that's	X8OB@Ga
if the	XSY8V/D
if they	8R_@?GX
if this	w9<%*T6
if we	bNI>CNK
if you	G^[D#aM
if you'd	ISW@*>b
if you're	aMB6W(M
if you've	7KQ9cXF
if your	<6HGYTc
if ¤	aC@EWI:
ignatiu	J<Fa@?Z
ignore	=-9GwX(
ignore if	kFMG9MI
ignore the	(@I:xJ0
ignore this	cFGK?MT
igual	O"n@PBJ
ihn	[P>:L;a
ihn bis	oDAI8KE
ihnen	GGIiQIB
ihnen .	hMS889;
ihnen ab	DWO>:H[
ihnen bis	<:Fo:B:
ihnen das	O7UY;Y:
ihnen den	OYKZ;G:
ihnen ein	B>Z]OLB
ihnen eine	fP;JCID
ihnen hiermit	dHFKEOM
ihnen hören	<V[FDJE
ihnen wird	^MC@7IP
ihr	7_QT>QJ
ihr abo	UHgFCI,
ihr anteil	TFIHYK>
ihr arbeitsprei	R;ZFAKY
ihr beitrag	^<^><IC
ihr konto	L3=eKX.
ihr paket	B>QK;f9
ihr schutz	BbMAUB5
ihr tarif	C<AIIAf
ihr termin	13:=@Br
ihr vertrag	VC;BOFg
ihre	?LQXRAS
ihre bestellung	5>=Y]E^
ihre daten	JA9@a_?
ihre krankenkasse	QFKDZN>
ihre kündigung	=Ia9RAL
ihre letzte	UF[K>MV
ihre mitgliedschaft	K?lI@J1
ihre rente	6FKl<EA
ihre stadtwerke	T?SFBLY
ihre versicherung	i<ME;K:
ihre zahlung	]AA>YH:
ihrem	@NJXaS0
ihrem konto	DCONg;,
ihren vertrag	T[XD:H1
ihrer	"LV^]]A
ihrer kündigung	GS?A^L8
ii	SZ>LC@U
ii ⏎	Oa?R8CH
iii	aTC=UD:
ik	bDO?G2O
ik ben	S;PY9FW
ik niks	8]SHAJ?
iker	>_CA[GC
il	TQDRG9Y
il %	ZSKX>KB
il .	RGba?6:
il :	f@H<4EV
il a	;ZI]EB=
il aprile	5aQ=H@Z
il bollettino	q-SA6FM
il bollino	?<UJXLV
il bonifico	[HV<OH=
il canone	:XZD8JW
il certificato	cF<JULA
il cliente	GAeLFOI
il comune	WO>JWKD
il corso	49U[MDV
il credito	bGJLFMD
il dicembre	]D:=^JK
il doit	<SONFXY
il e	FPaGJK;
il est	=)Pa9Cc
il faut	8aX@EL:
il febbraio	KNN:UJT
il gennaio	^UIa"AL
il giorno	AENY8?[
il girasole	J?=Sa?H
il giugno	AK[WVI:
il luglio	J@VHFFZ
il maggio	XWPG?FA
il manque	l=8L9E2
il martedì	d>ALOMF
il marzo	(XMGR:^
il me	dCQL?LI
il modulo	D:ET<=b
il ne	FdA>2WO
il noleggio	HLZIXK=
il nous	Z<O<UGO
il novembre	<ML>aH[
il numero	Z_S@5G?
il nuovo	EG[F?LY
il pagamento	hCFMBI>
il piano	JTG@BI[
il posto	bLVC7G6
il premio	aPK93GU
il presente	J<]EZMF
il presidente	VVNAYJ8
il prezzo	@1QXP]G
il primo	=8E@?dX
il prossimo	ZT?JWMA
il repart	A:aaBE9
il reste	cRET1C3
il rinnovo	CF[=6RT
il saldo	kCGN3I:
il sera	6:VI9aY
il suffit	aSNICL@
il suo	NUM[MM+
il tecnico	>=HEFT^
il tuo	LVQ=U@3
il versamento	l@DA:LB
il ⏎	NT6=f)D
ilaria	ZMXG7SA
ils	T<QX9?V
ilse	RPQDVJ<
im auftrag	?VGGaM4
im büro	VWSF=FH
im dezember	ZWH8WD7
im hof	?GTFIa;
im jahr	PUEY=DK
im januar	7_?R=XG
im juni	J5ODVYP
im monat	4_NL00]
im neuen	BCa]DH<
im vereinsheim	U86^R?9
im vorau	aC_B@D>
immer	VBKUP7P
immer zum	fICD@JF
immigration	Q:E:+>n
immobiliare	SVME:MT
immobilière	aQQJ?LC
immunisation	D;KIGEd
imogen	>OEd@>R
impaga	W?F@;JY
impayé	oDM@*FO
impayée	W@AE5_>
impayée .	TB>E:_A
impfung	TFCA:A]
import	_ZL;<D>
important	_SE=6YI
important information	d=ROJPE
importe	]=1RY6<
importe :	aU>O@C1
importe ante	hKIE=MJ
importe ¤	K0A+l=*
importe ⏎	i9:8KC6
importo	XLMOQG5
importo :	K=XH[LF
importo ¤	JST.XQK
importo ⏎	^<BW8WB
impos	aMOI?LG
imposta	TBN>WIP
imposte	_B?RFDG
impuesto	Z;C:XEL
impôt	ZBGN/D]
imran	TCL?;Tb
in !	F8Ma[<=
in .	W8W2aOL
in :	hQC:M4C
in ?	S=ESAc5
in a	gE?;FaA
in advance	cYd7@@%
in agenzia	dN=H@IG
in all	dXH9==M
in an	dEZ7=]+
in and	aB[+a=E
in anno	a@ZMBNE
in any	L[S;Ha>
in april	?caHEJ9
in arrear	h4G5UF@
in at	ZNIL1EU
in automatico	??aH[JD
in banca	D>UK^KC
in before	[;JCXOO
in by	l5RBKP:
in casa	34:V^Ba
in cash	COERbT0
in caso	V^NECQ7
in contanti	F;QNaG>
in conto	ME^;^D5
in corso	?EdEHSR
in credit	R3DaUC;
in days	aKDIFW:
in de	7J^QOOL
in december	cR@>QH7
in den	a-_56@F
in der	JIaH97Z
in die	TcB7=FN
in dienst	<TLTNGT
in difetto	fCLH>JB
in drei	SI7a4AQ
in drie	]DKS<IH
in due	UAMW<HU
in een	4NZVQGO
in einer	cKELENK
in england	AFLKKNc
in february	6A]WVEN
in for	HUUE1LV
in force	GZR5O;O
in four	aBI?ZG7
in full	.J@SpCF
in giorni	J?VGHaE
in good	XUG;W;J
in het	3M]U,AY
in höhe	L=Aa@Z2
in it	[Z[=F>0
in january	dHS.2OP
in je	Y:UZ;KA
in june	D@D?MJd
in maart	H@fJHJC
in mancanza	OSYF7MS
in march	OKk=LC/
in may	TL<GGH^
in mei	<UGGCGa
in mora	hL?LBNK
in my	dFZ877L
in negozio	Ee:W@T>
in november	_QEJ@CO
in october	[L;KNGU
in oggetto	=IPV;M_
in on	9=AAkRR
in one	qH?;E:9
in ons	XFPV@OJ
in op	OM<LBLb
in open	?AL>_FS
in or	a6UFCUT
in our	LJIX7QU
in payment	lMN?;CB
in place	7aNC@XU
in raten	aAGEEVB
in re	OBK^9FD
in regola	@a@@WK=
in ritardo	WMG[<NH
in sala	><[E?a9
in scadenza	BXaHDGC
in segreteria	eWCJ6KE
in so	VKbF>I=
in solidarity	B5E4]@a
in store	76RUJ_M
in textform	ZBKMYN>
in that	L;PG<U^
in the	KO;IMGa
in this	ZaWK=?C
in three	h3?FQL=
in time	Q=<PY]K
in touch	><JeaH4
in tre	Q=J]KI:
in twee	b95aCB8
in two	YSFPLM5
in una	ICbMCNE
in uw	99MP0dX
in via	:JF]<GU
in vigore	;2Z@VC^
in which	TJaAKJB
in with	JX]VMT+
in writ	H5qBEDT
in your	"QH~"^H
in ¤	L3YH.V_
in één	YUCHSL?
in ⏎	XDRR99]
inbegrepen	:]IBCDV
inboedel	H^>B=KS
inc	H/]WKYK
inc .	O7]YE=Q
incassi	S==?^IA
incasso	M>T2a<W
incasso ⏎	B=]F_JB
incassobureau	aFDW6KE
incassokosten	SC@FbMB
inch	B:JHCaT
inchangé	5PRE=D^
inchangé .	<USLEKQ
incl	^0OEWJT
incl .	Q7QG[LV
includ	PV]THW)
includ .	SYMSNV1
includ february	AP_LDF>
includ january	P]A>==R
includ ⏎	>]LGF_8
incluida	@QbLFLK
incluido	D3]F6^O
incluido .	SAVM@NX
inclusief	RWXMFM<
inclusive	OVYFNF:
income	S-IILHc
income tax	C7IFWGc
income ⏎	AFL?GJe
increas	U7T>aGJ
increase	1NZaIAL
indemnité	^>IXIGF
independent	]_CIOE9
indeterminato	M?:DWIa
index	;MMSZHV
indicada	F>TYMNU
indicando	nCOA=N>
indicato	EGJc?LC
indien	aBUJ?NE
individual	;CV>>If
industrial	8@aXXGW
ine	G=WLDNa
ines	^=@:R8[
infant	:[Ba?EJ
infirmary	O:KKDIf
infirmary ⏎	P<MKDKc
info	MM=5WNZ
inform that	ZaOJJL7
inform you	=XGOCXT
información	Y?RHSNB
informamo	RO89TFY
informamo de	WY5@QHI
informarle	AQaNHOE
information	;BG+N>v
information .	D6E<=Al
information about	a<VNJOJ
information ⏎	EEF?LEg
informativa	8OBI_H[
informe	YVKA>IR
informiamo	:OZI=MZ
informiamo che	:OZI=MZ
informon	EW]MHN=
informon que	GYXMHN@
infortuni	<XTEUG:
infortuni n	=PaKELK
infracción	[BG@ZJ;
infraction	RFCHYH@
infringement	Q?K<fE7
infringement ⏎	N@M?dF>
ing	;aZFVI>
ing .	;aZFVI>
ingang	FeJE?F6
ingangsdatum	4gK;5>R
ingangsdatum ⏎	=eNE<E?
ingebrekestell	cFJMDOJ
ingebrekestell ⏎	dGDMDOJ
ingiuntivo	cKHLBMG
ingresar	uEG4?A?
ingresaremo	3HEn:IE
ingreso	]H5a/S<
ingreso en	WJJ[1I=
ingresso	;<F89Bj
ingrid	6PVS^SM
inh	SSWTMD8
inh .	SSWTMD8
inhaber	=fRFE?8
inicial	M?SWFGT
inicio	LbU?2?B
inicio :	>NKIGI_
inicio de	YaBJDL8
inicio ⏎	;aXICG:
initial	WXVI@CG
iniziale	=HKDOJa
ink	DgOHHT5
inkl	UDZ5P?P
inkl .	UDZ5P?P
inkomstenbelast	W>F_/E>
inleveren	8d71/2a
inner	SYC=YA9
inner harbour	dXJF:K?
innerhalb	Z8F?WET
innerhalb eine	_AM<SG<
innert	SJGXUF6
innert tagen	TMJXOF7
innsbruck	=VS?Sa7
innsbruck ⏎	=VS?Sa7
inps	KAGf@H8
ins	F2a[@]D
ins .	JCJZ?HW
inscripción	MaHIJGB
inscription	[WJ>SV5
inside	A[A7R[L
insieme	OL<YOEW
inspect	'_0OU9N
inspect and	8Y?EdA5
inspection	JZ?N58U
inspection ⏎	=DH]FB_
inspector	Ea<A=?W
instalación	EEICaNI
install	3l:>.aF
installation	50NSb^S
installer	Y_PM5F9
installment	o1A%ZA%
installment agreement	XEL;WL?
installment of	q=L:8J7
installment ¤	f@D4SC:
instalment	i0F6g?'
instalment :	VHK?4Fa
instalment are	iFN;LK8
instalment due	QFMJaK>
instalment is	c>UA@LC
instalment may	aMMK>MJ
instalment of	RE;D_LA
instalment ¤	MIR]?AH
instalment ⏎	o@I?ADD
instead	1DIOKJk
instead of	1IPRBPc
institute	a6Fa>HH
institution	;aDAZZL
instituto	GRB_PI;
instruct	l4>SR@0
instruction	"SYIb1L
instrument	JS_9AAT
insur	>iVN0T?
insur .	YGFJEa?
insur :	2aIU3FW
insurance	Gp@I3OP
insurance .	NRCF>SY
insurance broker	J[??QZ6
insurance company	@]IAFMU
insurance is	GP[KJW@
insurance paid	YHMXLN1
insurance payment	CKM?Xa<
insurance plc	Gq0KGLC
insurance policy	:jDEBM<
insurance ¤	NLHZ1HY
insurance ⏎	JhMU@3>
insure	6MJMG^Y
insurer	?UUAe:=
int	aVF<=HM
int .	bWF=?HF
intend	=SZa?GD
intend to	?V[bBI7
intende	ICaF?KV
intende tacitamente	H@bNINJ
interac	/]I=nFB
interes	_2T>;SQ
interes .	e?BFEV@
interessi	L7KSGD^
interest	^F?a"@U
interest %	UWESLK;
interest .	aWVANR.
interest at	[SR?W>0
interest free	dXDA@R5
interest from	P?H]=BH
interest is	V>XUHMH
interest of	U8S_NG2
interest on	PSFZC=O
interest paid	78U02Br
interest rate	aP[4JG?
interest runs	m?M>DE:
interest ¤	];FU8EW
interest ⏎	ARU;7Ja
interim	MGHa<D<
international	8Na7Y^M
internet	Ji@KGT5
internet ⏎	AARJaTE
interno	aEGS:GD
intero	a;YDNF>
interruption	HQBHJGc
intervention	cUCD7BS
intervento	XC_F?LC
interview	;SF=b=U
intestatario	OUKDWD>
into	4aZu-E5
into a	8[cD9Q6
into your	*7C~"=5
introductory	@^?GDY=
intérêt	NPE,77i
inutilmente	eMBNIOM
inutilmente tale	aMDOLON
inv	W;DBc70
inv ⏎	aEL5aC;
invece	NNYFNT:
inventario	R5OY<E[
invernale	D>N[MHT
investment	;PE:BUc
inviare	:RJB?YZ
inviata	JEbNBNK
inviato	KZXV;KB
invierno	;CGEBDg
invit	7<FV?Pf
invit to	C=JHJV^
invitation	L3*<WhO
invitiamo	kKAL<NJ
invitiamo a	dLIM?NL
invoic	Z:]CBMQ
invoice	g@C9XL<
invoice .	<QMRGWS
invoice :	Q:H@b?>
invoice date	lBH8+_I
invoice due	7BL<lG5
invoice for	{><5>+2
invoice has	?NOERN_
invoice number	>INE2Dk
invoice of	j2FaC<:
invoice ⏎	dQE4EAT
inès	FPP^H4H
inès ⏎	>MS^OFA
inés	9RRF]BC
io	V9.RZDY
ipc	K:aEWM?
ireland	KaNP5U7
ireland ⏎	Rf@P7@<
iris	0nD=F7C
irish	CQLX<J[
iron	YKJ=VAM
iron shed	JXHF[F:
ironbark	7PSMQ]A
irpef	2:Ae9DS
irpef ⏎	>?HVEHV
irpf	HAHV4=Z
irpf ⏎	THLW@IG
is	XRALM>a
is .	X#SU@7f
is a	VIaNWG@
is about	>hOZFB3
is added	eDLQID4
is all	[CP8[?;
is almost	Hg>?RE@
is an	@[NLIOT
is april	[?GJWU:
is at	dL=O8FE
is attach	?YGSaA3
is away	7HWAcGZ
is back	9R^B?XJ
is being	"S/^PUT
is betaald	a9X7MF=
is bezorgd	aMKMFOK
is bill	_LVL=L@
is book	QZJ315a
is by	aFGT<BL
is cancell	V(K3i9O
is chang	4O6@lE>
is charg	K2mKXJ7
is clear	gAJAKH>
is clos	/aOI_0K
is collect	aXKH@@:
is complete	0:>T^;_
is cover	T[R98GW
is dat	bCIV=I?
is dated	PZRY@AA
is de	?TPH[KO
is december	k9DB?>J
is due	QMKS8QT
is een	GMMF6Hc
is er	R;XU5FT
is extend	K3mNKL7
is february	_S:ES0@
is fine	h;RC;HM
is fixed	GKXV[H:
is for	,DRLfAa
is free	>9D=3_d
is geldig	<cOKFF?
is gesloten	a@OH;NR
is gett	GV@=>Qa
is going	OH<cU<1
is gone	<X?VWAR
is good	(tE:.WA
is grati	J?U[FKO
is guarante	P;I@e?<
is held	I9VCWZT
is hereby	<ZDEHMZ
is het	Za@;LDK
is includ	P7Z_]C4
is january	66EVPPa
is left	Aj?@WD6
is lost	PhL:897
is march	^9HCW<K
is more	@XTMKMW
is nearly	*oTM4F(
is need	2GKWa:U
is niet	TYK[7H:
is no	BU:[M8S
is nog	aVEJDMA
is not	:WQUSOQ
is noth	"0Q^VDe
is now	Q;?Ma7T
is off	Tg9T@>I
is on	7)GJZg_
is only	Np85-F*
is op	PU6@X@X
is open	U1SU=6^
is order	YEMR7FO
is over	JsO:BK"
is owed	3>HXMT_
is paid	ZRAPC:L
is payable	D7P[PA_
is r	b>L8aC8
is ready	E-O2L:q
is receiv	q0V<AK6
is register	QaDL>EK
is renew	>.~KFF"
is requir	PVP5T?M
is right	1P@a9Ba
is set	<U=9GCc
is spent	VfG;DE5
is still	WB3M0Ff
is switch	Hh@L;E?
is taken	D2[:-Tg
is that	LU[JIU@
is the	>^VCVQ@
is then	MObLZJ9
is to	dE@F;7[
is unpaid	l?GC9IR
is until	ZWUEIJ:
is up	Kb[/HH=
is valid	<XeCO9=
is van	]PLG@KL
is verlengd	VF8DXH]
is void	bIEFSI7
is voor	[[R><I8
is wait	8=KY@^T
is what	^KE;WH:
is withdrawn	KDJAaBL
is your	2RTiZK)
is ¤	~98O82%
is ⏎	d?S=7DM
iscritti	:SRGZY?
iscritto	YVQF1?R
iscrizione	Ca>E[F5
ish	WL>:;KW
isidro	@>Da?FY
isla	8CIYaFL
isle	;aC^PHK
isn't	bO@a"LJ
isn't paid	qADA:I@
issu .	C@U<bGU
issu :	KRQQ4F]
issu at	G9YLHMe
issu by	FQH^>GQ
issu for	6aAD?e:
issu january	cDYHIK=
issu on	U]KV9DB
issu ⏎	W]H>J@J
issue	NVT>LAR
issue :	@_TDJJR
issue a	]OF;CGZ
issue date	bKEV-CM
issue of	7JVDTVS
issue ⏎	@eOF>GG
ist .	i;OM/EL
ist ab	RW]@PA6
ist alle	>DHFSLa
ist am	Y@W:O:P
ist bei	L:EXdI9
ist bezahlt	RQ[@:IT
ist bis	XWOK+:Q
ist da	SM<>[DS
ist damit	/@@QeCU
ist dann	=aZLHM:
ist das	>4aDAIe
ist der	YC^D7?R
ist die	cMR8IE9
ist eingegangen	aHMIHOH
ist es	cXAB<X:
ist für	CL@D^JY
ist ihr	KOR>aI=
ist im	PZRO<@F
ist mit	BQaG>EN
ist nicht	MT/BV=R
ist noch	Ta?86GS
ist nur	>d<FVG<
ist ohne	S@TJPMV
ist vom	:?XYDI[
istituto	RN:H4@a
istituto comprensivo	]SA?;DU
it	bWGTD9I
it !	S<C:K:e
it .	MTCSH5Y
it :	aMVC5HF
it ?	OCeMCO7
it again	;aNJV?H
it all	W3PZ=@S
it and	aOaM.7J
it arriv	gHL>?LH
it as	?EOVaJ9
it at	aPVW7V,
it back	5Z4VP6]
it before	S[6CWR%
it but	YQCB>[;
it by	Z7FV%'j
it came	2QHhQ@=
it can	<^<Q3_:
it can't	<]@ZFGJ
it come	_L4P5:W
it does	9]8c@HK
it doesn't	OK1WZEP
it ends	@OeIAD/
it finish	?IFG0Eh
it from	QULKXY8
it goes	DQSaN*C
it has	MW?RP9S
it hasn't	OZ>R<EP
it if	WCBV;C[
it in	QFQXR*R
it into	CYIe=L9
it is	W^ZB@=F
it isn't	JXMm2<"
it last	XQ@FE[G
it look	a9B>]B<
it may	OW<ADKc
it must	_CIBVG?
it no	K9bPBIN
it now	=GBB5Dj
it off	UQV;Y?:
it on	HCLfS(E
it online	LYEFA=U
it or	PVD@AEV
it out	ZCIRT6I
it over	A^NYT>-
it reach	fGCJGFD
it renew	<">J3Fw
it right	NMOU[G6
it runs	Fa]K>H)
it should	GADk;@<
it so	lLE<9CD
it stay	CR>]aE2
it stop	IgBK7K>
it that	84aDJE^
it the	QKXA8=X
it then	T<cDIFN
it this	O<HGWIY
it through	fLHF?=C
it to	bVJ])*D
it two	C>bMaM6
it until	Hd1X1QA
it up	[F^V%6R
it was	MVANR2P
it will	EGG>aSU
it with	STMa9>K
it within	WHNYOE=
it without	N_M?ZD1
it won't	]N/HNBY
it x	cGMO@LC
it yourself	^MME;KW
it ⏎	CKK8gU2
it'll	5RFaUOF
it'll be	8J7kNO=
it's	PgOK6FA
it's been	9VHV9^K
it's due	TXSU>H8
it's gone	<NT?>Qa
it's the	G^aE==B
it's your	+S1^cQ:
it's ¤	YWJGRK#
italia	EYCF8WX
item	F@CZS)Z
item :	NFMXUJ;
its	<aP]=@K
its end	1qJD@C5
its mot	HaFJGHA
its way	=KRkU2&
itself	a?O)S.Y
itself .	V>Q>U9W
iv	O<DV>BY
iva	ZCS:FYH
iva %	_17HCMW
iva compresa	]@NDLKB
iva incluido	B?_MANY
iva ¤	U5B9Ha4
iva ⏎	9]RGZH@
iván	UZ=REY;
j .	SUNPSJ;
j'ai	]<LPRB?
ja	2X_MZ:>
jaar	;AuU8CN
jaar .	D#oQ]J4
jaar aan	V8cKGG9
jaar bij	NUOYDM@
jaar en	Te6YAN?
jaar lid	OA[LDZ?
jaar op	H=aJBJZ
jaar verlengd	M<gMNM9
jaar ⏎	0_Q9J;Q
jaarlijkse	XJKH@LY
jaarnota	dB?Q4KG
jab	<Q88P:^
jahr	OBjGT5<
jahr .	?EdBOFN
jahr weiter	A5lMBLC
jahr wenn	S?IMPN[
jahr ⏎	PABSV=O
jahre	;KXTTKQ
jahre .	@;V]@JW
jahre garantie	OY?WPR6
jahren	FJV=7YV
jahren .	O@HCBU^
jahresabo	6NhGSH<
jahresabrechnung	a<>].@S
jahresbeitrag	^1@4f;-
jahresbeitrag von	S@ED_A?
jahresbeitrag ¤	WGH?ZJA
jahresbetrag	WDFCYE=
jahresgebühr	DAa>bGE
jahreshauptversammlung	ZI@HWMD
jahreskarte	?kAEBD8
jahresrechnung	JE<HaJY
jammer	;25YlG6
jan	WB9G^;X
jan .	aAJRN?O
jan :	R/YEL5a
jan ?	p=DD:A9
jan am	NH=^;9a
jan at	]6QI5LZ
jan feb	[9C5C7a
jan is	SXE;XA@
jan jan	>88Z<@d
jan mar	a@GCMG8
jan or	XI_B@J?
jan so	R5C2g@I
jan to	DP=CGZT
jan ¤	L8>RbG"
jan ⏎	MZ<Ob<<
jannik	N_F?SF6
januar .	_GB>^N<
januar :	N<XL8YS
januar auf	J:7c@BU
januar bis	EYG;2^M
januar in	6LQYTHU
januar ist	8LABWGa
januar uhr	]?S=:;W
januar und	Zc6X;A6
januar ¤	_[MI8I8
januar ⏎	KU?S<MX
januari	LRCHBIa
januari .	LN^XX67
januari :	L7Q859g
januari aan	U@D^@IH
januari bij	[<PJ=NZ
januari de	d;?BAIP
januari en	T_3:JZI
januari februari	=;>CC;h
januari in	?XJ^;EA
januari niet	bBHQ>MC
januari om	G8OGAFc
januari op	N2Hb<BS
januari t	S:C;?aE
januari te	CZQA^C;
januari tot	P?=I+Wb
januari tussen	;:R8_CW
januari uur	;GZ7/]V
januari van	J:O9fG;
januari via	M<TLCL^
januari ¤	?7GaEM]
januari ⏎	HT;HJO]
january	N9GVPUZ
january !	C>OGFYU
january .	PFNRaGD
january :	@FP;gMG
january ;	IDXAM7_
january ?	zC;H238
january am	72BYA7g
january and	5U:MCeX
january at	FDQ6ISc
january between	;Q^S:BT
january but	GRG@[CU
january february	C=HE<Wc
january for	8EXY6^L
january has	9UKOfH4
january if	1NG7_2b
january in	];B91=k
january january	B@J@>Ai
january no	>:QFLaU
january on	9TQ?]XJ
january or	^'^BIOA
january otherwise	XRJG>Z?
january please	hFIB=DJ
january pm	BNR6[LU
january r	]FHCVE9
january so	M*B/ZiE
january thank	LaPDLD8
january that	KXWFTC?
january the	U"FBXMe
january then	V<JL8YP
january to	2IWK2_e
january until	6CGJDCi
january we	iDCOAF@
january whether	F>YSCD^
january will	_<V=Y>6
january you	96b6W:_
january your	j:RL2AK
january ¤	d-ACVI8
january ⏎	WI@DBJa
january's	PPI^<W:
janv	UUBBR?S
janv .	UUBBR?S
janvier .	MISL];K
janvier :	N7QECPa
janvier au	K1K;7d[
janvier entre	H@dNKOE
janvier est	;CPGYLY
janvier et	<N[3aMN
janvier h	@[?B<;Z
janvier nous	O<X<VFV
janvier par	MJI?S^E
janvier pour	E<PWEXR
janvier sur	A=WXYG>
janvier votre	[AUD<BB
janvier à	W+a<MQO
janvier ⏎	SM;'PLe
japan	]VMMGH?
jardin	^PM>>Y5
je contract	U3>YbLE
je dat	TRaC<E6
je gewoon	HSDD_L=
je hebt	CVUVPJ?
je het	^SFG@BU
je hoeft	9HHPhK4
je in	Q>MWAYF
je krijgt	XJ:WaH=
je kunt	WYL>SH<
je ne	i-R?Q9K
je niet	RRNC@DW
je nieuwe	A7NXaKB
je niks	ADZJ[F@
je reken	19Mb_D:
je vous	j-FQI@I
je zit	X?AHFYY
je ¤	ZMV8MCE
jean	[NCTO;G
jede	N@LI[W@
jeden	^^@A6SI
jeden dienstag	O_9HNKM
jeder	dD2<6[F
jederzeit	K9JFRY[
jederzeit mit	E=NGVJ_
jeevan	V:KTWNF
jens	Z?7HaJ@
jess	^<RAHEU
jetzt	aGN+GNN
jeudi	:SaK:aM
jeudi janvier	7MXH<Ec
jeweil	L1kYMB*
jeweil ein	M?gNHOC
jeweil um	X9aIJK7
jij	Q:]F9HV
jim	^IPB;BU
jn	@AIZ@J^
jo	6OSCF9i
jo ⏎	SRVB=ET
joan	J5BKc7X
joanne	GLV[TI<
job	XG0a?KO
job :	PUCR58W
joe	W1Y=Y5V
johan	RXIUZN9
join	,:IOEnU
join fee	H:<G@k9
joinery	<aGGM@Z
joinery ltd	JUN[UG;
joint	fV7<4CP
joint .	ia767A:
joke	QMN<<@]
jona	CWQ2a3B
jona ⏎	N8V>_AD
jonna	PVYY6@2
jonte	I7?:d@U
joost	KGF=[AX
jori	LVH9OBT
josef	7AR>]Da
joseph	:3JZTGa
josiane	aBN[BL>
josée	IWYG:K;
jour	V2SCVaE
jour .	aMT=FOJ
jour aprè	[@NFVLD
jour avant	@6iHVT6
jour de	W7ISNQF
jour là	^>ME9B]
jour ouvrabl	P;ZJVLF
jour pour	b2VB4=T
jour ⏎	aFUC:Z7
journal	eW::8DH
journey	I@C[O8a
journée	K>CCANa
jouw	<GiJ@H:
joven	=r5@>B7
judge	]@KFDKW
judgment	IQJDa?M
judith	Y??T9GT
judo	Z]@B?G<
judo club	Xa@DCH=
juev	VHTPB8S
juev de	PLY<J8V
juillet	[LYL1=P
juillet .	YSV9@AN
juillet ⏎	OHYL>GW
juin	:Un3?4X
juin .	;BmDUE?
juin et	QRhMBL.
juin ⏎	QaMI<B>
jul	aJDDH=U
jul ¤	vFHD/D9
jule	P8Z:RCX
juli .	;OTZKHP
julie	fCGB@LS
julio	NHM;OC]
julio de	SOLG<IZ
julián	QGPF:N^
july	VMEO12g
july .	^.VWC6V
july to	Z5FZ??M
july ¤	dAL=RG?
july ⏎	NV=??:f
jun	QcBA13X
jun rs	]>J[<E7
jun ⏎	KSM@RKT
june	=J_?BFg
june .	OHT5QPR
june ;	Q=CLODb
june and	A6wN1JG
june to	>WGE[HS
june ¤	O8CUQV@
june ⏎	8dD7=?j
juni	TLX5>SO
juni .	74tQ8Y2
juni und	FYWGNJ>
juni ⏎	KWL6FNP
junio	HR^LH@I
junio de	=Za=FCF
junior	iSJ@AD?
junior ⏎	^X@B=DH
juniper	RCG=GBc
juniper court	T?JC>N_
junta	k9>:VAE
junta del	P=DC^FQ
juridique	P=SI]LB
juror	3@K^?Bd
jury	/HB_38j
jury service	98FV8Aj
jury summon	@AJJLFe
jusqu'au	=?a/;]g
jusqu'au .	NBYV9OJ
jusqu'au :	F^IJXD@
jusqu'au avril	L_P?9PH
jusqu'au décembre	JHT:5c4
jusqu'au er	Q>JK^J8
jusqu'au février	/HcPKNU
jusqu'au janvier	NOL/CYU
jusqu'au juin	<Kp989Z
jusqu'au mai	DSKJ?I]
jusqu'au mars	?Fb568X
jusqu'au pour	aGG6@CY
jusqu'au ⏎	[2F3ITb
jusqu'à	HJa<5d<
just	:[V>aT>
just a	JfRK>D9
just after	@<S@hH>
just to	O_QA@=H
just ¤	<>EAFh>
justice	WKD=aGH
justice ⏎	SNG@XKM
juzgado	a6:4VCM
jährlich	:7eB9BR
jährlich .	CGfLHN6
jänner	aLLG@2U
jänner .	f@M78HW
jänner bis	J@D;AFd
jänner uhr	:PZC=FX
jänner ⏎	Ta6DI;R
k	W_0LF;P
k .	Na<X55T
k ⏎	WYC]7R=
k:after	[fR;FG<
k:after already	=cGJHGE
k:after amount	S]FU;H<
k:after bill	o?CR5L?
k:after by	OR<6I8^
k:after can	UOWKOH>
k:after cancel	[JGB:YR
k:after closed	?88BO]a
k:after contract	T9cNIOE
k:after cut	Fh>HDC8
k:after dated	W[U:(PG
k:after day	K^H?WAH
k:after debit	F@[BaHD
k:after ends	_ZAECT>
k:after from	>KVG<_J
k:after goeson	YX[B?B0
k:after if	WPO:3VP
k:after itself	6BpFWH;
k:after lateby	Y8Y4;[V
k:after leave	=l5IXK>
k:after money	q8]J>B)
k:after month	NTN_(:L
k:after must	?J[ISDX
k:after new	BY_[1Q8
k:after not	Ny;3F;7
k:after owed	b5Z=RF/
k:after pay	W@LbD:2
k:after please	8U[ECHY
k:after price	B<K>PGd
k:after received	h@MD;MR
k:after refund	MVUE@CW
k:after renew	A<TH9E]
k:after rent	7KQJHMa
k:after send	AMZ>_HB
k:after starts	aTKH@U:
k:after tell	ZXD@3DV
k:after visit	=aS>U?:
k:after we	UYT%OS@
k:after year	DJmA>V<
k:after you	:g[UF?8
k:already	DOGHIOb
k:already after	U5lE=H>
k:already amount	LOKJa8E
k:already bill	[=AEPFa
k:already by	GBXQ'RY
k:already cancel	d=PD?M:
k:already closed	96I>9_a
k:already dated	O;LH;Ka
k:already day	LUN6F;a
k:already debit	CNW>QIW
k:already dunning	T=O=XFP
k:already ends	HRWK=KV
k:already from	^3MM:TT
k:already goeson	EAbLHJJ
k:already lateby	U:^DAGO
k:already money	[N2G<>b
k:already month	8SeS.T/
k:already must	K@ILFKc
k:already new	FSBE=Rb
k:already not	YI:K[DR
k:already owed	NAFF_Z;
k:already paid	gF4WE:>
k:already pay	I3HMNRa
k:already period	OI>MWOZ
k:already permit	GO?MKJ_
k:already premium	?aSFBDH
k:already price	QN@FRDX
k:already rent	@bVH@OB
k:already send	^QNL-?S
k:already subscri	2WQEJXT
k:already we	B6OW]:[
k:already year	7=qJ"XI
k:already you	=RNHMH]
k:amount	h:=JlCD
k:amount after	k;GB?FF
k:amount already	<=G<6Ai
k:amount before	^2TV*SI
k:amount bill	H9OXJE^
k:amount by	~1=D855
k:amount closed	?CXE_LF
k:amount dated	J3KNZIZ
k:amount day	M;?ZYBH
k:amount debit	K/MD]@U
k:amount deliver	GCA9f?<
k:amount dunning	LGV^<KA
k:amount ends	W_4CF3K
k:amount from	QJ7Ff66
k:amount if	dZO1F?0
k:amount instalment	_[@VFB6
k:amount insurance	4]TQH?Y
k:amount lateby	f08a:DF
k:amount money	Y??1kIS
k:amount month	FYVB7EW
k:amount must	aKJ;UF;
k:amount new	;EV<fHL
k:amount not	^*/YVY1
k:amount notice	DXJ<XYC
k:amount owed	b;BZR?7
k:amount paid	6LPBn<A
k:amount pay	l<<HCBS
k:amount period	?[YG^N8
k:amount permit	7[GCaHI
k:amount please	xFGH/F1
k:amount premium	>SB=UI]
k:amount price	XCFD@TV
k:amount received	?2C+x:,
k:amount refund	/CKmMH5
k:amount rent	'9K6hFb
k:amount send	]5KGUEP
k:amount starts	9DEQ<Df
k:amount subscri	VSOB<JT
k:amount tell	L5HXYBK
k:amount valid	W8QD?dC
k:amount we	h7F8TW2
k:amount within	X@D[?IT
k:amount year	Y[@PHFB
k:amount you	>O'sXP)
k:apply	=WILKN[
k:apply after	PjFP;F0
k:apply amount	SIL<bI@
k:apply before	@QA?9]a
k:apply by	_SB;.WH
k:apply cancel	63dCYWC
k:apply dated	DLI=aJU
k:apply day	@QNZ>UQ
k:apply from	N>HCWZT
k:apply guarantee	XPJI9EV
k:apply money	Y5GYBWL
k:apply new	9gYHDB=
k:apply not	GPG54Xa
k:apply notice	_AK@;LT
k:apply owed	NOKI=WX
k:apply pay	M:DKECb
k:apply premium	O2EdB9U
k:apply refund	@@GYVLR
k:apply renew	F[UFDB>
k:apply rent	ZPaG8LE
k:apply send	;8X=[^O
k:apply subscri	L_@@:BT
k:apply tell	CaHY8;N
k:apply we	R5DJRNa
k:apply week	CTT[;CM
k:apply year	iZD;9A=
k:apply you	FGSIbHK
k:before	XLV:<YM
k:before after	U:7KASi
k:before already	X9X[<F8
k:before amount	VMTJWA3
k:before by	HP?.<e[
k:before can	M:H:5^a
k:before cancel	9%U>b<a
k:before closed	EBE<;W_
k:before cut	fEKK;SH
k:before dated	CoNB6S0
k:before day	MmOL;I;
k:before debit	VYaE2F8
k:before deliver	OHU?D]E
k:before discount	cNJDAPF
k:before dunning	T=SJWKK
k:before ends	?FoFU:H
k:before form	dAOLDGE
k:before free	V6QB=XS
k:before goeson	BChXN@1
k:before guarantee	MQ[CXB?
k:before if	NV_RME+
k:before instalment	TP>PYD:
k:before insurance	S2bW;ZT
k:before itself	LYI>?KY
k:before lateby	>fZ@L<*
k:before money	L?WD)kK
k:before month	XbB7CY8
k:before must	U]MGND?
k:before new	PCSHaDM
k:before not	<SMFa_2
k:before owed	/ESMjEV
k:before paid	OT7^CAB
k:before pay	DBHIEeW
k:before period	a@aI?L<
k:before please	VFHM?KZ
k:before price	C>fG9QR
k:before received	a8^CFKB
k:before renew	4CsEMB)
k:before rent	TJV@GKS
k:before send	NOM9:YQ
k:before starts	_;KCVQ4
k:before subscri	L.[A?YU
k:before tell	FM[HAa>
k:before thanks	J[DEH<Y
k:before unless	KY^?>??
k:before visit	]2LCVVB
k:before want	jJK@9F5
k:before we	e>NDAQK
k:before year	RLl=(K<
k:before you	N@c>]ID
k:bill	f6E@s<<
k:bill after	JCNCaMG
k:bill amount	PM?dL7?
k:bill before	L;??iA5
k:bill born	[FMCUJ:
k:bill by	Z&YPX:A
k:bill can	HCRABIe
k:bill cancel	"<BN|C6
k:bill closed	YU<RHG<
k:bill cut	_HEF;HV
k:bill dated	aD?:CQa
k:bill day	g2aHFC.
k:bill debit	nDUA:LL
k:bill deliver	]:L^F;9
k:bill ends	J3C-jJP
k:bill form	[?PKQKF
k:bill from	^PS+Z52
k:bill goeson	EFGFhF2
k:bill if	aFOPUB.
k:bill instalment	Y=MS;SV
k:bill insurance	NLKUTC6
k:bill lateby	_:J<AAV
k:bill money	iB=&b3?
k:bill month	LNU=[K=
k:bill new	mDGFAKH
k:bill owed	II8"s;(
k:bill paid	=4TKlD4
k:bill pay	K;H@m77
k:bill period	^C9MQ@O
k:bill permit	@aUHNA9
k:bill please	bEF?AHW
k:bill premium	I9JT[E?
k:bill price	C;OA]GZ
k:bill received	E:N>eK;
k:bill refund	9BJeMHB
k:bill renew	JUd@8G9
k:bill rent	XOJ;AG^
k:bill send	Q=RX=F[
k:bill subscri	e3IK>FT
k:bill want	WaH>L>E
k:bill we	IHCM[=W
k:bill year	[6W;ELT
k:bill you	^:KIXDE
k:born	L^<E%Ai
k:born amount	F?KLaH=
k:born by	;dJ?@AQ
k:born can	79GDQ[d
k:born dated	BTCS<DZ
k:born ends	8nMB=F1
k:born money	hDK1D;R
k:born month	?;JaFa>
k:born permit	THIB<F^
k:born valid	FgUFE;2
k:born visit	YaET5@F
k:born we	<NJ;?@g
k:born you	I9EU8Ok
k:by	QPTH8YV
k:by after	TWo>:66
k:by amount	VWE%WFJ
k:by apply	BKW6.P_
k:by before	IEYU'UT
k:by bill	a>P:XH9
k:by can	VXGM9<S
k:by cancel	43j?iH(
k:by closed	?PH4CSa
k:by contract	a<p>WB,
k:by cut	W:C=/Og
k:by debit	C0T>e<^
k:by deliver	89>@XmG
k:by discount	d1I;:]I
k:by ends	bFV2HLG
k:by form	^N;P%GU
k:by free	MS>/2dQ
k:by from	MKBU"[a
k:by goeson	J:gZ.]3
k:by guarantee	;aC;]9K
k:by if	[FYD8AV
k:by instalment	sEJ73X.
k:by insurance	cTS7Q17
k:by itself	NJP6[BS
k:by lateby	UHB[:ZJ
k:by leave	UBWC8RR
k:by money	kC28KKO
k:by month	e'_LI^1
k:by must	bPJL3;I
k:by new	RHUI+Jd
k:by not	^QTIIK?
k:by notice	CDaFO;O
k:by offer	DQG>@Wa
k:by owed	:RJ.tN;
k:by paid	eL;UL+<
k:by pay	f4@[)WG
k:by period	VKaCJE5
k:by permit	:;aOf@@
k:by please	P3:EQOc
k:by premium	KaXDAO;
k:by price	5EBHJTp
k:by received	3<ZZYXJ
k:by refund	gZE9.RJ
k:by renew	O]]:P1"
k:by rent	_I^>FCE
k:by send	c.GEX3V
k:by starts	^@_L,GO
k:by subscri	TI_S<8N
k:by tell	LGWO=Ca
k:by thanks	e+@%WP;
k:by unless	l<W)4W:
k:by valid	NElKAEN
k:by visit	bHRB3RJ
k:by want	XX^98;3
k:by we	Q;FLE[a
k:by week	DQaBQGL
k:by within	LQO]@E>
k:by year	MBh3SGK
k:by you	@Q[QMFQ
k:can	VYJ>?M]
k:can after	<UL5LOZ
k:can already	a9UW8XA
k:can amount	NONL4E^
k:can apply	MU9X9XI
k:can before	ZHK=Z7Q
k:can bill	ADPDLLa
k:can cancel	>3a>J?b
k:can closed	2LgCW[7
k:can contract	PMXJ;KR
k:can cut	bPEKLL@
k:can day	9*Ta=<c
k:can debit	fgI@2C4
k:can dunning	PBOF=Hc
k:can ends	JUTF0EY
k:can form	YKF=XVA
k:can from	2MiZ2LO
k:can goeson	U[A;R;N
k:can guarantee	aFBF>Ba
k:can if	aRV5/:P
k:can itself	JBaL5@V
k:can lateby	H<W>REY
k:can leave	@<j8QNM
k:can money	Q:LaPPC
k:can must	CGK<;^V
k:can new	NcHDOQ:
k:can not	abAA">U
k:can owed	AjK=XH+
k:can paid	a9^X<IA
k:can pay	y<6<DEE
k:can permit	]aAL?L?
k:can please	[XMOK;B
k:can premium	_FI77Ba
k:can price	gCK?3[D
k:can received	9OK[E]G
k:can refund	>EZZBNT
k:can renew	(x+6DAZ
k:can rent	9TgFDLC
k:can send	GUM-Y3X
k:can starts	HCK>?dK
k:can subscri	=OXI[HL
k:can tell	@8SYI<e
k:can trial	CjEBFB@
k:can visit	-aaAPAF
k:can want	JZ>IXKS
k:can we	a^4CB7X
k:can week	7gJD>:G
k:can within	W8SOTFR
k:can year	DD[UP<T
k:can you	ZR<1LQ[
k:cancel	;,y@q5H
k:cancel after	:5JJVGd
k:cancel already	FS<DFGb
k:cancel amount	9FC@mH<
k:cancel apply	?9gH[F7
k:cancel before	7Mr99,O
k:cancel bill	"@QZvC2
k:cancel by	""~DF"P
k:cancel can	SEe3.7N
k:cancel confirm	=56@cEU
k:cancel contract	XBX>TEF
k:cancel dated	@=TCcLP
k:cancel day	W(i=UX.
k:cancel debit	KO@IaGM
k:cancel ends	D,M6a^P
k:cancel free	[89>65h
k:cancel from	ZS@Qa;(
k:cancel goeson	E*hD[D1
k:cancel if	[^EEJJ7
k:cancel insurance	e=HY9I@
k:cancel lateby	L)w>>BA
k:cancel money	=ON,jT.
k:cancel month	C89CbMh
k:cancel must	?BoCPD*
k:cancel new	O[SBOI1
k:cancel not	0a=K_?d
k:cancel notice	VLN>>CT
k:cancel owed	QEQ@aI.
k:cancel pay	:TKEhL=
k:cancel please	JS4WXHM
k:cancel premium	I>bQWA3
k:cancel received	VP=@]E5
k:cancel renew	1H}D4H%
k:cancel rent	VSV9LI4
k:cancel send	ERN[VI2
k:cancel subscri	6FPEWHV
k:cancel tell	6GuDaD2
k:cancel we	]j86R74
k:cancel week	L6MLHK[
k:cancel year	Q=^a6F=
k:cancel you	_<LJh:8
k:closed	E=I2;am
k:closed already	E7?C^Cc
k:closed amount	KR@6J:a
k:closed before	=HHA_?Y
k:closed by	D%[0E=n
k:closed can	Y;FD?Db
k:closed day	S@_4NER
k:closed form	M?MKFGc
k:closed free	F>JJJEa
k:closed from	JDR90U]
k:closed instalment	=_OGKX:
k:closed insurance	@C_NEMZ
k:closed lateby	a4YH>IM
k:closed money	n-=N@8M
k:closed new	GXZYN=>
k:closed not	Y8M@WDL
k:closed pay	ASIGCe?
k:closed please	Q<_LGXC
k:closed renew	IZKG>VJ
k:closed we	KQUE0VS
k:closed year	=T;<QUZ
k:closed you	?]LIYDK
k:confirm	"B9OpBe
k:confirm by	1TH;3Wg
k:confirm dated	9JFT/Df
k:confirm money	6PG*mRE
k:confirm received	5R<@aKR
k:confirm tell	F?VLIMa
k:confirm you	"HJHoTC
k:contract	@jb:F:P
k:contract after	=aMJTI=
k:contract already	a@FETMC
k:contract amount	L:BJVEZ
k:contract bill	Q=R@JMa
k:contract by	1VU<V9N
k:contract can	N-PH@G^
k:contract cancel	rC9QQB2
k:contract closed	GScLDJF
k:contract dated	4Tk::FF
k:contract day	XVRG=JH
k:contract debit	e?MECLC
k:contract dunning	DImMKN3
k:contract ends	@]h9LA;
k:contract form	UIJ@J>V
k:contract from	E_P>@DP
k:contract goeson	?Pf>ADH
k:contract if	[:^A2ER
k:contract insurance	>[^J=L>
k:contract lateby	6VZDRFN
k:contract leave	N]?LRB4
k:contract money	GhWG:57
k:contract month	HJjIPK7
k:contract new	0agE8I.
k:contract not	+e.?aBd
k:contract pay	YG1aR5*
k:contract period	RaZL:J5
k:contract please	Fa6E[F2
k:contract premium	@UF^AJA
k:contract price	eSYD<90
k:contract renew	G:mI)?T
k:contract rent	6qG;3EB
k:contract send	Z7BXMC:
k:contract starts	.j%B5Cv
k:contract subscri	>TNMGKX
k:contract tell	1MbGMGQ
k:contract valid	@BcHCJX
k:contract we	NVWIZD)
k:contract within	^R=KULF
k:contract year	NYWI;KK
k:contract you	K]H;aA9
k:cut	k299LQa
k:cut after	:DTHTH_
k:cut already	;<IT=Jg
k:cut by	A/V8a;Z
k:cut can	aQPKAJ@
k:cut day	d=O;RAF
k:cut debit	WCGA_H=
k:cut ends	QACEDaE
k:cut from	hKQA,AS
k:cut if	_M?EUIL
k:cut money	a@IAYL/
k:cut month	9Gc^BMB
k:cut not	k>7BMFH
k:cut notice	hJMF:H?
k:cut owed	gEBZ7K=
k:cut pay	^?GE=YN
k:cut we	d4AICPT
k:cut year	G<XZZB;
k:cut you	fE/=?U^
k:dated after	UfJC7E?
k:dated already	LSSJ?LU
k:dated amount	OMAJ[=N
k:dated apply	>TDA:[Z
k:dated before	<JF@A>h
k:dated bill	NSIRH@T
k:dated born	;XFD:Ib
k:dated by	YK9-R4T
k:dated can	<IL1PPc
k:dated cancel	K;TCWVS
k:dated closed	aCLH@IR
k:dated day	KTPH;Ka
k:dated deliver	XLGB9Fa
k:dated dunning	XZJT@N<
k:dated ends	Qz@:*U5
k:dated form	PIYCQY>
k:dated from	?NQZ@WM
k:dated goeson	cTTC=L8
k:dated if	TZC^+GG
k:dated instalment	NJ@KKWU
k:dated lateby	kPY:/AG
k:dated leave	J>]G?K^
k:dated money	BBG,iPP
k:dated month	S5fTPE5
k:dated new	Gc.aM62
k:dated not	RM=>cAH
k:dated notice	D0D6KFo
k:dated owed	~5@O@@-
k:dated paid	C@J[VJ6
k:dated pay	_6DZKAB
k:dated permit	G;[GIIi
k:dated please	QVH?=@X
k:dated premium	N]ALG=K
k:dated received	]5G9XHM
k:dated refund	68FEV@f
k:dated renew	3haN>K'
k:dated rent	BL9?XH_
k:dated send	^:ELDAW
k:dated subscri	TJMR?EY
k:dated thanks	P;RB[LG
k:dated valid	>pED;W4
k:dated visit	[RUNE=E
k:dated want	Y]M@AE@
k:dated we	';OaQBm
k:dated week	9CKZV@X
k:dated year	UNQ9IEY
k:dated you	BGHYiJ@
k:day	PSPH@TS
k:day after	_PA>L:U
k:day already	j(W>9FP
k:day amount	e?AI>V:
k:day apply	Q8VCXDJ
k:day before	D@rJKE=
k:day bill	WUH@LHN
k:day by	FHZaBDH
k:day can	9GMOW@a
k:day cancel	I?aCQ:K
k:day closed	NV9OHUS
k:day contract	UIaLDLD
k:day cut	^BSJND?
k:day debit	PIS=,2e
k:day deliver	UQF@CHa
k:day dunning	]@FC>Ia
k:day ends	KG@PL^@
k:day free	=:JFaNX
k:day goeson	9HPECS]
k:day guarantee	_SA>8]B
k:day if	MSY<0HZ
k:day insurance	TY4>QCM
k:day lateby	@g'4L.a
k:day leave	]X;@=DW
k:day money	XM<Z5[7
k:day month	TQ:ZW<E
k:day must	7aSFPDS
k:day not	DVbG/_C
k:day notice	Q;IUGId
k:day owed	]IL<6AR
k:day pay	~:O<3=7
k:day period	FDZ]FO?
k:day permit	?SKIGFZ
k:day please	WOPU5>O
k:day premium	g<]F<>8
k:day price	[EN?RS4
k:day received	OQ3=^HM
k:day renew	LIeH>B8
k:day rent	MYNIUL>
k:day send	O>RYGRQ
k:day starts	N<YLETW
k:day subscri	OWJE<HY
k:day thanks	XQSH?MK
k:day unless	M9aKWY=
k:day visit	=aKCVVE
k:day want	;aDHFJW
k:day we	?GTDWJY
k:day week	PbE?SBC
k:day within	FGbJCMN
k:day year	QQbN?I9
k:day you	B]URN<J
k:debit	GaQ9iCD
k:debit after	[UR>PF5
k:debit already	QQ]S=AM
k:debit amount	N>=-POe
k:debit apply	AU?@>ZX
k:debit before	CPJOIe8
k:debit bill	SJ<CPFZ
k:debit by	EN7[<]N
k:debit can	<RJHf9L
k:debit cancel	e@[2<6G
k:debit closed	I>CGcFD
k:debit cut	E[NEJ]3
k:debit dated	c-H3P?c
k:debit day	2^]>MUJ
k:debit deliver	QHHa0@X
k:debit ends	3fV1VJB
k:debit free	aa;E<7H
k:debit from	LdI,e=<
k:debit goeson	DSCI:Kb
k:debit if	6DoLN5W
k:debit insurance	=RZRaB5
k:debit itself	S4R<_GB
k:debit lateby	N_LLQ@(
k:debit leave	O_ESR7+
k:debit money	XNf0V8;
k:debit month	SCb@J@;
k:debit must	>YP:9_8
k:debit new	NFd7R?M
k:debit not	caG6KH>
k:debit notice	[:EEYCF
k:debit owed	=8BSc:V
k:debit paid	QQ=PaF4
k:debit pay	S?B?XQP
k:debit period	S@DWFGU
k:debit permit	Z:NGQGO
k:debit please	z:C0-=H
k:debit refund	[?P<6J^
k:debit renew	4ISG8Fb
k:debit send	Y%JISDZ
k:debit subscri	7aZEI=J
k:debit tell	a5eLAIO
k:debit thanks	<5=XPGd
k:debit valid	>~5A:#;
k:debit we	a=XKMK8
k:debit week	[cA<7E<
k:debit year	[R[8M;B
k:debit you	FFV;p:C
k:deliver	G76s:]F
k:deliver already	DGIb>@D
k:deliver amount	dIJ;B9V
k:deliver before	KCA_DR:
k:deliver bill	>[KaZ7=
k:deliver by	9PA[X]:
k:deliver can	HN@/eAK
k:deliver day	jY=H7KD
k:deliver ends	IOI>Da@
k:deliver from	ALPQFa=
k:deliver money	n:H%CW,
k:deliver month	8V[>9@U
k:deliver new	aaI;>D<
k:deliver not	PPIW>X@
k:deliver owed	Y9VM3XL
k:deliver paid	:KH_X:1
k:deliver pay	g7AAPN0
k:deliver please	7>EY5Ba
k:deliver received	9;FZK?T
k:deliver we	U8VaCW,
k:deliver year	8?Zb:=K
k:deliver you	?;8n=LV
k:discount	9@<GWpQ
k:discount bill	G=PWTKW
k:discount by	TMMMUS4
k:discount day	KGUa;QS
k:discount debit	;PA@cW;
k:discount from	@a@?Y=Z
k:discount money	?5>JVj=
k:discount not	[N;D;XV
k:discount pay	fFJ@8A@
k:discount we	ABSAfN>
k:discount week	8@XKU[=
k:discount you	(THRPTa
k:dunning	i6DD_;B
k:dunning by	OMeSN?0
k:dunning can	gKN@8@J
k:dunning contract	C>GEWNb
k:dunning debit	]FD@WHD
k:dunning if	^A<FGLZ
k:dunning insurance	gH?INI=
k:dunning money	a0SDZ48
k:dunning new	9YDFRFR
k:dunning not	ZRLCN:L
k:dunning notice	H7B</ab
k:dunning owed	jGEV7M?
k:dunning pay	LIHSZE2
k:dunning price	Q@EAcI5
k:dunning tell	I<@JaBX
k:dunning we	TB1Kd=9
k:ends	L~O7CN6
k:ends after	Fan@-9"
k:ends already	CCRBLAc
k:ends amount	J26VgDJ
k:ends apply	CaGVJI>
k:ends before	GRMOM7P
k:ends bill	E:WDeEB
k:ends by	4]UHM+V
k:ends can	PbI@<LE
k:ends cancel	KBLEcO>
k:ends contract	5Nk?=A8
k:ends cut	Z;XMHNW
k:ends dated	AfD8XW9
k:ends day	GqMS<@%
k:ends debit	FMa2f78
k:ends deliver	NQHCWV?
k:ends form	BnDJFG5
k:ends free	=aRIC@U
k:ends from	[OL-PLM
k:ends goeson	RNa:J8D
k:ends guarantee	?[?ZAFC
k:ends if	e5jEKQ%
k:ends instalment	UEH1RC[
k:ends insurance	PYLESR/
k:ends itself	2Y[9EaB
k:ends lateby	LN^KK@H
k:ends leave	gO<=;K;
k:ends money	aZ>R3C?
k:ends month	hUAJDB4
k:ends must	=RR?B?a
k:ends new	_"jEI;W
k:ends not	@iDFRGB
k:ends notice	J2iMCMN
k:ends owed	TJ:XG>W
k:ends paid	@=>Oi=;
k:ends pay	30<K~?7
k:ends permit	L[SG9FN
k:ends please	fc.43:G
k:ends premium	=aY;F=I
k:ends price	.dSIVE>
k:ends received	.;J]aDC
k:ends renew	I[V=*;N
k:ends rent	O_C>2C]
k:ends send	N6aABI]
k:ends starts	A1^ZB[O
k:ends subscri	<UcLFM9
k:ends tell	HLi:RT"
k:ends thanks	tH@;1<7
k:ends valid	?[IF@MP
k:ends visit	WZYCDM6
k:ends want	^Y5JGFR
k:ends week	LEN:_UM
k:ends within	JWKaBJ@
k:ends year	4SjODQD
k:ends you	LUP(c9P
k:form	=GEKBYi
k:form already	H[Ba8L<
k:form before	2G<MM_W
k:form by	"/OO%a~
k:form ends	AKEEAc?
k:form from	IN5N8Me
k:form if	VITU9?L
k:form lateby	BCDDXa?
k:form money	wIL)@H.
k:form month	=YLYKEL
k:form must	KDTC?E^
k:form new	4dG;NFa
k:form not	LG:IGXa
k:form owed	S8REH=Z
k:form paid	UUHHZB6
k:form pay	SHI>Z?Y
k:form premium	kF?F?C?
k:form price	I=EKK[Y
k:form renew	HdRNKN:
k:form rent	aKaD=>D
k:form send	+M:UQ7l
k:form starts	?XLHEET
k:form tell	:bIIFKI
k:form valid	N8WFLaM
k:form we	aTXG6AL
k:form within	^<O@DFP
k:form year	b4RUD@N
k:form you	>SWLSPN
k:free	.GB51{a
k:free before	BaII@[5
k:free by	:2BMK[a
k:free can	XUJJIW@
k:free cancel	7656C+s
k:free day	>D[HEPX
k:free debit	AAWX=3a
k:free ends	6@^Z7[F
k:free from	XYW;7CO
k:free if	H:V>EbO
k:free money	a0TLU_+
k:free month	BZT<8ML
k:free not	0j571TT
k:free pay	W?^B>N=
k:free renew	:Z>ICFa
k:free subscri	[K^=;FB
k:free tell	;Q=BCgA
k:free trial	:Sc@?K:
k:free visit	KV@GA[F
k:free we	@7[C=aU
k:free you	Oa07JUK
k:from	@TAFGWe
k:from after	YP<AG<W
k:from already	UUR2CHT
k:from amount	V@H6eC?
k:from apply	YGF:Aa@
k:from before	B4c5g:D
k:from bill	aLVEIF3
k:from by	6W6U"Sa
k:from can	CCf[.TO
k:from closed	8MJH6Te
k:from contract	O2ME5@m
k:from cut	?TNJ]AM
k:from dated	LBP@DDc
k:from day	bX>7:OP
k:from debit	]F@7']V
k:from deliver	Y<MA[TK
k:from ends	5iFR(MI
k:from free	O7BEeUG
k:from goeson	OUOAK=X
k:from if	]?@RI0_
k:from instalment	>WX@dB3
k:from lateby	OS?LBRT
k:from leave	UV>V?RD
k:from money	;-METxH
k:from month	MZEL0ST
k:from must	6S]B?C^
k:from new	1UJMFPb
k:from not	@eVT4AE
k:from owed	7;MWQCc
k:from paid	OZCU@DN
k:from pay	A@HXW/Y
k:from period	_LVIIL7
k:from permit	OVHC:UL
k:from please	H<U;G<h
k:from premium	OFR7_?L
k:from price	APRU=MR
k:from received	c<<WOI;
k:from renew	:EZGZ<N
k:from rent	FWN<LDZ
k:from send	VDR?QTM
k:from subscri	A:eDPSU
k:from tell	WDO,G]P
k:from valid	@gGa31<
k:from visit	E8LA=Sb
k:from want	T[Y;U=>
k:from week	P<DLRVY
k:from year	0=]5@Go
k:from you	OLV?[AL
k:goeson	0Zv4TLB
k:goeson after	QbJCPB9
k:goeson amount	lDW7:JB
k:goeson before	J2oBa='
k:goeson bill	[KDAYF2
k:goeson by	6cZLAHC
k:goeson can	P]2@BCY
k:goeson cancel	Q5UIZH9
k:goeson closed	>R?E;Q^
k:goeson contract	KMcI>L<
k:goeson debit	LSK@WVA
k:goeson dunning	eHJK?ML
k:goeson ends	VF_T:PK
k:goeson from	LeJ325L
k:goeson if	8MW=I_I
k:goeson insurance	BeHETF>
k:goeson itself	TDQK;JY
k:goeson leave	VN;KYGK
k:goeson money	DOX)YIM
k:goeson month	BMv;H?"
k:goeson new	2FmP0AJ
k:goeson not	FTO;dQ8
k:goeson owed	gL?M?OC
k:goeson period	IBkFCF:
k:goeson please	;RYMLJY
k:goeson premium	C<^M^N6
k:goeson received	G<^C^D?
k:goeson renew	McLK>M<
k:goeson rent	U:QM]NC
k:goeson send	8VS<=SX
k:goeson subscri	A;hMGLG
k:goeson tell	LUY@N?@
k:goeson valid	H[OIUH@
k:goeson want	4[UUBF0
k:goeson we	ZVTF(AT
k:goeson within	XaFO:L>
k:goeson year	UFl9M<4
k:goeson you	DIo@CQF
k:guarantee	4~<5_C/
k:guarantee by	%]h'cBF
k:guarantee cut	dEEKLKH
k:guarantee debit	L^FH7@M
k:guarantee ends	5c@:N;S
k:guarantee goeson	GdHD>C9
k:guarantee insurance	cRKMAM<
k:guarantee money	BS=^,WT
k:guarantee month	VDLLW>H
k:guarantee not	PJRT^V'
k:guarantee permit	JmIL>H5
k:guarantee starts	LZDBX;;
k:guarantee year	QN>VFKV
k:guarantee you	As</?RF
k:if already	dQO?=CN
k:if amount	q2BQ5EF
k:if apply	XOIHOY8
k:if before	bA6AD^@
k:if bill	gRT@-H2
k:if by	]/GZ<@a
k:if can	c^=3F<M
k:if cancel	W[:WWF+
k:if closed	i@?W;ME
k:if contract	CQeLDN:
k:if cut	I?QJ[JQ
k:if day	=SSaTGG
k:if debit	O8J0hAG
k:if deliver	?b>Z>JN
k:if discount	7GN;aI]
k:if ends	VZ?=P>U
k:if form	=YHCVFX
k:if instalment	aJNMHNI
k:if itself	F>eMINI
k:if lateby	5ScMK?D
k:if leave	QTP@@EV
k:if money	n>TDG='
k:if month	d8OP?CP
k:if must	V8W9<I_
k:if new	@aYGTHB
k:if not	]FcP%T@
k:if owed	a3ZNUE/
k:if paid	x2=P#N/
k:if pay	a;LO>7U
k:if permit	:KSJFLb
k:if please	^GPI?HT
k:if premium	kN<C:KJ
k:if price	V>aS@E>
k:if received	[ZG-JCR
k:if refund	H9c<bH=
k:if renew	CCgAPCP
k:if rent	EFVXYK=
k:if send	-iBXL]3
k:if subscri	:6aD;^:
k:if tell	RQM1L>[
k:if visit	H3Tf5SH
k:if want	HkFI=CG
k:if week	R?bAODE
k:if within	^RUJ?I<
k:if year	MV[HUG8
k:instalment	iGHOTC2
k:instalment amount	>.KGjVC
k:instalment apply	HUcC@FA
k:instalment bill	VPGEaF:
k:instalment by	cDK76>Y
k:instalment can	]RTGUE1
k:instalment contract	L:T8bI<
k:instalment dated	NZV5=EN
k:instalment debit	A[P;QET
k:instalment ends	Y6E6STM
k:instalment from	4RZQGI[
k:instalment if	C4aYKRO
k:instalment insurance	OVG6PDV
k:instalment lateby	[VA>UEB
k:instalment money	x8EMAA.
k:instalment month	MaU>7CP
k:instalment new	j8ML<G6
k:instalment not	c?HTJRC
k:instalment notice	fAJXCH4
k:instalment owed	V3J0^FE
k:instalment paid	S:UF^L?
k:instalment pay	n,LQ@@9
k:instalment premium	a;IEWXA
k:instalment received	YAIU=JX
k:instalment tell	9N>VgC4
k:instalment we	VRL2<[R
k:instalment year	MXL>NKM
k:instalment you	YaaHAG5
k:insurance	KmREMB:
k:insurance after	IhBG=H7
k:insurance already	WWJFAS>
k:insurance amount	9XXUa@(
k:insurance before	9[V=1c.
k:insurance born	LaEDMH<
k:insurance by	;KjA]?C
k:insurance can	J_QJ4GL
k:insurance cancel	eDU?V="
k:insurance contract	DaYDRG/
k:insurance dated	NZE3SDN
k:insurance day	VGLa>IG
k:insurance debit	aY:DDTE
k:insurance ends	QF]DR;O
k:insurance form	aQLTGF=
k:insurance from	NeB4'8R
k:insurance goeson	;YVAP>P
k:insurance if	hFS6II0
k:insurance instalment	K2>UVJZ
k:insurance itself	OW8DPLW
k:insurance lateby	Cj5?;BT
k:insurance leave	Wl<:MC+
k:insurance money	@[XYGEF
k:insurance month	Z9dD8F;
k:insurance new	aXM7/ER
k:insurance not	E[E5iG>
k:insurance notice	B8PYSEY
k:insurance owed	RM@=aKQ
k:insurance paid	V3BUSFU
k:insurance pay	a%IJaV(
k:insurance period	IpU16B.
k:insurance permit	:fCB7DS
k:insurance please	W@THUMH
k:insurance premium	dZN0AG%
k:insurance price	aP>CTFO
k:insurance received	QQIXTI8
k:insurance renew	V@k,:5R
k:insurance rent	Q]F?CJJ
k:insurance send	8:^a[K>
k:insurance starts	7wJE=@-
k:insurance subscri	<PGCMDa
k:insurance tell	QSEWNV-
k:insurance valid	Ba[@==7
k:insurance visit	]^LF=D3
k:insurance we	GcLRDL?
k:insurance year	YHQ:Q=S
k:insurance you	LUMT=UN
k:itself	@Kq6[C@
k:itself after	:?ZBbJ>
k:itself amount	ATTAbL3
k:itself before	L^SGOH6
k:itself by	MKO[:Z:
k:itself can	XPFIZJ;
k:itself cancel	ARaC3JQ
k:itself day	C@YLJMX
k:itself debit	QCF:a?K
k:itself ends	>aKIIKU
k:itself from	WGED]N@
k:itself goeson	I/ZFPFY
k:itself if	@XaZIG%
k:itself insurance	S=FaQI=
k:itself lateby	W5a8ZD4
k:itself leave	<8mNEJ?
k:itself money	84hDU9U
k:itself month	E2wJ?I>
k:itself new	4IlK@J;
k:itself not	jG0>UBP
k:itself owed	?BJGhHD
k:itself period	FAhMKO?
k:itself premium	WC^I@LD
k:itself renew	9Yb:LB>
k:itself tell	>SIZMHJ
k:itself we	LXH;K>Y
k:itself year	H"rE?Ia
k:itself you	5@HAaFd
k:lateby	dR[>;EF
k:lateby after	QDM5WSR
k:lateby already	>^GGWKA
k:lateby amount	P58/8:j
k:lateby bill	bF7AOEU
k:lateby by	[WRN>(I
k:lateby cancel	2Dy4'J"
k:lateby closed	UaLI9JN
k:lateby contract	Pc?D:J>
k:lateby dated	qEG--3P
k:lateby day	=NaM@b;
k:lateby debit	[e2DXI?
k:lateby from	7?QRbSM
k:lateby goeson	D4aC>Dc
k:lateby guarantee	LfFB:C<
k:lateby instalment	XJC3_A4
k:lateby insurance	W:SG<M_
k:lateby leave	A5bGFKT
k:lateby money	aBK>V0S
k:lateby month	LGPLaHF
k:lateby new	>Ye9WGC
k:lateby not	WRO:@/[
k:lateby owed	iM=<WF,
k:lateby paid	10C9m@a
k:lateby pay	~O/&/FC
k:lateby period	=RGIYN[
k:lateby please	R;ETXFM
k:lateby premium	ZO=EGFW
k:lateby received	dOK>FG>
k:lateby renew	PSbF9I5
k:lateby rent	T]?;aH6
k:lateby tell	]AK8^?F
k:lateby thanks	X<GIHI_
k:lateby trial	:aPFBCH
k:lateby unless	a3RC3UL
k:lateby visit	E]C=6<a
k:lateby week	DH[?[6Q
k:lateby year	UaL8BIM
k:lateby you	ZVOT:E@
k:leave	C^e=RG=
k:leave after	;bLE[@-
k:leave amount	KVHZQM=
k:leave before	_HaG<A8
k:leave by	aSH-8HP
k:leave can	WDaD:X9
k:leave cancel	R8aL>Y;
k:leave closed	Lb8B=;Q
k:leave dated	CNSA@Kc
k:leave day	XZ7=WBG
k:leave debit	=AEJ]FV
k:leave ends	XZBE5TO
k:leave from	@>7H]aH
k:leave goeson	@UIEYKT
k:leave if	EH_:[>S
k:leave insurance	ZLDHYL@
k:leave itself	[e-C4S6
k:leave lateby	4Xa:[<6
k:leave money	jG46FMC
k:leave month	C7aK^LC
k:leave must	=WaLXN@
k:leave new	Ir4F:D1
k:leave not	KbJ4T:@
k:leave owed	ZRGDWM;
k:leave pay	l:C<:?O
k:leave permit	EQMK?J[
k:leave please	8RaFCI]
k:leave renew	8=nJ9B;
k:leave rent	^Q;[DJ9
k:leave send	B@aU?[D
k:leave starts	>5Ge<DY
k:leave tell	N.{=1X"
k:leave we	;:maQ,F
k:leave year	^AT;9=X
k:leave you	NlS.QA8
k:money	l=DZWX.
k:money after	aKJ1GYC
k:money amount	^2>EPW]
k:money apply	Q][@N>1
k:money before	Z[9E']?
k:money bill	R1@+nE5
k:money by	{%6?>m,
k:money can	oI2UMO"
k:money cancel	;&r1[P6
k:money closed	o"/6T?E
k:money contract	Y<^IRF@
k:money cut	L0=X3dO
k:money dated	b44OUG<
k:money day	Y"TQ;Ka
k:money debit	a8aCWM"
k:money deliver	S.HDTa'
k:money discount	@R>ZP[5
k:money dunning	S7MQ^>A
k:money ends	aM95SE4
k:money form	8/H/WcX
k:money free	Ea?7P]=
k:money from	_"EZFi3
k:money goeson	M+AAH_^
k:money guarantee	<BD6_Ma
k:money if	_"hL@Z7
k:money instalment	dDV5"Cc
k:money insurance	H6PR_7Q
k:money itself	Q/UPNTH
k:money lateby	q.)L@JD
k:money leave	N<bKRPA
k:money month	4g_<2NL
k:money must	~&H4&H"
k:money new	_I[FHJ7
k:money not	y/?8;OQ
k:money notice	O<ZBXHM
k:money offer	6=4O<p0
k:money owed	~->EKC"
k:money paid	2a8Nn;G
k:money pay	c9<aVD5
k:money period	Z/IPZO+
k:money permit	X8WDO_4
k:money please	~AA3H59
k:money price	OC>'Kt6
k:money received	CS?Ll"C
k:money refund	1>@zH5F
k:money renew	NMY=55P
k:money rent	P.PeY:9
k:money send	RQ>X(e,
k:money starts	cAVAKZ&
k:money subscri	pHJ9@F>
k:money tell	Z"UVTJB
k:money thanks	3BL%j1a
k:money unless	9AgDWB=
k:money valid	7L@:Ar"
k:money visit	ZKK2UT7
k:money want	{JI<%+>
k:money we	w36SYM"
k:money week	7HV_SVE
k:money within	S2VKKFV
k:money you	b,HwJC*
k:month	BXhJAFC
k:month after	eCYKKE3
k:month amount	]/R]CAH
k:month before	='jD]BN
k:month bill	W4V0_U/
k:month by	WMc6G["
k:month can	JHGf?T:
k:month cancel	O*nCASA
k:month closed	HJdKCJG
k:month contract	KSa<3ON
k:month dated	H_KQVM<
k:month day	JDTZ>V?
k:month debit	F>nN@N3
k:month ends	dMaF?56
k:month form	<XAENFZ
k:month free	WE=CNbJ
k:month from	cFHQ;CS
k:month goeson	SChALB8
k:month guarantee	YVIB;[8
k:month if	U?v@>=(
k:month instalment	EI[4DWZ
k:month insurance	@X_S@E<
k:month itself	FDjF>H@
k:month leave	>ca=E<4
k:month money	IKfP@JC
k:month new	5=ajCJ?
k:month not	VDa?DTC
k:month notice	GZF;U=R
k:month owed	I/M,gJ]
k:month paid	IS;[<IR
k:month period	>RdLEND
k:month please	fYKL3>3
k:month premium	KO^-%LY
k:month price	GaC<=ZQ
k:month refund	?HKUBXS
k:month renew	?BODJEb
k:month rent	6f]CJH9
k:month send	YXBS@IA
k:month starts	JOa6EOP
k:month subscri	-aJDXDZ
k:month unless	<DiGOG?
k:month valid	[a?H@F>
k:month want	7XVIDX9
k:month week	U=E_BLP
k:month year	IFdAWM@
k:must	ZKZ?HUH
k:must amount	m9WBC@9
k:must apply	FiBDHHC
k:must before	[VI4a06
k:must bill	TVTA:KR
k:must by	e[O%6>K
k:must cancel	VKWB<JK
k:must day	KIbHMU=
k:must debit	?aSLDIK
k:must ends	=]J@<a7
k:must form	.H^_1;X
k:must from	F?UD?Sa
k:must if	JVNMP;P
k:must insurance	/^HAU_O
k:must lateby	kHW67?G
k:must leave	daM?=N7
k:must money	z6("'WJ
k:must month	KCl9B<G
k:must new	AO^?N@O
k:must not	)H;FiPa
k:must paid	v=TJ8F8
k:must pay	p'8Q:Y8
k:must please	R];aB>=
k:must received	OAYW4[5
k:must refund	m=6L4X.
k:must renew	<l3ICGL
k:must send	E2[_U@G
k:must tell	1AgYR2V
k:must unless	><XV@Ib
k:must visit	Q]LB8EM
k:must we	g6h7;FJ
k:must within	]:[JTL3
k:must year	]cZ409>
k:new	BSZ@BLb
k:new after	KB/5.8o
k:new amount	K99]MAW
k:new apply	>dGWA8L
k:new before	:QTN?^D
k:new bill	AI]IZ=P
k:new by	:CE+TOi
k:new can	=YC4UNS
k:new closed	;IZAFK^
k:new contract	;w2KCRQ
k:new day	L@ZGF@a
k:new debit	ANX;AMa
k:new deliver	JaRD<=H
k:new ends	TKU5VGL
k:new form	7QZZ?HM
k:new free	6WLD;YO
k:new from	5YBbOUC
k:new goeson	RG]K4SX
k:new guarantee	;ZUIYF?
k:new if	JZO3R6S
k:new instalment	s'P^01%
k:new insurance	=QN<]PN
k:new lateby	Xd=)-,M
k:new leave	a8L>5Ha
k:new money	Y9b.=aM
k:new month	7a^GB8X
k:new not	P>YbFg"
k:new owed	"aBQ%3g
k:new pay	[,Bp2I-
k:new period	VEg6AEJ
k:new permit	EiU5@71
k:new please	K6WQSBX
k:new premium	Q@kDS@1
k:new price	L:h=SFI
k:new renew	RNZARH3
k:new starts	L4[;aUN
k:new subscri	BRT:RXI
k:new tell	8aJJYLD
k:new thanks	aCOIXE7
k:new trial	Ab:??:J
k:new visit	HSQ/J6a
k:new want	8XNHJ_>
k:new we	+OQCJNi
k:new year	QDs7>[4
k:new you	PAa/WJU
k:not after	UdF8:U:
k:not amount	V?G?m28
k:not apply	0QPaR:T
k:not before	NGXJ31e
k:not bill	CT8XTCY
k:not born	KUEA@?]
k:not by	dKmB-=B
k:not can	W/GSD1m
k:not cancel	C^h:78G
k:not closed	;b78DfQ
k:not contract	QZSIVP%
k:not cut	Z3IL_AH
k:not dated	PG=<NBb
k:not day	JNXR83W
k:not debit	dIA<AK[
k:not deliver	QE@.9dR
k:not discount	@S>FT[R
k:not dunning	D-GFb=c
k:not ends	OeCH"/a
k:not form	L1kO4=e
k:not free	ICH64_Z
k:not from	6FbYM1[
k:not goeson	FlDA[A8
k:not if	Iz+[MG<
k:not insurance	fe;>5?F
k:not itself	M~(<1Q2
k:not lateby	RRUGL6L
k:not leave	A[_LSE"
k:not money	^1>WGh/
k:not month	_;i;H>A
k:not must	"9<hpJT
k:not new	B[ZK<OF
k:not notice	SKS9BEW
k:not offer	5gCE?]?
k:not owed	W?>/eO?
k:not paid	~%/4.::
k:not pay	L:3IxO<
k:not period	PYBR?ZL
k:not permit	GVQ:B<Z
k:not please	7_aNY3D
k:not premium	aH,QS@K
k:not price	XBZ9AWO
k:not received	d5GQOIL
k:not refund	P_]4WE7
k:not renew	?q57a?A
k:not rent	:RXQ5D_
k:not send	5RGSbPG
k:not starts	hQG6*BS
k:not subscri	4a];V@:
k:not tell	XDcC0HY
k:not thanks	=Nb?B?T
k:not unless	Q<aO2XJ
k:not valid	@q7J/].
k:not visit	>OHED[Z
k:not want	>)~LPE9
k:not we	m=WL7GH
k:not week	OSEJ]8N
k:not within	Z=DK4[V
k:not year	VX=8XZ?
k:not you	=RUSYND
k:notice	Q<j?H>Z
k:notice amount	aLM8TMA
k:notice apply	a3?:MNX
k:notice before	X([H<D^
k:notice by	7>s>R5N
k:notice can	PZZ=7@M
k:notice cancel	KX@<cK3
k:notice cut	aEHD=Ka
k:notice dated	Z=<CKEa
k:notice day	?8hBWGA
k:notice ends	7=aEW@R
k:notice from	@JTD9W_
k:notice if	Z[WG:I-
k:notice instalment	R[TMGN>
k:notice insurance	SDE[;JR
k:notice lateby	L/Z^HDT
k:notice leave	G[2HGLX
k:notice money	hPQHD>4
k:notice month	IEc;9@Q
k:notice must	4OjHFI5
k:notice not	T>LZJ<X
k:notice owed	V8a?aF+
k:notice pay	a5EM4@a
k:notice period	KPU]?H5
k:notice rent	X+]?7Ja
k:notice send	HVMa?HL
k:notice subscri	J@VFDLa
k:notice tell	^6P4XVF
k:notice thanks	DZ<AT?X
k:notice we	R5XPCLY
k:notice week	B4KHRKe
k:notice you	Ga7=aUF
k:offer	&14>7~;
k:offer by	4:OW<j6
k:offer ends	08S63fY
k:offer from	<=GGFa_
k:offer money	=9<LGg6
k:offer month	EbI?VB>
k:offer new	TRAMKa>
k:offer not	7V@?BeR
k:offer valid	C3EBKk8
k:offer we	O3?KT[X
k:offer year	IOPE?aF
k:offer you	NOO3GO[
k:owed	d=;9c:_
k:owed after	bVD8@@L
k:owed already	^WK@BGI
k:owed amount	nKCD=J=
k:owed before	OSZZAB<
k:owed bill	d8@;RF0
k:owed by	ZX3:O<N
k:owed can	iV8*=9K
k:owed cancel	NG;BcJ7
k:owed closed	^7HF?BY
k:owed contract	_LNJLM@
k:owed dated	g:EE[C/
k:owed day	XWWT,O>
k:owed debit	NTM9=Ta
k:owed dunning	cGGFGLA
k:owed ends	I-aPcCC
k:owed free	L:CFNVa
k:owed from	Y4;K[2R
k:owed goeson	L]WGRE3
k:owed guarantee	=;XLeC@
k:owed if	f96SKa4
k:owed instalment	l9Y4PG4
k:owed insurance	P8@B^GS
k:owed lateby	VUEPUF0
k:owed leave	@dQOLJ=
k:owed money	z;:GO;3
k:owed month	<:[3aaJ
k:owed must	XNGRVF:
k:owed new	X'Z-eM?
k:owed not	eKD<C<V
k:owed notice	fILFMF@
k:owed paid	24D@tCG
k:owed pay	[0:;aS-
k:owed permit	>bPLVMB
k:owed please	[9?._=K
k:owed premium	@BA:[Q]
k:owed price	A]X7G9Z
k:owed received	Z=DWJA5
k:owed refund	P:@c??F
k:owed renew	AeK5R<B
k:owed rent	_1UQ8HP
k:owed send	F4P,b@V
k:owed starts	W4D4TYG
k:owed subscri	P?T?aH9
k:owed tell	R,I^L6N
k:owed thanks	jCK=GG*
k:owed we	aF8=^IB
k:owed week	O3fC2G_
k:owed within	?IG4[g8
k:owed year	GXQaUC1
k:owed you	D6AkY3R
k:paid	CK4iy06
k:paid after	b8@TE>H
k:paid already	C<aC_EE
k:paid amount	A>DVaAF
k:paid before	S'8NKOV
k:paid bill	E@XBaK[
k:paid by	aA@C^;@
k:paid contract	J_OJAM;
k:paid cut	jBJC>FA
k:paid dated	.fMKXH;
k:paid day	VROHUG5
k:paid debit	(6CWr<L
k:paid ends	<^NaLA6
k:paid form	;DCP]@Q
k:paid from	RN;_U9;
k:paid if	SCKIaAE
k:paid instalment	NTD<UFM
k:paid insurance	7VADQM_
k:paid lateby	JXFOM9R
k:paid leave	L9F]HEX
k:paid money	S@:FX<[
k:paid month	eO>PKA8
k:paid new	PDJaNE9
k:paid not	YM81h::
k:paid owed	j:>Q;EH
k:paid pay	FACRd;=
k:paid please	KIE(Z@X
k:paid premium	L:>]FD]
k:paid price	dFKFPJ:
k:paid refund	?FNdCLG
k:paid send	Y@J^?I9
k:paid subscri	@YaPK<6
k:paid tell	O<;XQGS
k:paid thanks	?KB,oCA
k:paid we	N<.kUM6
k:paid within	NCVN:D]
k:paid you	KB5bb59
k:pay	q27fdK0
k:pay after	MF0aP<G
k:pay already	^CLPE@R
k:pay amount	Q2;RaRJ
k:pay apply	PJFVR@J
k:pay before	p>15PX"
k:pay bill	W2CVQ@K
k:pay by	~28BIN"
k:pay can	~-HR9:'
k:pay cancel	.Ae>j;?
k:pay closed	u?B?1E@
k:pay contract	aWCEMG4
k:pay cut	b?QFLJ@
k:pay dated	:(:z3WM
k:pay day	m&EKDIL
k:pay debit	*>V0~=C
k:pay deliver	HDFWa?6
k:pay discount	BCD;aY@
k:pay dunning	m@D3ND4
k:pay ends	OYAbN+"
k:pay form	P=TXT>?
k:pay goeson	ES><bRN
k:pay guarantee	U9HUSLE
k:pay if	TH@RZDJ
k:pay instalment	zGMC3@5
k:pay insurance	/D9T^cY
k:pay itself	6<@@l>a
k:pay lateby	wB6@3OC
k:pay leave	JEPPe<2
k:pay money	g<4PYH>
k:pay month	C8Hh<[F
k:pay must	k5BIU=;
k:pay new	a:FUT99
k:pay not	RK-IL[R
k:pay notice	XCUV0NQ
k:pay owed	Z<HOYS"
k:pay paid	)XAhJ@W
k:pay period	3HKqJH*
k:pay permit	9HLDaIU
k:pay please	l,DIN>:
k:pay premium	LN8CEiE
k:pay price	I]E?1TU
k:pay received	@@MAp>:
k:pay refund	XIIX7KC
k:pay renew	U9EPV[A
k:pay rent	c33>OH]
k:pay send	c9;WHCG
k:pay starts	OFCS[9K
k:pay subscri	cCRKK<2
k:pay tell	[*KQ;MY
k:pay thanks	T;G3YJN
k:pay we	j19NQHH
k:pay week	T5Ig8P:
k:pay within	u4PH,DO
k:pay year	H?T>QHa
k:pay you	Q8,xBKK
k:period	THaWJ=J
k:period after	>OcQTM>
k:period already	]?8XFGO
k:period amount	nD9AK<4
k:period bill	CDP=aKU
k:period by	SLESN=Q
k:period can	aQMJFOG
k:period dated	T:VV6J[
k:period day	LR?GXDN
k:period debit	S;SFTIO
k:period ends	X2tJ5B.
k:period from	_aW34B;
k:period if	P1eP3FT
k:period insurance	CwM@&F0
k:period lateby	_9PC6GT
k:period leave	R;fGLM@
k:period money	P5,Xa3Q
k:period month	=HpSPJ+
k:period new	LLWCZF9
k:period not	SVL@LKO
k:period owed	f:PT;F6
k:period pay	aZC]9E(
k:period premium	JMOFV@W
k:period price	ULaIKH6
k:period renew	?RYHBY:
k:period rent	];UV@H?
k:period starts	S:WJKCW
k:period tell	j;IKEKF
k:period we	N>UWJ[;
k:period year	I<Z_LME
k:permit	0~L5A7J
k:permit after	WaDAEE5
k:permit apply	CMIB<Ed
k:permit before	:LSEXLW
k:permit bill	QUEC@[C
k:permit born	ObIIAGF
k:permit by	]fDU"+<
k:permit can	Km=IBF/
k:permit cancel	q56[0A5
k:permit closed	>HdK@GX
k:permit dated	CMSBM@_
k:permit day	5eTB4?P
k:permit ends	;yF<A@-
k:permit form	>IOS8@a
k:permit from	I]O0,8T
k:permit goeson	IIeGPJ@
k:permit guarantee	CaRGCI?
k:permit if	9SOAM_@
k:permit insurance	0UT8/@c
k:permit lateby	BdZCX=*
k:permit leave	>YTE?HS
k:permit money	AADOb1S
k:permit must	ZF^;>X/
k:permit not	=iC<DIO
k:permit notice	TgMGDJ2
k:permit owed	0n=FSB>
k:permit paid	6LE?]Ja
k:permit pay	Z9C=LWY
k:permit period	:Q?8IBe
k:permit please	b_BI?E8
k:permit premium	TVN.]7'
k:permit price	<@GHH_Z
k:permit renew	b6D@TSQ
k:permit starts	BaILZH.
k:permit subscri	7WBa3IM
k:permit tell	8JaD;aX
k:permit trial	I[?D@:P
k:permit valid	GiCBU.@
k:permit visit	B:XJBJc
k:permit we	4Rb[AV:
k:permit week	aLCJOK?
k:permit year	KPV3Q<U
k:permit you	Z]R;H6G
k:please	nLB:G>]
k:please after	PBGCdB?
k:please amount	e:Q=UH5
k:please apply	7tBGBD,
k:please before	mTL0*3L
k:please bill	@OY;SFX
k:please by	n:H?"/c
k:please confirm	:XKXCFX
k:please dunning	]^@KEK=
k:please form	9YGX2=a
k:please from	@:aDGGa
k:please if	L:aT;LX
k:please insurance	X[FC;KN
k:please lateby	hQU60FG
k:please leave	Z9::RBc
k:please money	Y?8l1CB
k:please new	SaNG2@K
k:please not	7DVQv5C
k:please owed	>INIgM?
k:please pay	~E<"<A,
k:please send	T?NI:K]
k:please tell	3HM:OMj
k:please visit	acB@<C4
k:please we	YZQQC48
k:please week	aPU>8>D
k:please within	dRWT0A.
k:please year	EaKWV@3
k:please you	QLP=KYP
k:premium	jDF?YP:
k:premium after	_6CFUZ@
k:premium already	8M:<2Ve
k:premium amount	@?IGa@X
k:premium apply	LVULDX<
k:premium before	J=IU9aL
k:premium bill	l>E=GEA
k:premium by	FVDYI^.
k:premium dated	N^HIQJ8
k:premium day	QPO@4E[
k:premium debit	P4_CfM2
k:premium ends	n@@JC=?
k:premium from	I<eK"A_
k:premium if	Z7N/NSU
k:premium instalment	YKGB[H<
k:premium insurance	_0BEaC0
k:premium lateby	cU4<VB8
k:premium money	gISFKB1
k:premium month	I[EKVV=
k:premium must	a7I3UW0
k:premium new	GMiU0D0
k:premium not	v,,%WQK
k:premium notice	h=HKBLF
k:premium owed	X,ITa<"
k:premium paid	Bn>9J4E
k:premium pay	l6JPGL6
k:premium period	[OH<^<"
k:premium please	mCY:3J7
k:premium received	ZTA?FEQ
k:premium refund	M>CRa>1
k:premium renew	XLV@8FP
k:premium subscri	a:=DaB-
k:premium tell	WDQ;KYQ
k:premium we	J,UUXNN
k:premium within	C@KFEEc
k:premium year	I9aPYRG
k:price	IKS72mY
k:price after	O[JF@X7
k:price amount	rA?J)>L
k:price by	H:Q6>v7
k:price can	aMHLBYC
k:price cancel	ZGEL?LZ
k:price contract	I7_ISEL
k:price ends	<KQD@aN
k:price from	CZgU1>;
k:price guarantee	=NjLL?3
k:price if	]X9;:[O
k:price money	SNZ0>3h
k:price month	BYUENP=
k:price new	CcSK>R7
k:price not	1P:@PSc
k:price offer	D=JIUaB
k:price owed	]?IYKGB
k:price paid	ZALX<HM
k:price pay	RSTPIP=
k:price premium	_SXH@I<
k:price starts	?RSHaX4
k:price tell	]a9@>Ia
k:price we	LB_U@a@
k:price year	DTWE=[A
k:price you	KNV/IMX
k:received	;<<U~=@
k:received after	W=F39Xa
k:received amount	DSAIhB+
k:received before	K0RLaTN
k:received bill	IB]IaM>
k:received cancel	_=?X@IN
k:received contract	_=BL;O_
k:received dated	T9Z<BIc
k:received day	_U0<1R^
k:received debit	3Ja:b@[
k:received form	E5AFU?f
k:received from	;A<EnFH
k:received goeson	AQQ@PHX
k:received if	>g;8aB9
k:received lateby	I<]>G]A
k:received money	U&BfMAB
k:received month	W_XA5J7
k:received must	_?MKCLT
k:received new	>OHBLSZ
k:received not	UaSUB38
k:received owed	:TFWaF.
k:received paid	<8HOjBI
k:received pay	X@CAa=N
k:received please	UXBZHD-
k:received premium	[Q7:[C8
k:received rent	N:TGHM_
k:received send	JBGP[Q>
k:received subscri	WIGFUJ@
k:received tell	M?R.g?R
k:received thanks	_MLFT7"
k:received we	H<gaO>D
k:received within	gQJ@CJ@
k:received year	FN>OVDX
k:received you	40?M~FD
k:refund	"F;~HED
k:refund amount	D7;rG>7
k:refund bill	6bFEa4+
k:refund by	HDDr91+
k:refund can	T9aT<]8
k:refund dated	JFLd8LC
k:refund day	=MBYYTR
k:refund debit	]7KRH_1
k:refund from	JaB[9G:
k:refund goeson	D=C@WDb
k:refund if	?VL_=HJ
k:refund insurance	AENY_K>
k:refund itself	Z9N]EB1
k:refund lateby	F:E]5NY
k:refund money	"Q2xI:G
k:refund not	?PLEU[T
k:refund notice	6HKgCKU
k:refund owed	Y>@S:JV
k:refund pay	S=<bG;B
k:refund premium	M?8W4[a
k:refund received	7ODTZa8
k:refund send	:?HY^DB
k:refund subscri	,2NKH;o
k:refund we	V>U]L;4
k:refund within	B]WD=MQ
k:refund year	CMLg=F4
k:refund you	)@K~B/C
k:renew	3]~5A9T
k:renew after	AoFK>J5
k:renew already	S@RKFIW
k:renew amount	T>_9K@:
k:renew apply	DW>JBNY
k:renew before	6iLI;T0
k:renew bill	d8VB0K_
k:renew by	HCk3GEP
k:renew can	6o@BO=G
k:renew cancel	^A[?8KA
k:renew contract	XWaC=E*
k:renew dated	1cS>EFT
k:renew day	9VYFFIQ
k:renew debit	TNYG=I=
k:renew ends	:ZRFKEK
k:renew form	@S7=^=W
k:renew free	EjJMDJ4
k:renew from	/a]?U:=
k:renew goeson	PBbLENM
k:renew guarantee	Ia[J9J6
k:renew if	OjD;2<S
k:renew insurance	VJXA0FV
k:renew itself	;6~ECCG
k:renew lateby	C=gMBL:
k:renew leave	@IPIaEH
k:renew money	LTk,A*?
k:renew month	@/kC,=Z
k:renew new	CEX;UAW
k:renew not	?~29-:5
k:renew notice	UZ;EG[F
k:renew owed	VaCY3G5
k:renew pay	iQ:X,<2
k:renew period	KBeHGK;
k:renew permit	Ue9LGL>
k:renew please	XUTD4=@
k:renew premium	OH_8[>*
k:renew price	*>iS.8_
k:renew rent	;I_J?KW
k:renew subscri	P?FE_DN
k:renew unless	:3X?G?e
k:renew visit	aER>4?S
k:renew want	BMeLIL4
k:renew we	<Ag1V7O
k:renew year	?"qK?D[
k:renew you	.Wi1U6E
k:rent	ajR:G6@
k:rent after	E8RU[IR
k:rent already	P_OGBK=
k:rent amount	]MD79B_
k:rent apply	fURC?H4
k:rent before	KbP?FEA
k:rent bill	c=[F?K8
k:rent by	EdaR?=#
k:rent can	3qGECF0
k:rent cancel	ad6>LI5
k:rent contract	HZQG4@U
k:rent dated	@hPCJKG
k:rent day	aILA:?X
k:rent dunning	^@<6MGU
k:rent ends	LUZGR<(
k:rent form	LTI;R:U
k:rent from	@aV=6HS
k:rent goeson	LMaA:BU
k:rent if	C"tSSJ;
k:rent insurance	=UiJ>M8
k:rent lateby	[@>@UKV
k:rent leave	;g4E8J_
k:rent money	]SGFQ@9
k:rent month	FThG)CJ
k:rent new	KI9M*?j
k:rent not	BTTQaA<
k:rent notice	Zd<=>E@
k:rent owed	~IJ/"CC
k:rent paid	>LSWPKW
k:rent pay	Q[I1a<.
k:rent please	UKZ6QDK
k:rent premium	fAVF>K>
k:rent received	^JW5HFL
k:rent renew	+4wD8DM
k:rent send	DPWKaM@
k:rent starts	9o<9U:?
k:rent tell	=S]GRKE
k:rent we	0QNDd9X
k:rent week	@OGBaHR
k:rent within	OAaOIOG
k:rent year	[H_5TA5
k:rent you	J^TDR?B
k:send	B>BrMNM
k:send after	bOE?=CQ
k:send amount	I6QfDR-
k:send before	6aDIQXH
k:send bill	MDfLQA2
k:send by	ORC<B<a
k:send closed	T<MaC[8
k:send dated	UTNZ9U9
k:send day	I3XZUR7
k:send debit	.?T]RVO
k:send dunning	]<KUAHL
k:send ends	TMSHTX9
k:send form	J_ML6LQ
k:send from	GAICFVa
k:send if	:7=JT?m
k:send lateby	D:Af:OG
k:send money	a,?_F^"
k:send month	WB[6?Db
k:send must	C@P[OXN
k:send new	NOeN9L:
k:send not	NY4T<3]
k:send owed	.>H/kAY
k:send paid	<?EU-Ck
k:send pay	a4FQU<7
k:send please	I1Y^QEK
k:send premium	Y7?[:V<
k:send received	RaD[8A9
k:send refund	A=Kd>GX
k:send tell	QL^EPH:
k:send want	KYDF[M=
k:send year	D@ERM<a
k:send you	@7FoAPU
k:starts	B]8;DOh
k:starts after	XMHH>HU
k:starts amount	68IEXCi
k:starts by	Q:;+N*q
k:starts can	I&IARWf
k:starts cancel	8S6?8<e
k:starts dated	:WFAaH@
k:starts day	ZQTS7>G
k:starts ends	%}?559J
k:starts from	ZO?EASY
k:starts if	OK6@HDk
k:starts insurance	Ij?FDH7
k:starts lateby	FZI:I5X
k:starts money	KQL<8WZ
k:starts month	LY_;:EI
k:starts new	7AaJ;ZW
k:starts not	VBgFP1D
k:starts owed	P=TEOG[
k:starts pay	4LD]RC]
k:starts period	i:PO;J:
k:starts please	<7XF@Cg
k:starts premium	aD=5F8Y
k:starts renew	GF:NFMi
k:starts rent	2eE=ODU
k:starts trial	8H^@9RZ
k:starts we	a:DR49T
k:starts week	LK?RPXL
k:starts year	EOMH^Y:
k:starts you	KJO^Ua2
k:subscri	H]j>H9D
k:subscri already	<IcHEI9
k:subscri amount	dR;0<8Q
k:subscri apply	99E<lCH
k:subscri before	OZ;C8;b
k:subscri bill	B9a=PCT
k:subscri born	<MGbA[?
k:subscri by	R9YCVEU
k:subscri can	FBbF:CX
k:subscri cancel	fFI7_M&
k:subscri closed	S^YB->B
k:subscri debit	[m;C6A/
k:subscri deliver	:@SaEKY
k:subscri discount	ZJLFCZ@
k:subscri ends	HQPIT8K
k:subscri form	7VaT=G=
k:subscri from	%a[0C1[
k:subscri goeson	E;lP4DL
k:subscri if	POU@U?A
k:subscri instalment	GBD>bCR
k:subscri insurance	;l?TQ=1
k:subscri itself	<:YGSIV
k:subscri lateby	>=m;V;(
k:subscri leave	@b>@RCG
k:subscri money	_bTG9-0
k:subscri month	bRYF8V"
k:subscri new	LTI7XFS
k:subscri not	GoT.B8A
k:subscri notice	aITM@LJ
k:subscri owed	RTRZH?2
k:subscri paid	[ND/KDQ
k:subscri pay	RdA1S7?
k:subscri period	/?K[fCI
k:subscri please	R[aF=I8
k:subscri premium	ON[6T@H
k:subscri price	EN=;Daa
k:subscri received	>ARaTNC
k:subscri renew	P"o3B;X
k:subscri starts	6XTJ[C7
k:subscri tell	aJW<QI8
k:subscri valid	>pHAJ8(
k:subscri visit	N^ZW9:C
k:subscri we	ZLU9WRA
k:subscri week	U7kIBHB
k:subscri year	GQoM1C<
k:subscri you	9N_YN1S
k:tell	8IcJLJ_
k:tell after	QIVW?a=
k:tell already	K9DS[BV
k:tell amount	b-N5QTC
k:tell apply	KL]JOY7
k:tell bill	aOEBLI?
k:tell by	"6dR;Tr
k:tell can	P8FXf:=
k:tell cancel	R9mFGL7
k:tell closed	5DB?cX]
k:tell confirm	=8UAOEe
k:tell contract	CU^[OJ/
k:tell cut	e?HF?JT
k:tell dated	MLaI;AX
k:tell day	KCbDIAR
k:tell debit	RXZ?M@;
k:tell discount	_=BITS:
k:tell dunning	F@_X>a@
k:tell ends	nFL4G6L
k:tell form	W2XAXFO
k:tell free	=aMIBaC
k:tell from	>UaF9KV
k:tell goeson	M7SRFaJ
k:tell if	UQKb;=E
k:tell instalment	cIBKILB
k:tell insurance	aUNCJL>
k:tell itself	TZSMDJ@
k:tell lateby	5EVDkBG
k:tell leave	9UMHP[O
k:tell money	SLGS[G2
k:tell month	JQbE@FG
k:tell must	+<rOJ<R
k:tell not	2G_VJLT
k:tell notice	:.mGHHZ
k:tell owed	e7_7<BN
k:tell pay	_I?'TTO
k:tell period	W@GRBN[
k:tell permit	=?UDPFh
k:tell please	L0XIZRM
k:tell premium	q;GD9G4
k:tell price	N]W:OO2
k:tell received	=LV?bR9
k:tell refund	6MJi<I=
k:tell renew	TRcFHD3
k:tell rent	JUTEXI>
k:tell send	a[W/N;)
k:tell subscri	2:bPdCH
k:tell thanks	]^HY2>4
k:tell trial	B[FKL_9
k:tell unless	@gMLDJ7
k:tell valid	>[JHFLP
k:tell visit	==FCWOd
k:tell want	WBbIEM?
k:tell we	9Ln=PBT
k:tell week	LEa?8?Y
k:tell within	_7[SND9
k:tell you	LL=QIEe
k:thanks	R:<5s2U
k:thanks before	5U><RCc
k:thanks by	:9BAPEi
k:thanks from	8AC@nAC
k:thanks money	R1<*g.A
k:thanks not	C:CAiGL
k:thanks owed	>dBEYL:
k:thanks pay	>KM@iHK
k:thanks tell	7OYRXH>
k:thanks we	5XR.j4@
k:thanks year	3ZHVLDQ
k:thanks you	Q>B;d<W
k:trial	3aq1"VN
k:trial after	RY7H<Aa
k:trial before	>^QBGX:
k:trial by	;_XDCK;
k:trial ends	:NX?=[F
k:trial free	G@m<7N6
k:trial money	Ef>73_)
k:trial new	@kUGDC0
k:trial not	UVK<7SL
k:trial owed	;W6=77X
k:trial permit	BeVOJJ9
k:trial premium	QT[EB@<
k:trial we	TOT7T8H
k:trial you	JT]48PG
k:unless	T;l5;QQ
k:unless bill	;ZILcNG
k:unless can	D_GU@GQ
k:unless cancel	]4<D1Bn
k:unless dunning	eIGIHLD
k:unless goeson	L8cAJY1
k:unless if	KCfVMD3
k:unless month	S9gHEJ<
k:unless must	<c?<JES
k:unless not	9Y_B?LG
k:unless renew	@9rH;A2
k:unless tell	H2WGXIW
k:unless we	fT_8-16
k:unless within	VC@Z@GT
k:unless year	WGbLIM?
k:unless you	E@bF-bK
k:valid	&t?.*bK
k:valid after	:cUF<Q6
k:valid already	?WKHGaC
k:valid by	1yL5<h"
k:valid from	AlI;D:A
k:valid month	ZFEU7DV
k:valid not	<C<?SS_
k:valid offer	B<FaFZD
k:valid please	CiLLHM5
k:valid renew	>Y]GCK;
k:valid we	:^BI[X7
k:valid year	;QTD?D_
k:valid you	8k+S:RA
k:visit	FS@?JQe
k:visit after	HQTKaL@
k:visit already	G<@AXFa
k:visit amount	J9GJaXI
k:visit before	NV<>9YO
k:visit by	RDJU2aH
k:visit can	;RBH=Gg
k:visit cancel	;a8Z0EU
k:visit closed	]9?LFGa
k:visit confirm	IAIK@K_
k:visit contract	@QVJAJS
k:visit dated	Q3>RS?Z
k:visit debit	IWFDQ>W
k:visit ends	aL?;.LW
k:visit from	FSUH?UO
k:visit if	VVY;NO8
k:visit lateby	ZWRA3@M
k:visit leave	W:CKaDL
k:visit money	aKK?MS0
k:visit month	I;]LRXI
k:visit must	<?N:EDj
k:visit new	MN=b1>R
k:visit not	TQG9BXP
k:visit notice	E<fNKLE
k:visit owed	AaW;D@R
k:visit pay	k>IMCN8
k:visit permit	@9^F>Ia
k:visit please	6YI@:=f
k:visit premium	V98R5k6
k:visit price	iEMA@IA
k:visit subscri	a^PB?A8
k:visit tell	=PQ=MB]
k:visit year	L@LFI]Q
k:visit you	DNS@XNP
k:want	HUrG@A<
k:want before	^K9;FPU
k:want by	qFS'JM1
k:want can	G8TUFGb
k:want cancel	FUdIOM/
k:want day	>L8F@Jk
k:want ends	D:d=UY*
k:want goeson	8x>@6T)
k:want if	Z3=D=Ik
k:want leave	*&~SCC&
k:want money	iO;UK--
k:want month	OcM;;F5
k:want not	M>mO(9P
k:want pay	]JGUK4+
k:want please	GKU<=D^
k:want renew	S1uEP=%
k:want send	<:WHAbN
k:want tell	;XY6OGQ
k:want we	XXWNO>-
k:want week	?WXMFM=
k:want year	2e>PaY,
k:want you	F[dCHB:
k:we after	c8aJ.GM
k:we already	F0TLl?1
k:we amount	J^LKU4G
k:we apply	a?C<??]
k:we before	ZFa2:NP
k:we bill	S"Q7bUE
k:we born	;HDABAg
k:we by	f7a4<C^
k:we can	aLQ:6^F
k:we cancel	fH=PJGD
k:we closed	SHa=WEB
k:we confirm	#KC'uQE
k:we contract	WjP?CD*
k:we cut	T<>RT;V
k:we dated	J9HR]@V
k:we day	QBTCS@[
k:we debit	C%U,m'b
k:we discount	a[@H=QH
k:we dunning	^XCU4U-
k:we ends	[FHa8JG
k:we form	PDX?D[R
k:we free	5;Q:]eF
k:we from	E3d9WDd
k:we goeson	AIk<GQD
k:we guarantee	G=TJbFB
k:we instalment	@a;3SKV
k:we insurance	?aT2VU<
k:we itself	R7OHbI/
k:we leave	dO-"OUO
k:we money	c9SZWF"
k:we month	X6l1SIE
k:we must	j?e3"OI
k:we new	a@J2<Va
k:we not	adJB?G?
k:we notice	55e;R:b
k:we offer	VW<0RSM
k:we owed	L;E]f7>
k:we paid	[3LZI6A
k:we pay	1+7~HMK
k:we period	fCUF<L@
k:we permit	SgCGIE5
k:we please	i@N=BKK
k:we premium	_1>SLIY
k:we price	;]SG>_H
k:we received	X><Ba8X
k:we refund	N69cGUJ
k:we renew	*&~FA7a
k:we rent	AVfYEO3
k:we send	0+Z~@JH
k:we starts	KM?M4V[
k:we subscri	LX8TIaA
k:we tell	:HaTAOY
k:we thanks	Ma;ZTN%
k:we trial	K_KABV4
k:we unless	P=j<9@W
k:we visit	QF?@SWR
k:we want	SIGUT]2
k:we week	MYR:QMB
k:we within	ZKL[HT:
k:we year	?H_KM8a
k:we you	PK9UYWK
k:week	@MaCLRP
k:week after	L5PVX@Y
k:week already	74dC?R^
k:week amount	D>CiPA5
k:week before	RFe9L5H
k:week by	U<VI>RU
k:week ends	D_O9RMF
k:week from	[^PJ8LE
k:week goeson	XWVMDM8
k:week if	GLF7PU^
k:week instalment	PIMaAF=
k:week lateby	PcJ?4S)
k:week money	IJQKVY=
k:week month	Y;NI@Na
k:week must	6aHCU_7
k:week new	K?P?fMA
k:week notice	<FSCLDY
k:week owed	;>DWR=X
k:week pay	0.ReU>V
k:week premium	SW@GLHU
k:week price	H@WJ=b<
k:week rent	O=QCbF@
k:week send	9bLXGLC
k:week starts	H0MGXUa
k:week subscri	L2cE5IZ
k:week tell	FTaL7QN
k:week we	HJaJPGL
k:week year	@?aYGLT
k:within	W<IXLVM
k:within after	B_XMEN:
k:within before	D;D=B^]
k:within bill	?EV6Ug7
k:within by	I;Pb0=U
k:within can	N>ZLF[B
k:within dated	_F=U@NL
k:within day	bDTOJR8
k:within ends	KYYDPK;
k:within if	M^PWOJ4
k:within lateby	aCQBHIN
k:within month	aB@M]L6
k:within rent	DRTIJ[?
k:within we	T1c?=@W
k:within week	B@W_a?C
k:within you	TLOT7HU
k:year	DYaAED[
k:year after	LZ_DUG(
k:year already	=XI@VCY
k:year amount	c<6Y04]
k:year apply	Z^DT@G7
k:year before	KI]JS@O
k:year bill	E?M3Z]S
k:year by	JMRA7Ag
k:year can	GP^N;PJ
k:year cancel	8?fH;HN
k:year closed	NLYC7AZ
k:year contract	.PZXEFY
k:year dated	?IPZFC[
k:year day	>a>8HXM
k:year debit	]VJKP26
k:year dunning	SXaH?IE
k:year ends	8jOJM1G
k:year form	[JIUK@M
k:year free	P;=BKU_
k:year from	PXd2HM;
k:year goeson	M;sQ3D+
k:year guarantee	ZK/BWSL
k:year if	UC_JTK:
k:year instalment	RZ]D@HC
k:year insurance	UTS5EOR
k:year itself	P0tBGE4
k:year lateby	7PdQMOA
k:year leave	QLR_CE@
k:year money	[9aGKGL
k:year month	K_W:)?O
k:year new	MDTHaT=
k:year not	:QlJ5MP
k:year notice	A3j>XJE
k:year offer	EGLIAbB
k:year owed	XJZ5SO?
k:year paid	GLHE?Hc
k:year pay	Oa<E1;h
k:year period	gMM0CFG
k:year permit	1aY?[FG
k:year please	IQdX1AM
k:year premium	^5_NNN@
k:year price	Z_JNCA7
k:year received	K?_VPD>
k:year renew	HFa@GJU
k:year rent	RYZL5EB
k:year send	fP=O@6E
k:year starts	HJR@NKX
k:year subscri	VJa:6FQ
k:year tell	=GtF>1R
k:year thanks	F=aH8EY
k:year trial	JK;JFD_
k:year unless	V(HUAGb
k:year valid	OnHE@:1
k:year visit	@WHEWWF
k:year want	YIU>97T
k:year within	G<aMF[@
k:year you	7caP:JL
k:you after	<tDQN68
k:you already	;GUXMOS
k:you amount	ZR2[JI<
k:you apply	?N6[TDX
k:you before	Uf2X:KE
k:you bill	a8XCV>I
k:you born	:GPOI_S
k:you by	7RTe<VL
k:you cancel	,D^>u0E
k:you confirm	.>Y7L^]
k:you contract	RaV7I:I
k:you cut	_I;>:aV
k:you dated	ER@BJS^
k:you day	^[B?J?O
k:you deliver	3WUi3O>
k:you discount	@VWCZEE
k:you dunning	iG*?O=W
k:you ends	HmNEMB8
k:you form	DWW;W];
k:you free	6dP%IIQ
k:you from	8D;[RX]
k:you goeson	>[^LZE,
k:you guarantee	<^EHOYK
k:you instalment	ROOJd=4
k:you insurance	_YY8?M?
k:you itself	NFS3c4H
k:you lateby	Sa=NLGF
k:you leave	1ZZGIKQ
k:you money	T'6~HR2
k:you month	?XZOUBA
k:you must	OlH9MEG
k:you new	?DaD^BV
k:you not	>FTU[HU
k:you notice	ADaFE;]
k:you offer	K>IK?hK
k:you owed	[,CFWIV
k:you paid	1)Kfp5D
k:you pay	aJ7AcQ8
k:you period	U@nQE;:
k:you permit	_RVDBM;
k:you please	BUPC=Mc
k:you premium	Y8HOTWB
k:you price	Kg:4@M]
k:you received	6]Bh:GT
k:you refund	,TGiO@E
k:you renew	1^Q3P-]
k:you rent	IhR=H;D
k:you send	?PCZLTQ
k:you starts	"DKVVNb
k:you subscri	WFa:S0L
k:you tell	9NUGZPR
k:you thanks	EVDI_9L
k:you trial	"M~:"L/
k:you unless	GhBE:NH
k:you valid	EX^8G)O
k:you visit	6<GNcCe
k:you want	HFjBCFM
k:you we	<TM_TAQ
k:you week	[VX59RD
k:you within	:OJ^c>E
k:you year	=ZXQMHJ
ka	;[VD?GO
kaap	SHA:XAN
kaap mutual	SHA:XAN
kaart	JiA=1QD
kaart ⏎	<g;HBD?
kaartje	AYOHGZ=
kabel	@JHE>Jc
kade	I<FQYYN
kaffee	GP@?PZR
kaffee und	M@BDTaL
kalender	8<;RY[N
kalenderjahr	Z:I>9C]
kamer	EbABYG9
kan	Z=ZFEKL
kan de	[C_J?NB
kan ook	d=SHAMH
kan t	<=bBFZ>
kan tot	O"fXA7L
kann	]J;TEXN
kannst	@9=FjJ?
kans	P@cK@J?
kantine	;8P?F?e
kantoor	RMLV?GS
karen	UXC=PIK
karim	_OH:1<Z
karte	:iDG[S2
karte .	E<PWWFQ
karte ⏎	BbGGTG;
kas	GUNA@GZ
kassa	MaU>;F?
kasse	A;5GO>h
kassel ⏎	R@XESIW
kassenwart	X<ACcI3
kassenzeichen	s>A;9C7
kassenzeichen ⏎	n@BA6D<
kassierer	f@A@OE8
kater	SVF8X@E
kaufdatum	?gC?9==
kaufprei	]IJ;QFL
kaufprei ¤	]IJ;QFL
kaution	PRDf/>0
kd	SXOUO:3
kd nr	W@TSMHH
kd ⏎	TaG>YB;
keep	MfT0NFG
keep a	TcOIDJ;
keep it	ScHDJ>=
keep the	N[PD@CU
keep this	*EEPdS_
keep with	ElHH:A/
keep you	@lMV;>-
keep your	gQP4'WR
keeper	HPGCCGa
keepsafe	JVB?aK<
keer	gQ@BT>=
keer ¤	b<JERJH
kehrung	_AGD;IY
kein	aGHA5VQ
kein sepa	pJLD3LG
keine	>e6QNHQ
keinen	bVTC7G6
keith	<@aME[P
keller	f@59>TP
kempen	^S>ENGF
kennel	QXM@PAN
kennzeichen	iK793>U
kenteken	=g@=L=P
kept	H[J3D-^
kept for	AfUJ=J;
kerk	GSB?UYB
kerosene	IGL>bFI
kes	^CNQDa;
kestrel	AE;WaDO
kettle	SBPMN7[
kev	;OT>a]A
kevin	aVXB<R7
key	IO?#]BX
keys	HpAAXA:
keys .	9fJCWW3
keys are	PaOK@K;
keys on	<gE@=AO
kfz	_ARJ>CU
kg	?]7[OT.
kg ¤	S:J7P[E
kg ⏎	ZN9a<O+
khatib	>NZKVKO
kia	AJ[O>aH
kia ora	9J[PAaH
kid	aVF;<:J
kids	8LO/MfH
kies	LZ=:XAU
kilo	6KaGEEX
kilowattstunde	6Pf:>;G
kim	i?IC8DJ
kind	Em:QP.7
kind :	gIJ@DJE
kind regard	9U=B]HX
kind ⏎	9n><9A7
kinder	9ZKB_?B
kinderen	?NM69]S
kindergarten	DDGLOIa
kinderopvang	MCB@aFF
kindly	jJRGT6.
kindly let	n;R=7H>
kindly pay	fHNMDKH
kindly remit	bGNK@MK
kindly settle	hDHF=JD
king	P8N96bG
kiosk	?YXIEW>
kirti	a[IAAE8
kirti mandir	a[IAAE8
kit	N=EWUTK
kita	YOF0T;O
kitchen	MI7CGeG
kitchen ⏎	AGD;7[[
kl	hGB90?]
kl ⏎	aRFA@GL
klaar	K=LW6Ja
klaar .	O3JE:Wa
klant	HQSN[E4
klant :	<EOY^NK
klant ⏎	B;WFbK:
klantenservice	?ASKCK[
klantnummer	Q;?P[FB
klantnummer ⏎	M>EI^ED
klasse	PFJPA?Z
klasse b	d<IABIW
klavier	aRX8:@>
klein	hW<G9J;
kleine	=LaAP_+
kleine lettertj	QPLMZL?
kleingartenverein	TV8T3;N
kleingartenverein sonnenhang	M9B[=BY
klick	:NgD<G<
klinikum	MTE3bA9
klm	WEJF6J]
kloofnek	VDH?VJT
kloofnek primary	WFI?VJQ
km	aEF+a,P
km h	iKI?M>9
km ⏎	aWP:N?+
knee	M:W9a<R
knock	aZ?I4X.
know .	a4PR>XQ
know by	"BQ4:Ow
know that	NLCAbEH
know where	K>RB;Ld
know you	LaFY<S5
know your	a9V@[K4
known	9ZVZELK
koffie	@_P?9:T
kom	URF:5Fa
komen	MH;?X=f
kommen	^#m>;W6
kommen sie	I5_GFZL
kommt	KIPb9/P
kommt am	a3KTM:N
komt	aRHFA8S
komt er	bROG;M;
komt op	Z4W@@=T
konto	a*:qP@"
konto .	E=Ct>3+
konto ab	IFC8iE>
konto abbuchen	aNNLBNM
konto de	2JHVhMF
konto ein	SV[<MK@
konto ist	f???MI:
konto ⏎	K>YV:MW
kontoauszug	15@6NEn
kontrolle	I2X8N:h
kopie	W=N2UAY
kort	?@N9aa3
kost	OLaB7=M
kost ¤	@[]HD@2
kosteloo	RTNI=JR
kosten	aM=LF5V
kosten daarvan	dLIM@NH
kosten te	bMJNDNK
kosten ¤	^QCTEA3
kosten ⏎	WILYAJ?
kostenlo	7MaFBPZ
kostet	T@X-0,]
kostet ¤	WJZDC@F
kowalchuk	FU:_aC%
kowalchuk ⏎	SZ@?_94
kowalski	W:M:QBa
kowhai	H>]AGIa
kr	s@%JJ""
kr ⏎	c).NY,(
kraan	]AWS<D6
kraftwerk	PZ7DOEY
krankenkasse	C'Ga^3I
krankenversicherung	^KLV<LM
krant	6bL@WB5
kreditkarte	EYQBZD?
kreeg	LH@?aJW
krei	_YKI@J:
krijg	^ILWKF9
krijg je	KNOXUI?
krijgt	'X?iPaI
krijgt een	gBH@AMB
krijgt u	'cJNVYG
ksh	w'4VWQ"
ksh .	X>I>aU7
ksh ⏎	j0=OKX)
kt	Qd=INB6
kt ⏎	DbFFRE@
ktr	RKHE@KZ
kuiper	U?Cf;A:
kuiper ⏎	M?Cg>A;
kulkarni	8<IaUHU
kunde	bcG>;?0
kunde ⏎	WdO>5E5
kunden	J=KTXIW
kundennummer	DQF;cEF
kundennummer ⏎	FRK;aEH
kundenservice	T=aGTM?
kunnen	UKPB/@a
kunnen wij	U=GJAHa
kunt	YHK:VUK
kunt u	KFD@aaN
kurz	Pl=;K@@
kv	HPCa4<F
kw	<OGTRXN
kw ⏎	QMB[SJ=
kwabena	@VEL?E_
kwam	UM6X?EY
kwartaal	O0S<cH=
kwh	ZT?NQL7
kwh .	?T^E>Y9
kwh ¤	O?@OTGV
kwh ⏎	ZY6MV;,
kwijt	Y:WX;I?
kwijtscheld	AHECeLF
kx	DPPRD9[
kx ⏎	:DNBMBd
kxd	WaIDKI?
können	ETY8YIJ
können .	E1k<=X4
können den	L>SU<KW
können sie	D_I9c-F
können wir	]Z486EY
küche	WBI>3ZW
kündbar	9.o?O;-
kündigen	lNa0-87
kündigen .	JWU=1AL
kündigen sie	05wHG>5
kündigen wir	w7897G>
kündigung	9Kb-^9@
kündigung .	RYFIUJ>
kündigung bis	>:lF;F8
kündigung ist	,S79]?Z
kündigung muss	KBcK?J;
kündigung möglich	IAbMFLJ
kündigung spätesten	ICaNHNG
kündigung vom	AaF?YK1
kündigung ⏎	Y=?BaMC
kündigungsfrist	?DaCH@O
kündigungsfrist :	O;aKCJR
kündigungstermin	98fBH@>
kündigungstermin :	=8gC:@?
kč	a%)KG(Q
kč ⏎	N*.QU-V
l	5OEK[@b
l .	>LOXLQR
l ¤	M9E:d@=
l ⏎	UI6O<8a
l'a	?PIBQG_
l'abbonamento	THQ7Y8G
l'abonnement	XA]A<X5
l'accueil	HhCIAHH
l'acte	YGES>U?
l'addebito	O6a@aG:
l'agence	IbJGLG=
l'anno	T>aGNK:
l'année	J?aRGUN
l'année ⏎	UPJA8EY
l'app	G^G@UI=
l'appartamento	NPJZ@G?
l'appli	_JIGUH;
l'assemblea	D@WFaLM
l'assemblée	KCKW>Ha
l'assicurazione	fDMJ:KI
l'assurance	eUAG<KA
l'assureur	IaONIHE
l'avance	dHaE<J4
l'avance .	OPVJTL@
l'avis	=ASBaK[
l'eau	MOXC8DY
l'enfant	eUDIBK=
l'entrée	QZ;F>TP
l'ha	?5[AaHM
l'hiver	EJY@QPQ
l'ho	_6J@ZD9
l'importo	E@A^[H=
l'importo sarà	7HGYaKG
l'iscrizione	VSSIAI@
l'ordre	fY@<<I;
l'ordre de	gLGGBMC
l'ordre du	bIEIFLI
l'ufficio	WSYJAM=
l'ultima	OZ@JBLX
l'échéance	SQS=YI0
l'échéance .	TWOBFM=
l'écrire	A;mLGND
l'équipe	-R[V09]
l'équipe de	@NWA@Ea
l'état	HPEY?DX
l'étude	[8=JSOI
la	TZL=N>Y
la administración	]?SKBNQ
la app	YHa=:F9
la aseguradora	RYG@TID
la baja	>LiBSF+
la barrière	EaQJHI?
la boîte	XUXB=GA
la caisse	=@a<bY9
la caldera	>UTHXKB
la calle	DZDMT@U
la cantidad	>DG9kG6
la carta	JOB:^CQ
la carte	=ZIW8CP
la casa	Re5C:Ka
la cobertura	_IOOFJ;
la compañía	R?LTGNT
la comunidad	l:UC<ID
la consommation	N:hNLNE
la copertura	W?YKFOH
la cotisation	g9_B6F8
la cuenta	X;O]>>O
la cuota	T@_GNAG
la de	TSLFYE9
la dernière	N[WIAI>
la derrama	SEDFaL7
la deuda	gC<K4MU
la deuxième	^=@BVZ9
la disdetta	AOfCGI0
la empresa	VDUMUM?
la encina	V;MDOJV
la factura	OEOa8ER
la facture	QHb?JHI
la fattura	Y5a=PJ9
la fecha	Q@QUTMR
la fianza	Da?X3CM
la fin	SLeC:I=
la formule	=eFJFU>
la fornitura	nHFD8LF
la galette	aMO@9YE
la garantie	HaEIKUA
la garanzia	?TKD6Md
la gare	I8WGSLY
la hora	Q;SaDMG
la informiamo	<V[NENC
la invitiamo	kKBL=NK
la junta	Z<@@_HF
la ley	l<GH:NA
la ligne	FBAGaKN
la linea	JYEDWJ?
la liquidación	PV@SOMN
la lista	YY6Y;EK
la location	QcFD@L:
la macchina	R=BHULa
la mairie	??OA>?g
la mano	A=RV^M@
la matrícula	R_AY:I=
la mensualidad	E?LZaL>
la misma	Ka>V;LW
la mitad	[UQJIN=
la mutuelle	Pi@BBE9
la notification	dLDLFNI
la nouvelle	MXWEQI:
la oficina	EeJV?L7
la otra	W9eKJNE
la pileta	SSRK@KD
la piscina	JXMHUL@
la place	MP_F;EJ
la plaza	SC[?@HX
la police	aFOM?MI
la polizza	aCd8AC0
la poste	aPSJ>MI
la potenza	cLELELK
la preghiamo	hRH@CJ<
la première	Xb.AVGL
la prima	[SLR>M?
la primera	a3a:9Q:
la prochaine	a]8EBJL
la prossima	T4_Z<L>
la prova	2OgAC::
la présente	aKHJPV<
la próxima	BHdEPLN
la période	>?gVVJ9
la póliza	]MWC3G?
la quota	^4ISMFL
la rata	R?;E_MH
la reconduction	N<eLCI?
la renouveler	CVWKDG5
la renovación	3FiH?C:
la renta	7MaA_I<
la revisión	I[PIVI?
la ricevuta	O?FITNa
la réception	X;]H9LU
la régler	bIDNENL
la résiliation	[ADFWA=
la saison	FJeH<HH
la scuola	;]QH?G9
la seconda	Z9<FSKX
la sede	A;:VXK_
la segreteria	8NhESG5
la semana	?<eJLJS
la serrure	LVIHZJ<
la sierra	J@QJCL]
la signature	_BB>ZM5
la siguiente	?:gESG<
la solicitud	>aDZ:JP
la somma	W<>d?A2
la somme	L<@SaC9
la source	<EIa?KV
la sua	ERAZU8O
la suite	M9aHWI<
la suspension	aILJDLD
la suspensión	cMJHFNF
la tarjeta	LGZ8PIZ
la temporada	7RgG?K5
la tienda	_E@9Va9
la tua	KP>OUVQ
la vega	NT?Z;LT
la venta	9aGW=MO
la visita	[SSF;NB
la vôtre	J>JC>Gc
la última	OaFLKND
laat	:NaI@;V
laat het	2Q_XIB<
laatst	LFZYNL@
laatste dag	0T_?KW.
laattijdige	ZHVK<NI
laattijdige betal	ZHVK<NI
lab	ONKH?Ba
label	WaL@R<C
labor	DBC8V<a
laboratorio	V;?9WBU
laboratory	a>LF3Lc
labour hrs	aELBPI>
labrador	RKUG<KX
lac	9QS[F@T
lac ⏎	8LTaKAS
lacombe	_LTO8HF
ladder	IJPaNF=
ladi	ZSA5:UE
ladle	9bR??^3
lado	7R_IVIA
lads	b:C9N8W
lady	V=QGYS=
lag	>5ES]UU
lage	SFPW8J[
lago	U<a9H@S
lago ⏎	VGSHWL?
laisser	<@aBWLT
lake	XN>2NNR
lakeshore	IBJDV@a
lakeside	5K?9TdS
lakshmi	bBGKIS;
lamal	HGEUaN?
lamb	QS@95YO
lambrecht	a;O9[I>
lambrecht ⏎	W?L?_K@
lamp	J3U^+XT
lamp ⏎	O7Ub<CT
lampada	VDYHRH?
lampade	VNYL=NC
land	BM6SQ5a
landkrei	AcAB^FD
landlord	-j7_Q7B
landlord :	<fFDWIB
landlord gas	GrKEFJ%
landlord may	G8ROMNa
landlord's	GgC:7@J
lane	GEN81Et
lane allotment	AO@F2Ig
lane primary	ACLIRIa
lane surgery	B?JJIHc
lane ⏎	RRLD(:a
lang	CTS=;_N
lang .	QYDWJM>
lange	EeFCQG4
langer	D2f@>G[
langer dan	>?[BEI^
lantern	3Q<;VaP
laps	c[LJBU"
laps on	]ZO>QL,
lapse	Ef:6@@F
laptop	PIT6Ae2
larch	7^=O[NN
large	S5@C;X]
lario	FYEC[F@
larkfield	SSZSW;.
larkmobile	?AGN[Z0
larkmobile ⏎	?AGN[Z0
larkspur	O<?D_ZC
las	ROL?ADa
las :	8aI>I@]
las clas	M>FWQLT
las cuota	aAE>3J[
las h	RK[X@J8
las hora	RYCJYN@
las misma	BMaLKNA
las molestia	J?BGRLb
las obra	RX:JWLQ
las part	L5eLPNC
lasciare	9VTGCGO
lassen .	:SJZ@LY
last	MYJ.[FM
last .	6^>BMf4
last chance	KM^C6Z5
last date	t4B234N
last day	9JKWU[L
last days	ZcFF>D;
last lesson	Oa<FCBX
last of	>^ZDWI5
last on	U?J@aG6
last one	SVQ7W0>
last payment	fAKKAZ6
last three	ZaGMJL<
last time	RBA6XJV
last two	Y^@@ED<
last until	7cUA76I
last visit	X^@E@JJ
last will	9?JGFJj
last year	eR72S8L
last year's	B]>>74a
laste	mAH94J;
lastschrift	8.8,~;J
lastschrift ⏎	7HQLhMK
lastschriftmandat	qCD@1GB
lastschriftmandat erteilen	aNNLBNM
late	]-GLAV[
late .	XBC]7NM
late charge	WQLK:MZ
late fee	JJDAaZ;
late payment	[EQKPE9
laten	@b:EaFF
laten weten	U[>KILV
later	aEiI5:A
later .	LYHJL?S
later is	RJYE8HX
later than	f5iP,D=
latest	l%FN"YK
latest .	e-Ud.2=
latest by	ZG<BBIV
laufen	E?^KFNS
laufende	9VaF?K3
laufzeit	<O_AMQL
laufzeit bis	<QaKWG?
laufzeit monate	=XPLEY?
laufzeit ⏎	JAbNGOC
laufzeitende	H8iKBEC
launch	U>V>M]<
laundry	8WDM@Cd
lausanne	K^S>YH6
lausanne le	DTRC]M@
laut	H;RZT?Q
lave	Aa8=R]5
lave linge	<iCE>ED
lavorativi	MFeLDMD
lavori	XQK;/=a
lavoro	WJ99PCU
law	S]LR0<L
law ⏎	PDLaAJ=
lawn	2UH3eVP
lawn care	>GM<SV]
laws	b=SFIMR
lawyer	HCQEEb8
lb	?eJGPF<
ld	>AMCbA^
le .	RMTbI>1
le :	?eTRQA.
le au	fDD>AHA
le avril	@RNV=JW
le bail	NLfC?F.
le box	:cUA?I=
le bulletin	X_8>YI7
le cobrará	>:I[QHZ
le compte	[=AXRE2
le contrat	Q>jRKG'
le copie	?SGGGKa
le damo	EX7c@H<
le devolveremo	<WHbCJ?
le dimanche	??X>BbK
le dossier	f>>>@DU
le décembre	RCCXN/a
le délai	N>HXWKR
le er	Q*O/UDh
le et	ZMOS>JO
le février	KLR=G[P
le goff	UYDK9DL
le ho	[Y=DMM>
le informamo	PQ69UFZ
le jeudi	KMGLMb6
le juillet	[6]B9<Y
le juin	DOaC;FS
le le	GSMH_I=
le lendemain	O@_NLJH
le locataire	?MbOKOG
le lundi	ZOaK>H=
le magnolie	W?VKDMS
le mai	@;XCIW_
le mardi	KMO@O8]
le mars	@fPG8>R
le mois	HNK_GL?
le monde	GNTKWV>
le montant	i@MDNI;
le nous	9]XU?H>
le nouveau	K@MKYLX
le novembre	d5DLOE8
le numéro	[_BIAK=
le octobre	XCNR:UR
le par	ATD@eEA
le petit	;JcF?JL
le premier	?;Ra@W?
le prix	L>eOMNK
le prochain	<CSTTKV
le préavi	;9dIDHM
le prélèvement	gIB?ELD
le recuerdo	TRSLQN?
le rogamo	pUGD/LB
le samedi	]9CFTYE
le septembre	S@<GVHZ
le service	TcE>6CU
le solde	hF>CQJB
le spese	P@FGaLE
le sur	AGD:Gj?
le trésorier	C=A@bFV
le vendredi	TMYOQD>
le verrà	;HLbSKH
le virement	@DIg@JD
le ¤	O@F5WDV
le à	TNTQO8B
le ⏎	I_BLM3Q
lead	M7JBV_J
lead to	NCK@9aG
leaf	JME9QKZ
leaflet	D7JTDi;
league	YJI>[N5
leak	FZ?S^7B
learn	B3L<MfM
lease	'za(209
lease begin	QW9F?Aa
lease ends	?[ZL@K/
lease expir	FHaMLMC
lease is	O_QDAK;
lease renew	G3RONNa
lease ⏎	:ZCJGJ]
least	X@gGBLJ
least days	X>eK?LN
leav	M>NSSTL
leav .	PYPFTK8
leav us	J.YULEZ
leav your	lEH2G=4
leave	@JhSI&V
leave .	EOf75:]
leave at	C8HFYFc
leave begin	?8He>EP
leave it	jGAQ@5D
leave the	K1a9CVU
leave us	47beP>9
leave your	0FM9h@a
leaver	@X[VHL?
leclerc	aWX/G8A
leclerc luc	^PGH;JQ
leclerc ⏎	PWQ?X>:
lecteur	M[QGS=D
lectura	MLBSL@_
lectura actual	bNOLCNL
lecture	9KJ=CCg
leden	;Q]HGKT
ledger	ODEDaI6
ledna	J?E?bF:
ledna ⏎	J?E?bF:
lee	O8R;I:_
leed	A^@FV9V
leed ⏎	VUFMYN<
leeg	I]?IHMP
leer	[SRE<X6
leest	BYUJCI<
left	8sETPH2
left .	5_J2R_)
left :	FeW?E27
left for	f<S5FKS
left in	[2a?FCX
left of	GC^GB@[
left on	4jBSO;1
left over	25EaYHX
left the	HUL<aE8
left to	+CU=e>b
left us	6aIZFH:
left with	HRE_<FK
left ¤	bAPV5L=
left ⏎	Ou4P/5,
legal	R@QG*^]
legale	i1KBGEQ
legen	,b]<9S1
legen .	:U_GFH<
legen wir	8aRA?X;
leggen	HB?BSc;
lei	QPCXD;W
leider	^g;D'BP
leider nicht	KgJ64DL
leistung	m84AHGR
leisure	AJX?X>W
leisure centre	J:YAOC^
lekker	=FTXWKB
lemaire	MHHQ7Ib
lemaire ⏎	MHHQ7Ib
lemon	CCWW==Y
lena	Mg?S8A6
lend	>k?8;>R
lendemain	M?]LAIW
lender	DYF?9Fa
lening	Z8A-75^
lent	ZK;T@ZD
lenz	TCMBC?X
leo	e:VO7<A
leonie	HFKK:Ha
leopold	:_Ra9FG
lerato	W_KCQI:
les	_;FCMTS
les compt	^U<S?C<
les deux	TZBY>V6
les factur	LIbKFNE
les frai	GR?>3g<
les jour	a=LTESO
les parent	KGOMaL;
les petit	LDQ?aDM
les tilleul	V9MF>J_
les ¤	U:6WbB5
lesen	?GMNDb@
lesen sie	F@UWHWE
leserservice	BM]>AX>
less	K;RZOe+
less than	@Ta[5QB
lesse	MSO[CK?
lessen	RPT=RRD
lesson	QC_&EcG
lesson :	cDSB@D=
let	QXQC<>R
let it	TKV307d
let me	?XPLRRR
let op	GNHE@c@
let the	MKJP]<D
let us	^KZP#CJ
let you	JiE=V9;
let's	lSE?>A5
letra	aVRM:LF
lets	3pOON53
lets you	:e[DA?5
lett	4c8C_@B
lett us	?OEIZKR
letter	R4D+mA]
letter .	f=@+FMZ
letter is	@:aPYGL
letter of	67A<n@W
letter with	O?FZ@J]
letter ⏎	F;J:^YQ
lettera	^OGSMJ?
letterbox	WOZIET=
lettertj	QPLMZL?
letting	Ga:^J>B
lettre	C6s>UR*
lettre recommandée	S;fILL;
lettura	O<@98?p
lettura contatori	=@JIGIc
letzte	a^B5ICI
letzte frist	a<A?4IX
letzte mahnung	cG=JQLC
letzten	O[9DKEY
letzter	EMa2Ba7
letzter tag	:KZBB^9
leuk	GX:FEDd
leur	EJW=ZBT
levante	W/F56Cd
level	JWVM2-[
lever	P9B]0[3
levi	WGW8UCK
levy	i777[BA
levy for	d<D;S<=
levy ¤	aUE<P@A
levée	1DCUOIf
ley	gKDHMM=
lezer	Q;J:bC4
lezioni	f*^=@BF
lezioni di	j2@>CE@
lf	U[@HOLB
li	L9,gX8K
liability	TZT?RA:
liability ¤	?]YKIND
liable	k7]>8D6
libero	:IIBN@e
libero ⏎	@>ACMEd
librairie	:N?^T=H
library	SC.<M:i
library ⏎	aBB@E4Y
libre	-MH:6Wh
libreta	^KEBZB7
libretto	;;YB:@g
libro	8ODAKCi
licenc	9_VKZH9
licence	ViU3HF'
licence .	SWTHPD6
licence for	AcQKGH?
licence is	]BPG6;T
licence no	Z>EHXEZ
licence number	]JGV?GP
licence renewal	a^CJAM=
licence ⏎	^^<9RN#
licencia	=bS?IAG
licencia de	>_aF>E<
licens	]SB<P<F
licens ⏎	YN?ALBT
license	Ue@A5W:
license ⏎	FmHHED0
licentie	>W^FJK@
licenza	:c^E<@@
lichtbild	Ch@LFM;
lid	_Ia1KL'
lid .	Q@cNJMD
lidmaatschap	U=fMAM:
lidnummer	K_;D;W?
lidnummer ⏎	K_;D;W?
lieb	VECAaG?
liebe	PL?aO.Q
liebe eltern	OQU;PBM
liebe familie	VLMTPA?
liebe frau	SbAW(@J
lieber	?aJcK5*
lieber herr	Na:[7@A
lieferschein	?4;g19L
lieferschein ⏎	86;g1:L
lieferung	O+SaBY@
liegen	RNKY:[C
liegt	QUFN?JU
liegt bei	YKOI2D[
liegt nicht	fGIF<LD
lien	aGI5+SX
lies	CELKbNC
lieu	G;D>cXR
lieu de	9[CONb:
lieu le	O:W<a5D
lieux	F[B]EG@
lieve	;4NCXCe
liever	KVgA,B*
liever in	aMHMGOM
liever niet	=ObF?G9
life	3G/aHRc
life .	D/EKFRn
life assur	=TFWNIS
life assurance	O<IIQNZ
life cover	aaBD;H;
life ⏎	>];PFRN
lifeboat	2@ITYDc
lift	a"Q'PKe
lift a	X-WAY?U
lift maintenance	M<gONN=
light	JKD=T[O
lighthouse	RIZ<V?N
lign	M]SLFH<
ligne	UGNDJ1X
ligne .	X7aTQC5
ligne ⏎	aGCBAHU
ligplaat	AVS@IGY
ligt	H8NZE>Z
ligt klaar	TK5_AEL
lijst	=[UDXH8
like	O?[&ELi
like .	I427.an
like a	.a-AaYR
like it	[=a:S6T
like the	W0d^;D3
like to	?La:0@a
like you	=aZITG8
like your	V1YED[R
lim	QHWKO>T
lima	6PHe4AF
limit	LaP>.aF
limit .	QOD72aQ
limit ¤	HZL>[MG
limite	[UXKEG*
limite de	g@YS4C9
limpieza	l1I9E9Q
linde	YT;KBBZ
linde ⏎	T8?PIC_
linden	@NFR@[D
lindenau	^?@U:LZ
lindenhof	gI@5OAH
lindenstraße	B:BCCEg
lindenweg	<>;UeCH
lindenweg ⏎	AEEVaD=
lindgren	;9KR<Fg
lindner	T8EQW?7
lindqvist	UHM2USM
lindqvist ⏎	>KK<gHU
line	EZ;<FQ[
line is	NQ:XEHU
line ⏎	A[@:A7[
linea	aa64AN6
ling	>bKVIC:
linge	OcF>?KM
link	B5IA<tS
link .	F[XB9a;
link ⏎	B=YMTFW
lion	F?@99Qh
liquidación	^J9ZDQ?
liquidación de	]7;WHSH
lisbon	D<FRX9a
list	U<R%XJX
list .	YCX>^G9
list for	O/5>Y3l
list of	;[R=>E]
list ⏎	BADC;Ob
lista	T[6XTCF
liste	EeM?:DK
listino	fHXE=J<
listo	aIUG>KB
listo .	aJQG?LC
listopada	iMOB<OC
litoral	aLAU9FL
litr	UFK?NVO
litre	_IM:>VR
little	P><N:Hc
little acorn	I7APU:^
littoral	<?6aR^T
littoral ⏎	BE8RZXa
living	1?Mb9]U
livraison	H2Mc*YA
livraison ⏎	>;He?<J
livret	6AG358n
livré	TQCU4WH
livré le	ZVJZ<D<
liège ⏎	=ZZEQIE
llamada	_?[F>JC
llav	;a@[LJI
llave	^QKJLH?
llc	SZFJ*QM
llc ⏎	QTIK3TN
llega	<Qaa88B
llegada	8SMFbGT
llegado	Y?]MGM@
lleva	CW[M6TB
lleve	_J?HUF=
lli	6TRDbH?
lm	<a>E^G=
lm ⏎	=]>G[H?
ln	@XKHCIZ
lo	KWVZT>1
lo contrario	a-g<KL=
lo de	M8YY9KP
lo dica	1XRD?EQ
lo hace	aUFLBNA
lo que	Q_CRKE>
lo sportello	BSLW@LU
lo stesso	L?VKYKE
load	[1a]6BO
loan	EH7=UMb
loan number	QSOE@MW
loan ⏎	TGKZR9@
local	@P:<OaW
locale	MUF?UBP
locataire	MbWAID2
locataire :	bRTH7J?
location	MeV<,@@
location :	KcJJBGK
locatore	@bMJCM@
locazione	8kCH?K8
lock	U^O*TR/
lock in	I_N=;].
locker	JaP4a=1
lockridge	_k8Q&+=
lodg	a5=RUU8
lodg by	pAC;IF:
lodge	La<PU2A
loft	I=>MT[V
loft ⏎	MJLUWM<
log	TaI<I=B
log in	TbK@JB4
logement	SMKOU@G
logement :	a<WW@KD
logistic	>5KXRHZ
lohn	@U;KAB_
lohnabrechnung	>CEfD?=
lohnsteuer	72=i;=T
lohnsteuer ⏎	AAKbHIE
loi	cKQEIKA
loire	X6NAaDR
loket	]RLU7HE
lomax	FCT>GJf
london	@UQ>bAE
lone	MUBVPZ5
long	IUH,RIY
long .	Dk;LEF<
long as	KCX:Y5^
long term	OALIDLb
longer	Ci?AbD2
longer .	FaD;ZCE
longer be	JcFMKK<
look	JU<WB;W
look after	M^RLTA=
look again	A<JNWGa
look at	)b;YBDW
look for	LVK^9GE
look forward	XPMI;EV
look out	X9Gc8H;
loon	a@E[;H<
loonheff	@@Gf?G=
loonheff ⏎	BAHcBI?
loonstrook	2=GaVD=
loop	GVPI>XU
loopt	;jS6?M@
loopt af	>qC=1@+
loopt de	^>ROJOI
loopt het	@=gMFLC
loopt t	>:O?Va/
loopt tot	FgQJ@@D
looptijd	2acBGG7
lopende	<1tJ>L9
lordo	0<Zn:C6
loredana	R[;CAGV
lorraine	QAI<XLS
lors	=EWX?A[
los cinco	MLP_<G>
los interes	];[GGKD
los primero	>MRGTVT
los que	I<bKNKS
los recibo	]AKKUK>
los vecino	OA?KRK]
los ¤	c=;>WC8
lose	@P9JQ3c
lose you	=]C?aC7
loss of	S<XJDJa
lost	AxO,><E
lost .	Xk:3F7-
lost property	R=W?DLY
lot	[:VFXM<
lot .	KH>R7cD
lot ⏎	_HV8L5I
lots	g0:K0YE
lotte	]ZRB8D;
lou	G2W7]7b
love to	[IJ=@^6
lovelace	?i@G9LB
lovelace ⏎	?i@G9LB
lovely	aCNJ]8A
lover	;1GA@p7
low	N1IVCRa
lower	TO]R8JF
lowther	@YMa>DL
loyer	ZZI.VS,
loyer de	a7L<UGF
loyer ⏎	F=GAcJE
loïc	U]WJAD?
lp	3TI^MBS
lp ⏎	5RJaGBU
lr	VcGDJH8
lr kxd	WaIDKI?
ls	VaG>YHI
lt	ZeAH;G:
ltd	LFN]T?J
ltd .	TNP=YEI
ltd payslip	AIMbMKI
ltd ⏎	O@IfQBE
ltda	DOW>;Ka
luc	cF]@><=
luc ⏎	h8PQ<H;
luca	CaILO=L
luca ⏎	A]RJ:IR
luce	USJNPC:
lucia	9DLT[M]
luck	38Hc[CR
lucky	9DLRBf;
lucía	SCNM=I^
ludlow	TJOH@ZN
luego	XFcA4EE
lugano	[MZG:L@
lugano ⏎	[MZG:L@
lugar	WZEE8FP
luglio	>aRA6AM
lugo	S]=IIED
lui	P?XTR=O
luis	FM>[VHM
lukt	aGML@NH
lumen	HZ@]OJ9
lump	B5?dW=M
lun ven	G;SGZIa
luna	Si9?4:K
lunch	7:>11[r
lunch ¤	@JN=<eA
lund	;O@;USa
lund ⏎	DAGAYGa
lundi	QE_NB>R
lune	MFaL-<Z
lune a	RQOY=JH
lune de	U5_<9AW
lunedì	=AW:F[a
lunedì gennaio	:LcI=KU
lupita	X@ZI<BZ
lust	>PaZAK>
luz del	R@PW9HZ
luz ⏎	VBKB9L[
lycée	E>DR[DY
lyle	F<OBaWT
lyon	3SIGVGh
là	J8aHJJZ
là .	R8MZ8QY
länger	NKU[8LO
länger als	QSM]=N?
längsten	d_I=<H:
längsten .	hLDCCMH
läuft	:ga88DD
läuft am	T]H<T@B
läuft bis	=3mIBGK
läuft der	OL^K>MA
lì	nR2HMH?
límite	^SV:/EM
límite de	WWOB-LX
línea	>66Qb;_
línea ⏎	@8=OZ<_
líquido	3=Hq7B:
líquido a	DFLaEJB
líquido ¤	BEMb@GD
m .	NTBD]>N
m februari	F7K]W.V
m januari	;EP;@]V
m n	DPR9aGF
m pesa	U;DdU;3
m ¤	I9HDaDZ
m ⏎	CdFa;IF
ma	a0H6AGd
ma part	aIGMJLH
maak	qT/M0AD
maak het	r?=B9H=
maakt	g>G=@AT
maakt u	eFKFEJE
maand	JMbX"=H
maand .	9RRa-=V
maand van	M8fJFJ:
maand voor	@SaOKK=
maandag	Q=]>JUI
maandag januari	MLX?OW>
maandelijkse	>BDR<Ga
maanden	UaO@NO-
maanden .	YMWIAW8
maanden en	Ra@MRMC
maanden na	aCQNBNL
maanden voor	M5TL_M>
maanden ⏎	UaBLDLB
maar	^5CSc=?
maart	@OaP?<[
maart .	AOJEO9a
maart en	aUVE:I:
maart ¤	PEIZ<VB
maart ⏎	OZPOA9J
maat	73FoP@0
mabel	GW>AaD@
mac	=_W?<FR
macchina	O<IHSK^
machen	4f[M5@,
machine	3ZN:K3_
machine ⏎	@[TKBJV
macht	fU[13A3
machtig	V@GGaJ@
madam	DkIP=a,
madam ⏎	OWMS>^8
madame	KY>NGHY
madame monsieur	HL^@6RR
madame nos	PP@I[MP
madame ⏎	Da;WPAO
made	IJ5]OKT
made by	LCL^8KQ
made for	;PTRYVE
made on	3XAXY=X
made the	YUIB]H5
made to	H=CHDUW
madrid	QY?99J[
maes	IUJP]A8
maestra	T>KC<DW
maestro	H^JZ<D;
mag	Sk5EV;9
mag .	aYAO2E?
mag u	;cOHWJ7
magasin	DDS7AYa
magazine	KOSG[D5
magazzino	E^VBIK?
maggio	AP[:FSQ
maggio .	KN]ENG<
maggio ⏎	FDNF<[Z
magister	_aHBFM@
magistrat	YCC=Z?K
magistrat court	T:E@aCM
magnolie	W?VKDMS
mahnkosten	RC8DeM=
mahnung	f:/;eG4
mahnung vom	JJ@EbL@
mahnung ⏎	hHBHFID
mahnungen	jHFDALF
mai	JNKE@M]
mai .	LHT<QGW
mai ¤	RHEZGD@
mai ⏎	:a?CAQO
mail	DYakBF(
mail .	QE]WSA:
mail a	WTKTTK7
mail by	<AGbQBI
mail genügt	@@gLGMG
mail it	R?E]:CK
mail to	h,S8NA^
mail you	2HKf5H_
mail ⏎	Q];aS9*
mailbox	RcFYAD9
main	TIK0GJb
main d'œuvre	]XGBHN<
main st	aQNDFGJ
main ⏎	CFGDGIb
maintain	a6H:QCT
maintain sufficient	_CJ;RDA
maintenance	k2[K#5R
maintenance bill	bLNNCPE
maintenant	AaNKME:
mairie	ILKCL2d
mairie de	KRJJR:V
mais	VJWCO=J
maison	<G@T=gK
make	lOA>BEH
make a	Pc@BH>9
make check	gOOEBOG
make it	[:GT9RJ
make model	FdNKHN>
make sure	dOK;Q@1
make your	d@GC=EW
make ¤	S@HTXB>
maken	S69c:=Y
maken .	^?J<FCY
maker	0]K9Qa8
making	DSI=<bI
mal	VA^MVD&
malabar	>YC>CJU
malati	TECQXL=
male	R>NS7Hb
malerbetrieb	iAIU7D<
malgré	fA?I;LR
mama	d85W/6R
mamani	ZSSL/CJ
mamani ⏎	_@GSDL>
man	^)LK%R^
man .	a?GB@=[
manage	gOH?;GD
management	VSF=MKT
management ⏎	bZ<L4U;
manager	=PTKRTT
manager ⏎	JR[UQM:
manca	P[V<NC7
mancano	o;6E?G>
mancanza	OSYF7MS
mancanza di	FAcMHOK
mancato	V@^MDNG
manda	X9G[?DQ
mandamo	Z<BWUI>
mandar	VaF7@MU
mandat	V=K2_P/
mandate	+KD6hCR
mandi	QHWY;KF
mandiamo	WUQJ?LI
mandir	hWE??A2
mandir college	a[IAAE8
mando	Q5dM2Z8
manifiesta	H?ZNYOK
mano	SWIGHa1
mano de	^?T?QD=
manor	Y;KDC[H
manque	y-+E%:O
manque toujour	lAAD@I?
mantenimiento	JQZGRI8
mantenimiento de	R>SJWKF
mantiene	>FXKVMV
manufacture	g:GD:<[
manufacturer	:JKFMGd
manufacturer's	BSGDE_?
manutenzione	CKaH<TJ
many	>JD'YQd
many thank	J?OBaDO
map	@VQLCLV
maple	a[<1GNE
maple harbour	XUFC=VQ
mar	VS<0=O^
mar :	;VCG<Ga
mar ⏎	Nc6/HPL
marca	PZQ7TEJ
march	L[Q:4U_
march !	EW;894a
march .	E_^<@TI
march :	L?=5M<h
march ;	GCZU7<]
march and	;S^JDi8
march at	X8fH-5T
march for	>EZGETR
march if	Y6WIGB]
march is	6KA:h@M
march or	II?8?@g
march so	XEOY<EK
march the	NU@W<X:
march to	WW>34SU
march unles	]d;:@A0
march will	aHDXFX8
march ¤	Z9IZLG4
march ⏎	AgA,EDa
marchetti	RRE:aAJ
marchetti ⏎	LLH>aHJ
marché	15U7^6h
marco ⏎	IVGF8L_
marcu	OHOJ.4f
marcu ⏎	OVYMGI:
mardi	DC[7>-i
mardi janvier	P1Z>8;d
margaret	Te0?]&:
margaret kowalchuk	;WN@cLH
margaret ⏎	ESGXZ?5
marguerite	IPF:fE?
maria	AUC;]<V
marina	DMQ;,a]
marina ⏎	aCDH=C[
marine	7ZHCEGc
marisol	Li=J;HK
marisol ochoa	;hCAHAI
marisol's	Q[J]E;@
marisol's cake	O[J]H;@
mark	;XRX<BX
market	NVXTDU7
market ⏎	^>F<@UC
markt	@NUQN?W
markt ⏎	HPK?R?W
marktgemeinde	QQMP9FX
marktplatz	=:KRPX^
marktplatz ⏎	G9BHTKd
marlo	WHZ?9HT
marque	IaHC[E@
marri	0A@T@Ao
marriage	I5G6]Ac
mars	KIVT9.W
mars .	EOaEG0Q
mars au	AJGBABf
mars et	ZKZBQ@9
mars h	Z@RBAKT
mars kr	M59h1=5
mars à	VFYJ>IO
mars ⏎	WHG=S:X
marsh ⏎	GRYW;BL
mart	N,Qg7QG
mart de	)BO^C>f
marta	aR=OM8I
martedì	ZNJ1MNO
martedì gennaio	WST@S>8
martin	7O_S8>^
martina	W9VTOH9
marzo	ILN=E9i
marzo .	=[R5Y6K
marzo de	6YHEM;^
marzo e	;DLK<Ja
marzo si	c<ULBMF
marzo ¤	Y9PZ4CK
maschinell	I:YZLHO
maschinell erstellt	I:YZLHO
mascota	K]QEOE<
massage	4jHDAV4
massimo	IRbICMD
master	Y:T?XA6
mastercard	F3J9o?2
mat	?H@YXNZ
mat .	=L>[Z@W
match	R.@aTFI
mate	RE8;OWZ
mateo	[aK4G<D
material	GJ>QIX[
material ¤	TGMO9@a
maternity	>V@l1?:
maternity pay	94Hj;CO
math	7;:K)am
math :	<ENBEIe
math tuition	SGL[7H?
mathematic	R@M]BEL
matin	?@QYU=S
matr	;R[^8GC
matr .	;R[^8GC
matricola	?eGK<AD
matricule	WFNDVK=
matricule :	SJJDXL@
matrícula	ed:I5P&
matrícula del	ZO@ZALB
matteo	Y>V;GDX
matter	]'Q9WYH
mattina	EMDW5=a
mattres	:JCLXMY
matur	8^[e4:&
matur on	0aVb=A-
maturity	6c]]A;7
maturity .	VQZTEH7
maturity date	5aP[:EL
maturity ⏎	UMSEWM?
matériel	dONE<I;
maule	O@H>KF]
maureen	MaT]F5(
may	QVH;=Kc
may .	IhO6AKF
may and	7=W@^XY
may ask	D]RS>AO
may be	]O>.*S]
may cancel	I;eMDLJ
may concern	B;LHFMj
may end	3ZRGGGO
may follow	iFNJ9KC
may i	Y^KCEH9
may lead	dIMIAGD
may need	@EC<=_W
may not	^_FC@E:
may pay	aDME<CT
may so	8CUYDC^
may take	W_EX?J7
may to	ZGHRO@O
may we	^9KUXA7
may ¤	e?IPHD3
may ⏎	AB;UAWd
mayo	E=]<aBV
mayo .	HSHG_J:
mayo de	P?aEXF4
mayor	P=K8OXZ
mayor ⏎	XIU>RGJ
mazda	_>=EXT7
maître	gJ9=O=C
md	CGEIQFb
mdm	MVTTE9L
mdm lim	LJa[DI@
me	~<O"GN<
me .	PWX=0AT
me a	FK];G>W
me before	a5UB=YP
me by	r'Q(ASA
me know	3VTJHZN
me la	a^F;;E>
me li	d@:DUC?
me lo	lMH:9>8
me the	KS>C^@I
meal	F9ASJZ[
mean	bh@A4,H
measure	98AW9Ua
mechelen	@9PZ_J:
med	3a3#l+L
med .	SI60a5M
mededel	m.17@=a
mededel .	gC>KENH
mediante	LKYH?MT
medical	JZ;0IM]
medical aid	X@L8RLU
medical center	f?IHHJE
medical scheme	]2RKIBX
medical ⏎	?>K@b]>
medicare	K8EOO5h
medicin	BQNH?Ma
medico	a]:?EEL
medien	L;H@>E_
medio	aFS;LHL
mee	J9[/<6g
mee .	NM@?VH[
meer	F^8/aJP
meer .	?d6?cI2
meer te	;6:=hKV
meet	^"@4GFo
meet is	O?GGDLa
meet of	UGI<9Gb
meet on	cBV?NAD
meet you	99HDW]V
mega	HIEH@]X
mehr	<aM@aJ5
mehr .	[n7<FD.
mehr ?	?JgJBK?
mei	NTGH23b
mei .	SZ[9BF4
mei ¤	I?H^HGB
mei ⏎	;QK76>c
mein	e6UEEI5
meine	_4HW;CH
meld	UV[G?A9
melden	EaE9JDT
member	F@AaEJa
member .	c4<F2>d
member :	%J:aN?a
member in	^@YJIN@
member no	:aHG=JN
member of	W:@MVCR
member who	E7cUMDJ
membership	TaW.N%B
membership .	NB[HRI=
membership is	WNK?,Ea
membership runs	LEaMKK8
membership will	<cUIGM;
membership ¤	YC^C>H?
membership ⏎	]d:F8;L
membre	X[SE?E<
membresía	Y?^I;J>
memo	aND3VBB
memorial	UBEXX:F
mend	X5CT>4]
mend .	VDM[?LL
meneer	@a=LK>a
meno	R@XMISJ
meno que	[>YLDMB
menon	:AHWDIb
menor	AZXJEJ@
mensa	VN77W9R
mensa ⏎	VXKDSK8
mensile	3dMDQA;
mensual	#R[QV<[
mensualidad	LWAWWI7
mensualidad de	Q?BYYL=
mensualité	Q8[PDAW
menu	O@a8PNM
menuiserie	XBK4Ka:
menü	BRQ;a>P
merci	U2CMf=A
merci !	d>^D>G<
merci .	J=VA^KK
merci pour	;FI?dGL
mercoledì	4PSMFRa
mercoledì gennaio	0GQ:LX_
mercredi	W;X>?BY
mercredi janvier	UDXA9DX
meridian	=KL=[J^
merle	RYXS9D9
merlion	8^FY;BZ
merry	?@INe>6
merten	R@BY<CQ
mes	[EZHJ6I
mes .	6aW8[6*
mes ante	K6TMDLX
mes despué	HHaOLOM
mes ⏎	DIaV?H?
mesa	WNNA:WW
mese	=M_DJXE
mese .	HG_3TV=
mese de	[6_LEMD
mese desde	aCFOJOL
mese di	F]BG:JU
mese más	72sMFKG
mese salvo	DAdNKNH
mese sin	J<VGUVC
mese y	D8lKDKA
mese ⏎	?H:[I^V
mesi	AL_NF]2
mesi .	VEcR-DI
mesi dalla	W?aKIMK
mesi di	J^NF@G8
mesi prima	U6aDSC2
mesi ¤	>=aGA]E
mesi ⏎	C7aE3dD
mess	ZCH9]I:
messag	aa?B9CL
message	>Kd6d6D
message .	[EX@WD3
messaggi	>aTJ=B;
messaggio	J:Ua4Y>
messe	5<F<:;n
messr	XWF;VJA
met	>VTKRGK
met %	>JUKXJP
met .	I9V@_H<
met de	e>>ZE@F
met december	XX?RIHD
met een	LXWCQG4
met februari	:SIPX^5
met januari	SEWXKO;
met maart	TEMCcH1
met mei	=eVB8NI
met ons	REhI;K<
met uw	BJLEbGA
met vriendelijke	>AZLSZP
met ¤	a@G>@[>
met één	R<eMHMB
met ⏎	URLQ;CV
meter	YOK>R3N
meter .	^UX>TD8
meter read	[9GS0Ec
meterstand	ZL;DMF]
method	=T<Hh>U
method direct	-_DJlC=
metro	O?FGWAX
mettre	S3jHEH9
mettre fin	P8dLHLA
metà	ZRB@;=^
meubl	VUIE6:Z
mevr	P34KSWY
mevr .	P57NYYL
mevrouw hoekstra	?NKESZR
mevrouw s	DFINaOJ
mevrouw ⏎	T_:C>a>
mews	LTL@_I=
mews ⏎	FUMC_J@
mezzo	9G_CZMJ
mezzo pec	D?gNLOJ
mg	NVBOG6X
mh	GeIGHK?
mi	]9MIL+W
mi .	/6R_8>R
mi chiede	Z?PJ<KW
mi ha	aAHJCJS
mia	Z9<4a@H
mich	iZ=H;K=
mick	6EFX?Ac
mid	:=F@XDg
midi	Y]WQ5C1
midi .	WaDJAK@
midland	RPRI>a>
midnight	JR6:FhF
midnight .	>GEF>Gj
midnight on	ZZ<F@a9
mientra	PS]N?ND
miete	KQJ&S9Y
mieter	;YRYH?K
mieter :	>LRXTHQ
mietverhältni	LcN;DI6
mietvertrag	Gi@KDA9
mietzeit	TTSLDK=
mietzin	X8WBJET
might	cXU7=>9
mijn	WKNE>>Z
mijnheer	O<SLaMD
mila	P@IY<EY
milano	YU=MJYI
milano ⏎	WV>MJYI
mile	8Z;GH,b
mile ⏎	5MG<S;c
mileage	AUJi*BS
mileage ¤	DFJj5F9
milk	f8CC-IW
mill	MMNS8G^
mill lane	XSE=NGL
mill road	V:HJGKZ
millbrook	FYEaVB:
mille	bEI8K@S
million	8=:KJnI
milner	^BJ:N@L
mimosa	a@ZFDTG
min	aFH#UUG
min .	_XG<3P<
mind	ZPV)Q1L
mind .	T8VDBCW
mind ?	TXJKSJ7
minder	A_IVDJ@
mindesten	GHWRVY:
mindestlaufzeit	=3lHUE<
mine	E[SP:9[
mini	H/K9N_Y
minimum	aZV/<?K
minimum payment	jGJ9AH;
minimum term	0eX<B8L
ministry	<UD]:DS
ministry of	<SD];DT
minorée	eGFJFDA
minsten	B<gK[N?
minuit	LgS>6G5
minuit .	>jOD9G6
minut	"DCBFM{
minut .	USC<8PU
minut and	CCHMLJc
minut before	<;M=aCW
minut of	0BK?@Rl
minute	2UA@@aR
minuten	;NJZ:Da
minuti	7ODM9X^
minuto	J>MXD[C
mio	U8]FPEK
mir	lG?K.<J
mir bis	j@I?DH8
mir das	USM=GKT
mirador	APSTSU>
miramar	AB>IWK_
miramar ⏎	FCAIX=_
miriam	XFK@QKU
mis	EWSG?VT
mise	U;FaGMG
mise en	UA>VLON
misma	=WR]6JO
mismo	Id@<K>U
mismo día	W]HHEN9
miss	PH@X?LY
miss .	K[MN8JU
miss a	_KBE8D_
miss the	FSIa7W8
miss you	LNC7[VL
mistake	aEG@^GC
mit	:XJSaGK
mit .	UJWO2EQ
mit ablauf	Ha9OKHP
mit beiliegendem	kH>IBMF
mit dem	9[DTU>T
mit der	>RLI_CM
mit einer	E3cGMSK
mit freundlichem	F]<U5LW
mit verwarnungsgeld	jFGB=I4
mitad	ZTTJGM=
mitbringen	FJB:<Ef
mitgli	SdS7J:/
mitglieder	RT3WT8T
mitglieder ⏎	U75aYBJ
mitgliedschaft	;NaCLAJ
mithin	dHCPCD?
mits	S9aKSL<
mitteilung	99RfF@@
mittwoch	NJU;94c
mittwoch .	NBUIB:]
mix	?aLBGEN
miércol	T8ZA<FY
miércol de	WARE?M[
ml	@DH=i>7
mlk	G;JKBU]
mlk day	G;JKBU]
mm	IWPTA@S
mm ⏎	MVTXKD6
mme	IGK@KN^
mn	HSUV>MT
mn ⏎	HSUV>MT
mnd	4FZA7AZ
mo	=WNSXK?
mo .	A;Ua>CD
mo do	RUXHRJ:
mo fr	M[>GRKM
mobil	MKSTUE;
mobil ⏎	R>YQRHC
mobile	KGHG[0Z
mobile :	9a=Ab;J
mobile ⏎	SB06aJR
mobilfunkvertrag	AbM<@G<
mode	7EU9wE,
mode :	N=KGhI5
mode de	;CS>iLF
mode of	EaLNVN@
model	=WHB0]P
modello	WDCV>VQ
modem	K6P=bZ:
modulo	=4PS9<a
modèle	BaJXBF=
moet	aZMANM1
moet er	VPLKRM?
moet u	La8VOGB
mogelijk	NSZLIO?
mogen	QQF;2ZX
mogen wij	WORJ;JW
moi	]6FPMER
moin	WJiHAQ1
moin d'un	La@FUN@
moin de	bPIB@DR
moira	IYQQ9GO
mois	4Wc@PMC
mois .	DT]FBW;
mois au	JRaMFL?
mois de	DP[VNB3
mois et	QV^M?K>
mois pour	DSIT^L;
mois sur	dPEFBK@
mois à	V@fH=J?
mois ⏎	/Sb>>FO
moitié	TVIDDa:
mokoena	cL<KS6E
mokoena ⏎	VMC@aBE
molestia	P?AGPKa
moment .	>NPSR>U
mon	C@IG>Hl
mon compte	W;YDTH?
mon jan	T7EB?;f
monat	IWZCD,L
monat .	L7OY:7_
monat nach	b@AFSLA
monat vorher	E7_IAEN
monat zum	TKXKVN=
monat ⏎	9>XYUID
monate	INlHIF%
monate .	Q7iORE-
monate vor	WOXK>L<
monate vorher	E1^L]J#
monate wenn	AHmNGO:
monate ⏎	9WYEMU7
monaten	SQSRCI<
monaten zum	PHaLGN7
monatlich	C-K_9:b
monatlich ¤	OGO]<IC
monday	^6Q9EPY
monday april	9QECSLa
monday february	9FXEJUa
monday january	m&N?JAK
monday march	Z0[<Q7S
monday th	eVSG?F5
monde	GNTKWV>
money	s1EWFI5
money .	9RDSX]H
money back	NZNH;<X
money by	u1:FD=/
money in	ZEJ4KVQ
money is	S/QRGaH
money on	iL?::8F
money order	oBD>J>=
money out	6HaDAAa
monitor	XaOPG8(
monsieur nos	N@XK@NY
monsieur ⏎	VMY6IKL
mont	^=VFK=@
mont ⏎	_@TFL>9
montag	?NVDAE^
montage	H9D>R?c
montanari	KZLDW@@
montant	a,8Ma9?
montant :	6<N]dH6
montant sera	?I[YSLD
montant ttc	;BFBgGE
montant ¤	XCFKU=:
montant ⏎	k?A?DJ:
montaña	;aVLNF>
monte	JCTMP@T
monteur	<<IBR@h
month	PW]MCK6
month .	6TNMU]B
month :	PQOH6M[
month after	[.Xa@L>
month and	]_L-D?E
month are	F[SLRN>
month at	CQc<N?@
month before	C6_IWDN
month by	]E@JTJJ
month commenc	H_LNMN@
month end	s1BW,:6
month for	EH/N1eO
month free	VP@EC_>
month from	X:cUM@F
month in	CGeGGHL
month is	^JPZLN(
month notice	4b_HBG'
month of	IUeYC:+
month on	I?cG9]R
month payable	<fLJKM=
month so	2YFc>X6
month start	aI[?AE=
month the	RVIV:IE
month to	QVIR<6U
month unles	O9SNIIX
month until	MUIF^D>
month ¤	nBI7?O2
month ⏎	DBhU:ON
month's	L3M*a9_
month's notice	E4LBaC_
monthly	OFHGC0o
monthly direct	QGC@fD/
monthly rent	9aKMVML
monthly ¤	9DaI?IW
monto	P6:P[GM
mooi	KJB<bAD
moor	aU<7N@5
mora	sR8=?IC
more	?aJQWEC
more .	K^>6Q6Y
more ?	W:fJDH?
more and	<a^EDF;
more than	T9_a>NJ
more to	8W@QaI9
moreno	M>PHSM]
morgen	SRZYAB9
morning	h<H=9BO
moroso	gKDI;NC
mortgage	Ma7&b.I
mortgage company	FJLChI1
mortgage ⏎	O]ID;@Q
moss	@-6WPSa
most	SXIX2FP
mostra	<@DED<g
mot	JeQ?I34
mot runs	CcEIEF?
mot test	KcCFB>1
mother	O2K>FWb
mother's	O9MJIaT
mother's name	L?NNLN]
motif	=;]LJXa
motivo	9BFQ[Ca
motivo :	E=HX>Ic
moto	cT8S=F7
motor	aK7:JZP
motor insurance	VFPX6HT
motor policy	e@F5SC<
motor vehicl	KLGB9Ga
motor vehicle	<PLK]LY
motor ⏎	aP;>S=H
moulin	_AJIE=S
mount	HFT@Ig1
move	.]ZX8?X
move in	]PN>F9P
move out	@cU?XE-
move to	.TeTO9J
moved	YLIU-,]
moved in	gVI88GG
moved out	IOJa9K@
moved to	TQB:S=_
movilidad	:aCBXIG
moving	6YeBCTD
moving out	WX[E<L;
moyen	aERDMM?
moyennant un	@FfMKOF
mq	_:HH?Z:
mq occupanti	[JKU;KG
mr	La2MQAS
mr .	6NN??b]
mr a	?jKH[>5
mr and	LZ6RTW4
mr ashworth	Go/KGLE
mr b	9QA:3[a
mr d	UT:[QH?
mr mrs	DSU3SYJ
mr okafor	6/L>aDb
mr osei	Q@?Z8K^
mr p	IRC@aLQ
mr r	@[La;K;
mr rawcliffe	eJK@?Q?
mr s	UQFMYC5
mr t	aK?BO@O
mrs	OJ@UcO@
mrs .	NKOER<W
mrs a	MKG7aAO
mrs adeyemi	AISIeK6
mrs b	^@M=QDP
mrs d	W=BEPd9
mrs e	GLX=aL@
mrs f	4BVDbGQ
mrs hale	dFKDA5Z
mrs j	aWU;LU-
mrs m	cHMGEKB
mrs oldershaw	aJMLJOF
mrs p	@^6B[DS
mrs rawcliffe	SFKa9Y7
mrs winifr	9aHSbC7
ms	?a5GZ8Z
ms a	oGK=:J=
ms r	@A:KKLf
much	SL;GVQL
much .	]FB?cB3
mucha	NU=HRUT
mud	Z;I=XLO
muddy	SBM;XSS
muebl	fG=77>R
muestra	TDL?REV
mulhearne	gW2a:01
mulhearne ⏎	][:U@7@
multa	aE@<XJI
multi	8aSEAIZ
multi trip	BbRJKK:
mum	AY=._OJ
mumbai	>]B<OHS
municipal	gKL?L9H
municipal de	^CBD=DZ
municipal ⏎	WU?HRJP
municipale	LR?@W@R
municipalidad	a[>AJD5
municipalidad de	LcEKBIA
municipalidad distrital	^IDCOH<
municipality	ZHJ=SDN
municipality of	S9K@TF[
municipio	9ND@CHd
museo	Ca0QK2Z
museum	Fi8P=>J
museum ⏎	;]AY?EI
music	HMa<M7T
musica	<AVC=aR
musikschule	_a@IM=+
musikschule ober	R?YYDK@
muss	X+hFAW>
muss bis	Y8g<=@:
muss ich	Z>DJDLW
muss uns	I;dLEZ:
musst	CLPF=K]
must	l]X1"T>
must be	vRI22L>
must come	;fDMDIF
must give	XP5MILa
must have	ROaM<5J
must pay	RDNVC[8
must reach	Y:d:2?K
must receive	@JaGDZH
must tell	8DYXUHR
mutua	>WT:X<N
mutual	JaXQE;;
mutual bank	QI^<=CQ
mutual insurance	KdFB<L8
mutual ⏎	EdM?TI6
muy	^QLQ/SJ
muy señor	VQWK>OE
muy tarde	aHWM2TE
muziekschool	cMXC?C:
muziekschool de	gSLK:F>
mw	Fc0K3UQ
mw .	Id0=7VT
mwst	jBC1SH;
mwst %	oDC<5CD
mwst .	TPN?TN8
my	cVD"9MS
my account	j<T6:E?
my last	>aEC?CU
más	d:QRFN9
más .	MKbDQK6
más iva	@XOLFNV
más tardar	b1YZ%=7
más tarde	R_LR:F<
máximo	aSOH<LE
mängel	BcPW@@<
märz .	DRLWI?O
märz bis	H9JXSGZ
märz uhr	E=ICYAa
märz ⏎	P1>;0Zb
médecin	RG@JCXZ
médiateur	OBaNLNI
médiathèque	8A??=>i
médical	Aa>ADGa
médico	MYM_:F2
ménage	e>QAIE=
ménage de	aFHFCHF
même	FKh<V<A
même .	?YVMJMB
même durée	EJaONOI
mí	c9JFRI<
mínima	A?HLPMc
mínimo	U<ZJ>XF
móvil	1SMCgVF
móvil ⏎	?>VGaKG
möbelhau	b=@@LZ9
möchten	EVh74?3
möchten sie	/Tg?=B&
möglich .	Za6I:MJ
möglich bis	=8a>aX:
música	=RWFSEP
müssen	8MWMV4U
müssen nicht	4;AUaH]
müssen sie	GPa8V9-
müssen wir	W[@C=IS
müssten	ci0A@H6
müssten wir	_]<FCKA
n	BhBMN@L
n .	@aEUUK=
n a	W8FUXDD
n b	aUHLIM>
n c	Y6ESaLA
n de	^WKFIE>
n g	N@E9]GU
n v	VVMZ.VG
n º	>iJ;L@L
n ⏎	FiSAI5J
n'a pas	Hb<KEVL
n'avez	EP3FeAR
n'avez aucune	PD?TNKa
n'avez pas	kGRD5KC
n'avez plus	@>KIeM?
n'avez rien	(];FgES
n'est	QkAL=>I
n'est pas	[aHJ6BJ
n'est plus	P_OHAK;
n'y	P^OK@L@
na	QGL[V9/
na de	VSJ?QRH
na het	a6HKaLC
naam	TgV5G8"
naam :	SdEHEH9
naar	P3aKJRQ
naar de	TJYPAX0
naar een	aBDJWN>
naar het	SXVKFK>
nac	YXGG>EP
nach	NWC@QKR
nach ablauf	bTDJ@M@
nach dem	TP=J1=a
nach den	<P]HOIM
nach der	D7TQXFX
nachforderung	YS?KTI5
nacho	K_5CZJS
nachricht	@:mE>L;
nacht	JYCLWW1
nacht ⏎	RTCP7[?
nachtvissen	8hAB:FA
nachzahlung	Q58g@5-
nachzahlung ¤	P;<]K9;
nacimiento	:VKCWGQ
nada	"@UTyGB
nada .	>H;^aRN
nada :	5:fCcLA
nadat	kDHK?NG
nadat deze	dJHLDNJ
nadia	UV?BK@V
nadia ⏎	bI?EXL=
nadie	RVW:KGJ
nadien	[XHG9MO
nadine	UTTQ@N<
nagpur	O>NUQNY
nair	=MO@CQc
nairobi	f0DW4RC
nairobi ⏎	e8HZ9:7
naissance	WaKGHL<
nakagawa	8PRFaHH
namaste	ZdD9;58
name	0e56?Nn
name .	Wf7I>V1
name :	+^ACHFb
name and	a;C?8?f
name for	:<JDGaa
name in	8OH>?Fh
name is	?j9LEFE
name of	W<KAYEX
name on	aOM=8PL
named insur	@[GaJJ;
namelijk	AcGLGJ@
namen	PBDUaKD
namen het	W@RLENU
namur	WWR:U@2
namur le	Y@>H]LC
namur ⏎	XSP<XC7
nant	MEJZUG@
napoli	EOB?KG_
nashik	==G_SET
nashik ⏎	?AJaTHH
nata il	ZSFNJF7
national	HV?b7IJ
national insurance	@IIaELZ
nato	OYA;6EY
nato il	OYA;6EY
natural	qRFI+@?
nature	]=IX;IU
nc	NBLa:LV
nct	MaQJHF>
nd	^E>S<LI
nd february	O=RW9RP
nd half	aFJASD>
nd instalment	?LNaALZ
nd january	[aCGCK6
nd part	dCKHHDK
nd payment	VKMLVG9
ne	FWJ;WHX
ne pas	4@_OhIB
ne pourra	Rb@CCE;
ne prend	XYOIDK@
ne rien	OXIE@KU
ne sera	=E>Aa<a
ne seront	Ha?KXK;
ne sont	bUBFHE2
ne souhaitez	F;iNJBE
ne vous	8P;VdSH
near	E.8P03q
near you	:0>689s
nearly	2iTE(X8
nebenkosten	X@5Z?IZ
nebst	ZGH^CL=
necesita	]NBK@MX
nederland	PWVW8G@
nee	^_VB4G9
need	?GKIaRP
need .	)8/]]bM
need a	OG[L@_?
need by	UGA@V>V
need days	O9dMGKC
need do	6HTUMIY
need it	j;N8GAL
need not	8ECRc>Q
need the	XPV?7XE
need this	ITI?>Ga
need to	1QNMf'Y
need your	MKR31[V
need ⏎	F]=W>HR
needn't	"%Gaa@a
needn't do	37QMKJg
neem	ZZJE8CJ
neemt	a:=A_K:
neft	>JMcFKD
negozio	Sc6W<R=
nehmen	AKPdRE4
nehmen wir	F;ReLE7
neige	>8Y>OBd
neighbor	PCPG<Ca
neighbour	Q-8P4pH
nein	^G_G<L7
neither	i:C:JCL
nel	K>hLNII
nella	ERaM=DP
nelson	<;bX>UI
nemen	K7_P^=1
nemmeno	Gi:IAJA
neo	iD=G/7N
neo ⏎	bVBQ>@6
nergen	FI5A>gS
neri	JDFc;A:
neri ⏎	JDFc;A:
nessun	5YCCgI<
nessuno	D0a@RC[
net	a&<~12"
net days	j=K0DF8
net pay	9FKq=F2
net ¤	@ITa?HG
net ⏎	_<BbF=-
nether	fBP;=GN
netj	?SN[CLX
neto	K@Uf4@<
nett	OLNXXK?
netto	H,<~"/>
netto ¤	<BDk9C9
netto ⏎	P01qC;+
nettoyage	]BOG<JV
network	5UW<QZI
neu	NZOOHT=
neue	6US,DGc
neue jahr	^JWEDI9
neuen	Ca_N942
neuer	>LOOU?[
neuf	WRB:^D5
neuter	^KGD:IT
neve	98[FBDa
never	VCJS&Va
never ask	BCNc@CV
new	ELKBKbU
new addres	I<ZKVJY
new agreement	EiHMLN:
new amount	.=B^^@K
new balance	XGH:XG4
new card	:V<JQ7a
new certificate	F^IKaK1
new customer	B7RD@k9
new deal	Lm=:78D
new one	OZSGF;H
new ones	9h?G49T
new payment	c?W=ILC
new plan	C^NKWJ;
new price	DAaD]=H
new rate	J/_j4?8
new season	HaRE@Q<
new year	M@Z5@iE
news	;:GgM>]
news !	3TEZWa2
news from	LVFOE:W
newsletter	<CaRAZI
next	FNV<MC^
next .	La;JPKE
next bill	CU?NaA6
next check	>WG@VEQ
next day	8N[I<BQ
next draw	BINbHDI
next inspection	?RB>CEX
next instalment	j@B?FD=
next meet	HBGBDCh
next month	ZV@AIJT
next on	JR7DaCR
next one	FEaTERK
next payment	],Q^::I
next premium	_9?VQN=
next season	;;ZJ]?X
next service	.a;7H?Q
next term	FaRC8DH
next test	AmEGFE1
next visit	N=HB=Ah
next year	AZbE9G;
next year's	W2aJ:C^
next ⏎	9HM?@Cf
ng	YQKU@GQ
ngozi	:[C]KT3
nguyen	AaQUP@=
nguyen ⏎	GQaITK5
ni	Ji/XX<6
nicht	@LWF[7V
nicht !	?MUI[H>
nicht .	)H7Ej=i
nicht ?	S8NR@UQ
nicht ab	O?VB>@Z
nicht an	b<FIYL=
nicht bis	m(b<.E"
nicht drei	[EaMEN4
nicht ein	SP?VRH<
nicht eingegangen	iCKL<NK
nicht gezahlt	[G=KXNG
nicht kündigen	ITcJIF5
nicht mehr	2aSFaB9
nicht mit	U8HEPYW
nicht nötig	>a5N;JX
nicht rechtzeitig	gAXC:L9
nicht spätesten	PAcOLOD
nicht tun	4CRUQDa
nicht von	IpR>/@%
nicht vor	U29Y/Cb
nicht zu	0EPB_Da
nicht übertragbar	@gBDBG>
nido	_<B<U==
niemand	R99aOJZ
niente	2LQZYWD
niente .	//SYO_N
niet	RPKJX;L
niet .	Pd>O;GQ
niet ?	(Ha]B9L
niet af	>m/KCJI
niet alle	aNLODOK
niet betaald	u06:1HO
niet dan	pGB>1DN
niet door	La4FaF4
niet eens	O??ZJLZ
niet in	ZQFW;LM
niet meer	Ed45aBK
niet nodig	8OM[NGR
niet op	aW4MOHQ
niet te	,A?Sc?e
niet thui	A<>89Ej
niet vanzelf	AhCMCKA
niet verlengd	@f5K^K7
niet voldaan	fELF@JC
niet voor	IcGAYJ0
niet vóór	X<a2G;J
nieuw	(c>HFT^
nieuwe	FCaPH8T
nieuwjaarsborrel	S<GAB<b
nieuwsbrief	;QTLHHX
night	CW>?LbB
night .	La@>KPO
night before	G?ICAEf
night from	GBGE=_T
night in	<QLHA]X
night of	f2D8AV@
night ⏎	KWUPU4C
niks	;O^N[>6
niks dan	F[RCTA3
niks voor	>:WZZM>
nil	"7AP~6B
nil .	87G;eJS
nil ⏎	6OHWq:+
nimmt	a5aCE=S
nine month	@QVZ?IG
ninety	[F^<EGE
ninety days	VQaEJJ<
ninguna	BFN];KZ
ninguna de	E>cMMOJ
ningún	3h-EW?^
nino	VLJM:4X
nino ⏎	WMNT@;K
niño	8JI>^YQ
nl	>LBU^T:
no	DLMHWHa
no .	@_ATR=U
no :	NEUJH;a
no abona	QB<<eD>
no action	/??acBR
no card	^a2F6V2
no cash	^aI<5S5
no change	GcF;?R>
no charge	B;IY&Yd
no claim	]@;@;Gb
no desea	G:]KZK@
no earlier	=bHJIFG
no es	HCOA;@g
no está	HFQ?^JA
no exception	g@C?=J=
no exit	HZ>O_G6
no extension	BOOH=Q]
no fee	N6F=U>b
no form	70ka9HK
no further	PP>Pd>0
no gap	RQaMJF>
no good	4EBDK?h
no habrá	<G<EKHf
no hace	>K@]^EP
no hacerlo	WCTK;NV
no hard	9=mGTE8
no hay	IYM?aGG
no haya	[IXFKG9
no hurry	bCIYBH8
no interest	UWJ@=[@
no join	:<?GDk9
no la	A]SPTH8
no later	b3lU'=;
no le	9AEZiC4
no lo	EYa^5F-
no longer	AdDMf2-
no me	cTOD=C9
no money	a3DZ-VX
no more	OZ88a=*
no más	a?MQ=E@
no need	1L@_U>Z
no new	8CMg<CM
no nos	UKd<<E4
no obligation	63K=9bZ
no paga	eD@D=HX
no payment	FA=6ZN]
no podremo	@LE:<?d
no podrá	hCFJ>ND
no problem	::T@Z]P
no puede	Q2ET@Fa
no quier	;CaKI^H
no recibimo	QBRC9H]
no refund	M]P5Y9F
no reply	H=cWNJD
no responda	:RXYGI@
no school	><II@Ah
no se	Fb3Z[=F
no si	W2_CUG;
no signature	R]NGWH9
no te	;AR7TZW
no tien	?7W]QCR
no tiene	K-5gRCV
no ⏎	R]FXQ:/
nobody	=O>PaRG
nobody will	:a?YZA9
noch	d^A2I<F
noch .	cABTCL9
noch bis	0cB+^LK
noch immer	[=<A5Ia
noch nicht	p=U@5F7
noch offen	PAF;ZI?
noch zu	iJI@?KE
noch ¤	Z4<QX57
nodig .	MaKZLF8
nog	nW=4V93
nog dagen	VG<KaNH
nog een	3XPD[JY
nog even	;^RIXE;
nog niet	wK9>.F/
nog open	a>J;S@6
nog steed	YZLKHL>
nog te	Y=N9PGS
nog tot	O(ZBRDa
nog zes	V^8K?IU
nog ¤	c;=SHD9
nog één	b=<M[NL
noi	B:ZEXI^
noi !	V>HHXGD
noi .	O;CG]LV
noleggio	NDQ6X:T
nom	RdMB7M;
nombre	aYJ;(DR
nombre de	ZZGF9KP
nominat	AJMc>LJ
nomination	DPAGEHc
nominee	=_IDDLR
non	XVKOKK;
non c'è	@;eETI<
non ci	?5aRJSV
non desidera	Z9OKXNE
non deve	%+PaTXV
non devi	=7@]]Y@
non ha	P[>C<LX
non la	FRcI:FA
non le	Ka@E>^?
non lo	WFZHQH>
non oltre	i?PK>E9
non paga	L@DB;[a
non payment	XO7H=La
non può	aFMH<MQ
non refundable	W:VDXJK
non risulta	gEIH<MH
non sarà	RG;PRBW
non serve	:e5YGED
non si	>t)XP?G
non ti	;N]C>W:
non viene	V>_LHMD
non è	qF:H5<S
none	CQL<UHX
none of	]VWHAL9
none ⏎	8aJ=NYO
nonna	-dT82;Y
nonostante	hIHI@NF
nooit	QaMJDC?
noon	KMW"-Xa
noon .	8]J?6XS
noon on	JOa2IaE
noon ⏎	a>K?=QS
noor	XSO8BPO
noord	;OKbH:R
noord ⏎	;VNcPB8
nor	^@9;ZFF
nord	LZLX=AF
nordlicht	Cb9X@AS
noreen	]Y7U43K
noreen mulhearne	Z_JC=G8
noreen ⏎	TO=^;:I
normal	@4IGROl
normally	H9Gc9];
norman	P@D?X?V
norte ⏎	J?R:MF^
north	DGJAY;]
northbound	aJNJFLR
northern	a=@W*<T
northgate	@EWIFWQ
northmoor	aINCU;K
nos	J?TQK?_
nos ha	]:6e4G8
nostra	JLBV4Jb
nostre	JPCKaLE
nostri	W?_JDMI
nostro	]TC9JIN
not	URIEMa?
not .	^9JEBMX
not a	)MDXVLd
not an	BPKKAaC
not attend	R=I?SDY
not be	@]8;WYN
not been	oTG<4C:
not cover	XZWW0BJ
not drive	W8GD?Li
not even	=bSKKI?
not extend	Vb=NLN:
not for	7Yp;*G"
not had	cXEEAJ:
not have	74Ta2Ff
not in	j?GWB=3
not includ	ZaTKCK9
not later	YV<F5WI
not less	J@kNHM;
not make	8<LWSJ_
not need	=[5Sa<J
not on	MX>E?RS
not paid	x5;O*8,
not pay	4F>CuC@
not reach	k;HS<L@
not receiv	eKKKBLI
not renew	6|'IT@#
not requir	Y=JH_H<
not return	mFLDGA4
not send	5?H<pHT
not take	;FJXZNV
not taken	=gFRBE6
not the	XUJZ6A2
not to	MMOAbV,
not transferable	FhKH???
not valid	7EECAeM
not want	R;gNGM>
not wish	R=cNIN>
not yet	aQIJADP
not you	8ONbSDD
nota	E?CnI8E
nota de	HCD_RG<
nota di	/DHn?HA
notaire	_A<P9PN
notaire ⏎	WCBQ<RQ
notarial	Y=M>ZAJ
notary	4OHY@Ta
notary public	@TGKIG[
notdienst	CZSYCM8
note	CYZMJ/O
note .	[6Z7<Ga
note :	J@XJBVY
note d'honorair	S6B@WHR
note that	MYZJMJ;
note ⏎	GV?aE@K
noth	"EDA~Cd
noth .	%PP>dTS
noth and	E[XDP?B
noth else	8QXGfH5
noth for	(.?:o^R
noth further	G9J=cKW
noth has	^YR]2?3
noth is	)CVJ_De
noth left	>8LCMJj
noth more	7Z9ObJ8
noth owing	5EN?^JY
noth to	"0MMjCg
noth will	6a5G^EK
noth you	@6V^CGZ
notic	?fJJOLE
notic that	B[IOWJ<
notice	R8aBL@a
notice .	F=L@KAk
notice :	8DS>[bR
notice about	QaRE@I>
notice before	a3PK?G]
notice by	<5qLFB<
notice date	Q?IDUJ[
notice for	h/7BII_
notice hw	aKNLKOF
notice in	]2LAbHC
notice is	N8c@MGX
notice must	8QeJHK:
notice no	O@ZAYGH
notice of	a2UT:<_
notice on	5[^GVE=
notice period	ISWNIM<
notice that	ZfL;5D?
notice to	P:GDU8d
notice you	<X9BcDG
notice ⏎	gBKX*0T
notifi	I^aH@M2
notifica	ZVEF>LS
notificación	QTUKDL@
notification	^SAHDZ>
notificato	j>QF8F>
notre	P[8'm:=
notte	^DNC=JV
nous	UGWNM3T
nous .	@GEDcBP
nous a	QEM>aEL
nous accuson	BCPEcM?
nous au	C4lFCLP
nous avant	;<]E?<a
nous avon	=K1QOAe
nous est	=RMDbJA
nous faire	cDC<5FV
nous l'écrire	?<lLGNF
nous le	@aOa2P1
nous ne	@^N6K@Z
nous parvenir	O7eF?S8
nous régler	bNEMFLL
nous somm	L8UDa=V
nous vous	YXA_;9C
nouveau	9LIVR@]
nouveau solde	DGKT6Ha
nouvel	W?OIBLa
nouvell	4QfIPE9
nouvell de	<IjLBH8
nouvelle	8QZS=YN
nov	b9&HMGX
nov .	R>9XMRO
nov :	cHL6OA;
nov and	^M=MRG2
nov to	T:JG?_F
nov ¤	j9G?T6%
nov ⏎	EL9JPQX
novanta	@EWIDN[
novanta giorni	@EWIDN[
novedad	5Y^KGJC
november	hL3_?BA
november .	AU0^UX;
november :	P6G]O?R
november and	Q5GaL3Z
november at	A;EHIWc
november en	aA@IYNA
november ist	U=>V5J]
november to	AVLaCD@
november und	f>9C<K[
november ¤	k@I5>VD
november ⏎	OcK>J2N
novembre	h2=LT?<
novembre :	KHR=]ID
novembre e	XB<BWKT
novembre et	NFG>NIa
novembre ¤	R@PSO>=
novembre ⏎	c@WNDF>
noventa	Q>^LDMQ
noventa días	OCaNIO@
noviembre	lH4?S>J
noviembre .	Z<F=>G]
noviembre de	a?ICKIR
noviembre y	]D8F]L>
novità	KAcNGMF
now	HM@5^^K
now %	9aXBACN
now .	aXHCL>B
now :	6TB>iH<
now clos	6CX<lH;
now due	iEL:AIP
now have	LAK9ZR]
now runs	HPCK;Ka
now ¤	=^;0Qc:
now ⏎	aBX=AIU
nowak	NMI7aFQ
noé	X_TA;F9
noël	<KRaUFI
nr	FiMSA9>
nr .	DgMSC9A
nr :	O^NVDM:
ns	<[W]OH:
nsw	TWOCPJ<
nsw ⏎	J[QFTK<
nu	IVZ3DIR
nudge	[UED?FN
nuestra consideración	QUK[<M<
nuestra oficina	G5P]8FW
nuestro	XVW4*@Y
nuestro :	TOOK>OV
nueva	ZOY5>KK
nuevo	F=[AUNU
nuit	R4YJ<Ga
nulla	#ZBFmZO
nulla .	:R:SK]Z
number	DS:>+as
number .	>HUG1fR
number :	5Y@36Az
number and	J[@;9XO
number by	_W@HD>F
number ending	gYMI:G@
number of	ScHZ8C2
number on	ZAAd5V-
number to	;VT=@@a
number ⏎	[FHK5@d
numeri	W6a?=@J
numero	RLS3Q<Q
numero del	?OUHELT
numero verde	G8U@QGZ
nummer	Hg;8G=U
nummer ⏎	<SGEZFW
nummerplaat	U^@A<J@
numéro	DP_;FBW
nun	a=B:aB6
nuoto	=<D?fHW
nuova	0k<RYC2
nuove	L8eFNI;
nuovi	:7[H_KU
nur	3XK)2vF
nur bis	7KL?3bJ
nur für	D=:V[a>
nur noch	6fGA?V<
nur zum	_CYM@N>
nuria	gZE8G=-
nurs	hjE<&>,
nurs home	gTMC7HA
nurs ⏎	X[JJ=K=
nurse	5SIK=Af
nursery	D[92a6N
nursery ⏎	?Q<6Z<a
nuts	]DK<:[K
nutzungsrecht	<WE?YJL
nutzungsrecht an	>OIDZLP
nv ⏎	?HRFaJF
nwosu	ZFD9RNU
nwosu ⏎	WHD;T@a
nº	6aOEL>]
nächste	=Y_I<3R
nächste abbuchung	ADfMELE
nächste hu	VY==:GL
nächste wartung	;hRA<H9
nächsten	.OfDNGR
nächster	b@TB?DM
nächte	FA=TZ<Y
nämlich	ea8C<K7
né	ZYG;.>U
né le	^TF>3DS
née	UOICK?Y
née le	UPKCC?a
nómina	8ACbaG>
nötig	8a5Z9IV
nötig .	8a5Z9IV
número	@YG6-dY
número de	aFRE;MZ
o	nUU=1J=
o .	aI7IEAY
o b	E6KHFKe
o con	iT=G?KE
o en	oVA41H5
o pec	E>iMEME
o por	fTT@0H2
o v	iF@IBHG
oak	n4T>#Fh
ob	R1[C>D[
oben	<DQE]LU
ober	TUXS:I;
oberwiesach	FG=JUMc
objection	eXJFBK9
objekt	N<==_GN
objekt :	FDBDeI;
objet	AMO=_BU
oblig	aQ:;BCT
obligation	=HH9HaS
obligation .	6;H?PT_
obligation to	C>PHHf;
obligatoire	H[SJYJ7
obra	OS:RI4a
occorre	=TUUYL=
occupanti	[JKU;KG
occupanti ⏎	[JKU;KG
ocho	Q>YGBGa
ochoa	a^BI3:J
ochoa :	fJMC;H:
oct	CQ@Je:G
oct ⏎	aRFWRH&
october	EOJN?'h
october .	GCSXJ1Z
october and	aEGD8=_
october to	JWEO[<I
october ¤	MEOA]N?
october ⏎	=a;B1=W
octobre	i;L^1MD
octobre .	WBWJMX=
oder	wY[.":"
odile	WND>WAI
oduya	<XPXCBW
oduya ⏎	6fWaHH6
of %	VSZQ)RE
of .	TNSUF8I
of :	[cF<WA-
of a	VT^J:LA
of account	M=T>]LL
of addres	I_IM[M<
of admission	DBNIKLb
of america	M_NNNM?
of an	I:WMLN_
of any	F<XA7Eb
of assessment	X7FYNHR
of august	QKH[9IT
of birth	>YJC=I_
of busines	aJAT:A@
of cancellation	YLA?[L9
of charge	:FUXQ4[
of commencement	SLLKZO?
of completion	bLNM8IV
of contract	FbGNKJA
of course	bKHK8IM
of court	?GMbAMO
of cover	/uK:AF/
of date	3sFISB#
of days	X<]MQOA
of dec	<FNhHC;
of december	Q0:UQGa
of deposit	7ELYEZY
of each	JX;>_@M
of employment	E:L=GKl
of eur	a>G<BZ3
of expiry	<yGIDH"
of grace	aJJH@MG
of india	D<JSTLa
of insurance	HnD@?G2
of interest	4_[6=F[
of issue	:aQ>IGa
of it	aX]K"6D
of its	NO^K?JJ
of january	AJM;a8^
of job	?RIIC_K
of land	H9K^;D^
of mail	@aZCAEC
of march	._1TaUE
of may	7L8aU<Y
of month	>7aaaH>
of motor	?NH@TG^
of mr	RZXAA>F
of my	W:F>BDe
of november	ETE[U:I
of one	U=UA4g4
of op	U[JW:H=
of our	<@UU?ZZ
of payment	CJOTf;?
of port	MBHPaFI
of premium	U]IC?MC
of r	a;:QcO"
of registration	@RJI:Ia
of rent	4<:ANJk
of revenue	IULX]J1
of rs	b3<S_.0
of s	[SOX9??
of secondary	T7F@><a
of service	W8QGPIT
of shar	a>GW;A=
of six	POQICa<
of social	=NLf=J:
of st	g9I:M<B
of stay	IjLLJB5
of ten	A7WG^a>
of term	?aaFICA
of that	_QURTI*
of them	aDZ9MKI
of these	AcOWLA4
of this	PLF#DW^
of twelve	?RaaGC;
of u	G9lLHM:
of up	JPM;NM[
of us	R&laC1F
of use	;LQEBCa
of via	]7YFAX=
of which	[XT=EGI
of work	OGJ;U=X
of year	;VE=YEV
of you	YEaE09[
of your	G>MPhJM
of ¤	m2E;Ld=
of ⏎	WR>:?QZ
off	@@T/R|@
off %	cKVOAKH
off a	8N?6Cm6
off and	Jc5GP=G
off any	H=aHFZ?
off auto	X(dDb;3
off by	YELAYD?
off for	VB>H1Zb
off from	@=KXDRa
off in	?OgH9>K
off on	LEC3U]T
off peak	?NdDR<3
off so	Za?a0F;
off the	LNR7^R<
off to	SK=<a6H
off until	VMQLHZ:
off your	Q.Y,VfJ
off ¤	;VD]?Z:
off ⏎	3ON9Ue>
offen	kD7AJ8I
offen .	aV@OB<J
offen :	fGDH>M@
offen sind	eK>GDME
offen ⏎	]DGAMH9
offence	a]IJG@C
offence .	NeGJCCD
offence :	fJJKGM>
offener	UXLFOJ9
offer	G?*J@uE
offer .	>JIZF^8
offer of	I6ISECf
offer to	jM53H,O
offer you	V_B<=9V
offert	1WELTg2
offerta	M?<SI_C
offerte	&P83PsF
office	OGOaR0Q
office .	QlC@<=F
office by	UK_4R2J
office clos	b<SAOEL
office is	a@RSBAF
office of	SHEXN=O
office on	69I^]DI
office or	hEMH<KD
office ⏎	TK>KSEU
officer	>,M@Hka
official	6LG>aXU
offline	a^9KSK>
offre	=FE;Sj:
oficial	L;@N]GL
oficina	FaCO,>_
oficina de	RWFC;JT
oficina o	]UR?AJ7
often	P@aBZG?
og	P96ZIH]
og link	L>9QRK_
oggetto	=URMVPD
oggetto :	BWSNTP9
ogni	DcCHY>L
ogni anno	NL?KZN]
ogunleye	<KIYDUQ
oh	HNY<D8b
oh ⏎	N9TJXKa
ohio	FEMMKJa
ohne	afK;)KA
ohne abzug	wEK24>C
ohne kündigung	GGhE;I6
ohne unterschrift	Q?YINLV
ohne weitere	kF@J:MI
oil	?5CMbOO
ojo	UUIEWL?
ok	U6DaNEI
okafor	CPI,U8d
okafor ⏎	?RH9aAV
okonjo	9]AK]B8
okonjo ⏎	>eHNLE;
okoro	C]HE=AS
oktober	PD=^VIH
oktober ⏎	MZC@]BA
ola	NIHB=Gd
olave's	I<I<ZCZ
old	:U<VIHa
old .	HP^LJU9
old card	N.HG?Gp
old one	6=IaS:a
oldershaw	aJMLJOF
oldershaw ⏎	aJMLJOF
olive	R??[X<F
oliver	9?JY8Fh
olmedo	a?HMBFO
olmo	IN6UD;c
olmo ⏎	V:BY=>W
oltmann	DaYAUI7
oltre	l:UIBE/
oltre il	_AZNGF:
oluwaseun	R4><XKa
om	G4a9B@g
om de	P<OAbI4
om op	6=i>NF5
om u	^<OW7II
om uur	UVCM.7Z
oma	67?[<Ac
omar	[Z:WDFF
ombudsman	X7R_OH5
omdat	>aEFTY?
omschrijv	7QTPdLD
on	JU>TULU
on .	DNGLjAB
on :	2LKR_JW
on ?	ZHYMEJ@
on account	g>EH;@W
on after	T^MAQ>7
on all	;;LNAh>
on an	R^WLIL<
on and	MAKR?4d
on any	FYJBCa@
on anyth	O5CV<XV
on apr	8TL^OKJ
on april	,WLdIIM
on as	^64U[FI
on at	H@LIVQ^
on august	,]9VTCV
on by	I7CJTAa
on dec	HH8Lc#S
on december	R/DaX(T
on est	Y=HSAGQ
on feb	LX;5LPU
on february	McIAK5Q
on file	>ZbD.BU
on for	C8y?T5"
on friday	@R][W=.
on from	M8BGIZc
on hold	56C95df
on it	Ba72OOO
on its	&KakZ."
on jan	UTAaQI/
on january	=S1SfCS
on july	N4MaI<[
on june	R^Y>1PD
on last	bEXFDME
on late	VJLO:IV
on loan	3UR96Ff
on mar	[IT7R;Q
on may	"UY?_BU
on me	[<LFNBO
on monday	U8XBX<R
on my	[ZDI>DG
on nd	EaRKLL@
on ne	K[FC;Da
on new	Ya@JIT8
on nov	NI:XMFS
on november	VK>aBDB
on october	WDIP=8_
on or	V<Rl5@K
on our	SPC+[RJ
on repart	G2oMIMA
on sale	[RI43c8
on sat	I1Td63S
on saturday	9;fd)PJ
on sept	QM9DZEV
on september	SU^=2<T
on st	PM]WW<(
on sunday	a8O;4K^
on th	8[^^WE>
on that	NZYX?B7
on the	cMBAS9S
on this	9j58W;*
on thur	OAM9LGb
on thursday	Q9WUO1X
on time	eBJF6DZ
on to	?bJYV=6
on top	a>R[8M;
on tuesday	RAOa>6V
on until	HKWDcI6
on us	(,DFTz/
on vous	DVQ_0RF
on with	]9;D6Ef
on work	?TD@[CT
on your	Sg5^IA'
on ¤	R>^DXHA
on ⏎	U)JX>5f
onbeperkt	?UKL[JD
once	YZhLI<,
once .	5POgNE9
once ?	gFIHHOD
once a	QS?<XDP
once it	aaIF>G9
once the	OY]E+ZA
onder	d7^?KF7
onder vermeld	eHJAAIF
onderhoud	PPW?6@Y
onderlinge	CaPC7GR
one	[UQ/Bb;
one .	OC[KV@R
one :	HX@DCD]
one ?	DB4@8Df
one and	HcG=C]5
one by	UCNX?CT
one come	IWQA:BY
one day	WNRI>Z@
one free	JOJI]O;
one from	=aTDQDC
one go	dFLAOG=
one half	UUSKIR<
one in	YfRF?D0
one is	LVA];=E
one month	a6HFBJY
one month's	NL^IUH@
one of	YWFY7]4
one on	E6F;g:U
one year	>PfLQU#
one ⏎	X6E:PaI
one's	V:Z5X;U
oneri	JIEKaLM
ones	@k5,YMB
online	UYHF8PL
online .	Xc>R,JL
online at	OeJJGL>
online by	a2R9<YS
online from	NBK_GU9
online or	UjD=4CD
online ⏎	UNN^<JI
only	3S@.AzO
only .	99T*Lh[
only if	YJG?W<Q
only need	3FH=>h[
only the	O8HC[Ha
only until	>bCIDUG
only ¤	8CI8Hq1
only ⏎	;Q<9SQZ
ons	ENOBW?Y
ons .	GNVB?G[
ons binnen	S?RX:ZA
ons dan	P]JUBK?
ons een	E9VJ^KB
ons kantoor	aDJK=MU
ont	4LWU:Sa
ont été	CCP[9L_
ontario	VaKR?E9
ontvangen	=Q6UfDD
ontvangen .	Oa6EZHF
ontvangen dit	lGK;8KE
ontvangen op	4ADClLI
ontvangen ¤	>IJgJDI
ontvangen ⏎	QM=W;7U
ontvangt	<6VhMG9
ontvangt dit	@JKaLMH
onze	UFU9;Qa
onze monteur	B>WKCKa
onze reken	lFB7EF?
ook	[[JSH@4
ook .	QaAH9DQ
ook als	7Yda;F6
ook niet	R^3I^K>
ook voor	TW:GNMU
oost	VZPU+;J
oost ⏎	aXBW.?3
op	6HE_R5e
op :	>F?NXYT
op ?	C]E[GK<
op april	FEaSFFO
op de	HHX8a7J
op december	<U3;a4e
op donderdag	R9IC<Hc
op een	9?M^@YR
op en	ZaAC;HK
op februari	P]QTHD4
op januari	LO<T[*T
op je	J8SNYE:
op juli	=5]]@IU
op maandag	T?RHBYH
op maart	1_MUB<W
op met	U]?JVN?
op onze	^H<.ISY
op proef	DaOJHI?
op te	J@gA6E6
op tijd	Ie3A^DA
op uw	/AVu>?(
op voorhand	??hLGMA
op vrijdag	YZOG;HB
op woensdag	KSQ>=FY
op zaterdag	>EQU8ZV
op zondag	;EYMUNV
op ⏎	U>UQJ1L
opdracht	V7O?Z?>
open	_ES56YQ
open .	mKW>A</
open :	P@8LUF_
open again	PPTA6=]
open balance	EQD:><h
open day	UU_@C:E
open for	dU>H;DJ
open from	aLDGDY@
open on	MCV:MTP
open the	Ue;D:V.
open to	TLKMIZ@
open ¤	mCI<;A>
open ⏎	cMa@8KE
openstaand	&FH=sG[
openstaand ¤	8MNFiLK
operation	VXOA;AS
opgehaald	U6E8/@c
opgemaakt op	P?@OF@Z
opgezegd	S.TFaC2
ophalen	0TFZMAQ
ophalen .	@aHNKOE
ophalen kan	<IKa:BQ
opnieuw	WIgA8H3
oponerse a	DIaOMPM
opposer	S6mNEM:
oppure	mW7K=LF
opt	H4PL2aW
opt out	I5P:4aY
optical	BMDa;G^
optician	9RN6bMN
optik	E=SOcA;
option	XDMWQW=
optional	@BIBYaM
optique	BSBU]L?
opvang	TAB@YDG
opzeg	9O_IQMA
opzegg	<@Y:eE@
opzeggen	WFd=BA#
opzeggen doet	Q@aOEOI
opzeggen kan	Y%dC>F5
opzegt	E5QDNE^
opzegt .	C:HFSFc
opzegtermijn	QWZK@@0
opzegtermijn .	YWJIJJ9
opzegtermijn van	ZBaLHM@
opération	VFLH8M^
or	tWI="SN
or a	OUOTY9F
or about	8:EaLCa
or after	.AUQ9Xh
or ask	eGGDEKA
or at	U_D9OS0
or bank	aJNX=MC
or before	jGPk"0(
or by	T2Ua4<Q
or call	NaXE=@B
or cancel	Z]:KTJ:
or card	Z4@B7VW
or cheque	oCLD;EA
or in	S^TI>E?
or it	R,V@2][
or january	<?FBEQe
or just	J:Q:b;K
or km	5@@ETAf
or leave	B=VG:M_
or more	9D]IF_B
or no	cGS?CAL
or not	ISG>DDa
or on	XWKH>?P
or online	Se?J?N9
or pay	jKJMBJA
or quit	QT6LGKa
or ring	WFV;@YK
or send	_9EBBJa
or the	]I?G<ZK
or through	eGSE>HD
or transfer	sDF:8;=
or we	bSF>:<U
or write	KAcLILG
or you	KYJLYK4
or you'll	=gTD<?5
or your	eYW2%]'
or ¤	W9AWE_4
or ⏎	aAIMBJI
ora	K@OEH]W
orario	C1_=4@e
orchard	M<<+TXV
order	>.;b]j8
order .	C?K>Ha[
order :	IWZ_H3B
order a	OhD<:S6
order by	1X>4?m>
order date	XAG9a;A
order for	GIJ=b>?
order from	>=KaCY@
order of	<FKWWJL
order on	Q=I4Z>^
order or	gHNM=KG
order plac	8C@f3^7
order that	]>G77C]
order to	>BJZc>9
order total	TCL7R:Y
order ¤	UJM9NTD
order ⏎	Y1AbU26
ordinaria	P?MPaHI
ordinary	N0Gj0UR
ordine	82NhM>H
ordnungsamt	JRB6]<R
ore	OO8K>*h
ore .	GaQFSI8
ore :	DRIM2B_
ore del	?aFG=KX
ore ⏎	KQ,@+,i
original	;RGBb;S
original ⏎	LLRI^K:
orla	JNU[4LS
ornella	PI[@TAC
oro	HVPB[C=
oro ⏎	OVPETE?
ortega	6PAZWHW
orthodontic	^=J=VF9
orthodontic ⏎	c=J>OF:
orthopedic	aEQY<M<
os	:6db<L?
osei	DLDXF<[
osei ⏎	HO8ZJCR
ostheim	S;EYD<9
ostheim ⏎	S;EYD<9
other	nPN@5F>
other .	bWFF@HC
other half	dBKOAF@
other ¤	j3DKJ3L
otherwise	p=v(#70
otherwise .	^6iA:D5
otherwise the	]AR>:UQ
otherwise we'll	WbNB>=:
otra	HFRLL=a
otro	<={B<KD
otro año	E2sH=I8
otro seis	AKcLIG@
otter	X>GZOAS
ottilie	P?HaBFQ
ottobre	Q<GDSAa
ou	~L[*"DA
ou en	oCD=6I>
ou par	dSK62ER
ou virement	uFA=5JH
oud	9MAADTc
oud papier	:>AEUX_
oude	OGD?J]Z
ouder	_7N;P=L
ouder van	a?QG9KJ
ouder ⏎	^:XC;CM
oui	DUGYZT4
our	GL;KA{D
our account	t;B&Q@/
our agent	=LF;Cg@
our bank	hBG:;X;
our best	GLO_OG?
our book	XRH>]9;
our client	pJ>0NC?
our fees	:BBYLIc
our first	?P]NF[;
our office	JZRYPG9
our property	TOSH@MW
our ref	YPK?[IJ
our standard	HiFDDA=
our team	W5Fa6BX
our term	b5_?0;a
our van	AAH[Ea<
our warehouse	<BKk5=A
our website	W:CGSG[
our year	<EXO^I9
our ¤	V9ID<c@
ours	LXMDP[9
out	=HMP^JS
out :	K8@U9Mf
out ?	Z9eK<?P
out and	aTBL5[7
out at	I3MaT8P
out by	9aGPT3P
out for	RPD_QA4
out in	5DM?NWi
out of	1LC?v6X
out on	WPHOPH>
out or	=UaMFW?
out the	A1V8]Fe
out to	aQNP:FK
out with	Z^CLDH@
out your	P<KUECW
out ¤	P@MC9aT
out ⏎	U6?:S>]
outback	KYTF<JW
outpatient	><HJWLd
outside	c);/A]T
outside the	U@FHIXW
outstand	S%CbYR"
outstand .	ZFJE[L<
outstand :	8FN^VKF
outstand ¤	YHN>SEB
ouvert	=LTTFh3
ouvert le	>AD@Dk7
ouverte	LZAE@CW
ouvrabl	P;ZJVLF
oven	>[[U<NC
over .	=q6ZAF7
over :	9RKe?I?
over and	I9CHGUc
over christma	aAU=:DW
over de	C<YYOHR
over for	36a^a@/
over on	FeL6S?=
over s	?>KQB_O
over so	?aDHFJV
over te	e>C8N@N
over the	W=a>G;T
over to	aEZ>I?K
over vóór	VEB_=GE
over ¤	F3E6_f5
over ⏎	;LIABU[
overdraft	YNXP2BN
overdue	]HU3T;K
overeenkomst	BW]MMN@
overeenkomst wordt	AaLODOJ
overleaf	fHXJ6DL
overleaf .	aCKQBJW
overmaken	~850,62
overmaken ?	pC@??CD
overnight	QAX??A_
overpaid	8<CeaB<
overpayment	aCM7aH5
oversea	]FJO@HP
overtime	H@E[?ER
overzicht	E7M7P7a
owe	a8@UQFB
owe by	cMNEBMH
owe noth	A>JAaLS
owe you	'CIy-AK
owe ¤	z@E%K@+
owed	N-NSYCR
owed .	8JMCjI@
owed ¤	aKLG6JW
owen	JBGA6Kk
owing	L<D7n<<
owing .	:SM?kH9
owing ¤	VEI=aF8
own	BeO<9WO
owner	USBBd9@
owner :	8dMUDCP
owner name	FaLFVN=
owner of	IIL<aEN
owner ⏎	_8N8UDX
oyelaran	UX<RQBA
oyelaran ⏎	QZ>PTE@
où	VEXGDY@
p	E]MF@F^
p a	P_Q>JGC
p m	NC];C7a
p o	[2@S@Ha
p s	VHaO<F9
p ⏎	FSPN>MZ
pa	H<>7dB[
pa ⏎	7LLDaEZ
paar	@>>h2[6
pacht	f5;6V91
paciente	a5@2NBO
paciente :	a:D7JCS
pack	TSJ?LOI
package	=]R2^[.
paco	R6R^4AO
pads	B=G>b@S
pads ¤	ACM<[GY
paga	F@/R[S]
paga a	]=HF;K_
paga la	>?U@YKa
pagabile	m8H?5A;
pagabile fino	k;?A9C=
pagada	2[FUd@H
pagado	EF3Wc99
pagado con	@?G^YI=
pagado en	6XKNbG>
pagamenti	KcHBHI@
pagamento	YL;NU7@
pagamento :	^K<QGE<
pagamento a	gFEH<GE
pagamento ⏎	H3;2fCZ
pagan	aLLKEMA
pagando	dA@DAU@
pagano	O8aESGC
pagar	};-+L98
pagar .	dGJICHG
pagar ante	]IJBPG;
pagar en	wI=B1JD
pagar ¤	U<N7a?9
pagare	i(S%G9N
pagare .	hBJ?LI8
pagare entro	l@U;@F8
pagare in	jHKK7LM
pagare ¤	QKK>WJH
pagarlo	iO<J?KA
pagata	Q).,_BZ
pagata .	NDA>_LB
pagata il	MBBDaLA
pagate	TEL]8KC
pagati	NIKb@D>
pagato	?SGH_HL
pagato il	7KTBfKB
pagato in	6TSUaA6
page	IGC,A;q
page .	aQJ?LIK
page of	PVHC=L[
page ⏎	VOJE=KY
paghi	uT<<)@9
pago	]3DU_;1
pago automático	5IXHhMC
pago de	aC?=[I=
pago domiciliación	9C^K]KH
pago ⏎	GU?8cF>
pagopa	pM:;4G8
pague	f;00UM/
pague en	SFGGXV>
pagó	TFJF[K<
paid	O;AYp.E
paid .	Q;OIK>[
paid :	_QKFRJ:
paid at	s8I8GA5
paid by	R99GjE<
paid cash	CIOFbNL
paid december	fHJN=I9
paid for	TN>AW1U
paid in	KC:QOGW
paid into	@BJj=L?
paid it	WXJNOK:
paid january	/dHYcD0
paid no	hHJGCME
paid on	E%Kf_8F
paid online	^IMa5K<
paid out	K>Yc9H@
paid plan	ZBdD6IG
paid r	g:I7OF4
paid thank	fMOD9OR
paid the	Y7H@aG7
paid to	JCK_WB6
paid too	<LNb7MV
paid up	2bPEY0E
paid with	%4WZt@1
paid within	NCVN:D]
paid you	T<B[H>H
paid ¤	W9<JC/g
paid ⏎	GN?TR,X
paie	9CIn7H8
paiement	a8D^?Z#
paiement :	k?IQ2G;
paiement par	cEZG8LH
paiement ⏎	G:SdG>6
pain	?IQCCGd
paint	32IPGe[
pair	2UCUMVN
pair of	BaKCRZ<
pakbon	B:Gi6@7
paket	?8SV9e3
pakket	JNRJ<YS
palermo	K>^ICLW
palestra	Y1I:S@_
pan	MKXB>>a
panadería	VISSTJ;
panda	NP8:dA9
panel	LkOS;P-
panier	G:aEETS
panne	KFYa6EQ
paolo	SHAY7FB
papadaki	>WH;aAL
papel	c9R=78T
paper	HIW%NJb
paper .	MR[I:CR
paperwork	@HcJLMS
papier	.0PTRXa
par	8OaTZLG
par .	@P=^aH;
par carte	iBIRC@5
par chèque	aV83VE@
par courrier	>KNZSDT
par la	FKWCZ4W
par le	@dN?:AL
par lettre	N4mNOM<
par mois	.UZEIY=
par périod	R=_NHNJ
par recommandé	JIaOEMF
par téléphone	Z>eMB@A
par virement	F6<mJ==
par votre	aTIBDLG
par écrit	O:aBRII
para	TT^%C[G
para cualquier	DJMDaOK
para el	aNECLP>
para evitar	a7bB>B8
para la	:SV;MXR
para no	f?OK@NG
para pagar	iKKG?GD
para que	H>c>+C_
para ti	BcFNFKA
parade	N@GA@=g
parado	W?EC>I^
paragraph	GHQ_FI<
paramaribo	e;>HDGS
parc	M9S<XRV
parce	O<YCTU<
parcel	A)PQQR^
parcel ⏎	UKHUSF4
parcela	fPX>2BC
parcela :	fHNB7EL
parcella	k4GCDAA
parcella n	e6HELHE
parcheggio	bE?IMG=
pared	GYNDYI?
parent	b:BAZ+T
parent :	];CFYHH
parent and	bJNMKN?
parent de	I@RBcG4
parent even	O;IFEAa
parent of	W8X=XFO
parent ⏎	U8P=a:R
pargeter	N^UODF;
pari	AUPSXI;
pari a	?QHU]KB
parish	SRSF9HT
parish council	<TRIJLZ
parish hall	VQQFC[>
parish of	dVDK9@3
park	:^K2gOB
park appeal	BLOJaND
park charge	a=G8];;
park in	^DLKI[>
park office	SFTBYK;
park on	W9CF>;l
park permit	Ab=EVCO
park servic	<KIOPKa
park ⏎	Q^L8]93
parkeervergunn	FaQH<H>
parkeren	<eU;GE;
parkkarte	DUmLHL/
parle	TAHVWK>
parochie	WS;8DAW
parque	?8V@?bQ
parrocchia	N8GBZEW
parroquia	=UK?;Ba
part	WDPTD<Y
part .	B[RI[=>
part and	]YCE@>L
part nous	FaNGIMD
part of	W6QZ;;T
part time	=QJfAF8
part until	QbKL?G:
part ¤	YBJ3UGA
part ⏎	ILNHG>c
parte	>UTSW>@
partenza	BQTAG<[
parti	QGUTD9S
partie	RJV[PD6
partir du	=LNW?UV
partire	AbHLING
partire dal	AbHLING
partner	OFRV<@Y
partner ⏎	]NN:9AV
party	aP_.M3=
party :	CFJBaKO
party give	H@eOMM:
parvenir	d0_6.LJ
parvenu	ADDHfMB
parviendra	R>CTRLX
parzelle	Xa</?7B
parzelle ⏎	Y?@B=DZ
pas .	HWCL2Bc
pas avant	A9fJCGU
pas besoin	[OTVAJ;
pas de	^ZO6CPB
pas encore	cCNE?JD
pas le	^<RFIIC
pas les	gW>D@B<
pas op	;:[JZMM
pas payer	)AGZhKV
pas reconduit	Fo5MEM<
pas tout	Ec?NKMJ
pas votre	5[YZNJ=
pas à	B9MC[Ia
pas été	QBMWTL@
pas ⏎	UfAB?D6
pasa	Y9^<PEM
pasada	a=aE>JB
pasar	nMBE5J<
pasaremo	'eL8aF/
pasará	WIIL?N[
pascal	[=UG]J>
pase	abBA;E9
pasfoto	EbFLJKC
pasje	MP:K[LQ
paso	Q/RZAAa
pass	4oOGNN6
pass .	WB_Z4F8
pass is	6SW@0VT
pass on	IbIVAA9
pass to	Z]@9QW0
pass ⏎	<q=@77E
passa	fQJX&L0
passage	QCH>MS[
passano	C@ZJCXP
passe	BfH4R5P
passen	O8Q^9II
passenger	?<9Y2.p
passenger :	X6IBE=_
passeport	?eCGDEG
passer	aBHBNQ7
passera	C:WLELY
passez	ZXMJBG<
passi	WQTEJC=
passport	Na=H=2S
passport no	IaMLJLI
passport office	C@LE=Ji
passport ⏎	?gKJVJ2
passt	PE^S>;K
passé	GSS@TXE
passé ce	ILW>EWW
passé cette	U[VA3DE
passé le	Ma@?HHX
past	OsEP";C
past due	sPC:.DH
pasti	i9EDRE7
pat	=1_=UR_
patente	Zh5;/DD
path	P@T?4=d
patience	;OVB>bX
patient	PC;=]<[
patient :	GZ?3Q;a
patient balance	nHNF9O7
patient name	@EOL;Og
patient ⏎	?MOY9Ca
patio	O7S@<[_
patiënt	U:@D^B8
patiënt :	T<AH]G9
patrol	<aHCC:[
patron	KKVBcB0
patron :	HYJK[I?
paul	=8C=G>k
pauline	MTTTLF>
pause	W0l=8;J
pavilion	IDLODMc
paw	?[YHCF?
paws	WRJ2c<8
pay	c;>YOY4
pay .	0]:VU2Z
pay :	b@K=MBN
pay a	@YYKUK?
pay as	UOO@BJa
pay at	v9F9RT&
pay before	OM>5Ef.
pay by	~7A'O="
pay date	6BIg<EN
pay for	-[G=0aU
pay in	]?DL4XS
pay it	a;CSM?J
pay monthly	aLKBBRJ
pay no	]HNEAW@
pay noth	MCNC;d8
pay on	_,PI[<=
pay online	~9H7-A7
pay or	bKMIEKF
pay period	=FKgGL:
pay r	@BLaZE>
pay slip	?MOdALJ
pay the	HS<M^X9
pay this	aFJ=IDF
pay to	L@L]4CZ
pay until	5>HTYaG
pay within	a3FT.?X
pay you	"LDo^aK
pay your	;m@8==7
pay ¤	a4LLQGH
pay ⏎	3.Na_VJ
payable	EGDsN0A
payable .	;DOUeCH
payable :	aVMS=ME
payable at	SEL@^E8
payable au	rBF/GJ@
payable by	ASC(j9W
payable en	mGL8>KC
payable in	_aMJ0?C
payable on	WOCU":Y
payable to	&6H|/=T
payable within	OGaVHL;
payable ¤	XaH8OD/
payable ⏎	XJVE>OZ
payant	-HY:m<S
payant ⏎	6SIHfJF
paybill	gHMG<FF
paye	;9Gi:GR
paye ⏎	B?JfAI@
payee	JGJU=HZ
payer	]C-<X9Q
payer .	:[B[TL@
payer :	>@J4YIc
payer au	lLK98MH
payer pour	mEI7=JC
payer ¤	eACIBFC
payer ⏎	U;CWLES
payez	Z8L5Ha6
payg	DJMM:Ia
paying	NV89ZVA
paying the	aQL7KB@
payment	d+8baH.
payment .	M9=Ih:M
payment :	W>ERa8'
payment are	SRKX8DV
payment at	OHSa?K>
payment by	O]D3K9T
payment can	bGL[=M>
payment date	7JOn6J=
payment due	u-NV5@"
payment for	rQW/9@-
payment is	3HC]WcO
payment method	RW>GT@@
payment must	qKJE8LA
payment of	V92DOTa
payment on	c;FUQF,
payment plan	g<</SF0
payment receiv	R>F<dH0
payment schedule	T9B[KCN
payment term	jJN@;HI
payment thank	eLI<1MU
payment to	1T@oH=6
payment was	a8@9VZ>
payment will	/OFd[F1
payment ¤	VA;FU6V
payment ⏎	HQFaI4L
paynow	K=KaY84
payout	/=Ku195
paypal	-ZF[g86
paypal on	6]ISd:>
paypoint	y<E@,F<
payroll	>@:eO=T
pays	1SE^YQL
payslip	*ND{;<%
payslip ⏎	7BIk?H>
payé	EM/c]/A
payé ⏎	OAKG[E<
payée	TcT>3KB
paz	PJP5XDP
paziente	KRD<a@?
pc	=a=@UR?
pcc	_WNKLL<
peak	4UcFO<I
pec	DTfFAT2
pec o	FFaNKNM
pecan	gYHA>8D
pedido	B8=k8>P
pedimo	SYLS5HQ
pedir	=cAP6GV
pedir la	QSPG>LV
pediste	7UII]G?
pedrazzini	V9dLCNG
pedrazzini ⏎	M;eMGNI
peel	<OP??^U
peeter	IRK7L^<
peeter ⏎	[<Y?OCD
pelican	]?H:]G:
pellet	W7Bh0=5
pen	DEIMFbP
pena	a;YJ>KA
penale	aVIE=KI
penalti	Y^I@PF5
penalty	eCC.[ED
penalty .	;VBF?_S
penalty charge	aSEBO?C
penalty of	z5F>:?9
penalty ¤	c@J=GEL
penalty ⏎	cDKPC?I
pencill	ZKNA<;X
pencill in	dQFGFBC
pendant	XNXRM@8
pendient	aA=[EG:
pendiente	V7@-aC/
pendiente ¤	UFG;SJF
penhallow	>ZB_@WR
peninsula	QOUTD>P
penningmeester	i9NBAW5
penny	SaLEE:;
pensez	PbJ@:EI
pensez à	X[=C@HP
pensioenpremie	FCJaELA
pensioenpremie ⏎	FCJaELA
pension	""1z/Am
pension del	>KHdAIB
pension fund	8AEkDE9
pension ¤	?HGfAD<
pension ⏎	-<GdCAT
pensione	@8=T5<c
pensioner	M:F^RUB
pensionskasse	D7<h7<V
pensión	7/7bI6d
pensión ⏎	<>D_OIT
people	CRZY3_E
people in	?<F?JdK
per	H;_KTRN
per .	NQ^GML@
per altri	/ZeD9A3
per brief	=8qNENG
per chi	SU:AMa;
per child	ZBaBSC;
per day	cQGB8HD
per e	OCbKDOG
per favore	PB_J?AY
per februari	A?SK[MX
per giorni	YTTK?KI
per i	6SEDPR]
per il	k7R,I7P
per iscritto	U[QHDL7
per jaar	;SRADE[
per januari	H>JB;?c
per kwh	UdEB9X9
per la	E2X0_>a
per lastschrift	0;3:sB7
per le	MUMF8TX
per maand	/VUX7=V
per mail	Y?MMYNA
per mesi	P>_KBVG
per month	M?ZODM[
per non	IIaGCD=
per person	A?VIKe6
per posta	EAIBdNE
per share	ECGeAF=
per tutti	M?aKDN@
per un	<RiD=T/
per week	>VM9?Ha
per year	WaGCCI@
per ⏎	=:VaPB[
perché	dZG0M54
perché il	_<LDTF8
percibir	DFLaEJB
perde	>dII;K>
perderá	_f;E<L3
perdue	<TRb=JC
pereira	N9Cb<FI
performance	@GFHDAd
period	8oXN/EV
period .	ATKP7HZ
period december	;VUI9IZ
period ending	8UJ_;Ma
period from	EeGAEHB
period of	7k_I@X"
period to	M<PQ7Cd
period ⏎	TU@O5?V
periode	V<aZB?-
periode :	YDSV@LD
periode t	@GVaGLJ
periodo	U'dKVCD
periodo :	@:PaRJS
periodo de	HDNIaOD
periodo facturado	NLNJ<Na
periodo ¤	ADEIeOF
permanencia	4aVNFGI
permanent	9KEX4Y[
permanente	Y;ZF<M[
permessi	;UB]?HQ
permessi ⏎	@WEKCMX
permesso	<kACAEC
permesso di	FjFGFG7
permi	;jD?=R=
permi de	Fg@EDW7
permiso	Y^BB<E>
permission	XfC@;B@
permit	QaA6B4U
permit no	@_RKFI5
permit zone	FgLHTF:
permit ⏎	:vDG@E*
permitt	L<X0a5Z
permitt .	HSG;dA8
pero	aSDEM?A
perrin	S=JKSCW
perro	K@IOVBX
pers	PN<X4X4
pers nr	>WD]>D=
person	?TM<HiH
person .	PUY?EUG
person discount	DDLGeI?
persona	5XS>5]W
personal	FL6EGYb
personal loan	GBG6a8a
personal property	DaKIFMM
personal ⏎	XL:F<H_
personalauswei	?o=JCG3
personale	Q>DIFEe
personen	1fO77a1
personn	aQDD=T>
personnel	>XUX@JL
pertanto	aJLNIOJ
pervenire	YBcBCME
perçu	RF?f6H>
período	[I?AAF^
período de	QW5MTMa
pesa	Q;Db]:0
peso	CM=TS@W
pest	B_YKJD;
pet	MN5,eNM
pet :	XcCH=L<
pet cover	hF7FNG4
pet insurance	;Z:KTMY
pet plan	OMJ<[DR
pete	1ET_=Ba
peter	2EACU?i
petersen	KKK@VQT
petersham	aMA<PDQ
petersham property	aPC?SGD
petición	T;ELVNa
petit rappel	[CZGHK?
petite	aOTE=DH
pets	L_A?HW?
peu	P@_LMII
peut	QZ[FEL0
peut vous	CaIMBKG
peut être	ZSVH8R8
peux	l@DF=B=
peña	4:ATc9^
pf	CCObBC<
ph	N;KLFMe
pharmacie	F>DW]G<
pharmacy	I]>NC3U
pharmacy ⏎	>JDSL<]
philippa	C^C?ZU8
philippin	KbONMMA
phon	P6K@TCb
phone	UGMT3WR
phone .	STQVJ8K
phone call	G5U?aFV
phone on	XJOR=W>
phone or	TAZD@CX
phone us	?>Sc>JT
photo	JX;H(Gf
photo id	XFIR:=Z
photocard	>eFEVB3
photograph	ITC8G>]
physio	KP;[9@Z
physiotherapy	f9W99?P
physiotherapy ⏎	g;W9<@K
piano	bT@@30a
piano di	]?A@9J_
piano lesson	gBFAQE9
piano ⏎	XD<6_AE
pick	9HJiLBP
pick a	9cMBCQ9
pick up	C%DlE:^
pickle	IPA;_BT
pickup	8BYHaTI
picture	Q<DaJOO
pida	_aHI>M<
pide	:WLKD]S
pie	??C_@]?
pierde	ASAaYE8
piero	PFaI<KU
pies	;JU??R]
pietro	L_NC<S7
pieve	LaQJ<JB
pieza	WI[DNF?
pike	TLG:SEW
pike ⏎	MULJYM?
pilar	O?bKOLN
pileta	SRRK@JJ
pillay	USMIUN@
pin	0Q<Qa[F
pina	fPFBG;;
pine	BNDY3WW
pink	]SDMB@J
pins	N]LSKJ@
pintura	L6L7O^O
piotr	Da@>OFV
pipe	G.?UP3k
pira	@UKBTIV
piscina	4WTAaFM
piscine	<_;F>BW
piso	cN@PM>8
piso .	a>NS9I;
pitch	ZXXS7C7
pittet	R?U@]J=
pizza	86A;NhV
pièc	DTTF^C8
pièce	<LL?GYX
più	JaFXN@L
più .	?aTGBMO
più tardi	;5[bII:
pl	FSPG@Ga
plac	GIUc-i"
placa	FaK?OAJ
place	M_K>87_
place .	D[IRN9Q
place at	NBJAACe
place de	aORD<HN
place in	Pc=>9:K
place of	:SEDCUZ
place on	aF;;5XN
place ⏎	@THEEHa
plafond	DGdOINH
plan	YHP9Q<X
plan .	e??HFE[
plan :	gDK.YJB
plan and	BMUE>[Q
plan before	MV;EAHa
plan by	XPZB>?:
plan de	H2G7aG[
plan for	QNG;VBT
plan is	RDV@^X0
plan no	DYUK;IQ
plan on	<[THBAU
plan renew	Q4V=LGW
plan runs	JT^MIK?
plan will	ZT6EaI9
plan ¤	WUJ2Q;J
plann	%65*_'~
plann for	?4D=e9a
plant	PWP@VN<
planta	:aGE>@Z
plaque	[aGL5>7
plas	ZW904a1
plat	bYC><IT
plata	POWT8DJ
plate	Y]9QG/C
plate :	JbIMCL@
plateau	_a@EAKC
platz	VXa=4?%
platz ⏎	SWSFBE<
play	CkT7P-;
playhouse	GYK@T_<
plaza	EFPECaQ
plaza de	=P_GaJ@
plaza mayor	R?UGA]=
plazo	OFS-TCX
plazo de	gGD<JMJ
plazo para	W<cGDM@
plazo se	bAOI>MI
plazo ⏎	99>9N?g
plaît	[@JXAC@
plc	8dGYNFO
plc ⏎	9dGSSFM
pleas	HULYG<O
pleas to	HULYG<O
please	XQH<M<a
please !	R8Q8=Bb
please .	kE@.;4W
please accept	7bAe=D2
please apply	=iGJGG5
please be	=HTIBLd
please bring	bDW;CAN
please by	VDaL<KA
please call	DGCJHJa
please check	M:V7VKX
please clear	C[O<>FY
please collect	IAHHAFb
please disregard	=IM@kL?
please do	:7ZH^D]
please hand	aYHDBH@
please ignore	7=HXkM9
please keep	CQPN=Ea
please leave	_NFF9IV
please let	[TQ-4ES
please make	QKOJXK?
please pay	jX@/H5+
please remit	gLNCEKI
please return	P<Z4;?X
please send	^FHRFW?
please settle	uAAG:G9
please sign	:XH<@E_
please take	=_G^?DE
please tell	7Q]W@FL
please ⏎	]DVH@HV
pleasure	4I?=TBh
pleasure to	?QIBBIa
pledg	e9D4^72
plein	V]>HUK@
plek	TaPA8=0
plenty	U:FJCR^
plinara	iMOB<OC
plinara ⏎	iMOB<OC
pln	c=DCRL9
pln ⏎	c=DCRL9
plot	XLG;U*U
plot b	[e39N<6
plot ⏎	I<[FYGF
pls	wJ6)61D
plumb	TbH?R?4
plumb heat	iSNH9KE
plumber	a5W=?DR
plus	RU[V6P<
plus .	TMMB>Fa
plus de	VSOGNU7
plus rien	0T.5fRZ
plus tard	YIXY-HA
plus tax	_POCDE>
plus taxe	GAaMKKH
plus vat	bDSEGHI
plus ¤	WKQU9U;
plus ⏎	?fJ=9S<
plusieur	bCU=ADC
plätze	9dYFDC<
pm	F4D.OHv
pm .	P&M.XT_
pm on	TLIB(Od
pm to	W<IBYAN
pm ⏎	D5=HWDc
pneu	JFJAR^@
po	KQK?GQ_
po box	FX=CLU[
pocket	_TE=>AS
poder	a@RY:B9
podremo	GLD::@d
podrá	TRJCaC.
pohl	Q>N?XFT
pohl ⏎	TDDDaJD
poi	UE[RHI=
poi il	>XI<:Ba
poi la	^VOD<H=
poi si	G*h>SFR
poi va	QDaKDK?
point	QPN>I^G
point .	LaSAB@;
poli	STX23:W
poli ⏎	NeP=8B@
police	JWR9RIG
police ⏎	RK^LBL>
policy	aVUFL98
policy .	J[KW@BK
policy expiry	e;KLFNI
policy hp	Fq0KELE
policy laps	]>IKXLI
policy no	RLPOZK8
policy number	Dg28AHW
policy period	LdTA@L4
policy renew	lBP=JI+
policy schedule	<pJ?7J8
policy which	C^=XVOH
policy will	XHc6FEB
policy ⏎	cI9RG?-
policyholder	G^8KNDK
polisblad	>fFF>EF
polizia	OP@?VBU
polizia locale	OP@?VBU
polizza	SVa3A<;
polizza casa	W>a?@H>
polizza infortuni	=TVFUI>
polizze	S]@ASL:
poll	8EHa<Kc
polo	^FIM2DU
ponant	BZNH:MW
ponant ⏎	BZNH:MW
pons	mDDO-G>
pons ⏎	gAEO5I@
pont	7JB?cFZ
pontile	<ZZEBJA
poot	USWDBH@
pop	_A_W58L
pop in	T;]ZGHR
pop it	mKC=:;6
popcorn	:[UB:[B
popular	7D??MDi
por bizum	i3?S4FA
por carta	KTWG=ML
por correo	=QZKGLO
por el	aIP2aG.
por escrito	XQXAJE@
por este	O?ULaND
por favor	j=F5>DG
por lo	D;HaKLV
por mese	Z0hJ>J?
por otro	T4iI:K=
por periodo	ECbLELH
por su	LOB.RZY
por teléfono	BRVWSI<
por transferencia	Q58cLE<
por un	ELkJLG&
por vía	aGSKBNH
por ¤	9RfEBV>
porcelain	E=JJXHa
porch	cMK9DAW
porfa	i?E>:J>
porque	U[U98CI
port	KIB>TLY
port .	@PUKBJ[
port ⏎	;Fa?EA]
porta	TTO;LX8
portail	STMR@DO
portal	GMVS,=[
portal .	a@ZB>KL
portal by	<OSJMMa
porte	O7OWNAU
porti	QeDI@M=
portion	]DKMPI6
porto	SF>=2=d
portrait	NBG:YQT
portugal	PbKC>E>
pos	S3FHYBQ
pose	V;?6DbH
position	@1UB>Gn
posizione	F@H<NBb
possession	DsDB=B.
possibile	B9U>[a?
possibilité	NAbOKNJ
posso	]EVN@NH
possono	UBbMANA
post	6GBXWZT
post .	>"UTa9i
post by	IJXc=H<
post it	;?JCZBc
post office	Ta=^,7O
post to	@aEcA?7
post ⏎	JJS<EUX
posta	Y2M<VGY
postage	>@Ce@_4
postal	N9MWRFR
postale	?KM?^HY
postbu	=KSR^XC
poste	JIO?FI^
posterior	WW[F7MF
postfach	IVF<[GN
postma	MCKID=b
postma ⏎	UJOK1>[
postmark	n=I>=GC
posto	=TO6gU*
posto barca	N^PD:D3
posto è	EF]EXH?
poststempel	DV]JHO@
posé	d:J<>R=
pot	PEO+UKZ
potato	H;FXMWL
potenza	cLELELK
potrà	_^;LCMC
pots	TF=@6Lb
pottery	@bLLV'P
pound	b8<@L^?
pound .	cLKMMP<
pour	R@[A;aN
pour accord	?FMJGbD
pour douze	=X]NIL:
pour la	PWLQMO@
pour le	w2DE1@U
pour les	V@Q<5N_
pour mois	6Td>GJ;
pour ne	U[R@8F9
pour nous	S8I;P@_
pour régler	fLK>BHH
pour répondre	QQPBXL?
pour six	HFdNLNC
pour toute	:X=D:e7
pour troi	N<NYYD?
pour un	H"dCYGT
pour une	FK[D:RR
pour vos	<ABAVFb
pour votre	a;i@=H9
pour vous	aF[4JS5
pour ¤	:QSMWWA
pour éviter	KATAC]<
pourra	Sf>BAD8
pourrez	P^9V<a>
poursuit	Q>]KTNG
poursuite	d@DHPH;
pouvez	Q=Q;;4g
pouvez contester	YIDRWL<
pouvez vous	]AeLCH:
pouvon	NA=YDIa
power ⏎	H:?D_SU
pp	M9OCKaN
practical	>OECFBb
practice	eRJ5I;F
practis	AjIH@F6
prairie	NaBXB6E
pratica	OM;VZW<
praxi	FB;MW=a
pre	?JI7KdG
preaviso :	BOVGZG:
preavviso	RLY;@DN
preavviso .	CYNC5FM
preavviso di	bAcD8L9
precio	LDbC2ZE
prefer	c>I;DAa
preferisce	JLZH;KW
prefiere	DEeVAK=
prega	a=SU>KB
prega di	a=SU>KB
preghiamo	iQN@<J;
preghiamo di	jRH@@J<
pregunta	C7@G[Kb
prei	>RM-5jJ
prei .	=Y>DF]T
prei :	>cPEDL>
preise	A[T>@[;
preisgarantie	C^X>SC0
preisgarantie bis	O[ZHEE6
premi	U@ATXMJ
premie	JdM3D=F
premie ¤	H^QAED@
premier	IGWVNU<
premio	F^PH+aA
premio di	bQ7E>JB
premis	?aU8MCL
premis :	T^GC=GK
premium	UaIEE6A
premium :	VLUMUJ1
premium for	BW>W]G7
premium is	g9P?OJ9
premium notice	eAJLFNJ
premium of	p/4NECP
premium ¤	a[PU"@8
première	NY5LZXM
prend	NjG;I;<
prend fin	Nn;F4@8
prend pas	XYOIDK@
prendra	Yf4=BE/
prendra fin	ab8?CF0
prendre	:KOa@@K
preneur	TVREKE?
prenotazione	I6<97Gj
prepaid	%lAIX+D
prepar	aOY:4LJ
prepayment	cBA@X;L
pres	N;>c<>J
prescrib	?5E@<Ci
prescription	Db42B.U
prescription for	?kCGDA5
presence	9<NCEFl
presence of	??PIGKf
present .	=MG@[IU
present :	=INEAHi
present cover	OTGIF[:
presenta	OM;YaL<
presentar	WI8HQLa
presentare	I;P]AMa
presente	[?MRRT>
presente .	gIEK=MJ
presente ⏎	a@NGVI?
president	FDJ;G_X
president day	FJO=:aS
presidente	ZP>=WCN
pressure	B6E;UBj
prestation	BP;dUG3
prestazione	h@EQ6G@
prestazioni	SAOH5D^
prestito	G>XA;Kb
presto	HZ@D;VX
presto ⏎	6[CFCWY
presupuesto	32A9ErO
prevail	?aVFGH:
prevent	^:]GBE8
preventivo	8C64,u3
previa	L]Q>:FO
previdenza	@?EP7Cd
previou	l3EJ:Fa
previou balance	bLLCIM8
previou read	kKNI>N=
prevista	AGEa7;R
previsto	EUB@XGa
pric	,DQ8@hQ
pric .	EW;EI8c
pric are	Q>aNMVA
price	,<GA4~I
price .	:eC@;Z+
price :	VD7CEO^
price for	HL5>Rc5
price is	E1CXfVK
price of	B<ZI8l*
price until	A:SMX_B
price ¤	MCcO"Bc
price ⏎	7DT=Z^Q
prij	8IV7?k2
prij .	AOcJDF?
prij blijft	D9YLFYU
prima	VCa<?FO
prima .	f8>RJ<V
prima che	aFPFSE8
prima del	F5X>;]W
prima della	AJeLRLA
prima ¤	;eKE@AE
primaria	F>CHRI^
primary	a4>.Z4b
primary school	N8F8dET
primary ⏎	T:IERBa
primavera	1OeH<GQ
prime	>LLaHMO
prime annuelle	?MYIDYF
prime de	<ABYZGV
primer	N1aVIHS
primera	[.]96_6
primero	>aR;NN;
primero .	NZGHRG>
primi	<]EJ[UG
primo	3[B71]Z
principal	YQV+M;Q
principal and	T_R=@C<
principal ¤	MB]F=LY
print	9@[NEEh
print .	?F^FHXM
print on	TG?<PDX
print ⏎	P:YJNLW
printemp	CSZ@;AU
prion	jDJC5JA
prion de	lEBC4KB
prior	_3aB9@T
prior to	Z7dH>CG
pris	KER[UF;
pritchard	:RVKFGa
prix	MTX7CZ;
priya	@[aV;DB
priya ⏎	D9aWOGP
prize	M(OlET3
prlv	GEKA?Ma
pro	^NWGLD0
probate	TBP[5@I
probe	SDaMJME
probeabo	=6aCDUP
problem	:9T@ZaR
procedimiento	aEDMTN>
proceeding	[DHLXM>
proces	dAGT:I9
process	?OGS)Za
prochain	6TORU4R
prochain contrôle	BeA:CC:
prochain prélèvement	>DPKVMX
prochain versement	<AHaRKI
prochaine	iQN5<;K
procè	BkM2;81
procè verbal	Cm56A;4
product	)VVS_AI
product :	=DaH^W<
producto	@ZLKEJT
proef	:]RACY5
prof	CQAO6:_
prof .	DQBO7:]
professional	]XIA:CN
profile	>M9=_a<
profilo	GRc>AA;
profit	9:Wa:ZY
program	(^EFeFJ
program ⏎	A]DSX?A
programm	<VUB<AU
programme	23P=L6k
project	AZH;D]K
prolongée	UVRI:LD
promemoria	R4WE8Cb
promi	W@LHFHZ
promis	dZB:I6?
promise	0hAC[UD
promo	>VPIJ^;
promoción	:7RDRd;
promotion	?4>>Bm9
promptly	?SIaZJ:
pronto	W-L<YRO
proof	EU.FM/e
proof .	TBG?MH]
proof of	2R7TSAb
propane	cBO8KS=
propane ⏎	WEK?UUB
property :	LGOU<I[
property id	=CIPfLA
property management	Cf=D<V>
property tax	C>Ga[A4
property ¤	BcLIGNC
property ⏎	YAL@CMW
propietario	W6P9UAU
propos	NW?A@C]
proprietor	8iPH?EC
proprio	f99ERC>
propriétaire	;I>>cFa
propriété	I_ATND>
prorogato	A=kNIN;
prorroga	HSdHGJ;
prorroga por	V>]LSN>
prorrogable	B=fK@KE
prorrogado	K.gIOMT
prorrogado por	I;fLENF
prosegue	27qEXH6
prosser	U^?ZLI6
prossima	NE^OH=H
prossima rata	R@VU@FE
prossimo	LFDaPDL
prossimo addebito	?HKMaNH
protea	LH?<TRY
protect	HcB1IQG
protect .	_R8CLD8
protect up	7WW@=Ca
protection	0dL?PVB
protection is	@]?A9F^
protection juridique	P?WIXMC
protection ⏎	;ZCDA@[
protokoll	@B:<29m
prova	OZUL-T%
provid .	PUTVZ=+
provident	?HHY=ZQ
provider	9UBTGC]
province	@[JHHKS
provision	f.4CU<X
provisional	]=G@EH^
provvedere	cGAHKMH
prueba	<Fc2ESQ
pryce	P?F^;CQ
prämie	9bLV2DO
préavi	@Qf>C>;
préavi de	L6lKCL?
précédent	UUIV5LW
préfecture	BZAFA@T
préférez	GNgK?D=
prélevé	+AQ6sDN
prélevé sur	BQJ=cLB
prélevée	O7_=]LD
prélevée le	@DTAaLH
prélèvement	K"a?eDH
prélèvement automatique	HEHDbLI
prélèvement le	V=dIGJE
prélèvement ⏎	7?SHgLC
prénom	CZRKHT>
prépare	JdDNHM>
présent	CEI@:Gi
présentation	IGG==dD
présentation de	N<H=Ad;
présenter	?eGD>S7
préstamo	W;?C6Hc
prévenez	9HKCRAa
prévenez nous	>JLD?Aa
prévoyance	VLIY<XE
prévu	B2XdJCN
prévu le	TGFb9IH
prêt	M679H]^
prórroga	EWZHLF8
prórroga automática	F=]MWMI
próxima	_RVL>>@
próxima anualidad	?VaOJPK
próximo	R;af-DC
próximo de	dBaD9M=
próximo pago	BIAaOLH
próximo recibo	>AcNUOH
prüfbericht	6a<:>GR
prüfen	<ON=@Ec
prüfer	@h=>RH>
prüfung	?aE_8F5
ps	K;XaODL
pt	S@]M<WJ
pta	19@19Yj
pte	TRPUH>I
pte ltd	PPQTN?L
pty	=HTZFWO
pty ltd	=HTZFWO
pu	DWONUX8
public	^[:INH=
public .	dUGC=C:
public library	HMGUd>7
pued	MTG@LQR
puede	cU6OA@Y
puede pagar	jF?JBOI
puerto	]QWO083
puerto ⏎	a;]HB?=
pues	LAGHbM@
puesto	?_BDBVE
pugh	ZSI@?ZC
puis	g:OV8GO
pulizia	n:Q==E?
pull	UR@RQE8
pump	a>T=7J^
pump ⏎	N;BS:^U
pune	FRSTR@P
punti	PQ?ZVF9
punto	aJA]:F7
puoi	Z/WWQB9
pupil	V4N=6W^
purchas	K_>*S1Q
purchas .	FTK:R>Z
purchase	<SBW8[]
purchase of	baK9@B8
purché	[@aIFMH
pure	EJ[:RSL
purpose	R[H;ADQ
purtroppo	PYJC7LW
pusteblume	MVMA=KX
put	YQIT@II
put back	:WBOHAW
put it	SBFbO6G
put on	c8?Z-=X
put right	HbIEF>I
put the	,UbR=YK
put you	XAV<9;a
put ¤	XaE66>C
può essere	H?PEaZ8
può pagare	dGGLCMM
può recedere	DaZFK=.
pvt	X?MNENa
px	=ULT_L:
på	S]4C]1+
père	VER>FXN
pénalité	aNFKENK
périod	N<dNFNJ
périod de	L@cOJOJ
période	F?ebCE<
période du	NB?cKH=
période en	J<fNKOJ
póliza	SoO<>B"
póliza .	_NOD;G@
póliza :	Y@YNDOJ
póliza de	FiG<L>6
póliza hogar	cNTB:KA
póliza se	Q;VHSLD
público	B[La?M6
q	4Q6U[aB
q ⏎	ERFL8[T
qf	HJRBX>W
qr	k6B?LGK
qr einzahlungsschein	aKBOJOM
qty	F/>P&Dq
qté	VEMJXH?
qu'il	RUOB?GS
qu'on	P;dJIFB
quadrimestre	UMVH4D[
quai	DEHDdS;
quai des	ABBIcUA
quail	VJIBaH;
quale	Q?VG?N[
qualify	:V@VTSM
qualora	NWXJ@NB
quand	b?E6C?e
quando	M>;PEZc
quando vuoi	R=7C7a^
quanto	EGGEeV;
quaranta	I[?@XLM
quartal	XE8QEA[
quarter	s"[AME7
quarter .	N=ba>>7
quarter ⏎	U9Y7YAV
quarterly	EbTHMJC
quarterly ⏎	EYYF;W8
quatre	OL]a7T.
quatre semain	<>]aFD?
quattro	HaOF<FP
quay	<aMDY@J
quayside	O5IIQ=b
que	KWQPW;F
que a	[<HJOMR
que abone	UKFM@NY
que el	KMc<LGF
que en	KGNZ@XF
que figura	a?FHCOa
que hacer	J*]gI=F
que haya	];UE?KQ
que je	a9SCOJ=
que la	9RZ8PAa
que le	@4VRTZW
que lo	b8[;1CQ
que no	SIZFZJ,
que nos	@U]TK@>
que nous	<AKXUMZ
que puede	=EZI^NO
que se	@[BXaBC
que su	EU<QbHD
que te	CaCK_C8
que termina	:CUM^LB
que usted	H=YZ@MT
que viene	NCbLEMC
que votre	JaM@aK8
que ya	P;OH_L>
queda	?JV%s8B
queda en	LOR;9Da
queda sin	UP8AfK<
quedamo	G6REPIa
quedan	VQKOSE8
quedará	^XX62F9
quedó	_AaKBM?
queen	?FKG@X]
quel	LfFP>B4
quel giorno	PaPCHF?
quella	a_>H9I<
quello	J^MS<CK
queremo	OJUE@FW
queri	_5NAaD.
querido	8HHEAGg
querétaro	HVaETI?
quest'anno	JJaH=L=
questa	aNOUHC8
questa lettera	HR@XYNJ
question :	[ZN=;HN
question ?	>S<S_JG
questionnaire	93E?FDm
questo	]A]@IGL
queue	ZR?G@VN
qui	<MaTYBD
qui se	ICdOJM@
qui vous	?Y@ZXMC
quick	HaL7DFR
quien	a)S<QCV
quien no	fCRH9J:
quier	BcBFAaD
quiera	PY@LAMa
quiere	P^G<;@Q
quiet	JOD>TWP
quill	[L<=]@L
quillfeather	LZTXHK=
quilt	B>DIVEe
quimper	X:LIBIa
quince	P0R=ZFX
quince días	X3SG[IF
quindi	IQF7g@B
quintanilla	dGNE=CH
quinto	MOMGaI:
quinze	P>USYI8
quinze jour	Q>TTYI8
quiroga	Q^M;QAD
quiroga ⏎	SWG=TD9
quispe	ePRN/C>
quispe mamani	ZPEW?L@
quit	RC3AXB^
quittance	E?F@dJC
quittance de	9CHAhKF
quitter	O>[KCIQ
quittung	)5B/z>5
quittung nr	6;K;nD@
quittung ⏎	<DHCeHC
quoi	UQZ:5?T
quot	O=AQ:d<
quota	YA@@[4R
quota di	MY9X[J?
quotation	"6?2-}S
quotation for	@?LGA[V
quote	C96P2sC
quote for	BCK;;g<
québec	M^H@PS:
québec ⏎	R^HCFT;
qx	P5AI)9o
r	aBB]UL.
r .	Pe<I;0Q
r a	X:GFCUT
r for	m1ARC=3
r in	UOJMWU1
r l	3K^ZKUL
r on	b?HEUG6
r r	X8?XH<L
r to	a>a@=HH
r ¤	U;I7GXT
r ⏎	f9?BcR(
ra	DME;dWB
ra ⏎	SLDIaJ8
rabi	=gAA<>K
raccolta	6iHTKA3
raccomandata	R0qI;J?
raccomandata o	I?hMFMG
race	TKC<a<A
rachid	GHTW?BX
rad	CY9VTDT
radio	PIYY=<O
radiology	P=LT9La
raffle	@3YP74g
rag	aFJ9SDG
rag .	aFJ9SDG
rail	4XIFBY]
railcard	<q@?76P
rain	>=_T=PU
rais	J6WIG7e
rais ¤	5BFGC<l
ramonage	XEE=VN<
ramonage ⏎	>YKNaFF
rang	^QV?LI@
rang des	SYIJTL@
rappel	sGFK9AA
rappel ⏎	lENK5LG
rata	h3>JTE;
rata :	fCV9<HH
rata di	RB<[ICA
rata entro	gEDD8H?
rata ¤	cEBGQJF
rata ⏎	C>AUVIZ
rate	Y[Ma%DH
rate %	JBX./9j
rate .	aLQ@>CQ
rate :	cXD7E@=
rate amount	N=JL2X^
rate bond	>^UQIK<
rate for	]A[SDM;
rate goes	GQXYKN?
rate has	R]P?SK7
rate notice	aCJXDH9
rate of	Je@;<MC
rate on	FaQGFCA
rate p	:dRX;D9
rate von	a?>4>=]
rate ¤	STQb-<0
rate ⏎	mN>?7AK
raten	q@C;9T@
raten zu	dGJ?CUE
ratenplan	dDEFNMJ
rather	X<bZ"CJ
rather not	UUQY<I@
rather than	]PEQ7;L
rating	a?TKEEX
raus	IBHa6^4
ravalement	aNJKFMI
ravi	ZI@FM@Y
rawcliffe	hZND"IL
rawcliffe ⏎	SbQ6%SU
ray	nS>S834
ray ⏎	bRHT8D9
raymond	KaR66;Z
rc	RV?=aB2
rd	a;:.?Sa
rd part	aDLHIFL
rd ⏎	U:G<7Rg
re	FF^ReC?
re :	9HbTh6B
re ⏎	JE??cH>
reach its	@a<F?KX
reach the	8I_0X5a
reach us	y'Q&O6D
reach you	)O=p?[:
reach your	=?Ia[W1
read	VOB?FNZ
read by	a8@B:Hg
read on	T:FTTES
read the	;:WA=Xb
read ⏎	ORC@:G]
reader	#9[Nhd/
reader ⏎	0GW8aVA
ready	S-IAUAa
ready .	OBO2I2f
ready for	NL^[6CI
ready to	OAE8BZ[
real	IS=AJ<c
real estate	Q^LAUL:
real ⏎	]EIP>GR
really	SJVM?]2
rear	A[>6aY>
reason	PC6HDSa
rebate	11<uVE#
rec'd	F[A9d7*
recall	d-II+;a
recargo	hQDADG6
recaudación	mHHG9KA
recedere	C[^EH=,
receipt	"(8G~DS
receipt .	6G>6^>^
receipt for	36CDj9U
receipt no	-<KWvB%
receipt of	^6ECQEZ
receipt ⏎	"GB#~5S
receiv	Y'GFu2D
receiv .	Q:H_4YW
receiv :	P@JBdG?
receiv after	n?JF=L?
receiv by	V-V1a8L
receiv dec	]CL6U<>
receiv from	#3I0n;T
receiv in	C?JSe@<
receiv jan	B>J=hHH
receiv january	2UDTX<]
receiv november	OZK=>JY
receiv on	E=WObD:
receiv thank	hHMBCM?
receiv the	bDM@TFE
receiv this	ZBXG?LV
receiv with	eOF3O9/
receiv your	a6CCKA[
receiv ¤	R?GRFFY
receiv ⏎	T2CZYDJ
receive	:GQb?ZS
receive it	B:aV?Fa
receive the	FT?XCIY
receive your	FL^<KWV
receive ¤	L:9i7M?
reception	aGZ38AV
reception .	[=MCHTQ
recevez	BNYS>U<
recevoir	:Z8:>eV
recevon	S?aB:K@
recevrez	6:>o8:M
recevrez ¤	=AFiCA7
recharge	Bi<=.WP
rechnung	T1M2k=8
rechnung .	[JYBRH9
rechnung nr	Z=>:XF;
rechnung vom	T2KLXBF
rechnung ⏎	K<C9d>=
rechnungen	OYJS@LR
rechnungsbetrag	cCE7Q==
rechnungsbetrag ¤	rJKB3@J
rechnungsdatum	UD8>]HC
rechnungsdatum :	[H@GWMH
rechnungsdatum ⏎	HI?KaMJ
recht	TK;[@IY
rechter	]HHY:K<
rechtsanwältin	UBBYBD;
rechtsschutz	:EfGSM9
rechtzeitig	]c<9OA=
reciba	FKPTaL=
reciba un	FKPTaL=
recibida	XQ;>[M@
recibido	QNGBbC)
recibimo	EFG8VE]
recibimo su	<MSBbK=
recibir	W;RQ7]D
recibirá	/QIa6E]
recibo	FECIm>E
recibo .	MaHCTJ7
recibo de	BJCZV>T
recibo domiciliado	:WKAfLC
recibo se	M?NL_MA
recibo ⏎	J<9@gI9
recibí	6OQaWC2
recipient	7aFL=<L
reckon	f<H7ST7
reclamación	IBEc?JC
reclamo	QMQQ9IU
recommandé	S9WH[H<
recommandée	R;fILL;
recommend	0m>;W<2
reconduction	43pHWC,
reconduction .	>TBMaJ;
reconduction de	S=aMDKA
reconduction tacite	BAiNILH
reconduire	L>_ONOJ
reconduit	J2h;:@X
reconduit .	V9aC?DR
reconduit pour	;1sIFJ:
reconduit sauf	>;UFHIZ
reconduite	EObNIK?
reconexión	fLLK>MD
reconexión :	aMMLCNI
reconnection	dEKHAGE
record	-j>KGQQ
record .	3JLZ^AO
record date	?JOe@LC
record for	A[HR[M>
record of	@CIZHIa
record show	CRM64[_
record ⏎	Io:8C@7
recordamo	PWP=SLG
recordatorio	TUMM?KR
recour	]HBY<LD
recouvrement	V@AIYDQ
recouvrement ⏎	SI@M]NI
recover	?<DadC5
recovery	^EWa6B5
recuerde	N<UGaJA
recuerdo	XOMJUM9
recupero	[BF@WH<
recurso	MU:CaFP
recycl	8KcFVYR
red	CX8U^P=
redeem	-e</Ph1
redevance	aWTF5J>
reds	8@I@BbV
reduc	^9TFGaC
reducción	mAID>J@
reed	9FWWaJG
reembolso	QBTa>JG
ref	I=L@[?b
ref .	cYML4GC
ref :	GNM@IRa
ref ⏎	N0FTT@Z
refer	aDK=ZG:
reference	E@:IDKo
reference .	WUB;cA-
reference :	64C=3^p
reference to	aSFA?IR
referencia	OV=V9KZ
referr to	MaHLIM?
refill	8S?8_9]
reflect	P>F]UE8
reforma	XUF=PIG
refresher	Ta?G>;H
refund	,4A~BBK
refund .	>b84^<O
refund for	CIUaFEG
refund of	34EDabM
refund to	>ELg:EA
refund ¤	>;CiLC>
refund ⏎	=CMcPFA
refundable	P>NP_T4
refundable .	G<L?gC@
refundable deposit	aXKBLJB
refus	RbGBLK<
refuse	TYa<U@+
refuse r	ULNEUL>
refusée	d[;GEH:
reg	UN>SPKG
reg .	QMF=CRY
regalo	+y;40J6
regard	RMFM_??
regard ⏎	:TIC_OP
regd	R_NMNM<
regd .	R_NMNM<
regel	aMUJ:J?
regional medical	gIMT=N9
regione	JVQ[EI<
register	9a3AL;f
register for	^aJFEC@
register in	>GNHMMe
register of	CEOJIKb
register office	>WRHGGZ
register to	DfAK>V?
register ⏎	?RDST@W
registrar	ECPCQDb
registration	Sm02HM<
registration :	T:MMHLY
registration renewal	eC=EYD8
registration ⏎	<^IGMER
registrato	7e@BVJ6
registrato il	;iCD=L?
registry	U2CA_8b
registry ⏎	UNM;YAH
reglamento	bFMNCOG
rego	cN;?W<3
regola	Ca>@WI=
regolamento	K[HK=NT
regolarmente	FHMKaOJ
regret	YG<ZSFA
regular	;WI^[I:
regularización	DJGaRMH
rehearsal	H/=56^g
reicht	BFaFEYH
reihe	0WZ=UEC
reihe nr	:TPCYKH
reis	6SN?L_M
reisverzeker	BV^6BZ4
rejeté	fIEGBNH
reken	T5>lX2#
reken .	5Y<eNCK
reken staat	UJG<^NH
reken van	^9b8HF>
reken ⏎	;9FaYJC
rekenen	a6N=@DU
rekenen we	R=TISKR
relai	O8La;@J
relance	bFEGQKB
relatie	@W[HUMF
relatie ⏎	@W[HUMF
relation	S:VMPTI
releas	372ap75
releas .	ABCZeK4
releas on	A9JZXEN
releas to	KOG_>IA
release	P2FYB^F
relevé	21AM_0i
relevé de	I8;B;>l
relief	1WKeGUF
remain	fXL%M@=
remain balance	fDMCDF@
remain in	QbDH;HG
remain unpaid	cAJI>LD
remain ¤	aX@2@;6
remainder	VNKB?^5
remark	FcJKIFB
remboursement	GM6p'T(
remboursé	/SHhBV5
remboursé .	BZIHEZ@
remedio	>[SFLMM
remember	bVS=36G
remember the	_[BF@?8
remercion	aOIAQA:
remercion .	=]HJZND
remercion de	iCNCCB@
remettre	p9>=2DT
remi	=@L[aXG
remi en	F=XCS^H
remind	aQX;;@A
remind you	[WX>@H8
reminder	aYC<O:D
reminder .	TbQF3EL
reminder :	X@J?@K^
reminder dated	;MOEeMH
reminder notice	eMON@OK
reminder that	?[ECcF5
reminder ⏎	d_>?6CB
remise	SBPN=Aa
remit	p@K<IEB
remit by	gLOAAMJ
remitt	A?H[_@9
remittance	:;Jl5WH
remittance advice	0JNn8KF
remov	PNILaC,
removal	]=I?>a:
remove	BiHJEE9
remplacement	N?VGG:c
rendez	TRCQ/9X
rendez vous	XSH81<[
rendre	O=:KC1f
rendre le	SC?<<9c
rendu	M?G]<:[
renew	@Hd4N4a
renew .	GCT=_@K
renew :	KLWO8HT
renew and	ZV=JWF/
renew at	<hTLD@7
renew automatically	4?lDLBP
renew before	>^?NBZ=
renew by	dQC@?:I
renew every	VC<CAGg
renew for	+2pFQ:T
renew in	NGP@5C^
renew is	Eq=K=C4
renew it	GNf<LDE
renew on	N0_37Q_
renew online	4aBBAJW
renew please	^5aMIFA
renew the	<WbK?JD
renew unles	??bK@IJ
renew your	4Z=CVBX
renew ⏎	CU<MaE4
renewal	LZh8Q24
renewal .	LEmH:F1
renewal :	RmM>FE%
renewal date	.eSAGFP
renewal for	JJ:HaD;
renewal is	[X>K4HW
renewal notice	Xb@FPH*
renewal of	Q?dF7BS
renewal on	QWE=[H>
renewal premium	VP>EYH=
renewal ⏎	h>YA7@>
renouveler	?aZF>C/
renouvelle	DKUP;EU
renouvelle le	JJdNNOD
renouvellement	3Ua>/=H
renouvelé	QMUa6>4
renovación	"Oq;5<9
renovación :	/DlE=D<
renovación automática	8DhJCG9
renovación de	=RTGHIP
renovado	a;B77?^
renovado por	:@lIEMB
renovar	SY8DODY
renovarlo	LUSC?KP
renovará	<XaJ>K;
rent	r7=GF3V
rent .	NSVB9IS
rent :	8^CFVKO
rent account	U6ATGHR
rent demand	g>KGBJ@
rent for	b3C7V@E
rent is	wHI5'CJ
rent of	PL@8h=(
rent receipt	?ENBVLV
rent stay	92PB@Im
rent ¤	cVK3O;;
rent ⏎	KNPA=G^
renta	3MY>]GU
rental	[IMOY8:
rental agreement	AED;XKa
rental of	PaPFFI=
rental ⏎	g;VA@I=
rente	@);d-Ha
rentenkasse	T>DQ9F]
renter	8dE?<YG
renueva	4;fBMAQ
renueva por	?FfKLL;
renueva sola	<Q_NILH
renueva solo	8RhI7I5
renvoyez	E^E[3X8
renvoyez nous	J_IK;WC
reopen	2OY=NY^
reopen on	6V[BSVM
rep	dFKN7BR
repa	^GQ:RQ:
repa x	cINE@KM
repaid	O;HCWFW
repair	?VDM4Me
repair .	=PQCDaO
reparación	Pa8=8AW
repart	5@jYKA-
repart pour	<(xHTI6
reparti	>:LZTIR
repartira	?ENELGa
repay	Y1EKa:D
repayment	tB6/GE9
repayment of	p@E=5D7
repeat	@UC@6O^
replac	jLN692U
replac the	N=DEXDb
replace	ERY7@[Q
replacement	_OLLA/P
reply	==TKDfX
reply .	RU:S0TX
reply by	1.]C@Z[
reply to	MG?Ga@V
report	?N35D&v
report to	AFK<HKc
report ⏎	9-GB7Gw
reposición	^<RH<IV
reprend	WW?J2<Y
reprend le	WRFM9DV
reprendre	a^BA;K8
reprennent	R@R?VHV
representative	=UPLJ^D
repri	NaSGAD9
reprise	Q4ZSR>P
reprise des	_BRA=FV
republic	IVGG5RU
requerimiento	eJKKBOG
request	@"OFr6a
request .	=:DRXD[
request for	7BXKS?c
request to	Z<W4d=D
request ⏎	QPOQZM=
requiere	a^>LBNF
requir	AQR[_T3
requir .	3C?WZaG
requir to	ZOK=[EH
require	QMcFFJ8
rescue	WPS9Z<>
rescue ⏎	TQaAXC1
reserv	^/D=7Sa
reserva	c<<@HDU
reservation	^4?W4:X
reserve	C8E:Hfa
residence	=MHC=D_
residencia	>_CP[C7
resident	=XA@69m
resident :	OP^AZF5
resident of	>5IACGm
resident park	JcLKCJ=
resident permit	EdLXCJ:
resident ⏎	<=CQ:Bj
resident's	PSEDYH:
residente	>eCE>JC
residenti	=aSF>IR
residenti ⏎	GaKMILA
residential	?V8KN?e
residential lease	:]=NKK_
residue	MA@^QIG
residuo	TAMS;G^
reso	6=Qd[B<
resolución	EOL[XM<
resourc	>^BI<IV
respect	PSDXUD5
responda	9QYYFI@
respondent	I9J[=<_
responsabilità	CZII?Ma
responsabilité	Na;@:V9
responsabilité civile	QaAC<W;
responsibility	PBM9QF]
responsibility .	W9RF@N]
responsibility ¤	OHK?ZJN
responsible	L6XS[HK
rest	g,BO75U
rest by	kFJP3H<
rest ¤	W?H28>Z
resta	U.kBQPC
restano	i0]@5G>
restant	IAQ>8Ld
restaurant	IAQW9RZ
restbetrag	c==2Y8=
reste	NR@8f1E
reste dû	@>I7lF;
reste impayée	aLQLBNK
reste ¤	mU923F<
reste à	S#O'c<P
rester	Ja[C:D8
restera	V]?FVI>
resterà	DF;HXM_
restez	KhAE7FJ
resti	Qa>LIMH
restituire	8@ObHIL
restituito	VS=HGMZ
restmüll	E@EDaIZ
resto	wX71164
restrict	jFIGCL?
restrict street	bJLLJND
result	>@7L5=u
resumen	J[F:6G[
resumen de	MVG96Ga
retail	bK?T7KM
retail park	b<DGGRA
retailer	>5FC@_c
retain	J@FIcKN
retainer	a?^:TE7
retard	cH>PGIC
rete	XFNB@EY
retenue	YEB[AF@
retest	RQIDG;T
retirement	+K@D2>u
retirer	LBDDHGa
retiro	W@Z[7EK
reto	AB[<Y>Z
retour	1@AjILV
retrait	T1XFV?W
retraite	@AGd7DV
retro	cFW:4DU
retta	j7T;K=7
retta gennaio	b>@DQCB
return	HI<PP:^
return .	ISAID1c
return by	aQ8JK>Q
return for	@DEJ]BU
return it	G9@ZUHV
return of	4ROVAGb
return this	T2V4<Qa
return to	8X?TX]<
return with	WGIFaK9
return ¤	pHM86B;
return ⏎	DcDF@9L
rev	W?ACZGN
revenu	??QRDBe
revenue	U5CTJWR
revenue custom	QMMC5La
revenue service	XCKQ=MT
revenue ⏎	I]KUZG9
review	CLLPD3g
review .	VYHU>IK
review your	DIOYYL<
revisión	TPW@MBK
revoke	C=EGCJf
revue	NMXGTK=
reward expir	WDN>RAK
rey	PP?DW>R
reye	aNO<S<K
rezept	7O;7;@e
reçu	DCCNk6B
reçu de	6AG=lH>
reçu le	SJMAZD5
reçu votre	AX:UZJ1
reçue	<9VCgH>
rhône	G2SZ#fP
rhône énergie	N8IJ'g?
ribera	?UT;bI>
rice	>EWU@?Z
riceve	MI[@WJ:
riceverà	:SQa4ES
ricevimento	aI@KSMI
ricevimento della	iJAL?NJ
ricevuta	:&C=t:S
ricevuta .	M@J]OLD
ricevuta ⏎	BEC7hC:
ricevuto	SE3RW<P
ricevuto il	OTAXLJ<
richiamo	gHDK=OH
richiesta	XLHe)D=
richiesta .	ICSa=IK
richten	^BVR?IC
ricordiamo	N[JQHW7
ricordiamo che	NYEGPX:
ricorso	fRGF=G>
ride	:WCX5ZH
ridge	P2D2_SM
ridotta	e?IG>JD
ridotto	L8<>7=f
riego	RJ<FEWV
rien	#a<PlDN
rien .	7aE?WTP
rien ne	MZ<C^Y6
rien à	"NKMt9K
riepilogo	?:^?^K?
riesgo	YD>FWWB
rifacimento	H?YHZKO
right	]THTA(P
right .	BBT5^>V
right to	_[F;:DL
rijden	a[BH?K?
rilasciata	6lA@4FK
rilasciato	6gL>:@H
rilasciato il	=OQIAJ[
rimborso	@<Iq+E<
rinaldi	MR>T9FY
ring	G_=;=[U
ring .	5NFbGHT
ring before	Nc:9BT6
ring to	>C@BWD_
ring us	^WH@;7O
ring you	YE998Z[
rinnova	4P]CPAO
rinnova .	=@XJ[L<
rinnova da	DTaHHI2
rinnova per	?8rMHLA
rinnovata	LNU63>[
rinnovato per	O:eKBND
rinnovi	Ak;KCCA
rinnovo	,Rd=6LO
rinnovo :	?MaKBLI
rinnovo automatico	?/hKOF?
rinnovo tacito	BaNKAKD
rioolheff	[EE=QFF
riparte	D4dHXJC
riscaldamento	dGEJ@MB
rise	XRMPLV1
rise to	aCUFCI?
rise ⏎	7_RMZBD
risolto	aDAJPNL
risposta	81P6AYc
risposta entro	?:F<G[^
ristorante	SU?NGEQ
risulta	VJ3U]G.
ritardo	aDM]/F?
ritiro	VLDUKW=
riva	[e<;7C8
rive	<AJWaJN
rive ⏎	@BFAeJR
river	DLP4A@e
riverside	WTA;QCR
rivista	AJYJWL=
rm	@JF4dFN
rm ⏎	@JF4dFN
rn	Bg>V;?C
rn ⏎	LiBE@C=
road	BW39LKd
road .	TY>GUDG
road ⏎	JS@PDNW
roadside	:ZRYKDF
roadside cover	CEVa=JV
roadside rescue	B]TJNH?
roam	<:ZIjGE
roble	W=I=PES
roble ⏎	V=I=QFS
robo	E]SI>KJ
roca	KVL=RDR
rocco	J@BDXI[
rochat	XVP?;FK
rocío	X?I[:MY
rodari	H<HBaLJ
rodrigo	[RVM@O@
rogamo	rKO5)A7
rogamo que	nIGJ6NG
roger	KQBbFA6
rois	F@A@;W_
roll	E@pKGGD
roll on	@@fHFGM
roll over	(JhWUO'
roll ⏎	RXKZ?P=
roma	4BGYM<a
roma ⏎	B>@[WFN
roman	<<D<YZT
ron	>:VPWVT
rond	*OLh?6a
rond januari	B_=^:@I
roof	QF?A+ca
roof .	dGS=P9C
roof ¤	~HNH"Z>
roof ⏎	KXGT=^@
room	KX:@GEW
room .	IaVBFCF
room ⏎	AE@IgCA
rosalind	4gYUT96
rosalinda	CbHI?@L
rosario ⏎	ORRTOF:
rose	U=R8RRS
rosenmontag	MOUC;FX
rosenmontag .	ORMD=FZ
rota	.F8LSJi
rotterdam	A>GIHbD
round	UZLSIR2
roussel	QJAQ(b0
roussel ⏎	TVK=?Y@
route	H=PG4a^
route .	H?X[>X@
router	>eD;U<B
rover	9IE^Y?J
row	NaK@Y1C
row f	aXEBN@8
row k	1a<Ec@I
row ⏎	K]GSH?G
rowan	Nb>;87Q
rowe	@aI?JLU
roy	R>YCNVP
royal	OQT;^?D
rp	AaC<XCB
rp ⏎	EUI>ZFI
rr	?>Q9A;f
rs	~15Z?L"
rs .	v<8VAC.
rs ⏎	iDKT?E9
rt	_Z8ZC=5
rt ⏎	Y_>E<B@
rubén	Fe7@JDZ
rue	2QA=KXh
rue des	8QGKEPe
rue du	SQ?@QSS
rueda	G]SDXG7
rufen	3^Q[6AJ
rufen sie	3^Q[6AJ
rufnummer	OR@LXK=
rugby	HN<IaS>
rule	dXb/71?
rule .	YUb?KD2
run	L:L[=C_
run out	FLDa-Aa
rund	<WUU@IT
runn	7a<aHHY
runs	HdW5M;C
runs for	NR_JKN9
runs from	]M;<a5U
runs out	)~A7@G-
runs through	H[EIaK<
runs to	B>a9UUU
runs until	NCfFM@L
runs up	S[ONEM@
ruolo	hEJI?K=
rupe	6OJOZFT
rupe twenty	EWKMaM?
rural	Y7SKC>a
rush	QREB@<Z
russo	PYG<-G]
russo vincenzo	OQOE5K[
rut	h>R@FK;
ruth	=VBSVMO
räumen	^YMCFI@
règlement	gDI-W<0
réception	OKW>YIF
réception de	BSJAdK9
réduction	;HSCR]A
réf	PQJPQ>P
réf .	PQJPQ>P
référence	LDOI=Lb
régie	QFLQa@?
régie des	K>OYXD?
régler	~9;)BJ6
régler avant	k9I>F<<
régler cette	_LH>@GY
régler par	iJDACIK
régler pour	eCGCIJD
réglez	a<410a;
réglé	MR=H[O<
réglé par	1V<TfA;
réglé ¤	^AL=GCI
réglée	BSF>kF:
régularisation	UDAZPJ@
réjean	TaVH@J@
réparation	jZQ6,F>
répondre	OQN@]L=
réponse	H3<<Lfa
réseau	ZKI:LC[
réservée	PMHIFaA
résident	Ge=DPGG
résiliation	@3b<K7_
résiliation avant	>AiMJKF
résilier	63YCPI[
résiliez	<<nH==8
résilié	s,)Pa;)
résilié .	l@6?F?>
résultat	4a;[<P>
résultat :	;^BaA>=
réunion	9AOFQGb
révision	C7U;V>^
río	?Q]?E^J
ríos	=YIaALP
rôle	aFDAPF@
rückgabe	E/BRL=a
rückseite	_UEHJK@
rückstand	q<698F?
s a	_PG>GHO
s d	_NL?UC1
s l	JM>VESV
s n	QTJSTK=
s p	Y/GINSS
s r	;SWSFXK
s v	<ZAH@K[
s ¤	WNHTZ&>
s ⏎	S6D^MQJ
s'achève	CaWF>J:
s'achève le	CaWF>J:
s'arrête	4lM@4D1
s'arrête le	?ZUGAG<
s'il	g=FW:@;
s'élève	X<FQaG6
s'élève à	X<FQaG6
sa	YCYESH@
sa ⏎	WQTLVG0
sabato	LGa3KZI
sabato febbraio	EMW<M[G
sabato gennaio	P9;AVUW
sacco	h9HP8=;
sache	aCVGEMC
sachen	ZBKR@JQ
sad	N6Y=ZCL
safe	8SJZg;9
safe .	D2JThDC
safety	;q=3-HI
safety record	=wB@@E'
sagen	LHa>><M
sagen sie	DBc@C<S
sagt	F4d?^D2
sahyadri	:VIZM@P
sai	T9RA^I:
said	tG,>S#/
said .	V?GSYC5
said no	cUJH?LA
said you'd	Na?BN?<
sail	OVS-I[L
sail club	QSY>NHG
saint	SB>6WJ^
saint aubin	bEFDEJR
sainte	?OC:]@]
saisie	T<DE[FH
saison	QXTE;:P
saison ⏎	ePHI?LA
sala	HMJ4NTa
salaire	A<FhOH:
salaire brut	@JMcCMH
salari	G9>OZCQ
salario	>CIg<E@
salario base	CEKcDJC
salarié	D[JVHG?
salary	==<k;:[
salary on	P<IaLI5
salary ⏎	;DLWDI]
saldare	qDD6?A;
saldare entro	kIHC8GC
saldata	3YLCjKE
saldato	MAJ[QL?
saldo	@4*4X(|
saldo .	BdC@IL;
saldo :	KBJ;eJ4
saldo a	4PITB=d
saldo finale	DJKD@Ja
saldo iniziale	DJKD@Ja
saldo ¤	X2F1aCI
saldo ⏎	G4=09<p
sale	=:JY<x9
sale .	UHRX?>A
sale el	Q?Y]<D9
sale of	M?Ec:DQ
sale tax	@?JL]<U
sale ⏎	J7C6DbT
salida	T;C[PBC
salina	B]K?9JX
salle	5AZIJ]X
salle de	;SXKCa9
salle des	D<_GDHS
salon	RDAQ8XN
salt	0TOJ0Mj
salt path	;DMI@If
salt road	BPK<AV[
salud	6;L^UBb
salud las	CLBHFKa
salud ⏎	:BUL^MW
saludo	LQSTWD>
saludo .	DMD[]K>
saludo cordial	=BZLRNW
saludo ⏎	XU^AJI*
salut	YEP8_:C
saluti	^>R@ZDD
saluto	3RWZ9FO
saluto ⏎	>NVHBMX
salvatore	DW?YYL?
salvo	9"X@YOb
salvo aviso	A9PNJL^
salvo disdetta	N5KK@J_
salvo que	J8]ALAP
salón	N;@TDa0
sam	L=GH9>g
same	OJ_CI8T
same .	;LDULIa
same account	W7Db6IS
same as	:Yh>SB-
same day	^a@=RA3
same term	CDQKINb
samedi	F3M;SSa
samedi janvier	F8GDZVT
samedi mars	KFaMWN@
samen	k298V;E
samen ¤	a7=;V>;
samira	OYKK<FP
sample	S<IE?aN
samstag	M=A5V]S
samstag .	:BZDWOV
samt	XA[XDH:
san	]55FP1^
san isidro	@>Da?FY
san rocco	J@BDXI[
sander	N8@SE?d
sandoval	Y>FaQG9
sandra	]3_XJ=2
sanitaria	ENCHICb
sankt	YZ5S/>N
sanne	IWJ;S8T
sanne ⏎	JYLJZF6
sans	SGL0TTO
sans autre	gCGJBN?
sans engagement	9;OON]U
sans frai	B.U3EW[
sans nouvell	<JiLBG9
sans objet	4AJBmMB
santa	JB@Pb8I
sanz	6O>SWIZ
sanzione	i8FA6GQ
saoirse	YH=:XVE
sara	HLP>]BO
saranno	GI<EOJa
sarl ⏎	=IQaQNG
sarà	LL;^J>X
sarà accreditato	5DDk<J<
sat	DASBFEi
sat feb	O5Pa79Z
sat jan	O3AV0Lb
sat january	7CTU8W[
sat th	CScLDF@
satisfi	QNLC^H<
saturday	E/SNSaU
saturday .	K<NG>[V
saturday december	g5BM:8N
saturday february	07Z@?Sg
saturday january	8@LO[RV
saturday march	RH^A@b1
satz	Bg8DNCC
satzung	SZEFPI>
sauer	O>D^G;:
sauer ⏎	O<FZI=<
sauf	Q%_L4LR
sauf congé	C;jGKJ9
sauf erreur	lC?K>JD
sauf résiliation	;;EJAEe
sauf si	ACaZFK?
sauna	NZLJU?M
save	5?C-@{4
save %	B;FFBi9
save a	K@GBNd>
save ¤	H?KBJb?
saved	1PFWUSI
saver	"hQM,7_
saver ⏎	>WZUFKG
saving	=F?P9Yd
saving account	?ALVYLP
saving bank	U[<M4BS
saving ⏎	6]:N<NY
saw	>VWCaIE
say	;TfREP?
say so	9[U[:=O
say that	<HBReBD
say yes	C8AHHk:
says	^;ETD%a
sc	IMK=A8j
sc ⏎	MVSE6E]
scade	ZVK4QF4
scade il	PTM7UMA
scadenza	XgN/H71
scadenza .	;WbEXF<
scadenza :	aa857:4
scadenza contratto	JaEOFNK
scadenza del	=?aMYNF
scadenza ⏎	ZGN1W<:
scaduta	VQ8H^LC
scaduta il	QB=IaMF
scaduto	g9GJALG
scaduto il	e:HKBNH
scaffold	-7J=>[k
scala	AQAA8Fe
scala b	R=@HCKc
scan	FA9P(Ti
scan is	AINIAMb
scelto	<]IIaHD
scelto il	W_FL=JG
schade	?VHL_@F
schade dass	LM:T^H8
schaden	<NCcTGO
schaden nr	@<Gd<IR
schalter	U6C?aCT
schedul	93EFp/U
schedul for	G<HOW;[
schedule	PeQU%0E
schedule of	RULW@A9
schedule ⏎	TlFN%A=
schein	ZZ?E;GC
scheme .	E[b@;F7
scheme ⏎	H6SbW;E
schicken	?K_6BHa
schicken wir	84c;<If
schließt	C_@F?_<
schlus	3cM?5=Z
schlussrechnung	RDG[GF@
schlüssel	.jRTQ?(
schnee	BHRGQEa
schon	OGZZFN>
school	N7?CKIj
school :	:@aFXGT
school fees	cILASG9
school office	g=I5Z@F
school ⏎	Y>H9S(_
schreiben	^=V;W@H
schreiben vom	Q=IIcM<
schreiben wurde	R<UKSLU
schreibt	YTUGAL?
schreinerei	SDJ4YDR
schriftelijk	I4jUJL9
schriftlich	I,fJ7@V
schrijven	'US3j<Q
schrijven dit	M_L8KKC
schrijven we	CFVQ^E>
schuld	K;?>9Ga
schuldeiser	KFHF_K<
schulden	pHE1GLG
schuldig	aCQW:G>
schule	UZ;B?MV
schulgeld	kH@A@G<
schuljahr	TSVCPE6
schutz	GaKAUB5
schuur	9WJH?JZ
schäden	K]@X>E=
schön	NPCRY?M
schön dass	X?TCQGH
schüler	bCMMGN?
schülerin	cGRIBHC
schülerin :	cGRIBHC
sci	ZIG@9@Z
science	ZAF<;<a
scolaire	_XB8O>F
scolaire ⏎	a[E;LCE
scolarité	_@FJSMP
scolastico	LY?IXLA
sconto	OFC>cRE
scor	NaG9CET
scorso	LGaNFND
scout	fFN<S;?
scout ⏎	eDIHFDA
scratch	UH6V_6.
screen	GT8UUIO
scritta	aSPL:MD
scritto	R7IFcI;
scrive	BKaCTD9
scrivo	VZ@IQKN
scuola	VEHEN6W
scuola dell'infanzia	Q><UCDa
scusiamo	>ONYBK[
se acaba	RaOHFE<
se aprobó	XEAJZL8
se carga	?AbIaM@
se cargará	LBU=^F4
se entenderá	?FiJDNC
se entiende	[<_LBL>
se entrega	>SK_JMB
se extingue	Wf7LCM@
se ha	d;0SRAa
se il	cDNPJI7
se invece	B6nKEKC
se la	Z^7Z,=L
se le	YG:RSDR
se lo	)VCaXVQ
se no	a9aJ;J>
se non	IKf="V>
se paga	[<R^=G6
se poursuit	M?^KUNH
se prorroga	HSdHGJ;
se puede	UaDFAK:
se queda	NWV8MDR
se renouvelle	FPPP<FV
se renovará	<XaJ>K;
se renueva	5=cBMAR
se te	W^?@@D?
se terminant	;@HLfI;
se termine	9Ya>RD,
sea	7AV:XYR
sea view	=CEDQLa
seal	<>MGb=b
search	B2B;5^h
season	3Sk&Y[:
season .	ZIY=YM1
season on	=PKD[>S
season park	>OZGXD<
season ticket	:Yc>a0*
season ⏎	JSHCJ:]
seat	VFU6RXG
seat and	ZRXCO??
seat for	a8Z<J=X
seat ⏎	6SRCFUX
sec	OO^FS@E
sech	VTb<9E<
sech monate	LcIIEM<
sech wochen	FLgCEGB
second	t#NY-PF
second half	l;BTJB'
second payment	pJM9<J<
second year	<LaUGEN
seconda	[,6?VUX
seconda rata	a87BUFU
secondary	[3E>H;Y
secondo	SP^JBK8
secret	?UA=AbL
secretario	IDKCaI=
secretary	YTL24;Z
secretaría	SNF?SCU
secrétariat	UBTP>GS
secteur	=eGC;GJ
section	cLC=V1H
section ⏎	fC>AP3L
security	0_MSRTE
security deposit	;[FSd?-
sede	M:NMOH_
see	GV7KdPA
see it	MMDkB;6
see the	Q?9OU]L
see us	LUNBW?O
see you	BXF?iL<
see your	SdI;MFD
see ⏎	CPR@^BK
seed	.D^gBPM
seen	GC<I=Uh
seen :	eAKD?IQ
segreteria	WXa@EA+
segreteria .	g@=KILF
seguimo	;QcKGLJ
seguir	I_D9b<%
seguito	GG^S>LU
segunda	JZT?CO:
segundo	f;8IJQL
seguridad	D7<cM[9
seguridad social	<AKf?EB
seguro	YN[:DR?
seguro de	MbXV%;-
seguro del	aSLM;OE
seguro la	aK:DVJ:
seguro se	]>IFYF=
seguro ⏎	N_WC9I@
según	IQXXSF1
sehr geehrte	:NJ[XLJ
sehr geehrter	VU@MK;Q
sei	S8[TC8W
sei denn	[IYMIM<
sei mesi	a3N[GJ>
seid	X>W@PFB
seifert	DGBV@B]
sein	v-S8D94
sein .	k4aA&<=
seine	DbQKGM<
seis	<Va>PNB
seis mese	:U^@PP=
seit	LGFJ<Ag
seit .	MPCL77a
seit dem	6BHYTVV
seizoen	ZGZGGF@
sekretariat	J:_ZBKF
selbst	QX?8=YV
selbst .	DZA<6aR
selbstbeteiligung	JATa?LA
selbstverständlich	<X]GZJ6
select	D:?;;p3
select for	ADK@Ae?
self	R9@?QJa
self assessment	TLMM=JW
self storage	a6B>^CF
sell	6VBA9_T
sell the	;bF=QHS
sell you	:SE[=?T
seller	-TBdG3_
sello	_[CI@KD
selon	:FPX[KB
semain	DLbXIG=
semana	A^a?E5I
semester	]G<E3@Z
semestre	W.d:aD&
sempre	EH]IaA0
send	T?ETIaJ
send a	BbAIORJ
send an	F=TJZLS
send back	K@>^XHR
send by	KJPN8ZQ
send in	<5Z=e>S
send it	K?GUGWT
send the	?NUNEb@
send this	YGLN6KV
send us	Z+S=K?e
send you	L;Qb1UX
senden	RW=8@B]
sender	LKJ18_V
sender .	Z>L6BWQ
senior	F]7F@ST
sent	a;UAZ7R
sent :	GGcGCHO
sent back	[XOB@F=
sent by	FCLfDJ@
sent it	GYIQ[D7
sent to	?6RNX;a
senza	V[F;KFM
senza tacito	Ee=MHLC
sep	NeA7=7P
sep ⏎	LcLMJN>
sepa	@8S8qD8
sepa lastschrift	1HHJoLJ
sepa lastschriftmandat	eNNL=NM
sepa mandat	_C@8WH;
sept	?R@KY<]
september	RKVQ/2_
september .	?U[_<4P
september and	T:_A@LX
september to	N<HFWUW
september ¤	^4C[%<E
september ⏎	=]G%N>]
septembre	XUE:WBG
septiembre	O8[C@KZ
ser	9PJ^NAY
sera	J7O^DOX
sera coupée	RDDC>Da
sera pas	<L0DZ=a
sera prélevé	>PQ;dK@
sera prélevée	MB^@XNH
sera reconduit	;%nG>JZ
sera remi	?IRII^Z
sera renouvelé	;;mHDKB
sera résilié	t:2;J@8
serai	QM>DPC[
serena	PQP>ZG?
serial	MiIA33G
serial ⏎	GYKE?=Y
serie	@kAE;D:
seront	NAHY:UW
seront plus	IbALTK<
seront suspendu	SFAH@]D
serrure	LVIHZJ<
serv	:P]9HE^
serv .	>;G?WCd
serve	F]HP6QR
serve più	E_TE;I9
server	F<ULWHa
servic	4fMDHC]
servic on	?gEP8KC
servic ⏎	;a<WGQP
service	DjI@BAX
service .	O7T9E]Y
service :	@OR7USa
service abonnement	>T_H>K<
service addres	jOOL:OA
service charg	dKOJCOD
service charge	k4>2DAV
service client	O@ZG6Ha
service des	?]PaLH7
service description	_JMVBN=
service due	2oA>8E>
service is	BSZMWL<
service on	U@GS7=_
service will	JEHHiK5
service ⏎	IX@KHEU
servicekosten	iGLC:KF
servicio	BZMQQ>Q
servicio .	^GRJ?NT
servicio público	G_FaAN9
servizi	KYL=^G9
servizio	J[F;_>I
servono	NSMHZJ;
será de	@S^LDMG
será el	=OJULI]
serán	fIDG=NH
ses	R.Q?IU]
session	iWFE4+G
session ⏎	cCII@DK
set	Q.G;HXf
set for	W4]?HPN
set up	k@+.MPS
sets	I4Cm1PE
settembre .	GI^C7J]
settembre e	S>QU8L^
settimana	N-a<J@X
settimane	BFlWI>D
settimane .	4T[_:HO
setting	Z5]KMF;
settl	L87KxC"
settl .	EEOAfJ;
settl by	m9?1NB4
settl on	bKJJDJE
settl the	9GGVaH@
settle	~)7<5D;
settle by	bCGCRG:
settle it	p;BK9L=
settle up	p7G?=<;
settlement	[>Ca<P5
settlement administrator	SMMY=H@
settlement ⏎	;TLaMIL
settore	G[FJUL@
setzen	x@C18GA
setzen ihnen	hE@HFNK
setzt	EBgLIN?
setzt sich	EBgLIN?
seul	XfA=BR@
seul .	Vj5JBJC
seven	NMBM=XT
seven year	K_S?=W5
severn	G8D>^Da
sevilla	Q:P?aF@
sewer	iJLG?H>
sewerage	cCLCNK:
sex :	EELKGKa
sex m	MaOOMMC
sex sexe	MaONNO?
sexe	MaONNO?
señor	XG^6TCC
señor nuestro	VQWK>OE
señora ⏎	<C[X>LW
sg	BHN?W@^
sgd	[8DMY:?
shall	WdQa546
shall be	ELSj>>B
shall not	Qa:KDJT
shall pay	aRQ:FHF
shanti	Y8AESIY
shar	@?8r"QG
share	[%Mp51+
share is	RDFWQC>
share of	XDIaBD0
share ¤	rDH@4G6
sharp	Z<DFBAY
shaw	IWIY6AX
shaz	XEQX<9O
she	@VMONFV
she is	=eDA;FP
she'll	LJ?5d:K
she's	]WZ7L?5
shed	/bUQV9H
shed ⏎	JaQ::BN
sheet	K:;9?)x
sheet ⏎	=?FB9Im
sheila	SMGK;Ja
shelf	>SGTb>6
sheriff	NIM^DJ@
shift	Ja=D6TL
shipp	YPHV2T?
shire	aCDZBS5
shire of	k<GV<C9
shirt	a>EK[@-
shoe	F1VaKPV
shop	RkCK5Q<
shop .	OgA?4a/
shop ⏎	?a>XV@E
shopp	BTAPaK2
shopp with	6GEVd?;
shopper	LRFX:QO
short	I?IZ@9d
short .	aJU<@CP
short sleev	:9KHEAm
shortfall	b>H;@GQ
shorthold	?]GIIMM
shorthold tenancy	?]GIIMM
shot	>jK=E<E
should	BD=n@9U
should a	LYI=_ED
should arrive	=HNcCJQ
should be	>4GkJ*]
should have	bI?I-8P
should the	CQX]IJ=
should we	9Y?NC=a
should you	VQXO>X3
shout	=SQ=L:a
shout if	<ZVKNHS
show	;Q:QEaR
show it	9cYUOH3
show on	U2Fq,:0
show that	RHNF]>N
show the	BCJGUHc
show this	8:R@Dh=
show up	:JXbTA:
show you	J5E4VZV
show your	@VI:QPU
shown	X;E6aKP
showroom	AaIFJZ?
shri	LH@^RBH
shut	XDVNI1W
shut for	^LQXBG?
shut on	O>WDFG]
si	RKaIEFE
si comunica	GPUJ@MU
si el	^OOU<I8
si intende	DJaJDMQ
si la	[RSF9MN
si le	=]VKFY>
si ninguna	F?bMMOJ
si no	]8fB;BI
si nous	R:dB:K>
si paga	_RD6DDV
si prefiere	I8dXBLD
si prega	[@VUAKC
si può	VRYFAL:
si quiere	TaDEEJ<
si rinnova	6FbCPDP
si se	Y]CEAM=
si su	I<BF_L[
si te	BOFEaY=
si tiene	?<V@GIa
si votre	F^QXCK;
si vous	C>m;NME
si ya	eNSG8J=
si è	T:8STH^
siamo	HASI.[Z
sich	J?X;EBb
sich bitte	WK?HEKV
sich der	H8rIDF1
sich die	Z;YGCMQ
sich ihre	OEdLBN=
sich jeweil	Z?WKPL>
sich nicht	5k8@0D^
sich um	D)eJAKO
sich verlängert	UF<HFK]
sich wenn	D:FNKL_
sicher	Z4F;=Ea
sicurezza	:TYNZME
side	<I>F=Ho
side .	=HDDCLg
sido	KV0TT]:
sie	TIWO<OO
sie am	cK>BTBD
sie an	TaMS:G8
sie auf	[<PLSOG
sie bei	P_6LEIR
sie bis	?<fR"bC
sie bitte	E^OK8BV
sie brauchen	1MYHaFG
sie das	RLaSO;'
sie den	fHQ>(>X
sie die	^7^4>[A
sie erhalten	37Bn/X7
sie es	_bOB:I4
sie für	PST><GW
sie haben	S=RVDXB
sie ihre	:FH=C^Z
sie im	8]KYDX9
sie in	kB?I;A9
sie ist	QM>PNE]
sie mir	aOJ5EIN
sie mit	EPTBB]7
sie müssen	2CI[^FV
sie nicht	#CiJa?W
sie noch	=RA[7UV
sie rechtzeitig	Tf=H@J:
sie sich	F^I0JBV
sie sie	HcS?5LU
sie sind	B7P:XE_
sie so	<C[cDIB
sie spätesten	e[@3DKD
sie uns	RLPH<LX
sie weiter	ZaJK?J:
sie ¤	l>CH=?=
siempre	GQHNbCH
siempre .	I?KWVJW
sierra	B6_W6Ha
siete	8>dLaLE
siete días	AHcONOM
siew	@TaU>EM
sig	S@HAZU;
sig .	]:NLZK-
sig ra	GLL=UXN
sign	0QTGFQd
sign .	ETbPK<I
sign and	OLA@DAf
sign by	'L<T7Ye
sign for	RBCa:;U
sign on	]1WQQQC
sign the	B^>IOAX
sign up	>FOAKo*
signature .	Y5H<MDe
signature :	02OaB]]
signor	9ZL_T?D
signor ⏎	<a=VZO@
signora	h+UKQC6
signora bernasconi	U;KK]NA
signora ⏎	S7dINNA
signore	7F;AgKZ
signore ⏎	;M=GhNE
signé	WRN<KLP
signé le	aK7DQ@S
signée	aADFWJ9
sigu	5Wd===1
sigue	>@aLaMK
siguient	^NJISM;
siguiente	E'mKU@D
siguiente .	M?gICF7
siguiente :	U?QNFNW
silver	<K;XCQa
silver ⏎	BSH>A]J
sim	8aL5]Z%
sim only	<SFIcDC
simon	Hg6>B4[
simon rawcliffe	B^K=;Gb
simple	M7_ADWZ
simply	6Ka;PA[
simply carri	C6iNANV
sin	WZD<KOO
sin costo	9KVHSLX
sin efecto	SQ==aMA
since	TZQ=/<a
since .	XRSD;KO
since january	@9F@PFk
since march	<VaGBBF
since november	SVA==AV
since september	Q8FGIMf
since the	XZOU9D>
since you	Q]PIVL)
since ⏎	K:ND@@j
sincerely ⏎	CGaJRFU
sind	UHUI8A[
sind .	c.@66=c
sind bis	bCK<DHW
sind december	<WYDBDI
sind januari	=3P^BDR
sind noch	cO8E4HY
sind wir	Z;XE?IT
sind ¤	YH>[CGF
sing	MLTD9TW
singapore	:;DJ=Rk
singapore ⏎	8;GPGBg
singer	e?BD@<R
singh	;SMBAGf
single	HY11f>L
single person	DDLGeI?
siniestro	>aMR9HP
sinistre	=R[NUNC
sinistro	8@RRbKF
sink	cGM>JID
sink fund	fDK@CK?
sinon	^PQ@*_-
sinon on	N=cKHKH
sint	EU8?d5L
sint godelieve	XJHW@NI
sinéad	TSNHZF@
siobhan	PHSa2DV
sir	PdLNC](
sir ⏎	@ZTZOF>
sister	FG8Y_;O
sit	ZRNATL.
site	?UTE,U[
site .	DPJB@M]
sitt	cUS2BU1
situation	]V8EKEQ
six	LHkY*QF
six .	_8Ja=S:
six mois	G2sJBH8
six month	0Y[c8JN
six semain	QOaIFL;
sixty	L/bAZIT
sixty days	Y2cHFLN
sk	ZEL<KEa
ski	WUI64VO
skip	e._0IQ1
skip the	IF^AaC;
skoda	AhGJBI6
skonto	tEG:77A
skylark	Y[JF<FW
sleep	ECS0IbP
sleev	:9KHEAm
sleutel	:aQ?9DS
sligo	USI?PX@
slip .	RHJH]H>
slip below	L[WH;GL
slip by	+:Y=C<q
slipp	cRB:5QG
slipper	4P@BC[a
slot	CU[44Ia
slot .	M@G@CWa
sluiten	UKS:J<T
sluiten wij	_@B=<>W
slx	MiDIDF<
slx b	MiDIDF<
small	RG>cERB
smart	X2W<OEa
smc	bEPHCJJ
smedt	NSR[<H?
smile	_8G9.>c
sms	F4RIYVa
sms .	H1P?WWZ
smt	@7EMODj
smt .	J9EPQEc
sn	KPHJ=La
snap	bLLASM3
sneek	ZOHN7VL
snow	@AaKRQX
so	_R?ZR5H
so .	UK?R28[
so by	6NTbC>P
so can	kAG>=@;
so do	PWG?[S=
so don't	f>R@9FP
so far	j6F>;BW
so i	YQAZ4X0
so i'm	FEGY[G?
so if	U[VCXB2
so in	I<_KZM>
so it	WZ<WG@?
so it's	UNFUUD5
so jan	]@F?UE?
so lange	TaAECI>
so no	6(aYF=e
so please	YWA3Y>3
so that	_C[I/7U
so that's	pR?46B9
so the	:U<Vb=M
so there	4ORZE@_
so there's	8,W4a6d
so this	_SFOO<5
so we	SJ5S+S_
so we're	FQBMbC7
so we've	SKLN;_:
so you	DZ].^2J
so you'll	X^CH:H;
so you're	5<SaOIL
so your	ES?MC7d
so ¤	a=JR5@W
so ⏎	dHHR9BE
sobre	j;P99FP
soccorso	AbTFAJ<
soci	S=aMIN?
socia	9ZGANJ^
socia :	=P[CRLS
social	8?>z#@W
social security	=>IV>>d
social ⏎	0J?t4A8
sociale	a0HQXD3
society	?bEJZ;E
society ⏎	<WPQX>N
socio	NJaUK;>
socio :	]^@D4HL
socio ⏎	EbHGXH<
société	SSOM?RN
sock	:/[6S>g
soep	L<OC2@g
sofa	R.=?BZd
sofern	J2lA?IG
sofern er	KDdMKL2
sofort	QKSZ=LF
soft	NSO@XHB
software	]:aH<FK
soggiorno	;TCAPZT
sohn	H[UOY:.
sohn ⏎	HFWWUH@
soin	S9F]FQI
soin .	NJOX@XE
soit	fJKH>:I
soit ¤	bBDU>D?
sol	QTAS<a8
sola	SQZ4@=N
sola .	5R]E:HV
solange	QVGGPa7
solar	3E>N^d2
solar ⏎	7UBKfN9
sold	%=BoQ]Q
sold .	,XDe8ES
sold the	5OU]TO:
sold to	Y:VCXAT
solde	F:9PP,f
solde de	UVHY:CC
solde précédent	ILLX;NZ
solde ¤	F<A=X0a
soldé	HXE>VCS
solicite	=aYB?E=
solicitor	^LAIW8;
solicitor ⏎	T>FVMCQ
solicitud	<]HZ:JN
solidarity	:4DVY;_
solito	H9aX<HT
soll	9STDZJU
sollecito	n=P<CA>
sollte	d@NR5F8
solo	2_U1aCM
solo .	U]WC-F.
solo per	:>NE[UW
solène	F?K<YC^
somebody	;Q]JOEU
somebody else	WTM?:?V
someone	FYI4D9]
someone else	?f<>VC>
someth	)dVQBGR
somit	=g=YDF6
somm	U0XOV=Q
somm à	dKMKCOL
somma	Z;=c>A2
somme	a0@Na:2
somme .	aLKMCGI
somme avant	kDG@=IA
somme de	JA>=fE?
somme sous	aNKIENN
sommer	?Q=<Q5g
sommersemester	[FHV9H?
sommersemester ⏎	fII>>JC
son	gQ;L:;@
son terme	=Z]JEI;
son ¤	k_783?4
sonnenhang	I5@Z:;a
sonntag	70YBBcQ
sonntag .	?>JEI^R
sono	jZE-NO"
sons	eWA@CJL
sons ⏎	lPLD:BD
sonst	FKaB#YG
sonst läuft	NBMGF^?
sont	MSZ4TSC
sont pas	aQFGJE6
soon	ML[8^M9
soon .	EYYC[>0
soon as	REXE;YO
soon ⏎	KAUD_F;
sooner	WPM3?YI
sorgen	S8H>XFY
sorgen sie	VCC@HJ]
sorry	.KDp]4M
sorry !	2PMUhU.
sorry .	OWKZJ;G
sorry about	ACJaNDP
sorry for	46BUJAg
sorry to	=[C]T<E
sorry we	j:L;:DW
sort	w9HMB?7
sort code	pCE>8BA
sort it	p6LDED4
sortie	DR;Od:N
sosa	D^O9YH<
sospesa	^A>@GL[
sospesa .	eIFDFMJ
sosta	LQA@N[H
sostituito	=FeJRNI
sostituzione	KJJ>RSV
sotto	S8?YRCT
souhaitez	>K_LGW5
souhaitez pas	D7pMJB7
soup	8;C=Q=e
source	:?Ha9Ja
sous	aTGPBY9
sous jour	T>UWIHB
souscrit	ZaCE4CT
southern	BR:[?YL
soy	aUFOM5.
sozialversicherung	V;Da:E=
sozialversicherung ⏎	??IbFFC
spa	GbX02NK
spa ⏎	NXP?;SO
space	G^PBXH-
sparbank	MP><39e
spare	17TT[Na
sparer	4EJ7g=V
sparkle	?DI=dU=
speak	Yb@D>Z3
speak to	]UDF@W8
special	N.7HNiG
special assessment	hBJ3?BU
special levy	ZCI>_E8
specialist	B;HVAGb
spectacl	,n3?9<N
spedito	RAL_9G=
spedito il	NAOa:G=
speed	X;TEUS@
spend	"T6L"mQ
spend it	/ZEb;9Q
spend ¤	12B48u9
spent	@u?N55)
sperre	K>;?]HZ
sperren	kJEE6HE
sperren wir	hKGE;HG
sperrung	H=IHRK_
spesa	M>FTLJ]
spese	o1H.RQ=
spese .	eFFLDOA
spese di	g6B9MW7
spett	PKQC7V[
spett le	PKQC7V[
spielzeit	F:cKEOV
spital	AIIAcHF
splatnosti	]8<4Y=0
splatnosti :	J?E?bF:
split	a4Oa6D1
split it	e>SHFMD
sponsor	]FJ>b>,
sport	Fe?8La>
sportcentrum	U@XHUKC
sporten	KTBH]K<
spot	W]H;H@J
spread	m->/Q['
spread it	n=D>CH;
spread the	FFKEa[9
spring	V@JEJaH
spring .	E]aE7W5
spring number	@YMHAY@
spring term	a-AJQ1K
spring ⏎	T<?L6P[
spät	SEHa>GB
später	@[bB:F1
spätesten	^H]a.C3
spätesten .	HIOa?CP
spätesten am	]Ea[+B.
spätesten ⏎	_HVI=MH
sq	VR<GBK[
sq ft	[b?KEC6
squad	a=GFZB5
squar	MBI<dG:
square	LBL2oE-
sr	W>CcC<H
sr .	V<DdB<I
sra	A;HHc]G
sra .	>=JHc]G
sri	UGE>TOT
srl	XSDXFE<
srl ⏎	NVEZIE@
ssa	YUJ5A?S
ssa ilaria	[[KJ<GF
ssn	?CIc?FL
st	U;AMV?[
st .	SLFTN6K
st february	<;aWZ8U
st half	]GKDTI>
st january	YLRJ?FO
st march	=[WG>XA
st of	_WAA?EE
st part	dCKHHDK
st payment	VKMLVG9
st wilfrid's	GGJJHJa
st ⏎	OCT:QUW
sta	YQ[>3?7
staan	^0_=R>G
staan .	^7XCLIR
staat	l1SX:9:
staat .	[B@;[MR
staat er	FESZ@JT
staat het	bIET>MF
staat klaar	F?QFAI^
staat nog	eYL@3@/
staat op	01[]QXD
staat uiterlijk	FHIb@IA
stad	EaQ96AR
stadlbauer	]UDTBE=
stadt	SaC6S2J
stadtbücherei	BN05<?e
stadtkasse	^AH=XH<
stadtwerke	W/HA_@N
staff	/a?XH*c
staff train	O?VPAHZ
staff ⏎	<WFa6CG
stage	cDB4TBG
stagione	B6hIUKD
stair	*E?L,;u
stairlift	Da?BAa2
stall	E9O-Q][
stamp duty	RAU<4W^
stand	?UG4a0b
stand .	<:NDEEi
stand :	UKHQ=MY
stand order	N9G:aAP
stand ⏎	^MC>H?Q
standard	2qMIO9A
standard rate	=iJJA>9
standard time	BbLFUMD
star	TGT?X[5
start	<;HAUaa
start .	WLaC5?Q
start :	(CLRW5a
start again	O>I8H?f
start date	BFHDbKJ
start jan	9bBETL>
start january	WUHL=8U
start march	C[=;gM0
start of	S]ND:[7
start on	Z'IEF%p
start ⏎	9cJGLBL
stat	>QRJC^N
stat of	M_NNNM?
stata	Y>:TYCM
state	HRGNA=_
state of	?NEKZDX
state pension	9>FaBI^
statement	A'GR=2~
statement .	eBVFDL?
statement as	7DMMTL_
statement date	f6ER<FQ
statement for	OQBM1@a
statement is	QIOf8ND
statement of	ULKE9>a
statement period	PAK:7Je
statement will	A;MKTBa
statement ⏎	D/AU"6~
station	7e24RGa
stationnement	<aB9R1X
stationnement ⏎	8^CAQ7W
stato	NWA;LBa
statt	7(PMHhS
statt .	;4UUJVU
statu	:79JaaU
statu :	2L<YYa>
statu ⏎	VAJ2UE2
stay	BaJAQ?W
stay .	:mGJ@G0
stay as	51OUA>m
stay at	84MU9Gm
stay in	8V]KIVJ
stay on	9]A8iD?
stay open	HGaJ;IO
stay the	<5WIUGd
stay where	N4;DWDa
stay with	BbO>-<[
stazione	KAFDU]9
std	F4=[];P
std .	L:>aL<S
steady	KYGR=ES
steed	ULaJBK6
steel	E>KaY@:
steg	>SZJXN=
steht	Q8ca/PA
steigt	8Ef;R=X
stellen	[a<:JAO
stellen sie	Gl=IFJ6
stellen u	aGBNIOJ
stellen wir	P9J=TEY
stellplatz	>XnA>G(
stempel	T^=;CBM
step	Y/DHCO^
stern	iHM9AED
stesse	FAfNLN?
stesse condizioni	HDdNMO@
steuer	E9ANQA]
steueramt	a=@TR?4
steueramt ⏎	cAE;OC:
steuern	@DMZWIF
steuernummer	aFHPJHD
steuernummer ⏎	aGHMNHE
sticht	7GOTfDF
stick	U<C78WY
sticker	RmI8G?%
stijgt	?EhOKOK
still	]Y@0IIR
still be	GC?FaCK
still got	MaDF><T
still have	[WR?VE2
still in	]ZR>8;A
still need	=TW@9Cc
still open	oR@A2B2
still owe	NXEZFJ>
still owing	gUMA7HA
still to	YDI;OZ8
still unpaid	o?GI;C=
still want	8[6MBE_
stillschweigend	T>bKGO>
stilzwijgend	N:nJ8H9
stilzwijgend verlengd	YIZM?LA
stitch	^9F8PCS
stock	EHAADlE
stock last	DEMKNaC
stone	U^J@RC5
stop	P[]"XV.
stop .	8RT?TaF
stop at	aX;BL<?
stop it	Q0lJ?G<
stop on	No5+;P@
stop the	L6cL[EK
stop to	OMLJ>]>
stop work	_a.D>?F
stop your	J6aCd;6
stopp	QWD9X:G
stopp the	V:AFPD[
stoppen	SIa?A>O
stoppen .	R=CJGLb
stopt	Lr:8RN/
stopt uw	^aA@6G;
stopt vanzelf	Al6F?WA
stopzetten	W9aKIKE
stor ⏎	SaJFOR>
storage	eUM)RE6
storage unit	STa>RH4
storage ⏎	UD?Aa@F
store ⏎	TELOSR@
storm	OISa9KI
storniert	6DFEqJ7
storno	4MQ[aLE
stornorechnung	)JJGiKZ
stort	_9;TP>:
storten	o:@?DC9
storten tegen	dFIEAKF
story	M@E_>BP
straat	HH8:;Ya
strada	C>FE?Hf
straight	?I4XcW;
strait	I_E>6FX
strak	L;[J<YR
strand	;IVO4Rb
strata	a?V8WB2
strata plan	VDD=]C7
straße	T>NQ:Ga
street	??:68eo
street .	B2A=UTg
street ⏎	@Y<CXHJ
streichen	LK>;Ma8
strictly	G@K<ZWZ
strike	GHF]N=W
string	UWTS9=I
strip	45D<;ea
strom	aN>3E9P
strom ⏎	j4:@,BU
strookje	A9C;RS^
stroom	UKBTF?V
struck	b:DC=FV
struggl	b@HEET?
stub	FCLS6D_
student	@VB[GVL
student :	L@aGYIJ
student award	V?LOZJE
studenti	IaBHHFD
studenti ⏎	IaBHHFD
studi	_OJF?AP
studiedag	MD@B8If
studio	cRD8OGC
studio dentistico	TMXDRF?
studio legale	g5CD;FV
study	<aFA;EY
stufa	Z@OZ?IC
stuff	?TXY>FS
stuk	GM=1GeF
stunden	O?9>aBP
sturen	F^8X=]?
stuurden	GKGJaOJ
stuurt	<NYMaJB
style	OSGG[P@
su	Q<HeF>S
su abono	MdJ<WE+
su banco	g<HJHI<
su carta	<Z[EMIA
su contrato	WIQ4C<X
su cuenta	;9/akC8
su cuota	F;YB[DR
su declaración	ODUa=D@
su deuda	QJGE[K=
su dni	>CUY9FV
su favor	,WBk0IT
su pago	W;;7]HO
su pensión	:FBQO@]
su plan	6DC;cHa
su póliza	MRYAQI7
su recibo	RZD?QMG
su seguro	h-[:2?1
su servicio	>aDMQMN
su tarjeta	ISISF;V
su transferencia	LVD:aI@
su voluntad	G@[OZPK
su ⏎	6HK_AIJ
sua	;J?fW4V
sua richiesta	RLFc6I9
sub	;Z[X7EQ
subaru	M^FF<JU
sube	K=gMHN>
subito	X?JHXID
subject	G;bKaR@
subject :	K@eLaH4
subject to	R8LS:ZW
submitt	TFAE0Ab
subs	s7?-T)@
subscriber	TWa;Q:9
subscription	Z2g#[5I
subscription .	;KB;hCE
subscription renew	:EhLAF9
subscription will	a?NHWH=
subscription ⏎	XMWH9FR
subsidy	:FKClG6
succeed	8aL?aI?
succeed .	@]MBXIC
successful	?<JRn8C
successive	C9mOIO?
successive period	FBdOKOE
successive term	JAcOLOF
successivo	a?XERLB
such	NKHC>Jb
sud	LBaZ?JM
sue	YBHSSR:
sufficient	X>M;[D>
sufficient balance	U?I;]D@
suffit	FMeVPB0
suffit de	[OWIAL@
suit	XDG7K,f
suit .	IUKA5C^
suit :	QXEYCK@
suite	NIdPZ>,
suite .	DCbNFSF
suite à	U5JaUF3
suite ⏎	6LZ?dD=
suivant	ULZS7W3
suivant :	=UUWC[9
suivante	=:mJXH:
sul	FDQbT7?
sul conto	H9McQ?5
sul suo	4@BeVF>
sulla	@"aaRPK
sulla carta	<-gf5D5
sum	WHRWUI/
sum assur	7WDWPHS
sum insur	>]ZEHK<
sum of	V4I4[ZF
sum ¤	VAIL_<5
suma	U=I9XE=
suministro	h=SB>DE
suministro ⏎	UD]J?J@
summary	(PP(-=z
summary ⏎	5[=91Cf
summe	T5<Kd1,
summe eur	9AECl:=
summe ¤	SBI5X@>
summe ⏎	_BDZ-E=
summer .	SRB7[II
summer term	L*aSM>K
summit	3JI;iVR
summon	P4C6MSa
summon to	V?HD8XS
summon ⏎	;?JDKCi
sums	J?EVXCT
sun	*"ASF]j
sun jan	I;DZ3O_
sunday	Z*S?Ta@
sunday february	Q?XCBXQ
sunday january	Q-QN7YZ
sunita	JWD=KD[
sunny	aDJKMQ:
sunny tour	eMO=AL6
sunrise	GBRDGHc
suo	APMkRB+
suo abbonamento	6aPCOH2
suo carico	^CH9OJC
suo conto	)7G^dBF
suo contratto	WSY@:IA
suo credito	7GJc2H[
suo debito	_CC?]L<
suo favore	7GIh<ME
suo posto	DO]LHN@
suoi	M7H;dH=
super	@QKODF_
superior	9EH@RaY
superior court	?ENGYJY
supervisor	?]KOEHX
supper	G;?S5Va
suppli	N[GC5YL
supplier	E4WZ^?;
supply	cFI5MFN
supply will	b=IC@DY
supply ⏎	dJA94SD
support	&W[m?V'
support ⏎	Q@SYACQ
sur	@CAeK^J
sur la	8[_QES?
sur le	X2DOULO
sur les	V>II?aG
sur notre	Q>DDTFZ
sur présentation	IHJ=?d:
sur votre	0PJcT;N
sur ⏎	NSSYJ8/
surcharge	[@J8a=1
surcharge ¤	ENLEeE?
sure	cLP;Q?7
surgeon	aDM<RIE
surgery	BU<I*,n
surgery :	=SHIE?b
surgery ⏎	[ND=;?Z
surrender	8XOEaI9
survey	='<*7_l
surveyor	F>XCFXV
sus	OQLHYR5
suscripción	VLa<9>,
suscripción se	Y:UGEI8
suspend	Z5N<Hc;
suspend .	^<WE@^:
suspende	aGYF@OF
suspendu	O7:FM[a
suspension	WQKH>[<
suspensión	eEIFCKQ
suspensión del	bGJIALT
suspenso	aDGMDNK
suya	J;NMVN^
sv	C@N]YK;
svp	]OTHBH@
swap	>J^3[BS
swap it	7aSDEDU
sweep	Ee=4OY9
sweet	KWIcCD7
sweet marisol's	O[J]H;@
swept	WbN3P<6
swim	7bO<a9A
swimm	h7:@>2a
switch	)T_;BaK
switch off	KaT9<QF
switch to	34P3MjN
sycamore	=P]AYCP
sydney	ZC<;AUT
syndic	Y:<O@B_
syndic ⏎	XKIX?JD
syndicat	SCZD=IT
syndicat des	NC[E>JT
system	[>L2_=H
szymanski	SNQ[@FA
sábado	G(cHF<a
sábado de	83cO:?_
sé	XPa@4H2
séanc	cFCGHIO
séance	cCFB1I^
sécurité	EaH;[@9
séjour	PcDOG@@
séjour du	XILZ8MF
séjour ⏎	PZGTGD;
série	AeRF>DD
sérénité	=Y_EEF?
sì	NUTDMU5
sí	>G]CWSH
söhne	7_FSPHJ
süd	BX9XUAP
süd ⏎	AUC[<FV
t	8EEPUQ^
t .	8O>SiFN
t a	8L_GWIJ
t e	a@GEILW
t l	EKWY<MW
t m	;HNU2_[
t ⏎	<A;X54n
ta	GV=)q&0
ta carte	STKJ[@;
tab	^7K7TDX
tabaccheria	b<?^7I>
tabl	M>BFVXT
table	iAGA&^N
table .	@YJVHZ8
tablet	?[PBKBU
tacitamente	GNaL?MA
tacite	EHhM>JC
tacitement	MLaMTM;
tacitement pour	P9fNKOG
tacito	6fSH:G<
tacito rinnovo	:^VJBIB
taco	@>ZB>aN
tag herr	QP;Z=FW
tag ⏎	:a=;QZ=
tage	a/^V=PL
tage netto	fIJL?MJ
tage vorher	;<_HHYQ
tagen	bM@R=IN
tagen .	;]XLIL?
tagen ab	gHADFL@
tagen mit	aJQKGNG
tagen zu	AXNM=N]
tagliando	TUB?7DU
tags	DYHCaE9
taille	e:RR67R
take five	JaIFIGJ
take it	P>O%SJb
take notice	aRI@?FM
take off	YFSJ>XN
take place	M1LODY]
take this	HKGDbZ5
take up	UUZXAD2
take us	aNLDFC@
take you	aAcO/=U
take your	RPOPB8W
take ¤	DOX3Y5R
taken	4NB>l?^
taken .	4QJ@aaF
taken by	.[;Hf=R
taken from	E+KQG>k
taken off	N9FQcCG
taken on	PXZ.L0U
taken out	@_C:fK4
taking	JeF6J8O
tale	VV@KCKT
tale termine	a]BNIO@
talk	Fl=.-AR
talk to	LjI?BE4
taller	fVM916T
taller de	N=aECCZ
talon	]KK[=LC
tamarack	PLKN]A5
también	MGA^M]:
tamm	IaB:G@O
tamm ⏎	QZF<LEP
tan	PMK9>Va
tan wei	@JKPBMa
tandartspraktijk	J@NAdE=
tandartspraktijk de	JBHBcE@
tank	R>>*WYW
tanneur	KYJ?LUK
tanneur ⏎	B<PDXFb
tante	9J:C8?j
tanto	HSWHWM<
tanvi	VX/]O<9
tap	RR77QQR
taquilla	GUSG6G[
tard	YG[Z,H>
tard .	c;Y>MG8
tard le	IRU_*GK
tard ⏎	cTLC?LH
tardar	a/VY/<A
tardar el	_5X^4=,
tarde	ZHaJ%NG
tarde .	a?Q:<>Y
tarde el	5DjB9WE
tardi	M1TaHEM
tardi il	F@Ta9K@
targa	We;9G@D
tari	e=HRAH:
tarief	>[JWQBL
tarief .	:VUIXHE
tarif	;aI8SC[
tarif de	?BRG@Da
tarifa	>TPA_FN
tariff	NdQ>A4G
tariff ⏎	KaYK:B8
tarjeta	AbRGV5A
tarjeta .	N=EXNDU
tarjeta :	9UWJXLB
tarjeta de	Em=BIE-
tarjeta el	I6N8WEa
tarjeta en	[I?IVNE
tarjeta ⏎	5aUQUE6
tarn	TL?V=UJ
tarrant	AMJT=aL
tasa	YR[=DD9
tasa de	Z@GCQJE
tassa	g:XC/I@
tasso	F9_@8Aa
tauschen	;AWXEN[
taux	8TL?/7k
tax	YC9RH@a
tax %	XWHIRI:
tax .	_UTX)?C
tax and	@=KS@Jf
tax bill	SHL9GK]
tax code	<<G_;F_
tax collector	cLMECJB
tax deduct	=8HJ5Hm
tax for	J_?DWG<
tax invoice	W:G3Z<M
tax office	4e<X7CW
tax on	ReJB-?F
tax return	Q:I?NEd
tax to	TCNQ>LV
tax withheld	9GJH=Hi
tax year	U2MC=Ae
tax ¤	NCHL75f
tax ⏎	s/AEB<M
taxable	GFKQ9Ja
taxe	f8P<XH3
taxe d'habitation	fILE:KG
taxe foncière	ZIG@SKE
taxe ¤	JK?E_IJ
taxe ⏎	]GS>TID
taxpayer	gLGFV@5
taxpayer :	mCJM4LE
tb	XTh7L5(
tb ⏎	WX[CAB?
tds	:ZKa>JD
te	V@WE[@>
te betalen	g+<"[:A
te doen	/7JOg@Z
te geven	RAdKBNF
te la	L:XTd<.
te laat	e@S@?KC
te lo	W]@^-@C
te maken	gAF8C@O
te ontvangen	/<Bq.Y<
te rekenen	^>AB=GU
te storten	nADA8F>
te vas	@]CF[ID
te veel	0[9aUE;
te voldoen	a9?.VU6
te worden	NaFNCOH
te zeggen	;?gANC4
te zijn	BCaJBN[
tea	aXJ/%DQ
tea .	eQJ<CA?
tea and	9?GGDZd
tea room	AfQJ=I>
teacher	<-Sc=WW
team	=R[RPRG
team vom	QQTJQL9
team von	T?aFPJC
tear	*BB?q[@
tear up	/8LBqE;
teatro	=YLa@JA
technician	U:a@XHD
technique	8XE[ABR
tecnico	9/Y@<Pa
ted	a;?;a@F
tegen	tBH'A3C
tegen .	oCH95F;
tegen het	=W_OCOJ
tegen ⏎	K7;7Z>]
teil	]R[I=L<
teilbetrag	V:BZ4DN
teilen	G?Ja/=Y
teilen sie	7G>X@Fc
tejado	_;>?B@]
tel	8HP;GAj
tel .	;KN:E@g
telecom	HGJ=cKC
telefon	HaH?SG;
telefonata	6_VA<GN
telefonisch	WWD>6G[
telefoon	S@TIF[E
telephone	9CL_;[Q
television	Y:DTLa9
telken	^*UQYJ3
telken met	V:bLFN>
tell	1EjNM0]
tell me	X0]M7>Q
tell the	2M^Y^=,
tell us	4OfPR6N
telt	F<fK<MN
teléfono	NWTPOI6
temp	BW5PbEH
tempo	T",XX9a
tempo fino	^*/QL:X
tempo indeterminato	M?:DWIa
temporada	0YiE7H3
temporary	VZ>=ACK
ten	[RGDa@5
ten instalment	X4DDbE9
ten laatste	eBQU==8
ten laste	dBI?<LD
ten minut	HPP?GVV
ten work	GR@a@CK
ten year	8e5=c5E
tenancy	']HJl<E
tenancy agreement	:SE@DK]
tenancy at	WRUJ[H9
tenancy ends	BT;E^HQ
tenancy is	6dFK[K1
tenant	KZCNF:W
tenant .	@O@BEIb
tenant :	5e><MFS
tenant ⏎	uWD6*=E
tenant's	MaJ>YK<
tendrá	ZdCD9L:
tendría	cFFK=JI
tendría que	aHGLAJK
tenemo	>iCD=HG
tener	?a[@ALG
tengo	f^4<;H5
tenir	=HTK]JS
tennant	TMUEKY;
tennant ⏎	TMUEKY;
tenni	ZFG<JZ0
tenni club	Z3<?Na5
tenth	b;O=AXE
tenzij	Y0PCJFZ
tenzij u	PCGE:Ga
ter	L4=9iFG
tercero	F[FEJ^2
teresa	UG4]WA-
term	ac[3B:;
term .	9SZPN:R
term :	MZR/a9;
term and	FT_J@KE
term are	iFLD?BB
term date	=9[BSDa
term due	a=@.PE4
term iii	a@KKTJ?
term is	MmGFDD3
term january	NB@Y>DR
term month	IW_AKF2
term of	PS[E@JM
term on	5Wd<;?L
term term	iOOIBLF
term to	>WTDDIN
term ¤	y=M@,B=
term ⏎	=ZQ3_9Q
terme	=i_<HB+
terme de	=WVNMNJ
terme le	A^ULGK?
termijn	e6j=4;C
termijn van	_ES7?>M
termijnbedrag	K;NYVIA
termijnen	>B>^dD@
termijnen ¤	?JE_[LK
termin	T:E+81l
termina	2nVAH77
termina con	JJUa@LD
termina el	8oQ7I@"
termina il	@]LAHGP
terminación	CWPZSK=
terminada	1=NSiH5
terminada en	1=NSiH5
terminado	ab;>=B9
terminal	M5PCaI]
terminant	3@HXdH9
terminant par	6AARfI?
terminat	TgT>GE+
terminat with	HOfOML@
terminate	KaZ>2CA
termination	VaV=KA<
termine	Ug^2>?5
termine :	PXRNMO=
termine di	aMK?FIR
termine le	9Ya>RD,
termine per	a6fH8K;
termine ⏎	NcKB5FF
terminé	@QFYYMM
termoidraulica	<ZUBSFF
terpstra	NXYGGD7
terpstra ⏎	NYTHHD9
terrace	L_?D4aJ
terrace ⏎	aaHC?G9
terrier	P]KH8KT
terug	2G>qVI8
terug .	BWKbAX(
terug te	?HOd?MI
terug ¤	;JFfAHK
teruggaaf	/@Gm@H@
terza	Z[KE<K@
tess	7EXH=<]
tessera	JmE5G@>
tessera ⏎	J_CERK>
tesserino	9i@C@G=
test	Ed;8#HZ
test :	FcHMJKC
test due	;Z@B?@P
test from	JcIMMH:
test is	??CCC@k
test on	?<H[DD_
test ⏎	O:JC@@e
teurer	]RSDF@C
tevoren	8PcEAFJ
texa	IcO?<>K
text	+NKDJf^
text .	MXGR@DT
textform	[?PLUN>
textil	6^=WLCO
th	YOJBF=W
th .	A5I(e4b
th and	0P3YGJa
th day	-[@B?Ea
th dec	hDIHC@=
th december	CD^6WSR
th feb	LQbD8DR
th february	CRY]PU5
th january	W8ZNDKP
th march	@gcK>8+
th of	OSS1W:O
th so	c:Ba3>9
than	fEhO*M6
than .	XHIYJH?
than april	S=^[FI@
than days	X>eG;JI
than december	f>FD>?[
than february	UYAK3LP
than january	V;TW6Y1
than march	Sj>CBH;
than that	WWQBMF8
than the	SZVLJJ=
than three	E<aYRLH
than you	e2J8]@H
than your	YW[M:FB
thandeka	FeOHPK;
thandi	n84/6DX
thank	N:?Bt8C
thank !	VFMAYB=
thank .	caEH?C,
thank for	4QWI^GN
thank from	3DHBoG5
thank to	?9[B3;k
thank you	U0:DjCL
thank ¤	mHIE6?D
that	UmIBQ9>
that .	HlBSU-"
that are	OdLLGK4
that come	Ok>O4@9
that date	jWL8-?G
that day	KlFL,0M
that has	EPRFHa=
that i	6Ma9ZGW
that is	eTLI65I
that it	]_)8.:Y
that it's	@KVDaY0
that make	SII@?ZP
that morn	aR@O>CP
that one	XJV>NU9
that our	NaPC@BE
that take	S4ZBZ>U
that the	RMJJa6K
that time	D]a959R
that unles	cYCDBH7
that was	,0[Ji]W
that we	TSLVJN<
that would	aXU@PE0
that you	J?fQbA<
that you're	/4rBZFI
that your	IoDHEC>
that ¤	i5YT4>4
that ⏎	GPHQC@a
that's	XGCOhC3
that's a	U>DXQ=<
that's all	>1?Dk@K
that's the	SZWQ;F@
that's when	LJPFA=Z
that's ¤	[8Ea4J0
the	OT;LSPX
the above	QY?=TFL
the account	d*BWZ5:
the addres	IaOGD[<
the agm	aR?OMD>
the agreement	?Vq9FG8
the amount	-ISaq[=
the annual	ZMV=KGN
the app	UX@ZEBK
the aquarium	RHH;CIW
the arrear	>VP[XL<
the assessment	LGILbG8
the association	Q<ZJYH?
the autumn	EYPX;CR
the baby	9]IZ>UB
the back	^9;0?Ob
the balance	raA;=<+
the bank	R8HZaJ=
the bar	aPKFG3K
the bell	H?CW[EN
the best	MQ?Q?Oa
the bike	J@IZDJZ
the bill	J4aPa;/
the bin	B@@V[Ia
the bins	G?DEaIa
the blue	V?TU7@a
the board	D5HPVR]
the boiler	HENB<Dh
the bond	>THNR_:
the book	k<OBQ/>
the bottom	9aZK_J:
the box	CLaO06X
the branch	MVZ9>XE
the budget	LGI9hK;
the cake	PDU<;B[
the cancellation	^A@JWIA
the car	<^?HZSG
the card	<^]g<<<
the case	KXD9ANY
the cash	STGRPR;
the certificate	SIP=QYI
the charge	j=A8[?5
the christma	B2[_M<P
the claim	R5BT8Aa
the claimant	Z?KPP@G
the clerk	k6Q>BFF
the club	cDS;8QF
the clubhouse	URQT<GL
the co	K=GLaN:
the code	LKET;YQ
the coming	S:bI@HK
the committee	K7M9EBj
the company	8ZMT2<a
the concert	89VT[@R
the content	fTT@5E;
the contract	U5f@^E=
the copper	AgG:];,
the corn	I9EW>ZT
the cost	W5AWZQ<
the cottage	dIIU=>:
the council	/UXP8D]
the council's	]^HCHD:
the counter	UESPA8W
the country	M_?@<]2
the county	RQG0a=G
the course	V=>>48e
the court	Z4CP^<:
the cover	e?W@SE-
the credit	<bQLa8+
the crown	K<KJaKK
the current	B]iU9F(
the cut	EAF^6Ha
the date	ET>:bXF
the day	SLR<Q4X
the debt	n;G@?><
the december	>JLVaM?
the deposit	aG?UZL"
the desk	=oR?UB+
the difference	S<DWSD9
the direct	SJP@XJI
the director	:GHgDDL
the doctor	=PJAXI]
the door	[4>0EY]
the draw	QKDb8N4
the driver	?=Kk7EL
the due	>EP?kI<
the end	SZJCQ@H
the estate	X<I_4BB
the even	_=G<>BU
the extra	8YBTFBW
the factory	:aE?R>R
the family	@DFNaWI
the february	W@LDWAJ
the fee	n"a<Q@E
the fence	Q?DV?@X
the file	cVGAIH?
the final	0MFaXZ>
the fire	:OKW:Fa
the first	kAN^FL,
the fixed	G_<HE?V
the flat	Aa7Q0=_
the follow	9KD;BVh
the form	D>QFUWW
the free	.Z;8[[:
the friday	jMQ6;C2
the fridge	R?IS=FY
the front	QaSXDC/
the full	cUN[947
the gate	SiN?.P;
the green	MaL?ZF=
the half	MRX[;?F
the hall	a2B5R:[
the harbour	5^XH;[9
the hear	a?G5IZB
the heat	8PQT@ZS
the hire	I^OD]@9
the home	@SCH_Z6
the hospital	QVFQQ??
the hour	<aCY>?H
the house	KUI@U[?
the hut	a@NW6>L
the instalment	77G7sD6
the insurer	>cYZ3C3
the invoice	O;I8[%R
the issue	9HQ=aCN
the january	@KMeBLD
the key	EVI@XJX
the keys	NnAMHI3
the kitchen	E3T;XBb
the landlord	Maa;.>F
the last	a^HCe:"
the late	U7EaNO7
the latest	o*SX-2?
the law	aaIE.CD
the lease	6[g?8CA
the letter	;BZIfN=
the library	W6C>:UV
the licence	PSaGVD-
the lift	/AV93^^
the lighthouse	:J[IOEX
the line	Jk7C<C2
the link	=dD@;f=
the list	ZIK5SUF
the loan	@aRCSC=
the lock	F^F<W9P
the lot	G3[7_a.
the magistrat	hGLICI;
the mail	I;FbTA3
the main	>UZD>BU
the management	KHM@YKU
the matter	l8F=OAB
the meet	QC<B;Fe
the minimum	Z=MGMKV
the money	dYKZ@K"
the month	kE3XLO0
the monthly	<aaHOJ9
the morn	f2DYIP;
the mud	[<I>X@P
the museum	GB@ATDc
the name	Ql+PW@0
the new	>ESUFEb
the next	>FbYQBK
the night	XTP5E3U
the notice	RJJ=aFE
the number	afOC:K%
the office	GHgVM,N
the old	8LE^?9g
the ombudsman	Y;VWTN<
the one	PQJDX-U
the online	UVE=@CZ
the open	aKZF?>F
the order	D>HFRFa
the other	mMMQC,3
the owner	UXK7M?O
the pack	KNC>cH:
the paper	a<U-V]1
the parish	GUR=]FM
the pass	FcaF6B3
the pay	H7KLb?O
the payment	C=KcCAQ
the penalty	dDH?RDK
the period	PR?;TIS
the phone	cXCV&4G
the place	[HWXEJ;
the plan	+eOVD<M
the plot	DS@CaBQ
the policy	e>UDWD3
the pool	ZNI@UAI
the porch	ATE=QEV
the position	HEMEKLa
the post	0:?ebPO
the premium	ZI7R=Ja
the presence	??PIGKf
the price	:5_?JiD
the property	8U]=UIS
the public	S^AAQO9
the rate	PHaLJT9
the receipt	=WQIQIU
the record	>MHGZJV
the reference	NZD=PBR
the register	>XGBZET
the registrar	F>KKILc
the remain	iF_4@9.
the reminder	6CQBiHR
the renewal	@:rCW;%
the rent	R:]Z1Da
the respondent	K@KaC@S
the rest	jGI>?FI
the right	Z7L[7HZ
the road	YY:@=BP
the roof	>BIJR;h
the room	]YC@A@G
the said	^JO<@KZ
the salt	4HJL5Qh
the same	SNNCO?U
the scaffold	:GQBEPa
the scheme	RJ^M/CO
the school	g9H6[6F
the season	[>W<LJT
the second	c+SZ>?B
the secretary	0dMCCGT
the sender	bCM8>@^
the service	YaOHEJ;
the shed	JYWAXC3
the shop	aU<34=V
the sign	<=ZQKDV
the site	McFDGJB
the slip	R^N5H<O
the small	_ILKPU9
the spot	Q_BBT=9
the spring	S^a;QK%
the st	fL<M08M
the stair	0IA87@p
the standard	<cRKAH<
the statement	S@JJbI<
the sum	W6JATSN
the summer	D[cNB9A
the surgery	@hHGA<@
the system	a9Y@CGP
the table	Z<SWHDG
the tax	Rj<(:8L
the tea	TZKF;=Q
the team	ATYKXV:
the tenancy	3S]HVFG
the tenant	:a]7?FP
the term	0[eB;FI
the test	hHFA;>M
the th	TKJ@SDV
the third	Q6E^Q@M
the three	X_@6a7/
the ticket	CU?UU@Q
the till	D9J>A]a
the time	XY995@T
the tin	M^LE:GK
the tour	c;JXFA9
the town	QFHG=Pa
the treasurer	V>ABbE/
the truste	N>Jd;@A
the two	GM@[ZBJ
the unit	FKaO7MS
the usual	RI_Y<;E
the van	W2E8ZQT
the very	^@ECAEW
the wait	XVU8N2F
the wall	WFL>CYM
the way	N8]VICR
the week	d?TL>QB
the whole	UK^U_8"
the windscreen	@cLGADD
the winter	5JKB>Sc
the work	T6C58Ql
the wrong	6CXaIGZ
the yard	c<L===^
the year	_8VIHCR
the yearly	SOTH>GU
the yellow	QVLA=H[
the ¤	a-;Xd03
the ⏎	O/@X,bF
theatre	7_Z@]Y,
theft	;QAU=Cb
their	MAW];+^
theke	fY8?V@.
them	KdON>FH
them .	?RVRNDQ
them by	;XIb;EJ
them for	SSSX;R9
them on	dOZ437K
them to	IJGZ@<a
then	SiX;B=?
then .	[SNW=7H
then and	ZZ8=6NQ
then be	=KPPXKS
then if	We6F>F>
then it	CCe]FF7
then monthly	VEQD6A]
then on	]Ua?IL0
then or	cUKFG>=
then the	<Xa=;AS
then you	;^T=WFH
then ¤	Ca8=Ta4
theory	S=UKWCX
there	)P@iPaO
there are	JT5=SXK
there by	?SGfBDH
there is	6AGkMIX
there will	9ZG:>E_
there'll	,Q6TYLW
there'll be	,Q6TYLW
there's	HSHFT?Z
there's a	Ze:?J>H
there's no	LZYa;DD
there's noth	%"G4a1w
there's ¤	J_<.UGM
thereafter	_RRDIS1
therefore	dODNN97
these	I[GC=/e
they	6^ZLJ;S
they are	PCJJP8_
they were	c=JC2?]
they'll	Ea9QS0I
they're	aP,4C[?
thibodeau	GN:<PFb
thibodeau ⏎	ME=??Hd
thierry	LSL>TEW
thing	KDaTU3N
thing .	2@QVQEa
thing we	U@TMYN@
think	;V:N7eT
think of	>O>EEf?
third	VLO[;DJ
third instalment	cBLGDHG
thirty	PRRG7QU
thirty days	aOMD:IU
this	DQG:[dK
this .	;aXQOGG
this agreement	Ba=A6@[
this amount	X5I[GGE
this because	H=aK@RT
this bill	IHL7bG7
this by	k:E7R65
this card	;j=8'QI
this certifi	DbKLIKI
this certificate	=GGDTDd
this contract	GLjCGJ:
this email	U<]KSKB
this for	V9D>^Ca
this form	>YDCBB]
this from	EKVMcK<
this has	aaGL:IB
this invoice	EHMJbKA
this is	IDAHMNf
this isn't	JCJ5<][
this lease	AcGOKNC
this letter	Q?AHKMb
this message	IaIGJE?
this month	]EWWDD0
this month's	ZEH6UFJ
this notice	UH99F?d
this one	cG_RV="
this page	QaBC8RR
this period	4SJ]QJR
this plan	TYGH>IO
this policy	DaPMCKA
this price	8/=EBq4
this receipt	79G>fYE
this slip	B7W:aQR
this statement	CGVd:NR
this sum	l:JL=H7
this term	SLFZ[D4
this text	=YELC]:
this th	4LDFDHk
this time	JTXIG4V
this to	D;R[<C]
this up	SRI@MX:
this visa	HiEJ=FB
this week	F=8;NdT
this will	?JKM]HO
this year	X=KYe+5
this year's	l7OFN>G
this ⏎	Q;TE9Jd
thistle	8HTVQYU
thoma	AW<;^GP
thornbury	S?>TE6b
those	hLEQA.H
those who	a3PZQ;C
though	]i7C><1
thousand	/FGW[[I
three	bYQF/c-
three days	aGL[;F:
three installment	WJNHXM@
three month	C6r:U_5
three week	adT@535
three year	7qDPJ7:
threlkeld	CSHC_W:
through	8iEEMa;
through .	3QXPZIO
through :	U]EE<W;
through february	-fG8Ga9
through january	RUY?>VE
through march	@f>K?>N
through the	dKbI9T8
through to	=hT?FA3
through your	<M-WaTH
through ⏎	@YF9@P_
throw	3:@6A]g
thru	FUN)3iJ
thru .	B;SBQOb
thru ⏎	=]ZF>FQ
thu	D:N:EXg
thu ⏎	H>TAIDb
thui	(?=MC=q
thur	=7LPQCg
thur jan	@3B;IAm
thursday	a%SU?GY
thursday .	]aIF<J6
thursday february	f1M:78X
thursday january	C,VaM;_
thursday march	X9:RaR:
ticino	KQTGWN@
tick	f;P?VBE
ticket	A_E>aGC
ticket .	CK;9W>b
ticket :	D9GPiC5
ticket are	XIR?;XR
ticket office	KUGI[K@
ticket will	[OGYRE8
ticket ¤	X7=O6^I
ticket ⏎	P8YHQC[
tidewater	O^B:ELU
tidwell	gQ?_6;)
tidwell fence	aNH^>H3
tidwell ⏎	TWIZE@@
tidy	W6@CYFX
tie	T<SU6=[
tiempo	U5G;T[L
tien	HgGNGK=
tien que	3_MTN@N
tienda	PL5+YaM
tienda de	PT>B8I^
tiendra	I?KEDU]
tiene	XH2aN:T
tiene que	Q)9]UC]
tienen	B4MFRIg
tient	T;=[VB=
tier	@KNGe=F
tier payant	.IA;nHT
tierarztpraxi	cTG;FH=
tietjen	BPPW:UQ
tietjen ⏎	FSUX<X:
tight	]J[LHJ=
tigli	IBIaRE@
tijd	0_4HP6^
tijd .	=[JEUGK
tijd een	Dh@IGK9
tijdelijke	8g>F;GN
tijden	[AUG?KU
til	3TL>Q@a
tile	YX?20UV
tiling	RGW>5[Q
till	?P@ESh:
till .	2@NO0a[
till february	6Y??=aF
till march	OXFCYT4
till the	ZQKT6Q=
tilleul	EH=:EQi
tilleul ⏎	[R:=38b
timbro	W?KLYMI
time	PMBHL:b
time !	ZGH[6EL
time .	HCR;OOb
time :	N2H>=Ej
time ;	M:aKYLC
time ?	SZYGCE7
time before	=SCDXB]
time for	W=QZ8AR
time in	XR:FdE1
time it	5W=JaN]
time of	_>HJKSJ
time on	Ta8AXD3
time so	a[RJDK<
time to	Ud<W8@?
time you	XaAMGI>
time ¤	dBK?WK9
time ⏎	?SC^:@Y
timetable	=:TGC:j
tin	OaE6AWE
tip	SOV9[=D
tip :	UGWFTK>
tipo	NcFA9FD
tips	7HVfJGO
tire	=@YaEV<
tischlerei	KEIXVL@
title	]6?AA1i
titolare	?cOIEK>
titolo	S:USYH:
titre	G]AJY>D
titre de	LfBQ>G3
titulaire	@p;N4@3
titulaire :	GbBT?J@
titular	<aTCH@U
tl	j9C6098
to	JPC_>N[
to %	;;GEBcT
to :	DgNQJ@C
to a	aTRS*S@
to add	X7IC6^T
to all	?QMEBMe
to am	C<WGA@d
to and	WZh05?2
to another	(N]:aJT
to answer	=?BBB[b
to any	QdJE6BM
to appear	X?EA:XR
to apply	SV9ON9O
to april	:"R,RKn
to ask	IWVY8@F
to attend	>AIDHDg
to august	EOCF<Id
to avoid	QGe3?a"
to bank	>AKcBLO
to be	pODK,CC
to book	0P=@8Pi
to bring	Ci;HIBL
to call	3Q>_TUP
to cancel	F6mKI9O
to carry	NTDE?BZ
to certify	@JKB?Bd
to change	;JWFC5j
to check	V5Ed07V
to claim	/DS^R]J
to collect	]DFSSH<
to come	JX.VO>S
to confirm	7[T5H?a
to continue	9Z_A7Z4
to court	YBIT<HV
to customer	_@XECIK
to date	N8K?^CT
to days	aPa;;GG
to dec	YY??LP>
to december	DQ@SQVH
to do	6*LNtFS
to drive	Ma@;3UK
to end	FG^D8UT
to every	R0?N<]a
to everyone	:bUH?DH
to expire	DV?LEJW
to extend	Ci?HEG6
to feb	4HXSEbK
to february	"aHOYYH
to fill	<6faXI3
to find	WIEGN_8
to finish	KG=Fd@A
to follow	X;Gf3:=
to fri	>OIFGEa
to friday	>GTNYNX
to get	QV-0EJa
to give	b<dI3P7
to go	ZJ""BWh
to hand	XMS<^K9
to have	gaJGDI+
to hear	:UFAVGa
to hold	wC=F/-:
to inform	=XGOCXT
to it	iHS:2CL
to its	@oQ;:C0
to jan	DX>;ZXB
to january	3a4T*UZ
to july	^;SVN>D
to june	QU@LD?X
to keep	S~F:<@"
to know	D1aCBDc
to late	kLND>HA
to leave	6So6X;)
to let	]R@JHJO
to lift	76dDaH>
to lose	=]C?aC7
to make	dU@7D<E
to mar	TU>KM?P
to march	5LW=>_X
to may	R>?QNUX
to me	r3U8N:.
to member	96FVAIg
to midnight	[RAF=Y<
to month	<WU=:@V
to move	A5cHULU
to mr	jFA40@Y
to my	I:IBFBg
to october	IdVFFE6
to offer	VT?:?:a
to on	;OBEFKf
to other	hLAA<?F
to our	LQ8M7aS
to pay	D:B=vOB
to pm	K6G/MAm
to prevent	^:]GBE8
to put	L][PI:@
to r	b<YA?IF
to reach	fE2Z'KL
to receive	>G@m6Z)
to remain	Ni6CAJG
to renew	TJf8A;B
to reply	J;IH?Li
to return	dET5RJ>
to say	-]]SWL3
to school	YGJHF>Z
to see	^i/CL+A
to sell	>aIWA[,
to send	E>T_U[,
to september	XEB]:PC
to show	<VZe9F6
to sign	AS[[6>K
to somebody	TI^@D?H
to someone	^=AKXFL
to st	]WC>@@N
to start	e?OE:9W
to stay	PsE>A8"
to stop	2Bq4a<;
to take	[DMLN_1
to tell	S]SQG<E
to tenant	I8Cb7JV
to that	QNB]JK5
to the	j<OPBDM
to this	GEGSa?W
to us	OWbE@Z4
to use	@aHC?DK
to vacate	:B_CeG6
to vote	]B?KMGR
to whom	B<LHFMi
to withdraw	J;CGADe
to work	HVV[QG3
to year	P?T?@Ha
to you	"@A~"89
to your	'5P~NE>
to ¤	a=SMMPC
to ⏎	BOL:6Th
tobia	:[HNc:6
tobia ⏎	LaFGWJ@
toca	[XLJED>
toch	7RaBZC8
toch liever	CNaL?I@
tochter	T_<@;]8
toda	I]ME:EO
toda la	PYSKDJ<
todavía	Ha8a=I?
today	FL9,KfY
today .	=L>5c3Z
today and	:QI=_]8
today ¤	dILJ;KO
today ⏎	N@K;6Y]
todo	7KHbXQK
todo el	@EOZ?G]
toegang	GKEFPBb
together with	9:<PaT^
togliamo	W=ED[JB
toi	E:WaCAQ
token	L[CLb:4
told	>JHIk4E
told .	@T@DSHa
told us	GEDY[;P
toll	J;BF]YH
tollgate	OfIBAE7
tom	]MJ7#3b
tom ⏎	TZIC:ES
tomasz	MP@TVDI
tomasz ⏎	c>GOEHO
tomato	O4]QNUL
tommaso	IWDEZI>
ton	E@LPe3M
tonight	P^DRO=6
tonn	<XKDaEO
too .	OL?OH_A
too much	d3A;=ZZ
took	<[BET/a
took out	EcJHHHA
tool	5FBTZOX
top	ZAB.>Sg
top of	X9NZ9HT
top up	aYG,I.R
tope	[NRJ?MP
torch	QCDCG=b
torna	0aK[<AD
torneo di	M<AGSG]
torre	FaPCED?
tot	8WQ:UDa
tot .	OAR5a>O
tot april	TOE<XEM
tot december	=G>DgGD
tot eind	=;_LGLQ
tot en	KbUIDN4
tot februari	>Ec8/aM
tot januari	MBQ0S*Z
tot juni	F5hX>K=
tot maart	>7I:K?j
tot uur	KYGJ1>a
tot zes	bVKJ;LH
tot zien	8CL@]C[
tot ¤	CCaNYMK
tot ⏎	QKJR-0[
totaal	V2<;_P1
totaal ¤	U68(]T5
totaal ⏎	PAP>ZFD
total	]>AGYTE
total .	Y6<9W[2
total :	U[U-T;0
total amount	;[Gj5CR
total charg	<GL8MIg
total chf	g5@2Q<J
total deduction	BJNaFLA
total due	C>JOf6L
total for	]MNHRH?
total ht	]APJLU:
total payable	W]MQ?M?
total rs	[6L;DB_
total s	IKIJaK?
total tax	EFM?=Id
total to	UGMJ(Fa
total ttc	P2E<KaM
total ¤	g;B3PVA
total ⏎	[+G:Y7N
totale	[+59cX)
totale euro	W>C?RRC
totale iva	WQGF9]?
totale ¤	P8=+_X/
totale ⏎	M7DJ]R5
touch	GAaWR?R
toujour	jJ?LNB1
toujour pas	gCBEAJD
tour	fJSDGH4
tour ⏎	eGL9EQ/
tournoi	W5>DYCX
tous	K7VP@WX
tous les	>AXWNaG
tout moment	C@QSaU@
tout seul	Sh@AGAE
toute	WXE<9g)
tow	gXA;61I
toward	]B;QP[(
toward the	j8AOG6.
towel	^9OAAIX
tower	FSXS<QO
town	?K?J<Ji
town council	QMH;TDU
town hall	HOGD5>d
town of	KVHJ59_
township	aZKE?KA
tps	aDG?QIC
tps ¤	YCH@SIC
tr	8]HHUZT
tra	G;UbJF<
trabajador	B[@aCKD
trabajadora	<XN^>F9
trabajadora :	@_?YCH=
trabajo	Ha>5I<[
track	TEJ?VXC
trad	[]FKH?E
trade	AXK,.Va
trade in	O;E;Cf>
trader	aHG6>a7
trae	4N^C>[O
traer	f64=D7a
traiga	Mc5O9BJ
trail	QMD8YY@
trailer	^WECB<V
train	6f:ONAT
train .	<8]S^MA
train on	A:FTa;O
train ⏎	L[=?OUE
trainieren	Z3CGgG3
traitement	aILN?GC
tram	Z@X>>?_
tran	_N?;=AV
transaction	O4G8CFg
transcurrido	fBKH:ME
transcurrido el	dEFI?MG
transfer	C37fF^I
transfer .	eGN?<DW
transfer :	NMO9LI]
transfer before	I@L^4U@
transfer by	iIL@7BE
transfer it	[FJXIB@
transfer on	>;Gk:D7
transfer the	^9FA6Z7
transfer this	KDMd6A=
transfer to	KIDc,a5
transfer ⏎	1ENCgLR
transferable	FhKH???
transferable .	FhKH???
transferencia	aN1[G=-
transferencia a	kLJG9LI
transferencia o	jI@G=NM
transport	RXM1R2Q
transport office	N?KKZKY
transport ⏎	DX[K=JU
transporte	>aBVCES
tranter	C=WQRa8
tras	=gEGBL?
trascorsi	PWQK<HQ
trascorsi giorni	KXSK=HR
traslochi	Ea=@@FP
trasporto	N?BR[D?
trastero	QROMSM@
tratamiento	_@EEOK>
tratta	7g>D<@P
trattenute	1@Dp;B5
trattoria	OLXV;>E
trattoria da	OLXV;>E
travail	Wg?;9B4
travaux	R7LH7Rd
travaux ¤	jLKF8KD
travel	0vBBRP8
travel card	<gDFWE6
travel cover	@MTG;XX
travel insurance	>cSEFT8
travel ⏎	JaUETI4
tray	?:ZY?>Z
tre	KL]VKD9
tre anni	B<NJWXT
tre giorni	KBaJDMG
tre mesi	TJ]QFE0
tre settimane	A^OV8GO
treasurer	f;9Gd,-
treasurer ⏎	RJM<^K=
treasury	UGNT<LS
treat	NW:1<aK
treat as	bGLDIIB
treatment	@XV/IQX
tree	Q/A5FZd
tremblay	XRV>PG>
tremblay ⏎	]W@BTI<
trenta	aGSMEOH
trenta giorni	aGSMEOH
trente	U=SDGTU
trente jour	[>ODGIW
treppenhau	Y?FR2WP
tres	GRK<WPU
tres semana	XZPB@G:
tres vece	]RKHOH9
treviso	UPAY6<M
treviso ⏎	YSBW:<H
treviño	VBNa?OF
trial	=Sf.%VJ
tribunal	L5R_SAD
tributaria	LHF]TJ?
tributi	d<GQCG:
tributi ⏎	i=HQ-G;
tried	eMFRG>F
tried to	cYB@B@N
trim	nAI:7;A
trimestral	7X^EGK@
trimestrale	YTXL>OG
trimestre ¤	OFAB^L<
trimestre ⏎	PDE=RGW
trip	Wh786#]
trip to	fUE<@F9
trip ⏎	XHD?9>a
trocken	:AMa@DL
troi	VC]QR>?
troi ans	WVKY7ID
troi fois	a5IWEA0
troi jour	BW?[QMG
troi mois	GClBUE.
troi semain	S<VEYT<
troi vallé	TXKE:GR
troisième	fHHI>LH
trop	P=Lk.?8
trop perçu	DGBh7KD
trotz	qA>F9NH
trotzdem	]:]L<ME
trout	JaKLHJ?
trouver	bYHG@D>
trouverez	cSX;=GA
trova	[CCKZN@
truck	_R:6.a:
truly	EaQNFL?
trust	ad9L<C:
trust ⏎	Qc=7A@V
truste	W2T_/9L
try	NL7C<o+
try again	a5DPN:L
trámite	B:JFM@e
trägt	P9@BLGf
très	FRNHYU>
trésor	j@FB>ID
trésor public	j@FB>ID
trésorier	G8V=aDK
trésorière	LEFBcHB
tsv	AI0V^=R
ttc	U7M1WZA
ttc ¤	K3J8U[Q
ttc ⏎	H<L>fS4
tu	CeP>IHE
tu peux	lBAGAD>
tu tarjeta	9TcGCG?
tua	FI:LcTK
tube	LY?CV@S
tuck	[RL=:]:
tucson	Y9FZKE>
tue	G@V@Y=X
tue jan	6JWFaGR
tues	k.U447V
tues jan	N@[DFGZ
tuesday	_3OL"Ra
tuesday february	=9QeH@O
tuesday from	^:C8:.^
tuesday january	E4a53<i
tuin	VLV>O<F
tuition	nA>LK40
tuition is	cIMQII<
tuition ¤	]ENV9I=
tuition ⏎	V?J0aE9
tulsa	7GLAaD_
tun	76UZU>Y
tun .	1F@_^DV
tuned	_BL?TF@
tuner	bAJ?MJ@
tuner ⏎	aBJ?NJA
tuning	uAL<9?;
tuo	FWRSR;;
tuo abbonamento	WO@LaKF
tuoi	6QMEcF>
turkey	B@RUN[E
turn off	R8]:a5G
turn on	K=Ca;>]
turn up	80_ZZQR
turno	C?U@B?b
tussen	9>SKV[M
tussen en	82UTY>S
tutor	?3KU?Ck
tutte	89C>@Il
tutti	OAV1@ZW
tutti i	<<MBDaX
tutto	C[G3K[P
tv	OHI,NaO
tv .	E;MLdKF
tv licence	GF:CUaM
tva	c3TB>OK
tva %	^5X6?QO
tvq	aDG?QIC
tvq ¤	YCH@SIC
twaalf	6KaU>Y=
twaalf maanden	7KaLAZ@
twee	YY?WR==
twee delen	W@JZ8B>
twee jaar	JZ>UCH[
twee maanden	M6QT_GC
twee weken	Z[KJCK;
tweede	c([4T:;
tweede helft	X8NBYHH
twelfth	UTG6aAM
twelve	BU]X.VC
twelve month	IKeW6<K
twelve week	Rj=G<<7
twice	9=EOv6D
twice .	7=FZhLO
two	GeABPNI
two .	V9HQ@VW
two days	Q&GNMZ[
two flue	[8IBYA8
two halv	^GV:JCI
two hour	>PP>@>a
two minut	ZbFGC@2
two month	D5lE_S"
two night	M9AXI4]
two of	SL^MGI<
two part	L<I]TE>
two payment	PSGLY@:
two week	HA=IbB]
two wheeler	XLLA[G;
two year	4v813QG
tx	O^;R6Ha
tx ⏎	Fa>O:L^
tyne	PSL[<JO
type	4~9<(H8
type :	<aDF<XH
type p	NeOOOO:
tyre	TGL4RVI
tz	TRG@WLD
tácitamente	P?aNAOI
técnico	6aTBPDM
tél	FARZYH@
tél .	FARZYH@
téléphone	T:cBN?Q
término	Q_WE4G<
tú	5_N<7TZ
tür	VKXCBX3
u	]7LQR?S
u .	H*OP_?W
u aan	_KGF2L]
u bent	Z1G3U^I
u betaalt	aJK4ZE?
u binnen	9[JA_KL
u dan	D^OE:IT
u dat	TU_Y*D(
u de	KaHOMB@
u deze	K;IDLWZ
u dit	t;;9-T>
u en	L9UJXKT
u er	6OWJZKM
u geen	V>TK<M^
u hebt	UOGN8H[
u heeft	@S:Vj>5
u het	dUO@8CQ
u hoeft	';DX_De
u in	RZL>OCK
u is	aMJMENK
u krijgt	1HKq2;T
u kunt	a<V?EER
u met	AaGMYN>
u moet	eWE=KG8
u niet	N=g?IBQ
u nog	>F]YYJ9
u ontvangt	4:TiOH=
u op	UOMD>YO
u s	_<G51Kf
u te	N?BFbH@
u terug	A?AaRCD
u tot	aTEHRJ?
u voor	RYNBPJ>
u vroeg	?8VGaLR
u wel	;U@DiL?
u ¤	j5;*3Pa
u ⏎	]>?T?=U
ue	=dGFFF;
uf	a;dJ=H>
uffici	?BWJILZ
ufficio	USQI?;S
ufficio crediti	KO?IQN]
ufficio permessi	@WEKCMX
ufficio tributi	a?ILII?
uguale	?CfMGNB
uhr	@LH89Dt
uhr .	S#WIVAY
uhr im	fXAD7IC
uhr ⏎	=M6>?Ho
uit	QEXH6RU
uit dan	gIBMDNH
uit de	FTWCP?P
uitbetaald	4?Fm>A9
uitbetal	7EJi=EA
uiterlijk	l-WX":M
uiterlijk februari	eKYH2F;
uiterlijk januari	Y;aa%3<
uiterlijk op	fUFE<MJ
uiterlijk ⏎	tGI=/G?
uiterste	_:Y<M?8
uiterste betaaldatum	gCECCD@
uiterste datum	F@a=YG>
uittreksel	4RbMSNA
uittreksel uit	>VZNIOD
ulteriore	QIbM@NH
ultimo	oQ=94>E
ultimo giorno	e^E=0@:
um	U;a=H>R
um :	XM;6MEV
um ausgleich	lEHA@J9
um die	AVQIYJ9
um ein	T>SIFKW
um monate	D5kHOG2
um uhr	OMSKD=V
um überweisung	jKL:>JD
umbau	AKELJQa
un	>OcUANJ
un %	IHZX=[7
un abbraccio	H2[8NDZ
un abrazo	;WR<O;a
un altro	5UeF;F4
un an	<1d@bDR
un anno	PNa=RR(
un año	NFiQDO"
un cordial	DHUT[L;
un cordiale	>NVHBMX
un coup	<RYaAH?
un délai	NEUJ;K^
un mes	S;[B:FX
un mese	La?DEFZ
un mois	O/UOHYU
un nouveau	De=GVJI
un nuovo	FaRJCM?
un po	TAaLJM@
un préavi	N:hKHL?
un rappel	JA?aALX
un saldo	XYBU6L:
un saludo	M[<NXFK
un solde	UHFa/JS
una	VUaK7T5
una antelación	GEfOEOL
una settimana	U5XEOFN
una telefonata	9UVD?IU
una vez	U6<T7Jd
unabhängig	e@CTCN>
unas seis	SXHLUM>
unbestimmte	U>aMOKE
unbestimmte zeit	U>aMOKE
unchang	>FUaDLI
uncle	7KC]FSU
und	Q_AM@QL
und .	PHB:SZL
und am	@OZT[C8
und androhung	bKCKGOM
und danach	?ZVICNJ
und das	cXI>:LK
und der	aQY@SG3
und die	O/]:]EP
und frau	P=UKCNY
und geht	=NbKGLD
und ist	M5nGHKK
und müssen	?dVDF@3
und sie	;S]CIa;
und uhr	4QSX@GU
und verlängert	QbHH>FF
und wir	LBaNJNE
und wird	>5ZFaLO
und zwar	eCW@LF0
und ¤	eEDEIE>
under clause	XRJS@H>
under s	NSI@V@U
under section	U?VJBJ[
under the	RM4P_4D
under your	G>Sb?II
understand	d;ANMAQ
une	IXPK4SU
une année	VPaE=H<
une fois	X6YDRJP
unhappy	^6JYMKH
unica	T]<8GGO
unidad	INE<4f<
uniform	M8@5AY[
union	IVC=FUa
union ⏎	QHQ/LW^
unione	CcFEBGA
unique	?EO??Hg
unit	^[R3PG<
unit .	eIZJ>H;
unit :	aDLBIEN
unit b	W]PCC@4
unit c	NEJBe=9
unit stat	M_NNNM?
unit ¤	V7CFEXX
unit ⏎	U^R@MC:
university	c5A?%;g
university of	jFFC/AV
university ⏎	B<M@ELi
unles	[^n0"9A
unles either	E9jNLK7
unles it	WNi@2H3
unles terminat	NBePNNF
unles the	dGF[191
unles we	T;dG3:U
unles you	%ia."JQ
unles you've	WaBB9@T
unlimit	8]JEg?8
unlock	OMF2MZO
uno	ac?@0GF
unpaid	s2H(?]-
unpaid .	k;CCIDE
unpaid after	aGGKBHG
unpaid for	F@eOJNF
unpaid on	eFMI?ID
unregister	TXIGTJ@
uns	K@[CRLS
uns .	HYZUFL=
uns auf	:OU>VVP
uns bekannten	aNNLBNM
uns bis	HD[=5_O
uns bitte	]RI]9L4
uns das	IXRUSL4
uns den	P<DZ;FZ
uns eingegangen	C;HAkK9
uns im	AWSUSL@
uns nicht	RG[D7JU
unser	EPB.UXW
unsere	A>XH_SI
unsere mahnung	CKCLbOJ
unserem	h[3<IC:
unserem konto	nH<A:II
unseren	bHW<>JB
unserer	AS>KNB^
unsubscribe	@>IC@h8
unten	mP88FHG
unter	D;dONER
unter angabe	SHGE;N[
unter einhaltung	DDfLLO?
unterlagen	?<GB]Ka
unterricht	UKX=K@L
unterschreiben	>aXMBMC
unterschrieben	B<NIVM]
unterschrift	aI[G>HM
unterschrift gültig	Q?YINLV
untersuchung	[e>?5I3
untersuchung ⏎	[e>?5I3
unterweg	88b_:BQ
until	+iY%HaO
until .	Rl5FG88
until :	/bC>;;U
until about	>:ZKHHb
until april	DGb>MGP
until august	?Gd[5DG
until december	VOOGR@O
until feb	I^4ZFEE
until february	.lS3,aC
until it	PDU:YKZ
until jan	c@JXVC4
until january	LYO"QPI
until july	@UZGDGP
until june	:Cg2-[]
until mar	M?KLGJe
until march	5dZ%<VO
until may	4Z[@M;R
until november	4SUW7VU
until september	GWYF@DO
until the	VFB-aVM
until then	>=:K^Bc
until we've	kCG=;Q<
until you	;UaWC?E
until ⏎	4W4KWf:
unus	5i>b/:0
unverändert	G;KQIC_
up	K^N9PQE
up !	D[AEE9X
up .	B5JEnOK
up :	N?PVT@S
up a	OM>WVAP
up again	OaWI@>G
up and	XaKA1Y6
up before	a6QO<]2
up by	lW2D6S=
up for	K%O8URh
up from	0UE[a99
up front	[MDRE]%
up in	ILOdK9G
up on	PjUDJK(
up the	G=C-m3Y
up to	>p[2DS9
up until	5CFVN?h
up with	f9B@<PO
up your	RNTS4=a
up ¤	Y;N<_F4
up ⏎	cIV?"GZ
updat	2ISJXCa
update	NACZ"[^
update your	^97:.f2
update ⏎	;ARa<>c
upgrade	[_H5/^3
upholstery	HPOHY[8
upi	<a:Fh<:
upload	LHH6=Sa
upon	S?I.0Zh
upper	T@T8Q>Z
upright	CNC6[<[
ups	RSIRRP8
upto	aNB4IX<
ur	dJ>=1;Y
urbano	?aNGFIE
uren	09G_cCL
urlaub	U;PaAB;
ursina	QMUD6IZ
us	NNaSAHK
us .	L[A^NR8
us ?	@RcJGH9
us a	A]]H+4Y
us about	YF<CU@Y
us and	A@^Z=YN
us anyth	79C:MLm
us at	M@aDZHH
us before	aXR:0JK
us by	a1r9:/S
us days	Q;YLaMC
us for	;nUO14=
us have	xOBH*=,
us if	:b7Y6QL
us in	-UaGUA_
us know	0F^ULH[
us no	J/^?BIa
us noth	=TFEZaB
us or	V]AYFJ;
us otherwise	>MeFDJA
us since	ZHaF?@;
us six	L?_NMMF
us so	I[G6]CN
us that	S.GDjAI
us the	cJ91GWO
us to	P^0AR>S
us two	J9aHYMR
us until	LZYC=DD
us with	gCLG@HA
us within	Y<ZGTKF
us you	449ZYMe
us your	S8EH;Xa
us ¤	f9RPDA5
us ⏎	/=LV<aa
usa	7iS?>CC
usage	g]I?4JK
uscita	^;O>ZB8
usd	BIE4Ok-
use	J^U)1?]
use .	8OZ<UHZ
use by	5JEPYXO
use it	1j7-1Ca
use the	i(Y6<7b
use them	=jFBB>5
use your	^:aG=J?
use ⏎	[VI;:AK
used	>pHTG*D
used .	;aNc<F@
used up	Wa@4R;J
used ⏎	D^IDT@=
user	G0C9_X8
using	HCL:[9]
using the	D[aLBJ@
uso	P[L<QGC
ust	R:^7RY4
ust .	MEWG<]@
usted	M<;VhAI
usted no	CBENdJ8
usted nos	XAAZ;J@
usted puede	bF:M=NY
usual	R>UY+<h
usual .	T1KS1@j
usually	I:FAEaa
usuario	UcNE9EE
ute	VZY:OB;
utente	@JPY8L^
utenza	Q=>?TEW
utenza ⏎	LA@FQF[
utr	OOOP>NV
utr ⏎	OOOP>NV
utrecht	BZGF=L]
utrecht ⏎	A^II@MZ
uur	E>AA4Iy
uur in	?DWDF^J
uur ⏎	D;?=HEq
uw abonnement	LORIXK:
uw bank	5=LPkGA
uw betal	4aCCeKD
uw contract	Jga78G3
uw nieuwe	N=KLLGa
uw opzegg	A0XC]JK
uw poli	]MZ?7E:
uw reken	7P;kS@*
uw verzeker	SGX95DW
uwe	eJM>:FL
v	@a@FVQL
v .	Fa@PWKA
v v	j;>A8Ca
v ⏎	VQK;0^3
va	UHf;=:I
va a	X<]J@KI
va avanti	R3mH8I8
va bene	N^RH>J6
va pagato	i<8BPF8
vaart	C??AcBP
vacacion	P1]T7;Y
vacanc	6WKQWIR
vacat	LKCJaK>
vacate	:B_CeG6
vaccination	63??C=s
vaccine	XIGD7>a
vacuna	WESA:D_
vado	^7OBVG<
vaisselle	9BICXa;
val	Oa>Q=JV
valable	<_@6;aI
valable du	;[?A=YI
valable jusqu'au	CRA=F]Q
vale	AKCOf_-
vale per	;RXLWKF
vale un	Q8KF_KB
valeur	/W_I4@b
valid	4TECBbM
valid after	@aFH@S=
valid for	@X>B?K[
valid from	@FGCYOZ
valid thru	AbMLGR9
valid till	VJ;6[AV
valid to	1V7WECO
valid until	DaWPCU-
valid with	I@MKL]I
valida fino	Na>JVGA
valide	RcEGJBA
validity	CoFJBI6
validity :	LeMMJK=
validità	@bHE;CM
validité	@jDD?E<
validité :	HdHHFI@
valido	HbK>CTH
valido dal	IaJLJJ?
valido fino	>fOC=W2
valle	WaQJG@6
valley	TJJK7RZ
vallon	TSL;XFE
vallon ⏎	PHF=^IO
vallé	NYJV8GP
vallé ⏎	NVKW8IS
valor	WFLIN6M
valor de	>@K:YJ_
valor ¤	T=D8ZD:
valt	=TR5U=U
valt op	9aO@;G]
valu	EAOa?RH
valuation	H5FOPN]
value	=T>S"Zb
value ¤	]J<.37^
valuta	</7qC<I
vamo	:DMFcHJ
van	SR?HVIJ
van .	D4K=[RW
van :	PQV@UH9
van dalen	CQERT[<
van de	X-^?E:Y
van december	JLPX^=1
van der	OaIHAa3
van deze	a@;JVLQ
van een	F:iB<[9
van euro	[RSH9K7
van februari	C=TRTE]
van het	KaP=RFB
van januari	L;a*[SV
van je	:CX2a;W
van mei	TG>FUNZ
van november	k<NAALC
van ons	AE9YR?f
van tevoren	;KcECGL
van tot	TC9[65a
van u	ZEF9_W,
van uw	GWO&f@8
van wyk	WCGP_J:
van ⏎	:X;h27>
vanaf	3@UK0Yh
vanaf april	N:@G?Ki
vanaf de	XBKK>MZ
vanaf februari	BKTRL>^
vanaf januari	<FYVB^>
vanaf maart	3YGL?U^
vanaf zaterdag	>XWLJLD
vandamme	RMP@WB>
vane	<VWEBCW
vanish	?mE;:95
vanno	HTUSWK9
vanwege	H=]Y:LT
vanzelf	/o=5[KF
vanzelf .	>[;DQWX
vanzelf door	C7YL?JZ
vanzelf op	Bf1I[L@
variabele	IX;XVJH
variable	1hQ=@SF
variable rate	>hIFD?>
varifocal	F<MZ[?7
vas	>TKDbE7
vas a	GCVK]J=
vasseur	_P?UK9A
vast	PDVG<d?
vast .	F7^A;[T
vaste	?VRS6XP
vat	p<K:KO>
vat %	PAQ?aC1
vat .	GHLN[W?
vat at	NSPK:H]
vat return	JDM6PI_
vat ¤	lHIDGB8
vat ⏎	m@US/Q'
vault	:_VYIL@
vaut	bW?DDWB
ve	4WYUJHN
vecchia	SZ<H?UJ
vecchio	M9]F7Ga
vece	ZWDPPA0
vecino	aZ<AOCL
veel	:UT^UD.
veel betaald	<HLg<KE
veel betaalde	:]:=^HB
veertien	OQQJXL=
veertien dagen	MSOJYL@
veg	O>c8WGG
vega	LX9X1J]
vehicl	FYE=2=_
vehicl ⏎	IQGC=Ea
vehicle	Eu<EK=;
vehicle :	IaS7F>T
vehicle is	HeF8<>G
vehicle licence	DgMOHOA
vehicle was	gGMGHDA
vehicle ⏎	<KLQ[I^
vehículo	WaE=SC9
veit	^[T=:GC
veit am	WVUD@KL
vemo	;VHTPJW
ven	CEIAW?d
ven ⏎	D<<CY@f
vence	qHY/=3"
vence el	iKXA.@%
vence ⏎	NQC?]BA
vencida	a=AKJLS
vencido	aORHALA
vencimento	U3@]I@;
vencimento ⏎	]9F9OA=
vencimiento	[YM1E2S
vencimiento .	@7[[MMU
vencimiento :	jNW49?C
vencimiento del	:;R>8Bh
vencimiento ¤	j=AE>I=
vencimiento ⏎	J_B1Y<D
vendredi	ODYGP9S
vendredi février	G>aGYHF
vendredi janvier	R7LNL<]
venerdì	P@MAK:a
venerdì gennaio	SFAEG<[
vengono	?6f>aK7
venir	QHX?2C_
vent	_[HU:JB
venta	K]PT5KK
ventanilla	dPI:DJ<
vente	XEC^0WP
verandert	7[XXEK=
verano	7KUCaTV
verbal	Cj>6A<4
verbale	T'L8W?_
verband	R[NKEK@
verboden	GXWFSJ>
verbrauch	e=>X@G8
verbruik	ZHYJGH>
verde	2_aB8<^
verde .	B^OLOF@
verder	IM^=Y?/
verein	OEaEVK4
vereinsheim	S5?aQ>8
vereinskonto	kF8KCM@
verenig	YZ9H6DU
verfahren	J=P9cC;
verfallen	OdFGCD8
verfällt	0i6N6N=
verfällt am	7gBK:;:
verfügung	QBRVDZ@
vergader	UDPF?LY
vergeben	[k1JDL;
vergunn	FaLH?HB
verhoeven	QYBZ=C<
verhuurder	5eFANG<
verification	EAI>EMh
verkauf	EIA[<_7
verkoop	H<LGEXZ
verleng	9eV@.D6
verlengd	PDO9U@X
verlengd .	R@T<Y?J
verlengd met	O?ZN?OV
verlengd tenzij	J6DGUIa
verlengen	)^a79;E
verliert	XbBJ?M=
verloopt	3qJ;:@/
verloren	JZGI;Ja
verlust	?gIGGH7
verlängern	'Wc;.9E
verlängert	E=T@F@c
verlängert .	T2A>WEb
verlängert sich	CN^F2DR
verlängerung	)kT=N<"
vermeld	lF?A=IE
vermeld van	hFGA?IE
vermieter	GTST8IR
vero	LUAJWX@
verplicht	a@HKC[=
verrechnen	QCQ[@LC
verrà	XM8USEG
vers	MA>RN?^
vers le	A8ATVBa
versa	ZABF>J]
versamento	TDO0YBO
versammlung	V@FT<AZ
versare	b8?AW@2
versare entro	gAG9FH?
versata	Gf>H>IA
versati	EUB@WGR
versato	TI<Ga=D
versato il	A]I>YID
versato ⏎	KEJPaI?
verschuldigd	^DMIWM9
versement	_77^U3<
versement ¤	cBGC1EY
verser	|<22C>-
versi	i;7;JA9
versichert	9i9?2AR
versichert .	>b<A6DW
versicherte	FXJTSD?
versicherung ag	OY@T7HY
versicherung ⏎	FMcMGMA
versicherungsschein	AZ?YQC7
versicherungsschein nr	QXCMWN?
versicherungsschutz	Pb;IPI;
versicherungsschutz mehr	Za?LAL@
versicherungsteuer	AEBFfMF
versicherungsverein	XPRHNJ:
version	;MN=a8V
verso	_C]<LLG
verstraete	aBSK<NH
verstuurd	WOI^9H<
versé	1?AnF1Z
versé le	3RJo1E1
versé ¤	>DFR,9g
versée	5A@n?QA
verte	CZFYNG>
vertrag	GPQ6L@^
vertrag :	GQDKaL>
vertrag auf	W?bODOH
vertrag bis	9ZII?FT
vertrag endet	Wb4HJL2
vertrag hat	PE=JJMa
vertrag läuft	M?TJ=KZ
vertrag verlängert	8GXH<H[
vertrag zum	HQ]ENJ<
vertragsbeginn	=c<;KEa
vertragsbeginn ⏎	@S]LVKA
vertragsende	-WaNM9"
vertragsende :	6a>QTA-
vertragsende ⏎	?KcD;@2
vertragskonto	8[<IeF?
vertragskonto ⏎	9]AJaGD
vervaldag	_>a5J<8
vervaldatum	UQ5)U3I
vervaldatum :	^7BALEC
vervaldatum ⏎	NZC:S?@
vervallen	<5>^iD;
vervallen op	X<Da;K@
vervallen ⏎	7GLPjIJ
vervalt	Sb>VM;-
vervangen	U?ZZFA4
verwacht	L8MU8<a
verwachten	f>S?6E>
verwarnung	JCF>aGP
verwarnung mit	jFGB=I4
verwarnungsgeld	G8B2e<K
verwendungszweck	gJ<LFNH
verwerkt	9Z>XJMX
very good	>cI@ZAC
very sorry	<e@TOFE
verzeker	[UT76AM
verzekerd	KcL>OD.
verzekerd .	>cMLCK@
verzekerde	OV^I9JH
verzekeringen	J^a;CC+
verzekeringen ⏎	<_UDLGE
verzekeringnemer	@U]LFKJ
verzend	TDC?^JC
verzichten	V=eIGM?
verzoeken	dKEH@KH
verzoeken u	dKEH@KH
verzonden	YRUOG?>
verzug	aJUM@NH
verzugszinsen	gIFD=MI
vessel	G]A@VBF
vessel :	A[HDbG9
vet	=TMC8?_
veterinario	_=OBQHC
veterinary	MPO/k@&
veterinary clinic	DCXDcJ;
vets	T-L1W8^
vets ⏎	U:I:T@W
veuillez	]LLT9GP
vez	YGOO.Ga
vi	O0IOb0G
via de	aA7[DTU
via dei	NSIVQ@F
via del	<dJIDK>
via mijn	cEP=9I:
via roma	7EH]F=a
viaje	I^C2-]D
vic	YZJGHF:
victoria	JZHA=]B
vidal	:SGEODa
vidange	k<DE<GQ
video	B8S<@]Y
vie	9KGA?Ya
vieja	<NUXXW@
viejo	EaZH9I>
viel	8DScRH>
viele	4[a@<AO
viele grüße	8QZDBHU
vielen	GF6FXB_
vielen dank	HH7JYCa
vielleicht	HWRKUM@
viene	EPc=UF1
vieni	[;FGUW:
vient	B@aGXJA
vier	PIV?DYK
vier weken	TT[BJH=
vier wochen	A>[@LOX
vieren	=YQIFIS
viern	cCW<JC<
viern de	dLQ>MF2
vieux	aJZIC>B
view	D3C:Y[Y
vigencia	DfY;@91
vigencia :	ObMB8D7
vigencia actual	EAdNILB
vigencia hasta	BaVIED:
vigente	ZObB4@3
vigente hasta	MY]HBF;
vignette	CbSAJG8
vigor	FQJBcG6
vigor hasta	OW:F_K?
vigore	;2Z@VC^
vigueur	J>O?ORZ
vijf jaar	F=Q^YLJ
villa	QUB5VAP
village	SGD5,Bf
village hall	RPOD:=X
ville	<d8:S@Q
ville de	=a?:T@S
vin	8[Q7)9l
vin :	@aME6KY
vincenzo	OQOE5K[
vincenzo ⏎	KQOF6Ka
vingt	CAgMGKF
vingt jour	>BdNKMH
violation	MAI@cC6
virement	]9/u.3&
virement .	eDIL=BC
virement du	;LMdDMK
virer	lHE;=LF
virtual	]=]HDKB
viré	?KHh6LC
viré sur	?KHh6LC
visa	AGMJi2H
visa ending	;9]DFEa
visa expir	IgFK>GD
visa on	S:D9bC6
visa ¤	6GK]FAa
visa ⏎	Ra;9a;(
vision	RXJJ@LT
visit	OeG6QBD
visit of	Y@ITIBP
visit on	E;KBgY0
visit ¤	aKOHRJ?
visit ⏎	OfPT/2=
visita	UNL,<RZ
visita ⏎	HTJ?4aR
visite	TLW@^=0
visitor	NaUC/8H
vista	OQJV@YC
visto	ZN>U<MX
vite	A]IG[H=
vito	RCN>_EE
viva	XAZBTF<
vo	FKWD9E]
voce	RFSX>HQ
voi	K2^YXV/
void	*]0De]4
void .	d=DNLLA
void after	0j>O4S1
voie	T>?ETYR
voir	INg@8?K
vol	S4X=Qa7
voldaan	"bB-u2G
voldaan ⏎	.cJ=_AC
voldoen	c39+TT4
voldoen ¤	bJGCDHJ
volgen	[]EMEK<
volgende	[,bI0SP
volgt	jU?P:L5
volgt een	jHFDAM?
volkskasse	;a@V:CW
vollständig	=K?IKHb
volta	b:VO4HU
volte	HWEX:BW
voluntad	G@[OZPK
voluntario	c>@AMHA
volunteer	DVJDA>a
vom	DDCGaQV
vom .	K@>PTYV
vom bis	CX=-J[S
vom ist	MENZWF:
vom lohn	I]COGH?
vom ⏎	O27Mc2P
von	H5?N_W[
von .	@PN:@Bb
von acht	QL@L^NE
von allein	Jf?LHK>
von bis	J3SREQa
von der	c2W0T>X
von drei	WCaLFM9
von einem	R:UIMLT
von eur	O03T&aR
von euro	K01BWbP
von ihnen	YSS>U4%
von ihrem	KFS'k?/
von sech	<?lGMI9
von selbst	=b1:1]Y
von tagen	[aIQDJ:
von uns	Q;6OTHc
von vier	C;_LUHU
von zwei	P:WHTMP
von ¤	T??hNM"
von ⏎	NJCO8C^
voor	9JM5[Y[
voor :	3MSDgFQ
voor de	JWJ7W?T
voor een	9aODNRD
voor euro	MXSKCM<
voor februari	aWIIGL=
voor het	S=a:P?N
voor januari	W6@9Q:]
voor je	<LX@WBS
voor maart	Z>LWDFM
voor te	?<V[WNC
voor twee	?f>GAFI
voor u	>CZB]FU
voor uw	9V7T^9[
voor ¤	-;_1Jm&
voor één	WX9MZOC
voor ⏎	?XB;f?=
voorhand	??hLGMA
voorrijkosten	T@MLZI?
voorschot	d=:AVC<
voortgezet	O;fMEND
vooruit	:aGI;M]
voorwaarden	=TVKNLS
vor .	OS=:MC[
vor dem	QINOO>N
vor der	;@YWMa9
vor ende	T?TKVNB
vorau	aC_B@D>
voraussichtlich	0HNh1?V
vorauszahlung	UKIY?LE
vorauszahlungen	k6>EJ70
vorauszahlungen ¤	I>DTaE8
vorauszahlungen ⏎	oFK44@H
vorbei	/e<UTDR
vorbei .	=dAYCG;
vorgang	E=LCMKb
vorgeworfen	^DF@7IQ
vorgeworfen am	^DF@7IQ
vorher	A>WONGV
vorher .	9OaF[IG
vorher sonst	8VWJIHS
vorig	Z:QC:H]
vorig jaar	a?MJDKP
vorige	dJC?G?J
vorliegen	=0ZT7TW
vorliegen .	A3QU:VX
vormittag	8UXCDFV
vorst	=:YEEGd
vorstand	T1@;R@_
vos	>LJH>Mi
vos garanti	QTIBZF=
vostra	=Y[D@X7
vote	_4:;[6U
voted	FGL^Q<K
votiva	POVHTH@
votre	>FIX^PN
votre abonnement	NcT7>7@
votre assurance	X>Y;UDI
votre assureur	=WON[LF
votre badge	IcELDL;
votre box	@OYGBGW
votre carte	1LMaM)X
votre charge	UM6A_A/
votre chèque	a<APU<5
votre coli	H:;J:^]
votre compte	*E=ai7Q
votre contrat	fFM5@7T
votre cotisation	aKTBLD;
votre demande	VS6<aGH
votre dossier	XCPQQI>
votre facture	W>>PUGJ
votre faveur	*EHhRIB
votre forfait	;;ZM;>W
votre lettre	=4fC_F5
votre ligne	[B?DCH]
votre mutuelle	b>INKK?
votre nom	S@XKDIS
votre paiement	cIDGKLD
votre présence	KGDHFKa
votre règlement	ZVI?OIE
votre titre	PQDT=KS
voucher	5x>SCI"
voucher for	AWMb?B@
voucher ⏎	EiCTI,7
voulez	O>ZH<H]
vouloir	pDAF3KA
vous .	N5SBYFU
vous a	7ZTA]J?
vous attend	;V4Y=VP
vous aviez	<BIUaKB
vous devez	kEI;=G@
vous déménagez	H:cHaL<
vous en	@YJHXMQ
vous est	?FLa5?Z
vous et	N>:UUHZ
vous informon	EW]MHN=
vous le	T]WICK+
vous n'avez	EP3FeAR
vous ne	;6a?O:]
vous nous	BfAOH@Q
vous parviendra	R>CTRLX
vous plaît	[@JXAC@
vous pouvez	N@^=>7Y
vous prion	jDJC5JA
vous préférez	GNgK?D=
vous recevez	COWT>U<
vous recevrez	:<?l:=N
vous remercion	iCNCCB@
vous restez	KhAE7FJ
vous sera	1>>nUY<
vous seront	<=?f7H[
vous trouverez	cSX;=GA
vous y	AJaLWJ6
vous êtes	3XI=[d6
vous ⏎	<CQ;NPa
voyage	BV;OJJY
vr	X<DDDB]
vraag	NOgF;I3
vraagt u	dJEMCOK
vragen	^ESX?9?
vragen ?	;@?_SCM
vreni	RQK]:H=
vriendelijke	A@ZKQYO
vriendelijke groet	B=W?Q[V
vriendelijke groeten	CNWXSL9
vrienden	C<a@aE>
vrij	-GK<8=m
vrijdag	aJSJM7G
vrijdag februari	G_MJHL>
vrijdag januari	OAU7U=W
vrije	V;UA>B]
vroeg	R0NBaIL
vroom	bP8ECJO
vroom anneli	VJJZTJ9
vroom ⏎	aS:619Y
vs	>VHE<F_
vto	VVACOD=
vto .	VVACOD=
vu	EINV3@a
vue	FX?>=H_
vuelta	26Ne9B[
vuoi	L:LA4_]
vuole	JNg@H?+
vve	j;BP2@P
vystavení	r<?7#@6
vzw	HRRc3C6
válida	=GIFX^<
válido	;RUJ?LR
válido hasta	?b]BAO-
véhicule	ZQA?ESP
vélo	J<DH@aT
vétérinaire	JUUDWF9
vétérinaire des	EXQDYH:
vía	^BRH;KT
vóór	]QP@)FU
vóór de	a=VN@LC
vóór december	2eS7]6J
vóór februari	;"QJ(Zj
vóór januari	fCPS&S3
vóór maart	]SON>I@
vóór of	XTDY<IA
vóór ⏎	ZHIF5H[
vôtre	JPMC;Fa
w	L^P@6OO
w e	a>JHCMR
w ⏎	UJ^M@GL
wa	aO@L>LT
waar	;CdaCKD
waarborg	QaFC>D>
waarde	D@VA8Ga
waarvan	H;aBTDV
waarvoor	J?DDXXQ
wacht	JSAF?K]
wachtlijst	aL>KXDH
wage	084tH-W
wage on	O>Kj4B4
wagen	B8LZUX?
wait	PXLX6V>
wait .	AP5ITTO
wait for	cC<_-4J
wait list	ZaX>N50
waiv	>7@Nj;D
wakefield	JH=L_HX
walk	:V;XcZ1
walk in	5VK?_TB
walk ⏎	<XFD_GL
wall	QXL4WMB
wallet	FR9IFe=
walt	CDB<W@b
walter	ME?TaIR
wann	=IYDXGP
want	aIS%UMJ
want a	HL=GG>e
want it	_JW;S@;
want the	[aK7-QE
want to	6Oa:]U8
war	=L5Ji6]
war am	M;EWBH[
ward	2K?XD6d
ward ⏎	<TH:7?g
warden	ObFE:AM
ware	D@?QSVP
warehouse	HE6h"aG
waren	K5EURF]
warm	H^N-D8P
warn	aXQCMA;
warn ⏎	aXCIFJE
warrant	bWG=EQ4
warranty	;hQ8SA?
warranty card	FjHI=B1
warranty certificate	LhJNHI9
warteliste	FaPLGM:
wartezeit	BNaMFLC
wartung	Ae^<DF5
wartungsvertrag	F_SE@FF
was	=B:]fDV
was .	a6FBKGX
was approv	GOAf6CC
was cancell	]@Ac'GX
was declin	JW@GJZA
was due	</CToB:
was for	<k@CGB8
was grant	RgIN;A2
was in	ZWNDCJ<
was issu	UbF?@AB
was last	HXZKEJ>
was not	]T>IA^3
was on	27XTYIa
was op	B=aKCJW
was paid	b5G'N>a
was park	aINLIND
was renew	HE.B>Ej
was return	T>C@[KQ
was taken	?O>9QaU
was to	:@LHkMC
was ¤	K"EMBaZ
wash	3T>6QK_
wash machine	:Y:ES>V
wasn't	mY@A>A/
wasser	YaOO>9B
waste	ELN0h<M
waste ⏎	fEKD?IP
watch	']0PbJK
water	j)R1_)Q
water .	^5E=_;4
water arrear	fMOC8LC
water ¤	eLA>IBD
water ⏎	aYG<BBM
watersysteemheff	UGJ@WGL
wattle	HJBPT<W
wattle creek	F@MIWJ^
way	TCV^N>;
way .	LGa@^6@
way and	?OIh8EE
way ⏎	F7AX;XX
ways	hRK;@BM
we af	GXHYQM@
we agre	nXL5.G5
we are	IaLP3DU
we ask	uLN86D,
we can	f3QE%WT
we can't	CuI?%2J
we cannot	Qd=Q.X+
we charge	YH>K8@]
we check	<ZUG:F]
we collect	?7@YXb1
we confirm	4:H<mFL
we could	BHDQ6eP
we couldn't	hU?=4B;
we de	dCDMDNI
we did	WWOWAC<
we do	I[T<FET
we don't	ChR2I6L
we expect	c>IICJQ
we fitt	KNPJ^J@
we get	X:?Aa[5
we give	_GH?7?Y
we got	2W<fJF@
we had	VBCFdH9
we have	XC6FmI>
we haven't	ZZH;>]1
we hear	T?^K1PF
we hebben	K7QWaM:
we hereby	C=LKAMi
we het	=)kAPHW
we hold	OPJZ*:W
we hope	2K_WQ>Z
we je	j5>KACR
we keep	XVMN9?O
we know	^LP>:ZJ
we look	^;=G2?d
we mail	MCE_9GY
we may	MiQA7V"
we miss	Y=J==[W
we must	d4iF89(
we need	^>^9#C[
we never	^FBS7=W
we niet	]EJJYJ=
we notic	EHHPXX@
we op	0aI?ZCK
we owe	6JNi3JP
we paid	f@Y/7IU
we pay	9=Vm7<B
we receiv	R;JHMI]
we receive	^FK86HZ
we said	UPHYKE8
we schrijven	OQTAYH:
we send	CCQS>J_
we shall	YTZMU?'
we should	MJ@9<Wa
we start	HTH[N6G
we still	P;V=6Ed
we take	i<W:0@Y
we then	9ZUJAKZ
we tried	dS@=K@N
we u	F?XN^OK
we were	EJEWaB<
we will	0@aakAB
we wish	a2UVO<R
we won't	FKQ0h<A
we would	XS7<8[S
we write	7aM>EAT
we wrote	aWHERF;
we ¤	R8YH]K;
we'd	aW@CAHP
we'd be	dO?=<X5
we'd hate	PlA?6@6
we'd like	JI;=<Kg
we'd love	MBL^IL<
we'd rather	RSFGCZ>
we'll	31QQaPd
we'll be	9FI<aAc
we'll cancel	fD8@>DX
we'll carry	[6WG=>V
we'll charge	%GV5r:K
we'll collect	>XQ:c?L
we'll do	=OXG]LM
we'll give	DH>=PgG
we'll have	h98N0<Y
we'll hold	?J?Y<=]
we'll keep	c6Z4]B-
we'll pay	,TCl.RM
we'll post	@;G?d>]
we'll put	UZQNCD9
we'll refund	CGIY8Ka
we'll renew	31nBTDJ
we'll send	E*^]DOT
we'll take	7Kc-]KM
we'll try	]9>QN:O
we'll write	W/QKCLe
we're	N4<RUDb
we're chang	8-Y=;9o
we're clos	CaKZZ=/
we're in	:CM;@a]
we're sorry	KM@fRF3
we're work	>=JCDaV
we've	LCGCgSC
we've been	VhP=;=5
we've cancell	;5F@hKU
we've got	Y5aVIBG
we've had	KG[S=PR
we've look	:IDa:aN
we've not	a^DB>E:
we've put	BXB2_UH
we've stopp	QaBG1H^
wear	Z6B8C1l
weather	MF?2]6[
weather permitt	ICH<dB=
website	^e3CB7I
website .	bI>IFDT
website and	Hg<MCGH
wed	M/C&Z;n
wed feb	T>BC<?e
wed jan	E?T=a?X
wedd	LPAMDa/
wednesday	J3XA:Hk
wednesday february	8@JKKIh
wednesday january	M6[=OK[
weds	]?JH6?^
week .	8OHhHES
week :	S:HYBVO
week ahead	YIa>S<C
week and	>[b7M?H
week at	YZANEQ2
week before	bIV;Q5;
week end	PVKAZB9
week for	[>?CIb7
week from	b^FKF?2
week in	EO@DFZW
week is	FhEEDH9
week notice	LOGE8F]
week of	;YTJXQF
week so	PZ=Y;BT
week start	Q9HK:@c
week to	M[@NaN4
week you	c>LHUN@
week ¤	OXG5U?M
week ⏎	JOKcE9?
week's	U<S>U@S
weekday	EEN=ZWR
weekend	QDR*?eK
weekend .	^>F>WL@
weekly	L0bi8QB
weer	AAaOT:J
weer een	S2lF>F1
weer op	OYQJCL=
weet	c?BEPL=
weg	G]PA8:V
weg .	Pb6QUE8
wegen	>5aSW?X
wegen der	E;_[SH7
weggooien	7=TIkK?
weggooien .	;BQJhMD
weil	V;SON?Q
weil sie	M<XWEJP
weir	NT@XPGN
weiter	7Ht=BGH
weiter .	5OaBFCR
weiter für	=Q^JI?E
weiter jahr	X<XE;ER
weitere	b<[NUA*
weitere ankündigung	dHILAML
weitere monate	?ScHCGE
weiterhin	U:iI@K=
weiß	[L;UKBL
weken	A[dQE=>
weken .	XQIV4GT
weken van	A8mMHK8
weken voor	LQ[GAH=
wel	=ST9bEH
wel .	TW@FTMA
welcome	;LNMWNZ
welcome .	[9[BA<T
welcome to	5Z<[5=^
weld	aMG]>E2
weld llc	cPITFI4
welkom	QPGB?SU
well	J7QbBTS
well .	L;C[:<c
well done	??GgV:G
welli	K;F@R=c
wenden	NX;J_N@
wendy	;PGXO:U
wenn	gCSA1CT
wenn das	eB;DAMR
wenn der	k;U@>H2
wenn er	S=CGMKc
wenn nicht	G9ZBFYO
wenn sie	PSRN;BS
wenn wir	WZU:=D6
wensen !	>TUKHLV
went	9,_=bG[
went out	B2cRXX.
went through	<RHAhF7
went to	?5W=PEe
wer	eaL3H>8
wer nicht	SZRG?JE
werd	[LRD=LU
werden	P7KKHHa
werden .	Q+O?MSY
were	T-;Oh5U
werk	K[RT<F@
werkdagen	fC^C6G5
werken	JGG<NBa
werken .	;[AIWMS
werkgever	:];G[LR
werkstatt	RSNFE@V
werkt	J^-BX_6
werktagen	M?YKEOZ
weserland	DSAY;GW
west	IZB:R;U
west ⏎	@VEBS>Z
western	T3?P<aT
wet	K?S@Z?S
weten	:UTMG=W
weten of	A5XEHHa
weten vóór	=QJC?D^
weten ⏎	[?AIaMD
wettelijke	[KC^8I>
wettelijke rente	jDCEALE
wexcombe	PU?EUCQ
wharf	QF[8MXD
what	BFNIc2_
what happen	<GaE^HG
what it	GR9BeH5
what we	X6T1LA]
what you	E@JHY7i
what you'll	9KQbOFP
what's	RRT?IJQ
what's left	H]RT?F;
what's new	F<^NXLO
whatever	A^a8L9E
whatever is	:l@FFF;
whatsapp	FBaC;a8
wheel	XID?WQ9
wheeler	XLLA[G;
when	aD@F/XZ
when :	>=GUYE_
when i	p5X49C3
when it	A[E5:XX
when it's	=2QE_]Q
when the	XXY/;OI
when we	jKK<Q?4
when you	_=>+2_b
whenever	@76RFac
whenever you	F<9:PaY
where	5TGIUOX
where the	LcP8>HC
where they	@UBDWBS
whether	96^L3;j
whether you	F@^EGH[
which	hI^EFG3
which is	aCQ;V=K
which mean	a_F6GAC
which must	cEKFBKE
which the	XXW>=F;
which was	=DXKaNO
which we	CGIQdKI
which would	;IJFdLU
which you	JH<@@[]
whichever	?BXAaY?
while	BlI-1^F
while the	KaVH?;K
while we	K:I?5:k
while you	DeC9;Z=
whisker	D[TJAQ:
whitby	JGT:RE^
whitby ⏎	UHV=VHF
whitcomb	cEWGENA
whitcombe	aL[?NF9
white	;bGJN-_
white ⏎	A[TVTF:
whitlock	=TBCaFT
whitlock ⏎	@UHLaKB
who	B4ZGHa]
who has	Z7aD:@S
who have	Q;aLJKM
who haven't	NCZCZG;
who was	@JOYAWV
whoever	GcMEACL
whole	M?[ZaP4
whole of	JRaIaL1
whole ¤	WDHa7H@
wholesale	SSD=UV;
whom	F7XA6Gi
whom it	B<LHFMi
whose	y=>=0>1
why	7=M=c]P
wichtig	BSLJ[J=
wick	LEMbHDD
widerrufen	bE=H@K[
widerspruch	a;BRNE3
wie	B,aJaUK
wie besprochen	RHQX>HG
wie gewohnt	*;PDa=e
wie gewünscht	?P<G^JV
wie immer	K*YVaA-
wie sie	IZ?VGNS
wieder	H?dUICJ
wieder am	B<RYCJX
wieder für	@XWGENG
wien	Z4PFI=W
wien ⏎	W:PT;EU
wife	IDF;_PT
wifi	A@YMISU
wij betalen	AHJbAKG
wij de	r6R<2C3
wij een	]DWC<KS
wij hebben	GPC=WGZ
wij het	a9FC5@[
wij maken	4IKl<IH
wij niet	W<IL>aS
wij ontvangen	kIM>7LH
wij schrijven	/_K9ZKE
wij u	HVIH^L@
wij uw	J3T93;f
wij verlengen	=QaB9FS
wij verzoeken	dKEH@KH
wij vragen	bPU;=A:
wij zijn	89^BC^O
wil	WWW<C??
wil je	S[TE8E8
wilfrid's	GGJJHJa
will	5MBic;O
will .	aQPA9IN
will accept	hJKD@GI
will be	@@MXX@a
will bring	M7Di3@E
will call	C.USB=f
will collect	-^H3mFH
will come	/IK[MaM
will drop	S4TVZFT
will end	VZ<@UL;
will follow	H?S4gAK
will get	@GKg@D;
will go	YD]QD>H
will have	FeJ_*0F
will leave	0RI=aHT
will need	BjGIWH2
will no	WeIF6C:
will not	[a52a6@
will pay	4Q=jR;N
will reach	:>CeWEI
will renew	.'d@bER
will ring	^P<><CX
will see	?ZGc;A;
will send	J7?fCEV
will show	B8EiOD5
will still	NaIH>GL
will stop	8o2=HAP
will take	VH^;IBS
will then	L_@JUH8
will work	SIBF[>U
will you	N;FMHXY
will ⏎	U=Kb=FG
willemstad	d:RI<KO
willen	EODG?Gd
willkommen	H_IFQE9
willow	8f;=OQQ
wilma	@VCY>CW
wilt	SVa;5I@
wilt u	XXP>:KH
wim	RIE:aBU
win	;?K^;cC
wind	<TaX,]=
wind up	B[YEEV9
window	MQ;"aZA
window done	NCL=_?<
windscreen	H^DO8JJ
wine	8QNL5e?
wing	9JDYQYQ
winifr	8[Dc]>;
winner	58DV7eR
winter	@=XBSfH
winter .	;JKCBXZ
winter storage	VUGMTB@
wiped	,a>1XHZ
wir	KH<NUI^
wir %	aJNLDIN
wir .	@:^BV?Q
wir ab	URaGDK:
wir am	@a>c;=M
wir bestätigen	>Q?=fF9
wir bis	UaIT-S9
wir bitten	d3?-M@Z
wir buchen	T>F1a95
wir das	aOEV0D9
wir den	]M95S;W
wir die	W5Z?LAX
wir ersuchen	j>C@>F?
wir fordern	bFFMEOL
wir ihn	MG=HBHb
wir ihnen	8cI]3ZI
wir ihre	JNaBQF9
wir ihren	VRW7/^0
wir in	76Hb>E_
wir kündigen	bZ9I?LA
wir leider	Nk8DFL9
wir mit	=@c@_J=
wir nicht	FYJ_0FH
wir setzen	mD??ALJ
wir sind	=URD?]U
wir uns	T9R:P]8
wir wie	05QBaC_
wir würden	SAOC=I_
wir ziehen	LUD8dG8
wir überweisen	-DJq8FB
wird	.KIaQCX
wird am	)PU5d@Y
wird auf	MEI_NI@
wird bis	7C>_CA^
wird das	OaHA<CR
wird der	LWO<=AY
wird die	PWA70_E
wird ihnen	M:>j5E:
wird mit	>UJ@ZFU
wird nicht	FSB9]@L
wird vorgeworfen	^DF@7IQ
wireles	>VA>^WH
wirklich	D:]ZDLS
wish	G;cUO<R
wish for	=SR_DM<
wish to	GJhACJB
wish you	b1T;G:Z
wish ⏎	;FCYLDb
wit	MZIY47K
wit ⏎	NXFY47M
with	QR;KIaK
with a	NR7KRaD
with any	Q0QIEeB
with best	6KIaRJX
with children	GODI<I]
with days	@IPMFHY
with dr	F@ER7Fd
with effect	@RITZFM
with fine	cDMLCL?
with interest	L3^cCK7
with it	KrT187%
with kind	UKP@ZJA
with me	gFG>??O
with no	Rf:O9U2
with one	<CaEIZS
with other	L@MKL^F
with our	2^NL7k5
with payment	b@K<Q<J
with thank	HIE*q5%
with the	AOLWQ3a
with them	_;SD<BY
with this	A;GANkC
with three	INaONLE
with us	PgW<7JD
with you	5TCcKJN
with your	?BJaL]F
with ¤	mDTW39'
withdraw	MEC2@Ve
withdrawal	?%cH=Rj
withdrawal ⏎	>AL@ZI]
withdrawn	9,VE{O&
withdrawn .	D@[7i@?
withheld	W:FE2Fa
withhold	AGKA<Kd
within	@>X^HXR
within busines	Z>aOMOG
within five	PE]KWN?
within six	FVJ[VG9
within ten	;eGc>E8
within the	DRHT=b6
within two	@4VNQBa
without	kiJ5+<=
without a	LcT:I<E
without any	L7aXAI_
without fine	g?JK@J=
without further	eCZE;J6
without insurance	AeKKBNC
without it	QmM618?
without one	@jGMHH;
witnes	>BLKJIe
witte	>JUKYIQ
wk	HXWJUJ=
wo	/=FNMNi
woche	CYN=RRP
wochen	LN[8LY>
wochen .	CH[?]QA
wochen nach	M<[YTM;
wochen vor	P0hGRI4
wochen vorher	U[CK8HY
wochen zum	>:hJ?DQ
wochenende	REOAZ?N
woensdag	;Ea8Y@W
woensdag januari	>7U;^DY
wohnbau	UC<UPDP
wohnung	]U4K::a
wohnung .	O=<E>Jf
wollen	IO_9XB2
won	'5<o0a2
won't	AY9Ef;K
won't be	RS07eE?
won't open	Gj=H:GI
won't pay	P^U@<=D
won't renew	^:DKZKU
won't take	6V4>aDS
wonen	;b?F@H[
wood	WAL<)<g
woonsticht	g<DA9KZ
word	@(ZQ?8m
word ⏎	5:YD5Jl
worden	^Eg8GG+
wordt	D4_SG@Y
wordt de	V:dL>NA
wordt het	G6qG;K5
wordt in	1:_f;EL
wordt niet	Dh3HYHK
wordt op	^4LT9EK
wordt stilzwijgend	Y:aMDME
wordt verlengd	>?RICJY
work	/VEfLFX
work .	?WBPT/]
work :	AFEZENa
work day	=YE^UG;
work days	ADUc_G4
work hour	EOE@ZE[
work in	7SIWBaE
work is	ZMK:XGT
work on	AH8a2O^
work out	Y0Ta>AE
work permit	FQaMMN5
work until	GTGEY@Q
work with	IUA>OHV
work ⏎	J^>PKSB
worker	0U6a]X?
worker :	@ZIW:HK
workshop	GY<Ba:N
worktop	V:B:6]V
worldwide	>WTGKX>
worri	EVaK@R@
worry	B<=:TKk
worth	:^QR8c?
worth ¤	&[TY7bJ
would	kNV2@IC
would be	iZ@4>,H
would have	7AM;mFP
would like	JJ@K@Va
would love	XU;FEXE
would rather	8Kda?K5
would you	fP]J1:(
wouter	=ERXOBT
wrap up	:SOH=VW
wren	6TJXXDZ
wrist	WW>U*@T
writ	MLjQS::
writ about	aU@FFHF
writ by	96aGDGa
writ not	GDbOMOD
writ to	DMb>YED
writ within	b?UOKOF
write	R<nI/7U
write to	QFj@/7P
written	N8n7Y@C
written notice	<%pJ@IW
written off	KHMBgL8
written on	X]DBWI:
wrong	C:AOiMG
wrote	TPDCaE5
wulp	a7@A27Z
wulp ⏎	a7@A27Z
wunsch	6OC9VRa
wurde	D*BOf_M
wurde am	A8CP[?d
wurde maschinell	E:Z[NHO
wurden	S>JS9XS
wx	=dDGW?F
wyk	WCGP_J:
während	Z:=F;U^
während der	Q<?G?V_
wäre	NE88cBY
würden	P@LU:Ga
würden dann	aNNLBNM
x	Q@5^ZDA
x ray	[HN>2Na
x ¤	bA5IVP)
x ⏎	HA<c]G#
ximena	ZAS:6F^
xx	LG7T[LL
xxx	V7?VDUU
xxx xx	BEJ[?I[
xxx ⏎	bENMKNE
xxxx	XTOPP?2
y	IMEDKUa
y a	b+L@aE1
y así	D9_KaKA
y de	a@]J@NH
y despué	QUU?<HT
y diciembre	[F;J^M@
y el	YGECB7e
y la	]9Q1R;S
y las	:9^GEJa
y le	EGQaBK=
y lo	N9PH[IQ
y no	ACOHR?a
y que	MEMTaK7
y se	EEW@HBa
y si	A"h>VSP
y te	A9MI[_>
y un	=RR_GK:
y ya	_U@BRF9
y ⏎	=VMJ]IQ
ya	V=R/c5J
ya está	[+G:cFI
ya no	MOT7SAN
ya pagó	fGJJ@LA
yann	]KES8HY
yard	S<@DY-b
yd	nIBF7@9
year	G[Z:G@X
year !	]FUH@7Y
year .	BRfLJKB
year :	>O6VYNR
year after	J;aNYN?
year and	PdOJFE?
year as	J^FUPK;
year at	1PlH>^*
year end	S8PUOGQ
year ended	P?JQHKY
year ending	=V;3<Al
year ends	PD=E<Fa
year finish	[ERLAH<
year fixed	:bTMGK:
year from	X[WF:CB
year guarantee	@YDCZ9L
year if	EV[KJK<
year in	S]SAGE9
year is	YYSE:BH
year of	FIaJa8H
year old	7a]T@Q+
year on	<>a[b@0
year or	>_?]KY8
year so	>a@?9FZ
year to	>XSD97^
year unles	A)aH@GX
year we	7h?BKQK
year with	;;MBa?[
year without	;HTXJLY
year ¤	FIS8k=+
year ⏎	XPV*BPP
year's	nLN01'M
year's price	^SOJF@;
yearly	OLTRB4T
yearly charge	aKOCHNK
yearly plan	?DYI8I[
yellow	IUD5L<c
yes	BKD9GmK
yes .	D^MKFS=
yes by	C<BIKbP
yes ⏎	>QMG]FS
yet	gSR5-T>
yet .	aVD=5>T
yilmaz	Pc?RDH?
yo	l?TL+;<
yoga	:T^C<YG
yolanda	M:RHSKa
you	>SG^WNJ
you .	I[OWMQ7
you :	>Qaf/6J
you ?	;WbS'X&
you a	II:NKI]
you about	c>LXIEJ
you accept	:>I_C_M
you agre	eBM<;HZ
you agree	CCFHHUa
you all	>=IZQ?a
you and	Y9JM^OI
you another	LkAGCB7
you any	BNiKLG;
you are	;9ZJQYa
you as	ET:LS_;
you asked	KG>OJ3d
you at	3B1aKI^
you back	@Q;Z=d8
you be	MXU@IXF
you believe	YaHLHI5
you book	,SB=RhF
you both	g@CDFBP
you bought	.a9JV2U
you by	43Ww:CU
you came	QVRVIE>
you can	9KZ;Y-f
you can't	7V=B-a^
you cancel	<0YEDC]
you change	;;FB]I]
you choose	BaIBFZ9
you chose	W9CTN<P
you come	T7YIXAU
you could	BX;7B]N
you days	aPQH?FC
you disagree	R<EI>Ba
you do	[KKMT.M
you don't	FE_aO:J
you down	MQS:NCX
you drop	q@IB;E3
you earn	GUI@3=c
you fancy	9SGXA=Z
you fly	BX?;Z4T
you for	OA8Vd=C
you from	OZ>>Z?;
you gave	9COWe8N
you get	X2Oj&5M
you give	:EcGMZ>
you go	4YEUa=?
you had	PGU==Sa
you have	RNR<KQP
you haven't	NaW802R
you hold	6UNSaBJ
you join	;<MD]UY
you keep	_aU41A=
you leave	M??;.;l
you left	RZHU;A=
you let	l<SGFA8
you like	MCP0K_P
you make	dST<AFD
you may	9VaHKSQ
you miss	c=IK5OS
you moved	EjCZ4B0
you mr	?II>kI3
you must	LeL?,RJ
you need	9QVNX7R
you needn't	"#Gab?a
you no	@YO:[FM
you now	C>K7fFX
you off	47^Tc>>
you on	:G>yC:L
you order	CJC,VeJ
you out	RLP[CM@
you overpaid	:CJaXIG
you owe	n:C"_M3
you paid	0?OSr@A
you pay	7aU>V)c
you ring	_I:>Ca2
you said	nE>3U2+
you say	8QZN5[C
you see	TMHDYF8
you send	Ba=?7_U
you should	_K8Q*UA
you sign	U[G%R[7
you so	KP>>ZEV
you start	<X]cC<+
you stay	VPYAW=>
you still	Po88D9J
you switch	QU@I@Z=
you tell	1:ka;AK
you that	C^HU3RN
you the	M;LjICE
you think	GJ>SG;d
you this	7aENRY=
you through	3aRR5a+
you to	N^B6b9D
you told	EF:SQD^
you took	5c::a;T
you turn	C=6Eg@O
you two	_^EHF<5
you until	aQ=TR8/
you up	aa@?9U0
you used	Z.LaED6
you wait	2bAa8Y=
you want	^IS6VGF
you were	t8J;ZE(
you when	<:PYH@a
you will	;W<_P3M
you wish	1P_A]N<
you with	Fb<A8A[
you within	8^U^EL6
you would	BY]W<W+
you write	@QXX@HL
you ¤	;<<~.JG
you ⏎	_B.a@FQ
you'd	IaQG;=X
you'd be	9[BGCUM
you'd have	HcPQ@C5
you'd like	9]N4SCX
you'd rather	[(_N48W
you'll	"mAx@"M
you'll be	7e;g"3N
you'll find	;<Ha<Ab
you'll get	DKEp+7C
you'll have	1@Y^W8W
you'll need	QhFE=I@
you'll pay	DaZAOC<
you'll see	C:BdQHA
you're	SPSTT7G
you're a	ATPN=?Y
you're all	82CYQDZ
you're away	U7@AAAg
you're gett	X;bI@RE
you're in	<Jh]H>9
you're leav	BOOP^L<
you're not	l:<AN>S
you're on	bMC0[22
you've	M]DEZ2H
you've asked	E:XChD3
you've got	_R?AU=F
you've had	^lO:.4-
you've paid	d/PO7Ea
your	CaAYSIL
your .	R2@dUS"
your account	DBRqO:<
your addres	3Q0T:Tf
your agent	OTK^BG;
your agreement	>a]@XG(
your alarm	Ka<DWH/
your annual	WOU:WCO
your application	ZE>K7>]
your appointment	>8J91Hq
your area	9FY>Gh7
your autopay	?IA:KEd
your badge	>Y^X?B3
your balance	,bFOZ9?
your bank	58Cym="
your bill	?O@EdML
your birthday	GOJCDcF
your boiler	4YA98=g
your bond	O2acCA7
your book	l5Q3<?M
your breakdown	GeAJDI@
your card	U4e]W>8
your case	a3K_BFT
your certificate	IaFMUK5
your check	a;C]>B@
your cheque	_?E4PT:
your child	F1HX6:g
your child's	_CHV?@K
your claim	8+Cy.ON
your code	CaT??Z?
your contact	BbCAA]3
your contract	@U_:NKA
your cover	7fLIE:S
your coverage	VVJJVJ@
your credit	W0Q.];[
your current	a/Ra)LZ
your daughter	aX@S?F>
your day	Ib8C8?T
your december	^MHV9FA
your deposit	OO;_O78
your detail	BhFSBJ:
your diary	>YVJGIV
your direct	_5@8UGQ
your doctor	CNFC9Ha
your door	R:+[Q_1
your driv	>aFID_5
your e	RNT5MVY
your electricity	d<HN-AZ
your employer	5GAIbDU
your employment	DaK<:HV
your energy	?hBG??R
your entitlement	VeFABC7
your estimat	dUH5>IL
your faithfully	Q2WEYLU
your family	[KC:VS5
your father	X=J@TJV
your favour	BWM_CI?
your file	@7V9]Dc
your final	T3DGX@T
your first	L0+@4ra
your fixed	3cL9R;M
your flight	cLHR>;A
your fob	@PJK_H<
your for	?HRV?B_
your form	9SDNXLW
your free	*fa7"%I
your gas	_Q@9V:K
your gift	VLV8[:L
your glass	RGME?Ha
your half	j^@2788
your health	NCD9O<b
your id	J^[@?<N
your information	A@K?[G]
your instalment	aCX8IK6
your insurance	PH<L1Cd
your insurer	^RE2KFP
your is	PUOZ9AK
your january	^GPMKD?
your landlord	3@:bWD_
your last	:MO6[RU
your late	@]M@aL?
your lease	AV^5MBB
your letter	*AT8n@O
your licence	kDEI-QM
your line	]RC@?GM
your list	9Q>>_MK
your loan	8TF0SZa
your locker	RTQCUT/
your medical	GDE8XGa
your membership	4Ta4E1X
your mind	^VO4H8F
your minimum	Ee>HQCB
your money	/G^PF6c
your month	+~;H051
your monthly	TDIO_;B
your mortgage	LHB7j?F
your name	?IG-<g^
your new	Q4@.t,V
your next	V(M=B]g
your nominat	FLNc@M;
your notice	(J]RTBR
your number	iBI1DRT
your old	F^0_"KU
your on	LJDc=M7
your order	S9DVF8W
your own	RgFK0TE
your package	:J]DVa:
your paper	EaHC<GW
your parcel	26IZH]^
your passport	?Y?YN9O
your pay	86HUdAF
your payment	QS86X[F
your pension	U(7fJ4N
your permit	Ya=JGGB
your pet	F<<E[Ib
your phone	WB>SPOJ
your pin	6^C_BCM
your place	aa@A=GB
your plan	i1GMD5Z
your policy	dS^=5?:
your premium	8aBYM>Q
your present	UJM:WVC
your price	8]@RZVA
your rate	FTNaFK7
your receipt	@A<RFYZ
your record	4/BLd:c
your refund	GELa;NU
your registration	XP<?>XT
your rego	@ODMaI?
your renewal	V37TZEb
your rent	gBV<IC1
your rental	G[RVCJ:
your request	3+UEd<[
your return	N;Hc5@S
your right	RcCFDJA
your road	=FNEB[Z
your roof	D]F>FUH
your room	NiT?CB/
your salary	X@FTTA@
your saving	89VZ^SA
your season	AJX=fH4
your seat	iH33VW-
your service	EELQ[Y?
your share	X1Wb>82
your shed	=YD[CEN
your shop	GCGc:CT
your sim	HTZ:J[4
your six	LJCH>Ha
your state	;=NWBJ^
your storage	=UcICJ8
your street	2BB:3tB
your student	;OLYDJ_
your subscription	PEf0L,K
your supply	a?GE>B]
your tariff	R[9L;C^
your tax	D1@>W=j
your tenancy	3R>8gDP
your ticket	6H[aY3D
your time	5YGMUTE
your to	U>;]aS,
your travel	<X_H?RA
your trial	?8aCBa:
your two	Mh97V:>
your until	;J[BXDQ
your vehicle	mLCDC?G
your visa	LRTaFN;
your wage	C@=YU4S
your wallet	>HG:7gO
your water	IYD>6L^
your website	Kf?NEH@
your windscreen	V^HHGU9
your work	<?_[:Da
your year	:eMBS>;
your yearly	NGNN;Aa
your ¤	9I?cb=@
your ⏎	F7LQa6S
yourself	HCN^@P_
yourselv	K8^BYDG
youssef	?PKK?Kb
yr	:_9RbK9
yusuf	Fo<RS=&
yverdon	X>R@TGM
yverdon ⏎	S>RCWKM
yvonne	?ZDVZJE
yıldız	i>@8HFU
yıldız ⏎	fC>:RIO
z	HCN/*8l
z .	N?aLKOL
z ⏎	JHLE9Ec
za	]%<Y"KR
zaak	ZJVJRN<
zaal	RPG;7@_
zahlbar	Y7IJYD&
zahlbar bis	Q4G&eL2
zahlbar in	cMMGCKG
zahlbar innert	dTH?AK=
zahlen	P=CaNML
zahlen .	NCL;WDW
zahlen bis	uDG;2?B
zahlen sie	VM=K&YS
zahlen wir	/P?r3HP
zahlschein	u7LT+I7
zahlt	G5LPc@I
zahlung	QR1NaM(
zahlung bis	jLNH>BE
zahlungsart	FF@>cJA
zahlungseingang	oAB??HB
zahlungserinnerung	^FG>WJ<
zahlungsfrist	bGK:LHH
zahlungsverzug	hH>HDNK
zahlungsziel	r2B'G95
zahn	aHTH@MG
zahnarztpraxi	^AE:TGM
zahnreinigung	^EKW=MG
zahnreinigung ⏎	aINIBNK
zanon	X[IREF;
zanon ⏎	YaK@LG<
zapłaty	l=?46;5
zat	R?OKWLO
zaterdag	RNUF"YL
zaterdag februari	ZIVF:IO
zaterdag januari	-QP<:aQ
ze	@S@VG7U
ze niet	EDKe<F7
zeg	AQ[Z6G/
zeg dan	BXOMEN>
zeggen	bI]4;Q2
zeggen wij	jC>DAK;
zegt	>:[FUKS
zehn	A>dVSNB
zehn jahre	BBbXIOE
zeit	M4>UZ:]
zeit .	GPEHbK9
zeitraum	E,@O_>[
zeitraum ⏎	Q?BSSHM
zelf	rR<0>R5
zelf over	qA;?3DC
zelle	UHM>?[D
zero	[Ka1YO%
zero .	W<I=^M5
zes	TSY<MBF
zes maanden	aHNGKHM
zes weken	FY^<PC=
zet	L,L?a^P
zetten	R2eHKIQ
zetten we	N<dMHLG
zgraggen	XdIK/<?
zgraggen ⏎	N_N?8JG
zich	PALEXY>
ziehen	@PP4lB.
ziehen wir	;LUEbG:
zieht	ZFRISM@
ziekenfond	a<?YFE:
zien	C<E=[?]
ziet	CNK<aJT
zij	EES@IF^
zijn	IDLL1[^
zijn op	ZURJ?MG
zimmer	C_4>]DK
zin	EEjC5W4
zinsen	GDMa0=[
zinssatz	:eK=<T=
zinssatz %	;dCA?T?
zit	FFXO;aN
zit .	CXXLIN@
zit er	CaKJHK?
zit u	>FaGIY;
zn	PQLV:a4
zn .	TTOVGH;
zo	9GE9UX^
zo ⏎	DJAU@^J
zoal	3e?6M@[
zolang	GP8@8^[
zona	JbBI6;W
zondag	GRW;R8S
zondag januari	C8^FAAa
zonder	WNYJ<=P
zone	Rm;CB)H
zone b	L]ULGM>
zone c	DHE;IFb
zone d	DaJLF@A
zone k	GeMLEI=
zone ⏎	ZaG9V;1
zoo	TX<A;:V
zoon	ZY=IRM?
zorg	XYH9VLC
zorg dat	XYE9WLD
zorgt	NaS?HJB
zorgverzekeraar	RPC4W?U
zou	Z;CE<Ga
zu	e;I@SSB
zu %	=?@EHe>
zu .	FMUT:?]
zu begleichen	hDUB<HA
zu bezahlen	iILC=K=
zu ende	?VWYBM;
zu entrichten	j:B-8W7
zu erheben	VJ?HSNT
zu ihren	KDIc6E?
zu je	hJLAAHL
zu kündigen	Yb8NDNK
zu melden	BKHHDMa
zu rechnung	4LKJhLF
zu spät	SEHa>GB
zu tun	;8RR]HV
zu viel	>GTaWJB
zu zahlen	V8D)a:I
zugang	E;PGIJa
zuid	ZA;VSI@
zuid ⏎	ZF?Y?JG
zulassungsstelle	L:E<SKb
zum	L4]A6a^
zum .	SFPI@HX
zum auf	YFKa9D@
zum ende	L9OEIEY
zum gekündigt	9IMLKJ[
zum kündigen	GJdNKN8
zum laufzeitende	J<fLCED
zum möglich	T:cS9B0
zum und	BV]KAJ3
zum von	k<P3D8:
zum ⏎	eEKG:GG
zur	Bb=ZEIG
zurück	)9PhF=a
zurück .	(DSjE1S
zusammen	RBJ2^a.
zusammen ¤	T3C:U^9
zuschlag	IEH_@BC
zustellung	TGJaBL?
zustimmung	69KACCg
zusätzlich	?PVK[TA
zuzahlung	f<CY8C:
zwar	Z=Z=IDO
zwar bis	^PVDFG8
zwart	WWRY6B9
zwei jahre	HNZ@RUD
zwei monate	LGnHEK+
zwei monaten	<aMMFM?
zwei wochen	aBBJROK
zweimal	X=L[<KP
zweite	NKXA8FZ
zweite halbjahr	TIPC;Ia
zwembad	M@M8O:a
zwischen	,WOS6@a
zwischen und	9QQX@GU
zwolle	J?B]UEO
zwölf	G9nU:K:
zwölf monate	G9nU:K:
zzgl	<HMBYaH
zzgl .	<HMBYaH
zähler	Z?<AWHT
zählerstand	=;<EQJg
zürich	=T?ESHY
zł	a*/a'.<
zł ⏎	W+0a*0@
¤	l=DZWX.
¤ !	:36A/tK
¤ .	~7NI0U;
¤ :	g(K50g"
¤ ;	LSTZ>HE
¤ a	GNVL?ZI
¤ ab	]:d<8B9
¤ af	6#fDhG;
¤ after	M9E;Q^N
¤ al	7YYZ9O+
¤ am	b@M6RB@
¤ and	n<Ga7?2
¤ ante	o50U873
¤ appli	^[IE?F7
¤ april	_AUEVI5
¤ are	a^GD6@6
¤ as	i?D<7DP
¤ at	e(IZ0Z>
¤ au	IM5XEaQ
¤ auf	PSZGEM:
¤ avant	a@4:3]:
¤ back	QN?l15-
¤ before	eI?R6R<
¤ behind	g3AY7@5
¤ bezahlt	Y]XD5LE
¤ bis	n67>,M/
¤ by	~#<?;H7
¤ cash	B4D:i8U
¤ charg	:^MA]C8
¤ come	T"fKV5M
¤ con	BPVMaH;
¤ cost	aHM@LHP
¤ cr	=EKmIK1
¤ credit	:ZGSWN<
¤ day	gGMEM;;
¤ de	D/HJ[YU
¤ deposit	X1>a.LQ
¤ di	OC<a:GB
¤ due	aC>KR=:
¤ each	q@:P"["
¤ en	TFQXOG)
¤ entro	UA4_9>N
¤ est	QAQ=@]@
¤ excl	ALhK:M>
¤ fall	dGKEFKD
¤ feb	[OB5FY4
¤ february	eJM;JE;
¤ fee	SAR>ZCA
¤ for	c3F]HO6
¤ from	c3@IVIM
¤ fällig	_1E8JAS
¤ für	;7]AUY;
¤ goes	</coG<>
¤ has	j#;([Y:
¤ hasta	a=KF>=P
¤ if	W+S0"jH
¤ im	CbIJ..Z
¤ in	^F;VCP7
¤ incassokosten	bJKLIOI
¤ incl	_MFIUJ<
¤ includ	ONNUYM8
¤ instead	8YQA>WY
¤ into	V;Ad=B=
¤ is	y=>_"?=
¤ isn't	hECV9I?
¤ ist	aRA5AEW
¤ iva	FXZ=HR/
¤ january	t8H?A>)
¤ la	JQW<;a9
¤ last	7>PFbDU
¤ late	DNNLBcG
¤ le	[8fK:75
¤ left	I3FMbDT
¤ less	O@JZCX?
¤ m	EJX:ZDS
¤ march	c9G4F[4
¤ mensual	8QRJ>Ma
¤ mese	@KSF?^F
¤ month	_T9AW>3
¤ monthly	=a_K>F;
¤ more	^NYE0Z9
¤ must	oCY9/=0
¤ niet	r89:8G5
¤ no	_6DMMDN
¤ non	o=C?;E=
¤ not	K=Ja7W[
¤ now	K;aF9^=
¤ of	iHAF<H<
¤ off	&"E=)~"
¤ offen	nALI4NM
¤ on	T>CKs>)
¤ ontvangen	>^:?IBa
¤ op	U0F[B@P
¤ open	w?DA.E;
¤ or	TZ179c0
¤ over	];K3ER[
¤ p	7YaH=JD
¤ pagato	4[@9EC^
¤ paid	:E9Cq(N
¤ par	GTaP-W5
¤ payable	_aDI@@=
¤ payé	ZTJ>NJ@
¤ penalty	hIMKAGF
¤ per	OW]1,KQ
¤ plus	wASG+6*
¤ pour	a<8PS5L
¤ que	F:CZeG2
¤ reach	LYCE[A>
¤ receiv	6O@'c1]
¤ remain	aDEQ;FG
¤ reward	Q?L9Q<]
¤ réglé	;bG[7A@
¤ schuldig	YGKX<HA
¤ se	Q/cZC:@
¤ sera	:?]_LI<
¤ should	]@H]:B6
¤ si	N9n=<?4
¤ so	f8aA6FC
¤ still	c<IGVF;
¤ sur	QWZO8D=
¤ taken	4?WUVGX
¤ te	N@D;XY;
¤ terug	BOCaDY@
¤ that	Q=H4a_.
¤ the	ICY[SG>
¤ this	d>1a2U8
¤ to	c)VRY,B
¤ too	hGKH8E;
¤ total	?SF7QO_
¤ ttc	[RSDFB;
¤ uiterlijk	gFB=@JC
¤ und	gDBDHG:
¤ until	D5A=>m3
¤ van	P9>PPEX
¤ vat	bC[I>GA
¤ voldaan	8kF>2CA
¤ voor	VOHKY>6
¤ vous	/<Bt3:7
¤ vóór	FGKb?KJ
¤ was	I"9%cYY
¤ water	hBJJ=H=
¤ we	?A]RYIB
¤ when	S?Z>4UZ
¤ which	;8U^RMS
¤ will	8D[tT2"
¤ wird	1OQiGB1
¤ with	Z5We2U*
¤ within	KHJXCW=
¤ wordt	TB:g:G:
¤ y	E+fc<F6
¤ you	I8aQVIQ
¤ zahlbar	ADJ=dDD
¤ zu	X=EX;B7
¤ ¤	~8BQ3A0
¤ à	xBE59:-
¤ ⏎	c88^]S:
ª	_=H=L8V
ª rata	eCBCIG>
º	HR=(JaU
º a	ACDN^]8
º b	U-:7E^P
º de	JLYE]I:
º ⏎	>aP?;WL
à	ZaG>@FT
à :	@aW><@J
à ce	aGFFMFT
à domicile	NFQ]KG@
à défaut	e9aE4F9
à effectuer	WWAD;DT
à faire	.INSj<K
à h	E5Q@E?p
à heur	bAHE?EP
à jour	XIT;AQP
à l'accueil	IeDJBIM
à l'agence	IbJGLG=
à l'avance	dHaE<J4
à l'ordre	mGAD>JA
à l'étude	Z;BMNAP
à la	TDS:BO]
à minuit	>hPG8G7
à notre	I;U;gC3
à nous	aNSA?HQ
à partir	CGLU;[V
à payer	aD5:Z<E
à présenter	@eCD>S8
à rendre	5B@?Q=g
à régler	n>F,OP)
à son	6[[GBHI
à tous	VBSE>GX
à tout	@@USaU<
à troi	ED@ZZKA
à très	?SLHZV@
à venir	RUVMEL@
à verser	l7=?FC?
à votre	WAKSZ=:
à vous	7XLTa>K
à ¤	VFTTAa"
à échéance	?]I@BFZ
à ⏎	V>TTCGN
ändern	R<O?ZMP
ändert	EJaI;MU
ändert sich	C8aKGMX
ça	e"P9VX:
è	SJ<TW8U
è arrivata	KAYFWL=
è arrivato	IQ:SQKX
è di	_g=>8J<
è dovuto	79WEbW[
è il	PQWFTJ8
è previsto	ObEMBOH
è prorogato	B=jNIN<
è rinnovato	_@AKYKC
è stata	R?;U[DN
è stato	BTB=HDe
échéanc	l?GE:HA
échéance	GbP4P3M
échéance :	^QQHK8'
échéance annuelle	FNaNFMF
échéance du	;7]EZKW
échéance ⏎	EOJ3f:0
échéancier	CAHGdEB
école	F:O8Q?c
école de	QBYB?DV
écrire	[TGU>MD
écrit	S8aBRHH
écrivez	GIYZ<TF
écrivez nous	JK[[<U6
édité	EPKHbB:
édité le	EPKHbB:
électricité	PC>4bE;
électricité du	EKK>eJ@
électro	RTHDWD@
élève	V^A9WC3
élève :	RAFEaI=
émis	KRBUXG?
émis le	IRCVYF?
émise	T[D>RE=
émise le	XFH@VJF
énergie	X3IY1a0
énergie ⏎	S8GI%g?
érabl	MTG<HB]
érabl ⏎	QRD?JCY
établi	HFLCBaF
établi le	HFLCBaF
étage	;HZ>XJ[
était	I89UfC7
étienne	K>XZEKZ
étude	fA=MMB9
étude de	dDCO<D=
étudiant	Ch8HRG>
étudiante	JU@ZELW
été	V)4aX?Y
été réglée	ZBHE[M@
éviter	O@TAA]9
één	aQJNLGA
één jaar	QH]V:K>
één keer	XVEHQM@
één maand	d6MJ@KU
êtes	1VM<YdE
être	RFW6NXJ
ñuñoa	FNQa3AJ
óptica	<V@SOa@
öztürk	;_FAW@S
último	hXD:?MC
último día	bSX?-A@
último pago	cGMI>JH
über	,ZH^K=Z
über das	D_NCUF?
über den	88[UJ_L
über die	8OHXGAT
über einkommensteuer	QEE_FG?
über eur	DR@VPFW
über ¤	KaK;P3Q
übergabe	GcH=C[8
übergeben	LPB^SG;
übergeben .	JPC_UG;
übertragbar	@gBDBG>
überweisen	c3-XaL"
überweisen .	QBOEcL<
überweisen ihnen	:ILfCJI
überweisen sie	~11"AU(
überweisen wir	5X=dSHF
überweist	hHBGBLC
überweisung	^24iH6%
überweisung bis	pJL75HE
überwiesen	5>=w.>5
überwiesen .	<GIdAKH
übrigen	CaN6a?F
क	b@I@ACK
त	a=G?@AT
त थ	a>G?@BR
थ	a=G?@AT
न	a<F>?BU
य	a?H@ACM
ल	a?H?@BO
⏎	O]3RKMd
⏎ %	O/JQ1p3
⏎ .	P<CL5,o
⏎ :	0'5"~"G
⏎ a	I^9iJ:B
⏎ aangetekend	bIDMHOI
⏎ aanslag	[CJ7RBC
⏎ aanslagbiljet	gGB<HEF
⏎ aanslagnummer	UIE>VGJ
⏎ ab	J9MBKX]
⏎ abbiamo	M??CNI_
⏎ abbonamento	Q[S?2W:
⏎ ablauf	8oIB8E/
⏎ ablesung	P?Ja5FV
⏎ abn	EQYRYM@
⏎ abonado	2XH[aD9
⏎ abonnement	_YO1E?1
⏎ abonné	ZJc?=I8
⏎ abono	PZRV0=O
⏎ abrazo	FINM^J?
⏎ abrechnung	CL=cLB9
⏎ abrechnungszeitraum	XDAYLJ=
⏎ abschläge	L@Ta4DQ
⏎ abteilung	V^CJCI>
⏎ accept	;HMX>bO
⏎ acces	@W?G[AL
⏎ acconto	S:D4aD;
⏎ account	H:J>b5^
⏎ accredito	8?GY7D^
⏎ acct	P=D5eF>
⏎ ach	=<da?KM
⏎ acompte	kCIL(U5
⏎ acta	A?KHDMf
⏎ addebito	N4O8aAD
⏎ addres	@_EAMWK
⏎ adhérent	QKVHVG>
⏎ admin	]GHPKF@
⏎ administración	Q>K@bGE
⏎ admission	NALK=Db
⏎ admit	T[EA<8L
⏎ admitt	B=KJCHe
⏎ adult	=aG=C;U
⏎ advance	<>Je2Ab
⏎ afdel	APYSZK=
⏎ afgegeven	<gJE>G9
⏎ after	MaQL"SI
⏎ afvalstoffenheff	YHF?RGG
⏎ agence	IMVUTW6
⏎ agm	S7RH<>^
⏎ agreement	QPGNS<J
⏎ agua	[KGDVG@
⏎ ai	U?GCYHT
⏎ aktenzeichen	D@DZY@6
⏎ al	@Q@X^DM
⏎ all	2L8[ZNV
⏎ alla	ORB[<CE
⏎ alle	<:BVIX]
⏎ alquiler	R<I>YJR
⏎ already	IDHb;a9
⏎ als	J=M6^UP
⏎ also	aW@EVH6
⏎ alta	A^XDAI?
⏎ alumna	SMS<TAJ
⏎ alumno	dCD@RE9
⏎ am	BUG/P^O
⏎ amende	PIJHZE@
⏎ amount	[9FMX=C
⏎ an	YZBMLN<
⏎ anbei	[=YIAJO
⏎ and	a%_&?Fi
⏎ ander	DM>C;Hd
⏎ anke	NY>A39e
⏎ anlagebetrag	;dCA?T?
⏎ anneli	Q:D6UUX
⏎ annual	X>LDL6a
⏎ annulée	9KMDeMI
⏎ ante	cQPE;LC
⏎ any	.PP>JV^
⏎ anyone	T=EVB;]
⏎ anzahlung	[=E9QB;
⏎ aoife	UXEETJ@
⏎ apellido	CaHIFG>
⏎ appartement	_?E>QFD
⏎ appel	dIA@NH;
⏎ applicant	3=E^:=l
⏎ application	MCBH?Vb
⏎ apply	QZJIB]6
⏎ apr	K@DTVBT
⏎ apreciada	N>TY<MV
⏎ april	l)E?N9K
⏎ aprovechamo	F@aOYOL
⏎ aprè	bRV;>C4
⏎ arbeid	JT@Ca=B
⏎ arequipa	;JZGXLN
⏎ arrear	O3EaW?/
⏎ arriv	D<QZA:Z
⏎ arrival	G=?E4:m
⏎ art	OaRFSJ2
⏎ ascensor	H@GIBEc
⏎ ask	>TIF>YV
⏎ assemblée	aDXHCK:
⏎ assess	U_K@EIF
⏎ assistenza	E_O?JT6
⏎ assurance	>AdHTLD
⏎ assuré	@aUICI=
⏎ asunto	GQ^AVL8
⏎ at	[H;TCRG
⏎ atención	SXPRHI9
⏎ att	a?SB:CK
⏎ attendiamo	fELA;KI
⏎ attestation	2a?J6>Z
⏎ attiva	KaVHCE=
⏎ attivazione	F?DIQ_J
⏎ au	A[NIW6P
⏎ aucune	7GP]aE7
⏎ auf	IC5^SWP
⏎ august	a;>DEGY
⏎ augustu	L@H^=GB
⏎ aus	W8_@OKA
⏎ ausgestellt	5j<686M
⏎ auszahlung	"26~*.+
⏎ auszug	V^MK@M>
⏎ auto	EXO2]:P
⏎ autopay	8?I3t42
⏎ autumn	PEBWQH2
⏎ aux	<?_HUHP
⏎ av	V;JI:Od
⏎ avis	VFXM5?X
⏎ aviso	a0V8O=a
⏎ avoir	KHJaCGA
⏎ avviso	a?U>JBJ
⏎ award	<[HDF=T
⏎ b	[OK*DAR
⏎ back	<CA]+9m
⏎ bail	S^KHCI;
⏎ baja	L8gI:J?
⏎ balanc	aNOFFMD
⏎ balance	XHC4Y6P
⏎ bank	[<IZN;H
⏎ bar	E=E4fDL
⏎ base	gJFI7C?
⏎ basic	7SHw*@*
⏎ be	b9L:O?K
⏎ because	?LHc^>4
⏎ bedankt	:8WFNFb
⏎ bedrag	8Z:Xc:1
⏎ before	RMBa<;D
⏎ begin	BdDB=AI
⏎ beginn	JZAC&5a
⏎ behandlung	NDGUYG=
⏎ bei	dL=Q%<W
⏎ beitrag	HZP<VD8
⏎ beitragsnummer	bBH9VD8
⏎ beitragsrechnung	Y>A@VHC
⏎ beleg	TGI=VG7
⏎ benefit	:NG^NET
⏎ berth	TVG?G@S
⏎ bescheid	OL@eIB.
⏎ best	?[EQ;AY
⏎ besteld	>=Ek3>5
⏎ bestellt	A:=o1=9
⏎ betaal	jKK?:JG
⏎ betaald	/C?aW4J
⏎ betaaldatum	ADJaSFG
⏎ betaalde	N>CR2Da
⏎ betaalt	d?WF@K;
⏎ betaaltermijn	pGL@.CJ
⏎ betaalwijze	4EJFlHJ
⏎ betal	<@ZHaKC
⏎ betalen	K=O7_:?
⏎ betrag	D:F0iU6
⏎ betreft	LJX>MCR
⏎ between	XWCN4?V
⏎ bewaar	7XMFXHY
⏎ bewohnerparkauswei	DdFHGE<
⏎ bezahlt	C;D]_D1
⏎ bezwaar	IGT:^IE
⏎ bij	eVAL<7M
⏎ bijdrage	dWDA9@D
⏎ bill	S5DAc;H
⏎ bird	@@E^S@X
⏎ birth	U8MKHKb
⏎ bis	G,P6L[a
⏎ biscuit	SFZ>R=V
⏎ bise	^MJ@:CV
⏎ bitte	aQ;+E5a
⏎ blijft	gC:G?Ka
⏎ blue	A>HGaMa
⏎ board	c@I8XC7
⏎ bogotá	ISJX<LW
⏎ boiler	>QHCUFX
⏎ boleta	S?H:NDY
⏎ bolletta	V6?KWD@
⏎ bon	AKQQ^>O
⏎ bond	83IYVG[
⏎ bonifico	N=CaA;X
⏎ bonjour	<_GWE<R
⏎ bonne	A?OI1Rf
⏎ book	FW8EWg.
⏎ borrower	L=L<WEV
⏎ both	IGKc=HN
⏎ bought	Ck>605L
⏎ bpay	fJLIALG
⏎ brake	ICN>aI9
⏎ branch	D5I^YSB
⏎ bremsbeläge	RHMGWK@
⏎ brest	@hKI:N<
⏎ bring	JM3EFTY
⏎ brother	f?G>:=T
⏎ bruto	CBIbDI@
⏎ brutto	aCEV<<A
⏎ btw	]8E8V6<
⏎ building	Cb>CRIC
⏎ bulletin	A@Ga>D[
⏎ buon	B:LXZIS
⏎ bureau	Ha>XPDG
⏎ burgo	>QVKXKF
⏎ bus	K;NFEAa
⏎ buse	C@JLJGa
⏎ buy	:OES:XU
⏎ by	BMAXQ-b
⏎ bénéficiaire	HQFb?I;
⏎ c'est	P@AJWKY
⏎ caduca	7f?=7Y<
⏎ caducidad	:jBB:F>
⏎ caja	W<OVRI;
⏎ call	IM<@DaW
⏎ calle	A=EC;[_
⏎ cambio	EMK:o?3
⏎ can	dOJZ.7H
⏎ can't	J6;Z;8a
⏎ canal	W?NKVMK
⏎ cancel	4Td?;TI
⏎ cancell	f8<C_G7
⏎ cancellation	]=<D_G9
⏎ canone	YXR2Q?0
⏎ capital	HVL,TA^
⏎ car	PbA:^;)
⏎ card	JkH*^*)
⏎ cargo	aAa:CD3
⏎ cari	M?QIVMT
⏎ carné	QgE@=E6
⏎ caro	;;c@VIJ
⏎ carry	8aA>>]J
⏎ carta	Ba>PX;J
⏎ carte	6s=8E6I
⏎ case	8RPVV7Y
⏎ cash	>'M9m;W
⏎ cassetta	;^NKYKB
⏎ ce	HXCaGU:
⏎ certificado	:QO@YCY
⏎ certificat	Q]H?3MI
⏎ certificate	*_;7NOW
⏎ certificato	=eEHEI@
⏎ cette	IYF]MF9
⏎ chang	GIa>LAU
⏎ change	X9N5X>T
⏎ charg	@0E_S<V
⏎ charge	Q0?QZAM
⏎ chassi	IdOMHN=
⏎ che	C?R=YBV
⏎ check	IV>]N9I
⏎ cheer	?<^PRSQ
⏎ chequ	^ADV:AK
⏎ cheque	[<DTN?1
⏎ cher	ZMH4dJ0
⏎ chf	g:>OLC<
⏎ chi	aPQ:?NP
⏎ child	B=JGWG^
⏎ chèque	_=@<aA9
⏎ chère	8gENT@M
⏎ ci	T@]LKLI
⏎ ciao	HMN1bMA
⏎ cita	=6C?RHg
⏎ claim	CB=i'VT
⏎ claimant	JIN^=LU
⏎ clas	Lh;CCJI
⏎ classe	ETE@>Ca
⏎ clear	iALH9I=
⏎ clearview	Z6KEIZI
⏎ client	O=LAO/d
⏎ cliente	<IRY^Q0
⏎ clos	DAJ<-Lq
⏎ club	0SP>S^O
⏎ co	HkGY9E4
⏎ coach	]1E7a9K
⏎ code	4.<52hc
⏎ codice	P^SEKH<
⏎ cognome	@aHRAKI
⏎ col	hSDA>A;
⏎ collect	D9>Wd4E
⏎ collecte	7?E;M=i
⏎ come	BJK?gQF
⏎ commande	N:Ik9;5
⏎ comme	Q=OPTIR
⏎ commencement	;jHHEF5
⏎ communication	oFD=4HB
⏎ complet	;eGG[=:
⏎ con	UXWDOG.
⏎ concepto	Y@@AOLY
⏎ concerne	O:TFXLQ
⏎ concert	a?K@C@U
⏎ condicion	<]UJRMA
⏎ condition	DbQA:UH
⏎ conduttore	FbKIBM=
⏎ confermiamo	Aa@FLAU
⏎ confirmation	A9JHVHa
⏎ conformément	HAcNMOI
⏎ congratulation	D=?aX6O
⏎ congé	IVA_?H>
⏎ consegna	H4Gf69G
⏎ consommation	_F?NIHA
⏎ consumer	dDM?JK<
⏎ consumo	d>L>JF>
⏎ content	<T^OLG=
⏎ contract	M[U[@9>
⏎ contraente	;[aF?C<
⏎ contrassegno	AcJIDKA
⏎ contrat	@aTEU>A
⏎ contrato	Ya?@9AQ
⏎ contratto	UZS@8H@
⏎ contribuente	W@IYMK=
⏎ contributi	=<EY8>]
⏎ contributie	aLM:I@>
⏎ contribution	O<S9ZAX
⏎ contributo	aHDFMIH
⏎ controllo	acC>2@:
⏎ contrôle	Kh=8>@4
⏎ copia	RQF@_:+
⏎ copie	/HOCfJ_
⏎ copy	5DL;aGe
⏎ cordiali	T=RJRFW
⏎ corso	Jd?:W@2
⏎ corte	U@F:4Ga
⏎ cost	XSGJZ;5
⏎ cotisation	PF:aJ<N
⏎ could	mU>72L.
⏎ council	D:G4bDZ
⏎ coupon	F5@ANn3
⏎ coupure	BEKHKMa
⏎ course	LPH8R;Z
⏎ cover	JSN4Y8R
⏎ coverage	J[E7YB8
⏎ coût	NSAJC=^
⏎ credit	16Ao[K3
⏎ cross	JCJCaAR
⏎ crown	c?I@JKG
⏎ cuenta	XE9NZF7
⏎ cuota	_:VIM0K
⏎ current	FSa-a?D
⏎ customer	;LJMW4e
⏎ cut	?>JAX_9
⏎ d	7ROIZ:a
⏎ da	YN?OP7>
⏎ daarna	NLcB;G<
⏎ dag	RXO>J;O
⏎ dagteken	a@EWGB=
⏎ dal	1XKJUaF
⏎ dalle	;JD>A^X
⏎ dan	Z;[E?BT
⏎ danach	EbJ2B3R
⏎ danke	SNM9.<a
⏎ dankend	6@H;jF>
⏎ das	?N>a^W:
⏎ dat	LaXN<J@
⏎ data	>OHMGU^
⏎ date	?OFJU=g
⏎ dated	2IG6YGl
⏎ datum	CPL@Z;T
⏎ days	Df?OPG<
⏎ de	LYHFA6a
⏎ deadline	>3Y;<YZ
⏎ debe	kC:R7G5
⏎ debit	(=D4tBN
⏎ dec	^-CIH(b
⏎ december	LBa^PD;
⏎ decision	6ELTUDd
⏎ declan	^b?=7;D
⏎ decorrenza	DfQC;E7
⏎ deductible	@aHY?LD
⏎ deduction	HJNbUK<
⏎ defendant	YCL=ZEI
⏎ dein	NHdFN>3
⏎ deine	1=LQ]B]
⏎ del	H.=^PSR
⏎ delinquent	dHJADCH
⏎ deliver	WFAHaF0
⏎ delivery	Y8JaN0D
⏎ den	Ha<XUNC
⏎ deposit	cR<TBE@
⏎ der	I>POW3]
⏎ dernier	OGV7([S
⏎ derrama	sBE<@?.
⏎ description	DDL@J[]
⏎ descrizione	aEKV:KE
⏎ descuento	ILBb=GR
⏎ desde	3Y?=NUV
⏎ destinatario	W@Eb7G>
⏎ detach	cLLKDOI
⏎ deux	aKL7CGa
⏎ devi	I5E=7k=
⏎ deze	dJVE9E>
⏎ dhr	FJ8cJGI
⏎ di	4,BP69q
⏎ dic	UDAMUE<
⏎ dicembre	[TD:GAR
⏎ did	PDTb<QB
⏎ die	DT7SS@^
⏎ dienst	GYHO8Ja
⏎ dienstag	Y8N@D=X
⏎ diese	NRKXQF9
⏎ dinner	6fCU=>E
⏎ dirección	SW;K]MC
⏎ direct	EANXaC0
⏎ disdetta	_Cg>#A7
⏎ distinti	YGMB[K5
⏎ dividend	<?La=H]
⏎ do	S@9BORW
⏎ dob	>UIHDIW
⏎ documento	0FG^JAa
⏎ dog	W]FE9BN
⏎ domain	GJ5FaVV
⏎ don	J@;TL>a
⏎ don't	NNQZ2GN
⏎ done	HhF:2FE
⏎ door	>5K<Gaa
⏎ dos	YYF=@X8
⏎ dossier	LF9Nc9C
⏎ dott	@TSLDMU
⏎ dovuto	ZBIQQH?
⏎ driver	aQESG:E
⏎ drop	YFC6T=W
⏎ du	*OG:Nca
⏎ due	a8FSA=W
⏎ duración	CQaK?KC
⏎ durata	BZP=D_7
⏎ durée	>YY=<FP
⏎ duty	YTJASA8
⏎ début	8aS>2>]
⏎ décembre	HXOVSF6
⏎ déjà	QQPN@FT
⏎ délivré	EcJGGF>
⏎ délivrée	>ZFE[GB
⏎ départ	RTAO9@Z
⏎ dépôt	QRET;Z>
⏎ día	<@AG>Dg
⏎ e	a75NIZN
⏎ each	3JObHC[
⏎ early	6SQ<8dK
⏎ earning	5BKn=GM
⏎ ecco	UEAS:UW
⏎ een	PS6BOb8
⏎ eerste	S]CZ.8-
⏎ efecto	8iJH9DB
⏎ effective	AmOCSE3
⏎ eft	Z=J[HI;
⏎ egregio	CUOQ[K8
⏎ ein	a[L?EC0
⏎ einddatum	;m9?H>5
⏎ einde	4a998?^
⏎ eine	GE<F9^a
⏎ einfacher	aNNLBNM
⏎ el	R>PKJ7a
⏎ electricity	T]MR?AI
⏎ elle	?P>>]GY
⏎ emergency	iNHK0?G
⏎ emessa	?SDLSCW
⏎ emil	Rd>C>E:
⏎ emisión	URKFWJ=
⏎ emitida	j?IB9A?
⏎ emplacement	MYLLVM@
⏎ employee	.<@jSDW
⏎ employer	2RAC7Ao
⏎ employment	?FL^HKP
⏎ end	J;_E:>b
⏎ ende	1@W;E=i
⏎ ending	:WJE=Ha
⏎ ends	6RS=6aH
⏎ energy	a>MSHKU
⏎ enfant	QUQ:YC:
⏎ engineer	>MJCPGY
⏎ english	D<LIGLg
⏎ enjoy	?IB[PC[
⏎ enter	4^KCbUD
⏎ entrada	^UCE;HX
⏎ entrega	VDId/=6
⏎ entregado	TBI^J<=
⏎ entri	[KW=@CM
⏎ entro	c>33T:6
⏎ entrée	Oa;;C<[
⏎ equipo	?cPG>E:
⏎ er	g3QFS51
⏎ es	D3KMa:S
⏎ estate	V>W];AA
⏎ estimada	T_:RRBB
⏎ estimado	8SQZRUA
⏎ estimat	=TAS=WS
⏎ estimate	I<K=;g;
⏎ estratto	>JS8NH_
⏎ et	R.KDRZX
⏎ eur	a'3ZH/"
⏎ euro	h*-?P/S
⏎ exam	c=SBA8M
⏎ examen	WeA@:S8
⏎ exces	=_^R3C8
⏎ exigible	m>B;AB9
⏎ exp	:b;<4]4
⏎ expect	39Gg=?Z
⏎ expir	Gh0:.d"
⏎ expiration	>_JH?a:
⏎ expire	:^A=;Z=
⏎ expiry	5l<FF;J
⏎ extra	kLC4/;V
⏎ extract	RMUNXM:
⏎ extrait	GFaWGLC
⏎ factura	UU;AS=G
⏎ facture	V15?_:L
⏎ factuur	YS=.V95
⏎ factuurdatum	cKFIDLJ
⏎ fahrzeug	<k<DCF5
⏎ fait	STC<POO
⏎ faktura	u<D5#>4
⏎ fakturadatum	i;B65=;
⏎ fall	T7:UR>X
⏎ fam	bbD?8@7
⏎ familie	P<WE[F?
⏎ famille	@[PCaL<
⏎ family	QcCAU4F
⏎ fare	?4H;a:Y
⏎ father's	J9NMTM_
⏎ fattura	a07'W98
⏎ fd	?RENDLX
⏎ feb	i/E7FHV
⏎ febbraio	WAD@FXQ
⏎ februari	X2:d175
⏎ february	Z"JHQDb
⏎ fecha	HQHRI9Y
⏎ fed	BGMaJNC
⏎ fee	PEHMc-A
⏎ fees	]>P3P9S
⏎ feliz	<[VJBJF
⏎ ferie	>BJfGH9
⏎ festgesetzt	aFGX=H@
⏎ fibra	??=F]^I
⏎ fiche	=OIaBKC
⏎ file	<bHU=GV
⏎ fin	@^>MJ7V
⏎ final	b/CRSU'
⏎ fine	TS=1a4?
⏎ finish	VY?B8LQ
⏎ fino	=FNID^M
⏎ fire	a3FDB@d
⏎ firma	X>XQCCR
⏎ first	O5:PVZS
⏎ fitt	:YBDB]U
⏎ five	<[K_CEC
⏎ fixed	AaG7>E[
⏎ flat	[^9NDT8
⏎ flight	:MKZ9A^
⏎ folio	J@GQUIS
⏎ fond	ODC=ED^
⏎ fondo	dDI<CET
⏎ food	IQKSW<P
⏎ for	6IG=a[W
⏎ forfait	QRCPWD>
⏎ form	a<?OI7R
⏎ forma	;LW8hE;
⏎ four	cSFM<>:
⏎ fr	G23319q
⏎ fragen	?AOA_JU
⏎ frai	hKRU+A6
⏎ franchise	P;UUaF:
⏎ frau	L7FQPL_
⏎ free	+PI91kN
⏎ freundliche	HRYQRG;
⏎ fri	NEGEQ@a
⏎ friday	CCEC@Wa
⏎ from	1ZGWF5a
⏎ front	UPI@AOU
⏎ fuel	?HJTiG<
⏎ full	JSB8UXA
⏎ fund	DXAW-:[
⏎ further	J4AZVDZ
⏎ fällig	UWC'[:%
⏎ fälligkeit	bNS+HA9
⏎ février	PQNa2@D
⏎ für	V:IQRLN
⏎ g	NWTD<EX
⏎ g'day	5_T=KLH
⏎ garage	PAHBaJ?
⏎ garanti	8JZA_@:
⏎ garantie	AdE8]>4
⏎ garantiebewij	DgAC@C=
⏎ garantía	HZF>]I?
⏎ garanzia	Be@DCQ>
⏎ garde	aIVR?IJ
⏎ garden	:=VFN<g
⏎ gasto	dG>RJF@
⏎ gaz	S;RDUGM
⏎ geachte	SRE@KRU
⏎ geb	]aK?@I<
⏎ gebi	=gED8F?
⏎ geboren	KfF=??H
⏎ gebühr	_^DN>>2
⏎ gebührenbescheid	kIGG9JF
⏎ geen	WJ^:BQA
⏎ gegen	NAESQ_8
⏎ geht	]=APND7
⏎ geld	b7K<8CR
⏎ geldig	9w7::1)
⏎ geleverd	W=AM_@4
⏎ geliefert	;ADaXBG
⏎ gelieve	oDKC3HD
⏎ gennaio	ZCJJL=U
⏎ gent	NRJ>NGY
⏎ geoff	bRG?EGL
⏎ gerät	DcDIDBC
⏎ gesamt	g@8LL?7
⏎ gesamtbetrag	6HNHkMK
⏎ gesendet	J>WICIY
⏎ get	Y7F?Ua9
⏎ gift	8iEPZ22
⏎ give	8aC@CI]
⏎ given	?bJHFFN
⏎ goed	DLCReI:
⏎ good	0q@L4RA
⏎ government	ICLESHa
⏎ graag	^EI?7BW
⏎ grab	Y>DB?XW
⏎ gracia	dRT6E?*
⏎ grant	3YCg3Z%
⏎ grati	9aTCB6T
⏎ grave	Wc@DDI7
⏎ grazie	^X=Q99Z
⏎ green	^VWJ<F@
⏎ groet	_aGJE<+
⏎ groeten	6]MFADU
⏎ groetj	Z>M=LAX
⏎ gros	:GFd;>Y
⏎ ground	i?I@@I<
⏎ grundprei	A_O>R@=
⏎ grundsteuer	aFE?PI>
⏎ gruß	RPX;XF1
⏎ grüezi	BYVERJ@
⏎ gst	gHV?BI;
⏎ guarantee	CcGE??U
⏎ guest	M3a9aAL
⏎ gut	aZBHBG:
⏎ gute	@H]EMCV
⏎ guten	OOKTI@Q
⏎ guthaben	;EGn9F>
⏎ gutschrift	>@Lg@GI
⏎ gültig	/aE63GM
⏎ h	aC@S7;Z
⏎ ha	UO0SO<R
⏎ hai	R5dJNJF
⏎ half	a5KPFRC
⏎ hallo	Sf@U>3>
⏎ happy	B]^9a7?
⏎ hartelijke	7YWIBHK
⏎ hasta	Ba9:6XK
⏎ have	H:OB?Vd
⏎ he	C@VMYIV
⏎ he's	e?J=>CR
⏎ head	@VXFAFY
⏎ hecho	S>D=6c<
⏎ held	?JMEJCd
⏎ hello	RU@FW,O
⏎ hemo	8a?A]J@
⏎ here	IaWV:I5
⏎ here's	?:O<S_S
⏎ herr	haMG.9A
⏎ herrn	XMFHaK9
⏎ herzliche	?WN?aHB
⏎ het	O"R^7;c
⏎ heur	N@HdCHE
⏎ hey	XO]>IL)
⏎ hi	]MCHX:A
⏎ hierbij	FUT>4Ca
⏎ hiermit	<aO;HJH
⏎ hire	~?OD"G7
⏎ ho	PMEaFI=
⏎ hochachtungsvoll	]?UQLL>
⏎ hoi	PROHXA:
⏎ hola	G^E=JVI
⏎ hold	PDMRU@A
⏎ holder	CvAa25"
⏎ holiday	HEQd;LL
⏎ home	GY;3T<X
⏎ honorair	bDIT4H>
⏎ hora	:;D?TJg
⏎ horario	FWT@DES
⏎ hospital	GULH>K_
⏎ hot	B;IFBBj
⏎ hour	;LDW^=P
⏎ hous	NFNa?LD
⏎ house	VHQVUF>
⏎ how	JNW9cU8
⏎ hr	2U?]W<P
⏎ hst	bFXK?IH
⏎ huur	HRb8RB6
⏎ huurder	@bTFCF:
⏎ i'd	bKCEHHC
⏎ i'll	ZHI]<@8
⏎ i'm	]OK@29W
⏎ iban	b=A4M@P
⏎ ich	^32RO>W
⏎ id	U]LSHK=
⏎ if	bNEQ7>V
⏎ ihnen	]CN@8IP
⏎ ihr	FRTY;1U
⏎ ihre	BUMe@<K
⏎ ik	AIE@JEe
⏎ il	KKHZK=R
⏎ im	<[FRZF@
⏎ important	^NLHEY@
⏎ importe	FU7I_:F
⏎ importo	QQXMQJ)
⏎ imposta	VCB>WIQ
⏎ impuesto	a<A=OFN
⏎ impôt	CEJS?Fa
⏎ in	EMIaG?X
⏎ incasso	V;T;GCa
⏎ information	Z;MGEJ^
⏎ ingang	@i=EBF8
⏎ ingangsdatum	6eJ;9=R
⏎ ingreso	IIJa=IS
⏎ inhaber	Ah?FF?<
⏎ inicio	ObJA6AF
⏎ inizio	NIFD7ZX
⏎ inkomstenbelast	L@H^=GB
⏎ inscription	_RC@PC@
⏎ inspect	ESE?BDW
⏎ install	?cEG7UP
⏎ instalment	xQ@'0=G
⏎ instruction	5aL8GFU
⏎ instrument	AXG?:Ea
⏎ insur	8nUE,@E
⏎ insurance	b2IMOD>
⏎ interessi	R?ANLGX
⏎ interest	a:MP"8e
⏎ intestatario	OUKDWD>
⏎ intérêt	;XJ0F9g
⏎ inv	SBH0g=9
⏎ invoice	XLC:KTR
⏎ irpef	<=FXEEV
⏎ irpf	BBKd@HB
⏎ is	W/YY=SM
⏎ issu	PVG5NJR
⏎ issue	cHYY5E+
⏎ it	F>KhKGP
⏎ it'll	AaJd;@9
⏎ it's	K?=GKbX
⏎ item	>HQa@6Z
⏎ iva	d-4EFKT
⏎ j	U/ORVQI
⏎ jahresabrechnung	_GHW6I>
⏎ jahresbetrag	XEHDVF?
⏎ jahresgebühr	ELM?bGI
⏎ jahreskarte	@hFFCK9
⏎ jan	f'@<9Cc
⏎ januari	LQJa04P
⏎ je	G;M^U?Q
⏎ job	eVCJD3=
⏎ join	GL?Z4c=
⏎ jour	;?P<]Ed
⏎ july	eIAM.FM
⏎ june	K.RRYUG
⏎ juror	;AKTEEd
⏎ just	]W68HHM
⏎ k	IX8W]GG
⏎ kan	_?CBLJX
⏎ kantoor	PRIXSJ?
⏎ kassenzeichen	kAB@AE;
⏎ kaufdatum	?gC?9==
⏎ kaution	XZAK7E:
⏎ kd	YBO[9ED
⏎ keep	7MESMP]
⏎ keine	:a;[<H<
⏎ kennzeichen	fO@>/BP
⏎ kenteken	;g<>P>K
⏎ keys	CWH=a>R
⏎ kg	:cHb8>;
⏎ kind	TP53W;U
⏎ kindly	j2AOG@J
⏎ kit	L;DYWGK
⏎ kleine	ONRLYL=
⏎ km	BUJ=f;:
⏎ konto	X==X9JW
⏎ kopie	QDJ=[I@
⏎ kosten	YH;a3?R
⏎ kr	a:G>YJ6
⏎ kunde	daAC@C7
⏎ kundennummer	QQD=[FH
⏎ kündbar	@7jLCEB
⏎ kündigung	:'fES@M
⏎ kündigungsfrist	?UMISHR
⏎ kč	i03W"4%
⏎ l	KE>:RBc
⏎ l'abbonamento	:[TLULC
⏎ l'assemblea	HDXG^M>
⏎ l'importo	;FEaRLB
⏎ l'équipe	4QaX3:V
⏎ la	JP[EQ=O
⏎ laatste	BT_=CU+
⏎ labour	a@J=WB?
⏎ landlord	>e:JaF?
⏎ las	G,JKaB^
⏎ last	OOA=HTV
⏎ late	U/C0UFZ
⏎ laufzeit	5UcD8T3
⏎ lausanne	UQUERL@
⏎ lave	VMCH[F@
⏎ lavoro	iBGB9IG
⏎ le	@SOjA8M
⏎ leak	CEJIfL@
⏎ lease	MfX@1?,
⏎ leav	AB^A@Wa
⏎ leave	gI4R48M
⏎ left	PZ=Cc9/
⏎ leider	OEUF:M^
⏎ les	;PaP;RY
⏎ less	[GFDa:-
⏎ lesson	VAS=aA0
⏎ let	.Q=9_WT
⏎ letter	a@<97Cf
⏎ lettura	W8?A<Cf
⏎ letzte	]a/>DHM
⏎ letzter	HQ[3:];
⏎ lever	;?F_8a8
⏎ levy	kCECSB5
⏎ licence	Ug6;P62
⏎ licencia	FcWF7I?
⏎ license	O^MMIL>
⏎ lid	ZXN:KA;
⏎ lidnummer	K_;D;W?
⏎ liebe	RRFMR7M
⏎ lieber	,d6dS8>
⏎ lief	=PTFCE[
⏎ lieferschein	HBGL;Fa
⏎ lieferung	T@Gd4?<
⏎ lien	bELH=KW
⏎ lieve	K=SIPJY
⏎ liever	UZYE7H9
⏎ lift	S3<;X:a
⏎ ligne	QBGOZD@
⏎ limit	EVGFCa:
⏎ limpieza	fABG<EU
⏎ line	TDE<O=[
⏎ linea	jP>=-CB
⏎ liquidación	i<EN7T8
⏎ livré	[UFS9;P
⏎ lo	-<TeQCT
⏎ loan	:WAI]9V
⏎ local	WFOE=XN
⏎ locataire	V[GELH:
⏎ location	TF]F:JX
⏎ logement	Q[L<TG8
⏎ lohnsteuer	AAKbHIE
⏎ loonheff	@@Gf?G=
⏎ loopt	3dZB=D:
⏎ lordo	:DIg@F=
⏎ lost	XYRQ7BG
⏎ lot	ODOV^A-
⏎ love	@MW8QJa
⏎ loyer	YZ>3QV,
⏎ lugano	]QLI?LC
⏎ lunch	G@KHOGb
⏎ luz	IRSPYG=
⏎ línea	D@IBeHB
⏎ líquido	:>Il9C;
⏎ m	LJ?[DMP
⏎ ma	C6GB;Oh
⏎ maak	jEDC?HE
⏎ madame	ST>TGFR
⏎ mahngebühr	eKDNAOI
⏎ mahnkosten	ZH<JZNE
⏎ mahnspesen	cHKLBLF
⏎ mail	ST=aAHC
⏎ main	Y=IHEM[
⏎ maintenance	aAK@6JW
⏎ make	]NMD>KU
⏎ malgré	mC@LBN?
⏎ manager	9LFSTKa
⏎ mantenimiento	<SSJYJF
⏎ mar	K>JMNIa
⏎ march	O?>a0RP
⏎ marcu	P=HO@>e
⏎ margaret	iV73K;8
⏎ mars	H=Cf/:?
⏎ marzo	R9=W:S^
⏎ material	@RJIO[T
⏎ math	<?G<>Tg
⏎ matricola	CcFA?AH
⏎ matricule	WFNDVK=
⏎ matrícula	Qa><FV8
⏎ maturity	4bLY:CG
⏎ may	X,9Sa4X
⏎ me	i:?:<?T
⏎ mededel	e:@@5CY
⏎ medical	TVI:PIK
⏎ medicare	KEKY=KY
⏎ mei	HUBa;BK
⏎ member	GNMa<BS
⏎ membership	s[K;"9*
⏎ mensa	e8FFHJJ
⏎ menu	dPSCA>B
⏎ merci	W8=LaE;
⏎ mes	[DC?NFX
⏎ mese	NBTH?G[
⏎ met	9G[GN_P
⏎ meter	aLERC<N
⏎ method	6EHJiJZ
⏎ mevr	J5CSUUV
⏎ mevrouw	;0GZaSU
⏎ mi	HLN6E;c
⏎ miete	PZQ:4?L
⏎ mieter	4aUSNCB
⏎ mietzeit	TTSLDK=
⏎ mileage	NXIW>KQ
⏎ mini	>9TIZLX
⏎ minimum	lQE7EC2
⏎ minut	8HNGFGg
⏎ miss	LCL6_:U
⏎ mit	KaIAJFK
⏎ mitgli	Y^S=@A;
⏎ mittwoch	G>FADKe
⏎ mme	AW9UeI?
⏎ mobile	>?F=:Fn
⏎ mode	4BV<tG4
⏎ model	FVFD8YK
⏎ moin	M;ZFaJ:
⏎ mon	W<I>F<^
⏎ money	Z?GLQ<K
⏎ monitor	eZEF8F;
⏎ montant	L7?RW8T
⏎ month	VZOL4SG
⏎ monthly	MQ[N20a
⏎ mortgage	DZC:B;a
⏎ mot	Sc?B98,
⏎ mother's	P;NJJaR
⏎ motivo	(FPRaCd
⏎ motor	:r@@4[-
⏎ move	1LQU5Lb
⏎ mr	HT9U@Ja
⏎ mrs	bMLMK=F
⏎ ms	AMJ<W;b
⏎ must	KbD>;V4
⏎ mutuelle	ePLD?NG
⏎ mw	I_BLMC7
⏎ mwst	x@:>8;C
⏎ my	a->67;n
⏎ ménage	dEHD@FC
⏎ möchten	:]ZGFM;
⏎ n	5h@:VNK
⏎ na	b@PE<EG
⏎ naam	Mn:A9<2
⏎ nachzahlung	e@?GMD9
⏎ name	'r6FK3U
⏎ named	>NF[JHV
⏎ nationality	LnNNMN0
⏎ nd	o:F>J=B
⏎ ne	1DICiYR
⏎ net	V*=~28%
⏎ neto	LCJf4@=
⏎ netto	6+:z)4>
⏎ neu	=LYDE^<
⏎ neue	82RDTV[
⏎ neuer	9OLTJA^
⏎ new	T,SGHWX
⏎ next	EVLOM:P
⏎ nicht	B[QW:U4
⏎ niet	MJMKc@/
⏎ nieuw	K@NE<Ha
⏎ nieuwe	KXNA7?Z
⏎ nieuwjaarsborrel	=>SAE=c
⏎ nieuwsbrief	=SWMKJR
⏎ night	Q8DO9^T
⏎ no	"M2RaUi
⏎ noch	AKQ7f:Q
⏎ nog	YZ@/V98
⏎ noleggio	ZFPH@HS
⏎ nom	;fIGCQ:
⏎ nome	NX=JRJR
⏎ nomination	DDAIGIf
⏎ nominee	=_IDDLR
⏎ non	2]XNa=D
⏎ normal	H:DM:V^
⏎ nos	QEJ[N>N
⏎ not	LWQN"g2
⏎ nota	CKD^T;H
⏎ note	V+PMTPG
⏎ noth	"4=3{If
⏎ notice	YBRBL7[
⏎ notre	XNUDNI>
⏎ nous	J@LNW6a
⏎ nov	A3AGMQg
⏎ november	]8ARE?U
⏎ now	M^G;YC4
⏎ nr	LcJO9H?
⏎ nuevo	B<K[B[O
⏎ number	[aFU4BD
⏎ numero	NBL@DC_
⏎ nummer	6eC?QDA
⏎ numéro	A@KIRMd
⏎ nur	67C=>q3
⏎ nº	4f@7GF[
⏎ nächste	B^KE=3Q
⏎ nächster	bBOB?DN
⏎ née	W[H?CFM
⏎ o	>^Q><@R
⏎ objection	bJNKIND
⏎ objekt	S===[IO
⏎ objet	GVT?I<]
⏎ oct	;IIQ]GS
⏎ october	a:C58Jc
⏎ of	X[FHI3D
⏎ off	:VR>J6a
⏎ offen	mCB?BG3
⏎ offence	b>HPGJK
⏎ offener	QXOHPL:
⏎ offer	20=;=pI
⏎ office	^CG:BCa
⏎ official	F?OJZLa
⏎ offre	D==FFl>
⏎ ohne	TQg;1;8
⏎ old	PG<RJ=Z
⏎ omschrijv	8ROPdMD
⏎ on	mL?E-IN
⏎ onderwerp	SMWIRK:
⏎ one	OOX)Gc=
⏎ online	aRKLYE?
⏎ only	_<D9:a:
⏎ ons	M<PF[JK
⏎ ontvangen	.7>.y>9
⏎ onze	K<THTIW
⏎ op	;AVRSOX
⏎ open	2HTC9Vn
⏎ openstaand	,FI=lG]
⏎ opgemaakt	POD8DSU
⏎ ophalen	7GHaPCP
⏎ opzeggen	:.uH8F?
⏎ opzegtermijn	<@aDOGM
⏎ or	P.<A<Eh
⏎ orario	G4O=9@g
⏎ orchard	GDLF@aV
⏎ order	2F9xCa&
⏎ ordinary	@CLaDTO
⏎ ordine	I7@l1@6
⏎ ore	>8GXYEX
⏎ original	KOQP_C7
⏎ otherwise	aDZJIF>
⏎ our	X3CCChV
⏎ out	L5>6V<a
⏎ outstand	G<E]aC3
⏎ over	d?=N1a9
⏎ overdue	UFP?]J3
⏎ overtime	;AG]CGS
⏎ owing	AALLcEM
⏎ owner	Ba@Q^>6
⏎ p	T;WTO=P
⏎ pacht	Z=9@Z@=
⏎ paciente	]5B5PBP
⏎ pack	QQGX;>R
⏎ paga	*9DVpS5
⏎ pagabile	iBB@7D>
⏎ pagada	58XClK@
⏎ pagado	<LAYc:0
⏎ pagamento	LCCR]69
⏎ pagar	XJJASE>
⏎ pagato	0QEYaA;
⏎ page	<FC?@Dd
⏎ pago	S;QI^@4
⏎ pague	eEDC7SA
⏎ paid	,POVrA9
⏎ paiement	a=HRES9
⏎ pakbon	B:Gi6@7
⏎ pan	L@]JJBV
⏎ paper	P6aD;Fb
⏎ par	Z[IZ0C=
⏎ para	[<a6>W7
⏎ parent	N9IAUC^
⏎ parish	J=FGG[V
⏎ park	DEC2VMg
⏎ part	NU>AI/X
⏎ parzelle	Ne=43=C
⏎ pas	7PeA=>P
⏎ pass	=gE@B=C
⏎ passage	[JJIU=D
⏎ passenger	U1H;><f
⏎ passport	SRH@KDU
⏎ passt	X<_S@;A
⏎ passé	SUC;5XU
⏎ past	T;S=:E^
⏎ pasti	c;FFUF;
⏎ patient	IM>7]BZ
⏎ patiënt	P;AFaE9
⏎ patron	JWZIXH5
⏎ pay	~0@U">C
⏎ payable	P4:hF/6
⏎ paye	A?JgBI@
⏎ payez	aFGF=[D
⏎ payment	_4=^@OD
⏎ payroll	J>IJ^JR
⏎ payslip	B@KgBI;
⏎ payé	7VLAkI>
⏎ paziente	CUD@cBB
⏎ pedido	I3Bn+@0
⏎ penalty	PIE2_>O
⏎ pendiente	NEI9ZIF
⏎ pensioenpremie	FCJaELA
⏎ pension	2CHn;E>
⏎ pensioner	V?Ja=<K
⏎ pensión	?6@XH9d
⏎ per	HLJGd8N
⏎ period	8jHF5S[
⏎ periode	b7T@LA=
⏎ periodo	Z4JNRCO
⏎ permesso	GeIGFK;
⏎ permit	Wm@N5='
⏎ petit	PR^ICL=
⏎ phone	SSSA=JW
⏎ photo	aaQ?5?J
⏎ piano	[[L<ECB
⏎ pick	;<BbWMR
⏎ pin	6]K<g?9
⏎ pitch	PaTDCH<
⏎ pièc	EeJHFGA
⏎ plac	[>IAUX9
⏎ plan	PLZIQ6H
⏎ plaque	AaIU=F<
⏎ plate	UaE>A7F
⏎ plazo	TAP7^@D
⏎ please	OI@CR9]
⏎ plot	DhB8Z=<
⏎ plus	A?Y^GSA
⏎ poi	=[E?@_:
⏎ policy	PjAMB@B
⏎ policyholder	A^;BKEQ
⏎ polisblad	EaCJFHI
⏎ polizia	TTDF9FU
⏎ polizza	Nf?A8G=
⏎ pool	R@DBa<S
⏎ pop	X9Ga>8a
⏎ porto	N<C@9Db
⏎ pose	B?E>RcN
⏎ position	K@FPLNc
⏎ post	1VV:I=c
⏎ postbu	<SRVQYH
⏎ posto	9aKA;]=
⏎ pour	Q=[1MZJ
⏎ practical	@PEDGF_
⏎ praxi	GGIW]I@
⏎ pre	Y<WIDBX
⏎ precio	TJ[G9U:
⏎ prei	AbI8G;S
⏎ preisgarantie	?[LHXFA
⏎ premie	AcV?AB8
⏎ premier	S@^?;@Q
⏎ premio	GaVH;=4
⏎ premis	CcJ@DHL
⏎ premium	Y]-+R@?
⏎ present	O5Z?@TZ
⏎ prestazione	fAFQ8GA
⏎ presupuesto	98@<HmF
⏎ preventivo	=7?94p8
⏎ previou	f;HPGJM
⏎ prezzo	MHb=6QL
⏎ pric	</VEMiH
⏎ price	<NMR:_U
⏎ prima	SWQ9KGH
⏎ prime	EVWS;TI
⏎ principal	^AW1IBX
⏎ print	IDa>XP<
⏎ private	@]aK?GJ
⏎ prix	X^K:2U4
⏎ priya	7bBZ;?D
⏎ prlv	GEKA?Ma
⏎ process	RWL[>H8
⏎ prochain	=OJCT;Z
⏎ prochaine	h>C9=?S
⏎ product	2_Q=aG/
⏎ promemoria	=5ZF?Cd
⏎ promoción	@?FFFe>
⏎ proprietor	AbJJCLH
⏎ prossima	KQVGO<N
⏎ prossimo	8BNbKEQ
⏎ prot	WRRF>NO
⏎ protection	8cRB9V8
⏎ provision	eEKKAME
⏎ prämie	CcO75EQ
⏎ préavi	CUVKAK@
⏎ prélèvement	k3MO6CW
⏎ prórroga	EFaKHGB
⏎ próxima	hTF;A=A
⏎ próximo	D;Yh/FH
⏎ ps	PA^_7J4
⏎ puede	XZEX:K8
⏎ pulizia	pBC>2HF
⏎ pupil	cAGACFO
⏎ purchas	JdEBS?1
⏎ put	KaF=M=N
⏎ può	aFAX<GA
⏎ période	OMTZ?FF
⏎ póliza	MdVDD<.
⏎ qty	ZAFW/:S
⏎ quarter	l;E>6CJ
⏎ quarterly	I?Y[UG4
⏎ que	WPLTTD6
⏎ queri	g;EAZG1
⏎ querido	9LQFCHa
⏎ question	QZ<TPFD
⏎ quittung	0AG9mG?
⏎ quota	KLB7Z9Y
⏎ quotation	,?E96y5
⏎ quote	9C=L0nA
⏎ r	X99aQ<H
⏎ raccomandata	dKFMGNK
⏎ rappel	cEFBKMB
⏎ rata	Z4HORP7
⏎ rate	ha[S96(
⏎ ray	XQCd0:/
⏎ rd	O@I?VCY
⏎ re	OY[EVF;
⏎ read	aIC8H8a
⏎ ready	W5=PW.O
⏎ real	NGK>MF_
⏎ reason	MR?OLCW
⏎ recargo	eGHH?LF
⏎ receipt	9(BF|1+
⏎ receiv	D7GJn<9
⏎ rechnung	j99;O<1
⏎ rechnungsbetrag	bCE8T>=
⏎ rechnungsdatum	XF@>WHE
⏎ reciba	FKPTaL=
⏎ recibimo	=TG?SMX
⏎ recibo	90>W]Aa
⏎ recibí	EZEZJK>
⏎ reconduction	A=jMFJG
⏎ record	?GLb=ES
⏎ recuerde	L=YJWLH
⏎ redevance	_PZF8JC
⏎ ref	;EPDYR_
⏎ reference	XSDJXX*
⏎ referencia	NGEX>NY
⏎ refund	*@Ev>=;
⏎ refuse	iKNG8L?
⏎ reg	SP>^>>9
⏎ regard	GYNaX@0
⏎ regd	R_NMNM<
⏎ register	/X@RMHY
⏎ registration	ViAA2:>
⏎ rego	aDHFVB?
⏎ regular	?@XdIMB
⏎ reken	a:>@O;<
⏎ relevé	E8>Ba;[
⏎ remain	WWF4PC:
⏎ remi	CEN][B<
⏎ reminder	bQILDKB
⏎ renew	VgVC45"
⏎ renewal	QaD6I:E
⏎ renovación	:JaADFL
⏎ rent	_NEIC:P
⏎ rental	]B^GAN>
⏎ repa	b;C;PTA
⏎ repair	Q8R?:Ra
⏎ replace	Q:HDS_4
⏎ replacement	]?F7S=W
⏎ reply	H>B=7hN
⏎ report	?*>3P1o
⏎ reprise	W?N?SEV
⏎ reserve	REJFR^>
⏎ resident	DiY<O7?
⏎ respect	LTKYMK=
⏎ responsabilité	UU>E?Y@
⏎ rest	M7?I?5a
⏎ resta	[VB<LD@
⏎ restbetrag	Z?D6YCB
⏎ reste	M,;%o>4
⏎ restmüll	E@EDaIZ
⏎ result	EJAJ9Nc
⏎ resumen	OSB96H]
⏎ retour	/<C]X:_
⏎ retrait	aAH<NDT
⏎ retta	k;<;L=;
⏎ return	>H9KIHi
⏎ review	;JJFAGa
⏎ reçu	8MPCm>5
⏎ ricevuta	:4B0mAS
⏎ rilasciato	>nA?AA2
⏎ ring	CBH@EY]
⏎ rinnovo	<JfI9E?
⏎ rioolheff	SIF@WIH
⏎ road	:7J>aDc
⏎ roam	<:ZIjGE
⏎ rogamo	jFB7?@A
⏎ roll	a7a?4PH
⏎ roof	MLUE=@a
⏎ room	HW<9L8Y
⏎ round	KRK<Z@O
⏎ route	TAD8A^X
⏎ rue	DT?P=W]
⏎ runs	:WKE>TR
⏎ rupe	?DOSNG[
⏎ règlement	MCV?aC?
⏎ réf	TTPT8AP
⏎ régie	DSQ@YHO
⏎ réglé	X9H6U@=
⏎ résiliation	A;gMAJH
⏎ résultat	:eDDBS:
⏎ s	O<KZ=B[
⏎ safe	OVLBaI5
⏎ saint	EELJa]<
⏎ sala	H9BBN@g
⏎ salaire	9HLiALB
⏎ salario	>DKg>FA
⏎ salary	:>DaBIa
⏎ saldo	:"77Y)|
⏎ sale	53QgJaE
⏎ salle	MPEI>R^
⏎ saludo	]6cD6KD
⏎ salut	L1Z<^BM
⏎ saluti	a:[H?HB
⏎ samen	a9>;W=:
⏎ sans	BLa;6[O
⏎ sanzione	f8HB:HR
⏎ sat	56B??[d
⏎ saturday	1<VCVWU
⏎ sauf	gHCLCKG
⏎ saving	@V_GGNN
⏎ scade	8gF>a>/
⏎ scadenza	RcJ)O-,
⏎ schade	CW8STGS
⏎ schaden	AQBd=H?
⏎ school	]2Q8^=H
⏎ schön	Q<R@a?D
⏎ se	E4YWYR@
⏎ season	?aWFS@B
⏎ seat	VVDR2a?
⏎ second	q>BG?8D
⏎ section	>]CIaK:
⏎ security	NI]_L>4
⏎ see	=FOKUZS
⏎ seen	aZJF?L@
⏎ segundo	d<ABKU<
⏎ seguro	YTOO-=O
⏎ sehr	GMC[Q>T
⏎ self	IEKP>N^
⏎ send	Q1CQAIa
⏎ senior	LNLV=UR
⏎ sent	[Ic>=BB
⏎ senza	Ta>LJLE
⏎ september	^MDX5C@
⏎ serial	BrEF=;,
⏎ servic	CJH<3Eh
⏎ service	Z^I:Q:?
⏎ servicio	LKRSR@K
⏎ servizio	M2aI^J9
⏎ session	FYDQ>>S
⏎ settle	kDI?A<=
⏎ settlement	fDLN4AG
⏎ sewerage	eMNICM=
⏎ señor	SGa:RCF
⏎ shar	=DIX>E]
⏎ sheila	NFLL=N_
⏎ shop	?SIC@Db
⏎ should	BI]SU=P
⏎ show	?[>F*cE
⏎ sie	TOHa-II
⏎ sig	[O=_C=2
⏎ sign	"UCNELi
⏎ signature	X1VXB;W
⏎ since	O]LVE@E
⏎ sincerely	DLWD?G_
⏎ sind	?MaHEHQ
⏎ single	DbKI]K0
⏎ sink	fKOJ@MC
⏎ sir	GjBHIF7
⏎ sister	K?H9f=H
⏎ site	FH?UF@a
⏎ six	e=DF9TV
⏎ sneek	a8LR;Y=
⏎ snow	P@IHYEV
⏎ so	<5CTW<d
⏎ socio	YRN:IBL
⏎ soep	QECE7Cc
⏎ soft	PNP@XJ>
⏎ sold	>Y@JMUP
⏎ solde	A8;KU0f
⏎ sollecito	aMNL@NM
⏎ sollte	cISA>G?
⏎ sollten	]TEW@MI
⏎ somme	f@S?FF?
⏎ son	m;K2+8;
⏎ sonst	A>XFCa?
⏎ sorry	;+DcK8c
⏎ sort	iCKE@IG
⏎ sostituzione	KNE@UGV
⏎ sozialversicherung	??IbFFC
⏎ special	==IK^^<
⏎ spend	9eG@6a1
⏎ spese	zBA<7E;
⏎ spett	LKRD9V[
⏎ spring	a7DSCPD
⏎ sr	SME]LD:
⏎ sra	B4GUR]L
⏎ st	Y5BOJ=X
⏎ staat	mGA;7G=
⏎ stamp	aCHL-@a
⏎ stand	X/E/M5g
⏎ standard	EWW^AO@
⏎ start	1aGBHf7
⏎ state	R9MSHDa
⏎ statement	X)HNL@Z
⏎ station	<OGKCEf
⏎ statu	&X@TsN:
⏎ stay	=g9VSG5
⏎ steuernummer	bGHLKHD
⏎ still	a?P1UKN
⏎ stop	b7]L8;K
⏎ stoppen	QMZLIJ>
⏎ stor	RXDGZH;
⏎ storno	;NL[ZLF
⏎ stornorechnung	.JKIcL[
⏎ street	>RIIGDY
⏎ strip	9<HDAbY
⏎ strom	aBLKOL=
⏎ student	UXOLXF/
⏎ studio	]=J;RDQ
⏎ su	P]Da><B
⏎ sub	=^JEBIW
⏎ subject	H?hO>TJ
⏎ subs	aEKHTD<
⏎ subscription	cCM8E9R
⏎ suite	Z7K[ED=
⏎ sum	BWZRV9=
⏎ summe	G9D5n40
⏎ summer	W=CRHTL
⏎ sun	93@9W^W
⏎ sunday	PCKTVO@
⏎ swap	@AaC>DZ
⏎ t	BKMYU<P
⏎ ta	PP=?_:7
⏎ tag	<_EC?TN
⏎ taken	?TN<aBS
⏎ tan	FTJ?;Za
⏎ targa	We@?AF9
⏎ tari	a>HSFI<
⏎ tarif	5Y[GaE=
⏎ tarifa	AW=FaIA
⏎ tarjeta	AjG>KC1
⏎ tasa	YWJ>GF>
⏎ taux	/WP/57m
⏎ tax	S(?MX6]
⏎ taxe	cHM1LN?
⏎ taxpayer	i8HLPH;
⏎ tel	?YMFPHP
⏎ tell	R^OW(<N
⏎ ten	lRC78=9
⏎ tenancy	FRFShF)
⏎ tenant	9e7TTFJ
⏎ tenga	XDJVRM>
⏎ ter	?CRMaLU
⏎ term	TCV=WCJ
⏎ terme	L^QEMH=
⏎ termijn	o=96<::
⏎ termin	a>H=SCI
⏎ termine	TaW69<H
⏎ tessera	7oP?JC6
⏎ test	8kCA><@
⏎ text	48?Z7]Z
⏎ th	XPU@7XG
⏎ that	Q6T7f>;
⏎ that's	SACaIJ>
⏎ the	VEJZG?X
⏎ then	aO;:JQI
⏎ there	<NAdV8K
⏎ there's	UR9Ta@;
⏎ these	4BFW@<j
⏎ they	4j@E2<I
⏎ third	]aEE?C>
⏎ this	(TJ3_Uf
⏎ three	^I829^K
⏎ thursday	aKGA7C[
⏎ ti	MPB9MZR
⏎ ticket	/D4DjXF
⏎ tiene	a=C^;C?
⏎ tier	HTP>_L9
⏎ time	GZUY<<G
⏎ tip	LJaET@N
⏎ tipo	W^HD?H=
⏎ title	?EJH=Ie
⏎ titre	QUGFYD?
⏎ titulaire	=n>P6D6
⏎ titular	=cVF<@W
⏎ to	]NaW=:?
⏎ toch	<K]GUJ?
⏎ todo	@:=FZ[Y
⏎ ton	FPOG_@K
⏎ top	G,<;V3j
⏎ tot	IO:3aMW
⏎ totaal	U2<;_P1
⏎ total	N>AJhX?
⏎ totale	U-1=gV/
⏎ toute	iUKF6K=
⏎ town	4HH^><^
⏎ tps	aDG?QIC
⏎ trabajadora	?a>^@F:
⏎ trade	HV@?;TY
⏎ train	TVKH?GT
⏎ transaction	GAM@QKa
⏎ transfer	@LNTXGW
⏎ transport	WEO=_C@
⏎ trasporto	KGF=^GE
⏎ tratta	7g>D<@P
⏎ trattenute	4CGk>E<
⏎ travaux	UAPF@I]
⏎ travel	9TJb?[B
⏎ treasurer	fGGHBHB
⏎ treppenhau	bJKC@HQ
⏎ trip	VgD47=O
⏎ trotz	cHGHCNK
⏎ try	CCJDDh8
⏎ ttc	a>N?T<A
⏎ tu	@nY-"EF
⏎ tuesday	aLL@@YJ
⏎ tuin	YUYF9H=
⏎ tuition	a8E*Y?H
⏎ tutto	N>OHV_<
⏎ tv	U?BJ:He
⏎ tva	b4PB?PL
⏎ tvq	eGGAHKF
⏎ two	RB:?OG_
⏎ type	8l>D<T5
⏎ término	AaTI?HE
⏎ uit	^RBD?CW
⏎ uiterste	j<Z+A?:
⏎ uittreksel	?VYOLOG
⏎ ultimo	WZ@CFCM
⏎ und	KMX>;UQ
⏎ under	C>RXX=X
⏎ une	GTQP8JY
⏎ unit	RJHDaW.
⏎ unles	hHW74>H
⏎ unser	JYE4S<W
⏎ unsere	@8[7aZ6
⏎ until	8VBOJ[K
⏎ up	L[BB;KT
⏎ usage	c]KH;L@
⏎ use	EM7/L^S
⏎ usted	VS8OZB1
⏎ utenza	Y?@BCGZ
⏎ uur	S:>>Q;_
⏎ uw	Ya7]24T
⏎ v	@XJIUFV
⏎ vacacion	;?W_EHT
⏎ vacuna	NHQE?F_
⏎ valable	6g:=6YB
⏎ valid	'W1CJ_C
⏎ validity	KdLMJK:
⏎ validità	K_EJ?FD
⏎ valido	EnAFE=0
⏎ valor	[DM*U;J
⏎ valuation	Z9IUVE6
⏎ value	4]DW<>X
⏎ valuta	RBFb9E7
⏎ van	@Q5UW^<
⏎ vanaf	1ER?SVa
⏎ vat	]DMHS@I
⏎ vehicle	@vHFE4;
⏎ vence	S^H9T:3
⏎ vencimiento	X^K,@3S
⏎ verbale	N0D<UFc
⏎ verbrauch	hD9NEI<
⏎ verbruik	[JRJGH?
⏎ verlängerung	LaTE>E<
⏎ versement	6CF]]AP
⏎ versicherte	L[FY:HA
⏎ versé	?ILaXI?
⏎ vertrag	;QWDZH=
⏎ vertragsbeginn	9dL;ME=
⏎ vertragsende	2bSPR>%
⏎ vertragskonto	<]<A^HC
⏎ vervaldag	a:U6P<A
⏎ vervaldatum	RT>3R:Q
⏎ vervalt	SeC?9D<
⏎ verwarnungsgeld	IBG@[ET
⏎ verzekerde	US[I:KI
⏎ verzekeringnemer	@U]LFKJ
⏎ vessel	JaEB^D3
⏎ vet	9Z_KHK@
⏎ vi	a:MIC;V
⏎ via	=RFV^SE
⏎ vidange	gBIH?I?
⏎ viele	6P^C<GU
⏎ vielen	O?FOXGM
⏎ vigencia	FcT>E==
⏎ vin	9VLC1Hg
⏎ virement	BDJk=B8
⏎ visa	0[G;k<?
⏎ visit	L<DUU>a
⏎ visita	UQM<<YN
⏎ visite	dFUI;IG
⏎ void	)aBD[T9
⏎ voldaan	&>A;{><
⏎ volgende	a3JH90Y
⏎ vom	<?D9WaN
⏎ von	-1Q6p=X
⏎ voor	QGa7]5?
⏎ voorschot	cCBBLDA
⏎ vorauszahlungen	f>C+X;;
⏎ vos	@MIQLDa
⏎ votre	H]RTJ3I
⏎ voucher	FeB77AO
⏎ vous	YPTJN6H
⏎ vreni	XTOV=K?
⏎ válido	Cj=EF>6
⏎ véhicule	T]RD<DA
⏎ waarborg	W^ADCF@
⏎ walk	SYLCM<O
⏎ want	:OR8Xb.
⏎ warm	_?UG@JO
⏎ warranty	<aIGZCM
⏎ wartung	:j?COJ4
⏎ was	L3IMf6M
⏎ wasser	bC>@LJQ
⏎ waste	BHLCaLX
⏎ water	a4K.S?Y
⏎ watersysteemheff	UGJ@WGL
⏎ we	PJIWS7R
⏎ we'd	UI;Q2Ha
⏎ we'll	&%^b_"d
⏎ we're	P<<MULV
⏎ we've	BB<ZbGK
⏎ wed	X>GC?@_
⏎ wedd	^ZJQ<>:
⏎ week	GB;HeJC
⏎ weekly	Z<GbEC5
⏎ wegen	=8]DPG_
⏎ welcome	E?T[@O[
⏎ well	B9bN[GH
⏎ wenn	RVYA>CE
⏎ wer	_W><KGL
⏎ wharf	RO[J@HF
⏎ what	?PVWY;N
⏎ what's	M:aKZLM
⏎ when	<a;aF6O
⏎ why	9AUAdDY
⏎ wie	=RAOaOT
⏎ wien	SBJ8VEV
⏎ wij	SX>KBPU
⏎ wilt	gEZ@>C>
⏎ winter	K,A0a_R
⏎ wir	O=,Hc4^
⏎ wird	FAQa;<B
⏎ with	M>IPeS:
⏎ withdrawal	a;S;9G[
⏎ without	eM=@<IR
⏎ wo	95?<=<n
⏎ wordt	4-gQf>+
⏎ work	JHSCI=b
⏎ worker	?^GW:FH
⏎ would	aMOX9F?
⏎ x	S%4cS8J
⏎ y	9<WKS_L
⏎ ya	AQH?TD[
⏎ year	aCIWJCK
⏎ you	VE8Ha?a
⏎ you'll	:D9jD3V
⏎ you're	_JVO<9R
⏎ you've	?c:QK@K
⏎ your	QXJXF+X
⏎ zaal	N>C<>Bc
⏎ zahlbar	_87PIG5
⏎ zahlung	@GJLdDB
⏎ zahlungsart	FF@>cJA
⏎ zahlungsziel	f4F0O=8
⏎ zeitraum	@39OY>a
⏎ zinssatz	;_P@AU?
⏎ zo	>LABCXa
⏎ zoal	7kCI>K3
⏎ zone	AeHHBGE
⏎ zu	M?FHa;Q
⏎ zusammen	O7U9T^9
⏎ zwei	aWHI:IC
⏎ zzgl	8IMCZbI
⏎ ¤	~J-KG8"
⏎ ª	jKF:C@4
⏎ º	L8@9^?V
⏎ à	aaB:T:.
⏎ échéance	QkM%D1B
⏎ édité	SWONEH>
⏎ élève	PaB?XE8
⏎ émise	S]H>OE=
⏎ établi	@FMJFaG
⏎ último	lJU?)BG
⏎ überweisung	D;>kL93
⏎ ⏎	NSRHG@b`,
};
