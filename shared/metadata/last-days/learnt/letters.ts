// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LETTER_TABLE: LearntTable = {
  scale: 0.05497,
  lines: `!	6D6RW|D
! !	VGUW?e"
! .	^NWSD=5
! a	=4J]8ZW
! die	4;G>ga7
! if	@S6?@;i
! il	UNYL?I@
! je	55S@]BX
! la	<KNIWIY
! le	:YUKbJ:
! the	a5VMYC=
! to	jQC=@6E
! uw	C_NJBK>
! votre	@ZP^=AA
! we	MOK0,^Z
! wir	9XKI_GF
! your	U].Ee<4
! ¤	]*<STFD
! ⏎	2@QUCrC
%	RA=J0~"
% %	JRKH@_>
% .	GgV>7R2
% :	a?IHSE=
% a	VSDZED<
% and	XhBG=?5
% auf	>1<8Ap<
% chf	bETD=FB
% de	b;Q>:^;
% en	>RVKI]=
% is	VOMZBH>
% less	=??CAl9
% mwst	Q>T=LXU
% of	SNDU]<8
% off	)9949~"
% on	B:H?=gS
% p	Ej[7;M'
% penalty	lLNGAHH
% per	eLPMI>:
% skonto	tDG9:6C
% sur	V@>DEe;
% to	F;G@A_Z
% ust	QKLA=]E
% ¤	KI=LCGj
% ⏎	UB?RCm&
.	QV<KVH]
. %	BHHJNfB
. .	aPUC<=M
. :	<9TaD:_
. a	P[L@PSA
. ab	4LKPYB_
. accru	eKKJCKJ
. after	HNaT;DH
. ah	MVOKTF@
. al	XW8UCa:
. all	>2SMa]G
. alla	LcL?>E>
. alle	:6V=RC^
. als	fR@C7Y:
. am	LfLB-?K
. an	S<LJM5_
. and	GOZBKa:
. ander	NBWGWI?
. andernfall	LNdI@J8
. any	ZGH1P6]
. anyth	>_ULGJE
. april	JMF^96R
. aprè	a@XYC>5
. as	nOME@P2
. ask	_<QK@aB
. aucun	[?6IcE:
. auf	eQ2FK>S
. august	TM?<Z@Z
. auto	EpDK8D6
. b	[FRZ=DL
. bakker	aVG@;HE
. balance	1_J;lD3
. bank	YILW@JL
. because	W4N?_IW
. bei	XDZB-=V
. bel	>eKKGL>
. bent	GGOF:Ia
. betaal	cDIHELI
. betaalt	^E@HRLR
. bij	a6WE5KQ
. bis	PFC:MEa
. bitte	:GO&V_a
. book	D[?@7ZP
. both	aEGBHLR
. box	R?ETIJ[
. brandl	mBAE6JK
. bring	Z&;XN=]
. btw	TBaW1JB
. by	[NC<S5T
. c	QSSU/HN
. call	FgL<3VF
. can	cL=30;X
. can't	a6D@AI[
. cancel	PUWE<P?
. card	9HD@XYO
. cash	g>E::a2
. castellano	>_ER;IW
. ce	U=MLSWC
. check	O9DYE=X
. chequ	aHLGCKN
. chf	a>?CRKB
. chi	_TX@IA(
. choose	EhBCB<<
. ci	TLCY9JW
. claim	A5_fDI5
. come	?3ENZ-i
. comme	WV_I?=?
. como	?XSGCKT
. complaint	AI_KZM?
. could	y2>163H
. d	]GO=HBR
. da	aONX9?4
. daarna	COa[FB<
. daarom	^UH=9X>
. dal	RPTETH>
. damit	K[H;bD3
. danach	NTVF;UA
. danke	7_QFTEK
. das	A[NSO=J
. date	R5UVLIU
. de	AUKPT?[
. december	VAP[@S;
. decorso	X[GLGN@
. del	TBA_OU;
. den	>V?@BVa
. deposit	EALCNGa
. der	H;ELSAg
. deshalb	_BRS;KF
. despué	BRaEAG6
. dezember	TIKcGH<
. di	JTNG_M8
. dial	=JD_75V
. die	:^JZaI6
. diese	PTRR9EI
. dit	J=WYBLS
. dlamini	_9TMWKB
. do	BbH2FcE
. doe	?NeG;F=
. don't	/BYYR>_
. dopo	CSb@2FJ
. dr	Z2V<ABS
. du	9XJaO@B
. due	a=KBY>6
. dès	Z?aKDI?
. e	aXBR)?L
. een	_>]SAK7
. ein	TaL>SI.
. eine	Bn=KNG9
. either	4QSKJH^
. el	QLJHcD@
. elle	T@SEXCO
. en	aET=9CX
. ends	E@EHCd8
. ensuite	UOTJUK<
. er	WV1:>?i
. es	CE]2aAF
. este	;GcIXG=
. et	Q>TBYDO
. f	Fj<DJF7
. fall	5WWLUL=
. februar	LEP]?X>
. fees	P8TCaH7
. fill	UA@BFFa
. fin	KTWKIJ?
. first	c.QQMLB
. for	QNUKJY@
. free	:.E:ZWY
. from	YXV6?0Y
. für	__^I,D-
. g	I7QZOGU
. geen	SCQGVX@
. geht	a3ZB?I=
. get	XKI=;XW
. give	6V4Ag81
. gli	EELJbLB
. go	O<ECZAT
. god	7@IV@eB
. good	?:FIeN@
. graag	cCJMGKC
. gracia	KI>AfBI
. grazie	8CEEjGH
. guest	OOUIZM>
. h	FD:_U>U
. half	oPE:4F4
. happy	?F?^S;R
. hasta	=Q?KaDM
. have	NSM<<?]
. hb	aWD=EGA
. he	H<EYJYW
. her	WAI>IKa
. here's	>;WR]Q=
. het	@CGLcAZ
. hij	U<HLYMQ
. his	09[BRCd
. hoekstra	LPFSUW9
. hoor	9]SHCJ@
. hören	@_VIFK4
. i	?Ma9K^Q
. i'd	iMF<BA@
. i'll	H<Na8;W
. i'm	NQ6jB6)
. i've	?LPLa4U
. ich	c=9YBJ9
. if	KXa5KAO
. ihre	F,kOUW8
. ik	f7E>UD7
. il	JCK^F@^
. im	DH]HHa;
. in	a.fBIGK
. interest	_IRM5>N
. is	g7DQEBH
. ist	_V4XOJ:
. it	Kg8I<3a
. it'll	.PJ_X5O
. it's	WQR5>C[
. j	K?NZXJK
. jan	PFSNWH7
. januar	MCDFDWa
. je	EG6QsK0
. juli	N_NQCF@
. juni	ZYO:CT<
. just	LOKA?N[
. jänner	UQT:A5[
. keep	;:<+_cZ
. kindly	cV^?2@4
. klachten	?PZKWKF
. kowalchuk	RN?PZJ5
. kowalczyk	TN@[:BN
. l	XPJ[HL>
. l'abbonamento	7IMGPKa
. la	USJB_@D
. laat	8CUE;D_
. las	WTQF=IP
. last	aCI8BOR
. leave	HHYV7;]
. ledna	J@E@cE;
. let	BGOE)Jg
. lindqvist	TSD=YCI
. lo	Y^<4ZP3
. look	TOR_8I9
. los	J>eALRQ
. love	;NOY?D[
. luego	MUQI?JQ
. lunch	>=EEIFk
. maak	jK>F@JB
. mahnung	oICH5LD
. mai	KUI3HNV
. mail	haN<6C6
. make	l^@4A93
. me	mG?C;?;
. med	XTB@[H<
. member	a6aIEIL
. merci	KGS7aA@
. miss	VWIKM<H
. moving	L4mOKLC
. mr	X;XDAHZ
. mrs	a9A]O=8
. mulhearne	VT<XJC4
. mwst	fYID8J7
. my	Ei745VH
. möchten	AVXGGJ8
. n	NZB>WDC
. na	KL]KPL@
. nach	EWNX7GU
. ne	=DVKaUD
. new	GT52ga6
. next	@_B*q3;
. nicht	PYA]AE6
. niet	M4V>EUa
. no	8L/4xOX
. nobody	5XFXaAJ
. non	"L=aaSa
. not	ELmR1N4
. noth	%LTXaKM
. nous	WT4UE@Y
. november	a6C]NU=
. number	_MLRAD=
. of	T;FQLCa
. offen	WA>Z>KM
. og	L:6[GG_
. ohne	aSOC;K?
. okafor	ZcLIGF9
. oktober	B^D<^S7
. on	BfaG3QD
. once	E]Q<VD9
. one	D/I6KlN
. onze	9>[[UKW
. ook	XaEH=NI
. op	OUS<MAJ
. opzeggen	aBRFCI6
. or	ZEKF>Z=
. order	Cb@:;a.
. osei	GWC^@E8
. otherwise	_+a7:8S
. our	XEF+a_2
. p	L[<J;BX
. paid	JXM@YCI
. para	GPk@3U1
. park	AEEFJBg
. pas	QJ>TYDR
. passé	CRdDGBJ
. pay	k.A."i*
. payment	b<a:>EY
. pensez	Ni?G@H6
. per	ZZWV4;"
. pero	_a6;>HE
. pick	A^BWDM?
. pls	hKC=G@<
. poi	QaUE3A/
. postma	G:B;SBc
. pour	DcJ;6]D
. pric	C9[IBMY
. price	>7RHa[J
. pued	GN/JTVY
. puede	eLECIEM
. può	G;;EQJd
. quartal	VMCD:H[
. question	:?QH^IY
. quien	_C[I;L>
. r	aEHW89O
. rate	q@?9<G@
. reed	7OPMiON
. renew	4{/C0F&
. renewal	E][NJL=
. rent	CV[I8IT
. reply	>EUE7aZ
. return	X9R<<?g
. ring	KaCO1OP
. rs	cTW5P=0
. s	aJ<DJZG
. same	HNST5E[
. sans	eYG4<Y*
. se	OPXZ:PB
. secretary	[@JGAJa
. security	APJ;Y^8
. see	1+M:mWM
. send	I2X;>eW
. september	a8VC6DN
. shall	4UGgQH<
. she	;WPBZHS
. shop	>SIACJZ
. should	UcFEK@8
. show	[fIB5N3
. si	RaR[3GB
. siamo	:QQEHa:
. sie	;?PX_@T
. sin	[a?KCNE
. since	9LHP_GQ
. sinon	ZQZ;CI?
. so	g%0-HFc
. son	KWPFYI<
. sonst	VK^GCF;
. sorry	5>UaY1V
. stay	>fNB@F=
. stock	T%OJLZS
. su	CY<>aFY
. t	XIBLLY;
. ta	TW8=a>2
. take	QF@WU<R
. tax	7ZK]TKB
. te	AM;ja?0
. tell	.VK2[OS
. termine	M]VIDL4
. terpstra	Q;aFTJF
. text	IZQ:;a=
. thank	=-EHaQa
. that	@fKNC^%
. that's	X5E>cXI
. then	BaeD:>>
. there's	1WKXa=D
. they	UBHPX/X
. they're	XVFGW>>
. this	9]VL^FB
. those	f[G?;B3
. ticket	NGQ?^=S
. to	ZFY&6aQ
. toch	GYSMJI@
. tot	SEJA^@K
. total	R>HaAH?
. traer	]?7BR;U
. treasurer	WUK:W<@
. tu	VV@_L7B
. u	?1=CaKk
. um	U<^?DES
. un	]QY@-U<
. una	a;AM[NF
. und	T=T:T>X
. under	YUCLQE:
. une	BVSI=XV
. unit	>cWF?A:
. unles	_BW78BW
. unser	4DOCaaE
. unsere	]JNC6Ka
. until	WU<B6aL
. up	^SJJCJ=
. use	Qk75)<B
. ust	U?aIDL?
. uw	V@HGYTQ
. v	H]H)c6=
. va	b=OM@NF
. van	LJUe<EC
. vat	ODJ<NUZ
. veit	W[UC>KA
. vencimiento	V<JGRHF
. visit	?c@@Q=N
. vom	O:NCdG;
. voor	PSIYPK=
. vos	L<TN^NA
. votre	?W@Mb@N
. vous	=JJCaA[
. vraag	^[=KHL>
. w	?QYFQIQ
. want	PdIIA=B
. was	ZHB[<KL
. we	[TIRM:D
. we'd	QQ5637g
. we'll	A"Y_]HW
. we're	J>:VX,_
. we've	[8J6eW5
. wear	W8EAC6h
. well	5PHhN?D
. wenn	ZQTF7<K
. wer	aVX:3>;
. what's	aZITBE:
. wie	FHgCJ])
. wij	?VKaKBS
. wil	B[TIAH=
. will	W8[[MF9
. wilt	A_KE@QK
. wir	X>LX>MN
. with	h@EFEFE
. without	Eaa?>AI
. would	nNR34>1
. write	_>YFFHG
. x	C@<_UCR
. y	O]P:>DN
. ya	W:RIXKB
. you	CAFKe-c
. you'd	DOVJ@@[
. you'll	-?/de6J
. you're	DaLML7L
. you've	Ua>[ABC
. your	?Z'XhDC
. ze	fY<HBMB
. zij	TQMEUK?
. zonder	UQcG9G2
. zorg	ZaG@QM=
. zu	^@??[BM
. ¤	g-FHXV%
. à	fCe>2B4
. è	b?9F:KX
. über	]@L[;MC
. überweisen	oBE>9KD
. ⏎	aP>UFGW
:	ZP>OP>]
: %	@>S7HiH
: .	c=Q=JM=
: :	4&M'?2~
: a	KM?DPJb
: ab	U@OGDF]
: account	>;bDYMQ
: all	5TMWP@X
: am	M9Y1a@U
: and	=;U[FHW
: annual	:>TG]Ma
: apr	DALDbKT
: april	3B_WK7[
: au	QC>WDFZ
: august	6OAD?Li
: bank	KYKZHL>
: bis	HaV6H<L
: biscuit	[dQD1E5
: c	N]:</G_
: c'est	@N?HQX_
: chf	DOaXPC;
: d	KXI<ZAC
: da	VFSY@MB
: dagen	JKF]6Y=
: dal	gDMC9JS
: das	HVbC7C6
: date	?]EERFQ
: days	iC]RF7-
: de	YUMGJ8H
: dear	9VM?eG8
: dec	^6HMC:T
: december	@Y@_5SN
: dein	RSYDBH?
: der	bMUH=M9
: die	MJcA9GR
: dr	DOEU>@a
: du	:Q[EXCU
: due	.>_>kJY
: días	?9[aK^4
: e	;]M>9EY
: el	9JX?_CQ
: en	Z9UGMKS
: enero	dW?A;J@
: er	EZaJ?K;
: eur	eHQK8:H
: euro	]c:ED9-
: f	5bN<EH[
: fam	=Z92R=b
: familie	:RWXYEJ
: feb	aC32<ZT
: febbraio	YP?>HUF
: februari	aXLS:@B
: february	e=P]-CP
: flat	;^BV>JN
: frau	GaG<4^?
: from	1pD?&@_
: février	F=VM]>N
: g	8iHEPR3
: garage	RUIBYJ?
: gb	=cDDVE8
: gennaio	W7]</UU
: giorni	S8aHBLY
: h	JUHRL;S
: hasta	PTYG;F;
: het	UT@IXMF
: hi	SG7Oa6L
: hora	CdCG9GQ
: hr	F7XU?Ha
: hrs	7JVFTB^
: i	@:N^YFK
: if	@8eGbH9
: ihr	HIgS>H;
: ihre	EHPGaLA
: il	aOTQDN:
: in	YNG=HAY
: information	?ZPNYM?
: it	B?V^D]C
: j	VWNMF>J
: ja	<^W=YC3
: jan	aX=IJL:
: januari	A16YTUX
: january	TMAJM5a
: janvier	OVG9KAW
: je	WRII;JZ
: jour	]@[T:TD
: jun	ELOIBNa
: june	<mB-FAS
: k	TJLO>CZ
: ksh	YYHAZE4
: kwh	aHEEWM8
: los	A>PHUK]
: m	?]D.^<R
: maart	UQa9A>>
: mar	9A@GT^W
: march	7WU/A&i
: marcu	J>[YCHR
: marzo	P[LR?JJ
: mateo	>ZNK[MP
: may	L;H:N7i
: mese	V@LHXLE
: mo	XCQB?CX
: monate	=H]D>L[
: month	=O_C>DV
: mr	DG5NV1a
: ms	VQ_G2CR
: must	Y^MOIM>
: mw	K_==9]9
: n	Ea6U[?<
: net	iMOJBNF
: nil	,NJWh?;
: no	aj+R07O
: non	^X<WO>0
: none	20@9aPf
: not	m_>H3K9
: nov	9<MJaK_
: november	6mDFVG3
: nuria	fYEB5D:
: oct	^[H9MB8
: october	?b@I3>I
: off	@RXIV>D
: on	TdC90;N
: one	BYRCM_<
: p	,N_X3@a
: page	<HNCFId
: paid	@HN;cMO
: passport	CLLE;Mb
: payment	jBL:1CU
: please	M>=HfJO
: pln	b=DAPL:
: pm	IFW3a*U
: r	[>DUM1L
: re	<3TOpG1
: recibo	^H?LRNF
: remedio	=NPIZNU
: rs	XS=]K=:
: rue	>OPCaLa
: s	RMF5FE^
: saturday	Z;?>d7A
: se	DT?9NB^
: see	aXK>MD<
: september	AaF:ACX
: si	LP[J?HP
: sie	@Q:]aK@
: smt	LCEPDKa
: su	U<>7[aL
: t	9aSSa?B
: tage	cPCV4A@
: ten	EGFCe?G
: th	W^IDYG0
: the	iaS?7;?
: thursday	DCVLKCa
: to	X@?SICU
: tu	3aYH:C9
: tuesday	W>IBB<^
: u	MP;VQZC
: uhr	W;C9%Hm
: unit	WPQJRI<
: uur	[;?Q;Ca
: uw	<:aSXIN
: votre	ISb.=ZK
: vous	4QHBbHS
: we	<PaTGQI
: we'll	:NWFaLD
: with	JCJBCCb
: x	b8C>5A[
: y	B<HF>Hi
: you	CR>8W[T
: your	:eLAaK7
: ¤	NODgY)A
: à	KNVEYH;
: ⏎	AV=HR=m
;	UPaEY7F
; a	^=]L@L:
; after	RIYT:AO
; de	DT[JQL=
; der	P=WJCNX
; el	:LTIVKW
; es	HMeH=MA
; if	HfWG@K4
; il	X@TYAN@
; it	E;Rh:@I
; la	PRJAaJ6
; le	_J@LRMJ
; no	VRFC?Ka
; otherwise	[I]CFC6
; se	M<hLFN>
; si	McBKSM@
; the	HaMIb<"
; u	<aIILKV
; we	<3bEYGW
; you	LE=W]EK
?	^Dm12aC
? ask	_ERAVG<
? call	O,[PLGX
? cancel	AaXE=99
? dan	OWN:MVG
? dann	1UY;ZW=
? even	PM_JCJ;
? geef	TCRZ>LH
? if	]WTICJ;
? la	d^9G;H>
? laat	:RS[MDG
? le	VZSB;JD
? let	5ObBEBO
? no	1Ge9ZYI
? reply	JCT@Y?Q
? ring	W[PDED>
? switch	4ScF9:Q
? tell	JDZDZ=Q
? thank	kINK6DC
? the	]P@D;RL
? then	JIREa?P
? un	4McIUB2
? we	d<Q?5_3
? we'll	X^HF=O>
? yes	8WPGEXM
? you	OLNPP@R
? your	BfNJKA7
? ¤	QEIJYZ?
? ⏎	A7O2G~G
a %	aCIF?Z>
a .	KeCMMBB
a :	NBOIC9a
a bill	)BLSH_g
a bit	MHFWO?Y
a c	ZE9MZ7G
a call	^aU:99/
a car	OTF]LC4
a card	q97<)=_
a cargo	HOT:aE?
a carico	H3H4f>N
a casa	MIJa8[>
a case	<6F=?o8
a certificate	M?KGIKe
a chara	RgEV9B-
a charge	^8dA;FF
a check	TG7h@?@
a cheque	UI?p%7'
a chi	PCTKB_;
a claim	6_Y6U;F
a close	KeKGJB<
a collection	kFLF@M<
a computer	@ZNHaH=
a copy	=KT^<BT
a courtesy	:>^?XYP
a credit	=ZF]W@-
a current	Bn>MGJ9
a de	9WVFYKF
a different	HO];[GM
a direct	RBK<aF5
a domicilio	WSKWAJ?
a febbraio	KGaKDKE
a fee	@b@>9RS
a few	QMW;TMJ
a final	Q^FU6K:
a fine	bDIJHQI
a finger	Y0aB]B7
a first	BGF^@BT
a fixed	W^QHBK7
a fortnight	VYR4U8C
a free	OU<>N].
a fresh	8hD6JBQ
a friend	7KA?ac7
a full	?YC:?Q]
a further	DRl>UD*
a gap	aD;K^F9
a giorni	b@YH=EF
a good	^:YX=:L
a grace	J=dLEMD
a h	MMYa=I9
a head	bII8SU,
a la	VLWHO8J
a las	aCQGG=T
a late	S[KIPF=
a list	GCL@IMg
a little	:KCR4aZ
a look	3]?@YPL
a los	I;C:]Gb
a m	E[J>WBS
a medical	8dJEaE>
a meno	T5fI9J8
a metà	WR@A;>]
a mezzo	I<eMIOF
a month	.a_@OSC
a month's	@7EJ@Gf
a más	m4aO)@?
a name	8;JFEVd
a new	Kt@=%:L
a notice	bWFKHKA
a pagar	Y5N5U?N
a paid	8QbEXH@
a partir	KGQOWX<
a partire	AbGMJNG
a payment	Y3C<W@Y
a penalty	lVRA5<2
a penny	SaMED:<
a percibir	EEKaEJE
a photo	PFF@B?d
a place	g<632+a
a plan	NTZHBQ8
a posto	/@AImJ>
a prepayment	l:JFB>:
a presto	H[@F=WT
a questa	?TWX9FA
a quick	;fWE>?@
a r	T<STRIB
a rate	aKOKFLF
a read	ZAH?_J<
a refund	;ED-dYV
a restrict	aJLLIMD
a review	aVEB5@O
a s	dBN@O>E
a saldare	gIFA<GB
a second	]D@N3[K
a service	=N[IDKT
a short	<OHZG@Z
a sign	_=ODD@W
a single	Ah:EaN:
a small	eX>77J?
a special	XXDPED@
a student	TKDF=G^
a su	0WTbVF<
a suo	IFGgDCN
a tax	Q@LAAaT
a tempo	O?9FWIa
a term	HJbJFJG
a thing	7VUUTIB
a third	LXVLFS@
a ticket	]XJGA@E
a todo	P?9_MDH
a tu	@;cEXEP
a tutti	Y2V:6LZ
a u	bFBGLFP
a un	@XSHMGP
a usted	PDaKELG
a v	@[]NAMC
a valid	PdKNJJ?
a voce	<P[JFKQ
a wait	C[RYJJ;
a warrant	kAJD8@G
a year	,On>QN>
a ¤	C=ZUOa?
a été	P91Xa@X
aalst ⏎	VUGEJW;
aan	O[Oa,HK
aan :	JJTY8aF
aan de	UMK7GJX
aan euro	ATYKEL=
aan huis	ZEF?6Da
aan je	FB?_VJF
aan ons	_:^@EIQ
aan vast	E0Z@<aS
aangetekend	UTPF9KM
aankomst	ACFEWEa
aanman	X?>DaL?
aanslag	]@M4R@@
aanslagbiljet	bGD@MEG
aanvraag	>SGY@>Y
aanwezig	32CN>=k
ab .	8Gc@LFa
ab :	-Z?8h?O
ab dem	CYREO=Q
ab uhr	B-D61Xg
ab und	HHUI<HX
ab ¤	5>D<;m7
ab ⏎	]W3KJ4:
abajo	fCLIBKB
abara	GSPX1CW
abbey	N?CSEF_
abbiamo	JF:QZ@[
abbiamo ricevuto	?;8BaHa
abbonamento	AfQ4FY"
abbraccio	H2X=NFZ
abbuchen	dKLH?KJ
abbuchen .	dKLH?KJ
abbuchung	_D_;5@F
abbuchung :	XVTB<IC
abbuchung ⏎	]MOJDG?
aber	b<YFY;;
aber nicht	;eLLBLA
abernathy	]Q@?OEP
abernethy	T:^a8E?
abgeben	VU6<7>[
abgebucht	.IV3gAa
abgebucht .	14D:eHd
abgegeben	93=U;=g
abgeholt	PV@;Q<S
abgeholt ⏎	NWA@G>W
abgelesen	aC4D_K?
abgeschlossen	=FcIYN<
ablauf	KfH@O?<
ablauf .	;aeF<H5
ablauf :	BfFJCM:
ablauf der	P;TJ>M]
ablauf des	ZX@NPHF
ablauf gekündigt	RLbOLO>
ablauf uhr	EdHJEG9
able	Zc;O1O6
able to	Zc;O1O6
ablesung	E8Q[FC[
ablesung der	JADW>Ga
abmeldung	BR6[ZLW
abn	SMTMUI:
abn ⏎	SMTMUI:
abo	PJaOQD5
abo bis	IEdOLN@
abo läuft	L?aXGOF
abogada	aB@KBOX
abona	S857h@8
abonada	0_QB]H@
abonada el	3aAGYIB
abonado	9fHXNB2
abonado :	C_;RPMC
abonar	a>?5La;
abone	lED?2HU
abonnement	6la2@3=
abonnement est	@RaIQDF
abonnement se	@]VJDK;
abonnement ¤	ZE>BNIH
abonnement ⏎	MYUKCK>
abonné	SEgC6FJ
abonné ⏎	KP]I?JL
abono	L]N[61M
abono en	>BIdEGG
abono joven	Bo5DDB:
about	"WBNQ9r
about .	YAKQ?aI
about a	EaUE@>N
about february	5=J<f>^
about it	U@DUQEJ
about march	@?YVDVP
about our	lIKDDM>
about ten	V<OIIMa
about the	+DHcI6g
about to	/]GV<7N
about your	GmTRB:"
about ¤	BW9ACJa
above	_ZF&?XB
above .	aDUJ@KO
above the	[CA8<XV
abrazo	9RQ;X;Y
abrazo ⏎	:NODbEO
abrechnung	TM2_@?B
abrechnungszeitraum	U@:XXI;
abril	=WNIVOO
abril .	RTULLM<
abroad	9[_V?S>
absagen	;@SUFI^
abschlag	T:E;dF5
abschlag beträgt	aDAEPK?
abschläge	aA>@WE@
abschläge ¤	UG?PXLG
abschnitt	FDC8:;h
absent	9=WBGX]
abteilung	]a=IEH:
abzug	oCLN4<B
abzug bis	lKJB@GI
ac	aAM>FFa
acaba	>bL;V=/
acaba el	A]Y<<>4
acacia	8LUY3YK
academia	X6<SXW5
academic	L5>X;Ad
academic year	P9>Z=FV
academy	ZNCU@>F
acc	_<D:U>C
accept	F%Rh]QC
accept .	QLWa8G?
accept by	:GLW?bH
accept it	J;ERE>c
accept this	8IG@SaS
accept your	>;@YdH=
accept ¤	jFLA>BC
accept ⏎	IBKXVD?
accepté	^RC@BFT
acces	QjJ=L62
acces to	VTTCWH;
acceso	YaPD;I9
accident	@TGQIWT
accolta	N=@_NG;
acconti	cCE<RJD
acconto	b@DOHE>
accord	@HEA9aa
accordé	VTB^>KA
account	L2Cac>I
account .	Aa;^[(/
account :	I8NXUBS
account and	5@KNbaN
account are	;YWa8AE
account as	Y8DaLJE
account balance	2=I"vCC
account before	]JXB:U9
account by	fG6u"."
account clos	C>JTcG=
account ending	J;WXPFJ
account for	]LR0M;K
account goes	jAM>>L>
account holder	S>MA:Hg
account in	HEHNW];
account is	I0:@sN:
account number	SKF."Fp
account of	C<J/]>_
account on	F6HXlM3
account statement	ACGD:Jg
account that	=_A_AG?
account to	o;G>5C>
account up	cDFRIJ=
account within	KJKYTK>
account ¤	kGJR6D5
account ⏎	TBRD42l
accreditato	4BBj>JH
accredito	,<?n/<V
accru	^AHP6FS
acct	e3<<[;/
acct ⏎	aFIJNDA
accu	AdKEAF@
accuson	BCODcM?
accuson réception	BCODcM?
accè	JT^CRC9
acequia	aE[G9ID
ach	<;eO<K_
achebe	PSRGY;F
achebe ⏎	T<K>ZFW
acheté	=cQE>DD
acheté le	FaGHDFH
achetée	7a=I8a6
achieng	a?G<GYG
acht weken	:ROV[IQ
acht wochen	UUJKXK=
achter	RSHEG[;
achter de	EVQF@a=
achterberg	LgC>ER2
achterberg ⏎	KaGNL@>
achterstand	O_>K=NJ
acknowledgement	=KK<ZLa
acompte	j?AX%N5
acompte de	KFGZ;TE
acorn	T5@MQ8V
acorn nursery	A=D;aCa
acqua	VUG<QHS
acquedotto	L?DVMD_
acquitter	lGHG<KG
acquittée	&[F5v?B
acre	WhH=<G9
acros	Z8F@:[S
act .	V=IK^NE
act for	@;KA=__
acta	?6@=ZEd
acta de	=>JEYL]
acte	SRCW@V;
action	?4Ha_EZ
action is	>HB@XI^
action need	9GMa[H6
action ⏎	<GLPDMc
activa	=KVE]IT
active	?hFEQB4
activity	D?C=GPa
activo	;ZNG]KG
actual	WAgT)CO
actual ¤	^@EJCMW
actual ⏎	Z>YKAKa
actuelle	B>aKAJW
acuerdo	S?VINLS
ad	UW<AKIS
ada	Jf;C4FR
ada lovelace	@j=F8KB
add	rG=80^5
add a	E?GT?bI
add ¤	d@A=J[8
addebitata	;?iKTMG
addebiteremo	@MaNILC
addebiti	?OCEOIZ
addebito	;2]7o?2
addebito diretto	H;BBbID
addebito in	ELUB^D>
added	c<RT?>H
added .	gJMJ=HI
added to	aB[R7F?
addition	IFNAIMa
additional	aCB7YAD
addres	,a1DFXa
addres .	<JEF^HV
addres :	NDHCPJa
adesso	S@cLFN?
adeyemi	@JLRiIF
adeyemi ⏎	BNPDdLC
adhérent	ILLPZV9
adhésion	CQaGSK?
adicional	a>VLROB
adicional .	W?WNUOC
adjust	9,KWd=R
adjustment	C;MJcGO
adjustment ⏎	>IWKaOV
admin	aA@KME@
administración	a4P?[EC
administración :	@HAIeKQ
administración de	_E_H<NB
administrador	_GTDMM>
administratie	]LLGOG9
administration	L7P<=Xd
administrator	SCPZ9ED
admission	W-?;OOa
admit	VaB=:7J
admitt	H9IC^C[
adresse	MCYC^G;
adriatica	9JFWaGX
adult	>h0ZCLB
adult ⏎	=VHR@UO
advance	YL_[B28
advance .	@DeNHMB
advance on	DdEEYJ9
advice	0RIv/8H
advice ⏎	#NMv.?M
advise	HcIA=GD
adviser	JYGGVS@
aeschlimann	YRWEBN=
af	EgJ2]75
af .	UIQ>VCR
af op	@oA=K?7
af te	^8TASD>
af van	2XS:]H<
afbetalingsplan	gG@MDOJ
afdel	@P[UYJ=
affect	B38;=Cu
affect .	97D>AIp
affitto	fAOG6E;
afgegeven	;fIDLF8
afgelopen	8cNWAI<
afgeschreven	d3KD7IT
afgesloten	]@<@OC[
afgesproken	IfDI<J7
afloop	TTWN@MG
afraid	C]aU9H5
african	[MKV<MH
afschrijv	0Bd?^DL
afspraak	8TJHaFQ
after	aaJ61KG
after .	MPE7HOa
after april	F]R>::T
after days	@6abCIO
after december	YMHT<^2
after due	hIMB>ND
after easter	JVaJSH:
after february	G]@>AWT
after it	cSHGCMF
after january	TJD=1i*
after march	_]62QU;
after that	KeZ=(@D
after this	YHZ>JQB
after which	RaICPK<
after year	8_KE:aQ
after you	CKaY=J8
after your	UGNSS>S
after ¤	bNNKIMG
after ⏎	I^?=TY*
afternoon	GUF5O8[
afterward	KX2>8I]
afterward .	QD>D?@f
afvalstoffenheff	TFE:ZDB
ag	WL=RPFQ
ag ⏎	MO;QYNO
again	MSI;R.a
again .	MZZSP@8
again before	7aLCZKG
again by	9<?RTGf
again for	RP]E>J=
again from	99H;9Rl
again on	MVG;HFX
against	WRO<RIH
against the	5VTEEMa
age	A;H:ETr
agence	@HVPJTV
agence de	K?YXFX@
agencia	e@5[9I:
agency	MNBRM5T
agency .	hCICRL5
agency ⏎	EPHWS:L
agenda	NKRX<UH
agenda :	_VRKEK9
agent	KHLROc+
agentur	>HQHNN^
agenzia	iMHE<D;
aggiornamento	EbJHEK<
agm	aFHHB9R
agm on	aP;MQ?K
ago	Dj@EC<?
agosto	?W[HKFM
agosto .	M?hNKNA
agre	RP7c+%W
agre .	.IATOCe
agre to	OaIK4>V
agree	kKAO4Q?
agreement	9hU;J0P
agreement .	_H[FFM?
agreement come	:kRE=K8
agreement has	D=bC_OD
agreement is	DZW>bJ4
agreement no	?TKBAI]
agreement sign	9QEG>Fb
agreement ⏎	=fG+42Y
agréer madame	;TMJUMY
agréer monsieur	aHTKEMC
agua	Y;SPLAQ
ah y	LQZGHD<
ahead	QEV<NIZ
ahead .	:KWMWFY
ahead of	R3aBPF[
ahmed	B_EKEY5
ahorro	U:L_BLD
ahí	IUQAVC9
ai genitori	^@MGQM<
aid	Bb:@Z=M
aid at	InKJIC0
aide	;FJfCTA
aids	AaIFOT;
ailleur	?_PLLKB
ainsi	N?UOJWI
air	QVD8JMT
aircon	aZVH?J;
aire	E:QBVGX
airport	2LHVhID
akela	d><9R<H
aktenzeichen	:>EZW@S
al	JZIB>OZ
al .	S@TVLQL
al :	^FIG6I[
al aprile	]]KI:E6
al banco	>ZTGYJA
al betaald	]Z>U>LA
al cliente	QP[D=JP
al cobro	=eWC8M?
al de	OQ;H<Z]
al dicembre	<BKTbBP
al día	TF:CPI]
al febbraio	0QX91]W
al gennaio	BW49E2f
al giorno	=cTEDJE
al giugno	OYNIRH3
al maggio	<7]FAK]
al marzo	KQS?KMO
al mes	5cUDB:4
al mese	;UaC?X5
al numero	3BVGdH3
al per	a@HF9G]
al più	A8^WNKM
al ⏎	NaBZ*)W
alarm	=mM,I1D
alarm monitor	IWWIGK;
alarm ⏎	AMKB:Aa
albacete	UPIW<[=
alcuna	7a?ITMa
alder	eQK?/<Y
aldou	_JVR:AF
alert	>BGFVd<
alguien	Q4P_7IZ
alguna	B;aMHOX
all	'FFT_ZV
all .	NE?MD1f
all at	MWKYZ8/
all day	9QIGC?e
all in	T?_IEIO
all member	H=H<VF^
all of	L,SWDE_
all paid	1YAaP:B
all set	D9N=>Hf
all staff	9^=]>CG
all your	GM:.cWA
alla	@jCM:8S
alla scadenza	;XLJaNE
alle	FBQ7HRf
alle .	<aQ?2<a
alle stesse	FCeOMOA
allegata	i;VG8LE
allegati	gEH=>KE
allegato	u8><7BM
allegato .	fLCLHIL
allein	AaKLHK;
allen	_:]FLK1
aller	=Sb>=KP
allergi	V@JKIF]
allgemeine	DOA@ZGU
allo	WF:;T@V
allora	?ZPLCMN
allotment	PVaHI:E
allotment plot	WF]EIJ9
allotment society	C]@GUHH
allotment ⏎	?YD[1DX
allow	G_?]?3L
allowance	EONqF='
allowance ⏎	O@J_VG:
allée	GVI[IJ@
almacén	UANNL?W
almenara	7ZE?dD>
almendro	a=LG6Ia
almeno	L<lIHI?
almost	6p96^@1
aloi	T[CD8IV
along	NgPX/K,
along with	NZOa8H9
alor	WWY@;I:
alquiler	WEQ9BE^
alquiler del	gSAGBK>
alquiler ⏎	bSJF>KB
already	G;:XPT_
already paid	_XFW6EG
als	[NaK;O?
als de	Z9TZ>K>
als je	>PVJGIU
als tage	V@K]>NG
als u	BYiN<B)
also	rBVNL1+
also bis	]_V<:B1
also nicht	JP6]YNF
alta	=][M*3S
alta ⏎	ZH=];GD
altdorf	ZPORNH?
alten	8GQECFb
alter	HSK?UJS
altijd	^+^I;FU
alto	U>DA6Jf
altogether	k<ZH:D;
altri	EOZLO:I
altri dodici	D:iLKL@
altri mesi	:[[E;C<
altrimenti	eQECUC/
altrimenti il	^SAJUJ<
altro	/JaQWDF
altro .	:;GVZK[
altro anno	<4sJ>J;
alumna	MIOWT=F
alumna :	SBD<ZC:
alumno	l?N8ND5
alumno :	aBHBWH?
alway	DJaWC6X
alway .	O2]RH@Z
am	AN=MI?i
am :	EgGM*6D
am ab	]@IFWGR
am and	;@R<>Ak
am auf	JEHa?JE
am dienstag	86RCC[[
am in	<<XHILc
am montag	QVVJGM=
am on	B^;8H[Q
am pleas	=VLSNGU
am pm	LHJf:8B
am samstag	IM[H^H4
am tag	9cXEBF;
am to	D1AG9Mk
am um	aT5Q/CO
am und	^VID<HC
am von	A4U8fTP
am ¤	QFK?]JC
am ⏎	K_3<PFN
amalgamat	X<C4a7M
ambulatorio	]4=;M>a
amend	9?cAEJ[
amende	JDTAUa9
amende minorée	gGEJDC@
america ⏎	L_NNMM=
amica	TP>YPG<
amici	4ZOC?WU
amis	Y5RYL>;
amministratore	VCR?AD[
amount	D@IpS?C
amount .	cMLT@N@
amount :	-SYZP:X
amount by	iALR6F=
amount due	OBFaOB?
amount is	<DGUdI7
amount payable	UaLOBI1
amount receiv	4HM<nK>
amount rs	XXKIQJ<
amount will	>IKZaJ9
amount you	CIO:dKK
amount ¤	B<A]W7P
amount ⏎	_6AZ9LT
amparo	4_9YKAO
amrani	QT]P:HD
amt	_JRW)T3
amt für	QUB]7;8
amtsgericht	[?HNSBH
an .	RKS[Z83
an :	DKLOP>Z
an account	T^99;a<
an alle	PZM=:9Q
an au	D=KJbNG
an dem	N5aSNHX
an den	@2CO^J_
an der	X[IGN>?
an die	YV=<X7R
an end	LXPKH8N
an engineer	BRWGE@X
an entry	L<NNNNa
an envelope	dLH]BF2
an hour	:;<Q2^d
an ihrem	;i9U;G3
an initial	cGOFGMH
an instalment	aDWELOF
an invoice	Q>FBNb9
an offence	BdNIDCG
an sie	9?Nh?E@
an uns	=YHL]I?
an ⏎	QGaHRI?
anbei	cCN=KHJ
anche	?Z^DAQJ
ancora	^EEIa?)
ancora fino	F8GKeJ<
and	LU?BG[[
and .	S/TRL:Y
and a	M@IMIXW
and addres	G?LFGHb
and after	@aWFFa3
and again	N9Q=^@M
and all	?EO[^6C
and am	CFP>?De
and any	dH@GHHC
and april	aAA@2TW
and as	=[^MAM:
and back	M<H?RXT
and benefit	=DHKJHb
and bring	CaOD59Z
and can	[>KDEOa
and come	aCI9S>S
and cost	I=]XR<J
and december	R.NJO6f
and don't	V5MFYU5
and ends	9f1FXCS
and february	">84Ubg
and for	8V7ESGa
and get	6=A-5sJ
and go	a>OA]J9
and has	e?SA<HL
and have	aR5G4QK
and i	[AO[6<J
and i'd	BYYZ<FH
and i'll	S1KiNY/
and i'm	jJE?AE;
and if	Z5aAa<6
and includ	X]b1<D/
and interest	g^P46D2
and is	d8nU%6J
and it	^@LLHJR
and it'll	BH[TDa6
and it's	RaUP:G2
and jan	dGM:6^;
and january	P+<O3Ve
and june	92cGeL5
and keep	KJXD?a;
and last	Jb<GAJK
and let	@YRVKIO
and look	W>SHHYK
and mail	HfGE=GG
and march	9/P'TSt
and may	Z<XB@aG
and mr	_UD149R
and must	JTGZIZ5
and need	Z3R69?g
and never	hULF:I?
and no	LcL3SE>
and not	W]P673N
and noth	RF=Ua<I
and november	T7KSXCU
and on	N=>a.?a
and only	J:SaY@T
and open	M?JE=Eg
and other	G=VJKLa
and paid	;CLGiHJ
and pay	XEL/*gA
and re	D>[F@TX
and renew	G2gN@KJ
and reopen	==YCTXa
and return	WR8>>TX
and runs	5eWFRK6
and see	@OIIaZA
and send	B^@5Q:W
and shall	:P[XCJR
and should	4DItO84
and so	XbHSQ>&
and take	DaNaNN*
and tax	AGLDKIb
and tell	8M?VQ>]
and that	ODV>Y;X
and that's	<_DUa:%
and then	TZV0R-J
and there	>@FM^AW
and there's	@9N@MRf
and this	[>FKVKM
and two	CaRD[G;
and we	RWaR?FA
and we'd	Wg=E=N7
and we'll	K8K@.uJ
and we're	9=U]?Da
and will	";Vc]OY
and would	e<FQGI>
and you	X[>ENSA
and you'd	O]PA@AM
and you'll	CYZ:-C[
and you're	LVa]0:E
and your	Le1+aBF
and ¤	]=ac@<5
and ⏎	jIC:H;H
ander	TJa9V=.
ander wordt	I?gIEL?
andere	PHL=aCM
anderen	Q00>bXZ
andernfall	ZYa?<A3
androhung	hI@JBOL
androhung der	cJDJGOL
anfahrt	]TGD>JY
angabe	M?@BJJa
angaben	NE:D]MY
angeben	fCGBNJ=
angebot	+C=11sQ
angekommen	IHHX_D7
angekommen .	TL:aSH?
angela	@AaJTNW
anger ⏎	S;IFPEX
angler	@EQB=>_
anil	TXI<UAK
animal	[eH8'4J
animal servic	?cJHFED
anja	UN>XVFJ
anke	^Y>V#:S
ankündigung	dHHK?ML
anlage	YWHU>ME
anlagebetrag	;eB@>UA
anlas	ODYGYM<
anmeldung	<6_=X]P
ann	VMEA;B]
anna	;dLD?D?
anne	[QI>:CV
anneli	db-L<=A
anneli ⏎	QaBQP;@
anni .	<SKSZVK
anni e	J@gNJNJ
annika	HZHAA4a
annika ⏎	[TJT?CG
anniversary	R[MMIL=
anno	C;cEaF>
anno .	KBbCWH4
anno e	PTLJ@MW
anno in	MIaZ8L>
anno ⏎	D?QFaBF
annual	@PS2NDg
annual assessment	kKMGAL?
annual fee	d2I6WY,
annual general	<NYDGL]
annual meet	I8@9JBi
annual multi	?aQJJI:
annual pass	LdUE?;:
annual premium	PGZC8K[
annual service	HOMJ]L@
annual statement	9EI64Jq
annual travel	BL<LCXX
annuale	CZ_DIC6
annuel	URWGKE<
annuelle	BKaCRRH
annuelle :	F@aHFKX
annuity	3KLjALN
annulation	==DJQOa
annuler	D>7DL^a
annullata	>A<ClGC
annullato	===WlF@
annulé	>4]AiB8
annulée	?;=;iAN
annulée le	:KMEgMK
annulée ⏎	5IHDkHD
annuo	6XdEQI?
annuo ¤	:?cKZLK
année	V2WMBGa
année !	?;VB>Gd
année .	PQ^MUK3
année et	>MXKKLT
année ⏎	UB<VOJW
another	>cj9N5=
another insurer	8Y>K^J;
another month	>MiJ=I7
another one	=KTFcG:
another season	@ZWLHKD
another six	K>dMKLC
another twelve	L;hLIM>
another year	PJa=J;O
another ¤	cNHIGG?
anouk	M_NL>D:
anruf	?W^ABW5
ans	I[BY>SM
ans .	CMLaSW3
ans ⏎	JTVG=PR
anschlus	]WAEIa9
ansonsten	??aDB_<
answer	GEMK2Pd
answer within	UOaLHK=
ante	aQRR"JL
ante .	PGB;XA^
ante de	lNWO%F6
ante del	^NPT"OL
anteil	V5PB_@0
anterior	VLQ>WP2
anterior .	[@RENI?
anticipación	OPaH;I7
anticipación .	PWTJEI?
anticipación a	?GfONOF
anticipo	YKeH4I?
antrag	:N>^H8^
antrag auf	=d9VYD1
antwoord	TAAD@A^
anual	^Jc;=?<
anual ¤	@Y[ERE:
anualidad	9JbMEMT
anulada	/=>>uC4
anulado	>E<EiGG
anwesend	>=CG?Bg
any	6LC=WoJ
any branch	rLFA;<3
any day	:=NbTCB
any more	<HF;^<_
any of	<RKXVXE
any other	D?9MJa]
any post	c^FB4HC
any time	EJL/PXX
anybody	Co<Q1<J
anyone	P8AK?hN
anyone who	K3LR=aU
anyth	FJ<PV?Z
anyth .	0.EG[Bn
anyth and	E7@a;N_
anyway	JaQIAO?
anzahlung	x06S)2)
ao	ACTb<JI
aoife	PN^SHD;
août	LYPUO=2
aparte	V@QGVIC
apartment	?VWBOUI
apartment ⏎	MK]E?FP
apellido	R_DE=FJ
aperti	QSBN@aA
apk	7[;E4I^
apologi	3FK_TG]
apotheke	EF>a:Y=
app	aNZJGH>
app .	NN[]9ND
app or	aVJLBJI
appareil	@_PKBHT
appartement	dI56W;7
appeal	;J:"kMY
appeal .	MSH?H[N
appear	T-C5XRZ
appear on	]6Q<]B6
appel	gCQ?JH:
appel de	oJAA=I=
appli	E_SBO]4
appli .	WK83?_J
appli after	AeKFFJA
appli for	YBK[?BQ
appli to	[LK?I^7
applianc	?KCT2VZ
applianc ⏎	9GFC9Za
appliance	7f>>[A6
applicable	XXLLOL@
applicant	+9D[2Kq
applicant :	5=Ea2=g
application	HT>J-Kg
application for	jDJ2CEE
apply	HSPM6^H
apply .	/:bXNaA
apply again	]FC@@JX
apply for	S]VU03=
apply from	Q>BBM[Y
appoint	8<VIIEh
appoint my	:?KIIFi
appointment	:1E3#Q~
appointment .	D?KIEFd
appointment is	GFGJEGb
appointment on	@=MI;Ji
appointment ⏎	GCHLHKd
approv	8=BtFPE
approv .	A6DVCab
approv on	VSIV?HL
approv ¤	;AKj:C:
approv ⏎	5JFpN8<
approval	HZCRNX:
appuntamento	JLNG<Ka
apr	M?:GKSc
apr .	7IIYNBa
apr jun	j@HCFI;
apr ¤	YIJXGE?
apr ⏎	T]@5SGH
apre	<SbK?I=
apreciada	N>SY<LW
apremio	aHHKGNH
april	HLQPB7f
april .	0UbTJ6T
april :	(DF8sFd
april ;	a:HEEYE
april and	=>R0iZI
april at	?<XKMMb
april en	NPSLYM:
april if	8EWIEO]
april in	:5ZDJaY
april to	6HAV:Se
april und	@SaLJLG
april your	BIaU3CU
april ¤	W3LVC9U
april ⏎	=MVP)<f
aprile	AXV=@SM
aprile .	@YTE4EP
aprile e	LK^MEM@
aprile ⏎	ENRCR];
aprobó	WD>EWJN
aprovechamo	E@aOYOM
aprovechamo para	E@aOYOM
aprè	aRRLIL8
aprè la	cJTM>LC
aprè le	6fMOPA2
apt	JNR?TKW
aquarium	TFA:QHW
aquarium .	RHI;CIX
aquí	[HT@4YH
aquí .	^R>G=a=
arbeid	IY>C]>J
arbeit	QW;T;IY
arbeitsprei	:cO7Q>Q
arbeitsvertrag	@g<?CIH
arcade	AMM[I[@
are	VYL@CHV
are .	GAVQN=Z
are a	CN@<N^T
are at	9]KIKZR
are chang	AG]?:E]
are clos	I]XU?G7
are due	W0BQ'3i
are entitl	<XKUCLZ
are free	1[OC<A^
are given	VBC@aCI
are giving	5QEHWJW
are going	;SGIJb;
are hereby	b9KI?JQ
are in	N1Oa^F@
are includ	AQGA]W>
are kept	SUOEA<S
are no	6X98c9S
are not	HJUNa4J
are now	]>aEBEI
are on	Q+]6SAa
are over	EbD>Y><
are paid	VSF>RAK
are payable	W;QQ2=T
are ready	SRJ6U;Y
are requir	SQCZ7@Q
are review	DGaOXO>
are send	87Rd>XF
are sorry	;SKQZII
are still	CJVL^X0
are the	=9Z]AF]
are to	IFXi5E:
are up	Sl?LAJ8
are you	8VCI=b=
are your	YBW;MIU
are ¤	o??1[L.
area	7DUT,^a
aren't	N]ACX=E
arequipa de	;KZFXMO
arequipa ⏎	aTLK2EJ
around	9GJGTIe
around .	XPPM?DQ
arrang	]T@4<AV
arrange	Ga>AQCP
arrangement	SD=BaS2
arrear	g/D[V=%
arrear of	F@MNeI@
arrear ⏎	lKLBCMA
arrendamiento	?^QJRM;
arrendatario	>WUMUN@
arrest	><IGCcU
arriba	I[LH7UN
arriendo	I_VA8E0
arriv	;BLjO#N
arriv by	J@GQ5D^
arriv on	6R7YZ8N
arriva	9MYaLBF
arrival	B2DY/5m
arrivata	S9OVYH6
arrive by	R8Da7>B
arrive à	?bOCBEO
arrivera	A[RYDM>
arriverà	B=HZYK[
arrivé	;;GaaIU
arrêt	R5^GCAX
arrêter	RIcV7A7
art	PMX@DDP
art .	YNZFKJ:
article	]?UG?FR
artikel	H>TR@aA
artículo	>RXMQLD
as	X2EFh;[
as a	F<RQeJF
as agre	OU>UB=K
as alway	G,b]FCV
as at	C;E,/@t
as before	M'A7l:W
as ever	A=aMFFa
as it	S*Q[M;Y
as long	BJU;X5_
as much	AaJIAFP
as normal	><DAJJj
as of	Q@W6^X9
as on	A<LE^LU
as per	[MW5V=A
as request	H3>9oE6
as soon	RGWF;ZO
as the	_ONW;Y-
as they	@<CABDi
as to	@]TGFNP
as usual	R6AR?@g
as we	QXTR,=O
as well	P2ac@Y9
as you	I58ShMO
as you've	LDBHaG=
as ⏎	iAJ5+EU
asbl	VGVY;M@
ascensor	[.L6U<X
asegurado	DQfGIF?
asegurado :	P@ZLSNI
aseguradora	Jf>MJ@9
ash	dDJC:OT
ashdown	>ZHRRAS
ashgrove	aEFM;@S
ashworth	?eHL=a4
ashworth ⏎	ChIRDK>
aside	C3@QSU^
ask	]VQQCG9
ask for	sFQC%J=
ask the	QZEXBI;
ask us	G<QUR=Y
asked	G5J<o)]
asked .	QR?HZBE
asked for	K0;Cb6b
asked to	OS]Bd@(
asked us	UP57PBW
asked you	:IN?jMB
asking	/@]>k9Q
asking for	8K?Di>L
asks	Rd[K36C
asks for	V_aE:D<
assembly	D>VIMVa
assenza	GJaNKNJ
assess	[VFH=DO
assessment	e&@APGZ
assessment :	R9KGWHf
assessment statement	]MNJ;LQ
assessment year	>CMVLMZ
assessment ⏎	a>GLJGG
assessor	E<JZAR_
assicurata	FQ<AIKb
assicurazione	[]ID5IC
assicurazioni	P^F8D@O
assicurazioni ⏎	>_@G?KW
assistant	FTCZ>GQ
assistenza	C^SLEO5
association	U=QLVJG
association ⏎	WDRLW9E
assunta	YFFO<IW
assur	9[>VVFL
assur :	JGI[XK=
assur shorthold	@^GIHML
assuranc	NVLOOW.
assuranc du	SLLGKX@
assurance	HIbLU=F
assureur	:bFKXJB
assuré	G_aENF5
asunto	CVSKa@%
asunto :	@VTLa?%
así	4PR[g;(
así que	;a<Pg?2
at	OMC@9Uj
at %	b]:IAM8
at .	O7J6+:q
at :	W:Q3C:o
at a	a^ZI*L=
at all	NI=AaNP
at am	II@53Ck
at any	YV33GRX
at december	;SV9>Bd
at half	@MGSJ[K
at home	LDO:<Pf
at it	YIKZ<II
at least	R=jGHNJ
at maturity	RFW[>H=
at midnight	7bBQH]7
at mine	3UWBCEg
at no	P?S?<jC
at noon	SXP;OX=
at once	R<BaSC4
at our	NaNQ+Z9
at p	UCEH;YY
at pm	DGU,a3Y
at present	4c@=S?Z
at reception	bVJG:V4
at this	=5>E[_U
at work	AoHYEA,
at your	MM6[H8V
at ¤	YDq0FB=
at ⏎	@3F@FBq
atelier	Y[X81;I
atención a	I:YMXOX
atención al	P^QT;H8
atla	L9MUY3@
atm	9DDC@Hh
att	_7I:Z>@
attach	aPIQI82
attach .	l@F6BB5
attend	N>6PFFg
attend .	>=IAMEc
attendiamo	gEKB:JI
attendiamo il	gEKB:JI
attendu	b?A@MCX
attention	;K_@8eH
attest	JQF>^CD
attestation	*iDM2<Q
attestation d'assurance	;aKGAEL
attestato	Aj<ECI8
attiva	N^O@HV3
attiva dal	NYXHBD>
attivazione	K@>JRaK
attivo	X:^FKIE
attorney	cLA8BXF
attract	d<B4N;L
attract a	aIIBWA?
au .	]8MSCSR
au avril	YC;IVVN
au comptoir	h=VG;I@
au delà	ha;A6>4
au dos	WPUI>FN
au décembre	SN;XA?S
au er	O9ZJAZS
au février	D:K3;e[
au guichet	]SVHFJ=
au janvier	hKVB9S9
au lieu	8UDQMaP
au mars	D3Z5[@Z
au moin	SOaJCK?
au même	>:RFYJY
au plus	UNXS4HE
au soir	IaIMHNE
au titre	;UMFaIC
aubin	cDFDFJT
auch	bFSBF@O
auch .	9G;Y=Ke
auch im	F:jD?J=
auction	OKNU;WC
auction on	O>HZ:EW
aucun	MU<EaP>
aucune	>I>__JS
aucune démarche	HC<aRBY
auf	GBLjFZ1
auf .	7RR>^AP
auf antrag	L>]EJN[
auf das	b:N])D5
auf dem	dLENE6G
auf der	JYMEaL8
auf einen	<LLDZZC
auf einmal	kFHE=ND
auf ihr	0V<p6AE
auf ihre	aVMQ?D8
auf ihrem	:=@h=XA
auf sie	[8Q@D_;
auf unbestimmte	W?ZMQMD
auf unserem	mG:@9HH
auf wunsch	@XBCHTX
auf ¤	KPaF?J5
auf ⏎	K;@_JFK
aufenthaltserlaubni	>l;IGI9
aufhören	OUWI8GO
auftrag	a?F4OSN
aug	?UJ7A7_
auguri	8NWIUMX
august	<CI?W+r
august .	-=NPY5h
august :	UKN=^F;
august and	OO9TWCL
august at	2Xa@aIT
august or	]AaI@J>
august ⏎	FB<<@<o
augustu	M6Z^9F<
augustu ¤	L@H^=FC
aula	=<B=NCf
aunt	2LVa26a
auntie	V^I7K7F
auparavant votre	ICeOIMA
auprè	VHVMTL?
auprè de	THWMUM?
aura	OBZ@S8T
aura lieu	U<SDX:S
aurora	B?L=9_a
aus	>^EWQRH
aus .	:f:Z;<T
aus :	<CHi>HC
aus dem	N4g?RFG
aus den	WZNKAN?
aus der	RGS:Z@O
aus und	CMYHaK;
ausgabe	9Xe9PD9
ausgeführt	bLOHCIN
ausgeglichen	ZH9;aFE
ausgenommen	IaG@<M?
ausgestellt	5h;576M
ausgestellt ⏎	FbGHHD?
ausgleich	mEHCBK9
aushang	H_8@?=U
auslagen	dKHHAKL
ausländerbehörde	>k=IGJ9
ausländerbehörde ⏎	AfAKHJ>
australia	7OOW?ZN
australia day	A;REE]Q
austritt	8JbCRDW
auswei	LSY:0@T
auszahlung	"-2~%N(
auszahlung ⏎	;AEdCB?
auszug	LQNN9La
auszug aus	X_KK@N@
author	7BLbAOa
authoris	<[QCVFO
authority	Dh>SE@N
authority of	IAGWAKa
auto	NJS4a8J
auto debit	8DMIiKD
auto loan	c@F8MEK
auto renew	NOPAT7J
auto renewal	:4eE_;1
auto ⏎	Ca=8CD]
autohau	Lk5/I7>
autolinee	VaBA;@=
automatic	:QP<aNL
automatic renewal	=^;G7F]
automatically	D:mPP<B
automatically .	ET^;I@L
automatically for	?=iNIMG
automatically on	H=ZE]G3
automatico	,4sZaB.
automatico .	;WaK_M=
automatique	H6[BcG>
automatiquement	G?G[7Fc
automatisch	aQX8+X6
automatische	?YG;aAO
automatische incasso	E5I>eBS
automática	5DmHICH
automática .	>PZKBJT
automática por	?<kOJMG
automáticamente	XJNKWM?
automáticamente por	Y;RKWMA
automático	=9bDbG=
autopay	5N3&x*X
autopay schedul	.ELBs7>
autr	P;PFYUI
autre	gTKI9I4
autre avis	gDGLDM?
autumn	EMT]Q9I
aux	;DPCJKi
aux même	@8WGBKa
außer	<4LA;En
av	bQ9P;AS
av .	cU>A0EW
available	W^B4]G1
avant	MGT=7[a
avant .	;a@DaBQ
avant cette	U]JMEM>
avant l'échéance	U9cNILA
avant la	K:lK>J?
avant le	REOA(Yc
avanti	PGiH0H7
ave	IWEL:BZ
avec la	SV7EWa;
avec le	^_CF9EJ
avec nos	4X_JCJG
avec nous	=DYKaI>
avec un	WS_I@D7
avec une	>LYFWIU
avenue	ACM@LQ^
average	7VTW5=^
avere	HTaAXJ>
avesse	ZE?M[OL
avez	PEUIaG=
avez jusqu'au	aCN?@AY
aviez	:CIWaKA
avis	c3O@/<e
avis aux	;Q=FGFg
avis d'échéance	gLS;3G:
avis de	a:RQKHM
avisa	STAW=LX
avisando	U;bLGNC
avisando con	U;bLGNC
avise	BQKD?Ga
aviso	[%I7SN_
aviso a	@BAICFg
aviso de	^?UDODE
avoid	PCd09e0
avoid a	L;>HWa<
avoir	=NFbU@8
avon	8O;SP@b
avon bien	8V<LTIT
avril	KKZT5FU
avril ⏎	^L_9+TJ
avrà	SOQGTI@
avviene	;ZPK_MD
avvisare	;S_LGKB
avvisi	IS;A<@d
avvisiamo	W?LHCMY
avviso	fLE4D>O
avviso del	aQOE:F?
avviso di	U@IFUKG
avviso ⏎	V@CJFIa
avíseno	42iCDCQ
award	#T<y?HH
award you	1>LeZ@F
award ⏎	=CMdELL
away	MH;5O[a
away .	S[2MDFP
away from	NBH9]TQ
away on	YbEC6?F
axs	aVLM?JI
ayuda	C<M];@W
ayuntamiento	Y[@W<=E
ayuntamiento de	Z[@W==B
az	WZ>IPB=
az .	KWDA[G>
az sint	aIGW?MI
azienda	a=DA7AU
azul	O7_CMHV
aïssatou	RTMV=KE
año	JDdRBHB
año .	KNaXFE%
año más	ILaKDL9
año salvo	OAAKSKb
año y	SVRL@MH
año ⏎	U8ZDWIC
años	>YOFKZM
años ⏎	6WTDG^L
b	P_;:==_
b :	OGF404g
b b	9^SA[W2
b c	Ue@GBH6
b f	:JI>aJa
b is	XQE[BF9
b v	8QRaJIR
b ¤	_=LV:@>
b ⏎	QXAEC:[
baby	GLEZ(D^
baby is	QAB=@;_
bacheca	<TP@:?]
bachelor	EDNLLMa
back	6H;eMPa
back !	IZ;;]OB
back .	QaCNIL?
back :	=4?=^_W
back and	:OEHUSa
back at	BWO_X;9
back by	]PUR-NC
back for	Oa5O8JP
back from	4aOAC[D
back in	STGDR7S
back into	VVGV@CA
back of	Y7GU=<e
back on	A<Ub?OX
back or	PQY@HJO
back the	D_5j478
back to	EV;~,+>
back with	SMFS?<W
back ¤	i<EHL<5
backup	J=bGUBT
bacs	@BGh=LP
bad	;OLIQ[S
badge	0iFJZK8
badge .	ChDB=Z2
bag	.YEWT_6
baggage	:;GX=Sa
bagno	FSP84aR
bags	N=5P&Vc
bahnhofstrasse	ABRIbND
bail	@hT7+:H
bail en	D[PNIL<
bailiff	WVIE<Z;
bailleur	?gCEBF:
baja	I1a8aAG
baja .	KNJFaA=
baja ⏎	XBTL5La
bajo	?5OYaIK
bakery	OVIV<Z>
bakfiet	NbEC?D;
bakker	VI=IN?Z
bakker ⏎	G>FTVF_
bal	QbAF3>E
balanc	dCK64SN
balanc payment	aOO<9KS
balance	JU@5c:W
balance .	5OEEe3W
balance :	7]C0t6+
balance at	SYP>8AZ
balance brought	MFL_RK<
balance by	cGLBMJ<
balance due	kEL47FV
balance forward	:AWBVB_
balance in	R<HEMJa
balance is	d5BKWB,
balance nil	;ENFiN;
balance of	gQK?AP-
balance on	BFF/R>h
balance owing	dNLJIN@
balance ¤	T2CKKCa
balance ⏎	N8F)=Dq
balcony	_?IH<]A
bald	KXPAWI>
balie	a[@>2BQ
balie .	YXQCCI>
ball	^9KF7Bb
ballarat	BHR=G^R
ballot	?/D74@s
banca	C5FOUVZ
bancaire	@^BZSD:
bancaria	J<M?_G@
bancario	hMNM9ON
banco el	LbY6;HN
banco nos	]E5CaMG
bancomat	6@L@kFI
bancontact	?VVSZC:
band	TH<<WLO
bank	L=7eRML
bank .	KU:ZY:9
bank :	LZGUP=2
bank account	#2Xmh@,
bank by	D?El:O=
bank can	JHMaBJC
bank credit	aMOAGNF
bank detail	S?AeHU-
bank holiday	AQUa9EI
bank ltd	>ANOWJ^
bank on	m-F=RA1
bank sent	m?AA:GC
bank terrace	[WJA<Y:
bank transfer	W;BaGQ.
bank will	_=E83b7
bank ⏎	.aCN>[Z
banksia	KBHL_B=
bankverbindung	EC<HcFC
banque	LQ@UVDL
baobab	^LDFT>;
bar	GSJ;m;;
bar .	R:JI=B^
bar erhalten	0@J8qF?
bar ⏎	IVUDW:E
barca	M]QE;E3
bari	M:ZY?BS
bari ⏎	R>[ZCEB
barn	WW<.Fa1
barn ⏎	N?LCY[>
barra	S?Oa?IC
barrier	D]GCW?L
barrière	D]TJFI=
bas	TaTKHA4
base	Z>P](II
base ⏎	W:O^AG9
based	Z>W<@Ha
basi	NHT@RVI
basic	3QMr"9J
basic pay	DHMaDKE
basin	B[E?^JI
basisschool	^??=6Ca
basisschool de	^??=6Ca
basta	YXX:5Q.
basta una	OUQG<Y=
bastano	>TNG?aL
bastien	Kb=LVG>
basura	a>CDPH@
batch	X6CY?SY
bateau	MYRMSN?
batteri	Ta?F;?L
batterie	@WBLSFY
battery	RLQ:9WO
bay	FOR@W4V
bay ⏎	=I^FOHW
baz	_AJ>NT;
be	TX;WIHN
be a	LaDD:=R
be able	Xa=A7S<
be added	LDIaBKH
be at	C8Q[98e
be auto	?NVJ_M?
be back	N4?UT8a
be bill	SaX39@P
be cancell	vO/1#CA
be carri	AVD?CD[
be charg	@Qd%c8>
be claim	CUF;fL=
be clear	hELB<GC
be clos	C;WFQEa
be collect	M5RVZ;P
be credit	A0DeE=V
be debit	04J8wG8
be delet	6^??;a>
be deliver	7IFN5Z_
be disconnect	LZP>a>7
be empty	5oDFAC5
be extend	AW_FIM<
be given	_UAN5P?
be grateful	p9F:@E<
be hand	_EFB5=[
be held	Y9S;CQV
be here	a?B>@Da
be in	V5Q]EEP
be issu	M4R_TB=
be kept	QGM?YBX
be levi	HCKEHJa
be lodg	o?@M9A6
be look	Pf@IJJ8
be made	KK>bW=2
be mail	R+<aY>U
be no	3EYY>>d
be oblig	gCL=GFD
be off	3HO?;6p
be offer	KgAEB@J
be on	=T8PIVZ
be out	3RA646k
be paid	i0Au"E.
be pick	A7XZHIc
be post	C:ScYA4
be put	cW:T'Y-
be read	[@S>RIQ
be receiv	aDGGAVA
be refund	6-XfQBF
be releas	A5@c]DK
be renew	5L^7Z6N
be replac	;KYFCE^
be return	6RPbKFL
be seen	:HB^NSR
be sent	aDP^D?A
be settl	e@J?:Y?
be shut	=?MGEIg
be sold	UIVF>[=
be suspend	VHLC@a9
be switch	=X??TBW
be taken	?JR"q?P
be test	LcLNNL@
be the	KUWD?JP
be there	56F]WA]
be used	%h53NHW
be with	P"^cE,P
be your	Qf@ALB5
be ¤	AS?-YN_
bea	a;NWT@9
beach	^XK;14P
beachten	H][JEG<
beacon	;MH=PAa
beagle	Hj=H0GF
beagle mix	IcOKCI=
bean	:PN6,Ua
beantragen	RaV<07A
beantragen .	Td-C:<N
beantragen sie	EfAKFM;
bear	THG68_P
beat	D5V=eT5
beatriz	]dB=ME7
because	KWaaOG&
because of	;OEf.[H
because the	]]CER=/
because you	:7WWf?Q
because your	Lf?a.A0
beck	RaFCYF=
becom	;bWP8X=
become	MRFN@VP
bed	KRGa9TI
bedankt	7+C:T?o
bedankt voor	;6@=[Ed
bedarf	KbFJ=LB
bedd	:aIB^Y6
bedenktijd	VV>HFZC
bedrag	Y@;]U8=
bedrag :	9dO<FJZ
bedrag af	=9ZJaKQ
bedrag binnen	bMKM;NL
bedrag over	JJEa<IG
bedrag staat	9DCi<JA
bedrag uiterlijk	iFE>AKF
bedrag van	XCVFSM@
bedrag ¤	>4@Vh99
bedrag ⏎	L<JWYD@
bedragen	JWWV=NG
bedroom	<8>;Fea
bee	G?ZGNCa
been	CX6EiPD
been a	5J?N[UO
been approv	aNCHJ@H
been award	6@MoAF:
been cancell	8?[UaJB
been grant	AlKZ;L3
been in	c7CF_C6
been made	i@GDBDP
been offer	Q9LE>Ag
been on	[[PKFH9
been paid	]H@QO>B
been receiv	b>[<<[/
been renew	PI4>VBd
been select	@HMBFe?
been taken	8BJ]ZFV
been told	EOF>[GS
been withdrawn	:AMXdI4
beenden	b:YK=I@
beendet	>G@>iF;
bees	XHMZ9EN
before	cQH=<h;
before .	R&?NcJa
before and	=8ABcb7
before april	E<:2U<o
before dec	KJMa>TG
before december	S_?;COA
before departure	=DM?jE=
before feb	KVI@A]D
before february	S*MK?t7
before i	kPA>34<
before it	BWYCWU(
before january	N@]K6aK
before june	GaVH>D<
before march	RXPA*a>
before midnight	?PK@Od<
before or	ONB@ETT
before september	A@jWBI9
before th	R>^JDJO
before that	9wH;R:%
before the	]JV5:VK
before then	am".:6Q
before to	YBF=;RZ
before we	M9UaMR-
before you	e1N@U0Q
before your	<P^RaC-
before ⏎	^XB?2WB
beforehand	B[^8T3F
beforehand .	?G]=a@R
befristet	6j:BBEO
began	D^M7Q;R
began on	8NRF@@c
begin	XG0MLKX
begin .	X6?aXBA
begin :	OYG>9HS
begin february	g=XA=<A
begin march	WVIX=BA
begin on	6A2T/^f
beginn	TTE7E0Y
beginn :	Y==O;@b
beginn balance	:CJ?=Li
beginn uhr	AcVJDF6
beginn ⏎	:cYBXG;
beginner	KU?POPJ
beginnt am	A^@BBXW
begint	cKNG;II
begleichen	|=K3/@7
begleichen .	aJW?CKI
beglichen	;U9PeI5
beglichen .	@S>CcL<
begonnen	<9aFMJW
begun	-MFZd>7
behalten	6aOQ7EQ
behalve	G<XKZKM
behandlung	X<=:ZEN
behind	cP;=DQI
behind .	e9EANH>
behind the	<?=OO_[
bei	aFJLIJF
bei .	SPaK6DK
bei der	BIBaUCK
bei mir	Xa:J7HP
bei uns	XTGKW>=
bei zahlung	gFIG@FH
bei zahlungsverzug	fJ>NFOM
beiliegendem	kG?HAMD
beim	UaL0ADL
being	UUN[?:J
being a	a4ZEV?@
beitrag	[?W&X<H
beitrag für	cU?JPJA
beitrag von	mBFE:FB
beitrag ¤	JUS9YCA
beitragsnummer	cCH9UD9
beitragsnummer ⏎	cCH9UD9
beitragsrechnung	[><=VGA
beitragsservice	cCH9UD9
beiträge	_JN7_I0
bekannt	IWAWXL@
bekommen	5OHg59T
bel ons	N];RNW8
belastingdienst	aCLT8KF
belastingen	aFO?OEF
belastingkantoor	R=Ca6C@
belastingkantoor oost	L@H^=FC
beleg	K2C1_Hd
belege	bECMQK<
believe	Q]MWDH3
believe it's	EaKMMK<
belkacem	Cb:H?GR
bell	Fa?QH3Y
bell fête	aXKNCN>
bell ⏎	HUG?XKR
belle	;ETWYNE
bellerive	Bd?GOH@
belong	WXIJMF?
belong to	UYJJNF?
below	K;[FJaN
below .	VPS5Aa0
belt	GNWV?DQ
ben	R1WaJ;N
benali	aCMF7=a
benali ⏎	^VSABI<
bene	I^UW8H2
beneficiario	RN:ETMa
beneficiary	=HHa@Ea
benefit	8I/kI,X
benefit statement	BBKJEKc
benefit was	_FNS8M8
benefit ¤	3:Cn;?S
benefit ⏎	N?E[.Fa
benhaddou	KaAEDCG
bent	Q/7K]UZ
bent u	K:JAZFZ
berechnen	jM91;BQ
berechnen .	^R>6?DT
berechnet	CEFV<Od
berechnet .	CEFV<Od
bereit	L<BOX[J
bergen	=CZF?M[
bergsig	fK@;79O
bernasconi	bPJ>ND6
bernasconi ⏎	VLQFWK<
bernd	G]^H?H?
beroep	fHKI=NF
berth	QMa0T5H
berth licence	RT]G:FF
bescheid	a@KeE9%
bescheid über	LDGd@F;
beschlossen	k=EN5?3
besluit	D_<CXGO
beso	Z6GBVCS
besoin	VHaQ9BE
besoin de	Y<]UBG;
besprochen	XFNV:FD
best	CT?aK=U
best wish	3TFYHFa
beste	=RIOaDS
beste bewoner	;=@@?a^
beste klant	O@XGWKA
beste meneer	>d7P<?_
beste mevrouw	BZOUK=I
beste ouder	T<YE;HT
beste wensen	9XVJEKP
besteht	KVVJRM=
besteld	;5Il1<D
bestellen	F3U<Ge>
bestellt	I+Zp+:1
bestellt ⏎	;@Dh;A9
bestellung	8>=dBD_
besten	M;O?dF3
besten dank	GBTCbG:
bestuur	S7bACGN
bestätigen	8B56kCT
betaal	nHV:=@5
betaal je	JPaFQE<
betaald	[W0k0-;
betaald .	bN6OACM
betaald op	KT?a@?8
betaaldatum	W<A[L==
betaalde	5WF^[FC
betaalt	TR<,YAa
betaalt dan	Z[@NDOL
betaalt u	aN5:BFf
betaaltermijn	jFJE>CH
betaalwijze	6EJHhHK
betaalwijze automatische	7FJJhIM
betal	VISOV@+
betal :	O@JaCLD
betal uit	dJELFNI
betal ⏎	dEIIGJF
betala	iAG4:??
betalen	i#="cB=
betalen .	U;HD]FN
betalen :	TGC;YJC
betalen ?	dKIJ@KL
betalen binnen	H?YMGMa
betalen voor	9=H9n@E
betalen vóór	s@EA/?B
betalen ¤	^LN6N@D
beth	aQE898V
betrag	W<=AjB1
betrag bis	hEGM6H;
betrag eur	[@F?MGU
betrag wird	.>PMnG;
betrag zu	iKIG<KH
betrag ¤	1FA;rZD
betrag ⏎	[=CLMJP
betreff	=NR8_=F
betreff :	=NR8_=F
betreft	F?R@]AR
betreft :	A9S@^AU
betrieb	EFGV,2d
betriebskostenabrechnung	?=PaWH8
betrifft	F:RSaJ:
beträge	PC?M^KB
beträgt	_I<VZA%
beträgt ¤	IVAaRI>
better	LaRKE2O
between	77HW&Qw
between am	;AS<>Aj
between and	I"XSE9j
between february	4J:><Qc
between january	;9I=>ac
between march	F?I[AaI
between november	>OYbAH>
beur	8FVdAHE
beurt	@AN@C?_
bev	M<K:O>a
bewaar	7TKR^GZ
bewohnerparkauswei	AfCGED<
bewoner	;R68G][
bewoner van	J8:EXZ]
bewoner ⏎	A[KE=ET
beyond	L|F018(
beyond the	YgF=EH9
bezahlen	eAK/KZ6
bezahlen .	hKLE=L@
bezahlt	OSL[N>@
bezahlt .	BWJV6Ia
bezahlt am	VVG4RG6
bezahlt mit	7CMbUHB
bezahlt ⏎	Z^F80HU
bezirksschornsteinfeger	YGDF6G_
bezorg	EPV_?D:
bezorgd .	aNKMFNK
bezwaar	K=MOYIV
bezwaar maken	T@AATL[
beëindigd	cIADTJF
bianca	FVU>UFK
biblioteca	A9*TC7r
biblioteca civica	M=DTJHa
bibliotheek	9WFCP5b
bici	YH;EUKT
bicycle	6MBa>DW
bien	BBKRf8N
bien reçu	7V;TXIK
bien vouloir	mC@H5KB
bientôt	CXU<STB
bientôt ⏎	E8RIVVV
big	FY>KTWH
bij	ZK<CBJc
bij .	]SO??KN
bij de	_a:9S:D
bij een	dUDKDNB
bij laattijdige	]GVJ=NJ
bij ons	QPG@ETa
bij te	g:>>.WY
bij u	]RBE7I[
bijdrage	aVLL4=L
bijlage	OVWNCN@
bijna	4a[C?EF
bijna op	CaQJHI?
bike	7a+GcLN
bilbao	BRS=aAA
bill	O@JFaFM
bill :	Da<TT<M
bill date	o:;'HCI
bill for	hAD<OQ.
bill is	P8C/WC^
bill no	F=G<hKJ
bill number	mGKF5LJ
bill of	85BXaSS
bill period	gIN?2MO
bill to	Q/R+ULW
bill you	6_Z=TC@
bill ¤	N:YMDF^
bill ⏎	@.Ob.9n
billet	TIASL;V
bin	CF:@_:d
bin .	:YAZ^M>
binnen	bFHNLLC
binnen dagen	]KPJLS9
binnen de	V<QIXLD
binnen drie	F:bYQJC
binnen een	VMKK?MV
binnen eine	bJRBAHG
binnen tagen	^PMALT8
binnen twee	FWTXAM=
binnen weken	[GFX@KF
binnen zes	B>XCaLV
binnen zijn	W=OMF[B
binnen zwei	aDTUBD<
bins	a8I;O;Z
biology	@COHILf
birch	UGMAE]:
birchmount	TBH;]GR
bird	7,RNBoL
birth	DTI?8Hc
birth :	=UKEDG[
birth certificate	_;MI@JZ
birthday	PZP01LM
bis	KUXA3ZN
bis .	EJOI0R_
bis :	5mLYG58
bis beantragen	OSaA@<7
bis bei	Y7S?UF:
bis dahin	jP@?TF-
bis einschließlich	LTbW;D:
bis ende	hEK=OBB
bis freitag	g.ZK@CC
bis längsten	iKDCCMH
bis uhr	;JN7LS_
bis und	LRaLFL:
bis zeit	a@@>6Ib
bis zu	9:IACi;
bis zum	RCWB<[P
bis ⏎	,fS/TLW
biscuit	DaM,WJI
biscuit .	H:JJEY_
biscuit beagle	OcMK@J<
biscuit's	JDNEfA9
bise	bFW=6?O
bise ⏎	a<SA>EV
bisher	L3LZLEU
bisogno	WXSH7L<
bist	8[WE[G7
bit	CYNTU6H
bit of	@]Q[JJ9
bite	p>I@6C;
bits	WXTFGQ6
bitte	NT@,AIm
bitte an	AaMTAM;
bitte bis	kLL">7R
bitte den	?eHI>MI
bitte die	Q>^HDMW
bitte geben	WFHI?M^
bitte nicht	8>J;pG9
bitte schriftlich	E7_UILQ
bitte sorgen	YDBA>Ja
bitte zahlen	P@D-1a^
bitte überweisen	p7<0Q@0
bitten	a3@(R>[
bitten sie	oCE5<J=
bitten um	N8C9QC_
bizum	d0:WM>9
bj	DcC9R7:
black	JFM>C8g
blad	ZQIG?IZ
blanca	?9BdKAQ
blanket	ARLU_G:
blatt	9_H?7Ha
blazer	RBIV9]@
bleiben	2SGOE7e
bleibt	R%fQC?Y
bleibt bis	LAVB<G^
bleibt die	E;OC[HV
bles	J2F0aa6
bles you	K6J6[^A
bless	6CE>QeP
blick	>QOM]MG
blijft	M/b5HQZ
blijft betal	eJDLFNH
blijft het	]>ZLGGE
blijven	;iE8M9P
blk	GJ^AaC@
block	[GI5WTL
blood	=NB618s
blood pressure	USLH<KV
blood test	B;KHJLg
bloqué	A:]NLMZ
blowout	@AFACe;
blue	MOJSI;S
blue badge	:Q@<VCb
bluff	?VLF?[P
board	KB5NEWY
board of	STO3.5[
board ⏎	<AAV8Fb
boat	]W56[V,
bocciofila	Vc8F9FD
bodega	<VXC=a9
body	_BF9[UA
body corporate	eBH?WC7
boek	FA<=TEd
boer	@QFW?WV
boete	Wa=:S?4
bogotá	VQLW6DV
bogotá d	:SNX?LX
boiler	@cD4K<W
boiler service	@jH<XI/
boiler ⏎	]CGI:SS
bois	SA<WTU9
boise	UDY@MGU
boleta	VII>Y@:
bolletta	Y1?CX@>
bolletta n	U@=AaFD
bollettino	r)Q@<BL
bollettino allegato	s=<F1DE
bollino	CZS@QAF
bollo	e[TD1F9
bollo ¤	lHIH5HK
bologna	7WPD@G]
bon	8NEPQaB
bon de	FTAa/U9
bon pour	HAFICcA
bon ⏎	@<B0jK<
bond	ARDf:RI
bond matur	9YaXCF9
bonificación	WSVG;IG
bonifico	^2EZI7M
bonifico entro	^JAW7HJ
bonifico ⏎	]BIX9FB
bonjour	AbC]E2Q
bonjour m	O^?V;BR
bonjour madame	J]9W:DR
bonjour mme	O;GQ<U^
bonjour monsieur	7S_T2Aa
bonjour ⏎	;QNEZAY
bonne	M;QS2Nd
bonne année	W:PN8>^
bono	;e2M=;B
bonu	H-DfNTZ
book	EI)5[_Z
book .	aJ<=:;f
book :	aAKCDEK
book a	5RJEAhB
book before	59BE@iS
book by	&V?4=x+
book for	XK>VL(U
book on	iZ=M2:9
book the	US=I9^G
book with	@8UG@Pb
book ⏎	EMBFW1a
booking	Ib@C?a9
bookkeep	[SH;OIC
booster	Q1W7HU^
boot	OUBQ?YN
booth	aMRECR9
born	@:>^5Ni
born may	7@HEU]Z
born on	@;NIDMf
born ⏎	HJE[9EZ
borough	?QDP^=O
borough of	DZHB^@L
borrow	HN52dNM
borrower	P5B6O?]
borrower :	N;E>]FQ
boréal	XaQF<KI
bos	5QICgD<
bote	<SWD?IV
both	cK=U"CV
both keys	?dGKLLA
bottl	54YSXaI
bottle	5ABX=ZY
bottom	>gYCR=.
bought	@~/"-5H
boulangerie	8ARON[V
bounce	hT?B1AI
bout	<CRZTFT
bout de	H:SIXIW
bovengenoemde	CVHMaOF
bowl	FaE2RGO
bowl club	TX?>N3M
box	3W]@JaM
box .	Pe<5O93
box :	TFQ3b@?
box is	6N[AbD5
box office	UGWV=[>
box ⏎	UB_8OSG
boxe	1PH;aQV
boxe ⏎	HD>B]PP
boxing	_>IF9a>
boy	a<H?Z@K
boîte	WRa<1@H
boîte à	Q[TB;HB
bp	A3RERGf
bpay	a?J=VHB
brake	=SL9VCa
brake pads	BCN:aFZ
bram	eI8@V?8
bramble	WV?C7?U
branch .	P@XGTWF
branch ⏎	TBCN_0D
brand	I<^Z6EV
brandl	gW7;7HY
brandl ⏎	]]BC=LS
brandt	dU@G2/X
brandt annika	OTKN@JV
brandt rawcliffe	WXUL49O
brandt ⏎	^^=KE:C
bras	@DLEBHe
brauchen	7AcSSPM
brauchen nicht	9OSO^KH
brauchen sie	<>]T>H[
brauchen wir	THYE;KP
braucht	UdEKEL5
bravo	NZK]5BO
breach	MI:YGL]
break	ODaGYN4
break the	B5iLMM>
breakdown	>fKXND.
breakdown cover	HaCI[H7
breakfast	QP4JQ7X
breda	bB_F>J;
bremen	CBEa9<_
bremsbeläge	PHLFYJ?
brenda	YFYX@J@
brendan	aAI@RHG
brendan's	JDK@XHW
brest	VeJI2K;
brest le	adDI2L;
brian	RZONOJ9
bridge	R:?;UAb
bridge street	_<HGCTN
bridge ⏎	W=IAYAT
bridget	FYFUO=Q
brief	DOOFcCJ
brief .	C7PIUK]
brief of	A@fOLNL
brief van	GAaLUME
briefje	C>aF=G]
bright	L>HMKDb
brightwater	DaGC<FX
brightwell	aZ[::MG
brigid's	9aHDBDZ
bring	U=8KHIa
bring a	J=HZCC^
bring it	NIJYK8Q
bring the	e>MI-TM
bring this	IBB>.fR
bring your	cR64IMJ
bring ¤	H>LBCCc
bringen	Xa;DSLI
bristol	>QHCNZX
broadband	?Re8YHD
broadband ⏎	@XY?T:R
broken	H4N^>^L
broker	_Y31CTH
broker ⏎	NcB@SB7
bronwen	=DK[FG^
bronwyn	A[AKJ@X
brother	d-=/WGS
brought	H@NL@Xa
brought forward	T=CYFBV
brown	WaQ<6?N
brown bin	^XS<9?L
bruno	D^C@ZAH
brut	/SSl:H:
bruto	*FEt4@4
brutto	R44iG64
bs	MaK@@FT
btw	a@VGQ67
btw %	e;H:M5@
buche	X1RYJ?J
buche cm	S=DZ;BO
buchen	M#Y)i1?
buchen wir	C)a9b?M
buchung	^<A94Da
budget	K=BJcEP
buena	aA[U<J<
buena tard	Y>UXAL@
build	7gHLK-P
build society	3^JSW2P
builder	9CAB>?m
building	<XSVRF3
buiten	KGM>EU[
bukit	9NFG]H^
bulletin	IK=eG?U
bulletin de	BCSj=H9
bundle	<CTE[@[
buon	P5EU^FL
buon anno	Q8DXWHS
buona lettura	?NNEFK]
buongiorno	UKO?RDO
buongiorno sig	S:aFUJA
buono	/lX>6:J
bureau	DO>R]2V
buren	S43a=C_
burgo	<NQIXHW
burial	lW9+N;.
burn	GK>;Y]I
burofax	O>]LAMV
burofax con	Y?^MFND
bursar	aDaPC@9
bursar's	IMGT^F4
bursar's office	IMGT^F4
bursary	.NNsU?2
bursary of	:YGdCI=
burst	7=A_?Ee
bus	ZUL'C<Z
bus .	HOaC:FQ
buse	A95685t
busines	UF^c&U@
busines days	j4_GEM;
busines on	Y7FV@HL
busta	a>>a8G<
busy	ShBB9C9
busy bees	aXDHBIE
but	qV:@";Y
but i	cUDE9HU
but not	]QGH<JN
but only	>ZDLH@S
but the	iPG72>J
but you	_XCB-CW
but your	KaJ@XI;
button	eDD>9>T
buy	8Y5J2r0
buy now	T>FCAa=
buy the	TZTKDO8
buyer	,6CDRd[
buying	BhN=?V6
bv	ZXBV>X2
bv ⏎	[d@S7F>
by	_<L[>QO
by .	n65^+6Q
by :	]ZMAG78
by a	:DeXLMN
by am	79F<P^a
by and	P3QUUQ@
by apr	NAMD>Ib
by april	g_;K"GH
by august	E(adM<J
by bank	N@FaMU7
by card	@-@Dh2[
by check	UKL@VK;
by cheque	O_;X/CM
by close	aODS;@6
by dec	i'@d-&I
by december	@=7i0VZ
by direct	"_O6z<B
by email	L;W]XL<
by feb	aDHM>[0
by february	d"RF"bi
by fri	f6T:58S
by friday	^6KA;GZ
by giving	M^LJGK9
by instalment	aLNBOLF
by itself	KFM8X:]
by jan	i6BVER4
by january	d"]NEXH
by july	?^:_5?N
by june	RJWY+5T
by law	<U=:?Dd
by mail	NeEHGJ=
by mar	OMWE8HX
by march	VLaC"RU
by may	deDF"H:
by midnight	a@NCCa<
by monday	gUUCG@6
by noon	?M@:>aY
by notice	I=bONMG
by nov	D=CZ:YS
by november	OaS;03Q
by october	TAGU;?X
by or	rOG=-?<
by paying	o;FC=C=
by phone	a?UM5:W
by please	jHLH=DB
by pm	TKP6W=S
by post	UKS<:;Z
by sat	jDGEF==
by september	@ZLYG@J
by st	C;EB^C_
by sunday	_EM@BNJ
by th	aDNR1PG
by that	XUX:4BQ
by the	a8RIB<X
by then	kjP&":-
by thursday	a8^C=FI
by to	mGMC:@;
by transfer	BDHX9W]
by tuesday	G>_TGIM
by upi	FCIFbH=
by us	;aRQVCM
by visa	:?L@jF:
by wednesday	c>TCI?K
by you	i^C%A6F
by your	A=GVl??
by ¤	QOUe:D/
by ⏎	^:9VXA4
bât	O@VJJNY
bât .	O@VJJNY
bénéficiaire	=CDd>[=
büro	aSS=;BD
c	IPBJM:e
c .	PaODB?R
c a	F>YM>ZZ
c goes	RHI;CIX
c o	Z<UDNJN
c reihe	BQ>D[LQ
c ⏎	@VF[?0^
c'est	XTK4MIO
c'est le	[a>BRHA
c'est ¤	SUICVJ@
c'è	DKT=WBX
ca	/P5]XQR
ca .	;LBBBa]
ca ⏎	McFEBDB
cabane	KBOF>aI
cabin	Z@L?;UW
cabinet	_4IEJBT
cable	AZH9aBF
cactu	_EP]5E7
cad	]PUI<E>
cada	FDFa>Aa
cada año	GE@NJNd
cada tres	?RVLXOJ
cadeau	7qF/LQ+
caduca	>t-82W;
caduca :	=gDE?FA
caduca el	Gl7=9[)
caducidad	:l?C:E9
caffè	Q0I?[SV
café	7MUV:ZO
caisse	:NJdKIH
caisse d'allocation	M@DW;BZ
caisse de	6CGl;D<
caja	?RQeL?=
caja de	U7CaSL9
cake	L@NKJ9_
cake .	e<E=WP5
cake ⏎	IQFYD7Z
caldaia	GaQ=HLK
calder	7QGAF[c
caldera	6G_XaC<
calendar	LGUK;3f
calendar month	aSU@EL9
calendar year	ZJQR?JL
calendario	b1PT:IN
calendrier	?FBXaTG
call	KX<73aa
call .	CHDcO:L
call for	[Q@BTAK
call in	d?W=?V;
call me	9gA??a8
call on	YAP3<Ca
call or	LXZIJL<
call out	pAG@G62
call the	C=Z8c@M
call to	KJKOX>R
call us	PY84"3o
calle	AG?SDPk
calle olmo	:V?YJAd
calloway	MbE8:BT
calloway county	EaF@EHS
callum	QJL*M5g
callum ⏎	WVJ7A?]
calma	@Z[IAN>
calor	:XQDV?Z
cambia	KQEaOAJ
cambia .	=@WVTJQ
cambiare	bNDMGON
cambiato	@9dYVM=
cambio	H@L1g;J
cambio de	YJH9W@B
came	OR=ia""
came back	b8@Y:;6
came in	F5I+v>7
came to	dIIN??L
came up	;TKbDCA
camera	V-A5HZ_
cami	R6H[[8>
camp	gHP/AFQ
camp ⏎	b@IFTPD
campo	j@LFEE7
can apply	YeFFFI;
can ask	YSGLXI8
can be	9a7T=aB
can change	;25ETCl
can come	F9>ZFB_
can do	Dc<B:^F
can get	3JH7[@b
can give	O<Z@@Ra
can go	CX1aWXG
can have	MB9]BPV
can i	_=XIBDD
can keep	^F=<cA3
can leave	@BoGUA+
can only	SS>?>RO
can pay	a:G;77b
can still	>Rc@.WJ
can stop	QAa:aX1
can take	I=JX3<f
can you	]MCB'OX
can't	Q~4="AL
can't be	HwGM%15
can't carry	V^BFCD:
can't come	JAHDDGa
can't do	Z^BB?FN
can't make	N78[B;a
can't manage	]RDC@HL
can't pay	PKZN>JT
can't renew	;W=IGG[
can't take	21fCFaX
canada	GNA]8ZL
canada ⏎	[VJ@EIM
canal	B]+9aU@
canal road	Ge5AXD3
cancel	J0s999Y
cancel .	V,b>N<Z
cancel before	HOiC464
cancel by	/*tC4<S
cancel it	=BaL?JO
cancel the	pP:D>D<
cancel with	F;:NGMl
cancel your	U(OAOF[
cancela	I<fJCK>
cancelación	h7?B3=a
cancelada	UB;J^NI
cancelar	a1M>8GZ
cancelaremo	t@2<6A8
cancele	A=XIJ@V
cancele ante	C>iIL@8
cancell	I:CTs-:
cancell .	n''3_;O
cancell and	b9HA[I<
cancell by	BDb;aC4
cancell on	I:F^ZFG
cancell your	O/QBfH9
cancell ⏎	.IL_iG=
cancellation	W5ZER%U
cancellation for	^SEG<MA
cancellation until	;?;>E.j
cancellation ⏎	SHDDaJ8
candidate	aLDCE=R
cane	RVaC:H>
cannot	Ll4I%VC
cannot be	9b@F>OU
canone	OcUG7?E
canone annuo	;AcLZMI
canone di	GTEE=L]
canone ¤	Sa@?>B>
cantidad	N?;2iGG
cantiere	;[:D?Ea
cantine	a7>-X>M
cap	YS=NG?S
caparra	[6VW396
cape	OBMOU[>
captain	UCXC[9E
capucine	QAaNHLI
car	RHF@]TG
car .	?9TZ[K?
car insurance	n,0B;N[
car park	MGM9cN>
cara	PKET^=G
caravan	AjS@1D>
card :	a_G@BA.
card and	LTSU&MV
card as	J3:DPIl
card at	D]MFYA<
card by	X%4k"^I
card detail	5^K76g5
card ending	R[L>Y*>
card expir	EL[M@FV
card for	PaN;X9+
card in	6Y>CTCR
card is	WG;ZI9Q
card no	acCR6>9
card number	YVCB5b@
card on	QMhQF,E
card or	XT?CJUB
card payment	9;DAqE=
card statement	YMN=RK=
card that	OYYEXF9
card to	eDKF<IO
card was	Wa>a<?<
card will	[@W.X6W
card you	)EPsCAC
card ¤	BTAPU,^
card ⏎	JqB"3@T
care home	CNMS=J^
care of	m6F)QB,
care plan	?VMAa>H
care ⏎	<WGETHY
carer	ZZ<a198
caretaker	]?FB>IT
carga	G@Y?ZEX
cargará	LFT@ZE:
cargará en	M6V@[E;
cargo	QEX1[=J
cargo .	VY:LWLD
cargo a	3PaLTJ?
cargo del	WTW=KHB
cari	O:HERKa
carico	O.H0e=J
carico .	gBF@GK@
carico del	=@QCfCE
cariño	aQM?DIB
carlo	f;[A6J@
carmen	>m7IPA5
carnaval	AOJA=>d
carnet	Cb?E?DM
carnevale	I/V>H@e
carné	GaX@;B4
carné de	<eGCBG:
caro	9E_VPCK
carol	3/OW%7u
carpet	C8NREeB
carri	CHT5R2a
carri on	O?UEQ8Z
carri over	<GB@DGi
carrowbeg	8LB;IYa
carry	MZU0GOI
carry on	PbR=@E>
carry over	FWaLJK:
cars	O>DE=Sg
cart	N8I;==e
carta	*Bg_Z2G
carta .	NRI?>I^
carta certificada	R:aKBNT
carta che	H5bFYIC
carta d'identità	LQ7?_GL
carte	7x<:?G@
carte .	N<aIEHW
carte bancaire	?_CZSD:
carte de	?a/AQOJ
carte le	?;_AbH<
carte ou	fG@J:LH
carte ⏎	DYALQ?W
cartolina	QXU=LH>
carton	73:a9Ig
carver	eYOK<MC
cas	@TTOUAQ
casa	FN>S^IR
casa .	INWW=GI
casa ⏎	ODUC^G>
cascade	Z=M=QJ[
case	-DLOMa^
case is	O<U@Ma:
case no	<@MJEMj
case ⏎	;SDOWXM
casella	T_HG6V;
casella pec	C_GI;Y?
cash	F77DuOB
cash .	_V>JNL>
cash card	YGJL<aD
cash in	NSC7e9/
cash or	f2A0,ZK
cash to	[CGW5VA
cash ¤	/CK:m@W
cash ⏎	@FMDcJJ
casi	N@bLDMJ
caso contrario	bWFFBK@
caso di	[NUFFR>
cassa	MT<PZ:L
cassa malati	UDBRVK?
cassetta	LU^>LC8
casta	;VZZ@CC
castellano	4aAZ4CZ
castellano ⏎	7JE_7Hd
castle	HV>1/4k
castle street	Q?JF@Je
casualty	GeBLQN5
casualty company	>eFMSO;
cat	YWP>?DL
catalogue	[TB=TV=
cataract	Y;KGEJa
category	GmHAEG3
cats	C[?DSCR
caus	9<D]aJE
cave	HADZ@ZK
cb	K@F@gA9
ce	HZNRFY=
ce document	T>PPJKa
ce délai	MMT>/XY
ce jour	HZG;a:L
ce lo	-]XA5DE
ce montant	VFHWOH>
ce que	K?BZWWF
ce qui	@[QYCHA
ce ⏎	aZK@8FF
ceas	Hk6V8D-
cease	EnE@CB2
cease to	6pF@CB2
ceci	CMaHTH=
cedar	bJMS/DO
cedolino	7<Dl?C:
ceip	A<B<>Ei
cell	>PXIYKK
cellar	R1Z<8XY
cello	FZaH-6K
celui	?R[_BL?
cent	>_ZJPD;
cent .	8Va>[71
center	X>EWFGP
central	PVG5X;R
centrale	AeJ:1ES
centre	MYKH;OV
centre .	8dJGHGK
centre ⏎	KhULRI1
centro	4T:PM2[
centro de	<W>D>H_
cerrada	U==IADb
cerrado	FLLHFDa
cert	R]B=:=S
certain	D?aMIMH
certifi	_VF;7;P
certifi copy	L<NNNNa
certifi that	?eHKDDH
certificada	P7ZJBNZ
certificado	2R[[J?M
certificado de	2_FaO?A
certificat	Qe=7+NN
certificat de	BUEJ?E[
certificat médical	Qf@FHL=
certificate	'[F>>El
certificate .	J5GEUJe
certificate holder	JWKNYN?
certificate is	>[BH?BU
certificate no	?aJJ<KS
certificate number	L5HHcEV
certificate of	*VE-+Gp
certificate ⏎	9U98XDZ
certification	c>HC?MS
certificato	Tf<DKD3
certificato di	:gCFBG=
certificato medico	_S9JUK>
certify	;AIA>Bo
certify that	=0ID@Ez
cessa	Jj<MBMF
cet	W?aNCNI
cette	fTPCK=0
cette date	MaSCIC<
cette somme	n<>FD@I
ceux	W;fC>H5
ceux qui	S<gDAI6
cfa	aEDKUK9
ch	cW<D@ID
chair	oD=3-5b
chairman	dIC;N>?
chambre	LR=aTEF
champ	P@UJEB]
chance	UF_?HY/
chang	E'PFS@q
chang .	NNBR%_P
chang on	b8PGBCW
chang our	9+aA;8g
chang to	F1T778n
chang we	<DYDaJQ
chang ⏎	7OM=V?^
change	/=>Bg,r
change .	X<INR<S
change the	9X68Q<d
change your	FNSPJ<Y
change ⏎	VNH8[>F
changement	K=NJNH^
changer	XNPJSK?
channel	^G=:Z6Q
chapel	I@K?UCa
chaque	J@MDTZP
chaque année	Q@JMFXX
chara	RgEV9B-
chara ⏎	TbEZ;D2
charg	R:^Da.L
charg .	W>RAZBM
charg :	J<J7]HV
charg courant	aMLHFKH
charg for	?ZM<aEJ
charg on	SDa8WDN
charg rs	TEI];HC
charg to	6AO'v9?
charg ¤	KQVR@5Y
charg ⏎	R2<=]GV
charge	m9S1OCU
charge .	L/YN9Ph
charge :	^/L9OFW
charge for	Q3Y?ND]
charge is	_6F9RER
charge notice	a>EFMEL
charge of	lPE66a5
charge up	6A@JWU_
charge you	?g9LYK6
charge your	A?Y<jD7
charge ¤	p5Q7JHE
charge ⏎	a8BZB7R
charity	1OMFP<e
chassi	HeNMHN=
chassi no	HaNMINB
chat	dUP8(a3
chaud	?=bKWJ=
chaudière	H:K=W?]
chauffe	^<[EEJE
che ci	K=VVVIB
che la	<POQOJZ
che le	7bQV8KP
che non	Y9[J?M<
che termina	=YSSEKA
che è	YX;F>KU
check	T/:jL.Z
check .	[XF;XN4
check at	aDL:GLS
check by	p?F=8A5
check for	NAIgB@4
check in	V1D-]FU
check on	VGAaW?-
check or	sKJ<5<3
check out	R3IM[?Q
check payable	jNOD>NF
check that	?EWaYLO
check to	k^=78B7
check up	H3A87]f
check will	0CLq9J6
check your	@QUZ6BL
check ¤	>JMW^K;
check ⏎	=DB4R@g
cheer	F:YO]OH
cheer ⏎	_G^A<FC
cheese	5<B?DfN
chemical	aZaF@A0
chemin	TTMIXJ7
chemin des	OaHKRL?
chemistry	Z>KOOFT
chequ	cE9MV9?
chequ to	eDEY<B1
cheque	d?+s3<%
cheque .	WY?;;AQ
cheque by	]CJU=CD
cheque for	97EpA=5
cheque or	iDM@<ID
cher	]GD1aGJ
cher client	_PMMGK?
cher monsieur	VLK@_Q4
cher parent	UE68cB;
chez	FRFT"aV
chez nous	RbGI@JA
chez vous	J;YR<YM
chf	m/QMP;;
chf .	MQYH5JR
chf ⏎	t08PQ@#
chi	cPRI;Q:
chi non	YJP?OGN
chi vuole	<FiJ@K;
chiami	G<PYYH<
chiavi	3fEB]C7
chicken	:P=A?@h
chiede	[8RU4IT
chiedere	ZX<[3F9
chien	QFSF<UV
chiesto	5:GYdIC
child	a(TN6+a
child .	S=GCVEW
child :	H@KIEGc
child benefit	TDIW2HS
child's	KJF^U>K
childcare	EcEGaD9
childcare account	CeGDVI>
children	EO7@4Ah
chimney	Mg?33_3
chip	XSRA@RH
chiude	C]WI@I=
chiusa	BK5C9Pl
chiuso	C2BMSTa
chiuso il	D=>OHaW
chiusura	KIDE?;e
chocolate	9=@B@Cj
choir	ZBB<@<a
choir ⏎	JEDCK@^
choos	S[Q<MFI
choose	'uOC.K;
choose a	5ZaB;QD
chose	Y1NSL:W
chose to	Y@MH<D[
chosen	+-1;bAr
christma	U7VWCOL
christma .	aaROH;:
chur	<QSCPIY
chur ⏎	<QSCPIY
church	dB@9M7M
chèque	l698UR"
chèque .	aKRB=LH
chèque ou	~A>5,B<
chèque à	vBC>8D:
chère	6gFLT>O
chère madame	E^J>UBN
ci dessou	^NQK=WE
ci dessu	WAOKXK@
ci deve	aFPECMG
ci ha	F<WVVLA
ci joint	Ve:76IQ
ciao	LFIUeE:
cierra	cPVG3E@
cierra el	^FZK>HG
cierra por	aNWK=KF
cierre	E6P@ZJ[
cimiteriali	N]OJDG@
cimitero	OWVK=LA
cinco	EZP_H=8
cinco días	L6ac8H;
cinema	=]FD?aA
cinq	DFQ[[D8
cioè	P<aHXKA
circa	Ra;]=J>
circolare	aa?ICMG
circolo	PWJFUE>
circular	^DG<9CU
cirugía	_F?ULLE
cita	@GC7UDg
citation	KSLH]H@
citizen	D?FEJHf
citizenship	DKMEAKb
città	IMSXOJ?
città di	IMSXOJ?
city	PI>B^GM
city council	aVOHAKI
city of	D9ANaLR
civic	aIDB9EY
civica	M=DTJHa
civil	7OERT?^
civile	KQ6=0Ra
ck	@_L@a>9
ck ⏎	@_L@a>9
clae	ZQU>LAB
clae ⏎	[@TEJGL
claey	RaVG>@;
claim	#?C~/V?
claim .	FaUb06H
claim :	@:VaBI[
claim for	29Zp2>T
claim no	PDNV=KV
claim number	?;NO=a_
claim was	D@Kb>GP
claim ¤	C?V^CEV
claim ⏎	NCJi095
claimant	F6Ig><N
claimant :	ADN_@JT
claire	OJM@AaS
clas	A_2N8<a
clas :	;Q@FW@[
clas c	GJB2<Af
clase	RZ6CDVL
clase de	V@8GIYT
class	OXBCO>P
class begin	K@KS[S9
classe	CD8@V:e
clause	QFdQ<G5
clean	G2FZZDY
clean ¤	>AM_]H>
clean ⏎	CELQ^F?
clear	jMB-aF/
clear .	ZTF@YC;
clear by	n=JR1B=
clear fund	n4D<QC9
clear the	DYN/U8[
clearance	?^TMaU0
clearview	Z7KDK[H
clerk	RGI[<SI
clerk by	^?IEEIS
clic	RRRJ@WB
click	PFC>6e9
client	[JX2;Ia
client :	dVS6E;C
client account	kHL:II@
client will	Z=OMYL@
clienta	R7cH?NW
clienta :	J?ZNGOY
cliente	=TaSXE1
cliente .	aaBK>JG
cliente :	Y-bd+D1
cliente ⏎	@YaMLB5
clienti	CaSBIFI
climb	Hg:5^87
clinic	DLF)V3b
clinic ⏎	WaP2N>B
clinique	TXO<SD<
clinique vétérinaire	W]VF>G@
cliënt	aBJ>MHE
clock	^RPW3M0
clos	6EJBYRf
clos .	=LL6y45
clos balance	BPF3H?f
clos date	]?KGBL[
clos february	h=J>39M
clos for	6Ka7LYS
clos from	ELYV@?W
clos on	=[V^DLA
clos ⏎	EDI4aLW
close	acWM'=:
close of	bRSP6>4
close on	=gTU9M4
close the	V@CBDCa
close your	:aWA>@L
cloth	X5;/NUX
cloud	FEY=J]P
club	[ZS/NG<
club .	=XYY=@H
club de	NYH6Z?=
club ⏎	ia7*?G?
clubhouse	VQQT<EK
cláusula	6^QA<CU
clé	ESQXWF=
clés	IaGCAFP
clínica	mG=7?;N
clínica dental	e7C@ICF
cm	D60g)Ce
cm ⏎	O>5Z<5b
cn	@VMPaJ>
co	GV@XQFG
co .	RIASZT:
co op	H6C^OHS
co ⏎	YaJ?@BM
coach	R=3GMS^
coast	=LERSRY
coat	QWOM:a:
cobertura	VaFJCE8
cobertura de	Y9QQOLD
cobertura queda	[?SNHOL
cobra	RF]U:CK
cobranza	aDDHQLB
cobrar	8J=STd8
cobrará	86K_WCR
cobro	Wa@P>A4
cobro ⏎	WI=[AIG
coche	]RF@8[3
cochera	PYYHAK<
cod	M=PPKXT
code	PC>E/pP
code :	AO@I4bQ
code account	bNNCELQ
code at	LDMBGEa
code de	F<aNYNF
code on	MQID@SR
codice	GaPKPCC
coffee	<DOGISd
coin	P;NAYVI
col	d[B>E?D
col .	cHDIFNH
cold	YBB9:_P
cole	96a^SV@
colegio	ZGA3BFb
colette	?a?VQBW
coli	D6HR6^X
colin	ALPL[5Y
colle	[:I7@;_
colle ⏎	TBD9C@a
collect	D1GJr>Q
collect :	9;MUZL_
collect by	AGRaWF=
collect from	OSDVa?:
collect it	>BBV^DY
collect on	RBQ9aFL
collect the	KK8CbYB
collect this	%DSApH_
collect your	0eKKG@X
collect ¤	[BKJc4%
collecte	6:B:L;m
collection	bS:IL0>
collection .	K]CHWK=
collection agency	fIOHFN>
collection ⏎	YLD>7C]
collector	m>KM7A7
collector ⏎	dJLC@KA
college	LK9f?BN
college ⏎	ID<eH0Q
colli	>:BaNET
colonia	KR=CWFZ
colour	?VTASWK
com	;QE:DX]
com .	I5EED]X
combi	@aKHZK:
come	PGCHc7R
come .	@NOaI<V
come and	:UB-ZMW
come back	EZFT]S6
come by	^8DW/<Y
come da	P<XJYKB
come down	WAQD>@Y
come first	:4aF^VP
come home	K=LV[<L
come in	aGK]K/>
come off	ZT]1[/"
come on	>;.RZ/l
come out	J6@ClEC
come prima	?>ULHXY
come sempre	5Sa>ZE8
come through	D9E[aBO
come to	^[I;<NF
come with	FLVT7XT
comedor	Q<=W3>^
comfort	TIJH:[N
comincia	BO[MGM;
coming back	9^Ac9CP
coming to	EE<D^C]
coming up	_L_C9?:
comisión	FWIF;YZ
comité	L>YR:GW
comité de	QB@TDHZ
commande	D1Pk3T:
commande du	?9Ig>9F
comme	O5VK^FO
comme convenu	X>RLa:<
comme vous	?U4<TTY
commenc	8gJJWX-
commence	[=EE=DY
commencement	AlEERD+
comment	:1QC@?s
commercial	AaLIEHL
commercialista	W@RVDEE
commission	;F4m2FX
commissioner	bCMLBLT
commitment	LSJWDV<
committee	K2IC;3v
committee ⏎	U9HU;<_
common	EaX=UDB
commun	gB?F@IL
commune	VXH>KAL
commune de	WW:?NAP
communication	iT>NAC3
community	VH8XD(V
community college	]7GV6:T
como muy	^IUL2SH
como siempre	6DUGWKZ
comodato	J=ba>ID
compact	<cUEGE9
compagnia	?VPVSJ?
company ⏎	MZT7Q@L
compensation	@;Te2=V
competition	19La<=f
complaint	LD[aSI>
complet	.lI>XHD
complete	1J>DaS]
complete .	:8B@aJa
completion	>WMZ'XQ
completion .	KKOL8^E
completo	aBOG;FT
compliance	V=J]GD?
composition	d=FFICP
compost	=RYKEXJ
compra	EW=Y4^6
comprende	?TR[GM@
comprensivo	a@G?@DX
compresa	aOEDLH>
compreso	WWM@3<S
compri	WX=<<WN
compri .	XTQ?@DM
comprise	OT?AQEZ
comprobante	NVA]1IJ
compromiso	OT7TK[@
compt	dJ7O7@R
compte	4/Iaa.]
compte .	CQNaIF<
compte de	R@B?_IC
compte le	<6JmR?0
compte se	@GI<eKE
compter de	cFMHDLH
comptez	?Z;ZMFO
comptoir	jMRB5@:
computer	CWC5aSC
computer generat	=YNHbH=
comunale	?E@;^Dc
comune	ES0D[KV
comune di	IP4Ea5X
comunica	DFjG;KO
comunicación	Y]NG=M8
comunicamo	:UE^=KQ
comunicamo que	?QL_=KK
comunicar	I:aLCNR
comunicarlo	=@jNFNG
comunidad	_CK3O:S
comunidad .	cENFBMD
comunidad de	[GJ4O=U
comunque	YEaJ>H=
con addebito	EEIGaNF
con calma	@Z[IAN>
con dos	Q>dMCMG
con días	UHaC9GB
con el	J_OKR;7
con fecha	[>LY>MC
con i	Q[I=2CX
con il	XTLM5>U
con la	;CeJaDC
con le	RAaKFNF
con lo	^[@E:J<
con los	BTYI@GU
con nosotro	IERSZC;
con preavviso	SGeK<M@
con raccomandata	C9lNCMB
con reducción	lAIG=I@
con scadenza	B=JXWNZ
con tarjeta	;4APnE<
con un	JLKQ=NZ
con una	P,aAII[
concedida	=[A]AGQ
concepto	j873JGT
concepto :	XCA?[K@
concern	:6WWWLZ
concern ⏎	E=NIGMd
concerne	I6WF^KL
concerne :	P9RFYKP
concert	OBQEL-b
concession	TeKBHA4
concessione	@dDBUF9
conclud	9mJCEG2
concluye	@RSLWOE
condicion	=YXEHQM
condition	<Id:=Kb
condition .	>BaNJXO
condition :	DaSLJL@
condition de	YC^O@OL
condizioni	R?kHII8
condominio	a6M6R>T
condominio via	V@P;RBY
condominium	eAH5VBH
conducir	CeGGFG=
conduct	HKLIKMa
conductor	JX?A[T>
conduire	FaAIKX>
conduit	QPFGTQ?
conferma	6H=^ZW6
confermiamo	<[QDL@Q
confidential	<fNB2_;
confidential ⏎	NfPJ7F<
confirm	.@=QkJT
confirm that	3:LSh=O
confirm your	4OFTQaI
confirm ⏎	;QE[_;:
confirmamo	B>WFTM[
confirmamo que	B>WFTM[
confirmation	:F5;a;g
confirmation of	=SGF^JJ
confirmation ⏎	@4CGaAa
conforme	VTIW=FL
conformément	U=cMHNF
congratulation	4%:lUCZ
congratulation !	0:F_SRU
conguaglio	gLHJ=LH
congé	=Kc_D>=
congé donné	?OdFDI:
connection	dPB9T6B
conocimiento	@QQLYNJ
consegna	7ECh+PN
conseil	@A;ATFe
consent	Pa>J>BX
conservancy	QLMAZJ<
conservancy charg	QLMAZJ<
conservatory	T@@@P_;
conservez	?ZLVRKD
conservé	VQHX@KB
consider	Qa?GNJ:
consideración	SUJY>MA
consideración :	SUJY>MA
consideration	86KEA>r
consommation	b9ZDDHA
consorcio	aVGH@FA
constabulary	OSHE?IW
constaté	SCEFa@;
constaté le	SCEFa@;
consular	SFAKR8W
consular section	X1F4U:_
consult	QaLW?J>
consulta	>:[GWKX
consultant	?WLVBKR
consultation	N7>YO@T
consultation ¤	OHMA]H@
consumer	iBUEFC:
consumi	D:JOaFY
consumo	b5]AFG;
consumo m	fKML@LL
consumption	bAMPJJ<
contact	1IEEW[W
contact lens	=dDIG?K
container	]Q@;6E[
contamo	FSVYGI<
contanti	Y:IMWH=
contatore	V98AHBd
contatori	>>NJGIb
conteggio	aIIS;JH
content	MNkQF>#
content cover	I<[^UK7
contester	^A@ZPJ8
conti	S@C9@_:
conti ⏎	aIHBM@?
continu	IEa=YFI
continu for	I:eLEK>
continua	<P^XGHC
continuare	;hGJHH@
continue	9Xi;OQ,
continuer	D]A@IIa
conto	=+Za]2K
conto .	ACa[>JC
conto il	?RVUPLE
conto ⏎	2AXEQ@_
contract	KT[IB9P
contract .	W[TB;V7
contract :	P;aT<K>
contract eindigt	I;oNIN:
contract ends	9CjI=DS
contract is	>gLBEDK
contract loopt	>aKBOLB
contract price	a^;G<>B
contract runs	D2XL]J_
contract with	=ZLM8FX
contract ⏎	CUaX9EE
contractor	b?PN;DI
contraente	?ZWHAHC
contrario	eC^:BI6
contrario con	E:gMJOK
contrario se	M?dMLNF
contrassegno	CZPG<JT
contrat	QPWGR:A
contrat .	SI^K@K?
contrat :	B>aHYH9
contrat arrive	@GULBNZ
contrat de	QaOE8I=
contrat habitation	G]KG1MV
contrat n	>HV]BLC
contrat qui	ICeOIMA
contrat sera	aIRL@LK
contrat ⏎	AXKCaG@
contrato	TUN63=^
contrato :	N@IISMZ
contrato de	>lF;,DN
contrato vence	GGiOKOA
contratto	MW[;EAI
contratto di	IaZC6G5
contratto scade	Q>YOSOH
contratto si	N/sKBM?
contratto termina	IDVMZM?
contratto è	?RTLDMO
contrattuali	FHaOLOK
contravention	bDCIABP
contre	DgP@?@7
contribuente	Z?EWOJ?
contribuente :	WBJRUL@
contributi	??AiKG<
contributie	kK93I;F
contribution	U:GOWFP
contribution ¤	K=E6W:^
contro	RbNI9I<
control	/[MP^Y?
control room	;IGFfJ?
controle	_<>D3<a
controllo	RIGGG8[
contrôle	?a7I==V
contrôle technique	@[GEFDQ
convenience	iJNEJKD
convention	IHTJR]>
convenu	X>RLa:<
convert	2aW?UCX
conviction	K8NK^KY
convocation	Q@FKKI_
cook	JEGI?Gb
cool	=LNBLCb
coolabah	^=ID<G[
cooperativa	UEEP[F5
cooperative	aMM8PL=
cooperative ⏎	aMM8PL=
copi	KP7a2NP
copia	XS>9Y7L
copia di	cHFP9GK
copie	:MG@XCi
copper	>a<6Z7P
copperline	8EYIRKa
copre	UYKHVJ=
copropriété	RD=V@H[
copy	"BE?bLr
copy for	8NI=aI^
copy of	0AVW>@b
copy to	B=NI@Kh
copy ⏎	=cMHdL4
cordial	5JX[XHG
cordial saludo	;OSaXI8
cordial ⏎	>BXMQNW
cordiale	?OUIBMW
cordiale saluto	?OUIBMW
cordialement	C^^E:I;
cordialement ⏎	GWaG=J=
cork	VGP5Ya3
corn	Q?XU5ZG
corn exchange	Z8F:;]T
corner	FV?MY<I
coro	T=LXLAL
corolla	EQCLCLa
corp	QIO=_GH
corporate	bQG>VB5
corporation	bGVQAC6
corporation ⏎	_LZGFI;
corre	V<WJPNF
correct	2MU<@Pe
corrente	89aG]M>
correo	;UWPFXH
correo de	[>aGHN@
corresponde	FCGaPMH
corrido	FDK_@NT
corsa	6R;>TB]
corso	GW_8VI5
corso :	8]WDSH;
corso di	O9RD_F;
corte	g@:>NFM
cortesia	eDIP7FI
cortile	U5GG]FM
corve	BeF=;G?
corve garage	BeF=;G?
cosa	@YV:N@K
cose	<WaLEM?
cost	dUI;B9N
cost .	=SB8aPS
cost :	NdDGOF6
cost and	URSJXG;
cost noth	@TEIF@a
cost of	S2Ae1NF
cost you	OZR=RS5
cost ¤	aER0H6T
costa	[[@MBNN
costi	L>PWWLA
costo	>PSELUZ
costume	m8C;42P
così	W?RAMTO
cotisation	a6DNX>H
cotisation de	aPP@KEB
cotisation ⏎	J@IeKEE
cottag	Z<aYBW8
cottage	bL6NIID
cottage ⏎	TOBF=LW
couch	=bJGDX8
coucou	aKZC;E>
cough	gNH=9<K
cough up	o:B?@B=
could	p>6""mH
could be	[WK@GPD
could have	J=>EBeJ
could not	.HG;EfZ
could start	9AKEAeR
could you	~K9'&1?
couldn't	oM>;/>:
council	U^D3M7a
council of	SaIGAJB
council tax	d@C6O>P
council ⏎	PZ?CP<T
council's	a]HBHE:
count	d??/+Ii
count .	WOG?ABY
counter	d;PHU1G
country	TS;:/WX
county	NU7FR9a
county council	KU@J9Fa
county court	V?C6KZP
county of	C9LDYHc
county treasurer	RIIWPJ>
county ⏎	LONR:CY
coup	IOTa@F;
coup de	;RXaBH<
coupon	M2917z;
coupure	C@IEMIc
coupée	F>P@5Bj
cour	OUgM>L0
cour :	aOWI?LC
cour de	8ShA9CR
cour jusqu'au	JYLJWK<
courant	]?LASFP
courier	16K1fbO
courier ⏎	:R??H^Q
couronne	aAE6TG9
courriel	P=hMCK<
cours	TKS8<]M
course	OJ60TB_
course .	XOK>;DY
course fee	ODI<QAU
court	O:SPZ;Q
court .	bMJR=DE
court at	]5E@.7f
court jusqu'au	PClLFL1
court of	H?JFVH[
court on	<9GH>Il
court ⏎	GT5LMAa
courtesy	;H_=VVK
courthouse	DEMDIJd
couvert	YRLE=VB
couverture	QQEKYG@
cove	P?L?[FP
cover	FfR6Z6A
cover .	]DV7T<O
cover :	2w5<HB<
cover by	E;J<eGO
cover ends	4uCQ"8I
cover for	_URCT="
cover from	CFILJIa
cover has	CFFGhE3
cover if	a@TE@JB
cover is	aINFYI0
cover it	Y=@:[DQ
cover on	=Y[YLI>
cover start	9bKISI=
cover stop	bU=N7H?
cover the	H<OFAKd
cover this	<GL<jLE
cover until	;TUDdG;
cover will	>]RHXK;
cover you	XPPA>DR
coverage	>o6IL99
covid	=8MJFFk
cowork	NZNIVK6
coût	YOGA><a
coûte	FG;MGKf
cp	gMQ7ANP
cr	9CI]aHC
cr ⏎	@HKY]JE
crack	[0IYU@L
crat	>9aAAD[
cream	a:F7X8F
credit	2^8UaHK
credit .	/LF8HUf
credit balance	2HMXfKN
credit card	e=FHFY=
credit note	.eF7e71
credit of	*jDDO;P
credit on	31ZcMVJ
credit to	>+?kW6>
credit union	VIL-BQc
credit ¤	K7GU=G_
credit ⏎	?ZL@^8H
credito	B:Kn?F8
cres	QAJ>]II
crest	P>XWAEY
crete	qTNI/LA
crew	KY[4Q9I
crew ⏎	P?^LRLJ
crime	SOLI@IW
criminal	V=NNKM_
cros	Qa=-H:V
cross	;L<<rPB
cross with	HEDAhA:
crown	WB=0MWY
crown court	>=IFHEl
cruis	NHK?;bM
cruise	X=R>5dA
crèche	T<=9U<X
crèche les	R=@8ZAT
crédit	?X;V7ZR
crédito	D<OYZF@
cs	ARLA9aN
ct	BWF8]RG
ct ⏎	IATHZ[4
cualquier	_IKMUH@
cualquiera	dY:JAM>
cuando quiera	UQ@LBN^
cubierta	5aUFXK;
cubre	abK<F@9
cucina	8QWGaHS
cuenta	Q9K__B"
cuenta .	CS=YVY<
cuenta :	@VMGaIA
cuenta de	d4E^1A1
cuenta del	cIH<LME
cuenta el	N4SC[I?
cuenta que	aJDW>NH
cuenta ⏎	X:9YSHC
cuento	;8]X@JU
cuesta	aa7>7W<
cuesta ¤	fW@D=KB
cui	OYGY=JD
cuisine	?SFL>_=
cum	<OHFZKP
cumple	8X^F@II
cuota	^/S;UAO
cuota .	?>CKSA[
cuota :	UJMDSG@
cuota a	O>OJAJa
cuota anual	TA]GOF;
cuota de	^7@1XR.
cuota del	bAX>JJ:
cura	[RMF=JT
cure	CMCNLNa
current	H[cO97J
current account	.0Ve+<e
current charg	aMM8PM>
current term	4ZfF@H1
currently	?YNZEDN
curso	JfQ:CE=
curso :	?cIEHK?
cursu	S7P@PTQ
curtain	;LX<ESU
custom	I=I1Ja]
custom ⏎	NFK:2Cd
customer	;NPAKfX
customer :	7HPUK>d
customer care	7SOa=^<
customer no	iJOM:O=
customer number	QQQI;MZ
customer reference	5<L_9Kc
customer service	A;KAMHd
customer your	D_B7N_4
customer ⏎	?WK.RMY
cut off	bF@a.5K
cv ketel	C<UIZGS
cx	[VNNHJ@
cycle	9Z8Vf>2
cylinder	S:KCX@R
código	YFSG;KW
cómo	MAQFcF9
côté	IOX[4BR
cœur	BBTHaJR
d	C[;;YF[
d .	O_5H^L>
d o	B7LIFLk
d ⏎	1XN1WYW
d'accordo	6aLXWJ9
d'allocation	M@DW;BZ
d'année	W3ZU<HN
d'année en	a=YMEK=
d'assurance	M_JO3PI
d'assurance scolaire	EaIIGJ@
d'avance	DZaH?I>
d'eau	?@AFTIc
d'entretien	QOZMEL@
d'envoi	SC@H@]@
d'essai	ULQMHZ<
d'expiration	FcLLDK<
d'habitation	fILD;KG
d'habitude	Y>TGYK>
d'hiver	@2c<LUX
d'hiver ⏎	L;aBBF]
d'honorair	Y>CE?WW
d'ici	aLS9(C[
d'ici au	dRXM,DD
d'ici le	^/Y3%N]
d'ici là	:T=F>Bd
d'identità	LQ7?_GL
d'identité	JFBFEBc
d'octobre	AFD@aK]
d'office	1a[IUI?
d'un	K]R7WV-
d'un an	G^MFNV<
d'une	::I>KgW
d'échéance	iTS:0D8
d'échéance ⏎	cPR<7F>
d'électricité	<P?RaHT
d'être	FYQA]E8
d'œuvre	cXFB:N>
da	HKGR[Y>
da .	aD9OLCX
da :	9FPP_W@
da a	:PKI_V>
da inviare	@<dKEaE
da ist	MORa@G@
da lunedì	9OfLDME
da noi	MW@>LUY
da pagare	a7M2N@J
da sie	SWLXBH=
da sola	R>[IWH9
da solo	HaJGTH8
da sé	:S^K>L?
da versare	MCHRZB?
da ¤	?ZLB@_F
daar	@LRAaFM
daar niet	:Y<JWKa
daarna	LVSQY;9
daarna gaat	fKTH7D6
daarna niet	<aDH<HZ
daarom	eVI;3W6
daarvan	e@]H6L?
daarvoor	JXRISL?
dabei	VO_<S?+
dabei .	=SeJGL7
dad	HUCN[5K
dadurch	a<@P6HS
dafür	OVVZ-GB
dag	LWJ/LMV
dag nadat	fGFLBNJ
dagen	PIYWLK4
dagen .	NF_OHV4
dagen na	dSBIKL@
dagen vooraf	:E]NYND
dagen ⏎	76baTF@
dagteken	X>>VRB;
dagteken .	@LHWaNJ
dagteken januari	aHF<QHG
dahin	jP@?TF-
dai	P[@@6?a
daily	laGD:6,
dak	:AF]?]H
dal :	]PMG=DN
dal al	hLDA;/Z
dal contratto	U?aLHKC
dal dicembre	H=YF^K@
dal febbraio	8TZ@NQX
dal gennaio	4ZJPEaM
dal marzo	VVCM@L[
dal ricevimento	^H@JSMH
dal ⏎	7XT<TVE
dale	PP=]0[D
dalla	dC^B.CO
dalla notifica	WVDH@MS
dalla scadenza	cHRM?NM
dalle	AFJ8.Xf
dalle alle	ESHH>>a
damage	<]MeM>:
damit	*LW;iVN
damit ist	>=S>eHD
damit sie	SaAIRK;
damo	c]5HAL>
dan	][T3)DR
dan ?	@[QKJH=
dan blijft	@/eJEZC
dan gaat	Z^?KHMB
dan is	QTDJ@K]
dan komt	cEIMENI
dan krijgt	@RQAQHa
dan kunt	Z@TFIKT
dan niet	Ib;B7CZ
dan stopt	^X7EUH?
danach	GSc4JDD
danach ist	;WKE]G5
danach können	RHaJQG9
danach verlängert	L5NKCKa
danach verlängerung	E:jNJMI
daniel	VQ9TMW:
daniel t	O;JXRFW
daniel ⏎	WQHHLY;
dank	NI==WJW
dank !	k7YC;C:
dank .	EVCG]X9
dank für	T:CQ4Ca
dank u	=YDCfK;
danke	>XA1[5a
danke !	6?7GeD^
danke für	BOM;N=]
danken	X_EL@KG
dankend	CH?6k@;
dankend erhalten	HK@9eB=
dann	DZm4@R1
danni	Q;RXVL<
dans	X>NJLQR
dans la	KRTW4SB
dans le	a5HQRBQ
dans les	b3JN]O2
dans un	RLTM@LX
dans votre	5MWE?L_
dar	WQKJ=KZ
darauf	EeFY<K4
daremo	k7C?;H>
darin	7EE]bIC
dark	6jID=BM
darse	E<cJVK:
darse de	F>aKWK;
das	MKV_J:F
das erste	I9aD=GS
das geld	kF3aB@%
das grab	A[DB;LY
das guthaben	>GGe?JE
das jahr	RLEIaG6
das konto	NECa<KD
das mietverhältni	EcO>FJ7
das neue	=AbLELV
das nicht	R6aFTL<
das nutzungsrecht	>RG?YKT
das nächste	R4kIBI6
dass	MPJVX97
dass ihr	SO@SVD=
dass sie	aMI<PIP
dat	PN^@UC=
dat de	OT^F7JI
dat er	<>WMSM[
dat het	a@X@QMA
dat is	DLaJSL>
dat je	U8HP[AD
dat kan	:EaGOVM
dat niet	aAaH<J9
dat u	bZBT?H>
data	;9IYYQQ
data :	JFXO/Ia
data de	gG@C6DT
data di	DdPHGK>
data ⏎	S:HaEFP
date .	:WK:c]G
date :	INBHHBh
date amount	^7GZDE0
date and	[FEBH>^
date d'expiration	FcLLDK<
date dec	JCM=_G>
date december	VaDTQB/
date description	PIM?=N^
date du	9R;RaTG
date due	mDGA.GP
date february	YH[G?HS
date for	lSP*"3V
date is	G8G6:Dn
date issu	<VJ@XEP
date january	+[Ns]@A
date limite	cL]65L5
date march	YSCK?LP
date of	?[GBGB]
date on	QH4?JDb
date to	eEJICL>
date transaction	EHMC:Nf
date without	gBJH?IA
dated	6>DLl4a
dated december	6PGKVIa
dated february	RQGW@BR
dated january	8CL8mEP
daten	C8DJUb8
dati	;BM_]LA
dato	NYSC6IP
datum	NDPEa6Q
datum :	8WTNWGR
datum januari	>H=K_LZ
datum splatnosti	^7;3[<0
datum vystavení	r:>6#?6
datum ⏎	I7=XaDQ
dauer	CPD9<?_
dauerauftrag	a?Q@=IU
dauert	:WODXJR
daughter	XP<LM3S
daughter funeral	eEM@HJD
dave	aHWJ@H?
davide	>XH7KT^
davide ⏎	OQRE9HZ
davon	OWRQNJ;
dawn	U6FHIHg
day	L^?@5Ua
day .	BKQ]D;a
day :	IH;[8ZM
day after	TaJA@>M
day and	TV;J/MZ
day before	[GS<^9:
day feb	X>JI?[N
day february	UYJHCZ9
day for	bG=3GOI
day is	[XR46HK
day january	64OH>Th
day march	NLG?P;[
day notice	U8MLHNa
day of	*_4PTQ[
day to	ZCaC,CT
day will	ZXJI?DV
day with	7UQ=PHV
day you	C^;P>=Y
day ⏎	U;=62Pc
days	ZMb@FMD
days .	VJc3ZT<
days :	ZVD>HEI
days after	XGW@HHS
days ahead	eHaB;E:
days and	RTXX4LB
days before	G6pCd?.
days beforehand	=<aIdK:
days for	MA@HJDb
days from	_RY:4R>
days i	W@IBQWA
days in	I^aG?J0
days late	a?@AADZ
days later	JW>W]G9
days left	<lX@1;2
days notice	S;aFLGR
days of	MD[RLa3
days prior	W9eHCL@
days so	e8IA>>a
days that	Wg<Q9?6
days written	B4VNIMd
days ¤	PCLTXE>
dayton oh	[;SJGLZ
dazu	EFPT<[L
dd	UQK[9IF
de	Ga=PKJ]
de :	>;^Ma;N
de ;	TCaNDNF
de a	@Fbb3DG
de agua	RCLV<G[
de ahorro	X=C_BLD
de ahí	IR[L@KD
de al	RVJ=KBQ
de alquiler	^MFB6J^
de ans	W=BBDYX
de anticipación	OPaH;I7
de app	THSTOU1
de apremio	aHHKGNH
de arrendamiento	?_ULEM=
de arriendo	A_VH@M@
de baja	^C<;aM@
de balie	_^;@5FJ
de barra	aHGMHNL
de basura	e@GFBKF
de beste	9XVJEKP
de betal	fMKG;IL
de bewoner	K9CEXZW
de bien	gB>W3I>
de bus	=JWE<H^
de cargo	?GLGaOY
de ce	V:EB7d:
de cette	fEUB?KK
de chf	K?[JTKQ
de cinco	Ba@Q8BO
de cobranza	bHIKENI
de cobro	[;EWMF?
de compra	E[IX@IA
de compte	Q@B94Ai
de conducir	CeGGFG=
de contravention	gGEJDC@
de contributie	mA<?BHB
de cuenta	e7PACLR
de d	?AJHaMX
de dag	YVHG4KU
de de	a2=XQHS
de descuento	bJNJIMH
de deurwaarder	a@AGVM@
de deux	KFbT?FM
de devolución	a@<;GJa
de diciembre	R?DXZ;R
de dos	8@hNUOF
de décembre	XKC[NF2
de días	][U</Q4
de e	K[>Y8@;
de einddatum	=<aNXNK
de emisión	SBHI;Nb
de en	UCEU<KV
de esa	EdCJFKA
de ese	P;ULXJI
de esta	aUEJEND
de euro	XbB8@@;
de f	aGCLOK?
de factuur	W@OSRJ>
de febrero	CLU>:X]
de fil	;RXaBH<
de fin	IONa9IQ
de fond	bIET?H;
de garantie	EgNR*Q0
de garantía	Sa@@KT9
de gelegenheid	cIKLCNJ
de gouden	HaEO@GC
de h	KL7:0We
de heer	XR=BMIV
de hogar	PZJW>DA
de huurder	H@XMYNF
de huurprij	>>bLEMR
de invierno	=EIFDDc
de jour	T;aLAVA
de julio	IIP:RA_
de junio	HQaLH?J
de kosten	aEOK=MS
de l'année	LAM=HYW
de la	aETJA<U
de laatste	LL=HaH[
de las	J;dF[JC
de lectura	ZWND=HO
de linde	]N:Q8Ca
de livraison	B7Gh=8H
de lo	aOU<>L>
de location	;Y]JFJ>
de looptijd	=S_ICLA
de los	[7O_CN:
de loyer	7>W?hKD
de m	HEI?_AX
de ma	a>FKFKX
de marzo	PML=I6d
de mayo	PE_>RDF
de me	_DGT:G@
de mese	LKaK=MH
de moin	PaNJPM@
de nacht	JUWL@KE
de nacimiento	@HEF[MY
de naissance	WbKGIK9
de ne	C@VIVLV
de nieuwe	Y?_J@K=
de no	I)^NP?_
de nota	W>aXJI:
de notre	QM;EZJU
de nous	aP[P/G2
de noviembre	a-:Ga@P
de noël	;RTHWLS
de nuestra	GRGQYH>
de obra	aS;7N6W
de overeenkomst	EOaLOMC
de pago	X1AQX?G
de paie	3EHn<G;
de paiement	X6HSVB7
de payer	eIKIAJC
de permanencia	?SKVLJX
de personn	cBAD?TE
de piano	cOAEQH;
de plus	A4^Q;[P
de poli	gP=ICMB
de preaviso	SS;KWMT
de prij	OSQJXF9
de printemp	HUXB@FS
de propietario	R8N6U?Z
de prueba	IKPCXX8
de que	dKCQND@
de quoi	V@PE>Fa
de reken	V8LWRG;
de reserva	UEJGWI?
de retard	gKDIBMK
de résiliation	@FbBXD,
de sa	XBaLHNH
de saint	JRC4Y=W
de salario	>EKe?GC
de salud	N?KE;Gf
de san	M68YR?U
de santé	@R?FMaS
de se	QGMLZN@
de seguridad	Y@AI^NF
de seguro	=JE@TbP
de septiembre	S=WD?J[
de servicio	IZNE=MZ
de six	B9jLGM<
de sleutel	FfFJBJ8
de smedt	UUSG@HH
de socio	OaYJ<L;
de soin	aEIS8G?
de sport	HMXMIZ<
de stationnement	;^>=M6Y
de su	Z8[QW@;
de séjour	EgJVJF0
de taxe	ZGD?VJ?
de troi	OBbNGM@
de tu	HaIJAW>
de tweede	ODBFaNA
de un	a1VT>V=
de una	GVN[BL?
de uso	TWJF;LR
de usted	V8MSRNT
de validité	JaHJIJC
de vencimiento	S_O>BH=
de verano	D?PJYWR
de versement	^URKFJ;
de verser	o>FD9H=
de verzeker	IRRH>LU
de volgende	W5^ADY5
de vos	GMR^@N=
de vous	CRaD?CS
de wachtlijst	]:@KYEM
de website	UF>ZRMJ
de week	HP]X>J<
de wit	OYFX56O
de witte	;KUKXHQ
de y	@NG;^TS
de ¤	R-PaRa"
de ⏎	ORGYM9Q
dead	UdA9I;B
deadline	9%S*[]X
deadline :	H9D?8Va
deal	+U4H#tB
dealer	3ZK?3H[
dear	N]?UAYG
dear customer	I_Q(IZE
dear declan	_VEB:DJ
dear dr	2[Xg=FA
dear famili	P:BCEBb
dear friend	aB=4Sa>
dear margaret	]GFMSD3
dear mdm	GSJU9?W
dear member	Y4TBa<H
dear miss	/S0]OF^
dear mr	Ip7LH8J
dear mrs	K]XaH27
dear ms	Aa:TX0Q
dear neighbour	V2C98kE
dear noreen	cN?BBDN
dear owner	NRN<eE6
dear parent	a?MMX5D
dear policyholder	V>LSUNG
dear reader	2RT?aRJ
dear resident	L7FRCXa
dear sir	U<X<=d>
dear tenant	~CG9,=H
deb	FGZEaH8
debe	YPQQHW%
deberá	aXO?HL@
debit	%AR"~:5
debit .	E_E4ZO@
debit :	DDMCdI?
debit card	6]=A7A^
debit credit	JHI?aNQ
debit for	9EX:_KX
debit from	D<L=jH7
debit is	?DQDdH=
debit of	a=MAPD?
debit on	:7M9vA;
debit order	'<X<yC1
debit so	QPAEaK4
debit the	:TT=iK6
debit ⏎	,O^Wa99
debito	kV=98E8
debt	~;<.C0"
dec	S,5UaJU
dec .	R14ZW(Z
dec :	@8K4a;c
dec ?	lCJ=;;<
dec and	D7H5fZ7
dec dec	F=BaaAH
dec is	]DM:]A7
dec to	Z@E9Z9S
dec ¤	b8A>Y9%
dec ⏎	EN;VQUI
deccan	QVF:BDa
december	W68eFJX
december !	R<BL9Q^
december .	]*9kFGJ
december :	K6EMN=a
december ;	h<CR8AB
december ?	kCI>8=>
december and	c%MFMRT
december at	3JLXCMa
december december	ICJ[7Ea
december en	hGBJEOH
december for	WCJI6[R
december has	>DJ?fNW
december is	J=BNYGa
december or	>6Dg=:Z
december so	r/IBM3-
december to	AKFe=EV
december tot	ACHEeE=
december with	GbG1R>G
december ¤	VN8IQ2T
decid	9WC<YWP
decide	YU:EIHT
decir	EJaD@HM
decision	8=E_P:d
declan	eXOC57E
declan ⏎	YXVE;IH
declar	PJJW>CR
declaración	I=W^?KB
declin	cMG@;X=
decorrenza	BdWP4B0
decorrenza :	;WZJHJ@
decorrenza ⏎	PYBV<H<
decorso	cXBGAM:
decreto ingiuntivo	bJGLENI
deduct	%9SI^<h
deduct ⏎	EBK@CKd
deductible	@c=^ID8
deductible ¤	=fAZ?K;
deduction	9,Pka9*
deduction ⏎	F?F^WFA
deed	K0A6_<d
deed ⏎	<:NHAGk
deel	N=W]<B@
default	x<C95E7
defaulter	k:K@DK9
defendant	Y7GIV@O
defendant :	U=I>SHW
degli	E=TCAHb
degree	N=LHFFe
dei	JF=OL2f
dei mille	[JO@9CY
dein	I;aCa;9
dein team	OHZDUH@
deine	6QFKU;_
deinen	LC?ETHa
dejarlo	=.iLHMV
deje	SZYE?J9
dekk	L[VI?HF
del %	m5M@KA;
del .	a<aN+EV
del :	ZXXDBI?
del al	QH:l;EJ
del ascensor	P=Q=]IJ
del campo	aONI>H>
del cliente	:X[?VJE
del contrato	L8VJUMV
del contratto	R=aKNJF
del de	G?MN=aa
del dicembre	AHRNa>Q
del edificio	bFSM<OF
del febbraio	@V?D?Za
del gennaio	6PQ3aTT
del litoral	aK?S9FO
del marzo	HN[LFM?
del mes	c<JD=LU
del novembre	aHFS>LE
del periodo	S:ZJOMP
del servicio	]CYH>LT
del suo	SfEF5L8
del sur	b=VZ7H=
del trimestre	LKDEaNG
del valle	b?X==JN
del vencimiento	HAdOKOL
del º	UHHCQ[:
del ⏎	EO8bWAB
delacroix	M_TS=G?
delay	3>GhKa4
delcourt	A]JIXM?
delen	a7Ma1B3
delen aan	GFIaBHD
delet	=bC<Ba7
delet .	Ed:HBT@
delgado	HRCObB2
delight	QIIU9?]
delight to	THLV=AV
delinquent	t7<2153
delinquent after	n8=7775
deliver	B:UHbUJ
deliver on	Z?F5Y7a
deliver to	=9QSaPW
deliver ⏎	XNFS:W<
deliveri	>@SFFbL
delivery	O@4NPZK
delivery .	BJA:M=b
delivery ⏎	Y>@8_9O
dell'art	^K?KCNX
dell'art .	^K?KCNX
dell'infanzia	Q>>UEC_
della	QWHSA?U
della polizza	Q?PI>K]
della presente	hEKH;LG
della scadenza	>JfKSLB
della sua	U=KTH@a
delle	<?^VI<a
delle parti	P<dNJOI
dello	bFIGOKB
delphine	EaOK8BL
delvaux	aQNT:H;
delvaux ⏎	VOMW?I>
delà	ha;A6>4
dem	MFLTI2Z
dem .	FdDRRM4
dem konto	a92]M<3
dem sie	G;fUGKD
demand	m@@.UR(
demand ⏎	n;F?:I:
demanda	Ha@JCNR
demande	S_<;TPA
demande de	Y_5AOGH
demander	PQTV>IK
demandez	B_>MJ^?
demandé	=6G8_ZZ
demandé .	=:GFTY]
demeure	f>=FNTJ
demeure de	bMHLHML
demeure impayée	eECNGNC
demirel	H^LTAM@
demirel ⏎	H^LTAM@
den	QPFDT;Y
den .	HRUYTA=
den antrag	6a2A>CY
den beitrag	eIT@>KH
den betrag	YQDL[:.
den eingang	GS@EaM<
den jahresbeitrag	G@>HcEC
den neuen	:Z^@C;0
den platz	NVYHCJ=
den vertrag	g2PD2CS
den zeitraum	aGIQHKC
den ⏎	ZPG=QLM
dendermonde	GVTIVM>
dendermonde ⏎	BWVIWM>
denise	Y];6F:N
denken	WK[H;JH
denken sie	LR[LHM?
denn	AVXW1BM
dental	i7G8I1W
dental ⏎	D:RA[HY
dentistico	bNWF=G>
dentistry	dLMJ9OQ
dentro	cIISJH:
dentro de	f2PUEL?
denuncia	eAWS8F7
depart	?HLGaZ=
department	BY>[4OV
department of	Da?a7LJ
departure	07I9Q>h
departure .	:CM>fDJ
deposit	dA?s4C4
deposit advice	:Y>NCET
deposit by	QCEa?>:
deposit date	9ZHhHK4
deposit is	=EFS_]<
deposit of	cCCC]R*
deposit on	;=KTaE;
deposit paid	FWFUN<T
deposit receiv	sHN>4D;
deposit to	GBKfAC8
deposit ¤	zH>U0/"
deposit ⏎	d9IR:GW
deposito	C_OH=Y8
depot	C7M6IOg
dept	].?Z@^G
dept .	g6DA>aJ
depto	=dKGPH3
depui le	O9N9J@f
depósito	HC[XVK?
der	T7GOA;l
der .	V0dJ4>U
der am	VH@IYOG
der beitrag	a6F=LDW
der betrag	a/LG^<&
der jahresbeitrag	]=>8_A7
der laufzeit	U>IIU[A
der letzte	JO^KEK?
der letzten	SV?KFNW
der neue	AGDJEKd
der unterricht	QPU?>AS
der vertrag	=EaD6GU
der vorstand	a>ADZJ:
derecho	aE>GFLa
derecho de	gFKL<MI
dernier	XJH2ATQ
dernier jour	II9<Q[P
dernière	OaOA:EJ
derrama	f883S:F
derrama del	WB@DaG6
derrama para	fGHAAB@
dertig	LBdNFOC
dertig dagen	NCbNHOE
derzeit	YXRS<K5
derzeit bis	]<ZKFM>
des	DIDJFFk
des condition	GIaOKOI
des deux	5IMR_GV
des eaux	O@I;PG]
des financ	UKK9<F]
des frai	GAF>][<
des fête	?A]JGIS
des hall	T]?E?CQ
des lieux	GaA]EG?
des mont	_@YGJ>:
des rois	G@A?;U_
des tanneur	FSM>QUP
des tilleul	IS9?-Qd
des troi	WNXI(>Z
description	=/L:/Uw
description charg	cIMWGO:
description charge	]MMK@OR
descrizione	ZCD[<JC
descuento	OC?RC^K
descuento de	N=ACM^H
desde	HUZ6?SV
desde el	U4[<HUX
desde la	MRUJ=LV
desde las	DdGJ<DA
desde ⏎	>WSB@V9
desea	:]SJXK5
desert	?UKGWJT
deshalb	ZdJP4G6
deshkar	KD=]X4K
deshkar ⏎	<OJXDHV
deshpande	GIK[ZM=
deshpande ⏎	IIK[WN>
desidera	NaCB[J7
design	S^WHDU8
desk	WoNEM2(
desk .	BZ?a^=?
desk by	UTV70NX
desk or	HbOJ>MC
desk ⏎	Z4=^ZL=
desmond	DQKSaC@
despué	]fU0/;6
despué de	c_AC1I;
dessou	^NQK=WE
dessu	WAOKXK@
destinatario	[?@b9E=
destinatario :	RADb;F?
destroy	>GGCOHc
detach	hLKKFO@
detach and	fLKLHO@
detail	QODK:dG
detail .	BaDWRL?
detail are	fRS@TF2
detail by	VaLVIF<
detail ⏎	FGM@IMb
detalle	aOKMANH
detto	>0lFYF5
deuda	i?<IBLO
deur	MWUE;DP
deurwaarder	_<?FTLR
deutschland	AaULZM?
deux ans	HaGW4RP
deux fois	Y;@QJ=V
deux jour	D<aL]NG
deux rive	;EIAcKV
deuxième	J4[XLX+
devant	F>KT>Ia
deve	OQTPH@N
deve fare	<=TSaJD
devengado	B@TaBIE
devengado ⏎	DELaCJG
devez	Y=H@QGU
devi	18.GQz&
devi fare	?6C^VZ?
devi ⏎	35A<<o8
devic	Ta7;LT7
device	RK[RL9P
devolución	W:?QC;[
devolución ¤	dLAHFNL
devolver	;C]_LL?
devolveremo	9UEbAH?
devon	OSLa=J?
devra	aJHLIMJ
devuelta	aD<H0E_
devuelto	n8APBG>
devuelto el	hE<JGNI
deze	N=LQK]R
deze brief	ZA9FSI]
dezember	^FEbHE9
dezember .	ODQgA@+
dezember bei	S9OZ8FR
dezember war	DbDNKNF
dezember ⏎	HaQRU93
dhr	;E^aMBD
dhr .	;E^aMBD
di	LdAPF/W
di .	9U8<?Dh
di anticipo	JAhMGMH
di cortesia	cHFP9GK
di credito	6HJk9KI
di disdetta	>WYMFNF
di due	LW^MFO<
di euro	hGIT)F3
di fr	JLbJFN:
di garanzia	Gh?>8C=
di gennaio	@P?]FFY
di giorni	>EiWLL>
di locazione	AaEKIMC
di mesi	NUWA8HS
di non	K8^YTMA
di pagamento	b8;9VEB
di pagare	WDSFTK@
di ritardo	SEIa;EC
di san	V=BDTIU
di scadenza	IeRH5K?
di sicurezza	:TWMaMG
di un	Pc>Y=M?
di via	9[PD8GY
di ¤	KTHE[T>
dia	aH=^3C7
diagnosi	DDOMGNa
dial	:S?a5AP
dial to	BH>_:9V
diallo	8[AWCF[
diallo ⏎	@aEVMH>
diary	JJR@_<H
diary ⏎	=aRJIIW
dic	cI6YC80
dic ⏎	eUCS.C?
dica	3WSE?EO
dice	NFb@MR/
dice nada	IQ_CAA:
dicembre	ZO<MS9R
dicembre .	W)JS]CK
dicembre :	l-<==BT
dicembre ⏎	DaAUICP
dich	X;bB?G<
dicht	?3=692s
diciamo	=ZNHKYD
diciembre	[;<ZU:Q
diciembre .	b468JFb
diciembre al	N@QLWGS
diciembre y	G5<dZED
diciembre ya	PF@B[MX
diciembre ¤	cGRBDJ>
diciembre ⏎	N<>RX;N
did	Z<PTQCL
did not	r<HC:K?
did you	C7O_8OZ
didn't	d?R](5N
die	BL?T]JX
die abrechnung	aHFP<KF
die beträge	FIIAcLF
die dag	=ULGXIO
die erste	aGSS=F?
die frist	Z@?RULG
die gebühr	DGQ6V^O
die hauptversammlung	JAHZUE>
die karte	<b<=KCU
die kaution	S<Ra>LE
die kündigung	fCKHJHE
die mahnung	9HGBgMB
die miete	Z1K>^GL
die mitgliedschaft	G=_JTJC
die nebenkosten	YG9ZGIP
die neue	G:]J[M:
die nächste	;MXULDS
die rechnung	F<aJQEV
die sache	bHHGGNI
die sie	bMML<D7
die tijd	AaTHCI:
die uhr	LARLaJ?
die van	Y>SIVIB
die warteliste	BaRLGM;
die wohnung	;RC^JAY
die zeit	QEMV;IV
die ¤	_4LORG=
dieci anni	JYBZOI;
died	R>FBHZT
diefstal	>RaLFL@
dienst	:[MaC>L
dienstag	MLF5KP^
dienstag .	T)B;=Se
dient	GVYE7[=
dies	OaH7TT7
dies schreiben	a:GGWKQ
diese	YGNPM?F
diesem	Kb@TOK1
diesem tag	GbKG>F<
diesen	PKEU]E9
diesen bescheid	PEEWYK>
dieser	K1QPK]K
diesmal	IT<W^?3
diez	MZ:TMHS
difetto	dBMIBID
difference	]4HZE><
difference ¤	JHH[MG@
different	@IaNYFK
difficile	RE?K^K?
diga	I@aIEKO
digital	HPOE3ZW
digitale	_MCDOI<
dimanche	6>U7;]b
dimanche janvier	=9Q<<Wc
dinero	WHA^<S9
dinner	.a8JCaT
dinosaur	IVA85?e
dinsdag januari	S2RAKAb
dios	?T<M]BU
diploma	UZDI8;O
dir	J0Y_L@F
dire	BaZ>8@/
dirección	F[1UQGS
direct	(BUM}?E
direct debit	4HV,~A9
direct deposit	5@Jq6E@
direct ⏎	<?Ga@Ib
direction	QFJ5BAd
directiva	D>TMRNV
directly	=FMa[C>
director	HHQT5>a
diretto	H;BBbID
direzione	S9O_=IN
diritto	T5WVTJ=
disabl	=bB]DC1
disagree	Q<DL>Ab
disappear	<GB=.Yb
disc	VU88b<9
discharg	V7G7^BT
discharge	X+=X0=f
discharge summary	CBMLDLb
disclosure	7WV^<HN
disconnect	SZO=Y;6
disconnection	oFJC8E<
discount	OaLEKP8
disdetta	WD]:A?O
disdetta .	]X2GaI4
disdetta :	<HaK:J@
disdetta a	C@gNKOI
disdetta da	GDaNLNL
disdetta del	V_;B2K]
disdetta entro	6:oG8H@
disdetta giorni	HIbOLM@
disdetta è	;85GoL@
disdetto	]?TL?M?
dish	S>^IIBR
dishwasher	>aH>Ga7
display	BcJDTG;
disponibile	=MaXYGE
disponible	VKVF8a9
dispose	dGDKDMG
dispute	[P@DZH<
disregard	-7G4yBG
disregard the	3EMBoK9
distinti	[FMBaJ5
distinti saluti	[FMBaJ5
distribution	C?[RNKS
district	PBSIH6b
district council	EMNBX@a
district ⏎	a8AK8CX
distrital	_HCDNH:
distrital de	_HCDNH:
dit	dQHKACE
dit bedrag	V]:W2AO
dit jaar	@PHa>HR
dite	;<aRPYJ
ditta	P?KHDK_
diversion	B=IGEFg
dividend	(2Rx.>I
dividend of	<@[^DKK
dix ans	N?VYTG?
dix jour	M[CG:VR
dl	:aLGDLV
dlamini	V=XQUEJ
dlamini ⏎	XE[G^I;
dni	=]K@8IX
do	O@Q.gES
do .	=-QC];h
do :	X;_=SC;
do a	>9YQ[LO
do anyth	9/GV_Ca
do it	[^G6LOC
do not	).RDqeQ
do noth	'eZKP8D
do so	aMZI,N;
do that	@[X]<E2
do the	FaM;N6T
do uhr	HOXLWL=
do you	SGNC?E]
do zapłaty	l=@37;2
do ⏎	L;?7e<9
dob	GF<1R?j
dob :	?@JHDKh
dob ⏎	MJA6V@a
doc	bOI@@HS
doce	7LdX?K=
doce mese	93mYCMC
doch	>dX;OC8
dock	KEP:X<^
doctor	?V8DL5c
doctor's	EaKB@JQ
document	I9?FR6k
documento	IRBRW;M
dodici	NTaKAK:
dodici mesi	NTaKAK:
doe	NF[FXC5
doe je	QROIXF@
doen	CCFQf?O
doen .	0B?[_Ea
doen ?	VF?XUHE
doen we	aX>CCFF
does	QZL]+FG
does not	5_Kc6ER
doesn't	Z3LMS5^
doesn't suit	A@UJBFd
doet	RMaCDFB
doet u	UP]G9I9
dog	MX95RSO
dog :	;PMK]JA
dog licence	US<JZB<
dogs	NWJ=Lc=
doing	<AYB^NT
doit	OGZ=HaE
doit nous	X4gE7Q7
doit être	P9EHMaQ
dollar	6P?3Fm<
dom	?:RDEAd
domain	TW><PXE
domain name	AUYH<^9
domanda	VX9@<G]
domenica	IGV;JUQ
domestic	afJB?H2
domicile	?WCZUCL
domicile ⏎	;BKaSKV
domiciliación	R:CB^IA
domiciliación bancaria	9HMGiME
domiciliado	3_D8iC:
domiciliado en	0_DCbGF
domiciliation	S@XCRMD
domiciliazione	Q>IEVGK
domicilio	PYTU5GB
domiciliër	OJaJJI:
domingo	-Uc<7<V
domingo de	:SXE<@Z
dominio	WJUF8JS
don	dFFU>S?
don't	LO^XL.O
don't .	Q>aMFNW
don't be	Y>XE@KV
don't have	PBTbJKD
don't hear	?S[>?<T
don't let	6WE[:NQ
don't make	a<aBEDR
don't need	:/Eah:S
don't pay	EU>:RRZ
don't reply	J<aMUF;
don't want	>5UFOLd
donateur	2=C>lCS
donation	55G9W;l
donc	;R#Pu:P
donc pas	>P:FaIX
donderdag	C/T@N@d
donderdag januari	76NEUBd
done	X[1EV-J
done !	N3Cba:>
done .	RK89^>Q
done on	4q?;R?0
done ⏎	j<G<;CT
donne	B]DCT?U
donner	N_JB=KB
donné	HFmA;F:
donné par	GBcMLMA
dont	b7HRQH2
door	G0X:Q]W
door .	Q@a.Hd?
door :	N=@?^7W
door de	P8JXUJP
door open	?EFJ>Ua
door voor	?OaLII?
door ⏎	?NP6TOa
doorgaan	VYPLEL?
dopo	PWWEK;A
dopo non	=aOLCE=
dorpsstraat	=E:@<Ya
dort	T4GaFYR
dos	bAR?KY.
dos .	bMOH>G@
dos años	LHZJTJ@
dos días	J<[MEMZ
dos mese	V+VETVB
dose	@7@86=r
dossier	QN7@Z[I
dot	UGWX@C:
dott	]]O@;@D
dott .	@a]MEMD
dott ssa	bYC@=@H
doubl	a@CBA[C
double	I7K.YdC
douze	B]RJRS7
douze mois	C]VKCT7
dove	RMST>JP
dovuto	>5S>gRT
down	]YE"SNB
down .	Ki:;WK+
down and	[]QC<F8
down for	V>c:O6R
download	?W]D=TF
doy	YX:JRJO
dozen	-/Z4VhH
doña	ZO5>MCa
dr	IIJXC3d
dr .	QLNZ52Y
dr s	=GVHYXR
drachten	NNSI>IY
draft	Z3IOY6E
drain	YCJ9E=c
drama	]9aDIC7
dran	R]L=PG:
drauf	bZHF;J<
draw	EC9f-d1
draw is	^UIUA@9
draw ⏎	R;Ga>a9
drawing	@SUIa??
drawn	j+[S*[&
drei	P:aMHQE
drei jahre	^9WVYI3
drei monaten	VFXT>KH
drei raten	dLKFJLN
drei tage	?XLKILY
drie	E]XMFQ/
drie maanden	S^O>BB6
drie weken	;O][AFM
drill	@]LIF[:
drink	ANDR8aH
driv	5t6I?Q3
driv licence	@pFFCD+
drive	BUOA3SX
driver	]J;aC9L
driver :	^FHa9>N
driver's	@nEH@D4
droit	H^LVLV#
drop	]@@RQ#[
drop in	aPG@;EW
drop it	]HUM@BL
drop off	GV?>a9T
dropp	a0D>a:F
drum	C1e^S5T
ds	<;KDOFd
dt	g2A8J=E
dt .	a<G?UC;
du	>RAEaJZ
du .	MBIV]K:
du au	O3?RBYc
du bail	B_MKEK?
du bist	<@RIdJA
du bois	T<ERU?N
du code	Q?XNVNF
du contrat	EF_HUG5
du décembre	H?I[[?F
du février	P]RHDV3
du garage	RO^B?FJ
du haut	H>[U@FU
du janvier	35H2T_i
du jour	P?^NMNK
du littoral	DE;SZXa
du locataire	ENcMJNF
du lundi	?IYUQHS
du mois	L=X@WLT
du novembre	P?O]PD:
du ponant	EXOI7MV
du pont	;GF<aSW
du port	4[A;6P[
du premier	[8;>ZFV
du service	:YYIWH@
du trésor	bJMIDLL
du val	LT<QO=V
du vallon	S>N;[EK
du vieux	_TUC8F@
du ⏎	H_*WVD<
duarte	L[HWBD@
dublin	EbJN8DN
due	N<@KF2}
due .	]FZ1E9Q
due :	=c?e%3^
due after	gINGCII
due amount	cDJV=D7
due april	^BC1:=^
due around	@8KK>Dg
due at	R8F7XXH
due back	85@G6:m
due by	Kb;@^73
due date	n5EDPD3
due dec	CKL?bE=
due december	F<HK^HU
due dt	jAI<8D:
due feb	75>3G4l
due february	O5O%Q3a
due for	%o5TSU>
due giorni	E<YG@TW
due in	92;e"0j
due jan	64D%y>J
due january	]E<#U6I
due march	aR8)>3X
due may	]7I?TFM
due mesi	DL^DWD,
due on	{<Da%:C
due to	,G?x"0Y
due volte	IZG^=J<
due within	<KL5Zg:
due ¤	tEIL/<K
due ⏎	S89"]+_
dues	Q"I*l3F
duluth	K5WP?@a
dunmore	GaKMY8D
dunmore ⏎	?VL;hF5
duplicata	aSOGBKL
dura	S<aBNEP
durante	M9[O[GD
durante seis	>SKL[MF
durante un	W9YTMLC
durata	=TaH?a@
durata .	IWULEN@
durata :	PAaMHOG
durata di	OUPE=LW
durata mesi	F>VG=bF
duration	Ia[KJI9
durban	SWHCYE;
durch	EW^DKX/
during	IF^MO>T
during the	OKX>=CX
durée	>bPJCEN
dus	HC8Mg:_
dus niet	7R@DeKV
duty	XKM>EOP
duty ¤	U;V@WHC
duurt	S[BM6EW
dw	AWLK_B?
dwangbevel	iHCI?NE
dwell	6pCF?J8
dès	CBJ=QYZ
dès h	ODIEcJ8
dès le	EKGC2Z_
débit	<5N6mAL
débito	>>j>YD>
débité	6AeI]=8
début	AaN@:FP
décembre	UC<aHHM
décembre .	KGAaG9V
décembre :	aAEUDGN
décembre au	INaSNJ6
décembre nous	=HDYaKX
décembre vous	A?Ka[@C
décembre ¤	LWD>YI?
décembre ⏎	RaOBF=N
déchet	aGGJCFR
décision	QN<WELW
défaut	d8cD0E8
défaut de	g@RJ;HA
déjà	YBGU:RT
délai de	V8GQLWV
délivré	@k?BOE2
délivré le	AiEBPF2
délivrée	?ZDCaD@
démarche	BK;cQBW
démarche à	GBAaRBX
déménagement	ZZQF;G>
déménagez	K:bHZK=
déneigement	Z2^5Q=T
dénonciation	LFbNGMH
départ	TT9PD?Z
déplacé	@ARJEAa
déposer	haD@@D-
déposée	c;BLNLW
dépôt	ENNf.U6
dépôt de	NMJa5XA
día	TQB8S9a
día .	ETS@[EH
día de	QH75Y>]
días	HD_XLS@
días .	ERX=MXB
días a	@?dMXOJ
días ante	XBdB:J7
días de	YRJ;WFG
días desde	QXGK@MW
días natural	c<NE@LU
días y	O=aIXK>
días ⏎	>PZJBS@
díganoslo	@NVZHLE
dû	WC7H_@/
dû ¤	jIJAAKG
dürfen	Q^VR3@4
dürfen sie	W?XX>E?
e .	QZ?Ia>;
e a	SEVJ@JX
e bike	K^?<^EB
e che	R@[YFNA
e ci	QAOJ?M[
e f	b;GGPLP
e ha	A:FCVWa
e il	M[MTH?E
e le	SWNW?L@
e mail	1T_YVI1
e non	_KK:F@U
e per	aFGMKNL
e poi	XJ]F7GE
e se	h^6J5IH
e semestre	hEJ@=JA
e si	R5OJGH^
e termina	OaEMING
e ticket	:8L>KBf
e transfer	T=E9i80
e v	TMMRa;(
e versement	vA@A)D9
e étage	>Ja@SKY
each	oC;VAG@
each .	o-@T*N:
each month	MR<=b8Y
each on	bHM<9CZ
each time	W]IF@@P
each year	JZ79VFQ
ear	J>F@L?d
earlier	GfQ698B
earlier .	PW]BB@8
earlier than	GbIKHG=
earliest	Od=:<9W
early	#ENZPhJ
early .	=;V[DAa
early bird	?8>7>r0
earn	;^2_'DT
earning	29GoG>O
earning statement	@GMfIM9
earning ¤	;GLaBF]
east	FE:4dFX
easter	.ZM5WLa
easy	eIHCN8C
eat	@ZB=78i
eau	k8G>:G?
eaux	T<G7OB]
eaux du	PBG>WEU
ec	<AKKcJX
ecco	U=EUATT
edificio	[YPC>GG
editor	:TWDCVU
education	9SCY@ZN
een	<EiEISI
een afbetalingsplan	eIBNEOK
een dwangbevel	iHCI?NE
een jaar	U*uN6C.
een maand	QKWA:EO
een mailtje	@J[KGLO
een nieuw	4ZLHTVG
een nieuwe	[DZH?MJ
een reken	D=aJHIW
een termijn	F?_HBNX
een week	PD>LZLX
eens met	P@?ZJJX
eerder	@l6aCD.
eerst	CEjESK9
eerste	OYLZ8<O
efectivo	G=?1m@5
efecto	?cH8MNI
effect	4bTWR:?
effect .	MWUZHJ9
effect from	?QIUZEL
effect on	:bSCAFC
effective	M^ONH=D
effective date	VeLJAL=
effectuer	VYCB;DS
effetto	TaAKCMJ
eft	^5B]R=.
eftpo	9DK@nC=
eg	1ZGaK8Q
eg ⏎	6WBcN8G
eggs	g:E87<V
egregio	?URT[L7
egregio signor	HYRW<M<
eh	ZR:>VIV
ei	FDFNIJa
eigenaar	cOFDLH>
eigenanteil	TaC3Q@?
eigenanteil ¤	M^E6TAB
eigentum	b[CJ?NH
eight	Gd?_YD(
eight week	KjI>SM/
ein	SNaD]@8
ein .	_?G.^;G
ein anruf	CXaJFM8
ein guthaben	;UIbFKF
ein jahr	GDaFMID
ein und	aIWCBJK
ein weiter	W=XD:FT
eind	91eJVJK
eindafreken	H;AaR@A
einddatum	/g]6D;3
einddatum ⏎	>c;DPCB
einde	AcG9J>R
einde van	F]PLTL7
eindigt	:VgPLD/
eindigt op	0YaTSF.
eine	V[=J;YO
eine kündigung	D]:?1C_
eine letzte	eGFGENM
eine monat	h>M3LA:
eine neue	9hAC6IV
eine verlängerung	<jGFCK;
einem monat	X;TEKJT
einen	IYYG>XD
einen blick	>QOM]MG
einen monat	B4cQOFK
einen neuen	Ik<KAK:
einer	GWe>>M?
einer frist	H4dHKEL
einer woche	PEXE>KV
einfach	3Jf1O7U
einfach weiter	<5pHBI;
eingang ihrer	>S@[TJ;
eingegangen	TI@7bDD
eingegangen .	LU;DaK:
eingeht	eCLACK<
eingeht .	eCLACK<
eingestellt	3XP8mA>
eingetroffen	E6W@;]U
eingezogen	-CL1s?1
eingezogen .	21R8qA7
einhaltung	MEeLHO>
einhaltung einer	REbLHO?
einkommensteuer	e<AS;@:
einkommensteuer ⏎	eDHL:B=
einladung	=>LGHEf
einlösbar	8gD27N;
einmal	iSGI@G8
einschließlich	aLaT9A5
einschreiben	S>RYSN=
einschreiben ⏎	cJEMFON
einspruch	a@HTED8
eintritt	N8@Z2VX
eintritt frei	=GIHDCe
einwendungen	TK<HQNY
einzahlung	pFB>8D=
einzahlung bis	fJKC?F?
einzahlungsschein	jC>GBNE
einzel	T]DKRM=
einzug	F=aTSIA
einzuzahlen	f:==RF:
either	NFf50Aa
either party	:>hLGIN
ejercicio	?TVMQNF
el %	a<MX=KB
el .	fg>F18;
el amrani	QMaG@IH
el ascensor	b9H<KCQ
el aviso	G6_DZIK
el banco	ZE=OZHM
el bono	=b;aGJ;
el de	;VEJWJa
el del	ZIJE[G:
el dinero	[<FX=T=
el domingo	9UbE?H5
el día	^;M>?C]
el idrissi	DaCYQF8
el importe	Y>MNUJ?
el ingreso	bBHX5H>
el juev	ZNKS99R
el lune	LHaV9DC
el mart	G4IDUFd
el miércol	T?^FGHF
el nuevo	PCa>SKL
el pago	hAG@MFB
el plazo	[9XHIKR
el portal	?OUa=HE
el primer	aDVEDME
el próximo	_2^B;JN
el que	=LZGQMP
el recibo	b&V4XE8
el registro	VHMZ@LR
el siguiente	E>KW_L=
el sistema	XUAW@KG
el sábado	L0cO8BR
el vehículo	aWANCNJ
el viern	m;P>3C7
el y	GIP^F<V
el último	CaCH^J=
el ⏎	M=U>SMZ
election	13K7X<n
electoral	CAID@Gf
electric	VHASI0W
electric cooperative	aMM8PL=
electrical	>cKAZCA
electricity	:SHr"BW
electricity bill	:GKp%LS
electricity kwh	ZFNF7Na
electronic	7EIXRaO
electrónica	fGNLAGE
elektrische	@aD?;Y<
elektro	Ra>T4=:
elementary	K=IIBFa
elena	a[J:?CM
eleven	TkDGK:;
eleven year	=NMHZGQ
eligible	P3VZAb5
elk	L9^C7TW
elk jaar	L@_LEY>
elke	9HWb4KL
ella	OYXE:FM
elle	PaN0U6I
elle est	V[VC;E4
elle sera	W=S<PGT
elm	]I;Y+>Q
elphin	l;K@BB>
else	>^J?_JD
else .	X;USK>L
else can	;^>JHI]
elsewhere	4dJ;CAY
eltern der	:SSIEJZ
eltern ⏎	KVTV8EK
elternabend	Q:<BBDg
elvira	cA@GLHM
eléctrica	@@EYXHY
em	CPTYS5H
email	>?^LaTL
embassy	aOF9^>:
emeka	5Y=9N8a
emergency	]QVK6:N
emergency first	IjMLJM3
emessa	WK@CG@X
emessa il	XYFHJH=
emi	[KD9Z>;
emi of	a<JDWB?
emil	]fKP:7%
emilia	HVGS=KY
emisión	RDC>NG_
emitida	iMMB;@>
emitida ⏎	^TRL?EF
emp	BJMaGKC
empieza	=6OCSCd
empiezan	[@BZKJA
empiezan el	[@BZKJA
emplacement	KaLKSL:
employ	GPF=EEe
employee	+5AhNC]
employee :	3=@cRG[
employee ⏎	D<MG]MV
employee's	EAKKGKg
employer	%[9EH9m
employer :	>[D=@HW
employer contribution	<DLHEHe
employer's	<?D@aGd
employeur	8cD_>JF
employment	HV>C/=e
employment ⏎	E<K>CIi
empresa	OTZJQK8
empti	i8DABGF
empty	Gg/1U;J
en .	MIXGZL>
en agence	TZRD;I?
en année	a=YMEK=
en casa	9ORX=EW
en cour	6EmXCE@
en cualquier	dFTENJ?
en cuenta	/WUa_B8
en daarna	U8EIaL@
en dan	_KQA7@M
en dat	>SOI]KQ
en de	PFCMC@g
en december	dBAGUM@
en demeure	_C?GQUO
en deux	_D;QG:O
en die	XZAKRJ=
en dos	bAXG<K@
en días	N[GL@YC
en een	N@TLIMT
en efectivo	>JJ9iIH
en el	OVHVG?L
en enero	MPOW?KO
en espèc	;CL4m@@
en febrero	C=^DYKC
en februari	KK?@Wa8
en het	S5SWTJI
en is	CR[J<JN
en je	?GSA^BO
en junta	eMJFHLB
en la	ZCTa=<L
en las	<<aYSHT
en ligne	aZXQ0?7
en loopt	T^:YCMD
en los	aa@C6TJ
en línea	UC?]OJ9
en met	UcN>BT8
en nosotro	>P^NJMF
en nuestra	dFUF<LE
en op	RS@M]MA
en ordre	JSBGaKG
en schrijven	CbGMGJF
en su	F7Ha^?+
en taquilla	=WZJGNA
en tienda	RV@IPWF
en tres	T;JA[Z2
en troi	aNBW>S1
en tu	5fXA5W7
en u	?WMTLGP
en un	S[M=3a7
en une	W<^MFTE
en uur	?7RTSBY
en uw	K]:FTL?
en ventanilla	STOCSK@
en vigor	HZODWG=
en we	CZTMGJ@
en wij	TWRLEK;
en wordt	bIIH2IX
en ¤	T8bMDNF
en ⏎	<WMRaH8
encaissé	JAQ?aB?
encargo	aUKE@DF
encina	P:JAPH^
encina ⏎	S@ACRJY
enclos	MPLT@CW
enclos .	gTR+?<K
enclos form	>ZU?C[F
encore	eS8KF;J
end	T]U>IO7
end .	SVL@XC;
end date	7aFJbA+
end it	P^HBGI>
end of	WaO9L5I
end on	KiD5S;8
end the	I8^FKHX
end your	Y3bD8BM
end ⏎	IgCLDH<
ende	F=VG@8g
ende :	:0AB=Aq
ende der	N5PBRFX
ende des	G:iLTM8
ende januar	fCCGGIC
ended	F,@UZ<g
endet	5YV,Oc@
endet am	H:k8?_*
endet auf	A<VLdED
endet mit	;^KA@GQ
ending	6bLIR(a
ending .	bBEFG?P
ending :	KINR^L9
ending balance	:CJ?=Li
ending in	74a>jBD
ending on	Y]WEG9-
ending ⏎	E^YPR8?
ends	"ea+Ke=
ends .	7eVIUQ4
ends :	?XaE<RD
ends and	=c@FODS
ends at	<]A^?W7
ends february	<@CH]NY
ends january	7YR@Oa2
ends march	5N<94Uc
ends on	2aq6M98
ends ⏎	HF;H>;d
ene	YL0KZ4C
ene ⏎	aX<7N=2
energie	Bm2>NMN
energie ⏎	Tc?.QA:
energy bill	NGJE=YZ
energy ⏎	RT;IR?P
energía	8=<UaJ^
enero .	>OSaFIW
enero :	D?TGCJd
enero ;	52cDVJS
enero a	a?U=RDL
enero al	EQF<7eJ
enero no	JR9YSX@
enero se	:?NHgLG
enero y	C%UBQX^
enero ¤	[AS[9F:
enero ⏎	N"BDIVg
enfant	LJ]LTR;
enfant :	gMT?FGD
enforcement	ZHLOTI?
engagement	O9GPN[N
engine	XVIA?a2
engineer	"LJ8MHo
engineer :	@@LFSJc
engineer ⏎	EELSGMa
england	;YJHQLW
english	O1D;BBl
enjoy	OQQMH2R
enjoy the	O1RM_CK
enkel	@ZFJAIZ
enough	W;oVIG1
enough .	=9_eGG>
enough of	:8lKEU9
enroll	]I2:[CQ
enroll in	]E4=TEV
enrollment	_GKE<MX
enrolment	[1U;8ZP
ensuite	[^L=O@-
entenderá	<IhIENE
enter	C]:CaSJ
entfällt	HT9Cb;S
entgelt	=9V?>Aa
entgeltabrechnung	A>KcHG?
entidad	aJHJINJ
entiende	Z;aLDL?
entitl	QdCZ-?@
entitl to	K]D^1AH
entitlement	Jb8A6;P
entonc	7c8ZIIV
entonc no	D]BW9LY
entra	3W[HAXN
entrada	WNK@BCa
entre	??LY@Ej
entre el	HGIY,Cc
entre h	E:]Q?Ia
entre las	:<aHEK[
entrega	@NHl1<2
entregado	P?D]K8K
entretien	?HFLZ?U
entri	QNV2+2a
entrichten	m9B,6V6
entrichten .	O@MED]B
entrichten :	fEG6BEG
entrichtet	GKMZ;HZ
entro	m8VB3AQ
entro :	J^UA3[8
entro e	_OOEGG@
entro giorni	S5ZWaI2
entro il	b9ND1:e
entro le	AWTHTI@
entro mercoledì	7XbB>E7
entro venerdì	a9D;F?Q
entro ⏎	R9NOFBY
entry	La9DRKG
entry of	K<NMLNb
entré	AeELE@9
entrée	LWB4EGa
entrée libre	;>ACELe
entschuldigung	1EKCWMe
entstehen	P:M=[EQ
envelop	WK=RX=G
envelope	eO>aN>,
envie	QSaLHL=
environ	P<?Z:TY
envoi	b>IF;FW
envoyé	Q@aCWG>
envío	]V6XLKB
equal	PVT:QHR
equipment	3EZ<RZY
equipo	7dRC=@P
equipo se	?YRNKNI
er	VBL<IAg
er avril	9EU;]?U
er dan	G=LM_MU
er een	TFaHNJ6
er gilt	>IMXLJa
er is	QV]JBK7
er ist	R8_J:HP
er janvier	V1U8TOR
er juillet	RPUE?HS
er mai	HZJHaL=
er mars	M?JFN=c
er nicht	V8IDFIa
er niet	__FG3IF
er nog	=aQIAKF
er op	Q@A[;JZ
er staat	V6^HQF=
er trimestre	aFCSFB8
er verlängert	T9FLFK]
er versement	kGIE3HB
er weer	X=XNHMB
er ¤	a=C@<I]
era	d++Qc@F
eras	3nHD2>B
erbij	TTVLCK>
erf	^PRBLC>
erfolgt	H;Xh5:8
ergibt	a?LX1G6
ergibt sich	bBMP3H6
erhalt	d>BD=KW
erhalten	/65arEM
erhalten .	L#5Kc>^
erhalten :	XGJQ3H[
erhalten sie	9BPeWC2
erhalten ⏎	QGK?ZID
erheben	R?UFQMQ
erheben .	T?QFRMS
erhoben	^?B8TEU
erhoben werden	WHHFYM?
erhöht	Y>NFAKY
erhöht sich	[@CFBKZ
erinnerung	_RS=VC4
erledigt	C?Bc^D6
erlischt	FiA<@FE
erneuern	;8HBUEa
erneuert	PLXC=GV
erneuerung	@]NGVG9
erop	NIcFND5
erreichbar	N=bJHOG
erreichbar .	N=bJHOG
erreur	a;ARVG;
erreur de	f@?ERHB
error	<H;EV7b
ersatz	BbMIFH>
ersetzt	R]QT9A?
erst	Z*ENSUQ
erstatten	aAFUGC<
erstattet	Y;XR9HQ
erstattung	:APfEGB
erste	aOaQ'S;
erste miete	dFPC@LB
erstellt und	R?SISMV
ersten	h5ILTT-
erstmal	?HaTP?7
ersuchen	i;P>=F>
erteilen	]DKE>J[
erteilt	^SNCOH@
eruit	DYSJSJ<
ervoor	=4WJaY4
erwachsene	G^=EYEE
es am	J_LD?CP
es bei	cDKKHOC
es bitte	[d=L?KA
es de	TTWW8E7
es el	SWK=MGP
es ist	AEMEfM:
es kommt	>?aD[JC
es nicht	FY[X:JA
es por	?<TIVL^
es sei	[HYLHM=
es sich	X>MHFMX
es válido	KAhMJM;
es wird	<KaHEGW
esa	7WbCNF5
esa fecha	?aRGRI<
escribo por	F?M[WIG
escrita	>KdPMPN
escrito	WNW@NE?
escrow	8KMeVI2
escuela	U9H;^EN
escuela infantil	BMJEaNK
ese	UaELOC=
ese mismo	S];GXL9
eseguito	kR6:1@T
esito	EdODDH:
espera	f[3B@JC
esperamo	ITVEYI8
esperanza	YUMG>EL
esposito	=?X>;Gf
espèc	E>F1j=<
essay	3:IS3Hm
essen	aDPI<HQ
essensgeld	hOH:TD3
essere	I1X>T_I
est	>>USWQU
est bien	?Q>CeKB
est bloqué	E;ZNLNZ
est de	9RaEUDC
est due	c9dI6L>
est en	6UZOKY>
est garanti	JSaGHJE
est reconduit	D1bH@IR
est reconduite	EDcNJKA
est sans	Q>JK[LQ
est valable	7aPGV=C
est à	Za7-<NV
esta	fU2WFKC
esta carta	a==YCNV
estacionar	]@E@TIC
estacionar en	]@E@TIC
estado de	V@SDNMT
estamo	N>PSWMK
estar	VJ<;QE^
estará	K>RBUHX
estate	XDJ[Q9A
estate of	S>Hg4>@
este	K3hDRY:
este año	NCeJ?KD
este correo	:YOZHLB
estimada	N[?YU@=
estimada clienta	YCRI@OY
estimada socia	;aNGZMA
estimada sra	WT:RXDB
estimado	=VXLPUH
estimado cliente	Q<aDXK?
estimado sr	7PRYJGV
estimado vecino	YZDFPM@
estimat	XT<H"Ra
estimat tax	pTI-5FH
estimate	3%@;>md
estimate ⏎	-5F@4rJ
esto	6MKINW]
estratto	2VX;QBZ
estuary	<HKa]GK
estudio	MPCaPI>
está	NHOAV9V
está en	NaBEUI?
están	A9XHQYV
esté	CbIG:JT
et aprè	G>]KHUC
et de	Ga:IcV8
et décembre	UEH=NIa
et fils	RM@<_@6
et h	=5[Q=Ic
et il	l^97CL<
et la	[aJFMF2
et le	YPHL7G^
et les	aQN;8FK
et mme	LKXC[E;
et novembre	[F@BUJQ
et on	5C]>aAL
et rien	>S9GZ[S
et sans	iK:H8GV
et si	P=LLYXC
et signature	C[MJIY@
et votre	=aI?VCT
et vous	UG]C<DQ
et à	Q<_IUG:
et ça	^?HK;^I
etwa	6QCa2PL
eu	3OZ8a@]
euch	K5V[PCF
euer	V?^EBKL
eur	y"8[BB"
eur .	Z1D^&[D
eur bezahlt	g8K;<J>
eur by	mCKFH=4
eur fällig	a8J8KI9
eur ⏎	g.2]R+(
eure	_6>WU>A
euro	|,B6_^"
euro .	aALQAd"
euro al	KFaNLMF
euro che	Q?^GRLA
euro e	[a@J@M@
euro in	QMPIE]@
euro per	RVSKDM>
euro ⏎	r#54ZC"
europa	@bOG@FE
eusebio	>cNEBFC
eve	T;U@AbJ
even	[@OAFOU
even .	a6CJSM>
even for	[Y=QAAG
even if	MPWSVE;
evening	P8H;a<T
event	B6DV0k@
ever	3EKPA_Y
ever .	:4ET7]a
evergreen	T_,;Ka@
evergreen insurance	Gn.KHLG
every	AJD:DsP
every day	X=JHJ_H
every month	Hg>AL<U
everybody	TLOR@4Z
everyday	EV?DBH_
everyone	Q_U@DR<
everyth	C0,PWdX
ewan	;IFaAE_
exactly	C6[AMIa
exam	aPGLGDF
exam :	>UYMKIS
examen	Va6UGW/
examination	h*?W'2T
examination fee	cEMKIL>
examination ⏎	T8G@><[
example	"TO'J~M
example .	@<PE:ba
example ⏎	-]Z<IaH
except	MM^XNC:
exception	g;D>8GO
exces	I[We(<*
exces ¤	J[YT5B6
exchang	D:HSa=N
exchange	?LA0TaR
excl	PMhH6K=
excl .	PMhH6K=
excus	C=EEAFh
executor	K@I_PCI
exemption	U?K;TF[
exigible	y<;82B7
exigible le	p>@<8C@
exist	;XQJ[IK
exit	>cNJN5F
exit fee	AiPMI73
exp	5b;NJZ1
exp ⏎	DdHD=FF
expect	I8;v&,V
expect it	PXL]DM6
expect to	@;J]?Db
expedición	C[CC@ER
expediente	a:I=U?P
expens	<@FiI=R
expensa	iCKG<E@
expense	UZDA>BR
expir	BnM(/j,
expir .	_<@9LZJ
expir :	.d;B9a3
expir feb	AXGIU=R
expir on	G|T:"0'
expir ⏎	6kB?IY/
expiration	*a[>2d@
expiration date	/XE?7gH
expire	*kN4#PV
expire le	?Va=<Z/
expire on	9H:<8:i
expiry	QiF@I<<
expiry .	I]YLBN<
expiry :	KkNNMN5
expiry date	]Q@@?9S
expiry of	PYRLAK@
expiry ⏎	;dFH^H+
explanation	DDN[;OW
explanation of	DDN[;OW
export	4^Kl1@6
extend	Cfg68<8
extend .	;o;EEI5
extend by	F.pBBKP
extend for	APfLHJ6
extend it	ChFFHE:
extension	IcHPBAH
extension .	T]LLPB6
extingue	]c2K=LA
extra	IA=Z@bM
extra .	Y1WEAa8
extraction	Q=K6cF6
extrait	VC^T@HA
eye	P->AS?i
eyes	WaTO=D:
ez	8d?E<A^
eén	SbDKBJB
f	Ej=0V2P
f .	Z]BCR<?
f :	iEO?:KC
f cfa	aEDKUK9
f lli	7RRDcG@
f ⏎	3b<4V=Q
fa	OEa9,7a
fa ⏎	MWIIA@W
fabbri	[:WS7AS
fabio	YYBX=LE
facciamo	?;eLCLP
face	AZX?=XL
fach	V=[JSN?
factory	:_E?TER
factur	IHaITNB
factura	SKAFV2S
factura .	Y;SEPHC
factura :	8eYB6LW
factura de	E=K@ZKZ
factura del	HRQaOH@
factura ⏎	d.A@@DX
facturado	MJK[5JZ
facturation	ZCXX:L>
facture	^'GAa5E
facture de	b?MTGIB
facture du	W980aCJ
facture f	Y9J@PFI
facture n	[AG@MAV
facture ⏎	[5A?N=V
facturé	S6GDUDa
facturé ¤	?GHJUK^
factuur	YJFFW6/
factuur :	KdQA4MG
factuur datum	V@QJSEA
factuur van	ZCNTJI<
factuur ⏎	X6@:U<I
factuurdatum	pC:E>KE
factuurnummer	nI;I;KL
fahren	>IXIBI]
fahrer	L>DPSAV
fahrrad	Q7<TXDR
fahrzeug	;dGA=EJ
fail	mAdK-:7
fail which	jFe?1F,
failure	F?I;7jC
failure to	F?I;7jC
fair	"@]e/G_
faire	R=MSW8V
faire .	<B6Sk?Z
faire parvenir	pCCB8F@
fait	MNH@?P]
fait .	AIaMKJK
fait le	TA=:@Pa
faite	LYNDWI=
faithfully	Q0YEaLS
faithfully ⏎	P2YKWMX
faktura	].9#e2&
faktura ⏎	M4=(j80
fakturadatum	j9B75=;
fakturadatum ⏎	j9B75=;
falegnameria	g@JD7HY
fall	hLHDTB9
fall away	7aDXgC)
fall due	s5P5GC0
fall on	e@YP4T3
fall to	gQF==J;
fall ⏎	A@IHX@^
fallen	W8<DaIL
false	U>THZL;
falta	N1LaUEO
falta que	;9PaPIT
faltan	fR>@EF;
fam	OW3@CaM
fam .	OW3@CaM
famiglia	1NgTQP=
famiglia ⏎	GCaI?WE
famili	eI7=;-^
famili who	a=SDRH;
famili ⏎	P2;=A:j
familia	NPSSTE8
familial	<U=_7DW
familiale	Z>OMVME
familiar	DWUWKK<
familie	S[PTR/-
familie yildiz	Q@SV=KR
familie ⏎	GbNGBC<
famill	Y@E?WHR
famille	@aVRUP7
family .	V8DBSTW
family dentistry	aLMJ<OS
family ⏎	?aXTTL;
fancy	?NSWFJW
fanno	a>TK@NC
far	bUS?7<E
fare	ME;NaWK
fare niente	A8Q^VG=
fare nulla	<W>SYYC
farm	^TE0WHG
farmacia	[>CU:FT
farmer	UQIU>CL
faro	I?GKWEX
fast	-_E4I^V
father	]LI;OHP
father's	N;MJQKb
father's name	G=MLSKa
fatima	6VWEX?a
fatta	J<HAQHa
fatto	J@aICMP
fattura	a4=Ha;3
fattura del	XP?WHGB
fattura n	b6>@LGH
fattura ⏎	J4H9d@<
fatture	R^KS4KC
fatura	i38.Z64
fault	TnA:K6<
faut	QaZ:3I4
faute	S>U9REX
faute de	W>XF:EY
faveur	MGBaHIB
favor	aLG^8BA
favore	?UWi-<F
favour	<WKjBE<
fd	@PDKDL[
featherstonehaugh	BaJTRI;
featherstonehaugh ⏎	IdKZ=L>
feb	LK@:IaX
feb .	Ea8ONHL
feb :	M:a=86h
feb ?	tND80:3
feb am	a=W_;A5
feb and	PSTP:]4
feb feb	SASD[Y9
feb for	5F_a:@N
feb mar	]<I@;=[
feb or	WWD?:=X
feb pm	X:HBKWQ
feb so	K?YEPB]
feb to	FBVU._L
feb ¤	y>B>/O+
feb ⏎	XQB?Sa2
febbraio	>IT7G_Z
febbraio .	4Pm.*DU
febbraio e	;G^VPBP
febbraio ⏎	J=?@GeS
febrero	BIXF;WZ
febrero .	7fV>B4T
febrero :	Q;YJGI[
febrero a	UO9E?Ja
febrero al	=4FIFGn
febrero y	GR^=>AR
febrero ⏎	F5G?;Pi
februar	Q>XZAV=
februar .	D@bLCXH
februar :	<[MHDIS
februar an	=B]HIIa
februar aus	<8TQZGU
februar bis	@MKBBQ]
februar und	JP<QAd4
februar von	WIZ?WA9
februar ⏎	W[@.KON
februari	U@PO5PV
februari .	G^JII:T
februari de	:?WA][?
februari en	UO[I<JH
februari is	V@RDKKT
februari op	SVRP@JA
februari tot	>;_LFJY
februari zijn	>X[NHNE
februari ¤	G&hb4Q4
februari ⏎	RO8LDJZ
february	SFEF5^^
february :	P.HNSOa
february ;	KaIK2KV
february ?	oNE187I
february am	3=KACBm
february and	ZHR=G[E
february as	EADEaCZ
february at	A7RM/Fq
february between	B?JC?Gk
february fees	KKNF]F=
february for	BUjN>S-
february from	^58D=9g
february if	SF4FCWc
february in	VQ[ZBF7
february is	I>Q;bSK
february on	dIN>Q;=
february or	qO?4JW*
february paid	PNOGTN>
february please	N;IZ?CT
february pm	M4?95aa
february so	C^<ROLF
february the	WNO8:?^
february then	6YV9<_5
february to	G8a//^a
february unles	ThP;5?4
february until	>?FJIWa
february we	aS5<<PT
february we'll	IQC3PLa
february will	b5@7.Ba
february with	8EPFAh?
february you	ONXHB=U
february your	0VEPMN[
february ¤	^3;FUO7
february ⏎	PD;8KJe
fecha	IIMQR=X
fecha :	EHE7fFI
fecha de	HWKZ>>T
fecha límite	jLW>0F6
fecha ⏎	3?H[_GS
fed	IAFfDK@
fede	=9VM_MG
federal income	DKOAEMe
fee	_:E;]d3
fee .	M;Z'ZXD
fee :	cDNIOB=
fee appli	OFNU<aE
fee for	L7B:Oa[
fee is	X0X6TRU
fee of	Y;QA=eG
fee r	a<>DJBZ
fee receipt	=TJIdMA
fee rs	_CEX/?K
fee ¤	YTMEY="
fee ⏎	H4B_PYK
feed	T9CNV@M
feel	QJ[IC]7
feeling	9=nGUF7
feeling .	C>gKCLC
fees	{;I0W#8
fees .	CS?>WGS
fees :	KaGBaB3
fees and	J:HXXBO
fees are	QTR?[A=
fees for	]9B6_<)
fees ¤	xPC/68E
fees ⏎	f7M7R@.
feet	@[@WFW>
fehlen	a5BW8BH
fehlt	r=7C@LC
feld	VQB9VEH
feld c	LQ<C[LP
feldman	UALY2Ba
feliz	HYKUWB7
feliz año	IXJXRF>
fell	cDG:TAE
fell due	j:FGAM>
fellside	8]CZP[7
female ⏎	GCMKJLa
femi	F>D[29h
femke	WXC;UGH
fenc	cPECET;
fence	DU:]Eg%
fence weld	]LH^=H2
fenland	HWG:V:Z
fennel	ANTaWB>
fennimore	:iN;9DM
fenwick	LCLU@Ea
fera	H;[LaKF
ferie	<9JfDCO
ferien	TPIM==Y
ferme	X=]?U6G
fermeture	@:TFB@d
fermo	LMPB6Aa
fermé le	^?GK=Ja
fermée	B5DAD7n
fernand	<aJBADV
ferrand	P8AMW?Z
ferrand ⏎	Z;EL:F]
ferrante	aKUU;>I
ferreira ⏎	EUSaY?5
ferretería	TSN:XE@
ferreyra	I;:VE]W
ferri	SW@<V<K
ferrovie	<YKW@FV
ferry	@a>OK<W
ferrybank	LL@;06e
fertig	a<DICCW
fest	ATaP5UG
feste	IVIG<H^
festgeld	:aQ@?WA
festgesetzt	b@C[7CD
fetch	KX?U6HS
fetch it	D@HR>Qa
fever	S:MJJIg
few days	b;QD[G7
fewer	Y<aKIKB
fewer than	Y<aKIKB
fi	[ITG<DU
fianza	:_CX9GN
fiat	]@>AXGI
fibra	RIY8NY6
fibre	KLJ8aa3
fibre ⏎	UNMKWR;
fiche	=SK]OHA
fidélité	D?DBWa8
field	[VO1E:U
fiesta	FEJD:a]
fiet	9T:O6cN
fietsverzeker	?RWJRID
fifty	:^@CQ[E
figlia	P>QLSNV
figur	HMEKJIa
figura	^F7C5Ge
figure	Q:PVYE:
fija	^UFL<KU
fijn	^5VDKI@
fijo	[R_E4D<
fil	;RXaBH<
fila	KdO<MG-
file	MXa1@=U
file .	aMS9.A[
file ⏎	<U:BZHX
filed	HTG9<ZX
filiale	>D]AB]K
filing	g>JH8@N
fill a	CAIKHHc
fill in	+>aZ5YV
fill up	>aRHGUI
film	6aVDOX<
filter	0;U;TBi
fin	>gQK1M:
fin .	90kLHJS
fin de	3iWL:N&
fin del	]Y=JBLJ
fin du	TPSATH9
fin le	Ja:;9["
fin previsto	J<AKKKe
fin à	Q?YMYNA
fin ⏎	Db@JAIA
final	R.:X^XE
final balance	eANVBG?
final bill	8>GGfAP
final date	hHLG;J?
final day	AJI;BaK
final de	U>RZ=LE
final notice	[:>ECd3
final payment	O?K6d@<
finale	M6B759l
finally	1MeE9FX
financ	LHJ8;Jd
finance	eF4V3SD
finance ⏎	a0CUWDE
financial assistance	UFN<ZJI
finanzamt	U:6UI3W
finca	NBJ6ZBW
finch	LZQ65EY
finch ⏎	QUP>?BU
find	F8D[I[W
find a	6;IUEOe
find it	@8D]R[>
finden	D5aC]HK
finden sie	H>VI^ME
findet	@1YUKWP
findet am	89<YNYT
fine	aLB"^;D
fine .	T4NB[?T
fine :	b=LC=Z8
fine and	[?K@a@9
fine del	P^GH@MD
fine if	f@GIGHB
fine of	lKEE?C9
fine ¤	@<J>l:3
fine ⏎	dMKH>K@
finger	V.aQ[A3
finger .	a5VBZB:
fini	77Y@aDa
finisce	8Qk>9@0
finisce il	9LdCCF=
finish	,yC"KU@
finish by	>N:C8Dg
finish on	1tJ%G?E
finit	LM]PN?2
finit le	:RaGCGB
fino	DXQ9?NX
fino a	XIN<UW;
fino al	@ZN;?J[
fintan	7SEZaH6
fire	IRFHB1a
firearm	C[TI@KL
firm	aOUA;HL
firma	BAL[;Y]
firma :	4PPUNHT
firmado	aCKR8;S
firmato	I>]KQAX
first	W7AZH[O
first aid	8h>9J3I
first bill	ZF@IaND
first clas	]=PKGaB
first day	3YF70Le
first half	WAIFZ>K
first installment	bLNFLLF
first instalment	HEVHT[?
first lesson	FQ]DZM5
first month	a.FU6g3
first name	JFNIKLa
first of	tF;0?:0
first on	<TW7a?W
first one	e=R9W<A
first payment	Z2Kj=D9
first term	I5LMAKe
first three	GAEHFd@
first ¤	jINOF5B
fiscal	A9X>7Yb
fiscale	MYUSDM>
fish	MQ:N/J^
fissa	QX@@[E;
fit	hZ<9L<A
fitnes	L_L;UQ>
fitnes ⏎	WaADX@7
fitt	B38"UmS
fitt ¤	W5D>V7R
fitter	NIGHGb<
five	@bZaG&?
five days	TWLV=GC
five minut	@MKJJJa
five week	7c]?@AB
five work	TGZB_H8
five year	7gVZ3<?
fix	Ya<8NIA
fixe	OZ:SVT>
fixed	8vJ8I4K
fixed .	F^SGXK:
fixed rate	0cLB<PQ
fixed tariff	JHaFFHM
fixed term	8m/@XC<
fjord	HAHCDe;
fk	H@H]PGE
flame	aaMAGF=
flat	LTDN?FZ
flat .	]_KIBB;
flat b	_=HCPMS
flat ⏎	AIVU.K^
fleur	O9LDN=a
flexible	FVEA@CZ
flight	SH9Y"P^
flight from	X@LT@aC
flood	5N@]A;^
floor	CONU1Cb
floor ⏎	<7PHJWg
flor	T>MMDKa
florian	D=_[=DL
flower	G5ET8;g
flown	ZfF@=@5
flu	/FS@;;l
flue	QFE;T>Y
flue swept	[;KBWB9
flur	IaE8<YC
fly	=m8-XK<
flying	[LJ>8a7
fob	WJN=_C6
foglio	^]MD5F<
fois	W>HSWIC
fois .	I;A]IFV
fois :	d?EQ8>;
fold	RM>@9XX
folder	8F>XUUV
folgen	aa>EKLH
folgt	PFN>AIa
folio	:7ELXF^
folk	GTY?[R?
follow .	^9NQNCF
follow :	NCJV=WS
follow on	aXSARL;
foncière	Q;APSZ=
fond	jODG/7I
fond er	dLJEEL@
fondo	CHHbR:H
food	Lb6:OCU
foot	a;SZCGJ
for %	<=GEBk:
for .	cB<<M1U
for :	MT>GXLI
for a	0Wa5?aL
for all	ERBAdR5
for an	BP8:8?i
for another	R:u4:2U
for any	?ZKL[H@
for anyone	6PRIHk7
for april	BEDHT:]
for as	;WOFUDV
for beginner	LXHR:BN
for being	d6YPM?<
for by	B9EQc8N
for choos	TWR<MFJ
for christma	NRNTDW<
for collection	KZJa5CK
for days	?VcF@a9
for december	_@G8[EN
for delivery	4=I5RaW
for each	eUTB<J9
for every	MIW>6QW
for february	X*9*d6]
for five	BWDT=GY
for four	aDCAEDa
for free	]JDDBZ@
for from	8NVK_KW
for giving	=:A9M^W
for good	aZ>>PI-
for her	CbVKJE?
for his	XWCA<BR
for home	G<DF>Z^
for information	?7C99Ar
for is	f8FE>BK
for it	^,Nm?3.
for jan	[;ET<9Y
for january	a3<>^GJ
for jury	?@JFIIj
for lett	8QBDaFJ
for march	X3Y9R?N
for me	_5B>DC^
for money	T7=MLCc
for month	/gY@GY#
for more	R]TX@H5
for mr	MZC9<NW
for new	8HJ9NcN
for next	HB^D5;]
for non	UP7H<L_
for noth	7W?CYRL
for now	YIIB8Ca
for october	]MNKaN:
for on	C4B85m6
for one	GTa5R_%
for our	Y@UIFa<
for paying	4OOAmNH
for payment	Z:G-_<D
for renewal	'dD;ZRC
for sale	LaIH=IA
for service	BjJIEL4
for stay	=K:D1cX
for successive	C9lOJO@
for taking	ZYWGBG=
for tax	B:KCCaW
for that	BEY]O9N
for the	O6QULF_
for this	^SNYDJ4
for those	9:DVQDe
for three	GdIWQ96
for to	CHML>Kc
for twelve	6^Va8@>
for two	+}HPGJ"
for up	WJYY;AL
for which	aSY;CE4
for work	:gGd3B>
for year	==c@56i
for you	OHO]W@A
for your	[D=2RUU
for ¤	?JQDAw7
for ⏎	S-YFKaI
force	<XT7Q=T
force until	>UT=5Aa
ford	RJ<D?aT
fordern	fEDMCOM
fordern sie	fEDMCOM
foreign	BfKHIK@
forfait	XAQRJ:L
forfait ¤	^C:BSJC
forfaitaire	i?GGLD=
forfaitaire ¤	bAIHPHA
forfeit	OUW69a/
forget	#VF0u6G
forgiven	3AM?p>3
forgot	^PDX@H?
form	@DSEB7o
form .	28bXWG[
form a	DmGJDG3
form and	OC6E^GV
form by	;3LVBAc
form no	F;JY@G_
form of	ADRLbFL
form to	DJcS<FQ
form ⏎	WZK;J@J
forma	COG6fCH
forma de	D:C;iIA
formulario	=DCWAGa
formule	:aRCLNK
formulier	7Y=^?FV
fort	2PdAFQQ
fort .	G;hIEM>
fortnight	ZYMQED<
forty	7aMTPU9
forward	I4NFO1h
forward to	aPLG9CT
forward ¤	2>PZJ@b
forward ⏎	TAG</Ie
fosse	hIIJ;LI
foto	P]L:CAK
foto .	UOAI>Ma
found	O^IJYA5
foundation	VUIXCC?
four	XKPJ=KQ
four of	ZYQH@D8
four week	R7]f;6P
four year	Kn=@DD0
four ⏎	GMCJF@c
fournisseur	D@KH_IY
fourteen	_PKGJD<
fourth	_WILAG<
foyer	ZOARG?R
fr	JKIKN1^
fr .	j5UR<5G
fr uhr	IZLG^J:
fr ⏎	;[>AbBN
fra	:ULJ]JR
fragen	E@XHA[P
frai	U;G0QhF
frai .	^B@F=^?
frai de	OK@>Ud(
fram	><K<fV<
frame	R]?9V7F
france	8RJBbGW
franchise	d<^F=M<
frau brandt	LaGTB<E
frau dr	NT]<OIC
frau mag	[R@Q7FO
frau petersen	H^AF:DY
frau ⏎	T3E@aYK
free	-I?46~P
free .	MJ+)QPa
free cancellation	;?;>E.j
free entry	<e8GVI4
free for	JDIA<[Y
free hear	D>HFKf>
free month	?^W>01O
free of	=FSZ;2_
free on	9XVGDFY
free to	6a:A>aA
free trial	:Qd?=L:
free with	V8[J>a>
free ⏎	J8>9:l9
freehold	aCMD@KT
freezer	=8IY=Ad
frei	?W=SI4]
frei .	FdNIDK;
freiburg	8@SDaLX
freitag	ZG[P1PK
fresh	2oATB9G
freuen	2FIQ9Vb
freundliche	JSYPPG=
freundliche grüsse	IYRNXH/
freundliche grüße	OEaQ:LT
freundlichem	F^<V4LW
freundlichem gruß	F^<V4LW
freya	p@G@9=C
fri	B-F"X"w
fri dec	WCK?KA[
fri feb	M@IA^9U
fri jan	V6C6:;i
friday	[7PbA,J
friday december	Y:E[4;P
friday february	5QTba<0
friday january	Q8RJYBU
friday march	[TKVB9A
friday th	VIVQ==P
fridge	:3CVJ6h
friedhofsverwaltung	YaB=3JP
friend	=S8.agE
friend of	-K,,Z]a
friendly	_CCE?TP
frist	DM[;_>F
frist .	XZD@QH?
frist kündigen	@cIB=G9
frist von	K2eFMEJ
fristgerecht	Ma7BVI4
fristlo	pE<I<MB
from	<O9QLZ_
from .	R2?W1Mf
from :	7aaK>VQ
from all	NDUY9?T
from am	7CJC8>p
from april	JQHOC)]
from august	M=?6XEc
from december	]IDSGY<
from feb	A?UR?]N
from february	>R1PCRa
from jan	7eTaGP/
from january	MUEX0XJ
from july	@=SS;Ja
from last	UCC[7>Y
from mar	W4[S=^K
from march	W4CBHEh
from may	>6]aGVL
from me	ZDJ?a>=
from mr	TFMAeF7
from mrs	@AKH_[?
from november	49IiV;Q
from october	9UJb=?L
from our	GXC[B[@
from pm	9UGE@9f
from r	8:[=@g?
from september	K>@YSHR
from the	VW<7U8W
from then	Ba^>PM/
from this	SKPE:=a
from to	XE=.ALc
from us	MG7[SQJ
from you	cSf@7;9
from your	ROP'n#F
from ¤	"GD'R~A
from ⏎	;]CUG1R
front	ULKX:LO
front and	LUJCTY7
front back	]CK?LS=
front desk	LYZYC;/
frozen	M=MWR^;
frühesten	>VKSA:S
ft	ZF00CAO
ft ⏎	]?=5E3O
fue	USHCYI9
fuel	YF;KSa(
fuel ⏎	EM@FS[C
fuent	[=VEQLU
fuite	R[>GTCB
full	5TDJaTM
full .	+ABLWaY
full amount	nGLG:ED
full by	p9FM0P5
full days	GMNG^J@
full fibre	D8DJGfO
full on	REJ:bLK
full year	N=O;=Rd
full ¤	Y[FLI@G
full ⏎	8]G8Q=W
fully	1ACKkWB
fully paid	=SLKfB5
function	MGFACBb
fund	MW5gH0B
fund .	XNH4SBP
fund hour	bIMDUK?
fund ¤	Y@E=Z<9
fund ⏎	55DoI<S
funeral	aBE>aS-
funeral director	lDL9DGA
fuori	Y?QHLV?
furniture	G=AY.a[
further	PIZGg5?
further is	?=KD^M^
further month	@6lMFM@
further notice	YMSC9BS
further to	:;TXWJW
future	S?BG=UZ
fällig	]^.'M/N
fällig .	t]94(B-
fällig :	OYI:AAS
fällig am	e[B4=;C
fällig ⏎	8ZN6gDJ
fälligkeit	bNQ(P;6
fälligkeit ⏎	UFT7X@H
fälligkeiten	aIIHKKE
fällt	XZO?MH;
février .	IPW5SHP
février :	?VTG?[G
février pour	UOR>W6N
février ¤	S=A_78=
février à	^RK<7LU
fête	QUW@6WB
fête .	KHZJ@VK
fünf	DdDSST+
fünf jahre	DaBCaC;
für :	=TJ;S^:
für alle	W_OBDH/
für das	KWEGG2^
für den	MW@Ea<F
für die	G9NWK,b
für ein	<8dHYM=
für ihr	<<[e?F;
für ihre	aJ@GE>Y
für ihren	A[I@@DW
für januar	bWQK8M>
für monate	>]VCAGD
für sie	GT<?I]U
für weitere	@UbHCHE
für ¤	8/t=;a6
fürs	VH7;SC_
g ⏎	=]AZRL9
g'day	-ZQRWCG
ga	Ra;?UAN
gaat	HHX5aKG
gaat de	eI@NFNI
gaat het	aRSJ=MA
gaat in	NW=G:Ld
gaat niet	<NHIbIO
gabi	MXSNJL>
gagnon	IB[8]ER
gal	i=G4AQ7
gal ⏎	iGJ<O@@
galette	JDH6BZZ
galette des	G@A?;U_
gallery	SBHGGAe
galway	X]QT2L9
galway ⏎	RVJZ8PH
game	V[>62OM
ganz	T0]FRFS
ganze	YBOEYM=
gap	XHQAa=.
gap .	^SAMIE>
gar	?MIA5Fh
gar nicht	BNEB5Fi
garag	:cME?DW
garage	SdIA=0P
garage ⏎	Eb?AO2T
garaje	6UaIFD4
garanti jusqu'au	GJeMHIG
garanti seront	dDTI@HC
garantie	Fu9JQJ"
garantie de	Vb>D@FC
garantie jusqu'au	ICeOIMA
garantie ¤	NCOW<[H
garantie ⏎	AlB<<=:
garantiebewij	Dh>A<A9
garantiebewij ⏎	Dh>A<A9
garantito	SYNKVH=
garantizado	B<lOJNC
garantía	?_ORWN6
garantía de	B4_DZKT
garantía ⏎	@fCB<U>
garanzia	Pe7G@HH
garanzia ⏎	AjBFCD:
garde	2HiVV;N
garden	ZDFB[2V
garden waste	V>UESHP
garden ⏎	XOSHPE@
gardener	]QO9T?<
garder	It%B;XE
gardez	DaX@S:7
gare	AOVAL@a
gareth	EdLFJGB
garnier	@IGNDHa
garside	GGDBaIP
garten	R:[C>HW
gas	OaJ/RJJ
gas bill	^IJ:UK<
gas main	I=KLJGe
gas safety	DpA=7C?
gas ⏎	PRF:F;a
gastherme	N8WB>Da
gasto	P/86TcL
gasto de	Z<E?H]A
gate .	TVCW;7K
gate code	OCOA^@L
gate on	HOWWN=V
gauche	_[CA;D=
gave	(NNW^EP
gave us	6NJWSVV
gave you	8kQFCH3
gavin	B?V>bIF
gaz	G9UCcAQ
gb	+X>GkQ@
gb ¤	:=EDf[H
gb ⏎	?b[JLI5
gbp	Q=D@Kj.
geachte	MYN:DYK
geachte heer	@cIHNUB
geachte mevrouw	QJB<EZa
geb	NiI'P7B
geb .	NiI'P7B
geben	gJZD9B>
geben sie	bCX;2IP
geben wir	W_@CMH;
gebi	<k?B7D<
geboren	ETLSJ5P
geboren am	9@EV@Db
geboren ⏎	TMERQ>>
gebreke	gAGJBMF
gebühr	USIBIW@
gebühr ¤	^GODOA?
gebühren	QRP?JDU
gebührenbescheid	gIGE7IG
gedaan	CI8S>Ad
gedacht	H]>IAEU
geef	[UJW:H?
geef het	G=aZELG
geehrte	=NKZXLK
geehrte frau	:NG][NJ
geehrter	UZ@NK:K
geehrter herr	V[;NK:M
geel	>Y;BS?a
geelong	=dFI=W9
geen	CQC+TRa
geen ⏎	^C>FOKS
gefragt	H5^GDHW
gegen	^IALQ_0
gegen diesen	PEEWYK>
gegenstandslo	FC@;gI;
gegenstandslo .	IEA<eI=
gegeven	ESXTRK?
geht	TW^I==>
geht am	9I]aBLF
geht bis	SJcC>D0
geht das	kB?F?MC
geht es	?eKF?JI
geht's	J3nFAI<
gekauft	>fAG::8
gekauft am	@eIB<;;
gekregen	>aDH^KG
gekündigt	XPQD;EU
gekündigt .	gGOHAJ<
gekündigt wird	T8PKIKX
geld	r54]AO4
geld nicht	kG:G=MB
geldig	BuH8/Q%
geldig t	CiFAD@5
geldig tot	:fHB9Y8
geldig van	FcBGFB?
geldt	KFU>ZBO
geleden	ETLZ>KX
gelegenheid	hDFJ?KE
geleverd	]>XV;E>
geliefert	D>NaT>D
gelieve	kCKC7FB
gelieve te	dKKKDKG
gelten	A4_BMXS
gelöscht	FU<ROFX
gelöscht .	FU<ROFX
gemeente	C^5>R,_
gemeentelijke	eHEDEGH
gemeentelijke belastingen	aLIDEGK
gemeinde	KQ9L74g
gemeindewerke	[BBS?CU
gen	Q:XZ8AO
genannten	<D;EfMW
general	?^CGTQN
general insurance	>]=XYE=
general meet	?NXEGLa
general rate	fILLIM>
generat	VWY@ZF6
genitori	G0Z9DAc
genitori di	]DBISN?
genitori ⏎	::[BOE_
gennaio :	7LUZVHQ
gennaio ?	kF=E:F?
gennaio a	K]YC;J?
gennaio al	@6F=6aa
gennaio alle	48dEVIT
gennaio dalle	EVAH@?c
gennaio e	J?KY<Ja
gennaio non	T<UE<[C
gennaio ore	K<I=47j
gennaio si	@6cHHKY
gennaio ⏎	SC=VOIS
genoeg	UOZ=SG:
genoegen	[?QCUG=
genoegen ⏎	_BZF=I?
gentile cliente	IOiR>D3
gentile sig	?QH;f<M
gentile signor	Ga@R9HT
gentile signora	b4YQDEB
genügt	ITd7DU+
genügt .	<R]HTI<
genügt ein	HaSGGM>
geoff	YRG?UGK
geom	TOID7VU
geom .	TOID7VU
geplaatst	VRRAPE@
geprüft	Q_CODA:
geraghty	h=MR5GG
gerda	<VI>V@P
gern	TaI3F>P
gerust	9P@FbIU
gerät	AbODAA?
geräte	<l@B>E9
gesamt	yA5M;>;
gesamt ¤	mFDCA?B
gesamt ⏎	bH>GNMI
gesamtbetrag	8FHHkMK
gesamtbetrag ¤	4HOIlMM
geschlossen	LJe;H6O
geschlossen .	WCL;N@[
geschorst	a=DLAMa
geschrieben	L;;CaJ[
gesendet	I>XIDIX
gesendet :	I>XIDIX
gesloten	YPA9.M]
gesloten op	d@PC>X8
gesperrt	A]3CT?Z
gesperrt .	Nh8KFJ8
gestellt	aEOB@ZA
gestion	?NZGD[C
gestione	STGFYE?
gestión	[=_IFMA
gestoría	YSLQCI@
gestrichen	QDI@aHN
gesund	?PCVWHP
get	E74a-zA
get a	HC?DCp<
get in	:;Da>:i
get it	bDO@NOG
get on	9OG_:WR
get one	CEXHLcA
get the	PQLX(a;
get to	M@HHFMb
get your	N@9?DUa
get ¤	5+Am1a;
gets	vONC,M3
gets you	TWLWW?5
gett	GUUU'OR
gett this	X9eI@SC
geven	VP^G;K:
geweest	N?JGRK]
gewesen	N;@CWJa
gewohnt	3<RH^Bb
gewone	TR]E>E<
gewoon	<3a4_WR
gewoon weer	KTRMVK@
gewünscht	?U;G]JS
geyser	L@HFaHE
gezahlt	J:3eQ98
gezin	>[N>WFT
geändert	J9QEZX@
gg	ZaNP1?8
gh	AeEIRH>
giada	:^XI=S>
gialla	=:XDTGa
gibt	AEI0MbZ
gibt es	,LH6IcZ
gift	"wG,UDN
gift card	%g=L@WJ
gift of	9TQBZKN
gift voucher	8tE<?;6
gil	?YEJPKZ
gilt	=aXE68P
gilt bis	AfB>=?@
gilt der	?<NJFM^
gilt für	@RTICMV
gilt noch	@TaJDI<
gimnasio	IGH7X5V
ging	>A=BgIT
gino	U=OU;IZ
gio	XU<E:CY
giorni	W=^OKKF
giorni .	G:WYUUC
giorni dal	d;RGKHA
giorni dalla	]MO@GHL
giorni lavorativi	NFdKDLD
giorni prima	S/eH6GP
giorni ⏎	X;_KDMB
giorno	HjCG"BS
giovedì	CFZ8V=Z
giovedì gennaio	4MaA;CW
girl	]1>2f6;
giro	E:Y3aEW
gita	P5A;Z>W
giugno	[LQNR?%
giugno .	6^NHQJ4
giugno ⏎	]<9@aF;
giulia	f@K8P:*
give	QNl>CJF
give a	?O_G@FQ
give days	LL]MRN7
give it	:KfOK5O
give me	6XU?KF^
give the	RaPB3:L
give us	3Zh@L:@
give you	dEIPA^/
give your	aRKVG?6
given	aWM7HHB
given name	IgMLKK?
given to	X8C=;cN
giving	%DNZYaN
giving you	BiBT=O4
già	K]@FQXI
gk	dZDE6GF
glad	GD[<YBL
glas	AOKPcL<
glass	BaB32RU
gleich	D1GTAFg
gleich .	D5KGIHd
gli	^HS<V?F
gloria	?RW?TJX
glov	:PNJ<R_
glycin	UI@TNDT
gmbh	KIKYR;J
gmbh ⏎	VEERE?[
go	ZSA3NVM
go !	aU=3W<:
go .	UV?=I^B
go ahead	8QFCZb:
go back	_M=J2XL
go off	j3B6N3Q
go on	XVL+AGW
go out	I@ZS7WW
go through	gU6A:J>
go to	UFGSA7]
go up	BQZB^P=
go ¤	9HJJiAA
god	>:BR[b8
god bles	@=G:Zd9
godelieve	^MQKAA@
goed	7PSIbRF
goede	ET^LEK?
goes	F/RiXLF
goes back	<<<aH^I
goes from	51O9V:j
goes in	Z<GR=QS
goes into	B^KOXI?
goes on	&CgLf6C
goes out	^;BMa@D
goes to	m;<SH&K
goes up	;DAhBVI
goff	U[EP9EL
going	BYZ^@a#
going to	gCIODEC
gold	a;C8aME
golden	LDDHU^>
golf	ULN9Z>K
golf club	X9JC[AQ
gone	0[YOTTG
gone .	@BBK[:a
good	0tBGCTC
good .	4dCDO:S
good for	2vC:>SA
good news	I:LgLRD
good on	cJV@CL7
good through	/cC7Kf6
good till	7K@IBaT
good time	=UM=a>K
good until	AfO6'IM
good ⏎	U@HZ?J]
got	5PRX]3R
got a	>GV+MTY
got it	T;G8iA4
got the	A@Y=WCZ
got your	TUKDP:S
gott	6DX=^F[
gouden	D^FOQF<
govern	PbJFUM6
government of	=YIEXHL
gp	LRO:9Eb
gr	N^C]J:4
graag	l2Z3@:N
grab	[R?21_I
grabstätte	BQ>D[LQ
grace	m;[>:>I
grace .	h>BL>IH
grace period	NEaJPK;
gracia	ZTA>Z3A
gracia !	a8S8Q?B
gracia .	>cJTLJ<
gracia por	>MI@b?X
graciela	aPSB=I?
grade	cKIUG4@
gradska	eMOD?OC
gradska plinara	eMOD?OC
graham	HZGB5AS
gran	7F[B?T^
grand	B/]3KdS
grande	/bGP;VV
granite	>^>?7?a
grant	6f5h"PK
grant .	IkE<>EC
grant for	8[LaAAR
grant of	Z?QG>YW
grant on	N[NWDJ?
grant ⏎	EaBI@CQ
gras	R7J3BVa
grateful	p9F:@E<
grati	%HJ?'i^
grati .	IOEZ:WR
grati ⏎	0DCWQaS
gratuit	OQTBOX.
gratuita	?.^90Ye
gratuite	B?HEKIe
gratuitement	OZJIJU<
gratuito	@_:EART
grave	[a:@;FJ
gravel	h=WE@?7
graz	:jTALC7
grazie	[EBAN0X
grazie !	i>==AEC
grazie .	<>OFbLZ
great	aU@:WV(
green	XZNLPE9
green ⏎	:<Ia5QU
greenhouse	W>GNREQ
greet	M<RDCI^
greta	i<DB:Q:
grey	2?HOa:g
groen	6UY[GFL
groene	EHXZ@JL
groep	G<7<=<d
groet ⏎	>JZJIWR
groeten	.U[OTAH
groeten van	=RRLJMT
groeten ⏎	<FaT[I>
groetj	a@R:N?W
groot	Y[TFDI>
gros	9FIi38a
gros pay	DKMcBG=
grote	?AJ9<Z]
ground	dIF,+J[
ground rent	w3E95B3
group	HS>*EVa
group is	AeOFFI9
group ⏎	fE=99BX
groupe	UW@UOE<
grove	K@GAAOd
grow	Z=J7dU5
grower	7=Wg<?F
grown	]7CU98P
große	@TORCCW
gruber	FWaZAJ:
grund	<CMT;?d
grundprei	DaAAXB?
grundschule	JGB:M9f
grundschule am	P58<9;l
grundsteuer	l?>4CE<
grundsteuerbescheid	aFH@MF?
grupo	>WAKHYT
gruppo	5_XGUK:
gruß	JhLC@>D
gruß ⏎	Ci.S=HO
gráinne	4X]a?F<
grüezi	>SY>]E5
grüezi frau	@9iDTG@
grüezi herr	J^BFaL=
grün	^YADPI9
grüsse	HXUNWH-
grüsse ⏎	IXSNXH/
grüße	?VSEYAO
grüßen ⏎	JRS<YHM
gsm	hGHK=MI
gst	o1U<GY%
gst %	b[NJ?NA
gst ¤	HJM@aT>
guadual	TEHXRJ@
guarante	8IO3dPO
guarante until	:P[DI>W
guarantee	'a>1a1a
guarantor	IPLUaM@
guard	gBCF9W?
guardamo	@a;J[N@
guarde	H_AZ;L@
guest	7CUB_SR
guest pass	=K]Dh<0
guildhall	<<KKZA^
gun	[^I=ZI;
gut	YXO8S:=
gute	VMRS5:V
gute fahrt	XZQK=J9
gute neue	cRFDDJ@
guten	NJNQT=M
guten tag	OKKRU=N
guthaben	)KBvU@6
guthaben von	=FGeAKH
guthaben ¤	9IJa^IE
gutschein	2ZFaRa/
gutschrift	?QGh5@D
gutter	@3C3XjM
guy	eM?=OB;
gwen	BI3VN7a
gym	MG^6X[(
gym ⏎	a?UCOKC
générale	N<WNMDW
gültig	;eJ0<MA
gültig ab	Db?HDBI
gültig bis	7kR>JQ"
gültig vom	FaM>;V2
gültigkeit	Aj;DC?E
gültigkeit .	Ea?HFLM
h	QB@OC6m
h .	WQQPI>F
h et	J6[P;Hb
h h	@8:N5=k
h on	ZFN=PJN
h à	SH?7-Lh
h ⏎	:82U.%~
ha	SE9YPNS
ha devuelto	nE;J:NI
ha renovado	h=0BBD]
ha sido	K<7VS]>
haar	A8aSZIL
hab	d=DT>H;
habe	Z478NDd
habe ich	K;=CSHd
haben bis	]@@?8Ic
haben sie	PB?YL?Z
haben wir	:K5UZS_
haber	6N@gEGW
habitant	@WFKGJY
habitation	NYWA&DV
habitation ⏎	NJaK?GT
habitual	<BZ^EJK
habrá	>MOHTI[
había	8@HIhLG
hace	NN=YSSL
hace falta	74F__HR
hacer	H'QgL>O
hacer nada	I.acD@I
hacerlo	Y<^I5MU
had	]UT4DRI
had a	PSG;CXO
had been	QVJSOE=
had enough	52mHXS4
had it	aMK>>EQ
had no	cWYB2?<
had to	AW>b=EK
had your	Q7>VO[H
haddad	?UGQ:Ia
haftpflicht	^@KWEGC
haga	?FaF_J9
hai	=RUaW8,
hail	CFK]@EW
hal	DTI?@@Y
halbjahr	SOU@FBS
hale	Z6P<SGX
hale ⏎	^9E<TGU
halen	E4bD=aC
half	o-M;Bg8
half of	W8M=X5X
half off	@>WKGd<
half on	S@Sa9AR
half price	2H=9Cu'
half term	QLT6WXD
half year	d8R=7>a
half yearly	aBFUNC7
half ¤	jGG<L@7
halifax	HYZZ8DH
hall	JX<O/@g
hall .	aITZ;>G
hall on	F<YCOD_
hall ⏎	Vb10/CQ
halle	=]^7?6F
hallo	P^<WP@?
hallo herr	Vi:;HF:
halt	MMUF?@Y
halten	G=GVGZM
halv	hDV6<AF
halv :	a<H<>HP
halve	7BL=:aG
ham	L;PUCFY
hamburg	[B@@IK]
hammer	^IDSK67
hand	aJ>RR4J
hand .	_XD@?EF
hand back	9OUI^GS
hand by	^RaDFL:
hand in	SOKV<GO
hand it	>@?gW<I
hand out	Z6BJ8@a
hand over	aR@M;BE
hand the	]YW?=DC
handl	XOH8^@8
handsender	8_]H@L;
handset	_6P?UAS
handy	Y_DO@AF
hang	BPLNS7^
hannah	4S?S5Dg
hanno	14UTUHa
happen	aEX?X5A
happen next	=Q[GYI=
happy	PcVLW#;
har	9Y92d58
harbor	L?LFRGa
harbour	IaOETN@
harbour council	aWJF9J?
harbour mutual	SYHF?M?
harbour office	;8c:a<P
harcourt	TaFJUG8
hard	c=d3J9D
hard feeling	9=nGUF7
hardship	]DLGXK>
hardware	HPI:dY2
hargreave	VTGZNH:
harnwick	aJNKING
harnwick district	aJNKING
harold	Y7S:>Bc
harrogate	A?H]YU;
harrow	@9ZA8Hd
hart	?TI_>GK
hartelijke	5ZWHBHI
hartelijke groet	:[SKDJN
hartley	TVJ?[E8
hartwell	ePNLBNH
hartwell card	ePNLBNH
has	JV5KcHM
has a	O%[M:Ek
has already	O1=QDDh
has arriv	V@Jc@I=
has been	=C5GmKV
has chang	3Z8:YCa
has come	KA:DZPa
has gone	8^C8aC8
has no	aDUF?HP
has not	kM]N5H0
has now	R=HYZD?
has paid	UME?^E@
has pass	O^IZEI:
has reach	6GUDa]L
has to	mUP8#S>
hasn't	h_SA"10
hasn't been	TfV71>5
hasn't come	];@XIES
hasselt	UMSY?G8
hasselt ⏎	RNTYAH9
hast	C1YBS@[
hast du	E<XFZBN
hasta	KRa.8Oa
hasta :	>UWF@?P
hasta el	Q6^3;Qe
hasta entonc	:a=HMLZ
hasta las	<kEG;B9
hasta ⏎	;r>8N.2
hat	[6DUW2W
hat .	RVZ?:DS
hat es	T4LI]LW
hat sich	G8A;hCT
hatch	a6HGSEI
hatchback	Ua>HSL,
hate	Uo<=0K0
hate to	UfBF:F;
hatten	8NQD^GK
hauptversammlung	JAHZUE>
haus	TBA.GKc
hausmeister	=QZFDFV
hausrat	B;DChHA
hausratversicherung	Kc:>ZDH
hausratversicherung ⏎	Nb:IIHM
hausverwaltung	WERWI8C
haut	AY]P89M
have .	PP=_<GN
have a	C:b0CiU
have agre	6ZMaDGL
have already	V>HBJHc
have an	>S[LF]H
have been	5Y6LfZK
have cancell	I@_IUK<
have days	VFPC?Ka
have gone	FgDIEE:
have had	CVQ<XBS
have heard	eIGKDLG
have it	ZYYQ(5B
have moved	YaHSDD9
have no	ak3@>?B
have not	l=FBIAI
have noth	CVLXXL>
have paid	V@Ea*DP
have receiv	[2F_Y@1
have the	aQ;W@>L
have this	vPB95D4
have told	NI:Ei=1
have two	?JJFFaG
have until	ZDd46VE
have you	PRH<aZ0
have your	b/PCUAW
have ¤	_2<R48Y
haven	B^;VOZ:
haven't	ZaT;3GK
haven't paid	UEMFYL?
having	P]JRO;C
hay	SaSKC:A
hay que	ZUaD4E2
hb	aJ5Y9?Q
hb ⏎	UV@RPI@
hc	[]BU9K@
he	P:CZMJV
he is	K:UCAW^
he'll	%OOQS=^
he's	C[EOV0O
head	fUQ@GL*
head .	aACB?Z5
head of	P=XKKZO
head up	+hY=P31
health	6S6RE.j
health form	K<C>>El
health fund	U>FWOCP
health insurance	BeMG]M:
health medical	;=V9VGa
health plan	ZH>@:Ia
health ⏎	[TAB>GQ
hear	:QXEMWR
hear about	:>HI]JZ
hear from	@Fj:0IV
hear noth	_OKV2:G
heard	RbIR0P@
heard from	PbSX6C2
heard noth	eIGKDLG
heat	@ZJVBXO
heat ⏎	iSJP5E;
heb	e,NB]F4
hebben	R4KAbJK
hebben uw	<??BiH<
hebben we	R>KI@K]
hebben wij	L:K>aRL
hebt	WEPRI?R
hebt u	H8VRVEW
hecho	aGC91b9
hecho :	gDLGAJC
hedg	DNOKW[9
heeft	RP7AX9Z
heeft de	JaG<WC8
heeft ons	MGEJaNH
heel	S0gAKOM
heer hoekstra	UHTKXL=
height	TXLFPV;
heike	8YFUZFA
heil	8VMWDFY
heizkörper	JADW>Ga
heizung	EIN?[HT
held	K:PS._[
held for	RY[JHJ:
held in	:8SCFVc
held on	52ZW<Oc
held until	c5L?EY2
held ⏎	_SQU6J?
helen	bGMCBLQ
helft	Y.O>ZEA
hello	AW;Za*K
hello mr	J?E[AAa
hello mrs	CWL^QE@
hello ⏎	X99ANEe
help	AX4MTaI
help .	QaAD8AS
help ⏎	5YBPdD4
hem	&UbWXBK
hemi	9aYAQR:
hemo	?X6Il??
hemo recibido	D^C8^K>
hen	KCIKS]?
hendrick	9BD_;C]
henk	V;GDTGV
her	]YHO::H
here	fI>LGa0
here !	TBIA@TZ
here .	dM6FJ[6
here by	r;?7=EC
here is	MXDT[G3
here's	F%SL^bA
here's how	J=H^TI;
here's what	==WEaKT
hereby	T@@@7Gg
herinner	iP?AJL>
hermano	Q_B=7@T
herr	bn9P=2:
herr yıldız	aHK<SJR
herzlich	ENIDFHb
herzlich ⏎	UZNJHL6
herzliche	AWN?^G@
herzliche grüße	BXI?_GB
het	UHMLI=X
het .	DPEFaL;
het bedrag	o7<[9>.
het bestuur	S=cIFK9
het contract	O0PFQJX
het eerst	>EhMLNG
het eerste	S.TX>HV
het einde	BVVLYK8
het geld	<9[]PHV
het in	V5YF7GZ
het is	OV=FVJU
het kantoor	^WMG>MD
het laatste	<SXF?KO
het niet	bMHC7HW
het nieuwe	FHeK9LR
het ons	<O]W=IJ
het op	QZ7EOHY
het oude	K>MIDX[
het uiterlijk	KFcGCI=
het volgende	ERTYFL@
het weten	GSQY@J>
heuer	W5bY@H.
heur	^/M]4;U
heur .	c?UG?F=
heure	QCRE?E]
hexham	@=LGBGi
hey	]XR@JF6
hh ⏎	IHUKaO;
hi	WV0Sa.H
hi !	VbE;P:7
hi all	eLNB;?E
hi anneli	]h=1=5J
hi its	U:QCSCU
hi mr	V?=EaEO
hi mrs	IMI?WA[
hi priya	N:YHTKY
hier	XEE6a[=
hierbij	i9QG6H<
hiermit	aTE7LIR
hiermit eine	bHGKGNN
hiervoor	VGFY=FV
high	M=>?GVb
high school	G8KZQFX
high street	5BDJLSg
higher	c9WE>JQ
hij	1FaDVGU
hija	NOJ^CK:
hill	S9?.OYY
him	X8EMZPB
him .	?ARFaKT
hin	c=9FAMa
hinfällig	BHG;hIB
hinter	>dSJFG=
hinter die	BfCJGG?
hinterleitner	a8SPAES
hinweise ⏎	bIQLANJ
hip	BXKG?E_
hire	~cO5"G6
hire agreement	E_QNIM?
hire charge	~LMH"NI
hire of	bWQCBB5
hire ¤	e4F>?UD
hire ⏎	JaSFJF;
hirer	[O[KHK:
his	R=Q;b=O
history	MHN<YEX
hiver	aMBCGGO
hiya	L^ANUE2
hm	LHAC&Xe
hm revenue	QDI>3]Z
hm ⏎	P[FA;KL
hnos	PLBL^?;
hnos .	PLBL^?;
ho	Zd?7U:5
hoa	]=ICTFO
hoa ⏎	[GKEWJ=
hob	IiLKFL3
hobart	GUF7PaK
hochachtungsvoll	_?RQKL>
hochachtungsvoll ⏎	]?RQLL>
hoe	QKUKDZ>
hoeft	&CCRiA_
hoeft niet	7E;4jC^
hoeft u	86RRUI[
hoekstra	Sf<DNI6
hoekstra ⏎	LaD4ZS?
hof	QVN5JVG
hof ⏎	C7ODDaS
hogar	URSQ9>T
hogar ⏎	YTJU8@R
hoi	RHXCa5>
hoi sanne	I:Y>RGa
hoja	NNMCR=Y
hola	JaFLNKF
hold	LJ>Q:aP
hold a	@WE;^CP
hold it	SV8R6TH
hold the	f<YN8:<
hold until	9UAD?WR
hold your	lACF05H
holder	;b;^-UE
holder :	Db7WM6>
holder of	IKGK5cJ
holder ⏎	;<JcB?U
holen	Tb8GWL<
holiday	Q3Oq5FN
holiday .	[/Ga/<P
holiday ⏎	CTMK:Da
holli	I_PUM<M
hollin	3EX7E=l
hollow	gDADM<G
holloway	=hG]@K3
holt	9WBAWYQ
holy	CIKVJFa
home	TBA;ZNY
home .	K3IZRKW
home and	aQVG>H7
home in	5JGX]@Q
home insurance	MSa>U>>
home loan	SaGW497
home on	iAE55>X
home ⏎	WN:-O6a
homeowner	TS<FXa0
homeowner association	bEEPUC/
hon	bXL<O6?
hon .	bXL<O6?
honda	KLEA6Gd
honorair	b:EQKS3
honour	]aHA9A:
hoogacht	?YOMFNZ
hoogacht ⏎	?YOMFNZ
hoor	SS[D9D3
hoor ik	9]SHCJ@
hoort	>SUMIMW
hope	=SaZP3J
hope the	E[WITH?
hope to	9KG^=Ea
hope you	F9^Z;JW
hora	=Z@ESA]
hora :	I<DH>Ke
hora de	R:I[DMV
hora del	?a?HPII
hora ⏎	7fCCEHG
horen	=Y[NHL>
hors	aTP?CE?
horst	A6AV[YN
hospice	WAIGV9R
hospital	L8;8a,j
hospital ⏎	Y,G)Q=a
hospitalisatieverzeker	ZIGX@NI
host	eXV>4;5
hostel	^7?ST>6
hot	Ga:J/RS
hotel	4@/]LR]
hotel ⏎	QLCa=QS
houdt	Fj8B7AX
houdt u	OaGH>KC
hour	:SHZGPU
hour .	;MLD=ab
hour at	U<HXYC<
hour before	?>LAaF[
hour of	M]TU=T3
hour ¤	rGJE.D8
hour ⏎	bWCME:K
hous	WG<WPQE
hous association	H?S]BNS
hous benefit	fAGJ5G?
house	SNKK=aJ
house .	XV;->XM
house rule	aMRFBD=
household	S)2Y*Hi
householder	=5DEEcZ
housekeep	A<iOMK<
how	?LEQX9]
how many	1:>BHBq
how we	N8>CBBj
how you	;>I[YFX
how your	<?YZ[HB
hp	Lo+JDKE
hp ⏎	Gn.KHLG
hr	3[EcDVF
hr .	P5Q:Ya6
hr ⏎	<LMU=[Q
hrs	I?NaK;T
hrs ⏎	NCCaFAL
hst	d9^F?P;
hst ¤	cAXJBEF
ht	S:RFGNW
ht ⏎	b>GHO?=
hu	R]:;FFJ
hub	YCX>X@C
huber	]XVS9C1
huerto	?bR<@<@
hugh	7XXCEEX
hugo	RLCS9@_
hui	N<E:U[Q
hui min	L<E:VaR
huidige	PKZF?MT
huis	Y@V?2D[
hull	EaBEQT?
human	;_K=;DY
human resourc	>_B?>GX
hun	TTUY@G8
hund	ACHBTJa
hundr	@3JGa:_
hurry	Y2CK8g1
hut	IHGQX:S
huur	GZR4W?J
huurcontract	O^=GAJJ
huurder	=bXAUD.
huurovereenkomst	2gT@HF;
huurprij	;R_FCKO
huurt	6^YHBKB
hw	YVIV@G@
hx	8XUVBJW
hydro	_LG7RL:
hydro ⏎	PNO>[NE
hábil .	DSaLYM>
hängt	WA=IJC_
höchsten	[VREQF8
höhe	M6Na<Y>
höhe von	N<@a=Z2
hören	<cX@:F/
hören wir	=bSGCK3
i	TNLQ[C:
i .	9[PEPOS
i am	4X<V2aU
i can	6jWE>]/
i can't	eISHCA6
i do	dNV;8R1
i don't	gGWGAE<
i e	cNM9FR6
i euro	_77FbD;
i go	bILCBEH
i have	OBK73[a
i know	d9AE?HM
i lavori	:SOE;Kb
i must	IdHY=H9
i need	aKGB]:0
i tuoi	7PNDcE=
i will	NGHZ4FX
i ¤	@HKaTGA
i'd	nLKG-2E
i'd be	h@J@EEE
i'll	N%LqJED
i'm	b<TaO%;
i'm afraid	C]aU9H5
i'm sorry	XTPJ?JN
i've	a@VKU"J
i've been	DbWHJJ8
i've got	IW^GTG8
iban	a4DOS?P
ice	Y;BaF:K
ich	f:NEI4S
ich den	LiEC8K9
ich die	R6K@cDC
ici	N>6FQCd
id	&LLMN@o
id .	Z>KMP?T
id :	93HM0Es
id and	WJ]WGK>
id card	MQFG>EW
id ⏎	2eDN2BX
idea	4M]Y?GV
ideal	8DGRb?V
identification	9JNDCCd
identity	?RL?;A]
identity card	HMOG@Fa
idraulica	eCHH=IM
idrissi	DaCYQF8
idrissi ⏎	@_CZUG:
iedereen	Q>>GTCa
iemand	YTMX?@;
if	aZK:7WN
if a	<5bVXKT
if any	CK@Na>N
if i	PU9E>[M
if it	SLL]N0I
if it's	YdPC:@5
if no	;@aVDLY
if not	Y5DH(d,
if noth	VTTY;C5
if paid	lCH>/V=
if payment	eDMNEOG
if that	OGVSL<R
if that's	W8QC?Ga
if the	aQW7W/G
if they	:Q_?@GX
if this	t;>&-V6
if we	cOK>BNK
if you	GaaA#^M
if you'd	IQWA)=b
if you're	_MC9X'P
if you've	9IS8cXD
if your	;9HE[Ud
if ¤	aB@CXG9
ignatiu	L:Ea@>Y
ignore	A-9DvW&
ignore if	fGMG:LH
ignore the	(?J;zI/
ignore this	dFGK?LR
igual	R"g@UDM
ihn	URB9R;[
ihnen	>FHoVHG
ihnen ab	EVL<:H]
ihnen bis	<8Fn:B;
ihnen das	S8]a<C@
ihnen ein	@>Z_NKD
ihnen eine	^Q:[DKF
ihnen hiermit	eGFJCNM
ihnen hören	?U[FCJE
ihnen wird	^ND@9IN
ihr	/_QS;XP
ihr abo	UFhGAI*
ihr anteil	TEIJYJ=
ihr arbeitsprei	S8[E?JX
ihr beitrag	a;a<:GA
ihr konto	67?gN[5
ihr schutz	F_NBUB6
ihr termin	429=@Aq
ihr vertrag	X7?CSFe
ihre bestellung	>>=aLF_
ihre daten	KC:?[_?
ihre krankenkasse	NFJC]M>
ihre kündigung	@?b9SAN
ihre mitgliedschaft	K?kI>H0
ihre rente	5FKm:EF
ihre stadtwerke	W<TDAKY
ihre versicherung	cDKJ?LB
ihrem	ANKWaV-
ihrem konto	DBNPh:.
ihren	LDEM?^Y
ihren vertrag	VaYD9H0
ihrer	"MWbYa=
ihrer kündigung	GR?C]L:
ii	UW>MA?V
ii ⏎	Qa?R7CG
iii	_SB=VD9
ik	[HTDN4K
ik ben	Q:OY:FW
ik heb	_@VLANG
ik niks	8]UHBI?
iker	<aBBaGC
il	TSHGD:a
il %	XSJY>KA
il .	^:ZTBE;
il :	[DIH>M[
il a	;ZI]FC=
il aprile	9ZP?JAY
il bollettino	l-SA?EO
il bollino	@<WKWLU
il bonifico	WHUCQI=
il canone	>XWE9JV
il certificato	cG9JVLA
il cliente	GCcLDNI
il comune	WO?IXKE
il credito	eFKLGME
il dicembre	^?9A^IQ
il doit	<SONGXY
il e	HIfHLK=
il est	E*UU=Hb
il faut	9aYBEL=
il febbraio	ISN@R?W
il gennaio	ZQJa,AN
il giorno	CFNY:AY
il giugno	BL[VTI;
il luglio	K@XKGHW
il maggio	XVPG?E@
il manque	h>9O<F8
il martedì	c>ALOMG
il marzo	*YLJP:Z
il me	dBPM>LI
il modulo	E9DW=@a
il ne	EeA?3WM
il noleggio	HLYHWJ>
il novembre	?KK?]HX
il numero	Y^RA6H>
il nuovo	GGaH>LY
il pagamento	dFG<HIF
il posto	dMRD7G6
il premio	aHN;5GV
il presente	W@^MENH
il presidente	VTMAYI9
il prezzo	G6SGWVT
il primo	D>QFBXa
il prossimo	YU@JXLC
il repart	C>jJFN?
il reste	dQFT1C2
il rinnovo	BG[@4SR
il sabato	XHYM?LH
il saldo	jBFQ5H>
il sera	68VM:aY
il suo	KXT7TR9
il tecnico	?=JFFS^
il tuo	?XT?]@3
il y	>CaJZLL
il ⏎	QV3,f(J
ilaria	YNWF7TA
ils	T;QY:>S
ilse	TOREVJ;
im	HZUN<W@
im auftrag	AXFG^M6
im büro	UXRF?EJ
im dezember	aaI?:I?
im hof	>HUGI_<
im jahr	NVFX<CK
im januar	5^@S>YF
im juni	I5PEWZO
im monat	6bJL/5^
im neuen	CBa_AG;
im vereinsheim	[;7VR=<
im vorau	^C_@>C<
immatriculation	HcKKFKD
immer	YAMST7F
immer zum	gICC@JH
immigration	Q=F<.>m
immobile	@UJXXLE
immobile :	@UJXXLE
immobilière	bPRJ=LB
immunisation	C<KIGEg
imogen	@MDdA<Q
impaga	fEGM@MA
impayé	iEMC-HS
impayée	X@AE3_>
impayée .	UB>E7_@
impfung	SIB@;@[
import	a[L<<C>
important	aRD=3YJ
important information	d=QOIOE
importe	aB/HY5A
importe :	]W?RBB4
importe ante	hLHF<MK
importe ¤	G0B3l=4
importe ⏎	e8::PC9
importo	ZHJMQF9
importo :	J<WH[LG
importo ¤	KQR0WPM
importo ⏎	Z@AY:WB
impos	aLNIAMF
imposta	VDO@XIC
imposte	a@>TICG
imposte ¤	FIFJbJL
impuesto	Y:F;TEP
impôt	[EHM/C[
imran	UDL?;Sa
in !	E7L^[<>
in .	U9Z5aOM
in :	gPC9K3F
in ?	V;DS@e6
in a	fGA=G_?
in advance	dWc6A@%
in agenzia	eN;I@IG
in all	dXH:?<K
in an	aAY7<a-
in and	^GZ+Y?H
in any	L[Q;Ha=
in april	?cZHFK9
in arrear	i5G6VFC
in at	ZLJL2FR
in automatico	>?aJ]KD
in banca	F>ULaKC
in before	X<IAVOP
in by	n8OAHP9
in casa	529UaC_
in cash	ELEPbT.
in caso	aWMEDQ9
in contanti	K>RO[J@
in conto	DJa?[D<
in corso	;FcFISQ
in credit	Q3D]TD?
in data	K7S@aHT
in days	bMFK9W;
in de	;Ja=GNU
in december	eQ@>RG4
in den	e-^69AF
in der	K@cI<8[
in die	QcA8<FO
in dienst	9RKTPER
in difetto	dBMIBID
in drei	QJ4]7CQ
in due	UALX>HT
in een	5PZTQGN
in england	?FLKKNe
in february	6A_VWJQ
in for	GSTB/NT
in force	>YT8Q=R
in four	aCI?[G8
in full	4J@QlBH
in giorni	J?VIH[D
in good	YTL:T<G
in het	2M^T,@Z
in höhe	L<Ab>Z2
in it	[YZ=G?2
in january	dGR22NR
in je	W9V[<K@
in june	C?D?OIe
in maart	IAfJGJC
in mancanza	PRZG7MS
in march	OKm<LB0
in may	RL<HGIa
in mora	iL>LBNL
in my	dEX976M
in negozio	Ed;W?U=
in october	ZM;IMFU
in oggetto	;JOV<L_
in on	7+GAnRU
in one	uA?;F<:
in ons	XFQT@NK
in op	ON=L@Mc
in open	>AL?aEQ
in or	a6TFBUS
in our	FLJZ<RT
in payment	mMO>:@C
in place	7[NBAYT
in re	PBKa:FG
in regola	Fc@DNK?
in ritardo	ZLGZ;NG
in scadenza	AXaGDFD
in segreteria	fZAJ5KD
in so	TLcE?I=
in solidarity	B5E5]Ba
in store	74PWLaM
in termijnen	YIDY@NK
in textform	YAJMZO>
in that	N9OF<U]
in the	GP:LJFb
in this	X]VK<>C
in three	g5?JNI<
in time	U=<NV[M
in touch	B=Jc]H4
in tre	R=HaKH>
in twee	b:4[CE7
in two	[UGOMM3
in una	LDaMDNE
in uw	GAS<5][
in via	@OHHFL]
in vigore	:3X@UBa
in which	TKaBJJA
in with	KW]UMT+
in writ	J3nBDDV
in your	"SF|"_M
in ¤	J2ZH.Ua
in ⏎	^GUR<7U
inachtnem	IPaNHNF
inachtnem van	IPaNHNF
inbegrepen	:^KADDV
inboedel	G_AC<JQ
inc	M0aQG[I
inc .	O8_TM>M
incasseren	HCaLUMD
incasso	MEP5a:I
incasso ⏎	E=[EaID
incassobureau	fLFL=NJ
incassokosten	QD?FbMF
inch	A9KHBcS
inchangé	8QQG>D^
inchangé .	@VQLFKQ
incl	d+NIPMX
incl .	V3PJTOY
includ	KWYZK[)
includ .	SYOUNX.
includ february	?PaLCD>
includ january	?^FDC?X
includ ⏎	<^KFF^9
incluida	BQaLFKJ
incluido	C6_F6_P
incluido .	RAUM@NX
inclusief	QVYLFM=
inclusive	BXZGQG:
income	P-IILHd
income tax	B8ICVFc
income ⏎	?FMAFJg
increas	U9S?aGM
increase	1LYaH@O
ind	ZVONFN?
indemnité	Z>HXKHF
independent	^^BIOE8
indeterminato	O?9FWIa
index	=OM@_HV
india	@JIRQJa
indicada	E>SYLNV
indicando	kBO@>M@
individual	9CW><If
industrial	8?[VWFZ
ine	E>[MDN]
ines	a;@9Q8Z
infant	;YCa?EK
infantil	BJIEaLT
infirmary	N;KJDIb
infirmary ⏎	P=LJDKe
info	HM>4VLZ
inform that	Y]OJJK7
inform you	<YGOCXT
información	W@SIRNE
informamo	PT9>YFR
informamo de	T[5@SGK
information	;CJ1L>r
information .	F9KDCDi
information about	a<UNIOK
information ⏎	BEE<ICj
informativa	<PBH]H[
informe	XUNC>IS
informiamo	9QZH=L[
informiamo che	9QZH=L[
informon	KCbOLOG
infortuni	@WTFRG;
infortuni n	=QaICKJ
infracción	WCEAYI=
infringement	Q@K=gE6
infringement ⏎	O@L?eF>
ing	:[]EVH@
ing .	:[]EVH@
ingang	EfMC=E8
ingangsdatum	7kPC5B<
ingangsdatum ⏎	;fND;DC
ingiuntivo	bJGLENI
ingresar	pFG;=B?
ingreso	[I7a3Q=
ingreso en	UJJZ4IC
ingresso	<:E;9Ak
ingrid	8OVU^SK
inh	VTWUEE8
inh .	VTWUEE8
inhaber	?hSFE?8
inicial	PAWZNJ>
inicio	NbM@9@F
inicio :	?NLIFI_
inicio ⏎	>bKKHI=
initial	XVVH@CG
inizio	LF<AB[Z
ink	DhOIGT6
inkl	XBX3N>O
inkl .	XBX3N>O
inkomstenbelast	X>E_.D?
inleveren	6h7103_
inmobiliaria	BSK?FHa
inner	SVD<UB:
inner harbour	aWJF9J?
innerhalb	Y:I?SFY
innerhalb eine	^AL;SG=
innert	WIIVVD5
innert tagen	XLLVPD6
inps	J@Gd@G=
ins	G0[[E_E
ins .	LCJ[@IY
inscripción	IaIIHFB
inscription	XVJ?RU2
inside	>[A8R[L
insieme	NL?XOEV
inspect	+a2SW;K
inspect and	8XAFfC7
inspection	GZBM26W
inspection due	EaHBEKG
inspection ⏎	>GH]G@a
inspector	Eb;A<?W
instalación	EEIEaNI
install	3o9<-]G
installation	50LQc]R
installer	YaQL7G7
installment	r3A&XA&
installment agreement	XEL:XL?
installment of	n>L:8I8
installment ¤	e@D5SD<
instalment	h3G9hA(
instalment :	MJNF6Na
instalment are	iEM9KJ:
instalment due	PEMIaK@
instalment is	h<T@>LC
instalment may	eMMK>MI
instalment of	ME:FcNA
instalment ⏎	m@H=CCE
instead	0GGSJLk
instead of	3IPTBQd
institute	Y7G]?HG
institution	=^CAXYO
instruct	k3=VN@2
instruction	%TZLc1M
instrument	EU^;C@U
insur	?iX>2P;
insur .	ZHEJCa>
insur :	8aI:7FW
insurance	Gq=K0MN
insurance .	KSBF?SY
insurance :	IaGKWO@
insurance broker	Ja??RZ5
insurance is	FQaKJX?
insurance paid	SIMVPM1
insurance plc	Go.KHLD
insurance policy	8kDE@L;
insurance ¤	ONHZ5GW
insurance ⏎	FgKUE3?
insure	;FJNK^Y
insurer	<WPCg;A
int	_XE<CFL
int .	_YE=DGF
intend	=TZa@GD
intend to	?X[bBI7
intende tacitamente	J=cNINJ
interac	0[I=kFC
interes	e4WD=U>
interes .	c@CGFWB
interessi	Y@OVMH=
interest	aFAa"=N
interest %	WUDRNJ=
interest .	ZWWBMQ.
interest at	^SS?O@3
interest free	bXDAAT6
interest from	Q@I]=BJ
interest is	U?WVGMG
interest of	U8S_OG3
interest on	OOFXE=T
interest paid	A;X;>Kf
interest rate	aP[7IG=
interest runs	m?M<DE;
interest ¤	Y;EU5Ea
interest ⏎	HUV?>KX
interim	OFHa<D<
international	5Na:Z_N
internet	EfEPOI8
interno	cHHP<EG
intero	a9YDOE<
interruption	JMAGHGc
intervention	cSCB;BR
intervento	IFaMHNH
interview	<RFDa>U
intestatario	PWLCTD?
into	6YYs-E5
into a	9[dE9N7
into your	):D~"=7
introductory	A_?GFZ<
intérêt	aVK<GD9
inutilmente	cLAMJOM
inv	T:D<g5.
inv ⏎	XEK4aB<
invece	MM[FNT8
inventario	P8LX?EZ
invernale	E>LZNGT
investment	<QD;DUa
inviare	=QJD@XY
inviata	JBeNBNK
inviato	EZXW=K@
invierno	=EIFDDc
invit	7:FW@Re
invit to	B=KHKY^
invitation	M4)9UjQ
invitiamo	jKAL<NK
invitiamo a	eMGM?NM
invoic	X<[EDMR
invoice	h?C5WK<
invoice .	:PMSIXV
invoice :	R9H?b=<
invoice date	kCI9.^K
invoice due	4BL;pF7
invoice for	x>=5@,4
invoice has	?MODQN^
invoice number	>HNF7Ci
invoice of	j2F]F;8
invoice ⏎	dQD3EAT
inès	ESQZF3M
inès ⏎	=NS^NFA
inés	;TSFZAB
io	X8.TXCX
ipc	J;_CVLC
ireland	LbPO5T7
ireland ⏎	Rg@P7@=
iris	0lC;I6E
irish	CRLX=JZ
iron	VKL?WBN
iron shed	IYIGZF:
ironbark	;PRPPaB
irpef	6=Co<E<
irpf	SBJa?FC
is	WT@KM?]
is .	X#RTB6e
is about	>gOZFB1
is added	eDLPKC5
is almost	Ig>>RE@
is an	;ZNKKPS
is april	[>EJWV:
is at	cJ=;9KH
is attach	>ZFS_A3
is away	7HW>cGY
is back	5S_@>ZH
is being	"S.^STS
is betaald	a8U9NF;
is bill	_KXL<M?
is book	SZJ4.5a
is by	^FGS;?M
is cancell	S'K3i9M
is chang	3N5@mE8
is charg	K1kJWJ:
is clear	i?JALI=
is clos	1bNH^0M
is collect	aWLH>@:
is complete	1:>T^<^
is cover	RaQ97FX
is dated	RYQY@AB
is december	l9EC@?I
is due	RPEV5OX
is een	HMLH6Gb
is enclos	ZJS2GCW
is er	GBaC=IY
is extend	K4oNKL7
is february	bQ;DP2A
is fine	j8RD;HN
is fixed	HJWU]H9
is for	0BRM]B_
is free	:=C>3^d
is geldig	;aQLGG>
is gesloten	^ANH?MQ
is gett	GV@<=Q[
is going	QJ:bU<4
is gone	;W?WVBQ
is good	)vF9+QD
is grati	K@SaGKL
is guarante	P=IAd?;
is held	I7VBVXR
is hereby	;ZDEHLY
is het	Za>;JDM
is includ	O7X_aC4
is january	75DVQOa
is left	Bk??XC5
is lost	OjM;896
is march	^:GBX<L
is nearly	*pVO3G*
is need	0INXd:S
is niet	V_MH8L>
is no	BR:aO8T
is nog	dWCHBK>
is not	<YRLVPQ
is noth	#2RaVEi
is now	T>?La6T
is off	Ug7T@>I
is on	5*DJZfa
is only	Np96.G)
is op	VT2@SAX
is open	V1RT?6a
is order	XEMR8GN
is over	KsP;DK"
is owed	0<GYNUa
is paid	YR@TA9K
is payable	F5NZQ=^
is r	a>L8aC8
is ready	G0O2J:q
is receiv	r0W;?J4
is register	SaEL>FI
is renew	=3~KFE"
is requir	NTQ5T=N
is right	2R@a8B^
is set	:T=9IBd
is spent	VfG:DD5
is still	XC4K0Fg
is switch	Hi@M:E@
is taken	K7R>/Ak
is that	KVaIIW?
is the	<_VBUQC
is then	NMaMYJ9
is to	aCBM>6a
is unpaid	o>GD9HR
is until	[WTEIJ<
is up	L_]/IJ>
is valid	>XeCN8:
is verlengd	VG:EXI]
is void	cIDEQI6
is voor	^QZA@L>
is wait	9=JY?_R
is what	^KF:WI;
is withdrawn	LBIAcCL
is your	-SWjZJ-
is ¤	~;7P53(
is ⏎	fH@>7FL
iscritti	;QTFZY@
iscritto	aWPO8D0
iscrizione	>_BF]F4
ish	UK=:;MU
isidro	B?BZ?EY
isla	9BIZbFJ
isle	;_E^OHI
isn't	dN@Z"OH
isn't paid	mBDA:H@
issu	QZCK@PK
issu .	D@W<cFU
issu :	HTRD9G^
issu at	H:WLHLd
issu by	GSH_>FP
issu for	9]BD?c>
issu on	U]KX9DC
issu ⏎	U]H=L@H
issue	MUR:NBU
issue :	?^TCIJR
issue date	bKFU-DH
issue of	6GYCUWR
issue ⏎	>cPE?GM
ist .	f@MN2FS
ist ab	UY]@OA6
ist alle	<BFDVLa
ist am	ZBU;O8P
ist bei	L=HXaI9
ist bezahlt	RSZ@;IO
ist bis	[VPJ+9Q
ist da	SO<?aDQ
ist damit	5@ARaCV
ist dann	=aYKIM<
ist das	I4bJGMZ
ist der	]G_F;?H
ist die	fMT7IE8
ist es	fW?A;X9
ist für	CN@C]JZ
ist ihr	SPS>VH>
ist im	P[QO=AF
ist mit	BR]G?EN
ist nicht	>S6HY@_
ist nur	Bc<GVG=
ist ohne	V?RJPMV
ist vom	8>ZYDH[
istituto	[?@U:BX
istituto comprensivo	a@G?@DX
it	aXIRB7L
it !	T:B:M9d
it .	LWESH4X
it :	dPED5JH
it ?	MAfNDT7
it a	J^PS@FD
it again	<_LIW@G
it all	U4P[>BR
it and	aNbL-7J
it any	KJR@[FP
it arriv	hHM<>LG
it as	?GPWaJ9
it at	]QVV7U+
it back	5Z4SQ?[
it before	T[7BVQ'
it but	YODB>a;
it by	a6JT"%m
it came	1OHhS?>
it can	<^<Q3a8
it can't	<[@[EGI
it come	aO3O5:V
it does	:a8d?HJ
it doesn't	NJ0W[DR
it ends	>NfJ@D/
it finish	?IGG0Eg
it from	PVLJYZ9
it goes	EQQaO*C
it has	OZ?JR9Q
it hasn't	Q[?Q<EM
it if	UEBX;BZ
it in	TETTT*P
it into	CYJb<L;
it is	V_Y<@?G
it isn't	IZLn2:"
it look	a8B>^B<
it may	OY:BDJ_
it must	^CJCXH?
it no	L8bRBIN
it now	=GCB4Ei
it off	XQV:Y>8
it on	JFJfR(D
it online	KYEG@=U
it or	QUC@BGV
it out	[BIQS8K
it over	A^MYT>-
it reach	iGCJFFD
it renew	9">K2Gv
it right	MLNTaG7
it runs	G^]K=H)
it should	HACm:@9
it so	mLE=9CD
it stay	?SAa]E2
it stop	HjBL6K=
it the	RIXA7>X
it then	S;cFIGM
it this	R;GGVHX
it through	hMIE>=C
it to	aWIZ.)G
it two	A=iMaM9
it until	Jc1Y1R>
it up	[F_V&5P
it was	PUBNU3L
it will	IIJ=[UP
it with	VMN[9?K
it within	XHMYQF<
it without	O_P?ZC0
it won't	aM1KPCX
it x	aGLQAKD
it yourself	^OLF;KV
it ⏎	BJL8fU5
it'll	5RDaYKF
it'll be	6M7lPK>
it's	NjQK7E>
it's been	6UGV9^N
it's due	YWTU>H7
it's gone	9OU@=Q[
it's the	GaaF<=C
it's your	,R0]bQ=
it's ¤	YVIHQN%
italia	EX@F9WY
item	@DE]S(^
item :	NFMYVJ9
its	8cQ_=>K
its end	3oJD@B6
its mot	HhFKGI@
its way	;LRlT2(
itself	a>P)R0Z
itself .	TBQ>S9X
iv	Q<DW=@Y
iva	^DS4AYM
iva %	b26BCM[
iva compresa	^?KEOJ?
iva incluido	@@aMBMZ
iva ¤	P5A8Ma6
iva ⏎	?^UKAJA
iván	AX=TSYF
j .	RTMRNL>
j'ai	a:JTSB=
ja	7Z_NS:@
jaar	>AuT;EF
jaar .	A"oQ[I5
jaar aan	U9cKGH9
jaar en	Re7YAM>
jaar op	F>[IBIY
jaar verlengd	Q>aNRM:
jaar ⏎	3eOBJ>:
jaarlijkse	ZJKI?LX
jaarnota	aBAS5JH
jab	<U88P:^
jahr	PEfIW98
jahr .	>DdBNEP
jahr sofern	NGaOKNF
jahr weiter	C5jMBMD
jahr ⏎	PFFWYE7
jahre	=GXUTLP
jahre .	C;UaBJV
jahre garantie	QZ=VNR5
jahren	BIX=7XX
jahren .	L@ICBUa
jahresabo	7MfGTI;
jahresabrechnung	e<?R.BV
jahresbeitrag	]0A3f:/
jahresbeitrag von	S?ED_@@
jahresbeitrag ¤	UFK?YJC
jahresbetrag	RDFC[F>
jahresgebühr	B@[>aGG
jahreskarte	Aj@EBD9
jahresrechnung	KE=IaKX
jan	ZA6F^8V
jan :	Q/XGM5_
jan ?	r=DE9A6
jan am	NH=];9a
jan at	^6RK5KZ
jan feb	Z;D4A6a
jan is	UXE<WAA
jan jan	:;:X?Dg
jan mar	mBHD6H<
jan or	YH]A=H>
jan so	T5C4h@I
jan to	CO=FJaQ
jan ¤	J9>SdE"
jan ⏎	K[7Mb<=
jannik	LbH>QG7
januar	YH@E>S]
januar .	_ME?YQ9
januar :	J<ZK8YS
januar auf	O;6c>AT
januar bis	EEIC;_S
januar in	8MTZCHU
januar ist	8PCCWH_
januar uhr	aBR?<<V
januar und	[c5X:@6
januar ¤	][NH:I8
januar ⏎	>YAS<MZ
januari	OS@L8O_
januari .	FRcSO1?
januari :	K9SG@F^
januari bij	]<OI>MZ
januari en	VY4;MaM
januari februari	>:>AC:h
januari om	I6NGAFd
januari op	F7NeBDL
januari t	P9A:@bG
januari te	CZSA]B;
januari tot	Q-AL1W_
januari tussen	A=TAVEY
januari uur	:FZ74aU
januari van	U>T?[I?
januari ¤	K8G]LSP
januari ⏎	DV;NIP^
january	N8HUQUZ
january !	A;OHE]T
january .	PHKRaFC
january :	>GQ<hRJ
january ;	JHYCL7a
january ?	yC:F036
january am	71BZA7f
january and	9O<IAgW
january at	DDR7HQc
january between	:R^S:AU
january by	SDL?YSM
january february	D@HG?Tb
january for	7DWW6_N
january has	;UJPcH4
january if	0NE8_1d
january in	[;C:0=l
january is	QAKDaGH
january january	B?JA>Bj
january no	=9QFK^U
january on	9VQ@aYJ
january or	a&]1IPA
january otherwise	ZRKG?Y>
january please	fFIC>DJ
january pm	FOR8PLY
january r	[FHCWD7
january so	R,B1ThG
january that	HYWFTC>
january the	U"FBVMd
january then	U=JM9ZQ
january to	2LUJ1]b
january until	7AGICCl
january we	cPGRAGH
january whether	G?ZTCD^
january will	a:W<X=6
january you	87a6X:^
january your	f:RN4DO
january ¤	f-BKOG;
january ⏎	VKBEBKa
january's	ORI]:V=
janv	UUBAV?U
janv .	UUBAV?U
janvier	J?JFNQ^
janvier .	NDTL^-L
janvier :	M6PEDNa
janvier au	K5F?8ca
janvier entre	H@cMKOE
janvier est	:AOG]LX
janvier et	?Qa8QNO
janvier h	?[A@<;a
janvier nous	M:Z<SEY
janvier pour	H:QYCXT
janvier sur	E>VQ_H>
janvier votre	a>TB9AB
janvier ¤	UDKFUE@
janvier à	X,a;LQO
janvier ⏎	PN>"QKe
japan	]WMLGH>
jardin	_SE=@a3
je abonnement	L@aKSMC
je contract	U3?ZaLE
je dat	TT^D<E:
je gewoon	HSCEaM<
je hebt	AWUVPJ@
je het	^SGD>BT
je hoeft	7HHQlJ7
je in	O>MXCZG
je krijgt	LN;[_J@
je kunt	XYK?RH;
je ne	i*Q@Q9L
je niet	a=GNIMZ
je nieuwe	C6PXaKB
je niks	?GZIZF?
je reken	49Nc]E:
je vous	k.EPKAK
je zit	W@AHFZY
je ¤	aZ;BUIJ
jean	YLCZ><N
jede	L@MIaWA
jeden	^^@@=RF
jeden dienstag	M^8HPLM
jeder	_I3=7]F
jederzeit	L8KERXZ
jederzeit mit	E<MGVI_
jeevan	U;KSXME
jens	SA7GcJ@
jess	]<RBJEV
jetzt	aHG*LMQ
jeudi	<R[J9[P
jeudi janvier	8NXI=Ea
jeweil	J1mZLB0
jeweil ein	L>dNHNC
jeweil um	[7bHHK8
jij	P9_E9IT
jim	^GPA<CX
jn	AAJ[?J_
jo	3OQGF9k
jo ⏎	QSWB<DV
joan	I5CKb8U
joanne	JLV^DM>
job	UJ/YBKP
job :	KTBS69]
joe	U1Y=Y6W
johan	RYIUZN9
join	-8JOFoV
join fee	F<;H?k9
joinery	:[GCLA^
joinery ltd	ITN[VG:
joint	[W>I&GV
joke	RLP=;?]
jona	FZR4Z4C
jona ⏎	V9XAWEO
jonna	QVZY7@3
jonte	M9?=]AW
joost	EHG=^AY
jori	RVK?YG>
josef	9>R>^Ec
joseph	<4IZUG_
josiane	a?OaAL<
jour	R7R>YZJ
jour .	YQWB8ON
jour avant	A6jIUU6
jour de	X5HTPPI
jour là	MKUI<B]
jour ouvrabl	P:YKVLG
jour pour	j=HJ;G?
jour à	UIJU@MY
jour ⏎	ZFWC=[6
journal	hE?<@EI
journey	K<CYP9Z
journée	L<CBBOa
jouw	=JgMBJ:
joven	>q2A@A7
judge	^@LFDLV
judgment	IPIHa@L
judith	W>@S9GW
judo	Y]@A@F>
judo club	XaACCG?
juev	VGROD7T
juev de	PKW<J8V
juillet	^I[@3=U
juillet .	WPX;>AQ
juillet ⏎	MGYL=FY
juin	EUo>B;:
juin .	9?mDTE?
juin et	PRfMAL3
juin ⏎	QaLH<A@
jul	]JCAI>U
jul ¤	vGHC.D7
jule	S9Y;PBW
julie	eCHC@LR
julio	MHO:PA_
julio de	SPLH:H[
julián	OHOE9Ma
jullie	DWN@NCU
july	VOHP40d
july .	]/ZWC4V
july and	TP@XDHQ
july at	FXKY@LR
july to	a7J[H@E
july ¤	gAL<RG;
july ⏎	NS=?=9f
jun	OcBC42W
jun rs	^?JZ<F4
june	?IaCCLe
june .	QFU5OLW
june ;	P=EKNCc
june and	C7vO2KK
june to	@XGGSHX
june ¤	N8DSSXB
june ⏎	:a=4;Aj
juni	VMV5=SO
juni .	9(rQ8X2
juni und	FXXGPJ>
juni ⏎	LYG8ELS
junio	IP]LG@I
junio de	>X]=CCF
junior	jTHAB>@
junior ⏎	]Y@B=EH
juniper	SBH>GBc
juniper court	S?JD>M^
junta	hB>8U@D
junta del	N=DC_FQ
juridique	P=SH]LB
juror	2@K_ACg
jury	0HBa29n
jury service	75FV8Bn
jury summon	@BJJLGf
jusqu'au	5Ea'?]a
jusqu'au .	KPM9CTW
jusqu'au avril	K]QA9QE
jusqu'au décembre	GHS=8b4
jusqu'au er	P<KK_J8
jusqu'au février	0EcNHNT
jusqu'au janvier	OLL/DYQ
jusqu'au juin	ILqK@C0
jusqu'au mai	ERLJ>Ia
jusqu'au mars	AFd577V
jusqu'au ⏎	N3F3OSd
jusqu'à	JIX>6dB
just	3ZVBaW@
just a	LeQJ?C6
just after	D>S@fJ>
just to	Q_QB@>G
just ¤	;=EAEj=
jährlich	:7dA8@S
jährlich .	BHcKHM7
jänner	^OQ9?4Y
jänner .	lBP<EJ@
jänner bis	J>C;@Ee
jänner uhr	:O[F<FW
jänner ⏎	Y_;4C>R
k	T_/MF9P
k .	N[<Z:4P
k ⏎	T[Ba6QB
k:after	YeQ?DE:
k:after already	<bHKHID
k:after amount	SaEU:I<
k:after bill	q>DR3L>
k:after by	OQ;4I7a
k:after cancel	YIFA:ZS
k:after closed	@:7AR^_
k:after contract	T;cMHOE
k:after dated	TYU=.OJ
k:after day	GaK@XAJ
k:after debit	CA]BbGD
k:after ends	aa>DDV:
k:after from	<KXF<_F
k:after goeson	YZ[B=A/
k:after if	YOO:4UN
k:after itself	6ApEVH9
k:after lateby	Z9T4=aX
k:after leave	>l4IXK>
k:after money	q:SL@E,
k:after month	NTRc);/
k:after must	B8aMWG[
k:after new	AZ_[/Q;
k:after not	Kw=3K>=
k:after owed	c4Z<QF/
k:after pay	X@M_F91
k:after please	:S[DDHZ
k:after price	D?6>RHe
k:after received	aFNI?NS
k:after refund	OVW<@DX
k:after renew	B9TG7E]
k:after rent	5LPJHMa
k:after send	ANZ>_H@
k:after starts	aQKH?U9
k:after tell	YYG@2CS
k:after visit	=_S>U@8
k:after we	UYV(PT8
k:after year	AOjC>W;
k:after you	9eZUI>9
k:already after	L8iK>HA
k:already amount	EWSPW:;
k:already before	@J^NLY@
k:already bill	Y=AFQEa
k:already by	@D[8+Tc
k:already cancel	d=QH?M<
k:already closed	:9J>=_]
k:already dated	V>OLCL]
k:already day	KUP3F9_
k:already debit	HNZFXJ=
k:already ends	HQWK=LV
k:already from	]1NM;QW
k:already money	cO5O9AU
k:already month	@]a<3M;
k:already must	L?ILEKc
k:already new	DQBF=Ra
k:already not	_E:R^DJ
k:already owed	N?FG_Z8
k:already paid	gS7V>>F
k:already pay	Q3KSOST
k:already period	QI>LVOZ
k:already permit	HM?LKK_
k:already price	RL@GRDY
k:already rent	?bVH@OB
k:already send	YPMQ/?T
k:already subscri	5XSJPXC
k:already we	E7MWZ:[
k:already year	:>pQ(Z<
k:already you	=SPMOIX
k:amount	l7=IkC@
k:amount after	p;GC6FI
k:amount before	]/RW,TJ
k:amount bill	M;N;VFZ
k:amount by	~0<@:35
k:amount closed	=BZE_LI
k:amount dated	N7MQOK^
k:amount day	O;@aZB7
k:amount debit	E2R4dBQ
k:amount dunning	LFW^<K?
k:amount ends	]a6O67D
k:amount from	NJ:Kd79
k:amount if	aXN2K>1
k:amount instalment	YZ?VG@8
k:amount insurance	:cURG>M
k:amount lateby	i38REDJ
k:amount money	X=?5oJL
k:amount month	BXWA8FV
k:amount must	_KJ;YF<
k:amount new	DKZ@_ID
k:amount not	Z*-AfY6
k:amount notice	BYH<YZA
k:amount owed	a;AaN>:
k:amount paid	GOQId<1
k:amount pay	t?<L6DO
k:amount period	C[XJVN=
k:amount permit	6]GD]GG
k:amount please	vKH43G;
k:amount premium	AUD?[JY
k:amount price	XBGD?VU
k:amount received	=4C.v;1
k:amount refund	3CKiYJ6
k:amount rent	(8M4eEd
k:amount send	Z4IIUEO
k:amount subscri	TTNB<JU
k:amount tell	I5G[YBL
k:amount we	g8E=SY5
k:amount within	Z?B[=IS
k:amount year	]^@QBGB
k:amount you	FV&mWO,
k:apply	?QJNRNX
k:apply after	SgGN<G/
k:apply amount	SIL=aJ>
k:apply before	AS@>9^Z
k:apply by	]WA;-WG
k:apply cancel	33eBXWC
k:apply dated	FMH;ZIV
k:apply day	ARNY?UP
k:apply from	O@JAUZS
k:apply money	V7EZ@UN
k:apply new	:j[HDB;
k:apply not	LCJ9<Ya
k:apply notice	bCNCCMC
k:apply owed	MMKJ=WW
k:apply pay	J8DMECb
k:apply premium	M1FeA9S
k:apply refund	??GXWKQ
k:apply renew	DaVEBB=
k:apply rent	[Q[H8LD
k:apply send	;6Z>[^N
k:apply subscri	M_A?;CS
k:apply tell	EaGZ6;N
k:apply we	Q8EIUPb
k:apply week	CTUZ<CM
k:apply year	h[C:8@=
k:apply you	DGTGaGN
k:before	WNX>?ZN
k:before after	V86IARk
k:before already	]5Y[:E9
k:before amount	ULTIX?2
k:before bill	bGFJMLF
k:before by	HN>,<e]
k:before can	P9F:3][
k:before cancel	7'V=_;a
k:before closed	BDE<<W_
k:before contract	GNcLGJE
k:before dated	DqQA5S%
k:before day	OmNK9J8
k:before debit	VYaE4F8
k:before deliver	NHT?DaE
k:before discount	dMJDBOF
k:before dunning	T=RKWKK
k:before ends	:ErFV;K
k:before form	fAOLCGD
k:before free	W6RC>WS
k:before goeson	AGeVL?2
k:before guarantee	LQ]EYB>
k:before if	OWaSMC-
k:before instalment	WO<O[B8
k:before insurance	S3bV9[S
k:before itself	MYH>=KZ
k:before lateby	;fa?J;)
k:before leave	_<WKBFN
k:before money	LGXG(fN
k:before month	YbC6AX8
k:before must	UaNFQC>
k:before new	OBUFbEN
k:before not	DNLDaa/
k:before owed	7FSKcFT
k:before paid	QQ7_C?@
k:before pay	HBGDCfW
k:before period	aC[I?L<
k:before please	WFGO>K[
k:before price	C?gG8QQ
k:before received	e9aG9LF
k:before renew	4BuFLB(
k:before send	QMM:8ZN
k:before starts	a:JCXP4
k:before subscri	I<ZJEKZ
k:before tell	HK]K?a?
k:before thanks	I[FCJ<Y
k:before unless	I[^@?@=
k:before visit	[4LDUVE
k:before want	hKJ@:E6
k:before we	k<NGFQA
k:before year	SLl=)L:
k:before you	M@c:cK@
k:bill	d7FCq=?
k:bill amount	UO?_E7B
k:bill before	F>>?lC;
k:bill born	ZGLBVI:
k:bill by	R&YS]9D
k:bill can	HDRACJd
k:bill cancel	&<B9}D9
k:bill closed	^W;CGF<
k:bill dated	eF?;;Ua
k:bill day	a2aLLB.
k:bill debit	uEWD0LL
k:bill deliver	S:McG:9
k:bill discount	OLL?YHB
k:bill ends	<5F1sIT
k:bill form	a>OLRJD
k:bill from	aNT+U54
k:bill goeson	FFGFgF4
k:bill if	fCP8WB/
k:bill instalment	T>OW+TZ
k:bill insurance	PLLUUB5
k:bill lateby	Y<M>EBX
k:bill money	i:="f.=
k:bill month	NPU=XK?
k:bill must	OFaH@MS
k:bill new	lCFGCJH
k:bill owed	HB<%w<(
k:bill paid	55UPnD7
k:bill pay	G>KDq73
k:bill period	fB;NM@H
k:bill permit	>aSHRC:
k:bill please	dDE>@FW
k:bill premium	O;MB]FE
k:bill price	C;NB^H[
k:bill received	=?M=gKA
k:bill renew	OVaC;I:
k:bill rent	aQI=:Ia
k:bill send	P=P];EZ
k:bill subscri	d4IT8GT
k:bill we	SEANQ>V
k:bill year	Z;I=KNW
k:bill you	^;KMVCH
k:born	J]<D(Ai
k:born amount	F=JJaI?
k:born by	9aK??CP
k:born can	5:GDQ[c
k:born dated	BSDT=DZ
k:born ends	=jNE?F3
k:born money	n<S6F?8
k:born month	?;JaDa?
k:born not	NGKBDBc
k:born permit	QIIA;E_
k:born starts	LaGR@FC
k:born valid	HaUHG?7
k:born visit	W]FR:?G
k:born we	<OH;>@g
k:born you	K5EV6Ml
k:by	NRSG:XX
k:by after	WVj:A=6
k:by already	=VO:HPW
k:by amount	SOH%YHM
k:by apply	@JW8.O_
k:by before	JCXV%UU
k:by bill	f>O;RH;
k:by can	XZJK5;R
k:by cancel	=5gCeH-
k:by closed	?QL4DV^
k:by contract	W2w@ZB,
k:by cut	L<D?6Qi
k:by dated	ERPHLa@
k:by debit	B3TCb<]
k:by deliver	9B>?WkE
k:by discount	_2H<>ZK
k:by ends	aIS7INE
k:by form	aN;T)NT
k:by free	NV@66d?
k:by from	JHHU"]a
k:by goeson	I<gQ1^9
k:by guarantee	=_F<^8M
k:by if	VGYH;<X
k:by instalment	uCF56X.
k:by insurance	aUV7V0;
k:by itself	PGP6ZFR
k:by lateby	TGF[:ZJ
k:by leave	T?YC7SU
k:by money	mA56GFS
k:by month	g,dOHP2
k:by must	^QLK3<H
k:by new	KHUN+Ed
k:by not	aOUHDN<
k:by notice	BJaFO<Q
k:by offer	CRE>@Ya
k:by owed	@UI+tQ4
k:by paid	aO;PP-@
k:by pay	b17b-[D
k:by period	WK_DHF6
k:by permit	;AaNhAB
k:by please	V(9GNQd
k:by premium	CaRKEPB
k:by price	6ICHITm
k:by received	>=XZQZE
k:by refund	YYE?5RL
k:by renew	K]a?T1&
k:by rent	aJa?8BE
k:by send	_.GEa5T
k:by starts	[@aK+IP
k:by subscri	SG^R;7O
k:by tell	LIPO>Ga
k:by thanks	j,A)LTA
k:by unless	p=R-6V=
k:by valid	MElJ@DK
k:by visit	dFUB3RE
k:by want	YX]97:6
k:by we	P@FH?a[
k:by week	?Ra@THL
k:by within	LSNa@E?
k:by year	OEe4OGL
k:by you	@OYWFFP
k:can	VYJ<>M]
k:can after	;WM5MPX
k:can already	Z8UX8XB
k:can amount	PPLL6Ea
k:can apply	NU9W9XL
k:can before	ZGL;X6T
k:can bill	CDOGJLa
k:can cancel	?2_@KAc
k:can closed	1KhBWa:
k:can contract	QMXI9JQ
k:can cut	cPEJML?
k:can day	8-Vc@;b
k:can debit	cfJA1D6
k:can dunning	OCPG?Hb
k:can ends	GSTH0EY
k:can form	XKE>XVA
k:can from	2OgX4LL
k:can goeson	V^A;S;L
k:can guarantee	[FBF>C]
k:can if	aPT50:N
k:can itself	K?bL3?X
k:can lateby	J<W=PFY
k:can leave	?:l6ROL
k:can money	Q;J^TOE
k:can must	BIJ;:^U
k:can new	NbIDPP:
k:can not	Zh8D'?W
k:can owed	?hL>ZH.
k:can paid	]9_X;IA
k:can pay	t@3AEBI
k:can permit	aZBLAM@
k:can please	ZYNOK<@
k:can premium	]FH78A^
k:can price	fBJ?3aE
k:can received	;MJaE]I
k:can refund	?FYZCMT
k:can renew	"z+5B@W
k:can rent	9SfFCLG
k:can send	FWK-Y2U
k:can starts	ICK=>eJ
k:can subscri	<OYI[HK
k:can tell	B8VXF;d
k:can trial	CkFAFDB
k:can visit	1]_BSBG
k:can we	aa4B>8X
k:can week	8eID?:H
k:can within	W9ROUER
k:can year	L@aVJ=X
k:can you	VR=0LR_
k:cancel	<,x7t6G
k:cancel after	:8GJWGe
k:cancel already	IZ@FTIY
k:cancel amount	:GBAlH?
k:cancel apply	?9eIZF8
k:cancel before	5Kq:5+T
k:cancel bill	%?R>~D2
k:cancel by	""~HH#Q
k:cancel can	VD_606V
k:cancel confirm	=65AeCR
k:cancel contract	[DY>UDE
k:cancel dated	C=TBbLP
k:cancel day	Z'g>TV-
k:cancel debit	JP?I]GK
k:cancel ends	D,M7_^P
k:cancel free	Y8;F95i
k:cancel from	ZR>S^:(
k:cancel goeson	D,gEZC2
k:cancel if	WaEGJJ:
k:cancel insurance	b>Ga7I@
k:cancel lateby	G*v><BA
k:cancel money	@NO.fS-
k:cancel month	B@<DbMf
k:cancel must	@@qDPC)
k:cancel new	P^OBQI3
k:cancel not	.]B5^Bf
k:cancel notice	TRP>=BU
k:cancel owed	PFQBcH.
k:cancel pay	6UNGiL@
k:cancel please	L@9XZHP
k:cancel premium	M;ZTXH9
k:cancel received	XT=D[G7
k:cancel renew	2FwC4G)
k:cancel rent	XWM=NJ6
k:cancel send	HUQHXL5
k:cancel subscri	<1UFZJV
k:cancel tell	2=uF[D5
k:cancel we	^g;;W64
k:cancel week	L5NLGL[
k:cancel within	OI?K^JO
k:cancel year	L8]c6G;
k:cancel you	d>M2h>5
k:closed	H=I04cp
k:closed already	K:?EWDf
k:closed amount	FO?6I8d
k:closed before	=GGAa@X
k:closed by	A)[7+Bq
k:closed can	Y;GD?Da
k:closed day	P@a5QFS
k:closed form	N?NKFGb
k:closed free	B>JJJFd
k:closed from	NFI93Va
k:closed instalment	;_PGKZ9
k:closed insurance	?BbNEMY
k:closed lateby	a4aG>FL
k:closed money	p->OD8G
k:closed new	FXYYP>@
k:closed not	f9ND<DN
k:closed pay	ATGFBe?
k:closed please	P=_MIYB
k:closed renew	JYKH@UL
k:closed we	BQQH8XX
k:closed year	:T:<PUZ
k:closed you	JaN>MEL
k:confirm	"@=OpFe
k:confirm by	3TH>3We
k:confirm dated	9HET.Cf
k:confirm money	7QG'mRF
k:confirm received	:T<B^KT
k:confirm you	"ANNqU@
k:contract	>ec:H9M
k:contract after	;_OKUI?
k:contract already	c@CDRLC
k:contract amount	P>ENXHN
k:contract bill	Q>P@JLZ
k:contract by	0YV<T8H
k:contract can	O/SH>H_
k:contract cancel	pGBUNA5
k:contract closed	GSdMEJC
k:contract dated	7Sh8<HC
k:contract day	UTTG<IH
k:contract debit	g@NEAKE
k:contract dunning	AHkMKN8
k:contract ends	ATi:SA:
k:contract form	WFIAI>Z
k:contract from	H]P?@CM
k:contract goeson	BPb>HEM
k:contract if	^@ZB1EV
k:contract insurance	<[^J=KA
k:contract lateby	5U]DRDO
k:contract leave	H]@CZF8
k:contract money	GkVH94;
k:contract month	HKhHOK6
k:contract new	1beE7I,
k:contract not	-a5@aBf
k:contract pay	]H5_O4)
k:contract period	N^]L8K6
k:contract please	Gb5E[F0
k:contract price	_VYEA:3
k:contract renew	H7iI(>U
k:contract rent	7tD:4DD
k:contract send	W8BZOB:
k:contract starts	/j(A1Bu
k:contract subscri	>UNMFKW
k:contract tell	-MfFJGP
k:contract valid	AEdHAIV
k:contract we	KSaI^C)
k:contract within	]S=LULG
k:contract year	RWSJ:LH
k:contract you	GaJ;bA:
k:cut	e/;=QPa
k:cut after	:DTFTG^
k:cut already	9=HT=Jg
k:cut by	B-U:_;Y
k:cut can	_PRL?J?
k:cut day	c;Q:PAD
k:cut ends	P?DDCaG
k:cut from	]ORE3CX
k:cut if	_K<EUHK
k:cut money	[AI@XN0
k:cut month	:Fd_AMC
k:cut not	f=9GRHN
k:cut owed	eEBY8J<
k:cut pay	Y@GIAYP
k:cut we	f5AIGPT
k:cut year	G:WY[C<
k:cut you	XE.BEVb
k:dated after	TdJB8D:
k:dated amount	PMAF]<J
k:dated apply	>VD@;YW
k:dated before	=LH@D>h
k:dated bill	FQGYL?R
k:dated born	:WFB:Ib
k:dated by	_L9-T3M
k:dated can	7HK2RQf
k:dated cancel	J9UEWUR
k:dated day	MSRI:KY
k:dated deliver	XIGA:Fa
k:dated ends	Y|A/"Q:
k:dated form	OI[BRZ=
k:dated from	<QRW9WM
k:dated goeson	bVTC?L8
k:dated guarantee	MS?TOGO
k:dated if	TVH_-GE
k:dated instalment	LF>LNWX
k:dated lateby	hQ[>"?G
k:dated leave	J?]F@K]
k:dated money	EE>.jMR
k:dated month	P4eRPE5
k:dated new	Pc,_H63
k:dated not	SK>DeAG
k:dated notice	@1D6MFp
k:dated owed	v5?KH?+
k:dated paid	DAJX]J6
k:dated pay	Z3CZP@F
k:dated permit	G>ZFHHh
k:dated please	RTH?AAV
k:dated premium	L]AMJ>L
k:dated price	?[CCWFP
k:dated received	a4G8UGG
k:dated refund	;:FGLAg
k:dated renew	5k^P>L)
k:dated rent	BL;?XH_
k:dated send	[9@NFBY
k:dated thanks	S:R?XKD
k:dated valid	?sDD;W1
k:dated visit	cRWP+<H
k:dated want	[]M@BE@
k:dated we	+<PZVBl
k:dated week	9ALYZBZ
k:dated year	UKR6LEY
k:dated you	CCLZbMD
k:day after	aRB<M:U
k:day already	d.X?;GR
k:day amount	a?@J?X9
k:day apply	R7TCZEK
k:day before	D?rJNDA
k:day bill	WWF@IGP
k:day by	NGSbEEG
k:day can	6HLRY@a
k:day cancel	QCXBU?M
k:day closed	FR=RLTS
k:day cut	]ARJOC?
k:day dated	IUQ?TAM
k:day debit	KNB@35h
k:day deliver	UQE?CHZ
k:day dunning	_>FB?H^
k:day ends	II@PL]B
k:day free	;9KGaPV
k:day goeson	8GRFAT^
k:day guarantee	aTC>9[C
k:day if	VJZA6JT
k:day insurance	TS:?SBP
k:day lateby	Ce%4J/a
k:day leave	_L>BEEX
k:day money	YM>T4a<
k:day month	NS>ZY<J
k:day must	9aSGNDQ
k:day not	EZTO+aE
k:day notice	P8LTGId
k:day owed	^LO;3@Q
k:day pay	~9P=3<8
k:day period	DE[aGN@
k:day please	TOQV5>O
k:day premium	i<aF;?9
k:day price	VHP?ST8
k:day received	RQ2=[HN
k:day renew	KHeG?A6
k:day rent	NYLIUL>
k:day send	N>QYKSO
k:day starts	M:[KBSW
k:day subscri	NWKD<HY
k:day thanks	ZQTG>MH
k:day unless	J;[MUY@
k:day visit	:_KCVVD
k:day want	:_GIEIV
k:day we	9KWEVJY
k:day week	OcE>TBA
k:day within	FFcJBMN
k:day year	SPcNAI7
k:day you	AaPSO=J
k:debit	H]R6jC@
k:debit after	[UQ=OE6
k:debit amount	UIB.ITa
k:debit apply	?U?@>ZV
k:debit before	;OKRKe:
k:debit bill	dM=EQI?
k:debit by	FK-Y?aP
k:debit can	>OMJc:I
k:debit cancel	^C^5@6K
k:debit cut	G]MEGa2
k:debit dated	i*G4J@h
k:debit day	5^_>7UM
k:debit deliver	SJK[3AY
k:debit dunning	DPKEGCa
k:debit ends	4fX2TIA
k:debit free	Z];F=7K
k:debit from	LcH*a<>
k:debit goeson	DSAI;Ka
k:debit if	9DqNE5R
k:debit insurance	>OVU_D8
k:debit itself	S2R;]FA
k:debit lateby	MaLAT?+
k:debit leave	LeCTP7-
k:debit money	UQa/a7=
k:debit month	SEa@G@;
k:debit must	;WR:9a7
k:debit new	OFf:V@1
k:debit not	b[G;IHC
k:debit notice	Z<EEYDF
k:debit owed	=6CTc:X
k:debit paid	SR>OaF5
k:debit pay	W1BBaRM
k:debit permit	X9MFTHQ
k:debit please	lAF7:?X
k:debit refund	dLUH?ND
k:debit renew	7HSI7Fb
k:debit send	j%L.BF]
k:debit subscri	7aaEI<K
k:debit tell	^2bNDHQ
k:debit thanks	<7>YOGf
k:debit valid	?|5B:"9
k:debit we	d<ZNPK1
k:debit week	ScCA@D<
k:debit year	USZ8L<A
k:debit you	>BWBt<B
k:deliver	F;7s3aF
k:deliver amount	dHJ;G8U
k:deliver before	JBB_ER9
k:deliver bill	E[L]O9@
k:deliver by	7O>aWa;
k:deliver day	jY<I7KE
k:deliver ends	IOF;Db?
k:deliver from	BJPPGa=
k:deliver money	g9N*JY,
k:deliver month	8VXD:CW
k:deliver new	^aH;<D<
k:deliver not	<SNWCZH
k:deliver owed	W:TL4WM
k:deliver paid	=PN[Z94
k:deliver pay	a@GW7R7
k:deliver please	:;DZ2Ab
k:deliver received	9<E]K>Q
k:deliver we	X=VOI[1
k:deliver you	I;8nDQK
k:discount	7A:ILpT
k:discount bill	I=PWSKW
k:discount by	RMLOUU5
k:discount from	JaBJYC;
k:discount money	?;9HThA
k:discount not	aP:D;XV
k:discount pay	eFJ@8A@
k:discount week	<?XLW[;
k:discount you	,UIYBS_
k:dunning	h?DFa:E
k:dunning by	TUkD6G<
k:dunning can	fIN@9AH
k:dunning contract	A?GGWNa
k:dunning dated	Z@BCRKQ
k:dunning debit	YED?VHJ
k:dunning if	aA<HIM[
k:dunning insurance	gJ=IMI>
k:dunning money	a2XHP5<
k:dunning new	9YCFSFS
k:dunning not	YWICL:K
k:dunning notice	I7C</a^
k:dunning owed	fHDX<M?
k:dunning pay	FLKS^G6
k:dunning price	R?DAaH6
k:dunning tell	J<@FaBW
k:dunning we	OE4McAK
k:ends	J~N7DL5
k:ends after	D[lB,=&
k:ends already	BAS@KAc
k:ends amount	N66MeGE
k:ends before	DYKNI7Q
k:ends bill	D8XDdD?
k:ends by	3]VKJ+X
k:ends can	U_MC?NE
k:ends contract	1Rm>5A7
k:ends cut	Z<YMGNZ
k:ends dated	Cf=6MU=
k:ends day	DoKQ<A'
k:ends debit	KE_5_6=
k:ends deliver	NPFCVX>
k:ends form	DmFJFG4
k:ends free	;aTJA>T
k:ends from	[OQ1SNE
k:ends goeson	QQa9L7E
k:ends guarantee	=[?[@FD
k:ends if	^<iIGQ(
k:ends instalment	YIK3QDS
k:ends insurance	O[PDQQ3
k:ends itself	/ZZ9JZC
k:ends lateby	HL_KN?J
k:ends leave	hK<=<J;
k:ends money	_[=Q:AC
k:ends month	eTDLCB9
k:ends must	?RR@C?a
k:ends new	U&cIR:a
k:ends not	DgKJQA<
k:ends notice	J5iMCMN
k:ends owed	RL9XE>V
k:ends paid	;<@Rl=;
k:ends pay	61>J~<9
k:ends permit	L]SF;FM
k:ends please	jb,50;F
k:ends premium	@bP:H=Q
k:ends price	/aUHUE@
k:ends received	+:I]^CB
k:ends renew	F[Y=*:N
k:ends rent	OaA>5B]
k:ends send	O6aBAJ]
k:ends starts	A0^YBaR
k:ends subscri	<TdLGM:
k:ends tell	GKi9QT'
k:ends thanks	vBA:,;5
k:ends valid	@YJG@MQ
k:ends visit	X[YBCL6
k:ends want	^X3JFHS
k:ends week	JDM8_VO
k:ends within	LXKa@J@
k:ends year	2SjMDQ?
k:ends you	KNR)j;S
k:form	<EELCZg
k:form already	H]@c:L;
k:form before	67AOOaV
k:form by	"0OP%_|
k:form dated	?YDATKT
k:form ends	BJEDAe?
k:form from	FN4P9Mc
k:form if	WHTV9?K
k:form insurance	>OGUaMO
k:form lateby	GBDDXa=
k:form money	tHM1<I.
k:form month	;ZLYKFO
k:form must	JDTA=E^
k:form new	5dG;OFb
k:form not	HG:JDYa
k:form owed	W4SEH<Z
k:form paid	SUHLZB7
k:form pay	RHJ9[?Y
k:form premium	i>?HAF?
k:form price	L=EIIZX
k:form renew	GeSNKM9
k:form rent	]KaD>>D
k:form send	4N<5=<p
k:form starts	?WMICEV
k:form tell	:bKIELI
k:form valid	O;VFL_M
k:form we	[WXG4BK
k:form within	^>N@FGP
k:form year	b1RVD>M
k:form you	;RULVQO
k:free	0HB0/|a
k:free before	AaHI@[3
k:free by	;172N_f
k:free cancel	8647B(r
k:free day	@ISKFSY
k:free debit	=CUZ<3a
k:free ends	78^a9aK
k:free from	WWV:7DO
k:free if	G9M?FcO
k:free money	a,SLUb*
k:free month	;ZU=6OK
k:free not	0l482TT
k:free pay	S@_B?O<
k:free renew	8Y>IBF[
k:free subscri	WLc<;DB
k:free tell	;Q>BDg@
k:free trial	:Qd?=L:
k:free visit	MTAG@[I
k:free we	<8YD?bX
k:free you	Na4:NNN
k:from	@S?HGXf
k:from after	RS<AH<X
k:from already	XMG5IQR
k:from amount	XBH5dC@
k:from apply	aEF9?aC
k:from before	?5c7e:G
k:from bill	_IYDME3
k:from by	3Y9X&Q^
k:from can	DCe[,TP
k:from closed	7KJF7Sh
k:from contract	S2IG5@m
k:from cut	<SNH]AO
k:from dated	OCR@ECa
k:from day	aTE6<RM
k:from debit	_F?8']U
k:from deliver	[<M@[SH
k:from ends	4jHT(OG
k:from free	L6CEfWH
k:from goeson	OUP@L=V
k:from if	[E<QI6a
k:from instalment	;WX?eA5
k:from insurance	?UPQOCU
k:from lateby	LOAN@UT
k:from leave	TT>YCRC
k:from money	;0KGWwG
k:from month	OZFI/SU
k:from must	5R^C=Ba
k:from new	0SIKHRe
k:from not	CcWR"@H
k:from owed	5<NYRAc
k:from pay	9DDaQ0]
k:from period	]NUHKL8
k:from permit	V]LH>V;
k:from please	N8V;H<f
k:from premium	I=T;aAQ
k:from price	DOSQ<MS
k:from received	e<<XOH<
k:from renew	5E]FZ<N
k:from rent	CWN;MCZ
k:from starts	K>OJYE[
k:from subscri	A9eCPTT
k:from tell	V@O-G]N
k:from valid	?jEZ109
k:from visit	F9LA;Sa
k:from want	UZY:T>A
k:from we	NM5RKKY
k:from week	N<EJQVZ
k:from year	/?[3AEn
k:from you	MQT=Z?Q
k:goeson	/Yx4SKB
k:goeson after	OcFCPCA
k:goeson amount	lDW7:JB
k:goeson before	H6pA^=&
k:goeson bill	aMC@YF4
k:goeson by	8_YLFLI
k:goeson can	da3JLI8
k:goeson cancel	Q5VJZH8
k:goeson closed	=T?F;Q^
k:goeson contract	JQaI=L:
k:goeson dunning	dHJK>ML
k:goeson ends	UG_T:QK
k:goeson from	LeI456N
k:goeson if	4O]BLWN
k:goeson insurance	>cHDYF@
k:goeson itself	TCSJ9JY
k:goeson lateby	OT=E]BJ
k:goeson leave	VO;KZHL
k:goeson money	FF^)SNN
k:goeson month	HNu;B@"
k:goeson new	3EmO1AJ
k:goeson not	HVR9cR1
k:goeson owed	gK?N?OB
k:goeson period	HBlGBF9
k:goeson please	:RXMKJY
k:goeson premium	C<^M]N7
k:goeson received	G=aAaD?
k:goeson renew	PfDK=M?
k:goeson rent	T9RM^NB
k:goeson send	6WR=>TX
k:goeson subscri	B;dMELG
k:goeson tell	I[YAN?@
k:goeson valid	H[OHUI@
k:goeson want	5aRTBF0
k:goeson we	XTWE/?S
k:goeson within	UaFQ<LA
k:goeson year	SEk9O=9
k:goeson you	@GmAIRE
k:guarantee	3~98aA,
k:guarantee by	-Yl'f@;
k:guarantee cut	dEEKMLI
k:guarantee debit	K]FI6AL
k:guarantee ends	6]B:Q;U
k:guarantee goeson	GdHC<C;
k:guarantee insurance	cTKM@L:
k:guarantee money	>P=_*VZ
k:guarantee month	XENPS@H
k:guarantee not	OIRS^V%
k:guarantee permit	KaILGI:
k:guarantee starts	L[CAV;:
k:guarantee year	VI?W>K[
k:guarantee you	Cw-0DSI
k:if after	WNDP;IU
k:if already	aQMC=DQ
k:if amount	o3BO7EG
k:if apply	WQHILY9
k:if before	cC4=F^>
k:if bill	gAZC1H6
k:if by	^3FZ;*a
k:if can	eZ:2E;K
k:if cancel	[Z9EZF.
k:if closed	i@>W:ME
k:if contract	ASeKEN:
k:if cut	F@QIaJT
k:if day	8RW]UGG
k:if debit	O;J2eAI
k:if deliver	>a=a?JO
k:if discount	<JRF[KY
k:if ends	V[==P?S
k:if form	<ZFCUFX
k:if from	LKJUW@M
k:if insurance	O@KIPNY
k:if itself	G;eMINI
k:if lateby	6RfOL@F
k:if leave	PSRA@EU
k:if money	p?VDG<'
k:if month	c<SSCIB
k:if not	XHcV&TC
k:if owed	P6ZSXG;
k:if paid	w4<M(M2
k:if pay	h'K@M>R
k:if permit	:LSKFLa
k:if please	_HOI?HR
k:if premium	iQ=B8KL
k:if price	V>aV?E=
k:if received	X[G.NBQ
k:if refund	K;d>aH?
k:if renew	E8fBNCQ
k:if rent	EFWXXK<
k:if send	.hDLM_5
k:if subscri	<8nH>L@
k:if tell	PPM1L=^
k:if visit	H2Sg6RG
k:if want	FkIL=DG
k:if we	UGa<NGN
k:if week	T>aAODD
k:if within	aRTJ@J>
k:if year	LU[FPF7
k:instalment	iIKQOD,
k:instalment amount	R/KJTWD
k:instalment apply	IUaB@EA
k:instalment bill	UQHEaF;
k:instalment by	qEK?-BF
k:instalment can	ZRRHVF1
k:instalment contract	K:R6cH<
k:instalment dated	NXU3BEQ
k:instalment debit	B[K:REW
k:instalment ends	Y6H4VUO
k:instalment from	5TaWJMJ
k:instalment if	B4aXJPN
k:instalment insurance	MUF5SDX
k:instalment lateby	[V@>TEB
k:instalment money	u8IT<?2
k:instalment month	JaU>5BT
k:instalment new	k8LK8F4
k:instalment not	c?GTIQD
k:instalment notice	e>JXCH4
k:instalment owed	U4K/dE'
k:instalment paid	Q9UG^L?
k:instalment pay	h2POGA?
k:instalment premium	Y;IEXX@
k:instalment tell	<P>[dD5
k:instalment we	WTP3A]@
k:instalment year	JWL=PLP
k:instalment you	YX]GDF6
k:insurance	JhUFOB:
k:insurance after	HlAG9G7
k:insurance already	aFBLDWH
k:insurance amount	7[XW]@'
k:insurance before	8RZB5c2
k:insurance born	NeEBMF<
k:insurance by	D4lE^DG
k:insurance can	IaRK4FK
k:insurance cancel	cBWAT;"
k:insurance contract	DaYCPF/
k:insurance dated	KYG4VDN
k:insurance debit	_R<EGUI
k:insurance ends	PK^FQ9?
k:insurance form	XNNUHI>
k:insurance from	LmD9):O
k:insurance goeson	<NZBV>Q
k:insurance guarantee	YZEB@FB
k:insurance if	l?R6II1
k:insurance instalment	H0@WVIY
k:insurance itself	LW:FQKY
k:insurance lateby	Km:HEEB
k:insurance leave	Vj><NB-
k:insurance money	@ZVWHFI
k:insurance month	Z;eD6F;
k:insurance new	^aK70ER
k:insurance not	DZF8kH;
k:insurance notice	H=S>ZF[
k:insurance owed	RL?=aJP
k:insurance paid	O2BVWFS
k:insurance pay	_'JLTW-
k:insurance period	JoS45C6
k:insurance permit	:aED9GW
k:insurance please	W@SHUMH
k:insurance premium	fTV3CI-
k:insurance price	aP=CTFO
k:insurance received	VRHPWJ:
k:insurance renew	SCj.;4R
k:insurance send	<?aHcMB
k:insurance starts	:uGI??.
k:insurance subscri	?PHANDa
k:insurance tell	QT@VNW0
k:insurance valid	JW]CCA8
k:insurance visit	aPTJ?K7
k:insurance we	M[NSIJ=
k:insurance year	WAT:S<W
k:insurance you	NUIW:RN
k:itself	?Ko4[BC
k:itself after	;>[AcK?
k:itself amount	CSTB_J8
k:itself before	M]SGOH8
k:itself by	KLOZ9Z;
k:itself can	VPEJ[J;
k:itself cancel	BS^E1IP
k:itself day	A?[LKMX
k:itself debit	P/I8b@N
k:itself ends	=]MIHJU
k:itself from	WFFD]M?
k:itself goeson	F2ZFNEa
k:itself if	=Xa[GF'
k:itself insurance	[?HFYKD
k:itself lateby	Y7a9WE6
k:itself leave	=6kMFI<
k:itself money	89cDQ7W
k:itself month	E<vK@I@
k:itself new	3HlJAJ<
k:itself not	kI0@VBP
k:itself owed	AAJGgIB
k:itself period	GDgMJO?
k:itself premium	[:aI@MF
k:itself renew	;Za9K@<
k:itself tell	<RLZNFF
k:itself we	JVJ;L>W
k:itself year	N&lGDIV
k:itself you	;>IH^Kb
k:lateby	eS[;>HE
k:lateby after	JEO7XRR
k:lateby already	@_GIWKA
k:lateby amount	^?A8ICX
k:lateby bill	YH5BSHX
k:lateby by	aZJIC)J
k:lateby cancel	1Jt5+J"
k:lateby closed	TaMI;JN
k:lateby contract	Ob@C:I@
k:lateby dated	mGI.03R
k:lateby day	>UPPEd=
k:lateby debit	ab.EWH?
k:lateby from	1FS<eQR
k:lateby goeson	G9TF?Ed
k:lateby guarantee	O^MFCE@
k:lateby instalment	ZJD4^A6
k:lateby insurance	U:TG=M_
k:lateby leave	A6dGEJS
k:lateby money	a8K?P0V
k:lateby month	IBRMcHD
k:lateby new	9Yf;YEE
k:lateby not	UPS=A/_
k:lateby owed	cN<@aF0
k:lateby paid	0/D8m?]
k:lateby pay	}P.'2GD
k:lateby period	@REIZNZ
k:lateby please	R:DTYEK
k:lateby premium	[Q6EFFX
k:lateby received	eNL>FF>
k:lateby renew	PSbG7I6
k:lateby rent	T[?;ZH5
k:lateby tell	[AN:^<J
k:lateby thanks	W;FHFIa
k:lateby trial	8bPFBCH
k:lateby unless	f9U1<V4
k:lateby visit	CZF?8<]
k:lateby week	C=^?^6T
k:lateby year	UaI7DEM
k:lateby you	TSRaAG@
k:leave	C]e>RE?
k:leave after	7_LC]?+
k:leave amount	MUGZQM<
k:leave before	^IaF<@7
k:leave by	XZL0>KQ
k:leave can	VA]B:X@
k:leave cancel	Q9aK>W=
k:leave closed	Kc9B>:T
k:leave day	YU8@ZCH
k:leave debit	>CEJ^GV
k:leave ends	YUGE5UN
k:leave from	@;7G^aK
k:leave goeson	?VGCZKU
k:leave if	GMY9Z?R
k:leave insurance	YMDHYK?
k:leave itself	Y_3D5V6
k:leave money	jL46EKA
k:leave must	;WaLYNB
k:leave new	Lq5F9D2
k:leave not	JcL5S8@
k:leave owed	ZRFEWL>
k:leave pay	k;B<8>R
k:leave permit	EOPJ?Ia
k:leave please	7QaDBI]
k:leave renew	9CoI9B:
k:leave rent	_R=aCJ9
k:leave send	D@bIEaD
k:leave starts	<5He<DY
k:leave tell	Q)v=/W"
k:leave we	9@oaN+H
k:leave year	[CS;9>Y
k:leave you	TgQ-SC>
k:money	k<C[XY+
k:money after	ZMK5JYE
k:money amount	a2>DRYW
k:money apply	Q][@L>1
k:money before	WZ<B-_A
k:money bill	S1B(mD7
k:money by	{(3>@o'
k:money can	kP3SUG"
k:money cancel	8"v3WP9
k:money closed	v".<F@N
k:money contract	Z;_IRF?
k:money cut	Q1>Y8d.
k:money dated	e75GRFF
k:money day	X"TO>J^
k:money debit	^0_F]J)
k:money deliver	N/IQRa)
k:money discount	@S>PX[7
k:money dunning	U6LO^>@
k:money ends	_P;5WH&
k:money form	7/H-Wba
k:money free	P^>84]>
k:money from	a"GXHi5
k:money goeson	U0BFLaQ
k:money guarantee	CDI:aQT
k:money if	a"iR:_5
k:money instalment	lHV0&E^
k:money insurance	I5JX]5P
k:money itself	R0RRNTH
k:money lateby	u/%>GJB
k:money leave	U@aHQQ?
k:money month	:jY;8NJ
k:money must	~)I3'D"
k:money new	KL_NSI9
k:money not	y07=8NU
k:money notice	O<ZBZGN
k:money offer	4>3K:r0
k:money owed	~.>CLC"
k:money paid	/e7Lk<H
k:money pay	d6=^TC/
k:money period	X%KRZO+
k:money permit	Y8V@O_7
k:money please	z?A4H38
k:money price	QD@&Kp5
k:money received	IS@Co"?
k:money refund	/;AyM7H
k:money renew	NOZ<55T
k:money rent	M/Rda:3
k:money send	PT>Y*f,
k:money starts	_>U@OX(
k:money subscri	nKI=8KB
k:money tell	X"XVRI:
k:money thanks	7CJ'k2^
k:money unless	<E^JWKA
k:money valid	7P?==s"
k:money visit	YLJ4[S6
k:money want	yKG;%+?
k:money we	y47XSL"
k:money week	;HOaQWF
k:money within	U1VJJEX
k:money year	QaOEBGB
k:money you	_*G~KE%
k:month	CXfOBE@
k:month after	fCXJME2
k:month already	QQS@PAI
k:month amount	[/QaDAI
k:month before	=%nD]BO
k:month bill	Y5V3aV.
k:month by	SLc:HX"
k:month can	JFIg>T:
k:month cancel	O)nE9SE
k:month closed	JLaKCJH
k:month contract	IVb:3OO
k:month dated	E_LPVL;
k:month day	JBUZ>UA
k:month debit	CCnO>O2
k:month ends	bP]G=58
k:month form	<YADOFY
k:month free	VE=CLaJ
k:month from	gICT@HH
k:month goeson	LBkCQD8
k:month guarantee	ZTKA:[7
k:month if	YFtA=G)
k:month instalment	<I_<LaP
k:month insurance	AZ_FBG?
k:month itself	IEkF=IA
k:month lateby	OXGS@X@
k:month leave	=dY@I=3
k:month money	KMgT=K8
k:month new	=@c]JNE
k:month notice	GZI;Q=R
k:month owed	H-N.hIa
k:month paid	GW;[;GQ
k:month period	;SfLEND
k:month please	aZMO9@6
k:month premium	KU^/%NT
k:month price	GXE==ZQ
k:month refund	=IJV@WU
k:month rent	5f^CJG8
k:month send	VZBVBH@
k:month starts	MTV6GQS
k:month subscri	2^LAVCX
k:month unless	=DhHOG?
k:month valid	[_>H@E>
k:month visit	ZHSG?BU
k:month want	6ZWHDX:
k:month week	R=G_DKR
k:month year	IDd@WNC
k:must	]LY:HVF
k:must amount	l:WBC@<
k:must apply	GjCDGI<
k:must before	aWJ6a18
k:must bill	VVSB=JN
k:must by	aaS';9I
k:must cancel	VMVB:JN
k:must day	JEgINV;
k:must debit	?^SMCIK
k:must ends	=aI?;_4
k:must form	,H]a0;Z
k:must from	D@XC<Tb
k:must if	HXMQQ:M
k:must insurance	/^G@UaP
k:must lateby	nIT57>H
k:must leave	daM>=N5
k:must money	z9*"(WA
k:must month	KBk8A<J
k:must new	AO]?N@Q
k:must not	,L;NmGa
k:must paid	s=SK7E9
k:must pay	p%7P9[8
k:must please	R^<^B>9
k:must received	QCZU3Z7
k:must refund	n<7M2Y/
k:must renew	;n4IDGK
k:must send	S5]PSCK
k:must tell	/BiYO3X
k:must unless	@<XWAJa
k:must visit	PaMB9EL
k:must we	d:d;:FR
k:must within	^9[JTL3
k:must year	]cZ509=
k:must you	BaQGDTD
k:new	@Sa?BMb
k:new after	JA.3-7o
k:new amount	M69YQ>Y
k:new apply	AaJXF<L
k:new before	;OUPA_E
k:new bill	BJ]JX>T
k:new by	:HF+TRd
k:new can	>ZB4SNS
k:new closed	;C]AEK_
k:new contract	;s3LGQR
k:new dated	YIXE@JN
k:new debit	DQZ=AJZ
k:new deliver	LaQE;>I
k:new ends	CMT6aHR
k:new form	7RYY?HO
k:new free	6WLD:XR
k:new from	3[E_RT?
k:new goeson	PH]J3SZ
k:new guarantee	:[VH[E?
k:new if	L[Q3O5R
k:new instalment	a*Sk89)
k:new insurance	;XO=POQ
k:new lateby	Th>,)/M
k:new leave	b6L=7Ha
k:new money	X>a/=[Q
k:new month	:aVFD7X
k:new not	TBaUPd"
k:new owed	"aAP)3g
k:new pay	c0If9L0
k:new period	UEf4BEK
k:new permit	FiX3@73
k:new please	Q5XRUBS
k:new premium	GClJSD1
k:new price	O8c=ULL
k:new renew	WMZ@QG3
k:new starts	K1[;aTP
k:new subscri	@TV:TXG
k:new tell	<aFKYIJ
k:new thanks	aEOGXD7
k:new trial	Bc=?>;I
k:new visit	JRR0?6a
k:new want	8XNHJ_?
k:new we	)NS@LNk
k:new year	RDr7@Z7
k:new you	NFa2UGS
k:not after	VeE:=X3
k:not already	SVPU?U9
k:not amount	WCF=m11
k:not apply	-UTaS<X
k:not before	MMWF32c
k:not bill	GN;RWC[
k:not born	MUE@?>a
k:not by	aRi>"AF
k:not can	Z6EIA6m
k:not cancel	DRn>99E
k:not closed	Cb5<)dR
k:not contract	Q]OIXP&
k:not cut	W1JNaAI
k:not dated	NG==MBf
k:not day	KNYP92Z
k:not debit	XKB@HMa
k:not deliver	SF>0:eO
k:not discount	@S=GTZR
k:not dunning	E.I3d>b
k:not ends	RcB="3f
k:not form	M2nQ3?b
k:not free	JAI74_Y
k:not from	<GQ[G<_
k:not goeson	FiMBY>3
k:not if	Nr0UNJA
k:not instalment	XPQ?KNJ
k:not insurance	ha@>:>E
k:not itself	=~)?:P/
k:not lateby	QVUEK5M
k:not leave	BaZNTG"
k:not money	]7>XFe3
k:not month	_;k<G>A
k:not must	#=9eoBY
k:not new	EZXM@FK
k:not notice	RKX8BEV
k:not offer	6gCE?a>
k:not owed	^B=1eN>
k:not paid	~*/<,8;
k:not pay	O30KyL:
k:not period	KY@SE[L
k:not permit	CXQ:@<X
k:not please	=aYMV4J
k:not premium	aF2UU@K
k:not price	UBZ9AXQ
k:not received	a6GSRIO
k:not refund	P^^,YF2
k:not renew	@o38e?B
k:not rent	=TZT7DZ
k:not send	<QKTXRN
k:not starts	eSH6,AT
k:not subscri	7a_;T?8
k:not tell	SEaI1EY
k:not thanks	>Na?C?T
k:not unless	S:aO3XI
k:not valid	?l9I0^/
k:not visit	BOJ2Ha]
k:not want	A#~MOF>
k:not we	lEXK1IF
k:not week	RWHJW:O
k:not within	SBFP9ZV
k:not year	XU=:TZD
k:not you	>UWRXMB
k:notice	R=i@K=Y
k:notice amount	[LM9SMC
k:notice apply	a3?;NPX
k:notice before	X+]G<E^
k:notice by	2?q?Q6N
k:notice can	OaZ<7?O
k:notice cancel	LZ?=cK2
k:notice cut	UJJL@Ma
k:notice dated	[?=BJE_
k:notice day	>8i@WFA
k:notice ends	5@bEV@S
k:notice from	@JSC7Xa
k:notice if	[aWG:I+
k:notice instalment	R[TLHN?
k:notice insurance	bHGCALT
k:notice lateby	L/WaFDV
k:notice leave	GZ0GFLX
k:notice money	jQPF?=2
k:notice month	FIa<9?Q
k:notice must	6SgHEJ6
k:notice not	QEK[H<V
k:notice owed	Q9^?bG-
k:notice pay	a6EK5@[
k:notice period	GPV^?I7
k:notice renew	@ZMMBIQ
k:notice rent	X+a?5Jb
k:notice subscri	I@RFCLd
k:notice tell	_7R4XVC
k:notice we	S6YRBNY
k:notice week	D1KGRJg
k:notice you	F[;B_VD
k:offer	'12@9~=
k:offer by	9<MT>h6
k:offer ends	09U52gY
k:offer from	?<FGE^^
k:offer money	?9@NId:
k:offer month	DbJ?VA<
k:offer new	TRAMKa>
k:offer not	7U@@@dQ
k:offer valid	@3C@Ko9
k:offer we	L3>JU[Z
k:offer year	INOF@^F
k:offer you	NQO3ENa
k:owed	d=:;c:a
k:owed after	bXE6C>M
k:owed already	ZXK@CHJ
k:owed amount	nNC>?K>
k:owed before	PTaYDC;
k:owed bill	[:A<[F2
k:owed by	XY5:N:T
k:owed can	hW7*@9K
k:owed cancel	KG;AfJ7
k:owed closed	_9IFACY
k:owed contract	aOPJGM>
k:owed dated	g:EA]C-
k:owed day	ZZVT.N=
k:owed debit	KRM9?S[
k:owed dunning	eFFHIM@
k:owed ends	K0UPgDD
k:owed free	M9CDOWZ
k:owed from	Z4=LZ2T
k:owed goeson	NaVGRE2
k:owed guarantee	<:XKgB=
k:owed if	b:8TO[7
k:owed instalment	j8X4SG6
k:owed insurance	O:AB]HU
k:owed lateby	UUEPWE0
k:owed leave	AaPQJI=
k:owed money	|:9GM;2
k:owed month	=8^4_aI
k:owed must	WLFSWF9
k:owed new	Z&Z0eNB
k:owed not	aLB=H;S
k:owed notice	iHLEKFA
k:owed paid	(4FAyDK
k:owed pay	]2:9aS/
k:owed permit	AaPLVMA
k:owed please	W9?.a<K
k:owed premium	<BC9]Pa
k:owed price	FaX8E9W
k:owed received	Z=DWKA4
k:owed refund	N7?b>>F
k:owed renew	?fN7R<C
k:owed rent	_-TS5GQ
k:owed send	E4P.dAU
k:owed starts	Y2D3XVH
k:owed subscri	P@T?_I:
k:owed tell	P-MUQ7V
k:owed thanks	fCK<NF-
k:owed we	aK;?_HE
k:owed week	P5eC3G^
k:owed within	<IG5af:
k:owed year	JWPaWC2
k:owed you	J.AjZ2Q
k:paid	CF4d{09
k:paid after	a9@SE>G
k:paid amount	I:FRa@8
k:paid before	[%7OBOW
k:paid bill	F?XAaKZ
k:paid by	aA@H];@
k:paid dated	,hMMXF<
k:paid day	XSQGTF5
k:paid debit	-/LLyC5
k:paid ends	=^OaLA5
k:paid form	8DEO_@R
k:paid from	QN;aT9=
k:paid if	RHN1cBJ
k:paid instalment	OTC<VEM
k:paid lateby	OOHQR:P
k:paid leave	O7FaFEU
k:paid money	VB:GR=Z
k:paid month	eO>PKA:
k:paid new	RFIcND8
k:paid not	SS87i9=
k:paid owed	a=>WBEH
k:paid pay	6EBUm:>
k:paid please	MQE,TBX
k:paid premium	U=?]SE@
k:paid price	gFLGRK:
k:paid send	W@I_?H8
k:paid subscri	=YaNG=7
k:paid tell	U???TIY
k:paid thanks	1PB.uBC
k:paid we	UA2aSO=
k:paid within	PCVQ9Da
k:paid you	HH6g^5?
k:pay	q16fcL.
k:pay after	KG0bT<K
k:pay already	ZELQF@V
k:pay amount	H2:YcS?
k:pay apply	UMGUWA4
k:pay before	q>0>M["
k:pay bill	N5BYWAL
k:pay born	MCIX<Ka
k:pay by	~2:BGL"
k:pay can	v.JZA>(
k:pay cancel	0Ac@k;>
k:pay closed	pBDC7GC
k:pay contract	aMKFPH6
k:pay cut	a=RCOJA
k:pay dated	.(:x>SO
k:pay day	j(FMGIJ
k:pay debit	3CO2|>G
k:pay discount	EEH@ZYB
k:pay dunning	k@D3LD7
k:pay ends	I_EbD-*
k:pay form	W@TWI??
k:pay goeson	BR;:aRQ
k:pay guarantee	T8IWSJE
k:pay if	S?ATaDN
k:pay instalment	uIMC;@+
k:pay insurance	5C8U]bS
k:pay itself	5<AAk?a
k:pay lateby	}@882NH
k:pay leave	HCOUd;2
k:pay money	h<3SWI<
k:pay month	<9=fD^L
k:pay must	t8DOH?>
k:pay new	c8AWV73
k:pay not	UG/GV^K
k:pay notice	VDVW.NU
k:pay owed	a:GRVS"
k:pay paid	3OAh4CX
k:pay period	9JKrBH)
k:pay permit	=9MFcIW
k:pay please	l.CMI?@
k:pay premium	KL:MLi,
k:pay price	F^F?0VT
k:pay received	AAL6p=;
k:pay refund	XJJX6KC
k:pay renew	V8ENW[>
k:pay rent	b65AUH^
k:pay send	[8;XUCD
k:pay starts	NCCS[8O
k:pay subscri	d4RIL=7
k:pay tell	Y)LP<NY
k:pay thanks	P=G5aIN
k:pay unless	aFEFQEB
k:pay we	o3:KIJJ
k:pay week	O5Ie:PB
k:pay within	w3QI0CL
k:pay you	O:'wDML
k:period	VIZWG<G
k:period after	=LcIVM=
k:period already	^@:[LJ8
k:period amount	sA9HC=<
k:period bill	FDQ@]KT
k:period by	NMDQP=V
k:period dated	T8TU5J]
k:period day	MR@JVDL
k:period debit	O;UFWIP
k:period ends	Z1uG8C.
k:period from	ZaV54B<
k:period if	P1eP3FU
k:period insurance	HsDB)H1
k:period lateby	_;RA6GT
k:period leave	R:fILM?
k:period money	T20P^3Q
k:period month	>EpQQI*
k:period new	aOXHGH;
k:period owed	f:PU>F8
k:period pay	YaCa8D'
k:period premium	DNOIW?T
k:period price	]QNJNK8
k:period renew	=P]G@Y9
k:period rent	Z;ST?G@
k:period starts	U9WJLCU
k:period tell	k;GJDKG
k:period we	M>UVI[<
k:period year	H;[_NMC
k:permit	0~K5C8D
k:permit after	DjHFGH:
k:permit apply	CCJCDEe
k:permit before	6HREXMZ
k:permit born	PeHIAG@
k:permit by	akFT",+
k:permit can	Ll>JCE0
k:permit cancel	q37a.A4
k:permit closed	<HdJAFX
k:permit dated	CHTBM@a
k:permit day	5cSA5?O
k:permit ends	8zG<DE.
k:permit form	=MOT8@a
k:permit from	IYO1-7Y
k:permit goeson	IHdFOI>
k:permit guarantee	EaUHCI?
k:permit if	;QQAO_?
k:permit insurance	2UT90@a
k:permit lateby	CaaDW@+
k:permit leave	>ZVF>IS
k:permit money	B?GPc0S
k:permit must	[F^<?W1
k:permit new	EXEE@HW
k:permit not	=iB<DHQ
k:permit notice	ThNGEK3
k:permit owed	2n=FSB?
k:permit paid	3MD>^IY
k:permit pay	Y:A=MUZ
k:permit period	:Q?8JBd
k:permit please	b^CJ?E:
k:permit premium	WUN/[7)
k:permit price	;BFGG_[
k:permit renew	_;AARUU
k:permit starts	BcILZH.
k:permit subscri	7Z@_2HM
k:permit tell	7J_E;[V
k:permit trial	JX@E@;Q
k:permit valid	GgCBS-=
k:permit visit	E>HLCJe
k:permit we	3QbZCV:
k:permit week	aNCIOK?
k:permit year	LQZ2T<J
k:permit you	WaS=H8J
k:please	lJC9H=]
k:please after	PAGAdAC
k:please amount	b:P?WH5
k:please apply	9tFGAE,
k:please before	nQI0)3K
k:please bill	GRY=LGX
k:please by	p>J>"/d
k:please confirm	;WKYBFW
k:please debit	ITKK@GX
k:please dunning	^]@KFL;
k:please form	7ZFY1=b
k:please from	@;aFIH]
k:please if	M:_T;LW
k:please insurance	X^EC:KK
k:please lateby	gRT:.EI
k:please leave	Z99:TCd
k:please money	e@8Y;BI
k:please new	ZdON1A4
k:please not	:BVSq5@
k:please owed	>INIgM@
k:please pay	~I<"7?.
k:please send	UCNJ6KZ
k:please tell	3JL?UNd
k:please visit	aaB?=D3
k:please we	[WQUD4=
k:please week	]RU>9>F
k:please within	fSXT0B/
k:please year	DaJXTA2
k:please you	MGS;H[V
k:premium	l;FDZP6
k:premium after	V=HGUYA
k:premium already	>G@@4Yd
k:premium apply	MXTLAX?
k:premium before	N=JR9aK
k:premium bill	l<E:HD@
k:premium by	G[BXE_1
k:premium dated	MaFGTJ8
k:premium day	RNO?5Ea
k:premium debit	W4VCeP4
k:premium ends	hDAJF=C
k:premium from	EAdI#Aa
k:premium if	X:P0TTS
k:premium instalment	TKIC^H?
k:premium insurance	]4AC_D3
k:premium lateby	aU4<TA<
k:premium money	bNRBLB5
k:premium month	HaGLSU?
k:premium must	b6J3UX1
k:premium new	CPkT7G0
k:premium not	q3.%TRK
k:premium notice	g>HKALE
k:premium owed	X/IW^="
k:premium paid	O]8FZ:+
k:premium pay	d;KSJN7
k:premium period	]RE;[<&
k:premium please	kDY:5J7
k:premium received	b5ACJF[
k:premium refund	N<BTa>2
k:premium renew	YOV@7EO
k:premium subscri	W8AFaA/
k:premium tell	ZJQCLX9
k:premium we	M,RXUMP
k:premium within	C?KHDEc
k:premium year	L.^PYRI
k:premium you	I4RYXJP
k:price	HKR24la
k:price after	L[HD?[4
k:price amount	rA=</?O
k:price by	D9T5;t3
k:price can	aLHLAXB
k:price cancel	aFEK?KY
k:price contract	J8]JSGK
k:price ends	@>SFA_Q
k:price from	GaZY2E?
k:price guarantee	<LkLK@4
k:price if	^UD?<MP
k:price money	VOW2</h
k:price month	DZPEPQ=
k:price new	EbRK?S7
k:price not	5I=BPSd
k:price offer	D?IIT_C
k:price owed	aANBRJE
k:price paid	YCMY>GL
k:price pay	QQVQIQ>
k:price please	RJEEaLA
k:price premium	]SWHBG=
k:price starts	ARSHZZ5
k:price tell	]a8@>H[
k:price we	EAaWAa=
k:price year	FXZG<UC
k:price you	JMU7HMU
k:received	<:=V~=D
k:received after	a@G88YY
k:received already	ME?aVNI
k:received amount	=V@Ni@1
k:received before	J0RJ]SM
k:received bill	GBaH]M=
k:received by	XAGJM@V
k:received cancel	a<=W@GN
k:received contract	^BDL;O_
k:received dated	Y<[@4Kc
k:received day	aU/;.T]
k:received debit	3J[;b@Y
k:received form	D5CHT?e
k:received from	9A<DoFL
k:received goeson	CQP?QGV
k:received if	:h<9]B:
k:received lateby	I<a?J^A
k:received money	T'BfO?D
k:received month	YcX@3J4
k:received must	a@MKCLU
k:received new	:RFCLU[
k:received not	XVVKK3:
k:received owed	CTEYZF-
k:received paid	98FThAF
k:received pay	VEGFS>R
k:received please	c;CPQE4
k:received premium	RT@:^E9
k:received rent	L9RHHL_
k:received tell	O=S.fEM
k:received thanks	aPLIS6"
k:received we	O?faOB4
k:received within	hQJ@BK?
k:received year	GO=PVCX
k:received you	/5>J~GE
k:refund	%I>~MDB
k:refund amount	H7;mM=9
k:refund bill	2bCJb3'
k:refund by	LEGo>2-
k:refund dated	NFLa<LD
k:refund day	>KBYYTR
k:refund debit	a8ATFa5
k:refund from	JaB[8G>
k:refund if	=TLa;FI
k:refund itself	V:MaFB2
k:refund money	"S4uH=K
k:refund not	?NKET[V
k:refund notice	=GKaCKW
k:refund owed	S@CU?MV
k:refund pay	R>;^M=G
k:refund premium	M>8V6[_
k:refund received	9MDXX]<
k:refund send	=CJSbGC
k:refund subscri	13OLK=i
k:refund we	a;UYI;9
k:refund within	B^[D>MQ
k:refund year	ELLdBF8
k:refund you	#DO~E/K
k:renew	2Y~5@7R
k:renew after	AnGK@K5
k:renew already	Q@RIFGY
k:renew amount	V?^;M?;
k:renew apply	DV>JBMZ
k:renew before	8gPG:T/
k:renew bill	d8VB/J_
k:renew by	I?k3DDO
k:renew can	5oCCO<D
k:renew cancel	_@a?6KB
k:renew contract	XUaB:C+
k:renew dated	1bT>GER
k:renew day	8VZGFIP
k:renew debit	VLaH<I<
k:renew ends	<WUFKEK
k:renew form	@R6?^>T
k:renew free	EiJMDK5
k:renew from	0a^?U8;
k:renew goeson	OCbLFNL
k:renew guarantee	JZ^L@K9
k:renew if	PkA=1<Q
k:renew insurance	VMTB/EV
k:renew itself	83~DBBG
k:renew lateby	A<jMAL:
k:renew leave	?MOJ[DH
k:renew money	ORk+?'<
k:renew month	@2jB,=[
k:renew new	DB[:WAU
k:renew not	@~4:0:=
k:renew notice	TZ7CFaG
k:renew owed	Vb?X5H5
k:renew pay	kQ:Y)<4
k:renew period	RG^JMN>
k:renew permit	Wf:LHM>
k:renew please	XUTC4=@
k:renew premium	S@a9a<*
k:renew price	(?iT-8a
k:renew rent	:K^J>KW
k:renew subscri	Q=HE]CN
k:renew unless	:3U>D>c
k:renew visit	]BQ?6?V
k:renew we	@>d1Y7R
k:renew year	C&jK>C[
k:renew you	+[i2V5E
k:rent	^iO9H5>
k:rent after	E7RT[IQ
k:rent already	O_QGCK;
k:rent amount	UPG8DB[
k:rent apply	fVQB=H7
k:rent before	L_P>JEA
k:rent bill	_?]KDM@
k:rent by	K_ZT?='
k:rent can	0sEECF1
k:rent cancel	ad9=LI5
k:rent contract	I[PI9?X
k:rent dated	?hPBMKD
k:rent day	_HPA9?Y
k:rent dunning	a?<7NFU
k:rent ends	UUUGT;-
k:rent form	KQK:Q9W
k:rent from	C_T>7HT
k:rent goeson	JM^A9BU
k:rent if	B"vSTJ8
k:rent insurance	>DlM@N<
k:rent lateby	[C;ATKY
k:rent leave	;f4E7I_
k:rent money	ZXCCT@8
k:rent month	DTiJ/BJ
k:rent new	KA-M/>k
k:rent not	@URPaA=
k:rent notice	Yf:=<D>
k:rent owed	~KJ/"B?
k:rent paid	?MSWQKV
k:rent pay	QZK.a<.
k:rent please	VLV7PEK
k:rent premium	cBUF>K>
k:rent received	bOaA@K6
k:rent renew	+2yC8DK
k:rent send	BPVK]M=
k:rent starts	8o>:T:@
k:rent tell	<UaFSKE
k:rent we	0PLH_:]
k:rent within	O@aOKOH
k:rent year	YI_6SA4
k:rent you	H[]FK>A
k:send	H?EhANU
k:send after	cNF?=BS
k:send amount	J5TeFS-
k:send before	8bK/VVH
k:send bill	PL^MSG7
k:send by	QZG32@i
k:send closed	VAOFH]=
k:send dated	XUPW;W<
k:send day	J2WZUR7
k:send debit	7?W[<YV
k:send dunning	];LVBGL
k:send ends	TNRGTX:
k:send form	J[QL8MQ
k:send if	:5>IU?l
k:send lateby	@:?h:MC
k:send money	a-A_D^"
k:send month	ZA^71Ed
k:send must	@>P[OXO
k:send new	KNeP9M;
k:send not	Sa9RA3X
k:send owed	-?F0oA[
k:send pay	o6FLC=A
k:send please	L5[UVGL
k:send premium	a=BLCW?
k:send received	R]Ea8A8
k:send tell	PK_HPH:
k:send want	KYDGaL=
k:send year	?AEUP<a
k:send you	F7Gk<SV
k:starts	?c3<CTf
k:starts after	YHIH?HY
k:starts amount	87HGPBj
k:starts by	P==*I)o
k:starts can	G&L@SZe
k:starts cancel	8P8D8<f
k:starts contract	?UZMHMC
k:starts dated	;YHAcG>
k:starts day	YPVR:>G
k:starts ends	&zA51:L
k:starts from	XO>EAQZ
k:starts if	NM8@JDl
k:starts insurance	Fj?GCG8
k:starts lateby	HYK9H5X
k:starts money	NUG?8XU
k:starts month	O[Y;?FH
k:starts new	8A_J:[V
k:starts not	UHdGR1C
k:starts owed	P<SEPGZ
k:starts pay	5LG^SBY
k:starts period	h:PP>J;
k:starts please	;;XF@Be
k:starts premium	fJ><F>;
k:starts renew	HE7NHMj
k:starts rent	4eE>NDU
k:starts we	e:CS27T
k:starts year	DPMG^X=
k:starts you	<MOaUa5
k:subscri	JZhAJ6C
k:subscri already	HRXKFL<
k:subscri amount	_V<0=8T
k:subscri apply	=:E<jCJ
k:subscri before	OY>B5;e
k:subscri bill	D9^AQCS
k:subscri born	;FFc@]C
k:subscri by	I<aDV:W
k:subscri can	BAcG9CW
k:subscri cancel	fFA8_M'
k:subscri closed	N[aA0=D
k:subscri debit	am9C4C-
k:subscri deliver	<@RXGKX
k:subscri discount	XILED[@
k:subscri ends	>QSHU:N
k:subscri form	7UaT<F:
k:subscri from	(_]0E1W
k:subscri goeson	CDhQ6CM
k:subscri if	PJV@SA?
k:subscri insurance	;mASM=0
k:subscri itself	A<ZK[I=
k:subscri lateby	FP]@^B(
k:subscri leave	Ba@BWDJ
k:subscri money	c^XC40.
k:subscri month	aTYC9W"
k:subscri new	LUJ7XFR
k:subscri not	DpU/E8?
k:subscri notice	cJTM?LL
k:subscri owed	TQPYI@0
k:subscri paid	ZOF1ICQ
k:subscri pay	NeC2V8>
k:subscri period	/:I^fCN
k:subscri please	RaaF;H8
k:subscri premium	OPa8U>>
k:subscri price	FO?CIOg
k:subscri received	>BQaTNC
k:subscri renew	T"n2A9S
k:subscri starts	8ZTJ[C7
k:subscri tell	^IX<QH8
k:subscri valid	>s9>H7,
k:subscri visit	L^YX9:A
k:subscri we	ZLS7XV@
k:subscri week	Q8iIAG@
k:subscri year	CQqO3F3
k:subscri you	2Ma]K1U
k:tell	8IaLLJ_
k:tell after	SFXW@a=
k:tell amount	a,K4NUL
k:tell apply	KL]JOY6
k:tell bill	aOEBOI@
k:tell by	"5dS=Xo
k:tell can	R=HLg<A
k:tell cancel	O9pGJO8
k:tell closed	3DA?cVa
k:tell confirm	;:TAMDf
k:tell contract	<Wa[PJ0
k:tell cut	]>LJBKX
k:tell day	N@cDH@Q
k:tell debit	RXZ?L>;
k:tell discount	]=BIVS:
k:tell dunning	F@_V>a@
k:tell ends	oGN899N
k:tell form	Y0ZBYGK
k:tell free	@[MJCYD
k:tell from	BRcI;HM
k:tell goeson	O7QREaJ
k:tell if	TQPa:>D
k:tell instalment	fHBKILB
k:tell insurance	XWNCKL?
k:tell lateby	8FWEkAC
k:tell leave	<UMHP[M
k:tell money	R<KVaK6
k:tell month	GPbD?EJ
k:tell must	/EmRL=K
k:tell not	9LaSONL
k:tell notice	90mGIHZ
k:tell owed	f6Z7=CK
k:tell pay	aK<&RRT
k:tell permit	<?VCPFg
k:tell please	F1[FVQU
k:tell premium	p:HC9H4
k:tell price	IaX:OP5
k:tell received	<MU?eT7
k:tell refund	@NLaDLB
k:tell renew	VTaEID5
k:tell rent	HUWDXH<
k:tell send	_ZW0P:)
k:tell subscri	,?gVXDL
k:tell thanks	[_KY2=3
k:tell trial	@YGJLa9
k:tell unless	BgLKCJ7
k:tell valid	=ZKIGLS
k:tell visit	=>GDWOd
k:tell want	V@eHEM@
k:tell we	7Nl;PDS
k:tell week	IEa>8?Z
k:tell within	a6aVQD<
k:tell you	OK:RJEe
k:thanks	Q:99s4X
k:thanks before	5F=<YCh
k:thanks by	99B@SDh
k:thanks from	;@B?nBC
k:thanks money	O1=*j.@
k:thanks not	I:B@eHN
k:thanks owed	;cCFYL9
k:thanks pay	7LMBjHN
k:thanks tell	9OXQXG=
k:thanks we	5YR-g4B
k:thanks year	3aIVMDM
k:thanks you	Q==>e=X
k:trial	8gj7"HM
k:trial after	RU6H>Da
k:trial before	FcGLLGB
k:trial by	>dKHDN;
k:trial ends	ASZH?AP
k:trial free	D.nA<G>
k:trial money	EeE83Y+
k:trial new	BkVFDD0
k:trial not	TLT?9TM
k:trial owed	;W7=68Y
k:trial permit	AfWOJK8
k:trial premium	PR]EBA;
k:trial we	[>Q;W<O
k:trial you	PZR;9IQ
k:unless	S<l2;LM
k:unless bill	=ZLLaNG
k:unless can	EaEV>GS
k:unless cancel	a6>F3Ci
k:unless contract	aWIKCH@
k:unless dunning	dIHIGLD
k:unless goeson	P:iFKG4
k:unless if	KAdUKD3
k:unless month	S:fGFJ>
k:unless must	=b><LDR
k:unless not	=YXGDRD
k:unless renew	C9pH9A3
k:unless tell	F4UHXIW
k:unless we	d[Z;.58
k:unless year	WF_LHL@
k:unless you	FAa?._H
k:valid	"t?/+dN
k:valid after	;cWE:P6
k:valid by	0yK68e"
k:valid from	4pI:E5B
k:valid month	]DCW9CV
k:valid not	<D:?QQa
k:valid offer	B?DaFZC
k:valid please	FgLLHM6
k:valid renew	A_XGDK?
k:valid we	8_AHaY6
k:valid year	;OVD@D^
k:valid you	7l*R=RC
k:visit	FPA:JUf
k:visit after	ESTJ]L?
k:visit amount	H;HG]VL
k:visit before	NT<?;YM
k:visit by	TDJW2_F
k:visit can	?IEIAHi
k:visit cancel	;_=G4GX
k:visit closed	]8@MFGa
k:visit confirm	IBIL@Lb
k:visit contract	@SXK>JR
k:visit dated	Y4>T7?]
k:visit debit	GVDCP>X
k:visit ends	YK@;.LW
k:visit free	@VJKIHX
k:visit if	UUY:OM:
k:visit lateby	YVRA3@P
k:visit leave	X:BK^CM
k:visit money	a<LCNS2
k:visit month	I>aLRYJ
k:visit must	:?O;EDl
k:visit new	KO@d3>S
k:visit not	VSG:DWM
k:visit notice	D;iNJMB
k:visit owed	@[X:D>R
k:visit pay	k=HKDN9
k:visit permit	<7aE>Gb
k:visit please	8WHA:<g
k:visit premium	R=7R5k9
k:visit price	gELDAIA
k:visit subscri	a^PB?A7
k:visit tell	;PR>OBa
k:visit we	MOHV?FW
k:want	JTuE<B:
k:want before	aK9:GPR
k:want by	oGS,GN4
k:want can	A8UUFHc
k:want cancel	EScJNL2
k:want day	=L6H@Kl
k:want ends	G>a=Xa*
k:want from	DS^LGJ@
k:want goeson	=uDA9T)
k:want if	U5=E=Ii
k:want leave	*,~TED'
k:want money	iJ?]+52
k:want month	RbL<:G7
k:want new	Ja@EDYQ
k:want not	P:nP%8Q
k:want pay	aIHVK5.
k:want please	HJW==D^
k:want renew	T2uEQ<%
k:want send	<:VJCaN
k:want tell	?RY6QGS
k:want we	VYXMP>,
k:want week	>VYMFL=
k:want year	3c<P]Y-
k:want you	K[d=G?6
k:we after	]:cI.GP
k:we already	C6VSfD:
k:we amount	CbKGW2J
k:we apply	aB@;=?^
k:we before	[Ia4?ND
k:we bill	["R:[TD
k:we born	;EBAB@h
k:we by	d5_5?A^
k:we can	^NN;6_F
k:we cancel	nH<CKFD
k:we closed	YJa>NGA
k:we confirm	'FH(xRG
k:we contract	XiM@BC*
k:we cut	Z;<QT<U
k:we dated	D9IS]@W
k:we day	I:UEVG[
k:we debit	E(U*k'e
k:we discount	^a@G@PH
k:we dunning	UVEX<V/
k:we ends	Y>Hc:LM
k:we form	=IWKH[P
k:we free	4=P;[cG
k:we from	F6c.PJh
k:we goeson	BKi?GTF
k:we guarantee	F=UIbEA
k:we instalment	D^;1TIZ
k:we insurance	@]U3VVB
k:we itself	R8PHbH0
k:we lateby	OFM"YJ]
k:we leave	dH0"SUQ
k:we money	a;SZVI#
k:we month	W5j/TJF
k:we must	gAg7"RF
k:we new	a?O/:XZ
k:we not	_hJG>I;
k:we notice	48e;S;c
k:we offer	UX<0RSM
k:we owed	P;?ae7A
k:we paid	]5PTI9E
k:we pay	--:~LOP
k:we period	fCTE<L@
k:we permit	TjBGIF:
k:we please	k@N?CII
k:we premium	[8@QLH]
k:we price	:W[HGd2
k:we received	^:=D]5X
k:we refund	L47dFUN
k:we renew	-'~FA7b
k:we rent	:WgZHM2
k:we send	48Xy8HO
k:we starts	GQAK2Ua
k:we subscri	D]9VHaC
k:we tell	9IaRBPU
k:we thanks	A_=]RP)
k:we trial	LbRBB?:
k:we unless	P=h<8@U
k:we want	OHKVW]3
k:we week	PZS9SM@
k:we within	YNMZGS:
k:we year	>JaII7]
k:we you	PI=VaUH
k:week after	I7OW[AZ
k:week already	92cCAQ]
k:week amount	D@BfPA>
k:week before	TGg8L5I
k:week by	U7YG>RU
k:week ends	B^R8SLE
k:week from	_ZKE9NI
k:week goeson	WWYMCL9
k:week if	DMG7QV^
k:week instalment	QIM_BG?
k:week lateby	R_LA9T.
k:week money	KJ:Kaa:
k:week month	Z<OHBN^
k:week must	5_HDU^7
k:week new	L?P?dMC
k:week notice	<FVBKDY
k:week owed	;?GWQ=Y
k:week pay	9-PcU=X
k:week premium	TX?FJHU
k:week price	FAXJ=a<
k:week rent	L=RDbGA
k:week send	9cLZGL?
k:week starts	E3OIWT^
k:week subscri	J3dE6JW
k:week tell	CW]I6QO
k:week we	DIaLQGL
k:week year	@AaZGMU
k:within	X>HWKXK
k:within after	D^XMFN:
k:within before	I:E>Ba[
k:within bill	@DV7Vf8
k:within by	M;Qc.=S
k:within can	O>YKF[B
k:within dated	aE=V@NN
k:within day	cCTLLR7
k:within ends	NWWDRK;
k:within if	N]QXNJ4
k:within lateby	cBPCGIO
k:within month	dB@MYL0
k:within rent	ESSIJ[?
k:within we	U0cA<@U
k:within week	@?Y^_>F
k:within year	PDCQJBa
k:within you	SPOU6FV
k:year after	N[[CVG+
k:year already	<XHAUC[
k:year amount	hF<]88K
k:year apply	X^DT@H8
k:year before	JMaIU?J
k:year bill	G=K5[[Q
k:year by	GNSA8Bg
k:year can	EQ[N@QN
k:year cancel	;K^K>JR
k:year closed	MIaC6@Z
k:year contract	0TZ^JIK
k:year dated	@HO[HC[
k:year day	;bA7HXN
k:year debit	aWNKJ29
k:year dunning	SY]H?IC
k:year ends	;jPKP0D
k:year free	N<<CKV_
k:year from	QQi1KN@
k:year goeson	K?pQ1D-
k:year guarantee	YO/A[QK
k:year if	[DXJVK<
k:year instalment	R[a@>HD
k:year insurance	UUQ;5MR
k:year itself	Q0qCIE3
k:year lateby	;VXTP8J
k:year leave	OSEbDG@
k:year money	d;^IJH5
k:year month	R^Y=,C?
k:year new	NBTH_T<
k:year not	:OiN6OL
k:year notice	?6f=YJF
k:year offer	EGLHAaC
k:year owed	UM[5VNB
k:year paid	ILFF?Hb
k:year pay	D]>E7;k
k:year period	dOO3BFK
k:year permit	0aY>[ED
k:year please	EQdV/AM
k:year premium	_;aNON8
k:year price	X]LBEF<
k:year received	J>aVNE>
k:year renew	HKW?EJV
k:year rent	QXZN4ED
k:year send	bQ=P@6H
k:year subscri	UNa95GM
k:year tell	BDyG>1I
k:year thanks	HHZI<EY
k:year trial	JI=IEEb
k:year unless	T)KSBGa
k:year valid	RnHDB92
k:year want	YHV=97V
k:year within	D;aMFaA
k:year you	7^_P<MJ
k:you after	CsBPL7=
k:you already	<ETMOR]
k:you amount	^R1OKLB
k:you apply	CJ7_V@T
k:you before	Lk1Z8MH
k:you bill	Z4ZF[?H
k:you born	9HNQI^U
k:you by	5PSiAPI
k:you can	?VXEGFX
k:you cancel	.D^8w0A
k:you confirm	,BX7K]]
k:you contract	RVX;M:O
k:you cut	aI9A@]X
k:you day	a[GAE=O
k:you debit	DKLLaGI
k:you deliver	;XPh"Q@
k:you discount	<WXJULE
k:you dunning	dJ*GN>W
k:you ends	LmQDEG5
k:you form	K[U6R]:
k:you free	8aM(KJR
k:you from	=C=aRTY
k:you goeson	>YaLXJ1
k:you guarantee	>ZEGOYN
k:you instalment	RRRId>-
k:you insurance	^Va5DK;
k:you itself	OJT2a4F
k:you lateby	GaEQPCH
k:you leave	2U]IJNT
k:you money	V%4~JP'
k:you month	BW[UPG>
k:you must	NkG:MGI
k:you new	?Ea:]BZ
k:you not	@HWP[GT
k:you notice	DEbEE;a
k:you offer	H?IM@iK
k:you owed	W-DGXH]
k:you paid	,)Ljq5I
k:you pay	aH4?bS<
k:you period	RBmRD;?
k:you permit	bPUBEN=
k:you please	@VOA=Me
k:you premium	W<HNRVF
k:you price	Jf77<Ja
k:you received	9^@b=IP
k:you refund	+WDhMAM
k:you renew	4^P5E,]
k:you rent	IeT>H:H
k:you send	>RFWNSQ
k:you starts	%HMV]L_
k:you subscri	ZGc9S0G
k:you tell	7OWHaQP
k:you thanks	ANFMa8Q
k:you trial	2M~2'>@
k:you unless	FiDF?LJ
k:you valid	IY_9H'O
k:you visit	9>JO_Bc
k:you want	GDlDCHJ
k:you we	<TM_WDL
k:you week	aTZ72S>
k:you within	>OJ]b<G
k:you year	=aYMMGI
ka	<[VD>GP
kaap	TFB<XAR
kaap mutual	TFB<XAR
kaart	JfD>3OE
kaartje	BWPGFZ;
kabel	?HID=Ib
kade	I;ESZZN
kaffee	GO;>PZS
kaffee und	M@@DS[L
kalender	8::TZaN
kalenderjahr	Y;K=8Ca
kamer	Dd@@ZE:
kan	VF]9LEJ
kan de	ODaLGOH
kan ook	b;TIBMG
kan tot	D)qA.@Z
kann	^L8TDVR
kannst	B8>GjKA
kans	O?cKBK?
kantine	9:Q?D@e
kantoor	aRNSBFD
karen	SXB=SHK
karim	cMG93<Z
karte	:kF9^S4
karte .	D?RI[IV
karte ⏎	@dEHVG=
kasse	CE4OU@a
kassenwart	X;>EcI4
kassenzeichen	s?A:<C8
kassenzeichen ⏎	nAC@6E=
kater	aZH;L@F
kaufdatum	@fC?8=?
kaufprei	bJK:QEM
kaufprei ¤	bJK:QEM
kaution	TVGa+>1
kd	QXNTS93
kd ⏎	SZH=YB9
ke	[MFS@JN
keep	LdT3S?C
keep a	UdPIDJ;
keep it	QcICJA;
keep this	,EFJgR^
keep with	ClHI:B1
keep you	@mNV<?/
keep your	cQO4(UN
keeper	HOHCAHa
keepsafe	JVC?aK<
keer ¤	W@ILYNJ
kein	bEJF;XI
kein sepa	nKLE3LG
kein versicherungsschutz	Wa@MEM@
keine	?]4QSJS
keinen	cUSC7H7
keith	=AaMFZO
keller	g7=:?W6
kennel	QXM?QBM
kennzeichen	mG883?W
kenteken	<g@;K=P
kenteken r	=aFEUHF
kept	KaL4A-]
kept for	@eVH=K:
kerbrat	>UEJ:Y^
kerbrat ⏎	AGCJ;Za
kerosene	MGM?^GJ
kes	[DNQFZ?
kessler	D@aSCaF
kestrel	@E;W]CP
ketel	M9SHXEP
kettle	Q>OLR6]
kev	:QT?]^@
kevin	^UXA9R5
key	GMB%aCX
keys	KrA@SB:
keys .	8dLDWV5
keys are	QaPK@J<
keys on	<eDA?CO
kg	?X5^SR1
kg ¤	O;K=R_F
kg ⏎	ZK7b>O,
khatib	?L[KVLO
kia	BJZO@aI
kia ora	=JZOCaJ
kid	aTF;;:K
kids	>HN2OfH
kies	M[;:Z@T
kilo	4LaGEEX
kilowattstunde	7Me9<;F
kim	i=IC8DH
kind	Hn9PL-6
kind :	pIKD0IG
kind regard	7V<A^GX
kind ⏎	9o;<9?7
kinder	:ZKBa?A
kinderen	@PL6;aQ
kindergarten	DCFLNIa
kindly	iKTFT72
kindly let	l<QB>H>
kindly pay	fHNMBKG
kindly remit	fFNL@NJ
kindly settle	hEIE=KB
king	R9N97_I
kiosk	AWWIEV?
kirti	a[IBBE8
kirti mandir	a[IBBE8
kit	O<GVURK
kita	bOG2O<R
kitchen	OE8CHeK
kitchen ⏎	BJC<8Z[
kl	hCB85?^
kl ⏎	bREADFL
klaar	RBJJ:Kc
klaar .	M1HC:Xd
klant	HRSP[F4
klant ⏎	F<TFaJ;
klantenservice	=AVIAJa
klantnummer	W;<SVGE
klantnummer ⏎	S>BL[GG
klasse	QGLT??Z
klasse b	c<H@DI[
klavier	aSX6:??
klein	iW;E9I:
kleine	;Mc@S]*
kleine lettertj	OPKL[L@
kleingartenverein	Y^@<:AC
klick	;MgD<G<
klinikum	SWG9VE>
klm	WCID8I]
kloofnek	VDH>TJT
kloofnek primary	XEI>TKO
km	^FF*a,Q
km h	lKH?N>0
km ⏎	aWP;Q@-
knee	N6V9c<Q
knock	]a>I3Y-
know	J@aMGFY
know .	a4OS?XO
know by	"@P48My
know that	PLBAbDF
know where	K>QA;Ld
know you	KaFY;S6
know your	a<T@ZL5
known	9ZVZFML
koffie	A_P>8:T
kom	MTHB8F_
komen	FI:B[<g
kommen	^#l<;W4
kommen sie	J7_EF[K
kommt	HGRd>0M
kommt am	T6LQP@T
komt	aTEHB<S
komt er	bRPE:L;
komt op	[7JBBFX
konto	T%9rPE%
konto .	B0:vA50
konto ab	HDA9fE>
konto ein	TUZ9OJA
konto ⏎	L=YU:MW
kontoauszug	::B=7Fj
kontrolle	L4X8O9g
kopie	UCM1T@X
kort	A>Y=_[1
kost	KM^B8EQ
kost ¤	D]ZIEJ4
kosteloo	U@QK?LX
kosten	aH<IO8T
kosten daarvan	fLIL>NH
kosten te	aMJNENK
kosten ¤	^QDTE@1
kostenlo	8KaEBSX
kostet	V@X,-,a
kowalchuk	CT9aaE&
kowalchuk ⏎	QW?=a95
kowalczyk	FBP]B@U
kowalczyk ⏎	F@ZDOJa
kowalski	X8M:TBa
kowhai	E>]>AH_
kr	tA#LL#"
kr ⏎	b*-Oa)&
kraan	WDXVBG9
kraftwerk	La8CNDZ
krankenkasse	I(J[U5R
krankenversicherung	[KLV@MM
krankheit	U@VKIMV
krant	?]QHDF;
kreditkarte	MBRHaKD
kreeg	LI>@_KW
krei	aZIJAI;
krijg	]JKWME8
krijg je	KPOXUI>
krijgt	"T<hSYO
krijgt een	aHKKHNG
krijgt u	)aJSXWJ
krijgt ¤	@TD_EEC
ksh	w(4YXT"
ksh .	[=I>]V7
ksh ⏎	j0>OHY)
kt	Oc;IOD6
kulkarni	8=JaVIT
kunde	W_JAKA7
kunde ⏎	>_VCFI>
kunden	I<KSYIY
kundennummer	PRF<[DF
kundennummer ⏎	VSJ<RDG
kundenservice	R<aFUL>
kunnen	VIO@/>^
kunnen wij	V>GKAFa
kunt	VIL;VUJ
kunt u	JJB@a[O
kurz	Ql<:K@@
kv	FQBa5<D
kw	:PGTTZO
kwabena	EVEL?Fa
kwartaal	W3YBVJA
kwh	U[3MTN;
kwh ¤	M=ARTFX
kwh ⏎	Y[;HZ;,
kwijt	X;VX<J?
kwijtscheld	EIECdKE
kx	CNOSI:a
kx ⏎	=GLANAd
kxd	SaIENJ?
können	@UW>YLH
können .	G0l:<Z2
können den	M=RV;JW
können sie	<bE>d,G
können wir	Z[3<5EZ
küche	VBI;5aY
kündbar	<.p>H:.
kündigen	mNY4-95
kündigen .	KXT?2AJ
kündigen sie	08tJFE5
kündigen wir	w58<3F>
kündigt	9YMIYMB
kündigung	8Dc/_8I
kündigung .	U@ULVLD
kündigung ist	/T7=a@[
kündigung muss	NCdL=J9
kündigung möglich	IAdMGMI
kündigung vom	@[FAXK3
kündigung ⏎	[<=BaMB
kündigungsfrist	=EaBH@N
kč	_%)KH(O
kč ⏎	P*.PU,S
l	4QCLa@a
l .	9PM[KRS
l ¤	T:E:a??
l ⏎	WH7ME9^
l'a	?PHBQG_
l'abbonamento	JGU<Y>D
l'abonnement	]DdE<C8
l'accueil	Lj9JBJH
l'acte	WFEU@V>
l'addebito	H8[CaH:
l'agence	DbIHKG?
l'anno	V?aHPK9
l'année	<A[ULVR
l'appartamento	JQK]?F>
l'appli	bJJGRG9
l'assemblea	F@YGaLK
l'assicurazione	bCIH:JF
l'assurance	dV@J=KB
l'assureur	KaPNHGD
l'avance	cFaF<I5
l'avance .	ONXKRL@
l'avis	=@SCaK[
l'eau	IPWF;E[
l'enfant	eUBJAK=
l'entrée	MZ:D@TQ
l'ha	?5YCaIN
l'hiver	GLZ@QPS
l'ho	a7J@aD:
l'importo	G>?_[H=
l'iscrizione	[=ULFKD
l'ordre	f[B>;H>
l'ordre de	gKIHDLC
l'ordre du	fJFIDKJ
l'ufficio	XTUICL>
l'ultima	PY?JCLY
l'échéance	WQS@RI5
l'écrire	C=gLGMD
l'équipe	-SaW/8]
l'état	IOEU;?]
l'étude	ZD>S8RQ
la	SVLEL?X
la administración	]?TKBNS
la app	WFc>7F9
la aseguradora	QaE@UGC
la baja	>;kCUE2
la barrière	D]TJFI=
la bonificación	?VZLCKH
la boîte	WTYA=G?
la caisse	>Aa;aW:
la caja	@[KONGH
la caldera	=UVGXJB
la calle	@[DMSAW
la cantidad	EEH7gH7
la carta	ORD?aF5
la carte	=ZJI?GR
la casa	Qe4D9Ja
la cobertura	aLPMHJ?
la compañía	Q?NTGNU
la comunidad	h;W@;HI
la consommation	L<gOLNH
la copertura	Y@WLENG
la cotisation	f9_D9F8
la cuenta	bBVc#A)
la cuota	PA^FN?J
la de	SULFXF;
la dernière	O[WIAI>
la derrama	QFBDaK:
la deuda	gC:K7MW
la deuxième	[>@BUW9
la disdetta	BQdBJH.
la empresa	TDULUM@
la encina	R<KCRJX
la factura	VEOZ9EV
la facture	RJaAHGH
la fattura	Z6dHEK?
la fecha	O@STSLS
la feuille	QVUJHH>
la fianza	;a?X9GN
la fin	UKfB:I=
la formule	<eEIGV>
la fornitura	fLHL<MK
la galette	aLLA;XG
la garantie	IaEIKU?
la garanzia	?SLC7Ld
la gare	H:WGUKX
la haute	MaGGCDK
la hora	R;T[EMF
la informiamo	;W[MDNE
la invitiamo	jKAL<NL
la junta	V<@>aHG
la ley	i=II=ND
la ligne	BCCGaKP
la linea	JZBDYI>
la liquidación	PV=SKLO
la lista	XY5Y=FM
la location	QcEE@L<
la macchina	T>AITLa
la mairie	C@OA?@e
la mano	C=QW^MA
la matrícula	R_>Z;I>
la mitad	[SQIIN>
la mutuelle	Tg?C?D9
la notification	fLCMDNI
la nouvelle	MXUGPH;
la oficina	DeJV>L8
la otra	V9eJJNI
la piscina	IaMGWL?
la place	PO_G;EJ
la plaza	PD[?@GW
la police	bFMM>MI
la polizza	_.f<BC/
la poste	_PSK=MI
la pratica	dEHLDOI
la preghiamo	fSGADJ<
la première	Xa.BVGL
la prima	ZTMQ=LA
la primera	g4X=;V=
la prochaine	a]8FCJM
la prossima	V4^X:K>
la présente	]DKJRW;
la próxima	EIbGNLL
la période	>@fWOK:
la póliza	_PUD5F?
la quota	a5HV6FM
la rata	aE=NTOL
la reconduction	M=fMCJ?
la renovación	9JcI@E=
la renta	=P^DWLB
la revisión	HZRHWH?
la ricevuta	R@EITN[
la réception	U:]J=KV
la régler	bJFNCNL
la résiliation	[@DFWA=
la saison	DJdI?HH
la scuola	:_QI?H8
la seconda	Y9<FSKY
la sede	A99WWKa
la segreteria	@9lKDK;
la semana	><fJKJU
la serrure	MWHHZJ<
la signature	aBB>YM4
la siguiente	?;fETG=
la solicitud	=aEY=JR
la somma	^>>b.D4
la somme	O<EIbD:
la sua	@P=X[;R
la suite	O:aGVH;
la suspension	cHKKCKB
la suspensión	cMJGFNI
la tarjeta	JE[8NIa
la temporada	9QgF?K5
la tessera	Y@IAZN?
la tienda	YLHHYJ=
la tua	EP?PXVN
la venta	7cFV<LO
la última	OaDLKNC
laat	:K^JC;U
laat het	4P^YJC>
laatst	KEZZKK?
laatste	XPL>VO<
laatste dag	4]OARY2
laattijdige	]GVJ=NJ
laattijdige betal	]GVJ=NJ
lab	NPKG>B[
label	T^OQ7@I
labor	?FC;X<a
laboratorio	a:>:TAW
laboratory	Z>LF4Kc
labour hrs	^FLCRJ?
labrador	PLUG<KU
lac ⏎	@QWJRGO
lacombe	^KTP;HJ
ladder	HKP_PG<
ladi	ZSB7:UE
ladle	7aQ@?a5
lado	7TaIWIB
lads	^;C:N7Y
lady	V=QGYS>
lag	A6DS]UW
lage	SEOX;HY
lago	P;[:O@S
lago ⏎	OGSGaL?
laissez	B@aNZVD
lake	TN>2PMS
lakeshore	GEKDV@]
lakeside	8M?:LdV
lakshmi	aDGNLQ;
lamb	OR?95ZM
lambrecht	a;G=]I=
lamp	M.XS,T_
lampada	VDVGTG>
lampade	UOYK>MC
land	@K7UM3b
landkrei	?b@C]FE
landlord	0l;^O6D
landlord :	;eFDWID
landlord gas	FqJEFK+
landlord may	G;TOLN[
landlord's	GgC:5@L
lane	JGL:7?r
lane allotment	CN@F1Ig
lane primary	BBLIRJa
lane surgery	B?KKIIc
lane ⏎	WRML)<[
lang	GUI=>aP
lang .	RYEVIL@
lange	FfFCQG4
langer	G5bA@H[
langer dan	A?]CGI]
language	_YLILH@
lantern	6T<9V]P
laps	a_LLCV"
laps on	[aP?RK+
lapse	Ff<5ABE
lapse on	KNE?YIQ
laptop	QLU5@f0
larch	8a<OYNK
large	R6AC<Y]
lario	FYB?_C@
larkfield	STZSW;.
larkmobile	BAEKaZ-
larkmobile ⏎	BAEKaZ-
larkspur	L=@F^ZA
las	TOK>ACd
las :	6^K>G?b
las clas	K<HXRLV
las cuota	aCJB>KV
las h	QLZY@K8
las hora	Q[BKYN?
las misma	BKbMKNB
las molestia	K@BHPLa
las obra	RW9IWKP
las part	J4hKQND
lasciare	9WVIEHK
lassen .	<RHXBLX
last	NYJ1ZIP
last .	<]?CMd3
last chance	JKaC3Z6
last date	t6A254H
last day	>IFWTWM
last days	[cFD>D:
last lesson	Oa;ECAX
last of	=]ZDXI7
last on	T?K@aF7
last one	RWQ8Z1<
last payment	gAKJ?Z8
last three	ZcGMJM;
last time	RB@7WIX
last two	Z]?@DC;
last until	5aW@75J
last visit	W_@GAIJ
last will	7?IEFIh
last year	dP81T7L
last year's	>a>?85]
laste	cAG><KD
lastschrift	,6>5~?6
lastschrift ⏎	6GRKgMK
lastschriftmandat	pDDA2GC
late	Y.GLBVZ
late .	Z>Ba6NM
late fee	HJC?aZ;
late payment	ZEQJQE<
laten	@b:E_FF
laten weten	Va=LHMU
later	aIiK9;=
later .	P[GLN>H
later than	f5jQ-D>
latest	k%EO"XJ
latest .	f/Ra.1>
latest by	[G=BAIT
laufen	F?^LFMT
laufende	9X_E?K5
laufzeit	>I]AQRS
laufzeit bis	<<eKWHD
laufzeit monate	>XQLFZ?
laufzeitende	I:gKEGC
launch	U>G>Na=
laundry	9VFJ@Ce
lausanne	NaTCQF4
laut	H8RXS>T
lave	BW6:Ta3
lave linge	;hCD?EC
lavoir	Q@KEYJS
lavoir ⏎	DCPIaNF
lavorativi	NFdKDLD
lavori	ZTI>1?^
lavoro	XH99OBW
law	P^KS1=K
law ⏎	NEL^@J>
lawn	4NH5cWU
lawn care	<GL;SV^
laws	a=VFIMQ
lawyer	FCREEc9
lb	>eJIRF;
ld	@@LBaA]
le :	=eUTP?.
le au	iEEABI@
le avril	FOPX=KT
le bail	OMcC@F,
le box	=bSB?I<
le bulletin	Sd:GSK<
le bureau	KKKJ_L@
le compte	]?FWGG5
le comunicamo	GS@NIOa
le confirmamo	B>WFTM[
le contrat	O9nTNH*
le copie	>RGHGKa
le devolveremo	9UEbAH?
le dimanche	=?W?DaN
le dossier	^??GAGa
le décembre	QDD[J/a
le délai	P>DXVKT
le er	O(R.SCe
le goff	U[EP9EL
le ho	ZY<EPL<
le informamo	NU7?YGS
le janvier	HL@VTIP
le jeudi	LMGMKa9
le juillet	[6[C6;Z
le juin	BMaC:DV
le lendemain	P?aNLJH
le locataire	>NbOLOG
le lundi	]O[L=H;
le magnolie	W?WKFMU
le mai	A<XBHW^
le mardi	LNO>N9[
le mars	<fNI8>S
le mois	EOMaFK?
le monde	HOSKUW<
le montant	hAPF>I<
le nous	7]YU@H>
le nouveau	N@LKYLX
le novembre	d7DLPE8
le numéro	ZaBHAK=
le octobre	TFNT;UR
le par	DSCCcD@
le premier	A:Ra@V@
le prix	M?bOMNK
le prochain	=ASUSKY
le préavi	<9dHDHN
le recuerdo	RSTKQN@
le rogamo	mUFE3LC
le résiliez	JGbNMNA
le samedi	a:DFSYD
le septembre	S@<HTG[
le service	S_F?7EY
le solde	fF>GSJC
le sur	>GD:Ii@
le trésorier	B=B@bGX
le vendredi	TLZQPD>
le virement	BCIe?ID
le ¤	MEI>]KF
le à	ORNRR8H
le ⏎	La>QI/V
lead	J6JGV_I
lead to	LCL?9aJ
leaf	EME8RNZ
leaflet	D9ITDg<
league	XLH>ZO4
leak	IX?Q]7C
learn	D3J5NfP
lease	)y_)10=
lease begin	SV8G?B]
lease ends	?T[NKL3
lease expir	DHaNMNB
lease is	O^SDAJ<
lease renew	F4UOMNa
lease ⏎	;YGKGJ]
least	T=jFGNJ
least days	Y;eK=LK
leav	O9PPTWP
leav .	a@SJWL@
leav the	PYUFOI@
leav us	F.YXME[
leav your	nEG1I=4
leave	EGhWG(S
leave .	CQf78:[
leave at	C7GEWFb
leave begin	=9Ie=EO
leave it	mD?ND5=
leave the	I/a9BVV
leave us	36deP?:
leave your	3GN8eA]
leaver	>Y[WIM@
leclerc	ZV[1H8C
leclerc luc	aRGI<KS
leclerc ⏎	MTS@Z><
lecteur	G[KJS>H
lectura	MKA;QBa
lecture	7KI=DCg
leden	:Q_GFKS
ledger	LDECbH4
ledna	J@E@cE;
ledna ⏎	J@E@cE;
lee	M7T:H9b
leed	A^@HU9U
leed ⏎	UTFLZN=
leeg	I[?JIMQ
leer	]VOD<Y7
leest	=ZXICH:
left	9rDRLF3
left .	4^I3T_)
left :	EdW@G29
left for	m=S4;LU
left in	Z3a?FEZ
left of	GA^GB@[
left on	8lBDQ<6
left over	25FaXHX
left the	HUM;aE7
left to	,FV<g<d
left us	7aJWHJ>
left with	IPF]=FL
left ¤	aBRX6L>
left ⏎	Ns4P07-
legal	R@PD+^^
legale	h1JAGER
legen	.dc=::1
legen wir	:_ZC?A@
leggen	GC@CSc<
lei	NAE>Y?a
leider	ai<C%AJ
leider nicht	NhJ52DG
leistung	h;5CLGV
leisure	CKX@Y=U
leisure centre	K;ZBOB]
lekker	<ETYYJA
lemaire	RGEO9Gc
lemaire ⏎	RGEO9Gc
lemon	BBVW><[
lena	Me@V8@9
lend	;l>8:=T
lendemain	O>^MAIW
lender	?YE=7De
lens	LaONMK@
lent	XJ9R?ZI
lenz	VCMAF@W
leo	e7UN;<B
leonie	HFKK;Ha
leopold	:_Sa:EG
lerato	W[JBQH?
les	a>IBIQT
les compt	aS;T?D<
les deux	Q[AZ?W7
les factur	OIaIGNE
les frai	GR>>5g<
les glycin	YMAV@IO
les jour	a>LTGSN
les parent	NGOL^L;
les tilleul	U9LFBJ_
les ¤	S73ZbA2
lesen	=FMIDe>
lesen sie	D?UVIYD
leserservice	?L]=@[<
less	J<RXPf+
less than	>Ta[5SA
lesse	NSP[DK?
lessen	RPS<RQA
lesson	OA]%CcF
lesson :	dES@AD=
lesson ⏎	GFT@aDK
let	MVUB=@W
let it	SLW416d
let me	@WOKSRR
let op	JLFFAbC
let the	LJKS^;F
let us	_E[R%BK
let you	JiC=W::
let's	lUD@>@5
letra	YVSL:LG
lets	8oOPN73
lets you	;e[D@?5
lett	5a9B_@A
lett us	?NEHYKR
letter	T2E%nD[
letter .	g=B+EK]
letter is	?<_OZGM
letter of	78A<m@X
letter with	OAF[?J^
letter ⏎	F=J:_WR
lettera	^NHTMJ?
letterbox	WQYHDS>
lettertj	OPKL[L@
letting	H]9_J<A
lettre	@9q?WS/
lettre recommandée	N:iIOL9
lettura	P@@:*?q
lettura contatori	>?HJHJc
letzt	^@XIBKA
letzte	a^@9RCA
letzte frist	gGHG>ML
letzte mahnung	cF;JPKF
letzten	H^8ENGZ
letzter	LUN5J];
letzter tag	:KaBB^;
leuk	IW;GDEc
leur	CJV>ZCT
levante	R8H><If
level	LWTM2/Z
lever	N6@]/Z1
levi	WFV8TBK
levy	i584[C@
levy for	f;D<Q<;
levy ¤	_UE<L@C
levy ⏎	H?KORFW
levée	3DAUNIe
ley	cKDIMMB
lezioni	g*_<ABE
lezioni di	k1?=CDB
li	M5/gX8H
liability	NUW:UDE
liable	k7]=8D6
libero	<7OBQ?h
libero ⏎	@=ADOEf
library	UB-;L=g
library ⏎	]ABBG5Y
libre	,LI;9Vh
libreta	_MBAYB9
libretto	?@WKEAa
libro	5JDCIBi
licenc	9aWJ[G9
licence	VjT3NG%
licence .	TYRGPC:
licence for	AbQLGHA
licence is	^CPG4;U
licence no	X@EHWF[
licence number	aKHV<FP
licence renewal	[[CJAL=
licence ⏎	]]=9RM%
licencia	AdU>GAF
licencia de	=a]F?D;
licens	]VC<R<G
licens ⏎	aN?@LAR
license	Ue@@7U:
license ⏎	ElHGDD0
licentie	;YaDLJ;
licenza	:d_E:A@
lichtbild	Dg?KFM;
lid	]La/JM.
lid .	OAbNIMF
lidmaatschap	W?cMAM<
lidnummer	K_=D:VA
lidnummer ⏎	K_=D:VA
lieb	VCA@]E>
liebe	OOA^O-J
liebe eltern	NPW<SAN
liebe familie	XLNSJ@@
liebe frau	Pc?W*@L
lieber	FaKaJ60
lieber herr	Wd8O8DC
lieferschein	<7>c4<R
lieferschein ⏎	2:>c5=S
lieferung	O+TSH^D
liegen	SMJX9ZC
liegt	UXIN4JQ
liegt bei	WKOJ2CZ
lien	bGI5,QW
lies	EENKaND
lieu	F7FAaXS
lieu de	:ZDRMa9
lieu le	N7Y=a5D
lieux	GaA]EG?
lieve	C4OCNDe
liever	PMhC/D1
liever in	aMHMGOL
liever niet	=S^I?I>
life	4I.^GRc
life .	D.FLGSn
life assur	<TFWOIT
life assurance	P<IHQNY
life cover	[bBD:G;
life ⏎	>^:OJSN
lifeboat	0AHTZDd
lift	a"S*OLd
lift a	V,YAZ?U
lift maintenance	L?aOMN>
light	FLD;TaQ
lighthouse	SIZ<U?O
lign	O]QLFH=
ligne	VOIJN3P
ligne .	W6]WQA5
ligne ⏎	cFCBAGY
ligt	J=TAHAb
lijst	<[VCXG8
like	R>Y*GMc
like .	G525.am
like a	/a/@]YR
like it	Y?]:T6T
like the	Y/e]=E5
like to	EJa=0C]
like you	<^ZITH8
like your	W1XDCZS
lim	PDXMM>U
limit	O_N@/a@
limit .	QOE:1aO
limite	cSXM1E-
limite de	b?[T<C8
limpieza	h3K:D:T
linde	TU9PHAY
linde ⏎	N8>UPC]
lindenau	]@@U:LZ
lindenhof	kI@2P@K
lindenstraße	A;BCCEh
lindenweg	B;:PeBG
lindenweg ⏎	FDDRaC<
lindgren	<9KR>Gg
lindqvist	UIO/RRO
lindqvist ⏎	?KL;fGU
line	HR/>IQa
line is	NU9WEHT
line ⏎	@^B;?9Z
linea	[X9:HR7
ling	BaKUKD;
linge	NcG=<MM
link	?5I@;uP
link .	F[WB8a;
link ⏎	E<ZNUFS
lion	ED@:9Rg
liquidación	YK6]EQD
liquidación de	W7:ZJSL
lisbon	E=FSX:Z
list	W=N&[IY
list .	ZEX>aH:
list for	O.7>Y3m
list of	8XR=>D_
list ⏎	>BED9Od
lista	Sa5XTDH
liste	EfN?<DE
listino	hGXJ;I?
listo	aGUF>KB
listo .	bHQF?KC
listopada	eMOD?OC
litoral	aK?S9FO
litr	QEK@SUQ
litre	^JM;?VQ
little	R@<M;I_
little acorn	K6@NS9^
littoral	CB:SY^W
littoral ⏎	DE;SZXa
living	1?La9aW
livraison	F2Lg,Z=
livraison ⏎	@;He@;J
livré	SMBV4VH
livré le	ZTI[;C;
liège	@UYGRKG
liège ⏎	=UZGSLG
llamada	a>[E;IE
llame	R@THQLS
llav	;ZBaLJH
llc	L]EL-RP
llc ⏎	PUGN3TN
llega	@PZa7@A
llegada	7SOFbFR
llegado	W@]MGMA
lleva	BW[N6SB
lli	7RRDcG@
lm	;^>DaH@
lm ⏎	=^>GaHB
lo	QZXKOA8
lo contrario	Z,i=LL?
lo de	L8YY;JP
lo dica	3WSE?EO
lo hace	bUGL@NB
lo que	RaDRID>
lo stesso	O>ULXLC
load	]0a^8BN
loan	GI7=UJd
loan number	NSND>Ma
loan ⏎	UGKWQ:D
local	>O:@OaX
locataire	L^ZAKD2
locataire :	aSTG9I?
location	NdX:*?>
location :	KcJJBGJ
locatore	?cHJCL@
locazione	:kBI>J8
lock	RcP)VP0
lock in	JaM<:^/
locker	K[O6^@1
lockridge	bi8R'*>
loculo	TYDHWH?
lodg	]/>QUU8
lodg by	n@C;HF:
lodge	Qa=NV1>
loft	G>=MSaT
loft ⏎	MJLSWM<
log	RaI<J=A
log in	SaJ@LB1
logement	]LMOL@K
logement :	Z;XXAJC
logistic	<5JWRHa
lohn	A_=LDET
lohnabrechnung	;BEeD>@
lohnsteuer	609j:;O
lohnsteuer ⏎	@AKaHIF
loi	aKRFJK@
loire	Y4MAaCP
loket	RTNV=HI
london	@UP?dAC
lone	LUBUP[9
long	ISF-SPV
long .	Cj9LGF=
long as	JCU:Y5^
long term	NCLIDLa
longer	Bh@DcD3
longer .	I_C:[BC
longer be	JeFMJJ<
look	NU<WC=V
look after	K[SLSB?
look again	B<JMVGa
look at	*a9ZBEY
look for	IUK_:GD
look forward	ZQMG:DU
look out	X;Gc6I;
loon	_@Da<H;
loonheff	<?Gi=F?
loonheff ⏎	A@HdAH@
loonstrook	>EJcBHF
loop	HVNH?WV
loopt	@hV:AN0
loopt af	?r@;0>.
loopt de	^>ROJNI
loopt het	A=iMCLC
loopt t	>9P>Va.
loopt tot	GgPJC?F
looptijd	2a_BIF6
lopende	=0uJ>K9
lordo	2=Zl:B<
loredana	TY:H@HT
lorraine	RAI<WKS
lors	@HVIEDa
los cinco	OKQ^=H?
los interes	[<ZHGKF
los primero	?MQGTTU
los que	I=aJMKR
los vecino	NB?JSK]
los ¤	b>9?VC8
lose	CS8JM1a
lose you	=aC?[B7
loss of	Q=WMEJ[
lost	ByO2<;G
lost .	Yl93G8.
lost property	R=XADMX
lot	a=UDTND
lot .	MG>R5cB
lot ⏎	]HU9M6M
lots	h1<K1XG
lotte	WaTA=D=
lou	I2X8a6a
love to	aKN@BU9
lovelace	@j=F8KB
lovelace ⏎	@j=F8KB
lovely	aCMJ[:C
lover	82F@>n9
low	Q/JTCS[
lower	UO_T9KE
lowther	=ZMa?DM
loyer	OaM4MT5
loyer de	a9OBPHN
loïc	TXUJAE@
lp	2SH]OAR
lp ⏎	3RI_JAS
lr	SbGENH8
lr kxd	SaIENJ?
ls	UVH?WJQ
lt	XfAI=H;
ltd	LEM]M<O
ltd ⏎	KAHgO@H
ltda	ANW@:Ja
luc	^G_=D;;
luc ⏎	g7OQ:H:
luca	>bHPN<L
luca ⏎	B^PJ:IP
luce	VTIAUC:
lucia	9AKVZL]
luck	39HcZEQ
lucky	7FKSBf>
lucía	QBOO>I^
ludlow	SJPG=[N
ludlow ⏎	ZWJKGV@
luego	YJ]A5EG
lugano	aMWG:K?
lugano ⏎	aMWG:K?
lugar	VZDE:FR
luglio	F]TD8CK
lugo	R[>GHDC
lui	SH[UP@?
luis	PP?FZHM
lukt	dFMK>NF
lumen	FZA^OJ9
lump	B7@eX>K
lun ven	G:RGZH]
luna	Th5=6:L
lunch	6<>:9^q
lunch ¤	>KN<=fA
lund	<K@:VS_
lund ⏎	D@FBXGa
lundi	PD_O@=S
lune	PF^O0;X
lune a	SRLY@JE
lune de	V3a=:AU
lunedì	<AV;HZ]
lunedì gennaio	8MdI=JU
lupita	X@[I>BY
lust	=R[[AK=
luz	WT>BGOU
luz ⏎	TBLC;L[
lycée	F>ERZCZ
lyle	>=RB^XX
lyon	5RGGKHh
là	HB_7KNV
là .	7EUH?T^
länger	NIT[8LO
länger als	RQL]=N?
längsten	f_H==F:
längsten .	iKDCCMH
läuft	;ga;96H
läuft am	SZM=T@@
läuft bis	<1xIBIK
läuft der	NO^J=MA
lì	nV3ILI>
límite	aKW<:FN
límite de	UXNB2KW
línea	@35Qa:a
línea ⏎	E6=OV<a
líquido	4=Hp:A=
líquido a	EEKaEJE
líquido ¤	BFMbBGF
m	I[?GEKR
m .	VV>HW@G
m februari	L8N<X4]
m n	CMV:_GD
m pesa	S;DaW:1
m ¤	P9HIOE^
m ⏎	AaG[:JD
ma	V.F8BHg
maak	sQ2M0@F
maak het	q>=B9F=
maakt	^@GFJFV
maand	IM[[%?K
maand .	?LOb.@U
maand van	P?_LFL=
maand voor	CT^NLL=
maandag	N>^=NQI
maandag januari	KLY>SU?
maanden	XcM@LM,
maanden .	ZNUHAW8
maanden na	aBPNBNK
maanden voor	N5SK^M>
maanden ⏎	Vb=LELB
maar	_4DRc<@
maart	<O_Q?:Z
maart .	BSEEQ8_
maart en	TVXKCL;
maart ¤	ODIW?VD
maart ⏎	RYPQ>9M
mabel	DW?D^EC
mac	;aX?<FQ
macchina	Q<IHRK^
machen	6f]O5A.
machine	1[O:I3a
machine ⏎	>WRIAJW
macht	fU[23@6
machtig	X>GG]I?
madam	DiHO<[-
madam ⏎	PWLT=]9
madame	Pa=KFFW
madame monsieur	HJ_A7SR
madame ⏎	JaB;SEP
made	IK4YOKR
made by	MCL]7JR
made for	:PTQZVD
made on	2WAUY=Z
made the	ZUHB^G4
made to	H=DHCTX
madrid	PX>98I[
maes	PXJSOC<
maestra	R<NC=CV
maestro	K]KZ<D<
mag	Yg6DS<<
mag .	aXBN3DC
mag u	<ePKEK:
magasin	FDR5CXa
magazine	ORIGaC7
maggio	BQV;FTS
maggio .	KK_ENG<
maggio ⏎	FBLH>[Z
magistrat	VED=Z?N
magistrat court	S;FAaCO
magnolie	W?WKFMU
mahnkosten	QD8FcMA
mahnung	e8,9dE4
mahnung und	dJANEON
mahnung vom	JI@DdK>
mahnung ⏎	kHAGCHC
mahnungen	jGFC?KE
mai .	MGX<OFW
mai ⏎	9a=BDRL
mail	D[aj?C%
mail .	RAZXS@:
mail a	XRJTTK7
mail by	8BHbPBH
mail genügt	AAfLGMH
mail it	Q>D^;DK
mail to	e-R:MA_
mail you	3HKf6I_
mail ⏎	P_:aU7+
mailbox	SaFX@D;
main	ZLJ/>Hf
main d'œuvre	cXFB:N>
main ⏎	DFFCGId
maintain	a7H;QDT
maintain sufficient	_DK<SEB
maintenance	k2XL"6S
maintenance bill	aLNNDOF
maintenant	BaOKLE8
mairie	KKICL2d
mairie de	MQJIR9X
mais	WJXEO=H
maison	@GBJAfL
make	hPBBHAI
make a	Pd@CJ>9
make check	eNOECNG
make it	^8FU7TG
make model	EdNKHN>
make sure	fQK8P@2
make your	f>FD=FW
make ¤	V?GTXA=
maken	L::aEDa
maker	0]K:Qa7
making	DSI>>aG
mal	V<^RTB%
malabar	>WB<BJW
malati	UDBRVK?
male	S9NT8Hb
malerbetrieb	gAHU:E@
malgré	dB>J<LR
malgré nos	^CCJ@LU
mama	c75V/6S
mamani	[SUN3CD
mamani ⏎	_>GSCLA
man	_*KL"T^
man .	^>FBB;Y
manag	@VGHXMO
manage	hOH?:HC
management	TRH<OLT
management ⏎	aZ=L2U>
manager	>QSKSTT
manager ⏎	JS[UQL:
manca	TDYEVD9
mancanza	PRZG7MS
mancanza di	GAeNHOK
mancato	V?^MDNH
mancato pagamento	W@aMDNH
manda	V9Ia@EQ
mandamo	X9?WVH@
mandar	QaE9AMV
mandat	Z=M8^S0
mandate	2KE9cDS
mandiamo	WTQK?LI
mandir	iXE@AA1
mandir college	a[IBBE8
mando	M6bN4[9
mano	RSHIIa0
mano de	a<R?PC=
manor	Y;KDB^I
manque	u0.J):S
mantenimiento	MJ]HRI:
mantiene	;FXKXMW
manufacture	h:HD8;[
manufacturer	=GJFPHe
manufacturer's	AUGCE^?
manutenzione	CL_H<SK
many	<JC)XPg
many thank	E?PI^DQ
maple	a[<1HMH
maple harbour	XVEB<UU
mar	SQ>/;P^
mar :	;UDG>GZ
mar ⏎	W_5/>QK
marc	UE@KXLR
marca	VaVI:K8
march	MYQ94Sa
march !	Ga:874a
march .	F_a=BQJ
march :	K@>6M=g
march ;	EBYT6<]
march and	5S^HEj8
march at	X;aH.5T
march for	:E_GCSR
march if	Z7WHGAa
march is	5LA;i@L
march or	JH?8=@f
march so	UFOY<EN
march the	OT@X<Y:
march to	SW=34QV
march unles	]f;9@A0
march will	^HBYBX5
march ¤	Y;IaN4;
march ⏎	@gF1AFa
marchetti	[QH9S?I
marchetti ⏎	UMI>WIH
marché	56U7]7g
marco ⏎	GMNH;M_
marcu	MEQM/5e
marcu ⏎	OVZMFI9
mardi	CEZ6?/g
mardi janvier	P1Z=:;a
margaret	Rg.B[%7
margaret kowalchuk	:WN@dKH
margaret ⏎	GTFXZ?4
marguerite	LRI:dFA
maria	:VD=a;U
marina	FJQ;-a_
marina ⏎	aEFG=DZ
marine	5YHCDGb
marisol	Ni<IAGL
marisol ochoa	:iBAGCI
marisol's	Q[K[E;?
marisol's cake	N[JaI;?
mark	;XRZ>>W
market	LWWVFV7
market ⏎	_>E<?VA
markt	=TXTW?M
markt ⏎	FWPDa@F
marktgemeinde	QOMO9FY
marktplatz	=:IRQX_
marktplatz ⏎	G9BHTKc
marlo	XIX?9HS
marlow	?YIMFXZ
marque	HYGD]F@
marri	0B@U?@p
marriage	I3H7_Ac
mars	DLWZ;,U
mars .	ERaEE/L
mars au	DJICBAd
mars et	DNZHWC<
mars kr	O6:g0=6
mars à	TFZI>IQ
mars ⏎	QIIAS9Y
marsh ⏎	IRZX:BL
mart	Q-Rf9RC
mart de	+BO^E=h
marta	^T<QM9L
martedì	VLK2QLR
martedì gennaio	URTAS?7
martin	7L]T<?^
martina	R9YTQG9
marzo	FMJBF>j
marzo .	>ZO7W<Q
marzo de	6aFKO:]
marzo e	;FJK;Jb
marzo si	b=TKAME
marzo ¤	[7NW7BK
marzo ⏎	BL5IYRZ
maschinell	G:XZMHP
maschinell erstellt	G:XZMHP
mascota	G^QGNE?
massage	5lHDBV4
massimo	HScICMB
master	a;T>WA5
mastercard	J3L9k@4
mat	AF=XUO[
mat .	>L=ZX@[
match	R.?_REJ
mate	QF8;QYV
mateo	Y]K5D=F
material	DI<OLYa
material ¤	RGMM;@]
maternity	>V@l/>7
maternity pay	95Hi;CM
math	98<M,]k
math :	;ENBEHe
math tuition	SHL[:IA
matin	BBQYV=P
matr	9Raa6EF
matr .	9Raa6EF
matricola	?dKM>AF
matricule	VELCWK?
matrícula	ce:K7S)
matrícula del	YN?ZBKB
matteo	[@W?:DY
matter	a&R8WWH
mattina	HLDZ5=X
mattres	7JCNYMZ
matur	6^[c48&
matur on	.aXb=?+
maturity	3a[]@:8
maturity .	UOYTEG8
maturity date	3ZP[:DN
maturity ⏎	TNSEWM?
matériel	aOPE?I<
maureen	NbU]F4+
may	RTH:>Lc
may .	LiL9@IG
may and	8=W?]Ya
may ask	E]RU=AN
may be	^P@/*Q[
may cancel	K=gMCLK
may concern	C<LIFMf
may end	2[THFGL
may follow	jFNI8KB
may have	J^F@POH
may i	X]LCFH;
may lead	dHMIBHE
may need	=EC;;_W
may not	^^GDCE>
may pay	^DME<DV
may so	9AUXCCa
may take	X_EY?J6
may to	[JHOM@O
may we	a8JUXA7
may ¤	h?IPFD2
may ⏎	CA<QEVe
mayo	LB];TCR
mayo .	XTHGQL?
mayo de	P<aDWF5
mayor	N<L>DX]
mayor ⏎	^FXE=GN
mazda	_<=EXU7
maître	hI9;P<D
md	BGEHRHa
mdm	KWTUF9J
mdm lim	MIa[CH@
me	~@O"FL<
me .	OXX=0AT
me a	FJ_:H>[
me before	]8WA=YP
me by	r(S)>T?
me know	2TSJGZO
me la	[]G;=EB
me li	c@:HUD>
me lo	kOK:9>9
me the	KT=B]@G
meal	F8CSIY[
mean	_i@D9,H
measure	99BW8UZ
mechelen	?8OZaH=
med	1V3%o.M
med .	O<75b5N
mededel	n138F=Z
mededel .	gB?KENH
mediante	JL[I?MT
medical	JX93MMa
medical aid	Z?L7QLS
medical center	c?JHJJE
medical scheme	a3SKGA[
medical ⏎	>>KAaaC
medicare	M7DMO5h
medicin	DSNH@Ma
medico	_a8?FDK
medien	K<IBAE]
medio	^GV=JHN
mee	J6Y7@8f
mee .	<PCHZIZ
meer	Da</cHO
meer .	Fc2A^H1
meer te	848<kIW
meet	a%@6GBp
meet is	R?FGFK^
meet of	TGJ=:Gc
meet on	dDV?PBE
meet you	89GBVaW
mehr	>cLEaL8
mehr .	]p;=5D-
mehr ?	>LgJBK>
mei	RNKK96a
mei .	U[W:CD4
mei ¤	I?G^IFC
mei ⏎	EIS@=E^
mein	d5VEFJ4
meine	a2GW8BH
meld	YXPHBK=
melden	G_F:LDU
member	G?CaFE]
member .	a5=F5>e
member :	.L:aF@[
member are	G?G]HEL
member in	^@XJHMA
member no	9cJH>JO
member number	KFKJIKa
member of	V;?JWDT
member who	F7aUKCK
membership	UcW.M%E
membership .	NBaIRI>
membership is	WOM@.EZ
membership runs	OEgNKM8
membership will	;bVIIM<
membership ¤	ZD^A?H@
membership ⏎	]e:F99L
membre	Z_TE>C;
membresía	S>aKBME
memo	cQE=FBH
memorial	RBDWY:J
mend	a4CR>3]
mend .	WCLY>LK
meneer	Aa<MK>[
meno	S@XPETK
meno que	]=ZLCLB
menon	;AHWDIb
menor	AZZJFJ@
mensa	ZL57Q7T
mensen	KT^NJM@
mensile	4fLCO@;
mensual	%Q]]LCP
mensualidad	SVCYAI?
mensualité	B@]TTJE
menu	P@c6IKO
menuiserie	TIN<9^A
merci	O1GIe<H
merci !	a<^IAG>
merci .	@@YE_KO
merci pour	BFH?dGI
mercoledì	:NRJHPa
mercoledì gennaio	0FT:MV^
mercredi	X:X>>Aa
mercredi janvier	UCZA8DX
meridian	;NL>ZI^
merlion	9_DX:BY
merry	<AIOf=7
merten	S?AW>CQ
mes	a?[@B6N
mes .	>]YBS:1
mes ante	N7SMCMX
mes de	TCRD@HY
mes ⏎	GIeIBI@
mesa	UOMA:VW
mese	@RXJKWG
mese .	NKT?ORL
mese de	X7aLEMD
mese desde	aEHOJOK
mese di	G[EH:JV
mese más	81qMEKH
mese salvo	C?eNJMG
mese sin	I<YGTWE
mese y	C7lKDKA
mese ⏎	HK;HMa[
mesi	=L_UE^2
mesi .	THaS-CI
mesi dalla	W>ZJIMJ
mesi di	I^PH?G6
mesi prima	X8_DTD1
mesi ¤	=;^FA]F
mesi ⏎	F8^E4eD
mess	[BI:]I8
messag	ba?C5DN
message	=Jd;b5A
message .	aFX?XB2
messaggi	=_TJ<B<
messaggio	;:Wb8Z?
messe	6;D<::m
messr	WVG:VJ@
met %	>IVJYIP
met .	I8W?aF=
met de	eCAa*FH
met december	XV=THFE
met een	LWVBQF5
met februari	8WQ<Pa=
met inachtnem	IPaNHNF
met januari	a>QFQTE
met je	>QQLEL[
met maart	VGLFaH3
met mei	>eVC7NH
met ons	<HiLBL@
met ¤	[>H??]?
met één	T<bMJME
met ⏎	ZJNT@ET
meter	ZNKBT3O
meter .	_VZ>UD6
meter read	]:FU&Fd
meterstand	[M;EOGa
method	=Q;Le?T
method direct	.^DJjB?
metro	P@EFWAY
metton	aMGMHNL
mettre	a8dIFI<
mettre fin	Z>^MJNC
metà	WRAA:?]
meubl	=RSTCET
mevr	V65MWXK
mevr .	S87NXXL
mevrouw de	@?P@VI^
mevrouw hoekstra	=PKDSZR
mevrouw s	CFIMbOJ
mevrouw ⏎	Va9D>[?
mews	KRL@^J=
mews ⏎	EUMC_K@
mezzo	;GaCZMH
mezzo pec	C?hNMOJ
mg	MWCO36[
mh	GhIGHJ@
mi	_;KRN+R
mi .	27S^:@R
mi chiede	Y?QJ<KW
mia	L<@@bBR
mich	jZ<G:K<
mick	5BFX>@c
mid	9>G?YDg
middle	PJLZ@EQ
midi	ZaUQ3C-
midi .	XaCKAJ?
midland	QQRE?]=
midnight	IN5;CiE
midnight .	>JFF>Gj
midnight on	aY9G>]9
mientra	PS^M?NE
miete	JUF"Q7a
mieter	<WSZH?N
mieter :	?8VYUHV
mietverhältni	EcO>FJ7
mietvertrag	EeCNDA<
mietzeit	RVTLEK=
mietzin	Z6X@LDV
might	dYV8=>;
mijn	WOKJC>V
mijnheer	Q;SK[MC
mil	FAQ@TLX
mila	OAH[<CY
milano	ZU>MIZG
milano ⏎	XV?MIZG
mile	7a;GF,a
mile ⏎	5NG=R;c
mileage	ATKj,BS
mileage ¤	FEJj5F8
milk	e7CH-FW
mill	OKPV-Fa
mill lane	XRF=NHL
mill road	U9HKHKa
millbrook	FYFaWB7
mille	^EH9N?S
million	8?:KJmJ
milner	aBJ:LAI
mimosa	[?ZEGUG
min	eEH&LTG
min .	aYE>6N;
mind	XOW)Q0L
mind .	U7VDBBW
mind ?	TXJKSJ9
minder	?_LVDIA
mindesten	DLWRWY:
mindestlaufzeit	?4nHOF<
mine	H[SO:8[
mini	I.K8LaZ
minimum	aaU/:CI
minimum payment	kHK8@G=
minimum term	1gU=B9L
ministry	=WC]:ER
ministry of	=UC]:EU
minorée	gGEJDC@
minsten	D<fKYN?
minuit	JfRA3G6
minuit .	AhNF6G7
minut	"EBEFKx
minut .	RSD>8PU
minut and	CCIMLKe
minut before	;;M=aBW
minut of	.AK>?Sn
minute	0S@@?cR
minuten	;PKZ:D_
minuti	6QDQ9W^
minuto	J?MXC[D
mio	U>VIQKM
mir	mG>L-;J
mir bis	l>I?CG8
mir das	VQM<GKS
mirador	@RUSUU<
miramar	?B?JXN]
miramar ⏎	ECBJX=]
miriam	XFK@QKU
mis	DXTF?VS
mise	T:FbHME
mise en	U@>YLON
misma	?XTa;J9
mismo	JeCBM@G
mismo día	W^HHCM:
miss	QH@Z>JW
miss .	BaPSGLA
miss a	]MBE7Ca
miss the	GTIb6W<
miss you	LNC6YVK
mistake	^EG>_FC
mit	:YOVTII
mit %	bONMEJO
mit .	WKVM3EQ
mit ablauf	K]<POJO
mit beiliegendem	kG?HAMD
mit dem	1_HZFAS
mit der	@UKI]CK
mit diesem	UYLK?TE
mit einer	G3aFLRK
mit freundlichem	F^<V4LW
mit verwarnungsgeld	jFGC>I5
mitad	ZRTIHM=
mitbringen	END;<Ee
mitgli	NeV5J80
mitglieder	RQ3VR9T
mitglieder ⏎	V64[WBL
mitgliedschaft	BNaBG@I
mithin	bFBQBD?
mits	T9^JTL;
mitteilung	89RgD@@
mittwoch	LLVA+5b
mittwoch .	MAUM5:_
mix	:aMCNDM
miércol	S8]C>FZ
miércol de	U@SHAM]
ml	JDG<d=8
mlk	I;JKAU]
mlk day	I;JKAU]
mm	GWPUD@U
mm ⏎	NUTXMD5
mme	FDDFPQb
mn	GSVV@LR
mn ⏎	GSVV@LR
mnd	5DaB8Ba
mo	?ROXZKC
mo .	D<Ta?DF
mo do	KWVJUK<
mobil	ORLWTF=
mobile	HGFD[/]
mobile :	9]=Aa;I
mobile ⏎	IA78bJU
mobilfunkvertrag	AbL<?G;
mode	9GUGtC,
mode :	J?KEiG5
mode de	?FWHbMI
mode of	GaLPWN>
model	AXIA.]O
modello	XCCV=UR
modem	F8T<aX<
modulo	<4QV;>^
modèle	DfLGII=
moet	^YMDKK4
moet er	UUHLTN@
moet u	P[6XTID
mogelijk	OV[LHN?
mogen	RRG<3XU
mogen wij	YQRH;HV
moi	]5FRNEP
moin	YGiJ?P3
moin d'un	Ma@GVNA
moin de	aNJB>CT
moira	8QUV>LX
mois	2YaGQIF
mois .	ET]KDQ5
mois de	?SZVSA1
mois et	PU^M?K>
mois pour	FQJU^L<
mois sur	dPDFDK@
mois à	RDeJ?J?
mois ⏎	0Z_A?GR
moitié	SVHDE[;
mokoena	aM;KS7B
molestia	R?AGNK]
moment	O?UKUHT
moment .	>ONTP>X
mon	G>DG<Ko
mon compte	Y;XDTH?
mon jan	X7GA=:f
monat	JVZDE/N
monat .	M:LX<<]
monat nach	a??ETLA
monat vor	KH[OVO?
monat vorher	D9aI@FM
monat zum	UJWJUN>
monat ⏎	:>aXUID
monate	HQmFHF&
monate .	R<lR>I/
monate lang	MZ@RUKB
monate vor	VQZK<M:
monate vorher	E3aL]J%
monate wenn	AHjNHO:
monate ⏎	7V[DMU9
monaten	UTTPCH=
monaten zum	QH_KFM9
monatlich	I3Rb+9[
monatlich ¤	NHP[>IF
monday	a4Q7INW
monday april	9REDSL_
monday february	8DXEJW^
monday january	l'M>K>M
monday march	a.[;R6Q
monday th	dXTG@E7
monde	HOSKUW<
money	r6FVFJ7
money .	7UAVU^I
money back	NYOI;<Y
money by	u1;GB>0
money in	XLJ5JTQ
money is	T-ZTFSH
money on	iM?978G
money order	oAD?I?;
money out	:HbCA@a
monitor	X]OPG7)
monsieur nos	M?YLBMZ
monsieur ⏎	UIX8LLL
mont	a=YGI>?
mont ⏎	aAVGJ>:
montage	F8C=W?d
montanari	M^LCV@>
montant	^-;QW8E
montant :	@=La^G8
montant de	aKEGQNE
montant ¤	UDDOT==
montant ⏎	f=ACKJ<
montaña	;aUMOEA
monteur	;@HBR@f
month	QV_KCL6
month .	7XMSS]C
month :	QRCJ5N[
month after	a0X]?L>
month and	[]P,HAE
month are	H[RKPM>
month at	ASe<O@?
month before	B6_JXEN
month by	^E@KUJI
month commenc	GaKNMN@
month end	t0CX,;9
month for	DF/M0gO
month free	TO@EB]<
month from	Y?[WQCE
month in	EMaGHIK
month is	RKQ]PO-
month notice	4baHAH(
month of	IYeV?;,
month on	E;cG9]R
month payable	<fKJJM?
month so	4YFc=X9
month the	RVIV9IF
month to	NXJS=6U
month unles	N=TNHJY
month until	KWHE^D<
month ¤	mCL6@N5
month ⏎	EAlH=TQ
month's	K.O)b9c
month's notice	C/NAaCb
monthly	IFLD?0t
monthly direct	SDB>fD/
monthly payment	ZECEI?]
monthly rent	8aKMXML
monthly ¤	<E_I>IX
monto	Q;B[QIB
moor	iW@;F?B
mora	oS6>EIE
mora .	aF@KXMJ
more .	L[A7R6[
more ?	W<bKDI@
more and	;a^FDF:
more than	U:^a=MH
more to	:Q@ScJ?
moreno	P:OGSM]
morgen	VTZGFI;
morning	h<G>:CQ
moroso	gLFK?OH
mortgage	Ka7)a/M
mortgage company	IILDhI2
mortgage ⏎	M^GC9?U
moss	;+5aLRc
most	UXJW2JL
mostra	8@EDD:h
mot	MdS?H33
mot runs	DhEJEH>
mot test	KbDFB?2
mother	O4K@GYc
mother's	R<NIHaT
motif	C:^MJXY
motivo	AAG>^Db
motivo :	LDLGAJc
moto	a_:TAK=
motor	YK6:I[P
motor insurance	UGQX6HR
motor policy	fAF6TC=
motor vehicl	JLHC9Ga
motor vehicle	<QLJ]LW
motor ⏎	aN;=S<J
moulin	]BIJE<T
mount	<GSFMg/
move	1]Y^7DQ
move in	aON>F8Q
move out	@dV>YD-
move to	-ScUP8L
moved	YLJU+,Z
moved in	eVI99GG
moved out	GPJb8L>
moved to	SPB8S=a
movilidad	<aFBXII
moving	6VdEGU?
moving out	VX[E<L<
moyen	cERBML?
moyennant un	AFfNJNF
mq	]:FKD[:
mq occupanti	^GJW:JF
mr	La0NQ@T
mr .	5NOBAc^
mr a	GjJIG=4
mr abara	KEPEFGa
mr and	OZ7QWU5
mr ashworth	Gn.KHLF
mr b	8PB:3[]
mr d	TU:[PI>
mr mrs	ASV2RYO
mr okafor	4.L@aDa
mr osei	R@@Z8J_
mr p	KOC8[MQ
mr r	=^Me:K:
mr rawcliffe	eFK??Q@
mr s	TSHLYD5
mr t	aIAEO?O
mrs	OL>RbL=
mrs .	OJNCS<Y
mrs a	JLI8aAR
mrs adeyemi	EJSIeL5
mrs d	S>BEQe=
mrs e	DMW>aL?
mrs f	4>UEcFQ
mrs hale	cFKEB5Z
mrs j	[VU<MU.
mrs m	gHMGEKC
mrs oldershaw	aJNKING
mrs p	?^6B[DS
mrs rawcliffe	SFKZ9Y4
mrs winifr	;_IRaC9
ms	>a4FW:Y
ms .	MQMU>TO
ms a	oFJ<:I=
ms r	AD<KJLd
much	PL=HXQN
much .	aEB>dA1
mud	[<J>[IO
muddy	SBM9XTS
mulhearne	eU2a903
mulhearne ⏎	aZ:T<7B
multa	aGB;VIJ
multi	9]QDAHY
multi trip	?aQJJI:
mum	BY=0^NK
mumbai	>]B=QHR
municipal	gIK<P9G
municipal de	[FCD>D[
municipal ⏎	VU?IQJQ
municipale	KR@AY>O
municipalidad	^X=AHC4
municipalidad de	OaFJ@IB
municipalidad distrital	_HCDNH:
municipality	[GI;SEO
municipality of	S9K?UGZ
municipalité de	@_IIXJK
municipio	6PDFBHh
museo	Da2NK3a
museum	Fk9P>;K
museum ⏎	9aAY?FF
music	EOa=O6N
musikschule	e]@KF>+
musikschule ober	P>YYEL?
muss	Z(hEAU?
muss bis	Z9f<<A:
muss ich	Z>FJFLU
muss uns	K<aMI[A
musst	FOPG?K]
must	m[V4"U<
must be	xTD74I;
must come	<cDMCIH
must give	XP3MHL_
must have	SP[L:4K
must pay	QDPUC[8
must reach	V8d:1@L
must receive	AJaGCZH
must tell	7B[XVGP
mutua	>KR@^A[
mutual	Pa[>G9=
mutual bank	QEa=<CU
mutual insurance	IhEB;K4
mutual ⏎	BbMAUH6
mutuelle	PW?QUBF
mutuelle des	BaKSLBL
muy	aJLP4RQ
muy señor	VSWJ?OG
muy tarde	^IUL2SH
muziekschool	eNVG8D;
muziekschool de	gQKI9E>
mw	Ef0H4TO
mw .	Gf078TR
mwst	rA?2HH=
mwst %	jDC:;AF
mwst .	aQKALP9
my	dVC';QM
my account	k<U7:E=
my last	>]ED>BU
más	g4RDNRC
más .	ML_DQK6
más iva	?XPLFNU
más tardar	m4aO)@?
más tarde	McGL@NA
máximo	]TQH?LD
mängel	B]QWAB@
märz .	BSNYL=O
märz bis	H9JZSGY
märz uhr	G=JDYBa
märz ⏎	O32>7Yb
médecin	RF@KDYZ
médiateur	O?dOLNK
médiathèque	9@><=>i
médical	IdBFGJP
médico	QaNZ;G4
ménage	b?PCKD>
ménage de	bEHEBGF
même	DIg=V<B
même durée	DIaONPI
mí	b;JFRI=
mínima	A@FKOMc
mínimo	Q=aJ=XH
móvil	0SOAhUH
móvil ⏎	;?UFcJF
möbelhau	BGIQT]=
möchten	CYg73@1
möchten sie	2Uh>>C'
möglich	ZVNB-FQ
möglich .	]^5H:MK
möglich bis	P6dEEZ?
müssen	>PUMJ6X
müssen nicht	4;;U_I_
müssen sie	RQa<;;2
müssen wir	W[BB>IR
müssten	ch/@?H8
müssten wir	_];ECJA
n	CfDRPAF
n .	D[JaVL&
n a	U8FYYBF
n b	_TJKJM@
n c	X5ET]LB
n de	aVJGHD>
n g	NAE8]GT
n v	RYNZ-VE
n º	@fK<K?P
n ⏎	DgT=F5Q
n'a pas	Jb=OCUL
n'avez	@D<LkBW
n'avez aucune	NF?TPK]
n'avez pas	aIQI;LE
n'avez plus	@CMJcM>
n'avez rien	1MENcG[
n'est	XdEMD@@
n'est pas	f[I?>E8
n'est plus	R]PJBK:
n'y	R]ML@M?
na	LHJZ_91
na de	TTI?SRF
na het	a6GK[LC
na vijf	I@[MZNG
naam	SgS4G7&
naam :	QaEGFG;
naam van	UZIEOJ@
naar	P2]BLRO
naar de	WLX>GW2
naar een	bBEHVM>
naar het	RWWJFK>
nac	ZVHG=DR
nach ablauf	cTDIAM@
nach dem	PQ>H-<]
nach den	@Q^I@IN
nach der	C8VPXEV
nachforderung	VS?JVH4
nacho	K^8BYJU
nacht	MXCKWX1
nacht van	JUWL@KE
nacht ⏎	QTCO7a>
nachtvissen	8iBA<E@
nachzahlung	Q28g?5-
nachzahlung ¤	R9=[J9:
nacimiento	9VKBWFS
nada	)=]Ly4;
nada .	K>HaV=J
nada :	9<fKXLF
nadat	jDJK>MG
nadat deze	cJILENJ
nadia	XV>:I@W
nadia ⏎	aN=FSK>
nadie	RVW:LGH
nadine	UUVPAN<
nagpur	N>NTRNW
nair	<NP@AQc
nairobi	e0DX4TC
nairobi ⏎	e8H[9:8
naissance	WbKGIK9
nakagawa	:ORFaHH
namaste	adE;:67
name	+g66=Ml
name .	Xd7I?V1
name :	*_A@J?d
name and	Z9C@8?f
name for	;<JDEba
name in	7NH=?Fh
name is	@h:LFEG
name of	T;JFZE[
name on	aON<7QK
named insur	F_IHRK>
namelijk	@cGLGJ@
namen het	U@SMFNU
namur	YXT;QA3
namur le	Z@>G]KC
namur ⏎	ZSQ>TC9
nant	RDKXSE?
nashik	>=GbREU
nashik ⏎	?AJbTHH
nata	ZODONE;
nata il	ZPDPNE5
national	GUAc7KJ
national insurance	@GIaFKX
nato	PSB@8Fa
nato il	PSB@8Fa
natural	oUFJ-AB
nature	]<IW;HU
nct	M_SJHF?
nd	^G?P:NJ
nd february	O?PV;RP
nd half	aEI@UD>
nd instalment	ALOaALZ
nd january	XaCHCK8
nd part	bDJIIEJ
nd payment	TKMMVG9
ne	FUM4VHX
ne pas	;?b<dJE
ne pourra	Rc?CCD;
ne prend	XYOIEL?
ne sera	>G<Ca<a
ne seront	Ha?KWK<
ne sont	YaEJHE5
ne souhaitez	F;lNJBD
ne vous	EU=AeV+
near	G07O13p
near you	<0=689r
nearly	3hUG(Y9
nebenkosten	WB5Z>H[
nebst	XEG]AK?
necesita	[NCJ?L[
nederland	OVVX9F@
nee	_bUC4F7
need	>GNFaSS
need .	&=.__aN
need a	QF^M?a?
need by	UGAAV?U
need days	P8eMGKE
need do	7HUTLHZ
need it	k9N8FAL
need not	7FCKe?S
need the	XRVA8ZE
need this	JTI=<Fa
need to	2NNPf'Y
need your	MHQ51[U
need ⏎	Ca=[=HQ
needn't	"%Iad>a
needn't do	47RJLJh
neem	aCYH;EI
neemt	b9;B^K;
neft	?JLbFKC
negozio	Tb7W;S<
nehmen	EQSVUI;
neige	@9Y<GAf
neighbor	OCPF<Ca
neighbour	Q19K6oI
nein	]I_G=L8
neither	h8D:LCK
nel	N;dNLHH
nella	EQaO?DM
nelson	>;bW?SH
nemmeno	Ih;IAJ@
neo	hF=H/7O
neo ⏎	cXBQ>?5
nergen	FM5A?hR
nessun	3QIEiJ@
nessuno	E1]CSD[
net	[&=~//"
net days	j;K1CE9
net pay	;FKr=F0
net ⏎	d<Ed.>1
nether	eBQ;<GO
netj	?SO[CLV
neto	K?Vc5>B
nett	NMMZWK?
netto	I*9~/2"
netto ¤	>BDi:C@
netto ⏎	R,/pF7-
nettoyage	_COH=KT
network	4UX;QZI
neu	TYQN+W>
neue	6OU+@Eg
neue jahr	^KVDDI9
neuen	I]_O;64
neuer	;HPOT=Y
neuf	VVD:YD7
neuter	^HFC:JV
neve	8;ZHBEa
never	VEHR-VZ
never ask	@CNd@BW
new	GLI?IaT
new addres	G:aKWJX
new agreement	CiFMKN;
new amount	/=B]a@K
new balance	XFH9YG6
new card	:X;JN8]
new certificate	EaIJaK/
new customer	D7QD@h:
new deal	Kk<:77I
new one	PZVFH@F
new ones	7i?G39U
new payment	c?W>JLC
new plan	EaNLVJ9
new price	BAaC^=I
new rate	K.^j4><
new season	I_PE?R=
new term	Ja;ICH^
new year	NAZ5@iE
news	=<GfLCZ
news !	3TEZX_2
news from	MXFOB9V
newsletter	;C_QAZJ
next	GNS;JA_
next .	Na;JQKC
next bill	EV?ObA2
next check	>[HBUFM
next day	7NaH<BQ
next door	AF@SDW]
next inspection	>RB>AEY
next instalment	fBCFHK=
next meet	IBGADDf
next on	IP9D]CS
next one	EEbSEPL
next payment	a/TX=>G
next premium	b9>VQN=
next season	<<ZIa?X
next service	2_;8I@Q
next term	KZNE?EL
next test	BmFGFE.
next to	T>HFBXX
next visit	L?HD@Bd
next year	AZdD9F9
next year's	V1[J:Da
next ⏎	8FN?>Cg
ng	XQKU?HQ
ngozi	:[C^KU1
nguyen	C_RTN@@
nguyen ⏎	HSaJQL7
ni	Gd3YX=;
nicht	:NVEZ8[
nicht !	?NUJZH>
nicht .	;B8I^>m
nicht ?	>=RGHXX
nicht an	d<DIYL<
nicht bis	m.a=.C"
nicht drei	aEaMCN3
nicht ein	XQ?KUMD
nicht gezahlt	[F=JYNH
nicht kündigen	KVXLHM6
nicht mehr	2dTK^C;
nicht mit	V7IEOXW
nicht nötig	@^5Q<KY
nicht rechtzeitig	fAVD9L9
nicht tun	4ENVSE[
nicht von	@qQ>4@'
nicht vor	U3;Y0Ca
nicht zu	:FRFbFV
nicht übertragbar	>fEDBG>
nido	^:E=S>>
niemand	S8:[OHY
niente	0KU^aLJ
niente .	32V[SXV
niet	OLKAY=R
niet .	QhAR;HB
niet ?	3H[BNC[
niet alle	aNLODOK
niet betaald	r/694HQ
niet dan	mGEB.DQ
niet door	N[7G_H8
niet eens	P@?ZJJX
niet in	YREX9LN
niet meer	@c96cAL
niet nodig	9TOGQKZ
niet op	aW5NNGP
niet te	26:WcBc
niet thui	?=B@<Eh
niet vanzelf	@iAMDK@
niet verlengd	@g4K^K5
niet voor	@dHCaJ5
niet vóór	Z=^3H:I
nieuw	)g;JQUV
nieuwe	IG_DK:X
nieuwjaarsborrel	Q;I@C<c
nieuwsbrief	;SSKJGW
night	F[<=McB
night .	M^>@JRO
night before	G@IC@Eg
night from	DAGE=]S
night in	9RLHA^Y
night of	f2E9AX?
night ⏎	MTUOV3F
niks	7R_Ma>6
niks dan	E]UBS@2
niks voor	>:W[ZM?
nil	";AP~5D
nil .	08G:fIV
nil ⏎	5NGVo9(
nimmt	a3aBC;R
nine	CTGICFa
nine month	?QV[@ID
ninety	aBa=FGD
ninety days	XP^FJI;
ninguna	BGK_:K[
ninguna de	E=gMLOI
ningún	8i(PaGO
niveau	BESMFLa
niño	=DJ<aZR
nl	DMCRZT=
no .	F^@VQ;U
no :	KJHLM?^
no abona	OD;;eE?
no action	1@?ZfBT
no card	]^1F5V2
no cash	abI=5S3
no change	EbF<@RB
no charge	A<IY(Yd
no claim	]@9@:Gb
no desea	E;^KZK@
no earlier	=bIJHGE
no exception	h?E@<G?
no exit	FZ=N]F7
no extension	>PNH<R^
no fee	N5F=S@d
no form	:1ja9GN
no further	RS>Od>0
no gap	QRaLJE<
no good	5FBCK>h
no hace	>2G_^GP
no hacerlo	WCVK;NW
no hard	9=nGUF7
no hay	J[K=[GF
no hurry	aCJXBH:
no interest	UUJA=a@
no join	9>?HCk9
no la	F]SU9I=
no later	a4mX&?;
no le	AFIGgH>
no lo	Da]_7F/
no longer	;dDOh14
no me	bSQD;D<
no money	a6O[.;Y
no more	OZ97b=+
no need	1N@aP>]
no new	8FMg;CM
no nos	QLe;@F6
no obligation	55J<8bU
no paga	eD?F<GY
no payment	FB@7^NY
no podremo	CKD:<?d
no podrá	gCEJ>NE
no problem	:9T?Y]P
no puede	S1DT@Ea
no quier	;DaJI]H
no recibimo	RAPE7H]
no refund	O]O6U9J
no reply	L=cXLIA
no responda	:PZZGIA
no school	><JI@Ah
no se	Lb1R_?B
no si	W4]DWG:
no signature	R]MFXI8
no te	=FS;SOV
no tien	?8V[PDS
no tiene	O/0eMDY
no ⏎	JZL^Y:,
nobody	?O=PaVG
nobody will	8a@ZXB9
noch	g]B:E@E
noch bis	1cC*aLM
noch ein	@]HLCMU
noch nicht	i?VD<F9
noch offen	mBF<AK?
noch zu	kIIABLJ
noch ¤	A=EaXDA
nodig .	N^LFNJ<
nog	pVD1V:6
nog dagen	WG=KaNG
nog een	7YPFZJX
nog even	:aRHXD;
nog niet	|49>-G1
nog open	pALA7C=
nog te	^?M@PGS
nog tot	N(aDQE[
nog zes	V^6J@IT
nog ¤	cC>ANF>
nog één	b?=MZNK
noi	F<XFRH]
noi !	W?GGUED
noi .	X9AHUMZ
noir	>PaWSE@
noleggio	KHV?L=X
nom	UfNA7M8
nom ⏎	U^QMKM?
nombre	^WM8+CU
nombre de	WYIF9KR
nomination	@PAGEHd
nominee	>aIBDLR
non c'è	>=eFTK<
non ci	=:XVKVU
non desidera	Z9NKYNC
non deve	)4T][Ha
non devi	=5?]]Y>
non ha	Ra<D<LX
non la	ERdI:E@
non le	P^LK@LF
non lo	VEaHQH<
non oltre	i@SN?D8
non paga	LAFD:[a
non payment	WN6H<Ma
non può	aFLH<MP
non refundable	X:YFUJM
non risulta	lFHG8MG
non sarà	L>>VWEV
non si	Kp1;UDO
non ti	=TKJ@aB
non viene	NBfMINC
non è	qL-J6ES
none	>JP;ZIa
none of	]VWGBK9
none ⏎	:QS>TWQ
nonna	2jF?:CL
nonostante	aLHLBOL
nooit	O[RICB@
noon	HMY"/[_
noon .	8aJ?8[R
noon on	HOa2JaF
noon ⏎	[?K?<QS
noor	[TP5AQM
noord	AMLZJ8T
noord ⏎	BUOaTB9
nor	_?::[GF
nord	NZOU>@H
nordlicht	Ja:WBAS
noreen	[Z7T53K
noreen mulhearne	Z^JD<F9
noreen ⏎	TO=]<:I
normal	<2JGSQi
normally	G6Gc7]9
norman	PAD@Y>X
norte ⏎	E=T:WF]
north	@JLAY:]
north ⏎	NI@IXEV
northbound	aJNIELS
northern	a=AV*;O
northgate	?EXIEWR
northmoor	_INDV9K
nos ha	a:5e4G8
nostra	KKDU5Ja
nostre	KQAJaKF
nostri	Y?]JEMI
nostro	XTF=PKO
not	WRMAJa>
not .	^9JGCLX
not a	.QEPXMc
not an	BOLKAbD
not attend	Q<KAVEV
not be	@[84YYR
not been	qTG<3B8
not cover	aWXW2CG
not drive	V8GD?Kh
not even	>aRLKJB
not extend	Vb=OKN:
not for	7Zo<+G%
not had	eYEEAI9
not have	86T^1Ff
not in	k>GWC=5
not includ	V]TKCK9
not later	YW>D6VK
not less	J=lNHN9
not make	=;KXSIa
not need	;_4T^=G
not on	NX?CAQT
not paid	z4;M*8-
not pay	7F>CsC@
not reach	i>HT=L@
not receiv	eKKKEKI
not renew	1~&IT?%
not requir	X<JHaH=
not return	jGKFJB5
not send	C?IBeIT
not take	<FIXWMU
not taken	>iFPCF8
not the	[SIa6B3
not to	LMO@aU,
not transferable	FgKI@?=
not valid	:ICC?dM
not want	R=fNGM?
not wish	S>bNIN?
not yet	aQIJBDO
not you	7LNeTDD
nota	KFDiF8K
nota di	7FIiQJH
notaire	^@;P:PO
notaire ⏎	WBAR=RQ
notarial	X=M@YAO
notary	4NJX@Ua
notary public	@SHKIGZ
notdienst	CXTYCL:
note	C]aMC1R
note .	]8[96Gb
note that	KYaINJ:
note ⏎	CV>aI@K
noth	"EJ@~?b
noth .	%PS=cTT
noth and	CZXDP?B
noth else	9RWFaG7
noth for	(/@;p^S
noth further	E:I=dKV
noth has	QaT^3A8
noth is	(FXJ_F_
noth left	<9LCLJi
noth more	;P?PeL=
noth owing	5DM>_J[
noth to	"6LLj>k
noth will	7_5C]EN
noth you	@6X^BHZ
notic	@fIFPLI
notic that	?]INXJ:
notice	T7aAO?_
notice .	H@M@NBl
notice :	9CS;ZbS
notice about	O_RE?I<
notice before	_6QJ?H]
notice by	<7nLFA>
notice for	i-6AEIa
notice from	DJVH?[N
notice in	]1N@dHB
notice is	N7a@LGX
notice of	[2TT;<^
notice on	4[aGUE;
notice period	GRXNIN<
notice that	ZdK;4DA
notice to	J:LGX7e
notice you	=X7AbDE
notice ⏎	aEKW*0X
notifi	G]bH?M0
notifica	XVDH@MR
notificación	QSXLDK@
notification	aT@HA[>
notificato	k=PE9E?
notre	S_7*j=2
notte	]ENE=JV
nous	TOTKM3Q
nous .	BDEGbBO
nous accuson	BCODcM?
nous au	D8fGBLN
nous avant	9;aF><^
nous avon	=R9TSDa
nous est	<RMBcK?
nous faire	nIFF8KD
nous l'écrire	B>fLHNG
nous le	EfFY8S5
nous ne	IjOB9E;
nous parvenir	Q6dG=S:
nous régler	bNFMILL
nous somm	N9TG[=U
nous vous	^VEU@9K
nouveau	3OGKV<a
nouvel	W>PJBLa
nouvell	4OeIRE<
nouvell de	<HkLDH8
nouvelle	8OYV;YM
nov	e9&GOET
nov .	R>8XJLP
nov :	aGL7TA:
nov and	^N=LRG3
nov to	U:JH>aK
nov ¤	k7F?T6&
nov ⏎	AJ8IOS]
novedad	4Y_LGJC
november	cM1^GG@
november .	@S/^TY=
november :	P5H[R>Q
november and	S8I_J3U
november at	;8EHHVf
november en	c@<IZM@
november so	IBLaAFG
november to	BULaCDB
november und	d?8E;La
november ¤	p>G3;VA
november ⏎	KdN>M0O
novembre	^1<S^>E
novembre :	KGS>]HC
novembre au	_KVH?KH
novembre e	WA<EXLV
novembre et	NDG=LHa
novembre ¤	R@PPT>?
novembre ⏎	aAVQDG?
noventa	R=aLFMS
noviembre	i+3D[>L
noviembre .	Y?F??G]
noviembre de	b@HCHIR
noviembre y	^G6EaL?
novità	KAaNFMG
now	KL>4abN
now %	6bX@@AR
now .	[Z0AQDB
now :	5UA<mH;
now and	?RIJI^P
now clos	7CW<kG<
now due	eDL:DIM
now have	HAJ:ZRa
now runs	GRCK9La
now ¤	=^;1Nd<
now ⏎	^@Y<BGT
nowak	INI7bDQ
noé	W_TA<F8
noël	>KRaUGH
nr	HkMWC;6
nr .	GiNVD;9
nr :	N^MVCL9
ns	8[V^OG<
ns .	?FU[UNH
nsw	VVNDQI>
nsw ⏎	KZPGUJ>
nu	NWY5J6Q
nu ¤	ILDEDGa
nudge	[TDC@EO
nuestra	RHNTUF3
nuestra consideración	SUJY>MA
nuestro	ULV8.A^
nuestro :	SQQJ?NW
nueva	RSY6@LL
nuevo	K=ZFYQM
nuit	G5ZOAFd
nulla	'Y:SnSS
nulla .	;YFZPGS
number	AS:C/]r
number .	CHXF/gL
number :	/VA2;@{
number and	IZ?;9ZM
number by	aYAFB?D
number of	UdHZ6B0
number on	aFBb7U0
number to	;XT<?A_
number ⏎	]JHJ/?d
numero	QLT5Q:O
numero del	@PTHELT
numero verde	E8UAQFZ
nummer	De@9I=V
nummer ⏎	@SKGVGY
numéro	JNW;HAW
nun	_?B;aA5
nuova	0j;RYC6
nuove	K7eGMI;
nuovi	:7[F_JU
nur	4TH.7vA
nur bis	;ML?4bG
nur für	B<9Uaa>
nur noch	7hHA>V<
nur zum	_AZM@N>
nuria	daH8D=/
nurs	fnE@,>)
nurs ⏎	W]JJ>K>
nurse	3UJK=Bc
nursery	F]9.^4L
nursery ⏎	>P<6[;a
nuts	]DJ<9[L
nutzungsrecht	=XF>XJN
nutzungsrecht an	?QJCYLQ
nv ⏎	>LRDaJF
nwosu	YGD:PNV
nwosu ⏎	UID;SAa
nº	?dO8PAQ
nº ⏎	IYPAYF>
nächste	6YbM42R
nächste abbuchung	EDcLGLE
nächste hu	V[;;:GL
nächste wartung	=gS@<G8
nächsten	0OfCMGR
nächster	aDWGELB
nämlich	ea6C<K8
né	YZG:2=X
né le	aUF=7DV
née	SQHAH>Z
née le	SRIAA>a
nómina	5AB_aGA
nötig	9]5a9IX
nötig .	9]5a9IX
número	?ZG91dM
número de	[IRH;LZ
o	iPQ;1MA
o .	]E7EK?a
o b	B8LHFLj
o con	fT?I>JF
o en	iZA=7J8
o pec	E>jMEME
o por	iSPE1H6
o v	gFBICGG
oak	l4T>%Ei
ob	P2]C?EX
oben	=CSDaLV
ober	QSXU:I;
oberwiesach	FG=IUMb
objection	eXJECK<
objekt	T<=<ZHO
objekt :	LCBCbK<
oblig	aQ9<CBS
obligation	8HG8HaT
obligation .	7:G@QR_
obligation to	B@PGGd<
obligatoire	GYSJXJ7
obra	PS5SK3_
occorre	;STXZL=
occupanti	^GJW:JF
occupanti ⏎	^GJW:JF
ocho	O?YFCG^
ochoa	_]>J5:L
ochoa :	hFLB=G:
oct	FSAHb:H
oct ⏎	bTFURG(
october	JMJLF&b
october .	BDUWG1]
october and	_FFE9=_
october to	OYFM[<F
october ⏎	<a;A,;V
octobre	m;MY/KF
octobre .	XBTLMX=
oder	{Z[."9"
odile	VNC=YAH
oduya	=XQXBBW
oduya ⏎	5eWaGG7
of %	TSWP)QJ
of .	UNRVF7H
of :	]dG;VB.
of a	UV]H;MB
of account	O>T=^LK
of addres	IaIMaN9
of admission	DCNIKLa
of america	L_NNMM=
of an	J:XMLN_
of any	F=[D7F_
of assessment	W7F[MHQ
of august	RKHZ:IU
of birth	?VJA=Ia
of busines	aKAS:A>
of cancellation	XMA@aL8
of charge	9HTZR4[
of commencement	RMLK[O@
of completion	aLNM9IV
of contract	FaIMKJA
of course	aOHJ8IM
of court	?FMbAMP
of cover	2v@<@F0
of date	0wFGUC%
of days	X<aLQO?
of dec	=GNeHD<
of december	Q08PSKa
of deposit	5ELYFZ[
of each	JW<?c?D
of employment	D6K>FKn
of eur	b=H>A[3
of expiry	;~HJDH"
of grace	dHJG@MG
of india	B>JTSK^
of insurance	JiEA?G3
of interest	2]Z5;E^
of issue	:YQ=KG^
of it	^W^K#6C
of its	NP_L?IK
of jan	_@K@QAR
of january	FKO8Z7_
of job	@SIIC^M
of land	D:J_<C_
of mail	@b[CBEB
of march	1a0X[VE
of may	6L8]W<X
of month	<5aa]H=
of motor	?OH@UG^
of mr	Q[XAC=G
of my	W:F=BDf
of november	CSEZV9J
of one	U=VB5i6
of op	ZaKGBJ?
of our	<@UWB[Y
of payment	BGOXb:>
of port	NBHPaEL
of premium	T^IA>MA
of r	_=:RcO"
of registration	=QJI;Hb
of rent	3>9ALKm
of revenue	FTLY]K5
of rs	a4<V_..
of s	ZUPX8?@
of secondary	T8G@>;Z
of service	S;RFRIV
of shar	a=HV<B=
of six	QMQJC]:
of social	?MMf>I:
of st	g;I8P<D
of stay	IlLLKA5
of ten	E6VG]_=
of term	?[bFHC=
of that	]QUQUI)
of them	aEZ6LKK
of these	@dOWM@2
of this	KKG%HZa
of twelve	AQaZGD>
of u	F;kLEL9
of up	JPM;LLa
of us	O&lcA2G
of use	<KRDBC_
of via	[8[EBY<
of which	XWS;HGH
of work	QEJ;U<X
of year	:WE=ZFY
of you	ZDaF/:]
of your	C?RQdFJ
of ¤	o3D:Ke<
of ⏎	VQ?:?QZ
off	@?R*S{;
off %	aJUOAKI
off a	7M@7Bk7
off and	Lc5FP=I
off any	I=_HFZ@
off auto	X&cDb92
off by	YDL@WC>
off for	U?>L2Za
off in	@NgH9?L
off on	ODC3S^T
off peak	@PeDS=3
off so	Ma?a3F;
off the	NPR8]T9
off to	TN==a6G
off until	WMQLI^9
off your	S.S.VeM
off ¤	9XD_?[9
off ⏎	7N99WbB
offen	m;<DJ8K
offen .	ZEGRI=N
offen :	gHDJ?NJ
offen sind	eK?HCMC
offen ⏎	gHIDHK=
offence .	OcGJCDC
offene	WCFJ@MZ
offener	bWJH<J>
offener betrag	bLAJAKK
offer	H@)I@sH
offer .	;JIZDa:
offer of	K8JSCCe
offer to	oM94J+O
offer you	T^C<<8U
offert	-VDMVg1
offerta	L=<THaA
offerte	&H;4LuI
office	PFSaO-P
office .	QkD@;<F
office :	GaQNLIH
office by	YH_5R2G
office clos	a;RAPEN
office hour	aILGBNV
office is	aASSCAF
office of	UIEYJ>M
office on	6:Ha^DL
office or	kEMG;KC
office ⏎	XF6MNEU
officer	=1M>Fj]
official	8LG?[WT
offline	a_9KTK=
offre	?GB;Uf;
oficial	G@GWTJU
oficina	Dc<L3A[
oficina de	OXGD:JU
oficina o	Y[FGFJ>
often	NB_CXG?
og	P96[GG[
og link	O?9QQJ_
oggetto	;XPOWPE
oggetto :	@ZQQSP:
ogni	BbCJX=N
ogni anno	PL?KZNa
ogunleye	<JJZDVQ
oh	ENY<C8c
oh ⏎	L:SJWKa
ohne	aeJ=*K>
ohne abzug	xEL88=D
ohne kündigung	H0mG=J;
ohne unterschrift	R?XIOMW
ohne weitere	mF?J8MI
oil	;5CPcPN
ok	T8D]RDG
okafor	FRJ.Q9d
okafor ⏎	DPJ:YAV
okonjo	8aBG]A<
okonjo ⏎	;eHLNE:
okoro	>aHD<AR
oktober	NH;_ZH>
ola	OGGA<Fd
old	9S<WMI[
old .	FP_LKV;
old card	P-GG>Gq
old one	8=HaU8a
oldershaw	aJNKING
oldershaw ⏎	aJNKING
olive	P@?ZW=D
oliver	8=JY7Ei
olmedo	f?FP4ES
olmo	HM7UI9c
olmo ⏎	S:@YC=X
oltre	k:XLED/
oltre il	^A[PHE9
oluwaseun	S6>=WLa
om	I9[<KA^
om de	Q;N@cH4
om te	POSIYJ=
om u	^;QT9GI
om uur	OVEN/7[
oma	66>[<Ad
omaggio	IAQWWI@
omar	ZY:VCEG
ombudsman	X7R^PG7
ombudsman .	aBQNHOJ
omdat	HUHGVZ@
omschrijv	6QUOdLE
on	JT?TVKT
on .	ANKQeBD
on :	2MMRaJV
on ?	ZKWMEL?
on a	G]WF@GN
on account	i>EJ6@X
on after	R_L@S?8
on all	7:LP>l@
on an	R]WLIL;
on and	L>KSA4f
on anyth	N6DY;XV
on apr	:TM^OKK
on april	+XKdILM
on as	]63S[FM
on august	.[CVTDT
on by	H7BGUAa
on dec	HH8Mc"V
on december	U0HaY"R
on est	Z<HTBGP
on feb	KX>9JRU
on february	OdI?J=Q
on file	=ZbA,BX
on for	E8xEW4"
on friday	>Ua]U>0
on from	M6CGIZe
on hold	55C95cd
on it	Ba73QNO
on its	&LakX/"
on jan	SUB]PK,
on january	?Q/TcCX
on july	Q8Q]I<Z
on june	R[Z;/OH
on last	aDYFDME
on late	XJLO9JV
on loan	4US96Gf
on mar	ZIT8R:Q
on may	"VVDaDU
on me	[;JGOBQ
on monday	S:Y?Y=R
on my	a[CI=DF
on nd	CaQLML@
on ne	KZFB;Da
on new	X[AIJS9
on nov	MM9ZJCV
on november	[HAaCG;
on october	YEIO>8_
on or	S<Rm5AI
on our	UNC)[NK
on repart	G2pMIMA
on sale	ZSH43d5
on sat	D4Rd63S
on saturday	;?fd*OM
on sept	PM8C[GW
on september	PW^>0;T
on st	QK^YV<(
on sunday	b7N:6H_
on th	7Z]^WI>
on that	NZYW@C;
on the	fMA=Q9R
on this	9m5:V;)
on thur	MAM8NHb
on thursday	L:YUL1Y
on to	AbFYV>5
on top	a>Ra9M:
on tuesday	Q@N^>5U
on until	HKXDaJ5
on us	(+DHWz0
on vous	DYPa0SJ
on with	]9=D7Ee
on work	?SE?ZCV
on your	Si/aIA-
on ¤	P>^DYHA
on ⏎	W*JZ=6g
once	Y]eIL=*
once .	6OOgME;
once ?	iFIHHOD
once a	OT?;XEQ
once it	cZIF>F9
once the	O]]@+ZC
onder	c6_>KE8
onder vermeld	fHJ@@GG
onderhoud	RFV?9Aa
onderlinge	FTVH>JZ
one	_RQ3E_=
one .	QFZHX>L
one ?	DA4A9Ff
one and	GcG>E_4
one by	UEMY?EP
one come	HUS@9BZ
one day	VLRH=ZB
one free	JNKJ^N;
one from	>aUBREC
one go	eFLAQH:
one half	UUSKHS=
one in	XeQF>D/
one is	OUC];>E
one month	X9JJGK^
one month's	NKaHUI?
one of	YWDY6_1
one on	E8F;f;V
one year	<QgLRW%
one ⏎	X5D<KaG
one's	V;Y5Y;X
oneri	HHDLbKL
ones	>l4*YNC
online	YXJE>NK
online .	Zd=S-GI
online at	LeKJHM@
online by	a2R::WP
online from	LHJaGU;
online or	TjD=3DD
only	5V?18wQ
only .	<;U)Bha
only if	WMG?X=Q
only need	2FH=@hZ
only the	O:IBZI]
only until	>aDHFVE
only ¤	5FJ7Dr2
only ⏎	<L;8WSW
ons	JJPFK@a
ons .	JPVB?GZ
ons binnen	P?QY<[B
ons dan	O]KUAJ=
ons een	B9XJ_KB
ons kantoor	aCJK>LU
ons niet	JBV[KJ?
ont	6LVV9S_
ont été	DBO[9L^
ontario	T_JR?E8
ontvangen	?T7SfD>
ontvangen .	TS9GaJH
ontvangen op	6ABCmLH
ontvangen ⏎	VNAYB:=
ontvangt	H8V_TH;
onze	UKV@@QR
onze monteur	@=VKCK]
onze reken	mDB6CD@
ook	_aKMCA6
ook .	QaAG9DQ
ook als	:[dG>J9
ook niet	R^4H_J>
ook voor	SX7FOLV
oost	QTUV.;P
oost ⏎	XQHY2?;
op	?FGcH7a
op .	JTTTNQ;
op :	:J?OKZ]
op ?	DaG[IK;
op april	KDcMCDN
op de	USKH[8D
op december	=H9Dl=]
op donderdag	U9KE>Ga
op een	6>Pa?YP
op en	]a>H@IP
op februari	TaQW>2@
op januari	TMDIU.W
op je	B=Ve=HA
op juli	G8^EJLW
op juni	ELLI@K[
op maandag	R>THBYK
op maart	3aIUF<Y
op met	W]?KUN@
op onze	eL?5NTF
op proef	@]QJHI>
op te	OM^A<J;
op tijd	Lb1@]DB
op uw	+BVqF@-
op voorhand	@?eKGLA
op vrijdag	Y[QF=H?
op woensdag	LSR?>EY
op zaterdag	>GQU8YS
op zondag	9EXLUNV
op ⏎	WAQPL1P
opdracht	X@WDNID
open	bFW21ZS
open .	lLX>A>0
open :	ND8LUG_
open again	PRTA6<^
open balance	AOD:8;j
open day	VT_AD:F
open for	dT?I>EK
open on	LDU:PUP
open the	Tg;D;X.
open to	SMJMI[?
open ¤	kDJAACA
open ⏎	aK[@8LE
openstaand	+FI@pHa
openstaand ¤	7MMFjKL
operation	VWPA;AT
opgehaald	P?SCBIa
opgemaakt	:@RVaSB
opgezegd	S0SGaA2
ophalen	2ZHDPEY
ophalen .	AcFMINC
opnieuw	WHh>7H5
oponerse a	CIbOMPM
opposer	Q8hMEM;
oppure	lX5K;LE
opt	J2PL0aW
opt out	K3P:2aY
optical	@OC[<H]
optician	;RP6bLM
optik	8?UReA>
option	VFMVOW<
optional	?BHBXaP
opvang	WAB>XCH
opzeg	:SaLSLC
opzegg	=?X=cE?
opzeggen	UHe>D@&
opzeggen kan	a#fDAF5
opzegt	E3OBKD]
opzegt .	D8FDQFb
opzegtermijn	QVZJ?>.
opzegtermijn .	YWLIII8
or	sWJ?"SO
or a	OVORY8E
or about	89Eb<Aa
or after	-@TP9Xh
or ask	dIHEEKA
or at	V]D8MS1
or bank	^JNV>MB
or before	iFOi"1)
or by	S2Ta3=R
or call	LaZD=@A
or cancel	Z]8JTK7
or card	[3@A7UW
or cheque	fCMHEED
or in	QaTH>D>
or it	S-V01_a
or january	<>GBEPh
or just	B=R?dEO
or km	9AAFTAe
or leave	E=UF:L_
or more	:F]HEbC
or no	cEU>BAL
or not	ISH?EE^
or on	YWKH=?P
or online	Qh@JAM8
or pay	iLJLBIA
or quit	OU5KGLa
or ring	WBV;?ZK
or send	^8EDDKa
or the	]J=K=YI
or through	gFTD<GC
or transfer	wCE889<
or we	aRE?;<U
or write	JAbLJMF
or you	L[JKZL5
or you'll	<lUE;>5
or your	dYU2&['
or ¤	W9BXFa3
ora	?DRHL^W
orario	C1^=5>f
orchard	Q9=+TXT
orden	C[@NUGF
order	A+=^]h:
order .	D>K<K_]
order :	KVYSI6J
order a	PhD<:R6
order by	1W>4>l<
order date	T@F9c;C
order for	CIJ>d>?
order from	><JaCY?
order of	=FJYVJL
order on	a=J;>@_
order or	gHMM=JF
order plac	:CAf3^6
order that	^?H88E[
order to	?BI[c?8
order total	UEL;Q=X
order ¤	TJM9QTE
order ⏎	Y0@cX25
ordinaria	K@LP^GL
ordinary	N0Gh1UR
ordine	>5Oi0AK
ordnungsamt	JQB6^=Q
ore	MS5N<)i
ore .	QUWKBL?
ore :	GQJN4B^
ore del	>eBF<JV
ore ⏎	FT,@*-i
original	=QHEa;U
original ⏎	MLQH^K8
orla	JOUa6MS
oro	K@ME_HE
ortega	;Q@J_GV
orthodontic	Z=J;WFA
orthodontic ⏎	]=J<SFB
orthopedic	aDQX>M>
os	:5eb<L?
osei	EN5ZF<a
osei ⏎	GN9ZJCS
ostheim	S;DWF;:
ostheim ⏎	S;DWF;:
other	mMPB7G@
other .	dXGE?GE
other half	cBKO@F@
other ¤	k5DKJ1J
otherwise	m:w)#93
otherwise .	_8iA:C5
otherwise the	aAR>;UQ
otherwise we'll	VbOA>=9
otra	ELWQM@U
otro	:8{A=KJ
otro año	G7lH?J=
otro mese	U@^JBLF
otro seis	?LaMHG?
otter	W=EYMAS
ottilie	O?H]BFQ
ottobre	Q1LN]HL
ou	~PX/"D>
ou en	pCC=5G?
ou par	]RL90ES
ou virement	pGBG6JJ
oud	<?DAKSh
oud papier	<>ADVX^
oude	RKE@8][
ouder	_;Q;O<M
ouder van	^ARH=KM
ouder ⏎	_9XC;AK
oui	TaBIOW9
our	EJ:JB{C
our account	w;C(QA.
our agent	;NH<CgA
our bank	^AF>Ga<
our best	EKP_PG?
our client	kI>5QCD
our fees	8BCXLHd
our first	>Q]NGa:
our office	G[S[OG:
our ref	VPK@]HL
our standard	KhFDE@>
our team	W6Fa6AY
our term	^2_?/:^
our van	@AH[Fb;
our warehouse	8BJk6=B
our website	V=DFTHY
our year	9FYOaJ8
our ¤	Y8JE<c?
ours	MXLDP[8
out :	J8AV:Ng
out ?	^>_L=CQ
out and	ZUCJ6[7
out at	G3M]V9R
out by	6aHRS2S
out for	SPDaQB1
out in	9BLBNXd
out of	0KJ<u3W
out or	<TaMEW?
out the	A2X8^Ic
out to	XRPQ<HL
out with	[_BLDH?
out your	N=KTICU
out ¤	MBNB9aU
out ⏎	T5@:S?]
outback	HYVG>IY
outpatient	>=IKWLd
outside	c,<0C^R
outside the	V@FHIYS
outstand	Q#Ad[R"
outstand .	XEJFaM=
outstand :	<GN^VKF
outstand ¤	ZIN<UFB
ouvert	>KTTHg2
ouvert le	>CD@Ej6
ouvrabl	P:YKVLG
oven	;[[U<IF
over .	<s9UHH6
over and	G9AHEVc
over christma	aAT=;EW
over de	E=XYOHR
over for	37c^cA0
over on	EfL6QA?
over s	?AKPB^P
over so	=aDGGKV
over te	bDFAGIU
over the	V?a>H;T
over to	cD[=I>L
over vóór	PDCa>EF
over ¤	F4D4^f4
over ⏎	=MJCDUZ
overdraft	aNXN2CO
overdue	aFS2R;F
overeenkomst wordt	BaLODOJ
overleaf	hEWH6IJ
overmaken	~75/030
overmaken ?	nA??@BD
overnight	SAV?>@_
overpaid	9;Bb[B;
oversea	aCJN@HP
overtime	MBGX@FT
owe	b6?TPE@
owe by	hNMDBME
owe noth	B>HBaLT
owe us	M?GPHYT
owe you	'CIy*AK
owe ¤	y@E%OA-
owed	O,MPZDQ
owed .	:JMCfHA
owed ¤	^JKF8KW
owen	HAGB8Ji
owing	M<D4m;=
owing .	9UM?lG8
owing ¤	[DJ<WE6
own	AeQ==WK
owner	XRB@a;C
owner :	?dNV+CN
owner name	FaLFXN<
owner of	FIL=aEQ
owner ⏎	]7P:VDX
oyelaran	TW<NTCF
oyelaran ⏎	PZ=PWD@
où	XFVGFX@
p a	MeSAQJ,
p m	QA];@5^
p o	V5?REGa
p s	UJaN<F9
p ⏎	CSPO?NY
pa	I?=8gBY
pa ⏎	7LLDcEY
paar	FOKD?^L
pacht	h<>=P@=
paciente	a6?1PAR
paciente :	_;B7MBU
pack	XOJ?KRJ
package	;]R2^[.
paco	P6S]4AP
pads	C>G>c@S
pads ¤	BCN:aFZ
paga	F5/RbWZ
paga a	[?HG9K_
paga la	=AUAYJ]
pagabile	j6G@7@;
pagabile fino	k:>A:C=
pagada	:WK?fC=
pagado	FA5Yd;>
pagado en	9TKNbG@
pagamenti	JdECHH?
pagamento	ZF@UT:6
pagamento :	lUBI8MH
pagamento a	gFEH>EG
pagamento ⏎	O9><cEE
pagan	aKNKDM@
pagando	aDCGFUB
pagano	T:ZHUJG
pagar	rA11N7A
pagar ante	eHIAGG=
pagar en	hJGH>LI
pagar ¤	U:N<Z??
pagare	e,Q,J9S
pagare .	jEKCKH:
pagare entro	k?T:AE:
pagare in	lHKK7KM
pagarlo	gP9K=KB
pagata	G,13gDX
pagata .	OCB?]MA
pagate	bISL?NN
pagato	BG?P_IN
pagato il	9JT@gJB
pagato in	6USV]B9
page	HGC,@=q
page .	_QJ>MHL
page of	PWIB=La
page ⏎	VQJF<KW
paghi	qW<@-@8
pago	^5A[U;:
pago :	U5O[DFP
pago de	_G>EVLF
pago ene	aNKLEON
pago ⏎	SW@<VF@
pagopa	nL;=5G9
pague	c821YM2
pague en	RDGFXW@
pagó	aGJJJKB
paid	Q7AYr.B
paid .	R;NNK=U
paid :	^EMHWJ9
paid ?	aMNNDPK
paid at	q8H8IA8
paid by	R@9JhE:
paid cash	AIOGcNK
paid december	iIJO<I<
paid for	SN<DW1T
paid in	KB:SQGQ
paid into	@DJi=L?
paid it	YYKLNK:
paid january	1cHYcD/
paid no	cHJGALF
paid on	G%Je^8F
paid online	bKMa6K;
paid out	K=Zc9I?
paid plan	WAbE7IG
paid r	g;J5NG4
paid thank	gNOC8NS
paid the	Y6HAaG7
paid to	MCL_SB8
paid too	:LNa8LT
paid up	1bQDY0E
paid with	(5VYu?/
paid within	OCVQ9Da
paid you	T9B]D>H
paid ¤	a;=NF2^
paid ⏎	DP>TO,a
paie	9EIn8G:
paiement	a7FZBa&
paiement :	h@JS5G;
paiement par	bC[G7LG
paiement ⏎	F:T^P<>
pain	@IRCDGc
paint	03ILHea
pair	2UCWMUL
pair of	BaKCRW=
pakbon	@:Ej5@8
paket	6<WP>g9
pakket	JMSJ<XS
palermo	K=]ICKW
palestra	Y4F=Q@a
pan	OKYAA>Y
panadería	UEUSSJ<
panda	OO69f@9
panel	IlNR=Q,
panier	H9aEETQ
panne	NFZV>FT
paolo	RJ?[7DA
papadaki	@UH:_AR
papel	]6S@=:U
paper	LHN#M@g
paper .	OMZJ;DV
paperwork	BFcLKLT
papier	24Q@TXc
par	8Q[PZJE
par .	=P@_aG;
par carte	^<L@TF>
par chèque	YX:8XD@
par courrier	>JOaSDT
par la	CNYDW4X
par le	@bPA;BK
par lettre	N6kNOM=
par mois	1XZJHR@
par périod	R>_NHNJ
par recommandé	JIaOFNH
par téléphone	[<eN@@B
par virement	Q6:eJ><
par votre	aUFBEKG
par écrit	M8bCSII
para	VWY0FZ6
para el	bGCANO?
para la	1UW:RXP
para no	g>PJ=NJ
para pagar	hJMJBEE
para que	VHaH3KT
para ti	CdFNDKB
parade	P?G;A<h
paragraph	FHQaEI=
paramaribo	e<@IDGT
parce	O;XETV=
parcel	C)RETWc
parcel ⏎	TJGVTE3
parcela	cSW>0BD
parcela :	eHNB5EO
parcella	j4EAE@B
parcella n	f5FCKGF
parcheggio	bH>IOG=
parent	a9BD[*U
parent :	]9BF[IJ
parent and	bKNMKNC
parent de	J?SCdF6
parent even	P:HEE?c
parent of	W8X;YFK
parent ⏎	X6Q9[:P
pargeter	M_TMDF<
pari	PVOX@K>
parish	WLSL&MT
parish council	;USHJLa
parish hall	UQQFFa=
parish of	dVCL:@2
park	;]K1gMC
park charge	a<F6^;<
park in	aELKHZ<
park office	RFV@YK<
park on	W6CF=<j
park permit	B]<DVBO
park servic	;LHPQKa
park ⏎	QaM8_83
parkeervergunn	GaOG<H>
parkeren	;fU:KD;
parle	R@JWWK?
parque	>;G@@bR
parrocchia	P8GD[EV
parroquia	<XK?<C^
part	XERT;=Y
part .	CZSHa=A
part and	ZWDFD?K
part of	Y5QX>;S
part time	;PJfAF<
part until	RdKL>G:
part ¤	mDK9DHD
part ⏎	HJNGK>a
parte	?STQY>B
partenza	D4WHK>[
partie	SGUZOC6
partir du	?SBXAVX
partire	AbGMJNG
partire dal	AbGMJNG
partner	O@NW??a
partner ⏎	^CA<?BX
party	iO^/;3@
party give	G@hOMM8
parvenir	m2a=0O3
parvenir pour	_@MHCUD
parvenu	BCCFfMD
parvenue	:VXJZLE
parviendra	M>BWSLY
parzelle	Tg<3G:2
pas	UKJ;P@[
pas .	HUDN2Bd
pas besoin	YPTV@I;
pas de	XZJ8MQ?
pas encore	dAOE?JC
pas le	a;UJHJA
pas les	hW=E?B?
pas op	;9]IYLN
pas payer	4CGHhLZ
pas reconduit	Ep3LCM;
pas votre	8]YISLA
pas vous	LY[GGI>
pas à	C9LC[Ia
pas ⏎	UcCE?D5
pasa	Z7_;NEL
pasa de	BAaE[MJ
pasada	W>aIAKE
pasar	jOEF<MD
pasaremo	*eO=[E5
pasará	WIIL>Na
pascal	Y<SGaI>
pase	YaCE:E<
pasfoto	IaFNLMC
pasje	LP<L[LQ
paso	Q.TYD@a
pasquali	aTKF@FF
pass	2oQIJK6
pass .	VC_[5F8
pass is	8SU@1UV
pass on	HaIU@A;
pass to	a^A8OW0
pass ⏎	=m<@85C
passa	iR6Y'R3
passage	R@C?RR[
passano	B?YKEYQ
passe	AcK5P5Q
passen	S>]J?MU
passenger	B=9]4.p
passenger :	X6ICF>a
passeport	BaFJEHK
passer	cAIAPQ8
passera	C:YLELX
passez	YZMJAG:
passi	WQRCKC;
passport	Jf<F>1S
passport office	BAKF=Jg
passport ⏎	BiKKUK0
passt	:L]KFIU
passé ce	HJW@FWW
passé cette	VZUA1CC
passé le	L]@CHGW
past	LuDO"<A
past due	uPC9+DF
pasti	m;KC:F8
pat	</a>QR]
patente	Yi5<1BD
path	OAS=3=e
patience	;PUB=_U
patient	OD;:Y=]
patient :	HZ?8G:[
patient balance	mHNF;O8
patient name	?GOL9Ng
patient ⏎	ANQY:B]
patio	O6T?;Za
patiënt	V;@E]C=
patiënt :	V<AH[H=
patrol	=ZIEC:]
patron	OKVBbB/
patron :	IYJK[J>
pauline	MSUTNG?
pause	W/n<9;M
pavilion	IDMODMd
paw	?[YIDHA
paws	YSI1c;8
pay	c;>[QW7
pay .	/[:VS2Z
pay :	b?KCJBO
pay a	?YXKRM?
pay at	{;G;=U-
pay before	ON?4Ef/
pay by	~8B%O<"
pay date	5CIh=EP
pay for	-]F?0bT
pay in	_@DK5VQ
pay it	Z<CTO?J
pay no	]JNE>WA
pay noth	L5TD9d9
pay on	a-OFY<>
pay online	}:H8-B8
pay or	dLNHEKF
pay period	=FKhGL:
pay r	AAL_ZF>
pay the	LR;NaU7
pay this	hGKAAEJ
pay to	L?M]2BZ
pay until	6>HS[cF
pay within	b2GV/?X
pay you	"KDoa[K
pay your	<mA7=>7
pay ¤	a8JFUFM
pay ⏎	1.Mb^VJ
payable	CGCsP/@
payable .	9CNVfCH
payable :	aVMR>MF
payable at	RFKB]F8
payable au	yCG4/ID
payable by	BRB,i:V
payable en	fFK>>KB
payable in	][LM0?E
payable on	XNBU"8Z
payable to	'8Hz-=W
payable within	OFaUFL<
payable ¤	PaI:TE0
payable ⏎	YJVC=OZ
payant	.<a7m<T
paybill	iHMG=EE
paye	;9Gi:GS
paye ⏎	A?JgAJ?
payee	HGJS=G[
payer	a9.:[6U
payer :	5CK:^Hd
payer pour	iFI8?ID
payer ¤	qCDK7FF
payer ⏎	U;BUMDR
payez	W7L9Ja3
payg	EJMG;Ha
paying	PU8=aW>
paying the	bTLCDGF
payment	d)8__H-
payment .	L8>Gk8O
payment :	Y?IHf;'
payment at	QFT_@K@
payment by	QaD2K9U
payment can	cGL[;M>
payment date	:JNk6J=
payment due	t.MS9@"
payment for	tSW.9@.
payment is	5JC^ZdH
payment method	SV>MQAB
payment must	rLKE8LC
payment of	T70BLW_
payment on	b<FSUE,
payment plan	h=;0SE/
payment receiv	P>E@_H1
payment schedule	S9BaIBP
payment term	mJN?;HI
payment thank	cKI<2LU
payment to	1SAoG=5
payment was	e6A<GZ?
payment will	-PHcaE1
payment ¤	UA;BV4Z
payment ⏎	JOFb=4N
paynow	N<JaX92
payout	1=Ks2:6
paypal	-ZF_^8<
paypal on	2]IVc:?
paypoint	y;GA,E<
payroll	A?9dR<P
pays	0RH_ZQB
payslip	+MDz6;%
payslip ⏎	8BHj>G?
payé	ET3Z[2F
payée	RYWD?KJ
paz	SOV?>GW
paziente	LTB@]@A
pc	<c>?QQB
pcc	aYNKML:
peak	4VcLN<K
pec	EMfFBS2
pecan	eXG@>8F
pedido	3>?k:?S
pedimo	Q[KU5IR
pedir	?fB<9HY
pedir la	OUQI?MV
pedrazzini	V8fKBNG
pedrazzini ⏎	M9iLENI
peel	;QP>?_T
peeter	KSJ6L^:
peeter ⏎	Z=Y@SCE
pelican	^?H9^G<
pellet	V8Ah1;4
pen	CFIMGaR
pena	]:aKBLF
penale	aWIG>KH
penalti	W_J?QG5
penalty	fBD.[B@
penalty .	?VBF>_S
penalty charge	bTEBP?B
penalty is	YCMBYC@
penalty of	u7G=:>;
penalty ¤	c@J<FEM
penalty ⏎	bDKQA>J
pencill	[JMA::X
pencill in	cREGEBD
pendant	]OYTAA0
pendient	aA@[EF;
pendiente	X7?0^D1
penhallow	?ZB^@VQ
peninsula	QNUTD?P
penningmeester	j9LB?V7
penny	SaMED:<
pensez	WeK@8DD
pensez à	^];C?HK
pensioenpremie	FBJaELB
pensioenpremie ⏎	FBJaELB
pension	&"6{'?j
pension fund	>CKgKJA
pension ⏎	.;FeDAW
pensioner	M:E_SUC
pensionskasse	F;>g:=?
pensión	<6Dk5AO
people	@Q[Y6aC
people in	C>F@IbK
per	J>^MRSF
per .	PR^FML?
per altri	0YeC9A4
per brief	=7pMGNG
per chi	UVDGOS@
per child	[C]BRB<
per day	dQGA7HD
per e	NBcLCOH
per favore	SB_K<@Y
per februari	B>TKaLX
per giorni	ZUTK>JI
per i	5SEDPRa
per il	j:S1J7N
per iscritto	T[PHCK:
per jaar	@ZXMELA
per januari	T>LJCJ[
per kwh	SbEC9X8
per la	K3X9a?Z
per lastschrift	2;3:sB9
per le	MUNG9SU
per maand	1WQ[;@W
per mail	Z@MLXMC
per mesi	Q=_JAVF
per month	M>VPDM]
per non	LN]JFG>
per person	==WHId9
per posta	GAHCcME
per share	DBGeAF=
per tutti	M>_MEN@
per un	<IiE?S3
per week	>XN:>G_
perché	_]K4M77
perché il	]=MEUF8
percibir	EEKaEJE
perde	=eII<K=
perderá	ag<E<K3
pereira	O;Bc<DH
performance	@EFJEAe
period	9nXN(DX
period .	?VMR9HZ
period december	=VTM9Ia
period ending	7UJ^9M[
period from	CeGBDGA
period of	8i^ICY"
period to	F;PS9Cc
period ⏎	RWAN7@W
periode	R@[aG>0
periode t	?GU]GLK
periodo	Y%aQOCJ
periodo :	?8P_RIW
periodo de	FENIaND
periodo facturado	MMNJ?Na
periodo voluntario	eIHGBLH
periodo ¤	?DDIfNG
periodo ⏎	bGMU;GH
permanencia	5bSOIFL
permanent	:LDY4YZ
permessi	:UCa>HT
permessi ⏎	>YEKBMX
permesso	=hBEADB
permesso di	FlGHEF6
permi	>nD@=S<
permi de	He@GEV8
permiso	[^AE?DA
permission	[hD@:A@
permit	Pa@6B3P
permit no	>^PJFH4
permit zone	EcKGSE8
permit ⏎	:sDGBD*
permitt	P:Y.X5Y
permitt .	JTG:bA8
pero	bSDFK?C
perrin	L=MJYBX
perro	L>JQWBY
pers	MK<V3[5
pers nr	<UDa=D@
person	?PM?KiG
person .	LVX?GTH
person discount	EDMFaIB
persona	;[RD4^M
personal	GN6@G[c
personal loan	E?F4^8a
personal ⏎	YM;F<H_
personalauswei	Ck=LCK4
personale	Q?DJFDd
personen	6bQ5>b3
personn	bOCD>T?
personnel	>UWYBJL
pervenire	PCfEDNH
perçu	VE=a7G?
período de	OT4LTM[
pesa	P;Da]:/
peso	GK@VV@N
pet	KL7.gNM
pet cover	iE6FNF5
pet insurance	9[9KTMX
pet plan	LQK<ZDQ
pete	1CS_<Ba
peter	1DABU>g
petersen	OJK@UPU
petersham	aNB=NDR
petersham property	_RD@QFE
petición	T;FLVNa
petit	LJV6MHV
petit rappel	aBaGFJ@
petite	aNUE>DG
pets	N_@>HX@
peu	P@_LMII
peut	PYZGCL8
peut vous	CbKMCLG
peut être	[SSI6RA
peux	m?CG<B=
peña	:=?Zf?P
pf	EBRaAB<
ph	L<KLHMc
pharmacie	B?GYZHC
pharmacy	Ia>QD3V
pharmacy ⏎	=HDUM;^
philippa	C_B?[U8
philippin	KaNMMM@
phon	P4K?VBb
phone	QGJV8VT
phone .	ULPWM6J
phone call	H3Y?]FW
phone on	YKOR;X=
phone or	U>[D@DY
phone us	@>Qb=KU
photo	JW:H,Je
photo id	YGHT:<Z
photocard	=iGEVA0
photograph	GSB7J=^
physio	HR;[;@]
physiotherapy	f9W::?Q
physiotherapy ⏎	f;W;=@L
piano	eXBD)/[
piano di	c>AC7Ia
piano lesson	i@F@SE9
piano ⏎	bE=>QCJ
pick	;IKjMBO
pick a	:dOBBP:
pick up	B'DjH7_
pickle	JP@<^AR
pickup	6AYHaUJ
picture	R:DaKMN
pida	]]JJ:M=
pide	;VKKCaR
piec	[YRD@F>
pierde	KWH<^K=
piero	RDaI;JV
pies	:NT@@Ra
pietro	O^OA;S7
pieve	J_NI=IB
pike	ULG;SDV
pike ⏎	KWLIZL=
pillay	TUMHWN?
pillow	RDLKIaA
pin	0M>QaZL
pina	cRDFJ;<
pine	BQDY6WV
pink	^TEMC@G
pintura	H8N:M^N
pipe	K/?UO3l
piscina	7XVD^GO
piscine	?a<F?BW
piso	_N@LPAC
piso .	b>MR:I?
pitch	WWXT5F9
pizza	:7@:OgU
pièc	KTTFXC6
pièce	>LK@FX[
più	OYDKS@P
più .	=aUHALN
più tardi	>8bXNM?
pl	DSPE?Ga
plaat	FXLE5EY
plac	HMVb%g#
place	O]K<9;_
place .	GXGRQ:T
place at	NAJBACc
place de	aLSE=GM
place in	Pa=>9:I
place of	;REEDVZ
place on	^I;92YN
plafond	EGdOINH
plan	aIQ9O<W
plan .	b@DIEFa
plan :	fCL1YLF
plan and	COUF>ZP
plan before	MW;D@H^
plan by	XRZA<?7
plan de	Y8CCYLU
plan for	ONH<WBV
plan is	NEY?_Y2
plan no	A[TK;HR
plan on	<[UHBBV
plan renew	P4V=OGW
plan runs	JR]MHJ>
plan will	YV4D[I8
plan ¤	^XO:I<,
plann	"75*^&~
plann for	=3C>f8a
plant	PSQEVM>
planta	6]HF=@a
plaque	aaHM6@:
plas	b=D:=]8
plat	cYD?:JU
plata	QPVU:DH
plate	Y]8PI-C
plate :	KaJMCL@
plateau	aa@I=KB
platz	VXa<4?%
platz ⏎	TVSFAE;
play	>nS7P.9
playhouse	CYK@Ta<
plaza	DGQHCbQ
plaza de	=O_H[I@
plaza mayor	P>WFC^=
plazo	YKR5XF@
plazo de	aHC;NML
plazo se	bAQJCNI
plaît	aDUEDHH
plc	6cHYMEM
plc ⏎	8cHSSEL
pleas	JTMYD;O
pleas to	JTMYD;O
please	YRI>K<Y
please !	P:Q8=Cc
please .	iD@.;3Z
please accept	7b?e<C3
please apply	;lJJFH5
please be	<HSIALd
please bring	^EW@HAP
please by	VEbL;J>
please call	AGCJFJe
please check	I:V8WKZ
please clear	EZP;9EY
please collect	I?HHBFd
please disregard	?IM@iK?
please do	87ZGaC^
please don't	J@TV_CG
please hand	cYHCBH>
please ignore	5>HWlM8
please leave	^OFF;JU
please let	cKQ.5EX
please make	SKOJXK?
please pay	l[A/E4,
please remit	hMNBFKI
please return	P=Y5<>[
please send	aFGSFX8
please settle	tBAG:G9
please sign	9VG>@E_
please take	>^G^?DH
please tell	7SaW?FL
pleasure	6H@=SBg
pleasure to	?QIA@Ia
pledg	f9D4^92
plein	Ya>GUJ?
plek	SaRA9>1
plenty	T:FJCSa
plinara	eMOD?OC
plinara ⏎	eMOD?OC
pln	b=DAPL:
pln ⏎	b=DAPL:
plot	XMI;Q*X
plot b	[f4:N=6
plot ⏎	H=ZDWHH
pls	xH6)70D
plumb	WdH@M@6
plumb heat	dTNI>KG
plumber	^5U=ADS
plus	SWZS4P@
plus .	SNOC>G[
plus de	WTMGMV6
plus rien	6O/8dU]
plus tard	XKXS2HD
plus tax	aPOCCE=
plus taxe	D?eNJJG
plus vat	bCTDGGI
plus ¤	ZJRT<U<
plus ⏎	GdCD?WA
plätze	;fXFEC8
pm	D6E0MDv
pm .	I%K.YU^
pm and	@]WKHFE
pm on	SLJ?&Nf
pm to	a=JDDBP
pm ⏎	F7=MYCb
pneu	JDJ@S^A
po box	FX=GLVZ
pocket	aTE??AS
poder	a?OY<B;
podremo	HKC::@d
podrá	RRLC_C2
poi	ZI]2O1D
poi il	ECNE?Dc
poi la	]WNG<H<
poi si	I,dETIR
poi va	SEaKDK@
point	MPP>K]H
point .	KbSAB@=
poli	URY237Y
poli ⏎	S^Q=;BC
police	KLV<XIK
police ⏎	QOaLAL=
policy	^WWBJ7;
policy .	G]JV>BK
policy by	aEUJDJE
policy expiry	g:KLENI
policy hp	Fp.JELE
policy laps	_@IKZMI
policy no	SONOYJ7
policy number	Ch08BHY
policy period	JcTDAK3
policy renew	p@N=JI*
policy schedule	;pK?8J9
policy which	D]<WUNH
policy will	VGb7FDA
policy ⏎	eH9SH?0
policyholder	J]:KODK
polisblad	>fED=CF
polizia	MP@ASBV
polizia locale	MP@ASBV
polizza	WP^7E?>
polizza casa	Z6aBAH>
polizza infortuni	BPWGSI?
poll	7EIa;Kb
polo	_FJL1EV
ponant	EXOI7MV
ponant ⏎	EXOI7MV
pons	hOKG7KB
pont	8KA>dCa
pontile	<YYFCIA
pool	BOMQaEH
poot	UTVDAH?
pop	^D_T6>N
pop in	T:[XIJR
pop it	nNC=9:7
popcorn	9[TB<[G
popular	8E>?KDg
por bizum	a;@X?GC
por carta	QH[H>MN
por el	YIR3]F1
por escrito	YOWAHE@
por este	K@VKaNE
por favor	e<F:IFI
por la	PNPO/SX
por lo	B:HaKKV
por mese	[/hJ=JA
por otro	R5jG<JA
por su	NTD:BZY
por teléfono	CSUWSH=
por transferencia	b78RPGB
por un	CKlOHF'
por ¤	<TbMALC
porcelain	C=JKZHa
porch	bMK:DAX
porfa	j>H?;IA
porque	T[U78CI
port	EL65aVQ
port .	@PUKBJZ
port ⏎	?DQBIB_
porta	UTN;LX:
portail	SSLS@DN
portal	ELXR,=a
portal .	aBYA=KM
portal by	>OQKMMa
porte	D;OaDDZ
porti	OdCJ@M>
portion	_DKPOI6
porto	TE=<2=f
portrait	NBF9YQT
portugal	RdJA=D=
pos	P;JSZG=
pose	Y:>4DbF
position	>2UF>Em
possession	@vEA;B/
possibile	OBEG@^H
possibilité	H>dONOL
possible	KOTA5YO
possono	SAbLBNB
post	7G;VYXX
post .	;"WUa:g
post by	GKWf=G:
post it	<=JCZCa
post office	S^?Y-9Q
post ⏎	OVE@FBa
posta	U3O>WHY
postage	=?Dd>a7
postal	??S[BIa
postale	NPOUTK?
postbu	?KPR_XG
posterior	UX[F9LF
postma	LBKKF<c
postma ⏎	UJON2>Z
postmark	m=I>?GB
posto	FTN8bT)
posto barca	M]QE;E3
posto è	EG]FXG>
poststempel	FT]IHO@
posé	e9L<?S<
pot	RCN)SK[
potato	F9FWOWL
potrà	a_;KBND
pots	WE<?6Kb
pottery	>bKLW(O
pound	a9<?O^<
pound .	^LKMLP@
pour	XAVD<]L
pour accord	=FMJGcD
pour douze	<WaNJL=
pour le	t2DF4@T
pour les	LAR=;Ma
pour mois	8X^CHLA
pour ne	R[XB6F7
pour nous	a@NKSGC
pour régler	gLK@AGI
pour répondre	RQOBYL@
pour six	HFaNLNC
pour toute	8X;C;e7
pour troi	P<NYXD@
pour un	K"cDZHV
pour une	EJ[F;SS
pour votre	[;hA?G:
pour vous	[IW5KU7
pour ¤	<OVMVVA
pourra	Sf>CAC8
pourrez	P^9W<a>
poursuit	S>[KTNH
pouvez	U@M=:2e
pouvez contester	ZGDSUK<
power ⏎	G:?CaUU
pp	L9NBJ_N
practical	?NDCGBb
practice	eUK5F;G
practis	@lJI?F5
prairie	QbDYE75
pratica	TN<[MX@
praxi	K:?<aD[
pre	:JJ8LgG
preaviso :	AOXHXG<
preavviso	MMX??DS
preavviso .	BXPD3EO
preavviso di	ZFaJ:M<
precio	NB[D5]H
prefer	c>H<DBa
preferisce	IOUI<KY
prefiere	CFbXAK?
prega	b;RW?K@
prega di	b;RW?K@
preghiamo	hRMA<I;
preghiamo di	iSGA@J<
pregunta	B7@GYKd
prei	:RP.7eM
prei .	?V>FF]U
prei :	<dQDCL>
preisgarantie	E^X@RD2
preisgarantie bis	PY[IEF7
premie	E_P7I>M
premie ¤	HaO@BB>
premio	=ZQN4_I
premio annuo	?ZYIFLK
premio di	hA=HAKD
premis	@aV8MDK
premis :	PaGD=JK
premium	QcLCE7G
premium :	WMTKTI1
premium for	CW=WaH8
premium is	g9O=PI5
premium notice	cBJLENI
premium of	m13MGBS
premium ¤	^ZRK"AC
première	NY2NXXO
prend	QjF:I<;
prend fin	Oo>D5@2
prend pas	XYOIEL?
prendra	Pg:BFH5
prendra fin	Sc@DGI6
prendre	<SVTDFT
preneur	VSQFLG@
prenotazione	G:>:8Fh
prepaid	(l@JY+E
prepar	_PX95MI
prepayment	bAB@X;L
pres	M=>c<>M
prescrib	?8EA;Ch
prescription	Ea41B/U
prescription for	BkDGDA3
presence	8:NBDEl
presence of	>>OHHJe
present .	>KEA[IV
present :	>JMDAIf
present cover	PVFJF[;
presenta	MN;Y_L=
presentar	WJ9INL^
presentare	E;Pa@L[
presente .	hGDJ<MI
presente ⏎	]@MFUI@
president	GBI;G_V
president day	FIN=9aT
presidente	XO>=VBN
pressure	?>F:SCi
prestation	HN>aWG3
prestazione	eAFQ7GA
prestazioni	aFST7LE
prestito	F<XB:Ka
presto	HZ?E<VX
presto ⏎	7[BGCXZ
presupuesto	33A84qP
prevail	>aVEFH8
preventivo	7D23,u2
previou	j3EL8G^
previou balance	cLLBHM9
previou read	gKNJ@N>
prezzo	GLa>GTN
pric	+EO8>gR
pric .	EV;EJ7c
pric are	Q?aOMVC
price	+>JA3~H
price .	:gEA:[.
price :	YB7CFO]
price for	JP9@U_7
price is	B3EYiQL
price of	D<ZM:l,
price until	C:OKVaB
price ¤	MAdO"Ab
price ⏎	5CT<Z[Q
prij	6JU5?j1
prij .	ALdHDF>
prij blijft	B9YKFYU
prima	UFa>;GS
prima .	g8AQL=S
prima che	[EPFUE8
prima del	H5V><aX
prima della	@IfKRL@
prima ¤	;hGE>?E
prima ⏎	Q@KKRE[
primaria	G>CGPH_
primary	X7>9Z4_
primary school	J7FBaEU
primary ⏎	S9JESAa
primavera	1OeG=GQ
prime	=9TcHPW
prime de	?@AYYEV
primer	J2aUHHV
primera	^0T<8b9
primero	AZU>PQ?
primi	>]EJaVF
primo	7ZK85Na
principal	WNV*T;P
principal and	UaP<?C=
print	;>^FBJg
print .	@F]FHUN
print on	SG@<PCZ
print ⏎	Q8YJQLX
printemp	DQ[?<@T
prion	mCKE6JB
prion de	oDBE5JB
prior	a5fB8AQ
prior to	[5iG=C>
pris	JDQ]UE;
pritchard	;TULEF^
prix	IXW7CZ:
priya	D]^U<GE
priya ⏎	D=aXQGO
prize	N&Lj?Q1
pro	cNTFLE(
probate	VBO[6AK
problem	99T?Y]R
procedimiento	aFDMRN@
proces	e@FS9I:
process	>PGU*[_
prochain	>UOK[3O
prochain contrôle	CeA>BC9
prochain prélèvement	>CQKVMX
prochaine	]SP?<@O
procè	EjL6:91
procè verbal	Gk69?<3
product	&RXU_@M
product :	<C[HaX;
proef	?aOJGH;
prof	CP@N58a
prof .	CQBO69_
professional	]ZHA9BM
profile	<J<=_[<
profilo	HVa?@E<
profit	79VY<Za
program	)aFIgFJ
program ⏎	?[DSX?B
programm	?QOHAHY
programme	44Q>N7i
project	@aH<BaI
promemoria	P4XE9Cc
promi	U?JHFH^
promis	cZB:J8>
promise	1gDGZTB
promo	>VOHK_;
promoción	;7SDRd>
promotion	?3>>@n:
promptly	6TIa_I9
pronto	R-O?YQN
proof	CR0IM-f
proof .	TBG?MG]
proof of	3O9VS@b
propane	bBO8NT=
propane ⏎	VEK?WUB
property :	HKPV:JZ
property id	<CIPeKB
property management	Ce<D;W?
property tax	D>GbZ@3
property ¤	CaMLIMC
propietario	T6P7T@Y
propietario calle	IFJ?VGZ
propos	OV?B@C]
proprietor	8hNH?EB
proprio	g98FQB>
propriétaire	=J?>_Fa
prorogato	@<mOHN;
prorroga	JOgHHJ:
prorroga por	T>]LSN>
prorrogado	O.cJPMW
prorrogado por	K;fMFNG
prosegue	05pFXH4
prosser	T^?ZLI6
prossima	JEaY1BK
prossimo addebito	@GKM_NI
protea	HJ>;TR[
protect	JbB3LQD
protect .	aP6COB8
protection	.dM@MXA
protection is	A]?@:Ea
protection juridique	P@WHXMC
protection ⏎	<aAA?>[
protokoll	?E;=28m
prova	IZTV892
provid .	PVTU]=+
provident	?HGX<ZS
provider	7SDWFBZ
provision	f.5ES<Z
provisional	_=G?CG^
provvedere	fGAGHMH
prueba	FDa@SR>
prämie	=PX_@JD
préavi	?Ng<C=9
préavi d'un	AaHIIJF
préavi de	L7mKCL?
préfecture	Ca@EA@R
préférez	DLhKAC;
prélevé	0AR4mDM
prélevé sur	AUG;dLB
prélevée	N9[>[LD
prélevée le	AETBaMH
prélèvement	O"^8hI>
prélèvement le	T=gIGID
prélèvement ⏎	4<UFiLD
prénom	B]TKHT<
prépare	JcENIM>
présent	CDH@:Fi
présentation	IFG=<dF
présentation de	M;G=?e;
présente	[<FCTTG
présenter	CdJF@R9
prévenez	:GJEQAb
prévenez nous	?IKF>Ac
prévoyance	UNEY;YH
prévu	B3TeKBQ
prévu le	PEEa8GH
prêt	N99=R^X
prórroga	EYXHKE:
prórroga automática	B<aNYMJ
próxima	ZVV>DAB
próxima anualidad	=W[OIOL
próximo	P=db3DC
próximo de	d@aD:L@
próximo recibo	=BbNUOJ
prüfen	=PL=>Ec
prüfer	Cg=?RI?
prüfung	@aC_:E6
ps	L;YZQDM
pt	TA^K=WH
pta	19?19Zj
pte	RSOVG=K
pte ltd	LRPTM?M
pty	>FSXHXO
pty ltd	>FSXHXO
pu	CWOSOX;
public	WZ<KMID
public .	eVFB>C;
public library	KNGTb>6
puebla	?]G@VFK
puede	bO8KB>a
puede pagar	hE>JBNI
puerto	U_TE<H?
pues	KAIHaM@
puesto	;bCDAXB
pugh	aPI??aE
puis	gBCW<IP
pulizia	i9QFAG?
pull	VS@SNE;
pump	]?T<;K]
pump ⏎	M9AS9_T
pune	GPRST@P
punti	QP=ZWG9
punto	hNHG?J>
puoi	a3MWQF;
pupil	T6M=7V^
purchas	I^=+S0Q
purchas .	GTK;Q=X
purchase	>RAQ7Z^
purchase of	a[K9@B9
purché	]?[JDLH
pure	EJ[<RSK
purpose	QaG9@CT
purtroppo	RYJD8LV
pusteblume	LVN?>KW
put	TTIU=KL
put back	8ZBOHAV
put it	TAEbR5F
put on	b8@Z0=Y
put right	KbIEG=J
put the	,TbS=ZJ
put you	VCW:8<a
put ¤	ZaE67=@
può essere	I?NDaZ8
può recedere	F]SHLG2
pvt	W@MLFN]
px	;VLUaL:
på	V[4B^3+
périod	N=cNGNI
périod de	M@dOJOJ
période	F3hcDE?
période du	LDAdFI>
période en	J<eNJOI
póliza	UiP=?A%
póliza .	aNKE9G@
póliza de	DgD<P>8
póliza hogar	aMUC;J?
póliza se	S=UHQLE
público	:[LaEM9
q	1R6R[aC
q ⏎	ETFI8ZU
qf	GJSBY>U
qr	o5>=MFJ
qr einzahlungsschein	aKCNJOM
qt	J?KIDNa
qty	F.>Q(Eo
qté	TENJXG@
qu'il	SSNB>GS
qu'on	R;dJHGA
quadrimestre	TNWG4D[
quai	EFKFaT;
quai des	C@AHcU>
quail	VJIBaH;
quale	Q?VG>N[
qualify	:UAVSRP
qualora	PWWJ@NB
quand	d0H6D@e
quando	M'@REZc
quando vuoi	R<7E7a]
quanto	BEFDgV8
quaranta	I[>AZLJ
quartal	cI<C1FZ
quarter	q"ZDQE2
quarter .	N=b]=>9
quarter ⏎	V:Y5XAT
quarterly	CcMNNJC
quarterly ⏎	FXZF;W7
quatre	RPaX9W0
quattro	IaLG=FP
quay	>cNDZ?F
quayside	S3HFP;d
que	LWPV[>9
que a	a>FKLMS
que el	LKe<LGJ
que hacer	G)ai?>K
que haya	^=UE?KO
que je	b:RCPJ;
que la	EVY@REG
que le	F5WWU[=
que lo	^9Z>4DR
que no	XMLJ[O4
que nous	:@MYUM[
que puede	;FXJ_MN
que se	=^CW[AB
que su	CU8TbHG
que te	D[CJ^C7
que termina	<EUL^LD
que usted	G<[YAMU
que viene	MCaKDMC
que vous	F[S?MNI
que ya	Q<NI^L@
queda	HHU&m6C
queda en	KPR;6Da
queda sin	TO4@fK=
quedamo	I7SGPJb
quedan	WKKPUH:
quedará	Z[Y56D<
quedó	_AaJDM?
queen	AEKG@Y]
quel	Dk:Q?G7
quella	c^?I9I=
quello	L]LR<CJ
queremo	9NVICJa
queri	a8MFaD6
querido	9JHEBHh
quest'anno	HLaJ=M=
questa	ONNVVC8
question	<EVKOE_
question ?	>U;SaIH
questionnaire	;7JCGGm
questo	W?]CNIK
queue	ZR>F>WN
qui	6NaUWBF
qui se	ICeOIMA
qui vous	@YAZXLC
quick	DaN6DFS
quien	a,WBQFN
quien no	bCUG<K>
quiere	LaF<;AQ
quiet	JNA>UYM
quill	[K<>]AM
quillfeather	L[TWIJ>
quilt	?;DIYDe
quimper	X:MHDH_
quince	P2R=XFY
quince días	W5RGZHG
quindi	NUG9a@C
quintanilla	cGNG@CK
quinto	KONGaH:
quinze	S<SUXI8
quinze jour	S<SUXI8
quiroga	IaOCLDL
quispe	dLSN0B@
quit	QD2AXB]
quittance	F=H>cIA
quitter	N>aLBIP
quittung	+4C.}?4
quittung nr	8;I9lBA
quittung ⏎	;KMGeLF
quoi	YPY;2=S
quot	R<AQ8c;
quota	Z=@F^4L
quota di	PG=YaLD
quotation	"1@1-~U
quotation for	?>KFAaU
quote	A84O3tC
quote for	CBJ;=h=
qué	N@]DYDB
québec	PbH@JT;
québec ⏎	VbHB5U<
qx	O5AM)9r
r	c=C[YJ/
r .	Qb?O60T
r a	V9HFCUU
r for	m3@TB=2
r in	VOILYU1
r l	5La]JWM
r on	c?HDTH5
r r	X?@YF<K
r to	a>a?<II
r ¤	V:H8DXW
r ⏎	g9=;eL#
ra	GME;eTC
ra ⏎	QKCHaJ7
rabi	AfAA<=I
raccolta	9jJULA2
raccomandata	S/qI;J=
raccomandata o	J@eMDMG
race	VLC=a>B
rad	Da;WTES
radio	OGXZ?<P
radiology	Q=LS;M_
raffle	B3XO75i
rag	[JL<WDI
rag .	[JL<WDI
rail	5VHC@Xa
railcard	:s@>77R
rain	>=^S=RU
rais	G6VHJ7d
rais ¤	4BGFC<l
ramonage	UDC?VN:
ramonage ⏎	>ZLNaED
rang	^RV@KID
rappel	pGCO>AE
rappel ⏎	nDNL4MF
rata	a3<QTH?
rata di	CG@aMHH
rata entro	hCDG;H>
rata scadenza	N@G?UXE
rata ¤	dCAFQIE
rata ⏎	KDBV>Ka
rate	X^Oa%EB
rate %	RBY2.:d
rate .	dJQ==BR
rate :	U[KCLH>
rate amount	L;JK1Y^
rate bond	<_TPIK<
rate for	^AZSDM;
rate goes	GQYWLM@
rate has	Q]O>UL8
rate notice	aAKXDH9
rate of	Id?;;LG
rate on	GbPGGCB
rate p	:dPW:D:
rate ¤	WQO].<0
rate ⏎	dOAH8ET
raten	q>B;9TB
raten zu	aFJ@FVH
rather	Y9dW"CM
rather not	TUQZ<I?
rather than	aOFS8;J
rating	a>TLGFY
raus	LDH_6^3
ravi	[H@GM@Y
rawcliffe	jXN@"IL
rawcliffe ⏎	VaQ7#SU
ray	jT?W747
ray ⏎	aRHS9E:
raymond	GaS55;Y
rc	MR>BeE5
rd	[>:.?Se
rd ⏎	J=H=9Sl
re	>G^TbE<
re :	8HaTg5=
reach its	@_9F?JW
reach the	;E^2T5b
reach us	w,Q)I7D
reach you	(O=p?[;
reach your	=>I_ZW0
read	VQ9@BI]
read by	[7@A;Ig
read on	U8ETVCQ
read the	<:WB=Ya
read ⏎	OTBA8Ha
reader	)=NNia3
reader ⏎	3KP<bKF
ready	U-IBXDa
ready .	PCO1I1g
ready for	NJ]Z6CJ
ready to	RBD8B[Z
real	@R=5R?d
real estate	O_LAWM;
really	TJVK>]4
rear	@]>5XZ=
reason	NE6HHSa
rebate	3.=vTC"
rec'd	A[B:f9.
recall	c-IL,9]
recargo	bSDBKG:
recaudación	gHHG@KD
recedere	D[XHIF0
receipt	"+6@~>T
receipt .	9G>5^=^
receipt and	[@MVFHM
receipt for	45CCj9Y
receipt no	-;LWxC%
receipt of	a8DCQFZ
receipt ⏎	"EB#~5Q
receiv	Y"GCt6B
receiv .	T<G]4YW
receiv :	R>JBeG<
receiv after	q@JE:L@
receiv by	W/V/a8K
receiv dec	ZCL6V<>
receiv from	%5I1l;W
receiv in	P>JS_A=
receiv jan	B@J>gII
receiv january	7MEUX<^
receiv november	O[K>?JW
receiv on	3>WOiD:
receiv thank	gHMABN@
receiv the	aDMFUGC
receiv this	[CWG>LW
receiv with	gOF1M9/
receiv your	b7C@L@X
receiv ⏎	Q3C[ZDK
receive	>CR]<ZT
receive it	@;aW@E]
receive your	BJ_<LWX
receive ¤	L<9g8M@
reception	_F[39AV
reception .	X=NCHUQ
recevez	@MYU>V=
recevoir	;Z89<eX
recevrez	@<Ah8>T
recharge	Dg=96WO
rechnung	W0P8f>;
rechnung .	MKZDYJ<
rechnung nr	^??<SF>
rechnung vom	J4KR_CJ
rechnung ⏎	O=C7c?@
rechnungsbetrag	pEH>@?C
rechnungsbetrag ¤	qJKB5@I
rechnungsdatum	PC8=aGC
rechnungsdatum :	YH@GYMH
rechnungsdatum ⏎	EH@KaMJ
recht	SK9[@HX
recht op	SXLS@MD
rechtsschutz	8IdGQM:
rechtzeitig	[f;9PA;
reciba	CKPWaK=
reciba un	CKPWaK=
recibida	]S<BVLD
recibido	LNLFaD1
recibimo	DGE6VE_
recibimo su	9PQAcK;
recibir	Y=TA:^H
recibirá	:RIV7H^
recibo	H;HLl=@
recibo .	DYKIaJ@
recibo de	K;F]Q@P
recibo domiciliado	?WLC^LF
recibo se	N?MK]LB
recibo ⏎	E=:@hH<
recibí	6NP[[B4
recipient	2bHN;<K
reckon	e<H7SU7
reclamar	aKGIHNI
reclamo	XORU<LB
recommandé	R9WH]H<
recommandée	N;jJOL9
recommend	0o>:X=1
reconduction	54pHWC-
reconduction .	?SCMaJ;
reconduction de	R?aMDK@
reconduction tacite	CBdNFKI
reconduire	L<eONOH
reconduit	L4d>7?Y
reconduit .	W7aF<ES
reconduit pour	C5oLIL>
reconduit sauf	>:UHIIY
reconduit tacitement	IG^MVN@
reconduite	DNaMHK?
reconexión	cKLK@MD
record	/m>NDON
record .	2JM[]AO
record date	AJNbALB
record for	AYIR[M?
record of	=FIYHH^
record show	ERM60[a
record ⏎	Gn98C?<
recordamo	MXQ<TKH
recordatorio	UVLM=LS
recour	aHBZ>ME
recouvrement	RDDVYH;
recouvrement ⏎	SH?M[MJ
recover	=>EaeC5
recovery	_GVa4B5
recuerde	M=UG]J@
recuerdo	UONJVM;
recupero	eCIG@JB
recurso	JU;DaFQ
recycl	@NbG>XR
red	AV8X_IC
redeem	-e=,Qe1
redevance	aVSF9I>
reds	8AJ>BdS
reduc	a9UH@[A
reducción	lAIG=I@
reed	4EWYdLF
ref	F?HBa?e
ref .	^XLL7HE
ref :	DQOAJSa
ref ⏎	N1HYPAZ
refer	_CK<ZG:
reference	FC<CCJm
reference .	XUA:b@+
reference :	86E>4^l
reference to	[RFA?IQ
referencia	IW>V;Ja
referr to	MbHLIN>
refill	8S>8a7[
reflect	Q?E]VD7
refresher	Ta>H?<E
refund	%:A~DEO
refund .	<b83[<P
refund for	BHUdDFF
refund of	43ECabL
refund to	?DLh;E?
refund ¤	=;BjHB?
refund ⏎	>BMbMEE
refundable	QAOHcS4
refundable .	F<L@fCC
refuse	RZa;Y@+
refuse r	RLNEXM>
refusée	fZ:GDG;
reg	UN?UTHF
reg .	PMG<FQ[
regalo	,{83.N5
regard	SJGOaB>
regard ⏎	;RGDaOP
regd	P_NMNL=
regd .	P_NMNL=
regel	ZNVL@LD
regional medical	gIMUAO9
regione	CXRaII:
register	7]3>C9j
register for	]]JFEA>
register in	9GNGLMh
register office	=WQIHHY
register to	DfCK>V>
register ⏎	APCRU@V
registrar	GCQCOEa
registration	Wl/3LK<
registration :	X8NNHMW
registration renewal	dD=EYE8
registration ⏎	=]HGLER
registrato	6gBCSI3
registrato il	;jCF<K=
registry	W-B@]8b
registry ⏎	WMM;[BF
reglamento	bFNNBOI
rego	bP<?V=4
regola	Jc=CNI>
regolamento	KaGK>MS
regolarmente	FGLKaOJ
regret	XG<ZSFE
regular	9WI]]I7
rehearsal	H3?57^g
reihe	3XY>VFA
reihe nr	;VQCYKI
reis	9SN@>bM
reiseversicherung	P[KD>DB
reisverzeker	GS[6C[6
rejeté	hIEJ?MK
reken	U7>lS0+
reken .	0Y>gLBM
reken van	Q=eGAJC
rekenen	b6L>CCW
rekenen we	R=SISKR
relance	aFDHSKB
relation	S:VPNSJ
releas	643]q45
releas .	@?A[hJ2
releas on	D:I[WEM
releas to	MOH^>HA
release	O1FY?_E
relevé	:0CQb5a
relevé de	I;>O/?j
relevé du	aJJ?JKD
relief	.WJeHVB
remain	fXG"R@<
remain balance	hDMCBEB
remain in	OcEH:HI
remain unpaid	f@LI<LD
remain ¤	cW?1@=7
remainder	TOKB?]6
remark	HaJJJFG
remboursement	MP8e-V1
remboursé	2QHgBV5
remboursé .	CXKIDa@
remedio	@KZIWMR
remember	aXS=36F
remember the	_[CF@?9
remercion	aPKBM@8
remercion de	hCNDDA=
remettre	u:>=2DU
remi	@@J[ZWH
remi en	K;XCS]F
remind	aPV;:@C
remind you	[XY?>H7
reminder	a[B9P9B
reminder .	ScSF2FL
reminder :	Y>J@AK]
reminder dated	<MOEeLH
reminder notice	eMON@OK
reminder that	A[GDdE7
reminder ⏎	ba??5DE
remise	PBPO@@b
remise au	DNECJKa
remit	r@K;IFB
remit by	hLOBBNJ
remitt	A>G[a?8
remittance	8:Jk6WJ
remittance advice	0INo:KE
remov	UKJ>dD/
removal	[<H>=Z<
remove	@iGJEE:
remplacement	T@ZI9<a
rendez	ZMH:4=_
rendez vous	ZMH:4=_
rendre	G><SE2g
rendre le	UCA9<:b
rendu	JBIU><a
renew	<Ic3O5]
renew .	ECR=c?O
renew :	JKXN9IV
renew and	ZV=JWF1
renew at	=iSKD?6
renew automatically	6?jDOBM
renew before	>c@NDZ;
renew by	dP>@B:K
renew every	VF:CAGe
renew for	(0oFR9R
renew in	PDQA5CZ
renew is	Dr;K<C4
renew it	HOf<MCC
renew on	O-a28Pa
renew online	4aBBBKZ
renew please	_7[MIFA
renew the	<VaK?JF
renew unles	>@cK@IJ
renew your	3Y=DVBY
renew ⏎	DX:LaD5
renewal	MYj6N20
renewal .	LCoH9F0
renewal :	QlO?HE%
renewal date	.eT@HEN
renewal for	IH;HbD;
renewal is	[XAL4GV
renewal notice	Vc<EOI-
renewal of	U=eG6BP
renewal on	PXB>aH?
renewal premium	WR=DXG=
renewal ⏎	fCYA6??
renouveler	CW]H?C6
renouvelle	F@WS;FW
renouvellement	5Pa>0>N
renouvelé	ULUZ6=5
renovación	%Uk?3<<
renovación :	8PaI=HB
renovación automática	7EkKAF:
renovación de	=L[GHHN
renovado	b=B88?_
renovado por	:>iGEME
renovar	RY:BMCZ
renovarlo	JUTD=JQ
rent	q5>CH2R
rent .	QRVB:IR
rent :	8]CFXKP
rent account	W6ASFHS
rent demand	h>KE@J@
rent for	b3C4W>H
rent is	yFJ6%CI
rent of	RLA9f=(
rent receipt	:ENAZLT
rent stay	91QB@Hm
rent ¤	dV74O<>
rent ⏎	GMPA<Fa
renta	8OW@VIY
rental	VKNPZ8=
rental agreement	AFC;YK_
rental of	O_RGFI>
rental ⏎	g>WE8I@
rente	J0=o:P2
renter	9eE@<XG
renueva	4=cBJAP
renueva por	@DdKLK<
renueva solo	7QiH7I6
renvoyez	KbGG:[:
renvoyez nous	HaJK=VC
reopen	3OZ=NZ]
reopen on	5UaCRVM
rep	cFKP8AP
repa	[GR9TP8
repa x	fJODAJN
repaid	N;FHXFZ
repair	@RDN3Kd
repair .	:QRDBaN
reparación	I[9B:CX
repart	7;tGPI0
repart pour	=)wITJ5
repartira	@EOHLGa
repay	Z1DI_:G
repayment	sB6-EE@
repayment of	o@F=5E9
repeat	>TDA5O]
replac	qGN891T
replac .	PRTDA@U
replac the	V3FETDd
replace	KRX6/[T
replacement	aOKLC.O
reply	?=UIEhS
reply .	RV:R.SW
reply by	/-aB?Z^
reply to	OF?Ca?U
report	>N46B'w
report to	?GK=FJe
report ⏎	8-GA8Fv
reposición	]=RH=HY
reprend	UW>N3<Z
reprend le	WQEQ8CV
reprendre	a^AB<L9
reprennent	PAT>TGW
representative	<VQLI^D
repri	OaRFDE:
reprise	V5ZAS@S
reprise des	^BRB=EV
republic	IVGJ5RV
requerimiento	aLLLGOH
request	?&UCp7Y
request .	9?CRXE[
request for	7C[KR?a
request to	[<U4d=F
request ⏎	PNNP[M<
requir	AMUa^R4
requir .	5C@Ya_F
requir to	SPJ>ZEK
require	QLcFFK@
rescue	XPV8X;>
rescue ⏎	TR]@VB2
reserv	_/C<4U^
reserva	b<@AJCT
reservation	a4?V29Y
reserve	>6E9FeY
residence	;MHC<E_
resident	8WAC9;m
resident :	IQ^DaE7
resident of	?4J?BFp
resident park	JaMKDJ>
resident permit	EdLYBJ9
resident ⏎	;ABR:@g
resident's	LWFBXH;
residente	@eDE@JC
residenti	=ZRG=IT
residential	BT7KN?e
residential lease	:[=NKL^
residue	J?>_RGJ
reso	=ISaBML
resolución	COM[XL>
resourc	>_BI;GW
respect	QSCYVE6
responda	9P[ZFIA
respondent	I:J[==^
responsabilité	PaBC;V<
responsabilité civile	PaBC;V<
responsibility	N?M<QF_
responsibility .	V9RHAN^
responsibility ¤	MHK@YJO
responsible	[7XTFJQ
rest	l-CMD6S
rest by	iFJP0H>
resta	P-pHFRJ
restano	c2aD:HA
restaurant	KBRV8RX
restbetrag	c>;1[:<
reste	RR@4a0M
reste dû	D=I9hF=
reste impayée	aLQMAMK
reste ¤	qW;14E;
reste à	V%Q+]<U
restent	^VMG;BI
rester	Ja[C9B7
restera	WZ@HVJ?
resterà	CH<HYMa
restez	Ci@F9FL
resti	Ta>KHMH
restituito	WP>HGMZ
resto	qY74668
restrict	iFIEAL?
restrict street	aJLLIMD
result	<>8N5<s
resumen	CbKH>KT
resumen de	F]NH>LV
retail	aP?T7IL
retail park	c;DHHR@
retailer	=4ED?ad
retain	JAGHdKP
retainer	_>_:RE5
retard	bH=TJID
retenue	YDA[@D?
retest	OPKCG;T
retirement	+K@B2=v
retirer	LABGHFa
retiro	S>YY8EO
reto	ENa@a?E
retour	;FDaMQZ
retrait	Z5a<P?V
retraite	?DGe:DQ
retta	m7V;9=7
retta gennaio	f>DFAEL
return	GF<LX<]
return .	GO@JE0d
return by	]R8KL?P
return for	=CDJ^BV
return it	I9@]RHT
return of	3ROX@Ga
return this	U3T5=RX
return to	5ZATV]?
return with	TFIHcK;
return ¤	oIM87A:
return ⏎	BaDFA9L
rev	W?BE[GN
revenu	8?RQECg
revenue	T2BSIXT
revenue custom	RMMB5L_
revenue service	ZBKQ;MR
revenue ⏎	G[KUZG@
review	CJKQE4f
review .	VYIV<IH
review your	EJOYXL<
revis	E@JYVJT
revisión	aOYA>BJ
revoke	A=DECIg
revue	NPYGSJ<
reward expir	WEM=TAL
rey	OS>FZ=P
reye	ZMM9Q;M
rezept	8N:79@e
reçu	;DCNp4I
reçu de	;@J>kH>
reçu le	OLMF]C:
reçu votre	IX:UZJ4
reçue	;5XAhG<
rhône	G2SQ&gU
rhône énergie	L8IH*h@
ribera	=UTDaIE
rice	@CVUB?Y
riceve	KHZBWJ;
riceverà	>UQZ7FU
ricevimento	_H?JRMH
ricevimento della	kI@K?MJ
ricevuta	>)?>s:R
ricevuta .	M?K[RLD
ricevuta ⏎	@EC6iB;
ricevuto	:I5[]BR
richiamo	eHDI=NH
richiesta	WLHa,EE
richten	]CWS=ID
ricordiamo	HZJSMW7
ricordiamo che	OZDFQX9
ricorso	eSFH=G>
ride	8WBX5aK
ridge	O3D1aRO
ridotto	L8<>7<g
riego	QJ<FEYV
rien	#UCWiFT
rien .	:]CAYUP
rien ne	OZ:C]Z5
rien à	&ARSn;R
riepilogo	C>aKVMG
riesgo	XE@GWVC
rif	BIUaCMJ
rif .	BIUaCMJ
rifacimento	K@WHXKO
right	WTISG'R
right .	CDS4]>U
right to	][E:;CM
rijden	c]AH=J=
rilasciata	4m?@4FK
rilasciato	7dLA;CK
rilasciato il	=QQIAIX
rimborso	K@Mf4JE
rinaldi	MS;U6DY
ring	Ha?8=[U
ring .	4LFbGHT
ring before	Nd:8AT7
ring to	>E?AXDa
ring us	_WID;7L
ring you	YF997Z]
rinnova	8L]COAN
rinnova .	<._LaM<
rinnova da	LLaHJI3
rinnova per	B?bLHLC
rinnovata	SPP:2?U
rinnovato per	Q;dKCNC
rinnovo	*Xa>7KO
rinnovo automatico	?.kKPG>
rinnovo tacito	AcIKBKD
riparte	F5bHVJB
riscaldamento	hGGIBNC
rise	VSNNMX0
rise to	cDVFBH?
rise ⏎	8aRLZBA
risposta	90R6BYc
risposta entro	?9H;Ha^
risulta	SG3V_G2
ritardo	]CM^1E@
ritiro	WUE:NWE
riva	Yd<;8C:
rive	;DMAfJP
rive ⏎	<EFAfJR
river	DLQ3??d
riverside	VTA=QDP
rivista	CKXKWL=
rivière	LXIM=EU
rm	>JF6eFO
rm ⏎	>JF6eFO
rn	Ef>V=@C
rn ⏎	MjBEAC;
road	AV24MLe
road .	SX>GSDJ
roadside	8YRYHDE
roadside cover	BEU]=JV
roadside rescue	AaUJLH@
roam	::ZGjFE
roble	S?H<REV
roble ⏎	Q?I=TEW
rocco	N?BDWHZ
rochat	XWQ@=EK
rocío	V?Ia7MZ
rodari	I=GBaKK
rodrigo	YTUM?NC
rogamo	jNRB-J=
rogamo que	kJFJ9NI
roger	NQBd5B9
rois	G@A?;U_
roll	G?pMGIE
roll on	@DeHFHL
roll over	(IkWXP&
roll ⏎	SYKY@P<
roma	2KM8YDh
roman	<<E=YZQ
ron	=:WPVUU
rond	1RJmD9H
rond januari	B_@_.@E
roof	PD>;/ea
roof .	bGT<Q:E
roof ¤	{HNH%Z?
roof ⏎	PXGS;^C
room	JZ:?JHV
room ⏎	;IAGfH?
rosalind	7hYVS:5
rosalinda	DbHH?@J
rosario ⏎	NRRRQE=
rose	V=Q8SSP
rosenmontag	KPUC<EY
rosenmontag .	NRMD>E[
rota	1F79TJj
rotterdam	A?GHHbF
round	T]MWMN-
roussel	RH@R)b0
roussel ⏎	TXJ>?YA
route	G=SE5^^
route .	I>XZ?X?
router	JTH=a<K
rover	8HC_Z@K
row	KbJCZ1?
row f	aYEAN@8
row k	1Z<Dc@I
row ⏎	S_HQ6?G
rowan	Oa=<:7S
rowe	@aIAILU
roy	R<Y?LVR
royal	QUS;[@@
rp	?aD<YBE
rp ⏎	AUK>ZEM
rr	?<Q<B<g
rs	~/5]<K"
rs .	u;9SCC3
rs ⏎	g>JW?F7
rt	[a9UH=:
rt ⏎	Za?E:BC
rubén	Cg7BGCZ
rue	-RD@KZh
rue des	5SHNEPd
rue du	KQA?TUT
rueda	C]TBZF9
rufen	8^Pa6CG
rufen sie	8^Pa6CG
rufnummer	KU=KaJ=
rugby	JL<HbT=
ruiz	PXEES@J
rule	dUa/;0A
rule .	ZTa@ND4
run	K=L^:Ca
run out	FNEa.@[
runn	7];]JHX
runs	GcX3L?E
runs for	MSaJJO:
runs from	[M:<a2U
runs out	*~D7?I,
runs through	IZCHaL;
runs to	B=a9VTR
runs until	P;iGPAL
runs up	S]NOCM=
rupe	8PJO]GS
rupe twenty	FWKM^N?
rural	Y7SKB=b
rush	QPEBA;Z
rut	e>SBFK@
ruth	=UESVLR
räumen	aZLAEH@
règlement	mCJ*N;0
règlement :	aJUM@MH
réception	MIX?VHG
réception de	DRI@cJ9
réclamation	TGaNFME
réclamation écrite	PAaONOL
réduction	=IRCT]@
réf	MVI>V?T
réf .	MVI>V?T
référence	LCPH<Kc
régie	RJO8]DD
régie des	LDS?aKC
régler	}2>)GJ9
régler avant	r:G:H89
régler cette	aLH@?FY
régler par	hJE?CIL
régler pour	iFID<IG
réglez	^>14+a<
réglé	RU=BSR@
réglé par	7X?;jG?
réglée	BOGAhI<
régularisation	[B@SUKC
réparation	e[Q83EB
répondre	PPL@]K?
réponse	K28<Kea
réseau	SNH?OC[
résident	Fk=H>GM
résiliation	=6a<K7[
résiliation .	;aGGKKV
résiliation avant	DAfNJKG
résilier	92ZEMH[
résiliez	>=lI==5
résilié	r0)T[:*
résilié .	o?7<B==
résultat	2a<Z>QA
résultat :	:aAaC?=
réunion	=COFOGb
révision	D7VBD>d
río	CT_A6]K
ríos	>QK[CMV
rückgabe	>1FKMCe
rückseite	]TCGMK?
rückstand	t;3:8G?
s a	fIFA=IR
s d	^JJ?VC/
s n	PUIUUK>
s p	T0JMRTL
s r	=UTWEYM
s v	?XBH@J[
s ¤	VNIVW%A
s ⏎	W;NISRK
s'achève	BaWF=J:
s'achève le	BaWF=J:
s'arrête	6kIA8D3
s'arrête le	?[TG?G;
s'il	fAOECHH
s'élève	Y=HPZG4
s'élève à	Y=HPZG4
sa ⏎	XTVOKH3
sabato	MH[5LZG
sabato febbraio	DKW?NZI
sabato gennaio	O9;BXVX
sacco	f7KP8=8
sache	aCUFEMC
sachen	XAJT@JT
sad	K5Y<aDK
safe	9RLYi:8
safe .	B0IUiDD
safety	;s>5+EH
safety record	;yCA?F'
sage	N?FRVHS
sagen	QJYA@BL
sagt	H6c@_D2
sahyadri	;UIZOAN
sai	T;QB^I:
said	vF+=Q"3
said .	W>FSYB4
said no	cUJH?L@
said you'd	Lc@BO>:
sail	GYU5C[L
saint	SF>7WJ_
saint aubin	cDFDFJT
sainte	?PB:a@]
saisie	T;FEZGI
saison	QYTF-9S
saison ⏎	cQHICKA
sala	MNJ8O8^
salaire	<GIk;IA
salari	;=F]@HU
salario	=BIg>EA
salario base	CEKbEID
salary	8>;l;9a
salary on	P;IbMH5
salary ⏎	=DLXCI^
saldare	lDB7F>=
saldare entro	iGFB9FB
saldata	7ZKDdKF
saldo	B?.@U(j
saldo .	@cB@KK>
saldo :	HAJ8dI7
saldo a	GYQY;LA
saldo ¤	R8K5bBF
sale	8:I[?y:
sale .	VIRV??B
sale el	O>Y]>F<
sale of	M>Cd9CP
sale tax	?>JL]<T
sale ⏎	G6C6BdQ
salida	Q:B[QAG
salina	C]K?:IV
salle	47YIG]a
salle de	=KYKDa7
salle des	E>^GDIT
salon	SC@S9WQ
salt	2UPI0Mh
salt path	;EMJ@Ie
salt road	FPL<@X[
salud	5?LaU@b
salud ⏎	>DVL]LY
saludo	LNSWUB<
saludo .	ALC^]I>
saludo cordial	>BXMQNW
saludo ⏎	VU_AHI-
salut	XFO9]:E
saluti	a=NBZDC
saluto	5SWY8GN
saluto ⏎	?OUIBMW
salvatore	EX@XZKB
salvo	9"UDTRa
salvo aviso	@:PMIL^
salvo disdetta	N7KKAJ^
salvo que	J;YIMIQ
salón	L:ASGa3
sam	K>FF:=g
same	KK^DK:V
same .	=OCTIIa
same account	Y6Ca4IS
same as	;Yh>RB-
same day	_dA;Q@3
same term	@BRKINc
samedi	G4M:RRb
samedi janvier	G9GCZUT
samedi mars	KF[MVM@
samen	i/:4W9B
samen ¤	a6:8[<=
samira	LZKO>EN
sample	S;IE?^M
samstag	K>E8Q_T
samstag .	:E]HFQW
samt	RA[YDH@
san	_19KI1a
san isidro	B?BZ?EY
san rocco	N?BDWHZ
sander	N7@TA>e
sandoval	X<E[QF;
sandra	^8c9M?7
sanitaria	NLDN6D^
sankt	ZY3R,<O
sanne	NYMDG;T
sanne ⏎	TZOUAK;
sans	TJL9QRR
sans autre	gDGLDM?
sans engagement	<;MRMaU
sans frai	B/U5GYZ
sans nouvell	<HjLDG:
sans objet	7BJJiMB
santa	PA@PY7O
santé	@O>TWWP
sanz	>QBXOLT
sanzione	l8E?6FQ
saoirse	YJ=:WVA
saranno	JL8EPJa
sarl ⏎	>IP^RMG
sarà	ML:dG@S
sat	CCQAFFi
sat feb	M7O[69Z
sat jan	M3AV+Kc
sat january	3ATT8TZ
sat th	DTcMEG?
satisfi	RPLBaG:
saturday	J1TONYT
saturday .	I@OF>[V
saturday december	d6CK<7L
saturday february	08X?BUf
saturday january	=@NPQUW
saturday march	QL^A@c1
satz	Cg8ENDE
satzung	U[BDQI>
sauer	O<C[J9;
sauer ⏎	N=EXM<=
sauf	R%^N4LT
sauf congé	B;jHKJ:
sauf erreur	nB>K>JB
sauf résiliation	:;DJ?Gf
sauf si	CC^YFK>
sauna	X[MLB?O
save	6?D-Ay6
save %	B;FFBi8
save a	J@GBNb>
save ¤	K@KAKa?
saved	.RFYTUJ
saver	%hPO-6a
saver ⏎	?VYRFKJ
saving	IIAS>^N
saving account	>CLVYLQ
saving bank	Ya=O:BH
saving ⏎	2]:N:MZ
saw	<WWCaIE
say	>VcVBJB
say so	7[Ta9>Q
say that	=GATgBE
say yes	D=HJIh;
says	a6FTE%a
sc	GNK<;8h
sc ⏎	MWRC5Da
scade	SYJ4VE5
scade il	FTK:]MB
scadenza	SjQ2E74
scadenza .	>VdCWE=
scadenza :	_a93>95
scadenza del	=>_LZMF
scadenza importo	YDGU2XK
scadenza ⏎	VFN3Z:9
scaduta	XQ8G[LC
scaduta il	SB>I_MF
scaduto	eBGMBMG
scaffold	.7K==Zi
scala	>QCA8Eh
scala b	Q;AHDKb
scan	G@9Q*Uf
scan is	?INKANg
scelto il	V^HL<JH
schade	;RIO_AI
schade dass	KO8V]H8
schaden	=9JeSHQ
schaden nr	A:Ef;HR
schalter	W7D>aCR
schedul	96FEp.V
schedul for	I=IPT=a
schedule	UdIS%/C
schedule of	UPMWBA8
schedule ⏎	UlEN%A=
schein	Za=C9FA
scheme	KEYU;UR
scheme .	CZa?;F;
scheme ⏎	J:UcK;K
schicken	?Ja6CHa
schicken wir	65b<>Id
schließt	?]AE@^@
schlus	9cJ?7>Y
schlüssel	3oU6SC)
schnee	?HQFPDa
schon	OIaTGL@
school	O4>BOOg
school :	;@]FXGS
school fees	bJLARG:
school office	c=I5Y?F
school ⏎	Z<G4T&_
schreiben	Z=Y@[B:
schreiben vom	R<KIaM?
schreiben wurde	T<SJSLV
schreibt	ZTUFAK?
schreinerei	YEK4VBW
schriftelijk	J4kUIL9
schriftlich	G.iJ5AS
schrijven	2SO>nA?
schrijven dit	J^I9PKD
schule	VY:D>MT
schulgeld	jH@ACF<
schuljahr	VSXBPE7
schutz	K_MCUB6
schuur	:XKJ@JW
schwarz	@aJHHIP
schäden	NaBY<E>
schön	OOBRX=N
schön dass	X@TDQFG
schüler	bBMMHN@
schülerin	bFSIDHC
schülerin :	bFSIDHC
sci	YIFB=AX
science	ZAF;8<a
scolaire	aZC5P<I
scolaire ⏎	Z[E8KBH
sconto	QFA>cPE
scor	OaH8CDT
scorso	MGbNDND
scout	bER=T<B
scout ⏎	eDIHFD@
scratch	_H4XW7,
screen	GT9VWIL
scritta	[SNL:MC
scritto	R6GFcH:
scrive	KOYGUI9
scuola	QHHJP6X
scuola dell'infanzia	Q>>UEC_
se	IQXOP?P
se acaba	P[PHFF=
se aprobó	XE@IZK:
se carga	>AaJaM@
se cargará	LFT@ZE:
se entenderá	<IhIENE
se entiende	Z;aLDL?
se entrega	=RKaJMC
se extingue	Ud6KAMB
se ha	b;0TRB^
se il	]GOSKH7
se invece	A5mJDKC
se la	Za9[->J
se le	Z6;;[EW
se lo	1XFEaY[
se no	]<_K9K=
se non	ATdI'TC
se poursuit	N?aKVNI
se prorroga	JOgHHJ:
se puede	TaCEAJ<
se queda	OXT7KDQ
se renouvelle	IHQS<HX
se renueva	5?aBJAP
se te	Y]A>?C?
se terminant	<AHNgI:
se termine	<Wd>SE,
sea	:AO:Z[S
sea view	<AEERNZ
seal	9>MEb>c
search	B0B:5_g
season	3Rm'Ya7
season .	^EW<ZM1
season on	=PMDa<S
season park	=QZGYE<
season ticket	9Yd@_/*
season ⏎	HTHCJ9]
seat	WCV9OYG
seat and	YQYCP@>
seat for	[7Z=H>Z
seat ⏎	4QRBFVY
sech	USa;<D?
sech monate	NcJIDM>
sech wochen	EIgBHGG
second	s"OZ.JG
second half	o8@SKA'
second payment	tKN8<J<
second year	<KaVGEO
seconda	a-6>YUY
seconda rata	a78AXFV
secondary	Y4F>K:W
secondo	RQ^KCL:
secret	?VA>AbM
secretario	ICL@aH=
secretary	VSM29<]
secretaría	OKH@UCX
secrétariat	UATR>GT
secteur	<dGC<GJ
section	aSB8V0L
section ⏎	eE?<R2Q
security	/_KURTF
security deposit	9YFVd?-
sede	O8NMNG_
see	HU6IdOB
see it	PIDn@;6
see the	RA8NRZL
see us	JUMBX?N
see you	CUD@hM;
see your	QdI:LEB
seed	*E_h@QM
seen	CB=I?Tj
seen :	dCKD?IR
segreteria	aO^C<D/
segreteria .	e?=LMMF
seguimo	9SbKELI
seguir	K]G;a<(
seguito	CI^V>LU
segunda	IZT?EN<
segundo	l:8H>QR
seguridad	?6<cNZ=
seguridad social	=@JeADF
seguro	XG^'IW:
seguro de	SW[E1B:
seguro del	aSKM<OF
seguro la	aM6EYJ;
seguro se	a?IGYF=
seguro ⏎	O_WF;HE
según	L7XZVI9
sehr	C^@WQAI
sehr geehrte	=NKZXLK
sehr geehrter	UZ@NK:K
sei	U:[VH8K
sei denn	[HYLHM=
sei mesi	^6M[IJ@
seid	X?VAQFA
sein	v,S;E82
sein .	k3aD%<<
seine	EdPKGN;
seis	;T]?MNB
seis mese	;Q_ALP>
seis semana	QT@KSJT
seit	LHHL>Ad
seit .	NTCP;:Z
seit dem	:AJXUVU
sekretariat	I9aZCKC
selbst	SZB7>TX
selbst .	HYG;6YR
selbstbeteiligung	I?Sb>K@
selbstverständlich	=WaG[J6
select	G9?;:q3
select for	?CK@@g>
self	S7A>VJ_
self assessment	ULML?JW
self storage	a8B=^CG
sell	3WCC;aV
sell the	<cF=QGR
sell you	:SE[=?T
seller	,VAeE2a
selon	>HR]QLF
semain	HU^LKK<
semain .	SC=ERVV
semaine	FBYJ?B]
semana	D]WEG;L
semana .	PU?ESJW
semester	[F;G3?[
semestre	[-b8XC'
semestre ⏎	hGED?KE
sempre	EMWNaB0
send a	@a@MQTI
send an	D=RJaLR
send back	K@>]VIQ
send by	JJRR8ZK
send in	<5Y<d?R
send the	ATFPFaB
send this	YFKM8KV
send us	])RAD?d
send you	;ARc0WX
sender	MMI3:aT
sender .	[@L9BXO
senior	I^6C@RT
sent	Y8UJV8Q
sent :	EGcGCHO
sent back	aaO@@G;
sent by	ACLgFJ?
sent it	IYHQ[D6
sent to	@6ROW:a
senza	U[E>KIM
sep	QdA8D6E
sep ⏎	KeMMJN?
sepa	<9P9oE;
sepa lastschrift	7ILKhLN
sepa lastschriftmandat	cNMK=NM
sepa mandat	[B@;[H<
sept	@Q>KZ<_
september	TGWL*4_
september .	;V[b?3R
september and	U=a@@KW
september to	M<GFWSV
september ¤	_4EY&<I
september ⏎	=WG%LB^
septembre	YUC:T@I
septiembre	R7]C?JZ
ser	=NKVUBZ
sera	L5O]ETZ
sera coupée	OEEE?Fa
sera pas	<N.FX<a
sera prélevé	<PP9eK?
sera reconduit	?%kG=J[
sera remi	?IRIH^Z
sera renouvelé	:9mHCKB
sera résilié	u<5:G?8
serai	OK=DSCa
serena	QRNCYG?
serial	KhHA33F
serial ⏎	HXKF@=W
serie	AgBD<E;
seront	MANY=SW
seront plus	Jb@LRK=
serrure	MWHHZJ<
serv	>PaA1HZ
serv .	G;G?CCk
serve	OXO?<UM
serve più	DaTG9H9
server	F:ULWH[
servic	1gMECCW
servic on	?gFR7LB
servic ⏎	6a;V@PQ
service	IkDA??W
service .	Q2T9D]X
service :	BQS7NTa
service addres	iOPL;PB
service charg	bKOKFOE
service charge	i4>2FAX
service client	MCYF8Gc
service des	AaJaKH5
service description	aJMWDO=
service due	2oA=2E@
service is	BSaMWL;
service on	W@GT8>_
service will	IFHHfJ5
service ¤	GTMVVL?
service ⏎	EV9LJEU
servicekosten	eEME<KG
servicio	?VNVP=T
servicio de	>[PPRFP
servizi	MXK=aF7
servizio	HTJ@_=K
servono	OTOJYJ9
será el	;NOTII]
serán	hICF<MH
ses	S.NAIT^
session	kSE?5+K
session ⏎	aCIIADL
set	R1H=FVb
set for	X4_@IQQ
set up	iC,,QPP
sets	I4Cm4QD
settembre .	HI]C9Ja
settembre e	P>PW8M]
settimana	L/a<L@V
settimane	DCiYH=D
settimane .	3TZa;HQ
setting	Z5^LLG:
settl	L99MtE"
settl .	EEPAeJ:
settl by	m:?5LD5
settl the	9GGVcI?
settle	~(8:4B<
settle by	dCGBSG8
settle it	q:BK:L=
settle up	n9G>=<<
settlement	_<Ba<M1
settlement administrator	SLMX<GA
settlement ⏎	;UMcMJI
setzen	rA@;9IC
setzen ihnen	fE?MENJ
setzt	E?hKHN?
setzt sich	E?hKHN?
seul	Y]D?FSE
seul .	Yg6KELB
seven	PNDK?XQ
seven year	K^S?=Y6
severn	G7D>^Eb
sevilla	a=OFELC
sewer	kHKE>G?
sewerage	kCMEHK<
sex :	EFMLHLa
sex sexe	MbONNO>
sexe	MbONNO>
sezione	T@WXCND
señor	XM_>HI3
señor nuestro	VSWJ?OG
señora	G?[WaT2
señora ⏎	;CYX>KY
sg	AJL>Y@Z
sgd	Y9DNZ9B
shall	WfT^431
shall be	FJSk?>B
shall not	Ra;KCJU
shall pay	_SP;EGF
shanti	Z8BETJY
shar	@C7t"MD
share	Z&Nn61"
share .	VBJSTI@
share is	RDFUSC?
share of	UCH]AC.
share ¤	rCH?5G7
sharp	Z=DEBEY
shaw	KUIX6@Y
shaz	YDPW;8Q
she	>VONOEU
she is	<eC@:EP
she'll	MJ?5d8I
she's	[Xa7N?6
shed	.dTKT6N
shed ⏎	I[R<:BP
sheet	H6;9>)x
sheet ⏎	==GB9Jm
sheila	POHJ;JZ
shelf	?SHTa>5
shift	Kb;?6SK
shipp	WQHW2S@
shire	c@DY?S6
shire of	j:GV<C9
shirt	Z>HKZ@/
shoe	I4V]JPT
shop	NmFL=P5
shop .	NgA64]/
shop ⏎	1WDWUEL
shopp	?RBQaK5
shopper	LQFX;RQ
short	I?Ia>7a
short .	]LU<?AO
short sleev	99KID@k
shortfall	d=H:@GP
shorthold	@^GIHML
shorthold tenancy	@^GIHML
shot	AgJ=F;G
should	=F<nC@Y
should a	LXJ>_DD
should arrive	>INdCIQ
should be	66GiO.]
should have	bIAF1:R
should the	?Q[_HJ>
should we	:Y@ND>a
should you	UTXN>X2
shout	?TR?J:a
shout if	:ZVKMIS
show	?P:NE^U
show it	;cYEWH3
show on	T1Fp+9/
show that	SHMFa>M
show the	DAJGUIb
show this	8:RAFh>
show up	6IXcPB8
show you	E4C4VaX
show your	>UH:RQT
shown	W<D7YMU
showroom	>[IGKY@
shri	KI@^SBF
shut	ZBUOI2T
shut on	L=XDGHa
si	NJdKFCG
si chiude	DHcOMNL
si el	aRMV<I:
si intende	EJaLFNE
si la	YRWH9MK
si le	<^ULFY?
si ninguna	F>fMMOJ
si no	]?g;%EI
si nous	P=aG<LD
si paga	d5F;FFX
si prega	a>VWBKA
si può	VQZE@L8
si quiere	QaHDEI<
si rinnova	;AaDPCP
si se	ZaDEAL>
si su	J=@F]K[
si te	COGDZZ=
si votre	B^SXFL>
si vous	D@j>NNB
si ya	dKTH8I?
si è	V:8USIa
siamo	FAUM-Y[
sich	M?X;FBa
sich bitte	VM?HEKV
sich der	I8kHCF2
sich die	Y=UGDMS
sich ihre	QDcL@M<
sich jeweil	^?VKOL>
sich nicht	5h8A3E_
sich um	E)eI@KI
sich verlängert	WF<IFK]
sich wenn	B;INKK^
sicher	U6EADGb
sicurezza	9SYM[MF
side	BH?I4Iq
sido	LT0VR]<
sie	RFXP;MP
sie am	cO>DT@B
sie an	UaJT;F6
sie auf	a;PLTOG
sie bei	Ob3JHHP
sie bis	;?dX"XJ
sie bitte	I^MO4@S
sie brauchen	3MXIbFE
sie das	IWaGWG2
sie den	lLG?'=X
sie die	]9a3=Z@
sie erhalten	35Ao.Z6
sie es	YeNI<L7
sie für	QTR?;HW
sie haben	Q>PWEYA
sie ihre	;HE=A_Y
sie im	6]KZDY8
sie ist	SK<OMD^
sie mir	bLJ4EHN
sie mit	GPUBC]8
sie müssen	6EFa]HW
sie nicht	09gR[BU
sie noch	>PCZ8VW
sie rechtzeitig	Te<I?J:
sie sich	F_G1JBT
sie sie	MVXA;LW
sie sind	D7Q:UF_
sie so	<A[bEHF
sie spätesten	i[@3DKD
sie uns	NNRG;MX
sie weiter	ZaIK=K;
sie ¤	m<@F:=?
siempre .	G@KWUJW
sierra	C8ba;GR
siete	7>fL[LD
siete días	?HdONON
siew	AVaU>EL
sig	RCJCaS@
sig .	[;NNZL2
sig ra	ILK=XUN
sign	.RQIFQe
sign .	BVcSK=F
sign and	OLABEAa
sign by	'O<T7Ze
sign for	Q=C_;:W
sign on	[0WRPR@
sign the	G_>K5A]
sign up	@IP?In)
signature	O>HGPXW
signature .	Z7I<NEd
signature :	13PaB]_
signor ⏎	:a=WYN?
signora	g-SOPD8
signora bernasconi	V;KKaMA
signora ⏎	U5fHMMB
signore	9F;BfJY
signore ⏎	=M=FgND
signé	UKR>JLT
signé le	^O8DP@S
sigu	4Vc<==2
sigue	<AYKaLH
siguient	]MKITL;
siguiente	F'kNX@:
siguiente .	M>hHCF:
siguiente :	T@SMENV
silver	;L<XBQ[
silver ⏎	CRI>@]J
sim	8dL6Wa%
sim only	>SILaGD
simon	Jj66=3[
simon rawcliffe	C_J;:Ga
simple	N4a@9V[
simply	8K[:QDZ
simply carri	D7iNBNV
sin	XX>5NRQ
sin costo	7IXHRLX
sin efecto	PQ:=aLB
since	QYJ:6>a
since .	YQTE:KN
since january	A9E@REi
since march	?aULKKM
since november	UWA=<@V
since september	G:FJJMi
since the	Y[PK@FD
since you	R^PHWL'
since ⏎	H=ND@Aj
sincerely ⏎	GAaJRFU
sind	S@WH?@^
sind .	]2D:8?c
sind bis	cCK<CHX
sind januari	?9UKIHa
sind noch	eT7D2HY
sind wir	Z:WE>JS
sind ¤	YI>ZBFE
sing	MLRD;TX
singapore	7?FK?Qk
singapore ⏎	:;GPIBi
singer	cBAD?;T
singh	;UMA@Fe
single	JW20e=J
single person	EDMFaIB
siniestro	=aMU8GP
sinistre	>QZNVNB
sinistro	8=RTdID
sink	bHL=MIG
sink fund	gDK@EJ?
sinon	^PQ2/]-
sinon on	M=cLGKG
sint	=X=Cc<L
sint godelieve	ZJGX@NJ
sinéad	STLHXF@
siobhan	KJT]0DV
sir	SfLGE_(
sir ⏎	BZVURH?
sister	GE8[]9O
sit	YUOAUH0
site	DRWD-UW
siti	@UKZCLQ
sitt	dWS3DW.
situation	aX8KPJ7
six	IJl[(PF
six .	a8Ka=S;
six mois	I2qJDH7
six month	.[aa9MM
six semain	QP_IEK:
six week	LIa@MVJ
sixty	K-a@aHU
sixty days	Y2cGFLO
size	@[MZ9QL
sk	ZGL<JD[
ski	ZRJ43VN
skiing	MPHHF?[
skip	a0_1OS0
skip the	JE^AaC;
skoda	@jGJ@H7
skonto	tDG9:6C
skylark	[ZJF:FU
sleep	FBS/IcQ
sleev	99KID@k
sleutel	>dS@9CM
sligo	URI>RY@
slip below	IZWH=GJ
slip by	*=W?C<n
slip ⏎	@IKZBXS
slipp	gRA84OE
slipper	4NBBD[a
slot	@Ta45Ka
slot .	L@HBCVa
sluiten	LMR>P>X
slx	JhCIDF=
slx b	JhCIDF=
small	RF@dGS@
smart	Z5M<QGa
smedt	UUSG@HH
smile	a8G;/>e
sms	F5QJXTa
sms .	L1P?TVY
smt	C8DORDh
smt .	K:DQSEa
sn	KOHJ>K]
snap	aJK@SQ4
sneek	VOHO9VL
snow	D>[HTPV
so	aS@WQ3D
so .	WJ?R28a
so by	8OTcD>Q
so can	iAG>=A>
so do	QWG@[S<
so don't	h<SA:FR
so far	j5GA;BS
so i	WQA[3Y0
so i'm	EFFZ[H>
so if	T]VCWA3
so in	I;aJaM>
so it	VY<VI@>
so it's	UMDUVD5
so jan	[AF@WFA
so lange	SbAECI>
so no	0)cXF>e
so please	[WB2^=3
so that	_DaM"7Y
so that's	oR@57B7
so the	AV<VW>N
so there	4OSZDAa
so there's	81V4^7h
so this	VUFNW<4
so we	RJ5S,Q_
so we're	ERAJbC8
so we've	SJLO;_8
so you	AZa,_1J
so you'll	X]BH9G<
so you're	6;SaRII
so your	GU?JB8c
so ¤	_=JR4@X
so ⏎	eIGS8BE
sobre	h;R99FQ
soccorso	@cUGBK;
soci	S<_MHNA
socia	>[FERJX
socia :	>RaGXM>
social	6A@w'?[
social security	=?IV?>c
social ⏎	2H?s9?:
sociale	Z/HPaE8
society	AcDFY>F
society ⏎	<XOOWAO
socio	JM_PQ:@
socio :	[]>E5HL
socio ⏎	AaIIYI@
société	TTPJ>SO
sock	:/[5T>j
soep	O>Q@3@f
sofa	Q/;?CXa
sofern	N1vA>IF
sofern er	KDpNLM1
sofort	SLSY?LG
soft	NTO?ZH?
software	^:aE>FN
soggiorno	=SDDQZT
sohn	M]VPN;.
sohn ⏎	EEWWWG@
soin	J:E^JPJ
soir	P]FRNL@
soir .	IaIMHNE
soit	gINI>9N
soit ¤	bBHVAD?
sol	RR@RAa8
sola	UMY5B?R
sola .	=F_F;GX
solange	TVEEP^4
solar	3D<Oad3
solar ⏎	6R@JeO9
sold	%<DqM^R
sold .	,YCf9ER
sold the	5PU^VN;
sold to	V;VCZBS
solde	O<8PX.W
solde de	SUHZ9CC
solde ¤	L<B-]3Z
soldé	;XD>XEX
solicitor	aIAAZ9=
solicitor ⏎	X>GOPDT
solicitud	<]IY=JP
solidarity	94DSZ=_
solito	F9]Y=GT
soll	GRVG@KV
sollecito	m<P<E@?
sollte	c?PR6F9
solo	9_Y8VDI
solo .	ZWZH0I2
solène	E@L9V>b
some	?RTCKCZ
somebody	=Q[LPDS
somebody else	UTL?9?X
someone	EZI4C8a
someone else	>g<?UB;
someth	(dTUAET
somit	Af=XDD8
somm	T1YSU=R
somma	b<=a,C4
somme	f-C6^87
somme de	L?@>eE?
somme sous	bNJKCMN
sommer	DP>@>7h
sommersemester	[EGW8G?
sommersemester ⏎	fIH>=JC
son	kJBM6:@
son terme	>[[IEI:
son ¤	lQA87@7
sonntag	8/YBAdQ
sonntag .	A=JEH]Q
sono	k[D/PO"
sons	bUA>GIL
sons ⏎	kOLD;CD
sonst	FNdE%WA
sont	FVa=RT5
sont pas	XaJJIF9
soon	GL]8_M:
soon .	EWZCa>/
soon as	RGWF;ZO
soon ⏎	IBWD_E;
sooner	XRO2=ZF
sorgen	S:I?XFW
sorgen sie	VCB@HJa
sorry	/GCpa5J
sorry !	5QNUgT.
sorry .	PXKTP:I
sorry about	ACJaOCR
sorry for	18COKBk
sorry to	9ZC]S<F
sorry we	i;L;9CV
sort	u;HLB?:
sort code	oDE>9BG
sort it	k7KDED6
sortie	ET:Pb;P
sosa	:aVHHIF
sospendere	WWQM?MG
sospesa	TE?GIM]
sosta	HSA@M[H
sostituito	=GcJRMI
sostituzione	UKJ@;SX
sotto	P9<ZQAT
souhaitez	=HcLGV6
souhaitez pas	D8rNIB9
soup	8<C=Q>g
source	?CLaALX
sous	[VFPCZ7
sous jour	W?WOMKH
souscrit	YZDE5ES
souscrit le	CXEI@FU
southern	@Q:a?ZJ
soy	_SFPK50
sozialversicherung	U9Da:E?
sozialversicherung ⏎	>=IbFFD
spa	CaW21NN
spa ⏎	LXP><SN
space	G^OCWK.
sparbank	JK=737g
spare	18UQZLa
sparkle	BCJ:bU<
speak	Yb@C>[4
speak to	^VDE@X7
special	M.6HNhJ
special assessment	gAK6=BW
special levy	XBI?_E7
specialist	>9HT@Gf
spectacl	0p3=59M
speed	V<TEWSA
spend	#V6O"lS
spend it	/ZEb=;S
spend ¤	-2C27w<
spent	Cv?M55*
sperren	mKBH:HH
sperren wir	hLEI?IK
sperrung	G>IITKa
spesa	M<FSNH_
spese	t9C6?RG
spese .	eDCJDNC
spese di	d7B9PV7
spett	OKRC8VZ
spett le	OKRC8VZ
spielzeit	G:aLENW
splatnosti	^7;3[<0
splatnosti :	J@E@cE;
split	a5Na4D3
split it	c?SHEME
sponsor	[FJ>b>+
sport	Hc?8P]7
sporten	LUAJ^K<
spot	Y^H<IBG
spread	n-=0SZ)
spread it	m=C>BG;
spread the	FEKCa[9
spring .	C]aE7W5
spring number	AXNGBY@
spring term	a-BNN2M
spring ⏎	U<BK8RY
spät	TGH_>GA
später	=[bD=E2
spätesten	_I^X/A5
spätesten .	MLPZ>DR
spätesten am	^FYY*A,
spätesten ⏎	]IWI=MI
sq	WT=GAJY
sq ft	[b?KCC7
squad	^=GF[C6
squar	OBI:eI9
square	KBK2pG,
sr	UA<eC:M
sr .	T>=fB;N
sra	@AGJaaI
sra .	=BIJaaI
sri	RFE>WNS
srl	TTEVID=
ssa	]TI98>U
ssa ilaria	[aIJ?GF
ssn	?AJb?FM
st	R;BJW:a
st .	PIEUQ7O
st february	><[VZ:W
st half	aGJDVH?
st january	XLRJ=GP
st march	<[XH=XB
st of	^WAA?EI
st part	bDJIIEJ
st payment	TKMMVG9
st ⏎	PCT:NVV
sta	]TRC3D9
staan	X.d>S>G
staan .	W9ZGOJT
staat	a8Qa?=E
staat .	bB?@PMR
staat er	DDS[@JT
staat het	dIET=LD
staat klaar	B<SD@Ha
staat nog	fZM?5?-
staat op	11]aSYE
stad	HaR:8BQ
stadt	SZD7U2G
stadtbücherei	CO/7>>f
stadtwerke	[*I3a?N
staff	+ZB]@)d
staff train	N?UPBHZ
staff ⏎	9XGb7CG
stage	aDB4VFE
stagione	B5hIUKC
stair	-F>M);u
stairlift	Ca?A@a2
stall	G7N-Na]
stamp	GL@HRMT
stamp duty	R=S=5Wa
stand	FZM<e/K
stand .	;=SJGGf
stand :	ZQJXCN@
stand at	?LHXaFH
stand order	K9F9bAP
standard	2pOKP9?
standard rate	=hJJB?<
standard time	@_LJULD
star	UFU@Y[4
start	8:F@Qcd
start .	WJbB5>Q
start :	,FIQV6b
start again	M<I8I?g
start date	AGGDcJH
start jan	8dDDSM<
start january	VWIL<8V
start march	@a?:fN2
start of	UaNE8Z9
start on	W)IFG%q
start ⏎	?cKHMBM
stat	>OSMD^N
stat of	L_NNMM=
stata	]@8XOBN
state	EUIP?>a
state of	>PFK[DW
state pension	<=EXCH]
statement	F%GTA1y
statement .	eCUFEM=
statement as	7ELMSLa
statement date	e7EP8FW
statement for	KREM5A_
statement is	NJNe8NE
statement no	?HUQMK[
statement of	SJJC8=d
statement period	N@K:7Ie
statement will	@:NGTAc
statement ⏎	M/>U"8y
station	1g0/QI_
stationnement	>^B8S/X
stationnement ⏎	8ZCAP7X
stato	@[C<KCa
statt	8(VMJeT
statt .	<2SVKWU
statu	.<:PeaW
statu :	0N<UW_=
statu ⏎	UDL6UF?
stay	?[L>S<Y
stay .	9nGK>G1
stay as	20OUA?m
stay at	77NT8Jl
stay in	7Y]HHWI
stay on	<[@8iF?
stay open	FIaK<IO
stay the	=4XIUGe
stay where	M4:EVDc
stay with	AbP>*=Y
stazione	L@FBR^:
std	G4>]W<T
std .	N;>^3=W
steady	KZGP=ES
steed	STYKDK9
steel	F?KaYAB
steg	@RZJVN?
steht	S6_X,SA
steigt	5Dc:Q;[
stellen	SW??QCV
stellen sie	FiBIGK9
stellen u	fF@MGNI
stellplatz	>ZnB>H(
stempel	:a<@QCQ
step	W2DGDO_
stern	jIM7ADE
stesse	DAgOLO@
stesse condizioni	FCeOMOA
stesso	QOUIRJ@
steuer	F;BOPA]
steueramt	[;?RT>5
steueramt ⏎	aAD9PC;
steuern	?BNZWIF
steuernummer	bGHKKHE
sticht	8HPVbDK
stick	V;C74XZ
sticker	QnJ9G?%
stijgt	@FeNJNL
still	_YD3HIN
still be	EE?EaBJ
still got	N^BE;;S
still have	[XS?WD1
still in	ZaR>8<D
still need	?UVA:Ca
still open	oR@@7B2
still owe	OXEZDI?
still owing	fTMB7IB
still to	XCI;QZ8
still unpaid	p?FH:C=
still want	6[7MAEa
stillschweigend	T@aKGO?
stilzwijgend	P:lI6H9
stilzwijgend verlengd	YHXM?L?
stitch	^8E8SDP
stock	FIBFDlC
stock last	EGMKNaC
stone	U^J@TC4
stop	Na]"ZW,
stop .	6OT?U^F
stop at	bU;BM<?
stop it	U2kI>G=
stop on	InA*@P>
stop the	K5cL[FL
stop to	PMLI<]@
stop work	ab-D@?F
stop your	J8aBd:5
stopp	NWE9Z9J
stopp the	S:CFQCa
stoppen	WCZBE@P
stoppen .	Q=EJHKa
stopt	JlB8TN4
stopt uw	a[DB;HD
stopzetten	Y:bKIKB
stor ⏎	U]JFOR<
storage	eVJ(UH4
storage unit	UTY>RH3
storage ⏎	VG@@aAF
store	LD?JS[N
storm	QLT]8JI
storniert	7EEFrJ5
storno	:MQIgNF
stornorechnung	,IIFkKY
stort	cA>V;H>
storten	o9=<AA:
storten tegen	dEGD?JF
story	L@E]>DR
straat	KH7<:Z^
strada	E?FE>Gf
straight	@K5XcW=
strait	H_D>6G[
strak	M;[J<XR
strand	9EWP4Sb
strata	Y>V9XB5
strata plan	SDD>]D:
straße	U=MO;Ga
street	>>;8=eo
street .	C3@=TTe
street ⏎	@U;D]HL
streichen	MRD?UZ@
strictly	IAL<UX]
strike	EGF]Q=W
string	XXTT8=E
strip	84B;;fZ
strom	PaB4M>P
strom ⏎	fD@E6JR
stroom	K7GXO@a
struck	a:EC?GU
struggl	cAHDDT@
stub	DCLS9D^
student :	O@aFXII
student award	W?LPZKE
studenti	IaCFFDD
studenti ⏎	IaCFFDD
studi	_PLF=BO
studiedag	PD?C9Hd
studio	aUF>LGA
studio dentistico	]OWH@G?
studio legale	h5AB<FV
study	8]F@:CZ
stufa	a@OY>IB
stuff	?SWX>ER
stunden	I?:@aFX
sturen	ZaAJEND
stuurden	GKGKaOJ
stuurt	=M]M[KB
style	MPGGYQ@
su	a<LYIEM
su abono	MeJ;VD,
su banco	e@IS=JE
su contrato	WBU5>;W
su cuenta	A=/beB0
su cuota	A;YB[BS
su pago	X<9?ZKT
su plan	@CIK[LU
su póliza	JC[CXI?
su recibo	P[E?QLG
su seguro	e0a>5?4
su servicio	;_DSPLQ
su tarjeta	L]>;R?Q
su vencimiento	@RBNWOZ
su voluntad	H?YOYOK
su ⏎	3IMa@HK
sua	6H:e]6X
sua richiesta	PJDc5G;
sub	A[MX:ER
subaru	K^EG=IW
sube	I;iMHN@
subito	Z@HGXID
subject	F?cK^P@
subject :	HCeKcJ1
subject to	S9LT<^W
submitt	TH@H.A_
subs	u6=/R*A
subscriber	YZY:T;7
subscription	[5h%Z6G
subscription .	<KD;iBE
subscription will	Z?OHWG>
subscription ⏎	VMXH:GP
subsidy	;DJBmF8
succeed	9aK>bH?
successful	?;JTj;C
successive	C9mOIO?
successive period	FBeOLOD
successive term	J@cOLOG
successivo	]>WGQLA
such	NJIB?Jc
sud	MB[[@JM
sue	XCIQSQ:
sufficient	W?N<aE>
sufficient balance	U?J<^E@
suffit	2OeZTF1
suit	V7M9L.h
suite	ML^PZE-
suite .	EAcNGSE
suite à	U4J[TF3
suivant	SLZV6U3
suivant :	=UUXBZ;
suivante	?:kKWH9
sul	KIO_L7D
sul conto	I:NdK><
sul suo	5AC_aGA
sulla	B"hTYTH
sulla carta	</mZ@I<
sum	UHRVVG+
sum assur	;XDVQGR
sum insur	>_YFHK;
sum of	W3H9Y[F
sum ¤	UCJL^=6
suma	S;I9ZDA
suministro	e@<FIGN
summary	(QR'3=x
summary ⏎	8]=84Bd
summe	N4;Ne00
summe eur	7?DDp9=
summe ¤	MDI3_@C
summe ⏎	aBD[+EA
summer	RKP<PRL
summer .	NSC9aGK
summer term	L,aTO>L
summit	5II:hVS
summon	O3C5NSa
summon to	U=HC8XT
summon ⏎	:?JDKDj
sums	J?DXXCS
sun	+%BQI]l
sun jan	H<EZ2Mb
sunday	[)T>S^D
sunday february	P>VCBZR
sunday january	N0PO:YY
sunita	IYD>MDZ
sunny	[CJILR:
sunny tour	gMO;?L6
sunrise	DAREFFd
suo	?SVbRH.
suo abbonamento	5aODPH2
suo carico	[CF?QJE
suo conto	,:M]dEN
superior	8DH@Q]Y
superior court	>CMFZJZ
supervisor	?[KPFIV
supper	K:@M5U_
supplement	VSLFQX@
suppli	P]GC7XJ
supplier	G7YY]?<
supply	aGJ;OGO
supply ⏎	dH@96SC
support	)UaoES%
sur	I?G_Oa;
sur la	:a^<GT>
sur le	[3CONLW
sur les	V@HK<aI
sur présentation	IGI=>e:
sur votre	7WIbV:D
sur ⏎	bCa8B<8
surcharge	a@J7[=2
surcharge ¤	NNMF]F?
sure	eOP8P?7
surgeon	aCM<RHE
surgery	BV;E),n
surgery :	=PHJE?a
surgery ⏎	aOD<<?[
surrender	9VODcJ9
survey	<&;+6bn
surveyor	G=XEEWV
sus	DSLMaS7
suscripción	ZUR>8A,
suscripción se	Y:VFDI8
suspend	[6O:Cb<
suspend .	a=VE?^:
suspendu	N89FNa]
suspension	SQMJ?a@
suspensión	dEIFCKU
suspensión del	cGJH?LV
suya	J;MMVN^
sv	D@L]WK<
svp	]PRGCG@
swap	<I_3[HT
swap it	6^TDEDU
sweep	De<3RY;
sweet	KVHbDF;
sweet marisol's	N[JaI;?
swept	VaO2S:8
swim	6aP<_:@
swimm	i77>>1^
swimmer	^WBH@AN
switch	"Wa<G_M
switch off	8cQ8ARE
switch to	57P2NhO
sycamore	?O_@ZCP
sydney	aG;<BTS
syndic	QD?U>Fa
syndicat	N@YA;H[
syndicat des	J@ZC<H[
system	[>L0_=J
sábado	@(eID<a
sábado de	53eO:?^
sé	XR]?5H2
séanc	bECGHGP
séance	aBFC1H^
sécurité	CbH9^@9
séjour	OdCQI?D
séjour du	]ILZ5LD
séjour ⏎	LaHVJE;
série	@dQD?DD
sérénité	?a[FFG>
sì	KQWDKV5
sí	>=aCYUJ
söhne	8_HSOGK
süd	G^;MYF>
t	6HBLVT^
t .	<M.TgEK
t a	6MaGXIK
t e	T@GHPLY
t l	DPTX=LX
t m	9GQK3[a
t ⏎	7@<W@4o
ta	GY>*q%0
ta carte	USMLY@;
tab	]7K7UDX
tabl	O@BDVVU
table	gBG@+^L
table .	CYJVHX9
table ⏎	@NRGFUV
tablet	;ZOBLCU
tacitamente	HOaL>M@
tacite	DFhL=IB
tacitement	MJ^MRM;
tacitement pour	O8gOKOF
tacito	3gPF;F=
tacito rinnovo	8]UIAHC
taco	@>[B?aM
tag frau	LLRD_?E
tag herr	OMAa2FW
tag ⏎	9a>;T[@
tage	Y.aS?OM
tage netto	dJJL>MK
tage vorher	;<_GFYO
tagen	aN>T=IP
tagen .	;]ZLJLA
tagen ab	gHAEFLA
tagen mit	aJQJGNF
tagen zu	BYOL<N]
tagliando	SVB@8CS
tags	EYHC_C:
taille	c@XC=BT
take about	DYMH@TQ
take five	KaIEIGI
take it	WBO)PK^
take notice	aRH@?FM
take off	YESJ>XO
take place	L0KOAZ[
take this	ELHCbZ5
take up	UUZY>D1
take us	cNLDGC?
take you	aDaO/>X
take your	OOORB8Z
take ¤	EOX4Y5R
taken	0M>?n6_
taken .	5VTCaGM
taken by	1a;Ic>R
taken from	F-KRF@k
taken off	J:GRbCF
taken on	PYM/N4Z
taken out	>aC9gK4
taking	NeF4G8P
tale	UV@LEKT
tale termine	[aBMJN@
talk	Hk:.,CU
talk to	NjH?CE3
taller	cVP:64T
taller de	E>]KED[
talon	aLJ]=LE
tamarack	OKJM]A9
también	MF@]K]:
tan	MMJ@@Ua
tandartspraktijk	OCPAaD?
tandartspraktijk de	OEHBaEC
tank	S;?,VZW
tanneur	EVL=OTN
tanneur ⏎	B<QD[Ea
tante	:J:D9?j
tanto	HTVFVM>
tanvi	RW0_P><
tap	QS85PTR
taquilla	FTTH5Fa
tard	XL[T0GA
tard .	g@T@LH9
tard le	KUWW-JN
tardar	k2XM:?I
tardar el	j8ZQ<@3
tarde	aRVH(OK
tarde .	b@R8;=Z
tarde el	2McE;YI
tardi	T7[UMJ;
targa	Tc6:H?D
tari	b@INII?
tarief .	=VVIVIE
tarif	<YG8TDY
tarif de	@BOF>Ca
tarifa	;VN>aEP
tariff	NbS=?3J
tariff ⏎	K_WK;B9
tarjeta	7eRB[6A
tarjeta .	K;EXRCW
tarjeta :	9SaKYKA
tarjeta de	FlABHF0
tarjeta el	J<W>]F@
tarjeta ⏎	9bYFFIA
tarn	SJ@W=VJ
tarrant	ALKT=[J
tasa	_Qa>4D>
tasa de	cAKFBKG
tassa	e=XD5IA
tauschen	:BYXFN[
taux	>VRM6@a
tax	W?9RE?c
tax %	VUGISI=
tax .	^VSY(?B
tax and	B<KSAIb
tax bill	UHL8FJ]
tax code	?<G^:F_
tax collector	fLMEBJA
tax deduct	<9HF5Gn
tax for	H^?DYG<
tax invoice	Z:G1W;M
tax office	2f=Y7CX
tax on	TgKA.>@
tax payable	IKM@]MN
tax return	P:H?MDe
tax to	TDNP>LU
tax withheld	8GKH<Gk
tax year	P4MB<@i
tax ¤	K@HK53g
tax ⏎	s.BBG<M
taxable	DFLR8Ia
taxable income	SJMW@MP
taxe	d2N<ZG3
taxe d'habitation	fILD;KG
taxe ¤	IL?EaHJ
taxe ⏎	^GS=TIE
taxpayer	fJGEU@:
taxpayer :	lBJO3LC
tb	USh9K7,
tb ⏎	XW_H5EB
tds	:ZKa>JF
te	a>SHaC7
te betalen	e+>"a9D
te doen	1.FRjC[
te geven	R?dKBMD
te la	N;UTc<.
te laat	h?T?=LC
te lo	V^?],@F
te ontvangen	1>Cm2X?
te rekenen	a=?B;FU
te storten	n?A>6D?
te vas	?_@GYIE
te veel	7Y=W[H>
te voldoen	_<@0RR9
te zeggen	=K^AUG8
te zijn	?AcKBNa
tea	]XI1#HR
tea .	bRK=BC?
tea and	:?GFEYb
tea room	>eRI=G>
teacher	>0Qa>WW
team	;P[SOQH
team vom	SVRJOL8
team von	R?]ERJA
tear	)CC>qa>
tear up	08L@qF;
teatro	?[RKJMK
technician	U8b@WGG
technique	9ZEZBBO
tecnico	:0^A<Oa
ted	a;><^?I
tegen	iDM.C9P
tegen .	jFH=8GD
tegen het	>VbOCOI
tegen ⏎	A=>@aCf
teil	aP]H<L>
teilbetrag	S<BZ7DN
teilen	G@J_.<Z
teilen sie	8G?WAFc
tejado	_<;=A?a
tel	:GL:K@j
tel .	>LL9H?g
telecom	HGI=eIB
telefonata	3_VB<HP
telefonisch	[PK?7H]
telefoon	S@SIG[F
telephone	<CMa:[J
television	Y=ESKa;
telken	a*LSZJ5
telken met	W8dKEM?
tell	0EiOL4a
tell me	Z2^N6<R
tell the	.N]X^=.
tell us	2PdOP:P
telt	I;dK=MM
teléfono	KWVPNH8
temp	BV5RdEJ
tempo	Q&1Wa<c
tempo fino	_45AR@]
tempo indeterminato	O?9FWIa
temporada	1ZgC8G5
temporary	UY==ACL
ten	[WHDaA7
ten instalment	X5ECcD:
ten laatste	cFQKD<B
ten laste	cAG><KD
ten minut	JNQ@GTU
ten work	ER@aACK
ten year	5f6>c5C
tenancy	(]KKk;C
tenancy agreement	:SE@CJ_
tenancy at	WQVJ[H8
tenancy ends	?U;E]HP
tenancy is	6cGK[K0
tenant	MWGKI9X
tenant .	@O@BDIb
tenant :	6c>=PFT
tenant ⏎	wWD6'<E
tenant's	LaJ>XK;
tendrá	UeDD9K;
tendría	dGEJ=JI
tendría que	aIGK@JJ
tenemo	@gDG@HF
tener	=a[ABKK
tenga	XFSPTI4
tengo	d]2<<H7
tenir	<GRKaIW
tennant	RNUDMY:
tennant ⏎	RNUDMY:
tenni	]HF>IZ1
tenni club	a1>@La5
tenth	b:P>?[C
tenzij	O1R@JEY
tenzij u	P@HB8Fa
ter	L6?AdGM
tercero	IUEGM]5
teresa	UK5]X@.
term	cbY3E8=
term .	:TYPM9P
term :	OaM._8@
term and	DTaI?JG
term are	jFLC@BB
term date	@8[BREa
term due	d<=.PD4
term february	P?TLYHR
term iii	[AKKTJ?
term is	LnIGFD3
term january	LBBZ@DS
term month	JaYBNG5
term on	5Xb=;?K
term term	eOOHALF
term that	P[RMIM@
term to	>WUEDJL
term ¤	v=M@/B>
term ⏎	=WP3a9V
terme	:f]<GB/
terme de	=UWNNNK
terme le	A^VLGK@
termijn	X+nOADI
termijnbedrag	L9NYWHC
termijnen	BDBeTIE
termin	U;B*80l
termina	+gYGN75
termina el	0fW9PC"
termina il	=_K?JGO
terminada	9?P[_I;
terminada en	9?P[_I;
terminado	bc;?9B;
terminal	L4QCZH]
terminant	3AGZdH:
terminant par	5BDTfI@
terminat	VgU?GE,
terminat with	IOgOLM@
terminate	Ia]@0CA
termination	X[V;JA9
termine	Ta]3C>6
termine :	QVRNMO=
termine di	[ML@FHQ
termine le	<Wd>SE,
termine per	[5dH7J>
termine ⏎	GdLC5GH
termoidraulica	;WUDSFE
terpstra	QaZH;C7
terpstra ⏎	R]SI<D9
terrace	Ma>E1]H
terrace ⏎	aaHC>G7
terrier	L_LI9KV
terug	4ICt@KE
terug .	DRLaHX'
terug te	BHOdBLI
teruggaaf	/?Fn?FA
terza	[YKF=K@
tess	8GXH><_
tessera	LkD4I?;
tesserino	;j?B@G>
test	De3="JX
test :	GaILKKD
test due	;ZBC?@Q
test from	LgJMNJ<
test is	>>DCCAj
test on	=;IaCEa
test ⏎	N8MC?Ah
tevoren	7QcEBFH
texa	HdO>;>I
text	+QKAIea
text .	N[GQ?CR
textform	[>OLUN>
textil	7^=XJCN
th	XKLBI?U
th .	B4I(c3b
th and	1Q2WIHc
th day	,^@A>D^
th dec	jCIHA@=
th december	ED^6WRR
th feb	JRbC9DR
th february	DPY]MT5
th january	Y:ZKCNK
th march	DfbM?8.
th of	KUU3a:G
th so	a9Ba2>9
than	hIhN)J3
than .	XHJZIG@
than april	QA_ZCI@
than days	W@dF;KK
than december	d=GE??Z
than february	XaDM4OI
than january	X;TX6X3
than march	Xp-DAJ=
than that	XVQCMF8
than the	S[TLII=
than three	H<_XPLH
than you	h3J9a@G
than your	YWYK6EB
thandeka	FdOHPK<
thandi	l=0.<@X
thank	L:ACt8D
thank !	VFM@XA=
thank .	b_EL?C(
thank for	4SXL]GM
thank from	4CGBpH6
thank to	?;[A4<k
thank you	S-<FjDL
thank ¤	fHIF=@E
that	UlK@N;?
that .	GmCSW,"
that are	MdMLFK2
that come	Nl>P5?9
that date	lXL7.>H
that day	LjIM20K
that has	FPQGHa=
that i	2L^BaIP
that is	fVMF83J
that it	aa*7-;X
that it's	AJUE]Z1
that make	VGH??XR
that morn	]S?N=CP
that one	[JX?LV8
that our	OaOCBBF
that take	U4ZBZ>W
that the	QKKKa5M
that time	Ba[948T
that unles	bYDCCI7
that was	00ZGeaV
that we	RSNXNN;
that would	ZYTAQF1
that you	M=jOc@;
that you're	-9oCZFJ
that your	MkKHBD<
that ¤	i:FU6B7
that ⏎	GLJPD@]
that's	YEGPhC2
that's a	U?D[N>=
that's all	>3>Ck@L
that's the	U[VQ:E?
that's when	HLPGA=[
that's ¤	[6Da3L1
the	OT;MTPX
the above	N[@=SFL
the account	f(CWY49
the addres	G[PHE[<
the agm	_S?NLD?
the agreement	?Vo8FF7
the amount	-ITaqa:
the annual	ZMV<LGN
the aquarium	RHI;CIX
the arrear	@WP[WK:
the assessment	IGIMbF7
the association	R;ZJXH>
the autumn	C[RX:CP
the baby	9YJX>UF
the back	a?;/?Rd
the balance	s^B=B<-
the bank	S8HXbM=
the bar	aSM8C3M
the bell	H?CWaEN
the best	KO?QAPa
the bike	K?HYEJY
the bill	P9KT_B2
the bin	B@>V[I_
the bins	G>DEaI[
the blue	V?TV6@Y
the board	B7FQUP]
the boiler	HDNB<Ef
the bond	CTFNQ^;
the book	n;OBQ0@
the bottom	8aZJ_J<
the box	BLaR/6X
the branch	NVZ9=YE
the budget	MHJ:hJ<
the cake	SDV<;BX
the cancellation	_B@JUG>
the car	9a?HYTE
the card	>[^d:;?
the case	HVE:DMW
the cash	UTGRNR;
the certificate	@PRBQZJ
the charge	m>B<N@<
the christma	D1Z^L;Q
the claim	R5DT8Ba
the claimant	^?KPO@D
the clas	FaEFFBR
the clerk	h6P>BFI
the close	VX[@CHB
the club	d@T=:PG
the clubhouse	TRQU<FL
the co	J>GKaN=
the code	NLET:XO
the coming	T9dI@HI
the committee	H<O:FBh
the company	;ZKS2<[
the concert	8:VUZ@R
the content	eTS@5E<
the contract	U9dA^F?
the copper	@gH:^<,
the corn	H9DW<ZT
the cost	Y5AW[P9
the cottage	dJIV=?:
the council	/VXP8C]
the council's	a]HBHE:
the counter	XGSRB;P
the country	K^@@<^2
the county	PSH1a=I
the course	X?>>58c
the court	Y3DS^=7
the cover	e=V@SD-
the credit	=aRJb9(
the crown	J<KJaKG
the current	@[jW9F(
the cut	E?F^6Ia
the date	HQ?9aYE
the day	QNS=S1Y
the debt	n;G@?>;
the deposit	aH>SXK"
the desk	?mSDWA-
the difference	O<EWTF;
the direct	THP@YIJ
the director	7GHgDDL
the doctor	<NJAXI^
the door	Z8>.FZa
the draw	QIDa9M4
the driver	=<Kk7EG
the due	IFO@cJ;
the enclos	=aGVOSI
the estate	Y>I^5CC
the even	a>G=>BV
the extra	6XBUHAX
the factory	:aE?T>T
the february	Z@LDUBJ
the fee	o#_>NAD
the file	cSIAGG=
the final	-ME]WZ>
the fire	6OJU:Da
the first	k@MaCI2
the fixed	F_<GD?V
the flat	@_5R/=_
the follow	;NE;AWf
the form	F>PEVWW
the free	.W<9[[>
the friday	kMQ5:C4
the fridge	RAJR;GW
the front	QaSXFB.
the full	eTO[938
the gate	QjM=3R9
the green	Q[M@ZF<
the half	OTW[;@D
the hall	a5D6;9^
the harbour	5]YH;[6
the hear	a>H5HZD
the heat	5PRT@aP
the hire	Q_OGGA@
the home	ARBK_Z7
the hospital	MWFQP?@
the hour	<_EY>AH
the house	GWHBVa<
the hut	aAOX4?L
the instalment	66G6tC4
the insurer	?eZ[1C0
the invoice	P;I7[%Q
the issue	8FT>aCN
the january	=KMeELC
the key	EUI@ZJX
the keys	Mo@KMJ5
the kitchen	E3U:VAb
the landlord	K^[;.>H
the last	a_FEe5"
the late	V6D^MP8
the latest	n,PW.2>
the law	Y_HJ.DD
the lease	<Yf>7CA
the letter	<BYIeM=
the library	X6D?;UV
the licence	QS]HWC0
the lift	1AV83_a
the lighthouse	:J[INFX
the line	Jk6B>D1
the link	<bEB;e<
the list	]J?5UVG
the loan	AaQCSC>
the lock	FaE;U7M
the lot	H3a6ab/
the lower	UKTH@VG
the magistrat	hGMICJ<
the mail	J=GaTD3
the main	?TYD>AV
the management	HGM@]JV
the matter	m8F<OB>
the meet	OC=B;Gi
the minimum	a;LGKLW
the money	fZNZ@L"
the month	kA4VNN/
the monthly	<[_GQJ9
the morn	d2DWIN?
the mud	a<J>[@O
the museum	FC@ASEc
the name	Qk+P[A,
the new	;CSTHAg
the next	>GYZRGM
the night	XTQ7G3S
the notice	OKK>aFE
the number	eeNA8J%
the office	FHdUL,K
the old	6JG]?:f
the ombudsman	Y<VTUN>
the one	TLJCU/U
the online	VWE=ADY
the open	aJYFA=G
the order	C?GGSEb
the other	lLLR@,2
the owner	RZK8OAL
the pack	KNC>dG:
the paper	dD80XW9
the pass	FdaE6B2
the payment	D=KdB@O
the penalty	bDH?QDJ
the period	PQ?;TIU
the phone	dTDV*3I
the place	YIWWDJ<
the plan	-eOUF;N
the policy	h6TDYD7
the pool	YOI@VAI
the porch	ASF>SEV
the position	GDMDKKa
the post	.;?baOQ
the premium	ZD7S?I_
the presence	>>OHHJe
the price	92a>KjD
the property	:U]=VIR
the public	S^ABQP7
the rate	OHbLIU9
the receipt	:VSJQIV
the record	>NIF[JT
the reference	LZD>PBR
the register	?YGC[ER
the registrar	G?KKHLe
the remain	jKY4@;1
the reminder	7BQBiGP
the renewal	A8tCV;&
the rent	P9a[/D[
the respondent	K@KaB@Q
the rest	fEH>GEM
the right	[8LZ8HY
the road	aZ:A;CL
the roof	>BKLR;i
the room	^YC@A@E
the said	^IO<@KW
the salt	7HJK4Rj
the scaffold	:IRBEOa
the scheme	RN_L.CL
the school	f8G6Z4C
the season	Z?W>LLQ
the second	e*SX<=D
the secretary	.cOCBGU
the sender	aDM:@@[
the service	WaPIEK;
the shed	JZX@XC2
the shop	cW>8?=J
the sign	=;ZSKDU
the site	LdEDGJ@
the slip	Q^N5J<P
the small	_KKLQX7
the spot	QaCDV=8
the spring	Q^a;RM)
the st	fL;L.8O
the stair	2JA95?r
the standard	<dSJ@H<
the statement	S@JIaI>
the sum	X6JDRTN
the summer	B[d?D9F
the surgery	?gGG@=A
the system	a8Z@CHP
the table	[<SXFDH
the tax	Pj<)<7M
the tea	VXKF:=S
the team	@RZKXW9
the tenancy	4R^IVGG
the tenant	8a^7>GR
the term	1_aC<GI
the test	hHG@:@O
the th	UJJ?TCS
the then	QAaOLOG
the third	P4D^S?M
the three	U^@6Z62
the ticket	?V?VW@P
the till	C8H?@^_
the time	ZW:95@V
the tin	P_MD=DJ
the tour	c<JXF@;
the town	OGHG>Q]
the treasurer	U?ACaE/
the truste	M?Jd;@C
the two	HK>[[CI
the unit	GJaQ8JU
the usual	QKaW<;H
the van	T3F8ZRS
the very	a?EC@EZ
the wait	XYW8N2G
the wall	YIL>BZK
the way	N6^VJCR
the week	a@TM;SE
the whole	SJaY_8"
the windscreen	@cKG@DB
the winter	6LLC>T_
the work	R6D69Qj
the wrong	6BXaMGY
the yard	a;J>><^
the year	a9UJBBT
the yearly	QPUG=GU
the yellow	OXLB=I[
the ¤	b+=Xd05
the ⏎	N1?Y+cE
theatre	;_[@YZ+
theft	:PBU<Ca
their	M@V^:.a
theke	eZ8@T@-
them	KcNP>FF
them by	=XIc<EG
them for	QSTZ;R;
them on	bLZ318N
them to	HHHZ?<^
then	XiX3@;>
then .	ZOPQ<9L
then and	Y[9<7OR
then be	=JPQWKU
then current	QAaOLOG
then if	Xf6F?E?
then it	ABf^EF6
then monthly	VEQD3A]
then on	^T^>IK0
then or	cVKFF>?
then roll	Y@DH^MF
then the	<Vc>;AT
then you	<^T<XFI
then ¤	CS=?Y_:
theory	V;UKWCV
there	(LBgNZQ
there .	>VQSXPE
there are	LT6=SYH
there by	@SGfCDE
there is	8@ImLFX
there will	:aG:?D_
there'll	+Q7SXNV
there'll be	+Q7SXNV
there's	IPGGV>W
there's a	Xf8>L=G
there's no	MZZ_:E@
there's noth	%"F7a1w
there's ¤	K^<0UCM
thereafter	_QR@JS/
therefore	fRCNM86
these	I]FF8/g
they	5]ZHK7T
they are	N@JHP6a
they don't	@RaIBLS
they were	a<JF2?_
they'll	I]9QR/H
they're	bP-4Ba?
thibodeau	@P?FSJ_
thierry	NQJ?SDW
thing	ME]SR2N
thing .	1>QVREb
thing we	T@SLZN@
think	;X9O5fT
think of	<P>FEi=
third	XGP[;EI
third instalment	eAKEEHI
thirty	QQUG7PT
thirty days	aJQC:HV
this	BRI9YdL
this .	>[XRPHI
this agreement	@a?B4@Z
this amount	i:KP2HK
this because	G;bK?TV
this bill	NGL7aG7
this by	g:D:V57
this card	=g=9(RL
this certificate	<<GFVEg
this contract	HKjDGJ=
this email	W;^JRKB
this for	X9D=]Ba
this form	>YDCAC^
this from	FLUMcJ=
this has	aZGL<JD
this is	FHDAMMf
this isn't	HBJ6;]]
this lease	AcGNJMC
this letter	P?AGPOa
this message	KaIHKE@
this month	aBWWDE1
this month's	aEG6VFF
this notice	UK99N?^
this one	bCaPX="
this page	OaAD8QS
this period	5RK_?JS
this plan	SZ?G=IP
this policy	@eNM@K?
this price	;5=DAm3
this receipt	<9H=c[G
this slip	B9V<_OT
this statement	DHUb>NS
this sum	l9JK;H9
this term	RKE[]C3
this text	@ZFJD^;
this th	4MDECGk
this time	IUXIH5U
this to	E:RY=C_
this up	W>JAOY>
this visa	IhEK>FC
this week	F>9:McQ
this will	?MKN[JN
this year	W=LZc+6
this year's	k8OHN>G
this ⏎	?<TEBHe
thistle	9GSUSXT
thoma	BV<<aFO
thornbury	T;?SG7b
those	kJES2.K
those who	Y3P[R<B
though	[h6C?<1
thousand	0GGW_ZG
three	fZND)_0
three days	^ILZ=F<
three instalment	OLN[@FI
three month	F5n7V^4
three week	[fS?643
three year	7rDNI8;
threlkeld	ESIA_V<
through	6iCDLa?
through .	4QYPYIM
through :	S[FE>V:
through february	.eF8Ea=
through january	QVZ@?XC
through march	>g>K?>O
through the	fHcI:S5
through to	>gU?FA4
through your	=M.W]TF
through ⏎	AXG:>Q^
throw	4<@6A]h
thru	GWO(.iJ
thru .	C;RBPOb
thru ⏎	=a[F?ER
thu	C:N;EVg
thu ⏎	F?UBICa
thui	.1BPI=o
thur	<:JORId
thur jan	@4E<JKj
thursday	a%US=AZ
thursday .	^aIE:K7
thursday february	g2N979X
thursday january	E,WaK;a
thursday march	Z9:SaT8
ticino	JRUFVM?
tick	e:Q@UBG
ticket	@[F>cEF
ticket .	EI<9X?a
ticket are	XJR?;WS
ticket office	KVEHaK>
ticket will	YPGXRE7
ticket ¤	Y6=L6^H
ticket ⏎	M6WJQC]
tidewater	L]E8EMS
tidwell	fR?^59)
tidwell fence	]LH^=H2
tidwell ⏎	SXIZE?A
tidy	U:@AXF[
tie	S<RW7>Z
tiempo	S4I9Q]J
tien	IgIIFK<
tien que	2aMQLAO
tienda	ZU;@OY7
tienda de	aZ?LDOK
tiendra	J>LEGV^
tiene	XL4[P=U
tiene que	M*8aPCa
tienen	D5OGTIe
tient	R<=aVB?
tier	8IPNh>K
tier payant	1?A9oGV
tierarztpraxi	dSG;GF<
tietjen	@NPZ:VT
tietjen ⏎	DTT[=Y8
tight	]IaLGJ=
tigli	LBIaSD>
tijd	3]3GR8^
tijd .	<[IEVHK
tijd een	GfAKIL:
tijden	aATF?JU
til	8UKAS@a
tile	XX>0.UT
tiling	QFU>5aP
till	CP=COg?
till .	1>NP.]]
till february	3X>?=dC
till march	LZFCYT6
till the	[S=T6Q?
tilleul	LJ:;*Oi
tilleul ⏎	[R7>-6a
time	MMGKL;a
time !	YGH[9EL
time .	EAT=OMb
time :	O2G>=Fl
time ;	L9_KYME
time ?	RXYGCD8
time before	8TDDYB_
time for	X>PZ6AO
time in	WQ:FdF1
time it	4W=JaNa
time of	a=GJJRK
time on	Sc9@ZA/
time so	a[SICK:
time to	Sc=V8>?
time you	ZaBNGJ>
time ¤	dCK?WK;
time ⏎	?QDa<@[
timetable	>:THC;h
tin	O]F<@XB
tip	PPW9W<J
tip :	UGXGTK=
tipo	NaGC;GF
tips	7HVeIHQ
tire	<AXaBV;
title	[7@AB0l
titolare	?dQJEJ<
titolo	T9VTWG8
titre	E[@J[=E
titre de	IfBS?G4
titulaire	Dq:B9>1
titulaire :	KcAKCJ@
titular	5eC4UAU
titular :	@dG>LGQ
tl	h<C6099
to	IPC_?O[
to %	;<GDAaW
to .	EY@PPLG
to :	FiMNN@C
to a	]USN)R@
to add	X6IB6_S
to all	ARNDCMb
to am	B<WFA@f
to and	TZe2;C8
to another	(P]9^IR
to answer	>@DCCa_
to any	QaKE5CL
to appear	W=EA:YR
to apply	QW:PN7N
to april	="R,SJp
to ask	BKY[=BO
to attend	A@IDIEl
to august	BMCF;Id
to avoid	PHe1;a"
to bank	??KaCKO
to be	mOBR/AD
to book	.J?A=Mj
to bring	Di:HIBM
to call	3Q?^UUQ
to cancel	E6qNI8P
to carry	OU7F?AZ
to certify	AKKC?Bc
to change	9IXFG6i
to check	X6Dg06U
to claim	,AQ]R^K
to collect	]EETSH;
to come	E]/SR=U
to confirm	5[T6E>a
to continue	9XaA7Z:
to date	O9K>^CU
to days	aNc<;HI
to dec	_Y?=IMA
to december	?SAVVV=
to do	2-KMrFY
to drive	Lc@<4UJ
to end	HG^C5TS
to every	Q/?P<^d
to everyone	9aUH?CH
to expire	EU@LEKW
to extend	@m?GEF5
to feb	6FYRAbL
to february	"]HRYYE
to fill	>7f[WI4
to find	XIECP_7
to finish	KI=Fc@A
to follow	V<Hf5:=
to fri	=PJEGEc
to friday	=HUNYNV
to get	PY./GHb
to give	a;dJ5P7
to go	ZI""GQi
to hand	XMS<^J<
to have	daLIAM+
to hear	9VB?VJ_
to hold	wF<F0.;
to inform	<YGOCXT
to it	iKQ;1CI
to its	?oO;:B1
to jan	CV@?ZXC
to january	1b2V+WV
to july	a;SSM=C
to june	LW@IA?Z
to keep	S~E?<>"
to know	B1aBADb
to late	iLNE?HB
to leave	6Tn6Y;'
to let	]T?JHJM
to lift	67dDaH=
to lose	=aC?[B7
to make	eSA8D<G
to mar	SV?JN?Q
to march	3NW;?_Z
to may	Q??OMWZ
to me	s1V9O:.
to member	86FUAIg
to midnight	YUAF>Y;
to month	:YU=;@V
to move	Q5fMVM=
to mr	kGC2/@Z
to my	K:HAEAf
to november	@aDSJCN
to october	FdVGFF7
to offer	VU?:>:[
to on	<NBFGKd
to other	iLB@=?F
to our	KQ8L6]W
to pay	F9B@vLA
to pm	P7H28@k
to put	J]ZPL:?
to r	a<Z@=HG
to reach	cK4[(LK
to receive	AF?m7Z)
to remain	Oi8B@JH
to renew	VKg7B:B
to reply	J;IG?Mi
to return	dET5SJ=
to say	1bTVZ59
to school	ZGJHF>Y
to see	Yj/DJ*B
to sell	?bJW?[-
to send	C=T_R]-
to september	WFAa8Q>
to show	;W[a?F5
to sign	@RZa5>J
to somebody	RK[@C?J
to someone	a>AJWDO
to st	aWA?BAN
to start	c>NF=9Z
to stay	QuD>F8#
to stop	1Co5a@;
to take	ZDPOMa(
to tell	WaGSGBE
to tenant	K8Ca5IU
to that	PKC_MK5
to the	k>NOF>K
to this	IEGTa>U
to us	GYcI-a7
to use	BcHD?CL
to vacate	<CaCfH5
to vote	[A@KMGS
to whom	C=LIFMe
to withdraw	H<CF@Df
to work	JVU[QG4
to year	P=T?@Gc
to you	"?B~"89
to your	(5T~N?A
to ¤	a:UKNPC
to ⏎	AJE?5Uj
tobia	B]GT^97
toca	ZWMJEF@
toch	7QaAYC9
toch liever	CNaK@H?
tochter	T^>A<]6
toda	E^RE;FO
toda la	OYULDK;
todavía	Ga8a>I@
today	DK9+JcZ
today .	8O>3d1[
today and	:QI?_^7
today ¤	gGLJ;KL
today ⏎	KBJ:6Za
todo	6LJbPRL
toegang	HGFESAa
together with	:;=N_Ta
togliamo	V=BFaJD
toi	D<V]CAP
token	M[COa:3
told	<LHJn4G
told .	@U@CUHY
told us	GDFZ]<P
toll	J;AEZYK
tollgate	NhIA>D6
tom	YKG7"3d
tom ⏎	UYHC9FT
tomasz	LO?VXCH
tomasz ⏎	d;GPCGN
tomato	M6]QMUL
tommaso	EXDEaG>
ton	H9MPe5L
tonight	NaCQP<6
tonn	9WJCbDP
too .	SH=MEaC
too much	c3A<?ZX
took	;ZADU.d
took out	CeJHHHC
tool	6BAPYOa
top	Z@B(?Th
top of	Y8M[9GT
top up	aVF,K.P
torch	RCDDF=b
torna	6cJFBFN
torneo di	N;AGTG[
tot	8VP1P=h
tot april	QHC@aGO
tot december	?H?EfFD
tot eind	<:aLGLP
tot en	SbT=BT6
tot februari	F%fB3WZ
tot januari	OII7N1d
tot juni	D4iY?K<
tot maart	?;M<L?g
tot u	aBUKDLF
tot uur	C]H>9?_
tot zien	6BK?a@W
tot ¤	BCaNXML
tot ⏎	RJLR+/Z
totaal	W3>4^P2
totaal ¤	V88*ZT7
totaal ⏎	NAP?^DC
total	a<AEXTI
total .	X7=7YZ2
total :	P[V,T;8
total amount	;ZGh7CS
total charg	?GL7LIg
total chf	m6C5I<P
total deduction	BJNdFL@
total due	F=JPc6J
total ht	[APINT;
total payable	TaLQ@MA
total premium	DaNMKMH
total rs	W8K<EC]
total s	LJHJ^K?
total tax	AFM?=He
total to	WFML*F_
total ttc	Q0E=HaS
total ¤	d<B4OUI
total à	dKLNCOK
total ⏎	W+H<Z7N
totale	[,54^Y2
totale euro	^>DCLUF
totale iva	VQGF8a@
totale ¤	L7;+dV2
totale ⏎	S<F7UV9
touch	IA]WQ>R
toujour	hBGNNC0
toujour pas	gDBEAKD
tour	gKUBBF3
tour ⏎	gFL6AQ0
tournoi	W5ADXDV
tous	J:WR5WY
tous les	:DYYDaI
tout moment	C?QUZVA
tout seul	UaDCKBH
toute	XVD;9h*
tow	eYB<51G
toward	^?;OPa*
toward the	j8ANE7/
towel	a9NAAHW
tower	GTWS;QL
town	AM>M@Lg
town council	LKH<TEZ
town hall	FOFC6?e
town of	KXGI57_
township	aXKF@JA
tr	8WJHUXS
tra	F:UcJG>
trabajador	C[?^DKF
trabajadora	;ZQ^?F;
trabajadora :	?_>[BI=
trabajo	Rb<<I>I
track	SDJ@VYE
trad	Y_FLG?D
trade	AVJ,,Ua
trade in	O<F;Bd>
trader	_HG7>a6
trae	7ObIAIP
traer	_82>N7^
traiga	Q^4T;DN
trail	PLD8ZY?
trailer	]XFDB;R
train	8g;MO<T
train .	<:]S^MF
train on	B:FWa;Q
train ⏎	La>@ONK
trainieren	Y4CGfH5
tram	XEY=>>_
tran	aL?;=AY
transaction	M3G8EEg
transcurrido	fBMI>NE
transcurrido el	cDFJDNH
transfer	C87fB_I
transfer .	fGN@=DX
transfer :	ONP8LH^
transfer before	LAK]6SA
transfer by	gHKC7AE
transfer it	ZEHXJ@@
transfer on	>=Gk9E8
transfer the	b9FD3Z7
transfer this	ICMf6A?
transfer to	LIFb,a7
transfer ⏎	5HOHgL?
transferable	FgKI@?=
transferable .	FgKI@?=
transferencia	oR1FE?1
transferencia o	jI?K>NN
transport	RXK;O2P
transport office	M@KKZKX
transport ⏎	DW[K=JT
transporte	>aBVDES
tranter	G>XOH^:
tras	<eJFBLA
trascorsi	SXSM>GC
trascorsi giorni	LYTN>GE
traslochi	Fa>A?ET
trasporto	a@BVLFC
tratamiento	^?EEQJ>
tratta	7h>@;>Q
trattenute	7@Dk;A;
travail	Yg>;:B3
travaux	U5LI0Sf
travaux ¤	eLKF=KH
travel	2uECUP4
travel card	<fDFWE6
travel cover	<LUG<WW
travel insurance	<cREDU8
travel ⏎	KcTFUI4
tray	?:ZX@>Y
tre	GNX[NI=
tre anni	A;MKXYT
tre giorni	I?dJDNF
tre mesi	TM^TED/
tre settimane	B]MW9GQ
treasurer	g;7Fe-0
treasurer ⏎	OKM=aK<
treasury	TENS=LT
treat	QT:1?]N
treat as	cFLDJHA
treatment	>ZV0KPW
tree	P1A5EWd
tremblay	YST?OF@
tremblay ⏎	[W?BTI;
trente	V<RDETU
trente jour	[=ODFHX
treppenhau	Q>ER6ZS
tres	ESI<WPX
tres semana	XXQB?G:
tres vece	[PMGPI<
treviso	NZHS?DS
tri county	XWLH;LT
trial	=Sf0%NT
tribunal	K4QaTAC
tributaria	KGD]SI@
tributi	a?GOKH=
tributi ⏎	g?HO3I?
tried	eKERH<F
tried to	cXB?C>O
trim	mBI:8<>
trimestral	7XaGGK@
trimestrale	VTXL?NG
trimestre	aKOBWH5
trimestre ¤	HE@AcKA
trimestre ⏎	gIKH;KH
trip	Vg69/"a
trip to	fVF<?G<
trip ⏎	WJD>7=^
trocken	:@Lb>DI
troi	WHZNM?D
troi ans	XTLY8IC
troi fois	];JVHC3
troi jour	CX?]QMG
troi mois	ECmASE/
troi semain	S:UFZT;
troi vallé	PYND:GR
trop	Y@Oa4F<
trotz	r?=F8NH
trotz unserer	aKDNIPN
trotzdem	]9_K=NE
trout	IaKKHI>
trouverez	aRW;AG?
truck	_Q;7+a;
truly	CaQNFLA
trust	bd:I9A<
trust ⏎	Qd<9@?V
truste	V1Ta.9M
try	PH6D>p0
try again	_6DPM;L
trámite	I;LUSJY
trägt	R9>AKGf
très	ERNHZU=
très vite	BXIHaH@
trésor	l?GB>IE
trésor public	l?GB>IE
trésorier	E9W<_DN
trésorière	LDFAcGC
tsv	@H0W^<T
ttc	]:M5LYG
ttc ¤	L3H;UZU
ttc ⏎	W?NDSV5
tu	BbPBLJE
tu peux	kBAH@D@
tu plan	DUYM@JE
tu tarjeta	7UcHAF@
tua	BJ:NdTJ
tube	KX@DUBQ
tuck	[SL=<a;
tucson	Z9FZJE>
tue	G?V?Z=Y
tue jan	8IXEbGQ
tues	l0T4/8T
tuesday	^1OM"Ta
tuesday february	>9QeIAM
tuesday from	a6B99._
tuesday january	I3]56<f
tuin	VQaC7FJ
tuition	nB?IM50
tuition fee	@BL]TJN
tuition is	^ILPII>
tuition ¤	^DNV9I?
tuition ⏎	V@I/_E9
tulsa	8FL@_Ca
tun	87RYW?Y
tun .	0GC^_DT
tuned	aBL>TE@
tuning	zAM?7@<
tuo	7XVTY;:
tuoi	7PNDcE=
turkey	@BQSOaD
turn	M@aLZEF
turn off	Q6[9b6H
turn on	H9B]:=a
turn up	81a[[RP
turnhout	[@JLYMG
turno	BAVAB>b
tus	LV?BOaN
tussen	5DNRL^P
tussen en	=5T[N@V
tutor	?6LV@Cj
tutte	89BCCIj
tutti	QBX4BYN
tutti i	:;NDDaX
tutto	DXI3F[O
tv	MLD1P[Q
tv .	E;MLdLG
tv licence	JE:CRaM
tva	b3TF<OO
tva %	a6V4:RS
twaalf	6KaU?Z>
twaalf maanden	7KaLAZ@
twee	W];XS>;
twee delen	UDJY;F?
twee jaar	IZ<VCF[
twee maanden	O<LTaGB
twee weken	X[NICK:
tweede	a*S:aEA
tweede helft	U7OBaIF
twelfth	TUG6]AK
twelve	>X^X0S?
twelve month	GKfV5<E
twelve week	Rj>H;<7
twice	7=GRv56
twice .	7<EZhLN
two	HfA@QNE
two .	R9HR@VZ
two days	Q)IPLX[
two flue	[8JCYA8
two halv	_FW;ICH
two hour	?PQ=@>a
two minut	ZbGGCA4
two month	D4nD]T"
two night	M9BYI4a
two of	RK_MFJ;
two part	L=IaUE?
two payment	QRFKY@9
two week	KA=GaA]
two wheeler	VKLBaG;
two year	0u703RI
tx	O^;W6Ha
tx ⏎	Ca=U:L_
tyne	QRL[;JQ
type	3~8;'H;
type :	<aEG>XG
type p	NdOOOO:
tyre	YGK2QTH
técnico	7aRBRER
tél	FCQYYG>
tél .	FCQYYG>
téléphone	V8dGP??
término	N^WD2F?
título	MLKG?C[
tú	4_P;7SY
tür	VKXCDX2
u	Q7OPUCY
u .	@0RR_=U
u aan	aJAF4La
u bent	M4F:X^O
u betaalt	a>L9aI?
u binnen	9]J@_JI
u dan	IYQF=KV
u dat	YT_R+D(
u de	RaKNOB>
u deze	L;IELW[
u dit	r>?94U@
u een	LY@QHGX
u en	K8VIWJT
u er	7RYJYJL
u geen	X>TL;M]
u hebt	WOFO8GY
u heeft	FU;Pg<4
u het	^VN?>BN
u hoeft	-?HT]Dc
u in	^UNE3EM
u is	aNKMFNK
u krijgt	2JKj69Z
u kunt	^=Z@IDQ
u met	A]GL[N=
u moet	bUG>KF8
u niet	E:iEMAQ
u nog	GH^GZJ;
u ons	C[SIKJ?
u ontvangt	A<SaUH?
u op	WQKF=YM
u s	_>H51Kf
u te	RABE_G@
u tot	_SEHOI?
u voor	SXM?RH@
u vroeg	?9WGaKQ
u wel	:W=BkK?
u ¤	_9;17Te
u ⏎	a<>SC;R
ue	>dHEIE;
uf	_<eI>G>
uffici	?CYKILX
ufficio	PQQZD:J
ufficio crediti	JO?GON]
ufficio permessi	>YEKBMX
ufficio tributi	a?HOLH>
uguale	@BeMHMD
uhr	?HK09Aw
uhr .	P"ZJYAX
uhr im	eX@D8IC
uhr ⏎	;N5)>Ip
uit	Q=XM9SW
uit dan	gIBLCNH
uit de	HSWCQ?O
uitbetaald	2=Fl?A<
uiterlijk	j2TP"9U
uiterlijk februari	]IZL3G<
uiterlijk januari	UGQa-6C
uiterlijk op	fVEE<MI
uiterlijk ⏎	qEH>/EA
uiterste	Z9a=O=7
uiterste betaaldatum	eCEDEB?
uittreksel	4RaMSMA
uittreksel uit	>W[NIOD
ulteriore	QIbM?NH
ultimo	lS<:7>I
ultimo giorno	caI=1?9
um	W9a?I>R
um :	YO;7PET
um ausgleich	mEHCBK9
um die	LARLaJ?
um ein	T?SICJW
um monate	E4kGPG2
um uhr	OORMB<U
um überweisung	nJL:>JD
umbau	@JBKKRb
un	;SdOFMI
un %	EGYY>[:
un abbraccio	H2X=NFZ
un abrazo	9WR<M=^
un altro	4TeH<G7
un an	D2^AaET
un anno	PQV>TQ*
un año	JGkUDO"
un cordial	AITWZK;
un cordiale	?OUIBMW
un coup	;RXaBH<
un délai	MDWJ;K_
un mes	R:[B9FT
un mois	P/XRFOT
un nouveau	Fb=HTIJ
un plazo	?WYIBVG
un po	SBaLJNA
un préavi	N8jKGL@
un rappel	I??]?KZ
un saldo	RWAY7L@
un saludo	LY>RWEI
un solde	UHDW6KW
una	]VZJ9N;
una antelación	FFeNDOL
una delle	S?^OMOL
una settimana	S6WERFL
una telefonata	8VWE?JV
una vez	W9BY;LZ
unas seis	RYGLUL@
unbestimmte	W?ZMQMD
unbestimmte zeit	W?ZMQMD
unchang	?EUaGKL
uncle	6HDaEUV
und	Q_@N@RI
und .	LHC;S[P
und am	BOZU[C:
und androhung	eJAKDON
und danach	@WXICNK
und das	aXJ>:LK
und der	[PXASG4
und die	N/Z:^FP
und frau	N>UKDNY
und geht	=ObKFLE
und ist	N5lGHKK
und müssen	@dWFH@3
und sie	9S]AH_:
und uhr	4VUDBJa
und verlängert	PcHG<GE
und wir	MCaNJNE
und wird	>5YFaKL
und zwar	_EXENK8
und ¤	dCCDJD=
under clause	XQJS?H>
under section	U>VJCJY
under the	SJ2Pa2F
under your	I@Ta=IH
understand	c:ANLBP
une	I[MD<US
une année	VO^H>H<
une fois	Y8VDQJP
unhappy	]7JWNKJ
unica	UZ<7KFO
unidad	O4G=7fC
union	IUE;JUY
union ⏎	QFR0MVa
unione	BeEDAG@
unique	@9PABHi
unit	c[P2MC:
unit .	dKZJ<H:
unit :	bDLCJFL
unit b	YaODA?4
unit c	QH=Bc?9
unit stat	L_NNMM=
unit ¤	V7CIBWY
unit ⏎	V]SCMD;
university	d:A=%;f
university of	jIFA0@U
university ⏎	C=M?ELg
unles	_am1"7D
unles either	D:jNLK6
unles it	XKhA2H1
unles terminat	N@fPNNE
unles the	fFFZ19/
unles we	S<bD29T
unles you	"ja/"JR
unles you've	V^BA9AS
unlimit	9_IEe?7
unlock	QNF2NWP
uno	acBA1GC
unpaid	t4H/?_0
unpaid .	j:CDLDF
unpaid after	fEGJAHG
unpaid for	HBbNJNG
unpaid on	eGMI?ID
unregister	S[JGUJ>
uns .	GZZUFL>
uns bis	OE^A6TO
uns bitte	YSH^;L8
uns das	HYQUUK5
uns den	I=DZ;F[
uns eingegangen	E;KAkL9
uns nicht	SIaB5HV
unser	DQD0]YR
unsere	C2[EaTL
unsere mahnung	GKCKaOH
unserem	iX2;EB;
unserem konto	lG<@:HH
unsubscribe	?>HC@j8
unten	mQ=8GHD
unter	G;dMOEQ
unter angabe	THGF=MZ
unter einhaltung	DEhLKO?
unterlagen	<=GB^Ka
unterricht	XJX>;@O
unterschreiben	?]VMBMD
unterschrieben	B<OIVL]
unterschrift	aLXF@IL
unterschrift gültig	R?XIOMW
untersuchung	ae<=6I3
untersuchung ⏎	ae<=6I3
unterweg	86a_;AO
until	/gW(HaN
until .	Ok6HF6>
until :	2aC><;W
until april	EDb<OHQ
until august	?Fe[5EH
until feb	Ja7ZKAA
until february	/kU6+aE
until it	PCU8ZLZ
until jan	dB7WWG3
until january	OWP"YKM
until july	?VZEBEP
until june	EEj:/aK
until mar	M?KLGKe
until march	2c]"<VK
until may	2YZ?O:R
until november	3SUX8ST
until september	FVWG@DO
until the	RIE-ZVN
until then	?/?MaBd
until we've	lAF<<Q9
until you	;UaWD?C
until ⏎	4W2JVf7
unus	6j>d/8.
unverändert	H:KSFCa
up	M[O>NPD
up !	E]ABA:Y
up .	>9LDnOM
up :	M=RWV@S
up a	OL?VU@R
up again	PaXI?=E
up and	WbKA2Y.
up at	?FMFEW^
up before	a8RN=]4
up by	lU3E4R?
up for	K(Q6VSh
up from	2TEZa9;
up front	ZPDRF^'
up in	HLOcG8F
up on	RhV?MK&
up the	??D0n4Y
up to	@mZ0BU;
up until	5CHUO@g
up with	c9C@<QO
up your	QNUT5=a
up ¤	W;O:_H4
up ⏎	fIX;"BZ
updat	1JUIXB_
update	Q@CY"Y]
update your	a88;/e3
update ⏎	>ASa=>c
upgrade	YaI31^2
upholstery	HPPHY[8
upi	@Y:Df;@
upload	O>H4;Td
upon	Q?I1/Zg
upper	V@T9O>Y
upright	DPC4[<]
ups	TSJQRP9
upto	aMD3KY;
ur	iI=;4;W
urbano	AaPFEIE
uren	<@HUcEO
urlaub	S;P]AB>
ursina	LOXB6HY
us	NNaQ?BL
us .	J[=ZOS8
us ?	?TcKFH9
us a	@ZaH*4X
us about	XE=CWAX
us and	C>^Y=ZN
us anyth	?8C?FMl
us before	ZVT91IK
us by	^8s@.0S
us days	S<YM]MB
us for	;oVP048
us have	~2CJ.=,
us if	:a7[6RK
us in	,X^JTA^
us know	.JaULFV
us no	O4Y?CIc
us noth	9SFD^]?
us on	EZLYN*K
us or	W^AXGJ;
us otherwise	?LeFDJB
us six	L?dOMNC
us so	KYG6aCL
us that	U0FCiBK
us the	dJ90GXO
us to	Ra/CQAS
us two	L;]GXMR
us until	LYZC=CD
us with	fCKH?HA
us within	Z;ZGUJF
us you	55:ZVMd
us your	R8DJ:Za
us ¤	d9QQBB5
us ⏎	.?KW<]_
usa	7eUBDIE
usa ⏎	?bTFJL>
usage	gXJ?5JL
uscita	];OAYB8
usd	BCG3Rm0
use	FaW%8Ba
use .	;NY<UHY
use by	5MFNZWN
use it	1k7./@Z
use the	i(Y7<6d
use them	:jFAB>6
use your	^;aH=J<
use ⏎	aVJ<:AK
used	ApHS?*B
used .	:aMb;F?
used up	W[@3S;J
used ⏎	F^ICR@=
user	H4B:_W;
using	HDK;Z9]
using the	CaaLBI>
uso	L[M=PDF
ust	V;]6JY8
ust .	MCWG?]@
usted	E:>WeCU
usted .	M?JX[NF
usted nos	aACTANF
usted puede	bD;M<Na
usual	QBV[/6c
usual .	S1IT2Ag
usually	I;F@Eab
usuario	QaOF:FB
ute	M[W:OA=
utente	@JQY6L]
utenza	W<>=OD[
utr	QPOQ?NV
utr ⏎	QPOQ?NV
utrecht	@ZHF>K]
utrecht ⏎	@^IHBMY
uur	D=E<,Jw
uur .	KTV;LAR
uur in	=CWEF^H
uur ⏎	D?BE8Dp
uw abonnement	NMRIVJ=
uw bank	DDNDcMG
uw betal	:^CEaLG
uw contract	Fb_<AH9
uw nieuwe	P>GLMFa
uw opzegg	C2WEaIJ
uw reken	=O<iQ@,
uw verzeker	RKW;3DW
uwe	f;Q?9IL
v	B[=FUSO
v .	J[=RWK@
v v	i=@@7B]
v ⏎	TTJ:1]4
va	XLeA;<B
va a	W=]K@KI
va avanti	S3mI7I9
va bene	M_SI?K8
va pagato	g=9CQG9
vacacion	P3aV8;Y
vacanc	7XKRYHS
vacat	MIBIcK@
vacate	<CaCfH5
vaccination	75?@J<r
vaccine	VJHD:>^
vacuna	VESB;C_
vado	^6NBVF<
vaisselle	7@KA[a9
vakantie	@ONQGGW
val	J]@QDKV
valable	B[B6<aJ
valable du	;Z@A>XL
valable jusqu'au	DQD>FaQ
vale	GMFCfY0
vale per	9RXLWKF
vale un	Q8JF^KC
valeur	5[_XAGA
valid	3TGDAfF
valid after	AaEH?Q=
valid for	AV?A>Ma
valid from	@IGBYLY
valid thru	BaLLFR9
valid till	SM;8ZCT
valid to	4W7TD>P
valid until	FaZPDV*
valida fino	P[>KUGB
valide	RaCHI@C
validez	UQAH>LW
validity	ClFHBH6
validity :	K]KLIJ?
validità	9dJC>BM
validité	BgDD@E>
validité :	IaGHGIB
valido	KaKCJS/
valido dal	HbJLJHC
valido fino	?aNG<V5
valle	[^QL;@8
valley	VLL<<Ua
vallon	RQM:ZDG
vallon ⏎	NGE;^HO
vallé	H[MV9FP
vallé ⏎	IWNV9HR
valor	_CV3G>L
valu	D@Ob>SI
valuation	J3GNPMa
value	9S;S"Yb
value ¤	XI</46a
valuta	32:pG?J
vamo	:DKEdHI
van .	P7NAaS:
van :	RPTAUH7
van dalen	BPFQU[<
van de	_0aH9:X
van december	KGRN^><
van deze	c>8JVKQ
van een	I;eB;Z<
van euro	QQ[L@M=
van februari	I>TTKFa
van het	FaQ?TFC
van januari	P<a2MRT
van je	JJT:cA0
van mei	TG?GVNY
van november	d<NGQLC
van oktober	NC?G[LY
van ons	FG7UU?d
van tevoren	:NcEDFJ
van tot	PH=W86a
van u	MJECaX1
van uw	HZQ,a>;
van wyk	YBFN_J<
van ¤	JKVTUJ.
van ⏎	CQ<f<7E
vanaf	1BQK8Yi
vanaf april	O:AE>Kh
vanaf de	X@JK;MZ
vanaf februari	<@VTRA^
vanaf januari	=HNUD^H
vanaf maart	5VHK@R[
vanaf zaterdag	<WXMILD
vandamme	SOP@UC?
vanish	@lF;::6
vanno	GRSSWK:
vanwege	I=a[9JS
vanzelf	*mA;XMH
vanzelf .	>PBFTXY
vanzelf door	A6[K?JX
vanzelf op	Ah1J[L?
variabele	IX<YVKG
variable	2jQA@S9
variable rate	<iHEC=A
varifocal	H=MZZ@9
vas	AWFCaD8
vas a	IFTJaJ>
vasseur	aR?VP8A
vast	OHXH>b>
vast .	E9a@<[S
vaste	BVRR7WO
vat	o:J:JN@
vat %	YDQBXE6
vat .	GDLNaW>
vat at	LSQK<H^
vat return	IEM5QI_
vat ¤	kHJCJC:
vat ⏎	lATR1R(
vault	8]UYHLA
vaut	cNAHFXE
ve	3SZTLHO
vecchia	TY<H@TK
vecchio	J9_G7Ga
vece	KXEV[C2
vecino	]Y<@NCK
veel	CRST[F1
veertien	NRRJWL>
veertien dagen	LSPKYL@
veg	O?d7VGF
vega	T[:L;KW
vehicl	DZC>1=_
vehicl ⏎	IPGD>Ea
vehicle	Hv:<J<9
vehicle :	G_U8B=U
vehicle is	DfF9?=I
vehicle licence	FfNOIOB
vehicle was	dGNGGDA
vehicle ⏎	;MLRYJZ
vehículo	QaJ>PB=
veit	_[U<;FA
vemo	:WHSPJW
ven	ACHBV>c
ven ⏎	C==DX?c
vence	qKY/61"
vence el	bRX>0A'
vence ⏎	LQE=^AE
vencida	a=?KHMU
vencimento	U1?YM?>
vencimento ⏎	[8E8RA@
vencimiento	dZP.E4;
vencimiento .	C8[NTOY
vencimiento :	bLW5;>N
vencimiento el	F@WM]OL
vencimiento ¤	j<@D=I@
vencimiento ⏎	FbF8]=2
vendredi	NB[HP8R
vendredi février	I@[HXHG
vendredi janvier	Q6KOM;_
venerdì	T?KCN8[
venerdì gennaio	WG<FH:Z
vengono	<5g?aK5
venir	QHW?1Aa
vent	aZIZ9JD
venta	H_QS4JL
ventanilla	_RN@FJ@
vente	XGGS6YP
verandert	7aWWFJ=
verano	8JUD[TU
verbal	Fi@9@<3
verbale	Y)K8W<_
verband	RaPJEK@
verboden	FVZEWI:
verbrauch	j<=SBG7
verbruik	SJZU;KL
verde	6a_E7<a
verde .	A]PMMF@
verder	@R_BRH2
verein	QEaFTJ5
vereinsheim	Z:>VR=<
vereinskonto	mE7KBM@
verenig	Xa7=8BU
verfahren	K;P9bD=
verfallen	NdGGBD7
verfällt	1i5M4N>
verfällt am	9fBI9;:
verfügung	R@RUC[@
vergeben	Zl0JDL<
verger	O?WFFUS
vergunn	FdLH?F@
verhoeven	PZCZ@C<
verhuurder	4eEBOF;
verification	FAI=ELi
verkauf	DIAZ=^:
verkoop	J>LHFWX
verleng	;cTD-E8
verlengd	QCQ7Q>T
verlengd .	WCT<V?K
verlengd met	Q?YN?NV
verlengd tenzij	J3CDTHb
verlengen	'^Z89;I
verliert	Xd?I?M;
verloopt	4sK99@/
verlust	=hHHFH:
verlängern	(Yd;-9C
verlängert	G=U@F@c
verlängert .	W2C?XEa
verlängert sich	BKaF2CQ
verlängerung	)jW<O;"
vermeld	nE??;GE
vermeld van	iEF@>GF
vermieter	FVQS6HS
vero	MTAHVX@
verplicht	^?IIBZ>
verrechnen	OAP]?LC
verrà	YS=LRHK
vers	KA>UM?a
vers le	?8@VUBc
versa	ZB@G=K]
versamento	RKP;aF9
versammlung	WAES<AY
versare	e;AFR@8
versare entro	[IK?OKE
versare ¤	bKLGDIJ
versato	ZJ@JQ?M
verschuldigd	_DLHVL9
versement	a97dM4%
versement ¤	iGJF4JD
verser	x>52K>2
versichert	8l9>.AR
versichert .	@a=B5EY
versicherte	MLL@YGI
versicherung ag	NYBU6IY
versicherungsschein	HUA[UJ8
versicherungsschein nr	Q[ALXO=
versicherungsschutz	Nh;ISI7
versicherungsschutz mehr	[a?L@L?
versicherungsteuer	BEAEdME
versicherungsverein	YRPHNJ9
version	;LM=a8X
verso	cB]<=LI
verstraete	aARJ<MH
verstuurd	[YOK<LF
versé	3AEnM7G
versé le	3RLk6F7
versé ¤	IEIV6D]
versée	8@?l@QB
verte	D[EYNF<
vertrag	HLR9M?Z
vertrag :	JTEJbL=
vertrag auf	U?aNDNF
vertrag bis	:ZKH>ET
vertrag endet	_O?LTN9
vertrag hat	SE>JJMa
vertrag läuft	N@PK?La
vertrag verlängert	8:ZI=IZ
vertrag zum	GT[FMJ?
vertragsbeginn	=c9<MFY
vertragsbeginn ⏎	@TZMXM@
vertragsende	+WbLJ8"
vertragsende :	5aCPS@-
vertragsende ⏎	@IeE9@0
vertragskonto	:Z;HfF?
vertragskonto ⏎	9aAJaGD
vervaldag	^;^3J;9
vervaldatum	UT4)W2J
vervaldatum :	a4@?JDC
vervaldatum ⏎	O[B9R>B
vervallen	;>>NmFC
vervallen ⏎	7GKQgIJ
vervalt	Ua?TL:1
vervangen	S@Z[E@4
verwacht	N8NU:<]
verwarnung	JBE>aFO
verwarnung mit	jFGC>I5
verwarnungsgeld	G7A3g<K
verwendungszweck	iI;LFNG
verwerkt	9Z=YMLX
very good	@dI@aA@
very sorry	>f@TMFG
verzeker	]PW94BP
verzekerd	IaRCWH7
verzekerde	RVaH8JI
verzekeringen	7_d:GA.
verzekeringen ⏎	>_TAJED
verzekeringnemer	@V[LFKJ
verzichten	W=dHGL?
verzoeken	fKDG>JI
verzoeken u	fKDG>JI
verzonden	XQWNL>>
verzug	aJUM@OH
verzugszinsen	aMHMCON
vessel	FaA?XAF
vessel :	AaHDbF9
vet	EQLC:?a
veterinario	a=OBRGB
veterinary	QPN/g@(
veterinary clinic	IEWD_J<
vets	P+M1a9_
vets ⏎	T:I;TAY
veuillez	YMMW<HP
veut	XA[NEN@
vez	aERV2HS
vi	H3NCe2O
via de	]A7[CTV
via dei	KSGXR>G
via del	<dKIEK=
via mijn	aGP>;H;
via roma	5OO>VEb
viaje	JWD41_G
vic	X[JFGG9
victoria	KZGB=]@
vidal	7RJFOC^
vidange	l;CE8GQ
video	>6S=>^V
vie	;GECBYb
vie .	@OLIEVX
vieja	:<UYYWB
viel	;BSdQG>
viele	5[ZB=AP
viele grüße	9PYECHV
vielen	FH6GYAa
vielen dank	GJ7KZB]
vielleicht	HWQKUM@
viene	ETa?SF/
vieni	[:DHVX9
vier	KKX@F[K
vier weken	TUaAKG;
vier wochen	B?[>LQW
vieren	<XQGFHS
viern	fCT<JA9
viern de	dKP>ME8
view	D5C;Z[X
vigencia	GeV<@84
vigencia :	UaMD:F9
vigencia actual	ICaOJMF
vigencia hasta	DZUIFD;
vigente	OZeC8D7
vigente hasta	NY^HAF;
vignette	BbSAHG8
vigor	EPLCbE7
vigor hasta	MW<G^K@
vigore	:3X@UBa
vijf jaar	F;P^YKJ
villa	SXD?9CU
village	M;I80Bk
village hall	PPOD<>Z
ville	?d9;V?T
ville de	A]?;W@W
vin	6ZP9*8k
vin :	=cMF7JX
vingt	ABdMFKE
vingt jour	>BaNKLG
violation	PBI@_C7
virement	[8/s22)
virement .	dCHP?BC
virement du	;MMdEMK
virer	nID;;KH
virtual	]=]IDJC
visa	?ILNh4K
visa ending	=7aEIFa
visa expir	IfFK>FE
visa on	T;D8aC5
visa ¤	5GK^FAa
visa ⏎	Oa:8^;(
visit	OhD<U@B
visit is	@PVNAM[
visit on	E:J?hY1
visit ¤	[LNGRJ@
visit ⏎	PdOU23?
visita	PQJ3?R_
visita ⏎	GVLA4aP
visite	UQW@W=3
visitor	RZWD19J
visto	WM?X;KX
vite	@]IGaG<
vito	TCM=^DD
viva	UBZCTF;
vivienda	IZHU6KW
vo	HIYV:FP
voce	TEQZ;FR
voi	6<bE[Y8
void	)]/Dfa4
void .	b<COLLA
void after	2i>K1V1
voie	N?<FUYS
voir	KPgE;?:
vol	R5X?S]6
voldaan	"dC+x/J
voldaan ⏎	2cK:^@B
voldoen	f6;-QQ6
voldoen ¤	fIHB@FK
volgen	^]EMEK:
volgende	N2aR6LS
volgt	_W=U@M?
volkskasse	9a@T9BX
vollständig	BK>HNHb
volta	U8WO<HW
volte	HTDa9AV
voluntad	H?YOYOK
voluntario	j?CC?IE
voluntario :	bJIJCLH
volunteer	FUIEC>a
vom .	F8@TWZW
vom bis	EW;,JaS
vom ⏎	H<5Ja2Z
von	A:APaYZ
von .	COK:@Cb
von allein	If?LIK=
von bis	Q0RREN_
von der	[6V/V>[
von drei	XCaKEL:
von einem	R<TIMLT
von eur	W0:U%dC
von euro	M02DTbO
von ihnen	GUTMZ@*
von ihrem	JER'l>0
von sech	<?jGOI:
von selbst	?f29/Y[
von tagen	Z]HPCI<
von uns	P:7NTGc
von vier	B;aLUHS
von zwei	S;UHTMP
von ¤	VC>fLO"
voor	;IN<aQY
voor :	5LVCgDQ
voor de	JVM5Y=S
voor een	:_PCOQE
voor euro	KXUKCL:
voor februari	aXHIGL<
voor het	ZC^>TB6
voor januari	X4>7R9a
voor je	:KX>YAT
voor maart	a;JXCDL
voor te	>=U[XNC
voor twee	>g;GBGG
voor u	@EYA]ET
voor uw	>I8YdAS
voor ¤	3@^8Lf*
voor één	XX8MYOB
voor ⏎	<FFCjDG
voorhand	@?eKGLA
voorschot	h>=@PAB
voortgezet	N9hMEMD
vooruit	:aIH;M_
voorwaarden	=SWKNKS
vor .	MT>:OB[
vor dem	RJNNO>N
vor der	;AXVM[8
vor ende	R@TKVMB
vorau	^C_@>C<
voraussichtlich	.MPf4?X
vorauszahlung	SKIY>LE
vorauszahlungen	k6=HK6/
vorauszahlungen ¤	H?CU]E7
vorauszahlungen ⏎	nFJ14?H
vorbei	2f:XUES
vorbei .	>e?[CH;
vorderen	YE@MYNG
vorgang	G:LANKd
vorgeworfen	_DFA:IP
vorgeworfen am	_DFA:IP
vorher	F@WMSFQ
vorher .	;Q_G[HG
vorher sonst	7UYIHIS
vorig	a:THBJN
vorig jaar	c?LJCKP
vorliegen	@.[T8VW
vorliegen .	C2OU<WZ
vormittag	:UXDBFU
vorschreibung	aIUHCME
vorst	==YDFEb
vorstand	Y6B=UBa
vos	?QMVEKY
vos garanti	ORNAZF>
vostra	>XZF@Y6
vote	_4;9[5U
voted	FIM^R<J
votiva	QOSHUG>
votre	9ILZYQR
votre abonnement	GdT<A8C
votre assurance	W>U<UBJ
votre assureur	=VON[KF
votre badge	GfDLDM9
votre box	@LYHCGW
votre carte	3PRSR.V
votre charge	XN4D[@1
votre chèque	a<@SR;3
votre compte	.MB^a8R
votre contrat	fLI4D7U
votre cotisation	aPOENC@
votre demande	DV8@_II
votre facture	I?>YaGM
votre forfait	99ZL<>W
votre lettre	?7_DaH8
votre ligne	a?<B@E]
votre mutuelle	_=HNMJ>
votre nom	T=ZLDHV
votre paiement	dIFGLMC
votre présence	LG@JGKa
votre rue	@EOJI[X
votre règlement	]WI>LGB
votre titre	LRCW?KS
voucher	5z=PJI"
voucher for	>XMd>B@
voucher ⏎	FiDWM-;
voulez	P?WH=G]
vouloir	mC@H5KB
vous .	W9UJ<JZ
vous a	7ZT?_J?
vous avez	QGQIaG=
vous aviez	:CIWaKA
vous déménagez	K:bHZK=
vous en	<ZMHVMR
vous est	DGH_7?[
vous et	N?;VTIZ
vous informon	KCbOLOG
vous le	LX[T6P-
vous metton	aMGMHNL
vous n'avez	@D<LkBW
vous ne	C5aBE:a
vous nous	RbH:QDG
vous parviendra	M>BWSLY
vous plaît	aDUEDHH
vous pouvez	RE[>>5W
vous prion	mCKE6JB
vous préférez	DLhKAC;
vous recevez	ANVV?V=
vous remercion	hCNDDA=
vous restez	Ci@F9FL
vous sera	4>?fZ[?
vous seront	@==d7G[
vous trouverez	aRW;AG?
vous voulez	TBPK@I^
vous y	AKbLWK6
vous êtes	1XH<[d5
voyage	OTF8RMT
vr	W>EDEC]
vraag	NNgE;I4
vraagt u	eHCMCNJ
vragen	YGUUA>J
vreni	RQIa;H=
vriendelijke groet	E?W>J[W
vriendelijke groeten	DOVXTK8
vrienden	C;^?aD?
vrij	/JM=9<k
vrijdag	aLUN29K
vrijdag februari	H^MJIL=
vrijdag januari	VETA;AY
vrije	X=V@<B^
vroeg	O1QAaHK
vroom	cP6GAKP
vroom anneli	TMJYRJ8
vroom ⏎	dQ8518Z
vto	RWABPC>
vto .	RWABPC>
vu	FINX2@a
vuelta	78QV@Ea
vuoi	K9MC5a[
vuole	IIkAI@*
vve	g=CQ6@Q
vystavení	r:>6#?6
vzw	J=Ud7E<
válida	<JJDX^?
válido	8QUOANV
válido hasta	>a]DBR0
véhicule	aT?>CRP
vélo	I<HH?aT
vétérinaire	TaYF>G?
vóór	TPT9-HY
vóór de	Z=TMALE
vóór december	1fQ6a5L
vóór februari	@"QB*Yi
vóór januari	cGQT&R4
vóór maart	QUQV>LB
vóór ⏎	]HID6Ga
vôtre	XPOH>HT
w	J_N>;KR
w .	M_ET?=J
w e	c=KGBLS
wa	aQ?K?KS
waar	:CdaAKD
waarborg	PaFB<C>
waarde	XG[M@NH
waarvan	F8[AVCX
wachtlijst	aK>JXEI
wage	/;4w?-]
wage on	P@Lk5A3
wagen	C8JYVX>
wait	M[LW7W@
wait .	@S4IUVO
wait for	aF>a-5O
wait list	[aZ>P41
waiv	>8@Mh;G
wakefield	KI>L_JV
walk	9V;ThY4
walk in	2WK@bUB
walk ⏎	=YFB^GK
wall	TVJ4VMC
wallet	FR9GFe=
walt	AEB;V@c
walter	KF@UaIT
wann	=JZEYFN
want	ZJS&VKI
want a	KL<GG=e
want it	^LX<R?5
want the	]aK8-RF
want to	6Na9aT6
war	?G6Nj5]
war am	L:DWBH]
ward	0J@VG6e
ward ⏎	<SH:7?f
warden	JdGF:BN
ware	C>=SWTQ
warehouse	IE6i"bK
waren	K4DTSF]
warm	J]O-E7M
warn	^VPCM?8
warrant	bWG<ER5
warranty	7hP8W?>
warranty card	EiIJ=D2
warranty certificate	KaILGI:
warteliste	FaQLFM;
wartezeit	ANbMGLE
wartung	Hca<IF3
wartungsvertrag	G_TD>FF
was	@A4]i?U
was .	c4HBLHX
was a	W?HQUGH
was approv	HPBe8DB
was cancell	aAAe)GX
was due	;1DSqC=
was for	;m@CFB8
was grant	RfHM;A4
was in	[YNEBJ;
was issu	VcH@=AC
was last	IY]KCK<
was on	37XUYH_
was op	@=aJBIV
was paid	a7H)N@Y
was renew	LD/C=Ei
was return	Q>CAaKO
was taken	>P?;N]W
was to	9?LHlMC
was work	[JNMKG?
was ¤	J"CM>bZ
wash	2Y?5RKZ
wash machine	:Y:EQ>U
wasn't	jX@@<A2
wasser	YZLK>6G
waste	HIN1e=L
waste ⏎	hELE>JP
watch	-a.SbLI
water	g)R5_&U
water .	]3E<_<6
water arrear	kNO@7L?
water ¤	cLA>JBF
water ⏎	^VF>CBN
watersysteemheff	TGI>XFK
wattle	JMBSM<X
way	UCUaSF8
way .	MGbB_7=
way and	?PJf:FG
way ⏎	E7AX;XT
ways	fRJ:ABM
we af	HXIZSM@
we agre	lXK4/H4
we are	HaLO1EX
we ask	yKO86B+
we can	c3GG+YW
we can't	AvI>&1K
we cannot	Rc>Q0X*
we charge	ZH>K7@^
we check	<ZUG;G[
we collect	>5AXYb3
we confirm	69G=nFJ
we could	BHDP5dO
we couldn't	hW?=5A<
we de	cDELBNJ
we did	^CUWCG>
we do	CaV:GGR
we don't	DhQ0M4M
we expect	d>IHCJQ
we fitt	INPJ_J=
we get	W;?BaZ5
we give	^GI?6>X
we got	2W=eHFB
we had	aCCIaI:
we have	ZC5JkJ<
we haven't	ZZG:=]/
we hear	RA]J.RE
we hebben	L8PXaL8
we hereby	G<KKCMg
we het	='l@PGX
we hold	MPHW+:Y
we hope	.HaXQ>Y
we je	i6=KBDR
we keep	YXLO8@L
we know	aKO=9ZJ
we leave	^DK@AFQ
we look	^:<G1>d
we mail	MBE]:GY
we may	QjPA6W"
we miss	Y=I=<ZW
we must	d6hG78)
we need	^>_<%CY
we never	^HCR7=Y
we niet	aEJJXI=
we notic	CIGOYY>
we op	3aLFLFN
we owe	4KNj1KQ
we paid	g?Y17IU
we pay	8>Vm8<@
we receiv	S;IEQIa
we receive	^GJ86HY
we said	VRFXME7
we schrijven	RAZAaI@
we send	BDRR?L^
we shall	ZT[MS>)
we should	KMA9;Va
we start	IWGZL5I
we still	P=U=7Ee
we take	g<Y;2@Z
we tried	cR@<L?P
we u	G?WN^OK
we were	GJEW_A>
we will	/FWZhCL
we wish	]4TUO;Q
we won't	FKP.j;A
we would	YZ;:7QX
we write	4cL>FAR
we wrote	[XGETF9
we ¤	S9WHaJ<
we'd	ZY>>BJQ
we'd be	cP>>=X7
we'd hate	QlAA6?6
we'd like	JH:<<Mh
we'd love	MBK]IM=
we'd rather	TSFGCY>
we'll	0/SS[Pe
we'll be	9GI=aAb
we'll cancel	fC:B?EX
we'll carry	[7VG>=X
we'll charge	%GW2q9K
we'll collect	=WO:g?K
we'll do	=OXH]LM
we'll give	BG<<PgH
we'll have	f:8N2;Y
we'll hold	=J=Z;<^
we'll keep	c5Y5]B-
we'll pay	*TCn/SK
we'll post	A:F?c?a
we'll put	VYQNDC9
we'll refund	DGIZ9Ja
we'll renew	43nBUDI
we'll send	C(__FQP
we'll take	;Ma.[KK
we'll try	]:?QM;N
we'll write	V.QJCLf
we're	M8?SQDb
we're chang	:-X<99n
we're clos	C^LYY<1
we're in	;CL<Aa]
we're sorry	KM@ePF4
we're work	=<JCCbV
we've	MEHEgRC
we've been	ViP=<<5
we've cancell	<6CBhKU
we've got	Z6aQOBD
we've had	II[T=PQ
we've look	;GEa:[M
we've not	b_CA=E9
we've put	BUA2[WH
we've stopp	PaAG1H]
wear	Y6B8C0m
weather	MI@1Y6Z
weather permitt	KCH;cA>
web	E@T[H[B
website	^e4BA8J
website .	aIBHCDT
website and	Hf;LEHH
wed	M/B&V;o
wed feb	V=BB<>f
wed jan	D?T>[?X
wedd	NRAOAa2
wednesday	L1XA<Hl
wednesday february	9?JKKJg
wednesday january	N6a=NL[
weds	^>II5@]
week .	6PGhJGR
week :	P<HZAWP
week ahead	[Ha=T=E
week and	Aac5N@D
week at	ZX@MBT5
week before	aHX;R6@
week end	NSN@ZA=
week for	a=@CHc8
week from	a]EFF@1
week in	DL?BD[Z
week is	EhEECH8
week notice	KOHE6G^
week of	9[RJZSD
week so	PY>Y:AT
week start	Q9HK;>d
week to	OZAOZN4
week you	b>LHUM@
week ¤	LXH:W?N
week ⏎	HMMeE8C
week's	V>S?UAS
weekday	DGM=[VU
weekend	MCS*@fG
weekend .	a?F=WO?
weekly	J6ak>>F
weer	GHaTK9J
weer een	Q1lE>E3
weer op	MYSJCK<
weet	a>CERL@
weg	ObPE><F
weg .	Ma7TVF9
wegen	<5_UUBX
wegen der	D;_[QG8
weggooien	9ATKfMD
weggooien .	>FPLcNH
weil	P;VRM>S
weir	PS@WOGN
weiter	:PqC?:F
weiter .	5S_@CCR
weiter für	>N^IIFD
weiter jahr	W=XD:FT
weitere	d=ZNSA)
weitere ankündigung	cHIK?MM
weitere monate	@SgHCGD
weiterhin	V:dJDMC
weiß	QR@ROJQ
weken	BXaQJ=A
weken .	VRIW4GS
weken van	@7nMHL:
weken voor	IR]G@H<
wel	<UW7bDG
wel .	QY>EUL?
welcome	?GJJYRZ
welcome .	[7[CB;S
welcome to	5X=a5=_
weld	aMF]=D3
weld llc	dNISEI4
well	K4SbAUT
well .	K8Ba;<c
well done	@;GgU:G
welli	M<FAQ<d
wenden	OW=I]MB
wendy	;OHXO:S
wenn	h;SA7EU
wenn das	bC:EBMT
wenn der	a>TEGJ;
wenn er	R>FGKKa
wenn nicht	J8XAFYO
wenn wir	YZT;:C6
wensen	@SWISIM
wensen !	>TTLHLV
went	9+^@c4]
went out	A:bWYL6
went through	:SH?kF5
went to	@5V=OFe
wer	gaM1E=6
wer nicht	T[RH@JA
werden	K8HLJFe
werden .	I*Q@TT]
werden ¤	ZENU@LB
were	T-:Ni5S
werk	IaTV;F>
werkdagen	cF_C9H7
werkdagen .	]FZGBL@
werken	HIK;OAa
werken .	;a?HUMS
werkgever	:];EaKS
werkt	I^.CY_6
werktagen	N?VKFOZ
weserland	ARAY:EY
west	KSFFH?[
west ⏎	@XHL?A]
western	U3>N<]X
wet	N?TAY?S
weten	<URNJ=V
weten of	?6YCGGb
weten vóór	>OID@D^
weten ⏎	a>BI[ME
wettelijke	kPAD?LD
wettelijke rente	jCEEBLG
wexcombe	QR?ESCS
wharf	RCa7NWH
what	>EJId2a
what happen	AI^EaID
what it	GP:CfI4
what we	W9T2MA]
what you	:<KKY9m
what you'll	9LNbOFP
what's	SRU=JIP
what's left	H]RT@G;
what's new	E<^MXLO
whatever	B__7L9C
whatever is	<k@GIE:
whatsapp	EDaA:a6
wheel	XKC>UR7
wheeler	VKLBaG;
when	aFAG'WX
when :	<=GUYF_
when i	r4W58B3
when it	?ZE49YZ
when it's	=2QD_^Q
when the	UWY/;PK
when we	jMJ;Q?4
when you	d;?-"_c
whenever	<86PF^d
whenever you	C<:9Nba
where	9NGKVPZ
where the	NdQ8?HD
where they	>TBDVCQ
whether	86]N3;k
which	fK^DGD:
which is	aEQ;W=H
which mean	aaF7FBD
which must	eEKEBKD
which the	WYW=<G:
which was	?BYKaNM
which we	EFHNeKI
which would	;IJFdKV
which you	II<B=[]
whichever	?BX@bY?
while	CkH-0_F
while the	HaVH?<I
while we	K:I>5:j
while you	FdB9;[<
whisker	DaTJBP;
whitby	MHS:TEa
whitby ⏎	WGU=WHH
whitcomb	cDWIFM@
whitcombe	^O[CGI:
white	8cIKO.]
white ⏎	?aUVTF:
whitlock	BVB<[GV
whitlock ⏎	AVHFaKE
who	F6YEM^a
who has	Y8_C<@U
who have	O:aLKJL
who haven't	OCZDYH;
who was	:KPZAXU
whoever	JbMEACK
whole	K>]][S4
whole of	JSaHaL1
whole ¤	VEHa8H?
wholesale	KVDFV[?
whom	E7YC6Fg
whom it	C=LIFMe
whose	yB>=0=0
why	7@M<b^N
wichtig	CVLK[J<
widerspruch	a<BSOF7
wie	E3aJaNN
wie besprochen	UHOV;GH
wie gewohnt	3<RH^Bb
wie gewünscht	@Q<G]JV
wie immer	M*WV]@/
wie sie	Ka?VGMR
wieder	I?cTJAL
wieder am	D<OWDJZ
wien	aETAGIG
wife	GBG;_QU
wifi	B@ZMISU
wij	RIT@PLR
wij de	hAVA8D=
wij een	^EVB;IS
wij hebben	E:H?ZGa
wij het	d9BC5?[
wij niet	O?IMB[V
wij schrijven	/^H:_KE
wij stellen	aARMEMA
wij u	IXGH_L?
wij uw	N2S:0;d
wij verlengen	<S]E8FR
wij verzoeken	fKDG>JI
wij zijn	>CaKKJT
wil	ZYT<C>@
wil je	VaNE;C8
will	4MBkc>O
will .	ZRPA8IP
will accept	hJJB@GH
will bring	P5Ci4?D
will call	C,VS@=i
will collect	4]G3kEK
will come	1LKZL]J
will drop	R5SWXFT
will end	YZ=AXL:
will follow	E=R3gAM
will get	>GKi?C=
will go	XGSSH>J
will have	JgJa+0@
will leave	1SJ>_JS
will need	@kFIWH2
will no	UgIF5C9
will not	Ya42^5B
will pay	6S=jP9M
will reach	;=ChXEJ
will renew	0&cAcEP
will ring	aP<?=CX
will see	>ZEe;@>
will send	:@BdGIY
will show	B9FgND4
will still	NcIG?FL
will stop	:r4<I@N
will take	WH^:I@S
will then	L_@KSH7
will work	TGBFa?V
will you	M<FLGY[
will ⏎	U<Kb=EE
willemstad	b:SH=JO
willen	EPCE<Fe
willkommen	HaIGRF:
willow	9c;<OQS
wilma	>W@Y>BX
wilt	TXa;4H=
wilt u	ZYO>9KF
wim	VGD:[BT
win	>?Ja:cD
wind	?YVZ2XB
wind up	B[XEEU9
window	KS<"aYC
window done	OBL<_?=
windscreen	GaDM8JG
wine	8ONL6e8
wing	:KE[RZQ
winifr	;[Da]=;
winner	48DT7gR
winter	=:THThI
winter .	;ILDBX[
wiped	*a>0XGZ
wir	KK>JSCc
wir %	aKNLGIN
wir .	@9bAV?P
wir ab	TS^GEK=
wir am	KXA^?=O
wir bestätigen	>S><hE9
wir bis	SbG51XB
wir bitten	d3@+K@[
wir buchen	T;G1c74
wir das	XSGY0E=
wir den	_K:6T<S
wir die	W4W>M@V
wir ersuchen	j=E>=F?
wir fordern	fEDMCOM
wir ihn	MG=HCHb
wir ihnen	'cIa5aK
wir ihre	FQcBSE8
wir ihren	SSV81^2
wir in	97Ia>D^
wir kündigen	b[8J>LA
wir leider	Nk7CFL<
wir mit	JGeLIO@
wir nicht	GXLY3FO
wir setzen	kD?@ALI
wir sind	<VRE@]T
wir uns	a=V=TH?
wir wie	66VIcJS
wir würden	R@NB<H_
wir ziehen	VTC8^I<
wir überweisen	1AIr3EB
wird	1NGaRFa
wird am	)PV7d@Y
wird auf	OEG_OJ@
wird bis	:B>_AA^
wird der	OXS<=AV
wird die	TV?70]E
wird ihnen	M9=i5E<
wird mit	?UJ?[GS
wird nicht	CTF;]AL
wird vorgeworfen	_DFA:IP
wireles	BUA<^WH
wirklich	E9Z[GLT
wish	J<aTN<S
wish for	=SR_DM=
wish to	JIfACIG
wish you	b2T;I9Z
wish ⏎	9GCYKDb
wit	M[HX46N
wit ⏎	OYFX56O
with	PS9KIaJ
with a	QQ6ITaB
with any	Q4PJDfB
with best	7KJ]QIV
with children	GNCI=J^
with days	=JRMFHZ
with dr	HAEQ7Ee
with effect	?QIUZEL
with fine	fDMKCL>
with interest	N4]bCJ5
with it	LtU087(
with kind	VKP>ZJ@
with me	fEH=??O
with no	Rc;O8S7
with one	;CZFJZQ
with other	L@MKL]E
with our	2]NN6j3
with payment	aAJ=U;K
with thank	JIE*n4"
with the	BLPUR4Y
with them	^;UE<BY
with this	C<HBPl9
with three	INaONME
with us	OeT<>IB
with you	4UB_IJN
with your	@BI_JaP
with ¤	oCTV38'
withdraw	IHD2=Ud
withdrawal	>"dE8Ti
withdrawal ⏎	??K>XI_
withdrawn	<*VDxL(
withdrawn .	BAZ7jA@
withheld	U;FE1Ed
withheld ⏎	FKNGMLa
withhold	AEKD;Kd
within	@@W]I[R
within busines	[>aOMPF
within five	PG^GYN@
within six	FUKZXH:
within ten	:dGc>E9
within the	DPJV>b6
within two	@4ULPBb
without	lkJ5&?>
without a	NaY<<?I
without any	N5bX@H^
without fine	i?KJ?J<
without further	jIQE8K8
without it	NnK528=
without one	?jGMGH=
witnes	>@LIIIg
witte	;KUKXHQ
wk	HXZJVK?
wo	/>HRNNg
woche	CRQ=URR
wochen	NPa6JZ=
wochen nach	L:ZYTM;
wochen vor	P.hGSI4
wochen vorher	Ua@K8HX
wochen zum	>:hJ?DP
wochenende	LFPBY?Q
woensdag	=F[9X@V
woensdag januari	?7V<]BX
wohnbau	SD=UQDQ
wohnung	]Q0M=9[
wohnung .	P>;E?If
wollen	LRcFAF7
won	&6=n2_2
won't	<Y9Fi>M
won't be	JT7;iG?
won't open	Fk>I=FH
won't pay	O^U?<=D
won't renew	_8DKaKT
won't take	8Y4>_DT
wonen	;aAE>JZ
wood	ZAL<,;f
woonsticht	d;GD7J[
word	<)VP=7o
word ⏎	6=KD7Kl
worden	RIf?MG-
wordt	F5[^?@V
wordt de	N=dM@NE
wordt het	J6oG;J7
wordt in	0;^f=EM
wordt niet	Cj,HYGI
wordt op	a5LV;EL
wordt stilzwijgend	];aMENF
wordt verlengd	>>RFBIY
work	1WGbMDX
work .	?TDPT/]
work day	<WH^WG;
work days	AEUdaH2
work in	7VIWB_D
work is	ZLL:WFT
work on	@J7a5O^
work out	[0TaBAB
work permit	GOaMMM4
work until	FUHEY@O
work with	KU@>PIW
work ⏎	I]>SKS@
worker	0W7YaXC
worker :	=[JY;GL
workshop	Fa:Ba9N
worktop	V:B:7^T
worldwide	=YRHJX=
worri	FVaK@R?
worry	A<>:UKl
worth	8]OP8c>
worth ¤	&[SX6aJ
would	nNT6@D<
would be	iVH3=,I
would have	6CK;mFP
would like	TMCL@XR
would love	Y[?FEEL
would rather	;BgaAM6
would you	iO]I39)
wouter	?JSZVDG
wrap up	9TPG;VW
wren	6RJWVCY
wrist	VU=U/@U
writ	LNfQU:;
writ about	aU@EEGG
writ by	78_FDFa
writ not	FCcOMOD
writ to	BLb=[EB
writ within	b?UOKOF
write	Q<nI2<U
write to	KFjB57Q
written	M7o7X@D
written notice	:#qJ?JW
written off	LHMBeK6
wrong	>;@adNJ
wrote	TQDB_F5
wunsch	5QE:VQ_
wurde	B"CNi^L
wurde am	A8AP]>g
wurde maschinell	D:YZNHP
wurden	V=IQ:XU
wx	<eCFV>G
wyk	YBFN_J<
während	a8;E=W^
während der	S;>F@W_
wäre	OE97aCX
würden	O>JT:Fa
x	SB6_XAB
x ray	YIN>6Na
x ¤	fB5KRM-
x ⏎	I=9baF%
ximena	YCS94F^
xx	KJ3UZLI
xxx	X6=WDUV
xxx xx	ADJZ@I]
xxx ⏎	aFLMKNE
xxxx	YQOOP>2
y	HGGCMUb
y a	b-K@bE5
y así	D9^K[KA
y de	ZA_J@MJ
y despué	PVT><HU
y diciembre	[H9H]MA
y el	WLBEB6e
y la	b6R/H<V
y las	::]HDK[
y lo	N:OHZIT
y no	EFPMI@d
y que	OCMTaJ9
y se	HGT@FAX
y si	@#g>TSO
y te	A:NHZ^=
y un	<SS_FK:
y ya	a=DCVFA
y ⏎	=UQLYJQ
ya	R;T8d6F
ya está	Y-I8dFK
ya no	UL[AQE0
ya pagó	dGJK@KB
yann	aKET6GZ
yard	a7?FT*a
yd	oDAE7A9
year	F^X9H?Y
year !	_FUG@5X
year .	ASiEIFD
year :	@J6VXLU
year and	PaPKEDB
year as	J]FSPL<
year at	1RiG;^+
year end	R7RVWI;
year ended	Q?KRGKX
year ending	<T;3<@l
year ends	OE:D=Fa
year finish	[CTL@G:
year fixed	:bSMGJ=
year from	YZWF8C@
year guarantee	=YDDZ8L
year if	DT^LHK:
year in	T_VBHE9
year is	aUXF9AA
year of	GK]JY9I
year old	6a^T@R-
year on	B;aZbA1
year or	=_@^JY8
year so	;a@>:Fa
year to	;VVA:6a
year unles	@*]H>GY
year we	7g?ALRL
year with	<8NBa?[
year without	<DRYJLa
year ¤	CKT6h=+
year ⏎	ZIW.CSN
year's	lMP03'O
year's price	^RRKE@9
yearly	OKSND3Z
yearly charge	cJNBHNK
yearly plan	>D[J7I[
yellow	EVE7M=a
yes	FMF6JjH
yes .	CaMKFT=
yes by	A:@IJeQ
yes ⏎	?QMF[FT
yet	jSR5*T=
yet .	_WD>3>S
yilmaz	Oa@PEF@
yo	lCTN-;9
yoga	6V^B;XI
yolanda	M:OFTKa
you	>SFaWNJ
you .	HWQZPQ:
you :	=Pai.6I
you ?	>XbR'X%
you a	IG:RLHa
you about	b>KXJEL
you accept	9=I^CaJ
you agre	fBM<:H[
you all	==JYQ?[
you and	W:KMaNL
you another	KlAGBA6
you any	BLeKLH=
you are	93[OSZb
you as	HV;IQa8
you asked	S@?OH2e
you at	0C0cGLa
you back	?Q:[=e8
you believe	WaIKIJ6
you book	*SA<QhC
you both	f@CDECO
you bought	-_9KU2T
you by	62Vq8EQ
you came	QWTWHD>
you can	;Ga>Y0e
you can't	5T<B-_a
you cancel	<.YFDC]
you change	;;GB]Ha
you choose	C_IBFZ;
you chose	X9CTO<Q
you come	T5YIYAS
you could	CW;7C^K
you days	aTQH?FC
you disagree	Q<DL>Ab
you do	WIJOV/M
you don't	HHa_N6I
you down	NPT:LDW
you drop	n@IC<E4
you earn	WTKM8DS
you fancy	8QHYA=[
you fly	EV?<Y4W
you for	LA:ZcBB
you from	OZ>>Y?;
you gave	7DQVb9N
you get	a4Rg%5N
you give	:DfFNZ@
you go	3XEUa>C
you had	QGV:9T^
you have	WOM>HQQ
you haven't	OaU7.2P
you hold	7VMU^BJ
you join	;>NEaSX
you keep	R^W@6C>
you leave	K@@<0:l
you left	SYGU?AA
you let	m;UHGA8
you like	JBP.N_Q
you may	:WZINPO
you miss	b<HM6NR
you moved	CiCa4B0
you mr	@HH=jJ2
you must	LeM?-TI
you need	;SUJY7Q
you needn't	"%Iad>a
you no	9[SE[H;
you now	>=J7hFY
you off	:9VUc?C
you on	=F;xF:L
you order	KNE39dI
you overpaid	9BIaXIE
you owe	n9B"^M3
you paid	36QUpAE
you pay	=ZT=U&b
you qualify	AMFa@IZ
you ring	aI:>Aa3
you said	qF?4R1*
you say	6P[O5]@
you see	WNHCWE8
you send	Ba=A7_V
you should	aL9P+UC
you sign	Z[G&GZ7
you so	JQ==[DW
you start	8X^eB<-
you stay	UPYAV>A
you still	Ro87E8J
you switch	ST?I@Y=
you take	]QFD?OH
you tell	2;ma<?F
you that	I]HS2QM
you the	G8NlLFF
you think	HK>QG;c
you this	7aDLUZ=
you through	.aRR5a+
you to	J^A3b>E
you told	EG:SRE]
you took	4f:;a;S
you turn	C=7Ef@P
you two	__DGD<4
you until	bR=TQ7.
you up	_bC>6U3
you used	X-JaEE6
you wait	2aA[8Z=
you want	_HU4TFE
you were	r8I:aE,
you when	;6O[H@c
you will	=Y;^L2K
you wish	0Qa@]N9
you with	Gc:?7@Y
you within	7^UaEL6
you would	FU^Y<Y,
you write	@OXY@HL
you ¤	<;:|+IF
you ⏎	_C.aBEQ
you'd	I_TE7@W
you'd be	:ZCHCVM
you'd have	JeNO>B2
you'd like	8^R2R@Y
you'd rather	a)^M58X
you'll	"nByA"I
you'll be	7h9i"2L
you'll find	=<H_;Ab
you'll get	DMDp+7D
you'll have	.AY^V9Y
you'll need	QjFD<H?
you'll pay	E[Z@RB;
you'll see	A:CfPGB
you're	SQPUS3F
you're a	>TRO=?Z
you're all	81DYPDa
you're away	V8BAAAg
you're gett	X9eI@SC
you're in	;NfaF>:
you're leav	CNOQ]L;
you're not	l;;AL?U
you're on	aLE/]33
you've	P_CCX3I
you've asked	C<XCgD4
you've got	^S>EU;E
you've had	alQ9.4/
you've paid	a-OP8Ea
your	Ca@XSHL
your .	P1AeVS#
your account	E?SqM9A
your addres	2Q0S9Ue
your agent	OTK]BG<
your agreement	?a]AXG)
your alarm	Lc<DXI1
your annual	VNW:WBP
your application	[E>K5>a
your appointment	<9I:2Gr
your area	;FX>Gf6
your autopay	?G@:MEd
your badge	>W]Y@B0
your balance	+cFNa8?
your bank	;7Byh;"
your bill	@N@JbKM
your birthday	GNJCBcC
your boiler	3XC97<f
your bond	P2baDA7
your book	n4R3;>M
your breakdown	Hf@JDI?
your card	U3a_SC=
your case	Y2K]CGR
your certificate	IaEMUK5
your check	a:Ca>BA
your cheque	c=D8HT8
your child	H0HW4;g
your child's	^DHX>?N
your claim	8-Cz.OL
your code	CbT?>[?
your contact	=cCA@^3
your contract	<Pc=ONE
your cover	6gGKF9R
your coverage	WWIJUJ?
your credit	Y0G-^;]
your current	[1Sa*LW
your daughter	_V@S>E=
your day	Ja8C5AT
your deposit	NR9aR7,
your detail	DfFQCK<
your diary	;ZVIHIV
your direct	a5@7VFO
your doctor	BNFE8H^
your door	S:,[Ta0
your driv	=bFHC_5
your e	RIU4OV[
your electricity	d;HR,AZ
your employer	2I@IbCW
your employment	DaK>9HX
your energy	>gCG>?R
your entitlement	WfF?AC7
your estimat	dUI7>HM
your faithfully	Q0YEaLS
your family	aJA9WT5
your father	W>J?TKW
your file	C5U:aEd
your final	S5DFZ>U
your first	L2+B4qZ
your fixed	4aK7U<O
your flight	bNHR<<?
your fob	?PJKbH;
your for	<HSV>Da
your form	:TDMYLW
your free	/b_9#'J
your gas	aS@:W9L
your gift	UJW7a9L
your glass	RGME@Hc
your half	e^@586:
your health	O@D9O<b
your id	M_[C@<M
your information	=BI=aF^
your instalment	aDX7LK7
your insurance	QH<K2Bc
your insurer	]RF0LGP
your is	TVNZ8AK
your january	_FPMJC=
your landlord	4A:bWC_
your last	;MP7ZTU
your late	?YMAaLA
your lease	@Wa5MBF
your letter	*AU9m?O
your licence	jGEI(OO
your list	7S>?aML
your loan	;RF,QZb
your locker	QSRCVT1
your medical	FDD6YFb
your membership	7U^5C2Y
your mind	]VO4G7H
your minimum	De>HSCC
your money	,F]PE5f
your month	.~5G/53
your monthly	TEIMa9E
your mortgage	LHC7j@F
your name	>GG-=h^
your new	T0@-r+T
your next	T)NADZg
your notice	)@eSVCU
your number	bDI1LRS
your old	E]0Z"NT
your on	KGDe=O6
your order	U:DUJ8T
your own	RhFK0TB
your package	:JaDUa9
your parcel	5:J4O_d
your passport	=[>YM8Q
your pay	74IVc@F
your payment	UP86YYE
your pension	X';aM6S
your permit	Xa:JGGA
your pet	D?<E]Ic
your phone	LD?TWQF
your pin	7^D^CBQ
your place	_Z>B>LC
your plan	i2IOD3Y
your policy	eS^=4>9
your premium	5_AZJ>R
your present	WKK:WWC
your price	7a?QZV>
your rate	DRMaEJ7
your receipt	=B<QEWY
your record	:/BL[9h
your refund	GDL_=MW
your registration	XP:@@XS
your rego	APDMaI?
your renewal	V2?VYDb
your rent	h@U5LC0
your rental	H[RUBK;
your request	0-TFe<[
your return	O;Gd4@P
your right	ScDGEK@
your road	;DMEBX]
your roof	DaE?EVG
your room	PiT?CA.
your salary	V>FSWAA
your saving	5;VY^SA
your season	=J[>hH6
your seat	iG43SY-
your service	GGMO[Y@
your share	X1Xa?8"
your shed	<ZDaBEL
your sim	HR[;Ka3
your six	MIDH?Ha
your state	=;MVCI^
your storage	:TcG?K6
your street	/BB83uC
your student	;OLWDJ]
your subscription	RHc0K+I
your tariff	UZ9K=B]
your tax	D1@>W=j
your tenancy	0T=7fDO
your th	I]Q@RJ@
your ticket	8FZ^Y2B
your time	3YGNUTE
your to	T;:^^S,
your travel	:X]H>R?
your two	Lh:7V;=
your until	9H[AVET
your vehicle	kICDC?D
your visa	ISUaBM;
your wage	@C=aN4V
your wallet	>IG:8gP
your water	KZC<4L^
your website	Ke>NGI?
your windscreen	VZHGGS=
your work	;=_a:D^
your yearly	JENL;@d
your ¤	<H@ab>A
your ⏎	F8LTa6U
yourself	HFN^ANa
yourself .	NBMaGHV
yourselv	J8^BZDF
youssef	@OLL?Kb
yr	;]9RdJ7
yusuf	Lp<T>>'
yıldız	jB>8JGS
yıldız ⏎	gF>9QIP
z	GDK,*6k
z .	LAaLKOL
z ⏎	EILE9Ee
za	Z*<Z"LP
zaak	XJVKSN>
zaal	OQI96>a
zahlbar	Y8JPYC&
zahlbar bis	R8I"dM4
zahlbar innert	gTI<@J>
zahlen	T@CYLLI
zahlen .	WFO@XF>
zahlen bis	oDF:2>D
zahlen sie	OQ>N*WY
zahlen wir	1N>m6HS
zahlschein	n6KT/H7
zahlt	D5LMaBI
zahlung	RO0MaO0
zahlung bis	dNOJFDO
zahlungsart	EG@IdMJ
zahlungseingang	iAA@DGB
zahlungserinnerung	TJHEZM?
zahlungsfrist	cFK7NEG
zahlungsverzug	hJ>NDOM
zahlungsziel	x3B%@::
zahlungsziel :	eKMD;JL
zahnarztpraxi	eEFA;HU
zahnreinigung	]EKX?LG
zahnreinigung ⏎	aJNIENK
zanon	SZHVGD=
zanon ⏎	X]JCMF>
zapłaty	l=@37;2
zat	R=OJWKP
zaterdag	SMTC"[E
zaterdag februari	YKUE:HN
zaterdag januari	/RP;=bP
ze	;YGB6>a
zeg	>SaZ7F.
zeg dan	DYNLFM>
zeggen	cOS4ER7
zeggen wij	jC<FDKC
zegt	;9aGVKT
zehn	A?cWSNC
zehn jahre	ABcYHOE
zeit	L49Va:^
zeit .	IOHHbK7
zeitraum	C.=Pa>a
zeitraum :	EJEKaLI
zelf	lSA6BS7
zelf over	mD>H9HF
zelle	YIL??YF
zero	aJ]/WN#
zero .	Z;I=^M4
zes	SMT>RCL
zes maanden	aHMFLGL
zes weken	DVW@UGG
zet	I,N?[^P
zetten	Q2dGKIP
zetten we	O<cMGLG
zgraggen	[[JO9=F
zich	Q@LEWY?
zie	SSaJCG:
ziehen	FPP4fB0
ziehen wir	=KUDbF;
ziekenfond	e==W3E?
zien	B=E<]=a
zijn	NMNK5Q]
zijn op	XUQK@MG
zimmer	Ga5AYFK
zin	ECkD7W3
zinsen	ELVd;F;
zinssatz	;eK=;T?
zinssatz %	;eB@>UA
zit .	AWXMIN@
zit er	@aLIGK>
zit u	<FcFJZ8
zn	QU:W;]4
zn .	TY?WJH;
zo	@ND@AXa
zoal	CbA?VEI
zolang	GO8?;_Y
zona	LaAJ79X
zondag	BPW:T9S
zondag januari	D:[EB@]
zonder	ZOXJ<;L
zone	Ql<A@)E
zone b	KaRKGL=
zone c	BIC:LEa
zone k	GfMLDI<
zone ⏎	aSK<X=3
zoo	SY:A<9V
zoon	YY=JSM@
zorg	^ZG?JLD
zorg dat	^ZD?KLE
zorgt	P[Q<JIC
zorgverzekeraar	SR?4X>U
ztl	YXIHCK@
zu	d;GCKSE
zu %	??DFIc?
zu .	GLTR:@]
zu begleichen	hDT@:G@
zu bezahlen	kIKC=K=
zu ende	>TXYBL<
zu entrichten	m9B,6V6
zu erheben	UI>GRMV
zu ihren	MEJa8EC
zu je	gJLCFJM
zu kündigen	]c8NEOK
zu melden	ANGGDMa
zu rechnung	6LJKjLD
zu spät	TGH_>GA
zu tun	=9QQaIV
zu viel	>ET]VJC
zu zahlen	Z7D+a91
zugang	E;QEHIc
zuid	dD<?WL@
zulassungsstelle	K8E;UJb
zum	K8]@7Z[
zum auf	SHL[;DD
zum ende	M9QEIFY
zum gekündigt	9HOMKKZ
zum kündigen	GJaNKM9
zum laufzeitende	K?cLFGD
zum möglich	V9dS:B3
zum und	AX]K@K1
zum ⏎	lFLF8GH
zur	E_>]AIE
zurück	0>RaEAd
zurück .	6IS[J3Z
zusammen	PBJ1_a.
zusammen ¤	Q6B:V^8
zustellung	RGI^CJ?
zustimmung	88MACCg
zusätzlich	AQTK[T?
zuzahlung	f=D[7C:
zwar	P?Y@JHU
zwart	WXRY5B6
zwei jahre	INZ@RUD
zwei monate	LFiHEK-
zwei monaten	<]KLFM@
zwei wochen	aDBIQQI
zweimal	Y=L[=KP
zweite	QJXA8GX
zweite halbjahr	SFRC;Ia
zwembad	L>M8P9a
zwembad de	MMW@UAL
zwischen	.YP:8Cd
zwischen und	<VSDAJa
zwolle	J>CZVDN
zwolle ⏎	P@CaLFO
zwölf	H9lT:K:
zwölf monate	H9lT:K:
zzgl	CLMDAcK
zzgl .	CLMDAcK
zähler	V@?DZGT
zählerstand	=8>DRJh
zł	a*1_%-A
zł ⏎	Y+2a)/B
¤	k<C[XY+
¤ !	;39C/rI
¤ %	baGF?IF
¤ .	z7OK.QA
¤ :	f&K3.d"
¤ aan	ZUOL@LH
¤ ab	]:a;7D9
¤ af	5"fDhF9
¤ after	L7C:SaP
¤ al	9aU>@S2
¤ am	nCL6;CG
¤ and	q8Ea9=2
¤ ante	l30X544
¤ appli	_ZIE=F6
¤ april	aAUEVI6
¤ are	_^HC6@7
¤ as	i?F;7EN
¤ at	a+Ia/Z@
¤ au	UO7GFaS
¤ auf	RSYGDM:
¤ avant	d?482a:
¤ back	TQ>i46-
¤ before	eJ>Q5Q;
¤ behind	f3AZ7@6
¤ bezahlt	__MC4LG
¤ bis	e7;K2P2
¤ by	~%;B9G9
¤ cash	?4C9j7W
¤ charg	<_H@aC8
¤ come	U"aJV4O
¤ con	FRVRSH=
¤ cr	@DKiLK1
¤ day	gENDN:;
¤ de	F/IMSWY
¤ deposit	V0=b,MO
¤ di	K@;a:FA
¤ due	aC>QN;7
¤ each	q?:P"]"
¤ en	a+I^IL0
¤ entro	hE7@=CT
¤ est	UAA;?^B
¤ excl	@MiJ;M=
¤ fall	bGKEGKF
¤ feb	ZPB4CY4
¤ february	dIL;ND=
¤ fee	YBR>TCB
¤ for	d8DYJM8
¤ from	a3AMWHN
¤ fällig	b.E8JAS
¤ für	=6]@UY;
¤ goes	A/bnD<?
¤ has	j%;*WZ=
¤ hasta	a=LE?<N
¤ if	[)O/#kH
¤ im	DcEK,2[
¤ in	aL:QGN8
¤ incl	_KFJXJ:
¤ includ	NPOUZM8
¤ instead	:XRC>WZ
¤ into	Y<Ad>A>
¤ is	yA6a%C>
¤ ist	aU@5GCV
¤ iva	CV]?IQ0
¤ january	n9H?J='
¤ la	JRW:;]9
¤ last	7?QGbCU
¤ late	BNNKBbJ
¤ le	a5cK:63
¤ left	I4FNcFT
¤ m	AHY9ZDW
¤ march	a9H3IZ2
¤ mensual	9SPK?Ma
¤ mese	?KUF>_E
¤ month	]V8@U>3
¤ monthly	<]]K=F:
¤ more	aNYD/X8
¤ must	mBX9.>4
¤ no	^7FNNEP
¤ non	nACA:F:
¤ not	J>Ka8Wa
¤ now	Q@[E6a=
¤ of	jHAH=F=
¤ off	)"E>*~"
¤ offen	qDJF0MK
¤ on	S9BIu>&
¤ ontvangen	Hb>BLD=
¤ op	^0GV@@N
¤ open	t@EB/D=
¤ or	V[279d0
¤ over	^:J3ERZ
¤ p	:VaH=JE
¤ paid	9@:Cq(O
¤ par	HV^T+M8
¤ payable	a]CGA?=
¤ penalty	eIMJ@GF
¤ per	R_X60ML
¤ plus	v>UI+7,
¤ por	[F]@BEL
¤ pour	Z<7RS5R
¤ que	C8A[eE7
¤ reach	IYBGaA=
¤ receiv	6M?'a1^
¤ remain	bBER;EE
¤ reward	P@K9S=a
¤ réglé	AdGF?GD
¤ se	P.c[C:B
¤ sera	:=]aKJ<
¤ should	]?Ha;B6
¤ si	O:m?:>4
¤ so	e8aA5FD
¤ still	a<HGVF<
¤ taken	4@WTVGW
¤ te	QAC:WV<
¤ terug	@OA]BW>
¤ that	P>G4a].
¤ the	JCY[SG>
¤ this	a=2a4V:
¤ to	b/XOZ1C
¤ too	fGKJ9E:
¤ total	@UF8ROa
¤ ttc	ZPREIA:
¤ uiterlijk	dGCA?ID
¤ und	dEBIJMF
¤ until	D4A==o3
¤ van	FA@TUEY
¤ vat	aCZI=HC
¤ voldaan	8lD<2A@
¤ voor	JSJTXH?
¤ vous	4=Ap5<7
¤ was	H":"dX^
¤ water	lBKI;H=
¤ we	?@_SZJ@
¤ when	RAY=6SY
¤ which	:6V^TMU
¤ will	5DZtS-"
¤ wird	2NRjGA2
¤ with	[7Ve4U,
¤ within	KIJYCU>
¤ wordt	TB:f=G;
¤ y	D(gd>E7
¤ you	I9aPWIQ
¤ zahlbar	DCI=cEF
¤ zu	Y=EX<B:
¤ ¤	~8AR5@5
¤ à	xFE27;0
¤ ⏎	c99b[R3
ª	]?J:O6U
ª rata	gABDKG=
º	HQ>%H_X
º a	>FAF_]<
º b	T-;7<^S
º de	JKXFYI<
º ⏎	9aOA=XN
à	YZD@AFV
à :	B^V<?AL
à ce	eFKHAFX
à domicile	HGQaQEA
à défaut	d9aE1E9
à effectuer	VYBB;DS
à faire	/LNVi;O
à h	H)TBH>n
à heur	c?GE?ER
à jour	XHS;@RQ
à l'accueil	Nf:KDKL
à l'agence	DbIHKG?
à l'article	IEaOLOL
à l'avance	cFaF<I5
à l'ordre	qGBD=I@
à la	SJP1?N^
à minuit	@hOH5G8
à notre	C>V=eF<
à nous	^NQB?GR
à partir	ENBV<aY
à payer	[58B[:I
à présenter	DdDF@R:
à rendre	;BA<Q<f
à régler	h3I+QP1
à son	6[ZGBGH
à tous	UCSF?HW
à tout	A>UTZV=
à troi	CC?[ZKA
à très	>TLHZU?
à verser	g;@@KEG
à votre	XEKO[<1
à vous	=XD[SAO
à ¤	UKJQBa"
à échéance	B_IC=FY
à ⏎	T=STDFP
ändern	R<N?YLQ
ändert	FHdH:MT
ändert sich	B9bIGMX
ça	f#Q:UW<
è	VL@NY=S
è a	_CNX8LV
è di	Ri?JBL@
è dovuto	;:XIaVZ
è il	NQXHVK7
è in	RQJ?KGW
è previsto	QbCLDOH
è prorogato	A=lOIN;
è rinnovato	a?BLYKB
è stata	a@8XPBN
è stato	BUB>FCe
échéance	JeR0N1H
échéance :	aTR6E80
échéance annuelle	DMbNEMF
échéance du	>9_HWLV
échéance le	@YLDMHW
échéance ⏎	EIJ5h;7
école	H6N9P>d
école de	PAZD@EV
écrit	Q7bBRHH
écrite	Y@aOFOH
écrite .	PBaONOL
écrivez nous	RPXMDX9
électricité	BH@<iKG
électrique	EREHEIa
électro	RPGCYB>
élève	V^A8UB3
élève :	S@DDaI>
émis	NQBVXF<
émis le	KRCVYF<
émise	RaE>PE?
émise le	YGI@VJG
énergie	_3KN.c1
énergie ⏎	R8GH(g?
établi	GELDCaF
établi le	GELDCaF
étage	=H[>QJa
était	I7:UfA7
étienne	K>VYFLZ
étude	eC>R;C<
étude de	bCBR<C<
étudiant	Ef5GQG<
étudiante	JV=[DKV
été	Q-7X]>[
éviter	PAUDB^:
één	aTGNKFA
één jaar	RIZW:K@
één maand	d5PI?KU
êtes	.VM;YcE
être	RJQ:EYO
ñuñoa	XVTD8DS
óptica	7W?RQ]@
öztürk	:^ECV@T
último	fa1<BNC
último día	fYL@/BB
último pago	aGMIAJK
über	0]I[M<V
über das	F^NDSF?
über den	:7aSI_L
über die	6NFXIBW
über einkommensteuer	PDE^FG>
über eur	ETBWXH=
über ¤	IaL:T3Q
übergabe	?dJ>D[9
übergeben	MPCaSE<
übergeben .	JPCaTE<
übertragbar	>fEDBG>
überweisen	g4,TXN"
überweisen .	QBOEbL<
überweisen sie	~00"7V*
überweist	fHBGCLD
überweisung	a13jF6'
überweisung bis	uJL74HE
überwiesen	6@>t-=5
überwiesen .	>HId@KI
übrigen	C[O6[?G
क	c@I@ACJ
त	a=G??BT
त थ	b>G??BS
थ	a=G??BT
न	a=F>?BV
य	b@H@ACL
ल	b?H?@BP
⏎	O_2PJMc
⏎ %	H1HP8p8
⏎ .	M=EU6-k
⏎ :	1%6"~"I
⏎ a	LY8eK;H
⏎ aangetekend	eGAMENI
⏎ aanslag	aDI6LAD
⏎ aanslagbiljet	bGD@MEG
⏎ aanslagnummer	WIE=VFI
⏎ ab	K6LAMZa
⏎ abbiamo	N?>CPG^
⏎ abbonamento	RZSA3W9
⏎ ablauf	:rBB6D/
⏎ ablesung	M@Ja7EV
⏎ abonado	:VJ[XD<
⏎ abonnement	TaW:F>5
⏎ abonné	^@aF?IE
⏎ abono	J]UZ:?5
⏎ abrazo	FJNL^K@
⏎ abrechnung	CM>aLB=
⏎ abrechnungszeitraum	XDBYKI=
⏎ abteilung	X]@JGI<
⏎ accept	8GMW=bN
⏎ acces	>X>F[@K
⏎ acconto	cGJ?KHC
⏎ account	H;K;d5]
⏎ accredito	3BEd3@a
⏎ acct	Y>F8]GA
⏎ ach	=;e]@KL
⏎ acompte	jBHM+U9
⏎ acta	@?KHEMe
⏎ addebito	O4O;_@?
⏎ adhérent	O@XKXIA
⏎ admission	N@MK=Ad
⏎ admit	UaFB=9H
⏎ admitt	D=KJCHf
⏎ adult	?aF>B:T
⏎ advance	9>Je4Ab
⏎ afdel	@QXUYJ=
⏎ afgegeven	>fJE>F8
⏎ after	P_LP"V?
⏎ afvalstoffenheff	bIFCIGJ
⏎ agence	GMUUSV8
⏎ agm	U4PJ=@[
⏎ agreement	QOFQR:M
⏎ aktenzeichen	A@F[X@8
⏎ al	HV@P_EI
⏎ all	6I;]aNR
⏎ alle	;=EUHX^
⏎ alquiler	O=KBWJU
⏎ already	IDHa=];
⏎ als	Q>N;TVQ
⏎ also	aZ?BUH6
⏎ alta	B[ZFBI>
⏎ alumna	QLS<V@K
⏎ alumno	gCE?PE:
⏎ am	5UH3P]S
⏎ amount	[9FKW=F
⏎ an	]^>KQ-<
⏎ anbei	Z<WIBJN
⏎ and	Z)a)AJi
⏎ anke	NZ>@2:d
⏎ anlagebetrag	;eB@>UA
⏎ anneli	P9E8WUX
⏎ annual	W>JDE6g
⏎ annulée	:KMEgMK
⏎ any	2NR?KW]
⏎ anyone	R>GTC;^
⏎ aoife	TXDESI?
⏎ apellido	BdHHFG>
⏎ appartement	^=C<TDD
⏎ appel	gJA@LI>
⏎ applicant	1=E]9<k
⏎ application	O?BE>Xd
⏎ apply	QaJHA^9
⏎ apr	J?DTXBW
⏎ apreciada	N>SY<LW
⏎ april	l+E@J9L
⏎ aprovechamo	E@aOYOM
⏎ arequipa	;KZFXMO
⏎ arrear	M5FbX?2
⏎ arriv	E:QZB:V
⏎ arrival	E=AF59n
⏎ art	Q]PFTJ1
⏎ ascensor	K@JKDEa
⏎ ask	=VIE?YV
⏎ assemblée	aEXGFK;
⏎ assistenza	CaO?IR6
⏎ assurance	EDdLDMF
⏎ assuré	=eUFAG<
⏎ asunto	HR]CTL:
⏎ at	XH;TCRI
⏎ atención	RWPTFH;
⏎ att	a>RA;CL
⏎ attendiamo	gEKB:JI
⏎ attestation	2a@P6>T
⏎ attiva	NYXHBD>
⏎ attivazione	F@BJRaK
⏎ au	=[NKZ5S
⏎ auf	KC3aSXQ
⏎ august	a:?DDGZ
⏎ augustu	L@H^=FC
⏎ aus	X9_AOJD
⏎ ausgestellt	5h;576M
⏎ auszahlung	"26~+..
⏎ auszug	X_KK@N@
⏎ auto	EWM5a;L
⏎ autopay	=@I6q33
⏎ autumn	PEDXPH4
⏎ aux	@@_HUHP
⏎ av	T<JH:Oc
⏎ avis	WITL;>[
⏎ aviso	^1Q?H=]
⏎ avoir	?FJg?D@
⏎ avviso	]AV>MBG
⏎ award	=aHEG>T
⏎ b	_ML,=AU
⏎ back	;EAa,9l
⏎ bail	R_KHCI;
⏎ baja	N8hK8I@
⏎ balanc	dNOFFME
⏎ balance	XGD:Z6J
⏎ bank	e;ITE<G
⏎ bar	E<C4iCI
⏎ base	fJHJ8B@
⏎ basic	7SHu-A+
⏎ be	b;K8M?M
⏎ because	ALGc^>7
⏎ bedankt	;9VHJKa
⏎ bedrag	5];Tc:6
⏎ before	QPCa:<F
⏎ begin	BfDC=AG
⏎ beginn	KY=A)6_
⏎ behandlung	NGHB_I?
⏎ bei	eH=T%;O
⏎ beitrag	LSL;YD?
⏎ beitragsnummer	cCH9UD9
⏎ beitragsrechnung	W???WHC
⏎ beleg	GKJ@aHC
⏎ benefit	4KF_NDU
⏎ berth	UTH>I@S
⏎ bescheid	LJ?fLA/
⏎ best	@[EQ;AY
⏎ besteld	=;Dm4>4
⏎ bestellt	>9;p1<7
⏎ betaal	gNLE<II
⏎ betaald	/EBgK6L
⏎ betaaldatum	3CKeTFJ
⏎ betaalwijze	6EJHhHK
⏎ betal	=@[GbJB
⏎ betalen	N;N3a:?
⏎ betrag	?;E3kT<
⏎ betreft	?FXBTCZ
⏎ between	WSCN4@W
⏎ bewohnerparkauswei	CdDHGE=
⏎ bezahlt	>?JYaF?
⏎ bij	fUEM57N
⏎ bill	Q4C@f:F
⏎ bird	?BE]Q@Y
⏎ birth	Y;NKHKb
⏎ bis	K/Q8PZT
⏎ biscuit	OHY<W<U
⏎ bise	_LL@:DU
⏎ bitte	ZN?"E5c
⏎ blijft	eD9F=Ia
⏎ blue	B<HH[Ma
⏎ board	bAI7XC7
⏎ bogotá	HUGX<KX
⏎ bolletta	S5>>aCF
⏎ bollo	cEXH=HH
⏎ bon	@IPVX7M
⏎ bond	82JZVFa
⏎ bonifico	L@GaJ<C
⏎ bonjour	@_H]H<M
⏎ bonne	A=OI2Sg
⏎ book	GT7DXf/
⏎ borrower	L>M<VFW
⏎ both	FEKd>HN
⏎ bought	Cl?605M
⏎ bpay	hHLH?MI
⏎ brake	JBN<bH;
⏎ branch	D5H^aT?
⏎ bremsbeläge	PHLFYJ?
⏎ brest	BhMI6N=
⏎ bring	GJ5BHRa
⏎ brother	e?H>:=T
⏎ bruto	@BIbCIC
⏎ brutto	_CDV<;A
⏎ btw	]8F6W5>
⏎ building	Cb@CQIB
⏎ bulletin	E@IYDDa
⏎ buon	A9JXYIS
⏎ buongiorno	?NUDVGR
⏎ bureau	Ha<XPCF
⏎ burgo	=SUKYJG
⏎ bus	K;QGFAb
⏎ buse	@AJLKGe
⏎ buy	:MER:XV
⏎ by	@L?WQ-d
⏎ c'est	S@@KVKX
⏎ caduca	8f>=9[<
⏎ caducidad	<iCC;F=
⏎ caja	R;RXTI?
⏎ call	HM:AGaS
⏎ calle	>=DB?a_
⏎ cambio	FQL=iA7
⏎ can	eMJZ/7D
⏎ can't	J7<Y<8a
⏎ canal	W@MKVMM
⏎ cancel	4SeA:TJ
⏎ cancell	h9?D^F6
⏎ cancellation	^>=EaF8
⏎ canone	Y]T7??3
⏎ capital	HVP0YFZ
⏎ car	LaB7_;*
⏎ card	KiJ*a)*
⏎ cargo	^B[?EH;
⏎ cari	M?OIULV
⏎ carné	ObGB>D7
⏎ caro	;:aCWII
⏎ carry	9ZC?>]H
⏎ carta	4V?S]=T
⏎ carte	=o?B07F
⏎ case	7SOVW7X
⏎ cash	<'N5l<X
⏎ cassetta	:]NK[KB
⏎ ce	KMGXPW?
⏎ certificado	7TP=VBY
⏎ certificat	SUKA5OO
⏎ certificate	&]:5MNY
⏎ certificato	=dFHDI?
⏎ cette	I[LLVK?
⏎ chang	IJ[=M@T
⏎ change	W9L3W>U
⏎ charg	=1FbM=Z
⏎ charge	O/@SZBL
⏎ chassi	HdNMHN=
⏎ check	HX>^M8J
⏎ cheer	A>]PRSP
⏎ chequ	]BDV8AN
⏎ cheque	^BIT5@=
⏎ cher	[IJ5eK+
⏎ chf	h;CP6D=
⏎ chi	aMQ;BOM
⏎ child	B;JGXG_
⏎ chèque	^=@<[@9
⏎ chère	9hDNU@J
⏎ ci	T@]LJLG
⏎ ciao	KLO4aN@
⏎ cita	@7C=VGh
⏎ city	=YIEYFD
⏎ claim	CE<j,SR
⏎ claimant	HINa=LT
⏎ clas	Jf;EBKN
⏎ classe	ESC;<Aa
⏎ clear	jALH9I<
⏎ clearview	Z7KDK[H
⏎ client	S?KCC.g
⏎ cliente	?JP]WP5
⏎ clos	D>J93Jq
⏎ club	,UP=S]K
⏎ co	GlHY;E2
⏎ coach	a3E6^:K
⏎ code	7/=73gb
⏎ codice	M_SFNH>
⏎ col	fSCB@A=
⏎ collect	E:?Za3A
⏎ collecte	7>E;N<j
⏎ come	GFHAiQE
⏎ commande	M;Ik8:4
⏎ comme	Q>PMUIS
⏎ commencement	<jJIDF6
⏎ communication	mEDA8HB
⏎ complet	>dGGY=9
⏎ con	XYUEMF2
⏎ concepto	Y@?=NKZ
⏎ concerne	P9RFYKP
⏎ concert	aBK@BAV
⏎ condicion	<]SJSLC
⏎ condition	D^VC=VH
⏎ condizioni	U@YJPJE
⏎ conduit	SLCGTQ?
⏎ confirmation	@:JIVH_
⏎ conformément	H?fOLOJ
⏎ congratulation	D;?bW7P
⏎ congé	GWAa=G?
⏎ consegna	I=I_:>R
⏎ conservez	?ZLVRKD
⏎ consommation	dH@CEHF
⏎ consumer	eDM>IK;
⏎ consumo	h@OC@GE
⏎ content	=U_NLG=
⏎ contract	N]RaC8?
⏎ contraente	?ZWHAHC
⏎ contrassegno	@cJJCKE
⏎ contrat	<cMGV>F
⏎ contrato	W^<?9@S
⏎ contratto	YUUA8GB
⏎ contribuente	[AIQQK@
⏎ contributie	aPF9H?>
⏎ contribution	K<S7]AY
⏎ contributo	aHDFNHI
⏎ controllo	_dC=5>;
⏎ contrôle	Hi?<=A4
⏎ copia	NQEAb9-
⏎ copie	4HMFdJa
⏎ copy	7BL;^Gh
⏎ cordiali	T<RKPEV
⏎ corso	Dd<<Z@4
⏎ corte	_FHC<IX
⏎ cost	YSHKZ;4
⏎ cotisation	QH8aM;R
⏎ could	kW?82N-
⏎ council	E:G5_Da
⏎ coupon	D6ACOn3
⏎ coupure	CFJHLMa
⏎ course	LNG8Q=Z
⏎ cover	FUO4V7S
⏎ coverage	I[E7UB9
⏎ coût	NTBJC=_
⏎ credit	,6AoZM8
⏎ cross	ICKDaAQ
⏎ crown	e?I@ILH
⏎ cuenta	YE9PWHA
⏎ cuota	^<TEO2I
⏎ current	GWa/R@I
⏎ customer	8GKMW4h
⏎ cut	B=J?Ua9
⏎ d	?ONJU:a
⏎ da	PU3W]8:
⏎ daarna	MRaF=H>
⏎ dag	MWP@K<P
⏎ dagteken	WAFYLB=
⏎ dal	0YJFWaD
⏎ dalle	;LE=A]W
⏎ dan	a9[D>AR
⏎ danach	MaJ5E5V
⏎ dank	>UIKRL[
⏎ danke	VR=:1;b
⏎ dankend	5AG8kD>
⏎ das	AT@_ZQ<
⏎ dat	D]XJ>MF
⏎ data	@OJSMUT
⏎ date	>OGNL=i
⏎ dated	7IG6XGk
⏎ datum	ETJDV:V
⏎ days	Bh?LSB9
⏎ de	RUJFF;[
⏎ deadline	;2Z=;XZ
⏎ debe	iB9T9F<
⏎ debit	'<C4tAO
⏎ dec	_/DHJ'a
⏎ december	HC]aRGA
⏎ decision	6FKSTEc
⏎ declan	ac>>9;C
⏎ decorrenza	BeRB:C4
⏎ deduction	EILaVJ;
⏎ defendant	XAL<[EH
⏎ dein	OHcGQ>3
⏎ deine	1=LR]B^
⏎ del	C+:bTTQ
⏎ delinquent	gHJ?DBG
⏎ deliver	ZHBI[J2
⏎ delivery	Y:J[I2H
⏎ den	I]?RTMD
⏎ deposit	cO;Q:CE
⏎ der	F8POZ2_
⏎ dernier	Y@O:-[Q
⏎ derrama	n@C:A=1
⏎ description	CCL?K[]
⏎ descrizione	ZEJX<JF
⏎ desde	7YB?RVO
⏎ destinatario	U@Cb:F?
⏎ deux	bJL8BF]
⏎ devi	I4D<7l>
⏎ dhr	EK8aJFN
⏎ di	2-BN77s
⏎ dic	QC?QWD?
⏎ dicembre	aPB8K?S
⏎ did	PESa<PB
⏎ die	CR:TZBT
⏎ dienst	IZHN8IZ
⏎ dienstag	Z8PBE>W
⏎ dies	@QNDYZO
⏎ dinner	7dCT?=G
⏎ dirección	RV9I]ME
⏎ direct	EAMYaB1
⏎ disdetta	_Ge?%@9
⏎ distinti	[FLAaJ5
⏎ dividend	E@MaALW
⏎ division	BaLJELW
⏎ do	S@;CNRX
⏎ dob	>UJGDIW
⏎ documento	5JH]WBL
⏎ dog	S_FE;AO
⏎ domain	HJ6F]VV
⏎ don	HA?_SHM
⏎ don't	LQO[.IO
⏎ done	IfG:0GF
⏎ door	A5J<H_a
⏎ dos	[YG<>Y8
⏎ dossier	PO;Na?6
⏎ dott	?TTLCMV
⏎ driver	ZQEQL9C
⏎ drop	WHC6V>Y
⏎ du	*QG4Kac
⏎ due	_8FND=V
⏎ durata	DWQ?D_:
⏎ durée	@]Q@>GS
⏎ duty	XUJ@S@8
⏎ début	B^HE=HR
⏎ décembre	BWOVXF5
⏎ délivré	FaKIGF@
⏎ dépôt	MPGV;ZB
⏎ día	<@@H>Ei
⏎ e	b:6ODYR
⏎ each	5HOcHCa
⏎ early	5V?<9dL
⏎ earning	3BJm=FQ
⏎ ecco	SDAV7VV
⏎ een	SV=JRY<
⏎ eerste	I^F_.;0
⏎ efecto	6jIG8BB
⏎ effective	DjNDPD3
⏎ eft	a<KZJH<
⏎ egregio	?VNT[L9
⏎ ein	^[N>HD2
⏎ einddatum	=j;?I?9
⏎ einde	5a::9@]
⏎ eine	HH=E8^a
⏎ el	M=PTG7f
⏎ electricity	R^MS=AL
⏎ elle	AT=?aGX
⏎ emergency	jOHK1?H
⏎ emil	Pd=C>E9
⏎ emisión	SQKGWI?
⏎ employee	-;@hQDS
⏎ employer	3SAF8@m
⏎ employment	?GLaIKP
⏎ en	RCM<aRK
⏎ end	L<ZF:>a
⏎ ende	1DW;B=g
⏎ ending	:XJD=Hb
⏎ ends	3OT<5bJ
⏎ energy	e>MTHKU
⏎ enfant	OTP:ZB?
⏎ engineer	?NJDQH[
⏎ english	D>LIGKe
⏎ enjoy	@FE[PD[
⏎ enter	7]KCaUC
⏎ entrada	^UCF;GW
⏎ entrega	MJNd4=:
⏎ entregado	RBH]L;>
⏎ entri	ZLV>@BO
⏎ entro	VB:@ZC@
⏎ entrée	Q[;:7<a
⏎ equipo	=dPG=D<
⏎ er	c5TGT64
⏎ es	J3IN[:W
⏎ estate	W>W^;AA
⏎ estimada	S^9TQ@D
⏎ estimado	?VTNQVH
⏎ estimat	@SAW4WR
⏎ estimate	K:K;;f9
⏎ estratto	>RW?;E^
⏎ et	P/LDSZY
⏎ eur	Y%3[M.#
⏎ euro	m*1CV1@
⏎ exam	c;SCB:M
⏎ examen	UdB@<S8
⏎ exces	@aZR5C9
⏎ exigible	p?B:9B;
⏎ exp	9b<;4^3
⏎ expect	29Fi>>X
⏎ expir	Eh/:,d"
⏎ expiration	<_JF=b:
⏎ expire	=^A<;[;
⏎ expiry	5i;EE<G
⏎ extra	iJC339X
⏎ extract	RLVNYN:
⏎ extrait	GGaVFKD
⏎ factura	SW<1T<N
⏎ facture	S04>a:Q
⏎ factuur	XT@.W86
⏎ factuurdatum	cJGHCLJ
⏎ fahrzeug	:n=EBF6
⏎ fait	SQF=OPQ
⏎ faktura	t<D9&?6
⏎ fakturadatum	j9B75=;
⏎ fall	R98UT>Y
⏎ fam	baE@9A5
⏎ familie	N:YEaE@
⏎ famille	?[QFaL=
⏎ family	LeCAU3E
⏎ fare	?6I;a:Z
⏎ father's	J=NMTM^
⏎ fattura	Z271Z9>
⏎ fd	@PDKDL[
⏎ feb	g2G1GKW
⏎ febbraio	U@B@JVO
⏎ februari	X3;c163
⏎ february	Z"DGPEc
⏎ fecha	NNBUF7[
⏎ fed	BGMaKND
⏎ fee	PFGLb.A
⏎ fees	a@F3T7R
⏎ feliz	<[WJCJF
⏎ ferie	>?HfEF>
⏎ festgesetzt	aEFW>GA
⏎ fibra	?@<G_aJ
⏎ fiche	@OH_CJD
⏎ file	AbGS?FU
⏎ fin	?aAOI6V
⏎ final	a0CNUV1
⏎ fine	RW>1^5<
⏎ finish	WV@A7MQ
⏎ fino	<EOJD]O
⏎ fire	a3FD@@e
⏎ first	M49RWaT
⏎ fitt	9[BDC]U
⏎ five	=]K_AEC
⏎ fixed	I]I8AJL
⏎ flat	a^9LCS<
⏎ flight	:NJa9A^
⏎ folio	H@FRUIU
⏎ fond	cMKGDJG
⏎ fondo	aDH9CCX
⏎ food	ISJPU=Q
⏎ for	2JF9_Z[
⏎ forfait	VRDQPD=
⏎ form	^>@OI7T
⏎ forma	D:C;iIA
⏎ formule	E@XMXKI
⏎ fr	H1323:o
⏎ frai	mOFP/C9
⏎ frau	J<@QTKc
⏎ free	.N9:5mO
⏎ freundliche	JSYPPG=
⏎ fri	NDGDQ@a
⏎ friday	BDFC@Va
⏎ from	1^IWD:]
⏎ fuel	DHJUcF;
⏎ full	NTB:TZ>
⏎ fund	DWBV-:[
⏎ further	J4BZUD[
⏎ fällig	P]D(_9)
⏎ fälligkeit	aPT+HA;
⏎ février	SSM[1?D
⏎ für	O9JSQPP
⏎ g	PUUC;EX
⏎ g'day	3_W>GJH
⏎ garage	O>FBaJ@
⏎ garanti	9KPA^B<
⏎ garantie	IbG7]<)
⏎ garantiebewij	Df?B?C=
⏎ garantía	DXG>aIA
⏎ garanzia	Ac@FDRB
⏎ garden	9=VEO;h
⏎ gasto	fI?BJIF
⏎ gaz	T?SJXJO
⏎ geachte	VUB?KSO
⏎ geb	[^K?@J<
⏎ gebi	<hBC7D?
⏎ geboren	JcF?@?E
⏎ gebühr	aaFP;=3
⏎ gebührenbescheid	eIGF:JG
⏎ geen	]K[=1TA
⏎ gegen	MAEUR^;
⏎ geht	]?B>QG>
⏎ geld	h;L@=F:
⏎ geldig	:x7:<1)
⏎ geliefert	:CEW[BL
⏎ gelieve	hEJC8GD
⏎ gennaio	ZBGMN;S
⏎ gent	OQI=PEX
⏎ geoff	aRG@EGN
⏎ gesamt	tB8K@?<
⏎ gesamtbetrag	5GNHlMK
⏎ gesendet	I>XIDIX
⏎ get	W5G@U]<
⏎ gift	8gFQW1.
⏎ give	:aB@EI]
⏎ given	>cJHFEN
⏎ goed	DMDTdI<
⏎ good	0n=N6R?
⏎ graag	^EI?8AW
⏎ grab	Y=D@>ZV
⏎ gracia	bQR=DA1
⏎ grant	5ZCi5a#
⏎ grati	<]FEG8T
⏎ grave	Vg?ECI7
⏎ grazie	aV>P49[
⏎ green	_UWJ=GA
⏎ groet	]^JJE=*
⏎ groeten	7aLGAET
⏎ groetj	[BN;OAZ
⏎ gros	;IGc;>Z
⏎ ground	j=J@?J<
⏎ grundprei	BbHAUB@
⏎ grundsteuer	_DD>RH>
⏎ gruß	SQY;WE0
⏎ grüezi	@YVFRJ>
⏎ gst	kIV@BH:
⏎ guarantee	BdFDA?T
⏎ guest	N2]9aAL
⏎ gut	cX@IDH9
⏎ gute	>I[CLCV
⏎ guten	NOJTK?R
⏎ guthaben	>JKf>KE
⏎ gutschrift	B?KeAEH
⏎ gültig	/aD61HM
⏎ h	cC>M89Z
⏎ ha	cZ6EQD;
⏎ hai	B5eLWLH
⏎ half	b4KQFSA
⏎ hallo	RfAU=2?
⏎ happy	D[_9a8@
⏎ hartelijke	5ZWHBHI
⏎ hasta	Ca8:7YL
⏎ have	I>MA?Wc
⏎ he's	d?K==CR
⏎ head	?VXEAFZ
⏎ hecho	Q<C@8c<
⏎ held	BFMEJDc
⏎ hello	SU>IX+P
⏎ here	IbWW9I4
⏎ here's	?:O;S_R
⏎ herr	kaLI+:<
⏎ herrn	XJFHaK<
⏎ herzlich	EQHEHIa
⏎ herzliche	AWN?^G@
⏎ het	G"Sb,;f
⏎ heur	LAGcEGE
⏎ hey	ZL^>JM*
⏎ hi	aICKY;E
⏎ hiermit	<aN<IJI
⏎ hire	~@OF"H<
⏎ hochachtungsvoll	_?RQKL>
⏎ hoi	[KKY@LD
⏎ hold	PEMUV?A
⏎ holder	BqB_36"
⏎ holiday	HEQb:NI
⏎ home	DZ;4U<Z
⏎ honorair	aEIU8G>
⏎ hora	?<C>VIe
⏎ hospital	JRLI>K]
⏎ hot	C;IFCCg
⏎ hour	>KEU_>M
⏎ hous	OFNc?LB
⏎ house	WHRVSG=
⏎ how	LSO;bT9
⏎ hr	2U?^X<O
⏎ huur	AVa;ZB6
⏎ huurder	CcLGCF;
⏎ i'd	eLCEIHD
⏎ i'll	ZGI]>@9
⏎ i'm	^PL;08W
⏎ iban	g<A3J@R
⏎ ich	a32JP@[
⏎ id	U]LTGK=
⏎ if	^NFT7=U
⏎ ihnen	^CM@:IO
⏎ ihr	<PUa;3a
⏎ ihre	DPQf@<L
⏎ ik	?MGDLFa
⏎ il	JLPOO7Z
⏎ im	>[EQ[G?
⏎ immatriculation	HcKKFKD
⏎ immobile	@UJXXLE
⏎ important	^MKHCY@
⏎ importe	HW88a9O
⏎ importo	QOWIUJ*
⏎ imposta	XEB@YJE
⏎ impuesto	_<B>KEQ
⏎ impôt	EJLV@F^
⏎ incasso	Y:VARBD
⏎ information	Y<NHFJ]
⏎ ingang	Ai=D@F;
⏎ ingangsdatum	9iOB9B=
⏎ inhaber	Bj?FF?<
⏎ inicio	KaOA:AH
⏎ inkomstenbelast	L@H^=FC
⏎ inspect	GRE?>EX
⏎ install	>eDF7VR
⏎ instalment	tS@'0?J
⏎ instruction	4[M7FFX
⏎ instrument	>YF@:D[
⏎ insur	6kUF+?C
⏎ insurance	c6IOJEB
⏎ interessi	jLDJ?LI
⏎ interest	^>NW";a
⏎ internet	>EYBaJW
⏎ intestatario	PWLCTD?
⏎ intérêt	IZP@SJE
⏎ inv	SBH/f<8
⏎ invoice	aJC9HTQ
⏎ irpf	BBKcBHD
⏎ is	E3]]BTQ
⏎ issu	NVI5NJT
⏎ issue	dLHX7F+
⏎ it	E>NgIFP
⏎ it'll	=[If=A8
⏎ it's	J?<GLdW
⏎ item	>MQaB5Z
⏎ iva	g-3>GIX
⏎ j	U1QPXQI
⏎ jahresabrechnung	hGHK6K@
⏎ jahresbetrag	TEHDWF@
⏎ jahresgebühr	DJL?aGJ
⏎ jahreskarte	BfFFCK:
⏎ jan	d'B9;De
⏎ januari	IHL]54S
⏎ je	SDMZO-S
⏎ job	eTBFE4D
⏎ join	GJ=Z4d?
⏎ jour	=?P<]Ec
⏎ jullie	?I[MGMV
⏎ july	hIAI/EK
⏎ june	L-AP[VG
⏎ juror	8AKTFEh
⏎ just	aV69FFL
⏎ k	JX6VaGF
⏎ kantoor	OSIYTI=
⏎ kassenzeichen	kAB>CE;
⏎ kaufdatum	@fC?8=?
⏎ kaution	V[@O5D9
⏎ kd	[AOa8EE
⏎ keep	7KCNNLb
⏎ keine	8];[:F<
⏎ kennzeichen	iO>=/AQ
⏎ kenteken	;h<=O=J
⏎ keys	JXH@P@U
⏎ kg	:cGa9>;
⏎ kind	RQ42a;V
⏎ kindly	e3AQL@M
⏎ kit	L<DXVHK
⏎ kleine	MNSLZL>
⏎ km	@WI=g9:
⏎ konto	T><X<JW
⏎ kopie	QCI:aG?
⏎ kosten	[G:Z7@W
⏎ kr	b9F=WI6
⏎ kundennummer	QPE<aDG
⏎ kündigung	<*bEU?N
⏎ kündigungsfrist	?VMHRHQ
⏎ kč	h24W"5%
⏎ l	HH?:SBb
⏎ l'abbonamento	;aRLSLB
⏎ l'assemblea	JDWG]L@
⏎ l'équipe	3R]Z3:U
⏎ la	GR[DQ?O
⏎ laatste	H^H@LX.
⏎ labour	dBJ=QBB
⏎ land	STH@THI
⏎ landlord	Cb9H_E>
⏎ las	G0KN[C_
⏎ last	PO><EPX
⏎ late	N/C0XE_
⏎ laufzeit	8ObE=V<
⏎ lausanne	RQTESK@
⏎ lave	ULCGaE>
⏎ lavoro	hAFA=HG
⏎ le	IZQ^D9K
⏎ leak	DFJHeMA
⏎ lease	Oa^A7@2
⏎ leav	>A_@?Xb
⏎ leave	fH3S17M
⏎ lectura	M@GEaIG
⏎ left	NZ=Fb<2
⏎ leider	RESE8La
⏎ les	BG]N7Qa
⏎ less	WFGG^90
⏎ lesson	WAS<aB1
⏎ let	,Q=8aUW
⏎ letter	aA;75Bh
⏎ lettura	X9=A/Cg
⏎ letzte	ad0CJJ;
⏎ letzter	OY<6?^?
⏎ lever	<=Ea8[6
⏎ levy	iCDCQB5
⏎ licence	Ui6;Q53
⏎ licencia	GaYG8JD
⏎ license	QaMMIK>
⏎ lid	UYN:NA?
⏎ lidnummer	K_=D:VA
⏎ liebe	RUIMS7H
⏎ lieber	1d6]S:C
⏎ lief	<PSECF[
⏎ lieferschein	JAFO;E^
⏎ lieferung	TDIa7>C
⏎ lien	cELH<JV
⏎ lieve	K=SIRJY
⏎ liever	^QSJ<KG
⏎ lift	U4<>E:h
⏎ ligne	P@FPaC@
⏎ limpieza	bCBG=EV
⏎ line	QEF<S<[
⏎ liquidación	f=ES:U>
⏎ livré	[SET9;O
⏎ lo	5EZa9Ga
⏎ loan	:ZAI]:T
⏎ local	VAOF=YP
⏎ locataire	SZGCMG9
⏎ location	UEaC:JV
⏎ logement	[^MDFH8
⏎ lohnsteuer	@AKaHIF
⏎ loonheff	<?Gi=F?
⏎ loopt	4dZA=D;
⏎ lordo	<EIdBFC
⏎ los	=MPVOHY
⏎ lost	YYSR6CF
⏎ lot	PEQXZA.
⏎ love	@NV7PLa
⏎ loyer	O[B6NW1
⏎ lugano	^QKH?KA
⏎ lukt	aJJLEOH
⏎ luz	RSTWCH?
⏎ líquido	;=Hk<B=
⏎ m	KG?ZLOQ
⏎ ma	?8ID=Qg
⏎ maak	iDEDAGD
⏎ madame	XW=NGGP
⏎ mahngebühr	fKBM@NJ
⏎ mahnkosten	ZI<KXNG
⏎ mail	UT=[?HC
⏎ main	a=JH9Pa
⏎ maintenance	eAK>4IX
⏎ make	aMMC>KT
⏎ malgré	hD?MENA
⏎ manager	:MFSTK_
⏎ mantenimiento	<STJYJE
⏎ many	K@OB[BS
⏎ mar	I>IKMBb
⏎ march	K?>a/SV
⏎ marcu	M;HP@>d
⏎ margaret	iX63K<3
⏎ mars	L>Ce.9>
⏎ marzo	S9;S?Qa
⏎ material	=SJFRaU
⏎ math	;AG=>Tg
⏎ matricola	DbEB@CJ
⏎ matricule	VELCWK?
⏎ matrícula	Ma><GW:
⏎ maturity	3aLZ;CI
⏎ may	Y-8R[2X
⏎ me	k:?;<?S
⏎ mededel	d<@B6DY
⏎ medical	VZI9OJI
⏎ medicare	NDJY>KY
⏎ mei	IWA];AK
⏎ member	IPOa5BQ
⏎ membership	uZL:"90
⏎ mensa	b9FIKJI
⏎ menu	dRSBA>=
⏎ merci	T::OaED
⏎ mes	YAA<OEX
⏎ met	?JaKIWN
⏎ meter	cHES@=M
⏎ method	4EHHjIY
⏎ mevr	L5CRUSS
⏎ mevrouw	=5Ia_V8
⏎ mi	GMO5F;d
⏎ miete	PXP82=N
⏎ mieter	5YYVOCF
⏎ mietzeit	RVTLEK=
⏎ mileage	PWIV?KQ
⏎ mini	<8THXKY
⏎ minimum	kPG7CC0
⏎ minut	<JOPIKd
⏎ miss	LBK6];W
⏎ mit	HgIFKHD
⏎ mitgli	W_T<?@=
⏎ mittwoch	H?FBEKb
⏎ mme	F[9TbK1
⏎ mo	?QJECK^
⏎ mobile	>?F=:Fm
⏎ mode	3DWJrF5
⏎ model	FXFD7YH
⏎ moin	N:aEaI:
⏎ mon	W;J>F=_
⏎ money	W>GMS=M
⏎ monitor	bZFF8E:
⏎ montant	J7>NZ7W
⏎ month	[]<O:T0
⏎ monthly	LS]K1.]
⏎ mortgage	DYB9C:a
⏎ mot	Sa@C88.
⏎ mother's	S=NIJ]R
⏎ motivo	/GQ>cDe
⏎ motor	<qAA6[-
⏎ move	.LRT9Jb
⏎ mr	HS:S?Na
⏎ mrs	_KMLM@H
⏎ ms	AOJ7X;b
⏎ must	LdC><W4
⏎ mutuelle	eQKE@MG
⏎ mw	I_BGNB7
⏎ mwst	qA:>>9D
⏎ my	a0C=8<h
⏎ ménage	eEGC?ED
⏎ möchten	:aaFFM;
⏎ n	;g??TKH
⏎ na	a?QFBEG
⏎ naam	Jk:@9:6
⏎ nach	O@JFHPY
⏎ nachzahlung	d?AHNE;
⏎ nadia	@^SEGLP
⏎ name	&u7EK,R
⏎ nationality	KfMMLM,
⏎ nd	o<E<H>B
⏎ ne	6GIHbYR
⏎ net	P*<|56"
⏎ netto	:,:{54,
⏎ neu	>LXEF];
⏎ neue	90PCUT^
⏎ neuer	4MMUJ?^
⏎ new	S4TEH]U
⏎ next	FSNOM6P
⏎ nicht	B[RW:V2
⏎ niet	M9LZYIA
⏎ nieuwe	MaLB5?W
⏎ nieuwjaarsborrel	;=S@F=c
⏎ nieuwsbrief	=TVLLIQ
⏎ night	P7DP7]T
⏎ no	#J:TaQi
⏎ noch	KLU8a8Q
⏎ nog	c^D8J=C
⏎ noleggio	aENH@HQ
⏎ nom	;gJFBQ8
⏎ nome	O[<KRIR
⏎ nomination	ADBHGHh
⏎ nominee	>aIBDLR
⏎ non	1R]We?/
⏎ normal	H;EK9W_
⏎ nos	<MN]U?N
⏎ not	LYRE"g3
⏎ nota	HPF_I:O
⏎ note	_3NNHOL
⏎ noth	"1>4~Fa
⏎ notice	X?PFL7a
⏎ notre	UOWEOI<
⏎ nous	MDQNR6a
⏎ nouveau	JBR?IA_
⏎ nov	@3@HTLd
⏎ november	^5BRD>R
⏎ now	N^G:[C5
⏎ nr	KaLN8IC
⏎ number	S^GU8AF
⏎ nummer	:fD@LC@
⏎ numéro	F@JGPLc
⏎ nur	96A<>n4
⏎ nº	3i>@IHT
⏎ nächste	<]OJ.6R
⏎ née	UZH@CFN
⏎ o	@^R?>?R
⏎ objection	bHNJJNE
⏎ objekt	Q<=<aIP
⏎ objet	HWU@E<a
⏎ oct	=KJRaGG
⏎ october	[9C4:Ie
⏎ of	Z[FHI4D
⏎ off	:WT=J5_
⏎ offen	aGCBTH;
⏎ offence	a?HQJJO
⏎ offener	aWOK>M?
⏎ offer	3.=9<qK
⏎ office	_GH:BC]
⏎ official	G?NIWL[
⏎ offre	D?<FFh?
⏎ ohne	VXa;3;?
⏎ old	RI<RJ8Z
⏎ omschrijv	8RPOdLE
⏎ on	mJAD,IQ
⏎ onderwerp	SNVISJ9
⏎ one	LRU-Ia@
⏎ online	[RKLYE>
⏎ only	a<D89^<
⏎ ons	]?VK?MU
⏎ ontvangen	&9=3|?@
⏎ onze	>=TJZIa
⏎ op	99VUYLV
⏎ open	1ETB:Wm
⏎ openstaand	1FIAjHa
⏎ ophalen	8NNGTHZ
⏎ opzeggen	:.uH5E@
⏎ opzegtermijn	<F]CNGM
⏎ or	O,>B<Ch
⏎ orario	G4O=:>g
⏎ order	3D;v<_.
⏎ ordinary	=CLbEUQ
⏎ ordine	G8Cj6A8
⏎ ore	A9FVYDY
⏎ original	KPQR]D7
⏎ otherwise	[E[KIG>
⏎ our	V/@BCgT
⏎ out	K6>6U<c
⏎ outstand	I;Ea]B2
⏎ over	^@@O4a;
⏎ overdue	TFO?]J6
⏎ overtime	=CIaEIT
⏎ owing	=BLJfDM
⏎ owner	C_?Ma>6
⏎ p	Z<WTG>S
⏎ pacht	]I?GVMC
⏎ paciente	a7A5RAS
⏎ pack	TRFW;=Q
⏎ paga	':DTrQ8
⏎ pagabile	g@AB9C>
⏎ pagada	48WFjKC
⏎ pagado	0L@]i;3
⏎ pagamento	DHE^Y=D
⏎ pagar	aJI@OEC
⏎ pagato	/PD[c?:
⏎ page	@FC<@De
⏎ pago	Q=SQVA=
⏎ pague	hDDC9UD
⏎ paid	,QOYp@9
⏎ paiement	m?K?:V<
⏎ pakbon	@:Ej5@8
⏎ pan	L?]ILAT
⏎ paper	P7aE:Fb
⏎ par	V]JZ0C?
⏎ para	[>a8@X=
⏎ parent	M:IATBa
⏎ parish	G=FFGaW
⏎ park	BDD2TLf
⏎ part	UWAIF2Q
⏎ pas	8QfC=>O
⏎ pass	<hC@C>D
⏎ passage	XJJIV<@
⏎ passenger	V2I;?<g
⏎ passé	QUB=6YU
⏎ past	S9T=8D^
⏎ patient	JM>5YC[
⏎ patiënt	P<AHaG=
⏎ patron	LXZHXH4
⏎ pay	~0@U">C
⏎ payable	Q4:kB/;
⏎ paye	A@KfBJ?
⏎ payment	^1=aGNB
⏎ payroll	L>JG_JO
⏎ payslip	B?KhCI;
⏎ payé	<VKBfIB
⏎ paziente	DWCCaBC
⏎ pedido	<7Fn0B4
⏎ penalty	RID2]>O
⏎ pendiente	OFJ<YJG
⏎ pensioenpremie	FBJaELB
⏎ pension	3EHm<EA
⏎ pensioner	V=Ia><K
⏎ per	AOMBc:O
⏎ period	:k>C4T^
⏎ periode	]:TCOA@
⏎ periodo	[1JTHBS
⏎ permesso	GcIHFI:
⏎ permission	]aKEJD@
⏎ permit	Vk@O5<)
⏎ petit	SQaJBK;
⏎ phone	USRB=JU
⏎ photo	YaP?6=K
⏎ piano	VZN=LDC
⏎ pick	>?BaWLQ
⏎ pin	:YL=dCD
⏎ pitch	PaUCBG;
⏎ pièc	EaIGHGA
⏎ plan	PNWKL5O
⏎ plaque	A_IT=F=
⏎ plate	WaE>A6G
⏎ plazo	aFG;R@H
⏎ please	OJAEQ:]
⏎ plot	DiA8Y<;
⏎ plus	?>Z_FSC
⏎ policy	Pm?BC@D
⏎ policyholder	C]=BLER
⏎ polizia	TVCF8FW
⏎ polizza	KfCB:F>
⏎ pool	Q?DB]<R
⏎ pop	Z;Fa=8^
⏎ porto	M;C@;Cc
⏎ pose	C?D=ScL
⏎ post	4YD:J=a
⏎ postbu	>RPVPYL
⏎ posto	9aJA;]>
⏎ pour	P4T7T^H
⏎ pre	Z=WJBBX
⏎ precio	XLSI=X<
⏎ prefer	Y@IDEE^
⏎ prei	<aJ7I;S
⏎ preisgarantie	?ZNHXFA
⏎ premie	=bW@AB;
⏎ premier	_GN??GT
⏎ premio	@_SOCEC
⏎ premis	;fKAEJH
⏎ premium	Ya.-SAA
⏎ present	P9S?@U[
⏎ prestazione	dAFR8GA
⏎ presupuesto	<8?=2mH
⏎ preventivo	?8>:2q7
⏎ previou	f<GQDJO
⏎ prezzo	MFd@6RN
⏎ pric	;2UEMgG
⏎ price	>IRN;aQ
⏎ prij	?RVLEZD
⏎ prima	SYS;?GK
⏎ prime	=GaX4VS
⏎ principal	[?W0QBW
⏎ print	JAa@XO;
⏎ private	@^[K?DG
⏎ prix	U_I;2T4
⏎ priya	6cBZ<@G
⏎ process	QWL[<G7
⏎ prochain	CNELU;T
⏎ prochaine	ZE@GGGZ
⏎ product	2^R<bG,
⏎ promemoria	;6aEACd
⏎ promoción	@>HFFe@
⏎ property	GEDWaBK
⏎ proprietor	AcHKBLG
⏎ prossima	>RZS;CS
⏎ prossimo	;ESXNHU
⏎ prot	VSQE>NP
⏎ protection	9dSC:U8
⏎ provider	E?NWAMa
⏎ provision	gDKJ@ME
⏎ préavi	CTXJAK@
⏎ prélèvement	m:VD:E>
⏎ prórroga	DJbKHGC
⏎ próxima	aVHDGBE
⏎ próximo	8B^g8H;
⏎ ps	QA__6I4
⏎ puede	eUEG@MA
⏎ pulizia	lABH4JF
⏎ pupil	a@GACEO
⏎ purchas	EdEAU?0
⏎ put	LaF=L=N
⏎ può	gKFGFKM
⏎ période	N<Y]GFK
⏎ póliza	PbSEE;/
⏎ qty	ZAFW1:Q
⏎ quarter	n:E<3CJ
⏎ quarterly	JBG]WH7
⏎ que	WPJTTD8
⏎ queri	e>EGTG9
⏎ querido	:MPFEHa
⏎ question	PT?SNFM
⏎ quittung	3DK<nJ?
⏎ quota	OHE7a9Q
⏎ quotation	->E97y4
⏎ quote	;@;M3nA
⏎ r	X:8aS=I
⏎ raccomandata	bJFMGNK
⏎ rappel	dDGBLLA
⏎ rata	P:HYNT=
⏎ rate	_XZX98,
⏎ ray	SSCd0;0
⏎ rd	OCH@TDW
⏎ re	OZ]ISG6
⏎ read	]JC8F8]
⏎ ready	V6?RW/N
⏎ real	JFJ>PE_
⏎ reason	MQ?NOCW
⏎ receipt	;(CE|2-
⏎ receiv	C7FJo==
⏎ rechnung	q<:=G=7
⏎ rechnungsbetrag	sFI?4@D
⏎ rechnungsdatum	RE?<[GF
⏎ reciba	CKPWaK=
⏎ recibimo	:UF>SLX
⏎ recibo	<3EXaAT
⏎ recibí	DYCYLJ@
⏎ recommandé	aNFMJNN
⏎ reconduction	@;gMDIF
⏎ record	BFKa?FR
⏎ recuerde	K?XKWLH
⏎ redevance	^QZF=JC
⏎ ref	9DQGUR_
⏎ reference	aSEJWX)
⏎ referencia	JGEX?MZ
⏎ refund	(?Dw>=:
⏎ refuse	iKNE7M>
⏎ reg	TN>^>?:
⏎ regard	HZOaY@/
⏎ regd	P_NMNL=
⏎ register	,Y?QLIY
⏎ registration	Wh@A3:?
⏎ rego	aDHFVB?
⏎ regular	?AXeIMA
⏎ reken	[;?MQ<<
⏎ relevé	E<>Ka?Q
⏎ remain	ZWF4JC:
⏎ remi	EDN]a@<
⏎ reminder	dRILCKC
⏎ remplacement	[JMK@FW
⏎ renew	XfWB36"
⏎ renewal	RbJ6H9A
⏎ renovación	;O^DDFO
⏎ rent	_L@NI9J
⏎ rental	]B]EBN>
⏎ repa	a:C:QT@
⏎ repair	P6R?9R^
⏎ replacement	^?F7R=W
⏎ reply	H=C=7hO
⏎ report	@)?5R2m
⏎ reprise	T>OAQDX
⏎ resident	<gX?R6B
⏎ respect	MUKXMK>
⏎ rest	Y<BOF7W
⏎ reste	P):'k<3
⏎ result	CLBL9Nc
⏎ resumen	J[HH?MW
⏎ retour	5?ESa;c
⏎ retta	o:@<;=<
⏎ return	AF<>LHh
⏎ review	;KJFCGa
⏎ revisión	aBaM;KD
⏎ reçu	7LPJm>4
⏎ ricevuta	;6B0l@T
⏎ rif	BIUaCMJ
⏎ rilasciato	>jBCBD4
⏎ rinnovo	:OeI9D?
⏎ road	97J>^Cd
⏎ roam	::ZGjFE
⏎ roll	a8]>4QG
⏎ roof	NLUE>@]
⏎ room	HX<9M8X
⏎ round	NPJ>[@L
⏎ route	QAE7?]Z
⏎ rue	CQ?Q@X]
⏎ runs	9VLE>VS
⏎ règlement	TDV@XD@
⏎ réf	UURD=BS
⏎ réglé	[6F4S<=
⏎ résiliation	A:iM@IF
⏎ résultat	9eEECT9
⏎ s	K:K[@A^
⏎ safe	OTLC[I4
⏎ saint	IELKW^=
⏎ sala	J:CBMAe
⏎ salaire	=IKdCKB
⏎ salario	>DJf?FB
⏎ salary	==C_DHa
⏎ saldo	:*DE^3b
⏎ sale	03OfM^G
⏎ salle	NOFH?Ra
⏎ saludo	^6bE6KF
⏎ salut	K5Z=]BM
⏎ saluti	a:YI?HB
⏎ samen	^8<7Z:<
⏎ sans	BS^>;a5
⏎ sanzione	i8H?8GS
⏎ sat	47C?@]a
⏎ saturday	0<V=WYU
⏎ sauf	fHCLCKF
⏎ saving	@U^DGNR
⏎ scade	6iL>^=/
⏎ scadenza	VeH'E+1
⏎ schade	BR:UTHV
⏎ school	a1R9a<F
⏎ schön	P<R@]=C
⏎ se	RATWZ4<
⏎ season	>aUGR?D
⏎ seat	XVCS5a>
⏎ second	p>BH@7H
⏎ section	=aBIaJ9
⏎ security	KG]aL?7
⏎ see	>COLW[R
⏎ seen	baJE@K@
⏎ segundo	b=CBMU=
⏎ seguro	eNOE7E@
⏎ sehr	FSB[R<P
⏎ self	JEJQ>M_
⏎ send	L0CW5K]
⏎ senior	KPLV>UQ
⏎ sent	ZHb>>BC
⏎ september	_PEW5C<
⏎ serial	EqFF=:)
⏎ servic	DIH>2Fh
⏎ service	YaF5W9<
⏎ servicio	HJQSU?P
⏎ servizio	H3^M^I8
⏎ session	DVDQ=>W
⏎ settle	lCI?><>
⏎ settlement	gDKK3@K
⏎ señor	SNcF=K8
⏎ shar	@DJY?GZ
⏎ sheila	KGML=N_
⏎ shop	<TJCBCc
⏎ should	BI]TV;O
⏎ show	=[>J,cD
⏎ si	WPZF@LH
⏎ sie	XSH^4J>
⏎ sig	WN>^G<5
⏎ sign	"TDMGLh
⏎ signature	W3VYF:W
⏎ sincerely	HLVD?F]
⏎ sind	=OYIIJS
⏎ single	EdKIaI0
⏎ sink	fKNK?NE
⏎ sir	IjBIIF7
⏎ sister	N?G8g=I
⏎ site	FH?VEAa
⏎ six	g=BD:RT
⏎ sneek	Y7LS<Z?
⏎ so	>4BTW<c
⏎ socio	YNM<GBN
⏎ soep	SFEB8Da
⏎ soft	OOP?ZK>
⏎ sold	?Z@IMVQ
⏎ solde	J:=Hc6O
⏎ sollte	aHTA>G?
⏎ sollten	[UEV?MJ
⏎ somme	e@Q?HD@
⏎ son	o:H1-9:
⏎ sorry	<.DaL9g
⏎ sort	hCKEAHJ
⏎ sozialversicherung	>=IbFFD
⏎ special	=?HJ]^;
⏎ spend	8gF?8[/
⏎ spese	uB@:<D<
⏎ spett	LKSC9W[
⏎ spring	b8ESANF
⏎ sr	TNC]KD=
⏎ sra	C3ETRaS
⏎ st	Z7BOH>Y
⏎ staat	oF?:5G<
⏎ stamp	[AGL.@b
⏎ stand	W6K;P;c
⏎ start	6^GCHd8
⏎ state	U9MRIDa
⏎ statement	Y)GKM@Z
⏎ station	;QGKBEf
⏎ stationnement	LPCF[@F
⏎ statu	'XATqM9
⏎ stay	?f9USH8
⏎ steuernummer	bGHKKHE
⏎ still	Z@N0ULM
⏎ stop	a5aN8<M
⏎ stoppen	UTQNJL>
⏎ stor	PZBF[H;
⏎ stornorechnung	/JJIeLZ
⏎ street	=RJIFD[
⏎ strip	<;HCAcX
⏎ strom	bALJOL=
⏎ student	VZNKVH-
⏎ studio	]?G;SDQ
⏎ su	O^Cd?;9
⏎ sub	@^JEAIU
⏎ subject	J>iO?RL
⏎ subs	aFKITE=
⏎ subscription	aCN9G9Q
⏎ suite	X6K[ED>
⏎ sum	BYYPV:@
⏎ summe	D8D3q32
⏎ summer	V=ERHTK
⏎ sun	93A9Y^V
⏎ swap	?@]B<I[
⏎ t	?MPYX;N
⏎ ta	QS>?^:9
⏎ tag	>]EDATL
⏎ taken	CRM<aBS
⏎ tan	HVI?;Za
⏎ targa	Sb@?DF=
⏎ tari	^@JOMJ@
⏎ tarif	4]VH_F>
⏎ tarifa	AV=CdHC
⏎ tarjeta	CmIB8D5
⏎ tasa	aWL?8F@
⏎ tax	X(?NS5a
⏎ taxe	bDK1KN@
⏎ taxpayer	h9HKNH?
⏎ te	YNMTP-1
⏎ tell	R^RV)=M
⏎ ten	kSB63=:
⏎ tenancy	GRDUiE(
⏎ tenant	7e8UTFL
⏎ tenga	WDIVQL@
⏎ ter	@BSM^LV
⏎ term	QDU?Y?N
⏎ terme	JaPDMG=
⏎ termin	Z>H>TCL
⏎ termine	RaX47:K
⏎ tessera	5oN=HB5
⏎ test	<jEA>=A
⏎ text	78AY7Z[
⏎ th	VPV?6XF
⏎ that	T5U6f><
⏎ that's	VCDaKH?
⏎ the	VDHXI>Y
⏎ then	_O;;KPK
⏎ there	;OBeU8K
⏎ there's	TR:U[@=
⏎ these	4AGZA<h
⏎ they	8j?G0<I
⏎ third	aaFFAC=
⏎ this	)UG*_Ug
⏎ three	]K92;]L
⏎ thursday	[IFA9CX
⏎ ti	OOC:N[N
⏎ ticket	2O6FiWH
⏎ tiene	cCFEBET
⏎ tier	IUP<^J=
⏎ time	GZSX==I
⏎ tip	JHa@Q?T
⏎ tipo	U]HG@H=
⏎ title	?FJH=Jf
⏎ titulaire	@n=E;D5
⏎ titular	5hG9GAU
⏎ to	aMZU?=@
⏎ toch	9L]GUI<
⏎ todo	@;=FY]V
⏎ ton	IJQFaBJ
⏎ top	G*;:V2j
⏎ tot	KL<3aKX
⏎ totaal	W3>4^P3
⏎ total	K?AJgT@
⏎ totale	S/18dV8
⏎ toute	iTGG5K@
⏎ town	3JH]><a
⏎ trabajadora	>]>^@F;
⏎ trade	HV@@:T[
⏎ train	SVLH@HS
⏎ transaction	DAM@SK^
⏎ transfer	@ONTWGW
⏎ transport	WDQ<cC>
⏎ tratta	7h>@;>Q
⏎ trattenute	:DHf@DA
⏎ travaux	V>NE@Ga
⏎ travel	7RLb?YF
⏎ treasurer	fHHHAHA
⏎ trip	[fE35<O
⏎ trotz	fFEHANJ
⏎ try	DBJFEg:
⏎ ttc	[>MAV<B
⏎ tu	BgY/)IK
⏎ tuesday	_LL@AYK
⏎ tuin	VUYE:H?
⏎ tuition	_9F)[@H
⏎ tutto	N>NIW]=
⏎ tv	S>AJ9Gf
⏎ tva	c4NF<OP
⏎ tvq	nIHD>LI
⏎ two	RD99MFd
⏎ type	7o=C;T3
⏎ término	?^RH=GH
⏎ u	>>IUQW[
⏎ uit	[R@HBDX
⏎ uiterste	d:],F=9
⏎ uittreksel	?VYOKOG
⏎ un	AISVK8[
⏎ und	LKX><UR
⏎ under	D>RWX<Y
⏎ une	FUPQ:KZ
⏎ unit	ONIC^S2
⏎ unles	iHV63=I
⏎ unser	LZF9X?O
⏎ unsere	>7[5d[6
⏎ until	=VBMH[O
⏎ up	L[DC<LS
⏎ usage	daKF:L?
⏎ use	DL81P^M
⏎ usted	RV8KXI;
⏎ utenza	[???DGa
⏎ uur	N:?=T;_
⏎ uw	T_<^"7U
⏎ vacacion	<AV_EHT
⏎ valable	7i:=7ZF
⏎ valid	+W.CN[G
⏎ validity	JaKKIJ;
⏎ valido	EhDHF>7
⏎ valor	]GV6L>:
⏎ valuation	a8ITWE5
⏎ value	3aCW:=X
⏎ van	AT3UU]>
⏎ vanaf	2JJAVUa
⏎ vehicle	AyG.D4@
⏎ vence	W_I:P87
⏎ vencimiento	VaN7H5I
⏎ verbale	R1C<SDc
⏎ verbrauch	lB9>HJ;
⏎ verbruik	ULTV<LM
⏎ verlängerung	J]UC=D<
⏎ versement	;GH^ZE@
⏎ vertrag	:TVBZH=
⏎ vertragsbeginn	9dI<OF=
⏎ vertragsende	1aUOO=%
⏎ vertragskonto	@[<B^GC
⏎ vervaldag	^7U5O;A
⏎ vervaldatum	SU>2R9R
⏎ verwarnungsgeld	JBG@[DS
⏎ verzekerde	XR[I:JJ
⏎ verzekeringnemer	@V[LFKJ
⏎ verzonden	SQYQK@?
⏎ vessel	J_DA_C4
⏎ veuillez	SNOY@HQ
⏎ vi	L=NTB<c
⏎ vidange	iAHG=HA
⏎ viele	7P]E=GV
⏎ vigencia	IcP>D=?
⏎ vin	7XLD1Gh
⏎ virement	DEJj0B@
⏎ visa	/aG;n=A
⏎ visit	P>DUP=Z
⏎ visita	USN;>YL
⏎ visite	bGTJ?II
⏎ void	-aBB_V8
⏎ voldaan	+>@:v=>
⏎ volgende	N7ORA8a
⏎ vom	:>D;VaM
⏎ von	/2U5n?W
⏎ voor	OH_5^4<
⏎ voorschot	jCA@;BC
⏎ vorauszahlungen	g>C0W::
⏎ vorschreibung	bLKHCMJ
⏎ vos	@RLTUEX
⏎ votre	=]P]H8O
⏎ voucher	HfC::FR
⏎ vous	ZYPIC<F
⏎ vreni	YTNU=K>
⏎ válido	Fi=GF<8
⏎ véhicule	U]QD=DA
⏎ waarborg	V^?DAF@
⏎ walk	RXLCM;O
⏎ want	:T<8Ye0
⏎ warm	^@SFAIQ
⏎ warranty	;^IF[CL
⏎ wartung	@i>BPJ2
⏎ was	S5KAa7S
⏎ wasser	aE=@KJR
⏎ water	^5L.QAW
⏎ watersysteemheff	TGI>XFK
⏎ we	OILVW8R
⏎ we'd	XG9O2G]
⏎ we'll	%%]d]"c
⏎ we're	P=>NQLX
⏎ we've	BC<VcKK
⏎ wed	W>GD@A_
⏎ wedd	[[JQ=;;
⏎ week	IB;EhHB
⏎ weekly	V=IbHC7
⏎ wegen	;9]DOG]
⏎ welcome	K6A[DSa
⏎ well	@9cNZGJ
⏎ wer	_YA:JFL
⏎ wharf	RO]I@GG
⏎ what	8LRaY;Q
⏎ what's	M:[KZLL
⏎ when	@a;^I6L
⏎ where	DFNBVIa
⏎ why	9BT?cEX
⏎ wie	;S<LbPU
⏎ wilt	gITA>B>
⏎ winter	F3A4X]a
⏎ wir	J@/Ma=a
⏎ wird	E>Ra7;@
⏎ with	O=KScT6
⏎ withdrawal	a:S96F_
⏎ without	fM<@;IR
⏎ wo	:5><>;n
⏎ wordt	35f_X@/
⏎ work	CFS:K=f
⏎ worker	=]HW:FI
⏎ would	bMOY:FB
⏎ x	[%4fG9I
⏎ y	7;UKRaM
⏎ ya	VXQH?KB
⏎ year	aCJVKCL
⏎ you	XF7HZ;Y
⏎ you'll	8A9mC3U
⏎ you're	^FTS>4T
⏎ you've	>e8PJAM
⏎ your	RXHVG*a
⏎ zaal	L<A:>@e
⏎ zahlbar	_77UDG5
⏎ zahlungsart	EG@IdMJ
⏎ zahlungsziel	m5G0I><
⏎ zeitraum	>48QX>_
⏎ zinssatz	<_P@@V@
⏎ zo	?J@ADX_
⏎ zone	@cGGBFG
⏎ zu	R=EIU9P
⏎ zusammen	Q6T8S^7
⏎ zwei	]^JI:JC
⏎ ¤	~F-GI6%
⏎ ª	gKH<F?5
⏎ º	S<A?]AJ
⏎ à	TeDAY>0
⏎ échéance	MjO'I0)
⏎ élève	PaA>VD:
⏎ émise	R]H>LE@
⏎ établi	@FMIGaG
⏎ último	pR=@,AL
⏎ überweisung	C;?jM;6
⏎ ⏎	LQSIJ?b`,
};
