// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LETTER_TABLE: LearntTable = {
  scale: 0.05509,
  lines: `!	5B9PW~C
! !	XOQU?g"
! .	aKYSD:7
! a	=:K];YU
! die	/:DJia5
! if	DQ7@?;i
! il	H^XB8C=
! je	/ISQZ;U
! le	=VSE]HK
! the	a7QRZB@
! to	jQC=@8C
! tu	MUV@8?W
! uw	CaLIDK>
! votre	?ZO^=AB
! we	KOJ.B_a
! wir	8ZI@S_7
! your	PbBBb86
! ¤	X*:UVEB
! ⏎	8BPUEtE
%	LL:H0~2
% %	IQKI@a>
% .	LjY>5S%
% :	_=HBXD7
% a	RTFYRD8
% and	YeCH;?5
% auf	<3<9Ap9
% chf	VUNZ0B8
% de	d;R@6^9
% en	ANWJHa:
% fino	@?QA=@d
% is	WNM[?H:
% kort	WKVB>[?
% less	=?>DCj9
% mwst	K=V=WUT
% of	VOETa>3
% off	(<:3<~"
% on	E8GA;iN
% p	DoS13C?
% penalty	iLNF>IG
% per	jHPMG<6
% skonto	uEH:76C
% sur	U@?DGh;
% to	G<G@AaX
% until	>?C48;m
% ust	TFJ=Ka?
% ¤	MG>GCJk
% ⏎	JM7THi:
.	PV;MWH_
. %	CIJKQe?
. .	cIOD?7M
. :	>9VXB;]
. a	NbL<KOD
. ab	2UKMW<a
. accru	cKLKDKH
. after	HR^W;DC
. ah	MVNKUE>
. al	VY<NE^A
. all	>0SMa]E
. alla	MbM?<F<
. alle	:4V>SD_
. als	hSAD6Y:
. am	DhHK.<K
. an	T6LGP5_
. and	GSXBJ^:
. ander	SBVGUK?
. andernfall	NPaIBJ8
. any	ULE/Q5^
. anyth	<cVKEIE
. april	FPFa:6T
. aprè	a?YYD>5
. art	GQZLTK@
. as	mOJBBN7
. ask	^=PJAYA
. at	Q@GDK^G
. aucun	S=9AkF7
. auf	lJ0AH>R
. august	ST;=X>T
. auto	Ep>K8D4
. avec	?FGI^XE
. b	fMMT4AC
. bakker	cXHD;JB
. balance	._K:oD3
. because	Y4O>^IW
. bei	WBZD<=V
. bel	@cKKHM@
. bent	@RND6Fc
. betaal	gDIH>MJ
. bij	_9WI8LO
. bis	QGA?MI_
. bitte	=DR%]]X
. book	B^??7aN
. both	aGGCIMQ
. box	V<DUGK[
. brandl	kBAG7IJ
. bring	]"8RM7b
. btw	KAaTOD?
. by	aNC;R5S
. c	RWSU*HJ
. call	GdM:1YI
. can	cK>02;Y
. can't	a7FABHZ
. cancel	RTZC9Q<
. card	;KD>XZN
. cash	m<E83a1
. castellano	@^FU:HX
. ce	a9LFIUA
. check	W7CWF>S
. chequ	bILHBLP
. chf	a>>UHG>
. chi	aUa<B=(
. choose	BiBBA=<
. ci	DD;a0@c
. claim	B5_fCI4
. collect	6;VLdAS
. come	A9ENX,i
. comme	XUaH?=@
. como	NVP@AHU
. complaint	BGaLYM?
. con	CSEGfL?
. could	w2=/72O
. customer	YEVB7Ia
. d	ZDS>GAU
. da	WOPWJ>3
. daarna	ARaXDC>
. daarom	ZXD>9Y?
. dal	SQSFRH?
. damit	LXI>^F5
. danach	OVVG7QF
. danke	6_PIVHK
. das	EZKRO=P
. date	R1RWLIT
. datum	HG@FdLI
. de	;RJMZ@W
. december	VANZAR;
. decorso	W^HMGO@
. del	FJ>]]Q:
. den	BT><NW]
. dent	e@G;KL=
. der	>:FKW@h
. deshalb	^DPS;KF
. despué	:XU8;WQ
. deze	PDENVW?
. dezember	RMNcHJ:
. di	KSOF]L6
. dial	@JD^66W
. die	8[M]_M5
. diese	AMMX2Aa
. dit	G9UX;K]
. dlamini	_:UNWKC
. do	A_K6IcD
. doe	AQcI<G@
. don't	-EZYO>^
. dopo	DUb@6GI
. dr	X4U=DBW
. du	9TL_LAA
. due	a>KCX?8
. dès	TBaKDIA
. e	aOAM#>X
. each	QXDZCL@
. een	aCTR@GM
. ein	OaJJPT+
. eine	:l;GMDO
. either	4RVKKGa
. el	YIJCcC;
. elle	[>UEVDI
. en	cCR;FCR
. ends	E@EHCe8
. ensuite	KJW>TZ7
. er	RQ6;;?o
. es	=NW1dBH
. este	<GaJXG;
. eén	MTIH?]D
. f	Ij9AEF>
. fall	7XTLVL=
. februar	HJUa@XA
. fees	S8TDaH8
. ferreira	^LB;RAL
. fill	TC>AEDb
. fin	LTULJL@
. fino	EJZD?LX
. first	^,]SPG>
. free	:.D:ZXZ
. from	ZVU:;2a
. für	aZcK)B(
. g	L6OYRGQ
. gardez	>RKZWK>
. geen	T<T;ANZ
. geht	c3[D?J;
. get	XII=:WW
. give	3T4@h70
. gli	GEMLaL@
. go	P=FB[AS
. god	8@IU@f?
. good	O7EHdL9
. graag	aDLMGMG
. gracia	DD=;f<X
. grazie	@CFEkHB
. guest	POSKXL>
. h	BH;aW@Q
. half	sJC92D3
. happy	<G=]U;S
. hasta	<Q>IcDN
. have	NTL<>?]
. hb	aTE<EID
. he	D9CUHX_
. her	VBI>HK_
. here's	>:WR^Q<
. het	MKDQa?Q
. hij	S?HLZMQ
. his	19ZCTCc
. hoekstra	VMHRSS5
. hoor	:^QIBK?
. hören	?_VGDK3
. i	>IX7IYa
. i'd	jMG:A@A
. i'll	G<Nb9:W
. i'm	LQ6kC6)
. i've	<NRKa4V
. ibarlucea	:YR;IGV
. ich	b<:W?IL
. if	KW_6G>O
. ihr	@DKDZ[R
. ihre	Q,kOUS3
. ik	e:G@VF8
. il	PAI]F=_
. im	SDaFGa;
. in	a2cBPFL
. interest	aIRM4>I
. iqbal	RTTKTK;
. is	h8QL=AF
. ist	]S4^GE6
. it	Qh8F>3]
. it'll	.PKaX3O
. it's	YNN4A>_
. j'ai	QB>RUIV
. jan	VDRKWC3
. je	SK8LnE-
. juni	VXR?FT9
. just	MPJB>La
. jänner	YIPK>KR
. keep	<8;*_cV
. kindly	aV]>;@4
. kosten	>MB=]G[
. kowalchuk	TQ@QYI5
. kowalczyk	UM?Z9BO
. l	UOKaHL=
. l'abbonamento	8NKGMH]
. la	KaG>d?D
. laat	5:QA9=h
. las	SRXF8HN
. last	d?I8AOQ
. later	EKaJFDL
. le	aDMK>=a
. leave	GKYU7;[
. ledna	J?E>bF:
. les	aNX>MK@
. let	<GQE+Li
. lindqvist	SRE>XCH
. lo	Va6IXH/
. look	RORa9I9
. los	J=cMJSN
. love	;NOZ@C[
. luego	JOYI>JN
. lunch	?>EEJFk
. maak	hU>B=I<
. mahnung	kIDI6LG
. mai	IRJ3IPW
. mail	g[M:6D9
. make	k]A6@:3
. me	kC>?3?M
. med	eaB4JG1
. member	a8]IEJM
. merci	VFQ.b77
. minimum	F=]LSY<
. minut	<LNJKJe
. miss	ZVHGL;I
. moving	N5lOLLC
. mr	W=WDBIa
. mrs	];AaP<8
. mulhearne	[V<ULC5
. mwst	SVLCVH6
. my	Gh827WF
. märz	>NSDPNV
. möchten	@WVHFJ7
. n	DXE?_CA
. nach	AXNW9HV
. name	?MHKCBb
. ne	X?NYIN:
. new	GU42da4
. next	?^B*q49
. nicht	PZA_BE6
. niet	?.U7;gS
. no	4M(7oS_
. nobody	6YGWa@L
. non	"S9Taa]
. nos	@@ZOVKV
. not	EMpT2K6
. noth	#FX]]IM
. nous	LX5URAV
. november	Y2D[GWH
. nr	l9C;<E:
. number	^MLQAE<
. of	X:DPLDX
. offen	VB=[@KM
. og	P97aDI_
. ohne	aQOD:L>
. okafor	ZdJIFG7
. oktober	IaB=WS5
. on	Hf[C4ND
. once	F]P=WC8
. one	C2H6JkP
. only	K;Ka?TX
. onze	5AZZaKT
. ook	aZEG;NJ
. op	CZO7V?L
. opzeggen	a>TD?I5
. or	YELG<[<
. order	BcA:<_.
. osei	FRR_@E5
. otherwise	[+e486X
. our	WHE*ca7
. owner	>LPLXOY
. p	XXJD8CS
. paghi	kE?B;DH
. paid	LXM@WDJ
. para	Lak<,S)
. park	BHFFKCe
. pas	OK:T]EQ
. passé	BTdDFDL
. pay	f1@.%j(
. payment	a=a;>DZ
. pensez	Ih?G@IC
. per	aXVU,92
. pero	a]5;=IA
. pick	?]AXDM>
. pls	fLA=G@=
. poi	OgM?08/
. por	ZMTHIL@
. postma	G:A>QCd
. pour	;_U65_;
. pric	E8[IBNZ
. price	=8QH^[J
. pued	EI0GWWZ
. puede	eM@DMGK
. può	F:9DOJg
. quartal	TH>SFBX
. question	<@PH^IY
. quien	T=aB6IS
. r	fNEJ>7C
. rate	sBC;;G>
. reed	4OPMmON
. register	H?QLFLb
. renew	3|/D1E(
. renewal	F]WNIM>
. rent	AXZI;IU
. reply	CDRC7aV
. return	V9S9M>f
. ring	Q[BP.NP
. rozeboom	TUC=F=X
. rs	aUW5O>1
. s	[K8GLXC
. same	ELRU6E]
. sans	b^K3=X+
. scadenza	j8DABE?
. se	QRVT?LF
. security	?OK<X_6
. see	2-L;lXJ
. send	H3X9=cX
. september	a<PF/@T
. shall	<RGePF;
. she	?YPBZIR
. shop	@TJBCJa
. should	UeKEI@6
. show	ZfEC6S4
. si	PaPU0DI
. siamo	;SNDIa=
. sie	@5SQb>X
. sin	bNG@>DN
. since	;NHQ^GO
. sinon	^SU:BI?
. so	a%/8RI_
. son	G^IG[J;
. sonst	OHV?8BZ
. sorry	1=T]_2a
. stay	GhNB<D<
. stock	T*OFHYV
. stop	U:@ABS^
. su	GX?A[HV
. t	aD;HVX5
. ta	UV7;_=0
. take	QE@T]>G
. tasker	L>aQXJ8
. tax	7ZL^RLA
. te	<K:oX=.
. tell	.VJ1YMW
. termine	KaWLFM4
. terpstra	L=]CZIB
. text	NaQ;;_<
. thank	;1DIaOa
. that	BdLND]'
. that's	X5B?dVG
. then	CadC;>=
. there	RL@MORT
. there's	.ZPX_9C
. they	OBFSX.Y
. they're	WWFGW=;
. this	8aWN]D?
. those	g]D>:B1
. ti	H@^[9H?
. ticket	NHP@]=R
. tiene	bTLH=NA
. to	XA[%7]U
. ton	<3TAbZ@
. total	P?H^CI?
. traer	XB:DT=W
. traiga	Ya:=BE;
. tranter	C>Z@Ta;
. treasurer	[UJ7U:<
. tu	SV?^D4R
. u	:2:WgEa
. um	U>_>FFU
. un	aQV>,RF
. una	b=?M[NF
. und	Q;T:U=Z
. under	WSOMPE9
. une	CYPJ=WT
. unit	@eSF?@7
. unles	[Aa59BT
. unser	3EOCaaC
. unsere	aHLE8La
. until	WU<C7_L
. up	]TJJEK?
. use	Nj80,?K
. ust	a@^B?G=
. usted	AE>UdL9
. uw	TTL?RTI
. v	HWH(_:E
. va	b=QLANC
. van	JGYf:EC
. vat	KGG<SSX
. veit	WaTB>JC
. vencimiento	V>KHRIE
. visit	=d@@R=M
. vom	S7M>bE6
. voor	QZEYNL9
. vos	L?SN]NB
. votre	9TCNfBL
. vous	9WH9a@Z
. vraag	^X?KGM?
. w	8OXD^DJ
. want	PfFIB=A
. was	XFAa<GP
. we	]WMKJ?D
. we'd	RR5547f
. we'll	8%Z_cFV
. we're	J=9TT-_
. we've	a:H6aW1
. wear	X8FAC7e
. well	4PHhO?D
. wenn	[NQI9=N
. wer	aV[93=;
. what	J?_DZLD
. what's	ZYITCE9
. whitlock	@QNR[KO
. wie	B>m?IZ;
. wij	9NIdJBT
. wil	A[XG;G=
. will	^4[YGD6
. wir	T7LVAOV
. with	hAEFDFD
. without	BZ]?>@K
. would	oPQ25>2
. write	a@XGEHH
. x	C?<^VCT
. y	RZQ<>EN
. ya	Z:RJXK@
. you	?BGHg.e
. you'd	@KRI@=a
. you'll	0B/ed5D
. you're	AbIOI8M
. you've	W[@YCBB
. your	EY'RkDD
. ze	dU<ICMD
. zij	TMSDSL=
. zonder	]OdA6G0
. zorg	ZaF?NM:
. zorgt	GWO<XB@
. zu	YB?AaCM
. ¤	q,GCTR&
. à	_]_9+9:
. è	a7695Cg
. über	^@N[=MB
. überweisen	f:C9KH9
. ⏎	aQ?SIIS
:	XO@OS>]
: %	>?S5;iS
: .	c?DABDE
: :	A#G":3~
: ab	J:G?A[Z
: account	?<aFYNR
: all	4TLXR@W
: am	K5Y0a@a
: and	6:TYBGb
: annual	9?TF_Ma
: apr	DBKEaKT
: april	-AaVI6_
: au	TB>UCHY
: august	6PBD>Li
: bank	KYK[FL?
: bis	@gO2?:P
: biscuit	PeOCKE3
: bonifico	h?FR;G:
: c	H[@=?H^
: c'est	AO>HSX^
: chf	KIXRaB0
: comune	@MFFWM]
: d	MYN>X@C
: dagen	NMGa6Y=
: dal	ePZ9,7L
: das	CVaO6C@
: date	>]EDPFS
: days	jDaSG7,
: de	XTGQH6L
: dear	8WM?fH9
: dec	a4GN@9T
: december	BX<_<SI
: dein	TUYD@H=
: del	H]LWQC?
: der	aMVI>N7
: dhr	=LPKZGV
: die	JCc?4DZ
: domiciliación	:LMFgOE
: dr	BNFV?B]
: du	4]VBYDR
: due	-?^?kJZ
: días	F3_XKa-
: e	;]I>9EX
: el	>JX>aCN
: en	Z8WGKLQ
: enero	[V:[4B=
: er	BVdY9K5
: es	HCI<JHc
: estacionar	fGKFALF
: eur	_AJLT3B
: euro	dRAAP1<
: f	-dG;PIU
: fam	;Z<2V=c
: familie	:O]WYEI
: feb	a=M0<ZO
: febbraio	UR>?DVN
: februari	]TLX39E
: february	c5MX-CU
: finca	GHELaLR
: fino	BZPJJL<
: flat	:^NU<HM
: fr	aHH8;AQ
: frau	J_F=2]@
: from	3qB?%@^
: février	Q:RKZ>N
: g	8oCEHQ2
: garage	]TG>RH9
: gb	=dBDTE9
: gennaio	X4^3@Ta
: giorni	P6^IBM[
: h	JSFTN=S
: hasta	dNUJ1C4
: het	VS@JVNF
: hi	RF7Pa7M
: hora	GaAC7FU
: hr	D7XU?Ia
: hrs	<GVFRCa
: i	>7K^YEU
: if	C8fGaH9
: ihr	DSeP<H:
: ihre	PGNFZM@
: in	[QG;FAQ
: information	A[POXM>
: it	B?UaD]E
: j	OYLIP=I
: ja	9bU>XE7
: jan	aW:Z<K9
: januari	K=3aKSR
: january	TIHLJ;a
: janvier	IHAJZ<P
: je	WQII=JY
: jour	b@XR7TC
: jun	DLOJANa
: june	@jB/EDP
: k	TLGO9BZ
: ksh	YZHAZE5
: kwh	YGFDVM7
: la	>^AQSPR
: lease	LXTIFL;
: les	:EQGbJS
: los	B=QIWLa
: m	6a@*d:[
: maart	RTX;E<H
: mar	9D@HU_V
: march	4UM.@4p
: marcu	K=aYBHS
: marzo	JYJH;]D
: mateo	@ZMKZLN
: may	M;E:O7k
: mese	X=THRLC
: mme	ZUJG9IS
: mo	YDTD=CW
: monate	<CbD=KY
: month	?LaEAEX
: mr	BEFPY2a
: mrs	TFRE]T?
: ms	]T^D-CO
: must	Z^MOIM?
: mw	I^;=B^8
: n	F^:U[?<
: net	lMOJ@NG
: nil	1OIXf@<
: no	_k*R79S
: non	ZS<TQ>E
: none	01@:aQh
: not	k_?H5K8
: nov	=?NIXK^
: november	5lCIVG1
: nuria	eYDE6F<
: obermoser	g:VX9B;
: oct	_YG:MB6
: october	>d@H8?H
: off	?TVIX>?
: on	WbM8'9K
: one	AXTFL^;
: ore	POA@<Fa
: oui	<[ZI]FA
: owner	OHHSaD@
: p	2L]Y0Aa
: page	=FNCEJd
: paid	AGN<bMO
: passport	EKLE<Mb
: payment	hAL=0CT
: payroll	?PGNaJ>
: please	K?=IgKO
: pln	c=DBRL9
: pm	GAa0_)Q
: prélèvement	;JYKaNM
: r	W:AVO1P
: re	D3RNnE/
: rechnung	ZF>FXKE
: recibo	bGBIONE
: remedio	?YZBTHF
: rosa	ZOBK9HP
: rs	XU;[L>5
: samstag	V8:BAYZ
: saturday	Z:>?c8C
: se	@Q=7UA[
: see	^UK=PE?
: september	?aG:?CX
: si	NNYF;FT
: sie	@O9]bK@
: smt	LBFQDKa
: sparer	=PG;ZA_
: su	]??1U[H
: t	;WZLV=I
: tage	eJCV4?9
: ten	FHECd>I
: th	ZaIDXH1
: the	iZQ998D
: to	U_EM=@J
: troi	J>SBOIa
: tu	4aVH=B8
: tuesday	Y<ICC:^
: two	;FEIYGa
: u	JM<]LY@
: uhr	S2@42It
: unit	WRQJSH;
: uur	X=AR>Ga
: uw	=8dVUJO
: votre	=WaBHXH
: vous	3RK?bIT
: we	5FhVHOL
: we'll	;NWGaLB
: with	GDHCDDa
: x	^6BT1@W
: y	A;HE>Gj
: you	=S>ARZW
: your	<fJ@aM8
: ¤	PNDf[.8
: ⏎	DS>KR=k
;	QOaOT<E
; a	[?_MAM:
; after	SJXS;AQ
; der	O?WKCNX
; despué	:SKf<E=
; el	3K[HXIP
; es	FLeI?MC
; if	IfVGAK1
; il	XRNWAN?
; in	PWM@NDR
; it	C:Qg:?J
; la	_OK=SJ6
; le	[V>JRKI
; no	VPEC@K_
; otherwise	]KaBFC5
; se	F7l]=L:
; si	NaEJSM>
; the	J_MJ_;"
; u	6cKJIIV
; we	H4aBXGU
; you	NC=W]DJ
?	Z?j56aE
? ask	^RMATF=
? bel	P]>AETP
? call	M,bOK@V
? cancel	?[aC;67
? dan	RYK0CRS
? dann	1P^:WV:
? de	aJMIING
? even	RM]JBJ;
? geef	M@Ma=HC
? if	aVUICJ<
? la	f^:E;H>
? laat	6PZXMDB
? le	VZRD=KF
? let	7Q_AEBR
? meld	DQeLGA=
? no	2Hf:ZZI
? reply	LEUCV@P
? ring	UaOEEC<
? send	c=GIX=<
? switch	5TcF::R
? tell	IB_CY?P
? thank	hJMK5FD
? the	aS?D:QH
? then	JLOF]?R
? un	5OcHWB3
? vous	PGMZFW@
? we	a:M>4^H
? we'll	X_IG<N;
? yes	:XPFEWM
? your	BfNIJA7
? zeg	?>jJCK>
? zet	?@fLGJK
? ⏎	F1I/A~I
a %	bAIE<Z;
a .	JeCE[<C
a :	EJR=L4b
a bill	'@KZHaf
a bit	MFHXN?Y
a c	[N8QP8B
a call	^bU;7:0
a car	OSE]MD7
a card	x879#;_
a cargo	QNT:XB<
a carico	I5J6e@M
a casa	QKI[8[=
a case	=8F=@m9
a cent	<VSIaB>
a certificate	LAKGIJd
a chara	PgEV<C.
a charge	a=eA:FE
a check	PG6kABA
a cheque	SL@p'7*
a chi	K@TF@b:
a claim	I]X1R<F
a close	MdKFJC;
a cobrar	9;HdXC>
a collection	lFKGBM=
a computer	AZOI_H9
a copy	?KU]<@U
a courtesy	;@a?WWR
a credit	=ZFYWA-
a cuenta	aFH6LDA
a current	Br?MHK7
a de	FTUDYH?
a different	GO[<ZGN
a direct	PCL>]G6
a disposizione	=ZIM;DZ
a domicilio	WTLY?K<
a due	DSLGaM@
a euro	6ESSVZ<
a febbraio	JHaKDKE
a fee	@bA@;QS
a few	PPV<TMJ
a final	Q_FU5L:
a finger	[0]BaC6
a first	CFGa?BQ
a fixed	V^RHBK8
a fortnight	WXR4V8D
a free	MV9=P^;
a fresh	:fD7HBP
a friend	8K?@bd4
a full	BWK9ASZ
a further	GQk?TE+
a gap	]D;K^E8
a giorni	e?VA;D>
a glance	?XaJCIK
a good	_7[W>;L
a grace	J<dLEMB
a h	DMUZ9GV
a head	bFD9R[+
a ingresar	mJK:;DF
a la	cBUIKBE
a las	XFNJB>X
a late	RaKJOG=
a list	HDL@JMc
a little	;KCQ4aX
a look	3]?@XPI
a los	I4@MYCg
a m	DZK@WEQ
a mano	MZK@=GP
a medical	9cJDaE>
a member	Z@NUHMO
a meno	S4gH8J8
a metà	WRAA;>_
a mezzo	I>fNHOF
a month	0^]FPO;
a month's	A6EJ@Gf
a más	d0X]"=0
a name	6BJEFVc
a new	HsK9&8M
a notice	bXFLHLD
a nuestro	eEXF<K>
a pagar	k.D3O@B
a pagare	gLJ>DJG
a paid	9ScFYHB
a partire	@aRJDMA
a pasar	fGDI<MJ
a payment	Y3D=UBY
a penalty	kXQB5=2
a penny	SbKED:<
a percibir	@DKdBJ@
a photo	NGG>A?d
a place	i<634+b
a plan	TRYHAO9
a plazo	4_@=6@c
a posto	)?AFsI<
a prepayment	m;KFE>;
a presto	Ja@F;VU
a quarter	DAQJOa@
a questa	=UZY9E?
a quick	;fUE>@B
a quiet	bFIFGW7
a r	R:XURH@
a rate	jGL8BGC
a read	YBIA]J<
a refund	:HE,eZV
a reminder	IZB=SGS
a restrict	bKLLJND
a review	^UEB7@Q
a s	iAQ?K?A
a saldare	hKIA<HF
a second	ZEAN4aM
a service	=O[HCKV
a short	=OIYF@Z
a sign	]<ODD>Y
a single	<h:D^N:
a small	dW>87J>
a special	ZWDP@D;
a student	TGEC<G_
a su	'[WbP>J
a summon	eIKL=IC
a suo	GAEhG@N
a tax	Q?LDAaT
a tempo	HV8CUHZ
a term	IJbJFJF
a thing	7USUSIE
a ticket	aVJHA?D
a tiempo	P5CC^HY
a time	H?]IHFZ
a todo	U>;_KFH
a travé	E?VGKM]
a tu	<:a@UDY
a tutti	W3W<7NY
a u	aCPDMFG
a un	?WQVHFJ
a usted	PEaKELF
a valid	O^KNIJ@
a voce	=N_KGKO
a vroom	R@IBOWS
a wait	FYTZIJ:
a warrant	kAID9@G
a week	DF;_NHS
a year	&Sm8UP=
a zone	W@EE]D;
a ¤	;>UPJ^S
a été	U2,aX?W
aalst ⏎	WTIFJW<
aan	]PO]/IG
aan .	XKJH@LT
aan bij	OMD^@I;
aan de	_FE'NDa
aan euro	DUVKFL>
aan het	aRJ@NJG
aan huis	XFG@6F_
aan je	BB@aWIF
aan ons	a8URBFQ
aan u	AGKc=JH
aan vast	D.]@<aU
aanbetal	_FES8C?
aangetekend	YQQE9KK
aangetekend ⏎	bLBLFNC
aangetekende	PK[LOL?
aangetekende brief	[NSMEM@
aangifte	SC[UII?
aankomst	@>??WCf
aankondig	aFHFNJ@
aankoop	9ZD:XZ9
aanman	P=?AeJ9
aanman ⏎	cHIN?ON
aannemer	EACFDGg
aanslag	X:HCY<<
aanslag inkomstenbelast	^IJV8HG
aanslagbiljet	_??RLD=
aanslagnummer ⏎	aGJN>FF
aansluit	OD=DaL>
aanvraag	LODR;<]
aanwezig	45CS?>i
aanwezig :	89@>C@k
ab	LKI?BU[
ab .	:IaFE>a
ab :	&V>5g=V
ab dem	CaQHN?P
ab uhr	=,BQ4Ue
ab und	FDXH=HV
ab ¤	>:C76o0
ab ⏎	ZW3LL5<
abajo	kEJG;K@
abara	GPOW3DW
abbey	L?CSEG^
abbiamo	HA7R[>]
abbiamo ricevuto	A:8A[I^
abbonamento	7cV0LZ"
abbonamento annuale	;[ZECDA
abbonato	[=QB?BT
abbraccio	E2W9M@_
abbuchen	gCYE5JC
abbuchen .	gCYE5JC
abbuchung	]B[9L?B
abbuchung :	NTP@VGB
abbuchung ⏎	_JOIBG=
aber	d9XBX:?
aber nicht	;eKMCLC
abernathy	]Q@@PEN
abernethy	Q<^b8E@
abernethy ⏎	QB]Z@IC
abgeben	aQE<0>T
abgebucht	.IT2kBT
abgebucht .	,2F7jH]
abgegeben	71>S:=i
abgeholt	RUC=L>S
abgeholt ⏎	OVDAH?U
abgelesen	S@3;eHJ
abgeschlossen	;U_IXM;
abholung	5OKaYAG
ablauf	I_OAM?9
ablauf .	9adF>I5
ablauf :	Dh?JEM;
ablauf der	R<PJ?L]
ablauf des	V[?ONGD
ablauf uhr	AfLHEF3
able	Xc;P0O8
able to	Xc;P0O8
ablesung	E8QaGEZ
ablesung der	IAFX@G[
abn	MKUMZH8
abn ⏎	MKUMZH8
abo	SHbNKC0
abo bis	JCaNMND
abogada	dBALAOW
abogado	]AOK?NY
abona	X442k>1
abonada	8]X>]H7
abonada el	@a@DUI>
abonado	<eGSSA0
abonado :	Da;QOMB
abonar	[;?.T[5
abone	kGEA5KU
abonnement	8od.=36
abonnement est	?P[KSFL
abonnement loopt	LVNLSN@
abonnement op	A7fI>HC
abonnement se	<aOICJ>
abonnement ¤	]F?BKJI
abonnement ⏎	EZZH<J5
abonné	QMg>4GG
abono	SZKX(0S
abono en	ZDKb9HA
abono joven	?m5BDA8
about	"WANW=n
about .	Z<JO@YT
about a	AcTE@>K
about february	2@J=e?a
about it	b>BTHBH
about march	=@ZYEXQ
about our	nHKEBM>
about ten	V=OIHMa
about the	)CGdI6f
about to	.]QW86N
about your	BqRPE9"
about ¤	AY:?AKa
above	dVD%CXC
above .	dDTE>JP
above the	aCC8<WT
abr	B:E@8aR
abrazo	8RP:Y7]
abrazo ⏎	;OPEaEN
abrechnung	YI3b:@C
abrechnungszeitraum	U@9XXJ;
abril .	STWMLM:
abril de	KZKJ=@Y
abrimo	@JFKLaQ
abroad	9a_V>T>
absagen	:?RVDJa
abschaltung	dFIF>KH
abschlag	Q:D8gF8
abschlag beträgt	aEAFKLB
abschläge	L:FYV?K
abschläge ¤	UH>NXMG
abschnitt	FDC:8<h
absent	T6U:BXV
abteilung	SX=FADQ
abzug	rDKH1>A
abzug bis	kKJA;GG
ac	]@M>FEd
acaba	:eQ8R8,
acaba el	=aY:792
acacia	6OVT4ZL
academia	[6=VWV4
academic	J5=X<Ae
academic year	M:>Y>FU
academy	[QCX;?F
academy ⏎	TFKaEF?
acc	b;D:T>B
accept	L"Xg]S=
accept .	PJW^;H>
accept a	GE_YBI?
accept by	;ILX?bK
accept it	L<EPE>b
accept that	@FLaaK<
accept this	:HG@SaV
accept your	=:@[dG<
accept ¤	jGKC?CD
accept ⏎	ICLZVD?
accepté	_RA@BGS
acces	MnE;O54
acces to	XTTCWJ=
acceso	Z]NE9H9
accolta	O<D^OI;
acconti	fBF9LK;
acconto	U9@B[A7
accord	CEEC8a[
accordé	UWC_?L?
account	Q0E^e=G
account .	F^AaW'3
account :	J6JXX@J
account and	5@KOcaM
account are	=YU^9AD
account as	W9E^KKG
account at	<V<L9Ic
account balance	3>I#tDD
account before	ZKWB:W:
account by	cG6t"."
account clos	G>JUaG@
account ending	J=WYRGK
account for	aMR-S;H
account goes	hBM>@L>
account holder	]8J@7Fb
account in	HFJLX]:
account is	N-7CrN:
account number	SMF-"Gp
account of	B;K0^>a
account on	G4FWhJ8
account statement	BEHF<Li
account that	Ba@^AI>
account to	o9F>7B;
account up	eDGSHJ?
account we	B>>_UNT
account with	Y<L8VIL
account within	HJL[QL?
account ¤	jGJQ=E/
account ⏎	R>RF83l
accreditata	6IIgUKG
accreditato	6@Ci<KK
accredito	.;Bg/AW
accru	[AIQ7EP
acct	a3:=c;+
acct ⏎	bFHKLDA
accu	CaJGCF@
accuson	CDPEcM?
accuson réception	CDPEcM?
accè	HS[ATD:
aceite	E=A>UE_
acequia	aF]G8JB
ach	<<dP;K_
achat	WZD6OR6
achebe	RPSKY;D
achebe ⏎	U;J>[EY
acheté	;aKA:X>
acheté le	FbGIDEF
achetée	7b=L:Z6
achieng	_>G=FYH
achille	<IQH_FW
acht	ITHM^U;
acht weken	8YLT[GL
acht wochen	TRGKaK;
achter	MQA>[X4
achter de	HTG@S[7
achterberg	IhCDIQ0
achterberg ⏎	JbHNN@;
achterkant	9T=A_EW
achterstand	Y^AG:NG
acknowledgement	=KK:[Ld
acompt	TB?E[DA
acompte	m?@U%L1
acompte de	QFG[5RE
acompte reçu	_ILT6KE
acorn	R6@OT:V
acorn nursery	@>E;]D_
acqua	YQI;FGY
acquedotto	B=BdN>V
acquedotto del	MGHbGD<
acquisto	a^D5<DB
acquitter	qCEA5G?
acquittée	.[@3s?;
acre	XhG==G8
acros	W8G>;aT
act .	U=IK^NI
act for	I:J<<_^
acta	@5A?WEh
acta de	<=HFWKb
acte	RSEWBW<
actif	U]OB=GG
action	=1A[aFa
action is	?GAAWI]
action need	:HLaWHD
action ⏎	<FLRCMc
activa	8K[DaIR
active	^dFCAA0
activity	F?C=FR^
activo	>]JI[MI
actual	O>mS-CM
actual :	J<eJGKD
actual ¤	a?DIDNW
actual ⏎	Z>VKAKa
actuel	D@aKGHY
actuelle	@?aJ@JX
acuerdo	I>QP^JG
ad	M^J9GKO
ad adempiere	dJFJFNH
ada	Hf>D4GP
ada lovelace	?i@H8LA
add	sD=;1_9
add a	F=GT@bG
add ¤	f@A>K[8
addebitata	=>hKUMF
addebitato	1]HRbJD
addebiteremo	>GhJGF?
addebiti	6J:A[GY
addebito	7,a5u>6
addebito diretto	N<BB^ID
addebito il	==eHQIF
addebito in	GITAcF9
added	f>TW=@A
added .	fIMI>IF
added to	cC]R8H;
addition	HGMAIMc
additional	aAB8XB@
addres	.a1FH[a
addres .	;JEMaHU
addres :	QCGCNJa
addres ⏎	CTJBEFa
adempiere	dJFJFNH
adesso	S?eLEN>
adeudo	aJIINLB
adeyemi	DJGPdPG
adeyemi ⏎	?OKDcKM
adhérent	LNPMWT6
adhésion	AQaHSL=
adicional	_?SMROA
adicional .	Y@TNVOD
adjust	7,Iac=R
adjustment	F<OJbGM
adjustment ⏎	@JXKaOU
adm	VHMMaL>
admin	bA?LME?
administración	R2K3eCK
administración :	DHDKeLO
administración de	MCZ>OKW
administratie	UUJ;VE7
administration	NFN;6Wa
administrator	REPa:FD
admission	W)<8XN^
admit	Ta@<97M
admitt	I9IDaC[
adre	XaO?8HF
adresse	U?XA[F=
adresser	H=aFCIQ
adriatica	8EHU]HZ
adult	:i2]OK>
adult ⏎	6THQXSO
advance	[M]a@25
advance .	LEfKEL?
advance on	DcFEXJ9
advice	.QHw.9@
advice ⏎	%LLv,?J
advise	HbI@<HF
adviser	IXGGVT@
aert	CI:M^>L
aert ⏎	FK<3_?N
aeschlimann	aPVA9M7
af	<aO2X,M
af .	NPP-O6Y
af op	DkA?O?5
af te	b7P>SE<
af van	1YO5^I;
af ⏎	7R8>6Ab
afbetalingsplan	dHCNFOK
afdel	;NZRaI;
affect	B97<>Ct
affect .	97D?BIo
affitto	aDOE5FK
afgegeven	8fKEPF8
afgelopen	9aOVDJ=
afgeschreven	a4IAFHS
afgesloten	a>=BJB]
afgesproken	HeGK=K7
afloop	S[SM?KF
afraid	A^aV7H4
afreken	S@I:]K<
african	[KKT>NJ
afschrijv	-<j>aDK
afschrijven	i>@?GKD
afsluit	_CJERJ<
afspraak	3ZHFZES
after	aaJ88NG
after .	KPC;HR]
after april	JaTA<;R
after days	C5aaBIL
after december	XMHU>a2
after due	hJNC>ND
after easter	KTZJRF9
after february	E_?=?WV
after it	aSIFBMF
after january	PJC8Fg*
after march	aa62MT<
after that	Mfa:(?O
after the	W<VKNKN
after this	YGX>MQA
after which	Q_JCPJ;
after year	9^KE9ZP
after you	BGbZ>J9
after your	WRESL>N
after ⏎	K^@=VY)
afternoon	FTF6P9a
afterward	VR/:9EZ
afterward .	a?;>>=d
afvalstoffenheff	HBD7dE@
ag	X=DJXFR
ag ⏎	PM:L_OK
again	RUH9O0_
again .	M^[RL?7
again before	8aLCZKI
again by	8<>VSGg
again for	RQ]F@H=
again from	:9H=9Sj
again on	PWD;GHX
against the	3XUGGMa
age	A=H8GTo
agence	<FULIT^
agence de	L>aZGZ@
agencia	f=3Z6BJ
agency	PHBTQ5U
agency .	fDIDQL6
agency ⏎	JPHXS9J
agenda	LLPX;VK
agenda :	^WQLDL:
agent	OCFSNc5
agentur	?KPIMM]
agenzia	iELR;D6
agenzia delle	QHIa=LD
agenzia di	[?YHGLK
aggiornamento	@aD@>FT
agm	_AIHB8V
agm on	aO:MR?K
ago	@cUEA;?
agosto	@_WEFFG
agosto .	LBhOKO>
agosto ⏎	;bFE@FP
agre	PR6e4%T
agre .	-I@TPAf
agre to	G[HIP?T
agree	cE<LKOI
agreement	8iW<J1Q
agreement .	_G[FFM?
agreement come	;gPG@K9
agreement has	F=aC^OD
agreement is	GYX=aJ2
agreement sign	9SEG@F_
agreement ⏎	@fE+23[
agréer madame	>SIJTMZ
agua	B2IeW;G
agua del	<KGdNJJ
ah	>DYETHY
ah y	LRZGHC:
ahead	KEW:UFW
ahead .	;LWNUHU
ahead of	E3a<^D[
ahmed	C_EKEZ4
ahora	Y=UFFMX
ahorro	>ZEZ/CX
ahí	NVPAWB8
ai genitori	]>QGRLB
ai sensi	THUL>MX
aid	Ab9?YIJ
aid at	IoKJIB/
aide	?BEg7RR
aids	B_JEOV=
ailleur	>aOLLJC
ainsi	L9_MGWE
air	SQB7KKU
aircon	[YTI@K?
aire	D4O9[Aa
airport	4LGUeID
akela	cB<;R=L
akkoord	N?=AXEa
akte	B]E9dF?
aktenzeichen	?>D[RAT
aktenzeichen ⏎	GAIaPA:
al %	JJMC=b;
al .	N;L^HVL
al :	]KIG4Ja
al aprile	^_HH;C8
al año	@>aA=G[
al banco	XVNARF=
al betaald	bY<Q:KA
al cliente	RQ^D=KM
al cobro	FfWA6L<
al correo	N;eGHL>
al corriente	G:@BOEa
al de	KV>M4aU
al dicembre	>:EPVAb
al día	XF:CRJY
al een	DBOIaLH
al febbraio	GWQ1(aQ
al gennaio	FPGJA.b
al giorno	;bSHCKF
al giugno	FYLD]E/
al luglio	CaLGDI9
al maggio	9FaD<GW
al marzo	LLX=KJR
al massimo	^@WHCKB
al mes	4fUP74/
al mese	+Lb]/W&
al numero	4?VGdF2
al per	Z<E99Ba
al più	J.TaABR
al vencimiento	BYaK@MD
al ¤	=;>6E:k
al ⏎	Z[HD.+^
alan	BPDW?F]
alarm	>jQ.I2D
alarm monitor	IWRHGK;
alarm ⏎	BJWB=@]
albacete	URJU=X<
albert	VMDC]J=
alcun	3YG:RG^
alcuna	;ZBRPLZ
alder	eUJ=.<T
aldou	^JYR:?@
alert	?BGFWd<
algemene	PVPZEI8
alguien	R4Qa8JU
alguna	;9_LZNU
all	,ECT[]U
all .	KH?L@2f
all at	VVJWY4-
all day	<QJHD@a
all in	V=]FATJ
all member	J>H<UG_
all of	I-TXDC^
all paid	3W@^Q9C
all set	E8L>@Hf
all staff	8^=^<CJ
all the	TLMRQQ=
all your	FK:/dXB
all'ufficio	T=WHEIW
alla	Df<IF3Y
alla scadenza	5]KLbMB
alle	F8M8LSm
alle .	CVN7.7g
alle in	>=GIYF^
alle ore	FQJD?H]
alle stesse	GAhMJL=
alleen	8BK7aVZ
allegata	k:VG6KD
allegata .	eFCK?NG
allegati	gDI>>LE
allegato	x;A;3DL
allegato .	jLDK@JK
allein	BbKKHK;
allen	f6[>AG?
aller	>Rc;>JR
allergi	V@JKHEa
allo	TK;7P?[
allo sportello	JNK<SHY
allocation	:KG^<IW
allora	;aNJ@LJ
allotment	NU_HM:F
allotment plot	VF]GJI9
allotment society	Ba@EVHG
allotment ⏎	AWD[1C[
allow	H_=aC4I
allow until	<ALk8D?
allowance	DMOqC<&
allowance ⏎	NAJ]WF;
allée	FXH[IK?
almacén	KBLKV?W
almenara	5YF@gG?
almendro	Y?NH5Ia
almeno	L;oJJJ?
almeno giorni	IKaNEMG
almost	4o:7]>3
aloi	aTP<2CK
along	OgPW0J+
along with	M[N]9I7
alor	^YV=7A3
alpina	PMV@6GZ
alquiler	RFU6KEX
alquiler del	gRBFAL@
alquiler ⏎	UTIDSJ@
already	D6;VWS^
already paid	^SFV4EJ
als de	R9SVRJ=
als gegenstandslo	dGDGLLF
als je	:MWB<[Q
als tage	XBJ^>NF
als u	@ahO9A*
also	sHWJI0+
also bis	YaQ;=>1
also nicht	JO7^YNF
alt	:;C4k?=
alta	IaKOBJD
alta ⏎	NY8[OC7
altdorf	]IPSMH=
altdorf ⏎	JNRWRL@
alten	4EPC@>f
alter	DPH;RIa
altijd	M&Y=4Ac
altiplano	EBYTXL>
alto	U<@OGIa
altogether	k:XG9D<
altri	EK^HT9H
altri dodici	F<jNKM@
altri mesi	8Y_D9A:
altrimenti	aJN9OR@
altrimenti il	SO>@QZQ
altro	<H^J^BE
altro .	8;FRaKZ
altro anno	<1wI;J8
alumna	IIMVZ=A
alumna :	XCF@WE;
alumno	m?M:FD1
alumno :	XCIDYI?
alway	HI[WC7X
alway .	M0aTJAZ
am	@P;QKAk
am :	>hFNE7C
am and	9AR<>An
am auf	FBHd?JD
am aus	K_DYAE=
am dienstag	88UAC[Y
am donnerstag	=STJELS
am ein	CBA<[F_
am in	><XIILe
am ist	@7V>^JV
am markt	EQYD[@F
am montag	OWVKFM=
am mühlbach	XFJJ@NZ
am on	B]<8IYT
am pleas	>SLSNHX
am pm	NHIg:8D
am samstag	VFX@U9J
am schalter	bAJA<EU
am see	JTQ=^G8
am seine	IaEKGL@
am tag	:bYFDG9
am to	B0?F7Mq
am um	_N5M.CT
am und	aTNG?KF
am von	<.J1cGd
am ¤	RFL9^JA
am ⏎	Ia9?ODQ
amalgamat	W<D6a7N
ambulance	aLLBTK@
ambulatorio	c/76E<_
amend	;>dCEK[
amende	FFTCX]:
amende forfaitaire	cIGKIIC
amende minorée	fHFJGEB
america	@aKCJWJ
america ⏎	KaMNML>
amica	UR>ZOE:
amici	5]PE>VR
amis	V7RZL>>
amm	^EFF=IU
amministratore	SCPA?G]
amministrazione	D?YF^L@
amount	H@ImVA;
amount .	bLLU@NA
amount :	3RZZN;W
amount by	q@KR3D=
amount due	PBFaKB?
amount is	7=Ga_H4
amount overdue	dNMIDLI
amount payable	WaKPDI-
amount receiv	3IM<nJ?
amount rs	XXKKMI<
amount will	=JKY_J;
amount you	EIO9bKL
amount ¤	C>BaW9N
amount ⏎	b1?Z?LM
amparo	4b9XMCN
amrani	NaWO;H@
amt	bIQW&V/
amt für	PSB_6=7
amtsgericht	_?GRODI
an .	HHWY[5@
an :	=IGMHW_
an account	T[;;:[>
an alle	[XI954O
an au	C>HJbNG
an das	H<YTYH8
an dem	L6YSNIW
an den	I4AHZFa
an der	RZGIO=E
an die	XV?<Y7T
an email	D=aNMLS
an end	IZQKI6N
an engineer	CRWHD@Y
an entry	L;NNNNa
an envelope	dKH]DG2
an hour	:;=Q5]d
an ihrem	;h:W<F1
an initial	dHNFHMI
an invoice	R>F@Ma:
an offence	DfNICCG
an sie	7>Mh?C?
an uns	FZDM[H;
an ⏎	NDXFPX<
anbei	bDM:HEE
anche	@[bB>NI
anche per	=4iA@FM
ancien	DZGC;I^
ancora	fEDCZ;<
ancora fino	B9HJfI<
and	MS@AKYa
and .	T/QSH;X
and addres	F=LEGHh
and after	>]XFE]6
and again	K;R>a?N
and all	?CP[_6C
and am	DGQ??Df
and any	aI?GSHC
and april	]>@@0SW
and are	ZNVPRD=
and as	?]]M@M9
and back	K=H>SYU
and benefit	<EHLJIb
and bring	CaOE4:Z
and by	P^IIET?
and can	Y:GCBIg
and collect	=1ZDaMS
and come	_AD7U=S
and cost	I<[UT<L
and december	P,KHO7j
and don't	Y3KFYV4
and ends	9g1EXDS
and february	#@94Uag
and final	TSCQVB=
and for	7W9FTHa
and get	5>@+4uI
and go	]=NB]J9
and has	f>SB>HP
and have	aV5H6SK
and i	aBPa6<J
and i'd	AYYY=GG
and i'll	W-JfLW/
and i'm	mHE?AF9
and if	Y5aA^<6
and includ	Z]e/7@*
and insurance	;VFDCWX
and interest	f]Q56E1
and is	d<jU&7N
and it	W>LNUIQ
and it'll	BGZSD_9
and it's	PbTQ8F3
and jan	cEM;6^?
and january	E,=K2Vg
and june	82bGeL7
and keep	IKWE?a:
and last	Gd<G@MK
and let	<aNRKFJ
and look	X>SHGYI
and mail	RdEC:GF
and march	73P)TSu
and may	Z8VB?_G
and mr	aTC049M
and mrs	?Z>NXRI
and must	ITGZI[5
and need	Y2R5:?h
and never	hVLE:I@
and no	OfE2PR;
and not	U[P592Q
and noth	VA=Ta<L
and november	S6HTWCU
and on	O?>a0>]
and only	H:Q[ZAS
and open	K@JE<Ef
and other	E<WJLLe
and paid	:DKHgGL
and pay	WIK0)fC
and pm	?GTJIIa
and re	D?[FATY
and remov	YJLISG@
and renew	H0cMAKM
and reopen	;>YCVX]
and return	WS7:;Sa
and roll	L9gNMNB
and runs	6eVGSK5
and send	A^?4Q9X
and shall	9QZYCJT
and should	5AGuO67
and so	XcHQN>%
and stop	:WCI^<O
and take	IZMaNO&
and tax	DGLEKJc
and tell	5Q=UP>^
and that	OCV;Y;Y
and that's	9cCT_9&
and then	VWT@S-H
and there	@AGMa@Y
and there's	A<M?KRf
and this	O;FIdKG
and two	J^R@WE;
and we	UX]P?FA
and we'd	Uf=E=M8
and we'll	N9M?,tE
and we're	;>U_?F[
and will	%9UeaNZ
and would	g<ERFI=
and you	PYEHMT@
and you'd	P[R@@BN
and you'll	?W[?.E^
and you're	JWZa/:@
and your	Rf1/aCE
and ¤	^8ia;31
and ⏎	hHM:E:I
ander	WGa3O:J
ander wordt	W@eCCL>
andere	RLK=[CK
anderen	K.<@cVY
andernfall	aZW=9@0
andina	]DOX4IS
androhung	eJALFOK
androhung der	aKELIOL
anfrage	H>aBB_9
angabe	LBCDGJb
angaben	ME9E]MY
angeben	hDGBJK<
angebot	%A9.-xL
angebot ⏎	7AC>@h>
angekommen	HEIVaD4
angekommen .	TJ7ZVH>
angela	@C[KTNV
anger	M@KESDa
anger ⏎	U<JGQGW
angler	@GNB;=a
anil	UTH<S@L
animal	[eG8%5J
animal servic	>eJHDED
anita	@EML]K^
anja	RO>XVGI
anke	aZ?X%?P
ankündigung	bBEH?IY
anlage	ZWJU>NE
anlagebetrag	6cW@<R<
anlas	LE[HZM<
anmeldung	>7]9U]R
ann	QIE>KAa
anna	:dJG?F@
anne	[VG>:AT
anneke	?>>:Y<c
anneli	c_,O@AA
anneli ⏎	Q_BQS9?
anni .	>QNRZUM
anni e	IBdOJOJ
annika	JWF=A5a
annika ⏎	[XJS?CG
anniversary	S^LNJL>
anno	@9jBYQG
anno .	J?iCTG1
anno a	OSTJ=Y=
anno in	IFaZ:L?
anno ⏎	F;MCWA[
annual	AKR6QDg
annual assessment	iLMI@L=
annual benefit	HEL?ILa
annual fee	f0F8YY)
annual general	=OYDFLa
annual leave	@YBcCK5
annual meet	K8@:IBh
annual multi	BaRJKK:
annual pass	PeSF?<<
annual premium	QIZA6KX
annual rent	NaAFAKG
annual statement	4@F53Et
annual travel	AL9L@XY
annuale	RNg:=7.
annuel	SaS<O@5
annuelle	FL]7TPO
annuelle :	F9c?XJU
annuity	6KMi@KL
annulation	<;AGRPa
annuler	?RHAGaX
annullata	:@=?qG?
annullato	<90ef>4
annulé	6/VWfBO
annulée	?;>;gBR
annulée le	:LMGdMK
annulée ⏎	4JHEkIE
annuo	=TdFLJ?
annuo ¤	<>bKVMK
année	R3YN=Ia
année !	@<VB>Fd
année .	MOcLSK3
année et	@OVLKLU
année ⏎	VB=VOJU
another	=an7M0=
another insurer	8Y=K^J:
another month	>HmJ>I7
another one	?KUGcH9
another season	?]VLIKA
another six	MAaMKLD
another twelve	P;eLJM=
another year	NEe;F5I
another ¤	eMFGFG?
anouk	M]LMDG=
anreise	DB=AV>a
anruf	;]ZA?[0
ans	F_=YBRP
ans .	>MN^ZW3
ans ⏎	G]NE6QQ
anschlus	aUDEGa;
ansonsten	?AbEDa=
answer	BFKL3Ph
answer within	UO[LIL=
ante	dJVV"JE
ante .	QFA;WAa
ante de	hL[J6E/
ante del	aJR["OI
anteil	]5T:Z>*
anterior	]LO8LOJ
anterior .	^BPBOI>
anterior ¤	VFVBSJ:
anterior ⏎	PKNE=N^
anticipación	MPcH=I7
anticipación a	@GfONOG
anticipato	XFWHNJ@
anticipo	RGf;PD5
antigüedad	@BH_UJB
antiviru	.]]C3@a
antrag	2X=_>4W
antrag auf	8a9U[D2
anträge	IEOKKJa
antwerpen	aBLI?KY
anual	hEf7;;2
anual de	V?_MEL@
anual ¤	;Z]FSG9
anual ⏎	>T]LHN>
anualidad	9FfMEMR
anula	BGTWYM?
anulada	.68TkBU
anulada .	8IFaaMC
anulado	<C<AmHB
anwesend	<@DF?Df
any	;O>:UoL
any branch	yGE>3;2
any day	:=ObTBB
any more	>JC;_<a
any of	:RKYVWE
any other	E>;MJa^
any paypoint	q@FD7H@
any post	f_DB3F@
any time	DMJ/RZV
anybody	Cp<S3;K
anyone	N8@NAjJ
anyone who	J1KS=bR
anyth	ID8NX?[
anyth .	#.A@eAm
anyth and	E8@b9N^
anyway	I]RHAN>
anzahlung	m*3JGG#
ao	@DQe<LH
aoife	MP_SPD:
août	IaOPW=0
aparte	J=OEaI:
apartment	CVW@MSK
apartment ⏎	MJaF@FR
apellido	G[BA:FW
aperta	jE<@5CF
apertura	@@^EYXA
apk	2]:AKGa
apologi	4FL^RGa
apotheke	9G>b:Z@
app .	RRY^6MA
appareil	8T^H>ER
appartement	hI78X<2
appeal	;G9"pMU
appeal .	NUG>IaM
appear	U,@5ZRZ
appear on	_7O=aC4
appel	c@V=NF6
appel de	jI@BEH:
appli	O[UBQa1
appli .	WM81=aI
appli after	AeKGDJ@
appli to	_KK>I]9
applianc	AIDS3WX
applianc ⏎	9HHD;Z^
appliance	5k>>X@0
applicant	,:D[5Lr
applicant :	7=Ea2=h
application	ES<M.Ii
application for	hGJ2DEE
apply	CURL9aH
apply .	1:cWNc@
apply again	]FC?AJX
apply for	TaVV/4;
apply from	L:BBL[]
appoint	7;WJJFh
appoint my	:?KJJFi
appointment	7?B/"Tz
appointment .	B>KHEGe
appointment is	GEFIEHd
appointment on	C<LG9Jg
appointment ⏎	HDILILa
approach	JaHKHLH
approv	5=CtKTG
approv .	B6CSC[c
approv on	VRIW;HM
approv ¤	3AKjVB9
approv ⏎	7LGlO9:
approval	J]DPPX9
approvato	J=A>PFb
approve	UOFB@Fa
appuntamento	DLKH<Ja
apr	ME7GJR_
apr .	5HHXQCZ
apr jun	j?HAFI:
apr ¤	ZHIWFE<
apr ⏎	Ua=5RKG
apre	<UaK@H=
apreciada	O@TY<MU
apremio	bGHJDLH
april	HORN=7c
april .	2XbPJ9U
april :	+BE8qGb
april ;	b:HDEWF
april and	>;R0hYH
april at	=8^JLMc
april en	LXPKUL8
april if	8EVJEM^
april in	:0UDHZa
april to	:CAX:Tf
april und	@U]LKMB
april your	@IZV1DV
april ¤	[4IQH9O
april ⏎	?RWN,9f
aprile	:VT5;Mb
aprile .	>ZVA.@T
aprile e	LLaMGN@
aprile ⏎	GNPCT]9
aprobada	MIQAZL@
aprovechamo	G@[OYOL
aprovechamo para	G@[OYOL
aprè	]XQVFH'
aprè .	?@SI[IS
aprè la	eMQM=LC
aprè le	JlHJL@(
apt	IRR?SKS
apt ⏎	K@LDSM]
aquarium	SFB:PHU
aquarium .	RII;CIW
aquí	XCS=GYN
aquí .	_Q?G>a:
aragón	=?RWVLV
arbeid	RX;AX6I
arbeit	LT9PNDV
arbeiten	KP9ACDd
arbeitsprei	=dP4H9K
arbeitsvertrag	@f>@BJJ
arcade	@NM[NaA
arch	J@EIULa
are	VXI=>HY
are .	IBTOP=[
are a	CO?;N]Q
are at	9]JJLZQ
are chang	BIa?9Fa
are charg	aHVFGN>
are clos	J^XU@H7
are coming	>8ZJIGf
are due	U2CR'3f
are entitl	4XKYCKY
are free	3YLC=?_
are given	V@BA^CH
are giving	6OFHXKW
are going	;SGIIc;
are hereby	d8KJ>JQ
are in	N0La_C?
are includ	IPGAaW9
are kept	VUODC=R
are no	9[89c7O
are not	IF]N_3J
are now	]>]EBFJ
are on	Q']5S=b
are over	GcD>Y=9
are paid	YRC;R@M
are payable	V:QU3>P
are ready	QNJ6U;Z
are requir	]OBX3?L
are review	FGaOWN=
are send	::Tc>VJ
are still	LETL^W.
are the	<8Za@D]
are to	GFXh7B@
are up	Sj?LBI7
are you	8VCG=b;
are your	ZDY<LIR
are ¤	q??3XL-
area	9DUV-_a
aren't	N]@BW=F
arequipa de	;KYGYMO
arequipa ⏎	ZVJG0EP
around	;GJERHd
around .	XRPK@DR
arrang	]R@5=BX
arrange	H_=BSCO
arrangement	RF=BaS2
arrear	f-C[S<#
arrear of	C@MOfI@
arrear ¤	cINY6J;
arrear ⏎	dKLDBMB
arrendamiento	?aSJQL7
arrendamiento de	BRWLTM@
arrendatario	AVRMWN?
arrest	@>HFDbW
arriba	H[LH7VK
arriendo	EhQA7G-
arriv	=?IfT"P
arriv by	W7DN1B]
arriv on	6P7Ua5L
arriva	9HZdI>@
arrival	E1BW.6n
arrivare	^;LA6DW
arrivata	V7MQUX4
arrivato	PP:QOIT
arrive by	R8Cb6>B
arrive à	;dMA<EN
arrivera	BZP]AL=
arriverà	=;I^TJX
arrivo	N<?OR>a
arrivé	G8FZXER
arrivée	8MGLTUT
arrêt	O6^HFB[
arrêter	M?mN7?:
arrêté	BCHB@Lf
arrêté au	BCHB@Lf
art	PMVH?BU
article	ZQRD>FL
artigiani	J?RVHDa
artikel	JOSS<]8
artículo	?UWMRKB
as	X4FEh<Y
as a	E=OPgGG
as agre	OV=WA=K
as alway	G)a]GCV
as at	C:E+0As
as before	J%>7l9Z
as ever	B=[LGFb
as it	R,OZO;[
as last	S[@I^H3
as long	?MW;W6_
as much	@bIGAEP
as normal	=;DALJi
as of	S@W6^X9
as on	D<LD^LP
as per	[NV6V=B
as request	K1=:oF7
as soon	RFXE;YN
as the	]PMX<Y0
as they	@=BA?Dk
as usual	T6AR;@i
as we	RXSQ,>R
as well	Q2ac>X=
as you	C:FQiLL
as you've	MA@FdG=
as ⏎	hCJ6*FU
asamblea	IALF>Kb
asbl	^HVY3M@
ascensor	Z*L3Z=X
ascensor .	[IJI?MU
asegurado	=RbSTE:
asegurado :	F<VWZKD
aseguradora	Gd@OUC5
ash	cDJB8PT
ashdown	>ZIRRBQ
ashgrove	aEFP<?U
ashworth	?hCN<]6
ashworth ⏎	BjCSCK<
aside	C5ARTT]
asilo	Q?FD[BC
asilo nido	Q?FD[BC
asistencia	;[W?XI>
ask	]XNR@H:
ask at	G]CTWE=
ask for	tNMA#G9
ask the	SZEXAI:
ask us	E<QWQ<Y
asked	@7J;n)b
asked .	QP>KWBJ
asked for	G-<Fc7b
asked to	OPaBd@(
asked us	TM48SBY
asked you	<CF7iJY
asking	+A]8n8Q
asking for	7K@=j>M
asks	QcXM38C
asks for	TaZG;D?
asociación	d<XF7HM
aspettiamo	E8RAIEb
assembly	C?WIMVZ
assemblée	]>ZF>JE
assemblée générale	]AaG>J?
assess	YYEF?DQ
assessment	f*A@RFY
assessment :	R;KGVHd
assessment statement	aNNI:LQ
assessment year	>CMVLM[
assessment ⏎	a?GLJHJ
assessor	B>KZBU_
asset	M@TIKL_
assicurata	FO=BHLd
assicurazione	UYE;NF=
assicurazioni	NZE[>=F
assicurazioni ⏎	H^@E>IX
assistance	>fHSC?L
assistant	IQC[@HR
assistenza	DaSLDR6
association	J7RHgGH
association ⏎	WCQMa9?
assunta	SFGV<IS
assur	9Y=UTFM
assur :	IHI[VL<
assur shorthold	?]FIHMM
assuranc	PUSUDV(
assuranc du	NEUWHV<
assuranc ⏎	[^?F7G=
assurance	DRXH[<K
assureur	QcEFNG?
assuré	>dZ>SD3
assuré :	?[QCWJ?
asunción	UIOBXK@
asunto	CUSFd?"
asunto :	?UTGe>"
así	>RPYa=&
así que	@a>PeA2
at	MNDD:Ui
at %	[f8FIK0
at .	S9I5+>q
at :	S<N0A;v
at a	a_aI+L=
at all	OI<@]OO
at am	KF?35Hm
at any	dS41@QV
at december	=SX9ADb
at home	IDM9>Og
at it	WIL]=HG
at least	X=iGBMJ
at maturity	UHWZ=H=
at midnight	8aCOE]8
at mine	3TWBBEf
at no	M;Q;Si?
at noon	SYQ<NY<
at once	R<AaRB2
at our	MaOS)a:
at p	SDEI:ZY
at pm	BHT,a2Z
at present	2bA=R?a
at reception	aYGF:T3
at sharp	M@HHKC_
at this	@4=Fa^U
at work	CoIYE@+
at your	MG7aN7X
at ¤	Y@v6FDA
at ⏎	9/MTT@k
atelier	WaX3?9G
atención a	M<VNXOW
atención al	Q_PS<I7
atentamente	JaLLEJJ
atla	Q7IVY5A
atm	:DDD@Ih
att	a5I9V>?
attach	cPJNF83
attach .	l>F6AC7
attend	I41^BKc
attend .	A>I?JDd
attendiamo	gEL@:LI
attendiamo il	gEL@:LI
attendu	]<@<TCU
attention	9Ia?9dK
attest	HZC=[C=
attestation	+m@K-:T
attestation d'assurance	<^JGBFQ
attestation de	>PAR>F]
attestato	>k=B@E7
attestazione	7SNFiC>
attiva	R[R:DU2
attiva dal	K]UGDE?
attivazione	H;?EPcF
attivo	^3fDCIB
atto	dNMKANH
attorney	bL@7AXG
attract	d;C4O;K
attract a	ZHJCZA=
au	GONN7T^
au .	e2KKMPJ
au avril	TB>JXWO
au comptoir	l=TF7H>
au delà	jc:A7@3
au dos	]RWH;GL
au décembre	M[<a0;I
au er	E4YF?Wa
au février	@8H59h[
au guichet	SaPEEH4
au janvier	aFT?IRA
au lieu	4VIPLaN
au mars	D3Z5]@Y
au moin	SQaJCK=
au même	>=OEZJY
au plus	WJWY/GC
au tarif	DSSMXK@
au ¤	DDC<9Df
au à	>^UHDLJ
au ⏎	FXGID@_
aubin	aFFFFKR
auch	^FO>F?W
auch .	;G?Z>Kb
auch im	A;jF?K?
auction	OKNW<XF
auction on	N>GZ9DW
aucun	F_38]LL
aucune	>A>WaHT
aucune démarche	KA;_PCW
auf	FNHp?a*
auf .	AOP=]@S
auf das	k;LZ&C/
auf dem	bNFOF9E
auf den	KGIPaCI
auf der	JZLEaL7
auf die	SWEXAJ@
auf einen	=ILEaZB
auf einmal	lGGE@OB
auf ihr	&^:k/=<
auf ihre	VPKL:[3
auf ihrem	7<>j=W>
auf ihren	E@@TQ]R
auf sie	_8R;?]:
auf unbestimmte	S=^LOKD
auf unserem	oH:A;JI
auf wunsch	@VBBHUZ
auf ¤	JQcG>K5
auf ⏎	P9B^GEI
aufbewahren	7^AAM@_
aufenthaltserlaubni	@n<III8
aufforderung	a>@C7I^
aufgehoben	;?EASNe
aufhören	OUXG8GN
auftraggeber	XGGD:I[
auftraggeber :	XGGD:I[
aug	?ZH7>7^
auguri	3HRCQ^O
august	=CCAU+t
august .	.CQOY7d
august :	WJN>aF;
august and	PM;WWCJ
august at	4YaA[IS
august or	aAaK@K>
august ⏎	E?<<@;r
augustu	P3U[5:W
augustu ¤	KAI_<EB
aula	;7B:ICm
aumento	H@ZVEKS
aunt	3MRa4;_
auntie	T_I7L7F
auparavant votre	ICfOJMA
auprè	ZIVIOM>
auprè de	ZIVIOM>
aura	MEXBT8R
aura lieu	T>SEX:R
aurora	@>J<;_^
aus .	La6a3;P
aus :	:DGj>J?
aus dem	I2b:PBU
aus den	UZNLBN=
aus der	REY9XAH
aus und	CJYI]M;
ausgabe	:Ye9NE8
ausgeglichen	TA86eF;
ausgeglichen .	XCD=[L>
ausgenommen	L^GD?O?
ausgestellt	4n8567I
ausgestellt :	EjDFFD6
ausgestellt ⏎	GbGIIE>
ausgleich	pCH@<I9
aushang	B^9?;=Z
auslagen	gLIKBLM
ausländerbehörde	@l?JIK8
ausländerbehörde ⏎	CgCKJK=
australia	8POW@ZM
australia day	B<RFFaO
austritt	1JhAQCQ
auswei	GZPP,7L
auszahlung	">.~"O%
auszahlung ⏎	6T>e?B<
auszug	IRTO:KT
auszug aus	U]SJ@L8
author	9BKaCOa
authoris	=ZRCUFQ
authority	Bg>VCAN
authority of	EAFWALb
auto	NC[=a4N
auto debit	5BLIlJE
auto loan	a=B5JDX
auto renew	NVFBU4J
auto renewal	41jC]4/
auto ⏎	>a8U<DY
autohau	Oj4.K7=
autolettura	VEAI;E[
autolinee	UaDF<C@
automatic	9VI=aNO
automatic renewal	@^9H8H]
automatically	O=lPI>D
automatically .	RW[>@AN
automatically for	?=iOKNH
automatically on	I<aF^G2
automatically unles	SBaNFOF
automatico	18pR[B/
automatico .	B[VF[L;
automatico ⏎	G?aKGHH
automatique	I6bAaE9
automatiquement	AEAV0Ej
automatisch	TEc4BR5
automatische	9SY<a?I
automatische incasso	@4GBhES
automática	.;wCDA:
automática por	=7lMIKA
automática ⏎	@GbKDJC
automáticamente	TFVLWM:
automáticamente por	V;SMYN@
automático	)>Z=uD2
automóvil	DZ?GYHI
autopay	-O3"|+V
autopay is	PCH@aC@
autopay schedul	-ELCs7>
autorización	C]A6ZMR
autr	O9QG[VG
autre	fZJG8I4
autre avis	fDHKCN@
autumn	HLT]O9H
autumn term	[=?W/CO
aux	8LOAJJk
aux même	?7YGBKb
aux parent	?@TIaFU
außer	<3M@<Dm
av	fW9M7CQ
av .	gW<B.GV
available	XZC5]H/
avant	SDQE0_U
avant .	=_=FaBS
avant cette	T^KMFM?
avant l'échéance	V;bNIL>
avant la	K=jJ=J?
avant le	WBOJ"^Y
avant les	YVTJ@LL
avanti	OEjG1G6
ave	WSBJ9>S
avec la	OY9FVZ<
avec le	na?83<@
avec les	GOM=?[T
avec nos	1W]IRIC
avec nous	@?]JaH>
avec un	TSaIBE8
avec une	>TW;TFW
avec votre	<c5Y<Q4
aver	>ZXFNHA
average	;SUW4>^
avere	NQW=OFP
avería	RTN^<KC
avesse	XE?M[OL
avez	K=TYaAE
avez jusqu'au	aAK4;@^
aviez	7?HSfI;
avis	b/[<%=f
avis aux	6N>FGCk
avis avant	iMLMCJB
avis d'échéance	kKY93H5
avis de	]8VMBHQ
avis des	gLLK?NK
avisa	MQMW;KT
avisando	V;bMHNB
avisando con	V;bMHNB
avise	BNLF?H^
avise ante	;<SGJLc
aviso	U*P5TKc
aviso a	ABAFAEe
aviso de	U?^AU@G
avoid	N=h2;e1
avoid a	K;=IYa=
avoid being	6XaM@@F
avoir	OKNNaA4
avoir n	=JLZTJE
avon	DI5QJ?f
avon bien	DV;LTIQ
avril	JJXX3HX
avril .	?SVULCL
avril et	=aDXTRN
avril ⏎	aQ];-SF
avv	XH:V8DP
avv .	XH:V8DP
avviene	;aOI_MB
avvisa	G;RHECb
avvisare	2X_B=CR
avvisi	LS;?;<f
avviso	bBB,S:U
avviso del	]TNF:GB
avviso di	W3Q:UDY
avviso ⏎	Q?BHDH_
avíseno	42lBDCQ
award	#U<x?IH
award you	3>LeY@H
award ⏎	;BLdCLN
away	KG;5O[_
away .	MY2LQEQ
away from	M@I<]TS
away on	YaFD7?F
axs	aWNM?JJ
ayuda	CPJ_7=P
ayuntamiento	RV9WI?J
ayuntamiento de	QW:WJ>H
az	Td:COA4
az .	Jd>6XD5
az sint	ZIHV?NI
azienda	f8A91=X
azul	O;^DLJV
aïssatou	TTNS=KD
año	O:kMEBF
año !	?UJYZGA
año .	KLcSDE=
año más	EFhJDK7
año salvo	SA>JRLd
año ⏎	P5aSRE6
años	?aKEJZO
años de	TPBKTX=
años ⏎	9aQCH]K
b	Ra99EBa
b .	KNH>WIS
b :	JIE5K5c
b b	<aRDXU4
b c	VeAGBG8
b f	;KI?aJX
b is	YPF[BF8
b v	=RRZHJS
b ¤	i7HW6@8
b ⏎	UU<CN:Z
baby	FND[(Ca
baby is	QCC=?<^
bacheca	;XP?8?a
bachelor	EBNLLLa
back	6M:bPO[
back !	I[<;]N?
back .	Oa@OJJF
back :	91Q<[^X
back and	:NELTT[
back at	EWN_W::
back by	XUUT8N>
back for	Na7O:IP
back from	DZN>WZ@
back in	SPFES6V
back into	TUFX?B@
back of	W7FU=>d
back on	D?Oc=MT
back or	OQZ?HJO
back the	Ha4j269
back to	CV8{:1?
back with	TIFT?<W
back ¤	h;FIL=6
bacs	@DFc>KP
bad	;OMGN]Q
badge	0gDIaJ9
badge .	DhCB>X2
bag	)VFUa[6
baggage	;>IY?S]
bagno	EUP:4_P
bags	J<6P*Ve
bahnhofstrasse	Q8H@ZCU
bail	>jX9*<A
bail .	DeIKCL=
bail en	C]MNKL=
bail ⏎	@XXKHIK
bailiff	WWIG<Z;
bailleur	KfC<MB8
bain	TQA=GVS
baja	G=aSV?C
baja .	DNHGbB;
baja a	S=<JeK;
baja de	A7K_]J<
baja hasta	@B]HFJT
baja ⏎	KVH[.KZ
bajo	G6OX]II
bakery	OTIX:[A
bakfiet	M^FB<CO
bakker	YIALL?V
bakker ⏎	H>GVSHa
bakkerij	JNASH^<
bal	Xd@E1?@
balanc	l>G5.PF
balanc payment	_OO<9LR
balance	JQ?1a<W
balance .	4NEEe4V
balance :	5aB4s8#
balance at	TZR?:BX
balance brought	QGL_PK;
balance by	gFLCII=
balance due	m@H1;EK
balance forward	9BWDUC^
balance in	T;HEKJa
balance is	a5BI]B-
balance nil	:GOEkO<
balance of	iNJ?>Q+
balance on	7ED-U;k
balance owing	gNLKGN?
balance to	QJN:]I@
balance ¤	U3CKECa
balance ⏎	R6E%:Dt
balcony	aAII=[B
bald	JWMDXJ>
balie	]ZD>1CP
balie .	UaRCDI?
ball	^8KE7Ab
ballarat	GHQ>G^R
ballot	=0D83>s
banca	A;GESSf
banca del	<@W;KFc
banca delle	:=EC_K]
bancaire	6ZFT^B9
bancaria	L;Z:]F<
bancaria ⏎	;JLCiMF
bancario	hMNM:ON
banco	aQHD89U
banco del	<dY?:E=
banco el	ObWB>GH
banco nos	bC9CZMB
bancomat	0@K<pFF
bancontact	1NQKi=5
band	NI=?ZMQ
bank	T85dSNI
bank .	OR9XX6A
bank :	OZGRR>5
bank account	,3Xme9-
bank by	B=Em;N=
bank can	JGMd<KC
bank credit	aMOCGNF
bank detail	O<BdFU<
bank holiday	CPTb9DG
bank ltd	>?NOVIa
bank on	m.E?NA1
bank sent	l@B@9GD
bank terrace	WWJB@Y<
bank transfer	Q:A_QS*
bank will	^;D63c6
bank ⏎	+aDN;^a
bankomat	=CK=dGQ
banksia	JBIKaC=
bankverbindung	CC;HcE@
banque	MP::G:d
banque du	H=D@;Hf
baobab	_JCGS>6
bar	>MDHw:;
bar .	P:JH<A]
bar bezahlt	7]K?aLA
bar erhalten	-=J6tC@
bar ⏎	:TSBd:H
barca	M]QD;A3
barcode	UAGLHb@
bari	OFTa2=S
bari ⏎	W<Y[<C=
barn	VW;*@aA
barn ⏎	N?LCa[=
barra	SAP[?JC
barrier	DaGDX?M
barrière	D]PJHH@
base	b9PZ.JJ
base ⏎	U:P[?G9
based	_<X9:H^
basic	3PLt"9L
basic pay	BHNaBKF
basin	BaE@^JH
basisschool	a;=:3;a
basisschool de	a;=:3;a
basta	_PY97P.
basta una	PPUG<X>
bastano	YPJC6aI
bastien	Ia>MSH=
basura	Y>CCYIA
batch	V5CY?TX
bateau	MXRLQN@
batteri	Ua>F;?K
batterie	DX>LRF[
battery	RLP47VV
bay	GNQCU5W
bay ⏎	?F^GPHV
baz	b@J?MS9
baño	JCF9Md9
bb	?EGD^HL
bd	8MCBT?a
be	TZ9XHGP
be .	G>HXKLU
be a	NaCF:>R
be able	Xa=@6S>
be added	RDJ_CL@
be asked	UR@JJDR
be at	C9Q[<:d
be auto	<LUIaLA
be back	L1?VV8c
be bill	R]X3:AP
be cancell	vP.0%EB
be carri	BXD?AD[
be charg	=Pb'g8=
be claim	DTG=gM=
be clear	jFKA>HA
be clos	D;WHODd
be collect	K6WXZ<K
be credit	C.DeH>R
be cut	aFLHKGJ
be debit	)QH2tE3
be delet	9_?@<b;
be deliver	9KDJ3Za
be disconnect	I[Q?^>4
be empty	4oCFAE4
be extend	BWaHIM=
be given	[aAO2P=
be grateful	r9F:=D;
be hand	aFFA3>a
be held	[9S:CRT
be here	]AC?AFa
be in	Z2QaA;O
be issu	CUQaIA9
be kept	QJM>WCX
be left	_LHP=FH
be levi	ICKEHKa
be lodg	pC?N:@7
be look	Qh@HIJ8
be made	IG>fW?1
be mail	R(;aa>R
be no	3FYY=?c
be oblig	hDL<GGE
be off	2IN?<6p
be offer	Jd@EABK
be on	?T7OLUX
be out	3QC847k
be paid	h+@s"F,
be pick	B8XYGHc
be post	B:TdWA4
be put	bW:T%Y/
be read	a?U?OJQ
be receiv	bCFHBW?
be refund	8.WdOBH
be releas	@8BbaDK
be renew	7J]7[9P
be replac	>KXECF_
be return	9SP_NCO
be seen	;HC^LSR
be sent	aBPa@?@
be settl	g@H=6Y=
be shut	;>MGFIl
be sold	VIWE=a<
be suspend	VHMDA]:
be switch	AT?@SBZ
be taken	IKO+jBK
be test	KaKNNK?
be the	KTWD=KR
be there	44F_XA]
be used	%j73OEU
be with	O"_eH-L
be your	Mg@BND8
be ¤	BX:0WO]
be ⏎	5JYa_A=
bea	Z:MXVA<
beach	aWJ:15T
beachten	Fa[JDG;
beacon	=MH<PBa
beagle	Ki=H1GG
beagle mix	MbNKAI=
bean	3MW1)[^
beantragen	WZS8.5G
beantragen .	Sf.C;=L
beantragen sie	EaBLHLM
bear	XHE58]N
beat	A5W?eUB
beatriz	[aB@OF7
because	JZYaOI%
because of	:NEg,[C
because the	]]CEQ>2
because you	84VVgEQ
because your	Kf@^0B0
beck	R]FDZG?
becom	>bTP7X>
become	LSGI>UR
bed	NRIa7TE
bedankt	?'C/[Qb
bedankt voor	Q5A:T@a
bedarf	JdGJ>L>
bedarf .	Ee>KGM>
bedd	:]JDaY6
bedenktijd	UX>HGZD
bedraagt	aATQ:J=
bedrag	W:<Ya<;
bedrag :	BaL9HIZ
bedrag af	@9YBaLM
bedrag binnen	hNLN?OL
bedrag over	QLF_?LI
bedrag rond	QbG9BLF
bedrag staat	<EGg;ME
bedrag uiterlijk	XDDa6IA
bedrag van	[BVHPM?
bedrag vóór	aCDQ>F>
bedrag ¤	=5@Yg85
bedrag ⏎	O=IXWE?
bedragen	FKNJ<F^
bedroom	;9>>Fea
bee	H@[HKD]
been	HV2GhRA
been a	9G>P[UR
been approv	aNBIJ@G
been award	4@Mo@F;
been cancell	4:aUeK:
been credit	I<J0]?[
been grant	BjJY;K3
been in	a8DF_D6
been made	g@HDBDQ
been offer	U9LE?@e
been on	Z[QJFI;
been paid	]H@TO?B
been receiv	b=a<5a/
been renew	OI5=WBb
been select	BHNBFe>
been taken	5BI][DX
been told	HMF>YGW
been withdrawn	<BMYcJ2
beenden	a7aJ<IA
beendet	@A?>jF9
bees	YGM[:EL
before	aPM;:f8
before .	T+;OcI]
before and	=8ABbd8
before april	D:<0T<o
before dec	JJMa?UG
before december	Ob><DPE
before departure	?DL?iFA
before feb	DMZ@<ZE
before february	M/MK>t9
before i	nQA?349
before it	BXXBWW&
before jan	^BBQ@TN
before january	OC[I2_J
before june	FaTG=D;
before march	PUWB)Y>
before midnight	CKJ@Qd=
before or	PNA?EVQ
before september	ABfYBJ8
before th	P>_KDKN
before that	7wI;O:"
before the	_H[58SJ
before then	]o".67Q
before to	WAE>=SY
before we	N;TaNQ+
before you	g0NAS2Q
before your	>T[QaD-
before ⏎	^X??1WC
beforehand	D_^8V3E
beforehand .	>Ka=bAQ
befreit	TBG;aF<
befristet	3q6;:BF
began	CaNNI:P
began on	6TNW5@a
begin	TF6MHMW
begin .	X5=aZB@
begin :	L[D>9HQ
begin february	f=WA==B
begin march	VUIY?B?
begin on	1?BQ1af
beginn	QSP:D0Z
beginn :	YC5L9Aa
beginn balance	:EJ?=Lg
beginn uhr	>eVGDF1
beginn ⏎	9UcBTF;
beginnen	MCD?SI]
beginner	LT?PNQL
beginnt	?PANURY
beginnt am	@^?FGWU
begint	U@RC8ZO
begint op	C?VKD]L
begleichen	x>L42B9
begleichen sie	hJCG@KJ
beglichen	G^4FdD%
beglichen .	8O<?iK8
begonnen	;7dFLHX
begun	)SSYa83
behalten	,]PLUBS
behalve	I=XJXKP
behandel	U>PFTIW
behandlung	U;<KZEK
behind	dL9??TI
behind .	g9EAMH<
behind the	=<=QM_[
behouden	?=mNBOB
bei .	TObJ7FM
bei allen	cCWFCL;
bei der	=GBjQAD
bei ihrer	9IKBhLD
bei mir	Ua:M8JQ
bei uns	]LJEQ;L
bei zahlung	mEJD;DG
bei zahlungsverzug	dJ>NGOM
beide	@OU@^IK
beiliegendem	nF=D?JD
beiliegenden	^[ECBJ=
beim	V_LH8CL
being	VUQZ9;J
being a	a3ZEV?>
being charg	SIbG8ID
beitrag	YIR+W?G
beitrag für	aV?KOKA
beitrag von	iCGH<IF
beitrag ¤	IVT<XD@
beitragsnummer	_>D7XC8
beitragsnummer ⏎	kBI:MD9
beitragsrechnung	Z>>@XHA
beitragsservice	bBI;WE:
beiträge	aCW4YG+
bekannt	FYBWXL?
bekannten	aONMCNM
bekannten konto	aONMCNM
bekanntgabe	a??ESK>
bekommen	PFFe(-N
bel ons	Kc;PJW6
belastingdienst	aBKS:LG
belastingen	QDQ<YFC
belastingen ⏎	TGH=WFE
belastingkantoor	O?Eb4D>
belastingkantoor oost	KAI_<EB
belastung	/;V;n?:
beleg	M,CB[Ga
belege	ZB@JJHW
believe	R^LVCG3
believe it's	FaIMMJ<
belkacem	Ba<G@HR
bell	IZ?QG4[
bell fête	[XLMCN@
bell ⏎	IUG@WLR
belle	8CUUVLU
bellerive	Ef@HLH>
bellinzona	AIJaPH<
bellinzona ⏎	AIJaPH<
belong	WXJKKG?
belong to	UXJKLG@
below	M?WEJ_P
below .	WRQ5Ba2
below and	O;L@FDg
ben	W/RWAQO
benali	_B[@3=Z
benali ⏎	aO^>=E8
bene	CaTS4Y.
beneficiario	QM<ISN]
beneficiary	:HIa>D^
beneficiary :	LLIABKa
benefit	9H/lF-Z
benefit statement	ACKKGKa
benefit was	bFNP8M8
benefit ¤	5:Dn:?N
benefit ⏎	Q>DY1Ga
benhaddou	Kb@ECEE
benoît	L@VUDL[
bent	VC5AWR[
bent .	SM=Q:Ja
bent u	RGD?VDa
benötigen	=DaA?Ea
berechnen	kL:2:@P
berechnen .	^R?7=DT
berechnen wir	fDECAIF
berechnet	OBDR7Kc
berechnet .	OBDR7Kc
bereit	WG>HUZG
berg	KLKDbDG
bergen	>BaC@M]
bergsig	jI>:68O
bernasconi	_SM@LG7
bernasconi ⏎	RMQEXL=
bernd	E]aHBI=
beroep	[FJBUK?
berth	RL].V6B
berth licence	PTaH;FI
berth ⏎	OaFBWJ2
bescheid	^<Lg;;8
bescheid .	EKF=XFZ
bescheid vom	TBG^DG=
bescheid über	KEHf?H:
beschlossen	j=FN4?1
beschlossen .	dFFI?C=
besluit	<a=>aGL
beso	Y1F;S>[
besoin	YI_R:BB
besoin de	X?^VCF<
besprochen	SHOY<HD
best	ER@aF=U
best wish	4TEYHF^
beste	>VEOUBZ
beste bewoner	<<@?>a^
beste klant	MSVDRJ?
beste lezer	R=H;aC6
beste meneer	>a9Q?Aa
beste mevrouw	EaMZD?G
beste ouder	X6WC6FW
beste wensen	9UXJELQ
besteht	JObGJK6
besteht kein	aZANANE
besteld	:5Ho/<D
bestell	:56dZ=A
bestellen	@/G:DlH
bestellen sie	?4>;Gm;
bestellt	J-Yo,:4
bestellt ⏎	=BFd>C;
bestellung	>::dNAW
besten	Z6L@VH3
besten dank	QAUEVJ;
bestuur	V9cEDIG
bestätigen	8L14hBQ
bestätigung	EU?F_E>
betaal	z<])/<2
betaal je	NFe<J?9
betaald	VW,o<04
betaald .	YH9YHCK
betaald met	8;BXb?8
betaald op	MK>i1?6
betaald ¤	YWGZ0H:
betaald ⏎	>PGX[LB
betaaldatum	Q8@WW<5
betaalde	>RBRN>Z
betaalde termijnen	9JIdWKH
betaalt	WNC"]?Y
betaalt u	lJ6-JCa
betaaltermijn	jCH7@BF
betaalwijze	2EGGnIK
betaalwijze automatische	5GJJjIM
betal	aDOET:&
betal :	O>KaBMB
betal uit	fJELDNI
betal van	>]AEZKB
betal ⏎	gEHGALF
betala	jBG49@@
betalen	r#=%XA4
betalen .	T;HC]GM
betalen :	_DC7RJB
betalen door	FCG6bHW
betalen in	dKNH=LM
betalen tegen	^KH?IF@
betalen uiterlijk	jLJC?EI
betalen voor	>?G;j@B
betalen vóór	oAGD0AC
betalen ¤	WGNIO@E
beth	aSD9;9U
beto	a>==WFO
betrachten	dGDGLLF
betrachten sie	cGFGLLF
betrag	V;BJiB0
betrag :	OEK?XLB
betrag am	:@S]XI=
betrag bis	cEGU5H<
betrag chf	S[?DMJD
betrag eur	_CH@HGP
betrag ist	mD?9;K>
betrag nicht	cMMMCNJ
betrag von	UEDD^B=
betrag wird	,=MJsE5
betrag zu	eKIG=MI
betrag ¤	2FD=maB
betrag ⏎	^@EIGIL
betreff	FLP6c<B
betreff :	FLP6c<B
betreft	IGP@_>G
betreft :	FEQAa>I
betrieb	EKGU*2b
betriebskostenabrechnung	>?PbWI:
betriebskostenabrechnung ⏎	CDI]YJ>
betrifft	P3TR_J9
betrifft :	^8WT@K@
beträge	JC@KcK@
beträgt	aB>YVA"
beträgt ¤	VP?ZNG9
better	O]WIF3M
between	55DX#Qz
between am	:BS<>Am
between and	H"URF5n
between february	4H:>=Pe
between january	49I=>Xf
between march	G?I[B[D
between november	;PYeAH;
beur	8FWf=HC
beurt	I@L@<>a
bev	N>K;N?a
bevalt het	?^RCFBE
bevor	^@R@@IP
bewaar	8[GOYFT
bewaar dit	>]GPVFA
bewij	Dn;<38:
bewilligung	9bO_8D3
bewohnerparkauswei	CfDHGD:
bewoner	BT67B^Z
bewoner van	E7<FVZ^
bewoner ⏎	@ZIF<CV
beyond	M{F/28(
beyond the	YgF=DH9
bezahlen	t9E';X5
bezahlen .	eLME>MB
bezahlt	PSGYR<:
bezahlt am	YQI4PG9
bezahlt mit	1EMa]IA
bezahlt ⏎	a[K6?GP
bezirksschornsteinfeger	aGFG8Ja
bezorg	CNRS[B7
bezorgd	_EFW=CN
bezorgd .	aMJMFNK
bezorgen	EPaEGC?
bezwaar	K:MLYGU
bezwaar maken	Y=BIPI[
beëindigd	aDACULH
bianca	EUU>UGL
biblioteca	?1'F;3|
biblioteca civica	N>FQIIa
biblioteca municipal	9IAAAEf
bibliotheek	CUD@J7d
bibliothèque	IY=?<Na
bici	XJ;IUKU
bicycle	5LBSXCX
bien	PFJM^8K
bien .	h6T81CQ
bien reçu	2W:S[JG
bien vouloir	pDAF3KA
bien à	PNMLaD>
bientôt	DTW=TTA
bientôt sur	OLUJYG?
bientôt ⏎	H8QITVV
big	EU;GNVM
bij	UD=<BTi
bij .	aQP@;KK
bij de	^_94SM=
bij een	cSEMDND
bij het	JWR@JWF
bij laattijdige	ZHVL=NI
bij ons	GNH=WTY
bij onze	=ZMJD]:
bij te	h;=?-XW
bij u	UOC@QHZ
bij uw	SJEa7ES
bijdrage	bOH5V;M
bijna	3Yb???B
bike	;[-IbHO
bilbao	CTP<aC@
bill	M@JL]FK
bill :	F_;RS<P
bill date	m<<*CDL
bill for	c:[6VM)
bill is	N7D/VD]
bill no	B=H<lKI
bill number	jHKF8LH
bill of	53AY^UU
bill period	[HN=JMN
bill to	S/O+UNV
bill will	A]E>[E@
bill you	8_W6RCN
bill ¤	V<XLAG[
bill ⏎	A/Oe-9o
biller	eJMJAMH
billet	P@ALK;a
bin	AC;>c8a
bin .	<YC[]M?
binnen	jBISCL?
binnen dagen	_NNIJR:
binnen de	X<SGXLD
binnen drie	L;cXKIA
binnen eine	dGSB@HD
binnen is	]KXK<NH
binnen tagen	cQN9KT7
binnen twee	OUVU>L<
binnen zes	?<ZC^LW
binnen zijn	Y8VJBZ<
binnen zwei	aEVWBE<
bins	f8H9G8Z
bins will	X@JDUJC
biology	ACOIIMd
birch	UEM@D^5
birchmount	XBH;ZGR
bird	8+PMAmL
birth	FVI@9Gb
birth :	<SKGDGa
birth certificate	_7LHBF]
birthday	RaP23KL
bis	NTYC/YN
bis .	MPMF.U[
bis :	BkHY:5B
bis auf	a>GIUEA
bis beantragen	MSa@A<6
bis bei	a8S<TF4
bis dahin	fOD@WF+
bis einschließlich	RY]S6C8
bis ende	dGN@PC@
bis freitag	g1[K=DB
bis im	b7YA>AS
bis längsten	jKDBALG
bis spätesten	NALaENG
bis uhr	=FQ2EOd
bis und	LVYLFK9
bis zeit	^=@@8Ja
bis zu	67@@AkG
bis zum	R>YC5aO
bis zur	VJFD?J]
bis ⏎	-jU+QIU
biscuit	@aJ,]JJ
biscuit .	G;JJEY]
biscuit beagle	QcLK>J<
biscuit's	KEKCe@:
bise	cEV=7>P
bise ⏎	[<RB@EX
bisher	H.GVGZX
bisogno	QdKE5J5
bisogno di	<l?JCM<
bist	4ZUE^H6
bit	BXOUT7J
bit of	A[QZJJ:
bite	p?I@6C;
bits	VXUFGQ5
bitte	VS?*DGi
bitte an	?bMUBM<
bitte begleichen	fINKDME
bitte bis	fIJ"<9W
bitte den	;gHH=NK
bitte denken	^A_I=L@
bitte die	R@^ICMS
bitte nicht	4:H:vDG
bitte schriftlich	C8aVIMO
bitte sorgen	ZCDA=K]
bitte zahlen	S:E%D]W
bitte überweisen	p8=.TA0
bitten	b3>*R>X
bitten sie	mCH8>I=
bitten um	N8A8RA^
bizum	n*7RE<6
bizum ante	g>B=BB@
bj	DcB:S8;
black	MGKG?7g
blad	RHDB9Hb
blanca	?<DbQER
blanco	@BZ?QLZ
blanket	@SLU_H8
blatt	6ZF<6Gb
blaue	=^ZIDJ;
blazer	TCJV7[@
bleiben	>SFOE7c
bleiben sie	BYQTQD>
bleibt	T"hL=?]
bleibt bis	MBTA;G_
bleibt die	E<ODZIW
bles	H4F1_c6
bles you	I7K8Za@
bless	7BE=SdP
bleue	X=E8UCT
blick	?PNM^MF
blijft	X5]5CQY
blijft betal	gJDLCNH
blijft gewoon	HU6DUZP
blijft het	]@ZMGIG
blijven	9gE:M;N
bloccato	GZT>KZ6
block	TKJ7YTL
blood	:MA707r
blood pressure	TVKI<JU
blood test	F<JHJLa
bloqué	N:[MGLX
blowout	?AF@Dg=
blue	ONJRM;T
blue badge	8N@<]D[
bluff	?VKF?[Q
board	JD5KHV]
board has	QFIJaE6
board of	RSO4,6[
board ⏎	;B?[5>c
boat	ZVF4VS5
bocciofila	Rf9F<FH
bodega	;QaC?a7
body	_AJ9ZVA
body corporate	eCI?WC7
boek	GI:<WEc
boeken	B@ADcZ?
boer	EMHV:WV
boete	Va:8V@/
bogotá	RMGMP@S
bogotá d	LNOX>JT
bogotá ⏎	YQD?UD7
boiler	?aL4H@T
boiler service	HkC<VH,
boiler ⏎	[FFI;QR
bois	XA<YLV;
boleta	D9?[^;H
bolletta	T1>VW@F
bolletta di	GFSa>LE
bolletta n	SA?A^FD
bollette	YLC[:MF
bollettino	v(P;;AE
bollettino allegato	s>>H1GF
bollo	aJQ=MCE
bollo ¤	fGJCHGH
bologna	7XPD@G]
bolzano	KY>W]85
bolzano ⏎	URAYU98
bon	H@;ONk?
bon de	TR>b&O3
bon pour	GAEJDcB
bon à	GQFQ;^B
bon ⏎	E<C+iM8
bond	AXDf9LH
bond matur	8^YWBE7
bonifica	eGLD@JD
bonificación	[SUE9IF
bonifico	f*@b,6V
bonifico a	S>Ca9EO
bonifico entro	XIC]-EG
bonifico ⏎	aBKW9H?
bonjour	<bAVE2V
bonjour m	S^?X=BQ
bonjour madame	OY7TP>O
bonjour mme	N;GD9Sa
bonjour monsieur	7R_R/Ba
bonjour ⏎	6[H;^?V
bonne	G>OR3Nc
bonne année	Q>PO8?^
bono	<g6H?<?
bonu	H2FfJUZ
book	DF(8VaX
book .	_J;@:;f
book :	cAJBCDJ
book a	6ZIC;h9
book before	4;?DAjT
book by	)V@4?x.
book for	XJ?UN'U
book on	ia<N2:8
book the	TU<I9[F
book with	A7UFAPd
book ⏎	@MBFV1a
booking	=c@BWa7
bookkeep	aRH;OIC
booster	W-[7<U]
boot	LP?U3XZ
booth	aMQEBR:
borg	_^8IAK>
borgo	IDKZF=X
borgo ⏎	BDP]>IT
born	>:>_3Oi
born may	6@HEU]a
born on	A:NIDNh
born ⏎	GLC[7EZ
borough	CQCQ^=M
borough council	P?JRQKS
borrow	NL61aLL
borrower	Q3C7O?]
borrower :	N9F?^FN
bos	6PMCfE>
bota	=;DVK^N
bote	;TVC>HV
boten	M=aD[K@
both	eL:V'@U
both keys	?gEJLM@
bottl	71bSW[D
bottle	9CCY=[V
bottom	?g[ER>,
bought	C~-".5H
boulangerie	4TIGJZX
bouma	PRUY@G@
bounce	iU>A2@G
bourse	N=Hc<@=
bout	>ER[TFS
bout de	J<RHWIV
bowl	HaE0NFR
bowl club	VX><M5K
box	8Vd>D[K
box .	Oe<7P:6
box :	TJR4c@6
box is	9OZAbD4
box m	GV[?EH?
box office	UFXU>[=
box ⏎	U?b9OTD
boxe	/SD9aRU
boxe ⏎	ID<B^QQ
boxing	a>HH=[=
boy	[>IBYAK
boyd	E:[VE=a
boîte	SS^;/:R
boîte à	OaUD=IB
bp	;5aEOFb
bpay	d?I<JE?
brake	=RL;XD^
brake pads	ACM=aGZ
bram	fN9CW@8
bramble	TZ>B8?V
branch .	O=ZFUXF
branch ⏎	Q>@Nb0M
brand	RAYY4DV
brandl	fQ7=8FW
brandl ⏎	aXCD?LR
brandt	_PAN0/a
brandt annika	QWKJ@JU
brandt rawcliffe	TWVM4:R
brandt ⏎	X[=WA:A
bras	8BK_>B[
brauchen	3@bOMPX
brauchen nicht	4OTPaKC
brauchen sie	7>]P6Ed
brauchen wir	RLXF:KR
braucht	LcFKCKH
bravo	KWN]8EL
breach	LG<ZFL]
break	LI^JXO7
break the	D4jLMM=
breakdown	?lCWJD*
breakdown cover	Gd=GVH2
breakfast	NJRIO8X
breda	^C[G?J>
bremen	DBE[;;_
bremsbeläge	LBH>_E>
brenda	WFXW@KA
brendan	aAJ@OIG
breng	;9Cb9[A
brenta	_BF97Cb
brest	L[ER9DT
brest le	ZgDG6K6
brian	UZOMPK8
bridge	R<=;V?a
bridge street	^:GHDSP
bridge ⏎	W?HAZBS
bridget	GXFTP>P
brief	<RR>hCF
brief .	A7PJRK_
brief of	ABeOMNL
briefje	??aH?G]
bright	L<FNMDb
brightwater	B[EL<GX
brightwell	ZXV8BLD
brigid's	5]H=VBX
bring	Y;9MOF^
bring a	H@GYAB^
bring glov	>STLDSP
bring it	^HHUD8L
bring the	e>PJ+SN
bring this	I@B</cY
bring your	aV74IOH
bring ¤	F>LBCDc
bringen	LX9:LD^
bringen sie	;Y>:NE_
bristol	=RGBN[Z
broadband	BSg5RK>
broadband ⏎	E^V;O9I
broken	H7N]:^L
broker	YUB2KOG
broker ⏎	I[R?WA8
bronwen	;KKZEG^
bronwyn	C[AJL@W
brother	a,<-WFT
brought	O=MJBV]
brought forward	S;CVCBW
brown	Z[P83>P
brown bin	aVR;:>O
bruno	H^C@XAG
brut	,PPq1G5
bruto	&V>o/7F
brutto	O11nE60
brutto ¤	GC:_ZG>
bs	G^LA@GW
btw	_<[BM23
btw %	e9G<J4=
btw ⏎	E>aBXJ@
buche	W4RWM@H
buche cm	R@DX=BM
buchen	IIV%h.L
buchen wir	=OZ2]7V
buchung	YNA8BBa
budget	L>BNaEM
buena	a=WR:I6
buena tard	Y?UXBM=
bueno	8LNHT?^
bueno días	HXIC^G:
build	7iHLK/P
build society	2aJSV4P
builder	9EACA@m
building	=WSVUG5
built	F?KMGHc
buiten	FFH>VU[
bukit	7QHG^Ha
bulb	_?HA<[@
bulletin	LH8fE>Q
bulletin de	4@SoKG4
bundle	7DTE]A]
buon	G2ELaZJ
buon anno	F4FMXaP
buona lettura	>OOECJa
buongiorno	ZHM:QCK
buongiorno sig	P8XD[I@
buono	.mN23_<
bureau	JK>Ra2R
buren	T65]>Da
burgerzaken	XaEFDH>
burgerzaken ⏎	FbHLHKE
burgo	=MSJWIU
burial	kU:,M;.
burn	GL=;WaM
burofax	P=^KBMW
burofax con	[>^LGOC
bursar	aDaOCA9
bursar's	GMFU^E3
bursar's office	GMFU^E3
bursary	.PNuU?0
bursary of	8ZHfDI=
burst	8=Ba>Ee
bus	YRH#GCY
bus .	=UV=QAQ
buse	B18794u
busines	VHZa6U?
busines day	LBW_?K=
busines days	j5^IEM;
busines on	[8EW?IJ
busta	W6:[N=L
busy	ThBA:C:
but	nU:@(:Y
but i	fUEE9HV
but not	]UEI=KO
but only	?YELH@U
but the	jQG63>J
but you	SYB<EBT
but your	LaJAYI<
button	hDC=9>T
buy	<W4L0s/
buy now	W=DCBa=
buy the	UXTLER9
buyer	,6BEUca
buying	>gO>>W7
bv	QZHTLX0
bv ⏎	Ve>PEG=
by	]>N[=QQ
by .	o4?^-5O
by :	a[Z?E45
by a	9EdUKNN
by am	8<E<P]a
by and	O6QVUQC
by apr	O@MD=Ie
by april	ja8L"BG
by august	C)aeL<J
by bank	L@E^LU6
by card	:.??o1[
by check	WLMCSL>
by cheque	R]:X*BO
by close	aPDT;A5
by dec	i'@e.&H
by december	F77i.Qa
by direct	"aP:z>F
by email	K<Y]WL<
by feb	]IDPCY.
by february	f"PF"am
by fri	a9R<::U
by friday	b3IA:FY
by giving	K]NIHJ7
by half	W>ABGA[
by hand	_bBICF<
by itself	IKN9X7]
by jan	s8JR:P1
by january	i"ZLFVF
by july	<_;a6>J
by june	NJVa*5T
by law	;U<;>Ce
by mail	PgDHFJ:
by mar	NOWE9IX
by march	RK_E"Pa
by may	ag?G"G:
by midnight	^>NDDc9
by monday	jRTAEA3
by month	a>VCPLD
by noon	<M?:>aY
by notice	J>aONLG
by nov	B>BY:[T
by november	MdS>/4N
by october	SAGT:?Y
by or	qNG;/@@
by paying	o<FD?D>
by phone	aBSK6:U
by please	jILI=E<
by pm	SMQ7W=Q
by post	QHX77OW
by sat	jEGEF=>
by september	@XLXGAL
by st	A;DA^Ba
by sunday	_BM?BNO
by th	aDNR0RF
by that	XVV:4CQ
by the	a9OEI>a
by then	llM&"7/
by thursday	b8]C>FI
by to	cBaC5>9
by transfer	?EHY<Xa
by tuesday	H>]UGIM
by upi	DAHEcH>
by us	4[RM^DJ
by visa	;?L@iF;
by wednesday	b>TDHAL
by you	i^D'D6F
by your	D=FSk??
by ¤	RKTf9B/
by ⏎	X9IXYI5
básico	BTHT?Ia
bénéficiaire	=QEa?[<
büro	b]O=5A<
c	BZADS:b
c .	P_MCC?O
c :	;6CSdIL
c a	H=YM>[Y
c c	=C@?jFL
c goes	RII;CIW
c o	P<TDZIJ
c reihe	QM9DZLP
c ⏎	B[IT23^
c'est	^SG/TDN
c'est le	[[>CQHB
c'è	AFaYJ=Q
ca	.T1^ZMS
ca .	;H@C@[a
cabane	IBPH@aI
cabin	[?M?=UU
cabinet	bKL<C>S
cable	BTE5[>Z
cachet	BX[MKH@
cactu	aCNa6F6
cad	aQUJ=F?
cada	?BE^MLa
cada año	HE=NJNf
cada mes	;TQRZD7
cadeau	0rF.LV(
caduca	9w+H.V1
caduca :	<hDD@GA
caduca el	Dr356Z%
caducidad	8kPB;E:
caffè	R/I?[RV
café	4OXY:[M
caisse	5OF]USK
caisse d'allocation	Q@DX4BY
caisse de	:CHh:EH
caja	3RGaJFa
caja de	=TO^BTA
caja del	3ZGDB=g
cake	F?PKM>a
cake .	b=E=WO5
cake ⏎	IRF[D7Z
caldaia	CaR<LLJ
calder	7REDGZc
caldera	3DbW[D9
calendar	LITJA3e
calendar month	aSU@EK8
calendar year	YJPS@JM
calendario	P2QSXGK
calendrier	?FB^WTB
call	IY;93_a
call .	=IBdM<R
call for	cK=?O?H
call in	c?V>AW=
call me	:fB>@]7
call off	5gCO4=:
call on	W@N3=Ac
call or	HUcIHD7
call out	q@G@I62
call the	B?Y7d@M
call to	OIHPW?R
call us	OW55"0o
calle	9HASFMn
calle olmo	9W?[GCc
calloway	TcD67@S
calloway county	AcE?EHU
callum	SIL)P5h
callum ⏎	[TH7@>]
calma	>[]HCM>
calor	;WPCU?X
cambia	IM?[MWQ
cambia .	8=TNU[P
cambiare	aMEMGNM
cambiato	=6gYVM;
cambio	I>M/g:O
cambio de	UJK9[AC
came	KV=hc""
came back	^7@_8;6
came in	HEB)s<3
came to	]IIKN>J
came up	9VKeDB@
camera	[-<0B[^
cami	S7HZa:<
camp	cLN/DGS
camp ⏎	_?IFTPE
campo	m>LDBD4
can	KXLH@RU
can apply	WbGHFJ;
can ask	ZRGMXH6
can be	<a7TDYB
can change	<26ESDk
can come	I:=ZEC]
can do	Ec<C;]D
can get	5JI7ZAa
can give	O<ZA?RZ
can go	CX0bUXD
can have	K?7]APa
can hold	_7E@E]=
can i	_=[GDDB
can keep	^G<;dA2
can leave	A?qHVA*
can only	QV>?<PP
can pay	Z:G:87c
can see	;aLDLFO
can still	BQdA0WJ
can stop	NA^<aW,
can take	AATa.=b
can you	ZOB>'NZ
can't	S~3B"?J
can't be	IuFN%29
can't carry	T_DFCE;
can't come	H=DBCEh
can't do	Y]AA>FN
can't make	M8;[C;]
can't manage	^RED?GM
can't pay	OK[P>JT
can't renew	:X<HGG[
can't take	40dCFaW
canada	GV?Y1YJ
canada ⏎	aYJ@CHM
canal	Na+9[U@
canal road	Ef6B[E4
cancel	I1p3:5Z
cancel .	V8[?K<V
cancel before	IQeD587
cancel by	+%y>.6L
cancel it	?B[L?JP
cancel the	nQ:C>D;
cancel with	F76OIMm
cancel your	T%R>SEX
cancel ⏎	FD_NYN7
cancela	H-r=7?6
cancelación	YZ:5-9X
cancelada	I@<FfMB
cancelado	JK9baA.
cancelar	_L@<9GX
cancelaremo	u>296A6
cancele	D?UIKCV
cancele ante	FAjIMC7
cancell	L:=Ru.<
cancell .	k%&2c;J
cancell and	c9I@ZK<
cancell by	CCb<_D8
cancell on	K;E]ZFF
cancell your	M/O?fG7
cancell ⏎	*HLalG=
cancellation	Y5_BS'N
cancellation for	bRCF:NA
cancellation until	;>8=G1l
cancellation ⏎	PJCEaJ9
candidate	]JDCD<R
cane	QXaC8G=
canna	dFF?AIA
cannot	Ml5J&VD
cannot be	9bAD@PV
canone	OdP<M9?
canone annuo	<@dMVMI
canone di	JL;6[EU
canone trimestrale	WSXL?OH
canone ¤	PaA@>D?
canteen	R>G;ZC[
cantidad	G=;4oGE
cantidad de	7FH;lI8
cantiere	=[;F@Ga
cantine	a6?-W@V
cantonale	a@NDVM@
cap	aR=OG?S
caparra	b5WO053
cape	PAMOV]<
capital	AJKIR7b
capitale	?>Q>VI[
captain	SFTCa:I
capucine	OBaNIMI
car	TGI9]RG
car .	>:SZaL>
car insurance	m+CC8Oa
car park	OEM<aNA
cara	MKEV^<H
caravan	:mP@/C>
card :	aaD9G>1
card and	NORR&La
card as	K28DOIl
card at	F[MFZB;
card by	a#Nj"]F
card detail	4^K97g6
card ending	SXN=]+9
card expir	ELZM@GW
card for	RaL;Y8/
card has	>_FFXJ9
card holder	XUJDDW<
card in	6W<CSQR
card is	TH;YJ8P
card no	ZbCR4>:
card number	WUBB5aC
card on	NChTI.E
card or	[W=@FU@
card payment	::E@pD>
card statement	ZLM>RK<
card that	MYXFXG;
card to	eAKG=JO
card was	W[>_:@=
card will	XCV3W6Y
card you	(ELx@?B
card ¤	BSJOR-]
card ⏎	KqJ"5@O
care home	CKLS=I_
care of	l6D)QC+
care plan	:XOA_?D
care ⏎	;VTEOIW
carer	Za=a2:1
caretaker	a;GO<HT
carga	N?X>XGS
carga y	P@IGVLX
cargará	NAU=]F4
cargará en	M5W=^E6
cargo	K?W;V9X
cargo .	ZY7IXL@
cargo :	6UIEaNX
cargo a	1IaCKCW
cargo del	TTW?KJ@
cari	P7CCNEa
cari genitori	WCQIWK?
carico	T7H,a?F
carico .	kBH9EL?
carico del	@CPEcEE
cariño	aQN@DH@
carlo	a=V>3IQ
carmen	;l:JMBA
carnaval	GML@9>e
carnet	?aA=6C[
carnevale	J0X?H@e
carné	GfW?:C1
carné de	:kDAAH9
caro	9CaRK<U
carol	2.QU'6w
carpet	K4PRHhA
carpintería	aGI>MED
carri	DHV6O3e
carri forward	3DC?WHe
carri on	R?VEP7Z
carri over	<EB@DHj
carrier	?WH[WJK
carrowbeg	:N@=IYa
carry	G]R/MLM
carry on	PfP==A=
carry over	GWaLIK:
cars	M<DF?Qh
cart	I7G9S8d
carta	+NZcd-5
carta .	F[D?=Ga
carta certificada	Q;[MCOS
carta che	H3hEXJC
carta d'identità	JX8?^FF
carta il	;@gEYKB
carta ⏎	>>U]EFR
carte	6w=K>E=
carte .	PTZB@FP
carte bancaire	5aHV[B:
carte d'identité	LVD[DD7
carte de	JX*4ONU
carte le	8Ad<cF:
carte ou	jFAI?LI
carte ⏎	>Y?aK<V
cartolina	OYX=KI@
carton	44:]6Jh
carver	eZOK<MC
cary	=GX[@C_
casa	@M>XaHM
casa .	HLVT=DS
casa de	YaCD?KB
casa ⏎	ICQT_D8
cascade	Z<M=OK^
case	.FNNNb]
case is	R<T@Ja9
case no	=AMJEMi
case ⏎	=SCNWWN
casella	UaCG8W<
casella pec	D_DJ>Y@
cash	M69BrM@
cash .	aU=JOJ<
cash card	bEIF5]A
cash in	ZOA2^7,
cash or	d3A1-aK
cash to	TDGXIV=
cash ¤	0EK:lAU
cash ⏎	<FMBdJN
caso contrario	dUHFAK>
cassa	PG7FDP]
cassa del	P;@=4=d
cassa malati	VCCXRK<
cassetta	YTb:>A3
casta	;VX[ADE
castellano	7^B[3CZ
castellano ⏎	9JF_6Ha
castle	HU=/-5k
castle street	P>KF?Jf
casualty	HdCLSN6
casualty company	@eFMTO;
cat	_PO<9BW
cat .	aWC?:CU
catalogue	^QB>SV<
cataract	W?IGEI]
category	IjHBDG1
categoría	@XEL@DU
caus	:<D^aKC
causa	V5HV;AR
causale	B=H=cFW
cave	IBDY?YO
cavour	MKHF=XW
cb	@=S;k;>
ccori	@TaE>KT
ce	NYCSIZ<
ce courrier	R<GORUX
ce document	S;OSAI_
ce délai	LOS:/Va
ce jour	OL@;_:H
ce lo	F[U8+WB
ce message	Y?U[=KB
ce montant	SBDSWI6
ce que	K?BYWWF
ce qui	;dKV>E<
ce ⏎	aZP@7GF
ceas	Jk7V9F/
cease	CsD;9A-
cease to	7pG?DB2
ceci	BLaTPH<
cedar	[FJ[+CN
cedolino	/<Dd=CR
ceip	Y8@:9?b
cela	6Y@;XZS
cell	?NXJXLM
cellar	R1Y=6Z]
cello	PYbF)5K
celui	XMWJNF9
cementerio	aNUBDI<
cent	;d[EMA8
cent .	8Vb?Y61
center	[@EYCGP
centinela	EPXMWM?
central	MOPBO9Y
centrale	>jH8-CQ
centre .	7dJ?DDR
centre de	_JKD<HW
centre hospitalier	S>FF^KJ
centre ⏎	OeSIPJ3
centro	3Y9LI2a
centro de	:T<@7Ff
centro ⏎	FYOYBJ@
ceresio	X?cI=KE
cerrada	F==FYAb
cerrado	EJKFFCa
cerro	>R]HCNR
cert	R_C<;?M
certain	B>eMIMH
certifi	aWE<7;M
certifi copy	L;NNNNa
certifi that	>gGKCDF
certificada	P8ZLBNX
certificado	-XaXM=K
certificado de	0]LZQ=F
certificat	Hp84*LD
certificat de	@WDI=C]
certificat médical	Qf@GIM<
certificate	,^B8BEh
certificate .	H5GDWGi
certificate is	?]AH@BT
certificate no	>aJJ=JS
certificate number	K7HHfFX
certificate of	.WD/-Gl
certificate ⏎	6Q9<ZDa
certification	d:IC>MT
certificato	Nk:CIA/
certificato di	<k?FCF9
certificato medico	aS;JUK@
certify	:AI@=Bp
certify that	</IC?E{
cessa	Fo9LAL;
cesse	?a>@VC3
cesse de	B]7@VC3
cesserà	Rb;=4H?
cesserà il	aWAB;IC
cet	X@bODNI
cette	bRSRE<)
cette date	K^[?FA8
cette somme	_>>QL?F
ceux	V9hD@H6
ceux qui	T:iDAI6
cfa	aHILVL9
ch	cR=V:FC
chair	kE<366_
chairman	dGB;M=?
chambre	JO=X_A7
champ	R@VHDB^
chance	SIa@EY0
chang	A(ODUBt
chang .	POAQ%_P
chang :	GMaIFID
chang on	b9PGCCV
chang our	:+b@<:g
chang to	G2U789o
chang we	=DZF_KS
chang ⏎	6NL=W@]
change	,=<Jc(t
change .	Y>IMS=P
change the	8W89R=d
change your	HPPOK=W
change ⏎	VOF7[?D
changement	K?PJMG]
channel	]G;;[6P
chantier	[R=BJCY
chapel	I<D6TAf
chaque	Q:P;XZN
chaque année	M>JLFWY
chaque mois	CBJ=aZE
chara	PgEV<C.
chara ⏎	QbEY>D2
charg	R?[@a1J
charg .	Z;R@]AM
charg :	I=I8[IX
charg at	=V^><C]
charg courant	bMKI>KE
charg for	@YL;_DM
charg on	V@]8WEM
charg rs	TCH^:GB
charg to	7?P,s9?
charg ¤	JTTRA7_
charg ⏎	R2=?aGX
charge	m6T0MCU
charge .	G3^L:Og
charge :	a0W:KFU
charge for	Q2Z?LD]
charge is	^7D7TES
charge notice	d<DELCK
charge of	lPD6=a4
charge up	8?>JVUa
charge you	>d7KZK5
charge your	?@W=kE8
charge ¤	o5P7LI?
charge ⏎	^7AZ?8P
charity	1RLFO<c
chassi	IdOMHN=
chassi no	JaONHOB
chat	ZNP6I[?
chaud	N;bGWG;
chaudière	M6N:T?_
chauffage	P=]<TDK
chauffe	]=[FFJE
che	9WXJg@:
che ci	L=YUVJA
che ha	aCZD7JD
che il	=JY>fC9
che la	9WPPLJV
che le	9cOT8KQ
che non	W<aI>M<
che termina	@ZWSBK?
che è	WX=G<KU
check	O18nO.V
check .	ZUF7WO:
check account	;INcKNF
check at	cEL:GJR
check by	p@H=8C6
check for	C:GoA?/
check in	U2A-aCR
check on	XFCaT>/
check or	uJJ=6<3
check out	R1IN^?M
check payable	jNOE>OE
check that	?EVaWLL
check to	o[=55B2
check up	F4?78]e
check will	1CLq9K4
check your	ARU]6CH
check ¤	DINZaL;
check ⏎	0FANZ=f
cheer	E9ZO_NI
cheer ⏎	aE]?:FC
cheese	G;B8LeN
chemical	_[[FBA2
chemin	RWMIVK9
chemin des	LaLKPM>
chemistry	Y=JNQGU
chequ	jE9IR9;
chequ to	cEFY<B2
cheque	]:)zA:"
cheque .	YX>;8@Q
cheque by	aBKT;CD
cheque for	;9EoB=8
cheque or	iELA<JE
cheque ⏎	QBHAZM6
cher	aKD1_EI
cher monsieur	[MJ?aP2
cher parent	WF:8dD9
chez	BQGV*_S
chez nous	aXLC6E8
chf	q8HOU3.
chf .	ETU[/DL
chf ⏎	{.3HX;'
chi	cRNBC[4
chi non	aIK7WAE
chi vuole	=GhJ>J:
chiami	GPIUUW:
chiavi	HcJ<U@5
chicken	;O=A?@g
chiede	Z9TT2IU
chiedere	XZ=Y5G9
chiediamo	kDK<1F<
chiediamo di	jFH<5F<
chien	XOQC2UQ
chiesto	1:FWkGC
child	^%UN4+a
child .	Y=FBWDS
child :	I=KJEHe
child benefit	TDIW4HU
child's	KIF_T=K
childcare	DbFGbD9
childcare account	FdHCTH?
children	EM9@5Bi
chimney	Qg?32^0
chip	aQR@8OG
chiude	?]aI?GG
chiudo	i68=T;6
chiusa	LF5>KOd
chiusi	:;ODD[Z
chiuso	>1BKYT_
chiuso il	;;=NY[S
chiusura	JGDQ9<d
chocolate	9>@C@Fi
choir	[B@<?=a
choir ⏎	IDBBJ@_
choos	QeJ<EDB
choose	"uMB.J:
choose a	4YZB<RC
chose	X0PSK:V
chose to	W?NI<Da
chosen	+-1:c>s
christma	U6WWDNM
christma .	ZaROH=8
chur	<SMEPJZ
chur ⏎	<SMEPJZ
church	bD=4U3M
chèqu	]AWP>IC
chèque	n98>RR"
chèque .	bLTD@MG
chèque de	6=EZKcB
chèque ou	~B>2,E>
chèque à	wBC;/D9
chère	7eFJU=R
chère cliente	=PRKbLB
chère madame	K_H>QAQ
ci dessou	eOPF9VC
ci dessu	VBOIXK@
ci ha	H=XSVK?
ci joint	Nb>NGDK
ci scusiamo	:MMWRKY
ciao	MGLR_I8
cie	FAF=Re:
cierra	dLQF1DR
cierra el	bDVJ<ID
cierra por	XJRI<HX
cierre	A9S@]KT
cimitero	XSXF9K>
cinco	DYQaF>4
cinco días	J7[c9F9
cinema	@aEE>[A
cinq	>DP[ZAM
cioè	Q<^IXK@
circa	P]<[@K@
circolo	KXLGYG:
circular	aAF:9@[
ciro	I>VEUKY
cita	;LB5MBi
citation	OQJHZG@
citizen	CDEEIHc
citizen ⏎	DFEFKIa
citizenship	CJME@Ka
città	FIV[OK=
città di	FIV[OK=
city	VD=@ZEO
city council	iTNE9IF
city of	E<@NfLO
civica	N>FQIIa
civil	<ODUVAY
civile	JPB=0Tb
ck	?^MA^>;
ck ⏎	?^MA^>;
cl	WYQV9DH
clae	RNT?ZB9
clae ⏎	P<QC[FC
claey	SaTG=@<
claim	%C@~.XD
claim .	M]U_/7F
claim :	@:VaBIZ
claim for	2<ao3?W
claim no	RBNW=JT
claim number	@<NO@[_
claim was	F>Kb<EP
claim ¤	A>W^CDW
claim ⏎	MJJi285
claimant	E7IfB<P
claimant :	DDNa>JU
claire	NYJ@@YJ
clas	F_2I49c
clas :	@R?IV>Z
clas c	GIA3<@e
clase	L]6P?SI
clase de	VB:IIXW
class	LXACO?Q
class begin	IAKSaR6
classe	JC9>U:e
classe de	P@HC<Ga
classic	AKW<aF?
clause	RIbQ;G6
clean	L2FZW@V
clean ¤	?BM^aI?
cleaner	^DG=U?<
clear	nJ?2YL2
clear .	[VF@VC9
clear by	l=JP1?=
clear fund	l8E=QD:
clear the	DaM0T9[
clear ⏎	YCHJWI?
clearance	?^VMaW1
clearview	Y5KEKZI
clerk by	a?JDDIR
clerk of	>EJYaGB
click	PGB?8d:
client	VGY9FEY
client .	@XZGXLC
client :	VUO5Z:<
client account	jIL:JJA
client will	X?OMXMB
clienta	U7dI>NS
clienta :	N?aMFNV
cliente	RJ[PWA-
cliente .	_b@F>HF
cliente :	L+ck<C-
cliente ¤	6<GSfFC
clienti ⏎	LCcNFOI
climb	If:6Z78
clinic	AMC*Y3d
clinic ⏎	P]O3W>C
clinique	QLJ9VAO
clinique vétérinaire	LWQCWF8
clio	IBCDKId
cliënt	YRD;IER
clock	^TQW4N1
clos	3EHD[Of
clos .	:IJGw5:
clos balance	DQG4H@b
clos date	a@KH=M[
clos december	ICFaLGQ
clos february	i=J>49O
clos for	8Ib5OXW
clos on	B]W_DG=
clos ⏎	CDJ2eOP
close	daZK):6
close of	bQTR6?5
close on	>gTT:O6
close the	S@BBDC]
close your	9aXA>AK
closure	3^I?K]L
cloth	X6<0KTX
cloud	GDY=H]S
club	aaU.EC6
club .	?VXW?BJ
club de	GYT8a@9
club social	aCQL>LJ
club ⏎	d^9(EE;
clubhouse	WQPT<FJ
cláusula	7^VB=FR
clé	TPOVRA9
clés	LaEB:BV
clínica	hI?7C:I
clínica dental	a9D?KBA
cm	G90d(Ed
cm ⏎	RA6U;7a
cn	8TLaYI=
cn ⏎	:TMPbJ=
co	FW>[QDG
co .	SI?S[U8
co op	M4CaKGO
co ⏎	XaG?>DN
coach	R:1INV[
coal	U8F7G?b
coast	;GFTSQY
coat	QVNL:a8
cobertura	TjCE?B/
cobertura de	X9SQPL@
cobertura queda	a>RNHOK
cobra	WBaS8?G
cobrado	0SD?n@7
cobranza	aCDBXJ:
cobrar	4D>bPb.
cobraremo	GMP;T5V
cobrará	57KeLCS
cobro	RZ@[D7J
cobro en	6dZX6H:
cobro ⏎	ZI=YEKF
coche	^RD<0XP
cochera	KVbI@K:
cod	M=ROMWP
code	SF:L'nN
code :	CM?J4cP
code account	fMMB<GV
code at	ODM@HEc
code de	?9]HXGX
code l	@GMaIKL
code on	MQIE@US
codice	QYLFJZ9
coffee	9CL<ESg
cognome	@aHQAKJ
coin	Q=N@XWJ
col	faA>B?D
col .	cIEJEOF
colaboradora	k>C@DF=
colaboradora .	bAJKIJD
cold	ZEB9=aR
cole	86]_RVE
colegio	f?8,I:]
colegio san	ZGI;UH:
coli	S,?_'UH
colin	BJOJa4X
colle	W3EW64a
colle ⏎	VAD]>AP
collect	B/NMu?M
collect :	:<KSYLa
collect by	CGS[TG=
collect from	NPDYa@<
collect it	>A@VaBZ
collect on	NAO8dEG
collect the	JIMAaVA
collect this	%DTBoH_
collect your	.cKKEBX
collect ¤	aCII_5(
collecte	;8A8I<m
collection	bT7IIF?
collection .	Ca>>Q]9
collection agency	gIOHFN?
collection ⏎	]NC=6@Y
collector	o>KL9B7
collector ⏎	fJMBBK@
college	KQ8g>AK
college ⏎	GG;fH/N
colli	B9?dGCL
collège	O:Q?VDZ
colonia	MR?BVGV
colour	<TRATWL
com	8RC=I[Z
com .	G3GFE]V
combi	>hEFZH7
come	PJGIa:Q
come .	;LOeE<T
come and	>WC,YNT
come back	DWES[T9
come by	a7CX.:[
come da	EYXAUI>
come down	X?PB>@]
come first	<4aG]WP
come home	K=LXY=K
come in	_EJaK0?
come off	XSa1a0"
come on	<;,Q[/k
come out	H7;?oBB
come prima	B>SKGWZ
come sempre	IQa:WA4
come through	B9E[aCQ
come to	eXJ73PH
come with	HLVU5XT
comedor	II7O+8e
comfort	aIGH8ZO
comincia	BO]LFM<
coming	VEa@=IV
coming .	NaNJFKH
coming back	>]Bb;DP
coming to	CO:B^>[
coming up	aL^B;>F
comisión	9PD@NWd
comité	P<XQ8EU
comité de	PC@UEHW
commande	D0Tm.S8
commande du	F9Hj69B
comme	I@RCaEM
comme convenu	T<TR^<<
comme vous	;[59RSY
commenc	9nKFSX+
commenc on	AfTN;L9
commence	[:BD>E[
commencement	AlCEPE)
comment	72OB@<p
commercial	AbLHEHH
commission	=E6m2FX
commitment	LTIXBV;
committee	H/GM;2u
committee ⏎	Q;GY;<Z
common	B]V:a@>
commun	gC>G@JL
communale	iGB?7CL
commune	aQF;C@R
commune de	]P:<G@U
communication	kWAI>F2
communication :	aKMJFNI
community	XI6ZE)Q
community college	^6EU7:S
como muy	aHYL3TB
como no	eW>?;F=
como siempre	6FTGWKZ
como tarde	O8aV;B?
comodato	K>ba=G@
compact	<dUDGE8
compagnia	?WVYQJ>
company ⏎	Q[S4N?K
compare	[>QGCZM
compañía de	MHP9QJ[
compensation	;:Ri2>U
competenze	@EJbGH?
competition	19Ka<=g
complaint	NBZ^RI?
complet	1kI;^HE
complete	0K<BaS_
complete .	;7A@aJa
completion	?SMZ+ZP
completion .	JJOL;_B
completo	Y;L=MCZ
completo ¤	YGM>QEF
compliance	T=J^GC=
composition	b<FEIDO
compra	OZ6Z)]0
compra :	CdDH@H?
comprende	@RV[EM@
comprensivo	VO@=8Ba
compresa	bABUADK
compreso	NUI=R>T
compri	VP<:6YU
compri .	XMK>:;Y
comprise	aM==PAO
comprobante	JS=SVGC
compromiso	TX5TGZ>
compt	aM9P9AS
compte	<+E]c4]
compte .	LKMaPC6
compte :	MDRFaH@
compte de	_?B<ZE8
compte le	<2IiY?'
compte n	IGLC@M_
compte présente	aLGF<LX
compte se	=DE>eKG
compter de	hGLG?LF
compteur	[=C:IJ^
comptez	>XJYLEM
comptoir	nPPB2>9
compton	bFF?<KW
computer	BVB6dS@
computer generat	=YOIbH8
comunale	KG;6R>d
comune	LX/EWOO
comune di	PX3GZ8K
comunica	?AfCUGN
comunicación	a[ND<L4
comunicamo	ESEd7GK
comunicamo que	JNJe7HC
comunicar	G:bLENR
comunicarlo	<?mMGNC
comunidad	VDH/M<a
comunidad .	dHNJBNA
comunidad de	^KJ8N@P
comunque	[EaI<H=
común	S[FJUL;
con addebito	CEKIaNF
con bonifico	W=CSQHC
con calma	>[]HCM>
con cargo	56gHcH=
con dos	S=bMDNG
con días	NHbD8GG
con efecto	>BKZHWW
con el	XaNCV7*
con este	aTIFKL?
con fecha	a>MZ;N=
con i	P[M:2EV
con il	cWJF/>Q
con la	FEbOXB@
con le	PBbMENF
con lettera	I@dPMPL
con lo	aZEH;L=
con los	IRXF<FU
con nosotro	IIPS[E9
con preavviso	PBlM?M>
con raccomandata	D;iNELD
con reducción	kEJF>KD
con scadenza	?;IU]MY
con su	E-K_1Aa
con tarjeta	L6:OiC0
con todo	SSRKPN@
con un	LGON9Na
con una	Q-aAIHX
con valuta	7:@^UHY
concedida	=b=^=DH
concepto	a862EGc
concepto :	QCAAaL?
concern	94WUWL_
concern ⏎	D;NIGNi
concerne	K5WDaGK
concerne :	R9SFXJP
concert	P@REM.a
concession	ScLBIB6
concessione	<fBBRG:
conclud	7qJBEF0
conclude	<cOC=FC
conclude il	=dJD?FE
concluye	;M]JVN<
concluye el	<S^KGN=
condicion	7MZADP^
condicion particular	>aVLFJI
condition	;Hg9:Ia
condition .	>CaMJWN
condition :	CbULIMB
condition de	XBaO?NK
condizioni	SAiBADN
condomini	9@NGcKL
condominiali	MDLDaK@
condominio	a/F-[8L
condominio le	aANF;HO
condominio via	K6I5_?V
condominium	fBH4TCG
conducir	AeDECG;
conductor	HY@AaU@
conduire	EaBHLY=
conduit	aHCCPO<
conduttore	DfCJAL<
conference	DD@QVGZ
conferma	4;D^XVI
confermiamo	9[QBT@N
confidential	=gMC3_9
confidential ⏎	NfPJ9G;
confirm	,A=TjLQ
confirm that	1JLMf=H
confirm your	3NGUPaI
confirm ⏎	9RF]b=5
confirmamo que	E<ZEUMZ
confirmation	7C5?b8d
confirmation of	;QGEaJM
confirmation ⏎	@5AI_>_
conforme	HSGV?D[
conformément	Q=eMGNA
conformément à	P@cMGNC
confort	DBaJULG
congratulation	3(9iUEZ
congratulation !	19F_SRU
conguaglio	PGFd1G@
congé	;MaaE@?
congé donné	?OfHGI;
connection	aQ?8]5?
conocimiento	?PRLZNI
consegna	>CAfGa;
consegnato	S:?O_B:
conseil	E@9CUEc
consent	N[?J<A[
conservancy	RLMBZJ=
conservancy charg	RLMBZJ=
conservare	>ZCHOI]
conservatory	UAA@N]<
conserver	APaRX@K
conservez	;NHKaHO
conservé	ZTGT?KC
consider	Ua>GMI;
consideración	SUKY<M<
consideración :	SUKY<M<
consideration	88LF@=q
consommation	_:XSDH=
consommation ¤	SMJaBLI
consorcio	[YD>ND<
consorzio	eGLD@JD
consorzio di	eGLD@JD
consta	mGIA:MB
constabulary	PTHE?HV
constancia	E_C;aA;
constaté	SDEG[C>
constaté le	SDEG[C>
consular	RKAJR8T
consular section	X3E4V:]
consult	PaJW<I=
consulta	?8XFVKX
consultant	?YLVBKO
consultation	R6>ZL@P
consultation ¤	KIMB_H@
consultation ⏎	=HN[KKW
consumer	gCUGFD8
consumi	E4EQaDX
consumo	b6Y=MG9
consumption	bALTHJ<
contact	9ICEa[Q
contact lens	=dDHE?N
contado	JXJa?IC
contador	?FEZMG_
container	]Q@;2>_
contamo	DTWZGJ=
contant	PQ;4aU+
contanti	N1H<i>0
contatore	a365;;l
contatori	<?OJFJc
conteggio	cGIV4J;
content	NOiRF?%
content cover	K<[]TK9
content ¤	E_@DRIH
contest	LAKH@H^
contestation	@CDDfG@
contester	^A?ZQJ7
conti	X?C8;^9
conti ⏎	aJHCLB@
continu	IDc>ZEI
continu for	L;eLEK>
continua	=LbXBGC
continuar	@MXMWLE
continuare	;hFJHH@
continue	7Tn:OQ"
continue .	A<aIXF<
continuer	Ab??HIa
continuou	NO^E>EK
conto	D"GXg1T
conto .	BDbZ;J?
conto al	<EE<RJ]
conto del	pFD>2DB
conto di	?HJ?cJT
conto entro	<IGg5JB
conto il	6MSGhJ:
conto ⏎	9FZNXIV
contract	KU^I>8O
contract .	V_PD9V5
contract :	S8^U?L?
contract eindigt	DLiLHM:
contract ends	:BjI@CM
contract is	=dPAFCK
contract loopt	=bPAGK>
contract no	FX[KCJ=
contract price	g_<E:==
contract runs	D0[L^I]
contract with	;YLN9GZ
contract ⏎	LOZV:C?
contractor	c>QQ=EH
contraente	=Z]F>D;
contraente :	@[XGAE@
contrario	a?]8?HJ
contrario con	J:gMJOI
contrario se	E<]JKLY
contrassegno	?ZQF<JT
contrat	SPZBP<?
contrat .	TKaK@LA
contrat :	A@]JZH:
contrat arrive	@CWJBMY
contrat d'entretien	CPaMGM@
contrat de	ReKD@G6
contrat est	L>ZJZLA
contrat habitation	EXTC4JU
contrat n	?HXaELE
contrat qui	ICfOJMA
contrat sera	aBVH=LH
contrato	N^RB*>Y
contrato :	L>VJUMT
contrato de	5lR:*BP
contrato se	K>aFFIS
contrato vence	HGaOLOB
contrato ⏎	LUCZ@JR
contratto	OYY;I?E
contratto di	E_bD5I4
contratto scade	Q<YNSOJ
contratto si	O0mLBMA
contratto termina	IAWK]L?
contratto è	LSQJ@KP
contrattuali	GJaOLOJ
contre	WeI4M=0
contribuente	U@F_IJ<
contributi	L7<a9<Z
contributi ⏎	/>Hb<AY
contributie	hFE4N<?
contributie van	eE?@SJB
contribution	R:GNUFS
contribution ¤	K=D7W;^
contributo	W<OQVC6
contribuyente	aADPJD6
contro	J[GY5BD
control	2YLO_W<
control room	;HGEfJ=
controle	Y9;H4=a
controllo	YHHHA8Y
contrôle	Nc3C9>N
contrôle des	;P>ALC[
contrôle technique	=aGCCBR
convenience	bKNEHKF
conveniencia	cZCNAPI
convention	JGTKS^>
convenu	SINPa:9
convert	2^X?UDW
conviction	K9MJ^KZ
convient	ABREFa?
convocazione	S:BD>Gd
cook	IEFH@Ga
cool	=NMCIDa
coolabah	]>HC;F_
cooperative	aMM9NM<
cooperative ⏎	aMM9NM<
coopérative	S<OF7@a
copertura	>bWCIO3
copi	OO7]AMN
copia	PQC2^Q=
copia di	bIGO7HI
copia per	<OJAfH=
copie	6NH>YDi
copier	BS[K@JM
copper	?]<6X6N
copperfield	BT]SQ>H
copperline	:CXISLa
copre	JVID^F9
copropriété	XE>U;IW
copy	"<CAgJr
copy for	7OJ=^I_
copy of	.=WWT=f
copy to	B?MJ?Ke
copy ⏎	<dMGeL4
cordial	8JXXZJF
cordial saludo	>NSZYJ7
cordial ⏎	<BZKRNW
cordiale	>MWIBLX
cordiale saluto	>MWIBLX
cordialement	B]]G:J>
cordialement ⏎	EXaI>L?
cork	]EO4V^6
corn	U=XU4XG
corn exchange	Y8G;=aV
corner	CW?OZAG
coro	S>NVLCN
corolla	DQALCLa
corona	hGHD;KB
corp	RIN?^GG
corporate	dNH?WB6
corporation	cIVR=C6
corporation ⏎	bNYGBJ;
corre	]:XFOLC
correct	BNT;<Ld
corrente	25]LaHG
correo	COaK:W=
correo de	]@^FFN=
correo del	=KZJJLP
corresponde	B?CgLI<
corrido	IDH_=NR
corriente	EWE?CA]
corsa	6M::R@a
corso	FQZOZB<
corso :	5aPAYH9
corso di	I3P6f>N
corso finisce	@N^JGNF
corte	d?:8HFX
corte a	cMNL<MJ
cortesia	eFIO5FG
cortile	R7HG^FO
corve	AfFA=G?
corve garage	AfFA=G?
cosa	DYV>OAO
cose	<X[JFM@
cost	eWGAC6N
cost .	?TA8aQS
cost :	KcCEME8
cost and	VQTJVG=
cost noth	?VDIEAa
cost of	S3Be2PD
cost you	LZR>UT;
cost ¤	bIO,H4V
coste	@TcIIK>
costi	M9LNSIX
costituzione	aNDNJON
costituzione in	aNDNJON
costo	:NS=HX[
costo .	MLHDRFa
costume	n8B961M
così	W=S?LQU
cotisation	^1FOX?A
cotisation :	@FXIGK[
cotisation de	_KR?ID@
cotisation ⏎	BAJfREC
cottag	Z=[ZCV:
cottage	_M5NMHG
cottage ⏎	UOAE=KX
couch	=bJHEV8
coucou	aLXA;C=
cough	fNF<8;J
cough up	m;B>?A;
could	p;5)"mF
could be	aWK?GQE
could have	K>>EBeH
could not	.IFL@hW
could start	8@KEAfS
could you	~H8%'0E
couldn't	nL=;.?9
council	TaC7R8Y
council of	PbIGAJC
council tax	g?C8O>M
council ⏎	Ma@FO<V
council's	]]HBHD;
count	dB?.*Ii
count .	ZQF>?BX
counter	c2OMR/K
counter .	>JDTTD[
country	SQ:;.WX
county	KS5FV;_
county council	OS@I7F[
county court	VAC6JZQ
county of	@9LEYHc
county tax	aMNGHKL
county treasurer	UIIUOI>
county ⏎	ONMR9BZ
coup	GPUa@F<
coup de	;SYaAG>
coupon	S.936y8
coupon à	FB@FCU_
coupure	K<HCJFc
coupure d'eau	=CIHKJc
coupée	G?Q?3Ai
coupée le	VGGB9H_
cour	KZhI8H;
cour .	PXK[9C3
cour :	_MXD?LC
cour de	7VhD:CP
cour jusqu'au	GXMJXK;
courant	V8L6I@[
courier	26I2eaM
courier ⏎	>U@@J]O
couronne	aAE3QG<
courriel	O>kMEL<
courrier	D>QPYLT
cours	VLP7<aN
course	LM45NGa
course .	VKF==B_
course fee	PDI;QAW
court	J<TUX:Q
court .	aNIX9B?
court :	]>KDBKS
court at	^4D=.6f
court jusqu'au	E:iaAD+
court of	H?JFUH_
court on	<:FH>Hl
court ⏎	ET5NNAa
courtesy	=G]>VTN
courthouse	CFMDIJa
couvert	V[LD:U;
couverture	[a@@NC6
cove	P@K@YFR
cover	GgS7[6@
cover .	_BV8U;L
cover :	4v4=JC;
cover by	F:J<cHP
cover ends	4sLN"8L
cover for	^WQBU>"
cover from	CIEKIHa
cover has	@ICEiD4
cover if	b@RE@KB
cover is	_JMEXJ1
cover it	X<A<[CR
cover on	=aYYKI@
cover runs	W@NKAF^
cover start	7cOHSI7
cover stop	_Z:L8H@
cover the	@;M<ZKb
cover this	;GK<hLE
cover to	A^VJFI<
cover until	;TSEdH=
cover will	=ZQFZK=
cover you	[RM?=CT
cover ⏎	RTMXDM?
coverage	;q6IM:;
covid	=:MJFFk
cowork	OZOIUK6
coût	WQEA?;a
coûte	a<6CCY]
coûte ¤	a>;DD[T
cp	bMP7HNN
cr	6CIb^FC
cr ⏎	<GK_ZHE
cra	Q@:]aK=
crack	Z-GXT@V
crat	=:aB@D[
cream	_9G8Y8E
credit	1];R^IL
credit .	CNG5LTa
credit balance	1JMUgKL
credit card	f<NGDX9
credit note	-eH:e73
credit of	.hCDR<N
credit on	20ZbNTJ
credit to	A*@k[8A
credit union	RPK(@Pf
credit ¤	N7GT@G]
credit ⏎	7[L?h9>
crediti	QIA?TKV
creditnota	D@Gj5C?
credito	<4Cu;?E
credito ⏎	:GJ_4J[
creditore	dKJHDKD
creek	UG@HUMO
crema	J>TCTYK
cres	R@H=]HH
crest	P>WY@C[
crete	sTNH/L@
crew	K[X4R:J
criminal	U@NNKLa
croisé	NDGKaKD
cros	QaE)B7Y
cross	=J;9qPD
cross with	EFD@jB;
crown	YA</KUZ
crown court	?>HFHCh
crown porcelain	MFLL@J_
cruis	OFK@<aO
cruise	Y?T=6eB
crèche	R:;>]:S
crèche les	N>@=aBT
crédit	2L6[ORW
crédit ⏎	?DKAULa
crédito	@9N[YGQ
cs	@RLA:bN
ct	A]J7YNG
ct ⏎	GCTI[[5
cu	a^@H@H?
cualquiera	jX=A>J:
cualquiera de	f@ICGLB
cuando	I[=PZGL
cuando quiera	R[<LBN[
cuatro	LNDHaIM
cubierta	1aW@UC6
cubre	WeJ;B?4
cucina	0HY:dWI
cuenta	H;BVb=P
cuenta .	PO;^HW4
cuenta :	CWLFaJ<
cuenta de	[,>VQ>J
cuenta del	gFG=GL?
cuenta el	K/OLaD1
cuenta que	[HB]:N>
cuenta ⏎	N64LLFb
cuento	;9^ZAKQ
cuesta	^_3;5a8
cuesta ¤	aW:?9a=
cugino	R7IAYBV
cui	QZFY<JE
cuisine	9VGJR^=
cum	>MHFYLQ
cumple	9ZaG?IF
cuota	b6U;PAK
cuota .	:;BIVA]
cuota :	aJJ=MA>
cuota a	L@LJDK_
cuota anual	L@dHPF8
cuota de	o08-PO&
cuota del	j@Y;?J8
cuota ¤	BQU=_F@
cuota ⏎	e@FLFKA
cura	YUKD=IU
cure	DLDOLMa
current	E[aQA7F
current account	,2Ue+=c
current charg	aMM8LM>
current term	6ZaEAH/
currently	@[NXEDM
curso	GhS:BC8
curso :	<dLCFJ>
cursu	Y5Q;ORQ
curtain	<MV<FTT
custom	K?H3HZ_
custom ⏎	OGJ;1Ed
customer	:OODIgV
customer :	4HRRP>d
customer care	6PMb7^>
customer no	kIOM8O?
customer reference	2<K^9Ke
customer service	A<JBIId
customer your	D_A8N_4
customer ⏎	CXJ-PNZ
cut off	fH?b-4H
cx	YUMOHI@
cycle	;Y9Ve?0
cylinder	V:IIV>O
cédula	QPMaCJ<
código	aBP=0>_
código de	bRFH=LP
cómo	KCRHcG8
côté	AOW[3BS
cœur	BDUHaKP
d	FV=;TNZ
d .	Pa5J_J8
d c	R>VKAL]
d d	KFO>VGY
d o	D5KIFKf
d ª	ZTFI@ZH
d ⏎	>PF*O^Z
d'accordo	7[YTU=5
d'allocation	Q@DX4BY
d'année	V4]V=HL
d'année en	[>]LFL;
d'assurance	IiFI1NG
d'assurance scolaire	FbJJIKB
d'avance	:T_C[E7
d'eau	?>AEQGg
d'effet	=][JAJ@
d'entretien	OKaLEL=
d'entretien chaudière	GKaNGME
d'envoi	YEBD@a>
d'escompte	hII?9@E
d'essai	PYKE=a7
d'expiration	EeLLCK>
d'habitation	bDH;1CZ
d'habitude	[@QHYK>
d'hiver	C1i<KUV
d'hiver ⏎	L:_ECH]
d'honorair	R4@AXVN
d'ici	_>TJ"=c
d'ici au	mMWJ(B9
d'ici le	X,]?"Jd
d'ici là	1M4Y6<h
d'identità	JX8?^FF
d'identité	=K;a?6T
d'impôt	>CI8KCh
d'office	+eYGKFB
d'un	NZXBPV(
d'un an	D[WBMT7
d'une	<;H=McW
d'échéance	gQXH8E3
d'échéance ⏎	bOQI>G8
d'électricité	EM>PaIR
d'être	DXSC^E9
d'œuvre	[XFDHS;
da	DMFO][?
da .	aD8NSDX
da :	2IMKfV?
da a	2NSC[^3
da euro	BLAA[_;
da inviare	A@aKEaE
da ist	LPR_@I@
da lei	8ZMYJ>S
da lunedì	;PeLCLF
da nino	TLQT3=O
da noi	GU?YISW
da pagare	c1KME>G
da parte	:[9QYHS
da sie	QaIVAI;
da sola	DRZIWG:
da solo	E_RAOB3
da sé	;RcK>L@
da versare	X=BLY?4
da ¤	<SXC>^H
daar	JJO@]GM
daar niet	9X;KWKa
daarna	IZWXO72
daarna een	NVUL@NI
daarna gaat	eJP[5?3
daarna niet	:f@G8FV
daarom	dXG;1W7
daarvan	cB]I9MB
daarvoor	JUVITL<
dabei	TO^=U@+
dabei .	?RfJFL8
dach	lGG4?J>
dad	GSAP^5I
dadurch	]9BS:JU
dafür	PUY[-H@
dag	NLR-KGX
dag .	AEA=RAe
dag nadat	eHFLENJ
dag om	L8dH:HB
dagen	VLY[?L7
dagen .	MN^PIV1
dagen na	aRAWBJ>
dagen op	BC]TXM@
dagen vooraf	;?bMZMA
dagen ⏎	97aYVG@
dagteken	a=?WMC<
dagteken januari	fHE7LGF
dagteken ⏎	bLKGCJL
dahin	fOD@WF+
dai	C_A8R=Q
daily	lbEG87+
dak	86?Z:bS
dal .	XTWI=MA
dal :	aSKI?FO
dal al	dM@B@1[
dal aprile	CJJD@Ia
dal dicembre	H>YH]K?
dal febbraio	/XTXKKR
dal gennaio	;[FF=cQ
dal marzo	V^KE57S
dal suo	5<K4mF;
dal tuo	<P][=G<
dal ⏎	5WJSPUP
dale	XK=WCVA
dalen	FH=@AV^
dall	H@FDYKY
dall'app	eIMI<LC
dalla	^C_7>>V
dalla scadenza	aISN@NM
dalle	AGF4(Xm
dalle alle	JNF>7:f
dalle ore	J]=H@LZ
damage	A[LeM?=
damit	&QV:hUI
damit ist	<=TAcJD
damit sie	U^AIOL=
damo	QW2b9F7
dan	gaV0"?P
dan ?	D[PKJG?
dan bent	M^SK@K>
dan blijft	E1hJDZ?
dan de	@YMJOa>
dan een	Cd=XVI@
dan gaat	Z]=KFN@
dan komt	g>CI>JB
dan krijgt	>QPAPH[
dan kunt	]>SFHKR
dan moet	M:^JBY>
dan niet	J_>C:Ea
dan op	VaIG9L7
dan stopt	cT7DTG@
dan uiterlijk	B5hABER
dan wordt	b=]D>M:
danach	B^c3F?<
danach ist	6[J?aD2
danach können	PFaKSI9
danach verlängert	O7JLFL]
danach verlängerung	F<dNLMJ
danach wird	X]O<>@:
daniel	TP:RNVB
daniel t	P9JWQFX
daniel ⏎	VQHJLX=
dank	QN@;SJU
dank !	f9Y@AD;
dank .	SPBERX9
dank für	T<BOBD_
dank u	@WFDdL=
dank voor	>aEK?JT
danke	PWF,U0T
danke !	B>5CeEY
danke für	?LV9O<_
danken	ZaC?RH>
dankend	JB?0i?6
dankend erhalten	JFB5fA9
dann	Eah7<V)
dann noch	[YJKGL?
dann zu	aONMCNM
danni	S>PUUL=
dans	O?SIKPU
dans la	NOST0RM
dans le	X6JPQ@U
dans les	^4IN_O;
dans votre	5Ia=;VY
dar	WKSH:JT
daran	a9aF:L?
darauf	FgEW>J0
dare	WA>H>L_
daremo	j;B<=H=
darf	PQ=>YIQ
darin	5EE[hJ@
dark	8iFF?AN
darren	>CKGWa@
darse	I:bIWK;
darse de	I;_JWK<
das erste	I8cE>HS
das geld	c<0dP;"
das grab	=aBD;LY
das guthaben	A=Cb9FW
das ist	ZMMDVK9
das jahr	QI>HW@S
das konto	b==_8H5
das mietverhältni	OcN<EJ5
das neue	=BdKELW
das nicht	L.i=NCN
das nutzungsrecht	PMC@XJR
das nächste	K5gVCG3
das probeabo	D:TIEXV
dass	HQSTS3C
dass es	=a;FAEX
dass ihr	RL=QSCQ
dass sie	TTZ6J>F
dat	LKaAYL;
dat er	8=XG]MX
dat het	_BU>OLB
dat is	RM]JJK?
dat je	SHANZ@D
dat kan	A<a@OaF
dat niet	]9aA:GS
dat op	];aD;G>
dat u	bQSS=B=
data	7CESYQ]
data :	NCVM,Ib
data de	fE@C7ET
data di	FbPELK=
data ⏎	Q9JYLFP
date .	8XG7daF
date :	HMEEKEh
date amount	b7GZCE/
date and	WJEFG=]
date by	kBGC<K<
date d'envoi	hHEHCKC
date d'expiration	EeLLCK>
date d'échéance	XYLOEJ@
date dec	IBM<aF>
date december	YaDUPB-
date description	HHL;TM[
date du	8Q8V_S>
date due	jDGA.FR
date et	@TEKI^D
date february	ZF[H9HV
date for	jQP,"1V
date is	EJG38@j
date issu	;TJ>WFR
date jan	AEERaDQ
date january	)ZMs[AA
date limite	aN]2CL1
date march	ZSDJ?LP
date of	D]G?FA_
date on	RH2>KEa
date to	gCIJAM>
date transaction	EIMD8Ng
date with	aFMIFLC
date without	g@HH@I?
dated	:>DGn5a
dated december	6PHG[Ja
dated february	SOFX?@Q
dated january	9DM9lGQ
daten	A7DIVd9
dati	9?O^[JQ
dato	:[R]6CG
datum	LALHb8J
datum :	2SSLdGR
datum januari	?I>K]MZ
datum splatnosti	^8<3Y=/
datum vystavení	r<?7#@6
datum ⏎	C7@VbFQ
dauer	>WC8:;a
dauerauftrag	U:H<RGY
dauert	9ZMCVIP
daughter	WO<RI4U
daughter funeral	fEL?FIC
dave	]IUIAH@
davide	@ZF8PT[
davide ⏎	MRPE<H[
davon	ISSLYI<
dawn	V7EHJIf
day	K]=?:X]
day .	DOR[C<[
day :	KI8]:XL
day after	U]JA@=K
day and	UT<J0N[
day before	ZLN:^89
day feb	X@HK?ZO
day february	U[KIDZ6
day for	]I<2JRM
day is	aWR35JL
day january	75NI=Tj
day march	MKFAN<]
day notice	V8KMHNa
day of	(]1PTM^
day to	a>fB%OK
day will	XXKJ?ET
day with	7UO=OHW
day you	Ba;P>=W
day ⏎	V9<70Mc
days	aL_?GJB
days .	OFa6bS?
days :	YWD?GFI
days after	VGX@HHR
days ahead	eIaB;D;
days and	OVYX4LA
days before	G=mBb>.
days beforehand	<8_JgL9
days for	MAAHJEa
days from	eOY93P<
days i	Z@HDNVA
days in	P^bA8J1
days late	[@ABADZ
days later	KX?V^H:
days left	=nV>292
days notice	Q4bFKFM
days of	PDZRFb.
days prior	Y:aGBL?
days so	f8IA>?[
days that	Vg=S:A3
days written	A4XNIMa
days ¤	PDLUWF?
days ⏎	9MTO^[E
dayton	NB]@OCO
dayton oh	];TKGMZ
dazu	AAJU9aR
daño	7ZQa>D=
dd	RRJ[7IK
de	KX@JMEb
de .	=[PMLKQ
de :	A>ZLaKE
de ;	]8a>;HR
de a	?OaZ,>X
de aanslag	@FK?fKD
de abajo	gJDJ@MI
de abril	K[ODB>U
de acuerdo	ABXE_L@
de agosto	QRUMRN?
de agua	P@JPSGP
de ahorro	?[=Z/BY
de al	VaI9D<F
de ans	W>@DEYW
de anticipación	MPcH=I7
de app	VJPRMU3
de apremio	bGHJDLH
de arrendamiento	?^UKDL9
de arriendo	AaUIDNA
de años	LYAE@^H
de baja	b>I7^K8
de balie	aa@?3EI
de barra	aJGMHNK
de base	;IS^VNF
de basura	Z@FERKF
de beste	9UXJELQ
de betal	fLIE6JJ
de bewoner	F8CFVZZ
de bien	jC>V1J=
de boer	BSNW?FX
de boete	JEF=cD=
de bon	a7AaR;6
de bus	KRR<M<U
de c	AJL=ZJa
de cada	YDE]@O@
de caisse	EbGGEFD
de caja	1CC=lHP
de caldera	@@aKYKD
de cargo	6GJYYMV
de ce	U9DC;d:
de cette	eFR@ALK
de chf	L>aHSJQ
de cinco	AaBS9EM
de clas	a=CGDHZ
de cliente	hFGB>LF
de cobertura	=aPIPJG
de cobranza	eGHIDNG
de cobro	Y=BSYH8
de comedor	QXF]<H6
de compte	SAD:DHb
de conducir	BdFEEH<
de contrato	=WNZDKN
de contravention	fHFJGEB
de contributie	j@;>OH?
de conveniencia	cZCNAPI
de corte	dKFFML>
de crédito	G?SaKL=
de cuenta	D1I59Gq
de d	N?JGYLS
de dag	XVGI7LV
de de	T/:Y[FV
de deceso	<RYKaNI
de denuncia	gCIGCKA
de derde	aKKOFOJ
de descuento	aJPJDLH
de deur	>XHMBMZ
de deurwaarder	aCBFTMC
de deux	NGbT<GM
de devolución	Z=<HDI]
de diciembre	JAJa^9L
de dos	;@gMUOE
de décembre	_BIIZ=*
de días	aaS;/R1
de e	GU9Q0<Z
de einddatum	;;aNZNJ
de emisión	^=GE3M_
de en	^KRN8GM
de esa	DdEIGKA
de ese	R9VLXKG
de esta	aUFIFO@
de euro	Qa>AZ</
de expensa	dDKF9HS
de f	^JFLPL@
de factuur	Z;NZHH8
de febrero	IPP9@aU
de fil	;SYaAG>
de fin	HPO^9IP
de fond	]HEUJH9
de février	NSR>YF@
de garantie	IiOT)R/
de garantía	QaBBJT7
de gas	Y=OF>J_
de gelegenheid	aJKMGOK
de gouden	HaBP@ID
de h	FJ8:2ag
de haven	a]9B7?P
de heer	Z[>=FHS
de hogar	RaMX8D7
de huurprij	A>bKEMR
de invierno	8@EC>Ck
de janvier	fGF6N>F
de jour	Q=ZLEVB
de julio	LGM=OC^
de junio	EWZJE>M
de justice	a=C>]F8
de kaart	SRaJBJ>
de kerk	HB:@WZS
de kosten	aDPK>MR
de krant	>[KDYGA
de l'année	^7J9<WQ
de l'enfant	dEFH?FL
de l'étude	bGF;VHB
de la	aCQHI=V
de laatste	0_>:O?d
de las	P2d=YGF
de le	K_BY<I=
de lectura	TYM[5HO
de linde	[M=O<E^
de livraison	:7Gk98I
de lo	XKO9;JY
de location	9_UJFJ=
de looptijd	@T]JCMA
de lopende	HEbNKOG
de los	Z9PZCME
de loyer	6>R?jJD
de m	IBD4WWU
de ma	a=IKFKY
de mantenimiento	b8]D;J;
de marzo	PGN<K4e
de mayo	NGa=NBU
de me	gDFQ5D=
de mese	KL_K>MF
de mme	B<CUNEa
de moin	R]NKOM?
de musique	YG]DDK?
de más	_?LU<VH
de naissance	UaLHIM<
de ne	5?US_JO
de nieuwe	GW[;WDE
de no	R'aKM=W
de nos	P?IFAM_
de nota	]=[QHJ8
de notre	OK<A]JS
de nous	gPXS*F1
de novembre	cJ=>HI;
de noviembre	bK:BVAI
de noël	;RVGXLR
de nuevo	RYABXE=
de nuit	TGGN?KZ
de o	b=R?@>;
de obra	YY:6M7U
de octubre	QKIS<Ka
de overeenkomst	DWaLJM=
de pago	N2GPh==
de paie	.BGs5H8
de paiement	c2GWK@2
de paix	[KHMUM@
de payer	bJKJAKE
de pension	0<7iNAO
de permanencia	?SJVMKW
de personn	cDCFBVG
de piano	cPADOH:
de plein	HaJFMJ>
de plus	=3aO<[Q
de poli	eMCKBMB
de por	IUEGaJ<
de preaviso	ST;KZMS
de prij	PVNKYE9
de printemp	FWWB?GS
de propietario	W9N;SBU
de prueba	DIS<Wa0
de prélèvement	H=L@aGA
de que	mCHHGD?
de quoi	VBND@G[
de rechter	_IIX:K<
de reconduction	=UKJ_J9
de reken	Z5FQWE3
de renovación	>HcJCLB
de reserva	aEIESI<
de retard	kKE@<MH
de retraite	<=El9D;
de régler	aOOLDNM
de régularisation	?KJdDME
de résiliation	@Ej@VE&
de rôle	aKKHFKH
de saint	ISC7Y?W
de salario	:DJh;G?
de salud	H;IA7Fk
de san	Y3:VI7V
de santé	>U@EQaO
de se	OFKKaN?
de seguridad	a?@F]NE
de seguro	4YC;YbH
de septiembre	NaN@<FO
de service	FDNF@V]
de servicio	CVN@NLZ
de siempre	QMJT[G.
de siniestro	@WG_GJA
de six	@8lKGM<
de sleutel	@bFICJP
de smedt	LQRa=I?
de socio	QaWK;M:
de soin	gSAN0D7
de sport	CWRMI[>
de stationnement	I[=9N7S
de stemvork	>VXMYK=
de stroom	a[?A6HF
de su	L3RGb9U
de séjour	=eISVB.
de série	FaSLGHG
de taxe	aHF=NJ;
de todo	aNJIFNF
de transport	BaAEDGK
de tres	PCaNPND
de troi	U>_^@A6
de tu	A_GHVW=
de tweede	NEBFbN?
de un	[BOMQV8
de una	IVNY@KL
de uso	WVJF;MP
de usted	W:MSSNP
de vacacion	P=W>aBK
de validité	GbHIHJB
de vencimiento	VZG;KE7
de vente	ZFKT@LE
de verano	D@OJYWT
de versement	SRR;aI8
de verser	l?EC5G<
de verzeker	BO]E=KV
de viaje	:hFD@CB
de villa	MY@?aJ=
de volgende	Q4fAAW2
de vos	Q?VOAJW
de votre	=FRKZQO
de vous	:S]>OCS
de wachtlijst	a9@IUDM
de wit	MXDZ46P
de witte	=JVKZHP
de y	AXE:[QR
de ¤	M6VYXZ&
de ⏎	KUHWQ:K
dead	Wf:6F:<
deadline	>%T%Y^V
deadline :	M8M:2WZ
deal	+U4M#wB
dealer	8[J@6G[
dear customer	HaP'JZF
dear declan	^XDB9DJ
dear dr	9XXh:E>
dear famili	V5@AE@a
dear friend	]?=5Ta@
dear margaret	aEGNSD4
dear mdm	DTJU9?Z
dear member	Z4SC_;G
dear miss	,R._NG_
dear mr	Io:MI;L
dear mrs	G^Y]U02
dear ms	Cb<QR2P
dear neighbour	Y/B87lB
dear noreen	eN?CBCK
dear oluwaseun	a?FCGPT
dear owner	NQO;eF7
dear parent	]=MPW4F
dear policyholder	V>LUTNH
dear reader	-Na<[MD
dear resident	I:GRCXa
dear sir	T<UI8b<
dear tenant	~CG8-=H
deb	FH[EaG6
debe	bBS:CSN
debe ¤	bDG:=CS
deberá	c[N<AI4
debit	'EO"~8:
debit .	BaF5[O@
debit :	<DLAjI<
debit card	5]>B:@^
debit credit	JII@]OP
debit date	?HNCiN>
debit for	:FX;]LW
debit from	?=K>kI9
debit is	?DRFdH@
debit of	j6J=HC<
debit on	5NN5r@8
debit order	'<W=wD3
debit so	POCE]L4
debit the	:TR=hL8
debit ⏎	*O]Ue97
debito	aW1-M?I
debt	~><,F0"
dec	R,4TaHR
dec .	P13[a*T
dec :	G9J2W;d
dec ?	mEJ>;<>
dec and	D6I5gY5
dec dec	C=AYaAG
dec is	]DM<YB6
dec to	Z@D:[9T
dec ¤	]9@=^9%
dec ⏎	GJ9WJYL
deccan	PXE:>D]
deceas	L<Ka?EF
december	T;9cFK[
december !	N?CP:Ra
december .	^.8hBLJ
december :	Q/BOQ;[
december ;	f>DR8AB
december ?	lDJ<8=;
december and	a&LJKPS
december at	4JLYDO]
december december	IDIZ7D]
december en	aHBKHOI
december for	[CIG5[V
december has	<CI?fNW
december in	S;F6R=a
december is	>;CO^Ga
december or	=6Bf<8a
december so	q-JEJ3+
december t	K<Kb<@<
december to	AJFbCEV
december tot	ACGDeGB
december was	3WIeSD<
december with	EdG0V?E
december ¤	QF8@Q-c
december ⏎	@RLTKJ[
deceso	:Q^JaNG
decid	8TD<XWQ
decide	ZY;DHIU
decir	ELbE@HI
decision	6<CaP:d
deckung	Da@9_B-
declan	dXNF97G
declan ⏎	YYVE:JC
declar	SHJV=DP
declaración	E2UVQAX
declaración de	>4V?ZI]
declaration	EaKCCJP
declin	dLF?:W<
decorrenza	GcVQ5D2
decorrenza :	=aUKIKB
decorrenza ⏎	TVGU>I=
decorso	dZDI?N9
decreto	YIGI>MV
decreto ingiuntivo	dJHLAMG
deduct	#;SIb<g
deduct ¤	CGLBaHQ
deduct ⏎	EAKHAKd
deductible	Bd@^HF7
deductible ¤	>fBY>M;
deduction	;0Qkc:+
deduction ⏎	H?GaVF>
deed	J0C7_<g
deed ⏎	;:NH@Fn
deel	^9U[4=;
default	w=B94D6
defaulter	h;JADK;
defendant	Z9GHU@P
defendant :	V?I?QHV
defunto	_TGE>H@
defunto :	aUIFAH@
degli	=;RA=Hg
degree	M>LHGFd
dei	EH9NN1i
dei mille	^KOB7EV
dein	I9e@]80
deine	DJESO7b
deinen	@<<9Z>f
deja	GZJF>KY
dejarlo	<+iLILU
deje	QZYC<IC
dekk	SXUF9G?
del	AIDaMHa
del %	u2U:C?5
del .	Y+UaD5I
del :	XYX=LG<
del al	QN=j3OA
del ascensor	M:P;bIF
del borgo	X?>X8BR
del campo	aQMJ;I?
del cliente	7VaUQI;
del colle	D<C[?:c
del condominio	VCD9aD;
del contrato	O7ULVNT
del contratto	P?]KPKE
del de	E=ME>ab
del dicembre	>ERNd=L
del edificio	bESN;OF
del febbraio	;NE@:^a
del gennaio	%EEXkNH
del litoral	Q_?N3@H
del marzo	IPYMEM?
del maule	?CG>]I]
del mes	e?IB<LQ
del novembre	cCJX8H=
del periodo	^<VHJMO
del puerto	a9VS4:8
del suo	NcB@2HT
del sur	B3Ki*:a
del trimestre	@ICDfLC
del valle	]IU?HIJ
del vencimiento	LAcOJOK
del º	WJHDPY8
del ⏎	DS5_VK@
delacroix	J^TTLG;
delay	2>GiKa2
delcourt	C_IJWN>
delen	c5K]*@1
delen :	nDG9;HA
delen aan	CFIb@GE
delet	<e?=>a5
delet .	Cf:GAV?
delgado	HQDPcC1
delight	SIIR:?a
delight to	VIKT>BU
delinquent	w3<3264
delinquent after	q4<9876
delinquent if	aMMEKLK
deliver	A4SEfUF
deliver on	YBG2Z8a
deliver to	>9QSaOW
deliver ⏎	WNGV9W;
deliveri	?@RIFbJ
delivery	K>3LTWQ
delivery .	CLB<N=a
delivery ⏎	Y>?9]9N
dell'art	^JAL@NY
dell'art .	^JAL@NY
dell'infanzia	R>=SCEa
della	RVLIF9Y
della fattura	mEDA7LG
della polizza	V=RD<I[
della presente	gFMK=MF
della scadenza	:HeKXKA
della sua	[NFOG8W
delle	36XaL5i
delle entrate	QHIa=LD
delle parti	N<gMFOF
dello	^HFCWG9
delphine	H_NK7BO
delphine !	PORN?FW
delvaux	ZXMU8G8
delvaux ⏎	TPMX@J>
delà	jc:A7@3
dem	SCIMP3Z
dem .	Pc@TPN3
dem konto	b62^P>4
dem sie	G<aVFLE
dem uns	aONMCNM
demand	m@@0US'
demand ⏎	m<FB=J<
demanda	Ja?ICNQ
demande	VW76RLQ
demande de	VW1=GBW
demander	GUQN5CY
demander .	BFLU<H_
demandez	@c?KGa;
demandé	8AG7aYY
demandé .	3FDDVYa
demeure	h>:DMSJ
demeure impayée	eEDNHNC
demirel	I]KTBM?
demirel ⏎	I]KTBM?
den	RQGIT9R
den .	INXZTC;
den antrag	5a3AADX
den beitrag	gISA=LI
den betrag	UMRWP8)
den eingang	GQ@C^M:
den jahresbeitrag	Q@=GaF>
den neuen	:Za@C;/
den platz	LXWIBK;
den vertrag	a5TE4FU
den ⏎	[OG@QLK
dendermonde	FWSKWN@
denise	Ra:3R:G
denken	dIXE1JD
denken sie	[SYI<L>
denn	BVZW2CJ
dent	a?F:KKM
dent .	e@G;KL=
dentaire	cEF9FI@
dental	e6D2N2V
dental ⏎	A9P@ZHa
dentistico	aLXALE=
dentistry	gKLH6OQ
dentro de	a4NSDJP
denuncia	cB[P:H8
depart	@IKG][:
departamento	LBJVZG:
departamento de	PDM@]JB
department	BV=_8PV
department of	H^>a6LG
department ⏎	@VIEWYH
departure	28H9P>i
departure .	;CL>eEK
deportivo	][FCIG?
deposit	h?<u2E/
deposit advice	:[?PDEQ
deposit are	5=Z@@aa
deposit by	HAEh?;8
deposit date	8ZHiFK5
deposit held	@UCX>FT
deposit is	8EFTa]:
deposit of	bDDC_S%
deposit on	:=LScD:
deposit paid	GXDTL;S
deposit receiv	tHN?4E9
deposit to	ICKg@C;
deposit ¤	xF?V1/"
deposit ⏎	b:IQ<GV
deposito	1ZMY1NU
depot	B6T6HLh
dept	[.=a=aF
dept .	e7BE>[I
depto	=dKIQJ3
depui le	J7IQP=a
depósito	3JZX;?_
depósito a	7;[>8Ah
der	T7JPB=m
der .	S*^GG>Z
der am	VI@KZOG
der app	9J[HBFY
der beitrag	^8G>MFX
der betrag	]1KGa@#
der jahresbeitrag	Z==:aB7
der laufzeit	V=LJS[?
der letzte	IO[LFL@
der letzten	NO@DXMS
der neue	@JEIFKc
der plas	=Z?9:c:
der rest	kFB?AG;
der stadt	^RYIDJ;
der theke	jS=@CC1
der unterricht	PQWA>CR
der verlängerung	GaUFHK=
der vertrag	:LaD4GU
der vorstand	_6@?Q>O
derde	bUJFALE
derecho	ZG=UKMZ
derecho de	fHKM>NH
dernier	aMV/9RJ
dernier avis	lKJLAJ@
dernier jour	AIK9PZQ
dernière	BdN@MCD
derrama	f8;4Z==
derrama del	Q@@BdH1
derrama para	kGJB@B=
dertig	NDdNEOA
dertig dagen	OEaNGOE
derzeit	YVSR>L5
derzeit bis	]>XLHM<
des	AHDOBEq
des .	T^@C<IP
des condition	HIaOKOI
des deux	7PNP_GU
des eaux	L=EaK?S
des financ	SJI:KG[
des frai	NDG9Za8
des fête	=?^JFIQ
des hall	V[CD<FO
des lieux	E[A_EH@
des mont	]?WFM>8
des rois	DBAA=X_
des somm	gLLK?NK
des tanneur	KVJ@OVM
des tilleul	HT;?2Sg
des troi	KKULH@W
des érabl	ORD>JDZ
descanso	6;TbHEQ
descontará	AGB@hH?
description	;/L:=Tw
description amount	NKN?>N^
description charg	NGLTaN5
description charge	aLLJ<OS
descrizione	VBDW4JW
descuento	V:>WN[:
descuento de	N;B@M_G
desde	LWK@4L^
desde el	X8XNFSN
desde la	aPQE8LU
desde las	@hFF:C=
desde ⏎	;ZNABW;
desea	:]SIXJ3
desert	@WLGVKV
deshalb	YfHO4G6
deshkar	M@=aW4M
deshkar ⏎	<QJXCHU
deshpande	GIK[XM;
deshpande ⏎	JIK[VN;
desidera	L^EAYH:
design	P_VHDU7
desistir	F;YLH[V
desk	ZnMHJ4%
desk .	?Y>[_@@
desk by	QUW83NW
desk or	HaQJ>ME
desk ⏎	X3=]YLA
desmond	EQKSaC<
despué	NgSO)H;
despué de	d_FC1I8
dessou	eOPF9VC
dessu	MPG[UD6
destinatario	X<Ca7DP
destinatario :	O=Ea9ER
destination	DcIHCKA
destino	:d@<[EA
destroy	@HGDOHa
detach	jJJHAN<
detach and	fLKLGOA
detail	SOCC5dM
detail are	cPR<RBA
detail ⏎	GFM?HMc
detalle	KaIB:H;
detto	=1lFWE6
deuda	k89=RGD
deuda es	eNIH@MG
deur	LURH:FV
deurwaarder	a?AERMQ
deutsch	KAY?<Aa
deutschland	=^PGYU;
deux ans	HaEW2QP
deux fois	U<BQK?Z
deux jour	C<]K^NF
deux rive	>CIBcKV
deuxième	M4^WLY,
devant	K;JQ8Fd
deve	AGRaFNM
deve fare	:8SFaYN
devengado	??Td@I?
devengado ⏎	ADLc@IA
devez	W<O7UFS
devi	25,FU}#
devi fare	>6B]aXA
devi ⏎	53?=<o6
devic	PWV<HP9
device	ROZQK;O
devient	I<gEC?E
devo	V[GDMH;
devolución	E28iA7Q
devolución de	1DBjT=;
devolución ¤	gLACGNL
devolvemo	4CKi>OB
devolver	(5W^A<^
devolveremo	4WHk>H<
devon	JOWa>H=
devuelta	eC;H1Ga
devuelto	k3BA<D[
devuelto .	WEE?IL]
devuelto el	kD>GGMD
devuelto por	iIHA9MJ
deze	]B@D@aR
deze brief	S::AYI^
deze factuur	XBDEWK=
dezember	]GFaRE6
dezember .	KBTiDA-
dezember :	H4^4dC8
dezember bei	T8O[7EQ
dezember war	FaDNKOF
dezember ⏎	EdMSM;9
dhr	4DZaF>X
dhr .	6GabN@J
di	Q^=NH4Z
di .	6R799[b
di almeno	>Q]NIOI
di anno	[=_MBND
di anticipo	I<lLCMG
di bonifica	eGLD@JD
di borgo	ERUE=JY
di cortesia	bIGO7HI
di credito	.A@lLG:
di dicembre	MQE6X@M
di disdetta	;aTJBL:
di due	JUcMDO:
di emissione	aFKMJOJ
di euro	a_=V;9'
di fr	KLbJHM:
di garanzia	Cm>=6?6
di gennaio	9I8Ta>T
di giorni	AFgXJL=
di locazione	BaMKGMA
di manutenzione	BMfJGJ?
di mesi	QTTC4HS
di non	K<]WTMD
di pagamento	]:?9XG=
di pagare	ZDUDSK>
di ritardo	_BH]5F?
di saldare	aLMEBMI
di san	R;@BRB]
di scadenza	FdPEEJ>
di sicurezza	<S]LWL@
di tre	HUJaBH>
di treviso	ZDSDTL?
di versamento	Y<[DPIB
di via	F]N=3DT
di ¤	ULENQY4
dia	[?:_0BL
diagnosi	DBONGNf
dial	<R?]5=T
dial to	CI?_::W
diallo	HW=Z0BY
diallo ⏎	Ra@S8D:
diary	JHQAa<J
diary ⏎	?[RJGIW
dic	jA0U@7H
dic ¤	RCL=XIE
dic ⏎	aL7JFBU
dica	/WWB=>N
dice	NFc@NP+
dice nada	LPaC?A6
dicembre	YJ:GX8S
dicembre .	X<KOYDJ
dicembre :	k+;;3A^
dicembre non	bADEPLD
dicembre ⏎	=^ASZBI
dich	_3_85=V
dichiarazione	N@DKaJ=
dicho	UORSEM@
dicht	=4<7:4s
diciamo	?[LIKXF
diciembre	]<A[T9L
diciembre .	dIJ4;B[
diciembre al	N?QOSIT
diciembre se	>A[?^HP
diciembre y	E7=caGH
diciembre ya	XB<BTKT
diciembre ¤	dHS@CJ<
diciembre ⏎	N<@XN=U
did	ZINQN?L
did not	oN?A8F?
did you	B6Oa9O[
didn't	e>RZ'7U
die	AP@SaEY
die abrechnung	bIFN<LC
die beiträge	I;dKVM6
die beträge	EHH<eKC
die erste	aDTT>H@
die forderung	aBA7PDT
die frist	W@?Q[LD
die gebühr	R@M3N_L
die hauptversammlung	FCIZVH?
die karte	Cb<:K>V
die kaution	Q>Q]@MC
die kündigung	c>PFNIE
die letzte	A]=EYJQ
die mahnung	8IHFkND
die miete	X1Q>]HI
die mitgliedschaft	;9iHUI:
die nebenkosten	XF9aHIN
die neue	D8[FZY8
die nächste	>I[ULEM
die rechnung	A9ZBbBQ
die sache	bIHHINI
die sie	^MMS>E7
die tijd	DaTIDH9
die u	I??QbLA
die uhr	AUPIZJ:
die van	f=RCHI>
die warteliste	AaRLFN9
die wir	;WHFaLF
die wohnung	:SC[JBW
die zahlung	TZIL?OJ
die ¤	c3LKPE9
die überweisung	K@Dd7E@
dieci	TS<WUEH
dieci anni	HZAaPH:
dieci giorni	aGDG<MY
died	R<FLGYR
diefstal	OTaI?K=
dienst	CaHZ3:Z
dienstag	NKG2DP^
dienstag .	S,D:<Tc
dient	JRT5JZO
dierenkliniek	cHPA>HC
dies	W]G3NY3
dies schreiben	f7GBRHJ
diese	N?GRX9Q
diesem	Ce@TUI1
diesem tag	GcKI>G;
diesen	HHARYZ7
diesen bescheid	PGEWXK>
dieser	P3NMJ]L
diesmal	PR;Ua?1
diez	GY;RYHQ
difetto	gCKH>KB
difference	^4GaA<<
difference ¤	JFG_IF>
difficile	QE?L_K?
diffida	bDHFOLB
diffida ad	cJGJFNI
diga	B=dAEAL
digital	FZJE2ZT
digitale	[T@DMI<
dimanche	;;V76^b
dimanche janvier	C:P<9Xa
dinero	Z9:h,I9
dinner	3Z6IAaW
dinosaur	HTA86?g
dinsdag	LDNS?JX
dinsdag januari	N4MAM?c
dios	AR>O[CU
diploma	SZEK:<N
dir	O.XaI@C
dire	OZa72=(
dirección	][3PF?P
dirección de	^W=BUHC
direct	/=SL}=C
direct debit	9EU-|@;
direct deposit	4CKr8EA
direct ⏎	:=G^?Jb
directie	R<ZKXM?
direction	PFI7IBb
directiva	D>TMTNV
directly	:EMZaC>
director	BERVM=a
director ⏎	ONW?ZG?
direkt	ADL=eI?
diretto	Q;A?]IC
direzione	O9P_<IN
diritto	U0LcIC5
dirk	D?YJSMZ
dis le	DKaLKJG
disabl	>bB]CC1
disagree	R<EH@Ba
disappear	>I@=0Ya
disattiva	?-qEB;>
disc	WS88a:;
discharg	V8G6]BT
discharge	X,?U1>e
disclosure	9WW_=IK
disconnect	P[Q>a<4
disconnection	pFIA2C9
disconnection notice	hJLF:H?
discount	O_LILP7
discount ¤	PBKDaJ@
disdetta	TGb;>>O
disdetta .	W]2C_G4
disdetta :	;JaL;KA
disdetta a	DAhOJPH
disdetta con	Q:HOJN]
disdetta da	G;gNINI
disdetta del	X^?C0K]
disdetta entro	9<oH9JB
disdetta giorni	IHiPMM@
disdetta è	?56EmMB
disdetto	aARL@L@
dish	T<aIJAR
dishwasher	=_H?H]7
display	AdKEUHB
disponibile	7N[^WF@
disponible	NGUWAY4
dispose	dHELEMH
disposizione	=ZIM;DZ
dispute	ZO@EZI;
disregard	-6G3vCJ
disregard the	2EMBpK8
distacco	_@aC;KE
distinti	VHQC[K4
distinti saluti	VHQC[K4
distribuidora	EA<[GK_
distribution	I=ZQIIV
district	MFQHH6b
district ⏎	[8AI7CY
distrital	]KEENJ=
distrital de	]KEENJ=
dit bedrag	_W;X4AF
dit jaar	EKJc4HQ
dite	.9cLJUa
ditta	M>JG@Jb
diventa	;>dCDAU
diversion	A@HHFGf
dividend	*0Su.<O
dividend of	=?[aCLH
dividend ⏎	BBJaEG?
division	BZTA@Ha
dix ans	N?WYUG?
dix jour	M[EH:UR
dl	2OC=6Dh
dl ⏎	;6D@9El
dlamini	W<XQVEG
dlamini ⏎	[EaJ]I2
dni	/WBQ.>b
dni .	>QPCBG_
do	MAU-hGQ
do .	G*UA]:b
do :	Y=^;SD<
do a	>:WPZLQ
do anyth	<0CV^B_
do it	Z]H5MMB
do not	,0Q>sdR
do noth	#cfKL5?
do so	aOYH,L:
do that	@aY]<E3
do the	HaM;M5S
do uhr	HOZLVL<
do you	TFMB?E]
do zapłaty	m=>46;5
do ⏎	L;<7e<:
dob	GE;2N@j
dob :	?DIHDKf
dob ⏎	NK@6QAa
doc	XJH>XCC
doce	?MeW:L;
doce mese	;6lYFNB
doch	JaX9OA8
dock	LDO;W<]
doctor	=W:DH6f
doctor's	D^KA@JU
document	I28FZ3l
document .	>>B:QJe
documento	9Y<F[/a
documento di	<=Xa<DR
dodici	L^ZI>@7
dodici mesi	L^ZI>@7
doe	D@e?W<@
doe dat	B<hJAKF
doe je	IMYCX?<
doen	<FHSb<T
doen .	,?=[aD]
doen we	ZU>F>GQ
does	OYN]+CI
does not	3^Ld8ET
doesn't	Z;GMQ5a
doesn't suit	@=VICEe
doet	QEd=B>N
doet u	SFa?6AL
dog	NV93TTL
dog :	<PLJ[JA
dog licence	UQ<IZB8
dogs	KVH=Oa@
doing	:BYBaNV
doit	TC^;EYD
doit nous	[5fB7P3
doit être	S4SGH]P
doivent	[FC>RZ;
dollar	2N>3Kl<
dolor	LXQ@RGK
dom	?:TEEBd
domain	PWB<RXE
domain name	DTYI>_6
domanda	M^5;6A^
domenica	RCY8EWK
domenica gennaio	UJW<JY:
domestic	ZhIA;H0
domestica	ADDAcKE
domicile	>RRXL?R
domicile ⏎	6?[aOJR
domiciliación	V6W>UH<
domiciliación bancaria	7A]CfJ@
domiciliado	:aB7jD4
domiciliado en	2]GEbHF
domiciliation	X9S9TF=
domiciliazione	SAJ@VHI
domiciliazione bancaria	WDK@QII
domicilio	OaST4GE
domiciliër	@F_@QGV
domingo	(Uc<5SO
domingo de	7TVE;=[
dominio	XAbC1GL
don	dLD@CJQ
don't	HO[VL/R
don't .	Q>aMFNY
don't be	Z>WF>KU
don't have	O>T^SLD
don't hear	?Q]@@?T
don't let	7XEY:NQ
don't make	Z=[CEER
don't need	<2CZe;U
don't pay	HV@9OQY
don't reply	L>aOSF:
don't want	@3UEOJb
donateur	3=C@lFQ
donation	36E:U:j
donc	?L)Lv9N
donc pas	;O;DdIU
donderdag	T-S8A:g
donderdag januari	73MBRBh
done	TY/CY.M
done !	N3BaZ:<
done .	QI;9_=P
done on	4q=;T?.
done ⏎	i=G<=BS
donne	=^BBZBR
donner	[ZI@<D=
donné	CHnCLF:
donné par	FDbMMNA
dont	e3IOXH1
door	H3Z@M^Z
door .	GE[:AcN
door :	O???a8U
door de	P9JWVLP
door on	I:H[=XU
door open	AEEI?Sa
door tot	O;fJAC;
door voor	?KdKJE>
door ⏎	<OO7ROa
doorgaan	U[PMEL?
doorlopende	JWKCY?:
doos	F7Ta<VF
dopo	OVX?N7H
dopo il	BIaJTKD
dopo non	?aOLDEA
doreen	^<Z^?I9
dorpsstraat	:F9C:Z_
dort	M3FVSVT
dos	f<O;NU@
dos .	cPQH=G@
dos años	L<VGSIX
dos días	H=ZNHMY
dos mese	[)UFWVA
dos vece	S>CURH@
dose	@7>74=v
dossier	D?2J[XX
dossier .	M===[EW
dossier ⏎	HKKaMG7
dot	SHXZ@C7
dott	^[O;?A@
dott ssa	^XH=DBF
double	F9KIUcB
douze	B]RKQR6
douze mois	D]VLBR6
dove	GMODa@F
dovuta	aFXE=N=
dovuto	H.LLdON
down	^YI"RM;
down .	Ki:<VK*
down and	ZaQB=D7
down for	V?c;P6Q
download	:Y[D:UC
doy	LV;@HCa
doyle	?ZOFJPU
dozen	(.WKRgH
doña	7?1)UVl
dpto	TV?YHF;
dpto .	TV?YHF;
dr	THDV80b
dr .	WOKW,4X
dr s	=EWGZWR
dr ⏎	BaLLRKJ
dra	^RNFMG?
dra .	^RNFMG?
drachten	POQK?JX
draft	Q3HLZ6P
drain	WCI8E>b
drama	a;_DLC7
dran	Y[K=MF7
drauf	bXFH:J:
draw	EE8g.h,
draw is	ZVIVB@:
draw ⏎	P;G^@a;
drawing	?RUGa?A
drawn	g.[U)[(
drei	T>_PFP<
drei jahre	[MQWVI1
drei monate	T=WDTFE
drei monaten	SIZV?KF
drei raten	dLKFFKM
drei tage	?UNKJLY
drei teilen	YBBY8D7
dres	Q:<>U4c
drie	J_XIDP7
drie jaar	HbOJPK<
drie keer	aCH;RID
drie maanden	N_O>ACE
drie weken	FN]Y9DK
drill	=aK?=ZQ
drink	ILDR2aK
dritte	^BQ@BMW
driv	3u5G=P5
driv licence	AoGGEE,
drive	CTN@9RY
driver	WG9bE8P
driver :	_EGa6?N
driver's	AoEHAE6
droit	C_KOMU;
droit .	?EIY]LG
droit de	JTaHSM@
droit à	RLP?MCX
drop	[A@RT#[
drop in	^MFA:DU
drop it	eBQI;=L
drop off	GW>=a8U
dropp	a1C9_:G
drukkerij	<?Q@^EX
drum	C1e]S5T
ds	9<LDNFe
dt	e4A7J=I
dt .	a<F?TB;
du	:RBEdJY
du .	T?FaHG:
du :	V>^M7KU
du au	MEKR6ZZ
du bail	?^RKDKA
du bist	:?RHeJA
du bois	W:EPT?N
du code	O<^NWN@
du contrat	EG^JVH6
du décembre	I>HQ[<T
du e	aaPF=KB
du er	@^RHGHP
du février	E]TBXU0
du haut	J?ZW8DS
du janvier	(,H(b^j
du jour	J>YMMIW
du littoral	>B6aSWZ
du locataire	EObMJNF
du lundi	>KXTRIT
du mars	OSPOXO@
du mois	S=S;aLT
du moulin	aPF@M=M
du novembre	O@OYVE8
du parc	PFM?XHU
du ponant	GZIY6DS
du pont	QBD9_LF
du port	JV<B5Aa
du premier	Y:;AaGU
du rhône	7?X]<HZ
du service	2XVAcD;
du val	RQ<YD=T
du vallon	XAL>XGK
du vieux	[T[B9C:
du ¤	gLGA@G=
du ⏎	F[,^SE:
duarte	IZIZCF@
dublin	A^VL5BT
due	L=ALE3|
due .	^HY/@8R
due :	=f<d%2a
due after	iHNGAIH
due amount	cEJX<E9
due april	aA@0;;[
due around	>9KJ?Cg
due at	R;G6WYH
due back	66AJ5:n
due by	Ib9A^64
due date	o7EHLD6
due dec	NJL?[E>
due december	D<GKaHU
due dt	hBI<9D<
due feb	75<2G2k
due february	U5O%M2W
due for	(n1TSS?
due giorni	D;YH?UW
due in	:2;d%.i
due jan	:4C%x>I
due january	aD<%T6E
due march	aP8(?2Z
due may	]6I?TFL
due mesi	HLaDWB3
due on	y7CX-;D
due september	g@KC7LX
due to	,D?v"2[
due volte	@XEeIH3
due within	>KL5Xg9
due ¤	tDIN/=J
due ⏎	V69"_+^
dues	M%J)n3F
duluth	L6VP=Aa
dunmore	J]ILW9E
dunmore ⏎	@VL<jG4
duplicado	BQNYXJ5
duración	?]VA>DQ
duración .	?MKJGM^
duración :	HCaNGOI
durante	R:aNZG<
durante seis	?SLJaMC
durante un	W;ZSNL@
durata	:VcF@a;
durata di	OUPG8MX
durata mesi	D<VH?aD
duration	J][KJI9
durban	RXHBXD;
durch	OTYCCX>
during	HBaQM=Q
during the	QIW?;CY
durée	7jSC?EG
dus	CJ0En;a
dus niet	0LD<mJU
duty	]KN8FPM
duty ¤	V9X?WIC
duurt	PaBK6DW
dw	CWLL^C@
dwangbevel	gHFH?NG
dwell	6qCD>J:
dwell ¤	EaMJHNE
dylan	IJTLSY;
dès	OCG8OZV
dès h	LFHDeL8
dès le	DGK@.Y]
débit	F-G(p=J
débito	+Zd4h=/
débito automático	@9OCeG?
débité	-?a@i>7
début	7aR;/>Z
début de	AOXB<D[
décembre	PH:]RIK
décembre .	FX?^J5N
décembre :	dAFS=HI
décembre au	IPdSLK7
décembre nous	?GEY[LV
décembre vous	CAMZZ@C
décembre ¤	IOOOYF7
décembre ⏎	L_OAQ=N
déchet	dFIFAGR
décision	RO<XELU
décompte	@;KWaC9
défaut	g8aD0E8
défaut de	bASJ>IB
délai	TCRN=YU
délai de	Y6LMKWS
délivré	?n@AOF/
délivré le	@lDBPF0
délivrée	=bACZD:
délivrée le	@UIFaKG
démarche	FI8cOCU
démarche à	J@?^PDW
déménagement	]ZNH=G<
déménagez	G:bHaL<
déneigement	Z3a4V=N
dénonciation	KCcMILC
départ	MW5HP9]
déplacement	UZNF?ER
déplacé	@;OEA=f
déposer	oaD?:C%
déposé	=LQa[:F
déposée	b=CLOLY
dépôt	JFIl(U>
dépôt de	NNI[6Y?
día	VPJ3Q9Y
día .	KWN:_C;
día :	C=CFWJ]
día de	YJ66R?_
día para	E7jGCI@
día y	a?aOHOF
días	JDdXFO;
días .	OQV<CXD
días a	@@fNYOH
días ante	TDeA8J4
días de	YTJ<ZGC
días desde	SWDL@MW
días natural	c=NF@MT
días y	J?_KYM?
días ⏎	>RZIAT@
díganoslo	@QWZIMB
dû	Y?7KXBO
dû :	=LNBeNH
dû ¤	cJK8JKG
dürfen	X[VS1>1
dürfen sie	U?X[>F>
e	TQG?QKS
e .	OR=F^>H
e a	S@[I>GW
e bike	O]A>[FB
e ci	PASJ=M[
e f	_=GHPLN
e famiglia	L?[LFLS
e ha	=;GBXX[
e il	G[SUK>C
e in	^BbE<LC
e la	NTVJT@A
e le	RPK[6EP
e mail	1W]ZXJ5
e non	UaE1M>O
e per	dEGJGNI
e poi	XJaG8FE
e se	ca5G8VE
e semestre	jDI?9IB
e si	O,NHFGc
e termijn	^IKQ=KG
e ticket	:7L>LAd
e transfer	U>E=e90
e trimestre	_?LV8B?
e v	]MNRX6#
e versement	yBAC'F5
e étage	;HZ?XJX
e ⏎	F=TRUYN
each	n@=VAFA
each .	n+?R&N=
each month	PR67d8X
each on	bFM>9D[
each time	W]OF@AM
each year	JZ5:UFQ
each ⏎	^BZE3AV
ear	B<FAX>b
earl	SBMDa?=
earlier	HhQ888A
earlier .	QW^CB@7
earlier than	HeHKIE=
earliest	Qc<9:7T
early	"DQYQjE
early .	><UZFCZ
early bird	?8=7@q2
earn	7]3Y%B_
earn %	;[D9ABd
earning	39GnG>T
earning statement	?GMgIN9
earning ¤	:FL[AFa
east	EH93fFW
easter	0[N4WO]
easy	dRE?K7G
eat	BZC=87h
eau	n9H=5G=
eaux	J:D]N<T
eaux du	P=C^L@N
ebro	E;]AVHV
ec	<@KJcJW
ecco	V?DSBTT
ed	hBUF<J=
edificio	a[NC=I?
editor	=RVEDVW
education	<QCZAZN
een	=KfBDRO
een aanman	FJDDdNG
een afbetalingsplan	bIENFOK
een afspraak	=]DKaID
een dwangbevel	eIFKANG
een half	D?cFDWA
een incassobureau	fJEH@OI
een jaar	S"~N6D'
een maand	RKVC=EQ
een mailtje	@I_KDJK
een nieuw	4]KHVWG
een nieuwe	S_SI=HD
een opzegtermijn	S?bLILA
een pasfoto	GaINLLB
een reken	E>aJIJV
een termijn	O9aF@LU
een week	Y@;JYKV
eens	Q@DVHI^
eens met	O=@YJLZ
eerder	<n:_DA*
eerst	S<hCSI8
eerste	RNPV5OK
eerste jaar	a=QNLMJ
efectivo	?5>2r9/
efecto	GgEDMN>
efecto desde	QeDD7G>
effect	6cTVQ:>
effect .	MXTYHI8
effect from	@RHSZFL
effect on	9cSBCF@
effective	H]OaD=F
effective date	UdKJ@L>
effectuer	RVB:OAP
effet	UX@KUME
eft	a6B^L>/
eftpo	3EK@uD=
eg	,aHcM:N
eg ⏎	4WBeR9G
egger	KR<b<CA
eggs	b9E5O;V
egregio	=SRZZI5
egregio signor	KWRa6I8
eh	WS;=VIW
ei	FCFPIKb
eigen	RXI2_CK
eigen bijdrage	MMB6cIS
eigenaar	WMHDWH;
eigenanteil	[]>/L?:
eigenanteil ¤	Q^D4NA@
eigentum	c[BK=NE
eigentümer	a:>C<=[
eight	Gf>]YE-
eight week	JhH>TM0
ein .	O8F*h8S
ein anruf	?]WHCX4
ein gute	ePFJGJ?
ein guthaben	9THcELE
ein jahr	F?dFOFI
ein neuer	Gb@BNH?
ein weiter	Z:XF;ER
ein ⏎	?ALHEDb
eind	A,aBLFZ
eindafreken	P:AeCB:
einddatum	-oV:B<1
einddatum ⏎	=d;FTEB
einde	?lB<E>K
einde van	HZSMRL7
eindigt	AabIGB)
eindigt op	<Z_MRD,
eine	Ia7H=^V
eine frist	XBLV@I=
eine kündigung	C^:<0C]
eine letzte	eGEEGNL
eine monat	j;M4KAF
eine neue	8k<C5HU
eine verlängerung	8kEFCK;
einem	BOXR>DV
einem monat	W:TGLKS
einen	MTVB8UN
einen blick	?PNM^MF
einen monat	O3^PLFJ
einen neuen	Dj>KCJ4
einer	DTe:<LH
einer frist	F4gILFJ
einer kündigung	Ee>KGM>
einer woche	SEWF<KU
einfach	:Ah.R6T
einfach weiter	<4pH>G9
einfacher	aONMCNM
einfacher für	aONMCNM
eingang	T9SPLAZ
eingang bei	[8X@9Ja
eingang ihrer	AQ@aSK9
eingegangen	YH>7bEA
eingegangen .	MR;F_K;
eingeht	gBNBCL=
eingeht .	gBNBCL=
eingestellt	1VM6o?8
eingetroffen	@7T?I]T
eingezogen	8DL3qA-
eingezogen .	00Q:rB3
einhaltung	LEcLIO@
einhaltung einer	QEaLJO@
einheit	fEFJ:C<
einkauf	Q=KAQ^J
einkommensteuer	e<BV7@9
einkommensteuer ⏎	gDII9B=
einladung	<=HFHFg
einlösbar	6e@58V8
einlösbar bis	7hB8:N;
einmal	iWEG<G4
einmalig	A_AVON=
einsatz	aZQC;DE
einschließlich	aSaQ8A5
einschließlich .	PaZE>I<
einschreiben	R;VXRN=
einspruch	aBHTCE7
eintritt	O9BZ3UX
eintritt frei	?HJFECd
einverstanden	?EgKRM<
einwendungen	QG<IPM]
einzahlung	sFA;1E?
einzahlung bis	aKLF@JE
einzahlungsschein	kD>GBME
einzug	>;_PaG@
einzuzahlen	p8:9LB3
either	KCh51?]
either party	::jLHIN
ejercicio	@QVaKL@
el %	d<OV;L@
el .	NWBb?ID
el ;	ET?]VNC
el administrador	aMKGLM?
el ascensor	f7J=KDP
el aviso	J8_DZJF
el año	ZEHO9BZ
el banco	hC=NMHG
el bono	C_?_FK:
el como	Q]=6U>;
el curso	LbDDOG:
el código	dIIKAMJ
el de	@UFFUI_
el del	aHEAZD6
el dinero	f5C[3N,
el domingo	:XbF>G4
el día	_KG9HAU
el ene	O=GaHCK
el idrissi	F^EWSG:
el importe	_>MNNJ8
el ingreso	c@G]4H7
el juev	TPMS7;T
el lune	SI_U7C=
el mart	O7GDTE_
el mismo	GaFMELM
el miércol	W@aEFHD
el nuevo	QAa<SKK
el número	ENWJ9Ka
el pago	x;D6CC9
el plazo	g9RG>IL
el portal	=PTa<HM
el primer	aEUHDMB
el próximo	a4_B;KM
el recibo	X"S*_BD
el registro	TLLZ>LN
el resto	oAC97B>
el siguiente	C?MWaM;
el sistema	YSBX>KE
el sábado	V3cJ6?N
el vehículo	Ta@JVLA
el viern	n<Q?3D3
el y	CDNbO;M
el ¤	e<U<DE=
el último	Ba>H^JC
el ⏎	K?WDXHS
election	./J8Y9r
electoral	:7@<:>p
electric	TJASI2X
electric cooperative	aMM9NM<
electric ⏎	REMbD:@
electrical	>eK?ZB@
electricity	=PHt"CV
electricity bill	;HLp%MS
electricity kwh	YGOG7N]
electronic	4EGXQaO
electrónica	L=E@^FV
elektriciteit	_T?BNK?
elektrische	<dF@:[=
elektro	Ja>UQ94
elementary	Q:DG@@c
elena	hXG96BH
eleven	SiDIH9@
eleven year	7LKGYDV
eligible	Q3UYBb5
elk	R:a?8TW
elk jaar	J@_MEZ>
elke	5B_d1HK
ella	FY[>NGN
elle	YYN/U7C
elle est	aVW@3B3
elle sera	_<S;LGS
elm	ZI<[*>P
elphin	n;K@@B<
else	:_L>bHG
else .	a;SSJ?K
else can	<a<IGH^
elsewhere	6dI;DBa
eltern	UGSJF@U
eltern ⏎	KWSU9GL
elternabend	Q;<AABe
elternbeitrag	[FK=UHA
elvira	hLC?AFE
em	@MT[W8G
email	>9eM[TB
embassy	]PE:^?7
emeka	7Z=9L8[
emergency	bQRI2:M
emergency dept	PIMVYN?
emergency first	HjMMJL3
emessa	ZMB@HBT
emessa il	^YHCHI>
emi	X[C7S<1
emi of	WYHBK@:
emil	_fKQ77&
emilia	HWGR<KY
emily	Q<C?>Eb
emisión	aAC>FHa
emisión ⏎	gDIHFK=
emissione	ZWHINL?
emitida	jMJA:B;
emitida ⏎	bTOI;FD
emp	CIMaEKB
empfangsschein	aIJKDMK
empfangsschein zahlteil	aIJKDMK
empfänger	I7AW5C[
empieza	=6L@RCe
emplacement	C_KB^J6
employ	OKF:EDc
employee	+7@kMDa
employee :	2>?cUG^
employee no	EJOaIOM
employee ⏎	F=MIaLX
employee's	CBKEEKg
employer	#X7CI:n
employer :	@ZB>@HX
employer contribution	;DLFEIf
employer's	>?E@[Gc
employeur	2]C]UI>
employment	JV?G1>e
employment ⏎	E<K=EJj
empresa	EN[PYI0
empti	k8DB@GF
empty	Eg.<S>J
en .	G=OXQES
en agence	LVP>7DY
en année	[>]LFL;
en caja	7]KWX@C
en casa	>MPa<CJ
en charge	EHN=ZGY
en cour	3MmVAC;
en cualquier	_ARWIH<
en cuenta	-VW^aB0
en curso	PBaNFOF
en daarna	U:GIaL>
en dan	bKOB8@J
en dat	8QMGa[I
en de	SE?LD?g
en december	fBCFTN>
en demeure	aD<DOSN
en deux	^D;QL;Q
en die	aYBFJJ;
en dos	j>WB3I=
en días	WaBJ>Y?
en efectivo	A;G7i=?
en el	JLKT<Ha
en enero	SROW9IN
en espèc	:CK6lA@
en esta	JQ<I]W@
en febrero	H=aEULA
en februari	DC;>WaW
en gaat	RWYCLC3
en gas	I?KBbLJ
en het	R7SVTJK
en is	CP[I<KR
en januari	Q>OU=L]
en je	NGOC]>K
en junta	bMLHKMA
en la	]=N]@8K
en las	=9^YTHT
en ligne	VUWI)7P
en los	[a=B6TO
en línea	TJ@]PJ5
en met	QdRGBM3
en mevrouw	R_JLCL?
en moet	Rj9G=H:
en nosotro	?R[NLNG
en nuestra	_?T]6H7
en op	QT@MaN@
en ordre	SN@C]FB
en que	P[>@AJT
en recepción	KIaFQGD
en remercion	=]JKZNE
en schrijven	FaGMHKH
en secretaría	[VOF<ID
en service	NOOJ@YO
en su	@-NqW?0
en suspenso	aEGMENK
en taquilla	@VZJIN>
en tienda	EWBI]U@
en tres	X=KCYZ/
en troi	dJCV;P)
en tu	BgV;:U0
en u	@TPTIHO
en un	cXK:1Z0
en uur	91SK]?U
en uw	Na<GPL;
en ventanilla	QQI?^K=
en vigor	JZOCWH<
en vigueur	K>O@ORZ
en votre	'FHmLJB
en wij	NTOHCZ8
en wordt	]GMI6JY
en zona	eGKFDLF
en ⏎	:VRTbI1
encaissé	JAP=aD<
encarnación	MYLF?KU
encina	L4>5WEc
encina ⏎	M996XG_
enclos	OHKX<BY
enclos .	aSPH=<J
enclos form	>YV>D[F
encore	cBWHD;F
end	V^RDHM7
end .	RVL?WB;
end date	8aEJbB)
end it	MaOBEH9
end of	[YO9K4K
end on	KfH7S<8
end the	J8aDKG[
end your	aGb=7AI
end ⏎	Gj?LCC<
ende	F=UG>;i
ende :	4:>A;Cp
ende der	P6NDRFX
ende des	I;gLSM7
ende januar	dDDHHKB
ende ⏎	:iPD?G<
ended	C2BSX<e
endet	7_U-Eb;
endet am	C@n6<["
endet auf	C?VMfFA
endet mit	9bGA=GP
ending	4bRHS*]
ending .	b@EEI@Q
ending :	KIMS^L9
ending balance	:EJ?=Lg
ending in	98Y>iBB
ending on	[aVHJ:0
ending ⏎	F[^QO8?
ends	"e^+He;
ends .	8eXIUQ4
ends :	AYZE>QC
ends and	>c=FOCT
ends at	=]A]>W8
ends february	8?KG[LX
ends january	9VP@Qa5
ends march	6M;:4Ua
ends on	1ap6O;:
ends ⏎	EBOG?;c
ene	ZB6T[8;
ene .	E<BhID;
ene ⏎	aSH8O?1
energia	PT<OS:P
energie	Bq/SDGD
energie haven	TFK[>IC
energie ⏎	Tc?0PC:
energy	]]BH@GM
energy bill	OGID<YZ
energy ⏎	QU<LK@V
energía	16XM[G_
energía ¤	?C^EZJB
enero .	>OTVDIU
enero :	FATG@Hb
enero ;	63aDXIV
enero a	aAT:RDL
enero al	DPE>8gB
enero de	VF@EbAH
enero el	_G@JPLM
enero la	=E?YaLJ
enero no	GP9XTXM
enero por	LEaAH@B
enero que	QG=RaF=
enero se	7:LHfLW
enero y	>"a@KT_
enero ¤	P=RaPD5
enero ⏎	G";RNUd
enfant	NQ^MMS1
enfant :	cLTJ?HD
enforcement	aJMLUH?
engagement	L4OMM_I
engine	VVI@>_1
engineer	"JG;KHr
engineer :	>@KFRJb
engineer ⏎	DELUFMa
england	?XJIQMU
english	QEA:@=i
enjoy	PQPNH0V
enjoy the	O1NNaBL
enkel	NWFH>IZ
enough	S6pSIS+
enough .	?:adFG@
enough in	M=LG_M@
enough of	;9mKET;
enroll	aG3<ZDQ
enroll in	^F5<REV
enrollment	aHLG?NW
enrolment	Y-V;8YR
ensemble	@H[IUJS
ensuite	hLTKFJ#
ente	a:@<UEN
entenderá	?EjJDNA
entenderá prorrogado	C<fMIOG
enter	Ba;?_PL
entfällt	ES=Ca<U
entgelt	G9V>9A_
entgeltabrechnung	B@JbGG>
entidad	eEB;RI?
entidad colaboradora	eHF@FJD
entiende	Y=bMDL;
entiende prorrogado	GCfNKOE
entier	IT[Z@I<
entitl	ObDa/?@
entitl to	I[Ea2BH
entitlement	Hc997;R
entitlement to	AgKDCJ<
entièrement	BaEC[KG
entonc	Ca7SCDZ
entonc no	TZBQ4LT
entra	6V[JAWP
entrada	^IK<C?U
entrate	]QDW5H>
entrate ⏎	OUE_;IC
entre	:JJS;Gj
entre el	HHJW+Dc
entre h	B:aR=Ja
entre las	<=[GFK[
entre le	=PCW<S[
entrega	IFCh%5P
entregado	Q<CZD9W
entretien	>HAK[@Y
entri	VKU2-2^
entrichten	k8D*EV3
entrichten .	O<M>Ra;
entrichten :	eFG7>FF
entrichtet	EQEY>IX
entro	k0UM8NJ
entro :	SaT?/Z8
entro e	ZKLX@E9
entro giorni	U:YO[I?
entro il	_'PU=NV
entro le	BWSHUI?
entro mercoledì	8WbC@D6
entro sabato	d>ZA5=9
entro venerdì	Z<F@G@U
entro ⏎	R:NKO@T
entry	M]8DUJJ
entry of	J:NMMNe
entré	8cEE:>V
entrée libre	9<@DEMi
entschuldigung	1EIAXMf
entstehen	MQG9X?S
entsteht	R^EU:G;
envelop	VI>SW=H
envelope	mQ>YE81
envie	NPbJFJ<
environ	N>AW8SY
envoi	^AJH?GZ
envoyé	S?bBQH<
envoyée	?ZVHXMH
envío	ZT7PKJV
equal	RWR;NHQ
equipment	5EX:RZ[
equipo	AcNA<@L
er	TDJ:L<f
er avril	7AQP]?U
er een	UFaJMK6
er février	aKQ=HJO
er geen	?SaKEKE
er gilt	<IMYLKa
er is	QPZJ@KI
er ist	O8_K>IP
er janvier	TNS7UMF
er juillet	KNSV<HQ
er mai	G[IH^M>
er mars	QEE=F8i
er nicht	U8JEHJ_
er niet	a]GH5JE
er nog	DbOIBLB
er octobre	>QNaBL@
er op	_:=W7JV
er semestre	AKIHbMJ
er staat	V6]IRG>
er trimestre	TB@RLAQ
er verlängert	U<DLGL_
er versement	mHJF0J>
er weer	Y>XNINB
er ¤	]=AB>J]
era	V+)Nn@=
eraf	TX@C=]6
eras	5pID3?<
erbij	SOZLBJ>
erf	_QSCJC<
erfolgt	@]Lh;1*
ergibt	]=L[3H9
ergibt sich	c@MR5J9
erhalt	d>CE>LW
erhalten	7I6Vn@@
erhalten .	I8<Hb;]
erhalten :	YHJN4H[
erhalten am	4cDGaL@
erhalten sie	4>Qc^D.
erhalten ⏎	bFI;RE>
erhoben	Z?C:UGT
erhöht	a8YD<GS
erhöht sich	a?BICLZ
erinnerung	_VQ9V@0
erledigt	8?Bc^E8
erledigt .	>HIZZJE
erlischt	Fm:<>EC
erlischt am	<gKBAG:
ermee	A?_MLNO
erneuern	;6JBVFa
erneuert	OEbC:HR
erneuert sich	:ReLIN=
erneuerung	:aOGTG8
erop	VGaEMD2
erreichbar	M=aLFOH
erreichbar .	M=aLFOH
erreur	Z;AL^E5
erreur de	a??MUG>
error	5H9QW6d
ersatz	?fLFFC9
ersetzt	ALLNT=V
erst	[*AMOTV
erstatten	]8ENG?W
erstattet	V?YS:JR
erstattet .	@FSaDMU
erstattung	L=OgBG8
erste	]MZP+U=
erste miete	aEPEBLD
erste rate	]AH=FZG
erstellt und	O@TKTMU
ersten	]5KK^T-
erstmal	>I_TMA6
ersuchen	i=P@?F=
erteilen	^ILH?KY
erteilen .	aONMCNM
erteilt	]TLDOI=
eruit	DXRLTK:
ervan	O=eNIMB
ervoor	:0THaWJ
erwachsene	B]<FYFH
erwarten	_HH;8Ca
es	CF[KN=]
es am	>ZDA9=^
es bei	aGKLIOD
es bitte	Ue>MBLA
es de	WWQSEC0
es einer	Ee>KGM>
es el	TYK?NIM
es ihnen	;M<c=EY
es ist	;DLGhM9
es kommt	@@aCZJA
es liegt	]@[HLKC
es nicht	NYXW8JA
es nur	aKDC?Y@
es por	B;QJWM]
es sei	aIYMJM;
es sich	]@IJINU
es un	SNF?3Id
es válido	^:hKII4
es wenn	aONMCNM
es wird	<H^IIIV
esa	H[_=HB1
esa fecha	O^M?LE8
escolar	?ZAYGIT
escribo	FUF[VI@
escribo por	G@L[WJE
escrita	@JbOLPM
escrito	VPZ@PF>
escrito con	Z@HK[NC
escritura	j<?D4BQ
escrow	5ILjTC/
escuela	[8F9[CH
escuela infantil	LHF?_IE
ese mismo	Q]>HXM9
eseguito	YQ9<MBR
esito	NaL=QE8
esos	QP?FXLX
espace client	H=eGMLC
español	5YEJ6^U
especial	7YE9[A]
espera	]R1T=GP
esperamo	RSW>UE8
esperanza	ZULH>FM
esporre	BVGB=CZ
esporre sul	DSHB>D[
esposito	7FPFGCj
espèc	C>E3j=<
essai	><lI@8D
essay	2<HR2Fn
essen	[=O=SDM
essensgeld	hRH;QE5
essere	I3Z@U^E
est annulée	@BEF[HZ
est bien	9NN@gJ>
est bloqué	F<XNLNZ
est de	ANg=W;B
est due	d9fI6M=
est en	5]ZIOW:
est garanti	G^aHDC=
est là	]EX@>FN
est passé	MZ@YKND
est reconduit	C1cHAIS
est reconduite	FCdNLLC
est sans	H=JAcJR
est valable	7dKFW=E
est à	P]5+QYS
esta	fO/QPGK
esta carta	Z:;U=Ha
estacionar	_AG?RIB
estacionar en	_AG?RIB
estado de	L>[CULK
estado ⏎	Q<JTUG>
estamo	O?ORYNI
estar	aL;8KDT
estará en	<MRXZM>
estat	YPC93B]
estat ⏎	WTG=9JV
estate	ZDJaM8B
estate of	T?Hf4<?
estate tax	WNOAWM@
este	Q1b4Xa=
este aviso	BI@AT_S
este año	LBgH:K<
este correo	=_IZIL@
este papel	aE;C?:W
estensione	BbGFDF?
estimada	N[>WYB9
estimada clienta	ZBUJ@NV
estimada señora	9XTZWK:
estimada socia	=aOHYM@
estimada sra	XR;QZE:
estimado	6XUUSTA
estimado cliente	A8VaXG:
estimado sr	7SSQNHX
estimado vecino	W[DHQN?
estimat	XQ<G%Qa
estimat payment	[JMUAL>
estimat tax	nTH)8GJ
estimate	2%B@Anc
estimate ⏎	.4G@3sJ
esto	4LOGQW[
estratto	SHQ3SBQ
estratto conto	M=?2XAU
estuary	@HK]^GK
estudio	QGC[KH7
está	KGG8b8T
está en	KaACRGK
están	G7WEJXZ
esté	O_GE8JQ
et aprè	a9ZA=T?
et c'est	a=SDEAO
et de	D^8HbUA
et décembre	SFI=QJa
et fils	VMB>aA4
et h	<5]Q:Jc
et il	j_98DM=
et le	SNFH6Id
et les	^NN8RCI
et main	HaKKHHG
et mme	JUXB]E6
et novembre	aG@BUJR
et on	7D]>bAJ
et rien	:Q9H[ZU
et sans	fO;H:HU
et si	N>LLZWD
et signature	CWJKIa@
et une	FIMaGNH
et votre	5aI<aCS
et à	R>^ITI<
et ça	_@IJ;^H
etwa	DWBd-NB
eu	3MZ8ZAa
euch	H6W[RED
euer	^<^;;EI
eur	z+5ZME"
eur .	U+S^5b6
eur bezahlt	eMJ;;H;
eur by	mELGH>2
eur fällig	d8L9EI<
eur ⏎	i37Wa/&
eure	a8<XW>@
euro	~)C>dY"
euro .	oALO=d"
euro al	>XaCA<>
euro che	RAaEQKB
euro e	a_AJ>M?
euro entro	SBD>]G;
euro ist	O?@>Wa8
euro per	OVGG?^;
euro ⏎	v"7&]L0
europa	?aTGAGB
europe	BHGGFLa
eusebio	BbNCCF@
eve	Q<UABbO
even	WCK?DOY
even .	XR<HUN5
even for	YX>O@@L
even if	KQWTVE=
evening	P7H;[=U
event	D5CU+l>
ever	5FJQ=aY
ever .	93FU8^[
evergreen	V^.:Ka@
evergreen insurance	Gp/JGLE
every	?HB:EvM
every day	V>IGJ]H
every four	PDGeFH;
every month	Gi=AP;U
everybody	TNOQ>4Y
everyday	GV?DAI^
everyone	RaRARM6
everyth	A3-YTd[
evitar	a6d@=B7
evitar la	^8aA>B8
ewan	>JEaBE]
ex	CQS^PD?
exactly	A6a@IIa
exam	aNHKFIG
exam :	?UYMKKS
examen	Wc7TGX.
examination	i);W(1U
examination fee	aEMKIL?
examination ⏎	S6F@?<]
example	"T["P~H
example .	<6^C8aa
example ⏎	,^a;H]F
except	PM^XHB:
exception	e;B>:KP
exces	IWZd&=*
exces ¤	Da^P4A4
exchang	E;IVa>L
exchange	ALA0T_R
excl	RMgJ3L>
excl .	RMgJ3L>
excus	7=EATDf
exemption	X>L;SGZ
exercice	gHDFBJF
exercice ⏎	cKGHGMG
exigible	u8;6DA0
exigible le	p;?>>D9
exigirá	aJIJAMJ
exist	;VTJ[IH
exit	>bTJM3G
exit fee	BjMMI61
exp	3d9MJX3
exp ⏎	DfGE>FD
expect	H47r",a
expect it	OWKaCM4
expect to	?;I]?Fa
expedición	=c??=DJ
expedición ⏎	A_C@?FM
expediente	b:H8T@H
expens	7DEiQ:M
expensa	a?I?HDO
expensa diciembre	jGKC9ID
expense	U[DA?CS
expir	>pK(1j,
expir .	_:@<JZL
expir :	.d:C;a1
expir feb	AUEIU>U
expir on	EyS9#1'
expir ⏎	=m=?KW,
expiration	-iS>0e>
expiration date	4WD?6hL
expiration ⏎	CdBIELD
expire	'jS/#KT
expire le	8Ta:;Z1
expire on	:I=;89i
expiry	TlB>D;8
expiry .	I[WMDN=
expiry :	JjNNMN6
expiry date	cQ=>>8Q
expiry of	Q[ML@J@
expiry ⏎	=aFGaG*
explanation	ECNV:Na
explanation of	ECNV:Na
export	8^Kj/@5
expres	5>IdPR<
expte	RVB=ZF9
expte .	RVB=ZF9
extend	Cfh86=7
extend .	<l;FEI7
extend by	D+qCBJO
extend for	BQhKHI6
extend it	>hEEDG<
extension	LcFHJ?H
extension .	WZKFXA/
extingue	^i3I=J;
extra	NE<VAaI
extra .	Y0VGBb7
extraction	T=L7aF6
extracto	EDRE<Nc
extrait	ICUOI@X
extraordinaria	V@BFPHY
exécutoire	dGIGCLH
eye	P/:@T=m
eye clinic	RBKLIJc
eyes	V[TP?D:
ez	8bAF>B_
eén	H_FE<a?
f	Gj=-a5L
f .	UY;DY<>
f :	iFP>;LC
f cfa	aHILVL9
f lli	5SRAdH?
f ¤	]?QC?KX
f ⏎	-d94R>V
fa	^2[/#TW
fa ⏎	MaJJ=?W
fabbri	Z;VT4CS
fabio	aZCX:LB
fabrizio	Q]O@:CJ
faccia	TZQ>7HM
facciamo	?:bLDLR
face	OYV;IUJ
fach	T<^JTN<
facile	TY??YD=
factory	9aD@QDQ
factur	EHbLSND
factura	[C=GV6I
factura .	X:P<IGW
factura :	3fY?DLS
factura de	F5E]UGO
factura ⏎	h0A6ADN
facturado	PGJb+JY
facturation	[AWXDL8
facture	a*G@a8?
facture date	U=IDWBB
facture de	e>K_2IB
facture du	Z::CY@F
facture f	^;I7QFA
facture n	aBH?FAW
facture ⏎	a8B6L?U
facturé	[5HAPEY
factuur	[FGGV:,
factuur :	TeP@3NH
factuur datum	O<QHYF>
factuur van	b?POFI6
factuur ⏎	X8>7V?G
factuurdatum	sA9E7HC
factuurdatum ⏎	cKFK@JK
factuurnr	aDBCLJE
factuurnummer	nI:K=LL
fahren	=EVH?Ia
fahrer	M?DNSAV
fahrrad	O9:VZCS
fahrt	KORXF@S
fahrzeug	;dFA>DF
fai	aD>Y;J>
fail	lDbK4:8
fail which	hGc?4F.
failure	D?I<8jA
failure to	D?I<8jA
fair	%Cac.I^
faire	P9OPV8X
faire .	==5ShAY
faire parvenir	lA?8.BT
fait	IRC<ALc
fait .	AIaMKIJ
fait le	WF>=<Oa
faite	IYPDXJ<
faithfully	Q1VEYLV
faithfully ⏎	P3WKVLZ
faktura	a/8%a3(
faktura ⏎	M4=*g91
fakturadatum	i;B65=;
fakturadatum ⏎	i;B65=;
falegnameria	qPK4,?I
fall	hKHCRC9
fall away	3aDWjD(
fall due	n2P0SD*
fall on	e@WO6S4
fall to	gPF==I:
fall ⏎	@?IHWBa
fallen	V7;D_II
false	UASHYL>
falta	ZA;LZ:S
falta de	[9DF_JD
falta que	;6QaRIV
faltan	fT@?BH;
fam	NT2>P]K
fam .	NT2>P]K
famiglia	1KbRRNP
famiglia ⏎	H@_I@WG
famili	dJ8A:,a
famili who	e9SBPF6
famili ⏎	V.9<@9h
familia	ROSUNC<
familial	3N>a2D^
familiale	Y=ONWMD
familiar	DOTPaH7
familie	S[NRU2.
familie yildiz	OAUW?KP
familie ⏎	EaJG@CJ
famill	W@D@WIR
famille	AZWNWO8
family .	V;DATVV
family dentistry	bKLI9OT
family ⏎	:aWTTI<
fancy	?ROVFHS
fanno	b=UE:E@
far	aWP<7<I
fare	L@JJ[TL
fare niente	;4QaUX5
fare nulla	:NUCYOQ
farm	^RB1TGG
farmacia	M2ASaDI
farmer	UUIY=DJ
faro	I@HJXGW
farrow	WAW;MFR
fast	:]C5BaQ
father	]IH;MGT
father's	M7MKPKc
father's name	G9MMSLb
fatima	5VXFU?]
fatta	M<JAOJ_
fatti	ZFIV;LE
fatto	_>_<6II
fattura	a39>_;-
fattura del	XM<IQB7
fattura di	a@TBIKB
fattura n	a1=:PDC
fattura ⏎	Q7H3^A;
fatture	]^KN+JB
fatura	f280W74
fault	Tk@:M7@
faut	QaZ6QH,
faute	O;R7YEU
faute de	X?TD;GY
favaro	NSE:>A^
favaro nino	LSE;@A^
faveur	K?>^PD:
favor	ZHAf&>G
favor .	eKUF<LI
favor :	M^Fa4I9
favore	VOQj#8;
favour	>TJf>E<
fd	?RENDLY
featherstonehaugh	<aKWSH:
featherstonehaugh ⏎	FbLa>L?
feb	NKE5DaU
feb .	G_4MOFN
feb :	L9[>96h
feb ?	tOD81:2
feb am	a>X_;A3
feb and	OVQS:a8
feb feb	T@LE]Y;
feb for	7E^^;@P
feb mar	^:G>7<Y
feb or	YWE>9<Y
feb pm	W=GDKWQ
feb to	BAVY-aL
feb ¤	t>@D5P*
feb ⏎	VRR;Ma3
febbraio	>LO7Dda
febbraio .	0Vd*9aT
febbraio ;	FPWI?IS
febbraio e	5H]VRAR
febbraio ⏎	BH<AAhW
febrero	HNS@@[R
febrero .	:fU:H1R
febrero :	P<YJHH[
febrero a	UQ;H?K]
febrero al	<6DHEEk
febrero y	PJb::8S
febrero ⏎	A3F?9[b
februar	S?ZWHT=
februar .	GBaT=SF
februar :	>ZLIDJT
februar an	>A]IJIZ
februar aus	:9UR[HW
februar bis	MLL>9P]
februar und	HO:R<dC
februar von	NGa>UC8
februar ⏎	JU<'ZLV
februari	TEJW:UQ
februari .	;_KVIRF
februari :	>78YaaE
februari ?	]<=FG>a
februari de	9@VA[]?
februari een	@ba>;G4
februari en	M[VF6IK
februari is	T@SCLLU
februari om	WV=C;BS
februari tot	?:_LDKZ
februari zijn	?W[MJNE
februari ¤	L'eb2O0
februari ⏎	WT8J@LU
february	TFBG6b_
february :	M+EKQMe
february ;	KWOK1KT
february ?	pOF288M
february am	3>KBBAo
february and	^HR7C[C
february as	A@DEaDZ
february at	@4UN-Dr
february between	B>KC?Gj
february fees	ILND^G<
february for	DSeO@S,
february from	^5:E>:e
february if	TH5FCVa
february in	TRZ[CE7
february is	G?O6fTJ
february on	gIM>N;<
february or	nN@6HY)
february paid	QOOFRN;
february please	L:HZ>BT
february pm	N6A94Za
february so	Ea;QNIJ
february the	YQM8<@]
february then	8YT9>]6
february to	F9[5.^]
february unles	TiP:4?5
february until	??DKHV]
february we	XS4;=NU
february we'll	GSC3QMZ
february will	b4@5-Cb
february with	8BOE@jF
february you	QLZGA>V
february your	2VFPLP[
february ¤	[4;ITR9
february ⏎	RF<>JIf
fecha	OMMPS<O
fecha :	?GA1nEB
fecha de	HaNb8<G
fecha límite	xKV<#G6
fecha tope	a<[E8LO
fecha ⏎	K?EN[EK
fed	GAHgBL>
fede	@:WN^LF
federal income	FKNBEMb
federal tax	BNOaMOE
fee	_6F@Zd4
fee .	K<[(aVF
fee :	aGLJSB>
fee appli	ODMV=aD
fee for	N5A;O[X
fee is	Z/W6SRV
fee of	W5P@>fF
fee r	X:?DLCZ
fee receipt	=TJIcLA
fee rs	^BDX/?L
fee ¤	WTLHZ?"
fee ⏎	I5?_MZJ
feed	R:BPTAN
feel	TKYGCa8
feeling	9<nGUE9
feeling .	C?fKCKD
fees	z>J/U'<
fees .	FV??WGR
fees :	N]GAa@2
fees and	I9HUXDS
fees are	WSQ@XD:
fees for	^;A6^;&
fees ¤	zNB.79D
fees ⏎	e8M7RA/
feet	Aa@YEX@
fehlen	^6B[6CG
fehlt	u=9A9K;
fehlt noch	nA@D;L<
feld	ZP>;TDH
feld c	TL8CYKO
feldman	TBLZ3Aa
feliz	@PHNZSP
feliz año	DXIVaB6
fell	cFF;TBE
fell due	j;EGAM>
fellside	5[DYPa4
female ⏎	GCLKJLa
femi	I?Ea5:f
femke	XVC=RGI
fenc	aNFDFS<
fence	CQ6]Hg4
fence weld	]OH_>H3
fenland	KVG;T<W
fenna	BYG3[VG
fenna ⏎	WaACNF=
fennel	<NT]WB=
fennimore	=kN;8EK
fenwick	HCMW?EZ
fera	F;]K]KF
ferie	:;LgCEL
ferien	MNHOK@W
ferma	?cCCJGN
ferme	a9a>T4G
fermeture	>9RG@@f
fermo	NMNC5B]
fermé	LM@M@XX
fermé le	Z@HJ@XR
fermée	D4@>B5q
fernand	8_EU;CO
fernhill	AHQCaGT
ferramenta	W]>FWD>
ferrand	P7CKX@Y
ferrand ⏎	[;FL8F^
ferrante	UMTa7>I
ferrante ⏎	QNW^@AF
ferrari	G9SLUJ[
ferreira ⏎	AVT[Z@7
ferretería	SPK3]D8
ferreyra	HC;WC^U
ferri	TVC=T=K
ferrovie	8ZKQXFT
ferry	Aa>NL<W
ferrybank	KN@:14d
fertig	Y<DLCCW
fest	?baL1OE
festa	?WX?IBX
feste	HVII<I^
festgeld	;gM9;U:
festgesetzt	eBD[4ED
fetch	JV>Y6?S
fetch it	A>HZ>OZ
feuille	_RRA?DF
fever	S:LJJIc
few days	c:QEZG6
fewer	X>_KIKC
fewer than	X>_KIKC
fi	[JTG=ET
fianza	?^B]3BI
fiat	[A@CWHJ
fibra	URH1M^0
fibre	HJF7bb1
fibre ⏎	SNJLVS?
fiche	9RGbKI?
fidélité	X9B3Wd0
field	[XL0E:R
fiesta	GGFD8Za
fiet	7D6OEa[
fifty	:]ABUZE
figli	bOHL@L@
figlia	O@RLSMT
figura	^F8B4Hd
figure	S8QWZD<
fija	VVFa7KS
fijn	a3^EJB<
fijn dat	Z4_EJB>
fijo	ZXYD1V6
fijo ¤	jMNI6MK
fil	;SYaAG>
fila	HeO<LG/
file	JWa(H>V
file .	_MS:.B^
file :	ET@LPLV
file ⏎	7V@BaFW
filed	ITG8:YX
filiale	:?a5>[W
filing	e>JE8BN
fill	BJTFBQa
fill a	AAHJHGe
fill in	+Ba[6YU
fill up	@[RHGUG
fille	[8^S@:C
film	6aUEMW>
filter	09T<UCi
fin	AlPG1R<
fin .	91iMIJS
fin de	BhUK8N%
fin del	aa<LCLI
fin du	HaMBTE4
fin le	Mc=96a"
fin previsto	J:?KJJg
fin à	R@WMZNB
fin ⏎	BiAI>I>
final	M/8R]WN
final balance	b@NWCG=
final bill	;<GDdBQ
final date	gILH<I?
final day	BKI<BbJ
final de	U?R[=LC
final notice	_:<FAc.
final payment	Q?K6cB9
finale	G1@;A;o
finaliza	GX]KDK9
finaliza el	GX]KDK9
finally	0OeF9FT
financ	IHI:JId
financ publiqu	PJI;NHa
finance	bC3VBTB
finance ⏎	X+AUb>;
financial	aDCPLAE
financial assistance	TFN<YKI
finanzamt	S94ZL4O
finca	@<F-g@Y
finch	N[P75DX
finch ⏎	QWN=>BT
find	E7CZE]]
find a	5:GTEQd
find it	@8D^Qa>
finden	?OXAU>U
finden sie	CUJEW@U
findet	>4YTIVT
findet am	7<>WMYW
fine	aLD"a<I
fine .	S7OCa?R
fine :	b?JD>Z9
fine and	[=I=_@5
fine del	M^HG@NF
fine if	g?FJDGA
fine of	iKEFAC;
fine rs	cFLLELC
fine ¤	><I=n:2
fine ⏎	gLQG;I=
finger	Y,aR[B1
finger .	^5TCYC;
fini	05YBVCd
finisce	8^g826.
finisce il	.a^<9:9
finish	+vC"OU@
finish by	;N9A9Ci
finish on	3tM%G;C
finit	GL_QP@3
finit le	>Q[HEHD
fino	GTTH<JT
fino a	RHS9ZZ9
fino al	GWQJ8EX
fintan	;SDZZH6
fire	HOEI@2a
firm	aOTA:HL
firma	IDJZ2WY
firma :	4OLQIE]
firmado	Q?L]38U
firmata	77aK<aV
firmato	?;XBPXW
first	U7BYH[R
first aid	8j>:HIF
first bill	ZF@I[NE
first clas	^>OJF]A
first day	4YC80Mg
first half	YBJF[=J
first instalment	JDXIU[?
first lesson	DQ]EZM4
first month	]-DT5j2
first name	JCNHKLa
first of	vI;1;90
first on	:RX?]?S
first one	f<Q;S;>
first payment	a3Lk8G7
first term	G4RMBJd
first three	HCEIFd@
first time	9T@FjE7
first ¤	fJJOK6B
fiscal	>;W>9Za
fiscale	:WSJXEU
fish	JP8L.Lb
fissa	QWD@ZE<
fissata	MRXMIN@
fissata per	MRXMIN@
fit	dWJDI=@
fitnes	PaM:QQ@
fitnes ⏎	V]FCX@7
fitt	=4C"amV
fitt .	C9G9LZ_
fitt ¤	L6C=a6P
fitter	NHGIHa>
five	BbZaB'D
five days	UWKW>HC
five minut	?OKJJI_
five week	8a]@@@D
five work	TFZ@_I:
five year	8fU[3<B
fix	Um23FC9
fixe	Cb4P^J-
fixed	8xD2I5P
fixed .	H]RIWK9
fixed rate	,eL?9Oa
fixed tariff	NIbHFIM
fixed term	8k0@VC=
fixée	cFOHFB>
fjord	HCHDFf8
flame	bdMB@E9
flat	NR>QICU
flat .	[^JIAB=
flat b	^@IAPLR
flat ⏎	>HSREM_
fleur	G9I4Y>d
flight	RG9Y"P]
flight from	T?KTA[G
flood	4O@]C<]
floor	COMV0Ca
floor ⏎	=9PIIWe
flor	T=LMFLa
florian	E>aa;EJ
flower	I5EV:;b
flown	ZeFA=@4
flu	/ET>8<n
flue	UDD;R>V
flue swept	a;KCWC:
flur	KcG:9UA
fly	;m8-[I5
flying	WPJ;:a:
fob	VJO=^C7
foglio	aaNG9G;
fois	j;GHHHA
fois .	I=C]EGX
fois :	fADQ7?=
fois ¤	]@DDXH<
fois ⏎	i@L7:DD
fold	PL=@9XY
folder	<H?VUQW
folgen	Y]?HJMF
folgt	KCJX;CW
folio	?7FLSF]
folk	EVY?[P@
follow	_>KTNHB
follow .	_8NPLCC
follow in	?=XDbFL
follow on	[WSCQM<
foncière	L9AH^Z9
fond	ZI<C74a
fond er	[KIGRL=
fond travaux	WJHWLI@
fondo	LCHaE5W
fondo de	WGIYFG>
fondo pensione	:@@[>?a
food	Ma7@MGS
foot	a9SV?FJ
for	JJIEHaX
for %	;<GECi:
for .	cA;:Q1V
for :	LN9CaMH
for a	3Za3CaM
for all	C]BA^S2
for an	EN7;:?j
for another	P9t16/R
for any	@YLN[H?
for anyone	7MRIIk5
for april	DECHP;a
for as	9XPFUCU
for beginner	LWFR8DO
for being	f6XRK?:
for by	C:DQc7O
for choos	RcK=FED
for christma	NSOTDY:
for collection	JZJa6BM
for days	?WcG>a?
for december	b?G9]EM
for delivery	6>I5SaV
for each	gST@=J8
for every	NIX>6OW
for february	Z)8+f5Y
for five	@WEU<H[
for free	_KDBA]@
for from	9MXLaKY
for giving	;9@:M_W
for good	a[?>OE/
for her	@aZKJE<
for his	WXD@<AR
for home	H<DG@Ya
for income	@CNB]JX
for information	??@:9Bn
for is	g8FD=AJ
for it	W)Nl?2<
for jan	^:BS78Z
for january	W4=:cIE
for jury	BBJFIHe
for lett	9SBEaFJ
for march	Z1a8O;J
for me	^7B?DCa
for money	R7=PMDb
for month	0fW>Ja"
for more	Q_UY?I4
for mr	TXA87LS
for new	8II:MbO
for next	IC_B49a
for non	UT7H<L^
for noth	9[@CYON
for now	ZJF@8D_
for october	ZMOL[N;
for on	Q2@82l5
for one	EWa4Oa"
for our	Y>VIF[9
for paying	=KO7lG@
for payment	W;F-a>H
for renewal	,c=:[QE
for sale	IaHJ<FB
for service	CjHHIK1
for shopp	45GRc;U
for staff	U@XSELS
for stay	=J9D3cY
for successive	C:kOJO@
for taking	[ZXGAH?
for tax	C;KCDaY
for that	FEYaP8L
for the	S0QUJE^
for this	[RN_DG0
for those	8:DVQEf
for three	IdHYQ:5
for to	FHMJ>Kc
for twelve	7^U]8A@
for two	/}EQHI"
for up	YIYY9@M
for which	bTX:BE4
for work	:fGc2B@
for year	??a>79h
for you	RKIaWB?
for your	XE<-VQR
for ¤	BFT@Fu2
for ⏎	Q+VGNaK
force	FYR4N:R
force until	<US>5AZ
ford	RI>C>[T
fordern	hFEH?LH
fordern sie	bFFMEOL
forderung	]?>3XCO
foreign	BfKIJL<
forfait	SCVRL:K
forfait ¤	ZC;CVIB
forfaitaire	i>FFME@
forfaitaire ¤	d@GGQHC
forfeit	MWW88a0
forget	"ZC2u5I
forgiven	3AM@p?3
form	@FRBB7k
form .	18aXVGZ
form a	ElIJFH4
form and	KC7F]GV
form by	8EMUB>a
form no	F:JZ@G_
form of	ADSJbEM
form to	BLcP<FQ
form ⏎	UYJ;J@M
forma	=TS6gBC
forma de	>MU9fF=
formation	9]MD<=V
former	FF<PGcI
formula	=BUETRU
formulaire	[e=FFI<
formular	bTJHALC
formulario	=CCWCG_
formule	;aSDLNG
formulier	9V<[>FZ
fornitura	gCO?HIB
fort	FJe87OT
fort .	F?gJEM>
fortbildung	=iK>?C4
fortnight	YXNRGF<
forty	:aKTMT<
forward	M3NGK3f
forward to	ZOLI:DU
forward ¤	8@QZIB^
forward ⏎	Q>G:0Hk
foto	Q_N:EAI
foto .	RQAG@Ma
found	QXGMaF5
foundation	WUHXDD>
four of	YYOG?E9
four week	Q4ah<5P
four year	Im<@EC0
four ⏎	=KDFaAa
fourniture	P]FIAT@
fourteen	aPKFIB;
fourth	aUIKAG<
foyer	TGOQA=W
foyer ⏎	O=UW;CR
fr	XGE=L-[
fr .	s/SL81A
fr uhr	G_IE]I9
fr ⏎	6[>BeBO
fra	;ULK[JT
fragen	<=X@[YM
frai	VAI0FiF
frai .	[B>H@[B
frai de	RK=AMh%
fram	?<L=dV;
frame	O]@;V8D
france	9SJBaFV
franchise	U@WZUA7
frau brandt	JaGTE=G
frau dr	J^ZNEC;
frau mag	]P>S5FM
frau petersen	Ea@F:DX
frau ⏎	R4I@aYK
free	/J;76~Q
free .	KI*(TQa
free cancellation	;>8=G1l
free childcare	L]L@VHF
free entry	:e9HWJ5
free for	LDJ@;]X
free hear	C@HFJf=
free month	>][=/.N
free of	?ESX<1a
free on	9VWGDGY
free to	8b9?>ZA
free trial	;Tb@?K:
free until	=HWIA9c
free with	W:[I>a;
free ⏎	N4=:;j:
freezer	;ECX<@c
frei	=a:NF2_
frei .	EkM=?E7
freiburg	;GSD[LV
freight	UEQE>ZT
freitag	ZEZQ0RI
freitag .	MN[U@ID
fresh	2n@VC9J
freuen	/QGPPSX
freundliche	HRYRSH:
freundliche grüsse	DYQO[I/
freundliche grüße	PE]T8LR
freundlichem	E]=U5LX
freundlichem gruß	E]=U5LX
freya	lBG@:>F
fri	A-C&X"s
fri feb	NAICa;T
fri jan	S7B8B<j
friday	^7QbD,G
friday december	Y=Da5;O
friday february	8QTa[=/
friday january	O8RIXCV
friday march	XSLWB9D
friday may	fJNDFLD
friday th	WIVR<=M
fridge	:3BWA6k
friedhofsverwaltung	cW:=.IM
friend	>T5)ai@
friend of	.I.,Z_a
friendly	aEAY9UK
frist	CDYDc>G
frist .	RXB@XH>
frist bis	N>AT^H<
frist kündigen	@cIA?G:
frist von	I2gGNFH
fristgerecht	P_5?WJ3
fristlo	rB?F8MA
from	=P;MNY_
from .	W0@W0Le
from :	7_[GDVO
from all	NCW[;>T
from am	:EJC9@k
from april	HSIQB)a
from august	N<@7WEc
from feb	Z=SS7aM
from february	BV2M=Qa
from jan	5iT]DO3
from january	MVFV-VN
from july	C>SR<La
from last	UDC[9?Y
from mar	W5[T?_N
from march	U7EBGCh
from may	=3_]GUM
from me	XGI>a><
from mr	BAM;qB3
from mrs	??KGa[@
from ms	>HMCgH8
from november	6<JiU<R
from october	BQIb5>N
from our	FXAZB[?
from pm	9UGFA9c
from r	89a@@i?
from september	K>BXRHR
from the	QU<<V:X
from then	Eb[<NL.
from this	SLPE9<Z
from to	VP=*AI]
from until	_RLJJ=M
from us	MH7^ROK
from you	eQd97;>
from your	KNR"v%D
from ¤	"I@&V~@
from ⏎	9a@WG1S
front	UMMV4IQ
front and	IVJCUY9
front back	^DLAIR>
front desk	KYZYC<1
frontscheibe	CeEJDIC
frozen	LANWR^:
fruta	;FZ@@XU
frühesten	<TKTP9S
ft	]G/.HAI
ft ⏎	Z@=6?3S
fue	SQE?VGP
fuel	OI;Jaa(
fuel ⏎	FN@FQ[C
fuent	M5RA]HY
fuite	S[>GVCA
full	3WELcSK
full .	)@CKX_[
full amount	oGKE:CE
full by	e:FLIO6
full days	GMOG^K@
full fibre	E9DIGeP
full on	QEJ;aLL
full year	L7Y9;Qb
full ⏎	9]G7U=Y
fully	0CDEkY?
fully paid	8QKHgA4
fumi	LWJG?FV
function	LHE@C@d
fund	KP1lC/E
fund .	YMH5SBP
fund hour	_JMDTK@
fund ¤	W?CDa<7
fund ⏎	54@rB:S
funeral	XCD<eR*
funeral director	aBL5YD>
funkwerk	a?[R8JA
fuori	Z?RHMW>
furgone	<TI@YIN
furniture	U9?Q*aW
further	OJZGf6;
further is	><LC_M^
further month	A8kNGM@
further notice	WWRD5BR
further to	:;RZWJV
future	U@BH=VY
fx	dLFC>J@
fz	FaAFUK?
fällig	b_,'H3K
fällig .	va92*@,
fällig :	PYH8BBQ
fällig am	gTB19=E
fällig ⏎	8XJ4iCF
fälligkeit	WI[&X;3
fälligkeit ⏎	E=_5a=?
fälligkeiten	gIHFFJC
fällt	YZO?OI8
février .	MQY9MAR
février :	9TTC;[W
février au	PUJ@GYM
février et	TaIF=I@
février pour	WPO;Z9P
février ¤	R?Bb:;;
février à	WSI<7JY
février ⏎	VGHCLa?
fête	OR[A6Y@
fête .	GHZJ@WJ
fünf	@eCSUS)
fünf jahre	C_BD^C=
für	;QQGQNZ
für :	?RW;O]6
für alle	X^PBDG0
für das	GSNHC0_
für den	G]?EV:P
für die	H@NRS.a
für ein	<3hIZM:
für ihr	E7We:DH
für ihren	Q[G9JAO
für januar	eSPK7M=
für monate	8aaC<BA
für sie	:S9aI_R
für weitere	TO[G>HD
für ¤	;,w=6Y-
fürs	UB48Z@a
g .	X@PGQLM
g ⏎	Ah>UOM4
g'day	*ZTRXGF
ga	S];@V@N
gaan	JSH;IB]
gaat	SNY;SEE
gaat de	jE<J>KE
gaat het	aNT[7E7
gaat in	Ua:E4K_
gaat om	fLJIDMB
gaat op	A2[:hC:
gaat vanzelf	BMeNIK=
gabi	MWUMJM>
gagnon	FUR5]DL
gal	a=G2NO7
gal ⏎	iIJ<L@A
galette	EEK8E]X
galette des	DAAA<Xa
gallery	SAHFF@e
galway	W[NT1O<
galway ⏎	OUIZ7RI
game	X]=42ML
ganz	T1^FTFS
ganze	[BODZM8
gap	YGNAb>/
gap .	aRBLJF?
gar	>IIA6Fh
gar nicht	BJDB6Fi
garag	9]KD=C_
garage	^dG;:-P
garage ⏎	Ga<DN3Q
garaje	9aZGDC3
garanti jusqu'au	CXaKEP<
garanti seront	cEPG?ID
garantie	@v9ITI&
garantie de	Ya>D?FC
garantie jusqu'au	ICfOJMA
garantie ¤	ODOU<[F
garantie ⏎	>lD><=<
garantiebewij	Am>A8>7
garantiebewij ⏎	Am>A8>7
garantiekarte	@gA@=<>
garantiekarte ⏎	CcGB?BA
garantito	AYK=N>W
garantizado	C5bLIYA
garantizado hasta	C6aLIYA
garantía	;dOWPL1
garantía .	MHFaVM>
garantía de	A4_BaKS
garantía ⏎	?fBC>U>
garanzia	Mk7D=FD
garanzia ⏎	>m@@@@3
garde	4EfVPUF
garden	XDKD]3P
garden waste	X=TDQGQ
garden ⏎	WR]FNB7
gardener	_TN:P>9
garder	Gs%B=WE
gardez	RaWNN42
gare	DNT>J?_
gareth	EcMGJGA
garnier	AHHLFIa
garten	Q<aE>IX
garza	E^V;UL=
gas	RYE>RDN
gas bill	aHJ9XL:
gas main	I<JMKHe
gas safety	Do@99C>
gas ⏎	OXC:J5a
gastherme	M;VD@F_
gasto	R68@RcI
gasto de	a=E:G^?
gate	IaIJO>K
gate .	TWCU:9J
gate code	QDNAa@K
gate on	HOUXM>W
gate ⏎	O=IRDaK
gauche	XZ;>H@R
gave	,PKVaGS
gave us	9PGVSUU
gave you	9jPFDG4
gavin	A>U>bIF
gaz	E/P4eLX
gb	,WCInMA
gb ¤	>=ECbZG
gb ⏎	6[bHWE4
gbp	S;B@Kk.
geachte	IWO>MXM
geachte heer	9aJIYTL
geachte mevrouw	TOC;>[Z
geb	LkC%E5H
geb .	LkC%E5H
geben	gEaC3@F
geben sie	a@X;3GV
geben wir	]_ACHF;
gebi	;k@D7E<
geboren	=OITI1a
geboren am	<<FYADb
geboren ⏎	RJFVS@;
gebreke	cBHJENG
gebruik	FJLC;Sa
gebunden	?9KA=_W
gebühr	^OD@CX>
gebühr ¤	^BLDPC>
gebührenbescheid	nFCE6JD
gedaan	KJ6P;Ac
gedacht	K^<IBES
gedekt	>^PGNI@
geef	WNB^2?U
geef het	R=aWFKA
geehrte	<MJaVMM
geehrte frau	5LHaZOL
geehrter	YRELI:Q
geehrter herr	VTAOJ:R
geel	?V=BSAb
geelong	=eEJ=W9
geen	CLG#RQg
geen reken	7L<EgKR
geen zin	9=nC;B7
geen ⏎	_C>FLJU
gefragt	F7aHEIV
gefällt	=[IW>Y5
gegeben	OGEUaM@
gegen	RF@YW])
gegen die	OJCaBK?
gegen diesen	PGEWXK>
gegenstandslo	Q@?:eF8
gegenstandslo .	VB@;aF;
gegeven	KTVSPL@
gehalt	75?:4?n
geht	VZaX6:2
geht am	5I[aCLG
geht bis	ULcA=C0
geht dann	PXaI=KA
geht das	bA>T:H<
geht der	hEOA:H=
geht es	;_P[:E?
geht's	K5nH@J;
gekauft	:h:B75P
gekauft am	>bF>:7U
gekeurd	IhFB;99
gekregen	<a:9h9@
gekregen .	:[K?dMB
gekündigt	VLPF>FS
gekündigt .	eIQIBK;
gekündigt wird	S7PKJKW
geld	j),gFV4
geld bis	P@Ca>JB
geld ist	:WJaLMI
geld nicht	l;8R4F9
gelden	DSLH>ZV
geldig	AvG6,Y"
geldig t	;p?>?:2
geldig tot	=dKD:Y7
geldig van	EaAHGDB
geldt	@TU5^UA
geldt tot	:UO>VZ;
geleden	B[KY=JU
gelegenheid	bHGKEMG
geleverd	a5RRW<0
geliefert	H=K^S>B
geliefert am	YDIKXF@
gelieve	j?IBEF>
gelieve te	fKLK;LI
gelten	:2a@XVW
gelukt	WY?BKJF
gelöscht	EV;PPFY
gelöscht .	EV;PPFY
gemeente	Ja6?N0]
gemeente haven	jGN>:GJ
gemeentelijke	cGF@IGG
gemeinde	IJ8IC2k
gemeindewerke	Y@;U;D^
gen	REQNF:Y
genannten	8D:FhMU
genehmigt	?T?G>Hb
general	AbFFTRJ
general insurance	?a>XVF?
general meet	@NXDFL[
general rate	gJLMIM=
generali	QKPE>KZ
generat	VVXAXF1
genitori	O/Z6B@b
genitori di	^DBJUN=
genitori ⏎	<;aCOF_
gennaio	[=CKLKW
gennaio .	FJHaGQM
gennaio ;	SDQaAJ@
gennaio ?	nE?A6E=
gennaio a	H][E;JA
gennaio al	R0@:1bW
gennaio alle	29fFSIS
gennaio dalle	@Q@E<<f
gennaio e	KVBN4BZ
gennaio in	UCN<ZEJ
gennaio la	X8SPNU7
gennaio marzo	[DBE=C^
gennaio non	G5O_?XL
gennaio ore	F<L=J6j
gennaio poi	KL4S8;^
gennaio si	?6fDIJZ
gennaio è	5P?WdGM
gennaio ⏎	SF@MOIU
genoeg	KKV>WCO
genoegen	a@QDOG<
genoegen ⏎	cDYF8H?
gent	LICIP?a
gent ⏎	WEPSNH?
gentile cliente	JPcMME1
gentile sig	ALIXZ9G
gentile signor	>[Ea5AO
gentile signora	_:WJLCH
genügt	IZ_9DV&
genügt .	9XUFQV7
genügt ein	I_SHFM;
geoff	aQF@SGI
geom	TMG?KTS
geom .	TMG?KTS
geplaatst	JTT?WB<
gepland	@QGJTEa
geprüft	MR@OD?S
geraghty	b=LQDGD
gerda	<VI>VAP
gerechtsdeurwaarder	TCHB[K<
gerlinde	<ZRRSCH
gern	V]H4G@O
gerust	=R>E_EV
gerät	;i?:9>Q
geräte	:jF@;A?
gesamt	m=5KB=L
gesamt ¤	oDA2A?<
gesamt ⏎	QD>A]LD
gesamtbetrag	:GHFkMJ
gesamtbetrag ¤	4HOIlML
geschlossen	OGa=F7U
geschlossen .	UCL<MAa
geschorst	a7DJ?MZ
geschrieben	K;9B^I[
gesendet	I?VJCJY
gesendet :	I?VJCJY
gesetzt	I?M_FJY
gesloten	IS=9MN_
gesloten op	N@NCZW7
gesondert	TCL??M_
gesperrt	T_1:O9U
gesperrt .	Tg:KGK8
gestellt	aDOD;Y@
gestion	=PVFU[A
gestione	aPDBLB:
gestión	]=aT?L<
gestoría	ZVMPAJ@
gestructureerde	fDFH<MD
gestructureerde mededel	fDFH<MD
gesund	@QGVVIM
get	D;1b,y@
get a	IB=H@m<
get in	69D_@<h
get it	aGOAONG
get on	9MHa:VP
get one	DEXIKaB
get that	fSK@IAD
get the	ONKY&_7
get to	M@HHFMa
get your	MB9?DV^
get ¤	5*An1a<
getekend	]VIDOL:
gets	uNLG,O5
gets you	SXLYX@6
gett	FWUR(RR
gett this	Y<aH?RE
geven	TQUD5BT
gevraagd	LaAILL?
gewartet	KVOAYJ@
geweest	P<IHOL^
gewesen	W:?CVJ[
gewohnt	+:OBa=f
gewone	aRWD>E<
gewoon	AA]1ZUP
gewoon door	CRaLRJ?
gewünscht	8R:DhIS
geyser	N@GFbHC
gez	@FOHRG_
gez .	@FOHRG_
gezahlt	D61fI6T
gezahlte	GA;?ZD[
gezien	g?AICK@
gezin	8aS@RAM
geändert	G<OG[X>
gg	Z^VO2?4
gh	JdFDKG<
giada	:^UH@QA
gialla	=<WBTF]
gibt	<JG2J_]
gibt es	.OG7Faa
gift	"wA+WFN
gift card	'e>I>VL
gift of	:USBYLM
gift voucher	6pE<?;8
gil	=_BDPGT
gilt	<c^F83K
gilt bis	>f@??@@
gilt der	?=OKFN]
gilt für	9P]I@LS
gilt noch	?OgHEI9
gimnasio	KEE4]1Y
ging	B>;>hHO
gino	[>ON;AX
gio	VX>I;FX
giorni .	F7XPYVL
giorni dal	a?TGHKA
giorni dalla	^OQ?IGK
giorni lavorativi	NGeLBMD
giorni prima	Q,eH8HQ
giorni ⏎	Z<^MGNE
giorno	GdJB%>Y
giovedì	@HZ:S<a
giovedì gennaio	5K_B<A[
gira	YXHERL?
girasole	O<<R[=G
girl	a1=/e7<
giro	E:W5_EU
girokonto	AbOC;U:
gita	P6C9W=X
giugno	aDQJW83
giugno .	5_NDaG0
giugno e	^@KMTKC
giugno ⏎	a;7>YC9
giulia	aHJ6R8@
giulia ⏎	?E<AdDP
give	OPi:AKF
give a	@P^GBGQ
give days	IHaMRM7
give it	6OfNJ5P
give me	4ZU@KE]
give the	S^PC6;K
give us	3[d@J9>
give you	eDIRA^-
give your	aPKWF?6
given	cUJ;KDB
given .	L[K?TV4
given name	HeMLKKA
given to	W6C=<bM
giving	%EOZX]N
giving you	AgDS?N6
già	K^=QNND
gk	_XBG9HG
glad	EDZ;[BN
glance	?XaJCIK
glas	CRLQaM;
glass	E[B42QR
gleich	M1FS@Ed
gleich .	Q6LGGGa
gli	YML3ITP
glov	9OOJ;Q_
go	ZR@5OZL
go !	aT<2Z<:
go .	SX?;I^B
go ahead	7RGD[c;
go back	]M>L2XK
go off	k1A7L2T
go on	YUL,ANT
go out	K=ZT4VY
go through	fV6B;J@
go to	UGHXA6Z
go ¤	9GIKhAA
god	=;AQ[c9
god bles	?>G9Ye9
goed	4QOPaX@
goede	KSaHRD>
goes	F5PgWLF
goes back	9>4bIbQ
goes from	73L9W;j
goes in	W>HP>RS
goes into	?^OOXJ>
goes on	/>jJe6A
goes out	^;>J_@C
goes to	l:@VF&H
goes up	9?@hCUJ
goff	QVDHG@Q
goff ⏎	T?QB@Hc
going	@WYa@^"
going to	eDIOFFF
gold	a=>8bOD
golden	OJEKR_>
golf	SRK8[<F
golf club	X8HC]BO
gone	/^XOTUF
gone .	ABBK[:a
good	.x?GCTA
good .	5eCDN:P
good for	1vD9<QB
good news	D:JiLOI
good on	dHW@CI4
good through	-iC5Gg5
good till	8O@IAaT
good time	=VJ>^>M
good until	@iN8(HH
good ⏎	V?HV?J[
got	3RMQa7U
got a	?GT.LU]
got it	U:G7kA0
got the	B@Z=WCY
got your	QTIHP:R
gott	6DW=_F]
gouden	D_COSH<
govern	SaIETM6
government of	:YHEYHL
gp	ISN;:Ea
gr	LZ@[Y6.
gr .	H>@_Y=7
graag	n=W/36P
graag overmaken	aLMLEMH
graag uiterlijk	jHH<:MD
grab	_Q:31]J
grabstätte	OO7CZLO
grace	h:W7B=N
grace .	d@AL=IG
grace period	MEbJOK9
gracia	cNA2W2D
gracia !	d:U:I@A
gracia .	GbFMYF4
gracia por	5KL8f?[
graciela	cQUB:J;
grade	dKIXD5>
gradska	iMOD;OD
gradska plinara	iMOD;OD
graham	I[FS2BR
gran	9HYBAS[
grand	C4[0IdT
grande	/aIP:UW
granite	=^=@4>a
grant	4g5j"OF
grant .	HjD=?FE
grant for	9[LaABQ
grant of	a=QG=YW
grant on	O[MXCI>
grant ⏎	GaAI?BP
gras	Q8I3CUa
grateful	r9F:=D;
grateful to	i@G@CHB
grati	"L]40nS
grati .	EBNU8aD
grati ⏎	5A<NYaO
gratuit	FQU:Q];
gratuita	8(a3HZ]
gratuite	CHFDLIb
gratuitement	P[LEGT;
gratuito	5P5U1Ea
grave	[^<@<EJ
gravel	k=XD@?5
graz	C^FZ^6%
graz ⏎	:X8^_:2
grazie	aFJ>L0N
grazie !	kA?>@F>
grazie .	Q9L>VJT
grazie per	;OTa;CO
great	[XA:[W%
green	VVOJLH@
green ⏎	:<Ib4QT
greenhouse	W>EQREQ
greet	M?RGGKZ
greta	jQ>@1O7
grey	0?HM];h
groen	5TZZGIJ
groene	;RXa:II
groep	P:5::9a
groet ⏎	:G[IOXO
groeten	,W[OVBG
groeten van	=RRLKMU
groeten ⏎	:H]T[J>
groetj	[?Q>M?T
groot	XZUHGK?
gros	5@Fk=8a
gros pay	CLNdAH>
grote	GCI;8Y^
ground	bLD+,MX
ground rent	u4E:8B3
group	EV>)OV]
group is	BeOGFI9
group ⏎	fK=97?T
groupe	VYBULF;
grove	L?GA@Ob
grow	Z>J7cU6
grower	;=Uf;>G
grown	a7CX99P
große	>OPSCDY
gruber	?Q_ZUG9
grund	E?OPS@^
grund :	GGA@WD^
grundabgabenbescheid	^GGHNL@
grundprei	C^I>V@>
grundschule	IEC;L;d
grundschule am	O8:=8<j
grundsteuer	o?=3>E8
grundsteuer b	ZGFHUL?
grundsteuerbescheid	eDH?JE>
grundversicherung	E>S@TF[
grupo	@URFCTW
gruppo	4aYFSJ:
gruß	SeK;@=F
gruß ⏎	Ah.R?IP
gráinne	3X^a?F<
grüezi	?SY?]E5
grüezi frau	?:gDUGA
grüezi herr	Ka@HaL=
grün	ZZBFRJ9
grüsse	?VTXXF+
grüsse ⏎	DXRO[I.
grüße	@UUFTBN
grüßen ⏎	QLR>YHK
grüßt	c>S?@MA
gsm	eIIM@NK
gst	j4Q=KZ%
gst %	bVOK?NA
gst ¤	DIM?bU?
guadalupe	8A[MZIY
guadual	SFIXSK@
guarante	;JO4eOO
guarante until	>Q[EL>U
guarantee	&^>3]2Z
guarantor	JPLUaM@
guard	gDDH9T@
guardamo	?a<I]N=
guarde	LbBU;K6
guest	9ETFaQS
guest pass	=M]Eh<0
guichet	Z_LB@E>
guida	XMAEZH=
guild	aJD@@AL
guildhall	=;KN[BY
gun	ZaH=YI=
gunsten	ODIg2E?
gut	WWM8W:<
gute	YKTV5:Q
gute fahrt	ZYUK;J:
gute neue	fPEEEH>
guten	LKMQW@K
guten tag	LKKQW@K
guthaben	7A>uK=M
guthaben von	9FGgBKF
guthaben ¤	7JKb]JE
gutschein	1V<YPWE
gutschrift	/A?h,=]
gutter	@3C4WhI
guy	iM@:M@8
gwen	1R6FT0g
gwen ⏎	;aFUXK:
gym	KAc6YW'
générale	L7TLSAW
gérance	YQJCXK:
gérard	Kb@NRD=
gültig	9eG2<OA
gültig bis	5pN>KQ"
gültig vom	FaP?=U3
gültigkeit	@k=BB?B
gültigkeit .	Cd@EDJG
h	MG@LB:q
h et	Y2aO6DZ
h h	=6:P4?j
h on	[GN>LJM
h salle	;>]IBB[
h à	PG>8.Tj
h ⏎	8C4P3'~
ha	P?4[JJ_
ha de	RXWFHO@
ha devuelto	pD=H:MD
ha renovado	h;1ABCa
ha sido	G35OQ[a
haalt	@H@CTAa
haar	?R[QUGG
hab	h<DQ<E9
habe	Y36NJBa
habe ich	H:<ESId
haben	IL@ZPPN
haben bis	[>AA9Ka
haben sie	]8<aF:L
haben wir	HL/PUT[
haber	3N<kCAW
habitant	<^CIEIU
habitation	JZa;)AS
habitual	;B[M<B_
habrá	8PF?FDe
había	:?HGhME
hace	HU5RZPR
hace falta	7M=YdAN
hacer	J)NeT=I
hacer nada	J/aaO>A
hacerlo	Y:aH3LN
had	]ST4ITF
had a	LUG<@WO
had been	QUKRQF>
had enough	64nIXR6
had it	aOJ=?FR
had no	gUY>0>:
had to	AV>a=FM
had your	R8?VNZJ
had ¤	kCK5;JZ
haddad	?SFQ9Hc
hafen	cA@4<ZB
haftpflicht	Z>RXDGA
haga	6Ae4_>T
haggi	;DABGbU
hai	BPVZX4,
hail	@GL]AEX
hal	DWD>@@Z
halb	2aMCZJ;
halbjahr	OMN?E>a
hale	Z7O;THX
hale ⏎	]:C;THV
halen	;4b>U]C
half	o*K<Ai;
half is	aBK;VD@
half jaar	>@bGFXC
half of	U7M?X5W
half off	?=XKGd>
half on	T?Sa8AR
half price	2I<:Gx%
half term	RJT7UWE
half year	h7R>7>[
half yearly	bDHVFD4
half ¤	lGI=J@7
halifax	HYYZ8EJ
hall	KW9K=Bd
hall .	ZHT[<=G
hall on	>:Y>aDW
hall ⏎	Ya0.(?R
halle	G_]9=7@
hallo	T]9WPB@
hallo herr	Uf;FFH9
halt	KPTG?@Y
halten	B5@QAdK
halten wir	DE@GGaD
halv	hFV5<AG
halv :	_<H;<HR
halve	9CM@=aH
ham	J<QWBGX
hamburg	H>@C_IX
hamburg ⏎	FGGEbMM
hammer	]IERO66
hand	]HBRU1L
hand .	a_?B?AD
hand back	3MTIeGP
hand by	aRaEEL9
hand in	QMJY<EO
hand it	=C?fU;L
hand out	Z7AI9@a
hand over	aS@K9BE
hand the	[YW>>DA
hand to	lGJC8JD
handl	WPG8]@9
handsender	8a^H@M:
handset	a8Q?WBS
handteken	TSRGTJ?
hang	ARKOP6^
hann	F9^5W@Z
hannah	8U=U6Df
hanno	44UNTHa
happen	[IY:V5E
happen next	<N]GXI<
happy	MbZLT/;
happy new	JCa@SPO
har	6X91c3=
harbor	L?KGQGa
harbour council	eXJF9K?
harbour office	A;a4a<I
harbour saving	9SC8?Rf
harcourt	R[FIVG9
hard	i:d2H9?
hard feeling	9<nGUE9
hardship	aFLHXK=
hardware	FRI:aY1
hargreave	UUGYMH;
harnwick	aKNLJOF
harnwick district	aKNLJOF
harold	[6S;<Bg
harrogate	A=IaZW:
harrow	B;XA9Hf
hart	BSI_?HP
hartelijke	8[VIBGI
hartelijke groet	<[TKDJM
hartley	WUJ>YD=
hartwell	cTNLCND
hartwell card	cPNLCNG
has	KS8HdIN
has a	L"]O;Em
has already	M1=RDDh
has arriv	^:FaBF9
has been	?B1InIT
has chang	2V67T;h
has come	LB;CYP_
has gone	6]B8bB9
has no	_DVF@HO
has not	mLaJ3H0
has now	N=H_XC>
has paid	SKD=aD>
has pass	U]IYBH7
has reach	6ETC]]L
has to	kWP6#Q;
hasn't	d_UC#20
hasn't been	SgW50>4
hasn't come	Z<AVIEU
hasselt ⏎	INUZQG9
hast	@1[@W?a
hast du	B:[E]AN
hasta	UPX;1TS
hasta :	YNSA7>S
hasta el	U5_E6QX
hasta entonc	;_>IPLZ
hasta las	:nGB8A7
hasta ⏎	Lk>5K.G
hat	_7FQY2P
hat .	QWZ>:DS
hat es	Q5PI^MV
hat sich	?9A8lBS
hatch	j5F=PDB
hatchback	W_<ISL*
hate	Tp:=/H/
hate to	VhAE:G<
hauptversammlung	FCIZVH?
hauptzollamt	S?H<]HU
haus	RDE*AHg
hausmeister	<PZEFFT
hausrat	H3PDhH@
hausratversicherung	Kc7>ZCG
hausratversicherung ⏎	Mc8IIGN
hausverwaltung	ZCQWI:>
haut	NZaR/8B
have .	QO=a;GN
have a	C;a/BkV
have agre	5[MaAHN
have already	W?HAFId
have an	>S[MF]H
have been	=U7JgYD
have cancell	FA^HVK;
have days	YEPB?K[
have gone	EiCIEF9
have had	CWP<WAS
have heard	cJGKEMH
have it	aZXO%6D
have moved	X[GSGD;
have no	_j1??AA
have not	l=EAFBK
have noth	DYKU[L=
have paid	T?C_,BO
have receiv	[5F_YB3
have the	ZU6Y>;M
have this	uWC5.E3
have told	MH9Di<1
have two	?LKFGaE
have until	X<b19a<
have you	RQF;[X0
have your	a,QHU@V
have ¤	]4:Q49Y
haven	mT,K5E6
haven ⏎	gEK<@@>
haven't	X]R:5HL
haven't paid	VDLEYK>
having	LYFOR9L
hay	TaRKF:=
hay que	aTXD1F/
haya	QA]>UFI
hb	PM3]A9V
hb ⏎	RT;MFBU
hc	^ZBU5J=
he	H8EXWJY
he has	@:?_=Ia
he is	J;UB@Y]
he'll	&OMRS>]
he's	DaEQV/P
head	eUN?HP,
head .	b@AB>[5
head of	Q=XKKZM
head up	-jW>M43
health	8Q5OC0l
health form	K<E@>Ec
health fund	U>FWNCP
health insurance	?bMGaL=
health medical	><V<SG_
health plan	aG?A:Ja
health ⏎	ZQA;;GZ
hear	<QXGQWO
hear about	;>IJaJ[
hear from	BIj9/HT
hear noth	_RJT59F
heard	RaIP0QC
heard from	PbRW6D5
heard noth	cJGKEMH
heat	=UMWBXP
heat ⏎	^QIOJD8
heb	n,O=S?0
heb ik	l<@?LA5
hebben	S;EJaFO
hebben je	MCAd=F@
hebben uw	5PE>fFL
hebben we	T@IJAKa
hebben wij	NNK9[UE
hebt	eMCI7;T
hecho	]HF9/b8
hecho :	fEKEBKF
hedg	CRPKV[:
heeft	ER8Oa<U
heeft de	P_E=UF9
heeft dit	<EX_TKE
heeft ons	CGHEdNF
heel	U3dDKPJ
heer en	T_DLCL?
heer hoekstra	UGVLVL>
heer s	SQSB:LZ
heer ⏎	BEVFALa
heft	<UaAA:G
height	UZLFOV>
heike	8ZCVaE?
heil	9WKWCEX
heizkörper	F=DV?Da
heizung	GHO?[HU
heizöl	ZEI9SI:
held	MAPP-^Y
held at	NcMOKI9
held for	QY[JGI:
held in	::TCFXf
held on	72ZV8Nd
held until	e4K?EZ2
held ⏎	aRP[7J>
helen	aGMCALR
helft	]/M?WD@
hello	?W;Z^'M
hello ⏎	X=8AKEe
help	>SAOW[K
help .	Qa@E:AS
help ⏎	8YAPcE3
hem	/K^TS=X
hemi	;aY@OQ;
hemo	F^2Ma;C
hemo recibido	P]BKSH:
hen	JEJLTa@
hendrick	<BD_:C^
henk	Z:EDRHT
her	]WIR95K
here	eF?OHc/
here !	RCIB@T[
here .	eM=FGY3
here by	s<?9=ED
here is	LWET[H4
here's	F"QMad@
here's how	I<H^VI;
here's what	;>WE^KT
hereby	TBAA5Gj
hereby certify	JBNNLNa
herinner	mL@=LJ;
herinner ⏎	bZGK9ME
hermano	Y_??5CP
hernán	BHYaUK<
herr	_k8Q<3@
herr obermoser	YRJAWE=
herr pohl	XEDE^M9
herr yıldız	ZEJ=TJR
herrn	COHEaNR
herzlich	BSLDGIa
herzlich ⏎	T[NKHM6
herzliche	@XO@[HA
herzliche grüße	AZI@]IC
het	[JLJR=N
het .	COGDbL<
het ?	>USCFXB
het abonnement	XJ@IBG_
het bedrag	d5;YQ@'
het bestuur	V>cJEK7
het contract	N1VFRJW
het door	D>]YHMI
het dossier	MEGE_L:
het eerst	?GdNMNH
het eerste	Y.QV>DR
het einde	B]RJUJ7
het formulier	<Q=XAG^
het geld	=;X^PIV
het hele	aGJGKND
het in	T8YI7IZ
het is	MU=HVJU
het jaar	b@I@>LQ
het kantoor	^VJG?HB
het laatste	>SXG?KP
het niet	bWK:,AR
het nieuwe	IHfL9LQ
het ons	<M]U>IK
het op	SX7INIU
het oude	H=LICY]
het seizoen	M@KMYNT
het uiterlijk	HGgJFL>
het weten	ETSX?I:
heuer	V6c[@I.
heur	^1Oa1>U
heur .	a@WH@G>
heure	QBSD@F_
heute	B?VbECB
hexham	?=LGBGk
hey	YYU=IF8
hh ⏎	FDaJaO:
hi	VR0Ta-L
hi !	ZcD;O;8
hi all	iMM@;<E
hi anneli	ag=0=3I
hi its	W9RCOCT
hi mr	T?=FcEP
hi mrs	FOI>YB[
hi priya	L9XIUJY
hier	YEB4ZYH
hierbij	TVG<;AW
hierbij de	Q9O?5Ea
hiermit	YZC5DGS
hiermit eine	bIGKION
hieronder	QDPB@^R
hiervoor	VDGW>IY
high	N=>CJT_
high school	E6K[NGY
high street	6AEILRe
higher	c9XG@KP
hij	'BYWTBa
hija	Hb@a>G.
hill	G7<*PXf
him	R7FO]ME
him .	@@SFaJT
hin	_>;FCMa
hinfällig	@JI=gKF
hinten	^CFVPG?
hinter	>ePHBG;
hinter die	BcEJFHA
hinterleitner	Z:UN?FS
hinwei	MXSJQK@
hinweise	YFLKVM@
hinweise ⏎	bJPMANH
hip	AYJH@E^
hire	{aO4"G4
hire agreement	F^RNHM>
hire charge	~LMH"NJ
hire of	XWRAYA/
hire ¤	g4E?<TA
hire ⏎	JaQGIF<
hirer	]OZJEK:
his	QAN:a?Q
history	QDM9UFY
hiver	cOCDGHM
hiya	LaANUH1
hm	KLAG&Xd
hm revenue	QDI?2][
hm ⏎	O]FA>KK
hnos	KV@H_=9
hnos .	KV@H_=9
ho	Sb:PX3+
hoa	^<IDTGN
hoa ⏎	aGKFVK=
hob	JkLJFL4
hobart	ISE9NaI
hochachtungsvoll	^@TQKL>
hochachtungsvoll ⏎	]@TRLL?
hoe	RMRLDZ>
hoef	=PN=Wa>
hoeft	";A[j;e
hoeft niet	-9>Za;_
hoeft u	84KOTIa
hoekstra	Yd9CPH4
hoekstra ⏎	UWB6ZO=
hof	OTS5KVE
hof ⏎	B7QBD]P
hogar	SWSO6>X
hogar ⏎	YTJU8CO
hoi	MMYF]0=
hoi sanne	E6S2]C[
hoja	IKL@O<d
hola	QaEKHG>
hold	OL>S7^M
hold a	FUF9]BQ
hold for	>Y?LDAa
hold it	RW9R8RJ
hold on	?]BL_JC
hold the	h=XL6::
hold until	7UAC>WR
hold your	kADF26G
holder	>d9X2VF
holder :	Dc7YO5=
holder of	HJGL7cJ
holder ⏎	::Id@>V
holen	Kc3ZRJ5
holiday	N2Ns1GN
holiday .	^0Ga.<O
holiday ⏎	ETLM9Da
holli	HaOVK<H
hollin	2DY5A<n
hollow	fGAEK<E
holloway	?fF]?K1
holt	9WE@XZM
holy	?JKXIGa
home	TAA@XRW
home .	I6KYRJY
home and	aPTG?I7
home in	6LGW^AP
home insurance	JR_@S?@
home loan	WcIW5;/
home on	gCF54?X
home ⏎	ZO9*M7a
homeowner	TU=CYa/
homeowner association	^EENXC.
hon	bWJ;L6=
hon .	bWJ;L6=
honda	KKEA5Hc
honorair	^FFRLT5
honorar	HBGV8H^
honorario	^VMK;NC
honorarium	M@IZUH:
honour	Z]GA;A;
hoofdsom	aKKFLLB
hoor	RUZE:E3
hoor ik	:^QIBK?
hoort	?PWMILV
hope	?XYXO4N
hope the	JZVJSH>
hope to	?JG^=F[
hope you	F:]Z<JX
hora	?W>ATN[
hora :	C:DG<Kg
hora de	R:IaCMV
hora del	@^BGRHH
hora ⏎	6iBBDHD
horario	9QY;VAV
horen	:TdLFJ9
hors	aVO@GEA
horst	U/9RIUZ
hospice	V>JGW:T
hospital	K3<3c-k
hospital ⏎	a*F*M>b
hospitalier	S>FF^KJ
host	iXT?3;8
hostel	]6?TV?6
hot	Ga<J/QS
hotel	;=+dMTW
hotel ⏎	OKB[>PS
houden	=UZ<QPK
houden .	DPbL>L9
houdt	Ak6<7@a
houdt u	PaHHBLF
hour	=UE_BMR
hour .	;IJF?]c
hour at	V=HWXC;
hour before	@?MA]GZ
hour of	NaRU?U5
hour ¤	oHJH.F;
hour ⏎	^UDLF<L
hous	UC;UWQF
hous association	G?R]CNT
hous benefit	hAFI6F?
house	RLIR:^K
house .	YU;,;YR
house rule	bMQGBE=
household	W)3Z+Ge
householder	>6DEEaZ
householder ⏎	G@HKJbF
housekeep	B=iOMK<
how	>IJQY>a
how many	.;>CICq
how we	N8?DCCh
how you	8?H[^FX
how your	=@YYZG@
hoy	I?]KQMT
hp	Dp-HWIA
hp ⏎	Gp/JGLE
hr	1aFcAWE
hr .	T3P;Wa4
hr ⏎	=ILV:ZS
hrs	DJNaF:W
hrs ¤	]LNNJK@
hrs ⏎	MABbEAK
hs	<Q[WIIQ
hst	f9_G<O9
hst ¤	fAXI?DE
ht	V7UF@RS
ht ⏎	c;MHKP:
hu	T^=<BGF
hub	WDX>Y@C
huber	aZUT:D1
huerta	?<a@C^;
huerto	9aS>?=A
hugh	7VVCDFZ
hugo	LJCS@A_
huguette	LWL8HH]
hui	O=D;V[O
hui min	L=D<W[P
huidige	EWXB>KN
huis	U@V?1Ca
huisvuil	Q=DA@Ca
hull	D_BFPR;
hulp	AcABTBG
human	=]H?=FZ
human resourc	?^B@@IY
hun	WVPXAH9
hund	>BEBTKa
hundr	;4JGc;_
hurry	T3CL7g/
husband	;bIMCIG
hut	OHFQV8P
huur	IOS2R=T
huur van	aUEDJKG
huurder	?_a@SD+
huurovereenkomst	1gX@FG:
huurprij	=R_DCLO
huurt	4bXHAK>
hx	:YVWBIX
hydro	_LH5PL=
hydro ⏎	MMO=aMH
hábil .	IOZLWN?
hängt	V?<HHCa
hôtel	<KGL^EX
höchsten	ZVRGRG9
höhe	I9Na>Z<
höhe von	K=Ba>Z4
hören	:cYA=G/
hören wir	;cTFBK2
i	SSHQYD;
i .	;_NJOPL
i am	9U<V7aV
i can	3hVC=_.
i can't	fITIDA5
i conti	jCHE7CE
i do	ePV<9Q/
i don't	dEWIAG;
i e	iOM:CR5
i euro	Q.1Uj7+
i giorni	CUWETI@
i go	iIMCAEH
i have	O@L64]Z
i know	d;AE=GL
i lavori	CWL<QGU
i must	LaHX=H:
i need	_KGBa:.
i shall	UWC=DJR
i tuoi	8RLEbF>
i will	MEFX3@_
i ¤	KFH]LD@
i'd	nLIG.2B
i'd be	gBK@DEF
i'll	O"LqMCA
i'm	_?TaO%:
i'm afraid	A^aV7H4
i'm sorry	WSNL@KO
i've	aBWGS"J
i've been	EbVHKJ9
i've got	JW_FTF7
iban	Y5EWP<J
ibarlucea	HRWFI=U
ibarlucea otal	XaAO:H=
ibarlucea ⏎	S<];?G[
ice	W:B]I:K
ich	f?KII4Q
ich den	JiCB9L9
ich die	P6L?cEB
ich habe	aACP=FO
ici	J@7FRCc
id	%LNMK>o
id .	ULSHJ9V
id :	<0HO1Gr
id and	WIaXGK<
id card	MPFE>FZ
id ⏎	8dDP3CY
idea	5MaX=FR
ideal	4DALi;Q
identification	8KNDBCd
identification number	HFMKKJa
identiteitskaart	<LDY>CX
identity	>UJ>9B^
identity card	GQOG>FZ
idraulica	bBIGBHL
idrissi	F^EWSG:
idrissi ⏎	@aEXVH<
iedereen	P>=JVD]
iemand	WRLX?AB
iets	CGSOaT?
if	_ZK=6WP
if a	>5cUWLT
if any	@J@Oa?R
if i	QS9E?[O
if it	ULKaK1K
if it's	[cOD:@9
if no	=A_WDLX
if not	P5CY(g+
if noth	aNQY8?2
if paid	qBF>-U?
if payment	eDMNGPF
if that	NEWPM;T
if that's	X4VB@Ga
if the	ZSX8U/D
if they	8R^@?GY
if this	w97#)SA
if we	cPI<DNJ
if you	H][E"]O
if you'd	KTU@)>a
if you're	_LJ6W'M
if you've	9KP9bXF
if your	C5GGVUa
if ¤	_A@EWH:
ignatiu	I<F]??Y
ignore	;-8GyY(
ignore if	kGNG9MJ
ignore the	(@I:xJ1
ignore this	cEGJ?MT
igual	K/o>N>H
ihn	XSA9J<Z
ihn bis	fZ>A6GA
ihnen	EGIiPID
ihnen .	hMS7:9:
ihnen ab	CXO>;HZ
ihnen bis	;:Eo;C9
ihnen das	Q8TX;Z9
ihnen den	PXLZ;H;
ihnen ein	C?Z]MLB
ihnen eine	eP:KCID
ihnen hiermit	dIGKFOM
ihnen hören	>UZHEKE
ihnen wird	]NCA6JP
ihr	6dMS?NI
ihr abo	WIeGCJ-
ihr abonnement	A7aIZJ4
ihr anteil	VEHFWK@
ihr arbeitsprei	R:[FAKX
ihr beitrag	_<]>:JC
ihr festgeld	=fQ<>C@
ihr kind	9LL^:IR
ihr konto	K0<eKX8
ihr neuer	VD=<aK?
ihr paket	@8OW:f5
ihr platz	C8c@?KP
ihr schutz	BaMBUC5
ihr tarif	C;@IIAg
ihr termin	03;>?Ds
ihr vertrag	X@9CQGh
ihre	<KLVWDV
ihre anfrage	H>aBB_9
ihre bestellung	5>=ZZE_
ihre daten	JA9?a_?
ihre krankenkasse	NFI@^M=
ihre kündigung	>Q_7NAL
ihre letzte	_EZJ8LS
ihre mitgliedschaft	L@kJAJ2
ihre rente	6DKl<E@
ihre stadtwerke	T?TFBLY
ihre versicherung	i>KG:K9
ihre vorauszahlungen	]IKQ@KF
ihre zahlung	^AA>XH;
ihrem	AKJY_R5
ihrem konto	EAOPg<(
ihren antrag	HDGW:Ia
ihren gunsten	2EJj@HD
ihren vertrag	W[XC:H2
ihrer	"PS[b[;
ihrer kündigung	GR?@aL7
ii	RT<@X=Q
ii ⏎	GZ=FZAD
iii	fRB<PB7
iii rs	aEKNHLE
ik	aEN@F2U
ik ben	R;QY:DW
ik niks	9]SIAJ=
iker	>^CB[GB
il	XTAQE;V
il %	[RLW>KB
il .	I]XZE.<
il :	hBH;2EV
il ;	EY]<OG:
il a	8ZJ_FB<
il aprile	3[N9E7d
il bollettino	q-S?7FI
il bollino	B<UKWLW
il bonifico	NJWZCF=
il canone	3aQ=O?U
il certificato	aM:JUK@
il cliente	Y;bD>JD
il comune	WP@JVLE
il conto	b<ZHAHB
il contratto	JEU>VCT
il corso	59V^JDS
il credito	eFJIDKB
il dicembre	cD<<WIH
il doit	<SPNFXX
il e	FR_HKJ;
il est	8=O_8Ba
il faut	8aYAFM:
il febbraio	ERL:OSY
il gennaio	_UNb">K
il giorno	;>IT5=d
il girasole	O<<R[=G
il giugno	AK[WUI;
il la	aHWECNI
il maggio	^TOE;D=
il mancato	]>[I>NI
il manque	i<7M7DH
il martedì	b?BLPMF
il marzo	'WICORa
il me	cDQM?LI
il modulo	F9ES::b
il ne	DcA>2WQ
il noleggio	HMZJWK>
il nostro	DJGGQLa
il nous	X>O<VHN
il novembre	CML>XHZ
il numero	W[Q<2VK
il nuovo	GIZF?KX
il pagamento	iBEJGH;
il posto	fJVA4E2
il premio	aPK72EW
il presente	P>]HUME
il presidente	UVN@ZJ9
il prezzo	9NONKc>
il primo	>8EA?cY
il prossimo	TQOGVI<
il repart	A;a[DG:
il responsabile	T@YKCLV
il reste	aTEW2D3
il rinnovo	;NX70PX
il saldo	lCHL4I=
il sera	5<UH8aZ
il settembre	QMU@BGY
il suffit	]SMJCL@
il suo	M]MYIJ'
il tecnico	A>JFFS]
il tuo	LXS=R>3
il verbale	E:IEbGJ
il versamento	nCC@6LA
il y	A@]JZMI
il ⏎	LR=Ba,J
ilaria	ZMYH8SB
ils	P<QZ9?U
ilse	SQPEVK<
im auftrag	@[E@^K2
im büro	XYQF=DG
im dezember	USF3aB3
im hof	>ETFJa;
im jahr	PVCY=DK
im januar	7a@S<XF
im juni	I6PFWZO
im monat	3aTK-/[
im neuen	ACaaDI=
im onlinebank	>DNB>Ff
im vereinsheim	]66]O70
im vorau	aB_A;D<
imag	H?HF?Kg
immer	RDIUV8K
immer zum	fIDF@JG
immigration	R:D;+>n
immobiliare	YRQD8JS
immobilière	aRPK>MC
immondic	aGKGGKI
immunisation	C:KJHEe
imogen	<OEd@=R
impaga	X@H@9JY
impayé	qEL?)GN
impayée	W@BF4_>
impayée .	TB>F9_A
impfung	QFCB<B]
import	_ZL;<D>
important	_TC=6XK
important information	d=QOJPE
importe	aA3PT8?
importe :	dP@KBA0
importe ante	fLIG?NI
importe ¤	HN?,i>*
importe ⏎	i9:7LC6
importo	aFJMTF3
importo :	Q8R>aK@
importo chf	[EGFTL?
importo ¤	MTT-RPM
importo ⏎	^=BX8XA
impos	aMOI@LF
imposta	]@O;SHF
imposte	bC@SBDE
imposte ¤	FKHJaJL
impuesto	c5A:U@J
impôt	Z8ELBDZ
imran	R>Y@:Tb
in !	F8Ma[<<
in .	Y6S;[MM
in :	gU@:M4B
in ?	T=ESBc5
in a	iF>:Fa=
in advance	dYb7@A%
in agenzia	iJ<E>HC
in all	cXH9==M
in an	bRW5<a)
in and	aB[+Z>E
in anno	[=_MBND
in any	QZS9F]>
in april	<bYFEJC
in arrear	i4G5TFA
in at	ZMXL0?R
in automatico	=@^AaIC
in balance	9BMD@Ki
in banca	C?VL]JC
in before	Z;JBXOO
in busta	a>?a8F5
in by	n5QBJQ9
in casa	308Ua<e
in cash	COERbS/
in contanti	C9RKeG=
in conto	KG^=^E6
in corso	@FdEGRR
in credit	S2DaUC;
in data	=LKEaCT
in days	aMBIHV9
in de	:EZNMKW
in december	dR?>NH6
in den	]*_M0QB
in der	HBaCA1a
in die	ScB9?FM
in dienst	:SKXNGS
in difetto	gCKH>KB
in drei	ZH5^1@L
in drie	[@IOOFA
in due	YBLV<IS
in einer	cKEMFOK
in england	AFLLKNc
in februari	:af??F3
in february	7BaXVEO
in for	GUUF2LV
in force	HZR5O;O
in four	[CI?ZH7
in full	+K@RsCF
in giorni	K?TGHaE
in good	XUH;W<I
in het	CO^S+BR
in höhe	I=Ca?Z4
in ihrem	Q6S?AGc
in it	ZZ[=F>1
in january	cIT.2OP
in je	^:SU;JA
in june	D@E?MJd
in maart	JAfJIJC
in mancanza	NR[H8MS
in march	OLj=MC/
in mei	CSGGDGa
in mora	hL@KBNK
in my	cHY977L
in negozio	Ee:W@R>
in nome	bLIIFNH
in november	^QEL?DO
in october	ZL<LMGV
in oggetto	=HQU8Ma
in on	9<BAlRQ
in one	uG>5C:7
in op	MX:APJ^
in open	?BL?aFR
in or	Z5TFCUX
in our	PJHV6QS
in payment	lMO@:DB
in place	7aOCAXU
in raten	aBHFFVA
in re	OBK^9FC
in regola	?bAAWK>
in respect	[ZIH@LE
in ritardo	WNG[;NH
in sala	@=aF?Z:
in scadenza	BWbJDGE
in segreteria	iXBH4IA
in seguito	OAaLIOI
in so	ULbF?I=
in solidarity	B6E5]Aa
in store	77QUJ_M
in tabaccheria	fEFH:JD
in te	Y@[I?KQ
in textform	YBMMZN<
in that	T9PC;R^
in the	KP:ILHa
in this	aaVJ;>B
in three	g4?GQK<
in time	Q=<PY]K
in touch	=;Je]H4
in tre	P<K^KI:
in tutto	gENC;H?
in twee	b95^AC7
in two	YSFQKL5
in una	IDbMCMD
in unica	G]HBTJ?
in uw	:7LP-cY
in via	8FBY9VX
in vigore	<3[AWD^
in with	XXaUCS*
in writ	H4rCEES
in your	"RF~"]G
in ¤	M3YG.U_
in één	[UCIRK<
in ⏎	WBSX78[
inbegrepen	9^LBCCV
inboedel	O[H@;KS
inc	J/aXIYK
inc .	R7aZB=P
incassato	-U;Ue88
incassi	U=>@]IB
incasso	L>V4Z=W
incasso van	aFDIMKD
incasso ⏎	@=aHaJC
incassobureau	fECU5KB
incassokosten	UCAEaMB
inch	B9JHDaU
inchangé	4QTG>D[
inchangé .	;VQLFKR
incl	a1MEaJT
incl .	M8OF_LU
includ	PVaTHZ'
includ .	WYLSNV/
includ february	@PaLDF>
includ january	Q]A>==Q
includ ⏎	;[KFEb8
incluida	@QbLGLI
incluido	D5aG6_N
incluido .	UBUM?NX
inclusief	UVYKDM<
inclusive	QZXAJC9
inclusive .	XSXE>HF
income	U-IHKHc
income tax	G7IEVGb
income ⏎	@FL?GJe
increas	V7U>aGJ
increase	1NZbGAL
indemnité	TR@^D@>
independent	]_CIOF:
indeterminato	L>;EWIa
index	:HJQTG]
indicada	H@UYNNR
indicando	pCNB=N=
indicando el	eDZBCN>
indicato	NEJc=J@
indien	aATK?ME
individual	;CU>>Jf
industrial	7AaXYGX
ine	F=WLDN]
ines	_=@8S8[
infant	:[Ca?BK
infantil	KEE?_GP
infirmary	O:KJDIe
infirmary ⏎	P<MKDKc
info	KO;5VM]
inform that	YaNJKL8
inform you	<XGODYT
información	Z>QHRN@
informamo	NM76aEV
informamo de	XY6?PIH
informamo que	E=BHcLO
informarle	@RaNHOF
information	:?E+U>t
information .	D7F<<Al
information about	a<VNJOJ
information ⏎	FFE?LEg
informativa	9QBI]H[
informativo	;BXE_KV
informe	SSJ?=HY
informiamo	:OZI;M[
informiamo che	:OZI;M[
informon	EU^MIN?
infortuni	<XSEVH9
infortuni n	=SaKEML
infracción	^CHAWJ=
infraction	QFCHZH@
infringement	Q@K=eF8
infringement ⏎	M@M?dF?
ing	AaWEUG=
ing .	AaWEUG=
ingang	GeIE>G5
ingangsdatum	3hC;4<X
ingangsdatum ⏎	<gKE<E>
ingebrekestell	cGIMDOJ
ingebrekestell ⏎	dHDMEOJ
ingiuntivo	dJHLAMG
ingresar	vFH5=B=
ingresaremo	4JGn:JG
ingreso	a@4c.Q6
ingreso en	^?G[0F7
ingresso	9<F86Al
ingresso libero	9EIC=Cf
ingrid	6OVS_TM
inh	ZYSQJ>3
inh .	ZYSQJ>3
inhaber	>gRGD@8
inicial	J?RW?Ha
inicio	ZZW=2;>
inicio :	<KXHFHY
inicio de	_^@GBH7
inicio ⏎	;_VHEG<
initial	WXUI@CH
iniziale	8IIDNJc
inizio	HPD<>XX
ink	EgNHHT4
inkl	UAV0Y:M
inkl .	UAV0Y:M
inkomstenbelast	T=Db.@;
inkomstenbelast ⏎	[HJZ9ID
inleveren	8b60.Ha
inner	RYC=YA9
inner harbour	eXJF9K?
innerhalb	[:E?WET
innerhalb eine	_BM<SG:
innert tagen	WLJVOH6
innsbruck	>UT?R]6
innsbruck ⏎	>UT?R]6
inps	P?Df7G6
inquilina	eJRI8MG
ins	G2aa=^C
ins .	JCJZ>HW
inschrijv	C[_C<J?
inscription	VQG<QUK
inside	>WT6R[L
insieme	HK:WaCS
inspect	(a0OT:N
inspect and	8Y?FdA6
inspection	J[<O58T
inspection ⏎	=DH^EB^
inspector	Db<A=?W
instalación	C>CAaZE
install	3l9>.aF
installation	41NQa_S
installer	YaPM6F9
installment	o1@%ZA%
installment agreement	ZEL;VL?
installment of	p=L:9J7
installment ¤	f?D4TC:
instalment	i/E6g?(
instalment :	VHK?4Fa
instalment are	iGN:LK9
instalment due	TFMI[K>
instalment is	c>UA@MD
instalment may	aMMK>MI
instalment of	QE:D_LB
instalment ¤	MHQ^?AH
instalment ⏎	n@I@BDD
instead	1CMPJIi
instead of	2IORBPc
institute	a6Ea>HH
institution	I^C;TXK
instituto	AH@aLER
instruct	l5=SS@0
instruction	.RXHa1K
instrument	FX_F;BQ
insur	>jSN0S@
insur .	YHFJDa@
insur :	3aGU3FX
insurance	FqBH3OP
insurance .	OQBF?SY
insurance broker	FZ>>WY5
insurance company	A]H@FMU
insurance is	ENaJFW=
insurance number	FLNGINa
insurance paid	YHMXKM1
insurance payment	EJM>Wa<
insurance plc	Gq0KGLB
insurance policy	:iDEBM=
insurance ¤	NLGZ2HY
insurance ⏎	LhKT?3@
insure	6NHLG^Z
insurer	>UT@h;>
int	gSD89DJ
int .	iUD9:DA
intend	=TYa?GB
intend to	>W[bBI6
intende	ACaE=J[
intende tacitamente	I@bNIOI
interac	3aG;mFB
interes	_KO;2b>
interes .	a8?DCe7
interessi	J7KQMCa
interessi ⏎	?FH>hJ<
interest	]E?a"@V
interest %	VUERLJ;
interest .	[WVBNR.
interest at	ZSQ@Y?0
interest free	dXDBAR5
interest from	P?I]=BJ
interest is	Z>XTEME
interest of	T8S_OH3
interest on	PSFZC=N
interest paid	78U03Br
interest rate	aO[4IG@
interest runs	m?M>CF<
interest ¤	^;FT7EW
interest ⏎	ARU;8Ka
interim	MFHb=D<
interim dividend	?HIcCIB
international	7O]8Y_M
internet	Hh@JERD
internet ⏎	AARJaTF
interno	bFHS8HD
intero	Z>YEMG?
interruption	GOBGLGe
intervention	gG@BP@H
intervento	VDaHAMD
interview	<SF?a=U
intestatario	MVIDYD>
into	4a_v,E2
into a	9acD9R7
into your	*7N~"=1
introductory	?^?GEZ<
intérêt	OME,E3f
inutilmente	dMCNIOM
inutilmente tale	aNEOLPN
inv	X8BCd7.
inv ⏎	aEL5aD;
invece	VKZCJQ5
inventaire	C@NWBIa
inventario	R7NY=F[
invernale	D>NaLHT
investment	;PD:BUb
inviare	;TH?AW[
inviata	@DeJYMG
invierno	5SD@:Ab
invit	7;FV?Pf
invit to	D=JIKW^
invitation	H1*9^hN
invitiamo	rICK4NJ
invitiamo a	mJIL5NK
invito	cLJJDMJ
invoic	[:]CBNP
invoice	f@B9YL=
invoice .	VPKO>VP
invoice :	R:HAb?>
invoice date	nBH7)_J
invoice dated	;KM]VND
invoice due	6BK;lG5
invoice for	{><4?,2
invoice has	>NOERO_
invoice number	=HNF2Dk
invoice of	g1GZK;8
invoice ⏎	aQD3JAS
inès	DNOaO4J
inès ⏎	>OQ^OGC
inés	9PRF^BC
io	]5.QVCS
ipc	K<aGWM?
ireland	JdMP5S4
ireland ⏎	Pj?Q8@7
iris	.m?6BR?
irish	CQLX<J[
iron	YKI>WAL
iron shed	IXGF[F:
ironbark	7QQMP^A
irpef	1;Cd9DT
irpef ⏎	;?GXDGV
irpf	E?Ga3=W
irpf ⏎	RGKZ@IA
is	VSCMO=[
is .	Z;NT=7a
is about	<eXZBC2
is added	eDLQHE5
is all	ZDO8[?;
is almost	Gg=?REA
is an	?ZMKIOU
is april	Z?HIXU;
is at	dJ9L5EJ
is attach	?YGTaA3
is away	7GXAcGZ
is back	8R^A?XK
is being	"R/^PUT
is betaald	a:V8LG>
is bill	_LVL=L@
is book	SZJ316[
is by	aEGU<BM
is cancell	W'J3i:Q
is chang	0O5:qC<
is charg	LCmETG/
is clear	g@JBLH>
is clos	/aOGa0K
is collect	aXKG?@9
is complete	19=S^<_
is cover	T[Q99GX
is dat	dBIV<J>
is dated	QZRZ@@@
is de	8POBaHU
is december	k9DB??K
is due	RMIT6QU
is een	ELOG6Ic
is er	R<YU6GR
is extend	L4lNKL8
is february	^S9FR1B
is fine	k:RB9GM
is fixed	HKWV[I:
is for	,DOLeB]
is free	=9D=3_e
is geen	D;JEbMT
is geldig	=ePKGF9
is gesloten	_@OJ=NS
is gett	GV@=>Qa
is going	OI;cT<1
is gone	=Y>VWAQ
is good	(vE9-V?
is grati	H>QYDHX
is guarante	P<JAe@=
is held	I9VBWZT
is hereby	<ZDEHM[
is het	XaB<JEM
is includ	P7Ya]C4
is january	62ZUNP[
is left	Ak?@XD6
is lost	OhM:897
is march	^8GCW<K
is more	@XTMKMX
is nearly	*nXM1F'
is need	2FJWb;U
is niet	[XL[1F:
is no	BT:[M8U
is nog	bX?IBG?
is not	;ZMSSOQ
is noth	"/O^VEf
is now	Q9?Ma7U
is off	Tg9T@>I
is on	8(FJaga
is only	Nq95-F)
is op	LS6>a?W
is open	Y1PU<4[
is order	ZFMR7FN
is over	HsP9BL"
is owed	3>GXLS_
is paid	ZQAPB;L
is payable	E6PZNAa
is r	b=L8aD8
is ready	E-O0N:p
is receiv	q1U<AK6
is register	QaDL>FK
is renew	?.~KFF"
is requir	PUP6V@M
is right	1PA]9Ca
is set	=T=:FDc
is spent	VfG;EE6
is still	WB3N1Ge
is switch	Hi=M;F?
is taken	C2[:-Tg
is that	MV[JIU?
is the	>^UCVQA
is then	GJe[TI6
is therefore	QPHa:DN
is to	dD?G;7[
is unpaid	l?GC9IS
is until	[WUDHJ:
is up	J^b0IH<
is valid	;WeCP:=
is van	]NNG?LM
is verlengd	WE8DYIa
is void	]ICVRF5
is voor	R[S>MG9
is wait	8=KYA^S
is what	_KF<WI;
is withdrawn	HDI=eBJ
is your	1PZjXJ*
is ¤	~85M52%
is ⏎	c@S=7EN
iscritti	9RQG[Y?
iscritto	RS[D2?P
iscrizione	Cb=F[F5
ish	WL?;:KW
isidro	=?E]@EY
isla	9CIYaFL
isle	;]B^PHK
isn't	cO@["LI
isn't paid	q@DA9I@
issu	NZIS@NG
issu .	C?T<cGU
issu :	KQQO5G]
issu at	G9XKHMf
issu by	FPG_>GR
issu for	3^X@7c5
issu january	jBYDCI;
issu on	U^KW:EA
issu ⏎	K]FWJ<I
issue	MWX=K@Q
issue :	?aSDJJS
issue a	aND:@FZ
issue date	bKEU-CN
issue of	7JTDUVS
issue ⏎	?dPF>GI
ist	XNCCR?S
ist .	f6KG)@a
ist ab	PV]@OA<
ist alle	@EHHQL_
ist am	a@W9O;M
ist bei	V8DUdH6
ist bezahlt	QXY?8HP
ist binnen	ZXQIDM>
ist bis	ZWOK+9O
ist da	LK8TY?P
ist damit	.?AQeDV
ist dann	<aZLHN9
ist das	=4aE@Je
ist der	Y@[CD?P
ist die	aNR9JE9
ist eingegangen	cINIDOJ
ist es	dX@C<Y8
ist für	RB?DaJW
ist ihr	NKU?[I>
ist im	WYRN:?D
ist mit	VPa=6DM
ist nicht	OQ/EZ=N
ist noch	S_@96HT
ist nur	8b9F^F:
ist ohne	S@TKPMV
ist vom	:@YXCI[
istat	I>eOKOI
istituto	KF5S2<b
istituto comprensivo	VO@=8Ba
it	dVGSD9H
it !	T<C;J;e
it .	LSBSL4Y
it :	aMWB5HE
it ?	OCfMCP6
it again	CaMLP>H
it all	W3OZ=@R
it and	YMfM67J
it arriv	gHL>?LH
it as	HDNUaI8
it at	^QVW8V,
it back	9Y4XO6[
it before	S[6BWS%
it but	YQCB>[<
it by	Z;DT+'g
it came	1RHhQ?=
it can	<^<R2_:
it can't	KZ?ZDFJ
it come	_M4P5:V
it does	9^9c@HK
it doesn't	NT.WWDL
it ends	@NeJAD0
it finish	?IEG0Eh
it from	QVLLVY9
it goes	DMRaM'L
it has	MU>RX9N
it hasn't	OZ?Q<FO
it if	WCBW<DZ
it in	PFQYQ+R
it into	CYIe=L9
it is	W^XAA>G
it isn't	JXMm2<"
it look	aW=>WB4
it may	NW<ADKc
it must	^CJBVG?
it no	J9bPBIN
it now	<F?C5Dk
it off	URV;Y?:
it on	FBLfT(G
it online	LZEFB>U
it out	a=FQR5C
it over	B^NYS=-
it reach	fHBJGGD
it renew	<"<J4Fw
it right	NMOUZG5
it runs	Ga]K?I)
it should	GBDl:@;
it so	lME<8CD
it stay	BS>][E2
it stop	HgBL8K?
it that	95aDIE^
it the	QIYA8>Y
it then	U<cDIFM
it this	N=HGWJY
it through	kHCA::?
it to	cWJa(*D
it two	C>bMaM6
it until	Ga0W/NH
it up	ZG]V%7S
it was	MVAOR3P
it will	EEJ=]SU
it with	XTL[8>J
it within	VIMYNE=
it without	M_M>ZD2
it won't	^O/GNBZ
it x	bHMO@LC
it yourself	_MME:KU
it ⏎	CKL9gV3
it'll	4RFaVOF
it'll be	8J7lOO<
it's	OfPK5DE
it's been	9VGV9^J
it's due	TXRU?H8
it's gone	<NT?>Ra
it's the	G^aE<>B
it's your	*T0^cQ9
it's ¤	YXIGRL"
italia	FZCG8VX
item	G?BYT)Y
item :	PDLXUJ9
itinerary	O?NLUHa
its	=aM^;EJ
its door	H:FHA]W
its end	1qIE@C5
its mot	HaFJHHB
its way	=KQkT2'
itself	aCN)R/X
itself .	V<Q>U9X
iv	Q:CT:@a
iva	]CT6EXF
iva %	a28I@NX
iva compresa	b?K?GJA
iva incluido	C?_MANY
iva ¤	R5B6Na3
iva ⏎	;_OEXH>
iván	U[=RDY<
j .	TVLNTJ9
j'ai	U:KKY@N
ja	8X]MY:?
jaar	>CuT5AP
jaar .	J%mOZJ5
jaar aan	U8eKHH;
jaar bij	NRSXEM@
jaar door	P@^OKOK
jaar en	Ue6XBN>
jaar geleden	D]?Y=LW
jaar op	G=^JCJY
jaar verlengd	M;kMLM5
jaar ⏎	0_M:L;R
jaarnota	dAAQ4KJ
jab	<Q87P:^
jahr	L?mGR6@
jahr .	?EdCPFN
jahr weiter	A5lMCMC
jahr ⏎	P>KTS>O
jahre .	?;V^AJV
jahre garantie	NX@WQR7
jahre ⏎	Sa>D@H?
jahren	FJU>8ZU
jahren .	O?HDBU^
jahresabo	1KkFPH<
jahresabrechnung	X:>aC?R
jahresbeitrag	^2>5f<,
jahresbeitrag von	QADEaA?
jahresbeitrag ¤	VGG?[JA
jahresbetrag	Q?@@aD9
jahresgebühr	BAa=cGE
jahreshauptversammlung	SEUGWL>
jahreskarte	<o>CAD4
jahresrechnung	NE=GaIW
jahreswechsel	BZLMZO@
jamai	[@MIMKS
jammer	;25YmG8
jan	YB;H^:U
jan .	^@JPN?M
jan :	R0XEK5a
jan ?	p>ED:A9
jan am	OI<^<9[
jan at	^7RI5MY
jan feb	[9A5D8a
jan is	SYE;W@@
jan jan	<C8[=?c
jan mar	_@GANH8
jan or	XH_BAJ@
jan please	hJKH@KA
jan so	S4D2g@G
jan to	GO<BEZT
jan ¤	L8<RbG"
jan ⏎	IaDRa;:
jannik	L_F>TG5
januar	UI>HHQY
januar .	cD@:aLD
januar :	M<XM8YR
januar an	YB<]ELO
januar auf	J:8cABT
januar bis	DYH=2^L
januar in	8NQZQHS
januar ist	9IBCVGb
januar uhr	a>Q=:<Y
januar und	[d5X:A6
januar ¤	a[LJ7J7
januar ⏎	EU>SINV
januari	KP>IJJ^
januari .	RN]WS1;
januari :	I5N/J8i
januari aan	V@E_=JG
januari af	EdB@EMI
januari bij	[=PK=NZ
januari de	g<AA9IP
januari en	Xa15FVQ
januari februari	=<@DD<g
januari in	=ZJ^<F@
januari is	c:AI6EY
januari niet	aVFN:K>
januari om	<6Z@??b
januari op	F0KfEAP
januari over	@AE]CZR
januari t	Q<C<>aG
januari te	AYSB^C;
januari tot	PJ:G)V_
januari tussen	<9Q9aCW
januari uur	9EX6-^Y
januari van	J;N9fH=
januari via	I8O]?IS
januari ¤	I5GX=L]
januari ⏎	JT9ILNZ
january	N8GVQTZ
january !	C>NGFZT
january .	QFOQaGC
january :	?HP;hMG
january ;	LCW@M7^
january ?	{C<H236
january am	71CYA7g
january and	4U<NAeZ
january at	FEQ6JSb
january between	;Q]S:BU
january but	ERH@aBU
january february	B=HE=Wc
january for	8FXZ6_K
january has	?TJOeG3
january if	1PE7_3b
january in	a;B:2=k
january january	BAK@>Ai
january no	=9PDLaW
january on	9TR@]XJ
january or	](]CIPB
january otherwise	]RIE:Y?
january please	hFJB<DK
january pm	BMQ7ZKW
january r	]FHDUE9
january so	M*C0ZhF
january thank	KaPEME8
january that	JYVFTC?
january the	U"C@WLi
january then	S7EH6W]
january to	1HUK1ag
january until	5EHJECi
january we	hECP@FA
january whether	F>YSCE]
january will	a<U>Z>6
january you	95c6W;_
january your	l:PL1BJ
january ¤	d-AFUI8
january ⏎	WH?CDKa
january's	RPI_;W:
janv	VVACL?T
janv .	VVACL?T
janvier	MDH@WQX
janvier .	JEPEg6P
janvier :	G3NCSNb
janvier ?	hGAG?GD
janvier au	GEI<;dT
janvier entre	H@dNKOF
janvier est	:DQGYMZ
janvier et	STV)WKC
janvier h	=[?B::a
janvier nous	N;W<UFX
janvier par	YBHK@a>
janvier pour	F;OXDYS
janvier sans	LR?VBIX
janvier sur	B=XYWH@
janvier votre	aASC;BC
janvier ¤	a@D@UC<
janvier à	R>^>MOP
janvier ⏎	RM@+MKe
japan	]VMMGH?
jardin	VQJ7NY5
jardinier	Z@aGDK<
je abonnement	L?aKTKF
je bij	:OMLbK?
je contract	T2>YcLG
je dat	VR_B=D7
je de	@N_H=CN
je er	aRKMHK@
je gewoon	HRBD_L?
je hebt	WNRUKH>
je het	^UDI@DV
je hoeft	2JNIjG0
je in	P<PWCYG
je krijgt	WJ:V^I>
je kunt	O]K=XG8
je ne	n+O:K8J
je nieuwe	94MPgJ?
je niks	AEYK[F@
je nog	WRH[<HB
je op	cP?E>IV
je reken	C6Kb[C9
je vous	r,CJ@?J
je zit	X:FIHXX
je ¤	^LY6K@B
jean	^KBRH7O
jede	M@LJaW@
jeden	^_@C7TF
jeden dienstag	Oa9IOLJ
jeder	dE3?7aC
jederzeit	F3IELYb
jederzeit mit	E=OHVJ^
jeevan	V:KTWNF
jelle	P[NG@B@
jens	XYFDN<I
jens obermoser	IcH96CP
jens ⏎	W?VJRKA
jess	a<SAHET
jetzt	dEN'DNO
jeudi	FOaL;YJ
jeudi février	TEBKYW<
jeudi janvier	4MWH<Ce
jeun	:GFA6?l
jeweil	J1j]L@5
jeweil ein	K?fMHN?
jeweil um	W9]GHGM
jij	P;]G<HV
jim	_IOB;BU
jn	@AJZ@J_
jo	5QS@O7e
joan	I6BLc8X
joanne	GLU[TI;
job	XH/a>KO
job :	QUBR58W
joe	W1Y=Y5V
johan	RXIUZN9
join	,:HPFoT
join fee	H:<G@j9
joinery	;aGGN@Z
joinery ltd	IUN[VG:
joint	bX:H1@O
joint .	nZ=41A9
joke	MLO;J@]
jona	EWP1a3@
jona ⏎	J8U?aBE
jonna	OTZZ7@3
jonte	H7?;d@T
joost	IJF@]AV
jori	IUH9PCV
josef	7AR>aCb
joseph	:3JZTGa
josiane	_BO[BM>
josé	]EDF>[?
josée	JWYH:L;
jour	[3S>UZC
jour .	aLS:COJ
jour avant	?6iIVU6
jour de	V6IUMRE
jour là	]=MF8@^
jour ouvrabl	P;YKVLG
jour pour	a/^B2>P
jour ⏎	^PR>7Y4
journal	eX:;8DG
journey	I?B[O8a
journée	F;AA<Ne
jouw	BQeG@F9
joven	9nC?=@3
jubilación	2[E^5=T
judge	^@KFDKW
judgment	JRJDa@M
judith	Y>>T9HU
judo	]^?@=F<
judo club	a]?B@F=
juev	RHUOC8W
juev de	LM[;L:W
juf	RC?F=E_
juillet	VUZJ0=O
juillet .	VMa:@BN
juillet ⏎	MLXJ=GY
juin	9Sp3=5Y
juin .	:CmDVF?
juin et	PMgLBL0
juin ⏎	QaMI=C?
jul	aE=?C7_
jul ¤	zFHB,D9
jule	Q9Y:SCW
juli .	9MU[KHQ
julie	fCHC@LS
julio	OGL=NC^
julio de	VNJG;HZ
julián	PINB=La
jullie	JSH?K>]
july	UNDQ12g
july .	a.U[D5T
july and	TR@XDHP
july to	Z5FZ>?N
july ¤	cBL=RGA
july ⏎	NV=??;f
jun	RdBA04W
jun rs	a=I[=F7
june	=J]?BFh
june .	NIR6QPR
june ;	Q=CLPDa
june and	F6wN1IG
june to	>VGFaIS
june ¤	M8CVQW@
june ⏎	:cC6=@j
juni	QMY7?SN
juni .	59uO8X=
juni und	EV^GPJ=
juni ⏎	M[K9FMM
junio	FV[JE>L
junio de	:^Y:AAJ
junior	iTJ@@BA
junior ⏎	^Y@A=DH
juniper	QCG>IBc
juniper court	T?JC>N_
junta	o7>7R@H
junta del	S>FE[GQ
juridique	P=SH]MC
juror	3AK]?Bd
jury	/IB_38j
jury service	99FV7Ak
jury summon	@AJJLFd
jusqu'au	@@c-8[f
jusqu'au .	NCWU<MN
jusqu'au :	E]QJVD<
jusqu'au avril	LcQ>8PC
jusqu'au décembre	IFU;6c5
jusqu'au er	N8SI^?5
jusqu'au février	2M_PELY
jusqu'au inclu	aE]I>MD
jusqu'au janvier	WOM.>YS
jusqu'au juin	<Jp969[
jusqu'au mai	DTJJ?Ia
jusqu'au mars	>Fe44EU
jusqu'au pour	]GG5?CZ
jusqu'au ⏎	X1M5MSa
jusqu'à	HIa=6d<
just	:aT=gS<
just a	GiOK=D9
just after	?;Q;lF:
just to	O_QA?=G
just ¤	<@EAFh>
justice	YKB=[FF
juzgado	^7;5UCQ
juzgado de	T=A=ZIO
jährlich	97dAFBP
jährlich .	CGgLGN6
jänner	_GNK<JP
jänner .	i?K57ET
jänner bis	I@D:ACe
jänner uhr	:RYC=EW
jänner ⏎	UX2PDHN
k	W_0KF;R
k .	O]<VA5P
k qz	TAM>@I^
k ⏎	U[A]6R<
k:after	ZiQ=EH;
k:after already	>bGJHGE
k:after amount	W]DU9H;
k:after bill	p@CR5L?
k:after by	PP<4H8a
k:after cancel	aJEB;YR
k:after closed	9G8AA]a
k:after contract	T9cNIOE
k:after cut	Rh=HDD7
k:after dated	X^T7'OF
k:after day	J]H?YBH
k:after debit	FBZDaIE
k:after deliver	P<aZFM?
k:after dunning	hAEJEMD
k:after ends	^]?EBT=
k:after from	=G[H<_I
k:after goeson	YW]C=A/
k:after if	RMH93U^
k:after itself	6AqFYI<
k:after lateby	a8X2:ZV
k:after leave	>l4IXK=
k:after money	q8aL=B)
k:after month	PRO_(;M
k:after must	?IaISDW
k:after new	?_ZX/V2
k:after not	Lx<4G<6
k:after owed	e3V<RF.
k:after pay	R=PaO92
k:after please	7UaECHZ
k:after price	?AY=OAa
k:after received	b>L?SLJ
k:after renew	C=SH;F]
k:after rent	;KQJFMa
k:after send	=HXTa@F
k:after starts	aTKIAV8
k:after subscri	JL^GF?R
k:after tell	Z^D?3CP
k:after visit	<aT?U@9
k:after we	WXS*OS>
k:after year	CJnB>V<
k:after you	;gYYE?8
k:already	GQFGJMa
k:already after	T6kG>I?
k:already amount	VIHJW9H
k:already before	RVZD?X8
k:already bill	W=BAWG[
k:already by	CDXQ(P[
k:already cancel	c5aA=I9
k:already closed	56Y?:]a
k:already dated	T;LE7Ja
k:already day	MWL7E<[
k:already debit	@OW?QJX
k:already dunning	R@P?XGP
k:already ends	T[UG/HI
k:already from	YKKL:OP
k:already goeson	EBbLIJJ
k:already lateby	V7X?SDO
k:already money	cH0D?:_
k:already month	3Vd[%M+
k:already must	J@JLFKc
k:already new	BRCD=Rd
k:already not	VH7I[OT
k:already owed	LCGG_Z<
k:already paid	iF2WA8?
k:already pay	L0FIPPa
k:already period	CF;IaNR
k:already permit	FO@MJJ_
k:already please	bFGHBLK
k:already premium	@]TF@EG
k:already price	MK<EQWW
k:already rent	?cUI@OB
k:already send	_PLL*?T
k:already subscri	1QPEGW[
k:already we	G4PV[;Z
k:already year	5;sJ"XJ
k:already you	7WKCVJ[
k:amount	i9>JmBD
k:amount after	hQG?<BC
k:amount already	;;C93>n
k:amount before	g0QP(RB
k:amount bill	L:OXDD_
k:amount by	~2;A=45
k:amount closed	>BXE_LF
k:amount dated	P2JOYGT
k:amount day	Q;?YVAF
k:amount debit	E-L=i>O
k:amount deliver	JDB:d?:
k:amount dunning	OFT^:KA
k:amount ends	[[3=I4I
k:amount from	HI9Jk54
k:amount if	jYO0>?/
k:amount instalment	^[?VHC4
k:amount insurance	4^TQI@X
k:amount lateby	j09Z>DD
k:amount money	Y??4iIS
k:amount month	=X_A4BV
k:amount must	eKJ;SF:
k:amount new	5;S7jFU
k:amount not	e(.XPX1
k:amount notice	EXF;WXH
k:amount owed	c;BYP?7
k:amount paid	6KOCo;@
k:amount pay	m@<I?BR
k:amount period	C[YEaN8
k:amount permit	7[ECaHJ
k:amount please	nEFHCE0
k:amount premium	?RC>RJ^
k:amount price	XCFD@TW
k:amount received	=1B*z;,
k:amount refund	,CJpHG4
k:amount rent	#3J3gCi
k:amount send	^6LFUFP
k:amount starts	5CCQ4Dk
k:amount subscri	WSNB<JT
k:amount tell	L5GXYDL
k:amount valid	O5]E<aC
k:amount we	v4C5MU&
k:amount within	^?CZ=IO
k:amount year	aa7G:=J
k:amount you	:K2t[O+
k:apply	=WKLIK[
k:apply after	QjGP;G0
k:apply amount	RHL;bH?
k:apply before	:R?<7aa
k:apply by	aQR8*QB
k:apply cancel	62cCZXB
k:apply dated	?KGRYHR
k:apply day	?QNZ>UQ
k:apply from	S9G>TYX
k:apply guarantee	XOJI:EW
k:apply money	a4F[<VJ
k:apply new	?iWG=B;
k:apply not	DKFC2Wb
k:apply notice	^AJA<LT
k:apply owed	QNKF<WX
k:apply pay	L9DQDCa
k:apply permit	W:BCAKd
k:apply premium	O2EdC9U
k:apply refund	A@GYVLQ
k:apply renew	BaSED@D
k:apply rent	[PaH9LE
k:apply send	;8X=[^N
k:apply subscri	K_@@:CU
k:apply tell	BbGZ7<N
k:apply week	CST[<DM
k:apply year	iYD<;B>
k:apply you	@OQDeEK
k:before	WLW>=XN
k:before after	P76a;Pd
k:before already	V7a[=F8
k:before amount	TMRHYA3
k:before by	FP?/<ea
k:before can	T:H53]Y
k:before cancel	9"R?c=^
k:before closed	A@D;8Vc
k:before contract	CIcKFKD
k:before cut	dEJK=SH
k:before dated	CoNA6S0
k:before day	MnNM:I7
k:before debit	VYaF3F9
k:before deliver	NIV?E]F
k:before discount	cMJDAQF
k:before dunning	Z<THPIK
k:before ends	EEpFR:D
k:before form	dAOLDGE
k:before free	V7QC=XS
k:before from	D@I=[VU
k:before goeson	EEfWN@3
k:before if	JW[QLE<
k:before instalment	THVNVB7
k:before insurance	L1dU;YS
k:before itself	KXH??LZ
k:before lateby	?fY?K<+
k:before money	S:U?1nF
k:before month	XaC6BY8
k:before must	R^NHPE?
k:before not	FRL@ab-
k:before owed	,ERLmEW
k:before paid	S[6a<@=
k:before pay	B=CBWdS
k:before period	a?aJAL;
k:before price	B=gG:RR
k:before received	^6YACIW
k:before renew	5FrEMC)
k:before rent	UJU@FKS
k:before send	NOM99ZP
k:before starts	a9XCUP3
k:before subscri	L0_@:YQ
k:before tell	CQ[F?_B
k:before thanks	I[DEI=Y
k:before unless	JQb?>?A
k:before visit	aEKDUV<
k:before want	jNE>4B3
k:before we	_=VBBSK
k:before within	J;PCTVU
k:before year	PGp='J?
k:before you	QAb:aFH
k:bill	g6EAs==
k:bill after	IDMDbMG
k:bill amount	NMAgK8?
k:bill before	L;?AjC5
k:bill born	aCJASJ9
k:bill by	Z%WNZ9?
k:bill can	GDSBCIf
k:bill cancel	"=CM}C8
k:bill closed	ZW=QDH<
k:bill cut	^HDE<GY
k:bill dated	aD?6EQa
k:bill day	h4aHDD/
k:bill debit	sDT@6LL
k:bill deliver	T9KaQ77
k:bill discount	THL>XE=
k:bill ends	J0F.mJL
k:bill form	[?OLRKG
k:bill from	_OT)Y42
k:bill goeson	@B@@mF0
k:bill if	aFNQTB/
k:bill instalment	[=NO=SW
k:bill insurance	LIJaPC6
k:bill lateby	[4D1W>N
k:bill money	iB=%e4;
k:bill month	LOT=[K=
k:bill must	NGaI@NR
k:bill new	j?FD@FW
k:bill owed	JH9"r;)
k:bill paid	>4SHlC4
k:bill pay	M8F?j8E
k:bill period	XB9QT@O
k:bill permit	AaTGMA9
k:bill please	aGG@@IX
k:bill premium	G:JV[F?
k:bill price	C;NA]HZ
k:bill received	H7QSXH8
k:bill refund	=BJdJHA
k:bill renew	JVc@8H:
k:bill rent	TMO<BH]
k:bill send	Q=RX<G[
k:bill subscri	d3GH>FZ
k:bill want	VaI>K>E
k:bill we	PHBKU=Y
k:bill year	[5V8JKS
k:bill you	_7K@]CG
k:born	M_<D"@j
k:born amount	H@KM_I>
k:born by	9aH?=@X
k:born can	69GDQ[d
k:born dated	AVCS<DX
k:born ends	6pLB=E/
k:born money	iCK2C;S
k:born month	?:KaFa>
k:born not	JCI?BAd
k:born period	cHIA?KK
k:born permit	THIB<C_
k:born valid	FfUFE;4
k:born visit	Z[GT7@F
k:born we	:VG9=@d
k:born you	H;GU7Oj
k:by	RQTI8YU
k:by after	RUp<;68
k:by amount	^SE%TDG
k:by apply	@IV7.Q_
k:by before	I?^S%TT
k:by bill	m;N8MD8
k:by can	VYFN9=R
k:by cancel	61k?gF0
k:by closed	BQG4ATa
k:by contract	a;q?WB+
k:by cut	U:D>0Oh
k:by dated	GKQFIaI
k:by debit	D2S=e;]
k:by deliver	37;<WpI
k:by discount	c2J<;^J
k:by ends	aGW2ILG
k:by form	]O;O&GU
k:by free	NT?03dP
k:by from	NSAQ#Ya
k:by goeson	K:gY.]5
k:by guarantee	<aC:]:K
k:by if	[FWB7?Y
k:by instalment	vEJ52W/
k:by insurance	cUR5P18
k:by itself	LLT6ZBP
k:by lateby	VH>]:ZI
k:by leave	THRC6RR
k:by money	i@79MKO
k:by month	e'^LK_2
k:by must	_YGL2:F
k:by new	RMUI-Ja
k:by not	XPYJHP>
k:by notice	BG]GP<P
k:by offer	CWE>@WW
k:by owed	?SG.qN:
k:by paid	cGDTO,;
k:by pay	i4?Z)VE
k:by period	WKaDHE5
k:by permit	::_Ng@D
k:by please	V3:EPMa
k:by premium	K_YE?O=
k:by price	2DDGJZl
k:by received	/<YY_WH
k:by refund	kXD8,SI
k:by renew	K^b8O1"
k:by rent	_J]>EBE
k:by send	a,JBV2[
k:by starts	b=]J-FN
k:by subscri	QGaQ?5V
k:by tell	NEXL>A^
k:by thanks	g*?&WN7
k:by unless	i9T92[:
k:by valid	MOhJAAI
k:by visit	aFTB4RJ
k:by want	WY^:9;4
k:by we	T;EMD[[
k:by week	DP]@QGO
k:by within	HRO_@E=
k:by year	LIe0RGL
k:by you	@TYPMFO
k:can	UWJ=?Ma
k:can after	@SL3LO[
k:can already	]:UW8X@
k:can amount	NNML4E^
k:can apply	NT9X7WK
k:can before	^IJ9Z6N
k:can bill	>BP=FLe
k:can cancel	=3a?J>c
k:can closed	2MhCW[6
k:can contract	PNXJ<KR
k:can cut	aQDKNM@
k:can day	7)Va==b
k:can debit	dgIA4D4
k:can dunning	OCOF>Ic
k:can ends	HTWF1DX
k:can form	VJC<]V@
k:can from	2Lj[2MO
k:can goeson	TYI<Q<M
k:can guarantee	aDAF=B]
k:can if	_RV5.;O
k:can itself	JC_L6BV
k:can lateby	G=W>RFZ
k:can leave	>9i8QJR
k:can money	R<KaOOB
k:can must	@EH<<^Y
k:can new	MaHCOQ@
k:can not	^e>@"?W
k:can owed	<iM7TH6
k:can paid	[9_X=IA
k:can pay	|96;BED
k:can permit	]aAM@L?
k:can please	[XNOK<B
k:can premium	^GI86B]
k:can price	dBK>3^B
k:can received	9OIaF]G
k:can refund	>D[YCNT
k:can renew	@v*5C@W
k:can rent	9TgFDLB
k:can send	HTL,X2Y
k:can starts	HBK>@dK
k:can subscri	=OXI[HL
k:can tell	<9UWJ=c
k:can trial	CkEBFC?
k:can visit	.aaAQAD
k:can want	KZ>IWLR
k:can we	_^6CA7T
k:can week	7gJD>:G
k:can within	T6PLRFZ
k:can year	JDZUP=Q
k:can you	ZO?/MQ]
k:cancel	9.{?q6H
k:cancel after	:6IJWHd
k:cancel already	FR<EEHb
k:cancel amount	0^?9jB6
k:cancel apply	>9fHaF7
k:cancel before	8Oo9:.P
k:cancel bill	"?KXyD3
k:cancel by	""~AF"P
k:cancel can	TCf4,8P
k:cancel confirm	;35?eEV
k:cancel dated	A=SCcLR
k:cancel day	U%k>UX0
k:cancel debit	LP@I[GN
k:cancel ends	B+T5^aN
k:cancel form	P@NK]ME
k:cancel free	Z87>72i
k:cancel from	[QDPa;(
k:cancel goeson	E'jDYC3
k:cancel if	[^EEJJ8
k:cancel insurance	f=GY9I@
k:cancel lateby	K'x=?CB
k:cancel money	=LS/iU/
k:cancel month	D78DcLi
k:cancel must	>@sCOC'
k:cancel new	QZTCMJ1
k:cancel not	0ZBJa<^
k:cancel notice	ULM??CT
k:cancel owed	RFQA_H/
k:cancel pay	6UKFjL=
k:cancel please	IS3VZIM
k:cancel premium	GEbQTA2
k:cancel received	UYF<UC2
k:cancel renew	1G~D5H&
k:cancel rent	VST:MI4
k:cancel send	EQNZWI3
k:cancel subscri	7DUETGU
k:cancel tell	3FzDYE0
k:cancel we	_g=5S63
k:cancel within	H<VDa=G
k:cancel year	N;ba6E;
k:cancel you	b<KHf:9
k:closed	L<I19bk
k:closed already	R4>C]AZ
k:closed amount	RQ@7F:a
k:closed before	>IHA_@W
k:closed by	A&[3G=n
k:closed can	X:FD>Db
k:closed day	]=]0KBO
k:closed form	M?MJFGc
k:closed free	F>JKKF_
k:closed from	FBQ9/Tb
k:closed goeson	ZJKKJa>
k:closed instalment	UWN@BV8
k:closed insurance	@D_MCMZ
k:closed lateby	a4XH?IN
k:closed money	k.=KF7N
k:closed new	EVXYN<G
k:closed not	Z8L@V@O
k:closed pay	NHE@=d<
k:closed please	P=_MHYC
k:closed renew	IZJG>VJ
k:closed rent	TCaMHLA
k:closed year	<U9=QTY
k:closed you	IZJFY>J
k:confirm	"B7LoEh
k:confirm by	1TH<3Vg
k:confirm dated	9JGT/Ef
k:confirm money	@JD(oP>
k:confirm received	4R=@bKR
k:confirm tell	G@VLIMa
k:confirm you	"RGEhQD
k:contract	@jc;E:N
k:contract after	>aKKUI>
k:contract already	aBFFTMA
k:contract amount	I:BKWF[
k:contract before	Q@^JDKT
k:contract bill	S>Q@IMa
k:contract by	2SW=W:O
k:contract can	P.QI?H]
k:contract cancel	rE7PQB2
k:contract closed	FScLDIH
k:contract dated	4Tj::FG
k:contract day	WXQG>JH
k:contract debit	g?NF?MD
k:contract dunning	DIoNLN4
k:contract ends	>be8KA:
k:contract form	VHK@J>W
k:contract from	=^J=?D[
k:contract goeson	>Qh??EH
k:contract if	[4]>EEP
k:contract instalment	UIM?YHB
k:contract insurance	=a[I6L>
k:contract lateby	4_a@GDM
k:contract leave	N]>LSB2
k:contract money	HiUE947
k:contract month	GMiJPK6
k:contract new	0aiF7I-
k:contract not	)e3@aBd
k:contract pay	ZF1_R4*
k:contract period	S_[L:J5
k:contract please	Fa6F[E2
k:contract premium	AVE^@JA
k:contract price	bMaD=90
k:contract renew	H8mH)?S
k:contract rent	7rG;5E@
k:contract send	V5?aJB8
k:contract starts	+i)A3At
k:contract subscri	;ZNJDIS
k:contract tell	1MbGMHP
k:contract valid	?BcHDJX
k:contract visit	c<MF>HR
k:contract we	PVWJZC)
k:contract within	^S<LVLF
k:contract year	NXWI=LJ
k:contract you	K]I<aB9
k:cut	n588IPa
k:cut after	>CTFSH_
k:cut already	==KT>Kf
k:cut by	G.U6_:[
k:cut day	c>O;RAD
k:cut debit	VCGB_H=
k:cut ends	OACFDaF
k:cut from	gLSA,BS
k:cut if	^N?EUIK
k:cut money	aAIAYK/
k:cut month	:Gb^BMB
k:cut not	n>6BHFH
k:cut notice	hJLF:H?
k:cut owed	gFBZ7K=
k:cut pay	_@FE>YO
k:cut we	d5AJBQT
k:cut year	F<XZZB;
k:cut you	fD/=?T]
k:dated after	VfIB8E=
k:dated already	LSRJ@LU
k:dated amount	NM@MZ>M
k:dated apply	>SDA;[Z
k:dated before	;JF@B>h
k:dated bill	MRHOI?X
k:dated born	;ZFD:Ia
k:dated by	[L8-P5S
k:dated can	BIK-NPb
k:dated cancel	J<TDWVS
k:dated closed	_AJH>HP
k:dated day	LSQI<K[
k:dated deliver	TIF:4Cg
k:dated dunning	YZJT@N<
k:dated ends	Uz@5,U4
k:dated form	OIWCPa=
k:dated from	?MPZLVJ
k:dated goeson	cRTD=L:
k:dated if	TZC^+GH
k:dated instalment	UJ>HGWU
k:dated lateby	pTV9'AD
k:dated leave	J>]F@L^
k:dated money	AAE:hOO
k:dated month	T6fUPE4
k:dated must	DaDJKJH
k:dated new	Hb.cL61
k:dated not	TL<>bAI
k:dated notice	B1D6MFo
k:dated owed	~5@O@@-
k:dated paid	C@J]UJ5
k:dated pay	X5CWY@>
k:dated permit	H9[GIHj
k:dated please	RVH?<@X
k:dated premium	M^@KG=L
k:dated price	>XWCQCO
k:dated received	Z6H9ZIM
k:dated refund	EIE>P=d
k:dated renew	4haO>K'
k:dated rent	CL:?XI_
k:dated send	_:EKCAW
k:dated starts	NKZ>LCS
k:dated subscri	OHIQ>D_
k:dated thanks	O:RB]KF
k:dated valid	<uCB:V1
k:dated visit	aQVOD=D
k:dated want	Y]L@@EA
k:dated we	%:R[PAm
k:dated week	9AMZWAY
k:dated year	VNP7HEZ
k:dated you	>EFYmKA
k:day	QRQG@SU
k:day after	^LJHI7R
k:day already	h+X@9FQ
k:day amount	c@@F;UL
k:day apply	Q8VDXEI
k:day before	CArJLD=
k:day bill	ZVH@IHM
k:day by	CHZaEFI
k:day can	9ELOW?c
k:day cancel	G;fBP;H
k:day contract	VIaLCLD
k:day cut	]CTKND>
k:day dated	MaN@L@J
k:day debit	OIR=-3e
k:day deliver	TPF@DH[
k:day dunning	]@GD=Ia
k:day ends	IG?PL^A
k:day free	=:JG]NV
k:day from	[GKN>^@
k:day goeson	8IOECS]
k:day guarantee	]UA@7]B
k:day if	KTV=0H]
k:day insurance	OY;>QDO
k:day lateby	@c@5L,a
k:day leave	^Y:@<EX
k:day money	ZM<X9Z8
k:day month	SR9ZW<E
k:day must	7aNFQDU
k:day new	?FaXKCY
k:day not	AV_G,^N
k:day notice	R;JTGIc
k:day owed	[IM<7AS
k:day pay	~:N=3>5
k:day period	FC[^GO@
k:day permit	=ZEFCDV
k:day please	VPQU6>O
k:day premium	e;^G=>8
k:day price	aEM?RT4
k:day received	OO4>_HN
k:day renew	LObI@D9
k:day rent	TVKGRK<
k:day send	W>QWCQK
k:day starts	P=WLFTV
k:day subscri	OWIE<HZ
k:day thanks	aPP?KJD
k:day unless	L9]LXZ=
k:day visit	>_KCWVE
k:day want	;bCHEJW
k:day we	@FRCZJX
k:day week	ObE?TBB
k:day year	PSaN>G>
k:day you	BaVRO=H
k:debit	J[Q9hCC
k:debit after	RTR>XF5
k:debit already	NQaV<CO
k:debit amount	I:<+XLb
k:debit apply	HV>>7YX
k:debit before	QNJK@d4
k:debit bill	aH9:KEX
k:debit by	GL<Y6_T
k:debit can	ESJH^9M
k:debit cancel	bAW/G6J
k:debit closed	F>CGcGE
k:debit contract	=>GFdM?
k:debit cut	VYK=Ga0
k:debit dated	c-E3Q@c
k:debit day	1_a>MUJ
k:debit deliver	RGHa0@W
k:debit ends	2lP1RI@
k:debit free	[Y9AO6E
k:debit from	UaF)_=<
k:debit goeson	BSAI9Jd
k:debit if	7CqKN5V
k:debit insurance	EUUMS@M
k:debit itself	Y4P:[GB
k:debit lateby	RaIJQ?'
k:debit leave	N_DSS7+
k:debit money	VOj,W7:
k:debit month	TDaAJ@<
k:debit must	=YP:9_6
k:debit new	OFb7S?M
k:debit not	_^K6MG=
k:debit notice	_:CCVBC
k:debit owed	;5@Te:U
k:debit paid	P]9OXD0
k:debit pay	R=??aQN
k:debit please	u;CN*>E
k:debit refund	YAP=8J]
k:debit renew	4MPF7Fb
k:debit send	Z&HGQDa
k:debit subscri	Ka_CD:B
k:debit tell	a5dMBIO
k:debit thanks	I3;XLFc
k:debit valid	<~2>9%9
k:debit want	A:cKSEA
k:debit we	a<XLLL8
k:debit week	ZcA=7E<
k:debit year	[SX9N;C
k:debit you	HDR:r=B
k:deliver	J5;r8]G
k:deliver already	SFHa<:@
k:deliver amount	eIJ<C9U
k:deliver before	D>@^BPP
k:deliver bill	;[KX_7;
k:deliver by	:O@aXa:
k:deliver can	EO@2eBK
k:deliver dated	[UGV0>L
k:deliver day	kZ<H5KB
k:deliver ends	IQI>Da@
k:deliver from	<IaLC^8
k:deliver guarantee	>LRUMEV
k:deliver money	m;S-CU(
k:deliver month	7Ta>:@U
k:deliver new	]ZI=?D=
k:deliver not	OPJW=X@
k:deliver owed	a:UN1XJ
k:deliver paid	:LHaW:1
k:deliver pay	g9B?NN0
k:deliver please	8=EZ5Aa
k:deliver received	?=F[J?R
k:deliver tell	I@N^BJH
k:deliver we	V4SYHU=
k:deliver year	9?Yc;>K
k:deliver you	9C5o7KY
k:discount	=F7CVoQ
k:discount already	VZ8?[;5
k:discount amount	8CJ=Y@a
k:discount bill	F>QWVLV
k:discount by	aLIMOR3
k:discount day	IFUa<QT
k:discount debit	9PBBcW<
k:discount from	@c><Y:V
k:discount if	]>XBCWG
k:discount money	<F=ITi<
k:discount not	[N<E;XV
k:discount pay	lCH>0<>
k:discount we	AATCfN>
k:discount week	8?XJV[<
k:discount you	+QHNPSd
k:dunning	j6DB^?B
k:dunning by	PPfRL>0
k:dunning can	fJO@9AI
k:dunning contract	C>GFVNb
k:dunning if	aC;GFLY
k:dunning insurance	gH@JMI=
k:dunning money	a1SEY3:
k:dunning new	9YCFQFS
k:dunning not	[SKEK:L
k:dunning notice	H8B</ac
k:dunning owed	kHDV6M@
k:dunning pay	TGGQVC/
k:dunning price	Q?CBdI5
k:dunning tell	H=@KaBY
k:dunning we	VA1Lb=9
k:ends	M~N7DM3
k:ends after	D[q@,9"
k:ends already	KVL=B>[
k:ends amount	M15WcEI
k:ends apply	BaGWKH>
k:ends before	BULNS8N
k:ends bill	J9UBdC?
k:ends by	2Y[HO,U
k:ends can	W_I@;MD
k:ends cancel	HFKEbO>
k:ends closed	YPCI9UQ
k:ends contract	5Rj@<B8
k:ends cut	[:VMGNY
k:ends dated	@fC8WX:
k:ends day	FrLT<A%
k:ends debit	HLa4d88
k:ends deliver	JGD=VTX
k:ends form	@qEEFF5
k:ends free	<aQIBHT
k:ends from	ZNL,PLO
k:ends goeson	PNc:J9E
k:ends guarantee	?a?ZBFC
k:ends if	c2iDRQ%
k:ends instalment	SFF3ODa
k:ends insurance	U[IENR1
k:ends itself	1^U;D[B
k:ends lateby	VGaJL?G
k:ends leave	hO:=;J9
k:ends money	aa8R3C@
k:ends month	eX?R@61
k:ends must	=QR?C?a
k:ends new	]&iDI:Y
k:ends not	=jFETF?
k:ends notice	J2iMCMN
k:ends owed	XI;WD>W
k:ends paid	99>Mp>:
k:ends pay	91<G}@6
k:ends permit	JbOE7BH
k:ends please	ia-319F
k:ends premium	@aW<D>J
k:ends price	-fRIWB=
k:ends received	,<J^aED
k:ends renew	LPe;(8J
k:ends rent	Pb?<2Ba
k:ends send	GIa<J@U
k:ends starts	@2]ZDaO
k:ends subscri	;VcLFM:
k:ends tell	BEk:_T"
k:ends thanks	rHA;4=9
k:ends valid	<]GG@NO
k:ends visit	WZYCEM7
k:ends want	^X4KGGR
k:ends week	LEP9^TL
k:ends within	H^FZ@G;
k:ends year	5SlPCQC
k:ends you	JZN(b9O
k:form	9FFJA[k
k:form already	J[Ba7M;
k:form amount	VG@MSGR
k:form before	.A8UKa]
k:form by	"1LT"e~
k:form ends	@NBDAc=
k:form from	HN6P8Md
k:form if	VLSU8?J
k:form lateby	@DDCYa?
k:form money	vJM*@I0
k:form month	=XMYKEL
k:form must	JCUC?C_
k:form new	2jE:KD[
k:form not	LI7BCWc
k:form owed	T9QEI<Z
k:form paid	UUHI[B6
k:form pay	SII>Z?X
k:form permit	Xd@LGL:
k:form premium	g@SC>B:
k:form price	I=DKJ[Y
k:form renew	?_KFDKS
k:form rent	aKaD=>C
k:form send	*N;SR5m
k:form starts	?YJHEET
k:form tell	:aJIFKJ
k:form valid	N8VGLaM
k:form we	YYTD=?M
k:form within	_;O@DFO
k:form year	_1XTB?M
k:form you	9UUNSUM
k:free	-FB42|]
k:free before	BaHI@Z5
k:free by	63FLL]a
k:free can	YUHKIW@
k:free cancel	8767D,r
k:free day	>CZIEPZ
k:free debit	@BVX<3a
k:free ends	7Aa[7aE
k:free from	XZV;7DP
k:free if	I:U>EbN
k:free money	[0SLV_+
k:free month	AZY<7LJ
k:free not	,d25/T^
k:free pay	X@]B>Q<
k:free price	W@ELC[S
k:free renew	:Z>IBFa
k:free subscri	]Ma>;EB
k:free tell	;Q=BCg?
k:free trial	;Tb@?K:
k:free visit	KV@GA[D
k:free we	@7aD>aT
k:free you	Ob07HVK
k:from	ASBHEWf
k:from after	XKS>E:V
k:from already	PUN.IQU
k:from amount	V?G4hB<
k:from apply	YGF9Aa?
k:from before	A4c5g8E
k:from bill	lKP>>D0
k:from by	6V5X"Qa
k:from can	CCg[/TN
k:from closed	8LJH6Sg
k:from contract	P/PD5?l
k:from dated	RAP??Ac
k:from day	aZ=7<OO
k:from debit	]G?4(]W
k:from deliver	U9[8TOJ
k:from ends	5hHR)NI
k:from free	O7BEfVF
k:from goeson	NUPBK=X
k:from if	[H@RG.]
k:from instalment	>VW@eC4
k:from lateby	NS?JCSS
k:from leave	Ra<U@RA
k:from money	<.LAR{F
k:from month	MZDL1TT
k:from must	7R^B=C^
k:from new	.VIXENa
k:from not	@jQS.LA
k:from owed	:9LVQBd
k:from paid	TZCU?DL
k:from pay	F@GSZ.Y
k:from period	^JXIJL7
k:from permit	NUHC9UL
k:from please	D;U9F<k
k:from premium	PGR7^@M
k:from price	?LWQ<JT
k:from received	e<<VMI:
k:from renew	:GYG[=M
k:from rent	EYL=LDY
k:from send	XDQ>QTN
k:from subscri	?:hCPRR
k:from tell	W@U+DaP
k:from unless	U<]KDHV
k:from valid	?hGa21=
k:from visit	DQL@>R[
k:from want	TZY;U=?
k:from we	JP>VIJY
k:from week	O:EKSV[
k:from year	-:^3>Er
k:from you	MLSD[=P
k:goeson	/Yy6SJ@
k:goeson after	RcHDPC:
k:goeson amount	lEV7:JB
k:goeson before	H1pC]='
k:goeson bill	ZKC@ZF3
k:goeson by	;_]J@FD
k:goeson can	Pa2?ADY
k:goeson cancel	Q0WHZF9
k:goeson closed	>S>E;Q^
k:goeson contract	LLcI?L<
k:goeson debit	JRKAXW@
k:goeson dunning	fHJK?MK
k:goeson ends	UMYS:PK
k:goeson from	LeK324L
k:goeson if	2H[:R_E
k:goeson insurance	=dGXOF=
k:goeson itself	TEPK<KY
k:goeson leave	VN;KZGJ
k:goeson money	CVZ(XGI
k:goeson month	CJy<H?"
k:goeson new	-ElNGAK
k:goeson not	HUK;_QD
k:goeson owed	iK<L<KA
k:goeson pay	U=U;F@Y
k:goeson period	IBlFCE:
k:goeson please	;RYMKJX
k:goeson premium	C;]MaN6
k:goeson price	NNYJ=GO
k:goeson received	F<^A_D?
k:goeson renew	LdIL?M=
k:goeson rent	U:PL^NC
k:goeson send	7UZ:<RU
k:goeson subscri	B:jMHLF
k:goeson tell	GUZAO@B
k:goeson valid	F[OIVH@
k:goeson want	4[VUBF0
k:goeson we	W_QD'AP
k:goeson within	VaFQ;L>
k:goeson year	YCm:L=3
k:goeson you	@Jn?IQG
k:guarantee	2~:7aE.
k:guarantee by	#ab(bID
k:guarantee cut	bFEKMLI
k:guarantee debit	L]EH7@M
k:guarantee ends	4a@;Q<U
k:guarantee goeson	HdHD=D9
k:guarantee insurance	cVJL?L:
k:guarantee money	AV;],WS
k:guarantee month	UDLMV>I
k:guarantee not	OJUT^V'
k:guarantee permit	KlIL?H6
k:guarantee premium	BcMF<KE
k:guarantee starts	NXDBY<;
k:guarantee year	NR>VFHV
k:guarantee you	=z;,8PE
k:if already	dRO?>DL
k:if amount	q3BR5EG
k:if apply	YLKHOY7
k:if before	cB8CD^?
k:if bill	XNR6PDE
k:if by	f+GV7DY
k:if can	c_<3E=L
k:if cancel	ZWBVWE)
k:if closed	hA@V<ME
k:if contract	CQeLDN;
k:if cut	G=QIZJW
k:if day	9RQaTDQ
k:if debit	JKG-h=C
k:if deliver	Oa>W9FM
k:if discount	6EO<_I^
k:if ends	Va==P?U
k:if form	:YF=UXU
k:if from	LIJTX@P
k:if goeson	@T[CPGH
k:if insurance	EO?AaKQ
k:if itself	G>dNIOI
k:if lateby	7SdLJ>C
k:if money	o>VBE=%
k:if month	e8OQ;DQ
k:if must	U9X9;Ia
k:if new	@bVFRE=
k:if not	YDdT&RD
k:if owed	a3YNTF/
k:if paid	w3>P%N0
k:if pay	f9KL>6R
k:if permit	;JSJEMb
k:if please	YGMH=HX
k:if premium	lO;B8KJ
k:if price	W?aS@F?
k:if received	^ZG+FCR
k:if refund	I9c<bH=
k:if renew	BHhAMBN
k:if rent	FHVYXL=
k:if send	*iDZK^2
k:if subscri	:6aE;];
k:if tell	ROL0S:Y
k:if visit	A1Sd6RT
k:if want	HnFI=CB
k:if week	S?bAOEE
k:if within	^SUK?I<
k:if year	KVaJVG7
k:instalment	kGGOTC2
k:instalment amount	;/HGkVH
k:instalment apply	GTcCAGB
k:instalment bill	VOFFaG:
k:instalment by	bEK76=Y
k:instalment can	aQTGUE1
k:instalment contract	M:S8bH<
k:instalment dated	MZU5=EO
k:instalment debit	AaO;RET
k:instalment ends	W8E9STM
k:instalment from	3SZOGK[
k:instalment if	C5aYLQO
k:instalment insurance	OUG6PEW
k:instalment lateby	YVA@UFC
k:instalment money	v?EMA@,
k:instalment month	OaU>6CQ
k:instalment new	j5YK<G6
k:instalment not	aGAQQQ=
k:instalment notice	f@IXCH4
k:instalment owed	Z1J.ZFG
k:instalment paid	f5S9SC9
k:instalment pay	m*J[8;5
k:instalment premium	U;HDaW?
k:instalment received	bAIN5IW
k:instalment refund	?@Eh9JA
k:instalment tell	DN>VcC4
k:instalment we	QPI,T[O
k:instalment year	LWL>OKN
k:instalment you	[[YEGE5
k:insurance	HkSLQA8
k:insurance after	In<G5F0
k:insurance already	OSC^>P8
k:insurance amount	;YXV^A*
k:insurance before	9[X?.c0
k:insurance born	JcEEMG;
k:insurance by	<Mj@[@C
k:insurance can	G_PW0FJ
k:insurance cancel	eFR?U="
k:insurance contract	Ea[EQG0
k:insurance dated	OZC1SDM
k:insurance day	WHJ[>ID
k:insurance debit	dW9B:SD
k:insurance ends	QF_CP<O
k:insurance form	YMKaCD;
k:insurance from	Of?4'8R
k:insurance goeson	<ZU@P>P
k:insurance guarantee	U^E@:EC
k:insurance if	iDP4QI+
k:insurance instalment	C2?TaJZ
k:insurance lateby	Kf@?7AS
k:insurance leave	Wn<:JC*
k:insurance money	?ZZWJEF
k:insurance month	a9cD7F<
k:insurance new	bWN7/ET
k:insurance not	G_C3fG=
k:insurance notice	A8PYRFZ
k:insurance owed	VN>;ZKQ
k:insurance paid	S4BTVGU
k:insurance pay	a%JK[W)
k:insurance period	GqS36B/
k:insurance permit	;fDC7DS
k:insurance please	W@THVMG
k:insurance premium	dWL,KG%
k:insurance price	aQ=CUGO
k:insurance received	RQGWTI8
k:insurance refund	g<DV0HS
k:insurance renew	V>n+86R
k:insurance rent	KaE8ZJI
k:insurance send	7;^aaL>
k:insurance starts	4qTC:@,
k:insurance subscri	<PGDLEa
k:insurance tell	PRCUSW+
k:insurance valid	@eV@>?8
k:insurance visit	^]NF=E2
k:insurance we	EaHULL=
k:insurance year	XIT:P=Q
k:insurance you	IUN^<SI
k:itself	CIv6XA?
k:itself after	D<XBbJ=
k:itself amount	HSVB]K3
k:itself before	L^SHOI5
k:itself bill	aEQL<UE
k:itself by	S?]Z7Y1
k:itself can	XOFIZJ;
k:itself cancel	AZZC-IN
k:itself debit	OEE<c@K
k:itself from	XCOD[M9
k:itself goeson	H-aEQEW
k:itself if	AVbYHG%
k:itself insurance	P;LYWH;
k:itself lateby	V5a9[E6
k:itself leave	=8mNGJ@
k:itself money	B5gAQ8V
k:itself month	F1yJ>I>
k:itself new	4IkK@H:
k:itself not	jI-?UBS
k:itself owed	>?JFjHC
k:itself period	F@iLJO?
k:itself premium	YDaJ?MF
k:itself renew	4Yg:I?<
k:itself tell	>UHZNIJ
k:itself we	MXF;K>Y
k:itself year	D-oE:Ha
k:itself you	2?E@bFf
k:lateby	dT]@9DE
k:lateby after	PCM5XTR
k:lateby already	>_GGWL@
k:lateby amount	L67/:<l
k:lateby bill	fE6>NES
k:lateby by	ZYNN?(J
k:lateby cancel	0Ay4;K"
k:lateby closed	VaLJ7JO
k:lateby contract	Oc@D:J>
k:lateby dated	pEF..4Q
k:lateby day	?JfJ@a9
k:lateby debit	af1CXI@
k:lateby deliver	6PV7Ub2
k:lateby ends	@DaK]KE
k:lateby from	>>QQaSL
k:lateby goeson	C6[B@Fc
k:lateby guarantee	KeHC:E>
k:lateby instalment	VHA1dA0
k:lateby insurance	W:UH<M^
k:lateby leave	A6aHFKT
k:lateby money	]JH=S1R
k:lateby month	KCPKaHM
k:lateby new	=ba5TD@
k:lateby not	WTJFF,T
k:lateby owed	ca<=PE+
k:lateby paid	41B8k?]
k:lateby pay	~I1%2E?
k:lateby period	;NIJ[Na
k:lateby please	[;@QSCL
k:lateby premium	J_:=ABT
k:lateby received	ZMK:SF<
k:lateby renew	PPeG9I7
k:lateby rent	V[G:ZH5
k:lateby send	R>Na8FH
k:lateby tell	]@K:_>E
k:lateby thanks	V;FHII_
k:lateby trial	:aOFCCH
k:lateby unless	]@X@0TI
k:lateby visit	Df@=5=R
k:lateby we	TS]B?S@
k:lateby week	CGaAa7Q
k:lateby year	TYS8BHM
k:lateby you	WSUa5B>
k:leave	Eac=QF=
k:leave after	;aLE[@-
k:leave amount	LVHZQM>
k:leave before	^EaQ<A8
k:leave by	_SJ-:IO
k:leave can	XMYA7W5
k:leave cancel	P8aL?Z<
k:leave closed	Ja9A=;R
k:leave dated	AMSA=Ke
k:leave day	XZ6=XBH
k:leave debit	=ADJ]GV
k:leave ends	fP=?1RC
k:leave from	??8E]bI
k:leave goeson	?TJEYKU
k:leave if	CI_:a>T
k:leave insurance	[LDGYL@
k:leave itself	ag(C4S6
k:leave lateby	2Wd9a:6
k:leave money	lF35FMC
k:leave month	C7aK^LB
k:leave must	<XaLYN@
k:leave new	Hr4E:D1
k:leave not	HfF4S:=
k:leave owed	YPHDXM<
k:leave pay	l;C;:?O
k:leave permit	DQMK@J[
k:leave please	6QaFDI[
k:leave renew	8;pI9B:
k:leave rent	]U:[BJ9
k:leave send	BAaTA[C
k:leave starts	=4Ge<DY
k:leave tell	M,|=2X"
k:leave we	:9oaQ-E
k:leave year	aHT<4>W
k:leave you	MmR/O?9
k:money	l=D[WX-
k:money after	_MF*J_>
k:money already	DMaPV>E
k:money amount	a3>GSW[
k:money apply	Ra[8U=.
k:money before	[a@C%^;
k:money bill	N1E*qE3
k:money by	{&4?>o,
k:money can	rEGTIL"
k:money cancel	3Gu,XO4
k:money closed	l"/5X>C
k:money contract	XUVECD=
k:money cut	Q1>X/dN
k:money dated	e12NTF<
k:money day	X"TR:La
k:money debit	Z9aBYM"
k:money deliver	V/FCOe#
k:money discount	>R@aO[5
k:money dunning	R8MR]=C
k:money ends	aL97WE5
k:money form	70I0WcY
k:money free	Fa?7P]>
k:money from	d"FYFf2
k:money goeson	T*?>A_^
k:money guarantee	8ED4aLa
k:money if	a"fR>_4
k:money instalment	hGS3"Bd
k:money insurance	I;MQ]8P
k:money itself	L.RNZPH
k:money lateby	s.*V=IA
k:money leave	L<bKRQB
k:money month	4caB1RJ
k:money must	~&E3%I"
k:money new	cGYFEI7
k:money not	}.=59MR
k:money notice	O<ZBXHL
k:money offer	8=4P=o1
k:money owed	~,@EKC"
k:money paid	1a8Qn:F
k:money pay	g9>^UC5
k:money period	WFNLYN&
k:money permit	X9VCP_3
k:money please	~A?3G68
k:money price	LC<CHt5
k:money received	GR=Pi"A
k:money refund	0>A{H6F
k:money renew	MNX>67Q
k:money rent	Q.OeX::
k:money send	SO>["f+
k:money starts	aAVBJY&
k:money subscri	mHU:?F9
k:money tell	_"TTQJA
k:money thanks	4BM%i1a
k:money unless	CAg@U?=
k:money valid	DK?7;q#
k:money visit	VVS/VN4
k:money want	{HM<%,?
k:money we	v56S[L"
k:money week	7FVaTVE
k:money within	T1UQJET
k:money you	a.IwKE+
k:month	>ZjMAF@
k:month after	iCUKJD1
k:month amount	]JNZ?@H
k:month before	;#iDaFM
k:month bill	X5T1_U/
k:month by	SZe,CV"
k:month can	IHKf?T8
k:month cancel	M&vC?R=
k:month closed	NIbKCIG
k:month contract	LU^<2ON
k:month dated	GRG_RK7
k:month day	JCSZ@V?
k:month debit	E<rL?L2
k:month ends	cSaE=47
k:month form	;SJEOGZ
k:month free	UE<CNcK
k:month from	_@Lb5AK
k:month goeson	SEgAMB9
k:month guarantee	YTJC<[9
k:month if	V=w?=>(
k:month instalment	DAc5AWZ
k:month insurance	A_ZQ8D3
k:month itself	G<pF=H<
k:month lateby	HURP@Z<
k:month leave	>ca=F=3
k:month money	JRbMBGC
k:month new	3=XmAI@
k:month not	QBc=JX?
k:month notice	FZG<U=R
k:month owed	K,L-gH]
k:month paid	HS;[=IR
k:month period	=SdLEND
k:month please	dYKK4?3
k:month premium	LO]-%LZ
k:month price	GaB<?ZR
k:month refund	>IKVBXS
k:month renew	A@NEJEc
k:month rent	5dbDKH9
k:month send	]UHR8HA
k:month starts	HHd2@JT
k:month subscri	,[LCXDY
k:month unless	;AkHPF>
k:month valid	]a?IAF>
k:month want	6WVJDY9
k:month week	S;CdBHN
k:month year	>?k7[T8
k:must	aKZ>GTH
k:must amount	j7VV@?8
k:must apply	EiBCHHB
k:must before	ZUE4b0?
k:must bill	RWTA;LR
k:must by	eYQ'6=L
k:must cancel	aGa?9GB
k:must day	JJbINU=
k:must debit	?aSLDIJ
k:must dunning	T@VJDL[
k:must ends	<_H?<a7
k:must form	.H^a19Y
k:must from	F?UC>Sb
k:must if	HRWNM;Q
k:must insurance	/^E@U_O
k:must lateby	jFZ55@D
k:must leave	daN?=N8
k:must money	z7'"&WI
k:must month	MBk:B=G
k:must new	>Qa?N?M
k:must not	'G<DmNa
k:must paid	x>TJ7F7
k:must pay	s(7O:Y5
k:must please	S^;aB=;
k:must received	OAYW3a5
k:must refund	p=6H2W,
k:must renew	;f0FBFW
k:must send	E3aaVAE
k:must tell	0AiXQ2U
k:must unless	?=WUAJa
k:must visit	PaKA8EO
k:must we	k6g78FK
k:must within	a9XJTL1
k:must year	aaa409A
k:new	>TZAAOb
k:new after	IA/6.7o
k:new amount	M:;_KBV
k:new apply	7kES>4M
k:new before	IRSM8^C
k:new bill	JGaHT<Q
k:new by	9@E+SMl
k:new can	8Y?4UNV
k:new closed	;G[BDTY
k:new contract	<x2KERP
k:new dated	YJVF@JO
k:new day	I=WOJ=_
k:new debit	ANY9CL_
k:new deliver	KaRD<=F
k:new ends	SJT5WGN
k:new form	7[XY:GF
k:new free	5XLD<XO
k:new from	5YLaJSC
k:new goeson	RGaJ3RV
k:new guarantee	<ZUIYE?
k:new if	J^N4O5R
k:new instalment	r)NZ=/%
k:new insurance	>ON<]QO
k:new lateby	Yb<+.-O
k:new leave	b9L=5Ga
k:new money	Z6d.:^N
k:new month	6ZbFA8V
k:new not	Q>XbCg#
k:new owed	"aDP%1h
k:new pay	Z+@q-Q,
k:new period	VEh7AEJ
k:new permit	FjU5A8.
k:new please	F4TMX@Z
k:new premium	L>i?_?0
k:new price	L;f>SEJ
k:new renew	PJc@OE-
k:new rent	Ej:6>>P
k:new starts	L3a;aUM
k:new subscri	BRR:RXJ
k:new tell	8bGJZKD
k:new thanks	aCPIXE8
k:new trial	Cb9@>:J
k:new visit	DTO0I7d
k:new want	8XNHJ_>
k:new we	%LO@NXg
k:new week	HQYX@KI
k:new year	PCu7?a1
k:new you	P?a;UIT
k:not after	VcF8:U;
k:not amount	X=F8o37
k:not apply	0OQaS;U
k:not before	KHaK/.f
k:not bill	BS9WSCa
k:not born	KUD@@?]
k:not by	fJlH)<?
k:not can	T/FQK1m
k:not cancel	Dah;8:D
k:not closed	9a68DkJ
k:not contract	O[QJWP%
k:not cut	U3IK_AQ
k:not dated	MG=>NBd
k:not day	IQXP93W
k:not debit	gJB;=JZ
k:not deliver	LJ=*McS
k:not discount	YQ<CHXO
k:not dunning	D-GFa=e
k:not ends	Mf?H#0a
k:not form	K8eN3=f
k:not free	KCG63]Z
k:not from	7JeWJ0X
k:not goeson	HkFFXA7
k:not if	G|+^MF7
k:not insurance	bc;=@?F
k:not itself	L~"=1P7
k:not lateby	ORQHJ7S
k:not leave	OWaKSD"
k:not money	a+BSLk,
k:not month	]7k;HL>
k:not must	"7=hqHU
k:not new	:a[KCMF
k:not notice	SLU:HEQ
k:not offer	5gCF@^?
k:not owed	W>=-gW;
k:not paid	~&04);9
k:not pay	F75I~K;
k:not permit	FVT:C=X
k:not please	;_ZMW3E
k:not premium	bI+QR?L
k:not price	]@W8?UP
k:not received	b2DOKGU
k:not refund	EbWAU@A
k:not renew	<v78a==
k:not rent	:SWR6E^
k:not send	9QEQaNK
k:not starts	lRE6'AQ
k:not subscri	4c[;V?9
k:not tell	XCfA.IX
k:not thanks	<Oc@B?S
k:not unless	S;aQ0XJ
k:not valid	Go;H+_)
k:not want	;(~MOE8
k:not we	i;[N6EJ
k:not week	RPEJ]9N
k:not within	[=BK5YT
k:not year	SUL7WW<
k:not you	=QSTZOE
k:notice	P;l@H>Z
k:notice amount	]LL8TMA
k:notice apply	_3?;NOX
k:notice before	Y(aH<D]
k:notice by	8?s>Q6N
k:notice can	N[X=7@O
k:notice cancel	KRV<aI2
k:notice cut	_FHD?L[
k:notice dated	a;<@REa
k:notice day	<7kDWHA
k:notice ends	@<aDY>R
k:notice from	?ISC:Va
k:notice if	XXVFTI,
k:notice instalment	R[TLFN?
k:notice insurance	RDE[;JR
k:notice lateby	H.UaH?[
k:notice leave	Fa2GGLX
k:notice money	iPOEE=4
k:notice month	H@g=:@Q
k:notice must	4OjIFI5
k:notice not	Q<PZK=X
k:notice owed	_7[>]D(
k:notice pay	_5DM4B]
k:notice period	JRS]@I6
k:notice rent	[)_?4I_
k:notice send	HWM[?HL
k:notice subscri	I@VGDLa
k:notice tell	^5R5WVE
k:notice thanks	Ca<@O?W
k:notice we	S2WONLU
k:notice week	C1RHRId
k:notice you	CZF<^TE
k:offer	#:3=5~9
k:offer by	39PZ=i6
k:offer ends	05T63fa
k:offer from	;=GGG]_
k:offer money	>6;MGg6
k:offer month	CgG<U::
k:offer new	TQAMKa=
k:offer not	8VA?CeQ
k:offer valid	C4FBMk;
k:offer we	L0<KS_X
k:offer year	KONE?aF
k:offer you	JPR/DZU
k:owed	e>;:c;]
k:owed after	^^D97?K
k:owed amount	kJCBFJ:
k:owed before	MTZZGB<
k:owed bill	f9A=PG2
k:owed by	XV2AP;M
k:owed can	jW8)<9I
k:owed cancel	NH9BcJ9
k:owed closed	^7IG>B[
k:owed contract	^MNJLM@
k:owed dated	g:EE[C0
k:owed day	XWWT,O>
k:owed debit	OTL9=Ta
k:owed deliver	F?H=8Qc
k:owed dunning	cGGGHLA
k:owed ends	G,aLgBA
k:owed free	K;DGNV]
k:owed from	b3;JR0Q
k:owed goeson	GaSE[D1
k:owed guarantee	>;XLeC@
k:owed if	f95SL]4
k:owed instalment	n:X4LG5
k:owed insurance	P8AB]GU
k:owed lateby	YTEPRF1
k:owed leave	?dQOLK=
k:owed money	z:<DN>4
k:owed month	<9[5aaJ
k:owed must	YMHRVG:
k:owed new	Y'Z.dM@
k:owed not	eJA<F<U
k:owed notice	jGKFIE=
k:owed paid	/5E@vCH
k:owed pay	].;:_S,
k:owed permit	>cPLWMB
k:owed please	Z:?/]>O
k:owed premium	@CA:[Q]
k:owed price	@^Y7G9Z
k:owed received	[=DWIA5
k:owed refund	P9@c?@G
k:owed renew	AeJ6R<B
k:owed rent	^2TR9HQ
k:owed send	I4P,a@T
k:owed starts	U4C4UYG
k:owed subscri	Q@S?aH8
k:owed tell	S,H]L6L
k:owed thanks	iBK=HG*
k:owed we	aDH=YG@
k:owed week	O3fC2G_
k:owed within	>IH4[g8
k:owed year	EWTaTC2
k:owed you	C;BkZ3O
k:paid	DJ5jy16
k:paid after	b8?SF?I
k:paid already	P6a>[A@
k:paid amount	B>DU_AG
k:paid before	W(7MHOT
k:paid by	aAAC];@
k:paid contract	JaMKBM<
k:paid cut	kCJC?F@
k:paid dated	1fNLVH;
k:paid day	TPNGYF4
k:paid debit	,7DWp=K
k:paid ends	?_NaGA7
k:paid form	:DCP]?Q
k:paid from	QO<_U:<
k:paid if	RDJIa@E
k:paid instalment	YRC:NBI
k:paid insurance	6WACPM_
k:paid lateby	MVOMI:Q
k:paid leave	J9E^HEX
k:paid money	V?<HT<Z
k:paid month	eN?NMA8
k:paid new	OEJaNE:
k:paid not	YM71h;9
k:paid owed	e8=[9DI
k:paid pay	E?DTf<:
k:paid please	IJE6Z@X
k:paid premium	J:>^DD]
k:paid price	cGKGPK;
k:paid received	TEK=aI<
k:paid refund	?FNeAMH
k:paid send	W?Ia:I9
k:paid subscri	?Y_QL=6
k:paid tell	F:;Y]GP
k:paid thanks	CJD-lC@
k:paid we	J</hZL5
k:paid within	NDVM:D]
k:paid you	HD3bc5;
k:pay	r18ehJ0
k:pay after	NE0aN>G
k:pay already	N?JPa>N
k:pay amount	M8;MaPK
k:pay apply	YDBUQ?F
k:pay before	o=02SW"
k:pay bill	O2BS[?J
k:pay born	ICJX?L[
k:pay by	~39CEO"
k:pay can	x+GOL9%
k:pay cancel	,<i=k6;
k:pay closed	t?C@1EA
k:pay contract	_VJFKG4
k:pay cut	fLQEBJ?
k:pay dated	A&:r;VK
k:pay day	r)EE?GL
k:pay debit	%?T1~EK
k:pay deliver	N>EP^:D
k:pay discount	G=C9aX9
k:pay dunning	mAE3MD5
k:pay ends	ZU@aF*"
k:pay form	P>TYS>?
k:pay from	O@JNMUQ
k:pay goeson	?S>;fRM
k:pay guarantee	V8IURKD
k:pay if	VJ?UYDG
k:pay instalment	zCJ=7@@
k:pay insurance	/E:SacZ
k:pay itself	79U?k=X
k:pay lateby	xA6G/NC
k:pay leave	JFPQe<2
k:pay money	h;5PYG?
k:pay month	D9Gg=[H
k:pay must	o6>HQ<:
k:pay new	a9G]R9:
k:pay not	WN-KKZO
k:pay notice	YCUV/NR
k:pay owed	W<HN]S"
k:pay paid	(X@iPAU
k:pay period	0ILsHH)
k:pay permit	9GLDaIU
k:pay please	o*CHM=:
k:pay premium	WK8A=iC
k:pay price	R]F?/TP
k:pay received	AAKCp;9
k:pay renew	U9EQU[A
k:pay rent	a23>KHa
k:pay send	d:<WHCG
k:pay starts	MGBTa:L
k:pay subscri	bDRKM<1
k:pay tell	]-KR8NX
k:pay thanks	W<G2VIN
k:pay unless	[AVGQC@
k:pay we	e19SSGG
k:pay week	Y4He6N:
k:pay within	w4OG-DO
k:pay year	R=R?MD^
k:pay you	U:+vDJH
k:period	UKYUL=G
k:period after	=NdQTM?
k:period already	a<9VHGL
k:period amount	rA:FE>2
k:period bill	C@O8cJT
k:period by	OULOJ;N
k:period can	aQMJFOF
k:period dated	R:TX5J[
k:period day	KR@GYEN
k:period debit	P;TGVJP
k:period ends	W1vJ6A-
k:period from	^^V31@H
k:period goeson	N]PEEE?
k:period if	B.hONEQ
k:period insurance	CwK@&F1
k:period lateby	^:PD8HT
k:period leave	Q:fHMM@
k:period money	R5/YY5R
k:period month	AHnROJ,
k:period new	LMYCYF9
k:period owed	d:OU;F7
k:period pay	[ZC_8F(
k:period please	B@KG]La
k:period price	TLaHMH8
k:period renew	RQY>?Y8
k:period rent	W9T[>G?
k:period starts	Q:XJLCW
k:period tell	k:HKDKH
k:period we	S>UWCZ:
k:period year	J=Y_MME
k:permit	-~M3?7J
k:permit after	XaEADE5
k:permit apply	CMIA=Ed
k:permit before	:LSEXMV
k:permit bill	PVCB@[B
k:permit born	PbIIBHE
k:permit by	_dEU"+=
k:permit can	Km=JCF/
k:permit cancel	q46[1B5
k:permit closed	@GcK@GY
k:permit day	4fSC4?P
k:permit ends	:xM<?@*
k:permit form	?KMS7@a
k:permit from	J]M1+7T
k:permit goeson	IIeGPJ@
k:permit guarantee	@gOFBD9
k:permit if	:QO?L_@
k:permit insurance	0WS90Aa
k:permit lateby	AeYDY>*
k:permit leave	>^RB8GP
k:permit money	;>AJa0^
k:permit must	ZF_<?X/
k:permit not	;hL=CIL
k:permit notice	ThMHDJ3
k:permit owed	-n;E[B?
k:permit paid	4FD9WGc
k:permit pay	[9D=KWX
k:permit period	:Q>8ICf
k:permit please	c_BI?E7
k:permit premium	SUM.]7'
k:permit price	<@HHHaY
k:permit renew	b5F@VTP
k:permit starts	?cFKXE,
k:permit subscri	8UAa1JL
k:permit tell	7W^C9aP
k:permit trial	Ja>D@:O
k:permit valid	EkCBV/>
k:permit visit	C>VJBIb
k:permit we	4TaZ@V:
k:permit week	aLBJNK?
k:permit year	JPU4Q<V
k:permit you	W_O:G6H
k:please	pK@=G>]
k:please after	MCHEdC@
k:please amount	f9P<VG4
k:please apply	8sBGCE.
k:please before	rTFE"*D
k:please bill	>NX:QB]
k:please by	n8G>"0f
k:please confirm	:XKYCFY
k:please debit	PRJJ?FW
k:please dunning	]^@KDK=
k:please form	9YHX2<a
k:please from	B;aDHH_
k:please if	K:aT<LX
k:please insurance	Y[FC;KN
k:please itself	aIKDLL?
k:please lateby	iOP1EDA
k:please leave	Y8::SCe
k:please money	_>7l+A@
k:please new	R_OG2AL
k:please not	.CRTy5J
k:please owed	:FM@mK;
k:please pay	~F="=B,
k:please send	Q?LG:La
k:please tell	6GNALMi
k:please visit	_cB@<D4
k:please we	[]POA56
k:please week	aNV>9?E
k:please within	kRWR)?-
k:please year	F_JXUA4
k:please you	PKQ=F]S
k:premium	jEF=ZO9
k:premium after	^6BGU[?
k:premium already	2T9=.Te
k:premium amount	?>GHaAY
k:premium apply	LUULDY<
k:premium before	P<GU7aJ
k:premium bill	k>E>GEA
k:premium by	HUB[Ga.
k:premium can	W@EKJMW
k:premium dated	M_GIQJ8
k:premium day	POOB5E[
k:premium debit	P?^BcN2
k:premium ends	kC>LE?C
k:premium from	F9cFD?_
k:premium if	V8Y/LRS
k:premium instalment	WJKC[H=
k:premium insurance	]/@CcC1
k:premium lateby	fT29VB7
k:premium money	dOQEMC1
k:premium month	QWEISV:
k:premium must	a8I2UX/
k:premium new	HOhU1D0
k:premium not	v*4%UQM
k:premium notice	g=HLBLF
k:premium owed	X,IUa<"
k:premium paid	Ap>7G5F
k:premium pay	i5ILPK3
k:premium period	lMF:M<%
k:premium please	oBX:2I6
k:premium received	[SP>CCN
k:premium refund	M=CQb=0
k:premium renew	XNVB9GP
k:premium starts	aKRDCA:
k:premium subscri	Y=<GaE.
k:premium tell	WDQ;JYQ
k:premium we	N+TTVMN
k:premium within	EALHEFb
k:premium year	O2[K_P@
k:price	ILT81oW
k:price after	P[JF@X6
k:price amount	qB@K*?K
k:price apply	O]EBT>K
k:price by	H;O6>u8
k:price can	aNHLCXC
k:price cancel	ZFFL?LZ
k:price contract	J8]JTFM
k:price ends	9GYC@aO
k:price from	C^gU1:9
k:price goeson	C6RHDCb
k:price guarantee	:RcIJU0
k:price if	[W:;:]O
k:price money	UL_6<0e
k:price month	AVVENZ9
k:price new	@cWJ=P5
k:price not	0O:ARSd
k:price offer	C=JHUbB
k:price owed	^?JYHHD
k:price paid	ZALX;HM
k:price pay	XQSMGN<
k:price premium	_RVG@F<
k:price starts	?QRH]Y4
k:price tell	aa8?>Ia
k:price we	K@^W@a@
k:price year	DUWF=[A
k:price you	KXS/HJX
k:received	<;>X~<C
k:received after	X>G49X_
k:received amount	GR@FcAF
k:received before	K-ZH_OD
k:received bill	KAaC^M<
k:received cancel	_>>XAIN
k:received contract	_>AM;O_
k:received dated	U9Z=BJa
k:received day	dR/8.Qa
k:received debit	3K[9c@Z
k:received form	E5AGU?e
k:received from	;@<EpGG
k:received goeson	AQR@PHX
k:received if	<fK8YB4
k:received lateby	A6Y:SaR
k:received money	V&>hMA@
k:received month	V_WA7J7
k:received must	_@MKDLS
k:received not	YaSSA35
k:received owed	?RDRbE+
k:received paid	>9GOhAJ
k:received pay	PBDRX=N
k:received please	WW@XCC@
k:received premium	aR7:[C8
k:received rent	E8RXFL^
k:received send	?AEPaO<
k:received subscri	VIFFUI@
k:received tell	T?Q+f>O
k:received thanks	_NKFS7"
k:received visit	9ZOF^J;
k:received we	H>aWE;R
k:received within	gQJ@BKA
k:received year	RL:IUCS
k:received you	4/?X~F@
k:refund	#G:~EDG
k:refund amount	A8;oO?7
k:refund bill	4bGEa4+
k:refund by	ICCr:1,
k:refund can	T:aS=]8
k:refund dated	KELf4MC
k:refund day	@LBYXTQ
k:refund debit	Y7INR^2
k:refund from	JaCa8G:
k:refund goeson	A<CBXEb
k:refund if	@VMa=HH
k:refund insurance	CDNX^L=
k:refund itself	Z9M]FB1
k:refund lateby	C:D]5OZ
k:refund money	"N2}C:K
k:refund not	>QMEV[R
k:refund notice	6HKhCKT
k:refund owed	Y>@S:KV
k:refund pay	L;;gF<B
k:refund premium	U?7T1Z]
k:refund received	4MBT^a7
k:refund send	:>HY_EA
k:refund subscri	,0LKI;o
k:refund tell	SWLT?HQ
k:refund we	U?S_K73
k:refund within	B]WD=MQ
k:refund year	CLLg=F5
k:refund you	4<O}C0?
k:renew	4]~5@9R
k:renew after	BnHK>K6
k:renew amount	T>_9KA;
k:renew apply	CW>KCNY
k:renew before	/a^G4O)
k:renew bill	e9TA0K_
k:renew by	IIj4CCM
k:renew can	4nACP=G
k:renew cancel	a<^@3J?
k:renew closed	BaTMJCK
k:renew contract	[V_C=C+
k:renew dated	.bY>BDS
k:renew day	;S^FEGJ
k:renew debit	SEaE:G<
k:renew ends	:ZSDKEK
k:renew form	@R6;^:Z
k:renew free	EiLMEK4
k:renew from	.]Z?W:<
k:renew goeson	PBaLFNN
k:renew guarantee	HbYJ7J6
k:renew if	OkF;/9R
k:renew insurance	WHZ@.GV
k:renew itself	95~EBDG
k:renew lateby	60vI;H3
k:renew leave	>HNJaFK
k:renew money	MVg-B*@
k:renew month	?+pB-=X
k:renew new	AI[8R?U
k:renew not	E~6;-;4
k:renew notice	WW?DHZG
k:renew owed	U_FY2G5
k:renew pay	iQ;X+=2
k:renew period	DAiFHJ:
k:renew permit	Td>JFK>
k:renew please	YUSC5>@
k:renew premium	NGa8[>)
k:renew price	+@fS/9a
k:renew rent	:GaJ?KU
k:renew send	GaN;8EK
k:renew subscri	P?CEaCO
k:renew unless	;0W@H?g
k:renew visit	aDP>3@T
k:renew want	CLeLJL4
k:renew we	>Ad.U7T
k:renew year	?"uI>D]
k:renew you	/Zg1V6F
k:rent	_jP8G7E
k:rent after	D9RU[JR
k:rent already	P_PGAJ=
k:rent amount	WAA52Ak
k:rent apply	fURD?I5
k:rent before	JaO@GFA
k:rent bill	d>[FAK6
k:rent by	DdZRA?#
k:rent can	0mED>EJ
k:rent cancel	[d6?MJ5
k:rent contract	F[PF5@T
k:rent dated	AhODJKG
k:rent day	aKKA8>W
k:rent dunning	^?<7LGU
k:rent ends	LZZHQ=)
k:rent form	LSL;R:U
k:rent from	?cU=6IP
k:rent goeson	MOYA;CU
k:rent if	A"wRPI9
k:rent insurance	=UhJ?M9
k:rent lateby	ZM>@TKT
k:rent leave	9i4E7J_
k:rent money	aQNDR@7
k:rent month	ERiH+CJ
k:rent new	NJ9O-Ah
k:rent not	PNQMZ?C
k:rent notice	Yd<>>E@
k:rent owed	~FG/-A@
k:rent paid	>KTWQKW
k:rent pay	KZL0d<-
k:rent please	VKZ6PEJ
k:rent premium	fATF>K>
k:rent renew	44xC7CL
k:rent send	=MVAeM<
k:rent starts	:n>9V:@
k:rent tell	?PaHRKD
k:rent want	^9GTGKA
k:rent we	1QMEe9X
k:rent week	@OGB]HQ
k:rent within	OAbOIOG
k:rent year	ZJ^7TB5
k:rent you	MaT?O@A
k:send	B=AsKOQ
k:send after	bOE?=CQ
k:send amount	N5OfBQ,
k:send before	3dAEPXL
k:send bill	QEeKLA3
k:send by	OSB=C<a
k:send closed	T<NaA[7
k:send dated	WSNZ9U9
k:send day	K3XZSR7
k:send debit	E:_aESJ
k:send dunning	Z<JQUFF
k:send ends	KORC]X9
k:send form	M]IH5TQ
k:send from	P@IBAV^
k:send if	97<MT>m
k:send lateby	F9Bf7PH
k:send money	]+>cF^"
k:send month	XD[5=Dc
k:send must	B@P[PXL
k:send new	KKdK9HI
k:send not	IW3X:2_
k:send owed	68N.i@W
k:send paid	;?EV-Bk
k:send pay	a3CTW:4
k:send please	O0W^PDG
k:send premium	X7?[;V<
k:send received	[[DZ3@9
k:send refund	A=Kc?GY
k:send tell	QL^FQH:
k:send unless	F@YZBKR
k:send want	LYBFaM=
k:send year	CBESO<a
k:send you	88DuASS
k:starts	C[>9?Oj
k:starts after	XKQH=HV
k:starts amount	68HDXCi
k:starts by	Q98+N*q
k:starts can	J&GBRXf
k:starts cancel	5LP:35e
k:starts dated	:WFAaH@
k:starts day	aPRT:?F
k:starts ends	/xG649I
k:starts from	YV<EARX
k:starts if	PK5@IDk
k:starts insurance	Ij>FEH7
k:starts lateby	CX@:H2^
k:starts leave	<XVIa@>
k:starts money	SNN:6VW
k:starts month	KUe;9DE
k:starts new	7A^J:ZV
k:starts not	UAcFP1K
k:starts owed	O>SEPH[
k:starts pay	4LC]QC]
k:starts period	i:PO<K;
k:starts please	<7XFADf
k:starts premium	_L;4A6U
k:starts renew	GB>MFLg
k:starts rent	0XB<K?a
k:starts trial	8J]A:RZ
k:starts we	a9DR29T
k:starts week	KL?RPXK
k:starts year	DOJH_Y;
k:starts you	KNM]T_1
k:subscri	Gal>I9C
k:subscri already	>KbIDI9
k:subscri amount	aKT1>2Q
k:subscri apply	99E<lDI
k:subscri before	JY9@P;b
k:subscri bill	A:a>QDT
k:subscri born	=LGbA[?
k:subscri by	R8XCVDV
k:subscri can	D@gG8DS
k:subscri cancel	eEH5^L6
k:subscri closed	T_WB,=C
k:subscri dated	DKPHHBc
k:subscri debit	]m9C5A/
k:subscri deliver	:@R]DKY
k:subscri discount	YILGCZ@
k:subscri ends	ISNJS9J
k:subscri form	8TbT=F<
k:subscri from	%a]0D1Z
k:subscri goeson	@7uN1AH
k:subscri if	RNV@U>=
k:subscri instalment	GCD>aCS
k:subscri insurance	<kDQQ=2
k:subscri itself	97aGTIU
k:subscri lateby	8<q<V<%
k:subscri leave	>bE?RBG
k:subscri money	caYF5+1
k:subscri month	aPYF8V"
k:subscri must	S:?B=?d
k:subscri new	MUH8VFT
k:subscri not	GrQ1B8@
k:subscri notice	bEWK@KI
k:subscri owed	QUP[I?2
k:subscri paid	ZOB-IDU
k:subscri pay	Qf?/Q6;
k:subscri period	0@K[fEJ
k:subscri please	R[aF=I8
k:subscri premium	OPX8RAJ
k:subscri price	QL;:C^^
k:subscri received	=BRaTNC
k:subscri renew	P"l3C;Y
k:subscri starts	6TYJ[C7
k:subscri tell	aKU<RJ9
k:subscri valid	=sHAF7&
k:subscri visit	N^ZX99A
k:subscri we	VRZ8XR:
k:subscri week	V8jICIA
k:subscri year	FQnM3C<
k:subscri you	6MaZP2Q
k:tell	9GeJNH^
k:tell after	RJUW?a<
k:tell already	H;DUWCZ
k:tell amount	g,L2JSH
k:tell apply	KK]JOY7
k:tell bill	bDAUMC.
k:tell by	"4hOGRn
k:tell can	N9FYf;;
k:tell cancel	Y1sCEK0
k:tell closed	3A?>bWb
k:tell confirm	=7UAPEd
k:tell contract	CS_aMJ/
k:tell cut	e?HG@JU
k:tell day	HBfDHAQ
k:tell debit	RTW7V=8
k:tell discount	_>DITS:
k:tell dunning	F@_W>a@
k:tell ends	mEP5H7J
k:tell form	R1WTWAL
k:tell free	=]MIBaB
k:tell from	;S^CEJX
k:tell goeson	L6URGaJ
k:tell if	TRLd:>B
k:tell instalment	dHAKHKB
k:tell insurance	VTM@VK<
k:tell lateby	3CaDjCC
k:tell money	YLDQWG0
k:tell month	HPeEAED
k:tell must	+;rPK=Q
k:tell not	3H^UHKV
k:tell notice	:/mGIHZ
k:tell owed	e6_7;BO
k:tell pay	^D="SRZ
k:tell period	Z?EQAM[
k:tell permit	<>UEQFh
k:tell please	I2WJaRL
k:tell premium	p<GE<H5
k:tell price	OZV7LLI
k:tell received	ZIU:WQ4
k:tell refund	6NKi=J>
k:tell renew	QNiEDB0
k:tell rent	IVSEYI>
k:tell send	^[U/S;(
k:tell starts	<U=GBCa
k:tell subscri	2:gRbBE
k:tell thanks	]^HY2>3
k:tell trial	BZFKL_:
k:tell unless	@hNLCJ6
k:tell valid	=aIG@JI
k:tell visit	=>FDWOd
k:tell want	WCaJFM?
k:tell we	8Jq>P@U
k:tell week	HDc@9?Z
k:tell within	a8[TPE:
k:tell year	MQPK^@C
k:tell you	ON<PGCd
k:thanks	W;:4p4R
k:thanks before	HU=9P=a
k:thanks by	H8B=KCg
k:thanks from	7AC@nAC
k:thanks money	Q0<*h-A
k:thanks new	S9I@Q]I
k:thanks not	W4<=fD>
k:thanks owed	QcADKI9
k:thanks pay	DGL9jHF
k:thanks tell	7PYSXH>
k:thanks we	1_N.h5?
k:thanks year	2[HVNDQ
k:thanks you	P=B;bAX
k:trial	3ap1"UP
k:trial after	TY6H=A]
k:trial before	>_RCHW:
k:trial by	8^]CCJ;
k:trial dated	FkIKGI8
k:trial ends	;NW@<aE
k:trial free	F<r82L4
k:trial money	Gf=72_(
k:trial new	@kVFDC0
k:trial not	UYH=8TI
k:trial owed	;X6=77W
k:trial permit	BeWOJK9
k:trial premium	RNXDA?P
k:trial we	UOU8S8H
k:trial you	IRZ38OR
k:unless	S:l7:SR
k:unless bill	7VZJaKB
k:unless by	C9^@QFY
k:unless can	C^DT?FU
k:unless cancel	a0;D3Ao
k:unless dunning	eIHIILC
k:unless goeson	N9bAJZ0
k:unless if	LCeVME5
k:unless month	T8hHGJ=
k:unless must	;d?<JFS
k:unless not	:XaB?KF
k:unless renew	B9rH=A1
k:unless tell	G-XGXIX
k:unless we	aPa5*/H
k:unless year	aFaGFI;
k:unless you	F@bD.bK
k:valid	*w@.(aH
k:valid after	:cTG=Q7
k:valid already	>TRIGZB
k:valid amount	aXJH7??
k:valid by	.{M6>g"
k:valid from	AmF<D;A
k:valid month	ZGFU6CW
k:valid new	FFNGEVa
k:valid not	KH7:LQ]
k:valid offer	?=F^FZD
k:valid please	DgOMJN7
k:valid renew	>X]IFL>
k:valid we	:^CJ[X7
k:valid year	9]MB>?V
k:valid you	Jl+P3PA
k:visit	DW@>HPf
k:visit after	WOSI[J8
k:visit already	D=@CXFc
k:visit amount	H9GK]YI
k:visit before	JW9>8YR
k:visit by	REJU3aF
k:visit can	7LEF:Fk
k:visit cancel	<[9Y0EW
k:visit closed	[9?LFGb
k:visit confirm	I@IK@La
k:visit contract	?PZJAJR
k:visit dated	R1<PQ?a
k:visit debit	IWFER>W
k:visit ends	[S=8+DW
k:visit free	;QDJHTU
k:visit from	DPUH>UT
k:visit goeson	:<aGN>]
k:visit if	QaX;LO<
k:visit lateby	[VSA3@M
k:visit leave	W:CK]DL
k:visit money	eJJ>JR.
k:visit month	I:]MRYI
k:visit must	<?O:EEj
k:visit new	LO=b2?R
k:visit not	OSR9@SN
k:visit notice	D:hNKLE
k:visit owed	A]V:C@Q
k:visit pay	a;IINMG
k:visit permit	A9_F>I_
k:visit please	5WHA:>h
k:visit premium	V87S5k7
k:visit price	hEMA@JA
k:visit subscri	a_OB>A7
k:visit tell	=PR=OB]
k:visit year	J>PILaN
k:visit you	CLP>VLY
k:want	IUtF=@<
k:want before	aK9:EPT
k:want by	rES(JM0
k:want can	H8UUFFa
k:want cancel	DRhENK-
k:want day	>M8F@Kk
k:want ends	D:b=WZ*
k:want from	=TYKFHP
k:want goeson	Bv?A5T&
k:want if	[4=D<Ij
k:want leave	'%~RAC#
k:want money	lP;TG--
k:want month	OeL<9F6
k:want new	Ia?FCXO
k:want not	L?mP)9P
k:want pay	]KFUL5,
k:want please	GJV<>E_
k:want renew	T1tEQ=%
k:want send	<9XIAbM
k:want tell	<YY6OGP
k:want we	WTaMR=)
k:want week	>VYMEL=
k:want year	2e<RaY+
k:want you	E]bCGB>
k:we after	_B]J+DQ
k:we already	B.RJn<9
k:we amount	BZVQV4E
k:we apply	[>A:=>c
k:we before	WCc3=KS
k:we bill	Q"O2fSC
k:we born	;EEBDBi
k:we by	g3d3:B]
k:we can	^MS:5_F
k:we cancel	gG9QIFJ
k:we closed	TG[>UDG
k:we confirm	#TC&rP>
k:we contract	XhM>AC8
k:we cut	Y;=PS:S
k:we dated	JCIQ[?T
k:we day	QGRDR?Y
k:we debit	C%S-l=a
k:we discount	fY?H<PA
k:we dunning	_Y@U5T-
k:we ends	ZIGa5JG
k:we free	58M9acO
k:we from	D2b7VNc
k:we goeson	?GlIEPA
k:we guarantee	FLQHaB@
k:we instalment	Aa;5RJT
k:we insurance	6bZ-YT:
k:we itself	R8RIaI0
k:we lateby	MPI@QKV
k:we leave	dO-"NVO
k:we money	e8Q^UF"
k:we month	X>h3QIC
k:we must	i=f6%OI
k:we new	^IH-ATZ
k:we not	deM?>F<
k:we notice	66d;Q:c
k:we offer	WV<1RSM
k:we owed	P8E[f7;
k:we paid	T2LZS6A
k:we pay	5,8~FMH
k:we period	eDVE=L@
k:we permit	RgCGJF6
k:we please	kDK=?KK
k:we premium	a5;XICW
k:we price	:YWE<^K
k:we received	Y9@?b8Y
k:we refund	J1DaCST
k:we renew	)%~F>6a
k:we rent	>QiYCO=
k:we send	4+X|?QC
k:we starts	MJ;L5aX
k:we subscri	OX9SGa?
k:we tell	9G_QFMa
k:we thanks	M_;XUN%
k:we trial	L_JACV4
k:we unless	P>h=:AW
k:we visit	NAB>RVZ
k:we want	RGCUT[?
k:we week	PVS8QLF
k:we within	aJL[GT9
k:we year	?FaKID[
k:we you	MM:VYUK
k:week	@P_CJQO
k:week after	O?LUQ?V
k:week already	62dD@R^
k:week amount	C>CiQA5
k:week before	RHe9L5G
k:week by	PGTH?SS
k:week contract	FX]JCN=
k:week ends	C_O:SMF
k:week from	^aPL6KD
k:week goeson	WXUNFM9
k:week if	HIJ@MT]
k:week instalment	QIMa@F>
k:week lateby	PbJ>6T*
k:week money	JIRJWX<
k:week month	Y<NIANa
k:week must	5aHCV_7
k:week new	J>Q?gN@
k:week notice	<ETCLDZ
k:week owed	9=EWS=X
k:week pay	?+PdS<S
k:week premium	TW?GLHT
k:week price	H@XJ=b<
k:week rent	N=RCbF@
k:week send	9aMXHLC
k:week starts	H1KFXU_
k:week subscri	L3bF4IZ
k:week tell	EUaM8QM
k:week year	@?]YHLU
k:within	Z;JXIUM
k:within after	A_XMFN9
k:within before	A:B=A]_
k:within bill	?EV6Tg7
k:within by	H<Pb1=T
k:within can	K=[MG[B
k:within dated	_G<U@NM
k:within day	dGPOGQ6
k:within ends	IYYEPK;
k:within if	M^OWOJ5
k:within lateby	aDQCIJO
k:within month	_A?M^M:
k:within rent	DQTIK[?
k:within we	U0dA=@U
k:within week	E=Va^>A
k:within you	SIQS8MS
k:year	CYcADEZ
k:year after	FZaAaF%
k:year already	PYC?RAT
k:year amount	e;5W.4]
k:year apply	Z^DT@G8
k:year before	EP^FR?M
k:year bill	I@L3V]S
k:year by	HUN=5<g
k:year can	FP^O;QK
k:year cancel	3?mE6BI
k:year closed	MKYD7A[
k:year contract	.O[YDFY
k:year dated	?PQZFCU
k:year day	=a<9HXM
k:year debit	_VIKO25
k:year dunning	SX]H@IE
k:year ends	7jSKL1F
k:year form	aJIUJ@M
k:year free	P;<CKU_
k:year from	OVd1GQ=
k:year goeson	M9uP5E+
k:year guarantee	YK/BXRL
k:year if	VD_JQK9
k:year instalment	NeWB:EA
k:year insurance	SRY5BNP
k:year itself	T-tBHE4
k:year lateby	ELbOKM@
k:year leave	QKRaCEA
k:year money	_5aFGKL
k:year month	K]a;)>O
k:year not	8SjH4KQ
k:year notice	@0l?XJE
k:year offer	BDHG?fA
k:year owed	VIY7TO@
k:year paid	FMFE?Hc
k:year pay	NX9N,;j
k:year period	hML.@FH
k:year permit	0dX>[FB
k:year please	IRcX2AM
k:year premium	d1aMMN>
k:year price	[^IMCA8
k:year received	K@_VQE?
k:year rent	QZZM5EA
k:year send	eP<OD6F
k:year subscri	VKa96FO
k:year tell	:HwG?0O
k:year thanks	F>aI8EY
k:year trial	IG8FE@f
k:year unless	V)GTAHc
k:year valid	NoGFA:2
k:year want	YIW?:8R
k:year within	D;cMF[=
k:year you	3caO@OJ
k:you after	9y>OQ69
k:you already	?GTTJMV
k:you amount	WQ4[OG?
k:you apply	:J=^PC[
k:you before	R]4aDKA
k:you bill	Y6S@e>E
k:you born	9GPOI_T
k:you by	7OQi9XN
k:you cancel	,EZ>x1C
k:you confirm	.<Z7M^^
k:you contract	SaS6F:I
k:you cut	]K;?<aV
k:you dated	@OCGOQa
k:you day	XWH=K=V
k:you deliver	1XSh=S9
k:you dunning	eG+@S=V
k:you ends	FmLFPA7
k:you form	EUW;Za6
k:you free	3aM"GH[
k:you from	4E:]M[a
k:you goeson	<^ZJZE1
k:you guarantee	CaCEJXJ
k:you if	ObKNDDG
k:you instalment	QKMSa<3
k:you insurance	_YX:@M?
k:you itself	QBT4d4I
k:you lateby	[a?LGEB
k:you leave	/YZGJKR
k:you money	T)4~OS0
k:you month	?V^KXA@
k:you must	NiJ7MDK
k:you new	=@e@aFV
k:you not	=GTT]IR
k:you notice	>C]DM9^
k:you offer	JNFI<dF
k:you owed	a+CHWIV
k:you paid	3'Ohm5A
k:you pay	dH8AcO7
k:you period	WDlLG99
k:you permit	[UUA>LC
k:you premium	Z7MNSV?
k:you price	Jl75BJa
k:you received	4]Ci>FR
k:you refund	+TClQ?C
k:you renew	0]U3O/a
k:you rent	HgT>E<D
k:you send	@LA[JUR
k:you starts	,KGTSMa
k:you subscri	VDc:R1L
k:you tell	8NSHaOS
k:you thanks	BVDJa9M
k:you trial	"K~:"J.
k:you unless	CiDB6MK
k:you valid	J[a7A)L
k:you visit	9?KNaEa
k:you want	DGlAAEO
k:you we	8UM]SBU
k:you week	WaU45RA
k:you within	=NGac>E
k:you year	=]WQKHK
ka	;[VE>GO
kaap	TGA9XAN
kaap mutual	TGA9XAN
kaart	El<<.Z<
kaart ⏎	=g;ICC?
kaartje	BZNGGZ<
kabel	?DQF=Ib
kade	J;HRYZM
kaffee	EQA@QZP
kaffee und	K@CEVaJ
kalender	7<<RX[M
kalenderjahr	Z<G>:Da
kamer	De>DWH7
kan	Z;]DAHQ
kan de	ZD_K@NC
kan in	X@MMF[E
kan ook	d=THBMH
kan t	;;gC>Y;
kan tot	U"gW@6J
kann	XG:PDXX
kannst	@8;FkJ>
kans	Q@bLBJ?
kantine	;:OAFAd
kanton	IPB=>=a
kantoor	WPIV=CN
karim	^OG:1=[
karte	@jHDVR0
karte .	D;PXWGS
karte ist	CiEKBH9
karte ⏎	FbFFSE:
kas	RQL9PCQ
kassa	TZM6EX8
kasse	>:3GN>k
kassel ⏎	WPP9JTK
kassenwart	[<ACaI1
kassenzeichen	v=@<6B6
kassenzeichen ⏎	q>AA4C;
kassierer	e@BAPF9
kater	VUF9W@D
kaufdatum	?h@?;<=
kaufprei	]IJ<PFL
kaufprei ¤	]IJ<PFL
kaution	RSDc.?/
kd	PYNWP98
kd ⏎	T[G>YBA
keep	MfV/NEF
keep a	UcOIDJ;
keep it	SbFBH=E
keep the	SYOC@CT
keep this	*HDPcR^
keep with	ElHH9A0
keep you	AlMV;>-
keep your	eQY3%VO
keeper	HPFCCGa
keepsafe	KUB?aK=
keer	gQA@W?9
keer ¤	c<JERJI
kehrung	a@A?8EX
kein	[GTA2TP
kein lastschriftmandat	fGFE@GC
kein sepa	pKME2LH
kein versicherungsschutz	[Z@LAMC
keine	;j8NMFR
keine kündigung	?YYMDKB
keinen	aVUE8H5
keith	<@]NE[O
keller	h?58;QU
kempen	aQ>GPGF
kennel	PXL@PAN
kennzeichen	jK766>S
kenteken	=eE7R<P
kenteken r	?_EGXIC
kept	HaI3D-^
kept for	@fTI>J;
kerbrat	MT@4WPR
kerbrat ⏎	EK=?SWa
kerk	EO9=UYQ
kerosene	IHL=bEJ
kerstbomen	B=?=?;g
kervella	JAVK?]>
kes	_CNQCa;
kettle	SAPMN7]
kev	8OV:ba=
kevin	Z]T@;S4
key	HO=#^CX
keys	Gq@@XA9
keys .	9eJCWW4
keys are	PaOKAK;
keys on	;hD@=AN
kfz	Y@RGICU
kg	FX6VQR3
kg ¤	K2G4aZC
kg ⏎	YP:a?P*
khatib	>M[KWLO
kia	@IZP>aH
kia ora	8I[QBaH
kid	aVF;<9I
kids	6IS/LeM
kies	H^6;V@W
kijk	=?ZKH]?
kilo	/G[C<Ba
kilowattstunde	7Pf:?<F
kim	h?HC9DJ
kind	Bl=OP/=
kind :	gJKACKE
kind regard	5T<<cFW
kind ⏎	:n<=;B5
kinder	6[IC_?C
kinderen	9PM66aV
kindly	jIQEU7.
kindly let	n;R=8H>
kindly pay	eGNMELH
kindly remit	bGNL@NK
kindly settle	iCHD;JD
king	N7N97bK
kiosk	=RV]DU8
kirti	_[IBBE9
kirti mandir	_[IBBE9
kit	L;DXURO
kita	YPF1U<N
kitchen	OH6BGdG
kitchen ⏎	AHE;8Z[
kl	nF>8)>[
kl ⏎	bWBA;FK
klaar	P<LU?HZ
klaar .	Y3IC4Sa
klant	CXNITY2
klant :	<EOYaNK
klant ⏎	H;VE_K:
klantenservice	MARI@K[
klantnummer	Q;@PZFE
klantnummer ⏎	M?FJ^FF
klasse	MMGNI>X
klasse b	b=IBDJW
klavier	_QY8;@>
klein	fWEG;J:
kleine	>Ma@P^,
kleine lettertj	QPLLZL@
kleingartenverein	RW8U3<M
kleingartenverein sonnenhang	K9B[=BZ
klick	TOf;:F=
klinikum	OUF2aA9
klm	VSGD6F[
klm ⏎	STKD8Fa
kloofnek	VDH?VJU
kloofnek primary	WEI?VJQ
klopt	K>TWSJF
km	^DD<],N
km h	iKI@M@:
km ⏎	aZP8R?*
knee	M:W:a<R
knock	[Z?K4X.
know	H@aNIDY
know .	a4PR=XP
know by	"AQ49Oy
know that	NLCBbEH
know where	L>RB;Ld
know you	LaFY<S4
know your	a9U@[L4
known	9ZVZDLL
koffie	<_O@97V
kom	VQ<50VZ
kom lang	Q[:KH]8
komen	HM5PUOa
kommen	Z"n?<WA
kommen sie	E3_GFZT
kommt	LNQb1?M
kommt am	a2JSJPK
komt	^VD<DIO
komt er	aPOF<JG
komt op	[4W@?<T
konto	](7sO?(
konto .	E=Bu<5,
konto ab	LEC7hE?
konto abbuchen	gMLI;NK
konto de	.HGMlKB
konto ein	SWa=JL=
konto ist	fA@@OK:
konto ⏎	L:TT9J^
kontoauszug	;5@4EEp
kontostand	]6A34E]
kontrolle	>1U3U9j
kopie	P7U,^>T
kopie für	IDJAaM@
kort	E@I5^f1
kortlopende	BaIGCIJ
kost	KKe=68J
kost ¤	AaaGE@5
kosteloo	SSOJ>IS
kosten	YJ<UB7Z
kosten daarvan	dLIM@OI
kosten te	aLJNDNK
kosten ¤	WOB_A?1
kosten ⏎	WJMXBK@
kostenfrei	HAIFHBa
kostenlo	7L]GCQZ
kostet	RC[.1*[
kowalchuk	FT:_]B%
kowalchuk ⏎	RY??a:4
kowalczyk ⏎	F@YGRKZ
kowalski	X;N9QB[
kowhai	H>]AHIa
kr	s@%KI""
kr ⏎	d'/OX,(
kraamzorg	EYXGWJ<
kraan	^@VQ:DD
kraftwerk	PX6DOE[
krankenkasse	F'F]a3I
krankenversicherung	_KLU=MM
krant	6cMAWC5
kreditkarte	G]NATD>
kreeg	FGA>eJV
krei	_ZKIAJ;
krijg	aNGTHY4
krijg je	HQJUQ[9
krijgt	&a;jHYF
krijgt een	j@H?@MB
krijgt terug	<IKdCGI
krijgt u	&aIQWYG
krijgt van	Ad;S3CO
ks	OTO@RJM
ks jo	IWQHYK;
ksh	x(3VWR"
ksh .	X=H>aU6
ksh ⏎	j0=PKY)
kt	Qe=INC6
kt ⏎	CbGFRFA
ktr	QJHE@K[
kuiper	S@Df;?<
kuiper ⏎	L@Dg>?<
kulkarni	8=IaUHU
kun	NXDYL@H
kun je	NXDYL@H
kunde	hhF<4;-
kunde ⏎	TcQ?8G6
kunden	K>KUWJU
kundenkonto	K@[H[M@
kundennummer	CPG;dFE
kundennummer ⏎	EQK;^FG
kundenservice	T?_GTMB
kundin	?^TQBB<
kunnen	VKRC/A[
kunnen wij	W>IJCIZ
kunt	RFJ5aTH
kunt u	E@D;e[M
kurz	Nk9;J?K
kv	UNA^2;B
kw	DIFQOaI
kw ⏎	_B@[PH9
kwabena	?VEM>Ea
kwam	TJ6XIEW
kwartaal	O1R:eJ=
kwh	Xa>IQI2
kwh .	?^[B>Q6
kwh ¤	N=APTGW
kwh ⏎	^U<MT;-
kwijt	Z;VW<J?
kwijtscheld	9ED?lJC
kx	IOORB9Z
kx ⏎	;CNCMBd
kxd	V]IEJI?
können	MPW6QJN
können .	E1j<=Y4
können den	K?TV<KW
können sie	H]H8].K
können wir	dZ482DW
küche	WCI?2ZY
kündbar	:*t?N<-
kündbar bis	B4oLCGB
kündigen	nL[2+99
kündigen .	LUU?2BN
kündigen sie	/6wHF?6
kündigen wir	w7796G>
kündigt	?SPDSKU
kündigung	;N_.]:@
kündigung .	RXFJVJ=
kündigung bedarf	Md;KDM>
kündigung bis	?:lG:G8
kündigung ist	,R79]@Z
kündigung läuft	H6jLEMD
kündigung muss	IAeK?I9
kündigung möglich	JAbMGMJ
kündigung spätesten	ICaNING
kündigung vom	AcB<SH.
kündigung ⏎	Y;>AaMC
kündigungsfrist	?DbDGAN
kündigungsfrist :	O<aKDKR
kündigungstermin	97gCHA>
kündigungstermin :	=7hC:A>
kč	a%)KF(P
kč ⏎	O*.QT-V
l	8JFKX?g
l .	>LPaIQP
l febbraio	U>W>PIV
l ¤	M7B6g=8
l ⏎	QE5S98c
l'a	=NICSH_
l'abbiamo	:UW=S@P
l'abbonamento	UFX5W2E
l'abonnement	U?d?9Q4
l'accueil	TfEE=EF
l'acte	ZFES>T>
l'addebito	V6X>YF8
l'agence	FeFGKF<
l'amministratore	VBMCVH?
l'anno	R=aHNIG
l'année	O@ZQDUL
l'année ⏎	URJA8FX
l'app	E[F@RFR
l'appartamento	MPJZ@E@
l'appli	]KGFWI;
l'argent	cDZ=?F=
l'article	J@aMVNA
l'assemblea	B>VFaKS
l'assemblée	E@IV?Ea
l'assicurazione	gEKI9JG
l'assurance	dZAC<J@
l'assureur	JaONIHE
l'attestation	@aHCMDY
l'avance	dHaF<J4
l'avance .	PPWKTL?
l'avis	>BSDaL[
l'eau	INWC:Aa
l'enfant	fOCG>EH
l'entrée	OX<E>TU
l'ha	=5aBaHM
l'hiver	CKZ?RQQ
l'ho	c4J=XC6
l'importo	>ACeRH=
l'importo entro	fLKF<NH
l'importo sarà	7HHUeLG
l'iscrizione	VUSJAH=
l'ordre	fY>;6DK
l'ordre de	kEGD;KB
l'ufficio	MMZ_6G9
l'ultima	O[?JALX
l'échéance	STU?TH0
l'échéance .	TWOCFM?
l'écrire	A<mLGND
l'équipe	8RZSA8X
l'équipe de	@NVB@E[
l'état	GPE[?EW
l'étude	]8=ISNH
la	VTJ>NBa
la administración	a@QIBMO
la app	XJa?;F9
la aseguradora	S[F@SJE
la baja	?LiQOF)
la barrière	D]PJHH@
la boîte	^TW@9E>
la caisse	=?]<bX9
la caldera	>TTIXK@
la calle	CXDKQ@Z
la cantidad	?EH9jH5
la carta	DPC9bCQ
la carte	XYGS3<F
la casa	Qj3B8JU
la cláusula	HCaOMOI
la cobertura	_KPMEJ<
la compañía	S@MSFNT
la comunidad	j9TB9IK
la consommation	N<gOLNF
la copertura	W@XLEOH
la cotisation	h9^C4E:
la cuenta	Y<N_=>K
la cuota	]=^DGBF
la de	STMGYE9
la dernière	MZWHAI?
la derrama	KCABfK2
la deuda	fE=L6MU
la deuxième	a>BCWY9
la devolución	GCOYXK9
la disdetta	AOfCFH2
la domanda	AR;=?Bb
la empresa	VETMUN?
la encina	W9LCMJW
la factura	MALaICN
la facture	KJc8THH
la fattura	U1[8WG6
la fecha	V@PTSLO
la feuille	YVSGEG=
la fianza	Fa?V3CK
la fin	SMcD<J>
la formule	=eFJFU>
la fornitura	mHFD;LG
la galette	[NPB9YE
la garantie	GaEILUA
la garanzia	=ZIB2Kb
la gare	L9WERKY
la hora	Q;RaDMG
la informiamo	<WZNEND
la invitiamo	rICL4NJ
la invito	aMJKGNK
la junta	a:?;ZFI
la ley	m<GH:N@
la ligne	E>>C_IY
la linea	IYGDXI@
la lista	SWHX:DI
la location	PbGD@L:
la línea	b:C;JGO
la macchina	Q=CIUKa
la mairie	E@PA<@e
la mano	=6Q^]I<
la matrícula	U^?X9G>
la mensualidad	E?L[aL=
la misma	BZ>^6IX
la mitad	[VRJIN<
la mutuelle	_hAA;F9
la notification	dMDMFOI
la nouvelle	ERV>K]9
la oficina	>_HY=HF
la otra	W8fKJNE
la place	HN^A7ZB
la plaza	PEa?@FY
la police	aEPM@MJ
la polizza	^Ed8<B1
la porte	@DLE]JT
la poste	aKXH:LC
la potenza	dJDLDKK
la preghiamo	eOF<PI8
la première	Xc/BWGK
la presente	U=J^IHL
la prima	RRHNVL;
la prime	Q@KGaKF
la primera	a3a:9P9
la prochaine	a]9FCKL
la prossima	T5^Z:K>
la prova	5PfCD;:
la présente	bIGDIT;
la próxima	EIcFOLK
la période	>>gVUJ;
la póliza	^NVC2F<
la quota	_4IRMDK
la rata	D75[]E;
la reconduction	N<eLDJ?
la renouveler	CWVKFH7
la renovación	2AoF<C6
la renta	2KV8bBW
la revisión	I[OIVI?
la ricevuta	N@GITNa
la réception	Z<]G9KU
la régler	bIENENM
la résiliation	ZAEFWA>
la saison	AIhH>HF
la scuola	<^QH=F8
la seconda	X:=FSLX
la sede	>76SWIe
la segreteria	7OiDSF3
la semana	@<eKLIS
la serrure	JXGH[K;
la sierra	A=RAZJY
la signature	aAD?ZL5
la siguiente	><gFTH:
la solicitud	;aD^;JL
la somma	V:>i;>.
la somme	H:@ZaB7
la source	9EJe:KU
la sra	H?O@SZQ
la sua	EYA[P6L
la suite	IV]DRE6
la suma	aDTGFNC
la suscripción	AZZJEJ?
la suspension	bKLHDLE
la suspensión	aNKIFNH
la tarjeta	KIY8QIY
la temporada	6QiG@K3
la tienda	aF@9V[7
la vega	NT?[;LU
la venta	8aHU<MO
la visita	U[QG:M=
la vôtre	J?JD?Gc
la web	E:]FSLV
la última	FaE[GJ>
laat	=I_F?9Z
laat het	1OaWKC:
laatste dag	/U^;VX,
laatste op	PH^YE?<
laattijdige	ZHVL=NI
laattijdige betal	ZHVL=NI
lab	OUJH7BY
label	V[J@R<K
labor	A?R5R;e
laboratorio	LI:3W=^
laboratory	a?MG3Lb
labour hrs	aELBPI>
labrador	SMTG>KU
lac	@]PY@;J
lac ⏎	@KS[HBR
lacombe	^KUQ9IG
ladder	HJOaMT=
ladi	WO@A4SO
ladle	9bR>?^3
lado	3QaITHS
lads	a7>8N7]
lady	V=QGYS=
lag	<5ET^VT
lage	VFMV5I[
lago	U;_9H@Q
lago ⏎	UHTHXL?
laisser	9>Z>WK[
laissez	A@ZMZUO
lake	WN>2ONR
lakeshore	PBJ>U?[
lakeside	5K?9SdT
lakshmi	b@GLIT;
lamal	GIGVaN@
lamb	QS@95YN
lambrecht	_:LJXI=
lambrecht ⏎	T>KN]K@
lamp	H5V^+XS
lamp ⏎	N8Vb=DR
lampada	TDZIRH@
lampade	]LXG:M?
land	BN6TQ6a
landkrei	Ah>=[E<
landlord	-j5_P7B
landlord :	;fFDWIC
landlord gas	GrJDFJ%
landlord may	G8ROMNa
landlord's	GgB;7@J
lane	GEL81Eu
lane allotment	@OAF2Ig
lane primary	BBLJSJa
lane surgery	A?JJIIc
lane ⏎	PRID(9c
lang	GYN=:cC
lang .	QYDWJM?
lange	EeFCRH5
langer	E0gA?H[
langer dan	?>ZCFJ^
language	aXLJLID
lantern	4Q;;VaO
laps	c[KHBU"
laps on	]YO>QL,
lapse	Df:6?AH
laptop	KFa6?d0
larch	7^<NaMN
large	R5@D<Y^
larkfield	TRZSW;/
larkmobile	?BFNZZ0
larkmobile ⏎	?BFNZZ0
larkspur	O=@D^ZC
las	KMO>HAe
las :	5aG>F@_
las clas	M>FXPLU
las cuota	_BEB5Ka
las h	QGYY:HH
las misma	CMaLLN@
las molestia	E?BDYKa
las obra	OW:JVKV
las part	K2kKON=
lascia	=PdJFK>
lasciare	:XTGCGL
lassen .	;RK[ALX
lassen sie	UQQC@CQ
last	MZH-ZGN
last .	6^=ANf4
last chance	JM^C7Z5
last date	t3@345N
last day	9KHWUaL
last days	ZcFE=D:
last lesson	N]<EBBX
last of	=^ZDXI5
last on	T?J@aG5
last one	RVP8X0>
last payment	fBJK@Z8
last three	ZaGMJM<
last time	RBA6XJV
last two	X^@@EE=
last until	7dRA76J
last visit	X^@F@KK
last will	9>JFFJj
last year	cLI2Q7N
last year's	B]=>84a
laste	mBH:3J=
lastschrift	>-7'x:N
lastschrift ⏎	3ENEmKI
lastschriftmandat	sDD@1F@
lastschriftmandat erteilen	aONMCNM
late	_+FL@VY
late .	aBDa5NI
late charge	WQLK:MZ
late fee	IIDAa[<
late payment	ZFQKQE:
laten	@d;E^FC
laten weten	VY?LIMV
later	aCkI4:?
later .	QXEIK?R
later is	RJXD9HX
later than	f4jP+D<
latest	n#PM"YG
latest .	e.Rc.2>
latest by	ZG;CBIV
laufen	D@^KGNS
laufende	:WaG@K3
laufzeit	:YZ?KPI
laufzeit bis	<UZJVF?
laufzeit monate	>WOMFZ?
laufzeit ⏎	JAcOGOD
laufzeitende	G7kKBFB
launch	U>V>N^<
laundry	8WDM?Dd
lausanne	G^U=ZH7
laut	J9RXY?O
lave	A^9=Sa5
lave linge	<jCE<DB
lavoie	M^P=PKD
lavorativi	NGeLBMD
lavori	RRE3B9a
lavoro	YJ87LBY
law	S^KR0<L
law ⏎	PELa@J=
lawn	1RX4dRN
lawn care	<Ba<QQZ
laws	b=TEIMR
lawyer	HCREEc8
lb	>dKGQF<
ld	D@K?a@^
le .	YKTd<C.
le :	JbOJI?F
le août	U_LD=H@
le au	eED?AIA
le avant	T@OaB8<
le avril	=ONU>Ja
le bail	KMgD@F/
le box	8dRA@I?
le bulletin	Xa7<ZJ8
le certificat	PZ=BDHT
le chiavi	Q[G@RJ?
le chiediamo	dGOC:LE
le cobrará	>9I[OHa
le comité	LAaV>JJ
le compte	Z<BYRD1
le comunicamo	TP>Z@KU
le contrat	Q;mRLG(
le copie	@RGHFJa
le corresponde	@BMbOJ?
le damo	EX6c@G<
le devolveremo	<XHaBI?
le dimanche	>>Y@BbL
le dossier	e??>@FU
le décembre	QEAUQ/a
le délai	M>HXVLT
le er	[(L*NAi
le et	VFOO9Ia
le faire	F@VMFOa
le fatture	WSOU=NG
le février	LOQ?DZP
le goff	QVDHG@Q
le ho	]Y>DJM?
le informamo	LO56]EV
le jeudi	ILHNNb7
le juillet	WNXA7<Y
le juin	BMcC<FS
le le	FSMH_I=
le locataire	?LcOLOG
le logement	C:]KTMa
le loyer	aPSA9IL
le lundi	WN]I?X:
le magnolie	U@VKDLS
le mardi	KMP@O7]
le mars	BcRC:<S
le mois	GOKaGL>
le monde	GOUKVV=
le montant	f;KBHIO
le nous	9aYU?G?
le nouveau	L?MKYLX
le novembre	a5@VG>K
le numéro	]aAI?K>
le nuove	Y@VJSJE
le octobre	UKJQ:UR
le par	>UD;iE@
le petit	8KbD<IS
le premier	G<R^@V@
le prix	M=eOMNK
le prochain	<CQXRIU
le préavi	;9dJEHL
le prélèvement	hJB>FME
le recuerdo	P^MKOM9
le renouvellement	@?kIAE=
le ricordiamo	SYNT?KC
le rogamo	qUFD.L@
le règlement	aCUJDKC
le samedi	[;CHVZD
le septembre	R@=HWIZ
le service	UcC>6CW
le solde	lF>BNH?
le sur	>GEBGjA
le terme	?B_HZJG
le trésorier	B>BAbGV
le verrà	=HNaTKI
le virement	?DIg@JE
le ¤	P@E3WEV
le à	SNUOO7G
le ⏎	NZDQM:K
lead	M8JBV_J
lead to	NCL@:aG
leaf	HME9QK[
leaflet	D7JSEi;
league	YIH>[O6
leak	F[?T^7A
learn	B2L<MfM
lease	){_)018
lease begin	RW9F?Ba
lease ends	?YaL@K/
lease expir	FGaNLMD
lease is	O_RDAK;
lease renew	F4RONNa
lease ⏎	:[BJGJ]
least	Y=iGBLI
least days	Y>dK@LN
leav	P=NRSTL
leav .	OWUFTK8
leav us	J/XULEZ
leav your	mFF2F=5
leave	GJgSG&T
leave .	DPe76;]
leave at	C9GFYFc
leave begin	>8He=EQ
leave it	p@?P?4?
leave the	H:d9AUS
leave us	47beQ>9
leave your	1FM9h@a
leaver	?Y[VIL?
leclerc	aWX0E8B
leclerc luc	^PGG;JQ
leclerc ⏎	PWQ@X>;
lecteur	GWRQN<L
lectura actual	eLNI@NL
lectura anterior	cMNIBNM
lecture	8MJ=BCf
leden	<R]JHKQ
ledenvergader	bE?JBMV
ledger	S@CCaG4
ledna	J?E>bF:
ledna ⏎	J?E>bF:
lee	S8Q;J:a
leed	I]JEQ5W
leed ⏎	ZQ@GTGM
leeg	Bc=IGML
leer	XSRB:WB
leest	@XYHDF9
leest u	CKaJFJ@
left	:tDSNH1
left .	9_K0R^)
left :	CeVFE26
left after	SWB><@W
left for	f<S4EKT
left in	Z3]@GDX
left of	HC^GC@a
left on	4kBSO;0
left over	26FaYIY
left the	GUL=aE8
left to	0BT;d<b
left us	5aHZFH:
left with	PPEa8EI
left ¤	bBPV5L=
left ⏎	Ou3O05,
legal	RCPG+]]
legale	i1LBGEQ
legen	-_c=8S1
legen .	;U_GGI=
legen wir	6ZaA<W9
leggen	FB@DTc<
lei	ORBZG:U
lei per	N=CIdKD
leid	:AFbSDP
leider	_d9T&<N
leider nicht	IbHT4<K
leipzig	QEVFWN@
leistung	n94BGGS
leisure	@KX?X>W
leisure centre	I;ZAOC^
lekker	>ESXXLB
lemaire	JIHS8Jb
lemaire ⏎	JIHS8Jb
lemon	DCWW==Y
lena	Ng>S8B6
lend	8k?U9:Q
lendemain	K@]LDJV
lender	EXE>9Fa
lening	VH>-26^
lent	ZK;T?[E
lenz	TCMBC@X
leo	e;VO7=A
leonie	C<EF7Eh
leopold	:_Qa8FG
lerato	W^KCQI:
les	^:D=OVV
les compt	^U=T?C;
les deux	TYCZ>V7
les factur	KIbLGOE
les frai	LN<:0h9
les jour	]>KTFTN
les parent	IGQMaM:
les pièc	aBMEFKE
les tilleul	Z:MF=K]
les ¤	W96WaA2
lesen	?EQODb>
lesen sie	F@UWHWF
leserservice	DN[?BX@
leserservice ⏎	J?cKKII
lesgeld	7LaHaI6
less	K9TaMd,
less than	?Pb[6QB
lesse	KTPaDK?
lessen	QRT?RRD
lesson	PD^&EcG
lesson :	cESB@E=
let	TYOB9>T
let it	SKW318d
let me	?XOMRRR
let op	ZJI=6c:
let the	LLKQ]<D
let us	^NXO%CK
let you	JiE>V9:
let's	kSE@?A5
letra	]WQM:ME
lets	4pNON62
lets you	;e[DA@5
lett	4c9C_@B
lett us	?OEIZKQ
letter	R4D,mA]
letter .	d=?+HM[
letter is	A:aQYHL
letter of	87@;n@W
letter with	O?EZ?J^
letter ⏎	I<J:aYP
lettera	aXEQNI9
lettertj	QPLLZL@
letting	J[8^K<@
lettre	C5tLRO'
lettre recommandée	U;gGIK;
lettura	P;?9F:l
lettura contatori	=@JJFJd
letzte	_]E7ECH
letzte frist	^<A?5IZ
letzte mahnung	cG=JQLC
letzten	KX:?VFV
letzter	CTa07Z?
letzter tag	5Ca@>]G
leuk	?X8?ZCc
leur	AXX<U@Q
levante	[1G65Cc
level	LWVM1.Z
lever	EA=aAYA
levi	WHW9SCL
levy	h868[CB
levy for	d=D;S<>
levy ¤	]UD=P@A
levée	1ACUNIg
ley	fKEHNM<
lezer	R9M;aB5
lezioni	d)_<BAF
lezioni di	i3@=EEA
lf	Ta@INLB
li	G8+ae2E
liability	UZT>RA9
liability ¤	@]XLJND
liable	m8]=7E6
liberale	6KPOeG=
libero	7@SAK?g
libero ⏎	A>BENFc
librairie	7M>[[<F
librari	PMD9Q:Z
library	RC.<N:i
library ⏎	ZCB@F4Y
libre	.NF:8Wh
libreta	^KECZB7
libretto	;<YD:Ag
libro	:LCCKCi
licenc	:_WK[H9
licence	UfY4HG&
licence .	RXRHQD5
licence fee	[O@BOHE
licence for	BdPLGH>
licence is	]BOH6=U
licence no	Z?CHXEZ
licence number	aJGW?GP
licence renewal	a]CJBM<
licence ⏎	_];:QO#
licencia	;cT>IBG
licencia de	>a[D>E:
licens	]S@=P<G
licens ⏎	YN?BMBT
license	Uf?A5W:
license ⏎	GmHHEE0
licentie	?W^FIK@
licenza	:aaE;A@
lichtbild	@l<DCJ7
lid	^L^4JM(
lid .	Q@cNJMD
lidmaatschap	Q8oK<J2
lidnummer	GZVD8U<
lidnummer ⏎	GZVD8U<
lieb	RFEC^G@
liebe	PGA^L(V
liebe eltern	TQU:OBK
liebe familie	ULMVPB>
liebe frau	Va@W(?I
lieber	DaHaL5,
lieber herr	Oc6ZF@:
lieferschein	=49k.7F
lieferschein ⏎	77:k/7G
lieferung	P,Sa@XA
liegen	QNKY;[C
liegt	MQOM9GY
liegt bei	YJNI3E[
liegt nicht	eHIF=LD
lien	aGI5+SW
lies	@DLKeNC
lieu	B:G=gXP
lieu de	8ZIOLa;
lieu le	L;X=c6D
lieux	E[A_EH@
lieve	83NCXBg
liever	TTi?,=)
liever in	cNHLDNM
liever niet	<NeE?E9
life	2G.cERc
life .	D/EKFRn
life assur	=UFWNIR
life assurance	O=IIQNZ
life cover	aaAC;H;
life ⏎	>^;PFSN
lifeboat	1@IUZDd
lift	a"N'MIi
lift a	X-YBX@T
lift maintenance	M<gONN=
lift out	FAFLMIa
light	JKC<T[P
lighthouse	SIZ;V?M
lign	NaRMFI>
ligne	VHIDD0_
ligne .	a7[TPB5
ligne ⏎	aHECCIT
ligt	C5MaC9X
ligt klaar	SJ7^BFN
lijst	VVSBVE7
like	P@Z&CMh
like .	I417-ao
like a	.a-@aXR
like it	[>]:S6T
like the	X0d^:D4
like to	?Na:0@a
like you	=aZITG8
like your	U1XED[S
lim	QHVJN>U
lima	NNIc2;E
limit	MaP=0aF
limit .	RNE72aP
limit ¤	GYL>aMH
limite	_UVL@G)
limite de	d?YV4C7
limpieza	i2I:I<Q
linde	ZU<LABZ
linde ⏎	W9?QFDa
linden	?MFR@aD
lindenau	]@@U;LZ
lindenhof	eI@5QBH
lindenstraße	A;ADDEg
lindenweg	<?<UeCF
lindenweg ⏎	@EEWaD<
lindgren	;:KS>Ff
lindner	U9FRV@7
lindqvist	VGK2TSN
lindqvist ⏎	<LK<hHU
line	D[9<GRa
line is	NQ9XEHU
line ⏎	@[?;B7a
linea	Za33IF6
linea ⏎	]RC@DFF
ling	?bLYED<
linge	NdF@>KL
linie	Q?>CQYT
link	E5HA6uU
link .	F[XB9a;
link ⏎	J=XLMGW
lion	FA?99Qh
liquidación	aI:Y?Q?
liquidación de	a8=UDSH
lisbon	D<FSX9a
list	U<Q&XJY
list .	ZCY?^G8
list for	O/4>Y3m
list of	9ZN<>Ba
list ⏎	B@DD;Pb
lista de	O]:KFMU
liste	DfL@;EJ
listino	gHXB>J;
listo	^KUH@LC
listo .	aLPH@LC
listopada	iMOD;OD
litoral	Q_?N3@H
litr	[GK;LSP
litre	^IM;?WR
little	P><N9Hc
little acorn	K7@PT;]
littoral	=?6aR_U
littoral ⏎	DE8RYXa
living	1?Nb9^T
livraison	>1LcGX>
livraison ⏎	6:FeV:F
livret	6@G439o
livré le	_SIT:B;
liège ⏎	?aYENJE
llamada	^>[F@JD
llav	;a@aMJG
llave	SPLaEH?
llc	TZEJ*RM
llc ⏎	QTGK3TO
llega	<Saa99A
llegada	5PL=aE^
llegado	W>_MGM@
lleva	BYZM6TA
lleve	aI<CQBS
lli	5SRAdH?
lm	;a>E^H>
lm ⏎	<]?G[H@
ln	@XLHDIZ
lo	LYTWT=3
lo contrario	T+d:JKR
lo de	S7WX8GP
lo dica	/WWB=>N
lo hace	aWEMCO@
lo que	PaCQLF>
lo sportello	CSLW>LU
lo stesso	M?VLXKE
load	Z1a^7BN
loan	BM5<UNb
loan a	IYI;WF=
loan number	RSND@MX
loan ⏎	UFIZQ:A
local	@M>:OaX
locale	MRF?aAG
locataire	L_aBGD1
locataire :	aQVI8J=
location	SgS8)?;
location :	JcIKBHL
locatore	AcKJCM@
locazione	8jHH?K8
lock	X^N)SQ.
lock in	JaM>;a.
locker	JaO4a=0
lockridge	]l8Q'+=
lodg	a5=RUU8
lodg by	p@B;IG:
lodge	Ja;XS/A
loft	I=>NS[U
loft ⏎	MJLVWM=
log	U_J=H>C
log in	UaKAJC5
logement	PLQNQ<M
logement :	a=UX@KB
logistic	>6KYPHZ
lohn	BV;I?B_
lohnabrechnung	>@FfE@?
lohnsteuer	21:n9;P
lohnsteuer ⏎	@AJbGHD
loi	dKQEGKA
loire	Y6LAaDQ
loket	cSGQ2E@
lomax	FCT>GJf
london	@UP>bAD
lone	MUBVP[6
long	MVG,OJX
long .	Ck;LEF;
long as	IEW;X6^
long term	OALICLb
longer	Ci?AdE2
longer .	GaD;ZCC
longer be	JdFMJK<
look	IW9WE;V
look after	LfMKNB8
look again	@=KMWHa
look at	(a;ZLDT
look for	KVK^9HF
look forward	WPMJ;EV
look out	X:Gc7H;
loon	c?DZ:H<
loonheff	=?Hh?G>
loonheff ⏎	AAIcBJ@
loonstrook	2IC^TD=
loop	PQJF<PW
loopt	9lU5?K>
loopt af	;tA;2@(
loopt de	^>ROKOI
loopt het	@9jMGKC
loopt t	><L?X_0
loopt tot	FfRI@BD
looptijd	0_f@EE3
lopende	=.vJ?L8
lordo	0=Zo;C5
lordo ⏎	>HVaFJA
loredana	R[<EBHU
lorraine	RAI<VLT
lors	CDVX>AZ
lorusso	WBQY@HB
los	QHGR?J_
los cinco	LLQ_<F?
los interes	ZWVD;H=
los primero	?MSFTUT
los que	I<bJNLR
los recibo	]CJKTL>
los vecino	N@@GOKa
los ¤	e?;?TD8
lose	?Q9JQ2c
lose you	=^B?aC7
loss of	R<YJEJa
lost	@xN,?;H
lost .	Zk93E7-
lost property	R=X?ELY
lot	^:UDVM<
lot .	KI>S7cC
lot ⏎	aFU8K6I
lots	h1:J1YE
lotte	YVQA:CL
lou	G1U8]6c
loup	K?KF?Cc
love to	[IK>@^6
lovelace	?i@H8LA
lovelace ⏎	?i@H8LA
lovely	aCNK]9@
lover	:1GA@p7
low	O2IWCR[
lower	VN]R7KG
lowther	@ZLa=CL
loyer	VTM'RPF
loyer de	b/T7PDC
loyer ⏎	D:E@fIC
loïc	TaTJAD;
lp	3SI^LAT
lp ⏎	4RIaFBW
lr	UcGEIG9
lr kxd	V]IEJI?
ls	W[G>YHJ
lsv	:;N6kB;
lt	ae@H:H;
ltd	NFS]S@G
ltd .	SNO>ZFJ
ltd payslip	AINbMKI
ltd ⏎	R@GfPBD
ltda	COX?;La
luc	dE]A<=>
luc ⏎	g8OQ=H<
luca	BaJLO<M
luca ⏎	@]SK:IR
luce	R[JHR:7
lucia	9EMV[Ma
luck	28Hc[CQ
lucky	8DLRBg;
lucía	QDOO@J]
ludlow	TKOH@ZN
luego	VBaT3A>
lugano	ZHYC5EU
lugano ⏎	ZHYC5EU
lugar	[]CC5FN
luglio	=eO@4?J
lugo	P^>JJFE
lui	L;aVP<K
luis	DV8[UGJ
lukt	bGLK@MD
lumen	GY@aNJ9
lump	B5>dX=M
lun	DJICVAa
luna	Rj8?4;L
lunch	69>10[s
lunch ¤	@JN>:fA
lund	;N@;UTa
lund ⏎	DAFAYGa
lundi	LEaNDPM
lune	OGaM.<Y
lune a	PRNY>JI
lune de	W8^=9AV
lunedì	IJT8CWU
lunedì gennaio	NJaE;GQ
lupita	XBXI<CZ
lust	=PWX<GS
luz del	QCOZ7HY
luz ⏎	SCKC:Ma
lycée	E?DS[CX
lyle	J;MBaVR
lyon	0PF]U>a
là	Q7ZBESX
là .	O6KW5aS
länger	OLUZ9LM
länger als	SSM]=N=
längsten	[XH8;BR
längsten .	jKDBALG
läuft	7ha9?DB
läuft am	RaI;Q@?
läuft bis	=5lIBGK
läuft der	NHcK<L@
lì	lU3INI?
límite	aQT7DDL
límite de	SSL>HKT
línea	M0:Ma8a
línea ⏎	>7=N[<a
líquido	6;Gt1A6
líquido a	@DKdBJ@
líquido ¤	=DKf>GA
löschen	?<UEVK[
m .	LSAA^<R
m :	]TaC9G8
m december	L7:^4_7
m februari	52LYVWS
m januari	:GP<AaV
m n	HMR<]HG
m pesa	T<DdU;3
m ¤	N6LD[BX
m ⏎	AdM[8IF
ma	[/H6BCg
ma part	aIGMKMH
maak	rT0K/CA
maak het	q?=A5H=
maakt	k<F;=AR
maakt u	eFKGEJD
maand	IH^a"EG
maand .	5OPf.NS
maand van	L6gJGJ;
maand voor	ATaOKK<
maandag	R?a?KTI
maandag januari	OMW@PV>
maandelijkse	>ADQ;Ha
maanden	OdP7LU1
maanden .	WQVJAW8
maanden na	aBQNCOL
maanden voor	K2MJ_]6
maanden vooraf	_<PNINH
maanden ⏎	FeA:;CQ
maar	^4CRb=C
maart	GMXM=@^
maart en	aNaE9H:
maart ¤	TBHY<V@
maart ⏎	NZEM>3X
maat	64GpQ@1
mabel	FX=AaEA
mac	<aW?<FR
macchina	N;JHSJ^
machen	3h[L7@,
machen wir	@k4EAD<
machine	3[L<L4_
macht	nNX.0>0
machtig	g>G=NH9
madam	CkHP=a-
madam ⏎	OVLS>^8
madame	IV@QJJV
madame monsieur	AK]P5YQ
madame nos	QQ?IZNQ
madame ⏎	AW9XX@L
made	GI3]PJW
made by	LCL^8KQ
made for	;QTRYVD
made on	2WAXZ=X
made the	YUIB^H4
made to	F=BGEUX
madrid	P[?88I[
maes	GVJQ^C8
maestra	R=LD>CY
maestro	D^LUQC<
mag	Ul6EU:6
mag .	^YAP3DA
mag u	@cNGVI9
magasin	CDS7@Ya
magazine	ZGX?W=+
magazine ⏎	a;XDMG8
magazzino	D^WCJK@
maggio	JTZ9CQL
maggio .	TT[CJC4
maggio ⏎	DCNF<[a
magister	^aGDHM@
magistrat	[AB<X?K
magistrat court	S;E@aCN
magnolie	U@VKDLS
mahnbescheid	gIKE>JG
mahnkosten	SD9FcM=
mahnung	e90;eF6
mahnung und	aKCNGOM
mahnung vom	FG@?gJ?
mahnung ⏎	jGBHCID
mahnungen	iIFGCMG
mai .	LIR>RGX
mai ⏎	8_DB@PP
mail	FY_jBF(
mail .	PFaXTA:
mail a	TSJPaK6
mail by	<?GbQBI
mail genügt	AAfMIMG
mail it	T>D]9DG
mail to	h,R8NB^
mail you	2HKf5H_
mail ⏎	P]<aS9+
mailbox	RcEY@E9
mailtje	VOVI?HH
main	QHO0HLa
main d'œuvre	[XFDHS;
main in	I?IMKHe
main ⏎	CFFDGIb
maintain	a3G:RCT
maintain sufficient	_>I;SDA
maintenance	l2ZK#5R
maintenance bill	bLNNDPE
maintenant	@aNKLD9
mairie	JMKCJ2c
mairie de	MSJJP9W
mais	SFW@O<S
maison	VB>R6dD
majoration	FII?X_F
make	mO@?AEG
make a	Pd@BH=8
make check	hOOFBOG
make it	a:HT9RH
make model	GdNKHN>
make payment	cKOKALF
make sure	cOK;Q@1
make your	f?GC=EW
make ¤	T@HTXA=
maken	T15a<:^
maken .	]=J6PCW
maker	/]J9Ra8
making	DSI><bH
mal	TAaUUB&
malabar	>XC=DJV
maladie	DSSC]G?
malati	VCCXRK<
male	Q>MS7Hb
malerbetrieb	UAITUC<
malgré	gA>G9KQ
malgré nos	^CDK@MU
mama	e75W/6Q
mamani	YTRK0DK
mamani ⏎	^AHSDM?
mamá	W=UH:JU
man	^)MK%S]
man .	a?FCA=a
manage	gPH@:GE
management	WSE=MKT
management ⏎	a[<L4U;
manager	>OSKRTU
manager ⏎	JR[VQM:
manca	QVS:JBN
mancano	o;7F>F>
mancanza	NR[H8MS
mancanza di	G=fNGOK
mancato	a<]H;MD
manda	W9Ha?EQ
mandamo	Z<BWWI;
mandar	U]F8AMT
mandat	];H2aO,
mandate	;GA4iBP
mandi	NGWZ;KE
mandiamo	XTRK?KI
mandir	hWE?@A2
mandir college	_[IBBE9
mando	OK^M1[7
manifiesta	I?YNYOJ
mano	KUFON^8
mano de	[PQ=PC;
manor	Y;KDC[G
manque	u)*E#8[
manque toujour	lAAD@J?
mantenimiento	VO[@NF5
mantenimiento de	N;YJWKB
mantiene	>FWJWMW
manufacture	g:FD;<a
manufacturer	;JKFMGd
manufacturer's	BRFDE_?
manutenzione	AS_E<RF
many	<JD'ZQd
many thank	H?OB]EP
map	@TQLDLW
maple	]US1GND
maple harbour	WUED=WP
mar	VU819Ma
mar :	;UCF=H]
mar ¤	QGMSWD@
mar ⏎	Re3.EOH
marc	PD@IVHX
marca	MTU5PDQ
march	K[Q;3Ua
march !	FX;884a
march .	Daa=@SH
march :	L@=5M<h
march ;	GDYV8=]
march and	;SaJEh6
march at	X8eG,5T
march for	>E[FDTQ
march if	X3UHC?b
march is	7K@:hAM
march or	JH?9?@h
march so	XDOY<DK
march the	MU?W<Y9
march to	XU>34SV
march unles	^d<:@A0
march will	[GCXGX8
march ¤	Z7HZMG5
march ⏎	BgA,EDa
marchetti	QRE;aAJ
marchetti ⏎	MMG>_HJ
marché	15U7_6h
marco ⏎	GWGG8L_
marcu	QFMFD5b
marcu ⏎	EVXFaH5
mardi	K?Y7?*i
mardi janvier	P3[@9;c
margaret	Te0@^&9
margaret kowalchuk	;WN@cLH
margaret ⏎	ESGYZ?4
marguerite	HPG:fF@
maria	BWC:a<T
marina	DJW<,a]
marina ⏎	aCEI>C[
marine	5_FP;Ga
marisol	Li=J;IJ
marisol ochoa	;hDAGAJ
marisol's	R[K]D;@
marisol's cake	O[K]H;@
mark	?WQW7BX
market	NUXUDU8
market ⏎	_>F;?UD
markt	=MTMIYP
markt ⏎	HPM?R=W
marktgemeinde	OQMP:EZ
marktplatz	=;KSPX]
marktplatz ⏎	G9AHTKd
marlo	UG[@;HT
marque	J[GD[E@
marri	0AAT@Ao
marriage	I4G6]@c
mars	LGWT4/W
mars .	HQbAG:J
mars au	BHHBBCf
mars et	WC[WM>2
mars h	Z?RCAKU
mars kr	N49h0=4
mars à	UGZK?IO
mars ⏎	VDB>T8a
marsh ⏎	GRYX;BL
mart	Q,Qg7PD
mart de	)CP^D?d
marta	]X<OL9E
martedì	]LI/FNT
martedì gennaio	UTUAR=9
martin	5M_S8=c
martina	T5WQLFQ
marzo	CLM;DBm
marzo .	8YT3]MC
marzo al	PEWJ?I[
marzo de	=WIKJ8]
marzo e	;EKK<Ia
marzo si	c=VKBMF
marzo ¤	W9P[4CM
marzo ⏎	EL?CXYT
maschinell	J9X[KIO
maschinell erstellt	J9X[KIO
mascota	I^QDPF=
massage	1gC?>^0
massimo	WP_F?J>
master	Z:T?XA6
mastercard	E3I9p?3
mat	?H@WYNZ
mat .	=L>Z[AW
match	R.@aTCI
mate	RE8;OWY
mateo	X]K5H=E
material	HI=PHXZ
material .	[RMW<F=
material ¤	RFMP9@]
maternity	=U@m0?;
maternity pay	84Hj:CO
math	7;9L)am
math :	<EMBEIf
math tuition	SGL[7H?
mathematic	R?M]BEL
matin	E@QYU<Q
matr	:XZ[7EB
matr .	:XZ[7EB
matricola	DfGJ:?B
matricule	YGMDTK=
matrícula	eg8H5M%
matrícula del	XO@ZBLC
matteo	X?V<JDW
matter	^(P9WYI
matthia	ScDWCG7
mattina	BPDW6=a
mattres	:LCNYMX
matur	7aZd4:&
matur on	.dUa=@,
maturity	6b]]A;8
maturity .	VP[TEH7
maturity date	6aPZ:EM
maturity ⏎	TMSEWM?
matériel	bOQG<J<
maule	K?F<TE]
maureen	PaTaE5&
max	@XDFOWS
may	QWF<;Lc
may .	IiO6@KE
may and	6:[@^YX
may ask	E]SS>AO
may be	aP>+*S[
may cancel	J;dMCLJ
may concern	B:LHFMk
may end	3[QGGGO
may follow	iFMJ:KC
may i	X^LCFH:
may lead	dIMIBGD
may need	@ED==aU
may not	^aFB@E9
may pay	^EMF>DU
may so	9CUYEC^
may take	W_DX>J7
may to	ZFGRO@P
may we	a9KUW@6
may ¤	e?IQGE3
may ⏎	BD:V@Wd
mayo	C@Y:Z?]
mayo .	HRJH_J;
mayo de	MDa@TBQ
mayor	KCD7JVa
mayor ⏎	XRR@PGG
mazda	_=<EYT9
maître	eI<?P>E
mc	hJQB@KC
md	CHEIRGa
mdm	MVTUD:M
mdm lim	KJaaEH@
me	~:O"DL>
me .	RUX<0AU
me a	FLa;H>W
me before	a5UB=YP
me by	r(Q)@TA
me know	3VSJGZM
me la	_^D98C<
me le	R?XFCFW
me li	dA<FUE?
me lo	lMH;7>9
me the	JS?C^@H
meal	L7@SJZY
mean	ch@@3-H
measure	98@W9U[
mechelen	@:P[aJ9
med	9a5"j,K
med .	aH8-[6L
mededel	v,236=V
mededel .	fC?LFNI
media	C7>A>Vf
mediante	NLXI@MS
medical	IZ:1IN^
medical aid	XAL9RLT
medical center	f?IHGJE
medical scheme	a1SKHBY
medical ⏎	>>L@b]?
medicare	K8COO5h
medicin	BQNH?Ma
medico	[]:@FEJ
medien	N;H<<B_
medio	bGR=LIJ
mediodía	ASTJ@MX
mee	K4XE8Ie
mee .	HG:SNTZ
meer	B_9-dIM
meer .	:c5>fH3
meer te	65:=kJU
meet	^"@5GFn
meet is	P?HGDL_
meet of	TGJ=:Gb
meet on	dBV?NAC
meet you	:9GDW]U
mega	HJFG@]X
mehr	7^N;bIE
mehr .	Zo8>DE-
mehr ?	@LfJAK>
mei	LXJJ02a
mei .	RX[:BG6
mei ⏎	7ZD64=a
mein	e7UFEH5
meine	]JCX:BE
meld	UW[HAA9
melden	DbD:JER
melden sie	CaCDGLJ
meldt	HXSLXL@
member	E>BaDJ]
member .	c5=G3>c
member :	"HEaN?^
member are	@AH^IFO
member in	^@YJJNA
member no	;aEH>KN
member of	W:@NWCQ
member who	E6cVNDJ
membership	UaU/O%B
membership .	NC[HSI>
membership is	WMN?,E[
membership runs	LGaMKK8
membership will	<bUIIM;
membership ¤	YD]C@H@
membership ⏎	^c;F:;K
membre	aVPD>B6
membresía	X<cG9I:
memo	aME3WBD
memorial	WBEWV:D
memory	>EJA]C^
mend	W5CT?5]
mend .	VDM[@LK
meneer	=_=WI?[
meno	[>YHFRD
meno que	a:aMBMB
menon	;@HWDIc
menor	CZYJGK>
mensa	YL51Z7M
mensa ⏎	XYKDPK8
mensile	3dNEQA<
mensile ¤	=YYLDMK
mensile ⏎	DaDJNGE
mensual	%P[XS8X
mensual .	T^LE=KC
mensualidad	UW@TRH7
mensualidad de	Q?BZYL=
mensualité	NMaOA>W
menu	P<e5OML
menuiserie	UBJ3Pa:
menü	CTO<[?P
mer	SC<>^=D
merci	X0@MaEE
merci !	e:Y:5>a
merci .	I=VB_JK
merci de	TD>K[QA
merci pour	9FJ?dFL
mercoledì	5NSMCQ_
mercoledì gennaio	-DP;JXc
mercredi	T;X??B[
mercredi janvier	SCXB8CZ
meridian	=KL=[J^
merle	RXYU;G:
merlion	8^FY;C[
merry	?@INe>6
merten	N@Ca:DR
mes .	7_a6X3*
mes ante	K5TMFLX
mes ⏎	DDaU@W>
mesa	PKK;6T_
mese	9Q]OGY>
mese .	FKa2TU<
mese de	^8]IDM@
mese di	F^AG8JU
mese más	5-wLEID
mese salvo	DBcNKMH
mese sin	G:TGU_>
mese y	F8lKDK@
mese ⏎	>PDZC]P
mesi	?VaKAY1
mesi .	TCeP,DG
mesi dalla	W@aKINK
mesi di	I_OE=F7
mesi prima	W5aESC2
mesi ¤	>=ZHB]F
mesi ⏎	<RY?0b@
mess	YDH9]J:
messa	f>@C3EQ
messag	aa>C9DK
message	:JbHb6D
message .	TEVWSC1
messaggi	=aSJ>B<
messaggio	I;Ta4Y>
messe	6<F=9:n
messr	XWF;VJA
met %	>IUTVIO
met .	I8UB_G?
met de	bQ<F=5Q
met december	V[=QHGB
met deze	B@=SAdB
met een	HWZCPF8
met februari	EOMPV]4
met het	6CXY[WG
met januari	VMRWHN;
met je	@QOLFLZ
met maanden	B?iNAME
met maart	RANDdH3
met mei	?fVC7OJ
met ons	REgJ=L<
met uw	FRHAaF;
met vriendelijke	=?ZLSZQ
met ¤	]?H>Ba=
met één	S=dMHMB
met ⏎	UQJP=DW
meter	YNK<P4S
meter .	^VX>UD8
meter read	[8FP+Dg
meterstand	WJ;>UG]
method	<S<Hi>V
method direct	,^EJmC?
metr	S[DE:CS
mettre	N0kGDCL
mettre fin	Q6fLHM=
metà	_OA?7=Y
meubl	WVFF5:Z
meuse	^TJM>JH
mevr	V12KQTW
mevr .	V36NWVI
mevrouw de	N?Q@NK^
mevrouw hoekstra	?NHFSZS
mevrouw ⏎	Ib7?Va5
mews	LTLA^J>
mezzo	9H_CZMJ
mezzo pec	E@fOLOI
mg	EO=L>4e
mh	GeIGIK@
mi	a>NDG)W
mi .	+6S_9?T
mi chiede	Y>QK:JW
mia	Y9=4_AH
mich	iZ=I;L=
mick	6EFX?Ac
microchip	bUXB5J>
mid	;=F@YDf
midi	]aWP4A0
midi .	^aCJ>H?
midland	RQUH>]<
midnight	IR5:FhF
midnight .	>HEF>Fj
midnight on	Y[:E?]:
miete	ELF%U:b
miete ⏎	>?TH=Jc
mieter	?XRZE?J
mieter :	?KPaPGQ
mieter ⏎	VLD@DN_
mietverhältni	OcN<EJ5
mietvertrag	FgFLFB:
mietzeit	SXRLDK;
mietzin	X7XBKFS
might	cYU6=>9
mij	aDLIWJ<
mijn	WKNL;<V
mijnheer	P<SLaNE
mila	P?IZ<EY
milano	ZU=MJXI
milano ⏎	XV>MJYI
mile	9Y:GG-c
mile ⏎	5MG<Q;d
mileage	@UJj*BS
mileage ¤	CFKj5F9
milk	a7DAGIW
mill	QMMT6F]
mill lane	XSE>MGL
mill road	U;HKHKZ
millbrook	HZEaVB9
mille	bGJ:KBQ
million	<<:KHnG
milner	_BJ9N?K
mimosa	a@YFDTH
min	aCG,QaC
min .	^XG=4P<
min ⏎	@AFS[KT
mind	YPX*P1L
mind .	R8VECDX
mind ?	TWQKRI4
minder	;aH^DJ>
mindesten	FGXSWZ:
mindestlaufzeit	<4lIUF=
mine	GaTO:9Z
mini	F-S8N_X
minimum	aZY/<>J
minimum payment	jGJ9AH;
minimum term	-ea;A8H
ministerio	EDNBGJc
ministry	<UC]:DT
ministry of	<SC]:DU
minorée	fHFJGEB
minsten	@6hHXHS
minuit	HbP=4ES
minuit .	=dLB7ES
minut	"AABDL}
minut .	TTB<7QU
minut and	CCIMLKc
minut before	;;M=^BV
minut of	0BK@@Rk
minute	3U@@?bQ
minuten	6JKb7Ba
minuti	8PCL9X^
minuto	H=MVDZP
mio	T7]HQFL
mir	nH?J.<H
mir bis	j@HAFH8
mir das	TTM=GKT
mirador	ARTTTS?
miramar	AB>IWK_
miramar ⏎	GC@IX=a
miriam	WFK@QLU
mis	BSPE:U]
mise	U9C^GUF
mise en	U?;TKWM
misma	7USd3HN
mismo	Fg>=K?T
mismo día	V]IIFN:
miss	OHHX=KX
miss .	L[MM9JV
miss a	_LAE8E_
miss the	FSIa7W8
miss you	JMB5aUN
missen	Z>HF@JZ
mistake	YDG>cG@
mit	:^FOaEC
mit .	VIXO1EP
mit ablauf	Fb7PIHL
mit beiliegendem	nF=D?JD
mit dem	9VCM_;R
mit einer	E3cGMTI
mit freundlichem	E]=U5LX
mit ihrer	<DVAcKC
mit verwarnungsgeld	lEHC<J3
mitad	WRRIFa8
mitbringen	UKB98<a
mitgli	PbW9L;.
mitglieder	PV3WU9S
mitglieder ⏎	S85aZAK
mitgliedschaft	7GiAJAH
mithin	bIDRDE@
mitnehmen	Be>C<DN
mits	T:^KTL;
mitteilung	98QfEAA
mittente	E;<b<CQ
mittwoch	KIT>94e
mittwoch .	M@TJ@8a
mix	?aL@JDN
miércol	U9[C>FX
ml	@CH=j>7
mlk	G;JKBT]
mlk day	G;JKBT]
mm	LVLP<=Z
mm ⏎	LZQXKC7
mme	FNH?NM_
mme solène	GFMEBHa
mn	ISTV>MT
mn ⏎	ISTV>MT
mnd	6HY?8@Y
mo	8YOTYK>
mo .	<;Va>CF
mo do	OVXIRK8
mo fr	MZ>GSLN
mobiel	<=IF[K[
mobil ⏎	S?XRQHB
mobile	NCIF[.Y
mobile :	9a=Ab;J
mobile ⏎	S@76aHR
mobilfunkvertrag	@cJ;?G<
mode	4DR6uW*
mode :	P=IDgH3
mode de	9CR>jLF
mode of	EaLOVN@
model	>WHB/]P
modello	cBCS4UP
modelo	_LE>IMS
modem	K5O?cY;
modifica	C@VK@M_
modo	PPO6P@[
modulo	?4PR88a
modèle	A_LYCG>
moet	baM9FK.
moet er	XQJJQM?
moet u	Wa6PGD@
moeten	VPNE>HX
mogelijk	MS[MIO?
mogen	QQF=3[U
mogen wij	VNRJ>JV
moi	]3NNKCP
moin	ZIhH?P5
moin d'un	La@GVN@
moin de	aPJD@ER
moira	QYNP8CN
mois	1UcEQMA
mois .	AT]J@X9
mois au	HQ^LFL?
mois de	DPZXNC2
mois et	RU^M?K>
mois pour	ESIU^M:
mois sur	dQDHCLB
mois à	V=hG<I?
mois ⏎	-Qf?>FN
moitié	aRG?:[4
mokoena	bL<LS6F
mokoena ⏎	VMD@]CD
molestia	J?BDXK^
molestia .	M@CEYLZ
moment .	>NQSQ?U
mon	H?GE:Gn
mon compte	b6W;LF<
mon jan	T8EB?;f
monat	JS^BB-L
monat .	J0XY85]
monat nach	f><EPL>
monat vor	IHYNUN@
monat vorher	F7^IAEN
monat zum	SIaLVN;
monat ⏎	9;aXUJB
monate	FIrHIG%
monate .	Q5kMSE,
monate an	=RcHBCA
monate lang	MY@RVKA
monate vor	XMWL?M?
monate vorher	F/[L^J#
monate wenn	BIlNHO<
monate ⏎	;SZGKV8
monaten	SRRSCJ;
monaten zum	QHbMGN7
monatlich	A8Kb38a
monatlich ¤	PFO];ID
monday	a6O8EPY
monday april	:QECSLa
monday february	9GXEJTa
monday january	n&N>KAJ
monday march	Y1Y<S8T
monday th	eVSG>F5
monde	FWTJUU9
money	s0EVIJ5
money .	8RCSX]I
money back	NZMI:<W
money by	v1:FA=/
money in	aDI4JVP
money is	S/QQFaI
money on	iM?::8F
money order	pBC>I><
money out	6HaDAAa
money to	[AB]AA8
monique	P@WS<CT
monitor	YaOPG8)
monsieur nos	N@XK@NZ
mont	]<VFL>A
mont ⏎	^@TFM>9
montag	>OWCAE^
montage	H1<2VZa
montanari	K[LEWB?
montant	W,8Ua<E
montant :	?>MaaH7
montant dû	kNID;NK
montant sera	@IZYUM?
montant ttc	>CFDeHF
montant ¤	VBFKW>9
montant ⏎	iABCEK;
montaña	;aVLNF<
monte	KCTLN@U
monteur	<;GBR?j
month	RW^JDK7
month .	6SRKUaA
month :	PQMF6Na
month after	a.Xa?L>
month and	]aI-D=F
month are	EaRLRN>
month at	DPd>M@@
month before	A3_IWDO
month by	^F@JTJJ
month commenc	H_LNMN@
month end	s1AW+;8
month for	CG.CNeN
month free	VP@EC_>
month from	Y<aTM@F
month in	CIdGGIL
month is	^HTYLL'
month notice	4c^HBG&
month of	JUeYC:,
month on	I>eG9]Q
month payable	<eLJJM=
month so	@YCb=U5
month start	aJZ>AE=
month the	SVHW9IE
month to	RWFR<5U
month unles	P:QNIJY
month until	MTIG^D=
month ¤	p@O6?N/
month ⏎	EBfS:TP
month's	M3L*a:_
month's notice	E3KB]C_
monthly	ODGEF0p
monthly direct	QFB@fE0
monthly payment	XFAGN@Y
monthly rent	9aJMVML
monthly ¤	:D_I?IX
monto	V47QZEK
monture	46@Qa[=
mooi	KKA<cBC
moor	aR96M=>
mora	vQ99>H>
more	?_SPUDA
more .	K_=6P6Z
more ?	X;fJDH>
more and	<]^EDF;
more than	T9^a>NJ
more to	8W@RaI:
more year	CaXJCG=
moreno	L>PHSM]
morgen	TSYZBA9
morning	h;H>:BO
moroso	fKEI>NC
mortgage	Ma7'b/I
mortgage company	FILCiI1
mortgage ⏎	OaIE<BR
moss	?.6XQT_
most	SYIX2FP
mostra	;@DGE;g
mot	KdQ?I34
mot runs	DcEJEG?
mot test	LcBEB=1
mother	O3J>FXc
mother's	O8NJIaT
mother's name	L?NNLN^
motif	><]LKXa
motivo	@CGRWDa
motivo :	L>HX;Ib
moto	cU9R=G6
motor	^J58JYR
motor insurance	VFNX5IU
motor policy	eAF5SB<
motor vehicl	JNFB8Ea
motor vehicle	<OLK]LZ
motor ⏎	cO9=P<I
moulin	aAKHC8U
mount	GFS@Ig1
move	1ZZ^7?X
move in	^OO>E:P
move out	HbT>VC,
move to	.SeTO;J
moved	ZLIU,,]
moved in	gVI89HG
moved out	IPIa8K@
moved to	UQB:R=^
movilidad	=cCCTIH
moving	6ZcBDTD
moving out	WYZE;L;
moyen	^ETFOM>
moyennant un	@DhMJOD
mq	]9NJ@Z;
mq occupanti	ZKKV<KG
mr	La2MQAS
mr .	7MM>=c]
mr a	?jKH[>5
mr abara	LCQEGGa
mr and	KZ6RUW4
mr ashworth	Gp/JGLD
mr b	9P@;3[]
mr d	TU:[QH>
mr mrs	DWT3SXI
mr okafor	6/K>aDb
mr osei	Q@>Z7K_
mr r	DZL]QG8
mr rawcliffe	dIK@?R@
mr s	VPGNXC5
mr t	_K>DO?O
mri	>>ME[La
mrs	PJASaNA
mrs .	MKNFR=W
mrs a	MJG8aBP
mrs adeyemi	AKRIeK6
mrs b	]@M>QDQ
mrs d	V=BEQd9
mrs e	GKX=aL@
mrs f	?ASDaFO
mrs hale	dEKD@5Z
mrs j	ZYT;KU,
mrs m	dHMGEKA
mrs oldershaw	aKNLJOF
mrs p	A^6CZER
mrs rawcliffe	SGKa9X6
mrs tasker	RTRKOO>
mrs winifr	9aHSbC7
ms	@f3GV9X
ms .	SPLR>SP
ms a	oGK=:J=
ms r	@@:KKLf
much	SM;HWQL
much .	]FB>cC2
mucha	NV<HSVT
mucho	L<JE?ZV
mud	Y;I=XLN
muddy	SAM:YST
muebl	jG=73>Q
muestra	QDL@SFX
mulhearne	gX2a:01
mulhearne ⏎	]Z;U@7A
multa	aG@>TKM
multi	8aSE@I[
multi trip	BaRJKK:
mum	AZ=/_OI
mumbai	>^A=PHR
municipal	jRI8J6H
municipal de	bBCB;DX
municipal ⏎	]U?EKIN
municipale	IT@AXAQ
municipalidad	cY=?G>1
municipalidad de	a_CG>A9
municipalidad distrital	]KEENJ=
municipality	[GJ=SDM
municipality of	S9L@UF[
municipio	7E?>BGj
museo	Aa1RK3[
museum	DgJO=<J
museum ⏎	;^AY?EI
music	HNa<L8T
musica	:=WAVXK
musikschule	ea?GG=)
musikschule ober	[>YX=K?
musique	YG]DDK?
muss	Z'iF@W;
muss am	eDACRL<
muss bis	a9d<=>9
muss ich	Z?ELEMV
muss uns	I;dME[;
musst	CJPF>K]
must	kaV3"SA
must be	vPH33KA
must come	;gDMDJD
must end	@ADLIcA
must give	WP5MILa
must have	SO[L<5J
must pay	SDNUBa8
must reach	W:c:3?O
must receive	?JaFE[H
must tell	6FVWTDX
mutua	=XT9U<O
mutual	JaWQE;<
mutual bank	QG^;=DQ
mutual insurance	JdFB<L8
mutual ⏎	FdJ?UI7
mutualité	@@GYaL=
mutuo	F;N:TH_
muy	]PLO-RO
muy señor	WRXJ>OE
muy tarde	aHYL3TB
muziekschool	aJ^C@B7
muziekschool de	ePWJ;D<
mw	Nb0K2TP
mw .	Pb0<6TS
mwst	jCC1SF=
mwst %	oDC<7DF
mwst .	XQM>SL8
my	dVB#8LS
my account	i<T6:E?
my door	i?FEA?E
my last	>aFD@DT
más	f6TSBK<
más .	KIcDNIG
más iva	@XOMGNU
más tardar	d0X]"=0
más tarde	W]IM5AQ
máximo	]IaD<IA
mängel	BcPWA@;
märz	?KXCMMV
märz .	JONWH@L
märz bis	F9JWTGZ
märz uhr	D>IEYC_
märz ⏎	K1>=3[a
médecin	N<?G>Wa
médiateur	OBaOLNI
médiathèque	F<><7=j
médical	>V;?ECb
médicaux	AbIBMHH
médico	M[L_:F2
ménage	f?RBHF?
ménage de	dFIFCHF
même	MMj6L:E
même .	;^aG<K5
même durée	EJaONOJ
mí	b9LGQJ<
mínima	B@HLPMb
mínimo	V;ZI=XF
móvil	.PHBiaE
móvil ⏎	=?VGaKF
möbelhau	^=@?P[:
möchten	EUi:6A2
möchten sie	/Vg@>C%
möglich	MTOA@FX
möglich .	Z]5J:OJ
möglich bis	=7aAaY<
música	>UUFQDP
mühlbach	XFJJ@NZ
müssen	4MYMY5R
müssen nicht	19ASdGa
müssen sie	GPa9W9-
müssen wir	Ta@D=JT
müssten	di0AAH6
müssten wir	_]<FDK@
n	Ch@JPAK
n .	AaGTQO>
n a	W8FVWDC
n b	_VHMJN?
n c	^6KQUJ>
n de	UYJ>aC9
n g	N@F;aHT
n rue	_HM@:JR
n v	RPHa<T=
n º	=nE9P?I
n ⏎	KlL<J6G
n'a pas	Ic<KCVK
n'avez	CL2Mc>W
n'avez aucune	OD?ROKa
n'avez pas	jHSF6LD
n'avez plus	??JIfM?
n'avez rien	&W8Qc@X
n'avon	bEGZ4LB
n'en	N?ZHKXA
n'est	Mg@OA<N
n'est pas	Z[EP3?S
n'est plus	O_QIAL;
n'y	LdOI;K;
na	PGJ^U82
na de	WTJ?QRG
na het	a8GLaLD
naam	VfZ6D8"
naam :	QeDHEG8
naar	V(aT@ZH
naar de	TEXW:SC
naar een	aDEIXM=
naar het	VTMa>H8
naar ¤	<DdMHMI
nac	aXIH<GP
nach	OT@:SSP
nach ablauf	aTEKBMA
nach bekanntgabe	a??ESK>
nach dem	TO=L0<a
nach den	<Q]HNIM
nach der	A7USZFY
nachforderung	WR@MTI5
nacho	La6EYJR
nachricht	?:nF=L:
nacht	IXCMYW2
nacht ⏎	QTDQ9Z?
nachtvissen	8h?B;G@
nachzahlung	R48h<5.
nachzahlung ¤	P<<]J9;
nacimiento	;ULEVIQ
nada	"?ZTvDA
nada .	?GF]ZNJ
nada :	32l;bD6
nadat	iDIKANG
nadat deze	cIHLENJ
nadia	EY;<a7M
nadia ⏎	cI>EWL>
nadie	RXV:IHJ
nadien	ZXHI;MP
nadine	VTSQAN<
nagpur	O>NUQNY
nail	j;V?;A?
nair	>MP@DRb
nairobi	g1DW4RB
nairobi ⏎	f8HZ9:7
naissance	TdJGHJ:
nakagawa	8QPFaGH
namaste	ZdD:;68
name	2d56>No
name .	Rf6DSV1
name :	*a@DGGb
name and	[<B?9@f
name for	:=JDGba
name in	7PG>?Fi
name is	Ti8JCD=
name of	V=KAYEY
name on	aPM<8PK
named insur	@[GaKK;
namelijk	BcHLHJ@
namen	Y@AS]GA
namen het	Y?RLDNT
namur	URP7R?L
namur le	X@?H]LD
namur ⏎	VLO9TAO
nant	LELZUG?
nashik	==GaSDT
nashik ⏎	>@JaUHH
nata il	YTFOJF7
national	Ga<a5GI
national insurance	@IIaEL[
nato	MT@;4D^
nato il	MT@;4D^
natural	qRFK+A?
nature	a=I[8IV
nc	a@Ga8JD
nct	McRJGF9
nd	^F>S<LH
nd february	M>QW;RQ
nd half	cFJ?SD=
nd instalment	?LOaBLZ
nd january	[aCHBK6
nd part	cCLHGDL
nd payment	XKMLUH6
ne	IXH>YDU
ne le	ZLYA=IK
ne pas	:>ZWgH<
ne pourra	Xa@DBE:
ne prend	WYPIDL@
ne rien	LUYE<?R
ne sera	EJ<?_;Y
ne seront	Gb?KXL:
ne sont	aVAGJF1
ne souhaitez	G;iNKBE
ne vous	6N:UgRG
near	E-9P13q
near you	:0>689s
nearly	4hVE'X8
nearly over	@eWJF>?
nebenkosten	]?5U=HY
nebst	aDFY>J9
necesitamo	PVMZC>:
nederland	YVVU5F>
nederlandse	SZ>JCJS
nee	]_TD5G9
need	>FLK_SP
need .	(8.a^aP
need a	NF[KBaA
need by	UGA@W?V
need days	O:dMGKD
need do	3E[ULIX
need it	k<M7FAK
need not	6ECPd>Q
need the	YPV>7XE
need this	JTI><Ga
need to	1QOMe(Y
need your	NKR21[V
need ⏎	F]=W>HR
needn't	"#Kaa@a
needn't do	37PNIJh
neem	WYED7;W
neem een	UaGLIK<
neemt	a9<AaK:
neft	>JMcEKD
negozio	Rd7W=Q<
nehmen	9FMa_C5
nehmen wir	G>QcKD:
neige	B9Y=MBc
neighbor	OCPG<Cb
neighbour	K,5P3oO
nein	]G_I>L6
neither	i;A:KDL
nel	J<jKOIJ
nella	IJ[AV?O
nelson	<;bX>UJ
nemen	M7aR_<1
nemmeno	Gh;JBJ@
neo	iE<H/7N
neo ⏎	bVAQ>@7
nergen	FF5B?gT
neri	JDGd;A<
neri ⏎	JDGd;A<
nessun	9RB8iW3
nessuna	@QHJWaF
nessuno	A0[?PBa
net	a(<~60"
net days	j=K1BF8
net pay	7FLs<G1
net to	9AFkBE=
net ¤	@JTb?HG
net à	PCDOVB=
net ⏎	a=CcC>-
nether	eBP<>GO
netj	>RKZCJ[
neto	J=Qj2=:
nett	PLLXXK?
netto	T*:}".;
netto ¤	:BDm:D;
netto ⏎	K12sC=+
nettoyage	a=KC9FM
network	5VW<PZI
neu	NYNLD_7
neue	9SQ,CKd
neue jahr	aJVEDG6
neuen	?b^KF40
neuer	;ULGY<Y
neuer saldo	@CIESH^
neuf	RTD=_E6
neuter	]KFC;IT
neve	J8ZA<B_
never	SAKR+U_
never ask	ACNd?CU
new	DLIAJcU
new addres	H<ZKVJY
new agreement	EjGMLN9
new amount	/<C_^@K
new balance	YGH:WG4
new card	:V=KQ7a
new certificate	E]HK]K0
new customer	B8SCAk9
new deal	Ll=;88E
new one	PZSGF;I
new ones	9g@H49S
new payment	c?W>HKD
new plan	C^NKWJ;
new price	DA[C]=I
new purchas	gMLL8OI
new rate	K6]j3=8
new season	IaSF?Q<
new year	K>Z4BjD
news	K7DgJ=Y
news !	3UD[Wa2
news from	HUFWE6W
newsletter	<C_RAZI
next	GMZ<KD^
next .	La;JPLD
next bill	NT>NW@4
next check	>XF?UEQ
next day	7LZH:AV
next door	DE?SBXa
next draw	BHNcHDI
next inspection	?SA=CEW
next instalment	k@A?ED=
next meet	IAGCCCg
next month	VOW@HHK
next on	JQ8DaCR
next one	EDaTEQL
next payment	^-Q^89H
next premium	_8?WPN=
next season	;;YJ]>X
next service	.a86G>R
next term	EaPC8EI
next test	AnEGFE1
next visit	K=GC>Bh
next year	?XeE7F9
next year's	X1YJ:C_
next ⏎	8IM?@Cg
ng	ZQKU?HP
ngozi	:[C]JT3
nguyen	@gQVM@7
nguyen ⏎	G^aDIK5
ni	Go-XU;3
ni ⏎	AINaJKH
nicht	?LWDa5V
nicht !	?MTI[H>
nicht .	,T3<d9l
nicht ?	R8SS@UM
nicht ab	N<VC?@[
nicht an	a<FI[L=
nicht auf	[XWB@M>
nicht bis	o)_=.E#
nicht drei	[EaMEN3
nicht ein	TP?UQH=
nicht eingegangen	iDKM;NK
nicht gezahlt	ZG<KYNG
nicht kündigen	JScJIF6
nicht mehr	.aU@a@D
nicht mit	U8IFPYV
nicht nötig	Q]4L:IW
nicht rechtzeitig	fBVE<L;
nicht spätesten	OBaNLOB
nicht tun	4AQZNDa
nicht von	LqR=.@#
nicht vor	Y38X-Ca
nicht zu	-CNBdC[
nicht übertragbar	>j>CAB<
nido	b;A:R;;
niemand	P87eJDR
niente	3LV[XTC
niente .	//TZP]O
niet .	La;J1@^
niet ?	2FcaB6H
niet af	>n/KDJF
niet betaald	w057.IN
niet dan	fNM;-BQ
niet door	Ka4EaF6
niet eens	O=@YJLZ
niet in	[WFU;JH
niet meer	>e72e?G
niet naar	LDEbNJ8
niet nodig	4NNUZDR
niet op	_V6OOIP
niet over	8FR?aLV
niet te	'>@Uf;e
niet thui	B==9:Ek
niet vanzelf	BiBMEK>
niet verlengd	Bf6K]J7
niet verlengen	>8aGQGW
niet voldaan	fDLF>JB
niet voor	IaIBWG=
niet vóór	^<_2E<F
nieuw	0b=SBS^
nieuwe	:TXFT5R
nieuwe termijnbedrag	PIB^@NM
nieuwjaarsborrel	Q:G@B:d
nieuwsbrief	<RSLHHY
night	EW>>LbB
night .	Qa@<JON
night before	F=GBACh
night from	HBGE=_T
night in	<RLHA]X
night of	f2E8AV?
night ⏎	JWUPU4C
niks	;RaMa?5
niks dan	F[QEUB3
niks voor	@:WZ[M>
nil	"6AP~6A
nil .	47G7iHQ
nil ⏎	6MHYp:+
nimmt	[5aDF=S
nine month	?RVZ@IG
ninety	aF^<EGE
ninety days	WPaEJJ=
ninguna	<FMaSJS
ninguna de	E=fMLOE
ningún	2i.EV@^
nino	VNKN95Y
nino ⏎	VMPT?<M
niño	8PF>aWQ
nl	:>MUYRV
no .	A^DST<S
no :	MFUJH;[
no abona	SC<=dE>
no action	/?>[bBU
no card	^a2E6V2
no cash	b_G:3Q4
no change	GbG<?R?
no charge	@:HY&Ye
no claim	U>7;XAa
no desea	D:aJYK@
no earlier	<cHJIEG
no es	Q:LB8>i
no está	CBJ>]HW
no exception	g@C?=K=
no exit	Ha=N^F4
no extension	BNOH=Q]
no fee	N7F=T>c
no form	7/ka8HL
no further	QU>Ob>0
no gap	SQaLJF>
no good	4GACL?g
no habrá	9D:AJFj
no hace	:L?YcAM
no hacerlo	YESK:NT
no haga	5:aBdE=
no hard	9<nGUE9
no hay	HZL?]GG
no haya	[JWFIG;
no hemo	f9KG7KZ
no hurry	bCIYAI8
no interest	VWJA<[@
no join	;<?GDk:
no la	?^RQXH6
no later	a2mU'>:
no le	8CF[iC4
no lo	CUadQB%
no longer	AdDMg2-
no me	cUOE=D;
no money	a3D[-VX
no more	UY46a;(
no más	c=GM7AT
no need	1L@aV?X
no new	8ILf;CK
no nos	THj:7E/
no notice	6PaJbJ;
no obligation	53I>9bZ
no paga	gE?C<HW
no payment	HA<6YO]
no podremo	>MD9<>e
no podrá	lE=H8K<
no problem	::T@[]P
no puede	S2ET?F_
no quier	;@_JH^G
no recibimo	SARC9Ha
no refund	N^Q4Y:D
no renovación	E7fLHJJ
no reply	H=cWNJD
no responda	9XTZGI?
no school	;:II@?j
no se	Ck.aS<C
no si	U2aDUH<
no signature	R]NFWH:
no te	@AQ6TYV
no tien	=7V]TCQ
no tiene	M.6gRDT
no volveremo	bIHKAMG
no ⏎	Q^CXQ;0
nobody	<QJP_QE
nobody will	:a?ZYA9
noch	eaA2F;D
noch .	bBBUDM:
noch bis	.hC+aID
noch einmal	gON;:HB
noch immer	X>=A6I]
noch nicht	n9T;0CL
noch offen	R>D8ZG;
noch zu	jII@<KE
noch ¤	Y4<QY58
nog	oU=;R96
nog dagen	UG=K]NH
nog een	>VOCUI[
nog even	;^RJXE;
nog niet	{H8:(B/
nog open	^@L<TA8
nog steed	Z[KLHM>
nog te	[<O8NGS
nog tot	S([AQD[
nog zes	Ua7K@HU
nog ¤	i:;QEC8
nog één	a><NaNL
noi	=:YVTG]
noi !	T@IIYGF
noi .	H8C]WJS
noleggio	NDT8W:T
nom	PcR;4ID
nombre	hZG9(@J
nombre de	[aEG8KP
nominat	AJMc>LJ
nomination	@I>FEAh
nominee	>_ICDMR
non	TUHPNN>
non c'è	H7d]CF9
non ci	;4dQLPU
non desidera	X;PLYMF
non deve	&,S_VVV
non devi	<6>aaX@
non ha	P[>D;LY
non la	GRbI;EA
non le	Na@G>^@
non lo	WE[ISE<
non occorre	<=QUaI?
non oltre	l>PK=C7
non paga	W?C>4Z[
non payment	XP7H<Ma
non più	O?RK[KC
non può	ZEJH9LZ
non refundable	X9VDXJJ
non risulta	oBJG4MG
non sarà	QG<QR@W
non serve	5b6bCCB
non si	Gs(ZO=@
non sono	IaRC=TB
non ti	<NaC?W<
non viene	X?^LFME
non è	pE;E27X
none	ESJ<UHW
none of	]VWG@L9
none ⏎	8[I>OYN
nonna	-dT92<Y
nonostante	hJIH?NG
nooit	O]MJDB>
noon	JMW".Xa
noon .	8]K?7XS
noon on	IPa3JaE
noon ⏎	a>K?<QT
noor ⏎	_D?KXIE
noord	HLEaG9Q
noord ⏎	IRJbNB5
nor	^@9;ZGG
nord	JYLW=@M
nordlicht	@^>S>@[
nordlicht versicherung	CWBB;J_
noreen	]X8V43K
noreen mulhearne	Z_KB>G8
noreen ⏎	UN=^;9I
normal	>3FFPNo
normal .	JSG?NC^
normalement	M@COBLb
normally	H:Gc8a:
norman	O@D?Y>X
norte ⏎	J@Q;LH^
north	CHJBX<]
northbound	aKNJFLR
northern	_B?[(;Q
northgate	@DWIEWR
northmoor	_INDU;L
nos	G;UWQ>]
nos ha	[55i3D4
nos lo	Qb>BVL=
nostra	KMCV3Ia
nostre	KPDKaLF
nostri	WT]IAL>
nostro	hLB3IEA
not	WQJGM_=
not .	_9JDCNX
not a	'NBWWMe
not affect	CJDKELa
not an	CQJK?aC
not attend	S>I?RDZ
not be	F[7:VYL
not been	nTG<4C:
not cover	YYVW0BK
not drive	X8GC>Lj
not even	<bSKKI?
not extend	Vb=NLN:
not for	7Zo;+G#
not had	cYEFAJ:
not have	40RaTF^
not in	k?GVA@1
not includ	ZaSKDK:
not later	YV=E4WI
not less	I>lNHM:
not make	7<LXSK_
not need	<[5Sa=L
not on	KY>E?RT
not paid	y5:N*9,
not pay	3D=?wCA
not reach	m;GR:L@
not receiv	eKKKCLI
not renew	5|'IT@%
not requir	X=JH_H=
not return	lGKCHB4
not send	;@F<oFQ
not take	;FIXZNV
not taken	=hGQBE6
not the	YUIZ4B1
not to	RJN?aU,
not transferable	FhKH>??
not valid	6EDDAeO
not want	L7lMCM:
not wish	R=cNIN?
not yet	aQIJACP
not you	8PMbTED
nota	N==gJ6J
nota de	NCB[SC9
nota di	+BCnIH>
notaire	c?<N5NM
notaire ⏎	VBDQ<RR
notarial	X>M>[AJ
notary	4OHY?Ta
notary public	@THKHG[
notdienst	C[RYBL8
note	BXUKP.Q
note .	]7Y7;Hb
note :	K@XJAWY
note d'honorair	T4AAXIO
note de	>?E_JEZ
note ⏎	GV?aEAK
noth	"FJ@~Cc
noth .	%QN>dTS
noth and	AYbAI;>
noth else	7PZGfH2
noth for	(->:o^S
noth further	H9J=cKW
noth has	^XS]3@4
noth is	)AVI^Dg
noth left	=8LCMJj
noth more	6[9ObJ8
noth owing	5EM?^JY
noth to	"7ILkCf
noth will	6a6H^EJ
noth you	A6V^CG[
noth your	dQ1A9@V
notic	@fJKNLD
notic that	B[IPVJ;
notice	R8bBK?_
notice .	F>J@JAl
notice :	7DR>abS
notice about	RaPF@J?
notice before	_2RK?Ga
notice by	<4rLFB<
notice date	S?IATJ[
notice for	h/7BII_
notice hw	aKNLKOG
notice in	[0OBbHC
notice is	V7b?HGV
notice must	8ReJHK9
notice no	N@ZBYHH
notice of	Z0WU@=]
notice on	5a]GVE<
notice period	ITUNIN<
notice that	ZfL;5E@
notice to	R;HDS8c
notice you	;X9BcCF
notice ⏎	iBRW&/S
noticia	UA]HHN?
notifi	I]aH@M2
notifica	ZVFG>LQ
notificación de	bHKLFME
notification	^T@HDZ=
notificato	l?SE7G>
notificato il	jAJG<GA
notre	RY4"n8@
notre facture	bKHKILI
notre rappel	DEEEeKC
notte	^EOC<JU
nous	RHVNP3U
nous .	?FLDcAP
nous a	REM=aEL
nous accuson	CDPEcM?
nous au	D5lGDMO
nous avant	:=]D@=a
nous avon	HK2QKBa
nous en	DQ@YUIQ
nous est	9PN@fJ@
nous faire	fEC;1GV
nous l'écrire	?=kLGNF
nous le	=aPa4P1
nous n'avon	bEGZ4LB
nous ne	B]L3T>W
nous parvenir	N6dB;RL
nous régler	jMEFAJJ
nous somm	M8UCa=T
nous vous	WW@e57C
nouveau	=RFXKAZ
nouveau solde	BEKX3Ib
nouvel	W;KF?Ga
nouvell	4QgHPE7
nouvell de	<LiMCH9
nouvelle	3QWL8bM
nov	c<&FOGU
nov .	W<9UKQM
nov :	cGL6OA;
nov and	_M=OOG2
nov to	T:IG?aG
nov ¤	k6F=T7%
nov ⏎	FK8JOSX
novanta	@EXJDNZ
novanta giorni	@EXJDNZ
novedad	6Y^KGJC
november	gJ3a@BB
november .	?U.]VXA
november :	Q5G]M?Q
november and	P6E]K3Z
november at	A:EHHWd
november en	aB@IYNA
november is	dNKDPC5
november ist	T>?W4J]
november to	BVLaBD@
november und	f?9C;K[
november ¤	q@H,>TA
november ⏎	NbM=L2N
novembre	h1<OR=@
novembre :	JHR=^JD
novembre au	^KXI@MF
novembre e	WC=BWKT
novembre et	MFH=OJa
novembre ¤	VAPQM>>
novembre ⏎	]=Q_@?;
novena	@ATLEI_
noventa	Q>^MEMP
noventa días	PBaOJO?
noviembre	lJ3@R@F
noviembre .	[?F?>Ia
noviembre de	a>GBMHO
noviembre y	aE9GaM;
novità	JAcNHMF
now	JN>8a^J
now %	9bWCAAP
now .	ZYEKH<C
now :	5UB=jH<
now clos	6@X<mH;
now due	iEL:@IP
now have	KBK:ZR]
now runs	IQAK:Ka
now ¤	Aa8/Rc9
now ⏎	aCX=AIV
nowak	NLI8_FR
noé	[^T@;C8
nr	KeMR>=@
nr .	JcMQ@=C
nr :	M]OWEM;
ns	;[V^OH;
ns .	@GVaUNG
nsw	SVNCQJ=
nsw ⏎	I[QFUK<
nu	QVQ/>NT
nu ¤	FHFEBFc
nudge	[VED?FN
nuestra consideración	SUKY<M<
nuestra oficina	I6P]8FV
nuestro	^Ua1&=Q
nuestro :	UOOJ>OV
nueva	VWT49JP
nuevo	@FZ@ZMS
nuit	H0UCQAd
nulla	"UGVmXH
nulla .	9R:OS]Y
nulla è	<9FGgJQ
number	DS9>+]r
number .	>HXG1fQ
number :	4Y@47Az
number and	K[?;9XO
number by	_WAGE>F
number ending	gYMI:G@
number of	RcHZ8C3
number on	ZE@c5V,
number to	;WS=?@a
number ⏎	aFGK5@d
numeri	V5b?<=J
numero	MNQ4NMS
numero del	@OVHCKT
numero verde	D4R=KV]
nummer	Ed<JK;Q
nummer ⏎	=SGEZGW
nummerplaat	Z]A@9H@
numéro	?Mf:BAV
nun	a;@PaA6
nunca	E=;WeJ?
nuoto	:QA;dFS
nuova	1n:PWA/
nuove	L8eFOI;
nuovi	;8ZH_JU
nur	>XG&=u@
nur auf	HdBIBGD
nur bis	7JN@4bK
nur für	C88TXe;
nur noch	5jG>?S8
nur zum	_BZN@N>
nur ¤	K;==BfB
nuria	gZD7H<.
nurs	hjE<&>,
nurs home	gUMC8HA
nurs ⏎	X[JJ=K=
nurse	4SIK=Af
nursery	C[92a6N
nursery ⏎	>Q=6[=a
nuts	aDK=:[J
nutzungsrecht	NTB?WIL
nutzungsrecht an	7PHEZLP
nwosu	YED9RNV
nwosu ⏎	VGD;TAa
nº	5aNGL@]
nº ⏎	@WQRVDN
nächste	=WaL82T
nächste abbuchung	CEeNELF
nächste hu	W[==:GJ
nächste wartung	<hRA;H8
nächsten	+KiXHEN
nächster	a=UB>DP
nächte	?@=Rb<V
nämlich	da8E?K6
né	Y^C9,=P
né le	aSD=2DP
née	UNJBK@[
née le	VNLBB@]
nómina	5?B^gC:
nötig	Ec2V5DT
nötig .	Ec2V5DT
número	9UKK+c]
número de	^EXD<LU
o	rRR8,FG
o .	]FCGC@a
o b	D7KHGKe
o con	iU=G>KC
o en	pX@51H4
o pec	B:iMDMC
o por	dPP;1FK
o v	iGAIAJI
oak	n3T=#Fi
ob	E@X:8Ab
ober	ZUXS5I;
obermoser ⏎	][6=JBL
oberwiesach	DG>JUMc
objection	fXKFCK:
objekt	P;<=^GM
objekt :	KCADcI9
objet	?QOA^AU
oblig	aQ9:BCT
obligation	;GG:FaS
obligation .	6;G@NT_
obligation to	C>PHGf;
obligatoria	?MPCXGW
obra	LU9RG4a
occorre	9PUS_H7
occupanti	ZKKV<KG
occupanti ⏎	ZKKV<KG
ocho	Q?[HBH[
ochoa	a^BJ4:H
ochoa :	fIMD;H:
oct	CQAKe;G
oct ⏎	bQFWQH'
october	ERHO=(f
october .	FDRXJ2[
october and	^GGDB=^
october to	JWFOZ<I
october ¤	ODOA]N@
october ⏎	>a;B1=W
octobre	gCK]6MC
octobre .	X@WKMX>
oder	yMW&"8H
odile	UNF@XAJ
oduya	<XPYCBV
oduya ⏎	6fW]GH6
of %	VQZQ(RG
of .	UORUD8I
of :	OdEUW>-
of a	VU^J:LA
of account	C=S9gIK
of addres	I_HM[M<
of admission	CBNIKLb
of america	KaMNML>
of an	I9XMLN_
of any	E<XA8Fc
of assessment	V7FXOHR
of august	QKG[:IT
of benefit	=CN[;N[
of birth	>ZJB=I_
of busines	aKBU:B@
of cancellation	YM@?ZL:
of charge	:FTXQ4[
of commencement	RMLKZO>
of completion	bKNM8IV
of contract	FcENKJB
of course	^HDJ8FU
of court	?GMa@MP
of cover	.tQ:@E+
of date	3tFJSB"
of days	X<aMQOA
of dec	=FNhGC;
of december	P/8URF_
of deposit	7EKYF[Y
of each	JX9>^?O
of employment	E:K=GKl
of eur	a>H<BZ2
of expiry	:|FICG"
of grace	aJIH@MH
of india	C<IRTLa
of insurance	ImEA?G3
of interest	4_a6=F[
of invoice	XBTJ?HU
of issue	9]P>IHa
of it	aY]L"7D
of its	NO^J?JL
of january	EGM7e7Z
of job	?RIHBaL
of land	H:K_;D^
of mail	@bYC@FC
of march	3_1T[UD
of may	7M7aU<X
of month	>7[aaI>
of motor	>PG@TF^
of mr	NYW:V<E
of my	W:E=BDe
of november	ESE[T:K
of one	U=UA4g4
of op	aXGQ8G7
of order	@AKB[G^
of our	=@UU?ZZ
of payment	BJOTf;?
of port	MBHPaFI
of premium	U]IC?MC
of r	_;:QcO"
of registration	@RJI:Ia
of rent	>;:@LIi
of revenue	FTK]aH0
of rs	_B:S[.0
of s	[ROX8@?
of secondary	S7F@?<a
of service	U7QCNIX
of shar	a>GV;A>
of six	ONPGR[8
of social	=OLf=J9
of st	g:I:M<C
of stay	IjKLJB5
of ten	A7WG^a?
of term	?]aGHDB
of that	_QVRTI+
of them	bCZ9MKI
of these	AdOVKA4
of this	ULE"@W]
of twelve	?RaaGD<
of u	H9lLHM:
of up	JOM;NM[
of us	Q'laD1F
of use	9HQD@Ac
of via	a6]GBX<
of which	[XT=EGI
of work	PFK;U=X
of year	:VE=ZEV
of you	]E^D.7Z
of your	F>LQhJM
of ¤	n1C<Kd>
of ⏎	VQ=:@Q[
off	>CT/R{>
off %	dKVOAKH
off .	Q]@KLNI
off a	8N@6Cm6
off and	Ic4GP>F
off any	H=aGF[?
off auto	Q&eCa90
off by	YELAYE@
off for	VA=H2Zb
off from	A>LXER_
off in	?PfH:?J
off on	LD@3U]U
off peak	?OdDR<3
off so	[a>a0G<
off the	MNZ7]M:
off to	SK<<a5H
off until	VMRLIZ:
off your	O.X,UhJ
off ¤	;WC^>Z9
off ⏎	1TI:Tf>
offen	nB7?H9J
offen .	aS?PC<P
offen :	kGD>:K?
offen sind	eK>GEMF
offen ⏎	aEHAMH;
offence	^aHIF@D
offence .	MeGJDCD
offence :	iGIIEK=
offener	TVKBSJ:
offer	H>/J@uF
offer .	>OHYE^8
offer of	I5ISE?h
offer to	jK53I-P
offer you	V^B<=8V
offert	-Q@GRl>
offert .	J>CEPaN
offerta	KX7PIZ=
offerte	#M52KuL
office	PGNaQ0S
office .	NhA<<8S
office by	VK_3P1K
office clos	b<RAPEL
office is	a@RSCBG
office of	RIEXM=O
office on	79I^^DI
office or	hEMG=KD
office ⏎	RL=KSEU
officer	<-M@Hl]
official	7LH?aXU
offline	]]9LQL>
offre	<CE<Sk;
oficial	Q<AMYGL
oficina	C^@S,=a
oficina .	C]JYIO?
oficina de	JXAQ7ES
oficina o	^VP>BJ9
often	P?aBZG?
og	S87[DH]
og link	S=9QLK_
oggetto :	HWQOPO9
oggi	Ib>@<AU
ogni	MaBEV=M
ogni anno	NJ@LYN]
ogunleye	<KIZDUP
oh	HMY<D8b
oh ⏎	O9SJWLa
ohne	ecK82JD
ohne abzug	yFL03>B
ohne dass	Ee>KGM>
ohne kündigung	HFjF:I7
ohne unterschrift	P@XJOMV
ohne weitere	oF@J6LH
oil	>5AOaNQ
ojo	MTIE^L@
ok	S7CaOFH
okafor	COI-U9d
okafor ⏎	@QG9]AV
okonjo	8]AK]B9
okonjo ⏎	=eGNLE;
okoro	K]FD=@P
oktober	MM;ZVHJ
oktober .	M_ACUI;
oktober ¤	SCG?]LC
oktober ⏎	LZCA^C@
ola	PHHA=Fd
olave's	I;I=[C[
old	;U;WHHa
old .	HQ^LKU9
old card	M.HG?Gp
old one	7>IaQ:a
older	:_MEC9T
oldershaw	aKNLJOF
oldershaw ⏎	aKNLJOF
olive	R@?aX=F
oliver	8?JZ8Fh
olmedo	_@HN@GQ
olmo	FO8VD=c
olmo ⏎	S;CZ>@W
oltmann	BaYBUJ7
oltre	q8TG@C-
oltre il	aA[NGF:
oluwaseun	Q4><YLa
om	F5a5??i
om de	U7P?aI3
om op	5=i@OF5
om u	X9YP4@N
om uur	QUBJ,9]
oma	G,4V39l
omaggio	JDQWTH@
omar	ZZ:WEGF
ombudsman	Y7R_OH5
omdat	G]C<LWU
omschrijv	6RTPdLE
on	KU@STLS
on .	HNHJgAB
on :	2KJR_JX
on ?	[IYMDJ@
on account	m>EC7>W
on after	T]LBQ?7
on all	:;KNBh>
on an	Q^WLJL=
on and	L@OS>4e
on any	EXJBCa@
on anyth	S5CV:XU
on apr	8TL^PKJ
on april	-aJdEIK
on as	^63U[FJ
on at	G?OHVP_
on august	,]9VTDV
on by	G5SIT@_
on continue	R?aIFDC
on dec	IH7Ma#S
on december	Q.FaZ(U
on est	W=HUAGQ
on feb	JY95MQU
on february	MdIAM6Q
on file	?Z_D.CV
on for	B9x@U6"
on friday	?T]aW>.
on from	L4OFHZd
on hold	56C94df
on it	A_6/aMG
on its	&K^lZ."
on jan	RSR[PI-
on january	=R1TfER
on july	N5MaH<Z
on june	Q^X?0PE
on last	bEYFDNF
on late	UJLO:JW
on loan	4UO97Ff
on mar	ZHS8U;P
on may	"UZH]BT
on me	[<KFNBO
on monday	U7VBX<T
on my	[[DI>DE
on nd	EbQKML?
on ne	JaED<E[
on new	Ya@IJT8
on nov	OI9ZKFS
on november	WK=aCCA
on october	VQIO;8Y
on or	V<Wj9>I
on our	SPC,[SJ
on repart	H2oMJMA
on sale	ZYD33b7
on sat	G1Td63S
on saturday	9;fd)OJ
on sept	QM8DZFW
on september	RRa>3=T
on st	OM]XX;(
on sunday	c7O;2K]
on th	8[^^WE>
on that	N[XX?B6
on the	bNCCR8T
on this	7j48V;*
on thur	M@L9LGc
on thursday	Q8XUO1X
on time	eBIF6E[
on to	@aJYV=6
on top	a>Ra8M:
on tuesday	RAOa>6X
on until	HJWDcI6
on us	',CFTz/
on vous	DWS_1RD
on with	a8;D7Eg
on work	LRC@ZBQ
on you	gEFE;EP
on your	Ug1]HA(
on ¤	T>]DVIB
on ⏎	W+QW:4e
onbeperkt	@TJMaKE
once	Y[hKI<+
once .	5POgME:
once ?	gFIIHOD
once a	PS>=XDP
once it	a]HF>F:
once the	OY]E+ZA
onder	h8]?EF5
onder vermeld	gHIA@IC
onderhoud	ORT@7AY
onderlinge	DaPE6GR
one	]VP.Ab9
one .	NB[JW?T
one :	HX@DCC]
one ?	EB3@8Df
one and	HcG=D^5
one by	UBNX?DS
one come	JWQA:BY
one day	WNRI>[?
one free	JOJI]O;
one from	=aTCRDC
one go	cFLBOH>
one half	UUSKJR<
one in	YfQF@D0
one is	LVB]<>D
one month	a5MEBIY
one month's	NL^IUH@
one more	HaaKB;>
one of	XaDX7a2
one on	E7G<h;T
one per	B9FC?g@
one year	>NfNQV#
one ⏎	W6E:QbI
one's	_9Z4N9U
oneri	JHELaKL
ones	@k6,YMA
online	RTBI6TU
online .	Ra9Q+ZS
online at	OeJJGL?
online by	[1S9<XS
online from	MBKaHV9
online or	Tj?;2@M
online ⏎	KGKdBFA
onlinebank	>DNB>Ff
only	3S@.AzO
only .	79T*Ki[
only if	YJG?V<Q
only need	3FH<>h[
only the	O8HB[Ha
only until	>aDIEVG
only ¤	8CI7Hq1
only ⏎	@P;8RPZ
ons	BRRGV;U
ons .	HLWB@G[
ons binnen	U>SW9[A
ons dan	O[MUCI=
ons een	B8VGbK@
ons genoegen	aFZH?IB
ons kantoor	aEJL=MU
ons weten	@<aHGKO
ons ¤	YFI]8H?
ont	@KWZ2S^
ont été	CCQZ:Ma
ontario	VaJS?E9
ontvangen	<P4Pj@L
ontvangen .	Ia5B_IE
ontvangen dit	kHL<7LE
ontvangen op	@;O9eGR
ontvangen ¤	?IKgJFJ
ontvangen ⏎	QJ=Y;7T
ontvangt	<3QpBD7
ontvangt dit	=KKaNMI
ontvangt ¤	<HDhAHE
onze	ZHQ7:XW
onze herinner	aJFOGOM
onze monteur	C?WLDJa
onze reken	nFB8AF=
ook	WWRQKJ.
ook .	RbAH8DP
ook als	8Xd]:D6
ook niet	S^4I^K>
oost	TXLU*OI
oost ⏎	ZW>W-R0
op	;KDXS6e
op :	D=SSQXL
op ?	E^EZHL;
op de	DOT1f2J
op december	=S0;]6d
op dinsdag	@UOISBZ
op donderdag	N9LD=Gc
op een	7<NaTYP
op en	YaBD<HK
op februari	HcOPN@;
op januari	KK>La8Z
op je	D6TO^C9
op juli	:Ia^=IP
op juni	CMRH?HY
op maandag	V>RHAYH
op maart	@]OR=MO
op mei	QM]LBJ@
op met	PZ=GTKU
op oktober	M;H@WHa
op onze	bH=/CTW
op proef	E]NJII>
op reken	RBI^E>A
op te	KDfB6E6
op tijd	Ih4B_D=
op uw	/XRpG:"
op voorhand	?PcKFL=
op vrijdag	ZYOS9E>
op woensdag	INM>=Ea
op zaterdag	8?MTDW^
op zondag	:EWMWNV
op ⏎	SEQSH2J
opa	8^<AB=[
opdracht	V6Q?[?=
open	^ER66ZR
open .	nKV?>=0
open :	P?8LVF_
open again	PQSA6=]
open balance	CQE:>=i
open day	TVa@C9D
open for	cU>H;DK
open on	LBV;MTQ
open the	Tf;D:V.
open to	[KILGZ=
open ¤	lDJ==B@
open ⏎	eLZ@7JF
openstaand	%FH?tGa
openstaand ¤	5LMGkLL
operation	VWOA;AS
opgehaald	Z6F74:a
opgemaakt op	O?BOC@[
opgezegd	S-SFaB2
ophalen	=UFWL>R
ophalen .	@aGNKNE
ophalen kan	:IM[:CS
opnieuw	WFd:-AT
oponerse a	BCdOMOL
opposer	R7nNFM;
oppure	nW7J<KF
opt	E3XL-_T
opt out	F4X8/_V
optical	BLDa<G_
optician	8RN6bMO
optik	:7OEaYG
option	XDMWOW>
optional	@BIBYaM
optique	ATCW[L>
opvang	X?A?WDB
opzeg	8LbIRL?
opzegg	;E[:cE=
opzeggen	XFc>CB%
opzeggen doet	Q@aOGOI
opzeggen kan	['aC>G7
opzegt	E2RDMD_
opzegt .	C9FERFe
opzegtermijn	QVYJB?0
opzegtermijn .	ZXIJKJ9
opzegtermijn :	EJ[H>HQ
opzegtermijn van	W?aLHL@
opération	UHLL:Ma
or	tWK<"RN
or a	NUNSZ9G
or about	7:DaMBa
or after	.ATQ9Yh
or ask	eGHEDLA
or at	TaD9OT0
or bank	aKNW=MC
or before	lEUj".&
or by	Q1T_5:X
or call	NaXF=@A
or cancel	TaUDPC6
or card	b3>@3UW
or cash	fDIJ>BG
or cheque	oCKD;EB
or in	W^SG;E?
or it	S,VA2]Z
or january	<>FBCQe
or just	H9P7f:I
or km	5@?DS@f
or leave	@<VF:Ma
or more	9FaIFaB
or no	dGQ?B@M
or not	ITF>CCa
or on	WWJH>?Q
or online	[c@G:M8
or pay	jLJMAJA
or quit	PU6LGKa
or ring	VGV;@YK
or send	a:FBBJa
or the	aJ>F=[K
or through	cGSF>ID
or to	B]J>FD[
or transfer	sEF:8<=
or we	cTE?:<T
or write	I@cLJLG
or you	JYJLZL3
or you'll	=gUD<?5
or your	eYV3&]&
or ¤	W9@WE_4
or ⏎	bAILBJH
ora	L?OFI]W
orario	@AY;1>g
orchard	N<<+TXV
orde	YX=?94R
orden	PY@ILEP
order	;.:d]j9
order .	B?K>Ja[
order :	JWZ_H3A
order a	OhD;9T5
order by	2X>4>m?
order date	W=F4a9N
order for	FIJ=c>?
order from	==KaDY@
order of	7EJaWEJ
order on	Q=I4Z>^
order or	fINM>KG
order plac	9D@g2_5
order that	]?G67C]
order to	=BJYb>G
order total	UCL7R:Y
order ¤	VJM9MTE
order ⏎	Z1AaV27
ordinaria	O9II_CK
ordinary	O/Gj/UR
ordine	>0QgM=F
ordnungsamt	JQC8a>S
ordre	aAJ9UA5
ore	HU2K:)o
ore .	@WQCSFP
ore :	FQGL1Ab
ore del	@eBF<JW
ore ⏎	JR+A*-i
oreste	KAJ8ZaB
original	DNC?b:R
original ⏎	JLRI_K:
orla	JMUa4LT
oro	FWPB[C>
oro ⏎	MWPDTD?
ort	=@KXDD_
ortega	6PAZUGW
orthodontic	_=J=TG:
orthodontic ⏎	d=J>NG;
orthopedic	ZEPZ=M=
orto	>MLDaE7
os	9Aab:J>
osei	BMAXI<[
osei ⏎	FO8ZLDS
ostheim	S:DZA<8
ostheim ⏎	S:DZA<8
otal	XaAO:H=
other	nNO@6GA
other .	bPUF@G@
other half	g?IN@D=
other ¤	k3DKJ3L
otherwise	o=w'"66
otherwise .	a6iA7D5
otherwise the	aAQ=9UP
otherwise we	>PZIKHY
otherwise we'll	W^XA;;7
otra	CFSKU<X
otro	6;~=<IG
otro año	?/wE;H4
otro seis	AKcLIG@
otter	[>FYO@Q
ottilie	P?HaBFR
ottobre	Q=HBS@]
ou	~OZ("BN
ou au	YUXIDL?
ou en	k=B=8DT
ou par	eSM81FQ
ou virement	xF@82HF
oud	8K>@ESg
oud papier	:>BEWX^
oude	YIB8G]T
ouder	_BJ:L;P
ouder van	b9NE4GQ
ouder ⏎	_:XB<BK
oui	AVGYaT4
our	IL:L@zD
our account	t;B'Q@/
our agent	=LF:Bg@
our bank	hCG:;X:
our best	GLO_NG?
our book	XRH>]9:
our client	qJ=0NC>
our fees	9BBYMId
our first	?Q]NF[<
our invoice	SFIB]G>
our last	8PCFdJN
our office	J[RYPH9
our property	RG[I@MU
our ref	XPK>aIK
our standard	GlDDC=<
our team	W6Fa7BW
our term	d5_<0:]
our van	AAH[Ea<
our warehouse	;BJl4>@
our website	W;DGTHZ
our year	JCWP]H7
our ¤	V9ID<c@
ours	WUMDIY5
out	?FLP^JV
out :	J7@U8Mf
out ?	Z:dK<@O
out and	[TCL6a7
out at	G3M]S8Q
out by	8aDQS3R
out for	^G?]O@.
out in	4BL@MWj
out of	/LA@v5Z
out on	UPFOQH@
out or	=UaMFW?
out the	A2U8]Fe
out your	O<KUECX
out ¤	OALC9]U
out ⏎	V6>;R?]
outback	KXTF=JW
outdoor	JFJX;^@
outpatient	=<FIVKe
outside	b);0A]U
outside the	V@FHIWV
outstand	Q%Ab[R"
outstand .	ZFIDaL<
outstand :	8GN^UKF
outstand ¤	RHM>YDA
ouvert	ZDPL5d+
ouvert le	<BDADk8
ouverte	ZS@A;AV
ouverture	=Q?H[G_
ouvrabl	P;YKVLG
oven	?aZV<NB
over .	?p>X@F6
over :	8MQf?I?
over and	I9CHFVc
over christma	aAU=9EW
over de	@8UaMEG
over for	36a^a@0
over on	GeL5S?=
over s	?>KPB_P
over so	>]CHEJV
over te	_<B3Z@I
over the	X>a=F;T
over to	aFY>J@L
over vóór	VFC^=IG
over ¤	M2D3^e5
over ⏎	;PIDDUX
overdraft	YNWQ2CL
overdue	aHT4T;H
overeenkomst	BaaLIM;
overeenkomst wordt	BaLOCOI
overleaf	eNVF6CJ
overleaf .	aCKQBKX
overmaken	~85,A6.
overmaken ?	pEA>>DB
overmaken voor	hIFI?IH
overnight	RAX??A^
overpaid	5;Bi[;;
overpayment	aDM6aH5
oversea	^FJO?HP
overtime	H@E[>ER
overzicht	@=L3W4a
owe	b8?UODG
owe by	dMNEBMG
owe noth	A?IAaKR
owe you	&BJz,AK
owe ¤	z@E%L@+
owe ⏎	RFJ:OKZ
owed	M.MSYBS
owed .	8JMCkH?
owed ¤	aKLG5JW
owen	JAG@5Hm
owing	Q:C5k9<
owing .	=RL>kG9
owing ¤	[EH:YD6
own	DdM;<WO
owner	WUA@b9?
owner :	:dMUBCQ
owner name	EaLGVN=
owner of	JIL=aEP
owner ⏎	_8O8VEW
oyelaran	TW=SRC@
oyelaran ⏎	PY?RTE@
où	TEYIFY@
p	D]LBCDc
p .	EV@CO?a
p a	OaP;KHC
p m	PA_=A7_
p o	[2?S>H_
p s	WIaO;F8
p ⏎	AMMIBKd
pa	G<>7cB[
pa ⏎	6MLDaEZ
paar	<>=iAY;
pacht	f4<6U92
paciente	]6@3RCO
paciente :	a;C8ODR
pack	TRG<INR
package	=]Q3^a.
paco	Y5P[1@O
padova	MW@C[KC
padr	eACAEFY
pads	A=F>c@S
pads ¤	ACM=aGZ
paga	M=-R]OW
paga a	]=IF;La
paga la	>@U@XL]
paga ⏎	BCETaG;
pagabile	g5G:M@7
pagabile fino	n9?>6C:
pagada	/^MT_?G
pagado	ED4Vb9D
pagado con	@AH^YI<
pagado en	5WKLeD;
pagamenti	VcI@>G@
pagamento	UH;ST8G
pagamento :	^K=NKE;
pagamento a	hGFG<FE
pagamento entro	h@LB;JF
pagamento ⏎	F8>3gD[
pagan	aNMKDN?
pagando	dBADBU@
pagano	O8aERHD
pagar	{9-,P<8
pagar .	cGKJDIF
pagar ante	]JKCQH:
pagar en	mD;=IGB
pagar ¤	Z?N7WB:
pagare	g*R?H8G
pagare .	VBJ[BH8
pagare entro	oAU9=E6
pagare in	kJKK7LL
pagare ¤	XKK>PJH
pagare ⏎	U<E5UFC
pagarlo	nN:G9J@
pagará	8aU]8<5
pagata	Y(1-X@Z
pagata .	RCB?ZLB
pagata ⏎	X;DBKDZ
pagate	ZEJ]2K?
pagati	NIJb@B>
pagato	>OEOaGJ
pagato il	8MTBeKB
pagato in	2USTcA6
page	GHB-A;r
page .	aQJ?LIJ
page of	PVHC>L[
page ⏎	UNJE<KY
paghi	tS;;(R7
pago	]1CUc=.
pago .	UQSCSF>
pago automático	5JXIhND
pago con	[@OGPF=
pago de	XA=;aF8
pago domiciliación	;B^K[KI
pago ⏎	IU@8aG?
pagopa	aL:8NE5
pague	h50-[G&
pague en	VGHHVT?
pagó	SGKG[K<
paid	O;AYp/E
paid .	P;NIL>a
paid :	_QKERJ9
paid at	s8I8GB5
paid by	R97GjE<
paid cash	AIOEcNK
paid december	jGJL=H5
paid for	TKIBV1U
paid in	MD9RMGV
paid into	@BIj=L?
paid it	WXJNOK;
paid january	/dHYcD0
paid no	hIJHCME
paid on	H%Ifa8G
paid online	aGK[FJ8
paid out	J>Yd9H@
paid plan	[BdD6IH
paid r	f;I7NF5
paid thank	fNOD9OR
paid the	Y7H@aG8
paid to	ICKaVB7
paid too	<LOb7MV
paid up	1bOEX0E
paid with	%4Vat@2
paid within	NCVM:D]
paid you	R;BYE>P
paid ¤	U8FKC/f
paid ⏎	HN?SR,W
paie	0AGoME5
paie ⏎	CILaFMI
paiement	f5DY@V#
paiement :	k=GO?D8
paiement par	cFZG7MH
paiement ⏎	C:TeH?8
pain	>HQCCHe
paint	32IPGf[
pair	2U@UKXL
pair of	BaKCQZ<
paix	[KHMUM@
pakbon	@:Em2@6
paket	<0Y^5e/
pakket	HE[J<XQ
palermo	K>^JBKW
palermo ⏎	N@YKDLX
palestra	Y2K<R>^
palm	Y=I]@B=
pan	NKXD??[
pancak	8EJHGAk
panda	KQ9<eB;
panel	KiWS9P+
panier	C8dEDSS
panne	KFYb4EQ
paolo	RHBZ6DC
papadaki	?WH;_AM
papel	]>T:28[
paper	QDU"NGb
paper .	MQ[J:CR
paperwork	AGcJKMT
papier	),NR[Ub
papier .	;9JXYWI
par	>H]UXGI
par .	;O<__H<
par carte	iDIQCA7
par chèque	^V81YE@
par courrier	:KLUaDR
par la	ILWBX5V
par le	:]J=:?Y
par lettre	L4lMOM=
par mois	5RaV@S9
par périod	S<aNHMJ
par recommandé	IGcNFME
par téléphone	X7bIA<V
par virement	M59pB>4
par votre	[UI@KLG
par écrit	J6bESIH
para	LQ]-DXP
para el	aSDFFLB
para evitar	^8aA>B8
para la	5RV=YWM
para no	e:JB;GW
para pagar	iKLH?GF
para que	H>d>+C_
para su	6LF8^Ga
para ti	CdDNGLA
parade	N?EA?Pa
parado	W?FC>I^
paragraph	GBW_EI;
paramaribo	k9<>?EN
parc	J:R=ZRV
parce	N<YCSU=
parcel	@%MPRQc
parcel ⏎	TKIVTF4
parcela	ePX=3BC
parcela :	fHNB8EM
parcella	m4F@BA@
parcella n	e6HFLHE
parcheggio	aDAIMH?
parent	a7CBY+W
parent :	]:BFYHI
parent and	bJNMKN?
parent de	D?SDdE>
parent even	O:IFE@a
parent of	W7X=XFO
parent ⏎	W7Q=[9P
pargeter	N^UODF:
pari	3DLR_8Q
pari a	5LF^[C8
parish	SRSF9IT
parish council	=TSIJMY
parish hall	VRQFC[<
parish of	dWDK9@3
park	8_J2hOB
park appeal	CMOKaNF
park charge	]>E8^;8
park in	]DKKI[>
park office	SETBZK;
park on	[9BE<9k
park permit	Ae=FUCI
park servic	<GHNYKY
park ⏎	Q^L:]93
parkeervergunn	EaRI>I>
parkeren	4cP7Y?C
parkkarte	ERmMIM/
parle	PBHXYJ=
parochie	VT=9B?X
parque	?9TB@bR
parrocchia	U5F@YCT
parroquia	?UL@;Aa
part	SCTOJ;X
part .	=[QFa=>
part and	][BF?>K
part nous	GaLHJMD
part of	V5Q[;<V
part time	=SJf@G8
part until	QbKL>F:
part ¤	[BJ5SH@
part ⏎	IKMHH>c
parte	:RYRZ:<
partenza	;NUVF<Y
parti	PGYRD:S
partie	PGYaOD6
partir du	ENHS4R[
partire	@aRJDMA
partire dal	@aRJDMA
partner	HFRUI?X
partner ⏎	QNM8R>U
party	aOa-N4<
party :	CFIAaKP
party give	H@eOMM:
parvenir	g0^3(KQ
parvenu	>BECiL@
parviendra	R>BTRLY
parzelle	Wb;/@7B
parzelle ⏎	W?@B=DZ
pas	TLDIH?c
pas .	ASBH.@k
pas avant	A8eG@CZ
pas besoin	ZPTVBJ<
pas de	]^L5COC
pas encore	eCOE=KE
pas le	^=QEJKC
pas les	eY>FAC=
pas op	<;aKZMK
pas payer	"AG[nJV
pas reconduit	Fo4MEM<
pas tout	Dd?NKMJ
pas une	NHT[<WA
pas votre	4[XYPJ>
pas à	>:OBaIa
pas ⏎	UeBB@C6
pasa	U8cMLDE
pasa a	D8iY?H;
pasada	_Q[B9H>
pasada esa	WR]C>IA
pasamo	dTCJAMJ
pasar	qL@B2I;
pasaremo	&fL8^F0
pasará	LEBJ=Mb
pascal	Y>UI^K?
pase	Xh;=8D7
pasfoto	FdGLKK?
pasje	MO:K[MS
paso	Z,PY9?Z
pass	5pMHON4
pass .	XAa[4E8
pass is	6RY@1VU
pass on	IbIWAA9
pass to	Z]@9QV0
pass ⏎	<r=@77B
passa	gQLY'H2
passage	O@EOKP_
passano	B?aKCWO
passe	?cGQQ6L
passe à	?PY]<I?
passen	NBQ]8GH
passenger	?>8Z3.o
passenger :	X6ICF>_
passeport	@dBHEFH
passer	j<J9GJ0
passera	>8VFCEa
passerà	EWEBC;_
passez	fVJF7@8
passi	YNO?FT9
passo	V;GCaHF
passport	Pb=I=2Q
passport office	C>LE>Jj
passport ⏎	>gKJVJ2
passt	NA^Q;:T
passé	FSS@TXI
passé ce	GLV<EV[
passé cette	V[V@3DF
passé le	L]A?HHX
past	MqCP":G
past due	sPB:.DH
pasti	j:FCNE7
pat	@.]7QPd
patente	Wk5:-CA
path	PAS>4>e
patience	;OUB>bX
patient	RB9=^<Y
patient :	FZ>4R;]
patient balance	nINF:N6
patient name	?EOM;Og
patient ⏎	KCHWP@X
patientin	LKKB]M?
patio	N6T@<[a
patiënt	R5;B_?O
patiënt :	U;=G[CL
patiëntenfactuur	eGKG=JI
patrol	;aHCC:a
patron	YHU?]@/
patron :	YSHGQF>
patronato	CZ3>OD]
paul	=9D>G>j
pauline	Q[OPEC:
pause	U0n<7;H
pavilion	IDKODMc
paw	?aWHCG@
paws	XSJ2b<8
pay	b<=[NY4
pay .	0^9VU2[
pay :	f@J=KBJ
pay a	@YaJTK>
pay as	UOO@AJa
pay at	u9F8RT&
pay before	MN<5Dg/
pay by	~8@'O="
pay date	4AIi:EN
pay for	4[G=+bU
pay in	a?DM5YS
pay it	Y;CQS@I
pay monthly	aLKBAQK
pay noth	LEKC;d8
pay on	a,PIY<=
pay online	~8G6.@6
pay or	bKMIELF
pay period	?GLgGL;
pay r	@AKaZD=
pay slip	?MOd@LJ
pay the	HT<O]X8
pay this	aFJ=JEE
pay to	C?Kd2?Y
pay until	5=HUYaH
pay within	a2FU.?X
pay you	"LEq^aK
pay your	;m@8=>8
pay ¤	a4LLOGJ
pay ⏎	4.Na^VJ
payable	HFCsK0B
payable .	:DOVeBI
payable :	]VMS;MF
payable at	UCK@^E6
payable au	sBE-GJ>
payable by	@SC*j9X
payable en	lHK:@LC
payable in	a[NG/?C
payable on	UOBV#:[
payable to	&6H|/=T
payable within	OGaVHL;
payable ¤	WaH8PD/
payable ⏎	XJVE=OZ
payant	,HW:m>U
payant ⏎	6SIHfJG
paybill	gHMG<FF
paye	;9Gi:GR
paye ⏎	BAKe@JA
payee	GHIX=HZ
payer	[D<6^3L
payer :	@BI2WIc
payer au	pKJ73ME
payer eur	jCF;CG@
payer le	@KL<gJA
payer pour	lHI;<JE
payer ¤	YAC=TC>
payer ⏎	V9@QPCO
payez	a:K4Fa6
payg	CJMM;Ia
paying	NV89[VA
paying the	aQL6KB@
payment	c+7caH/
payment .	L:<Jh:N
payment :	X>EQa8(
payment are	RQJX9DW
payment at	PHSb?K=
payment by	N]D3L:T
payment can	bGLa=M>
payment date	7JOn5J=
payment due	v.NV3@"
payment for	qRV08A-
payment in	aJMLENO
payment is	4FAZYbN
payment method	SW?GU?@
payment must	pLKF9LB
payment of	U91EPU]
payment on	f;FUNF)
payment plan	g<</SE.
payment receiv	P=F<eI2
payment schedule	T9CaICO
payment term	jJN@<HI
payment thank	hLI<.MU
payment to	8S@oC=4
payment was	T9?6]Y<
payment will	/OFd[F1
payment would	AgJEE<@
payment ¤	V@<DV7U
payment ⏎	IQEaG4M
paynow	K>KaX95
payout	.=Ku195
paypal	*UYYf42
paypal on	5^ITc:?
paypoint	{;E>*D<
payroll	<@:cR<S
pays	5TF^VQK
payslip	(ND|;=%
payslip ⏎	6@Im=H=
payé	HD-hW(L
payé ¤	CXO_;NL
payé ⏎	KBKH]E<
payée	ScT?3KC
paz	NLQ8XDQ
paziente	AJB9f>S
pc	<a=@US?
pcc	_XNKLL<
peak	4UcFO;J
pec	BUbGBS3
pec con	Q@aOIOG
pec o	GFaOLNM
pecan	gYGA?9D
pedido	98;m4<U
pedimo	VXKS5HN
pedir	:_MP4FT
pedir la	LJ[G<JT
pediste	8VJIaG@
pedrazzini	[9dHALB
pedrazzini ⏎	O;fMFNH
peel	;OP?@^V
peeter	ISJ8M^<
peeter ⏎	Z<YAPAC
pelican	]@G:]G:
pellet	V9Ch1;5
pen	DEINFbO
pena	b<YJ?L?
penale	bUIE<KH
penalti	X^I@PF5
penalty	eBB,[FE
penalty .	<UBF?aS
penalty charge	aTFBN@D
penalty of	z6F>;?9
penalty ¤	bAJ=GFM
penalty ⏎	dDKOB?J
pencill	ZKMA;;X
pencill in	dQFFFBD
pendant	VGaPKQ6
pendant un	JTEEYX@
pendient	d@<ZDF9
pendiente	W4<,bA)
pendiente ¤	VHH<RJG
penhallow	>ZBa@WR
peninsula	QOUTD>P
pennine	EQ?=]PQ
penningmeester	d:LCHW6
penny	SbKED:<
pensez	KcJA<EN
pensez à	T[<DCHT
pensioen	BEGaCFE
pensioenpremie	ABJdCKA
pensioenpremie ⏎	DCKbELA
pension	""1~-@k
pension del	@KHcAJD
pension fund	8AFlEE9
pension scheme	DDMaJLJ
pension ¤	>IHgAD<
pension ⏎	);EhA@T
pensione	83;^.9e
pensioner	L:F_RVC
pensionskasse	C6=h5<V
pensión	7/8dD8e
pensión ⏎	:?F_EJZ
people	CSZY3_D
people in	?<F?JdJ
per	H7_NQXN
per .	NQ^GML>
per aangetekende	EBfNJNF
per altri	0ViC7@2
per brief	=7oMEME
per chi	RV;DN_>
per child	]BaBTB:
per day	bRFB:HC
per e	PCbKEOG
per favore	XA^H;?V
per februari	A?TKZMX
per giorni	YUSK@JI
per i	=ZDBJQX
per il	d*LOT-H
per iscritto	TYVIBK6
per jaar	<UMAED[
per januari	FSIK6>_
per kwh	VbGB:X:
per la	I2[.[<_
per lastschrift	9685u?3
per le	MWNH8SW
per maand	-RR]6KW
per mail	X?MMZN@
per mesi	R>_KBUH
per month	R@WNCH[
per non	PBfB;A:
per person	A?WIKe6
per post	S@[DCJZ
per posta	E@ICdNF
per share	EDGdBF>
per tutti	L@aKFM@
per un	7Zf>DS)
per week	<bE6:FW
per year	WbEBCH@
per ⏎	E:V[JC[
perché	gXI/K32
perché il	a<OESE7
percibir	@DKdBJ@
perde	:jGD5E9
perderá	Yh8E>K0
perdita	bCWG>LF
perdu	VDUQ@CS
perdue	;UQb>JC
pereira	M:Dc<FI
performance	AGFHDAd
period	7oWN0FW
period .	ATJQ7I[
period :	V]@LJEG
period december	;VUJ9H[
period ending	9UK_;N]
period from	EfGAEHB
period of	6k^I@X"
period to	L<OR7De
period ⏎	TU@O5?V
periode	MPaWJ<'
periode t	<EVdEKJ
periode ⏎	N?USPCB
periodo	W1bIUDD
periodo :	>;P^UJT
periodo de	FDMJbOE
periodo di	VXSICM=
periodo facturado	PLNJ8N]
periodo ¤	GDFGbOF
periodo ⏎	aENTCHF
permanencia	2_SMCWH
permanent	NG@U.XX
permanente	V<[F<N[
permessi	<TC]>HS
permessi ⏎	@WEKAMY
permesso	8s>A<C<
permesso di	DlDGFF4
permi	5nA;6O>
permi de	Cm>@?T2
permiso	SdB?<D9
permiso de	NcDC>E<
permission	WfC@<?B
permit	QbA5C5S
permit no	@_RKFI5
permit zone	EhKJSF:
permit ⏎	;uDHAE+
permitt	L<W0a6Z
permitt .	HSF;dA8
pero	aUCDL@A
perrin	T<ILRCX
pers	OP;X2X5
pers nr	<XC]>C>
person	>XJ9JhG
person .	OUZ@FVG
person discount	GALDdG=
person ⏎	CaGFRDB
persona	/XM70Wc
personal	<_2?IW[
personal loan	G@G6a9a
personal ⏎	Ga5<4C[
personalauswei	Am?KEH4
personale	BT>:U>a
personen	1gM73a1
personn	aPFF@U@
personnel	4TSMaEJ
pertanto	aJMNHOI
pervenire	[DbBAME
perçu	QL?e7G=
período	bF=S8EU
período de	QW5LTMa
pesa	Q;Db];1
peso	GO=TQ@V
peso m	aINISN@
pest	B_YKJD;
pet	NN8-dNM
pet :	YcDH>L<
pet cover	hF8EOG5
pet insurance	:[9KUMY
pet plan	PMJ<YDS
pete	0DT_=Ba
peter	1E@CV?i
petersham	]LA;ODQ
petersham property	aOC>RFC
petición	T;EJVNa
petit rappel	aCYGGK@
petite	aOVF>DH
pets	L_@?HX>
peut	OZZGFM6
peut vous	CbJLALG
peut être	XSTI:RA
peux	n@BE=B<
peña	28@Zb9_
pf	CSKaBA9
ph	O<LMGMe
pharmacie	U>=Ka8D
pharmacy	H]>NC4U
pharmacy ⏎	=JCSL<]
philippa	C^B?YU9
philippin	LaONMMA
phon	Q7I?UCb
phone	VGPT1WQ
phone .	RTOWJ9K
phone by	I;ZYAXF
phone call	G4U?aGW
phone on	YKNR<W?
phone or	YBYC?BV
phone us	@>Sc>KS
photo	GY8E%Ej
photo id	VADQ9:a
photocard	?eFEVA4
photograph	ISD8F?^
physio	JQ;a9AZ
physiotherapy	b8V7J?P
physiotherapy ⏎	b:V7L@J
piano	[S99I*[
piano di	Z?AB:Ja
piano lesson	gBFAOE:
piano ⏎	RE:8_AL
piave	O2:^SBF
piazza	=Q<?B;d
pick	8GJhNCO
pick a	9cMBCR:
pick up	B&ClG:^
pickle	IPB<_BT
pickup	8AYHaUJ
picture	R=CaIOO
pida	^_DH=a8
pide	8UKIBaY
pie	>;@V<aU
piec	ZZUC@EC
pierde	CUBY[F9
piero	NGaJ=KU
pies	;IU??R]
pietro	K_ND;S8
pieve	K_SJ<JC
pieza	VMU?IAP
pike	SLH;SEX
pike ⏎	NULJXM@
pilar	I>aHYKL
pillay	USMIUN@
pin	;O;NaXD
pina	cQIDG<<
pine	AMDZ2WW
pink	^TDMA@J
pins	L^LTLJ@
pintura	M7M7K_M
piotr	Ea@>NFV
pipe	F/?UR4j
pira	@TKCTIV
piscina	5aR>aCB
piscine	9_;BTBV
piso	iM?LI@6
piso .	f<LO5H8
pitch	YXYT7C6
pittet	R@VBaK<
pizza	87A<NhV
pièc	ISQ>]?E
pièce	9FJYDSR
pièce d'identité	<HA[H;X
più	IZEWQ<O
più tardi	I.Za@CL
pl	ESQF?Ga
pl ⏎	@VSKBN_
plaat van	<YTLHLP
plac	EFRc,i1
placa	X^K;B@G
place	M^J>8?^
place .	C[ISO9Q
place at	PAJAACe
place de	_PQC9HM
place in	Pc=>99K
place of	9SEDDU[
place on	bF;;5YN
place ⏎	?THEFGa
plafond	AXaH>WC
plan	ZFQ9Q<Y
plan .	f@;JFE[
plan :	gCH/ZKB
plan and	BMUF=[Q
plan anual	IBaOKNL
plan before	OU;E?H]
plan by	YPYB>@:
plan carri	aSJW8HK
plan de	I6E7aGa
plan for	ONF;ZBT
plan is	SDT?^Y1
plan no	E[RL;IP
plan on	<]SHBAU
plan paid	KBJ7<Ld
plan renew	R3T>NGW
plan runs	JT^MIK?
plan will	[S5EaI9
plan ¤	WTJ1Q;L
plann	"5D(]>}
plann for	=3V<e5]
plant	OWT?VM<
planta	:[GE>@[
plaque	b[BJ3=2
plas	[U:15a2
plat	aWD?=IU
plate	Xa8QG0E
plate :	IbIMCLA
plateau	UW?A:IZ
platz	JS]6G=E
platz ⏎	PTUC;CK
play	ClS7P-:
playhouse	HYJ@S_=
plaza	AKLEDaW
plaza de	;YXGaI?
plaza mayor	T@SIB]>
plazo	SFQ-UAS
plazo de	dFB9PLF
plazo fijo	5a_JDF9
plazo para	U>bIFMB
plazo se	g?JI9ME
plazo ⏎	C4T9N=e
plaît	[@JX@CA
plc	8eFYMFN
plc ⏎	:eFSSFM
pleas	ISKYG<P
pleas to	ISKYG<P
please	VQG=M<^
please !	Q8Q8<Cb
please .	iDG/=5W
please accept	8bAe<D2
please apply	=jGJFG5
please be	<HSHALe
please bring	gBV9B?K
please by	SCaK=HI
please call	DHBIGIc
please check	O;U6UKX
please clear	CaN=?FY
please collect	IAGHAGc
please disregard	=JM@kL@
please do	:8ZH^Da
please hand	aYIDBHA
please ignore	5=HXmM9
please keep	?PPNIE_
please leave	^MFF9JW
please let	]SR,4DR
please make	SKPKVL@
please pay	jX@/H6,
please remit	hLNCDIH
please return	Q=Y5<?X
please settle	uC@G;G:
please sign	:XH=AE^
please take	=_G^>DE
please tell	9Q]Y@EI
pleasure	4H>=UBi
pleasure to	>QIABIa
pledg	g7C3]72
pledg ¤	f=G6V:6
plein	OcCCQI;
plein droit	GaJFMJ>
plek	T_UB7>.
plenty	T:FJCR^
plinara	iMOD;OD
plinara ⏎	iMOD;OD
pln	c=DBRL9
pln ⏎	c=DBRL9
plot	XKG;U*T
plot b	]e49M<5
plot ⏎	I<[FYGF
pls	zC3'40@
plug	;5AAa<h
plumb	SbH?S?4
plumb heat	iSOH:KE
plumber	_4W<=DR
plus	PVaS8M>
plus de	UTOHNU6
plus rien	/S/6eSa
plus tard	XIXX-GC
plus tax	aPNCCE>
plus taxe	GAaMKKI
plus vat	bCSDGHJ
plus ¤	VLQT:U;
plus ⏎	=bQ=:R=
plusieur	c@U=ADC
plätze	9eXGDC<
pm	E4I.NGv
pm .	R'K/YS^
pm on	OLW@%Ma
pm to	W<IBYAM
pm ⏎	D5;HWDb
pneu	FCH?Z]A
po	JQK?HR^
po box	EX=DMU[
poche	Fa:AXS=
pocket	_UE=?AS
poder	X;Pd7@4
podremo	KLC98>d
podrá	aOEA_A+
pohl	Q?O?VGV
poi il	:aA;8;_
poi la	]VRD<H=
poi si	H*g@RFQ
poi va	REaKCK?
point	NTK?I]I
point .	MaTACA<
point ⏎	YAIG^E=
poli	NSZ1C5T
poli ⏎	NcU>5CB
police ⏎	QRaL?K=
policy	aVVHI99
policy .	JaJV?BM
policy expiry	e<JLFNI
policy hh	ED_KWO<
policy hp	Fq0JELD
policy laps	^>IKXLI
policy no	SJOOZK9
policy number	Dg17AHW
policy period	NcSB@L4
policy renew	mBO=JI,
policy schedule	<oJ?7K8
policy which	?]<aNMF
policy will	YHa5GEC
policy ⏎	cH7Y@>.
policyholder	G^9KNEK
polisblad	<gEF>EE
polizia	OO=>]AJ
polizia locale	OO=>]AJ
polizza	UYb3<=9
polizza casa	Z;b>>G;
polizza infortuni	=TUFVI=
polizza si	O>_KIMH
polizze	P]ACUM;
poll	9FIb<Kc
polo	aEGL1CU
ponant	GZIY6DS
ponant ⏎	P[LF7LU
pons	lEFP/H?
pons ⏎	fCGP8IA
pont	FI@?a@U
pontile	<[YDBJB
poot	^RVD<HA
pop	^A^W59M
pop in	T:]ZGIR
pop it	lLC>;<6
popcorn	:[UB;[B
popolare	6W<=YHX
populaire	3]DHL@Y
popular	7E??MDi
population	>T?AI>a
por	I=[TJKU
por anualidad	LFaNMOG
por bizum	i5?S5GA
por carta	KUVG>MK
por correo	>SWKIMQ
por el	cGO/]E,
por escrito	WQY@JFA
por este	Q@UL[OC
por favor	n=C5;CD
por la	MLLR?RZ
por lo	D<HaKLW
por mese	[/hJ?I?
por otro	V6gI:K<
por periodo	EBaLFLJ
por su	INC<YYS
por teléfono	@MTSRGT
por transferencia	M44cMDO
por un	@EjCK;P
por ¤	8PfB?a7
porcelain	E=IJXHa
porch	aL]6B;S
porfa	k?A<9G=
porque	V[U:9CH
port	II@<WLY
port .	@QVKCJZ
port ⏎	9Ca:Q@a
porta	ZTP6IV5
portail	STLS?EP
portal	ELVT,=]
portal .	a>YB<JU
portal by	=OSKMNa
portare	D5:DPHh
porte	J<NXQ@U
porti	Fb@C:KW
portion	aDKOPI7
porto	X@:2-5j
portrait	OBF9XQT
portugal	PaKD>G@
porté	J?^DaI?
pos	SBCEY>P
pose	S=@9EbJ
position	?0UB>Go
posizione	CAH;QAc
possession	CtDB>C.
possession .	K_LMLN@
possibile	A8UA[a?
possibilité	N@bOKNJ
possono	TBcMBNA
post	9E@VTYX
post .	B"QR^7k
post by	JJXb>H;
post it	;?JDZBc
post office	U]=_-7K
post to	@]FcA?7
post ⏎	HJV<EUX
posta	W3M>WHZ
postage	>@DeA^5
postal	N9MXSGP
postale	:@JML>e
postbu	;MSR^XC
poste	MNQI?E[
posterior	VYaB7MF
postfach	LWF=ZGL
postma	QBIJD=a
postma ⏎	TKOL2@Z
postmark	p<I=;FB
posto	ESO6eU(
posto barca	M]QD;A3
posto è	DG]FWH@
poststempel	DV]JHO?
posé	b<K>@S=
pot	QFO+TKY
potato	G;GYLWL
potencia	@HCD^MY
potenza	dJDLDKK
potrà	^_<MCND
pots	TF<@6Lb
pottery	@cJKU'P
pound	a7<?V^<
pound .	dLKMMP<
pour	V=]@<bG
pour accord	?DJKGcD
pour douze	<X^NJL;
pour information	?AMJbKM
pour la	MUOXKM@
pour le	}'EA1FQ
pour les	b=O=1KV
pour mois	6Se?GI<
pour ne	SZW>6C8
pour nous	S8H;OA_
pour régler	gLK=AHI
pour répondre	QRNCYM>
pour six	IFdNMNC
pour tout	RLQA;^;
pour toute	7Z;A:g4
pour troi	N=NYYE>
pour un	M"dBWET
pour une	@S[A7RO
pour vos	6AB?aEc
pour votre	[7d<QE7
pour vous	aF[4JS6
pour ¤	;RRMVVA
pour éviter	KAT@C]<
pourra	Xd?C@D7
pourrez	N_9V>a>
pourriez	ZAYG<IX
poursuit	Q:dINL>
poursuite	dAEIOI=
pouvez	T;R6?3f
pouvez contester	ZIDRVK<
pouvez vous	bAfGAG9
pouvon	MA=YDJa
power ⏎	F:@CbST
pp	K9OBKaO
practical	=OEDGCb
practice	gQJ5H;E
practis	AjJH@F6
prairie	PbAX?7E
pranzo	=IGA@Ce
pratica	NW:TWW7
praxi	DB<MY=a
pre	<IG6TdD
preaviso :	@RSG[H<
preaviso de	C6kLEM@
preavviso	QJa<@EN
preavviso .	C[MC4FM
preavviso di	a>eE:L:
precedenti	UG>ITIV
precio	FE^;/aG
precio ¤	UYPIHB;
prefer	c=P;BAZ
preferisce	ILZI;KW
prefiere	FFeVAL;
prega	c=RR;IA
prega di	c=RR;IA
preghiamo	gNM<JI7
preghiamo di	gOF<MI7
pregunta	B8@H[Kb
prei	>SH,4jN
prei .	<Z?DE]S
prei :	>bQFCL?
prei ¤	?QGBA@a
prei ⏎	BHGDBa<
preise	B[T@AZ:
preisgarantie	C]W?TD1
preisgarantie bis	O[XHFE5
premie	IcQ4B?D
premie van	PZTCAI>
premier	IHUWNT<
premier rappel	fLGJANJ
premio	GaKA;[>
premio di	aR9D>ID
premio ¤	=k<E8JD
premis	?aU8NCM
premis :	S^GC>HK
premium	UaGED7C
premium :	VLSMUJ2
premium for	BX;W]G7
premium is	f9P>OJ9
premium notice	eAJLENJ
premium of	p/3NCCQ
premium ¤	]YOV"@8
première	KZ4L_WK
prend	LkG<I;;
prend fin	Mn;F4?8
prend pas	WYPIDL@
prendra	Yf5=CE+
prendra fin	[c8>CF,
prendre	:MO_CBL
preneur	RaKEME?
preneur :	Ya<F>HF
prenez	=[YHFLK
prenotazione	I2;66Dm
prepaid	%lAIW,D
prepar	]La92LG
prepayment	bBA@Z<L
pres	N;=c;>J
prescrib	=5EA<Di
prescription	Cd32D.S
prescription for	@kDGDA5
presence	:;NCDFl
presence of	??PHFJf
present .	=KF@aJU
present :	>IME@Hi
present cover	PTGJF[;
presenta	PO;Y_M9
presentar	VK9IPMa
presentare	J;O]@M]
presente	^:IaGOF
presente .	eIGL?NK
presente ⏎	aBMHUJ>
presenza	O;GS<Da
president	EDJ;FaX
president day	EJO=9aS
presidente	YO?=WDP
presso	PNRaFC2
pressure	A9D;UAj
prestation	CQ;dTG2
prestazione	jBEP3G?
prestazioni	NCPN4C^
prestito	:PP62Bg
presto	HZ?E:UY
presto ⏎	6[CGCW[
presupuesto	2;>7CrS
prevail	>bUFGH:
prevent	^:aGCE9
preventivo	9D0+&z6
previa	M^R>;EK
previdenza	B>LN:Bd
previou	l2EJ:Fa
previou balance	bLLBJM8
previou read	kJMI>N=
prevista	<FD]4VP
prezzo	=VYH>a<
pric	+DP9?iQ
pric .	EV;EI8d
pric are	R>[NMVA
price	-;H@4~J
price .	:dB@:[+
price for	HM4=Rc6
price is	E4AXfUL
price of	A;YJ8l+
price until	A;TMX^C
price ¤	LBcN"Bd
price ⏎	7ES=Z^P
prij	5PX6=i0
prij .	AV^JDE=
prij blijft	C7ZLGZU
prima	OEa8HJP
prima .	f8>TH<V
prima che	[FQGSE9
prima del	G4U;7aV
prima della	BKeLPLA
prima ¤	<eKF@BF
prima ⏎	N<PJSG[
primaria	D>EIRI_
primary	ZC>-W4]
primary school	NQF6_DK
primary ⏎	S:IETB[
primavera	2OeG<GO
prime	<OH^KNP
prime annuelle	?KXIDZG
prime de	:UAXSDU
primer	E1_UVHS
primera	Z@Z96_5
primero	=aR9LLD
primero .	N[GGPF>
primi	<]EJaTG
primo	2^L5+[V
principal	]WU+F;M
principal and	T_R=?D<
principal ¤	PAaF<JX
print	9?ZLQEd
print .	?F^FHXN
print on	TE@;YDO
print ⏎	O:YJMLX
printemp	@UZ@;AT
prion	jCKC5K@
prion de	kEBC5LB
prior	a2aB9AU
prior to	Z7dH>CG
prise	:TSATEW
pritchard	:QVLFG]
private confidential	@^WPDMD
privileg	d:JDJFA
prix	NWZ6?[3
prix de	R@aIDJ>
priya	NaaV4DB
priya ⏎	D9aWPGQ
prize	M(OmET3
prlv	FEKB;Mb
pro	aK^EID/
pro ⏎	UTaE>JG
probate	UBPZ4?J
probeabo	=7_DCVP
proberen	c=OA2H[
problem	99T@ZaR
procedimiento	_FFMUO@
proceeding	ZEGLYM?
proces	dBGT9J:
process	<NGS'Ye
prochain	5TNaR3N
prochain contrôle	AeB<DD;
prochain prélèvement	=EPKXMV
prochain versement	>BIaPLI
prochaine	iMP6:;M
procè	@kL3:89
procè verbal	Bl56@;;
product	'R[R^=O
product :	;>cE]V;
proef	:^RBEX5
prof	CQAO6:^
prof .	CRBP7:]
professional	aXIA;CO
professionnel	>FOSVKS
profile	>N9<_a<
profilo	IPg<>@:
profit	8:Wa9ZY
program	']UGdBI
program ⏎	B]BTW?A
programm	<VRC<BV
programme	24O=J6k
project	AZH;D^J
prolongée	UYQG7KC
promemoria	UPQ>/>[
promis	cZB:J7?
promise	0i@DYUD
promo	>UPHK^<
promoción	:3OCRg<
promotion	?4>>Bl9
promptly	>SI][J:
pronta	a9MBYF<
pronto	e'K5ROJ
proof	DV.FL/f
proof .	TAG?NH]
proof of	1T6SSAb
propane	dBO8KS=
propane ⏎	XEK>UTB
property :	KHOU<I[
property id	<DHPfLB
property management	Cf<D<V>
property tax	B>Fa[A4
property ¤	CbLJHND
property ⏎	YAL@DMX
propietario	S6N:RA^
propietario c	GCDJaKX
propos	MW>AAC]
proprietor	8iOH>EB
proprio	e;:FQD?
propriétaire	LGE7ZD^
propriété	Ha@SND@
prorogato	?9qJBM8
prorroga	ETeFFJ9
prorroga por	X=_LRN;
prorrogable	ADeKAKE
prorrogado	L-iINLQ
prorrogado por	H:iLDN@
prosegue	25sFWE5
prospetto	M:FM4V^
prosser	T^?ZKI6
prossima	TF]MB=I
prossimo addebito	?CPM_MG
protea	LG><TRZ
protect	Gd@2IQF
protect .	^S7DLE:
protect up	8XWA>C[
protection	0dM>OWC
protection is	@]?A8G^
protection juridique	P?WHYMD
protection ⏎	;YBD@@a
protezione	?9JHDFe
protokoll	<A8<39o
prova	Q[WK,Q"
provid .	PSXWY<*
provident	?HHZ<ZQ
provider	6TBRDCa
provider :	CDNFBNd
provision	h/4BS=X
provisional	]CG@EHa
provvedere	mECH=MH
prueba	=Ha4ESR
pryce	NLC]<BQ
prämie	9fKU,BO
préavi	>Ve=B?7
préavi de	M5nJCL>
précédent	VVIY5MT
préfecture	BZBGA@T
préférez	CNiJ>C<
prélevé	):L2x>C
prélevé le	3=UDkC;
prélevé sur	?QG8hK;
prélevée	ISX=VJC
prélevée le	?DSBaMJ
prélèvement	L"]FbEL
prélèvement :	XGO?VMA
prélèvement automatique	KDFDaKJ
prélèvement le	U>dGHJE
prélèvement ⏎	4@RGjLE
prénom	S]QEAR;
prépare	JdDNHM>
présent	ADH@;Gj
présentation	IGG==dD
présentation de	M;H=@d<
présenter	:bG<8]4
préstamo	?S68A<k
prévenez	6INCSB_
prévenez nous	?KLE@Ca
prévoyance	TKI[<XF
prévu	A2UeMBK
prévu le	PEBbBFE
prêt	HR10SWV
prórroga	RVXFEE5
prórroga automática	F>aMXMJ
próxima	aTSKH>>
próxima anualidad	@VaOIPK
próximo	P9ch,@D
próximo de	eC[C9M>
próximo pago	CIAaOLH
próximo recibo	?AbMTOI
prüfbericht	7a;:?GR
prüfen	8LK9=Di
prüfer	@h>?RH<
prüfung	=bFa7F4
ps	J;X[NCP
pt	SAaM=VJ
pta	2:@18Yi
pte	TSOUI>J
pte ltd	OQPTN?L
pty	=IT[DWO
pty ltd	=IT[DWO
pu	DWPNUY9
public	]a:IMH=
public .	cVHC>C:
public library	FNFUe>7
publiqu	PJI;NHa
publiqu ⏎	NKI;PHa
puebla	?]GDWGH
pued	MUE?KQS
puede	^S8N?@^
puede pagar	lF?I@MH
puerta	ZEECU?R
puerto	]RTQ094
puerto ⏎	^>[GB@>
pues	LCHIaNB
puesto	?aBCBVE
pugh	[SI@?ZC
puis	a?QQ6UJ
pulizia	o:Q=;D;
pull	TS@RQE8
pump	^=R=6I^
pump ⏎	M;AS:_U
pune	FSRTS@P
punti	RQ>[TE8
punto	^GPa;G6
puoi	X+aTO?9
pupil	U4N>7W^
purchas	Ma>*R1P
purchas .	FTK:Q>Z
purchas ¤	cNNL>ND
purchase	<RBV9[^
purchase of	aaK9BB8
pure	>J[9WSK
purpose	QaG::DQ
purtroppo	NZKD7LW
pusteblume	JVMB=KY
put	ZPJT?HH
put back	:XAOHAW
put it	SBFcN6H
put on	d8?Z-<X
put right	HbIEF=H
put the	*SeR=YJ
put you	X@W<9<a
put ¤	XaD67=B
può essere	FAPFaZ8
può pagare	eIGLCML
può recedere	E][FI<.
pv	bBBA<JU
pvt	Y@MNDN[
px	DYJQ]J7
pz	E@JUNWW
páguese	nBIB6E=
pásate	_]:DCG>
på	T]4D]1+
père	UDT?EXN
pénalité	bDDB=LX
pénalité de	bMLGANH
périod	O:eNGMI
périod de	M?bNJOK
période	J=eb?D;
période :	@KPYUMJ
période du	OC>cIH=
période en	H9iMKNH
pêche	>fDE=CI
póliza	RnN@@B#
póliza .	aMND:G?
póliza :	Z@YNCOJ
póliza de	HhG;K?7
póliza hogar	dRQ?9LD
póliza se	T:VGQMC
público	DaKa=M5
q	0U5UaaA
q ⏎	?XDJJZQ
qf	GLPBY?W
qr	q5@>ADJ
qr code	bKHMGNM
qr einzahlungsschein	cJALJMM
qty	E->M"Du
qté	UCMWVF;
qu'on	P;eJIEA
quadrimestre	ULTCG?U
quai	BFGDeS:
quai des	@BBHdUA
quail	UJIBaH<
quale	O@WH>N[
qualify	:V?UTSN
qualora	MWXK@NA
quand	a@E6E?d
quand tu	@XOMXHI
quando	T>:OBYb
quando vuoi	S=6E6a_
quanto	GEGDeU:
quaranta	Ia@AWMM
quartal	XC8QB>Z
quartal ⏎	T@DOJBX
quarter	s"ZAND8
quarter .	U<aa;;5
quarter ⏎	T9Y7YAV
quarterly	DbSHMKD
quarterly ⏎	EYXF:W9
quartier	_ODJER@
quatre	NU[]6S)
quatre ans	IZUJVK>
quatre semain	<@aaFD?
quattro	F]QG;FO
quay	<aMDYAI
quayside	P5HIP>b
que	JWOO[9G
que a	a=HKOMO
que el	IMa7XF>
que en	MHOY@XF
que figura	]?FGBOa
que hacer	I+[gM=C
que haya	R<TCVKP
que je	_:SEQK=
que la	?QZ4N@a
que le	?5WQSZV
que lo	^7a<1CM
que me	c:ODBEB
que no	QJ^GZJ)
que nos	6SaZU<7
que nous	I@JWNLY
que se	A[AaYB@
que su	D[:QaG>
que te	B^BK_D6
que termina	;ETM^LA
que usted	G=X^?MO
que viene	NDbLENB
que votre	FVM?ZGR
que vous	GYSSJN@
que ya	Q<NH_M>
queda	:NY"t3=
queda en	COP9TB]
queda por	DKL?aKH
queda sin	OO8@iK<
quedamo	G7RDPJa
quedan	WPLPRF7
quedará	PUaR3F9
quedará sin	K_?V=J?
quedó	^BaLDM@
queen	?FKG@Y]
quel	MfDN>B4
quel giorno	O]MCHF@
quella	Y[<BKGO
quello	T]MR7BH
quello di	XXYF7K>
queremo	NLTF@GV
queri	]5MAaD.
querida	:7DA<El
querido	9JGF@Gf
queré	>[TKHKD
querétaro	IW[ETJ@
quest'anno	FLaG=K>
questa	aLLQEAJ
questa lettera	HR@WYNJ
question :	ZZN=;HN
question ?	?T<S_JF
questionnaire	:3D@EDm
questo	c=[=DCH
queue	[R?H@VO
qui	EM^L[@B
qui se	ICfOJMA
qui vous	?YBZXMC
quick	HaK7EFR
quien	[*X=OES
quien no	fDSI9K:
quier	BbDF@aC
quiera	RZ?LBM[
quiere	N_E=7?S
quiet	JOA=TUR
quietanza	G:=TeB7
quill	[M<>]@K
quillfeather	KZTXHK>
quilt	B?BJWEf
quimper	N9JDWD_
quince	V-O<PDa
quince días	a1RFSHD
quindi	HODPf<=
quintanilla	cHMH>DI
quinto	NONH_I:
quinze	N=TVZJ8
quinze jour	N=TVZJ8
quiroga	R]M<PBD
quiroga ⏎	TWH?SE:
quispe	dORN1E>
quispe mamani	YQFV@L@
quit	RD3AYB]
quittance	C=D?fIA
quittance de	7@F?kJD
quitter	L;^LCIQ
quittung	)5C/z?7
quittung nr	6;K=mDB
quittung ⏎	<DIAeHE
quoi	WQY;4>S
quot	Q=AP9d<
quota	X?H>[2R
quota di	N[:X[I<
quota ¤	]D@HSCC
quotation	"5?2-}T
quotation for	??KGAZW
quote	=72BStA
quote for	ABI;8i;
québec	NVEVMS5
québec ⏎	RWFWCS6
qx	N2@G'8r
qz	OGF>RHa
r	^CBaWL/
r .	Ub?E:0T
r a	X9GFCTT
r for	m2BRB>3
r in	UPJNVU1
r l	3K^aJUJ
r on	b?GETG6
r r	X7?XG<L
r to	a>]@;HH
r ¤	U;I7EXU
r ⏎	f7>CdR)
ra	FOE:eV@
ra ⏎	PMEIaK8
rabi	<gB@=?K
raccolta	6iIUJ@3
raccomandata	R(pC9GQ
raccomandata a	aBYJAMF
raccomandata o	F;gMEME
race	SKC<a=A
rachid	IFUU@CY
rad	CZ8WTDS
radio	UGXY;<P
radiology	P=LT9La
raffle	@3YO74g
rag	cFI8OCE
rag .	cFI8OCE
rail	4XHFBY]
railcard	;q??75Q
rain	=>^T>OV
rais	H7UGF7f
rais ¤	5AFGC;l
raison	?UFIaLS
ramonage	[@C<VL8
ramonage ⏎	?YLNaEF
rang	Z^Q=HF:
rappel	oMJI?@:
rappel ⏎	fDNEDKE
rapporto	KdP>>C:
rata	j.9OQA<
rata :	gDV9<HG
rata di	H=<cH?<
rata entro	gFED8G@
rata ¤	aGBHSKF
rata ⏎	S>ASIFV
rate	ZYP^'DH
rate %	J?X./9k
rate .	]Ha?<AP
rate :	cYC7D@>
rate amount	N=JL2Y^
rate bond	:bTNII:
rate for	]A[SDM;
rate goes	GRWYJN>
rate has	R]P?QK7
rate notice	aCJXEH9
rate of	Id@<=ND
rate on	GaQHFDB
rate p	9dQY:D8
rate von	b>=4==^
rate ¤	TSQb,<1
rate ⏎	lM?G7AJ
rateale	fAGB;IH
raten	r@E=6T@
raten zu	bGKACUE
ratenplan	bDFGNMJ
rather	X<bZ"DJ
rather not	TVPZ=I@
rather than	]ODQ7;M
rating	a?TLFEY
raum	F@HHGU]
raus	HCGa6^4
ravi	ZJ?FM@Y
rawcliffe	gZNE"IM
rawcliffe ⏎	RbQ7%SV
ray	nT>T745
ray ⏎	cRHT8D9
raymond	IaQ56;[
rc	QWA=aC3
rd	b;9.>Sb
rd part	aELIIFL
rd ⏎	U:F;6Rg
re	GFaQbB>
re :	9IeTg6@
re ⏎	JD?@bH?
reach its	@a:G?KY
reach the	9I_0X5a
reach us	z'P&N7F
reach you	'N=p>[;
reach your	==H[[X2
read	UOA>FNa
read by	a8AB;If
read on	T:FTUES
read the	;:VB=Yb
read ⏎	PSCB;Ga
reader	#:YNid/
reader ⏎	/GU8aVA
ready	R.HBTBa
ready .	PCM1G2f
ready for	MM_[6BJ
ready to	OAE8A[[
real	IS>=J<d
real estate	T^K?UL9
real ⏎	^HJO@HQ
really	SKUM?a3
rear	@]=5]Y;
reason	UC5FBS_
reason :	MT@PSGN
rebaja	B<ECHi7
rebate	11=uTE%
rec'd	Fa@7e7*
recall	d,FI+7_
recargo	nPA@@F6
recargo del	fJILBLH
recaudación	kHII<LE
recaudación ⏎	aLMLEMK
recedere	BZaEF;-
receipt	"*7G~CS
receipt .	7J>7a=]
receipt for	26BDk9U
receipt no	-=KWvB%
receipt of	e6D?IDY
receipt ⏎	"GA#~5S
receiv	Y'FFu2C
receiv .	R9H_4ZV
receiv :	O?IBeH@
receiv after	o?JF<L?
receiv by	U-U0b8M
receiv dec	[CK5X<>
receiv from	#2I0p:S
receiv in	C?JSe@<
receiv jan	@>J<jHH
receiv january	2VDSX<]
receiv november	SZK=<JW
receiv on	G=VMcC8
receiv thank	iGMBBM?
receiv the	bDMATFE
receiv this	ZCXG>LW
receiv with	dNE3O:1
receiv your	_7CCKA[
receiv ¤	S?GREFY
receiv ⏎	U2B[XCJ
receive	8EXb?ZR
receive it	A;aV?Fa
receive the	FT@XCIX
receive your	FMa;LXW
receive ¤	L:8i8M@
reception	aKX37@U
recevez	BOXT>U;
recevoir	9P6O8eT
recevon	T?aC9K@
recevrez	6;>n9<N
recevrez ¤	=BFhDB9
recharge	Ci;=/XP
rechnung	P/JEo=2
rechnung .	WKZBUI:
rechnung ist	3CAEnL;
rechnung nr	Y??:XF=
rechnung vom	Q3JTXAG
rechnung über	SSKF>JZ
rechnung ⏎	M=D5b>?
rechnungsbetrag	dCF9P?>
rechnungsbetrag ¤	kJKA>AJ
rechnungsdatum	[B8=YHC
rechnungsdatum .	bOPN@ON
rechnungsdatum :	^H@HUNI
rechnungsdatum ⏎	PH?KYLI
recht	VJ;UHHY
recht op	_XIJ?KE
rechter	_IIX:K<
rechtsanwältin	XABX@D:
rechtsschutz	:DeHTM;
rechtzeitig	[f:9QA=
reciba	FJPU]M=
reciba un	FJPU]M=
recibida	ZN;VLJ<
recibido	VNEMZA'
recibido su	]U>ELOI
recibimo	AEG8ZEa
recibimo su	;LTBbK=
recibir	Y8PL2aU
recibirá	.RHe4E[
recibo	HEAIj?I
recibo .	MaHCRJ7
recibo de	DIB[Y=N
recibo domiciliado	EUI@bK@
recibo se	M?KL_MA
recibo ⏎	J=;@gI:
recibí	6MRaa@0
recipient	7bFL<<L
reckon	e<H7ST7
reclamación	PCFa;JA
reclamo	TNQP8JT
recogida	cEAV9E=
recommandé	S:WG[H;
recommandée	U;gGIK;
recommend	1m>;W<2
reconduction	3EmFVB*
reconduction .	=a>K_I7
reconduction :	FCaNJMH
reconduction de	S=aMEKA
reconduction tacite	DBhOJMJ
reconduire	L>_ONOI
reconduit	J3h=:AX
reconduit .	W9aC@FR
reconduit pour	<2sJEJ;
reconduit sauf	<;UHJI[
reconduit tacitement	GDbMVN>
reconduite	ENbNJL@
reconexión	dMLL@NF
reconexión :	aMMMDNJ
reconnection	cEKHBGF
record	.j>MGQQ
record .	2IK[]AP
record date	>INf?KC
record for	AaHR[M=
record of	ADIYHIa
record show	CRM75a^
record ⏎	Io97C?7
recordamo	IaW?QI?
recordamo que	A_YENJ:
recour	]HBY<MD
recouvrement	U??F[CO
recouvrement ⏎	TI@N]NJ
recover	?;DadC5
recoveri	cFL@PD@
recoveri ⏎	aHMAQDA
recovery	]GU]7C7
recuerde	M<VG]J@
recuerdo	VaIISM5
recupero	]CFATH=
recurso	NV:DYFS
recycl	9KbFWYS
red	CY7UaO?
redeem	-d=-Ph1
redevance	dMQ?4I8
reds	9@I@BbV
reduc	^8TFFaB
reducción	lCIE<JB
reducción del	eILF@LF
reed	DDVT^I>
reembolso	SCUa=KG
ref	N8IEX=b
ref .	aVIY/D>
ref :	FOM>JSa
ref ⏎	M1GTTA[
refer	eCK<RF:
reference	D@:JELp
reference .	WUB;dA,
reference :	53C>3_p
reference to	]SFA>IR
referencia	IR<T8Ia
referr to	MaGMIM?
refill	7R?8_8]
reflect	P>F]UE7
reforma	UWF@RJF
refresher	Ta>G>;G
refund	,5?~CBK
refund .	?a84_<O
refund for	CHUaFFG
refund of	44EBabM
refund to	>ELg;EA
refund ¤	><CjKC>
refund ⏎	=CMdOF@
refundable	P?MNaU4
refundable .	G<L?gC@
refundable deposit	aYJBLJA
refus	VaGAJI<
refuse	TZ[=TA+
refuse r	ULNFUM=
refusée	hZ:EBF7
reg	UP<RNJI
reg .	POD<AQZ
regalo	,y95/D7
regard	RMDKc?>
regard ⏎	:TGC_OQ
regd	Q_NMOM=
regd .	Q_NMOM=
regel	bSOE6HE
regelen	PV<G]G9
regional medical	gIMT=N:
regionale	aGH;EJ]
regione	JWQZDI<
register	8a/AN:h
register for	^[JGEC@
register in	>HNIKMe
register of	CEOJHKb
register office	>WSIHHY
register to	EeAK>W>
register ⏎	?W>RT=V
registrar	FCODPDb
registration	Tm/2HM<
registration :	U9MMILY
registration renewal	eD;E[E8
registration ⏎	<]IGNFR
registrato	7e@CVJ7
registrato il	;iCE=M?
registry	U3C@a8b
registry ⏎	UNL;YAH
reglamento	dFLKCND
rego	bN:?Y<4
regola	Bb>@WJ>
regolamento	K[HL<NT
regolarmente	EJNLaOK
regret	ZG<ZQGA
regular	<WJ_ZJ:
regularización	LJGaFKF
rehearsal	H/=64_h
reicht	BGaGGZD
reihe	CVa=RE?
rein	hLJ@<IG
rein netto	hLJ@<IG
reis	6RN?L_N
reiseversicherung	SaID>E@
reisverzeker	BW]7?Z3
rejeté	eEDHAMS
reken	W.=lZ0"
reken .	0X;lICJ
reken op	TGOa7HB
reken staat	WIH=]NF
reken van	^;b:GG>
reken ⏎	J6D]X@?
rekenen	a5N=?ET
rekenen we	S=TISLR
rekenen wij	bMKLAON
relai	M7Jh:9A
relance	fEEAMJA
relation	S9VNPTI
releas	272aq75
releas .	AAC[eJ4
releas on	A:I[WEO
releas to	MMG^>HA
release	P3FXB_E
relevé	,,?Ma/m
relevé de	C89DF>k
relief	0aJcAU=
remain	gWJ"O?=
remain balance	gDLBDF@
remain in	PbEI<HG
remain unpaid	cAJJ>LD
remain ¤	aX?3><7
remainder	TNKC@_5
remark	FcJKJFB
remboursement	FO5l<S'
remboursé	,SFn9U3
remboursé .	BZHIEZ?
remedio	I]J?CZH
remedio ⏎	Z]W==I>
remember	aVQ<24L
remember the	_aAF??8
remercion	_OJARB<
remercion .	=]JKZNE
remercion de	hCMCDBB
remettre	q9@<1BT
remi	<HI[aWF
remi en	F>WDU]I
remind	aRX;<@@
remind you	ZXX>AH8
reminder	_[A8Q8C
reminder .	ScQG3EM
reminder :	Y@K@@K^
reminder dated	;NOEeMI
reminder notice	dLNN>NI
reminder that	=ZECeF6
reminder ⏎	h]=<3CB
remit	t?K:EDA
remit by	hLOBAMI
remitt	@@Ha_@9
remittance	:;Jl4WH
remittance advice	0JNn7KG
remov	OMHLbD,
removal	^<I?=a:
remove	AiFJEF9
remplace	@QWBaLG
remplacement	QDO?ESZ
rendez	OTCP2:X
rendez vous	TVH84>Z
rendre	K<9KA0j
rendre le	QB?<:8f
rendu	H>H]I9Y
rendu exécutoire	aHKHFLI
renew	@Ja5O5a
renew .	GCT=_@J
renew :	KMUO9IT
renew and	YU=JXF/
renew at	<iSLE@7
renew automatically	5DgEMCP
renew before	>_=NCZ=
renew by	dV>?=;I
renew every	VC<DBHg
renew for	*1oFR:T
renew in	NHO@4C^
renew is	Ep=L=C4
renew it	DPf<J@E
renew on	P/]37Qa
renew online	3bBBAJV
renew please	^6[MIGC
renew the	<VaK?HH
renew unles	??bK@IJ
renew your	4Z:CWBY
renew ⏎	?RGLaF2
renewal	KXj8R05
renewal .	MFlH;G1
renewal :	OlS>BB%
renewal date	+eY@ECO
renewal for	JK:GbD;
renewal is	WUOK3HV
renewal notice	Zb;EQG+
renewal of	R?dF7BS
renewal on	QWB=[H@
renewal premium	VP=EYH>
renewal ⏎	h?XA8@@
renouveler	@]XF@E1
renouvelle	CGVP=DU
renouvelle le	KJdNNOF
renouvellement	3Qf>0>F
renouvellement automatique	GGaKEJC
renouvelé	QLW[7>5
renovación	"Pw91;0
renovación :	.@qC<B7
renovación automática	3@nE<E8
renovación de	=TUFIHM
renovado	a9D87?a
renovado por	;?lIEMB
renovar	RZ6EOEZ
renovarlo	MURB@KP
renovará	=YaJ>K;
rent	q>9DH3S
rent .	CcN3RDK
rent :	8^BGVKP
rent account	U6ATGHS
rent demand	g>KGBJA
rent for	b3C7V@F
rent is	yHI6'CJ
rent of	TI?7i<&
rent receipt	@FMBVLU
rent stay	92OC@In
rent ¤	dVI2N;;
rent ⏎	LMPB=H^
renta	1LQ6_B]
renta .	>RN?=Ka
rental	YHMPZ8:
rental agreement	?CM:YKa
rental of	Q_QFEI>
rental ⏎	h;UA?I=
rente	<Y2d%EX
rentenkasse	T=ER8F]
renter	8dE?<YH
renueva	3Gd?G?Q
renueva por	AFfKLL:
renueva sola	<OaNJLH
renueva solo	7YdF4H3
renvoyez	>a@^2]3
renvoyez le	FO>Y>^:
renvoyez nous	A^GZ;S@
reopen	2OX<OY^
reopen on	6VZBSVN
rep	hFKM3AP
repa	]@NCPMQ
repa x	aKNFCKM
repaid	P;GDWFW
repair	?SJM4Ne
repair .	=PRCDaN
reparación	FY9V5@[
repart	3@lXLA-
repart pour	:%{HTH5
reparti	?;KZUIR
repartira	@FOCMIa
repay	[0DJa:D
repayment	u@6/GE8
repayment of	p?E=6D6
repeat	@WD?5O]
replac	jMM683T
replac the	N=DFYEa
replace	EPX8?[S
replacement	_LIL@,U
reply	>=RKDfW
reply .	RU;S1UX
reply by	1-]C@Z[
reply to	LH?H_@V
report	>N34B&w
report to	AEK<GJd
report ⏎	9/GA7Gt
reposición	^<RI;IW
reprend	VWAJ3<X
reprend le	VSHM;DU
reprendre	a^CB<L9
reprennent	J>P?SG_
representative	=TPLJ_D
repri	KbTHBC8
reprise	O3[SS>Q
reprise des	[CRB@GW
republic	IVFG5SV
requerimiento	gJJJAOG
request	?"VEr5a
request .	>9DRXD[
request for	7BXJS?c
request to	Z:V4e>D
request ⏎	POOQZM>
requiere	[^>MCNG
requir	GPPZ]U2
requir .	3B>W[aG
requir to	^OJ>WDG
require	QMcGFK8
rescue	WQQ9[<>
rescue ⏎	TS[AYC1
reserv	^0D=7S[
reserva	e==>IDR
reservation	^4>X4:W
reserve	A9E:If]
residence	>MHD<D^
residencia	QT=CSBQ
resident	=Z@@69k
resident :	OP^AZF6
resident of	>5J@CGm
resident park	JcMKDJ>
resident permit	EeLXCJ;
resident ⏎	=<CR:Aj
resident's	PSDCYH9
residente	JfC=7IC
residenti	<aSD:GM
residential	>U8MN?e
residential lease	:]=NKL_
residue	IAAaOIH
reso	I<NdY>4
resolución	?NJ[_L;
resourc	?^BH=IX
respect	UQCXSD5
respect of	[ZIH@LE
respinto	nDAC2KD
responda	8WUZFI?
respondent	I:J[=<_
responsabile	X@XJBLT
responsabilidad	FaNLKIB
responsabilidad civil	FaNLKIB
responsabilità	CRRI=Ma
responsabilità civile	EGWI@M]
responsabilité	N^;A;W;
responsabilité civile	QYAC=X=
responsable	@aKMWKA
responsibility	RBK;PFa
responsibility .	W8QF?N]
responsibility ¤	QIK@YJJ
responsible	L6XS[IK
respuesta	R9B<B?e
rest	i,@L5ES
rest by	kGKP3G<
rest ¤	Y>H/6:Z
resta	],l=ON>
restano	k8R7-@Y
restant	V?P8/Hd
restaurant	IBPW:RZ
restbetrag	d<</Z5;
reste	MS<7g1?
reste dû	B>I7jG<
reste impayée	aKRMBNL
reste ¤	kV934G=
reste à	T%O)a=P
restent	iQH:<9:
rester	U_ZB5C6
restera	U]@HWJ>
resterà	@B;DWLe
restez	MhAD6GH
resti	Pb=LIMH
restituire	9AObGIL
restituito	VT<IFLZ
restmüll l	HJHIaMA
resto	wT5-'4N
restrict	jFIGCM?
restrict street	bKLLJND
resuelve	=A_L_NB
result	>B7K5=t
result in	aOJGEHL
resultado	JVBT;=X
resumen	JaE:8H[
resumen de	LWF98Ha
retail	dK=T7JL
retail park	d=CFFQ?
retailer	?5FDA_b
retain	JAEIcKN
retainer	a?^<SF7
retard	eH>PDJB
rete	YFOC>FY
retenu	:=GQMJa
retenue	PCAWWB=
retest	RSJDG;S
retirement	+K@D2>u
retirer	MCDCHHa
retiro	W@Z[6EM
reto	?Ba>Z?Z
retour	/A@jGK[
retrait	S2XHU@W
retraite	A8Bj2AQ
retro	YUV;4BU
retta	l7T9H;5
retta gennaio	e<?AMBA
return	LHBOO9a
return .	ET@NE0a
return by	[Q8JM?P
return for	@EEJ^CT
return it	E8@ZUHZ
return of	4RNWAFb
return this	R2_37OW
return to	9X>SX]>
return with	VHIEaK:
return ¤	qHM77B:
return ⏎	EcEE@9K
reunido	=bNKBMA
rev	U>ACZHP
revenu	=?RW=Be
revenue	R5CZJUR
revenue custom	SMMB4L_
revenue service	XCKQ=MT
revenue ⏎	K]KSZG:
reverse	W[KGCW<
review	DMLOC4g
review .	VZHT?IJ
review your	EJOYYL<
revis	G>JXXHQ
revoke	D=EGCJg
revue	CL_GSI;
reward expir	XDN>QAK
rey	YP?:Q=R
reye	[NP<S<L
rezept	7Q:69@e
reçu	F@NGi2F
reçu de	3?F;nG=
reçu le	ZIQ<TB5
reçu par	TZIW7C?
reçu votre	AY:UZK/
reçue	77TMeEQ
rhône	G0SY"fR
rhône énergie	N6IJ'g?
rib	AF@aZC>
ribera	@RP8^HV
rice	?EWV@@Z
riceve	NK[AWJ9
ricevere	cYDV3>:
riceverà	;SS_6EP
riceviamo	QCXAXI=
ricevimento della	gIBL@NK
ricevuta	6&BBv9P
ricevuta .	M@J]OLB
ricevuta n	O=JBaID
ricevuta ⏎	BEC6hC:
ricevuto	WF3NW;O
ricevuto il	UUBVII<
richiamo	gIFL<OH
richiesta	UIHi&A=
richiesta .	H@S^<GL
richiesto	DXE?NKX
richten	^CVS?JC
ricordiamo	P]IPEW6
ricordiamo che	NaDFNX8
ricorso	eTIH=H>
ride	:XBW6ZI
ridge	O2D3^TM
ridotta	e=JF?JF
ridotto	K:>@8>e
riego	PK=FFXV
rien	+]@Ri>N
rien .	2aD;_SN
rien ne	XW;AYY5
rien à	)MHQn4P
riepilogo	?=^B]MA
riesgo	YE?FXWA
rifacimento	F=XGYIV
right	^UFUA(N
right .	CCR5^?U
right to	_ZF<;DL
rijden	]a=H>H>
rilasciata	4o?@3FG
rilasciato	5jI<6@H
rilasciato il	;VOE<HY
rilevata	aLHJMLE
rimborsi	9U[b6H=
rimborso	>=Js)D:
rinaldi	LS?S:GY
ring	Ja:;:ZU
ring .	5NFbGHS
ring before	Nd:9BT5
ring the	N[E?=;S
ring to	>C@AXE_
ring us	^XGB:8N
ring you	ZF898Z[
rinnova	4Q]DP>O
rinnova .	=?XJaL=
rinnova da	AScHIH3
rinnova per	A6tMGLA
rinnovata	NMU42;[
rinnovato	aH@FTDR
rinnovato per	P<eLBND
rinnovi	Ak;KDCB
rinnovo	'Pj82JP
rinnovo automatico	>.kJMF>
rinnovo tacito	BaMKALD
rioolheff	YDF:UEE
riparte	C3dHTIB
riquelme	W:H]=KX
riscaldamento	eGEK>MC
riscossione	dFL?ANF
rise	XTRMGT8
rise to	bCUFCI?
rise ⏎	6W[N[BA
riservata	WKOGCY@
risposta	:0Q7CXc
risposta entro	B9G=Ha]
risulta	ZS5SVG-
risultano	cJHKJME
ritardo	dALa*E:
riva	Ye=;8C9
rive	<BJYZJN
rive ⏎	?BFBfKR
river	CLO4@@e
riverside	XTA;RDP
riviera	X=OZ?BE
rivista	BIZKWK=
rivièr	JBP9L@b
rm	?JF5eGN
rm ⏎	?JF5eGN
rn	Ch>U;@D
rn ⏎	LiBF?D=
road	BX1:OKd
road .	TZ?GUEF
road ⏎	JS@QCNW
roadside	<XRWJDG
roadside cover	CGT[=JV
roadside rescue	C^SJOI@
roam	<;ZJjGD
roble	Y>J?NFS
roble ⏎	X?J@OFT
robo	E]SI?KK
roca	IXJ>RFS
rochat	RVP@8FT
rocío	X?Ia:MY
rodari	G>IBaLJ
rodrigo	WLXK9MP
rogamo	pLN54B7
rogamo que	kIFHBMC
roger	JSBbEB6
rois	DBAA=X_
roll	D?qKGGE
roll on	ABeIFGM
roll over	(JiVUO'
roll ⏎	RXJZ?P=
roma	4@FYK;d
roma ⏎	E?A[TFM
roman	;=E=YZS
ron	>9VPWVT
rond	)MMfG7]
rond januari	?]=[GAJ
roof	SE??)ca
roof .	gET;M9B
roof ¤	~HNH"[>
roof ⏎	KWGS<^@
room	LX:@FEX
room .	IaVBFCE
room ⏎	@E?HeBE
rosalind	5hXUU94
rosalinda	BaHH@@L
rosario ⏎	TPRQNF8
rose	V<Q9RSR
rosenmontag	LPVD;GW
rosenmontag .	ORME>GZ
rota	/F8KTKi
rotterdam	>:EEBaU
round	T[LTJR1
roussel	NJBS+b2
roussel ⏎	TUL@@WB
route	B=TE/ac
route .	D;a[>O<
route ⏎	?G=F?Bf
router	>eC;U=A
roux	<WV=TDW
rover	9JF_Y?I
row	LaI@[1B
row f	aXFCM@9
row k	0a<Ed@G
row ⏎	JaGSI@H
rowan	Oa=;97Q
rowe	@aI?JLU
roy	K6MPEO]
royal	PRS;^?D
rozeboom	L]J;K7U
rozeboom ⏎	M_P;T==
rp	AbA;WCB
rp ⏎	EVH=ZGJ
rr	@>Q:A<f
rs	~3>Z>L"
rs .	v;6VBD.
rs ⏎	j>YU=B9
rt	^a8YC<4
rt ⏎	Za>C:A>
ruben	UcND:EH
rubén	Ra6=HCY
rue	=MIMDV_
rue de	MM@aU>H
rue des	6RDMHQf
rue du	VQ=APST
rueda	G^REXG9
rufen	1aOY4AU
rufen sie	1aOY4AU
rufnummer	OOIJWJ=
rugby	GN<HaT=
rule	eXa/72>
rule .	YUb?KE2
run	M9K[:C_
run out	FJDa-Aa
rund	7_NP>GO
runn	6]<aHIY
runs	GcW5N<C
runs for	NR_JJO9
runs from	aM;<a5U
runs out	*~@6@G.
runs through	HZFIaL<
runs to	B=c:UUT
runs until	NAgFM@M
runs up	S[ONEM@
ruolo	gGKJ@L>
rupe	6OJPZFT
rupe twenty	DWKMaM?
rural	V6RJ:>d
rush	QREB?<Z
russo	QZF>.H]
russo vincenzo	QRNG5Ka
rut	g?SAFK;
ruth	;Z@RTMO
räumen	]ZMCGI@
règlement	kDI-R<2
réception	SLU=XHF
réception de	FSIAcK9
réduction	7FQ=JaX
réf	RPJOP?Q
réf .	RPJOP?Q
référence	LDNI>Lb
régie	UJJM[>>
régie des	M?OYWF?
régler	~:<)@J7
régler avant	i:I?G<=
régler cette	aLH=@HY
régler par	hJDCBKK
régler pour	cEGEJJG
réglez	_>500a<
réglé	NS<IYP<
réglé par	2W=SgB;
réglé ¤	aAL?DDJ
réglée	>[E:jE8
régularisation	REAaJK@
réjean	TaWI@KA
réparation	hZR8/G@
répondre	IPLYUK<
réponse	F3?;Mf_
réseau	ZLI<MC[
réservée	KJDCAg:
résident	Hf=DOGF
résiliation	@3a;L8a
résiliation .	@^HEJKS
résiliation avant	>AiMIKH
résiliation un	J?KNII]
résilier	73YCOIa
résiliez	>>mH>?:
résilié	u,(Oa<)
résilié .	m@5?D??
résultat	/]8Y9LR
résultat :	7_B]A=;
réunion	6@PFREd
révision	A6U;T>a
río	<a[>E]B
ríos	=WKa@MR
rôle	aEFCPHA
rückgabe	C/BTL=a
rückseite	^VEGJK@
rückstand	r=698G@
s a	^RK=EIM
s d	aNL?TA/
s l	LM@Z?TT
s n	PTHJXI=
s p	T/HBUSR
s r	<RXUEXH
s v	<YBH@Ka
s ¤	VMGUZ'?
s ⏎	X1BXVPE
s'achève	CbWF>J9
s'achève le	CbWF>J9
s'applique	B[NKYE@
s'arrête	4lMA5E2
s'arrête le	=ZUHBH=
s'il	f=GV:@A
s'il vous	cESADII
s'élève	Z<EUYD3
s'élève à	Z<EUYD3
sa	Y@YGUH>
sa ⏎	XQSKXH0
sabato	JE]1JYO
sabato febbraio	BMY>M[H
sabato gennaio	T:;?VRT
sabe	RUVHOM?
sacchi	=;Gf4Y4
sacco	h8GO7<=
sache	d@TEDI@
sad	N6Y=ZDL
safe	8SHYg;9
safe .	D2IUhDC
safety	<r<2-IH
safety check	D5J@=Ig
safety record	=xB?@E'
sagen	MGa?>=L
sagen sie	D@dAC=S
sagt	G3e?]C/
sagt uns	MD_NKL>
sahyadri	:UIZNAP
sai	R:RB^J;
said	uF,=T%-
said .	U?GTYC6
said no	cUJG>LA
said you'd	Ma@BO?;
sail	OWR-J[K
sail club	QTX>NHF
saint	QC?6VI_
saint aubin	aFFFFKR
sainte	@MA8X?a
saisie	U=DGZFH
saisir	aHQMENH
saison	SVZB;9L
saison ⏎	iNEB<H?
sala	HXJ4LQT
sala ⏎	=TKE<GX
salaire	==ElNI8
salaire brut	@JLe?MG
salari	<7=U]?O
salari ⏎	EEKaELB
salario	;AIj;E>
salario base	BEKbFJE
salarisspecificatie	AEKbELB
salarié	D[JVGG@
salary	::<gJ8[
salary on	Q<IcII5
salary ⏎	<DLXCIa
saldare	qFF8>C>
saldare entro	kIIE8HF
saldata	+YKCrJE
saldato	OAJZPK?
saldi	@>C>:i7
saldo	E/11X){
saldo .	JbR9HH8
saldo :	LDJ8dJ5
saldo a	RLFU:;V
saldo anterior	JDV@PJX
saldo final	<CFB6Ij
saldo finale	=IHB=Je
saldo iniziale	>JIE?Jc
saldo ¤	T1G0^@J
saldo ⏎	A4<16=s
sale	<<HZ<y8
sale .	THRX??A
sale el	RAX^;D8
sale of	L?Dc:DQ
sale tax	?>JL^<U
sale ⏎	I6B6DbT
salida	X3<ZO6L
salina	C]K?7JX
salle	<AWHE]Z
salle de	NSUA=^>
salle des	E;aHDIQ
salon	REBR9WO
salt	0UOI0Mj
salt path	;CMI@If
salt road	CPK<AUZ
salud	48Q[PAf
salud ⏎	;BSK[LY
saludo	GVQUaC9
saludo .	CNC[]K>
saludo cordial	<BZKRNW
saludo ⏎	YT_BHI*
salut	]ES6[8B
saluti	a>TBZED
saluto	4QWZ8EO
saluto ⏎	>MWIBLX
salvatore	EX?YXK?
salvo	8%W@YNb
salvo aviso	C9MNJL_
salvo disdetta	N4JL@J_
salvo que	J4aAK@P
salón	P<ASDa/
sam	J=FJ9>g
same	QGcCH7S
same .	:LDUKIb
same account	V8Db7JS
same as	DXg=R@+
same day	_aA>RA2
same term	CAWKHMa
samedi	D3M<TS_
samedi janvier	D8HE[WS
samen	m,58S<N
samen ¤	^9==WA;
samira	N]JJ:FO
samira ⏎	G]SNEJ>
sample	Q=HD?[Q
samstag	R;?0QZW
samstag .	6AYAXOZ
samt	L8ZSCDV
san	Z25HIJb
san isidro	=?E]@EY
sander	M8@TE?d
sandhu	:^]]AI9
sandoval	X>GaSG9
sandra	X2]_G<0
sanitaria	IKAGGCd
sankt	YY5T1>O
sanne	GXJ;U8T
sanne ⏎	IYKI[G8
sans	ZOK-NSJ
sans autre	fDHKCN@
sans engagement	89JNLbS
sans frai	?.U4HV[
sans nouvell	;JiJBF9
sans objet	4BKAmMD
sans réponse	V:@@9Wa
santa	OAAO]8K
sanz	6O?TXIZ
sanzione	i8GA6HR
saoirse	VG>9WUK
sara	FMP@aCO
saranno	@H:?XF_
sarà	IT7cF6Z
sarà accreditato	6EEi=K=
sat	O>SADCf
sat feb	M6Pa7:Y
sat jan	N4AV0Lb
sat january	6CTU8V[
sat th	CTcMDF?
satisfi	QNLC^H=
saturday	D/RNSaV
saturday .	K<NG>[V
saturday december	g5CM:8M
saturday february	06Z@?Tg
saturday january	8ALO[RU
saturday march	OE]A@a;
satz	5a1R^;7
satzung	OWSFQI:
sauer	N=D^H;:
sauer ⏎	N;E[K=<
sauf	O-aL4KO
sauf congé	D;jHLJ:
sauf erreur	nC?J=JD
sauf résiliation	99DKBEg
sauf si	CD_ZFL@
sauna	MZLJV@M
save	4=C.A|5
save %	A:EFAi9
save a	K@HBOd>
save ¤	G=KBKb@
saved	1PFXUSI
saver	"fQL,8a
saver ⏎	>WZUFKI
saving	;H=P8Zf
saving account	>?MWZLP
saving bank	VZ;N4BS
saving ⏎	5a;O<OZ
saw	>VWBaJE
say	;TeRES?
say no	U7iF@@6
say so	:ZVZ9=P
say that	<HBRfBC
say yes	?7?FFm9
says	]:ETF%a
sc	GMJ=A8k
sc ⏎	LVRD7F]
scad	a;R=SC?
scad .	a;R=SC?
scade	aZJ3ND,
scade il	QWM9UL<
scadenza	XeS.L5*
scadenza .	LRbASC:
scadenza :	aa783<5
scadenza contratto	JaCOFOL
scadenza del	<>]K^MC
scadenza il	@_XE?J=
scadenza importo	a;FR@XE
scadenza rata	<@TDZL[
scadenza ⏎	YDO1Z>9
scadeva	JFJGaNJ
scaduta	aP9FUKA
scaduta il	aA?GYLE
scaduto	m6EH=JB
scaduto il	f:GJANH
scaffold	-6I<=[k
scala	ARBB5Ef
scala b	Q=@I@Kd
scan	IA7Q&Sh
scan is	AINJANa
scelto	<[MI_HD
scelto il	V_FL>IH
schade	<XEYY=B
schade dass	LV6QYF4
schaden	<MCdPHO
schaden nr	>=Fe;IR
schalter	W@C:a@O
schedul	93EFp/V
schedul for	G;GOV;a
schedule	PfOT%0E
schedule of	RTLW@A9
schedule ⏎	TlDL%A>
schein	ZZ?G;HD
scheme .	EZc@;F8
scheme ⏎	FDQaU7E
schicken	>Ka6DHa
schicken wir	85c;=Jf
schildersbedrijf	jLMG7MH
schließt	B_?G>a;
schlus	3dM@7>X
schlussrechnung	RXBY>D<
schlüssel	,iPUP>2
schnee	BIQHQEa
school	L;?CJIi
school .	0;?EDGq
school :	9@]FYGU
school fees	cILASG9
school office	f<I5[@G
school ⏎	X=I:T*_
schoolreken	aJMG@KF
schreiben	a;U;VAF
schreiben vom	P=GJcM<
schreiben wurde	R<UKTMV
schreibt	WQ[HBL<
schreinerei	WBH1YAP
schriftelijk	I/rUHK3
schriftlich	D&gF6>]
schriftlich bis	TB_WGN8
schrijven	&VQ.l=Q
schrijven dit	K]K7OJE
schrijven we	DLSO]E<
schrijven wij	77@7YFc
schuld	J;A?9Ha
schuldeiser	JGIH_K=
schulden	pIE1HLG
schuldig	_CQV9G=
schule	OR7=9Hd
schulgeld	jJBBAG;
schuljahr	TRVDPF7
schutz	GaKBUC5
schuur	9VKI>KZ
schweiz	>SSI_KA
schäden	Ka@X?F>
schätzen	<CBKKKc
schätzen wir	<CBKKKc
schön	OHUQX:F
schön dass	W6bBPA9
schüler	gAMK?M>
schülerin	cHQICIB
schülerin :	cHQICIB
sci	aM?=5>Y
science	Z@F=;<a
scolaire	^[C9P?E
scolaire ⏎	[[F<MCE
scolarité	_@GJSNN
scolastica	c;FCME8
scolastico	M[?JWL?
sconto	WX<7^I>
scor	O[G9CET
scorso	CD]JZL>
scout	eGO=T;>
scout ⏎	eDIHGDB
scratch	VH6V_6.
screen	FR5TTIT
scritta	]SOL:MB
scritto	J3G8k?4
scrive	EM_DSB:
scuola	QFIBU6U
scuola dell'infanzia	R>=SCEa
scusiamo	:MMWRKY
se acaba	Q[OHFF=
se aprobó	XEBJZL8
se carga	>AbI]MA
se cargará	LAV=]F5
se cobra	]>a<?CN
se entenderá	?EjJDNA
se entiende	Y=bMDL;
se entrega	RRJ[AH>
se exigirá	aJIJAMJ
se extingue	Wj5IBJ<
se ha	c:0XO@a
se il	bDOQJI8
se invece	C5lJEIC
se la	Z]6WL=H
se le	_:0DYNK
se lo	)WDcTVP
se no	a8bK:J>
se non	HIg9"SL
se paga	^9MYP@0
se poursuit	J:eJPM?
se prorroga	ETeFFJ9
se puede	VaBF@K:
se queda	MXU8JDS
se renouvelle	ELRP=EV
se renovará	=YaJ>K;
se renueva	4Ib?H?R
se te	U^?@?D@
se terminant	4RHGhE5
se termine	4Yc?RD-
sea	6BU:XZR
sea view	<CDDQLa
seal	<?MHa=c
search	A1B<5^i
season	0Tj%]a:
season .	ZIX=YM0
season on	>OKD[=T
season park	?OZGXE=
season ticket	3Zc:e/*
season ⏎	KUGCI9]
seat	TDU7SXI
seat and	[QYDM?>
seat for	a7[<K>X
seat ⏎	6SQCGVW
sec	QN]FS@D
sech	Uab;3D;
sech monate	NbIJFN;
sech wochen	EWf@;F@
second	s#LY,QH
second half	l<BTJB'
second payment	pKM9=J=
second reminder	WbJMGM9
second year	>M[UHFN
seconda	[,7?TTZ
seconda rata	]88BTGU
secondary	Z4E?H;Y
secret	>_>:9bH
secretario	HELCaI<
secretary	YTL26<Y
secretaría	OKE<ZAT
secretaría de	CFCBaHP
secrétariat	a>RN;DO
secteur	8gDB9CO
section	fLB<T1G
section ⏎	eD=AQ3L
security	0^OSRTD
security deposit	<ZFRe?.
security ⏎	CMUD;Ac
sede	L3IJNEg
see	JT8LeP?
see it	NLDlB;6
see the	P@9OU]K
see us	KUMBX?N
see you	AWFAjM;
see your	QcH;NFM
see ⏎	DQR@]BK
seed	-D^gBPM
seen	IC<I<Uh
seen :	eALD>JR
segreteria	[Xa>D?(
segreteria .	fA>KKMG
seguimo	;RcKFLJ
seguir	HbE:a<%
seguito	GDaR>MT
segunda	F_K@BOJ
segundo	d<7KGYG
seguridad	G6A_M[8
seguridad social	CBKd?FB
seguro	VR[CDR<
seguro .	CHMKaNH
seguro de	HdUT;<.
seguro del	_ULM;NE
seguro la	]K;CTJ:
seguro se	^>IFXF=
seguro ⏎	Q]XB9IA
según	UQVVIF/
sehr geehrte	<MJaVMM
sehr geehrter	YRELI:Q
sei	R8aTD8W
sei denn	aIYMJM;
sei mesi	_5M[HK>
seid	Y?V@OGA
seidel	FP8UaG8
seifert	DFBV@B]
sein	v+S9C7;
sein .	i3_D';F
seine	EaPKFL<
seine gültigkeit	IaEKGL@
seis	<U^=PN@
seis mese	:S_?PP<
seit	LEHJBAf
seit .	FPBLH7a
seit dem	5CHZVVU
seit ⏎	WUM>=FQ
seizoen	[HZHGH?
sekretariat	H:_ZDKG
selbst	XV=89ZX
selbst .	DZ?=8]Q
selbstbeteiligung	H@Wa>K>
selbstverständlich	<W]GaJ6
select	E:?;:p2
select for	ADJ@Ae?
self	T5Q>OJ^
self assessment	UMML=KW
self storage	^2V=]BE
sell	4XA@7^T
sell the	;bE=OHR
sell you	:TE[<?T
seller	-TBdH3a
sello	dL@HAH>
selon	?EOXZJ@
sem	_>Y?BFJ
semain	BNbXIG<
semain .	RC@FPVW
semana	@^b@E5G
semester	^H=E0@[
semestrale della	V?=FOL[
semestre	V,f8aC'
sempre	PGaHY?.
sempre .	^>KFWH>
send	S>DTKaL
send a	BbBJORI
send an	F>SK[LR
send back	L@>^XHP
send by	JJPO7ZP
send in	<4[>e>R
send it	K>HVEWS
send the	>OUNEb?
send this	YFLN7KV
send us	Z(R;I<h
send you	M:Ob0T[
senden	Oa83:@X
sender	KJI/9_Z
sender .	X<K4BVV
sendung	@;BWA^T
senior	Ea5E@RS
sent	]:SDZ7Q
sent :	HGbGCHO
sent back	aUNL8D:
sent by	ECLfEJ@
sent it	FYJQ[E7
sent to	=6QST;_
senza	aXJ6KAH
senza bisogno	Al5KGM<
senza tacito	Fe=MHMC
sep	LfA8=7P
sep ⏎	KeLMIM=
sepa	J3H4pC/
sepa lastschrift	;HIIgKJ
sepa lastschriftmandat	dONM>NM
sepa mandat	cB?9UG8
sept	@R?KY<]
september	QKUR.1a
september .	=T^a=4O
september and	R8_@@Ja
september to	M<GFXUW
september ¤	Z5E]&=F
september ⏎	@]D#M=a
septembre	TUJ:WBH
septiembre	MZT@<FN
septiembre de	MaHCBHJ
ser	8IFbI@_
sera	G5M[EQ^
sera coupée	QDDB?Ca
sera fermée	?DLKIAc
sera pas	:K1Da=a
sera prélevé	?PO:fL<
sera reconduit	:%nF=IZ
sera remi	?JRII^Y
sera renouvelé	::nHDKD
sera résilié	t:2<IA9
serai	NM?FPD]
serena	KYQ?WF>
serial	MiHA22G
serial ⏎	GXKF?=Y
serie	;lQC7B4
seront	N:OY>UV
seront plus	Hc@KTL<
serrure	JXGH[K;
serv	9Ma:GF^
serv .	?;G?VCe
serve	A[FZ5QP
serve più	E_SE<I9
server	F<ULXH]
servic	2eLDLC]
servic on	?hFQ9KA
servic ⏎	;a;WFQP
service	BgO>FBW
service .	O7S:F^Y
service :	AOP9UTZ
service abonnement	8TcG;I9
service addres	kOOL9OA
service charg	dLOICOD
service charge	j5=3DAX
service client	P@XG6Hb
service des	>]K]VD4
service description	aJMVBO=
service due	2o?=7E?
service is	BSZMWL<
service on	W@FS6=_
service will	JDHHiK5
service ⏎	KX>KFEU
servicekosten	fCED;JX
servicio	?ZMPQ?T
servicio .	aHTK@NT
servicio de	?]TLQEN
servicio público	I_Ea?N8
servizi	IZM?]G:
servizio	LVM7X9O
servizio clienti	P?_KRMF
servono	ZTLCUG8
será de	?XYLELF
serán	fJDG=NH
ses	OLP=DS[
session	g[CB=*C
session ⏎	dBII?DJ
set	R/E<HXe
set for	X6[?HPO
set up	j@+-OOS
sets	[3Bd,PC
settembre .	ILaC7I]
settembre e	T>RV7L^
settimana	L.a=J@X
settimane	DLkVE<C
settimane .	4S[a9HQ
setting	Z5[KNF;
settl	H87KzC"
settl .	EEPAfJ;
settl by	m9>1OB5
settl on	cJIJDJE
settl the	9GGWaI@
settle	~+795E:
settle by	cCFCRF9
settle it	p;BL9L>
settle up	p8G?><;
settlement	[>Bb<P5
settlement administrator	SMMY=H@
settlement ⏎	;TLaLIK
settore	DdDFQJ8
setzen	x?B08G@
setzen ihnen	gE?IGNJ
setzt	ECgLJN>
setzt sich	ECgLJN>
seul	VfB?BRA
seul .	Uj6JCKD
seven	NMAM<XU
seven year	K_R?=W5
severn	F8D?_Da
sevilla	R=P@YG@
sewer	jIKF?H>
sewerage	cBLCOK:
sex :	EELKGLa
sex sexe	MaONNO?
sexe	MaONNO?
sezione	aHRS:I8
señal	dVJG;LG
señor	QF]6]C>
señor nuestro	WRXJ>OE
señora ⏎	=E[Y>LV
sg	AWF:T?W
sgd	a9DLY9@
shall	YaRa546
shall be	EKSj??C
shall not	a]9G=HQ
shall pay	aRP:EHG
shanti	a7@AQEW
shar	@=7r"QG
shar held	DMOaCMI
share	]%Lp32+
share is	VCFVNB:
share of	XCH]AD/
share ¤	rDHA4G6
sharp	Z<BEB@Y
shaw	JWIX6AX
shaz	YEQX;9O
she	>VMOOGW
she is	=fD@;FP
she'll	LI?5d:L
she's	aXZ7M?5
shed	.cTPV9H
shed ⏎	J]P:9BO
sheet	M998>)x
sheet ⏎	;?EB7Hn
sheila	LIFI7Fc
shelf	>SGTc>5
sheriff	NJM^DJ@
shift	Ia<E5UL
ship	CFeHBSP
shipp	WMGU-SJ
shire	aBDZ@S7
shire of	l<GU;C9
shirt	a=EL[@-
shoe	G0T[JTS
shop	RjAK3R=
shop .	Og@>4a/
shop by	PbC;AO6
shop ⏎	>]>XU@E
shopp with	3EER_<R
shopper	MRFX:QO
short	J@I[@9c
short .	aJU<ACP
short sleev	99LHD@n
shortfall	b>I;AHQ
shorthold	?]FIHMM
shorthold tenancy	?]FIHMM
shot	<jK=E<E
should	CC=nC9S
should a	KXI>_EE
should arrive	=HNdBIR
should be	?5FkH*]
should have	cI?I)7P
should the	BQX]IJ=
should we	8X?NC>a
should you	UQZO=X1
shout	<TP<L:a
shout if	<[VKOIS
show	;Q7PCbQ
show it	9cYTPG4
show on	S2Eq-:1
show that	WGMF[>M
show the	ACJGVIc
show this	8:O?Ci<
show up	:JXbTA:
show you	I5E4VZU
show your	@UJ:QPV
show ¤	J?J?JCa
shown	X;C7aLQ
showroom	AaIFJZ?
shri	NH@]QBF
shut	YEUMH0W
shut at	_;E[6BH
shut for	aLQW@F=
shut on	N>WDFG^
si	TIcECEJ
si conclude	<cOC=FC
si el	aONU:J9
si fa	T8[FCHP
si intende	?IbHAMX
si la	ZRSG;MN
si le	<^WLFX?
si ninguna	F>eMLOF
si no	]6fB8BM
si nous	S:dC9K>
si paga	aQE8EFX
si prefiere	J9cWBLC
si prega	_?UR>IA
si può	YRYE>L9
si quiere	TdBFGJ9
si rinnova	6GbDQCP
si se	X]DF@M=
si su	L=BF_MY
si te	@LW@XW7
si tiene	;7T9@Bf
si votre	H]QXCL:
si vous	A@n=MMC
si ya	dNSH8J=
si è	T88RSFa
siamo	<PO=OVR
sich	FEV8EAd
sich bitte	VI@HFLW
sich der	I8qIEG2
sich die	Z;YIDMP
sich ihr	AaUGHK?
sich ihre	OEdLCN=
sich jeweil	[@VLQM=
sich mit	:HJ@iLD
sich nicht	4j6@/Ba
sich um	E)dIBKO
sich verlängert	VF<HFL]
sich wenn	@UDKIJZ
sicher	a3F;;Ea
sichtbar	JaEIBIB
sichtbar hinter	EaEIDIB
sicurezza	;S_LWL?
side	;HBG<Ho
side .	=ICDBLh
sido	HL-OP[[
sie am	eF>@OAN
sie an	UaMR;H9
sie auf	[=QLSOF
sie bei	U]7GFIQ
sie bis	@<hS"c<
sie bitte	AUNAR<W
sie brauchen	/MYJbGD
sie das	KKcKY9:
sie den	fGP=1?W
sie die	V2a1L[L
sie dies	b[E@>GD
sie diese	aC@GOFT
sie erhalten	.6AnCX1
sie es	_aM:5CM
sie für	RTT?:HV
sie haben	O=QVDXJ
sie ihn	YXI?ACP
sie ihre	:FJ=B^X
sie im	8ZHWDXM
sie in	iD@M<A<
sie ist	PM>PMD]
sie können	Q@HGRRX
sie mir	aPK5EIN
sie mit	AaV=<X4
sie müssen	.BIZaFU
sie nicht	#BkL^?W
sie noch	=OBa8VW
sie rechtzeitig	Td?JBK<
sie sich	C]H2HBZ
sie sie	FgQ>4KS
sie sind	91O6WAg
sie so	<B[dBI@
sie spätesten	jYA1BKD
sie uns	ONJF8I_
sie weiter	[aJK?K;
sie ¤	m>BH=@?
siempre	KRIMaBE
siempre .	Q=OVRIR
sierra	=3_QOGY
sierra ⏎	C?HAZLY
siete	7:ZJ[HX
siete días	CHbONOM
siew	@SaW=EM
sig	UDFJVT6
sig .	a?JVUH(
sig ra	INK<UWL
sign	0OTGFOf
sign .	ETbPL<H
sign and	OLA@DAg
sign by	%H:S7Vj
sign for	RBCa::U
sign on	^0VQPPD
sign the	@]=GOAZ
sign up	?FOAKn*
signature	M@FGPZU
signature .	Z5I<LDf
signature :	/0N]@_[
signor	9WRbQ=B
signor ⏎	;a>VZO?
signora	a4YGT@?
signora bernasconi	T<KK]NB
signora ⏎	S8eJMN@
signore	5F<ChKZ
signore ⏎	:M>HhNF
signé	QTL7IXJ
signé le	^I<ESAU
signée	[@BYWC6
sigu	2Wc==>2
sigue	F;XI^JS
sigue en	L<]Z>KN
sigue igual	B9XIDLa
siguient	aPIITM:
siguient .	VNNKVO?
siguiente	C;kLT@A
siguiente .	M>fIBF9
siguiente :	U?QNFNW
sikkema	[BG:<>[
sile	[NIH:IY
silke	P<VV6IV
silver	BI;WAQa
silver ⏎	BQG>A]K
sim	6aM5^Y%
sim only	:QKIdDC
simon	Hg6>B4[
simon rawcliffe	A_J=;Fb
simple	F7]>SVY
simply	6MY;Q@[
simply carri	C7iNBNV
sin costo	9HUCSF_
sin efecto	LQ=:cL@
sin que	?CiHCG<
since	WYP=.<[
since .	XRRD<LP
since :	dVJD=GA
since january	A8E@QFk
since march	;VaGBBE
since november	UVA:<@V
since september	Q8EGIMg
since the	X[OU8D>
since you	Q]PHVL)
since ⏎	J:MD?@k
sincerely	VDaEIDQ
sincerely ⏎	BFbJQFT
sind	VDVI7B]
sind .	d.@94=c
sind bis	bEK=EJV
sind december	;XYBBDH
sind januari	=3P]ADS
sind noch	hM8A2GX
sind sie	LR]ELL?
sind wir	Y=XF@JR
sind ¤	YH=[BHF
sing	KMTD9TX
singapore	:;DJ;Sl
singapore ⏎	9;GOFCg
singer	e?BCA<S
singh	:SMBAGf
single	LY1/d<K
single person	GALDdG=
siniestro	7_L_6EK
sinistre	9OXaSF@
sinistri	@EWc?JD
sinistro	6>OZaHB
sink	dFL<JHC
sink fund	gBK?CJ>
sino	XaCF?EE
sino al	UaFF?DE
sinon	]HW?,_.
sinon on	N?aLIKI
sint	ES7?a5R
sinéad	SSNHZF@
siobhan	PHT]2DV
sir	PdKNC^(
sir ⏎	AZTZOF>
sistema	BNFLbGJ
sister	GG8Z^<N
sit	WPU@SL,
site	;SWD*U_
sitt	cUS2CV0
situation	ZR7GKEU
six	KEmX-PG
six .	a6Fa>RF
six mois	E1sJBG9
six month	0Vab6JM
six semain	QOaJFL;
sixty	M.bAZIT
sixty days	Z2dGELN
sk	ZDL<KE]
ski	UUI75VO
skiing	LOHIF@a
skip	a.f,HO.
skip the	HF]A]C<
skoda	UgCG<F6
skonto	uEH:76C
skylark	X[IG<FX
sleep	FDS1HcO
sleev	99LHD@n
sleutel	@aQ>6CR
sligo	TTI?QX@
slip .	QIIH]H=
slip below	JZVE;GQ
slip by	,<W=C<q
slip ⏎	IFIQ8V[
slipp	cRB95QG
slipper	5O@BD[_
slot	BUZ56Ka
slot .	K>F@CW]
sluit	?9UD_FX
sluiten	OIT7W<P
sluiten wij	V=D:U>T
slx	LiDIDF=
slx b	LiDIDF=
small	PH=cEQD
smart	U2W<REY
smc	cEPHBJK
smedt	LQRa=I?
smettere	ECcMEMG
smile	_8F9.?c
sms	S0REVSX
sms .	Z-O:OTU
smt	A7DNOEi
smt .	I9DPRFc
sn	ZHCB8H^
snap	bLKASM2
snc	BWaJHKD
sneek	VQFP7UP
sneek ⏎	WVJ=>WJ
snow	@A[KRQY
so	_R=ZQ4J
so .	VK?Q28a
so by	6OSbD?P
so can	k@G>=A;
so could	gJLG=HD
so do	NVG?[S@
so don't	f>RA9FP
so far	j6F><BV
so i	[PAY3W/
so i'm	EGGY[H>
so if	PXTBW?E
so in	I<aKZM>
so it	W[>WF@?
so it's	UNDUUD4
so jan	]@E?UE@
so lange	T_ADCI?
so no	6(aYG>d
so please	]V@1W=1
so that	_C[I.6V
so that's	pS?36B8
so the	5T<Rh<J
so there	:OQWE?a
so there's	7=P4^6c
so this	gQENE;4
so we	RJ4R+R_
so we're	DQBObB7
so we've	RKLP;_:
so you	D[[.^2J
so you'll	W^CH:G;
so you're	5;SaPHL
so your	ES=ND7d
so ¤	d;GQ4=V
so ⏎	aGGX9BB
sobre	p5O77CE
soc	VTHX@I?
soccorso	KaUF=J:
soci	R>aMIN?
socia	7cD?JGT
socia :	:^YAMJG
social	;:<v"@a
social security	<?IV>@c
social ⏎	3H?t4B6
sociale	a-DaQ><
society	AaDNY:E
society ltd	aENKUM@
society ⏎	:WNVU>N
società	aMRIQJ;
socio	JK_SU=>
socio :	]_?E6HM
socio ⏎	AaEEaI9
société	QQPO?SN
sock	:0[6S?g
soep	H=OC3?h
sofa	T-<>BZd
sofern	I/oA?IE
sofern er	KEcMKL3
sofort	PKS[>LE
soft	VNK>VF>
software	];aI<GL
soggiorno	:RA@QZV
sohn	JZSIX8<
sohn ⏎	QEURRG<
soin	VPOW<Y7
soin .	VHMW;XD
soin du	??EaAa?
soit	nKOA7.?
soit jusqu'au	NUVEB@O
soit ¤	gBCS:=>
sol	QTAS;a8
sola	SP[5@=N
sola .	6R]F9GW
solange	NSOGQ]3
solar	3E>O^d2
solar ⏎	7UBKfN9
sold	";AmOdP
sold .	,XDe7DT
sold the	6PU]UO9
sold to	Z:VDXAT
solde	D49NS-h
solde de	TVIZ:DD
solde précédent	KMLa:NX
solde ¤	C<A=[1a
soldé	GXF>VDS
solicite	;cXA@E:
solicitor	aLAIV7;
solicitor ⏎	U>FUMBR
solicitud	>WEZ8HT
solidarity	:5DVY<^
solito	I8aY:HU
soll	8STE[KV
sollecito	r>R==B?
sollecito ⏎	jHLI8NH
sollte	eBKR6G9
solo	0^U0[PM
solo .	VaUA*E,
solo per	A?NDZSV
solène	?GI6V9c
somebody	:R]JNEU
somebody else	VUL?:?V
someone	EYF4E:^
someone else	=e;>VCC
someth	(eVRAFQ
somit	<g>XFH8
somm	[1WNT=O
somm à	gLLK?NK
somma	a6=h9=-
sommation	jCHKAL=
somme	b-?Oa9.
somme .	bKJLBGI
somme avant	kDF@>IA
somme de	A>>IhC<
somme sous	aOJJFNO
sommer	=P==R6h
sommersemester	WGHX;IA
sommersemester ⏎	dJI??JD
son	hQ?L89@
son terme	<]aJDI:
son ¤	i[G5/;0
sonderumlage	lGG4?J>
sonnenhang	H5AZ:<a
sonntag	E1W>?cQ
sonntag .	>=IFI_T
sono	obD)GJ"
sons	eWA@CJL
sons ⏎	lPLE:CE
sonst	HL]J#YE
sonst läuft	OCMFG^>
sont	HUX2RUJ
sont pas	aQEGLF5
sont à	E;GBAab
soon	LMZ9_N:
soon .	DYYC[>0
soon as	RFXE;YN
soon ⏎	LBSEaG<
sooner	WRK3>YG
soort	DbCFQI>
sorgen	H1F8h?L
sorgen sie	J9@9cBO
sorry	/ICo^4O
sorry !	/QMTkT-
sorry .	NWKYL<G
sorry about	BDJaLDQ
sorry for	C1@SK?f
sorry to	:WB]V<K
sorry we	i9L99BZ
sort	x8MJ?;?
sort code	sCE94?K
sort it	q5KCFE4
sortie	CS<Pd:O
sosa	D]P:YG<
sospesa	aB?@HL[
sospesa .	eIGDFNJ
sostituito	=FeKQNI
sostituzione	MGI=MQ[
sotto	Q2;O_:K
souhaitez	?L^LHW5
souhaitez pas	D7qMJB8
soup	8;C=P=e
source	7?If5I[
sous	^SHQ@X6
sous jour	W>TVFGB
souscrit	[]@E3CU
souscrit le	DZ@JAEX
southern	APCa?ZL
soy	cUEMK5+
sozialversicherung	W;Ca:D>
sozialversicherung ⏎	??IbGFD
spa	IaV-1LQ
spa ⏎	PVM89QV
space	FaOAYH,
sparbank	NS;>4<d
spare	17UT[N[
sparer	2FJ7g=X
sparkasse	<VC_22Y
sparkle	>CJ>dV>
speak	Xa@D?[4
speak to	aUEF@X9
special	N.7HMjH
special assessment	lAJ/;BT
special levy	ZCJ?aE8
specialist	B<HV@Ga
spectacl	,o1>8<N
spedito	S@L_8G=
spedito il	OAO_:G=
speed	T7ZCYT;
spend	"T5M"mR
spend it	/ZFc<9R
spend ¤	11B49u:
spent	@u?O55*
sperre	H>;=_Ga
sperren	kJFE7IF
sperren wir	gKGF;IH
sperrung	F>HIRK_
spesa	A:@EAfR
spese	j3F.YO9
spese .	eFFLCOA
spese di	h8D;KW9
spese ⏎	UED?]I?
spett	OIN?LTY
spett le	OIN?LTY
spielzeit	D8iKBNT
spital	EJKDaJH
splatnosti	^8<3Y=/
splatnosti :	J?E>bF:
split	a5Oa4D1
split it	e?SHEME
sponsor	aFJ>c>-
sport	Ed<EMa=
sporten	KU@H]K>
spot	W^H<HAJ
spread	m-=0Q[(
spread it	o=C>BG:
spread the	EFKEa[9
sprechen	?W<<<XZ
spring	W@OEJZG
spring .	E][F6W5
spring number	@YMHAZA
spring term	a,AJP1J
spring ⏎	T<?M6Qa
spät	TEHa>HC
später	AZdC:F1
spätesten	_F_^*B1
spätesten .	MHLc9?L
spätesten am	aI^Z(@+
spätesten ⏎	^IUJ?NI
sq	^Q<F>HX
sq ft	Zb>KEB7
squad	_=GGZC6
squar	NBI=dG:
square	K>K/sB*
sr	U;EcL:D
sr .	U;FeB=H
sra	B<GJbaI
sra .	@=IKbaI
srd	f/PSM?1
srd ⏎	a<E=SF=
sri	UGC>TOS
srl	^YIX@B2
srl ⏎	^UCWGD9
ssa	YUK5@@R
ssa ilaria	[ZLJ=HF
ssn	@BJc?FL
st	S=@LX@Z
st .	VJDTJ5M
st brigid's	<OJ?XGa
st february	=:aWY7U
st half	_GKBTH=
st january	aLQI>EL
st march	>[XG>X@
st of	_VAB=EF
st part	cCLHGDL
st payment	XKMLUH6
st wilfrid's	GGJJHJa
st ⏎	MBS9QYV
sta	ZUX?3?6
staan	e,^=O=B
staan .	]8YDJJS
staat	g.QZH8:
staat .	^A@<ZMO
staat er	FFR[?KT
staat het	aFCZ>JD
staat klaar	O>Q=O?[
staat nog	]XJ<P?,
staat op	20Z]ZX@
staat uiterlijk	BDHf=H@
stad	M^R:5AP
stadlbauer	aWDTAE=
stadt	T]C5O3K
stadtbücherei	AO07<@e
stadtkasse	aAH?VH>
stadtwerke	X.HAaAJ
staff	+a?WN)c
staff train	P>WQAHZ
staff ⏎	<XFa6CG
stage	^DA2aAF
stagione	B6hJVKE
stair	)C>L)Dv
stairlift	C_>B@b2
stall	D6V-P]Z
stamp	IL@KQPS
stamp duty	TAT=4W^
stand	<RC4]/j
stand .	;;OEEEi
stand :	OHFQ<L^
stand order	K8F9aAS
stand ⏎	]FB=F>Y
standard	2rLJO7A
standard rate	=hKKA?9
standard time	BbLFUMD
standard variable	GdGMJDE
star	TGT>X[6
start	=;KBTb_
start .	VMaC5@Q
start :	'BLRW5a
start again	V=G9F?c
start date	BFGEaKJ
start jan	9c>ETL>
start january	WVGM=8T
start march	AYX;eM,
start of	Q]LD;a7
start on	Z&JFG%o
start ⏎	7dHGMAM
stat	>SQJB^M
stat of	KaMNML>
stata	Q<:R_BO
state	ERGQD<^
state pension	6=Ea?Ha
statement	A(FR=3~
statement .	eBVFDL?
statement as	7EMMSL_
statement date	f6DR=FQ
statement for	OQBL0@b
statement is	QINf8ND
statement of	TKJD>>a
statement period	PAK:7Je
statement will	@:MKTBa
statement ⏎	C/AU"6~
station	8d25QO]
stationnement	Ia?5Q1U
stationnement ⏎	:^BAP8X
stato	LT@6V?Y
stato ⏎	Y@GHSJ?
statt	5)OMFiT
statt .	;4TUIWW
statu	888JbaT
statu :	2M;YZa=
statu ⏎	UAJ0VE3
stay	FZI@O?W
stay .	:nEJ@F0
stay as	41NUA?n
stay at	73LU9Hm
stay in	7W]LHVJ
stay on	D[@6dC?
stay open	FGaJ;HP
stay the	<4XIVGd
stay where	M4;EWDa
stay with	AbN>-<[
stazione	IAGEV]:
std	F3<[]:P
std .	I9=]M<U
steady	K[GR=FQ
steed	RJeJCK6
steel	E>KbY@9
stefano	F>ZLYML
steg	>S[JWN=
steht	K9b]HN;
steigt	6Bc;O:]
stellen	Za;6G?K
stellen sie	Bo<BAG2
stellen u	bEBNHOI
stellen wir	R9J=TFX
stellplatz	=YnB>H(
stempel	Ra=>ECN
stemvork	>VXMYK=
step	Y0DHCO^
stern	iHN:BEC
stesse	F?jMIL<
stesse condizioni	GAhMJL=
steuer	G7?NRBa
steueramt	Z5=OQ>L
steueramt ⏎	fAF:NC:
steuererklärung	??HB^H_
sticht	6HNUfEE
stick	U<C77WY
sticker	SmI9G?%
stijgt	=BeMHMH
still	bYB0EHQ
still be	FAFEaCH
still got	L^CF>;S
still have	aWR?TE2
still in	^ZR=8;A
still need	<TWA9Dc
still open	oR?A4C2
still owe	VWBYDD=
still owing	kULA5DA
still to	ZDI;NZ8
still unpaid	o>GI<D=
still want	7a7MCE^
stillschweigend	T;dKFO>
stilzwijgend	P5qJ:I:
stilzwijgend verlengd	ZE[MAM@
stimmen	H7OB>Bd
stitch	^9E8NDT
stock	DIAABkG
stock last	DEMKNaD
stock ⏎	V=FTFKT
stone	V^K@RC4
stop	Oa["ZV/
stop .	8RS@U]E
stop at	aY<BL<?
stop it	R1lJ?H=
stop on	Mo5+;P@
stop the	L6cL[EL
stop to	ULHG=]8
stop using	A6AI<>k
stop work	_a.D>?F
stop your	K7ZCd<7
stopp	PXC:X:G
stopp the	U:AFQDa
stoppen	RIa@B>N
stoppen .	S=EJGKb
stopt	Ht<8RM-
stopt op	@^EKWL@
stopt uw	[^Q?6E:
stopt vanzelf	@o2F?VB
stopzetten	N7gDEC>
stor ⏎	SaJFNR>
storage	dSR)QE6
storage unit	PNc>RH3
storage ⏎	UD=Aa@G
store	MH?JOaJ
store ⏎	TOKORQ<
storey	A?DKMJd
storm	PJSa9JH
storniert	6CGDrK9
storno	3XNZ]LE
stornorechnung	&JJFjKZ
stort	a7;TQ;7
storten	s8;:BC5
storten tegen	dEIGBKF
story	K@E_<CQ
str	[>A^TF=
str .	[>A^TF=
straat	FG8;:Za
strada	A=HE>Hg
straight	;G>UhW:
straight to	:BK_[H<
strait	I_D>5GY
strak	C5LG:aX
strand	;IVP4Rb
strata	]?U8WB2
strata plan	WCB=]C8
straße	T6BHRDa
street	?@967ep
street .	B1A=UTh
street ⏎	CZ;BXHJ
streichen	AK?:^^8
strictly	O>J<UVT
strike	GIE]N>W
string	UWTT8=J
strip	25C<<fa
strom	bQ@5C:L
strom ⏎	j7;C.CQ
strookje	?8C;QRc
stroom	TL@QN>T
stroom en	G>UE_LK
struck	b:CC=GV
struggl	bAHFFU@
stub	ECLT7D_
student	@UAaFVM
student :	L@aGYJK
student award	V>LOZJD
studenti	Nc?F@C?
studenti ⏎	Ob?GBDA
studi	_PKF?AO
studiedag	FA>A7Ei
studio	cSB8QGC
studio dentistico	UMXCQE?
studio legale	h6DC;FV
study	;aFA:EZ
stufa	^@NW@G=
stuff	=TWY=FT
stuk	HH=0EiH
stunden	Q=6>_BU
sturen	Q_8T:a>
stuur	WTC<HB[
stuurden	EKGKcOK
stuurt	=LaMZG<
style	NSGF[P?
su	JAFaFKY
su abono	NdK>XF)
su banco	a;FNQH3
su cargo	lDOG4LB
su carta	=ZZFLIC
su contrato	TNO2@:Z
su cuenta	:I-bgA7
su cuota	E;XC[CT
su declaración	E>RV9Ba
su deuda	RJGE[K;
su dni	8@OW7@_
su favor	(XCo0IR
su pago	S<;7aHN
su parte	aEJVCM<
su pensión	8DBWL@a
su plan	7CD;cH]
su póliza	MUVPNH4
su recibo	UZE<OMH
su saldo	c<SA>K?
su seguro	h.a:1?1
su servicio	=aENQMJ
su tarjeta	DUOQF9V
su transferencia	LWE;aI@
su voluntad	H?aOZPK
su ⏎	6HJ_@II
sua	:V>aa,N
sua disdetta	B7FCfMA
sua richiesta	PIDf3F8
sub	;Z[X7EP
subaru	L_FF<HU
sube	G:eMFa:
subito	d<KGKID
subject	G<aMaS@
subject :	JAcNbI3
subject to	S9LS:ZW
submitt	SFAE1Ab
subs	r7>-U*B
subscriber	TVb;Q:7
subscription	Z2f%[6J
subscription .	;KA;iCF
subscription renew	:EiLAE9
subscription will	a?KHXI>
subscription ⏎	YNUH9FR
subsidy	>FJBkF5
succeed	9aM@aI@
successful	><IRo8C
successive	Q9lKCN>
successive period	FAeOKOE
successive term	JAbPLOF
successivo	a@YEQKB
such	OKHC>Jb
sud	LBa[>IM
sue	WBISSR:
sueldo	KDFQ]J:
sufficient	X9L:aD>
sufficient balance	U:H;^D@
suffit	EMgVPC.
suffit de	aPUI@L?
sugli	GOPF6K_
suit	WMD7I-d
suit .	IVKA5C^
suit :	MaAW?J<
suite	IRbQY=)
suite .	?Z]I>O=
suite à	Q4K]XG2
suite ⏎	7J[@cD>
suivant	XKYS6W3
suivant :	=UUVE[:
suivante	<PkFRG5
sul	HDI^Y4F
sul c	9CEChJ?
sul conto	N4BaX>.
sul retro	]WY=7DB
sul suo	3ADeWG<
sulla	B<[aMJK
sulla carta	;)ih1D4
sum	VFQXUJ.
sum assur	7YDWOHR
sum insur	>aZEGL=
sum of	U2HAZYD
sum ¤	UAJKa=5
suma	Y:I9VE=
suministro	l;SA>E>
summary	&NS(.=z
summary ⏎	5YG92Bf
summe	T49Pb0-
summe eur	8@F@n9?
summe ¤	OCH3_A?
summe ⏎	a?Bb)D;
summer .	RRB7[II
summer term	P)aRI<K
summit	2JI;iWS
summon	O5C7LRa
summon to	T@HD:XT
summon ⏎	;?JDKCh
sums	J@DVXCS
sun	)#ASF]k
sun jan	H:DZ4O_
sunday	Z+S?S_A
sunday february	R>XCBXQ
sunday january	Q-QO7Ya
sunita	JWD>JE[
sunny	]DJKMQ:
sunny tour	eMO=AL5
sunrise	HCPFGGc
suo	<TKhW?2
suo abbonamento	8aPDNF2
suo carico	aCH8LJC
suo conto	#1AZj>Q
suo contratto	WRZB9I>
suo credito	7HJc2Ha
suo debito	^BC?aL=
suo favore	5GJk9LD
suo posto	EO^LHN?
suoi	N4E;aFM
super	>QIIUEY
superior	?CI=O]Y
superior court	?ENGXJZ
supervisor	?]KOFHX
supper	E:>T4T_
suppli	N[GC5YM
supplier	E5XZa?<
supply	dFJ5MFN
supply will	b=IC@DY
supply ⏎	dK@:4SC
support	%ZXm=V)
support ⏎	QATW@DR
sur	DC?fH^I
sur la	0Y^HP^9
sur le	T;COTJR
sur les	V=OM<_G
sur notre	V>CDQFX
sur présentation	IHJ=?d:
sur votre	<MGgS5I
sur ⏎	RIPaG54
suraksha	QSLLVN@
surcharge	[AI8a=1
surcharge ¤	ENLEeE?
sure	bLP;Q?7
surgeon	]DM=QID
surgery	AT<I),o
surgery :	=SHID?b
surgery ⏎	ZLD<:?a
surrender	9WODbJ9
survey	=&<+7ak
surveyor	F?WDEYU
sus	OQKJYR5
suscripción	TJa:7=,
suscripción se	Z:SHFI:
suspend	Y5N<Hc<
suspend .	]<VE@^:
suspende	aGYF@OE
suspendu	N6:GM[^
suspendue	hA@DMI@
suspension	VRJG>a<
suspensión	lGJF9LQ
suspensión del	aHKJBMT
suspenso	aEGMENK
suya	G8YIVMY
sv	B@O^YK;
svp	cNRE@A;
swap	>K]4[CR
swap it	7]RDEDT
sweep	Fe<4OY9
sweet	KWIdCC7
sweet marisol's	O[K]H;@
swept	WbM3P;5
swim	6eM=a8@
swimm	h79?>3a
switch	)Wa;BaK
switch off	McQ9;RE
switch to	23P2MjO
sycamore	<P]AYCP
sydney	Z@<;CVT
syndic	Y<;M@?a
syndic ⏎	[KIV=IC
syndicat	SCZD<JS
syndicat des	OC[F<JT
system	[>K2_=I
szymanski	SNP[@FA
sábado	M)cEA:_
sábado de	E4cK7<^
sé	VPb@4H3
séanc	bFBGIIP
séance	b@FC2Ha
sécurité	BYZ<Z@9
séjour	Se@JJ;;
séjour du	_FKY3LC
séjour ⏎	GYFRVA9
série	?hQG=CC
sérénité	>X_HFF@
sì	MTUEKT6
sì ⏎	E6fMIMN
sí	;HYCTST
söhne	6^FTQGK
süd	DY9VUBO
süd ⏎	EVCY;FV
t	<FGMTR[
t .	;P;OkGM
t a	9K_GWIK
t e	[@FGKLW
t l	DKWY>NW
t m	=IRV1aW
t n	a@ITBIA
t ⏎	9@DX:3o
ta	PU;'m%/
ta carte	OSLK]B;
tab	^8J6TDW
tabaccheria	a=?a8F;
tabl	L>CEWXT
table	jBGA&^M
table .	AYJVHZ9
tableau	;PEBRAY
tablet	<[PASBT
tacitamente	GRaL?L>
tacitamente .	ELaNFNG
tacite	FRaM@JC
tacitement	LJaMRM9
tacitement .	STVNGN@
tacitement pour	P9eOKOH
tacito	7eSH:H<
tacito rinnovo	;aXJAJA
taco	@>YA=aN
tag	=_VBFPA
tag herr	MO<YLFU
tag ⏎	;a<<RY>
tage	b)cS:NI
tage netto	eHHC<HD
tage vorher	;=aHHZO
tage ⏎	M:dIVLI
tagen	aM@U;IM
tagen .	A[XZ<H;
tagen ab	hH@CCK?
tagen nach	cFRG@MG
tagen zu	NVND9L[
tagliando	YS@;3BV
tags	DYHDaE9
taille	d;QQ87S
take five	JaIFHGI
take it	O?N&RJb
take notice	aRH@?FM
take off	[ESJ=YM
take place	M1LODY^
take this	AIG>hZ5
take up	UTYXBE3
take us	aNLDFC@
take you	[?iO.:S
take your	QQOOB8X
take ¤	ENZ4V5R
taken	3MA?l?a
taken .	4RJ?aaE
taken by	-[;Gf>S
taken from	D+IQG>l
taken off	N9GPcCF
taken on	QXZ-L0U
taken out	@aB:fK5
taking	KeG5J9O
tale	[SAJ@JT
tale termine	aZCLEN>
talk	Fm<.-@Q
talk to	LkI>BB5
taller	mSI6*5U
taller de	K>]GEC[
talon	]KKa<MC
tamarack	PLKN]A6
también	NI@^Ma:
tamm	JaB;FAQ
tamm ⏎	QYE=JFQ
tan	PMK:<Va
tan wei	AJJPBMa
tandartspraktijk	NBO?aF=
tandartspraktijk de	NDH?aGA
tank	T>=)VYX
tanneur	JZH@NUK
tanneur ⏎	@=OFYFb
tante	SC7:04p
tanto	ISVIWM;
tanvi	VV/^P<9
tap	TQ65PQS
taquilla	ESTG7G[
tard	YG[Z,F@
tard .	c9Y<NH6
tard le	GNX^+EO
tard ⏎	dUKC?LF
tardar	c.Ua+<:
tardar el	^4Ya0>)
tarde	]FaS"IH
tarde .	a@R:>?W
tarde del	XDOO<AW
tarde el	FDhQ2T@
tardi	Q+S[B@U
tardi il	=9Pa1FV
targa	]_78P?<
tari	f>HS>H<
tarief	@aHUPBL
tarief .	7[SHXHB
tarif	9_J9SAY
tarif de	?CPG>Da
tarifa	;PT@aGO
tariff	MeQ?A3G
tariff ⏎	L_ZL:B9
tarjeta	?cQJU6D
tarjeta :	;WSKVLE
tarjeta de	Fn>BHF,
tarjeta el	E5L7aDa
tarjeta en	bF<DRKA
tarjeta ⏎	3aSQRGP
tarn	UL?U=VJ
tarrant	BLKU<aL
tasa	aM_7A@2
tasa de	]?GBPI@
tasker	?I^SS;T
tasker ⏎	M[X=Y;B
tassa	s1U=-E5
tasso	>TW:3N]
tauschen	;BWYEN[
taux	6aH>H1c
tax	XC9RI@a
tax %	XWHIRI:
tax .	_TTX(?D
tax and	@=KS@Jf
tax bill	QIL:HK]
tax code	;=Ga;F_
tax collector	dKMECJB
tax deduct	=8HK4Hm
tax for	Ia@EXG<
tax invoice	P:F2a;L
tax office	3e<X6CW
tax on	RfJA-?F
tax return	P;I?NEc
tax to	SCNR?MV
tax withheld	9GJH<Hi
tax year	Y3MA;Ae
tax ¤	MCHM75f
tax ⏎	r.AFB=M
taxable	FFKQ;Ja
taxe	b7NGYF2
taxe d'habitation	gJLF8LG
taxe foncière	XFE?XJD
taxe ¤	KK?D^IJ
taxe ⏎	aHR=SIC
taxpayer	eKFMU?4
taxpayer :	gBJU3JD
tb	WWf7M6)
tds	:YKb=ID
te	Y>VFWJ;
te betalen	f-;"];?
te doen	+6JRf>a
te geven	RAcKDNF
te la	J;XUd<.
te laat	j?R><J>
te lo	X[>a'<P
te maken	f@F4M@L
te ontvangen	7:Bq+Y;
te rekenen	^>@B>HU
te storten	r>?;5E9
te vas	@^CF[ID
te veel	,Z:[aD;
te voldoen	b9@/NU:
te worden	MaGOCOH
te zeggen	;BfBNC4
te zijn	NC_C>LX
tea	bWJ7%CQ
tea .	fQK;BA?
tea and	9?GGDZc
tea room	AfQI=I>
teacher	;CSb7VT
team vom	QQSJSL9
team von	a>ZCDI=
tear	+BC?q[?
tear up	07LBqE;
teatro	>YN[AIA
technician	U:a@YHD
technique	6YEZ@AP
tecnico	7/[?;Nd
ted	a;?:[@H
tegen	o@E#ALH
tegen .	oBG<6F;
tegen de	=FaFaJE
tegen het	>W_OCOJ
tegen januari	g@AE9CD
tegen ⏎	H7<:[>]
teil	]KU9RG5
teilbetrag	V9BZ4DM
teilen	N=H_,=V
teilen sie	8F>YAGb
tejado	a<>>AAa
tel	7HO;I@j
tel .	:LN:F?h
telecom	E[><bFB
telefon	IaG@SH>
telefonata	8^W>KFM
telefonisch	FWI<NFZ
telefoon	Q@SJH[E
telephone	<CL^;aQ
television	X:BTMa9
telken	]&XPZJ4
telken een	_?PMDNI
telken met	V:bLFM?
tell	2FjPL1a
tell me	X0]M6>Q
tell the	2N]X_=,
tell us	4PfQQ6N
telt	F=gK<MK
temp	QU4Ob@D
tempo	P4*VV8d
tempo fino	[+0PL<Y
tempo indeterminato	L>;EWIa
temporada	-WgA8CI
temporary	Ub>:8CA
ten	]SLB_>1
ten instalment	V4CDdE9
ten laatste	e@ZR::4
ten laste	eBI?9MD
ten minut	HQP?GVV
ten work	FR@aACL
ten year	7f4>d5E
tenancy	']FKl<E
tenancy agreement	;RE?DK^
tenancy at	WRTJ[H9
tenancy ends	AT;E^HP
tenancy is	6dFJ[K0
tenant	JYDNL:W
tenant .	AP@BDIb
tenant :	5e=<NFS
tenant ⏎	vXD6(<E
tenant's	NaJ>YK;
tenant's copy	JaMMJNC
tendrá	a]A<3IQ
tendría	cGFL>JH
tendría que	aIGLAJJ
tenemo	NgAA:FF
tener	=]V>>JW
tenga	J@XITCP
tengo	i]2:8F3
tenir	=ITK]IS
tennant	RMUELY;
tennant ⏎	RMUELY;
tenni	ZFG>JZ1
tenni club	Y3<@Ma5
tenth	b;O>AYE
tenzij	Z/PBJF[
tenzij u	OCGD:Ga
ter	O2;RcCB
tercero	G[FEJ^1
teresa	SI4aY@.
term	_b^3E9:
term .	9RXNU7Q
term :	HZS0d8<
term are	kGLA>AB
term date	=9[BRDa
term due	a=?/OE3
term iii	_>JJTI<
term is	MlLEDD2
term month	EWd@IE/
term on	5Vd<;@L
term term	hOOIBMF
term to	>XRDCIN
term ¤	};L;'@:
term ⏎	<ZP3_:R
terme	8m^9I=%
terme de	?WUOMNJ
terme du	S[DFLI@
terme le	A_UMGK?
termijn	i:l8.:>
termijn van	^NV6<>I
termijn ¤	aIJP8IG
termijnbedrag	R9NWRIA
termijnen	??>c_B=
termijnen van	<IJSbMH
termijnen ¤	;FDcXLG
termin	W:C)A1i
termin :	B5?A9Fj
termina	1qW?E78
termina con	IIX[?LE
termina el	6rO5G>"
termina il	@]PAFFP
terminación	EWOYRK>
terminada	3>NRhH5
terminada en	3>NRhH5
terminado	ab;==C8
terminal	G2R=WFd
terminant	.RHSfE4
terminant par	3>HNhG<
terminat	TgR?HF+
terminat with	IPeOMMA
terminate	KaY?2DA
termination	V]T<LA=
termine	Vd^3B@4
termine :	^QMIAJ:
termine di	ZNR@FIR
termine le	4Yc?RD-
termine per	Z7eH9L>
termine ⏎	McJA7FF
termo	GaN=NA;
termoidraulica	;YUAVDF
terpstra	MXXGHC7
terpstra ⏎	NXTGID9
terra	TCN[;@N
terrace	La?D5]I
terrace ⏎	aaGC?G8
terre	E7QB^IY
terug	)B<sZE?
terug .	CWKc@X+
terug te	=IOdANJ
terug ¤	=IHeCIL
terugbetalen	fHR7DKF
teruggaaf	0AHlAG@
terza	Y[LE=J@
tes	7f7?;;U
tess	7FWH=;]
tessera	AlE3C?K
tessera ⏎	EbJEPI:
tesserino	8j@E@G=
test	Db89#H]
test :	FcIMJKB
test due	;[@B@?O
test from	KdINMI:
test is	??BDC@k
test on	><H[DE_
test ⏎	P:KDA@d
tevoren	6TeD@EG
texa	JcO?;>K
text	,LQCIca
text .	YWBP?AN
textform	Z@QLUN<
textform gekündigt	[FMNSN>
textil	5]=WIDP
th	ZOJBF=V
th .	@5I(e3b
th and	1P3YFJa
th day	-a@B>E_
th dec	hEJHD@>
th december	BE^6WTR
th feb	MRbD7DR
th february	DRY]OT4
th january	[8YNDJO
th march	>hcL?8,
th of	NTS1W:P
th so	b:Ba3?9
than	eDiP)M6
than .	YHIXIH>
than april	S=^[FI@
than days	X?cG:JI
than december	e?FF>@[
than february	TYEK3MO
than january	U<SX6Y2
than march	Tj>CAH;
than that	WWQBMF8
than the	SZVLJJ=
than three	C:cYRKF
than you	e3J8a@G
than your	YW[N9FA
thandeka	FeOHPK;
thandi	n9407DX
thank	N<=Cs7E
thank !	UFMAZB=
thank .	caDI?C+
thank for	:UTJZFM
thank from	3DHBoG6
thank to	>9[B3;k
thank you	T09EiCN
thank ¤	nHHE5?C
that	TmGAS:>
that .	HmAST-"
that are	NdLLGK5
that come	Mk=P5@9
that date	g[K5,<F
that day	LmDM,0M
that has	EPRGHa=
that i	7La9ZGW
that is	dTKJ65I
that it	a^*6-9]
that it's	@LVDaZ/
that leav	W7<U8Ga
that make	RIIA@ZP
that morn	aQ?Q=CP
that one	XKU>MU:
that our	R_OB>BD
that price	9;QEEh>
that take	R4YBZ>U
that the	RKMJc7H
that there	aJEUAHM
that time	D^a959Q
that unles	dZBCAH8
that was	,1[Ii]W
that we	WRJUNM:
that would	aXUAOF0
that you	J>gRcA<
that you're	/4rBZFI
that your	JuBGAD8
that ¤	i5XU5>5
that's	XGCOhD3
that's a	U>DXQ=<
that's all	=1>Ck@K
that's the	S[WQ:F@
that's when	LJPFB=Z
that's ¤	Z9Ea4K0
the	OS;MTOX
the above	PX><TFN
the account	e'BVZ4:
the addres	IaNGD[=
the agm	aS?ONE=
the agreement	@Wq9EG8
the amount	-ISaq[=
the annual	ZMV=JGO
the app	TX?ZEAK
the aquarium	RII;CIW
the arrear	<VQ[XL<
the assessment	KGILbG8
the association	Q<[JYH?
the autumn	DYPX;CS
the baby	9aJZ>VA
the back	^;;-?Od
the balance	taA;<<+
the bank	Q8HXdI:
the bar	[QKFG3K
the bell	G@CV[FO
the best	NQ>R>P[
the bike	J@IZDJZ
the bill	G4aNd;.
the bin	B@AWYIa
the bins	G?DFaIa
the blue	U>TU6@a
the board	F3FLSPa
the boiler	JENB<Dg
the bond	>SHMR_;
the book	j=OBP0?
the bottom	9][K]J:
the box	UL_M+5T
the branch	MVZ9>XD
the budget	LHJ:gK;
the build	HgEG>E:
the cake	ODV<;B[
the cancellation	^A@JXIA
the car	<^?HZSG
the card	;aZg;<=
the case	LXC9=NY
the cash	RTGRQR;
the certificate	TIP=RYH
the charge	m<@7Z?2
the christma	A2[_M<P
the claim	R4BU7@_
the claimant	[@KPO@F
the clerk	l6Q>@FE
the club	bAX;8QE
the clubhouse	TRQU<GL
the co	K=GMaN:
the code	KKDS<YQ
the coming	T9bI@GK
the committee	G7M8E@m
the company	8ZMU1<a
the concert	89VT[@R
the content	eUT@6E;
the contract	V6dA^E?
the copper	AgH:];,
the corn	H:EX>ZS
the cost	X5AW[P<
the cottage	cJIV=?:
the council	,TWJTC[
the council's	]]HBHD;
the counter	UDSQA8W
the country	N^?A=]3
the county	SRG1a=F
the course	U=>=49e
the court	Z5CP]<:
the cover	e?V?TE-
the credit	=aQKa8+
the crown	J<KJaKL
the current	AajU9F'
the cut	DAF^6Ia
the date	EQ=8gXB
the day	QLQ<R5X
the debt	n;G@?><
the december	>JKW_M?
the deposit	cG=TYK"
the desk	;pS@UB,
the difference	U<DWQC8
the direct	YEP>WHG
the director	9GGhBDM
the doctor	=QJAXI]
the door	Z5=/FZ^
the draw	PKDb9N4
the driver	>=Kk7EL
the due	=EP@lJ<
the end	VZIBP?H
the estate	W=Ia4BB
the even	^=H=>CV
the extra	8YBTFBW
the factory	9aD@Q?R
the family	?CFOaWK
the february	V@LDXBK
the fee	o"[<Q@E
the fence	Q?CV?@X
the file	bWGBIH>
the final	1MGaWZ>
the fire	:OKW:Ea
the first	j@M[KL-
the fixed	G_<HE@V
the flat	Ba7R0=_
the follow	BKE9>Vh
the free	.Z:8[[:
the friday	jMQ6:C3
the fridge	Q?IS>FY
the front	RaRXEC/
the full	cUN[848
the garage	aLG=9IU
the gate	RiN?/P<
the green	HXK?ZDN
the half	URW[8?D
the hall	a3C5S:[
the harbour	6^XI;[9
the hear	b?G4IZC
the heat	8PQS@ZS
the hire	I^OD]@8
the home	ASCH^Z7
the hospital	OVEQS?=
the hour	<aCY>@F
the house	LVI?TZ>
the hut	c@NV3=K
the instalment	=7F7rD5
the insurer	>cYZ1C3
the invoice	L<I7_%R
the issue	9IN=aCO
the january	?KMfBLC
the keys	No@LHH2
the kitchen	D3T;XAc
the landlord	Maa;/>G
the last	Z_EBg;"
the late	U7EaMO7
the latest	n([V,2=
the law	aaIE/CD
the lease	6[g?8C@
the letter	;BZJeN>
the library	W6D>9UW
the licence	PUZGWD-
the lift	/AV:3^^
the lighthouse	;K[INEW
the line	Ik7C<C3
the link	:cC@;eD
the list	ZJK5TUE
the loan	AaPCTC=
the lock	F^F<V9P
the lot	G4[7_a.
the lower	UKTI@VG
the magistrat	gHLICI;
the mail	I;EcSB3
the main	>UZD=AW
the matter	l9F>PBB
the meet	PC=B:Ff
the minimum	Z<LGMLW
the money	eYKZ>K"
the month	kE0WLP1
the monthly	=[_HPJ9
the morn	f2DXHP:
the mud	[<I=XAO
the museum	EB@ATDd
the name	Qo(PW</
the new	>DRUEDe
the next	?FaYPAM
the night	WTP4E2V
the notice	PGJ<gF?
the number	agNB:K%
the office	JHfTL+M
the old	6KD^?7i
the ombudsman	Z;WWSN<
the one	PQIDX.U
the online	VVF<@CY
the open	dJXE?=E
the order	==GZQAa
the other	mHPPB+9
the owner	S[I7K@O
the pack	LOC>cI9
the paper	a<U-V]1
the parish	GUR=]FM
the pass	FcaF6C3
the pay	H8LLa?O
the payment	C=LcBAR
the penalty	dDH?QDK
the period	PR=<TIT
the phone	dXCV&5G
the place	aFVVDI8
the plan	*dTVC=J
the policy	b<TVSC3
the pool	ZNI?U@I
the porch	@TD=QEV
the position	HDMDLLa
the post	/:?fcPN
the premium	WFIQ;J_
the presence	??PHFJf
the present	^MWI@M=
the price	:5_?JiE
the property	8T]=TJT
the public	S_AAQO8
the quarter	NBHDaGF
the rate	PHaLJT9
the receipt	=WQIQIU
the record	?NHGZJU
the red	FU@FYES
the reference	O[C=OAR
the register	>YGBZES
the registrar	F>KKILc
the remain	lE^2?8.
the reminder	4@Q<mFO
the renewal	A:qBX;&
the rent	S9]Z0D[
the respondent	KAK]B@R
the rest	jHI?>FJ
the right	Z6L[7H[
the road	YY:A<AR
the roof	@?IKQ:h
the room	^ZC@A@F
the said	^JO;?KZ
the salt	4HJL5Qi
the same	PJVCN?U
the scaffold	;FPAEPa
the scheme	RI_N-CO
the school	g8H6[6E
the season	[=V<LJT
the second	a,RZ<?J
the secretary	1cMCCGT
the sender	a@L6?=b
the service	WTYHCJ:
the shed	IZWAYC3
the sheet	aWDDHB?
the shop	_T913EU
the sign	=<ZPKDV
the site	McFDGJB
the slip	S_M5H<N
the slot	?AYLML]
the small	_ILKPU:
the spot	P_CCU>9
the spring	S^a;QL&
the st	fK<N/8M
the stair	0IA87?p
the standard	<cSKAI<
the statement	T@JJaI=
the sum	U4INTSL
the summer	D[cNB9A
the surgery	@hHGB=@
the system	a9Y@BGR
the table	[<SWGDF
the tax	Qj<(98M
the tea	TZJF<=R
the team	ASYKXV:
the tenancy	4S]IVGH
the tenant	5aa2XFL
the term	1[eB:FI
the test	hIFA<>M
the th	SLI@TDW
the third	P7E^Q@N
the three	Y_@6a7/
the ticket	BV@WT@P
the till	D:I=B]a
the time	YX996AT
the tin	O^KD:GJ
the tour	c<JXF@9
the town	QFHG=Pa
the treasurer	U?BBbE0
the truste	L>Je;AB
the two	FM@aZCJ
the unit	DEfN6MS
the usual	QIaY<;F
the van	W3E8ZQS
the very	Y=D<UCV
the wait	XVU9M3F
the wall	WFL>BYL
the water	OMK@^AG
the way	O8aVJBR
the week	e>SN<Q@
the whole	RJ]Sd8"
the windscreen	@cLGAEE
the winter	5KJB>Rc
the work	T6D58Ol
the wrong	6CXaGHZ
the yard	d=K===^
the year	_5YJGAR
the yearly	QNTG>FW
the yellow	QVMB=HZ
the ¤	a,9Xf03
the ⏎	P/?X,bF
theatre	7_Z@aY,
theft	;RAU=Bb
their	NBV^;+^
theke	gX6@VA-
them	LcON>FG
them by	:WIb;EK
them for	SRSX<R:
them on	dO[328J
them to	FJGZ@<a
then	ThU=A=A
then .	^RMW<6G
then and	]Z7<5OQ
then be	>IPQXLS
then extend	D4mOMMC
then if	Xe7F>F<
then it	>>c[B@L
then monthly	WDPC6A]
then on	aUa?JK0
then or	cULFG>=
then the	<X_=<AS
then you	;^U=VFH
then ¤	Ba7>T]5
theory	S=VKWCX
there	*OCiO[O
there are	JU4=SXJ
there by	?SHfBEH
there is	7?LjKIY
there will	9[G;>D_
there'll	-Q6UZLV
there'll be	-Q6UZLV
there's	HVEFS?Y
there's a	Zf:?J>G
there's no	M[Ya;DC
there's noth	%-B4^1v
there's ¤	J_=.VGL
thereafter	^RQDJT1
therefore	gNDNK98
these	G[GCA/d
they	7^XKJ:U
they are	ODHJQ8_
they were	b>JD2?]
they'll	Ea9QS0I
they're	aR,5D[=
thibodeau	ELK<PFa
thibodeau ⏎	MF=>?Hd
thierry	JSM?TEW
thing	KDaUT4N
thing .	2@PVPEa
thing we	U@UMYN?
think	;UHN6bQ
think of	?P>EDf>
third	UKO[<DK
third instalment	bCLGEIH
thirty	PRQH7QU
thirty days	aOLD:IV
this	DQI:ZdL
this .	;[XQQGH
this agreement	Cb<B6@[
this amount	V5IaGGG
this because	H>_K@RT
this bill	GHL8dG7
this by	j9E8T66
this card	7hT5"RJ
this certifi	CaKMIKI
this certificate	=GGDSDd
this contract	GLjCHJ;
this email	U<]LRKB
this for	V9C>^Ca
this form	>YCCBA]
this from	;JUDhI;
this has	]ZAK:EP
this in	KHMYaM?
this invoice	NHMF[I?
this is	IC?GMOg
this isn't	KCJ5=]Z
this lease	@dGOKNB
this letter	O?@IMMc
this message	JaJFJD@
this month	]EWVDE0
this month's	[EH6UGH
this notice	XH78D?c
this one	cG^RV="
this page	PaBC8RS
this period	5SJ^PJS
this plan	SZEH>IO
this policy	DaOLDKC
this price	8/=DBr4
this receipt	88H>gXE
this slip	B9V:aQQ
this statement	CGVd:NR
this sum	l:JK<G9
this term	SDCWc@0
this text	=ZDLC]9
this th	4MDFDHk
this time	LVWJF3T
this to	D:R[;C]
this up	TQH@MY:
this visa	IiDK>GB
this week	G<8<NeS
this will	>IJQaIO
this year	W;VYb)7
this year's	j5UFM>F
this ⏎	R;TE8Jd
thistle	9HTXPYT
thoma	?SHOaFN
thoma ⏎	<;NXYLT
thornbury	Q?>TG7b
those	fLDQB.J
those who	Z4QZS<B
though	Yh6?R<0
thousand	/EFX[ZJ
three	aYPG.c/
three days	aFL[;G9
three installment	VJNHXM@
three month	C6r;U_6
three week	]dT?644
three year	7rCQH79
threlkeld	CSHCaW:
through	=jBEKa9
through .	2ZVOXHN
through :	U]EE<W;
through and	^;XEIJD
through february	-fE8Hb9
through january	QUY@>VE
through march	@e?K?>N
through the	bLbJ9S9
through to	=iT?EA3
through your	:L-V^UG
through ⏎	?XF9@Q_
throw	29@2J]g
thru	EVM)3iJ
thru .	A;RBQNb
thru ⏎	<_ZF>DP
thu	D;N;DXg
thu ⏎	H?TBIDb
thui	%:9W?7q
thur	;6LQQDg
thur jan	?2B;JAm
thursday	a%RU?GY
thursday .	aaIF=J6
thursday february	g0M:79Y
thursday january	A,V]M;_
thursday march	X::RaR8
tick	k@K=T?@
ticket	?_C<dFC
ticket .	FN;8V<a
ticket :	@7FOl@3
ticket are	YJR?:XR
ticket de	EbGGEFD
ticket office	LUGI[K@
ticket will	[OGXSE8
ticket ¤	W7=O6^J
ticket ⏎	P:YJPCa
tidewater	O^A:ELU
tidwell	gR?_6;)
tidwell fence	]OH_>H3
tidwell ⏎	TWIZE@@
tidy	W6?CYGX
tie	SKPS5=Y
tiempo	P@J7PZR
tien	GfEUEJ:
tien que	;_JSN?K
tienda	OM5+Z_M
tienda de	OS>C8H_
tiendra	G>LFEU^
tiene	SG1aO8X
tiene que	R*9^TD[
tienen	A6NFTJf
tient	O:>^WB>
tier	>KNGf<H
tier payant	.IA<oHV
tierarztpraxi	fQG;GG<
tietjen	BPPY:VO
tietjen ⏎	ESSY;X8
tight	]JaLHI=
tijd	3b/DJ3b
tijd .	=]HFVGH
tijd een	GgBJHL;
tijdelijke	9e?G;HN
tijden	[BUH?LU
tijdvak	]AIT;HU
til	2UK>Q@a
tile	XW?20UW
tiling	RGW=5aP
till	?P?FTh:
till .	6@NO/a[
till february	6Y??<aF
till march	NXFCZT4
till the	[QJT6R=
till ⏎	@UJCSZG
tilleul	EH=;EQi
tilleul ⏎	[R:?39b
timbro	N;IGbLD
time	NMEGO9b
time !	ZGH[7EL
time .	FCR=QPa
time :	L2G><Fk
time ;	M9aJYMD
time ?	Y[XGBD6
time before	=TCDXB^
time for	W=PZ8AR
time in	XR:FeE2
time it	4W=JaNa
time of	^?HJKSJ
time on	Sa8:_C2
time so	aZRJCL<
time to	UbRV6;<
time you	XaAMGJ>
time ¤	dBK?XK:
time ⏎	>RI^:@X
timetable	<:THC:j
tin	NbA4:VC
tip	SOT9a=D
tip :	UGUFVK>
tipo	LeF@:ED
tipp	dHVN;OL
tipp :	dHVN;OL
tips	7HVfIGO
tire	>@YaDV;
tischlerei	LEJXTI@
title	a6>AB1j
titolare	8lIF@G4
titolo	QORQWF5
titre	K^?JW?B
titre de	LgBQ>G1
titulaire	Gr:L2<0
titulaire :	GdAT@J?
titular	=bTFEAP
titular :	J_MN<EP
tl	j:A6098
to	JPC_>NZ
to %	;;GEAcT
to :	DgMMK@G
to a	aTRS+SA
to add	W7IC6^U
to agree	kRH?DL:
to all	BQME?Me
to am	C<WGB@d
to and	VZh07?2
to another	)O^;aKS
to answer	=?BBAac
to any	PdJE6CK
to appear	T>D@NXP
to apply	TV8NN9N
to april	9"U-SKn
to ask	GXVY9?G
to attend	=AIDHDh
to august	DNCG;Ie
to avoid	PCj3=a"
to bank	>?Je@JM
to be	qOBL+CB
to book	0Q<?8Pi
to bring	:f;?^BH
to call	4Q=aTVP
to cancel	G?iKG9N
to carry	NUBE>CZ
to certify	@JKB?Bd
to change	:JWEE6j
to check	V4Ed07W
to choose	;^=DGC^
to claim	/DT^Q^J
to collect	]EESTH=
to come	JX.WN>T
to confirm	7YT6I?]
to continue	9Z^A7Z4
to court	YBIT;HV
to customer	^@YEDJJ
to date	N7L@^DU
to days	^Qa;9GH
to dec	]Y>>GP>
to december	CQ@SRVI
to do	5)JNuES
to drive	Mb@;4UJ
to end	NBaB7TQ
to every	Q0?N<]b
to everyone	8_TBV?B
to expire	EV>MEJW
to extend	Ci?HDF6
to feb	3HWSEbL
to february	"aEOWYH
to fill	<6f[XI3
to find	XIDFN_7
to finish	KH;Fd?A
to follow	X<Gg2:<
to fri	?OJFGEa
to friday	>GUNYNX
to get	PU-/DMa
to give	b<cI3Q7
to go	YI""BXh
to hand	YLS<_K8
to have	haHGCI+
to hear	:UEBXH_
to hold	xB=F/-:
to inform	<XGODYT
to it	jHS:1CM
to its	AoQ;9C0
to jan	BZ=;[XB
to january	2_4R1Ta
to july	^;SUM=D
to june	OU?ME@X
to keep	T~E:<@"
to know	D0aBADb
to late	lLNE>HA
to leave	4So6X<(
to let	^R@JHJO
to lift	86cEaH?
to lose	=^B?aC7
to make	hU@6@;B
to mar	VT=JN?O
to march	5KU>>aY
to may	R>?QNUX
to me	r4T9N:.
to member	:6EWAIg
to midnight	ZT?F>Y;
to month	<XR>:@V
to move	A5cHULV
to mr	hFA1CAX
to my	G9ICEBg
to november	@]CSLCM
to october	HcVFFF7
to offer	VS?:@:]
to on	JMADCJc
to other	iLA@<?D
to our	MP8M7]S
to pay	G9B=uOB
to pm	K5H/LAm
to prevent	^:aGCE9
to put	La[QH:@
to r	b<YA=IF
to reach	fD2[&KL
to receive	>H?m6Z)
to remain	Mj6D?JH
to renew	SJf8@;C
to reply	K;GH=Lj
to return	eFT4SK<
to say	,]aSXK3
to school	ZGJHF>Z
to see	^h/DL+A
to sell	?bIV@[,
to send	?<Ta^Z)
to september	WEB^;PC
to show	;WZd:F6
to sign	@SaZ6=M
to somebody	TI^@D?H
to someone	^=AKXFL
to st	]XC?@@M
to start	e@MD;:W
to stay	OtD>A8"
to stop	3Bq5a=;
to take	aDLLL_2
to tell	T]RQH<D
to tenant	I4Oc6IT
to that	PNC^JL6
to the	h;NRECL
to this	FGGSa?W
to those	c@D>@CP
to us	MUcBIZ2
to use	?aHB?DK
to vacate	:C^BeG6
to vote	^B?LMHP
to whom	B;MHFMj
to withdraw	J:BGADe
to work	GWUZQG3
to year	N:[?@Ha
to you	"@@~"89
to your	'4P~ND=
to ¤	a=QMOPD
to ⏎	GUI82Sd
tobia	:[GNd:6
tobia ⏎	LaFHXJ@
toca	aVJI@D<
toch	7RaDaD6
toch liever	DNaL@J@
tochter	Rc:?:a6
toda	G^LF:EO
toda la	OZRLDI=
todavía	Sa8_7I=
today	GL9-IgZ
today .	<L=6c<Y
today and	:OI>_]9
today ¤	iILJ6FO
today ⏎	RAK:2X^
todo	AKFaVOI
todo el	TAOY;@V
toe	OQL?WZ:
toegang	GLDFSBb
together with	89<QaT^
togliamo	X>DDZIA
toi	Q9V];>O
toitur	O?@BYa<
token	K[DMb:4
told	?IGIl4E
told .	@T@CSH]
told us	IDCZa;O
toll	I<AE^ZH
tollgate	OfIBAE7
tom	ZKO7#4b
tom ⏎	UZHC:FR
tomasz	LP?UVDH
tomasz ⏎	d=FPDHN
tomato	P4]QNUM
tommaso	CV;DYFT
ton	E=KPbQK
ton abonnement	@PSIaFB
tonight	P_DRN=5
tonn	=WKE_EP
too .	OK@PI_@
too much	d3A:=ZZ
took	<[AET/a
took out	EcJHHJA
tool	4CAPWN^
top	[AB.>Ue
top of	X9M[8HS
top up	aXF,J.R
tope	aGZD6KM
torch	QCECG>b
torna	/aKZ=@I
torneo di	K<BHTG]
torre	KbO@=C@
tot	8[V:PA[
tot .	L@Q5a=R
tot april	O[H5WBC
tot de	@TXMDKT
tot december	=H>EfHD
tot eind	=;_LHLQ
tot en	PbVGCM2
tot februari	;?hP+aL
tot januari	P?Q1S)Z
tot juni	G6gWAK>
tot maart	=7P<J=j
tot mei	>VIFZKN
tot uur	FPBH0:h
tot zes	bXIJ=LH
tot zien	9ELBZC]
tot ¤	CBbOXMJ
tot ⏎	OUKM+.W
totaal	R2;;dO0
totaal ¤	T59'_T4
totaal ⏎	NCP?[FD
total	]@DFWSD
total .	a5;7W[/
total :	RaS-V;0
total a	^CJQ<IV
total amount	;[Gj7CQ
total charg	<FK8NIf
total chf	i5@5M?M
total de	QDGB]K>
total deduction	BJNaFLA
total due	B>JOf6M
total eur	J>JOXAN
total for	]MNGQH@
total ht	^?NJKX9
total payable	V]MQ?M@
total rs	Z7K;DC_
total s	JKJJ_L@
total tax	DFM?>Ie
total to	TGLJ(Fa
total ttc	M3D;P_N
total ¤	i;B3MWB
total à	aIIJNMI
total ⏎	[%F8a3H
totale	U.6AgW(
totale chf	YIK@PJF
totale euro	X?D?QSC
totale iva	[RGG7[@
totale ¤	R8>(^X0
totale ⏎	L9DI^S5
touch	G@aWS>R
toujour	lKAJK@0
toujour pas	jBBB=IE
tour	fKSDFG4
tour ⏎	eGL9EQ0
tournoi	X6?FXCX
tous	EJRQ?VX
tous les	<AWWN[N
tout est	ESCKaJH
tout moment	@@PRaU?
tout seul	Pi@AGAF
toute	VYC;8i'
tow	gXB<71I
toward	aB;QR[(
toward the	i8APG6.
towel	^7TAAIW
tower	GSXS<QN
town	AK@I;Ki
town council	RMH;SDV
town hall	HPGD5?d
town of	MUHI59a
township	a[JE?KA
toyota	Da<J?HR
tr	8YC>YXT
tr ⏎	XTLJZK;
tra	E>UaFCP
trabajador	>Y@dAKA
trabajador :	CHMbCLC
trabajadora	<YL]?F:
trabajadora :	@_>YCH>
trabajo	Ha>5G=a
track	TEJ?TYD
trad	ZaGLH@F
trade	AWK,.V]
trade in	P<E:Bg>
trader	_HG6>a7
trae	,IZ>XXW
traer	d76>E9a
traffico	EDFIWGa
traiga	Nc5P8AH
trail	QMD8YY?
trailer	^WECB<V
train	4d:NKAY
train .	=7]T^MB
train on	A:FUa;O
train ⏎	JW<9FTQ
trainieren	Y3AGhH4
tram	WCW??>_
tran	aM><<AV
transaction	O4G8BFh
transcurrido	fCLI:ND
transcurrido el	dFGK>NG
transfer	@;7gF^H
transfer .	eGN?<EW
transfer :	NMO8LI]
transfer before	GAK_5UA
transfer by	iHLA8BE
transfer it	ZFIXIC@
transfer on	=:Gk9E7
transfer the	^9GA6Z7
transfer this	HDMe7B=
transfer to	KHDd,a5
transfer ⏎	/XNAeGL
transferable	FhKH>??
transferable .	FhKH>??
transferencia	cL.XE=A
transferencia .	a?CANKD
transferencia a	mLJF7LH
transferencia o	iJ@I>OM
transitoria	De=LKNF
transport	Q]K0P3O
transport office	N>JKZKY
transport ⏎	BZYH<HQ
transporte	Ec?U@BP
tranter	D=WQQ]8
tras	<hDFBL?
trascorsi	NXQL=HQ
trascorsi giorni	IYRL>HR
trascorso	gD>LBND
traslochi	Da=B?GR
trasporto	K;@KYYK
trasporto e	QFE?P]?
tratamiento	a@FFMK=
tratta	7g>D:AQ
trattenute	0AEq=C4
trattenute ⏎	AIJaFJC
trattoria	NMYV9?G
trattoria da	NMYV9?G
travail	Rd<;T@1
travaux	P6MH8Rf
travaux ¤	jMLG9LE
travel	0yAAQO7
travel card	;hDEWD6
travel cover	@KSG;XY
travel insurance	>gRDES4
travel ⏎	JaVEUI5
travé	E?VGKM]
tray	?;ZY?>Y
tre	NK]VLB8
tre anni	C;OKWXT
tre mesi	UJ^PGE1
tre settimane	A]PW6FQ
treasurer	i;9Fd-*
treasurer ⏎	PKM<_K<
treasury	WHNS;LS
treat	PX:0=aH
treat as	aGLDJIB
treatment	CWU/GPX
tree	Q/A4EZe
tremblay	WRV?PG>
tremblay ⏎	aXACUI<
trenta	aHRNDOG
trenta giorni	aHRNDOG
trente	T>TEGTU
trente jour	Z?PEGJW
treppenhau	K?FRRVP
tres mese	?SLTSWI
tres semana	XZOBAH9
tres vece	^SKHNH:
treviso	ZE>RN4P
treviso ⏎	XNAUO<G
treviño	RDN]@OE
trial	?Tc.%VK
tribunal	M6Q_RAC
tributaria	SHEaOI7
tributario	eAJDDKI
tributi	d>GR@H;
tributi ⏎	f>HS.H=
tried	gMFQE>F
tried to	cYB@C@N
trim	h@F86;O
trimestral	8^WCCJ<
trimestrale	UR]L>OE
trimestre	YFQ<[A=
trimestre .	aDUFCHE
trimestre :	jIF?;K?
trimestre ¤	UBAAYK>
trimestre ⏎	OB@:YER
trip	Wh685#^
trip to	fUE<@F9
trip ⏎	WJD>9>a
trocken	9BLaADL
troi	W=aYM:E
troi ans	WVKY9JB
troi fois	d7JUCA+
troi jour	CX?aPNG
troi mois	G@nBUF/
troi rivièr	JBP9L@b
troi semain	S<WFZT;
troi vallé	VXJE8HS
troisième	fIHI>MI
trop	K>Pn.@8
trop perçu	BHCh9LE
trotz	oB>G:NH
trotzdem	a;]L=MF
trout	JaKLHJ>
trouver	dWIH>B=
trouverez	eTX:=G@
trova	XEDL[N@
truck	_Q96.a:
truly	FaPNFL?
trust	]d8P<C9
trust ⏎	Pd=7B@W
truste	T-Sa.6U
try	TI6A9o+
try again	a5DPN:N
try the	V4<D@g<
trámite	F:JEKAd
trägt	W9@?GFf
très	EROIZU=
trésor	k@GB>JD
trésor public	k@GB>JD
trésorier	E9W?aEJ
trésorière	LEGBcIA
tsh	N>E=JFa
tsv	GI/W]>O
ttc	T8K2XXC
ttc ¤	I5I<UYT
ttc ⏎	H;J9hQ2
tu	?fW:HCG
tu peux	nB?E@C<
tu plan	CS[L@I>
tu tarjeta	5RaBaF:
tu veux	?XPMWJG
tua	LF@IbQG
tube	KY>CV@T
tuck	[RL>9^;
tucson	Y9EZLE>
tue	I>T?W=[
tue jan	7JWFaHQ
tues	l/U447V
tues jan	N@[DEGZ
tuesday	^3NL"Rb
tuesday february	=9ReHAN
tuesday from	]:C8;.^
tuesday january	E3[43<k
tuin	XLV>N<A
tuition	oB=LJ3/
tuition is	cIMQII<
tuition ¤	^DNV:J=
tuition ⏎	V?J/aE9
tulsa	8FLB[Da
tun	64U]R>Z
tun .	2FAaaEV
tunde	[>GSTD:
tuned	aBM?SF@
tuner	bAJ?LI@
tuner ⏎	aBK@MJA
tuning	vAK<7?<
tuo	=WV]L89
tuo profilo	>W[GDI?
tuoi	8RLEbF>
turismo	T9F=YC^
turkey	B?RUNaE
turn off	J6d9^4E
turn on	K=Ca;?]
turn up	<0^ZXQQ
turnhout	W@HM[NG
turno	B=U?B@c
tus	IV>VK]M
tussen	9?MJPX[
tussen en	4<MQQ9a
tutor	?3KW?Ck
tutte	D9C>8Hl
tutti	I@U2@Ya
tutti i	<<MDEaX
tutto	EWE0GcL
tv	LFK-NaR
tv .	F;MLdKF
tv licence	HF:DTaN
tv ⏎	@MWI:=]
tva	g0SB<LH
tva %	a6X9?PQ
tvac	aCH>VJC
twaalf	6JaU@Z<
twaalf maanden	7JaLBZ?
twee	aXBVP=:
twee delen	V@I]6C>
twee jaar	KW@UBHa
twee maanden	N1TSaGA
twee weken	Z[LJDK:
tweede	i)a4K89
tweede helft	X8OBYHF
twelfth	TUE6aBN
twelve	BU^X.VB
twelve month	IKdW5=K
twelve week	Si>H<=7
twenty	@V[FVBL
twice	8=DNw6C
twice .	8<FZiLN
two	Fh?CNNJ
two .	U8HQAWW
two days	Q&HOMYZ
two flue	a8JBYA7
two halv	^GV9JBI
two hour	>QP?@>a
two minut	ZbGGC@2
two month	D6jE_S"
two night	M9AXI4]
two of	TK^LGI<
two part	L<I^UE>
two payment	OSHMYA:
two week	G?=JbB]
two wheeler	Q_K@RE8
two year	3w6.2QF
tx	O_:S6HZ
tx ⏎	Ga=P:L]
tyne	PRL[<JP
type	4~9='H5
type :	<aEF;XI
type p	NdOOOO:
tyre	JFK3]UJ
tácitamente	Q?aNAOJ
técnico	6_UCSFL
téléphone	S4aBM<Y
término	NYaD3F6
tösstalstrasse	]Z?;8IQ
tú	?aM:1TY
tür	VJYCBX2
u	Z>IPU?R
u .	M)XNX7S
u aan	_NHG3LZ
u al	aKX?IKH
u b	bESGEI=
u bent	VCE4P]O
u betaalt	TDJ3cF?
u bij	SEBIBHa
u binnen	9ZK@_LN
u dan	C^OD<HU
u dat	SRaW(CD
u de	JaKNNB?
u dit	s<;;,T?
u en	M9TJWJU
u er	7NWJZKN
u geen	X=RI;La
u hebt	[MFK5Ia
u heeft	?Q;Yi>4
u het	jTM?4DR
u hoeft	"7@ab@b
u in	NVG>M?X
u is	aMJMFNK
u krijgt	/aEn%6P
u kunt	e:V=DER
u mag	@FGKaNW
u met	DaHMXN>
u moet	jWC7JE8
u niet	P9e;N@S
u nog	ED^XVJ9
u ons	@RaD?BL
u ontvangt	88OlKE<
u op	OMME?YT
u s	^;I51Kf
u te	V>CC^G>
u terug	<>C]aDC
u tot	_SEGPJ>
u voor	FQK=aB:
u vroeg	>7WFaKQ
u vóór	@LYBRZ=
u weggooien	>AIIfKC
u wel	>U@DgLA
u zelf	][GI<IC
u zich	PaHKDL?
u ¤	l2;3-P_
u ⏎	a?@V>=U
ue	=bFEDEG
uf	e8fC7G?
uffici	;=TGEFa
ufficio	NOSU@:R
ufficio crediti	RM?EKN]
ufficio permessi	@WEKAMY
ufficio tributi	aAIMEI?
uguale	?CfMGMA
uhr	?IIB4@x
uhr .	Q3QDS>_
uhr im	hWAA5>D
uhr in	U:O>@<a
uhr ⏎	8K4O=Fk
uit	PDYG6PX
uit dan	jIBL@NH
uit de	FSVDP=T
uitbetaald	.=Dq:?9
uitbetal	3>=q7@8
uiterlijk	n3UU";P
uiterlijk februari	dVVD/D6
uiterlijk januari	Z9]c"48
uiterlijk op	iUFE=LG
uiterlijk ⏎	bGI;OF>
uiterste	b8]8F>6
uiterste betaaldatum	jDE?@CA
uiterste datum	F@a>YG?
uittreksel	MKaHSK;
uittreksel uit	?WZOJOB
ulteriore	XGbK=MF
ultima	VA@B8B_
ultimo	oOE83?B
ultimo giorno	cZP<.?7
um	XA_7C<U
um :	SK;5NEa
um ausgleich	pCH@<I9
um die	AUPIZJ:
um ein	V?PJGKX
um eine	Had>BE7
um monate	G5iHNH4
um uhr	XONEA:T
um überweisung	kJL;?JD
umbau	ALDLKQa
un	9N_TDUO
un %	NHYW<X8
un abbraccio	E2W9M@_
un abrazo	:TP:M9a
un altro	6TdEMD3
un an	;/e>aOQ
un anno	QN_>PR'
un año	MIkQDN"
un bonifico	aC?A<LY
un cordial	DGUTaL;
un cordiale	>MWIBLX
un coup	;SYaAG>
un courriel	SEaMJMA
un délai	MEVJ<K^
un mes	V<[B9FW
un mese	Ib=CDEY
un mois	O2SNHZU
un nouveau	Cj<FUJA
un nuovo	E]RJBM>
un po	SBaLJM@
un préavi	O8iJHL?
un rappel	E@?ZTKW
un saldo	XZCU5L8
un saludo	IX;N_EI
un solde	SIF_0KS
una	KYYF=a8
una antelación	HFfOEOL
una settimana	U6ZEOEM
una telefonata	<TXD=HT
una vez	X7<S6Jc
unabhängig	eBCTCN>
unas seis	SXHLVM>
unbefristet	K:GKXMb
unbestimmte	S=^LOKD
unbestimmte zeit	S=^LOKD
unchang	?FUaDKJ
uncle	7KC]FRU
und	ObCK<PN
und .	MHB;U[J
und am	=PXSY@E
und androhung	bKBLHOM
und danach	@YWJCNJ
und das	^VH>:KT
und den	OBEG^M@
und der	aMZATH4
und die	L>[7aEL
und frau	R>TKBOX
und geht	?PaKHLD
und ist	R5nEGII
und müssen	?eUEF@3
und sie	;S]DJ];
und uhr	/PQa9BP
und verlängert	RbFI?GH
und wir	LCaNKNE
und wird	I/S8eCS
und zwar	cNU@KF.
und ¤	eEDFHE=
und ⏎	U:D>?De
under clause	WRIS?H?
under s	MRJ@WAU
under section	S?VJDJa
under the	RM5P^5E
under your	G>Sb?IH
understand	d;ANMAQ
une	B]OH>NX
une année	VOaE=H=
une erreur	EFTPaH>
une fois	]6XBPHN
unhappy	_5JYMKH
unica	Z]:5DEK
unico	6S9U7>d
unidad	BNF<Gg<
uniform	M7@5AY[
union	GXC=EU[
union ⏎	PHQ/MW^
unione	AaTGAHB
unique	>DP?@Ig
unit	^ZS3QG:
unit .	eJXJ?H;
unit :	aEKBIEN
unit b	W]OCB@5
unit c	OFGBd=:
unit is	Q=aKDJO
unit stat	KaMNML>
unit ¤	V7CEDXX
unit ⏎	V^PAND:
university	b3A@%<j
university of	jDFE/AW
university ⏎	A<MAELi
unles	[]m0":B
unles either	E8kNLK7
unles it	XNiA2H4
unles terminat	NBcPNNG
unles the	dDK[091
unles we	S7hF1:T
unles you	%j]."JR
unles you've	WaBB8AS
unlimit	9]JFg@8
unlock	MLF2M[O
uno	be>@0FD
unos	A?_GHIV
unpaid	s2G'>^.
unpaid .	n;CAEDE
unpaid after	aFGKAHG
unpaid for	F@eOJOF
unpaid on	eFMJ@JD
uns	H@a>KH^
uns .	UYYQAK<
uns auf	:PU?WVN
uns bekannten	aONMCNM
uns bis	C:i<2aG
uns bitte	VLF[7JP
uns das	IYSURL2
uns den	MR?X7DS
uns eingegangen	A;ICkL9
uns im	AXTVQM>
uns nicht	XG[C5IS
unser	JPB/TXU
unsere	<<XFgRF
unsere mahnung	>GBCiLE
unserem	gZ4=JD<
unserem konto	nH=A<JI
unseren	gIW@8LE
unserer	@P=CI?e
unsubscribe	@?IBAh9
unten	nQ79FHG
unter	E;dQMFR
unter angabe	RJGG9Na
unter einhaltung	DEfLLO@
unterlagen	A=FB[La
unterricht	ULW>KBK
unterschreiben	9WUG=FY
unterschrieben	A<NIVM^
unterschrift	aHZI?JM
unterschrift gültig	P@XJOMV
untersuchung	Yd:93HD
untersuchung ⏎	[e??6I2
unterweg	78ba<BR
until	,iW%I_O
until .	Sl5EG87
until :	/cA=;<V
until about	>9YJHFd
until april	DEb>NGQ
until august	?Fd[6DH
until december	UPLGR@P
until feb	H^2YGFE
until february	.kT3-bC
until it	PBU;YLZ
until jan	cAFZVD4
until january	LYM"QOL
until june	9Dg2-[]
until mar	M>KLHJe
until march	5e[%;VO
until may	4ZY@N;R
until november	2NaW6VT
until the	VFA-aVN
until then	N:;K]?a
until we've	kDG=;P=
until you	DS_VB>E
until ⏎	8[3KUf8
unus	6i=b0:0
unverändert	R:KHFC]
up	L]N9OQF
up !	Ca@EE9X
up .	E2QDoMI
up :	L?OVQ?V
up a	PL>WVAN
up again	OaXI@>G
up and	YaKA1Y6
up before	_8QO<]2
up by	kW2D7S>
up for	J%N7VRh
up from	2TEZa::
up front	[MDQF^#
up in	JLOdK9F
up on	NhVDJI/
up the	G=A-m4Z
up to	?pZ3DT8
up until	5CGVO?h
up with	f:B@<QM
up your	RNST4=a
up ¤	X;N;_G4
up ⏎	dIV@"GZ
updat	1HRJXCa
update	MBAY"a_
update your	]97;.f2
update ⏎	;AQa;=d
upgrade	Z_F50^2
upholstery	GPMHZ[8
upi	:]:Eh;;
upload	KHH6=Sa
upon	W@H-+Zg
upper	T>R7P=^
upright	BOD6a<Z
ups	YQIQPP5
upto	]HY5HT<
ur	cI>=2;Z
urbana	<DX@eMB
urbano	7aM^9CA
uren	.OH_aCH
urgencia	KME?cG<
urlaub	V;O[AA;
ursina	RMUD5IZ
us	MMaSDGK
us .	Ka?aNR8
us ?	?RdJFH9
us a	B^aH*5X
us about	YK;BT>Y
us and	<>]UVYL
us anyth	79C;LMm
us at	M<dDZHF
us before	aYP90KK
us by	b1q8:/T
us days	Q;YLaMC
us for	<mRO10F
us have	wT>F+;)
us if	:b8Y7RL
us in	-TbFUB^
us know	0FaULI]
us no	K0^?BIb
us noth	=TFEZaB
us on	DWQYT>E
us or	Y[AYEJ;
us otherwise	@MdGDKB
us since	YHaF@@;
us six	L?_NMME
us so	I[H6]CO
us that	T-EDjAI
us the	gF7/BVM
us to	N]:BR=S
us two	I9aHYMS
us until	MZYB=DD
us with	gEKH@HA
us within	Y<[FTKF
us you	438ZYMe
us your	M7DE:Wf
us ¤	d8PPEA5
us ⏎	/=MV;aa
usa	4hQ=<@O
usa ⏎	A_VFKM@
usage	haI?4JJ
uscita	];O>[@8
usd	AIE4Pl-
use	K]U(2@]
use .	7OY;VGZ
use by	5JFPYXO
use it	1j7-1D[
use the	l'Y3;7b
use them	<jEBB>6
use your	^:aG=I>
use ⏎	ZSG;:@Q
used	<qHSI)C
used .	;aMc<F@
used up	Wa?4R;I
used ⏎	C^HCVA=
user	F0B9_X8
using	GCH9[5a
using it	TC>CADa
using the	Da[MCJ@
uso	PZM>QGC
ust	[:Z3LW4
ust .	KFWI=]B
usted	J9@Ve?P
usted .	M=WXZN;
usted no	DCGOcJ9
usted nos	ZBAY9J?
usted puede	cF;M=OX
usual	R=U[)=h
usual .	T1IU0@j
usually	J:F@E]a
usuario	ScNE:ED
ute	UZX;OB;
utente	BLPZ7L]
utenza	O@@AVDV
utile	f@@D5DZ
utr	QOOO>NV
utr ⏎	QOOO>NV
utrecht	AZGF<L^
utrecht ⏎	@_II@MZ
uur	BC??1G|
uur .	OOOJC@X
uur in	>BUCF]N
uur ¤	aDAR9XA
uur ⏎	?:B=JDt
uw	?KOaRJL
uw aanvraag	;I?RA@e
uw abonnement	LMTIXK<
uw administratie	6VJFeH?
uw auto	MV>K;K[
uw bank	:8KafD;
uw betal	6ZC@eG?
uw contract	Lga87H4
uw nieuwe	R=KKJG_
uw opzegg	B.YC]JL
uw poli	^Ka@5C9
uw reken	0K8qW;*
uw straat	=>E?B]X
uw verzeker	VGX94DW
uw verzekeraar	bKLCHKL
uwe	hHK=5FK
v	E[>HVNI
v .	LV?TUIA
v v	k<>@7D]
v ⏎	[TI8,^1
va	QDeDFDD
va a	Y<]J?KJ
va avanti	Q3mH8I8
va bene	F]PA<[3
va inviata	GGeN@NI
va pagato	h=:DQG9
vaart	A@@Bd?P
vacacion	F+XSO9^
vacat	JJBGeJ:
vacate	:C^BeG6
vaccination	73>?B=s
vaccine	VIHD7>a
vacuna	UGUC=E]
vado	[8QCWH=
vaisselle	9CJCY_;
val	Ma:U5F]
valable	:c>6<aG
valable du	<[@A?WK
valable jusqu'au	BPA>H^S
vale	9OAGh_<
vale fino	OaPH?@<
vale per	<RYLWKF
vale por	>68a3VT
vale un	R9LF^K@
valeur	JR]G3=[
valid	1RJDDbN
valid after	?aFI@R>
valid for	?X>B?J[
valid from	@FGCZOZ
valid thru	AeLKGQ7
valid till	VH96aBW
valid to	1W5WECN
valid until	B[VPEV.
valid with	I@MKL]I
valida	BbJC]@8
valida fino	Na=FVE<
valide	OfEBKB@
validez	aV=C9IS
validity	CnFJCI7
validity :	LeMNJL>
validità	9gDC7AL
validité	>kDC?E;
validité :	GdHHFI@
valido	DeK@BTH
valido dal	HaILII?
valido fino	>hOC=W/
valle	S]aJIA5
valley	VIIK6SX
vallon	UUJ=VFD
vallon ⏎	PIG?aIN
vallé	OYIU6GQ
vallé ⏎	PVJV6IT
valor	W?NMV3B
valor de	7=J8bI[
valor ¤	P<C5_C7
valt	ASR4Q;[
valt op	9]M@=Ga
valu	EAOa?RI
valuation	G5FOON]
value	<S<S"Zc
value ¤	aJ;/46_
valuta	<%2lY5C
vamo	9COEcHJ
van .	D3L>aSW
van :	ORVAVI:
van dalen	CPFQTa<
van de	X'^9K9[
van december	JJOVa;/
van der	QXSI?a2
van deze	c?;HULP
van drie	KMaLHM>
van een	E8kB<[:
van euro	_PSG5K7
van februari	N;RPPDY
van het	FcN9QDI
van jaar	A<cMHMU
van januari	G8Z=XRW
van je	H@T0a:V
van mei	UG?GTNY
van november	a8M<YH=
van ons	=Z6VP:^
van tevoren	9PeDBEH
van tot	MN6U32c
van twee	R?bMING
van u	]CF8^W.
van uw	JYL%f<4
van wyk	WCGOaJ:
van ⏎	:V7h/9I
vanaf	0CVP-[e
vanaf april	M:@F@Kj
vanaf de	WBKL?MZ
vanaf februari	FHTNI=a
vanaf januari	8G^_7a2
vanaf maart	5YHKASa
vanaf zaterdag	?VXLJLE
vandamme	QMPAWC>
vane	?VWEBCW
vanish	>mD<;95
vanno	GTUTWK9
vanwege	F;[]:IR
vanzelf	1r;5[JE
vanzelf .	?a9CRWX
vanzelf door	A4aJBHY
vanzelf op	Cf1IaL?
variabele	F];WWJD
variabele tarief	@]<WYJD
variable	0nJ>>O@
variable rate	>iHGD>?
varifocal	F=M[[?8
vas	?VJDaE7
vas a	GEVKaJ=
vasseur	]R>UK:B
vast	IRWD<c:
vast .	D>^@;[P
vast tot	OYPJJK>
vaste	=ZPR7WN
vat	p<I:JO?
vat %	QAQ<aB1
vat .	GHKNaW?
vat at	MSPL:H^
vat return	JDM5OIa
vat ¤	oFIEEB5
vat ⏎	mASS0R(
vault	9_VZHL@
vaut	bX?EEX@
ve	1UaSJEK
vecchia	S[=I>UI
vecchio	K8^G8Gb
vece	XXDQQB/
vecina	dBC?W<6
vecino	cW;>J=K
veel	6TTYaD/
veel betaald	;HMi:KE
veel betaalde	9];>^IC
veertien	QROKXL=
veertien dagen	NTLKYL@
veg	O>b8WHH
vega	LX:Y3K[
vehicl	EZD=1<^
vehicl ⏎	HSFC=D[
vehicle	Ex9DK;8
vehicle :	IaR7F>U
vehicle is	HfF8;>H
vehicle licence	DgMOHOB
vehicle was	hGNGGDA
vehicle ⏎	<JLR[I^
vehículo	UeC:S?6
veicolo	IUGR>GV
veit	][T<<FC
vemo	:WGUOKW
ven	@GF@U=g
ven ⏎	D;=DZAf
vence	nEZ/D5"
vence :	>YSKXJ?
vence el	jGY>;A%
vence ⏎	JSC?aCB
vencida	c=BJEKQ
vencimento	X4@]FA<
vencimento ⏎	a:F9LB>
vencimiento	XVI1O4P
vencimiento .	@6a[KMT
vencimiento :	dNV3C??
vencimiento del	9:Q?8Ch
vencimiento el	@WOHWLB
vencimiento ¤	k<AF;J>
vencimiento ⏎	I_?2[9@
vencía	8BJ>iJ>
vendita	MQF<<ZS
vendredi	PBYFO9U
vendredi février	E>aHZIF
vendredi janvier	N5LMK=a
venerdì	RGNBH8Y
venerdì .	>YaKYL>
venerdì gennaio	SGBGF;[
vengono	=8f@aK8
venir	RHY@2Ca
vent	_[GV9JB
venta	I^RS6KK
ventanilla	bMF6OF:
vente	UEC]2WR
verandert	5[S^BG;
verano	7JUCaTV
verbal	Aj>6@<;
verbal ⏎	Gg<:FB9
verbale	T%I6a=[
verband	R[OKEK@
verblijf	N_BX?L?
verboden	FXVESJ?
verbrauch	g<>Y;H8
verbruik	]FXFGG>
verbruikt	X@AY<MF
verde	1^Z>3Oa
verde .	@_OKMG@
verder	HN]>Z@/
verein	NFaFVK4
vereinsheim	[4?_N7/
vereinskonto	mE7J=M>
verenig	Y[8I7DU
verfahren	I?P;bE<
verfallen	WcEC>C7
verfällt	0i>N6P:
verfällt am	7gMK:;6
verfügung	VAPUBZ>
vergader	TDNG?La
vergeben	Zk2KFM<
vergessen	U]FHYC8
vergunn	@aKBSF>
verhoeven	PYCZ?C=
verhuur	?[MIFKP
verhuurder	5fDAPG:
verification	EBH>DMh
verkauf	BF@[;c5
verkoop	H=MGFXY
verleng	9ca?)C7
verlengd	REO9U@W
verlengd .	SET<X?G
verlengd met	P@YN@OV
verlengd tenzij	J3DFTIb
verlengen	(aa65;B
verliert	SeBH@K7
verliert am	EfDHEL9
verloopt	1tG<9>,
verloopt op	AaQIFI5
verloren	IYHI<K]
verlust	<jGEEC5
verlängern	'Wd<0:C
verlängert	F>UAEAb
verlängert .	U0D>VEb
verlängert sich	DN]F3DS
verlängerung	2fY:L="
vermeld	nF?A;IB
vermeld van	jFFA>IB
vermieter	GRSU;IS
vero	MUBJVX?
verplicht	T<DHAa;
verrechnen	LYMZ@B=
verrechnen wir	L[OTHC@
verrechnet	IUM<aG=
verrà	YN8MZBD
vers	PH;XB;^
vers le	<7@[O>d
versa	[BBE=I]
versamento	U>M%_=I
versammlung	[=EM:@[
versammlung vom	[AAN;@X
versand	E]B8XW<
versare	f:?CS?1
versare entro	gFI:EHA
versare ¤	aKLH>JI
versata	Rb9@NG9
versati	TUB>RFJ
versato	QH<G_;C
versato il	H]I?UHB
verschuldigd	]DMJWM9
versement	^68aW4=
versement ¤	hBFC,EV
verser	~;11>>+
versi	j;7;I?:
versichert	:i8?3AR
versichert .	@a<A6DW
versicherte	CaBOTC=
versicherung ag	OXFS8HX
versicherungsschein	AXHYOE6
versicherungsschein nr	PXBMXO@
versicherungsschutz	Rc;INI:
versicherungsschutz mehr	Yb?LAL?
versicherungsteuer	@FAGfMF
versicherungsverein	YQQIMK:
version	;LN>]8V
verslag	N8B>=?h
verso	Z<[:FKY
verstraete	aCTL=NI
verstuurd	VRH_:H=
versé	:7AqA1W
versé le	4PJq.E0
versé sur	=]?a?JC
versé ¤	=CFR+:h
versée	4K?n>RA
verte	C[FYOH=
vertrag	GQP7J@^
vertrag :	FaAGWJ9
vertrag auf	V@aOEOI
vertrag bis	9ZHI?FT
vertrag endet	Wa3IML3
vertrag hat	QE=JJM_
vertrag läuft	N@SK=L[
vertrag verlängert	8DXI<H[
vertrag zum	KQaEMJ=
vertragsbeginn	<b>:KE[
vertragsbeginn ⏎	?P_LVKA
vertragsende	-X_NN:"
vertragsende :	6a<QUA,
vertragsende ⏎	>MbE;A3
vertragskonto	8[=HfEA
vertragskonto ⏎	8aBIaFE
vervaldag	a>_3K<6
vervaldag ⏎	@C[JcKI
vervaldatum	TR5+V5I
vervaldatum :	_8ABKED
vervaldatum ⏎	N[B9S@?
vervallen	9N;aiB8
vervallen op	Y8Ba;KA
vervallen ⏎	6FLQkIK
vervalt	Pd<TP<-
vervalt op	=hDH>I<
vervangen	U9XZE@C
verwacht	S4La.9]
verwachten	e<T>3DG
verwarnung	JBG?[HP
verwarnung mit	lEHC<J3
verwarnungsgeld	H8C3d=L
verwarnungsgeld ⏎	mFID>K5
verwendungszweck	eK<MHOJ
verwerkt	:Z>ZFMX
very good	>cJ@[AB
very sorry	=e@UNGF
verzeker	ZXV74@K
verzekeraar	YUT@JIC
verzekerd	N_R?MD/
verzekerd .	@cMLCL@
verzekerden	LaCG?KE
verzekeringen	N[a;CD-
verzekeringen ⏎	>^TENHF
verzend	LDB>cJ@
verzichten	W=eHGM>
verzoek	FAE9eIC
verzoeken	dLFI@LI
verzoeken u	dLFI@LI
verzonden	WOUZA?>
verzugszinsen	gJFE=LI
vessel	G]A@WBG
vessel :	A[HDbF9
vet	aJK?1<X
veterinario	^>PCPHB
veterinary	OPO0j@'
veterinary clinic	ECXDbJ<
vets	T*R.W6_
vets ⏎	Z8G7M=[
veuillez	XLK]1EO
veux	>]LLWJF
vez	aFPN-G[
vi	M/HNb0L
via de	e?:V=SS
via dei	MUJVR>E
via del	=dJJCJ?
via domiciliër	4EaJbMD
via mijn	_BQM7H9
via roma	7CHaD;_
viaggio	VU=_4B8
viaje	Hc@1+aA
vic	XZJGGF:
victoria	JZHA<]B
vidal	;TFEODa
vidange	f=FDBGQ
video	B8S<@]Y
vie	:JHCAYa
vieja	9DQTSOX
viejo	FaYI;J=
viel	4BObSGS
viele	4[aA=BO
viele grüße	8PZECIU
vielen	AE6DaAb
vielen dank	DI7H]B[
vielleicht	HUSLUN@
viene	FPg=SF/
vieni	[<HIUW:
vient	BCaGXI@
vier weken	RSUTIE>
vier wochen	K9a=JMW
vieren	<PNE@ZR
viern	eCW=HC<
viern de	fLQ?KG1
vieux	aNWKF?C
view	I3B9Y[W
vigencia	SfW9692
vigencia :	NbLD7E9
vigencia actual	FEaNIME
vigencia hasta	?aRIGD;
vigente	_IbA/@0
vigente hasta	LW_H@F;
vignette	@cSBJG7
vigor	GQJBbF7
vigor hasta	NX<E^K@
vigore	<3[AWD^
vigueur	K>O@ORZ
vijf jaar	E<R^YLK
villa	QVB6VAO
village	RHD5+Bf
village hall	QQOD:=X
ville	Ed98P?Q
ville de	F_?8P@S
vin	6[Q7)9l
vin :	@aME7KY
vincenzo	QRNG5Ka
vincenzo ⏎	NRNH6Ka
vindt	@NQXPDN
vindt plaat	ASU]=K?
vingt	@@eJCIT
vingt jour	@CcNLMG
violation	MBI@cC7
vir	GGMD?Na
virement	c7/r04"
virement .	[CHRNB>
virement du	9LMfAMK
virer	nHD:7LE
virtual	^>[ICKC
viré	>JHj3LC
viré sur	>JHj3LC
visa	AIPIi2G
visa ending	<9aEFFa
visa expir	IhEK?GD
visa on	S7T8a@4
visa ¤	7GKaGAa
visa ⏎	Ua99_<)
visible	@]JQCJM
visit	QdL6Q@C
visit is	?JaMBCU
visit of	Y?IUIBQ
visit on	D;KBgY1
visit ¤	ZKOHTJ@
visit ⏎	XeLR.1:
visita	RTH-:QZ
visita ⏎	HSJ@4]R
visite	UJY;]59
visite annuelle	JHaOLOE
visitor	MdTB/8B
visto	aJ<S7KP
vita	JX@IFM[
vite	A]IH[H<
vito	PDN>_FE
viva	YDZBTF<
vo	ELWC;F]
voce	PGTV>HS
voertuig	aaFK@LE
vogliono	OZNI?KK
voi	I4_YWV/
voici	D?W@T]I
void	&]0Pd]4
void .	d>BNLLA
void after	1j>N5S1
voie	R??FTZR
voir	INgA9?I
vol	U5W>R]8
voldaan	"bB'y0D
voldaan ⏎	3bI:^@C
voldoen	h4;-MT7
voldoen ¤	jIH@:FJ
volgen	_bED;J6
volgende	^,aJ,RP
volgt	hP<J9JQ
volgt een	iGGEAN@
volksbank	MA[T6<P
volkskasse	=_?W;EW
volledige	?FSEeLD
vollständig	:J>HXH_
volta	a9VP5HU
volte	@SCcGBQ
voluntad	H?aOZPK
voluntario	f<@ALG>
volunteer	CVJDA>a
volveremo	iECG:KE
volveremo a	iECG:KE
vom	@C?McSR
vom .	@;<Oa]X
vom bis	?Z?+JaQ
vom ist	MCNZWF<
vom lohn	L]BMEF?
vom ⏎	V-7S^1L
von	H3>MaVa
von .	?QM9@@c
von :	?QUCQCT
von acht	RL@L^NE
von allein	Jf>LHK=
von bis	G3OSEQd
von der	a4X1T?X
von drei	WCaLFM9
von einem	R;UJNLS
von eur	Q/2T%aQ
von euro	K/1A[aL
von ihnen	ZSQ>V4%
von ihrem	LCR*l?+
von sech	;=lFOI8
von selbst	<a0<3^Z
von tagen	^aIPCI9
von uns	P:2OQDg
von vier	C;_MUIU
von zwei	P;XITMO
von ¤	P??kNN"
von ⏎	PJEO;Ca
voor	9ES.^Ta
voor .	X@a<5@R
voor :	0LR@n@E
voor de	@TE7_:_
voor drie	R_KEEJ?
voor een	8dQEMR?
voor euro	LYSKBL<
voor februari	fVHHCK<
voor het	T8e:Q;F
voor januari	b2F2K5U
voor je	@LV=a>Q
voor maart	a?MWDEL
voor te	@<UZXNC
voor twee	?e>GAFI
voor u	BBa>^?O
voor uw	9X2OZ6a
voor ¤	*9]1Ir"
voor één	WU@MYN@
voor ⏎	DXA>b>?
voorhand	?PcKFL=
voorjaar	HAMI<Za
voorrijkosten	T?MM[K@
voorschot	k;::OA8
voorschotten	_AJWBI>
voorstel	>b8:VXL
voortgezet	N8hLELD
voortgezet .	A=gMKME
vooruit	;]FJ:M^
voorwaarden	=TUKPLS
vor	J?XSHOO
vor .	UR<;LBX
vor dem	VDLOL?N
vor der	:@[WMa9
vor ende	V@TLTNA
vorau	aB_A;D<
voraussichtlich	/HNh1@V
vorauszahlungen	l6>GH71
vorauszahlungen ¤	L?CT[E8
vorauszahlungen ⏎	oFK54@I
vorbei	Ef;RKCP
vorbei .	<e@ZDG;
vorder	CIJGaMD
vorgang	E>LCMLa
vorgeworfen	ZFHB9JS
vorgeworfen am	ZFHB9JS
vorhanden	JaBD;EN
vorher	?FSLKFZ
vorher .	9LbG[JH
vorher sonst	8VWJIIU
vorig	Q8QU8Fa
vorig jaar	W=MYCJL
vorige	iJC>B@J
vorliegen	<1YU9VV
vorliegen .	@5PV<WX
vorliegt	H@aDOKO
vormittag	9WVDEEV
vorschreibung	VGU@QI@
vorst	<:YDEFd
vorstand	[.F:N9Z
vos	@LHMBJf
vos garanti	QRJBYG>
vos soin	YWLS:LD
vostra	=ZaD@W7
vote	a5:<[6T
voted	DGLaQ<K
votiva ⏎	@VSLXMF
votre	<DMV_MR
votre abonnement	LbW6=8?
votre adhésion	A?bLXM@
votre assurance	X?Z:SEK
votre assureur	=UPNZKG
votre badge	HcFLEL<
votre banque	bFGNDMB
votre box	?LaFBET
votre caisse	HWDVVM@
votre carte	)QP^G)T
votre charge	XM5A^B.
votre chèque	a=BQU=4
votre coli	E8;T:ZV
votre compte	(@?Wq7N
votre contrat	hFL5>8S
votre cotisation	ZJSAUD:
votre demande	XT59]GC
votre espace	LIaDTH=
votre facture	^=>UMGG
votre faveur	'FHmLJB
votre forfait	;;ZM=>W
votre lettre	<1h@_E4
votre mutuelle	a=INPJ@
votre nom	P?VEAHZ
votre paiement	^HEATK@
votre part	B@X@YPV
votre police	QCaKUN@
votre présence	MGDIGLa
votre quote	WKIV@LE
votre rue	@FPJJ[X
votre règlement	aVI?LIE
votre titre	PSDT>KR
voucher	=x;QAH"
voucher for	AVMc>BA
voucher ⏎	IiBTH,6
voulez	I=aC<FY
vouloir	pDAF3KA
vous	DNIaENP
vous .	V3S@UDS
vous a	8YSB]K@
vous acquitter	cKJHCMJ
vous attend	8S3a;PM
vous au	TaCI?I<
vous avez	M@QQ^BI
vous aviez	7?HSfI;
vous convient	ABREFa?
vous devez	hCQ:<G?
vous déménagez	G:bHaL<
vous en	=]QEWJK
vous est	<@J_7<b
vous et	W:9ULGX
vous informon	EU^MIN?
vous le	S^TIDM,
vous n'avez	CL2Mc>W
vous ne	87a>Q:^
vous nous	Ag@PGAP
vous parviendra	R>BTRLY
vous plaît	[@JX@CA
vous pouvez	P?_9C6Y
vous prion	jCKC5K@
vous préférez	CNiJ>C<
vous recevez	CPVT?V<
vous recevrez	:>?k;?O
vous remercion	hCMCDBB
vous restez	MhAD6GH
vous sera	;:=qOW:
vous seront	;<@g8IZ
vous trouverez	eTX:=G@
vous y	@KaMWK7
vous êtes	/YL7ac6
vous ⏎	6DR9VPa
voyage	?Q:KDI_
vr	V;CDEC^
vraag	HGcD:XB
vraagt u	aXEMCMB
vragen	_@OY77J
vragen ?	;A@aQDJ
vragen u	hGK=:C?
vreni	SRK];I>
vriendelijke	@?ZKQZP
vriendelijke groet	B;W@PaW
vriendelijke groeten	CNXWTL9
vrienden	A6g@_@9
vrij	(=B:66v
vrijdag	^HQKK6M
vrijdag februari	I_LLIL>
vrijdag januari	U@TAT;T
vrije	V<VC?Ca
vroeg	J0NBdIJ
vroom	^N8B?XM
vroom anneli	WJJZTJ:
vroom ⏎	aR<739X
vs	9YFC9Eb
vto	_SB=GC9
vto .	_SB=GC9
vu	RINT1?_
vue	EWA?;Ja
vuelta	16Mf9A[
vuelve	@<RFEFb
vuoi	L8OC4_a
vuole	JOhAG>*
vve	h;AQ3AS
vystavení	r<?7#@6
vzw	ONRc2B5
válida	:UGCY[7
válida hasta	AaNGGT;
válido	LNUH?KQ
válido hasta	<b^CCO,
véhicule	XM?;YQD
vélo	KB=C<aX
vétérinaire	KVUCVF8
vétérinaire des	DYREZH:
vía	[DSI=KU
vóór	aTNH+FS
vóór .	m<P9:?9
vóór de	a=VE<J?
vóór december	1ca7Y3D
vóór februari	@"OU'Yj
vóór januari	a>MS3XC
vóór maart	[TOP?IB
vóór of	cP?R:H:
vôtre	JPNC;G_
w	FaRA>RO
w .	LVKN?QS
w e	a>JHBMR
w ⏎	TGaOAFJ
wa	NY9CW?O
waar	NAaR?HN
waarborg	Q_FD@E?
waarde	D@VA8Ha
waarvan	G<aCUFU
waarvoor	L>DDVYQ
wachtlijst	aJ?IUCH
wage	084tH.X
wage on	O>Kj4B4
wagen	N5GXLUQ
wait	P[KW5W=
wait .	AP5ITUN
wait for	cC<_-5J
wait list	Z_W?N51
waiv	>7@Mj<D
wakefield	IH=LaIY
walk	:V;WdZ1
walk in	4VK?aTB
walk ⏎	;WFCaGK
wall	PXK3YMB
wallet	EQ7JGe=
walt	CDC<W@b
walter	KE@U]IR
wann	>KYDYGM
want	^IS&UMH
want a	GM=GG>f
want it	^JW;S@<
want the	[aK7-QF
want to	6P^;^V9
war	>M4Lj6a
war am	L;EXBG[
ward	1L@YC6c
ward ⏎	=TH:7@g
warden	MaEE:BO
ware	C@?RTVP
warehouse	FF6j"aG
waren	I5DUSE^
warm	I^M-A7R
warme	^EBW;IV
warn	aWSCNA:
warn ⏎	aXBIFJE
warrant	cWF<EQ5
warranty	<gO8SA@
warranty card	FiHJ>B1
warranty certificate	LhJNHI:
warteliste	FaQLEN9
wartezeit	BOaMFLD
wartung	@e^=FG4
wartungsvertrag	GaRE@FE
was	=B9]fDU
was .	a6HCKGW
was approv	HO@g3DC
was cancell	aA@d'GX
was due	:/BSqA:
was for	<k@DGB8
was grant	RgHO:@2
was in	ZYMDCJ;
was issu	UcF?ABA
was last	IWZKFJ?
was not	]T=HA^2
was on	37YUYI_
was op	C>_KCJX
was paid	a6F'M>]
was park	aINLINE
was payable	JGN=ZLZ
was renew	HE/B?Fj
was return	S>C@aKQ
was taken	>O>9Q]U
was to	:@LHkMD
was ¤	K#DMAbZ
wash	3V<6RIa
wash machine	:Y:ER>W
wasn't	lY@B>A0
wasser	W[NP::H
waste	ILM0f<K
waste ⏎	fFKD>IO
wat	HA_CS:S
watch	(]/QbJJ
water	j)U0])Q
water .	_7D>^<5
water arrear	fMOB8LC
water will	ABKJFEe
water ¤	fLA>GBE
water ⏎	aYG;AAL
waterbedrijf	=IKW^GF
waterschap	T@DSLAS
waterschap de	aNNV:JM
watersysteemheff	WGJ?VDJ
wattle	?JBP];W
wattle creek	F?MIWJ_
way	SDT_N>;
way .	LI_@_7@
way and	>OHh8DF
way ⏎	F7AX;XX
ways	gRK<@CM
we accept	E@CUbJ>
we af	IXGXRM@
we agre	oXL5.G5
we are	J_QO1DU
we ask	xKN85D*
we can	d3YE#UR
we can't	DuH>&2J
we cannot	Qe<Q-Y,
we charge	YH=K7>^
we check	<YUG;F]
we collect	@6AYXb1
we confirm	48H<mFL
we could	AIDR6dP
we couldn't	hU>>4B<
we de	]T>J8LX
we did	VWOWBC=
we do	I[S<FET
we don't	BhR3J6L
we expect	d>IICKP
we fitt	KOPK]J@
we get	Y:?Aa[5
we give	_GI?7?Z
we got	2W:gKF?
we had	VBBGdH8
we have	VA;HmH?
we haven't	[ZG;>]1
we hear	SE^I1OE
we hebben	F5ObaE5
we hereby	C=LKBMi
we het	=)lCPHU
we hold	OQK[+;U
we hope	3K_XP?[
we je	hI<J>BQ
we keep	URII6;Z
we know	^MP>8[I
we look	_;=F1@e
we mail	LCEa9GY
we may	OkPA6W"
we miss	X<I;>ZY
we must	e4iE89'
we need	^=a@"BZ
we never	]ECT8=X
we niet	]FIJYJ?
we notic	EHHQWX@
we op	8_I?YDK
we owe	5JNk3JP
we paid	f@Y07IU
we pay	9<Vo6<A
we receiv	V;IGLJ[
we receive	aAW75GY
we said	VPGXJD9
we schrijven	OQU@YH;
we send	CCRS>J_
we shall	^QYLT>%
we should	RJ@79Wa
we start	GTHaN5H
we still	P:V>7Fd
we take	b=V6I?Y
we then	9[RJBKZ
we tried	fR@<I@N
we u	E@VN_OK
we were	BKEWbC;
we will	2?aYjAB
we wish	[2TVQ<R
we won't	DIR0g=B
we would	WT6<8[S
we write	7aM>FBT
we wrote	[XGESF;
we ¤	a5WDVJ;
we'd	aX?CAHP
we'd be	eO?>:X5
we'd hate	Om@@6@7
we'd like	JJ;=<Kg
we'd love	MBK^IK<
we'd rather	QSFGCZ>
we'll	21TRaOc
we'll be	:FI<aAc
we'll cancel	eD9?=EX
we'll carry	[6VF>>W
we'll charge	%GW5r7J
we'll collect	<YO:e@L
we'll do	=OXH]LN
we'll give	DH==QgF
we'll have	i88M.=Z
we'll hold	?J?Y==]
we'll keep	a4c2Y<(
we'll pay	,TBl.SM
we'll post	@;G?e>a
we'll put	UZPNCD:
we'll refund	CGHY8Ka
we'll renew	31nATEK
we'll send	D+^]DOT
we'll take	6Kh+aGJ
we'll try	]9=QN:P
we'll write	W/QKCLe
we're	M4;SVCb
we're chang	8,Y=::o
we're clos	CaKZZ>/
we're in	:CM;@a]
we're sorry	JM>fQF4
we're work	>=KCEaU
we've	MCFCgSC
we've been	VhQ=:=5
we've cancell	;5EAgKV
we've got	Y6aUKBF
we've had	JG[S=PS
we've look	;JDa:aN
we've not	a_CA=E:
we've put	CXA2aTG
we've stopp	QaBH1I^
wear	Z6C3T0k
weather	LE>2^6a
weather permitt	ICG<dB=
web	GAWZ@ZC
website	^f4AB8I
website .	bJ?GEDU
website and	Hf<MDHH
wed	M0C&Y;n
wed feb	T>BC=@e
wed jan	E?T=a?X
wedd	MPBKBa/
wednesday	J3XC:Ik
wednesday february	9@JLKJh
wednesday january	M4[=OJa
weds	]@JI5?_
week .	7MIiHFS
week :	T:HYBVO
week ahead	ZI]>T=A
week and	>aa7M@H
week at	YYAOEQ1
week before	cHV;R59
week end	OUJA[B:
week for	a>>BJb7
week from	a^FJF?2
week is	FhEEDH9
week notice	KNGE8G]
week of	>ZTHXQE
week so	O[>Y;BS
week start	Q:HK;@c
week to	M[@MaO4
week you	c>MHUN@
week ¤	OYG5U@M
week ⏎	IYLbC79
week's	T<S>V@S
weekday	ECN>ZXR
weekend	OCP7@eK
weekend .	]>G=XM@
weekly	K0ai8QC
weer	C>iOO6A
weer een	X/lE<E.
weer op	KYQSAJ<
weet	c@BFOK=
weg	JYQ9<6X
weg .	Qa7QUE8
wegen	;DXO[<U
wegen der	ASaYSE4
weggooien	4;REpH:
weggooien .	7>NEmI>
weidenheim	XFKU?FD
weidenheim ⏎	XFKU?FD
weil	TDQOO>P
weil sie	N<XWDKP
weir	MU@YQFN
weiter	6Gw>AHF
weiter .	4LeCECQ
weiter für	?R]JI@D
weiter jahr	Z:XF;ER
weitere	j7WNSB+
weitere ankündigung	eHIL@MK
weitere monate	ATaJDHE
weiterhin	U;hJ@L=
weiß	XM;WLBL
weken	A^bUD<;
weken .	XPIV4GV
weken van	>OkLGJ6
weken voor	KSYHCH=
wel	APT8aDD
wel .	YV@EPMB
welcome	;MLMXO[
welcome .	[9[CA;T
welcome to	4[;[6>]
weld	aMG^=E1
weld llc	dPITEI4
welkom	RQHB@TR
well	I7Q_FTS
well .	L;Ba9<c
well done	??GhU:G
welli	J;GAR=c
wenden	MX<K_N@
wendy	;OGXO:V
wenn	gETA8DO
wenn das	eC<EAMP
wenn der	m:T>;H2
wenn er	S<CHMKb
wenn nicht	F9ZCFZO
wenn sie	SORN:BT
wenn wir	YZR<?E7
wensen !	>RVLHLW
went	6)^9jDY
went out	@1cM^X+
went through	;RHAiF7
went to	=0V:Z@a
wer	eZO5C>;
wer nicht	YWUF?GB
werd	ZKSD>LU
werden	O7JKFId
werden .	Q(O>LU[
were	T-9Og4W
were out	H9HLYSS
werkdagen	f@aE7G5
werken	KHF=NBa
werken .	;[AHVNU
werkgever	7a7YOIH
werkt	Ua.AT_6
werktagen	K?XJFO[
werte	DX[VSB8
wertstellung	FBEa>CG
weserland	CSAZ:GW
west	J[B:P;U
west ⏎	AVEBQ?[
western	T3?O=aT
wet	M@SBY@P
weten	8TTKH:Y
weten of	B6ZFHH^
weten vóór	?RIB@D^
weten ⏎	Z?@I]ME
wettelijke	YHC_9I>
wettelijke rente	jDDFAKE
wexcombe	OV@FUCQ
wharf	VD[9KWD
what	AFNHe3^
what happen	<K_E]EF
what it	GR9CfG4
what we	Y6T0LBa
what you	C?NG]7h
what you'll	:LPbOFP
what's	RSU?JJQ
what's left	H]RT@F;
what's new	G;_NXLO
whatever	@_a8K:E
whatever is	9l@FGF:
whatsapp	UA]=5_5
wheel	]HC<UP7
wheeler	Q_K@RE8
when	_D?F/X[
when :	>>GUYE_
when i	p5X49C4
when it	A[F5;XX
when it's	<2QD_]R
when the	YWX0;OJ
when we	kKK<P?4
when you	^<>*3_c
whenever	@76SF]c
whenever you	F<9:PaY
where	2RFISO]
where the	LcP7?HC
where they	@T@DWBS
whether	?5]K38l
whether you	F@^EGH[
which	eN]HCG2
which is	aBQ;V=K
which mean	b_F5GAC
which must	bDKFBHO
which the	WXV==F;
which was	<EXKaNP
which we	CGHQeKH
which would	;HKFcLW
which you	JG<@@a]
whichever	?AXAaY@
while	CkI-0^F
while the	KaVH?;K
while we	J9I?69l
while you	EdC9;Z=
whisker	E]RJ@P:
whitby	JGR;SE_
whitby ⏎	UIT>VIG
whitcomb	aOVGDM@
whitcombe	aL[?NF:
white	;cGJN-^
white ⏎	@^RVSE8
whitlock	<UACaGT
whitlock ⏎	@UHLaKB
who	B3YGGa]
who has	Z7aD:AR
who have	Z8_JIIC
who haven't	OCYC[H<
who was	@KOYAWV
whoever	GcMEACL
whole	I>ZYaP2
whole of	JRaIaL0
whole ¤	VEGa6H@
wholesale	RTC?UW:
whom	E6XB6Gk
whom it	B;MHFMj
whose	y=>>1>1
why	7=K=b^P
wichtig	BSKJ[K<
wick	LEMcGDC
widerrufen	aF=IAK[
widerspruch	c:<QLF2
wie	8*[IgTO
wie besprochen	QIQY=IG
wie gewohnt	+:OBa=f
wie gewünscht	@O;F_JV
wie immer	F(WVa@+
wie sie	JX@WFNT
wieder	IDcTGCI
wieder am	A;SYEKW
wien	Y1NFI8[
wien ⏎	S:PU<EU
wife	GCG<_RT
wifi	B?ZMJSU
wij betalen	=HKbOJC
wij de	n0W7*AJ
wij een	W=OA6E^
wij gaan	L>HF>Ia
wij hebben	CII4^E[
wij het	R6G5_@V
wij maken	2IKn:IG
wij niet	NM[G5ZF
wij ontvangen	kHL9@J=
wij op	YYGG:JS
wij schrijven	.^K8]KE
wij stellen	_@RNGMC
wij uw	O3U92=d
wij verlengen	>QaC8FS
wij verzoeken	dLFI@LI
wij vragen	eOU;7B8
wij zijn	99]BC^P
wil	YUW<<8F
wil je	RaUE5D8
wilfrid's	GGJJHJa
will	5NBhb<O
will .	aROB9IM
will accept	hJJDAHI
will be	>DKXX@a
will bring	N7Di3@D
will call	D/USB>e
will collect	-]F3mEK
will come	/OK[IaL
will drop	R4RWZFU
will end	UZ:AWL<
will follow	I@R4gBJ
will get	@GKh@D;
will go	YDaRD=H
will have	FeH_)1G
will leave	0RI=aHU
will need	AkFHVH2
will no	VfIF7C:
will not	b^41Z6?
will pay	5Q<jQ;O
will reach	9>CeXEI
will renew	,&f@bES
will ring	^P<?<DX
will see	@ZFd;B<
will send	J7?gAEV
will show	A8DiOD5
will still	M]RG>HK
will stop	8o2<IAO
will take	TDc;HCR
will then	L_@JUH9
will work	TIBF[>U
will you	N;FLGXX
will ⏎	U<Kb>EF
willemstad	d;QI<KO
willen	MQBF>Fc
willkommen	I_HFRE9
willow	7f;=OQQ
wilma	>VDZ>DX
wilt	PWa;-HH
wilt u	XUN=5KQ
wim	SJF<[DT
win	;@K^;bD
wind	;UaX-]=
wind up	C[YEFV9
window	NQ<"_ZA
window done	LCL=a@=
windscreen	H^DO8JL
wine	7QNL5f>
wing	8IDZRZR
winifr	9ZDc]>:
winkel	K]5VJX2
winner	49DV8fQ
winter	A=WBSfI
winter .	7IICAW^
winter storage	VVGMTB@
winter ⏎	]IOM@V>
winterthur	ZNM?B=Y
winterthur ⏎	]SSGFF3
wiped	+_>1YIY
wir	HI>NOP^
wir %	fINK?GK
wir .	98^AW>U
wir ab	VNbICK<
wir am	D_Fb6:J
wir auf	EcDEIAJ
wir bestätigen	>N>=iE8
wir bis	VaLT.Q8
wir bitten	c4?-L?Z
wir buchen	U;H0c83
wir das	aPCW/E:
wir den	SQM.Y5P
wir die	X6X>MAY
wir ersuchen	k>D@?G>
wir fordern	bFFMEOL
wir haben	?MFaJ<O
wir ihn	KG=IEIb
wir ihnen	9bJ]3ZJ
wir ihre	JNaCPG<
wir ihren	VRV7/_2
wir in	87Hc>E^
wir kündigen	bZ9H?L@
wir leider	Jl8DGL9
wir mit	?AbA^J>
wir nicht	IXJ]1FJ
wir ohne	cHKLBMK
wir setzen	mC??ALJ
wir sind	=RTE@^V
wir uns	T7P:M_7
wir wie	04OCaD_
wir würden	RAND=F_
wir ziehen	IQ=4f?L
wir ¤	R>YB<GW
wir überweisen	-DJq8FB
wird	0HJYZAV
wird .	D:P?HIa
wird am	'ZV1b>T
wird auf	LDIaKI>
wird bis	7D@_DB]
wird das	S]IC>EL
wird der	JVO>?BZ
wird die	NXA90_G
wird ihnen	M8?j6F:
wird mit	8PH9dDS
wird nicht	JTB9ZAL
wird vorgeworfen	ZFHB9JS
wireles	>WA>]WH
wirklich	D;][ELS
wirksam	UEEXFM?
wish	G;bUP<Q
wish for	=TR_DM<
wish to	HJhABJB
wish you	b1T;I:Y
wish ⏎	:EBYKDb
wit	JZGZ;5M
wit ⏎	MXDZ46P
with	RT9JJbK
with a	RO6IOaH
with any	R2QJEeB
with best	6JI]RJX
with children	FNEI=I]
with days	@KOMGHZ
with dr	F@ES7Fd
with effect	@RHSZFL
with fine	eBKKCK=
with interest	M3^cBL7
with it	JrT187%
with kind	VLP@YJA
with me	gDE>?>P
with no	Sf9O9U2
with one	<C[FIZS
with other	K@MKL^F
with our	2^NL7k5
with payment	b@K<Q<J
with thank	GHE+r4%
with the	EQKVO3Y
with them	_:TE<BY
with this	><FARlC
with us	QeU=7JD
with you	5TCcJJN
with your	CCHaKaE
with ¤	mDSX39'
withdraw	NEB1@Ve
withdrawal	?#bGCQi
withdrawal ⏎	>BL@YI]
withdrawn	8-VD|O%
withdrawn .	B@[5k@?
withheld	V;EE1Fb
withhold	AHKA<Kd
within	??X^HXS
within busines	[>aOMOF
within days	NBY@JSY
within five	PE]KWN?
within six	EVJ[WG9
within ten	;eGc>E9
within the	DSHU=b7
within two	?3WNRBa
within work	FFVZYL@
without	lhI5,==
without a	McS:I<C
without any	L7aXBI_
without fine	h>IJ@I;
without further	fCYF;J7
without insurance	AeKKANB
without it	RmM518?
without one	@jFMHH:
witnes	>ALJJIf
witte	=JVKZHP
wk	HYVJUJ=
wks	aVA96G5
wm	IgJMDG:
wo	.<FOMNi
woche	EXO=RSO
wochen	PRa7EW<
wochen .	AO[?aQ=
wochen ab	aKJLGNE
wochen nach	T9YXTI8
wochen vor	Q-jHPI3
wochen vorher	VYCK9HZ
wochen zum	>:hK@EQ
wochenende	RGMA[>O
woensdag	5=]6W<a
woensdag januari	=4T;_C[
wohnbau	UD<TOEQ
wohnung	XU4O<;]
wohnung .	O=<E?Kf
wollen	IO_9XD4
won	'5=o0a2
won't	@XBFe:K
won't be	SS.6eF@
won't charge	@PFO[MB
won't open	Fj<H9FJ
won't pay	P^Y?;;A
won't renew	[8LKYKU
won't take	7V2?aDR
wonen	:b>EAIa
wood	YAK=)<g
woonsticht	d9@>4Dd
woonsticht de	bBMD@KT
word	@'ZQ>8l
word ⏎	5:YC5Jl
worden	YUb7ED2
wordt	E1aWE?X
wordt de	Z9bJ=M@
wordt het	H4sH;L5
wordt in	1:^g<EJ
wordt je	aGRCEMG
wordt niet	Di4HYGK
wordt op	]2QR7DK
wordt per	V?MLALX
wordt stilzwijgend	Y:_MEME
wordt verlengd	>@QHCJZ
work	/UCgLEX
work .	?VAQT0^
work :	BEFZENa
work day	=XE^VG;
work days	CDScaG4
work hour	ENE@ZEa
work in	6SIWBaD
work is	ZMK:WFU
work on	@H8a2P^
work out	X0S]=AE
work permit	FQaMMN4
work until	FSHEY@Q
work with	JTB>PIW
work ¤	QLI=YLG
work ⏎	K_?OKQB
worker	/U6^[X>
worker :	@[IX:HJ
workshop	GQNCa;M
worktop	W;B:6]U
world	@JKLHGd
worldwide	?VTHKY?
worri	FVaK@R@
worry	J;<8RJk
worry .	V>ICY@T
worth	9^QR9d?
worth ¤	'[TY8cI
would	lNT2?IC
would be	h[>4>-I
would go	AgJEE<@
would have	7AL<mFP
would like	JK?K?Va
would love	XV:FEXD
would rather	8Kda?K4
would you	iQaI09'
wouter	?FOYPBR
wrap up	:TMH=VW
wren	7TJXXDY
wrist	YX>U*@T
writ	NKjQS:9
writ about	aU?GEHF
writ by	96aGDGa
writ not	FDbOMOD
writ to	DMb>ZFC
writ within	b?UOLOF
write	S;oI-8U
write to	REl?/7O
written	M8n7ZAC
written notice	<%pK@JW
written off	IHMBhL8
written on	X]DBWI:
wrong	E:AOgMF
wrote	UPDC_E6
wulp	[7?B29[
wulp ⏎	[7?B29[
wunsch	7ND:VR_
wurde	F)CRaaL
wurde am	E8DPY@d
wurde maschinell	E:Z[MIO
wurden	N<IQ8W[
wx	=dCFV@E
wx ⏎	?bFGXAC
wyk	WCGOaJ:
während	W:<G=W^
während der	N<>I@W_
wäre	MC89dBZ
würden	O@LV;Da
würden dann	aONMCNM
x	S;8_aA?
x ray	aIN=0Na
x ¤	e?1PQL'
x ⏎	P89bYD2
ximena	XCP;7G^
xx	LE6UaLL
xxx	S8@WEUU
xxx xx	@EJa@J[
xxx ⏎	aFOMMNE
xxxx	XTOQP?1
y	QOF>NQY
y a	b-LAaF2
y así	D9aLaKA
y despué	QWT@=IQ
y diciembre	]F;J^N>
y el	WKED@:e
y la	]:R1P=S
y las	;:^GEK[
y le	DGQaBJ=
y lo	L9PI[IP
y los	RYLGOJ<
y mettre	X>]OKND
y no	>AZFO;^
y nos	PVNCVK?
y que	MEMScK4
y se	GGU8O?Y
y si	@#h>VSO
y solo	HT;I]a;
y te	A:MI[^>
y un	=SRaGK5
y ya	YS?APFQ
y ⏎	:UNIaIP
ya	X:R.d5J
ya está	_)E7cED
ya están	>;SJQM^
ya lo	N[@OPK=
ya no	LNR5X>K
ya pagó	fGKK@LB
yann	W@DQVDQ
yard	S:GEX.a
yd	nICF8@9
year	FZZ:H@Y
year !	^FTHA6Y
year .	BQfNIJD
year :	BP5UWMR
year ?	YXTKH@:
year after	I;aNYN?
year and	PdNKFF?
year as	J_FVOK;
year at	1PkH>^+
year end	V6MVNGO
year ended	S@JQGKY
year ending	=V;3:Am
year ends	PD;E;Fa
year finish	[FQLBH<
year fixed	8fSJGH9
year from	XXTC@P>
year guarantee	?YCCZ9L
year if	DVZKJK<
year in	R^SBFE9
year is	XUXE9AG
year of	EG^Ja8F
year old	8aaT@R+
year on	<;_Zb@0
year or	>_?]JY8
year so	>a??9F[
year to	<UZE96]
year unles	B)ZI@GY
year we	7h?BKQK
year with	;;MBa?[
year without	;GSYILY
year ¤	BEa9j=)
year ⏎	WQR*COR
year's	nLO02&M
year's cover	V6aMML=
year's price	_SLJF@;
yearly	RLTR@4U
yearly charge	aKODINL
yearly plan	>BZJ8IZ
yellow	HUD6M<c
yes	>FV8ElI
yes .	D_MKES=
yes by	@:AGIeN
yes ⏎	=ORFaFQ
yet	fTR6/T>
yet .	^VE>5?T
yilmaz	Ic>SDGL
yo	kATL+;=
yoga	:T^C<YG
yolanda	W8NBPIX
you	>RG_WNK
you .	K[NWKQ7
you :	>Paf.5I
you ?	<XaS(X&
you a	HJ9NLH^
you about	c<LXHEK
you accept	:>I_D_M
you agre	fBL<:I[
you agree	ECEGGUa
you all	<>IZQ?a
you and	Y:HN]OJ
you another	NkAGCA7
you any	BOiLLH;
you are	=7[JPYb
you as	DT:KTa;
you asked	LECOI2d
you at	4B0aLJ^
you back	@R;[=d8
you be	MXU@IXG
you believe	YaGLHI5
you book	,TB<RiE
you both	g?BCFBP
you bought	.a9JW3T
you by	53Wv:DU
you came	RVRWHE>
you can	8KY=Z.e
you can't	7U=A,a_
you cancel	<0XEDB^
you change	<<EBaI]
you choose	BaIBEZ9
you chose	W9BTN<P
you come	T8YIXAU
you could	@X;7A^N
you days	aQOH>FC
you disagree	R<EH@Ba
you do	ZINLT.M
you don't	DE][R:J
you down	MQT:NBV
you drop	q@IC;E3
you earn	FUI@2<c
you fancy	8SHX@=Z
you fly	CX?;[5S
you for	OB6Vd<E
you from	NZ=>Z?;
you gave	9DNXe8O
you get	X0Nh%3R
you give	:EdGMZ>
you go	4XFUa>?
you had	SGT=<Ra
you have	SOQ;IRP
you haven't	OaU802R
you hold	7TNS_CK
you join	:<LD]UY
you keep	_aU40A=
you kindly	[QJR?E@
you leave	L>?;.;l
you left	QZGV:A>
you let	i:RGF>H
you like	MCO/K_P
you make	dTS;AFE
you may	8V[GIST
you miss	c=IL4NS
you move	LXL[EJ9
you moved	DkC[3B0
you mr	?HI?lI3
you must	MfJ>,QL
you need	8QYNY7Q
you needn't	"#Kaa@a
you no	?XO:aFN
you now	B>J7gFX
you of	H@NaMMV
you off	F4cRb7:
you on	;F=yG:J
you order	CKC,WeI
you out	RMP[BM@
you overpaid	5AIgW@E
you owe	o;B"_L3
you paid	2>TSp@@
you pay	7]R>W)c
you ring	aJ:?Ba2
you said	nD?3U2*
you say	6PYN5_B
you see	SNHDYF8
you send	B]=@7_U
you should	_K7Q)VA
you sign	V[G%R[6
you so	JP>>ZEV
you spend	E=KFHbB
you start	;X]dD=+
you stay	VPYAX>>
you still	Uo77B8J
you switch	QY>I?Y<
you tell	2:la;AJ
you that	B^FU4SN
you the	N:KjJCE
you think	HJ=SH<c
you this	6aEORY<
you through	2aRR5a+
you to	N_A6a9D
you told	EE:SRD^
you took	5c::a<U
you turn	B=5DhAN
you two	a^EHF<5
you until	aQ=SS8-
you up	_aA?8V0
you used	W.LaIC5
you wait	2bBa8Y=
you want	_GS6VHF
you were	t4H:YC9
you when	<9OZH@b
you will	;X;_P3M
you wish	3P^A]N;
you with	Fd:A8A[
you within	9^T^EL7
you would	BX]W<W*
you write	ARVX@HL
you ¤	===~(JG
you ⏎	]C.]AFO
you'd	I_PG:=Z
you'd be	6Z>GCTS
you'd have	IcPQ?D5
you'd like	9^O4SBX
you'd rather	a)^O38W
you'll	"n?y@"M
you'll be	7e:g#3N
you'll find	;<Ha;@c
you'll get	CKDp+7C
you'll have	1AY_V8W
you'll need	PhGE=I?
you'll pay	C]ZANC<
you'll see	B9CdRHB
you're	RPSTV8G
you're a	ATQN>?Y
you're all	6.AXX?V
you're away	T8@AABg
you're gett	Y<aH?RE
you're happy	@IOKSLX
you're in	<Jh]H=9
you're leav	CNOP^L<
you're not	l:<AN>S
you're on	cNB0Z32
you've	M]CGZ2H
you've asked	E9XChE3
you've got	_S?AT=F
you've had	]lO:.5-
you've paid	d0PO7Ea
your	DaAYRIK
your .	R1@dUS"
your account	EBPsL::
your addres	2R0S;Tf
your agent	MUK^BG:
your agreement	@aa@XF)
your alarm	Ka<DWH/
your annual	WNU:WCO
your application	ZD>K7>]
your appointment	>8J91Gq
your area	9FY=Gh6
your autopay	>I@:JEe
your badge	=Y^X?A3
your balance	+bEM]8>
your bank	87Axl="
your bill	@OAGbNL
your birthday	GNJBDcE
your boiler	3W@98=i
your bond	MF_aB?5
your book	l6Q4=?M
your breakdown	HeBJEJA
your car	[PP@DIM
your card	R3c^Y?:
your case	a3K_BFU
your certificate	IaEMUJ4
your check	a<D[EC>
your cheque	]=E0WS6
your child	F0HX6:g
your child's	aCGV?@K
your claim	9+Cy.PO
your code	CaU?>Z?
your contact	AbDA@^4
your contract	@T^:OLC
your course	ZGJO?BP
your cover	8gJID:T
your coverage	UWIJVJ@
your credit	V0P-];a
your current	a-Va'MZ
your daughter	aX@R?F>
your day	Ib7C8?T
your december	]MIX8FA
your deposit	QN;^O77
your detail	CiGSBJ9
your diary	>YUJGIV
your direct	^6?9VGQ
your doctor	CMFB9Ia
your door	R:*[Sa1
your driv	=aFIE_4
your e	PNU5MVX
your electricity	d:HO-@a
your employer	4G@IaDV
your employment	D_K=:IW
your energy	?iAF>?R
your entitlement	VeFABC6
your estimat	cVH5>IM
your faithfully	Q1VEYLV
your family	aJC:VT6
your father	X=J@SJW
your favour	BWM_BI?
your file	=7T6bCb
your final	U4DGX@T
your first	L1*@4s[
your fixed	4cK9P:N
your flight	cKHR>;@
your fob	@PJK_H<
your for	<DaW=A^
your form	:SDLWLX
your free	*ga7"%G
your gas	aQA7Y<K
your gift	VLT9a:L
your glass	RGME?G_
your half	n^@1198
your health	JCD8T<a
your id	K^[@@=N
your information	BAK?ZG^
your instalment	fAW6FI5
your insurance	PH;K1Cd
your insurer	_RE3IGQ
your is	PUOa6AL
your january	]GONID@
your landlord	4?9bXDa
your last	<MN5[RV
your late	:aM=gK=
your lease	AX_6LBA
your letter	*AU8n?O
your licence	kCEI-QL
your line	aRC@@GN
your list	9R>>aNJ
your loan	9SF0SZa
your locker	RTPCUT/
your medical	FEF8YGa
your membership	4UZ4E1Y
your mind	^UR5H8F
your minimum	Fe>HQCB
your money	.F^PF6c
your month	*~7H/51
your monthly	SBHLb:B
your mortgage	MIA7j=E
your name	DGM,;gZ
your new	R3>0s+W
your next	X%a::]b
your nominat	FLNc@M;
your notice	(I]RUCR
your number	iCG1CRS
your old	F_0_"KT
your on	LJDc=M8
your order	S9EVF8W
your own	UeEJ7SD
your package	;KaEVa:
your paper	E]HC<GV
your parcel	27IZJ]a
your passport	A]@YN8L
your pay	24HSj?F
your payment	NS67Z[G
your pension	U'7gJ4L
your permit	Y_<JGGB
your pet	H<;EZJc
your phone	WA=ROPI
your pin	6_CaACL
your place	a[AB=GC
your plan	j1FMD5Z
your policy	eTa=4?;
your premium	9aAYK>Q
your present	UJL:WVC
your price	8]@R[UB
your rate	FSO_GK7
your receipt	?B<RDY[
your record	5.ANc:c
your refund	EELa8DT
your registration	]O;;;WS
your rego	?NDMaI>
your renewal	U44T[Ec
your rent	iBU>FC2
your rental	H[QVCK9
your request	3+TDe<[
your return	J;Hf5?Q
your right	ScCGDKA
your road	<ENEA[Z
your roof	D]E>FUG
your room	NiU?DB/
your salary	S=ENa=?
your saving	5MSY^Q@
your season	BJX=fH5
your seat	iH33VX-
your service	DFKQ[Y?
your share	W2Wc=93
your shed	=[C[CEM
your shop	GAGc;CU
your sim	GTY:Ka4
your six	HBYF;G^
your state	;<NYAI^
your statement	?INNSN[
your storage	>VaHDK8
your street	2CC:4tA
your student	;OMXEJ_
your subscription	ODf1M-K
your supply	a?GE?C]
your tariff	SZ:L<C]
your tax	E1?>V=j
your tenancy	3R>8gDO
your ticket	6H[aY3D
your time	4YGLUTF
your to	U>;^[S,
your travel	<X_H>RA
your trial	?8aCBa:
your two	Nf:7W;>
your until	<KZBXDR
your vehicle	lKDDC@G
your visa	LOZ[FM9
your wage	C@=YU4S
your wallet	>GG:7gP
your water	JXC>6K_
your website	Ke?OFIA
your windscreen	V_HHGT8
your work	<>_[:D]
your year	;eLBT?<
your yearly	NENN<Aa
your ¤	9I?da=A
your ⏎	F8MQa6S
yourself	HDN^@P_
yourselv	L8^BYDE
youssef	>aFJ>J]
yr	;_8QbK9
yusuf	Tp;LI<&
yverdon	V>RAVHL
yverdon ⏎	R>RCXKM
yvonne	@ZDVZJF
yıldız	j?>9HGU
yıldız ⏎	eC=:SIO
z	HDM.*8l
z .	M@aLLOM
z ⏎	KILE8Ec
za	a%:Y"KR
zaal	NMC83>e
zahlbar	W8IKZE)
zahlbar bis	O2G%gL2
zahlbar in	cMNH@KI
zahlbar innert	aUHBDM>
zahlen	R;B[LMN
zahlen .	ZAL;MCT
zahlen bis	xBD<1>B
zahlen eur	gJMG>MK
zahlen sie	TJ;H:YX
zahlen wir	.Q?r4HQ
zahlschein	x6KS)F4
zahlt	I3HOa?S
zahlteil	aIJKDMK
zahlteil ⏎	aIJKDMK
zahlung	TP2O^M'
zahlung bis	mLME<AD
zahlungsart	AF@?gJC
zahlungsart :	EH@CeLD
zahlungseingang	aBA?MGC
zahlungserinnerung	aGG?YJ<
zahlungsfrist	cCF6PDC
zahlungsverzug	hH>IDNL
zahlungsziel	r1B%G92
zahn	aHTHAMG
zahnarztpraxi	aCG;TGN
zahnreinigung	aEKW;MH
zahnreinigung ⏎	bJNI@NJ
zanchetta oreste	K9[GYHU
zanchetta ⏎	L[YFQG:
zanon	WZIRFF;
zanon ⏎	ZaK=NG<
zapłaty	m=>46;5
zaragoza ⏎	HaQF@GJ
zat	a8NGQ@G
zaterdag	PKPE+WU
zaterdag februari	WESC7EY
zaterdag januari	*MM9J_X
ze	@S=VE5X
ze niet	FDKd<F9
zeg	AQZ[8G0
zeg dan	BXOMHN>
zeggen	eJ[5:Q/
zeggen wij	lB=E>K9
zegt	>;[GVLR
zehn	X8aRML>
zehn jahre	V;_WBNC
zeichen	S?NJ[K@
zeit	IF>Ra9Y
zeit .	HMCJcL=
zeit vom	UXF<KJR
zeitraum	F-?Q[@a
zeitraum ⏎	V@BSMHN
zelf	mL;%SP7
zelf over	p<:9@C=
zelle	VGM>?[D
zero	aIX0YS#
zero .	W<I=^L5
zes	QQX<MRB
zes weken	EY^<RD=
zet	F&U=Z[V
zetten	I1iHIIQ
zetten we	M<dNHLG
zgraggen	XcJK/=?
zgraggen ⏎	L_NA8JH
ziehen	CMJ/l:@
ziehen wir	CKSDaG8
zieht	_FQDNK=
ziekenfond	[;?YOF9
ziekenhui	V@FZ=LU
zien	L8C<S<b
ziet	CMM=aJU
zijn	NEJH9X]
zijn op	aWPJ>MG
zimmer	D[3=]CQ
zin	>An?6S1
zinsen	F[IR+7X
zinssatz	=eE?=T>
zinssatz %	>e;B?T?
zit	EJWP;aK
zit .	DYWMIN?
zit er	BaLJIK?
zit u	?FaGJY;
zn	VOJU7a5
zn .	UTNWFG;
zo	9FF9VYa
zo ⏎	EICT?^J
zoal	9c@5JA[
zolang	KQ8@7]Y
zona	JcCJ6<V
zondag	CPU:R8V
zondag januari	B8_FBA_
zonder	W[PC5NL
zone	Un9@C*D
zone b	K]ULHM>
zone c	CJE:DFb
zone d	DbJLF@B
zone k	GdLLEI=
zone ⏎	V[F9a<0
zoo	RW=B=;W
zoon	WV<HPKR
zorg	K[EF]K=
zorg dat	Z^C9TK@
zorgt	EVP;aB=
zorgt u	EVM;aB=
zorgtoeslag	U?AaAE@
zorgverzekeraar	RPC5W@U
zou	[;CE:Ga
zr	X]RIDI>
ztl	TeGE?I8
zu	i9E=ORE
zu %	M=>@Cf:
zu .	CLTV;@^
zu begleichen	jCU@<H?
zu bezahlen	iILB=K>
zu ende	>WWYAL;
zu entrichten	k8D*EV3
zu erheben	TJ@ITNU
zu ihren	OAHb4F<
zu je	hIJ==HF
zu kündigen	Yb8NFOK
zu melden	BKIHCMa
zu rechnung	1LKHjLF
zu spät	TEHa>HC
zu tun	<7RSaIV
zu viel	9DPYVHU
zu zahlen	U9F+a;I
zu überweisen	bEU=JFF
zugang	P:OEFG_
zuid	U@;VUHK
zuid ⏎	YD?Y<JQ
zulassungsstelle	K:F=RLc
zum	K0_E8aa
zum .	VEOO>GU
zum auf	XFK]8DA
zum ende	K:RGIGX
zum gekündigt	:INLKK[
zum jahreswechsel	BZLMZO@
zum kündigen	GJeNKN7
zum laufzeitende	J=eMEFD
zum möglich	T:dS:C0
zum und	BU]LBK4
zum von	k<Q3E8:
zum ⏎	fGKF9HG
zur	>aIWGGN
zurück	%4OmK;Y
zurück .	&@TmR.K
zurückgegeben	mIHI6MF
zusammen	R@I.cY+
zusammen ¤	Y4A8Sa7
zuschlag	JCI_@CD
zustellung	aEH]=I;
zustimmung	7;KADCf
zusätzlich	>QVK[U?
zutritt	YQIC?EP
zuzahlung	f>DY6B9
zwar	WGW=HCN
zwar bis	]XRCEF5
zwart	XWRZ7D8
zwei monate	MImHFK+
zwei monaten	<aMMGN?
zwei wochen	a@ALROI
zweimal	X>M[=LP
zweite	UKX:7GY
zweite halbjahr	SIQD;Ja
zwembad	JEI7M7_
zwembad de	L[T@R>J
zwemmen	aJMG@KF
zwischen	'SNX.;c
zwischen und	1JN[4>[
zwolle ⏎	Y;B[:DU
zwölf	E1uT;K5
zwölf monate	E1uT;K5
zzgl	=IMDZaI
zzgl .	=IMDZaI
zähler	PU9:XFM
zählerstand	=;=EQKg
zürich	7J<WJ@a
zł	a*.a&.<
zł ⏎	W+0a*0?
¤	l=D[WX-
¤ !	:35B0tL
¤ %	XcC=<C=
¤ .	~5OK/T;
¤ :	n&I0*f"
¤ ;	NQVZ>ID
¤ ?	MUCEQa@
¤ a	HNUM@ZI
¤ ab	]:d<8A8
¤ af	5;bCeH:
¤ after	O9D;P^N
¤ al	-VbULK%
¤ all	TaT<9N;
¤ am	aAM7SB?
¤ and	n<Fa7@2
¤ ante	o51U981
¤ appli	^ZIF?F7
¤ april	c@R@VG3
¤ are	a_FD6@5
¤ arriv	?7GJi@3
¤ as	h?D=8DR
¤ at	e<FY.Z<
¤ au	JM;WDaQ
¤ auf	PS[HCM9
¤ avant	]@46G]:
¤ back	QN?l15-
¤ before	dI@R7R<
¤ behind	f3AZ6A5
¤ bezahlt	Z^SF5LF
¤ bis	o68=*L.
¤ bitte	l?CA?I:
¤ by	~";==H7
¤ cash	F4C8g7U
¤ charg	8_JA^C8
¤ come	S"eLW4N
¤ con	>M]L[G8
¤ cost	[HM?MHQ
¤ cr	;EKmKI1
¤ credit	9ZGSXN<
¤ day	gGMEM;;
¤ de	I0GJYXT
¤ del	QVI@TJB
¤ deposit	Y2>a-LR
¤ di	MC>a9EC
¤ die	ECDRaE>
¤ due	]C>LQ=;
¤ each	pA9Q"["
¤ el	8@dZPH<
¤ en	WDOVJV%
¤ entro	WB6^8>M
¤ est	K@P:T]>
¤ excl	CMgK:M?
¤ fall	dHKEFKE
¤ feb	aOA4DZ4
¤ february	dJM<KE;
¤ fee	R@W>YC>
¤ for	c3FaIN5
¤ from	d1ECYGL
¤ fällig	a1A8J?Q
¤ für	I7a@PX:
¤ goes	=/coF<>
¤ has	l"9&[Y:
¤ hasta	d:JD==Q
¤ if	Y+R/"iG
¤ im	CbLI,-Y
¤ in	bD9X>N5
¤ incassokosten	aJJLHOH
¤ incl	_NEJUJ=
¤ includ	ONNUYN8
¤ inkl	ZZWD?L;
¤ instead	9YPB>VY
¤ into	V;@e<B<
¤ is	y<=_'?>
¤ isn't	hFDV9I@
¤ ist	^RA6?EY
¤ iva	AYV;TQ1
¤ january	t8H?A>'
¤ jusqu'au	cJIJGFD
¤ kwh	@Y^HE>B
¤ la	IQX=:a9
¤ last	6>MFbCV
¤ late	CNNLBcF
¤ le	Y2eT753
¤ left	J4FLbDS
¤ less	O@JYCY?
¤ m	FHW<YEU
¤ march	c9G4F[4
¤ mensual	8XNJ>L^
¤ mese	?IQC?bB
¤ monatlich	A@VGFGa
¤ month	_T8AW>3
¤ monthly	=[aK?F;
¤ more	^NYE/Z;
¤ must	pCY:.>0
¤ niet	k676LD0
¤ no	a6DMKEN
¤ non	q=D>8F<
¤ not	J=Ja8X[
¤ now	J<aF:_<
¤ of	iHAG<H;
¤ off	("D=)~"
¤ offen	nAKI5NM
¤ on	R=HJt>+
¤ ontvangen	=_:@JDa
¤ op	Q,SYL?L
¤ open	~;A>(D8
¤ or	U[179b0
¤ over	_=J3DRY
¤ p	9Z^I>KC
¤ pagato	4[?8ED_
¤ paid	<D7Cq'M
¤ par	NQ^X&Q/
¤ payable	aaCK>@<
¤ payé	VUJ>QI?
¤ penalty	hHMKAGF
¤ per	PSa=)MP
¤ plus	xARH,7)
¤ pour	e54OX1=
¤ que	P4@SgA(
¤ reach	OYAA[A=
¤ receiv	5O?'d1]
¤ remain	aCFR;GG
¤ reward	Q?L:P=]
¤ réglé	;bGZ9AA
¤ schuldig	]FKW;I?
¤ se	S/bWJ9?
¤ sera	@@a_JJ<
¤ seront	@<aH^IC
¤ should	^?H]9B6
¤ si	R;n<:>4
¤ so	f8aI5FC
¤ still	c<IGWF:
¤ sur	KUYI1a:
¤ taken	4?WUVGY
¤ te	H@D5aZ:
¤ terug	CND[EY@
¤ that	P5E-e^)
¤ the	JCY[SG>
¤ this	d>1^1U8
¤ to	a(YR[+A
¤ too	hGLI8F<
¤ total	?RF6PO_
¤ ttc	aRQBAB=
¤ uiterlijk	gFB<?KE
¤ und	kA??FE5
¤ until	D5A>?m2
¤ van	Z5>NIEX
¤ vat	bDZI>HA
¤ voldaan	?lE;-C@
¤ voor	WQHLX@8
¤ vous	6=Bu.:5
¤ vóór	FHLc=KJ
¤ was	I"9"dYY
¤ water	hBJI=H>
¤ we	@B]RYJC
¤ when	U?Y>4UZ
¤ which	:7U^TMS
¤ will	7CZvT2"
¤ wird	1NQjHC1
¤ with	S4WbKU*
¤ within	KIKWCX>
¤ wordt	TC:g8F:
¤ y	L)ee7E0
¤ you	H9[QVIQ
¤ zahlbar	=CJ=gDC
¤ zu	a;EX5B5
¤ ¤	{6@O3A=
¤ à	yCD77;-
¤ è	XaJE<LG
¤ ⏎	c:8_]R9
ª	bAD=FJS
ª rata	dDCCLF>
º	FV;'O^U
º a	ACEL^]7
º b	Z)>4MaG
º de	HLXG_K;
º ⏎	:eM@;VJ
à	ZZG:CHU
à :	;ZU=:=V
à domicile	C9Y]FAW
à défaut	f9aE2F9
à effectuer	TX@ADCS
à faire	-HKYj;F
à h	F6L>CCs
à heur	aBIF@FQ
à jour	g@R3=IH
à l'accueil	UcFF=EI
à l'agence	FeFGKF<
à l'article	EBeOLOF
à l'avance	dHaF<J4
à l'ordre	fM>D>FN
à l'étude	]<CLLAO
à la	WJQ:BLY
à minuit	=jOF9H2
à notre	F<U;hE4
à nous	bMT?8GP
à partir	HJGQ1X]
à payer	[C43a=A
à présenter	;bA<8^5
à rendre	0??>O;k
à régler	p=G.LP+
à sa	OXXJFK>
à son	6^YGAHH
à tous	UATG?GX
à tout	>?TRaU;
à très	>TLIZV?
à une	EC^E?Ha
à venir	SUXMDL>
à verser	p6;=EC;
à votre	XAOP]9:
à vous	>XIR]=G
à ¤	XBQ[:a"
à échéance	@aKA<G[
à ⏎	U=SSCDS
área	]@XG>LS
ändern	L8M>UK]
ändert	PE[D7IZ
ändert sich	B5]GFJ_
ça	c#P9WX9
è	PH8[XCR
è a	M=J_>G]
è annullato	6D@^aJ>
è arrivata	J>VBTY:
è arrivato	PP:QOIT
è bloccato	NHK@P^>
è di	eh<>2J6
è dovuto	45QEeTX
è in	VLHWA>N
è previsto	FXDR?KY
è prorogato	C>iNIN=
è rinnovato	_@@KZJD
è stata	J=<SbCQ
è stato	8SA<]B]
échue	cA@API?
échéanc	l@GE9IA
échéance	HaP5Q3L
échéance .	TY:F7I[
échéance :	_SOHH7'
échéance annuelle	GKbNEME
échéance du	<7]GWLY
échéance ⏎	BJH5l9-
échéancier	@AIHeFA
école	L:P6Q>a
école de	QBY@?DW
écrire	VRRU=J@
écrit	K0bBQFR
écrivez	GKWY=UF
écrivez nous	JMZZ>V7
édité	EPKIaC;
édité le	EPKIaC;
électricité	OD?4bF<
électricité du	ELK?dJ@
électrique	N[AC@I[
électro	RSHEXC?
élève	T_A:WD3
élève :	QCFGaJ=
émis	JWAUWF=
émis le	HWAUXE=
émise	T]D?PE>
énergie	YHFY._,
énergie ⏎	S6GJ&g>
érabl	LUG<IC]
érabl ⏎	ORD>JDZ
établi	HDIDAbD
établi le	HDIDAbD
étage	:GZ>XJa
était	H89UgC7
état	]NCV?HC
étienne	K>YZELY
étude	i@<KL@7
étude de	iCAM7A:
étudiant	Xj5DMB2
étudiante	JU@[ELW
été	T)3_V>a
été réglée	YBHEaN@
éviter	O@T@A]9
één	aNILLU<
één jaar	RG]U:K>
één keer	ZWEIQL<
één maand	d7LJAKU
êtes	,WQ6^cD
être	UKR4MYJ
ñuñoa	IOOa5AH
óptica	=S>PLa9
özdemir	KOTXQG;
öztürk	:_EAX@U
última	1aDMMQZ
último	gUL6>LB
último día	aO]:,>@
último pago	eHMI;JI
über	,^DaH8a
über das	D^NFUG?
über den	87[VJaK
über die	0YC_C5O
über einkommensteuer	RFF^FH?
über ¤	QbH8I2N
übergabe	TfC5@Z6
übergeben	KND^TG;
übergeben .	HOE^UG<
übertragbar	>j>CAB<
überweisen	g2/YWM"
überweisen .	XDOE]J;
überweisen ihnen	;JLfCJI
überweisen sie	~01";V*
überweisen wir	6V>dTIF
überweist	eKDHEME
überweisung	a14jG6#
überweisung bis	tFK24I@
überwiesen	1<>z*=4
überwiesen .	6DIj:HC
übrigen	D[N6a>F
क	b@H@ACK
त	a=F??AT
त थ	a>F??BR
थ	a=F??AT
न	a<F??BU
य	b?H@ACM
ल	a?H@@BN
⏎	Pa4QLLd
⏎ %	T-IU*n0
⏎ .	NAEN5.l
⏎ :	*&22~"J
⏎ a	J]9jH9D
⏎ aan	S?OKMYK
⏎ aangetekend	bHDNHOJ
⏎ aanslag	aDJ7SBD
⏎ aanslagbiljet	gHC=GFG
⏎ aanslagnummer	[FE9PFF
⏎ aanwezig	89@>C@k
⏎ ab	K:KAIWa
⏎ abbiamo	O?>DNH_
⏎ abbonamento	PaN?1W:
⏎ ablauf	8eSB9F/
⏎ ablesung	L?J]9GV
⏎ abonado	1XGZbD:
⏎ abonnement	_[J2F@2
⏎ abonné	aLb?;J9
⏎ abono	SaQT,;G
⏎ abrazo	FJOM^J>
⏎ abrechnung	>K=gKC9
⏎ abrechnungszeitraum	YCBYKJ>
⏎ abschläge	MBT[4EQ
⏎ abteilung	V]CLCI@
⏎ accept	;HMX>bO
⏎ acces	@W?G[BK
⏎ acconto	S=E4aD=
⏎ account	I9J?a6^
⏎ accredito	6@GZ4D_
⏎ acct	Q<D6eF>
⏎ ach	=<da?LM
⏎ acompt	CHDPaMI
⏎ acompte	oDIJ%S6
⏎ acta	A@KIDMf
⏎ addebito	L6M:aBC
⏎ addres	?^DBMWL
⏎ adeudo	bMNK@MJ
⏎ adhérent	NKVJVH@
⏎ administración	P?LBaHF
⏎ admission	T@KF9Bb
⏎ admit	T[EA=8L
⏎ admitt	B<KJBHe
⏎ adult	>aF=C;T
⏎ advance	<?Ie2Ac
⏎ afdel	APYTXL>
⏎ afgegeven	<fKF@F9
⏎ after	L]TL"SI
⏎ agence	GMXVSW8
⏎ agm	S6RH;>^
⏎ agreement	QMPNS<J
⏎ agua	aHD@TG>
⏎ ai	S>HCXHX
⏎ aktenzeichen	F?DaTA8
⏎ al	<X>WYCP
⏎ all	1K9]ZNV
⏎ alla	RSAZ6AE
⏎ alle	<:BVJYa
⏎ alquiler	O;U=VJQ
⏎ already	IDHb<a9
⏎ als	J<N8aVP
⏎ also	aVAEVH6
⏎ alta	@eNA;G;
⏎ alumna	QNS?UBL
⏎ alumno	bDD@SF:
⏎ am	FTF/K^T
⏎ amount	]:ELX=B
⏎ an	Ya@PKP8
⏎ anbei	Z>XJAJO
⏎ and	a%_&>Fj
⏎ ander	BO>D<Id
⏎ angebot	9=C=;iA
⏎ anke	NY=A4:e
⏎ anlagebetrag	6cW@<R<
⏎ anneli	R:C6TUY
⏎ anno	OaIJTH@
⏎ annual	W>KEM7a
⏎ annulée	:LMGdMK
⏎ ante	cRPF<MC
⏎ any	.OQ>JV^
⏎ anyone	S>EVB;]
⏎ anzahlung	[9A2OX5
⏎ apellido	BaIJGIA
⏎ appartement	aBE@SGE
⏎ appel	eIABLH;
⏎ applicant	3=E^;<l
⏎ application	MCBH@Vb
⏎ apply	QZJIB^6
⏎ apr	K@CSVBU
⏎ apreciada	O@TY<MU
⏎ april	l)D<Q9K
⏎ aprovechamo	G@[OYOL
⏎ aprè	_ORP;>3
⏎ arbeid	LT@D^=C
⏎ arequipa	;KYGYMO
⏎ arrear	N4EaV?/
⏎ arriv	C<QZA:Y
⏎ arrival	G=?E4:m
⏎ art	PaSGPJ1
⏎ ascensor	H?HIBEc
⏎ ask	>UIF>YV
⏎ assemblée	aDXICK:
⏎ assess	T_I@EIF
⏎ assistenza	DaN@HT8
⏎ assurance	?BeJSLD
⏎ assuré	=bPBUF7
⏎ asunto	BN]?^K3
⏎ at	]H:V@QF
⏎ atención	SXPSHI8
⏎ att	a?TB;DK
⏎ attendiamo	gEL@:LI
⏎ attestation	1c>M1=Z
⏎ attiva	K]UGDE?
⏎ attivazione	G?EJR_K
⏎ au	A[LJW7P
⏎ aucun	X_@J=JK
⏎ aucune	5?KYaCM
⏎ auf	>I4[ObM
⏎ august	a:?DEHZ
⏎ augustu	KAI_<EB
⏎ aus	X:aALK?
⏎ ausgestellt	5l:677J
⏎ auszahlung	"C2~*/*
⏎ auszug	U]SJ@L8
⏎ auto	HSa1W/M
⏎ automatische	[;aFHJC
⏎ autopay	6>I/w40
⏎ autumn	TCBVOE0
⏎ aux	:@_IVHO
⏎ av	X<II8Od
⏎ avis	VFYM4@X
⏎ aviso	U1W:V>Y
⏎ avoir	XEIRKF>
⏎ avviso	^;V:SA@
⏎ award	<[HDF=T
⏎ az	=_HAaJ?
⏎ b	ZNJ+CAS
⏎ back	=D@^+9n
⏎ bail	T_HIDJ;
⏎ baja	LNdC5H9
⏎ balanc	bNOFFND
⏎ balance	VHB4[7P
⏎ bank	Z<JYP<G
⏎ bar	?=D3hAM
⏎ base	lHFI2C>
⏎ basic	8TIw*A+
⏎ be	a:L;O@L
⏎ because	@KGc^>6
⏎ bedankt	:8VGNEc
⏎ bedrag	@Y;W_:2
⏎ before	QNBa<;D
⏎ begin	AdCC=AI
⏎ beginn	IWNB%5_
⏎ behandlung	LAFO_H;
⏎ bei	cK<R3;U
⏎ beitrag	GZN?WE:
⏎ beitragsnummer	_>D7XC8
⏎ beitragsrechnung	V?ABWIE
⏎ beleg	PEHRUF7
⏎ benefit	:NF_NES
⏎ bent	cFGJBNS
⏎ berth	TVG?H@S
⏎ bescheid	MK@hDB-
⏎ best	>[EQ<AY
⏎ besteld	<<Co1?3
⏎ bestellt	C:<o1<9
⏎ betaal	uEF22GB
⏎ betaald	+D=aZ4H
⏎ betaaldatum	@CIcRFE
⏎ betaalde	J;BY0C_
⏎ betaalt	i>WA;I9
⏎ betaaltermijn	jGL<<BJ
⏎ betaalwijze	2EGGnIK
⏎ betal	I=Y@]JA
⏎ betalen	T:M4X5<
⏎ betrag	EN?.gU3
⏎ betreff	GVS@YBA
⏎ betrifft	^=RUAKA
⏎ between	XWCO3?U
⏎ bewaar	8XMFWIY
⏎ bewohnerparkauswei	EcGIHE<
⏎ bezahlt	?;D[dD2
⏎ bezwaar	IIT<]JG
⏎ bij	fVAH6RI
⏎ bijdrage	bXDC;@E
⏎ bill	S5DCb<H
⏎ bird	@@E^S@X
⏎ birth	V8MKHKb
⏎ bis	L*O6Kaa
⏎ biscuit	TG[>P=V
⏎ bise	aKJB<DW
⏎ bitte	aP<+D7a
⏎ blijft	fE;G?La
⏎ blue	A>HGaMa
⏎ board	cAJ8YC7
⏎ boete	kIJF8KB
⏎ bogotá	KSKX;LV
⏎ boiler	>POBTFV
⏎ boleta	Q;F6ZDP
⏎ bolletta	U7@IYD@
⏎ bond	83I[UF[
⏎ bonifico	J=D^=;]
⏎ bonjour	9aFWJ;S
⏎ bonne	@ANI1Se
⏎ book	GX7EVh.
⏎ borrower	K=L<WEW
⏎ both	IHKc=HN
⏎ bought	Cm=5/5L
⏎ bpay	fIMJAMH
⏎ brake	ICN>aI:
⏎ branch	D6I^YSC
⏎ brest	?jJH:N8
⏎ bring	LM2FFTW
⏎ brother	f@H?:=S
⏎ brut	@HLdAKB
⏎ bruto	?AIdBIA
⏎ brutto	_BFU>=C
⏎ btw	a7D9R3<
⏎ bueno	HXIC^G:
⏎ building	Db?DSID
⏎ bulletin	?AHa?F[
⏎ buon	<9IPV]R
⏎ buongiorno	=LRBaEP
⏎ bureau	Ha>XODH
⏎ burgo	>QVKXKE
⏎ bus	K;OHEAa
⏎ buse	BAJLJGa
⏎ buy	:OER:XU
⏎ by	FNAXM-b
⏎ bénéficiaire	GRGb@J<
⏎ c'est	I<=?]D^
⏎ caduca	3b=P5Z9
⏎ caducidad	9hSB<E=
⏎ caja	W<NWSJ<
⏎ call	GM;AEaX
⏎ calle	??ED;Xa
⏎ cambio	FNL;o@3
⏎ can	ePIZ-7G
⏎ can't	H6:Z;7c
⏎ canal	V?MLWMK
⏎ cancel	4Sc@>SJ
⏎ cancell	f7<C_G8
⏎ cancellation	]=<D_G:
⏎ canone	]XR1N?0
⏎ capital	HXK,T@]
⏎ car	PbA:]<)
⏎ card	GlE*a*)
⏎ cargo	^A_;AD4
⏎ cari	S>QGSJS
⏎ carné	QgDA=F5
⏎ caro	<8c=QAU
⏎ carry	7]@>>]J
⏎ carta	A[>RX=J
⏎ carte	3qB4S6C
⏎ case	7QPVX6W
⏎ cash	D&L7l;V
⏎ cassetta	;]VIVK>
⏎ ce	@MPVSQH
⏎ cedolino	=DHdGH:
⏎ certificado	9MYAZCW
⏎ certificat	NbF?2LE
⏎ certificate	*^;6NOW
⏎ certificato	?cEIFJA
⏎ cette	G^JXTB3
⏎ chang	GI_>LAT
⏎ change	X9M4X>T
⏎ charg	@1EaR=W
⏎ charge	P/=QZBN
⏎ chassi	JdOMGN>
⏎ che	D?U@VDX
⏎ check	HW=^O9H
⏎ cheer	==^PSSQ
⏎ chequ	^AEV9AL
⏎ cheque	[<DSO?1
⏎ cher	ZMJ4dJ,
⏎ chf	j17ZB<1
⏎ chi	TNQ8QMO
⏎ child	C>JHVG^
⏎ chèque	_<@=aA9
⏎ chère	=fEMQ@N
⏎ ci	CWT?VD<
⏎ ciao	FPL4dKA
⏎ cita	?7DAQIg
⏎ claim	CB<l%VR
⏎ claimant	JJN^=LT
⏎ clas	Kh:DDJI
⏎ classe	QVE?>C[
⏎ clear	o:KD4E<
⏎ clearview	Y5KEKZI
⏎ client	O=KAO/d
⏎ cliente	;HXYaQ1
⏎ clos	CAJ=-Mq
⏎ club	0RP>T^O
⏎ co	EoDX9C2
⏎ coach	a1E7a:L
⏎ cobrado	0;JGqBB
⏎ code	3,931kb
⏎ codice	I]OAG]6
⏎ cognome	@aHQAKJ
⏎ col	hTDA>A:
⏎ collect	D9>Wd3E
⏎ collecte	7?F<L>j
⏎ come	BJL=gQF
⏎ comedor	WFC@?B]
⏎ commande	O:Hn592
⏎ comme	L<NH^HP
⏎ commencement	;jGHEF5
⏎ communication	pGE@5JD
⏎ como	aA>IRLC
⏎ complet	;fFH[=:
⏎ con	XTWKLF*
⏎ concepto	SA?@TKX
⏎ concerne	R9SFXJP
⏎ concert	a?KAC@U
⏎ condicion	>[UJRMA
⏎ condition	CaRA;UH
⏎ condizioni	Z@YIOHB
⏎ conduttore	FcIJBM=
⏎ conferma	>GS[FX=
⏎ confermiamo	AaAELAT
⏎ confirmation	A8KHVHa
⏎ conformément	F>gNLND
⏎ congratulation	D=>aX6O
⏎ congé	GWAa>H>
⏎ consegna	C5Ed4T@
⏎ consommation	_G?TFIA
⏎ consumer	dEM?JK<
⏎ consumo	d?K>IG?
⏎ content	;V]OKG=
⏎ contract	MTbZ?8:
⏎ contraente	=Z]F>C;
⏎ contrassegno	AbJJCKC
⏎ contrat	?cPDS>B
⏎ contrato	WYK?:BO
⏎ contratto	TXX?7H@
⏎ contribuente	VBJYMK>
⏎ contributi	H;EX5>]
⏎ contributie	_MI=JA@
⏎ contribution	P;S:YAY
⏎ contributo	fBDBJGB
⏎ contribuyente	XHGRRF;
⏎ controllo	_dC>1@;
⏎ contrôle	Ye;7;>/
⏎ copia	TPFBa9-
⏎ copie	,GOAhJ_
⏎ copy	2DL8cEe
⏎ cordiali	T<RJREX
⏎ corso	Jb>9ZA1
⏎ corte	WAG;2Ga
⏎ cost	XSGHZ<5
⏎ cotisation	PF8aI<M
⏎ could	mU>72M-
⏎ council	B9G4cD[
⏎ coupon	C5@AMn8
⏎ coupure	AEJHLMa
⏎ course	LQH9R<Y
⏎ couverture	XXAELG=
⏎ cover	ISP5Y8Q
⏎ coverage	J[F7XB9
⏎ coût	LT@JC<_
⏎ credit	25ApZK3
⏎ creditnota	KAGf7D@
⏎ cross	JCICaAR
⏎ crown	c?IAJKH
⏎ cuenta	RD8L_F8
⏎ cuota	a6UGN4K
⏎ current	GU_.]@D
⏎ customer	<LKMX4c
⏎ cut	>>JAX_9
⏎ código	G:SC@?e
⏎ d	6QONZ:a
⏎ da	VN9IPJF
⏎ daarna	OKdB<C<
⏎ dag	QXM>K<Q
⏎ dagteken	a>EZGB=
⏎ dal	-YFDP_Q
⏎ dalle	<LD?A^V
⏎ dan	Z;aE@BS
⏎ danach	C^U3E2N
⏎ dank	@UJLQK[
⏎ danke	]NG8*7_
⏎ dankend	5AH=jG@
⏎ das	FK<a_V6
⏎ dat	Q]ZJ;K@
⏎ data	6MDKNTd
⏎ date	BNEJQ=i
⏎ dated	1IG6ZGm
⏎ datum	BQLC[;R
⏎ days	Cg>OPG<
⏎ de	JVFIK3_
⏎ deadline	H2W68YZ
⏎ debe	mD:P7G4
⏎ debit	(<D4tBO
⏎ dec	a-CJH)c
⏎ december	NC[^NC;
⏎ decision	7ELSUDd
⏎ declan	]c?>7;D
⏎ decorrenza	EfNC;E7
⏎ deductible	@aGZ?ME
⏎ deduction	IJNbTK<
⏎ defendant	YDL=YEI
⏎ dein	JGfGN>2
⏎ deine	1<LR^B[
⏎ del	I-=^J[L
⏎ delinquent	dHJ@DCH
⏎ deliver	VFAI_G0
⏎ delivery	Z9IaM1C
⏎ den	H]<YUOA
⏎ deposit	dR;TBE?
⏎ der	SDOJR.Z
⏎ dernier	RHQ9'aT
⏎ derrama	uBE;>?-
⏎ descrizione	[ELW:KE
⏎ descuento	RICb6BQ
⏎ desde	3a@=PTT
⏎ destinatario	WBEb9H<
⏎ destino	:d@<[EA
⏎ detach	dKKIDNB
⏎ deux	bKL6BGa
⏎ devi	G6F>9k>
⏎ deze	fHWG6F?
⏎ dhr	EF9cKHN
⏎ di	0+@GP6r
⏎ dic	[BBLOE=
⏎ dicembre	]UD;CBS
⏎ did	SDSb;P@
⏎ die	GZ7XN>W
⏎ dienst	FZHO9J[
⏎ dienstag	X7L@B=Z
⏎ dies	@OPFYaO
⏎ diese	=ICTcD6
⏎ dinner	6fDU=>E
⏎ dirección	RX<K]NC
⏎ direct	L?MWaA/
⏎ disdetta	aFd?%A8
⏎ distinti	WHOC[K4
⏎ dit	?]?=SZ=
⏎ dividend	=@La>H^
⏎ division	@^LJDLX
⏎ do	Q?J@MRW
⏎ dob	>VJIEIU
⏎ document	EFC<VD_
⏎ documento	1IF^GB[
⏎ dog	X]EC9CN
⏎ don	T::QJ>Z
⏎ don't	NOQ[2FN
⏎ done	IiE93FC
⏎ door	A4J<Faa
⏎ dopo	@7hGSIG
⏎ dos	XYG>@W8
⏎ dossier	LF:Mb:D
⏎ dovuto	aAIQIH@
⏎ dpto	]XB>KKA
⏎ driver	]RESF:C
⏎ drop	XEC7S>X
⏎ du	(WE=MeT
⏎ due	a9ERB=W
⏎ duración	CPaJ@KD
⏎ durata	AYS@F_7
⏎ durée	=ZZ><GO
⏎ duty	YSJAS@8
⏎ débit	7EB;nI<
⏎ début	4aQ<0=[
⏎ décembre	EXPWSG7
⏎ déjà	OOWO?ES
⏎ délai	^@TV6HB
⏎ délivré	EcJGGG?
⏎ délivrée	<aBD[E<
⏎ départ	USAN7AZ
⏎ dépôt	PREU;[=
⏎ día	;?AG>Dh
⏎ e	f45LE]K
⏎ each	3JObFC[
⏎ early	6SQ<8dK
⏎ earning	5BKn<GN
⏎ ecco	UGBU9VW
⏎ een	TX4BKa7
⏎ eerste	O]C_+8,
⏎ efecto	:iII9EC
⏎ effective	BmOCRE3
⏎ eft	Z=IaEH;
⏎ eftpo	0OOKoLG
⏎ egregio	=TO[ZI6
⏎ ein	cZL?CD/
⏎ einddatum	9n<@F?3
⏎ einde	5dA<9?Z
⏎ eine	GB=G8_a
⏎ einfacher	aONMCNM
⏎ eingang	G@Ra=IY
⏎ einladung	A@HHHJc
⏎ el	R?NKJ6c
⏎ electricity	TaMS?AJ
⏎ elle	YJ:;WCV
⏎ emergency	jMHJ0?G
⏎ emessa	?SDNTDW
⏎ emil	Qd>D@E:
⏎ emisión	SSKHXJ=
⏎ emitida	i>JC:BA
⏎ empfangsschein	aIJKDMK
⏎ empfänger	I7AW5C[
⏎ employee	.<?jREW
⏎ employer	2S@C7Ao
⏎ employment	@FL^HKP
⏎ empresa	:WMRaL<
⏎ end	H<^F;?c
⏎ ende	1AR<F>j
⏎ ending	:WIE=Ia
⏎ ends	6TQ=6aH
⏎ energy	a>MTHKU
⏎ enfant	RUQ;YC:
⏎ engineer	>NICPHY
⏎ english	D;LIGLg
⏎ enjoy	?IA[QC[
⏎ enter	3^LDcUD
⏎ entrada	]SCG;IZ
⏎ entrega	OBHh+:A
⏎ entregado	T?F[E;Q
⏎ entri	[JW=?CN
⏎ entro	c?45S97
⏎ entrée	MZ<;F=a
⏎ equipo	IcNE>D:
⏎ er	e1OGT75
⏎ es	B3LNc<Q
⏎ esporre	DSHB>D[
⏎ estado	8aP<YGQ
⏎ estate	W?Wa:@A
⏎ este	CB>=]H[
⏎ estimada	U_<TNBA
⏎ estimado	7URYRV@
⏎ estimat	=TBS>WS
⏎ estimate	I<K=;g;
⏎ estratto	WHQ8IFS
⏎ et	P.LERZX
⏎ euer	b?S;<FM
⏎ eur	_#2ZC0"
⏎ euro	o'*<N*P
⏎ exam	d>TBC8K
⏎ examen	WdBA:S9
⏎ exces	>_^R3C8
⏎ exigible	k=A?DD:
⏎ exp	9b:=5]5
⏎ expect	49Gg=@Y
⏎ expedición	EaDIHG@
⏎ expediente	fFKHAGG
⏎ expir	Gk+9,c"
⏎ expiration	>eAH>b9
⏎ expire	7XU=:Z=
⏎ expiry	6l:FF;K
⏎ extra	iME61=U
⏎ extract	RMUNXM:
⏎ extrait	GGaWGLC
⏎ f	MLF@TFS
⏎ factura	WT;BQ?E
⏎ facture	Z364a9L
⏎ factuur	_T<,Q;8
⏎ factuurdatum	iFEH:IF
⏎ fahrzeug	;k<ECG6
⏎ fait	NU@:SLR
⏎ faktura	u<C7%?6
⏎ fakturadatum	i;B65=;
⏎ fall	V57TN=a
⏎ fam	aaGA8@8
⏎ familie	P=VFZG?
⏎ famille	9[P>hI:
⏎ family	QcBBU5E
⏎ fare	?4G;a:X
⏎ father's	J9NMTM_
⏎ fattura	a49&W9:
⏎ fd	?RENDLY
⏎ feb	h-C7DH[
⏎ febbraio	R@E>EVX
⏎ februari	X08d;38
⏎ february	Z"GKPDb
⏎ fecha	IREWI9V
⏎ fed	BGMaJNC
⏎ fee	OEHNd.B
⏎ fees	^>N2P:S
⏎ feliz	>VTD<[<
⏎ ferie	>DKdHH<
⏎ festgesetzt	eFGW;H@
⏎ fibra	>:;F]bG
⏎ fiche	=PHa>KC
⏎ file	<bHU<GV
⏎ fin	<a>MH9Y
⏎ final	a.CSUU&
⏎ fine	UYH/a3:
⏎ finish	UY?A9LR
⏎ fino	9=YC@aI
⏎ fire	a3FCB@d
⏎ firma	W;WPBAX
⏎ first	O59PVZT
⏎ fitt	:YADB]U
⏎ five	<[K_CEC
⏎ fixed	@]F7>Ba
⏎ flat	^]:MDT8
⏎ flight	:MK[8A_
⏎ folio	J?GPUIU
⏎ fond	NDC=EE_
⏎ fondo	fCI;ADT
⏎ food	IRJSW<P
⏎ for	4IF<c[W
⏎ forderung	fIED@LB
⏎ forfait	PSBRVE>
⏎ form	a;?OI6S
⏎ forma	>LW9eF=
⏎ four	bSFL<?:
⏎ fr	M0//04q
⏎ fragen	@CPB^JT
⏎ frai	dVQT(A7
⏎ franchise	U;WTYH;
⏎ frau	K;EQOL_
⏎ free	*OG91nK
⏎ freundliche	HRYRSH:
⏎ fri	OFGEP@a
⏎ friday	CCECAWa
⏎ from	2YDTN4_
⏎ fuel	?HJTiG;
⏎ full	JSB8UXA
⏎ fund	DXAW+:a
⏎ further	K3@ZVDZ
⏎ fällig	ZWD(V<%
⏎ fälligkeit	eOQ*DB:
⏎ fälligkeiten	aJIHLKD
⏎ février	ORNa2AD
⏎ g	KUYD;EW
⏎ g'day	5_T=KLG
⏎ galette	CBGBU@a
⏎ garage	VNC>_G7
⏎ garanti	:IZ@_?;
⏎ garantie	>fD8]?3
⏎ garantiebewij	DgBD@C=
⏎ garantía	A]ESVE<
⏎ garanzia	BdBEEQ?
⏎ garde	[JTS@II
⏎ garden	:=VGN<g
⏎ gasto	eN=PFG>
⏎ gaz	P:QEUTK
⏎ geb	aaKAAI<
⏎ gebi	;iDD7F=
⏎ geboren	GcE<@>O
⏎ gebühr	a[BM>>3
⏎ gebührenbescheid	lFCG8KD
⏎ geen	WK^;CQ?
⏎ gegen	NBESP_9
⏎ geht	^>BOLD8
⏎ geld	c7J<9CQ
⏎ geldig	6wG:9/)
⏎ geleverd	Y>AN_@4
⏎ geliefert	<BD[XBI
⏎ gelieve	qAJC1GB
⏎ gennaio	^CJJD=X
⏎ gent	MRK?OGX
⏎ geoff	bRF@EGL
⏎ gerät	EeDIEBA
⏎ gesamt	f?7JM>5
⏎ gesamtbetrag	7HNFkMK
⏎ gesendet	I?VJCJY
⏎ get	Y6F@Ua9
⏎ gift	8iDQY22
⏎ give	9aC?DI]
⏎ given	>aJHFFN
⏎ goed	CNAQfI;
⏎ good	/q>K5RA
⏎ government	ICLESHa
⏎ graag	aFI@9BX
⏎ grab	X@EC@WX
⏎ gracia	gKS3D=.
⏎ grand	@BLDH[Y
⏎ grant	3YCg3Z%
⏎ grati	9]TDC6R
⏎ grave	Wc@ECI7
⏎ grazie	^YAO98X
⏎ green	]VWJ=G@
⏎ groet	g]EJ@8*
⏎ groeten	6]MHBET
⏎ groetj	Z@M@NAU
⏎ gros	9FFg9>X
⏎ ground	i>IA@I<
⏎ grund	?<C?[Ac
⏎ grundabgabenbescheid	^GGHNL@
⏎ grundprei	CaM>R??
⏎ grundsteuer	cED?NI=
⏎ gruß	ZPV4VC/
⏎ grüezi	AZUETJ@
⏎ gst	hGV?@I<
⏎ guarantee	CcFE?@V
⏎ guest	M3a:[AL
⏎ gut	aXCIDI:
⏎ gute	?G]PLCV
⏎ guthaben	:EHo8G?
⏎ gutschrift	<?If:FF
⏎ gültig	-aG74EM
⏎ h	aB@U5;[
⏎ ha	VO1QP;R
⏎ hai	Q3fHOJE
⏎ half	a5LQGRD
⏎ hallo	Re@UD4?
⏎ happy	C^]:a6@
⏎ hartelijke	8[VIBGI
⏎ hasta	?_898_E
⏎ have	I;OB>Vd
⏎ he's	e?J=>CR
⏎ head	@VXFAFY
⏎ hear	?=G:]F_
⏎ hecho	S@E>4c<
⏎ held	@JMEJDc
⏎ hello	RU@HV,P
⏎ hemo	D[=STG>
⏎ henk	a@?JVM>
⏎ here	JaVV:I5
⏎ here's	?:O=S^S
⏎ herr	h_G:+6I
⏎ herrn	XNEJaK8
⏎ herzliche	@XO@[HA
⏎ het	W"QY1:e
⏎ heur	LBHf?IF
⏎ hey	WPa?JL)
⏎ hi	^NBHX:B
⏎ hierbij	A[P=@B[
⏎ hiermit	=aN<IKI
⏎ hire	~@PD"G7
⏎ ho	ONGbDJ>
⏎ hochachtungsvoll	^@TQKL>
⏎ hoi	QRNFZA<
⏎ hola	I^E:LUH
⏎ hold	ODMSV@B
⏎ holder	Bu@a25"
⏎ holiday	HEPc;MM
⏎ home	FY;3U=Y
⏎ honorair	_DJV6I?
⏎ honorar	JFIY<IW
⏎ hora	:<DARKg
⏎ horario	FWR@EES
⏎ hospital	FSKG>K^
⏎ hot	A;HFABj
⏎ hour	<NEV^>P
⏎ hous	MFNa>LC
⏎ house	VIQVUG>
⏎ how	JNV8cT9
⏎ hr	1W@^V<O
⏎ hst	cFXL?IH
⏎ huur	BH]7U>T
⏎ huurder	@_aE@F8
⏎ i'd	aKDEHID
⏎ i'll	ZHJ]<@8
⏎ i'm	aNKA29W
⏎ iban	c>B3M?N
⏎ ich	^43SN?W
⏎ id	T]LTHK=
⏎ if	dLGS4>V
⏎ ihnen	]BOA7JP
⏎ ihr	IVSS@/R
⏎ ihre	@YJg?;J
⏎ ik	BIF?IEe
⏎ il	SIKPN=Q
⏎ im	;aDPXE;
⏎ important	_NJHEY@
⏎ importe	KW8Ga;C
⏎ importo	QKUKYI'
⏎ imposta	^AC;SIG
⏎ impuesto	e<A>GBO
⏎ impôt	N;IT9F^
⏎ in	?EL[O=a
⏎ incasso	V<T=ED]
⏎ information	Y;MGEK^
⏎ ingang	@i;FAG8
⏎ ingangsdatum	4fB:8<X
⏎ ingreso	Q>F_:EN
⏎ inhaber	Bh@GE@<
⏎ inicio	[ZO@5=A
⏎ inizio	JQA=1XY
⏎ inkomstenbelast	KAI_<EB
⏎ inscription	YH=>N@Y
⏎ inspect	ESD?BDV
⏎ install	?cCG7UQ
⏎ instalment	uP?'7=G
⏎ instruction	5aL9GFU
⏎ instrument	?YG>:Ea
⏎ insur	8oSE-@F
⏎ insurance	b2HMND=
⏎ int	cFIF<IB
⏎ interest	]9LO"8e
⏎ intervention	aJGGXC>
⏎ intestatario	MVIDYD>
⏎ intérêt	<VK1B:h
⏎ inv	R?F0i=7
⏎ invoice	XLC:KTS
⏎ irpef	<@HUFFX
⏎ irpf	BCKbCHD
⏎ is	W/XY>SM
⏎ issue	cIYX6E+
⏎ it	E>IiLGQ
⏎ it'll	AaId;@8
⏎ it's	K>;GJbY
⏎ item	AHP_@6[
⏎ iva	e/5EDLU
⏎ j	T/ORWQJ
⏎ j'ai	QBN?WGU
⏎ jahresabrechnung	[CFTJF>
⏎ jahresbetrag	NACA_E=
⏎ jahresgebühr	ELM=dGI
⏎ jahreskarte	@gFGCK;
⏎ jan	c%E:=Ad
⏎ januari	ONKY?2Q
⏎ je	C9R_W:N
⏎ jens	OPHH_J;
⏎ job	eVAHD3=
⏎ join	GL>Z5c=
⏎ jour	;?Q<^Ec
⏎ july	eHBL/FN
⏎ june	I.RRZVH
⏎ juror	:AKUEEd
⏎ just	]W69HHM
⏎ k	OV7V[FE
⏎ kan	a>DALIX
⏎ kantoor	QQIXSK?
⏎ kassenzeichen	n?A@=C9
⏎ kaufdatum	?h@?;<=
⏎ kaution	aZ@E5E:
⏎ kd	XBPa9FD
⏎ keep	7RDTLO[
⏎ keine	8]>Z8AH
⏎ kennzeichen	hP?;-BO
⏎ kenteken	>fD;Q>K
⏎ keys	BWH=a>R
⏎ kg	XYBZ595
⏎ kind	RP61Z<T
⏎ kindly	j1AOH@J
⏎ kit	K<EZWGI
⏎ kleine	OORLYL=
⏎ km	BVI>e<=
⏎ konto	V;<U7H^
⏎ kopie	PFJ?ZJA
⏎ kosten	[H;^5@Q
⏎ kr	a9G>YJ5
⏎ kunde	ea@C@D:
⏎ kundennummer	QOD=]FG
⏎ kündbar	A3qK@EA
⏎ kündigung	9&fFS@N
⏎ kündigungsfrist	?TNISIP
⏎ kč	i03V"4%
⏎ l	ME>;QBc
⏎ l'abbonamento	;ZSMULD
⏎ l'assemblea	GEYH^M=
⏎ l'importo	5GFjDKC
⏎ l'équipe	@RZUE:O
⏎ la	GTWGU>N
⏎ laatste	?U^KAV+
⏎ labour	[@J=XB?
⏎ land	QSF@VHI
⏎ landlord	>f:J_F?
⏎ las	C*SGX@a
⏎ last	OSE<BTV
⏎ late	T/C0UF[
⏎ laufzeit	1_^@6T2
⏎ lave	UOCHaD?
⏎ lavoro	hDHC9JI
⏎ le	AXNk=7J
⏎ leak	BEKIfL@
⏎ lease	MfX@1@,
⏎ leav	EA^??Wa
⏎ leave	lC2Q16J
⏎ left	SY<@b9/
⏎ leider	NFUG9M_
⏎ les	?OaO9QZ
⏎ less	aGFD[9-
⏎ lesson	VAS=aA0
⏎ let	EO>4ZWR
⏎ letter	bA<96Cf
⏎ lettura	Y:@C;Bf
⏎ letzte	[a/?DHN
⏎ letzter	HRa10[H
⏎ lever	8<D_6aG
⏎ levy	lCCBSB5
⏎ licence	TbL:P52
⏎ licencia	CfWD5H;
⏎ license	P^MNIL>
⏎ lid	YZK<HC=
⏎ lidnummer	GZVD8U<
⏎ liebe	OQLPR7L
⏎ lieber	7a6dV99
⏎ lief	>QTRBEY
⏎ lieferschein	HBGL<Fa
⏎ lieferung	WBGc3>>
⏎ lien	bELI=KW
⏎ lieve	I:QHOI]
⏎ liever	V[YD6G9
⏎ lift	S2<<Y:a
⏎ ligne	V?ERTEA
⏎ limit	EUGFCa;
⏎ limpieza	cAAFDFU
⏎ line	TEE=O>[
⏎ linea	kMA?.CA
⏎ liquidación	j=EM5U9
⏎ livré	^RFN8:N
⏎ lo	->WeOCT
⏎ loan	:VAIa:W
⏎ local	XEOE>XM
⏎ locataire	UYMFKH:
⏎ location	QF^G<KX
⏎ logement	RaK>RH8
⏎ lohnsteuer	=@GhCE;
⏎ loonheff	=?Hh?G>
⏎ loopt	5eWB>E9
⏎ looptijd	E^ZC=H;
⏎ lordo	:FJgBG=
⏎ lost	XYSQ7CH
⏎ lot	QDOT]A-
⏎ love	@NW8RJa
⏎ loyer	TXA2PVE
⏎ lugano	aSLI?MC
⏎ lugar	a?HFAL[
⏎ lunch	F@KHOGb
⏎ luz	FRSRYI>
⏎ läuft	=aLDXB4
⏎ línea	Q4F:^D:
⏎ líquido	>;Gp2B7
⏎ m	JG<[BLX
⏎ ma	@4G@:Ml
⏎ maak	lEDC=IF
⏎ maart	O>XVQD=
⏎ mahngebühr	eKCNAOI
⏎ mahnkosten	[I=KXNG
⏎ mahnspesen	bIKMDMG
⏎ mail	RT<]@HE
⏎ main	W;GIESZ
⏎ maintenance	d?J>5IV
⏎ make	]MME>KV
⏎ malgré	mD@LAN@
⏎ manager	9LFSTK_
⏎ mantenimiento	<TRKZKE
⏎ mar	E7GIFEj
⏎ march	P@=a0SO
⏎ marcu	W<HO??b
⏎ margaret	hV75J<8
⏎ mars	G>Dg.;?
⏎ marzo	I8<W;Qf
⏎ material	>QJJQaT
⏎ math	=?G==Tg
⏎ matricola	IaGB<AJ
⏎ matricule	UHMEXL>
⏎ matrícula	Pd<;GS3
⏎ maturity	5bKY:CH
⏎ may	X-8Sa5Y
⏎ me	h:?;;>U
⏎ mededel	f:AA4D[
⏎ medical	TWI:OIK
⏎ medicare	KEKZ=KY
⏎ mei	GVB]:AK
⏎ member	HNKa<BT
⏎ membership	s[I;"8+
⏎ mensa	e9GGEJM
⏎ mensualité	[Z;NCBA
⏎ menu	dQSBA=@
⏎ merci	R7=R^Q9
⏎ met	9BXGM^Y
⏎ meter	fMDQ@=L
⏎ meterstand	YSCAXL@
⏎ method	4EHJjKZ
⏎ mevr	J6CTSUV
⏎ mevrouw	4>DWaRW
⏎ mi	FLO6F<d
⏎ miete	MYP96@N
⏎ mieter	8aUONCC
⏎ mietvertrag	L^?R7F5
⏎ mietzeit	SXRLDK;
⏎ mileage	MXJW=KQ
⏎ mini	=9SI[LW
⏎ minimum	lRC7EC2
⏎ minut	9GMHDFg
⏎ miss	PDK6^:R
⏎ mitgli	X]S?AB<
⏎ mittwoch	F=D@DHf
⏎ mme	@Z8UdK>
⏎ mo	@OLGCJ_
⏎ mobile	?>F=8Gn
⏎ mode	4AT:uF3
⏎ model	EWFD7XJ
⏎ moin	V9YEXI8
⏎ mon	U:H>E;a
⏎ money	[?GLO<K
⏎ monitor	eZDF7F;
⏎ montant	K9?[U:S
⏎ month	YXMK5QJ
⏎ monthly	NQYN10]
⏎ monto	R9<5^FR
⏎ more	WESa@LA
⏎ mortgage	DXC:B=a
⏎ mot	Tb>A98-
⏎ mother's	P:NKJaR
⏎ motivo	/HOSaDc
⏎ motor	:q?@4[/
⏎ move	1KQT6Nb
⏎ mr	GT8U?K^
⏎ mrs	dPILH;G
⏎ ms	?LI<X;d
⏎ must	KcD>;V3
⏎ mutuelle	fPKC?NG
⏎ mw	C_CPNE9
⏎ mwst	yA:>7=E
⏎ my	[->68<o
⏎ ménage	dGJGAHE
⏎ möchten	9^ZHFM:
⏎ n	7j<:VLH
⏎ na	bANF=DH
⏎ naam	Ko7B:<3
⏎ nach	M>GEWOT
⏎ nachzahlung	f?>GLE9
⏎ name	&r6FJ4V
⏎ named	>NF[JIV
⏎ nationality	MmNNMN1
⏎ nd	o;F>J>B
⏎ ne	0SFChXQ
⏎ net	T*<{;7#
⏎ neto	J@Gj2<:
⏎ netto	G*8y%3;
⏎ neu	>MYEE^<
⏎ neue	=1RDTUY
⏎ neuer	:MKRMA_
⏎ new	T,QGHWZ
⏎ next	DUOQL9P
⏎ nicht	:aVVFR2
⏎ niet	KQGKb==
⏎ nieuw	UANC7Fa
⏎ nieuwe	KUTD6@Y
⏎ nieuwjaarsborrel	>>TBF=b
⏎ nieuwsbrief	?TVLJJS
⏎ night	U8CL7^S
⏎ no	"U-UdTc
⏎ noch	AJQ9f;Q
⏎ nog	Y[A/V:9
⏎ nom	8eIGCQA
⏎ nome	MX=KSJS
⏎ nomination	DEAIHJe
⏎ nominee	>_ICDMR
⏎ non	,aTT^SE
⏎ nonostante	cJIIENH
⏎ normal	I;DN;V]
⏎ nos	MEIaL>N
⏎ not	KXNO"g2
⏎ nota	DMCaV:G
⏎ note	X+NMSPD
⏎ noth	"4=2|Hf
⏎ notice	XCSCK8a
⏎ notificato	j@JE;GB
⏎ notre	UQTDQG<
⏎ nous	MEJPO6[
⏎ nouveau	HCNW=G_
⏎ nov	B2AFKQh
⏎ november	b8ARA?S
⏎ now	N^G;XC4
⏎ nr	McGP:I@
⏎ nu	FM=H>aa
⏎ nuevo	C<H[C[P
⏎ nulla	;DGEjJ<
⏎ number	ZaFV5CD
⏎ nummer	5dB@REC
⏎ numéro	B@KIQMd
⏎ nuovo	M=WHCIa
⏎ nur	67B>>q3
⏎ nº	4eA8HFa
⏎ nächste	F^ND;3P
⏎ nächster	aAVB@DK
⏎ née	X[H?DGM
⏎ o	O[N92:W
⏎ objection	aJNKJNE
⏎ objekt	U;<=ZIN
⏎ objet	KaR=B;a
⏎ oct	;HISaHS
⏎ october	]9C59Jb
⏎ of	X[FIH3D
⏎ off	:WR>K6a
⏎ offen	nDB?BG4
⏎ offence	c=GOFHL
⏎ offener	PWNDTL;
⏎ offer	20<;<rI
⏎ office	_CG:AC_
⏎ official	F?OI[La
⏎ offre	E==FFl?
⏎ oggetto	TUFUMS@
⏎ ohne	XPg?0=9
⏎ old	PF<RK=Z
⏎ omschrijv	7SPPeME
⏎ on	nL@C,JM
⏎ onderwerp	SNVIRL<
⏎ one	OOV)GcA
⏎ online	aRKLZE=
⏎ only	a;C::a:
⏎ ons	L=QG[JK
⏎ ontvangen	*7>-|>8
⏎ onze	N=TIQHX
⏎ open	/GUC:Wo
⏎ openstaand	*FI@mH^
⏎ opgemaakt	NPC:CSV
⏎ ophalen	DGIXP@Q
⏎ opzeggen	=1sI9GB
⏎ opzegtermijn	;>bEOGN
⏎ or	P-;?<Ei
⏎ orario	E1N<6?j
⏎ orchard	GDKG@aV
⏎ order	3F9yBa%
⏎ ordinary	BCLaDTQ
⏎ ordine	I6Kk1?4
⏎ ore	<9H]XCU
⏎ original	KOPOaC7
⏎ otherwise	^EYJHE>
⏎ our	[1ABBhV
⏎ out	L4>6W<a
⏎ outstand	D<D]_B3
⏎ over	c>=GAa7
⏎ overdue	[DN?[I/
⏎ overtime	;AG]BGT
⏎ owing	?ALKcEO
⏎ owner	Aa@Q^>6
⏎ p	S8UUM>W
⏎ paar	@98lHA5
⏎ pacht	[<:?Y?<
⏎ paciente	]6B7PCP
⏎ pack	RPFX;?R
⏎ paga	*:EXpT7
⏎ pagabile	o>?=.C:
⏎ pagada	5:YDkL@
⏎ pagado	8M@Xg:.
⏎ pagamento	NDBRa78
⏎ pagar	UKJBUF?
⏎ pagato	.QCXfA:
⏎ page	<HC?@Dd
⏎ pago	V9PG]>2
⏎ pague	gFDB3QB
⏎ paid	+NSWqA9
⏎ paiement	a?INEQ;
⏎ pakbon	C;Gi6A8
⏎ paper	_1X?8DY
⏎ papier	9>DC@=i
⏎ par	YaHX:B:
⏎ para	U8cM8TA
⏎ parent	O8JBUC^
⏎ parish	K>FHG[U
⏎ park	BDC2aMc
⏎ part	RV<AG/V
⏎ parzelle	Le<43=D
⏎ pas	?Pd:39Y
⏎ pass	>fEAB>D
⏎ passage	]IIEU<B
⏎ passenger	U1H<><e
⏎ passport	SRG@KDU
⏎ passt	U8^R=:O
⏎ passé	UVB:6WT
⏎ past	T:T=:E]
⏎ pasti	e;FEQE<
⏎ patient	HK=8aBY
⏎ patiënt	Q:>F_BJ
⏎ patiëntenfactuur	cHLH@JJ
⏎ patron	HXZIZH5
⏎ pay	~0>Z"=C
⏎ payable	R4:fD07
⏎ paye	AAKeBJA
⏎ payez	^FGD;[D
⏎ payment	_3=_AOC
⏎ payroll	J>IJ]JR
⏎ payslip	BAKfBI<
⏎ payé	OPF9i>8
⏎ paziente	ALC>b@U
⏎ pedido	G7Do.B-
⏎ penalty	OID2a?P
⏎ pendiente	Q@H9ZH@
⏎ pensioenpremie	ABJdCKA
⏎ pension	2BHo<E>
⏎ pensioner	U?Ja=<K
⏎ pensión	?5@ZB:e
⏎ period	6jGF5Sa
⏎ periode	b5TEJA?
⏎ periodo	Y5JKTEP
⏎ permesso	CfIHFJ;
⏎ permit	Wm?N5=(
⏎ personal	Na@ISBA
⏎ período	TDHS?JU
⏎ petit	GO_CXF:
⏎ phone	RSRA=JW
⏎ photo	[[Q?6>J
⏎ piano	WWC9XB?
⏎ pick	:<AaYNS
⏎ pin	4[I9k;9
⏎ pitch	RaTDCH<
⏎ pièc	DeJIGGA
⏎ plac	[>IBVX9
⏎ placa	]WC?IF9
⏎ plan	SLVKP7G
⏎ plaque	W[CR:D5
⏎ plate	U_D>A8G
⏎ plazo	N=S6c?@
⏎ please	NJ@BR:a
⏎ plot	EhC9Z=;
⏎ plus	@?Y^HSB
⏎ poi	6WC:>]Y
⏎ poli	9PW>T@Y
⏎ policy	PjBMB@B
⏎ policyholder	A];BLER
⏎ polisblad	EaBJEIJ
⏎ polizia	PUDG9GX
⏎ polizza	MdHA9H>
⏎ pool	Q@DAa<S
⏎ pop	V9Fa>9]
⏎ porto	O;D@:Ea
⏎ pose	@AEBPcO
⏎ position	K@GPLNc
⏎ post	0WV<H>b
⏎ postbu	;SSVPZG
⏎ posto	8_KA;]<
⏎ pour	Q;_:JTL
⏎ practical	?PEDHGa
⏎ pratica	HV@OTX=
⏎ praxi	FHJV^I@
⏎ pre	Y<WJDBX
⏎ preaviso	FFcHEH?
⏎ precio	TJYE;U;
⏎ prei	?aF7F:X
⏎ preisgarantie	>[JHXEA
⏎ premie	CdT@@D9
⏎ premier	T@]@=AQ
⏎ premio	IdO>H:0
⏎ premis	CcJ@EHL
⏎ premium	Z],+P@?
⏎ present	S3V??SZ
⏎ prestazione	hBEP4GA
⏎ presupuesto	::@;GmE
⏎ preventivo	B5;4/r4
⏎ previou	f;HPHJM
⏎ prezzo	OHb>7PM
⏎ pric	</VFMjH
⏎ price	<KTQ8^U
⏎ prij	@O^L=Y?
⏎ prima	S]Q8HGA
⏎ prime	EZUS4UJ
⏎ primera	?TCMJaD
⏎ principal	aLU0BAS
⏎ print	JDa>WP<
⏎ prise	;QHFUHZ
⏎ private	A^[K?GJ
⏎ prix	V_I;4V6
⏎ priya	7cBZ;?E
⏎ prlv	FEKB;Mb
⏎ process	QWLa>H7
⏎ prochain	=OGCX<Z
⏎ prochaine	h9M9:>U
⏎ product	/[X<aG/
⏎ promemoria	7FVE>Bd
⏎ promoción	?:DEEg>
⏎ proprietor	AcIJBLG
⏎ prossima	ORVDM<O
⏎ prossimo	9ASaKFN
⏎ prot	URQG=NQ
⏎ protection	8cPB:W8
⏎ provider	A?NR?Mb
⏎ provision	fFKL@MC
⏎ prämie	BhM6.CQ
⏎ préavi	DWTKBL@
⏎ prélèvement	k4MO8DW
⏎ prêt	LQ@:]?I
⏎ prórroga	V?aH>E>
⏎ próxima	iUC<@>D
⏎ próximo	>7^j.@I
⏎ ps	QB^_8J4
⏎ puede	SUSW:I7
⏎ pulizia	pBB>2G@
⏎ pupil	bBHBCFO
⏎ purchas	IdEAT?1
⏎ put	LaF=L=O
⏎ può	eI;V6DB
⏎ páguese	kGKC7F@
⏎ période	SKSZ<DE
⏎ póliza	PeVAA=0
⏎ qty	Z=FU+9a
⏎ quarter	l:E=7DJ
⏎ quarterly	H@Y[VG5
⏎ que	VQLUTE6
⏎ queda	KDG=aBB
⏎ queri	g<DBYG1
⏎ querido	:NQFCG_
⏎ question	QZ<UPFC
⏎ quittung	1AG9lGA
⏎ quota	JIE7Z9Y
⏎ quotation	,?E96y5
⏎ quote	0B=@PnB
⏎ r	a@6aM;D
⏎ raccomandata	hJFKDNI
⏎ rappel	cBRCFK@
⏎ rata	]0AJSNE
⏎ rate	i[[S97(
⏎ ray	YQCd0:/
⏎ rd	N@JAUCY
⏎ re	OX[FVG=
⏎ read	SIA6H7f
⏎ ready	W5<QV.P
⏎ real	NGK>NE_
⏎ reason	MT?NKCX
⏎ recargo	eGIH?MF
⏎ receipt	8'AF~1+
⏎ receiv	D8FIn=9
⏎ rechnung	e99GR;,
⏎ rechnungsbetrag	gCF:N@>
⏎ rechnungsdatum	aD?=SHE
⏎ reciba	FJPU]M=
⏎ recibimo	7SG?XMW
⏎ recibo	=1=QU@b
⏎ recibí	AYEWTG<
⏎ reconduction	B=jNHKI
⏎ record	?FKc=ER
⏎ recuerde	L=YJWLG
⏎ redevance	aRYG;KE
⏎ ref	;DNQVQa
⏎ reference	XSDJWX)
⏎ referencia	LHEX?NY
⏎ refund	*AEv>>;
⏎ refuse	jKNH7M>
⏎ reg	RV?^>>4
⏎ regard	GZMaY@/
⏎ regd	Q_NMOM=
⏎ register	-Z9RNF[
⏎ registration	UjAA2:>
⏎ rego	aDGFWB?
⏎ regular	?@YdIMB
⏎ reken	a;>?M=<
⏎ relevé	A8<>f:[
⏎ remain	RVE1VA:
⏎ remboursement	=BFk9HC
⏎ remi	BGM]ZB=
⏎ reminder	cPILDKB
⏎ renew	UgVC56"
⏎ renewal	PaH6H9E
⏎ renovación	5Eh@BCF
⏎ rent	aMCIB:Q
⏎ rental	]B^GAN?
⏎ repa	f9C9NR?
⏎ repair	Q9Q?:Ra
⏎ replace	R;HDQa4
⏎ replacement	a>D6S<W
⏎ reply	G=A=7hO
⏎ report	>*?3O1o
⏎ reprise	T?O@TEW
⏎ reserve	QEJGR^?
⏎ resident	DiX=P7?
⏎ respect	MSKYNK>
⏎ responsabilité	VS>E@ZA
⏎ rest	O6>H?4a
⏎ resta	aXA8KA>
⏎ restbetrag	]>C1Z>>
⏎ reste	N-8%p;3
⏎ result	EIBK9Nd
⏎ resultado	PTGU<AR
⏎ resumen	OSA98H]
⏎ retour	/=C]U:c
⏎ retrait	aCH?NFS
⏎ retta	m:<9I;9
⏎ return	FF6JFHi
⏎ review	;KIGBHa
⏎ reçu	;NOBl?5
⏎ ricevuta	:5C/mAR
⏎ rien	C]VBME?
⏎ rilasciato	=mAAAB4
⏎ rinnovo	<JfI8E?
⏎ road	;7I=]Dc
⏎ roam	<;ZJjGD
⏎ rogamo	hGC8ABB
⏎ roll	a7a?4PG
⏎ roof	MKUE=@a
⏎ room	HW<9L9X
⏎ round	JSK=[@L
⏎ route	S@E8C^X
⏎ rs	aFMQGJA
⏎ rue	@S>O<aa
⏎ runs	:XKE>VR
⏎ rupe	>DOSNHa
⏎ règlement	KBWAaDA
⏎ réf	SSOU9AQ
⏎ régie	@SQB[HQ
⏎ réglé	Z:H7S@<
⏎ résiliation	B<gMCKI
⏎ résultat	7dBB>RE
⏎ s	M<LZ>Ba
⏎ safe	PULAaI6
⏎ saint	CDMJ]]<
⏎ sala	H6ABN@i
⏎ salaire	8IKl<LA
⏎ salario	<DKh?GC
⏎ salary	;>EaBIa
⏎ saldo	A"55R*}
⏎ sale	42OgKbC
⏎ salle	ZKB@7VY
⏎ saludo	ZOaD5J>
⏎ salut	W3Y9Y?L
⏎ saluti	a;[I@IC
⏎ samen	d8<<V=8
⏎ sans	GLZ83_M
⏎ sanzione	e8IB:IS
⏎ sat	46K??[d
⏎ saturday	2<VCWXS
⏎ sauf	iHBJ@KG
⏎ saving	@U_GGNN
⏎ scade	<fE?a?/
⏎ scadenza	NbM+R+.
⏎ schade	=P7^SDQ
⏎ schaden	@PAe<H?
⏎ schlussrechnung	TIJY?GE
⏎ school	]2Q9^=F
⏎ schön	R<Q@a?C
⏎ se	P,]MVQB
⏎ season	>aVFT@C
⏎ seat	VVDS1a@
⏎ second	q>CG@8C
⏎ section	>]BIbK9
⏎ security	NIa_K?5
⏎ see	=FNLVZS
⏎ seen	a[JE?L@
⏎ segundo	e>BAKT=
⏎ seguro	[UOO->M
⏎ sehr	HND]N>S
⏎ self	KEJO=N^
⏎ send	R2DRCJY
⏎ senior	LNLV>UR
⏎ sent	ZJbG;BB
⏎ september	_MDX5D@
⏎ serial	BsDF<:*
⏎ servic	CJG=3Eh
⏎ service	V]M9S:?
⏎ servicio	LMRSR@K
⏎ servizio	N4]H^J9
⏎ session	G]?ML<M
⏎ settle	kDI?A==
⏎ settlement	eDLO5AG
⏎ sewerage	eNNICN=
⏎ señor	TFa;QDF
⏎ shar	=BHY=D]
⏎ sheila	NFLL=N_
⏎ shop	>SHC@Db
⏎ should	EG]ST<P
⏎ show	>[=G)cD
⏎ sie	LLEa@HN
⏎ sig	aP=^B>3
⏎ sign	#TJNDLh
⏎ signature	T2UYC;Y
⏎ since	O]LVE@E
⏎ sincerely	DKWD@Ga
⏎ sind	>L^GEGP
⏎ single	KaKFZI/
⏎ sink	eHNH?LB
⏎ sir	GjBHIF7
⏎ sister	M?G9e>H
⏎ site	BFQUF>a
⏎ six	e>CF:TU
⏎ sneek	Z7NT<Y=
⏎ snow	P?IGZEV
⏎ so	:3@SU9h
⏎ socio	ZSL9IBL
⏎ soep	NFCF9Cd
⏎ soft	XHL>WH>
⏎ sold	>Y>JKTS
⏎ solde	@3;LV1h
⏎ sollte	dJQA?HA
⏎ sommation	jCHKAL=
⏎ somme	l>S>AE8
⏎ son	m;K2+9:
⏎ sono	X8YFTGE
⏎ sonst	B@VEDa>
⏎ sorry	<+DdI8c
⏎ sort	lELE<EF
⏎ sostituzione	MKD>PDa
⏎ sozialversicherung	??IbGFD
⏎ special	;=IL_^;
⏎ speed	K<XG^HE
⏎ spend	8eG@7]3
⏎ spese	uA?<ID<
⏎ spett	LIP?MTY
⏎ spring	b7DRBOD
⏎ sr	ROD^LE8
⏎ sra	F3HVQaI
⏎ st	Y6COJ>X
⏎ staat	nG@;7H>
⏎ stamp	aCHM,@a
⏎ stand	U.E/L5i
⏎ standard	EVX_AO@
⏎ start	/aIBHg6
⏎ state	L8L[GB^
⏎ statement	X)GNKAZ
⏎ station	<LFJBWa
⏎ statu	&X@TtN:
⏎ stay	=g9VSG5
⏎ steuernummer	aGHMKID
⏎ still	_@N1QIN
⏎ stop	a7]L9<L
⏎ stoppen	RPYKII=
⏎ stor	QWEH[I;
⏎ storno	:YI[WLF
⏎ stornorechnung	+JKGdLa
⏎ street	=QJIHDY
⏎ strip	7<HDAbZ
⏎ strom	eAMKGM>
⏎ student	UXNLXF0
⏎ studio	];J<SDQ
⏎ su	KUKa@9H
⏎ sub	=^JFBJV
⏎ subject	I?gQ>TJ
⏎ subs	aFKITD=
⏎ subscription	dDJ9F:Q
⏎ suite	U7J]JF<
⏎ sum	AXZQV:=
⏎ summe	H9ABn21
⏎ summer	Y<BRFSL
⏎ sun	94@9X^W
⏎ sunday	QBKSVO>
⏎ suspensión	cHNL=MW
⏎ swap	AAaD=EZ
⏎ t	BKMXY:N
⏎ ta	PP=A_;8
⏎ tacito	BHaLGLL
⏎ tag	<aED?UM
⏎ taken	?TN<aBS
⏎ tan	ESK?;[a
⏎ targa	a^=?=F7
⏎ tari	^?IUFI=
⏎ tarif	4VaFaD;
⏎ tarifa	?V?GcJD
⏎ tariff	Ie@KJ@:
⏎ tarjeta	AjG@KD1
⏎ tasa	aWI;GF;
⏎ tassa	k<BA7G:
⏎ taux	-bL.-5j
⏎ tax	V)?NV7]
⏎ taxe	^GM0TM>
⏎ taxpayer	j8IKOI;
⏎ te	[FKRKL;
⏎ team	TII>QYS
⏎ tel	?YNFPIQ
⏎ tell	R_NV(=N
⏎ ten	lSC87=9
⏎ tenancy	FRETgF)
⏎ tenant	8e7UTFJ
⏎ tenga	YDJUQM=
⏎ ter	>DRM]LT
⏎ term	PCU>ZCK
⏎ terme	LcKBID7
⏎ termijn	n;86@;;
⏎ termin	a>H?RDI
⏎ termine	YZV69<H
⏎ tessera	4rK>HB1
⏎ test	5kB@=;B
⏎ text	48@[7^Y
⏎ th	XPU@7XF
⏎ that	T3S7f=9
⏎ that's	SACbIJ>
⏎ the	TFIZH?Y
⏎ then	aQ9:KOJ
⏎ there	;N@eV8K
⏎ there's	UR9Sa@<
⏎ these	4BFW@<j
⏎ they	4j@E2<I
⏎ third	]_EF?D?
⏎ this	'TJ4aUe
⏎ three	aE608[U
⏎ thursday	aJGA7Ba
⏎ ti	RLA6IYW
⏎ ticket	,D3DkWE
⏎ tiene	a@F^:CD
⏎ tier	ETP>aK:
⏎ tijdvak	]AIT;HU
⏎ time	F[TY<<H
⏎ tip	LJZET@N
⏎ tipo	V^HE?I>
⏎ title	>FJH=Je
⏎ titre	QUFFXE?
⏎ titulaire	<p=O6D5
⏎ titular	>dVJ7AR
⏎ to	]NaX;:>
⏎ toch	=J]HVJ@
⏎ todo	?;=FZ[Z
⏎ ton	CSKGa@K
⏎ top	I-=:U4h
⏎ tot	JN95aOX
⏎ totaal	R2;;dO1
⏎ total	O>@KfX>
⏎ totale	P/2FiT.
⏎ toute	jVJG6K=
⏎ town	5II^?<]
⏎ trabajador	BFMcBLC
⏎ trabajadora	?a=^AF<
⏎ trade	GV@?;TY
⏎ train	SVKH@HT
⏎ transaction	FAL@RL]
⏎ transcurrido	aKIKANJ
⏎ transfer	@KNTWHX
⏎ transport	XDN>_DC
⏎ trasporto	IEC8[a;
⏎ tratta	7g>D:AQ
⏎ trattenute	3CGl>E;
⏎ travaux	VAPH@Ia
⏎ travel	9TJb@aB
⏎ treasurer	fGGHBGB
⏎ treppenhau	bJKD?HQ
⏎ trip	XgC46=O
⏎ trotz	cHFHCNJ
⏎ try	CDJEDh9
⏎ ttc	_?NBS<C
⏎ tu	@ma*"BC
⏎ tuesday	cML?@YI
⏎ tuin	ZVXF8I<
⏎ tuition	b7E(X>H
⏎ tutto	N?OIV_<
⏎ tv	W?CJ8Gd
⏎ tva	g2NB<MI
⏎ tvq	eGGCHLG
⏎ two	RI7>OF^
⏎ type	9l>D<U5
⏎ término	AZXH@GB
⏎ uit	aRBE>AX
⏎ uitbetal	8@?m:C:
⏎ uiterlijk	nDJ<9HC
⏎ uiterste	k9](<>7
⏎ uittreksel	WNWIGK?
⏎ un	;AN]IIb
⏎ und	KKY@<VP
⏎ under	C>RXW>X
⏎ une	GTTP6IX
⏎ unit	PMFBdV,
⏎ unles	iHV74?H
⏎ unser	LYE5R=W
⏎ unsere	=8[7dZ6
⏎ until	8VBPJ[L
⏎ up	J[BB<KT
⏎ usage	daJH;L@
⏎ use	IM7.I_R
⏎ usted	SP6MX=H
⏎ uur	Q9@@S<_
⏎ uw	^];Y44Q
⏎ vacacion	9?V_EHW
⏎ valable	7h:=6XD
⏎ valid	#TFCJ_C
⏎ validity	LdMMJK;
⏎ validità	EcBJ>EA
⏎ valido	DnAFE>2
⏎ valor	a;O%V7@
⏎ valuation	Z:HUVE6
⏎ value	4aDW<>X
⏎ valuta	Q@FaDF9
⏎ van	=Z2N]]5
⏎ vanaf	.@OIOTb
⏎ vat	_BMIQ?I
⏎ vehicle	BuFFF5<
⏎ vence	NaN9W:1
⏎ vencimiento	Q]E+M2Q
⏎ verbale	Q1E<PEd
⏎ verbrauch	kB:O@I<
⏎ verbruik	^HRFGH?
⏎ verlängerung	U[QE<E<
⏎ versement	@BEaXBP
⏎ versicherte	Ic?U4F@
⏎ versé	<FJ_WH?
⏎ vertrag	;[TAQF7
⏎ vertragsbeginn	8bM:ME=
⏎ vertragsende	2cQPR?%
⏎ vertragskonto	<a=A_GD
⏎ vervaldag	a;U8N=A
⏎ vervaldatum	TU>3N;R
⏎ vervalt	TeA?9D=
⏎ verzonden	OPWaC@@
⏎ vessel	JaEB_C3
⏎ vet	8Z_KHK@
⏎ veuillez	VNMV=IR
⏎ vi	^9LHB;W
⏎ via	<SGV_PI
⏎ vidange	hDKJ=I@
⏎ viele	6O^D=HT
⏎ vielen	R?FPVGM
⏎ vigencia	VaT;:<=
⏎ vin	9UKD1Hg
⏎ vir	GGMD?Na
⏎ virement	OBIf4B5
⏎ visa	0[F;k=?
⏎ visit	L<BUT>]
⏎ visita	QOJ=<YW
⏎ visite	cGTJ<JG
⏎ void	'aBO[S9
⏎ voldaan	%>B>|==
⏎ volgende	c3II40X
⏎ vom	=?C8WaM
⏎ von	/2P6p>W
⏎ voor	IBa6c27
⏎ voorschot	dDBBICC
⏎ vorauszahlungen	f=C/V;;
⏎ vorschreibung	WII@QIE
⏎ vos	BOCUF>c
⏎ votre	FaPMK5K
⏎ voucher	KeA67AM
⏎ vous	RJUOU5I
⏎ vreni	YTOU>K@
⏎ válido	Aj>FG>8
⏎ véhicule	T^QC;D?
⏎ w	>QNEJIZ
⏎ walk	SYLCL;O
⏎ want	:PO8Xc.
⏎ warm	a>VG@JO
⏎ warranty	<aIGZCN
⏎ wartung	9j>CPJ4
⏎ was	M4IMe6M
⏎ wasser	gD>AFKP
⏎ wat	WNQIO?K
⏎ water	b4J.R@Y
⏎ watersysteemheff	WGJ?VDJ
⏎ we	PJJWT6R
⏎ we'd	UH:Q0Ha
⏎ we'll	%%]b_"e
⏎ we're	O;;MVLV
⏎ we've	AC;ZbGK
⏎ wed	X?GC?@_
⏎ wedd	_ZJR<?:
⏎ week	FC:HfJC
⏎ weekly	Z;GbFC5
⏎ wegen	75WBQFg
⏎ welcome	D?S[AOa
⏎ well	A9cNaFI
⏎ wenn	RXXC>EB
⏎ wer	bX>?CHM
⏎ wharf	SN[K@HG
⏎ what	?RTVY:N
⏎ what's	M:aK[LL
⏎ when	:a;aH:N
⏎ who	IX?IACY
⏎ why	9BUAdDZ
⏎ wie	5PAPhOT
⏎ wien	QCJ9VDV
⏎ wij	PZ?IIMQ
⏎ wilt	jEXA:E?
⏎ winter	K,A0a_R
⏎ wir	PB,O[4^
⏎ wird	A8O[Y;>
⏎ with	N=IPdS:
⏎ withdrawal	]8R:HAW
⏎ without	eN=@;IR
⏎ wo	95>=>=n
⏎ wordt	0.caa;*
⏎ work	HISCI=c
⏎ worker	?^FW:FG
⏎ would	aNNY:G?
⏎ x	I%Iba6D
⏎ y	5;VIQdJ
⏎ ya	@QG@TCa
⏎ you	WD6IZ@[
⏎ you'll	;B8kD3U
⏎ you're	aJTO;:R
⏎ you've	?c9QK@L
⏎ your	QXIVG+Y
⏎ zaal	OAE>?Ca
⏎ zahlbar	^88PJH7
⏎ zahlen	jFC??DC
⏎ zahlung	FGIMaC@
⏎ zahlungsart	AF@?gJC
⏎ zahlungsziel	f3E-P=6
⏎ zeitraum	D3:PT?a
⏎ zinsen	V@MB@H[
⏎ zinssatz	=aLBAU>
⏎ zo	=KAADXa
⏎ zoal	6kDJ?K3
⏎ zone	?aGE>DP
⏎ zu	S=EHY;N
⏎ zusammen	O9U:U]8
⏎ zuzahlung	d>D[7B:
⏎ zwei	aVIH;JE
⏎ zwemmen	aJMG@KF
⏎ zwischen	CaJDCIP
⏎ zzgl	8INE[bI
⏎ ¤	~M+FG7%
⏎ ª	kLG:B>4
⏎ º	I7@;^@[
⏎ à	baA:S89
⏎ échéance	SiL&F2@
⏎ édité	RVPOFI@
⏎ élève	NaCAXF:
⏎ émise	R^G?NF>
⏎ établi	@DJKFbE
⏎ último	dF]?)CF
⏎ überweisung	B<?lM:3
⏎ ⏎	MTQIF@c`,
};
