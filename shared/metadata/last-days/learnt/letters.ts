// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LETTER_TABLE: LearntTable = {
  scale: 0.05528,
  lines: `!	6C6RX{D
! !	WKVT@f"
! .	_MWSE;7
! a	=8K]:YV
! die	4;E>gb6
! if	CQ7@A;h
! il	SOZL?JA
! je	47TA^BX
! la	>LOJWHZ
! le	8XVKbJ;
! the	a7URYC<
! to	jQC<@7C
! uw	CaNJCJ=
! votre	AYQ]=@B
! we	LPL0,_[
! wir	:XKI^GG
! your	Qa5Bc<5
! ¤	Y);TUFA
! ⏎	6ENUDtD
%	OB=J/~1
% %	JQKI@a>
% .	GhU?9V-
% :	_@IHSF;
% a	XTFYFD;
% and	WfCF<>5
% auf	=1;8@q9
% chf	bEUD<FA
% de	b;Q?:]9
% en	BRVKJa;
% fino	B>O@:@d
% is	VOM[@H;
% less	<@?CBi8
% mwst	S>V>LWT
% of	VPDRa=3
% off	(=93;~"
% on	D:H@=hN
% p	Ek[69L)
% penalty	gLNGAIG
% per	fIPNJ=7
% skonto	sDF::6B
% sur	W?>DFg;
% to	G<F@AaY
% until	=7D38=n
% ust	RKLB;]D
% ¤	MH>KCJi
% ⏎	XC?TCl"
.	QW<LWHa
. %	EKIKNe?
. .	^STC;;P
. :	@8UXD;a
. a	QaPAMS<
. ab	3LKOYAa
. accru	cKKICKJ
. after	FRaU;CD
. ah	NUNJTF?
. al	YX<QF]:
. all	>/SLa^G
. alla	JaN>=E=
. alle	;5V>SC^
. als	eSBC9Y<
. am	LdJC/?N
. an	V6LGO5^
. and	FRZBJ];
. ander	NBXGWI?
. andernfall	NOaIBJ8
. any	XEE1S7a
. anyth	<cVKFID
. april	GSC[86T
. aprè	]AXXD>6
. as	lNNCCN6
. ask	a<PKAZA
. at	Q@HDJ^F
. aucun	[?7IeE;
. auf	fM0GL>S
. august	UK@<Y@W
. auto	EnDK8D6
. b	]ERZ>CJ
. bakker	cWF@;HE
. balance	/_J:nD3
. because	X5P?^IV
. bei	[BZC-=V
. bel	>dJKGL?
. bent	FFNF;Ja
. betaal	bDIHFMJ
. bij	a7WF7KQ
. bis	QGA<LH_
. bitte	8EQ&W_]
. book	C]?@7aO
. both	aFHCHLR
. box	T;ETHK[
. brandl	jB@G7JJ
. bring	]%:SO:Z
. btw	UBbV1JB
. by	aNC;R5R
. c	NSTT/HO
. call	GdN:2VI
. can	aJ>12;Z
. can't	]7F@BHZ
. cancel	RUWD;Q>
. card	;KE?Y[M
. cash	g<E:9[2
. castellano	?_FS:HX
. ce	V=NKSVD
. check	P7DXH>W
. chequ	aILGBLP
. chf	a??DRLB
. chi	aUXAIB*
. choose	CiBBB<<
. ci	ULAY9JW
. claim	C5_eEJ5
. come	A2DNZ,j
. comme	VW^J>=>
. como	>USFCLV
. complaint	AGaLZM@
. could	y4?/73I
. d	]FP=GBR
. da	XOPZ9@4
. daarna	@Qa[EB>
. daarom	_UG=:Z=
. dal	ROUESH>
. damit	J[G=_E3
. danach	MSWH;TE
. danke	9^OGUGL
. das	CaLUO=I
. date	R3TWIIV
. de	@XKNP?Z
. december	UAPZAR<
. decorso	YaGLGO@
. del	PB@aQT=
. den	=V>@BWb
. deposit	GAKCOFa
. der	E;ILPAd
. deshalb	^BPS:KF
. despué	BT^FAG5
. dezember	TGKcGI=
. di	ITNH_M8
. dial	@KE^75V
. die	:]Ja]J6
. diese	QTQR9EJ
. dit	K=WXCMS
. dlamini	^9TMXJD
. do	B_K7EcD
. doe	?OeG;E=
. don't	-DZZP>]
. dopo	GSa@2FL
. dr	Y3U=BBT
. du	8UI^OAC
. due	[>LBZ>6
. dès	XA_JCI?
. e	_VBP)@L
. een	a?ZSCK7
. ein	TaN>SI-
. eine	An=MOG:
. either	4RTKKH]
. el	TILFdD@
. en	aEU=<BU
. ends	E@EHBe8
. ensuite	TNUJVK<
. er	UV7:<?i
. es	ECZ3cAI
. este	<HaJXG<
. et	Q?UBXDN
. f	Fj:DKG6
. fall	6YULVL=
. februar	HIRa@Y<
. fees	R8TDaH8
. fill	SD@BFFa
. fin	LTULIK?
. first	a/QSOLA
. free	;.E9ZWZ
. from	YVV9>1[
. für	]]^J+D+
. g	J8QYNGT
. geht	c2aB?I<
. get	XII=:WV
. give	4T4Ah70
. gli	HDLKaLA
. go	P=EB[AS
. god	8@IV@eA
. good	@;GKeN@
. graag	aCMMFLE
. gracia	JH=AgBI
. grazie	9CEElGH
. guest	PNTJYL>
. h	DG:_V>R
. half	pNF:4F4
. happy	=F@]T<S
. hasta	>Q?KbDO
. have	OTM;=>a
. hb	aVE<EGB
. he	H:EWIXW
. her	VBI>HK_
. here's	?:WR^Q=
. hij	V=GLYMQ
. his	07[BTBb
. hoekstra	JQHRVW9
. hoor	9]QHCJ@
. hören	?^WHEK3
. i	@LZ;KZT
. i'd	iLH:B@B
. i'll	G<Nb::W
. i'm	MQ5kB5)
. i've	=OQK[4U
. ich	d<:YAJ8
. if	IX_7I>P
. ihre	G.kQVU6
. ik	g7F>VD7
. il	NCJ]D@a
. im	CG^IHa<
. in	]0dCKGM
. interest	_IRM4?L
. is	i:FL;@G
. ist	fT5WIH7
. it	Kh9F<3a
. it'll	/QKaX3N
. it's	XOQ5B@a
. j	L@NYWJJ
. jan	RDSOXD7
. januar	P?FFDV_
. je	BJ7SsK2
. juni	WZO;ET<
. just	NOKA?L[
. jänner	TPR:@6a
. keep	;:<+_bV
. kindly	cU]=2?4
. kowalchuk	SO@RZI5
. kowalczyk	SM?[:BO
. l	WNL[IK>
. l'abbonamento	8HMHPKa
. la	TUJ@_@E
. laat	7BUE:Da
. las	XSPG=HO
. last	aAJ8BPR
. leave	HGZU7;a
. ledna	J?E?bF:
. les	ZH[@PLB
. let	=HPE*Kh
. lindqvist	SSE=WCI
. lo	Ua9MXN1
. look	RPRa9I8
. los	L;eAMRQ
. love	;NOZ?D[
. luego	MURI?KP
. lunch	?>EEJFk
. m	GSUT<ML
. maak	hL?GAKB
. mahnung	kICI7LE
. mai	IUI3JPU
. mail	g[N;6C8
. make	l]@6?:2
. me	mH?C:?;
. med	WSBA[H?
. member	[7]IDIN
. merci	IIU6cAA
. miss	YVHGM<I
. moving	N4lOLLD
. mr	X=XDAI[
. mrs	];A[N<9
. mulhearne	YV<VMC5
. mwst	fVKE9J7
. my	Eh827WF
. möchten	@VVGEJ8
. n	LYC?YDD
. na	LL]KQL@
. nach	BWMY8GV
. ne	:DVKbUD
. new	EU52da4
. next	>]B*q49
. nicht	PZA^AE6
. niet	M4T>EUa
. no	8N.3tPU
. nobody	7XFW]@L
. non	"L=_aT^
. not	EMnU1N7
. noth	%JSaaJM
. nous	VV5TG@X
. november	a6EaKV:
. number	^KLQAD=
. of	W:EPKCX
. offen	XB=Z?JN
. og	L:6aGH_
. ohne	aSND;K?
. okafor	ZdKIFF7
. oktober	A_D<^R7
. on	>f^A4OH
. once	GaQ=WC8
. one	E0J5JjO
. onze	8@X[ULX
. ook	ZaDH>NI
. op	PVS=OAH
. opzeggen	aDNFDI6
. or	YELG=Z=
. order	CcA;<_.
. osei	HUC^?E8
. otherwise	b.a6:8S
. our	YHF*b]5
. owner	?MQLXNY
. p	NZ<J>BX
. paid	KXM@XBI
. para	DPm@0U3
. park	AGFGKCf
. pas	QL<U[DP
. passé	BSeCGBK
. pay	g0A/"j(
. payment	b=a:>EZ
. pensez	Og@HAI6
. per	YZVX4<"
. pero	a[7<?IE
. pick	@]BXCM>
. pls	fNB=G@;
. poi	R_UE3A/
. postma	J:A=QCc
. pour	BbK:6[A
. pric	E8aIBL[
. price	>8QH][K
. pued	GN1JUVZ
. puede	dJCCKEM
. può	H:;DOJf
. quartal	WMBD:Ga
. question	:?QH_IZ
. quien	_C[J;L>
. r	bDHU::M
. rate	qA@:=G@
. reed	6OPMjON
. renew	3{/D0E(
. renewal	F]WNIM=
. rent	BX[H9HU
. reply	<FTE7aZ
. return	X9S;?Af
. ring	KaAP3OP
. rs	_VW4Q>0
. s	YH;FNYE
. same	FLSU6E]
. sans	gaD5>Y*
. se	RQWW9P@
. security	@OK<X_7
. see	2,L;kXK
. send	G2X:>cX
. september	a8VF4DP
. shall	4SGfPG=
. she	?ZPBYIP
. shop	@SIACJ]
. should	WeFEK@6
. show	agJC7K5
. si	SaPY2FD
. siamo	;QQDIa;
. sie	=<OZ^?V
. sin	aa>ICNE
. since	;NHR^GO
. sinon	YRZ<CI@
. so	g%0.JIa
. son	KVPFZI<
. sonst	UK]HDF;
. sorry	5>VaX2Y
. stay	>gOB@E=
. stock	R(OIMZT
. su	FX=>[GX
. t	XKBKL[=
. ta	RV9=_?2
. take	RGAVT=P
. tax	6YK^RKB
. te	>M:i]@/
. tell	.UK2ZMV
. termine	M^UJEL3
. terpstra	P<_FTJF
. text	MaR;<_<
. thank	<-EHaOa
. that	@dKOE]'
. that's	X4D@cUG
. then	BadC;=?
. there's	.[OW_9D
. they	RBHOY0X
. they're	WWFFV><
. this	9^TM]D>
. those	f]F>;C1
. ticket	LGQ@^=S
. to	ZDY#7]U
. toch	GZRMJI@
. tot	SDHBa@L
. total	P?H]EH?
. traer	a?7CS<U
. treasurer	XVJ8V;@
. tu	UVC_J6A
. u	?/>DbJk
. um	T<_AEES
. un	ZRX@-U;
. una	b;@M[NG
. und	T=S;S?W
. under	WVCLQE:
. une	DWQI=XV
. unit	@dUF?A9
. unles	_DU6:BT
. unser	4EPC[aC
. unsere	]JKD8K[
. until	XT<C7_M
. up	^TJJDJ>
. use	Ok82+?E
. ust	V?aIDL?
. v	IZI+a8=
. va	a=PL@NF
. van	LGVf<FA
. vat	QFJ<MTX
. veit	V[TD?JC
. vencimiento	U<IHTHD
. visit	=d??Q<N
. vom	M;MDcF9
. voor	RSFYPK=
. vos	M=TN]NB
. votre	?U@Ob@N
. vous	>JM?aA[
. vraag	]Z>KHL?
. w	@PYGQJQ
. want	OfHIB=@
. was	ZGA[=GO
. we	[UKMN<E
. we'd	SQ5547f
. we'll	<#a^_GW
. we're	J=:UT-_
. we've	^<I7aW2
. wear	X7E@C7f
. well	5PHhP?E
. wenn	aPSH8<K
. wer	ZXW:2>=
. what's	ZXIUCE9
. wie	FEhCK])
. wij	7RJgEAP
. wil	@aUI@H>
. will	V7]aLF9
. wilt	E]LE@PJ
. wir	V?MYBOJ
. with	hAEFEED
. without	BZ]?>@J
. would	nOR35?3
. write	]?YFFHH
. x	C><^VCS
. y	O[Q<>EP
. ya	W:PIYKB
. you	CBHGd.d
. you'd	ENVI@@Z
. you'll	0A.dd5F
. you're	CbKNJ8K
. you've	Va@YDC@
. your	Aa(UhEE
. ze	dW;HBMC
. zij	UQLDUK?
. zonder	UQcG9H2
. zorg	aaH>QM<
. zu	]B>?ZBN
. ¤	h-FGXT&
. à	eBe>3B5
. è	d?8E;KX
. über	^?L[<MB
. überweisen	jBG>9KE
. ⏎	aP>TGHW
:	[P?NO>a
: %	C@Q6HjE
: .	a=KCFEA
: :	5(J)?2~
: a	KL<DPHa
: account	?;aFYMQ
: all	5TMWR@V
: am	L6Y0^?Y
: and	>:UZFHZ
: annual	:?TF_Ma
: apr	D>LEbKT
: april	2BaWJ7a
: au	RC?UDGZ
: august	6PBD>Li
: bank	KYK[GL@
: bis	FaU4F=P
: biscuit	YfOD1E4
: c	NZ:=-H_
: c'est	BO>IQW^
: chf	CP[XPC:
: d	MXI=Y@D
: da	WFSX@MB
: dagen	ONG[6Y=
: dal	hDNB9JQ
: das	GWcC7D7
: date	?aEERES
: days	iB^RI7,
: de	WXIJJ8I
: dear	9XL?eG:
: dec	_5HNB9T
: december	AY>^9TL
: dein	SSZDCH>
: der	_MWH=M8
: die	OGeB8HQ
: du	8S[CYDU
: due	->_?lJX
: días	>9ZaM]4
: e	<[L>9EZ
: el	9LY?^CP
: en	W9WHMKT
: enero	eW>B9JA
: er	FZcK>L;
: eur	dHRL4:N
: euro	]a9GF:.
: f	4aN<EH[
: fam	=Z:5S<c
: familie	9SWWYEJ
: feb	_C32=[S
: febbraio	XS=>EVC
: februari	ZYMT:?A
: february	a4QY/CU
: finca	FIELaLS
: flat	;^BU?IN
: frau	F]E;2^@
: from	2qC>%@^
: février	I;QM]>O
: g	:jFFPR4
: garage	STICXJ?
: gb	<cDDUE9
: gennaio	[6^;-VQ
: giorni	S7[HBLY
: h	KUHQN;Q
: hasta	SSWG<F<
: het	VT@HWMF
: hi	RF8O]7L
: hora	EcBH8FR
: hr	E7XU?Ha
: hrs	:KVESBa
: i	@:O_YGK
: if	C9fGaH9
: ihr	GIhS>H<
: ihre	FGOGaLA
: il	aNUQAN:
: in	VOG=IBW
: information	A[PNYM?
: it	B@VaD]D
: j	VXNKH>L
: ja	8aY=WC6
: jan	aW>KDK9
: januari	I18WTWV
: january	SJBNG5]
: janvier	aQF7D>U
: je	UQJJ=JZ
: jour	]@YS;SD
: june	@kB-ECP
: k	SJKP<DY
: ksh	XYHAZE4
: kwh	YHEDWM7
: les	@FRH]JV
: los	C?QHVLa
: m	?_C._=U
: maart	UVX;D@>
: mar	9D@FU^V
: march	5TP/D%o
: marcu	K<]YCHR
: marzo	PYKQ?KM
: mateo	@ZMKZLN
: may	O:H:N7i
: mo	Z@QB=BX
: monate	<I]C=L[
: month	?L^E@DX
: mr	CF6PX1a
: mrs	PHKFaTA
: ms	WS_E1CP
: must	Z^MOIM?
: mw	M_<>8^:
: n	F]9UY?>
: net	iMOJDNG
: nil	0PJWh?;
: no	bk,T67O
: non	^W<UO>0
: none	02@:aPh
: not	k^?I5K8
: nov	:=NIZK^
: november	8lDGVG1
: nuria	fYDD6D<
: oct	_YG9NA6
: october	>dAH8@H
: off	>RXIW=A
: on	YbB8+;N
: one	AWQFM^<
: owner	NHHS]D@
: p	1J^X3@]
: page	=GNBEJd
: paid	BGN<aMO
: passport	EKLE<Mb
: payment	hAL=0CT
: payroll	BRISVL@
: please	L?=IfJN
: pln	b=DBQL;
: pm	ICX4a*U
: r	Z<DUP1K
: re	<4TQoG0
: remedio	=NQIYMT
: rs	WS<[L=5
: rue	?NPC[La
: s	QMF6FE_
: saturday	X:??c8C
: se	DS?9LA[
: see	^VK=OE=
: september	@aG:@CX
: si	MP[J>HL
: sie	AP:]aJ@
: su	X:?7Y[K
: t	:^RSZ??
: tage	bMDX4A>
: tan	VQJO@MT
: ten	FGFCd?G
: th	Z[IDXH2
: the	kZS>:8>
: to	[H?QJCT
: tu	2aWH:C:
: tuesday	W=ICC;^
: u	LR=VOZC
: uhr	W9B9&Im
: unit	XPQKSI<
: uur	Z=AR<Da
: uw	=;aRYJO
: votre	HRc-@XM
: vous	4QKAaHV
: we	>RaRMQD
: we'll	:NXFaKA
: with	HCICDDa
: x	b7C>3AZ
: y	B;HF>Hi
: you	?SB:S[V
: your	<fLA_M7
: ¤	HREiZ)=
: à	JOYDXH:
: ⏎	AU=KR>m
;	TQaDY9E
; a	^>^M?L9
; after	SIXT:AQ
; de	ETZIRL=
; der	O>WKDNX
; el	7MSIXJW
; es	GNfH>MA
; if	JeVGAK1
; il	Y?SYBN@
; it	B:Sh;?I
; la	RQJA_J8
; no	WPFD@K]
; otherwise	[J]BEC6
; se	M;jMFN?
; si	MbAKTM@
; the	I_MK_<"
; u	9aJIJKW
; we	=4bEXGW
; you	MC=W]EL
?	^Ak10aA
? ask	^GR@WG=
? call	N-ZQLEX
? cancel	@aXD<97
? dan	QVL:OWF
? dann	0RZ;YW?
? even	PL^JCJ:
? geef	UDSY?MH
? if	aVUIDJ<
? la	e^;F;G>
? laat	8TU[MEE
? le	WZRC<JF
? let	5RaAEBN
? meld	KSaMFKB
? no	1Gf9[ZI
? reply	METBV@P
? ring	V[PEEC<
? switch	5TcE9:R
? tell	IC[CZ>T
? thank	iIMJ5ED
? the	]R@D:QI
? then	IJRE]?Q
? un	5NdIVA3
? we	a<Q?3_5
? we'll	W_HG=M;
? yes	9XPFEXM
? your	BfNJKA6
? ⏎	B5N1H~C
a %	_CIE?Y<
a .	PdCKS@?
a :	OBMHC9^
a b	QYP@AGP
a bill	)CMSJaf
a bit	MGGWN?Y
a c	^B9PV8C
a call	^aU:89/
a car	NTFaND7
a card	r:8;)<_
a cargo	HOS<^E?
a carico	I4H4f?M
a casa	NIK[9[>
a case	=8F>@m9
a certificate	MBKGHKd
a chara	QgEU:B-
a charge	_<eA;EE
a check	WH7h>CB
a cheque	SJ?q&6)
a chi	NCUKB_=
a claim	6_Y6S<G
a close	LdKFIB;
a collection	lFKGAM<
a computer	BZNH_H9
a copy	?MU]=CT
a courtesy	;?]@VWR
a credit	<ZF[V@,
a current	Br?MHK6
a de	:WVFXKE
a different	GOa;ZFM
a direct	QBL<]G3
a domicilio	XSLX?J=
a due	CSNGaL@
a fee	AcA@:PS
a few	OOW<SMK
a final	Q^GT5L:
a fine	bDHKGQF
a finger	[0ZB]C8
a first	CFGa?BR
a fixed	W]RHBK9
a fortnight	VYR4V8B
a free	MW==O_0
a fresh	:fD7HBQ
a friend	8K@@bd5
a full	BXC9BR[
a further	GRk>TE*
a gap	aD<K]E8
a giorni	a@XI>FF
a good	_7ZW>:L
a grace	J;dLELC
a h	PNX^<H7
a head	cGI8ST*
a la	]HV@R5J
a las	YFPFG=U
a late	QaKJPG>
a list	GDLAJMc
a little	<JCQ4aX
a look	4]>@XPH
a los	J9C<^Fe
a m	CXK@WDS
a medical	9bJDaE>
a meno	S6eJ9J9
a metà	YQAB;>]
a mezzo	H<gMIOF
a month	1a]GMQ=
a month's	@6FJ@Ff
a más	]1Y]&<;
a name	8@JFFUc
a new	KtD9%:L
a notice	dYFKGKC
a pagar	Z5N7V@N
a paid	9RdEYH@
a partir	LGQMZW?
a partire	AbHLING
a payment	Y2D<UAY
a penalty	kXRA4<2
a penny	TaMED:<
a percibir	EFLaFJE
a photo	NHF?B?d
a place	i=624,b
a plan	OTYHAQ9
a plazo	6VG;8?d
a posto	/@AImJ>
a prepayment	m;KGC>:
a presto	HaBF=XS
a quarter	CARJP_@
a questa	=TZY8F@
a quick	;eVE>?B
a r	R;TVSHA
a rate	iHL9CGC
a read	ZBI@]J>
a refund	9FD,dZX
a restrict	bJLLIMD
a review	_UEA6@P
a s	fAO>N>E
a saldare	hIGB<GB
a second	[E@N3[M
a service	=NaJDKU
a short	=NHYG@[
a sign	^>OED@V
a single	=h:D^N9
a small	dV>88J@
a special	VXDQFE?
a student	THEE=G_
a su	-YUfTF;
a suo	EEGkFBL
a tax	R>LD@aT
a tempo	O?:FVJ_
a term	IIcJFJG
a thing	7UTTSID
a ticket	aWJHA@D
a todo	T>;_LDG
a tu	B=aDWEO
a tutti	Y2V;5MY
a u	aGCGNFO
a un	?VQXGFK
a usted	ODaJFLF
a v	@[^NANC
a valid	N^KNJJ@
a voce	=O]KGKP
a vroom	Q@IBNWS
a wait	EYTZJK<
a warrant	j@JD9?F
a week	EE@^NHT
a year	)Qp;PL>
a ¤	?6YQG_S
a été	Q8/WaAV
aalst ⏎	WTIEJX;
aan	JYRa*IH
aan :	LITV8aG
aan de	VMJ5HL[
aan euro	BSXLFL=
aan huis	ZFF@6E]
aan je	FB?aVJE
aan ons	^:^@FJR
aan vast	C0a?;aT
aangetekend	TUMG;KP
aankomst	CCCDXEa
aankondig	_GFCRH@
aanman	V?>CaL>
aanslag	d>K2M?@
aanslag gemeentelijke	aMMJ?LL
aanslagbiljet	^HD@PFG
aanvraag	<VGZA>X
aanwezig	24DR?=j
ab	IPM>GPX
ab .	8CeBMDa
ab :	(Y?8h?P
ab dem	BYPFO<R
ab uhr	D0E64We
ab und	GJUI<HW
ab ¤	;?E==j6
ab ⏎	ZW3KJ4<
abajo	fCLJBLC
abara	GRQW2DU
abbey	L?CSEG^
abbiamo	JF9PZAZ
abbiamo ricevuto	A;8B]H]
abbonamento	@fO6EX%
abbraccio	I2Z=NFY
abbuchen	eLLH?LL
abbuchen .	eLLH?LL
abbuchung	bDa<3?D
abbuchung :	VUVC<HC
abbuchung ⏎	^KPJDG?
aber	a=XGY:;
aber nicht	<eKLBL@
abernathy	^Q@@OEN
abernethy	R<^a8E@
abgeben	UT8=6>[
abgebucht	3JR3dAZ
abgebucht .	03@:dHc
abgegeben	81=T<=h
abgeholt	PVA<P<R
abgeholt ⏎	OWCAH>U
abgelesen	aE4D]K?
abgeschlossen	<EeJYN<
ablauf	KdH@M>;
ablauf .	9aeE<H5
ablauf :	CgFJDM9
ablauf der	Q:RJ>L]
ablauf des	XW@NQGF
ablauf gekündigt	QLZNLN?
ablauf uhr	DeHIEG6
able	Xc<O1N9
able to	Xc<O1N9
ablesung	F8P[DC[
ablesung der	JADX>Fa
abmeldung	CR6[ZLW
abn	RMVNSH9
abn ⏎	RMVNSH9
abo	OLaNMD1
abo bis	JGaOMNA
abo läuft	K?[XFNF
abogada	cBALAOX
abona	U958i@6
abonada	;_N?ZH=
abonada el	>b?CWH?
abonado	:eGWNC1
abonado :	Aa:RQMC
abonar	Z=?4Q[:
abone	lED@4HT
abonnement	5lf2@1:
abonnement est	@Q_JRDF
abonnement loopt	JWNLQM@
abonnement op	@7fG=GC
abonnement se	=_UJDK;
abonnement ¤	[D=BNIH
abonnement ⏎	MYVKCK>
abonné	TGg@8FK
abono	NVKY41T
abono en	@CJcGHE
abono joven	@o7DCB:
about	"VANU=p
about .	Z@KQ@[H
about a	BaUE@@L
about february	2?K<f>a
about march	=@ZXDWR
about our	mIKDDM>
about ten	W=NHIMa
about the	+CIcI5d
about to	0^FV;6O
about your	FnTSA:"
about ¤	BY9>BJa
above	bVF&BXD
above .	aCTJ@KP
above the	aBC8<VU
abrazo	9TR;Y;W
abrazo ⏎	:OPEbFN
abrechnung	UO3aA?B
abrechnungszeitraum	UA8XXI:
abril	?WOJVOO
abril .	RTVLLM=
abroad	8[_U>S>
absagen	;?RVFJ_
abschlag	T<D<dG7
abschläge	_B=CVE@
abschläge ¤	SH>QXLG
abschnitt	ECB8:;i
absent	9<WAGX_
abteilung	a^@JBI=
abzug	lBJN4<A
abzug bis	hKJC?GH
ac	]AM>FFb
acaba	?cN;U=.
acaba el	C]Y=<>3
acacia	7MUW3ZL
academia	Y5>UXW5
academic	K5=V:Ae
academic year	N:>X<EX
academy	[PDW<?E
academy ⏎	TELaFF?
acc	b:D;T>B
accept	M"QgaS@
accept .	PJX^;H>
accept by	<ILX?bK
accept it	K=EPE?c
accept this	9HH@R_V
accept your	<:@[dG;
accept ¤	jEKB?AC
accept ⏎	HCLYXD?
acces	QhI=O75
acces to	YUTBVI<
acceso	YaOD;H9
accolta	N<CaOG<
acconti	cCE:QKC
acconto	d@ENHE<
accord	BHFC8a[
accordé	UUB_?K@
account	N0E_e=H
account .	B^:]a(2
account :	J9MVVAQ
account and	7@KOaaL
account are	=XV_8AD
account as	X8E]IJF
account balance	3>I"uCB
account before	[IXB:V:
account by	cF5s"."
account clos	E>JUaG?
account ending	J>VZPFK
account for	^NS0M<J
account goes	iBM>?L>
account holder	Q=LB;Hd
account in	HEIMW]:
account is	I/9DrN<
account number	RLF,"Gp
account of	C;J0^>_
account on	E6IVlM3
account statement	ADGE;Kj
account that	B]A]BI?
account to	m;G>8C>
account up	eCFRIJ=
account within	JJLYRL@
account ¤	iFIO>D3
account ⏎	T@RF82j
accreditata	6GGfTJH
accreditato	5ABk?JH
accredito	2=Bl3AP
accru	ZAIQ7EQ
acct	e3<>_;-
acct ⏎	aFIKND@
accu	AbJFAFA
accuson	ACPDcM?
accuson réception	ACPDcM?
accè	JT[CRC;
acequia	bFaG9IC
ach	<<cO;K_
achat	WaF;;T>
achebe	RQSKX:D
achebe ⏎	W;J>YEY
acheté	?bQF>ED
acheté le	FaGIDFH
achetée	8a=M9[7
achieng	a?G=GXI
acht weken	:RNUaIQ
acht wochen	UUHLXK;
achter	RRGEHa;
achter de	DUPGA]>
achterberg	IhCCHQ1
achterberg ⏎	JbHMN@<
achterstand	N_@K>OJ
acknowledgement	>KK<[Kc
acompte	i?BX#M1
acompte de	KFHZ;TD
acorn	R7ANT9W
acorn nursery	A>E:[D_
acqua	YVD;OHT
acquedotto	@<AeH>W
acquedotto del	HFHcLD9
acquitter	lGHE;LG
acquittée	%[G5t?A
acre	XgG==H9
acros	X8F>:[T
act .	U=IK]NI
act for	@<LA>__
acta	A5A=[Ef
acta de	=>IEZL_
acte	SSCWBV<
action	?1Fa_G[
action is	>GB?XI^
action need	:HLaZI4
action ⏎	<GLQCMc
activa	=MUF]JS
active	@fIFQC2
activity	F?C=FR^
activo	;ZNF^KG
actual	V@eU*CO
actual ¤	a?CJCMW
actual ⏎	Z>WKAK[
actuelle	@?aJ@IX
acuerdo	U@TJPLP
ada	Hf=C4GR
ada lovelace	?i?F8KB
add	sE>:2_9
add a	F>GTAaH
add ¤	f@A>Ka7
addebitata	<?hKTMG
addebiteremo	>NaNJLB
addebiti	>PBFOI[
addebito	71^7o@E
addebito diretto	G<DBcIC
addebito in	GJUC_D;
added	c>UW>?C
added .	eJMI=IJ
added to	cC]S9G;
addition	GFMAIMc
additional	aBB8XB>
addres	,a3EI[_
addres .	<JFE^HU
addres :	NDHDPJa
adesso	Q@dLGN?
adeyemi	<LKPgHJ
adeyemi ⏎	ANNDdKF
adhérent	INKO[U8
adhésion	BR]HTL>
adicional	]?TLSOB
adicional .	Y?UNVOD
adjust	;-IWd>R
adjustment	D;OJdGL
adjustment ⏎	@JXKaOU
admin	b@@LME@
administración	a4P=]EB
administración :	BHBJfKQ
administración de	aE^G=NA
administrador	^HTEML@
administratie	]MLGNH:
administration	M6Q<<We
administrator	RDQ[:EE
admission	W,?:ONb
admit	T[A<:7M
admitt	G9ID]CZ
adresse	OAZD]G;
adriatica	9EGWaHY
adult	@h2^BJA
adult ⏎	=UHR@SQ
advance	YL^aC25
advance .	AEgNGMB
advance on	CcFDXJ9
advice	1PHv/8@
advice ⏎	%LMu-?I
advise	JbIA=HE
adviser	HYHFUT@
aeschlimann	XSWEBN<
af	EeL1a73
af .	^GR;NAO
af op	@kB=M>6
af te	a8RATD>
af van	0YR9[H=
afbetalingsplan	eGBMDOJ
afdel	AO[SYK=
affect	C17<>Cu
affect .	87D>BIo
affitto	eCNG5E9
afgegeven	8gIDMF8
afgelopen	9bMUBI=
afgeschreven	c4KD8IS
afgesloten	ZB>@PDZ
afgesproken	FfDJ<K9
afloop	TUVN@MH
afraid	B]aU8H5
african	[KKU=MJ
afschrijv	.Ce?^DL
afsluit	^EIDSH;
afspraak	8UJG[FQ
after	c_J:5NG
after .	KQC;HQa
after april	J]S@::S
after days	B6_aCJN
after december	XMIU=a2
after due	hJNB>NC
after easter	JT[JRF9
after february	E_?=@WV
after january	THE=3g,
after march	__62NT<
after that	NgZ;*AL
after the	T@SKPLP
after this	ZHZ>HQB
after which	Q_JCQJ<
after year	:]LF:ZO
after you	CIaZ=J9
after your	WGLSS>Q
after ¤	aMNKHMF
after ⏎	K^?=VY)
afternoon	FTF6Q9a
afterward	LV1>9G[
afterward .	QD=C??d
afvalstoffenheff	PFE;aFC
ag ⏎	MP;P[NN
again	NTI9Q1a
again .	J^aRN?8
again before	9aLCZJI
again by	9=?STGg
again for	RQ]F@I=
again from	;9H=9Sj
again on	PVF=GHW
against	RUO<RII
against the	3XUGGMa
age	A=H6FSp
agence de	M?[XIYA
agencia	e@6Z:H9
agency	OJBTQ6S
agency .	fDJCQL5
agency ⏎	HRHWS:I
agenda	LKRX=UH
agenda :	^WQLFL9
agent	JFJTQd-
agentur	@HQHON]
agenzia	jMID;C9
aggiornamento	EcJGEK<
agm	b@IIB9P
agm on	aO:MQ?K
ago	Di@DC;@
agosto	@WYHLGL
agosto .	LAfOKNA
agre	PR8e+%T
agre .	.IATPBf
agre to	M]IN5>U
agree	kJAN3QB
agreement	8jU<I0Q
agreement .	^HZFGL>
agreement come	;fSE?J8
agreement has	E=aC^OE
agreement is	FXX>aJ3
agreement sign	8SFG?F_
agreement ⏎	?fF*23Z
agréer madame	<SKJTMZ
agua	G:NaJ>P
agua del	9IDfPHH
ah y	MRYGHD;
ahead	PEX;NGW
ahead .	9LXMWGV
ahead of	R4aBQF[
ahmed	B_EKEZ4
ahorro	U<M^BLC
ahí	IURBXC9
ai genitori	]@PHSM<
aid	Ba:@Y?M
aid at	JnKJID/
aide	<FKdCTB
aids	BaIEPT=
ailleur	>aPLLKB
ainsi	N@UNJXI
air	RRC7KNS
aircon	aXVH?K=
aire	G9QBUGX
airport	4KHUeHD
akela	bA>;S=L
aktenzeichen	<>EZWAS
al	JYKC=N[
al .	W?QVMQJ
al :	_GJG5I[
al aprile	]]II:E6
al banco	@[UGXJB
al betaald	^Z<R>LA
al cliente	PQ]B=JO
al cobro	<eXC9M>
al correo	I8hFGK=
al de	NM>K=Y]
al dicembre	<BITcBP
al día	UG:DSJa
al febbraio	.RX9/aX
al gennaio	BT78H3f
al giorno	;bTFFJF
al giugno	NYOHSH2
al maggio	<8aGBK]
al marzo	JQU@LPN
al meno	@VMNLNW
al mes	5cRR@94
al mese	7R]W<V4
al numero	5@VGdH3
al per	^AJD:FY
al più	A8]WPKN
al ¤	F=??H?c
al ⏎	OaCW)+X
alarm	>lM.H1E
alarm monitor	IVTHHJ:
alarm ⏎	BNKA<A]
albacete	UPJV=[;
alcuna	:aAJTMa
alder	fSL>.<V
aldou	aLVQ:@B
alert	@BGGVd;
alguien	P4Qa7IY
alguna	C<[NHOX
all	(EETa[W
all .	LG?LB1f
all at	PVLXZ7.
all day	<QJGD@a
all in	U@^IEHN
all member	J>H<UF_
all of	I-TXGC^
all paid	4WA^P:C
all set	E8N=AHe
all staff	8^>^=CH
all the	NNMSVQ?
all your	GK;/cXA
alla	CjAJ59T
alla scadenza	7XMKaND
alle	EBP8KQf
alle .	;[P>2;b
alle stesse	GCdOMO@
allegata	g;VG9LD
allegati	fEH<>KE
allegato	v:@:7BL
allegato .	eKDLHIL
allein	CaKKHJ<
allen	_:]FLJ2
aller	>Rc><JQ
allergi	U@JKIF]
allgemeine	FOB@ZGU
allo	UF=;TAW
allora	>ZQLCMO
allotment	OV_HK:G
allotment plot	WE^FII:
allotment society	A]?FTHH
allotment ⏎	?WD[2C[
allow	H^>aA3J
allowance	CLNpD<&
allowance ⏎	NAKaWF<
allée	FXH[IK@
almacén	TCMPL?X
almenara	7ZEAeE=
almendro	[>MG5Ia
almeno	L<mIIJ@
almost	5o;7]?3
aloi	UZCA9IV
along	PgQW/I+
along with	NaO]8H7
alor	XVYA;H:
alquiler	XFO8EEZ
alquiler del	hRAFBK>
alquiler ⏎	bSIG=KD
already	F7:XQS_
already paid	_SEV5DG
als	ZM]K:Q=
als de	Z9U[=K>
als je	<QUKGIV
als tage	VAK^>NH
als u	@XjO<B*
also	pDYMI1,
also bis	]^T<=B1
also nicht	KO7^YNE
alta	C]WK,4R
alta ⏎	[KBZ<ID
altdorf	aKNSNG=
altdorf ⏎	IPPXQK@
alten	6GSECDb
alter	IUL?VJR
altijd	^,^J<ET
alto	R=D@5Je
altogether	k:YG9C;
altri	MNXKP;J
altri dodici	C:kMKL@
altri mesi	8]YF<C=
altrimenti	cMHASC/
altrimenti il	aRCITJ>
altro	0JaRVEF
altro .	;<HW[K[
altro anno	;2vJ>J8
alumna	NJPWS=E
alumna :	UBD=[C:
alumno	k?M9ND5
alumno :	aBGCWH?
alway	HIaVC6X
alway .	M1]SI@[
am	AP=PKBi
am :	EhFN*6C
am and	9@S=>Am
am auf	HDHa?JC
am dienstag	97SCC[Z
am in	=;WGILe
am montag	PVVKGM>
am on	A^<8JXR
am pleas	=ULRNGU
am pm	MHJg98D
am samstag	IKZHaH5
am tag	9bYECG9
am to	B1@G9Lp
am um	aS7P0CQ
am und	aWJC=GB
am von	@5U8eSO
am ¤	OEL?^KB
am ⏎	MZ4<NER
amalgamat	W<C4a7N
ambulance	[LLBUK@
ambulatorio	]3<9M=a
amend	:?bAEJa
amende	IDUBV]7
amende minorée	fGFIDC@
america ⏎	M_NNNM?
amica	SP>YRF<
amici	3ZPD?XU
amis	Y6RXK>=
amministratore	VBQ@BE]
amount	G@JlU@?
amount .	aLLU@MA
amount :	/R[YO:X
amount by	l@LT7E=
amount due	OBFaMB>
amount is	=DHTeI6
amount payable	V_LPFI/
amount receiv	3HM<nJ?
amount rs	VXKMOI<
amount will	=HK[^J:
amount you	CHO;cKL
amount ¤	D>B_W8N
amount ⏎	a3Aa9LR
amparo	4a9YN@N
amrani	RTaO:HC
amt	_LQW*U0
amt für	OUB^7;9
amtsgericht	^?ENRCJ
an .	SIT[Y81
an :	BKKQP>a
an account	Sa:9;[=
an alle	QXM=:9R
an au	C<JJbNG
an dem	M4ZRMGX
an den	C2AO]J_
an der	WXIHN=A
an die	ZU?9Z7T
an end	KXPJJ8O
an engineer	BPXGD@Y
an entry	K;NMNNa
an envelope	dKH]BG3
an hour	9;=P5^e
an ihrem	<g:U<F4
an initial	dGOFGMI
an invoice	P>FAOa:
an offence	BfOJDCG
an sie	8?Ng@EA
an uns	?ZFMaH>
an ⏎	QHaHPI?
anbei	dEP=JGI
anche	>[]DAQK
ancora	^DGHa@(
ancora fino	D:HKeJ<
and	MR@AJZa
and .	S.SSI:X
and addres	F=LEFGh
and after	?^XFE]6
and again	M:Q>_?M
and all	>DO[_6C
and am	CGP??Df
and any	cI?IIHC
and april	]?@@1SW
and are	YNVPRE=
and as	?a^MAM8
and back	M<H?RXU
and benefit	<DHKJIb
and bring	B[ND59[
and by	P]JJDT?
and can	Y;KDCNb
and come	^AH8S>S
and cost	G=]WP<O
and december	R.OKP6f
and don't	X3MFYV5
and ends	9f1FWCS
and february	#@:4Tag
and final	URCQVB>
and for	8X9FSHa
and get	5=A+4uJ
and go	a>OB]K9
and has	g=TA<HN
and have	aV5G5RJ
and i	]BPa6;J
and i'd	CXYX<GH
and i'll	S/LgNY/
and i'm	lID>BE9
and if	Y5[A^<7
and includ	X^b29B.
and interest	f]Q56D2
and is	d=jT%7M
and it	_@NJHIS
and it'll	BHZSE_8
and it's	PaUP8H2
and jan	cFM;7]?
and january	N+=L3Vd
and june	82cGeL6
and keep	JKXD?a:
and last	Ic<G@LJ
and let	?ZQVKIO
and look	X>RHHYI
and mail	HeGE<GI
and march	81O(URu
and may	Z9VB@_G
and mr	_UC/48O
and mrs	?Z@NWRJ
and must	JUGZIZ5
and need	Z3R6:?g
and never	gVLE:H@
and no	PdJ3RE<
and not	V[Q693N
and noth	VB=Sa<L
and november	S7JSWDS
and on	O??a/>^
and only	I:R[Z@S
and open	K@JE>Ee
and other	E<WKLLd
and paid	9DKIgGK
and pay	WIL0*eD
and pm	?GUJIHa
and re	E>[F@TX
and renew	G0eMAJK
and reopen	;>ZDUXa
and return	VS8<>SY
and runs	5eVGSK5
and send	A_?4R9V
and shall	:PZYBJS
and should	6AJtP86
and so	XbIQO>%
and take	GZNaOO&
and tax	CGLDKJc
and tell	6P=VP>]
and that	PDW=V;Y
and that's	:bET_9%
and then	VXU1S-J
and there	@BGM[AY
and there's	A;N?KSf
and this	[<FLWLL
and two	D^RDZG<
and we'd	Tf=E=M8
and we'll	L:J>-vG
and we're	<>V^?Fa
and will	%:Vd]NY
and would	f<ERFJ=
and you	S[;GOV=
and you'd	PaQA@BM
and you'll	@W[=.D^
and you're	JU[a/:A
and your	Lg20^CF
and ¤	^<ab@;7
and ⏎	hID;H9H
ander	XIa:U=.
ander wordt	L>gJEL>
andere	NGL>^DM
anderen	P/0>cXY
andernfall	XYY?>A2
androhung	fJAJDNK
androhung der	aKEJHOL
anfahrt	aTED>KW
angabe	NACCIJa
angaben	MF:E]MX
angeben	fBFAMJ=
angebot	&C;01tO
angebot ⏎	4@B<@j>
angekommen	HGJX^C6
angekommen .	SL8aTG?
angela	@BaJUNW
anger ⏎	U;KFPEX
angler	?GOA<=a
anil	TTH<SAM
animal	[dG8&5J
animal servic	?dJHEED
anita	@DNKaK^
anja	TM>XVFJ
anke	^Z?W%?P
ankündigung	fGGK?ML
anlage	XXIU?MD
anlagebetrag	;cC@?TA
anlas	NDZGYM<
anmeldung	97]>WaQ
ann	XMFA;B_
anna	:dKF@E@
anne	aSH>9BU
anneli	ba-O@BB
anneli ⏎	Q_BQR9?
anni .	;SLS[VM
anni e	HAdNKOK
annika	JWG>@5a
annika ⏎	aVJT@DG
anniversary	S^NNIL=
anno	G;dF^HA
anno .	HCcCWG2
anno e	OTMJ@MW
anno in	LIaZ9L?
anno ⏎	C?RHaCF
annual	BKR4MCj
annual assessment	jKMHAL<
annual fee	f1H7WY,
annual general	=PXDGLa
annual meet	J8@9JAh
annual multi	BaSKJJ9
annual pass	LeVE>;;
annual premium	QGZC6KY
annual rent	NaCEAKH
annual service	GPMI]L@
annual statement	4@F52Dt
annual travel	@L;LCXY
annuale	AY_DJD7
annuel	USWGJE<
annuelle	BNaBRQH
annuelle :	H>aHFKW
annuity	6KMiALM
annulation	>=BIPP_
annuler	D=7CL^[
annullata	?A<AmGB
annullato	@A;TjGB
annulé	:4aBjC5
annulée	=;=<iAO
annulée le	:KMFdMJ
annulée ⏎	5JHEkHC
annuo	6VcEQI>
annuo ¤	:>aKYLJ
année	S3XN?H[
année !	A;VB=Gc
année .	MQ_MVK3
année et	?OXKKLT
année ⏎	TA;VOIV
another	=ak8N1?
another insurer	7Z>K^J;
another month	=LiJ>I8
another one	?KTGcH:
another season	?aVLIKB
another six	L@aMKKD
another twelve	N;fLJM>
another year	OEa=H:L
another ¤	eNGGFG?
anouk	M^MLCE;
anruf	=WaBBW4
ans	MYCZ?TI
ans .	DLN_RV4
ans ⏎	LQUG<RT
anschlus	[VCFI[9
ansonsten	@?bDCa=
answer	IDNK3Pb
answer within	UO[LHK>
ante	aORP"IJ
ante .	NHB<WAa
ante de	lLWN%F5
ante del	YONT"NL
anteil	W6O@_@/
anterior	WNQ>WO2
anterior .	[BPEQJ?
anticipación	OQbH;I6
anticipación .	QWSJFJ?
anticipación a	>GhONOF
anticipo	ZKfG7I?
antrag	;K?]G8a
antrag auf	9b9VZC1
anträge	IDNIIHa
anual	bGc9@@:
anual ¤	>Z[FRF:
anualidad	8JcMEMT
anulada	1=>>tD6
anulado	>F=FiFF
anwesend	;>CF?Cg
any	7LA<WpM
any branch	sLEA:=5
any day	:=NbTBB
any more	>LD;^<a
any of	:RKYWWE
any other	E=;MJa^
any post	caEA4GA
any time	DKL/PYW
anybody	Dp=S2;J
anyone	O8@M@hK
anyone who	K2KR=aS
anyth	LE;PT@Y
anyth .	-/EE[Bm
anyth and	E7@a;N^
anyway	HaRHAO>
anzahlung	x.6R)0+
ao	ABTd<KI
aoife	NOaRID<
août	J[QVQ>2
aparte	Y?PGUIC
apartment	?WWBMSK
apartment ⏎	NJaE?FQ
apellido	Q^DE<FG
aperta	VT@KDKW
aperti	QSBM@_B
apk	7[;F5I^
apologi	4FK^TGa
apotheke	?F>b9Z@
app	aLXMEJ>
app .	NNZa9MC
appareil	<_QKBHV
appartement	dH66Z:8
appeal	=G:"kMZ
appeal .	NTH?I[M
appear	W+B6VQ[
appear on	^6Q=aB3
appel	fDQ@JH;
appel de	lJAA=I>
appli	I^TDSa0
appli .	XN92=_I
appli after	@eKFEJA
appli to	aLK>I]9
applianc	AJDS3WX
applianc ⏎	8HGD;Y^
appliance	5f?>[@6
applicable	[XKMNL@
applicant	-<D[4Lr
applicant :	7>Ea1=h
application	FT>M,Ig
application for	hGJ2EEE
apply	BWRM7aF
apply .	1<cXMc?
apply again	]GC@@JX
apply for	SaUU/3=
apply from	P>CDK[Z
appoint	8=VJJFg
appoint my	;@KJJFh
appointment	73B1%T}
appointment .	C>KHEGd
appointment is	FFGIEHc
appointment on	C<KH;Jf
appointment ⏎	GDILHLa
approach	KaHLHLG
approv	7=CuETG
approv .	?6DUE[c
approv on	VSIV>HK
approv ¤	:@Kj<C9
approv ⏎	7JGmQ89
approval	J]DPOX9
appuntamento	JMMG<Ka
apr	N>:IJQ_
apr .	5HHYOBZ
apr jun	i@GBGH:
apr ¤	YHIWGE=
apr ⏎	VaA5RJE
apre	>TaL?J=
apreciada	N>TX<LW
apremio	cHHKGNH
april	IJQO@7d
april .	3UaQM8V
april :	+BE8qGb
april ;	b;HEEWF
april and	>;S/iYG
april at	@;YKMNe
april en	OPRLYM9
april if	9FVJEM^
april in	:4YEKaZ
april to	9DAX;Uf
april und	?S]KIMF
april your	AH[V3CV
april ¤	Z4KSF9P
april ⏎	>OQR-:g
aprile	AZX<?TL
aprile .	@[TE2EO
aprile e	MKaMFN@
aprile ⏎	DNRBT^;
aprobó	WE@EXJN
aprovechamo	F@[OYOL
aprovechamo para	F@[OYOL
aprè	]SROIL0
aprè la	dISM>LB
aprè le	8fMOPB2
apt	JNT?TKU
aquarium	SFB:PHV
aquarium .	RIH;DIW
aquí	aFTA4YH
aquí .	_R?H>a;
arbeid	HY<D]>K
arbeit	OV;T;IW
arbeitsprei	<aL7P>S
arbeitsvertrag	@h<>CIH
arch	J@FIVLa
are	UXJ>@HX
are .	JCUPN=Z
are a	DN?<O]R
are at	9]KJLZP
are chang	BG]>:Ea
are clos	K]YU@G7
are due	U2BR&3g
are entitl	6YLVCKZ
are free	3XMB<>_
are given	V@DA^CI
are giving	5QEHWKW
are going	<SGJIc:
are hereby	d9KI?JP
are in	P0Ma^C>
are includ	BQGB]W>
are kept	WUOEA<S
are no	8Y:9c8Q
are not	JIVPa3J
are now	^>]EBFJ
are on	T)^7T@]
are over	FbE>Y=:
are paid	WRE>S@N
are payable	W;QS3=P
are ready	QOJ6V;Y
are requir	TPCY8?O
are review	EGaOXN>
are send	::Sc>VJ
are sorry	8RJRZII
are still	EHVM^X/
are the	<8Z]@E]
are to	HGXg7E>
are up	Sj?LBJ7
are you	8VCG=b;
are your	YDX;LIS
are ¤	q>?3XL.
area	7EVV,_a
aren't	M]@CX>F
arequipa de	;I[GWLO
arequipa ⏎	aULJ2EJ
around	<HKEPGc
around .	WRPL?DR
arrang	aR?5=AX
arrange	G_>BRDO
arrangement	TE>BaS0
arrear	e-C[T="
arrear of	D?MNeI?
arrear ⏎	dKLCCMB
arrendamiento	AaRJRM8
arrendatario	@WTMVN=
arrest	@>IGDbV
arriba	GZMG5UN
arriendo	KaU@7E0
arriv	:BLiO"Q
arriv by	LAHP3D^
arriv on	7Q8XY6L
arriva	;KY]NBG
arrival	F1CX.7m
arrivata	S8OUZI6
arrive by	S8Ca8>C
arrive à	=cNBAEP
arrivera	D[SXDM>
arriverà	A<IYYK[
arrivé	8;H^aHT
arrêt	P7^GBAZ
arrêter	SIbQ7B:
art	OOX@CDP
art .	YO[GKJ9
article	^?UG@FR
artikel	J>TSA]?
artículo	=RZMRKD
as	Z1CEg<[
as a	E>RQfHC
as agre	NU>VD>K
as alway	G*baFCV
as at	B9E,0@s
as before	N%@7k:X
as ever	B=aLGFb
as it	S,QYN:Y
as long	AKW;X5^
as much	?aJH@EP
as normal	>;DALJi
as of	R@X6_X9
as on	D=LD]LR
as per	[MW6U=B
as request	I3?:oF7
as soon	PFXE<YO
as the	]PNX;Y0
as they	@>CBADj
as to	@aSHFNQ
as usual	T7CQ=@i
as we	RXSQ.>R
as well	P2ab@X<
as you	I68SgNP
as you've	LCBGcG=
as ⏎	iBJ6*ET
asamblea	RBMG?L^
asbl	UGWZ<M@
ascensor	a-M4X<W
asegurado	BSeGIF>
asegurado :	P@YLRNH
aseguradora	Kg?NNB8
ash	bDJB7PT
ashdown	>[HQQAR
ashgrove	]DGO;@U
ashworth	>fEM=]7
ashworth ⏎	CiERDK=
aside	D3@RTT^
ask	aRQSCI<
ask for	rDQD&J>
ask the	RZDXAH:
ask us	F<RUS<Y
asked	C4I>n)_
asked .	QQ@KWBH
asked for	J-<Fa6a
asked to	PQaBc@(
asked us	SO47SBX
asked you	9HN?jLC
asking	,B];k9Q
asking for	8L@@g?N
asks	RcZL27A
asks for	Va[F9D<
assembly	C>WIMV[
assessment	f)@CQFY
assessment :	S:KGVHd
assessment statement	[MNJ;LQ
assessment year	?CMWLLZ
assessment ⏎	b>GMJHH
assessor	B=J[BT_
asset	N@TIIK^
assicurata	GP<AIKc
assicurazione	Y^KD6IA
assicurazioni	O^J8E@Q
assicurazioni ⏎	<aAG?JY
assistant	HRC[@HR
assistenza	D_ULER4
association	U8RQWHJ
association ⏎	YDQLX9@
assunta	ZFFO>JU
assur	9Y>VTFM
assur :	IGI[VL<
assur shorthold	?]GHIMM
assuranc	OULOPX0
assurance	ILbKU=G
assureur	8cDKXJB
assuré	D_]FNG7
asunto	EVSK^@%
asunto :	AWTL^@%
así	:QRZd<(
así que	@[>Of@3
at	MMCC9Vj
at %	a_;J@N4
at .	Q9I7,>r
at :	U=P3C<p
at a	_^ZI+M:
at all	PI=A]NO
at am	LG?55Hk
at any	ZU53GRW
at december	<TW9?Bd
at home	KCO9=Oe
at it	YJL[=HG
at least	S@hGFLK
at maturity	SGXZ>H=
at midnight	8aDOE]8
at mine	2TWBBEf
at no	Q=S>;jB
at noon	TYQ;NY<
at once	R<AaSB2
at our	NaOQ)[;
at p	RDEG:YY
at pm	BFU,a1Z
at present	1cB<R?[
at reception	bTKF;V4
at sharp	M@IHJC_
at the	aJNMAGN
at this	@3=Fa^U
at work	BnIYEB+
at your	KK6[K7Z
at ¤	YBr7IH>
at ⏎	=1G?FBp
atelier	YaY80;F
atención a	K;WMXOX
atención al	P_OT9H7
atla	J:LXa3C
atm	:DDD?Ih
att	a5H:V=?
attach	aQIOH83
attach .	l@F6@C6
attend	M;6LFDh
attend .	>=I@MEd
attendiamo	fELB:KI
attendiamo il	fELB:KI
attendu	_?A@MCV
attention	:J_@9dJ
attest	KPF>^CC
attestation	,hDM3=R
attestation d'assurance	:aKGBEN
attestato	@h=DAI:
attiva	P^L>HW3
attiva dal	L[VHBD>
attivazione	J?@IP_K
attivo	Z:aFIIC
attorney	bM@7BXF
attract	e<C4K;L
attract a	aIJCWB>
au	LMJP>SX
au .	[8NSBSR
au avril	VB>JWWN
au comptoir	h>VG;I@
au delà	jc:A6>3
au dos	ZQVH=GN
au décembre	SO<Y;?S
au er	N9ZJAYQ
au février	B;I5;fZ
au guichet	]SVHGK=
au janvier	fITB;R>
au lieu	5UCQMbO
au mars	C4Y6a@Z
au moin	RPaJBK@
au même	?;QFYJX
au plus	VLVX2IB
au titre	;TNGaID
aubin	bDFDFJR
auch .	;F>Z=Kb
auch im	D:jE?J=
auction	OLNW;XE
auction on	N>HZ9EV
aucun	MU?EaN>
aucune démarche	KB<^PCW
auf	HFKlF]0
auf .	:SP>^@R
auf antrag	L?ZFKNZ
auf das	b<O]*E7
auf dem	cLFNF6F
auf der	IXNDaK8
auf einen	=LMD[ZB
auf einmal	lFHF>NE
auf ihr	+T=o8CE
auf ihre	aVLQAC6
auf ihrem	;>@h>X@
auf sie	Y9S@D^<
auf unbestimmte	V@ZMPMD
auf unserem	pG:A9IH
auf wunsch	@X@CHTY
auf ¤	IRcF>J4
auf ⏎	N:@^JEK
aufenthaltserlaubni	?n=IGH7
aufhören	QTWH8FN
auftrag	a?F5NRP
aug	>XJ7?8_
auguri	7OUIVMY
august	>@F@U*t
august .	.CQNX6e
august :	WKO=]F;
august and	PM;VXCJ
august at	4Xa@aIR
august or	aAaJ@J=
august ⏎	E@;<A;q
augustu	M6Z^:E;
augustu ¤	L@H^=FC
aula	<;C=NDg
aunt	2MVa3;^
auntie	U_I6L7D
auparavant votre	ICdOIMA
auprè	UIUMUM>
auprè de	TIUMVM>
aura	ODXAT7R
aura lieu	U=SDX:Q
aurora	B=K=:_]
aus	>[IXQNF
aus .	9f9Y;>V
aus :	;CHi>ID
aus dem	M3g>RFF
aus den	TZNLBN@
aus der	RDS9Y@L
aus und	CMXG]L:
ausgabe	:Ye:OE:
ausgeführt	cLOICJN
ausgeglichen	WH:<aGE
ausgenommen	JaF@=L>
ausgestellt	5j;577M
ausgestellt ⏎	FcFHHD=
ausgleich	kEHBBJ:
aushang	H]:A@>U
auslagen	hKIIAKL
ausländerbehörde	?l?IHJ8
ausländerbehörde ⏎	BhCKHJ<
australia	7OOV@ZN
australia day	B<RFFaQ
austritt	5L_CRDW
auswei	LTX:0?S
auszahlung	"-2~%O(
auszahlung ⏎	:@EfBC?
auszug	IPON:LZ
auszug aus	V^MKAM>
author	9CKaCOa
authoris	=ZRBTEQ
authority	Bg>UD@M
authority of	EAFXALb
auto	MIT6d8M
auto debit	7ELJiJE
auto loan	e?E7LEK
auto renew	OSMBR7K
auto renewal	=4dD^<2
auto ⏎	Ca;8>Ea
autohau	Nj5/L7>
autolinee	V]DD;A?
automatic	9TO<aMM
automatic renewal	?a:H8Ga
automatically	J:mQP=E
automatically .	DQ_<I@M
automatically for	?<hNJMH
automatically on	H;aD^G1
automatically unles	TBaNEOG
automatico	-4pXaB/
automatico .	:V[J_M=
automatique	I6ZBcG>
automatiquement	G?H[6Ec
automatisch	aMZ6+X8
automatische	>ZF;aBO
automatische incasso	D5F>fCT
automática	5CjGICE
automática .	?OZKCIQ
automática por	A=fNKMH
automáticamente	WLNLWM?
automáticamente por	W<RLXMA
automático	<;cDcH9
autopay	3N3%w+V
autopay schedul	.ELCs8>
autr	O;QGZUH
autre	gSLI;I6
autre avis	fCGKEM?
autumn	DLT]R:J
aux	<DPEIKi
aux même	A9XGBLa
aux parent	IFSK^J@
außer	<4MA;Dm
av	dT8P;AS
av .	cW<B1EW
available	VYC4_H/
avant	NFS<7Z[
avant .	=^?DaBR
avant cette	T^KMEM>
avant l'échéance	U;aNILA
avant la	I:kJ>J?
avant le	QEN@'Yb
avanti	PFiH1I7
ave	JUDM:A[
avec la	QV8GWa<
avec le	__AF7FI
avec nos	4X_IBJF
avec nous	?BYLaJ?
avec un	VR_H@D8
average	;UUU5=^
avere	EQY>SIR
avesse	YE>LZOL
avez	RGUGaH>
avez jusqu'au	bDN<?AY
aviez	<CIVaKA
avis	d3N<*=h
avis aux	9Q>FHFi
avis d'échéance	kMS92G8
avis de	];QPIJN
avisa	SRBW=LX
avisando	V<aLGMB
avisando con	V<aLGMB
avise	BOLD?Fa
aviso	['O6RKb
aviso a	BCAIDFb
aviso de	a>YBODC
avoid	Q@d2<e2
avoid a	L;>IWa=
avoir	=MGaUB9
avon	6N;QQ?c
avon bien	8V;MSIV
avril	KMZQ6GV
avril ⏎	aI]<.TL
avrà	SORGSJ@
avviene	<[OI_MD
avvisare	;RaLGJC
avvisi	IS<@=@e
avvisiamo	X@MHBMY
avviso	eMC5G?N
avviso del	_QNE;F?
avviso ⏎	U@CJFI_
avíseno	42jCCCT
award	#V=wAIG
award you	2=LeZ@G
award ⏎	<BMdDLM
away	NH;6N[Z
away .	RX3OFER
away from	N@I<]SR
away on	YaFD8?E
axs	aWMM?KI
ayuda	C:M]<AW
ayuntamiento	[Y>W<=D
ayuntamiento de	[Z?W<=B
az	VX?IPC<
az .	LUEAZG>
az sint	ZHGV@MH
azienda	b;C@7AX
azul	O8_CNIW
aïssatou	TTMS?JE
año	IAePEHI
año .	KMbWHE%
año más	JLcKCL9
año salvo	OAAJSLb
año y	RVRL@MI
año ⏎	V9YCUIA
años	?ZMEMZM
años de	SQCKSW@
años ⏎	8VTDJ]M
b	O^;<>Db
b :	NIG513d
b b	:aRBYT4
b c	We@FAG8
b f	9KI=aIZ
b is	XQE[AF8
b v	:RQYKIS
b ¤	b;MW;@<
b ⏎	RZ>GG:a
baby	FMD[)Ba
baby is	PDC=@<^
bacheca	=WO@:?[
bachelor	FCNLLLa
back	8L;dMPZ
back !	IZ<;]P@
back .	Q_DMKL<
back :	;2@<a^Y
back and	;NEMSTZ
back at	CWN_X<9
back by	]KVR,PC
back for	Oa7N9IQ
back from	8ZNBDZD
back in	SPFER6W
back into	TUGX?BA
back of	X7FU=<d
back on	D9Sc=NU
back or	PQY?HJN
back the	A^5i56<
back to	AW;~,->
back with	UIFS?<X
back ¤	h<EJL=6
backup	JAaGTBT
bacs	@CFc=KO
bad	=MMFN]S
badge	0iCIWK;
badge .	DgDC>Y2
bag	,ZHWVa5
baggage	;?HX>R^
bagno	GSO;3_P
bags	L<6P)Te
bahnhofstrasse	CBRJaND
bail	BhV7+;D
bail en	CaOMIL=
bailiff	XWIF<Z;
bailleur	=gGEAF;
baja	H4b8^@I
baja .	JNJFaB<
baja ⏎	WARL4L]
bajo	?5NYaIM
bakery	OTHX;ZA
bakfiet	PbFD?D<
bakker	XI@GN>Z
bakker ⏎	F<GTUG^
bal	Td@F1?A
balanc	hBK71RL
balanc payment	^ON<9KS
balance	JN?3a;W
balance .	5OEFe4U
balance :	6]C2t7%
balance at	RZR>9A[
balance brought	NFL_QK<
balance by	dGLCMI?
balance due	jEL3;FR
balance forward	8BWCUC_
balance in	R=HEMJa
balance is	d6CNXC/
balance nil	9FNDlN<
balance of	iNK@@P*
balance on	:FD-O;n
balance owing	eNLKKN?
balance ¤	T3CLFCa
balance ⏎	O7F(>Cq
balcony	]@IH<[B
bald	KWNAXI>
balie	Z[B=3CS
balie .	YZQACI>
ball	^9KE7Ab
ballarat	EFS>J^R
ballot	?/D83?r
banca	E4HP[XU
bancaire	=^EZSD9
bancaria	J:Z<]E<
bancario	hMNL9ON
banco	[RKD@AU
banco el	McZ69HL
banco nos	^D8D]NF
bancomat	4AL@kFI
bancontact	=WVP^C9
band	PK>@VLP
bank	O=7dRPK
bank .	KT:aY:6
bank :	NZGTQ=5
bank account	%2Zlg@.
bank by	C>Em:O=
bank can	LGMaAJC
bank detail	R@BeHU,
bank holiday	@QTb:DF
bank ltd	=?NPVJa
bank on	l,G>P@0
bank sent	l@AA:GD
bank terrace	YVJB>X<
bank transfer	W;B^IR.
bank will	^;D63c6
bank ⏎	-aEM>]Y
banksia	JBHIaB>
bankverbindung	EB<GbEB
banque	OQ@LQDU
baobab	_JDGS>7
bar	HSG@n<;
bar .	P:KH>Ba
bar erhalten	1?K8oG@
bar ⏎	GUTDY:G
barca	P]QD:D3
barcode	VAHLGa?
bari	J:ZY?BT
bari ⏎	Q>[ZBEB
barn	XV</Fb/
barn ⏎	N?LB[[=
barra	T=Pa>IB
barrier	D]GCX?M
barrière	DaRJHI>
bas	UZQNIB7
base	]<O[*IK
base ⏎	V;N]?F9
based	X=X;?I_
basi	SHU?RVF
basic	2PMt"8K
basic pay	BHNaDKG
basin	BaE@^JI
basisschool	e=?94=]
basisschool de	e=?94=]
basta	ZXX:8Q.
basta una	PTPG<Y>
bastano	>SNG@aM
bastien	Ja=JUF=
basura	c?CEPI@
batch	V5CY=TY
bateau	KXQLTN@
batteri	U_?F:>L
battery	SLQ;:VQ
bay	GNQBU6W
bay ⏎	>H]GOHV
baz	b?J?MS9
bb	?EFE^GK
be	TZ;XIFN
be a	MaDF:=R
be able	Wa>A7S>
be added	MEJaCKD
be at	D9R[;9d
be auto	?MVJ_M@
be back	M2?UV7c
be bill	Q]Y49AQ
be cancell	vQ-0%EB
be carri	BXD?BD[
be charg	?Qd(b8>
be claim	EUG<gL=
be clear	jELA>HA
be clos	C;VHPDc
be collect	M7RXZ<N
be credit	D.DeG=S
be cut	aELHKGI
be debit	15I7yH7
be delet	8_@@<b;
be deliver	8JDM4Za
be disconnect	J[Q?]?5
be empty	5oDFBD3
be extend	BXaHIM<
be given	aUAO6P>
be grateful	p9F:AE<
be hand	aFFA4=[
be held	Z9S;CRT
be here	^@B?AEa
be in	X6R_FAJ
be issu	K4QaRB;
be kept	RJL?XCW
be levi	JCJEHKa
be lodg	oC@L:@7
be look	Ph@HJJ7
be made	IF>eX>1
be mail	R*<]Z>T
be no	3EYX>?d
be oblig	gDL=GGE
be off	1JO@<7n
be offer	KcAEBBK
be on	?S6PLVX
be out	3RB857k
be paid	g+At"F-
be pick	A8WZGHc
be post	B:ScWA4
be put	bV;T%Y/
be read	[?U?PIQ
be receiv	cCGGAW?
be refund	8.XeNBF
be releas	?9Bb]EJ
be renew	6K_7Y8P
be replac	>KXFDF_
be return	9SQaNFM
be seen	;HB]LRS
be sent	^BQ^C?A
be settl	e@J?8Y>
be shut	=?NHFIj
be sold	UIWF>a<
be suspend	XGMC@]9
be switch	>X?ASDW
be taken	?LP"qBL
be test	K_LNMK@
be the	KTXE>KQ
be there	44E_XAa
be used	&i74NFV
be with	O"acI-O
be your	NgBBMD7
be ¤	BU@/XO]
bea	[9NWU@:
beach	]XK:05R
beachten	H]ZIDG;
beacon	;MK=QA_
beagle	Ij>H1GG
beagle mix	LbOKCI=
bean	5PO5+Wa
beantragen	SZT<26E
beantragen .	Td/C;<O
beantragen sie	DgALFM;
bear	XGE58]M
beat	A7W>fU5
beatriz	[bB>NE7
because	J[[aPI%
because of	=PFf-[B
because the	a_CEQ=2
because you	74XVgEQ
because your	Ke@]0B1
beck	S]FDYG>
becom	>aVP8W<
become	MRGI?VR
bed	ORF[9TE
bedankt	:,E9R?n
bedankt voor	;7A=ZEc
bedarf	IdGJ=LB
bedd	:]JCaX5
bedenktijd	UX>HGZC
bedrag	T?=aU:B
bedrag :	9cN;EK[
bedrag af	?:XI^KP
bedrag binnen	jNLM<OL
bedrag over	OKDa>JG
bedrag staat	:DDg?KB
bedrag uiterlijk	]CCV;HA
bedrag ¤	<4@Vj:7
bedrag ⏎	P;HVXD?
bedragen	JXWV>NH
bedroom	<9>=Fea
bee	G?ZGMC]
been	FV4GhRB
been a	9I?NZTQ
been approv	_NCJL@F
been award	5@MoAF;
been cancell	6>aVaK@
been grant	DjJY:K4
been in	a7DF^D7
been made	g@HDBDQ
been offer	S:LE?@f
been on	[[RJEI;
been paid	_H@PN?C
been receiv	b=a;5a.
been renew	OI5>VBb
been select	BGMBFe?
been taken	6BI^ZEX
been told	HMF>ZGV
been withdrawn	;BMYcJ3
beenden	_:WK>IA
beendet	@E??hF:
bees	XGM[9EM
before	_QK;<f9
before .	S+?PbIa
before and	=8ACad9
before april	C<<1U;n
before dec	JJM[?UG
before december	Qb?>COD
before departure	>CL>iEA
before feb	IUH@A]E
before february	N.MK?s:
before i	mQA>24;
before it	CVYCWV&
before january	L@]J5^J
before june	G_TG<D;
before march	QUOB*a@
before midnight	DMJ@Qc<
before or	ONB?EUR
before september	AAeXCI8
before th	R=_JDJN
before that	7wG;O:"
before the	]KW69RK
before then	an"-76Q
before to	WAF>=TY
before we	O9TaMQ,
before you	f0NAS1S
before your	>S^RaD-
before ⏎	]WA@1WC
beforehand	C__8U3F
beforehand .	>I]<b@S
befristet	8j:BAEN
began	E_K8R:R
began on	:OPGB@b
begin	UF0LGMX
begin .	W5>]XBA
begin :	NZG>9HR
begin february	f=X@==B
begin march	WVIY>A?
begin on	3A3Q0af
beginn	SUD9F/[
beginn :	Z;>M:@c
beginn balance	:DK@>Lg
beginn uhr	@dVICF4
beginn ⏎	<cXBVG:
beginner	KT?QPQK
beginnt	@WDLQVR
beginnt am	>^>BCYV
begint	cJMG<IJ
begleichen	y=I41@6
begleichen .	_JW@DKH
beglichen	@U:ObH2
beglichen .	<R?CcL:
begonnen	<8aFNJW
begun	-MGZc@6
behalten	5_QS6ER
behalve	G<XKZLM
behandlung	W<=:XEN
behind	dL9=?TI
behind .	f9DAMI>
behind the	<<>PN_a
bei	aJJKJHH
bei .	RPbJ6EM
bei der	<ICbVDL
bei mir	X^:L7HP
bei uns	YSJKU>>
bei zahlung	hFIF@GH
bei zahlungsverzug	dJ?NGOM
beiliegendem	lG>IBME
beim	T^J1ADQ
being	WWO[9:G
being a	a3ZEV??
beitrag	]ES)U=H
beitrag für	cU>JOJ@
beitrag von	kBFF:GC
beitrag ¤	KUR:XDA
beitragsnummer	cBH9UD8
beitragsnummer ⏎	cBH9UD8
beitragsrechnung	a>=>WGA
beitragsservice	cBH9UD8
beiträge	_JN7aI/
bekannt	GWAWXL@
bekannten	aONLBNM
bekannten konto	aONLBNM
bekommen	NLGc*/O
bel ons	O];RNW8
belastingdienst	aDKS9KF
belastingen	XFQ@SGF
belastingkantoor	O>D_8DA
belastingkantoor oost	L@H^=FC
beleg	K1D1_Hc
belege	aDBOPK;
believe	R^MVDH3
believe it's	FaJMMJ<
belkacem	Ba:G@HP
bell	IY>PG4[
bell fête	]XKNBN?
bell ⏎	IUG?WKS
belle	9EUWYMD
bellerive	Be@GOH>
belong	WWJKKG?
belong to	VXJKLG@
below	M<ZFKaO
below .	XPS5Ba1
belt	GMVX@EN
ben	R2VZJ;O
benali	aCND6>[
benali ⏎	_VS@BI;
bene	HaVW8H1
beneficiario	RM;GUMa
beneficiary	<IIa@D[
benefit	9H/lH,W
benefit statement	ACLJFKb
benefit was	aFNQ9M8
benefit ¤	59Dn:?P
benefit ⏎	P=EX0Ga
benhaddou	IbADBCF
bent	W/8HaTW
bent u	J9HA]G]
berechnen	iL91=@Q
berechnen .	^R>5>CT
berechnet	CEEW<Od
berechnet .	CEEW<Od
bereit	L;CLZ[J
bergen	?CZEAM]
bergsig	iJ>;68N
bernasconi	^TM?ME5
bernasconi ⏎	SMRFVL<
bernd	F]]G@H>
beroep	gHLH<NF
berth	QMa0T6E
berth licence	SS]G;FF
bescheid	a?KeB:%
bescheid über	LDGeAE;
beschlossen	k<EM5>2
besluit	B_>CZHO
beso	X6IAWCU
besoin	ZG^R9AB
besoin de	Y<^VBG:
besprochen	VFMW<GD
best	CS?aG<U
best wish	4UDXHF]
beste	=UGP[DT
beste bewoner	;=@?>a^
beste klant	N>ZFWK@
beste meneer	=d8P@?_
beste mevrouw	A[NWK>I
beste ouder	U<XE:IT
beste wensen	9VXJFKO
besteht	KWVJRM<
besteld	<5Ik2;E
bestellen	G4T<Gd=
bestellt	J,Xp,:2
bestellt ⏎	?AFf;A8
bestellung	8?>dAE_
besten	O;O?bG5
besten dank	JBUDaH;
bestuur	T7cBDGO
bestätigen	8D46lCU
betaal	oGT9=@5
betaal je	LPZFRE<
betaald	WW.k0-;
betaald .	]L7XCBM
betaald op	EN=g=>6
betaaldatum	U<@YM?<
betaalde	5WFaaFC
betaalt	VT<(XA_
betaalt u	aP7:CGf
betaaltermijn	iFJE=CH
betaalwijze	4FKGlHK
betaalwijze automatische	5HKJjIM
betal	VHPNVA+
betal :	N?JaCLC
betal uit	dJDLGNH
betal ⏎	bEIJGKF
betala	jBF49?@
betalen	i#?,]C;
betalen .	U;HCaFO
betalen :	QHC:aKD
betalen in	cJMF?LL
betalen voor	:>H:m@F
betalen vóór	n@FA3AB
betalen ¤	WINMM@D
beth	aSD:;9U
betrag	Z:>BiD2
betrag bis	jEGN7I:
betrag eur	]AG@KGR
betrag wird	/>ONmG;
betrag zu	dKIH>LH
betrag ¤	.FB<q[C
betrag ⏎	Z>DJKIQ
betreff	>OP8a=G
betreff :	>OP8a=G
betreft	F?R?aAO
betreft :	A:T@]@R
betrieb	@LGW,1b
betriebskostenabrechnung	>>ObVH9
betrifft	G;RSaJ:
beträge	NC@M_LC
beträgt	aF@TVB%
beträgt ¤	NU@[NG<
better	N_QHI3N
between	75GV#Rw
between am	:BS=>Al
between and	G#XSD9j
between february	4H:><Of
between january	<9J>?Xa
between march	F?IZAZH
between november	<QYeAH<
beur	9EVdAID
beurt	<@OAE@_
bev	M=K:O>a
bewaar	9SKQ]IY
bewohnerparkauswei	AfCGED:
bewoner	;T48H^Z
bewoner van	J8:EWZa
bewoner ⏎	AZKF>DT
beyond	M|F028'
beyond the	YgF=DG8
bezahlen	c?J1J[5
bezahlen .	eJLE?L@
bezahlt	OQJaM>A
bezahlt .	AVKV5Ia
bezahlt am	WUH4SG6
bezahlt mit	8DMbWHA
bezahlt ⏎	[aG82IU
bezirksschornsteinfeger	[GEG8Ha
bezorg	HNV^?D:
bezorgd .	aMKMFNK
bezwaar	K>NMWIV
bezwaar maken	W@A@RKZ
beëindigd	bH@BSJF
beëindigd .	]H@DXKF
bianca	DUU?UFK
biblioteca	@;+RF9r
biblioteca civica	N=DQKIa
bibliotheek	>VFAR4b
bibliothèque	FY?FBOW
bici	XH;GVKT
bicycle	7NB_?DX
bien	BBKRc7R
bien reçu	8U;UWIJ
bien vouloir	nC@G5KA
bientôt	FVU=STA
bientôt ⏎	G7PIVVV
big	FV=HPWH
bij	ZN:?CJc
bij .	]SO@>KN
bij de	a^99R:E
bij een	bTDLDNC
bij laattijdige	[FVJ<NI
bij te	h;==.XX
bij u	aSFE8I[
bijdrage	^WNL2=M
bijlage	NVXNCN@
bijna	5aZD@EG
bijna op	DaPJHI?
bike	9a+IdHO
bilbao	FQR>^A@
bill	N@II^FK
bill :	G_<QR<P
bill date	l;<'FCJ
bill for	k@D<MR-
bill is	L7C0WD]
bill no	E>H<iKI
bill number	jHKE8LI
bill of	72AY]VT
bill period	gIN>4MO
bill to	R/R+VMV
bill you	:^Z=UB?
bill ¤	P:YLCF]
bill ⏎	=/Of29n
billet	SG@TN;U
bin	AE<@_;c
bin .	;YB[^M?
binnen	aHJPJOE
binnen dagen	aNPJJS9
binnen de	W<SHYLC
binnen drie	E:bXRIC
binnen een	UMKK@MW
binnen eine	bIRBAGF
binnen tagen	_QNAJT7
binnen twee	EWUXAM=
binnen zes	@>YC]LV
binnen zijn	W=PMGZB
binnen zwei	]DVUCD<
bins	a9I:L9[
biology	@DOIIMd
birch	QFM@F^8
birchmount	UAH:aFR
bird	8*RM@mK
birth	FUI@8Gc
birth :	<TKFDG[
birth certificate	_7LIAJa
birthday	P[P23LL
bis	IUYB3ZN
bis .	HKKH2Qb
bis :	5jK[H5>
bis beantragen	ORaA@<5
bis bei	Y9T>TF8
bis dahin	gQC?TF+
bis einschließlich	LTcW:D8
bis ende	fGM?OC?
bis freitag	e1[K@CD
bis längsten	iKBCCMG
bis uhr	<IL8KT_
bis und	LQaLGL:
bis zeit	]@A?9I_
bis zu	8:F@Bk:
bis zum	T@Y>4]M
bis ⏎	*iR/UNS
biscuit	B]K-YKK
biscuit .	G:JIDY]
biscuit beagle	ObMK@J;
biscuit's	KDMDe@:
bise	bHV>6?O
bise ⏎	^<RB>FV
bisher	N2LZKES
bisogno	VXQH6K=
bist	6ZWDaG6
bit	AWOUU6K
bit of	AaQZIJ;
bite	p?I@6C:
bits	WWVEGQ5
bitte	OVA+?Hm
bitte an	>bMTAM<
bitte bis	iLK"=7Q
bitte den	<gHH>MI
bitte die	Q>]GCLW
bitte geben	VFHJ?M[
bitte nicht	9=J;rG9
bitte schriftlich	D8aWILN
bitte sorgen	YCCA?Ja
bitte vorher	[XHHFM@
bitte zahlen	P@D-1]]
bitte überweisen	q7=0SA0
bitten	a3?+R>X
bitten sie	nBF7=I=
bitten um	M8B:RB^
bizum	c3<VL>9
bj	DdB9R7;
black	MFM=B7f
blad	YPIG>IZ
blanca	@9DcNBR
blanket	ARLU_H9
blatt	9_F?8Ha
blazer	TBJU8[A
bleiben	3SHQF7c
bleibt	O#fQC?[
bleibt bis	MASA=G^
bleibt die	C;PC[HV
bles	J2E1ab5
bles you	K6J7Za@
bless	8CE=RdP
blick	>QOM]MG
blijft	M/a6GRa
blijft betal	fJCLFNH
blijft het	_?ZLGHD
blijft zo	@aTLEIC
blijven	9fF9L9O
blk	BJaA]D@
block	[JJ6WTH
blood	<KA708r
blood pressure	USLI<KW
blood test	E<JHJLa
bloqué	B:]NLMZ
blowout	?AF@Cf>
blue	OOJRE;W
blue badge	9P@=UCa
bluff	?VKF?aQ
board	HF6MJW[
board of	RTO4,6[
board ⏎	<AAZ6>c
boat	]X76ZS)
bocciofila	Td8F9EG
bodega	>TWD>a;
body	^BF9[VA
body corporate	eBH?WC8
boek	HA;;VDc
boer	?OGW?WV
boete	Va>;S?3
bogotá	VPMU6DU
bogotá d	;QPX@LX
boiler	=cE3I@U
boiler service	CkH<VI-
boiler ⏎	[GFI:QQ
bois	YA;WOU;
boise	VEY@IGV
boleta	YJH@W@:
bolletta	Y2CCYA>
bolletta n	S@>@^GD
bollettino	s)Q@<BK
bollettino allegato	t==G2DE
bollo	cZVD/F8
bollo ¤	nIJH4HK
bologna	7XQDAGa
bon	9LEQWaD
bon de	DVBb-Q9
bon pour	IAFJCaB
bon ⏎	?>D0jO<
bond	AUGe9LJ
bond matur	:XZXCG9
bonificación	YSUF:JG
bonifico	_1DXF8L
bonifico entro	^JCU7IJ
bonifico ⏎	aBIV9G@
bonjour	>_F[=2T
bonjour inès	LQCXTE@
bonjour m	O^@X=AR
bonjour madame	K[9U;DS
bonjour mme	P;IO;Ua
bonjour monsieur	8Q_R0C]
bonjour ⏎	:QLEZA[
bonne	J<PR1Md
bonne année	T>QM7>^
bono	<f6L?=@
bonu	H3DeKUZ
book	FE)7V^X
book .	_J;>9;f
book :	a@KCEDM
book a	7SJEBg<
book before	4;AD@iT
book by	*U@5?x.
book for	WI@UN'V
book on	i[>N2:7
book the	TT<I9[G
book with	A8VF@Pd
book ⏎	@NAFV1a
booking	Gd@C@a:
bookkeep	[SG;PIC
booster	R0X7FU]
boot	OTCP>YM
booth	aLRECR9
borgo	JHLZH>P
borgo ⏎	@CQ[AIW
born	?9>_5Oi
born may	6@HEU][
born on	A;NJENh
born ⏎	KHDa9DY
borough	DQDQ^=L
borough council	Q?KQRKR
borrow	HN62dML
borrower	Q4B7P>^
borrower :	O:E?^EN
boréal	XXQG=KH
bos	5SJBgD<
bote	;SWC=HT
both	eK;V"@V
both keys	@gEJLM@
bottl	74ZRY]J
bottle	9BCY=ZW
bottom	>g[DT=,
bought	C}/"/5J
boulangerie	8BRNP[V
bounce	hV>B2@H
bourg	YBVM?LT
bout	@DSZTES
bout de	K;SHWHV
bowl	H]E3SGM
bowl club	SW?>Q5L
box	4X[CJ[N
box .	Pe=6P:4
box :	TIR4b?6
box is	5Oa@bD3
box office	VEXV>[=
box ⏎	T@_8PTG
boxe	1OG;aRV
boxe ⏎	IE>B^QP
boxing	a>IG<[=
boy	Z?IBZAK
boîte	USa<0?I
boîte à	PaTC<HB
bp	B4SFQGe
bpay	[AJ<VHC
brake	>QL:XD^
brake pads	BCM<[FZ
bram	cJ9AY?8
bramble	UY?A8?V
branch .	Q>YFTXF
branch ⏎	U@BLb1G
brand	J<^Z8EW
brandl	dS6=7GW
brandl ⏎	Z[BC=LS
brandt	eRAC2/[
brandt annika	QVKK@JV
brandt rawcliffe	WXUL39P
brandt ⏎	^]=JB;E
bras	?DMDBHe
brauchen	6CcSQPN
brauchen nicht	6NTN]KK
brauchen sie	<>]U=Ga
brauchen wir	RKYE;KR
braucht	UdELEL5
bravo	MWL]4BM
breach	LG<ZFL]
break	NG_IXO5
break the	D3jLMM=
breakdown	?eLWLD/
breakdown cover	H[DGYH9
breakfast	SK5KR:[
breda	aBaE?J;
bremen	EBE[;;_
bremsbeläge	OFMFZJ>
brendan	a@I?QHF
brendan's	IDL@XIW
brest	XeJH5K:
brest le	]cCI5K:
brian	SaOMQK8
bridge	S<>;T?a
bridge street	_9HHCSO
bridge ⏎	X>HBYBR
bridget	FXFTP=P
brief	APQGaCL
brief .	C8PJULa
brief of	AAfNMNL
brief van	H@^LTMF
briefje	B>aG=G]
briefkasten	?SNZFFI
bright	M<GNLDb
brightwater	B[FK;FX
brightwell	]XV:9LE
brigid's	8]HCAC[
bring	W<:NMG]
bring a	H?FXDB_
bring glov	?SUMETO
bring it	PHJYK9S
bring the	e?OK,SM
bring this	IAB=.dV
bring your	aU73HNI
bring ¤	G>KACDc
bringen	X[=DRLI
bristol	>RHANZY
broadband	=Qe9VIE
broadband ⏎	?VZ?R;R
broken	G6N]=^J
broker	]W42ERH
broker ⏎	NaBAQB9
bronwen	<KKZEF^
bronwyn	A[AKL@W
brother	a-</WEU
brought	M>MKDV[
brought forward	S<CXEBT
brown	U[Q:7?O
brown bin	aVS;:?N
bruno	D^C?[AG
brut	0RRk:H9
bruto	-HDr5A2
brutto	T44hI64
bs	J^L??FV
btw	a@VEP77
btw %	b:H:M6?
buche	Y2QYK>G
buche cm	R=CZ:AL
buchen	L&Z*j2A
buchen wir	C*a:c@L
buchung	[=D:6E_
budget	J=CLcEM
buena	a?ZU=J:
buena tard	Y=UWAM?
build	9fIML.O
build society	3_KTW3N
builder	9EAC?@l
building	<WTVUF4
buiten	LHI>JVa
bukit	8PGG^G_
bulletin	GK<bE?W
bulletin de	ACRj>H8
bundle	8DUE]@a
buon	Q6FU^FK
buon anno	Q9GWVHQ
buona lettura	>NOCFKa
buongiorno	UJO?RDM
buongiorno sig	S:[GTJ@
buono	0nZ?8;I
bureau	CM=Ta3W
buren	S44a<Da
burgerzaken	HaGKGME
burgerzaken ⏎	HaGKGME
burgo	<MSIWHW
burial	lV:*M;-
burn	GM>;XaJ
burofax	P>]LAMW
burofax con	Z?^LFNC
bursar	aD[PDA9
bursar's	GLGS_F4
bursar's office	GLGS_F4
bursary	.OOuU>1
bursary of	8YHfDI=
burst	7<Aa?Ee
bus	YRP'B;Z
bus .	IM[C;FS
buse	D18794u
busines	UH]b)VC
busines days	j4_HDM:
busines on	[8EWAIJ
busta	]=>a7G<
busy	ShCA:C:
but	rT;A";X
but i	eUDF:HV
but not	^TFH<JN
but only	>ZELH@U
but the	iNG54?J
but you	^ZBB.CU
but your	KaJAYI<
button	gCD?9?S
buy	<W6L/s/
buy now	W=FCBa=
buy the	TXTLDR:
buyer	-6BEUb[
buying	?gO=>V7
bv	[YAU?X1
bv ⏎	Zc@Q9F>
by	_>Ma=QN
by .	m87a,5M
by :	^aKBI8:
by a	9EdVLMN
by am	8<F<Pa_
by and	O5QUVQC
by apr	O@ME=Id
by april	j]:L"BF
by august	D)adK<I
by bank	M@F]LU6
by card	=-@Ci1a
by check	UKMAVK<
by cheque	P]<Y,CM
by close	bPDS<A5
by dec	i'@e.&H
by december	D87i0Q[
by direct	"]P:y=C
by email	M<W]WL<
by feb	^HHOBX.
by february	e"PH"ak
by fri	b8R<89U
by friday	^4KB;G[
by giving	L^LIGJ9
by itself	MDK9Y:_
by jan	k9CSBS3
by january	f"aMBXH
by july	?_;^6?N
by june	PJV[*5S
by law	;V<:?Ce
by mail	PfEHFJ:
by mar	MNWE7IY
by march	SLaE"PZ
by may	bf@G"G:
by midnight	_?NCDc9
by monday	fRVCG@4
by noon	=M>:>aX
by notice	I=aONLG
by nov	C=CY;ZS
by november	MdR>.3O
by october	SAHT;?X
by or	rMG<.?>
by our	TDQCV@M
by paying	o;FC>C>
by phone	aATK6:T
by please	jHLI<D<
by pm	SMP6X<Q
by post	VKT;::Y
by sat	jEGEF=>
by st	A;EA^Ca
by sunday	_CM?BMM
by th	bCNQ0SE
by that	XWW:4CO
by the	_6QGF?[
by then	llN&"6-
by thursday	a7_B;EH
by to	hHLC:A<
by transfer	ADHX:W]
by tuesday	I?^TGIL
by upi	DAHDdH>
by us	:aROXDK
by visa	;?L?iF:
by wednesday	c>TDH@L
by you	h_D&D6F
by your	A>GSl?>
by ¤	ULTc9C/
by ⏎	_;9XWE6
bénéficiaire	<CEc?a=
büro	bTS=:BC
c	GSBKM:d
c .	OZOFB?R
c a	H=YM>[Y
c goes	RIH;DIW
c o	[=TEMJP
c reihe	BP=D[LQ
c ⏎	BYFX:0a
c'est	WSL4OIQ
c'est le	aZ>BRGC
c'è	BJU=WCX
ca	1Q4_ZOQ
ca .	;I@BAa_
ca ⏎	OaGFCED
cabane	JBOF?aJ
cabin	Z>L>=TV
cabinet	_3IDKCT
cable	CXH:aBG
cactu	aCPa5F8
cad	]PUK<E@
cada	JBDaCB_
cada año	FF?NINd
cada tres	@SUMXOJ
cadeau	4qG1MO*
caduca	=v.80V8
caduca :	=gDEAF@
caduca el	Ho6=7[(
caducidad	9m?C8E:
caffè	T.I@ZST
café	5OWW:ZM
caisse	<PJcMHG
caisse d'allocation	N@EV:CY
caisse de	5CHl<D=
caja	8MLbB8Z
caja de	S7@bRJ6
caja del	3ZIF4<g
cake	F?OKM>a
cake .	b>E>WP5
cake ⏎	HQFZD7[
caldaia	E]P=ILJ
calder	6QFCH[c
caldera	4H]W[C<
calendar	MHUJA2d
calendar month	aRU@EK9
calendar year	ZIPR?JL
calendario	a2RU;IN
call	IZ;65_^
call .	<IDeN;P
call at	Y@KJKA^
call for	[P?BUAL
call in	d@V>@V=
call me	:gB>@]7
call on	X@O4=Ca
call or	LW[IJK<
call out	r?G@H62
call the	B>Z7c?N
call to	LHKQY?R
call us	OW95"3l
calle	;HARDPl
calle olmo	9U?YKAd
calloway	NdD78AU
calloway county	AdF?DGU
callum	OKM)Q5h
callum ⏎	WUK8B?^
calma	?Y^JAM>
calor	;VODU?Y
cambia	NPCaNAK
cambia .	;?XUVJR
cambiare	aMDMION
cambiato	?8dYUM;
cambio	KAL4f<J
cambio de	YIH;WAE
came	NR@ha""
came back	a7?Z:<7
came in	F6I,u>7
came to	eKIO=?J
came up	8UKeCCA
camera	S.A4F[a
cami	P4G[a8>
camp	eFP1EGR
camp ⏎	^@HESPE
campo	l?LGEF7
can apply	WaGGFJ<
can ask	[RGKXH5
can be	<a7TCYC
can change	<26EQDl
can come	I:=ZFB]
can do	Eb;B;]E
can get	4JI7[Aa
can give	N<YA?R[
can go	BY/aUYE
can have	KA9]AQY
can i	a=ZHBDC
can keep	^G<<cA3
can leave	A@qGU@*
can only	QU???QO
can pay	[:F;87b
can see	@ZMEQHR
can still	AQdB0WJ
can stop	P@^;ZW-
can take	GBIX4=d
can you	XLB@(O[
can't	R~4B"?H
can't be	IuFO%18
can't carry	U_DGDD:
can't come	K@GCEFf
can't do	Z]BA>EM
can't make	L7:ZC;^
can't pay	PK[O>JT
can't renew	:X<HFG[
can't take	41dBGaX
canada	FPAa6YI
canal	?^-:^VA
canal road	Gf6BZD4
cancel	H.q796[
cancel .	U(_@O=Y
cancel before	HPgC465
cancel by	.)sB4<R
cancel it	?C[L?JP
cancel the	nO9D>D;
cancel with	F77OGMl
cancel your	S'RARFX
cancela	J>fJDK>
cancelación	g7>B3>a
cancelada	SC=K]OH
cancelar	a2J;9GY
cancelaremo	t@2<6A8
cancele	A=ZGI@U
cancele ante	C?jGL@8
cancell	J<>Us-=
cancell .	l(&3];O
cancell and	b8IA[J;
cancell by	ACb;_D7
cancell on	J;F^[FG
cancell your	L0PAgG6
cancell ⏎	+HLakG=
cancellation	Y8aES'O
cancellation for	bREG<N@
cancellation until	;>9=G1l
cancellation ⏎	PKCDaI7
candidate	aKDCE>R
cane	SUZB:H?
cannot	Nk5K'WD
cannot be	9aAE?QV
canone	OcVG9@E
canone annuo	:BbLZLH
canone di	HTEF>L]
canone ¤	RaA??C>
cantidad	O>:4jGF
cantiere	;[:E@Ea
cantine	]7?.W?L
cap	[R=OI?S
caparra	[8UT4;9
cape	PAMNV];
captain	QFWB[:H
capucine	OAaNIMJ
car	TGH9]RI
car .	>;SZaL?
car insurance	n-0C;N[
car park	NDL:aMA
cara	PIDU_=G
caravan	>iPA1DB
card :	]_H@BB4
card and	OQST%MV
card as	J2:DOIk
card at	GZMFZA<
card by	W%4k"_J
card detail	4]K97g5
card ending	VXM@Y+:
card expir	EMZM@FV
card for	RaL;X9/
card in	6Z?CSCS
card is	WH;YH8O
card no	ZaCR6>:
card number	WUBA4_C
card on	PEgSI-F
card or	XV?BIUA
card payment	::DBoE@
card statement	ZLM>RJ<
card that	NYXGWG:
card to	eAJF<JO
card was	Xa>_:?<
card will	XCX3W6W
card you	*CNuD@C
card ¤	ATBNV+]
card ⏎	KqB"7@P
care home	BMLT=J^
care of	l6E(RC,
care plan	>TMBa?I
care ⏎	;YHCRKX
carer	aY<a3:6
caretaker	a=FA>HV
carga	J@Y>YFW
cargará	NEVAZF9
cargará en	O7XA[E:
cargo	LCU2Y<T
cargo .	WY8LXLC
cargo a	7Q]KTJ>
cargo del	SSW?MHB
cari	P;JEQK[
carico	L0H0e>I
carico .	gBH=HKA
carico del	>@PDdDE
cariño	aONACIB
carlo	f>Y?5J@
carmen	=m9LPA3
carnaval	CNLB>>e
carnet	BdBD>DN
carnevale	J0W>IAd
carné	HdY?:B3
carné de	:jFBAG:
caro	;E]UPDL
carol	2.QV&7w
carpet	E6QSJiC
carri	EHU6P1d
carri on	R>UEP7[
carri over	>FBADGi
carrowbeg	:LA<JXb
carry	K[U/ELM
carry on	ReR<>@<
carry over	HWaLKK:
cars	O=DE>Qf
cart	M6H<><d
carta	-Ahaa2A
carta .	OSG?>J]
carta certificada	R:YLBOU
carta che	H5dGZIC
carta d'identità	KQ7>_FM
carte	7w>;=J?
carte .	P<_GEHW
carte bancaire	:_FZTD9
carte de	>_/APNK
carte le	<;^AdH>
carte ou	jHAJ=MI
carte ⏎	C[BKQ@X
cartolina	QYV<LI=
carton	528a8Ih
carver	e[OK<MB
cas	@STNU@S
casa	EOAQaKK
casa .	LNWV<GK
casa ⏎	MFSC]G?
cascade	Z<M=QK]
case	.EOOMb]
case is	Q<T@Ma8
case no	=@MKFMh
case ⏎	=TCNXWL
casella	TaFG6V:
casella pec	C_FJ;Y?
cash	H6:@tNB
cash .	_U>JPK=
cash card	YFJK<]C
cash in	ORC7d9/
cash or	c3A1-[K
cash to	[DGY5W=
cash ¤	/DK:lAV
cash ⏎	=EMDcJN
caso contrario	bWFEBK@
caso di	YNUGFS>
cassa	IM;GO6b
cassa del	P9=<4=e
cassa malati	UDCQVL>
cassetta	MU^>MB8
casta	<VYZ@CD
castellano	6^A[3CY
castellano ⏎	8KF_6Ha
castle	GV>/.4j
castle street	Q?JF?Je
casualty	GeCLRN6
casualty company	?eFMTO;
cat	ZVQ?=CM
catalogue	[SB?TU<
cataract	X:KGEJ]
category	HjHAEG2
cats	B[@DUBR
caus	;=D^aKC
cave	JADY?ZM
cb	IBFAgA9
ce	JXJRG[?
ce document	V?POIKa
ce délai	MMV>/WX
ce jour	HYF<]:M
ce lo	._TA4DG
ce montant	WFHWLH>
ce que	J@CXWWG
ce qui	?]RXCHB
ce ⏎	aZM@8FF
ceas	Hl6W8D-
cease	DmE?CB2
cease to	7pF?DB3
ceci	EM_HSH=
cedar	aIKQ0DP
cedolino	5<El?D<
ceip	D<B>>Di
cela	@[EDZFQ
cell	?NXIXKN
cellar	Q1[=7Za
cello	IZaI-5K
celui	?RY]CL?
cent	<aYGOE<
cent .	:Va?Z71
center	Y@EYDFP
central	QUI5U;T
centrale	CeI:0ES
centre	N[NF>OR
centre .	9eKHHGI
centre ⏎	IfTKSK4
centro	4V9NP2_
centro de	=X>E?H^
cerrada	W=>IBDa
cerro	?O]GAMT
cert	RaC=;>R
certain	C?dMJNH
certifi	aUF;7<O
certifi copy	K;NMNNa
certifi that	@fHKDEG
certificada	P7YJBNa
certificado	4P^[OAN
certificado de	5^EaR@@
certificat	Nf<6*ML
certificat de	@TDJ?Ea
certificat médical	Qe@EHL=
certificate	']C9AEk
certificate .	J7HEVJg
certificate is	?ZBH@BW
certificate no	?[KJ<JT
certificate number	L7IHeFW
certificate of	-WD.*Fn
certificate ⏎	7R:;YEa
certification	c:IC?MT
certificato	Re<DKD4
certificato di	:gBGCG>
certificato medico	]T:KSK>
certify	;BIA=Bo
certify that	<1ID?Ey
cessa	Li<MAME
cet	W?bODNI
cette	fQOME<1
cette date	O_SCHC;
cette somme	e;>RE?H
ceux	Y:gC?H5
ceux qui	U;gDBI6
cfa	]FFKUK:
ch	eX<E@HC
chair	qD<3*5b
chairman	eHB;L=>
chambre	MS<[UEB
champ	Q@VIDA_
chance	UH]?DY/
chang	D)MGTCq
chang .	OMCR%_P
chang on	b9QFCCU
chang our	9,c@;8g
chang to	G1V689o
chang we	<DZEaJR
chang ⏎	6OL=V?]
change	->>Ce(s
change .	X=INR=Q
change the	8V68R<e
change your	HPQOL=W
change ⏎	UOG8[?D
changement	J>OJNG]
changer	WNQJTK@
channel	]F>;[6Q
chapel	I@K?UBa
chaque	H>QBUaO
chara	QgEU:B-
chara ⏎	RaEY<D2
charg	V;^@]/J
charg .	Y<TAaBN
charg :	J:I7aHX
charg for	@YL;aDK
charg on	WA_:UDN
charg rs	UDH]:GC
charg to	6>N+t9?
charg ¤	HSXSC6a
charg ⏎	R2=>]GV
charge	m9T0LDT
charge .	I4YL;Oh
charge :	_1M:LFV
charge for	Q2Z?MDa
charge is	a6F8RDR
charge notice	a=EGNDM
charge of	lPD65a5
charge up	9?@JWU_
charge you	?e7KXL5
charge your	A?X=jE7
charge ¤	l3Q6NIA
charge ⏎	]8CYA6P
charity	0RMFP<c
chassi	HdOMHN>
chassi no	IaONIOB
chat	fTP9)a2
chaud	@=bKWK>
chaudière	J9K>V@_
chauffe	]<[EEJF
che ci	K=VVWJB
che la	:OOQOJa
che le	8aPU9KP
che non	X:aK@M<
che termina	>[TTFLA
che è	YW<G>KT
check	S29iM.X
check .	XWF9YP6
check at	cDL9GKS
check by	p@H=8B5
check for	L@IiD?2
check in	V1C-^BS
check on	WECaW>0
check or	uKJ=6<3
check out	R2IN^?L
check payable	jNOE>OE
check that	>DWaXLM
check to	l[=68B5
check up	F3@88]f
check will	1CLp:K6
check your	@RU]6CJ
check ¤	BJNY_L:
check ⏎	:FA3Q@h
cheer	F9ZO^NH
cheer ⏎	aE]?;FE
cheese	7=C?EgO
chemical	_ZaFAB1
chemin	SUMHWJ8
chemin des	NZJJQL?
chemistry	Z<KPOGU
chequ	dE9NU9<
chequ to	cDEY;B1
cheque	b?,u9;"
cheque .	XX?;:AQ
cheque by	aBJU;CD
cheque for	:8EpC=7
cheque or	iDM@<IE
cher	aJD1^FK
cher client	^PLMHL@
cher monsieur	VMKA_Q4
cher parent	VF98bC>
chez	AT@U"_V
chez nous	TcCI?JB
chez vous	K;YS:[N
chf	m.TMP99
chf .	LRYH5JR
chf ⏎	t.7QQ?"
chi	dTOH;Q<
chi non	YLO>NGN
chi vuole	=FgJ@K;
chiami	I<PWXI;
chiavi	2eDC]D8
chicken	;N=B@@g
chiede	Z9RU5JT
chiedere	YX<[5F8
chien	PGRF<VU
chiesto	4;GYdJC
child	a&UO5*a
child .	U>GCWEV
child :	I=KIEHf
child benefit	SDIW4HU
child's	JIF_U=K
childcare	DbEFbD8
childcare account	FdGCUI>
children	EP8@5Bh
chimney	Ng@44^2
chiude	B^[I@I>
chiusa	CJ6D8Qk
chiuso	D1CMSUa
chiuso il	C<?NIaV
chiusura	IKDE>:f
chocolate	:=@B@Fh
choir	[AB;A=a
choir ⏎	IDDBL@_
choos	Q]R;IEH
choose	"uNB.J;
choose a	3ZZB<RC
chose	X1OQK:V
chose to	W?MH;Ca
chosen	+-2:b>s
christma	U7WVCON
christma .	[[QOH=9
chur	<SPDNIZ
chur ⏎	<SPDNIZ
church	fBA9I6N
chèque	n883US%
chèque .	aLTC@LG
chèque ou	~A=6+C?
chèque à	oBB?8D<
chère	4eGKU>Q
chère cliente	@QSM]ND
chère madame	F^I>UAO
ci	R@HUYGM
ci dessou	aNQI;WE
ci dessu	WAOJWK@
ci ha	H=VUVL@
ci joint	Vc897IT
ciao	MEKPeF3
cierra	dQUG2D>
cierra el	_FZK=GG
cierra por	]NVK=KE
cierre	D7QAaJW
cimitero	NVXL=LB
cinco	DXP^H>8
cinco días	L7Zb8H;
cinema	?aEE=[A
cinq	CETZ[C9
cioè	R;^IWKA
circa	Ra;]=J>
circolo	OXKFVE;
circular	^EG<9DV
cita	@FB9UEf
citizen	E@FFIHf
citizenship	CKMD@Ka
città	IJTZOK>
città di	IJTZOK>
city	SE>A]EO
city council	cWOHAKH
city of	C>AOfLN
civic	]HCA8EZ
civica	N=DQKIa
civil	8KFTX@[
civile	KT6</Sb
ck	A_L@a=;
ck ⏎	A_L@a=;
clae	aPU>LBA
claey	PaUH>@;
claim	%CC~*XD
claim .	H^Va17G
claim :	@:VaCIZ
claim for	2<ao3>U
claim no	QBNV=JV
claim number	?<NO>[a
claim was	E?Kb>FO
claim ¤	A>W^DDW
claim ⏎	MDKj188
claimant	E7IfD<P
claimant :	CDNa?JU
clas	G_3J5:b
clas :	9S?JV?[
clas c	GJA2<Af
clase	OY9CDUM
clase de	TA;HIYW
class	NXBCN>Q
class begin	I@KS[R7
classe	CF8@X;d
clause	QHcP=G6
clean	H5FYZAU
clean ¤	>BM^]I?
clean ⏎	BFMR_H@
clear	kK@2aI3
clear .	ZVF@VC:
clear by	l<JP2@=
clear fund	m6E<QC9
clear the	DZN/T8a
clearance	?aUN[V0
clearview	[6KDHZI
clerk	PCJ^?TL
clerk by	_?JCEIS
clic	RSQJ@VD
click	PGB>8d:
client	[IY0=GZ
client :	bXQ7D;C
client account	kHL:II@
client will	Y?OMXLA
clienta	R8cH@NV
clienta :	I@ZNHOX
cliente	8RaYXD3
cliente .	_aAF>JE
cliente :	J,_n+A0
cliente ⏎	BZaJPC5
climb	Hf;6a77
clinic	DME)X3c
clinic ⏎	Y^R3P>@
clinique	UWO<SD;
clinique vétérinaire	U[TF?G?
cliënt	_CK>MIF
clock	^SQW4M1
clos	6EJBYPf
clos .	=KL8w6<
clos balance	DPG4I@b
clos date	]?KHCM[
clos december	HDFaMGQ
clos february	j=J=39N
clos for	8Ja5NXV
clos on	A^WaCG<
clos ⏎	EDI3bOQ
close	cb[J(:7
close of	cQSQ7?5
close on	?hTS8N4
close the	T@CCCCa
close your	9aX@>@L
cloth	W5</MTX
cloud	ED[=J]R
club	[aQ2ID:
club .	=VWY>AK
club de	KYH6a?=
club ⏎	e^:)DD;
clubhouse	WQPS=EJ
cláusula	7_PA=DV
clé	FSRWUG=
clés	IcGC@GN
clínica	iG@9@;N
clínica dental	a8DAJCF
cm	B91d*Ce
cm ⏎	NB8W<6a
cn	BUMRZJ?
co .	RI?S[T7
co op	F6CaMHQ
co ⏎	Y]K>@CL
coach	S;0IMU[
coast	:GEQSP[
coat	QVNL;a7
cobertura	TbFKEE8
cobertura de	W9SRPLB
cobertura queda	[?RNGOK
cobra	UCaU9BJ
cobranza	aCDGSLA
cobrar	:K>TUc7
cobrará	78J_VCT
cobro	Zb?Q=A2
cobro ⏎	UH=[DIF
coche	YNG>2YU
cochera	Q[ZIAK;
cod	L>QPMXQ
code	QH>D-nP
code :	BM@K4cO
code account	cNNCFMO
code at	NCMBGEb
code de	F<^NYOF
code on	NQID@UR
coffee	=CO<FSe
coin	P<N@XXJ
col	e[B>E?D
col .	dGDHFOG
cold	ZDC:<aR
cole	86a_RVE
colegio	eC9.E=_
coli	E4HR6]U
colin	BLPKY5Y
colle	R0BU94b
colle ⏎	Q?BZA?T
collect	C1HLu?N
collect :	:<LTXLa
collect by	CFR[VF<
collect from	OPDX]?<
collect it	>BBU^CW
collect on	SBP8_FI
collect the	IM9CbXC
collect this	&DUAoI^
collect your	.cLJEAX
collect ¤	YALHa5(
collecte	5:A:L;m
collection	bU9KO.?
collection .	J_BHWK<
collection agency	hIOHFN>
collection ⏎	ZNC>7A[
collector	n>KN8A7
collector ⏎	fJMBBKA
college	KM9fABL
college ⏎	JE<dH0N
colli	=:CaOET
colonia	MQ?BVFV
colour	=UTASVJ
com	:QD;JY[
com .	H4FFEaW
combi	@cKH[J7
come	OGEHg:R
come .	=MOaH;V
come and	;UC,YOV
come back	EXESZS9
come by	a7DW.;Z
come da	O<YJYKB
come down	W@QD>@a
come first	<4aG]WO
come home	J>LXZ<L
come in	_GKaJ0>
come off	ZT]2]0"
come on	<<-P[/j
come out	J5>>nBB
come prima	?>ULHXZ
come sempre	5S[?ZE8
come through	D:DZaBP
come to	aZH9;PG
come with	HMVS6WT
comedor	O=?V2?^
comfort	VHJH;ZP
comincia	BO]LHN;
coming	XDaB>MT
coming back	=]Bc:DQ
coming to	DH=C^Ca
coming up	aL_D<?>
comisión	FVIE;XZ
comité	L>WP;GW
commande	E0Pk3U9
commande du	=8Ih>:D
comme	O3VJ]FP
comme convenu	W>RNa:;
comme vous	@T4>TSZ
commenc	9iLIWX,
commence	]=ED>EX
commencement	@lEEOD)
comment	:1RBA>o
commercial	@bLIEHH
commission	=F6l2FX
commitment	LTIWDW;
committee	K/GD<3v
committee ⏎	T;HU;=a
common	C^V;UD@
commun	hA?F?IL
commune	ZXH>JAL
commune de	YW:?MAO
communication	jTAJBD3
community	WI7YF)S
community college	^6FU6;S
como muy	aIVL3SG
como siempre	6EUGVJ[
comodato	L=a[>HC
compact	;dVDGE9
compagnia	>YQXSK>
company ⏎	QZS6O?K
compensation	=:Sh3>S
competition	29Ja<=f
complaint	NC[]RI?
complet	+lJAWIF
complete	0M=BaSa
complete .	:9B@aJa
completion	ATMY*YN
completion .	KJOL;_B
completo	aBOH;FU
compliance	U<J]GC=
composition	c=FFHCP
compra	UU9V/a6
comprende	?TT[GMA
comprensivo	a>H?>EX
compresa	aKHEKH?
compreso	XTL@3>V
compri	VXA>:WL
compri .	WUR@?CM
comprise	PS?@REY
comprobante	QWAZ3IJ
compromiso	MW6TK[@
compt	cL7N8AP
compte	8/H^b2]
compte .	EROaIE<
compte de	V@C@^JA
compte le	;6IkQ@/
compte se	@FG?cLF
compter de	cFOIBLH
comptez	=a:[MEN
comptoir	jOSC5@;
computer	CVB6bS@
computer generat	>ZNHaH9
comunale	@E>;]Db
comune	IR/G[OU
comune di	MO2Ha6W
comunica	FFhG;KQ
comunicación	XaNG>M8
comunicamo	:TF^=KS
comunicamo que	?PK_>KL
comunicar	I;aLCNQ
comunicarlo	>AjNENH
comunidad	aDK3Q;Q
comunidad .	cFNHAMD
comunidad de	[IJ5Q>S
comunque	ZEaI>I=
común	NaFLUL@
con addebito	GEHHaNF
con calma	?Y^JAM>
con dos	Q>dMCMG
con días	UH_C8GD
con efecto	@ELNMXZ
con el	J_MIT;7
con fecha	Z=KZ=MA
con i	RZK=2DU
con il	XTNM5?W
con iva	G@LDR^E
con la	:GeI[ED
con le	RBbLFNE
con lo	^ZBF:J=
con nosotro	IEQS[D:
con preavviso	QIeL=M@
con raccomandata	B9kNCMC
con reducción	lBIG=JA
con scadenza	E<IWWN[
con tarjeta	<1@PnE:
con un	KILQ>Oa
con una	P-ZBJJ[
concedida	>Z@^@FP
concepto	e454IFa
concepto :	XCA@aL?
concern	:5WVWL]
concern ⏎	D=NHGNg
concerne	K7XF]KL
concerne :	P9TFYKP
concert	OBRFM-a
concession	TbLCIB8
concessione	?dBBTG9
conclu	YCZNGM@
conclud	6pKCEF1
concluye	?RSLXOF
condicion	<WYFGRN
condition	?Ef:>Ja
condition .	?DaNJXN
condition :	DcUMJLA
condition de	WC^O@NL
condizioni	Q?jHII7
condominio	a5K6P?P
condominio via	U?N;RCY
condominium	f@H3VBF
conducir	CbFGEG=
conductor	IY@B[U?
conduire	FaAIKY>
conduit	QQEHSQ@
conference	DC@QWGZ
conferma	4B?aZW7
confermiamo	<[PDK@Q
confidential	=gMD3_:
confidential ⏎	NfPJ8F;
confirm	-;=SjKU
confirm that	2;LNi=O
confirm your	4QGSOaH
confirm ⏎	:SF]a<6
confirmamo	D=YFTM[
confirmamo que	D=YFTM[
confirmation	:E6A]<e
confirmation of	;QGEaJK
confirmation ⏎	@7CJ[Ab
conforme	WUIW?FK
conformément	T>aLGNE
congratulation	4(:iUEY
congratulation !	29F_SRV
conguaglio	WHFZ=IE
congé	?Na_E@=
congé donné	@PeFFJ:
connection	eRB:T6D
conocimiento	>RRLYNJ
consegna	7FGf+RN
conseil	>B;CVFc
consent	Oa?K=BW
conservancy	RLNAZJ=
conservancy charg	RLNAZJ=
conservatory	VBA@Na<
conservez	@ZLTRKE
consider	Ta?GNI;
consideración	QSKZ=MA
consideración :	QSKZ=MA
consideration	88LEA=q
consommation	b9YCFHB
consorcio	cVGH@E=
constabulary	NSIF?HX
constaté	SCEFaA;
constaté le	SCEFaA;
consular	RJBIR8U
consular section	X2E3U:^
consult	O[KV@I>
consulta	?9YGVKX
consultant	@YLVBKQ
consultation	Q8>XP@Q
consumer	hCVGFC8
consumi	F:JOaGX
consumo	c6[@IG<
consumo m	dKMK?LK
consumption	aBMSIJ=
contact	4LEHXaV
contact lens	>dDHF>M
contact us	H@XOPLY
container	]SA;7D[
contamo	DSWZGJ=
contanti	Y:IMYI=
contatore	T97AHBd
contatori	<?NIGIc
conteggio	]IHR;JG
content	NMkSH?%
content cover	J;a]UJ8
contester	^@@ZRJ6
conti	SAC;@_;
conti ⏎	_JHCMA?
continu	IE_>YHL
continu for	J;eLEK>
continua	=M^XGIE
continuare	9hFJHI@
continue	:Yi:OR%
continuer	D]C@II[
conto	:'VaY2[
conto .	ADa[;JB
conto entro	?HFd;KC
conto il	?RXSPLE
conto ⏎	6CYFYEZ
contract	HQaKA8S
contract .	X[TB9W6
contract :	R<]V>L?
contract eindigt	J<lNIN:
contract ends	9CiI>BL
contract is	?gMAECH
contract loopt	;aMAKLA
contract price	c_=F<>A
contract runs	E3UL]J]
contract with	;ZKN8FY
contract ⏎	AVaV:EA
contractor	c=RP<EI
contraente	?]WH@HB
contrario	fB_9BI7
contrario con	G:gMJOK
contrario se	O?eLLMF
contrassegno	@[PF<JT
contrat	RNZFO:@
contrat .	UJ^L?K?
contrat :	B@^IYG9
contrat arrive	?HUKBMZ
contrat de	QcME8I>
contrat habitation	H^LE5LV
contrat n	=IW]CLC
contrat qui	ICdOIMA
contrat sera	aHPL@MK
contrat ⏎	BYICaGA
contrato	QZP52=a
contrato de	;lP<)CM
contrato vence	GGfOKOA
contratto	LXa;FAH
contratto di	H_[C7H4
contratto scade	S=ZNPOH
contratto si	O/lKCM?
contratto termina	HCXN[M<
contrattuali	FIaOLOK
contravention	aCCHABP
contre	EgOA?@7
contribuente	Y?FWPJ?
contributi	?>AiKH;
contributie	iH<3K<G
contribution	S;HLWFQ
contribution ¤	K=E7X:]
contro	ScNJ9I<
control	/[LO^W>
control room	<IGEfJ=
controle	^;;D3=^
controllo	RHGHG8[
contrôle	Aa5E>?T
contrôle technique	@ZGEECS
convenience	aKNEIKF
conveniencia	aZDMCOK
convention	KHTKR]>
convenu	Y=QM[:;
convert	2]X?UCV
conviction	K9MK^KY
cook	KEGH@Ga
cool	;MNBLCa
coolabah	a?IE<Fa
cooperativa	TFGO[F4
cooperative	_MM8OM=
cooperative ⏎	_MM8OM=
copi	KP7_1NQ
copia	WRC:X8G
copia di	aIGP7GK
copie	8NG@VCi
copper	?]<6X6N
copperline	:CYISKa
copre	TXLHVJ<
copropriété	SD=U@H[
copy	"=DAdKr
copy for	6OJ=_I^
copy of	/?XY?Ad
copy to	B>MIAKe
copy ⏎	<dMGeL4
cordial	8LWXYIG
cordial saludo	>PSYYJ9
cordial ⏎	>BYLQNW
cordiale	>OUJBMW
cordiale saluto	>OUJBMW
cordialement	B^]F:J<
cordialement ⏎	EYaH=K=
cork	ZDQ4Y^5
corn	Q@XU6YH
corn exchange	Z7F;<aV
corner	CW@N[AF
coro	R<MYLAL
corp	QIN<aGF
corporate	cNG?WB6
corporation	cHVQ>C7
corporation ⏎	aMZGDJ<
corre	V;XJRNF
correct	3NU=@Mc
corrente	79_F^M=
correo	7M^MFVC
correo de	[?_FGN@
correo del	9J]IHKP
corresponde	EBEbQMG
corrido	FCI_?NU
corsa	7P<=TBa
corso	IVa8XI3
corso :	7aUDRH;
corso di	Q9QD^F<
corte	jA:=OFL
cortesia	dEJO5EI
cortile	R7GH]GP
corve	BeG@<H@
corve garage	BeG@<H@
cosa	B[U<P@N
cose	<V[LEN@
cost	eXGCB5M
cost .	@T@9aQR
cost :	McCFME8
cost and	VRTJWG<
cost noth	?UEHE@b
cost of	R3Ae1QE
cost you	O]S=TT3
cost ¤	aHS.F5U
costa	Ya=LDOP
costituzione	aNCNLON
costituzione in	aNCNLON
costo	;PRELU[
costume	m7B:61N
così	WAS@MSO
cotisation	[6DMY?E
cotisation ⏎	H@IdLEC
cottag	Z=ZZBU:
cottage	_N6LNIE
cottage ⏎	TQCF<KV
couch	=aJGEX9
coucou	^KZD<E=
cough	fNF=9;J
cough up	l;A>@A<
could	q<6""mD
could be	[WK?GQF
could have	K>>EBeI
could not	0IG:Ah[
could start	8@KEAfQ
could you	~I9%'0?
couldn't	nL>;/?9
council	S]D8M8a
council of	SbIF@JC
council tax	d?C8Q?N
council ⏎	Oa@EO<U
council's	]^ICHD:
count	cB?.+Ii
count .	WQG@ACY
counter	f5PIT1D
country	QR:;.VY
county	MT6FS;_
county council	LT@J9Fa
county court	W?D6KYQ
county of	A9LEYHc
county tax	aMNHGKL
county treasurer	SIIVPI?
county ⏎	KNNR:Ba
coup	IPU_AF<
coup de	<RYaBG=
coupon	Q/92;y6
coupure	C@IENJc
coupée	D@QA3Cj
cour	PUgM?K1
cour :	[OXH>LC
cour de	7SgB9BT
cour jusqu'au	JWNJWK<
courant	b>KBPDK
courier	37I2daL
courier ⏎	>T??J]P
couronne	_AE6RG:
courriel	Q=iLCK<
cours	VKT7<]M
course	MN63QCa
course .	YNK=<DY
course fee	PDI;RAV
court	K=TOZ;R
court .	bOJR=CB
court at	^3D>.6e
court jusqu'au	PCmMFL-
court of	H?JFVHa
court on	:9FI?Hl
court ⏎	FS6MPA[
courtesy	<G^>UTN
courthouse	EFMDIJa
couvert	XRME=UC
cove	O?K?[ER
cover	GfS:a5?
cover .	^DV8V<K
cover :	3v6<KB;
cover by	E<J<cHO
cover ends	4tCN"8K
cover for	^VRBU>"
cover from	CFHLJHa
cover has	AHEFhE4
cover if	a?SEAJB
cover is	_KMFWI1
cover it	X=A<ZDQ
cover on	=YZYLI?
cover runs	U@PKCF]
cover start	7cLIRI<
cover stop	aX>L7H@
cover the	H>NEBKd
cover this	<GL<gLE
cover until	:TUDdH=
cover will	>ZRGYK<
cover you	YQP@=CT
coverage	<p7JN98
covid	=9MJFFk
cowork	OZNJUK7
coût	XOFB@<[
coûte	FH<MGKg
cp	fMQ7@NP
cr	8CI]bGC
cr ⏎	@HKY^IE
crack	a0KXTCN
crat	<:aBAD[
cream	a:F8Y8E
credit	1Z8WZHL
credit .	.NG<GUb
credit balance	0IMVhKL
credit card	f=FFGX9
credit note	-eG8e72
credit of	-hCDQ;O
credit on	20ZcMTI
credit to	A*@jZ8B
credit union	WIM+CPd
credit ¤	K7GU?G^
credit ⏎	?[MA^9C
credito	>;Jn?D8
cres	S@I>aHH
crest	O=YY@CZ
crete	sSNI/L@
crew	KZZ3R:H
crew ⏎	O?]LRLK
criminal	U@MNKLa
cros	Qa=,F:U
cross	@K<7pOD
cross with	HFD@hB;
crown	Y@=/LVY
crown court	?=IGHDh
cruis	OGK?;aO
cruise	YAT=5eC
crèche	U:=AW<W
crèche les	S<@9[AS
crédit	>V:L2YZ
crédito	F<PW]FA
cs	ARMA;bM
ct	BVE8]QK
ct ⏎	HBUH[[4
cualquier	aHJMUHA
cualquiera	eY:JAM?
cubierta	6aRFWJ:
cubre	[aK=EA6
cucina	6QVF_HR
cuenta	T;I]aB1
cuenta .	DS<ZVY<
cuenta :	CUNF_I?
cuenta de	i5D[2A0
cuenta del	cII>NMC
cuenta el	O4TD[I>
cuenta que	aICY<NF
cuenta ⏎	S77VOGZ
cuento	::^WAKT
cuesta	c_7=8W;
cuesta ¤	fV?B=J@
cui	OZFZ=JE
cuisine	>RFJ=a>
cum	=PHEYKP
cumple	8X^F?IJ
cuota	a.U;TBO
cuota .	>>DKSAa
cuota :	aHJ=O@>
cuota a	P?KJBJ_
cuota anual	SB_GPF:
cuota de	c5=0XP.
cuota del	cAY>KI9
cura	YSMF>JU
cure	CMCNLNa
current	GYaQ:7J
current account	+0Vd,<d
current charg	^MM8OM?
current term	5YcFAG/
currently	@[NXEDM
curso	KeQ9CE>
curso :	>eHEHJ?
cursu	S7R@QTQ
curtain	;MX=FTS
custom	K>H4IY^
custom ⏎	NFJ<2Dd
customer	9PRDIfX
customer :	6JPSK>d
customer care	7QN]<^>
customer no	jJOM9O=
customer number	ORQH;NZ
customer reference	3>L^9Ld
customer service	@<KALHd
customer your	D_A7M^4
customer ⏎	AYM,QMW
cut and	[ILIRF@
cut off	fG?b-4H
cv ketel	D<VIYGR
cycle	:Y8Ve>/
cylinder	T:KDY?P
código	ZETG;LW
cómo	LCQEcF;
côté	GMWZ4BS
d	AY<;XGa
d .	Pa5H_L:
d o	E4KHFKf
d ⏎	.UO2VYX
d'accordo	7[JXXK:
d'allocation	N@EV:CY
d'année	X4[U<HN
d'année en	a>[LEK;
d'assurance	M^LO3PK
d'assurance scolaire	DcIIGJ@
d'avance	DZ]H?H?
d'eau	@?AETId
d'effet	@aRLCLC
d'essai	UMSMH[>
d'expiration	EeLLCK>
d'habitation	eILD;KG
d'habitude	Y>THYK>
d'hiver	@3e<LVW
d'hiver ⏎	K;^BBG]
d'honorair	X>CGAWW
d'ici	aHT:'D]
d'ici au	ePWL.DC
d'ici le	]0Y5&N]
d'ici là	:R<F<Be
d'identità	KQ7>_FM
d'identité	KFBEECb
d'octobre	AGE@]K]
d'office	1]YHUIB
d'un	NaR5VW,
d'un an	G^PEMU<
d'une	:;H@MdT
d'échéance	mVR8/D7
d'échéance ⏎	hQS95F=
d'électricité	?O>T_GT
d'être	EWPB^E9
d'œuvre	bXGB9O=
da	JMEN]Q?
da .	_F8PLDX
da :	8DQP_WB
da a	6NOHaX=
da inviare	?<cKE]D
da ist	KOS_@H?
da lunedì	:PeLDME
da noi	OV@?MVZ
da pagare	b7M2LAK
da sie	RWKXCI=
da sola	R?[JVH:
da solo	F_KGTI7
da sé	:SaL?L@
da versare	NCHRZC?
da ¤	>YLB?_F
daar	<MPAaGQ
daar niet	:Y;JWKa
daarna	IWVOX;7
daarna gaat	fJUI8D7
daarna niet	;aEI<G[
daarom	eVI;4X5
daarvan	eAaG7L@
daarvoor	IVTISL?
dabei	TO^<U@-
dabei .	>ReIGL8
dad	GSBP^5J
dadurch	_;@P9IS
dafür	OVXZ.G@
dag	KQU.GIS
dag nadat	gGELBNI
dag om	L8dE9GC
dagen	PKYZFL9
dagen .	PH]OHV4
dagen na	dSBIJL@
dagen vooraf	;D^NZND
dagen ⏎	97aXVF@
dagteken	X>=TSB<
dagteken januari	aHF:RHG
dagteken ⏎	bLKGCJK
dahin	gQC?TF+
dai	OaB@7?Z
daily	lbFG97+
dak	;AFa@]I
dal :	^PMH=DN
dal al	gKDB<1Y
dal contratto	U@aLGKC
dal dicembre	G>XG^K@
dal febbraio	7RZ@ORX
dal gennaio	7[KREaJ
dal marzo	VUCM@LZ
dal ricevimento	aI@JRMI
dal ⏎	8ZS=WXD
dale	PN=]0[@
dalen	KJ@BFSV
dalla	dD]B0CR
dalla notifica	XWEH@MS
dalla scadenza	bIRM?NM
dalle	AEK9.Zg
dalle alle	BTJH>>a
damage	@aLdN?=
damit	'LV<hUK
damit ist	??SAaIE
damit sie	R_@IQK;
damo	b^5HAL>
dan	]]V1+CS
dan ?	A[QKIH=
dan blijft	@0gJDZB
dan gaat	X]<KHMD
dan komt	eEGLENI
dan krijgt	?QQBQGZ
dan kunt	Y@RGJKS
dan moet	VASJDY@
dan niet	Ja>A8C[
dan op	I^KMCM@
dan stopt	_X8ETH@
danach	EU_6LBB
danach ist	;WJEaG5
danach können	RFaJRG8
danach verlängert	L6LKBK]
danach verlängerung	E;dNJLH
dance	V@HHIRW
daniel	UO:ROWA
daniel t	O9JXRFW
daniel ⏎	WPHIMX<
dank	MJA=VKV
dank !	k7ZB:D:
dank .	GTAGaY9
dank für	T<CQ5E_
dank u	=YECfL;
danke	AY?2Y6[
danke !	7?7GeEa
danke für	AOM;M=]
danken	X_DL@KG
dankend	BH@6i@;
dankend erhalten	GLA9eA<
dann	FXk7AR0
dann zu	aONLBNM
danni	S<PVVK<
dans	W=NLMPQ
dans la	NQUW4T;
dans le	a6JPQBQ
dans les	_3LM]O:
dans un	QLSM@MX
dans votre	8KXC>L_
dar	WQKJ=KY
darauf	FcFX?J4
dare	[?=G?K]
daremo	j8D><H@
darin	8ED]bIA
dark	8iGF>AN
darse	G<bJVK:
darse de	H>aKVK;
das	MLW_L<E
das erste	J8bD=GS
das geld	kD1_CA(
das grab	A]DB;LY
das guthaben	<GGf@JE
das jahr	RKFI[E6
das konto	NDCa<KE
das mietverhältni	EeN=DI7
das neue	<BdKDLW
das nicht	S5bGTL<
das nutzungsrecht	=RG?YKS
das nächste	P5iICI6
dass	ONJU[97
dass ihr	TO@SUD=
dass sie	YNI<QIQ
dat	TK^?UC;
dat de	NT^F7KI
dat er	<>WMRM[
dat het	]@X>QMB
dat is	GL^KRL@
dat je	U;EQZAD
dat kan	8D_HPVO
dat niet	aBbH<J9
dat u	cXCU=H?
data	8?IXZPV
data :	IEZO1J^
data de	eE@C7DS
data di	EbPIIK>
data ⏎	T9IZFFQ
date .	9XH8daE
date :	IOCEKEh
date amount	a7GZEE/
date and	YHEFH=a
date d'expiration	EeLLCK>
date dec	IAM<aE=
date december	XaDUQB.
date description	PIM?;N_
date du	>Q:RaTF
date due	iDG@0GQ
date february	XH[H;HU
date for	iRQ,"1V
date is	H8G6;Em
date issu	;TJAWFP
date january	)ZMsaAA
date limite	dN_64M4
date march	YRDK@LQ
date on	QH4>KDa
date to	fDJJCM>
date transaction	CIMC:Mg
date without	eAJH@JA
dated	8>DJn4a
dated december	7QGIWJa
dated february	ROGW@AR
dated january	8CM8mEP
daten	B8DIUc9
dati	:BO_^LA
dato	KXUA7IQ
datum	NDMC]6N
datum :	;UROXGS
datum januari	>J>L]LZ
datum splatnosti	]8<3Z=/
datum vystavení	r<?7#@6
datum ⏎	J8>XaDQ
dauer	BQC:?@a
dauerauftrag	]?P@?IU
dauert	:XODWJS
daughter	UQ>QK4U
daughter funeral	fEL?GIC
dave	]HUJAH@
davide	@ZG8PT[
davide ⏎	OQRF;HY
davon	PVRQOK:
dawn	V6EHHIg
day	N]?>8V]
day .	COR[E<[
day :	KI:a9XM
day after	U^JA@=I
day and	SV;I0M[
day before	ZJP<]89
day feb	WAJK?[P
day february	UZKIDZ6
day for	^H=2HRM
day is	[XR46IM
day january	85PI=Ui
day march	NJH@N=a
day notice	U7LMHNa
day of	*]4PSN[
day to	[CaD*GR
day will	XXKJ>ET
day with	8VP>NHW
day you	C^<P>=X
day ⏎	W:<70Lb
days	[N_@DJC
days .	TFa7[T?
days :	YWD?HEH
days after	THY@IHR
days ahead	dH]B<D;
days and	QVYW4L@
days before	F=nBa>.
days beforehand	<7aJfL8
days for	M@AIJEa
days from	aQZ95R@
days i	V@ICQUA
days in	H_bG?J1
days late	[@AAADZ
days later	JW>V^H;
days left	<mX?1:2
days notice	S7_FKFN
days of	LD[SIb1
days prior	W:aHDL?
days so	f7JA>>[
days that	Vg=R:A3
days written	B5VNIMb
days ¤	PDLUXE?
days ⏎	@NUQR[E
dayton oh	];TKFLZ
dazu	DGQV=aN
dd	URK[8IE
de	JY>OMI[
de :	@;]L_;O
de a	AFac1DI
de agua	VDKR>GV
de ahorro	X?D^BLD
de ahí	IR[L@JD
de al	SVJ<KAQ
de alquiler	]NGC6J^
de ans	X>?BDXX
de anticipación	OQbH;I6
de app	RHSUNU2
de apremio	cHHKGNH
de arrendamiento	@^ULEM;
de arriendo	BaVIAMB
de años	IY@EB^L
de baja	_E?;aM=
de balie	^^<?6FK
de barra	aHGMHNL
de basura	eAGFBKE
de beste	9VXJFKO
de betal	bMJF;JK
de bewoner	K9AEWZV
de bien	hB=V3I?
de bus	=IWF<H^
de cargo	?FKGaOZ
de ce	X9CC9c:
de cette	dFT@@KJ
de chf	K?aISKP
de cinco	BaAQ8CP
de cobranza	cFIIEMH
de cobro	Z;DXOF=
de compte	P@C83Fg
de conducir	CbFGEG=
de contravention	fGFIDC@
de contributie	mB<@BIC
de conveniencia	aZDMCOK
de corte	aJFEPK@
de cuenta	f8NACLO
de d	@AKIbNW
de dag	ZVEG5KW
de de	a1=WRIS
de derde	aIKNFOI
de deurwaarder	a@@FVMA
de deux	LHaTAFL
de devolución	^@<;HJ_
de diciembre	S@EWY;Q
de dos	;@hMUOF
de décembre	ZLCZOF4
de días	^[R</Q4
de e	HZ>[8A:
de einddatum	<:]NXNJ
de emisión	T@GH;Na
de en	WCDV=KT
de esa	EdDJFL@
de ese	P;VLXJH
de euro	Y_D:AA;
de f	_HCLPK@
de factuur	V>NSRJ>
de febrero	DOQ>;Za
de fil	<RYaBG=
de fin	ION]9IR
de fond	aIET@H=
de garantie	IiNR(R/
de garantía	RaBBIS8
de gelegenheid	aJKMENJ
de gouden	GaDQ?HC
de h	IN8:2We
de haven	Za?@;CA
de heer	YS=BLIY
de hogar	P[HX?D?
de huurder	I@XMYNE
de huurprij	>?bKEMS
de invierno	:CHFDDf
de jour	S=[LAUA
de julio	HHO<QB_
de junio	GS[LI?K
de kosten	_EOK=NS
de l'année	W9L9BXT
de la	aGPJ>=W
de laatste	FN=H]I[
de las	L8cF[JA
de lectura	YXME=IP
de linde	aM=Q:Ca
de livraison	@6Gh<9K
de lo	aNT<=L>
de location	:Z[JFK?
de looptijd	?S]IDLB
de los	Y7OaCL7
de loyer	8>W@gKF
de m	HFI@]@V
de ma	a=HKFJW
de marzo	RLK7I5d
de mayo	OE_?RDJ
de me	aEGS:GA
de mese	KKaK=MH
de moin	QaNJOM?
de más	T@LXBWJ
de nacimiento	@HEF[M[
de naissance	VaKGIL<
de ne	D@WJVLU
de nieuwe	[?_J@K=
de no	J'_MR?[
de nota	X=aWKJ;
de notre	QL<FYJU
de nous	bQ[P/H4
de noviembre	].<FaAP
de noël	;RUHWKS
de nuestra	GPHQ[H>
de obra	[T<9M7V
de overeenkomst	EOaMMNC
de pago	X0KMZ?F
de paie	2EIn<H:
de paiement	V7IVVC8
de payer	bIKIBKD
de pension	9AEl9C;
de permanencia	?SKUNJX
de personn	cCBD?UE
de piano	bOAEOH<
de plus	@4_N<[Q
de poli	fP<IDMC
de preaviso	ST;KYMT
de prij	QTOKYF:
de printemp	HVVB@FS
de propietario	T7N8V@Y
de prueba	HKNCZY6
de prélèvement	F<LAcFB
de que	dLBPOD?
de quoi	WAPE?FZ
de reken	W8IWRG:
de reserva	VEJGWI=
de retard	bKDIEMJ
de résiliation	DHcBVD*
de saint	JRA6Y=X
de salario	=FKd=GD
de salud	M=MF<Hg
de san	N7;YQ?T
de santé	?S@GO[R
de seguridad	Z@AF^NE
de seguro	<KF@TbN
de septiembre	R>UD>K[
de servicio	EWOF>LZ
de six	@9kLGM<
de sleutel	IeEJCJ8
de smedt	VVTG@IH
de socio	Q[WJ;M9
de soin	cEIP7H?
de sport	HMYNJa>
de stationnement	:a?=M7W
de stroom	_GIG@JS
de su	Z8ZQXB;
de séjour	BeJUJF1
de taxe	aGE?TK?
de troi	PBcNGN>
de tu	IaHJAW>
de tweede	MDAGbNB
de un	a3UT?V<
de una	HWP[AL@
de uso	TVIF<LP
de usted	U8MSTNS
de vencimiento	S_M?BH<
de verano	D?QJZWR
de versement	]USJFJ;
de verser	k?FD8H;
de verzeker	IRSF?LV
de volgende	T6aADZ5
de vos	HNQ]AP?
de vous	BR_C?CR
de wachtlijst	a:ALYEM
de website	UF>YRMJ
de week	HO^X>J;
de wit	OYDX56M
de witte	<KUKYHQ
de y	CMH<aSV
de ¤	W4PVQ]"
de ⏎	NUGXL:N
dead	Vb@:I;B
deadline	;%T)[^V
deadline :	J9C>8W[
deal	+V5L"wB
dealer	9[J@6G[
dear	P]>SAZG
dear customer	JaQ(HYE
dear declan	_WEB9DI
dear dr	5ZYh=G>
dear famili	O:BDGCa
dear friend	]?=6Ta@
dear margaret	]EGMRD4
dear mdm	EUIU9>Y
dear member	Y3SBa;H
dear miss	-Q0^PG^
dear mr	Ho9MK;K
dear mrs	K]XaK06
dear ms	A]>RV1R
dear neighbour	Y0B87lC
dear noreen	cO@CBDL
dear oluwaseun	a@FCGPS
dear owner	NQN;eF8
dear parent	^=MPW5E
dear policyholder	V=KUSNG
dear reader	4QT?]QJ
dear resident	I:GRDXa
dear sir	U<V;<c@
dear tenant	}DG7.=D
deb	FH[EaG6
debe	ZOSMHW&
deberá	aVO?IL>
debit	'AP"~7;
debit .	CaF4ZO>
debit :	CDLCdJ?
debit card	7]>A8A^
debit credit	KII?aOQ
debit for	<EW:aLV
debit from	F=K=hI8
debit is	?DREdH>
debit of	a<LBOE?
debit on	:7O9vB9
debit order	(<X=wC2
debit so	QOAEaK3
debit the	:SS<hK7
debit ⏎	+P]Va97
debito	pR;35D6
debt	~==,F/"
dec	T-5T]IR
dec .	R14ZX+W
dec :	C7J3Z;d
dec ?	mDJ=;<>
dec and	E7H5gY5
dec dec	G>B[^AG
dec is	]EM;ZB6
dec to	[@E:Z9S
dec ¤	a8B?Z9&
dec ⏎	GJ;WJXL
deccan	OVF:AD]
december	V8:dEMX
december !	P=CN:R[
december .	],9iGJG
december :	M3EKM=a
december ;	f=DR9AB
december ?	lCI=8=<
december and	a%MILPR
december at	5IMXDO]
december december	IDIZ8Ea
december en	cGBJFNI
december for	YBJH5[T
december has	>DI?eNW
december is	H>BOWGa
december or	=7Cf>9[
december so	q-JCK3-
december to	DKGc<EV
december tot	CCGDeE>
december with	EdF1T?F
december ¤	PJ8CR1a
decid	8UC<XWP
decide	YX;DHIU
decir	EJaDAHM
decision	6<DaQ:d
declan	eYPE95F
declan ⏎	YXWE:ID
declar	SDKV=DQ
declaración	J=Y_?KA
declin	aLF@<W<
decorrenza	FcYP4C1
decorrenza :	<YYJHJB
decorrenza ⏎	SYBU=H=
decorso	eYBH@N:
decreto ingiuntivo	aKHMENI
deduct	%;TKa=d
deduct ⏎	FAK?DKe
deductible	Bc?_HE7
deductible ¤	=fBZ>L;
deduction	;0Rjd:*
deduction ⏎	H?GaVF>
deed	J1B6_;f
deed ⏎	;:NGAGm
deel	N=W]<C@
default	v<C:6E6
defaulter	h:J@BK;
defendant	Y7GIW?O
defendant :	U>I?SHV
degli	B?TCCIa
degree	N>LHGFd
dei	KH:ML3f
dei mille	ZJO@7CY
dein	H<bB^;3
dein team	NHZDUH@
deine	6REKU;_
deinen	LC@ETHa
dejarlo	<-gLHMV
deje	S[ZE?J9
dekk	MZUI=HF
del	INE[@Ga
del %	m5L@KB:
del .	a7XP+=R
del :	]XXD?I>
del al	MI?l9CI
del ascensor	Q=R=aJK
del borgo	V>?W;AT
del campo	aOMJ>H=
del cliente	:XZ?WID
del colle	?9@YA9e
del contrato	L7WKUNU
del contratto	R>]KNJF
del de	C>KL?^a
del dicembre	@ISM^=R
del edificio	bFRN;OF
del febbraio	>UCD@Z[
del gennaio	5PS2bTT
del litoral	aK@T:FL
del marzo	INZLGM?
del mes	b=ID>LV
del novembre	aHIS?LD
del periodo	T;YJOMP
del puerto	^5YT699
del servicio	]AYH@LR
del suo	SeDF5L9
del sur	@1Mc.9d
del trimestre	ILDFaNH
del valle	a?X=BJL
del vencimiento	IAdOKOK
del º	VHHCQZ9
del ⏎	AP8hYC8
delacroix	M_UT<G=
delay	2=GhLa3
delcourt	C^KIXM=
delen	a7N[3A5
delen :	nCF7>GA
delen aan	EFIaCIE
delet	;dB=?a6
delet .	Cf;G@V@
delgado	FSCRcB2
delight	SJIS9?a
delight to	VJLU=BV
delinquent	v4<3164
delinquent after	q5<9876
delinquent if	aMMFKLK
deliver	A3VEfUE
deliver on	XAG4Z8a
deliver to	=9RSaOW
deliver ⏎	WNFT9W:
deliveri	>@RIFcJ
delivery	N@7NRYL
delivery .	BKA;L=a
delivery ⏎	Y>A8]:M
dell'art	^J?KDNX
dell'art .	^J?KDNX
dell'infanzia	R>=UED_
della	SXJSB?R
della polizza	Q?RH>Ja
della presente	hFLI;LG
della scadenza	:KgLSLC
della sua	T@JSG@]
delle	=;aSN>_
delle parti	O>bOKOI
delphine	H_NK9BN
delvaux	^PNT8H:
delvaux ⏎	WPNV@I>
delà	jc:A6>3
dem	NHMSG3Z
dem .	Ef@TTM6
dem konto	a82^O<2
dem sie	G;bUFLE
dem uns	aONLBNM
demand	n@@/TR'
demand ⏎	n<F@<I;
demanda	J_?JCNS
demande	T_<<UPA
demande de	Z_3ALGG
demander	NRSU>IK
demandez	D_?MJ]@
demandé	>9H:_XY
demandé .	>:GHVY^
demeure	e><FNTL
demeure impayée	fDDNGNC
demirel	H^KTAM@
demirel ⏎	H^KTAM@
den	SRDES:X
den .	EQWYVA<
den antrag	5^3A?CX
den beitrag	gITA>KH
den betrag	aPDJZ;.
den eingang	GS@DaL;
den jahresbeitrag	HA?HbGD
den neuen	;Ya@D<.
den platz	MVWHDK=
den vertrag	a3SE4EU
den ⏎	ZPH?PKM
dendermonde	GVTJVM?
dendermonde ⏎	BWVJWM?
denise	Ya:5H9K
denken	XKYI;JH
denken sie	MSZLGL?
denn	AWYW1AM
dental	i5G3H1W
dental ⏎	B8Q@YGa
dentistico	_NWG=G>
dentistry	eKMI8OP
dentro	aJJSLH9
dentro de	d3OUEL=
denuncia	cBYR8F7
depart	@HKG]Z;
department	BW>]9OU
department of	H_?_8LG
departure	28I9P?i
departure .	;CL=eDL
deportivo	TF?LYMQ
deposit	g?=t3E0
deposit advice	;a@OCER
deposit by	SCFa@?9
deposit date	7YHiGK5
deposit is	8EFTa]:
deposit of	bCDE]S%
deposit on	:=LTcD:
deposit paid	DWFVN<T
deposit receiv	sHN?4D:
deposit to	HCLgAC:
deposit ¤	xF?U1/"
deposit ⏎	b:JP=GW
deposito	8]N=4NX
depot	B8O6HKi
dept	[.?a>aF
dept .	d7DE>[K
depto	?cLHPH4
depui le	Q:L;J@e
depósito	8>XQEAa
der	S7LPC:l
der .	X0cJ6?V
der am	UH@I[NH
der beitrag	a5H=LDW
der betrag	_.NG]=%
der jahresbeitrag	]==8aA7
der laufzeit	T?JIVZB
der letzte	INaKFL?
der letzten	RV?LGNV
der neue	AJDJEKd
der unterricht	PQU?>AT
der vertrag	<EaD6GW
der vorstand	_>BEZJ;
derecho	dE>FAL^
derecho de	hGKM<MI
dernier	^KE3BTP
dernier avis	iKML@JC
dernier jour	FJ8=S[R
dernière	O_OB:DI
derrama	g8;4V;E
derrama del	XABD]H5
derrama para	jGJB@BA
dertig	NBcNGOB
dertig dagen	ODaNHOE
derzeit	XXRS;K5
derzeit bis	]>YKGM=
des	CIGMDFl
des condition	GIaOKNH
des deux	8GOQaGW
des eaux	H=GWOCW
des financ	UKL:=G^
des frai	FBH=]a8
des fête	>@]IGIR
des hall	TZAE@DP
des mont	^?XFJ>9
des rois	G@@@;Wa
des tanneur	ISN>QVL
des tilleul	JT:?1Re
des troi	WOVJ)?Y
description	>/M<-Tx
description charg	aILVGO;
description charge	^MMK?OR
descrizione	WBCX8IU
descuento	PD@RE]I
descuento de	M=BCO^H
desde	HTR5>Qa
desde el	U2[<IVW
desde la	OPSJ>LU
desde las	EdII;D@
desde ⏎	=WSCAW8
desea	;aSJXJ2
desert	?WKGVKV
deshalb	YeHO4F5
deshkar	NA=aW4L
deshkar ⏎	<RJXCHU
deshmukh	>OHHPJa
deshmukh ⏎	BELJQKa
deshpande	GIK[XM;
deshpande ⏎	IIKaUN;
desidera	N^E@ZJ7
design	O^WHDU7
desk	WnNGM4%
desk .	?Y>[a@?
desk by	TTX71NW
desk or	IaQJ>MD
desk ⏎	Y3>aXKA
desmond	EPKRaC=
despué	^gT1.<7
despué de	d_DB1J:
dessou	aNQI;WE
dessu	WAOJWK@
destinatario	[?Aa8F<
destinatario :	RADb;F?
destroy	AGGDOHa
detach	hLKKFN@
detach and	fLKLHOA
detail	TOEF8dH
detail .	B]DWQL@
detail are	fQT@TF0
detail by	XaLVJF<
detail ⏎	FEM?IMc
detalle	aNKMBNF
detto	>1kFYF6
deuda	k@;FCKN
deur	MWSE<EQ
deurwaarder	_=>FTMR
deux ans	I[FW3QN
deux fois	U;AQO=W
deux jour	C;]K^ME
deux rive	>DIAbJW
deuxième	L3]WKZ-
devant	F<LT=Ia
deve fare	@?SQaKC
devengado	B@UaBID
devengado ⏎	DFLaBJF
devez	X=I@RGU
devi	37/IRz'
devi fare	@7E]WY@
devi ⏎	55@=<n8
devic	T^6;LT9
device	RMaPL;O
devolución	V;=SB;Z
devolución ¤	fLAHGNL
devolver	9C^aML?
devolveremo	5UFk?G=
devon	LRN]>J?
devra	aJIKIMI
devuelta	fD<H2F_
devuelto	o9DPCG<
devuelto el	jD=JHNI
deze	N=IRN]S
deze brief	Z?;ETJa
dezember	_DEdFE8
dezember .	MDThC@,
dezember bei	T8NZ7ER
dezember war	EbENKOF
dezember ⏎	I^NRR:8
dhr	:G^bOBD
dhr .	:G^bOBD
di	RbBOE0U
di .	:U:<?Dh
di anticipo	KAfMGMI
di cortesia	aIGP7GK
di credito	7IJh9KI
di disdetta	?VYMFNF
di due	MV^MGO<
di euro	hGJT*E4
di fr	KLaKFN:
di garanzia	HgA>7C<
di gennaio	<Q?aEGY
di giorni	@DhXLL>
di locazione	AbFKIMB
di mesi	NSVB7HR
di non	K9]YTMA
di pagamento	a8;:TFA
di pagare	WDTFUK@
di ritardo	REIa<FC
di san	W=ADSHU
di scadenza	GeRI4LA
di sicurezza	;TVM[LF
di un	Qb?Y>M@
di via	8ZME9HY
di ¤	VOFIUP;
dia	aF;^3C8
diagnosi	DAONGNf
dial	<S@]5<S
dial to	CI?_:9V
diallo	5Z@W<Ga
diallo ⏎	=^DUIH>
diary	IHRAa=I
diary ⏎	?[RKHIW
dic	dG8WC8/
dic ⏎	gTBT.C=
dica	4WSE@EP
dice	MGb@NQ-
dice nada	KR^CAB8
dicembre	XQ<KT:R
dicembre .	U+LTaCL
dicembre :	j->=@CS
dicembre ⏎	FaARGDP
dich	Y:bC?G<
dicht	>3;7:2s
diciamo	=ZMIKYD
diciembre	^<=ZS:P
diciembre .	c488HGc
diciembre al	N=QKWFU
diciembre y	F5>c[EI
diciembre ya	OF@CYMX
diciembre ¤	dGR@DJ=
diciembre ⏎	Q>@PX;O
did	[BQSP@L
did not	q=GB;K@
did you	B7Oa9O[
didn't	c>Sa'7S
die	BN@U[HX
die abrechnung	aHFO=KE
die beträge	GII@aLF
die dag	=VHHXIR
die erste	aFST=F?
die frist	[A?RTLG
die gebühr	FFQ6U_M
die hauptversammlung	JAHYUF?
die karte	=a>>MCV
die kaution	S=R]>LE
die kündigung	eELHJHF
die letzte	BV@GZJV
die mahnung	7GGBlM@
die miete	W2L>]GM
die mitgliedschaft	B=bJUJC
die nebenkosten	YE8[GIN
die neue	H:]JZM9
die nächste	>JXUMFQ
die rechnung	F=]LOEV
die sache	cHHHGMI
die sie	aLNN;D7
die tijd	AaSGCH9
die u	QB?T]MC
die uhr	K@RLaJ>
die van	W=SIVIB
die warteliste	AaQLGM:
die wohnung	9RC]IAX
die zahlung	R[IM@OK
die zeit	TDMW<IT
die ¤	_5LMQG=
dieci	XT>YHHK
dieci anni	IYB[PI;
died	T=FAHYS
diefstal	@RaLFL@
dienst	<[J[B>R
dienstag	KIG5IOa
dienstag .	R*B:=Se
dient	FWYD8a<
dies	LaH8UU9
dies schreiben	[:GGWKP
diese	[DLQO>F
diesem	IdBTOI3
diesem tag	HbLH?G<
diesen	HI?QX[6
diesen bescheid	QDDWXJ>
dieser	L2NQL]K
diesmal	IS<W]@4
diez	OZ;SMIS
difetto	cCNJBJE
difference	]5IZF?<
difference ¤	HHIaMH@
difficile	QE>K^K?
diga	I@]HEKO
digital	HRNF3[X
digitale	[NCDPI>
dimanche	6=V78^b
dimanche janvier	;9Q<;Xb
dinero	XHA^<S9
dinner	2Z9JDbS
dinosaur	ITA86?g
dinsdag januari	S4PALB^
dios	AR=K^CT
diploma	U[DH:;M
dir	J.Y_MAE
dire	BaZ>9@0
dirección	I]3URHS
direct	*@UN|=D
direct debit	5GV+~?9
direct deposit	3AJr7DB
direct ⏎	:=G]@Jb
direction	SFJ6BAd
directiva	D>TMSNV
directly	<FN[aC>
director	HHQU5>a
diretto	G<DBcIC
direzione	R9P^<HN
diritto	N5U]OH<
disabl	>aC]CC1
disagree	R<EK>Ba
disappear	>HC=/Xa
disc	UU99a<;
discharg	U8G7^BS
discharge	X+@U2>d
disclosure	8WX_>IM
disconnect	Q[P>[<5
disconnection	oFIB2C9
disconnection notice	hJMF:H?
discount	N_MGMO8
discount ¤	PCKBaJ@
disdetta	VG^:@@N
disdetta .	aX3G_I3
disdetta :	:IbL9J@
disdetta a	C?hNKOI
disdetta del	V]>B1Ka
disdetta entro	79pG8I>
disdetta giorni	HIiOKM>
disdetta è	=87HmMA
disdetto	[ATL@M?
dish	S=]IJBQ
dishwasher	<aH=G]6
display	AdJDUHA
disponibile	:L]YYGD
disponible	WKVG7[;
dispose	dGDLDMH
disposición	?XILSNU
dispute	[O@DZI;
disregard	-7G4vCI
disregard the	2EMBpK7
distacco	W?aFCMF
distinti	YFNA[J5
distinti saluti	YFNA[J5
distribution	D>ZQNJV
district	NFRGI7a
district ⏎	Z8AJ7CX
distrital	aHCEMH:
distrital de	aHCEMH:
dit	aPKN?CD
dit bedrag	Ya>U3BO
dit jaar	<MId;GR
dite	:<dQOYK
ditta	R=JGDK_
diversion	B?IHFGe
dividend	+1Su0?F
dividend of	>?[aCLI
division	C[TA@G[
dix ans	N@VXUG?
dix jour	M[DG:US
dl	;^LHELT
dlamini	W;XPXEG
dlamini ⏎	ZEaI^I3
dni	<^I@6IY
do	KAS/hGT
do .	?-PB];g
do :	X=^<TD<
do a	=:YOZLP
do anyth	;/FU_C^
do it	[aG6LMC
do not	*0QBpeR
do noth	&faMQ8E
do so	aOZH,L=
do that	@[Y]<E2
do the	H_M<M5S
do uhr	HOXLWL>
do you	SEOB?E]
do zapłaty	m<?37;4
do ⏎	M:=6e<:
dob	DE<1P?j
dob :	?DJHDKf
dob ⏎	KJA6T@]
doc	aPKA@GR
doce	7MeY?K>
doce mese	:5lZDMC
doch	>cW<PB;
dock	KEP;W<]
doctor	<W9CI5g
doctor's	EaLB@KR
document	K9>HT6i
documento	HRERV:N
dodici	MUaL@K:
dodici mesi	MUaL@K:
doe	NHaFWC6
doe je	QRNIXE@
doen	EECPe@P
doen .	.BAY^F[
doen ?	XF@WTHD
doen we	aW>DBFJ
does	NZO^*CH
does not	2aMe6ER
doesn't	Z3KNS5]
doesn't suit	?>VIBEe
doet u	WRaG:J9
dog	LW85STN
dog :	<PMJ[JA
dog licence	VQ<IZA9
dogs	LUJ=Na?
doing	;BYBaNU
doit	MFZ=IZG
doit nous	W1gE7P6
doit être	M9DIM^R
dollar	4N?3El<
dom	?:SDEAe
domain	PY=<RXF
domain name	DTZI=^7
domanda	WW9?<G]
domenica	IEW;IUR
domenica gennaio	JMV@MXA
domestic	]dKC?H1
domicile ⏎	>BK^SKT
domiciliación	N8XAaF<
domiciliación bancaria	4C]EfI@
domiciliado	4^D:jC8
domiciliado en	/_ECdFD
domiciliation	S?XDPLD
domiciliazione	R@IBWHJ
domicilio	R[SS4GE
domiciliër	PJaIGJ:
domingo	*Ue=5<V
domingo de	9RWE;@Y
dominio	ZJRF8JT
don	eFHS?S=
don't	JO]WJ.P
don't .	Q>]MFNX
don't be	Y>WF@KV
don't have	T>UaJLE
don't hear	@RZ@A>T
don't let	6WEZ:NQ
don't make	[=[BFDP
don't need	:1EZh;S
don't pay	HV?9OQY
don't reply	L=aOTF:
don't want	@4UENKb
donateur	2<B>mCR
donation	36G:V;i
donc	:Q%Ps;R
donc pas	@P9FaIW
donderdag	B.T?M?e
donderdag januari	75OETBf
done	XW1DV/N
done !	O3BaZ:=
done .	RI:9^=P
done on	4q><S?.
done ⏎	h=G==BT
donne	?^CDS@T
donner	O^JB>KA
donné	GHnB<F;
donné par	FCbMMN@
dont	h6FQOH4
door	H5X=R^X
door .	RBa/Gd?
door :	N<@?a8V
door de	O7JXWKP
door open	ADFJ?S_
door voor	@P_LHI@
door ⏎	<MQ6ROa
doorgaan	UZPMEL>
dopo	NZUCL<B
dopo il	IIaLBLF
dopo non	=aOLCE@
dorpsstraat	;F9B=Y^
dort	U5G[GYQ
dos	^CSAQZ0
dos .	dOPH>F@
dos años	NF[JTJ?
dos días	J<ZNEMZ
dos mese	V*WFVVE
dose	>7?84=u
dossier	SK6?ZaE
dot	TGYY@B8
dott	Z]O@9@B
dott ssa	_XFA<@F
doubl	[@BCB[B
double	M9M.WcA
douze	C]QKQS7
douze mois	D]ULCS7
dove	RNST>JP
dovuto	>3R>hST
down	^YF"RM<
down .	Kh;;WK+
down and	[_QB<E8
down for	V?b;P6R
download	:XaD:TD
doy	YY<IRJP
dozen	-/Y5UhK
doña	ZO8?ODZ
dr	JHHX>2d
dr .	SOOV02X
dr s	=FWGYXR
dra	^PODOG@
dra .	^PODOG@
drachten	QORI@JX
draft	X5JNX7C
drain	XCI9E=a
drama	a:aDJC7
dran	RaL=QF:
drauf	aYFF;J:
draw	FD9g-g-
draw is	[UJVBA:
draw ⏎	Q;G]?a;
drawing	?RUHa?A
drawn	f-[T)[)
drei	Q<aOGNA
drei jahre	];WVYI2
drei monaten	UGYU>KH
drei raten	eKKDFIM
drei tage	?XKKILY
drie	FaZMCQ-
drie keer	dIJD@LL
drie maanden	QaR>DC6
drie weken	:PaZBFL
drill	A^KIFZ:
drink	BMDS9bL
drip	P@MCWGU
driv	6u5G>Q0
driv licence	?oFFDD-
drive	BSOA8SY
driver	ZH<bB9N
driver :	]DHa9>O
driver's	?oEH@D6
droit	J]KTMV%
drop	aCBTP#[
drop in	^NGA:EU
drop it	]FUK@BN
drop off	EW?=]8U
dropp	a0D:_:H
drum	C1e]S5T
ds	9<LDOFe
dt	e4A7J=H
dt .	a<F?TB:
du	>O@E_I^
du .	NBIV]K;
du au	O<?Q@X^
du bail	@_NJDK@
du bist	;@RHeJA
du bois	T;FQV?N
du code	R@VNWNF
du contrat	DI^IVG5
du décembre	I@Ia[?D
du février	O^SGCU4
du garage	TOaC?FK
du haut	G>[U@FT
du janvier	45K1R^f
du jour	P?]NMNJ
du lac	9RSZF@T
du littoral	DE8TXX[
du locataire	DObMJNF
du lundi	>KXSQIU
du mois	M=VBVLU
du novembre	S@NaPD9
du ponant	C[NH:MV
du pont	<GH=aRU
du port	IU<D"@b
du premier	a8;?YFV
du service	9WZJWG@
du val	NR=OQ=X
du vallon	U?N<[FJ
du vieux	^UWC;GA
du ⏎	Da+aSE;
duarte	LaIWBD@
dublin	FbJM8CO
due	L=AKF1|
due .	]HZ/C9P
due :	>e?c&3[
due after	hINGBIH
due amount	bDJX=E6
due april	bBB1;<Z
due around	>9KL?Dg
due at	Q;G5YXG
due back	76@J6;n
due by	Jb;A]62
due date	n6EHOD4
due dec	EJLAbE>
due december	D;GK]HU
due dt	iAI<9D;
due feb	76=3F2k
due february	T3O%O1W
due for	'm5TQR@
due giorni	C<YG@UW
due in	:3;d%/h
due jan	73D%z>H
due january	aD<#N6G
due march	aR8*>3Y
due may	]7I?TFL
due mesi	FL]DWD/
due on	{7DZ';D
due to	,D@v"2Z
due volte	GZI]=J<
due within	=KL4Zg9
due ¤	rDIM/<J
due ⏎	U69"^+a
dues	N#K)m3E
duluth	K6WQ?Aa
dunmore	H^KLW8G
dunmore ⏎	@VL<iG4
dura	T>[BOFQ
duración	?[^FBDG
durante	P9]O[G@
durante seis	?SLK[MF
durante un	V9YTOLB
durata	;SbHBa>
durata :	P@bNHOG
durata di	OTPE<LW
durata mesi	D<UG=aF
duration	J][KJI9
durban	SWHBXD;
durch	EVaDJZ/
during	KE^OP>Q
during the	QIX>;CY
durée	@eNFCEM
dus	IE2Mi:^
dus niet	6PACfKV
duty	aKO8FON
duty ¤	V:X?WIC
duurt	R[BO7FW
dw	BVMK^B?
dwangbevel	gHDI@NE
dwell	4qCF?J9
dès	EGH<R[V
dès h	PDGFcJ8
dès le	EJKB0YZ
débit	=5M4k@W
débito	<@j=ZD<
débité	5@dI^=9
début	AbMB:FR
décembre	RA:_PKJ
décembre .	JIB^I9U
décembre au	HQaTMJ6
décembre nous	?HEX[KV
décembre vous	B@L[Z@C
décembre ¤	LWD>ZI>
décembre ⏎	O_O?P;K
déchet	aFGJBFR
décision	QO<WEKW
décompte	>ANcNHA
défaut	c7dE1E8
défaut de	dASJ<HB
déjà	YCFU:RV
délai de	V9GPMXU
délivré	@m@BOE1
délivré le	AjDBOE1
délivrée	?ZDC[DB
démarche	FJ:bOBV
démarche à	JA@^PCW
déménagement	aZPG<G;
déménagez	J:cHaK;
déneigement	a2]6R=R
dénonciation	MFaNGMH
départ	UY8MC?[
déplacé	A@RIEAa
déposer	h_E??D.
déposé	C@SC]EU
déposée	c<ALOLX
dépôt	IMLf.U4
dépôt de	PNJZ5Y@
día	RNJ7S9[
día .	HTR?YFJ
día :	H?DIYLW
día de	SH77Y>]
día para	K:eHFHA
día y	Z@]NFNG
días	GG^VNQ;
días .	DSV=MWE
días a	??gNXOI
días ante	VDdC:J6
días de	YSI<YFG
días desde	SWFL@MW
días natural	b<NE@MT
días y	N>aIWL>
días ⏎	=QZJAS@
díganoslo	?NX[HLE
dû	aD7E_A/
dû ¤	mJJ@>KH
dürfen	SaWR4?4
dürfen sie	W?XW?E?
e .	OV?Ha>;
e a	UFTI@JX
e bike	K_?>]E@
e che	QAZYFN@
e ci	RAQJ>MZ
e f	_<GGPLP
e ha	@:FBXW[
e il	JZQTK@C
e le	RWMW>L>
e mail	3U^ZXJ5
e non	_KL:D@U
e per	aEFMLOL
e poi	XJaF7GE
e se	h_6J7IH
e semestre	gFJA=KA
e si	Q5NKFI^
e ticket	;8L?KAe
e transfer	V>E<e91
e v	UNORZ;)
e versement	wAAA*F:
e étage	=JaARKY
each	mB;WAD@
each .	o+?Q(N<
each month	OR9<a9X
each on	bFM=9CZ
each time	W^JE@@P
each year	JZ68UFP
ear	I=F@N>c
earlier	HgQ788B
earlier .	QV_BB?7
earlier than	HeHLIF=
earliest	Pb=:;8T
early	%GNYNhI
early .	><U[EBZ
early bird	?8=7?q1
earn	6]2X%Ba
earn %	:aB8@Be
earning	39GnI?Q
earning statement	?GMgIN:
earning ¤	<GMaBF^
east	FG:3eGX
easter	0ZN4WO]
easy	eLHBM:B
eat	AZC=88i
eau	k8H>;F?
eaux	M9FTO?Y
eaux du	I<DZV@P
ec	<AKKbIW
ecco	X=CQCUT
edificio	[aPD?HE
editor	=RWEDVV
education	<QCZAZL
een	8EhFJRL
een afbetalingsplan	cIDNEOJ
een dwangbevel	gHDI@NE
een hospitalisatieverzeker	YJGX@NI
een jaar	W(xN8C,
een maand	RKXB;EO
een nieuw	5[LHTVH
een reken	E=aIGIV
een week	PE=LZLY
eens met	O@?YKKY
eerder	=p6]CE-
eerst	ECjGSK:
eerste	OUMY6>N
efectivo	H>?3l@3
efecto	?gF9NNG
effect	6bTXP:=
effect .	NWUZGI9
effect from	?RIUYFL
effect on	:cTCBF@
effective	LaQMI=G
effective date	TeKJAL>
effectuer	VXEB;DS
eft	a5B]O>/
eftpo	<EK@mD=
eg	,aGbK8Q
eg ⏎	3WCeO7J
egger	IV@ZBGO
eggs	e9E77<X
egregio	<VQT[L8
egregio signor	GZRW<M<
eh	XR<>VIV
ei	GDFPIJa
eigenaar	aNGFMI>
eigenanteil	P]D4RA?
eigenanteil ¤	J^F7SBC
eigentum	b[BK?NG
eight	Gf>]YF,
eight week	IhH>SM0
ein	TJZEaA>
ein .	[?H1a<I
ein anruf	CX]JGM7
ein gute	aQGJIMD
ein guthaben	8UHcEKF
ein jahr	HCbFNJK
ein weiter	V=YE;FR
eind	:2bJVJL
eindafreken	B:@fM@@
einddatum	/i[7C;6
einddatum ⏎	>d:DQCB
einde	AcF:J>R
einde van	F]PMTK7
eindigt	;VfPLC/
eindigt op	.[aTSE.
eine	U]<I9aO
eine kündigung	E]:>1C]
eine letzte	fHEHFNM
eine monat	j=N3M@9
eine neue	8hAC6HV
eine verlängerung	:iGFCJ;
einem monat	X8TEJJT
einen	IYYF>XB
einen blick	>QOM]MG
einen monat	B4aQOFK
einen neuen	Gj<KBK8
einer	FXf>?M@
einer frist	F3fHKEL
einer woche	QEWE?KV
einfach	6Cg2M7X
einfach weiter	>6nHAI:
einfacher	aONLBNM
einfacher für	aONLBNM
eingang ihrer	?S@ZUJ;
eingegangen	UI?6cDF
eingegangen .	MU;D_K:
eingeht	hBNACL:
eingeht .	hBNACL:
eingestellt	3YO7lA<
eingetroffen	D7T@;]T
eingezogen	.DM2r@1
eingezogen .	30R9oA7
einhaltung	MFcLHO?
einhaltung einer	RGaMIO?
einkommensteuer	e;AT;@;
einkommensteuer ⏎	eDHK:B>
einladung	>@KGIFe
einlösbar	7hB57P:
einmal	eTGIAG8
einschließlich	aKbT;A5
einschreiben	T?RYQN<
einschreiben ⏎	aKFNGOM
einspruch	a?GTDD7
eintritt	O9AZ3UX
eintritt frei	?GJHDCd
einwendungen	SJ<HQNY
einzahlung	lFB>8E?
einzahlung bis	cJKC?HA
einzahlungsschein	kC>GCNF
einzel	U]EKRN>
einzug	H=_URIA
einzuzahlen	i:;=QE:
either	KEf51@]
either party	:<hLGIO
ejercicio	?SXMRNH
el %	a<NW=KA
el .	^f?V565
el amrani	QM_F?IH
el ascensor	e8I<LCQ
el aviso	G7^C[II
el banco	]D=O[HM
el bono	>a>_HJ;
el de	;WCJWK]
el del	ZJJDaG9
el dinero	a<EX<T=
el domingo	8UdE>G4
el día	b;K?@Ca
el idrissi	F_DXRF8
el importe	X>LOTJ?
el ingreso	bBHX5H=
el juev	WOLS6:Q
el lune	JJaV8DA
el mart	F6HEVFb
el miércol	T?]EGHF
el nuevo	PB[>TKL
el pago	i@F>LFB
el plazo	Z:WHJKQ
el portal	?RU[>HF
el primer	aDVEDMD
el próximo	_4_D<KN
el que	=J]GQMO
el recibo	_'X4YF6
el registro	UGKZ@LR
el siguiente	E>MV_L=
el sábado	P1dO8BO
el vehículo	aWBNCNJ
el viern	m;R=3C5
el y	JHO]G=R
el ⏎	K=[;VJS
election	02L8Z=n
electoral	B>JEAHh
electric	UHATG0X
electric cooperative	_MM8OM=
electrical	=eLBYCA
electricity	<SGs"BU
electricity bill	:GKp&MT
electricity kwh	WGNG8Na
electronic	4EIWPaP
electrónica	eFMLAGD
elektrische	=dG?:Z<
elektro	T^?W3<8
elementary	H<IIAFc
elena	^YL;?DJ
eleven	UjEII;;
eleven year	:MLHZGP
eligible	O3VZAb5
elk	K<]C7VX
elk jaar	KA^KEZ>
elke	7G[c3JJ
ella	OXZD:HN
elle	P]N0W5H
elle est	V[WD;D6
elle sera	Z=S<QGV
elm	YI<[+>P
elphin	n:K@@B=
else	<aK=bIE
else .	a;TRL?K
else can	<]>JHIa
elsewhere	5cK;CB[
eltern der	;SQIFJZ
eltern ⏎	MVSU9EL
elternabend	O;>BCCe
elvira	c@@GKHM
eléctrica	?AEXXHZ
em	CNUYV7G
email	B;^M]TC
embassy	aNF:^?8
emeka	7Z>9M8[
emergency	aQTI4:L
emergency first	IjMMJM3
emessa il	XZGGLI>
emi	aKD8Z>4
emi of	]<IDTB?
emil	^eLP;6&
emilia	IVFS=JW
emisión	RBC?OH^
emisión :	GP@CRK^
emisión ⏎	aFHHMK@
emitida	gLLB=@=
emitida ⏎	^TQL>ED
emp	BJMaFKC
empieza	<8NBQBe
emplacement	LaLKSL9
employ	ENG;EDc
employee	*7AjOCa
employee :	2=@cUG]
employee no	EJOaIOM
employee ⏎	F=MI]LW
employee's	CAKEFKg
employer	#Y9CJ9n
employer :	@ZC=?HX
employer contribution	<ELHFIe
employer's	>@E@[Gc
employeur	9aD]>JF
employment	IW>G0>e
employment ⏎	E=K=DJi
empresa	OTXJQL8
empti	i8EB@GH
empty	Hf/0T=I
en .	MJXGXL>
en agence	UZRC<J>
en année	a>[LEK;
en cas	DUPEV@U
en casa	9PQX=DW
en caso	VVQG@ME
en cour	5FlVBEB
en cualquier	dETEMJ@
en cuenta	2XTaaB5
en daarna	U9GIaL@
en dan	^LQB8AL
en dat	<SOI]LQ
en de	QF?MD@g
en december	bBCGUMB
en demeure	^D=GQTP
en deux	aD;RI9Q
en die	XYBKQK>
en dos	bAYG:KA
en días	PaDL?YC
en efectivo	=JK;hIG
en el	PQHXG?L
en enero	KRPY>JP
en espèc	8DL5m@A
en febrero	C?aFXLB
en februari	JL?@Y_8
en het	Q5SWSJK
en is	CRZJ=JQ
en je	>GUB]BM
en junta	bMKFJLC
en la	YCSY<=N
en las	?:]YTHT
en ligne	][YQ1?5
en loopt	V^;YCMD
en los	a]>C5UK
en línea	UD@]PJ8
en met	TcP<DR:
en nosotro	>P]NKNF
en nuestra	dEVG;LE
en op	SR@MaM@
en schrijven	EaGMGKG
en su	I7I^_A,
en taquilla	?WXJGNA
en tres	U;JAZZ1
en troi	bICV;P.
en tu	3gXA5W5
en u	>WNTIGO
en un	WYM=0a9
en une	W<]MFTE
en uur	>6TTSAW
en uw	L^<ETM?
en ventanilla	WRKASK?
en vigor	G[NCXG<
en votre	+HKo:IC
en we	DZSMGK@
en wij	UXQLFK<
en wordt	_LJI4JX
en ¤	U9bMDNF
en ⏎	<VMRaI8
encaissé	IAP=aB=
encargo	aUJD@EE
encina	R8KAOH]
encina ⏎	T?CCQJX
enclos .	fSR)A<K
enclos form	=YU?C[G
encore	bQ<IH;L
end	U^QCLN6
end .	RVM?VB;
end date	7aHKaA*
end it	OaHBFH<
end of	Z[O:K4J
end on	NgB6T;8
end the	J9aEKH[
end your	Z2dC9CO
end ⏎	IfCLDI=
ende	G;TG@9i
ende :	9/CB=Bq
ende der	O5NBSEX
ende des	H;gLRM9
ende januar	eDCGGJB
ended	C-CTY;e
endet	9YU/Jc@
endet am	H9j7@^%
endet auf	B=WMfEC
endet mit	9_H@@HS
ending	3dMJR(_
ending .	d@EEI?P
ending :	JINS_L:
ending balance	:DK@>Lg
ending in	85a=iBB
ending on	aaWGJ:/
ending ⏎	D^YRQ7>
ends	"ea+He:
ends .	8fWIUQ4
ends :	AWZF>QE
ends and	?c=FOCT
ends at	=aA]>W7
ends february	;=FGaNZ
ends january	8VR@Pa5
ends march	7M=:4Ua
ends on	0ar6N97
ends ⏎	HF<G><d
ene	[L2HZ5@
ene ⏎	aY<8Q=2
energia	Q??VWCC
energie	Dj1TGLH
energie haven	THKa=GB
energie ⏎	Uc>.RA9
energy	_[EG@JK
energy bill	NGJE>YZ
energy ⏎	QV:GN?S
energía	49VR]Ga
energía ¤	@E^HXIC
enero .	;OSYHFT
enero :	D@THCIb
enero ;	83bDXIT
enero a	Y>U=SCM
enero al	FPF>7cI
enero no	KR8YUX?
enero se	:>OIfLH
enero y	C&T@OX_
enero ¤	XBT[9F7
enero ⏎	L"?>JWg
enfant	NG]LRS9
enfant :	fNT?DGC
enforcement	aIMMUG>
engagement	P9IPO[M
engine	VVJB>^1
engineer	"IJ:KGq
engineer :	>@LERJb
england	>WJHRLV
english	Q/D=DBk
enjoy	PQOMI1V
enjoy the	O1RM_BK
enkel	@[FJAI[
enough	W8oTFI1
enough .	>:adGH?
enough of	;9lKET<
enroll	[F3<[DP
enroll in	]E5<TFU
enrollment	]HLE=NW
enrolment	Y-V;8ZQ
ensuite	^^J<Q@.
entenderá	?FkJENE
enter	Da;@]PJ
entfällt	FS<Bb;S
entgelt	<:W@?Ba
entgeltabrechnung	A?JbHG?
entidad	bJFJIMJ
entiende	Z=_MCL?
entitl	QcDZ.?@
entitl to	J]F^2AH
entitlement	Ib9:6;R
entonc	7c9XKIU
entonc no	F]BT:MX
entra	4WZIBXN
entre	??MU?Fi
entre el	IGJW,Cb
entre h	E9^P=I[
entre las	;<[HEKa
entrega	@OHk0<2
entregado	P?E]L9N
entretien	@IDLZ@X
entri	VLT2,2^
entrichten	j9B-8W7
entrichten .	K?MDC^B
entrichten :	eEG6BEG
entrichtet	HMKY=HX
entro	l8WJ4?P
entro :	J_UA4[9
entro giorni	S6ZV]K4
entro il	a9LU69b
entro le	AVUHTI@
entro mercoledì	6WbA>E6
entro venerdì	]:C;G@S
entro ⏎	R8PPFCW
entry	L]9ETIJ
entry of	K;NMMNe
entré	BbEHEA<
entrée	NXC5FGa
entrée libre	;<ACEMh
entschuldigung	2DJCWMf
entstehen	N<O>[EP
envelop	WJ=SW<G
envelope	hQ>[L92
envie	PR]LGL=
environ	N=>W9SZ
envoi	a?JF;EY
envoyé	Q?aCUG=
envío	aW8XMKC
equal	PWT;PHQ
equipment	5FY;RZY
equipo	9bPC=@N
equipo se	@YQNLNJ
er	V@K:I@f
er avril	;CT;^?T
er dan	H=KM^MU
er een	TGaIMJ5
er février	[PG@KQM
er gilt	<HMYLJa
er is	SUaKDK8
er ist	R8^J;HP
er janvier	V1T9UPR
er juillet	SRTD?IR
er mai	HZJHaL=
er mars	LAIDO=e
er nicht	T9KDFI^
er niet	_]FG6JF
er nog	=bOIAKH
er op	SA@Z;K[
er staat	V5]HRF=
er trimestre	aFDSGC8
er verlängert	S;GLFK^
er versement	kGJD4JC
er weer	Y=XNHMB
er ¤	^<AA=I]
era	d+*Qc@@
eras	5oID3?@
erbij	SSWLBJ?
erf	aQSCKC;
erfolgt	E<Wi7<8
ergibt	^@LY3G7
ergibt sich	dCMO6I7
erhalt	d>BD<KX
erhalten	047]oDH
erhalten .	L"6Kb=_
erhalten :	WGJP3GY
erhalten sie	6CQdXC3
erhalten ⏎	OGK@ZID
erheben	S?SFQMQ
erheben .	T?PFQMR
erhoben	]>B8UDT
erhöht	Z=MGALZ
erhöht sich	]@BGBL[
erinnerung	^ST<UC4
erledigt	<>Ac_D7
erlischt	Gi><@FH
erneuern	<6ICUEb
erneuert	OMYC=GW
erneuerung	>]MHWG;
erop	PIaFND5
erreichbar	L=bKGNH
erreichbar .	L=bKGNH
erreur	a<ARVG;
erreur de	f@?FRHC
error	=L;DX7a
ersatz	CaMJGH<
ersetzt	SaPS:A@
erst	X*CORUQ
erstatten	aBGVIB<
erstattet	V<XS9HT
erstattet .	@DS[BMW
erstattung	:BOgGGB
erste	[NYR+T>
erste miete	aFOCBLC
erstellt und	P?UITMU
ersten	d6JMUT.
erstmal	=I_TN@7
ersuchen	h<O@=F>
erteilen	^EKF>J[
erteilen .	aONLBNM
erteilt	^RMCMH?
eruit	CYRKTK<
ervoor	=3VJaY3
erwachsene	F]=EXFF
es bei	bEKKHOD
es bitte	Yd=M?KA
es de	WSUU7E7
es el	SWL>NHO
es ist	>ELEeL;
es kommt	??aDZJB
es nicht	EYZX;IB
es por	A;RJXL^
es sei	[HYLHM=
es sich	[>LIGMV
es válido	MBiMJM;
es wenn	aONLBNM
es wird	<J]IFGV
esa	6VdBNG4
esa fecha	?[RFQJ<
escolar	BY@YGIR
escribo por	F?N[XIG
escrita	?KcOMPN
escrito	XRUBPF?
escrow	8JNdTH2
escuela	W6H<aDI
escuela infantil	BMJEaNJ
ese	RaELOC@
ese día	@MRWRGS
ese mismo	Sa=GWM8
eseguito	gS7<0@T
esito	DdOCCH:
esos	SN?EVJX
espera	f[3B@KD
esperamo	HTVEYI8
esperanza	YULG?EN
esposito	<>X=;Hg
espèc	A@G3l=>
essay	2<IS3Gm
essen	aDPI=HQ
essensgeld	fOH;SC5
essere	K1Y?T^G
est	=BUPWTU
est bien	AQ>DbKB
est bloqué	F;YNLNZ
est de	JSaDPAC
est due	c8eI7M=
est en	7UaNMX?
est garanti	IRbIGJF
est passé	OZ@WKMD
est reconduit	E2cH?IQ
est reconduite	FDdNJLA
est sans	P>IKZKR
est valable	8bOFV=E
est à	Za6.?NY
esta	jR2VFKB
esta carta	[>>XCNW
estacionar	aAG@TJD
estacionar en	aAG@TJD
estado de	X?SCNNT
estamo	N>OSYMK
estar	TJ=;RE^
estate	XEJaN9A
estate of	S?Hg4=?
este	N4eCQY;
este aviso	CI?CT^U
este año	NDcJ=KB
este correo	=YNZILB
estimada	J[=XX@>
estimada socia	=aNGYMA
estimada sra	VR;QZC>
estimado	3VVZQSE
estimado cliente	<9XbVF;
estimado sr	7RRULHX
estimat	XQ<H"Qa
estimat tax	mSH)8GI
estimate	3%BABnb
estimate ⏎	/4G@4rI
esto	6MLIOWa
estratto	5RV;TE]
estratto conto	=II<PEa
estuary	@HK]]GL
estudio	INFaPI=
está	TIN?S:S
está en	KbBDWI?
están	B9ZHPYV
esté	GaGG:KS
et aprè	G>aKHVC
et de	F];HcU7
et décembre	VEG=NIZ
et fils	TM@>_A5
et h	>5[P;Ic
et il	j^98CL<
et la	]]IFNF3
et le	VNHK8I^
et les	^QP<8EM
et mme	LKZCZE<
et novembre	aE@BUIR
et on	8C]>aAL
et rien	=R9GZZT
et sans	gM:H8GU
et si	N>MLZWD
et votre	>aJ?VDT
et vous	UG]D?DP
et à	Q=]HVH<
et ça	^?IK;^I
etwa	6QFa3QK
eu	4MY8a@^
euch	K5X[QDD
euer	V@]EBKN
eur	{(5aBE%
eur .	X3D_(ZD
eur bezahlt	g8L<>J=
eur by	mDKGH>2
eur fällig	b9K8JI8
eur ⏎	i-5]U-*
eure	]7>WV>A
euro	z1C3aa"
euro .	fCIR>e"
euro che	R@_ESLA
euro e	a^@K?M?
euro in	QNOIE]@
euro per	SURKEL>
euro ⏎	t%72aD"
europa	@aOH@FD
europe	BHJHEKa
eusebio	@bNFBEA
eve	R<U@BbM
even	T>O@GOZ
even .	[7DJUM;
even for	YW>N@AL
even if	KPWTVE=
evening	O8H:a<U
event	B5CW,l>
ever	4GKQ=aY
ever .	94EU8^[
evergreen	U].;Ka?
evergreen insurance	Go0KHLF
every	@HD8EuN
every day	V>IFJ]H
every month	Fi>@O;U
everybody	TMOP?3Z
everyday	FV?DAH^
everyone	QbTBHO9
everyth	E2-OXcZ
evitar	Z5fB=B8
evitar la	[6cB>B9
ewan	>HFaBE]
exactly	B6aAKHa
exam :	?UXMJJS
examen	Sd8SKW.
examination	j)=X(1U
examination fee	bFMKIL>
examination ⏎	S6G@><a
example	"TQ(L~L
example .	=;PE;ca
example ⏎	,a[=K_J
except	PM^WKC9
exception	f<C>9KP
exces	KWWd&<*
exces ¤	HaZQ4B6
exchang	D;HUa=N
exchange	BLA0T_R
excl	OLhH6K=
excl .	OLhH6K=
excus	C?EEBFg
exemption	W>K;SFZ
exigible	x;=82B9
exigible le	o>B<8CB
exist	:WSJ[IH
exit	@cNJM6J
exit fee	BiPMH83
exp	3b;LJY5
exp ⏎	DdHD>FF
expect	H7;u%-W
expect it	OVKaDM5
expect to	?;I]?Ea
expedición	A]BB>DQ
expediente	_<J>V@O
expens	9EFgI<R
expensa	kCKG<E<
expense	TZCA>BT
expir	?pN(0j,
expir .	_:?;KZJ
expir :	.d;C:a1
expir feb	AXGIT=T
expir on	F{S9"0'
expir ⏎	9kC?KX.
expiration	0a[>2fA
expiration date	4ZE?7gJ
expire	)kN2%LU
expire le	<V[>;Z2
expire on	9K<<7:h
expiry	SkE?E<8
expiry .	I[WLCN=
expiry :	JjNNMN6
expiry date	bQ@??9Q
expiry of	OZPLAJ?
expiry ⏎	>aFG[F+
explanation	FDN[<OV
explanation of	FDN[<OV
export	8^Kj0?6
extend	Fch8:<8
extend .	;l;FFI7
extend by	F.nBBJQ
extend for	BRhLHI5
extend it	DeGFGF;
extension	HdJOCAH
extension .	SaLLQB7
extingue	^f3K=M?
extra	HE?ZCaI
extra .	Z0VGAb7
extraction	R=L7cF6
eye	P/<?S>m
eye clinic	RCLMJJa
eyes	WZTO>D;
ez	9bAE=A]
eén	SaFKAJB
f	Ei>2X1N
f .	Y[=FR;=
f :	iFO=;KC
f cfa	]FFKUK:
f lli	7SREbH@
f ⏎	0b:4U=T
fa	NAa9)7]
fa ⏎	NZII?@V
fabbri	Z9WR4AS
fabio	aYCX<ME
facciamo	=:dMBLQ
face	>[X>>WN
fach	U=aJSN?
factory	9aD?RCR
factur	HHbJSNB
factura	WHADV3N
factura .	X<RFPIB
factura :	7eYB6LV
factura de	E>KAYKZ
factura del	ORPWMI@
factura ⏎	e/AA@ET
facturado	OJKZ6JZ
facturation	WCYZ:M?
facture	_&HAa5C
facture de	a?LTFIC
facture du	U982]CI
facture f	W:JAQEH
facture n	^BH?JBU
facture ⏎	[6A@M>T
facturé	T7GDTEa
facturé ¤	>HHJVK]
factuur	XJGCX7-
factuur :	LeP?7MF
factuur datum	V?RKRF@
factuur van	YCNTIJ<
factuur ⏎	X8?:U<H
factuurdatum	qC:E>KE
factuurnummer	mI:I=KL
fahren	@JXIAJ]
fahrer	N=DOSAT
fahrrad	R8:UYDR
fahrzeug	<bG@>EG
fail	nCcK-:7
fail which	hGc?2F,
failure	E?I<8iB
failure to	E?I<8iB
fair	%B]b.H^
faire	T:MOW8V
faire .	>?4Rh@Y
faire parvenir	mCDC7FA
fait	LNH@AP^
fait .	BIaMKJJ
fait le	SD?<APa
faite	JYPDVJ;
faithfully	Q2WDZLT
faithfully ⏎	Q3WJVMW
faktura	Y/8"d2'
faktura ⏎	M4='h70
fakturadatum	i:B64=;
fakturadatum ⏎	i:B64=;
falegnameria	f@JC7HW
fall	gNHGNC9
fall away	6bDXgD(
fall due	s5Q6GD/
fall on	d@WN7S4
fall to	fPF==J<
fall ⏎	@@JHXA^
fallen	V8<C]HJ
false	W@SHXL=
falta	O0LaVDP
falta que	<8PaQIT
faltan	fR?@DF;
fam	PT1@C]O
fam .	PT1@C]O
famiglia	3LeVTP?
famiglia ⏎	F?aI@WE
famili	bK8A<.a
famili who	a<TCRH<
famili ⏎	P2;>B;i
familia	NQTSSE;
familial	7V>a6EU
familiale	Y=OMVME
familiar	CWUWKK<
familie	SYNRR0/
familie yildiz	P@UV>JP
familie ⏎	GcMHAC<
famill	W@C@VHS
famille	C[UPTP9
family .	U;EBUUV
family dentistry	aLMI:OS
family ⏎	:aWSTI<
fancy	@NSWGIS
fanno	[>UK@NC
far	bWQ=7<H
fare	OE>M]UI
fare niente	@:R]WH>
fare nulla	AW@QYYC
farm	]QF1UGH
farmacia	a<CU9ER
farmer	UTIW=CM
faro	J?GJXFW
fast	.^C5JaR
father	aJH;NGU
father's	M8MKPKb
father's name	G:MLSKa
fatima	6VWFU?a
fatta	J:IBQJ_
fatto	L@aHCMQ
fattura	]7?E];3
fattura del	UR?XJGB
fattura n	a6@@LIG
fattura ⏎	M5H:aA;
fatture	Q_KS4KC
fatura	e38.[54
fault	TlA:M6>
faut	O_[:3I3
faute	T>T8QEW
faute de	W?VE;EX
faveur	DFAdFGA
favor	TJFa9AB
favor :	?]Ha9KA
favore	<VWg-=I
favour	;UJfBE<
fd	?REMDLX
featherstonehaugh	>aKVSH9
featherstonehaugh ⏎	FcL[?L?
feb	MLA6FaT
feb .	E_7NPFL
feb :	N9a?96h
feb ?	tND80;3
feb am	a>W^;@4
feb and	PURR:a9
feb feb	S?REaY:
feb for	7E^_9@O
feb mar	[<I@;<[
feb or	YWD>;<Y
feb pm	W=HDKWP
feb to	CBWX-aK
feb ¤	v=AC2N,
feb ⏎	WSB:P^7
febbraio	?KT6GaZ
febbraio .	6Ql,(EW
febbraio e	6H^UQBQ
febbraio ⏎	GAB@EiO
febrero	CLTE=YY
febrero .	6gT?B4T
febrero :	R;YJGHZ
febrero a	VO;E?J_
febrero al	?6FIFFi
febrero y	ERb>?@Q
febrero ⏎	E6FA;Oi
februar	T>Z[BV9
februar .	DCaPDVH
februar :	=[LHDIT
februar an	>AaHJIa
februar aus	;8TR[GU
februar bis	=MMBAP]
februar und	JO=RAe3
februar von	UI]?WB9
februar ⏎	VZ@-KON
februari	U@OQ7TW
februari .	H[KHK:S
februari de	7>XA]a?
februari en	TN[I=JI
februari is	U?SDMLT
februari tot	=;aLEJY
februari zijn	>X[NHME
februari ¤	F'ha5P4
februari ⏎	OQ<NCIX
february	TFDG6a^
february :	M,GMQLc
february ;	LXIK2KV
february ?	qNE177M
february am	1=KAD@o
february and	]JS6DaB
february as	A@DEaCZ
february at	@7RN/Dq
february between	B>JC?Fj
february fees	JLND]F<
february for	BRfN?S,
february from	^5:D>:f
february if	SH4ECWa
february in	TQ[[CF7
february is	J@R<aTL
february on	fIN>O;<
february or	nN?4HY+
february paid	POOFSN:
february please	K:IZ>BU
february pm	L6@97Za
february so	D]<QOKG
february the	XPP8<?]
february then	8YU9<^4
february to	H1^42]^
february unles	SiQ:5?6
february until	@@FKHVa
february we	[R5<=OR
february we'll	GSE4PL[
february will	b5A6.Cb
february with	8CPFAj>
february you	PKYHA>V
february your	3UGOMO[
february ¤	a5;DTR;
february ⏎	QD>=NHd
fecha	JHOOS=Y
fecha :	FGC8fFG
fecha de	JXQZ8>M
fecha límite	mLV?-G5
fecha ⏎	6@HYbIR
fed	H@FfCL?
fede	>8VM_MG
federal income	FKNBFMb
federal tax	DNOaMOE
fee	a8G<Zc4
fee .	M>Y(_UF
fee :	aGMJRC>
fee appli	NFNV=aE
fee for	N5B;O[X
fee is	Z/W6RRV
fee of	X6P@<fF
fee r	Y:?EJCY
fee receipt	=TJIcL@
fee rs	^BEW/>L
fee ¤	UVNGZ>"
fee ⏎	J5?]NYJ
feed	S8CNU@M
feel	RKYICa9
feeling	9=mGTE9
feeling .	C?fKBKD
fees	z;I0U&=
fees .	FV@?VGS
fees :	L]GBaB3
fees and	K:HXXCO
fees are	RRRAYC<
fees for	]:B6_<&
fees ¤	wOB/89E
fees ⏎	g8M7Q@/
feet	A[AXFX@
fehlen	a5@X8CH
fehlt	q=9C@LC
feld	YPA9UEI
feld c	LO;CZLP
feldman	TALZ4Aa
feliz	HYLUXC7
feliz año	IYIWSF<
fell	dFF;SBE
fell due	k:FG@M=
fellside	5[CYP]5
female ⏎	GCLKJLa
femi	H>Ea59f
femke	XWC<SGG
fenc	bOECES<
fence	DS:_Hf%
fence weld	aNH^>H3
fenland	JVG:U;X
fennel	=NU]VB=
fennimore	<kO:8DL
fenwick	ICMW@EZ
fera	G;]KaKF
ferie	<8KdDDN
ferien	QOHN>?Y
ferme	Y<a?S7H
fermeture	?9TFB@f
fermo	LKOB6B^
fermé	OL@LARa
fermé le	]@IK?JY
fermée	B5A@F7n
fernand	<^HBADS
fernhill	BMHBaGT
ferrand	R6CJX@Y
ferrand ⏎	a:GJ9F^
ferrante	aNVU<?K
ferreira ⏎	BUUZY@7
ferretería	TSN9WEA
ferreyra	G=;YE^V
ferri	RVA=U<L
ferrovie	<ZMU@GU
ferry	Ba?MK<W
ferrybank	LM@:05d
fertig	a:DJDCV
fest	CSaP7VG
feste	IVHG=H^
feste .	@DaNJOQ
festgeld	9_Q@?WA
festgesetzt	aAC[8DF
fetch	LV>U7@U
fetch it	EAHQ?P_
fever	R;LJIIc
few days	b;QEZH7
fewer	X>_KIKB
fewer than	X>_KIKB
fi	[JTG<EU
fianza	;aCW8GN
fiat	]A?AWHI
fibra	SLR8NY8
fibre	KHI7a_2
fibre ⏎	SMNKVR<
fiche	:RI^NI@
fidélité	F@FCY_7
field	[XN0C;S
fiesta	GHGD8Z[
fiet	=T:P5cO
fifty	<]ACP[F
figlia	R?QLQMT
figur	HNFJJJa
figura	_G8C5Gd
figure	Q:RWXF<
fija	_VFL<LU
fijn	_7UEJJ@
fijo	[SaF5D:
fil	<RYaBG=
fila	LdN=NH/
file	MVb*A>V
file .	aNT:-A]
file ⏎	<V:EYGX
filed	ITG9<YX
filiale	?EaBC^M
filing	e=JH8AM
fill a	BAHKHHc
fill in	+Aa[5YV
fill up	?[RHGUG
film	6aVENW=
filter	0:U<VBi
fin	<iSH1R?
fin .	80jMHJT
fin de	3kWK9N'
fin del	aa<JALI
fin du	TPSBRH9
fin le	Jb9<9a'
fin previsto	K:@LKJg
fin à	S@XMYNA
fin ⏎	AfAJAHA
final	N/8R_WI
final balance	dANVAG>
final bill	;=GEcBR
final date	fHLH<I@
final day	BKI<AaK
final de	U>Q[=LE
final notice	Y;=GEc3
final payment	P@K5cA:
finale	N5A74;l
finally	0OeF9FU
financ	KIL:;He
finance	dH5V3UH
finance ⏎	[2DWWEE
financial assistance	SFN<[JH
finanzamt	T:7WG3R
finca	QCL8YBV
finch	OZP65EY
finch ⏎	RVP=>CT
find	E6DZG]a
find a	6:HTDPd
find it	@8D]Sa>
finden	B7aDaHM
finden sie	F?WJ^MF
findet	@1YUJVR
findet am	9:<XNYU
fine	bKA"^=G
fine .	S6OB[@S
fine :	b?KD>Z9
fine and	]?K?[@8
fine del	M^IH@ME
fine if	f@GJEGB
fine of	jLEE@C9
fine ¤	><J>n;3
fine ⏎	eNKH>K@
finger	X._Q[B3
finger .	]5UCZC:
fini	56ZB_Da
finisce	6Pm>9A1
finisce il	9LcCCG?
finish	,vD"NUA
finish by	<O:B8Dh
finish on	2tJ#H<E
finit	JK_PN@4
finit le	<QaGDHD
fino	CVP:?N[
fino a	WIP=UY:
fino al	?YM=?J_
fintan	:SEYZH7
fire	IPFJ@3_
firm	aNTA;HN
firma	BFL[>YY
firma :	6POUOHU
firmado	ZELT5;R
firmato	G>aKQAX
first	V7AYH[Q
first aid	:i>9I3K
first clas	]>OJGaA
first day	4XE80Mg
first half	WAIFa=J
first instalment	JDYIU[>
first lesson	BQ]DZM6
first month	]-FT6i2
first name	JDNIKLa
first of	uI;1<90
first on	;RX5a?V
first one	d=R;T<?
first payment	a3Mj9G8
first term	H5MMBKe
first three	HCEHGd@
first ¤	hJMPF6C
fiscal	>:Y>8Zb
fiscale	MZTSDM=
fish	MQ:L.L_
fissa	PWC@ZE<
fit	hY;:L=@
fitnes	O]K<SQ?
fitnes ⏎	W^@DX@7
fitt	C67"WnS
fitt ¤	W6D>X8Q
fitter	NGHHHa=
five	BbZaC'C
five days	SWLW>HC
five minut	@PKJII_
five week	:a]AAAC
five work	UFYA^I:
five year	8fVZ4<A
fix	Za:8OF?
fixe	OZ:SWS>
fixed	7vG2H6Q
fixed .	H]RHWK9
fixed for	GBaQBGX
fixed rate	-cL@8M_
fixed tariff	MJaGFHL
fixed term	7k0?VC<
fjord	HBIDEf8
flame	]dNBFF9
flat	MS>QFDW
flat .	[^KIBB=
flat ⏎	AGUV-La
fleur	Q:K?M=b
flexible	HVEA@BZ
flight	SG9Y"O]
flight from	U?KU@ZF
flood	4N@]B;^
floor	DQLV1C_
floor ⏎	;8QIJWe
flor	T>MMEK[
florian	D=aa<DL
flower	I5EU:;c
flown	ZeF@=@4
flu	/ET>9<n
flue	TEE;R>V
flue swept	[;KCWC:
flur	JaH:=WD
fly	;n8,[H6
flying	WOJ;:a9
fob	VJO>_C7
foglio	^[MC7F<
fois	b<FJQHC
fois .	H<DaIFV
fois :	g?ER5==
fois ¤	]>BC[F:
fois ⏎	eEH;?DG
fold	PL>@9XY
folder	:J?WVTT
folgen	[a?GJLH
folgt	RFL>BI]
folio	;7FKUF]
folk	FUY?[Q@
follow	^@GUOBD
follow .	]8NQLCE
follow :	OBJV>WU
follow on	[XSBRM;
foncière	R;BNR[=
fond	jNAH17H
fond er	bKJDFL@
fondo	CFHeP9F
fondo de	PHI]HE?
food	La7>MGU
foot	[;SXDHJ
for	JKIEFaX
for %	:<GECj:
for .	c@<:Q2U
for :	NN<DYMI
for a	2[a5>[M
for all	DSBAdR4
for an	DN8;9?j
for another	P9s362R
for any	@YKN[H@
for anyone	7MRIIj5
for april	CEDHR;_
for as	:WPFVDU
for beginner	KWGS9DO
for being	f6YPK>:
for by	D9EQc7O
for choos	RZS<JFI
for christma	NRNTDY:
for collection	KYJa7CL
for days	?WcG?a>
for december	a?G9aEO
for delivery	6=I5QaW
for each	gTT@=J9
for every	NIX?6PV
for february	Y(9+e5Z
for five	AXEU=HY
for from	9NWL_KY
for giving	<:@9L^X
for good	aZ??PF/
for her	BcVKJE>
for his	XXD@<AQ
for home	H=DG?Xa
for income	@CNAaJY
for information	>7C99Aq
for is	g8FE>AJ
for it	[*Pl@2.
for jan	^:DS88Y
for january	Y3<<aJE
for jury	BAKGIHd
for lett	8SADaFJ
for march	[4Z9P@L
for me	a6B>ECZ
for money	S6>NMCb
for month	/f[<JX"
for more	Q_UX?I5
for mr	OXC9:MT
for new	8HI:NbO
for next	HC_C4:]
for non	US7H=L^
for noth	9[ACYPM
for now	ZIHB9D_
for october	YMNK[N;
for on	E4B96l7
for one	FUa4Q]#
for our	Y>VIFZ:
for paying	1NOBpNG
for payment	W:G,a=G
for renewal	,cB:ZQC
for sale	KaII;FA
for service	DjIIJK1
for stay	>K9D2cX
for successive	C;kOJO@
for taking	[ZXGBH>
for tax	B:KCDaY
for that	FCY]P9L
for the	P2SUME]
for this	aRPXDH3
for those	9:DVPEf
for three	IcIWS:5
for to	FGMJ?Kb
for twelve	6^V]8AA
for two	0}GPIH"
for up	YHZY:@M
for which	aUX;BD3
for work	;fHc4C?
for year	>?b>68h
for you	RJL]YB?
for your	YG<,TQS
for ¤	@HSCDt4
for ⏎	R*WFNaJ
force	9YS7P=S
force until	=US=4A[
ford	SJ=C>[S
fordern	dEFMDOL
fordern sie	dEFMDOL
foreign	BfKIIL<
forfait	WCTSI:K
forfait ¤	_B;BQID
forfaitaire	h?GFLD>
forfaitaire ¤	aBIHQHB
forfeit	OXW88_0
forget	#VE1u6I
forgiven	2AM?q?3
forgot	]PCXAG?
form	@DRCB8k
form .	17aXVG[
form a	ElHJEG4
form and	LC8E]GU
form by	:3NWB@b
form no	F;JY@Ga
form of	BDSLbEL
form to	BLcQ;FQ
form ⏎	UZK<J@M
forma	BOR6eAD
forma de	C8V:dF<
formulario	>DCWAF_
formule	;aSCMNI
formulier	8X>]?FV
fornitura	bCCAQKE
fort	1NcADQU
fort .	F>gIFM>
fortnight	YYMRGD<
forty	:aLSOT<
forward	M3NFL2e
forward to	[OLH:CT
forward ¤	5@Q[IAa
forward ⏎	T@G;0Hg
fosse	hIHJ;LI
foto	S_I:D@J
foto .	UO@I>Ma
found	SXINYF4
foundation	XTHWCD@
four	TKQI@LN
four of	ZXPH?D8
four week	Q7]h;5P
four year	Jl<?GD0
four ⏎	FMCJE@d
fourteen	aPKFIC<
fourth	_UILAG=
foyer	]OAQF>Q
fr	JIIFP0]
fr .	j4UO<5H
fr uhr	GZMF^I;
fr ⏎	<]>B_CM
fra	:TMKaJR
fragen	E@XIAZQ
frai	P>I/MhG
frai .	aB?F=[A
frai de	NKB=Tf%
fram	=<L<eV;
frame	O]@:U8D
france	9QKBaFV
franchise	d<aG=M=
frau brandt	JaETD<H
frau dr	PS^<PIA
frau mag	]P?Q6GO
frau magister	aHSBFMI
frau petersen	FaAF:DX
frau ⏎	P5H@aXM
free	-J<76}R
free .	JH+(TQa
free cancellation	;>9=G1l
free entry	:f9GVI4
free for	LCJ@;aY
free hear	B?IFJf=
free month	>^X>10P
free of	?ETX=2_
free on	9VXGEGY
free to	7a;@>[A
free trial	:Sd?=K:
free with	W:[J>a<
free ⏎	M4><<j:
freehold	aAMC?KU
freezer	=8HX=@e
frei	@T;UI6^
frei .	IeNIEJ<
freiburg	:FSEaLV
freight	TDQE@ZU
freitag	YDZQ2QJ
fresh	3n@UD9I
freuen	2GIQ;Tb
freundliche	ISXPQG<
freundliche grüsse	FYPOYH.
freundliche grüße	PF]Q:LS
freundlichem	F^=U5LW
freundlichem gruß	F^=U5LW
freya	lBH@:=F
fri	B,D%X"r
fri feb	NAIB]:T
fri jan	V6C8A;i
friday	]6RcD,F
friday december	X<Da5;O
friday february	8QSa[</
friday january	O8TJYCS
friday march	ZSLWB9D
friday may	aLOIJNH
friday th	WIVR<=M
fridge	94BWF6j
friedhofsverwaltung	XaA>3JO
friend	>T8*ahB
friend of	.I--Z^a
friendly	_EBE?VP
frist	DG[;a>A
frist .	WYCAPI?
frist kündigen	@cJA=F:
frist von	J1fFMEJ
fristgerecht	Na6AVI4
fristlo	nE?I;MC
from	>O:OKY_
from .	T2?Y1Ld
from :	9^aK>UO
from all	OCWZ;?T
from am	:EJD8?k
from april	HUHPB)[
from august	N<@5XEc
from feb	C?UT@]P
from february	@R2M@Q]
from jan	6iT]FO3
from january	JVFW0WM
from july	C>SS<Ka
from last	VCCa8>Y
from mar	W5[U>_N
from march	V6DBFCh
from may	>4_aGUM
from me	YGJ=a==
from mr	TDMAfD9
from mrs	@?LFa[@
from november	5;IiV;S
from october	9TIc<?H
from our	GWB[A[>
from pm	:VHFA9a
from r	99[>Ah@
from september	L>AWSHR
from the	QT=9T:Y
from then	Ca]=OM/
from this	SLOE:=Z
from to	VJ?-@Ja
from us	OH:aQNJ
from you	eRe<9:8
from your	OOP)p%E
from ¤	"IC(T~@
from ⏎	9]AVG1R
front	VMNV3IQ
front and	KVJCTY9
front back	_CK@JR>
front desk	KY[YC;1
frozen	L@NWS^;
frühesten	>UKUA:U
ft	]F22BBN
ft ⏎	Z@=6C2S
fue	RUID[I8
fuel	VJ<KR])
fuel ⏎	DN@FS[B
fuent	[<UEPLU
fuite	SZ>GVCC
full	7WDM_SK
full .	)ACKX_[
full amount	mFLG:DE
full by	m:FP.Q6
full days	GMNF^J@
full fibre	D8DIFfP
full on	PEJ;aLL
full year	N<P:>Rb
full ¤	Z[GKI@H
full ⏎	9]G7R<Y
fully	0CDFjZ?
fully paid	9RKHfB4
function	LIFAC@d
fund	KQ3iG/A
fund .	YMH4SBQ
fund hour	aJMCTK@
fund ¤	W?DC[<8
fund ⏎	17@qI;M
funeral	bDD=_S+
funeral director	mCL8CF@
fuori	Z=RHLX?
furniture	P:@S+aY
further	PJYGf6<
further is	><KD_M^
further month	@7kNFMA
further notice	WLSC;BT
further to	9;SYVJW
future	T@BH=UY
fällig	Za/&L/N
fällig .	ta;2*A+
fällig :	NXJ:BBT
fällig am	fVB2<;C
fällig ⏎	6ZN6hDK
fälligkeit	cJP(Q<6
fälligkeit ⏎	WFT8WAH
fälligkeiten	cIJEIJF
fällt	XZN>NH:
février .	JQW6RGP
février :	>WTF=]G
février pour	VMS=X7O
février ¤	S>Aa99=
février à	aTI=6LU
février ⏎	RKJEHaB
fête	QTY?3YA
fête .	JHYJ?WK
fünf	DeCSTS*
fünf jahre	FaAC[C;
für :	?RJ;Q_:
für alle	Y^OCDH0
für das	JWGGE3]
für den	LWBGa<H
für die	F=MWM-e
für ein	;7gIYM<
für ihr	><ad@H;
für ihre	]J?HE@X
für ihren	AaJB@FT
für januar	bWPK9M>
für monate	=^WB@GD
für sie	GT;@I_S
für weitere	@TaHCHF
für ¤	2/t>:Z5
fürs	VG8;TC]
g ⏎	;]CZSM9
g'day	+ZORXFH
ga	Q];@V@N
gaat	JJY4[LG
gaat de	gI?NENI
gaat het	aSPJ=MA
gaat in	NV<G;Lb
gaat niet	9PIHfIP
gabi	OWTMJL>
gagnon	HBX8]EN
gal	k=H3?P8
gal ⏎	hIK=MBA
galette	JDJ7AaW
galette des	G@@@;Wa
gallery	TAHGF@e
galway	X[QS1O;
galway ⏎	PTJY7QI
game	X[>62MM
ganz	T0]ESFS
ganze	YAPDYM<
gap	XHOAa=/
gap .	_SBLIE?
gar	?JIB4Fi
gar nicht	CKDB5Fi
garag	<dME@EW
garage	TcH@?1U
garage ⏎	Ea@FN4Q
garaje	6V_HDD5
garanti jusqu'au	FMgMHIF
garanti seront	bDSI@HD
garantie	Ht;JQI"
garantie de	Wa?D@FD
garantie jusqu'au	ICdOIMA
garantie ¤	OCPU<[G
garantie ⏎	>mB>;>;
garantiebewij	@jAB<@9
garantiebewij ⏎	@jAB<@9
garantito	AYK?L>W
garantizado	C<iOJMB
garantía	?_PQVM5
garantía de	A4^D[KT
garantía ⏎	@eBD=U>
garanzia	Nh7E?GF
garanzia ⏎	DgCFDD8
garde	1GjUU;L
garden	ZDED]4R
garden waste	W<UDQGP
garden ⏎	YOUGPE?
gardener	]SP:R@9
garder	Ip&B<XE
gardez	E_YAS;7
gare	APUAN@[
gareth	EdLFJGA
garnier	@HHNEIa
garten	Q;[D>IX
gas	Q^K:LJM
gas bill	^IJ:VK;
gas del	ZEIZ:ID
gas main	J=JMKGe
gas safety	Co@<9C?
gas ⏎	POF9F<e
gastherme	N:VC?Da
gasto	P095VbN
gasto de	a<E>Ia@
gate	J^KLR?G
gate .	TWCU;8J
gate code	PCOA]@K
gate on	HOVWN>V
gauche	_]CA;D>
gave	+OLVaGS
gave us	8OHWSUU
gave you	9iQFDG4
gavin	D>U>bIE
gaz	F8TCc@O
gb	*X<KmOB
gb ¤	8=FDd[G
gb ⏎	>aaJMJ6
gbp	R<D@Jj/
geachte	LYO<FYL
geachte heer	@cIHOUE
geachte mevrouw	PLC;EZa
geb	MjG&N8B
geb .	MjG&N8B
geben	gG[D6BA
geben sie	cCW;3IQ
geben wir	Wa@CLH;
gebi	<i?C7D>
geboren	CQNWL4R
geboren am	:=EVACd
geboren ⏎	RJEUS><
gebreke	dBGICMG
gebunden	F?UGF^?
gebühr	SUHBIX@
gebühr ¤	]DODQA?
gebühren	RQO@LDU
gebührenbescheid	lIGF8IG
gedaan	CF6S=Ae
gedacht	K]<IAEU
geef	ZVLW:H?
geef het	H=]ZFLG
geehrte	;OJZWLJ
geehrte frau	8NH]ZNH
geehrter	VX?OK:M
geehrter herr	WY;OK:N
geel	@W=BR@a
geelong	=eFJ<W8
geen	CRB,VRa
geen ⏎	^D?FNKT
gefragt	H6aHEIU
gegeben	RDET[M@
gegen	]HANP^.
gegen diesen	QDDWXJ>
gegenstandslo	DC?;iH:
gegenstandslo .	HEA<fH=
gegeven	GTVTSK@
geht	UX^J==:
geht am	6KZ_CLG
geht bis	TLcC>D/
geht das	jC?G@MD
geht es	?eKG>JI
geht's	J3nGAJ<
gekauft	;gCF;:7
gekauft am	>eKA<<:
gekregen	?aCH^KG
gekündigt	WNPE<ES
gekündigt .	gGNIAK;
gekündigt wird	S:PKIJV
geld	s11aCP7
geld nicht	mG9H=MB
geldig	DsG90T%
geldig t	AjFAD@6
geldig tot	>dHC:X9
geldig van	EbBGFB>
geldt	LHR?aBM
geleden	ETKY?KX
gelegenheid	dFGKBLF
geleverd	a>YW;F>
geliefert	E>M[V>D
gelieve	nBLC7GA
gelieve te	aKLKELG
gelten	?4aBNWT
geltend	aGBBHMV
gelöscht	FV;QOFY
gelöscht .	FV;QOFY
gemeente	F^5@Q-_
gemeente haven	jEM;=FI
gemeentelijke	gGECCFG
gemeinde	KO8J73i
gemeindewerke	YCBU?CW
gen	U9ZX8BN
genannten	=D;EfMU
general	?aFGUQJ
general insurance	>]=XWE=
general meet	@OWDGL[
general rate	fKMMIM>
generat	VWWAXF1
genitori	I0Z9DBb
genitori di	]DBJUN?
genitori ⏎	=;[BPF^
gennaio	V?FNENY
gennaio :	6MUaXHO
gennaio ?	lG>F;F?
gennaio a	LaYB;J?
gennaio al	@4F>5a[
gennaio alle	28dFUIT
gennaio dalle	CVBH@>c
gennaio e	K>KX=K[
gennaio non	R<VF<[C
gennaio ore	H>J?77k
gennaio si	?6fGIKZ
gennaio ⏎	TB@SOKR
genoeg	RPZ=SG;
genoegen	Z@QDTH>
genoegen ⏎	^BZF>I@
gent	OT@OSAT
gentile cliente	KQhN@F4
gentile sig	>QG:e<M
gentile signor	=]>b7AN
gentile signora	c3[QDEA
genügt	KRe8ER*
genügt .	;QaGTI<
genügt ein	I]TGFM=
geoff	[QG?TGJ
geom	TOIE7WW
geom .	TOIE7WW
geprüft	S^CPFB:
geraghty	i=MP7HF
gerda	>VI?WAO
gern	V[G4H?Q
gerust	:PAFbIU
gerät	?dPEA@>
geräte	<lAB=C:
gesamt	wA5J:>:
gesamt ¤	lFC8C?A
gesamt ⏎	aG>GLMI
gesamtbetrag	8GHHkMJ
gesamtbetrag ¤	3HOIlML
geschlossen	NHb<I6S
geschlossen .	VBK;O?Z
geschorst	]<ELBM[
geschrieben	N<:BaI[
gesendet	I=XIBIY
gesendet :	I=XIBIY
gesloten	WT?:.O]
gesloten op	d@OC=X9
gesperrt	@]4CU>[
gesperrt .	Nh:LFI8
gestellt	]ENB@Y@
gestione	SRFFXE@
gestión	[>^IGLB
gestrichen	RCI@[HM
get	F;3a/y?
get a	HC=FAm<
get in	79D_?<h
get it	aFPBOOG
get on	:MH_:VP
get one	DEXIKaB
get the	PNMW'_9
get to	L@HIGMa
get your	MB9?DV^
get ¤	6*An1a<
gets	uLNF.O5
gets you	SWLXY@6
gett	EVVS(QR
gett this	W;bH@RD
geven	WO_H=K;
geweest	O?JHPL]
gewesen	Q;?CYJa
gewohnt	.=SG]Aa
gewone	TRaE>E<
gewoon	=9^4]VR
gewoon weer	LSQMWK@
gewünscht	?U:G]JU
geyser	N@GFbGB
gez	?HMGSF_
gez .	?HMGSF_
gezahlt	L;3cO98
gezin	<[O?WFS
geändert	J:REZW@
gg	ZaNO0?8
gh	AdEIQG=
giada	:]WH>S>
gialla	<:WBTG]
gibt	BFG1La[
gibt es	/MH7IcY
gift	"vE+VFN
gift card	'd?J>VM
gift of	:TSBXLN
gift voucher	6qF;?:8
gilt	=cWG87O
gilt bis	@g@>=??
gilt der	?<OKFN^
gilt für	=TSICMV
gilt noch	BSaKDI=
gimnasio	FJH8Z5W
ging	?A<AgJS
gino	U<PT=HY
gio	XV>F:DY
giorni	W<]LJLE
giorni .	I8XWUWD
giorni dal	b=SGJIA
giorni lavorativi	MEfLDMD
giorni prima	S.dH6GP
giorni ⏎	Y:_KDMC
giorno	GiDG"CT
giovedì	DIZ9S=X
giovedì gennaio	4LaB;CW
girl	a1>/e8<
giro	C:X5aDU
gita	N7A;Z>W
giugno	]KQOS?%
giugno .	8aPHRI4
giugno ⏎	a=:@aG;
giulia	f@L9Q;)
give	OOj9AKF
give a	@P^HAGQ
give days	KK^MRN7
give it	6NgNJ5O
give me	4ZU@JF]
give the	S^PC5;K
give us	4Xe@L9@
give you	dDJRA^.
give your	aQKWG?6
given	_UM:GEG
given name	IeMLKK@
given to	W6C=;bN
giving	%FOZV]O
giving you	@gFS?O5
già	Ja@FRXF
gk	aXCE6HG
glad	EA[<ZBM
glas	CSKPaL<
glass	DZB43RS
gleich	E0FUBFf
gleich .	E5LGIGc
gli	^GQ;T@G
gloria	ARV@TKX
glov	9OOJ;Q_
gmbh	MOIXP;K
gmbh ⏎	UFCSF@X
go	ZT@2QYJ
go !	aT=2Y;;
go .	RX?<H^B
go ahead	7RFCac:
go back	]M=K1XK
go off	k1B7L2S
go on	YXG-AFW
go out	K=ZT6WW
go through	fW6B:J?
go to	SFJTD7a
go up	CQYC]P<
go ¤	9HJKiAA
god	=:AR[b;
god bles	@=G:Yd8
godelieve vzw	YJGX@NI
goed	7NUIaSG
goede	EU]LEK?
goes	E3RgXME
goes back	<<:aIcG
goes from	72O9W;i
goes in	X>HQ>RR
goes into	?^MNXI>
goes on	'BgLf7B
goes out	_:?J^@C
goes to	k;?TG&I
goes up	;@AhBUI
goff	VYEM8DK
goff ⏎	W@QABK_
going	?VZaB^"
going to	dDIPFFE
gold	a<C7bOE
golden	OJEJR^>
golf	TKL9a>J
golf club	W7HC]BP
gone	0^YOSTF
gone .	ACBK[:a
good	.uAGETC
good .	5dCDO:P
good for	1uD9>RA
good news	G9LgMQG
good on	dHX@AJ4
good through	0eC7Jg6
good till	8M@IBaT
good time	>VI>]>M
good until	@iO8'EM
good ⏎	T@HW?JZ
got	5QPQ[5V
got a	@FU.MS]
got it	U:G8k@1
got the	C?Z=VBZ
got your	RUJCQ:Q
gott	6CY>^Ga
gouden	C^EPRG<
govern	QaJEUM7
government of	<YIEXHL
gp	KQO:;Ea
gr	P]CaH;6
graag	j3[3=;K
grab	]Q=23^I
grabstätte	BP=D[LQ
grace	k<Y?9>H
grace .	d@CL>IH
grace period	MEbJPK:
gracia	]TB;Y4C
gracia !	c8U8O??
gracia .	CbIQMK<
gracia por	8MJBc?Z
graciela	bOUB;I?
grade	cJJXF5?
gradska	gMOD?OC
gradska plinara	gMOD?OC
graham	I[FB4BS
gran	8F[A@S[
grand	A0]3LeQ
grande	0aHO:UV
granite	>]=?5?a
grant	3h5i"NG
grant .	IjE=>FE
grant for	:ZLa@BR
grant of	Z=QH?YV
grant on	P[MVEI>
grant ⏎	HaBI?BP
gras	Q7I3CUa
grateful	p9F:AE<
grati	#JKA(ja
grati .	LODZ9WR
grati ⏎	2FAVP_S
gratuit	NRVDOX1
gratuita	=-a7.Yc
gratuite	E@HFMIc
gratuitement	QZLHHT<
gratuito	?a:E@QV
grave	Z^<@;FK
gravel	j=XD??6
graz	:iTAIC6
grazie	[FCBP/U
grazie !	h?>>AFC
grazie .	>?OFaL[
great	aTB=XW)
green	XXOILH;
green ⏎	:<Ha4QT
greenhouse	V>FPRER
greet	M>PEEJa
greta	j;D@9R9
grey	1?HOZ:i
groen	7TYYGGK
groene	CJYa>JL
groep	H;8:<<c
groet ⏎	=K[JIWP
groeten	-V[PVAG
groeten van	=SRLKLU
groeten ⏎	<EaUaI>
groetj	[=Q<L>V
groot	XZTFEJ>
gros	8DHi49a
gros pay	DLNcBG>
grote	=AK:?[]
ground	bJD*-LX
ground rent	u4E86A3
group	GT>+FVa
group is	CeOGFI9
group ⏎	fE=:9BX
groupe	VWBTOE>
grove	L?GAAOc
grow	Z>J7cU6
grower	;<We<?F
grown	]6DW98O
große	?SORCCW
gruber	GUa[@J9
grund	@AMS<>c
grundprei	CaC@XA?
grundschule	JGB;N;c
grundschule am	O7:=:<h
grundsteuer	l??3DE;
grundsteuerbescheid	_FI>OE@
grundsteuerbescheid ⏎	ZGJ@UFA
grupo	?ZAJLXT
gruppo	5aXFTJ:
gruß	LfMBA?F
gruß ⏎	Dh/R>HO
gráinne	3X^_?F;
grüezi	AUX>aD4
grüezi frau	B:gESGA
grüezi herr	J^@FaK<
grün	^Y@EPI9
grüsse	EXUOXH,
grüsse ⏎	FYQOYH.
grüße	?VUCUAO
grüßen ⏎	JPS<YGM
gsm	fFHK?MJ
gst	m4T=GY%
gst %	aWNJ@MB
gst ¤	KJM@ZV>
guarante	;LP4dOM
guarante until	>RaEK?S
guarantee	&[?1a2[
guarantor	JQLUaM?
guard	fCDG:T?
guardamo	@a<JaM@
guarde	L]AW<L>
guest	;EUDaRO
guest pass	=M]Eh<0
guildhall	<;KM[AZ
gun	[]I>WI;
gut	YVM9V:=
gute	TMTT8:S
gute fahrt	XXUK=J9
gute neue	cPFEEJA
guten	MJNRT?N
guten tag	MKJSU?N
guthaben	&JBvU@7
guthaben von	:FGfBKH
guthaben ¤	7IJb^IE
gutschein	1YB]T[.
gutschrift	=RGk5AD
gutter	A5D4WeK
guy	gN?=PA8
gwen	=N5UN6b
gym	KD_7YW'
générale	P:VLODT
gültig	<cH0;PB
gültig ab	Da@HCAL
gültig bis	5lP>JS"
gültig vom	EaL>=S3
gültigkeit	Bi<CD?G
gültigkeit .	Fa@HFLN
h	PBANF7n
h et	I5]O8Ga
h h	@69M2=k
h on	[FN=MJM
h à	SK?7/Lh
h ⏎	<74R3%~
ha	RF6aONO
ha devuelto	pD<J8NI
ha renovado	h<0AACa
ha sido	L>8TU]>
haar	@8aSZIK
hab	e=EU=H:
habe	[488MEb
habe ich	K:=CRGd
haben	HM@SQQR
haben bis	[AA@:Ja
haben sie	RB?YL?Y
haben wir	8L2UYT_
haber	8O?gGHW
habitant	@VFJHJZ
habitation	MZX@*CU
habitation ⏎	MMZJ@GS
habitual	>Ca]EKJ
habrá	=NQHTIZ
había	9@HIhLF
hace	PN>XUSK
hace falta	83F_aGR
hacer	L(PfM>O
hacer nada	L.ccDAI
hacerlo	Y>[I4MS
had	]UT5FTH
had a	NTG;AVO
had been	QUKRPF>
had enough	64mHXR7
had it	aNK>>FR
had no	dXZB1?:
had to	AV?a=FN
had your	R7>WOZI
haddad	?UGQ:Ha
hafen	a@@3<[B
haftpflicht	]?LWDGC
haga	=H^FaJ9
hai	<RV[X7,
hail	?FL^AEX
hal	EXH?@@W
halbjahr	RPU?GAT
hale	Y8P;TGY
hale ⏎	a;E;UGV
halen	D4cD<]D
half	n-M<Dh8
half of	V7M>W4W
half off	@<YKFd>
half on	S?Ta9BR
half price	3L?:Fv%
half term	RKT6UWE
half year	e8R<8>]
half yearly	]CHUNC7
half ¤	kGH<K@8
halifax	IXXZ8DI
hall	KX;N.?g
hall .	ZIT[<>F
hall on	I<ZCNE_
hall ⏎	Ua10/BQ
halle	>__8@5C
hallo	Ra:WOA@
hallo herr	Wg;;GF9
halt	LOTF?@Y
halten	?9BSDbI
halv	hEV5=AG
halv :	_=H<<HR
halve	6AM>;bH
ham	L<PTCFY
hamburg	aAA@JK[
hammer	]HDSN66
hand	_I@PT1K
hand .	^XDB?FG
hand back	:OUK_GS
hand by	^RaEFL8
hand in	SNKW<FO
hand it	?C?fV<J
hand out	[6BI:@a
hand over	aSAL;AD
hand the	[YV?>DB
handl	WQH8]@9
handsender	7a]H@L;
handset	]9RAUBQ
handy	X^DMA@G
hang	AQLNQ7]
hannah	7T>U6Df
hanno	45SSUH_
happen	_HV:W6E
happen next	>R[HXJ>
happy	OcVMU"=
har	9X82c4:
harbor	M?LFQG[
harbour council	eXJF9K@
harbour mutual	SYIG@M@
harbour office	:;c8a<M
harbour saving	9SC7?Qg
harcourt	SaGJTG9
hard	d<e3J9A
hard feeling	9=mGTE9
hardship	]ELGWJ=
hardware	GQI;aX1
hargreave	TUGYOH:
harnwick	aJNLJOF
harnwick district	aJNLJOF
harold	[7T;=Bf
harrogate	A<H]ZW:
harrow	@9[A8Ge
hart	AUIa>GN
hartelijke	6ZWHBHJ
hartelijke groet	;[SJDIO
hartley	UUK?ZE>
hartwell	dPNLCNH
hartwell card	dPNLCNH
has	HU7IcJM
has a	M"]O:Dm
has already	O1=RDDh
has arriv	V@IaBI<
has been	=C3ImHV
has chang	6X88XBa
has come	LA;CXP_
has gone	7^B7bB:
has no	_EVF@HO
has not	iNaO5H0
has now	R=HY[D@
has paid	WJE?^E?
has pass	O^JZDI9
has reach	5DUCa^L
has to	lTP6#Q<
hasn't	f^SD%10
hasn't been	SgW61>4
hasn't come	[<@WIDT
hasselt	VLSZ@H8
hasselt ⏎	QMT[AH9
hast	B1[AU?a
hast du	D9[EaAO
hasta	JQa/7Q_
hasta :	>TVF??S
hasta el	O8a4:Pa
hasta entonc	<_=IOL[
hasta las	<kHF8B9
hasta ⏎	;n>8O0L
hat	]6BVW2U
hat .	RVZ?:DS
hat am	]@RDHLT
hat es	T5OHaMW
hat sich	C9C;hCS
hatch	a7HHSDI
hatchback	V^>ISL*
hate	To<=0H/
hate to	UhBF:G;
hatten	;ORE^HJ
hauptversammlung	JAHYUF?
haus	PED/FJb
hausmeister	<NYFDEV
hausrat	E:?CiHB
hausratversicherung	Ja:>XCI
hausratversicherung ⏎	Na9IIGO
hausverwaltung	WDPXI8A
haut	@Z]P89J
have .	QN>_<GO
have a	C;a1AkV
have agre	6[MaDGL
have already	W?HBFHd
have an	>R[MFaI
have been	9W7KgYH
have cancell	GB]IVK;
have days	VGQC?K[
have gone	FhDIEF9
have had	CWQ<VBS
have heard	cJGJDLG
have it	ZYYP'5E
have moved	X[HTED:
have no	^j0??@B
have not	k=FBHBJ
have noth	EXLU[L=
have paid	U?D^-DO
have receiv	[5F_YB3
have the	ZM9ZA>O
have this	rOC85D5
have told	MI9Di<1
have two	@LJFFaE
have until	Z@^4:WB
have you	QPI;[X0
have your	a-REVAU
have ¤	^4:P59Y
haven	mR1L3G+
haven ⏎	hDJ8A?B
haven't	XaT:5HJ
haven't paid	VDMEYK=
having	OZIPQ:F
hay	PaTKF:@
hay que	aVZC1E3
hb	]M5X9?Q
hc	YZAW8K@
he	K:EaRJV
he is	J;UB@Y]
he'll	%NNRS>^
he's	CaEQV0O
head	fVQ>IK,
head .	b?BA>[5
head of	R=XKKZL
head up	-h[=P42
health	5R6QD/j
health form	L=D@>Ed
health fund	T>FVPCP
health insurance	?bMGaL=
health medical	=<V;UG^
health plan	[F??;Ia
health ⏎	]RAB>GR
hear	<OXGNVQ
hear about	:>IK]J[
hear from	@Hj80GV
hear noth	aMIW3:G
heard	SaIQ0PB
heard from	PbRW6C4
heard noth	cJGJDLG
heat	?VJV@YP
heat ⏎	gSIO4D:
heb	c-OC^G5
hebben	O5KAdKO
hebben uw	<?>AlH=
hebben we	S@KKAKa
hebben wij	H:L=^VL
hebt	WFNSG@T
hebt u	I8URVFW
hecho	]ID:1b8
hecho :	hEKFAJC
hedg	CRPJW[9
heeft	NP8K[:Y
heeft de	KaF<WD8
heeft dit	<DW^VJF
heel	S1dBKQL
heer hoekstra	VHULXL=
height	UZLGOV=
heike	9YEUZE@
heil	8ULVDFY
heizkörper	JADX>Fa
heizung	GIN?aGS
held	L:QQ/a[
held for	QY[JHI:
held in	:;TDFXf
held on	52ZW;Oc
held until	e5L@EZ3
held ⏎	aSQY7K?
helen	aGMC@KR
helft	[.L?XEA
hello	AW;Z[(L
hello ⏎	W=8ANEd
help	@X3MX[G
help .	Ra@D:AS
help ⏎	8YBOdE2
hem	-V_WWAK
hemi	<aY@NQ<
hemo	?Y5Fl??
hemo recibido	F^C7_K>
hen	LEJLTa?
hendrick	=BD_:C]
henk	U<HDRHW
her	]XHR:7J
here	gF>NIc-
here !	SCIA@UZ
here .	fN4FGY3
here by	s;>8>EC
here is	NWES[G4
here's	G"SN^c@
here's how	J<H^WH;
here's what	<>WE^KT
hereby	UDA@5Gh
hereby certify	JCNNLNa
herinner	lO?@JL=
hermano	U^?>7AR
herr	ak:P<1:
herr yıldız	]HJ;RJP
herzlich	DQLDFHa
herzlich ⏎	T[NJHL6
herzliche	?VN?]GB
herzliche grüße	@WI?^GD
het	PFNNM>[
het .	DOGEaK;
het bedrag	i7<a:>-
het bestuur	T=cIFK9
het contract	O2SGRJX
het eerst	>FeNLNH
het eerste	S.TX>HW
het einde	AUWLZJ8
het geld	=9XaQHU
het in	T7XH7HZ
het is	OV=EVJT
het kantoor	_XMF?ME
het laatste	=SXG?KP
het niet	_MHD:IV
het nieuwe	EGfK:LS
het ons	9N_W>IG
het op	SX5FNIV
het oude	I>MIDYZ
het uiterlijk	LEgGCJ<
het volgende	CRTYGL@
het weten	GUOY@J>
heuer	X5aZ@H/
heur	_0Ma4;U
heur .	b?VG?F=
heure	RCSD?F^
heute	CBVaFBC
hexham	?<LGBGj
hey	[[R=HF8
hh ⏎	IGUK_O<
hi	UR3R].L
hi !	YcD;O:8
hi all	fMOB<>E
hi anneli	[g=0>4I
hi its	T9RDQCU
hi mr	T@<EbEO
hi mrs	GNI?YA[
hi priya	M9XITKX
hier	ZGC6aZ>
hierbij	j9PH8I=
hiermit	[UE7IIT
hiermit eine	cIGKGON
hiervoor	VFFW?GV
high	N<?BKUa
high school	F7KZOGX
high street	6AEILRd
higher	c9XH?KQ
hij	3H^EXHU
hija	NOJ^CK:
hill	G8=*QWf
him	S7EO]LD
him .	@@REaJT
hin	a>:FAMa
hinfällig	?IH<iIC
hinter	@aRJGG>
hinter die	CbCJGG@
hinterleitner	Z:TNAFS
hinweise ⏎	bIQLANI
hip	@YLG?E^
hire	{_P5"G5
hire agreement	F^QNIM>
hire charge	~LMG"NI
hire of	bXRCCB3
hire ¤	f5E>?UB
hire ⏎	HaRGJF<
hirer	aPZKHK:
his	RBP:_?O
history	OEM;VEY
hiver	cNDDGHM
hiya	L[AMUH2
hm	KKBH'Xc
hm revenue	PDJ@4]Z
hm ⏎	PaFA=KK
hnos	PN@J_?9
hnos .	PN@J_?9
ho	Xb<8T:6
hoa	^;IDTFN
hoa ⏎	[GKEVK=
hob	JlLJFL3
hobart	HSF8OaI
hochachtungsvoll	_@TQJK>
hochachtungsvoll ⏎	]@TRKL>
hoe	RJUKDZ=
hoeft	%DBPhBb
hoeft niet	3C83jDa
hoeft u	86PPWI[
hoekstra	Qf:ARK6
hoekstra ⏎	JZD5aS?
hof	QTO4KVG
hof ⏎	A7RCDaR
hogar	TSQR<>S
hogar ⏎	WTKV9@O
hoi	PMXD[5?
hoi sanne	H:X?SH[
hoja	PMMDR=Z
hold	LL>V4]P
hold a	@VG:_CP
hold it	SW9R8SJ
hold on	@^BL^JB
hold the	e>YN8:<
hold until	8TAC>XQ
hold your	jBDF27G
holder	;c;X4VG
holder :	Ea8YO6>
holder of	IKGL6cI
holder ⏎	;:Jd@>V
holen	Tb7GVL;
holiday	M3Or2GN
holiday .	^0Ga.<O
holiday ⏎	DTLL9Ca
holli	IaOVK<G
hollin	3EY5@<m
hollow	fGBEM;D
holloway	?fG[@K2
holt	8VCAWYP
holy	@JKXJGa
home	TBB=[QU
home .	H6KZQJY
home and	aPUG?H6
home in	7JFW]@Q
home insurance	KR]AV>@
home loan	UdGW4:1
home on	hDF64?W
home ⏎	WQ9,O6[
homeowner	UT=DWa1
homeowner association	aEEOTC/
hon	aWK<L6=
hon .	aWK<L6=
honda	JLEA5Hc
honorair	a;FPMT4
honour	aaHA9A;
hoogacht	@ZMMGNY
hoogacht ⏎	@ZMMGNY
hoor	RT[E9E3
hoor ik	9]QHCJ@
hoort	>RUMJLW
hope	>X[VP3L
hope the	IZWITH?
hope to	>JG^?FZ
hope you	G9_Y;JV
hora	?YAET@a
hora :	E;DH>Ke
hora de	P:JaDMV
hora del	?_AHRHH
hora ⏎	5hDCEHF
horario	EIUB@G^
horen	=YXNHL@
hors	aRQ?BEA
horst	A6AWaYL
hospice	W>IGV9S
hospital	L4<7a-k
hospital ⏎	[+G*O>b
hospitalisatieverzeker	[IGX?NI
hospitalisatieverzeker ?	YJGX@NI
host	fWV@4;7
hostel	^5@TU?6
hot	Ka;K/PR
hotel	7@/_MWZ
hotel ⏎	PLB[>OR
houdt	Gj8B8@W
houdt u	PaHH?LC
hour	>SG^DMQ
hour .	=ILD>]b
hour at	T<IWYC<
hour before	?=L@]FZ
hour of	M[TU>U3
hour ¤	oHJG.F:
hour ⏎	aUDLE<J
hous	XD<WOQG
hous association	G@RaCNT
hous benefit	gAGJ6G@
house	RLKN=^J
house .	WU;,;ZP
house rule	bMQGBE=
house ⏎	S@KUGYA
household	R*2Y,Gh
householder	=6DDEbW
housekeep	B=iOMK<
how	@IEQX>]
how many	.;>BICr
how we	N8?DCBh
how you	8>I[ZFW
how your	<?YY[GA
hoy	D?]LTMV
hp	Mp-KEKE
hp ⏎	Go0KHLF
hr	1XHb?WH
hr .	P4Q;Xa6
hr ⏎	=JNU;ZR
hrs	F?N]I;V
hrs ⏎	MBBcDAJ
hs	?W[XHIA
hst	e8_F=O9
hst ¤	dAXIADE
ht	T9RFHNU
ht ⏎	d=HHP?>
hu	Q];<DGH
hub	XEX?X@C
huber	^XUT:C0
huerto	=aR=@<A
hugh	6UXCDEY
hugo	OJDR;@^
hui	O=E;U[P
hui min	L=E;VaQ
huidige	RKYF@MS
huis	Y@W@2D[
hull	E_CFPR;
human	<]I><EZ
human resourc	?^C??HX
hun	VUQXAG:
hund	>CGAUKa
hundr	=4JH_;c
hurry	T3CL9g/
hut	MHGRW9P
huur	FZS4U@I
huurder	=aYAUD0
huurovereenkomst	1gUAJG<
huurprij	;OaFCLP
huurt	6^ZIBKB
hx	:ZUWBIX
hydro	]LH6TL<
hydro ⏎	NMO<aMF
hábil .	GRZLXM>
hängt	V@=IICa
höchsten	ZWRERF9
höhe	M7La>Y:
höhe von	O<@a?Z2
hören	<bYA:F/
hören wir	<bTGBK2
i	ROLO[F=
i .	:[ODPOT
i am	5W=V7aU
i can	5iWE>a/
i can't	fITIC@5
i do	eOV<9Q/
i don't	eEWHAF;
i e	fNN9FR6
i euro	_88GaD;
i go	iIMCAEH
i have	OAL74]Z
i know	c;AF?GM
i lavori	;RQG;L_
i must	LbHX<H9
i need	_KGBa:/
i tuoi	5PNEdE>
i will	OHIY5EW
i'd	nLIG-1C
i'd be	gBK@EEF
i'll	M"MpMDC
i'm	a?T^O#;
i'm afraid	B]aU8H5
i'm sorry	WSOK@KN
i've	aBVGR"J
i've been	DbWHJJ:
i've got	IW_FUE7
iban	Z4FMS?P
ice	X:B]I:K
ich	g9LDL4S
ich den	JiBB9K9
ich die	O6L@cDD
ici	M>7FPCc
id	&JMOJ?o
id .	[>KLN?U
id :	;0IN1Fs
id and	WIaXGJ=
id card	MQFF>EX
id ⏎	8cDO3BZ
idea	5M^Y?FT
ideal	8EFSa@U
identification	9LNDBCc
identity	>UK?:B]
identity card	GPOG@FZ
idraulica	dDJI>JM
idrissi	F_DXRF8
idrissi ⏎	@]DYVG:
iedereen	R<>GTB^
iemand	XTLY@A:
if	_ZL97WO
if a	=5cVXKS
if any	@K@Pa?P
if i	QT9E?[N
if it	QLK_M0K
if it's	ZdOD9@8
if no	=A_WDLX
if not	Z6CE)g.
if noth	XVTZ9B5
if paid	oAH?.U=
if payment	eDMNGOG
if that	NEWPM;U
if that's	X7PB?Ga
if the	YSY8V/D
if they	9R_?@GX
if this	w9<%*T7
if we	cNH?BNK
if you	H^aC#aM
if you'd	IRW?)>b
if you're	aMC5W(M
if you've	8LP9bXE
if your	<7GFZTc
if ¤	aC?DWI9
ignatiu	J<Fa@?Z
ignore	=.9GxX'
ignore if	kGMG9LI
ignore the	(AI:xJ1
ignore this	dFGK>LS
igual	M"m@QBK
ihn	WP?;Q;Z
ihnen	CDJiUCH
ihnen .	fMS9;:;
ihnen ab	DVO=;H[
ihnen bis	:8Ep:B:
ihnen das	S8aa<D@
ihnen ein	A>Y^NLC
ihnen eine	ZQ9[ELG
ihnen hiermit	eHFKCNM
ihnen hören	>VZFCJF
ihnen wird	]LCA:IO
ihr	1aPT;SO
ihr abo	UGgGBJ*
ihr anteil	TFIIYJ=
ihr arbeitsprei	R;YF@KY
ihr beitrag	_;]=;HA
ihr konto	38>fMX6
ihr schutz	F_PBUB6
ihr termin	33:=ABr
ihr vertrag	V<<CSFh
ihre bestellung	=?=aLG_
ihre daten	KB9?a_?
ihre krankenkasse	NEKD]M?
ihre kündigung	??a:TAN
ihre mitgliedschaft	L@lI?I0
ihre rente	6FLl<EF
ihre stadtwerke	T>SFBLZ
ihre versicherung	bDLI?LB
ihrem	@NJYaS1
ihrem konto	BDPOi:-
ihren	MDFJ=]Y
ihren vertrag	UaYD9G/
ihrer	"MWaY];
ihrer kündigung	GS?B^L9
ii	TZ>LB@U
ii ⏎	Oa?R8CI
iii	aTC>UD9
ik	[FOCQ4M
ik ben	R:PY:FW
ik heb	_@VLANH
ik niks	8]SHAI>
iker	=_BB[FD
il	QQGJF9b
il %	XSJY>KA
il .	W9Xa@C5
il :	ZDIH>MZ
il a	;ZI]EB=
il aprile	8[P>HAY
il bollettino	n-TA?EO
il bollino	?<WKWLV
il bonifico	VHVCQI=
il canone	;XYF:JU
il certificato	cH;KULA
il cliente	HCdLDOI
il comune	UO>IYLE
il credito	aGLLGMF
il dicembre	_;;AaIK
il doit	<SPNFXY
il e	GIeGKK=
il est	E+SU=Ge
il faut	8aXBEL;
il febbraio	JRM@SAW
il gennaio	XTK^&DN
il giorno	DFNY9AZ
il giugno	AL[VUI;
il la	aGWFCNH
il luglio	L@XJGHX
il maggio	XVRF?F@
il manque	h?:N<F8
il martedì	d>ALNMF
il marzo	)XNJR;[
il me	eCQL>LI
il modulo	D:EU>?a
il ne	Ef@?3VN
il noleggio	HLYHXJ?
il novembre	>LL?aHY
il numero	Z_S?7H>
il nuovo	EGaH?LX
il pagamento	gFG;EJE
il posto	bLVD7G6
il premio	]GN:6GW
il presente	V@^MENH
il presidente	WVMAXJ8
il prezzo	F6SGXVS
il primo	A?RGAYa
il prossimo	YT?JWMB
il repart	D?gIGM?
il reste	cSET1B4
il rinnovo	DFa?5SS
il sabato	ZHXM?LH
il saldo	iCGO4I<
il sera	6:VL8aX
il suo	PVR5UR9
il tecnico	?=JFFT]
il tuo	?WS@aA4
il ⏎	RT7+d)H
ilaria	XNXG9SA
ils	T<QX:?U
ilse	RPRDWJ<
im	IYUL=XB
im auftrag	?WEF_M6
im büro	UXRF?FH
im dezember	aZI@:I=
im hof	?GTEIa;
im jahr	PUEY=CK
im januar	8_?S?XF
im juni	J5NEVYO
im monat	4aLK/4^
im neuen	ABa^CH<
im vereinsheim	a<7VS>=
im vorau	aB_BAD>
immer	XBLVS8I
immer zum	gIBD@JG
immigration	Q:E;+>n
immobilière	aPQJ>LB
immunisation	D;JIGEd
imogen	>NEd@>R
impaga	eEIM@MA
impayé	mDMC+FO
impayée	X?AE4_>
impayée .	UA?E8_A
impfung	TGB@=@a
import	aZL<<D>
important	_SE>5XI
important information	d=ROIPD
importe	b>1HY6;
importe :	^U>SAC4
importe ante	hLIG<MK
importe ¤	H2B4l=.
importe ⏎	g:;:NC8
importo	ZMLLPG7
importo :	I=XI[LG
importo ¤	JRS1WPK
importo ⏎	X@BX=WB
impos	aMOI@LG
imposta	VCO@XIB
imposte	aA?RJDG
imposte ¤	FJGJaJL
impuesto	Y;C=VEN
impôt	[EGO1DX
imran	UDL?;Tb
in !	E9MaZ<=
in .	Y7X2aNK
in :	hPC:M4D
in ?	S=ESBb5
in a	gF>;Ea@
in advance	bYd6A@%
in agenzia	dP<I@IF
in all	dWH9?=M
in an	cD[7=],
in and	[B[,a>D
in any	M[S;Ga=
in april	@caHEJ9
in arrear	i3F5UFA
in at	YNJM2EU
in automatico	??aI[JD
in banca	F?UMaKD
in before	[;JBWOO
in by	m5QCKQ8
in casa	34:V_C_
in cash	COEQbT/
in caso	ZWPFER:
in contanti	K>QOaJ@
in conto	EJ_@[D9
in corso	<EeFHSR
in credit	R3C]UB;
in data	L7RA]IU
in days	aLDJ8X:
in de	;Gb?IRV
in december	eP?>RH6
in dem	]H@EFMY
in den	^-a6:BF
in der	KCbI;7[
in die	SbB8=FO
in dienst	;TJTNFT
in difetto	cCNJBJE
in drei	UK7^4AP
in drie	]EKQ>IH
in due	UAMX=HT
in een	4OZURGN
in england	@ELKLNc
in february	6A^WWEN
in for	HVUF1LU
in force	:ZS8P=Q
in four	[BI?[H7
in full	2J@SlCG
in giorni	K?VHHaD
in good	YUG:V<J
in het	3N]T,AZ
in höhe	M<Aa?Z3
in it	ZY[=F>1
in january	dHR.1OP
in je	W9WZ<KA
in june	D@D?NJe
in maart	HAfJGJD
in mancanza	OSZF7MS
in march	NKl=MB-
in may	TL<GGH^
in mora	gL?LCNL
in my	dFZ866L
in negozio	Fd:W@T=
in november	aQDIACN
in october	[K;JOGU
in oggetto	;IOW<L_
in on	8*HAnRT
in one	s@?<F::
in ons	XEQU@NJ
in op	PM<LBLb
in open	>AL>aER
in or	a6UFCUT
in our	EKIZ;RU
in payment	lMN?;BB
in place	7aNBAXU
in raten	aBGEEVD
in re	PBK];FC
in regola	Fb@COK>
in ritardo	YMF[;NG
in scadenza	BXaGEFE
in segreteria	eXCJ6KE
in so	UKbF?I=
in solidarity	C5E4^Aa
in store	76RUK_L
in termijnen	[ICX@NK
in textform	[BJMXN?
in that	L;PF<U^
in the	KP<JLGa
in this	Y]WK=?B
in three	i4@FPL<
in time	Q=<QY]I
in touch	?=Jd[H4
in tre	P<H^LH=
in twee	c95[DB7
in two	ZRGPLM4
in una	KCaMCNC
in uw	G@P<6a[
in via	>QHHFL_
in vigore	<3ZAVC]
in which	TJaAJJB
in with	JX]UNT+
in writ	I8nBEDU
in your	"RI|"^I
in ¤	L4YG/Ua
in één	YUDHRL@
in ⏎	aETS=9U
inbegrepen	:]KADDV
inboedel	H^>B=JS
inc	M1^RH[G
inc .	O:^TN?M
incasso	NCP6a;J
incasso ⏎	B=]E]ID
incassobureau	eKFL>OJ
incassokosten	QC?EbMF
inch	B:KHCaS
inchangé	6PRF>D]
inchangé .	>TSLFKQ
incl	a1OFNKV
incl .	U8QHRNW
includ	MW[TJX*
includ .	SYOSOV0
includ february	AQ_LCE>
includ january	@_FDB@X
includ ⏎	=^LGF^8
incluida	@QbLELJ
incluido	C4^E5^O
incluido .	SAVM@NX
inclusief	QVXLGM>
inclusive	BWZGSG;
income	R-IJLHc
income tax	C6IGWFc
income ⏎	AFLAGJd
increas	U8T>aGK
increase	1NYaHAM
ind	[SOOGN@
indemnité	Z>JYKHF
independent	^_CINE9
indeterminato	O?:FVJ_
index	=NM@aHW
indicada	D>TZMNV
indicando	nCOA=N?
individual	;CV>=If
industrial	7@aWYFY
ine	E=XLDNa
ines	_=@9S8Y
infant	;[Ba@FI
infantil	AIIEaLT
infirmary	O:KKEIe
infirmary ⏎	P<MKEKc
info	ML=5XMZ
inform that	Y]NJJK7
inform you	=XHOCXT
información	V@SJTNE
informamo	RP<>XFQ
informamo de	TY4?SGK
informarle	AQaNGOF
information	>CI2Q?q
information .	F8KCCCh
information about	a<VNIOK
information ⏎	EED>KDi
informativa	9OBI^Ha
informe	YVLC>IR
informiamo	:PZI<LZ
informiamo che	:PZI<LZ
informon	KDbOMOF
infortuni	@WSFTG:
infortuni n	;RaICKJ
infracción	XDGBZJ>
infringement	Q?K<eE7
infringement ⏎	N@M?dE>
ing	<[ZFWI?
ing .	<[ZFWI?
ingang	GdLD>F8
ingangsdatum	8jOC6A<
ingangsdatum ⏎	<eND;DA
ingebrekestell	aHIOJOK
ingiuntivo	aKHMENI
ingresar	sEG;>B@
ingreso	aI5_2R?
ingreso en	WIJZ3H?
ingresso	:;F;9Bj
ingrid	6PVS^SL
inh	WSXUDE:
inh .	WSXUDE:
inhaber	>fRED>9
inicial	OAVZNJ>
inicio	JaV@6?C
inicio :	>OJJGI_
inicio ⏎	;_XIBF:
initial	WXVI?CH
inizio	LH=BC[Y
ink	DgOHHT5
inkl	YCY5L>R
inkl .	YCY5L>R
inkomstenbelast	X>E^/D?
inleveren	8d7002a
inmobiliaria	DSK=HFa
inner	SXC=YA9
inner harbour	eXJF9K@
innerhalb	Z8G?UEV
innerhalb eine	_@L<TG=
innert	VIHVUD5
innert tagen	WLJWOD6
inps	K?Gc@H>
ins	E1[[B^C
inscription	aWK>RW5
inside	AaA8Q[L
insieme	PL=XNFW
inspect	'_1OU;N
inspect and	7X@FdB5
inspection	JZ@P68U
inspection ⏎	=DH]GA_
inspector	Da=A<?W
instalación	FDIDaNI
install	3l:>.aE
installation	50MQb_S
installer	Y_QL6F9
installment	o1A%YA%
installment agreement	XEL;WL?
installment of	q<L;8J7
installment ¤	f@D4RC<
instalment	h1E5h?)
instalment :	UHL>6Ga
instalment are	iFM:MK;
instalment due	PFMIaK@
instalment is	c>UA@LD
instalment may	aMMK?MI
instalment of	RE:C_LB
instalment ¤	MJR]@AG
instalment ⏎	m@I?CCD
instead	1EIOKJj
instead of	1IQRBPc
institute	[7Fa?HI
institution	<aCAXZM
instituto	ISC[TI@
instruct	j4>TS@2
instruction	"RZIb1M
instrument	IT^:A@S
insur	AjV@2T@
insur .	YHFJDa?
insur :	6aK:8GY
insurance	Fr@J/PP
insurance .	LSBF?SY
insurance :	H]GKVN@
insurance broker	I[?@QZ6
insurance company	?]HBEMU
insurance is	GQ[KJW?
insurance paid	UHMXPM0
insurance plc	Gp0KHLB
insurance policy	:jCEAL<
insurance ¤	NMI[3HW
insurance ⏎	HiMUA3?
insure	;CINK^Y
insurer	@WPBe:>
int	^WE=AGK
int .	_XF>BHC
intend	=SZa@GC
intend to	?V[bBI6
intende	JDaGAKR
intende tacitamente	H?bNINJ
interac	2]I>lFC
interes	e3VD>U=
interes .	c@CGFVB
interessi	X@OWOI=
interest	^E@a"@S
interest %	TWDSMJ=
interest .	aVVAOR.
interest at	_SS@P?2
interest free	dXDAAR5
interest from	P?I]<BH
interest is	U>WVHMG
interest of	T7S_OG3
interest on	PQFZC=P
interest paid	88V17Bo
interest rate	aQ[6JG:
interest runs	m?M>DE;
interest ¤	a:EU7EX
interest ⏎	IUV@?KW
interim	MFHa<D=
international	7Na8Z^M
internet	FfDOPH;
internet ⏎	E@SIaTF
interno	aGGQ;EF
intero	a:XENF>
interruption	IPAHIGd
intervention	bTBD:BR
intervento	IFaLGNI
interview	<SE=a=V
intestatario	SULDRD?
into	4_[t.F5
into a	8[dC9Q7
into your	*7C~"=5
introductory	A^@GDY=
intérêt	PTJ2=9_
inutilmente	eLANIOM
inutilmente tale	aMDOLON
inv	V:DAf60
inv ⏎	aEL5aC;
invece	PLZFLT9
inventario	R5NY>E[
invernale	F>M[OHS
investment	>PE;EVa
inviare	:QKB@YY
inviata	KCcNBNK
inviato	GYWW=K@
invierno	:CHFDDf
invit	7<FV@Pf
invit to	C=JHJV^
invitation	K4*;WgN
invitiamo	kKBL<NK
invitiamo a	dLIM?NM
invoic	Z:]DCNQ
invoice	g@C:XM<
invoice .	;QLRHWS
invoice :	Q:I@c?>
invoice date	mCH8*_I
invoice due	6CK<lG5
invoice for	|><4=+3
invoice has	@NODRN_
invoice number	=HNF4Cj
invoice of	i3GaF<:
invoice ⏎	bQE2GAS
inès	FQP]G3I
inès ⏎	@NS^NFA
inés	:URFaBC
io	V9.TYDX
ipc	I;aDWLB
ireland	KaOO5U7
ireland ⏎	Qf@P8@<
iris	0mE<F7C
irish	CRLV=J[
iron	YJK>VBM
iron shed	IWIF[F;
ironbark	7PSNP]A
irpef	6<Dl>F=
irpf	PBJ^?FD
is	WSBKM>]
is .	X"SUB6e
is about	>hPZFB3
is added	dDLQJD5
is almost	Hg>?REA
is an	>ZNLJOT
is april	[>FJXU:
is at	fM<:9GG
is attach	?YGSaA3
is away	7GWAcGY
is back	9Q^B@XJ
is being	"S._PUS
is betaald	a9V9OG<
is bill	_MVL=L?
is book	Q[J306a
is by	aEGT<BL
is cancell	V'K3i9O
is chang	4O5@lE>
is charg	K3mKXJ7
is clear	gAJBKH>
is clos	/aNI_1L
is collect	aWLH?@:
is complete	1:>S^;a
is cover	T[R97GW
is dat	cBHW<H=
is dated	PZQY@AA
is december	k9DB?>I
is due	RLGT8QT
is een	HOMG7Ha
is enclos	ZIS2HCX
is er	GA[C=I[
is extend	K3mNKK7
is february	_S;ES0A
is fine	h;RD;HM
is fixed	GKXVaH9
is for	0ERM^B^
is free	>:D=4_d
is geldig	=aQLGG>
is gesloten	a@NH>MQ
is gett	HV@<>Q[
is going	OH;cU<2
is gone	<X?WVBQ
is good	(uF:.QF
is grati	J@T[HKM
is guarante	Q;IAe?;
is held	I9VCWZT
is hereby	<ZDEHMZ
is het	Ya?<LDK
is includ	O7Z_^B5
is january	76EVPP_
is left	@k??WC6
is lost	PhM;997
is march	]8GCX<K
is nearly	*oUM4G(
is need	1FJWa:V
is niet	W]LH:L>
is no	BS<aN8S
is nog	aWDIDL@
is not	=XRMUPQ
is noth	"0Q^UDf
is now	Q;?N[7T
is off	Tg9T@?I
is on	6)FK[g_
is only	Np85-F*
is op	UU5ATAW
is open	W1SV>6]
is order	XEMS8FO
is over	KsP:AL"
is owed	2=HYLU^
is paid	[S@PC;K
is payable	E6OZN@a
is r	c>L8aC7
is ready	F-O2K:q
is receiv	q1V<AJ7
is register	QaDL>EK
is renew	>.~KEE"
is requir	OUQ5T?N
is right	2PAa;B_
is set	<T>9HCc
is spent	VfG:DE5
is still	WB3M1Ff
is switch	Ih@M;E?
is taken	I7S?/@k
is that	LU[JIU@
is the	>^WCUQA
is then	NNbMYJ:
is to	^E@O=8[
is unpaid	k@GC:HR
is until	[WUEIJ;
is up	La]/HH>
is valid	=XeCN8=
is verlengd	VG9EXIa
is void	cJEFSI7
is voor	^PW@AL?
is wait	9=KZ?^R
is what	_KF;WH:
is withdrawn	KDIAaCK
is your	1QVjZK)
is ¤	~::O83'
is ⏎	fFA>8FN
iscritti	:RSGZY?
iscritto	aXQO6E1
iscrizione	<a@GaF5
ish	WK>:<LW
isidro	A@DZ@FY
isla	8CIYbFL
isle	;aD^OHJ
isn't	bNA["KI
isn't paid	pADA;I@
issu .	C@U=aGU
issu :	LRQD8F]
issu at	G:YLHMe
issu by	FQH^>GQ
issu for	6]BC?e>
issu on	S^KW9EA
issu ⏎	W]H=K?J
issue	LVQ?NBR
issue :	@_TDKJQ
issue date	aKFU.DN
issue of	7IYDTVQ
issue ⏎	?bOF?GJ
ist .	d=NO2FQ
ist ab	SW]@PA6
ist alle	=CGETKa
ist am	[CX;M9O
ist bei	N;EXcI9
ist bezahlt	QTZ?;IQ
ist bis	XWOK,:Q
ist da	TL<>[ET
ist damit	2@@RbCV
ist dann	=aYKHN;
ist das	F3bIGN[
ist der	aF^G:@I
ist die	dNR8ID8
ist es	eWAB:X:
ist für	CM@D]JY
ist ihr	RPS@VI>
ist im	PXRP>AG
ist mit	AR[G?EN
ist nicht	>R5HZ@[
ist nur	=c<GVG>
ist ohne	T?TIOLV
ist vom	:?YYDI[
istituto	W=AW9CX
istituto comprensivo	a>H?>EX
it	bWHSE9H
it !	S<B:J:e
it .	NSDSH6X
it :	ePFC6II
it ?	OCeNCO7
it a	LaQR@EF
it again	:aNJU?I
it all	W3PZ=@R
it and	]OaM-7J
it any	IJS@ZGN
it arriv	gHL=?KH
it as	?FPUaK9
it at	_PWW7V,
it back	4Z4UQ7]
it before	S[6DWR%
it but	YQDB?[<
it by	Z8FT%'j
it came	2QHgS?=
it can	<^<R3_:
it can't	<^@ZFGJ
it come	aM3O5:W
it does	9^8c?HK
it doesn't	OJ1WZEP
it ends	@NfJAD/
it finish	?JFG0Dh
it from	PULKXY9
it goes	ERS^N+E
it has	NX?KQ9T
it hasn't	NZ>R=EO
it if	WCBV;CZ
it in	QFQXR*R
it into	DYId=L9
it is	U_[?A>G
it isn't	IXMn2;"
it look	a9B>]B<
it may	OX;ADJb
it must	]DJDXI?
it no	J9bPBIP
it now	=GCB5Ej
it off	VQV:Z>8
it on	IDLfR'F
it online	MXEFA=U
it out	YCIRT7K
it over	A^NYT>-
it reach	fFBJGFC
it renew	:">K3Fw
it right	NMOU[G5
it runs	Ga^K=H)
it should	IBCk;@<
it so	kLE=9CE
it stay	BR?]aE2
it stop	HgBK8K>
it the	RKXA8=W
it then	V<cDIFM
it this	P<HHWIX
it through	eLHE?=D
it to	^WKa.*G
it two	C>aMaM7
it until	Id1X2Q?
it up	[F^U%5R
it was	NVANQ3P
it will	EGH<aSU
it with	TNM[8>N
it within	WHNXPE=
it without	N_N>YD1
it won't	]N0HNCZ
it x	aGLPAKC
it yourself	^MME;LV
it ⏎	CKL9gU3
it'll	5RFaVOD
it'll be	8J7kOO;
it's	PgPK5F@
it's been	9VHU9_J
it's due	UWSU>H7
it's gone	<NT@>Qa
it's the	G]aE<=A
it's your	)S1^bQ<
it's ¤	XWKFRK%
italia	DZBF9WX
item	BBE[Q)a
item :	OFMXTJ:
its	<aQ^=@J
its end	1qJD@C4
its way	=KRkU2&
itself	b=M)R0Z
itself .	U@Q>S:V
iv	O<DU?AZ
iva	^CS2AXJ
iva %	b26>AMY
iva compresa	]>MFMJA
iva incluido	A?_MAMZ
iva ¤	P5A:Na6
iva ⏎	?]SKBJB
iván	A[>UTYD
j .	STNPQJ>
j'ai	];LQSB>
ja	4Y_MV9?
jaar	<DsX:CH
jaar .	D"oPaI4
jaar aan	U9dKGG:
jaar en	Sf6YAN?
jaar lid	MB[KDZ@
jaar op	H=aICIZ
jaar verlengd	R?bNQN;
jaar ⏎	4dOBK?:
jaarlijkse	ZJKI@LX
jaarnota	cB@O8JH
jab	=R88O:^
jahr	QFfIT99
jahr .	?EeBNEO
jahr weiter	A6jMBMD
jahr ⏎	RCGUXC5
jahre	=E[UTKO
jahre .	@:V]AIV
jahre garantie	PZ>WPQ5
jahren	FIV>8YU
jahren .	N@IDBT^
jahresabo	5NhGTH;
jahresabrechnung	d<>S/AT
jahresbeitrag	]2@4f;0
jahresbeitrag ¤	VGI?ZJC
jahresbetrag	SEGD[F>
jahresgebühr	C@a>bGF
jahreskarte	?kAFBD9
jahresrechnung	JD<H]JY
jan	WA8G_;X
jan .	ZAJTO@N
jan :	R/YDL5a
jan ?	p=DD:A9
jan am	NH=^:9a
jan at	]6QK5MY
jan feb	[9C4A7a
jan is	TYE;W@?
jan jan	=89Y<@d
jan mar	nAGC:H8
jan or	XI_B?I?
jan so	S5D3f@H
jan to	DP>CHZT
jan ¤	J8>RcF"
jan ⏎	MZ7Nc==
jannik	MaF?RF6
januar	YEBE>Sa
januar .	aLC?YO<
januar :	L=XK:XS
januar auf	L;6b@AT
januar bis	EGIC;_S
januar in	;NQZDHV
januar ist	9MACWH_
januar uhr	aAR=<;U
januar und	[d6X;A6
januar ¤	][MH;I8
januar ⏎	AY?T:MZ
januari	OTAG8Mb
januari .	GTaRR1=
januari :	a7R<<A^
januari aan	S@D^AIG
januari bij	[<PJ?MY
januari en	VY4:N[M
januari februari	<;>CE:g
januari om	I8OHAFb
januari op	F7OdCEM
januari t	P8C:?bF
januari te	BZRA^B;
januari tot	S,>L1W_
januari tussen	A=SBVFY
januari uur	;Ea62^T
januari van	V>R?aJ?
januari ¤	G8H^MSP
januari ⏎	DV8JJPa
january	M8GWPT[
january !	C>OHFYU
january .	OGKRaGE
january :	AFP;fNG
january ;	IEXAL7_
january ?	zC:I228
january am	71BY@7g
january and	6U;JDfX
january at	GEQ7ISb
january between	<Q_T:AS
january february	D=HD>Wc
january for	9EXY7^L
january has	8UKPfH4
january if	1NG7a2b
january in	];B91=k
january january	A@J@?Ai
january no	>:PFLaU
january on	9TQ@]XJ
january or	_(_0IPC
january otherwise	XRKG?Z?
january please	gFIA>DJ
january pm	HPR8QLW
january r	aFHCWD8
january so	R+B/SiG
january that	KYVESC?
january the	U"FAXLe
january then	U<JM9YP
january to	3KTI6]f
january until	6BGJECj
january we	aOGSBGG
january whether	G?YTCD]
january will	_<V<Z>6
january you	96b7W:_
january your	j:QL1AK
january ¤	d.CHOK;
january ⏎	UIACCKa
january's	PPI^<W;
janv	TUBAU?S
janv .	TUBAU?S
janvier .	NEUK_.M
janvier :	M7QEDOa
janvier au	J3G<9d[
janvier entre	H@eNKOD
janvier est	:BPGaLX
janvier et	?Qa8RNP
janvier h	B[?B;;Z
janvier nous	O:Y<TEW
janvier pour	F;OXDXT
janvier sur	G>WN^H?
janvier votre	[?VD:BC
janvier à	W*a;LQO
janvier ⏎	PO=%PLe
japan	]VMNGG?
jardin	]SH??Z4
je abonnement	P@aKTMC
je contract	T3?ZaLE
je dat	TU]D<E7
je gewoon	IRDE_L=
je hebt	CVUVPJ@
je het	_TGE?BU
je hoeft	6HHPiJ5
je in	O=NXBYG
je krijgt	KN;Z_J@
je kunt	UYL?SH<
je ne	i,SAQ9K
je niet	[=GOJLY
je nieuwe	@6PX_KC
je niks	?F[IZE?
je reken	39Mb]E;
je vous	j-GPJ@I
je zit	W@AHGYY
je ¤	_Y<AQGJ
jean	ZPCa><J
jede	M@MI[W@
jeden	]^@A:SI
jeden dienstag	O^9IPKM
jeder	bG1=8aE
jederzeit	K8KFRXZ
jederzeit mit	D<NGVJ^
jeevan	V:JTWME
jens	VA7HbJA
jess	^<RBIEU
jetzt	aGL+HON
jeudi	:SaL;[L
jeudi janvier	7MWI<Ec
jeweil	L1kXMA,
jeweil ein	L?gNHNC
jeweil um	Z9aHIJ7
jij	P9^F:HU
jim	^IPA<BU
jn	AAJZ@J^
jo	8ORDE9i
jo ⏎	TSVB<ET
joan	I5BLc7X
joanne	LLV^FM<
job	UG/[AKQ
job :	KVBR89Z
joe	V1Y>Y6V
johan	RYHUZN8
join	+<HNEnU
join fee	G:<G@j9
joinery	<aGFM@Z
joinery ltd	JUNZUG;
joint	aY=G%GV
joke	QNN;=@]
jona	FYR3X4E
jona ⏎	U:X@VEO
jonna	PUZY7@3
jonte	P9?>]AV
joost	IHF>]AW
jori	QWL?XG;
josef	8BQ>aCa
joseph	:3KYTGa
josiane	_@N[AL=
jour	S7RBV]F
jour .	[NV@;PP
jour avant	?6iIVU7
jour de	X5ISOPF
jour là	MJUI<C^
jour ouvrabl	O:[JVLG
jour pour	k=IJ;G?
jour à	SJJT@MX
jour ⏎	aFVD;Z7
journal	gF?<?DJ
journey	J@CZO8[
journée	J>CCANa
jouw	>KfMBI;
joven	=r4@>B7
judge	]@LGDLV
judgment	IQJEa?L
judith	Y@?S:GV
judo	Z]@A?G<
judo club	Ya@CCG=
juev	VHTPD8S
juev de	PLY=L9U
juillet	]LZA4=S
juillet .	XRW:?AN
juillet ⏎	MGZL>GX
juin	9To4=3Z
juin .	:@nDUE?
juin et	QRgMBL.
juin ⏎	QaMI;C=
jul	]JDCI=T
jul ¤	vFHB.D9
jule	P8Z;QCY
juli .	;PTZLGO
julie	eCHC@LS
julio	KHN<PB^
julio de	TOKH;G[
julián	PGOE9M_
july	VLFO51d
july .	^.WWC6V
july and	TR@WDHP
july at	FXKY@LP
july to	[8K[J@?
july ¤	dAL=RG?
july ⏎	NV>>>:g
jun	PcBA23X
jun rs	]>J[<E7
jun ⏎	JSM@SKT
june	>H^?AFi
june .	OHU4QPR
june ;	Q=DLODb
june and	D7uO3KH
june ¤	N7DUQVB
june ⏎	8b=9??k
juni	UMU5@SO
juni .	7)tR9Y2
juni und	FYWGOJ?
juni ⏎	MYF8HMP
junio	HR]LH@J
junio de	>ZZ>DBG
junior	iSJ@BD@
junior ⏎	^X@B=DH
juniper	RDG>GBc
juniper court	U?JD>N^
junta	i8>8X@H
junta del	N>DC^ER
juridique	Q=SHaLB
juror	3@K]@Cd
jury	/GB^39j
jury service	88FV8Bj
jury summon	AAJJLFd
jusqu'au	6Da&@]h
jusqu'au .	KPO9BTW
jusqu'au avril	K_OB9PI
jusqu'au décembre	JGT>5c3
jusqu'au er	Q=JK^J8
jusqu'au février	/GcQKNU
jusqu'au janvier	NNM2CZT
jusqu'au juin	:Jo:58a
jusqu'au mai	DSKJ>I]
jusqu'au mars	@Ed677W
jusqu'au ⏎	Q1H5STb
jusqu'à	IJ[>4d<
just	8aW?aV>
just a	JfRK?D9
just after	E>RAdJ=
just to	O^QB@>H
just ¤	<>FAFh>
jährlich	97eA8AR
jährlich .	CHfLHM6
jänner	aNO9?5Z
jänner .	lBP<DJ@
jänner bis	K?C<AFd
jänner uhr	;QZF<FW
jänner ⏎	X^:4D>Q
k	X^0LG;P
k .	NZ<Z85T
k ⏎	WZC]6Q=
k:after	ZfQ<FH;
k:after already	>bIKHID
k:after amount	T]FU;H<
k:after bill	o?CR5L>
k:after by	MR=5J8_
k:after can	PPWKRG?
k:after cancel	ZJHB:YR
k:after closed	?89BP]a
k:after contract	T9bNHNE
k:after dated	RYW=-PG
k:after day	F_I@YAI
k:after debit	F@[BaHE
k:after ends	_Y@DCU<
k:after from	>KVF<_K
k:after goeson	XWaA@A0
k:after if	WQO:3VP
k:after itself	5BqFUH;
k:after lateby	Y;U4<[W
k:after leave	=l5IXK>
k:after money	p=ULAD,
k:after month	PWPb*:.
k:after must	B8]MXEY
k:after new	BYa[1Q8
k:after not	Mv>3I<8
k:after owed	b5Y=RF/
k:after pay	V?NbD93
k:after please	8TaECHZ
k:after price	B?7=QHf
k:after received	bEMJ?NT
k:after refund	NWV<@CX
k:after renew	@=UG7E]
k:after rent	6KRJHMa
k:after send	AMZ>_HB
k:after starts	aSJH?U;
k:after tell	[WE?2CV
k:after visit	=aS?U@:
k:after we	VYV(PS9
k:after year	FMiB>V=
k:after you	9e[UH?8
k:already after	N6lL>H?
k:already amount	IWSNX;<
k:already before	@J]NKZ@
k:already bill	Y=BFRFa
k:already by	CF[:,Ta
k:already cancel	d=QE@M;
k:already closed	:7K>;_a
k:already dated	R<LH=Ka
k:already day	LUN6F:]
k:already debit	DNYG[J=
k:already ends	HQXK=KV
k:already from	]3MM;SU
k:already lateby	M9aHCIP
k:already money	bN2H5>^
k:already month	<X_U2K7
k:already must	L@JLEKc
k:already new	FRDF?Ra
k:already not	^H=PaEL
k:already owed	N@EFaZ;
k:already paid	hL5QA>F
k:already pay	Q5IOLSV
k:already period	PJ?MVOY
k:already permit	GO?MKJ_
k:already price	QM@GRDX
k:already rent	@bVH@OB
k:already send	aPNO0?S
k:already subscri	4XQJQXC
k:already we	A5OW^:]
k:already year	<=rP(Z<
k:already you	@QNLOIX
k:amount	j9=IlCC
k:amount after	n;GB4FI
k:amount before	]0US,SJ
k:amount bill	K:P9VFZ
k:amount by	~0<A;44
k:amount closed	>CXE_LE
k:amount dated	O6LRPK]
k:amount day	P<@ZZC7
k:amount debit	J2R6bBO
k:amount dunning	LFV^=KA
k:amount ends	^c8N57C
k:amount from	OK;Ke79
k:amount if	aYO1K>1
k:amount instalment	aZ@UIA7
k:amount insurance	3^SQI>Z
k:amount lateby	f07Z?CF
k:amount money	W>>1nIR
k:amount month	EXWA8FW
k:amount must	aKJ;WF;
k:amount new	CJYAbIB
k:amount not	a,.?bZ4
k:amount notice	EXI<XYC
k:amount owed	b<BaK>:
k:amount paid	HMQHc<5
k:amount pay	u?<I5CP
k:amount period	C[YHVN=
k:amount permit	6ZGD^HH
k:amount please	wKF45G;
k:amount premium	>UC@YIX
k:amount price	XCFE@UV
k:amount received	?4C.w:/
k:amount refund	2CLiXJ5
k:amount rent	(8L5fFd
k:amount send	a5JHVDO
k:amount starts	?EIO<Eb
k:amount subscri	VSNB=JT
k:amount tell	L4GZYAK
k:amount we	d7G>SX6
k:amount within	Z@CZ=IT
k:amount year	[a?RAFB
k:amount you	@S'rTR)
k:apply	>RKLONZ
k:apply after	PjGP;F1
k:apply amount	SIM;bH?
k:apply before	BR@?8][
k:apply by	^TB;-WH
k:apply cancel	53dCYXC
k:apply dated	DLH=[JU
k:apply day	ARMZ>UR
k:apply from	N?HBVYT
k:apply money	X5FYBWL
k:apply must	@UO]HJH
k:apply new	9gYIDB=
k:apply not	OCJ::X^
k:apply notice	bCMBBLG
k:apply owed	NNKJ=WY
k:apply pay	L:DLFCb
k:apply premium	N2EdA9V
k:apply refund	A?FZVLR
k:apply renew	E[TFCB>
k:apply rent	ZPaG9LE
k:apply send	<7Y=[^O
k:apply subscri	Ka@?:BT
k:apply tell	BaHY7;N
k:apply we	N6ELTOa
k:apply week	BUT[<CM
k:apply year	iZD:9A=
k:apply you	EHTIbGK
k:before	VLV;=WM
k:before after	U;8KARi
k:before already	Z8YZ:E9
k:before amount	VMTIX@3
k:before bill	aGFIKLF
k:before by	IP@/<dZ
k:before can	M:H:4]a
k:before cancel	9%V=b<[
k:before closed	DAD=<W_
k:before cut	dDKK<SI
k:before dated	DpNB5S/
k:before day	MlNL;I;
k:before debit	VYaE2F8
k:before deliver	NGT?DaD
k:before discount	cMJCBOF
k:before dunning	U=SKWKJ
k:before ends	<FpFV;H
k:before form	dAOLDGE
k:before free	V5QB=WT
k:before goeson	ADhXM?1
k:before guarantee	MSZDXA=
k:before if	NW_SME+
k:before instalment	UO>OZC:
k:before insurance	S2aW;ZT
k:before itself	MYH>>KZ
k:before lateby	>fZ?K;*
k:before money	LFVG+fM
k:before month	XaD6BX9
k:before must	UaMFPC?
k:before new	Q@TGaDM
k:before not	@PMGaa2
k:before owed	3FSMfGU
k:before paid	QR5^E@?
k:before pay	EBGGEeW
k:before period	_B[I@K<
k:before please	VGHO>KY
k:before price	C>gG8RQ
k:before received	d9aG;LE
k:before renew	3CtELB)
k:before rent	TOO@HLT
k:before send	OOM99YP
k:before starts	^:KBWQ4
k:before subscri	F>XJFKZ
k:before tell	FMZIAa>
k:before thanks	H[EDI<Y
k:before unless	IY]@@@@
k:before visit	]2LCUVB
k:before want	iJL@:F6
k:before we	h?NDDQB
k:before year	SMk=(K<
k:before you	N?c=aJ@
k:bill	f6EAr<?
k:bill amount	SO@bE7D
k:bill before	L<>?iA6
k:bill born	YGMBWJ:
k:bill by	S&ZQ]:B
k:bill can	JDRABIe
k:bill cancel	#<B;~D9
k:bill closed	^W<CGG<
k:bill dated	dF?<<Q^
k:bill day	a3aLLC/
k:bill debit	rEWC/LN
k:bill deliver	U;MaH:9
k:bill discount	QLM@XID
k:bill ends	>5D1sKS
k:bill form	a>PLRKE
k:bill from	]RT+Y62
k:bill goeson	DFGFgF3
k:bill if	fEO;XC/
k:bill instalment	U>OU/SX
k:bill insurance	NMJUTC6
k:bill lateby	Z<M>ECV
k:bill money	i>="e1@
k:bill month	MNU=[K=
k:bill new	nCGGAKG
k:bill owed	I@;%s;)
k:bill paid	95UQmD7
k:bill pay	E?KEp83
k:bill period	eD:QLAH
k:bill permit	?aVGOC:
k:bill please	bEE>AGW
k:bill premium	O<LBaFD
k:bill price	C;NA^HY
k:bill received	;@N>hK?
k:bill renew	NWaC;I:
k:bill rent	]PI=9I^
k:bill send	P<Qa;EY
k:bill subscri	a6JQ;GU
k:bill we	QHCMT=V
k:bill year	Y:J=KOX
k:bill you	a;LHTDG
k:born	La=F'Bi
k:born amount	E>KKaH@
k:born by	;dK@@AP
k:born can	69GDQ[c
k:born dated	AUCS=DZ
k:born ends	9lMD=F5
k:born money	m>S6G?6
k:born month	?;JaFa?
k:born permit	TGIA;E_
k:born valid	HdWHG=6
k:born visit	U]ES:@G
k:born we	<NJ;>@g
k:born you	J:DU7Ol
k:by	NQTG9YX
k:by after	WTm?<87
k:by already	<UN;IP[
k:by amount	VOF&ZGK
k:by apply	BJW7/Q^
k:by before	JAWV'VT
k:by bill	f?P:UH;
k:by can	WXGM7<S
k:by cancel	65hCfH'
k:by closed	?PH4FS_
k:by contract	T2vAZB.
k:by cut	H<D@7Pi
k:by debit	@1UDb=_
k:by deliver	89?@XmF
k:by discount	_0I;A]L
k:by ends	bHU1ILG
k:by form	]M;Q'HU
k:by free	PVB55eC
k:by from	ILDV"a_
k:by goeson	J>hP2^9
k:by guarantee	=_E;^9L
k:by if	VIaF;8W
k:by instalment	tDF84X-
k:by insurance	aUU9T29
k:by itself	PHM6[ET
k:by lateby	WICX:ZJ
k:by leave	TBWC8RR
k:by money	k@68LGP
k:by month	f*eNIQ5
k:by must	bPJL3;H
k:by new	HJVL-Je
k:by not	aPRGJM?
k:by notice	ADaEN:P
k:by offer	DPG>AWa
k:by owed	<RJ.tN:
k:by paid	cN=MO,B
k:by pay	b0B_-XD
k:by period	VJaDJE5
k:by permit	;>[Mg@A
k:by please	V):HMNd
k:by premium	CaRJEQC
k:by price	6FCIJUn
k:by received	:<ZXRXI
k:by refund	ZYD>5SK
k:by renew	K[^?Q1#
k:by rent	^J_@:CF
k:by send	a/HBZ4W
k:by starts	^>aK,HP
k:by subscri	SI^S>8N
k:by tell	IIQQ@D^
k:by thanks	m+A'KRA
k:by unless	m?T,7S=
k:by valid	NEnK@EK
k:by visit	cDSC4QH
k:by want	YY]97:2
k:by we	P?IL?[a
k:by week	DQaBRGJ
k:by within	LRO]@E>
k:by year	NBg3SGK
k:can	VZJ<?M]
k:can after	<TL5LO[
k:can already	[8UX8XB
k:can amount	NOML6D^
k:can apply	KV9X:XI
k:can before	ZIJ<Y6R
k:can bill	ADPFKLa
k:can cancel	>3_AJAc
k:can closed	1LgCW[7
k:can contract	RLXJ:JR
k:can cut	bPEJML@
k:can day	9)Ta<;c
k:can debit	egIA1D4
k:can dunning	PBOG>Hc
k:can ends	IUTF/EY
k:can form	YKF>XW@
k:can from	1MjZ3MN
k:can goeson	VaA;R<M
k:can guarantee	[FBF>Ba
k:can if	aRU50;O
k:can itself	JBaL4AV
k:can lateby	H<W=QEZ
k:can leave	@;k8PNM
k:can money	R9L_PPD
k:can must	BGK<;^V
k:can new	McHCOQ:
k:can not	af:F%?T
k:can owed	BiK>XH+
k:can paid	a9_X;IA
k:can pay	u<5?GEG
k:can permit	][ALAM?
k:can please	[XNOK;A
k:can premium	^EI88B]
k:can price	gCL?3[B
k:can received	8PJaD]G
k:can refund	=EZ[BNS
k:can renew	'x,5CAZ
k:can rent	9TgFDLC
k:can send	HUM-Z2W
k:can starts	HBK>?dK
k:can subscri	=OWI[IM
k:can tell	@8SYI<e
k:can trial	BjFBEC@
k:can visit	/aaBTAG
k:can we	a^3DB7W
k:can week	7gKD>:G
k:can within	V7SNTFR
k:can year	KC[UJ=T
k:can you	XS:1MQa
k:cancel	>+x7t6G
k:cancel after	:7FKVGe
k:cancel amount	:GBCkH>
k:cancel apply	?:fHZE7
k:cancel before	7Ms:6,P
k:cancel bill	"@R?|D3
k:cancel by	""~GG#P
k:cancel can	TGa526P
k:cancel confirm	=67AcEU
k:cancel contract	ZCY>SEC
k:cancel dated	@=SCcLP
k:cancel day	Z(g>TX/
k:cancel ends	C,M7_]P
k:cancel free	Z9;E76g
k:cancel from	ZSAS[;(
k:cancel goeson	E-fEYC2
k:cancel if	WaDGKJ9
k:cancel insurance	c=H[:I?
k:cancel lateby	M*v==BC
k:cancel money	?OP/gS-
k:cancel month	A9:CaMg
k:cancel must	?CoDPC+
k:cancel new	O^OCPI2
k:cancel not	,^?5aBg
k:cancel notice	UMO?>BT
k:cancel owed	QFQBaH.
k:cancel pay	5UMGiL@
k:cancel please	K?9XaIO
k:cancel premium	MAZSWH8
k:cancel received	XS9CZG8
k:cancel renew	2J|D3G%
k:cancel rent	VVQ9LJ5
k:cancel send	HWOHYL7
k:cancel subscri	73SFZJY
k:cancel tell	5;xF]D3
k:cancel we	_f::T65
k:cancel week	M5MLHK[
k:cancel year	O<_c5F>
k:cancel you	d>L0k<4
k:closed	G?H/3co
k:closed already	N7?FVCd
k:closed amount	KR@7J9_
k:closed before	=GG@a?X
k:closed by	D&a7-@r
k:closed can	Y:GE@Da
k:closed day	R@_5PFQ
k:closed form	M?LKFGc
k:closed free	F>JJJEa
k:closed from	KGJ:3U]
k:closed instalment	=^PHKX:
k:closed insurance	?CaNEMY
k:closed lateby	a4ZH>IL
k:closed money	m-@QD8E
k:closed new	GXZYP>=
k:closed not	f9OE<EO
k:closed pay	BSHHCe?
k:closed please	R<^LHXC
k:closed renew	HZJG>WI
k:closed we	HRRH6VT
k:closed year	<T<<QTZ
k:closed you	I_M=OEN
k:confirm	">;RpBd
k:confirm by	1TH<4Wf
k:confirm dated	:JFU.De
k:confirm money	7PG)mQE
k:confirm received	8T<B^KT
k:confirm tell	G?VLIMa
k:confirm you	"DMLrU;
k:contract	?gb:I9P
k:contract after	=_OJSH>
k:contract already	a@FDSLC
k:contract amount	N>EPYHO
k:contract bill	R>Q@JM[
k:contract by	1WV=U9L
k:contract can	O.OI@G_
k:contract cancel	pE<SNA1
k:contract closed	HSeLEJC
k:contract dated	5Tj99FF
k:contract day	XUSF<II
k:contract debit	f@OE@KD
k:contract dunning	DIlNLN3
k:contract ends	BVi9RA<
k:contract form	THK@I>W
k:contract from	H_P>?DO
k:contract goeson	?Od=CEL
k:contract if	a;]B0DR
k:contract insurance	<a]I>K?
k:contract lateby	6V[DREN
k:contract leave	DaEDZF8
k:contract money	GhYG848
k:contract month	HLiIOK7
k:contract new	0chE8I-
k:contract not	,a2CaBe
k:contract pay	ZH2aQ5*
k:contract period	Pa[M:J7
k:contract please	Gb6E[E2
k:contract price	aUXD>:0
k:contract renew	J8kI)>S
k:contract rent	6sE:5EB
k:contract send	X8BXNC;
k:contract starts	/i%A3Cv
k:contract subscri	>TOMGJW
k:contract tell	/MdGLGP
k:contract valid	@CcHAIW
k:contract we	LR]I[C)
k:contract within	^R>LSLG
k:contract year	PWWI:KL
k:contract you	F]J<bB;
k:cut	h19;PQa
k:cut after	;DTGUH_
k:cut already	:<HS=Jg
k:cut by	B.U:a;Z
k:cut can	aQPK@J@
k:cut day	e<O:P@E
k:cut ends	QACEDaF
k:cut from	aNTE3CV
k:cut if	]L?EVIM
k:cut money	[AIAZL0
k:cut month	9Gc^BMC
k:cut not	c>7FQGO
k:cut notice	hJMF:H?
k:cut owed	hEBZ7J=
k:cut pay	Z?GICYP
k:cut we	g5AICPP
k:cut year	H<WYZB;
k:cut you	dF.>@T_
k:dated after	TgJB7D?
k:dated already	LSSJ@LU
k:dated amount	NMAJY=Q
k:dated apply	?TDA:[Z
k:dated before	<IG@C>h
k:dated bill	GRIVL?V
k:dated born	:XFD:Ib
k:dated by	ZL8,R3R
k:dated can	;JK1QPb
k:dated cancel	J;TGVVS
k:dated closed	aBLH@IR
k:dated day	JSQH;K[
k:dated debit	FEE<_DV
k:dated deliver	XLGB:Fa
k:dated ends	V|A0"V4
k:dated form	NIYBSY>
k:dated from	?NQZ@WL
k:dated goeson	bTTD>L8
k:dated if	SZD_,GG
k:dated instalment	MJ?KMWU
k:dated lateby	lQZ?"AH
k:dated leave	I?]F?K]
k:dated money	CC?-jPR
k:dated month	R5fTPE6
k:dated new	Md._F73
k:dated not	SJ>@cAH
k:dated notice	D/D7LEn
k:dated owed	|5?NC@+
k:dated paid	F@JWZJ7
k:dated pay	^7EYL@C
k:dated permit	G<[GIHh
k:dated please	QWH?>AW
k:dated premium	M^@LG=L
k:dated received	a5G8YGL
k:dated refund	;8FHI@g
k:dated renew	6i]Q>L'
k:dated rent	CL;>XH_
k:dated send	Z:DNFAX
k:dated subscri	TJNR?EZ
k:dated thanks	R;QAZKG
k:dated valid	>pED;W4
k:dated visit	cSVP-=E
k:dated want	Y]M@BEA
k:dated we	%:P[SBn
k:dated week	8CLYWAY
k:dated year	TNQ9JEY
k:dated you	EGHXeJB
k:day after	_QA=M:T
k:day already	h+W>;GR
k:day amount	e@AI?V:
k:day apply	R9UDXDJ
k:day before	DBqKJE=
k:day by	KHVaBDG
k:day can	8GNQW?a
k:day cancel	PEVCR?N
k:day closed	GV:QMTS
k:day contract	VHaLDLD
k:day cut	^BRJNC>
k:day debit	KMC@15f
k:day deliver	VQE@CG[
k:day dunning	]?FC?I]
k:day free	<:KF]OW
k:day goeson	:JPFBSa
k:day guarantee	^RA>9]D
k:day if	SJX@4JY
k:day insurance	UT:?RCN
k:day lateby	Bf'3J.a
k:day leave	_L?CEEZ
k:day money	YL<V9Z9
k:day month	PQ:[Y<F
k:day must	8aRGODR
k:day not	DX[K0aC
k:day notice	O:JUGId
k:day owed	^IL<6AQ
k:day paid	RVA@IBW
k:day pay	~:O;3=6
k:day period	EE[]GO@
k:day please	XNPU5>N
k:day premium	g=^F<>8
k:day price	UGP?SU6
k:day received	QQ3>]GO
k:day renew	LHfG>A7
k:day rent	LZNIUL>
k:day send	N>SYIRP
k:day starts	M;YKDTW
k:day subscri	PWKE;HX
k:day thanks	XQSH?MK
k:day unless	K9aLWY>
k:day visit	=aLCVVE
k:day want	:aDIEIW
k:day we	<IVEWJV
k:day week	NbE?TBB
k:day within	HFaIBLN
k:day year	PQaN?H9
k:day you	@^VQO<J
k:debit	F^Q7kDC
k:debit after	aVR>OE5
k:debit amount	K==-QOf
k:debit apply	AU?@=YX
k:debit before	<PKRHd9
k:debit bill	dM=FQI>
k:debit by	DQ-X<^R
k:debit can	?RLIb9M
k:debit cancel	aA]6>6H
k:debit closed	Q@IJ]IK
k:debit cut	F[MEI]3
k:debit dated	e,H4N?e
k:debit day	5_^?7UM
k:debit deliver	UJKa1@Z
k:debit dunning	DRKCHCa
k:debit ends	5eW2TJB
k:debit free	[a;E<8J
k:debit from	NdI.a=?
k:debit goeson	DSCI:Jb
k:debit if	;CpND5W
k:debit insurance	<PVT^D7
k:debit itself	T4R<]GB
k:debit lateby	P_L@R>+
k:debit leave	NaESQ7+
k:debit money	WNa0Y8>
k:debit month	SBc@J@;
k:debit must	=XP;9_9
k:debit new	QHe:V@2
k:debit not	caG9HHA
k:debit notice	[:EFYCE
k:debit owed	>6BTb:V
k:debit paid	QQ=PaF4
k:debit pay	V.DCZRL
k:debit period	S@EVFHU
k:debit permit	Z:NGQGP
k:debit please	n@F6:>T
k:debit refund	dLTH?ND
k:debit renew	3IUH7Eb
k:debit send	j'L/EGa
k:debit subscri	6aZEK=J
k:debit tell	_5dMCHO
k:debit thanks	<5=XQGd
k:debit valid	@~6B:%<
k:debit we	c;XMOM-
k:debit week	RcBA?E=
k:debit year	YRa8M;B
k:debit you	BCV@t:B
k:deliver	F96p7_I
k:deliver amount	dIJ;C9V
k:deliver before	KBAaER:
k:deliver bill	F[M^O8?
k:deliver by	9P@[Y]9
k:deliver day	jY>I7KD
k:deliver ends	JNG<Eb?
k:deliver from	AKQQGa=
k:deliver money	n9J%EV*
k:deliver month	9VXC:BV
k:deliver new	^[I;>D<
k:deliver not	>SMWD[G
k:deliver owed	Y9VL4XK
k:deliver paid	=NM[Y:5
k:deliver pay	d>GW6S6
k:deliver please	8=E[5Aa
k:deliver received	;;FZL>S
k:deliver we	W;WOGY0
k:deliver you	A:8l=KY
k:discount	:B>JMrR
k:discount bill	F=PWUKW
k:discount by	RMMMXR4
k:discount debit	CRFB^X@
k:discount from	JaBKZC;
k:discount money	?79KUj@
k:discount not	[O:D<WV
k:discount pay	fFI@9A@
k:discount week	8@XIW[<
k:discount you	-VKVBT^
k:dunning	j:GDY<E
k:dunning by	VTkD6G8
k:dunning can	gJN@8@I
k:dunning contract	C?GFWNb
k:dunning debit	aED@WHF
k:dunning if	]A<HIMZ
k:dunning insurance	gI?IMH>
k:dunning money	a2XHS5<
k:dunning new	9YDFRFR
k:dunning not	VSLDO:N
k:dunning notice	I7C=/aa
k:dunning owed	gGDX<M?
k:dunning pay	GLKTaF5
k:dunning price	S@DAbI5
k:dunning tell	I<@JaBX
k:dunning we	QF4IcBI
k:ends	J~O6DN6
k:ends after	GXnC/=%
k:ends already	CDQALAd
k:ends amount	P24MfEL
k:ends before	EUMOL7P
k:ends bill	G8WEdD@
k:ends by	4]UIL+V
k:ends can	RaLA<ME
k:ends cancel	OGGI_P@
k:ends contract	5Pk?;@8
k:ends cut	Z:XMHNX
k:ends dated	Bf=8YW8
k:ends day	GpMS;@%
k:ends debit	LH^6a6;
k:ends deliver	OQGCVW>
k:ends form	CnEJFG5
k:ends free	<[SIC?U
k:ends from	aQO0RMF
k:ends goeson	QMa;K7E
k:ends guarantee	=[?[@FC
k:ends if	]<jFKQ&
k:ends instalment	ZKJ6ODQ
k:ends insurance	QZNEQR/
k:ends itself	-a[9FZC
k:ends lateby	KL^LK?G
k:ends leave	hM==<K;
k:ends money	^a>R5C@
k:ends month	hSCKDA5
k:ends must	?QS?C?_
k:ends new	V"cJP>a
k:ends not	BiHGO@C
k:ends notice	J3iMBMM
k:ends owed	RK9XH>W
k:ends paid	9<@Sk?>
k:ends pay	33=L~?;
k:ends permit	K[SG:EO
k:ends please	gd.33:G
k:ends premium	<bQ;H=N
k:ends price	.cTIVD>
k:ends received	+:I]_CC
k:ends renew	G[W=*:N
k:ends rent	M_C>3B]
k:ends send	N6aBBI]
k:ends starts	A1^YB[Q
k:ends subscri	;UdLFM9
k:ends tell	HKh:TT"
k:ends thanks	uGA91;6
k:ends valid	@ZIH@MQ
k:ends visit	W[YCCL6
k:ends want	]Z4JFGR
k:ends week	MDN:^UL
k:ends within	KWJaAJ?
k:ends year	3RkNEQE
k:ends you	JOR)g9S
k:form	<FFMAYh
k:form already	G[Aa9L=
k:form before	26AMN_Y
k:form by	"1OQ&a~
k:form ends	BKEDAc@
k:form from	HO5N8Me
k:form if	WIUU9@J
k:form insurance	@QEV^ML
k:form lateby	CCDCXa?
k:form money	vHM'BH/
k:form month	<XMYKFL
k:form must	JCUB?E^
k:form new	4eF:NEa
k:form not	IG9KFXa
k:form owed	S8REI>Z
k:form paid	SUHI[A7
k:form pay	RHI>Z?Y
k:form premium	k>>HAE?
k:form price	I=DJJ[Y
k:form renew	GcSNKN:
k:form rent	aKaC>>D
k:form send	0O9X<7n
k:form starts	?XLHDDT
k:form tell	:aJJFKI
k:form valid	N8WELaL
k:form we	aTXH6AL
k:form within	^<O@EFP
k:form year	b3SVD?N
k:form you	;SWKVPN
k:free	0GC20{]
k:free before	BaII@Z5
k:free by	<192N]g
k:free can	XUJJIW@
k:free cancel	8546D+s
k:free day	@GSJGQZ
k:free debit	@BWX>3a
k:free ends	86^a:aK
k:free from	XZW:6CN
k:free if	G<N?EdO
k:free money	[0TLV_+
k:free month	AZU=:LL
k:free not	/j671UT
k:free pay	T?_B>N<
k:free renew	:Z>ICF[
k:free subscri	XJa<;FA
k:free tell	;P>BDgA
k:free trial	:Sd?=K:
k:free visit	LV@GAZF
k:free we	@7[D>aT
k:free year	aEGLIGM
k:free you	O^69MPN
k:from	@U?HGXd
k:from after	SS=AJ<X
k:from already	[PE6INS
k:from amount	Z@H5cBA
k:from apply	YGG:A_A
k:from before	B4c5f:D
k:from bill	aKVDKF2
k:from by	2V8V%Sa
k:from can	BBf[.TQ
k:from closed	8LKH9Sf
k:from contract	Q2NF5@l
k:from cut	?TMI]AN
k:from dated	NCPBFCa
k:from day	bQA6;OQ
k:from debit	]G@7(]V
k:from deliver	[<L@[TJ
k:from ends	6iFR'MH
k:from free	M7BEeVG
k:from goeson	OUPAL=W
k:from if	]@:SJ6a
k:from instalment	>VX@dB5
k:from lateby	NQ@LAST
k:from leave	TW>V?RD
k:from money	=,LEUxD
k:from month	NYFL/RU
k:from must	7S]C>C^
k:from new	0TJKGOd
k:from not	EcVU%AF
k:from owed	7<MYQBb
k:from pay	7@J]Q/]
k:from period	_MUIJL7
k:from permit	RaKH>V9
k:from please	K<U<G<f
k:from premium	G?U;bAQ
k:from price	BNST=MR
k:from received	c<<XNH<
k:from renew	9EaFZ<M
k:from rent	EWN;LCZ
k:from subscri	B9fCPST
k:from tell	VCP,G]P
k:from valid	AhGa20<
k:from visit	D8LA=Sb
k:from want	U[Z;U=>
k:from we	JP4VLLZ
k:from week	Q;DKRVY
k:from year	0=^3@Fo
k:from you	NOT?Z@O
k:goeson	0Yw3ULA
k:goeson after	PbKDOB9
k:goeson amount	lDX7:JB
k:goeson before	I4oAa='
k:goeson bill	[KCAYF2
k:goeson by	8^ZMEJF
k:goeson can	b_4JJI7
k:goeson cancel	Q5UJZH8
k:goeson closed	=S?F<Q]
k:goeson contract	JPcI=L;
k:goeson dunning	eHJK?ML
k:goeson ends	VF_U:PK
k:goeson from	NfE536O
k:goeson if	5Q]BKVM
k:goeson insurance	=dIDYF>
k:goeson itself	TDQJ:JY
k:goeson lateby	MT=F]CL
k:goeson leave	UO:KZGJ
k:goeson money	EB^)YKO
k:goeson month	EOu;A@"
k:goeson new	3FmP1AI
k:goeson not	FSR<dQ7
k:goeson owed	gL?N?OC
k:goeson period	IBlFCF:
k:goeson please	;QXMKJY
k:goeson premium	C=^M]N7
k:goeson received	G<^B^D?
k:goeson renew	OeFK>M>
k:goeson rent	T9SM]NC
k:goeson send	8VS<>SX
k:goeson subscri	A:iMELG
k:goeson tell	KVXAO?A
k:goeson valid	I[OIUH@
k:goeson want	5aTUBF1
k:goeson we	[PVF*BV
k:goeson within	WaDO;L@
k:goeson year	SHk9M=5
k:goeson you	?JnAGRG
k:guarantee	4~;7aB0
k:guarantee by	%[i'dAG
k:guarantee cut	aFFKMKI
k:guarantee debit	K^FH6@M
k:guarantee ends	6_@;R;U
k:guarantee goeson	FeGC=C9
k:guarantee insurance	cULM@M;
k:guarantee money	AR=^+VV
k:guarantee month	TGNOS@J
k:guarantee not	PJRU]V'
k:guarantee permit	LhJNGI9
k:guarantee starts	K[CBW;;
k:guarantee year	XJ?V>KX
k:guarantee you	Av30?SF
k:if after	VNDR:IW
k:if already	dPKB>DP
k:if amount	p2BQ7EG
k:if apply	WPHINY9
k:if before	aA4BF_?
k:if bill	hBWC2H6
k:if by	]4Fa=*c
k:if can	c^=4F<M
k:if cancel	aa8E[F/
k:if closed	i@?V;ME
k:if contract	BReKEN:
k:if cut	F@PJ]KT
k:if day	<SUaTGG
k:if debit	P:J2eAJ
k:if deliver	>a>Z@JN
k:if discount	?KQGZKZ
k:if ends	WZ><P?T
k:if form	=ZGCVFY
k:if from	NJKTV@O
k:if goeson	@[SCOGL
k:if insurance	P@KIONY
k:if itself	F=eMINJ
k:if lateby	6QeNL@D
k:if leave	QTP@@EU
k:if money	o>UCG=&
k:if month	f:QSCIA
k:if new	@]YGTGB
k:if not	YIbQ%TB
k:if owed	R5ZRYG6
k:if paid	z2=K&O1
k:if pay	f&ICI?S
k:if permit	9LSKFLa
k:if please	^GOI>HS
k:if premium	iQ<C9KK
k:if price	W>aS?E>
k:if received	YYG.LCS
k:if refund	K=d?]IA
k:if renew	E9gBRCQ
k:if rent	FFVXYK=
k:if send	-hC[L^3
k:if subscri	<9lH>L@
k:if tell	RQK1M=a
k:if visit	H3Tg5SF
k:if want	GiFL>DI
k:if we	RHa;LHL
k:if week	R>bAPDF
k:if within	^QTI?I;
k:if year	NV[HTF8
k:instalment	kHIQQD.
k:instalment amount	Q0MKXXE
k:instalment apply	GTcB@FD
k:instalment bill	TQGEaG;
k:instalment by	bDJ8*>Z
k:instalment can	aQSGUE2
k:instalment contract	N:T8aH<
k:instalment dated	NZU4=EO
k:instalment debit	BaL:QEV
k:instalment ends	W6F8VUM
k:instalment from	8Q[XMML
k:instalment if	D4aYKQO
k:instalment insurance	MWG6REW
k:instalment lateby	[WA>TEB
k:instalment money	x7GL<A3
k:instalment month	LaU>6CR
k:instalment new	j8ML;F6
k:instalment not	b>HUKRC
k:instalment notice	e@JXCH4
k:instalment owed	V6M1bG(
k:instalment paid	R9UG^L@
k:instalment pay	f1OQIA=
k:instalment premium	a:IDWXA
k:instalment tell	>P>ZdD5
k:instalment we	XTP5A]<
k:instalment year	LXL>OKN
k:instalment you	Ya]GCG2
k:insurance	LhTEPC=
k:insurance after	IhBG;G7
k:insurance amount	9ZXW^@(
k:insurance before	9TX@4c1
k:insurance born	OaFBLG<
k:insurance by	A9kDaAF
k:insurance can	J]QK6FM
k:insurance cancel	dEV@T<"
k:insurance contract	DaYCQF/
k:insurance dated	MYE3TDN
k:insurance debit	aT;DFVG
k:insurance ends	PH]EP8O
k:insurance form	[LLVHI>
k:insurance from	JmD8*:K
k:insurance goeson	;PZBT>R
k:insurance if	j?S7II0
k:insurance instalment	K2>VUJZ
k:insurance itself	PX8EOLW
k:insurance lateby	Jj9HEFA
k:insurance leave	Xj>:MC*
k:insurance money	?aVWJEF
k:insurance month	Z:dD7F<
k:insurance new	aYM8/ER
k:insurance not	DYG7iG@
k:insurance notice	H>R>YF[
k:insurance owed	ON@<]KQ
k:insurance paid	S4BUWFT
k:insurance pay	_(KKVX,
k:insurance period	HpT48C1
k:insurance permit	;bFC7GX
k:insurance premium	eOU2EH+
k:insurance price	aP>DSEP
k:insurance received	VRIOWI9
k:insurance renew	TDi-;5Q
k:insurance send	=@_GbMC
k:insurance starts	;tGG??2
k:insurance subscri	<QHCLD_
k:insurance tell	QU@WPU.
k:insurance valid	IYaCBA9
k:insurance visit	aSUI?K6
k:insurance year	[@V:R=V
k:insurance you	MTLV;UO
k:itself	?Jq6^B>
k:itself after	:?ZBbJ?
k:itself amount	ATTBaL7
k:itself before	M^RGOH6
k:itself by	KMO[;Z:
k:itself can	WOEI[J;
k:itself cancel	AU_D3IQ
k:itself day	B@YLJMY
k:itself debit	Q0H9bAN
k:itself ends	>]JIHJU
k:itself from	XGFD]N@
k:itself goeson	H0[FNFY
k:itself if	?Y_ZIF%
k:itself lateby	W6a9WE6
k:itself leave	<8mNEI<
k:itself money	:7dET8V
k:itself month	F6sK@I@
k:itself new	4GlJ@J;
k:itself not	iI/?TBP
k:itself owed	@BJGgIC
k:itself period	GChMJO?
k:itself premium	Y:_IBME
k:itself renew	:Xb9KB?
k:itself tell	=SIZNGJ
k:itself we	LXH<K>X
k:itself year	L&nGEIW
k:itself you	:=JH]Ka
k:lateby	dRY<>EG
k:lateby after	ICO7ZSS
k:lateby already	?^HHWKA
k:lateby amount	N38.;:j
k:lateby bill	_H6AQFV
k:lateby by	[XNGA)K
k:lateby cancel	2Gw4'J"
k:lateby closed	T]LJ;JN
k:lateby contract	Oc@D;JA
k:lateby dated	nEI./4Q
k:lateby day	=O[NBa<
k:lateby debit	]e1CWH>
k:lateby from	2ET=eSP
k:lateby goeson	I8SF@Ed
k:lateby guarantee	O^MFCE@
k:lateby instalment	XJE3^A5
k:lateby insurance	W:SH=M_
k:lateby leave	A4cGFJS
k:lateby money	_9K?S0V
k:lateby month	KGPLaHG
k:lateby new	9Ye;WGD
k:lateby not	WMR:A.a
k:lateby owed	cO=@ZG.
k:lateby paid	10C8m@a
k:lateby pay	~P.'4FD
k:lateby period	=SGIZNZ
k:lateby please	R;DSYEM
k:lateby premium	ZP7EHFX
k:lateby received	dOK=GF>
k:lateby renew	PSbG8I5
k:lateby rent	Ta?:[H7
k:lateby tell	aAL:]>G
k:lateby thanks	U<GIII_
k:lateby trial	8aQFBCF
k:lateby unless	f9V1;V2
k:lateby visit	A]D?7=a
k:lateby we	TS[B@JI
k:lateby week	E>]?]6T
k:lateby year	UaI9BIO
k:lateby you	VVQV=E@
k:leave	D]b=UG=
k:leave after	;bLD[@,
k:leave amount	KVHZQM=
k:leave before	_HaG<A8
k:leave by	ZYL0:HP
k:leave can	UC]C:X:
k:leave cancel	R8aL>X<
k:leave closed	Lb8B=:R
k:leave dated	ALS>=Ke
k:leave day	ZT8@ZCJ
k:leave debit	>AFJ]GU
k:leave ends	YVDE6TP
k:leave from	>=8H]aJ
k:leave goeson	@VIEYKS
k:leave if	HKY:Z?S
k:leave insurance	ZMDGYL?
k:leave itself	a^1C5U6
k:leave money	iH55ELC
k:leave must	<WaLYN@
k:leave new	Ir4F:D1
k:leave not	HcK4S9A
k:leave owed	YRFDVM<
k:leave pay	l;C;9?P
k:leave permit	DQNJ?J[
k:leave please	8RaECJa
k:leave renew	8=oI9B:
k:leave rent	^R;[CJ9
k:leave send	DAcIDaD
k:leave starts	>5He<DY
k:leave tell	N.z=0X"
k:leave we	<:naP,D
k:leave year	]AT;9>Y
k:leave you	RdQ1SB<
k:money	l=CaWX,
k:money after	[KK3JZE
k:money amount	a2>BSXZ
k:money apply	R][@M=1
k:money before	X[:E+_9
k:money bill	Q1A+nD7
k:money by	{%6??l.
k:money can	oK4UQE"
k:money cancel	6%u3YP8
k:money closed	w"19FAL
k:money contract	Y<^HQF?
k:money cut	S3?Z6e/
k:money dated	d86IQHC
k:money day	W"TP@Ka
k:money debit	Z4aC[L%
k:money deliver	M0JMPa*
k:money discount	@R>QX[6
k:money dunning	S6NP^>?
k:money ends	^M85UD7
k:money form	9/H.WcY
k:money free	S]?75]=
k:money from	^"GWHi5
k:money goeson	T.CEKaS
k:money guarantee	>AC5[Kb
k:money if	a"iO6]2
k:money instalment	fDS4&Ea
k:money insurance	F6JSb6O
k:money itself	R0RSMTI
k:money lateby	q.#NDK<
k:money leave	P?aKNPB
k:money month	8gZ>7OJ
k:money must	~%I3&H"
k:money new	aI[ANE4
k:money not	{1<;7MR
k:money notice	N<YBYHN
k:money offer	6=4O;p1
k:money owed	~,=ELB"
k:money paid	2c7Mn;H
k:money pay	f8>^WD0
k:money period	Y&KP[O-
k:money permit	X8XAP^5
k:money please	|AA3O35
k:money premium	JI?TUHV
k:money price	NE?'Lr7
k:money received	DT@Jn">
k:money refund	.>AwK6I
k:money renew	NLZ=55Q
k:money rent	K0Rf^;0
k:money send	PQ>Y+d-
k:money starts	aAW@LZ'
k:money subscri	qII;9GB
k:money tell	Z"XWVJ;
k:money thanks	5CL%j1_
k:money unless	=DdKXL@
k:money valid	7M@<?q#
k:money visit	YLJ0WT9
k:money want	zJK<%+>
k:money we	v57VVK#
k:money week	9GLaTXF
k:money within	T1VIKFV
k:money you	a+H|ID%
k:month	DYfNAF?
k:month after	fBYJKE3
k:month already	NRT@QAI
k:month amount	a/RaDAI
k:month before	<'kD]BM
k:month bill	U5W3^U0
k:month by	WMc6GZ"
k:month can	IGGf>T:
k:month cancel	O,nE9TC
k:month closed	IKbKCJI
k:month contract	ISa;4OO
k:month dated	H_KQVM<
k:month day	JCUY>U@
k:month debit	FBmN>N1
k:month ends	eNaFA59
k:month form	<WBDOGZ
k:month free	WE=DNcJ
k:month from	fKAT?HJ
k:month goeson	LAjCPD8
k:month guarantee	XVJA<[8
k:month if	WEoA=G+
k:month instalment	II_7GZP
k:month insurance	BYaDCF?
k:month itself	GGiF>IB
k:month leave	=dZ@G=3
k:month money	JLfT@J<
k:month new	3=]hEKC
k:month notice	FZG<U=Q
k:month owed	I.M,gJ^
k:month paid	HT<[<HR
k:month period	=ReLEND
k:month please	_ZLN8?7
k:month premium	LRa/%KR
k:month price	FaC=<[Q
k:month refund	?HKTAXU
k:month renew	=APDKDa
k:month rent	6g]BKG9
k:month starts	PTT6FPR
k:month subscri	-^GBXDZ
k:month unless	=DhHPG?
k:month valid	[a?H@F>
k:month visit	aFRG?BS
k:month want	6YUIDX9
k:month week	S<E_CLQ
k:month year	GEd@XNB
k:must	[MY<HUG
k:must amount	m:WCB@:
k:must apply	FiBDHHB
k:must before	^VI6]18
k:must bill	UWTB:KQ
k:must by	c[Q&7?K
k:must cancel	VLVA<JL
k:must day	KHbINV>
k:must debit	?aSLDIK
k:must ends	=]JA<a7
k:must form	.I]a1;W
k:must from	F?UD>Sa
k:must if	HUNOQ;Q
k:must insurance	.^G@UaO
k:must lateby	mHV48>F
k:must leave	daM?=N7
k:must money	z9)")XA
k:must month	KBk9A<J
k:must new	AO^?M@P
k:must not	.M8LlG[
k:must paid	w=TI8E9
k:must pay	q&8P;X8
k:must please	R];]C><
k:must received	OBZW2[5
k:must refund	m;6L2X.
k:must renew	<l3ICGL
k:must send	T6^NSDM
k:must tell	1AgYR3V
k:must unless	@=YVBJ_
k:must visit	P]LB9FL
k:must we	e9c;>GL
k:must within	]:[JUL3
k:must year	]bZ509>
k:new	BSZ?BLc
k:new after	JA04.7p
k:new amount	P99WNAW
k:new apply	CaHZD;L
k:new before	8QTO@^D
k:new bill	CJ]JW>Q
k:new by	:DE+TOh
k:new can	=YC4UNR
k:new closed	;H[CGK]
k:new contract	<u6LGRR
k:new day	L@[GEA^
k:new debit	DNX=DL[
k:new deliver	K_SE<>F
k:new ends	COT6[HQ
k:new form	7QYY@HN
k:new free	6WLE;YO
k:new from	5ZBaOUD
k:new goeson	RH]K4SX
k:new guarantee	:ZUHZE@
k:new if	J[O3Q6S
k:new instalment	r'Q]21'
k:new insurance	<WN=SOS
k:new lateby	Vd>+--M
k:new leave	a8M=7H[
k:new money	W;^0>_Q
k:new month	9aVGE8Y
k:new not	SB]UPc"
k:new owed	"aBR#3g
k:new pay	[,Co3I/
k:new period	VFf6CDJ
k:new permit	EiU4@82
k:new please	O7VQSCT
k:new premium	QCjDQ@1
k:new price	P=a=SIK
k:new renew	RNZASH3
k:new starts	K3[;[VN
k:new subscri	ART:RYH
k:new tell	9aJKYKD
k:new thanks	_DPIXE8
k:new trial	Ab:@>;J
k:new visit	LSQ2A7b
k:new want	8XMGJ_?
k:new we	*ORCJNi
k:new year	ODt7@[4
k:new you	QC[1VJS
k:not after	VeF<<V2
k:not already	RVNUDU>
k:not amount	V@F@o0/
k:not apply	1RTZS;W
k:not before	KIVM52d
k:not bill	DO:SWC[
k:not born	KUEA@?]
k:not by	bRi>'@E
k:not can	[3EIG7o
k:not cancel	FPm?:;J
k:not closed	Ab7<(fQ
k:not contract	PaPIVP'
k:not cut	Y1JMa@H
k:not dated	NH==NBc
k:not day	IMXS82W
k:not debit	YM?@JLZ
k:not deliver	QE@0:dQ
k:not discount	?R>GT[R
k:not dunning	F-H4c=d
k:not ends	ScD>".a
k:not form	O0lP5>b
k:not free	GCH74^Z
k:not from	9JT]F:a
k:not goeson	IiHBYB9
k:not if	Or2UOK=
k:not insurance	fc=?8?G
k:not itself	=~'?=Q0
k:not lateby	SRVGI6M
k:not leave	CaWOUF"
k:not money	]2?XDh1
k:not month	_<i;G>@
k:not must	";:fpBX
k:not new	GZWM@HH
k:not notice	QKS9DDX
k:not offer	4hCE@]?
k:not owed	X@=1dN?
k:not paid	~%/5.9:
k:not pay	N43IyP8
k:not permit	EWQ:B<[
k:not please	8^]QU4F
k:not premium	_E.RUAM
k:not price	VCZ9CWP
k:not received	a6ITQIO
k:not refund	P^],XD8
k:not renew	Bp68a?@
k:not rent	;TZT7EX
k:not send	:SJTVQL
k:not starts	hRG6*AS
k:not subscri	4a];V@9
k:not tell	VG^G/IX
k:not thanks	=Nb?B?U
k:not unless	Q=aO2XK
k:not valid	Ao8J.a/
k:not visit	?QJ3Ea[
k:not want	>&~MPE:
k:not we	m?YL0JF
k:not week	PTELY:O
k:not within	T@EL9[X
k:not year	WX=:TZA
k:not you	?SVRYLD
k:notice	Q<j>I>Z
k:notice amount	[LM8TMB
k:notice apply	_3?<NNX
k:notice before	Y)[H;D^
k:notice by	1?s>R6O
k:notice can	N[[=7?M
k:notice cancel	KY@>cK2
k:notice cut	aEGE=Ka
k:notice dated	Z<=DKEa
k:notice day	?9hAWFA
k:notice ends	6>aEV@R
k:notice from	AJTD8V^
k:notice if	[ZWG:I,
k:notice instalment	R[TMGN>
k:notice insurance	aIGDALT
k:notice lateby	M/W^GDV
k:notice leave	G[2HGLX
k:notice money	hPQHC>6
k:notice month	HGa<8?R
k:notice must	6RgHFJ4
k:notice not	R?LZJ<X
k:notice owed	S8]?aG,
k:notice pay	]5EN5@a
k:notice period	JPV^?H5
k:notice rent	Y,]?7Ja
k:notice send	HVMa?HL
k:notice subscri	JASFDLb
k:notice tell	]6Q4XVF
k:notice we	S4XQBLY
k:notice week	C3LGRKe
k:notice you	Ha7>^UF
k:offer	%14>7~<
k:offer by	4:NW=j7
k:offer ends	09S63fY
k:offer from	==GGEa_
k:offer money	=8<LHg7
k:offer month	FbI?UB>
k:offer new	TRAMK[>
k:offer not	7W@?BeR
k:offer valid	C4DAKk9
k:offer we	M3?JT[Z
k:offer year	HNQE?aF
k:offer you	OOO3FO[
k:owed	d=;9c:_
k:owed after	aVE7C?L
k:owed amount	mMCE=J?
k:owed before	OSZZBC=
k:owed bill	a;A=ZG1
k:owed by	XX3;O<O
k:owed can	hV8+>9K
k:owed cancel	LH=BcJ7
k:owed closed	^7HF@BY
k:owed contract	aMNJKM>
k:owed dated	f:EE]C.
k:owed day	WWWT.O?
k:owed debit	HTN9ATa
k:owed dunning	aGGIKLA
k:owed ends	J.UQeDE
k:owed free	M:CENVa
k:owed from	X4;K[2T
k:owed goeson	L]WGRE3
k:owed guarantee	=<WLeC@
k:owed if	e95TLa4
k:owed instalment	k9X4QF5
k:owed insurance	O8@B_HR
k:owed lateby	UUDPUG0
k:owed leave	AdQOKJ=
k:owed money	~;:HL;1
k:owed month	::a5aaI
k:owed must	XNGSUF:
k:owed new	Y'Z.dM@
k:owed not	aLC=G<X
k:owed notice	gHLEMF?
k:owed paid	'5EAzDK
k:owed pay	]2;:_T.
k:owed permit	?bPLVMA
k:owed please	[<?/a=M
k:owed premium	@B@;aQ]
k:owed price	A]Y7G:Y
k:owed received	Y=DWKA5
k:owed refund	P:?c>?E
k:owed renew	@eL6R<B
k:owed rent	_0TQ8HP
k:owed send	E3Q.c@U
k:owed starts	X3D3TXG
k:owed subscri	P>T?aI:
k:owed tell	R-LWQ7Q
k:owed thanks	iCK=HG+
k:owed we	[G7?aJD
k:owed week	P3fC2G^
k:owed within	>IG4[g9
k:owed year	GXQaUC1
k:owed you	G0CiY2Q
k:paid	DI5gz08
k:paid after	a9ATD>H
k:paid amount	G9FS_A8
k:paid before	Y'7PBOW
k:paid bill	F@XAaKa
k:paid by	_A@F];?
k:paid cut	jBJB>EA
k:paid dated	*hMMYG:
k:paid day	VSOHSG5
k:paid debit	.1LHxC6
k:paid ends	<^NaKA7
k:paid form	;CCP^@Q
k:paid from	SN;_T:;
k:paid if	RGO1cDL
k:paid instalment	MTD=VEM
k:paid insurance	@IDFVNa
k:paid lateby	KOHQQ;T
k:paid leave	N8F]HEW
k:paid money	S@:JT=]
k:paid month	fN>PKA8
k:paid new	QEJaME9
k:paid not	SQ83j9;
k:paid owed	_<=SFEK
k:paid pay	8CCTn:>
k:paid please	NKF-VAX
k:paid premium	R=@]SEA
k:paid price	dFKFOJ9
k:paid refund	@GNaHMK
k:paid send	Y?Ia?H7
k:paid subscri	>YaPK=6
k:paid tell	V?>?SIZ
k:paid thanks	5NB.tBC
k:paid we	T>2dTN:
k:paid within	NCVP9D]
k:paid you	MC6ba6<
k:pay	p27hdL.
k:pay after	IF0aS<L
k:pay already	YCLRH@U
k:pay amount	N3;WbS>
k:pay apply	SLGVW@2
k:pay before	o>06PX"
k:pay bill	L6CYWAN
k:pay born	KBIW>Ka
k:pay by	~49@IN"
k:pay can	w/JZ>>)
k:pay cancel	.CcBj;@
k:pay closed	t@A?3D?
k:pay contract	cLIGOI7
k:pay cut	_>QEPJA
k:pay dated	0(;z>WN
k:pay day	k'EKGHL
k:pay debit	3?W2{=A
k:pay discount	EEH@[YD
k:pay dunning	l@D4NC5
k:pay ends	K]E_F,)
k:pay form	W?UXJ?A
k:pay goeson	DS>;bRO
k:pay guarantee	U8HWSKD
k:pay instalment	xIMB8@*
k:pay insurance	0E9U]bY
k:pay itself	6=AAl?a
k:pay lateby	yB7B,OF
k:pay leave	JEPPe;2
k:pay money	h=3TUH<
k:pay month	B;=e@[K
k:pay must	q7DKL>?
k:pay new	_:EST8A
k:pay not	UE.FO]P
k:pay notice	UDUW0NT
k:pay owed	]<HOVS"
k:pay paid	2PBi3CY
k:pay period	8IKqAH*
k:pay permit	:9MEdIX
k:pay please	q-BJF>>
k:pay premium	JN:HJj+
k:pay price	G^E@2TT
k:pay received	BAM8q>=
k:pay refund	WIIY7JD
k:pay renew	U9ENW[@
k:pay rent	a54AUH[
k:pay send	[8;XTCG
k:pay starts	NFCSa9M
k:pay subscri	e4RLM<3
k:pay tell	Y*KR=M[
k:pay thanks	O=G5^JP
k:pay unless	aGEGQEC
k:pay we	o3;LKIL
k:pay week	S5Jg8O;
k:pay within	t3QI-DN
k:pay you	M<)vFLM
k:period	VH[YF=I
k:period after	?OdJUM?
k:period already	aA:ZLJ7
k:period amount	rD9FD<6
k:period bill	EEQ?^KU
k:period by	PNDSO=R
k:period can	aRMKFOG
k:period dated	R;VU7Ja
k:period day	MS@FXDN
k:period debit	P;SFXIO
k:period ends	V2tJ7B/
k:period from	]aW44B<
k:period if	O1eQ3FU
k:period insurance	IuEB)H2
k:period lateby	_9QB8GT
k:period leave	R;eHMM@
k:period money	T6-TZ3Q
k:period month	=GoSPJ,
k:period new	[OXHHH<
k:period owed	d:OT=F8
k:period pay	YZD^;E)
k:period premium	HNPEX?W
k:period price	UL]JIH5
k:period renew	>Q[HAY:
k:period rent	];UUAH?
k:period starts	S9WJKBW
k:period tell	k;HKEKG
k:period we	M>UWJ[<
k:period year	H<Z_MME
k:permit	/~L5C7F
k:permit after	EhHGFH:
k:permit apply	CBICDEe
k:permit before	:LSEXLW
k:permit born	ObHIAGF
k:permit by	ajGW",,
k:permit can	Km=IDF/
k:permit cancel	q55[/A5
k:permit closed	>HdKAGX
k:permit dated	BMSBM@^
k:permit day	5eSA5?Q
k:permit ends	9zF<AA.
k:permit form	?INR8@b
k:permit from	IYP0,8V
k:permit goeson	HIeGPJ@
k:permit guarantee	DaSHCH>
k:permit if	:RPAL_?
k:permit insurance	0RU9.@f
k:permit lateby	DaaDX@,
k:permit leave	>YTE?HR
k:permit money	AAEOb1S
k:permit must	ZF^;?X/
k:permit new	EUEE@IX
k:permit not	=hC<CJP
k:permit notice	TgNHDJ3
k:permit owed	0n>FSC?
k:permit paid	5MD@]Ja
k:permit pay	Z8C<MWY
k:permit period	:Q?8JBe
k:permit please	a_BJ?E8
k:permit premium	TVN.a7)
k:permit price	<@FHH_Z
k:permit renew	b5E@TTQ
k:permit starts	BaILZI.
k:permit subscri	8XB_3HM
k:permit tell	8JaD<aW
k:permit trial	H[@D@<P
k:permit valid	GiCBU.@
k:permit visit	F?IKCJe
k:permit we	4Sb[BV;
k:permit week	aLCJNL?
k:permit year	MTW3W<J
k:permit you	Y[R;I7H
k:please	mKC9H>]
k:please after	OBGCcB@
k:please amount	d;Q>UH5
k:please apply	8sAGBD-
k:please before	oUL/)3I
k:please bill	HRY=IGW
k:please by	m;I@".b
k:please confirm	:XKYCFX
k:please debit	ISKL@FX
k:please dunning	]^@KEK=
k:please form	8YFY3=a
k:please from	?:aFHGa
k:please if	K:_U;LY
k:please insurance	X]EC:KL
k:please lateby	gQU8.EG
k:please leave	Z9::RBd
k:please money	^?7a;CF
k:please month	LR^KDM@
k:please new	ZbNO4A4
k:please not	9EVTs5D
k:please owed	>INIgM?
k:please pay	~F<":@-
k:please send	T?MK;L[
k:please tell	1HN>UNf
k:please visit	acB?<D3
k:please we	XVSRE3:
k:please week	[PU>:>E
k:please within	dSVT0A.
k:please year	EaJWU@4
k:please you	NHU;IZV
k:premium	k<GB[Q7
k:premium after	U=IGVZB
k:premium already	@G?@4Xc
k:premium apply	LWTKCX=
k:premium before	K=IU8aL
k:premium bill	l=E<IEA
k:premium by	EXEYA^0
k:premium dated	N^FHRJ8
k:premium day	PQO?5E[
k:premium debit	U6UDfQ4
k:premium ends	hGBLF=@
k:premium from	E>dK%Aa
k:premium if	X9O2TTP
k:premium instalment	TKHE]I?
k:premium insurance	_3BE_D2
k:premium lateby	cV4=UB9
k:premium money	eMSDJB5
k:premium month	IaDJUV=
k:premium must	b7I3UV0
k:premium new	COiU6G2
k:premium not	p5.'WRM
k:premium notice	h=HKALE
k:premium owed	V/JUa<"
k:premium paid	Qa9CY:,
k:premium pay	g=KPJM8
k:premium period	[QH=a<%
k:premium please	lCY:5J8
k:premium received	b6CCJFY
k:premium refund	L=CSa=1
k:premium renew	YMV@7FP
k:premium subscri	[9<CaA.
k:premium tell	^ISANY7
k:premium we	K-SVWNO
k:premium within	D?KGEEc
k:premium year	L+^QYRH
k:premium you	F7SYYLM
k:price	HKT45lZ
k:price after	N[JE?Y6
k:price amount	rB>;0?O
k:price by	H;R6=t8
k:price can	aLILBYB
k:price cancel	ZGFL?KY
k:price contract	J8^IRFK
k:price ends	?;TFAaS
k:price from	F[ZW4DA
k:price guarantee	=OjLK@2
k:price if	_XA>=MQ
k:price money	SO[1>0i
k:price month	BaOEOQ>
k:price new	CcSK>S7
k:price not	4H>CQUe
k:price offer	D=JIUaA
k:price owed	aBMBQJG
k:price paid	YAMX<HL
k:price pay	RRUOJP=
k:price please	PKFEaLB
k:price premium	^SXHAH=
k:price starts	?RTH[X4
k:price tell	]a8A?Ia
k:price we	GBaVAaA
k:price year	FWZG>SD
k:price you	KMU0HMY
k:received	;:<U~>@
k:received after	aAH9=XW
k:received amount	@U@JiA1
k:received before	K/RLaTO
k:received bill	IBaH]M=
k:received cancel	_=?X@HN
k:received contract	_ABL<O_
k:received dated	X;[@5Kd
k:received day	_U/<0S^
k:received debit	3Ka:a@[
k:received form	F4AFU?e
k:received from	;@<DnEJ
k:received goeson	BRP?PGW
k:received if	>f;9aB9
k:received lateby	G<]>J]A
k:received money	Q(BeQAC
k:received month	W_WA5J7
k:received must	_?MKCLU
k:received new	=PGCLTZ
k:received not	XUULK4;
k:received owed	?UEWaF.
k:received paid	<7GRgAG
k:received pay	VCDFV>U
k:received please	a;CORF5
k:received premium	SS@:^D8
k:received rent	M:SGIL_
k:received tell	N?R.g?Q
k:received thanks	aPMGR6"
k:received we	O=g]P?4
k:received within	gQJ@CJA
k:received year	FO>NUDX
k:received you	43>L~FD
k:refund	"J<~LFC
k:refund amount	H7;mN>9
k:refund bill	2bEGa3(
k:refund by	KEFn<1-
k:refund dated	LFLb;LD
k:refund day	?LBYXSS
k:refund debit	]7ASI_2
k:refund from	JaBa9G9
k:refund if	>VLa=GI
k:refund itself	Z9N^BB3
k:refund money	"R2tK;K
k:refund not	?OLET[T
k:refund notice	6GKgCJV
k:refund owed	SACT@LV
k:refund pay	V=<]K;C
k:refund premium	L?8W5Za
k:refund received	8NFSYa9
k:refund send	<CJSaGF
k:refund subscri	13NMO<h
k:refund we	Z>UYM;6
k:refund within	B]WD=MQ
k:refund year	FLLdBF8
k:refund you	"AO~E/K
k:renew	4[~5A8T
k:renew after	BnHK?J6
k:renew already	R@RIEHX
k:renew amount	T>_9L@;
k:renew apply	DW?JANY
k:renew before	7jLH9T.
k:renew bill	d9VB0K^
k:renew by	JDj4FFP
k:renew can	5mACN<H
k:renew cancel	_AY@8KA
k:renew contract	XWaA;D(
k:renew dated	1cS>DFT
k:renew day	8VXFGIR
k:renew debit	TM[H<I<
k:renew ends	=WUFLEK
k:renew form	BS7>^>V
k:renew free	EiJMDJ5
k:renew from	/a]?T9<
k:renew goeson	OCbLFNK
k:renew guarantee	IZ[L@J;
k:renew if	OmD<1<R
k:renew insurance	XLUA1GU
k:renew itself	:7~DBCH
k:renew lateby	B<hMBL:
k:renew leave	?LNIZDH
k:renew money	MTk*B)>
k:renew month	@/jB,=a
k:renew new	D@[;VAW
k:renew not	@~6;1::
k:renew notice	UZ7EFaG
k:renew owed	VaDZ3H4
k:renew pay	jP9X+<2
k:renew period	KAeHHJ;
k:renew permit	Ue:LHL>
k:renew please	YVSD5=?
k:renew premium	RAa:a=*
k:renew price	*=jS-8_
k:renew rent	;J^J>KX
k:renew subscri	Q?GE^DN
k:renew unless	94Y?F?e
k:renew visit	]>T?6?U
k:renew we	=Bh1U7N
k:renew year	A&kL?Ca
k:renew you	*Yj2V6E
k:rent	_jQ;H5@
k:rent after	F8QS[IQ
k:rent already	O_OGCK<
k:rent amount	WND;BC]
k:rent apply	fUSB>H5
k:rent before	JbP>FEB
k:rent bill	[@aJDMA
k:rent by	F_[SC=(
k:rent can	2qGECF1
k:rent cancel	^d6=LI4
k:rent contract	HZPG4?V
k:rent dated	?hPBLKG
k:rent day	_GNA9?Y
k:rent dunning	]?<7NGU
k:rent ends	MTVGS;)
k:rent form	JUI:R9V
k:rent from	@aV=6HR
k:rent goeson	KL]@:BU
k:rent if	C"tRTJ;
k:rent insurance	ADmM@N;
k:rent lateby	[A??TKW
k:rent leave	;g4E7J_
k:rent money	aVBFT@7
k:rent month	DUgG,CJ
k:rent new	LA-M/?k
k:rent not	AUSQaA<
k:rent notice	Zd<==EA
k:rent owed	~KJ/"CB
k:rent paid	?LTVPJV
k:rent pay	PZJ/a</
k:rent please	ULY5PDK
k:rent premium	e@VG?K?
k:rent received	bPa@BL7
k:rent renew	*5wC9DM
k:rent send	CPVK]M?
k:rent starts	8o>8T9@
k:rent tell	>S]FRKD
k:rent we	*ROGa:a
k:rent week	@OGBaGS
k:rent within	PAaNKOG
k:rent year	ZHa5UA6
k:rent you	IaXIO?@
k:send	FADkFNS
k:send after	bNE?>BR
k:send amount	J6RdHS/
k:send before	8bE/VYI
k:send bill	OKaNUH8
k:send by	QTF41>g
k:send closed	WBOGIa=
k:send dated	WTOX;V:
k:send day	H4XZUR7
k:send debit	6CW[<XV
k:send dunning	]<KVBHL
k:send ends	UMRHTW9
k:send form	J[QL7LR
k:send if	;7>KT?m
k:send lateby	D:Af;ND
k:send money	]+@cD_"
k:send month	ZC]70Ed
k:send must	B?P[PXO
k:send new	MNeP9K9
k:send not	Q]6R>4Y
k:send owed	+?G1lAY
k:send pay	d5FV@<A
k:send permit	@W[GDWC
k:send please	P5[USGM
k:send premium	^>ANCWA
k:send received	RaDa7@:
k:send tell	QK^GQH:
k:send want	KYDFaL=
k:send year	B>ETP<a
k:send you	C7Hl@RU
k:starts	Aa6=EQd
k:starts after	XMIH?HV
k:starts amount	98IFSCi
k:starts by	Q;;+M*q
k:starts can	H&JARXf
k:starts cancel	9S6C8<e
k:starts dated	:XG@aHA
k:starts day	ZPTR8>H
k:starts ends	&}>56:J
k:starts from	ZN@EARY
k:starts if	NJ6AFDl
k:starts insurance	Hj>FCH7
k:starts lateby	FZJ9G5X
k:starts money	RVF>;YQ
k:starts month	KYa;:DI
k:starts new	6@]J<ZW
k:starts not	VEdFQ1E
k:starts owed	P<TEPG[
k:starts pay	6MF^SCY
k:starts period	h:PN>J<
k:starts please	<7XFACf
k:starts premium	eJ>=G?;
k:starts renew	HG8NHMj
k:starts rent	2eF=MDT
k:starts we	a;DR48S
k:starts year	DOMG^X;
k:starts you	=LOcWa3
k:subscri	Gak@H7D
k:subscri already	=HdGEI8
k:subscri amount	cQ</=8R
k:subscri apply	99E<lDH
k:subscri before	OY<B6;b
k:subscri bill	C8b>OCS
k:subscri born	;GGcBaC
k:subscri by	L9bFV5W
k:subscri can	FBbG:CX
k:subscri cancel	gGD8aL(
k:subscri closed	R]YB/>C
k:subscri debit	]m:C5A/
k:subscri deliver	:@SaFKY
k:subscri discount	YJLFDZ@
k:subscri ends	BRRJV9K
k:subscri form	5UbT<G=
k:subscri from	%a]0D2Z
k:subscri goeson	GBgQ3DN
k:subscri if	SMV?U@A
k:subscri insurance	9lATP=1
k:subscri itself	A<ZK[I<
k:subscri lateby	==n;T;(
k:subscri money	caZI3.(
k:subscri month	aRXE:V"
k:subscri new	LTJ7XFS
k:subscri not	HmQ.E8C
k:subscri notice	aITM?LK
k:subscri owed	RSRZI?2
k:subscri paid	[NE0KDQ
k:subscri pay	QdA2T8>
k:subscri period	->K[hDK
k:subscri please	R[aF=I7
k:subscri premium	OOa9V?>
k:subscri price	HPACFNd
k:subscri received	>BRaUND
k:subscri renew	R"n1B:W
k:subscri starts	7ZRJaC8
k:subscri tell	aJW<RI8
k:subscri valid	?r=@J7,
k:subscri visit	L^ZW9:C
k:subscri we	ZLT9XSB
k:subscri week	T7kHBGB
k:subscri year	DSoQ4F6
k:subscri you	4M^aN0U
k:tell	8IbJKK_
k:tell after	QHWW@a>
k:tell already	P@LWFF]
k:tell amount	a-M5PTE
k:tell apply	KNaJOX7
k:tell bill	_OFBNI?
k:tell by	"7bS;Tr
k:tell can	U:GLg;B
k:tell cancel	N9nGJM8
k:tell closed	5DB?dW[
k:tell confirm	=9TANDe
k:tell contract	=W^[PI/
k:tell cut	b?HFAJU
k:tell day	LBcDH@Q
k:tell debit	SXZ>M>:
k:tell discount	^=BIUS:
k:tell dunning	G@^W>a@
k:tell ends	pIM776M
k:tell form	X2XBXFM
k:tell free	=aNIBaC
k:tell from	AUaG:KR
k:tell goeson	N7SRFaK
k:tell if	TQKb;=E
k:tell instalment	dIBKILB
k:tell insurance	ZVPCLL=
k:tell itself	UZSMCJ?
k:tell lateby	7EUEkBH
k:tell leave	:UMHO[N
k:tell money	S?MT]G3
k:tell month	HQcE@EF
k:tell must	/EmTL>K
k:tell not	5IbTNMK
k:tell notice	:.mGJHZ
k:tell owed	e8Y7?CP
k:tell pay	[J>'XTQ
k:tell permit	>?UDQFh
k:tell please	I0ZJVRS
k:tell premium	p;HD9H4
k:tell price	H^X:PO4
k:tell received	;LT?cS9
k:tell refund	>OLaDLC
k:tell renew	US_FKD5
k:tell rent	JUTDXI>
k:tell send	a[W/P:)
k:tell subscri	,;gVYEM
k:tell thanks	]^JX3?4
k:tell trial	BZGJLa9
k:tell unless	@gMLCJ7
k:tell valid	=[KIGLR
k:tell visit	>=FDVOe
k:tell want	WAcIEM?
k:tell we	8Nm<TCR
k:tell week	LEa?8?Y
k:tell within	[7]UOC9
k:tell you	NL9QIEf
k:thanks	P8:8r3X
k:thanks before	4G?<YBg
k:thanks by	:9C@SEg
k:thanks from	8AB>nAE
k:thanks money	N0<+i.C
k:thanks not	I:CAcHM
k:thanks owed	@cCFXL:
k:thanks pay	:LM>kHM
k:thanks tell	6OXRYH=
k:thanks we	7XS-j3>
k:thanks year	4aHVKEP
k:thanks you	Q=?=e=W
k:trial	8ej6"IO
k:trial after	QX7H;B]
k:trial before	GbGLLFA
k:trial by	?cKGCO<
k:trial ends	BUXG?AP
k:trial free	D.p?<G<
k:trial money	GgF:4Y*
k:trial new	@kVFCD0
k:trial not	ULU>9VL
k:trial owed	:V8=78Y
k:trial permit	BeWOJK9
k:trial premium	PSaEAA<
k:trial we	ZAR<W<M
k:trial you	PZS;9GN
k:unless	U>l3=PP
k:unless bill	<YJLbNF
k:unless can	D^GU?GQ
k:unless cancel	a8<F3Ck
k:unless dunning	fHGIGKC
k:unless goeson	O:iGJF5
k:unless if	KCfUMD3
k:unless month	T9gHFK=
k:unless must	=c><IET
k:unless not	>YWFCRE
k:unless renew	B8qH9A3
k:unless tell	E1XHYIV
k:unless we	cZa;.58
k:unless year	XFbLIM@
k:unless you	EAc?.bL
k:valid	"u?/,bK
k:valid after	9cVE:Q7
k:valid already	?VLGGaC
k:valid by	3xM7:g"
k:valid from	5mK;E;C
k:valid month	YEEW8CW
k:valid not	=C<?RR^
k:valid offer	B<E]FZD
k:valid please	DiLLHM5
k:valid renew	A^VGDK?
k:valid we	:]BHaX8
k:valid year	;QTD@D_
k:valid you	:i+T<RB
k:visit	HQA=HRf
k:visit after	GQTJ]L@
k:visit amount	J9HKaXI
k:visit before	MU<>:YO
k:visit by	REJV3aF
k:visit can	?JCIAHi
k:visit cancel	=];G4GY
k:visit closed	]9?MGHa
k:visit contract	@RWK@JR
k:visit dated	Z4?T7@[
k:visit debit	JXEEP>V
k:visit ends	aL?;.LW
k:visit if	VWX;OO8
k:visit lateby	YWRA2@M
k:visit leave	W:BK]CL
k:visit money	_>L@RU1
k:visit month	I<]LRXJ
k:visit must	<?N<FDj
k:visit new	MO=b2?Q
k:visit not	UOG9CXP
k:visit notice	E<fNJLE
k:visit owed	A[W<F@R
k:visit pay	j>ILEO:
k:visit permit	>8^E>Ha
k:visit please	6XHA;=g
k:visit premium	U98S6k7
k:visit price	hEMCAI@
k:visit subscri	a^PB?A7
k:visit tell	>PQ=OAa
k:visit you	EMS@WNQ
k:want	JTsH>B;
k:want before	^K9;FPU
k:want by	pGT+HN2
k:want can	F8UTFGc
k:want cancel	FUeJOM.
k:want day	=L7H?Jl
k:want ends	G>_=V[+
k:want goeson	:tEA9U(
k:want if	X4=D>Ik
k:want leave	++~UDD&
k:want money	jK@]-51
k:want month	QbN;:G6
k:want not	N=lO(9P
k:want pay	]JITM4,
k:want please	IJU<>D^
k:want renew	S1uEO<#
k:want send	;9XIAbN
k:want tell	?VX6OGS
k:want we	WYWNO>-
k:want week	?XWMFM>
k:want year	1e>Q]Y,
k:want you	H[e<JB9
k:we after	a9aK/GM
k:we already	B6XSfC:
k:we amount	A_MQR3M
k:we apply	aAC<>?]
k:we before	ZGa4?PH
k:we bill	W"R;aUF
k:we born	:ICAB@g
k:we by	a6a7=D_
k:we can	^MN;9^F
k:we cancel	kH>FKGD
k:we closed	ZH]>MFE
k:we confirm	%DH'wQH
k:we contract	YiO?CC)
k:we cut	V;=QS;V
k:we dated	J8HRa@W
k:we day	K>RGVB^
k:we debit	E%T,m'b
k:we discount	^[@G@QH
k:we dunning	WXEY;V.
k:we ends	[9Kb9JL
k:we form	9GXLHaU
k:we free	6;Q:aeE
k:we from	H5a/TEi
k:we goeson	AKi?FRE
k:we guarantee	G=TJbFB
k:we instalment	@a;2SKV
k:we insurance	@]U3WV>
k:we itself	R8OHbI0
k:we lateby	OFP"WMZ
k:we leave	eI1"PVO
k:we money	b;S[UF"
k:we month	W8j0TJG
k:we must	h?e6#PH
k:we new	_@L0;V]
k:we not	afIB@H>
k:we notice	45e;S:b
k:we offer	WV=0RSM
k:we owed	M9E]e7>
k:we paid	a5QUK9D
k:we pay	1+7~JMM
k:we period	fCTE<LA
k:we permit	SfCGIF5
k:we please	jAN?CKG
k:we premium	X8@SMI[
k:we price	;XXJHa4
k:we received	a7>C_8Z
k:we refund	M6:cHUJ
k:we renew	+%~FB7_
k:we rent	>VfZFO3
k:we send	54Y{4HM
k:we starts	HM@M5Va
k:we subscri	CZ:UKaB
k:we tell	<I_QBPX
k:we thanks	@b;]SR*
k:we trial	KaQCB?6
k:we unless	P=j<8@W
k:we visit	OG?@TWR
k:we want	ODLVX]2
k:we week	MZR:QMA
k:we within	YKK[IT:
k:we year	=H_LM8]
k:we you	QJ;UaUH
k:week after	L4OVY@Y
k:week already	74dDAR]
k:week amount	D?CiP@6
k:week before	QFe8L5G
k:week by	V<VI@RT
k:week ends	C^Q:SMF
k:week from	a]JJ:LI
k:week goeson	XXVMCM8
k:week if	FLF7QV^
k:week instalment	QIMaAF=
k:week lateby	S]MA8T.
k:week money	II;KZ]=
k:week month	X;NIBN_
k:week must	6_JCU_7
k:week new	M?R@dMC
k:week notice	<GSCJDY
k:week owed	;>DWR=W
k:week pay	0/QeU>W
k:week premium	TW?FLGT
k:week price	H@WJ=b<
k:week rent	N=RCbFA
k:week send	9cLXGKA
k:week starts	G/NFXTa
k:week subscri	L1dE6IX
k:week tell	EUaL8QN
k:week year	A?]YGLT
k:week you	aFWIDDI
k:within	V=IWMVM
k:within after	C^XMEN:
k:within before	E:D>B^a
k:within bill	>EV6Vf8
k:within by	J;Pb0=T
k:within can	N>ZLF[C
k:within dated	_F<UANK
k:within day	cDTJLR8
k:within ends	KYYEOK;
k:within if	M^PXNJ4
k:within lateby	bCRCFIN
k:within month	aCAOaL0
k:within rent	ERSHJ[?
k:within we	T0bA<?X
k:within week	BAX^_>D
k:within year	PACQHBa
k:within you	TKOT7GT
k:year after	Na[CVG(
k:year already	<XHAVCZ
k:year amount	bA:Y86V
k:year apply	Z^DT@G7
k:year before	II]JT?O
k:year bill	D>M4aaS
k:year by	JMRC8Af
k:year can	FP_N:PK
k:year cancel	;L^K>IQ
k:year closed	MKYD6B[
k:year contract	1TY]IIM
k:year dated	?IPZGCa
k:year day	>a?8GXM
k:year debit	_ULLH2:
k:year dunning	SXaH@HE
k:year ends	:iQIO0E
k:year form	[IHUL@L
k:year free	P;=CKU^
k:year from	PRf2JM?
k:year goeson	M?qQ2D,
k:year guarantee	XM/CXRK
k:year if	WF[JSK<
k:year instalment	RZaC?HC
k:year insurance	UVS<5NR
k:year itself	O/tCGE3
k:year lateby	:YYSQ8I
k:year leave	QRGaEGA
k:year money	c9_MLI6
k:year month	Qa[=-C>
k:year new	NDTI_T=
k:year not	<SiM6NM
k:year notice	A7g>XJE
k:year offer	EHLHAbA
k:year owed	WI[4SO?
k:year paid	GKGE?Hc
k:year pay	N[<E4;i
k:year period	eMM0EFI
k:year permit	1_Z@[FG
k:year please	HRdW1@M
k:year premium	a7aNRN2
k:year price	^^K@DB9
k:year received	K?_WND>
k:year renew	IGY@GJU
k:year rent	RX[M4EB
k:year send	eP=QA7E
k:year subscri	VJa85FQ
k:year tell	BGuI>1L
k:year thanks	HBZI<E[
k:year trial	IJ<IFE_
k:year unless	U(JTAGb
k:year valid	QmHE@;2
k:year want	YHW=:7S
k:year within	E<aMG[A
k:year you	7b]Q;KI
k:you after	@qERM79
k:you already	<IVJNOZ
k:you amount	aR1RNK?
k:you apply	AJ6]UDW
k:you before	Ng3Y;IJ
k:you bill	[5YCZ>K
k:you born	9HPNI_T
k:you by	4STf?RK
k:you cancel	.C^8v0E
k:you confirm	->X7K]^
k:you contract	OWV:N:L
k:you cut	[J;@<[X
k:you dated	FOA@MS^
k:you day	]]BAE?Q
k:you debit	FLNLaFJ
k:you deliver	<WPk"Q>
k:you dunning	cJ+DQ>Y
k:you ends	IlOEMB8
k:you form	JXW2U]7
k:you free	7bL(LKR
k:you from	8B?aQT_
k:you goeson	=XaMXI/
k:you guarantee	;aFGPYL
k:you instalment	TQPJb=,
k:you insurance	]XZ:BM?
k:you itself	NGS3c4H
k:you lateby	Lc@PNDG
k:you leave	2S^GIKT
k:you money	W)3~IR-
k:you month	BXaTQC<
k:you must	LlH9MFH
k:you new	AEb;aCW
k:you not	?FVQZHV
k:you notice	B@aGF;_
k:you offer	K>IL=gL
k:you owed	Z+CEXIX
k:you paid	,&Kkp4E
k:you pay	aL3CeQ;
k:you period	SAnQD;:
k:you permit	^RVDBN<
k:you please	BTQD=Nb
k:you premium	V;HOSVE
k:you price	Ig95@N^
k:you received	9]Bf;GQ
k:you refund	+WDgO@J
k:you renew	3[Q7M,^
k:you rent	GfT=J;E
k:you send	@QESKUS
k:you starts	%ELWXN_
k:you subscri	YFa<Q0K
k:you tell	:LUHaRO
k:you thanks	GPEKa8O
k:you trial	0M|2'??
k:you unless	FhBE:MH
k:you valid	FY_9G)M
k:you visit	6?GPaCd
k:you want	HDkACFM
k:you we	<SM_WBO
k:you week	]VX44TC
k:you within	;PJ^b=E
k:you year	=[WSLHJ
ka	;ZVD?GP
kaap	SHB;XAN
kaap mutual	SHB;XAN
kaart	JfC>2RF
kaartje	BYPHGZ<
kabel	?IHE>Jd
kade	J<FRYYM
kaffee	HO?@QYR
kaffee und	N@AETaL
kalender	7;;SZZL
kalenderjahr	Z:I>:D]
kamer	DbA@ZE9
kan	XF^9JEK
kan de	QDaLGOH
kan ook	c=THBMG
kan tot	J)n@*?Y
kann	aI;TEXO
kannst	B9=FjJ@
kans	O?cLBJ?
kantine	:9P@F@e
karen	SXC=RIK
karim	_OH:1<Z
karte	:iF;aS4
karte .	F@QI[IU
karte ⏎	AbGIUG<
kasse	FC7QT@a
kassenwart	X;@CdH3
kassenzeichen	r?A;<C7
kassenzeichen ⏎	mBCA8D=
kater	aXG;KAF
kaufdatum	?gB>9=>
kaufprei	^HJ;QFL
kaufprei ¤	^HJ;QFL
kaution	TUGa/>2
kd	SXOUQ93
kd ⏎	U[G=ZB:
keep	JeU3QFE
keep a	TcPIDJ:
keep it	TaIDI>?
keep this	,FFNhRZ
keep with	ElHH:A/
keep you	AkNU;>-
keep your	cQP5,VQ
keeper	HPHDCGa
keepsafe	JWC>aK=
keer	aSBHSCD
keer ¤	b=JDRJI
kein	aFJF;VI
kein sepa	oJLD4LG
kein versicherungsschutz	Va@LFMB
keine	@a8SSIS
keinen	bUTC8G7
keith	<@aNF[O
keller	i9=;DV6
kennel	QXM@PAN
kennzeichen	hI784?U
kenteken	>f@<L<P
kenteken r	@_FEWHE
kept	IZJ4C-_
kept for	AfUI=J;
kerbrat	@WFM?ZY
kerbrat ⏎	CJDM@Z[
kerosene	MGN?^GJ
kes	^CNPEa;
kessler	B@aTCaG
kestrel	AD;V^CO
ketel	N9THXFP
kettle	SAPMO7[
kev	<OT?a]B
kevin	]UXA:R6
key	HO?#^BX
keys	KqA@RB;
keys .	9fJCWW3
keys are	PaOKAK;
keys on	;gE@>BO
kfz	aARK@BU
kg	=a6[PT-
kg ¤	N;K;O^G
kg ⏎	ZL8a?O)
khatib	>L[KVLP
kia	CJZO>aG
kia ora	;J[PAaG
kid	aUF;=:J
kids	8KO/MgH
kies	JZ<;Z@T
kilo	6LaGEEW
kilowattstunde	7Mf:=;H
kim	h>IC8DK
kind	Hn:PM-7
kind :	nIKD2JF
kind regard	8U=B_GW
kind ⏎	8n==8@7
kinder	:YKB_?B
kinderen	?PL7;]Q
kindergarten	DCGLOIa
kindly	hIRGV6.
kindly let	j=RA>H>
kindly pay	fGNMCKH
kindly remit	bGNK@MJ
kindly settle	iDHE=JC
king	Q9N:6aG
kiosk	?YXIEW>
kirti	aZIBBE8
kirti mandir	aZIBBE8
kit	N=EWUTK
kita	bOF3M<Q
kitchen	ME8CKeG
kitchen ⏎	BHD:7[[
kl	gGA82>a
kl ⏎	aSEABFL
klaar	K@NK:Ka
klaar .	N2JD;Wa
klant	GRRQZF4
klant ⏎	D:VEbK:
klantenservice	>BTJAKa
klantnummer	W<@QUGE
klantnummer ⏎	T?FIYGF
klasse	QFIQA>Z
klasse b	d;H@CIW
klavier	aRX7;@?
klein	hV<F:J;
kleine	<L_AS_+
kleine lettertj	PPKL[L?
kleingartenverein	a^><:BC
klick	:MhD<G;
klinikum	SXG9WF>
klm	WDIE6Ja
kloofnek	WDH?VJT
kloofnek primary	XFI?VJP
km	aFF,a,P
km h	iLH@M>8
km ⏎	_VP;N@,
knee	M:W9a=Q
knock	aZ?I4X.
know .	a4PR>XP
know by	"CQ49Pw
know that	NMCAbEH
know where	J>RA:Le
know you	JbFY<S4
know your	a:V?ZK4
known	9YWZEMK
koffie	?_Q?::S
kom	MUGA8G]
komen	FJ<@Z=f
kommen	^#l=;W7
kommen sie	J6_GFZL
kommt	FGQc=1R
kommt am	U7MPQ?U
komt	aTBGC<S
komt er	bROF:L;
komt op	]8KABFW
konto	W'6rQA%
konto .	D/:uA6/
konto ab	IFB8hE?
konto abbuchen	aONLBNM
konto ein	QV[<PKA
konto ⏎	K>YV:MW
kontoauszug	<;D?7Hh
kontrolle	J3W8N9h
kopie	T?M2W@X
kort	AAU>aZ4
kost	LOaC:DR
kost ¤	E^WIDJ4
kosteloo	U@QK?LW
kosten	aI@HL7R
kosten daarvan	eLHL?NH
kosten te	aMJNENK
kosten ¤	^QCUD@3
kostenlo	8L]FBRX
kostet	UBV-.-]
kostet ¤	WJZDC@F
kowalchuk	ET:^^C%
kowalchuk ⏎	RY@>a94
kowalczyk	DCP]B@U
kowalski	V:M:RC[
kowhai	H>]AFH^
kr	r?%JK""
kr ⏎	b).OZ+'
kraan	XBXUBG9
kraftwerk	P[5DNDX
krankenkasse	I*H[V6O
krankenversicherung	ZKLW@LM
krant	@aQHDF;
kreditkarte	JASGaKA
kreeg	LH@?aJW
krei	_ZJIAJ;
krijg	^IKWLE8
krijg je	JNOYVI>
krijgt	#Y?fSaM
krijgt een	aGKKHOG
krijgt u	)aJRWXE
ksh	w'4VWQ"
ksh .	X>H>aU6
ksh ⏎	j0>NKX)
kt	Qb=IOD7
ktr	QLHE@KZ
kulkarni	8<JaUHU
kunde	[]K@KA7
kunde ⏎	=_VBEI>
kunden	J<KSYIX
kundennummer	MSG=[EH
kundennummer ⏎	SSK=REI
kundenservice	S=aGUM>
kunnen	VKOA/?a
kunnen wij	V=FJAGa
kunt	VKK:WUL
kunt u	LGC@[[M
kurz	Pl=;K@?
kv	FPBa4<F
kw	7PHTSXO
kwabena	@UFM?F_
kwartaal	W3WBYJB
kwh	XS=MTL9
kwh ¤	N?AOVGV
kwh ⏎	ZX7JY;-
kwijt	W;WX<I?
kwijtscheld	AHEBeLF
kx	DPPRE9[
kx ⏎	:DNBMBd
kxd	U]IELJ?
können	<UX@XIJ
können .	F0k;=Y4
können den	M>RU<JW
können sie	:aJAc-H
können wir	Za3<7FY
küche	X@H<4ZY
kündbar	;/o@I;.
kündigen	kPZ4-:7
kündigen .	KYS>2@L
kündigen sie	17uKGF6
kündigen wir	w77=5G>
kündigt	8YMHZM@
kündigung	;Ea._8C
kündigung .	V?SMWLD
kündigung ist	-R8<a?Z
kündigung muss	KBcL>J:
kündigung möglich	HAaMGLI
kündigung spätesten	HCaNFNF
kündigung vom	A]F?XK2
kündigung ⏎	Z=>BaMC
kündigungsfrist	?FaBF?M
kündigungstermin	87gCF@>
kündigungstermin :	<8hC:@>
kč	a%(LH(P
kč ⏎	O*-RU,V
l	3PDMZAb
l .	:ONZKRR
l ¤	Q:E;a?>
l ⏎	SI6O@8_
l'a	>QICQF^
l'abbonamento	KJU<Z>F
l'abonnement	ZDcE<C8
l'accueil	Lh;JBJI
l'acte	XGES@U?
l'addebito	G7]CaH:
l'agence	HbHILF=
l'anno	T=aGOJ9
l'année	H?]RGUO
l'année ⏎	TQJ@9EZ
l'appli	bJIGSG9
l'assemblea	D@XFaLL
l'assicurazione	fCJI;KE
l'assurance	dUBI<JA
l'assureur	JaPNHGD
l'avance	cHaF=I4
l'avance .	OPVKTL@
l'avis	<@SCaKa
l'eau	EQYE;E[
l'enfant	dVCIBK=
l'entrée	NZ<EATQ
l'ha	?5ZBaIN
l'hiver	ELX@OPQ
l'ho	^7JBZE:
l'importo	H=@^[I=
l'iscrizione	a=ULEKD
l'ordre	eY@>;H=
l'ordre de	fKGHBMD
l'ordre du	bIEHEKI
l'ufficio	VSXJBM?
l'ultima	PY?JBKX
l'échéance	YPT@QH2
l'échéance .	RUQDFM@
l'écrire	A<mLGND
l'équipe	.Q[W/9]
l'équipe de	ANVC@E[
l'état	IPFY?CY
l'étude	ZD?Q8QP
la	T[KBK>X
la administración	]@SKCMR
la app	XGa>9F:
la baja	A=jCVE0
la barrière	DaRJHI>
la boîte	YUXA<G@
la caisse	>@a<aY:
la caldera	=VSHXJB
la cantidad	DEG8hH7
la carta	ORE?aF5
la carte	@YJJ>GR
la casa	Qe5E9K[
la cobertura	ZLQOHK>
la compañía	R?LTGNU
la comunidad	i:UA=IH
la consommation	M<fOLNH
la copertura	X@XKFOG
la cotisation	e8aC8F8
la cuenta	a=S_"AH
la cuota	R@_GO@I
la de	STLEXF:
la dernière	O[VIAI>
la derrama	REDEaK9
la deuda	fC;K6MV
la deuxième	]>@BVY:
la disdetta	BRdCFH/
la empresa	TDULVM@
la encina	S;MCQIX
la factura	REOZ=EU
la facture	TIbAGGH
la fattura	Y7dIFL@
la fecha	N@QUULT
la feuille	QXUJHH@
la fianza	<a?W8GN
la fin	TKfC:I>
la formule	=eGJGU?
la fornitura	mGEE9LG
la galette	]MO?9YD
la garanzia	>TJD7Md
la gare	H9VGUKY
la hora	P;TaEMG
la informiamo	;WZNDND
la invitiamo	jLBL=NL
la junta	Y=@?aHH
la ley	k<HI;NC
la ligne	FBAGaLO
la linea	JYEEXJ?
la liquidación	PU?SMLP
la lista	WY6Y<FL
la location	PcFD@L;
la macchina	S?BJSL_
la mairie	??NA>?g
la mano	A=QW^M@
la matrícula	Q_@Y;I>
la mitad	ZTRIIN?
la mutuelle	Sf?D@E:
la notification	eLDMDNI
la nouvelle	MYVGQI:
la oficina	EeJV>L7
la otra	U8fJJNH
la pileta	URQK@KD
la piscina	HYMGVL@
la place	NP_G;EJ
la plaza	TBa?@GW
la police	bFNM>LH
la polizza	a0e9BD/
la poste	_PSK=MI
la pratica	cFHLDOI
la preghiamo	hRG@DJ<
la première	Yb.BVFL
la prima	[RKR>M@
la primera	f5Y>:V>
la prochaine	a^8FBJM
la prossima	U3^Y<K>
la présente	]DHJQW=
la próxima	AIdGOLM
la période	@@gXOK:
la póliza	aPVD2F>
la quota	c5IS4FK
la rata	aF<NRNL
la reconduction	M;fLCI>
la renovación	3EiG?C:
la renta	=ObDWKA
la revisión	IZPHWH?
la ricevuta	P?FITN[
la réception	U;^J:KV
la régler	cIENCNL
la résiliation	[AEFVA=
la saison	FKdI@HG
la scuola	:]RI@G8
la seconda	Z:<GRLX
la sede	A;:VWK_
la segreteria	B9kKCK;
la semana	@<eJLJS
la serrure	MVJHZJ<
la sierra	J>OIDK^
la signature	^@B>[L5
la siguiente	?:gETG=
la solicitud	;aDZ;JR
la somma	Y<=g,A2
la somme	O=EHaD=
la sua	?L=^Z:R
la suite	N9aGWI<
la suspension	aHKIELD
la suspensión	aMJGHNG
la tarjeta	MDZ8NIa
la temporada	7RgG?K6
la tessera	YAIAZN@
la tienda	[LGHZJ=
la tua	FP>PYVO
la venta	8aGU=LP
la última	OaGLKMD
laat	:O^IB<V
laat het	2Q^YKC<
laatst	LFYYNL@
laatste	SMY>RM8
laatste dag	/S_=KW/
laattijdige	[FVJ<NI
laattijdige betal	[FVJ<NI
lab	OMKH?Ba
label	T]OR9@F
labor	@CD;X=b
laboratorio	^:>9TAW
laboratory	Z=LF4Lc
labour hrs	aELBRI>
labrador	RLTG<KW
lac	8QSZF?V
lac ⏎	8KT[JAV
lacombe	_KTO8HH
ladder	IIOaPF=
ladi	ZRA5:UE
ladle	9bS??^3
lado	6S_IWIA
lads	b:B9N8W
lady	W=QFXS=
lag	@5DRaUV
lage	QFPW:IZ
lago	S;[9M@S
lago ⏎	RGSFaL>
lake	XN?2ONQ
lakeshore	HBKDW@a
lakeside	:L?;JdV
lakshmi	aBGKKS;
lamal	GHEW_N@
lamb	QS@95YN
lambrecht	b;H:]I>
lamp	M.WS,S^
lampada	VCXHSG?
lampade	VOYL>MC
land	BL6SQ4b
landkrei	AbAC^FE
landlord	-j9_P6B
landlord :	;fFCVIC
landlord gas	GrJEFJ%
landlord may	G8SOMNa
landlord's	GgB:6?J
lane	GFN<4Dr
lane allotment	BO@E1Ig
lane primary	ACLIRJa
lane surgery	B?JJIHc
lane ⏎	STNJ);[
lang	FUJ=<aP
lang .	RYDVIM@
lange	DfFCRG4
langer	G6cA@HZ
langer dan	@?aCFI]
language	aXLJLIB
lantern	3Q<;U]P
laps	b[LJBU"
laps on	]ZP>QL+
lapse	Ef:6A@F
laptop	PKT6@d2
larch	7_=NZMN
large	R6@C;X]
lario	EYD@^C=
larkfield	TSZSW;.
larkmobile	?AFM]Y0
larkmobile ⏎	?AFM]Y0
larkspur	O<?E_ZB
las	RLLA@Dc
las :	7_J?H?_
las clas	L>GWSLT
las cuota	aCIC>KW
las h	RL[WAK9
las hora	R[BJYM@
las misma	BLaLKNA
las molestia	K@BHRKa
las obra	QX:JXLQ
las part	J5hLSNE
lasciare	9VUHDHM
lassen .	:RJZAKY
lassen sie	TUOB@CO
last	NYI/ZFM
last .	;Z?BNf4
last chance	KL_C6Z4
last date	s5B244N
last day	;LBWUYN
last days	ZbFE=D;
last lesson	Oa<FCBW
last of	>_ZEVI5
last on	T?K@aG7
last one	RVR7W0<
last payment	gAKJ@Z6
last three	ZaGMJM;
last time	SAA7WJV
last two	Y^@@DD<
last until	7cVA76I
last visit	Y^AF@JI
last will	9?IFGJi
last year	eQ81S8L
last year's	@^?>84a
laste	dBH?=LD
lastschrift	'6>5~?6
lastschrift ⏎	8GSLfMK
lastschriftmandat	oEEA3GD
lastschriftmandat erteilen	aONLBNM
late	Z-GLDV[
late .	XBC]6MM
late fee	JJDAaZ;
late payment	ZERLQE;
laten	?b:EaFG
laten weten	U[>LHLU
later	cHhK6:<
later .	Q[JKN?F
later than	f5iQ,D;
latest	l&EO"YK
latest .	e.Sd.2=
latest by	YH=BBIV
laufen	E?^KFMS
laufende	9XaE?K3
laufzeit	=G^APQQ
laufzeit bis	=?aKWGD
laufzeit monate	=XPLFY?
laufzeitende	I:gLEGC
launch	V=G>O^=
laundry	8WEM?Cd
lausanne	P_SCQG6
laut	H:QZT>R
lave	BX8=V^4
lave linge	=hCE>ED
lavoir	S@JEYJR
lavorativi	MEfLDMD
lavori	YSL@1?[
lavoro	YI89QBS
law	S^KS0<L
law ⏎	PELa@J=
lawn	2OH6dWS
lawn care	=HL<SV]
laws	a>SEIMS
lawyer	HCQEEb8
lb	?eJHQF<
ld	>ALCbA^
le :	>dTSQ@.
le au	cFF?EJA
le avril	ARPV<IU
le bail	PKfB?F.
le box	;bV@?J=
le bulletin	Td8HTK;
le compte	a?CWFG5
le confirmamo	D=YFTM[
le contrat	N9lSMG(
le copie	@RHHGKa
le coupon	[RBB@OP
le devolveremo	;WGcBI?
le dimanche	>?W?CbM
le dossier	]??FBF[
le décembre	RACXO.[
le délai	O=IXVKS
le er	N)P0UDh
le et	XMPU@KN
le feste	@E[MJNR
le février	LKS=F[Q
le goff	VYEM8DK
le ho	[Y=EOL=
le informamo	PR:>XGR
le jeudi	KLFMMb8
le juillet	Z6]D7<Y
le juin	EMaD<FS
le le	GRMI^H>
le lendemain	O@^NLJI
le locataire	?MbOLOG
le lundi	[OaK>G<
le magnolie	V>UKFLT
le mai	B<XCHV^
le mardi	LMO?O7]
le mars	<fOI9>S
le mois	GNL_GK@
le monde	HOTKVV=
le montant	lAOF<I<
le nous	9aXU@G>
le nouveau	K@MJYLW
le novembre	d6DLOE8
le numéro	[_BIBK=
le octobre	WENR;UQ
le par	CTCBdDA
le portail	R@LXEIW
le premier	?;Ra@W@
le prix	L>dOMNK
le prochain	=BRTSKX
le préavi	<9dIEHN
le recuerdo	SRSKRN@
le rogamo	oUFD1LC
le samedi	a:FGTZE
le septembre	S?<HVH[
le service	S_FA8DZ
le solde	gE>FRIA
le sur	>FC;Jj?
le trésorier	C>B@bFV
le vendredi	SMZPRD=
le verrà	<GLaSKI
le virement	@DIg@ID
le ¤	MFI=^LD
le à	OSMSR8D
le ⏎	J^?LL2T
lead	M8JBV^K
lead to	NBK@:aG
leaf	HLE9RKZ
leaflet	D8JTDh;
league	YII?[N6
leak	GZ?S^6C
learn	B2L<NfL
lease	'ya)31;
lease begin	QV9F?Aa
lease ends	BR]NKL4
lease expir	EHaMLMC
lease is	O_RDAK;
lease renew	F3SONNa
lease ⏎	:ZDJGJ]
least	U@gGFLJ
least days	Y>eK>LN
leav	N9PSSTN
leav .	aBTJVL@
leav us	I/YULEZ
leav your	lGH1G<4
leave	BLhSH%U
leave .	COf76:a
leave at	D7HFXFc
leave begin	?8Ie>EQ
leave it	kFAP@5C
leave the	K1a8BVV
leave us	37ceP>9
leave your	2GN9eA]
leaver	@Y[VHL?
leclerc	ZVY1H8C
leclerc luc	^PGH;JR
leclerc ⏎	NVRAY>;
lecteur	D]LKU>E
lectura	MMB;SAa
lectura actual	aNOLENL
lecture	9KI=DCg
leden	:Q^HGKT
ledger	NDEDaH5
ledna	J?E?bF:
ledna ⏎	J?E?bF:
lee	P8R:H:_
leed	B^@HV9T
leed ⏎	VUFMZN<
leeg	Ia@JIMQ
leer	[URE;X6
leest	?YVICH:
left	9sFQPH3
left .	5^J2R_)
left :	EdW?F28
left for	j=S5;KT
left in	Z3a@FDX
left of	HC^HB@[
left on	8kCEP=5
left over	25FaYHX
left the	HTL<aE8
left to	+DU<d=b
left us	6aJWEK>
left with	HRE_=EL
left ¤	bAQV5L=
left ⏎	Ot4O/5-
legal	PAQG*]_
legale	i1KBHEQ
legen	0cb=;;2
legen wir	;_YC?A?
legge	TPZM@MC
leggen	GB>BSc;
lei	N@E?Y>a
leider	_i:D'AN
leider nicht	MhI64DI
leistung	g;4DKGW
leisure	AKX?X>V
leisure centre	J:ZANC^
lekker	<ESYXKA
lemaire	OHGP7Hb
lemaire ⏎	OHGP7Hb
lemon	CBWW=<Y
lena	Lf?U9A6
lend	=l>7;>S
lendemain	M?]MAIW
lender	CXF>9Eb
lent	[K;S@ZE
lenz	UCMBF@W
leo	d8VN<<A
leonie	HFKL;Ha
leopold	:^Sa9FG
lerato	V_KCQI:
les	_<HDGSV
les compt	^T;R?D<
les deux	SYBZ?V6
les factur	MIbKFNE
les frai	GQ?>6g<
les jour	a<LTHSN
les parent	LGOM_L<
les tilleul	T9MFBJ_
les ¤	U:5WaA5
lesen	>EMJDe=
lesen sie	E?UVHXD
leserservice	BL]=AZ<
less	I;RYRe+
less than	@Ta[5QB
lesse	MSP[DK?
lessen	SPS<RRC
lesson	QC_%FcF
lesson :	cDRA@E=
let	QVRD>>S
let it	TLV307d
let me	?XPLRRR
let op	GNGE@bB
let the	LJJQ^<E
let us	^E[R&BL
let you	JiD=V9;
let's	kSE??@5
letra	[XQL:LF
lets	3oOPN63
lets you	:e[DA?5
lett	4b9B_@B
lett us	?OEIZKQ
letter	R4E+pAa
letter .	f=A+EM[
letter is	@:aPZGL
letter of	67A<nAW
letter with	O?FZ?J]
letter ⏎	F;J9^YQ
lettera	^NGTNJ?
letterbox	WOZIDT=
lettertj	PPKL[L?
letting	Ga:^J=B
lettre	>:q?WS,
lettre recommandée	N:hJOL;
lettura	P<A9,?q
lettura contatori	=@IIGIc
letzt	a@YIBKA
letzte	Z^E8PDA
letzte frist	hGHG>ML
letzte mahnung	dG<JPLD
letzten	H^8FMFZ
letzter	FO^3B]8
letzter tag	;MWBB_:
leuk	HX:GEEc
leur	EJW>[CS
levante	Q6I><Ie
level	KWVM1-[
lever	Q9A]0Z2
levi	VGW8VBK
levy	h887[BC
levy for	d<E;S<=
levy ¤	]UE<O@C
levée	2CCUOIf
ley	cLEIOMA
lezioni	e*_<BBG
lezioni di	i2@>DEB
li	N8+hY9J
liability	PWW;VDC
liability ¤	>aYNKND
liable	k8^=9D6
libero	:9PCP@f
libero ⏎	@>BDMEc
library	SC.<M:h
library ⏎	]BB?D4Y
libre	-LH;8Wh
libreta	^LDAZB8
libretto	?>XJEAa
libro	7LEBKCi
licenc	9_WKZH:
licence	UhU3HF'
licence .	SWRHPD5
licence for	AcRKGH?
licence is	]BQG5;U
licence no	Z>EHWEa
licence number	aJHV?GP
licence renewal	a]CJAM=
licence ⏎	^^<9RN%
licencia	>aT>HAI
licencia de	=_aE?D<
licens	aTB=P<F
licens ⏎	YN@ALBT
license	Ue@A5W9
license ⏎	FmHGDD0
licentie	<X^EKK?
licenza	6e^E;@@
lichtbild	Dh@LFL;
lid	_Ia/LK)
lid .	O@dNIME
lidmaatschap	W>dMAM:
lidnummer	Ja;C9W@
lidnummer ⏎	Ja;C9W@
lieb	VECAaG@
liebe	PN@^M.N
liebe eltern	NPU;SBM
liebe familie	YLMTJA?
liebe frau	McAX+AL
lieber	EcK]K5+
lieber herr	Vd:N8BC
lieferschein	<7>c4;R
lieferschein ⏎	3:?c4<R
lieferung	N,RVFaD
liegen	SMJY:[C
liegt	TWEO4KU
liegt bei	WKNI3D[
lien	_GH5,RX
lies	DEMKaND
lieu	F:E@cXR
lieu de	8ZDQMa;
lieu le	O8X=a5D
lieve	B5ODNDd
liever	OOfC0D0
liever in	aMHLGOL
liever niet	<T]J@I>
life	4G._GRc
life .	D/EKFSn
life assur	=UFWNIR
life assurance	O<IIQNY
life cover	]aAC:G;
life ⏎	>^;PFRN
lifeboat	1@ITZDd
lift	a"R)LKf
lift a	X-WAY@T
lift maintenance	M<fOMN=
light	JLD<S[P
lighthouse	RIZ<U?N
lign	M^RMGH;
ligne	XKHJN4P
ligne .	U6]XQB7
ligne ⏎	aFBBAHV
ligt	J=RBJAa
lijst	=[UCXG:
like	Q?[%ELg
like .	I527._n
like a	.a-?[XR
like it	Z>a;S6T
like the	V0d]<E4
like to	DLa:0A]
like you	=aYITG8
like your	V0YECZR
lim	OHWLP=T
limit	MaPA0a@
limit .	QPE:2aN
limite	cVXO/H+
limite de	a@YT;C9
limpieza	i1I;G9S
linde	UV<OEAX
linde ⏎	O7@UNC^
lindenau	^@@U:LY
lindenhof	hI@3OAI
lindenstraße	B;CCCEg
lindenweg	?=;PfCH
lindenweg ⏎	CEERaD=
lindgren	;9KS=Eg
lindqvist	UHO2USM
lindqvist ⏎	=KL<gGU
line	DX1=IQ^
line is	NR:XEHT
line ⏎	B[C;A8Z
linea	]W<<HQ8
ling	>bKVJC;
linge	PcF?>KN
link	C5IB;tR
link .	G[XC9a;
link ⏎	C<YNTFU
lion	E?@98Ri
liquidación	ZK8]FQA
liquidación de	Y7;ZKSJ
lisbon	E<FQY9[
list	V=N&XJY
list .	YDY>]G9
list for	O/6>Y3l
list of	;[R>?E]
list ⏎	BADC;Nb
lista	Sa6XTDH
liste	EfM>;DI
listino	fGXG<I=
listo	aHUE>KB
listo .	bJQE?LC
listopada	gMOD?OC
litoral	aK@T:FL
litr	TFK>PVP
litre	_IM:?WR
little	P>=M:Ib
little acorn	J8APT:^
littoral	CB8SX_V
littoral ⏎	DE8TXX[
living	1?Mb8]V
livraison	G1Le*X@
livraison ⏎	=:Hf?;I
livret	8EJ659l
livré	TQBV5VG
livré le	ZUJ[<D<
liège ⏎	>VZGSLG
llamada	a>[E=IC
llame	S@UHQKR
llav	<a@[LJI
llave	aQMKLI@
llc	N[FK-RO
llc ⏎	QTHK3TN
llega	ASZ^8?C
llegada	8SNGbFT
llegado	X@]MFM@
lleva	CWaL5TB
lli	7SREbH@
lm	<a=E^G=
lm ⏎	=]>G[H?
ln	@YKHBIZ
lo	MZWSN?8
lo contrario	[,j<ML?
lo de	L7ZY:JP
lo dica	4WSE@EP
lo hace	aUFMANB
lo que	Q_BRJD@
lo stesso	M?VKXLD
load	[1a]7BN
loan	EH7=WNa
loan number	PSND?MY
loan ⏎	SGKYQ9B
local	AO:<OaW
locataire	M^ZBMD3
locataire :	aRTH9J?
location	MeW<,@@
location :	KcJJBGK
locatore	>dJJCM@
locazione	7kCI?L9
lock	U^O)UR0
lock in	I_N=:].
locker	JaQ4a=0
lockridge	_k9R'+=
lodg	a5>RUU8
lodg by	p@C;IF:
lodge	Mb<PU2@
loft	I>=NS[V
loft ⏎	MJLUWM<
log	SaI=J>B
log in	SbJ@KB4
logement :	Z<XWAKE
logistic	>5JVSH[
lohn	Ca>KCFT
lohnabrechnung	=BEfE?@
lohnsteuer	72<j:=T
lohnsteuer ⏎	AAKbHIF
loi	cKQFJJA
loire	X4NAbCO
loket	UTNV=HJ
london	?VQ>cAD
lone	LVBUQY6
long	IUH,RJY
long .	Ck;LFF<
long as	KDW:X5]
long term	OBLJELa
longer	Ah@CcD4
longer .	GaD;ZCD
longer be	JdFMJK;
look	KT<WB;W
look after	M]RKTA>
look again	B<JMVGa
look at	*b;ZADW
look for	KVK^:HE
look forward	XPMH;DU
look out	X:Gc8I;
loon	a?Da;G;
loonheff	@?Gf?G?
loonheff ⏎	C@HcBIA
loonstrook	:?Ig<FD
loop	FVOI?XU
loopt	?hT:BN1
loopt af	=pD</?.
loopt de	]>TOJOI
loopt het	@=hMDLC
loopt t	<:N>Va.
loopt tot	FfQKB?E
looptijd	2c_CIG8
lopende	<1tJ>K9
lordo	1=Zl<C>
loredana	TZ;G@HT
lorraine	QAI<XKS
lors	?GWHDDa
los cinco	NLP^=H@
los interes	[<[HHKF
los primero	>NRGSUT
los que	I<bJNKR
los recibo	aBKJUK@
los vecino	OB?KSK]
los ¤	c>;?VC8
lose	AP9KP3b
lose you	>^D?aD8
loss of	Q<XKEJa
lost	BxO-=;E
lost .	Xj:3G7-
lost property	R>WADLX
lot	a;WFVM>
lot .	KH>S6cD
lot ⏎	]IV8H5L
lots	g0;J1YF
lotte	X[TC;E>
lou	H1W7a6a
love to	]NM?AV8
lovelace	?i?F8KB
lovelace ⏎	?i?F8KB
lovely	aCMJ]9A
lover	:1GA?p7
low	N1IVDR[
lower	SP^R9JF
lowther	=YMa?DL
loyer	Q]M5QT5
loyer de	a9NAQHM
loïc	UaWKAD?
lp	3SI^PAS
lp ⏎	5QIaJBU
lr	UcGEKH8
lr kxd	U]IELJ?
ls	WXH?ZKN
lt	YfAI>I:
ltd	KFO]T@K
ltd .	SMP=ZEI
ltd payslip	AHNbMKH
ltd ⏎	OAIfMCG
ltda	CPW@;Ka
luc	bH]@?;=
luc ⏎	h8PQ;H;
luca	CaHMP<L
luca ⏎	A^QJ:IQ
luce	TUKAVD:
lucia	8DKUZM^
luck	39HcZDQ
lucky	9CKSBf;
lucía	RBNN>I]
ludlow	TJPH?ZN
luego	XK_A5FF
lugano	]LXG:K?
lugano ⏎	]LXG:K?
lugar	WZEE8FR
luglio	E]SD8CL
lugo	S]>IGEE
lui	UF[UN?@
luis	MP?GZHO
lukt	aGML@NG
lumen	HY?^OJ9
lump	B6@dW=K
lun ven	H:RGZHa
luna	Rh9>5:L
lunch	7:?11[r
lunch ¤	@JN=<eA
lund	;M@;VSa
lund ⏎	DAFAYGa
lundi	QF^NA=R
lune	LEaN.<Z
lune a	RQMY>JJ
lune de	U5_>9BV
lunedì	;BW;IZa
lunedì gennaio	9McI>KU
lupita	VAZJ=CY
lust	>P[[AL>
luz	SS<QELT
luz ⏎	UCKB<L[
lycée	D=DT[DY
lyle	@;PB^WX
lyon	6RHGJHi
là	FAa7MLU
là .	:DTH>S^
länger	MKU[8LO
länger als	QRM]=N@
längsten	e_H>=G;
längsten .	iKBCCMG
läuft	<f^;95F
läuft am	T[L=UAA
läuft bis	<2nHBHJ
läuft der	NO^J>MA
lì	nS1IMH>
límite	^KV<9FN
límite de	TWNB2KW
línea	A46Qa:_
línea ⏎	D7=PU<_
líquido	4>Ho9A=
líquido a	EFLaFJE
líquido ¤	AFMb@GF
m .	WWAHT@G
m februari	I;N<Z3^
m n	BOS8aGH
m pesa	U;DcV;3
m ¤	Q:IHMF]
m ⏎	AcG[=IG
ma	Z.G7CHd
ma part	aIGMJLH
maak	rP/L1AF
maak het	q@>B9G>
maand	JNaZ%?K
maand .	>NNc0AW
maand opzegtermijn	^UEKNL@
maand van	O=dLFL;
maand voor	@SaOKK<
maandag	O<]>LTJ
maandag januari	KKY?QV>
maanden	VcLAOO,
maanden .	YNVIBV8
maanden na	aCQNBNK
maanden voor	N5TL_M>
maanden ⏎	Va=LELC
maar	^5BTc<>
maart	AO[PA;Z
maart .	ARIGN8_
maart en	_TVD;I;
maart ¤	PDIX?VC
maart ⏎	QYKOB:L
mabel	FY>AaE@
mac	=_W?<FR
macchina	P=IIRK]
machen	5e[O5@.
machine	2[O:J3a
machine ⏎	>ZTJAIX
macht	fS[23@4
machtig	U?GF]J?
madam	DlHP<a,
madam ⏎	PXLS=]7
madame	La;PGHV
madame monsieur	HL_A7RQ
madame nos	QP@IZMP
madame ⏎	Da<WQ@O
made	II5aPKT
made by	MCL^7KQ
made for	;QSRZUE
made on	2WAXZ=X
made the	YUIB]H4
made to	H=DHCUW
madrid	OY?97Ia
maes	NZKTSC;
maestra	T=LC>DV
maestro	H^K[;D;
mag	Wj6ES;:
mag .	_XBN3DB
mag u	=dOKFK:
magasin	DDS7CYa
magazine	OQJHaD8
maggio	BSW<FTR
maggio .	LL_FMG<
maggio ⏎	FCMH=[Y
magistrat	XDC=Z?J
magistrat court	S:EAaCM
magnolie	V>UKFLT
mahnkosten	RD7EdM@
mahnung	f8-:eE3
mahnung und	aKCNGON
mahnung vom	II@EcK?
mahnung ⏎	iGAHEIC
mahnungen	kGED?KE
mai .	LHT=PHW
mai ⏎	:a>BCQO
mail	CYblAE'
mail .	QD^XR@:
mail a	WRKTUK7
mail by	<AHbPBI
mail genügt	AAfLGMG
mail it	Q>E]:CK
mail to	g,T9MA^
mail you	2HKf5H_
mail ⏎	Qa<aS9+
mailbox	RcFY@D9
main	YJK0:Jd
main d'œuvre	bXGB9O=
main ⏎	CGGDGIa
maintain	_6H;QCT
maintain sufficient	_CJ<RDA
maintenance	j3[K#5R
maintenance bill	bKNMDOF
maintenant	BaNKLE:
mairie	JLJAL1d
mairie de	MRKHR9V
mais	VJWDO=I
maison	>GAJ@gM
make	iOBBDEG
make a	Qc@BH>:
make check	fOOECOG
make it	[:GT9RJ
make model	FdNLHN>
make sure	dOK;Q@1
make your	d@GC=EW
make ¤	S@HSXB>
maken	S89b>=Y
maken .	^@J<FCY
maker	1]K:P_7
making	ESI=;bH
mal	UA^PVC&
malabar	>YC=CJU
malati	UDCQVL>
male	T8NS8Ha
malerbetrieb	g@HV:D?
malgré	dA>J=KS
malgré nos	^CCJ@LU
mama	d85V/6S
mamani	[RSN2CD
mamani ⏎	_?FRDLB
man	^(LK%R^
man .	a>FBA=[
manage	gOH?;GE
management	USF<NKU
management ⏎	aZ=K4U<
manager	=PTKRTT
manager ⏎	KS[UPM:
manca	VFYEVE:
mancanza	OSZF7MS
mancanza di	FBcNGOK
mancato	U@^MENH
manda	W9Ha?EQ
mandamo	Y;AWVI?
mandar	T[F9BMV
mandat	[=N8aR1
mandate	1LE9bDV
mandiamo	WTRK?LH
mandir	hVE?@A2
mandir college	aZIBBE8
mando	N6dN3Z9
mano	RVJIIa0
mano de	]AS?RC<
manor	Y;LEC[G
manque	t/.H':Q
mantenimiento	NI]ITI:
mantiene	<FWKXMV
manufacture	h:GC8;[
manufacturer	:JKFNGd
manufacturer's	BSGCE_?
manutenzione	CL_H<SK
many	:IE)[Qd
many thank	D?PI_DO
map	@VPLDKU
maple	a[<2GNE
maple harbour	YVFC=VP
mar	VT=1:O^
mar :	:WDH=G[
mar ⏎	Ua70?PL
marca	VbVI;K5
march	L[Q:4T_
march !	FX;884a
march .	E_]=@SJ
march :	L@=5M=g
march ;	HCYU7<]
march and	;T^IEi8
march at	W:dH.5T
march for	=DaGCSP
march if	Z6WIGB]
march is	6KB;hAM
march or	IJ?8>@g
march so	XEOX<EL
march the	NU@W<X:
march to	VW>34SV
march unles	]d;8AA1
march will	[HDXFX8
march ¤	Y>IZL57
march ⏎	BfB,EEa
marchetti	aQG:SAJ
marchetti ⏎	WLI?XIJ
marché	24T7^5h
marco ⏎	GMMI;Ma
marcu	NGPK.4f
marcu ⏎	PUZMGI:
mardi	DCa6?,i
mardi janvier	Q1[>8:c
margaret	Uf0?^&9
margaret kowalchuk	:WN@cLH
margaret ⏎	FSGWZ?4
marguerite	MSH<cF@
maria	<VC?_<V
marina	DMR;.a]
marina ⏎	aCEH=C[
marine	7YHCDGd
marisol	Lh>J<HK
marisol ochoa	<gDAHAJ
marisol's	Q[JaE;?
marisol's cake	N[J]I;?
mark	;WRX<AX
market	OVXTDU7
market ⏎	^>F;?UD
markt	>QXTX@J
marktgemeinde	QOLP:FY
marktplatz	=;JRPW^
marktplatz ⏎	F9CHTKd
marlo	VIY?;HT
marlowe	ZFUFRB@
marque	HWHEaF@
marri	1AAU@An
marriage	H5H6]Ac
mars	GJWU:,W
mars .	EPaFG/P
mars au	AJFCAAe
mars et	ZJZBQ?9
mars kr	M59h0<4
mars à	UFYJ?HQ
mars ⏎	QGH@U9Z
marsh ⏎	GRYW;BL
mart	M,Rf8PI
mart de	)BN]E>f
marta	^S=NM9J
martedì	YLL1PNO
martedì gennaio	WQVAS@8
martin	8O_U8>]
martina	V9WTPH9
marzo	GNJ>G:j
marzo .	?ZQ8Y=J
marzo de	4aFFN9^
marzo e	:GJK:Ja
marzo si	c<TKAME
marzo ¤	X9OY7BL
marzo ⏎	EP5J[RW
maschinell	H:XZMHO
maschinell erstellt	H:XZMHO
mascota	L]QDNE>
massage	4jHDAU4
massimo	IRbIDMD
master	X;T?YA6
mastercard	I3K:lA4
mat	>I@XWN[
mat .	=M?ZYAX
match	Q.@aTFI
mate	SE8;OVY
mateo	[[J4G<D
material	DK>PMX[
material ¤	RGMO;@]
maternity	>VAl2?9
maternity pay	94Ij;CO
math	6:<K(]m
math :	<ENBEIf
math tuition	RGL[6H@
mathematic	Q@M]BEK
matin	@@PYU=S
matr	;PZ]6EF
matr .	;PZ]6EF
matricola	?dGL=AF
matricule	WFLDVK@
matrícula	be:J6Q'
matrícula del	XN@ZBLC
matteo	]?U@:EX
matter	^'Q9WYH
mattina	GMCX6=Z
mattres	9JBMYMY
matur	8^[d5:(
matur on	1aVa=A-
maturity	6b]]A:9
maturity .	VPZSEG9
maturity date	6[PZ:DN
maturity ⏎	TMTEWM?
matériel	cONF?J<
maureen	LaTaF6(
may	QVH;=Kb
may .	JhO6@LF
may and	6<W@^YY
may ask	D^RT>AN
may be	^O>/*Sa
may cancel	I;fMCKJ
may concern	B;LHFMj
may end	2[QGGGN
may follow	jENI9KB
may have	J_F@RNH
may i	Z^KBEH:
may lead	cHMIBHD
may need	?EC<<_X
may not	_^GDCE;
may pay	aDME<CS
may so	8BUYDC_
may take	W^FY?J7
may to	ZHHRO@O
may we	^9KUXA7
may ¤	d?IPHE3
may ⏎	AB<UAWd
mayo	L>]<UCV
mayo .	YTIHQL<
mayo de	N@aEXF5
mayor	S<L>CY[
mayor ⏎	_HWF=GN
mazda	_>=EWT7
maître	gJ9<P<B
md	BGDIRFb
mdm	LVTUG9K
mdm lim	LJaaDH?
me	~<O"GM<
me .	OWX=0AU
me a	GK];G>W
me before	[5UB=YQ
me by	r'R)ASA
me know	3UTIG[N
me la	Z]G<>EA
me li	d@:HUD>
me lo	kMI;9>9
me the	KS>C^?I
meal	F8ASJZ[
mean	ahAA4-H
measure	98BV9Va
mechelen	>7OZaI;
med	0W4%p,O
med .	N975c6Q
mededel	k.19E=Z
mededel .	hB>KENH
mediante	KLYI@MT
medical	IZ:/KM^
medical aid	Y@K7RLU
medical center	e?IHJJE
medical scheme	a1RKJAX
medical ⏎	?=K@a]?
medicare	K8ENO5h
medicin	BQNG@Ma
medico	]^9>DDJ
medien	K<IB?E^
medio	aES=LHM
mee	E8[3@7g
mee .	>PBHYIa
meer	E[80eJP
meer .	Ce5AaI2
meer te	96:=iJU
meet	^#@4GFo
meet is	O?FGFLa
meet of	TGI=:Gb
meet on	cCV?OBD
meet you	9:GDW]V
mehr	<aND]K8
mehr .	]o7>6D.
mehr ?	@KfJBK>
mei	ROJK64a
mei .	SZ[8BE5
mei ¤	J?G]IFB
mei ⏎	CHS?<D^
mein	e5VFFI4
meine	_3FY:BH
meld	ZXPHBJ>
melden	G_F:KDT
member	GABaDJ[
member .	c4=F2>d
member :	,M;^I?Y
member are	@@H^IFO
member in	_@YJINA
member no	9aIG=JN
member of	V:?LWCS
member who	D7bUMDK
membership	UaV-N%B
membership .	NC[IRI=
membership is	XMK?-E[
membership runs	LDaMKK8
membership will	<cUIHM;
membership ¤	ZC^A?H?
membership ⏎	]d:F8;L
membre	X[SD?C=
membresía	S@_LCNB
memo	_QE=ICH
memorial	SCEXX:E
mend	X5CT=4^
mend .	VDM[?KK
meneer	?b<ML=a
meno	R@XOFTJ
meno que	a>ZLCLC
menon	:AHWDIc
menor	AZYJFJ?
mensa	XN78T9R
mensile	5eMDPA;
mensual	)Sa]PCQ
mensualidad	RXCZBJ>
mensualité	S;^KNB@
menu	Q@b7GNN
menuiserie	UHM:9]A
merci	Q4FKi=F
merci !	a<_J@G=
merci .	A@YC_KO
merci pour	<FH?dGK
mercoledì	3PTLHQ[
mercoledì gennaio	.GQ9MWa
mercredi	X;X>@BY
mercredi janvier	VCXA9DX
meridian	<KL>[J_
merlion	8_EY<BZ
merry	?@IMf>6
merten	S?BX=CQ
mes	^>[GF6M
mes .	=^Y?R;2
mes ante	L8TMBLX
mes despué	GIaOLOM
mes ⏎	BIaVAG?
mesa	UOMA;WV
mese	@P[MGTC
mese .	ONV=OQH
mese de	X7aLEMD
mese desde	aEFOJOL
mese di	FaCH:IV
mese más	82sMFKH
mese salvo	C@eNJMG
mese sin	I<WGTWE
mese y	C8lKELB
mese ⏎	@I8ZJ^W
mesi	?L^PG]1
mesi .	TGaR-CI
mesi dalla	X?aKIMK
mesi di	I_NI?H6
mesi prima	U7_ESD0
mesi ¤	=<]FA]F
mesi ⏎	B6]E4dD
mess	ZBI9]I:
messag	aa>C8CM
message	?Ie6d6C
message .	]DY@VC2
messaggi	<aTK<B<
messaggio	;;Ub8Z@
messe	4;E<::o
messr	XWG;WJA
met %	?JVJXIO
met .	J8U?aF<
met de	hDA[,GI
met december	WX?SJGE
met een	MXVBQF3
met februari	6VP<Qa?
met je	?PPMFLZ
met maart	UGKFbI3
met mei	<eVA9NH
met ons	;HiLCL@
met vriendelijke	@BYMNZP
met ¤	[>H>@a?
met één	T=bMJME
met ⏎	YIMT@EV
meter	[OK?P3N
meter .	_VX>TD7
meter read	^9GT*Fc
meterstand	ZK;DNG]
method	=S;Ig@V
method direct	-^DIlC?
metro	N@FGWBW
mettre	]9cIFI<
mettre fin	[?[MJNC
metà	[PBB;>a
meubl	XPOK<>T
mevr	V45NUXJ
mevr .	S56NVXK
mevrouw de	ADP@TJ^
mevrouw hoekstra	>NLESYS
mevrouw s	CGIMaOJ
mevrouw ⏎	Sa:C?a>
mews	KTL@_I=
mews ⏎	EVMCaK@
mezzo	9H_CYMI
mezzo pec	D>gNMOJ
mg	NYCQ56[
mh	FeIGHJ@
mi	_:MLL,R
mi .	/6R^8?R
mi chiede	Y@QK=KV
mi ha	aCHLCJR
mia	L<?@bAQ
mich	jZ=G;K=
mick	6DFW>@c
mid	;=G?YDf
midi	ZaWQ4C0
midi .	WaCKAJ?
midland	QPSI>]>
midnight	IR7;EhG
midnight .	=HEE>Fj
midnight on	Y[<F@a9
mientra	QT]M>NE
miete	JRH%R8Z
mieter	<UT[I?L
mieter :	@8VYUHT
mietverhältni	EeN=DI7
mietvertrag	GeBLFA;
mietzeit	SUSLFK=
mietzin	W7WAKET
might	cXU6=>9
mijn	WOMGA>T
mijnheer	Q<SLaMB
mil	GAQ@ULV
mila	OAHY>DY
milano	ZU<MIZH
milano ⏎	XU=NIZH
mile	9Z;GH-b
mile ⏎	5MG=R<c
mileage	ATJh+CR
mileage ¤	EFJj5F9
milk	e8CC-JX
mill	QMNS/F_
mill lane	WSE>OGL
mill road	V:HKHKZ
millbrook	GYFaVB9
mille	aEI7M?S
million	8=:KJnI
milner	^BJ:O?J
mimosa	a?ZFFTG
min	cGI%NUH
min .	^XG=4P=
mind	YPV)Q0M
mind .	T7UDBBX
mind ?	TXKKTJ7
minder	A^JVEJ@
mindesten	FIVRVY9
mindestlaufzeit	?5lING<
mine	EaSP;9[
mini	H/K:N_Y
minimum	c[S/<?K
minimum payment	kGK9@H<
minimum term	1gU<C9L
ministry	<UC]:DT
ministry of	<SC]:DU
minorée	fGFIDC@
minsten	D<fJZN?
minuit	KgT@6F5
minuit .	?iOE9G6
minut	"DCEFMz
minut .	USC<7PU
minut and	CCIMLJc
minut before	<:M=aBX
minut of	0BK?@Ql
minute	3UA@@bQ
minuten	<PKZ;Ea
minuti	5QDP9X^
minuto	J>MYC[B
mio	W=VHQJN
mir	lF?L.;J
mir bis	j?I?CG8
mir das	VRM<HKT
mirador	@QSSTU>
miramar	@B>IXK_
miramar ⏎	ECAIY>_
miriam	XFJ@QJU
mis	DWSG@VT
mise	T;FaGMG
mise en	UA>WKON
misma	>XRa9J8
mismo	MeBAMAG
mismo día	WaHHDM:
miss a	^KBD7Ca
miss the	FSJa7W9
miss you	LMC7[VK
mistake	aEG?^GA
mit	=ZKVWGH
mit .	VIWN3EQ
mit ablauf	I]:POIP
mit beiliegendem	lG>IBME
mit dem	1^F]IBU
mit der	=TKH_CL
mit einer	E2bGMSK
mit freundlichem	F^=U5LW
mit verwarnungsgeld	jFGC>I4
mitad	YSUIHM>
mitbringen	DKB<=Ee
mitgli	ScS7J90
mitglieder	RS3WT8U
mitglieder ⏎	U74aYBL
mitgliedschaft	=PaBI@K
mithin	cGDQBD?
mits	S9_KUL;
mitteilung	8:QeH@C
mittwoch	OKU>+4b
mittwoch .	ODUL6:]
mix	<aMAMDN
miércol	R8[B=FZ
ml	HDG<e=8
mlk	H;JKAU]
mlk day	H;JKAU]
mm	GXOTB@S
mm ⏎	LWTXKD8
mn	HRUV?LS
mn ⏎	HRUV?LS
mnd	5E[@8AZ
mo	<TPS[L@
mo .	A:Ua>DE
mo do	LUWITJ;
mobil	NPMUTG=
mobil ⏎	Q?RRUJD
mobile	HFIH]0[
mobile :	:]=Aa;I
mobile ⏎	I>68aKU
mobilfunkvertrag	AaO<@G<
mode	7GVAtD,
mode :	K=JFjH4
mode de	=FVIaMJ
mode of	EaLMVN@
model	=WIB0]P
modello	WCCU>US
modem	J6P=bY:
modulo	<4PU;>_
modèle	EbKIII>
moet	_WKBNN2
moet er	VUHLSN@
moet u	Q]9XSHD
mogelijk	PTYLHO?
mogen	RRE<3ZV
mogen wij	XPRH;IV
moi	a6GPMEQ
moin	VIjKAQ3
moin d'un	MaAFUNB
moin de	aOJC@DT
moira	9QUV>KW
mois	3XaGQJE
mois .	FXaKDQ5
mois de	BP[URB4
mois et	PV]M?K>
mois pour	DRJT]L<
mois sur	dPEGCK@
mois à	TEdK@K?
mois ⏎	0X]@?HQ
moitié	TVHDDa;
mokoena	cL;KS6E
mokoena ⏎	VMC@aBD
molestia	Q@AGPK_
moment .	=MPUQ>U
mon	D@FG>Hm
mon compte	W;XETH?
mon jan	U7FBA;e
monat	HWZCE/N
monat .	M:KX;=a
monat nach	a?@ESLA
monat vor	KGYOUN@
monat vorher	D8_IAEM
monat zum	UKXJVN=
monat ⏎	9>ZXTID
monate	HQlHFG%
monate .	S=hR?I/
monate vor	VOYK>L<
monate vorher	D2]L]J#
monate wenn	AHmNGO:
monate ⏎	8WZDNU7
monaten	TQRRBI>
monaten zum	QGaLGN8
monatlich	H1Ma,;]
monatlich ¤	OHPa>ID
monday	^6Q8FPY
monday april	9RFCSLa
monday february	9DXEJU]
monday january	m&M>K@K
monday march	[0[<Q7S
monday th	eVRG?E5
monde	HOTKVV=
money	t1HWEG6
money .	:SDUT]I
money back	NZNH;<W
money by	u1;FC=/
money in	ZEI3LVP
money is	T1YTGTJ
money on	iL>998H
money order	oBD>J><
money out	5HaDBAa
monitor	W]OPG7'
monsieur nos	N?XKAMY
monsieur ⏎	UNX8LKK
mont	^<WFI>A
mont ⏎	_?VFJ>9
montag	@NVDAD]
montage	G7C=R?d
montanari	K[KCW@>
montant	[,8N_7C
montant :	<=L^]G7
montant de	aKEEPME
montant ttc	<CEDgGE
montant ¤	VCEOT=:
montant ⏎	f?@CKK=
montaña	<aVLNE?
monteur	:>JBR@g
month	OV]LCL8
month .	7VMMT^A
month :	QRCH7M]
month after	[/Y[@L?
month and	]_N,D?E
month are	FZSLRN?
month at	BPd<N?@
month before	B6_IVDO
month by	]F@JTJJ
month end	t0BV+:7
month for	DH/N1eO
month free	UP@ED_>
month from	Y@[UPDG
month in	GLcGHJM
month is	UJRaNN-
month notice	4b_HAG'
month of	IUeXC:,
month on	H?cG9]S
month payable	<eLIJM>
month so	2YFc>Y7
month the	RWIV:IE
month to	OUKR>6V
month unles	O:SNIIY
month until	MVHF]D=
month ¤	mBK6@N4
month ⏎	C@kT:OP
month's	K3M)a9_
month's notice	E4LBaB_
monthly	MEIGC0q
monthly direct	RFC?fD/
monthly rent	9aKMWML
monthly ¤	9DaI>IW
monto	Q;C[RIB
moor	gW?<FA=
mora	nS9>EIE
more	@_KPWEC
more .	M[@6Q6Z
more ?	W:fJDH?
more and	<a^EDF:
more than	T9_a>MJ
more to	8QAScI>
moreno	N=OGSM]
morgen	VSaGEI=
morning	h<G=;BO
moroso	eLGK?OH
mortgage	Ma7'a.K
mortgage company	GJLDgI2
mortgage ⏎	M^HC:@R
moss	:-6[NSb
most	TXJW2GP
mostra	;@DEE:g
mot	JdQ?H54
mot runs	CbFIEH?
mot test	KcDFB?2
mother	P2K?FWb
mother's	O9MJHaT
mother's name	L?NNKN^
motif	C<^MKX[
motivo	=DG?aCb
motivo :	L@IHAJe
moto	Z]9TBL=
motor	[M8:JYP
motor insurance	VFPX5HT
motor policy	eAF6RC<
motor vehicl	KLGB9Ga
motor vehicle	<PLK]LY
motor ⏎	aP<>R=G
moulin	^BJIF=T
mount	=FTGOg1
move	1][Y8?T
move in	]PN=E9Q
move out	@cU?WE-
move to	.TdTO9K
moved	YLJU.,]
moved in	fVI89GG
moved out	IOJa8K@
moved to	UQB:S=a
movilidad	;^DBXIJ
moving	7YeCCTC
moving out	VXaE<L;
moyen	aERCMLA
moyennant un	@FfNJNF
mq	^9GICY9
mq occupanti	[IKU;JG
mr	Ma1OPAR
mr .	6OOAAbY
mr a	FkKIF>5
mr and	KY6RUW4
mr ashworth	Go0KGLF
mr b	8PC:4[]
mr d	TU:[QI?
mr k	T[RGDH@
mr mrs	DSU2SXK
mr okafor	5/K?aDa
mr osei	Q@@Z8K^
mr p	IQC7]LQ
mr r	@[La;K:
mr rawcliffe	eHK??R>
mr s	UQGMXC4
mr t	aJ@DN@O
mrs	OJ@UbO?
mrs .	NJPDR<X
mrs a	LKH7aAP
mrs adeyemi	AISIeK6
mrs d	T>BEQe:
mrs e	GLW=aL@
mrs f	3BUDbGQ
mrs hale	cFKDA5Z
mrs j	ZWU;NU-
mrs m	cIMGEKC
mrs oldershaw	aJNLJOF
mrs p	?^6BaCS
mrs rawcliffe	SGKa9Y6
mrs winifr	9aHRaC7
ms	?a5GZ8Y
ms a	oGK<:I>
ms r	?A;KKLf
much	SL<HWQK
much .	]EB>cC3
mucha	AV?ITVW
mud	Y<I=XLO
muddy	SBN:XTS
muebl	cPBA?DK
muestra	UDM@QEV
mulhearne	eW3a<02
mulhearne ⏎	a[;VA7A
multa	aG?<WJJ
multi	8aTEAH[
multi trip	BaSKJJ9
mum	AY=0_OI
mumbai	>]B<PHS
municipal	eKL@N9G
municipal de	^DCD>DZ
municipal ⏎	VU?HSJP
municipale	JR@@X?Q
municipalidad	_Z=BGC3
municipalidad de	OcEJ@IA
municipalidad distrital	aHCEMH:
municipality	ZHJ<SDN
municipality of	S9K?TF[
municipio	:OCGDHb
museo	Ca/OM3[
museum	Fi9P=>J
museum ⏎	:]AY@EI
music	HMa<M6T
musikschule	a]@JJ>,
musikschule ober	Q>YZDL?
muss	X)gFBW?
muss bis	X8h<=@9
muss ich	[>DJELW
muss uns	I;_MH[B
musst	CLQG=K]
must	l]W2"T>
must be	vSD23L>
must come	;fDMDJE
must give	WO5MHLa
must have	ROaM<4K
must pay	SDOVC[8
must reach	X9d92?K
must receive	@JaFCZH
must tell	8CYXUHS
mutua	=LS@^AW
mutual	LbYDI:<
mutual bank	PG^<<CR
mutual insurance	JeFC;K6
mutual ⏎	CcMAUI7
mutuelle des	AaIQLAK
muy	_ILO4RO
muy señor	USWJ>OG
muy tarde	aIVL3SG
muziekschool	fOXH:D:
muziekschool de	gSLJ;E=
mw	Fd0I5VQ
mw .	Hd0:9VS
mwst	tBC3IH=
mwst %	lDD;;AF
mwst .	aPNANN:
my	cWD&:MO
my account	j<T6:E?
my last	>aFD?DT
más	_5QTKP?
más .	LKcCRK5
más iva	?WOLFNV
más tardar	]1Y]&<;
más tarde	MbHK@NB
máximo	^TOH=LE
mängel	AaQXAA@
märz .	BRLWJ?P
märz bis	H9JYSGZ
märz uhr	F=ICZB_
märz ⏎	K32<6Zd
médecin	QG?JDXZ
médiateur	OAaOLNJ
médiathèque	9A??>?h
médical	GcBEGJO
médico	SYOY=G4
ménage	d>QCJE=
ménage de	bEHEBGF
même	BKi>W<B
même .	@YWMJMB
même durée	EJaONOI
mí	b:JEQI=
mínima	A>GLPMc
mínimo	U;ZI=XG
móvil	0TMBhUG
móvil ⏎	=?VFaKF
möbelhau	[?BAQ[;
möchten	EZf73@2
möchten sie	0Ug>=B'
möglich	VVPC-FS
möglich .	[a5J;MK
möglich bis	O8bEEY?
müssen	?NUNK5V
müssen nicht	6;9U_Ia
müssen sie	RPa<=;0
müssen wir	W[@B>IT
müssten	dh0A@G6
müssten wir	a]=FCJA
n	DfCRO@F
n .	DaH^UL(
n a	U8GVYDD
n b	aTGLJM@
n c	W5ETaLC
n de	^WJFHE>
n g	M@D9^GT
n v	VXLY.VG
n º	=hK<K@M
n ⏎	FgS@H5O
n'a pas	Ia<LDUM
n'avez	?D8LiBX
n'avez aucune	PE@SNKa
n'avez pas	eIQH>LD
n'avez plus	@AKIeL>
n'avez rien	1MBNcG[
n'est	acCKE>@
n'est pas	kYJ@<C6
n'est plus	P_OIBJ;
n'y	R^NL?L@
na	OHL[Y8.
na de	WSI?QRH
na het	a6IK[LC
na verzend	aLFOIOL
na vijf	J@[MYNG
naam	TgV5G6#
naam :	ReEGEG9
naar	R3aCLRQ
naar de	VLY=GX4
naar een	aBDIWM>
naar het	SXVKFK>
nac	YYGF=DQ
nach ablauf	bSDJBL@
nach dem	RO<J1<^
nach der	D6TPXFY
nachforderung	XS?JVI4
nacho	K_5BYJT
nacht	IXDKVX2
nacht ⏎	PTCP9[@
nachtvissen	7hBA:FA
nachzahlung	Q49g@50
nachzahlung ¤	P;=]K9=
nacimiento	9WKBWGR
nada	*=aLy5=
nada .	KAH^U>I
nada :	;;gJYMG
nadat	kDHK?MG
nadat deze	dJHLDNJ
nadia	WT?BI@W
nadia ⏎	bL>FVK=
nadie	QWX;LGH
nadine	VTSQAN<
nagpur	O=NVQNX
nair	=OP?CQc
nairobi	f0DW4RC
nairobi ⏎	e8H[9:8
naissance	VaKGIL<
nakagawa	8PSFaGH
namaste	[dE:;58
name	0g66@Nl
name .	Xe7I=V2
name :	*_ABJ?d
name and	[;C@9@f
name for	:<JDFa]
name in	8OI>?Gh
name is	@j9MEFE
name of	V<K@YEY
name on	aOM=7PL
named insur	G_IHRK?
namelijk	@cHKGJ?
namen	OCDUaKF
namur	YXR<QA3
namur le	Z@>H]LC
namur ⏎	YTQ>SD9
nant	PCJZTE?
nashik	==G_RET
nashik ⏎	?AJaTHH
nata il	YSENME7
national	IV@b8JJ
national insurance	@IIaFLZ
nato	OVA?8EZ
nato il	OVA?8EZ
natural	mRGJ-AA
nature	a=IX:IU
nct	M_RJHF>
nd	_F>R;MH
nd february	P=QW:RP
nd half	aFJASD>
nd instalment	?LNaAKY
nd january	ZaCGBK6
nd part	dCKIIDJ
nd payment	VKMKVH9
ne	HUO2UIW
ne pas	=Aa:eIF
ne pourra	Rb?CDD;
ne prend	XYOIEK@
ne sera	>F<Ca<a
ne seront	Ha?KXK<
ne sont	W_FIJE6
ne souhaitez	G:iNJBE
ne vous	ET>BeV,
near	E.8P13q
near you	;0>689r
nearly	2iUE)Y8
nebenkosten	WA4Z>HZ
nebst	XFG^BK?
necesita	aNBJ?LY
nederland	OVVX8G@
nee	^aTB3F8
need	?GLI_SP
need .	(7.^^bN
need a	PG[L@_?
need by	VFA?V?U
need days	O9dMGKD
need do	6HTUMIY
need it	i;M8GAM
need not	9FDId?R
need the	YPV>6XE
need this	ITI>=Ga
need to	2QONe'X
need your	MKR41[V
need ⏎	F]=X=HQ
needn't	"%Hab?a
needn't do	37SILJh
neem	]EXH;FJ
neemt	c8;BaK:
neft	?JLbFKD
negozio	Sb6V<S<
nehmen	FQSWVH;
neige	A9X>GBd
neighbor	QCQG<Ca
neighbour	Q.7P4pH
nein	]H_F<L7
neither	j9D:KCJ
nel	J>hMNHI
nella	EQaO=DO
nelson	=;bX>TI
nemmeno	Hh;I@J@
neo	hE<G07N
neo ⏎	bVBQ>@6
nergen	EL4A=gR
neri	KBFc;A9
neri ⏎	KBFc;A9
nessun	5QGDgI?
nessuno	D.]BRCZ
net	a'=~01"
net days	i=K0EF8
net pay	9FKq>F2
net ¤	@IUa@HH
net ⏎	b<Ed.>/
nether	fBP:=GO
netj	?SOZDLW
neto	K@Vd6?B
nett	NLNYXK>
netto	B,=~+3"
netto ¤	<BDj;C@
netto ⏎	O//pE9/
nettoyage	^BNG<JU
network	5VW<PZH
neu	UZOO-U@
neue	7QU,CFe
neue jahr	^KWDEI:
neuen	Ga_Q:73
neuer	<KPOV>[
neuf	UWD<XE7
neuter	]KFD:IS
neve	98[HBEa
never	VCJT'U[
never ask	BDNdACT
new	DMJBKbT
new addres	H<[KVJY
new agreement	DjGMLN9
new amount	.=B^_@K
new balance	XGH:YG5
new card	;V=JP7a
new certificate	E^IKaK1
new customer	B7RD@k9
new deal	Km=:77F
new one	PZSGE<H
new ones	9h?G49T
new payment	b?W>ILD
new plan	C^NKWJ:
new price	DA]C]=I
new rate	J/_j5?:
new season	HaREAQ=
new term	Ia;HBH^
new year	L@Z5AiE
news	<:HhM?[
news !	3TDZWa2
news from	LVFOE:V
newsletter	<B_RAZI
next	FNT=N@^
next .	La;JPKE
next bill	BU?NbA6
next check	>WGAVFQ
next day	8MaH=BQ
next door	DE@SBX[
next draw	CINbHDI
next inspection	?RB>CEX
next instalment	jAB?FE=
next meet	GBGBDCh
next on	JR8CaCR
next one	EDbTERK
next payment	]-R^:<I
next premium	_9>VQM=
next season	;;ZJa?Y
next service	.a<6G?Q
next term	JaOE?FL
next test	AmEGEF1
next visit	L=GC?Ah
next year	BYbE8F;
next year's	V1aJ:D^
next ⏎	8HM>@Cf
ng	YQKU>GP
ngozi	:[D]KT3
nguyen	BaQUO@=
nguyen ⏎	HRaJQL5
ni	Je5XZ=9
nicht	<LUCZ:Z
nicht !	@NTJZH>
nicht .	3C8Ia?l
nicht ?	?=RHHXY
nicht an	b=FIXL=
nicht bis	k/a>/D"
nicht drei	[FaMCN3
nicht ein	XR?JUMD
nicht gezahlt	aF=KWNH
nicht kündigen	LW^MIN6
nicht mehr	2bSJ[B:
nicht mit	U8HEOYW
nicht nötig	?_5P=KY
nicht rechtzeitig	fBWD:L9
nicht spätesten	OBcOLOD
nicht tun	6COUTE[
nicht von	@oR?5A%
nicht vor	U3:Z0Ca
nicht zu	3FQEcFX
nicht übertragbar	@gCDBG>
nido	a;F=P>?
niemand	Q89]OIY
niente	4MRa[KI
niente .	22UaSXV
niet	OOLCZ=S
niet .	Qh?Q=HD
niet ?	2I^AMCa
niet alle	aNLODOK
niet betaald	q26:6HQ
niet dan	mHCB1EP
niet door	Oa7GbH7
niet eens	O@?YKKY
niet in	ZRFX;LM
niet meer	Ba57cBK
niet nodig	:TOGQK[
niet op	aW4MMGP
niet te	.98VdBe
niet thui	@>@A<Eg
niet vanzelf	@iAMCK@
niet verlengd	@f5K^K6
niet voldaan	hEKE<H@
niet voor	BcGC[K5
niet vóór	[<^2F;I
nieuw	'f?LMUV
nieuwe	HE_DJ:W
nieuwjaarsborrel	Q;H@D<b
nieuwsbrief	:QTLIHX
night	CW?>MaB
night .	LaA?KPO
night before	G@HCAEf
night from	FBGE>_T
night in	<RLHAaX
night of	f1E8AV@
night ⏎	KWUOV4B
niks	:P^N[>5
niks dan	F[SCS@2
niks voor	>;V[ZM?
nil	"7AO~6B
nil .	87G;eIS
nil ⏎	6OHVq:,
nimmt	]4aBD<S
nine month	@RWZ?IG
ninety	aD]<EGE
ninety days	WP]EJI<
ninguna	DFJ^9K[
ninguna de	E>hMMOJ
ningún	6j-RaHO
niño	8JI=_XP
nl	DKBPaU=
no .	Aa?UP=V
no :	MGHKM?]
no abona	QC;<fE?
no action	/??[dBS
no card	^a2E5V3
no cash	_aI<5R5
no change	FdF;@R>
no charge	B:IZ'Yc
no claim	]?;A;Gb
no desea	E;^KYK>
no earlier	<bHJIFG
no exception	g@D?<K=
no exit	HZ>O^G7
no extension	BOOH=R]
no fee	N6F>S?c
no form	70ja8GL
no further	QQ?Pc>0
no gap	QRaLJE>
no good	4EBDJ?h
no hace	=1H__GP
no hacerlo	WCUK:NV
no hard	9=mGTE9
no hay	HYM>aHH
no hurry	bCIZBH8
no interest	TWJA>[A
no join	:<?HDk:
no la	G]SS:I=
no later	b3lV'>8
no le	BHGFfH>
no lo	Eaa^6F/
no longer	>bEOh1/
no me	bTOC>E:
no money	^5O[.;Z
no more	O[88a=+
no need	1L@aO>[
no new	8CNg;DM
no nos	RKd=AF5
no obligation	53J=9bZ
no paga	eE@F=HX
no payment	HB?8aNW
no podremo	@LE;<?d
no podrá	gCFJ>ND
no problem	::T@Z]P
no puede	Q0EU@Ea
no quier	<DaJI^H
no recibimo	QBRE8G]
no refund	M^P6X9G
no reply	I=cWMJD
no responda	9QXZGIA
no school	><JI@Ag
no se	Lc4Qa@C
no si	W4^ETH;
no signature	R]MGVH:
no te	<DU;SOW
no tien	?7WaQES
no tiene	P/3cOD[
no ⏎	IaGZX;1
nobody	=O?QaRG
nobody will	:a?ZZA9
noch	l]B6E=C
noch bis	1aA,_LM
noch ein	@]HLCMV
noch nicht	k?VD;F9
noch offen	kCG<ALA
noch zu	gJJBCLJ
noch ¤	Z6<RV58
nodig .	LaMFOJ<
nog	pZ@0V;7
nog dagen	VG<KaNG
nog een	3YPDZJY
nog even	:^SHWD;
nog niet	y69?0H3
nog open	lAM@8C>
nog te	^=N?QHR
nog tot	N([DSEY
nog zes	V_7K@IU
nog ¤	fC>BNG>
nog één	b><MZNK
noi	E:ZFSJ_
noi !	V>HHXED
noi .	X;CIVMY
noir	>RaWSEA
noleggio	KIU?L=W
nom	QdNA6L;
nombre	aXJ9)DT
nombre de	YZFG9KQ
nomination	CPAGEHc
nominee	>^ICDLS
non	YVHJPG@
non c'è	@<dFTK<
non ci	?:WVLVW
non desidera	Z9NKYNC
non deve	,4S[[H]
non devi	=6A]aY@
non ha	Qa>C;LW
non la	FRcI:F@
non lo	WFYHQH=
non oltre	f@PM@D9
non paga	L@CC:[a
non payment	XO7H=La
non può	aHLI<MQ
non refundable	W:VEVJL
non risulta	gFHG;MG
non sarà	S<=RTDV
non si	Jn0<VDO
non ti	>TKK@aB
non viene	MDaMIMC
non è	qJ/L8FU
none	BKQ<XHZ
none of	]VVHBL9
none ⏎	9PS>VXR
nonna	2jG?:CJ
nonostante	cLHMBOL
nooit	OaNIDB@
noon	JMX"/Xa
noon .	8aK?8XS
noon on	JOa2JaE
noon ⏎	a>K?<QT
noor	YSP7BPN
noord	:NJbI8R
noord ⏎	;TMdPA7
nor	^@:;ZFE
nord	L[KW>@G
nordlicht	Db:Y>AS
noreen	aY7U62K
noreen mulhearne	[_KB=G7
noreen ⏎	TO=]<9I
normal	;4KGRPm
normally	G9Gd8];
norman	Q@D?X?W
norte ⏎	D>R9UF]
north	AFJAY;^
northern	a<@W+;T
northgate	?DXIFWR
northmoor	_INDW:K
nos ha	^:7e4G9
nostra	KLBV5Jb
nostre	JQBJaKF
nostri	W?^JEMH
nostro	YUD=OKP
not	WQLBM_?
not .	^9JFBMX
not a	-NFPXMc
not an	COLK@aD
not attend	Q=JATEY
not be	@]83WYO
not been	pTF<3B9
not cover	[WXW0CI
not drive	X8GD?Li
not even	=cSKKI?
not extend	Vc=OLN:
not for	6Yq;)G"
not had	cXEEAI:
not have	75Sa2Ge
not in	j?GWB=3
not includ	XaUKDK:
not later	XW=C6XJ
not less	J@kNHM;
not make	8<LWSJ_
not need	<[5T]=I
not on	LX?EARS
not paid	x5:O*8,
not pay	4G?CuCA
not reach	h>HT=L@
not receiv	fKKKBKI
not renew	5}(IT@#
not requir	Y=JI_H<
not return	lFLEIB3
not send	B?IAfIU
not take	:FJXYMW
not taken	=gFRCE6
not the	XUJZ6A1
not to	LMNBbV,
not transferable	FhKH>??
not valid	7FEC?eM
not want	R;gNFM>
not wish	S=cNIN=
not yet	aQHJADP
not you	7OMcSDD
nota	LACgF9I
nota di	2FJgLKI
notaire	^@;O:OO
notaire ⏎	WBAP=RQ
notarial	W<M?[AK
notary	4OHX@Ta
notary public	@TGKIG[
notdienst	DZRYCL9
note	Ea[JF/O
note .	[8[:7Gb
note :	I@XJCWY
note that	LZZJNJ;
note ⏎	FW?aG@J
noth	"DGA~Dc
noth .	%PQ>dTR
noth and	E[YDQ?B
noth else	8RWGeH6
noth for	).@:n^R
noth further	G9J=cKW
noth has	T^U_4B7
noth is	,CVJaEa
noth left	=9LBLJj
noth more	9O?QfK=
noth owing	5EN>^JZ
noth to	"1MMiCh
noth will	6a5F^FJ
noth you	@6W]DGZ
notic	>gJIPLD
notic that	A[INXJ<
notice	R8a@M?a
notice .	G=L@MAh
notice :	7CT=[bS
notice about	QaRE?I>
notice before	a3PK>F]
notice by	<5qLFB<
notice date	P?ICUJ[
notice for	i/7AII_
notice hw	aJNLKOG
notice in	]2LAbHC
notice is	M8c?NHY
notice no	M@ZAYGJ
notice of	[2VU:<^
notice on	5a^GVE<
notice period	HRWNHM;
notice that	ZfK;5D>
notice to	O:HFU8c
notice you	=X9BcDF
notice ⏎	hCJQ,0V
notifi	H^aI@M1
notifica	YVDH@MS
notification	_S@IBZ=
notificato	j>QF9F@
notre	R]:,i=3
notte	]DND=JU
nous	UOULI4S
nous .	@GFEcAP
nous accuson	ACPDcM?
nous au	D6jGBLO
nous avant	<:]F><a
nous avon	<Q7QSC]
nous est	:ROCcJ@
nous faire	jIGF7KF
nous l'écrire	?=lLGNF
nous le	FeHX7S5
nous ne	HhNC:F;
nous parvenir	P4eF>S9
nous régler	aNEMHLL
nous somm	L8VFa=T
nous vous	aUDUA:I
nouveau	5MIKX?b
nouvel	W>OKBLa
nouvell	4ReIQE:
nouvell de	;IiLCH9
nouvelle	7RZV;YN
nov	b9&HOGV
nov .	P>9WLQS
nov :	bGL6PA;
nov and	]M=LRG3
nov to	U:JG>_G
nov ¤	j9G>T6&
nov ⏎	EL9HPQY
novanta	?EXJENZ
novanta giorni	?EXJENZ
novedad	5Y]LGKC
november	cK2aFBA
november .	AU0]UX<
november :	P6GaP?R
november and	S7I^L4T
november at	A;EHHWd
november en	aA?IZMA
november to	BVLaCD@
november und	d@8F<La
november ¤	k?H4>VD
november ⏎	QaK?J1O
novembre	_0?N^?@
novembre :	MHR<[ID
novembre au	^KVI@LH
novembre e	VC;FXLU
novembre et	ODF=MHa
novembre ¤	R@PRR>?
novembre ⏎	b@XQBG>
noventa	Q=]LEMS
noventa días	OCaNIOA
noviembre	i+4Ca>N
noviembre .	X?E@?F^
noviembre de	aAICJIR
noviembre y	]F8F]L?
novità	LAcNFNG
now	JN<2]_L
now %	9aYA@BP
now .	^[1DL>C
now :	6SA=iH=
now clos	6CX<lH<
now due	gEL:BIO
now have	KAK9[R]
now runs	HPCK;Ka
now ¤	>];1Mc<
now ⏎	aBY<AHT
nowak	LMI7aDQ
noé	W_SA<F9
noël	=KRaUFI
nr	HkKUD94
nr .	GiLTF97
nr :	P]NUDM;
ns	;[W^PG;
ns .	@EVaUNG
nsw	SWOCQJ=
nsw ⏎	J[QFTK<
nu	NXY6F4T
nu ¤	JLGEDHa
nudge	[UED@FN
nuestra	RGNSWF3
nuestra consideración	QSKZ=MA
nuestro	VKX9/Ba
nuestro :	SQOJ=NW
nueva	SQY7CKL
nuevo	J>ZDZPK
nuit	H2ZMCGa
nulla	%Z9SpTT
nulla .	=YDYQGT
number	CS:>,ar
number .	?HVG1fQ
number :	4Y@49Ay
number and	J[?<9XN
number by	_WAIC?F
number of	TcHZ7B2
number on	ZAAc6V-
number to	<VT=@Aa
number ⏎	]FHK2?e
numero	SKR3R<P
numero del	@NUHFLS
numero verde	G7U?QFY
nummer	Fd=8J=U
numéro	GPV<JB[
nun	a?A<_B6
nuova	1k<RYC2
nuove	M7eHMI;
nuovi	97[G_KU
nur	3SM-7wB
nur bis	8ML?3bI
nur für	C=:Uaa?
nur noch	6fHA?V<
nur zum	_AYM@N?
nuria	f[F9F=/
nurs	dkEA)>,
nurs ⏎	X[JJ=K=
nurse	4SJL=Af
nursery	D[93a6N
nursery ⏎	?Q=6Z<a
nuts	aDK<:[K
nutzungsrecht	=WF>XJN
nutzungsrecht an	?OICYLQ
nv ⏎	?HREaJE
nwosu	YDC:QNW
nwosu ⏎	VGD;S@]
nº	=cO8PBP
nº ⏎	IZQ@XF>
nächste	=Y_J43R
nächste abbuchung	ACfMFLD
nächste hu	UZ<=;GL
nächste wartung	;gSA>H9
nächsten	/OfCMGR
nächster	aCWHELB
nämlich	ea7C<K7
né	ZXG<1>V
né le	]SF>6ET
née	TPIBJ>Z
née le	UQKBB>a
nómina	8ACbaG@
nötig	9^5[:IX
nötig .	9^5[:IX
número	DZH83dJ
número de	_GQD<L[
o	lVO=4KB
o .	^H8HI@Y
o b	E6KHGKe
o con	hT=H=JF
o en	fZB>9K9
o pec	D>jNEME
o por	jQND/H6
o v	hE@ICHG
oak	m4T>%Eh
ob	R1aC>CY
oben	=ERDaLU
ober	SUXT;I;
oberwiesach	FH=JUMb
objection	eXJFCK9
objekt	S<==ZHP
objekt :	MDBDaJ<
oblig	aQ:;BCT
obligation	<HH9HaS
obligation .	6;H@QSa
obligation to	D>PIGf;
obligatoire	GZSJZJ8
obra	NS:RK4a
occorre	<STVYL=
occupanti	[IKU;JG
occupanti ⏎	[IKU;JG
ocho	O>YGCGa
ochoa	aaAH49L
ochoa :	fHMB;G;
oct	ERALc:C
oct ⏎	aQFVSG(
october	DNKMA'h
october .	FCTWK1Z
october and	aFFE9=^
october to	MZEPa<C
october ¤	LDOA^N@
october ⏎	=a;B2=W
octobre	l<LX2LF
octobre .	WBWKMX=
oder	wZZ."9"
odile	UND>YBI
oduya	<XPXCBW
oduya ⏎	6fWaHH6
of %	URZQ(QH
of .	TOSUF8H
of :	^dF<UB.
of a	VT^J:LB
of account	N=T?]LK
of addres	I_IM[M<
of admission	DBNILLb
of america	M_NNNM?
of an	I:XMLN_
of any	F<YC7Ea
of assessment	W6FZNHQ
of august	QKH[9IT
of birth	>YJB>I_
of busines	aJAT;A@
of cancellation	XMA@[L9
of charge	:GUXQ4Z
of commencement	RMLKZO?
of completion	aMNM9JU
of contract	FbHNJJ@
of course	bLHK9IL
of court	@GMb@MO
of cover	3v?:BG0
of date	4sFITB"
of days	X<]MQO@
of dec	=ENhHC:
of december	Q1:RSG_
of deposit	7EMYFZY
of each	KX=>b@E
of employment	D9K=GKl
of eur	a=H;BZ3
of expiry	<yGIDH"
of grace	aJJH@MG
of india	D<JSTLa
of insurance	JlFA>F2
of interest	4^[6<F]
of issue	:ZQ?JG]
of it	aX]K"6D
of its	NO^K?JJ
of january	CJN<Z8a
of job	@RIIC_J
of land	G:K^<D]
of mail	@aZBBEC
of march	.^2V[UE
of may	6K9[V<Z
of month	>7a_]I>
of motor	?NH@UH^
of mr	RZXAC>F
of my	W;F>BDe
of november	FSEZU:I
of one	T=UA4h4
of op	ZaKGBJ@
of our	=@UV?ZY
of payment	CJPTf:>
of port	NBHPaFJ
of premium	U]IB@MC
of r	a;9QcO"
of registration	?SJI:Ha
of rent	3<:AMJl
of revenue	HULY]J1
of rs	c3<T^.1
of s	[SOX8??
of secondary	T7G@><[
of service	U9RHRIS
of shar	a=GV;A>
of six	OOQIDa<
of social	=NMe=J9
of st	f:I9O<D
of stay	IjKLJB4
of ten	B8WG]a>
of term	?ZbFHC@
of that	_RUQTI*
of them	bDZ8LKI
of these	AcOWMA4
of this	KLH%GW_
of twelve	?Q]aGD;
of u	F:lLGM:
of up	JON:NMZ
of us	S&laC2F
of use	;LQEBBa
of via	[7YECX>
of which	ZWT=GGI
of work	OGJ;U=W
of year	;VE=YEW
of you	YEaE09[
of your	H=NOgIL
of ¤	n1E:Kd>
of ⏎	VR>;?Q[
off	?@T-T|@
off %	cKVOBKH
off a	8N?6Cm6
off and	Lc5FO=G
off any	H=aHEZ@
off auto	X(dDb;4
off by	ZEL@YC>
off for	TB>H2Zb
off in	?OgH9>J
off on	LFC3T]S
off peak	@NdDR<3
off so	La?a5G<
off the	LNS7]R<
off to	SK==_6H
off until	WMQLH[:
off your	S/T-VgK
off ¤	;VD]?Z;
off ⏎	6P8:VeA
offen	l9:DL9M
offen .	[DEQL>N
offen :	aHDIAMJ
offen sind	fK>IDMD
offen ⏎	eIKEIK>
offence	Z]IKH@D
offence .	OdGJCCC
offene	XDFJ?MZ
offener	dXJI=J=
offener betrag	fLAKAKK
offer	G?*J@uE
offer .	>II[E^8
offer of	J5ISDCf
offer to	jM63H,O
offer you	U_B;<9V
offert	1UEMWg2
offerta	M><SHaB
offerte	(J<5QtF
office	OFP]O0T
office .	QlCB==D
office by	UK_5R3H
office clos	b<SAOEL
office is	a@RSBAE
office of	SHEYM=O
office on	69I_^DH
office or	hEMG<KD
office ⏎	WH9OKEX
officer	=-M@Gk]
official	6MG>]XT
offline	a^9KTK>
offre	=FD<Sj:
oficina	Ed?M5A[
oficina .	@]IZGNB
oficina de	PXEC8JU
oficina o	[[EGEK<
often	O@aCZG?
og	Q96[GG]
og link	L>9QQJ_
oggetto	:WRNWPD
oggetto :	?XRPTP9
ogni	CbDJZ=K
ogni anno	NK?KZN]
ogunleye	<KIZDVQ
oh	HNY<D8b
oh ⏎	O:SJWKa
ohne	dcH@,LC
ohne abzug	sEK88=C
ohne kündigung	I0mG=K:
ohne unterschrift	Q?YINLV
ohne weitere	lF?J:LI
oil	>5BMbOO
ok	T7D_PEH
okafor	GPJ-O9e
okafor ⏎	EQI:WAW
okonjo	8^AJaB8
okonjo ⏎	=eGNKE:
okoro	C]HE<AR
oktober	NJ>_YI?
ola	NIGB=Ge
old	:U=VJG[
old .	GQ^LJU9
old card	O.HG?Gp
old one	6>HaT:a
oldershaw	aJNLJOF
oldershaw ⏎	aJNLJOF
olive	R??[Y=E
oliver	8?JY9Fh
olmedo	f@GO5FP
olmo	GM7TH9d
olmo ⏎	T:AYB<X
oltre	h:VLED/
oltre il	aC[PIF9
oluwaseun	R5><XLa
om	I7a<IA_
om de	P<N@bI4
om op	5=i=NE6
om te	POQHZJ=
om u	_;OV9HI
om uur	PWBN17Z
oma	67>[<Ac
omaggio	JBPWWI?
omar	[Y:WBFG
ombudsman	Y7R_OH5
omschrijv	7QTOdLE
on	IT>TUKU
on .	CNGQfBA
on :	2LLR_JW
on ?	ZKWMEK@
on account	d>EH;@Y
on after	R^MAR?8
on all	;;KNAh>
on an	R^WLIL<
on and	MBKR?4c
on anyth	N5DV=XV
on apr	8TL^NKJ
on april	-YHdIJM
on as	^65U[FI
on august	,]:VTCV
on by	I8CITAa
on dec	HH8Lc#S
on december	R0FaX"U
on est	Z=HSCGP
on feb	KY;5KPU
on february	NcJ@J6Q
on file	>ZaC.BV
on for	C9x?U4"
on friday	@Sa[W=.
on from	M7CGHZd
on hold	66C95df
on it	Ca73OON
on its	&Kak[."
on jan	UTBaRI.
on january	@Q/SdDV
on july	N3OaH<Z
on june	R]Z=1PD
on last	bEXEDMD
on late	VILN9JW
on loan	3UR86Ff
on mar	ZIS7R:R
on march	FaWFT?H
on may	"UY?_CU
on me	[<LGNBP
on monday	T8XBY<R
on my	ZZDI>DH
on nd	DbQKLL@
on ne	JZFC;D]
on new	X[AIIU9
on nov	NJ9YKFT
on november	WK@bBD>
on october	WDIP>8_
on or	S<Sm2BJ
on our	TOD+ZRK
on repart	H2nMIMA
on sale	[RH43c8
on sat	I1Td63S
on saturday	9<fd*PJ
on sept	PM9CZFW
on september	TU^>3<T
on st	OM]XW;(
on sunday	a8O;4K_
on th	7a^^WD=
on that	MZZX?B6
on the	eMCAQ9S
on this	9j58V;*
on thur	OAM:MGb
on thursday	R9XUN1X
on to	?bIZV=5
on top	_?R[9M;
on tuesday	RBNa?5V
on until	GKXEcJ5
on us	(,EFUz.
on vous	CVPa/RG
on with	]9=D7Ef
on work	?TE@ZCU
on your	Th1^GA(
on ¤	Q>^DYHA
on ⏎	U)JX>5e
once	X[hKJ<,
once .	5POgNE9
once ?	gFIHIOD
once a	PT@<XEP
once it	aaIF>G8
once the	OY]E+ZA
onder	d6^?KF8
onder vermeld	eGJAAHF
onderhoud	RFV?:A[
onderlinge	GUUH?JZ
one	[SR0Db;
one .	OC[KV@Q
one :	HW@DCD]
one ?	DB4A9Ee
one and	HcG>D^6
one by	UCNY>DS
one come	IWRA:BZ
one day	VORI>[@
one free	JOJI]O;
one from	=aUCRDC
one go	dGLBOH>
one half	VUSKHR<
one in	YfRF?D0
one is	MVA];=E
one month	W8IJGK^
one month's	NL^IUH?
one of	YWFY7]3
one on	F6F<g:U
one week	W@MKHN^
one year	>PeLRU"
one ⏎	[6E;IbJ
one's	V:Z5X;U
oneri	IIDLaKL
ones	@k5+YMA
online	TYIE;OK
online .	Xc=R,JK
online at	NdKJGM?
online by	a2S:;YR
online from	NBK_GU:
online or	UjE=4CD
only	4SA.=yQ
only .	<9U*Bh^
only if	YKG?W<P
only need	3FH=?h[
only the	O9HCZHa
only until	>aDHEVG
only ¤	7DI8Iq2
only ⏎	:P<:UQY
ons .	JOVB?GY
ons binnen	Q?RX=ZA
ons dan	O]JUBJ>
ons een	D9VJ_KA
ons kantoor	_CIK>MU
ons niet	JBWZLK?
ont	4LWU<S_
ont été	DCPZ9L_
ontario	VaJS>E8
ontvangen	?Q7XeE<
ontvangen .	SU7G]KH
ontvangen op	4BDBlLH
ontvangen ¤	3JJiJEK
ontvangen ⏎	VOBXC:=
ontvangt	>6UePG:
onze	UHW@ARS
onze monteur	A>XKCKa
onze reken	nEA5DD?
ook	]]KMBA9
ook .	Qa@H:DQ
ook als	9[fH?K9
ook niet	R_2H^J>
ook voor	TX9GNLV
oost	SUSU/;O
oost ⏎	YRFX3?<
op	ADI_H6c
op .	LSTPMQ=
op :	8KANK[a
op ?	DaF[IK:
op april	FFbRGFN
op de	NKYGW6D
op december	;F8Bm=Z
op donderdag	S9JE>Ga
op een	9?M_@YQ
op en	aaAG@IM
op februari	TZQX@3=
op het	aIMBFEP
op januari	TP@IV/W
op je	@>Vd=HB
op juli	>4]aAIU
op maandag	R?SHCYI
op maart	2]MUD<X
op met	V]?KVN>
op onze	fL>3MUD
op proef	AaPJHI>
op te	IAg@6D6
op tijd	Kc3@^EC
op uw	+CVrC?,
op voorhand	??hLGMA
op vrijdag	YZOF=G@
op woensdag	MSQ?>FW
op zaterdag	>GRV9ZT
op zondag	:CXMVNV
op ⏎	WBQJM1Q
opdracht	Z@WENJC
open	^FT2.[S
open .	lJW?C<.
open :	O@9LVG_
open again	PPTA8=a
open balance	EQD;>;h
open day	UU_AC:D
open for	cU>H=DK
open from	aLEHFY@
open on	LBV;OTO
open the	Ue;D<V.
open to	TLKMJZ?
open ¤	oCK@AC@
open ⏎	aLa@:KE
openstaand	(FH@qHZ
openstaand ¤	8MNEiLL
operation	VWPA;AS
opgehaald	P>PDCJ]
opgemaakt	7@RRcUA
opgezegd	S/SFaB1
ophalen	3YIEQEY
ophalen .	@aHMJOE
opnieuw	WIg?8H4
oponerse a	DJaOMPN
opposer	R8lNEM;
oppure	lX7J<LE
opt	H5PN1aW
opt out	I5P:3aY
optical	BMCa;H^
optician	9RO7bMN
optik	5@TReB>
option	WDMVQW>
optional	@BIBYaM
opvang	WBB>WDG
opzeg	:RaMSMC
opzegg	>@X<eD?
opzeggen	VFe>CA%
opzeggen kan	Y#dDAE6
opzegt	E4RCME]
opzegt .	C9HERFc
opzegtermijn	QYYK??/
opzegtermijn .	YWKIJI8
opzegtermijn van	Z@[KGM@
opération	UHKG9L^
or	sWI="SN
or a	OTOSX9G
or about	9;Fa=Ba
or after	.AUQ:Xh
or ask	eGGEEKA
or at	V_E9NS1
or bank	aJNX>MB
or before	hFPj"0'
or by	T2V_3<Q
or call	M_XE=@C
or cancel	Z]:KTJ:
or card	Z4@B7UW
or cheque	gDMIEED
or in	S^TI>E?
or it	S-W12]^
or january	<?GBEQd
or just	E<R@cEL
or km	5AAETAf
or leave	B=VF:M_
or more	:D]HE_C
or no	cGS?BAM
or not	ISG>CDa
or on	YWKH>>P
or online	Pe@JBN9
or pay	jKJMBJA
or quit	OT6KGKa
or ring	WEV;?ZK
or send	_9EBDKa
or the	]HAG=ZJ
or through	eGSD=HD
or transfer	sCF:8:>
or we	bRE?;<U
or write	JAbKILF
or you	LYJLYL4
or you'll	=gUE<?5
or your	eYX2%a&
or ¤	V9@WE_4
or ⏎	aAINBJI
ora	<BTHK_W
orario	B0_=5?f
orchard	N<=+TYV
order	@/=aah8
order .	C?K>Ia[
order :	KX[SJ6G
order a	OgD<:S6
order by	1X>4?m=
order date	WAF9b;A
order for	FIJ=c=?
order from	==KaDY?
order of	<EJXXJL
order on	[=J;>Aa
order or	gHNM=KG
order plac	7B@f3^6
order that	^>H88Da
order to	>CJ[c>9
order total	VCM:O<Z
order ¤	TJM8OTD
order ⏎	X1AbV26
ordinaria	O@LOaGI
ordinary	N0Gj1UR
ordine	>5Oi0AN
ordnungsamt	JRB7]=Q
ore	PM8L<)i
ore .	RUULCL>
ore :	CRJM3B_
ore del	=cCE;JX
ore ⏎	IR+@,,i
original	;RHDa;S
original ⏎	LLQI^K9
orla	JNU[4LT
ornella	OJ[@UBC
oro	M@LF_IC
ortega	:PAK^GW
orthodontic	a=J<YF8
orthodontic ⏎	a=J=RF9
orthopedic	ZEQZ=M=
os	:6eb<L@
osei	CN6XG<]
osei ⏎	GN9YJDT
ostheim	R;EXG<;
ostheim ⏎	R;EXG<;
other	mPOA6G>
other .	cWFE@HC
other half	dBKO@F@
other ¤	j3DKJ3L
otherwise	n<x(%70
otherwise .	^6iB:D4
otherwise the	]@S>;UQ
otherwise we'll	UbOA>>:
otra	GIUQN@V
otro	<8{A=KH
otro año	H6nH?J<
otro mese	S@^KCLE
otro seis	AKcLIH@
otter	X>FZNAR
ottilie	Q>GaBER
ottobre	R1IQ^HM
ou	~N[."C?
ou en	oCC>7H@
ou par	aRM84ES
ou virement	qGAF5JJ
oud	;?BAIUg
oud papier	;>ADUX^
oude	RJE@8]Z
ouder	^9P<O=N
ouder van	aASH=LN
ouder ⏎	_9WC;BM
oui	U[CJPX8
our	EL;LB{D
our account	t;B(QA/
our agent	<LG:Cg@
our bank	aBG?GZ;
our best	GLO_NG?
our client	lJ>4PCA
our fees	:BCYLIc
our first	?QaNG[;
our office	IZRZOG9
our ref	UPK@aIK
our standard	HhFCDA>
our team	X5Fa6BX
our term	a5_?0:a
our van	AAH[Fa<
our warehouse	<BKl4=A
our website	V:DGSGa
our year	<FXN_J9
our ¤	V8ID<c?
ours	MWMDP[9
out	?JIQ^IS
out :	L8BU:Me
out ?	a>aL>CQ
out and	aTCK5[7
out at	I3MaS8Q
out by	9aGPS3P
out for	RPDaQB4
out in	8EMCMWe
out of	2LD>v5W
out on	XQEPPC@
out or	=TaMEW?
out the	A2V8]Fd
out to	YROQ;GK
out with	[^CKDH@
out your	P=KUEDV
out ¤	QAMC9aT
out ⏎	U6@;T?a
outback	HZUG<IW
outpatient	>=HJWLd
outside	c);0B]S
outside the	U@FHIXV
outstand	S%BbYR"
outstand .	XEJFaL<
outstand :	9FN]WKF
outstand ¤	ZHN=SEB
ouvert	<LTTHh3
ouvert le	=ACAEk7
ouvrabl	O:[JVLG
oven	>[aU<NB
over .	7q7]BH7
over :	:RKd@I@
over and	I8BHFUc
over christma	aAU=:EW
over de	C;YZPHR
over for	36b^a@0
over on	FfM6S@=
over s	?>KQB_P
over so	>aDHFJV
over te	fAE:DBP
over the	V=a>G;T
over to	bFZ=I?K
over vóór	REBa?FF
over ¤	G3E6^f6
over ⏎	;LJCDUZ
overdraft	YNXO2BO
overdue	]HU3T;J
overeenkomst wordt	AaLODOJ
overleaf	gHXI6DL
overleaf .	aBKPBJW
overmaken	~851052
overmaken ?	pB@@@CE
overnight	QAX??A_
overpaid	9<Cb]B=
oversea	^GJN@HO
overtime	J?FZ@FQ
owe	a8@VQFB
owe by	dNMDBMG
owe noth	A?IAaLS
owe us	G@HQKYV
owe you	(DIy-@K
owe ¤	y@E%M@+
owed	M-OOZDS
owed .	8KNDjHA
owed ¤	aJLH5JX
owen	IBGA7Kj
owing	N<D6l;=
owing .	:SM>kH9
owing ¤	[DI<WF8
own	AeP;:VP
owner	WSCBc9@
owner :	=eMU+CP
owner name	FaLFVN=
owner of	HIM;bEN
owner ⏎	_8O8UDX
oyelaran	UW=RRCA
oyelaran ⏎	QY>PUE@
où	VEWHEY?
p	D_NG@G[
p a	NhRAOI-
p m	MB];D6b
p o	Y1?SBHa
p s	THaP=F9
p ⏎	FSPN@LY
pa	F=>6dA[
pa ⏎	7KLDaDY
paar	INKD?aK
pacht	h=@<PA=
paciente	_5@3PBQ
paciente :	a:C7NCT
pack	TTJ>MOH
package	=]S3^[-
paco	R7S]4AP
pads	C=G>b@S
pads ¤	BCM<[FZ
paga	H41PaVZ
paga a	]>IG<K^
paga la	>AUAXKa
pagabile	l7H?7@9
pagabile fino	k:>B;B;
pagada	:YJ>fC:
pagado	AD5[c;>
pagado en	8WKKdF>
pagamenti	IcGBJH?
pagamento	YC>[S;4
pagamento :	cO>[9IC
pagamento a	eFEI?FG
pagamento ⏎	O9=;bFD
pagan	aLLKCMA
pagano	T:YITJG
pagar	sB12P7B
pagar ante	gHJBGG;
pagar en	jJGH=LH
pagar ¤	T;O=[@<
pagare	h-R*H:Q
pagare .	hCIAKH9
pagare entro	k?U9BF9
pagare in	jGKJ7KM
pagarlo	iP;J>KB
pagata	F.14jEV
pagata .	NDA?^MB
pagate	cIRL?NN
pagato	@M@M_JO
pagato il	7JUAfJC
pagato in	8USU]C8
page	IGC,D;p
page .	aRJ>LIJ
page of	OVHB>L[
page ⏎	VPJE<KX
paghi	qU>>-@8
pago	_5GYV<9
pago :	U6K]CFO
pago de	^F?FUMF
pago domiciliación	7D^J^JG
pago ⏎	TX?<WG?
pagopa	oN:;6F8
pague	a;12XN3
pague en	REGGYV?
pagó	aGKIMLB
paid	O;AZq.C
paid .	R;NJK>Z
paid :	^DLHVJ<
paid at	r8H9HA6
paid by	Q:9JiE<
paid cash	DIOFaNL
paid december	gIJO<I;
paid for	TN>BX1T
paid in	L?:RSGS
paid into	ACIi=L?
paid it	WXJNPK:
paid january	/dIYbE/
paid no	hHJGCME
paid on	E%Ke_8F
paid online	aIMa5K<
paid out	L>Yc8H@
paid plan	Y@dD6IG
paid r	g:I6OF4
paid thank	fMOC9NR
paid the	V8HCaG:
paid to	JBKaUB7
paid too	<LNb8MU
paid up	3bPEX0F
paid with	'4WWv?2
paid within	NCVP9D]
paid you	S<B[H>G
paid ¤	V:<IG/e
paid ⏎	GO>SR+Y
paie	9EIn8H9
paiement	[7GYD['
paiement :	h@JR6G;
paiement par	bDZG7LH
paiement ⏎	D:TbN==
pain	?IQCDGd
paint	31IOGe[
pair	2UCUMUO
pair of	CaKCRY<
pakbon	@:Fi6@7
paket	6<WO>g8
pakket	INSI=YS
palermo	K>]JDKV
palestra	[5H<R@]
pan	MLYB?>[
panadería	TJTRTJ=
panda	MP7:eA9
panel	JkOS<Q-
panier	H:aDESS
panne	OE[V<ES
paolo	RIAZ8FC
papadaki	?VH;_AM
papel	[7S@;;U
paper	JKP'O@f
paper .	MN[I9DV
paperwork	@GcJKMT
papier	03R@UYd
par	4Q]U]JF
par .	@O=^aG<
par carte	c<L?SG?
par chèque	[V89WE@
par courrier	>JOYSDU
par la	FLWDX4W
par le	@bPA:BL
par lettre	N4lNPM>
par mois	/YYIISA
par périod	R=_NHNJ
par recommandé	JIaOFNH
par téléphone	Z=dMA@B
par virement	I6;lI==
par votre	aTHADKF
par écrit	M9aDSII
para	TXZ.Fa:
para el	aLE@MP@
para evitar	[6cB>B9
para la	1SV<RYR
para no	g>OK>NI
para pagar	gJKIBEE
para que	VHaH1KU
para ti	BcFNEKB
parade	O?H;B=g
parado	W?FE?I^
paragraph	HHQ_FI=
paramaribo	e<>IEGS
parc	H<VDQSY
parce	N<YESU=
parcel	B)RFTRa
parcel ⏎	TJHVTE4
parcela	eQW>2BD
parcela :	fHNC7EM
parcella	j4GBGAB
parcella n	e6HDLHF
parcheggio	bF>JNG=
parent	c:ABZ*T
parent :	a;CFYHI
parent and	aKNMJN@
parent de	I@RCcF4
parent even	O;IFFA_
parent of	W8X<XEN
parent ⏎	U8P=[:R
pargeter	O^TNDF:
pari	NWQWAL?
parish	VNSK(LT
parish council	<TRIKLZ
parish hall	UQPGF[>
parish of	dVDI:@4
park	:^K2gNB
park appeal	CMOKaNE
park charge	a=G7]:<
park in	^CLKI[>
park office	RGUAYK=
park on	W9CF>;l
park permit	Aa=DWCO
park servic	=KHPPKa
park ⏎	P^M8^93
parkeervergunn	EaPG=H?
parkeren	:fT:HD;
parle	TAIVVK?
parque	@<GAAbT
parrocchia	N8GD[EU
parroquia	>VK>;Ba
part	YEPW>=X
part .	B[RI[=?
part and	aYCEB>L
part of	W6QZ=;T
part time	<QJfAG<
part until	QbKL?G:
part ¤	jDK:EHE
part ⏎	ILNHJ>c
parte	?TUQW>A
partenza	B4WDK>a
partie	RIU[QC6
partir du	?SBXAVX
partire	AbHLING
partire dal	AbHLING
partner	M?NVBAa
partner ⏎	aB@<@BY
party	hO_1>4?
party give	G@eOMM9
parvenir	h0a=/N2
parvenir pour	^@LHDUD
parvenu	BCEGeMC
parvenue	<VWKYLE
parviendra	Q>BTRLX
parzelle	Vf>3F:4
pas	VML<MBa
pas .	HUDM2Bd
pas besoin	[OTW@I:
pas de	U[K9NPC
pas encore	cBNF@JC
pas le	_:SGHIB
pas les	gW=E@C?
pas op	<9aKZLN
pas payer	0CGGkLZ
pas reconduit	Fo4MDM;
pas votre	8aZITKA
pas vous	LXaGFJ>
pas à	A9KDaHa
pas ⏎	UeBC>C6
pasa	W8_<PFN
pasa de	BAaF[MI
pasada	X>bI@LD
pasar	jPEG;MC
pasaremo	+fL<[E3
pasará	XIHL>N[
pascal	[>TG^I>
pase	aaCE;E:
pasfoto	IaFMLMC
pasje	LP;L[LQ
paso	R0QYC@a
pass	2oOHOM7
pass .	WB_Z4F7
pass is	6SX@0VU
pass on	IaHV@A:
pass to	a]@9PW0
pass ⏎	<q=A77D
passa	hR8Y'R4
passage	SCC?NR[
passano	B@YKDYQ
passe	BcM5R5Q
passen	R?ZJ@MU
passenger	@<9Y2.p
passenger :	X6ICE>a
passeport	BaEJEHJ
passer	aBIBNQ:
passera	B:XMELY
passez	ZYLJAG;
passi	WRRDJC;
passport	Nb=H<2S
passport no	IaMLJLH
passport office	AALE>Ji
passport ⏎	?fKJUJ4
passt	;M]KFIU
passé ce	GKX@GVW
passé cette	VZW@3CE
passé le	Ma?BHGW
past	OsEP":B
past due	sPB9.DG
pasti	n;KD8G9
pat	<0a=TR_
patente	Yh5;0BC
path	Q@T>4=d
patience	;PUC>bW
patient	RD;?X<a
patient :	G[@7L;]
patient balance	mINE;O8
patient name	@EOM:Of
patient statement	OOPG@OZ
patient ⏎	?NPX:Ba
patio	O7S@<Za
patiënt	V<AE[C;
patiënt :	V=AIZH<
patrol	=aHCC:[
patron	LKVBcB/
patron :	IYJK[I?
pauline	LTTSMG?
pause	W/l<8;J
pavilion	HDLPEMc
paw	?ZZHCF?
paws	WSJ1c<9
pay	d;>YMX5
pay .	0^9VU2Y
pay :	b>K<LBO
pay a	@YYKUK@
pay at	x;G<>U,
pay before	NM?5Ef/
pay by	~6B&O<"
pay date	6AIf=EN
pay for	-[G=0bU
pay in	]?DK5XS
pay it	a;CSM?I
pay monthly	aLLBBRK
pay no	aINE@WA
pay noth	N5TC;d9
pay on	_-PH[<>
pay online	~9H7-A7
pay or	aKMIFKF
pay period	=GKgGL:
pay r	@ALaZD=
pay slip	?MOdBLK
pay the	IR<M^W9
pay this	iFK??EI
pay to	L?M]5CZ
pay until	5>HUYaG
pay within	_3GT0?X
pay you	"LDp]aK
pay your	<m?7=>6
pay ¤	^4IJUFJ
pay ⏎	3/Na_UJ
payable	BHDsP/C
payable .	;DOVeBH
payable :	aVMS=ME
payable at	SELA^E9
payable au	xDG30JB
payable by	?SB,k:W
payable en	lGK;=KC
payable in	^[MI0?D
payable on	XOCT"9Z
payable to	'6H{0=T
payable within	PG_UGL;
payable ¤	S_I:SD0
payable ⏎	YIUE>OZ
payant	-<[:o<T
paybill	gHMF<FE
paye	;8Gh;GS
paye ⏎	B?JfAI@
payee	IGJT>H[
payer	_;.5X7V
payer :	3CK:^Id
payer pour	jFI9?IC
payer ¤	lDDM5FE
payer ⏎	V;CVKES
payez	X7L:Ia5
payg	CJMM:Ia
paying	MV8<[VA
paying the	bSLBCFE
payment	e)8aaH/
payment .	K:=Ii9N
payment :	U>FQa9'
payment at	PHSa?K>
payment by	OaD3L9T
payment can	cGL[;M>
payment date	7JOn6J>
payment due	s-OU7@"
payment for	qQW/9@.
payment is	3ID^ZcH
payment method	TW>KQBA
payment must	qLKE9KB
payment of	T92CQT]
payment on	c;FTQE,
payment plan	g><.TE0
payment receiv	Q>F>dH0
payment schedule	S9B[JCO
payment term	jJO?<HJ
payment thank	eLI<2MU
payment to	2TAnH=6
payment was	f8@;FZ?
payment will	0OGdaF1
payment ¤	V@<CU6W
payment ⏎	OQGa94M
paynow	K=K]Y83
payout	/=Kt295
paypal	2[F^a89
paypal on	6]ITc9=
paypoint	y<FA,F=
payroll	?A:cP=S
payroll ⏎	X[GO@HE
pays	3SG][RD
payslip	+MD{<<%
payslip ⏎	7BIk?H@
payé	DQ4][2G
payée	RXVE>KI
paz	ROUA?GV
paziente	MSD@a@A
pc	=a=?UQ?
pcc	_XNKMK<
peak	4UcFO<J
pec	DNfGAT3
pecan	gYGA>8E
pedido	3<?l;?R
pedimo	TYLR4IQ
pedir	CdB<8HX
pedir la	PTPH>LV
pedrazzini	V:cLCNG
pedrazzini ⏎	M;eMGNJ
peel	;PQ?@^U
peeter	GTK7O^=
peeter ⏎	Y>YARCE
pelican	^?H9]G:
pellet	V6Bh2;4
pen	DEIMGbP
pena	a:aLBMF
penale	aVHF>KH
penalti	X^I@QF5
penalty	fBC.[ED
penalty .	<UBF>_S
penalty charge	aSEBN?C
penalty of	z5G>;?:
penalty ¤	c@J=GFM
penalty ⏎	dDKPB>I
pencill	ZLMA<;X
pencill in	dRFGFBC
pendant	^NXSAA9
pendient	aA=[FF;
pendiente	Y8?0aD0
pendiente ¤	aGH@GLF
penhallow	>ZC_AWQ
peninsula	QNVTD>P
pennine	BMF@]SP
penningmeester	i9NA?W7
penny	TaMED:<
pensez	ScJA;ED
pensez à	[a<C@HK
pensioenpremie	GCJaELC
pensioenpremie ⏎	GCJaELC
pension	%"4{&Bm
pension fund	8AEkDF;
pension ¤	@HHeAE=
pension ⏎	+;FaDAX
pensione	J@Dd>F>
pensioner	M:F^SUB
pensionskasse	G<?g:>?
pensión	52>k2@[
pensión ⏎	A=Fa<IX
people	CRZZ4_D
people in	?<F@JdJ
per	K?^JTTF
per altri	/ZeD:A3
per brief	=7qNFNG
per child	ZB]BSC<
per day	cQGB8HD
per e	PBbLDOH
per favore	QC^K>AY
per februari	A>TJ[MX
per giorni	YUSK>JI
per i	6SEEPRa
per il	l9R2H8M
per iscritto	U[PICK8
per jaar	?YXMFKB
per januari	U?KJCK[
per kwh	TdFC9X8
per la	J5X:]?Z
per lastschrift	0:3:sA9
per le	MULG9TV
per maand	2UPZ;@V
per mail	Y?MMYNA
per mesi	Q>_JAVG
per month	M@VOEM]
per non	MN[IFH?
per person	@?WIJe6
per posta	FBICcNE
per share	ECGeAF>
per tutti	M?aMEN@
per un	<NlF?U/
per week	>VN9?Ha
perché	^^J3N67
perché il	_<LEUF9
percibir	EFLaFJE
perde	>dII<K>
perderá	]f;E<L3
pereira	N:Bb<EJ
performance	@GFJEAd
period	:nWN+EW
period .	ATLR9HZ
period december	;UUI9IZ
period ending	8VJ_:M]
period from	DeGAEHB
period of	:k]IBY"
period to	K=PQ9Cd
period ⏎	RUBN7?W
periode	U@^ZE?0
periode t	@GV_HLJ
periodo	W&eOOCH
periodo :	?9PaRIV
periodo de	GFNJaNE
periodo facturado	MMNI?Na
periodo voluntario	gJHGALF
periodo ¤	ADDIdNF
periodo ⏎	dHKV=HH
permanencia	5aUMFFK
permanent	9KEX4YZ
permessi	;UC[?HT
permessi ⏎	?XEJCMX
permesso	<lAE@DC
permesso di	FjFHEF7
permi	;jD@>R<
permi de	Ff@FDV7
permiso	Z]BE=D>
permission	XfD@;B@
permit	PaA6C4U
permit no	@_RKFI6
permit zone	FhKHTF9
permit ⏎	;uDHAE*
permitt	L;X0[6[
permitt .	HSG;dA8
pero	aREFM?B
perrin	M<KKYCW
perro	K?IPWAV
pers	NM<W3Z5
pers nr	>VD]=D@
person	AON>IjI
person .	OVY@EUG
person discount	EDMFcIC
persona	:[RD6^L
personal	FL7EFXb
personal loan	GBG6a8a
personal ⏎	YM:F<H^
personalauswei	Am>KDK4
personale	Q?EJEDd
personen	4cP79a3
personn	aODC>T?
personnel	?VVXCJL
pertanto	aJLNJOJ
pervenire	RCfEENH
perçu	WE>c7G>
período de	OV5LTMa
pesa	Q;Db^:0
peso	HL?UVAN
pet	MM6-fOM
pet cover	gF7ENG5
pet insurance	;[:KSMY
pet plan	NNJ;[CR
pete	1FT_<B_
peter	2EACU?i
petersen	LMK@TQS
petersham	aMA<ODQ
petersham property	aQC?RFD
petición	T<ELVN]
petit	MLV6RIR
petite	aOTF?DH
pets	L_A?HW?
peu	P@_LMII
peut	QY[GDL1
peut vous	BaIMCKG
peut être	[QVI6Q:
peux	m?DG<B>
peña	7=Baf@O
pf	CBQbBB<
ph	M;KLGMe
pharmacie	F@GXXHC
pharmacy	I]>ND3U
pharmacy ⏎	>JDSL;a
philippa	C^C?YU8
philippin	LbONNMA
phon	O6K@TCb
phone	RENU8WQ
phone .	TMQXN9L
phone call	G5V?aFW
phone on	YJOR<W=
phone or	TA[D?DX
phone us	?>Rc>JT
photo	JY;H*Ge
photo id	XGIS:=Y
photocard	>eGFUB3
photograph	ITC8G?]
physio	JQ;[9@[
physiotherapy	f9V99?P
physiotherapy ⏎	g;W9<@K
piano	dU@C)/a
piano di	a?BE<I]
piano lesson	gAF@QE9
piano ⏎	aE==RCI
pick	9HKhKBP
pick a	9cNABQ:
pick up	C&ClD:^
pickle	IPA<_BT
pickup	8AYHaTJ
picture	Q<DaKON
pida	^aGI>M<
pide	;WKKCaS
pierde	MXG;^K=
piero	QF[J;JT
pies	;JU@@S]
pietro	L_MA<T7
pieve	MaQJ=JB
pike	TMG;SDW
pike ⏎	MVLJYM?
pilar	OAaKOLN
pileta	UQQK@JJ
pillay	UTMIUN@
pin	1M=Rb[G
pina	ePEDI;:
pine	AODY4VX
pink	]SDLD@J
pintura	K6L9N^O
piotr	Ca@@PFV
pipe	H.?UP3k
piscina	6WTCaGO
piscine	<a<F>AW
piso	_N@MSA;
piso .	a>MS9H>
pitch	[XXS7C6
pizza	86A;PhU
pièc	KRTFZC7
pièce	<LJ@FXY
più	N]HKQ@N
più .	>aRHAMN
più tardi	?9aWPL@
pl	FSPF@Ga
pl ⏎	@VSJCN^
plaat	GVKF7FY
plac	HKVd%g"
place	N]K?88_
place .	FUISO:S
place at	PBJAACe
place de	]PQD<HM
place in	Qc=>9:J
place of	:SEDCUZ
place on	aF;;4ZM
plafond	EGdOINH
plan	ZHR;O=W
plan .	e?@HEE[
plan :	fDM.YJB
plan and	BLUE>[Q
plan before	LV;DAH]
plan by	ZQZB=?9
plan de	Z8DCZLU
plan for	QNF;WBT
plan is	RDW@^X0
plan no	DYTJ;HR
plan on	<[UHBAU
plan renew	R4U=MGW
plan runs	JT^MIL@
plan will	[T5D[I:
plan ¤	]WP9H<.
plann	%66+_&~
plann for	?4D=e9a
plant	PVQ@VO=
planta	:aGF>AZ
plaque	a_HL5@8
plas	c=D9;a8
plat	bYC?;IT
plata	POWU;DI
plate	Y^9PF.C
plate :	JcIMBL@
plateau	aa?D?JB
platz	VYa=5?%
platz ⏎	SWSFAE<
play	BkU8P-;
playhouse	GZK?T_<
plaza	FEQDDaP
plaza de	<OaHaIA
plaza mayor	P>UFA]=
plazo	RIO-PBZ
plazo de	cHE;MLJ
plazo se	b@PJCNJ
plazo ⏎	97=8P?g
plaît	aDUDCHH
plc	8cHXOFN
plc ⏎	9cHSSFM
pleas	HUMXG<O
pleas to	HUMXG<O
please	YPH=K;[
please !	R9Q8=Ba
please .	jE@.<4W
please accept	7bAe<D3
please apply	=jGJFG5
please be	=HSIALd
please bring	aEW@GAP
please by	VDaK<KA
please call	EGCJGJa
please check	L:V8VKX
please clear	D[N;=FY
please collect	J@GHAFb
please disregard	=IM@kL?
please do	96ZIaDa
please hand	aYHCBH?
please ignore	7=HWlM8
please leave	^NFF:JV
please let	cIR-5EV
please make	PKOJYL?
please pay	lX@.E5,
please remit	gMNCEJI
please return	P=Y4<?Y
please send	_FHRGW=
please settle	vBAG:G9
please sign	:XG=AE_
please take	=_G^>DF
please tell	8Q]W@FL
pleasure	4I@=TAh
pleasure to	>QJABIa
pledg	e9D4^72
plein	V^=HTK@
plek	TaOB9>1
plenty	U:EJCR^
plinara	gMOD?OC
plinara ⏎	gMOD?OC
pln	b=DBQL;
pln ⏎	b=DBQL;
plot	XLH:S)U
plot b	[e39M=6
plot ⏎	J<[EXGH
plow	aPDG@ET
pls	wJ6)60E
plumb	WcH@O@6
plumb heat	fSNH=KF
plumber	a5W=@DR
plus	RTZV4P>
plus .	TNNC>F[
plus de	VTOGNU7
plus rien	5R.9cSa
plus tard	XJVX0IB
plus tax	aPOBCE?
plus taxe	F@aMJKH
plus vat	bDSDGHI
plus ¤	WJRT:U;
plus ⏎	FcAE?WA
plusieur	aCU?CDF
plätze	:eXFDB;
pm	G5D/MHv
pm .	P&M.YT_
pm on	UMJA'Od
pm to	a=JEDBQ
pm ⏎	C4=IXDc
po box	EW>EMU[
pocket	_UE>>AR
poder	_?QZ;B;
podremo	GLC;9?d
podrá	SRJC_C0
poi	YH^2M2C
poi il	DFMD?Dc
poi la	aWNG<H=
poi si	I,dDTHQ
poi va	PDaKDK?
point	MPO?M^H
point .	LaSABA<
poli	VRX238Y
poli ⏎	T_S>9CD
police	HMW<YII
police ⏎	QN^LBL>
policy	]WVBL88
policy .	IaKX?BJ
policy expiry	e;KLENI
policy hp	Fp0KELE
policy laps	]>IKXLH
policy no	RNOOYJ7
policy number	Cg19@HW
policy period	KcTDAK4
policy renew	lBP=JI+
policy schedule	;pK?7J8
policy which	C^=YVOH
policy will	YGc6FDB
policy ⏎	cH9SG>.
policyholder	G^8KMDL
polisblad	>fEE=DG
polizia	OR?AUBT
polizia locale	OR?AUBT
polizza	VOa5C??
polizza casa	X4a@@H=
polizza infortuni	AQVGTI@
poll	9EIa<Kc
polo	^EJL2EU
ponant	C[NH:MV
ponant ⏎	C[NH:MV
pons	hNKH5KC
pont	8NC>aEa
pontile	<ZYFCIA
poot	TTWEBH?
pop	_A^W48L
pop in	T;]ZHHR
pop it	mKC=:;7
popcorn	:[UC:aA
popular	8D??MDh
por bizum	_<@V?FD
por carta	RHZH>MN
por correo	@YOKGMR
por el	aIQ3^F0
por este	O?UKaND
por favor	c=F9IEI
por la	QOOO-SW
por lo	B:HaMKV
por mese	[1fK>JA
por otro	S4iH<J@
por periodo	EDbMCKG
por su	MQC9B[]
por teléfono	BSUVSI=
por transferencia	X58^NE>
por un	DLlLKG'
por ¤	;UdMFLD
porcelain	E=JKYHa
porch	dNL9DAV
porfa	g@G?<JA
porque	SaU98CJ
port	JI3>UK[
port ⏎	=EQBGC_
porta	TUM<LX8
portail	TTMS?DN
portal	HMVS,=[
portal .	a@ZB=KL
portal by	=OSJMNa
porte	E;PaFDY
porti	PeCI@M=
portion	]DKMPI6
porto	TF><3=d
portrait	NBG:YQS
portugal	OcJB<E=
pos	Q;JT[G=
pose	X:?5CbH
position	?0VB?Fn
possession	BsDB=B/
possibilité	G?cONOK
possible	LNSA5ZO
possono	TAbLBNB
post	8I<WXXU
post .	="UTa9h
post by	IJWd=H<
post it	<?JCZBc
post office	V]>Y,9R
post ⏎	OTD@GA^
posta	V3M>XHZ
postage	@ADc>a5
postal	A>R[CI[
postale	NPNUTK@
postbu	=KRQ^WF
posterior	UXaD8MF
postma	MCKIE<b
postma ⏎	UKOK4>[
postmark	n=H==GC
posto	BSO8cV+
posto barca	P]QD:D3
posto è	EEaFYG?
posé	c:L=@R>
pot	QDN*TKZ
potato	H;EYNWK
potrà	_^;KCMD
pots	UF>?6Lb
pottery	?aLMV'P
pound	b8<?M^>
pound .	cLLMMP<
pour	TBUD=cI
pour accord	@FMJGbD
pour douze	<YaNJL;
pour le	u0DF1?V
pour les	LDQ>:Na
pour mois	8X^BIL?
pour ne	S[SA7E8
pour régler	hLK=@FI
pour répondre	RPPBXL@
pour six	HEdNMNB
pour toute	:X=D;e7
pour troi	N<OXYDA
pour un	K"bCZGT
pour une	EK[F:RR
pour votre	a;hA>G:
pour vous	ZF[6LR5
pour ¤	:OUMVWA
pourra	Se>BBC8
pourrez	Q^:V<[>
poursuit	R?aKTNG
pouvez	SAL=;2g
pouvez contester	ZGDSWK:
power ⏎	H;?E_TV
pp	L9OBL_N
practical	?OECFBb
practice	eRJ5J;F
practis	AjIH?F6
prairie	PaCYF69
pratica	SO=[NYA
praxi	K;@<[D]
pre	?II9KcG
preaviso :	AOVHZG:
preavviso	QMX=@DN
preavviso .	BZNE4EN
preavviso di	aEaD8L;
precio	KCcC1ZE
prefer	c>J;DAa
preferisce	JOVI<KW
prefiere	BGbX@K?
prega	a<RV?K@
prega di	a<RV?K@
preghiamo	iQM?<I;
preghiamo di	jRG?@I<
pregunta	C7@HZKc
prei	;SM.8iJ
prei .	=Y>FF]S
prei :	>cPEDL>
preisgarantie	E]Y?RC0
preisgarantie bis	QZ[HEE5
premie	E_P6H>L
premie ¤	HaP@CB?
premier	LILVNV@
premio	@YQM2_J
premio annuo	>ZYHELK
premio di	fB;GBKE
premis	=bU8MDL
premis :	Q_GD>JI
premium	UbJ>F6C
premium :	VKTNUI1
premium for	BX=W]G8
premium is	g:O>OI7
premium notice	eAKLENJ
premium of	n13NFBQ
premium ¤	][RK"C?
première	NZ5NYWM
prend	OjG;I;;
prend fin	Nn<E4@8
prend pas	XYOIEK@
prendra	Rg;ADG4
prendra fin	UcADEH5
prendre	<TVUDFS
preneur	USRFMG@
prenotazione	H8=:7Fi
prepaid	&kBIY+C
prepar	aPY:4LI
prepayment	cAB@X;L
pres	N<>c<>K
prescrib	@5EA<Ci
prescription	Db42C/T
prescription for	?kDGCA5
presence	9;MCEFl
presence of	>?OHGJf
present .	=LGA[IV
present :	>IND@Hi
present cover	NVGIE[:
presenta	MN;YaL=
presentar	VI9IQL]
presentare	H:P^@L[
presente .	hHEJ<MI
presente ⏎	aAMGVI?
president	FCK;G_X
president day	FIP=9aS
presidente	ZP=>WCO
pressure	A7E:TBj
prestation	EO:cXG3
prestazione	h?ER7G@
prestazioni	aFRR9ME
prestito	H>W@;Ka
presto	GZAE<WX
presto ⏎	6ZDGCXZ
presupuesto	63A:3rO
prevail	?aVFGH:
preventivo	9D55+u2
previou	j3EK;Fa
previou balance	bLLBJM8
previou read	jKNJ@N=
previsto	GQC@YGa
prezzo	FM]>HSK
pric	,CQ8?hR
pric .	DV:FI8c
pric are	Q>[NMVB
price	*<J@5~J
price .	;eDA:[+
price :	VD7BEO^
price for	IP8?R^8
price is	E6DXfNM
price of	B;YJ9l*
price until	A:SLX_B
price ¤	JCdN"Cc
price ⏎	7DT=Z^Q
prij	7HV6>k2
prij .	ANdIDE=
prij blijft	C9YLEYV
prima	VEa>;EP
prima .	e6?SK=T
prima che	aEPFTE8
prima del	F6W><aX
prima della	?JfKRLA
prima ¤	9gJE>?C
prima ⏎	P@LJQE[
primaria	F>BGRH_
primary	[4>/[5b
primary school	M8F8dEU
primary ⏎	T:JESBa
primavera	1OeG;HQ
prime	:>ScJNW
prime de	>@BYYFV
primer	K0aUKHV
primera	^0T=7c9
primero	?aU>OQ@
primi	<aFK[VF
primo	3^L93Na
principal	WQV,S;N
principal and	T_R<?C=
print	9@aNEEh
print .	>F^FHXM
print on	TG?;QDX
print ⏎	P:YJOLW
printemp	CTY@=AU
prion	iDJD5JB
prion de	kEAD4JC
prior	_3aC:@T
prior to	Y7dH>CG
pris	IES[VF<
pritchard	:RULEG]
private confidential	@^WQDLD
prix	LSX8CZ;
priya	@]_V;EB
priya ⏎	D;_WPGP
prize	M(OlET3
pro	^OWGLD/
probate	TBO[6AH
probe	SCaMJMD
problem	99T?ZaR
procedimiento	aFDMSO@
proces	dAGT9J9
process	@NHS)Za
prochain	<VNIZ3P
prochain contrôle	AeA;BC:
prochain prélèvement	>CQLUMY
prochaine	gRM97:N
procè	CkM4981
procè verbal	Em56?;4
product	)TWS_AK
product :	=EaH^W<
proef	@aNJGG:
prof	BQ@O69_
prof .	BQAP79^
professional	]XIB:CN
profile	>M:=_[<
profilo	IV^?AF=
profit	9:W[;ZY
program	(^FFeGJ
program ⏎	AaDSY?B
programm	@PPGAHY
programme	23P=L6k
project	AZH;CaL
promemoria	P5WE:Ba
promi	U?KIFHa
promis	cZB:J6?
promise	1hCEZUA
promo	>UPIK^;
promoción	:8RCRd;
promotion	?3>>Bm9
promptly	4SI__J;
pronto	T.O=YQN
proof	EU.HM/e
proof .	SBG@NH]
proof of	2R7TSAb
propane	cBO8LT=
propane ⏎	WEK>VUB
property :	KHOT;Ia
property id	=BIOfKA
property management	Bf=D<V>
property tax	B=GaaA3
property ¤	BbMLHNC
propietario	T6P8V@X
propietario c	FCCIaKY
propietario calle	JFK?VFY
propos	MV@A@C^
proprietor	8iPH?EC
proprio	f:9FRC>
propriétaire	<J@?aGa
prorogato	A=kNHN;
prorroga	KNfIIJ<
prorroga por	U>]LSN>
prorrogable	A>gL?KD
prorrogado	N/eJPMV
prorrogado por	J;hMEOG
prosegue	27qFWH5
prosser	T^?ZMI6
prossima	VD_O1@I
prossima rata	S@VSCFG
prossimo addebito	?FLMaNH
protea	KH>=URY
protect	HcB3JQD
protect .	_R7CND8
protection	/eM>PUB
protection is	@]?A9F^
protection juridique	Q@WHXMC
protection ⏎	:aBA??[
protokoll	@D:;19m
prova	JYTU::4
provid .	QUTVZ=*
provident	?GHY=ZQ
provider	:UCVEC[
province	@[JGHKS
provision	f-4CV;Y
provisional	^=F?CG^
provvedere	dHAFIMI
prueba	ED_>VQ:
prämie	9QX_BJF
préavi	@Qf=C><
préavi de	K6lJBL?
précédent	ZUH=:La
préfecture	BZAF@@T
préférez	ELhKAD=
prélevé	0AQ6oEN
prélevé sur	ASI;dKA
prélevée	O8^>aLD
prélevée le	AETBaMH
prélèvement	I"^6lH<
prélèvement automatique	IEIEaLJ
prélèvement le	U<eIGJF
prélèvement ⏎	6>SHhLE
prénom	C[RKHT?
prépare	JcENIM>
présent	DDI@9Fh
présentation	IGF==dD
présentation de	N<H>Ad;
présente	[<DDTSI
présenter	?cHE@T9
prévenez	9HKERAa
prévenez nous	?ILF>Aa
prévoyance	UOEZ<XF
prévu	B2WeKBO
prévu le	RFEb9II
prêt	O9:>Q^W
prórroga	EW[HJF6
prórroga automática	E=^MXMH
próxima	aTV:B>B
próxima anualidad	>X[OIOL
próximo	L?be4E>
próximo de	cB[F:M?
próximo pago	BIAaQLI
próximo recibo	<BbNVOH
prüfen	<QN>?Ec
prüfer	@h=?SI?
prüfung	@aE_:F5
ps	K;XaOCM
pt	S@]M<VI
pta	19@19Yi
pte	TRPUI>I
pte ltd	OPQUN?K
pty	<HTYHWP
pty ltd	<HTYHWP
pu	FXPPOX:
public	[Y;KOI@
public .	dUGC?C:
public library	HMGUc>6
puebla	?]FAWFK
puede	dR7JD?[
puede pagar	jE?J@OI
puerto	aOWR183
puerto ⏎	a9^IA?=
pues	MAGGaM@
puesto	?_BEBWE
pugh	ZSI??ZC
puis	fBCV<IP
pulizia	i:RG?G?
pull	TR@TPD9
pump	[=T<8J^
pump ⏎	M;BS;_T
pune	FRSTR@P
punti	OP?ZVG9
punto	gQGH>J?
puoi	a3MWQF;
pupil	U3N<7W^
purchas	K_>+S0P
purchas .	FSK<Q>Z
purchase	=SBV9[]
purchase of	baK9@B8
purché	]@[JELG
pure	FJZ<SSK
purpose	RaG:@CR
purtroppo	QYID7LV
pusteblume	KVM@?KY
put	VQJU@IJ
put back	:WBOHAW
put it	SBFbO6H
put on	c8?Z.=W
put right	IbIEF>I
put the	,VaQ=YJ
put you	X@V;9;b
put ¤	WaE66=C
può	WQ@VRLG
può essere	H?PE_Z9
può recedere	G]TILG2
pvt	W?MNFN^
px	<ULT_L:
på	Ta5D^1*
périod	N<cNGNI
périod de	M@bNJNJ
période	D4hcDF>
période du	KDAeFH=
période en	J<fNKNI
póliza	SlN=B@#
póliza .	_ONE:G@
póliza de	FhG=N>7
póliza hogar	bOTC9J?
póliza se	Q>UISLE
público	9[LaEM8
q	3R6U[aD
q ⏎	ESEL7[T
qf	HKRBX?V
qr	k6A?MGK
qr einzahlungsschein	aKCNKOM
qt	J<KICNc
qty	E/>P(Dq
qu'il	SULB?GT
qu'on	Q:dJHFA
quadrimestre	TMWG3D[
quai	CELFcT:
quai des	@ABGdT>
quail	TJIB]I;
quale	R?UG?M[
qualify	:VAUTSM
qualora	OWXJ@NB
quand	c1I7D?e
quando	M)?QG[b
quando vuoi	S>7D6a]
quanto	DFFEeV:
quaranta	J[>BYLJ
quarry	HXI@ZLI
quartal	dJ:C1FZ
quarter	q"[BPD7
quarter .	N=ba>>7
quarter ⏎	U8Y6YAU
quarterly	EbMHNKF
quarterly ⏎	DXZF;W8
quatre	SO_V8V1
quattro	G[OG=GQ
quay	;aODYAI
quayside	P5IGR=b
que	NVNWZ>;
que a	Z=HJNMS
que abone	UKFM@NY
que el	JIc<NGK
que figura	a?FH@O]
que hacer	K*]hC?K
que haya	]=UE>KP
que je	a:SDPJ=
que la	EUa?TED
que le	C6YXV[=
que lo	a8a<1DR
que no	VOKJaP3
que nous	<ALXUM[
que puede	;EZK_MO
que se	@[AWaAF
que su	CU<RaGE
que te	EaBJ_C8
que termina	9ETL^LD
que usted	G=[Z@MU
que viene	OCbLDNC
que vous	HXU?NNF
que ya	Q<NI^L@
queda	DKV(m7D
queda en	LOQ;7Da
queda sin	UP7AgK=
quedamo	H6RFQIa
quedan	ULLPVH;
quedará	ZXZ64E:
quedó	]BaJDL@
queen	?FKG@Y]
quel	Cl:Q?G7
quella	b^?J9I=
quello	J^MT=CK
queremo	9NTICJa
queri	a7NG]E6
querido	8IHEBGg
querétaro	IWaCSI@
quest'anno	KJaJ>M=
questa	NPPUVC8
questa lettera	IR?XYNK
question	@EVOSF[
question ?	>T<S_JF
questionnaire	>7KCHGi
questo	U@^ANIK
queue	[R?H?VN
qui	8NaWTBD
qui se	ICdOIMA
qui vous	@Y@ZXLD
quick	GaL7EFR
quien	a,VCRFL
quien no	cBTH=K>
quiere	NbB=9AS
quiet	KNE>TXP
quill	ZM<=]@L
quillfeather	LZTXIK=
quilt	@>DIXDe
quimper	X9KHCIa
quince	O1R=XGX
quince días	W4RGZIH
quindi	MTF9b@C
quintanilla	cGMG?CI
quinto	KPLHaJ:
quinze	Q>TTXI9
quinze jour	Q>STXI9
quiroga	IaN@LCJ
quispe	cORN/BA
quit	RD3AYB]
quittance	D>I?dJC
quitter	O=[LBIQ
quittung	)7D0y@6
quittung nr	6;J:nC@
quittung ⏎	<JMFbLF
quoi	VQZ<3>S
quot	P=AP9c=
quota	Z<BDa4K
quota di	RE=YaLC
quotation	"3@1-~S
quotation for	@?KGB[V
quote	D86O1sC
quote for	BDK<:g<
québec	QaGAHS;
québec ⏎	VaGC6T<
qx	O6AJ)9o
r	a@AaVM0
r .	Sb=K50S
r a	X:HFCUT
r for	m1ARC=3
r in	WOJLXT0
r l	2L]YNVM
r on	b@HEUH6
r r	X8@XH<L
r to	a>a@=II
r ¤	S;H8HXU
r ⏎	f;>=fR'
ra	DMD:fWB
ra ⏎	RKDIaJ8
rabi	=gAA=>K
raccolta	7hITKB2
raccomandata	Q0qI;J>
raccomandata o	I?hMEMG
race	UKC<_>A
rad	D[8VSDS
radio	PHYZ?<N
radiology	O=LS:L_
raffle	@4YP75g
rag	[JJ=VDJ
rag .	[JJ=VDJ
rail	3WIF@Y_
railcard	<q@?76Q
rain	?=^S=PV
rais	J5WIG7e
rais ¤	5BFGC;l
ramonage	XED?VM;
ramonage ⏎	>ZKNaFE
rang	^QV@LIA
rappel	pFFM;AC
rappel ⏎	lEOK6LH
rata	g3<KTE<
rata :	fCV9>HH
rata di	SC>YLCD
rata entro	hCCE8H=
rata ¤	cDBFRIF
rata ⏎	LCBW>Ja
rate	W[N_'EH
rate %	IBX0-8j
rate .	aKQ?>CR
rate :	bXC8F@=
rate amount	L<JL2X^
rate bond	>^TPIK<
rate for	]AZSDM;
rate goes	GQXYKN>
rate has	Q]P?SK7
rate notice	_BKYDH9
rate of	Jd?;;LE
rate on	FaQGFCB
rate p	:cRW;D;
rate von	hCE8ECL
rate ¤	STQa-<1
rate ⏎	lN?>8AN
raten	p@D;:TB
raten zu	bFK?CUG
rather	X8dY"CK
rather not	UUQY<I@
rather than	aQEP7:K
rating	_?TKFFY
raus	KBH_6^5
ravi	ZH@FM@Y
rawcliffe	iZND"IL
rawcliffe ⏎	TcQ6%SU
ray	lT>S:44
ray ⏎	aRHT9D9
raymond	KaR56;Z
rc	KTABfD5
rd	]<:/BTb
rd part	aDLIJFK
rd ⏎	L:G=:Rj
re	EF_TdD>
re :	:HcUi6=
reach its	@a;F?KW
reach the	8H_0X5a
reach us	z,R'J7F
reach you	)O=p?[9
reach your	=>I^ZW1
read	WR7?FI]
read by	a8AA<Ig
read on	T:FTTES
read the	;:WB=Xa
read ⏎	OSC@;Ga
reader	*>MPj_4
reader ⏎	4KP;bLF
ready	S-JAVA^
ready .	PBO1H2f
ready for	NL^[7CI
ready to	P@E8BZZ
real	AT=6O?d
real estate	Q^LAUL9
really	SIVM?]3
rear	@a>6aY=
reason	OC6JES_
reason :	@VATVIO
rebate	20<tUD#
rec'd	@[@8g8-
recall	d-IJ+;a
recargo	dRDBLG8
recaudación	iHHG?KB
recedere	EaYHIF0
receipt	"(7F~DS
receipt .	6H>6^=^
receipt for	26CDj9V
receipt no	.<KWvB%
receipt of	_7DCPFZ
receipt ⏎	"FB"~4R
receiv	Z%HFu2C
receiv .	Q:G_4YV
receiv :	O@JBdH?
receiv after	n?JF<LA
receiv by	V.V0a7M
receiv dec	]DL7T<?
receiv from	%3I/n;T
receiv in	O?KT^A<
receiv jan	B?J=hHI
receiv january	6KETY=^
receiv november	OZK>>JX
receiv on	4>XPjD;
receiv thank	hGMADM?
receiv the	bEM@TGD
receiv this	ZBXG>LV
receiv with	fPE1N90
receiv your	a7DCKAZ
receiv ⏎	S2B[ZDI
receive	:GRb?ZS
receive it	B:aV?Ea
receive the	FT?XCIY
receive your	EK^<LWW
receive ¤	M;9i7M@
reception	aG[39AV
reception .	[=NCHTQ
recevez	AMYU>U=
recevoir	:Z7:=dV
recevrez	79?n9:O
recevrez ¤	=?FiC@8
recharge	Ch<>-WP
rechnung	V3O8f>;
rechnung .	KM[DYK<
rechnung nr	]?><TF>
rechnung vom	I4LQ]CJ
rechnung ⏎	O=D8a??
rechnungsbetrag	pEH=>?C
rechnungsbetrag ¤	oJLB7@I
rechnungsdatum	RC8=aGD
rechnungsdatum :	ZH@GYMH
rechnungsdatum ⏎	FI?KbLJ
recht	TL:a?HX
rechtsschutz	9IeGQM9
rechtzeitig	]e;;OA;
reciba	ELPUaL=
reciba un	ELPUaL=
recibida	^R;BVMD
recibido	MMLDaD.
recibimo	DFF8WE]
recibimo su	<NRBbK<
recibir	Y=RA;]G
recibirá	8SJU8Ga
recibo	I9FOl>C
recibo .	CYJI]J?
recibo de	I=G^R@Q
recibo se	O?ML^LA
recibo ⏎	G=9@iH:
recibí	6OQZZB2
recipient	7aGL=<L
reckon	f;H7ST7
reclamar	aLGIKNH
reclamo	YNRV;L@
recommandé	S9VHaH=
recommandée	M:hJOL;
recommend	1m?<W=2
reconduction	53oHWC-
reconduction .	?TBMaJ;
reconduction de	R=aMDK@
reconduction tacite	AAhNFLI
reconduire	L<aOMOI
reconduit	O4f=8?X
reconduit .	V8^D=DR
reconduit pour	E6nLJL>
reconduit sauf	?:UGIJZ
reconduite	ENcMIK?
reconexión	dLLKAMD
record	0j>KDQR
record .	2IMZ_AN
record date	?JOe@LC
record for	AaHR[M>
record of	@DIYHIa
record show	CRM64[_
record ⏎	Ho;8C@6
recordamo	NWP=TKH
recordatorio	TVMM>KS
recour	aIBY>ME
recouvrement	TDDTZH<
recouvrement ⏎	TI@M]MJ
recover	?<DadC7
recovery	^EXa6B5
recuerde	M>UGaJB
recuerdo	WOMJVM:
recupero	gDHG@JA
recurso	MU:DaFQ
recycl	<LcG<YR
red	BX8V^EA
redeem	-d=.Ph1
redevance	aVUE6I=
reds	8@I@AcV
reduc	a9TFAaC
reducción	lBIG=JA
reed	3EWYdLF
ref	F?GA[>d
ref .	_YLM7HD
ref :	DONAIRa
ref ⏎	L1HVRA[
refer	aCK=ZG9
reference	F@:HDKo
reference .	WUB;cB-
reference :	74D=3^p
reference to	]SF@?IR
referencia	LV=U9Ka
referr to	MaHLJM?
refill	8S?8a8]
reflect	P>E]UE8
refresher	Ua?G?<G
refund	+3A~BBK
refund .	>a85^<P
refund for	CHUaFEG
refund of	34EEabM
refund to	>DLg:E@
refund ¤	=;CjKB?
refund ⏎	>CMcOFA
refundable	P?NKcT5
refundable .	G=L@fCB
refundable deposit	aXKCKJB
refuse	RXa<W@*
refuse r	SLNEWL=
refusée	d[;GEH:
reg	VO>SRJF
reg .	PNF=ERX
regalo	,y750K5
regard	RMFNa??
regard ⏎	9THCaOP
regd	R_NMML=
regd .	R_NMML=
regel	ZNWM@LC
regional medical	fIMT@N9
regione	?YRaGJ<
register	9a3AM;f
register for	^aJFEB@
register in	=GNHMLe
register of	CFNJIKa
register office	>WRHGGZ
register to	EfBK>V?
register ⏎	?RDST@W
registrar	ECPCQDa
registration	Sn/2HM;
registration :	U:MMHLY
registration renewal	eD=FYD8
registration ⏎	=^HGMEQ
registrato	6g?CTJ5
registrato il	:jBE<L>
registry	T3CA_8b
registry ⏎	UNM;ZBH
reglamento	bFMNBOI
rego	cN<@W<4
regola	Ib>COJ>
regolamento	JaHK>MT
regolarmente	FHMKaOJ
regret	YG<ZSGA
regular	:WI^aI:
regularización	AIFaTMJ
rehearsal	H/>66^g
reihe	1XZ=TEC
reihe nr	:TPCXKI
reis	9UO@=aK
reiseversicherung	QZLE?D@
reisverzeker	FS]6A[6
rejeté	gIEI@MJ
reken	S7@mV0(
reken .	2Y<fLCL
reken van	P=fFAJD
rekenen	_6M=CCV
rekenen we	S=SISKS
relation	S9VOOTJ
releas	472ap74
releas .	AAB[fJ3
releas on	C9IYXEM
releas to	KOH_?IB
release	Q2GYB^F
relevé	21AGb1i
relevé de	J;;K,Cj
relevé du	cJJ:IKD
relief	1WJeHUE
remain	gYG%MA=
remain balance	gDMCCFA
remain in	PbEH;HG
remain unpaid	cAJI>LD
remain ¤	aWA1@<7
remainder	VNKB@^5
remark	EcJJIFB
remboursement	NO9h/V/
remboursé	/RHhCU6
remedio	>LYIXMQ
remember	bVS=26F
remember the	_[BF??8
remercion	aOJBO@9
remercion de	gBNDFA?
remettre	p8>=1CT
remi	=AK[aWG
remi en	G=XCS]H
remind	aQW:;@C
remind you	[WY>?H8
reminder	aYD<O9D
reminder .	TcRF3EJ
reminder :	X@J@AK^
reminder dated	<MOEeMH
reminder notice	dMONAOK
reminder that	@ZGCcF6
reminder ⏎	d_>?5DB
remise	PBQNAAa
remit	o@K<IEB
remit by	gLOAAMJ
remitt	A?G[a@8
remittance	:;Jl5VI
remittance advice	1JNn8KG
remov	SOJ>cD.
removal	a=I?>a;
remove	BiHJEE8
remplacement	U@XI7<a
rendez	ZKH;2<]
rendez vous	ZKH;2<]
rendre	F>;PF2h
rendre le	TC?<;9c
rendu	KCITA;a
renew	@Id4M4_
renew .	FDT=_@K
renew :	KLWO8HT
renew and	ZV=JVF/
renew at	<hTLD@6
renew automatically	4?lDMBP
renew before	=^?NBZ=
renew by	eS=@@:J
renew every	VC<C@Gg
renew for	+3oFQ:S
renew in	MGQA5Ca
renew is	Ep=L<C4
renew it	GOf<LDE
renew on	O0a26P_
renew online	3aBBAJW
renew please	^5[MHFA
renew the	<WbL?JD
renew unles	?@bK@IJ
renew your	4Y>DVBX
renew ⏎	DU<MaE4
renewal	LYi8Q23
renewal .	LBnI:F2
renewal :	RmM=FE%
renewal date	.eR@GFQ
renewal for	IJ:HbC;
renewal is	[WAK4GV
renewal notice	Xb<FPH+
renewal of	R?dF7BQ
renewal on	QWF>ZH?
renewal premium	VR=EXH=
renewal ⏎	h?YA7@>
renouveler	BX[G?C4
renouvelle	FAVS;FU
renouvelle le	JKcNMOD
renouvellement	5Qa>0=M
renouvelé	QLW[6>5
renovación	"Qm>3<;
renovación :	2HhF=E>
renovación automática	7ChKBF9
renovación de	<RTGIHQ
renovado	a;B86?^
renovado por	:?lHEMD
renovar	TX8DNCZ
renovarlo	KTUB<JQ
rent	s5=GG3T
rent .	MSVA9IT
rent :	9^CFVKP
rent account	V6ASFHS
rent demand	g?KFAJA
rent for	b3C6U@F
rent is	wII5'CJ
rent of	QL@8g=)
rent receipt	?EMAWLU
rent stay	82QBAIm
rent ¤	dY81N;=
rent ⏎	JNPB=G_
renta	7OX@WIX
rental	YINPY8;
rental agreement	@ED;XKa
rental of	OaPFFJ>
rental ⏎	g=XF7I?
rente	N0?k9P1
renter	8eE@<YF
renueva	7=eBLAQ
renueva por	?EgKKL;
renueva solo	8ShI6I5
renvoyez	KaGH9Z:
renvoyez nous	I_JK<WC
reopen	1PY=NY^
reopen on	6VZCSVM
rep	dFKN8BQ
repa	_HQ9RQ9
repa x	aJNDBJM
repaid	O;GCXGX
repair	@SEN5Me
repair .	<PQDDaN
reparación	Ja:B:CW
repart	7;qGPI1
repart pour	<(wITI6
repartira	?ENGLGa
repay	Y2EJa:E
repayment	sB6/GE;
repayment of	p@F=5D7
repeat	?UDA5O^
replac	lJN771V
replac the	U4EETDc
replace	JQY8-[Q
replacement	aOLL@/O
reply	==TKEeW
reply .	RU:T0TW
reply by	1.]B@Z[
reply to	NF?Ga@V
report	?M44E&v
report to	@GK=GJc
report ⏎	9-GB8Gw
reposición	]<QH=HV
reprend	XV?J1<X
reprend le	YRFL8CV
reprendre	a]AC<K9
reprennent	Q@T>VGV
representative	=VPLJ^D
repri	OaSGCD9
reprise	V6[@U@Q
reprise des	^BRB<FW
republic	IVGH4RV
requerimiento	aKJLGOH
request	A#PGt5Y
request .	<:DSXC[
request for	7BXLR>b
request to	Z<W4c=D
request ⏎	PPOQZM=
requir	@PR[^T5
requir .	4C>WY_I
requir to	UPK>]EI
require	RLbFFJ8
rescue	VPS9Y<?
rescue ⏎	TQaAXC1
reserv	^/C<6S]
reserva	a==BKDU
reservation	^4?W59X
reserve	C8E:Gfa
residence	>MHD=E_
resident	;XAB99l
resident :	IP^E]E5
resident of	?5JABGm
resident park	JcLKDJ=
resident permit	EdLXBJ:
resident ⏎	<=CR;Bj
resident's	OTFCYH;
residente	>eDE?JE
residenti	=aSG=IT
residenti ⏎	GaKMILB
residential	?U9JN?e
residential lease	:a=NKK_
residue	M>@]PHJ
reso	?JT_BML
resolución	DOLaXM>
resourc	>^CI<HW
respect	PSCXTD6
responda	9QYZGIA
respondent	J9J[><^
responsabilité	Q^BC;V<
responsabilité civile	Q^BC;V<
responsibility	PBM:QF]
responsibility .	V9RGAN]
responsibility ¤	OHK@YJN
responsible	]8YVDIQ
respuesta	W@CBDD^
rest	l.DLB7N
rest by	kGJO2G<
resta	O0nIGTI
restano	b3]E:HA
restaurant	K@QW9RY
restbetrag	d=>1Z9?
reste	RS@:a1H
reste dû	E>I6hF<
reste impayée	aLQMBNL
reste ¤	lU933E=
reste à	W#Q,^<S
restent	[VOH<CI
rester	Ja[C9C8
restera	Y[?HUJ>
resterà	DF:HYM_
restez	GgAG9FK
resti	Qa>LIMH
restituito	UR=GGMZ
restmüll	I@EHWIa
resto	qZ74677
restrict	kFIFCL?
restrict street	bJLLIMD
result	>?8M5=u
result in	aPJGEHL
resumen	CaJH=LS
resumen de	F]KH=LU
retail	bK?T8KM
retail park	a<EGGRA
retailer	?5FC@^c
retain	J@FIcKO
retainer	]?^;SE6
retard	_H=SIID
retenue	YCBZAE@
retest	QQKDF=T
retirement	+L@D2>u
retirer	MACGHGa
retiro	U?ZZ9EL
reto	DQa@[@G
retour	6DCbLMY
retrait	Z5a<P?V
retraite	?EHd:EP
retta	k7V;;=7
retta gennaio	d>EEBEK
return	HH<NS;]
return .	HSAKE1c
return by	[P8KM>Q
return for	?DEL]BT
return it	G9@[UHU
return of	5ROWBHa
return this	T3U4<Qa
return to	8X?UX^;
return with	RGIHbK9
return ¤	pHM77B:
return ⏎	CbDGA9L
rev	V@BDZGN
revenu	8@SOFDf
revenue	V4CTJWR
revenue custom	QMMD5L_
revenue service	XBKQ<MT
revenue ⏎	HaKUZG9
review	CLLQD3g
review .	VYHV=HJ
review your	DIOYYL<
revis	D@JZVJU
revisión	^QXB@CJ
revoke	C=DGCJg
revue	ONYGSJ<
reward expir	XDN<R@K
rey	MQ?GZ>Q
reye	]MN;T;K
rezept	7N:8:?e
reçu	@CDJn4G
reçu de	9AJ>iH@
reçu le	QJNE]E;
reçu votre	FX:VWJ1
reçue	;7WAhG=
rhône	H2SS%fS
rhône énergie	M8II'g@
ribera	>UUE_JC
rice	>DWUA?Z
riceve	LH[@XK:
riceverà	;RPa3DR
ricevimento	]I@JRMH
ricevimento della	iJ@K>MJ
ricevuta	>&>?r:S
ricevuta .	M?JaQLD
ricevuta ⏎	AED6iC;
ricevuto	;I8Z]BR
richiamo	hHDJ=NG
richiesta	XLKa,ED
richten	^BVS>IB
ricordiamo	H[JSLW8
ricordiamo che	NYEGQX:
ricorso	eRGH=H?
ride	;WCW5ZI
ridge	O2D2_SM
ridotto	L8;>7<f
riego	QI<FFXW
rien	"Z?WjFS
rien .	8aDBXSO
rien ne	NZ;D]Y6
rien à	"APTo:R
riepilogo	B=aKVNF
riesgo	WE?GXWD
rifacimento	I@YHZKN
right	YSHTC'R
right .	BBT5_>V
right to	][F;:CM
rijden	baBG=J=
rilasciata	5mA@3EI
rilasciato	6eM?:BK
rilasciato il	=NRIAI[
rimborso	G=Jh0HB
rinaldi	MR=U7EY
ring	G]@;=[U
ring .	5NFbGHT
ring before	Md;8AT6
ring to	>C@AWD_
ring us	^WH@;6P
ring you	YF997Z[
rinnova	8M]DOAO
rinnova .	>.aLaM;
rinnova da	LLaIHI3
rinnova per	?>pMHMA
rinnovata	QOS62?X
rinnovato per	O:eKCNC
rinnovo	,Sa=6MR
rinnovo automatico	@/hKPG>
rinnovo tacito	BbJKAKE
rioolheff	bEF@JGI
riparte	F5dIVKC
riscaldamento	dGEIBMB
riscontro	aKHLIOL
rise	XRLOKV1
rise to	bCUFCI?
rise ⏎	8aQLYBC
risposta	91R5CZb
risposta entro	@:G;Ha^
risulta	TF3V^H2
ritardo	]CL_1F@
ritiro	XRE;OXE
riva	[e<:8B8
rive	?CKAeJO
rive ⏎	?CFAeJQ
river	CLQ4B@e
riverside	WTA:RCQ
rivista	CKWKWL<
rivière	MVHO>EV
rm	?KF5dGN
rm ⏎	?KF5dGN
rn	Bg?V;@C
rn ⏎	LiCF?C<
road	BW38LKd
road .	UY>GTDH
road ⏎	IU@PFOU
roadside	9ZSYICF
roadside cover	BEVa<JU
roadside rescue	A]UJMH?
roam	::ZHkFD
roble	R=I<TET
roble ⏎	Q=I=UEU
robo	MWUL@NL
rocco	L?ADXHZ
rochat	WWP@=FJ
rocío	W?Ja:MX
rodari	H=GBaKK
rodrigo	ZSUM@NA
rogamo	pJN5,A9
rogamo que	mIGJ7NH
roger	PRCa7B9
rois	G@@@;Wa
roll	E@pJHGD
roll on	ABeHFGL
roll over	(JiVUN(
roll ⏎	RXKY@P=
roma	3JK7VEg
roman	:<D<ZYT
ron	?:VPWVT
rond	1RMmA9J
rond januari	B_?_2AH
roof	NF?A,c^
roof .	dGS=O9D
roof ¤	~HNF"Z>
roof ⏎	LWGS=_A
room	JY:@HEW
room .	JaUBFCE
room ⏎	?F@HhD@
rosalind	4gYUT96
rosalinda	BbHI?@L
rosario ⏎	OQRSQF;
rose	V=Q8RRS
rosenmontag	KOTC=EY
rosenmontag .	NRLD?E[
rota	1F8:TJj
rotterdam	A>HHHcC
round	UZLSJQ2
roussel	QJ@Q(b1
roussel ⏎	TVK@?X@
route	G=QG6a^
route .	I>XZ>X@
router	KRH>^=J
rover	9JD_Z?I
row	ObKBZ1=
row f	aWEBN@8
row k	1a<Ec@J
row ⏎	R]HT4@I
rowan	Mb>;87R
rowe	@aJ?ILU
roy	Q=YAMVR
royal	ORU<]@D
rp	@aC;XBC
rp ⏎	DTJ=ZEJ
rr	?>Q<B;e
rs	~.6Z?L"
rs .	u<8VBC.
rs ⏎	j=LU@F:
rt	aa8SH=6
rt ⏎	Ya>E;B@
rubén	Ff7BKCY
rue	/QC<MXh
rue des	7RHKFQd
rue du	MR?@TTT
rueda	E^TCYF7
rufen	4_Pa6AJ
rufen sie	4_Pa6AJ
rufnummer	JU@K[J=
rugby	HM=IaT?
rule	cWb/81@
rule .	YUb@LE3
run	M:L[=C^
run out	FLDa-A[
runn	8a<aGIX
runs	HcX4M<C
runs for	NR_JJO:
runs from	]M;;[4U
runs out	)~C7?G-
runs through	IZEHaL=
runs to	A=b9UUU
runs until	N>fGOAM
runs up	SaONDM@
rupe	6OJP[FT
rupe twenty	EWKMaM?
rural	Y7TKC>a
rush	QREB@<Z
rut	e?RAHK?
ruth	=VCSVMP
räumen	aZKBEH?
règlement	lDJ,Q<1
règlement :	dJUM>MH
réception	MKW?ZHH
réception de	CSJAdJ9
réduction	:ISBU]@
réf	PSI?V@R
réf .	PSI?V@R
référence	LDOH=Kb
régie des	G>PZZE:
régler	~.;'@I8
régler avant	j;H=H;:
régler cette	aLH<?FY
régler par	iJD@CIL
régler pour	hEHD<IG
réglez	]=43.b;
réglé	UR?CUP>
réglé par	4Z>=iH@
réglée	DNF@jH=
réjean	SaVIAJ@
réparation	eZQ83FB
répondre	PON@]L>
réponse	I2;<Lfa
réseau	TKI?OCa
réservée	QJJIEaB
résident	Jf=G?GJ
résiliation	?5a=J7_
résiliation .	;]IGIKS
résiliation avant	DAeNJKH
résilier	72[EMH[
résiliez	;=nI;=7
résilié	q.*R[:*
résilié .	n?6>C>?
résultat	5a;[=P>
résultat :	;^AaB><
réunion	:AOFQGa
révision	D8WBH>_
río	BR^B5]K
ríos	=RK[ENT
rückgabe	;2FLNCe
rückseite	]UEGMK@
rückstand	r;597F?
s a	eJG@<IR
s d	^MK?VC1
s l	CQ@ZFTU
s n	PTIUTK>
s p	V/IMRUM
s r	;TURIYL
s v	=YAGAJ[
s ¤	VNHT[&?
s ⏎	W8JHRRM
s'achève	CaXF?J:
s'achève le	CaXF?J:
s'arrête	6iNB9E4
s'arrête le	?[TFAG<
s'il	m@OB;D?
s'élève	Y=GP[G6
s'élève à	Y=GP[G6
sa ⏎	aRTNKG1
sabato	LF[6LYJ
sabato febbraio	DKW>NZI
sabato gennaio	O:;BWUX
sacco	h9IP7=;
sache	bBVGDMC
sad	N6Z=ZDL
safe	7SJYg;9
safe .	C2JShDD
safety	;q=4.II
safety record	<xBAAF'
sage	P@FRUHR
sagen	RKZA@BM
sagt	F3d@^D1
sahyadri	9VI[N@O
sai	S:RB]I;
said	uG,=S#.
said .	W?GSXC5
said no	cTJH?LA
said you'd	Ma@BN?=
sail	I[V4AaI
saint	SC>5UJ_
saint aubin	bDFDFJR
sainte	=OB:]@]
saisie	T<DD[FH
saison	TXTE.:P
saison ⏎	bPHIDLA
sala	KNJ8P8_
salaire	;GIk;J@
salaire brut	BKMbDMG
salari	9>E]@GU
salario	?CIg=EB
salario base	CFKbEIE
salary	<=<k=:a
salary on	P<IaMI5
salary ⏎	<DLWCI]
saldare	nDC8F?;
saldare entro	kGGB8FA
saldata	9ZLDcLG
saldato	L@I[TK>
saldo	>8,BT(w
saldo .	BcB@JL=
saldo :	HAI9fJ6
saldo a	4PK_/?c
saldo ¤	U;J3aC>
saldo ⏎	M8E;3>f
sale	<:KY=x8
sale .	UHRX>?A
sale el	N?Y]=F;
sale of	L?Dd:CP
sale tax	>>JL^<U
sale ⏎	J6C7DbS
salida	Q:BaRAD
salina	B]K?;JV
salle	76YIL^X
salle de	=KaKEa9
salle des	D=_GEHS
salon	RE@Q7WO
salt	1TPI0Nj
salt path	<CMI@If
salt road	BOK<AV[
salud	6=L^TAb
salud ⏎	;CVKaLW
saludo	LPSUVC>
saludo .	CMD[]J?
saludo cordial	>BYLQNW
saludo ⏎	XU]BII,
salut	XHP;^:D
salutation	MHT@WHR
saluti	_>RBYDC
saluto	3SVZ8GN
saluto ⏎	>OUJBMW
salvatore	EX?WYLC
salvo	:"UEXRb
salvo aviso	@:QNIL]
salvo disdetta	M5JL@J_
salvo que	L9ZHMIQ
salón	N:@TF_2
sam	L<GG:=g
same	LJ_CJ8U
same .	<LDUKIa
same account	X8Db6IS
same as	9Xh>RB.
same day	_b@=P@2
same term	CDQJINb
samedi	D4M:SSa
samedi janvier	F9HCZWT
samedi mars	JF[MWM@
samen	i096X:F
samen ¤	^7=:X==
samira	NYLK=FO
sample	R<IF@]M
samstag	G?C:S_T
samstag .	>EaHFQX
samt	SA[YEH?
san	a+9JI2b
san isidro	A@DZ@FY
san rocco	L?ADXHZ
sander	M7@SF>d
sandoval	X=F[SF;
sandra	c8a:K?8
sanitaria	INDM6Ca
sankt	YX4S/=O
sanne	LYMEG;S
sanne ⏎	S[OVAK<
sans	UIN6PSL
sans autre	fCGKEM?
sans engagement	9;OQM]U
sans frai	A-W6FWY
sans nouvell	;JiLCH:
sans objet	8BJJiMC
santa	MDBOa8M
santé	AO=QWWM
sanz	@PBYPLU
sanzione	i7E@5GQ
saoirse	YH>:XVD
saranno	HK;FPJa
sarl	GBNaXI@
sarl ⏎	=IQaSNF
sarà	RL;aJAR
sat	DBQCFEi
sat feb	O5Pa79Z
sat jan	P3AV/Ka
sat january	7CTU9WZ
sat th	BTcMDF?
satisfi	PNLC_H;
saturday	F0TNNaV
saturday .	K=NG?[U
saturday december	f5BM;7O
saturday february	07Z@BSg
saturday january	=AMPSSX
saturday march	PI^AAb2
satz	Af8DPDE
satzung	TZEEQI?
sauer	N>D^I:;
sauer ⏎	N<FZL=>
sauf	R%aL4LQ
sauf congé	C;iHKK:
sauf erreur	mB>K>JC
sauf résiliation	<<FK@Gd
sauf si	BDaYEK?
save	5>C,B{5
save %	A;FFCi9
save a	K@GANd>
save ¤	I?KALa?
saved	2PFXUSJ
saver	%hQN-7a
saver ⏎	>WZTFKH
saving	=G@P;Zd
saving account	?ALVYLP
saving bank	Y]<N:BH
saving ⏎	5a:O<NY
saw	>WWCaID
say	<VdSFLB
say so	:[VZ9>O
say that	<HCSeCD
say yes	F=IJJg<
says	^;ETD%a
sc	ILK<A9j
sc ⏎	LVSD6E]
scade	WTK5VF3
scade il	GTM:]M@
scadenza	VhO2F74
scadenza .	<WcDUF>
scadenza :	aa73;94
scadenza del	=?aMYMF
scadenza importo	VDGT5YK
scadenza ⏎	XHN3Y;9
scaduta	WR8HaLD
scaduta il	RC=IaMG
scaduto	dCGLBMH
scaffold	-7J==[k
scala	?PBA9Ef
scala b	R<@HCKd
scan	FA9Q(Uh
scan is	AINIAMa
scelto il	V_FL=JG
schade	:TJN_AI
schade dass	KO9U]G8
schaden	=:JdTIQ
schaden nr	?<Fe;IS
schalter	T7C?aCS
schedul	94EEp/U
schedul for	G<HOW;[
schedule	QeLV%0E
schedule of	TPMXA@9
schedule ⏎	SlFN#A<
schein	Z[?E:FB
scheme	LETU=RN
scheme .	D[b@;F8
scheme ⏎	J7TbO;I
schicken	AK^7CH_
schicken wir	:4c<>Jd
schließt	B^@F@_=
schlus	4dL?6>Z
schlüssel	3mS7SB*
schnee	CGRGQEa
school	N7?CLIh
school :	:AaFXGT
school fees	aILATG:
school office	g=I5[@F
school ⏎	Z>I9S)^
schreiben	]@V@aB9
schreiben vom	R=IIbM=
schreiben wurde	S<UJTLU
schreibt	YTUFAL?
schreinerei	aGJ4TDS
schriftelijk	J4jUJL:
schriftlich	I+gJ7@U
schrijven	/SP=nA?
schrijven dit	J^K8OKC
schuldig	dFSD>I@
schule	U[;C?MU
schulgeld	kG?ABF<
schuljahr	TSUCPE7
schutz	J_OCUB6
schuur	;XIJ@JY
schäden	Ma@X=E>
schön	OOBRY>N
schön dass	X?TCQGG
schüler	bBLMHN@
schülerin	cERHCGC
schülerin :	cERHCGC
sci	ZHGB<AY
science	ZAF;:<a
scolaire	_YB7O=G
scolaire ⏎	[aE9LBE
scolarité	_?EJRMQ
sconto	NGA=dQF
scor	NaG8CDT
scorso	MHaNDNC
scout	cFP>T;@
scout ⏎	eDHHEDA
scratch	^J6VV6.
screen	GT8VTIN
scritta	]SNM:MD
scritto	Q7IGcH;
scrive	KPXGUJ9
scuola	SEIFP6X
scuola dell'infanzia	R>=UED_
se	GOYON@M
se acaba	RaOHEF<
se aprobó	WFAIZL:
se carga	?AbIaMA
se cargará	NEVAZF9
se entenderá	?FkJENE
se entiende	Z=_MCL?
se entrega	>RL_JLC
se extingue	Wf6LAM@
se ha	c:1SRBa
se il	_FNRKI7
se invece	A5nKDKC
se la	Y^8[,>J
se le	Z7=<aEX
se lo	/VFVXWY
se no	];_K:J=
se non	IObF(SB
se poursuit	M?]KUNH
se prorroga	KNfIIJ<
se puede	UaDFAK<
se queda	OWV8MDR
se renouvelle	HHQT<GV
se renueva	8?bBLAR
se te	W^?>?C?
se terminant	;AHMfI;
se termine	:Wd?SE,
sea	:AN:YYR
sea view	=CEDQK[
seal	<?MGb>b
search	C2B;5]h
season	4Sk'X[9
season .	[GY<XM1
season on	=PLD[>S
season park	>OZHXE<
season ticket	:Yc@_0*
season ⏎	KTHCK:a
seat	TEU7RYH
seat and	ZRYCO??
seat for	[7Z<J>X
seat ⏎	6RRCFUX
sech	VTa;9D?
sech monate	LcHIEM=
sech wochen	FKgBEGF
second	t#NX.PF
second half	l;ATJB&
second payment	pJM8=J=
second year	;L]UFEN
seconda	Z,5?WTX
seconda rata	[87AVFU
secondary	[3F?H;X
secondo	SP^KCL8
secret	?TA=AbL
secretario	IDKBaH?
secretary	XTL24<Z
secrétariat	UATP>GS
secteur	<eGC;FK
section	_MC;Z0J
section ⏎	dD><R2N
security	1^MSRSF
security deposit	<[GSd?-
sede	M9NNOG_
see	FV7KePA
see it	OGDkD;7
see the	Q?9OT]L
see us	LVNBW?N
see you	AXF?iL;
see your	RdI;MFD
see ⏎	CPS@^BN
seed	,D^gBPM
seen	FC<I=Uh
seen :	eAKD?IQ
segreteria	]QaC;D1
segreteria .	e?=LLMF
seguimo	;QdJFLK
seguir	J]F;c<&
seguito	EH]U>LU
segunda	JZT?DO<
segundo	k;8I?PN
seguridad	D8=aOZ<
seguridad social	=BKeAEE
seguro	VG]*ITH
seguro de	TY[E1B7
seguro del	aTLN;OF
seguro la	ZM9DWJ;
seguro se	a?JGXF<
seguro ⏎	L^XF7IC
según	J6X[VI7
sehr	B]@YQCK
sehr geehrte	;OJZWLJ
sehr geehrter	VX?OK:M
sei	V9ZVH9O
sei denn	[HYLHM=
sei mesi	_6K[IJ@
seid	X?X@PFB
sein	u-T9E84
sein .	j5aB';=
seine	EbPKGM<
seis	<Wa>NNC
seis mese	;U^@NP>
seit	NIFM>Ac
seit .	OSER;:Z
seit dem	7CHYTVV
seizoen	ZG[GGF@
sekretariat	I9_[BKE
selbst	QZA8=TW
selbst .	HZE<7XS
selbstbeteiligung	H@Sa>LA
selbstverständlich	=X]GZJ7
select	D:@;:o4
select for	ADK@Ae?
self	Q:@?RJa
self assessment	TLMM>JV
self storage	_7B>_CF
sell	6WBB9_S
sell the	;bF=QHS
sell you	:TE[=?R
seller	,UBdG3_
selon	?HRaPLF
semain	IPbKKJ@
semaine	FCXJ?A^
semana	C^[AG;L
semester	aG<G4@Z
semestre	Z.d:YC(
semestre ⏎	hGFD>LE
sempre	GNTNaB1
send a	AaAJQRH
send an	E=SJ[LR
send back	K@=^XHR
send by	KIQO9ZO
send in	<5Z=e>R
send it	I@HRKXU
send this	YFKL8KW
send us	_*TAB?d
send you	<ARd2VZ
sender	LLI28_T
sender .	Z=L8BWO
senior	F]7E@ST
sent	Y;UKU8R
sent :	GGbGCHN
sent back	[XOBAF=
sent by	ECLfEJ@
sent it	GYHRaD6
sent to	?6ROY;_
senza	V[G=MIF
sep	QgB9A6E
sep ⏎	LbLMJN@
sepa	>9P9rD:
sepa lastschrift	4ILKlMN
sepa lastschriftmandat	eNNL=NM
sepa mandat	aC@;ZH<
sept	>R?JZ<]
september	QJXQ/2a
september .	<V[_<4Q
september and	T:_A@LW
september to	N<HFWTV
september ¤	]4EZ%<H
september ⏎	>[I%N>]
septembre	YTD:V@G
septiembre	Q8[D>KZ
ser	;PKVUBZ
sera	K7O_CNZ
sera coupée	NEED?Fb
sera pas	<L/GY<a
sera prélevé	=OQ:eK?
sera reconduit	@%lG>JZ
sera remi	?IRHI^Z
sera renouvelé	;:nHCKB
sera résilié	s<3<H@9
serai	QK>EQC[
serena	OQPBZG?
serial	MjI@23F
serial ⏎	GYKE>=Y
serie	>l@E;C9
seront	KAIZ<UW
seront plus	IbALSK=
serrure	MVJHZJ<
serv	?P]:3F^
serv .	G<HADDe
serve	NZM@=UM
serve più	EaSG9H9
server	E<VLWHa
servic	3fMDID]
servic on	?gFR8KC
servic ⏎	:a<WGRP
service	FkC?AAZ
service .	P7U9D]Y
service :	COR7RS[
service addres	kOOL:P@
service charg	cKOJDOD
service charge	k3>2DAW
service client	OBYH6Ha
service des	@aKaMG7
service description	^JMVDN=
service due	2oB>8F=
service is	CSZMWL;
service on	U@GS7>_
service will	JEHHhK5
service ¤	HTMXVL>
service ⏎	HW:LJEU
servicekosten	iFLB;KH
servicio	AZLSO>S
servicio de	@aRNQFN
servizi	LYL=]G9
servizio	LUH@_>J
servono	OTMJYJ9
será el	=OKTKIa
serán	eJDG=MI
ses	S-P?HT_
session	iVFD4+G
session ⏎	cCJI@DK
set	Q/H:IXe
set for	W5]@IPO
set up	j@+-NPS
sets	I4Dm1PE
settembre .	HJ]C8Ja
settembre e	R?QW8L]
settimana	N-_<L@W
settimane	BFkYI>E
settimane .	4Saa;HP
setting	Z5]KMF;
settl	P97MtC"
settl .	EEOAfJ:
settl by	l:?5MC7
settl on	bJJKDJE
settl the	9GGVaH?
settle	~)8<5D;
settle by	cBGBRG9
settle it	p;BK:L<
settle up	p8F?>=;
settlement	Z=Bb>O4
settlement administrator	TMMX=H@
settlement ⏎	;TLaMIL
setzen	qAB<9IC
setzen ihnen	hE>MFNJ
setzt	EAgLIN?
setzt sich	EAgLIN?
seul	Y]G@GSD
seul .	Xg7KDLC
seven	NMBL?XT
seven year	J_R?>W5
severn	G8D>_Ea
sevilla	a=QFELC
sewer	jJLF?H>
sewerage	hCMFIK>
sex m	MaOOMMB
sex sexe	MaONNO@
sexe	MaONNO@
señor	XMa?II3
señor nuestro	USWJ>OG
señora	K?ZUZT5
señora ⏎	<CZX?KX
sg	BHM?X@]
sgd	[8DNY:?
shall	XeR^540
shall be	FLSj>>B
shall not	Qa:LDJT
shall pay	aQQ:FHG
shanti	Y8AESJY
shar	A>7q"QD
share	a%Mo81#
share is	RDFWQD?
share of	WDHaCD1
share ¤	qCH@4G8
sharp	Z<DEBAY
shaw	HWIZ6@X
shaz	XEQX<9O
she	@VNNNFU
she is	=eDA;FP
she'll	KJ?4d:K
she's	aXZ6M?5
shed	/bUQU9H
shed ⏎	JaQ:;BN
sheet	J:;8?)x
sheet ⏎	;>GA8Hn
sheila	SNGJ<J[
shelf	>SHTc>6
sheriff	NIM^DJ?
shift	Ja=E7TL
shipp	YPHW2T=
shire	aCDZBR6
shire of	j;GV<C9
shirt	a>EKZ@.
shoe	F1V]KPU
shop	OjEK;Q:
shop .	NgA65]/
shop ⏎	2WDYWBM
shopp	ARBRaK2
shopper	MQGX:RP
short	J?IZ@:d
short .	[KU<@BP
short sleev	:9KHDAm
shortfall	c=H:@GP
shorthold	?]GHIMM
shorthold tenancy	?]GHIMM
shot	>jJ=E<E
should	@D>mB<U
should a	LYI=aDD
should arrive	=HMcCJQ
should be	64HjN0^
should have	cJ@D0:S
should the	BQX]IJ=
should we	:X@OB>a
should you	VPWO>X4
shout	>TQ>L:a
shout if	=[VKNIS
show	;R:QF_R
show it	:cYDXH4
show on	U1Gq,8/
show that	RHNFa>M
show the	BCJGUHc
show this	9:S@Dh>
show up	9IWcSA:
show you	K4D4VYV
show your	@VI:QPU
shown	X;E7aKP
showroom	A[IFJZ@
shri	MH@^RBH
shut	XCVNI1W
shut for	^LRWBG?
shut on	N>WDGG]
si	PIcJGDE
si el	]PNU<I:
si intende	EKbLFMF
si la	XSSH8LN
si le	<]UKFY>
si ninguna	G?fMMOK
si no	^=g;&DJ
si nous	N=bH<LB
si paga	c5G<FFY
si prega	[?VWBKA
si può	VSZE@L9
si quiere	RbDEDJ;
si rinnova	:BbDPDP
si se	Y]CFAM>
si su	J>BE^L[
si te	@PFCaZ=
si votre	A^RWGL=
si vous	DAj>MNF
si ya	dMTG7J>
si è	U;8TSI]
siamo	JASM-ZX
sich	J?X;EBa
sich bitte	WK@HFKV
sich der	H8rIBF1
sich die	Z=UGDMS
sich ihre	QEdKAM<
sich jeweil	a?VKOL>
sich nicht	6h9A3Ea
sich um	D+eI@KN
sich verlängert	VF<IFK]
sich wenn	D<FNKK_
sicher	T4GADGc
sicurezza	:SXM[LF
side	=I?H6Hp
sido	MU0TS]<
sie	PJXP=MQ
sie am	dN=CT@B
sie an	UaLS;F7
sie auf	[<PLTNF
sie bei	Pa5KFHQ
sie bis	8?fX"YH
sie bitte	E^PL6AT
sie brauchen	1MXHaFI
sie das	IV]HWG2
sie den	iLI@&>X
sie die	]7^4=[B
sie erhalten	36An.Z5
sie es	WcQI=K5
sie für	QST?;HV
sie haben	S>RVDXA
sie ihre	;GG=B^Y
sie im	8]LYDX9
sie in	aHCP@IA
sie ist	RL=ONE]
sie mir	bNK4EIN
sie mit	EPTBB]8
sie müssen	5DE[aHV
sie nicht	/9hRaAR
sie noch	=RB[7UW
sie rechtzeitig	Tf<I?J:
sie sich	G_I0KAT
sie sie	MWYA;LW
sie sind	D7P:VEa
sie so	;B[bDIF
sie spätesten	f[?3CKD
sie uns	NMPI>LX
sie weiter	Z^IK=J;
sie ¤	l>CH=??
siempre .	H@KWVJX
sierra	>4_X6F^
siete	7>eLaLE
siete días	@HcONOM
siew	@TaT=EM
sig	SAH@ZU>
sig .	];NLYK1
sig ra	GLK<WXN
sign	0RTHCQf
sign .	DTbQL<I
sign and	OLAAEAe
sign by	'M=S7Yd
sign for	QADa;;U
sign on	]1VQRQC
sign the	F_?K6B]
sign up	>FO@Lo*
signature .	Y6H<MDe
signature :	01OaB]]
signor	;aLbEAD
signor ⏎	<a<WYO@
signora	g-VNOD8
signora bernasconi	U;KKaNA
signora ⏎	R6dIOMB
signore	9G;CgJX
signore ⏎	=L<GgNE
signé	WIS>LLR
signé le	aK8ER@S
sigu	4Wd<>=1
sigue	;CYKbLL
siguient	aNJITL<
siguiente	G(lMXA:
siguiente .	N?gIBF8
siguiente :	U?QNENX
silver	<K<XCQa
silver ⏎	CRI>A]J
sim	:aM6ZZ%
sim only	@THL^FC
simon	Hg6>C5[
simon rawcliffe	C_K<;Ga
simple	O6_A6W[
simply	6J];PA[
simply carri	C6iNBNW
sin	YU@8MQQ
sin costo	7KWHSLX
sin efecto	RQ<=aMA
since	R[J;2=^
since .	YQTE;KN
since january	@9E@QFj
since march	@ZTLJKM
since november	SWA==AV
since september	G:GIJMj
since the	YaPK>FC
since you	Q]PIVK(
since ⏎	K9OD@@j
sincerely	WCaEICR
sincerely ⏎	CEbKRFU
sind	UCUE<C_
sind .	_0A;8>b
sind bis	bCK=DHX
sind januari	@9VKHI_
sind noch	dR8D3HY
sind wir	Y;WE?IT
sind ¤	YI>[CGE
sing	MLTD:TX
singapore	9;DK?Rk
singapore ⏎	8;GPHBf
singer	e?BD@<S
singh	;TMAAGf
single	HY10e=M
single person	EDMFcIC
siniestro	=bLT9GN
sinistre	<R[NVMB
sinistro	7>QRcJD
sink	bGM=KID
sink fund	eDK?DK@
sinon	^PR1-_.
sinon on	M=cKGKH
sint	AU<Dc;N
siobhan	PHSa3DV
sir	QeLJD^*
sir ⏎	?ZUVRH@
sister	GG7X_;O
sit	YSNATL.
site	DUUG-VV
siti	@UKYCLQ
sitt	dTT2AU0
situation	bX:HPJ6
six	KGkX+QG
six .	_8Ja=S;
six mois	H2rJCH8
six month	0Xab8KN
six semain	SPaIEL;
sixty	K/aAaHT
sixty days	Y2cGFLO
size	B[MY7QK
sk	[EL<KEa
ski	VTI74VP
skip	c._0KR1
skip the	IE^AaB;
skoda	AhGJAH7
skonto	sDF::6B
skylark	Y[IF=FV
sl	@OJCTB[
sleep	ECS1IbO
sleev	:9KHDAm
sleutel	?bQ?;CL
sligo	USI?QX@
slip below	IZWH=GL
slip by	+;X=C=q
slipp	cRB94QG
slipper	5PABD[_
slot	BTa45Ja
slot .	M@HACWa
sluiten	WLR:J<R
sluiten wij	aAB>;>V
slx	LhCIDF=
slx b	LhCIDF=
small	QG>cFRB
smart	Y4O<QGa
smedt	VVTG@IH
smile	_8G:.>c
sms	F4RJYUa
sms .	I0P?WV[
smt	@7DNPDi
smt .	I:DPREb
sn	JOHJ=Ka
snap	bKLARN2
sneek	WOHO:VL
so	_R@ZQ5G
so .	VK?R38[
so by	6NUbC>P
so can	k@G>=@<
so do	OWH@[S=
so don't	f=R@:FP
so far	k6G?<BT
so i	YQAZ4X0
so i'm	FFFY[H?
so if	U[VCXB2
so in	I<aKZM=
so it	W[<WG@?
so it's	VMGUTD6
so jan	a@F?UE@
so lange	SaAECI>
so no	2)aYG>f
so please	ZWA2Y>3
so that	aDaJ"7U
so that's	oR@47B9
so the	AV<WY=O
so there	4OSZDAa
so there's	7-W4a7d
so this	WSFNY<5
so we	QJ4T+S_
so we're	EQAMbC8
so we've	SKMN;_:
so you	DZ^-^1I
so you'll	X^CH:H<
so you're	6=S_NIL
so your	FU?LC7c
so ¤	a=JQ5@W
so ⏎	dGHR9BF
sobre	h;Q::GR
soccorso	BbSFBK<
soci	S=_MIN@
socia	=[GETKY
socia :	@QaGYM?
social	4@>y%@Y
social security	=>IV>>d
social ⏎	1J@r6@;
sociale	[0HQaE7
society	?bEJ[;D
society ⏎	<WPQX>M
socio	KJaTN:?
socio :	]]?E5HL
socio ⏎	>cJI[J>
société	SSOK?RO
sock	:1Z6R>g
soep	N=OB3?f
sofa	R.<>DZd
sofern	K2lA?IE
sofern er	JEcMKL2
sofort	RLRY>LH
soft	MTO?YHA
software	]:aH=FL
soggiorno	<TDCPZR
sohn	P[UPK;.
sohn ⏎	GEWWUH@
soin	N:F^KQI
soit	eKKG?9J
soit ¤	aCGTBE@
sol	RTBR=a9
sola	WLX6B@Q
sola .	<E^G;GY
solange	QVGFPa8
solar	3E=N^d3
solar ⏎	8UAJfN9
sold	#=BoQ]Q
sold .	,YDe9ES
sold the	5OU^TO:
sold to	X:VCYBT
solde	G:8PU+c
solde de	TUHY;CC
solde ¤	G;@'Y/e
soldé	HWE=UBT
solicite	B[ZH?IB
solicitor	aLABY8<
solicitor ⏎	U>GPQET
solicitud	:]HZ:JP
solidarity	;5DUZ;^
solito	F:aY=HT
soll	ESTG@JW
sollecito	k=P<EAA
sollte	c?OS6G9
solo	6^X8VEL
solo .	YWZG.I1
solène	E?L<YB_
some	@QTEKCZ
somebody	;Q]KNET
somebody else	VTN?:?V
someone	FZH4E9a
someone else	?f<?UC=
someth	(dWRBHQ
somit	Ag=XCD7
somm	T/YQV=P
somma	a;<e+A2
somme	a.BF^87
somme .	aKKLBFJ
somme de	K@@>dE@
somme sous	bNJICMN
sommer	ER=>>7h
sommersemester	[EHV9H?
sommersemester ⏎	eII?>JC
son	iL@M7;@
son terme	>Z]JEI:
son ¤	lOB97A6
sonntag	80YBBcQ
sonntag .	?=JEI^R
sono	iXF/NP"
sons	dVA@DJL
sons ⏎	mPLD:BD
sonst	HNbF&U@
sont	KV^9UT7
sont pas	V[KJLF:
soon	KL[8_M9
soon .	EYYC[>0
soon as	PFXE<YO
soon ⏎	KAUD_F;
sooner	VPM2>YJ
sorgen	T9H?XFX
sorry	0FFn^4P
sorry !	1PMUhT.
sorry .	OWKUQ<G
sorry for	37BPLBi
sorry to	<[C]S=D
sorry we	j;L;9CV
sort	w8HMB?8
sort code	oDF=8BB
sort it	p6KDFD4
sortie	DR;Nd:N
sosa	;aVGGJE
sospesa	]A>@HL[
sospesa .	dHFFHNJ
sostituito	>FeJRNI
sostituzione	SKI@<SX
sotto	R8>YSBU
souhaitez	>J_LGW5
souhaitez pas	E6pMIB8
soup	8;D=Q>e
source	ACLa@LW
sous	aUHMDZ4
sous jour	X@VMNKF
souscrit	Y]CE4DT
southern	BR:a>YL
soy	_UFOM7/
sozialversicherung	V:Da;D@
sozialversicherung ⏎	>>IbFFD
spa	DbX11NJ
spa ⏎	LYP?<SO
space	H]QBYH,
sparbank	KN=949e
spare	07TSaMa
sparkle	?DJ<dU<
speak	Yb@C>Z4
speak to	]UDF@W8
special	M.7HNiH
special assessment	hBJ3>BU
special levy	YCI?aE8
specialist	A<HUAGa
spectacl	,n1>8<N
speed	X<TEUS@
spend	"S6M"mR
spend it	/ZEb<9R
spend ¤	12C49u9
spent	Av?M55*
sperren	lIDF7GD
sperren wir	hKFF<HF
sperrung	D>IHSK_
spesa	L=FTMI^
spese	v7B7>TF
spese .	eEEKCOC
spese di	d6B8QX8
spett	PJQD8VZ
spett le	PJQD8VZ
spielzeit	F:bLDNV
splatnosti	]8<3Z=/
splatnosti :	J?E?bF:
split	a5Na5D1
split it	e?RHEME
sponsor	]FJ>c>,
sport	Gd;7M]>
sporten	KTBJ]K<
spot	WaH<IAJ
spread	m->/R[(
spread it	n=D=CH;
spread the	FEKDa[9
spring	V@LEJaH
spring .	E]aE6W5
spring number	?XNGAZ@
spring term	a-CJP1L
spring ⏎	T=AL7P[
spät	UFHa?GA
später	<acC<F1
spätesten	_J^X.C4
spätesten .	JNQa?DR
spätesten am	_GaX*A-
spätesten ⏎	^HWI=MH
sq	WR=GBKY
sq ft	ab?KDC6
squad	_=GGZB5
squar	MBI;dG:
square	KBL2oE.
sr	X@;cD<L
sr .	W><dC<L
sra	?=HHb]K
sra .	;>KIc]K
sri	TGE?UNS
srl	WREWHE>
ssa	ZTI97>T
ssa ilaria	Y[KK?GF
ssn	?CJc?FL
st	T;BMV?]
st .	RJETP6L
st february	<;aWZ8U
st half	]HKDTH?
st january	YLSJ>GO
st march	=[XG>XA
st of	_WBA?EF
st part	dCKIIDJ
st payment	VKMKVH9
st wilfrid's	FGJJHJa
st ⏎	NDT:QUW
sta	^TQC4D:
staan	Y0a>S>H
staan .	X8XGNJT
staat	a4Sa>=D
staat .	eC@?OMS
staat er	EESZ@JS
staat het	bHDT>ME
staat klaar	D>REAH^
staat nog	eYJA6@.
staat op	21[aSXD
stad	I^Q;7BR
stadt	R[C6U3J
stadtbücherei	EO/6<>d
stadtwerke	Y-J9_?M
staff	+]?aA*d
staff train	P?VPBIZ
staff ⏎	<WGa7CG
stage	cCB4TCG
stagione	B5iIVKC
stair	*E?M+;u
stairlift	C_?AAa3
stall	E8O-Paa
stamp duty	QAU<5W_
stand	EZJ<d2K
stand .	=<SIHGf
stand :	[QIWAN?
stand order	M9G:a@Q
standard	1pMJO9B
standard rate	=iJJA>:
standard time	AaLJUMD
star	TFT>Y[5
start	;;H@Tac
start .	VKaB5>R
start :	'BMRV4b
start again	O=I8H@f
start date	BFGDaKJ
start jan	8bCESM?
start january	WUIK;7V
start march	C[>;gM1
start of	T]OC9[7
start on	Z(GDF%p
start ⏎	:cKGJBL
stat	?OSLD^O
stat of	M_NNNM?
stata	]B9WSBM
state	HQHNA=^
state of	?MEL[DX
state pension	9>FZBI^
statement	A'HQ=1~
statement .	eBUEEL?
statement as	6DMMSLa
statement date	j5ES2FS
statement for	LREM<A]
statement is	PIOf8NC
statement no	;HUROKZ
statement of	VLJA:>a
statement period	PAK97If
statement will	@:MJTBb
statement ⏎	B/AS"6~
station	8f20QG_
stationnement	<_B8R0Y
stationnement ⏎	8aCAP7X
stato	AZC<LCa
statt	9*TOIcU
statt .	<2TUKVU
statu	299MbaX
statu :	3M<YYa=
statu ⏎	SEL8UF>
stay	BaKAQ?V
stay .	:mHJ?G0
stay as	41OUB>m
stay at	73NU9Gl
stay in	7W]KIVJ
stay on	9]A8hE?
stay open	GGaK<IO
stay the	=5XIUGd
stay where	M4;DVCa
stay with	BbQ>,<Z
stazione	L@ECT^;
std	I5=aV<S
std .	O;>]3=V
steady	LYGQ=ET
steed	RU[KCK9
steel	G>LaXA:
steg	?SZJXN>
steht	S7aa0OA
steigt	7Ed:Q<Z
stellen	TV@?PCR
stellen sie	HhCJHJ9
stellen u	bFANHOI
stellplatz	=ZoA=G&
stempel	7_=AQCP
step	Y/DGCO^
stern	iHM9BED
stesse	E@gOLO@
stesse condizioni	GCdOMO@
steuer	E8ANQ@]
steueramt	[=?ST>5
steueramt ⏎	aBE;QC<
steuern	@CNZVIG
steuernummer	bGHLKHE
steuernummer ⏎	aGHMNHE
sticht	:GPUaDJ
stick	U<C77WY
sticker	RmI9G?%
stijgt	>EhNJOK
still	^ZA0DIR
still be	FD?FaBJ
still got	M]CF>;S
still have	aVR?VE2
still in	]ZR?8<B
still need	=TW@9Cb
still open	mRAA7B2
still owe	OXFZFJ?
still owing	gUMB7HA
still to	XDI;PY8
still unpaid	o>GH:C=
still want	8a7MBE_
stillschweigend	S@bKHO>
stilzwijgend	O:mI7H:
stilzwijgend verlengd	ZHZM?L@
stitch	a9F9RCR
stock	DHBDEkE
stock last	DEMKNaD
stone	V^J?RC4
stop	Pa["YV.
stop .	7RU@TaF
stop at	bW=BL<?
stop it	S3kI>G=
stop on	Mo8+<P@
stop the	K7dKZFJ
stop to	OMLI=]?
stop work	_b.C=>F
stop your	J6aCd<6
stopp	QXE:X9F
stopp the	V:BFPC[
stoppen	VCYCE@Q
stoppen .	Q=EJHKb
stopt	Ik?8TO5
stopt uw	][DA;HD
stopzetten	W9aLIKD
stor ⏎	SaJFNR>
storage	eVK)RE6
storage unit	UVY>RH6
storage ⏎	TD?Aa@F
storm	QJT^9KI
storniert	7FFGqJ5
storno	7MRJiNH
stornorechnung	)JJHiKY
stort	bA@W9H>
storten	p;??CB:
storten tegen	eFIE@KF
story	L@F_>CQ
straat	JH7;;Z]
strada	D@FF?Hf
straight	>J4WcV<
strait	H_E>6FZ
strak	K<[I<YR
strand	;IVP4Ra
strata	a>V8WB3
strata plan	UDD=]D8
straße	T>NP;Fa
street	=?:78eo
street .	B1A>UUg
street ⏎	AY<CYGI
streichen	FK><Ra;
strictly	KBL<TWa
strike	GIFaP=W
string	WVTR9<H
strip	35C<<e]
strom	TXB3L=K
strom ⏎	gBAE7IR
stroom	T6ETJ?[
struck	b:EC>GV
struggl	c?HEET?
stub	DCLT9D_
student	@VC[FUL
student :	M@aFYIJ
student award	V?LNZJE
studenti	IaCGGED
studenti ⏎	IaCGGED
studi	_PKE?BO
studiedag	ND@B:Ie
studio	dSD9LGC
studio dentistico	[OWIAH?
studio legale	h5BC;FV
study	<]F@;DY
stufa	Z?OY?IC
stuff	?TXY>FS
stunden	H>:BaFX
sturen	Za?JFND
stuurden	IJFJaOJ
stuurt	=NYMaJB
style	MSGG[P@
su	a>L^GBK
su abono	LdJ<VD*
su banco	g?IR=JD
su carta	@DaLVKJ
su contrato	XCQ6A<Z
su cuenta	B=2aeD0
su cuota	C;XB[BU
su disposición	@YGLSNU
su favor	2XEl7J<
su pago	X<:<[KS
su póliza	KCaCWI?
su recibo	QZD=RLG
su seguro	d0a>4?2
su servicio	<^DOSLP
su tarjeta	LaA;S?R
su voluntad	G@[OZPK
su ⏎	6HK_AIL
sua	5E<ha5Y
sua richiesta	PKFd6G:
sub	?[MX:ET
subaru	J^EF<IV
sube	J=gMHN?
subito	X@IGXID
subject	G;cLaR?
subject :	J@eLbH3
subject to	R8LS;ZW
submitt	SEAF0Ab
subs	s7?-T*A
subscriber	WYX;S;:
subscription	Y1h#a6I
subscription .	;KD;hCD
subscription will	a?OHWH=
subscription ⏎	XLYH9FQ
subsidy	:FJCkG7
succeed	8aL@aI?
successful	A<JUk:C
successive	C:lOIO?
successive period	FBdOKOD
successive term	JAbOLOG
successivo	]?XEQL@
such	OKHB>Jb
sud	LC[Z?JL
sue	YBGRSR:
sufficient	W>M;[D>
sufficient balance	T?I;]D@
suffit	3RdZUF1
suit	W6L7M-h
suite	MM^Pa?,
suite .	CBbNFSE
suite à	V4KaTF3
suivant	SKZU6V3
suivant :	<UTXBZ:
suivante	?;mJXH9
sul	KEQbM7C
sul conto	K:NaO?<
sul suo	5>AdZF>
sulla	C"hTYSI
sulla carta	?/nY@I<
sum	YGRVUI.
sum assur	7XDWPHS
sum insur	=_YEGK;
sum of	X4I5YZG
sum ¤	V@IK_<6
suma	Q=J8ZD@
suministro	c=TBDDH
suministro ⏎	SE^K?JA
summary	(PP(2=x
summary ⏎	7a>:6Cb
summe	R5<Ke10
summe eur	4@FCo:>
summe ¤	PCI5Z?A
summe ⏎	]BD[-E@
summer	QMQ8QPK
summer .	ORB:[JI
summer term	K+aSM>K
summit	3JI;iVS
summon	Q3C7MS_
summon to	V?HE9XS
summon ⏎	;?JDKDh
sums	J?DVYBR
sun	*#BSF]j
sun jan	I:DZ3Na
sunday	Z+T?Ta@
sunday february	Q>XCBXR
sunday january	Q-RO8YY
sunita	JWD>LDZ
sunny	]DJKMQ9
sunny tour	fMO<AL6
sunrise	GBRFGGc
suo	AQReQG-
suo abbonamento	6aNEOH2
suo carico	[DH>PJF
suo conto	*8KacDK
suo credito	;JLe@JG
superior	8EI@TaX
superior court	?DNGZIX
supervisor	>]KOFHX
supper	I<@M6W^
suppli	N[GB6YK
supplier	E5WZ]?;
supply	bHK5OGL
supply will	a@JDAFW
supply ⏎	dJ@95SD
support	&W[l@V'
support ⏎	R@TXACQ
sur	E@C_I_K
sur la	:a^=HT@
sur le	a5ENOLR
sur les	W?IH?_H
sur présentation	JHI=?d:
sur votre	6VIaU:A
sur ⏎	PFTaC95
surcharge	a@J8[>1
surcharge ¤	LNMF^F?
sure	cLP;Q?7
surgeon	]DM;RIE
surgery	AU<H*,n
surgery :	=SHIE?b
surgery ⏎	ZND=;?Z
surrender	8WOEaI:
survey	>'<*6_l
surveyor	F>XDFXU
sus	BRNL[R9
suscripción	VMa=7>+
suscripción se	X9WFDI7
suspend	a5N;Hb;
suspend .	^<WE@^:
suspendu	M6;GN[]
suspension	XQKH>[<
suspensión	dDIFFKR
suspensión del	bFJIALU
suya	J;NMVN^
sv	B@N]YK<
swap	=J^3[BT
swap it	7[SDEDU
sweep	Ee=4OY9
sweet	KWIcCD8
sweet marisol's	N[J]I;?
swept	WbN3P<6
swim	8bO=a8?
swimm	h7:??3a
switch	"Ua:EaJ
switch off	:cT9BQC
switch to	43P2MiN
sycamore	=Q]@XCO
sydney	ZD;:AUT
syndic	a==P7Ba
syndicat	RBYB;IW
syndicat des	MBZC<IW
system	a?L1_=G
szymanski	SNQ[BF@
sábado	G(dHF<_
sábado de	73dP;?^
sé	WQaA5H3
séanc	cFBGHHP
séance	bBFC2I^
sécurité	CaI;a@9
séjour	PbDOH?@
séjour du	ZILY6ME
séjour ⏎	MZHUJD<
série	AdRF?DC
sérénité	@[ZHGG@
sì	MTUDLV6
sí	>C_CXSJ
söhne	8_FSOHL
süd	H];MYF>
t	7ECMUQa
t .	;S/TfGN
t a	8KaHWIJ
t e	T@GHPMZ
t l	EKVX=MW
t m	:FOL5^a
t ⏎	6A<X:3n
ta	HV?)p'1
ta carte	TSMKYA<
tab	]7K7UDW
tabl	O>BEVWT
table	gAGB(^N
table .	AYJUHZ8
tablet	>[PBLBU
tacitamente	FOaL=MA
tacite	DHhM=IC
tacitement	NL]MSM<
tacitement pour	P8fNKOG
tacito	4hPF9F<
tacito rinnovo	9_UIAHA
taco	?>[B>aM
tag	@^PBERD
tag herr	PL@a5FX
tag ⏎	:_>;Q[=
tage	Y.^U?PN
tage netto	fJIL?MJ
tage vorher	;<_HGYP
tagen	_O@S>IO
tagen .	;aXKIL@
tagen ab	hG@EFK@
tagen mit	aJQKGNF
tagen zu	BYNM=N]
tagliando	TVB@9DT
tags	DXHCaD9
taille	b@WD;BT
take five	KaIFHGJ
take it	V?Q'PJ^
take notice	aRH@?EL
take off	YFSJ>XN
take place	M1LODZa
take this	HLHCaZ5
take up	WUZX@D1
take us	aNLDFC@
take you	aB]O1=X
take your	QPPPB8W
take ¤	DNY4Y5R
taken	1N>?o:a
taken .	7UUCaGI
taken by	.[;Ie>R
taken from	D*NQG?k
taken off	M9GQcCF
taken on	QZN/M4Y
taken out	@_C:fK4
taking	KeG6J8N
tale	TV@LEKU
tale termine	aaBMJO@
talk	El=.-AS
talk to	LjJ?CE4
taller	dVO;54S
taller de	E>^KFDZ
talon	]KK[<LD
tamarack	QLKMa@6
también	MG@_M]:
tan	PMJ9>Va
tan wei	AIJOBMa
tandartspraktijk	NCNAaE@
tandartspraktijk de	MEGCaFC
tank	R=>*WYW
tanneur	HXL=PUK
tanneur ⏎	A;PCYEb
tante	9J:D9?j
tanto	GSWFWM=
tanvi	UW/^O<9
tap	OR77SQR
taquilla	HUTH7F[
tard	YHYY.H?
tard .	e@U>NG9
tard le	IST]-FM
tardar	]/Va1;D
tardar el	]5X_4=0
tarde	ZPVF)PJ
tarde .	aAQ9<=Y
tarde el	7LcF;XH
tardi	S7ZTNJ:
targa	Te;:G?F
tari	a@INIJ?
tarief	?ZKWOCL
tarief .	;VVJVIE
tarif	:aF8TEa
tarif de	?DNF@Da
tarifa	<UO?aFN
tariff	MdR>A4G
tariff ⏎	KaZK:B8
tarjeta	7fS=Z6C
tarjeta .	J;EXTBV
tarjeta :	8SXKXKA
tarjeta de	Fk?DIE/
tarjeta el	J<W?]G@
tarjeta en	aI>IUMF
tarjeta ⏎	<cXFHH=
tarn	TL?V=UJ
tarrant	BKKT=aL
tasa	^Ra?2D<
tasa de	cBKFBKG
tassa	c>XC6JA
tasso	E8[@6?c
tauschen	;AWXFN[
taux	9TOC08h
tax	YB9RH?a
tax %	VVGISI;
tax .	^TTX*?C
tax and	A=KT@Je
tax bill	RHL9IK]
tax code	<;G_;F_
tax collector	cLMECJC
tax deduct	=8HF6Gn
tax for	J_?EWG=
tax invoice	[:G3V;M
tax office	3e<X7CX
tax on	TeJC.??
tax return	Q9I@NEd
tax to	SCNQ?LV
tax withheld	9GJI<Hi
tax year	S2MD<@g
tax ¤	NBHK64f
tax ⏎	r/AEC<L
taxable	GFKR9Ia
taxable income	SILV@MO
taxe	d7Q=YG4
taxe d'habitation	eILD;KG
taxe ¤	IK>EaHJ
taxe ⏎	^GS=SID
taxpayer	fKGGW@6
taxpayer :	mBKN4LF
tb	XTh:I7)
tb ⏎	YX]I6EA
tds	9YKa?JF
te	];VJa?5
te betalen	d+<"_:E
te doen	0,FQiD[
te geven	S@dJBNE
te la	L;WSc=/
te laat	f@S>?KC
te lo	W]@],AD
te maken	eBG:EAP
te ontvangen	0=Ao0X?
te rekenen	_>@B<FV
te storten	oAD@5E>
te vas	@_CFZIE
te veel	5X:_YE=
te voldoen	_<?/QU:
te zeggen	:@h?NB4
tea	aXJ/%DQ
tea .	eQK=CA?
tea and	9?HGDZc
tea room	@fQI=H=
teacher	<.Sc>WV
team	=S[RPQG
team vom	QTSJPL8
team von	S?aFRJC
tear	*CB?q[?
tear up	08LAqE;
teatro	?[PKJMJ
technician	U9b@XHD
technique	8XE[BBQ
tecnico	:/[A<Oa
ted	a:>;a?G
tegen	fDN0D9S
tegen .	kFI<9HC
tegen het	=WaOCOJ
tegen ⏎	A<?@ZCd
teil	]R[H<L=
teilbetrag	U;AZ6DO
teilen	I@K_.<Y
teilen sie	8G?WAEc
tejado	a;>>A@]
tel	8HP:IAi
tel .	;KN9F@g
telecom	HGJ>cJC
telefonata	6^VB<HO
telefonisch	[PI>7H]
telephone	:CL_;[Q
television	Y:DTKa9
telken	a+OR[K6
telken met	V9bKEM?
tell	2EiNM1]
tell me	W0]L7=R
tell the	1M^Y^=+
tell us	5PcPS8N
telt	F;fJ>MN
teléfono	LXSOQH7
temp	AW4QbEJ
tempo	R&/VZ=c
tempo fino	^55?P@[
tempo indeterminato	O?:FVJ_
temporada	0YhD7G4
temporary	VY?=ACL
ten	[TG@a@:
ten instalment	W5DCbE9
ten laatste	bFPLD=A
ten laste	dBH?=LD
ten minut	HPP?GVV
ten work	GR@aACJ
ten year	9e5>c5E
tenancy	']JJk<E
tenancy agreement	:RF?CK^
tenancy at	WRUIZH9
tenancy ends	AU;E^HP
tenancy is	6eFK[K1
tenant	LYDNF9X
tenant .	@O@AEIb
tenant :	5e><NFS
tenant ⏎	vWD5)<E
tenant's	OaJ=XK;
tenant's copy	JaMMJNC
tendrá	WeCE9K<
tendría	cHFK=JJ
tendría que	aIHL@JK
tenemo	>hDF?HG
tener	?a[@AKH
tenga	VGTOUI4
tengo	f^4<;H6
tenir	>HTKaIS
tennant	RMUELY;
tennant ⏎	RMUELY;
tenni	[FF<JY1
tenni club	Z3<?Na6
tenth	b;O=@XF
tenzij	O5RBKF[
tenzij u	PCHD:Ga
ter	M7?BdHK
tercero	IWEGM^4
teresa	TG5aXA.
term	abZ3D9<
term .	:TZQN9R
term :	NaM/a9<
term and	FS_J@KE
term are	iFLDABB
term date	>9aCSEa
term due	b=@.PE3
term iii	[@KKTJ>
term is	MmIFDD3
term january	MBBY?DT
term month	KaYAMG5
term on	4Wd=;@L
term term	iOOJBLE
term to	>WTDDIN
term ¤	y=MA,C=
term ⏎	=ZO2_9R
terme	;ga=KC/
terme de	=WVNMNK
terme le	A]ULGK@
termijn	e+k>8;F
termijn van	]GS7B?O
termijnbedrag	J<NYWHC
termijnen	AD@eWJE
termin	U;E+70k
termina	,iYBO77
termina con	HKUa@LE
termina el	/gW9RC"
termina il	?_KAIGN
terminada	8>QXbK:
terminada en	8>QXbK:
terminado	ab;?<B9
terminal	N5QC[I]
terminant	3@HXdI:
terminant par	6BAReI@
terminat	SgT?FE+
terminat with	IOfOLL@
terminate	Ka[@1D@
termination	WaV<J@;
termine	Ud^3C?7
termine :	QWRNMO=
termine di	aMK?GIR
termine le	:Wd?SE,
termine per	a6fH7K=
termine ⏎	GcKC9GG
termoidraulica	>YVDRFF
terpstra	PZZJ<D8
terpstra ⏎	PZTJ<E:
terrace	M_@D3aJ
terrace ⏎	aaHC?F9
terrier	N]LH:KT
terug	4IBv<MH
terug .	BSLeCX'
terug te	@HOdAMI
teruggaaf	/@GmAGA
terza	[YKG<K@
tess	7EXH><]
tessera	LmD3I?<
tessera ⏎	K^BCTJ?
tesserino	9i@CBG>
test	Dd49"KZ
test :	FbIMKKC
test due	;YBC?AQ
test from	KcJMMI;
test is	>?CDBAk
test on	?<H[CE_
test ⏎	O9LC@Ae
tevoren	7PbEBFJ
texa	IcO?;>K
text	+NLCKf]
text .	MXGR@DS
textform	a@OLSN?
textil	7^<WKCP
th	YOKBG=V
th .	A5I(e4b
th and	0P3YGKa
th day	-[@B?Ea
th dec	hDIHB@>
th december	CD^6WSR
th feb	LRbD7DR
th february	CSY]OT5
th january	X8ZNEKP
th march	?gcL>8+
th of	PST2[;F
th so	b;B]2>9
than	fFhO*M5
than .	XHIYIH@
than april	S=^[DH@
than days	X>dF;JI
than december	e>FD??a
than february	W[DL6NG
than january	V;UW5Y2
than march	Wm/DCI=
than that	VWQBMF8
than the	SZVLJJ=
than three	E<aYQLH
than you	e3J7a@H
than your	XW[M:EA
thandeka	FeOIPK<
thandi	n83/8CX
thank	L9ACu8C
thank !	VFM@YA=
thank .	cbFL<D,
thank for	6QXJaGM
thank from	3DGAoG6
thank to	>9[B3;l
thank you	T-<DkCL
thank ¤	fHIFA?E
that	VmICO:>
that .	HmCRU-"
that are	NdMLFK5
that come	Nk>O4?9
that date	jWK8.?G
that day	KlHL,0L
that has	EQRGHa<
that i	3N^CaIN
that is	eTLI65I
that it	]_*8-:Y
that it's	@KWDaY1
that make	SII@?YQ
that morn	aR@N>CQ
that one	WJV?NU9
that our	MaPCACE
that take	T4ZAY>U
that the	RKLJa6L
that time	D^[959R
that unles	cZCCBH7
that was	,0[Jh]W
that we	USNVJN;
that would	[XU@QE/
that you	P;hRbA8
that you're	/6pCZFI
that your	KlGHEE=
that ¤	k8FT6B6
that's	YGCNgD3
that's a	U>DXP=<
that's all	>1?Dk@K
that's the	TZWQ;F@
that's when	LJPGB=Z
that's ¤	[8Ea4J/
the	OT:LSOY
the above	QZ?>TFK
the account	d)CW[5:
the addres	I[PGD[<
the agm	aR?NMD>
the agreement	>Vq8FG8
the amount	-ISaq[<
the annual	ZMV=LGN
the aquarium	RIH;DIW
the arrear	?UP[WL<
the assessment	JGIMbG8
the association	Q<ZJYH>
the autumn	EYQX;CQ
the baby	9aJY>UB
the back	^::2@Ob
the balance	qaB;>;,
the bank	S8HXaJ<
the bar	]QL6I4L
the bell	G?CW[EN
the best	MQ>R?Pa
the bike	J@IZEJZ
the bill	M9KQaA3
the bin	A@@W[Ia
the bins	G>DEaI[
the blue	V?TU7@[
the board	C6HOWRa
the boiler	HENB<Dh
the bond	>UGNQ_;
the book	k=OBQ/>
the bottom	9aZJ_J:
the box	CKaQ06W
the branch	NVZ9>XD
the budget	KGI9hJ;
the cake	PDV<;B[
the cancellation	_A@KVH@
the car	=^@IYSF
the card	;^]e?<<
the case	KXD:ANX
the cash	TTGROQ;
the certificate	@PSBRZM
the charge	o>B:M@;
the christma	C2[_L<Q
the claim	Q4CU9B_
the claimant	[?KPP@F
the clerk	k6Q=BFF
the club	c>T;:QG
the clubhouse	TRQT=FK
the co	J=GLaM;
the code	LKET;XP
the coming	T9bIAHJ
the committee	J7L9EBj
the company	9ZMT2<a
the concert	89VT[@Q
the content	eTT@5E;
the contract	U6f@^E=
the copper	BgG:];,
the corn	J9EW=ZT
the cost	W5AWZQ<
the cottage	dJIU>?:
the council	/UXO8D]
the council's	]^ICHD:
the counter	XESS@:P
the country	L_?A<]3
the county	PQG1a=H
the course	V=>>49d
the court	Z3CO_<:
the cover	e?V@SD-
the credit	=aRLa9*
the crown	K<JJaKK
the current	B]hU9F(
the cut	E@E^7Ha
the date	FS>9cXF
the day	SKS<Q4X
the debt	n;GA?><
the deposit	aH?TZK"
the desk	=oS?VB+
the difference	Q=EUVF=
the director	:GHgDEL
the doctor	=PJAWI^
the door	Z4>/EY^
the draw	QJDb9N4
the driver	?=Kk8EK
the due	IEP@dJ=
the estate	W=I_5BA
the even	_>G<=BV
the extra	8YBTGBW
the factory	:aD?R>R
the family	@EFOaWI
the february	Y@LDVAJ
the fee	n"a;Q@E
the file	cVGAIG>
the final	0MFaXZ>
the fire	:NKW:Fa
the first	kAO]GK.
the fixed	G_<HE?V
the flat	Aa7R0=_
the follow	:KD;AVh
the form	D>RFUWV
the free	-[;8[[9
the friday	jMQ6:C3
the fridge	R?IS=FY
the front	RaSXEC/
the full	cUN[947
the gate	RiN@/P;
the green	MaL?ZG<
the half	NRX[:?E
the hall	_3C7::_
the harbour	4]ZH;[8
the hear	a>H5IZC
the heat	8PQTAZS
the hire	T_OGG@?
the home	@RBI^Y6
the hospital	QVEQP??
the hour	<_EY>@G
the house	KUI@U[?
the hut	_ANX6?K
the instalment	76G6tD6
the insurer	>cYZ3C3
the invoice	O;I8a%Q
the issue	8GT=aCM
the january	?KMeCLC
the key	EVI@YJX
the keys	NnALII3
the kitchen	F3T:WBb
the landlord	Ma];/>F
the last	]^FDe;"
the late	U7EaMO7
the latest	o*QY-2?
the law	aaHF.CC
the lease	7Zh>8C@
the letter	<BZIeN=
the library	W6D>:UW
the licence	PSaGVD.
the lift	0@V:4^^
the lighthouse	:J[IOEW
the line	Jk7B=D2
the link	=dDA;e<
the list	aK@5TUG
the loan	@aRBRB=
the lock	F^E<V8P
the lot	F3[6_a.
the lower	TKUH@VG
the magistrat	gGLICJ;
the mail	J;FcTB3
the main	>UZD>BU
the management	JGM?[JU
the matter	l8F=PAB
the meet	PB<B;Fe
the minimum	Z=MGLKW
the money	dYKZAL"
the month	kD3WLO0
the monthly	=[aHNJ:
the morn	e2DYJP;
the mud	[<I=XAP
the museum	FBABTDc
the name	Qk,QX@0
the new	=ETUFFb
the next	>F_ZQDL
the night	XTP5E3U
the notice	SIK>aFE
the number	afOD9K%
the office	GHgWM,M
the old	8LF^?9f
the ombudsman	Y<VWSN=
the one	SOKDU.U
the online	UVE=ACY
the open	aKZFA>E
the order	D>GGSFa
the other	mMMQC,3
the owner	TXL6O@O
the pack	KNC>cH:
the paper	eC8/YW8
the pass	HcaG6B2
the payment	E>LcC@P
the penalty	dCH?QDJ
the period	OQ?;VIS
the phone	dTCW)5H
the place	ZHXXEJ<
the plan	+fOUD<M
the plot	DS@CaBQ
the policy	e9UDWD7
the pool	ZNI@UAI
the porch	BSE>REV
the position	GEMDKLa
the post	0;@bbQR
the premium	[D8T?Ja
the presence	>?OHGJf
the price	;5_?KiD
the property	8V]<TIR
the public	S^AARO8
the rate	PGaLJT:
the receipt	=WQIQIU
the record	>MHF[JU
the reference	NZC=PBR
the register	>YHCZES
the registrar	E>KKHLd
the remain	lIY4A9/
the reminder	6CQBiHR
the renewal	A9sBW;%
the rent	Q:]Z1Da
the respondent	K@K]C@R
the rest	fGI>FFK
the right	Z7L[7HZ
the road	YZ;@=CM
the roof	>AIJQ;h
the room	]YD@B@G
the said	^JO<?KZ
the salt	5HJK5Qi
the same	ONNBQ?U
the scaffold	:GQBDPa
the scheme	TK^N/CJ
the school	g9H6[5E
the season	Z>W<LJS
the second	c+SZ??C
the secretary	0cMBCFU
the sender	cBM9?@]
the service	YaOHEJ:
the shed	JZWAXC3
the shop	bW?8@<L
the sign	<=ZQKDV
the site	McFDGJB
the slip	Q^O5I<O
the small	^ILKQU9
the spot	Q^CCU>9
the spring	S^a;QL%
the st	fK<M08N
the stair	0IA96@p
the standard	<cRJAI<
the statement	S@JJaI=
the sum	Z7JBQSO
the summer	Dad?D9B
the surgery	@hHGA<A
the system	_9Z@DGP
the table	Z<SWHDG
the tax	Qj<(:7M
the tea	TZKF;=R
the team	BTYLWV:
the tenancy	3S^HUFI
the tenant	:[]6?FP
the term	1_bB;GI
the test	gIGA;@M
the third	Q6E^O@N
the three	W_@6a60
the ticket	BU?VV@Q
the till	E9I?@]_
the time	YY::5@S
the tin	N^LE;GJ
the tour	c;JXF@9
the town	QFHG=Pa
the treasurer	U?ACbE0
the truste	N>Jd;@A
the two	GM?aZCJ
the unit	FKaO7MS
the usual	RI_Y<;F
the van	W2E8ZQT
the very	^@EBAEW
the wait	XWU8M3E
the wall	WGL>BYM
the way	N7]VJCQ
the week	d?TK>RA
the whole	SK_W_8"
the windscreen	@cLGADC
the winter	6JKC=Sc
the work	T7D59Qj
the wrong	5BWaKGZ
the yard	b=L=>=^
the year	a8UIDCT
the yearly	SNUH>GU
the yellow	PWLA=H[
the ¤	b-<We02
the ⏎	N/@W-bG
theatre	8_ZA[Y,
theft	;RAU=Cb
their	LAW^<+^
theke	gZ7?U?-
them	KdNO>FG
them .	@QVSODQ
them by	:WJc<EH
them for	RSTX<R:
them on	dOZ437L
them to	HJGZ@<[
then	TgZ8C>?
then .	aTNU=8H
then and	[Z8=6NQ
then be	=JPPYKS
then if	Xe6F>F>
then it	CCe]FF7
then monthly	VEQD6A]
then on	]T]>IK0
then or	cUKFG>=
then the	=Wa=;AR
then you	;^T=WFH
then ¤	DQ=?X]:
theory	S=UKWCX
there	)PAhQaO
there are	KT5?SYJ
there by	?RGgADG
there is	5?IlLIX
there will	9ZG;>E_
there'll	,R7UYLV
there'll be	,R7UYLV
there's	HRHFU?Z
there's a	Ze:>J>G
there's no	LZYa;EC
there's noth	%"G4a1w
there's ¤	J_<.VGM
thereafter	_RRDIS1
therefore	cODNN97
these	I[GD9/e
they	7^ZJK;S
they are	PCJJP7_
they were	b=KC3>]
they'll	Fa9RS/H
they're	bO,4C[?
thibodeau	@Q=GTJ^
thierry	LRL?TEX
thing	LE]TT3N
thing .	3@QVPEa
thing we	U@ULYNA
think	<V:N7eS
think of	?O>EEf>
third	WHP[;DK
third instalment	bBKGEHI
thirty	PRRG8QT
thirty days	aONC:IU
this	DQH:ZdL
this .	<aXQOGG
this agreement	Aa>B6@[
this amount	g:KQ7HK
this because	G=aK@RS
this bill	KHL7aG8
this by	h:E;U66
this card	<j>9&QI
this certificate	>AGEWEg
this contract	GLkCGJ9
this email	U<]KRKB
this for	V8D>^Ca
this form	?YDDBC]
this from	EKVMcK<
this has	baFL:IB
this is	KDBBMNe
this isn't	JBI5<]a
this lease	AdFOJNC
this letter	P?BKQN^
this message	J_JGKE>
this month	]EWWDE1
this month's	ZEH6VFJ
this notice	UI9:L>_
this one	bH_RW="
this page	O]BC8QR
this period	7TK_@JS
this plan	S[>G>HQ
this policy	CaPMBKA
this price	85<EBo5
this receipt	:9G=cZG
this slip	C8W;aQR
this statement	CGVa=NT
this sum	l:JK<G7
this term	SMFZaD4
this text	=YELC]:
this th	4LDGDGk
this time	JTYIF4U
this to	E;RY>C^
this up	W>J@QY>
this visa	HhDK=FB
this week	E>8;MdT
this year	X=LXd,6
this year's	l8OGM>G
this ⏎	?<TEBJd
thistle	8HUVQYT
thoma	AV<<_GQ
thornbury	S?>SE6b
those	jLFR1/J
those who	[3QZR<B
though	]h7C><1
thousand	.EGW][H
three	b[QF+a.
three days	aGLZ<G;
three installment	WJNGXM?
three month	D8q9V_6
three week	adT@635
three year	7qDPJ7:
threlkeld	CSHBaW:
through	8iFEMa;
through .	3QXPZIO
through :	T]EE<W;
through february	.fG8Ga:
through january	QVY??VE
through march	@e?K@?N
through the	eLbI8S8
through to	=hU?FA3
through your	<L.WaUG
through ⏎	@XG9?P_
throw	3;A6B]g
thru	EUO)3iK
thru .	B;SBQOb
thru ⏎	<][F?FQ
thu	E;N:DXg
thu ⏎	G?TAIDb
thui	*1@RI>o
thur	=7LPQCf
thur jan	A3C<ICl
thursday	a%UU>GY
thursday .	^aJF<J6
thursday february	f1N:88X
thursday january	B,VaM:_
thursday march	X:;SaR:
ticino	KSSGVN?
tick	g:P?VBE
ticket	@_F=aGF
ticket .	CK<9W>b
ticket are	YJS?;XQ
ticket office	LUFI[J?
ticket will	[NGYQE8
ticket ¤	X7=N7^H
ticket ⏎	N8YIRCa
tidewater	O^B9ELU
tidwell	gP?_6:)
tidwell fence	aNH^>H3
tidwell ⏎	TWI[E@@
tidy	W7@BXFY
tie	T<RT6=[
tiempo	T7G:S[L
tien	HgHLGK<
tien que	4_MRNAO
tienda	]U;?RZ6
tienda de	bYALCOK
tiendra	G>KEFV^
tiene	WL5YQ=W
tiene que	O*9aSCa
tienen	A4NGUIg
tient	R<=[WB?
tier	9HPLj?L
tier payant	/>A;pIV
tierarztpraxi	cTG<HG=
tietjen	AOPW<UR
tietjen ⏎	FRUX>X:
tight	]JaLHJ=
tigli	HAH]SD@
tijd	0^3IR6^
tijd .	=[IEVGJ
tijd een	Gg@JHL9
tijden	aBUF?KU
til	4TL@Q?a
tile	YX?3/UU
tiling	RGW>5aQ
till	@P?GRi9
till .	3@NP/a[
till february	6Y??=aE
till march	OYFCXT5
till the	[T>U6R>
tilleul	LK>;.Qj
tilleul ⏎	[R9>27b
time	NMCIL:b
time !	ZGHZ7EK
time .	ECR?NPb
time :	M2G>>Ej
time ;	M:aKYLD
time ?	RZZGCD7
time before	=SCDXC^
time for	W=PZ8AQ
time in	WR:GdF2
time it	5W=JaNa
time of	_?HJKSJ
time on	T_9AYC3
time so	a[RJCK;
time to	Ud=V7?>
time you	YaAMFI>
time ¤	dBK?XK9
time ⏎	?RD];@Z
timetable	=:TGC:j
tin	PaF6AWE
tip	QOW:Z=H
tip :	UGWGTK>
tipo	OaGB;GF
tips	7HVfHGP
tire	>AYaCV=
title	]6@A?1j
titolare	?cPJEJ>
titolo	U8TSXG9
titre	EaAJa=C
titre de	LeBQ?G3
titulaire	Co;B8?4
titulaire :	JcAJDJ@
titular	5eP4R@Q
titular :	BbD@OGO
tl	j:B6098
to	JPC_>N[
to %	<<GEAbU
to :	EgNQJ@C
to a	]SSS*S@
to add	X7IB7^S
to all	@QMEBNd
to am	C=WGBAd
to and	UZf28A5
to another	)N]9_JT
to answer	=>CBCaa
to any	PcJE4BN
to appear	X?EA;XR
to apply	RV9PM8N
to april	9"S+RKo
to ask	@LZa>CO
to attend	>AIEHDg
to august	DOCF<Id
to avoid	RGf3>a"
to bank	>@KcBLO
to be	oNDM.CC
to book	0I=A?Pj
to bring	Ci;HICK
to call	3Q?_SUQ
to cancel	E6nKH9N
to carry	OV8E?BZ
to certify	AKKC?Cc
to change	<IXED5j
to check	X4Dd07U
to claim	/DS^Q]J
to collect	^EFSSH;
to come	IX/VP>S
to confirm	7[S6G>a
to continue	:YaB7Z3
to date	P8L>^CS
to days	]Pa:;GG
to dec	ZY?@JP?
to december	>TBWSW>
to do	6*MOrES
to drive	La@<4VJ
to end	GH^C8UT
to every	Q0?M<]b
to everyone	:bUH?DH
to expire	EV?MDJW
to extend	Bi?HEG6
to feb	4HXRDbK
to february	"aINYYI
to fill	<6faXI4
to find	WIEGO_8
to finish	LH=Fc?A
to follow	X;Ge4:=
to fri	>OIFGEa
to friday	>GUNYNW
to get	PU.0FJa
to give	c;dI3P7
to go	ZK""ARi
to hand	XMS<^J9
to have	gaKGCJ*
to hear	:UEBWHa
to hold	wC=F0-:
to inform	=XHOCXT
to it	jHR:1CK
to its	?pR::C0
to jan	DX@:ZXB
to january	4a4S+UY
to july	^;SUN>D
to june	OV@KD@X
to keep	Q~G9@@"
to know	E0aCADc
to late	jLNE?HB
to leave	5Um6Y;)
to let	]R@JHJN
to lift	76dDaH>
to lose	>^D?aD8
to make	cU@7E<E
to mar	SV?LN>P
to march	4KW>?_Y
to may	Q>@PNUX
to me	q3V9O9-
to member	96FVAIg
to midnight	ZSAF=Y<
to month	<UV=;@W
to move	P6eMUM>
to mr	iFB30@Z
to my	I9HBFBg
to october	HcWFFE6
to offer	VT>:>:]
to on	<NCGGKe
to other	iLA@=?E
to our	MQ8M6aS
to pay	C:C=xNB
to pm	P6H28An
to put	L][PJ:?
to r	b<Y@>IG
to reach	aL4[)ML
to receive	?F@m6Z*
to remain	Mi6B@IG
to renew	TKf8?;A
to reply	J;IH@Li
to return	dET4SJ=
to say	0bTUZ68
to school	YGJHG>Z
to see	]i/DL+@
to sell	>aJW@[,
to send	D=TaU[+
to september	XEA]:PB
to show	<WZa?F6
to sign	AS[a6=J
to somebody	TI]@D?H
to someone	^=AKWFM
to st	]WC>A@N
to start	b@OF<9Z
to stay	OsF=C8"
to stop	2Ep4a<:
to take	[DMLP_1
to tenant	I8Cb7JV
to that	QMB]JK5
to the	i<PPDDK
to this	HEGSa?V
to us	HZbI+a7
to use	@aGC?DJ
to vacate	;C^CeG5
to vote	aA@KMHS
to whom	B<LHFMi
to withdraw	I;CF@Ee
to work	IVU[PF3
to year	P>T?AGa
to you	"@B~"99
to your	'5R~OD>
to ¤	[:SOOPD
to ⏎	BNE98Tj
tobia	@aHT];9
tobia ⏎	LaEHWJ@
toca	ZXLJFF?
toch	6SaBZC8
toch liever	AOaK@I?
tochter	V^<A<a8
toda	GaNE;EO
toda la	OXTKDJ=
todavía	Ha8a>IA
today	FM9+JfX
today .	=M=5b3Z
today and	:QJ>_]8
today ¤	dILK;KO
today ⏎	MAK:6Y]
todo	:KIbQQM
todo el	AEPZ@G]
toegang	GJFFRBa
together with	9:<PaT^
togliamo	V=DE[JC
toi	D;WaCAP
token	L[CLa:4
told	>JHIk4D
told .	@U@CTHa
told us	GFDY[;O
toll	K;BE]YH
tollgate	OfIA@E7
tom	aMJ7#3b
tom ⏎	T[IC9FR
tomasz	NO?SVDJ
tomasz ⏎	d=GOEGO
tomato	O3]PNUM
tommaso	EVDF]H>
ton	H9LPf4M
tonight	P_CRO=6
tonn	<WKDaEO
too .	PM>NH_A
too much	e3A;>ZX
took	<ZCFT/a
took out	EcJHGHA
tool	6EBTYOY
top	[@B.>Sg
top of	W9MZ9HT
top up	aYG,H.R
torch	RCEDF>a
torna	5eMFBFL
torneo di	M;AGTG]
tot	7UP/QBf
tot april	PHD?aFO
tot december	>G?DfFD
tot eind	=:_LGLR
tot en	RcT<DR9
tot februari	H%gD6WV
tot januari	NFH8J1d
tot juni	C5iX>J<
tot maart	=9J<K?i
tot uur	B]H=7?^
tot zes	aVKJ<LH
tot zien	8CK>_@Y
tot ¤	CCaNXMK
tot ⏎	QLJS.0Y
totaal	X4<3]Q2
totaal ¤	V99,ZT7
totaal ⏎	LBO?]ED
total	]=AFWTG
total .	Y6=9WZ3
total :	TZU/V:0
total amount	:ZGj9BR
total charg	<FL7NIg
total chf	i6B6L=N
total deduction	AJNaGLA
total due	F=JOc5L
total ht	ZBPJPU<
total payable	VaMQ?M@
total rs	Y7L;FC_
total s	KJIK_K@
total tax	DFM?=He
total to	TFMJ*Fa
total ttc	R2F?GaN
total ¤	d<B4OVC
total à	cJKNDOK
total ⏎	Y-H<Y7N
totale	a,61aY0
totale euro	a>DCKUF
totale iva	WPFG9]@
totale ¤	K7=-dV1
totale ⏎	S>F8XU;
touch	HA]WQ?Q
toujour	h?ENQB0
toujour pas	gCAEBJD
tour	fKSDGG4
tour ⏎	eGL8EQ0
tournoi	X5>CYCX
tous	L9VS8XW
tous les	?CYYFaF
tout moment	C@QU[U@
tout seul	UaFCLBH
toute	WWD<:g)
tow	gYB<61I
toward	]A;QP[(
toward the	j8AOG6.
towel	^9NABIX
tower	FSXS<QP
town	>K?K<Ji
town council	PMI;UDV
town hall	HOFD5?d
town of	KUHJ68_
township	aZKF?KA
toyota	EXBK@KY
tr	8[JHUZU
tra	F;UbJH=
trabajador	B[?aDKE
trabajadora	<XO^>E;
trabajadora :	?_?ZCH>
trabajo	Sb?<I=M
track	TDJ?UXD
trad	Z]GKH@E
trade	AXK,.Va
trade in	O;F:Cf>
trader	aGG6>a7
trae	8OdI@IP
traer	_74?P9]
traiga	Q]6S;EN
trail	PLD9YY?
trailer	^XFDA<U
train	6g;IO;W
train .	=9]S^M@
train on	A:GUa;O
train ⏎	M[=?NOJ
trainieren	Y6CHfG4
tram	Y@Y>>>_
tran	]N@<=AW
transaction	N4G8DFh
transcurrido	fBLI>NE
transcurrido el	cEGJCNI
transfer	E47eC^J
transfer .	eGN?<DW
transfer :	NMO8MH]
transfer before	IAK^5UA
transfer by	jHK@7AE
transfer it	[EJXIB@
transfer on	>;Gk:D8
transfer the	_9F@5Z7
transfer this	KDLc7A?
transfer to	LIEc.a5
transfer ⏎	4IODhM@
transferable	FhKH>??
transferable .	FhKH>??
transferencia	iQ0SD?/
transferencia o	jJ?G>NM
transport	RXM3R2Q
transport office	N?KKZKY
transport ⏎	DX[K=JT
transporte	?_BWCER
tranter	G>XPI]:
tras	<gFFBLA
trascorsi	SYRM>HD
trascorsi giorni	MZTN?HE
traslochi	Ea>@@FQ
tratamiento	]?ECRJ>
tratta	7g@B:@Q
trattenute	3AEm=B<
travail	Wg><:B3
travaux	Q6LH/Rf
travaux ¤	gLKG=KG
travel	/vBBRP8
travel card	<fDFWE6
travel cover	?MTG;WX
travel insurance	>dREFT8
travel ⏎	JaUEUI4
tray	>9ZX@>[
tre	DPYYMI<
tre anni	A<NKWYT
tre giorni	KAaJDMG
tre mesi	TLaSED.
tre settimane	A^OW9GO
treasurer	f;8Gc,.
treasurer ⏎	PJM=_K<
treasury	UGNT=LS
treat	NW:1=_K
treat as	bGLDIIB
treatment	@XV.JQX
tree	Q0B6FZc
tremblay	YSV?MG>
tremblay ⏎	^X?CSI;
trente	V<RDESV
trente jour	a=ODFHX
treppenhau	S>FS7XR
tres	DQL<XPX
tres semana	WZPB@G:
tres vece	[QMHPI;
treviso	MXIS>ER
tri county	UWLI;LU
trial	=Tf0#QO
tribunal	K5R_TBC
tributaria	KGE^RJ?
tributi	a>HMLI>
tributi ⏎	e?IN4I@
tried	eMGRH>E
tried to	cYCAC@N
trim	nAI:7<A
trimestral	7W_GGK@
trimestrale	WTWL?OG
trimestre	[LQAWH6
trimestre ¤	HFAAdK@
trimestre ⏎	dIKG<KH
trip	Wh775"]
trip to	fUF;?F9
trip ⏎	XHD>9>a
trocken	:@Lb?CH
troi	[F[RK>A
troi ans	WTLX9ID
troi fois	b5IVE?/
troi jour	AX?aPMG
troi mois	GClBUE/
troi semain	S;VEZT<
troi vallé	RYLD:GQ
trop	X?Oc4F<
trotz	q@=G:NH
trotzdem	a:]L>MF
trout	JaKLHJ?
trouverez	aSY<@G@
trova	[DCK[N@
truck	aQ:6,a;
truly	DaPNFL?
trust	ad9L;C;
trust ⏎	Qc=7A@V
truste	W2S_/9M
try	MK8E>o+
try again	a5DQN:L
trámite	H;LTUKY
trägt	Q9?AMGf
très	FRNIYU>
trésor	k?FA=ID
trésor public	k?FA=ID
trésorier	G8V=aDK
trésorière	MDFBaGD
tsv	BI0W^=R
ttc	V7N4UZB
ttc ¤	J4J;U[R
ttc ⏎	M;L?cS4
tu	DaOAOIG
tu peux	mB@H@D?
tu plan	EUVM@JE
tu tarjeta	9TdGBG>
tua	BJ;NeTI
tube	LX?DU@S
tuck	ZRK=:]:
tucson	X9FZMF>
tue	FAV?Z=W
tue jan	6JXFaGQ
tues	k.U537W
tues jan	N@[DEGZ
tuesday	^4PL"Ra
tuesday february	=:ReJ@N
tuesday from	]:C89._
tuesday january	F4]54=h
tuin	WQ[D9FK
tuition	nA>LK41
tuition is	cIMQII=
tuition ¤	]ENV9I>
tuition ⏎	V?J/aE9
tulsa	7GLAaD_
tun	96SZW>X
tun .	2EB^_ES
tuned	aBL>TF?
tuning	wAL?6A;
tuo	8XTTX<;
tuo abbonamento	XP@MZLD
tuoi	5PNEdE>
turkey	B@RTNaE
turn off	R8]:a5G
turn on	K=Ca:>]
turn up	9/_ZYQQ
turnhout	Z@HLZMG
turno	B>TAB>c
tussen	5BPRN]P
tussen en	<4V[N@T
tutor	@3KU?Ck
tutte	88CCDIk
tutti	QAX5CZQ
tutti i	;;NCE[Y
tutto	FZG4FZQ
tv	OM?1P[S
tv .	E;LKdLG
tv licence	IF;CTaM
tva	c3SD<OK
tva %	^6W6;QP
twaalf	5JaU>Y>
twaalf maanden	6KbL@Z@
twee	Ya<VS=<
twee delen	XAIY9B>
twee jaar	IZ=VDGa
twee maanden	O:LU_GB
twee weken	Z[LICK;
tweede	a+T:aF@
tweede helft	V7MCaIG
twelfth	VTG6]@K
twelve	AW^X.QC
twelve month	HJfW6<K
twelve week	Rj>H;<7
twice	9>HRv67
twice .	7<GZhLP
two	HeAAQNI
two .	U8HR@WW
two days	Q'FNNZ[
two flue	Z9JBYA8
two halv	^FV:JCH
two hour	>PQ>@>a
two minut	ZbGGC@2
two month	D5lE_S"
two night	M9AXJ5]
two of	RM^MGI<
two part	K<I]UE>
two payment	QRGKY@9
two week	IA=IaB]
two wheeler	WLLA[G;
two year	3u913RG
tx	M^:S6Ha
tx ⏎	E_=Q;L^
tyne	QSLa;JN
type	4~9<'H7
type :	<aEF=XH
type p	NdOOOO;
tyre	UGL4QVH
tácitamente	OAaN@OJ
técnico	6_TCRDN
tél	EBRYZG>
tél .	EBRYZG>
téléphone	T7b?J>V
téléphone ⏎	XHH@@M^
término	O_WE4G>
título	RKKG@DZ
tú	5_O<7TY
tür	WJXDCY3
u	S8NPSAZ
u .	C.ORa>U
u aan	_KFG5La
u bent	X2G6S^J
u betaalt	a<K4ZE?
u binnen	:aJ?^KK
u dan	IYRF=KU
u dat	WVaS.D(
u de	R[HOOB?
u deze	M;HDKVZ
u dit	o>=96V@
u en	K9UJXJT
u er	6PWJZJM
u geen	W>TL=M]
u hebt	VPFN9HY
u heeft	BU9Xg<4
u het	_WN@>CP
u hoeft	,?CS]Df
u in	^VNF3EN
u is	aMKMFNK
u krijgt	4KKj6;a
u kunt	^>V@GES
u met	AaGLYN=
u moet	dWE=KF8
u niet	E:hBLBS
u nog	GH]GaJ;
u ons	D[RIKJ@
u ontvangt	8;SfRG=
u op	VPME>YM
u s	_<G51Kf
u te	PAAEaH@
u terug	BA?aTBC
u tot	]TDIQJ?
u voor	RYN?RI@
u vroeg	@8VGaLR
u wel	:W@BiK?
u ¤	g6<-5Qa
u ⏎	a=?S?;S
ue	<dGEIE;
uf	a:dI=G=
uffici	>CXKILY
ufficio	RSQXB;J
ufficio crediti	KN?IQN]
ufficio permessi	?XEJCMX
ufficio tributi	_?IMLI?
uguale	?CfMHNC
uhr	>KK58Eu
uhr .	Q"WJWAZ
uhr im	fXAD8IC
uhr ⏎	<Q6*@Hp
uit	Q>YL:SU
uit dan	hIBLCNH
uit de	ESYCQ>O
uitbetaald	3>Em@A;
uitbetal	7DIh>FB
uiterlijk	g2TU":R
uiterlijk februari	aKZM4G;
uiterlijk januari	XFR]/6D
uiterlijk op	eUFD=MJ
uiterlijk ⏎	rFI<2G?
uiterste	Z:Z=Q>8
uiterste betaaldatum	dCECFC@
uittreksel	4RbMTNA
uittreksel uit	>VZNIOD
ulteriore	QIbN@NH
ultimo	lR:96>F
ultimo giorno	d]G<1?9
um	V8a?I=R
um :	XO:7NEU
um ausgleich	kEHBBJ:
um die	K@RLaJ>
um ein	T?TIDJW
um monate	C5kGPG1
um uhr	NLSLD<V
um überweisung	jJL;?JD
umbau	AIEKJQa
un	=RcQDMK
un %	GHYW>[8
un abbraccio	I2Z=NFY
un abrazo	<VS<N=[
un altro	5UfH;G4
un an	D4^A^ES
un anno	ORV?TR(
un año	LEkSEN"
un cordial	CITU[L;
un cordiale	>OUJBMW
un coup	<RYaBG=
un courriel	UEaMGKB
un délai	NDUJ;K^
un mes	R;aB:FX
un mese	La?EEFZ
un mois	P2XPGOU
un nouveau	Dd=IVJJ
un po	SBaLIN@
un préavi	M9hKGL@
un rappel	I@?]ALY
un saldo	UVAW7L?
un saludo	MZ=OWFL
un solde	XHET5JU
una	_S[G9Q6
una antelación	GFfODOM
una settimana	V5XEQFM
una telefonata	9UVE?JU
una vez	Z8BZ;L[
unas seis	RXGLVL?
unbestimmte	V@ZMPMD
unbestimmte zeit	V@ZMPMD
unchang	?FUaEKJ
uncle	6KC]ESU
und	QaBL>SL
und .	MIC:TZM
und am	AOZU[C9
und androhung	cKBKFOM
und danach	?ZVICNK
und das	bXH?;LK
und der	[QYARG3
und die	O1]:aEP
und frau	O=VKCNX
und geht	>PaKGLD
und ist	N5nGHKK
und müssen	?dUEH@3
und sie	;R]BI_:
und uhr	6UTFDI^
und verlängert	PcGG=GF
und wir	LBaNJNE
und wird	>6ZFaKM
und zwar	^DYEOK8
und ¤	eEDEJE=
under clause	XQJR?H>
under section	U?VJAJa
under the	RL3P_4E
under your	G?Sb?JH
understand	d;BNLAQ
une	IWPE:TU
une année	VP_H=H<
une fois	Y6YEQJP
unhappy	^6JXMKI
unica	S];8JFN
unidad	M4G>6f>
union	JVD=IUY
union ⏎	QHR/NV]
unione	CdEECGB
unique	A9P@BHh
unit	^[Q2NG=
unit .	eIZJ>H:
unit :	aDKBJEN
unit b	W]PBA?4
unit c	NF>Bf>:
unit stat	M_NNNM?
unit ¤	V8CFCXX
unit ⏎	U_R@MC9
university	c6A?%;g
university of	jGFC/@U
university ⏎	B=M@ELi
unles	[^o0"9A
unles either	E9jNLK7
unles it	XNi@2H3
unles terminat	NBePNNE
unles the	dGFZ091
unles we	R<dG2:U
unles you	%ha/"JQ
unles you've	WaBA9@U
unlimit	9]KEf?9
unlock	OMF3MZO
uno	ad@?0GE
unpaid	r3H(@]-
unpaid .	k;CCIDE
unpaid after	aFGJBHG
unpaid for	FAeOJNG
unpaid on	eFMI?ID
unregister	TXJGSJ@
uns .	HYZVFL=
uns bekannten	aONLBNM
uns bis	DDa=7_M
uns bitte	YSI];M9
uns das	IXQVTK4
uns den	J>D[<FZ
uns eingegangen	E;IAiK9
uns im	AWSTTL@
uns nicht	SH[C6IU
unser	EQC0YXR
unsere	B0ZFaTK
unsere mahnung	DKBKbOI
unserem	hZ3=HB<
unserem konto	oG<A:IH
unserer	ES=MHB^
unsubscribe	@>HC@h8
unten	lQ89GHH
unter	E:dNOER
unter angabe	THGE=MZ
unter einhaltung	DGfLLO?
unterlagen	?=GA]Ka
unterricht	WLX>;@N
unterschreiben	>aWMBMD
unterschrieben	B;NIVL]
unterschrift	_IZF@HL
unterschrift gültig	Q?YINLV
untersuchung	Ye=>6I3
untersuchung ⏎	Ye=>6I3
unterweg	88b_;AP
until	,hY%I_O
until .	Rl5GF89
until :	/bD>;<U
until april	DHb?MGP
until august	?Gd[5DG
until december	VPNGQ@O
until feb	H]5[FED
until february	.kU4+aC
until it	PDU:YKZ
until jan	e<6YWG6
until january	NYL"SOI
until july	@VZFCFP
until june	:Cg2,[^
until mar	M?KLGJe
until march	5b[%<WP
until may	3Y[@M:R
until november	4SVW7UT
until september	GWYG@DN
until the	UGB.[VM
until then	A0@MaCd
until we've	kCG=<Q<
until you	;UaWC?D
until ⏎	4W4KWf;
unus	5i?c/:0
unverändert	F:KRIC_
up	J]O;PRE
up !	D[AFF:X
up .	B6JDnOJ
up :	N?QVS@S
up a	OM>WV@P
up again	OaWIA>G
up and	XaKA1Y6
up at	@DLFFV_
up before	_7QO<]2
up by	mV3D4S=
up for	J&P8USh
up from	0TE[a99
up front	[NDQF]%
up in	ILOdK8G
up on	PiVDKK(
up the	@>D1m4Y
up to	=oZ5DT9
up until	5CGVN?g
up with	f9B@<PO
up your	QNTR5=a
up ¤	Z;N;^G4
up ⏎	cHX?"F[
updat	3ISJWBa
update	NAEZ"[]
update your	^88;/f3
update ⏎	<ARa=>c
upgrade	Z_H5/^2
upholstery	HPOHX[8
upi	<a:Gg<;
upload	LGH6=Ta
upon	R?J//Zh
upper	TAT8Q>Z
upright	DNC5a<Z
ups	STIQSP7
upto	aOC4JX=
ur	dJ><3;Y
urbano	@aNFEHF
uren	49Ga_BM
urlaub	T;P[AB=
ursina	NOVC6HY
us	NO_U?HL
us .	K]:^NT<
us ?	?TcJFH9
us a	BZaH,4Y
us about	XE=CUAY
us and	A?_Z=YN
us anyth	?9C=CMm
us at	N@aCZHG
us before	aXR8/JK
us by	^4rA-.S
us days	Q<YL[MC
us for	;nWO14<
us have	{4DJ/=/
us if	:b7Y7QK
us in	*X^HUB^
us know	/H^ULHZ
us no	M2Z?CIc
us noth	=TGE[aA
us on	IZKWN,L
us or	U]AYGJ;
us otherwise	>LeFDJB
us six	L?_NMME
us so	J[H6]CN
us that	S.HCiAI
us the	cJ81GWO
us to	Q^1AQ>S
us two	J9aGYMR
us until	MYZB>DC
us with	hCLG?HA
us within	Y<ZGTKG
us you	44:ZXMd
us your	R8EI;Xa
us ¤	d9RREB4
us ⏎	/>LU<aa
usa	9bVBEJF
usa ⏎	@_VFKLA
usage	gZJ@4JK
uscita	];P?[B7
usd	BFF5Ql.
use	H]V*3?]
use .	9OZ<UHY
use by	3IFPaXN
use it	1k7-0Ca
use the	i%Z6=7b
use them	>jFCC>5
use your	^:aI=I?
use ⏎	[VK;:AK
used	?pITE)D
used .	;aMc=F?
used up	X[@4R;I
used ⏎	D^JDT@>
user	G0B:_X8
using	HCL<Z9]
using the	DaaLBJ@
uso	LZL=UFD
ust	S;^7JZ8
ust .	MDVH>]A
usted	J>?VcDW
usted .	M@JYZND
usted no	NEJPZK@
usted nos	aABUBNF
usted puede	bE:M=NZ
usual	R>UZ*<g
usual .	T1KS1@j
usually	J:FAE]a
usuario	TbNE9EF
ute	LaY;PA?
utente	AKPZ7L]
utenza	U<=>PEX
utr	OOOP?NV
utr ⏎	OOOP?NV
utrecht	A[FE=K]
utrecht ⏎	@^HHAMZ
uur	BAD@/Iz
uur .	ITU;KAR
uur in	>CWEF^H
uur ⏎	G=BC<Fq
uw abonnement	NPQIVK<
uw bank	DDOCcNG
uw betal	6]CEbLG
uw contract	Dcb:<I8
uw nieuwe	P@GJNFa
uw opzegg	B1WEaIJ
uw reken	;Q<lO@+
uw verzeker	TIX94DV
uwe	e<N>;IM
v .	G^@PWK>
v v	j;>A8Ca
v ⏎	VRJ:/^3
va	XFgA><A
va a	X=^KAJI
va avanti	R4lI8I9
va bene	M]SI?J7
va pagato	h=7BQG9
vacacion	P1aT7;Z
vacanc	6XKRWHR
vacat	LKCIaK?
vacate	;C^CeG5
vaccination	54??I<r
vaccine	VHHD9>a
vacuna	WET@9C_
vado	]7OCVG=
vaisselle	9?JBZa:
val	Ja?NCKX
valable	>]B6;aI
valable du	<YAB@XJ
valable jusqu'au	CTB>FaP
vale	ENG?i[2
vale per	;QYLWLE
vale un	P9KG_KC
valeur	3ZaR:FV
valid	3UECBbM
valid after	?aFH>R=
valid for	@W>A?K[
valid from	@GGBYNZ
valid thru	BbMLGR9
valid till	VJ<7ZBV
valid to	1W8WEBO
valid until	DaWPCV,
valid with	I?LKL]H
valida fino	Oa>JVGA
valide	SbEHIB@
validez	URAH>LX
validity	CoFJBI6
validity :	LeMMJL=
validità	5cID>CM
validité	AhDD?E>
validité :	HbHIGIB
valido	MbNCKT.
valido fino	@cRG<W3
valle	X_RKA?8
valley	XLJ>8S[
vallon	RRM;YEF
vallon ⏎	MHE=_HO
vallé	KZKU8GO
vallé ⏎	LVLV8HS
valor	aCU2E=J
valu	EAOa?RI
valuation	H4FOPM]
value	;T=T"Yc
value ¤	[J<.56_
valuta	21;mC@S
valve	aEJHKER
vamo	9ELEcHJ
van .	O8NAaS:
van :	PRVBTI:
van dalen	BQDPU[=
van de	a1aG::W
van december	KFQMa?<
van der	SLNNF[?
van deze	c?9JUKP
van een	F9iB;[:
van euro	QQYL?M=
van februari	H>UTKFa
van het	GaP?SFA
van januari	O=]1NST
van je	JJT9cA0
van mei	TG>FUNY
van november	a=LGPLC
van oktober	MD@GZLY
van ons	DF9VT?e
van tevoren	:KcEDFL
van tot	MF=X96c
van u	OJFCaX0
van uw	GZP,a@<
van wyk	WDGP_J:
van ¤	QLSOVJ.
van ⏎	AP<e;8D
vanaf	0>QL6Zj
vanaf april	O:@F?Ki
vanaf de	ZAJK<MZ
vanaf februari	9@WTR@a
vanaf januari	<HPWC_C
vanaf maart	4XGJ@T_
vanaf zaterdag	=XWMILD
vandamme	TMQ@VB>
vanish	?mE<;:5
vanno	HTTTWK:
vanwege	H>aX;LT
vanzelf	(n@;WLF
vanzelf .	?QAERXY
vanzelf door	A7YL?JZ
vanzelf op	Bg0JZL@
variabele	HX;YVKF
variable	4iQAAS8
variable rate	=hIEC?A
varifocal	F<MZ[?7
vas	?WICaE9
vas a	HFTJ]J>
vasseur	^P?TN9A
vast	NDWG;d>
vast .	D9_A:[S
vaste	?WRR8WO
vat	q;K:IP>
vat %	YDRBXE4
vat .	FGKNaW>
vat at	MSPK:H]
vat return	IDM5RH_
vat ¤	lHJCHB9
vat ⏎	m@US0Q'
vault	:_VYIL@
vaut	cN@GFXE
ve	4VYUMHO
vecchia	RZ;G@UK
vecchio	L9^G7Ga
vece	LXEVaC2
vecino	]Z<@OCL
veel	>QTaXD0
veertien	OQRJXL>
veertien dagen	LSPJYL@
veg	O>c8WIG
vega	TZ9N;KX
vehicl	FYD>1=^
vehicl ⏎	JQGD>F[
vehicle	Fv<=L=;
vehicle :	HaT9E>U
vehicle is	FfF8=>G
vehicle licence	EgMOHOB
vehicle was	gGNGHDA
vehicle ⏎	<KLRZI^
vehículo	T^H>SC=
veit	^[T=<FC
vemo	;WGRQJX
ven	DEHAW>d
ven ⏎	E;<CY?f
vence	rKX172"
vence el	dPW@0A&
vence ⏎	LQC?_AC
vencida	_>AKJMU
vencimento	U3@[L?=
vencimento ⏎	a9E7R@>
vencimiento	]YM)A1W
vencimiento .	F9ZMTNX
vencimiento :	dPW8<>I
vencimiento del	:9Q<9Bh
vencimiento el	H@XLaOK
vencimiento ¤	j<AD>I>
vencimiento ⏎	F]D7Z=I
vendredi	ODYHQ9S
vendredi février	G?aHYHG
vendredi janvier	Q7MNM<]
venerdì	P>MBL9[
venerdì gennaio	UE@EG;Z
vengono	?6f>aL6
venir	QIX@3B_
vent	][IX9IB
venta	I]PS5JL
ventanilla	cOK<EJ>
vente	aGFQ7XQ
verandert	7ZYWFJ=
verano	8KUDaTU
verbal	Dj?7?;3
verbale	W'K9V>^
verband	Q[OKEK@
verboden	FWXEUI=
verbrauch	g=>SCG8
verbruik	VJZQ>KL
verde	3^aA8<^
verde .	C]OKOF?
verder	CRaCQH2
verein	OEaEVK4
vereinsheim	[;@VS><
vereinskonto	kE8KCM@
verenig	Xa9<9CU
verfahren	J=P:cD;
verfallen	OdFGCE8
verfällt	0i5M6N>
verfällt am	7gBJ9;;
vergeben	[k1JEL;
verger	P@XFFUS
vergunn	FaJI@GB
verhoeven	PZCY@B<
verhuurder	4eGBOG<
verification	EAI=EMh
verkauf	DJA[=^8
verkoop	I=KHFWY
verleng	;dUD1E9
verlengd	RFO8T?V
verlengd .	UBR<Y?H
verlengd met	N>[N?NV
verlengd tenzij	I6EFTIa
verlengen	)_a78;E
verliert	XbAJ@L<
verloopt	4pK::A0
verlust	?fIIGH7
verlängern	)Yd;-9A
verlängert	E=U@E@c
verlängert .	T3C?WEa
verlängert sich	CL_F3CS
verlängerung	(lT<M;"
vermeld	mE?@<HE
vermeld van	hEFA?HE
vermieter	HVQS7HR
vero	LUAHVY?
verpflichtet	S[@KKOP
verplicht	[@HKD[?
verrechnen	PBPa?KC
verrà	[N8WLFG
vers	L@=TM?_
vers le	?8@VUBb
versa	[AAG=K]
versamento	TGQ:ZF:
versammlung	W?ET<@Y
versare	d;@EQB7
versare entro	aIK>NKD
versato	XM=GT@J
verschuldigd	_DLIWM9
versement	f:9dM5%
versement ¤	iHKE5KD
verser	w=45I?1
versichert	9j8?1@R
versichert .	?b<B5DY
versicherung ag	NY@U6HY
versicherungsschein	GS@ZTI8
versicherungsschein nr	QYBLVN>
versicherungsschutz	Md;HRI:
versicherungsschutz mehr	[a>L@L>
versicherungsteuer	AFAFfMF
versicherungsverein	XSRGLJ8
version	;MO=a8V
verso	bC]==LI
verstraete	aATJ=MG
verstuurd	[YPK=LF
versé	2?DkH0Y
versé le	2RLl5F6
versé ¤	=AEN,8i
versée	5A@n?QB
verte	DZFYNG=
vertrag	IMQ:N@a
vertrag :	IRCJaL>
vertrag auf	V?bODOF
vertrag bis	9ZII>FS
vertrag endet	^P@LRN:
vertrag hat	QE=KIM_
vertrag läuft	MARJ?La
vertrag verlängert	9:YJ>Ia
vertrag zum	GTaFLJ=
vertragsbeginn	>d:;LG[
vertragsende	,XbML9"
vertragsende :	5b@QTA,
vertragsende ⏎	>LcD:@1
vertragskonto	:Z<JdF?
vertragskonto ⏎	:aBL_GD
vertragsübersicht	AKaKDM@
vervaldag	b>_5I<9
vervaldatum	TS6*V3I
vervaldatum :	^6CALEC
vervaldatum ⏎	OZC:Q?A
vervallen	88>]jD@
vervallen op	R@D_?KF
vervallen ⏎	7GLPiIK
vervalt	Ta?UN;.
vervangen	S@[ZE@4
verwacht	M9LU:<a
verwarnung	JCF?aGO
verwarnung mit	jFGC>I4
verwarnungsgeld	G8B2e<K
verwendungszweck	gI;LENH
verwerkt	9Z=XLLW
very good	>cI@[AC
very sorry	<e@UNGE
verzeker	^OU77BN
verzekerd	HaQBXH6
verzekerde	PV^H7JI
verzekeringen	<ae;EB.
verzekeringen ⏎	<aTBIED
verzekeringnemer	?U]LFKJ
verzend	aLFOIOL
verzichten	V=dHGL?
verzoeken	eLDG?KH
verzoeken u	eLDG?KH
verzonden	VQVOL>>
verzug	[JUM@NI
verzugszinsen	cMHMDON
vessel	G^@?WBE
vessel :	AaHCbF8
vet	BQMC:?_
veterinario	]=NARGC
veterinary	QQO0h@(
veterinary clinic	JDYD^J<
vets	R-M1Z9^
vets ⏎	U9I:UAW
veuillez	[MMV:GP
vez	aGSU1HR
vi	H2OEc2M
via de	a@7[ETU
via dei	LTHWS>E
via del	;cJIEK?
via mijn	cFO<;H;
via roma	6ML=SFc
viaje	JXF5/_H
vic	WZJGIG;
victoria	JZHA<]B
vidal	9TGEOCa
vidange	k;CD<GP
video	B7S=@]Y
vie	9HGCAYa
vie .	@QLIDWZ
vieja	<<WYYWD
viel	8CRcSG?
viele	4[aA<AO
viele grüße	8PZEBHU
vielen	GI7GVB_
vielen dank	GK7JWC[
viene	DSb?TF1
vieni	[:FHUX:
vier	LKX@FZJ
vier weken	TU[AKG<
vier wochen	A=[?LPX
vieren	<ZQHFHS
viern	cAW;LB>
viern de	bJR>NF4
view	D3D:ZZY
vigencia	GeW<@93
vigencia :	U^ND9F8
vigencia hasta	B[VIFC:
vigente	OYcC8D6
vigente hasta	OZaH@E:
vignette	DbSAJG8
vigor	ESJBbF6
vigor hasta	MX;F_K@
vigore	<3ZAVC]
vijf jaar	G<P]YKJ
villa	TYE@8DS
village	O:H90Cj
village hall	QQOD<>X
ville	=a:;S@T
ville de	?]A;T@V
vin	8[P:)9k
vin :	?aMF6KX
vingt	ABgMGKF
vingt jour	>BeNLLH
violation	NAI?bC6
virement	V:/w12+
virement .	bEIN>CD
virement du	<LMcFMK
virer	mHE;<KF
virtual	]=aIDJB
visa	@GMIj2H
visa ending	;9]DHEa
visa expir	IgFK=GD
visa on	S:D8bC6
visa ¤	7GK]FAb
visa ⏎	Ra;9a;(
vision	QYJJ@LT
visit	NgG7RBB
visit of	X@IUJBO
visit on	D;JAgY0
visit ¤	aLOHSJ@
visit ⏎	NfOT01=
visita	QSG3;Ra
visita ⏎	GUJ@5aP
visite	RNXA[=2
visitor	Q]UD29H
vista	OQJV@XC
visto	XM>V<LW
vite	B^IH[H<
vito	QCN>_ED
viva	WAZBUF;
vivienda	JYIS6KW
vo	HMWU;GQ
voce	QERX?GR
voi	8<bEaZ9
void	*]0Cf]4
void .	d=DMMLA
void after	0j>O3S1
voie	N??FVYT
voir	KQgD;?:
vol	S4W>Qa7
voldaan	"bA*u/H
voldaan ⏎	0bK;]@B
voldoen	f69,PT7
voldoen ¤	dJGABHK
volgen	]]EMEK;
volgende	a/aL4KS
volgt	aV?U?M?
volkskasse	;_@U9CX
vollständig	?K?IMHb
volta	U:VP<HW
volte	GVF[9BV
voluntad	G@[OZPK
voluntario	m@BD>IC
voluntario :	eJHJBLF
volunteer	DVIDB>a
vom	AACIaQX
vom .	H9?SWYX
vom bis	EY;-I[S
vom ⏎	L48Jc2V
von	G8?NaWZ
von .	AOM:@Cb
von allein	Jf>LHK>
von bis	O4SPEP^
von der	a6W2V>[
von drei	XC_LEL9
von einem	R9UILLU
von eur	S16T'bC
von euro	N/1CVaN
von ihnen	WRTAU5'
von ihrem	IGS)m?0
von sech	;@lGNI9
von selbst	?c391YZ
von tagen	[aHPCJ<
von uns	Q;6OUHc
von vier	B;_LUHT
von zwei	Q:VHTMP
von ¤	XB>cNM"
voor	=HN8_UW
voor :	3MTCgEP
voor de	IXJ6W>T
voor een	9aPCNSF
voor euro	LXTKDL:
voor februari	aWIIFL=
voor het	X@_=VB6
voor januari	V6@8R9a
voor je	:KX>YAR
voor maart	Z=KXEEN
voor te	==U[WNC
voor twee	=g>GCGG
voor u	>DZA]EU
voor uw	?K6XeBS
voor ¤	4B^8Nf+
voor één	WX9MZOC
voor ⏎	<GHCiEG
voorhand	??hLGMA
voorschot	g?=@PBA
voortgezet	N:gLEMD
vooruit	:aHI<M]
voorwaarden	>TVKOKS
vor .	LT=9OC[
vor dem	QJNPP>M
vor der	;?XWNa8
vor ende	S@TKWMB
vorau	aB_BAD>
voraussichtlich	/KOe3@X
vorauszahlung	UJIZ>LE
vorauszahlungen	k5>FJ60
vorauszahlungen ¤	I>CTaD7
vorauszahlungen ⏎	oFK44@H
vorbei	/e;WSDR
vorbei .	<e@ZCG;
vorgang	D<KANKc
vorgeworfen	^DFA:IP
vorgeworfen am	^DFA:IP
vorher	A?WONGT
vorher .	9PaG[IG
vorher sonst	8VXIIIT
vorig	a;THBJN
vorig jaar	a?MJCKP
vorliegen	>/YT8UX
vorliegen .	C3NU<VY
vormittag	7TYDCEV
vorst	<:XDEFd
vorstand	Y5B=VAX
vos garanti	NTLBZF?
vostra	?XaGAX6
vote	_4::a5V
voted	FGL^Q<K
votiva	QNVHUG?
votre	9GJZ]SP
votre abonnement	HeR<D8C
votre assurance	W>X=VCJ
votre assureur	=WNN[KF
votre badge	HdCLDL:
votre carte	1ORSR-V
votre charge	VM6B]@3
votre chèque	e<BPP<6
votre compte	-MBaa9O
votre contrat	fJK4?7S
votre cotisation	^OODNC@
votre demande	DX8@^II
votre facture	I?=YZGL
votre faveur	+HKo:IC
votre forfait	:9[N<>V
votre lettre	?6aDaH7
votre ligne	^A>CBFa
votre mutuelle	b=HNKJ?
votre nom	S>YLDHS
votre paiement	cHFHKMC
votre part	L@RFGRZ
votre police	SCaJTM?
votre présence	KGCIFKa
votre règlement	[UI?NHD
votre titre	OQDT?KS
voucher	4w>TDI"
voucher for	@WMb@A@
voucher ⏎	EhEUJ,8
voulez	N@YI<G^
vouloir	nC@G5KA
vous .	W8TI=IZ
vous a	7ZT@]J@
vous avez	SHRGaH>
vous aviez	<CIVaKA
vous déménagez	J:cHaK;
vous est	AEKb5>Y
vous et	O=:UUHZ
vous informon	KDbOMOF
vous le	NXZQ6P.
vous n'avez	?D8LiBX
vous ne	?6aBH:^
vous nous	RbF;QEG
vous parviendra	Q>BTRLX
vous plaît	aDUDCHH
vous pouvez	QEZ??6Y
vous prion	iDJD5JB
vous préférez	ELhKAD=
vous recevez	BNWU?U=
vous recevrez	:;?l:=P
vous remercion	gBNDFA?
vous restez	GgAG9FK
vous sera	1>>mUY>
vous seront	==>f7HZ
vous trouverez	aSY<@G@
vous voulez	RCPK@I_
vous y	AJaLWJ6
vous êtes	3XH<[d6
vous ⏎	>IWAUQV
voyage	OTE9RMS
vr	W=EDECa
vraag	OOgE;H3
vraagt u	dHDMCOJ
vragen	aESQ@9A
vreni	RRJ]:H=
vriendelijke groet	E?W>J[W
vriendelijke groeten	CMWXUK7
vrienden	B<a?bE>
vrij	.HL>:<l
vrijdag	_LSQ49G
vrijdag februari	G_MKIL=
vrijdag januari	SDVA;@Y
vrije	V<UA>C]
vroeg	Q1NAaIL
vroom	bQ8ECJO
vroom anneli	VKJZSJ9
vroom ⏎	aS:628Y
vto	RWABRD?
vto .	RWABRD?
vu	FHNV3@a
vuelta	6;SUAEa
vuoi	M;MB4aa
vuole	JFlBIA+
vve	g;DQ4@Q
vystavení	r<?7#@6
vzw	J=Td7E<
válida	=GIEY^=
válido	9STL?MQ
válido hasta	>baDBP-
véhicule	[RA?FRO
vélo	I<GH@aT
vétérinaire	TZWF?G?
vóór	VRP<-GZ
vóór de	[=VN@LE
vóór december	2eT6]5K
vóór februari	?"RA)Zh
vóór januari	fDOT&S1
vóór maart	_SOM=G?
vóór ⏎	aHHD6GZ
vôtre	WQOH>HT
w	K^P?5JR
w .	O]GR><I
w e	a=JGCLS
w ⏎	TK^N@FL
wa	ZP@L@KT
waar	;CdaBKD
waarborg	PaEB=C=
waarde	YG[M?NI
waarvan	G:aBUDV
wachtlijst	[L?KXEH
wage	.;5wA-Y
wage on	P>Li5B4
wagen	A9KZWX?
wait	MZLY6W=
wait .	AP5JTUN
wait for	^H>a.5L
wait list	ZaX>N50
waiv	>7@Ni;E
wakefield	JH>M_IX
walk	:V<TfY2
walk in	4VK?aTB
walk ⏎	<XGC^GL
wall	QWL3XLB
wallet	EQ9IGe=
walt	CDB;W@b
walter	MB?VaIS
wann	<IZDXGP
want	ZKR&UNK
want a	IL=GG>e
want it	^KW<R?<
want the	[aK7-QF
want to	6Oa:]U8
war	=G7Lj6a
war am	M:DWBHZ
ward	2K?XC6d
ward ⏎	<TG:7>g
warden	IcGG;BN
ware	B?>SUTO
warehouse	HE6h"aF
waren	K5FURF]
warm	H^M/C7P
warn	aYPCN@:
warn ⏎	aWCJEJE
warrant	bWG=FQ4
warranty	9hQ8T@?
warranty card	FjHI=B1
warranty certificate	LhJNGI9
warteliste	FaPKGM:
wartezeit	AOaLGLD
wartung	Be^<FF5
wartungsvertrag	F_SD?FG
was	AC7af@V
was .	a5FCLGX
was approv	HOBf6DB
was cancell	a?Ad(GW
was due	50CUtB9
was for	<k@CHB8
was grant	RgIN<A2
was in	[WNDBJ;
was issu	UbG@@BB
was last	HW[KEK>
was on	47XTYI_
was op	A=aJBJX
was paid	a6G)O>a
was park	aINLJND
was renew	HE/C>Fj
was return	T=C@aKP
was taken	?N>:PaU
was to	:@MHkMD
was work	aJNLJG@
was ¤	K#FLBaZ
wash	3U?6QL^
wash machine	:Y;ES?V
wasn't	mX@A>A/
wasser	Z[NN?7C
waste	IKN0e<M
waste ⏎	fELD>IO
watch	(]1QaJK
water	i*S1](R
water .	^4E=_;4
water arrear	eMOB9LB
water ¤	cLB=JBF
water ⏎	aYF=?BN
watersysteemheff	UHJ@WGL
wattle	LKBPN;W
wattle creek	WAMJ@J_
way	TCW_O>:
way .	LGaA^6@
way and	?QIh8ED
way ⏎	G7AX<XX
ways	hRK:ABM
we af	EXHZSM?
we agre	nXL5/G4
we are	F_NQ4EX
we ask	uLO76D,
we can	d4JG+WV
we can't	CvI?&2I
we cannot	Sb>Q0Y*
we charge	YI=J8@]
we check	<ZUG;Fa
we collect	@7AXXb1
we confirm	5;H=lFL
we could	CHDQ5dO
we couldn't	hU@>4A;
we de	cCDMCNI
we did	ZDUXDG?
we do	IZU;FET
we don't	DgQ1I6M
we expect	c?IIDKP
we fitt	JNPJ_J?
we get	Y:?BaZ5
we give	_GI?8?Y
we got	3W<fJEA
we had	aCCI]I:
we have	WC6FnI=
we haven't	ZZH;=]0
we hear	S?_K/PF
we hebben	J8QWaL9
we hereby	D=LKAMi
we het	=)k@OHX
we hold	PPJX*:W
we hope	2KaWQ?Y
we je	i6?LCCQ
we keep	XVMO9@N
we know	^LP=9ZK
we look	_;=G2?d
we mail	LBF_:GY
we may	NjQ@6V"
we miss	Y=J><[V
we must	d5iF79'
we need	^>^:#CZ
we never	_FCS7<V
we niet	aEKKYI=
we notic	EIHNYX?
we op	4aLGLEL
we owe	7KNi4JP
we paid	e?Y08IU
we pay	9=Vm7<B
we receiv	S;IHMIa
we receive	^GJ87HZ
we said	UPGYLE8
we schrijven	RAYAaI@
we send	CCRS?K^
we shall	YSZMU?(
we should	MJA9;Xa
we start	ITH[M6H
we still	P;V=7Ec
we take	i<X91@Y
we tried	cR@>L@N
we u	F?XN^OK
we were	FKFW_B<
we will	.CV^iCG
we wish	a2UVO;Q
we won't	FKR/g<@
we would	XY;=9PW
we write	7aM>FBS
we wrote	aWHESF:
we ¤	R9XH]J=
we'd	aW@CBIP
we'd be	dO?==X6
we'd hate	OlB@7@6
we'd like	II;<<Kh
we'd love	MAK^IM;
we'd rather	SSFGBZ>
we'll	30QQaQd
we'll be	9FI<aAd
we'll cancel	eD8B>EX
we'll carry	[6WF>>V
we'll charge	%GW4q:J
we'll collect	=XQ9e?L
we'll do	=OXH]LN
we'll give	DG><PfH
we'll have	g98N1<Y
we'll hold	?K>Y==]
we'll keep	d6Z4]B-
we'll pay	-TCk.SM
we'll post	@;G?d>]
we'll put	UYRNCD9
we'll refund	CGIZ8Ka
we'll renew	32nATDJ
we'll send	E*_^EPQ
we'll take	9Jd-[LN
we'll try	]9>RN:N
we'll write	W/QKCLe
we're	M5<SVCa
we're chang	8-Y=;9o
we're clos	CaLZZ=/
we're in	:CM;@aa
we're sorry	JN@fQF3
we're work	?=JCDaV
we've	LDGBgSB
we've been	WhP<<<5
we've cancell	;5FBgKV
we've got	Z6aRMBF
we've had	JHaS>PR
we've look	:IDa9aM
we've not	a_CA=E:
we've put	BXB2^UH
we've stopp	PaBH2H^
wear	Z6B8C1l
weather	MG@1]7[
weather permitt	ICH<dB>
website	_e3BB7I
website .	bI>HGCT
website and	Hf<MCGI
wechseln	@VMFXKS
wed	M.B&Z;n
wed feb	T=BC<?e
wed jan	E?T>a?W
wedd	KPAMDa0
wednesday	J3YA;Hk
wednesday february	8@KLKIh
wednesday january	N6[=OKZ
weds	]?JI6?]
week .	8PIhGES
week :	S;HYBVO
week ahead	XI]>T=C
week and	>[c6N?G
week at	YZANEP2
week before	cIW:Q5:
week end	PTMA[B9
week for	[>@CHb7
week from	b]GIG?2
week in	EN@CFYX
week is	EhFEDH9
week notice	KOGE7F]
week of	:ZTHZRE
week so	PZ>Y;BS
week start	P:HJ;?d
week to	N[@N[O4
week you	c?MHUM@
week ¤	JXH9X?N
week ⏎	KNKcD8?
week's	U=S>V@S
weekday	CEN=ZWS
weekend	PCS*@eJ
weekend .	]?F>WL@
weekly	K6al==F
weer	DBaTL9J
weer een	R2lF>E3
weer op	NZPJDK=
weet	c>CEPL?
weg	N]RE><G
weg .	Na6SVF8
wegen	=6aUW?U
wegen der	E<_aQG7
weggooien	:AUKfMC
weggooien .	?FQLcNH
weil	S:SRO?S
weir	NT@XPGM
weiter	9OtBB:D
weiter .	5S_@FDS
weiter für	>P]JIFD
weiter jahr	V=YE;FR
weitere	b=ZNUA*
weitere ankündigung	eHHL@MM
weitere monate	?SdHCHE
weiterhin	V;cKCLD
weiß	RQ?RNJT
weken	CXbQH>A
weken .	YQIU5FS
weken van	@8mMHL8
weken voor	JQaG@H<
wel	<TT8bDG
wel .	TY@ESMA
welcome	<JIMYP[
welcome .	[9[BC<S
welcome to	5Z<[5=]
weld	aMG]=E2
weld llc	cPITFI4
well	J7RbBUS
well .	L;C[:=b
well done	??GgU:H
welli	L<FAR=b
wenden	OX<I^M@
wendy	;PGXN:T
wenn	f9RC8EW
wenn das	dB;E@MS
wenn der	c>VEGJ9
wenn er	R>DGLKb
wenn nicht	H8YBFYO
wenn wir	WZU<;D6
wensen !	>TULILU
went	70]?d4]
went out	A8bW[L6
went through	<RHAhF7
went to	@5W=OFe
wer	eaL2H>8
wer nicht	SZSH@JD
werden	M7HLLHb
werden .	M*O@STY
werden nicht	KPHT@GY
werden ¤	ZENW@LB
were	S-;Ni6U
werk	IZSU>FA
werkdagen	aD_D;H7
werken	IJG=NBa
werken .	:]@HUMS
werkgever	:];EaKR
werkstatt	OSOIF@V
werkt	I^.CX_6
werktagen	M?XKEOZ
weserland	BSAX;GW
west	MTGCG?Z
west ⏎	@XHJ=Ba
western	T3?P<aT
wet	L>R@Y@S
weten	:VRNH=W
weten of	A5XDHGa
weten vóór	=QKD?D]
weten ⏎	[>AIaLE
wettelijke	[KCa:IA
wettelijke rente	jDDEBLG
wexcombe	PS@EVCR
wharf	QE[8OXD
what	?DLKd3a
what happen	?J^E_IG
what it	HQ:BeG4
what we	Y6T1LBa
what you	=:LLZ9m
what you'll	:LPaOFP
what's	QRU?IJQ
what's left	H]RT@F;
what's new	F<^NXLP
whatever	A^a8L:D
whatever is	:l@GGF:
whatsapp	FBaB;a7
wheel	WID?WQ:
wheeler	WLLA[G;
when	bD@G'XZ
when :	>=GUYF_
when i	q4W39C4
when it	A[D59XX
when it's	<3RD_]Q
when the	WWZ.=OJ
when we	jLK<R?3
when you	b>?."_b
whenever	?76RGac
whenever you	E<9:PaZ
where	7QGIUOZ
where the	LcP8>HC
where they	@UADVBS
whether	97^L4;j
whether you	F@^EGH[
which	gHaDHG3
which is	aCQ;W<J
which mean	aaF5GAC
which must	cFKFBKE
which the	WWX==F:
which was	=DXL_NO
which we	BGIPeKI
which would	:JJFdLU
which you	JG<A@[a
whichever	?BX@aY?
while	BlI-2_E
while the	KaVH?;J
while we	K:I?6:k
while you	EeC9<Z<
whisker	D[UJ@Q:
whitby	JGT:SE_
whitby ⏎	UHV=VHF
whitcomb	cEWHFNA
whitcombe	aMaCGI:
white	;aHIN,_
white ⏎	A[TVTF:
whitlock ⏎	@UHKaKC
who	B4ZGHaa
who has	Z7_C;@T
who have	P;aLKKL
who haven't	NCZBZG;
who was	@KOXBWV
whoever	HcMFACL
whole	J?aaaP4
whole of	IRaIaL1
whole ¤	WDHa7H@
wholesale	KVEFV[@
whom	F8XB6Gi
whom it	B<LHFMi
whose	y>>=2>0
why	7=M=b]P
wichtig	CUKKZJ=
widerspruch	a<BRQF7
wie	E0aKaNJ
wie besprochen	SHPW=HH
wie gewohnt	.=SG]Aa
wie gewünscht	@Q;G]JW
wie immer	I*YV]A.
wie sie	J[?VGNR
wieder	H>dUJBI
wieder am	A;RYDJX
wieder für	@WWFENG
wien	aEUBGHG
wife	HDG;_QT
wifi	A?ZMHSU
wij betalen	AHJbAJH
wij de	k?S=4C8
wij een	aEVB<JR
wij hebben	H;G>YH]
wij het	d9DC6@Z
wij maken	7JKi?HH
wij niet	O?IMBaU
wij schrijven	-^J9aKD
wij u	IWIH]L@
wij uw	M3S:1;e
wij verlengen	=S_C:GR
wij verzoeken	eLDG?KH
wij vragen	bOU;<B<
wij zijn	=DaLKJT
wil	WYU;C>@
wil je	T]QE:C8
wilfrid's	FGJJHJa
will	6NAib;P
will .	aQPA9IM
will accept	iIJC@GH
will be	>@NWX@]
will bring	M6Di4@D
will call	C.UTB=f
will collect	.]H2mFI
will come	/IK[MaL
will drop	S5TWYFT
will end	VY=AVL<
will follow	G?S4hAJ
will get	AGKg?E;
will have	HdJa+1F
will leave	/SJ?_JT
will need	AkGIWH2
will no	WeIF6C:
will not	Ya54^6?
will pay	4Q=jQ:N
will reach	;>CfWDI
will renew	.&dAcEQ
will ring	^Q<><CX
will see	?ZFc;A;
will send	:?BdGI[
will show	C8FiLC4
will still	OaIH>GK
will stop	8p2=H@O
will take	WH^;HBS
will then	M^@JUH8
will work	SIBF[?U
will you	N;FMHXZ
will ⏎	U=Ka>FF
willemstad	b:RI>JP
willen	GPDF>Gc
willkommen	I_IGPE:
willow	7f;<OQQ
wilma	>WBY=CX
wilt	RX[<5I>
wilt u	XZN>:KG
wim	THF;[AU
win	<?K]:cC
wind	?YVZ1WC
wind up	C[YEEV9
window	MQ<"aZB
window done	OCL=_?=
windscreen	H^DP9IJ
wine	8QNL5f?
wing	9IDYQYR
winifr	8[Db]=;
winner	59DV7eQ
winter	>:YCQgJ
winter .	;JLDAXZ
winter storage	VUGMTB@
wiped	-_?1WHZ
wir	LI>JSG^
wir .	@9^BV?R
wir ab	URaFEK<
wir am	IY@]@=N
wir bestätigen	>S>=fE:
wir bis	TaJ83UA
wir bitten	d3?-L?Z
wir buchen	S=F2b85
wir das	YUEZ2F=
wir den	]N95T=T
wir die	V5[>MAX
wir ersuchen	j=C@>F?
wir fordern	dEFMDOL
wir ihn	NG=HCHb
wir ihnen	)dH_7aK
wir ihre	JObCQF8
wir ihren	WRW8/^/
wir in	77Hb?D^
wir kündigen	bZ8J>L@
wir leider	Ok8CFL:
wir mit	KHdLIO@
wir nicht	FZKZ0FP
wir setzen	mD>ABMI
wir sind	<TSE@]U
wir uns	S9Q:Qa:
wir wie	57UHcJU
wir würden	Q@NB=Ha
wir ziehen	SUD;_I=
wir überweisen	.DJo8GD
wird	0KIbODV
wird am	'PU6cAY
wird auf	OEH^OI?
wird bis	7C=_A@^
wird der	MWP<<AX
wird die	QVA70_E
wird ihnen	K:>j5E<
wird mit	=UJ?ZFT
wird nicht	ETC;aAL
wird vorgeworfen	^DFA:IP
wireles	>VA=^VG
wirklich	D:aZFLT
wish	G<cUN<Q
wish for	=SR_DM<
wish to	GJhABJC
wish you	b1U;G9Z
wish ⏎	;FCXKDb
wit	M[HX56K
wit ⏎	OYDX56M
with	QR;JIaJ
with a	OR7KRaC
with any	Q0PJEeB
with best	6JIaRJW
with children	FODH<Ia
with days	?JPMFHY
with dr	F@ES7Fd
with effect	?RIUYFL
with fine	cDMKDL?
with interest	M3^dBK6
with it	LrT187%
with kind	VKP?ZJA
with me	gFG>??O
with no	Rf:O8U2
with one	;CaFIZS
with other	L@MLL^E
with our	3]MN7k4
with payment	a@J=S<J
with thank	IIE*q5#
with the	@NMWR4[
with them	_;TE=BY
with this	C<HCSk9
with three	INaONLD
with us	PgV;8JD
with you	5UCaKKO
with your	@?JaL]H
with ¤	mDTX29'
withdraw	LEC1AUe
withdrawal	?%cH=Ri
withdrawal ⏎	=@K>YHa
withdrawn	:,VFzO&
withdrawn .	DA[7iA?
withheld	U;FF2Eb
withhold	AGJA<Ke
within	@>X^IXR
within busines	Z>aOMOG
within six	EVJ[VG:
within ten	<eGc>E8
within the	EQIT=b6
within two	A4VMQBa
without	kjH5&<?
without a	ObU;<<G
without any	L7aXAI_
without fine	g?JJ@J=
without further	gIRE:J7
without it	QlM628?
without one	@iGMHH<
witnes	>BLKJIe
witte	<KUKYHQ
wk	IWXITJ=
wo	.=FPMNg
woche	DRQ=TRR
wochen	MN[6I[?
wochen nach	L:ZYTL<
wochen vor	P/gGSI4
wochen vorher	T[CK9GY
wochen zum	=;hJ?DQ
wochenende	PEQB[?P
woensdag	=E[8Z?U
woensdag januari	@6T;aCW
wohnbau	VC<TPDP
wohnung	aU3L:9]
wohnung .	P><E>Jf
wollen	MQaFAF6
won	'5<o1a1
won't	=Y:Fi;K
won't be	LS08iE?
won't open	Fj=H=GG
won't pay	P^V@<=D
won't renew	^:EKZKU
won't take	6W4>aDS
wonen	:c?E?IZ
wood	XAK<(;g
woonsticht	e;EB8J[
word	@)UQ?8m
word ⏎	6?LD5Kl
worden	TGh?LG-
wordt	D8]^<@Z
wordt de	N>eM@NE
wordt het	G6qG;K7
wordt in	0:_f=EL
wordt niet	Ci2HZGJ
wordt op	]5LU<EK
wordt stilzwijgend	a;[MFNF
wordt verlengd	?>SGBJX
work	/VEeLFX
work .	?VCPS/]
work :	AEEZENa
work day	>XF]VG;
work days	BDTbaG4
work hour	EOD@ZF[
work in	7UIWBaD
work is	ZMK:XGS
work on	AI7a2O^
work out	Z0Ta>AD
work permit	FQaMMN5
work until	GTHEX@P
work with	JVA>OHV
work ⏎	J^>QLS@
worker	1V7[]X@
worker :	@[JW:HK
workshop	G[<B_:L
worktop	V;B:5]U
worldwide	>WTGKX>
worri	FVaK@R?
worry	B<>9UKk
worth	;^QQ9d>
worth ¤	'[TY7bJ
would	nNX3AB?
would be	iVG4>-I
would have	6BL;nFO
would like	TLCL?WR
would love	Y[?GFDJ
would rather	;@ga@M6
would you	eP]J1:(
wouter	@ITZWCC
wrap up	:SOH=VW
wren	7SJXXDZ
wrist	UW>U-@T
writ	LOgQS:<
writ about	aU@EEGG
writ by	98_FEGa
writ not	GDbOMOD
writ to	DLb>ZFD
writ within	b>UOKOF
write	O>mJ27U
write to	KHiB57O
written	N7n6X@B
written notice	<%pJ?IW
written off	KHMAfL8
wrong	>;AZeNH
wrote	TQDCaE5
wunsch	6QB:WQ_
wurde	C"BNi_N
wurde am	=9CR]>d
wurde maschinell	D;Z[OHP
wurden	U=JR9WS
wx	=dCFV?F
wyk	WDGP_J:
während	a9=E<V]
während der	S<?G@V^
wäre	NF97cBY
würden	M?LT<F]
würden dann	aONLBNM
x	T?5aUDB
x ray	YIN>4Na
x ¤	dC6KQO,
x ⏎	FA;c^E%
ximena	ZAS96F_
xx	KF7UaLL
xxx	V7>WETU
xxx xx	BDJ[@I[
xxx ⏎	aFMMLME
xxxx	VSPPQ>3
y	GKFBJVd
y a	a+K@aE3
y así	C9_KaKB
y de	[BaJ@MI
y despué	QUT?=HT
y diciembre	[G;I^MA
y el	WIDCC6f
y la	c9Q2I<V
y las	::^HDKa
y lo	O9OHZIS
y no	DDPLI@b
y que	MDMTaJ9
y se	DFW@GAa
y si	A"g>VSP
y te	B:MHZ_>
y un	<RR^GK<
y ya	a=DCWFA
y ⏎	>UNLaIP
ya	R<W5d7E
ya está	Z,G9cFJ
ya no	VKaARE0
ya pagó	eGKKALB
yann	]KDT7GX
yard	[<CEU-]
yd	nIBE7@9
year	F[Z9H?Z
year !	]EUH@7Y
year .	BReKJHE
year :	>P6VYNS
year and	PdOIFF@
year as	I_FUPK;
year at	1PlG=^*
year end	U9QTVH;
year ended	P@JRGKY
year ending	<V;3;Al
year ends	PD>D<Ga
year finish	[ESLAH<
year fixed	:bTLGJ;
year from	X[WE9CB
year guarantee	?YDDZ9L
year if	DU[KIJ<
year in	T]TAGD9
year is	[UUE;BH
year of	FI]J[8H
year old	7a]T@Q+
year on	==aZbA1
year or	>_?]JX9
year so	=aA>9F[
year to	>WTC87_
year unles	A)aH>GW
year we	6h@BLQK
year with	:;MBa?[
year without	;GTXJLZ
year ¤	GIT8h<.
year ⏎	YNV,BPP
year's	mLO01'M
year's price	]SPJE@;
yearly	NKTPC3V
yearly charge	aKNBHNK
yearly plan	?CYI7J[
yellow	JUD6M<b
yes	BMG9IkL
yes .	D^MKFT=
yes by	C;BIKcP
yes ⏎	=QMG]FS
yet	gSR6-T>
yet .	aWD>4>T
yilmaz	Pd?RDF?
yo	k@UL,;<
yoga	:S^C<YF
yolanda	M:QGTKa
you	>RGaVMJ
you .	IXPXNQ8
you :	=Q]f06J
you ?	:WcT&W&
you a	II;OLI]
you about	c>LXJEJ
you accept	:>I_D_N
you agre	fBM<;HZ
you all	>=IZP?a
you and	X9KM^OI
you another	LkAGCB6
you any	CNhKLH<
you are	;4[JRYb
you as	EU;KSa:
you asked	O@?PJ3f
you at	4B1aJI^
you back	@Q;[=e9
you be	MWT@IXH
you believe	X_HLHI5
you book	-SB=RhF
you both	g@CCFBO
you bought	.a9KU2U
you by	53Xu9DV
you came	QVSWID=
you can	:Ja;Y.e
you can't	7V<A.a^
you cancel	</YGDC]
you change	;;GB]Ia
you choose	BaIBFZ:
you chose	X9CSN<P
you come	T7YIXAU
you could	BX;7B]N
you days	[PQH?FC
you disagree	R<EK>Ba
you do	WKKNU.N
you don't	FF_]O:I
you down	MQS:MCX
you drop	q@IB;E3
you earn	GTI@3<d
you fancy	8SGX@=Y
you fly	BX?<[4T
you for	MB9Xe=C
you from	NZ>>Z?:
you gave	9COXe8O
you get	[2Oh&5N
you give	9FcGNZ>
you go	4YEUa>?
you had	PHV;>Sa
you have	UPM=GPQ
you haven't	OaV812Q
you hold	6VNSaBJ
you join	;<MD]TY
you keep	Q_W?7C>
you leave	K??</;l
you left	RZHV;A=
you let	k<SGGA9
you like	LBP/L_P
you may	9VaHJSQ
you miss	c=IK4OS
you moved	EjC[4B0
you mr	?II=kI3
you must	LdM?-RJ
you need	:RVJY7R
you needn't	"%Hab?a
you no	:[SDaG;
you now	B=K7gFY
you off	:9VTd?B
you on	:G=yD:L
you order	KKD18fK
you out	RLP[DM@
you overpaid	:CJaXJF
you owe	n:C"^M4
you paid	55PUpAC
you pay	;ZT>U(c
you ring	_I9>Ba2
you said	nD?3T2+
you say	8P[O5aB
you see	TMHCYF8
you send	Ba>A8_T
you should	aL9P+VA
you sign	WaH&H[;
you so	KP>=[DV
you start	<X]cC<+
you stay	VPY@W=?
you still	Po98D9I
you switch	RU?I@Y=
you tell	19ka;AJ
you that	C]HU3RN
you the	F=NkJCG
you think	HK>RG;c
you this	7aELTY=
you through	2aRS5a+
you to	M^B6c9D
you told	EF:SRD^
you took	5d:9a:U
you turn	D=6Eg@N
you two	_^EHE<5
you until	aP=UR8/
you up	aaB?8U1
you used	Z-LaED6
you wait	3bA[8Y<
you want	_HT5VGE
you were	t8J9[E(
you when	<:PYI@a
you will	<X<^P4L
you wish	1Q^AaN=
you with	Gc;@7@[
you within	8]V^EL6
you would	DTaW<Y+
you write	@PYX@GK
you ¤	:<<}2JH
you ⏎	_B.aAFP
you'd	IaRF;=X
you'd be	:[CHCUL
you'd have	IdOP?D4
you'd like	9aO3SBY
you'd rather	[)_N48V
you'll	"mCwA"L
you'll be	8f;f"3M
you'll find	;<Ha<Ab
you'll get	FKEp+6C
you'll have	0@Y^V9W
you'll need	PhFD=I@
you'll pay	Ca[AOB;
you'll see	B;BbSHB
you're	SQTTT7G
you're a	AUPN=?X
you're all	92CYPDZ
you're away	U8AABAg
you're gett	W;bH@RD
you're in	=Mf^G>8
you're leav	COPQ]L<
you're not	l:<AO>S
you're on	bMD0[23
you've	N^DEZ2H
you've asked	E;XCgE4
you've got	_R?BU<E
you've had	^kP:.4-
you've paid	d/PO8Ea
your .	R2AcUS"
your account	ECSqL:<
your addres	3Q0T:Tf
your agent	NVK]BG=
your agreement	@a]@WG(
your alarm	Kb;EWH/
your annual	WNU9WCO
your application	ZE?K7>]
your appointment	=9J:2Gq
your area	9FY>Gh6
your autopay	?H@:LEd
your badge	=X^Y?B3
your balance	,bFPY9?
your bank	:8Cxh<"
your bill	BN@HaLK
your birthday	GOJCCcE
your boiler	4XA:8<f
your bond	O3abBA6
your book	m5R3<>L
your breakdown	GfAJCIA
your card	V5b_U?9
your case	a3JaCFS
your certificate	I_FMUK6
your check	a;C]@B?
your cheque	b>E7IT;
your child	F1HX6;f
your child's	_CHV@@J
your claim	9+Cy.PN
your code	CaT?>Z?
your contact	BbCBA^3
your contract	;Qa=NMD
your cover	8fLID:R
your coverage	WVJJVI@
your credit	X1G.a;a
your current	a/R[*L[
your daughter	aX@S?F=
your day	Jb8B8?S
your deposit	LQ:aQ8-
your detail	BgFSAK<
your diary	>YUJHIV
your direct	_5@7VGQ
your doctor	BNFD8Ha
your door	R;,[Q_1
your driv	>aFID_5
your e	QNU4MVY
your electricity	d<HN.AZ
your employer	4HAIaDV
your employment	DaK<9HV
your energy	?gBF??R
your entitlement	VeGABB7
your estimat	cUH5>IM
your faithfully	Q2WDZLT
your family	[LC:VT5
your father	W=J?TJW
your file	B7U9aDc
your final	T3EHX@U
your first	M0+?4r[
your fixed	3cM8Q;N
your flight	cMHS=;@
your fob	@PKK_I<
your for	>GSV?B_
your form	9TDNXLW
your free	.f_8#(K
your gas	_Q@:U:K
your gift	VJX8[:K
your glass	QGME@G_
your half	f_@6889
your health	MCD:O<b
your id	K][B@<M
your information	?@J>[F_
your instalment	aCX8KK9
your insurance	PI;L1Cd
your insurer	^RF1KFP
your is	QUOZ9AK
your january	^GPMKD?
your landlord	4A:bVD_
your last	;NP7YSU
your late	@]M@aL?
your lease	@V^5MBB
your letter	+AT8m@O
your licence	kCFI,PM
your list	9P?>_ML
your loan	9TF0SZa
your locker	RTQCUT.
your medical	EDE7YGa
your membership	4Ta4E2X
your mind	^VP5H8F
your minimum	Ee>GRCB
your money	/F^PE6c
your month	,~4G052
your monthly	SDIN]:F
your mortgage	MHB8j?F
your name	?IG-<g^
your new	P5@0s,V
your next	T'M>C^g
your notice	*@cRVCT
your number	cCI1KRS
your old	H_0]"JU
your on	KKCc=M8
your order	S9DWF8V
your own	RgFK/SE
your package	:I]EVa9
your parcel	69J4N^c
your passport	?Y?XN9P
your pay	85ITeAH
your payment	QR85YZF
your pension	T(7eK5P
your permit	Y_>JGGA
your pet	F=<E[Ib
your phone	LB>TXPI
your pin	6^C_CCM
your place	aa@A>GB
your plan	i1GLD5Z
your policy	eR^>5?:
your premium	8aAYL>P
your present	UKL9VVD
your price	9]ARZVA
your rate	FTMaFJ8
your receipt	@B<REYZ
your record	9/BM]9f
your refund	GDL];NU
your registration	XQ;?>XT
your rego	@PDMaI?
your renewal	V47TZEb
your rent	gBV<HC1
your rental	GZRVCK:
your request	3+UEe<Z
your return	L:Ge3?S
your right	RcCFDJA
your road	<EMEBZ[
your roof	DaE?FUH
your room	NiT?CA/
your salary	X?FTUA@
your saving	89VZ^SB
your season	AJX>eH4
your seat	iH43UX.
your service	GEMQYY?
your share	Y1XaB9"
your shed	=YD[BEN
your sim	GTZ:J[4
your six	LKCH>Ha
your state	<=NVBJ^
your storage	=UcHBJ7
your street	1BB94tB
your student	;OLYDJ_
your subscription	PEe0M-J
your supply	aCHE?DZ
your tariff	S[9L<B]
your tax	D0?>W=j
your tenancy	3R@8gDO
your ticket	6I[_[3E
your time	5XGMUTE
your to	T>;^aS+
your travel	=X_I?RA
your two	Lg:7V:>
your until	;J[BXER
your vehicle	mLCCD?F
your visa	LSTaFN;
your wage	@B=_N4V
your wallet	>HG:7gP
your water	JYC>5L^
your website	Kf?NEH@
your windscreen	W^HHGU9
your work	<@_Z;Da
your yearly	MFNL;@b
your ¤	9I@ab>@
your ⏎	E7LRa5S
yourselv	K7^BYDH
youssef	ANKL?Kb
yr	:_9RcJ8
yusuf	Lo=U>?'
yıldız	jA?7GFT
yıldız ⏎	gE=9PIN
z	HBN-*8l
z .	MAaMKOL
z ⏎	GGLE:Dd
za	a%=Z"JQ
zaak	WKVLSN>
zaal	QPH:8?_
zahlbar	Y9JLWD'
zahlbar bis	R8I&dL4
zahlbar in	aMNGDKH
zahlbar innert	gSI;AJ=
zahlen	S?DZLNJ
zahlen .	ZGNAWG?
zahlen bis	uCG:3>D
zahlen sie	OP=N*YY
zahlen wir	2P?n6IS
zahlschein	o6KT1I7
zahlt	E5LOdAI
zahlung	RN2N_O1
zahlung bis	bNOIEDN
zahlungsart	EG@IdMJ
zahlungseingang	nAB@AGC
zahlungserinnerung	UJHE[L@
zahlungsfrist	aGK8OFG
zahlungsverzug	eJ?NEOL
zahlungsziel	v3C'A:9
zahlungsziel :	dKMC:IK
zahnarztpraxi	dEFA<HU
zahnreinigung	]EKW>LF
zahnreinigung ⏎	aJNIDNJ
zanon	VZHTFD<
zanon ⏎	ZaJALF=
zapłaty	m<?37;4
zat	R=NKWKP
zaterdag	PNUF"[J
zaterdag februari	YJVF:IN
zaterdag januari	-RQ;<bN
ze	@ZFA8?^
zeg	@QaZ8F/
zeg dan	EZMMFN?
zeggen	_Ja4>Q4
zeggen wij	gC=GFLC
zegt	=:[GVKS
zehn	@?dVSNC
zehn jahre	BCbXHOF
zeit	N4;U[:]
zeit .	HOHHbK8
zeitraum	D,?O_>[
zeitraum ⏎	P?ASSGN
zelf	lP?6EU6
zelf over	lE>H9IG
zelle	UHM>?[D
zero	[Ka1XP&
zero .	W<I=^M6
zes	WMU>OCM
zes maanden	aHNGLGM
zes weken	JTY?SEG
zet	L+L?[]P
zetten	R2dGJIQ
zetten we	N<dMGMG
zgraggen	ZZJP7<G
zich	QAKDXY?
zie	RS_KDG<
ziehen	CPP7hC2
ziehen wir	;KUDcG;
zieht	YEQHTM@
ziekenfond	e>>X3F=
zien	C<E;]=[
zijn	MKNI6S_
zijn op	XURK?MG
zimmer	Fa4@XFK
zin	DCkD7W3
zinsen	ELVd=F:
zinssatz	:dK=<T?
zinssatz %	;cC@?TA
zit	CGZD?]O
zit er	AaLJHK?
zit u	>GaFJY9
zn	PU9W<]3
zn .	SX>WIH;
zo	>KGA@Za
zoal	@d>?WFK
zolang	HQ7?9^Y
zona	JbAI7:W
zona a	FO@HYIW
zondag	ERW:T8R
zondag januari	C8_EB@a
zonder	XPXK;=N
zone	Rk=DC*H
zone b	L]ULGL=
zone c	DHD;JFb
zone k	GeMLDI=
zone ⏎	aSJ=X<3
zoo	TX<A=:V
zoon	ZX<JRM?
zorg	_YG=KLC
zorg dat	aZD=KLD
zorgt	MaS=JID
zorgverzekeraar	SSC3V?U
zu	f<HBQSA
zu %	>?AFHe>
zu .	FMSU9@]
zu begleichen	iCTA;G@
zu bezahlen	iHKC?K<
zu ende	@VWYBL<
zu entrichten	j9B-8W7
zu erheben	VH?FSMU
zu ihren	NFJ^8FB
zu je	gJLABHL
zu kündigen	Yb8MENK
zu melden	ALHGCLa
zu rechnung	6LJKgLE
zu spät	UFHa?GA
zu tun	;8RQaIV
zu viel	=FSaWIC
zu zahlen	Z9F,a:2
zugang	F;PHIIa
zuid	Z@;VSH@
zuid ⏎	ZE@Y?IF
zulassungsstelle	J9E<TJc
zum	N7a>5][
zum .	VGOC>HZ
zum auf	TIMZ>FE
zum ende	M:OEIEY
zum gekündigt	9HMLJJ[
zum kündigen	GIdNKN9
zum laufzeitende	K@cMFGD
zum möglich	S9cT:A3
zum und	AWaKAJ2
zum von	i<O4H9:
zum ⏎	eFKH:GG
zur	F_@]@KC
zurück	->Q[J@f
zurück .	1KVaI5a
zusammen	PCK1^a.
zusammen ¤	R7C:U_9
zuschlag	IDH_@BD
zustellung	TFJaCJ>
zustimmung	68LACBg
zusätzlich	?QUK[TA
zuzahlung	g<CY7C:
zwar	P>Z@KHU
zwart	WVSY6B8
zwei monate	LFnHEK+
zwei monaten	<aMMFM?
zwei wochen	aBAISPJ
zweimal	Y<K[=KP
zweite	NLXA9GY
zweite halbjahr	SGPC<Ja
zwembad	L@M8P:a
zwischen	.YP;9Bd
zwischen und	<URECI]
zwolle	I?CaWDN
zwölf	H9mT:K:
zwölf monate	H9mT:K:
zzgl	DLMFBbK
zzgl .	DLMFBbK
zähler	W?=DZGT
zählerstand	=:<EQJg
zł	a*/_&.=
zł ⏎	X+0a*0A
¤	l=CaWX,
¤ !	926A/tM
¤ .	|6OJ0R?
¤ :	f'L51f"
¤ ab	]:d<8B9
¤ af	5#gDhG;
¤ after	N9D;Q^N
¤ al	7aTX<P1
¤ am	mBM8;CG
¤ and	m<Ga7?4
¤ ante	n41W864
¤ appli	^ZIE?F7
¤ april	_AUEVH6
¤ are	_^GD7@6
¤ as	i?E<8DP
¤ at	e(JZ0Z?
¤ au	IK5ZD[Q
¤ auf	PTZGDM:
¤ avant	b?493a;
¤ back	UO>i26.
¤ before	eH?Q5R;
¤ behind	f2AY7@6
¤ bezahlt	^]MC5LH
¤ bis	m57A,M.
¤ by	~#<<<I8
¤ cash	B4D9i8U
¤ charg	:_HA^C9
¤ come	V"aKV5O
¤ con	FQVSUH>
¤ cr	@FKiMK2
¤ day	gFMEN;;
¤ de	G0HLTYW
¤ deposit	X2>a/LQ
¤ di	NA<a<GC
¤ due	]C>KQ<9
¤ each	qA:P"["
¤ en	W,IaIM0
¤ entro	V@3_:=K
¤ est	TA@<@]B
¤ excl	@LhJ;M=
¤ fall	cGKEGKE
¤ feb	[OB5FY5
¤ february	dJM;ME<
¤ fee	WAR>UCA
¤ for	b3F]HN7
¤ from	c2AIVHM
¤ fällig	a0E8IAR
¤ für	<7]AUY;
¤ goes	</coG<?
¤ has	k";([Y:
¤ hasta	b=JF>=N
¤ if	W*R/%iI
¤ im	CdFI.2[
¤ in	^F:UDP8
¤ incl	^MEIWJ;
¤ includ	OPNTYM8
¤ instead	8ZRA>VY
¤ into	V;Ad>B=
¤ is	z=4_"B?
¤ ist	[V@6EDW
¤ iva	EXZ<HR0
¤ january	o8H?J>*
¤ la	KQV=;a9
¤ last	7>PFbCU
¤ late	CNNKBcI
¤ le	[6fK:64
¤ left	I3FMbES
¤ less	O@JYBY?
¤ m	CJX9[DU
¤ march	a9H4H[4
¤ mensual	6SNJ?Ma
¤ mese	@KTE?_E
¤ month	^T9@W?4
¤ monthly	<]_J=F;
¤ more	_NZD0Z:
¤ must	pBY9/=0
¤ no	_6FMMEP
¤ non	mAD@;F<
¤ not	I=Ka7Wa
¤ now	P@aG9_?
¤ of	iIAG=H<
¤ off	&"F=)~#
¤ offen	oDLG2NK
¤ on	R>DJu>*
¤ ontvangen	Ib=BNE<
¤ op	U2EZCAP
¤ open	v?DB.D;
¤ or	UZ179b1
¤ over	^:J3DR[
¤ p	9X_G=JF
¤ paid	<B:Dp(O
¤ par	HW^Q,O9
¤ payable	aaCHA?=
¤ penalty	hHMKAGF
¤ per	R[X5.MM
¤ plus	w@SG,6*
¤ por	ZG]@<EJ
¤ pour	Z<7QT5O
¤ que	F:BYdF6
¤ reach	KXBDaB=
¤ receiv	8K@'c1^
¤ remain	_DFQ<FF
¤ reward	Q?L9Q<]
¤ réglé	?eIF>HD
¤ se	N/c[D9B
¤ sera	:>]aJI;
¤ should	]@Ha;B6
¤ si	N9n?;>3
¤ so	f8aA6FC
¤ still	b=IHWF;
¤ taken	4?XUVGX
¤ te	NAC:YY<
¤ terug	BOBaEX?
¤ that	Q<G5]^.
¤ the	ICY[SG=
¤ this	c>2a3U9
¤ to	a*YPZ,C
¤ too	hGKI9E9
¤ total	?TF6PN_
¤ ttc	[QSDGA;
¤ uiterlijk	eGB?@ID
¤ und	dEBJJME
¤ until	D5@>>m2
¤ van	F@@TSFY
¤ vat	bC[I>GA
¤ voldaan	6lE;3A@
¤ voor	[NHLR@:
¤ vous	0<As3;7
¤ vóór	FFKb>JJ
¤ was	D":%fZZ
¤ water	hBKI=H>
¤ we	?@^RYIA
¤ when	T?Z=5TY
¤ which	;8U^SLR
¤ will	8D[tU2"
¤ wird	1NQiHB2
¤ with	[4We2U*
¤ within	KHJXCW=
¤ wordt	RB:g=G;
¤ y	F*fc=E7
¤ you	I9[QWIP
¤ zahlbar	ADJ>dEE
¤ zu	X=EX<B9
¤ ¤	~8BP5A0
¤ à	uEE69:2
¤ ⏎	d89aaS4
ª	_=H<O7U
ª rata	fAACJG<
º	JS=&HaS
º a	=GCFa^<
º b	U-:8?^R
º de	JLYGaI<
º ⏎	<aPA<WL
à	YYF@@GW
à :	?aV>@AK
à ce	fGHHBEX
à domicile	GGQ^QF@
à défaut	d8aE3E9
à effectuer	WXAB<DS
à faire	3KMTg<K
à h	E.SBG?p
à heur	b@GE?DQ
à jour	XIT<BQP
à l'accueil	Me<KCKM
à l'agence	HbHILF=
à l'avance	cHaF=I4
à l'ordre	lG@D=IA
à la	UGP5DO]
à minuit	>hPG8G7
à notre	B>W=fF<
à nous	]NSB>GP
à partir	EMAV<[X
à payer	[56?Z;I
à présenter	@dCE@T:
à rendre	7B@?P=f
à régler	o-G+LP-
à son	6[[GBGJ
à tous	VASF?GX
à tout	A?UT[U=
à troi	DD?[YKA
à très	@SLHZV@
à verser	g;?BKEF
à votre	VFNN_=1
à vous	>ZFXS@N
à ¤	VJMUCa"
à échéance	@aHB9FY
à ⏎	W=UTEGN
ändern	Q=O?ZMP
ändert	EJbH:MU
ändert sich	C8aJGMX
ça	e#Q:TX;
è	UM>JX>X
è a	aCNW7LV
è di	Zh<C?K>
è dovuto	88WIaWZ
è il	OQWHUK7
è in	QPJ?JGW
è previsto	PbELCOH
è prorogato	B=jNHN;
è rinnovato	_?BLYKB
è stata	[B9XTBN
è stato	CTC>GDd
échéanc	l?FE:HA
échéance	IdQ1N2H
échéance :	cTQ7E90
échéance annuelle	ENaNEMF
échéance du	=8]HXLV
échéance le	?ZKDMHW
échéance ⏎	BMK6i:6
échéancier	BAHHdED
école	E9O:S>c
école de	QBYC@DW
écrit	Q7aCRHH
écrivez nous	SSWLCV9
édité	DOLJbB=
édité le	DOLJbB=
électricité	LG@=fH?
électricité du	GJK>cI@
électrique	DTEHEIa
électro	SRGCYC>
élève	U^@9VB4
élève :	RAEEaI>
émis	IRCUZG@
émise	SaE>RE=
énergie	W2KY1a1
énergie ⏎	S8FI%g@
établi	GFLDBaG
établi le	GFLDBaG
étage	=Ia?QJ]
était	J7:UdB7
étienne	K=XZFKY
étude	gC>O:C<
étude de	dCCO=C<
étudiant	Di7GQH=
étudiante	KV?ZDLV
été	P-6W]?[
éviter	M?VDC]:
één jaar	QI[W;KA
één keer	XWDHQL@
één maand	c4OI@JT
êtes	1VM;ZdE
être	QIS9IXM
ñuñoa	XUUD8DS
óptica	;W@QQ[A
öztürk	;_FCW@S
último	eXE;BMD
último día	bQY?/@A
último pago	aHNI@JJ
über	0[H]L=U
über das	E^NDUG?
über den	99[TJ_M
über die	7NGWHBW
über einkommensteuer	QDE_FG?
über eur	GSCXWH=
über ¤	H]K:T3Q
übergabe	>cI>E[9
übergeben	LOA_SE;
übergeben .	IPAaUF;
übertragbar	@gCDBG>
überweisen	h3-VWL"
überweisen .	QAOEcK<
überweisen sie	~11#8U*
überweist	gHAGCLC
überweisung	a13iE6&
überweisung bis	pIL85HD
überwiesen	5?=v.=5
überwiesen .	=HIcAKI
übrigen	D[O6a?F
क	b@I@ACK
त	a=G??AT
त थ	a>G??BR
थ	a=G??AT
न	a=F??BU
य	b?H@ACM
ल	a?H@@BO
⏎	P^2QKMc
⏎ %	N/JQ5o4
⏎ .	O=EP8-k
⏎ :	1&6"~"G
⏎ a	J]9eM9C
⏎ aangetekend	dGBMFNI
⏎ aanslag	aDJ8LBD
⏎ aanslagbiljet	^HD@PFG
⏎ aanslagnummer	SIE>XGI
⏎ ab	I8NAKY^
⏎ abbiamo	N@?BPH^
⏎ abbonamento	Q[S?4W9
⏎ ablauf	9pAB7D/
⏎ ablesung	M@Ja8FV
⏎ abonado	8XH[YD:
⏎ abonnement	XZU;F@8
⏎ abonné	aA^BAJD
⏎ abono	K[U[<@2
⏎ abrazo	EJNL^K@
⏎ abrechnung	BM>bOB:
⏎ abrechnungszeitraum	YDAYKI=
⏎ abteilung	V^BJDI>
⏎ accept	;HMX>aO
⏎ acces	?W?F[AK
⏎ acconto	cHJ?KIA
⏎ account	H:J>b5^
⏎ accredito	8DHc7EV
⏎ acct	W>F8^GA
⏎ ach	=<da?KM
⏎ acompte	iCHM*T5
⏎ acta	A?JHEMf
⏎ addebito	M5O:[?Q
⏎ addres	?_DBNWJ
⏎ adhérent	Q?WIXI@
⏎ admission	NALK=Db
⏎ admit	T[EA=8K
⏎ admitt	B=KJDHd
⏎ adult	<aG=D;U
⏎ advance	:>Je3Ab
⏎ afdel	BPYSYK=
⏎ afgegeven	<gJE=F8
⏎ after	OaLP"VC
⏎ agence	IMVUTW7
⏎ agm	U6SK=@Y
⏎ agreement	PPGNR<L
⏎ ai	T@FBYHU
⏎ aktenzeichen	B@FZXA8
⏎ al	HR@P_FM
⏎ all	2K9aYMW
⏎ alle	><@WGXa
⏎ alquiler	Q<I?YJT
⏎ already	ICHa<a9
⏎ als	O=O;TWS
⏎ also	aW@DUH6
⏎ alta	A]XEAI>
⏎ alumna	OMS=XAL
⏎ alumno	fCC?PE:
⏎ am	6UH3T^P
⏎ amende	RIJIXD@
⏎ amount	Z9FLZ=D
⏎ an	V[ANOM=
⏎ anbei	Z<XIAJO
⏎ and	['a(?Gj
⏎ anke	OZ>@39e
⏎ anlagebetrag	;cC@?TA
⏎ anneli	Q9D5UTX
⏎ annual	Y>LEG6d
⏎ annulée	:KMFdMJ
⏎ any	.PQ>IV]
⏎ anyone	T=FUB:]
⏎ aoife	UXEETJ@
⏎ apellido	BbGHFG>
⏎ appartement	^>C<TED
⏎ appel	fJAALI>
⏎ applicant	4>E]:<l
⏎ application	NCCG>Vb
⏎ apply	QZJIB]6
⏎ apr	K@DSVBU
⏎ apreciada	N>TX<LW
⏎ april	l)E@N:J
⏎ aprovechamo	F@[OYOL
⏎ arequipa	;I[GWLO
⏎ arrear	N4FaV@/
⏎ arriv	D;RZB9X
⏎ arrival	H=@E4:m
⏎ art	P]QGRJ2
⏎ as	ROHW@LR
⏎ ascensor	J@GKBDb
⏎ ask	>UIF>YV
⏎ assemblée	_EWHGK;
⏎ assess	T^K@GIF
⏎ assistenza	DaO?IT6
⏎ assurance	CEdKDMF
⏎ assuré	>cUGCH=
⏎ asunto	GQ^CUK:
⏎ at	ZH:TDRH
⏎ atención	RXOTGH9
⏎ att	a?RA:CL
⏎ attendiamo	fELB:KI
⏎ attestation	3a@P7>U
⏎ attiva	L[VHBD>
⏎ attivazione	F?EIP_K
⏎ au	@aNHX5Q
⏎ auf	JC4^SWP
⏎ august	a;>CEGY
⏎ augustu	L@H^=FC
⏎ aus	X7_AOJA
⏎ ausgestellt	5j;577M
⏎ auszahlung	"27~,..
⏎ auszug	V^MKAM>
⏎ auto	FXO3_:I
⏎ autopay	<?I4q43
⏎ autumn	PECWQG4
⏎ aux	>?_HUGO
⏎ av	T;HI:Od
⏎ avis	VISJ9>a
⏎ aviso	a1T?J>^
⏎ avoir	@GJeCE@
⏎ avviso	aAU>NBI
⏎ award	=aHDG=S
⏎ b	aNJ*?@T
⏎ back	<CA]+9m
⏎ bail	S^LHCI;
⏎ baja	M8gK:I?
⏎ balanc	aNOFFME
⏎ balance	UGC5V6U
⏎ bank	e<IUG;I
⏎ bar	D=E4gCJ
⏎ base	fJGI:B?
⏎ basic	7SIw+@+
⏎ be	b:L;O?K
⏎ because	?MHb^>4
⏎ bedankt	>:VIIKa
⏎ bedrag	6[:Vd;4
⏎ before	QMCa<;E
⏎ begin	BdDB=AH
⏎ beginn	JZ=D(5a
⏎ behandlung	NFHB_I>
⏎ bei	fL=T'<P
⏎ beitrag	KUL<YD@
⏎ beitragsnummer	cBH9UD8
⏎ beitragsrechnung	X?@?WHC
⏎ beleg	EJKAaHC
⏎ benefit	:OG^ODT
⏎ berth	TVH>I@R
⏎ bescheid	NJ?eJA1
⏎ best	?aDQ;AY
⏎ besteld	>;Dl5>4
⏎ bestellt	>9<p1;7
⏎ betaal	fNLE<JH
⏎ betaald	2EAdM5L
⏎ betaaldatum	7CJaUGH
⏎ betaalwijze	4FKGlHK
⏎ betal	<?ZGbKB
⏎ betalen	L;N4a9?
⏎ betrag	A<F4jU<
⏎ betreft	@EYATCX
⏎ between	WVCN4?V
⏎ bewohnerparkauswei	DdFHGE;
⏎ bezahlt	?@JZ^G?
⏎ bij	dXBN56O
⏎ bill	Q4CAe:H
⏎ bird	A?E]R@X
⏎ birth	U8MLHKb
⏎ bis	K-Q9R[U
⏎ biscuit	NHZ>V<U
⏎ bise	^MKA:DT
⏎ bitte	[N@"H5e
⏎ blijft	gD:E>K]
⏎ blue	A>HG[Ma
⏎ board	cAI7XC7
⏎ bogotá	JRIW=KX
⏎ boiler	=RICVEX
⏎ bolletta	R6?=]DE
⏎ bollo	cFXH<IH
⏎ bon	AKQU]>N
⏎ bond	83JYWGa
⏎ bonifico	LAH^M;C
⏎ bonjour	<^IZE<M
⏎ bonne	C>PH2Se
⏎ book	GY7EXe/
⏎ borrower	K<L<WEW
⏎ both	IGKc=HN
⏎ bought	Dk?5/5M
⏎ bpay	gILH?LH
⏎ brake	KCN=_I:
⏎ branch	D6H^YSB
⏎ bremsbeläge	OFMFZJ>
⏎ brest	@hLI:N<
⏎ bring	JM4DFTY
⏎ brother	f@H>:<T
⏎ bruto	CAHaEIC
⏎ brutto	aCEU=;A
⏎ btw	a8E6W5=
⏎ building	Cb?CRIB
⏎ bulletin	F@IYEE]
⏎ buon	C;LXYIS
⏎ bureau	I[?XPDH
⏎ burgo	=RVKXJF
⏎ bus	K;OGFAa
⏎ buse	CAJLKGa
⏎ buy	9OES;XU
⏎ by	CMBWQ-a
⏎ caduca	7f>>8Y;
⏎ caducidad	;jBC9E?
⏎ caja	V<PUSI=
⏎ call	HN<AF_W
⏎ calle	?>EC@[^
⏎ cambio	HQL=i@7
⏎ can	dOJZ/8G
⏎ can't	J6<Z;8a
⏎ canal	W?MKWMK
⏎ cancel	4SdA;SI
⏎ cancell	f8=C_G7
⏎ cancellation	]>=D_G9
⏎ canone	X^T8A@4
⏎ capital	JVO.WFX
⏎ car	OaB9^<)
⏎ card	IhL+_*+
⏎ cargo	[DZ>HG:
⏎ cari	L@QJVMT
⏎ carné	QfFA=E7
⏎ caro	<;aBWII
⏎ carry	8aB?>]J
⏎ carta	5X@R^=Q
⏎ carte	;q>A-7H
⏎ case	8RPWW6X
⏎ cash	?&N:j;W
⏎ cassetta	;]NK[KB
⏎ ce	KMHXPV>
⏎ certificado	:RN?XCZ
⏎ certificat	SWKA4NM
⏎ certificate	+a;7POX
⏎ certificato	<eDHEH?
⏎ cette	<[LaTI>
⏎ chang	FI]>MAU
⏎ change	W9M5X>T
⏎ charg	?0FaR<W
⏎ charge	Q0?P[AM
⏎ chassi	IcOMHN>
⏎ check	KV>]J9I
⏎ cheer	?=]PSSQ
⏎ chequ	]@DV9AL
⏎ cheque	_AIV6@;
⏎ cher	ZLI5cJ0
⏎ chf	i;AQ6E>
⏎ chi	]OQ;@NO
⏎ child	A=JGXG]
⏎ chèque	_=A<[@;
⏎ chère	9gEMU?K
⏎ ci	T?]LJLH
⏎ ciao	HLP4aN?
⏎ cita	<7C>SHg
⏎ claim	DB=j&VR
⏎ claimant	JIN^=LU
⏎ clas	Lf;BCKJ
⏎ classe	DUE>;Ba
⏎ clear	iALH9I=
⏎ clearview	[6KDHZI
⏎ client	T?KCE.f
⏎ cliente	@IRaWQ4
⏎ clos	EAK=1Ln
⏎ club	0SO>V^O
⏎ co	HkHY9E4
⏎ coach	]1E8a9K
⏎ code	4.<63hb
⏎ codice	L_SFMH<
⏎ col	gSCA?B<
⏎ collect	D:?Wd3E
⏎ collecte	7?F<N=i
⏎ come	CEJ?iQF
⏎ commande	N:Il9;4
⏎ comme	R=PNTIS
⏎ commencement	:jIHDF5
⏎ communication	lEDA9HB
⏎ complet	<eGGZ=;
⏎ con	VXVENG0
⏎ concepto	Z@?>PKY
⏎ concerne	P9TFYKP
⏎ concert	a?KAC@U
⏎ condicion	<]TJSMB
⏎ condition	E]WD=VJ
⏎ condizioni	U@YJPJF
⏎ conduit	RMDHTQ@
⏎ confirmation	A:JHVGa
⏎ conformément	H@cOLOI
⏎ congratulation	D=?aX6P
⏎ congé	JWA^?H?
⏎ consegna	H;I^:>Q
⏎ conservez	@ZLTRKE
⏎ consommation	cH@BGIF
⏎ consumer	dDM?IK;
⏎ consumo	f@NBEHD
⏎ content	;U^OLG<
⏎ contract	LaQaB9B
⏎ contraente	?]WH@HB
⏎ contrassegno	AaJICJE
⏎ contrat	?dLGV>C
⏎ contrato	Za>?9@Q
⏎ contratto	WTWA8G@
⏎ contribuente	ZAJPRK@
⏎ contributie	aNI:I@?
⏎ contribution	M;S8[AX
⏎ contributo	aHDFLII
⏎ controllo	_cB>4?;
⏎ contrôle	Kh>9=@5
⏎ copia	OQGAa9.
⏎ copie	/GNEeJ_
⏎ copy	5DL:aGe
⏎ cordiali	T=RKQFW
⏎ corso	Fd=<[@3
⏎ corte	aFIC<IV
⏎ cost	YRGKZ;4
⏎ cotisation	QH7ZK:P
⏎ could	mU>73L-
⏎ council	E9G4aDZ
⏎ coupon	C5@APn3
⏎ coupure	CFKGLMa
⏎ course	LLG8R<a
⏎ cover	HTO4Y7R
⏎ coverage	I[E7YB9
⏎ coût	MSBKD=^
⏎ credit	06AoaJ4
⏎ cross	KCKCaAQ
⏎ crown	c?I@LKG
⏎ cuenta	ZE9OVG?
⏎ cuota	a;VDQ0F
⏎ current	HTa.U?I
⏎ customer	:GMNW5g
⏎ cut	@>J@X_:
⏎ d	;ROJU:a
⏎ da	RU5R[94
⏎ daarna	MS_F>H>
⏎ dag	MXP?K;Q
⏎ dagteken	Y@EWLB=
⏎ dal	0WLGUaI
⏎ dalle	<KD>A^W
⏎ dan	a9[E?AT
⏎ danach	I]H5D6X
⏎ dank	?TKKSKZ
⏎ danke	UR><3<_
⏎ dankend	6AG:jE>
⏎ das	?R@aYQ?
⏎ dat	B]ZJ?NF
⏎ data	;QGNLU[
⏎ date	?PGKO<h
⏎ dated	4IG6WGm
⏎ datum	CRKCX;T
⏎ days	Cf?NSG<
⏎ de	PWIDG<a
⏎ deadline	>3Z=<YY
⏎ debe	hB;R8F<
⏎ debit	)=D4sBN
⏎ dec	a/CKH'^
⏎ december	H@aaPE=
⏎ decision	7ELTUDd
⏎ declan	]c?=6;C
⏎ decorrenza	CfRB:D6
⏎ deduction	HIMbVK;
⏎ defendant	XCL=[EH
⏎ dein	MHcGP>2
⏎ deine	1>LRaBa
⏎ dekk	BaXI@HJ
⏎ del	F.=_QSR
⏎ delinquent	dHJADCH
⏎ deliver	ZFAH]G/
⏎ delivery	]8K]H1B
⏎ den	Ia>QXNE
⏎ deposit	bR;TBEB
⏎ der	J6PPW2^
⏎ dernier	ZAM;-]R
⏎ derrama	pAD:C>2
⏎ description	DDL@L[a
⏎ descrizione	ZEJW<JE
⏎ desde	4T@>NTZ
⏎ destinatario	VADb9F?
⏎ deux	cKL6BFa
⏎ devi	J5D=7k>
⏎ dhr	EI7bJFN
⏎ di	4+BQ78q
⏎ dic	RDAKWD@
⏎ dicembre	[SC9J@Q
⏎ did	ODSb=PA
⏎ die	DU:VXDV
⏎ dienst	IZFN7Ia
⏎ dienstag	Y8NAD=X
⏎ dinner	6fCU>>E
⏎ dirección	RX;J^MD
⏎ direct	DANXaB0
⏎ disdetta	_Gd>%@9
⏎ distinti	ZFLA[J5
⏎ dividend	A@Ma@LU
⏎ do	S@:DNSW
⏎ dob	>UIGDIW
⏎ documento	4LJ^UBN
⏎ dog	T^FF;AP
⏎ domain	FJ5F]UV
⏎ don	JB?^UIK
⏎ don't	NPNZ1GO
⏎ done	HhG:2FE
⏎ door	?4J;G_a
⏎ dos	ZXF>>X8
⏎ dossier	QM=Ma?6
⏎ dott	?TRLDMU
⏎ driver	ZQESJ:D
⏎ drop	VGC6U=X
⏎ du	*OH8Nc]
⏎ due	a8FRB=V
⏎ duración	CQaK>JB
⏎ durata	CXP?E_:
⏎ durée	B]Q@=GS
⏎ duty	YSJASA8
⏎ début	@aGE<HT
⏎ décembre	CWOWUF5
⏎ déjà	SPQO@ER
⏎ délivré	EbJGGE?
⏎ dépôt	PPFT;[?
⏎ día	<@BH?Df
⏎ e	^85PJ[Q
⏎ each	3JObHC[
⏎ early	8W><8eL
⏎ earning	3BKn=FP
⏎ ecco	WDAS9VV
⏎ een	UV=JQZ;
⏎ eerste	I_Ga1<1
⏎ efecto	7lHH6B?
⏎ effective	AmODRD3
⏎ eft	Z=K[HI;
⏎ egregio	=WNTaL9
⏎ ein	_[M>GD1
⏎ einddatum	>j:?I>:
⏎ einde	5a;:9?^
⏎ eine	HG<F9^_
⏎ einfacher	aONLBNM
⏎ el	L>PQI7d
⏎ electricity	T]MS;AI
⏎ elle	?R=?aFY
⏎ emergency	hNHK1?G
⏎ emil	Qd>C>E:
⏎ emisión	SRKGXI?
⏎ employee	.<@iTDV
⏎ employer	2RAC8Ao
⏎ employment	?FM^HKP
⏎ end	L=[E:>b
⏎ ende	0DT;F=g
⏎ ending	:WJD=Ha
⏎ ends	6RS=6aH
⏎ energy	b>MSIKT
⏎ enfant	PVQ;ZB;
⏎ engineer	>NJCPGY
⏎ english	D<LIGLg
⏎ enjoy	?HB[PC[
⏎ enter	4^LDaUD
⏎ entrada	]VBF:GW
⏎ entrega	MINd3=:
⏎ entregado	RAI]M;=
⏎ entri	[LW>@CM
⏎ entro	XC:@XD?
⏎ entrée	Sa;:6<a
⏎ equipo	?cPG?E;
⏎ er	c6RGV65
⏎ es	G4JM^:V
⏎ estado	O]LGBJ?
⏎ estate	V>V];A@
⏎ estimada	Q_9RS@D
⏎ estimado	4RRaRTD
⏎ estimat	>TAU4WS
⏎ estimate	I<K=<g:
⏎ estratto	AOV?<Ia
⏎ et	Q.KDRZY
⏎ eur	Y'3ZN/#
⏎ euro	m+/CU1A
⏎ exam	b>SCD8M
⏎ examen	UeB?<R8
⏎ exces	A_ZS3D9
⏎ exigible	o>C;8B<
⏎ exp	:a<=4]5
⏎ expect	39Gg<?Z
⏎ expir	Hg0:-d"
⏎ expiration	?_JH>a9
⏎ expire	;_A=;Z=
⏎ expiry	5k=FG;K
⏎ extra	jLC41:X
⏎ extract	RMUNXM;
⏎ extrait	GFaVGKD
⏎ factura	TU:1T<K
⏎ facture	V15@_:O
⏎ factuur	XT=/W96
⏎ factuurdatum	cKGHCLJ
⏎ fahrzeug	;k<DBF5
⏎ fait	RRF>OOP
⏎ faktura	s<D9&>7
⏎ fakturadatum	i:B64=;
⏎ fall	S8:VR>W
⏎ fam	abE@9A7
⏎ familie	P:XE[E@
⏎ famille	@[PEaL<
⏎ family	NcBAV4H
⏎ fare	@4H;a:Z
⏎ father's	J9NMSM_
⏎ fattura	a392Y:>
⏎ fd	?REMDLX
⏎ feb	h0E7HHV
⏎ febbraio	V@CAKWP
⏎ februari	Y5;a467
⏎ february	Z"FHPDa
⏎ fecha	GOIRH8]
⏎ fed	BGMaKNC
⏎ fee	OFHMc-B
⏎ fees	_@F3Q9R
⏎ feliz	<[VKCJF
⏎ ferie	>?IdFG?
⏎ festgesetzt	aEFW>HA
⏎ fibra	>?=F]^I
⏎ fiche	?OH_CJC
⏎ file	<bHU>GV
⏎ fin	?a>OH5Y
⏎ final	a/CPUU(
⏎ fine	TU=1a4>
⏎ finish	XY?A7KQ
⏎ fino	<FNJD]O
⏎ fire	a3GDB@d
⏎ firma	W?XOFCR
⏎ first	M5:OW[T
⏎ fitt	:YBDC]U
⏎ five	<aK^CEC
⏎ fixed	=]G7?Da
⏎ flat	[_9MBT8
⏎ flight	:MK[8A^
⏎ folio	I@GPVHS
⏎ fondo	bDI<ECV
⏎ food	IQKSW<P
⏎ for	5JG<_[Y
⏎ forfait	VSFQOE>
⏎ form	a=@NI7R
⏎ forma	C8V:dF<
⏎ fr	H33319p
⏎ frai	kRFP1D9
⏎ frau	K7EPRKa
⏎ free	-P8:3lO
⏎ freundliche	ISXPQG<
⏎ fri	NEGEQ@[
⏎ friday	CCEC@Wa
⏎ from	2YHVF5a
⏎ front	UPH@BOU
⏎ fuel	DGJTeE<
⏎ full	JSB9UY@
⏎ fund	DWBV-:[
⏎ further	I4BZVD[
⏎ fällig	PYD)^9)
⏎ fälligkeit	aMT,JA:
⏎ février	PQO[3?D
⏎ für	P=IROOS
⏎ g	NVTD<EY
⏎ g'day	6_T=JLI
⏎ garage	QBGAaI?
⏎ garanti	;LNBaC<
⏎ garantie	HcE8]=*
⏎ garantiebewij	BfAC@C=
⏎ garantía	GYF>^I?
⏎ garanzia	CcAGDQ@
⏎ garden	;=VFN<g
⏎ gasto	gI?BLHE
⏎ gaz	S=SIXJN
⏎ geachte	UUD@LSP
⏎ geb	aaK@@J=
⏎ gebi	<gCC8E@
⏎ geboren	JgE=?>I
⏎ gebühr	^]EO>>4
⏎ gebührenbescheid	iJGG;JG
⏎ geen	[MX>2VD
⏎ gegen	O@ETQ_9
⏎ geht	]?C?RH?
⏎ geld	i;L?;D9
⏎ geldig	8w7;;0)
⏎ geliefert	5DGXZCL
⏎ gelieve	lEJD8HD
⏎ gennaio	ZDHLO<T
⏎ gent	NRI>PFX
⏎ gentile	EVJaFLC
⏎ geoff	bRG?EGL
⏎ gesamt	pB8M@?;
⏎ gesamtbetrag	5HNHlMJ
⏎ gesendet	I=XIBIY
⏎ get	Y7F?V_9
⏎ gift	8iEQZ22
⏎ give	8aC?DI]
⏎ given	?bJHFFM
⏎ goed	ELBRdH;
⏎ good	/p@M5R@
⏎ government	HCLESHa
⏎ graag	^EH>:AV
⏎ grab	Y>DA@YV
⏎ gracia	cST>BA.
⏎ grand	@CKDH[Z
⏎ grant	3YCg3Z%
⏎ grati	;_EEF7R
⏎ grave	Vd@DDI7
⏎ grazie	aW=P89Z
⏎ green	_UVI<GA
⏎ groet	]aHKE<+
⏎ groeten	8]MHAET
⏎ groetj	Z?N<M@W
⏎ gros	9GGd==Y
⏎ ground	i>I@@I<
⏎ grundprei	CbI@RA@
⏎ grundsteuer	_EE?RH?
⏎ gruß	RQY;XF0
⏎ grüezi	CZUFQJ>
⏎ gst	fGV@CI;
⏎ guarantee	CcFD@?U
⏎ guest	M3a9a@L
⏎ gut	aWAIDH;
⏎ gute	@I]DMCV
⏎ guten	NOKUI@R
⏎ guthaben	:JKi>KD
⏎ gutschrift	>?Kg@FH
⏎ gültig	1_D62HN
⏎ h	aC?P7:a
⏎ ha	]U6XMC8
⏎ hai	B6eMVLG
⏎ half	a5KPFSD
⏎ hallo	Sg@U>2>
⏎ happy	A]_9[7>
⏎ hartelijke	6ZWHBHJ
⏎ hasta	Ca9;7XI
⏎ have	I:PA?Vc
⏎ he's	e?K==CR
⏎ head	@VXFBFY
⏎ hecho	R>C@7c<
⏎ held	?IMDIDd
⏎ hello	RV=FW,P
⏎ here	IaVV:I5
⏎ here's	?:O<S_R
⏎ herr	g]MH.9@
⏎ herrn	XLEFaK=
⏎ herzliche	?VN?]GB
⏎ het	I"Sa0;f
⏎ heur	MAHcFHE
⏎ hey	XN^>HL*
⏎ hi	]NDIW:A
⏎ hiermit	<bN<FJI
⏎ hire	~@OE"H;
⏎ hochachtungsvoll	_@TQJK>
⏎ hola	C[G?PVJ
⏎ hold	PDMRV@B
⏎ holder	BvAa24"
⏎ holiday	HEQd;LM
⏎ home	FZ;4T<X
⏎ honorair	aEJT7G>
⏎ hora	9<D?VJe
⏎ hospital	FTLH>Ka
⏎ hot	B;IFCCj
⏎ hour	:LEW_=P
⏎ hous	NFNa@LC
⏎ house	VHRUUF>
⏎ how	MRO8bU9
⏎ hr	2W@]W<O
⏎ hst	aFXKAHI
⏎ huur	@V[;XC7
⏎ huurder	BdIFCF;
⏎ i	HIHDaHP
⏎ i'd	bKCEHHD
⏎ i'll	YHI]=@8
⏎ i'm	]OK@19W
⏎ iban	e<A5I@Q
⏎ ich	b43KQ@Y
⏎ id	UaLSHK=
⏎ if	aMGR8=W
⏎ ihnen	]CN@:IO
⏎ ihr	<PSa96^
⏎ ihre	DNQfC=I
⏎ ik	BOGDMFa
⏎ il	MHPJO8a
⏎ im	;aDR[F@
⏎ important	_NKHDY@
⏎ importe	FW7:_:L
⏎ importo	QQWHSJ+
⏎ imposta	YEC@XID
⏎ impuesto	a<@?LFO
⏎ in	HKKVE@[
⏎ incasso	Y:VAOBC
⏎ information	Z:NGEJ^
⏎ ingang	Ah=EAF;
⏎ ingangsdatum	:hNB:A=
⏎ inhaber	Ah?FF?<
⏎ inicio	MaKB;BF
⏎ inkomstenbelast	L@H^=FC
⏎ inscription	_QD@PCA
⏎ inspect	ESE>BEW
⏎ install	>cDF8UP
⏎ instalment	wR@'/<H
⏎ instruction	5aM9GEV
⏎ instrument	@YF?:C[
⏎ insur	7nUH+?G
⏎ insurance	f3INHDA
⏎ interessi	iLDK@MI
⏎ interest	[:MQ"8c
⏎ intestatario	SULDRD?
⏎ intérêt	;YM4F;e
⏎ inv	RBH0g=:
⏎ invoice	YLC:ITS
⏎ irpf	BCKcBHC
⏎ is	E3aaATR
⏎ issu	OUI6NJS
⏎ issue	dJHY7F-
⏎ it	D>LhLGQ
⏎ it'll	AaJc<@9
⏎ it's	K?=FKcW
⏎ item	>IQaA6Z
⏎ iva	e-3<HJV
⏎ j	V.ORWRK
⏎ jahresabrechnung	fGIM7KA
⏎ jahresbetrag	UFHDXF@
⏎ jahresgebühr	EKM?bGJ
⏎ jahreskarte	@gFGCK:
⏎ jan	e&@<;Ad
⏎ januari	JHL_54Q
⏎ je	RCQXQ,R
⏎ job	bVBIF3?
⏎ join	FL?Y4c?
⏎ jour	;@P<^Dd
⏎ july	fIAL0FJ
⏎ june	L.@RZUJ
⏎ juror	;ALTEEd
⏎ just	]W68HIM
⏎ k	JX7WaFG
⏎ kantoor	PRIYTI>
⏎ kassenzeichen	jAB@CE;
⏎ kaufdatum	?gB>9=>
⏎ kaution	WZAM7D9
⏎ kd	YBO[:ED
⏎ keep	6KERNPa
⏎ keine	:a;[:G;
⏎ kennzeichen	eP?>0AP
⏎ kenteken	<g;>O=J
⏎ keys	JXI?O?T
⏎ kg	;cHb8>;
⏎ kind	SP52X;U
⏎ kindly	g1APK?K
⏎ kit	M;EYVGL
⏎ kleine	NNQKZL=
⏎ km	AVJ>f;:
⏎ konto	U?<X<KX
⏎ kopie	ODI;aH@
⏎ kosten	[H:[5@W
⏎ kr	b:G=XJ5
⏎ kunde	aSDDODB
⏎ kundennummer	NRE=aEH
⏎ kündigung	9(eER?N
⏎ kündigungsfrist	@UKHRHS
⏎ kč	i03W"4%
⏎ l	KE>;TBb
⏎ l'abbonamento	:[TMTLB
⏎ l'assemblea	HDXG]L?
⏎ l'équipe	4PaY3;U
⏎ la	DR[JO?Q
⏎ laatste	AU^<EV,
⏎ labour	cBJ>RCB
⏎ landlord	=e:I_E@
⏎ las	I/LNZC]
⏎ last	OP;>HRX
⏎ late	Q/C0ZFZ
⏎ laufzeit	7OcD<U<
⏎ lausanne	URUETL?
⏎ lave	UKCG]E?
⏎ lavoro	gBFA;HG
⏎ le	BURgE8J
⏎ leak	CEKIfLA
⏎ lease	Na^A6@1
⏎ leav	AB^A@Wa
⏎ leave	gH4R47M
⏎ left	PY=Cc:/
⏎ leider	QEUE9L^
⏎ les	@H]P7RZ
⏎ less	XGFDa8-
⏎ lesson	UBS<bA1
⏎ let	-R=9aVU
⏎ letter	aA<86Bf
⏎ lettura	X8>A0Ch
⏎ letzte	ad1BIJ:
⏎ letzter	JSX49^<
⏎ lever	<?Ea9a6
⏎ levy	jCECTB6
⏎ licence	Ug6;P63
⏎ licencia	GaXF7JB
⏎ license	P^MMIL>
⏎ lid	YWN9LA<
⏎ lidnummer	Ja;C9W@
⏎ liebe	STHPQ7I
⏎ lieber	1g7]S9?
⏎ lief	=PTFDFZ
⏎ lieferschein	JAGO:E_
⏎ lieferung	SDI_6@D
⏎ lien	bELH=KW
⏎ lieve	K>SIQJX
⏎ liever	^PTJ<KG
⏎ lift	X4>?F;e
⏎ ligne	P@FOaCA
⏎ limpieza	eABG<EV
⏎ line	RDE<Q=[
⏎ liquidación	e=ET:T:
⏎ livré	[UFT9;O
⏎ lo	5DYa<G_
⏎ loan	<XAK^:R
⏎ local	UFOF>XO
⏎ locataire	SZGDPG:
⏎ location	VF]E9JX
⏎ logement	[aLDDH;
⏎ lohnsteuer	AAKbHIF
⏎ loonheff	@?Gf?G?
⏎ loopt	2d[A=D;
⏎ lordo	:EIeBGC
⏎ los	?KPTPHZ
⏎ lost	YYRR6BG
⏎ lot	RDPWZA-
⏎ love	@MW8QKa
⏎ loyer	PaB7RW3
⏎ lugano	^PKI?LA
⏎ lunch	G@LHOGa
⏎ luz	TSSVCG?
⏎ líquido	:>Hk:B=
⏎ m	II@YJMP
⏎ ma	C7GD<Pg
⏎ maak	jDDD@GE
⏎ madame	UW;UDFK
⏎ mahngebühr	eKCNAOJ
⏎ mahnkosten	YI;JZNH
⏎ mail	RU=a@HC
⏎ main	]=JH7N[
⏎ maintenance	aAK?7JW
⏎ make	]NLD?KU
⏎ malgré	kC?MDN@
⏎ manager	9LFSTKa
⏎ mantenimiento	<SSJZJF
⏎ mar	J>JLMIa
⏎ march	O?>a/RP
⏎ marcu	P=HP??e
⏎ margaret	hV73L;7
⏎ mars	I>Cf/9>
⏎ marzo	Q9<V?S^
⏎ material	>RJHS[T
⏎ math	<?G<>Ug
⏎ matricola	CbFB@CI
⏎ matricule	WFLDVK@
⏎ matrícula	La>=GW7
⏎ maturity	5aMY:CH
⏎ may	X-8Sa4X
⏎ me	h;?<<@S
⏎ mededel	c;AC8CX
⏎ medical	UVI:OIJ
⏎ medicare	KFKX>KY
⏎ mei	HUBa;AK
⏎ member	INNa9BP
⏎ membership	sZK:"9*
⏎ mensa	b9GILJH
⏎ mensualité	^DF=PDG
⏎ menu	dQSCB=A
⏎ merci	T;=P^E@
⏎ mes	VBB?SEX
⏎ met	>J[LKWR
⏎ meter	aKESD=N
⏎ method	5FHJiJZ
⏎ mevr	J5CSVUU
⏎ mevrouw	>5Ka^V7
⏎ mi	ILN6E;d
⏎ miete	NZP93=P
⏎ mieter	6ZXTOCE
⏎ mietzeit	SUSLFK=
⏎ mileage	NWJV?KQ
⏎ mini	>9SIYLY
⏎ minimum	mQG7CC2
⏎ minut	=JOQJJb
⏎ mise	aLSMBMK
⏎ miss	JCL5^:X
⏎ mit	JcJELFD
⏎ mitgli	Y]T=?A;
⏎ mittwoch	H?FAEKe
⏎ mme	HZ:UaI2
⏎ mobile	>?F<;Fm
⏎ mode	4DWDqG5
⏎ model	FUFD8YK
⏎ moin	M:[FaJ:
⏎ mon	V=I?F=^
⏎ money	Y?GLR=L
⏎ monitor	eZEF8E;
⏎ montant	K8>NY7W
⏎ month	a]=N9T0
⏎ monthly	LPaN20a
⏎ mortgage	CZC9B;a
⏎ mot	Sb@B9:-
⏎ mother's	P:MJJaR
⏎ motivo	,IQ?aDe
⏎ motor	:r@@4Z.
⏎ move	1LQU6Lb
⏎ mr	HT9T@J]
⏎ mrs	_MKLL=H
⏎ ms	ALJ<X;b
⏎ must	LaD=:V4
⏎ mutuelle	dQKC@MG
⏎ mw	HaAINC7
⏎ mwst	s@;?@:D
⏎ my	b/C?8<j
⏎ ménage	eDGC?EC
⏎ möchten	:][GFM;
⏎ n	:i@?UND
⏎ na	_?QEAEG
⏎ naam	Ko:@9:2
⏎ nach	R?IHGPW
⏎ nachzahlung	e@@FME;
⏎ name	(v8EL,R
⏎ nationality	LnNNMN1
⏎ nd	p;F>I=B
⏎ ne	7FIHaYS
⏎ net	V+=~68%
⏎ netto	3+;~.5-
⏎ neu	=LYFE^<
⏎ neue	91QDTUa
⏎ neuer	7OMTJ@^
⏎ new	T,TGHWX
⏎ next	GULOM5O
⏎ nicht	CZRW:U4
⏎ niet	I9OY[JB
⏎ nieuwe	LYNC7?W
⏎ nieuwjaarsborrel	<=TAG=c
⏎ nieuwsbrief	<SWMLJQ
⏎ night	R8EO8]T
⏎ no	"I:U]Qi
⏎ noch	ILS9_;T
⏎ nog	c^D8K<?
⏎ noleggio	[EPH@HQ
⏎ nom	;fHFBQ:
⏎ nome	OY<KQIR
⏎ nomination	CDAIHIf
⏎ nominee	>^ICDLS
⏎ non	7R[Ue?0
⏎ normal	I;EL:V^
⏎ nos	>LJ]V?P
⏎ not	LXRH"g2
⏎ nota	KME^J;L
⏎ note	a2QOHQM
⏎ noth	"5=4{Ib
⏎ notice	XCQCL7[
⏎ notre	VNVENI>
⏎ nous	RAPJO7[
⏎ nouveau	HBQ<IEc
⏎ nov	?5AGRQd
⏎ november	^7ARD>U
⏎ now	M]G:YC5
⏎ nr	JbLO:IA
⏎ number	S]FU;BD
⏎ nummer	8fC?KDA
⏎ numéro	A@KHQLd
⏎ nur	67B<>p3
⏎ nº	4gA@JHS
⏎ nächste	E]MG.4R
⏎ née	W[H?CFN
⏎ o	>^S?=@S
⏎ objection	bINKIND
⏎ objekt	Q<<=aIP
⏎ objet	IUT@E<]
⏎ oct	<MJQ_HG
⏎ october	[:C59Jc
⏎ of	X[FHJ3C
⏎ off	:VS>I6a
⏎ offen	aGDCSI<
⏎ offence	_?HQHIM
⏎ offener	^YOL?M?
⏎ offer	20=;<pJ
⏎ office	]CH:CCa
⏎ official	F?OJ[L[
⏎ offre	E==FFk>
⏎ ohne	WY^;4<?
⏎ old	OG<SJ=Z
⏎ omschrijv	8ROPeLE
⏎ on	mL?E,IN
⏎ onderwerp	SNVISJ9
⏎ one	MRU-IaD
⏎ online	aSKLYE>
⏎ only	_<E9:a:
⏎ ons	[@UK@MU
⏎ ontvangen	%:?4y?A
⏎ onze	?=UJZI[
⏎ op	88XUZOV
⏎ open	3GUD?Vk
⏎ openstaand	/FIAiIa
⏎ ophalen	9NNGUHY
⏎ opzeggen	8-vH6F@
⏎ opzegtermijn	=F^CNGL
⏎ or	P.>A<Eh
⏎ orario	F3O=9?g
⏎ order	4G:uBa)
⏎ ordinary	@CLaDTO
⏎ ordine	H8Dj6A8
⏎ ore	?8FVXEZ
⏎ original	LMQR_C7
⏎ otherwise	ZDZKJG>
⏎ our	W3CCDgV
⏎ out	L5>6W<a
⏎ outstand	G<E][B3
⏎ over	_@?P4a:
⏎ overdue	UFP?]J3
⏎ overtime	<@G]DHS
⏎ owing	>ALKeDM
⏎ owner	Aa?Pa>5
⏎ p	^9XTC?Q
⏎ pacht	aJ?GULC
⏎ paciente	a5B6QBR
⏎ pack	RQGX;>R
⏎ paga	';EUrR9
⏎ pagabile	i@AA9C=
⏎ pagada	68XFjKA
⏎ pagado	1KA]i;0
⏎ pagamento	EHDaZ=D
⏎ pagato	/PDZc?9
⏎ page	>FD>@Dd
⏎ pago	S>TQUB;
⏎ pague	aEDE;SD
⏎ paid	,QOUq@:
⏎ paiement	h@KA?U<
⏎ pakbon	@:Fi6@7
⏎ pan	L?]JKAT
⏎ paper	R5aE:Fb
⏎ par	X[JZ3C>
⏎ para	]@Y8@X=
⏎ parent	N:IAUC_
⏎ parish	J=FGG[W
⏎ park	CEC2VMg
⏎ part	TXAGE3R
⏎ pas	6PeC==O
⏎ pass	<gE@B>D
⏎ passage	[JJIV=B
⏎ passenger	U1H<>=f
⏎ passé	SUD=6XU
⏎ past	S:S=:E^
⏎ patient	KN>:WC[
⏎ patiënt	P=BH_G<
⏎ patron	KWZIXH5
⏎ pay	~0@U">E
⏎ payable	N49iE/9
⏎ paye	A?JgBJ@
⏎ payment	]4=_COB
⏎ payroll	J>JI^JQ
⏎ payslip	B?KgBI;
⏎ payé	:WLAgIA
⏎ pedido	:6Gn/B3
⏎ penalty	QIE2_>O
⏎ pendiente	PFJ<XKF
⏎ pensioenpremie	GCJaELC
⏎ pension	1CHn<D>
⏎ pensioner	V?Ja><J
⏎ pensión	;:Fa?EX
⏎ per	BOMEd;M
⏎ period	8i>E7Sa
⏎ periode	a;V@NA@
⏎ periodo	]3LRFCS
⏎ permesso	GeIHFJ:
⏎ permit	Vm@N5=(
⏎ petit	QR^JCK=
⏎ phone	TRSA=JW
⏎ photo	aaQ?6?J
⏎ piano	Y[M=JCC
⏎ pick	<<BaVMR
⏎ pin	:VL=fC=
⏎ pitch	PaTCCH<
⏎ pièc	DeIHGFA
⏎ plan	RNWLM5I
⏎ plaque	AaIT=F<
⏎ plate	TaE>A7F
⏎ plazo	_EH;UAH
⏎ please	PF@CQ9^
⏎ plot	DhB8Z<=
⏎ plus	A>Y]HSB
⏎ policy	RlADD?C
⏎ policyholder	A^<BKDQ
⏎ polizia	SUCE9FV
⏎ polizza	Jh?A9F<
⏎ pool	Q@DB]=R
⏎ pop	X9Ga?8a
⏎ porto	N<B@:Db
⏎ pose	B@D>ScN
⏎ post	5XD:K>d
⏎ postbu	=RQUQYK
⏎ posto	8_KA<]>
⏎ pour	S6S7RaF
⏎ pre	X<WJDBX
⏎ precio	TIaH9V8
⏎ prefer	Y@JDEE^
⏎ prei	?aI8H;T
⏎ preisgarantie	?ZOHWF@
⏎ premie	<cVABB<
⏎ premier	]GPA>HV
⏎ premio	>aTMCFB
⏎ premis	>dKAFJJ
⏎ premium	W]..RBC
⏎ present	O9S@@T[
⏎ prestazione	f@ES9G@
⏎ presupuesto	>9@>3mG
⏎ preventivo	?7>:3p7
⏎ previou	e;HPHJM
⏎ prezzo	LHa@6RL
⏎ pric	=/VEMiH
⏎ price	;LPQ9aU
⏎ prima	SXR;AFJ
⏎ prime	=J_X4UR
⏎ principal	]AW1QBT
⏎ print	HDa?WP<
⏎ private	@^aL?GI
⏎ prix	Y^L;3U3
⏎ priya	8bBZ;@D
⏎ process	TVLZ=H8
⏎ prochain	?QFJS<W
⏎ prochaine	e?=<??U
⏎ product	3_Q=aF.
⏎ promemoria	<6ZEBCc
⏎ promoción	@?GFFe>
⏎ proprietor	AbJJCLH
⏎ prossima	TQYG9@O
⏎ prossimo	7BPaLET
⏎ prot	VSRF>NO
⏎ protection	7cSB9V8
⏎ provider	F@NWAMa
⏎ provision	eEKKAMF
⏎ préavi	BUVJAK@
⏎ prélèvement	n;TB=E?
⏎ prórroga	DFaKGG@
⏎ próxima	eTF>E=B
⏎ próximo	7C[j9H9
⏎ ps	Q@^_6I3
⏎ puede	fUFG>MB
⏎ pulizia	kBDH3JF
⏎ pupil	c@GADEO
⏎ purchas	HeEAU?1
⏎ put	JaF>N=M
⏎ può	eKFFFKM
⏎ période	K;WaGFI
⏎ póliza	NdSEF;/
⏎ qty	ZAFW0:S
⏎ quarter	l:E=7CI
⏎ quarterly	LAFaWG8
⏎ que	VQLSTD8
⏎ queri	f>EHSH9
⏎ querido	8MQFDGa
⏎ question	OT?VQGJ
⏎ quittung	0EJ<kJ@
⏎ quota	LHE7b9P
⏎ quotation	,>E96y5
⏎ quote	;B<L/nA
⏎ r	X:9_Q<G
⏎ raccomandata	eJGMGNK
⏎ rappel	dEFBKLA
⏎ rata	Z8COOQ<
⏎ rate	hZ[T96)
⏎ ray	VRCd0:0
⏎ rd	P@I@VCX
⏎ re	RY]HTG5
⏎ read	[IC8H8_
⏎ ready	W5?PW-N
⏎ real	MGJ?NE_
⏎ reason	LR?PMCV
⏎ receipt	:(BE}0*
⏎ receiv	C7GJn<:
⏎ rechnung	r;:>E>5
⏎ rechnungsbetrag	tFI?3@D
⏎ rechnungsdatum	TE?=[HF
⏎ reciba	ELPUaL=
⏎ recibimo	;TG>ULW
⏎ recibo	=5BY^BS
⏎ recibí	DZDYKJ@
⏎ reconduction	><kMDIF
⏎ record	?HLb=FT
⏎ recuerde	L?YJVLI
⏎ redevance	^O[F:JB
⏎ ref	8EQGXRa
⏎ reference	YREJXX*
⏎ referencia	LGDX>N[
⏎ refund	*@Du@=;
⏎ refuse	iKNG9L=
⏎ reg	TP>^>>:
⏎ regard	GYNaX@0
⏎ regd	R_NMML=
⏎ register	.X@RNHY
⏎ registration	UiAA2:>
⏎ rego	aEHFUB?
⏎ regular	?@XdIMC
⏎ reken	^;?HR==
⏎ relevé	G;>B_?V
⏎ remain	XWG4NC;
⏎ remi	CEM][A<
⏎ reminder	bRHLDKB
⏎ remplacement	[JMK?GV
⏎ renew	VfWB35"
⏎ renewal	QaE6I:D
⏎ renovación	;L^DDFM
⏎ rent	aL@LG:G
⏎ rental	]B^GBN>
⏎ repa	c:B:PTA
⏎ repair	Q8R?:Ra
⏎ replacement	a?F7R<W
⏎ reply	H>B=7hN
⏎ report	?*?3Q1n
⏎ reprise	W?N@SEV
⏎ reserve	QDJFQ_?
⏎ resident	?iY@R6?
⏎ respect	MTKYLK>
⏎ rest	W;CQG8W
⏎ reste	S,;(k=5
⏎ restmüll	I@EHWIa
⏎ result	EJBL9Nb
⏎ resumen	K[GH>MV
⏎ retour	6?FUY<a
⏎ retta	m:@<<><
⏎ return	AI:AKIj
⏎ review	;JJGCGa
⏎ revisión	aCaM;KB
⏎ reçu	9KPEl>6
⏎ ricevuta	:4A1l@T
⏎ rilasciato	>lABAC4
⏎ ring	DBH@DY]
⏎ rinnovo	<LdI9D?
⏎ road	:7J>aEc
⏎ roam	::ZHkFD
⏎ rogamo	iDA8A@@
⏎ roll	a9]?4QG
⏎ roof	NLUE=@a
⏎ room	HW<8L8Y
⏎ round	KRK=Z@M
⏎ route	SAD7C^X
⏎ rue	BT>P@Wa
⏎ runs	:WLE>UR
⏎ rupe	>COSOG[
⏎ règlement	SDU@ZD@
⏎ réf	VVRD>CQ
⏎ réglé	Z7G8S>>
⏎ résiliation	A;hM@JG
⏎ résultat	:eDECS9
⏎ s	M<LZ@A]
⏎ safe	OVKBaI5
⏎ saint	IFKKW^=
⏎ sala	I9CCOAf
⏎ salaire	:ILiBLA
⏎ salario	>DJg>FB
⏎ salary	:>DaCI[
⏎ saldo	2"=FX.u
⏎ sale	33QgL_E
⏎ salle	NPEH?R^
⏎ saludo	^6cD7JD
⏎ salut	K3Y>^BM
⏎ saluti	a;[I?HA
⏎ samedi	APKGFBa
⏎ samen	^8>9Y<<
⏎ sans	ES^=:a6
⏎ sanzione	f7GA8GR
⏎ sat	67C@?[c
⏎ saturday	1<VCWWU
⏎ sauf	gHBLBKF
⏎ saving	@V^FGNO
⏎ scade	:fI>_=/
⏎ scadenza	TcJ)H,1
⏎ schade	CQ9UTHV
⏎ school	a2P8^=H
⏎ schön	Q<R?]?D
⏎ se	J?Raa4:
⏎ season	?aWFS@C
⏎ seat	VVDS2a?
⏎ second	p>BH@7D
⏎ section	>]BIbK:
⏎ security	MI]_L?5
⏎ see	=FOJVZR
⏎ seen	aZJE@L@
⏎ segundo	b=BCMU=
⏎ seguro	aEMC3CY
⏎ sehr	GQB[P=Q
⏎ self	IEJP>M^
⏎ send	M0DU7I^
⏎ senior	KNLV>UR
⏎ sent	[Ib==BC
⏎ september	^MEX5C@
⏎ serial	BrEF=;+
⏎ servic	DIH>3Eh
⏎ service	X_G9S9?
⏎ servicio	JKRST@M
⏎ servizio	L3aL^I8
⏎ session	FXDP>>S
⏎ settle	lDI>?<>
⏎ settlement	eDLO4@H
⏎ señor	RMcG>K9
⏎ shar	@DIX?GY
⏎ sheila	NGLL=N_
⏎ shop	?SID@Da
⏎ should	BI]TU<Q
⏎ show	>Z>H*cD
⏎ si	WOZI@KD
⏎ sie	XSI]1J?
⏎ sig	WO=]G=6
⏎ sign	"UCMFLi
⏎ signature	X1VYD:V
⏎ sincerely	DKWD@Ga
⏎ sind	>NXIIIT
⏎ single	CbKIaJ0
⏎ sink	eKOJ@MD
⏎ sir	HjBIIF7
⏎ sister	L?G9f=G
⏎ site	GG?VE@a
⏎ six	f=CE9TU
⏎ sneek	Z8MS=Y?
⏎ snow	P@IIYEV
⏎ so	<5CUV<d
⏎ socio	ZQN;IBK
⏎ soep	SEDD8Cb
⏎ soft	ONP@YJ>
⏎ sold	>Y@JMVO
⏎ solde	@8:J]0b
⏎ sollte	bISA>H@
⏎ sollten	]UEV@MI
⏎ somme	d@R>IE?
⏎ son	n<I2,8;
⏎ sorry	;,DbK9d
⏎ sort	iCKEAIG
⏎ sozialversicherung	>>IbFFD
⏎ special	==IL^^<
⏎ spend	9eG@6a2
⏎ spese	wAA:;E=
⏎ spett	LKRD9W[
⏎ spring	a8FSBPD
⏎ sr	TMDaND<
⏎ sra	A4HUPaQ
⏎ st	Y6BOJ>X
⏎ staat	nFA:5F=
⏎ stamp	[CHL-@a
⏎ stand	X4L;P:b
⏎ start	3aIAFf8
⏎ state	S9MSHDa
⏎ statement	W)HOP@W
⏎ station	<QGKBEe
⏎ statu	(X@TrN9
⏎ stay	=g9VSF5
⏎ steuernummer	bGHLKHE
⏎ still	[?P0UJO
⏎ stop	a6]M8<K
⏎ stoppen	TTRNJL>
⏎ stor	OYDGZH;
⏎ stornorechnung	.JJJcLZ
⏎ street	>QIJGDY
⏎ strip	9<HDAbY
⏎ strom	_BLKQL>
⏎ student	UXPLXF/
⏎ studio	]=I=TDP
⏎ su	M[Ce@;:
⏎ sub	=^JEBIW
⏎ subject	I>hN?TJ
⏎ subs	aEKITD<
⏎ subscription	bBM8G9R
⏎ suite	Y6L[ED>
⏎ sum	AXZQW8>
⏎ summe	E:D6p44
⏎ summer	V=ERHTM
⏎ sun	93@9W^W
⏎ swap	?@]C=CZ
⏎ t	BKNXW;N
⏎ ta	PP<?a:8
⏎ tag	=_ED?UL
⏎ taken	?SO<aBR
⏎ tan	GTI?;Z[
⏎ targa	Re@>CG<
⏎ tari	]@JNNJ@
⏎ tarif	5ZYG^F=
⏎ tarifa	?W=DcHA
⏎ tarjeta	CkHB9C4
⏎ tasa	_WL@7G@
⏎ taux	1XR249k
⏎ tax	V'?MW5a
⏎ taxe	aHM2NM@
⏎ taxpayer	h8ILPH<
⏎ te	ZLKVM.2
⏎ tel	@YMGPHP
⏎ tell	Q^QV)<M
⏎ ten	lRC79=9
⏎ tenancy	FRFSgF)
⏎ tenant	9e8STFJ
⏎ tenga	XEJURM@
⏎ ter	?BRM]LU
⏎ term	TCT=VCK
⏎ terme	K]QDOG=
⏎ termijn	m@96?;>
⏎ termin	a=H=TCJ
⏎ termine	R^U3;;J
⏎ tessera	8pN=KB5
⏎ test	8kDA==A
⏎ text	48@Z8aZ
⏎ th	WPU@7XH
⏎ that	Q7U7e?;
⏎ that's	T@DaJK>
⏎ the	VFHYH@Y
⏎ then	_O<:JQJ
⏎ there	<MAdV8J
⏎ there's	UR:Ta@;
⏎ these	3BGXA<j
⏎ they	4j@E3<I
⏎ third	a[FFBD>
⏎ this	(TH+aTh
⏎ three	]I819^K
⏎ thursday	aJFA8B[
⏎ ti	LPC;N[P
⏎ ticket	/F5FhXH
⏎ tiene	eCFDBET
⏎ tier	ITP>^K;
⏎ time	GZTX=<H
⏎ tip	LIaBS?R
⏎ tipo	W]HE@H=
⏎ title	?FJH=Ie
⏎ titulaire	@m>D;D6
⏎ titular	5hR9G@S
⏎ to	]NaV?;?
⏎ toch	:L^HUJ>
⏎ todo	@:=GZ[X
⏎ ton	IKPGaBJ
⏎ top	G+=:V2j
⏎ tot	HM<3bLW
⏎ totaal	X4<3]Q3
⏎ total	M>AIfX@
⏎ totale	V/15dW6
⏎ toute	iUGG7K?
⏎ town	4HH^?<]
⏎ trabajadora	?[>^@F;
⏎ trade	GUA?;TY
⏎ transaction	GAM@QK]
⏎ transfer	?MNTXGW
⏎ transport	WDO=_CA
⏎ tratta	7g@B:@Q
⏎ trattenute	6DHi@EB
⏎ travaux	U@OF?H^
⏎ travel	9RLb@[C
⏎ treasurer	fGGHBIB
⏎ trip	VhD47=O
⏎ trotz	eGFIBNJ
⏎ try	CCJDEh8
⏎ ttc	^>NAV<B
⏎ tu	AjY/)II
⏎ tuesday	aLL?@ZI
⏎ tuin	XTYE;H?
⏎ tuition	a8F)Y?I
⏎ tutto	M>NIW^=
⏎ tv	U>BJ9Hd
⏎ tva	c4OD<OL
⏎ tvq	lIHD>LH
⏎ two	RC:?OF_
⏎ type	8m?D;T5
⏎ término	@aTH?GF
⏎ u	?AH]MTX
⏎ uiterste	f<[.D>:
⏎ uittreksel	?VYOLOG
⏎ un	>KTSJ8^
⏎ und	KLX><VR
⏎ under	C?RWW=X
⏎ une	FSQQ9JZ
⏎ unit	UKHD^W.
⏎ unles	hGW63>I
⏎ unser	KZF8Y>O
⏎ unsere	?8a6b[6
⏎ until	9VBOI[K
⏎ up	L[CB;KS
⏎ usage	c]KH;L?
⏎ use	CM80P^R
⏎ usted	WV8HYJ:
⏎ utenza	Y>??FGZ
⏎ uur	Q:?=S;_
⏎ uw	Y^:^%8V
⏎ vacacion	<?V_FHT
⏎ vacuna	PHQD?E_
⏎ valable	7e:=6XD
⏎ valid	'V1CJ_C
⏎ validity	LeLMIK:
⏎ valido	FlBHF?4
⏎ valor	^GU5J>9
⏎ valuation	[8IUVE6
⏎ value	4aCW<>X
⏎ van	AT3UU];
⏎ vanaf	1IHAVW^
⏎ vat	^DMIR@I
⏎ vehicle	BwI.G4<
⏎ vence	V^I;P98
⏎ vencimiento	O_L/F2W
⏎ verbale	Q/C=TEb
⏎ verbrauch	jC:?HJ<
⏎ verbruik	XLSQ>LM
⏎ verlängerung	KaTC=D<
⏎ versement	:GH_aF>
⏎ vertrag	;RWBYG=
⏎ vertragsbeginn	:eI;NG=
⏎ vertragsende	2cVPQ>%
⏎ vertragskonto	=a=B_HC
⏎ vervaldag	a9V7O;A
⏎ vervaldatum	ST>2R9Q
⏎ verwarnungsgeld	IBG@aDS
⏎ verzekerde	VSaI8KJ
⏎ verzekeringnemer	?U]LFKJ
⏎ verzonden	RRXRK?@
⏎ vessel	I]DA^C2
⏎ veuillez	TMNW>GQ
⏎ vi	M<OUC<a
⏎ vidange	hAHH@H?
⏎ viele	6O^D=GU
⏎ vielen	N@FPWHN
⏎ vigencia	JcO>E=?
⏎ vin	8VLD1Gf
⏎ virement	CEJl2B>
⏎ visa	0ZF<l<>
⏎ visit	M=EUT=[
⏎ visita	SSM;>YL
⏎ visite	aGUJ>IH
⏎ void	)aBDaT9
⏎ voldaan	)?@:y>>
⏎ volgende	^3JH<1[
⏎ vom	=AC:XaL
⏎ von	-3U7o?Y
⏎ voor	QG]7]5?
⏎ voorschot	iDB@;BC
⏎ vorauszahlungen	f>B,Y;;
⏎ vorschreibung	aKKHDMI
⏎ votre	?_OYJ6N
⏎ voucher	GdD79AP
⏎ vous	UWOUE9G
⏎ vreni	XTNV=K?
⏎ válido	Ck=FE=6
⏎ véhicule	S]RD<DA
⏎ waarborg	W^@DBF@
⏎ walk	SYLCN<O
⏎ want	;T>8Yd0
⏎ warm	_?UG@JP
⏎ warranty	<aIG[CM
⏎ wartung	;j>CPJ4
⏎ was	T6KAa8T
⏎ wasser	bC>?MJR
⏎ waste	AHLBaLX
⏎ water	a4L/Q?Z
⏎ watersysteemheff	UHJ@WGL
⏎ we	PJKWS7R
⏎ we'd	UH;Q2Ha
⏎ we'll	&%^a_"d
⏎ we're	O;=NULV
⏎ we've	CC<WcGK
⏎ wed	W?GD@@_
⏎ wedd	^ZJP=>9
⏎ week	FB;FgIC
⏎ weekly	V<IdHC5
⏎ wegen	>9]DNG_
⏎ welcome	J4AaDT]
⏎ well	B:bNZGI
⏎ wer	_V?;KGL
⏎ wharf	SO[J?HF
⏎ what	8MR_Z<R
⏎ what's	L;aK[LM
⏎ when	;a;aI6N
⏎ why	9AUAcDY
⏎ wie	>Q@NaOT
⏎ wij	YVD?N>O
⏎ wilt	hKUA>C?
⏎ winter	H.B4Z_V
⏎ wir	U?-G^6^
⏎ wird	F@Qa;<C
⏎ with	L>IPeS:
⏎ withdrawal	^:T:8F^
⏎ without	eN=@<JR
⏎ wo	:6?<?;m
⏎ wordt	33gaYA/
⏎ work	BIT:M=e
⏎ worker	?^GW:FH
⏎ would	aLNX9F@
⏎ x	X%4fK8J
⏎ y	6<VKT_M
⏎ ya	WYPH?JA
⏎ you	WF5IZ=a
⏎ you'll	<D9jD3U
⏎ you're	^JVP<:R
⏎ you've	?c;QK@K
⏎ your	QWKVF)Y
⏎ zaal	L=C;?Ad
⏎ zahlbar	a98QDG6
⏎ zahlungsart	EG@IdMJ
⏎ zahlungsziel	k6G0I><
⏎ zeitraum	@39OZ>a
⏎ zinssatz	<_Q@@V@
⏎ zo	>LABEXa
⏎ zone	AdHGBGF
⏎ zu	Q>FIW:Q
⏎ zusammen	Q6U8S^8
⏎ zwei	Z[JI=JC
⏎ ¤	~J-HJ7%
⏎ ª	jJF;D?4
⏎ º	Q;B@_BL
⏎ à	XdE:Y9,
⏎ échéance	PkO)G1)
⏎ élève	OaB>XD:
⏎ émise	S]H>OE=
⏎ établi	@FMJFaG
⏎ último	lIT>,@G
⏎ überweisung	D:>jL:5
⏎ ⏎	KSSHJ?b`,
};
