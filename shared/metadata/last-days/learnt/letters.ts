// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LETTER_TABLE: LearntTable = {
  scale: 0.05511,
  lines: `!	7D7SWzG
! !	VGUTEf"
! .	aMVRE=6
! a	<7K^8ZW
! die	4=E?ga5
! if	AQ5@A;i
! il	UNZL?I@
! je	58R@^CX
! la	=JMIXHZ
! le	:YTKbJ;
! the	^4UR[D9
! to	iRC<@8B
! uw	C_PJCK>
! votre	BYQ^<@A
! we	MPL0.^a
! wir	:WLI_HG
! your	Va3?e;2
! ¤	[)<SQJC
! ⏎	5EPVFsA
%	RA>K-~"
% %	JRKG@a>
% .	EjV<7R1
% :	a?IHRF<
% a	WTEYED<
% and	XeCH=?6
% auf	=0<8@p<
% chf	cESD>F@
% de	a;P?;];
% en	BSVKI[<
% is	WQM[AG;
% less	=?@DCj:
% mwst	P=V=MYU
% of	SNDUa=5
% off	'973;~"
% on	D:H@=fR
% p	EjY7;M)
% penalty	gKNGAHG
% per	gJPNK>8
% skonto	vDF996C
% sur	U?=FFe;
% to	F;F@B_Z
% ust	PKLB;]E
% ¤	LJ=JDJj
% ⏎	VD?UCk)
.	PW<LWGa
. %	AKGINe@
. .	aRTD==L
. :	B8SYD:]
. a	RYQ>OU>
. ab	2KLOYB^
. accru	aKKJCKJ
. after	JN^X9BL
. ah	MUOKSF?
. al	VW:TFa;
. all	A2UIaaE
. alla	KcN?>E=
. alle	=6V>SD]
. als	fR@C:Y:
. am	KfMA,@N
. an	S;LEN5_
. and	FNYBIa<
. ander	PBXFVI?
. andernfall	LNdI@J8
. any	XHG2Q8^
. anyth	=aVKFHF
. april	GOD^77U
. aprè	_@XYC>5
. as	oMLG=L5
. ask	_<QKAa@
. aucun	[?7IdE9
. auf	dN2GL>R
. august	TN@<X@Z
. auto	EpEL8C4
. b	]AR[?CI
. bakker	bWF@:HF
. balance	/_J;nC3
. bank	XHLW@KM
. because	W5O>^HW
. bei	aDWB-=V
. bel	@dJLGL?
. bent	FGPG=I_
. betaal	aDJHFLI
. bij	a6WF6KQ
. bis	PFA;MGc
. bitte	:HO&X_[
. book	B^?@7]O
. both	aFGCHMS
. box	S;EUJK_
. brandl	jBAE9JL
. bring	a%:WN6^
. btw	TBbW1JC
. by	]LC=S5S
. c	NURU0GR
. call	GfM;1VD
. can	aL>11;X
. can't	a6D?AHZ
. cancel	QTYD<P>
. card	;HEAXZO
. cash	g<E;:]5
. castellano	B^ES:IU
. ce	U=NLSVC
. check	P7GVG=Y
. chequ	bILHCKO
. chf	a>?CRLB
. chi	^UXAIB'
. choose	BiCBC==
. ci	ULBZ8IX
. claim	B4_fCI4
. clos	P@QR]FC
. come	B2DLW+i
. comme	WW_J@>>
. como	?WTFCKT
. complaint	AI^KZM?
. could	z3>153H
. d	^FN<FBQ
. da	]NPX9?4
. daarna	BQaaDB;
. daarom	^VG>:Y=
. dal	RPTETH>
. damit	JZF<aD2
. danach	PTVG:SB
. danke	9^QFUFM
. das	@]MVO=I
. date	R2TVLIU
. de	AUMKR@]
. december	SBOYAR<
. decorso	W]FLGN?
. del	S@B_PS;
. den	?V??BXa
. deposit	EALBPGa
. der	H;GMRAe
. deshalb	]BPR;KF
. despué	DS_E@H5
. dezember	UEJcHI<
. di	KSNG^M9
. dial	=JDa76T
. die	;_F[^I7
. diese	PTRR9EJ
. dit	I=WZCMR
. dlamini	^9TKWKC
. do	BaL7HbC
. doe	?OeG;F=
. don't	.DYYR?^
. dopo	ETa@1GK
. dr	Z2U;BAT
. du	9YI[PAC
. due	[?LCY>6
. dès	X@_LEI?
. e	aWAR*@N
. een	a=[SCK7
. ein	SaL>SI.
. eine	?oAMQG<
. either	5RTKKH]
. el	PJKHhDD
. en	eCQ=9BW
. ends	B>DGBg:
. ensuite	VNUJUK<
. er	WU6:B?g
. es	EEZ3dAE
. este	:GcIYG=
. f	Fn;CKF6
. fall	6YVLUL=
. februar	JHP]@S=
. fees	Q9RCaG8
. fill	TC?AFFa
. fin	LSWLIK?
. first	c/QQNJC
. for	QQSKHX?
. free	;0F:YXX
. from	YUV8<0[
. für	]]_G*D-
. g	J7PZNHT
. geht	b2]B?I<
. get	VJI=;WW
. give	4X5@h73
. gli	DEJJcLA
. go	O<DCaBR
. god	7@IV@eB
. good	?9FJfM?
. graag	cCJMGLC
. gracia	II<AgBK
. grazie	8BEElHH
. guest	OOSJZM>
. h	DE:_W>R
. half	oPF94F4
. happy	=F>]Q<R
. hasta	=R>JaEN
. have	ORM<<?]
. hb	aWD=FHA
. he	I9FYIZU
. her	WAI?IKa
. here's	B:WRaQ=
. het	AEILbAT
. hij	T=ILXMR
. his	09[BRCb
. hoekstra	HRGSTW9
. hoor	8]SHCJ@
. hören	?^WIEK4
. i	=Ka:J^R
. i'd	jMG<A@@
. i'll	H<Oa9:X
. i'm	LQ4kB5*
. i've	@MPL[4S
. ich	b=:XAJ:
. if	JT_;K@Q
. ihr	@KLDVZP
. ihre	D-kOSW7
. ik	f8G>UD6
. il	NFJ[C@_
. im	EG^IIa:
. in	^,dFIGL
. interest	aIRM5=N
. is	c7CQDBI
. ist	^U7YOK;
. it	Ii7F:2a
. it'll	/QJaW4N
. it's	YQR2@;Z
. j	L?N[ZJK
. jan	SERNVG7
. januar	M?DGBYa
. je	CI9QrL2
. juli	LaRPDFB
. juni	XaM;BV8
. just	NQKB>LZ
. jänner	SQS:@6[
. keep	:;<+^cX
. kindly	cV[=3@2
. kowalchuk	UM?P[H6
. kowalczyk	UO@[:CM
. l	VNKaIL?
. l'abbonamento	8GMGQK]
. la	SRHBa?C
. laat	8CWF<E^
. las	VUPF=IP
. last	aAH8BMU
. leave	IGZU7;[
. ledna	H?E?bF9
. let	AHOE*Lf
. lindqvist	USE=XCG
. lo	Z^<6[P2
. look	RNSa9I9
. los	I=cAMRR
. love	<OOY@Ea
. luego	MUSI?KO
. lunch	=<EEJDk
. m	FUTR@LK
. maak	fK?G@JB
. mahnung	lHCH6KD
. mai	JVH4INU
. mail	f[O:3C6
. make	k^@5@90
. me	nF>B:?;
. med	XTA?ZG>
. member	[7]HEIM
. merci	IHU8cA>
. miss	WUIIN;H
. moving	N3mOLLC
. mr	W:XEAIZ
. mrs	_8A]M=7
. mulhearne	YV<VLC3
. mwst	eYIC8J7
. my	Ei745WF
. möchten	AWUGGK8
. n	LXC?VDD
. nach	FWMX7FV
. ne	9CVJcUC
. new	ET64g]0
. next	AZA,q3;
. nicht	PZB^AE5
. niet	L5T>EUa
. no	7G./wSV
. nobody	7ZGX^AK
. non	"O=aaT^
. nos	B@[MWJU
. not	FImV1L3
. noth	"IR[aIL
. nous	XU8TD@W
. november	a5E]KW<
. number	^MLRAC<
. offen	WB=Y>JL
. og	N:6[HH_
. ohne	bRMD;K>
. okafor	YbLIGF9
. oktober	A]D<aQ8
. on	>c_I4PE
. once	G_P=WD8
. one	B0J5IkP
. onze	7?Z[UKW
. ook	ZaEH=NI
. op	OUU=PAI
. opzeggen	bBQFDI7
. or	ZEKF>Z<
. order	Ad@;;a/
. osei	GVC^?E9
. otherwise	a*b797R
. our	ZFF,^_2
. p	NZ:J>BY
. para	GNk@0U2
. park	AEEGKBg
. pas	SJ<TaDS
. passé	ERdDFBG
. pay	k.A/#i(
. payment	a<a;>EX
. pensez	Nh?HAH7
. per	Z[VU5;"
. pero	a[7<>HF
. pick	A]AXCN>
. pls	eMC>F@=
. poi	S_QE4A.
. postma	J9@;RBc
. pour	BbK;5aA
. pric	E7]IBL[
. price	>8QH][K
. pued	IO3JUWZ
. puede	dKCCLFM
. può	F:>EPJe
. quartal	VMCD9G[
. question	:?QH^IZ
. quien	aC[I;L>
. r	cDHW99L
. rate	nB?8=G@
. reed	5NOLiOM
. renew	3z.C1G%
. renewal	E[ZNIL@
. rent	CW[I8IS
. reply	=EVE7aY
. return	W:R;=?g
. ring	K[AO3QQ
. rs	dVW4N=/
. s	YM;CKYE
. same	HMTT5E]
. sans	gaD5=Z,
. se	RNVX<OB
. security	@NJ<Z_8
. see	1,K;kXK
. send	F2X:?cY
. september	b7WD7DP
. shall	4UFfPH=
. shop	?SHACKa
. should	XeFDK@6
. show	[dJC6M2
. si	S]Pa3G@
. siamo	;QPEIa:
. sie	==M[^?T
. sin	Z^?KDNG
. since	;JHQ^GO
. sinon	ZRZ<CI?
. so	g&0-JGd
. son	LWMFYJ=
. sonst	UM[GDE<
. sorry	3?UaZ1X
. stay	>hOB@F<
. stock	U&NKLYS
. su	DY<>]GY
. t	XKBLJ[<
. ta	SX8>^>1
. take	RF@WS<P
. tax	7YL]SK@
. te	=L<k[@/
. tell	0VK3[OU
. termine	M]XJEL4
. terpstra	P;aGUKG
. text	LZQ;;^=
. thank	<.CH^O]
. that	?gJNE_%
. that's	V7C=cVK
. then	CadC:??
. there's	.XMW^>E
. they	T?HPZ/U
. they're	XWFGW>;
. this	9]VL^E@
. those	d]G>:B2
. ticket	JGQ?_=S
. to	VDX&5^T
. toch	HYRMJI@
. total	S?H^@H?
. traer	]@8CR;T
. treasurer	WVK:U<C
. tu	TWD_J6B
. u	>3>DbJi
. um	S<^@DER
. un	[PYA-U<
. una	b;@M[NF
. und	V<R:S>X
. under	WXDMPE;
. une	CWSI<XU
. unit	>bVF?@:
. unles	aCU78AU
. unser	5DODaaF
. unsere	_IMC7Ka
. until	WU<C7]M
. up	^SIJDJ>
. use	On76*=C
. ust	V?aIDL?
. uw	W@HFYSO
. v	J[J*b8;
. va	a<PL@MF
. van	JMVd<EC
. vat	NEJ;PTY
. veit	WaUD>J>
. vencimiento	U=JGTHE
. visit	>d??Q=O
. vom	L:OCdF9
. voor	RRJXNK=
. vos	L<TM^NA
. votre	?Y?Ma@N
. vous	;IJC]AZ
. vraag	^Z>KHM?
. want	PfHIB<@
. was	[IAa<HM
. we	aTKQO:E
. we'd	QN5757g
. we'll	?"a_[FZ
. we're	K>;TR,^
. we've	[9I8bX8
. wear	Y8EAC8g
. well	4OGhN>E
. wenn	]MRF8<K
. wer	aVW:2>>
. what's	aZITBD9
. wie	GFfCKa*
. wij	?SL[JCS
. wil	BZVIAH>
. will	W8aaMF9
. wilt	A_KE@QH
. wir	S<NWENH
. with	g@EFEFD
. without	Eaa??AI
. would	nPR35?1
. write	^?YFFHG
. x	C><^UBR
. y	OaO;=EO
. ya	W9RIYKA
. you	BAGLd-e
. you'd	DOVJ@@a
. you'll	.D-ee6H
. you're	BaNNK7J
. you've	T]?YBBC
. your	B[+UhGD
. ze	eX:HCMB
. zij	UPNDUK?
. zonder	WPbG;H2
. zorg	ZaG@PM<
. zu	^@>@ZBM
. ¤	g-EJaU&
. à	dBb>3B5
. è	b?:F;KW
. über	^?M[;MC
. überweisen	nBE?9KE
. ⏎	aO?TGHV
:	ZQ?NO=a
: %	@=R6IhH
: .	e6LCHKA
: :	5"J'<1~
: a	IN<GQI^
: account	<:bEZNR
: all	4TMVR@V
: am	K6W1_@Y
: and	?:UZGIZ
: annual	8>UF_M[
: apr	CALCaLU
: april	2?]YK8^
: au	QC?WDGZ
: august	7NAC>Li
: bank	KYKZHL>
: bis	F^V9E<L
: biscuit	[dQD1E6
: c	O[>;7G^
: c'est	AP>IRW^
: chf	BPaYOB9
: d	MWJ=Z@C
: da	VFQX@MC
: dagen	KMEa6X=
: dal	hEMC9JR
: das	HYbD7D6
: date	?aFESFQ
: days	fB_TF7.
: de	VYMHJ8G
: dear	9WL@eG9
: dec	b4HNA:R
: december	CX@_9RL
: dein	STXDCH>
: der	aNVH>M9
: die	LJcA8GR
: dr	@MDV@A]
: du	9R[BXCS
: due	*<_?nKX
: días	>8XaK]4
: e	=]L?:EX
: el	:MZ@^DO
: en	Z9UGNLS
: enero	gW@A;J@
: er	CYbJ=L;
: eur	eFPM6:J
: euro	ac:GG:-
: f	7^N<EIY
: fam	=Z93R<b
: familie	9RWWZEK
: feb	aC32=XT
: febbraio	XS@=GTE
: februari	aVMT:?@
: february	f8Q[)FS
: flat	9aBV=JL
: frau	H[G;2^A
: from	.rC=%A^
: février	I=RLa?P
: g	9iGFPS4
: gb	=bEDVE:
: gennaio	V6^</TV
: giorni	S7ZHBLY
: h	HTHRM;R
: hasta	QRZG;F;
: het	VT@IVMG
: hi	SI7Oa6K
: hora	DcCG:FR
: hr	E7XT@Ha
: hrs	7JVGUC]
: i	@:O_XFL
: if	?9eIaI8
: ihr	GIhS>G:
: ihre	FHOGbLA
: il	^LTQBN9
: in	ULH=JB[
: information	A[QOYM?
: it	A@W^B]F
: j	TXNJD=N
: ja	:_X<XB7
: jan	_Y=KFF=
: januari	A17XWWW
: january	ULAHK4a
: janvier	SSG:J@W
: je	VRGI<JZ
: jour	^@XT;TC
: june	@lB-EBR
: k	SIKN:C[
: ksh	XYH@ZE4
: kwh	[HEDXM8
: les	@FTI^JV
: los	C;QITKa
: m	CaB.a;T
: maart	TR_8A?;
: mar	9DAGU^U
: march	9WR/@&h
: marcu	L<]YBHR
: marzo	PYLR@KK
: mateo	?YMK[LP
: may	P:F;O9g
: mo	XASC?CX
: monate	>H]D>L[
: month	=MaC?DW
: mr	@G5NX1a
: mrs	ODIGbTF
: ms	SS^H3CP
: must	[^MOHM?
: mw	L_==9^9
: n	Ga9VW?=
: net	iMOJBNH
: nil	.OJWh?;
: no	bi,R48O
: non	]Y>WP>0
: none	20A8aQg
: not	i]=H4K=
: nov	8<NHaK_
: november	7lCIWG5
: noé	aTKEEMC
: nuria	fYDC5D:
: oct	]ZH;LB7
: october	>cAH5?J
: off	ARVIV>C
: on	WcD9/;L
: one	B[REN^:
: owner	OHISaE>
: p	2K]V3@a
: page	=GNCEJd
: paid	BGM;aMP
: passport	DLLE<Mb
: payment	kAL:2CU
: payroll	CRISUL?
: please	K==IfKQ
: pln	b=DAQM;
: pm	JEV4a,T
: r	Z>BSM1M
: re	<4SQoG2
: recibo	_G@LRNF
: remedio	=ORI[NT
: rs	ZT<[K<7
: rue	?POCaLa
: s	SLF6FE^
: saturday	Y:?>d8C
: se	DSB:OB]
: see	^WL=PE<
: september	@aG9@CY
: si	MO[J?HO
: sie	@Q9aaK@
: su	Y:;7[[M
: t	:^QSY??
: tage	bOCX4A>
: tan	USJQ@MT
: ten	FFFCe>G
: th	WaIDXG.
: the	l[S?:9>
: to	YD@SLDU
: tu	2^YH:C:
: tuesday	W?IBB<^
: u	LQ=WQYC
: uhr	X8A:%Gm
: unit	WPQJTI;
: uur	Y;?S:Db
: uw	<;_RYJP
: votre	IRb.>WK
: vous	4OJBaHT
: we	BOaTKQD
: we'll	:NXEbKB
: with	JCHBCCa
: x	b9D>5A[
: y	A=HG>Hk
: you	DP=9TaS
: your	=dM@]L:
: ¤	LOCgZ(B
: à	LMWEXH;
: ⏎	@S>IS=l
;	TN]AX9B
; a	]?aLAL:
; after	TGXU:@N
; de	DT[IQL>
; der	P>WJCNX
; el	<LQJWKW
; es	HNdH=MA
; if	JeVG@K1
; il	X@UYAM?
; it	C<Tf;?J
; la	SPJBaJ7
; no	VQED?K]
; otherwise	[J]BEB6
; se	M=dLGM>
; si	JcCKSM@
; the	H_NLa<"
; u	:aJIJKV
; we	;3bEZGW
; you	LC<W]DL
?	]En3/aE
? ask	^FR?VH<
? bel	UW@CLWM
? call	Q/ZRKDV
? cancel	A_YD<:9
? dan	PWK9LWB
? dann	0RX<[W=
? even	RL]JCJ;
? geef	SCSY>MH
? if	]WVHDJ;
? la	d^=G<H>
? laat	7RS[NDG
? le	XZSC=JE
? let	5QaAFBN
? meld	LSaNGLB
? no	2Hd:Y[J
? reply	KFS@X?P
? ring	V[ODFD;
? switch	5TdE9:P
? tell	KC[D[=S
? thank	kINJ7EC
? the	]Q@D;RK
? then	IJREa?Q
? un	4OdIVA2
? we	b=S?4a4
? we'll	W^GF=N<
? yes	8WPFDYM
? you	OMNRQ@Q
? your	BfOJJA7
? ¤	QEIJZZ?
? ⏎	C4O5L~D
a %	aBIE?Y=
a .	PeDKQ>@
a :	O?PHC8a
a bill	'DNSJaf
a bit	LGGWO?Z
a c	^G9NW7G
a call	a^U;9:/
a car	OUF]MD5
a card	p76;+<a
a cargo	IPS:[D>
a carico	H3H4e?N
a casa	MIL[9[>
a case	<8G>@m:
a certificate	M=KHIJg
a chara	RgDW:A,
a charge	^<cB;FE
a check	TE6i?D?
a cheque	SJ?p'7'
a chi	NCSKB_;
a claim	6aZ7T=G
a close	JfKGJB;
a collection	jFKG@M;
a computer	@[NHaI8
a copy	=MU^<BS
a courtesy	:>a@XXR
a credit	;YFaV@,
a current	Cm>MIJ:
a de	9VXFXKD
a deposit	aLQCCNG
a different	GN[<[GO
a direct	SAL=]G2
a domicilio	WSLXAJ>
a due	DTMG_L@
a febbraio	IGaKEKE
a fee	Ca@?9PS
a few	ONW;TMK
a final	P^EU5K:
a fine	cCJJHQG
a finger	Y0[B]C7
a first	CHG_@BR
a fixed	VaRHBK8
a fortnight	U[S5U9D
a free	MT<>Ma.
a fresh	8gD8JAP
a friend	8HA?ac1
a full	=[B7>S[
a further	FSj?SD+
a gap	]C;K^F8
a giorni	b@YH=EF
a good	_7XW=:J
a grace	J;eLFMD
a h	NOY]=I9
a head	bII8TT,
a la	TJVJP8K
a las	YHQFG=V
a late	RaKJOF<
a list	GCL@JMf
a little	;KCQ2aZ
a look	4^?@XQI
a los	I;D;^Ge
a m	CZJ=XEQ
a medical	8dJE]F=
a member	Y@PTIOP
a meno	S8dJ:J9
a metà	XQ@A;>]
a mezzo	J<hMINF
a month	1^aCOSA
a month's	A8FJ@Ge
a más	k2aO*@?
a name	8=JFFVe
a new	IxD:%;K
a notice	cZFLHKA
a pagar	Y5N5S?M
a paid	8QbFXIA
a partir	KIQOYX<
a partire	BaGMJNH
a payment	Z3D=U@Y
a penalty	lXSA4<2
a penny	UaMED9;
a percibir	DFKbEJE
a photo	OHF@B?d
a place	h>624,a
a plan	OSYHAP7
a posto	.@@ImJ>
a prepayment	l;JGC=:
a presto	Ia?F<WS
a quarter	CARJQ^@
a questa	>UWX:FA
a quick	<dVE>@C
a r	R<UVQHB
a rate	aLNKFLF
a read	YBI@]J>
a refund	8CD.eZX
a restrict	bJLKIND
a review	_WEC6AN
a s	fBM@N?E
a saldare	jIGA;GB
a second	]C@P3[M
a service	=NaIEKT
a short	=MHZG@Z
a sign	_<PED?X
a single	>h;D]N9
a small	eV>87JA
a special	WYDQDC>
a student	UIEF>H[
a su	3YTbWF;
a suo	HGHgECN
a tax	RALB@aU
a tempo	O?;FVJ_
a term	GKbJEJF
a thing	9UTTTIE
a third	LYVMFT?
a ticket	aYJHB@C
a todo	Q?;_NDI
a tu	?;bEWFO
a tutti	Z0U:4NY
a u	aFCHLEO
a usted	PCbKELG
a v	?YaNBNE
a valid	OdKNKI?
a voce	<P]JFKP
a vroom	R@IBNWS
a wait	C[R[JI;
a warrant	l?JD8?F
a week	DE@]HFW
a year	'Qo=NKA
a ¤	E>[TNa;
a été	P9/X_@T
aalst ⏎	WUHDJX=
aan	OZQa*LL
aan :	HHSZ6[H
aan de	TOJ7FM[
aan euro	BSYKEL>
aan huis	aEE@7D[
aan je	GA?aXID
aan ons	a9]>EIQ
aan vast	E/[?<aS
aangetekend	UUOF:KO
aankomst	EBDEVEa
aanman	W>=DaL>
aanslag	a@L2Q@@
aanslag gemeentelijke	bMMJ=LM
aanslagbiljet	aGC@OFG
aanvraag	=RHZ@=Z
aanwezig	34DP?=k
ab	JQJ?GRY
ab .	=Cc>NH[
ab :	,[>8g>P
ab dem	AWSER=Q
ab uhr	A-B71Wh
ab und	IITJ<IW
ab ¤	8>E<;l6
ab ⏎	]Y5LG4=
abajo	eCKIBKC
abara	GSOY0DW
abbey	N?CSEFa
abbiamo	HE7R[@a
abbiamo ricevuto	B;9A[I]
abbonamento	@fS5BY"
abbraccio	J0Y=PEZ
abbuchen	eKLG?KK
abbuchen .	eKLG?KK
abbuchung	_F_;3@D
abbuchung :	XVTB;HC
abbuchung ⏎	aKPICF>
aber	d<YFY;<
aber nicht	:fLLAL@
abernathy	]O@@OEN
abernethy	Q;]_8EA
abgeben	TU8;7>a
abgebucht	0JW3fA[
abgebucht .	13B:dHd
abgegeben	:2>T<=h
abgeholt	QU@;Q<T
abgeholt ⏎	PVAAI=W
abgelesen	aD5C^K@
abgeschlossen	=DhJXN<
ablauf	KgH@P?9
ablauf .	<acE<I7
ablauf :	@iEJBM8
ablauf der	P:SI=L]
ablauf des	XX?OQHE
ablauf gekündigt	QLaOKO?
ablauf uhr	EeHIFG7
able	Ya;N1O6
able to	Ya;N1O6
ablesung	G7P[ED[
ablesung der	JADW?Ga
abmeldung	DP5[ZLW
abn	RNUMRH9
abn ⏎	RNUMRH9
abo	OJbNNC1
abo bis	JEdOMNA
abo läuft	K=bYGOF
abogada	cB?LAOX
abona	S975j?8
abonada	2^PBaI@
abonada el	5aAGYJB
abonado	9cFXMB1
abonado :	Ca:RQMB
abonar	X=?4R[:
abone	mED?3HU
abonnement	8o]2B3A
abonnement est	@PaJRDF
abonnement se	=_XJEK;
abonnement ¤	]D>AKIH
abonnement ⏎	LXVKCJ>
abonné	SEfB7FL
abonné ⏎	JO^I@JN
abono	JYJZ21T
abono en	@CIbFGF
abono joven	Aj5ECB<
about	"S@NU=s
about .	YAKQ@[J
about a	BaVD??L
about february	3>K<f>[
about it	U@DTSDK
about march	B@YVETP
about our	lIKCDM?
about ten	V>OHIL_
about the	*DJdI5h
about to	.aFU<8O
about your	GnURA;"
about ¤	BY:BFH^
above	aXG'BYC
above .	aDUJ@LO
above the	[BB9=XV
abrazo	8SP;Z<Y
abrazo ⏎	<ONDbEM
abrechnung	VN3cB?A
abrechnungszeitraum	U@9XYI;
abril	@WNJUOP
abril .	SUULKM<
abroad	7Z_V>T=
absagen	:?SSGI_
abschlag	S;E:eF6
abschlag beträgt	aD?DOK@
abschläge	_A=@WE@
abschläge ¤	TG?NWLG
abschnitt	DCD8:;j
absent	7<XCGX^
abteilung	aa>JEH;
abzug	mBLN4=B
abzug bis	kKJB@HH
ac	[@L>FFb
acaba	=cM<V=/
acaba el	A[Z==>4
acacia	7NTW5[M
academia	Y5<TXV5
academic	K5>X;Ab
academic year	M9>Y=FV
academy	ZMDW@?E
acc	b<D:U>B
accept	K%Si[QB
accept .	PLWa:H>
accept by	:ILX?bI
accept it	K=FQE>b
accept this	9IG@SaU
accept your	=:@YcH<
accept ¤	iFKC?BD
accept ⏎	GCKYXC>
accepté	bQCACFS
acces	RhK?O65
acces to	XTSBUH;
acceso	X]PD;H9
accolta	M;CaOG;
acconti	aBD<RJD
acconto	a@ENJD>
accord	CHFB8aZ
accordé	TQBa<KA
account	M2Daf;J
account .	?a;_a'/
account :	J8NWTBQ
account and	4AKM_aM
account are	=ZV_8@E
account as	X;DaJJG
account balance	4?J"tED
account before	aJXB;V9
account by	dG6t"."
account clos	E>JSbG@
account ending	J@WXNGI
account for	]LS0M<N
account goes	fCL@?L>
account holder	R=LB<Ge
account in	HEILX]=
account is	J1:CrO7
account number	QHF-"Go
account of	E=J1^>^
account on	F8HXiK1
account statement	ACGF;Kg
account that	>_A_@H?
account to	p;G>7B=
account up	cDFRHJ?
account within	KJLYRL?
account ¤	lHJO6D5
account ⏎	SCQD92i
accreditato	5@@k=JJ
accredito	0<@n0>Q
accru	aBIO6FS
acct	f2<<]:.
acct ⏎	aFHJOD@
accu	BaKFBFA
accuson	CCPEcM?
accuson réception	CCPEcM?
accè	JTaDRC:
acequia	cFaH;HC
ach	;;eO;K_
achebe	QRSJW<F
achebe ⏎	U>J>YFX
acheté	@aQF?ED
achetée	:a=L:a6
achieng	a=F<GYH
acht weken	9QPVaIP
acht wochen	UVHLWK<
achter	TQJEG[;
achter de	FURFBa>
achterberg	KjD>BQ1
achterberg ⏎	KcHNJ@=
achterstand	O_?K?NJ
acknowledgement	?KK<[Ka
acompte	h?AY#M4
acompte de	IFH[;TD
acorn	R7ANT8W
acorn nursery	@?E:aC^
acqua	YUD;QGS
acquedotto	J>DXLD_
acquitter	hGHG;KH
acquittée	'[G5u?B
acre	WgG<;F:
acros	X8E>:aV
act .	V>IK_ND
act for	A>LA=_a
acta	>5?=[Eg
acta de	??IFYL^
acte	UREXAW<
action	>1H]aFZ
action is	;HB@YI^
action need	<FLa[I5
action ⏎	@FKQEMa
activa	>IVF^JS
active	AgFGQC2
activity	C@C=GPa
activo	:ZPG]KF
actual	TCdU)CN
actual ¤	a>DJCMX
actual ⏎	X>WKAJ[
actuelle	B>^KAIW
acuerdo	T>UIMKR
ad	SW@@LJR
ada	Gg=C4GR
ada lovelace	@i=F9KB
add	qF=91_9
add a	H=FT@bG
add ¤	b@A>LZ6
addebitata	;>hKSMG
addebiti	>OBEOI[
addebito	:1]6o@F
addebito diretto	H;CBbID
addebito in	FJWB]D;
addebito sdd	Q@NGKJZ
added	d<SU@>J
added .	bKMK@IJ
added to	cC[Q7G<
addition	IGNBJMa
additional	aAB8YA=
addres	0b1DGa^
addres .	<KEF^GT
addres :	NAHCQJa
adesso	R@fLGN?
adeyemi	?LJPgIF
adeyemi ⏎	BOODcLC
adhérent	ILKPZU8
adhésion	BQ]GSK>
adicional	^>UMTOB
adicional .	Y>UNVOC
adjust	8-IWd>R
adjustment	C:NLbGM
adjustment ⏎	@IXKaOT
admin	b@@LME@
administración	a3N?[EC
administración :	AGAIdKQ
administración de	_E_H>NA
administrador	^GTCLM>
administratie	^MLGPH:
administration	J9Q<<Wd
administrator	QDP[:EC
admission	U,>9NOa
admit	UaB<:7L
admitt	F8IC_Ca
adresse	NCZD]G;
adriatica	9DFWaGX
adult	?h0ZCID
adult ⏎	<THR@UR
advance	YN^ZA27
advance .	AFdNGMC
advance on	GcFEXJ9
advice	0SIw,7C
advice ⏎	%LLv-?L
advis that	V@SKGMa
advise	IaJC?HH
adviser	JXHGVS?
aeschlimann	WSVFBN=
af	DfI2^65
af .	UGR>RDS
af op	@lA=M>4
af te	^7SARD>
af van	1XR:]H=
afbetalingsplan	eG@MENJ
afdel	APZSXJ>
affect	B17;=Du
affect .	96C>AIo
affitto	eAMH9F;
afgegeven	9gHDMF9
afgelopen	8bMWAI=
afgeschreven	d5JE7IT
afgesloten	aB=?NDY
afgesproken	IfEI=K7
afloop	UTWN@MH
afraid	A]aU7H4
african	[LKT=NK
afschrijv	0Ag?aDL
afspraak	:TIH]FR
after	aaK;3MI
after .	OMD;GO]
after april	F^Q>;:U
after days	A4bcBIO
after december	XKHT<^/
after due	iIMA=NB
after easter	IVaISG9
after february	Ga@=AUT
after it	cSIFBME
after january	TKD=1i+
after march	^_64NS;
after that	MhZ:)CG
after this	aIZ>GQC
after which	R]IDPJ<
after year	8]KD:[P
after you	BIaW>I7
after your	VFMTS>P
after ¤	cNNJHMF
after ⏎	L]?;WX(
afternoon	HUF5Q8Z
afterward	MW2=8JX
afterward .	TD>C>?c
afvalstoffenheff	QFE:]EB
ag	ZI<RREQ
ag ⏎	NQ;OZMM
again	LRL<R2b
again .	La[SLC9
again before	7bLB[JE
again by	6<?QSGe
again for	QQ]E@J=
again from	<9H<8Rk
again on	OXH:IEX
against	WSO=TJJ
against the	4XVFGMa
age	B;H8ETr
agence	@HUQLUT
agence de	J?YXGX@
agencia	cA6[:H:
agency	LQBQN5R
agency .	gCIDRL4
agency ⏎	DUHUQ9K
agenda	MKRX>UI
agenda :	^UQLFL9
agent	KHIPSd,
agentur	>HQHONa
agenzia	kMHF;D9
aggiornamento	FbIHFK;
agm	cBIJD8S
agm on	[P;NR?M
ago	Di@DC;?
agosto	?YZHJFN
agosto .	N?hNKN@
agre	RS7c*%U
agre .	.JATOBe
agre to	PaJL4?T
agree	iLAL3PD
agreement	8kS:L0T
agreement .	^H[FHM>
agreement come	:lQE=K8
agreement has	D>_D^NE
agreement is	EYV@aJ2
agreement no	@SJBBI^
agreement sign	8REG?Fb
agreement ⏎	>hD,83Y
agréer madame	=SLJUMX
agua	Y;QPMAQ
ah y	MQXGHD<
ahead	OCW=OIW
ahead .	:JVNWFW
ahead of	R2aBPE[
ahmed	DbGLFY6
ahorro	U;M_AKC
ahí	JSSBWC9
ai genitori	^@OHRM;
aid	Bc:?X5N
aid at	ImKKJC/
aide	>FJbDSB
aids	C_IFOU;
ailleur	?_PKLJB
ainsi	N?UNJWI
air	PTD8JLU
aircon	YZUI?J=
aire	G:PBUGX
airport	3KGVgHB
akela	cA>:R<K
aktenzeichen	:>DXW@T
al .	U?SVMPK
al :	]HIG6I[
al aprile	^^II:E7
al banco	?[TGXJA
al betaald	]Z<T@LA
al cliente	OR[E<JO
al cobro	<eXC9M>
al de	OO;K8Za
al dicembre	=CGUcBP
al día	TI;DPJ]
al febbraio	/QX90^W
al gennaio	@U67G2h
al giorno	<cTEEKE
al giugno	NYNHRH2
al maggio	;7^F@K^
al marzo	HRT>KNO
al meno	@UONKNU
al mes	6eTD@:5
al mese	;W_C?X7
al numero	4AWGdH3
al per	]@JE9FZ
al più	B8aWOKN
al ⏎	MaBX))a
alarm	@kM.K2G
alarm monitor	JXUHGK:
alarm ⏎	DMKC<A_
albacete	TPIW=Z=
alcuna	:]@ITMa
alder	fRK?.<W
aldou	aLVR;AB
alert	@BHGVd;
alguien	P3O_7IY
alguna	B:[NHOY
all	*BFU^aX
all .	MF?LE1d
all at	QVKWZ84
all day	;PHGE?a
all in	W?^IEHO
all member	K=H;TF^
all of	J/TVFDa
all paid	1WAaQ:C
all set	F9O=AHd
all staff	:]>]>CH
all your	EN;/dX@
alla	BkBM58Q
alla scadenza	7XNKbNE
alle	EAQ7INe
alle .	;]P>3=a
alle stesse	FBhOMOA
allegata	e;TG8LE
allegati	gEG<>KF
allegato	w;@:8BN
allegato .	dKDKGIK
allein	BaKLHK;
allen	]<[FMJ2
aller	>Rc?<JQ
allo	VF;:SAV
allora	?ZQLCMN
allotment	PTaHG:G
allotment plot	XF]EHJ9
allotment society	@]?FUIG
allotment ⏎	?XE[1C[
allow	J^<^?4M
allowance	EPNqD=%
allowance ⏎	LAKaWF;
almacén	VAMMM?V
almenara	8YF?fD>
almendro	[>LG8I_
almeno	L<mIII?
almost	:o97]@2
aloi	T[BD8IT
along	MhPX.J,
along with	M[N]7H9
alor	YVZA;H;
alquiler	TFO9CF^
alquiler del	hTAFCK?
alquiler ⏎	cSIF?KC
already	D9:YQTb
already paid	aUFV6EE
als	]KZJ9Q?
als de	[:TZ<K>
als je	>PVJGJT
als tage	V@J^>NF
als u	DYgN<B*
also	sBYNJ0'
also bis	[^V<<B3
also nicht	KQ7]YNE
alta	@aZN,4R
alta ⏎	XL?Z<GD
altdorf	ZLOSOG=
alten	6ESCADc
alter	GUK?VJR
altijd	^-]I<GT
alto	W@EA5Ja
altogether	k:ZG9C<
altri	HPXML;H
altri dodici	D9fLKL@
altri mesi	:aXF=C=
altrimenti	cOGCTC.
altrimenti il	aSBJTJ=
altro	3JaQVDH
altro .	;;IWZJZ
altro anno	<2vJ=K9
alumna	MKPWR=E
alumna :	UBD=ZC:
alumno	k?N7MD4
alumno :	]BGBVI?
alway	FJ]WC6U
alway .	P0]SI?Y
am	?P?NICj
am :	ChEP,6D
am ab	Z@HGWGR
am and	<?R==Al
am auf	GDGa>ID
am dienstag	;7SDDZ[
am in	==WGJKc
am montag	QWWJGM=
am on	@_:7JYS
am pleas	=VLSNFU
am pm	MIIf98D
am samstag	IL[H^H4
am tag	9bWEAF:
am to	A1AF9Mp
am um	]S7Q0DO
am und	aWIC<GB
am von	B4T7eTO
am ¤	SFL@aKB
am ⏎	PY4>NIO
amalgamat	W<D4_8N
ambulatorio	]4>;L>]
amend	9?cAEI[
amende	HETBV]8
amende minorée	hHFJED@
america ⏎	L_NNML>
amica	SQ=ZQF<
amici	3[PD?XU
amis	Y5RYL=;
amministratore	VBQ?BD[
amount	F?JrTA@
amount .	aMLU@NA
amount :	.SZ[P;Y
amount by	kALS8E=
amount due	NBF[QB?
amount is	;EHUeJ7
amount payable	T^LODI1
amount receiv	4HM<nJ?
amount rs	UWKKRI<
amount will	@HKZ_K9
amount you	CHO:dKL
amount ¤	D<AaW8R
amount ⏎	]6A[;MR
amparo	4a:XKAM
amrani	PR]Q:HD
amt	]LRX)T3
amt für	QUA^8;8
amtsgericht	^>ENTCH
an .	PKUY]81
an :	BMKOQ?]
an account	R_:9<a<
an alle	PWL>::S
an au	D<JJbNH
an dem	O8[SOHX
an den	D2CO^J_
an der	XZKHO=B
an die	XWA8X7R
an end	MZNJI9O
an engineer	BRWFD@X
an entry	L<NMNNa
an envelope	dLG]BF2
an hour	;;=Q3^e
an ihrem	<g:U;H4
an initial	cFNEGNH
an invoice	P>EAOa:
an offence	CeOIECH
an sie	7?Oj?EA
an uns	>XGM^I@
an ⏎	QI]HPI?
anbei	aDQ=JHI
anche	@Y[EBQJ
ancora	^EDIa?(
ancora fino	C8GKeJ=
and	MT?BJYa
and .	S.STM:X
and addres	F?LFGHe
and after	>]WEFa3
and again	N:Q>_?L
and all	?COZ_6@
and am	CFP@?De
and any	eH?IIHA
and april	^??@1VZ
and are	WNVPSE?
and as	>a^MBM9
and back	N=H?RXT
and benefit	<CGKKHc
and bring	EaNC49[
and by	PaIJDT?
and can	a:JDDNa
and come	[BH9S>S
and cost	IC]VQ<M
and december	Q.OMO7c
and don't	Y3NEYV5
and ends	9e3GXCS
and february	">93Udh
and final	WRCPUB@
and for	7V7FSGa
and get	7<A-5rI
and go	Z?OB]K9
and has	d>TA<IM
and have	aW6H6RJ
and i	[BO[6;I
and i'd	BXYY<FH
and i'll	R-LiLX0
and i'm	iKD?AE;
and if	Y5[A_<7
and includ	V]c0;C.
and interest	c]P56D3
and is	b:lV%5K
and it	^@OMGIT
and it'll	BG[TE_7
and it's	RbUQ9H3
and jan	aFM:6]<
and january	P+<P3Ve
and june	94bGeK5
and keep	KMVE@a=
and last	Hc<G@JJ
and let	?ZRWLIO
and look	W>SIHXK
and mail	IfGE<GG
and march	:,O&VUt
and may	Z9XA@aF
and mr	aQC159S
and mrs	@YALYRI
and must	JTGZIY5
and need	Z3R7=@f
and never	fVLF:I>
and no	ObL3TF?
and not	W[R784O
and noth	TF>S^<M
and november	S8JQVDU
and on	N>@[0>a
and only	I;SaZ@T
and open	L@JE>De
and other	E<WKLLb
and paid	:CLGiHL
and pay	[BN0.e@
and re	D=[F@RX
and renew	G1gNAKJ
and reopen	;>ZDTXa
and return	VR9=?SZ
and runs	5eWGSK6
and send	>^@5R:X
and shall	;QXXBKQ
and should	5BJsN85
and so	XaHQO>%
and take	EYMbOP'
and tax	EFLDKJb
and tell	8N=VO>^
and that	ODV?W;W
and that's	>aDU_9&
and then	TUW/S-H
and there	?@GL]AY
and there's	A;N?JRe
and this	[=FKXKK
and two	D^RDZH;
and we	RW]PAH?
and we'd	Vg=E<M7
and we'll	J9JB,wH
and we're	:=U]?Ea
and will	%:XfaMW
and would	f;EQGI<
and you	VY=FOW>
and you'd	OaQA@BM
and you'll	BW[;,B^
and you're	KUaa0:E
and your	Kc51aCA
and ¤	_<]bC;3
and ⏎	gJD:I9K
ander	XGa:V<+
ander wordt	L=iJEL?
andere	RFH>aDM
anderen	S0/>cXW
andernfall	XYa@;A3
androhung	jJ?JBNK
androhung der	eKDJGNL
anfahrt	^THD=JW
angabe	L?BBJJb
angaben	ME:D]MY
angeben	fCHANK=
angebot	+E?01rR
angekommen	JHGV^D6
angekommen .	TL8YRG?
angela	@A[KUNV
anger ⏎	U:JFODX
angler	@FOB<=a
anil	SWI<U@K
animal	YeF9'5J
animal servic	=eJIEDD
anja	UM?XVEI
anke	]ZDX%<R
ankündigung	eGHK?ML
anlage	XWHT?ME
anlagebetrag	<dBA>TA
anlas	OEWHXM=
anmeldung	<4^=Y]P
ann	YNGA<B^
anna	;gJD@E>
anne	ZRI>:AV
anneli	cc.R=?@
anneli ⏎	PaCQP;A
anni .	<RMS[VK
anni e	G@gNJNJ
annika	IWH<C4_
annika ⏎	]WKT@DF
anniversary	U_MNIL;
anno	F;dF^G>
anno .	KBcCWG3
anno e	OTMJ@MW
anno in	NIZZ8L?
anno ⏎	D>PFbBG
annual	BMQ5QCi
annual assessment	lKMF@L>
annual fee	e/I6ZY-
annual general	;OXDGKa
annual meet	H:@:KBh
annual multi	?eSKJJ:
annual pass	LeVD>;:
annual premium	QFYC6KZ
annual statement	:EI76Jo
annual travel	?L:LCXX
annuale	AY_DJD8
annuel	TUWFJE;
annuelle	ALaBRRF
annuelle :	G>aGFJV
annuity	5KLiAKM
annulation	=>BJRNa
annuler	C=6DL^a
annullata	=A;BmGB
annullato	@==UiFA
annulé	?3]AgC6
annulée	=:<:jAP
annulée le	;KMEeMK
annulée ⏎	5IHCkID
annuo	5UdDQI?
annuo ¤	9>cKYLK
année	T2VMAHa
année !	A;UB=Fd
année .	MS^MVK4
année et	>OXKJMT
année ⏎	UB<WPIW
another	;bj7N4C
another insurer	7Z>K_K:
another month	<NjJ>J8
another one	>LTFcH:
another season	@[VKHKB
another six	L=dMKLC
another twelve	N9fLIL>
another year	QI^=J;M
another ¤	bPHIGG?
anouk	N_NK>E:
anruf	?V_@BX6
ans	JZ@Z=SN
ans .	DLLaRV3
ans ⏎	KRTG=RR
anschlus	[WBFH[9
ansonsten	@?dDBa;
answer	HENI2Pb
answer within	TPZLHK>
ante	]TSQ"IJ
ante .	RFC;WA_
ante de	kMWO%F6
ante del	[LLT"NL
anteil	W6OD^A/
anterior	VMP>WP1
anterior .	a@QDPJ=
anticipación	ONcH;I6
anticipación .	QWSKFJ?
anticipación a	?GgONOF
anticipo	WLdI5I@
antrag	:J=]D8_
antrag auf	9d:VXC1
anual	aJb:??9
anual ¤	AYZFSE:
anualidad	7IcMEMT
anulada	2<>=tC4
anulado	>F<EiGF
anwesend	<<BG?Bg
any	8LB9XmM
any branch	pKFB:=5
any day	:=MdTC@
any more	?JG<^=]
any of	;SLYWYE
any other	E=<NK__
any post	b^EB4HB
any time	FFK.NZY
anybody	Cq<S2<N
anyone	O:?N@hL
anyone who	L2LR=_S
anyth	II=OU?]
anyth .	,0FD[Bn
anyth and	E8@a=N^
anyway	HaRIAN?
anzahlung	z03Q*1+
ao	ABUb=KJ
aoife	PN^SID;
août	K[MUP=2
aparte	W?RGUIC
apartment	?TWCOTK
apartment ⏎	LJ]E?FQ
apellido	RaCD<EI
aperti	RSBM?_A
apk	9Z;F5Ia
apologi	4EK^SH[
apotheke	BF=a:Z>
app	[M[JGI=
app .	NOa^:M@
appareil	?]OKCHT
appartement	bH65Y:7
appeal	<I:"lLY
appeal .	LSH?H[N
appear	W)D5XS[
appear on	^7Q<^B3
appel	hDR@FH;
appel de	lJBA>I=
appli	F_UBS].
appli .	UO82AaH
appli after	AeKFEI@
appli for	[CK]@BP
appli to	aLK?H]9
applianc	@JDT3WZ
applianc ⏎	:GGD;Za
appliance	6e>>ZF6
applicable	YXJMML@
applicant	+;DZ4Kp
applicant :	4<Fa1=h
application	GU>L,Jf
application for	j>J1CEG
apply	FWPL5^J
apply .	-8bXLaB
apply for	Q^VV.39
apply from	P>CBNaV
appoint	8=VIJFg
appoint my	:@KIJGh
appointment	:4E2#U}
appointment .	C?KGEFe
appointment is	FFGJEHe
appointment on	@<MH:Ig
appointment ⏎	HCILHKb
approach	LaHKHLF
approv	6;CvFSG
approv .	A7DUA[c
approv on	URIV?HK
approv ¤	7@Kk;C<
approv ⏎	7IFjR8<
approval	G]DRNX:
appuntamento	HMNG<K]
apr	N@:IMQa
apr .	5KHYOBa
apr jun	hBGBFH9
apr ¤	ZHIXFD>
apr ⏎	S^@5PGG
apre	=TaL@J=
apreciada	M>TY;LW
apremio	aHHKHNI
april	JLRM?6e
april .	0VaQK9V
april :	*CG9rFb
april ;	b:HEDYG
april and	<:R/kZJ
april at	@=XJMMa
april en	OOQLZM9
april if	9FXJEPa
april in	;6XEK[W
april to	9ABU:Ug
april und	>SaKJMF
april your	DJaS3CS
april ¤	X4LUG9S
april ⏎	:QXQ/7g
aprile	AZU<?TN
aprile .	=[SE2EP
aprile e	MK^MFM@
aprile ⏎	FNRBQ^;
aprobó	WD@EWJO
aprovechamo	E@aOXOM
aprovechamo para	E@aOXOM
aprè	aPRMLL3
aprè la	bISM?KC
aprè le	8gNPPB3
apt	JPS>UKT
aquarium	TGA:PHV
aquarium .	SII;DHW
aquí	aIS?4YJ
aquí .	^R?G=[;
arbeid	HX=D]?J
arbeit	OU:T:IY
arbeitsprei	:bN7O>R
arbeitsvertrag	?g:?BIF
arcade	?MM_KaA
arch	J@FIVLa
are	UWKA@HX
are .	IBVQO>Y
are a	DQ@<N^R
are at	:aJILZQ
are chang	BG]?;Ea
are clos	H]VU@G?
are due	X0CQ&3h
are entitl	9XKVCKZ
are free	5YMC>@^
are given	VAE@^CJ
are giving	5PDHWKW
are going	>SGIJc:
are hereby	c9JI?IP
are in	N6La^C?
are includ	CPFB^V<
are kept	UTODB<S
are no	6[98c9R
are not	IIUMa4J
are now	^>aECEG
are on	S)^7SEa
are over	FcD=Z=:
are paid	WSE=TAK
are payable	W<PR3>Q
are ready	TQJ8V:Z
are request	aMGINKE
are requir	RRCY9?R
are review	EHaOYN>
are send	:7Sc=WG
are sorry	9SJSZIG
are still	BLUK^Z0
are the	=8Ya@E]
are to	KFXh6E9
are up	Tj?LBJ8
are you	8WCG>e9
are your	YCY;KHT
are ¤	r@>3YM-
area	6GVU._^
aren't	O]>CX=D
arequipa de	<IZGXMP
arequipa ⏎	aUKL4EL
around	;IKDRGf
around .	YRPH?EQ
arrang	]T@4<AW
arrange	H^>AQCQ
arrangement	RF>BaT2
arrear	f.CaX="
arrear of	EAMNdIA
arrear ⏎	kKLBBMA
arrendamiento	AaQJRM;
arrendatario	?WULUM?
arrest	>=HGDbS
arriba	H[NH6UM
arriendo	IaVB9F3
arriv	7EMjT"R
arriv by	K@GR5Da
arriv on	8Q7ZX7M
arriva	=NWaLBF
arrival	C3DY05n
arrivata	S8OUYI5
arrive by	T7Ba7>A
arrive à	>aMCAEO
arrivera	BZRYDM>
arriverà	A<HZYKZ
arrivé	9;G_]HT
arrêt	T7_GBBY
arrêter	QIdU6B8
art	QNZ@CDO
art .	YNaFKJ8
article	]?TG?FR
artikel	H=TRAa@
artículo	>RYMRLD
as	X1EDg<[
as a	C=QQgHC
as agre	OW>VC=J
as alway	I+b]GCU
as at	A;E,0@s
as before	M%A7l:U
as ever	A=aLFF^
as it	S)PZM;Y
as long	BKV:W5]
as much	?aJHBFN
as normal	><DALIi
as of	PAW7aW>
as on	A<LE]LS
as per	aMV5U>B
as request	J1>;nE7
as soon	RGWE;YP
as the	^ONX<Y0
as they	A?CBBDi
as to	@]THFNP
as usual	R7@P=@g
as we	PXTS->O
as well	O4ac@X:
as you	F68ShMQ
as you've	LCAFcG=
as ⏎	iBI5,DT
asamblea	SCNG@K]
asbl	VGVY;M@
ascensor	^-L6V<V
asegurado	DQdGKF>
asegurado :	Q@XLTNG
aseguradora	Je=LKA9
ash	bDIB8PT
ashdown	<ZGQQAT
ashgrove	aDGO=@U
ashworth	?eJL>a6
ashworth ⏎	CgJQEJ>
aside	D4AQSUa
ask	^WPT?F9
ask for	rEQF'I>
ask the	QYDYBI:
ask us	I<RQS<[
asked	E4J;p(a
asked .	RQ@EZAG
asked for	K-<Db5c
asked to	RO]Be@&
asked us	TR57OCY
asked you	9HM?hMB
asking	2@];k9P
asking for	:MA@i?M
asks	Sc[M36B
asks for	Va]F:C=
assembly	D?WIMTZ
assenza	HJaNKNJ
assess	ZVFI?EO
assessment	e&AAQEX
assessment :	P9KGXHf
assessment statement	[MNH=LS
assessment year	@CMWMM[
assessment ⏎	a>GKIGH
assessor	B>J[AS_
asset	N@UIIL]
assicurata	GP=@JKc
assicurazione	[_IE6JB
assicurazioni	R^H8E@O
assicurazioni ⏎	=cAG?KZ
assistant	JUCZ@GN
assistenza	B^UNDQ4
association	T:ROWKI
association ⏎	VDQNX9F
assunta	aEGM<IX
assur	:X>VVFK
assur :	KGI[WK<
assur shorthold	@]GIHMM
assuranc	MUNOPX/
assuranc du	TMLGKX@
assurance	JIaLU=F
assureur	8bDKXJA
assuré	Da]DMF5
asunto	CTRLb@#
asunto :	@UTL_?%
así	6RSYd<'
así que	@a<Pf?3
at	PMBB:Wi
at %	d^9FAK:
at .	P8J7+Aq
at :	S=Q2B:o
at a	aaZI*M;
at all	NH=@aOO
at am	JF>33Bn
at any	ZU43FRU
at december	;SW9?Be
at home	LCO9<Oe
at it	XIKY=II
at least	S9jFINJ
at maturity	SHWZ>H=
at midnight	7aCPGa:
at mine	3VWBBEd
at no	R:T>;jB
at noon	TYP;NX;
at once	Q=A_TB4
at our	MaOQ+[8
at p	RCEG:YY
at pm	@DU-a6[
at present	1d@=Q@Z
at reception	aVKG:T5
at sharp	M@HGJB_
at this	=3=F]aU
at work	BnIZFB+
at your	KP6YG8[
at ¤	Z@r4FD<
at ⏎	=3F@FBr
atelier	Y[X81<H
atención a	J7YMWOW
atención al	P_PU9I8
atla	J:NWa3A
atm	9DDD@Ij
att	a6H9W=?
attach	bRIOI82
attach .	jEF6AB6
attend	M=7NHFg
attend .	@?IBPEc
attendiamo	fEKB;JI
attendiamo il	fEKB;JI
attendu	c?AANCV
attention	:Ka@9dH
attest	KQE>aCD
attestation	+jCM2<Q
attestation d'assurance	:aJFAEN
attestato	Ch=ECI8
attiva	L^N@GW4
attiva dal	LZVHCD?
attivazione	L??IPaK
attivo	Z:aFHJD
attorney	aL@8BWH
attract	b;C4N;M
attract a	aIIBXA>
au	MJJO?VY
au .	[7LTDRQ
au avril	YA:IWWL
au comptoir	h>UG9IA
au delà	jb:A6>5
au dos	YRVH>GN
au décembre	TP<Y<?S
au er	O9aJAYR
au février	F<J4:eY
au guichet	^SVHGJ=
au janvier	dJTB?P?
au lieu	6UERMaO
au mars	F3Y6[?Z
au moin	TOaJCK?
au même	?;QGYJY
au plus	WNXR1IE
au soir	JaGMHND
au titre	;WLFaIC
au trésor	aKJJJMJ
au ⏎	FU?NE>^
aubin	bDEDEIS
auch	bJPBG@L
auch .	8E>Y<Ke
auch im	F:iD?J=
auction	RNOU:XA
auction on	Q<HZ:EV
aucun	KV=E_O<
aucune	?FB^^HS
aucune démarche	IB<aPBX
auf	HGIkIZ2
auf .	;PR?_AQ
auf antrag	L?aFKNY
auf das	c:N^(D5
auf dem	cJBOG6F
auf der	KYMEaL8
auf einen	=KLDZZC
auf einmal	jGHF=ND
auf ihr	/V<q4BD
auf ihre	^WLR?E6
auf ihrem	;>?h=X?
auf sie	Z9Q@D_;
auf unbestimmte	W@ZMPMD
auf unserem	nG:@9HH
auf wunsch	BW@CGUY
auf ¤	KQcF=J5
auf ⏎	M:A_KEH
aufenthaltserlaubni	?m<IGI8
aufhören	OTVI8GO
auftrag	a=F4OSP
aug	?UM8@7^
auguri	7OVIVMY
august	;CK>U*t
august .	2>QOZ5g
august :	VJN=]E;
august and	OQ<VWCK
august at	3Xa@aIT
august or	aAaK@J=
august ⏎	CC<<A;r
augustu	P5[^:E:
augustu ¤	M@H^>FC
aula	>:C=MCg
aunt	2QUZ38[
auntie	VaI7J8E
auparavant votre	HChOIMA
auprè	UHWMUM>
auprè de	THWMUM>
aura	OCZ@S7U
aura lieu	W=SDX:S
aurora	A?L=:_^
aus	?^HXPOB
aus .	9f:[==S
aus :	>DJh>IE
aus dem	N5f?RGH
aus den	WZLKAN@
aus der	PES9Z@M
aus und	AMZG]L:
ausgabe	;Yc9QD9
ausgeführt	aLPHCIN
ausgeglichen	XH9<^FE
ausgenommen	KbG?;N=
ausgestellt	5j;466K
ausgestellt ⏎	FcHIHD=
ausgleich	fEHBCJ9
aushang	H[8A?=W
auslagen	cKIHAKL
ausländerbehörde	?l=IGJ8
ausländerbehörde ⏎	BhAKHJ=
australia	6QOV?WN
australia day	@;REFaR
austritt	5JbBPCZ
auswei	KTX:0@T
auszahlung	"-1~%O)
auszahlung ⏎	;@EeBB?
auszug	NOLO9L[
auszug aus	X_HJ@M?
author	7ALdAN]
authoris	=[QCUFN
authority	Eh=RF?J
authority of	I@FWAK_
auto	LIT2c6M
auto debit	8DLJiJD
auto loan	e?E8MEK
auto renew	LROAS6J
auto renewal	:7eDa;0
auto ⏎	E[<8BEa
autohau	Ll7.I8<
autolinee	UaAA;?<
automatic	6SQ<[MM
automatic renewal	>]:H8Ga
automatically	G;mPN=D
automatically .	ET^<I@M
automatically for	A=dNJNG
automatically on	G>[D^G0
automatico	,3oZ^A.
automatico .	:W[K_M>
automatique	K6YBdH=
automatiquement	F=I[7Fb
automatisch	aM[7,W5
automatische	AXF<aAM
automatische incasso	G5H>eCR
automática	6EiHJCF
automática .	>NaKBJS
automática por	?<mOJNH
automáticamente	XJNKWM?
automáticamente por	Y;RKWMA
automático	<:bDcH<
autopay	2O1%v*V
autopay schedul	.FLBs7>
autr	P;OFZTI
autre	gUKI:I4
autre avis	gCHLDM?
autumn	ELT]Q:J
aux	9DPFJMh
aux même	?8XHCKa
außer	;3JA;Dn
av	dQ7R;AR
av .	eV<A1FV
available	X]A3aF3
avant	NIS?3Xa
avant .	?^>C_BQ
avant cette	T^KMEM>
avant l'échéance	T:aNILA
avant la	K:lK>J@
avant le	SHNC%Wb
avanti	RGhH0I6
ave	KWEJ:Aa
avec la	RU6FVZ=
avec le	aaBF7EI
avec nos	4Y^IBJE
avec nous	@BZLaJ?
avec un	VRaJ?C7
avec une	@JYGWHU
avenue	@BK@NQa
average	7USU5=a
avere	BPW>OHU
avesse	XE>LZNK
avez	NEVJ_G=
avez jusqu'au	aDM?@@Z
aviez	;CGVbJA
avis	c4NB-<f
avis aux	9P?GGEg
avis d'échéance	gMT;3F:
avis de	a:QRJIK
avisa	SRBW=KX
avisando	U<aLGNC
avisando con	U<aLGNC
aviso	[%N7RMb
aviso a	@B@JCFf
aviso de	^<WEPEF
avoid	P?c0=d1
avoid a	M;=IUa<
avoir	;MGbSA9
avon	<N>QO?a
avon bien	9X;KRIS
avril	IN[Q3GU
avril ⏎	aK_:,TH
avrà	UOQFRJ@
avviene	;ZPK_ME
avvisare	:QaLFJB
avvisi	HR;@<?d
avvisiamo	W?LHCMY
avviso	dMD4B>Q
avviso del	aPNE;E?
avviso di	W?IFRJG
avíseno	80iCCBR
award	"V=yAHE
award you	2>LcX@I
award ⏎	<CMcDLM
away	NF;6O[^
away .	TZ2PCEQ
away from	QAH<]VR
away on	ZdED6>C
axs	_WML>JI
ayuda	B;M[;@Y
ayuntamiento	XY?X>=C
ayuntamiento de	XZ?X>=B
az	UY=IOB>
az .	KVCBZG>
az sint	ZHFV>MI
azienda	d;DA8AX
azul	P6_BLIU
aïssatou	QTNV=KE
año	JBcQCHE
año .	JObXGE%
año más	JLbKDL9
año salvo	PABJTLb
año y	RVSM@MI
año ⏎	V8WCVIB
años	=[MFLZO
años de	URDJRW?
años ⏎	7VSDI]L
b	O_=<>Ca
b :	PHH544b
b b	:_RB[W3
b c	Xf@GBG6
b f	<KI>aIY
b is	YPD[BF8
b v	9RRZKJT
b ¤	b<MW9@=
b ⏎	SV=GF:]
baby	FNFZ(E_
baby is	P@C>@<b
bacheca	>WO@9>]
bachelor	FCNLLMc
back	5I=dLPa
back !	GX;;]QA
back .	Q^CPJJ?
back :	=5?=^^X
back and	;NEJTRa
back at	@YOaW;5
back by	ZMUQ,NG
back for	Na5O9JN
back from	7[MBD[D
back in	SSGEQ6T
back into	UVFW@CA
back of	Y7FV=<e
back on	F<Tc<LY
back or	QRW@HJN
back the	Da5h467
back to	DU;~*+@
back with	SKEU>=W
back ¤	i<EIM<5
backup	JAbHUBS
bacs	ACGd>KN
bad	=OLFN^R
badge	1jCIZI:
badge .	EfDC?Z3
bag	-YGYV_3
baggage	=<GW=Ta
bagno	FSP;3_O
bags	K=6O'Va
bahnhofstrasse	BBRIaNE
bail	@gW7(:E
bail en	DaNMIK=
bailiff	YWIF=Z;
bailleur	;gEEAF;
baja	E1c8_AG
baja .	KOIFaB=
baja ⏎	YBRL7L^
bajo	A4PWaIK
bakery	NUHZ:Y>
bakfiet	ObFC?D=
bakker	UIBHM?Y
bakker ⏎	F>HTUG_
bal	Rd@H2?A
balanc	fCJ74SN
balanc payment	^ON<<KT
balance	KP@0e<V
balance .	5OEHd4V
balance :	6aD3v8'
balance at	RZQ>8A[
balance brought	KFLaRK=
balance by	dFLBMI>
balance due	iEL69FU
balance forward	6AXBTCa
balance in	R<HFLI]
balance is	b5COUC,
balance nil	9GOElN>
balance of	fOJ>?O3
balance on	AIF/R>e
balance owing	eNKKIN@
balance ¤	T4CMIE_
balance ⏎	P7F(=Ds
balcony	a?IH;aA
bald	JXNBYJ?
balie	YaB>1CQ
balie .	YZRCBJ>
ball	^:ME5Ac
ballarat	CGR=J_R
ballot	?0D93>s
banca	E3GQWWW
bancaire	;_E[QE9
bancaria	I9[>]D<
bancario	gMMM:ON
banco	XQJFD@V
banco el	LbY79HL
banco nos	]D6C]NF
bancomat	7@L@oGI
bancontact	BTVQ_C:
band	VE<?XNL
bank	N>6eSNM
bank .	JS:aY99
bank :	K[FUP=4
bank account	"5YkiA-
bank by	D>Fk<P=
bank can	KHMaAJC
bank detail	R@BeHW/
bank holiday	>OUb:DI
bank ltd	>CMOVJZ
bank on	o-G@QA.
bank sent	kABA;HD
bank terrace	[WJA=Y9
bank transfer	X<B]IR.
bank will	_<D83b7
bank ⏎	-bEMAY[
banksia	LBHK^B=
bankverbindung	CC=IdFC
banque	KN?OTCW
baobab	]KDIS>9
bar	IVF@l@8
bar .	R:JH=A]
bar erhalten	2?K8qF>
bar ⏎	IWWDZ:E
barca	P^PE:D4
bari	L;ZZ?AT
bari ⏎	R>[[CEB
barn	YV=.Ga1
barn ⏎	O@LDXX>
barra	S>Pa=IB
barrier	E]GCY>L
barrière	C^TJGH>
bas	S[SKIB7
base	[:N[&II
base ⏎	V:Na@G9
based	[=W<?I^
basi	PET@RVI
basic	2SNu"8J
basic pay	CHNbCKE
basin	D]D@^JI
basisschool	_@@;6Da
basisschool de	_@@;6Da
basta	XXZ97Q.
basta una	OTRG<Y=
bastano	>TLG?[M
bastien	Jc<KVG=
basura	d=CDPH@
batch	X7B[=UZ
bateau	MXQMTN?
batteri	Ta@G<?J
battery	TNQ;=VT
bay	FPS9W5U
bay ⏎	>F^GOHV
baz	_?K>NU;
be	TY:ZIEM
be a	JaDD:=S
be able	Va>B7S<
be added	MDJbCKD
be at	B9Q[;9e
be auto	?OTK_L?
be back	M1>WT8a
be bill	UaY4:@P
be cancell	wQ-1%D>
be carri	AWD?CD[
be charg	CRc)c7?
be claim	ETG<hL<
be clear	jDLA=HA
be clos	B?VFPDd
be collect	M7RV[;M
be credit	B.DdF<U
be debit	/6K8wH9
be delet	9b?@;a<
be deliver	8IEM4Za
be disconnect	IaQ?]>6
be empty	4pCEAD5
be extend	AZaFHM;
be given	^XBM6P<
be grateful	o9G<@E=
be hand	_DFB5=a
be held	Y:S;CRT
be here	]@B>AE[
be in	T3S^E@P
be issu	M3R_SB<
be kept	RFM?ZCV
be levi	HCJEGJa
be lodg	p:@M:A7
be look	Pi@IJJ8
be made	JI>dX>/
be mail	S+;aY>U
be no	3EYX>>d
be oblig	hCL=GGD
be off	2IO?<6p
be offer	MdAFBAK
be on	<Q7NKVa
be out	2RB857i
be paid	g/Aw"E.
be pick	@7WYHHa
be post	@:SeY@4
be put	bW;T%Y1
be read	ZBS?QIR
be receiv	bCGGAW@
be refund	7-WeQBF
be releas	@5@caEM
be renew	6J_7Y7P
be replac	<JYFCFa
be return	8QP_LGM
be seen	:HC]LSR
be sent	]BN]B>@
be settl	fAJ>9Y>
be shut	<=LGFHj
be sold	VHVF>a<
be suspend	WGLC@]:
be switch	<Z?@SCU
be taken	@HQ"pAO
be test	L_LNNL@
be the	IUXD?KR
be there	66E]WAa
be used	&h63NHX
be with	P"^bH-Q
be your	Qf@ALC6
be ¤	@X@.WNa
be ⏎	FMQaJAE
bea	a9NVUA9
beach	_WJ:05R
beachten	J_YJEG:
beacon	9KJ>PAc
beagle	IiAH1HG
beagle mix	LbOKCJ=
bean	5QP3*Sc
beantragen	QZU<27D
beantragen .	Tc/C;<P
beantragen sie	EbCLGL<
bear	VGC48aO
beat	C5W=fU5
beatriz	]dB=ME7
because	HY[bOI'
because of	<NHf.[G
because the	a^BFQ=0
because you	66XUhDQ
because your	Jf@_2A2
beck	SaFD[F=
becom	=bWP9W;
become	LRGK>XS
bed	KPG]:VH
bedankt	:+F9S?n
bedankt voor	:6@=[Ed
bedarf	JcHJ=LA
bedd	;aIC]U5
bedenktijd	VW>IGZC
bedrag	W?;]V9?
bedrag :	:cN=FKZ
bedrag af	>9[I_KP
bedrag binnen	dMKM=NL
bedrag over	NJDa@IF
bedrag staat	8CDj<JA
bedrag uiterlijk	gFF?BLG
bedrag van	WCVGQM@
bedrag ¤	>5@Uh::
bedrag ⏎	O<HVVD@
bedragen	KWVV>NH
bedroom	===;Ed]
bee	H?ZGNCa
been	EY3FhRB
been a	6J?OYUO
been approv	aNCIH?H
been award	5AMnAF;
been cancell	7>aTaK@
been grant	>mJ[9K2
been in	a8CE_B6
been made	iAHDACQ
been offer	Q;LE>Ae
been on	[[PJEH;
been paid	dE@QL>A
been receiv	b>Z<7[0
been renew	PH4>VAd
been select	@GMBEe@
been taken	7BIa[EW
been told	FPE>[FT
been withdrawn	;AMXeI3
beenden	a:XK>I@
beendet	=E@>kF9
bees	VHMZ:EN
before	bQI=8g<
before .	Q#EOdJa
before and	<9ABbc7
before april	D;;2V;o
before dec	PJLX?TE
before december	Ra?;BQA
before departure	<DM>iF?
before february	T/MI=p8
before i	nSA=14;
before it	AYXBUV*
before january	KC^J2]L
before june	GaVG=C;
before march	TTQ@+]>
before midnight	CMKAQc<
before or	ONB@EUT
before september	>@jYBI7
before th	Q>_JCKO
before that	:tF<R:"
before the	aIW6>TM
before then	]n"-95O
before to	XAE=;RY
before we	P:T^MP,
before you	d4NBS/S
before your	;R^SaC.
before ⏎	]WA?2VA
beforehand	@_^8U3G
beforehand .	=H[=aAR
befristet	7k:A@EM
began	A_K8S;S
began on	9NPHA@b
begin	VG1LHMY
begin .	Y7>]XBA
begin :	N[F=9HR
begin february	f=X@==A
begin march	VVIY>A>
begin on	4@5R0ah
beginn	PUE=D/[
beginn :	X;<N:@c
beginn balance	9DJ?>Lj
beginn uhr	AdWIEF4
beginn ⏎	:dYBYG:
beginner	JU?POPK
beginnt am	@^?BCXW
begint	bJNF<HI
begleichen	z=J4/?6
begleichen .	aIX?CKI
beglichen	9V:OdI5
beglichen .	<S>CcL;
begonnen	<9aFMJX
begun	-MFZd?6
behalten	7_OR6ER
behalve	H<YKZKM
behandlung	U<=9ZFN
behind	eK:>ASI
behind .	e9FALI>
behind the	:=<NR_[
bei	aGIKJDL
bei .	RPbK5DK
bei der	BIDbVDJ
bei mir	X_9K7HP
bei uns	WUJKV?;
bei zahlung	gFJF@GH
bei zahlungsverzug	dJ?NGOM
beiliegendem	kG?IAME
beim	SaK1@DO
being	WWPY;9G
being a	a5ZEV@A
beitrag	_CT'W<F
beitrag für	bR?JOJA
beitrag von	nADE:FB
beitrag ¤	IVU9ZC@
beitragsnummer	eAH:UD8
beitragsnummer ⏎	eAH:UD8
beitragsrechnung	]>;=VHA
beitragsservice	eAH:UD8
beiträge	^JP7^I0
bekannt	IWBWXK@
bekannten	aNMKBNM
bekannten konto	aNMKBNM
bekommen	3PIj3:T
bel ons	O];RNX9
belastingdienst	aCLT8LF
belastingen	ZFQ@RFG
belastingkantoor	O=Ca8C@
belastingkantoor oost	M@H^>FC
beleg	K1D1_Gd
belege	bECNPK<
believe	P]MWDH3
believe it's	EaKMMK<
belkacem	Bb;H?GR
bell	IY=OI4a
bell fête	]XJNCN?
bell ⏎	GVG?XLR
belle	;EUWYNE
bellerive	Fe>FPH>
belong	WXKKKF>
belong to	VYKKLG>
below	M;XGO^O
below .	UMQ6Da9
belt	INVV@EN
ben	S2VaI<O
benali	aCMI8=Z
benali ⏎	]TRBCI>
bene	I]WW8G1
beneficiario	RM;FTMa
beneficiary	>HHa@E[
benefit	<J/jE,X
benefit statement	BCLMEKb
benefit was	_FNT9M7
benefit ¤	4:Dn:@S
benefit ⏎	P;DZ0Ga
benhaddou	LaBECCE
bent	P/8L]U[
bent u	J9JAaF[
berechnen	iM82=AQ
berechnen .	_S>6>DT
berechnet	DEFU;Od
berechnet .	DEFU;Od
bereit	J=DNY[J
bergen	>CZE?M^
bergsig	gL>:68M
bernasconi	aSL?LE6
bernasconi ⏎	UKRFVK<
bernd	H]aH?H>
beroep	fHMI<NF
berth	RKa5T4D
berth licence	US]G;ED
bescheid	^?KfD:%
bescheid über	LCFe?E;
beschlossen	j=EN5?2
besluit	B_<CXHM
beso	Y6H@WCT
besoin	XF^Q9AD
besoin de	Y<^VAF9
besprochen	XFMV:GD
best	BQ>aJ=V
best wish	5VEYGF]
beste	;UJM[CT
beste bewoner	<<@??a^
beste klant	M>[FXK?
beste meneer	@d:O>?_
beste mevrouw	BZOVK>J
beste ouder	U<ZE;IU
beste wensen	;XVKFKO
besteht	JVUJRM=
besteld	;5Il2:E
bestellen	G3U;Fd<
bestellt	H+Zq,:2
bestellt ⏎	<@Eh;B9
bestellung	8?=bAD_
besten	M=O?cF5
besten dank	HCVDaG;
bestuur	U6aACHN
bestätigen	8B47lCU
betaal	nHU:;@6
betaal je	KO[GQF=
betaald	ZR3n0-6
betaald .	aL5MADO
betaald op	IN>f<>9
betaaldatum	U=@aJ>=
betaalde	5VF]ZFB
betaalt	SS=*WBa
betaalt u	aO4:DGg
betaaltermijn	kFJD=BH
betaalwijze	3FJHjIK
betaalwijze automatische	4HKJhIM
betal	WKQOVA+
betal :	N@K_DLD
betal uit	eJCLFOI
betal ⏎	dFJIFKF
betala	iCG4:@B
betalen	i%?'aE=
betalen .	V:HD]FN
betalen :	TGC:[JB
betalen ?	eKHJAKL
betalen binnen	H?ZMHMa
betalen voor	:=H:l@E
betalen vóór	r@EA0?B
betalen ¤	^LM7NBD
beth	aSD:99V
betrag	V<?>kC2
betrag bis	jEFM5H<
betrag eur	[@G?LGT
betrag von	SCFDa@@
betrag wird	/=ONlG;
betrag zu	hKIF=KG
betrag ¤	.E@:oZD
betrag ⏎	Z@DLKIQ
betreff	?OP9b=E
betreff :	?OP9b=E
betreft	F?P?_@S
betreft :	@9R@a@U
betrieb	BKGW-2a
betriebskostenabrechnung	>>ObXI9
betrifft	F;RSaJ;
beträge	OC@LaLC
beträgt	^E=XYB&
beträgt ¤	GV@]RI>
better	O]PHF2N
between	7;GV#Sv
between am	<@S==Ak
between and	F"XTD8k
between february	4I:?=Qd
between january	:8I>>Zc
between march	F@JZB[H
between november	?QXbBH=
beur	;EVd@HC
beurt	=@M?B>a
bev	M=K;N>a
bewaar	7TLQ^HZ
bewohnerparkauswei	AgCGFC:
bewoner	>P77F_Z
bewoner van	J8:EVYa
bewoner ⏎	AZLE?EU
beyond	K|F/18&
beyond the	WgF=DH8
bezahlen	b@J.KZ5
bezahlen .	hKLE>K@
bezahlt	QRJ[M>A
bezahlt .	CVKV6I[
bezahlt am	VUH5SG5
bezahlt mit	7CLbUHB
bezahlt ⏎	Z^F83IT
bezirksschornsteinfeger	aGEG6Ga
bezorg	ENW^@E:
bezorgd .	bNKMENK
bezwaar	L=MMVIV
bezwaar maken	WAA@QJZ
beëindigd	aH@DSJG
beëindigd .	[H@EWKG
bianca	EWT=TFL
biblioteca	A<,TF7p
biblioteca civica	M<BRKHa
bibliotheek	=VF@P4a
bibliothèque	GZ?FAOW
bici	ZH<EUKT
bicycle	7MB_>DX
bien	CAJWe7L
bien reçu	8X:SVIJ
bien vouloir	mC@I5JB
bientôt	DUU=TTB
bientôt ⏎	G8QIUVW
big	E[=HOVE
bij	ZL;ABKe
bij .	]SP@CKM
bij de	]^<9S:H
bij een	cTDKFMB
bij laattijdige	ZGWJ=NJ
bij ons	UOF@BU[
bij te	f;==/XW
bij u	aSCF8I[
bijdrage	_TML3<L
bijlage	OVXNCN@
bijna	3][D?EF
bijna op	B]NJHJ?
bike	5]+IdJL
bilbao	CRR=aAB
bill	Q=IF_EK
bill :	Ga<RR=M
bill date	j<<)HCI
bill for	jBD<MR-
bill is	O8C/YDa
bill no	E=G=iKJ
bill number	kHKF6LI
bill of	73BW]UQ
bill period	fHN>4MN
bill to	O/R*ULW
bill you	9^Y>UC?
bill ¤	P=XLDG]
bill ⏎	<0Oj.9o
billet	SF@SN;V
bin	CA:@a:d
bin .	9YAZ^M>
binnen	aHKNLMC
binnen dagen	[LNJLS9
binnen de	V=RHYLD
binnen drie	E:bYRJC
binnen eine	aJRCAGF
binnen tagen	^PNALT7
binnen twee	FWVWBM>
binnen weken	aGHY?LF
binnen zes	@>YD]LU
binnen zijn	V>PMGZC
binnen zwei	]CVUBD<
bins	a9I8N;Z
biology	?DOHILf
birch	SFMBG]9
birchmount	UCH;]GR
bird	8+PM@mM
birth	ETI?7Hc
birth :	<SKDDG[
birth certificate	a:LHAJZ
birthday	MaP12NN
bis	JUX>5XM
bis .	FLLH4S_
bis :	3nIXG5:
bis beantragen	OR[A@<4
bis bei	Y7T=TG8
bis dahin	hQ@>UF+
bis einschließlich	LTcV:D8
bis ende	gEM>OB>
bis freitag	e/ZJABD
bis längsten	iKCCCMH
bis uhr	;JO7LT_
bis und	LQbMGL9
bis zeit	a@@>8Ia
bis zu	9;I@Bj:
bis zum	QA[?:ZQ
bis ⏎	-hS2TKU
biscuit	@^N,VKL
biscuit .	G;JJDY^
biscuit beagle	RaNKAK=
biscuit's	HFNDe@:
bise	aJU=7?P
bise ⏎	a<RA?EW
bisher	L2OYLET
bisogno	WXQI6L=
bist	7[WE[H6
bit	AXNST6K
bit of	>aP[LJ:
bite	q>I?4C<
bits	UXUFGP6
bitte	PV@,=Il
bitte an	?bMTAM<
bitte bis	hKN">7Q
bitte den	<fHI?MJ
bitte die	O=]GDMX
bitte geben	VEHJ?M]
bitte nicht	7=J;rG9
bitte schriftlich	E8_TIKP
bitte sorgen	XCB@>Ja
bitte vorher	[YHGEM?
bitte zahlen	O?E-/a^
bitte überweisen	s7<0SA0
bitten	a1?)Q>Y
bitten sie	oBG6;I<
bitten um	M7B8QB_
bizum	e09WO>9
bj	FbE;S8:
black	KHL=C8f
blad	YOJH>IZ
blanca	?8BdN@O
blanket	@RLU_H:
blatt	<aG@8H[
blazer	TBJV9a@
bleiben	7SGRB6a
bleiben sie	CZNTOC@
bleibt	R%fMB?Y
bleibt bis	KAUB<G^
bleibt die	E<PCYHW
bles	H4F0aa5
bles you	L8J6Z^@
bless	7DE=ReO
blick	=QPMaMH
blick ⏎	@VMNXOI
blijft	N-b6HQ[
blijft betal	gJBLENH
blijft het	]=[MGHE
blijven	9iJ7M8N
blk	DK^AaC@
block	aGJ7XRK
blok	@RTHTEU
blood	<MB818r
blood pressure	USLH<JX
blood test	C:JHJLf
bloqué	B;]NLMZ
blowout	=BF@Bh>
blue	NPIOH<W
blue badge	;RA=TD_
bluff	AWIF>[P
board	JE7MKTY
board meet	aKOJDNL
board of	PVN4-6Z
board ⏎	=AAY7@b
boat	_T56[U+
bocciofila	Sd:G:FE
bodega	=VWD=a:
body	_AF9ZS?
body corporate	dCI@VC7
boek	J@==UDd
boete	U^>;R?5
bogotá	VQLW8DW
bogotá d	:RNY?LY
boiler	?cF5J>V
boiler service	BkG<WJ.
boiler ⏎	^FFI;RQ
bois	W@:VPT:
boleta	VJG?X@:
bolletta	W1AHXA?
bolletta n	UA?AaGE
bollettino	s*Q?>BL
bollettino allegato	s=<F5DE
bollo	b[UD1F9
bollo ¤	lIIH5HK
bologna	7XQC@G]
bon	:OEPV_D
bon de	DUBb.T9
bon pour	HBFIDbB
bon ⏎	@<B1iK=
bond	ARDf;NJ
bond matur	:Y[XDG:
bonificación	XSVF;JF
bonifico	^1EYE7L
bonifico entro	^JBW8HJ
bonifico ⏎	]BIW:FA
bonjour	>bF_C1S
bonjour inès	JRCZTE@
bonjour m	Q^<U:AQ
bonjour madame	I[;W;DS
bonjour mme	O:GR<S]
bonjour monsieur	8RaS2Aa
bonjour ⏎	;PNEYCY
bonne	K<RR0Ne
bonne année	V<ON8>_
bono	=e4M><A
bonu	G1DgNU[
book	FI)4[_Y
book .	aH<<<;e
book :	b?JBDDJ
book a	5TJDBhA
book before	4=AE@jT
book by	'T?6>v+
book for	VJ?VN(U
book on	jZ>N2:8
book the	SU=I:[H
book with	D6VG@Pg
book ⏎	AMBHW2a
booking	Gb@D@[8
bookkeep	aTH<NID
booster	O1X8GU]
boot	QWCP>ZN
booth	aNRECR9
borgo	?QTSPEU
born	@>>]5Mh
born may	7>HET]X
born on	?<NIDNg
born ⏎	JHEa9Ea
borough	EPDR_=P
borough of	BZHB_@M
borrow	HP63cMM
borrower	Q6B5O>^
borrower :	O:F?^FO
boréal	Y[QF<LI
bos	5SJCiE;
bote	<RWD?IU
both	dK=S"=U
both keys	?fFKLLA
bottl	62[SYaI
bottle	8BDX>WY
bottom	?fYCR=,
bought	B~/"15K
boulangerie	9BRNQ[U
bounce	iU>B2?K
bourg	YCWM?LS
bout	<CSZTFT
bout de	H:SJWHW
bowl	F]E2PEQ
bowl club	TX?>O4M
box	4WaAI^M
box .	Pe<6Q92
box :	UIT3b@8
box is	6N[@aD4
box office	TEXU=Z@
box ⏎	U@_8PSF
boxe	1PG>[RU
boxe ⏎	HE=B]PP
boxing	]>HG:Z=
boy	^<I@Y@J
boîte	WRb=2?G
boîte à	P[UC=HB
bp	E4SEQGc
bpay	Y?J=XGB
brake	<SL:WC^
brake pads	BCN;aE[
bram	eJ9AW?8
bramble	VX>B7?U
branch .	P@XGSVH
branch ⏎	TCCKa1G
brand	K;^Y7EY
brandl	dU7<9HX
brandl ⏎	ZaCC?LR
brandt	eQBD5/[
brandt annika	QVKI@KV
brandt rawcliffe	UXUM39O
brandt ⏎	_^=JF;B
bras	=CKDBGi
brauchen	6AdSTPN
brauchen nicht	9NTO]KI
brauchen sie	;>]U>H[
brauchen wir	SJZF;JP
braucht	TeEKDK5
bravo	MXM]4CL
breach	NG=YHLa
break	PBaHVO8
break the	B5hMMM=
breakdown	?fKWME/
breakdown cover	GaDIYI9
breakfast	NP4MQ6Y
breda	aAaGAJ;
bremen	CBFa9:_
bremsbeläge	OGLEZJ@
brenda	XGXV@KA
brendan	aAH?RHH
brendan's	HEK@XIY
brest	WeJH5L;
brest le	adCH6L;
brian	RYOMPJ8
bridge	T:?;VC^
bridge street	^:GHCSN
bridge ⏎	X>IBZAR
bridget	GXFTP=P
brief	BQOFdCK
brief .	B7QIUKa
brief of	AAfOMNL
brief van	H@aLUNE
briefje	E>[F=G]
bright	N<HMLEd
brightwater	EaGD<FW
brightwell	aX[::ME
brigid's	;aHDBDY
bring	X@:OJI[
bring a	I?G[FE[
bring glov	@STLGUQ
bring it	OGJ[K8R
bring the	d>NJ,UP
bring this	IDB=.fT
bring your	bR73HOK
bring ¤	J?LACDa
bringen	X[<DSLJ
bristol	>RGBO[Y
broadband	<Rc:ZHF
broadband ⏎	AXZ@R;R
broken	G6N^=]L
broker	aU42ESG
broker ⏎	QaA@QB8
bronwen	<CKaEF_
bronwyn	B]BFJ@Z
brother	d,</WDS
brought	J=NN@Va
brought forward	Q<CYGBU
brown	S^Q<5?O
brown bin	aWR<9?N
brut	/RSk:H9
bruto	.FBu4@2
brutto	R44hH66
bs	K]L@?FV
btw	]@UGQ67
btw %	e:H;M6@
buche	X1QYJ>H
buche cm	R=CZ;AM
buchen	O%Y)j2B
buchen wir	G+a9b?N
buchung	]=B:4Ea
budget	L>CKaFN
buena	aBaT<J;
buena tard	Z=UWAL@
build	7gHLK.Q
build society	1^ITV3O
builder	9DAC?@l
building	<WTWUF3
buiten	LGM?FV[
bukit	9PGG^G^
bulletin	HG<dF?W
bulletin de	BCRi>H9
bundle	:EUEa@a
buon	O5FV_EK
buon anno	P8FXWHR
buona lettura	>MOEFJ]
buongiorno	UKO?RDN
buongiorno sig	T:aGTJA
buono	1mY?7;J
bureau	EJ@O_2X
buren	R43a=C_
burgo	<LQIWIW
burial	oW:+O;/
burn	EN>:Y]J
burofax	P=^LAMW
burofax con	[?^MEOB
bursar	aDaPCA7
bursar's	GMGU_F4
bursar's office	GMGU_F4
bursary	-QNtT?1
bursary of	8YHgDJ>
burst	7;A_?Ed
bus	YWM(B;[
bus .	ILYC;FT
buse	D37784u
busines	VGaa)VH
busines days	i5^FDM9
busines on	Z8FWAHK
busta	[==a7G;
busy	ReCB:D<
but	pW;B#<U
but i	fVDD:HW
but not	^RFH<KM
but only	@WELHAU
but the	iRH63>J
but you	_YBB.CX
but your	J]JBXI=
button	gAD?:?T
buy	<Y5M3t1
buy now	U>GCA_>
buy the	T[TLEP9
buyer	,9CDTda
buying	?hO==U7
bv	VX?U@W3
bv ⏎	Za>R7F?
by	_=La<PP
by .	m46a-5O
by :	_YKBH8=
by a	<CeULOL
by am	79F;P]_
by and	O6QUURA
by apr	NAMD=Hd
by april	ia8J"IF
by august	D*_cN<J
by bank	M@F]JU7
by card	?-?Eg0]
by check	UKMATK>
by cheque	O_<Z,CL
by close	cOCR;@4
by dec	j(@c1%F
by december	@77i4U]
by direct	"]Q6y=B
by email	L<V^XL:
by feb	]IGMA[2
by february	g"RF"am
by fri	d6S<88S
by friday	^6JB:HZ
by giving	L_KIHK8
by instalment	aLNBOLG
by itself	NDL:X;^
by jan	h8ESCS4
by january	f"ZNAVG
by july	@a;]7?M
by june	OKV]+5T
by law	<T<;?Ce
by mail	ReEHGJ9
by mar	ONWF9HX
by march	TL_I"RV
by may	bd@G"I;
by midnight	aANCDa;
by monday	gTUBGA5
by noon	?LA9?aY
by notice	H<cOOLF
by nov	A>CZ;ZT
by november	OdQ</2N
by october	T?GT:?Y
by or	sMF>.?;
by paying	o;EC>C>
by phone	b?RJ59V
by please	iHLI=D>
by pm	TLP7Y=Q
by post	UJS:::Z
by sat	kEFEE=>
by st	A;FA]Da
by sunday	_EL@BML
by th	aDOT0SE
by that	XVW93BO
by the	_8REF?Y
by then	jkM&#6+
by thursday	a7_D=GH
by to	jHMD:@<
by transfer	@DHX:Wa
by tuesday	I@]RIJN
by upi	DAHEcH=
by us	;aROWCK
by visa	:?L@jE9
by wednesday	d=TCH?K
by you	h]C&C7F
by your	@>GUl@B
by ¤	QNUd9D.
by ⏎	a79XWC5
bât	P@WJJNX
bât .	P@WJJNX
bénéficiaire	>BEd?]<
büro	aRR=;BD
c	FQCHM>c
c .	P]OI=>S
c a	H=XM>ZY
c goes	SII;DHW
c o	Z=TDOJP
c reihe	@R=DaLP
c ⏎	BXEY7._
c'est	VRJ6NIS
c'est le	][=CRGA
c'est ¤	UUHDVI@
c'è	CJT=XBW
ca	3O6aXQQ
ca .	;KAAA]^
ca ⏎	NaFECDC
cabane	MBOE=aJ
cabin	W>L><VV
cabinet	]4ICMBV
cable	BXH9aAI
cactu	^FPa6F8
cad	^QUJ<EA
cada	HDEaAA_
cada año	FF@NINd
cada tres	@QWMYOJ
cadeau	8pF0LP*
caduca	?t.70V<
caduca :	>eCE@FA
caduca el	Il6<8[*
caducidad	:lAB9E:
caffè	T/H?[TW
café	4KWV8ZL
caisse	<PLdIFI
caisse d'allocation	M@DW;CY
caisse de	9BHm;E<
caja	ASPbN><
caja de	W8DaTL;
cake	GBPLJ7a
cake .	e<E=VP5
cake ⏎	FQFYD7Z
caldaia	H]O=HLI
calder	4QFDE[b
caldera	5F_WaC<
calendar	KFUI:2e
calendar month	[RT?EK8
calendar year	YIOP?JN
calendario	b1QU:HM
calendrier	?GBV[SG
call	KX<74aa
call .	AGBeN:Q
call for	aQ>BU@J
call in	c@W=@U=
call me	8hA>@a7
call on	ZAN2=Db
call or	LX[JKK<
call out	o@G?G62
call the	D=[7b?P
call to	NHIPX>S
call us	NZ:4"4m
calle	<I>RCQm
calle olmo	<U?XJAd
calloway	MeD78AT
calloway county	AdF?EGT
callum	RIL)Q5h
callum ⏎	XVJ7A?^
calma	AYZIAN>
calor	9YODU?Y
cambia	KPGaO@J
cambia .	;?YVUIR
cambiato	@7eYVM;
cambio	KCM2h;G
cambio de	ZJH9Y@@
came	NP@i_""
came back	a7>[:<7
came in	D9J,w=7
came to	cKIN??L
came up	9WKcDB@
camera	V.B4E[a
cami	S6GYZ8?
camp	dKN1DGQ
camp ⏎	a@HESPC
camper	aIQH@MV
campo	j@MFEE7
can apply	ZfFGFJ<
can ask	YQGKZH6
can be	9a6T?]H
can change	:16DRCm
can come	H;>ZGC_
can do	Ec<B:]E
can get	3JJ9[@a
can give	O<Y@?R[
can go	CX0bWXE
can have	LB:]BQW
can i	b<[HBDC
can keep	^H=<d@3
can leave	@AqGVA+
can only	RU?@?RO
can pay	a;G:87a
can still	=QdA/VM
can stop	PA]<ZW.
can take	GAIX3<e
can you	[NCA(MV
can't	S~7@"EJ
can't be	LuGM%26
can't carry	V^DFDF=
can't come	LAGCEFg
can't do	ZaBA?FO
can't make	N78aB:]
can't pay	OMZO@JS
can't renew	;V<IFFZ
can't take	44dCGaX
canada	FOC[7YL
canal	@_-9_X@
canal road	Gf6BYE4
cancel	I1q85:]
cancel .	V*a?O;[
cancel before	HOiC377
cancel by	.+tB4<S
cancel it	>DaK?JQ
cancel the	nP;E?D;
cancel with	G8;NHMl
cancel your	T'RAQEa
cancela	J=fJCK?
cancelación	i8@C2>a
cancelada	TB<J_NH
cancelar	a2L?9GZ
cancelaremo	v@/;7A8
cancele	C=XIIAV
cancele ante	D>iILA8
cancell	I;DSt-;
cancell .	l'&3a;N
cancell and	a8IA[J:
cancell by	?Eb;_D6
cancell on	L8E]XEF
cancell your	L/OBhF6
cancell ⏎	,HL_iG?
cancellation	Y6ZFQ%R
cancellation for	aQEG<N@
cancellation until	=?9>G/j
cancellation ⏎	RHDEcJ7
candidate	aNDCE>R
cane	SU[D:H@
cannot	Pj4I(VA
cannot be	9c@E?QU
canone	PaVH7@F
canone annuo	;BaLZLI
canone di	HTEE?La
canone ¤	Qa??>C>
cantidad	N>;2jHG
cantiere	;^;D?Eb
cantine	a6=.X>J
cap	[S<NH@T
caparra	Y6WW296
cape	PCMNUa>
captain	REWC[:I
capucine	P@aNILJ
car	VHJ;[PG
car .	=;TZ[LA
car insurance	o-0B<M[
car park	PEL:aM>
cara	OKCUa=G
caravan	?jQA1D>
card :	__G@EB.
card and	NTRT'MW
card as	K3:DPIk
card at	F[MEYA=
card by	V%4k"]G
card detail	5[L97g4
card ending	VZK?Y):
card expir	EJ[M?FX
card for	QaN:Y9+
card in	6Z?CTCS
card is	XF;XI8P
card no	[bCS6>:
card number	XWCC6aA
card on	RKeSG-G
card or	YT>AJTB
card payment	9:DApE@
card statement	[MN>QK;
card that	OXXDYG;
card to	fBKG<IN
card was	Va?a<?=
card will	ZDY3W6W
card you	,DNtEAD
card ¤	ESAQU+]
card ⏎	JsA"3BS
care home	CLLR=J_
care of	m7F*RC,
care plan	=VNAa?E
care ⏎	9YHASLX
carer	aZ<a195
caretaker	a>FA=IT
carga	F@X@YEW
cargará	NDV?[E7
cargará en	O6W?[E8
cargo	PAT1[<U
cargo .	WY9LYLC
cargo a	5QaLUJ>
cargo del	UUV>KHB
cari	P:IEQKa
carico	M/I1d=J
carico .	fBI@IKA
carico del	??ODdDE
cariño	cQN@CIB
carlo	d>YA6JE
carmen	>m6KQB4
carnaval	AMKA<>e
carnet	AdAE>EN
carnevale	I/U>H@d
carné	HbY@;B5
carné de	<fFBBG:
caro	;C_VQCL
carol	3.QW&7v
carpet	A8PSDfB
carri	CIV5Q2d
carri on	OBVFQ7Z
carri over	=FBADGj
carrowbeg	9IB<HX_
carry	MaT0FKK
carry on	RdR<@B<
carry over	FVaLJK9
cars	P>CE>Rg
cart	M8I;>=e
carta	+Ah_Z1E
carta .	PRH@>I^
carta certificada	Q:[KCOU
carta che	H5cGYJC
carta d'identità	KQ8>_FN
carte	7x=:<F@
carte .	P<_IGHW
carte bancaire	6_E[RE:
carte de	=a/ASNJ
carte le	=<]BbH=
carte ou	jGAJ<LG
carte ⏎	C[AKQ@V
cartolina	SWV=LH=
carton	649]9Dg
carver	dYOK=MC
cas	@TTOT@S
casa .	KOUW=GK
casa de	]YEF@LK
casa ⏎	ODSC]F>
cascade	Z=M>QK^
case	0FMOKba
case is	R<TAN_:
case no	>@MKGMh
case ⏎	:RCNXXO
casella	UaFG6V;
casella pec	D_GJ<X@
cash	F88CvPA
cash .	bU>GPK<
cash card	ZEIK;_C
cash in	RQC7d9/
cash or	g1@0-[I
cash to	[CGY6U?
cash ¤	/DK:k@W
cash ⏎	=FMEbKM
casi	O@aMEMJ
caso contrario	cXEGBK@
caso di	[NUFER>
cassa	NQ<LU:S
cassa malati	UECRVK=
cassetta	LU_>MB7
casta	<VZ[?CC
castellano	9^A[4CY
castellano ⏎	6IDa7Hc
castle	GV?/.5j
castle street	OAJF?Ja
casualty	FdBKRM6
casualty company	?eEMTO<
cat	aUP=@DL
catalogue	]SB?RU<
cataract	X:KGEJa
category	HkHBEG2
cats	@a@CUBS
caus	9<D^[KB
cave	GBDZ@YL
cb	KAF@e@;
cc	Q@OATCX
ce	IWMPHZ>
ce document	T<OPIKa
ce délai	MPT?0VX
ce jour	GZG;]:L
ce lo	.^WA5DE
ce montant	XFHWMH?
ce que	I@AZVVF
ce qui	?]QYBGA
ce ⏎	aZK@8EF
ceas	Hm7X9D-
cease	EmD@CC2
cease to	6pF@DB3
ceci	GM_HSH=
cedar	^KLS/DP
cedolino	6=Dl?C;
ceip	B=D=?Ef
cell	>MYHYKM
cellar	S2Z=7Z[
cello	H[bJ-5I
celui	?Ta_BL?
cent	;_YKND<
cent .	9Wa>Z7/
center	X@E[CIN
central	QVG4W;T
centrale	DcI:1EU
centre	N[KH:PT
centre .	8fKGHGJ
centre ⏎	GeSKPJ:
centro	7T9MR3^
centro de	@V?E?H^
cerrada	W<=JBDb
cerrado	JJKGFDa
cerro	@Q^GCMT
cert	R]B=:=R
certain	B=cMJMG
certifi	^XE:7;O
certifi copy	L<NMNNa
certifi that	AeHKCEE
certificada	P7ZJBN[
certificado	3Ta[J@N
certificado de	3^F]N@A
certificat	Qf;7,JK
certificat de	AVEJ@FZ
certificat médical	Pe@GIL=
certificate	*_C<>Hk
certificate .	J5HDWKh
certificate holder	JVLOYN?
certificate is	>[AH>BW
certificate no	@[KI<JT
certificate number	N4HHdFV
certificate of	,WD.,Gp
certificate ⏎	9V:9XDX
certification	d<HC?MR
certificato	Uf=DLD3
certificato di	;hCGCG=
certificato medico	_T:JSK>
certify	=AHB>Bm
certify that	>1HE@Dv
cessa	Ji:MBME
cet	W?_NCMI
cette	iSODK=2
cette date	NaTCHC<
cette somme	i<>EG@I
ceux	X;gD?I5
ceux qui	S<hDAI6
cfa	^EEKSK:
ch	cX=D?HE
chair	pE<3,4b
chairman	dJD;K?@
chambre	KR<aUEF
champ	R?UJDA^
chance	RG_?F[0
chang	E"QFSCs
chang .	QNCU&aO
chang on	c8PGBBV
chang our	=,a@;8g
chang to	F1V889o
chang we	<DYEaJR
chang ⏎	5OM=W?]
change	-==@e+s
change .	V>JNR<R
change the	;X78T<c
change your	GPTOL<X
change ⏎	UPF9a?A
changement	L>NJMG]
changer	WNOJTK@
channel	]H>;Y6Q
chapel	I@K?TBa
chaque	J7QCV[P
chara	RgDW:A,
chara ⏎	SaE[=C0
charg	R9[Fb2K
charg .	X=T@[AO
charg :	I9I7]HX
charg courant	cNMHFKH
charg for	?[L<aEL
charg on	UA^;WDN
charg rs	UEH]:HB
charg to	6@O*v9?
charg ¤	IRXR>5]
charg ⏎	R3==[FW
charge	m9T-MAR
charge .	E7ZM:Nj
charge :	^0L:MFW
charge for	R2Y?NDa
charge is	_8F8RER
charge notice	a=EFMEM
charge of	mPD75]3
charge up	7>>JYW_
charge you	?f7LXK4
charge your	B>Y;iE8
charge ¤	m3O5IKA
charge ⏎	]8BYC7Q
charity	0PLGQ;e
chassi	IeOMHN>
chassi no	IaONIOB
chat	eSQ9*[3
chaud	?=cKWK=
chaudière	J8H=U@a
chauffe	^<[DEIE
che ci	K>VVWJB
che la	;PNRPJa
che le	5aRW;KP
che non	V:]J?M;
che termina	=ZTUEKA
che è	YW;F>JT
check	V29lO/Y
check .	ZYF:XN3
check at	cDL9FLR
check by	q?G=8A4
check for	LAIiA?3
check in	V1F,]FU
check on	UEBaU>/
check or	sKJ<6<2
check out	R1JLZ?P
check payable	jNOE<NE
check that	=EXaWLN
check to	n^=67A5
check up	I4@78]f
check will	0DLr9K6
check your	BRUa6BN
check ¤	?INZaL<
check ⏎	;EA3N@i
cheer	H;ZO]PF
cheer ⏎	_H]?;ED
cheese	7<C?EgO
chemical	^[ZFAA1
chemin	SULIXJ7
chemin des	N[HKRL>
chemistry	Z>KOPFT
chequ	dB9MU9@
chequ to	dDEX<A1
cheque	cA,u5;"
cheque .	WY@;;BR
cheque by	aCJT<CC
cheque for	;7FpA=5
cheque or	iEM@<IE
cher	[HE0_GG
cher client	_PMLFK@
cher monsieur	UMK@^Q4
cher parent	UD68cB<
chez	BUES"^W
chez nous	TcCJ@JA
chez vous	J:YS;YM
chf	m/SKP:B
chf .	MQWH5JQ
chf ⏎	u-8PR@"
chi	aTOK<Q@
chi non	YLO?OGO
chi vuole	<EgJ@K;
chiami	H;RYZI;
chiavi	2fDB]D6
chicken	:P=A@?i
chiede	[8RU5IT
chiedere	YY;[4F9
chien	RGRF<UT
chiesto	4;EYeID
child	W(UO8+a
child .	R@GBVEW
child :	I?KHFGa
child benefit	TDIW3HT
child's	KJG_U>H
childcare	EcDFbC8
childcare account	FeGEUH=
children	DO7@4Ai
chimney	Mh?61_4
chiude	C]XI@I=
chiusa	BI5C7Ql
chiuso	D0CPSXa
chiuso il	B==PH]V
chiusura	KJDE>:f
chocolate	:?@BADg
choir	a@A<A<Z
choir ⏎	KDCCL@a
choos	P[R;LEI
choose	%wNC.I9
choose a	4[aB<RC
chose	Z1ORL:V
chose to	Y?MG;C[
chosen	+.0;b@t
christma	T7UTEQM
christma .	]aQOH;9
chur	;SRBNIY
chur ⏎	;SRBNIY
church	eC@9K7M
chèque	n:79SS"
chèque .	dKTB?LI
chèque ou	~?=5(B<
chèque à	rBB?8D;
chère	7eDMT>M
chère cliente	>PSL_NC
chère madame	G^H?SBM
ci dessou	_NQK;WE
ci dessu	WAPJYK@
ci deve	aGPFCMG
ci ha	H<VUVLA
ci joint	Wd878IR
ciao	KGKTeF6
cierra	bQUG3E@
cierra el	^FZL=GG
cierra por	[NVK>KF
cierre	E6P@[JY
cimiteriali	LaPJCG@
cimitero	NWWK=LA
cinco	F[P^H>8
cinco días	L7ac9G:
cinema	>]EE>ZB
cinq	EETZYC9
cioè	P;]HVK@
circa	Q[;]?I>
circolo	PWJGUE=
circular	^EG=:DU
cirugía	]F?ULLD
cita	@E@7VDe
citation	MSKHaH@
citizen	D@FEIHe
citizenship	EIMEAKa
città	JMSYOK@
città di	JMSYOK@
city	RH>@^EN
city council	aUNG@JH
city of	D<ANeLP
civic	aID@:F[
civica	M<BRKHa
civil	8JESV@]
civile	KU6<.Ra
ck	?_L?]=9
ck ⏎	?_L?]=9
clae	aPW=KB?
clae ⏎	a@UEJGJ
claey	SaUG>?<
claim	%AC~/UC
claim .	H^T_18D
claim :	?9TaCIZ
claim for	0;[o4>T
claim no	PBNW=KV
claim number	?<NO=[^
claim was	CALe?HP
claim ¤	?=XaCDX
claim ⏎	MEJj393
claimant	F7Ig@;Q
claimant :	@ENaAJW
clas	B^1O::b
clas :	=R?HU?Z
clas c	HIB3<Af
clase	P[5BDUL
clase de	V?8GIYW
class	MYACM7T
class begin	I?LUaT8
classe	AG6@W;g
clause	PHcO<G5
clean	E5H[XDW
clean ¤	>AM_aH=
clean ⏎	CELS_G?
clear	jLA0aC.
clear .	[VF?VC;
clear by	m=JQ2B=
clear fund	n3E<OD8
clear the	C[M.U8Y
clearance	=_UOaW2
clearview	a7KCKaH
clerk	QGH[>QM
clerk by	_?JEFIR
click	QEC?7e:
client	]FX1=KZ
client :	dWR6B:A
client account	kIL:JI@
client will	W?OLYLA
clienta	R8bH@NW
clienta :	K?ZNHOY
cliente	@TbRXD1
cliente .	aaBJ>IG
cliente :	X-ad-E2
cliente ⏎	AZaNNB5
clienti	AaSBIFJ
climb	Ge<5^86
clinic	DPF*Y3d
clinic ⏎	X_R4N>A
clinique	WYO<RD<
clinique vétérinaire	W]UF?G@
cliënt	aCK>MIF
clock	^SQX4L0
clos	4BKBVUe
clos .	<OL9x47
clos balance	AOF2E>d
clos date	^>JGCLZ
clos december	HCFaNGN
clos february	m<J<28N
clos for	5La7LZS
clos from	CLWWA@W
clos on	B[W^BG?
clos ⏎	DDH5aLU
close	aaZL(=;
close of	dPRO7>5
close on	>gSU8O5
close the	U@BCDC[
close your	9_XA?@N
cloth	Y5;/ORW
cloud	FD[?I]R
club	]XU1MF9
club .	>VWX=AJ
club de	LZG6Z@<
club ⏎	h[7)CH<
clubhouse	WQPT;EJ
cláusula	7aPB=DU
clé	GQRXVF<
clés	IaGC@FP
clínica	kI?7?;P
clínica dental	c8E?HCL
cm	C8/f*Fe
cm ⏎	OA4X>4d
cn	BUMR[J=
co	FU@YSEL
co .	RK?UaT9
co op	H6DaLJR
co ⏎	X[M?@CK
coach	Q91GMU]
coast	<HEPSR]
coat	PXOM;]7
cobertura	UbFJDE8
cobertura de	Y9RPPLC
cobertura queda	[>TNHOL
cobra	QB^U;CJ
cobranza	aDCHRLC
cobrar	9I=SVc7
cobrará	95K_WCS
cobro	Ya=R?A3
cobro ⏎	VH=[DIH
coche	ZMD=2ZW
cochera	PYYHBK=
cod	M=POLWR
code	PG=C)nQ
code :	BO@K3bO
code at	LCMBHEb
code de	E<aNYOF
code on	MPID@SR
coffee	:BN>JSd
coin	O<M@YVI
col	d[A?D?D
col .	eFDHEOH
cold	XBC9<aV
cole	78a_RW?
colegio	YHA3BFc
colette	AZ@TNBU
coli	I4GP6aW
colin	ALPMa5Y
colle	_:I8@;a
colle ⏎	XBE:CB^
collect	C0GJs<P
collect :	9;LVYMa
collect by	CGS[WG<
collect from	PRDVa?7
collect it	>DCVaDW
collect on	QBP9_FK
collect the	JK9AaWH
collect this	&DUAqI^
collect your	-cKHGA[
collect ¤	YCLKa4'
collecte	6:A:L;m
collection	bS9PO/A
collection .	L_BGVK=
collection agency	eINHFN=
collection ⏎	[MC>8B[
collector	o=JL7@5
collector ⏎	fIMBAK@
college	LN9f=CK
college ⏎	LC<cF1O
colli	=:BaMES
colonia	MQ=CUFZ
colour	>XSARUM
com	:SE:FY[
com .	H5FED]W
combi	@aKHZJ7
come	OGFEg;R
come .	>MOaI;U
come and	=VB.ZMW
come back	D[GRaS9
come by	^9EW0;Z
come da	P=XJYKB
come down	XDPC>@[
come first	<5aH]UO
come home	IAKVZ=N
come in	_HK]M/>
come off	YU]1a/"
come on	==.SZ0l
come out	O5?Ck?D
come prima	?=ULGWZ
come sempre	4R[>ZE7
come through	C;D[]BO
come to	aYF;<QH
come with	FLUU7XT
comedor	S;=V4>^
comfort	THIH:aM
comincia	COaMGM;
coming	VCYG?MT
coming back	<aBa;CP
coming to	CH=C_Da
coming up	_KaB<?;
comisión	IVIE=YY
comité	N=YR:FV
comité de	RB@TEHZ
commande	E/Pk2T:
commande du	=9Hg=:E
comme	O8VL]FP
comme convenu	X?QMa:;
comme vous	>V5=STZ
commenc	7iKIWX-
commence	[=EE>EX
commencement	@lEERD*
comment	=0QB@>t
commercial	AdLIDGH
commission	=G6k5GV
commissioner	aBMKBLW
commitment	LSJXDW;
committee	M/GF=3v
committee ⏎	T=HU;<^
common	CaW<UD@
commun	hB?F?IL
commune	XXI>JAJ
commune de	YW:?N@N
communication	gT@LCC3
community	UF8ZE(U
community college	]8GW6:T
como muy	]IUM1TH
como siempre	9FVGUJY
comodato	K=b[>ID
compact	<dVEGE9
compagnia	>YPXTK>
company ⏎	OXS5P?L
compensation	B<Sd5=U
competition	59JZ>>e
complaint	JDZ]RI@
complet	/hI>WKD
complete	.K>CbS_
complete .	<:BA_J[
completion	=XMX(WS
completion .	KJOL9^D
completo	aCMH<ET
compliance	T=J]GC>
composition	c>EFGDQ
compost	>SXKFXJ
compra	FV<X3_7
comprende	?TS[GMA
comprensivo	a?H??DW
compresa	_NHEKH@
compreso	WUM@3<T
compri	WY@>;WM
compri .	WVR@?DM
comprise	NT>CREY
comprobante	OWAa1II
compromiso	OW5TK[A
compt	bJ7N7BR
compte	50H^a/a
compte .	ERNbJE;
compte de	U@B@^IA
compte le	<5JlN?/
compte se	BFH=dKF
compter de	dGMGBLH
comptez	>a9[NEN
comptoir	kLRB3?:
computer	EWB5aS@
computer generat	<[NHcI8
comunale	?D@;aDc
comune	JR/GYNV
comune di	NO3H[5X
comunica	FDgH<KO
comunicación	Y]LG=M8
comunicamo	;VE_=KR
comunicamo que	@RL_=KL
comunicar	J:bLBNS
comunicarlo	=@jNFNH
comunidad	_CJ3O:Q
comunidad .	bFNGBMC
comunidad de	ZGJ5O=S
comunque	ZFaI=H=
común	N]FLTL@
con addebito	EEIHaNF
con calma	AYZIAN>
con dos	R>bMCMG
con días	VHaE<GD
con efecto	?EKNMWZ
con el	K_OIU;6
con fecha	Z>KZ=NB
con i	OaK=3CV
con il	VULN8?X
con iva	F@LDQ^F
con la	<IeK[EB
con le	RAbLFNE
con lo	aZ@D:J<
con nosotro	JFQS[D:
con preavviso	SHgK>M@
con raccomandata	C8lNCMC
con reducción	jBIF>IA
con scadenza	D<HWWNZ
con tarjeta	;1APpE;
con tres	P@ENXOX
con un	KKJQ=NY
con una	Q-ZBJIZ
concedida	=[B]AGP
concepto	f650FEa
concepto :	VBA@aL?
concern	;5WXWL[
concern ⏎	D=NIFNf
concerne	I7XF]JL
concerne :	O:UFYKP
concert	MCSGM-d
concession	QbLCJB5
concessione	?eDBUF8
conclu	XCYNGM@
conclud	7qKDEG1
condicion	?XXFIRN
condition	>Fd;=Lb
condition .	>B_MJXN
condition :	DbTLJL?
condition de	XBaO@NK
condizioni	S@lHII6
condominio	^6K6R>U
condominio via	U?O;QBY
condominium	eBH4WBI
conducir	BcGGEG>
conductor	JW@A[T?
conduire	F_BIKW>
conduit	RPDGTP@
conference	BC@QVGX
conferma	5G>_ZW6
confermiamo	;aQEKAP
confidential	>fMC3^9
confidential ⏎	OfPJ8E9
confirm	+@=OjMT
confirm that	0:LPi<M
confirm your	3QGTPaH
confirm ⏎	:RE[a;8
confirmamo	F=XGTMZ
confirmamo que	F=XGTMZ
confirmation	<D6;a<f
confirmation of	;RGF^JI
confirmation ⏎	A6CFaAb
conforme	VSKV?EJ
conformément	U=bMGNF
congratulation	4':hVG[
congratulation !	2:F^RST
conguaglio	iLGI=LH
congé	>Lb_D>>
congé donné	?PfFDI:
connection	dQB;T7B
conocimiento	>QSLXNJ
consegna	7FDg+QN
conseil	@B;BVFc
consent	N]>J=BX
conservancy	SLM@ZJ<
conservancy charg	SLM@ZJ<
conservatory	TBB?O]<
conservez	@ZKVQKD
consider	Sa?GNI;
consideración	SUIZ=M@
consideración :	SUIZ=M@
consideration	86LEA=q
consommation	c9ZCBHB
consorcio	bWGHAEA
constabulary	PQIE?IX
constaté	SDEG]A<
constaté le	SDEG]A<
consular	RI@JR8V
consular section	V2E3T:^
consult	N[KW?I>
consulta	?8[GVKW
consultant	@WLUCKP
consultation	O9@YP@T
consultation ¤	OINA]H@
consumer	jCVEGC7
consumi	C:IPaFX
consumo	c5YAHG<
consumo m	bKLKAKL
consumption	cALPIJ;
contact	4KFGU]W
contact lens	=eDIF?K
container	_P@<6Ea
contamo	GSWZGI=
contanti	Y:IMXI?
contatore	U;9BHBd
contatori	=>NJGIb
conteggio	^IHU<KG
content	KMkRH>%
content cover	J=[]TJ7
contest	N@LHAG^
contester	^A@ZQJ7
conti	TBD;A_;
conti ⏎	^JIBNA?
continu	HBa=[HL
continu for	I<eLDK>
continua	<N]YFHD
continuare	:gIJHH?
continue	:Xh:MN'
continuer	C]C@IJa
conto	;*Zba4O
conto .	ADa[<JC
conto il	>RWUPLE
conto ⏎	5BWJVB[
contract	IRaJ>8R
contract .	WaTB;W8
contract :	Q;_U<L=
contract eindigt	I=hMIN:
contract ends	:DhI>CO
contract is	?eLBFCK
contract loopt	=aLBLLA
contract price	c^<F;>@
contract runs	C2UL^I^
contract with	=[KN8FX
contract ⏎	AUaX:EB
contractor	b@QO;EH
contraente	@[XHBHB
contrario	fC^9AI7
contrario con	F;fMJOK
contrario se	M?cLLMG
contrassegno	@[RG<JT
contrat	ROXFT:?
contrat .	TI_L?K?
contrat :	CC_IXH:
contrat arrive	=IVLCMZ
contrat de	RcOE7I=
contrat habitation	F^LF6MV
contrat n	>IW^BLC
contrat qui	HChOIMA
contrat sera	bHRL@LK
contrat ⏎	AYKCaG@
contrato	PYP62<^
contrato :	N@HHTMZ
contrato de	;lM;)CO
contrato vence	GGgOKOA
contratto	MXZ;E@I
contratto di	Ha[B6G4
contratto scade	Q=YOROH
contratto si	M/tKCM@
contratto termina	HDWNZM>
contratto è	@STLDMO
contrattuali	GIaOMOK
contravention	aDDIBCQ
contre	EhNA@@7
contribuente	X?FVOJ?
contribuente :	VAJQUL@
contributi	??AiLH;
contributie	gI;1I;F
contribution	T:GQVFP
contribution ¤	L=F7X;]
contributo	Q@PaHFA
contro	RcNI9I=
control	1YLPaX<
control room	;IFEfI=
controle	a<;D3<a
controllo	SIEHE9Z
contrôle	=a6H=>U
convenience	fKNEIKE
convention	IHUKQa@
convenu	Z?QM[:;
convert	2]W@UDV
conviction	M7NJ_KZ
cook	LCGI@Gc
cool	<NOBMCa
coolabah	_=IE<F]
cooperativa	RDFP^F4
cooperative	_LM9PL<
cooperative ⏎	_LM9PL<
copi	JQ8a2OP
copia	YRA7Y7I
copia di	aIFQ7GK
copie	5MG@VCj
copper	>a<6Z6O
copperline	:GYITKa
copre	SXKGWJ=
copropriété	RE?UAHY
copy	"@DBeJp
copy for	8NI<aI_
copy of	/@WY>@d
copy to	D>MJBKa
copy ⏎	;cMHfL3
cordial	5JX[ZHF
cordial saludo	;OSaYI7
cordial ⏎	>CZMRNV
cordiale	?OTJBMW
cordiale saluto	?OTJBMW
cordialement	B]^E:I;
cordialement ⏎	FWaG=J=
cork	TJP4Wa4
corn	P?XU5ZG
corn exchange	Z7G:;aV
corner	DY?Oa9H
coro	U<KYLBK
corp	QIN=aGI
corporate	bOG?UB4
corporation	cFVS>C6
corporation ⏎	aLZHCJ;
corre	V;WIQNF
correct	5MU=?Oc
corrente	89_F]M=
correo	?STQHXI
correo de	Z=aGHN@
corresponde	GCFaPMH
corrido	HDJ_?NT
corsa	6Q<=UB]
corso	GW^7SI3
corso :	9_VDSH:
corso di	N9SDaF<
corte	h@:>OFN
cortesia	dEKP5FI
cortile	T5IG[FM
corve	AfG>:G@
corve garage	AfG>:G@
cosa	CZT<PAO
cose	<U[LEM?
cost	eVFAA9S
cost .	?SB8aQT
cost :	PcDEMF9
cost and	TRTJVG<
cost noth	@UEIE@b
cost of	Q2Ae1NG
cost you	MaR=UR6
cost ¤	dEP/E6U
costa	Z[=NDOO
costi	N@OVWLA
costo	<PTEMTZ
costume	l7C;61O
così	V>S@NTN
cotisation	^5BOV>A
cotisation de	[QN@KDA
cotisation ⏎	IAIbMEE
cottag	Y>[YBW8
cottage	aL5OJGB
cottage ⏎	VOAE<IW
couch	>bKFDX8
coucou	aJ[D=E?
cough	gLG>8<K
cough up	m;B??B<
could	n?6""mE
could be	]XK?GPE
could have	K=?FCdJ
could not	2IG9Ah[
could start	8ALEBbS
could you	~K9'&0>
couldn't	nL>90>9
council	V]D6L8a
council tax	eAC7Q?N
council ⏎	M[?EP<V
council's	a^HBHE;
count	eB?0-Li
count .	WOH?AB[
counter	d<PKW1F
country	RV::/WV
county	JU6BN<a
county council	MT@K9F[
county court	X@C6JYR
county of	C:KDXHa
county tax	aMNHHJL
county treasurer	RJGWPI<
county ⏎	KPNT:BZ
coup	JOSa@F;
coup de	;QXaBH<
coupon	N092<y4
coupure	C@IFMIb
coupée	E?PA5Ch
cour	PUeP>M1
cour :	]OVI@LD
cour de	8SgB:CS
cour jusqu'au	JXLJWJ<
courant	a>KARFQ
courier	27K1faN
courier ⏎	:T>>G^R
couronne	aAE6RF:
courriel	P=jMDK;
cours	UIT7<aN
course	OM64T?^
course .	WNK>=EY
course fee	OEI;SBU
court	N>UPZ<Q
court .	aNIR>DI
court at	^6D@/7f
court jusqu'au	ODhLGK1
court of	H>JFWHa
court on	98FH>Hn
court ⏎	HS5MOA[
courtesy	<G^>VUM
courthouse	CEMDIJd
couvert	[RKD=VC
couverture	RQDJ[F@
cove	O>K@[FQ
cover	GgQ6a5A
cover .	^BV8U<P
cover :	0v6;HC:
cover by	E<J=dGO
cover ends	4uEO"7G
cover for	^XRCS?&
cover from	BFHLJHa
cover has	AHDFiD3
cover if	aASEAJB
cover is	aINFYI/
cover it	Y>A;ZDO
cover on	=Y[XMI?
cover start	;aJISI<
cover stop	aV>M7I?
cover the	G@OFBKc
cover this	;FL=iLE
cover until	<TUDdG<
cover will	>ZSHYK<
cover you	YOQ@>DS
cover ⏎	VOKZIN@
coverage	;q;IM98
covid	=9LIEEj
cowork	OZOIVK8
coût	XPFA?<a
coûte	IG;MHKf
cp	gMQ8@NR
cr	;BIabGC
crack	Y0IYWCK
crat	<8aBBD[
cream	_;F7X7G
credit	/Y8VZIK
credit .	.LG7GUe
credit balance	/HMXgKL
credit card	fAFIDY>
credit note	.eF9e71
credit of	+jDBO;Q
credit on	32YbLUJ
credit to	@,?iY6?
credit union	VGM/AQe
credit ¤	G8GU@G]
credit ⏎	@YMA^8D
credito	?;Km?F7
cres	S>H?aHH
crest	N=YWCCZ
crete	rSNI/LA
crew	JZ[5P9M
crew ⏎	N@]LSKJ
criminal	V;NOKMb
cristal	?BLMJYX
cros	Qa=,H:V
cross	=H=:nQD
cross with	HECAgB9
crown	WA<0MXZ
crown court	>>HFIDi
cruis	NGK?<aM
cruise	ZAS>6dB
crèche	T;?9V=Y
crèche les	Q<A9ZAU
crédit	=W<P2YY
crédito	E=OZ[FB
cs	?QMA:aN
ct	AUF9aSL
ct ⏎	GBSI[Z4
cualquier	aHJLVHA
cualquiera	dY=I@L>
cuando quiera	TP@LBN^
cubierta	7]SFXK;
cubre	ZaH=FA7
cucina	7PXG_GS
cuenta	T6E_aB0
cuenta .	FT<YWY;
cuenta de	h5C[1A-
cuenta del	cJI=LLB
cuenta el	P4SC]I>
cuenta que	aJEW=NG
cuenta ⏎	Q67WQE[
cuento	>8]WAKT
cuesta	aa7>9W<
cuesta ¤	gW?E>KA
cui	NYFZ>JE
cuisine	AQGI>_<
cum	>OHGZKP
cumple	8X_F?II
cuota	^,Q>TAP
cuota .	@@DKSB[
cuota :	TJNDUG@
cuota a	P>MJBJ_
cuota anual	UB^FOF:
cuota de	[6A1ZR,
cuota del	dAY?HI:
cura	XSMF>IV
cure	DLDNLNa
current	H]bM97L
current account	00Ve,<d
current charg	^MM9QL>
current term	5[eFAH/
currently	>[MYDDN
curso	LfP:DE>
curso :	@dHEHK?
cursu	T6P@PTR
curtain	=KW=FTU
custom	H>H1Ia_
custom ⏎	OFJ91Df
customer	:PQ@JgW
customer :	8KPSI>c
customer care	7RN^<_;
customer no	jJOM9O=
customer number	NQQI;NZ
customer reference	4;K_8Ld
customer service	A=KAKIb
customer your	E^A8M_5
customer ⏎	<ZK.QNY
cut and	[JLIRF@
cut off	cE@c/4I
cv ketel	E<VIZHR
cx	aWNNHJ?
cycle	;Y7Uh=2
cylinder	T;KCW@Q
código	XFRH<KW
cómo	MAPFaF9
côté	HPYZ4BQ
cœur	ACTHaJR
d	Aa<<YFY
d .	Na7F_L6
d o	C6KIFLi
d ⏎	/WN1UY[
d'accordo	7[KXXJ:
d'allocation	M@DW;CY
d'année	V6[U<HO
d'année en	a=ZMEK=
d'assurance	N]KO2PJ
d'assurance scolaire	DbIHFJ@
d'avance	E[^H>H=
d'eau	??BFUHd
d'effet	>bQKBMC
d'entretien	RPZNEL@
d'envoi	SC@G@]@
d'essai	ULRMHZ=
d'expiration	EfLMCK<
d'habitation	hJMD;KF
d'habitude	Y>TGYJ>
d'hiver	=2c<LVZ
d'hiver ⏎	K;]BAG]
d'honorair	X>DF?WW
d'ici	bMR;'Ba
d'ici au	dQWM/DA
d'ici le	]0Y4#N]
d'ici là	<R=F=Cd
d'identità	KQ8>_FN
d'identité	JBCGFAc
d'octobre	?GE@]K^
d'office	2[YITHE
d'un	KaO7XV.
d'un an	G^NFNU;
d'une	<;G?JeV
d'échéance	jTS:.C7
d'échéance ⏎	dQS=3F>
d'électricité	@O<S_GT
d'être	GXQBaE9
d'œuvre	aWEB:N>
da	HIFS_U>
da .	aD7NKCY
da :	9EPQaWD
da a	8OMH_X=
da inviare	?;eJE]E
da ist	KOR]@H@
da lunedì	:OeLDME
da noi	PV>>LUZ
da pagare	a7N3NAK
da sie	TXKXBH;
da sola	R>ZJXH:
da solo	G]KGSH6
da sé	9SaK>L?
da versare	NCGSYC?
da ¤	@YLB?aG
daar	9KTAaGP
daar niet	:X=JXK_
daarna	LYVOT;4
daarna gaat	eKSI8D7
daarna niet	<_DH<HZ
daarom	eVI;3W6
daarvan	e@]H9L@
daarvoor	JVTHSL@
dabei	VN]<U@+
dabei .	<SfIGL6
dad	EVCNa5K
dadurch	]<@S8HR
dafür	NTYZ-G@
dag	NUL.MJQ
dag nadat	fGFLBNJ
dagen	OIYXKK4
dagen .	OG]PIV5
dagen na	cRAIKL@
dagen vooraf	;E[NYNE
dagen ⏎	96aaTE@
dagteken	[>>TPA;
dagteken januari	aHF<RHG
dagteken ⏎	dLJGBIL
dahin	hQ@>UF+
dai	MaB?9?a
daily	laED<60
dak	;BHa?]G
dal :	_OLG=EN
dal al	gNEC:0[
dal dicembre	G=YF^K@
dal febbraio	5SY?ORT
dal gennaio	3aLPDaL
dal marzo	WVCM@L[
dal ricevimento	]H@JQMG
dal ⏎	6ZR<TXD
dale	QP>a1Y@
dalen	KF@BESW
dalla	eC^C.CP
dalla notifica	YVCH@LR
dalla scadenza	cHRM?NM
dalle	@GL:0Yg
dalle alle	BUKH??a
damage	?aLcN>;
damit	)KX<jSL
damit ist	?>S?cHD
damit sie	Qa?ISK;
damo	da5HAK>
dan	a^T3+DW
dan ?	A[PKIH=
dan blijft	@0gJEZB
dan gaat	X^>JHMD
dan komt	bEJMDNJ
dan krijgt	>PSARHZ
dan moet	VASJEY@
dan niet	Ja:B8DZ
dan stopt	aX7DVH?
dana	BWMGaH>
danach	IUc5G@?
danach ist	<WLE[G4
danach können	RHaJQG8
danach verlängert	J6PKBK[
danach verlängerung	F;cNJLI
daniel	VS:SLV;
daniel t	N9JXSFW
daniel ⏎	XOHINY<
dank	PJ?<WKU
dank !	k6[A;D:
dank .	GUAG[Y9
dank für	S:BP4Cc
dank u	@XCCcL;
danke	AXA2[5a
danke !	6@8HfE]
danke für	CPM;L=^
danken	X_DL@KG
dankend	AI@5j@;
dankend erhalten	GL@9dB=
dann	FYj5ET2
dann zu	aNMKBNM
danni	R:QYVL=
dans	Y<JMQRR
dans la	KQUX4RC
dans le	a5HQQBP
dans les	a2IN_O.
dans un	SMRM@MX
dans votre	9MUF?L^
dar	UPIJ?LY
darauf	EfEY=J3
dare	a=<F=K_
daremo	l8C?;H?
darin	7CC^bHA
dark	5mHE=AN
darnell	TaSEDDC
darse	G<aJVK:
darse de	H=_KVK;
das	LJW^G>H
das erste	I9bD=GT
das geld	iD1^A@&
das grab	A[EC;LY
das guthaben	?GGe@JE
das jahr	QLFHaF5
das konto	KEBb;KE
das mietverhältni	EdP>FJ8
das neue	=BcLFLU
das nicht	R7bFTL;
das nutzungsrecht	=QF?ZKT
das nächste	Q6jIBI5
dass	LOIYa96
dass ihr	SN@RWE=
dass sie	aMH;OIP
dat	RM^BVD>
dat de	NT]G7KL
dat er	>@WMRMZ
dat het	[AW@PMC
dat is	EM_JRL?
dat je	V8GPaAC
dat kan	;EaGOWM
dat niet	_BaI?K9
dat u	bZAS?H?
data	;;KWZOU
data :	HJXO2I]
data de	fE?B6DU
data di	EbRHHK<
data ⏎	U8H[EFN
date .	7WK9c[C
date :	HQCHKBg
date amount	a7GWEE0
date and	aGFDG>[
date d'expiration	EfLMCK<
date dec	JBM;aE>
date december	W]CTQA-
date description	SIM?=N]
date du	=S:SaUF
date due	iEGB*HM
date february	YD[I=HU
date for	iQQ+"2Y
date is	H8G7:Ek
date issu	=UJAZEN
date jan	BFFUaCQ
date january	,XLs[@B
date limite	cL]75L5
date march	YQDK?MQ
date of	=aGALB^
date on	PI2?KDa
date to	iDJJCL<
date transaction	EHMC;Me
date without	eBJH?IA
dated	:@DOm5Z
dated december	6PGMUIa
dated jan	aGMHNI@
dated january	7BL8mEN
daten	D8DLVc8
dati	9BL_^K@
dato	MZTA6IP
datum	MEOE^6P
datum :	9VTQYGS
datum januari	?I=L^LY
datum splatnosti	]6<2[<.
datum vystavení	s;?6"?4
datum ⏎	J6?Y[DP
dauer	BOB9>@b
dauerauftrag	a@PA>HT
dauert	<VNEWJS
daughter	WO>OI6U
daughter funeral	eEM@GJD
dave	_GYJ@H@
davide	AYH8PSa
davide ⏎	ORRE9HZ
davon	NVRRNK9
dawn	U6EGJHf
day	M]?B6T]
day .	@MR]D<Z
day :	GL;a8ZK
day after	U^KAB=I
day and	SS;J1O[
day before	ZJR<_89
day feb	U?JJ?YO
day february	UYKHD[8
day for	bG<1HOH
day is	XXR25KN
day january	64PH=Si
day march	MLG?P;[
day notice	T7NLHM_
day of	)_5PRR[
day to	ZAaF+DU
day will	YWKI?EU
day with	8RQ@OIX
day you	D^;P?=X
day ⏎	T<=6/Pb
days	[Nb@EKB
days .	SFb8YV<
days :	XVD>IEK
days after	UKW?GGP
days ahead	eK]A<E;
days and	PWXW4MA
days before	G5oCd?/
days beforehand	<9]JfL8
days for	NAAIJDb
days from	aQY;5S=
days i	W@IBRUC
days in	I[bG@J1
days late	]>AABDZ
days later	IW>W^H:
days left	9nY?1:3
days notice	R7_FLGS
days of	LDZTMb/
days prior	V7fHCM>
days so	g8J@>>]
days that	Wg<R;@4
days written	C7VNJMd
days ¤	NBLUXE>
dayton oh	a<TKGL[
dazu	GDOU=aL
dd	URKZ8JE
de	HZ?OLIa
de :	?=^L^<M
de ;	TCaNCNF
de a	@Gbb4DG
de agua	SCKU=GY
de ahorro	W=C_ALC
de ahí	JQaL@KE
de al	QVK>KBR
de alquiler	aOFB5J^
de ans	V>?CDYX
de anticipación	ONcH;I6
de app	TISTLV2
de apremio	aHHKHNI
de arrendamiento	?_VLEM=
de arriendo	CaUH@MA
de años	IY?EC_M
de baja	_A@;aM>
de balie	^a<@4FJ
de barra	aIGMGNL
de basura	f@GF@KF
de beste	;XVKFKO
de betal	hMKG9JL
de bewoner	K9DEVYV
de bien	gB=X3I?
de bus	@IVF=I[
de cargo	?FKG]OZ
de ce	Y:DB8e:
de cette	eFUB?KJ
de chf	K>aJUKQ
de cinco	BaAR9CO
de cobranza	cGIKEMI
de cobro	[;DWNF>
de compra	EZHX@I@
de compte	L>B6/Ak
de conducir	BcGGEG>
de contravention	hHFJED@
de contributie	mB=>BIB
de cuenta	d7NBDLP
de d	?AHIbMW
de dag	ZUHG5KV
de de	a1@WPHR
de derde	aILNFOJ
de deux	KEaT?FM
de devolución	[@<:IK_
de diciembre	R?BXY;Q
de dos	;?iNSOF
de décembre	ZLCZNF4
de días	]ZS=/Q4
de e	I]?Z9A=
de einddatum	=:]NYNK
de emisión	TBGJ<Na
de en	VDEU>KU
de esa	DeCJFKA
de ese	P;VLXJI
de esta	aUCIEND
de euro	YaD9@A<
de f	_HCKOK?
de factuur	T>NTTJ>
de febrero	EJS?;Ya
de fil	;QXaBH<
de fin	KNMa9IR
de fond	aIFTAH;
de garantie	EgLS)Q0
de garantía	S_AAKS9
de gelegenheid	aIKLENJ
de gouden	J_CP?HC
de h	IL7;0Xe
de heer	WR<BMIY
de hogar	PZIX>D?
de huurder	G?YMYNF
de huurprij	>>cLEMS
de invierno	=DJFFEb
de jour	T<]LAUA
de julio	HLP;QB^
de junio	HR[LH@J
de kosten	_EPK?MS
de l'année	L@L<HYW
de la	]FTIA=X
de laatste	LM=HZHa
de las	L:bEZIA
de lectura	YYNE;HP
de linde	[M>Q;C[
de livraison	A6Gh<8H
de lo	aMU<?L?
de location	9Z]JEK=
de looptijd	=R_IDL@
de los	Z6Q]DM9
de loyer	8>W@hKE
de m	JDH?a@W
de ma	a>FKFJW
de marzo	PJI9H6e
de mayo	OFa>RDF
de me	aEGT:G@
de mese	LJaK=MH
de moin	P]MJPM@
de más	Q@MYAWI
de nacht	IUWL@KF
de naissance	VbLHJL9
de ne	C@XJXLU
de nieuwe	Z@]JAL?
de no	H)_MP>_
de nota	W=aXJJ:
de notre	PO>FYJW
de nous	cO[Q0H2
de noviembre	]-=G_@N
de noël	<STHXLR
de nuestra	GQFQ]H>
de obra	[R;7O6W
de overeenkomst	EOcMNNC
de pago	T/MPX>D
de paie	3FIl<H;
de paiement	X7HTVB9
de payer	hIKIAKC
de penningmeester	aHZIALF
de permanencia	>TJVMJX
de personn	bB@D?TE
de piano	bNBFOH=
de plus	?4aR;ZP
de poli	fO=IDMB
de preaviso	ST:KXMT
de prij	NTPKXF:
de printemp	HUXB@FR
de propietario	S7M7U@X
de prueba	GNOCZX7
de prélèvement	D<K?dF@
de que	cLDPPD@
de quoi	VAPF?E[
de reken	V8JXRG;
de reserva	UFJFWI>
de retard	eKEICMJ
de résiliation	AGbCVE+
de saint	IRB4[=T
de salario	?FJe>GC
de salud	N=NF<Hf
de san	L79YS?T
de santé	?S?ELaS
de se	QGNLZN@
de seguro	;LF@RbO
de septiembre	S<VD?K[
de servicio	GZNF=M[
de six	B9jLGL<
de sleutel	HfDJBJ8
de smedt	WVSG@IG
de socio	PaYJ;L;
de soin	aEIT8G?
de sport	HMWMIZ<
de stationnement	=^>=M6Y
de su	Z8XRWA;
de séjour	DeIVJF2
de taxe	ZGE@TJ>
de troi	PAcNGM?
de tu	IaHJAW>
de tweede	ODBGaNA
de un	^1VT>V=
de una	GVOaAL?
de uso	UWJF<MQ
de usted	W8NSRNS
de validité	JaHJHIC
de vencimiento	R]N>BH<
de verano	C?QJYWR
de versement	_TRKFJ:
de verser	m?FD9H<
de verzeker	IQRG?LU
de volgende	V5aABZ5
de vos	GMR^@N=
de vous	@PbD?CS
de wachtlijst	]:@LYFM
de website	TF=YSMJ
de week	HP^X>J<
de wit	MZFX66O
de witte	<LUKYIP
de y	DOH<aSS
de ¤	S0OaRa"
de ⏎	OSIYJ:N
dead	Xd@<I:@
deadline	;%S+X^X
deadline :	K9D?9Va
deal	,U6J%tD
dealer	7ZJ@4IZ
dear	Na?UCXG
dear customer	J[O*I[G
dear declan	aWEB:CH
dear dr	4aWg>G@
dear famili	Q9BDFBb
dear friend	_B=6T_@
dear margaret	aHFNRD4
dear mdm	FSJS9>Y
dear member	X5SDa<H
dear miss	+U0^QGa
dear mr	Hq8NG7J
dear mrs	L]XaH27
dear ms	B]:SW1R
dear neighbour	W3B77lE
dear noreen	bM?EBDM
dear owner	ORM;cF8
dear parent	^@MNX5E
dear policyholder	W?LVSNG
dear reader	1QU?]RK
dear resident	K8FREWa
dear sir	U:W=<c?
dear tenant	~AG7,>F
deb	HGZC_G6
debe	XMRQGW%
deberá	[WO?GL@
debit	%AQ"~73
debit .	EaG5ZN@
debit :	DEMDcJ?
debit card	7Z>A8A_
debit credit	JHH@aOR
debit for	<EX<aLV
debit from	E>L=iI7
debit is	?FREcH=
debit of	^<MAQD?
debit on	89N;tA:
debit order	'<X=xC3
debit so	RP@EaK4
debit the	8UT<iK7
debit ⏎	*O_Xb:7
debito	jV=77E7
debt	~;<.A0"
dec	R+4V]JT
dec .	R34YU&Y
dec :	A7J4Z;d
dec ?	nDJ>:;<
dec and	E7H6ea6
dec dec	G>B[aAI
dec is	]DM:[A5
dec to	Z?D9[:T
dec ¤	c8A=Y9%
dec ⏎	GL;VOYI
deccan	OWE:CD]
december	V68fEKW
december !	Q>BN8Ra
december .	]+:jEHL
december :	J7EKP=a
december ;	g=DS9AB
december ?	kBJA9=<
december and	b)MILQT
december at	4KLXCLa
december december	JDJZ8D^
december en	gFCJFNH
december for	YCJG6[S
december has	ADI@eNX
december is	H=BOVGa
december or	=7Cf=9Z
december so	q.ICL3.
december to	BLGe=AT
december tot	ADHDeF>
december with	HaG1S>G
december ¤	XK8EQ1W
decid	9VC<XWQ
decide	ZU<DHIU
decir	EJaE@HL
decision	8:C_Q;c
declan	eWOC95J
declan ⏎	XYVE;IG
declar	RHKW=CR
declaración	K=Y^?KB
declin	bNG?:X=
decorrenza	EbZQ5C1
decorrenza :	;YZJIJA
decorrenza ⏎	RYAU=H=
decorso	dYAG@M9
decorso inutilmente	aLGNKOM
decreto ingiuntivo	cJGLDNI
deduct	&9SJ]=f
deduct ⏎	EAK?DKg
deductible	@d>^KE:
deductible ¤	=hAZ?L;
deduction	<0Rjd:*
deduction ⏎	E>G_UF;
deed	I3@6_=e
deed ⏎	;<NHBIi
deel	M>W^<C@
default	v=B:6E7
defaulter	j:J@CK9
defendant	W8FIW?S
defendant :	S>I?RHY
degli	E=TCBHb
degree	N>LHFFe
dei	LF:OK4f
dei mille	aLP@6CX
dein	G;aG_;<
dein team	NH[DTH@
deine	7PFMT<_
deinen	LC@DQHa
dejarlo	>.gLHMV
deje	R]ZE>J9
dekk	M[UI>GF
del %	m6L?LB;
del .	a;^M,EX
del :	]YXD=I?
del al	RJ;l8DJ
del ascensor	Q=R>[JK
del campo	aOMI>H>
del cliente	<YZ?WIE
del contrato	M7UJUMU
del contratto	R=aKMJF
del de	G?JO?]^
del dicembre	@JSNa>Q
del edificio	cFSM;OF
del febbraio	?VAD?Za
del gennaio	3PR1aTT
del litoral	aK?S9GO
del marzo	IOZLFM?
del mes	c<KD=LU
del novembre	_HJS>KD
del periodo	S:ZKOMQ
del servicio	[CXH?LR
del suo	SgDF7K9
del sur	a=UZ7G=
del valle	c>Y==JM
del vencimiento	GBdOJOL
del º	VGHCQ[:
del ⏎	EL8d[A=
delacroix	L_TS<G;
delay	4>HgKa2
delcourt	C]KIWM>
delen	Z7M^1B2
delen aan	GFGaAGB
delet	<dD=@^7
delet .	Dg:GAV@
delgado	HTCPbC2
delight	RIIT:?a
delight to	VILV>BU
delinquent	t6=3073
delinquent after	l7=9786
delinquent if	aMNFKLK
deliver	D3UHcUH
deliver on	Y@F5Y7]
deliver to	>:QR]NW
deliver ⏎	XLFS8X;
deliveri	>ARIFaM
delivery	M?3QPYI
delivery .	BKB:M<a
delivery ⏎	Y>A8]9P
dell'art	_J>KCNY
dell'art .	_J>KCNY
dell'infanzia	S=?SDC_
della	RTLVB?O
della polizza	N?RH>Ka
della presente	hELH;LF
della scadenza	=KeKSLB
della sua	TAJTH@]
delle	?=^VI=_
delle parti	P<dOKOI
dello	bHJGNKA
delphine	CaOL8CL
delvaux	aQOT7G:
delvaux ⏎	VONW?H>
delà	jb:A6>5
dem	KGNTG3^
dem .	AfDQUM9
dem konto	_82^N<3
dem sie	G>dWFLD
dem uns	aNMKBNM
demand	mC@/UQ*
demand ⏎	p:F?;I:
demanda	IaAJBNS
demande	Q_<;SQB
demande de	Wb5@MGG
demander	PQSV>IK
demandez	E^?MJ]@
demandé	=8F8_Y[
demandé .	?;HFTY^
demeure	e=<FNTK
demeure de	aMHLHML
demeure impayée	eDDNGNC
demirel	I]LUAM@
demirel ⏎	I]LUAM@
den	ROIFR;V
den .	EQU[W@;
den antrag	6a3A?C[
den beitrag	gIS@=KI
den betrag	YTDKW:-
den eingang	HSAD]L<
den jahresbeitrag	HA>HbFD
den neuen	<Ya@C<-
den platz	OWVHCJ=
den vertrag	f2RD2CS
den zeitraum	aFIQILB
den ⏎	XQH>RLL
dendermonde	GVSIVM>
dendermonde ⏎	CVUIXM>
denise	Y^;5D:N
denken	VL[H;JI
denken sie	KT[LHM?
denn	BWWW1AM
dental	i;G4H1W
dental ⏎	E8R@YG[
dentistico	^NVF=G?
dentistry	fKLI7OQ
dentro	_JKRLH:
dentro de	c3QTEL>
denuncia	fAXR6E7
depart	?GKG]]?
department	AV>^7QU
department of	Fa?^9LG
departure	18I9R>i
departure .	:CM>fDK
deportivo	SF@LWMR
deposit	d@>w.E6
deposit advice	<[?MCES
deposit by	SBEa?>:
deposit date	8YGhHK5
deposit is	:FFS_]=
deposit of	cCDFaQ'
deposit on	;<LTaE:
deposit paid	DXFUM;V
deposit receiv	sHN?4E:
deposit to	IBKeAC8
deposit ¤	xI?U3/"
deposit ⏎	a9IQ=GZ
deposito	?aQH=Y:
depot	@7O;HNh
depot .	JAVEFDa
dept	a,>[A^G
dept .	c5CI=aJ
depto	@bNGOH6
depui le	P9L:K@h
depósito	JBaVYL>
der	W:ENF:k
der .	W0cI4?V
der am	VH?HZOH
der beitrag	b5G=KDX
der betrag	^.ME]<&
der jahresbeitrag	a=?:_A7
der laufzeit	T>IIV[A
der letzte	IL]LFL>
der letzten	QW?KFNV
der neue	BHDKELd
der unterricht	ROU?>AR
der vertrag	=D_D6GR
der vorstand	a>BD[J:
derecho	aG?FDL]
derecho de	gELL;MH
dernier	ZJI2BTO
dernier jour	HJ<=Q[P
dernière	P_PB;DG
derrama	g8:3S;H
derrama del	WABC]H5
derrama para	hGHB@BA
dertig	MCbNFOC
derzeit	ZXSS:J6
derzeit bis	a;ZKFL>
des	CHHLCFj
des deux	4HNSaFW
des eaux	PAK;QG]
des financ	VKL:=F]
des frai	EBG>^[;
des fête	>AaJGIT
des hall	V^?E?CQ
des lieux	G]D]EG?
des mont	_?YGK>9
des rois	F@@@:U_
des tanneur	FQM>RTO
des tilleul	JS9>,Qd
des troi	ZLVH)>W
description	?0L;)Uw
description charg	bILVGO:
description charge	^LLK?OR
descrizione	W?BY6HX
descuento	QD@RD]L
descuento de	O=ABN^H
desde	ESW5@Pa
desde el	T6Z<IUW
desde la	MQUJ=LV
desde las	CdII>C@
desde ⏎	=WSB?W7
desea	<]TJXK5
desert	?WLHVKS
deshalb	YeHO4F4
deshkar	MB=[X5L
deshkar ⏎	<QIXCHT
deshmukh	@NHIOJ[
deshpande	JIKaXM<
deshpande ⏎	KIKaVN<
desidera	P_CAZI7
design	Q^WHDU7
desk	UoNJK2(
desk .	@Z?a_9A
desk by	WTV72NW
desk or	HbOJ>MC
desk ⏎	X5=aXM=
desmond	FQKSaC<
despué	^fT0/<8
despué de	e_DB2J:
dessou	_NQK;WE
dessu	WAPJYK@
destinatario	[?@a8F<
destinatario :	S@Cb:G?
destroy	>FGCPHb
detach	eKKKFN?
detach and	cLKLHO@
detail	TMGG:dH
detail .	A^EWRL>
detail are	fRS@SF/
detail by	WaLTIE;
detail ⏎	FFMAIMa
detto	>2lGXF6
deuda	k?;ICLO
deur	KVVE:EQ
deurwaarder	^>>ERLR
deutschland	?[SL[M@
deux ans	IZGW5PN
deux fois	Y9>RI<V
deux jour	D<aK]MF
deux rive	:DIAcJW
deuxième	M3aZLY.
devant	F=MU>Ia
deve	MQTOI@M
deve fare	=>SRaKD
devengado	CATaBIE
devez	Y<HAOGV
devi	18.GP{&
devi fare	?6D^WY@
devi ⏎	66A<=n8
devic	T^6:LT6
device	TK[PJ9N
devolución	S;=SD;[
devolución ¤	dLBHFNL
devolver	<D]^NK?
devolveremo	;UFcBH>
devon	OSM^=I>
devuelta	fD;H1Fa
devuelto	n8BPDG>
devuelto el	hE=JHNI
deze	K=KQL]T
deze brief	a>9ERIa
dezember	_CDdHF8
dezember .	PEQfBA,
dezember bei	T7NY7EQ
dezember war	BbENKNF
dezember ⏎	H^QPU98
dhr	>G^_OBD
dhr .	>G^_OBD
di	McDPG0V
di .	;R9<?Dg
di anticipo	IBaMGMH
di assicurazione	CbKMHNG
di cortesia	aIFQ7GK
di credito	7IJi9JI
di disdetta	?VZMFNG
di due	LV^MFO<
di euro	iHJV*E2
di fr	JMbKFN;
di garanzia	Gi?>9B<
di gennaio	AR>^DGZ
di giorni	@CiWLK>
di locazione	AcEJIMB
di mesi	MUVB8HS
di non	K7aYSLA
di pagamento	a7;9VEA
di pagare	XDTETK?
di ritardo	SEHa;EC
di san	V<@DUIU
di scadenza	HdSH4L>
di sicurezza	:SWMaMF
di un	NbAY>M?
di via	:ZNE:HZ
di ¤	NTGDZS>
dia	[G;_3D7
diagnosi	ECOMGNb
dial	8R@_6>Q
dial to	@H@a;9V
diallo	5a@X<FZ
diallo ⏎	=_DVIH?
diary	HIR@a=H
diary ⏎	=aQJIIX
dic	dF7XG8/
dic ⏎	hUCT/C?
dica	3VUE?EO
dice	MFc@NQ.
dice nada	JQ_D@A:
dicembre	XM;OT:S
dicembre .	V)JTaCJ
dicembre :	m-=;=BU
dicembre ⏎	@cAVHDS
dich	W:bB?H;
dicht	?3>682v
diciamo	=YMIKYE
diciembre	Z<;aT:Q
diciembre .	c378JFb
diciembre al	L>RLWGT
diciembre y	G4>c[EE
diciembre ¤	dHQBCJ>
diciembre ⏎	P<?PW;Q
did	ZAPRO>Q
did not	r=HC:K?
did you	C8Na:Na
didn't	e<S])6R
die	DM@S[HY
die abrechnung	aGGP;KE
die beträge	GIIBbLG
die dag	>VKHWIP
die erste	aFTR=E?
die frist	ZA?RULG
die gebühr	FGQ6V_N
die hauptversammlung	JBHYUE>
die karte	<b==LCT
die kaution	S=R[>LE
die kündigung	dDJHJHD
die letzte	EU@FZJU
die mahnung	7GGAkM@
die miete	X2N?]GL
die mitgliedschaft	B>aJUJC
die nebenkosten	XG9ZGIN
die neue	I;]J[M:
die nächste	<KYVNDR
die rechnung	F>^KPEV
die sache	cHHGGMI
die sie	cLMM;E8
die tijd	BbTHCI9
die u	PC@T]MC
die uhr	KARMaK>
die van	X=SJTJB
die warteliste	@aPLHN;
die wohnung	9SC]J@X
die zeit	RDLX>IU
die ¤	_7KNRG>
dieci	XS?XHHL
dieci anni	HYB[OI;
died	S>GAHZT
diefstal	?QaLFL@
dienst	;ZI]A>N
dienstag	KJE6IO_
dienstag .	S+C;?Rb
dient	GVZD9a<
dies	O_I8TU5
dies schreiben	a:FHVKQ
diese	[ELRM>F
diesem	Ld@UPJ2
diesem tag	JbKH?F;
diesen	OLEUaE9
diesen bescheid	PEEWXK>
dieser	J3OPL]N
diesmal	IT>V]?4
diez	OZ9TMIS
difetto	bCLJBIE
difference	]6HZE>>
difference ¤	IHIaMH@
difficile	QE?K_K>
diga	I@[IEKO
digital	HROE2ZY
digitale	aNEDOJ>
dimanche	8=U7:^b
dimanche janvier	=:Q<=Wb
dinero	WHB^<S9
dinner	0[8GEaR
dinosaur	JSA96?g
dinsdag januari	S3SALBa
dios	AT<M^CU
diploma	TZDI8;M
dir	J.X_MAC
dire	CaZ>8@/
dirección	G]3UQHV
direct	)AUK};H
direct debit	5GV+~>9
direct deposit	6AJq5DB
direct ⏎	;=Ha@Jb
direction	PEJ6BAd
directiva	D?TMRNU
directly	;FNa[C>
director	IHRS4>^
diretto	H;CBbID
direzione	R8P_=IO
diritto	S5YVTJ=
disabl	>aBaDD0
disagree	S<EK>Ab
disappear	>GF=1Ya
disc	SU9:_=:
discharg	T9G7aBU
discharge	Z,>W0=c
discharge summary	DCMLDMa
disclosure	:WV^>IM
disconnect	TaP=[;6
disconnection	rFKD5E;
discount	O]KFLP8
discount ¤	PCKB[J@
disdetta	VE^;D?R
disdetta .	]W3G_I2
disdetta :	;IcK:J?
disdetta a	D@gNKOI
disdetta da	GDaOKNL
disdetta del	U^;C2Ka
disdetta entro	8:qG8I?
disdetta giorni	HIjOLM?
disdetta è	<86HmM@
disdetto	a@TL?M?
dish	T<^HJAP
dishwasher	=_H=Ca6
display	AdJEUG:
disponibile	<MaX[HE
disponible	VKVF6[9
dispose	dGEKDLG
disposición	@XILQNS
dispute	[O@DYG;
disregard	,6G4xCG
disregard the	2FMBpK8
distinti	YFMA]J5
distinti saluti	YFMA]J5
distribution	E?[RNKT
district	OERHJ7a
district ⏎	Z9BL8BV
distrital	aGBDOG:
distrital de	aGBDOG:
dit	bRKL?CC
dit bedrag	Wa:W2AN
dit jaar	COHa@IS
dite	9=bRNYJ
ditta	P>KHDK^
diversion	A?IGFEg
dividend	(2Qw0>G
dividend of	:?[aDKK
division	D]T@AG[
dix ans	N?VYVG?
dix jour	M[EG:US
dl	;aLGELV
dlamini	X=XOTFK
dlamini ⏎	ZFaGaI>
dni	<^K?8IX
do	LBR/hDT
do .	=-QA];f
do :	V;_;TC<
do a	<;YP[MQ
do anyth	:/GV^C^
do it	[[F7KOB
do not	..RFreP
do noth	(gaLP7E
do so	_PZF,O<
do that	BZZ]<D1
do the	EaL<L6T
do uhr	HOYLWM=
do you	SFNB?Ea
do zapłaty	m<?27;3
do ⏎	M9=7f;9
dob	FE=1P?j
dob :	?CJHDKe
dob ⏎	KIB7T@]
doc	aOI@@GS
doce	7NeY>K=
doce mese	92pZCMD
doch	?cV<OC8
dock	LDO;W=[
doctor	<X8DJ5e
doctor's	F_KB@JQ
document	K==FP6i
documento	HQDUT:N
dodici	MTZKAK:
dodici mesi	MTZKAK:
doe	NHZFYD6
doe je	QSOIXF@
doen	FEDQf?O
doen .	-AAZ_EZ
doen ?	WH>XSHD
doen we	aV=CBFH
does	NaM^*HI
does not	2aLe4EQ
doesn't	X4IMT5a
doesn't suit	@BVJAFd
doet	SNbDDGC
doet u	UR_G:J9
dog	KX96SSN
dog :	;QLK[J@
dog licence	VR=J[B9
dogs	NVI<Mb>
doing	=BYA^NT
doit	NG[>G[I
doit nous	X4gF7P6
doit être	N;EIL_R
dollar	4NB2En:
dom	@8RCD@e
domain	RY=<PXF
domain name	DTYI=_6
domanda	VW8@=G]
domenica	HGW;IUR
domenica gennaio	KOU@NXE
domestic	[dJA?H0
domicile	@TBYWDL
domicile ⏎	>AK]RKT
domiciliación	P7VAaF<
domiciliación bancaria	7C]FdI@
domiciliado	3aE8iB9
domiciliado en	0_CBdFE
domiciliation	V@XCRLD
domiciliazione	P>HDWHK
domicilio	N[TS5GD
domiciliër	QJbIIJ:
domingo	/Sd<5<W
domingo de	;SWE<@Z
dominio	YKSF8IS
don	cHEU=S?
don't	LN]WK,Q
don't .	Q?[MGNW
don't be	Y>WE@KV
don't have	R?VbIMA
don't hear	?SZ?@>T
don't let	7UE[:OQ
don't make	[<aCEDP
don't need	;.Dai<U
don't pay	GV?:QRX
don't reply	K<aOTE:
don't want	>6UEOLf
donateur	3<B=lCS
donation	26G:U;j
donc	9R%Qu:Q
donc pas	>P:FaIW
donderdag	E.T?M@e
donderdag januari	85METBf
done	ZV1CT,N
done !	M3Bd[9>
done .	QJ:9^=Q
done on	2r=<RA0
done ⏎	l>F;:BS
donne	?_CDT?T
donner	NaJC>JB
donné	GJn@<F<
donné par	FBeMMM@
dont	d8IROH4
door	D5W=P^a
door .	Q@[/Gc?
door :	O<@?]7W
door de	P7HWVKP
door open	@EGJ?Ta
door voor	@O_LII?
door ⏎	@NQ8SN[
doorgaan	VZPLEL>
dopo	RZUFK<?
dopo non	<aNLBE=
dorpsstraat	;E:?;Za
dort	S4H[FYQ
dos	cAQASY-
dos .	cNOG>G@
dos años	NGZJUJ?
dos días	K=ZMEMY
dos mese	W/VESVD
dose	A7A95=t
dossier	RK8Aa[F
dot	VIWXAB7
dott	a^P@9?C
dott ssa	aZG@=@G
doubl	a@BBAZC
double	L5J.ZcA
douze	D]QKQR6
douze mois	E^VLBS7
dove	RNTT>JQ
dovuto	B4Q?fRS
down	[aG"SKB
down .	Ji;;XI(
down and	a_QB<F8
down for	W?c:O7S
download	>VaDBTD
doy	ZW9JRJP
dozen	.0Y5UhL
doña	[P6>NC]
dr	HFGYB4d
dr .	TJN[12U
dr s	=GUHXVS
drachten	NOSI>IY
draft	Z4IKW7F
drain	XBI9F=b
drama	^9aDHC8
dran	P]M=PH;
drauf	bYGF:J:
draw	GB9g-f-
draw is	aUIUB@;
draw ⏎	S:F]?a:
drawing	@SUIa??
drawn	i,aR)a(
drei	O9aNJOF
drei jahre	]9WVXI1
drei monaten	WIXV=KH
drei tage	>WKKILW
drie	AaZLFR0
drie maanden	RaR>AB6
drie weken	;N]ZBFL
drill	@]LHF[:
drink	?LDT9bL
driv	5x6J?Q3
driv licence	>sFFCD,
drive	ATQC4SY
driver	ZK:a?;I
driver :	_CH[9>O
driver's	AlEIAD6
droit	K^JULT%
drop	^ABQP%[
drop in	_OGA;DT
drop it	]HUM?AM
drop off	FW>>_7U
dropp	b1D>_:F
drum	B/d]R4V
ds	:;JDOFe
dt	e3@8K<G
dt .	b<F?UB;
du	?P@EbJ[
du .	NBHV]K;
du au	N6>S?U_
du avril	ITGL_K@
du bail	@aNJDK@
du bist	:ASHdJA
du bois	S<ERV?N
du code	R?VNWNF
du contrat	DGaITG4
du décembre	J@F]Z@E
du er	BYRM@KT
du février	PaTHDU5
du garage	SQ^B?FI
du haut	F>aV?ET
du janvier	26J1U^h
du jour	N?]NMNJ
du lac	ATU@IEW
du littoral	CG8RYX[
du locataire	DNbMJNF
du lundi	?IZUOHU
du mois	N<X@WLU
du novembre	O@O^OC9
du ponant	CZOH9MV
du pont	<GG=aSW
du port	5aA<4P[
du premier	Z8;>ZEV
du service	;Y[JUH@
du trésor	aIMHDLL
du val	OS<PP=V
du vallon	S?N<[FM
du vieux	]UVB8E@
du ⏎	Fa-VVF:
duarte	K[IXCD@
dublin	IbIO8CM
due	M=AIF2|
due .	aH[1G:T
due :	@f?c%4]
due after	bHNFDIH
due amount	aDJU?D6
due april	aAB0?=Z
due around	?:LK@Ef
due at	P:F6WYH
due back	57CG6=l
due by	Lb;D^70
due date	m6EEPC4
due dec	BKL@aE?
due december	E<HI]HT
due dt	hAI<:D<
due feb	87@6J4k
due february	U4P%P2[
due for	#n4TRSC
due giorni	C=YG@SX
due in	:3;d"0j
due jan	45D&{>L
due january	aG;#Q6F
due march	aS9)=3Y
due may	^9I?TFK
due mesi	GLaDWD.
due on	z8DY%:G
due to	,D?t#2X
due volte	HZG^=J<
due within	:JL3ag9
due ¤	qDIM2<K
due ⏎	V69"^+]
dues	S%J)l3D
duluth	K6VP?Aa
dunmore	F]JMZ8F
dunmore ⏎	@VK;hG5
dura	T=ZCNFS
durante	O:[O[GB
durante un	W9YTMLC
durata	>TaIA[?
durata .	JWWKDN@
durata :	P@aNGOG
durata di	NUQE<LW
durata mesi	F=VF=bF
duration	Ia[KJI:
durban	SYIBYD;
durch	CY]EJY1
during	GE^NM=V
during the	PLW=<BY
durée	@bOGAEO
dus	GE0Mi:^
dus niet	6PBCfKW
duty	[IM<GPQ
duty ¤	V;W@XIB
duurt	TaBN7EU
dwangbevel	fHCH@ME
dwell	8pDF@J6
dès	HCH>QZY
dès h	PDGFdJ7
dès le	EIJD3X]
débit	;4L5j@W
débito	@?j?ZE?
débité	5@eI_=7
début	AaOA:FP
décembre	SA<aNGK
décembre .	JJ>aI9U
décembre :	aBDUEGM
décembre au	IPaSNJ8
décembre nous	=HEYZKW
décembre vous	A@LaZ@D
décembre ¤	LWD?ZI>
décembre ⏎	O[PAO;L
déchet	aGGKCFS
décision	PO<WELW
défaut	c9bD1E8
défaut de	g@QI;GA
déjà	YDFU<RU
délai de	S9HQMWU
délivré	@n?APF2
délivré le	AlDBPF2
délivrée	?]DDaD?
démarche	CK;bOAW
démarche à	GAAaOBX
déménagement	aZQG;F=
déménagez	J9aH[K<
déneigement	a2^6Q<Q
dénonciation	LFaNGMG
dépannage	@UQNLMW
départ	VV9OE?[
déplacé	@?SJEAc
déposer	gaCA@D.
déposée	a9CLMLW
dépôt	GLMf.U6
dépôt de	NJJa5Y@
día	SQA9S9a
día .	DUQ@[EJ
día :	J?FIXLV
día de	QI;6Z>^
día y	Z?]NGOG
días	FH_WMR:
días .	ESW>KVE
días a	B?eMXOI
días ante	X@bC:J8
días calendario	]@UJANE
días de	[SF;YFE
días desde	RWFL@MX
días natural	e<MD?MU
días y	N=_IXK>
días ⏎	>PZJBT@
díganoslo	?OVZHLE
dû	[C6C]@/
dû ¤	nJKA<KH
dürfen	Q]VQ4?5
dürfen sie	V@WX>D@
e .	OZ>Ga>9
e a	TEVJ@IX
e bike	J]@<]FB
e che	P?[ZEM@
e ci	P@QJ?L[
e f	c>GGOLP
e ha	?:GBWVa
e il	J[OUJ@B
e le	SWMX?L?
e mail	2R_YWI/
e non	^JJ:F@S
e per	aFFMKNL
e poi	YJ]F7GD
e se	i_8K6JH
e semestre	iFJ@=KA
e si	R6MJHH]
e ticket	;9L>JBg
e transfer	U=D=f81
e v	WJNS[;(
e versement	tA@@(D9
e étage	?Ja@SJY
each	o?8V=E?
each .	l-@S)O:
each month	NR9=_9Y
each on	aFM<8DZ
each time	V]IE@@P
each year	HY79XFS
ear	H>F@M>d
earlier	GgS888B
earlier .	OV^BB?7
earlier than	GdIKIG<
earliest	Oa>:;9U
early	&GMYPhH
early .	=<V[DBY
early bird	@7>8?q1
earn	:_2a&CV
earning	39GoI?Q
earning statement	?GMfIN;
earning ¤	=GM[CG^
east	EF:4dE[
easter	-]O4WLa
easy	dJHCM9F
eat	AXB<98h
eau	j8H?;F?
eaux	S=H7PC]
eaux du	ODH>WFT
ec	:CKKdJW
ecco	V=ET@TT
edificio	[aND?HE
editor	;SWDCWV
education	8QCaAZL
een	<GhFKQN
een aanman	KJCFaNJ
een afbetalingsplan	cIBMFOK
een dwangbevel	fHCH@ME
een jaar	Y)wN8D/
een maand	RJWA:DO
een mailtje	?KaKGLN
een nieuw	6ZMHSWG
een nieuwe	ZDZH@MJ
een reken	B>^JGIW
een termijn	G@aHBNX
een week	OE@LZLX
eens met	NA>[KKX
eerder	>n8aBE-
eerst	DCjFTK:
eerste	OWI[:?K
efectivo	J>?1jA5
efecto	=fG9LNG
effect	4cSWO;A
effect .	LXUZGJ9
effect from	?RIUXEM
effect on	;dTCBF@
effective	M^PLG=I
effective date	SaKJAL<
effectuer	UXDC<ET
eft	a3A^Q=.
eftpo	;FKAnC?
eg	.[FbK8R
eg ⏎	3XBeN8J
eggs	h9E87<V
egregio	<VSUaL7
egregio signor	E[TX;L<
eh	XR;>UIV
eigenaar	bNGDMH>
eigenanteil	R[C4Q@?
eigenanteil ¤	MaE6SAB
eigentum	a[CK?NI
eight	Dd@_ZF,
eight week	IfI?SN0
ein	RNa?X@5
ein .	^>F0a;I
ein anruf	DWaJFM9
ein gute	aQHIIMD
ein guthaben	8VJeEKE
ein weiter	V=WE:ER
eind	:1dJVJK
eindafreken	I;AaR@A
einddatum	.ha6C;3
einddatum ⏎	>e:DRBA
einde	BeD:J?S
einde van	F]QMTL7
eindigt	9VhQKD-
eindigt op	1ZaURF-
eine	V[<F<aN
eine kündigung	D_>>0C_
eine letzte	dHEHFNM
eine monat	k>M3LA:
eine neue	:gBD5HV
eine verlängerung	;jGGCJ;
einem monat	W8TEJJT
einen	JYVH?ZA
einen blick	=QPMaMH
einen monat	B4bQOFI
einen neuen	Il<L@K9
einer	HXg=>M?
einer frist	G3fHJEL
einer woche	SEXE?KU
einfach	4Hg2N9Z
einfach weiter	=6pHAI:
einfacher	aNMKBNM
einfacher für	aNMKBNM
eingang ihrer	@SAZUJ<
eingegangen	SJ@6bCB
eingegangen .	LU<D^K:
eingeht	fBNADK;
eingeht .	fBNADK;
eingestellt	1WO9m@>
eingetroffen	D6U?:^T
eingezogen	.BN1t@0
eingezogen .	21S8qA6
einhaltung	NDcLHO?
einhaltung einer	REaLIO?
einkommensteuer	g:@S:?;
einkommensteuer ⏎	fCGK:A>
einladung	>AJGIFc
einlösbar	6gB17M;
einmal	hSHJ@F8
einschließlich	[KcS8A4
einschreiben	U?QXRN=
einschreiben ⏎	bKEMGOM
einspruch	a@GTED7
eintritt	P7AZ2VX
eintritt frei	?FJHEBd
einwendungen	SK=IRNY
einzahlung	pGB>8E=
einzahlung bis	gJKC?G@
einzahlungsschein	iD@GBNE
einzel	U]EJSM>
einzug	G=_TQIA
einzuzahlen	i:==RE;
either	LIg52B_
either party	<>iLHJO
ejercicio	@UULSNG
el %	a<MW=KB
el .	fg@G286
el amrani	OKaG@IH
el ascensor	e:I=LCS
el aviso	G6_DaIL
el banco	[E?OZHM
el bono	=b<aGJ;
el de	8YDKXJ^
el del	[HHE[H9
el dinero	[<FX=T=
el domingo	;UdE>H6
el día	_=M?@Ca
el idrissi	D_DWRF8
el importe	W=MNUJ?
el ingreso	bBIW7H>
el juev	XNKS79R
el lune	LF_V8DC
el mart	F6HDTEc
el miércol	T@_EGGG
el nuevo	QCa>TKK
el pago	hAG@LFB
el plazo	[9XHIKQ
el portal	>RUa=HF
el primer	aEUEDMD
el próximo	^2^B:JM
el que	@KaGRMO
el recibo	^%W3[E6
el registro	UIMY?LQ
el siguiente	E>LW_L>
el sistema	WUBX@JG
el sábado	O2cQ:BQ
el viern	m;R=3C6
el y	HFO_H<W
el último	C^DH^J>
el ⏎	I@a>QIU
election	12L9[<o
electoral	D@ID@Gf
electric	WJASI/V
electric cooperative	_LM9PL<
electrical	>eLBXD@
electricity	=SHq"BV
electricity bill	:GKp%MS
electricity kwh	YGOF8Na
electronic	6GHXQ[P
electrónica	dGNLBGE
elektrische	=bD>;Y>
elektro	U^?W3<7
elementary	I>IIAEc
elena	]ZI;?DK
eleven	SiEHL;;
eleven year	;MKH[HP
eligible	N3VXDa5
elk	L9]C8UX
elk jaar	K@_LFZ?
elke	:HYc5LJ
ella	PYWE<GO
elle	L]N0X6G
elle est	U[WE<E6
elle sera	X=T<PGU
elm	aG;Z*>R
elphin	n9K?@A=
else	?^I?aKE
else .	[=TRJ?K
else can	;]?JHGZ
elsewhere	5bK;DBZ
eltern der	<RSJFKY
eltern ⏎	LUTV8EL
elternabend	P;=BCCd
elvira	a?AGKGL
eléctrica	>@DYYGX
em	BRRYT6H
email	?@]NaRG
embassy	[QF9]?:
emeka	:a>9N9Z
emergency	]PUJ8;P
emergency first	IiNMJM3
emessa	WM?HEAY
emessa il	V[FJII=
emi	_LD9X=4
emi of	^<JDTB?
emil	^gKO;6%
emilia	HXGS=JZ
emisión	RAB>NG^
emisión :	DQ?CRK_
emisión ⏎	aEGGLJ?
emitida	hMJA>@?
emp	?INcFLB
empieza	>;MCSCb
emplacement	J]LKRK:
employ	FOF=EEc
employee	*4AiPC_
employee :	4<@dUGa
employee ⏎	D=MB^MW
employee's	EAKJFJe
employer	#Z9BJ9n
employer :	>ZC>?GY
employer contribution	<ELIEIe
employer's	=CF@aGd
employeur	7bDa=JF
employment	KU>G/=f
employment ⏎	F<K>DJi
empresa	OUXJPK8
empti	h9DAAGJ
empty	Hh/1V=I
en .	LIYEYL>
en agence	RaQC;I?
en année	a=ZMEK=
en cas	DVOEU@U
en casa	:PRW=DW
en cour	6CmYCEA
en cualquier	cFSENJ@
en cuenta	0US[aB6
en daarna	U9FIaL@
en dan	aKPA8AL
en dat	<QOI]LQ
en de	QF@MC@g
en december	bCBGSMA
en demeure	_C>GQUP
en deux	aA;RG9O
en die	Z[AKPK=
en dos	dAXG;K@
en días	QZEL@YC
en een	N?UMIMU
en efectivo	:KJ9lJI
en el	NRKYG?M
en enero	NRNW>KP
en espèc	9CL4n?@
en febrero	B=_EYLC
en februari	KK?@Y_8
en het	S6TXSJJ
en is	CQaJ<JN
en je	@FTB^CO
en junta	dLIEGLC
en la	XDS[;=R
en las	:;]ZUHR
en ligne	][ZP1?4
en loopt	V^9YDMC
en los	[]?C3TJ
en línea	VFA]PJ9
en met	VdM=BS=
en nosotro	>P^NJNE
en nuestra	eFVF:LF
en op	RQ@M]MB
en schrijven	CbFMGJF
en su	I6H__?)
en taquilla	=WZJGN@
en tres	S<KAZZ1
en troi	aOCW?R2
en tu	3eYA6W6
en u	?XNRIGP
en un	TZM=1]7
en une	Y<]METE
en uur	>7TTRBY
en uw	K]:FTL?
en ventanilla	STOCRK@
en vigor	H[OCWG=
en we	DZSMGK@
en wij	SWRLFK=
en wordt	^IJH3JY
en ¤	U8eMDNF
en ⏎	<WNRaI7
encaissé	HAP?bB?
encargo	aUKD@DF
encina	Q:JAPH[
encina ⏎	T>CBSJY
enclos	MKLT@B[
enclos .	fUR*A=J
enclos form	>ZU?C[F
encore	dR8LG;J
end	T_TBIJ6
end .	SVL?VC9
end date	9]GIaA*
end it	P]IBFI=
end of	WaO6K6I
end on	NjA6T;9
end the	I8^FKHZ
end your	X4cD8DM
end ⏎	IfDKDI=
ende	H;VE>9h
ende :	:/AB>Aq
ende der	P6NCRFZ
ende des	G;gLUN8
ende januar	dDCHHIC
ended	B1AV[<g
endet	6YP,Md@
endet am	H8j6?_'
endet auf	A<ULeED
endet mit	:aJAAGQ
ending	6aKIR(a
ending .	eAEDF?Q
ending :	JIMR^K:
ending balance	9DJ?>Lj
ending in	79[>kBE
ending on	aaWEG9-
ending ⏎	E][OQ8>
ends	"eb*Gc:
ends .	8dVIUQ4
ends :	?V[D=RE
ends and	>b?FODS
ends at	<]A]>W8
ends february	;?DG]LY
ends january	8XRAQa4
ends march	4K=:5Se
ends on	0aq6M76
ends ⏎	ID;I>;e
ene	ZL0Ia4A
ene ⏎	bY<8P=1
energia	W@B?aEF
energie	Dm0=MON
energie ⏎	Td?.Q@9
energy bill	LHJD=YZ
energy ⏎	OT:LQ?Q
energía	5:TS]G[
enero .	=ORXDFW
enero ;	;4bEWJS
enero a	Z@W<RCJ
enero al	ERG<6dJ
enero de	KKHSaBA
enero no	IS:ZSX@
enero se	<?OIeMH
enero y	@#TAPXa
enero ¤	ZBRZ9F8
enero ⏎	P"A@JWh
enfant	MF^IUR9
enfant :	dMT>GGD
enforcement	ZIMMVH=
engagement	P9HQOZN
engine	WWIA?a1
engineer	#GH9LJq
engineer :	>?LETJa
england	=YKHRLV
english	P0D;EBm
enjoy	QQOOG1T
enjoy the	O1PKaBK
enkel	?[EI@I[
enough	T6oVIE0
enough .	=<adHH?
enough of	;9kKFU:
enroll	aG2;[DP
enroll in	]E4=SFV
enrollment	]HLE>NW
enrolment	Z/V:7ZP
ensuite	]_J=QA/
entenderá	?HfJENF
enter	E^9A^SG
entfällt	IS9@a:U
entgelt	=8X@?Ba
entgeltabrechnung	B>JbHG>
entidad	aJIJINJ
entiende	[;^MCL>
entitl	PcC[->A
entitl to	JaE_1@I
entitlement	Ja8A6<P
entonc	7d8[IIW
entonc no	C]CX8LY
entra	6VXIBWN
entrada	XOK@DDZ
entre	<?NWAFi
entre el	HIJX-Cd
entre h	F9^Q?I[
entre las	>=]HEK[
entrega	APIm1<2
entregado	O>D]L8L
entretien	@HFN[?X
entri	POU3,3_
entrichten	l7B-6W6
entrichten .	M?NDC^A
entrichten :	fEG6BEG
entrichtet	FLLY<HY
entro	n8W@4?Q
entro :	I_T@5[7
entro giorni	S6XWaJ2
entro il	b9LG6<d
entro le	@WUIUJ@
entro mercoledì	5WcB>E7
entro venerdì	a9C;F?R
entro ⏎	Q;PPGBZ
entry	M_8DTHI
entry of	J=NLLMa
entré	@eDID@:
entrée	MXB5FGa
entrée libre	;<ADELf
entschuldigung	3DKCYNe
entstehen	Q<M=ZDQ
envelop	WK>RX<F
envelope	iP@ZL>9
envie	QSaLHL>
environ	N<>Z9SY
envoi	a>JF;EW
envoyé	P@_CUG?
envío	]T6XMKB
equal	QWS9OIR
equipment	3EZ;SYZ
equipo	8eOC=@N
equipo se	?YQOKNI
er	W@M>I@i
er avril	8ES;^?U
er bijna	@[KIFGT
er dan	I=LM^MT
er een	TGcILJ6
er gilt	?ILXLJa
er is	SUaKDK7
er ist	Q8]J;HP
er janvier	V4U9UPR
er mai	GZLHaK>
er mars	JAJDK=b
er nicht	V9IEFIa
er niet	^]GH6JF
er nog	?bOIBLF
er op	RA@Z:KZ
er staat	X6]HRF<
er trimestre	aFDTEC7
er verlängert	R<GLGK_
er versement	jGIC2HB
er weer	W>XNHMC
er ¤	[>B@<I^
era	e)+Pb@D
eras	3nGD3>C
erbij	STULDK?
erf	aQRCJC=
erfolgt	F;Xh5:7
ergibt	a?Ka2G7
ergibt sich	bALS4H8
erhalt	c>CE=KW
erhalten	247apCI
erhalten .	O"7Kb=^
erhalten :	VHJQ2H[
erhalten sie	5CQeVC3
erhalten ⏎	PHK?ZHD
erheben	S?SGSMQ
erheben .	T?PGSMR
erhoben	a=B8UET
erhoben werden	VHHGYM@
erhöht	Y?NGAKY
erinnerung	^TR=WC6
erledigt	A?Bb^D6
erlischt	Hh><@EG
erneuern	;7HCVEc
erneuert	PMWC@GV
erneuerung	@aNHXG9
erop	OIbFNE5
erreichbar	M>bJGOG
erreichbar .	M>bJGOG
erreur	_<ASWG;
erreur de	f@@FRHB
error	<M:AY6b
ersatz	BcNIFH=
ersatzteile	@[RMLOG
ersetzt	S]PT:A=
erst	Y+BMRUS
erstatten	_AGVGB=
erstattet	U<YT:HR
erstattung	<APhFGA
erste	^Q[P)R;
erste miete	bFQCALC
erstellt und	Q?TJSMU
ersten	f5KJUT.
erstmal	>H[TP?8
ersuchen	g;R><F?
erteilen	^DKF?I[
erteilen .	aNMKBNM
erteilt	^SLBOH>
eruit	CWSJSJ<
ervoor	<3UJaY3
erwachsene	I]>EZFF
es	?BaPRCV
es am	L]KD?CQ
es bei	bDLKHOC
es bitte	Yd>L?KA
es de	STUX;E5
es el	TWJ<OGP
es ist	?DMDiL:
es kommt	>@aC[IB
es nicht	FX[X:J@
es por	A;SJWL]
es sei	aIWMHM=
es sich	Z>LGFNW
es válido	MAjMJL:
es wenn	aNMKBNM
es wird	;I^IEFV
esa	6VbCNF5
esa fecha	=[RHRJ=
escribo por	F?M[XIG
escrita	>KdOMPN
escrito	XQVAPE?
escrow	7KNeSH2
escuela	U7H<^EM
escuela infantil	CLJEaNK
ese	TaDLOC@
ese día	@LRWRFS
ese mismo	R]<HXL8
eseguito	hR8;1@T
esito	DdODDH:
esos	SN?EXKX
espera	iZ2A@JC
esperamo	GUWD[I8
esposito	<>Y=;Gf
espèc	A>F1l<<
essay	2<JR4Hj
essen	bDPI=IR
essensgeld	gNI:TC4
essere	K0X>T^G
est	??WPVQS
est bien	AR>DdJA
est bloqué	E<YNLN[
est de	;RaFUEC
est due	c9cH5L=
est en	6S[PLY>
est garanti	KRaGHIE
est passé	O[@XKMD
est reconduit	E0bH@IT
est sans	S>HK[KR
est valable	8aPGV=C
est à	[a4.<LW
esta	hU5VELC
esta carta	a==YBNV
estacionar	aAF?UID
estacionar en	aAF?UID
estado de	V@REOMT
estamo	N=QSWMK
estar	VI;;RE^
estará	L?RCVIX
estate	WCJ^R9A
estate of	R?Hi4=@
estate tax	TNOEXM@
este	M3fCRY=
este aviso	BI@CR]W
este año	MDfJ<LB
este correo	<XPZHKB
estimada	N[<XX@?
estimada socia	9]NG[MA
estimada sra	US9QZD?
estimado	;WYHRTI
estimado cliente	P;aDZL?
estimado sr	5QRYLGV
estimat	XP;A"Ra
estimat tax	qUH)6EH
estimate	3&@=And
estimate ⏎	-5G@4rL
esto	7NKIOWa
estratto	5RU:OBa
estratto conto	:FF;KBe
estudio	NPC[PI=
está	QNMBS9P
está en	MaBDWI?
están	B9YIQYU
esté	DaKG8JQ
et aprè	G>^KHUC
et de	D]9HdU8
et décembre	UEG=OI]
et fils	QNA<a@6
et h	>5aP=Hc
et il	k^88DL=
et la	aaIFOF2
et le	XPHO4H^
et les	_QN=;FK
et mme	MLYC[D<
et novembre	[F@BUJQ
et on	7B^?aBL
et rien	<R9GZ[T
et sans	jM;H8GW
et si	N>LLYVD
et votre	>aH>WCS
et vous	UF]D=DP
et à	R=_IUH:
et ça	]?IK;]I
etwa	5RCb3QL
eu	5KY8a@^
euch	K4W[PDF
euer	V@^FBKM
eur	{%3]@A"
eur .	Y2C_&aD
eur bezahlt	d8M<?J>
eur by	mDKFH>4
eur fällig	a9K8KI8
eur ⏎	h,5^R-*
eure	a7<WT>B
euro	z.C4^]"
euro .	eBKP@e"
euro al	KFaNLMF
euro che	S@]FQLB
euro e	a_AJ?M?
euro in	PONJFa?
euro per	RVRKEL?
euro ⏎	s%42[?"
europa	?cPH@FE
eusebio	AbMEBFD
eve	R>U@AaL
even	Z?R?FNV
even .	Z7EIUM=
even for	[Z>PA@F
even if	JPXTWE;
evening	N7G:[<U
event	B5DW-k?
ever	2EJP?_[
ever .	:3FS7]a
evergreen	Ta,9Ka@
evergreen insurance	Gn.KHKF
every	@IE=FuJ
every day	V<JFJaH
every month	Ei?AO<W
every year	E>NKEG^
everybody	PMOR?4[
everyday	FW?DAH]
everyone	RaUAER;
everyth	E4-QXeX
ewan	:JGaBF^
exactly	B7[ALH_
exam :	@UXMJIT
examen	Va7SIV0
examination	j)<X&1T
examination fee	aFMJHK>
examination ⏎	S7F?><^
example	"TP'L~L
example .	><OF;b_
example ⏎	/[Z=H^H
except	ON^VKD:
exception	h<D>9EP
exces	IYTc'<*
exces ¤	IYYQ4B7
exchang	D:HTa=N
exchange	AKA0U]R
excl	PLhI6K=
excl .	PLhI6K=
excus	A>DF@Fi
executor	K@I^QBG
exemption	W?K:TEZ
exigible	x<=94B7
exigible le	p>A=9C@
exist	:XRJ[IH
exit	@bOIN5J
exit fee	BhQLI72
exp	4c<LLY5
exp ⏎	EeHE>FG
expect	M5:u&+S
expect it	NZK^DM7
expect to	><I]>Db
expedición	CaBB?DO
expediente	^;I=T?O
expens	;AEjJ<O
expensa	iDKF=E@
expense	VYDA>BS
expir	>pN(/j0
expir .	_;?8K[L
expir :	/d;C9a-
expir feb	?XGIV=S
expir on	DyT:#1'
expir ⏎	9kC@IY/
expiration	-aZ>2f=
expiration date	2ZD?6hG
expire	.jM3%NT
expire le	>V[<<Z2
expire on	<K=<8;f
expiry	RjE?I<9
expiry .	I]XMCN<
expiry :	JjMMMM5
expiry date	bP@?>8R
expiry of	OYPL@K@
expiry ⏎	?aEH[G(
explanation	GFNZ;NW
explanation of	GFNZ;NW
export	6aIj3@5
extend	Eeh6:<6
extend .	<o;EEI6
extend by	E-qBBKR
extend for	AShLGI5
extend it	CkFFGF9
extension	IdINBGE
extension .	S]LLPA6
extingue	^f3K=L@
extra	DD?aBbG
extra .	W/WK@a9
extraction	R=K7bE7
extrait	VB^U?HA
eye	N/<@V>m
eyes	V]TM>E<
ez	8b@E<A]
eén	SaDKDJB
f	Gj;0W1Q
f .	V]CFR<@
f :	iEN?:KC
f cfa	^EEKSK:
f lli	8UQDbG@
f ⏎	5a<6U>Q
fa	MCb:)7]
fa ⏎	OYJH??W
fabbri	[9WQ5AS
fabio	ZYCX<LD
facciamo	>:fMBLR
face	@[W??VN
fach	U=aJTN?
factory	:aC@SEQ
factur	IHaHSNC
factura	SKAGW2O
factura .	X<REOHD
factura :	7eYA7MV
factura de	H>IBXKY
factura ⏎	b.A?CDW
facturado	MJK[6JZ
facturation	ZCVX:M?
facture	]*EGa5B
facture de	b>LTGIB
facture du	U880^CJ
facture f	V:IARFI
facture n	]AH@KAV
facture ⏎	[5@>M>V
facturé	P6IDUD[
facturé ¤	?GHJVK^
factuur	YLDCV6.
factuur :	KdPA5MG
factuur datum	V?QKSFA
factuur van	[BNVGI;
factuur ⏎	W5@8U;I
factuurdatum	mC9E?KE
factuurnummer	oI:I:KL
fahren	>HYIAJ]
fahrer	M?DPUAT
fahrrad	Q7;TXCR
fahrzeug	<bF@>EI
fail	lDdH-:<
fail which	hFd>0F+
failure	E@I<8iD
failure to	E@I<8iD
fair	#A]e.J]
faire	P?NTV8T
faire .	>>4Tj?Z
faire parvenir	nDCB7F@
fais	PQPFYG@
fait .	@IdLKII
fait le	TD>;BQ^
faite	KYNDVJ=
faithfully	Q0XDZLT
faithfully ⏎	Q1YKVMX
faktura	a/:"c3%
faktura ⏎	N5?'g8/
fakturadatum	i9D75<<
fakturadatum ⏎	i9D75<<
falegnameria	d@ID7HW
fall	cQGGQF<
fall away	4aDWfC'
fall due	s8P6IC/
fall on	b@YQ7S4
fall to	fQF=>I:
fall ⏎	A@IIXA]
fallen	W8<C_HK
false	U>TGYL<
falta	N0M]WDO
falta que	:9RaPIT
faltan	fS=@DF;
fam	NT2<G^M
fam .	NT2<G^M
famiglia	2LfTQO=
famiglia ⏎	G?aH@WF
famili	dI8==-a
famili who	a=SDRH=
famili ⏎	P3;=@;k
familia	PSSRRE;
familial	7U=b6DW
familiale	Y>PMVME
familiar	BVVWKK<
familie	UXNVT00
familie yildiz	Q?RV=JS
familie ⏎	HbNF@B<
famill	Z@D?UHR
famille	=ZVRVP?
family .	U9EBVVU
family dentistry	aKLJ:OT
family ⏎	<_WRTL<
fanno	a?UK@NC
far	aUS>7<I
fare	PC:L^VJ
fare niente	@9P^VG=
fare nulla	=W?SYYD
farm	]RE0UGI
farmacia	]=EU:FU
farmer	TSIX>DM
faro	I?GKWFW
fast	/^C6J^V
father	[KI;OHS
father's	N;MJPKb
father's name	H=MLRKa
fatima	8YVDX?Z
fatta	L;HBQIa
fatto	K@bHCMQ
fattura	Z4?Ia;2
fattura del	RQ@YKGA
fattura n	a6?@MHH
fattura ⏎	L3H7b@;
fatture	R_MS5KC
fatura	g17.Z53
fault	TkA;L7;
faut	Oaa;4H4
faute	S=T9SEX
faute de	V>WF<EX
faveur	LFAaHIA
favor	ZLHZ:BC
favore	<UXi-=H
favour	:VJgBF?
fd	>QELDKY
featherstonehaugh	<aKWRH:
featherstonehaugh ⏎	EbL[>L?
feb	MK>7GaY
feb .	Ga7OOIL
feb :	N:[>85i
feb ?	pND92:4
feb am	b=W];@4
feb and	PRQR9a8
feb feb	S>QEaY9
feb for	5F_a9?N
feb mar	]<I@;<[
feb or	XWE>;=Y
feb pm	V;IEKUR
feb to	DEWY/_H
feb ¤	w=BA1M-
feb ⏎	WQD9R^2
febbraio	>LS8GaX
febbraio .	5Rm--CU
febbraio e	:H_WPAP
febbraio ⏎	J@A;GiO
febrero	EGWF<XZ
febrero .	;dU>@4U
febrero :	Q<XJGHX
febrero a	UN9E?Ja
febrero al	=4HIFGl
febrero y	ER_<@AR
febrero ⏎	F4HA:Pn
februar	P@YX@O;
februar .	D?aNDVI
februar :	<ZMHDIU
februar an	>@aGIH]
februar aus	=8TQ[GU
februar bis	>LLBAR^
februar und	HO<Q@e3
februar von	VIZ?WB9
februar ⏎	WX?.KNO
februari	T=QN4OX
februari .	E[LHI:V
februari de	:?Y@aa>
februari en	TM[I=JI
februari is	U?RDMKT
februari op	TVRPAJ@
februari tot	?;aLFKX
februari zijn	>XWNJMF
februari ¤	I(ga6Q5
februari ⏎	SN:JCJX
february	UGDF7_^
february :	O+GNQLb
february ;	MVIK2IX
february ?	pNE187J
february am	1=KADBn
february and	aES=HaD
february as	@AEEcCZ
february at	?4SN0Gq
february between	C>KC?Fi
february fees	KKNC^E;
february for	BThN>T,
february from	_49D>9g
february if	QH5ECXc
february in	UQ[ZCF6
february is	L;S<bTL
february on	dGN>O<<
february or	pM>4HX(
february paid	QNOGRN?
february please	M:HZ?CV
february pm	M6@96[a
february so	F[<ROKE
february the	XOP9:?]
february then	8VV:<a5
february to	J0_33_a
february unles	TgP<5?6
february until	==EJHX_
february we	YS5=>QT
february we'll	IQD4QL[
february will	a8A6-Cb
february with	5DOHAh?
february you	ONXHA=V
february your	2WEQMOZ
february ¤	^3;FRR9
february ⏎	R@<@MJc
fecha	EJQON<[
fecha :	FIB6eFG
fecha de	EXTZ9=P
fecha límite	oLW?/F6
fecha ⏎	3=HaaGS
fed	IAGfCL>
fede	=9VM_MG
federal income	GJNDDLc
fee	a6G?]d1
fee .	P=Z'^VA
fee :	bEOJQC>
fee appli	MFNV=aF
fee for	M5B:O]Z
fee is	Z-W6PRU
fee of	Z8QA=fG
fee r	]:=DKCW
fee receipt	=UIIbL@
fee rs	aDDV.>J
fee ¤	[TNFX?"
fee ⏎	K5>]PYH
feed	T9BNW@L
feel	QK[IC]:
feeling	9=mFUF6
feeling .	C?gKCLC
fees	z;G/T%?
fees .	DW@?WGQ
fees :	L]GAaB2
fees and	J:HXUCO
fees are	QQP?[A<
fees for	a:B5a;'
fees ¤	yOB/69D
fees ⏎	d8M7R@.
feet	?[AXFX>
fehlen	^5BV7BI
fehlt	p=7C?LC
feld	YPB9WDH
feld c	NQ;C[KO
feldman	T@LY4B^
feliz	HXMUWC6
feliz año	IWKWRF<
fell	dEG;SBE
fell due	j9FGAM>
fellside	3]D[M]4
female	QPJI@GU
female ⏎	GCMLJLa
femi	G@Ea39e
femke	XXD;RGI
fenc	dOEBFU;
fence	BU:]Eg%
fence weld	[MH^>H4
fenland	EXG;W:Y
fennel	?OT]UC>
fennimore	9kO;9DK
fenwick	KCMV@E[
fera	G:]L]JF
ferie	<9JdDDN
ferien	SNHO>>Y
ferme	Z>a?U7H
fermeture	>:TFA@d
fermo	NMNB5A_
fermé le	^AIK>KZ
fermée	B5CAE7p
fernand	=aJB@EU
fernhill	BLHCaGT
ferrand	R7ELU?Y
ferrand ⏎	Z;GM9F]
ferrante	^IST>?I
ferreira	?QPVSMN
ferreira ⏎	BTRZY?7
ferretería	TTM:YFA
ferreyra	H7=XC]V
ferri	TWA<T<L
ferrovie	;ZKW@GV
ferry	A]>OL<W
ferrybank	MM?;04e
fertig	];DICBU
fest	BUbN5VE
feste	JVHG=H]
feste .	@E^NKOQ
festgeld	;_QA@WA
festgesetzt	b@C[7BC
fetch	LY>T5FP
fetch it	C=HR>Qa
fever	R;MJIJc
few days	c:QDZG7
fewer	X>^LIJC
fewer than	X>^LIJC
fi	[JTF<EU
fianza	:aBX7FM
fiat	[@?@YHI
fibra	SIX9KY7
fibre	MHG8a_5
fibre ⏎	RLNKWQ;
fiche	=RI]OI@
fidélité	E?CAX_7
field	[XM0E:T
fiesta	EGJC9[]
fiet	9T:O6cO
fietsverzeker	?PXJSID
fifty	;]ACQ[E
figlia	P>PLSNV
figura	_H8D5Ge
figure	R:PXYD<
fija	^UEL=KV
fijn	a7UEIJA
fijo	[R_F4C;
fil	;QXaBH<
fila	KdO;NG.
file	PVb*C=T
file .	aMU:/Aa
file ⏎	>V;BZHW
filed	JUG;<YX
filiale	@CaBC^L
filing	e>IJ9AN
fill a	C@IKHHe
fill in	,=aZ5YV
fill up	?[RGGUI
film	6[VDNV=
filter	.:V<UAj
fin	=gRK2O>
fin .	7/lLHJS
fin de	5iWK9O'
fin del	_[?KAMJ
fin du	TTSARI9
fin le	Kc:;7["
fin previsto	L8BKKKc
fin à	R?XMXNA
fin ⏎	Dc@JBI@
final	O/8R^UM
final balance	bBNWBG?
final bill	:;GEfBQ
final date	kHLH;J>
final day	DIJ<CaJ
final de	V>O[=LE
final notice	Z:=ECd3
final payment	O@K5dA<
finale	L3@61:n
finally	1NeE:GV
financ	MIK9;Lc
finance	gG4W2TG
finance ⏎	^0CUWDE
financial assistance	SFM<ZJI
finanzamt	V85UG2T
finca	PAL7XBV
finch	KYP66FY
finch ⏎	RUO=@CV
find	B8DZEZa
find a	6<HUFPb
find it	>8EaTaD
finden	B7aCaHL
finden sie	G?WI^MF
findet	@2XUJWQ
findet am	9;>XOYU
fine	cGB"a<G
fine .	S9OAa>S
fine :	b?KD=Z8
fine and	[@K@[A8
fine del	Q^GH@MD
fine if	h@GHFHB
fine of	hJDE@C;
fine ¤	<>I>m:4
fine ⏎	hNKH=J?
finger	V-aQaB3
finger .	[5VCZC:
fini	88YA_Ea
finisce	4Pl?9@1
finisce il	:LcCCF?
finish	'yB"KVC
finish by	>N:C9Dg
finish on	3tG&G?E
finit	LL^QN@3
finit le	<RaGDHC
fino	BXQ:@MW
fino a	XIO<UX;
fino al	>ZN=>I[
fintan	<TEY[I7
fire	HRFI@2_
firearm	AZTJ@JM
firm	_OVA;HL
firma	@EMZ=ZY
firma :	7OOUOHS
firmado	aFKR5;S
firmato	I?]KRAX
first	X9BYFaK
first aid	8g>9L4L
first bill	ZE@I^ND
first clas	]=OJG]C
first day	2XF70Nh
first half	V@HHY=L
first installment	aLMFLLG
first instalment	HDWHTZ?
first lesson	DQ^DYN5
first month	[-ET6h4
first name	JENHKLa
first of	tI<1@:0
first on	>SX6[?V
first one	e>S9T<>
first payment	X2Lj=A;
first term	I6MMBKe
first three	GBEHFd@
first ¤	hILNE5C
fiscal	@:Y=7Zb
fiscale	L[TTDM=
fish	OQ:M/I_
fissa	QXDAZF;
fit	fY;:J<A
fitnes	I]M;TR@
fitnes ⏎	VaACXA5
fitt	?37"WoP
fitt ¤	V6C=Y7R
fitter	LIHGHb>
five	Ca[bH&=
five days	UXJV=GC
five minut	?NKJJIa
five week	8ca@@AC
five work	SFYC^H9
five year	;fWY4<<
fix	Z_:9NF@
fixe	N[9SVS>
fixed	8wH5J1K
fixed .	F]RHXK9
fixed rate	/cMC;OQ
fixed tariff	KGbGFHL
fixed term	;k1@WD;
fjord	HAHDEg9
flame	[bMBFF9
flat .	[^LIAC;
flat b	]?HCPMS
flat ⏎	@MVV,K^
fleur	O;KBN=a
flight	TG:W"O]
flight from	T?KU?[F
flood	3NA]C:_
floor	BQMT1Ea
floor ⏎	=7PIITe
flor	T?MMEK[
florian	B?_[<EN
flower	G5ET::g
flown	ZfF@=@3
flu	-FT>9<l
flue	REE<T>W
flue swept	Z<KBXC:
flur	H_F8;YC
fly	:l8,ZK;
flying	YPJ=9a8
fob	VKN=_C6
foglio	aaND6F>
fois	X>HSTIC
fois .	L<@]GFW
fois :	f>CQ7=<
fold	RL>@9XY
folder	9G?XWUT
folgen	aa?FJKH
folgt	PFN>BI]
folio	97FMVG^
folk	GSZ?[Q@
follow .	a9NQOCG
follow :	NAJW>WT
follow on	[WSBRL;
foncière	R<AQS[<
fond	iQDF17I
fond er	bKJEGL@
fondo	EHIbR:H
fondo de	MHI]GD@
food	Kd6?QBQ
foot	]9SZCGF
for	KIIEHaW
for %	;<HEDj:
for .	dB<;O1V
for :	NS<EYMH
for a	3Za4DZM
for all	DTBAeQ6
for an	BL7:9?k
for another	P8s492R
for any	?YKN[GA
for anyone	6OQIHk6
for april	BEDIS:_
for as	:XPFVCV
for beginner	JYGR;EO
for being	f7XQL@=
for by	E:EQb8L
for choos	RXS;LFK
for christma	NSNTDV:
for collection	LYJa5CL
for days	?YbF?[<
for december	a?G:]EP
for delivery	7<J6QaX
for each	dVS@=J9
for every	NJX=6OW
for february	Z*8+e6a
for five	BXDU>HZ
for four	_EB?CDa
for free	^JDCB[?
for from	8MWK_LW
for giving	<9A9N^X
for good	aX>=QI0
for her	GcVKJF=
for his	XWDB=BP
for home	G<DF?Z^
for income	@CNA]KY
for information	<8C8;Br
for is	g8EE=AI
for it	Z.Pm<2/
for jan	Y:DU:8[
for january	Z1<>]EH
for jury	@AJEJHf
for lett	:QACaGI
for march	X3Z9Q?N
for me	_7B>DC[
for money	U7>MLCb
for month	1fZ;FX"
for more	R]TY@I5
for mr	MYB;>MT
for new	8IH:NcN
for next	HC]D4:_
for non	WS9H=L]
for noth	5Z?AZRM
for now	XHHB9Da
for october	[NOKaN;
for on	E4B85n8
for one	GUa6R]%
for our	Z?VIFY:
for paying	0NOApNF
for payment	X<G-a=G
for renewal	+bB:[SF
for sale	KaII;E@
for service	AjJIBM3
for stay	=K9D2dW
for successive	C:kOJN?
for taking	[ZXGAH>
for tax	C:JDDaX
for that	ECZ]P9N
for the	L7SSMDa
for this	]RNYEJ7
for those	8:DVODe
for three	EbJWS:5
for to	GGLK@Kb
for twelve	8^Wa8@<
for two	*~GPGI"
for up	XHYY;AN
for which	aUY<EE3
for work	9fGc5CA
for year	=?b?56h
for you	MKN]Z>B
for your	]F>2MTU
for ¤	>LRF@v7
for ⏎	R.WFOaJ
force	8VU7S>U
force until	>TT=4AZ
ford	TJ<D?[R
fordern	fEDMDOL
fordern sie	fEDMDOL
foreign	BeKIIK=
forfait	YEQRG9J
forfait ¤	aC:BRIC
forfaitaire	k@HFLD=
forfaitaire ¤	cCIHQHB
forfeit	QVW79_0
forget	%WG1t6F
forgiven	2CL?o?5
forgot	^QCY@G>
form	@ASEF:l
form .	06bYVGZ
form a	EkHJDG4
form and	MC7E^GV
form by	82NWBAd
form no	F;JYAGa
form of	DDRKaGO
form to	DIbR=GQ
form ⏎	WYK=JAM
forma	BPQ6eAE
forma de	C9U;dF=
formulario	=CCWAFa
formule	9[SCKNJ
formulier	9Y<]?FU
fort	0ReAEQQ
fort .	E:iIEM=
fortnight	YXMSDD=
forty	:aKSQS;
forward	K7OHG1c
forward to	]PLF:CR
forward ¤	0>P[G@b
forward ⏎	S@H:1Ie
fosse	iIIJ:LI
foto	S[L9C@L
foto .	VOAI>M[
found	N]IIXG5
foundation	WUIWCD@
four	VHRN@KS
four of	[YPH@D9
four week	N8]f;5R
four year	Lm=@@D1
four ⏎	GMCJE@a
fournisseur	F@LHaIY
fourteen	_PKHJD=
fourth	aWIKAG>
foyer	[NBRF?Q
fr	KLGGO1Y
fr .	i5QQ;5H
fr uhr	IZKG]J=
fr ⏎	=[>B_CN
fra	8VKKaJS
frai	S;I1QhG
frai .	^B@F=]@
frai de	NKA@Uf'
fram	?;K=fX:
frame	P]@:U7D
france	8QKCaGX
franchise	d<^G>M=
frau brandt	KbDUB<E
frau dr	QT]<PI@
frau mag	[R@P6FO
frau petersen	FaAF:DW
frau ⏎	R4G@aXL
free	.I<56}P
free .	OH+(SPa
free cancellation	=?9>G/j
free entry	:d7GXI4
free for	JCJA<aY
free hear	C?IGJg<
free month	?_X>11O
free of	?DSY<1^
free on	7XXGDGX
free to	9_;A>[C
free trial	9Rf?=I:
free with	W9aJ>a<
free ⏎	M5=:;l9
freeze	QH@COTU
freezer	=8HW>@e
frei	@V=SI4_
frei .	IdNJEJ:
freiburg	:CSFaLW
freight	RCRI@ZU
freitag	XFZR2OI
fresh	2n@UD:G
freuen	2GJQ9Vb
freundliche	JRXQQG<
freundliche grüsse	IYRNXH/
freundliche grüße	OE[R9LS
freundlichem	F_=V3LW
freundlichem gruß	F_=V3LW
freya	pAH@9>B
fri	C-D%U"v
fri dec	WEK?MAZ
fri feb	PAIBa:T
fri jan	V5C7<:i
friday	Z<Qd?/G
friday december	Y=EZ6<Q
friday february	5OSa[<0
friday january	Q7RKWCR
friday march	^PKVB9C
friday th	VIVR=>M
fridge	94BWI5i
friedhofsverwaltung	Y[B>2IO
friend	=T;-agE
friend of	,L+,Zaa
friendly	_DBE>VO
frist	EK[:_>E
frist .	VZC@QH?
frist kündigen	@bKB=F8
frist von	L1eFMEI
fristgerecht	Na7ATI4
fristlo	nE=H;LB
from	<O9RMZ_
from .	T6?Y1Mc
from :	8[aL>VO
from all	ODUY>?T
from am	7IIC9>l
from april	IUIQA)a
from august	M<@5ZEd
from december	]IERGZ<
from feb	ABTS@aP
from february	?S3OBRb
from jan	6iSaFP/
from january	MVFS0XG
from july	A>SR;Kb
from last	WCDa:>Y
from mar	V5ZT>^M
from march	U5CAGDh
from may	>7_]GVO
from me	ZEK>_>>
from mr	RDM@gE9
from mrs	=@JGaa>
from november	3:HjW:S
from october	9VIc<?J
from our	EYB[A[>
from pm	9UHEB8a
from r	89Z>AfA
from september	K=AYSGQ
from the	UV:<U8X
from then	@a^>QM/
from this	SMOF<=Z
from to	XE>.CLe
from us	QE9]SPG
from you	bRf>99;
from your	PNN'p#I
from ¤	"IC(V~@
from ⏎	:[@XG1R
front	RMLY3NP
front and	MUIBTX7
front back	_BK>LR=
front desk	LZ[ZB;1
frozen	M?LWS];
frühesten	?UKTA:R
ft	aF11CAO
ft ⏎	[@=5C1O
fue	STHCZI8
fuel	WK=KQa*
fuent	[=VEPLU
fuite	SY>GVCB
full	5WEL^UK
full .	,BCGY_Z
full amount	oHLG:DF
full by	n;GM/P7
full days	GMNF_J?
full fibre	E9DJFfP
full on	REJ;cLL
full year	O<O<=Qb
full ¤	Y[FLI@H
full ⏎	7[G8R=W
fully	/ACJjY?
fully paid	;QKKeB6
function	OEEAD@a
fund	MR4gK2C
fund .	YNG4TBP
fund hour	aKMDTKA
fund ¤	Y@E@Z=9
fund ⏎	37DoK<Q
funeral	cAD?_T+
funeral director	lCL9DGA
fuori	[=RHKY=
furniture	E9AY.^a
further	PJaEe5>
further is	@<KE]La
further month	?6lNFMA
further notice	WMSC9BV
further to	:;TYWJW
future	T@BH=UY
fällig	^_/*M/L
fällig .	s[90*B-
fällig :	PYI9BCT
fällig am	gYC-?;D
fällig ⏎	9YN5gDJ
fälligkeit	cLO(P;7
fälligkeit ⏎	XFT7VAH
fälligkeiten	aJIHKLE
fällt	YYN?NH<
février .	IRV6TFR
février :	=WTF=aG
février pour	ULS?X6P
février ¤	T=A_88=
février à	^SJ<6LT
février ⏎	RLGEJa@
fête	RSV?5YC
fête .	JHXJ@VK
fünf	GdBRTT+
fünf jahre	FaCC[C<
für :	@TK:S^;
für alle	Y_NBDI/
für das	LXCGC2[
für den	IWAG^<J
für die	D:OVK,f
für ein	<8eIYM=
für ihr	=;af?E;
für ihre	_L@IB>X
für ihren	BaHB@DU
für januar	aURL8M>
für monate	=]VC@GC
für sie	GS<AI]V
für weitere	BTbHDIE
für ¤	6/q<;Z5
fürs	WE7:RC_
g ⏎	:]CYQM;
g'day	*aPRWDF
ga	Pa;?W@M
gaat	MGV3[KG
gaat de	dJ@NENK
gaat het	_RQJ=MA
gaat in	MW=F;Lb
gaat niet	7OIHgIP
gabi	NXTMJM>
gagnon	HBZ9[DQ
gal	j=G3AQ8
gal ⏎	gHJ<O@A
galette	JDH7DZY
galette des	F@@@:U_
gallery	T?IGFAe
galway	XaRT4M8
galway ⏎	STKZ9QG
game	YY>52NN
ganz	S/aFSFU
ganze	YBODYM<
gap	XGQAb=-
gap .	_RAMJE=
gar	?KIA6Fh
gar nicht	CLEB6Fi
garag	9cNE@EY
garage	TbIA@0R
garage ⏎	Da>CM3T
garaje	9W_HED5
garanti jusqu'au	GJdMHIF
garanti seront	aDSIAHC
garantie	Ju7KMJ"
garantie de	Wb>EAGC
garantie jusqu'au	HChOIMA
garantie ¤	NBNV=aG
garantie ⏎	@lB<;=:
garantiebewij	Ah?B;A;
garantiebewij ⏎	Ah?B;A;
garantito	RZMKVH=
garantizado	B;lOJNC
garantía	@_LRXN5
garantía de	@3aD[KT
garantía ⏎	CcBC=U?
garanzia	Mf8D?HJ
garanzia ⏎	BiAFBC9
garde	1GlVV;N
garden	YFFB[5U
garden waste	V>TDTHP
garden ⏎	YOUGPE?
gardener	]QO:S@:
garder	Lq'B<XE
gardez	G^X@S:8
gardien	KBNIEMa
gare	BLVAO@]
gareth	EcLEJGB
garnier	AIGNDHa
garten	Q;ZD>HY
gas	OaJ.MLJ
gas bill	^IJ9VK;
gas main	I=JLKGe
gas safety	Bn?=7C>
gas ⏎	PPE:B;f
gastherme	O8VC?Da
gasto	P186UbN
gasto de	[;C?I]A
gate	IaKLMDH
gate .	UYCV<9J
gate code	OEOA[@K
gate on	HNVTM=U
gauche	]aDA;D?
gave	)QNWaGQ
gave us	9NJXRUW
gave you	8kQFCG4
gavin	C>V>bIF
gaz	J9SCc@Q
gb	,W?KiO@
gb ¤	9=ECe[H
gb ⏎	AaZIMI6
gbp	Q<DAIj-
geachte	NZN>AZJ
geachte heer	?dIJLVE
geachte mevrouw	QI@<E[[
geb	MiG&M6A
geb .	MiG&M6A
geben	gHYD9B=
geben sie	cAX<2IP
geben wir	VaBCNH<
gebi	<j=C8D=
geboren	DTLUL5R
geboren am	9@DVACc
geboren ⏎	RMETS?=
gebreke	fAFJCMG
gebühr	UTHBHX?
gebühr ¤	^COCQ@?
gebühren	SPO?KDT
gebührenbescheid	iIGE7IG
gedaan	BH6S?Be
gedacht	K^<I@EU
geef	YUKW9G@
geef het	G<^ZFMG
geehrte	;PKZYMJ
geehrte frau	9PI][NI
geehrter	WY>NK:L
geehrter herr	W[:NK:M
geel	AX<BP?a
geelong	>dEI<Y7
geen	BSE+VRa
geen ⏎	]D>FMKS
gefragt	J4_GCHV
gegeben	REETZM@
gegen	aIAMQ_,
gegen diesen	PEEWXK>
gegenstandslo	GBA;jH:
gegenstandslo .	KDB<fH<
geht	TX^J>==
geht am	6JaaBKE
geht bis	SJcC>D.
geht das	kC>G?MD
geht es	?fKG?JH
geht's	K3mFAI=
gekauft	:hCF::7
gekauft am	>gJA;;;
gekregen	AaCHaKG
gekündigt	WMPE;ET
gekündigt .	eHOI@J;
gekündigt wird	S:PKIKX
geld	r31[@O2
geld nicht	lF9G<LB
geldig	CsJ90Q#
geldig t	AhEAEB6
geldig tot	;dJC9X7
geldig van	EfCGGB=
geldt	NGS>UBN
geleden	DTLZ?KX
gelegenheid	eEFJ@KE
geleverd	a>YV<E=
geliefert	C>N[S=E
gelieve	sBLC7GA
gelieve te	cKLKELG
gelten	@4aCMWT
geltend	aGCBGMV
gelöscht	GU;QOGX
gelöscht .	GU;QOGX
gemeente	?c7@T-^
gemeentelijke	hGDCAFH
gemeentelijke belastingen	aLJFFHL
gemeinde	NN:N84f
gemeindewerke	XCER?CU
gen	R9YZ:BN
genannten	=D;EfMV
general	AbEBVQK
general insurance	<a>ZZE>
general meet	?NWDGK[
general rate	eILLIM?
generat	UYX@XF3
genitori	J/Z9BAb
genitori di	_CBITN>
genitori ⏎	;9[BOE_
gennaio	X>GMEMZ
gennaio :	9LU[XHQ
gennaio ?	lG=F;F?
gennaio a	K]ZB=J>
gennaio al	@2F<5a^
gennaio alle	37fEUIR
gennaio dalle	CWEIA?c
gennaio e	J=KY=Ja
gennaio non	S<VE<[D
gennaio ore	I>H?87h
gennaio si	@5fGIJZ
gennaio ⏎	TB?UPGR
genoeg	TOZ=RG:
genoegen	a?SCTG=
genoegen ⏎	aBZF=H?
gentile cliente	IPjR?D4
gentile sig	?RG;f=L
gentile signor	E^AR9HT
gentile signora	c4WPCEB
genügt	HRd7EU-
genügt .	>R^HSI=
genügt ein	H[SGGN>
geoff	YPG?THI
geom	SPJD7VV
geom .	SPJD7VV
geprüft	R^BSEA:
geraghty	h<MR6GH
gerda	=WH?W@O
gern	VaF5J?O
gerust	;OCFbIU
gerät	>dPC@A=
geräte	=h@B=D:
gesamt	xA5L=>;
gesamt ¤	mFD9D?B
gesamt ⏎	aG>FLMI
gesamtbetrag	5GHHnMK
gesamtbetrag ¤	.HOJoMM
geschlossen	JId;H7T
geschlossen .	UCM;N?[
geschorst	_<ELAMa
geschrieben	M;9BaJZ
gesendet	J>UJDIZ
gesendet :	J>UJDIZ
gesloten	ZNA9-N]
gesloten op	d?QB=Y8
gesperrt	A^3CU>Z
gesperrt .	Oh8LGJ9
gestellt	[EOCAZ@
gestion	=MYFDaC
gestione	QUIFXF@
gestión	[=aHGMA
gestoría	YSNQBI@
gestrichen	SDH@[HM
gesund	?OCVVIQ
get	E83a,z>
get a	JD>F?o;
get in	:9Da?;i
get it	bEOCOMH
get on	9NG_9VO
get one	CEXILaB
get the	PRLX'_9
get to	O@IHGMa
get your	M@9?DUa
get ¤	6*An2a;
gets	uOME*K7
gets you	UVLWW@4
gett	DSWU'QT
gett this	Y<cH@RD
geven	WN]G<J;
gewesen	P:>CVJa
gewohnt	-<SG^Bb
gewone	TRaE?F<
gewoon	>2a4]WR
gewoon weer	KSRMWK@
gewünscht	=V:F^IS
geyser	M@GEaHB
gez	>HOFSE^
gez .	>HOFSE^
gezahlt	M;3dP88
gezin	=[O?XFT
geändert	K;QFZX@
gg	]bMQ0?6
gh	CeEISH=
giada	9]XI>S?
gialla	:<XCUFa
gibt	?GH0MaZ
gibt es	,MG7JcY
gift	"xF/TFO
gift card	'd>L>YM
gift of	<TTBZKO
gift voucher	6sE<?<6
gil	?ZDJOLa
gilt	?cUH98O
gilt bis	@fB><>A
gilt der	A<OKFN]
gilt für	>SSICNW
gilt noch	ASaKDJ<
gimnasio	GIH7[4W
ging	?A;DhIS
gino	V;OV<IZ
gio	XT=E:CY
giorni	V<^PILG
giorni .	J:TYUVE
giorni dal	b<SGJH@
giorni dalla	^OM@GHM
giorni lavorativi	MFeKDMD
giorni prima	T-fH7GQ
giorni ⏎	X:^KELC
giorno	GfGG"CR
giovedì	CIY9R=Y
giovedì gennaio	5LaB;CV
girl	]1=1d6;
giro	G9W4^DV
gita	N5@;Z>X
giugno	^NOOQ>%
giugno .	7aQHQI4
giugno e	^@JMTKB
giugno ⏎	]<:?aF;
giulia	iAJ9P:)
give	SOj>DJD
give a	@M_HAFS
give days	KM]MSN5
give it	9IgOK5Q
give me	5aV?JF^
give the	QaPB5;L
give us	4Zh@K9A
give you	eCKS?].
give your	aQKWG?7
given	aXM7HEH
given name	IgMLKJ>
given to	W8C=;aN
giving	#EPXX^P
giving you	AfCT>N5
già	KY@HQXH
gk	cZDE4HF
glad	LC[<XCJ
glas	APKPbM<
glass	DWB42RT
gleich	E0FTBFf
gleich .	E5KGIHc
gli	[IT>U?E
gloria	?RW@UKW
glov	9OMI<Qb
gmbh	KNIWR;L
gmbh ⏎	UGDRF?Y
go	[UB/NWM
go !	_U=3X<;
go .	QY?=F^C
go ahead	:RFCZb8
go back	aM=J4XI
go off	k4C9L3Q
go on	YXK.@ET
go out	L@ZQ6TV
go through	hX6A;J>
go to	UGHWD7[
go up	BOZB^P@
go ¤	9IJJiAB
god	=;BQaaA
god bles	?>G:Zd8
goed	7PRJaQH
goede	DT]LEK@
goes	H5OhXGH
goes back	<:;bFbG
goes from	53O9W:k
goes in	Z<GR>QR
goes into	AaMNYI?
goes on	'DgLe7B
goes out	^;BK]@D
goes to	l8>SC'K
goes up	<@@gBUH
goff	SYEL:EM
goff ⏎	X@RBBK_
going	>X[_E^"
going to	fFINGEE
gold	a<D9aPE
golden	NCDIT]=
golf	RMN9[?M
golf club	U9JBaAR
gone	0aZNSSB
gone .	BDBLZ:^
good	1vAF?UD
good .	4cCDO:T
good for	3uC9>Q@
good news	E>KfNQE
good on	dIV?BK5
good through	.eC6Jg4
good till	7K@IBbT
good time	=WJ=]>M
good until	@fP7(HN
good ⏎	T@HX>I[
got	:QQW[3P
got a	@IT+KS[
got it	U:G9jB1
got the	B?Y=VC[
got your	RWLEM:S
gott	9CW=^Fa
gouden	G]DPQG<
govern	ObKEUM6
government	?TKCWHV
government of	;ZIDVGM
gp	LOO;:Ea
gr	OaD]H;5
graag	l3Y4=;O
grab	XS>11]I
grabstätte	@R=DaLP
grace	m:[=:>F
grace .	f<BL>IG
grace period	LDcJQK;
gracia	aTB=W4E
gracia !	_8Q8N?H
gracia .	=cJTLJ<
gracia por	=MI@c?X
graciela	cNSA;J=
grade	cMIWG5>
gradska	dMOD>OC
gradska plinara	dMOD>OC
graham	IZFC4BS
gran	7F[A@Sa
grand	?0]4LcS
grande	0bGP9VV
granite	=_=?6>a
grant	5e4j"RH
grant .	GmD;=EB
grant for	;ZL_ABS
grant of	Y>QI?XV
grant on	PZMUFI?
grant ⏎	FaAK@CR
gras	Q7I3CUb
grateful	o9G<@E=
grati	#KL?'i_
grati .	KMCZ:WR
grati ⏎	1FCWPaS
gratuit	ORUBOX.
gratuita	?,^:.Xd
gratuite	B?EELLd
gratuitement	Q[JHIT=
gratuito	?a9EAQU
grave	aa<?:EJ
gravel	h>VE??7
graz	9iUAIB6
grazie	]DAAN/U
grazie !	i?>=@FD
grazie .	=>OFaLZ
great	ZVA<YV)
green	Z[OJNG8
green ⏎	:=Hb5RU
greenhouse	V?GPSER
greet	M=RDDI]
greta	i;DA9Q:
grey	6HHNa;e
groen	5R[[FFK
groene	DKWZ@KL
groep	J;7;<<a
groet ⏎	?KZJIXQ
groeten	/TZPVAG
groeten van	<RRMJMU
groeten ⏎	<F]UZI?
groetj	]?Q;M>X
groot	ZZUFDI?
gros	9JHe39X
gros pay	DKMcBG>
grote	@@J7:Za
ground	cHF*+Ja
ground rent	t4F96B3
group	HR<,JU_
group is	AeOGGI9
group ⏎	fE>:9BX
groupe	VV@TMF=
grove	L?GA@Oc
grow	Z?K7cU7
grower	:=We<?F
grown	^7CX98N
große	@SPQDCW
gruber	FW_ZAJ:
grund	>BMS<>a
grundprei	CaC@XA?
grundschule	KFB;N9d
grundschule am	Q59=:;i
grundsteuer	k@?3CE<
grundsteuerbescheid	aFH@NG?
grupo	>Y@JJXU
gruppo	5aVGTJ8
gruß	JgJBB?D
gruß ⏎	Dh0R?IP
gráinne	6Xaa?F<
grüezi	?UX>]E4
grüezi frau	B:hESHA
grüezi herr	J_AFaL;
grün	^XBDOI8
grüsse	HXUNWH-
grüsse ⏎	HYSNXH.
grüße	?VRFY@O
grüßen ⏎	JPT<YGK
gsm	fFHJ>MI
gst	l2S:FZ%
gst %	bYOJ?NB
gst ¤	JJM?[U>
guadual	UDHWRJ@
guarante	6KP2cQP
guarante until	<RZDJ>W
guarantee	%[?1]2Z
guarantor	IQLUaM?
guard	hBCF:W>
guardamo	?a<JaN@
guarde	I^@Z;K@
guest	9DUF_SS
guest pass	>NaDg=0
guildhall	<?KKYA]
gun	Z^J=XI<
gut	XYN8R:<
gute	XMRT6:R
gute fahrt	Y[QK=K9
gute neue	cPFDEJA
guten	LKPRU=L
guten tag	MLKRV=M
guthaben	&KCwS@6
guthaben von	9FGiAJH
guthaben ¤	6IKaaJF
gutschein	/YC[T]1
gutschrift	?QGd6AE
gutter	?3B3WjM
guy	fN@=PB8
gwen	>L4WN7a
gym	MC_6]['
gym ⏎	a@VCOKB
générale	N;UNODV
gültig	:eI2;PD
gültig bis	7jN@JS"
gültig vom	FbM=;U0
gültigkeit	Bg=ED?E
h	R@?ND6n
h .	VPRMI<I
h et	J6]P:Gb
h h	@79O4=j
h on	[GN>NJO
h à	RJ?8-Lh
h ⏎	?72S3%~
ha	RD6^NRS
ha devuelto	pE<K9NI
ha già	OCXHWJ@
ha renovado	i:/ABC]
ha sido	L=7TU]>
haar	@8]S[IL
hab	d<EU=H;
habe	Z588MEc
habe ich	K;<DRHc
haben	GN@VNSW
haben bis	]AA?9Ib
haben sie	PB>[L?X
haben wir	<K4TWU_
haber	7O?fFHV
habitant	?WFJHJZ
habitation	MaX@)CU
habitation ⏎	MLaJ?FT
habitual	?CZ]EJJ
habrá	?MNHTI[
había	:@GJhLF
hace	OK?ZUSM
hace falta	64GaaGR
hacer	H'RhK>P
hacer nada	I.bdB@I
hacerlo	Y<^I3MU
had	]TU6FPF
had a	PSH;BVN
had been	SVJRME=
had enough	53lHXS5
had it	_NK>>EQ
had no	cYZB2?<
had to	AW?a=FL
had your	S6>XL[H
haddad	=TGQ<Ia
haftpflicht	a@LWEFB
haga	>G_FaJ9
hai	>QVaW8,
hal	DWI?A@W
halbjahr	SOT?GAS
hale	Z7P;UCW
hale ⏎	]:E;VDU
halen	D5dD=]C
half	n)K<Eh5
half of	U8LCV4V
half off	A<YKFc<
half on	O@T]9AT
half price	/J>;Au%
half term	OLV7WXD
half year	e9S<8?a
half yearly	aBGTPC7
half ¤	kFH=L@7
halifax	GWY[8DG
hall	JV=P/?g
hall .	[JTZ==E
hall on	H=YDLD_
hall ⏎	Td10-BQ
halle	=]]8@7C
hallo	Pa:YOB=
hallo herr	Wi=<HF:
halt	LOSF@@Y
halten	I<IUHYO
halv	iFW6=AE
halv :	a<G<;HQ
halve	8BM>;bG
ham	M;PTDFY
hamburg	[B?@JKZ
hammer	^IESM56
hand	^I@QR8K
hand .	aYDB>EF
hand back	;PTJ^GR
hand by	_S]EFL8
hand in	SOKV;FP
hand it	@@?gV<H
hand out	Z6BJ9@a
hand over	_RAL;BD
hand the	[WU?=DC
handl	UQG8]?6
handsender	9_]H@L<
handset	a6Q@VAS
handy	Y_FO?@E
hang	?QLPU6]
hannah	4T>U5Df
hanno	53STUH_
happen	aEW=X6C
happen next	>QZHYJ>
happy	RcTMV";
har	:X73e5:
harbor	N>LFRG[
harbour	E^RERM@
harbour council	dWJE8K?
harbour mutual	SYIF?N@
harbour office	=:b9^;N
harcourt	S]GJUG8
hard	c;e2I:C
hard feeling	9=mFUF6
hardship	[DLGXK>
hardware	HNI;cW1
hargreave	TUGZPH:
harnwick	aIMKIOF
harnwick district	aIMKIOF
harold	[6T;>Bf
harrogate	@=H]ZW9
harrow	B9[A9Gc
hart	@TI_>GL
hartelijke	6YXHBHI
hartelijke groet	;ZTKDJN
hartley	RWJ>YE9
hartwell	dPNLCNH
hartwell card	dPNLCNH
has	JQ5JcJL
has a	N%]N8En
has already	O0=QEDh
has arriv	V@JaDH<
has been	>@3GmLW
has chang	3a8:ZB_
has come	HB:GWQ_
has gone	6^B9aC:
has no	_DVF?HO
has not	hM[M6H1
has now	S=HXYDB
has paid	SLE?^EC
has pass	N^IYEI:
has reach	7GTCa^K
has to	nSO4"N<
hasn't	e^TA%21
hasn't been	SeW52>5
hasn't come	a;AXIDP
hasselt	VLSY?G8
hasselt ⏎	RNTZAG9
hast	B0[AS@a
hast du	D:ZF[BP
hasta	IQZ.7Q_
hasta :	>TTG@?S
hasta el	Q5]2<Ne
hasta entonc	<_<HNL[
hasta las	9mFF<A9
hasta ⏎	;n@6N-J
hat	^4BVX2U
hat .	QW[?;ET
hat es	U4MIaLV
hat sich	F8B;hDS
hatch	a7HHTEH
hatchback	U^>HVL)
hate	Vo;=0J-
hate to	UgCF:G;
hatten	:MQD_GL
hauptversammlung	JBHYUE>
haus	OFB/GJd
hausmeister	>PXFDFV
hausrat	C:ADjHB
hausratversicherung	Jc9>ZDH
hausratversicherung ⏎	Ob:IJGO
hausverwaltung	WFRWF9C
haut	@Z^Q79K
have .	QO=a<GN
have a	E<a1CiT
have agre	8YM_DHL
have already	W?HBGId
have an	=S[LD]L
have been	5Y7KjYH
have cancell	HA^IVK;
have days	XHQC?LZ
have gone	EiDIDE9
have had	DWP<WCS
have heard	dJGKDMG
have it	]VXO'5>
have moved	X[HTEC9
have no	^h/@>@E
have not	m=FBHBI
have noth	DYKXYK:
have paid	W>D^+DN
have receiv	[2F^Y@3
have the	^M:X?@L
have this	vPC94D6
have told	LH9Ei<1
have until	YBa4=WD
have you	ORI;]Y0
have your	a3QCU@V
have ¤	]3<Q68[
haven	B^:UOY:
haven't	[ZT:9EK
haven't paid	UFMEXL?
having	OaITO:D
hay	R]SLG:@
hay que	ZV[C2E4
hb	^I4Y8?R
hb ⏎	VU@QQI@
hc	ZZCT9K?
he	O;E]MMS
he is	L:VB@W^
he'll	&OOQS>^
he's	E[EPU0N
head	dXQ@IN*
head .	b?CA?Z8
head of	Q=XKKYM
head up	.gZ=P43
health	6N8TF0l
health form	K=D?=Ed
health fund	S>EVQCN
health insurance	CdMGaM:
health medical	<=T:WGa
health plan	ZF>@:Ia
health ⏎	^QAA>FS
hear	;PXEOUR
hear about	:@IL[JZ
hear from	AFj8/HV
hear noth	bPHV2:E
heard	SaIQ0QC
heard from	RbRV7D3
heard noth	dJGKDMG
heat ⏎	hQJO4D:
heb	b-NCaF5
hebben	O2NAfJL
hebben uw	<A>BkI;
hebben we	S?KJ@K]
hebben wij	I:L>]UK
hebt	XGORH?P
hebt u	G8WRTFV
hecho	^GB91b9
hecho :	fDKFBJD
hedg	COOJW[9
heeft	RQ:B[:W
heeft de	JaF<UC9
heeft ons	LHEIaNH
heel	S1dBJPK
heer hoekstra	UHTKWL=
height	UYLFPU;
heike	:YGTYFA
heil	:SLWDGZ
heizkörper	JADW?Ga
heizung	EIM?aHT
held	J<PT1][
held for	RWZJHJ;
held in	8<TDEXf
held on	42YU<Qb
held until	c5K@D[1
held ⏎	aRQU7K@
helen	cHMDALP
helft	[/M>ZE@
hello	?W;]].M
hello mr	H@EaB@a
hello mrs	CXMaQE@
hello ⏎	W<8AMEd
help	BX1ORaJ
help .	Qa@D9AT
help ⏎	6ZBOcD3
hem	&TbVXBJ
hemi	=aX@OR<
hemo	@Y5Jk@@
hemo recibido	F]B7_K>
hen	KCILT_?
hendrick	>CE_;C[
henk	W;FDTGX
her	aXHO;<J
here	eHANJa,
here !	SBIB@UW
here .	dN5GJZ7
here by	r;>7>FD
here is	LWET[H5
here's	F#RL^aA
here's how	K=H^UH;
here's what	=?XE]KT
hereby	TA@@6Gf
herinner	iP@@IK@
hermano	T_?=5AR
herr	_n;O92<
herr yıldız	aHJ<RJQ
herzlich	DNJDGHa
herzlich ⏎	TYOJHL7
herzliche	BWM@^GB
herzliche grüße	CXJ@_GD
het	UDMPL=a
het .	CMJEaL;
het bedrag	n7>Z=?-
het bestuur	T=bHFK:
het binnen	LC@aWMH
het contract	N1PESJY
het eerst	>FeNMNH
het eerste	S.SX?HW
het einde	CVVMZK8
het geld	?9Z[QHU
het in	T7YG7HZ
het is	PV?FUJS
het kantoor	_WLG>MD
het laatste	<RWG?KP
het niet	aNIC9IW
het nieuwe	HHeK;LR
het ons	;O]V@II
het op	RY6ELHV
het oude	I>MIEYY
het seizoen	L@KMYNU
het uiterlijk	KDhHCJ<
het volgende	DRT[EL?
het weten	ETQZ@I?
heuer	V4cZ?G/
heur	]/La3;U
heur .	b?UG?F=
heure	PESE>E^
heute	FCTaKBE
hexham	A>MFBHi
hey	aYP>GE7
hh ⏎	IHVK_O:
hi	VT0Ra0L
hi !	XbD<P;8
hi all	ePOB;?G
hi anneli	[i=0=4J
hi its	U9RDRDW
hi mr	W>=EaDO
hi mrs	HNI@WBY
hi priya	K9XITKY
hier	UGG5aZ@
hierbij	i9RG8I<
hiermit	[UD7JIS
hiermit eine	aIFKGNM
hiervoor	UHGY>GU
high	P;AAKVa
high school	G6K[OGZ
high street	7@EJMTf
higher	d9WE>KR
hij	5G_DWGS
hija	NQK]BK;
hilary	DaPGCLR
hill	R<?-QZY
him	X7GMaMB
him .	A?SFaKU
hin	a=;G@M_
hinfällig	@IH<gIB
hinter	@bSJGG=
hinter die	CcDKHG?
hinterleitner	[9SO@ES
hinweise ⏎	bHQLAOJ
hip	>YPG?E_
hire	~aP5"I6
hire agreement	E_RNHM>
hire charge	~LMH"NJ
hire of	cXQCCB4
hire ¤	f4E>=VB
hire ⏎	LaRGJF<
hirer	[O[LIK:
his	T@R9^:O
history	NFM;VEY
hiver	bNEDGGM
hiya	K^@NWH4
hm	IKBG&Xd
hm revenue	PEJ=3][
hm ⏎	QaGA<KK
hnos	NMDL^?<
hnos .	NMDL^?<
ho	[d>7S:5
hoa	a=IBTFP
hoa ⏎	^GKEWK<
hob	JjLKEL2
hobart	GSF7Q]L
hochachtungsvoll	^@TRKK>
hochachtungsvoll ⏎	]@TRKK>
hoe	QJVKEZ>
hoeft	%E?SiBa
hoeft niet	3G94kD_
hoeft u	:6QPWIY
hoekstra	Rd;BPJ6
hoekstra ⏎	L[D5ZS>
hof	OTO3LWI
hof ⏎	B8OCD]R
hogar	VTQP:>S
hogar ⏎	YSLT7@P
hoi	SGZBZ5?
hoi sanne	I;W?SHZ
hoja	NOKCR=Z
hola	JaHLNK@
hold	NM?V6aO
hold a	CUF;_CP
hold it	RW8S7TK
hold on	?aAK^IB
hold the	d>XM9;;
hold until	:UAC?XR
hold your	l@CF15F
holder	:b;^0VJ
holder :	Eb7XN6?
holder of	ILHL6cJ
holder ⏎	;;IdB>U
holen	Tb9HXL;
holiday	O5Nq4FM
holiday .	a.G_/<N
holiday ⏎	ETLL:Ca
holli	IaPUL;J
hollin	5EX6@<l
hollow	gDAGL;F
holloway	=hGa@K2
holt	9WBBXYQ
holy	?JJXIE^
home	TBA<[OW
home .	J4IZOJW
home and	_RUG?H5
home in	5KFX^AR
home insurance	OP]@Y>>
home loan	SbGW571
home on	jBF55>W
home ⏎	TP:-O6a
homeowner	TU=EY]1
homeowner association	aEFOVC/
hon	aZJ=N6>
hon .	aZJ=N6>
honda	LJEA3He
honorair	a;EQKS3
honour	a]HA8A:
hoogacht	@ZMMFNZ
hoogacht ⏎	@ZMMFNZ
hoor	RS[D9D2
hoor ik	8]SHCJ@
hoort	>STMJMW
hope	?T]ZO2K
hope the	EaWIUH@
hope to	;KG_>E[
hope you	G9_X;IU
hora	>Y=ET@]
hora :	H9FH>Kd
hora de	Q:I[DMV
hora del	<aAHPHG
hora ⏎	8fDDFHE
horen	>X[NHL@
hors	bRR??D?
horst	A6DW[XO
hospice	W?JHW9Q
hospital	L3;6b,k
hospital ⏎	Z*G)O=b
hospitalisatieverzeker	YHFW@MI
host	dYW>5;5
hostel	]4?SV?7
hot	Ha:J0PR
hotel	9A/_LV[
hotel ⏎	QMBa>PQ
houdt	Ek8B8@Y
houdt u	NbIH>LD
hour	:SGaERV
hour .	<MLD>ab
hour at	T<IW[C=
hour before	?>L@]FZ
hour of	M[SU=T2
hour ¤	uGJE.D7
hour ⏎	aWCME:I
hous	XD<VPSA
hous benefit	eAGJ6GA
house	SQKP<aJ
house .	UV;+=XQ
house rule	cMQFBE<
house ⏎	UAKWHY?
household	S+5W-Hh
householder	>5EEFbX
housekeep	A;jOMK=
how	?LFQX>^
how many	1<>BHCp
how we	N8>DCCj
how you	8?I[YGV
how your	:@XY[GE
hoy	C?^LSMV
hp	Mo,JEKD
hp ⏎	Gn.KHKF
hr	/YGb=UJ
hr .	P3Q:Va4
hr ⏎	=KMT;ZQ
hrs	K?MZK;R
hrs ⏎	LEBaFAJ
hst	e8aG>N:
hst ¤	cAXJBEG
ht	R:RFHMW
ht ⏎	c=HGQ>=
hu	Q^=<DFH
hub	WCW?X@D
huber	^XUT8B0
huerto	>aS=A<@
hugh	7UWDDFZ
hugo	RKBR;A_
hui	M>E:U[Q
hui min	K>E;V[R
huidige	PNYF?MR
huis	aAV@3DZ
hull	D^BFQS;
human	<]J=<EX
human resourc	?_B>?HW
hun	WTRXAG9
hund	?BGATKa
hundr	=4IHa<a
hurry	X1CJ8g0
hut	KHGRW9R
huur	G[P4S@L
huurcontract	L]@GBKM
huurder	=aVBTE1
huurovereenkomst	4gVAJG<
huurprij	?QaGELP
huurt	7^ZHBKB
hw	YTIVAG?
hx	8YVXBJX
hydro	^LG5RL<
hydro ⏎	ONO<[NF
hábil .	DQaLYM=
hängt	Z@;IJBc
höchsten	[VRESF7
höhe	L8Ma=Y=
höhe von	N<@a>Z1
hören	<cZ@:F0
hören wir	=bTGCK3
i	QNMQZG=
i .	:ZQDQOU
i am	5W;W5aT
i can	5iXF=]-
i can't	eITIDA6
i do	fPV;9P/
i don't	fFVGAE9
i e	cLM9FQ7
i euro	a77FaD;
i go	eIMCADH
i have	RCL63aY
i know	d9AE?HO
i lavori	;QRF;Ka
i must	IcGX<G9
i need	aLFB]90
i tuoi	6QNDcE=
i will	OGHY5EZ
i ¤	>HKaTGA
i'd	oLKC-1C
i'd be	fAJ@EDE
i'll	J"MqODE
i'm	a=TaP%=
i'm afraid	A]aU7H4
i'm sorry	XTPJ?KM
i've	b;WKR#I
i've been	EbWHJJ9
i've got	GW_GTG8
iban	[4DKS?R
ice	X<BaI;M
ich	h:KGL4R
ich den	JiCB8K:
ich die	Q8MAbDE
ici	L>7FPCe
id	'MLKKAn
id .	[=KMO?T
id :	93HN1Fr
id and	UJaWGK>
id card	MQEE=EX
id ⏎	3cEL3BY
idea	5M_Y@GW
ideal	=CFRa@W
identification	8LNDCCd
identity	@TL?<Aa
idraulica	eCIH=JM
idrissi	D_DWRF8
idrissi ⏎	AaCYVG:
ie	?XSFMIM
iedereen	R=@HTC]
iemand	XTLX@A?
if	_ZL78WN
if a	>5cVZKU
if any	DJ?N^>P
if i	PU9E>[L
if it	RKL^N/H
if it's	XdPD9@:
if no	=?_WDLX
if not	Z6EF(h-
if noth	YVSZ;C3
if paid	lBH>.U=
if payment	eDMNEOH
if that	QFVRL<Q
if that's	X8QC?Ga
if the	aMX:T/D
if they	:S_@?GX
if this	u9>%,U;
if we	aPI>BLK
if you	F]aB#^N
if you'd	ERY?*=c
if you're	]OD9W'L
if you've	:KR7aYF
if your	98GGaUd
if ¤	bC?DWH:
ignatiu	K:E^@>X
ignore	A.9FwU'
ignore if	gGMF:LH
ignore the	(@I:yI1
ignore this	cGGJ?LR
igual	M"m?SBL
ihn	YR=;T;Y
ihnen	=BGnWIH
ihnen ab	EVL=;Ha
ihnen bis	<9En:B;
ihnen das	U8]a;C@
ihnen ein	B>Z_NKD
ihnen eine	[Q9ZDKG
ihnen hiermit	dHFKCNM
ihnen hören	>V[FCJE
ihnen wird	_MD@9IM
ihr	2aLS;UT
ihr abo	UDkGAI*
ihr anteil	SFIKYJ>
ihr arbeitsprei	T:ZE?JX
ihr beitrag	b;]=:GA
ihr konto	:9@hOY5
ihr schutz	E]PBWA6
ihr termin	62><@Ap
ihr vertrag	W9<CTFf
ihre bestellung	=?=ZMF_
ihre daten	KC9?a_?
ihre krankenkasse	MFKC]M>
ihre kündigung	?>a8TAM
ihre mitgliedschaft	M@lI>H/
ihre rente	9FLi<EG
ihre stadtwerke	W=SD@KY
ihre versicherung	bCMH@LA
ihre zahlung	VHB@[JE
ihrem	CNGX]T/
ihrem konto	ABOQj9-
ihren	LBIF>^Y
ihren vertrag	R[ZD8H/
ihrer	"NXaZZ:
ihrer kündigung	HS@B_L;
ii	OY?K@@U
ii ⏎	L_BQ8DH
iii	aQA=SC:
ik	YGREO4P
ik ben	Q;QX:FW
ik heb	_@WLANG
ik niks	8]UHAJ>
iker	=^@A[FJ
il	WRGFC;a
il %	XSJY>JB
il .	^9XUDF>
il a	:ZJ^EB<
il aprile	7ZQ?IAZ
il bollettino	m.TAAEN
il bollino	@;WKWLU
il bonifico	WGUCQI=
il canone	;YYE;JU
il certificato	dG;JTLA
il cliente	GCdLEOI
il comune	VO?IXLE
il credito	cFJKGME
il dicembre	^;8B_IL
il doit	=RPNGWY
il e	HHeHKK=
il est	E(VT=Gb
il faut	:aXBEL<
il febbraio	ISJCT>X
il gennaio	YRKa)BN
il giorno	AGM[8AZ
il giugno	AM[WSI;
il luglio	M@WKGHW
il maggio	WVRH@E@
il manque	h?9P<F8
il martedì	e=@LMMF
il marzo	+YOKQ:X
il me	cCPM>KI
il modulo	C;EW>@a
il ne	Hd@?4VN
il noleggio	IMXIXJ>
il novembre	>KK@]HX
il numero	Z^RA8I=
il nuovo	GFaH?LX
il pagamento	dFG<FID
il posto	bLTD7G7
il premio	]GM96GW
il presente	X?aMDNI
il presidente	WUN@XJ8
il prezzo	G5SHXVT
il primo	C>PGBX]
il prossimo	XT?JXLC
il repart	B?iJFM?
il reste	cRGV1C2
il rinnovo	DFZA6RT
il sabato	YGWM?LH
il saldo	gCFP6I?
il sera	59XL9_Y
il suo	KWQ7VR:
il tecnico	?=IFFR]
il tuo	@XS@]@3
il y	?BaJZLJ
il ⏎	PX61d)J
ilaria	YNWF9TB
ils	T;QZ:>S
ilse	RPRDXJ;
im	HYSN:XE
im auftrag	?VDF_L6
im büro	UXQF?FJ
im dezember	aZJ?:I=
im hof	>GUFH_<
im jahr	PWFW=DL
im januar	9^?S>YG
im juni	J5RDWZN
im monat	6dJM.4]
im neuen	BBa^CG:
im vereinsheim	a<7VT><
im vorau	]Ca@?D;
immer	YBMRT7H
immer zum	fIBC@IG
immigration	Q:E;-=o
immobilière	aQQJ>KB
immunisation	D;KIGFc
imogen	>NEdA=Q
impaga	fDFM@MA
impayé	fEMD1IR
impayée	X?@D5_>
impayée .	VA>D9_@
impfung	SFD@=@]
import	a[L=<C>
important	aQD>5YI
important information	d=QOIOE
importe	a>/IX5;
importe :	]T@R>C5
importe ante	hLHF<MK
importe ¤	G1A3l=2
importe ⏎	i9;9NC8
importo	UJLOPE:
importo :	G>YH]LH
importo ¤	GQR.VNN
importo ⏎	Z@BY:XB
impos	bLNH@LF
imposta	VCO?YIB
imposte	Y@>UICG
imposte ¤	FJGJaJL
impuesto	[;C=WEN
impôt	aEGM1DY
imran	UDL?;Sa
in !	B7K_a<>
in .	V7Z8YTK
in :	gOC9M4E
in ?	T>ESAb4
in a	eB@>G[B
in advance	aXb7BA%
in agenzia	eO<I@IF
in all	bWH9?=J
in an	aDY8=_+
in and	_C[+ZCF
in any	LYR;G[=
in april	>d]IFK7
in arrear	i5G6WFB
in at	[IJJ2HT
in automatico	@>bK]KD
in banca	F?ULaLD
in before	X;JBXPO
in by	l8P@IQ=
in casa	42;UaBa
in cash	CNEQcT.
in caso	[XOEDQ9
in contanti	L>PO[JB
in conto	CI_>aD:
in corso	<DdFGSO
in credit	P3CaRC?
in data	J7Q@]IU
in days	cMEJ8Y:
in de	;Lb@IQO
in december	dO>>QG4
in den	b.a59BF
in der	KAdG;8[
in die	ScB8<GL
in dienst	:QITOFR
in difetto	bCLJBIE
in drei	OJ5_6CR
in due	TALY=HU
in een	7OZTPGO
in england	?ELKMNc
in february	6?aWXHR
in for	HUUE/JT
in force	9XU8S>R
in four	^BI?aG7
in full	3L@QmED
in giorni	J?VIHaD
in good	YVH:V=I
in het	5L_T-@X
in höhe	L<Ab?Z2
in it	[XZ<H?1
in january	fFS01LQ
in je	W9UZ=KA
in june	DAB?OIe
in maart	HBeJGJD
in mancanza	PS[F9MS
in march	NKm=NC1
in may	TK;GGH^
in mijn	CHaIOJB
in mora	eL@LCML
in my	dHY886N
in negozio	Gc9W?T=
in november	bQDIACO
in october	ZL;ILFU
in oggetto	;HPX;La
in on	8)G?oRV
in one	sB?<F;<
in ons	YFQT?NK
in op	NM=KALb
in open	=AL>aEQ
in or	a6TECWS
in our	FIJ[<QV
in payment	nMO=:AB
in place	8ZNBAYU
in re	OBK_:FF
in regola	Fc>CMK<
in ritardo	YMF[:NH
in segreteria	eWBJ5KE
in so	UNcE?I=
in solidarity	C6E5]Aa
in store	94QVM_N
in termijnen	aICY@NK
in textform	YAJMYN?
in that	M;NG<U]
in the	JN;JMGd
in this	Z]WK<>?
in three	g5@INK>
in time	T9<NV]J
in touch	B=JcaH4
in tre	R;J]LH=
in twee	_:3[DE6
in two	XTHRNN3
in una	LDaMCND
in uw	I?S<5][
in via	@QGHGM_
in vigore	92X@UB^
in which	UJaBLJ@
in with	JU]UMT+
in writ	I:nCDEX
in your	"SH|"aN
in ¤	I7YK1Ta
in één	[UDHRL@
in ⏎	YFUS?8V
inachtnem	HNaNHNH
inachtnem van	HNaNHNH
inbegrepen	=]KADDU
inboedel	H]@C=JS
inc	N2_QJaJ
inc .	P9]TO?O
incasso	ODO6a;I
incasso van	aEEGMJF
incasso ⏎	F<[EaIE
incassobureau	eLFL?OJ
incassokosten	PD@FaMF
inch	D:LIDbQ
inchangé	6QPG?D^
inchangé .	=VQLFJP
incl	d/NGPLU
incl .	V6QHSOV
includ	NUZVGY+
includ .	TZOROV/
includ february	COaLDE;
includ january	A_ECB?W
includ ⏎	>]LFG]9
incluida	AQaLELJ
incluido	B4_F6_P
incluido .	R@TM?NY
inclusief	OVZLGM?
inclusive	AY[GRG9
income	P-IINFd
income tax	A7IGWFd
income ¤	CHKaWJD
income ⏎	CEMAGJd
increas	U8R?aGL
increase	/MXaI@O
ind	ZVMNGN@
indemnité	a>JYJHF
independent	a]CJOE:
indeterminato	O?;FVJ_
index	>ON@_GW
india	@EHRPI]
indicada	G>QWMNW
indicando	kBOA>M?
individual	<CW><Ig
industrial	8@[WWFZ
ine	F=YMDM]
ines	]<@9R8Y
infant	<ZB]@FJ
infantil	BIIDaLT
infirmary	N<KKDIf
infirmary ⏎	O=MKDLc
info	IM?4XL[
inform that	Z]NJJK8
inform you	=ZGQCXT
información	V@SJSNE
informamo	OT9?[FQ
informamo de	S[5@UGK
information	>FJ2P?q
information .	F;KDCDi
information about	a<VNIOK
information ⏎	EDE<KCk
informativa	;PCI]Ha
informe	WUMD?IR
informiamo	:QYI<MZ
informiamo che	:QYI<MZ
informon	KCdOMOF
infortuni	?VTFSG9
infortuni n	<QaIBKJ
infracción	UCE@ZJ=
infringement	P@J=eE5
infringement ⏎	M@L?cE<
ing	=a[EVI?
ing .	=a[EVI?
ingang	EdLC>E8
ingangsdatum	6kPC4B<
ingangsdatum ⏎	;eOD:DD
ingebrekestell	aHINIOK
ingiuntivo	cJGLDNI
ingresar	tEF:<B?
ingreso	ZJ8_6R=
ingreso en	VJJZ5H?
ingresso	;;G;9Aj
ingrid	8OVT]SK
inh	WTXUDE9
inh .	WTXUDE9
inhaber	?gREE>9
inicial	PAVZNJ>
inicio	KaU@5?E
inicio ⏎	:_XIBF:
initial	WVVL@CH
inizio	LG<@BZZ
ink	DhPIGS5
inkl	XBW3N>P
inkl .	XBW3N>P
inkomstenbelast	X>E^0D?
inleveren	7f:212a
inmobiliaria	CRK?GGb
inner	TVC;WA:
inner harbour	dWJE8K?
innerhalb	Y:J?UFW
innerhalb eine	_AM;SG>
innert	UIJVTC4
innert tagen	VLLVNC5
inoltre	aBTLGOG
inps	K?Gc@H<
ins	F1Z[G_D
inscripción	EbIIHF@
inscription	ZWJ?RV2
inside	=ZA8Q[L
insieme	OK=YPFW
inspect	)_1SU;O
inspect and	8YAGeB7
inspection	E[AO34W
inspector	Bb:A<?W
instalación	FDHDaNH
install	1k9</]F
installation	61LRbaT
installer	Z_QM7F7
installment	s1A&YB%
installment agreement	YFL;XM?
installment of	q<L:9K7
installment ¤	g@D5TD<
instalment	i1F7h?(
instalment :	NJNF7Na
instalment are	hEM:MK;
instalment due	PDMHaK@
instalment is	g=U@>LC
instalment may	aLMK>MI
instalment of	NH;HaLA
instalment ⏎	l?H>ACD
instead	3BIQKLi
instead of	1HRS@Rb
institute	[8Fa?GK
institution	=^BAXXN
instituto	ISD[SI@
instruct	m5>VQ?0
instruction	%UZJd1M
instrument	FT_:@@S
insur	>iV@4Q@
insur .	[FDICa?
insur :	8_J:7GW
insurance	Eq=J.NO
insurance .	MRBF?SY
insurance :	H^GLWO@
insurance broker	LZ??QZ6
insurance is	GQaJJX?
insurance paid	THMVOM2
insurance plc	Go.KHKB
insurance policy	9iDFAL<
insurance ¤	ONI[5HW
insurance ⏎	FhKUD3=
insure	;DJNK^Y
insurer	=UQEh;=
int	]YF;?GM
int .	^ZF<AGG
intend	:SYa@FD
intend to	=XYbBH6
intende	IDaGAKR
intende tacitamente	H>cNINJ
interac	1^I=lFB
interes	d4VE=U=
interes .	aACGFWC
interessi	X@PWMI;
interest	^B@e"BP
interest %	VVDTNJ=
interest .	YVTIMO.
interest at	]TR?O@3
interest free	bYE@AR5
interest from	QAI^=BI
interest is	T?WWHMH
interest of	V8R^OG5
interest on	QRFYC<P
interest paid	A<X=?Le
interest rate	aR[6GF>
interest runs	l>M;DD<
interest ¤	Y:FU6Ea
interest ⏎	IUV@AKX
interim	MFG^<E<
international	9Na9[^N
internet	EeANRI9
internet ⏎	G@RI[UG
interno	aGFN;DF
intero	]:XENF=
interruption	KNBGHGd
intervention	aRBD<CP
intervento	JFaLHNI
interview	=TF@a>W
into	8_[v.F4
into a	<ZcE:Q9
into your	'8D~"=4
introductory	@_@GEZ<
intérêt	aVJ<HD9
inutilmente	bKBMINL
inv	T<D<i60
inv ⏎	ZEL4aC<
invece	MLZFMS8
inventario	Q3MZ=DZ
invernale	E>LZOGS
investment	<RE;DTb
inviare	:QID@XZ
inviata	HCbNBNK
inviato	FYYY>K>
invierno	=DJFFEb
invit	7<FX@Rf
invit to	B=JHKYa
invitation	L7*:UkR
invitiamo	jKAK=NK
invitiamo a	fMFM@OM
invoic	Y<]ECNR
invoice	h?C6XN;
invoice .	9QKTJXU
invoice :	M;I@d>=
invoice date	mCH8.^H
invoice due	4CL<pF6
invoice for	|@=4;,4
invoice has	9NODPN^
invoice number	?HNF4Bj
invoice of	i3F]H<9
invoice ⏎	cOE2GAS
inès	HSQ]D3L
inès ⏎	?MT^OF@
inés	>USGaBB
io	W;1TZDX
ipc	K:^DXLC
ireland	JaPP5U7
ireland ⏎	Qf@Q8@<
iris	3mE;H7E
irish	DRLV=JY
iron	WLK?VAM
iron shed	IWIGZF;
ironbark	7QRNPaA
irpef	7=Cl>E<
irpf	PBI]?FD
is	VTBKM?]
is .	V"TTB6e
is about	=iPZFB2
is added	eDLQLD4
is almost	Jf>?QFA
is an	=[NLKOS
is april	Y=FJXV:
is at	eL=::GI
is attach	>ZFS_A4
is away	:HW@dHZ
is back	8S^B?YH
is being	"T/]RTS
is betaald	a:U:NG<
is bezorgd	aNKMFNL
is bill	_LXL=L@
is book	O[K316]
is by	]GGU<@K
is cancell	U'J3i9O
is chang	4P4AlE?
is charg	K2mKXJ7
is clear	iAJBKH=
is clos	.aNIa0M
is collect	_WLH>@9
is complete	1?>S];^
is cover	QaQ76FW
is dated	PYRY@AA
is december	i9EB@>H
is due	UQFV3OY
is een	HPLG7Ha
is enclos	YKT3HCW
is er	HAaC=IZ
is extend	K3pNKL7
is february	bR;FO1A
is fine	g9RD;HN
is fixed	GKWU]H=
is for	1ERL]C_
is free	=:D>4^e
is geldig	<_OLGH?
is gesloten	_@OH?MR
is gett	HU@=>Q[
is going	PI;cU;1
is gone	;W>VUAR
is good	)tD:-QJ
is grati	L?TaGKL
is guarante	P;IAe?;
is held	H;VCWZT
is hereby	<ZDEHMZ
is het	Y[@;KDK
is includ	M6Y_]B4
is january	68EVOP_
is left	Bk??WC5
is lost	MjN<886
is march	^7HBY;K
is more	@WRMKMX
is nearly	)oVM3G)
is need	2FKXb:W
is niet	U]MH9L>
is no	BT<ZO8T
is nog	eVCHBK=
is not	<ZPMUPR
is noth	"3QaSEf
is now	SC?N[6P
is off	Vj8T@>I
is on	6(ENaf_
is only	Nq:7.F)
is op	VT2ARAW
is open	U1RU?7a
is order	XEMS9GN
is over	KrR:DK"
is owed	2>GXLT^
is paid	[R@TC:L
is payable	E2PXP;a
is r	a>L8aD8
is ready	G.O2J:q
is receiv	r0V<@J5
is register	ScDM>EG
is renew	=1}KFE"
is requir	NRP6R>N
is right	2QAa8Ba
is set	;T?9JBa
is spent	VfG9DD5
is still	Y@3I0Fh
is switch	Hj@M:D>
is taken	J7S?/@j
is that	LV[JIV?
is the	>^V@TQC
is then	KN_LYK9
is to	^CAK?7Z
is unpaid	iAHD9HQ
is until	[XTFIJ:
is up	Ja]/JH:
is valid	=VeCN89
is verlengd	TF7EVIa
is void	bHEFQI7
is voor	_PX@AL>
is wait	;<JZ?aQ
is what	_KF;WH:
is withdrawn	KCI@bCM
is your	0QWiZK'
is ¤	~96P31%
is ⏎	gG@=7FN
iscritti	=PSGZY@
iscritto	^XQO6D1
iscrizione	=aAFaF5
ish	XK?;<KU
isidro	D@B[@EY
isla	6CIYcEL
isle	9]E^OHG
isn't	cJBZ"KI
isn't paid	nCDA;I@
issu .	E=V<cFX
issu :	ITRD9Ga
issu at	G:VKHLc
issu by	HRH^>HO
issu for	8]CC@c=
issu on	U]KX9DB
issu to	VMGGGZ@
issu ⏎	WaG=L?I
issue	MVR?MBU
issue date	gKFV-CF
issue of	6HZCVWQ
issue ⏎	=eQF?HL
ist .	h>KO2FR
ist ab	UWa@OA4
ist alle	=BFDVLb
ist am	ZDV:N8Q
ist bei	L<FVbJ9
ist bezahlt	SR[?;IQ
ist bis	YXQL+8P
ist da	SL;?YER
ist damit	4@AQdCV
ist dann	<]XLHM:
ist das	E4cIGN[
ist der	aC_H:?K
ist die	dMU8HE9
ist es	gV?A;Y8
ist für	EL@D]IY
ist ihr	TNR?UH=
ist im	OYOP>CH
ist mit	BSaF?EK
ist nicht	@T7F[@]
ist nur	>c=FXG>
ist ohne	U@RJOMV
ist vom	9?ZXDH[
istituto	Y=AV9BV
istituto comprensivo	a?H??DW
it	aYHRF7J
it !	S;B:L9f
it .	LVCRF4a
it :	dPFC7II
it ?	MDfPBS5
it a	H]PR?EI
it again	;aNJV>H
it all	X4PZ=AR
it and	aOaL-7I
it arriv	iGL<=KG
it as	AGQVaJ<
it at	^PWW8U+
it back	5Z4TQ>Y
it before	W[6>WN%
it but	XODC?[<
it by	a4IR"(l
it came	1QHhR?<
it can	=^=P3a7
it can't	<]@ZFGJ
it come	aP3O5:V
it does	9_8f?HI
it doesn't	OJ2WYDR
it ends	@QcJAD/
it finish	?JHG1Dh
it from	RTLJZY8
it goes	CTS_N+G
it has	PZ?KP:Q
it hasn't	P^?S=EM
it if	VCAW9BZ
it in	UBRUT*L
it into	CZJe;L:
it is	W_Y>A>G
it isn't	HZNn2;"
it look	Z8B>]B;
it may	P[9BCJa
it must	]DJDXI?
it no	L:cQBIM
it now	<GCB6Dj
it off	YRW;W>8
it on	JDMgS'G
it online	KYFFA=V
it or	QTD@CFT
it out	ZCJSS6K
it over	@_MYT>-
it reach	gGBJGGE
it renew	<">K3Gu
it right	NKOVaF5
it runs	H_]K>H*
it should	JBDm;A<
it so	lKE=9BI
it stay	@S?]aE3
it stop	KkCL7L=
it the	RGX@8=Z
it then	T<bFLGM
it this	P;FGWHY
it through	hKHD>=B
it to	_UK].)H
it two	A<eM[M9
it until	Hc2X2R=
it up	[DaT'9Q
it was	PVDPU3K
it will	EIJ9aUT
it with	TNL[8?O
it within	VIMXQF<
it without	M^O>ZD1
it won't	[K0LRCX
it x	cGLPAKB
it yourself	^NMF<LV
it ⏎	AKK7hU4
it'll	7QFaZN?
it'll be	8M7kQO:
it's	NiPI7GA
it's been	7THV9^N
it's due	WVRU?G8
it's gone	:NU@=PZ
it's the	F]aE=<A
it's your	*R1abQ>
it's ¤	XWLFRK#
italia	EY?F:WW
item	BCEaQ)^
item :	MFMXUJ:
its	:aOa?=L
its end	2qID@C4
its mot	IaGKHIA
its way	<LRkR2(
itself	a=P*R1Z
itself .	U?P?T:[
iv	Q:DV=?Y
iva	[GS2BVJ
iva %	c25ACLY
iva compresa	_?MFLJ@
iva incluido	@?]MANZ
iva ¤	O4A8Na6
iva ⏎	?^UKBJA
iván	DY@TRYD
j .	RVMPNM>
j'ai	[:LSTB<
ja	5[_LU9=
jaar	?@uV;EI
jaar .	C"pPaJ5
jaar aan	U8cKHH:
jaar en	Se7XAM>
jaar lid	MB[KDZ@
jaar op	H>]ICIZ
jaar verlengd	O?bMPM;
jaar ¤	D@]YFKH
jaar ⏎	2cPAM=9
jaarlijkse	XKLI@LX
jaarnota	cBAR5JG
jab	>S88O;^
jahr	MAeIV9;
jahr .	>DcBNER
jahr sofern	OGaNKNG
jahr weiter	A6iLBMD
jahr ⏎	NEGWYD6
jahre	?JYUTMM
jahre .	@9U]BJU
jahre garantie	OZ?VPQ7
jahren	DKV<6YV
jahren .	N?HCAU_
jahresabo	:LdGRI;
jahresabrechnung	d<>Q.BU
jahresbeitrag	^1@5d;0
jahresbeitrag von	R@EE^AA
jahresbeitrag ¤	TFK?YJC
jahresbetrag	SDFC[F>
jahresgebühr	C@Z>_FG
jahreskarte	AhBEBD:
jahresrechnung	KC<IaJY
jan	YB8F^9X
jan .	X?HSN@O
jan :	T.ZGM7^
jan ?	p>CD:A:
jan am	NI=^:9Z
jan at	]8PJ5K[
jan feb	[9D4C7b
jan is	UYD;W@A
jan jan	=79[>@g
jan mar	kCGC9G<
jan or	[I]@=I@
jan so	R4D4h@K
jan to	HP<DIaP
jan ¤	L7=QaE"
jan ⏎	MW8KbA?
jannik	LaH>PF7
januar	WE@I;Ua
januar .	aMC:XR:
januar :	L=YI9XR
januar auf	M<7a?BS
januar bis	EEJB:_S
januar in	8NSZCHU
januar ist	:NABVGa
januar uhr	[AQ>=;U
januar und	Xc8X;@4
januar ¤	][MG;H7
januar ⏎	CYBT>LY
januari	OS?J7Nc
januari .	EScUS2=
januari :	M7SH?G_
januari bij	a=QI?MY
januari en	UY59L[I
januari februari	=9<AC:k
januari om	H6RG@Fc
januari op	E7PgBDL
januari t	R8A:?bE
januari te	BZRA]B<
januari tot	T,>M1Xa
januari tussen	@>SAVF[
januari uur	;D[73aU
januari van	W>R?[J>
januari ¤	H9I^MTP
januari ⏎	FV8MHP]
january	M7HTQT[
january !	B=OHE[T
january :	>GP<fQJ
january ;	IGZCO7a
january ?	{D9F033
january am	83CYB8e
january and	8U=KBeW
january at	DCQ6ITc
january between	9R^S:AS
january by	UDL:YRM
january february	B>HE>Vb
january for	6GXY8_O
january has	:VKOcH4
january if	1OF7a2d
january in	_:C;0=m
january january	B?KA?Ai
january no	=9QELaU
january on	:UR@^ZK
january or	a']1JR@
january otherwise	YTLG?X?
january please	hGJB>DH
january pm	EOS8OMY
january r	aFHDVE9
january so	P*B1ThE
january that	HYWEUC>
january the	S#FCWKc
january then	T=JM;ZQ
january to	2MUL5ad
january until	7BGJDCl
january whether	G?ZSCEa
january will	a:X=V=7
january you	88b8W;^
january your	f9QK5CN
january ¤	d-BGQK>
january ⏎	UIBH@La
january's	QQIa<X<
janv	TUCBV@U
janv .	TUCBV@U
janvier .	OETJ].N
janvier :	J6RFCNa
janvier au	H4F?7da
janvier entre	G@dNKOE
janvier est	;@OGZLX
janvier et	?Ra9QNQ
janvier h	A[BB<;a
janvier nous	M:Z<SEY
janvier pour	E:OYDWV
janvier sur	D>WP^G>
janvier votre	[=VC9AC
janvier ¤	UDKFUD?
janvier à	X,b<KPN
janvier ⏎	NO?#PMf
japan	_WMKGH=
jardin	aQF=@[4
je abonnement	O@^KRMC
je contract	U3@YaLD
je dat	TT^C<E6
je gewoon	HQDEaM<
je hebt	AVUWPJ@
je het	^SID?BS
je hoeft	5HFPkJ4
je in	P>MWCYH
je krijgt	MN;a_J@
je kunt	YYK=QH:
je ne	h,S@Q9M
je niet	a=FNJMZ
je nieuwe	B6PX_KB
je niks	?G[JZF>
je reken	4:Nc]E:
je vous	j.GRK@J
je ¤	[Z;BSIJ
jean	XOE[A;J
jeden	]^@B;SG
jeden dienstag	N^:HPLM
jeder	dJ5<6aE
jederzeit	K8KFQXa
jederzeit mit	D=OGUI_
jeevan	V=JTXNE
jens	TA8HbKA
jess	]<QBJEU
jetzt	aHK*JMQ
jeudi	8V]L9XM
jeudi janvier	7MWI<Ea
jeweil	L1jYKA.
jeweil ein	M>eNHND
jeweil um	Z7bHHJ7
jij	O9_E9IV
jim	^IPA<CW
jo	5NPCE:k
jo ⏎	SSWB=EU
joan	H4CKa8W
joanne	KMU^EM<
job	UJ/W@LO
job :	LTBQ8:a
joe	V2Y=X7W
johan	RXIVZN9
join	,:INFmW
join fee	E;;G@k9
joinery	<aGFM@a
joinery ltd	JTNZUG:
joint	aX?G'IU
joke	TMN<=@a
jona	HYS3V5D
jona ⏎	V:X@UEN
jonna	OWXY7?4
jonte	M9@<^AW
joost	GEE?^AY
jori	PWK@UG=
josef	7GP>aDb
joseph	:4KZUGa
josiane	^@Oa@L<
jour	R5Q@U_M
jour .	XOXC;ON
jour avant	@5jIUU5
jour de	X5ITMPH
jour là	LJUI<C^
jour ouvrabl	O;YKVLG
jour pour	j=JJ:F>
jour à	TJKU@MX
jour ⏎	]EUD;Z6
journal	hD><?DH
journey	KAC[O8[
journée	L>DCBNa
jouw	>JgMBJ;
joven	<m2A>A9
judge	a@LHDLW
judgment	IPJEa?N
judith	W>@T9GV
judo	Za@B@F<
judo club	Y[ACCG=
juev	UHTPD7T
juev de	PLX=K9U
juillet	aLaC3<V
juillet .	VRY;?AO
juillet ⏎	KGZM>FY
juin	CTm>@:;
juin .	:?kDSD?
juin et	PRdLBK3
juin ⏎	PaLH;B@
jul	[LD>I>U
jul ¤	uGIB.D:
jule	Q8Y;PBY
juli .	>STYMHL
julie	gCHB@LR
julio	KKO;PB]
julio de	SPKH;HZ
julián	OCNE9Ma
jullie	DWP@PCT
july	VLIP50d
july .	]1WVB5V
july and	SR@WDHQ
july at	EXKY@LQ
july to	_7JaH@C
july ¤	gAM=TH8
july ⏎	PS=>?:g
jun	TbAC52W
jun rs	]@IZ=E4
june	@G^@@Mi
june .	OJS6PSW
june ;	Q;DKNCa
june and	D5uO4KJ
june ¤	L8DSRWF
june ⏎	<a>4@>k
juni	VNV7=UN
juni .	:*rP9X1
juni und	EXYFOJ?
juni ⏎	KZG9HNS
junio	IP]LG@I
junio de	=X]?CCH
junior	iTJBBB?
junior ⏎	^XAB>DH
juniper	RCG>EAd
juniper court	S?JD?M_
junta	iC=8V@D
junta del	M<ECaER
juridique	Q=RH]LB
juror	5@K_ACf
jury	0GB_39m
jury service	77FV8Am
jury summon	@@JJLFf
jusqu'au	7@a)@_b
jusqu'au .	MPN9CSW
jusqu'au avril	L_PA9OF
jusqu'au décembre	HJQ=6c3
jusqu'au er	P<KJ^I7
jusqu'au février	0DdQKMU
jusqu'au janvier	JLJ/EXT
jusqu'au juin	JKnK@B/
jusqu'au mai	ESJJ>I]
jusqu'au mars	AEd576V
jusqu'au ⏎	O0J4PTb
jusqu'à	HIY>5d@
just	7^V=aV;
just a	KdQJ?D8
just after	D=R@fJ<
just to	P_RCA>F
just ¤	=>FAFh>
jährlich	:6dA7@S
jährlich .	CHfLHM7
jänner	[OP9=5X
jänner .	mBO<DJA
jänner bis	L@F;@Ec
jänner uhr	<QYG=FU
jänner ⏎	W_:5F>O
k	V_/NF7L
k .	M[<Y85S
k ⏎	RZB]2P@
k:after	XeR@EH<
k:after already	<bHJGIE
k:after amount	T]FU:I<
k:after bill	p>DR2L>
k:after by	PT<5J8]
k:after cancel	aIDA:ZS
k:after closed	@:;BO]a
k:after contract	T8eNHOE
k:after dated	UYX<.OE
k:after day	D^K@YBL
k:after debit	B@^BdGD
k:after ends	a[>CEV:
k:after from	<JXF<_I
k:after goeson	ZY[A>A/
k:after if	YPM;3WN
k:after itself	6>pEUH9
k:after lateby	X8V5>[X
k:after leave	=l5HWK?
k:after money	p:TJ?C.
k:after month	QWPc(;-
k:after must	B9]MWFZ
k:after new	BaaZ0P;
k:after not	My;2I=8
k:after owed	d4Z<RE/
k:after pay	X@O_D93
k:after please	9T[DDGY
k:after price	C@:>REd
k:after received	aFOJ?MQ
k:after refund	PVV=@CW
k:after renew	@;TG7E^
k:after rent	6KRJHMb
k:after send	=O[>aHA
k:after starts	^RKHAT:
k:after tell	[WF@2CU
k:after visit	;aS>VA9
k:after we	VYW(RS6
k:after year	CMiD>W9
k:after you	<f[XJ;8
k:already after	L6iK>IA
k:already amount	IVQKX:>
k:already before	AJ]NLX@
k:already bill	Y=AFSFa
k:already by	BEY9+Tc
k:already cancel	d<QH@M;
k:already closed	=6K=;__
k:already dated	P;LH<Jc
k:already day	JWO4G:_
k:already debit	DN[GZJ=
k:already ends	HPWK=LW
k:already from	[3KN:RV
k:already money	bM2P6BW
k:already month	B^a<2L;
k:already must	M?KLGKb
k:already new	FQCF>Ra
k:already not	]J;Q]DK
k:already owed	NAEG^X:
k:already paid	jQ7S>>E
k:already pay	Q4HRMSV
k:already period	QI=MVOZ
k:already permit	GN?MKJ^
k:already price	RL@GQEZ
k:already rent	?bWH@OB
k:already send	YQLQ/?T
k:already subscri	5YTJPYB
k:already we	E5PV]:a
k:already year	;>rQ)Z<
k:already you	=QPOOHX
k:amount	l9=IkC?
k:amount after	n<GB6FG
k:amount before	a1RV-RJ
k:amount bill	N;O;UFZ
k:amount by	~0=?=44
k:amount closed	>B[FaME
k:amount dated	N9LROK]
k:amount day	K:?a[B6
k:amount debit	I1Q5cBQ
k:amount dunning	LFV^=KA
k:amount ends	_a8P77E
k:amount from	NL:Jf86
k:amount if	aZO1M>2
k:amount instalment	X[@UFB8
k:amount insurance	7]RPG>X
k:amount lateby	j39QCDK
k:amount money	W<?5nHM
k:amount month	DWVA9FY
k:amount must	_KJ<XF;
k:amount new	DKY@^IC
k:amount not	a,.BdY7
k:amount notice	CXH<YZB
k:amount owed	a;BaN>6
k:amount paid	FLQLd<3
k:amount pay	t>=J3EP
k:amount period	AaZHWN=
k:amount permit	7[GD^GG
k:amount please	uKG45F;
k:amount premium	@TD?[IY
k:amount price	WBFD@UU
k:amount received	>4C.w:1
k:amount refund	1CKhYJ5
k:amount rent	'8L5dFf
k:amount send	[3HFWEN
k:amount starts	;BGQ7Bf
k:amount subscri	USNB<IT
k:amount tell	K5F[XBK
k:amount we	e8F>SX5
k:amount within	[@CZ>IS
k:amount year	]^@RBG@
k:amount you	EW*mVQ,
k:apply	>TJLPLX
k:apply after	ShFO;F.
k:apply amount	UJM<aI>
k:apply before	AS@?9^Y
k:apply by	aVA;-WJ
k:apply cancel	52eCXX?
k:apply dated	ENG<[IT
k:apply day	?TLY?TQ
k:apply from	O@HAVZQ
k:apply if	R[KFQE@
k:apply money	W8FaAXL
k:apply new	:iXIDB=
k:apply not	LFJ9;Y[
k:apply notice	bCMCCME
k:apply owed	OKKJ?WY
k:apply pay	K9BLEBc
k:apply premium	L1EdA9V
k:apply refund	@?GZULR
k:apply renew	F[VFCC>
k:apply rent	[OaI:LD
k:apply send	;6Z>Z^M
k:apply subscri	M^@>:BT
k:apply tell	BbHY7<N
k:apply we	P6ELVPa
k:apply week	BUUZ<DL
k:apply year	jYB:8A>
k:apply you	@JRIaFN
k:before	VMX=>YN
k:before after	V;8GBQk
k:before already	[6Y[8E9
k:before amount	WMTDW?3
k:before bill	aFEIMLF
k:before by	IN=-;fZ
k:before can	P7G:4^a
k:before cancel	7&W=^;Z
k:before closed	CED=<Xa
k:before contract	GNaLFKE
k:before dated	DoQB6S%
k:before day	NmMJ:J7
k:before debit	UYbF3F8
k:before deliver	MHT?DaE
k:before discount	dNIDAOE
k:before dunning	S>QKXKK
k:before ends	=FpFU<M
k:before form	bCNLDGG
k:before free	X6PC?VT
k:before goeson	AFiWL@2
k:before guarantee	MS]DX@?
k:before if	PY_QLD+
k:before instalment	UO<OZA9
k:before insurance	Q3aW;[R
k:before itself	NXG=>KZ
k:before lateby	Af[?J;(
k:before leave	a<WKBGM
k:before money	LIXG(cM
k:before month	XaA6BX<
k:before must	TaMFOC@
k:before new	Q>VIa>L
k:before not	BQMHab-
k:before owed	4ESKbFV
k:before paid	UP5]E>A
k:before pay	G?GGDgV
k:before period	^CZI?K<
k:before please	XGJN@IY
k:before price	B?gG8RQ
k:before received	g9aG9LE
k:before renew	4DtEKA(
k:before rent	SOP@GKT
k:before send	QLL::[N
k:before starts	a:JCWQ5
k:before subscri	E>XJFK[
k:before tell	GM[G@_?
k:before thanks	I[EDI<X
k:before unless	Haa@@??
k:before visit	[3MDUUD
k:before want	hKI@:E7
k:before we	h?QCFQ?
k:before year	VLj=)L>
k:before you	O?c8bI>
k:bill	f7EBq<?
k:bill amount	QN>_H8D
k:bill before	C<??mD;
k:bill born	YGLCVI:
k:bill by	O&XT]:D
k:bill can	FCRACIg
k:bill cancel	#=A9~D:
k:bill closed	aU;CGF<
k:bill dated	cG?<6Ra
k:bill day	a1bMKB.
k:bill debit	tDVC.LM
k:bill deliver	R;McG;;
k:bill ends	<5E2tJQ
k:bill form	[>OLRJE
k:bill from	aPV,X56
k:bill goeson	DFGEhE4
k:bill if	eCQ9[B/
k:bill instalment	V>NV,TY
k:bill insurance	NMKUVC6
k:bill lateby	Y;M>DCV
k:bill money	h9?#e/B
k:bill month	PNR=ZK=
k:bill new	jCGGDJG
k:bill owed	JA<%u<(
k:bill paid	75VOoD7
k:bill pay	C?LEq71
k:bill period	eC;QMAH
k:bill permit	?aUHPC;
k:bill please	aDE>DFW
k:bill premium	L;MA^FD
k:bill price	B<NB^HZ
k:bill received	9>N=jK?
k:bill renew	OWaB<I:
k:bill rent	aRH==I]
k:bill send	P<Q]:E[
k:bill subscri	a8JS9GU
k:bill we	QICJT=X
k:bill year	Z;I=JOV
k:bill you	_<KMTCG
k:born	N[=I,Ci
k:born amount	H>JK_I@
k:born by	9cK>>DN
k:born can	67FDRad
k:born dated	AVCR=DY
k:born ends	8pOD=F3
k:born money	m=S6I?7
k:born month	>;JaEa@
k:born not	PFLBCBa
k:born permit	SHHA;E_
k:born starts	P_GS@FA
k:born valid	HcVHG>7
k:born visit	UaES;?H
k:born we	:PI;=@h
k:born you	G9CU9Nl
k:by	NQTG8YX
k:by after	WVj;??5
k:by already	;VO;HOW
k:by amount	TOH%YHM
k:by apply	BKW7.Oa
k:by before	ICYT&VT
k:by bill	f?P:QI:
k:by can	T]HL7>S
k:by cancel	=7gCgH'
k:by closed	?QN4DV]
k:by contract	V0r@YC-
k:by cut	L;D>8Pi
k:by dated	@JOHOaL
k:by debit	@.WGa=^
k:by deliver	78>>VkG
k:by discount	^2J<C^L
k:by ends	bIR3JLD
k:by form	ZO<S)KW
k:by free	MUA45dC
k:by from	LKES"a^
k:by goeson	J@gR0];
k:by guarantee	<_D;a:N
k:by if	TI[J;>W
k:by instalment	uDF25X.
k:by insurance	]TU7V08
k:by itself	QFO7ZCT
k:by lateby	UGD[=ZK
k:by leave	UAWD8TS
k:by money	l>69LGQ
k:by month	c-fMHQ1
k:by must	aOMJ5;H
k:by new	KHUJ/Hd
k:by not	aPRHIN<
k:by notice	AJaFO;P
k:by offer	DQF?@Xa
k:by owed	?RK0sR8
k:by paid	cL;NP,C
k:by pay	b/Ba1^>
k:by period	VJ]DJF6
k:by permit	:>[NiAB
k:by please	U(9ERQd
k:by premium	CbRJCOB
k:by price	8G?JFSm
k:by received	<;YYPYE
k:by refund	ZXE<5UN
k:by renew	M[_@S1#
k:by rent	aJ_?9BE
k:by send	b/HDZ0V
k:by starts	]@aJ-JP
k:by subscri	SG_Q:8M
k:by tell	LGSN>Ca
k:by thanks	l,A'KS?
k:by unless	q;T-5W:
k:by valid	MClKAEK
k:by visit	bHUD4RF
k:by want	XZ^87:3
k:by we	Q?GJ=a^
k:by week	DSaARJH
k:by within	LQO]?E?
k:by year	N@i6RIH
k:by you	?PZVKEQ
k:can	WYJ<>N^
k:can after	=TM6NP[
k:can already	Z8TX8XD
k:can amount	POMM7Ea
k:can apply	OS7X9YI
k:can before	YIL<Y6T
k:can bill	CEPGKLa
k:can cancel	<3^@H@a
k:can closed	2JhBW[@
k:can contract	RNTI:JQ
k:can cut	ePDJML?
k:can day	9+Vc?;d
k:can debit	dhJA0D5
k:can dunning	OBOF=Hc
k:can ends	FUQJ0FY
k:can form	XKE>XW>
k:can from	1LhX9MP
k:can goeson	V^@;Q;N
k:can guarantee	ZFBF>B]
k:can if	aPT5/;O
k:can itself	K@bL2@W
k:can lateby	H;X<RE]
k:can leave	>6k8ROM
k:can money	P=K]RPE
k:can must	BGK=<^Y
k:can new	JbHDOQ:
k:can not	ag6C(?X
k:can owed	=jL>YI+
k:can paid	]:_X;I@
k:can pay	v:3B>DH
k:can permit	_[ALBM>
k:can please	ZXMOK;@
k:can premium	_EH67Aa
k:can price	eAK?3^C
k:can received	7PJ[E]G
k:can refund	?FYZCMR
k:can renew	&w,7CAZ
k:can rent	9ReFDLE
k:can send	IVL,Y1V
k:can starts	FDK=?eI
k:can subscri	=OVI[IK
k:can tell	C7WXG<d
k:can trial	ChFBEDE
k:can visit	2[aBSBJ
k:can we	^Z0E@7X
k:can week	7eLD>9G
k:can within	Y6ROUEO
k:can year	IE[UJ<U
k:can you	XO?2KOZ
k:cancel	=,x7u6G
k:cancel after	;7HJVGc
k:cancel already	JX@GTJW
k:cancel amount	9GDAlH?
k:cancel apply	A:fIYF6
k:cancel before	6Jp:5+O
k:cancel bill	">R=|D3
k:cancel by	""~JJ#P
k:cancel can	YD_526P
k:cancel confirm	<57BdDR
k:cancel contract	[FV=SDE
k:cancel dated	B<TBdKP
k:cancel day	Y'g>RW/
k:cancel debit	JP@I]HM
k:cancel ends	A)O8a^Q
k:cancel free	Y7<E86g
k:cancel from	YSCQa;*
k:cancel goeson	E-fEZC1
k:cancel if	WaGGJJ8
k:cancel insurance	b;F[9I?
k:cancel lateby	J)w?<BC
k:cancel money	@OP/eR.
k:cancel month	@><CaMg
k:cancel must	>?oDOD)
k:cancel new	N]PCQH2
k:cancel not	/a@5aBf
k:cancel notice	TNO?=BV
k:cancel owed	NETAaH.
k:cancel pay	6UMGiMA
k:cancel please	O?:VYHN
k:cancel premium	M=ZUXH9
k:cancel received	WR9D[G6
k:cancel renew	6EzD3G&
k:cancel rent	WXN=PJ6
k:cancel send	GVNGXK5
k:cancel subscri	92SFaJW
k:cancel tell	7>tFYC6
k:cancel we	^e;;W58
k:cancel week	M4LMGL[
k:cancel within	QJ>K^KP
k:cancel year	J:^c6F<
k:cancel you	f<M1i?4
k:closed	IBI06cp
k:closed already	J6?EWCd
k:closed amount	IO@7H9d
k:closed before	<FG@a@Z
k:closed by	F'[7,Bs
k:closed can	Z:IE@Ec
k:closed day	SAa4SCQ
k:closed form	OAMKFGa
k:closed free	C=KJJGd
k:closed from	JHJ81V^
k:closed instalment	;_PGKY:
k:closed insurance	?BbMEMY
k:closed lateby	a2[H>GM
k:closed money	q+@NC7C
k:closed new	EW[ZP=>
k:closed not	h:ND;DM
k:closed pay	CTHGBe@
k:closed please	Q<^MIYA
k:closed renew	IZKH?WL
k:closed we	@QQH9ZU
k:closed year	<V<=QUZ
k:closed you	K]M>JGN
k:confirm	"?;QrEe
k:confirm by	2TI=4We
k:confirm dated	;IEU-Cf
k:confirm money	6QG)mQF
k:confirm received	:U<AaKS
k:confirm tell	H@VLIM^
k:confirm you	"CLLrU?
k:contract	>cc;H9N
k:contract after	;_PJUI>
k:contract already	cADEQLD
k:contract amount	Q=DNYHN
k:contract bill	S>Q?KMZ
k:contract by	3YV<S8K
k:contract can	M1QI?H_
k:contract cancel	oJATNA3
k:contract closed	GSeLEJF
k:contract dated	4Rl8<FD
k:contract day	XVRG=JH
k:contract debit	fAME@KC
k:contract dunning	BIhMKM7
k:contract ends	@Tk:RA>
k:contract form	VHIAI>Z
k:contract from	H^Q?>CL
k:contract goeson	APa>EEM
k:contract if	^;aB0DU
k:contract insurance	=]^J=K?
k:contract lateby	6V[DQDN
k:contract leave	G^ABYG6
k:contract money	EkYC84:
k:contract month	GMhHPK2
k:contract new	/cgD7H.
k:contract not	._6AaBe
k:contract pay	^H4_M4*
k:contract period	PaaL8K6
k:contract please	Ee5FZF2
k:contract price	cTVD@:0
k:contract renew	H=hI)>R
k:contract rent	7tE:4EG
k:contract send	W8BXPC;
k:contract starts	1j%A4Bw
k:contract subscri	>UMMGKW
k:contract tell	0LcGKGQ
k:contract valid	BDcH@IV
k:contract we	JR]IaD)
k:contract year	RVVI9LJ
k:contract you	J]H;bB:
k:cut	d/9=OSa
k:cut after	:DTFUH_
k:cut already	<<IT=Jg
k:cut by	D/S:_;Y
k:cut can	aPQL@J@
k:cut day	e;P:R@D
k:cut from	aORE5CU
k:cut if	_K>EVHL
k:cut money	ZAI@YM0
k:cut month	9Fd^BMC
k:cut not	i>9GRGQ
k:cut owed	fGAX7K=
k:cut pay	[@HIBYP
k:cut we	e4BJFPQ
k:cut year	I<WX[B<
k:cut you	YE/DDTd
k:dated after	UfJA9D<
k:dated already	LUSJ@LU
k:dated amount	OM@GZ=R
k:dated apply	@TDA;ZV
k:dated before	:HF@C>i
k:dated bill	ESFXL@W
k:dated born	:WFF9Jb
k:dated by	aJ7,P2O
k:dated can	9LK2QRd
k:dated cancel	K9TEXVS
k:dated closed	]CLI@IP
k:dated day	MRPJ;JZ
k:dated debit	DHD:_DX
k:dated deliver	VJGA9Fa
k:dated ends	XzC0"U5
k:dated form	NHZBUZ=
k:dated from	<MQZ:XO
k:dated goeson	aVSC>L:
k:dated guarantee	MS@TPFP
k:dated if	TWFa-GE
k:dated instalment	NF>LJVU
k:dated insurance	OQ@JFI]
k:dated lateby	hQ]@"?G
k:dated leave	IA]F>L]
k:dated money	FI>1hNQ
k:dated month	S4dRME5
k:dated new	Nc-^F73
k:dated not	UJ>DdAF
k:dated notice	@2C7MFp
k:dated owed	y8@JG@-
k:dated paid	F?JY_J8
k:dated pay	a5CXM@D
k:dated permit	F=YGHHf
k:dated please	TVH??AV
k:dated premium	N]AMI=J
k:dated price	>YCBWFQ
k:dated received	_5F8XHH
k:dated refund	::EIK@g
k:dated renew	4j^R>L)
k:dated rent	CL>>YH_
k:dated send	Z;EMEBZ
k:dated thanks	R=Q@ZKF
k:dated valid	>qED;V0
k:dated visit	aSWN,<D
k:dated want	Y^M@CEA
k:dated we	/8QZUAm
k:dated week	:BMYYCY
k:dated year	UMP7KEX
k:dated you	CFLZdJB
k:day	NTMH@TV
k:day after	aQA;L:W
k:day already	f+V>:GR
k:day amount	eACJ@V9
k:day apply	R7SCYDI
k:day before	FArKLE=
k:day bill	VWH@KGO
k:day by	KEWbEFE
k:day can	7HMRX?_
k:day cancel	OEXBT?M
k:day closed	HR=RLUS
k:day contract	VKaLDME
k:day cut	_BSIOC>
k:day debit	LNB?34g
k:day deliver	UQF?DHZ
k:day dunning	^>ED?Ha
k:day free	;9KG]OV
k:day goeson	8GPFBTa
k:day guarantee	[SB>9[D
k:day if	SKXC2JW
k:day insurance	US;?RCO
k:day lateby	@g)4L.a
k:day leave	_L>CEEW
k:day money	WM=W;_5
k:day month	QR<[X<H
k:day must	8_SGOEQ
k:day new	=AVYQC[
k:day not	D[VL+aF
k:day notice	P9KTGIc
k:day owed	_LN:2@P
k:day paid	STA@IBX
k:day pay	~:O@5<6
k:day period	CEa]FO@
k:day please	UOOV6?N
k:day premium	h<aF<?8
k:day price	VGN?SV7
k:day received	RQ4=]GN
k:day renew	JHiH>A3
k:day rent	KYNHVK>
k:day send	L>RYHRO
k:day starts	M9ZKCSY
k:day subscri	NVKD<HY
k:day thanks	XRSG>MI
k:day unless	K:[MVX?
k:day visit	;aKCVVH
k:day want	9aDIFIV
k:day we	9LVFTJW
k:day week	MaE?WBB
k:day within	FGaJBLM
k:day year	RNcN@H8
k:day you	DaORP;I
k:debit	E[R7kBB
k:debit after	]US=PE5
k:debit amount	K<<*PPi
k:debit apply	?U?A=ZX
k:debit before	8PISJe:
k:debit bill	eL<EPI>
k:debit by	EP,a>aN
k:debit can	;OMCf:L
k:debit cancel	bA^5=5I
k:debit cut	IaMDGa1
k:debit dated	l%I4I?d
k:debit day	7^_>6UO
k:debit deliver	UHK]2@[
k:debit ends	5gW1SI?
k:debit free	Ya;E;7K
k:debit from	LbI0c<=
k:debit goeson	ETBI:Ja
k:debit if	>ApNG5R
k:debit insurance	?NVTaD7
k:debit itself	V4R<aGB
k:debit lateby	OaNAS>)
k:debit leave	MbBSO8-
k:debit money	VRa,W8=
k:debit month	SDa@J@;
k:debit must	;VP:7a7
k:debit new	OGd:U@0
k:debit not	dZE6HFC
k:debit notice	Z:DEXDF
k:debit owed	=7CTc:V
k:debit paid	QS>N]E5
k:debit pay	W.AGYPM
k:debit period	S@EVGHU
k:debit permit	Z;LGSHR
k:debit please	oAE68>Y
k:debit price	PEVF@Ka
k:debit refund	cLUH@ND
k:debit renew	5JSI6Eb
k:debit send	h%N/@J^
k:debit subscri	5a[EI<I
k:debit tell	a2eOCIP
k:debit thanks	=5>XMFf
k:debit valid	@|4B9%9
k:debit we	c?YMOK-
k:debit week	RcDA?E<
k:debit year	WT[9L<B
k:debit you	=FW@r;C
k:deliver	H96t7aC
k:deliver amount	cIJ<G8V
k:deliver before	HCB_ER9
k:deliver bill	CaM_L9A
k:deliver by	9O>YYa<
k:deliver day	iX=I7KE
k:deliver ends	JOH;Ea?
k:deliver from	DKPQG^>
k:deliver money	e8K*HT-
k:deliver month	:WXD;CW
k:deliver new	][I;<C<
k:deliver not	<UNWC[G
k:deliver owed	X9UL4XM
k:deliver paid	=POY[:5
k:deliver pay	b>HX5T7
k:deliver please	9;DZ1Ac
k:deliver received	<:EaK>S
k:deliver we	W=VOHZ0
k:deliver you	L86nBQH
k:discount	9C=KNoR
k:discount bill	G=PWUKW
k:discount by	SKKOVT5
k:discount debit	BRFC]Y@
k:discount from	J^DJYC<
k:discount money	=69JSj@
k:discount not	[O9D<XT
k:discount pay	dGI@:AA
k:discount week	:AXKX[;
k:discount you	,SKYCTa
k:dunning	h;HFY=E
k:dunning by	SThC5F7
k:dunning can	eIM@9AL
k:dunning contract	B?HGWNa
k:dunning debit	]FD?WHE
k:dunning if	aA<HIL[
k:dunning insurance	iJ=IMI?
k:dunning money	b3XIS5;
k:dunning new	9XCGRFS
k:dunning not	[RJDM9M
k:dunning notice	J8C=/aa
k:dunning owed	eHEX<M?
k:dunning pay	EKKT]G5
k:dunning price	R@EBaH5
k:dunning tell	J<AHaB[
k:dunning we	OE5LbAK
k:ends	J~N7FM6
k:ends after	EanB,<%
k:ends already	CFP@LAd
k:ends amount	P05KbEN
k:ends before	DWKNL8S
k:ends bill	C7XCdCA
k:ends by	7aVOH+V
k:ends can	S^OB>NJ
k:ends contract	4Rn>6@8
k:ends cut	Z<XMGNZ
k:ends dated	Bf=5XY9
k:ends day	FpJR<A'
k:ends debit	IHa5a6>
k:ends deliver	MPEDVX?
k:ends form	EiFJGH4
k:ends free	@ZTJC>V
k:ends from	]PN1RLC
k:ends goeson	RP_:M8E
k:ends guarantee	>Y>[@FD
k:ends if	]=jGIP(
k:ends instalment	ZJL4NDQ
k:ends insurance	QZNDSQ1
k:ends itself	/a[8DYC
k:ends lateby	INaJJ?H
k:ends leave	iL<<;I;
k:ends money	]a<T7>@
k:ends month	eUELEA7
k:ends must	>RS@B?_
k:ends new	Y"bIQ<_
k:ends not	GfLJP<=
k:ends notice	J5iMBMO
k:ends owed	UJ9WE=V
k:ends paid	8;ARl=?
k:ends pay	71=K~<9
k:ends permit	K[RG;FP
k:ends please	hd140;B
k:ends premium	@cP:I=R
k:ends price	-cUIWE?
k:ends received	/9J]_CB
k:ends renew	GaV=*:P
k:ends rent	Oa??2B]
k:ends send	Q5aBBI]
k:ends starts	C1^YBaS
k:ends subscri	=TdLFM9
k:ends tell	FKi:RY#
k:ends thanks	sEB93;7
k:ends valid	?ZIG@NR
k:ends visit	UZYBCN6
k:ends want	^Z3IGHS
k:ends week	MDK9]UO
k:ends within	KWKaAK?
k:ends year	2RkOCRE
k:ends you	LLR'i8R
k:form	?EELBXh
k:form already	I]@b8L:
k:form before	36@OPaY
k:form by	"4MN%a}
k:form dated	@XDBUKU
k:form ends	BLFDBb?
k:form from	DO4O8Me
k:form if	YGVU9?K
k:form insurance	@QEV]ML
k:form lateby	DCCCZb>
k:form money	uGM)@G1
k:form month	<YMYKFM
k:form must	ICUA>E_
k:form new	4eE;OFa
k:form not	HG8MDY_
k:form owed	U9QEG>Y
k:form paid	TUHKaC7
k:form pay	TII:Z?X
k:form premium	i=@HBF?
k:form price	J<EJJ[[
k:form renew	GeSNKM9
k:form rent	aLaC>?D
k:form send	6P=4=;q
k:form starts	@ULIDDU
k:form tell	9cIIEKJ
k:form valid	O9VFK_L
k:form we	ZVXH4BL
k:form within	_=N@EGP
k:form year	a0RUD>O
k:form you	;RUNWPL
k:free	0G@00|a
k:free before	C_HI@Z5
k:free by	=-92N]f
k:free cancel	:646D)s
k:free day	?JRJFQa
k:free debit	?AWZ<2a
k:free ends	97^]7ZK
k:free from	WXV:7EO
k:free if	E:L@EbQ
k:free money	a.ULUa)
k:free month	<ZU<7NJ
k:free not	/j561UU
k:free pay	U@_B?N<
k:free renew	;Z?ICF[
k:free subscri	VKb<:D@
k:free tell	;Q?CDh@
k:free trial	9Rf?=I:
k:free visit	KW@GA[J
k:free we	=6ZE?aV
k:free year	bDHLJGK
k:free you	O]59LON
k:from	AT@HFWd
k:from after	VQ=@J;X
k:from already	YRD7IOS
k:from amount	XAG5dCA
k:from apply	YDG9@_C
k:from before	?4c6f9F
k:from bill	aIWCLE1
k:from by	0W:T'Qb
k:from can	ADf[,TP
k:from closed	5KJG7Tg
k:from contract	P2MF6@k
k:from cut	=SNIa@O
k:from day	aSB6=SP
k:from debit	_F@7(]U
k:from deliver	[<M@[SJ
k:from ends	4iHU)NH
k:from form	QSN@AFX
k:from free	M7BEfVH
k:from goeson	NVP@M<V
k:from if	]E9QI6a
k:from instalment	:VX?eA7
k:from insurance	@UQRNBR
k:from leave	UV>XBSB
k:from money	<0MDUyF
k:from month	MZCK0RV
k:from must	4P]B=B]
k:from new	0RIKHOe
k:from not	BdZU#AD
k:from owed	7<MXRBc
k:from pay	;CCaR/[
k:from period	_LVIIL8
k:from permit	V^KH?V:
k:from please	L<U;I<f
k:from premium	F@R;aAQ
k:from price	@QVR=MO
k:from received	d<=XOH;
k:from renew	8E]FX;L
k:from rent	BWM;NCZ
k:from subscri	?8fCPTU
k:from tell	UEM.D]Q
k:from thanks	RSWY@FF
k:from valid	AfE[3/9
k:from visit	G6KA<Ra
k:from want	VZY;U=>
k:from we	JP6VMIW
k:from week	O;DFQV[
k:from year	0?a4BEn
k:from you	LPT;Z?S
k:goeson	1Ww4RKA
k:goeson after	PbGCPC>
k:goeson amount	iEU7:JC
k:goeson before	F5pA_=&
k:goeson bill	[LCAYE3
k:goeson by	6^ZJEJF
k:goeson can	ba6JJI9
k:goeson cancel	P4WIYG7
k:goeson closed	=T@E<Q^
k:goeson contract	JRbI>L<
k:goeson dunning	eHJJ?MM
k:goeson ends	UF^S;PJ
k:goeson from	LfJ436N
k:goeson if	4Q]ALWM
k:goeson insurance	;aGEYG>
k:goeson itself	SCSJ:JX
k:goeson lateby	PT>E]BJ
k:goeson leave	VO;KZHJ
k:goeson money	HE^*VKO
k:goeson month	HPv;A?"
k:goeson new	2DoO2BK
k:goeson not	FWS;dS5
k:goeson owed	hL?N?NB
k:goeson period	HAnGBF9
k:goeson please	<RWMLJW
k:goeson premium	C<^MaN8
k:goeson received	G;^@]C?
k:goeson renew	NfEK=M>
k:goeson rent	T9QM^NC
k:goeson send	4XS<=SW
k:goeson subscri	A:hMELG
k:goeson tell	KXYAM@D
k:goeson want	5aQSDF0
k:goeson we	aQXD)?S
k:goeson within	U_FQ<LB
k:goeson year	RJi9M=5
k:goeson you	@Gp?HPC
k:guarantee	4~:9bB-
k:guarantee by	(Zk'gB=
k:guarantee cut	bEFKMLH
k:guarantee debit	LaFH6@M
k:guarantee ends	:aA<S<S
k:guarantee goeson	EeGB<B9
k:guarantee insurance	dTKM@L;
k:guarantee money	@O=a*XW
k:guarantee month	WFMOR@K
k:guarantee not	QISS]W%
k:guarantee permit	KaJMGI>
k:guarantee starts	MZDAY;;
k:guarantee year	XI>W>LY
k:guarantee you	@w00CSH
k:if after	WPBQ:HV
k:if already	aQND>DN
k:if amount	o3@Q6EH
k:if apply	XPHIMZ8
k:if before	dA7>H_@
k:if bill	g@YC1H6
k:if by	]2H[;*a
k:if can	a]<5F=M
k:if cancel	aZ5E]F.
k:if closed	i?>W:ME
k:if contract	BSdKEM:
k:if cut	F?PI[JT
k:if day	:SVaTGI
k:if debit	P:I1eAI
k:if deliver	>a=a@JP
k:if discount	=ISFZKX
k:if ends	VZ@<Q?S
k:if form	<aGCWEW
k:if from	QHKSV@N
k:if insurance	O@LIPNY
k:if itself	F<fMINI
k:if lateby	8SfQM@C
k:if leave	OUR@?EV
k:if money	o>UED<&
k:if month	b=SSCIB
k:if new	@aWHUGA
k:if not	WDcS%UD
k:if owed	P4[SZG5
k:if paid	y2<L'N1
k:if pay	f&L@L>R
k:if permit	:LSKELa
k:if please	_GPI?IQ
k:if premium	fO=C:KJ
k:if price	V?_V@E>
k:if received	YZG0MBS
k:if refund	L;d?]G?
k:if renew	E7gBNCR
k:if rent	GGVXYK>
k:if send	/hDKN^1
k:if subscri	<8mG>L@
k:if tell	NOO1M=]
k:if visit	I4Sf6RI
k:if want	HlCM>DJ
k:if we	SGa8MEL
k:if week	U>aBPEF
k:if within	^RTJ?I<
k:if year	LU]GTF3
k:if you	EZ[M@QJ
k:instalment	jIJTOD-
k:instalment amount	T1LIUVF
k:instalment apply	JQcB@ED
k:instalment bill	SQIE]F;
k:instalment by	qDL<,BF
k:instalment can	[QSGUF2
k:instalment contract	N:S7cH;
k:instalment dated	OUU2BEQ
k:instalment debit	AaK;RDV
k:instalment ends	Y6E5UUP
k:instalment from	8RaVLNM
k:instalment if	D3aZJQN
k:instalment insurance	NVF6REU
k:instalment lateby	[VA<UDB
k:instalment money	s7IS<@2
k:instalment month	HaU>5BU
k:instalment new	k7ML8E4
k:instalment not	b?GSKQG
k:instalment notice	c?JXCI4
k:instalment owed	V4L0eF)
k:instalment paid	U9TF^L@
k:instalment pay	i/POGA<
k:instalment premium	Z=HCXW@
k:instalment tell	;Q@[eE5
k:instalment we	WVP4D]<
k:instalment year	GYL=PLQ
k:instalment you	[[]EBF5
k:insurance	LgVGNB<
k:insurance after	HlAF9G6
k:insurance already	_G@LFWH
k:insurance amount	8ZWU^@'
k:insurance before	:TWA4c1
k:insurance born	MbFBMG=
k:insurance by	C8lF_AE
k:insurance can	KbRK3FJ
k:insurance cancel	cDZ@R<"
k:insurance contract	DaZCRE.
k:insurance dated	KXE3WDN
k:insurance debit	aR;DHVG
k:insurance ends	MJaET9M
k:insurance form	ZOLVGH>
k:insurance from	KpD8+:L
k:insurance goeson	;QXBT>Q
k:insurance if	j<R6KI1
k:insurance instalment	L3?UUIY
k:insurance itself	PW7ERKX
k:insurance lateby	Jk:IEEA
k:insurance leave	Vj<;NC(
k:insurance money	?aVVLEG
k:insurance month	Y;dD6E;
k:insurance new	]aL71EP
k:insurance not	CYF7iG=
k:insurance notice	H?R>YF[
k:insurance owed	SK@=aKP
k:insurance paid	Q4AVTFT
k:insurance pay	]*IMTX2
k:insurance period	HpU46C4
k:insurance permit	<aGD9GY
k:insurance premium	fRW2EI+
k:insurance price	^M=DUFP
k:insurance received	USIPWJ;
k:insurance renew	UAj.95P
k:insurance send	;A]GbLC
k:insurance starts	:wGI@>,
k:insurance subscri	<OGCND_
k:insurance tell	RT=XPU3
k:insurance valid	JW]CCA8
k:insurance visit	bRTJ>K8
k:insurance year	a@S:U=T
k:insurance you	NVIW:QP
k:itself	=Io5_BA
k:itself after	:?[BcK@
k:itself amount	@SUAaK7
k:itself before	NaRGNH9
k:itself by	ILPa:Z:
k:itself can	VOEI[J;
k:itself cancel	CV^D2IP
k:itself day	B@ZLJMX
k:itself debit	S0G:bAM
k:itself ends	?aKIGJU
k:itself from	XFED^N?
k:itself goeson	G0[FNFX
k:itself if	?Xb]AF%
k:itself insurance	a<HEXJC
k:itself lateby	V6b:VE5
k:itself leave	<8lNFJ<
k:itself money	96bER8Y
k:itself month	G9tJ?I?
k:itself new	3IjK@J;
k:itself not	hL0@TBP
k:itself owed	CAJGfIB
k:itself period	GCiMJO?
k:itself premium	Z:aI@ME
k:itself renew	8Zc9HB>
k:itself tell	<RIZOHI
k:itself we	LVJ;K>U
k:itself year	N'lGDHV
k:itself you	==KH_Ja
k:lateby	gUX;?JF
k:lateby after	JCO7WST
k:lateby already	>_HIVJA
k:lateby amount	a@B8FCX
k:lateby bill	YI7BTHW
k:lateby by	aTKIC)J
k:lateby cancel	1Jw5+I"
k:lateby closed	SZMJ<JP
k:lateby contract	Pa?D;IA
k:lateby dated	oBI.,2P
k:lateby day	>TQTEc<
k:lateby debit	^c/EVH>
k:lateby from	0FT=cRS
k:lateby goeson	I8TG?Dd
k:lateby guarantee	O^NFBE?
k:lateby instalment	YJE4_A5
k:lateby insurance	U;TH=M^
k:lateby leave	@7cGFKQ
k:lateby money	_=JAQ0T
k:lateby month	HFSNdHF
k:lateby new	9Ye;WFB
k:lateby not	WPS=B/^
k:lateby owed	aN?AaF.
k:lateby paid	00C:m?a
k:lateby pay	~O.'2FB
k:lateby period	@REIZNY
k:lateby please	Q;ETXEM
k:lateby premium	ZP6EGEW
k:lateby received	cOL=IF>
k:lateby renew	PQeH8I7
k:lateby rent	V[@<[H7
k:lateby tell	a>J;^=J
k:lateby thanks	Y;FHGHa
k:lateby trial	;^QGCDI
k:lateby unless	i8U1<U4
k:lateby visit	C[D?9<a
k:lateby week	D;]?^6T
k:lateby year	T_J7AHO
k:lateby you	RTS]AI@
k:leave	C[e<UEA
k:leave after	8aKC[?)
k:leave amount	MVGZPM<
k:leave before	^GaF=B8
k:leave by	XYL0>IO
k:leave can	UDaC9X;
k:leave cancel	S8^L=Y;
k:leave closed	Na8C=;T
k:leave dated	BLR@<Kb
k:leave day	YW7A[CJ
k:leave debit	=BEJ^GV
k:leave ends	XVHE7VM
k:leave from	>?9Ha_K
k:leave goeson	?VGDZKS
k:leave if	IJY:Y?R
k:leave insurance	ZNDGZL>
k:leave itself	Za/D6T8
k:leave money	jM45DKB
k:leave must	<WaLYN@
k:leave new	Is5F9D1
k:leave not	IbL4V9@
k:leave owed	ZRFEVM<
k:leave pay	l;C=8?O
k:leave permit	EQOK@Ja
k:leave please	8RaDBIa
k:leave renew	6@oI8B:
k:leave rent	_Q;ZCJ9
k:leave send	CAbIFaE
k:leave starts	<5He=EZ
k:leave tell	Q,y=/X"
k:leave we	;AoaM+F
k:leave year	a?R=9>]
k:leave you	SfP.R@?
k:money	l<CaWY+
k:money after	]IM6KWG
k:money amount	c2=@RXV
k:money apply	Q]a@L=2
k:money before	U];A/b>
k:money bill	R0@*mG6
k:money by	z*8<?o)
k:money can	nL2RPC"
k:money cancel	7"t2[M:
k:money closed	u".<EEO
k:money contract	Z<^IQF?
k:money cut	O3>Z6c/
k:money dated	e95JPEE
k:money day	X"SOBJa
k:money debit	_5_F]K%
k:money deliver	N.JQPa(
k:money discount	DQ>QX[6
k:money dunning	S6LP_>?
k:money ends	^P9;WF"
k:money form	6/H/Zd[
k:money free	R]?75]>
k:money from	a"FVHf<
k:money goeson	Q.DBL_R
k:money guarantee	DDG;cRS
k:money if	_"gW7^4
k:money instalment	mHS0&Da
k:money insurance	I3JXa5N
k:money itself	S0RRMSH
k:money lateby	s0&@HJB
k:money leave	QBaKPQC
k:money month	:kX>9PJ
k:money must	~&K5&D"
k:money new	ML_QRI5
k:money not	x29;8QS
k:money notice	O=YBYHO
k:money offer	6=4O<o2
k:money owed	~,=FLC"
k:money paid	3e7Jk:H
k:money pay	d5=_TF0
k:money period	[%KQXN+
k:money permit	V:WCN^8
k:money please	}AA2K32
k:money premium	JJ?PXHX
k:money price	NGA'Lq9
k:money received	GV=Bo"C
k:money refund	-<?wM5G
k:money renew	NL]<55S
k:money rent	M-Rda:0
k:money send	SP=X,e/
k:money starts	_DW=KX(
k:money subscri	nKI>6KE
k:money tell	[#ZTVF9
k:money thanks	3DM'k2a
k:money unless	<DeKYL@
k:money valid	6O>><s&
k:money visit	VKJ3YT9
k:money want	wKK9&+?
k:money we	y36VSM"
k:money week	:FNaOWG
k:money within	U1VIIFV
k:money you	b+G}KD&
k:month	DXgNDGA
k:month after	cCZJLD2
k:month already	QQS@QAG
k:month amount	[.SaDAI
k:month before	?%lD_BL
k:month bill	U5X5^V.
k:month by	XJd;DZ"
k:month can	HJIf>S:
k:month cancel	M)oF9RD
k:month closed	JLbKBJH
k:month contract	FUa;2OQ
k:month dated	D_MPWM<
k:month day	JBVY>V@
k:month debit	CHlO>M1
k:month ends	cN[H@59
k:month form	;ZADOGZ
k:month free	WE<CMaH
k:month from	hK?T@II
k:month goeson	LAkBQD8
k:month guarantee	ZTJA<[8
k:month if	YFrA=G*
k:month instalment	<Ia;NaN
k:month insurance	CZaGCF>
k:month itself	HDkF>H@
k:month lateby	OUHQ?YA
k:month leave	<fX?H=2
k:month money	NNdT?H=
k:month new	=CaaLNF
k:month not	UN[GKH=
k:month notice	DYK<U=T
k:month owed	H1N.hJ_
k:month paid	KV;Z<HP
k:month period	<RfMEND
k:month please	aZMM9??
k:month premium	LS_/%LS
k:month price	Ha><>YS
k:month refund	@JKU@XT
k:month renew	=?UCJCa
k:month rent	9g]CJG8
k:month send	WZ?WAH@
k:month starts	OSW6GOR
k:month subscri	.^KBXCX
k:month unless	>EjHPF>
k:month valid	Z^>H?E>
k:month visit	ZKSG?CT
k:month want	6ZWHDX9
k:month week	S=I^DLP
k:month year	FGd@XNB
k:must	aLY;GTC
k:must amount	l:VCD@:
k:must apply	GjBDHI;
k:must before	aVH6a2<
k:must bill	UVSB:KR
k:must by	aZS'9:N
k:must cancel	VKXC;JN
k:must day	KDgINV:
k:must debit	?_SLDIJ
k:must ends	<]I?:_6
k:must form	-G^a0;X
k:must from	E=XB=Tc
k:must if	HSNRQ:P
k:must insurance	/^F@VaN
k:must lateby	mIT68>I
k:must leave	daN>=M7
k:must money	z9-")VC
k:must month	LDk:@<N
k:must new	AO]?L@P
k:must not	0K9LmI[
k:must paid	t<TJ7F9
k:must pay	p&8S:a5
k:must please	S];]C>;
k:must received	R@ZU2Z6
k:must refund	k<5M4X-
k:must renew	<k4IEHL
k:must send	Q6_PSDN
k:must tell	0AgZQ2X
k:must unless	?=YUAJ^
k:must visit	P^MD;FL
k:must we	f6b9<GP
k:must within	[9aJSL3
k:must year	ab[50:?
k:new	?Ra>@Mc
k:new after	L@/5/7o
k:new amount	M79XP<a
k:new apply	DaHYF<J
k:new before	6QUO@_E
k:new bill	@J_KV>T
k:new by	;CF,USg
k:new can	=[?6TPR
k:new closed	<EZBHI^
k:new contract	<t5LGRL
k:new dated	XIWE@IP
k:new debit	CUW<EJX
k:new deliver	LbRE<>E
k:new ends	BPS6aFO
k:new form	7QZZ@HO
k:new free	6ZLE=WQ
k:new from	6XCaRTC
k:new goeson	RF]K6SW
k:new guarantee	:aVHZF>
k:new if	LaP3Q6R
k:new instalment	_+Tj;:)
k:new insurance	;YO>RNS
k:new lateby	Wf>,+-L
k:new leave	c8L<7HZ
k:new money	W8a0<^V
k:new month	9aVFB8Z
k:new not	TAaRPc#
k:new owed	"^BQ)3f
k:new pay	_4Ih8N/
k:new period	WDf4BDH
k:new permit	FhV4?82
k:new please	O9WRUBT
k:new premium	HFkKUD2
k:new price	P8d=TIJ
k:new renew	UOZAQG2
k:new starts	L2[;]TO
k:new subscri	ATV9QXD
k:new tell	=_GHYKH
k:new thanks	aDPHWD7
k:new trial	@c:@><K
k:new visit	LPQ1C6a
k:new want	7UOIJ^B
k:new we	*NQBJLl
k:new year	S@t7@Z7
k:new you	QFa5TJR
k:not after	SiD9:V3
k:not already	RVMUDU8
k:not amount	S@G=n10
k:not apply	/VSYR;Y
k:not before	NKXJ33a
k:not bill	FM9TWC]
k:not born	LUF@?>a
k:not by	dVc:%;D
k:not can	a3DHB7m
k:not cancel	DQo>69D
k:not closed	?c7<)eS
k:not contract	Q]MGWP%
k:not cut	X4KNaAJ
k:not dated	PH>=MBf
k:not day	IKXO:2[
k:not debit	aHB@GN[
k:not deliver	QE>/:eQ
k:not discount	AS>GSZR
k:not dunning	C*J3d>c
k:not ends	UeA>"1e
k:not form	L1nQ0>d
k:not free	K@H85_Y
k:not from	;IT[F;a
k:not goeson	IfKAWB4
k:not if	Mr4UNJA
k:not insurance	ja=?8?E
k:not itself	?~,?<Q-
k:not lateby	QUVFJ6M
k:not leave	@aZPPG"
k:not money	^7BWBi6
k:not month	^:i:H>>
k:not must	%?9fo>Y
k:not new	HXTO@GM
k:not notice	ONV:FEV
k:not offer	3hDE?^<
k:not owed	]A<2cL@
k:not paid	~)/;-9;
k:not pay	Q61JwN:
k:not period	NW@UFZK
k:not permit	CYR:B<[
k:not please	;a]OW5H
k:not premium	bF.SS?J
k:not price	TAY8@XR
k:not received	_7FQQIO
k:not refund	Q_a-XD7
k:not renew	@n77aA<
k:not rent	9SaT7EY
k:not send	>QFTYRM
k:not starts	fUI6*@S
k:not subscri	6^_;S@7
k:not tell	VEaH1IW
k:not thanks	>Mb>B>R
k:not unless	P;aO4WJ
k:not valid	Ao;K3].
k:not visit	?NL2G]Z
k:not want	B(~JQD:
k:not we	oCYH0JC
k:not week	SUFJW;Q
k:not within	UBDM=YX
k:not year	XU;:U[C
k:not you	@UVSWLC
k:notice	Q<h=H=V
k:notice amount	[KM:UMC
k:notice apply	^3@<NOX
k:notice before	V*aH;Ea
k:notice by	2;r>P4N
k:notice can	KaZ<7?O
k:notice cancel	LX>>cK2
k:notice dated	Y?=DIEa
k:notice day	=8iAYFC
k:notice ends	7@^FW@T
k:notice from	=ITB6X^
k:notice if	X[WG:I,
k:notice instalment	RZSLHN>
k:notice lateby	M1XaGDX
k:notice leave	GZ4HGLX
k:notice money	iOPI?>4
k:notice month	HFa<7?S
k:notice must	5RgHFJ5
k:notice not	SAHZJ=Z
k:notice owed	O8]?bG,
k:notice pay	^5EL5@]
k:notice period	FSU]@I7
k:notice renew	@[KLDIR
k:notice rent	X,_?6Ja
k:notice send	GVM]?HM
k:notice subscri	KARFCLb
k:notice tell	^6R4YWG
k:notice we	S4ZS@NZ
k:notice week	C0KGSJf
k:notice you	HZ7=_VC
k:offer	'21=:~>
k:offer by	;:NU>f7
k:offer ends	0;S52fZ
k:offer from	><HGF]_
k:offer money	@:@NId;
k:offer month	AbJ?VB=
k:offer new	TQAMKa=
k:offer not	8W@?@dS
k:offer valid	@2BAKl<
k:offer we	M2?KU[Y
k:offer year	IMQE?aC
k:offer you	LQO3FNZ
k:owed	d=:<d;a
k:owed after	cXE9E>J
k:owed amount	oKB>>I=
k:owed before	PTZZBB<
k:owed bill	[:A<aF2
k:owed by	XX4?O:R
k:owed can	hT6,?:L
k:owed cancel	KG;BdI6
k:owed closed	a7IGABX
k:owed contract	_PPJKM>
k:owed dated	f:EA]C.
k:owed day	VWUU.N?
k:owed debit	MOL9>W]
k:owed dunning	dFEGFL@
k:owed ends	N0UQfCG
k:owed free	M:BDNVa
k:owed from	Y4<Ja2S
k:owed goeson	M]WFRF3
k:owed guarantee	=:VKfC>
k:owed if	e;5RNa6
k:owed instalment	j8X2RG5
k:owed insurance	M;ACaIS
k:owed lateby	VVEOTF2
k:owed leave	CcQMNK>
k:owed money	|;:EK;5
k:owed month	>8a5_aH
k:owed must	XMFSVG;
k:owed new	Z&Y/cLE
k:owed not	cLD?C<W
k:owed notice	dILEHG@
k:owed paid	(7FBzDI
k:owed pay	^2:7aR-
k:owed permit	@bOLVMB
k:owed please	]8@/_<M
k:owed premium	=AA9^QZ
k:owed price	E^X7D:X
k:owed received	X>CVMA4
k:owed refund	O9?e?>D
k:owed renew	?eN6R<B
k:owed rent	_/UR6HQ
k:owed send	B4R/fAX
k:owed starts	Y3C4VWG
k:owed subscri	Q?R>aI=
k:owed tell	Q/LUQ7V
k:owed thanks	jBK=LG.
k:owed we	[J:@_JA
k:owed week	S4eB3G]
k:owed within	:IG3]f8
k:owed year	GYRaWC1
k:owed you	I+DlY3M
k:paid	BI4e{/9
k:paid after	a:ASF>G
k:paid amount	H:FU_A8
k:paid before	Z'7MCQY
k:paid bill	B=W@aKZ
k:paid by	b=?D]9;
k:paid dated	*fLMZG?
k:paid day	VSPITG5
k:paid debit	)2LJzD6
k:paid ends	<aNaLB5
k:paid form	:BCPa@T
k:paid from	RN;aT9;
k:paid if	RHO1aDL
k:paid instalment	OSD<WEM
k:paid lateby	NOGRQ:R
k:paid leave	O8F]GEV
k:paid money	UB;IS?X
k:paid month	fM=RLA8
k:paid new	SDJcND8
k:paid not	SS83i:=
k:paid owed	a=>XDEG
k:paid pay	6@BUn:?
k:paid please	NLE,VAY
k:paid premium	Q>?aTEA
k:paid price	fFLFQK9
k:paid send	X?Ia?H6
k:paid subscri	<Y_NJ=6
k:paid tell	U@?>UIY
k:paid thanks	1LC/tBC
k:paid we	W?0_RO:
k:paid within	PDUP9DZ
k:paid you	IH5g]5@
k:pay	q26fdL.
k:pay after	IC0aX<L
k:pay already	[CJRF@W
k:pay amount	L3;Z^R;
k:pay apply	QMGUX@1
k:pay before	q>0:Sa"
k:pay bill	L5DXXAM
k:pay born	MBJX>Ka
k:pay by	~29EJL"
k:pay can	x/J[=>'
k:pay cancel	-AdAk;?
k:pay closed	oBCB9GE
k:pay contract	bNKFMI6
k:pay cut	a>QCOJB
k:pay dated	-'9z@TM
k:pay day	i)ELJKK
k:pay debit	3CU2{=E
k:pay discount	FEHAaY@
k:pay dunning	l@D2MC6
k:pay ends	I]FbF-)
k:pay form	Z@TVI?@
k:pay goeson	ES<:cQP
k:pay guarantee	T7HVSKD
k:pay instalment	yHMB:@(
k:pay insurance	.E7VaaV
k:pay itself	6=@Al>]
k:pay lateby	|?8<0RJ
k:pay leave	HFOTb<2
k:pay money	g=4TVF=
k:pay month	=9=fAaM
k:pay must	o8ENL>=
k:pay new	a6BTR7B
k:pay not	VG/GUaP
k:pay notice	XCUV.NU
k:pay owed	a;GRTT"
k:pay paid	2O@g5DY
k:pay period	9HLrAJ*
k:pay permit	<7MEdIZ
k:pay please	o-ALG><
k:pay premium	JO:KJj.
k:pay price	D]F@1UT
k:pay received	ACL7p=;
k:pay refund	XJJX6KB
k:pay renew	V8DOVa>
k:pay rent	b67@UH]
k:pay send	Y8=YRCE
k:pay starts	LEDTa8O
k:pay subscri	d4SLL=5
k:pay tell	a+KQ<NZ
k:pay thanks	O=G6^IR
k:pay unless	aFEGRDB
k:pay we	n0:LJIL
k:pay week	R5Kf9O>
k:pay within	t2QJ.CK
k:pay you	M<&xFNM
k:period	UJYVF<K
k:period after	>LdJVM>
k:period already	_@:[LK9
k:period amount	vB9J@<8
k:period by	LNERP=U
k:period dated	T?TT7J]
k:period day	KR?LVDI
k:period debit	N<UFYIN
k:period ends	Y4vG5B.
k:period from	^bX54B8
k:period if	N4dR3FT
k:period insurance	IsEA*I3
k:period lateby	]9RA6FS
k:period leave	T;gHLN?
k:period money	W2.Q]3S
k:period month	?FlRPI*
k:period new	ZPXHHH;
k:period owed	c;OT=F8
k:period pay	XYC^;E'
k:period premium	ENPGY?W
k:period price	XJaIJH6
k:period renew	>O]F?X8
k:period rent	]9VV?H>
k:period starts	R:VLKBV
k:period tell	j:HKEKG
k:period we	O=VVJa=
k:period year	H=Y]NMD
k:permit	/~K5D7H
k:permit after	FgHEFH;
k:permit apply	CCJCDEd
k:permit before	7KSEWMX
k:permit born	SgIIAG>
k:permit by	amEW",,
k:permit can	Ms=JDF.
k:permit cancel	r37a-B6
k:permit closed	=FdKBGX
k:permit dated	CLSBO@^
k:permit day	8dRB5@P
k:permit ends	9zJ<BD-
k:permit form	?KOT8Aa
k:permit from	JXR1.7V
k:permit goeson	HLeFPJ;
k:permit guarantee	DaSGCI@
k:permit if	:OQAN^D
k:permit insurance	1SR:1Ac
k:permit lateby	BbaEX@*
k:permit leave	=XVG=IU
k:permit money	??FQc0U
k:permit must	ZF^<?W/
k:permit not	<hC=GIQ
k:permit notice	TgMGDI0
k:permit owed	/o>ESC@
k:permit paid	4MC?[I[
k:permit pay	[8B=MX[
k:permit period	;Q?8LBf
k:permit please	b_BI?E:
k:permit premium	UTP/]7(
k:permit price	;BFHG_a
k:permit renew	a<BARUS
k:permit starts	CaHLZH1
k:permit subscri	9Z@a2HL
k:permit tell	7MaD<aU
k:permit trial	IY@D@=O
k:permit valid	HiABR-:
k:permit visit	F?IKCJd
k:permit we	6Tb[BV6
k:permit week	aMDJOL?
k:permit year	KRW3W<M
k:permit you	ZaR:I6G
k:please	mLC<H=]
k:please after	QAIBcBA
k:please amount	d:P@WH3
k:please apply	8pCGBE/
k:please before	pTI/(4G
k:please bill	HQW>JGW
k:please by	k<J>".c
k:please confirm	;WKZDFW
k:please debit	IQKK@FZ
k:please dunning	^^@LFK<
k:please form	8ZEY2>a
k:please from	B;^FIH[
k:please if	M;aV<KW
k:please insurance	W^EC:JK
k:please lateby	eRW;0DI
k:please leave	Z:9:UCc
k:please money	c@;[<BG
k:please new	YeNN1A6
k:please not	8CUSt6E
k:please owed	>JNHgM@
k:please pay	~G<"<B.
k:please permit	K@HZWLH
k:please send	T@ML6K[
k:please tell	3KL@UOg
k:please visit	abB?<D1
k:please we	YWSRF4?
k:please week	]PW>9>D
k:please within	dTYS0A.
k:please year	CbJWUA3
k:please you	NGS;HZX
k:premium	h?HCYQ:
k:premium after	V=IGUZA
k:premium already	@J?@5Yc
k:premium apply	LWTMDV>
k:premium before	M>IU?aK
k:premium bill	k>E:IE@
k:premium by	JWGYE]0
k:premium can	Y@FJJLW
k:premium dated	N_FHSJ8
k:premium day	QOO?5E[
k:premium debit	W4UCeP3
k:premium ends	hE@KG=@
k:premium from	F?cI#Ab
k:premium if	X<P0TSP
k:premium instalment	UJGD]H?
k:premium insurance	a2ADaD4
k:premium lateby	aX4=T@7
k:premium money	eNQ?KB7
k:premium month	HaELTU>
k:premium must	c6I3UX0
k:premium new	DOhT6G0
k:premium not	s02&UQL
k:premium notice	f?GKBKE
k:premium owed	W1HW]<"
k:premium paid	Pa8HZ:+
k:premium pay	e:KRIO8
k:premium period	aQF;[<%
k:premium please	jBZ:5J9
k:premium received	b5@CKF[
k:premium refund	M=CTa>2
k:premium renew	XLV@7EP
k:premium subscri	[7>F_A0
k:premium tell	]IS@KY6
k:premium we	O+SUVNL
k:premium within	E?KGDEb
k:premium year	N,aPXPJ
k:premium you	H5RVYLP
k:price	HJU24k[
k:price after	MZHD>[4
k:price amount	s@==/?P
k:price by	F9S5<t7
k:price can	aLGKAXB
k:price cancel	YGGK@KX
k:price contract	I8^JSGK
k:price ends	@:TFA_R
k:price from	HaYX3@>
k:price guarantee	<NhLK@4
k:price if	aUC>=NO
k:price money	SM[7;.g
k:price month	C[OEPQ<
k:price new	EaSK>S8
k:price not	4H?COUe
k:price offer	C=IHUaA
k:price owed	aAMCSJF
k:price paid	YAL[=GM
k:price pay	RQVQKP>
k:price please	QKEEbGB
k:price premium	]SWHBG=
k:price starts	@QSHaZ4
k:price tell	]a8@?Ia
k:price we	C@_V@aB
k:price year	DWZF<TE
k:price you	JOV0JNW
k:received	<7<V~=C
k:received after	_AF8:VX
k:received amount	=X?LhA/
k:received before	I/QI]SN
k:received bill	GD[G[M>
k:received cancel	a>=WAHN
k:received contract	aACK<O^
k:received dated	X:Z@6Kb
k:received day	aV.:/U]
k:received debit	0L[;a@Z
k:received form	D5AGV?e
k:received from	9A;EoFP
k:received goeson	APP?PGW
k:received if	;g=;]B:
k:received lateby	K<_?KaA
k:received money	T%AcN@I
k:received month	[bW@3J4
k:received must	_?LJBLU
k:received new	;REDMUa
k:received not	[UXJI3<
k:received owed	AREX[F0
k:received paid	:8GTgBD
k:received pay	UDEHU>S
k:received please	b:BRPF4
k:received premium	SS@:^E9
k:received rent	L9SGHL^
k:received tell	M=R/g@P
k:received thanks	bRMJP6"
k:received we	O<h[PB2
k:received within	fPI@AKA
k:received year	HN>OUCX
k:received you	04?K~DD
k:refund	"I=~KC@
k:refund amount	H7;mL>;
k:refund bill	2cCJa3'
k:refund by	ICGo=1.
k:refund dated	MFKa<LC
k:refund day	?KBYYUQ
k:refund debit	a=BSFa8
k:refund from	JaCZ9G<
k:refund if	?VLb=FH
k:refund itself	X:N]BB1
k:refund money	"O2qK>H
k:refund not	?MLESaU
k:refund notice	8GJdCJW
k:refund owed	T@CS?MW
k:refund pay	S<:^J<E
k:refund premium	L?7W5[_
k:refund received	9NDXWa:
k:refund send	;DJT_FC
k:refund subscri	/3NKL<i
k:refund we	Z>TWK<8
k:refund within	CaXD=MR
k:refund year	GJMdCF8
k:refund you	"DO~D/K
k:renew	3Z~5@7R
k:renew after	ClHK?J6
k:renew already	P?RIEGY
k:renew amount	T@_:M@:
k:renew apply	DU>JAMZ
k:renew before	5jNH:V,
k:renew bill	d7UA.J^
k:renew by	HAi3HFP
k:renew can	3q@CO=C
k:renew cancel	_CZ@7JC
k:renew contract	YVbA;C+
k:renew dated	1aS>FFT
k:renew day	8T[GFIQ
k:renew debit	VLaH<I<
k:renew ends	<VVFJEK
k:renew form	AQ8?^>U
k:renew free	GkHMDN3
k:renew from	/Z_@W8<
k:renew goeson	OBbLFNL
k:renew guarantee	JZaL@K;
k:renew if	RiB=1<R
k:renew insurance	VNRB0FT
k:renew itself	:4~D@CH
k:renew lateby	B<iMBL;
k:renew money	PSo+?'=
k:renew month	?-kB-<[
k:renew must	@RVKGMR
k:renew new	DC[:YAV
k:renew not	@~3;1:?
k:renew notice	UW7CGaH
k:renew owed	TbAY3G4
k:renew pay	iQ9Y(;2
k:renew period	M@eIHJ:
k:renew permit	Ve9LHM>
k:renew please	[VTC4=<
k:renew premium	QCa9a<*
k:renew price	)CiT.8a
k:renew rent	9J_J?KV
k:renew subscri	P<JE]CN
k:renew unless	:/W>E>e
k:renew visit	^@S?5@U
k:renew we	@>i1T7O
k:renew year	D"hK>C[
k:renew you	,aj2V6H
k:rent	_kP:F4>
k:rent after	F7SS[IQ
k:rent already	N_RFCJ:
k:rent amount	TNE8EB^
k:rent apply	fTRB<H6
k:rent before	LaN=JF?
k:rent bill	]@]KEM@
k:rent by	M^ZU>=&
k:rent can	2qEECF0
k:rent cancel	^e7=KH4
k:rent contract	G]PJ6@Y
k:rent dated	@gOBLKE
k:rent day	aGLA9@X
k:rent dunning	^?<7NGT
k:rent ends	TXTGT<)
k:rent form	KTJ:S9V
k:rent from	@aV=6IT
k:rent goeson	JM]A;CU
k:rent if	E"wSTJ9
k:rent insurance	=BnM?N;
k:rent leave	;f4E7J_
k:rent money	[WEFS>:
k:rent month	DWgH1BL
k:rent new	M=-N/>l
k:rent not	FTTM_A=
k:rent notice	Ye:>=E@
k:rent owed	~JJ2"B>
k:rent pay	N[L.^=/
k:rent please	XLY6PDJ
k:rent premium	d@VF>K?
k:rent received	aPaAEK7
k:rent renew	,3xC9DO
k:rent send	BOWK]M=
k:rent starts	7m>9U:@
k:rent tell	<UaFSKF
k:rent we	/OMGc:a
k:rent within	N@aOJOG
k:rent year	ZF_6V@5
k:rent you	I[aJN?C
k:send	F?EhDOU
k:send after	cME@=CP
k:send amount	I5SdFS,
k:send before	8_K/WYH
k:send bill	OL^MTG8
k:send by	R^G/4Ai
k:send closed	WANGHa=
k:send dated	WSOX<X=
k:send day	K2WYWQ7
k:send debit	5BWY<YW
k:send dunning	^;KVBGM
k:send ends	UMQGTW8
k:send form	IaPK:MQ
k:send if	:7?JS?l
k:send lateby	A8Ak9MD
k:send money	a.C^B^"
k:send month	[D]61Db
k:send must	@>PZQXP
k:send new	MMdQ:M<
k:send not	R[7S>4X
k:send owed	0?D0nB[
k:send pay	o6GIA=C
k:send permit	@X[FDXB
k:send please	N4[TVGM
k:send premium	^>APBW@
k:send received	R^E[6A:
k:send tell	RK^HRH:
k:send want	KXCFaL=
k:send year	>BEVR<a
k:send you	C7El?SS
k:starts	=b4>BUf
k:starts after	ZJGH?HV
k:starts amount	=9HHQBi
k:starts by	O=<)L)r
k:starts can	G'L@TXf
k:starts cancel	:P8D9=e
k:starts dated	9XGAcHB
k:starts day	YNVS9=J
k:starts ends	({@43;L
k:starts from	XO>DAQX
k:starts if	LM9@IDj
k:starts insurance	Hh@GDH9
k:starts lateby	KYL9G5V
k:starts money	PWH?=VR
k:starts month	NVa;;DI
k:starts new	7B_J:[U
k:starts not	TEdGQ2G
k:starts owed	Q;TEPHZ
k:starts pay	7NG_SAY
k:starts period	f9OO<I>
k:starts please	=8YFABe
k:starts premium	fI>;H>;
k:starts renew	IG:NHMi
k:starts rent	2cG>OET
k:starts we	c<CS27T
k:starts week	MK@NRYK
k:starts year	CPMG_Y:
k:starts you	>LQbUb4
k:subscri	G]i@J7F
k:subscri already	GRYKFL<
k:subscri amount	bR</>9T
k:subscri apply	::E;kDJ
k:subscri before	QY:B6;d
k:subscri bill	A9aANDS
k:subscri born	:DFd@]C
k:subscri by	M9bEX:U
k:subscri can	EBdG;BW
k:subscri cancel	gFB8aL&
k:subscri closed	N[[B/=G
k:subscri debit	am:C4E.
k:subscri deliver	:AT]FKY
k:subscri discount	XIMDCZ@
k:subscri ends	@QSGS:P
k:subscri form	5VbT<G;
k:subscri from	%^^0C0Y
k:subscri goeson	EAhP:CP
k:subscri if	OIX?V@@
k:subscri insurance	<kCTM=1
k:subscri itself	A<ZK[J<
k:subscri lateby	HM^@^C)
k:subscri leave	?_AAWDJ
k:subscri money	c[[H50*
k:subscri month	aUVD:V"
k:subscri new	LVJ7WFR
k:subscri not	EnR/H8E
k:subscri notice	_JSM>LL
k:subscri owed	RQR[H@3
k:subscri paid	ZOG0LDT
k:subscri pay	QdD1V7>
k:subscri period	/;J[hDN
k:subscri please	Q]aE;I9
k:subscri premium	QO[9R>@
k:subscri price	FPABGOe
k:subscri received	<CQaSNE
k:subscri renew	T"n2@9O
k:subscri starts	9XTJZC8
k:subscri tell	aHU<RH7
k:subscri valid	@n;?G7-
k:subscri visit	L_XV9:A
k:subscri we	[MS7TVB
k:subscri week	S6jIAHA
k:subscri year	EOqR4E5
k:subscri you	3La]K1U
k:tell	7JcJLK]
k:tell after	VFVW@[=
k:tell amount	a-L5MTH
k:tell apply	IMaJPY5
k:tell bill	aOEAOI@
k:tell by	"5cT>Yn
k:tell can	Q=GLf<A
k:tell cancel	P8nHJM6
k:tell closed	4C??eW]
k:tell confirm	<:TBMCg
k:tell contract	<Xa[QJ/
k:tell cut	a?KKCKX
k:tell day	OAbDG@P
k:tell debit	SXZ?L?9
k:tell discount	^>BIVS:
k:tell dunning	GA^V>aC
k:tell ends	kKN777P
k:tell form	Y2XBWGN
k:tell free	?ZMIEYE
k:tell from	BTbG:GN
k:tell goeson	O6RRGaJ
k:tell if	VOKa:<H
k:tell instalment	eICKILB
k:tell insurance	YTODML?
k:tell lateby	:DUEkBG
k:tell leave	:VMINZP
k:tell money	S?IV[J2
k:tell month	ERbD?EI
k:tell must	2CjSK>L
k:tell not	7MaTMNL
k:tell notice	8/mGKHa
k:tell owed	e7Z7=CN
k:tell pay	[L<&WTT
k:tell permit	?>WDPFg
k:tell please	F1[HURU
k:tell premium	p;HD:H5
k:tell price	IaV;OP5
k:tell received	;LT?dR8
k:tell refund	@ONbDLB
k:tell renew	VSaDJC5
k:tell rent	ITXDVH<
k:tell send	aYV.Q:)
k:tell subscri	,;fWYEL
k:tell thanks	^_JY2=6
k:tell trial	B[GKLa8
k:tell unless	EgLKDI6
k:tell valid	=ZKJGLR
k:tell visit	?=FEVOd
k:tell want	XAcFEM?
k:tell we	7Nl>RES
k:tell week	JC_>7?Z
k:tell within	[7ZVPD<
k:tell you	OK:QICg
k:thanks	O;:9t3V
k:thanks before	3G@<XCh
k:thanks by	88C@QDf
k:thanks from	9@C?nBC
k:thanks money	P0<*l/@
k:thanks not	J:CBdGO
k:thanks owed	>cCEYK:
k:thanks pay	:KMBjHL
k:thanks tell	8NZQXG>
k:thanks we	8YR.h4=
k:thanks year	3aGUKDO
k:thanks you	Q<=>g<V
k:trial	7fl3"GO
k:trial after	QY8H;C]
k:trial before	HbGLKGA
k:trial by	=dLHCO:
k:trial ends	BVXH?AQ
k:trial free	C-oA<H;
k:trial money	HfE94X,
k:trial new	?lVGBC/
k:trial not	UIT?9TO
k:trial owed	<V8?99X
k:trial permit	D_VNIK<
k:trial premium	TQ]EBA;
k:trial we	[AQ:X<L
k:trial you	RXR<:IP
k:unless	U=l4=QM
k:unless bill	?YJLbNF
k:unless can	D]FT?ES
k:unless cancel	a7>F3Bl
k:unless dunning	dIGIHLD
k:unless goeson	L;iGKF6
k:unless if	LBgWLC1
k:unless month	S9fGFK>
k:unless must	=d><KDR
k:unless not	=ZVFCRD
k:unless renew	B8tH8A1
k:unless tell	E3YHXIU
k:unless we	b[];.55
k:unless year	WFaLIL@
k:unless you	F=b@.cJ
k:valid	"vB.,cO
k:valid after	:cWE:Q7
k:valid already	>VNHF]B
k:valid by	1zL5:f"
k:valid from	3mG;D@A
k:valid month	]ECW8CV
k:valid not	@F:@PQ^
k:valid offer	A>D^E]A
k:valid please	EeLLIM5
k:valid renew	BaVGDK>
k:valid we	8_AH[X7
k:valid year	=PUD@D]
k:valid you	8l)S=SB
k:visit	GR?=ISg
k:visit after	FRTJ^L?
k:visit amount	I9HHaWM
k:visit before	OS=@;YN
k:visit by	SDIV4aF
k:visit can	AJEIAIh
k:visit cancel	;[<F4G[
k:visit closed	^7@MFGa
k:visit confirm	IBJL@La
k:visit contract	>RXJ?JT
k:visit dated	X2@S8?a
k:visit debit	KVDDP>W
k:visit ends	ZL@;.LX
k:visit if	WTY;NN9
k:visit lateby	XWSB4@O
k:visit leave	Y<BJ^BJ
k:visit money	_=LAQU2
k:visit month	I>]LTXK
k:visit must	<?O;FCk
k:visit new	HQ?c2>P
k:visit not	TPH9EWO
k:visit notice	E<jNJMB
k:visit owed	@[W;F?R
k:visit pay	k<HMDM9
k:visit permit	;7_E>Hb
k:visit please	6XH@:=f
k:visit premium	V77S6k9
k:visit price	iELEBI@
k:visit subscri	a]QA?B8
k:visit tell	;SQ>OBZ
k:want	JTuF?@=
k:want before	_I9:FQU
k:want by	oFS,IN3
k:want can	C7TTFGb
k:want cancel	FSbJOM0
k:want day	<K6H?Kk
k:want ends	G>_>W]+
k:want from	DR^LGJ@
k:want goeson	:tFA9U)
k:want if	W4=D=Ik
k:want leave	++~UDE'
k:want money	iK@^+53
k:want month	RbN;:G6
k:want new	IZ@FDYP
k:want not	Q<mO'9P
k:want pay	]IGVM4,
k:want please	JGW=<Ea
k:want renew	T3tEP=#
k:want send	;9WHBbN
k:want tell	AVX7OGS
k:want we	VYVOO>.
k:want week	?VZMFM>
k:want year	4c>P[Y-
k:want you	Haf?EB7
k:we after	]8bM/FO
k:we already	A7XRfD;
k:we amount	AaKIW2P
k:we apply	_@C<>?a
k:we before	^Ga5>OC
k:we bill	W"P;[TF
k:we born	;GC@A@h
k:we by	f5^7?>^
k:we can	_MN;;]E
k:we cancel	nE<DKFD
k:we closed	ZK_?QGC
k:we confirm	%DH(yQF
k:we contract	WiO>BC'
k:we cut	X:;QR:V
k:we dated	G8JT[@W
k:we day	J<THTCa
k:we debit	D&S-n&d
k:we discount	^]AG?PH
k:we dunning	VTEZ>W.
k:we ends	Z<Ja8KN
k:we form	:JWLH]Q
k:we free	5>Q;abK
k:we from	I2b/RIh
k:we goeson	BIh>FUC
k:we guarantee	F=TJbFB
k:we instalment	@a:2TKX
k:we insurance	>^U2WU>
k:we itself	R8RHbI1
k:we lateby	ODO"XJ]
k:we leave	dK0"PUO
k:we money	a8Q[VH#
k:we month	X6j/RJF
k:we must	h@f9'UE
k:we new	_AI09W]
k:we not	agKF=F<
k:we notice	53e;T:c
k:we offer	UX>0OTK
k:we owed	L;C_e6?
k:we paid	]4QTJ:E
k:we pay	/+:~PLN
k:we period	fCUE<L@
k:we permit	UgBGHF6
k:we please	j@N<@KF
k:we premium	Y7?RNIY
k:we price	;ZZJFb2
k:we received	];<E^3T
k:we refund	M68dIWK
k:we renew	.%~EE8^
k:we rent	>Wf[JO3
k:we send	66V{7JO
k:we starts	HL=L4Ua
k:we subscri	C[<WJaF
k:we tell	;E_RCQW
k:we thanks	?a<^SP,
k:we trial	NcRCB?8
k:we unless	R?j<8@U
k:we want	PGJWW]3
k:we week	QUR:QMB
k:we within	XMM[FT:
k:we year	?JaGK7a
k:we you	QK8WaTE
k:week	@J^EQQR
k:week after	N6PUY@W
k:week already	:2cDAR]
k:week amount	E?BgPA8
k:week before	TIg9J5F
k:week by	W:WH?QU
k:week ends	B^R9SNC
k:week from	a[KI8OH
k:week goeson	XWXMCL8
k:week if	GLD8QV_
k:week instalment	SJMaBG>
k:week lateby	R]MA8T.
k:week money	KI;KZ];
k:week month	Z:OHAN^
k:week must	5_HBW_7
k:week new	M>P@dMC
k:week notice	>FUBKCY
k:week owed	<AFTQ>[
k:week pay	4.QbW>Y
k:week premium	TY?FJGU
k:week price	H?YJ=b;
k:week rent	L?RCaG@
k:week send	9bLYGLB
k:week starts	K0NGWU^
k:week subscri	K3dE6IW
k:week tell	GT]I6QM
k:week we	IHaLQGK
k:week year	D?aVGNX
k:week you	cHWHC@G
k:within	V>IWKVM
k:within after	C]XMFM:
k:within before	J:G>C]Z
k:within bill	=EV5Wf8
k:within by	J<Qc0>Q
k:within can	N>ZKF[C
k:within dated	aE<UANM
k:within day	cDRJLS4
k:within ends	KXXEQK;
k:within if	L^PXOJ4
k:within lateby	dAODGIN
k:within month	d@BMYL2
k:within rent	CRSHIa?
k:within we	U0bA<@V
k:within week	?DY__=F
k:within you	UMMT6EW
k:year after	L]ZBWG*
k:year already	<YGAUCY
k:year amount	jB:]:9K
k:year apply	X^DT@H6
k:year before	IMaJU?M
k:year bill	D?L5Z]Q
k:year by	IIRC8Ah
k:year can	COaO;QM
k:year cancel	>KaK>JS
k:year closed	KIaC8@[
k:year contract	1WX]JIJ
k:year day	;c@7GYK
k:year debit	^XNIK2;
k:year dunning	SW[H?HD
k:year ends	>gQLO0G
k:year form	[JFSL@P
k:year free	O<=CKUa
k:year from	PSg2KM?
k:year goeson	M=qP2D,
k:year guarantee	[M/BZSL
k:year if	VEZJTK?
k:year instalment	QZ]B@HD
k:year insurance	WRS;6MS
k:year itself	O1qCHE3
k:year lateby	8YZSP8H
k:year leave	PSEaCGC
k:year money	d8_KGG7
k:year month	SaZ>,C>
k:year new	NFSI_T8
k:year not	:RiM6ON
k:year notice	@5g=YJF
k:year offer	EHKHAbB
k:year owed	XL]4UP:
k:year paid	GKFF?Hb
k:year pay	F]>J9<i
k:year period	eLO3DFK
k:year permit	0bY?[EF
k:year please	HQcV0AN
k:year premium	a9aOQL2
k:year price	[]KAEB;
k:year received	L>]UME>
k:year renew	JGY?GJU
k:year rent	SXYM5EA
k:year send	_S>P@7G
k:year subscri	SOa;8HO
k:year tell	BFwF@2H
k:year thanks	HC[I=EZ
k:year trial	MJ<JEE_
k:year unless	V(ITCGa
k:year valid	QjGFB:5
k:year want	ZJT>:8S
k:year within	D;bLG[A
k:year you	7aaP<KJ
k:you after	DrCRK7=
k:you already	<EWMOPa
k:you amount	aU2PHN@
k:you apply	AH9_XBU
k:you before	Nh.Y<OI
k:you bill	Y4YFa<C
k:you born	;GNMH^W
k:you by	4RVh?SI
k:you cancel	/C^7v0A
k:you confirm	.@Z8K^]
k:you contract	SVX;M:M
k:you cut	ZG;A?aW
k:you day	]ZF>F>Q
k:you deliver	:WRi"QG
k:you discount	>Y[FUIA
k:you dunning	eJ(FO=Y
k:you ends	IkOFM?7
k:you form	LZS9S^<
k:you free	5dO(LKP
k:you from	9?>aQUa
k:you goeson	AYaM[K-
k:you guarantee	;aGFNZO
k:you instalment	QPQJd=/
k:you insurance	aW]<CL;
k:you itself	QJS2b4F
k:you leave	2U^EGNU
k:you money	W%3~HR*
k:you month	?XaUQF9
k:you must	NjG8MGH
k:you new	BEa<^@Y
k:you not	@HXOYHT
k:you notice	EC_EC<a
k:you offer	J@IO@hL
k:you owed	Y-DEWI]
k:you paid	,'Iio4J
k:you pay	^I3BeR<
k:you period	SAoQD;A
k:you permit	bQXBFM=
k:you please	DTLC>Rd
k:you premium	V8HQSXF
k:you price	Kg65:L^
k:you received	9]Af;EO
k:you refund	+UCfN;N
k:you renew	3]Q7J,b
k:you rent	KdS@K;I
k:you starts	%GKT[K_
k:you subscri	[Ka:R0H
k:you tell	9OUF[QP
k:you thanks	FOFN_9P
k:you trial	.I~4(??
k:you unless	CiFE9LL
k:you valid	FZ^:G(O
k:you visit	8@IQ]Ca
k:you want	FDnECGL
k:you we	<TM]WBN
k:you week	_VX37TA
k:you within	:OK^b<I
k:you year	>ZWPMGK
ka	<ZUE@GP
kaap	TFA<X@N
kaap mutual	TFA<X@N
kaart	HeD?3PE
kaartje	CXPHHY<
kabel	>IED=Ie
kade	K<EPYYN
kaffee	FO;>Q[S
kaffee und	L@@DTaM
kalender	;:<SX[P
kalenderjahr	X;I=:D]
kamer	EcC@[E9
kan	XE^9LEJ
kan de	ODaLHOH
kan ook	e<UHAMG
kan tot	K)m@*?[
kann	aJ5SGXN
kannst	A8<FkK@
kans	O?cKBK?
kantine	9:P@E@f
kantoor	aQMSBFD
karen	TXB=RIK
karim	aMH93<Y
karte	:jE:aT2
karte .	F?QHaIV
karte ⏎	=cFIWG=
kasse	EE5PS?a
kassenwart	X;?DeI3
kassenzeichen	s?A:;C8
kassenzeichen ⏎	nBC@6E=
kater	aYH;K@G
kaufdatum	?gC?8=?
kaufprei	bJK:QFM
kaufprei ¤	bJK:QFM
kaution	TTFa,>1
kd	TVOTQ94
kd ⏎	V[H<ZA7
ke	YJES>JN
keep	LeU3RFB
keep a	SaOJEJ9
keep it	WaICK?=
keep this	,FEKgS[
keep with	DnHH9A0
keep you	@mNV;?/
keep your	dRO50WO
keeper	ENHDBGa
keepsafe	IWC?aK=
keer	aR@KXCA
keer ?	aLJNFON
keer ¤	Y@IKYNJ
kein	aEJE=VO
kein sepa	nJLD4LG
keine	C]7VRHS
keinen	dTSC8H6
keith	?A[MFZR
keller	g7<:DW7
kennel	SWM@PAO
kennzeichen	iH973?W
kenteken	;hA<K=P
kenteken r	@_EEUGD
kept	IZL3B-]
kept for	BeUI=J<
kerbrat	<VEJ:X[
kerbrat ⏎	?KCJ<X^
kerosene	MHN>^GJ
kes	[DNQF[=
kessler	C@aVD[E
kestrel	BE;T^BR
ketel	O9RHYFO
kettle	Q?PMP5a
kev	9PT>[^C
kevin	]UX@9R5
key	EO@"^EW
keys	KrABTB8
keys .	6eKDVV5
keys are	ObPK@K;
keys on	;hE@>BO
kg	<Z7^OS4
kg ¤	P:K=O_G
kg ⏎	WN7b;R,
khatib	>LZKVLO
kia	EKYM>_I
kia ora	>KYNAaI
kid	aUF:<:J
kids	=JP0LfI
kies	LY;:Y?U
kilo	5LaGEFX
kilowattstunde	8Lf:=;G
kim	h=HC9DI
kind	Io:MK,7
kind :	pIKD3JF
kind regard	;T<B^HW
kind ⏎	8o<>8@7
kinder	:XMCa@A
kinderen	CNK6;_N
kindergarten	DCGLPIa
kinderopvang	VC@CVEI
kindly	hJSFU72
kindly let	n<RA>I>
kindly pay	aHMLCKH
kindly remit	eGNK@NK
kindly settle	gCIF>KC
king	R9N:7aG
kiosk	D[XHEX=
kirti	aYHBBF9
kirti mandir	aYHBBF9
kit	O<FUUVJ
kita	cNG3L<R
kitchen	OE8CHdI
kitchen ⏎	?ID;8[a
kl	fG@81>Z
kl ⏎	_SC@BFK
klaar	QANI7La
klaar .	M2JD;Wc
klant	GRRRaF4
klant ⏎	E;UFbK:
klantenservice	>BTJBKa
klantnummer	W;<SXGD
klantnummer ⏎	S?DLaFF
klasse	TFKS<>[
klasse b	b<G@CHZ
klavier	aRX6;??
klein	iW:F8I:
kleine	=MaAS_(
kleine lettertj	QPKLZL@
kleingartenverein	]]><;BC
klick	9MgD<G;
klinikum	UXF8WF?
klm	XDID5Ia
kloofnek	WDH?TJS
kloofnek primary	XFI?TJO
km	^GE*[,R
km h	jLH@P>/
km ⏎	^SO:P@-
knee	L8V9b=R
knock	Za?F2W/
know .	Y4MR?VP
know by	"@Q4:Mw
know that	NKAAbEF
know where	K>QB;Ld
know you	JaFY=R5
know your	a:U?ZK6
known	:YVYELL
koffie	@^Q?79R
kom	NUFB:G^
komen	DG6B^<g
kommen	^#n=;W4
kommen sie	J7_FFZL
kommt	HGNf=1Q
kommt am	V6LPP?T
komt	^REHA<S
komt er	aRQE:L<
komt op	a8IADGW
konto	V%9sOC%
konto .	A-:wB5.
konto ab	GEA8fD>
konto abbuchen	aNMKBNM
konto ein	RU[:RJ@
konto ⏎	K=XU:MV
kontoauszug	<:D>7Gj
kontrolle	L4W8O9g
kopie	T?M1S@X
kort	@@V=_[3
kost	KN]C9EQ
kost ¤	C^WIEJ5
kosteloo	T@QK@LX
kosten	aK>JM8T
kosten daarvan	eLIL@NH
kosten te	cMJNDNL
kosten ¤	^QBUE@2
kostenlo	9JaFASW
kostet	W>X-,-]
kostet ¤	WHZDB@E
kowalchuk	FU9[a@&
kowalchuk ⏎	QX@=a:7
kowalski	V:M:RCZ
kowhai	D?]>@Ha
kr	s<&JN""
kr ⏎	b(1LZ+%
kraan	XCXUBG9
kraftwerk	Na6CMDZ
krankenkasse	K(IZW5O
krankenversicherung	YKLU@MM
krant	>]RHDF;
kreeg	MH@@aJV
krei	aYII@I=
krijg	^IJWME8
krijg je	LOMXVI>
krijgt	"Y;iQ[P
krijgt een	aHKKHOG
krijgt u	'aKQVWG
krijgt ¤	>UEcEEB
ksh	w&4WYS"
ksh .	Z>I>]U6
ksh ⏎	k0>NKY)
kt	Rb=IOD6
kulkarni	7=IaSHW
kun	Xa@EPEI
kun je	Xa@EPEI
kunde	Z_K?LA6
kunde ⏎	>_UCFJ>
kunden	I<JQYIY
kundennummer	PSE<[DF
kundennummer ⏎	UTI<RDG
kundenservice	S<aFTL>
kunnen	TLP@/?[
kunnen wij	T<GJAG]
kunt	XDJ=UUL
kunt u	MHA@Z[N
kurz	Pl:;L@?
kv	GSA^4;D
kw	9QFQSZN
kwabena	?VFM?E_
kwartaal	X3VCWIB
kwh	TU=OSN:
kwh ¤	K>AQWFW
kwh ⏎	ZZ8IW;.
kwijt	X<WW=J?
kwijtscheld	DHDBeLF
kx	CLPRI:a
kx ⏎	<EMANAe
können	>SW=YHH
können .	I4l;<X1
können den	K>QU;JX
können sie	;aG?c.E
können wir	Y[2<4EZ
küche	XBI;5aW
kündbar	:-q?H:0
kündigen	lNX3-94
kündigen .	GXU>2@J
kündigen sie	/7vKFD6
kündigen wir	t77<3F>
kündigt	8ZMIZMA
kündigung	8Ga.^9K
kündigung .	V?ULWLC
kündigung ist	-S<=a@a
kündigung muss	LBcL=J9
kündigung spätesten	HCcNGNF
kündigung vom	B[I@[K4
kündigung ⏎	Z<=BaMA
kündigungsfrist	=EaBG?N
kč	_%*KH(P
kč ⏎	P+-OU,U
l	5OCMX=c
l .	8NM]NPP
l ¤	T9D:a?<
l ⏎	XJ6KC9^
l'a	?NIDRFa
l'abbonamento	MHV<X=F
l'abonnement	[DdF<D8
l'accueil	Mi;JCKH
l'acte	WFEU?U?
l'addebito	I8aCaH:
l'agence	DcIHMG>
l'anno	S@bHPJ:
l'année	=AaVNVP
l'appartamento	HRK]?F>
l'appli	eGJFTG8
l'assemblea	E@ZGaLK
l'assicurazione	bDKI:JF
l'assurance	dU@I=KB
l'avance	eHaE;I5
l'avance .	PQWKSL@
l'avis	;@SDaK[
l'eau	IPWF=EY
l'enfant	cUBIAK>
l'entrée	O[;D@TP
l'ha	=3ZBaHN
l'hiver	EMZ@PPP
l'ho	^8JA[E9
l'importo	H=>^[H<
l'iscrizione	a?VLEKD
l'ordre	dZ@>;H=
l'ordre de	eKGICLC
l'ordre du	eIGHDKJ
l'ufficio	VUVJAM=
l'ultima	PY?KCKX
l'échéance	VORARH3
l'écrire	A=kLGMD
l'équipe	,QaW19a
l'état	HPHV:?[
l'étude	YD@S7RP
la	SZKEJ>X
la administración	]?RKCNS
la app	UFc>7F8
la aseguradora	R[D@THB
la baja	@<jCVE1
la barrière	C^TJGH>
la bonificación	=V[LBKG
la boîte	YTZB=F?
la caisse	=?]<aY9
la caja	@[MNNGH
la caldera	<UUGXKA
la cantidad	DEH7hI8
la carta	PRD?aF4
la carte	=aJI?GQ
la casa	Pe6D:K[
la cobertura	aKQNIK>
la compañía	R?MUGNU
la comunidad	h:UA;II
la consommation	N;fOLNI
la copertura	W@XLFOH
la cotisation	f8_D9F6
la cuenta	^>Sb"@H
la cuota	P?]FO?I
la de	RTLFXF9
la dernière	OZYIBI>
la derrama	QFCDaK8
la deuda	hC:K6MW
la deuxième	^=@BUX:
la disdetta	APfBFH-
la empresa	UDULUM@
la encina	T;LBSJX
la factura	TDPX>EU
la facture	SLbADGI
la fattura	Z6dHEK@
la fecha	N@QTSLS
la feuille	QWUJHH?
la fianza	<a>X7FM
la fin	ULfB:I=
la formule	=eGJGU?
la fornitura	fLHL>ML
la galette	aLMA:XH
la garantie	JaFIKU?
la garanzia	?TLC7Md
la gare	I9VGUKX
la hora	Q:U[EMF
la informiamo	;WZNCND
la invitiamo	iLAK=NK
la junta	W<?>aHH
la ley	j=KI:MD
la ligne	DBCGaKQ
la linea	LYDEXJ>
la liquidación	PW=TLLO
la lista	ZW5Y=EL
la location	PcFE@L<
la macchina	S>AIULa
la mairie	@@OA?@f
la mano	B<QW^L@
la matrícula	R_?Y;I?
la mitad	[TPIIN>
la mutuelle	Sg>C?E;
la notification	dKDMCNI
la nouvelle	MXUGRI:
la oficina	EdJV>L8
la otra	T8cJJNH
la piscina	IYMGWL@
la place	PO_G;EJ
la plaza	QEZ@@HW
la police	bGMN>LI
la polizza	^0c;BC0
la poste	^PQK>MI
la pratica	cEHLDNI
la preghiamo	gSGADJ=
la première	Xb/BVFL
la prima	[TLQ>L@
la primera	f4X=:V>
la prochaine	_]9FCJL
la prossima	W3aX=K?
la présente	]DKJQW<
la próxima	CIdGOLK
la période	>BeXPK9
la póliza	aMTC3F>
la quota	b4GV5FL
la rata	aE<NTOL
la reconduction	M<hMCJ?
la renovación	<JcI@E=
la renta	<OaCWKA
la revisión	HZPHWH?
la ricevuta	S@GHSNa
la réception	V;^K:KV
la régler	dJENCNK
la résiliation	[@DFWA=
la saison	EJeI>HH
la scadenza	@]RLHNH
la scuola	9]QI>G8
la seconda	Z9>FRKX
la sede	A98WXKb
la segreteria	?9jKCK<
la semana	><fKLJU
la serrure	LWHHZJ<
la sierra	I>OHBJa
la signature	aBC>ZN4
la siguiente	A:eETH=
la solicitud	=aEZ;JS
la somma	^==c.D3
la somme	P;DIcD:
la sua	DM?XZ;R
la suite	P;aGWH<
la suspension	bHLJCKC
la suspensión	aMJHGNI
la tarjeta	HGZ9NI[
la temporada	7QiF>K5
la tessera	ZAHAZN?
la tienda	YMHHZJ<
la venta	6bGV=MO
la visite	JIbOKOI
laat	:N]JA<V
laat het	1QaYLB?
laatste	TRQ@UM:
laatste dag	4aNATZ3
laattijdige	ZGWJ=NJ
laattijdige betal	ZGWJ=NJ
lab	MOK??Ba
label	U^OR8@E
labor	?BD:Y;b
laboratorio	[:=:SAX
laboratory	[?LG4K_
labour hrs	_DLCSI>
labrador	RLUF;KW
lac	?SU@HEY
lac ⏎	?NVAMGX
lacombe	^KSQ8HJ
ladder	GIPaPG<
ladi	YUA5:WD
ladle	8bS?>^4
lado	:RaIWIA
lads	a:B8P8X
lady	V>PGYU<
lag	@6CSaVU
lage	RFNW9HZ
lago	R<Y9NAR
lago ⏎	QGQHaL?
laissez	D@aNYVD
lake	WM=3QNQ
lakeside	:L>:JeX
lakshmi	aEGKJS=
lamal	GHEW_M?
lamb	NQ?84ZM
lambrecht	a;G=^H>
lamp	O.XS-S^
lampada	VDWGTG>
lampade	UOXK>MC
land	BN7SO3_
landkrei	>b?DaFE
landlord	,j;aS6C
landlord :	;fFDWID
landlord gas	FpJFDJ)
landlord may	H9ROMNa
landlord's	IgB;6@J
lane	JDN<5Cr
lane allotment	CN@F1Ih
lane primary	ADLJQJa
lane surgery	@>JKIIg
lane ⏎	WUNM):Y
lang	HUH=>aP
lang .	PXGVIL@
lange	FgFBQF3
langer	G5eBAH[
langer dan	??^CGI]
language	b[LILH@
lantern	7P<:V]P
laps	a_LL>U"
laps on	a]P?PL+
lapse	Gf:6@@F
lapse on	KOE?ZIQ
laptop	NLS5Ad0
larch	3a;OXNM
large	S7?B9Z_
lario	FYC@^D?
larkfield	TSZRU<-
larkmobile	AAEIaZ0
larkmobile ⏎	AAEIaZ0
larkspur	M:@E_aB
las	PNKA@Dd
las :	5^K>E>a
las clas	K=HWRLU
las cuota	aCJB?KU
las h	RMYW@K8
las hora	Q[BKYN?
las misma	AMbMKNA
las molestia	K@AHRLc
las obra	RY:IWKP
las part	J5fKRND
lasciare	8TUICGL
lassen .	:RHYBLY
last	M[I2aHN
last .	>[>CLc2
last chance	IJaC4[5
last date	s5A213J
last day	?JEUTYK
last days	ZbFD=D;
last lesson	O]<DBBX
last of	>^ZDVH6
last on	T@K?aF7
last one	TUQ9Y0?
last payment	fBKIBZ7
last three	ZbGNJM:
last time	SBA6UHX
last two	Z]@ACD;
last until	7aY@67I
last will	8>IDEIk
last year	fO91S7M
last year's	?a?@94^
laste	fAH>;KC
lastschrift	'7=6~@7
lastschrift ⏎	4GQLiMK
lastschriftmandat	pDC@2GC
lastschriftmandat erteilen	aNMKBNM
late	])GKAT[
late .	Y<Ba8KL
late fee	JKD?bZ;
late payment	ZFRJQE;
laten	@a<E^FG
laten weten	U[?LILT
later	aHiL:<>
later .	O]IMM>G
later than	h3jQ,F>
latest	n%EP"YJ
latest .	e-Te/1<
latest by	[I=BBIV
laufen	F?^KFMS
laufende	9XbF@K3
laufzeit	<H_BNQQ
laufzeit bis	<>bLWGE
laufzeit monate	<XRLEZ?
laufzeitende	I:eKEGE
launch	X?G@P]>
laundry	9VFKABd
lausanne	O^SDQG5
laut	F7QYS>T
lave	BW7<T]5
lave linge	?dDE@FD
lavoir	Q?KEZJR
lavorativi	MFeKDMD
lavori	ZRK?2?a
lavoro	VI99PBV
law	QaKS1<K
law ⏎	MFL]@J?
lawn	7PH5cXT
lawn care	=GL;UV]
laws	b>UFHMR
lawyer	GCQEFb9
lb	@dJIRF;
ld	??LCbA]
le :	?eUTN?-
le au	iEEBDHA
le avril	GOPW=KT
le bail	ONdC?F.
le box	<bUB>I;
le bulletin	Ud8GRK;
le compte	]>BYGG5
le confirmamo	F=XGTMZ
le contrat	O8lSMG*
le copie	?SGHGKa
le coupon	ZRBA@NP
le devolveremo	;UFcBH>
le dimanche	>?X?DbO
le dossier	^>@FBGa
le décembre	OCEZQ.a
le délai	P=FXVKS
le er	P+R/TBf
le février	KJR>GYS
le goff	SYEL:EM
le ho	aY<EML<
le informamo	MT7?[GR
le janvier	HN?SSNP
le jeudi	IKGNMb;
le juillet	Y8^F7;[
le juin	CK_C;DV
le lendemain	Q@^NLJI
le locataire	=NdOKNF
le lundi	]O]K=H:
le magnolie	X>WKFMT
le mai	A?WBHW_
le mardi	LKO>P9]
le mars	@dLJ:?U
le mois	GNNaFK?
le monde	JOSKVV<
le montant	iAQG<I;
le nous	9ZXV@H?
le nouveau	M?KKYLW
le novembre	f7DKOE8
le numéro	[aCHAK<
le octobre	TFNS:UR
le par	CTDBbEA
le premier	@<S_@VB
le prix	M>aOMNJ
le prochain	<ATVSKW
le préavi	>;cIFHN
le recordamo	@XSCWMJ
le recuerdo	SRTKRN@
le rogamo	mUGE3LC
le résiliez	KFhOMOA
le samedi	]8DETYE
le septembre	R?=HVGa
le service	RaD?7DY
le solde	fE>GRJB
le sur	<FC;Ij@
le trésorier	A=A?bFW
le vendredi	TLZQOC>
le virement	ACIg?IC
le ¤	NFH>_KE
le à	PQPRR8F
le ⏎	K_?NI0W
lead	M7JDWaF
lead to	MBK@9aG
leaf	EME8TM[
leaflet	D:JTEi:
league	WLH>[O4
leak	JY>R[6C
learn	G2K7MfN
lease	+xa*40;
lease begin	QV;F@B]
lease ends	?R]NKL3
lease expir	DIaNMMC
lease is	N_RCAJ;
lease renew	G2TOMN_
lease ⏎	:YDKHJ]
least	U9iFHNJ
least days	Y6eK>ML
leav	P6PSNSP
leav .	^@TKWLA
leav the	PXUFPI?
leav us	H0YZLFZ
leav your	mFG1I=3
leave	CJjVD'T
leave .	DQe77;[
leave at	C8IFXFc
leave begin	=8If>EP
leave it	mC@OA4@
leave the	J/b9BWU
leave us	48dfQ>8
leave your	3GO8eAa
leaver	>XZWIM@
leclerc	XW[1J8E
leclerc luc	aRFH<JR
leclerc ⏎	LVS@Y>=
lecteur	E^LKT>I
lectura	NKA:SAa
lectura actual	aMOLFNL
lecture	;KJ=DDe
leden	;PaHGKS
ledger	MDFCcI5
ledna	H?E?bF9
ledna ⏎	H?E?bF9
lee	N8R:H9a
leed	A^@HT9V
leed ⏎	TTFLYN;
leeg	J[>JIMQ
leer	aUOE;X6
leest	?XYIDH;
left	7sFSPI0
left .	5^J2R^-
left :	CbUCG2<
left for	m>R4;LV
left in	[3a@FDY
left of	HB^GB@[
left on	:jCKP<7
left over	25FaXHW
left the	HUM<aE8
left to	+DV<d<c
left us	8aIYHJ>
left with	KQDa<EL
left ¤	aBQV6K?
left ⏎	Ns5P.62
legal	RAOD+]a
legale	j1LAFFQ
legen	0ba=:;1
legen wir	<^YC?A?
leggen	HB>CRc;
lei	MCF>Z?a
leider	_i9C%BM
leider nicht	MgK53EH
leistung	f;4DLGX
leisure	BJX?X=W
leisure centre	K;YANC^
lekker	;ESYYKA
lemaire	QFEO9Hb
lemaire ⏎	QFEO9Hb
lemon	DBXX>=Z
lena	Le@V7@;
lend	=n?7:=P
lendemain	O?]MAIW
lender	BXE=8Dd
lens	LaOPNI@
lent	ZL;U>[D
lenz	VCMAF@W
leo	c7VO<<@
leonie	IFKK;Ga
leopold	;]Ta:FF
les	^>IDFQU
les compt	_R;S?E=
les deux	RZDZ?W7
les factur	OIaIFNF
les frai	GQ@?7g=
les jour	a<KUGSM
les parent	OFNL^K:
les tilleul	T9LGBJ^
les ¤	T96YbA3
lesen	@FMHDd=
leserservice	BL]<?Z<
less	K9QWTd*
less than	?RaZ5T@
lesse	NRP[DK>
lessen	TPR<QQA
lesson	QB]%DbH
lesson :	dDS@AD<
lesson ⏎	IGT?aDJ
let	QRUB<;X
let it	SNW516c
let op	FMHE@cB
let the	KKJS^;E
let us	^FaP&AL
let you	IjD<X::
let's	iSE@?@5
letra	YXQL;LG
lets	4oNPO74
lets you	;eaD@?4
lett	6a9B_A@
lett us	@MEH[KR
letter	S1G'nC^
letter .	g?A-CNY
letter is	=9aP[GJ
letter of	49A;o@Y
letter with	P?FY?J^
letter ⏎	E<J:^XR
lettera	_MGTNI?
letterbox	UPZIES>
lettertj	QPKLZL@
letting	H]:_I=C
letting ⏎	K@CaJDZ
lettre	>:p?XR,
lettre recommandée	N;hJPL:
lettura	Q?A:/?q
lettura contatori	=?HJHIc
letzte	Z]F9PC@
letzte frist	fHHH>ML
letzte mahnung	dG;JPKE
letzten	F_:FNEY
letzter	LVP5I[:
letzter tag	;LaCB_:
leuk	HW;GEEc
leur	BJU?[DU
levante	N7J=;Ie
level	IZVM1.Y
lever	Q8A]0Z2
levi	WGW8SBM
levy	j674aBB
levy for	e<D<R<=
levy ¤	aUE=N@D
levée	3DBVOIe
ley	cKGHMMA
lezioni	d*_<CAG
lezioni di	k2@<EDD
lf	U^AINL@
li	O4.hV8G
liability	OWU:UDB
liability ¤	?aWNLNC
liable	i9a>8D6
libero	:7NBN@e
libero ⏎	A=DCLEb
library	RC.;O9g
library ⏎	[?B@E6Z
libre	+NI:8Wh
libreta	^OCBYC:
libretto	??ZJEAb
libro	:KCDNCf
licenc	9aXJ[G8
licence	WjW1JH'
licence .	UXRHPC4
licence for	BfRLGH>
licence is	]DOH6<V
licence no	Z>DIUF]
licence number	]LHV=GP
licence renewal	a^CJAM>
licence ⏎	ba=;TO"
licencia	AaT=IAH
licencia de	>a]E>D=
licens	^W@<N;E
licens ⏎	[N?ALBT
license	Te?@7V;
license ⏎	EnHGDD1
licentie	;YaEMK<
licenza	6d]D9AB
lichtbild	EcALGL<
lid	_Lb/IL,
lid .	MAcNIMF
lidmaatschap	X>fMAM:
lidnummer	K^<E9VB
lidnummer ⏎	K^<E9VB
lieb	WCB@]F?
liebe	QN>[O.K
liebe eltern	OOU<SBM
liebe familie	ZLOUL@A
liebe frau	PaAW*@L
lieber	HaG]J72
lieber herr	Wc9O9EB
lieferschein	;8>c3;R
lieferschein ⏎	3:>c4<S
lieferung	O*TUH^B
liegen	QLJY:ZE
liegt	TXHM6JS
liegt bei	XJPI1DZ
lien	cEI5,QX
lies	DEMLaND
lieu	F9GBbXP
lieu de	:ZERMa9
lieu le	O8W=a5C
lieux	G]D]EG?
lieve	B5PCNDe
liever	PMiC0D/
liever in	aMHLGNL
liever niet	;T^I@I=
life	6J.]DTc
life .	D/EKFTm
life assur	@REWPIR
life assurance	P=IHQNZ
life cover	ZaAD;G<
life ⏎	=a;QJSM
lifeboat	2@HUYCd
lift	_#Q0KKg
lift a	V,XAZ?T
lift maintenance	M>gONN<
light	EKC<VZP
lighthouse	SIZ;U>O
lign	N]RLFH<
ligne	ZNLKM3O
ligne .	U5_WQB5
ligne ⏎	bFCBBGZ
ligt	J=TBJBa
lijst	>[WCXG8
like	NAZ(FNe
like .	I415/an
like a	0^+@aYR
like it	[=];T6T
like the	X0d^;D6
like to	EM_=1C]
like you	>_YITH8
like your	W3XEDZT
lim	PGXJP=V
limit	OaOA1bB
limit .	QPE:2aO
limite	bTXM0F-
limite de	bBXS<C9
limpieza	h1H9H9T
linde	TT=QFAX
linde ⏎	O7AUNC]
lindenau	[AAT;KY
lindenhof	kJA2O@K
lindenstraße	B;CBCEg
lindenweg	A<;NfCI
lindenweg ⏎	EDDPaD<
lindgren	9;KS>Fe
lindqvist	UHP3TTN
lindqvist ⏎	>JM<eGV
line	FT3;HPa
line is	OU:XFHS
line ⏎	>]D:B9Z
linea	[W=;IP5
ling	AbKULC<
linge	NaG?>MM
link	?4J>;uT
link .	E[XC8a9
link ⏎	C=ZNTGT
lion	E?A::Qg
liquidación	ZK7]DQB
liquidación de	X7;ZISJ
lisbon	D=FTY9Y
list	X=M&aIY
list .	ZC[>_G;
list for	N/7?W3l
list of	9YQ=?E^
list ⏎	=CEC9Qd
lista	Va4XTDF
liste	EeL?<DJ
listino	fHWI;I?
listo	aIUF>KB
listo .	aJRE?KC
listopada	dMOD>OC
litoral	aK?S9GO
litr	REK;SUS
litre	aJM<AWQ
little	R@=N?Lc
little acorn	I8APW9^
littoral	BD7RX^U
littoral ⏎	CG8RYX[
living	2BKa9aV
livraison	G0Lf+W<
livraison ⏎	@:Hd@<J
livré	PPBW5WH
livré le	YVJZ<C;
liège ⏎	<VZHTKG
llamada	_>ZE<JE
llav	9a@[LJI
llc	N[EL.RO
llc ⏎	QTGL4TN
llega	AOX_5?G
llegada	7SPFbFR
llegado	W@]MGMA
lleva	CVaM5SC
lli	8UQDbG@
lm	<^>DaG>
lm ⏎	>_>H[HA
ln	@YKGCHY
lo	OXXLQ@6
lo contrario	[.h<LL@
lo de	M8XY:KP
lo dica	3VUE?EO
lo hace	bUFL@NA
lo que	PaGQHD@
lo stesso	N?VLXLC
load	].a^7AM
loan	EI89ULb
loan number	PSND>LZ
loan ⏎	SFKXO:H
lobby	@IZGFVT
local	?L8BOaZ
locataire	O_aALC3
locataire :	bSTG9I?
location	LgW9(?>
location :	KcJJBGJ
locatore	?dHICM@
locazione	8lCH>K:
lock	TbP*VP0
lock in	IaM<:^-
locker	K[Q4^?.
lockridge	ai8R'*:
loculo	SXEHWG?
lodg	]*>PXV9
lodg by	lAC;IF;
lodge	Pb<OU1<
loft	F>=NTaV
loft ⏎	KKLUWM<
log	QaH<J=A
log in	QaIAKB2
logement	[NMML@I
logement :	Y;XX@JE
logistic	?4KURHa
lohn	C_>KCDT
lohnabrechnung	<BDfD>@
lohnsteuer	71;i:<R
lohnsteuer ⏎	C@K_HHE
loi	cKPFKJA
loire	X1NAaBN
loket	TTNV=HI
london	?TQ>dAC
lone	KVBTRZ8
long	GTH-POX
long .	Cl9LFG;
long as	JEV:W5a
long term	OCLIDLa
longer	Ag?BdD3
longer .	I[E;ZCG
longer be	KfFMJI<
look	LU<WA;[
look after	M^TKTB<
look again	C<JIWFa
look at	*b;Z?EY
look for	IVK_9GE
look forward	[QMG<DS
look out	W:Gb7I<
loon	_@Da>G;
loonheff	>?Hf?G?
loonheff ⏎	D@HbBI@
loonstrook	7AJj<FE
loop	GUNH@WV
loopt	AgW8AP-
loopt af	>qC;5>/
loopt de	]?ROKNI
loopt het	@=hMDLB
loopt t	<9O?Wa/
loopt tot	DfSJB?A
looptijd	1baBIG:
lopende	=0tI?K9
lordo	3<Yl:C<
loredana	TY;G@HU
lorraine	QAI<XKR
lors	?CZJEC]
los cinco	PLQ^=H?
los interes	Z<ZHGKF
los primero	=MQHSUT
los que	K<aKMKR
los recibo	]AJJUK@
los vecino	OB@KTK^
los ¤	c>9>WB9
lose	CP:LO2b
lose you	=]D@[D7
loss of	Q=XMEJ[
lost	CxP/<=E
lost .	Zj86H7,
lost property	T<XADMX
lot	]:SETLA
lot .	KH>S7bF
lot ⏎	^IV8J5N
lots	h0<K2VD
lotte	WYS@>E>
lou	H1X7[6a
love to	]KN@CU:
lovelace	@i=F9KB
lovelace ⏎	@i=F9KB
lovely	_ALL[9E
lover	:/GB@p7
low	R1IWCRZ
lower	PQ]S9JI
lowther	;YLa@DN
loyer	Q[O4NS6
loyer de	[9OBPHM
loïc	UaVJ@D>
lp	2RH^OAS
lp ⏎	4PIaJBV
lr	SaGEKI<
ls	TUI?XJP
lt	ZhAI=G:
ltd	ODM]S?P
ltd ⏎	O?IfNBG
ltda	DOVA<K_
luc	cF^>>;?
luc ⏎	i8PQ;G:
luca	?aINO;K
luca ⏎	B]OK=IO
luce	WUGAUD;
lucia	:BKVYL]
luck	38GbZDP
lucky	7EKTBf=
lucía	OCNN?Ia
ludlow	QHPG@ZP
luego	ZK^A5FF
lugano	^LXG:K>
lugano ⏎	^LXG:K>
lugar	X[CD8FR
luglio	GaSD:CN
lugo	S]=GHDC
lui	VIaVM??
luis	MO>FXHP
lukt	dFNKANG
lumen	HZ?^MI9
lump	@8@eX>L
lun ven	F9PGYH[
luna	Ug7>6:K
lunch	9:>88]r
lunch ¤	>KN<=eB
lund	;L@9VT_
lund ⏎	C@FBYGa
lundi	QD_PA=T
lune	OE]N.;Y
lune a	RRLY?JG
lune de	V3_=9AV
lunedì	>AU;J[]
lunedì gennaio	9MaI>KU
lupita	W@YJ=B[
lust	=QaZ@K>
luz	VT>CHOV
luz ⏎	UBKB<M[
lycée	F=FRZDZ
lyle	A<PB^WX
lyon	7RFGLGi
là	FF_7LLT
là .	9DTG>S^
länger	MKU[8LO
länger als	QRK]=N?
längsten	g^H>>F9
längsten .	iKCCCMH
läuft	<c]9:5H
läuft am	UZL=T@?
läuft bis	=1oIBHJ
läuft der	MQ^J=LB
lì	mU3HLI>
límite	_LW<;FM
límite de	UXMC3KV
línea	D37Oa:_
línea ⏎	F4?OW<a
líquido	6>Gn9A=
líquido a	DFKbEJE
líquido ¤	BFLbAGF
m	G[@LDQU
m .	VW?KSCF
m februari	K9J=X4]
m n	BOU:aGF
m pesa	U;DdY:2
m ¤	P9HJPB_
m ⏎	CdDZ>MC
ma	X0E9DJh
maak	sQ0K1@E
maak het	q?=B;G=
maand	LPaZ'?N
maand .	@NNb0@U
maand van	O>bLFL<
maand voor	ATaOKL=
maandag	P=^=KRL
maandag januari	LLY>QV>
maanden	WcLANN)
maanden .	[NSIBW8
maanden na	aBQNBNL
maanden voor	O5SL^M>
maanden ⏎	T^=LGLC
maar	]6ERd<?
maart	;N]PA=]
maart .	?UHEQ8_
maart en	UVVKCL;
maart ¤	NDKX?UD
maart ⏎	PZPN>9O
mabel	GZ?C]EA
mac	;aW?<FR
macchina	P=HHSK]
machen	6eaO5A-
machine	/YP9K2a
machine ⏎	=WSIAJV
macht	gUY23@6
machtig	W>GF^J?
madam	HhGN=X-
madam ⏎	PVLR>Z:
madame	Qa:KHHX
madame monsieur	HL_B8RQ
madame ⏎	Ka?:QEQ
made	FI5ZSKR
made by	NCK]9JQ
made for	<PSQZUG
made on	1VBUZ=X
made the	YVID]H4
made to	H=DEDUX
madrid	QY?98Ia
maes	MXMRPC>
maestra	Q<MC=CV
maestro	J]K[<D;
mag	[i4CP<:
mag .	aWAN3DD
mag u	>cPKFK;
magasin	EDS7CXb
magazine	NQIGaD8
maggio	DTW<ETP
maggio .	IL_FNG<
maggio ⏎	HBLH=[[
magistrat	WEC<[>M
magistrat court	R:E@aCN
magnolie	X>WKFMT
mahnkosten	PE6EcMA
mahnung	f8-9cD3
mahnung und	eKANEON
mahnung vom	IJADdK>
mahnung ⏎	kGAGEHC
mahnungen	hGED@KE
mai	@TIFEQ]
mai .	MHT<OEW
mai ⏎	:a@CFPM
mail	Aaci?C%
mail .	RCZXS@=
mail a	YPJSUJ7
mail by	7AHdOAI
mail genügt	AAeLHMG
mail it	S>D^<CK
mail to	h-S:MA_
mail you	2HKf6H^
mail ⏎	R^;aS6,
mailbox	QaGVAD:
main	aMJ19Hd
main d'œuvre	aWEB:N>
main ⏎	CFGCGJb
maintain	a7H<QCT
maintain sufficient	aDJ=RDB
maintenance	l1ZM"5Q
maintenance bill	bLNNCPF
maintenant	EaMKLE9
mairie	HOJDN2c
mairie de	LSJJT9U
mais	WIWEM=I
maison	@G@JCfK
make	hQA>FCK
make a	Qd@CI>:
make check	cNOFCNG
make it	[4FW8TH
make model	FcNLHN?
make sure	dPL9P@/
make your	f?FD=EW
make ¤	S?HUYA<
maken	O;9^CD_
maker	0_K:Pa8
making	CSI<=aE
mal	U<^TUB%
malabar	=XB;AJV
malati	UECRVK=
male	S6NU8H_
malerbetrieb	f@HU:D@
malgré	dA?J=LS
malgré nos	^CDJ@MT
malte	@EOUVHU
mama	d;6W/7Q
mamani	ZTTP4CE
mamani ⏎	^?FUCL@
man	a)KL#Q^
man .	]>FAA;Z
manag	@WGIWMM
manage	gPG?;GE
management	TQF>NJT
management ⏎	aZ=K3U>
manager	;MSLRUS
manager ⏎	IQZTRL:
manca	VEYDUD:
mancanza	PS[F9MS
mancanza di	FBdNGOK
mancato	V?aMDNH
mancato pagamento	W@[MENH
manda	W8Ia?ER
mandamo	Y:?VVH@
mandar	Q[E:AMV
mandat	Y>M9[R1
mandate	0ME9bDT
mandiamo	XTQK?LI
mandir	hVE@AB3
mandir college	aYHBBF9
mando	P5cM3Z9
mano	RQJIKa2
mano de	^9S?SC;
manor	Y<KEB[H
manque	u/.J(:R
mantenimiento	LJ]ISI9
mantiene	<FXKYMW
manufacture	h9FC7<[
manufacturer	=GJGOHd
manufacturer's	BTGCF^>
manutenzione	FMaH=QK
many	>GC)XQe
many thank	E@OI_DO
maple	aZ;0GNG
maple harbour	WUDB<UR
mar	QU>/7R_
mar :	:VDH=GY
mar ⏎	Qc60@QK
marc	UE@KXKQ
marca	T_UI;K7
march	LaO92S_
march !	EZ:974b
march .	H^[9>UL
march :	KB>5L=g
march ;	GBXU7<]
march and	;U^HAf7
march at	Y:cH.5T
march for	9D_GCSR
march if	[7WHH@_
march is	4LA:i@L
march or	KH?:=@g
march so	XAPY<DN
march the	KUAX;Y<
march to	XV>36PT
march unles	]b<9AB0
march will	[FCWCW6
march ¤	U=IaM4:
march ⏎	BaD-EE]
marchetti	aPG:S@K
marchetti ⏎	VMI@XIJ
marché	65T9^6h
marco ⏎	HNNH:M_
marcu	NGPM/6h
marcu ⏎	PUaMFI8
mardi	CH[6@.h
mardi janvier	P/Z=9:c
margaret	Ug0?]%8
margaret kowalchuk	:VN?dLH
margaret ⏎	DUFY[>4
marguerite	KTI:dFD
maria	:VC>_<V
marina	CNR:-[a
marina ⏎	aCEH=Da
marine	4XHCDGa
marisol	Kh<G:HK
marisol ochoa	:hCAGBI
marisol's	PZK[E<?
marisol's cake	MZKaI<?
mark	=TS[=>U
market	LWYUHU9
market ⏎	a=E<?VD
markt	>QXSW?K
marktgemeinde	POMR9FY
marktplatz	>9ISQW^
marktplatz ⏎	G8CHTJc
marlo	XHX?:HT
marlowe	ZGUFSC?
marque	GYIEaF@
marri	2AAU@Ao
marriage	H2H7]Ba
mars	CKVYA,X
mars .	GP_HF/P
mars au	BJGCBBc
mars et	BLZHYD<
mars kr	N58f1=4
mars à	UFZJ?HP
mars ⏎	QJE@U9Y
marsh ⏎	HQZW;BO
mart	R,Qg7QF
mart de	(@N_D=i
marta	^W>OL9J
martedì	UKL1PMT
martedì gennaio	VQU@S?8
martin	6N^U8>_
martina	U9XTQH8
marzo	CNKAG:i
marzo .	?XN8X<P
marzo de	0aJHO:^
marzo e	:GIK;Ja
marzo si	b<SKBME
marzo ¤	Z8OW7BL
marzo ⏎	CP3JZQY
maschinell	H:XZMHO
maschinell erstellt	H:XZMHO
mascota	F^QGNE@
massage	5jHDBV6
massimo	GRdICMB
master	[:U>WA6
mastercard	J5L9lA4
mat	@H?XXM[
mat .	=L>YZ@Y
match	O.?aTFG
mate	RE:;MYY
mateo	Z^J6F=F
material	DK=OKY[
material ¤	RHML<?]
maternity	;VAn2>6
maternity pay	84Hk;CN
math	>8<J,[l
math :	<DNBEIe
math tuition	SGLZ;IA
matin	BBQXW=Q
matr	;R[]6EG
matr .	;R[]6EG
matricola	AfIK=AH
matricule	WFLDVK?
matrícula	dc8I5Q'
matteo	a>T?;DX
matter	](Q9WXJ
matter is	PHNH^M@
mattina	HKBZ6>Z
mattres	7KCLWOW
matur	6^[e59'
matur on	.aWb>@,
maturity	6a]]A:;
maturity .	WPYTEG9
maturity date	5YP[:DP
maturity value	?QDSFKV
maturity ⏎	UMSEWM?
matériel	cONE>I<
maureen	MbU^E4(
may	RSH9=Gc
may .	IjM7@ME
may and	8>V?]Xa
may ask	C]QT>BO
may be	]PA.)R^
may cancel	J;fMDKK
may concern	C<LIFMi
may end	4ZSHGHN
may follow	hGMJ9KB
may have	J]F@QPI
may i	X^LBGI;
may lead	cHMIBGD
may need	=DC==_Z
may not	^_HDDE;
may pay	aDME=DV
may so	:BUXCD_
may take	WaFY?J6
may to	YIGQL@Q
may we	[8JTWA6
may ¤	e?HRHD3
may ⏎	BC<SEUe
mayo	KA^;UCR
mayo .	YSHGRL=
mayo de	M>bCXF5
mayor	P?M=CY]
mayor ⏎	]IVE<HO
mazda	^>>FWU8
maître	fH:<O<C
md	AFDHQGa
mdm	KTTUH9K
mdm lim	LKa[CH?
me	~;L"HI>
me .	QWY>0AU
me a	FL_:E>W
me before	[6VC=YO
me by	s)R*@PC
me know	4USJG[M
me la	Z]I<=EA
me li	cA=HVD=
me lo	lOK:;>9
me the	MU>C]@H
meal	F7@SH[Z
mean	ah@B4-I
measure	;8BW:Ua
mechelen	?7PZ_I<
med	/R3&q,O
med .	N:77b6Q
mededel	m018F=[
mededel .	gC>KFNH
mediante	JKYJ@MU
medical	IU;2KLa
medical aid	Z@L9QMU
medical center	b@IHKIF
medical scheme	[2QIIBX
medical ⏎	?>KAb^A
medicare	K5DRN5e
medicin	CRNH?Ma
medico	a]9>EDJ
medien	M<HB@E]
medio	]GT=LHN
mee	H8a3?7e
mee .	<ODHYIa
meer	E[:/fJO
meer .	Fe2BaH1
meer te	959=kJV
meet	a%>5GFp
meet :	aAGCIER
meet of	THI=;G_
meet on	dCU>OAG
meet you	98GBUaX
mehr	=bLBaL7
mehr .	am9=5D.
mehr ?	?KhIBJ=
mei	QOLK85a
mei .	SZZ:CD4
mei ¤	K?G]HFB
mei ⏎	CMR@=E^
mein	f6VFFJ5
meine	a2GW8BG
meld	[XOHBJ>
melden	I^D9KDU
member	GAFaFDZ
member .	b4=F2>d
member :	0M;^G@Y
member are	F@H]IFM
member in	^@XJINA
member no	:bJI>JO
member of	V9?JXCU
member who	D:_SLDM
membership	UaU.M%E
membership .	NCaIRI>
membership is	VOM>-Fa
membership runs	NBfNKL6
membership will	=bWJIM;
membership ¤	XD]AAH@
membership ⏎	]c:F8:M
membre	Z]SD>C<
membresía	S>_LBND
memo	cRE=GBF
memorial	RBEVX;K
mend	a5CR@4_
mend .	WCLZ>KK
meneer	Aa>LK=Z
meno	S?ZPFRI
meno que	a@YMDLC
menon	<CIVDIa
menor	AZZJFK@
mensa	[M46R7U
mensile	7eOBN@:
mensual	)Sa]OCP
mensualidad	QWDYBI?
mensualité	A@_USJE
menu	S?b6JKL
menuiserie	TIO=:]A
merci	P/FIk=J
merci !	a<^ICG>
merci .	@@ZE_KN
merci pour	?IH?dGJ
mercoledì	4NRLHQa
mercoledì gennaio	0GR9LV_
mercredi	X:W>>AZ
mercredi janvier	UBZA9DX
meridian	;LM?ZJ_
merlion	5_FY:BZ
merry	=AIOh>7
merten	S>AX<CQ
mes	_?[>F6J
mes .	AaYCS:2
mes ante	O8SNBMX
mes despué	FIaOLOM
mes ⏎	GLbIAH@
mesa	TOLA;UW
mese	>R]IJUE
mese .	NPT>ORL
mese de	X7_LEMD
mese desde	aEGOJOL
mese di	G]EH:IU
mese más	:2oMFKH
mese salvo	B?hNIMG
mese sin	G<ZHSWE
mese y	D7mKDK@
mese ⏎	GK8GLa[
mesi	=M^RF]2
mesi .	RI_R.DJ
mesi dalla	Y>[KIMJ
mesi di	I^OH>G6
mesi prima	X5^EUD0
mesi ¤	<:aF@^E
mesi ⏎	E7aD5dD
mess	ZAH9]I;
messag	aa?C5CK
message	<Mf;a6@
message .	]GV?WC2
messaggi	<aSK<B=
messaggio	;:Vb7Z@
messe	5;B<99n
messr	YWG;WJ?
met	>UUKSGP
met %	?IWIXIO
met .	I8U?bF<
met de	dCB[*FG
met december	YU=SIFD
met een	OWSBQF2
met februari	7WQ<O_>
met inachtnem	HNaNHNH
met januari	[@QGPUG
met je	=QPLDLZ
met maart	TJKFaH5
met mei	>eXC8NH
met ons	;HkLCL@
met ¤	Y>H?@a@
met één	R=^MJMF
meter	]ML?O3P
meter .	aU[>TD6
meter read	];GU+Fd
meterstand	YO9DMG[
method	<R;Ke?T
method direct	-^DIkC@
metton	aNHMHNM
mettre	a7dHFH;
mettre fin	Y=]NJNC
metà	XQBA:?a
meubl	<TSSCDU
mevr	V;5NVWL
mevr .	Q=7NWXM
mevrouw de	@APBTJ]
mevrouw hoekstra	>NLDSZQ
mevrouw s	EGHMaOJ
mevrouw ⏎	V_8C?a=
mews	KRK@^J=
mews ⏎	EUMD_K?
mezzo	<IaCZMI
mezzo pec	D?gNMOJ
mg	OXCL36[
mh	IdIGHJ?
mi	_;MML,R
mi .	06R_9@R
mi chiede	Y?PK=KV
mia	L=@@bAS
mich	hZ<F;K<
mick	5DFX?Ad
mid	;>G@XEc
midi	Y[XR4C/
midi .	XbCKBJ?
midland	RRTE>a<
midnight	JR5:BkF
midnight .	=JEE=Fh
midnight on	ZZ:G?[:
mientra	PR]M?NF
miete	GUH#R8]
mieter	<WSYH?L
mieter :	?7VXSIV
mietverhältni	EdP>FJ8
mietvertrag	FdFMFA;
mietzeit	UTSKFK=
mietzin	X6XAKEU
might	cZU8=>9
mijn	YNMJB>V
mijnheer	R<RL[MB
mil	E@Q@VLV
mila	OCHa;BY
milano	YU<MJYH
milano ⏎	XU<NJYH
mile	8a;AI-a
mile ⏎	5OG>S<b
mileage	?UKh-BU
mileage ¤	EEJj7F8
milk	f5CB-HY
mill	NLOR-H_
mill lane	XSE=OHK
mill road	U<IKIKY
millbrook	FXF]WB9
mille	aGI9L?R
million	7>9KKnH
milner	^CI:O?K
mimosa	Z?ZFGTH
min	eGJ%LTJ
min .	aYF>6O=
mind	aNX+P1L
mind .	V8UCBCX
mind ?	TWJKWJ6
minder	?_LVDIA
mindesten	DIWRWY9
mindestlaufzeit	?3lING=
mine	D]SO:7[
mini	H.J;N_Z
minimum	d[U/9?J
minimum payment	mIK9?H<
minimum term	/gT=C7N
ministry	@UBa;ER
ministry of	@RCa;ET
minorée	hHFJED@
minsten	B=bKYN@
minuit	JfTB7F6
minuit .	?hPF9G7
minut	"GBCIMz
minut .	VQD=8RU
minut and	DGIMKKc
minut before	;<M>aBY
minut of	-BJ?ASk
minute	3V@AAbR
minuten	@PIZ<E^
minuti	5PCR9X^
minuto	J>LXB[B
mio	W=VHQKN
mir	mF?L-;I
mir bis	j>I@DG9
mir das	URL=GKS
mirador	ARSSST>
miramar	AA>IXL^
miramar ⏎	FBAIY<^
miriam	ZDK?QJW
mis	DXUG?VS
mise	TAEaGLH
mise en	UF=YKOP
misma	=XTa8J9
mismo	JhBBN@D
mismo día	W^HHDM9
miss	QJ?X?JY
miss a	aMBE8Da
miss the	IUIb7Y7
miss you	LND7YUI
mistake	^DF?^F?
mit	;YPVTHH
mit .	WKUM4EQ
mit ablauf	Ja:QOIN
mit beiliegendem	kG?IAME
mit dem	4_IZIBS
mit der	>SKI_CM
mit diesem	UYMK?UF
mit einer	D2cFKRK
mit freundlichem	F_=V3LW
mit verwarnungsgeld	jFGC>I6
mitad	ZSTIHM>
mitbringen	GLC<=Ee
mitgli	PeS6K91
mitglieder	TR4VS:W
mitglieder ⏎	W75[YCL
mitgliedschaft	?NbBH@K
mithin	bFBQBC?
mits	S8_KTL:
mitteilung	89QfF@C
mittwoch	KLVC,5b
mittwoch .	LBVM6:^
mix	:aMBMDN
miércol	R8]B>FY
ml	ICG<e=8
mlk	H;IKAVa
mlk day	H;IKAVa
mm	FVPTD@U
mm ⏎	MWRWLD7
mme	HECDPSa
mn	HTUV@LR
mn ⏎	HTUV@LR
mnd	5D[?7@Z
mo	>UNVZMD
mo .	@<Sa>DH
mo do	LVWIUK:
mobil	NQKUSF=
mobil ⏎	P@PQTJD
mobile	GDIF^1]
mobile :	9[=Aa;K
mobile ⏎	JA79bKU
mobilfunkvertrag	AbK=@G:
mode	6DTEuC+
mode :	I?JEiH4
mode de	=FWHbMJ
mode of	HaKOUN>
model	<XGB0aQ
modello	WDDU=TS
modem	H8R=aY=
modulo	;7PV;>a
modèle	DeKGJH=
moet	_WLDMM3
moet er	WUGLRN@
moet u	Qa8YRIE
mogelijk	OS[LHN?
mogen	PSI<3ZT
mogen wij	YPTH;IW
moi	[6GTNEP
moin	XHgKAQ7
moin de	aOKB?DT
moira	9QUV=KW
mois	1aaHRHE
mois .	FW]LDP5
mois de	@SWVTA2
mois et	RTaM?K>
mois pour	EPJU]L<
mois sur	ePDFCJ@
mois à	UCfJ?J?
mois ⏎	0XaA>GR
moitié	UUHDE[;
mokoena	aL<KR7@
molestia	S?AGOK_
moment .	>PNSP>X
mon	E>EF<Gm
mon compte	Z;WEUH?
mon jan	W7FB>:d
monat	MWWEF.L
monat .	M:JY;<]
monat nach	a@@ESLA
monat vor	KG]OUO@
monat vorher	C8bH@EK
monat zum	SJYKUN=
monat ⏎	:=ZYUHD
monate	IQlIFF%
monate .	Q<hQ>I.
monate lang	MZ@RTKB
monate vor	VOYJ=M;
monate vorher	E2^LaJ%
monate wenn	AIkOHO9
monate ⏎	6X[DMV7
monaten	STRRCI>
monaten zum	QHcLFM9
monatlich	H2Q_-:a
monatlich ¤	QGP[>IC
monday	a3Q;HJV
monday april	9QEDTLa
monday february	:EWEIV]
monday january	l&L>K=L
monday march	^0Z;R8S
monday th	cXSF@F7
monde	JOSKVV<
money	s0EWGK8
money .	;RAVS]L
money back	MXOJ<=W
money by	s1:GA>0
money in	ZHJ3KTP
money is	T/ZRGSJ
money on	kK>867F
money order	pAD?H?;
money out	6GaCA@b
monitor	XaQQF6&
monsieur nos	N?WKAMY
monsieur ⏎	UMX9KKM
mont	a=WGJ>B
mont ⏎	a@UGK>9
montage	H6C<V?d
montanari	KaJDX@>
montant	[+:R_7C
montant :	=>L]aH:
montant de	aKFGPME
montant ttc	>BEBhGE
montant ¤	VDEOT=>
montant ⏎	f>ADLJ=
montaña	;_WLOEA
monteur	=>JBR@f
month	PT^NCN9
month .	7XNOSaD
month :	PSBJ6M[
month after	Z/Xa@K?
month and	a]P+F@G
month are	GZTLQN?
month at	BRd<O@>
month before	A4_JXER
month by	aE@KWKI
month commenc	GaKNMNA
month end	u0CW,;8
month for	HH/N3eO
month free	WP@EC]<
month in	FMaHHJL
month is	UKP]OM0
month notice	3caHAG'
month of	IXdWA9+
month on	F>dH9]R
month payable	<fKJJN=
month so	3ZEc=W7
month the	RVIU;IE
month to	PVKR<6U
month unles	N6UNHIW
month until	IWHE]D=
month ¤	mCM5AM3
month ⏎	B?jK<QU
month's	L/N+b:c
month's notice	E0NB^Ca
monthly	KDLB@1s
monthly direct	SFC>eD1
monthly payment	YGAFH@a
monthly rent	9aLLXMK
monthly ¤	:EaJ>HW
monto	S;BZRIB
moor	kV?<H?>
mora	pS6=CID
mora .	]F@KWMK
more .	J]@7S7Y
more ?	V>bKEI@
more and	<a^FEF:
more than	U=^a=NI
more to	9P@TcJ>
moreno	O;PHTM]
morgen	VQ[GGI;
morning	i<H=;BP
moroso	gLGK?OG
mortgage	K_7&a/L
mortgage company	HJLDiI3
mortgage ⏎	M^GC8?V
moss	:+5aMSd
most	TUJW2HN
mostra	<?DEE:f
mot	JeS?F54
mot runs	CdFJFG>
mot test	KcDEB?3
mother	P2K@GXa
mother's	Q:NJH[T
mother's name	M@NNKN]
motif	B9]MKXX
motivo	?@E>]Da
motivo :	KBJGAJa
moto	Z_;TAK=
motor	YL7;JXQ
motor insurance	WFQX6IS
motor policy	e@G6TC=
motor vehicl	KLGB9Ga
motor vehicle	;QLKaLX
motor ⏎	aP;=S=J
moulin	a@IJG<S
mount	<HQFMf2
move	-]ZY9?S
move in	]NN=F9S
move out	?cT>WC+
move to	,TcUM9I
moved	XMIS++^
moved in	fVI99GH
moved out	HPJa9K>
moved to	SRC:S=a
movilidad	>aDAXII
moving	6WeGGU@
moving out	UX[E<L;
moyen	cFRBKL@
moyennant un	AFeNJNE
mq	]9GJDY:
mq occupanti	]HJV;JF
mr	Oa/LQAO
mr .	4JNB@ca
mr a	FkKIF>6
mr abara	LFPEGHa
mr and	LZ8QVV7
mr ashworth	Go.KHKE
mr b	8RB:3Z]
mr d	QV;[SH?
mr mrs	BTV2RYK
mr okafor	3.K?aDc
mr osei	PC@Y8K^
mr p	JQC8]MQ
mr r	=aMd;K9
mr rawcliffe	dGK?@Q>
mr s	USGMXD6
mr t	]H@JM@P
mrs	PL?TbKA
mrs .	OMNFQ=X
mrs a	OII6_AR
mrs adeyemi	CJSIdL5
mrs d	S=BDRe:
mrs e	FMW=aL@
mrs f	5CUDcGO
mrs hale	bFKDB5Z
mrs j	aXV;MU/
mrs m	cIMGEKC
mrs oldershaw	aIMKIOF
mrs p	>[6CaDS
mrs rawcliffe	TFK[:X6
mrs winifr	9_IQaC7
ms	?b2GW8X
ms .	JTMT<TP
ms a	kGJ<:J?
ms r	AD;KLLe
much	TN=GVPK
much .	aFA>dB2
mucha	@VCJTVV
mud	Z;J>YKM
muddy	S@M:YSV
mulhearne	gT2a900
mulhearne ⏎	]Y:U=6A
multa	^FA;UJJ
multi	;]TEAHZ
multi trip	?eSKJJ:
mum	BX=1_NI
mumbai	B^B>PHS
municipal	iKJ<M9G
municipal de	ZDDD@DZ
municipal ⏎	VU?HRJO
municipale	LR??Y?O
municipalidad	aX=AGB4
municipalidad de	PbFJ@IB
municipalidad distrital	aGBDOG:
municipality	aHJ=TDM
municipality of	T8K@UFZ
municipality ⏎	^ZNK@LD
municipalité de	AaIIXKH
municipio	:PCFCHc
museo	B]0PK3a
museum	Hj7Q=<I
museum ⏎	;aAY@GH
music	INa<M6S
musikschule	b[@LE=+
musikschule ober	P>ZZDL?
muss	W*hIBV?
muss bis	Z:d;<A9
muss ich	[>CIELV
muss uns	I=aMI[B
musst	DMQG>K]
must	l[V4"T<
must be	xSD34K;
must come	;dDMCIH
must give	YQ6MHL_
must have	TQZK;4N
must pay	QEOUB[7
must reach	V:b93AM
must receive	BKaFCYH
must tell	9EZUUGR
mutua	:NR?]@Y
mutual	KbW@G:A
mutual bank	PF]=<CT
mutual insurance	KfFC;K6
mutual ⏎	CaMAUI6
mutuelle	QW?OTCF
mutuelle des	>aKPNAL
muy	aIMP3RO
muy señor	USWJ>OG
muy tarde	]IUM1TH
muziekschool	dOXG9D:
muziekschool de	fSMJ:E>
mw	Ee0K6VR
mw .	He0;:VT
mwst	rA?8IJ=
mwst %	lED;<AF
mwst .	[PKENR9
my	eTD)<QO
my account	i=U6;F>
my last	=]EC>BS
más	g5TCMQB
más .	LLcCRK5
más iva	?XOMFNV
más tardar	k2aO*@?
más tarde	MaHL@NA
máximo	aTPH=LE
mängel	B_RY@AA
märz .	CSNXK=P
märz bis	H9IYTGY
märz uhr	E=HDYC_
märz ⏎	N32<6Zb
médecin	PG?KEWY
médiateur	O@cOLNJ
médiathèque	9A@<<>j
médical	HcBFGJP
médico	T[NY;G6
ménage	d>QCJD>
ménage de	bEGEAGF
même	FHi>X=C
même .	?YWMIMA
même durée	EIaONOI
mí	a:JFRI<
mínima	@?GKOMc
mínimo	P=aI<XG
móvil	4SNAjVF
móvil ⏎	;@VEcKF
möbelhau	BFIRV_>
möchten	DYe72@3
möchten sie	0Vg>>C&
möglich	YUOB-DQ
möglich .	]a9I:KJ
möglich bis	M8aEDY?
müssen	?NVMJ7X
müssen nicht	4::UaIa
müssen sie	QP_<<;/
müssen wir	V[BB>IT
müssten	ch0A?H4
müssten wir	_];ECKA
n	Fe@QQ@G
n .	DaG_VI'
n a	T9GXXCF
n b	_UGKJM@
n c	V5EU^KB
n de	^VIFHD>
n g	M@E:^GU
n v	RYNY/WF
n º	AhJ<L@N
n ⏎	FeT?F5L
n'a	@^KTGSI
n'a pas	Fa?OCUN
n'avez	@B8LjAW
n'avez aucune	NE@TNJ]
n'avez pas	dIRI>LE
n'avez plus	@BKIdL>
n'avez rien	3MBObGZ
n'est	VcFMG??
n'est pas	gZK@=D9
n'est plus	S_PJCK;
n'y	S]NL@M@
na	RHLYZ9,
na de	WRK?ORG
na het	]7FK[LC
na verzend	aKFNIOL
na vijf	I@]MZNG
naam	TfT4J6"
naam :	SfEGEG8
naam van	U[IEPJ@
naar	V1Z@OSP
naar de	WKX=FX2
naar een	aCEIVM>
naar het	SVWKFK>
nac	ZXGG>DQ
nach ablauf	bRDIAM@
nach dem	QQ=J-<a
nach den	@Q^H@IN
nach der	E6WPXEV
nachforderung	XR?KUI5
nacho	L^5BYJU
nacht	MX@MXX1
nacht van	IUWL@KF
nacht ⏎	PUCP7a?
nachtvissen	8iAA:EA
nachzahlung	Q48h?5/
nachzahlung ¤	R9=WK9;
nacimiento	:WKBXFR
nada	+<ZHz4=
nada .	K@I]U=J
nada :	;:dKZMG
nadat	jDKK?MG
nadat deze	cJILDNJ
nadia	VV>:HAW
nadia ⏎	aO=FTK>
nadie	RUW;MGH
nadien	QXHJ@NT
nadine	TSVRBN=
nagar	OZKDXG>
nagpur	N@MUPMU
nair	>NOAEQc
nairobi	b1CW5TD
nairobi ⏎	c8HZ::7
naissance	VbLHJL9
nakagawa	8QSFaHH
namaste	[dF:<69
name	-f65@Ok
name .	Wg7I=V/
name :	*_A@K@c
name and	[;C@8?g
name for	8<JDFa[
name in	8QH>?Fh
name is	Ah:MFFH
name of	U<JFYEY
name on	aMN<7QN
named insur	GaIHSK?
namelijk	AcILGK@
namen	NBEUaJF
namur	XUT;Q@3
namur le	Z@=G^KB
namur ⏎	YRS=TB8
nant	QCJZSE?
nashik	==HaQET
nashik ⏎	@AJbSHG
nata	ZOENLE=
nata il	ZOENLE5
national	IU@b8IK
national insurance	?FJaFLZ
nato	NUA>8Ea
nato il	NUA>8Ea
natural	pSFK-AA
nature	];IX;IT
nct	OaRJHG?
nd	^H>S<JG
nd february	Q=RW:RQ
nd half	aEJ@TD>
nd instalment	?LOa@L[
nd january	YaCGBK9
nd payment	VKMMWH:
ne	HTP3UJW
ne pas	<?_<eIF
ne pourra	Rc>CCD;
ne prend	YYNIFL@
ne sera	>F=Ca;[
ne seront	Ja>KVK;
ne sont	Y^CIHE5
ne souhaitez	F;lNJBD
ne vous	FS>CfU-
near	E/5Q25o
near you	=2<69:r
nearly	4iWF)W:
nebenkosten	VB6Z>HY
nebst	XFGaBK@
necesita	aMEJ>KZ
nederland	QUVV;G@
nee	^aTB4F8
need	?HLH^SS
need .	+8.^^cO
need a	NF]L?a>
need by	TGB@U@W
need days	P:eNGKD
need do	4HVVIH[
need it	j8N9GBO
need not	:FDKe?R
need the	XPWA8ZF
need this	KSI?=Fa
need to	1NNNf([
need your	NJR43aT
need ⏎	Da<Y>HP
needn't	""Iac>]
needn't do	07QJKJf
neem	]DYH<FI
neemt	b8;B_K:
neft	=JKdFKB
negozio	Ta6V<S;
nehmen	EPUVTI;
neige	B8Z=HBe
neighbor	QCPE;Bb
neighbour	P.7O3qJ
nein	aH^F>L6
neither	e?G:MDK
nel	I>eNNHJ
nella	CPcP=DL
nelson	<<bX>TH
nemmeno	Jh;IAJ@
neo	iG=E/7L
neo ⏎	bXCQ>@8
nergen	FL4A>hR
nessun	5RIDiI?
nessuno	D0^CSCZ
net	]&>~30"
net days	j<L1BE8
net pay	:FKr=F0
net ¤	>JVe?GG
net ⏎	c=Ed.>2
nether	eBQ:>HN
netj	=TN[DLW
neto	K>Ue7>B
nett	MNMYXJ@
netto	G*;~,2"
netto ¤	=CDj:CA
netto ⏎	Q//nG90
nettoyage	aBOH<JR
network	4VX<QaE
neu	UXPQ,V@
neue	4US-BCf
neue jahr	^KVDDI9
neuen	Ha_P;61
neuer	;INQW>a
neuf	WVD:YC6
neuter	_FFD:IS
neve	79aHBEb
never	WCKQ(VZ
never ask	?ENc@CV
new	FLG@LbU
new addres	H=[LWJW
new agreement	EiHMKN:
new amount	0>C^a@J
new balance	ZHI:XH5
new card	8X=JP7Z
new certificate	F_HKaJ2
new customer	B7RD@j9
new deal	Jk;:77I
new one	M]UGG:G
new ones	7j?H49T
new payment	c>X?ILC
new plan	B]OKXK<
new price	BBaCa<H
new rate	M-^i3><
new season	IbRF@R<
new term	Ka<HCH^
new year	N>Y6AhB
news	;@GhP?X
news !	3SEZXa2
news from	OWEOB:T
newsletter	<D_RAZI
next	JNU:LB^
next .	La;JOKE
next bill	BW>PbA3
next check	>[FBWFM
next day	7M]H;BP
next door	EE@RDXZ
next draw	BJNbIEI
next inspection	?SB?AFW
next instalment	eBCFHL>
next meet	HCGCECd
next month	ZU@BMKR
next on	HR8CaCP
next one	EFaTCPI
next payment	b0UZ;>F
next premium	c9=WQN;
next season	><XI]?Y
next service	.a<7H@P
next term	IaNE?EK
next test	@nEHDE1
next to	U?HGCWY
next visit	M=HC?Bi
next year	A[bD9F;
next year's	U4[J:Da
next ⏎	9FM>@Be
ng	WQKU?HP
ngozi	;[D]NU1
nguyen	CaQTO??
nguyen ⏎	IS[IPL6
ni	Ie2YW=<
ni ⏎	BJOaKLI
nicht	;MVFY9]
nicht !	@NUJ[H>
nicht .	8A;Ha>m
nicht ?	@>QHHXY
nicht an	c<DJXL=
nicht bis	l/a>/C"
nicht drei	ZFaMCN4
nicht ein	XQ@KTMD
nicht gezahlt	aG=KXNH
nicht kündigen	KU[LHN5
nicht mehr	/cUI^C<
nicht mit	U8HEPYW
nicht nötig	Aa6P<KW
nicht rechtzeitig	gBYE;L9
nicht spätesten	PBbOLOD
nicht tun	5CPURE[
nicht von	AqQ?3A%
nicht vor	U2:X0Ca
nicht zu	4FQGcGV
nicht übertragbar	@eFDBG?
nido	a;F<R>?
niemand	P::[OIZ
niente	5KRaaKI
niente .	32V[SXT
niet	OPKEZ>U
niet .	Rh?R=HA
niet ?	3H[AOC]
niet alle	aNLOCOL
niet betaald	r0795HQ
niet dan	lHEB1EP
niet door	M[7GcH7
niet eens	NA>[KKX
niet in	ZRFW;LM
niet meer	Ba77dBL
niet nodig	:TNGPKZ
niet of	aLMODOM
niet op	aU4MOGP
niet te	.97XbBd
niet thui	A>@A>Fg
niet vanzelf	AgAMCK@
niet verlengd	@g5K]K5
niet voor	AaICZK5
niet vóór	Z<^4F;H
nieuw	)f:LPUW
nieuwe	KD^EI:V
nieuwjaarsborrel	P<H@D;a
nieuwsbrief	<RTLJHW
night	EX?AOaG
night .	La@?JQO
night before	G?HB@Eg
night from	E@GF>aT
night in	;QKHA^Y
night of	g1E8BX?
night ⏎	LUUOV6G
niks	:O_Ma>7
niks dan	F[TCRA2
niks voor	=:T[ZM?
nil	":AP~6@
nil .	19H;fIT
nil ⏎	6NHVq:-
nimmt	[6_BD=R
nine	DWIIC@^
nine month	@QV[@IH
ninety	^B^<EFD
ninety days	XO^FJI;
ninguna	DIK]<JZ
ninguna de	E=fMLOI
ningún	6i,Q]GP
niveau	CDQMFKa
niño	8CJ=bZQ
nl	DKCT[S>
no .	Fa@UN:V
no :	KEGNL?^
no abona	PD;:gD@
no action	/@?[eCT
no card	^_2E6V1
no cash	_aI<5R6
no change	FbF=?QB
no charge	C;HY(Ye
no claim	aB;A;Ga
no desea	E;^KZK?
no earlier	=cIJHGE
no exception	i@F?<F=
no exit	HY>N]F9
no extension	?NOG=R_
no fee	O7F=R?c
no form	<3j[9GM
no further	SR>Pd=.
no gap	PR]MJE<
no good	3ECCJ?h
no hace	>1Ha^GO
no hacerlo	XCUK;MW
no hard	9=mFUF6
no hay	JZM>[HG
no hurry	cAIZBH:
no interest	TWJ@=[?
no join	9=?GDk:
no la	F]RV9I=
no later	c4mW'?:
no le	AHHGfH?
no lo	D[a_4F/
no longer	:bDNh13
no me	bSQD=E;
no money	]7P[/;Z
no more	Na97a=+
no need	0LAaO?]
no new	8DNh<DL
no nos	QMd<?F7
no obligation	64H=:bX
no paga	cD?F>GX
no payment	EB@9]OX
no podremo	AJC;<?d
no podrá	gDDJ>ND
no problem	98T?Y]O
no puede	R0ES@Ea
no quier	;DaKI]H
no recibimo	SBPD8G]
no refund	L^O5V8J
no reply	K=cYLIC
no responda	8PaZFH@
no school	><JI?Ai
no se	Kc5Sa?C
no si	W5]DVG:
no signature	S]MGVI8
no te	;EW;TOV
no tien	@6W[ODT
no tiene	O.1dODZ
no ⏎	JZK^X:1
nobody	>R=O]WD
nobody will	9a@YYB9
noch	d^E:GBE
noch bis	4a@,aNO
noch ein	@]HLCMV
noch nicht	g?UD=G9
noch offen	nBF<AL@
noch zu	lIIABLI
noch ¤	C<E_YCA
nodig .	M]NFMJ=
nog	mVE2W=9
nog dagen	XF<K]NG
nog een	7YREZJV
nog even	:_QHWE;
nog niet	y69>0G3
nog open	oAMA9B>
nog te	_=O@QHS
nog tot	M)ZDRFZ
nog zes	V_6K@IT
nog ¤	eC=BMF>
nog één	b?<MYNK
noi	H:XFQI]
noi !	V>HHWFE
noi .	Y;BIUMY
noir	?P[VSE@
noleggi	YPYE@MC
noleggio	LLV?L=W
nom	UfNA7M9
nom ⏎	S^QMKL?
nombre	aUM8+CT
nombre de	XZGG:KR
nomination	COAGDHe
nominee	>aIBDMQ
non c'è	>;eFSJ<
non ci	=;WVKVU
non desidera	Y9NKXNC
non deve	+4S][H]
non devi	=5A]]Y?
non ha	S]=D<KX
non la	EQdH9E@
non le	Q^KK@LE
non lo	XGXHRH<
non oltre	h?RN@D8
non paga	MAED:[]
non payment	ZN9H=M_
non può	aIKI<MP
non refundable	Y:XFVJK
non risulta	hFGH:MH
non sarà	L?=UWDX
non si	Jn2<VEP
non ti	>TKKA_C
non viene	MCfMIMC
non è	pL0M8EU
none	AIP;XIa
none of	[VVHCL9
none ⏎	:QR>VXQ
nonna	2iH?:CJ
nonostante	bLHLCOL
noon	JLW#/W]
noon .	7aK@9[R
noon on	IOa1IaE
noon ⏎	]>J?<QT
noor	ZSQ6AQN
noord	APL[J9O
noord ⏎	DVNaSC:
nor	]@;;aFF
nord	LYMX?@D
nordlicht	Ea9X@AQ
noreen	[Z7S72K
noreen mulhearne	aaJ@<F8
noreen ⏎	UP=]=:G
normal	;2KHROl
normally	D7Gd7];
norman	PAE@X>V
norte ⏎	G>S;VGa
north	AHLAZ;]
north ⏎	OK@IYFT
northbound	aJNIELS
northern	a<AU-;T
northgate	>EXIEWP
northmoor	^HNDV9I
nos	F>TNQC^
nos ha	[:6d3G9
nostra	JLBV5Jb
nostri	Y?^JDMH
nostro	ZTE<OJO
not	XRJ?K_A
not .	]:JGBNW
not a	.NFOXMc
not an	BOMKAaD
not attend	R>KBUEW
not be	>]92UZR
not been	nTG<4C:
not cover	[XWW2CG
not drive	W8HD@Lh
not even	<aRKKJA
not extend	Uc=OKN:
not for	6Wq;)E#
not had	bYDE@I:
not have	57Ta1Ff
not in	k>GWC=3
not includ	W]TKDL:
not later	XW<C5VN
not less	I<lNHM9
not make	:;KXSJa
not need	:]3Sa>G
not on	LW>DBSU
not paid	y7:L*8+
not pay	5F?DtD@
not reach	i>HT=L?
not receiv	eKJKBKH
not renew	4|)JU@%
not requir	X<JHaH=
not return	kGLEJB3
not send	B@IBfIV
not take	:FIYYMV
not taken	=gGPCF9
not the	ZTJa5A1
not to	MMOAaV-
not transferable	GdKI@?=
not valid	6GCC>fM
not want	S>eNFM=
not wish	S=dNIN=
not you	8LMdSDC
nota	MABiB8L
nota di	3FIiLJH
notaire	]?<Q:PN
notaire ⏎	VAAR=SQ
notarial	W>M@ZAM
notary	5NIWAW[
notdienst	EYTYCL9
note	B^aKD,R
note .	]8X97Gb
note :	K@WJDXZ
note that	LZZJNJ;
note ⏎	BW?bHAJ
noth	"CHC~Cb
noth .	%NT=bUU
noth and	DZXCP?D
noth else	7RXFbG5
noth for	,.@;n^S
noth further	F9I=dKT
noth has	RaT^3A8
noth is	(@UHaEa
noth left	<9LBKJi
noth more	9O?PeL=
noth owing	3EM?]IY
noth to	"3MLkAi
noth will	7a6DaDL
noth you	@6X^BHZ
notic	@hIGPMG
notic that	?]JNWK:
notice	S7a?L>a
notice .	D@M@NAi
notice :	7BS=YcT
notice about	PaSE?I<
notice at	M@XNINX
notice before	a4PK?H^
notice by	<5mLFB<
notice date	P@IDTJY
notice for	i09AHJb
notice from	CJVH?[O
notice in	^0N@cHC
notice is	N6a?NGW
notice no	L@ZBZHK
notice of	[4TS8<a
notice on	4[]GVE<
notice period	HTVMJM=
notice that	WcJ<6DB
notice to	M;HGY7e
notice you	=Y6AcDG
notice ⏎	eBKU,1X
notifi	H]aH@L1
notifica	[UCH@LR
notificación	ORXLCK@
notification	^SAIB[=
notificato	i>PE:F?
notre	S^8*h=2
notte	]DNE=JW
nous	VMSNL5Q
nous .	AHFGcBP
nous accuson	CCPEcM?
nous au	D7jHCKN
nous avant	9;]E?=a
nous avon	AQ<RQCZ
nous est	9TNBdJ>
nous faire	lIGF7KD
nous l'écrire	?=kLHNF
nous le	HeGY9S6
nous ne	IgOC:F;
nous parvenir	P7eG?S:
nous régler	aNFMIMK
nous somm	L9THa=U
nous vous	[VFW@:K
nouveau	1NGHV<e
nouvel	V>OJCLa
nouvell	3QfIRE:
nouvell de	:IkLCG9
nouvelle	7QYU;YN
nov	d9%INEU
nov .	Q>8WKPS
nov :	aHL7QA<
nov and	^N=MQG4
nov to	T;JG>aI
nov ¤	m8F:S4'
nov ⏎	BM8IORZ
novanta	@EZKFNZ
novanta giorni	@EZKFNZ
novedad	3YaLFKB
november	cI4aHG=
november .	>U/]WY<
november :	Q4GaN?Q
november and	S6H^K4W
november at	=9EHHWe
november en	bB=HXMA
november so	IBLaAFG
november to	EULaBD@
november und	f?7D;L[
november ¤	l?G3?W>
november ⏎	NaO>L0O
novembre	a/@Qa>E
novembre :	LHS>aIC
novembre au	aKVH@KH
novembre e	VC=FXLV
novembre et	MEF=NHb
novembre ¤	R?QRT>?
novembre ⏎	c@WRAG?
noventa	P=]LEMS
noventa días	OCaNJOA
noviembre	j*6Da>K
noviembre .	Z>E>>F_
noviembre de	c@HCIIS
noviembre y	_F7E]L?
novità	KAcNFNG
now	JN=1[aK
now %	7aXA@BR
now .	[Z0CJDE
now :	6TA=jH>
now and	?QIKH^R
now clos	8CW=iG=
now due	gEL:BHN
now have	J@K:YR]
now runs	FPBL8K]
now ¤	>[;1IbB
now ⏎	a@X=AHT
nowak	KMI7aDQ
noé	XaRA;E7
noël	@MRaVFI
nr	HkJXC=6
nr .	FjKWE=9
nr :	PaNUBL9
ns	9[U^OG;
ns .	@FUaUNH
nsw	TVNDQI<
nsw ⏎	KZQGUJ=
nu	OQX5J4T
nu ¤	IMFECGa
nudge	YVED@FN
nuestra	RGOTVF3
nuestra consideración	SUIZ=M@
nuestro	WLU9.B]
nuestro :	SQOJ=NW
nueva	RRX6BKL
nuevo	I@YFZPN
nuit	F5[NAFb
nulla	#Z8RrTS
nulla .	:ZDZQGT
number	AR:B*^s
number .	CDWE1fR
number :	-XA34@y
number and	I[@;9YN
number by	aV@HD>D
number of	TbHY7C2
number on	[CAb6W-
number to	;XU<@Aa
number ⏎	^JHF1>d
numero	RKR6S;Q
numero del	@OTHELT
numero verde	H:U@PF[
nummer	FeA7H=T
nummer ⏎	@VHHWHY
numéro	GOX;HAX
nun	^@B<aB5
nuova	0l=SZC/
nuove	L7eHMI:
nuovi	97ZGaKV
nur	3SK.8w@
nur bis	7ML?4bH
nur für	D>:T]a>
nur noch	9hFA?V;
nur zum	_AXM@N?
nuria	g]F8E<.
nurs	hlE@)?*
nurs ⏎	YaJK=K=
nurse	3QLK@Bb
nursery	Da:0a5K
nursery ⏎	<O>7Z<a
nuts	^DJ<:[L
nutzungsrecht	;WF>YJM
nutzungsrecht an	>QJCZKP
nv	L@YCZIA
nv ⏎	?GRDcJE
nwosu	aHC9QLU
nwosu ⏎	UJD:TA[
nº	=dN7RAP
nº ⏎	GYR@YF>
nächste	8YaM51Q
nächste abbuchung	BCgLFLE
nächste hu	U[=<:GK
nächste wartung	;fR@=G8
nächsten	0NhCOGR
nächster	aCXHELB
nämlich	eb8B<K6
né	[ZG:1>W
né le	^VF=7EU
née	TOHCJ=[
née le	SPJDC=^
nómina	8AC__GA
nötig	;_6[9IV
nötig .	;_6[9IV
número	AZH93cL
número de	[IQH<Ma
o	kQR;1L@
o .	_D8HL@Z
o b	C8KIGLh
o con	fT?H=JF
o en	i[@>8K6
o pec	G>iMFME
o por	jTPE0I6
o v	hF@JDHH
oak	o4T>"Eh
ob	R4[B>EX
oben	?CREaLU
ober	PTYU:J;
oberwiesach	FG>IUMb
objection	dXJFDK:
objekt	T;=<ZHO
objekt :	LCBCbK<
oblig	_R9<BCS
obligation	9KF9JaR
obligation .	7;G@RS^
obligation to	D>PHHf;
obligatoire	IYRJXJ6
obra	LT7UL3a
occorre	;STXYK>
occupanti	]HJV;JF
occupanti ⏎	]HJV;JF
ocho	O>XFCG^
ochoa	a]?I6:J
ochoa :	hFNB=H:
oct	CVAIb:F
oct ⏎	_SFTRG)
october	JOING'b
october .	DCTWK1]
october and	_DFE:<^
october to	M[FM[;C
october ⏎	;a:?-<X
octobre	l;KX4KE
octobre .	WBVKMX=
oder	vX_."9"
odile	VNB=YAJ
oduya	<XPYEBV
oduya ⏎	5fWaGH6
of %	RRXN*PK
of .	ULPUH8I
of :	_cF:SB,
of a	SW]J:LC
of account	O>S>aLK
of addres	H_IM[M9
of america	L_NNML>
of an	I;VMLM^
of any	E<YC7Ga
of assessment	W6FXNHQ
of august	SIH[:JU
of birth	>WJA=Ja
of busines	bKAR;A?
of cancellation	YKA@aL7
of charge	8GUZP3a
of commencement	QMLK[O@
of completion	]MMM:IW
of contract	EbINKI@
of course	aLHL9IK
of court	@FLbAMN
of cover	/u><BG1
of date	1wFISB"
of days	W=aLROA
of dec	>ENiHC:
of december	R19PRHa
of deposit	5DKXGYa
of each	KW=<b?D
of employment	E7K>GKj
of eur	b=H;B[4
of expiry	;yGIEG"
of february	V?UaEHK
of grace	dGJF?MG
of india	B?ISSK^
of insurance	KjEB?G2
of interest	1^[6=E]
of issue	9[P<JG_
of it	^U]J%6E
of its	OO^L?JJ
of january	ELO9[7^
of job	?RJHC^L
of land	F9Ka>Cb
of mail	@b[CBFA
of march	._0WZVD
of may	5M7aU<[
of month	;6[b^H=
of motor	?NH@UH^
of mr	R[Y@D>F
of my	W<G=CEd
of november	BTDaV9E
of one	S=VB6g6
of op	Z[IFBJ?
of our	;@TWC[Y
of payment	DIOVe;?
of port	MAHPaFJ
of premium	U]IB@LC
of r	a;:RbM"
of registration	=SJI:Ha
of rent	6=<BMJj
of revenue	FTKY]J1
of rs	d5<Ta/.
of s	[TOX7?@
of secondary	T7F?><a
of service	T9QGPHV
of shar	_>GW;B<
of six	ONQIC]:
of social	=OMe>I9
of st	f<I9O=D
of stay	JjKLKB5
of ten	B8VG]_?
of term	<[aFHC=
of that	_QTRUH)
of them	aGY8KLJ
of these	?cNVO@1
of this	JMG%EZb
of twelve	?Q_aGD<
of u	H:kLFM:
of up	ION;LOa
of us	P'lbC2F
of use	;JQECBa
of via	a8ZFCX=
of which	YUS<HGJ
of work	OFI:U=X
of year	=VF=YFX
of you	ZG_G0:Y
of your	D=SOhIM
of ¤	n3E:Kf>
of ⏎	XR>:>QY
off	@=Q,T{>
off %	bJVOBKI
off a	8O@7Bk7
off and	Kf6GO<H
off any	H=aHF[@
off auto	Y*eDa:1
off by	ZEL@XC>
off for	WA?K4Y_
off in	@PhH9>I
off on	PBA2S_R
off peak	>QdDQ>3
off so	La?_5F<
off the	KPR7]T:
off to	RM=<b6G
off until	WNQLI_8
off your	S.U,TgK
off ¤	<WCa?Z=
off ⏎	6R99WeA
offen	o:;BJ8M
offen .	[EEPJ=P
offen :	jHDK>NK
offen sind	fJ>HCLC
offen ⏎	fHJDHL=
offence .	NhGJDCD
offene	VCEJ@M[
offener	aWLHBJ=
offener betrag	cLBJEKK
offer	F>*I=tH
offer .	=HIZEa8
offer of	J7JSDCe
offer to	mM84I,N
offer you	U^C<>9S
offert	-TFMUe1
offerta	L==TFa@
offerte	(J<3LtF
office	MGQ]Q-T
office .	QnD?<=C
office by	WJa6S3G
office clos	a<RAPEM
office is	a@RSCAC
office of	TLFZM>J
office on	8:Ia_DJ
office or	lFMG<KD
office ⏎	WF8PHEX
officer	@4L?Ej[
official	8MG?aWR
offline	[]8KUK>
offre	=HD;Th;
oficina	Dc;O6Ba
oficina de	OYGD8JV
oficina o	Z[FFFK<
often	OAaCZG>
og	R85[HGa
og link	M?9QRJ_
oggetto	=YPNVPE
oggetto :	BZQPTP9
ogni	DdCKY=I
ogni anno	OL?LZNa
ogunleye	<IIZDUQ
oh	HOY<C8a
oh ⏎	N;SJWKa
ohne	beJ<*I=
ohne abzug	vEM87?C
ohne kündigung	J/lG=J:
ohne unterschrift	Q?XJNMW
ohne weitere	mF@J9LI
oil	=5CPbOO
ok	R8C]TDE
okafor	HQJ.N9e
okafor ⏎	EQI;VAX
okonjo	7^AJ]B9
okonjo ⏎	=dGMME;
okoro	?_HE;AP
oktober	LG:_ZH=
ola	PHGB<Gc
old	:T>VJH[
old .	FO_KJV:
old card	P/GG>Gq
old one	7@HaS8_
oldershaw	aIMKIOF
oldershaw ⏎	aIMKIOF
olive	P@?aX=E
oliver	8=JY8Eh
olmedo	f@FP5FR
olmo	IN8UI8d
olmo ⏎	T:BYB=Y
oltre	j:WLED/
oltre il	]AYPHE9
oluwaseun	T5>=XL^
om	I<a;MA^
om de	P=P@bI5
om te	PNSIXJ>
om u	_;QU9HI
om uur	PVGO/6[
oma	56>a<Ad
omaggio	JBQXWI?
omar	[Y9VCEG
ombudsman	Y7Q^PG7
ombudsman .	aBPNHOJ
omschrijv	7PUPcLE
on	JU?SVKS
on .	@NGQe?H
on :	7LMQ_JT
on ?	ZKWMEK?
on account	k@FG3AX
on after	Q_M@S?7
on all	9;KO?j?
on an	P]WLIL:
on and	L=KSB5e
on any	DXJBDa@
on anyth	P6DX<XV
on apr	9UL^OJK
on april	.RIeJMN
on as	^83UaFI
on august	.a<WUDV
on by	H6CHUA_
on dec	CI8Na"U
on december	U/FaX'Q
on est	Y=ITBFP
on feb	MW>4IST
on february	MdI=J<S
on file	>YcA-BW
on for	D;x@X5"
on friday	@Ra]V=.
on from	N9BGH[c
on hold	66C95de
on it	Ea72QPL
on its	%M^jV/"
on jan	SRA]QL(
on january	AS-SaDW
on july	P5O]I<Y
on june	S]Y<2SD
on last	aEYFDME
on late	VJLO9JW
on loan	4VR96Ge
on mar	ZIS7Q:Q
on march	C[XDQ?G
on may	"WYBaDT
on me	Z=LGOCP
on monday	S7YAX=T
on my	aaBH=CF
on nd	CbRKJM@
on ne	LXHC;E^
on new	XaAHIT8
on nov	LK8[IFU
on november	aMA]@E>
on october	XFKO>7_
on or	O<Rn3?L
on our	UOC*ZQJ
on repart	H2nMJMB
on sale	[RI44c6
on sat	G2Td63S
on saturday	8=fe)RL
on sept	PP8DXFU
on september	RU^=1;U
on st	QK^YX<(
on sunday	b6N<5I[
on th	7a^]UE@
on that	LZYW@C7
on the	eLDAQ:R
on this	7k59W;(
on thur	N@M8NGc
on thursday	P:ZVM1X
on to	@dHZU=4
on top	a=R]:M:
on tuesday	QCNa?6V
on until	FJXDcJ6
on us	(-DGTy0
on vous	EVPa1RI
on with	^9<D7Ff
on work	?RE@[BU
on your	Vh1]HA*
on ¤	Q?]DXHB
on ⏎	W+JXA6f
once	XahHJ?,
once .	7QPgNE:
once ?	gFIHHOD
once a	QS><WEQ
once it	caIG>E8
once the	OZ]D+[E
onder	c7a>JE9
onder vermeld	gHJ@@GG
onderhoud	SFV?:Aa
onderlinge	GTVG>JZ
one	_OS3Ea:
one :	JX@ECD[
one ?	FC4A9Ee
one and	EdG=D]5
one by	UCNZ?EQ
one come	IWS?:B[
one day	VPRH>aB
one free	HOKJ]P<
one from	>_UCRDC
one go	eELAQH<
one half	VVSKIS<
one in	YfQF?D0
one is	OVA]9<E
one month	X9JJGK]
one month's	NM]HUI?
one of	XYEY5^2
one on	B8G<g;W
one week	W@MKINa
one year	:PfLSW"
one ⏎	Z5D;KaH
one's	V:Y6Z;U
oneri	JHELaKL
ones	Ak6+YME
online	VYLD?OK
online .	Zd=R.IJ
online at	MfKIHL@
online by	]0R::ZQ
online from	NCJaGU;
online or	UiE>4DE
only	8T?.;xO
only .	=9U*Bh_
only if	WLG@W=P
only need	3FH>AgZ
only the	Q;ICZI[
only until	@^DHFVH
only ¤	5DJ:Cr2
only ⏎	8N;9XTX
ons .	LQUC?FY
ons binnen	R?QX=[B
ons dan	M]MUBJ>
ons een	A9XI_KB
ons kantoor	aCIK>MU
ons niet	JCVYMK@
ont	6IWW9S_
ont été	DBOa9L_
ontario	U_KS?E8
ontvangen	<S5QhE=
ontvangen .	RS6G]KH
ontvangen op	5AABnLG
ontvangen ⏎	XNAY@:>
ontvangt	G8W_QI<
onze monteur	@>VKCK]
onze reken	lDB7DD@
ook	__IOBA6
ook .	P_CG:DR
ook als	<[dH>J9
ook niet	S_2G^J>
ook voor	SW7GMLV
oost	QVSV0;O
oost ⏎	WQIY2>;
op	@HGeI7a
op .	MTQTLQ?
op :	8H?OJa_
op ?	DaG[HK;
op april	LEaMDDQ
op de	TQLHa8E
op december	=E;Dm<[
op donderdag	U8JE>Gb
op een	7>Oa?YR
op en	Z[DG@IO
op februari	UXRT=2<
op het	aHLCGEQ
op januari	RQAIU/T
op je	A>Ve=HA
op juli	@4^aAIU
op juni	FJLI@Ka
op maandag	R>TGCZJ
op maart	2_LRI;X
op met	U]AKVN@
op onze	eK>5MUE
op proef	A[QJHI=
op te	PMaA<K:
op tijd	Kb4@aE@
op uw	+BTqE?+
op voorhand	??gKGMA
op vrijdag	YZOF=G?
op woensdag	ORR?>EY
op zaterdag	=HRV9ZR
op zondag	:DWMVNW
op ⏎	XCQKH1R
opdracht	Z@WDLJE
open	aHV00ZT
open .	mHX?A=/
open :	PB9LUG^
open again	PSTB8<a
open balance	CND;<;k
open day	WV_AE:D
open for	dU?H=DK
open on	MFW<OXM
open the	Uf;D<U-
open to	SMJMJ]@
open ¤	jBJABBA
open ⏎	aJ[@9KG
openstaand	'FI?qHa
openstaand ¤	7LMEjKK
operation	VXO@:AT
opgehaald	P?SDBI_
opgemaakt	6?RV_VA
opgezegd	S0RFbA1
ophalen	3XIEQFY
ophalen .	@cGMJOC
opnieuw	XGh?9H2
oponerse a	DJaOMPN
opposer	R8kNFM:
oppure	kX7K;LF
opt	H4QL1aX
opt out	I5Q:3aY
optical	@OCa<Ha
optician	8RO7aMO
optik	8@UNeA=
option	WEKVPX?
optional	?BIBY]N
opvang	VBA>XCG
opzeg	;S]LSMB
opzegg	?@Y=eEA
opzeggen	WHf>B@%
opzeggen kan	]%dDCE6
opzegt	E5NBKD_
opzegt .	C9ECQEd
opzegtermijn	QYXJ>>/
opzegtermijn .	XWLIII8
opzegtermijn van	XBaKFL@
opération	SHKI9La
or	sZK>"SO
or a	QUNSY9D
or about	<8Fa>Bb
or after	.ASO:Yg
or ask	eJHEELB
or at	W]D:MS1
or bank	_JNX>MA
or before	hFRj"1(
or by	U1Ta3=P
or call	N_YE>@B
or cancel	Z]:JTJ8
or card	[4@A7UW
or cheque	cCMHGFE
or in	RaTH>C<
or it	T.W/1^]
or january	;>GBFQg
or just	D<Q?eFO
or km	7?BFSAe
or leave	C<TF:La
or more	:FaGFaE
or no	aFT?CAN
or not	JTG?DE]
or on	VXJG=>P
or online	Qh@KAN7
or pay	iKJLCIA
or quit	PU7KHKa
or ring	YGV<?ZJ
or send	]9FDDJa
or the	_H<H=[I
or through	fGTD=GB
or transfer	vCF889=
or we	eSF@;;S
or write	IAcLILM
or you	NZJKZL5
or you'll	=jUD<?7
or your	fYW1%a&
or ¤	W9AWEa3
or ⏎	b@HOBJI
ora	=ERGJ^W
orario	B/]<4>f
orchard	N<>-UYT
orden	D[?NTHF
order	B-=_]g8
order .	D?K=Ka]
order :	IW[TJ6H
order a	NgD=;S7
order by	2W>3?n=
order date	WBG9b<C
order for	EIJ?c=A
order from	=>JaD[A
order of	<EJXWJL
order on	a=J;>@^
order or	gHMM>KF
order plac	9BAf4^6
order that	^?I89E[
order to	>BJZd>7
order total	UDM9O<Y
order ¤	TJM9RVC
order ⏎	X/@aW16
ordinaria	M?KO^GL
ordinary	M/Gf3TS
ordine	=5Pi3@K
ordnungsamt	LPD7]=Q
ore	IO9L8)j
ore .	PVVKBL>
ore :	FSIN7B]
ore del	?dCF=JW
ore ⏎	FQ,B--j
original	=RFDa;U
original ⏎	MLQG]J8
orla	JPU]5JQ
oro	L@MF_IC
ortega	;QAH_HX
orthodontic	Z=J=YF9
orthodontic ⏎	]=J=UF:
orthopedic	]FQX>L=
os	;5db<L@
osei	CO6XF<^
osei ⏎	FO9YJDT
ostheim	R;DWG;:
ostheim ⏎	R;DWG;:
other	oQQB5DB
other .	aVGG@GF
other half	f?KOAF@
other ¤	k3DJJ2I
otherwise	n>y)%8.
otherwise .	]7iA;B7
otherwise the	]?S=<TP
otherwise we'll	VaOA?>:
otra	CMXPM?T
otro	=:|A=JG
otro año	G5mH?K>
otro mese	S@]KBLF
otro seis	?LbMHG@
otter	X>FZNAS
ottilie	P>H]CFQ
ottobre	N3MOaHK
ou	~PX0"E@
ou en	oCC=6G?
ou par	]SM:5DT
ou virement	pFAG3JI
oud	=?GBJTg
oud papier	<>AEVX^
oude	QLEA9]Z
ouder	[:O;N=R
ouder van	^BTH=KN
ouder ⏎	_9YC:BM
oui	T[EIOX:
our	EL:LA{C
our account	y;C(RA0
our agent	=JG:Ch?
our bank	_BG>Ga<
our best	ELP_NH?
our client	jK?4PC@
our fees	9BBYMId
our first	?P]NG[;
our letter	SDGH_L@
our office	H[SZOH9
our standard	KeGEEA@
our team	X5Ga7BW
our term	a1_?1:a
our van	BCHZFa<
our warehouse	9AJl6=B
our website	V=DFTHZ
our year	9EZO_I7
our ¤	X7ID=c?
ours	NXLDRZ9
out	?JIP_KQ
out :	K9@U:Ke
out ?	_>aL>CQ
out and	YSCJ7Z6
out at	H5N^T8S
out by	9aGRR3O
out for	QRE_NB2
out in	8AMBMWe
out of	2KG:v5X
out or	=WaMFV?
out the	C1V9_Ic
out to	YSMP<HJ
out with	[_CKCH@
out your	N=KVHCU
out ¤	OBNA9aU
out ⏎	U6@;S?]
outback	JYUG=IW
outpatient	>=HKXLf
outside	c);0D_Q
outside the	U@FHIXS
outstand	P%BbZS"
outstand .	YFJF[L<
outstand :	8HN^VKE
outstand ¤	YHN<UEB
ouvert	=JSTHg1
ouvert le	=DE@Ej6
ouvrabl	O;YKVLG
oven	<aaU<KB
over .	@q;VFG3
over :	9RKf@IA
over and	H8BIGUc
over christma	a@U=<DX
over de	D;XYQHQ
over for	34a^bA0
over on	DfL6S@<
over s	?>KSA_P
over so	>ZHFFJU
over te	aDEAIJU
over the	U>_>J<U
over to	aFZ=L?K
over vóór	PDAa?FF
over ¤	C4D4_i3
over ⏎	<LMCDTZ
overdraft	YNXP2BP
overdue	aGT4Q:I
overeenkomst wordt	AaLODOJ
overleaf	gCXI6EL
overmaken	~75.141
overmaken ?	o@??@BD
overnight	RAW??@_
overpaid	:9Bb[A8
overtime	K@GZ@FS
owe	c8?WPE>
owe by	bNNDCMF
owe noth	A?JBaKR
owe you	&CIx+@L
owe ¤	u@E%O@,
owed	P-MOYDS
owed .	8KMEgHB
owed ¤	^JKF7JW
owen	JEHB7Ki
owing	N8D3l;?
owing .	8TL@iG9
owing ¤	ZEH<VE8
own	AgR<?TJ
owner	YPC@b8B
owner :	;eNV*CQ
owner name	GaLFWN<
owner of	GJL;aDO
owner ⏎	^:O9TCV
oyelaran	SW=PSBB
oyelaran ⏎	OX>QTE@
où	VFUGEW@
p	C^NF@FY
p .	CTAEQDa
p a	MeQCQJ.
p m	PC]9B4_
p o	X2@TEGa
p s	THaO=G7
p ⏎	DRPO@OY
pa	I9>7gB[
pa ⏎	8KLDbDX
paar	GNJD@]L
pacht	i<><P@<
paciente	a4@1QAR
paciente :	a9C6MBT
pack	VUG>MPG
package	=]S4^a0
paco	Q6R]4AQ
pads	D=G?c?R
pads ¤	BCN;aE[
paga	G50SaV[
paga a	Z@HG:K_
paga la	=?U@XKa
pagabile	p5H?6@:
pagabile fino	m9>A;B<
pagada	>WH?dC;
pagado	DC5Zb:@
pagado en	4VKMdG@
pagamenti	JcEBHI=
pagamento	YE@XT;5
pagamento :	jUAI9MG
pagamento a	gFDI>FG
pagamento ⏎	M7<;cDD
pagan	bMMKCMA
pagando	aDCGGUC
pagano	S;YIUJG
pagar	s?21L7@
pagar ante	gGJBHF=
pagar en	hJGH>LI
pagar ¤	S:M<Z??
pagare	f,P,K:Q
pagare .	hDKCLH:
pagare entro	l?V:AE9
pagare in	jHKK6KM
pagarlo	gP:K?KA
pagata	G-12jDW
pagata .	NDA>^MB
pagate	bIRL?NN
pagato	?KAN]JL
pagato il	8ITAiKB
pagato in	9TRT]B9
page	IFC+G9p
page .	^PJ>NIJ
page of	QVHB>La
page ⏎	WPJF<KW
paghi	qW<@1@8
pago	]5JUT;8
pago :	U5MYFFP
pago de	_G@EVLF
pago domiciliación	;D^J]JG
pago ene	aNKLFON
pago ⏎	RV@;ZF?
pagopa	nN=<6F8
pague	d811XM1
pague en	RDGFWV?
pagó	aGJJKKB
paid	P9AZs-B
paid .	W:NLH=Y
paid :	_GLGUJ:
paid ?	aMNNDPL
paid at	q8I9FB6
paid by	R=9GhD8
paid cash	CIOFbNK
paid december	gHJN9I<
paid for	WP=?U3S
paid in	ID:TRHT
paid into	@CIi>L>
paid it	YYJLOK9
paid january	0dIYcD.
paid no	gHJFCME
paid on	E#Jd]8G
paid online	aJM[6K:
paid out	K?Xa<I?
paid plan	XBbE5JG
paid r	g:J7OF6
paid thank	eMOC8NR
paid the	W9HEbG8
paid to	O@L_TB9
paid too	<LNa9LS
paid up	4aPGW0I
paid with	%6TVs?.
paid within	ODUP9DZ
paid you	S;BaG>G
paid ¤	[;=LH1_
paid ⏎	GK>UO,Y
paie	9FIl8H:
paiement	Z8FZCa&
paiement :	h@JS6F;
paiement par	cCZG8LG
paiement ⏎	E:U_P==
pain	@IQCDGd
paint	13IOJea
pair	3VDUPUP
pair of	D[LDQW<
pakbon	@:Fj6>8
paket	6<WP>g8
pakket	JNSJ=YS
palermo	L=aJDKV
palestra	X2I<P@_
pan	NIXC@>[
panadería	TGTSTJ=
panda	LQ69eA9
panel	LkOR=Q)
panier	I:aEESR
panne	NGYV=ES
paolo	QI?]7EA
papadaki	?TI;_AR
papel	]7RA<:T
paper	LJO"Q?g
paper .	MMZI9DW
paperwork	BFcKLMT
papier	14R@UXd
par	7SaPaIG
par .	>P=_]F<
par carte	c<M@SG>
par chèque	YW:8UE@
par courrier	>LM[SCS
par la	ELYEX4W
par le	AaPA:BK
par lettre	O5jNOM>
par mois	0YZKIRA
par périod	Q>^NGMJ
par téléphone	a<eNA@B
par virement	S5:cK==
par votre	bTFAEKF
par écrit	N:aDSJK
para	VSZ0FZ5
para el	cJBAOP?
para la	.UX:TXP
para no	g>PK=NI
para pagar	hJLKBEF
para que	VH[H0KV
para ti	BcGNEKB
parade	PCG;A<f
parado	WAFE@I^
paragraph	FIPaEI=
paramaribo	e<@JDGU
parc	I?VDPRW
parce	O<XETU>
parcel	@*TDUXa
parcel ⏎	WJFVSD2
parcela	gPW=3BD
parcela :	fGNA7EO
parcella	l4GAEAB
parcella n	f6HDKHF
parcheggio	aM@ILG@
parent	b8@DZ)S
parent :	a9BFYHI
parent and	cKNMJNA
parent de	J>SBcF4
parent even	P9HEE?c
parent of	W8X<XFO
parent ⏎	Y5P>[9P
pargeter	L_UMFE<
pari	OWPX@K?
parish	XMTK'LR
parish council	:USHJLa
parish hall	UQOFF]>
parish of	eXCN9?5
park	>]M1iMA
park appeal	BMOKaNE
park charge	a=F7^<;
park in	aDKKH[=
park office	QHUAXL;
park on	X5CG?=i
park permit	B^<DWCP
park servic	<KHQPKa
park ⏎	R]L9_83
parkeervergunn	FaQG?H?
parkeren	<eT8JD<
parle	S@IWWK>
parque	><F@AbT
parrocchia	O7GDaEV
parroquia	>VK><Ba
part	ZDRT==X
part .	@[UKa<=
part and	aZCEB>M
part of	Y6PX><S
part time	=QJe@G;
part until	QbKL>G:
part ¤	kEK;EID
part ⏎	IKNHJ>c
parte	=UWPZ>C
partenza	D4VFK?[
partie	TIUZQC6
partir du	@SCXBVV
partire	BaGMJNH
partire dal	BaGMJNH
partner	Q>NUB<[
partner ⏎	]B@=?BZ
party	gN_0=4A
party give	HAhONN7
parvenir	k2a=0O3
parvenir pour	_@MGCUE
parvenu	BCDGfMC
parvenue	:WXJYLE
parviendra	N>BWSLX
parzelle	Wf>5G;4
pas	SLN=OCa
pas .	ITFN1Bd
pas besoin	ZNTV@I:
pas de	Y[I8NP>
pas encore	eAOE?JC
pas le	_:VKHI@
pas les	gU=E@C@
pas op	<9aJYLP
pas payer	/CGGlLY
pas reconduit	Dp4LCM;
pas votre	8]WIRK@
pas vous	KYaHGJ?
pas à	B:KD[Ha
pas ⏎	UdBD>C7
pasa	Z9_:NEK
pasa de	B@aE[MJ
pasada	W>aJ@KF
pasar	jPDG:MC
pasaremo	)gL<aF2
pasará	VIJK=N[
pascal	Z=TG^I>
pase	[aCD<E:
pasje	MO;L[LQ
paso	N2RY?@a
paspoort	RaGLFGE
pasquali	[SLF@FF
pass	1pLIMP:
pass .	UE^[5E8
pass is	7UV@0UU
pass on	LaIV@A9
pass to	][A8PU0
pass ⏎	>o<@86B
passa	fQ7X(Q2
passage	SCC@OQZ
passano	B>WKEYQ
passe	CaK6S5O
passen	T?]J@MT
passenger	B::a5.q
passenger :	W5ICF>a
passeport	CcFJEHL
passer	c@IANQ9
passera	C:VLFLY
passez	[ZMJ@G9
passi	YTQCKC:
passport	Kb=F>2R
passport office	ABKE=Jg
passport ⏎	@bJJSJ0
passt	<L]KGJV
passé cette	XYVA2CC
passé le	O]>DHGW
past	RtDO";B
past due	pOB:/DE
pasti	m;JD8G9
pat	</a?QR^
patente	Xj4<1BB
path	NAS>4=e
patience	:RSB=cU
patient	SG:9X;]
patient :	F^?7L<Z
patient balance	lHNE:N6
patient name	?GOM;Og
patient ⏎	?MPX;C^
patio	P5S@9Wa
patiënt	W:@D[C;
patiënt :	V;AHYH<
patrol	=ZIDC:]
patron	MIWBaA-
patron :	IYIK[J=
pauline	ORVRKG?
pause	X/m=8;L
pavilion	GCLODMc
paw	>Z[HBG=
paws	WUH1c<;
pay	b:>YPY8
pay .	2^:WR2Y
pay :	f>L>IBO
pay a	AYYLVK<
pay at	z;G;=U,
pay before	ON?5Df1
pay by	~8B%Q<"
pay date	6BIg=FO
pay for	/aF>0eN
pay in	]?DM6YP
pay it	_;DRK@G
pay no	]KNE?X@
pay noth	L5TC:d9
pay on	^,PGa;=
pay online	~9H7.B6
pay or	eLNHEKF
pay period	9FLiGL;
pay r	BBK_ZE?
pay slip	=MOfAKJ
pay the	JS<K_W3
pay this	hGKBAEJ
pay to	N@L^4CY
pay until	7?HT[aF
pay within	a4FV/@W
pay you	"NDn[ZH
pay your	;nA7=>8
pay ¤	_8IHQDL
pay ⏎	2/Mb_UK
payable	BHDrO/A
payable .	9DOVeCF
payable :	ZUMR?MF
payable at	RFKB^F9
payable au	xDG6/IC
payable by	BTC)j;U
payable en	kFK>=KC
payable in	_[MJ1?G
payable on	WPCT"9[
payable to	(6Hy.=V
payable within	OG_UFL;
payable ¤	P_I=RE0
payable ⏎	YIVD=OX
payant	-=Z9n<S
paybill	hIMF<EE
paye	;9Gf;GQ
paye ⏎	A?JdAI?
payee	GFIS=Ga
payer	^;/;Y7V
payer :	6CK:_Ic
payer pour	kFJ9@ID
payer ¤	qCDK5FE
payer ⏎	V<BTHES
payez	Y6M9Ia4
payg	BJMI:Ia
paying	OV8<[V>
paying the	aTLCDFF
payment	e)7a_F+
payment .	M6@Fk8M
payment :	Y>JGf<'
payment at	PGSc?J=
payment by	Q]E3K9V
payment can	bGLZ<M>
payment date	6JNk7J>
payment due	q/NV:@"
payment for	rRV.;@.
payment is	4ID^ZdG
payment method	SV>KRBB
payment must	iKKE:KC
payment of	T73DOYa
payment on	b;FRTE,
payment plan	f=;1SE/
payment receiv	O@F@aH2
payment schedule	S8B[IBP
payment term	kIN><HI
payment thank	cKH=2LV
payment to	3TAnH=5
payment was	e7@;C[?
payment will	/OGcZF2
payment ¤	V@<CU6Y
payment ⏎	KPGa=5O
paynow	L<J]Y95
payout	1?Kt3:5
paypal	0ZF_a8:
paypal on	5]IUd:=
paypoint	y:FA,F>
payroll	AC:dR<M
pays	2SG]]TC
payslip	+LDz9<#
payslip ⏎	6BIl?H?
payé	BQ3aZ3H
payée	SYWD=KI
paz	ROT?>GX
paziente	KSC@]@A
pc	;a=?SQC
pcc	aWNKLL<
peak	3XbFM=K
pec	FPdFCS3
pecan	fWHA>7E
pedido	0>Dm<?T
pedimo	Q[HU5IS
pedir	?eD=7HY
pedir la	OTQI=MW
pedrazzini	V8eKCNG
pedrazzini ⏎	N:gLGNJ
peel	=PP?@^S
peeter	KSI4M];
peeter ⏎	Y>Y@RCE
pelican	]?G;]H;
pellet	W6Bh2;3
pen	DFIMGaP
pena	[:ZKCMF
penale	aVHH>KH
penalti	X_IAPH6
penalty	gEC0aDC
penalty .	?TCG>_S
penalty charge	bTECO?C
penalty is	VCMBYC@
penalty of	{5F<:>9
penalty ¤	b@J<GEN
penalty ⏎	aDLQB>K
pencill	ZIM@::Z
pencill in	cREGFAC
pendant	[QYUAA2
pendient	aA=ZEF;
pendiente	X7@/^D0
pendiente ¤	_GH@ILG
penhallow	A[B^@VP
peninsula	SNVUD>O
pennine	@MHBaTQ
penningmeester	k9LA@W6
penny	UaMED9;
pensez	WdH@8EC
pensez à	^];C>HJ
pensioenpremie	GAJaELB
pensioenpremie ⏎	GAJaELB
pension	'"4|&>o
pension fund	?CJgJJB
pension ⏎	/:EcAAZ
pensioner	M9D^UVD
pensionskasse	E;?g9=?
pensión	:2>j1@a
pensión ⏎	A<Da:IY
people	@Ra[3aA
people in	B>F?JbL
per	J?]KUUE
per altri	1XcD;B4
per brief	=7rNGNG
per child	[CaARC;
per day	fPGA8HC
per favore	RC^K=AX
per februari	A>UJ[MX
per giorni	YVSK=JJ
per i	5SDEOQa
per il	i7T1H7O
per iscritto	T[OICK9
per januari	S?LJDJ[
per kwh	TcFC9W7
per la	N5V:]?X
per lastschrift	1<4;rB9
per le	NTMG;TV
per maand	2WQ[;@Z
per mail	W?NLYMA
per mesi	O>aKAUF
per non	JN]JFG>
per person	;<XHJh7
per posta	EAICcME
per share	DCGbBF=
per tutti	L?aMEN@
per un	=LmEAT0
per week	>VO;?Ha
perché	]_J4N76
perché il	^<MEUF8
percibir	DFKbEJE
perde	?dII=K<
perderá	af<F;L2
pereira	O:Bc<EJ
performance	@FFJE@d
period	9mXL&CY
period .	>SNR:I[
period december	?UUM:Ja
period ending	;TJa9M]
period from	DfGADHB
period of	9j^IBX"
period to	GAOS8Cb
period ⏎	RUEM7@W
periode	V?^aD>0
periodo	X%aQPCC
periodo :	>9O_RJV
periodo de	GFMIaNE
periodo facturado	MMNJ@Na
periodo voluntario	cJHGCLI
periodo ¤	@CDJfNF
periodo ⏎	cGLU=HG
permanencia	6aTNEGL
permanent	:IDX4ZZ
permessi	=UB[?HS
permessi ⏎	@XDJCMX
permesso	<hCD@D@
permesso di	FfGGEF7
permi	:kC@>Q=
permi de	EeAGEU8
permiso	a_@E>D?
permission	YiC@:A?
permit	Qa@7?4U
permit no	>aPKFI3
permit zone	EdKGTE9
permit ⏎	:tDHBE.
permitt	N=X.[7Y
permitt .	ISH;bA8
pero	_UEFM?C
perrin	J=MKZBX
perro	M?JOXBW
pers	PL=V3X5
pers nr	=UFa=C@
person	@OL=LiI
person .	MVY?FVH
person discount	FDMFaIC
persona	:aSD5^L
personal	HN5FH[^
personal loan	D?G6_9d
personal ⏎	YL:F<H_
personalauswei	Ch@LEK3
personale	O?DJEDd
personen	8bQ5<a3
personn	aNCC>T?
personnel	@TUXCJO
pervenire	QCeEDMH
perçu	VF>b7H@
período de	PU6LTM[
pesa	S;Db_:/
peso	HN@TWBN
pet	LK;-gOL
pet cover	gF7EOF5
pet insurance	9a8KSMY
pet plan	LOL;ZCQ
pete	0CT_<B_
peter	1CABV?g
petersen	NKL@UPQ
petersham	ZLB>ODR
petición	T:GLWN]
petit	NLW5PGT
petite	]NTF?DH
pets	M]A>GWA
peu	P@aKMHI
peut	RZYGDK3
peut vous	BbIMCLG
peut être	ZQUI7Q<
peux	o?CF<A=
peña	:;BZg?O
pf	DCRbBB<
ph	L=KLHLa
pharmacie	A@HZZHD
pharmacy	La>OD2R
pharmacy ⏎	?JDTN;a
philippa	B^C?ZT6
philippin	LeONNN>
phon	P5L?VBc
phone	PEMV9WS
phone .	SMRVL7M
phone call	H5W?aFV
phone on	XLOS<X<
phone or	U?ZD?DX
phone us	?@Qc=KU
photo	KX;G+Dc
photo id	WHIS;=Y
photocard	>dGEUB2
photograph	JUC8G>^
physio	IP>[:@]
physiotherapy	d9V9:@Q
physiotherapy ⏎	e;V:=AL
piano	cW?E./[
piano di	^>CB9I^
piano lesson	f@E@RD<
piano ⏎	aE==QCI
pick	;HJhFBR
pick a	9eOABP;
pick up	B'CiE:_
pickle	IP@;^BT
pickup	9AXE_UL
picture	S:C[KON
pida	^aII=M=
pide	:XKKB]P
piec	Z[TCAF@
pierde	JXI<^K=
piero	REZJ;JV
pies	;MU@@Q^
pietro	P^KA>T9
pieve	LaOI=IA
pike	UMG;QDX
pike ⏎	MYLJYM>
pilar	OAaKOKM
pin	1M=Pa[M
pina	fNEDI;<
pine	@ODY6VV
pink	_TENC@F
pintura	H7O;O]O
piotr	D]@@NGU
pipe	J.?TN3i
piscina	7XRCaGQ
piscine	=_<F@BV
piso	^OANPA=
piso .	a>NS9H@
pitch	ZXVS6G4
pizza	76B;QjV
pièc	KUSFXC8
pièce	<JKAFXY
più	NZFLP@P
più .	?[TIALN
più tardi	@8bWOL?
pl	GQPF?Ga
pl ⏎	@VSJAN_
plaat	HVME6EW
plac	IMTa&g#
place	N]J?8;_
place .	IWHSR9Q
place at	OCJBABc
place de	aOQE=HM
place in	Ra>>::I
place of	;UEEDVZ
place on	_G;;4YN
plafond	GGaOJNI
plan	aHS=P=V
plan .	c?@ICH^
plan :	kAL0WKB
plan and	CMUG?ZP
plan before	NW<CAH]
plan by	ZRZA<>6
plan de	[8CBXLV
plan for	PPG<WBV
plan is	PCX?^X1
plan no	B[TK:HQ
plan on	<ZUIBAT
plan renew	R8W<MGU
plan runs	KRaNIK>
plan will	YV6C[I9
plan ¤	aWQ9I<,
plann	"87*a&~
plann for	<2C>f8a
plant	RUPFUM=
planta	6]GF=@[
plaque	a]HM4@8
plas	c=D8=]8
plat	bXC@;IU
plata	QOTU:DL
plate	Z]9RE.F
plate :	KaJMDL@
plateau	aa=H>JB
platz	UXa<5?%
platz ⏎	SWSEBE;
play	@jT8R.=
playhouse	HXJ?T_;
plaza	CHPIEaQ
plaza de	=PaHaI@
plaza mayor	O=VEC^>
plazo	[LR5VEB
plazo de	aJD;MLM
plazo se	aAPJCNI
plc	7bGWMFO
plc ⏎	9bGSREO
pleas	JUMZE;N
pleas to	JUMZE;N
please	YQI?K=[
please !	Q:Q9=Ca
please .	m@@->3U
please accept	4b?f<C2
please apply	<jHJFG7
please be	:FRIALe
please bring	^CX@H@R
please by	TDaK=JE
please call	DHCJGJc
please check	I;V7UK[
please clear	G[O;9EY
please disregard	=IM@jL>
please do	77ZFaD]
please don't	IBSUaDE
please hand	aXIBBH@
please ignore	8=HWlL8
please leave	^OEE;JV
please let	dKR/7FT
please make	PKOJZL?
please pay	nZ@.J5,
please remit	fMOBEKJ
please return	P=Y4<>Y
please send	bGHRFX9
please settle	nBAG;F9
please sign	9YH=@E^
please take	<^G]?DF
please tell	8QaV@FM
pleasure	9IA>SBh
pleasure to	BQJBBIa
pledg	e:E5^74
plein	W]=GTJA
plek	TaQB9>0
plenty	T:FJCR]
plinara	dMOD>OC
plinara ⏎	dMOD>OC
pln	b=DAQM;
pln ⏎	b=DAQM;
plot	XJG:T*W
plot b	Zf4:M=2
plot ⏎	H?[DWGI
plow	aQDGAES
pls	vK7*81I
plumb	WbG@NA8
plumb heat	aSNI=KG
plumber	^5U=AER
plus	QYZQ7P=
plus .	SMOC>F[
plus de	WTMHNV8
plus rien	4Q09aS]
plus tard	YLXQ/IE
plus tax	aOPCCF=
plus taxe	F@eNJKG
plus vat	bCTDHHI
plus ¤	XIRT?T<
plus ⏎	FbAE?XB
plätze	>dVFEB@
pm	D3D-NBt
pm .	M%K.WS^
pm and	?aVKHFF
pm on	SRJ@'Mc
pm to	a;JDCAQ
pm ⏎	C6=KXDa
pneu	IEJ?S]B
po box	DY?GLV[
pocket	aTE??AS
poder	_AOY<B;
podremo	HJB;:?d
podrá	RSKD_D2
poi	]I]2M2?
poi il	CFMD?Dd
poi la	]WOG<I<
poi si	I+dDVIR
poi va	TCbKEL?
point	MQM=JaG
point .	LaSAC@;
poli	YNY207W
poli ⏎	T_Q>:BC
police	KGZ;YJJ
police ⏎	QN_LAL<
policy	[XVBJ8:
policy .	IZLX?BJ
policy by	aEUJDJF
policy expir	QPZLJJ@
policy expiry	f<LLENJ
policy hp	Fo.JFKD
policy laps	a>ILXMJ
policy no	TONOXJ6
policy number	De18CGV
policy period	LcUEAK3
policy renew	n?N<KI*
policy schedule	9pK?7K:
policy which	Da<WUNH
policy will	XGa7GDC
policy ⏎	dH9TG?0
policyholder	Ia8MQDK
polisblad	;gGD<CG
polizia	OQ>@UBT
polizia locale	OQ>@UBT
polizza	VN]6D?>
polizza casa	Z6^CAH>
polizza infortuni	@PWGTI?
poll	6FIa<Kb
polo	_DJM3EV
ponant	CZOH9MV
ponant ⏎	CZOH9MV
pons	iNKH7KB
pont	7MB?_Fa
pontile	<ZYECIA
pool	BNMUaDH
poot	VTUEBI?
pop	_BaS47O
pop in	U;aXGHS
pop it	oMB;:;6
popcorn	7[UB;ZA
popular	;A@@KDh
por bizum	b:?W>GD
por carta	RI[H>MM
por el	[JQ2^F0
por escrito	ZRVAIE@
por este	K@VKaOE
por favor	c<E;JFI
por la	POPN-SX
por lo	C:IaLKV
por mese	[0eJ=JA
por otro	Q5iH;J@
por periodo	EDaMDKG
por su	OSC9@Za
por teléfono	CTTWRI=
por transferencia	d69RPGB
por un	BLmOIF'
por ¤	=VbMCLE
porcelain	D>HKYHa
porch	dNI:DAW
porfa	j>F?;JA
porque	T[U87CJ
port	FJ54aWS
port ⏎	?CPBHAa
porta	VTO;LX7
portail	SSNT@CO
portal	HNXQ-=[
portal .	aB[B>KL
portal by	>OQJMNa
porte	E;PaJDY
porti	NeCJ@M=
portion	aCLNMI5
porto	TD?;4<d
portrait	NBG9YRS
portugal	PcKB=E>
pos	Q;KRZG<
pose	Y;@7DbF
position	>0UE>Fn
possession	?uEB=B-
possibile	NADF@_H
possibilité	H>fONOL
possible	LMTA6ZO
possono	TAcLBNB
post	5F@YXVV
post .	?#VTa:f
post by	HLWd=G;
post it	;;JC[Bb
post office	S^>Y,9Q
post ⏎	NVC@GA]
posta	S3M>WH[
postage	@?Dc=a4
postal	@@SaCI[
postale	NPPUTK?
postbu	>JQR^WG
posterior	UX[F8LG
postma	LBKME;c
postma ⏎	TJON4=[
postmark	m>H=>FB
posto	FUK8cU*
posto barca	P^PE:D4
posto è	EF^FWG>
posé	c9L=@R<
pot	TBM*UMZ
potato	H9FWNXK
potrà	a^:KBMD
pots	WE=A6Lc
pottery	>bKLW(Q
pound	b8<?La<
pound .	cMLMLQ=
pour	VAUC>aK
pour accord	>FLJHbE
pour douze	=W[NJL<
pour le	u3DH2AW
pour les	LCN=:Na
pour mois	9W^DILA
pour ne	T[TB7F8
pour régler	fLK@AFJ
pour six	HEcNMNC
pour toute	;V;C;e7
pour troi	Q<MXYD@
pour un	L"bD[GW
pour une	FLZG:SS
pour votre	a;iB?H:
pour vous	ZJW6LR8
pour ¤	:NUMUV@
pourra	Sf=CBC9
pourrez	Pa:W<[?
poursuit	Q?ZKSMH
pouvez	TCM>92f
pouvez contester	ZGESVK<
power ⏎	E;>G_VV
pp	M9OBKaO
practical	@ODBGAb
practice	fTI4G;G
practis	@jJH@F7
prairie	ObCWI6;
pratica	TM=[LX?
praxi	J<@<aDa
pre	:KJ9NfI
preaviso :	@OVHZG:
preavviso	MJW@@CS
preavviso .	BXND3EO
preavviso di	ZFdI;M<
precio	JBbC2aD
prefer	d?I<EBa
preferisce	IOVI<KX
prefiere	DGbX@K?
prega	a:PV?J@
prega di	a:PV?J@
preghiamo	iROA<I<
preghiamo di	jSGAAI<
pregunta	B6@GYKb
prei	?SO.9cK
prei .	>X?FF]R
prei :	>cQEDL>
preisgarantie	E_X@RC1
preisgarantie bis	OZZHEE6
premie	F]O7K>L
premie ¤	JaP@@B=
premier	NILUPV>
premio	?YOO3aJ
premio annuo	=Y[IDLK
premio di	g@<GBKD
premis	AaU9MDJ
premis :	OaGD>JI
premium	TeIAD5A
premium :	WMUMUI0
premium for	CY<WaH6
premium is	g8O=PI6
premium notice	aCJLFNJ
premium of	o13OHBQ
premium ¤	aXTK"B@
première	MZ7NXWL
prend	PiG;H<:
prend fin	Nn<E6@4
prend pas	YYNIFL@
prendra	Rh=@BG5
prendra fin	UdDCCI6
prendre	?RUSEGR
preneur	VTPFNG@
prenotazione	E9A;7Fi
prepaid	'nAJX)E
prepar	aNY97KI
prepayment	bBB@X:L
pres	L<>d<>M
prescrib	@4DA;Cj
prescription	Cb41C.T
prescription for	>nDGBA4
presence	8:MADEk
presence of	=?OGFId
present .	<KEAZIW
present :	=JMD@Ih
present cover	NTHJG[;
presenta	LO:YaL>
presentar	WJ:IPL^
presentare	G;O_@L[
presente .	jGDJ<MI
presente ⏎	a@MFVI?
president	EBI:GaW
president day	DIM<8aR
presidente	[Q?<UCL
pressure	@9E;UBg
prestation	EN<cWG4
prestazione	e@ER8FA
prestazioni	^GQS:LE
prestito	I<WB;Ja
presto	GZ?E;VW
presto ⏎	7ZBGCXY
presupuesto	53@86rQ
prevail	?bUEFH9
preventivo	5E55+w0
previo	ZD[N@OJ
previou	k3EK:FZ
previou balance	cLLBIL7
previou read	fJNJBN>
prezzo	FN[?FTL
pric	/EO7?gP
pric .	FV:DK8d
pric are	Q>]ONWB
price	)=J;3~I
price .	:fBA;])
price :	YC6CFO]
price for	HP:?S_7
price is	E4CXgPK
price of	@=ZM:n+
price until	A:QLW_A
price ¤	H@cO"Dd
price ⏎	4DR<YaR
prij	4LV6=i0
prij .	@LcIEF>
prij blijft	B8ZLEYU
prima	VEa==GO
prima .	e6BQM<U
prima che	]FNGUE7
prima del	F5U=;aZ
prima della	BIdKSKA
prima ¤	>eLF??C
prima ⏎	Q?LKPE[
primaria	F=AGQHa
primary	Z3>6Z5^
primary school	M:G@bET
primary ⏎	T=IDRBa
primavera	2OdG;GQ
prime	=7ReLMV
prime de	>@BXZFU
primer	L1bTHHU
primera	]/U<7c9
primero	BaU>PQ?
primi	=aEKaUF
primo	9aI83O^
principal	VQU+T;O
principal and	T_Q<@D=
print	=?]K?Hf
print on	SI?;PCY
print ⏎	R8XJRLW
printemp	DSZ@=AS
prion	oCKD5JA
prion de	qDAD5JB
prior	^7hC9AQ
prior to	Y3kH?C<
pris	HDRaUF;
pritchard	;RULDH^
prix	KVX8EZ:
priya	A]_U9EB
priya ⏎	B;_XPGQ
prize	M(Nm@S1
pro	[QTDKE1
probate	TBPa7AI
problem	98S?Y]Q
procedimiento	aFDMRN@
proces	fBFS9I8
process	>PGU(Z^
prochain	=VONZ4Q
prochain contrôle	BeB>BC;
prochain prélèvement	>CRLVMW
prochaine	aTOA?@P
procè	DkL6<82
procè verbal	Fl69A<4
product	&SYSaAM
product :	>GaH^X<
proef	@_OJGH;
prof	CR?O59_
prof .	CRAO69^
professional	aXIB9BN
profile	?L:=]]<
profilo	HU^@AE=
profit	8:V[;Za
program	)YHHeGL
program ⏎	@ZDTW?D
programm	@RSHBHX
programme	35P?M8l
project	?[H;C]K
promemoria	Q4UE<Ca
promis	a]A:K6>
promise	0gCCZVB
promo	@TOHK];
promoción	:4TDRe<
promotion	?2>>Bn8
promptly	2TI_^J:
pronto	R-P?ZPM
proof	DS-GK-f
proof .	SBH@NG[
proof of	2P7TQ@c
propane	aBO8NT=
propane ⏎	UEK?VVB
property :	HINU;I]
property id	:BIPfKA
property management	Bg<C<W@
property tax	D=Gba@1
property ¤	AaMLIMC
propietario	T5O8T@W
propietario calle	KFJ@UGZ
propos	LW@A?C]
proprietor	8jPI>EA
proprio	f:8FRB>
propriétaire	=H>>_Fa
prorogato	@<mOGN;
prorroga	MNeIIJ<
prorroga por	T>aLSN?
prorrogable	A?fL?KD
prorrogado	O-aJQMX
prorrogado por	L<fMFNG
prosegue	/7qEWH5
prosser	S^?YNJ3
prossima	MDaX1CJ
prossimo addebito	@FJMaNH
protea	LI><VRY
protect	Ib@3KQF
protect .	aS7BOC8
protection	.dLCNXA
protection is	@]?A:F]
protection juridique	Q?WHYLC
protection ⏎	:]B@>>Z
protokoll	?C;;18m
prova	JYUW993
provid .	PVTVa=+
provident	@GHY=ZS
provider	:UCUEC]
provision	e,4CU;Y
provisional	_>F?CG[
provvedere	eHBHGMH
prueba	CHa@TQ;
prämie	:PYa@ID
préavi	>Qi<C==
préavi d'un	AaHIIJG
préavi de	L5lKCK?
précédent	UTI@9LZ
préférez	GIhKBE<
prélevé	/AQ5oDN
prélevé sur	=TI;dKA
prélevée	O8[?aKD
prélevée le	ADSBaLH
prélèvement	F"^4nH<
prélèvement automatique	KEJEaLK
prélèvement le	T<dIHIE
prélèvement ⏎	7=SGhLD
prénom	BaTKHT=
prépare	JcFNJM?
présent	DCG@9Gi
présentation	GFI=<eE
présentation de	N<H>?f<
présente	Z<GCTRG
présenter	AdIE>T9
prévenez	<FLEQAa
prévenez nous	AGMF@Aa
prévoyance	SODX8WG
prévu	?1UdLBO
prévu le	OEDa7HH
prêt	O8;>QaY
prórroga	EXYHLE7
prórroga automática	E<^NWMI
próxima	ZVU?FAF
próxima anualidad	>WaOIPL
próximo	N=da5D=
próximo de	cAYD:L>
próximo recibo	<CcNVOI
prüfen	=QK>?Da
prüfer	@e??SJ@
prüfung	AaC]9E6
ps	K:ZZQCM
ps :	JIaFCLD
pt	U@]O<VH
pta	/9?29Zh
pte	QVPWG>I
pte ltd	KUQVM?L
pty	=FTYGXP
pty ltd	=FTYGXP
pu	BVQSOX:
public	XX<IOKA
public .	dTGB>C:
public library	IMFUb?;
puede	bS5KD?[
puede pagar	jE?JANI
puerto	U^RE<H?
pues	KAJGaMA
puesto	<aBEAXC
pugh	[RH??ZE
puis	hADX;IP
pulizia	i9PGAG@
pull	VR@TPE;
pump	]=S<;K_
pump ⏎	O:AS:^T
pune	EQRTS@O
punti	PP=ZVF9
punto	hPGG?J>
puoi	a3MWQG<
pupil	U4M<7W]
purchas	Ja=,T0Q
purchas .	FTK;P=Y
purchase	;UBR9[]
purchase of	b]K8@B7
purché	a@[IDLH
pure	EJa;RTK
purpos	EENFQLa
purpose	RZG9@CR
purtroppo	SYJD8LV
pusteblume	LTN@?KX
put	TTHU<II
put back	8YBNGAX
put it	TCEaP4G
put on	c8?[0<X
put right	IaIEG>K
put the	*TcS>ZJ
put you	W@W;9<b
put ¤	Y_F66=B
può essere	I?OD_Y6
può recedere	GaRHLG2
px	;ULU_L;
på	U[2D]4+
périod	N=aNFMI
périod de	MAaNINJ
période	E6gdDE;
période du	LEAbHI>
période en	I=fNKOI
póliza	UkM;>@%
póliza .	aNNE:FA
póliza de	EgG<O?8
póliza hogar	aNUC9J@
póliza se	R>VHQLE
público	9[LaDM7
q	5T4TXbB
q ⏎	ETEJ8ZV
qf	ILRBX>U
qr	o4?>LFJ
qt	J>KICNa
qty	I1?Q(Fo
qté	SDMJZG@
qu'il	TRMA>HT
qu'on	R;fIHFA
quadrimestre	RNWG2CZ
quai	DFLFaS<
quai des	AB@GcT?
quail	UJJCaI;
quale	P?VG>M[
qualify	7UAUSSN
qualora	QWXI@MB
quand	a-H6F?e
quando	N(@QDZc
quando vuoi	S=8F7a]
quanto	BFEEhW8
quaranta	J[>BYLI
quartal	cJ<B1FZ
quarter	p"aENG1
quarter .	M>ba?>9
quarter ⏎	U8Y5Y@T
quarterly	DdNLMJE
quarterly ⏎	DWZF<W9
quatre	SOaX;V0
quattro	JaMG=FP
quay	>aNDY?G
quayside	Q4GGR;c
que	MTOX[?9
que a	a=EKNMT
que abone	WKGL@NY
que el	JJe<NGG
que figura	]@FI@O]
que hacer	H)]j?>L
que haya	]=UE?KP
que je	b:RDPJ<
que la	EVX@UEG
que le	E5XVUZ=
que lo	a8[>3DQ
que no	XNKJ^O4
que nous	:@LYTMa
que puede	:FYKaNO
que se	;aCUaAD
que su	AX:ScGF
que te	HaCJ^C7
que termina	<GSL^LD
que usted	G<ZZAMU
que viene	NDaKDMC
que vous	GZP?NNH
que ya	Q<NI_L?
queda	GKU(m7D
queda en	KQR<7Da
queda sin	TP5@gK=
quedamo	I6PFQJ_
quedan	VKMPUH9
quedará	[ZX55D;
queen	BEKH@Y]
quel	Ak<R?F7
quella	c^>I9I=
quello	I]OS<DN
queremo	9OSHDJ_
queri	[8NF^E5
querido	:JGEBHe
quest'anno	KJ_I=M<
questa	MOQUTC8
questa lettera	JS>XYNJ
question	?IVKQEa
question ?	@U<S_IE
questionnaire	;7JCHGm
questo	W?^CNIK
queue	[T@G?WO
qui	5OaVZAG
qui se	HChOIMA
qui vous	@X@YXLD
quick	BbN6FEP
quien	]+UBSFN
quien no	dBUH;K>
quiere	NaC<:AS
quiet	KPC=SYM
quill	XN<?^AK
quillfeather	OZTVIJ<
quilt	?>AIYDe
quimper	W7LGCHa
quince	O1Q=YGX
quince días	W4QGZIH
quindi	OTH9a@@
quintanilla	bGOH@CK
quinto	JOMGaI:
quinze	S<SUXH7
quinze jour	S<RUXH7
quiroga	HaMCMDK
quispe	cNPP1AC
quit	SD3BXCa
quittance	F=H?cIA
quitter	O@ZKBIR
quittung	+4E-{?4
quittung nr	6;J9lBA
quittung ⏎	=JMGdLD
quoi	VP[;2>S
quot	R<AQ:e;
quota	Z:?Ga4I
quota di	PF<Z[LC
quotation	"2A1-}S
quotation for	B?KHBZV
quote	B<5O3tD
quote for	CAJ<<g=
québec	PaH@IT;
québec ⏎	VbHC5T<
qx	N5AM)8r
r	b>D[WN0
r .	Ta?L40T
r a	X9HFCTS
r for	k2@QJ=3
r in	WNJKYW1
r l	3M]aLUL
r on	d?GDTG6
r r	Y@@YC<I
r to	^>[@>II
r ¤	T:G7FXW
r ⏎	h<=>gO"
ra	EMC<cSF
ra ⏎	QKCHaJ7
rabi	?fBBA?J
raccolta	8jKULB1
raccomandata	R.sI;J=
raccomandata o	J@gMEMG
race	TKC=_=B
rad	Da;VUDS
radio	PHXZ?<M
radiology	P?LS:L^
raffle	?5XO75h
rag	[JK<XDI
rag .	[JK<XDI
rail	3XG@@Wa
railcard	:q@?87R
rain	>=^R=RV
rais	H8VII8d
rais ¤	5CGFD<k
ramonage	UFA?XL;
ramonage ⏎	>XKNaFE
rappel	rIDN:AD
rappel ⏎	nDOL5LF
rata	c4=RUF@
rata di	CG@aOIH
rata entro	fCDF8H>
rata scadenza	PAG?TWF
rata ¤	cDBFQIF
rata ⏎	OCAU>K[
rate	Y[Na'DD
rate %	RBX1.9c
rate .	cKPA;CQ
rate :	V[KCKH>
rate amount	M<JI3X^
rate bond	=_UOKK=
rate for	_A[SDM;
rate goes	FRXYLN?
rate has	Q]O?UK7
rate notice	^BKXDI9
rate of	Hd?;:MI
rate on	GaQHFCC
rate p	;cQT<C;
rate ¤	VRPa0<1
rate ⏎	cRAI9DS
raten	p?C;9SB
rather	Z9eW"BP
rather not	TUPZ<I@
rather than	[QFR8;L
rating	a>TLGEZ
raus	JCHa7^5
ravi	YH@FNAY
rawcliffe	hWND"JL
rawcliffe ⏎	U_R8%SV
ray	jU?W847
ray ⏎	aSIS8E:
raymond	G]Q56:[
rc	LS@BhD5
rd	Z@:/BTe
rd ⏎	L;H=9Rk
re	DF_RcG<
re :	;GbTh5;
reach its	?^;F>JW
reach the	<F^1T6a
reach us	w,Q(J8E
reach you	(O=qAZ:
reach your	@>I^[W1
read	WQ9>EHa
read by	[9?@;He
read on	T:FTVDR
read the	;:VB>Xa
read ⏎	OSBA:Ga
reader	(=OQja6
reader ⏎	2KR;bLG
ready	T-HCUFa
ready .	QBM1I2f
ready for	NK]Z5CJ
ready to	QCE7CYZ
real	AS>6Q?e
real estate	Q_KBVM9
really	TKVM?_3
rear	?[?6XZ=
reason	OE7GFTa
rebate	2/<tUC"
rec'd	@[A8f8-
recall	f,IL+:]
recargo	bSDBMG:
recaudación	eIHGALF
recedere	D[WHIF0
receipt	"&6A~>T
receipt .	6I=5_>Z
receipt for	06DEh9U
receipt no	+<KUvC%
receipt of	]6DCPFZ
receipt ⏎	"EB#~5S
receiv	V%IAq7B
receiv .	R;G^4YV
receiv :	PAICcG<
receiv after	q@JE:L@
receiv by	W.W2a6M
receiv dec	[DK6V<?
receiv from	'5H-n;Y
receiv in	P>JT_A<
receiv jan	A>I>iHG
receiv january	6ODRZ<a
receiv november	O[K=>IW
receiv on	5>VPhD:
receiv thank	iIMA@M?
receiv the	aEMCUGD
receiv this	[BWG>LW
receiv with	iQE1L90
receiv your	a5C?M@X
receiv ⏎	T3BY[DG
receive	=FQ^?[S
receive it	B<aW?F[
receive your	CK_<KWW
receive ¤	K<8h7N@
reception	aGY39AW
reception .	Z>OCHTP
recevez	DLZV>U>
recevoir	:Z89<gX
recevrez	@<Ag9>S
recharge	Gh<=.VO
rechnung	X2P6g><
rechnung .	MLZDYJ<
rechnung nr	^??<TF=
rechnung vom	I4LQ_CK
rechnung ⏎	Q=D7a?@
rechnungsbetrag	lDH=B?C
rechnungsbetrag ¤	qJKB6@J
rechnungsdatum	RC8=aGD
rechnungsdatum :	YH?GYMH
rechnungsdatum ⏎	EI@LbMJ
recht	RM=[?HW
rechtsschutz	8KeGRM:
rechtzeitig	[f<9PA9
reciba	CKPW]L<
reciba un	CKPW]L<
recibida	^R<AVMC
recibido	GOLHdD0
recibimo	EIE7WE]
recibimo su	<PQAcK<
recibir	W>SA9]I
recibirá	:TIU8H^
recibo	G:GOl>E
recibo .	EYHI]J>
recibo de	F=H^O@O
recibo domiciliado	?VMC^LG
recibo se	O?ML^LB
recibo ⏎	G<;?gH:
recibí	8OP[aB3
recipient	7cHM<;L
reckon	g=H7QT7
reclamar	aKGIINI
reclamo	VOQV;KA
recommandé	R9WH[H=
recommandée	M;hJOL:
recommend	1m?=Y=1
reconduction	42qHTC,
reconduction .	?SDMaJ<
reconduction de	S>cMDK@
reconduction pour	@IUNYMJ
reconduction tacite	CBcMFKH
reconduire	K=eONOH
reconduit	L5g>7?[
reconduit .	V<aF=CR
reconduit pour	D5mLIL>
reconduit sauf	@9UHIJ[
reconduit tacitement	IF_MVN?
reconduite	DM^MHK@
reconexión	bKLKAMD
record	/g=NGLQ
record .	4IMZaBN
record date	?JNcBLB
record of	=EJZHHa
record show	ESM6/a^
record ⏎	Go99G?7
recordamo	NXQ=TLH
recordatorio	UVLM?KR
recour	[HBZ=LE
recouvrement	QDDWZH:
recouvrement ⏎	TH@M]MJ
recover	;<DZeC6
recovery	_EWa6B5
recuerde	L>VGaJ@
recuerdo	VONJWM;
recupero	fCHGAIB
recurso	LU;DaFP
recycl	@MaH<WQ
red	DW8U^HD
redeem	2b=/Rg0
redevance	_VSF7I?
reds	9@J?BdT
reduc	a8SGC[B
reducción	jBIF>IA
reed	2DXXbKF
ref	EBFDZ>c
ref .	]YLL7HD
ref :	ERNBIRa
ref ⏎	L2HVPBa
refer	aBK=YG9
reference	EA:DGKl
reference .	YVB<bA.
reference :	75C>4^m
reference to	]RF@?IS
referencia	JV>V9K[
referr to	MbILJN>
refill	7S>8a7a
reflect	R?E^TD9
refresher	Sc?G@=G
refund	(5C~?AI
refund .	;b86a<O
refund for	BHVdCEF
refund of	53EF_bM
refund to	>CKh:E>
refund ¤	<;BjIBB
refund ⏎	<BMcMEC
refundable	S@NJdR1
refundable .	H<L@fCC
refuse	SY[<Z@)
refuse r	SLNFXM<
refusée	e[;GDG;
reg	WJ>RQLE
reg .	RKF=DRY
regalo	,y65.M5
regard	ULDP_>>
regard ⏎	>TFDaNO
regd	R_NLML<
regd .	R_NLML<
regional medical	gIMTAN9
regione	AYRaHJ;
register	;^2>I8i
register for	a[JFEA>
register in	:GNGMMf
register of	CINKIKa
register office	=WRHHIY
register to	DgBK>W>
register ⏎	=TDSS@V
registration	Um/3JK?
registration :	W:NNHLY
registration renewal	cC>EZE7
registration ⏎	=aHFJEQ
registrato	4h@BSJ6
registrato il	9kDE<K>
registry	U&DA_8b
registry ⏎	XJM;ZBH
reglamento	cGNNBOI
rego	bP<@V<3
regola	Jc<BMJ<
regolamento	I[HK>MS
regolarmente	FGLJaOK
regret	ZH;YRFB
regular	9VH^]I;
rehearsal	G/>57_f
reihe	0UZ=VEB
reihe nr	9UQCYJH
reis	7UN@>bM
reiseversicherung	Q[JE@D@
reisverzeker	HS[7D[5
rejeté	gIFJ@MK
reken	W9AjU0(
reken .	0Y<gNBM
reken van	P=fG@JB
rekenen	a4M=BCU
rekenen we	S=UHSJR
relation	R9WPOTK
releas	742]n66
releas .	?@AagK1
releas on	D:JZWEL
releas to	LPH_>HC
release	P2GWB^G
relevé	61BOd5a
relevé de	G::L)?l
relevé du	dKK@GKD
relief	-VJdHVD
remain	hUF"O@?
remain balance	gDLC@FB
remain in	OdEH:HG
remain unpaid	eAKI=LE
remain ¤	aX@2@<7
remainder	UMKC@]6
remark	GbJKJFC
remboursement	JP8e,U1
remboursé	.RGhBV6
remedio	?NZIXMP
remember	bWR=26G
remember the	^[BF??:
remercion	^OIBOA8
remercion de	eBNEEA>
remettre	r6>=1CS
remi en	I<XDRaH
remind	_OV;;AF
remind you	[XY?@I8
reminder	_[B;Q:F
reminder .	UcSF3EL
reminder :	Z@J@@Ka
reminder dated	;MODeMH
reminder notice	eMON@OK
reminder that	CZGDcF8
reminder ⏎	c^@?4EI
remise	OASP?Aa
remit	p@K<GFC
remit by	hLOBANJ
remitt	B=Gaa?:
remittance	;<Jk5VK
remittance advice	1INn8KF
remov	VOJ=cC.
removal	a<H==[<
remove	?jGJEF8
remplace	@S[OKOK
remplacement	V@YI7;a
rendez	YMI;4=_
rendez vous	YMI;4=_
rendre	F=?TE3i
rendre le	UCA9:9c
rendu	HBIV:;a
renew	<Id4M4a
renew .	ECR>a@P
renew :	KJWO7IW
renew and	[U=JWE/
renew at	=eUKD?7
renew automatically	5?jDMBM
renew before	=a?NC[:
renew by	fO>@D;I
renew every	WE=CAHe
renew for	*0pFQ:U
renew in	PDRA6C[
renew is	Dt;L<B2
renew it	GOd<LDG
renew on	Q/a25Q]
renew online	4aBBBJX
renew please	_7]MHF@
renew the	;YaK?KC
renew unles	>=aK@JO
renew your	2X;CWBX
renew ⏎	EX<LaE3
renewal	PWf7O10
renewal .	LApI:G.
renewal :	OkP>FE"
renewal date	-dR@HFP
renewal for	IK9GaD;
renewal is	[YCK4GU
renewal notice	Wa<FPI)
renewal of	S>dG7CP
renewal on	RYC=aH>
renewal premium	VQ=DYH=
renewal ⏎	fAWA7?B
renouveler	DXaG@C5
renouvelle	G@WR<FU
renouvelle le	JJdNNOC
renouvellement	8Ta?3=N
renouvelé	SIW[5=5
renovación	'Uk?2<<
renovación .	AaJNGLI
renovación :	8OaI=HC
renovación automática	7FiKAF9
renovación de	@NZGHGN
renovado	a:D76?_
renovado por	<?iGEMF
renovar	TX9CMD[
renovarlo	KTUC<JP
rent	r5<GH3Q
rent .	PSWA:IT
rent :	:^CFWKO
rent account	U5ASFHV
rent demand	h>KEAJ@
rent for	b3D4Z?I
rent is	vJJ5'CG
rent of	SKA8g>)
rent receipt	;EMAYLT
rent stay	92QBAIm
rent ¤	dV74M<?
rent ⏎	HOPA=G_
renta	:OW?VIX
rental	WMOKY7=
rental agreement	>HD:YJ_
rental of	P_RFFI>
rental ⏎	g<XE8I@
rente	L1>l9P2
renter	9fE?=XG
renueva	6>cALAO
renueva por	>EjKLL;
renueva solo	8QiH5I5
renvoyez	LaEG:Z:
renvoyez nous	IaIK=WB
reopen	0OZ=NY^
reopen on	7UaDRTO
rep	cEKN7AP
repa	_HS:OR9
repa x	fJODAJN
repaid	O<GEVF[
repair	>UCJ3Mg
repair .	9QQDCaM
reparación	Ja:C;CW
repart	8;rHOH2
repart pour	<)vJSI6
repartira	?FNILFa
repay	Z3EIa:E
repayment	nE70CGA
repayment of	pAF=7E9
repeat	>WDA5O]
replac	nJN7:1V
replac .	PTTDA@T
replac the	V4EETDe
replace	KRZ8/ZS
replacement	cOKLB.K
reply	?<ULFeV
reply .	SU;T2TY
reply by	1.aC?Z^
reply to	NH@H^?U
report	BK47C'u
report to	@GL=FKe
report ⏎	;.GB9Gq
reporte	Y@NGXLC
reposición	[=RI=HX
reprend	WV?N2<Y
reprend le	WQEQ9BV
reprendre	a]BC=L9
reprennent	Q@T>UGW
representative	<XQMJaD
repri	PaSFDE9
reprise	V6ZAT@S
reprise des	^BRC=EU
republic	JTGJ6SV
request	?"RHu7X
request .	=<DRWD[
request for	9BYKT>c
request to	Z;X5e=E
request ⏎	QPNOZN=
requir	CRUZaQ3
requir .	3C@W[_E
requir to	SPJ>]EK
require	RLbEFJ8
rescue	WPT9X;?
rescue ⏎	TRa@VC1
reserv	a/B<4Ua
reserva	a=>AJDU
reservation	^2@W59W
reserve	>:E9IfX
residence	:LHC<Ea
resident	;VBE9>m
resident :	FQ^DaE7
resident of	@4J@BGq
resident park	IdLKDJ=
resident permit	EdLYCJ:
resident ⏎	;<BQ;@j
resident's	OXFBWH:
residente	?dCD@JC
residenti	<aRF=IR
residential	=V:IN?g
residential lease	;[?NLL^
residue	J??^RGK
reso	AISaBML
resolución	FOM[XM?
resourc	>^BI;GV
respect	SQBXUE7
responda	8PaZEH@
respondent	I:I[?<^
responsabilité	P]AC:V<
responsabilité civile	P]AC:V<
responsibility	N<L<RF^
responsibility .	V8RF@N]
responsible	a7XTFIS
respuesta	T@CBDC^
rest	m/FLB9M
rest by	lEJQ1H<
resta	M/oLGSG
restano	c3^E9G@
restaurant	L@RX:SY
restbetrag	d=;2]8>
reste	PPA6_0M
reste dû	D>I9hF<
reste ¤	qW:13E;
reste à	Y"O,]<S
restent	aVOH;DJ
rester	Ia[C9C7
restera	X[@HVI>
resterà	CF;IZM_
restez	Dh?G9FL
resti	Ra>LIMH
restituito	WP=HFL[
restmüll	I@EIUIa
resto	lX73968
restrict	iEIEBL?
restrict street	bJLKIND
result	=>8L6?t
resumen	DbIH<LR
resumen de	GaLH=LT
retail	aP?U8JK
retail park	b;CGIR?
retailer	@5ECA_b
retain	L?CIdLN
retainer	^?a;QE6
retard	aH>SIID
retenue	XBAa@D@
retest	QNKEH=W
retirement	+LA?4>t
retirer	MBCHHFa
retiro	S?ZZ8DL
reto	EQ]@[@F
retour	<FDaNN[
retrait	Z4a>Q@V
retraite	@EGd9DR
retta	l6S;:=8
retta gennaio	e>EFAEL
return	JH:NW:]
return .	FOAKE1d
return by	_Q9IK?P
return for	<CDH^BW
return it	H:@]SGT
return of	4QOXCH_
return this	V1V6=PZ
return to	7ZAVU]>
return with	SGJIbK9
return ¤	oHL87A:
return ⏎	CcDFA9M
rev	V@BDZGP
revenu	;?SQECe
revenue	X4CSKYO
revenue custom	RMMA5L_
revenue service	ZBLP<LT
revenue ⏎	GaKUZF:
review	DKLOB4g
review .	WYIV<IH
review your	EJOZYL;
revis	E?IYUJS
revisión	^OWA>BM
revoke	B;DEBIh
revue	ONZGSJ<
reward expir	XEN;Q@L
rey	PR>FW>Q
reye	aLM;T;L
rezept	7N=8:@f
reçu	8DDOo3I
reçu de	:?J>kG>
reçu le	QMNFaC9
reçu votre	HX:TXJ2
reçue	;6WBhH<
rhône	F3SS%eS
rhône énergie	N8IJ)g@
ribera	@TTE^IC
rice	>BXVA>Z
riceve	IHaAWK:
riceverà	>VP[9FU
ricevimento	^H@JQMG
ricevimento della	iIAJ>MI
ricevuta	<&?@r:Q
ricevuta .	M@JZQKD
ricevuta ⏎	@FC6hC=
ricevuto	;H7aaBQ
richiamo	hHDI>NG
richiesta	VLHc+EE
richten	]CVR>IC
ricordiamo	G[HTLW7
ricordiamo che	NYDFQY9
ricorso	fREG=H>
ride	7WBY5aJ
ridge	P3D1aTN
ridotto	K7==6<g
riego	RK>GFYV
rien	"XAWiER
rien .	5aDAWTQ
rien ne	OZ9C]Y6
rien à	%?PSn;P
riepilogo	C>bKVNG
riesgo	XE?GWVC
rifacimento	I>YHYKO
right	YSIQE'S
right .	CET3^?S
right to	]aE;9CM
rijden	baBH=J=
rilasciata	6j@@5FI
rilasciato	4dL@:BH
rilasciato il	=RQIAIV
rimborso	K?Me6JE
rinaldi	PP;T7DX
ring	H]?9<[W
ring .	4NFbFHR
ring before	Md:8BT7
ring to	=D@BXDa
ring us	^XIC:7M
ring you	YE8:8Za
rinnova	:L]DNAN
rinnova .	?.aLaM;
rinnova da	LKaIKI3
rinnova per	?>pMIMB
rinnovata	SOR:3?V
rinnovato	aD@GSHT
rinnovato per	Q:gKCNC
rinnovo	-Wa?6KR
rinnovo automatico	B/gJOF?
rinnovo tacito	BcHJBKE
riparte	E5dIWKC
riscaldamento	eFFJBMC
riscontro	aKGLINL
rise	TSNPLV/
rise to	bDUFCH?
rise ⏎	:aQKZAB
risposta	82R5AYd
risposta entro	?9H;Ga^
risulta	UF3W_H1
ritardo	]CK_1E@
ritiro	WTF<MYF
riva	Yd>;9C8
rive	;CKAfIO
rive ⏎	<CFAfIQ
river	DIP4B?g
riverside	UUA<RDR
rivista	CKWLWL<
rivière	KXIO<EX
rm	AJG5eGM
rm ⏎	AJG5eGM
rn	Ch?W;?A
rn ⏎	MjCE@C<
road	BY09NEe
road .	TZ=FTDF
roadside	8ZRZHDD
roadside cover	BFU]=JU
roam	9;ZHkGD
roble	Q>H<TET
roble ⏎	P>H=TET
rocco	N?BDWI[
rochat	XVP@=FK
rocío	U?Ja9MY
rodari	J<GBaLJ
rodrigo	ZSVM?NB
rogamo	mPSB,I=
rogamo que	kJGJ9MH
roger	LQAe5A8
rois	F@@@:U_
roll	DDqNFHA
roll on	>CfHFHM
roll over	'LiWXP(
roll ⏎	RWJXAP=
roma	2IL7XDg
roman	?=C<YYQ
ron	=:UOWUS
rond	1RLnB9I
rond januari	@_@_0AH
roof	ND@?,d_
roof .	cHT=P9C
roof ¤	}HNG"Z=
roof ⏎	KXHQ8_D
room	I[9?FHW
room ⏎	?H@JgH>
rosalind	8hYWS:4
rosalinda	DcHI@AL
rosario ⏎	OQQRPF<
rose	W>Q8QQQ
rosenmontag	LOVC=EY
rosenmontag .	NQOD?Ea
rota	1G79UIk
rotterdam	B?GHHcD
round	V_NWIQ-
roussel	RI@R*b0
roussel ⏎	TWJ??YA
route	I=RG5aa
route .	I>YZ>X@
router	ISI>_>I
rover	8JB^Y?I
row	MaKDY4=
row f	aVEBO@7
row k	2X=Dc@K
row ⏎	R^HS4?H
rowan	Oa=<98Q
rowe	AaI@ILT
roy	R>W?LVR
royal	QST;^@E
rp	@]D<YBC
rp ⏎	CUJ>[EK
rr	>=Q;A<h
rs	~18[@N%
rs .	u=<VDG3
rs ⏎	k>JU>J7
rt	[a9SH=7
rt ⏎	Xa?E;CA
rubén	Dd4CJDY
rue	/PD>MYh
rue des	5RGLGPd
rue du	LQA@STS
rueda	CaTBYF8
rufen	6^O[7DH
rufen sie	6^O[7DH
rufnummer	KV?LaK<
rugby	HN=HaU<
ruiz	OYEJS@J
rule	dVa/<0B
rule .	ZTa@OD4
run	H@K[>Db
run out	EMDa/@^
runn	5a;aHGX
runs	IdY3JB?
runs for	NS_JJN<
runs from	aK;;a3V
runs out	)~D8@I.
runs through	IYDHaL;
runs to	C?b9VWP
runs until	N9hFR@L
runs up	S]ONDM?
rupe	6OJP[GU
rupe twenty	EVKMaM?
rural	Y8SKB=b
rush	PTEA@;Y
rut	d?RBGK@
ruth	>UEQVKP
räumen	aZK@EH?
règlement	nCJ,N<0
règlement :	dJVM<MH
réception	NJW?YHF
réception de	CSJ@dJ9
réclamation	SHaMFLF
réclamation écrite	PAaONOL
réduction	=FSBT^@
réf	MTH?W?T
réf .	MTH?W?T
référence	MCPH=Kc
régie	UMN7aEF
régie des	NER>^KC
régler	~1=*GL9
régler avant	r:I;F9:
régler cette	_LI@@FY
régler par	iJD@CHL
régler pour	kFIC;IG
réglez	b=23.a;
réglé	TT=AUQ?
réglé par	4W?=iH?
réglée	BMG@iH<
réparation	d[Q83FB
répondre	ONMA[K?
réponse	K09<Mea
réseau	SJI?OB[
résident	Fh=G>HK
résiliation	<4a<L7^
résiliation .	<aIFFJV
résiliation avant	DAcNJJH
résilier	81aELHa
résiliez	<=mI==5
résilié	p/,Sa:+
résilié .	o>8=D>>
résultat	5a<Y=P>
résultat :	;^B[B?<
réunion	;BNFRGb
révision	E5UBD<c
río	BRaA5]L
ríos	>PLaDNS
rückgabe	;3FJOCe
rückseite	aTEGLK?
rückstand	r=4:9G@
s a	dIHB?JS
s d	aLK?WD/
s n	NUIUVK=
s p	T0HNRTL
s r	;VUUHYN
s v	>Y@HAJ[
s ¤	UJHW['?
s ⏎	Y:OHRSM
s'achève	BaVE>J:
s'achève le	BaVE>J:
s'arrête	7iLB9F4
s'arrête le	?[UF@H<
s'il	cANEDHG
s'élève	[=GP[F4
s'élève à	[=GP[F4
sa ⏎	aTVPKG2
sabato	KEY5MYK
sabato febbraio	BLV>N[I
sabato gennaio	N8=BXUX
sacco	j8KO9=;
sache	aCUFDLC
sad	M5Z<YDM
safe	8RJXh9=
safe .	B1JTiDD
safety	;r=4,HD
safety record	<wBB>F)
sage	M@ESVHS
sagen	PJaA@BM
sagt	E4e@_D4
sahyadri	9UHZNAN
sai	U9QC]I<
said	uF,CQ"1
said .	V@GSWB4
said no	cSJG@LA
said you'd	Oc@BM>:
sail	HYW5AaM
saint	QC>6XI^
saint aubin	bDEDEIS
sainte	>PB9]@^
saisie	S;EF[GI
saison	RWTF,;Q
saison ⏎	bQHIBKA
sala	KMK7O8_
salaire	;HIk;JA
salari	==F^AGT
salario	>BIg=EB
salario base	DEJbDJE
salary	>;;k=9Z
salary on	O<IaMH4
salary ⏎	?BKWBH]
saldare	kDC7F?<
saldare entro	hGGB8FB
saldata	:YKDcLG
saldo	D;-?V+m
saldo .	@cA@JL=
saldo :	HAI7fJ7
saldo a	HYQZ:LA
saldo ¤	R:I6^BG
saldo ⏎	J8D:3<g
sale	::IXAy;
sale .	VHSW??@
sale el	N@Y]>F;
sale of	M?Cd:CO
sale tax	=?JM^<T
sale ⏎	G6D7CdS
salida	R9BZS@G
salina	A^L?<JV
salle	54XIHa[
salle de	>LZLD_8
salle des	E>^HEIT
salon	QCAS8WO
salt	4UQH0Nj
salt path	=EMJ@Je
salt road	EOL<AX[
salud	4<N_U@b
salud ⏎	=CVL]LX
saludo	LOSWWC=
saludo .	ALD^]I=
saludo cordial	>CZMRNV
saludo ⏎	WU_AII-
salut	ZDR9_:C
saluti	^?RCYDD
saluto	4RWZ8GN
saluto ⏎	?OTJBMW
salvo	8"VDXSe
salvo aviso	@9QNIL]
salvo disdetta	N4JKAJa
salvo que	L:ZHNIQ
salón	O<@TG_3
sam	N=FH8=f
same	MM]BI:V
same .	<MDTKHa
same account	X8Cb5IR
same as	:Zg?SB.
same day	]dA;R@6
same term	ACRKJNb
samedi	E4L:VRa
samedi janvier	E8GC[VT
samedi mars	KF[MWN@
samen	h063U8D
samen ¤	a6:7X<=
samira	MYKL>FR
sample	R=IE@^O
samstag	G>E9RaW
samstag .	=EaHGRW
samt	SA[ZDH?
san	_-8JJ1a
san isidro	D@B[@EY
san rocco	N?BDWI[
sander	L6@U?>e
sandoval	Y=C[SG=
sandra	a8b:N?6
sanitaria	OLCM7C^
sankt	VW6U+=P
sanne	LXNDI;R
sanne ⏎	SZOVAK;
sans	TOL6OSN
sans autre	gCHLDM?
sans engagement	;;NRMaU
sans frai	@0W5FWZ
sans nouvell	:IjLCG:
sans objet	8BJJiMB
santa	OF@NW6L
santé	@P=SXWM
sanz	>QBYOLU
sanzione	m7E>4FR
saoirse	WK>8VTB
saranno	IK:EOJa
sarl	FBL]WH@
sarl ⏎	?JQaRMF
sarà	ML>dJ@T
sat	BEPFFDi
sat feb	O6O[79Z
sat jan	P0AV+Jd
sat january	7CTU:WZ
sat th	ETcLDG@
satisfi	QOLBaG:
saturday	C4TONaV
saturday .	K>NG>[V
saturday december	f4BJ;7M
saturday february	17Y?BVe
saturday january	?@NPPUV
saturday march	RJ^A@d1
saturday th	HNZUBW@
satz	Af8DODE
satzung	T[BDQI>
sauer	M<DZK9:
sauer ⏎	L<EXM<=
sauf	Q#aM3LX
sauf congé	C9kIKK:
sauf erreur	nB?K<IB
sauf résiliation	<;DJAFg
sauf si	DBfZFK=
save	8;C-F{8
save %	A<FEBj7
save a	KAGCPd<
save ¤	I?KAMaA
saved	.TFYSUJ
saver	(hQP-6a
saver ⏎	?WZSFKI
saving	FIAY:_Q
saving account	?ALVZLP
saving bank	Z[=P:BJ
saving ⏎	3a:L:N[
saw	?WWD[JD
say	>UcSCKF
say so	9[UZ:>P
say that	<IATeBE
say yes	G=HJJf;
says	a:ETG&_
sc	JMJ<C9f
sc ⏎	OVRC5D[
scade	SWM4TG5
scade il	FUN:aMC
scadenza	UjP3C85
scadenza .	=VdCUF>
scadenza :	aa82<:6
scadenza del	==aLYMF
scadenza importo	XCGS2YJ
scadenza ⏎	UFN2Z;8
scaduta	XR7GaLD
scaduta il	SB=HaMG
scaduto	cCGLBMG
scaffold	07J=>Zi
scala	>SCA8Ei
scala b	P;AIDKd
scan	G>9R)Ui
scan is	@JNJANc
scelto il	V^HL=JI
schade	:SLN[AH
schade dass	LO7VaG7
schaden	>9KeRHQ
schaden nr	A;Ff:HR
schalter	W6F>aCR
schedul	85EFo/W
schedul for	G=HQU<]
schedule	UeJR'0D
schedule of	TQLXBA8
schedule ⏎	UmEL#A<
schein	Z[>D:FA
scheme	NCXS:RR
scheme .	Dab@;F8
scheme ⏎	K8TbN;H
schicken	?J_8CH^
schicken wir	86b<>Jc
schließt	?^AF@_?
schlus	2fL?7=Z
schlüssel	3nR7SB+
schnee	BFPFQEa
schon	MG[RIN>
school	O3>BQKg
school :	9A]EXGT
school fees	aIK@QG:
school office	g>I5X@F
school ⏎	W;G5V'^
schreiben	^;V@aB9
schreiben vom	S=KIaM>
schreiben wurde	S<UJSLU
schreibt	ZTTFBK?
schreinerei	ZEK5RBV
schriftelijk	J4hUIK;
schriftlich	I,eJ7AU
schrijven	/RN>pA?
schrijven dit	J^I9QKC
schrijven we	AHOSbFA
schule	VY;C>MU
schulgeld	hGAADF<
schuljahr	UQXBQE8
schutz	I]NBWB6
schuur	:XJI@JY
schwarz	@[KHHIP
schäden	M[AX=E=
schätzen	BECLLMa
schätzen wir	BECLLMa
schön	NOBQX>M
schön dass	W@SCQHG
schüler	bBMMHNA
schülerin	bETIEGC
schülerin :	bETIEGC
sci	ZKFA<@X
science	ZCF<7<_
scolaire	aYA6P<H
scolaire ⏎	[ZE9JBF
scolarité	a?DJQMQ
sconto	NGA>cQF
scor	LZH8DDX
scorso	MHbNDNC
scout	aIQ=S<?
scout ⏎	eDHHEDA
scratch	_G7XV8-
screen	FT8VUHM
scritta	ZRQL:MC
scritto	S6HFcH:
scrive	KOYGTH9
scuola	TGGEP6X
scuola dell'infanzia	S=?SDC_
se	HQWPL@N
se acaba	P[PGFF=
se aprobó	YEAHZK9
se carga	>@bJ]MA
se cargará	NDV?[E7
se entenderá	?HfJENF
se entiende	[;^MCL>
se entrega	=RLaJLC
se extingue	Vf6LBMA
se ha	c;0SRB_
se il	^EPSKI6
se invece	A5lJDKC
se la	Y[8a0>K
se le	Y7;<aEY
se lo	4WGE]YZ
se no	[<^K9J<
se non	DT_I(SE
se poursuit	M?[KTNI
se prorroga	MNeIIJ<
se puede	VaDFBJ<
se queda	OXV9JDQ
se renouvelle	IHPS=GV
se renueva	7?aALAP
se te	Y^@>?C?
se terminant	=AGNfI;
se termine	<Wf?TE,
sea	@BN:ZZQ
sea view	=BFERM[
seal	9?MEc=a
search	D2B;6^g
season	1Rk-X]7
season .	]EW<XN0
season on	>QMD[<R
season park	=QZHYD<
season ticket	<WbC^/*
season ⏎	JTGBK9^
seat	UCU8SWF
seat and	YPYDO?=
seat for	]7Y=H>Y
seat ⏎	5RRBGVX
sec	MP_GR@C
sech	WRa;:D@
sech monate	LcJICM=
sech wochen	GGfBGGE
second	u"NX.JH
second half	n8@RI9&
second payment	pJN9>K=
second year	<L[UGFO
seconda	a,7>WUW
seconda rata	a79@VFV
secondary	W3F>H;Y
secondo	QP_KCL8
secret	?VB=AbL
secretaria	NDHGaNC
secretario	HDL@aH=
secretary	WQM28<Z
secretaría	NJH@VCX
secrétariat	RAUT?GS
secteur	<gGC:GL
section	_QA6Y1J
section ⏎	dB=<S2O
security	2_KUQUC
security deposit	:ZGTd?.
sede	K<NMPGa
see	HV8KdN>
see it	OFEmC;6
see the	OC8OSaN
see us	KVMAX@O
see you	CXE>iK8
see your	RaH;NEC
see ⏎	CPQ@]CN
seed	+D^hBQL
seen	CE=I=Tj
seen :	f@JD?JR
segreteria	]QaC<C1
segreteria .	f?>LLLF
seguimo	;RaKFLI
seguir	M]E;b<'
seguito	CG^V>LV
segunda	J]T?DN=
segundo	l98H?RR
seguridad	@7<bNY=
seguridad social	>AJdAEE
seguro	WLZ'FTG
seguro de	UWaF3C7
seguro del	aTKM;OF
seguro la	[N9EXJ<
seguro se	a?IGZF<
seguro ⏎	L]WF8ID
según	L6WZWI8
sehr	E_?WQCL
sehr geehrte	;PKZYMJ
sehr geehrter	WY>NK:L
sei	X9XWF8O
sei denn	aIWMHM=
sei mesi	^5L[HJ@
seid	W?W@QGA
sein	t-S9G82
sein .	h5aA%<;
seine	F_PLGM<
seis	=Xa?ONB
seis mese	<T^ALQ<
seis semana	QR@KRKT
seit	LJIK<Bb
seit .	NRFQ9:[
seit dem	8BIWUWV
seizoen	aGYGGF@
sekretariat	J8_ZBKF
selbst	SYA7@SX
selbst .	FYE;5YT
selbstbeteiligung	I@Ua=LA
selbstverständlich	=X^G[J6
select	E8?;:r4
select for	?BK@@g@
self	T7A<VIa
self storage	a7C>_BF
sell	4YCC;_X
sell the	<aF=RGR
sell you	:VE[>?T
seller	,UBdF1a
selon	?GR]QLF
semain	GQaNOJ=
semain .	SC>FRVV
semaine	GCYK?A]
semana	C][CE;K
semana .	QT@ERJX
semester	[C<H4?[
semestre	Z-d8YC'
semestre ⏎	gGED@LF
sempre	GNTO]B0
send a	<aAMNTJ
send an	D=SJaLR
send back	J?>_WHP
send by	JJRQ8YM
send in	<5Y=e?S
send it	H@HTKVV
send the	ATHNEaD
send this	YFKO9KT
send us	a*R@D>e
send you	;@Rd1VW
sender	KMI28aU
sender .	a?L8BXO
senior	F^6B?TT
sensi dell'art	[J@LCNY
sent	W7ULX5R
sent :	FHcGCHN
sent back	a[OAAG;
sent by	CDLkDJ?
sent it	GZHS[D6
sent to	?6QNW;a
senza	XYF?MIM
sep	PeB9A6G
sep ⏎	KeLMIN?
sepa	@9N9pE;
sepa lastschrift	5IMKkMN
sepa lastschriftmandat	eNMK=NM
sepa mandat	YCA;ZH<
separate	RFaYBJA
sept	AR=KX<a
september	VLUR03a
september .	?UYa@5Q
september and	V>bAALV
september to	L:HFXTV
september ¤	]4FZ%<I
september ⏎	;[I%Q@]
septembre	YVC:V?H
septiembre	R6]D?KZ
ser	;OOVUBY
sera	L7NZFSZ
sera coupée	OEFF@F^
sera pas	:M.FX<a
sera prélevé	;QQ:eK@
sera reconduit	>&mH?Ja
sera renouvelé	;9nHCJB
sera résilié	t;5;H@:
serai	PK=DQB[
serena	PQOBYG?
serial	KiI?15H
serial ⏎	FXKE>?Z
serie	@kAD:D:
seront	M>LX?TV
seront plus	Kb@LPK=
serrure	LWHHZJ<
serv	?O_>0Ga
serv .	G:H@DBj
serve	OZN@=UL
serve più	EaRH:I:
server	E>WLWHa
servic	3fMCHEX
servic on	?gFR8L@
servic ⏎	9a;TDRQ
service	JjDA@@X
service .	P:U:D]Y
service :	?QS9QT^
service addres	jOPL;P@
service charg	cLOKEOE
service charge	k2=2DAV
service client	MBZF8Hb
service des	AaJ]KG;
service description	aJMVCO=
service due	3oA>4FA
service is	BU[MWL:
service on	V?GU6>]
service will	IFHHgJ8
service ¤	HVMYVL?
service ⏎	FV9OKFT
servicekosten	iFLD:KH
servicio	BWMRN=U
servicio de	>aOQQEN
servizi	MXK=aF6
servizio	GSI@a=M
servono	MSNJYJ8
será el	=NMTII^
serán	iHCF;MH
ses	T-O@GT^
session	hYFD7*K
session ⏎	bCJI?CM
set	Q2I;IWd
set for	X5^@HPN
set up	iB+,PPQ
sets	I3Dl3RD
settembre .	GJ]C8Ja
settembre e	Q?PW7La
settimana	L-a<L@U
settimane	BEjZG=F
settimane .	6TZa:HP
setting	[5]KMG:
settl	M;8MtF"
settl .	GFOBfK:
settl by	k:>5LC5
settl the	9HHXbI?
settle	~'7=2D8
settle by	bAGBRF9
settle it	p:BK:L=
settle up	q7F>><:
settlement	]9Ba=O2
settlement administrator	SLMY<G@
settlement ⏎	:TLbMIK
setzen	rAA;9HD
setzen ihnen	gF>MFNJ
setzt	D?iKIM>
setzt sich	D?iKIM>
seul	Z]G@GRD
seul .	Yf7KFLC
seven	OOCM@XS
seven year	J_R?=X6
severn	I9D>^Eb
sevilla	b<PFFLC
sewer	gKKE@F?
sewerage	jCMFHK<
sex :	FENLHLb
sex sexe	MbONNN>
sexe	MbONNN>
sezione	T@XYCNC
señor	WN]@IJ4
señor nuestro	USWJ>OG
señora	HBaW[T3
señora ⏎	;CYX?KY
sg	@HK?Z@[
sgd	U7DO]9C
shall	XfT]83-
shall be	DKSkA>=
shall not	Q_;LDKS
shall pay	aRP:FHG
shanti	Y9BETJZ
shar	AB7u"NA
share	a'Mn72"
share is	RDFWSC=
share of	VCHaCD.
share ¤	qDI?5G9
sharp	Z=CEBGX
shaw	JVIZ6@Y
shaz	YDPX<8O
she is	=fC@:DO
she'll	MI>4d8G
she's	aVZ8N>6
shed	/bUNU6M
shed ⏎	JZS;;BP
sheet	J4:;?*x
sheet ⏎	;?GA9Im
sheila	QOHK;JZ
shelf	?THSa?6
sheriff	NIM^EJ?
shift	Md<A5SI
shipp	ZRHV1R@
shire	b?D[?R8
shire of	i;GV<D9
shirt	Z>FKY@.
shoe	J1V]IPS
shop	PkFI;P:
shop .	OeA85a2
shop ⏎	3WDYVDN
shopp	>UBSbJ1
shopper	KQFW;PQ
short	L?HZ<8c
short .	aLS=?BQ
short sleev	98KHD@n
shortfall	c<H;?GR
shorthold	@]GIHMM
shorthold tenancy	@]GIHMM
shot	AhJ=D<H
should	?G:lC>W
should a	NYJ=_CC
should arrive	=INdBJQ
should be	83GjM1^
should have	aJAF0:R
should the	?OZ^GJ>
should we	8Y?PC>a
should you	VRWN>X3
shout	>SQ>K:a
shout if	<ZVKOIR
show	>U9MF]Q
show it	>aZEWG2
show on	U0Gs-9.
show that	SGNFa>O
show the	DAJHTIb
show this	<9SAEf=
show up	9IXcOA:
show you	J5D3TZW
show your	=UI;RQT
shown	V:D7XMU
showroom	A]IFJ[?
shri	OF@]SCF
shut	Z?VPL6U
shut for	]NOXBF?
shut on	M<XDGGa
si	OObIDDF
si chiude	DHcOMNL
si el	]QNU<H:
si intende	EKbLFNF
si la	YRTH8MM
si le	>]TLFW>
si ninguna	F>gMMOJ
si no	_=g:'DL
si nous	P<cG<LB
si paga	c6H:GFX
si prega	[=SVBJA
si può	VRZE@L9
si quiere	RaEDEJ=
si rinnova	<AaDOCO
si se	Z]CEBL?
si su	K<AE_La
si te	CPGD[Z=
si votre	A]UXFL>
si vous	F@j?ONE
si ya	eKUH7I>
si è	W97VSI]
siamo	JBQM,Z[
sich	MAX9EBd
sich bitte	TM?IDKU
sich der	I8rIAF0
sich die	Y>VGDMR
sich ihre	REdL@M<
sich jeweil	a>WKOK>
sich nicht	5j8A3E]
sich um	B,fJAKK
sich verlängert	WD<IFK]
sich wenn	A;JNJK^
sicher	U6DADHc
sicurezza	9RZM[LF
side	@J@H6Ln
sido	MU/TSa<
sie	QJWO<MS
sie am	cM=FT?A
sie an	T_LS:G6
sie auf	[<PLSNG
sie bei	Pa5HIIP
sie bis	9BcX"YH
sie bitte	H]NN4@U
sie brauchen	4KXJaFG
sie das	HWaHWG1
sie den	lNH@'=Y
sie die	^:^4>[?
sie erhalten	56@o.[4
sie es	XcOI<K5
sie für	QSS?;GV
sie haben	P?OXDZC
sie ihre	;HE<B^Z
sie im	7[LZDY8
sie ist	TJ<OLE^
sie mir	aMK5EHM
sie mit	HOTBB]7
sie müssen	5FFa^GV
sie nicht	,9hR]BU
sie noch	@NC[7UV
sie rechtzeitig	Ud<I@I:
sie sich	GaH1KAS
sie sie	MWXA:LX
sie sind	D5P:UEa
sie so	=B[bDHG
sie spätesten	f[?3CJC
sie uns	MNSH;OW
sie weiter	ZaGK<K;
sie ¤	o=DF:=>
sierra	>3^Z7E^
siete	7?cL[LE
siete días	?HdONOM
siew	AUaS?DL
sig	RBIFaO@
sig .	[;NMZJ.
sig ra	GMI>WTP
sign	/TRFGPe
sign .	CTcSM=E
sign and	OMBBEBe
sign by	&N=S6Ye
sign for	Q=Ca;;W
sign on	]0VQOR@
sign the	Ea?K6B]
sign up	<IP?Jq+
signature	P@GGPXU
signature .	Z6I<JEf
signature :	11PaC]^
signor ⏎	;a<WYN?
signora	g,SNOC8
signora bernasconi	U;KK]MA
signora ⏎	U5dHNMA
signore	8F:BgJY
signore ⏎	<M<GhND
signé	WIP>LMT
signé le	aL9EQ@T
sigu	5Wd<>=2
sigue	=C[LaLJ
siguient	^MJITL;
siguiente	G,jNWA:
siguiente .	O@fHCF:
siguiente :	T>QNENX
silver	:J<XAR^
silver ⏎	BQI>AaM
sim	9bM6WZ#
sim only	?THLaFC
simon	Gj59?6[
simon rawcliffe	A_J<;Ga
simple	M6b@8W[
simply	6K]:NEZ
simply carri	C7hNCNV
sin	ZX@6JPO
sin costo	7IYHRLX
sin efecto	QQ<<aMA
since	SZJ<8<_
since .	XQSF;KO
since january	A8EARFi
since march	>ZUMKKL
since november	QXA><@U
since september	G9FJJMj
since the	X[PK?GC
since you	Q[OIXM)
since ⏎	J:MD@Ak
sincerely	WAaGICQ
sincerely ⏎	ECbLRFT
sind	PDWJ>A]
sind .	a1C:8?c
sind bis	aCI<DHV
sind januari	?:TKHIa
sind noch	gS7C1HX
sind wir	[;YE=JU
sind ¤	WH=YCFD
sing	NMTD:TV
singapore	7<DMAPk
singapore ⏎	9<GQFCg
singer	f@BD?;T
singh	;UMAAFe
single	HY20e=K
single person	FDMFaIC
siniestro	<aLU8GN
sinistre	@RXNUMC
sinistri	@CZ^DLG
sinistro	8<RUeJD
sink	bHK>KID
sink fund	fEKAEK@
sino	FaDFBEL
sinon	aPP2.a,
sinon on	O=eLGKG
sint	@U@Ab;N
sint godelieve	YIGX?NJ
siobhan	PHT]1DV
sir	TcLHC^)
sir ⏎	?ZVURH>
sister	EG8[^8Q
sit	YTPAUG.
site	BUUE.VU
siti	@TKZCLS
sitt	bUT2CU0
situation	^X9LOJ6
six	KJlY)RF
six .	a7Ja=R;
six mois	I2sJDG7
six month	/Zaa:LM
six semain	QQaJDL:
sixty	K.b@]IT
sixty days	Y2dGFLP
size	CaMZ9QH
sk	[BN<JE]
ski	VTH63VQ
skiing	NPHIF@Z
skip	b/]0MR/
skip the	KD_@aB<
skoda	@kGI?H8
skonto	vDF996C
skylark	Y[JE@ET
sleep	GAU/IcN
sleev	98KHD@n
sleutel	>cP?:CM
sligo	VRI>RW?
slip below	IZXH=GK
slip by	*;X>D<q
slipp	bRB94QD
slipper	5NAAD[_
slot	<V]33Ia
slot .	K?GACW[
sluiten	KLR>O>X
slx	JgCJDF>
slx b	JgCJDF>
small	NC?cCTD
smart	W4O<QGa
smedt	WVSG@IG
smile	a6F:/>g
sms	G2LJXS[
sms .	M2N?UVY
smt	B7DNSDg
smt .	K9DPUEa
sn	KPHJ=Ka
snap	bMJASN2
sneek	WOHN:VL
snow	C?[FRPY
so	aR?ZQ7D
so .	TK@S27[
so by	7MVcD>O
so can	nAH>=A<
so do	OWH@ZS<
so don't	d?RA:FP
so far	j7G@<CU
so i	XQAZ4X.
so i'm	FHFZ[H?
so if	U]UCXA2
so in	I<aJaL=
so it	W[=WF?>
so it's	WMCVUC4
so jan	[@F?VE?
so lange	SbAECI>
so no	0)cYF>f
so please	ZXB2[=5
so that	^FZM"6X
so that's	oP@47B9
so the	AV<UX<P
so there	5ORZBAa
so there's	5.W4a8h
so this	WUFNX;4
so we	NN5S+Q^
so we're	ERCLbD8
so we've	RLMO<_8
so you	FY]+a1K
so you'll	V^CH:G=
so you're	5;RaPIK
so your	HT>LB8d
so ¤	a<JQ4@W
so ⏎	bHGQ9BG
sobre	i:Q:9GR
soccorso	BbTGBK;
soci	S<_MHNA
socia	<ZHDTKX
socia :	=Q]GYM>
social	7C>v'>Z
social security	@=IV?>b
social ⏎	0H?r7@:
sociale	Y/IP]D7
society	>dFJY;E
society ⏎	:YPQW?O
socio	JN^RP:D
socio :	a]AE5HK
socio ⏎	;_IIaI@
société	STQJ>RM
sock	:2[5T?f
soep	O=O@4@e
sofa	R.>?CXe
sofern	N3tB?IH
sofern er	KDqNKM1
sofort	TKTY?LG
soft	NSO?YHA
software	]:bHBFN
soggiorno	;SEDQZU
sohn	MaTOK<0
sohn ⏎	FFVXUH@
soin	J:F]JPI
soir	O]ESOL@
soir .	JaGMHND
soit	dJNI?9J
soit ¤	^BJUBD@
sol	PRAS<]8
sola	UKY5C@R
sola .	?H]G;GX
solange	SVEDP]7
solar	2F=P]d3
solar ⏎	6TAIfO:
sold	%:DnP^T
sold .	+[Cf8DP
sold the	5OS^UO:
sold to	W;VCYAT
solde	P;8PT.Y
solde de	QUH[9CC
solde ¤	O=C.a3X
soldé	=XD=UEX
solicite	DY[H?JB
solicitor	]KBCU9@
solicitor ⏎	U?GOOEU
solicitud	<]IY:JQ
solidarity	95DVY;^
solito	F:aY=HT
soll	IQTG@KU
sollecito	m=O<EA?
sollte	a?OR6F:
solo	8^Y8VEK
solo .	ZXXG0H1
solène	D@L9Y?b
somebody	>OaHODV
somebody else	USM?:?W
someone	FZI5D7]
someone else	>g<?VB<
someth	(eVTAET
somit	>h=XEC8
somm	T/XSV<Q
somma	a;<b,D3
somme	f-B8a86
somme de	K?@>eE?
somme sous	aNKJDMN
sommer	EN>@=7g
sommersemester	[EHX9H?
sommersemester ⏎	gHI?=JC
son	lLAO6<?
son terme	=[aJEI;
son ¤	nPA88@6
sonntag	90XAAeS
sonntag .	A=IDH_R
sono	gYF.QP"
sons	dWA<FHJ
sons ⏎	jOLD<CE
sonst	FNeH%Y?
sont	JT]<UU7
sont pas	XZHJJF9
soon	HN[8^L;
soon .	DXYC[>/
soon as	RGWE;YP
soon ⏎	KDTD^F<
sooner	VSN2?XE
sorgen	S:I?XFV
sorgen sie	VCB@IJ[
sorry	0EFo]4N
sorry !	4ROTiT-
sorry .	QWKUP;G
sorry about	CEKaLCR
sorry for	26BQJBj
sorry to	;ZC]U;G
sorry we	i;L;:CU
sort	s9HMC>@
sort code	kEF=9BK
sort it	n7KCFD5
sortie	CT9Qc:O
sosa	<aVHIJD
sospendere	YWPM@NG
sospesa	TD>FJM]
sosta	GTA?LZI
sostituito	<GdJRNI
sostituzione	SLJ@<RY
sotto	P7=YQBU
souhaitez	>HaLGV5
souhaitez pas	C9oNIB8
soup	7;C>P=h
source	@ELa@LW
sous	[SGPEZ8
sous jour	W?VOMKG
souscrit	Y]BE3DT
southern	CN:[>[I
soy	^THQK6/
sozialversicherung	U9Ea;D@
sozialversicherung ⏎	?=IbFFC
spa	DbX1/PJ
spa ⏎	KZP>;SN
space	H^QCWK,
sparbank	JM=858f
spare	17TR[LZ
sparkle	@CJ<eU;
speak	Zb@C>Z3
speak to	_UDF@W9
special	L/6FQjI
special assessment	hBJ4=BV
special levy	WDJ?_F8
specialist	?;HU@Gc
spectacl	/o2<5:M
speed	V;UFVS?
spend	"X7O"lT
spend it	/[Fb;:S
spend ¤	01D4:u=
spent	At?N65*
sperren	lKDH9GH
sperren wir	fLGI?HJ
sperrung	F>JHUKa
spesa	J;FUNIa
spese	t9E6>RG
spese .	dFDKCOB
spese di	b8B8QW7
spett	OJQC8V[
spett le	OJQC8V[
spielzeit	F8cLFNU
splatnosti	]6<2[<.
splatnosti :	H?E?bF9
split	a4Na4D2
split it	d>SHFME
sponsor	]EJ<c>,
sport	Eb<7Ma:
sporten	MU?J_L;
spot	XaH=KDI
spread	l-=0RY'
spread it	n<B>BH:
spread the	EEJDaX9
spring .	EaaE7W6
spring term	_1BNO2P
spring ⏎	T;@O8Pa
spät	RGH]>G@
später	<adC<F1
spätesten	_E_Y0@8
spätesten .	MMNa=DS
spätesten am	^DaY)@,
spätesten ⏎	^IYI=MI
sq	TT<G?LZ
sq ft	Zb?KCC6
squad	a<GF[B4
squar	NAJ;eF:
square	KCK1nG.
sr	U@9dD;N
sr .	T>:eD;N
sra	A=GJbZI
sra .	>=JJb[I
sri	TDE?VPR
srl	VREVHD>
ssa	aVI97>T
ssa ilaria	Z[LJ@GG
ssn	?CIb>DO
st	V7BHT<]
st .	PGGUS6O
st february	=AaUY9V
st half	aGKDVI?
st january	VOSJ?HP
st march	;]XG=W?
st of	]WB@?EI
st payment	VKMMWH:
st ⏎	OAT:OVV
sta	]TQC3D9
staan	Y.d>T>H
staan .	Y9ZGNJS
staat	b8P_=>E
staat .	bC>AOMS
staat er	FERZ@JS
staat het	cHES=LE
staat klaar	C=REAH_
staat nog	gYL@6?-
staat op	31[aSXF
stad	I^R97BQ
stadt	SZB;U2H
stadtbücherei	DN06<=f
stadtwerke	Z,J9_?N
staff	*]@a@)c
staff train	P@VNCH[
staff ⏎	:VHb8CF
stage	bCC4TGG
stagione	C5fIUKD
stair	+E>M*:w
stairlift	D_?BA_4
stall	H7N-P]a
stamp duty	Q>S=4X_
stand	D[L:g4G
stand .	<;UIIFf
stand :	ZQJXCN?
stand order	L;G:aAR
standard	3oMJN9>
standard rate	=hJIB?=
star	VFU?Y[5
start	:=G>Sbc
start .	WHbB5BQ
start :	-ELRV5a
start again	P<J9H>e
start date	DEGEbKJ
start jan	9aDDRM>
start january	XVIK:8U
start march	BY>;gM2
start of	U[ND8Y7
start on	W)HGG%r
start ⏎	;aKGJCN
stat	?OSMD^N
stat of	L_NNML>
stata	[A9YSBO
state	HTIN@>^
state of	@NFKZEX
state pension	9>FYCI^
statement	C,HT=1z
statement .	cBUFEL>
statement as	7DMORLa
statement date	g6ER4FY
statement for	JPEN9A_
statement is	OJNe8ND
statement no	;HVRMJa
statement of	RMJ@<=b
statement period	L@K97Ie
statement will	<:OGUAd
statement ⏎	J-?T"8{
station	0g10NG]
stationnement	>]B8S0W
stationnement ⏎	9aC@Q7Z
stato	AZA<JCa
statt	8*TNJeT
statt .	=3TUKWT
statu	4;;OfaW
statu :	0M=XXa=
statu ⏎	TDL8TF?
stay	?ZM@O?X
stay .	8oGK>G2
stay as	3/NVB?l
stay at	5/NU8Jm
stay in	:W[KJVI
stay on	9_@8fE?
stay open	FIaL<IO
stay the	=4XIUFd
stay where	M3:EWCa
stay with	@bQ>,=Y
stazione	L@FBT^9
std	H6>aW<U
std .	N:?]5=W
steady	LYGP=EU
steed	TU[KBK8
steel	I>LbXA:
steg	?SZKVN@
steht	Q8aZ+SA
steigt	5Dd;R<Y
stellen	UU@?QCT
stellen sie	EhCJHK:
stellen u	eF@MGOI
stellplatz	@YnB=G%
stempel	6_<@QDP
step	[,CEDN_
stern	kIN7BED
stesse	D?kOLO@
stesse condizioni	FBhOMOA
stesso	PLWIRJ@
steuer	E:BPP@^
steueramt	Z:>QU=5
steueramt ⏎	aAE:PD<
steuern	?CNZXIG
steuernummer	bGHLLGE
sticht	;GPUaDJ
stick	W;D72XV
sticker	PoJ9G?%
stijgt	@EeNJOL
still	^XE0GKN
still be	ED?EaBL
still got	L^BF=<U
still have	YWQ>UD3
still in	]]R>8<B
still need	?SV@9Cc
still open	pO?@6B1
still owe	MXEZDI?
still owing	gUMB9HB
still to	VDI<P[7
still unpaid	s>GI:C=
still want	7[7LBE^
stillschweigend	T?aKGO>
stilzwijgend	N9iI9H:
stilzwijgend verlengd	WGXLAL@
stitch	^:E8QCP
stock	GE@GEjF
stone	U]J@SC6
stop	QaY"ZX,
stop .	6NVAU_F
stop at	_W<AM<D
stop it	T6jJ?H=
stop on	Ln7*?O?
stop the	J5cL[FI
stop to	PLMJ<^=
stop work	_b.D=@E
stop your	J7^Cd;6
stopp	NYD:Z9C
stopp the	U8BFQCY
stoppen	Y@YBF@Q
stoppen .	Q>FIHLa
stopt	Ej@7TP6
stopt uw	a[EB;IC
stopzetten	X9bKILB
stor ⏎	UZJFMR@
storage	fWK*UE8
storage unit	TVX=RI5
storage ⏎	WGA@_AE
store	KC@HR_L
storm	RKT^:LH
storniert	7EEFoI6
storno	7LRIgNG
stornorechnung	+IJGkKX
stort	bA>W:G>
storten	n;>;CB:
storten tegen	cFICAKF
story	L@E^>CR
straat	KH8<:[]
strada	DAGF?Gd
straight	AI5XcW<
strait	G_E>6G[
strak	L;aJ=YQ
strand	<FXP4Sb
strata	Y>W9WB4
strata plan	TDD>]D9
straße	U>NN<Fa
street	=A;57bp
street .	D1B>TVf
street ⏎	BU<BZGM
streichen	MPD?VZ?
strictly	IAK=UX[
strike	FIF^N<U
string	YVTR9=F
strip	35B:9ga
strom	UZA3M=L
strom ⏎	iBAD7IQ
stroom	L9GXJA^
struck	a:EC=GU
struggl	c@HEDT?
stub	CDLT9E^
studenti	JaCGGEC
studenti ⏎	JaCGGEC
studi	aPJE>BO
studiedag	PD@A:Ie
studio	aSF?OGD
studio dentistico	ZOVI@H@
studio legale	h5BB<GW
study	:aE@:CY
stufa	a>PY>HB
stuff	ATXX>FT
stunden	I?;@bEX
sturen	Za?JFND
stuurt	=NYMaJC
su	Y<NaGGI
su abono	MeJ<VD,
su banco	f?HR>JD
su carta	@EZLWKJ
su contrato	XDS6@;W
su cuenta	D</afB.
su cuota	B9XBZBU
su pago	Y;<?[KS
su póliza	JAaBYI>
su recibo	P[D?QLH
su seguro	g/Z=4?3
su servicio	;aCTRLR
su tarjeta	L]@:R?P
su vencimiento	@SCNVOY
su voluntad	G@ZNYOK
su ⏎	8HKaAIK
sua	;D;ca6Z
sua richiesta	NLCe5F:
sub	BYLY9ES
subaru	K^EG<IV
sube	I;iMHN?
subito	Y@IGXID
subject	H>cL^P=
subject :	JBdLbK0
subject to	S8LU9^Y
submitt	TFAG0B_
subs	s6>1T+B
subscriber	ZYX<S;7
subscription	Z0i#a8E
subscription .	;LC;iCD
subscription will	Z@OGWG>
subscription ⏎	YMYG8FQ
subsidy	<DJAmF7
succeed	9aL>cH?
successful	@;IUj:D
successive	B9lOIN>
successive period	FAeOLOD
successive term	IAaOLOG
successivo	_>XFQL@
such	KIJB>Jd
sue	YCHQSQ:
sufficient	Y>M<aD>
sufficient balance	V?I=]D?
suffit	0PeZTG1
suit	W6N7L-h
suite	MJ]P]?+
suite .	EBbNGTF
suite à	U3K[TE3
suivant	RKZV6V3
suivant :	?TVXBZ;
suivante	>;kJWH8
sul	OFQaM8B
sul conto	H:OdL><
sul suo	6@A_]H@
sulla	A"gUZSF
sulla carta	>.mZ?H<
sum	VKQWSF.
sum assur	5XDVRHS
sum insur	<aXGIJ;
sum of	X2I8[[G
sum ¤	T@IIa<6
suma	S<I:aD@
suministro	_=VEGDJ
suministro ⏎	TD_K>J@
summary	&NR'4<z
summary ⏎	7a>85Bf
summe	M5:Oe01
summe eur	4?EFp:=
summe ¤	KBH3_?B
summe ⏎	[BDa+EA
summer	POO>NSL
summer .	KSC9[JK
summer term	L,bVL>J
summit	6KI;gUR
summon	R4C6LSc
summon to	U>GD:XT
summon ⏎	;>JDLCk
sums	I@EWYCS
sun	+%@QI^n
sun jan	J;DZ5Mb
sunday	],U9TaD
sunday february	P?WCCXQ
sunday january	N,QP8ZZ
sunita	JWD?MDY
sunny	aCJKIQ;
sunny tour	eMO<@L:
sunrise	EBPEGGa
suo	>SSbTH/
suo abbonamento	5aPDOH2
suo carico	[DI?PJF
suo conto	)9MafEM
superior	8DI?RaY
superior court	?CMFZIY
supervisor	?]KQFHX
supper	K;@N7U_
suppli	MaGC7WL
supplier	G6WZ]?:
supply	^II;NHO
supply ⏎	cIA96SE
support	*UZmGU%
support ⏎	V@TWADQ
sur	I<F[Pa<
sur la	:[]<GT?
sur le	Z5AQMLW
sur les	U?JK;aH
sur présentation	HHI=>f;
sur votre	9SHbS:D
sur ⏎	cDa9B<7
suraksha	RQLLXO@
surcharge	aEJ7a<1
surcharge ¤	LOLE^F?
sure	cNP8P@7
surgeon	^CN<RIE
surgery	BV<I),m
surgery :	=RIIE?b
surgery ⏎	aNE<<>Z
surrender	6VODbJ9
survey	>(;+7am
sus	DTMM[S7
suscripción	ZSU>8A,
suscripción se	W8YEDI7
suspend	a4N:Dc:
suspend .	];VD?^9
suspendu	N8;EOa^
suspension	QRMJ@]A
suspensión	aFHFEJR
suspensión del	_GIH@LT
suya	J:MMWN^
sv	B@N^YJ<
swap	;L_3a@W
swap it	8^SDFES
sweep	Df<4PY:
sweet	IUIcDH9
sweet marisol's	MZKaI<?
swept	WcN5P;7
swim	7aP<b9?
swimm	i67>A2c
switch	"Wa<EaM
switch off	8bS8>RD
switch to	5-R2NiN
sycamore	?Q^@ZDP
sydney	aF<9ATT
syndic	QE@T@F^
syndicat	OAXC<HY
syndicat des	JAZD<IY
system	aBL1_=J
sábado	E(dKG<a
sábado de	:4dP<?^
sé	YR^@4H4
séanc	dFCFGGQ
séance	aAFC/I_
sécurité	EaG;]A8
séjour	PaCQH?C
séjour du	]ILZ5LD
séjour ⏎	MaGVJD=
série	AcQE?DC
sérénité	@aaGGG?
sì	MTTDKU5
sí	>?aCXTL
söhne	7_GRPGK
süd	J^:JZE>
t	8GBNSPa
t .	9O.UiGL
t a	5N^GWIM
t e	U@IGPMZ
t l	DOUX=MV
t m	;FOM:X_
t ⏎	8><W>5l
ta	JV>+r&/
ta carte	TSLKZ@;
tab	^8K8TDW
tabl	O>BDUWT
table	jCH?-^N
table .	@YJWG[9
tablet	:ZQAKAV
tacitamente	GOaL>L@
tacite	DGgL=IB
tacitement	NI_LRM:
tacitement pour	P7fOKOF
tacito	5hNF;E;
tacito rinnovo	:]WIBHA
taco	A>ZC?]L
tag frau	MMPE^@D
tag herr	OLB]2FW
tag ⏎	=_?:S[@
tage	W,^WDOO
tage netto	hKIL>MJ
tage vorher	;<_GGZP
tage zu	]FHY@GF
tagen	^MAT=IP
tagen .	<]XLJL@
tagen ab	iHAEFL@
tagen zu	AYOL;N]
tagliando	RVA?8CT
tags	CZHCaC:
taille	d@WD:BU
take	TRO@PSD
take about	BYMH@TS
take five	KaIFHGJ
take it	UCQ*QKa
take off	ZFSJ>XN
take place	K2KOCZa
take this	EMGCaY5
take up	SSXX?E2
take us	cMLEGC@
take you	aDaN0=V
take your	OOMPA7[
take ¤	EOY3Y5R
taken	1M=?n<a
taken .	6UUCaEL
taken by	/a;Fd>R
taken from	H-LQG?i
taken off	M:GOdCD
taken on	QZN1M3Y
taken out	>aC:gK3
taking	JeF3I8Q
tale	TU@LEKT
tale termine	YaBMIN@
talk	Fm</->T
talk to	NhJ?BD4
taller	dTO954R
taller de	F>aKFDZ
talon	[KJ];LD
tamarack	PLJM[A9
también	NF?_M^9
tan	NOJ=?Tc
tandartspraktijk	PBOA_D>
tank	S=>0TXX
tanneur	FSL=QTO
tanneur ⏎	C<QDZFa
tante	8I8D9?l
tanto	GTVFVM>
tanvi	TX/]P8;
tap	PR86PTS
taquilla	JUVH7GZ
tard	YKaS-HB
tard .	f@TAMG8
tard le	LUWU/IO
tardar	i0XN6?I
tardar el	i6ZQ8@2
tarde	[RUH'QJ
tarde .	d@R7;=Z
tarde el	7MaE:YH
tardi	S6ZUMJ:
targa	Rf78G?E
tari	_@INIJ?
tarief	>ZKVPBK
tarief .	=WUIVIE
tarif	=[E9UEZ
tarif de	ADNF>Ba
tarifa	;UN>aEQ
tariff	ObT>>4H
tariff ⏎	J_YK:A6
tarjeta	6gRA[6F
tarjeta .	H;FWTBW
tarjeta :	7S[KXKA
tarjeta de	Fm?BKF.
tarjeta el	J<Y?]F@
tarjeta en	[H@IUMF
tarjeta ⏎	:cXEFH>
tarn	TN?W=VI
tarrant	BKKS?]M
tasa	^Q[>2D>
tasa de	dAJF@KH
tassa	a>VD7JB
tauschen	;BXVGN[
taux	AUPN6@[
tax	VA9TFAb
tax %	WVHISI=
tax .	]TSZ)>B
tax and	A>LS@Je
tax bill	THK8IJa
tax code	;=Ga:E_
tax collector	cKMECIB
tax deduct	<8HE7Gp
tax for	I_?EXH=
tax invoice	Y:G2W;O
tax office	2d<X8CV
tax on	UfKA/?A
tax return	Q;IANDd
tax to	VDNQ?LT
tax withheld	:GJG;Gj
tax year	R3LC=@j
tax ¤	O@HG14h
tax ⏎	q0BEF<J
taxable	CGLS7Ia
taxable income	RJMW@MO
taxe	d4N<[G6
taxe d'habitation	hJMD;KF
taxe ¤	JL?E_HJ
taxe ⏎	aHR>SIE
taxpayer	gIFFV@6
taxpayer :	jCJM2LE
tb	VSh9I7(
tb ⏎	XW]H5EB
tds	:YKa?JE
te	^;TL]A6
te betalen	c*="a:B
te doen	//EQjD[
te geven	R@cJBME
te la	O;TTc=/
te laat	h?S@>LC
te lo	WaB]-AE
te ontvangen	3?Bk1Y?
te rekenen	a<?B<FU
te storten	n@C=7D>
te vas	@_@HZIF
te veel	8Y;VZH>
te voldoen	a;?/QU9
te worden	OaENDOI
te zeggen	>K_@UH7
tea	_YI3%GR
tea .	eQK<DC?
tea and	9?GFEYa
tea room	=fSH=G?
teacher	;5Ra<XU
team	>T[OQPI
team vom	RTSJOL8
team von	S@]ERJA
tear	*BC?p[D
tear up	0:LBqF<
teatro	?aRJIMI
technician	U8bAVHF
technique	;YGXCCP
tecnico	9/[A<M_
ted	a:><^@H
tegen	hEL.C9R
tegen .	lFI<9HD
tegen het	=WcODOJ
tegen ⏎	@=?@[Ce
teil	]OaH>L=
teilbetrag	S;@a6DN
teilen	GBIa.=X
teilen sie	8H?WBGc
tejado	a;<=B?]
tel	=FL;I@i
tel .	@KL:D?f
telecom	HGI>dJB
telefon	U[KK@LF
telefonata	5^WB<HO
telefonisch	YPJ?5Ga
telephone	:CL^;[P
television	X9DSNa;
telken	a+ORYJ5
telken met	V9bKEM?
tell	1FjQN4]
tell me	Z1^N7=U
tell the	/Oa[a=,
tell us	4QeQQ9P
telt	G;eK=MM
teléfono	KWUQNH7
temp	BV5ScEJ
tempo	S%/V[<c
tempo fino	^47@P?a
tempo indeterminato	O?;FVJ_
temporada	3ZiC7G4
temporary	VX=<ACN
ten	WVHG_B7
ten instalment	X5ECcD;
ten laatste	bERLC<B
ten laste	fAH>;KC
ten minut	KPQ?GVU
ten work	FR@bACJ
ten year	6b6=e4F
tenancy	)]HHk<D
tenancy agreement	<SFACK^
tenancy at	VRWJ[H9
tenancy ends	?T:E]HO
tenancy is	8cFK[K1
tenant	MWGGH9Y
tenant .	AP@BDIa
tenant :	4d><QFS
tenant ⏎	wUC5(<B
tenant's	MaJ>XK;
tenant's copy	JaMMJNB
tendrá	UcCE:K<
tendría	gGDJ<JI
tendría que	dIFJ?JJ
tenemo	@fDG@HH
tener	;a[ABKK
tenga	XGSNTI3
tengo	e]4<:H6
tenir	<FSJ]HW
tennant	SOUELY;
tennant ⏎	SOUELY;
tenni	]KF=IZ1
tenni club	a2=@Na6
tenth	_:O>AYE
tenzij	O3R@IE[
tenzij u	PAGB8Ea
ter	L7BAbHM
tercero	HVFFL^3
teresa	UH4]YA/
term	abZ4D9;
term .	=RYQN9Q
term :	N[L.a8<
term and	ES_J@JG
term are	mFLC?AB
term date	?9[BRFa
term due	d=?.PD5
term iii	ZCKKTI?
term is	LlGFED4
term january	KBBZ@ES
term month	KaYAMF3
term on	4Wc=<@L
term term	hOOIAMF
term to	>XTEEJN
term ¤	x=M@-B>
term ⏎	=XL2_9V
terme	:g_=IB0
terme de	?WTNMNK
termijn	[.mLACI
termijnbedrag	L:MXWHC
termijnen	@CAeTID
termin	U<B)7/l
termina	-hZFP84
termina el	3fV9QD"
termina il	=aK@JGN
terminada	7>QZaJ9
terminada en	7>QZaJ9
terminado	bc:?:B:
terminal	O5PCZH^
terminant	5@G[dH:
terminant par	7BCTeIA
terminat	TgU@FE,
terminat with	HObOLL?
terminate	Ja[A1CA
termination	X[V<I@;
termine	Vb^4D=6
termine :	RWSNMO>
termine di	[LN?GHR
termine le	<Wf?TE,
termine per	Z5eH9J>
termine ⏎	EcMD7GH
termoidraulica	;WUDTFG
terpstra	Q][I<C9
terpstra ⏎	Q^UI<D;
terrace	M_>D1]J
terrace ⏎	aaHC>G6
terrier	L^KH9KT
terug	/JFv@LB
terug .	FSMaGW'
terug te	=GPf@MH
teruggaaf	-@FnAFA
terza	[XKF=J?
tess	7GXH>;]
tessera	JkD4J@>
tessera ⏎	J^BDTJ@
tesserino	:j@BAG>
test	Df49#IZ
test :	GbIMJKA
test due	8ZBD>AQ
test from	KcJMNI<
test is	@>DDCBk
test on	:;IaAEb
test ⏎	N>KDABc
tevoren	7RdECFH
texa	HcO>;>K
text	(NKDNdZ
text .	LYGQ?CS
textform	[>OKTN?
textil	7a<YMCM
th	ZMKCI:U
th .	C6I(d4a
th and	3R3WHKa
th day	.aBC@E^
th dec	iDIGA@>
th december	HC^7USP
th feb	KRbD7ER
th february	CT[]NU5
th january	Y:[MBKL
th march	@gcN?9,
th of	NTT2[<G
th so	b9C]4?9
than	fHiP'J3
than .	XHIXIG@
than april	Q=aaCI?
than days	UAcF:JJ
than december	e>FB??[
than february	XaCL5MG
than january	Y<UV5Y2
than march	Vo-DBJ=
than that	XVRCMF7
than the	SXTKIJ?
than three	E=_ZPLH
than you	h2J6]@F
than your	[Y[K7F@
thandeka	HcOHPJ=
thandi	n<4.6?X
thank	L;BCu9G
thank !	XEM@YA<
thank .	a_FK@C-
thank for	3RYM^HJ
thank from	4CGBqG5
thank to	?:[B3;j
thank you	U-<EjBO
thank ¤	fFHF<@D
that	VmK>P;?
that .	JlAPX,"
that are	NeLKFJ5
that come	Jj>P3@<
that date	lWJ7.>H
that day	OkKN./H
that has	CRQGGa;
that i	2O^B[HO
that is	eUKH74I
that it	^a,7/;a
that it's	@JWCaX0
that make	UHI@?[P
that morn	[R?O>CP
that one	YKW>LV8
that our	OaOCCCE
that take	U3ZBY=U
that the	QLKKa6N
that time	B_Z957T
that unles	cZCEBI6
that was	*2ZGf[X
that we	USLXMO9
that would	YXT@RE/
that you	O9iPaB9
that you're	-7qCYFL
that your	NiJHFCA
that ¤	i8ET6B9
that's	ZGBNiE.
that's a	U?EZN=<
that's all	>3>Dj@K
that's the	UYVP<E@
that's when	KIRGA=[
that's ¤	Y7Db3I1
the	QT;MSOX
the above	P[?=TEL
the account	h)BT[57
the addres	I[PHFZ=
the agm	_S?NMDB
the agreement	@Wp8FF6
the amount	*IS]q];
the annual	XMV=MHP
the aquarium	SII;DHW
the arrear	@VP[VK;
the assessment	IGJNbG8
the association	S<ZJXI>
the autumn	CZQX:DP
the baby	9[JX?UD
the back	^>:,=Sd
the balance	o_B=E<3
the bank	P9IXbL<
the bar	aSM6F3L
the bell	H>CVaEO
the best	JQ>Q?OZ
the bike	I@HYEJY
the bill	N8KSaA3
the bin	B??WZI_
the bins	G=CEaIa
the blue	WATU7AY
the board	B5GQVOa
the boiler	HDOA<Df
the bond	=VFMSa;
the book	l;OBQ/>
the bottom	;ZYJ^J:
the box	BKaR/5Z
the branch	NW[8=YD
the budget	MIJ:hJ<
the cake	ODW<;CZ
the cancellation	_A@JUG?
the car	;^?JZTD
the card	AZ]g=;:
the case	JXD;DMZ
the cash	UTGRMR<
the charge	o=B;O@;
the christma	E1[aM:O
the claim	P7DV:C_
the claimant	]?KPO@E
the clerk	j5P>BFI
the club	b>T;;QH
the clubhouse	TRQT;FK
the co	J<HJaO;
the code	LLDT:XQ
the coming	U8bIAHI
the committee	H7M:GBj
the company	7aMU2;Z
the concert	89WU[@R
the content	fTS@5E;
the contract	T8e@^E=
the copper	AgG:^;-
the corn	H9EW<ZU
the cost	X5AW[P7
the cottage	dKIT>@9
the council	0YWO9CZ
the council's	a^HBHE;
the counter	XFSUC:Q
the country	Kb?@<]3
the county	OOG0b=L
the course	V?==69c
the court	[6CP^<9
the cover	d=X@SE-
the credit	>aRJb9)
the crown	J=JJaKI
the current	B]iW9E(
the cut	E>F]7Ha
the date	FR<:cYE
the day	RNS;S8V
the debt	l;GA@>;
the deposit	bH>Q[K"
the desk	@pQ@U@/
the difference	Q>EVUF<
the direct	RHP@ZJI
the director	8FHiCCK
the district	DEMGJLb
the doctor	?QJAXI]
the door	V3?/E[_
the draw	QKDa;O6
the driver	><Kj7EI
the due	IEP@cI<
the enclos	>ZFVPSH
the estate	V>I_6BC
the even	a=F<>BX
the extra	8YBRFBX
the factory	:aC?S>R
the february	Z@LDV@J
the fee	m"]=P@G
the file	dUGAHH>
the final	1NE]V[@
the fire	8PJR9Ea
the first	i;M[GJ.
the fixed	E_=HE?W
the flat	A]7P0>a
the follow	9LD;CWe
the form	D@QFVXU
the free	-Z<9Z[:
the friday	kKQ5:B3
the fridge	SAIS=EW
the front	P]TXDB/
the full	dTO[:49
the gate	PjNA2N<
the green	QYM?YF:
the half	NTX[;@D
the hall	a5C6;9_
the harbour	7]XH;Z6
the hear	a>G6F[D
the heat	5OQT@aR
the hire	SaOGFA?
the home	@QCJ_W7
the hospital	QTEPO@E
the hour	<^EX@AI
the house	IXI@VY=
the hut	_AOW5?N
the instalment	:7G5tD4
the insurer	>cYZ3C3
the invoice	M<H6]%R
the issue	7HT=aDM
the january	=JMfDKB
the key	CUI@YJY
the keys	Mp@LLI5
the kitchen	D3T:WBb
the landlord	J^a<.>G
the last	_^FFf6"
the late	T8EaLP9
the latest	o*RZ.1=
the law	[^HH/CD
the lease	<Yf?8C@
the letter	<BZIeM=
the library	X7D>9TV
the licence	QU]HXC-
the lift	3BU:5^a
the lighthouse	<J[INEY
the line	Kk7A=D0
the link	:dEB<e=
the list	[J@5UVH
the loan	AaRCQB<
the lobby	@IZGFVT
the lock	F_E;W7M
the lot	F3[7a_0
the lower	ULTH@VD
the magistrat	hFLICI;
the mail	L;FdRB1
the main	>UZD>AV
the management	JGM?aJT
the matter	m7F=QB>
the meet	QE=C=Gc
the minimum	a=MGLKV
the money	gWNZBO"
the month	mB5WMM,
the monthly	<[aHOK;
the morn	e2CXJM<
the mud	a;J>Y@O
the museum	FA@BUDd
the name	Pn+QY@)
the new	<ERTIDe
the next	=H[ZQGL
the night	WTQ5E3S
the notice	PKJ>aEC
the number	ceO>:J"
the office	HGgVO,L
the old	8IG^=<e
the ombudsman	X<VUUM>
the one	TKKCU/U
the online	SWD>ADY
the open	aKYFA>H
the order	C>FGSEc
the other	lNMRA-6
the owner	SZL6P@N
the pack	LNC?cH:
the paper	dD8/XV8
the pass	FcaE6B3
the payment	E;LbC@R
the penalty	eDH?RDK
the period	OO>:WJU
the phone	bSCU*2J
the place	ZIWWEJ<
the plan	)dRTC;K
the plot	AS@C]CO
the policy	f7WDVD7
the pool	YPH@W@I
the porch	@UE>RDU
the position	GEMDLKa
the post	/=?aaOO
the premium	ZB6T?J^
the presence	=?OGFId
the price	83_?MkA
the property	9U]<UIR
the public	R]BBPO=
the rate	PIaLKU;
the receipt	:WSIQIT
the record	>MHF[IU
the reference	L[C>QBS
the registrar	G>KKHLh
the remain	kLX4A:0
the reminder	5AQBiHQ
the renewal	A:uAV:%
the rent	Q8]Z1D[
the respondent	K?J]C?S
the rest	eGI;FHM
the right	a5La8HY
the road	a[9@;DJ
the roof	=CJLQ;h
the room	^YC@B@F
the said	^JO<?KZ
the salt	9GJK5Ri
the same	ONM@Q@W
the scaffold	;GQBEOa
the scheme	SM_N.CK
the school	g9H6Y5C
the season	Y?Y<MLQ
the second	c-S[>5H
the secretary	0aNBCGW
the sender	bBM9>?]
the service	W]PIDK:
the shed	HZXAYC2
the shop	aY?9@<L
the sign	<<ZRKDU
the site	McECGJB
the slip	S^N5J<O
the small	aJKKSU8
the spot	RaBDV=9
the spring	R[^;RM*
the st	eK<L/8O
the stair	2I@95>s
the standard	<bSJBH<
the statement	PBJJaI@
the sum	Z5JCRTO
the summer	Aad?C:E
the surgery	?iHG@<>
the system	]:ZADHO
the table	a>RWGDG
the tax	Qj;):7N
the tea	TYLF;=U
the team	AQZLWX9
the tenancy	5S^IWGH
the tenant	7a^7?FQ
the term	1^bC;GK
the test	fLF@:@N
the then	Q@aOLOG
the third	P4D]Q?N
the three	W]@6]72
the ticket	@V?VW@P
the till	C8I?@^a
the time	[X:96AS
the tin	O_MD;DJ
the tour	e<JYDA9
the town	PJHG>P]
the treasurer	U@ADaE1
the truste	M@Jd;@@
the two	FK>aYAH
the unit	FMaP6KW
the usual	SKaW;:G
the van	T1E9XRR
the very	a?EB@DX
the wait	XXT8O2D
the wall	WJL>CXK
the way	M7]UJCR
the week	b?SJ>SC
the whole	RJaW^9"
the windscreen	AdLHAEC
the winter	7LLC>S_
the work	S4B59Ql
the wrong	5BXaLFX
the yard	b;J>?=]
the year	b3UIFDQ
the yearly	ROUH>GU
the yellow	QVMA>HZ
the ¤	_+=Vg/4
the ⏎	N1?Y,bG
theatre	7^[A[Z)
theft	9QAU<Cb
their	K<W^9*c
theke	dY;?V?.
them	IdOL?FH
them by	<VKc<DG
them for	QRTX;R;
them on	eMZ327M
them to	IHGZ@;]
then	WjX:?9A
then .	[SLP;8M
then and	ZZ8=7MR
then be	>JQOXKU
then current	Q@aOLOG
then if	Wf7F@E?
then it	A?f^EG8
then monthly	VFQD4A]
then on	]U^>KK1
then or	eUKEG>?
then roll	Z=BH_ME
then the	<Uc>;AT
then you	=]T<XGJ
then ¤	BS=@Y^:
theory	U<UKWCX
there	+LAhO]M
there .	?WQSXPE
there are	IT6CP[J
there by	?SHgCEF
there is	7<JlKFY
there will	9[F;>D_
there'll	,R7SXMV
there'll be	,R7SXMV
there's	DRHIS?[
there's a	Yf8?K=H
there's no	K[Z_:F@
there's noth	*"F2a2w
there's ¤	Ia</VEK
thereafter	cQSAIU2
therefore	fSCNM93
these	G^GF5.f
they	7bZFI<S
they are	P@JJQ6^
they were	_<KF3>_
they'll	Ga8QT0K
they're	bP,4DZ>
thibodeau	?P?GSJ]
thierry	MPL?UDX
thing	LA]VT3M
thing .	2?PUQFa
thing we	T@TLZM@
think	9X;O6gS
think of	;P>EEi<
third	WFQa<=M
third instalment	g@KFDHH
thirty	RNRH8PT
thirty days	aKND;HV
this	CRI:YeN
this .	<]YROGH
this agreement	?a?C4AZ
this amount	i:KP5HL
this because	H=aK?RV
this bill	LHL8bG7
this by	e:E9W47
this card	<j>9(PM
this certificate	>AHEWEf
this contract	GMiCGJ=
this email	V>]KQKB
this employment	IDNGIMa
this for	W9D?^Ca
this form	>YDDCCa
this from	FLVMbJ<
this has	aaGL:JC
this is	GBC@MOg
this isn't	HCJ5=]]
this lease	@eFOKNC
this letter	R>?IQNa
this message	LaJFJE>
this month	^BVWCE2
this month's	ZEH6UFL
this notice	WH99O>a
this one	bD^RX>"
this page	Q]BC7RT
this period	8RJ]AJU
this plan	S[>G>IP
this policy	BdPM?L?
this price	;3=EDm3
this receipt	98G>c[F
this slip	B8W=aRS
this statement	CHVa>NU
this sum	j:JJ=H9
this term	SMFZ]C4
this text	>YFMB]<
this th	5LEGEHk
this time	IVYKH5T
this to	E9RZ=B_
this up	V>JAOY?
this visa	IkEK>GB
this week	GB9;LdR
this will	?KLMZKP
this year	X9MWc,7
this year's	l:PGM>H
this ⏎	><TEBIe
thistle	:GTVRYS
thoma	BU><aGQ
thornbury	Q??SH6b
those	lJFS1.G
those who	[1PZQ<C
though	]i7B><0
thousand	-GGWaZI
three	eYPC.^2
three days	_HKY<G;
three installment	WKNGYM?
three instalment	PLNY@FI
three month	F4n9V]5
three week	adT>636
three year	5pDPI8=
threlkeld	EUHA_U:
through	5iECMa?
through .	5RXQZJM
through :	TaEFEV:
through february	-gE8Ha=
through january	OXZ??XC
through march	?e>K@?P
through the	eJcJ8S0
through to	=gU?FA3
through your	?L.VZVG
through ⏎	CUJ9<Qa
throw	79D6B^e
thru	EVO*0jK
thru .	C:RBQNb
thru ⏎	;]aE?EO
thu	B9M;EXf
thu ⏎	H?TBICa
thui	*0APJ>n
thur	@9KOPDd
thur jan	B3D<JCk
thursday	b)TQ<CZ
thursday .	a^JG<M6
thursday february	h5O;89V
thursday january	A,W[J;_
thursday march	Y9;T_T:
ticino	KSSFVM@
tick	d:QBVBH
ticket	B]G<aGE
ticket .	AH<9Y?d
ticket are	XIS@:WQ
ticket office	KTEHaJ=
ticket will	ZPGYRE9
ticket ¤	W7<L6^H
ticket ⏎	N<VIODY
tidewater	N]D9DNS
tidwell	dS?_69*
tidwell fence	[MH^>H4
tidwell ⏎	SVJYE@B
tidy	V8@BXF[
tie	T:SV8>[
tiempo	T=F:PaK
tien	IgIIDL:
tien que	1aOQKAP
tienda	[V>@RZ5
tienda de	aY@MDOK
tiendra	J?KFGVa
tiene	ZL5YO=V
tiene que	M)7aRCa
tienen	C4NGUIf
tient	S<=]UA>
tier	:HOLi?K
tier payant	/?B;oHU
tierarztpraxi	dSG<GF=
tietjen	?OPY:VR
tietjen ⏎	CSTZ<Z9
tight	aI[LHI>
tigli	IAJaTD?
tijd	3^4HR7^
tijd .	<aIFVHK
tijd een	Ge@KIM:
tijden	ZBUF@KU
til	5VL@R?a
tile	[X>2.TU
tiling	QFV=4aP
till	CR=IKg;
till .	2AOO.aZ
till february	5V>?>dD
till march	KaFCYT5
till the	aR>T7Q@
tilleul	MK;:(Oi
tilleul ⏎	ZR8>-7a
time	OODKJ;b
time !	YFH[8EL
time .	ACUCMOc
time :	O2H>=Fj
time ;	J:bKZMD
time ?	RYYGCE8
time before	9RDDYB_
time for	X=QY8AP
time in	WR<FeF2
time it	5X=IbNa
time of	]>HJKSJ
time on	Uc9>[@.
time so	[[RIDK:
time to	Sd=V7??
time you	YaAMGJ=
time ¤	dBK?VK:
time ⏎	@PD^<AZ
timetable	=9UHC:l
tin	O]G7@WD
tip	QPV:Y<D
tip :	TGVHTK>
tipo	MbHC;FF
tips	7HVeGGR
tire	<@XaCV<
title	[7?@B/l
titolare	@cOIEJ;
titolo	U9UUYF7
titre	BaBJa=E
titre de	IfBS?G5
titulaire	Ft<B8@2
titulaire :	LeBKCJA
titular	3dL4T@R
titular :	BbD?PHP
tl	f>B5088
to	IQD^>Oa
to %	<:FDAbV
to .	GY?QPOC
to :	DhMOP?F
to a	^UTQ*S>
to add	V7IB7^U
to all	>QNCCLb
to am	B<XGB@f
to and	SYf19B7
to another	(L]:]IT
to answer	>>CBBaa
to any	OdKE5CN
to appear	X=DA;YR
to apply	QY9QL7N
to april	9"S1VKq
to ask	ALYa>CM
to attend	=AIDIDi
to august	EMBF;Id
to avoid	PEd2?a"
to bank	@@KaCLN
to be	lOCQ,AC
to book	/I>B>Pj
to bring	Cg;HJBM
to call	5P@_STP
to cancel	H6nMI8O
to carry	OU8F?B[
to certify	CJJD@Bb
to change	:JXIE6h
to check	Y4Dg07R
to claim	/DRaR]L
to collect	^DESTH<
to come	H[/UP=V
to confirm	7aS6H>a
to continue	9VaA6X4
to date	N9JC_CT
to days	aMb;<HJ
to dec	XY>?JOB
to december	CWBWRU7
to do	8,LOqJT
to drive	Lb@<4VL
to end	KF]D6US
to every	Q0?O>]b
to everyone	:bUH?CG
to expire	DU?MEJX
to extend	Al>HEG6
to feb	7IXSBbJ
to february	"]IPZZH
to fill	@:eZWI8
to find	YGDGM_7
to finish	MI=Gc@@
to follow	X=Hf5;>
to fri	=QIEGEb
to friday	>GUNZNV
to get	MY-/GIa
to give	a;eM5Q6
to go	VK""CSh
to hand	YNS=^J;
to have	g]KHEL*
to hear	:VDDVGa
to hold	uD=G2.9
to inform	=ZGQCXT
to it	jKR:0BI
to its	@pQ;:C/
to jan	EY?:XXF
to january	4c4W*VW
to july	c<QTM=C
to june	QW?KD@V
to keep	S~E9B@"
to know	C0aBADd
to late	eMNF?HC
to leave	4Vl5Z='
to let	aT@KIJN
to lift	87dD_H=
to lose	=]D@[D7
to make	fR@7G;E
to mar	VX>LO>O
to march	5KW@>a[
to may	MA@PMV[
to me	r1U;O:.
to member	86GUAIf
to midnight	YUAF>Z<
to month	:XU=<@W
to move	P7dMUM=
to mr	gCC41@Z
to my	L9HADAe
to october	GfVFFF7
to offer	WU@;@:Z
to on	<PBGGKc
to other	hKBB=?F
to our	MP7K6]V
to pay	E9C?xMB
to pm	P6H17An
to put	L]YQL:?
to r	a=XA?IH
to reach	cJ4Y(LL
to receive	BG@l5Y'
to remain	Oh8CAJH
to renew	VKf8@:C
to reply	K;JH?Lh
to return	bEU6SJ=
to say	3aSUY5:
to school	YGJHG>Y
to see	Zi.DM*B
to sell	>bJXAa,
to send	C=U_Ta-
to september	WFB];P>
to show	<TZa>G5
to sign	ARZ]4?J
to somebody	UH]AD?H
to someone	^=AKWEL
to st	]XA?AAM
to start	d?OF;8Z
to stay	OsC=D8%
to stop	1Fq4aB;
to take	ZEMMN_*
to tell	VaDSFBD
to tenant	K7Bd5JT
to that	QJB^MK6
to the	k>LPEBJ
to this	HFGT[>U
to us	IUcK/[:
to use	AaGC=CL
to vacate	=A^CfG4
to vote	aB@KMHT
to whom	C=LIFMh
to withdraw	G<BF@Df
to work	ITUZQF4
to year	P<S?@Gc
to you	#=B~"7<
to your	*1T~NE>
to ¤	_:SLOMA
to ⏎	?LD;8Vj
tobia	AaHT_:8
tobia ⏎	K]FGVJ@
toca	YWMJEE@
toch	6RaB[C:
toch liever	AOaK@I?
tochter	T_:A;]7
toda	G^OF;FP
toda la	OZVLDK;
todavía	Eb7a>I@
today	DL8,KfZ
today .	9M?4a2]
today and	;RI?^a7
today ¤	cGKJ>KK
today ⏎	KAK96[]
todo	;JMaPQK
toegang	HHEFSBa
together with	99<P_S]
togliamo	W=CE]JC
toi	C<W]B@O
token	M]CMa:5
told	=JHHn4G
told .	@V@DUGY
told us	HBCX_;P
toll	L<ACaYH
tollgate	NjHB>D6
tom	aOH7"3d
tom ⏎	UZID:ES
tomasz	MO?VVDH
tomasz ⏎	c;GPDHN
tomato	P2^SOTI
tommaso	DVDE^H<
ton	I6MRf5M
tonight	Q^CRO<7
tonn	:WKDaEO
too .	PK=PGaB
too much	c3@==ZY
took	;a@ES.c
took out	DcIHGIC
tool	7EAPYOX
tooth	M@TAOE_
top	ZAA*>Sh
top of	X8M[:GT
top up	aXG,I/Q
torch	TCEDF=a
torna	6dKEAFN
torneo di	N;CGSFa
tot	9WR0Q<g
tot april	SFB?^GO
tot december	AH?EfGC
tot eind	=:aLHLQ
tot en	ScS=BS;
tot februari	G%dC5WY
tot januari	MHH7L1d
tot juni	C6gX?J<
tot maart	>;L=K?h
tot uur	DaG>8?^
tot zes	_UMJ<LI
tot zien	7CK?_@Z
tot ¤	DCaNXMK
tot ⏎	PLIQ,0Y
totaal	W2<5]R2
totaal ¤	T87+[T6
totaal ⏎	KAP@_EC
total	a<AEXSI
total .	X6<8WZ3
total :	UZT.U<7
total amount	>[Gj5BP
total charg	?GL6LHg
total chf	l5C5J=O
total deduction	@JNeFL?
total due	G=JPd5J
total ht	YBOJPS;
total payable	U]MR?MA
total rs	W8K<GC^
total s	LIHJ_J?
total tax	CEM@=Ie
total to	UGML*F^
total ttc	O2F>FaS
total ¤	d;B8OWG
total à	eJKNBNK
total ⏎	Y-G9_8M
totale	Y,74aY2
totale euro	]<DCIVF
totale iva	WQGF9a@
totale ¤	L6<-cU3
totale ⏎	R=F8YW9
touch	J>]WR?R
toujour	iAGPPB/
toujour pas	gCAFAKD
tour	eMUDEF2
tour ⏎	fFK7CQ1
tournoi	U5@EYCV
tous	L8TS5XX
tous les	<BVZEaF
tout moment	D>OUaV?
tout seul	UaEDLCH
toute	WVC<8g+
tow	fZB=61G
toward	aA;SNZ(
toward the	j8ANF61
towel	_9NAAGX
tower	EVWS<PO
town	?L=L@Ig
town council	NJH:TDZ
town hall	HOFC6?e
town of	JVGJ67^
township	aYJE@J@
tr	8XIHSYR
tra	E:UcJG>
trabajador	D[>^DKF
trabajadora	<WO^?E:
trabajadora :	>^>[BH=
trabajo	Ta?<L=L
trad	Y_EJF@H
trade	AXK--T]
trade in	O=E;Cd?
trader	]JG7>a7
trae	8OcI@IQ
traer	_72>N7a
traiga	Ra5S:DN
trail	PLD8YZ?
trailer	]ZFDB;T
train	8i;ML9X
train .	<9^Q_M?
train on	@:FWa;Q
train ⏎	M[>@OLM
trainieren	Y4DGeH3
tram	XBY==>_
tran	aL?;=@Y
transaction	M3G8FFg
transcurrido	eBNH=ME
transcurrido el	cDFJCNH
transfer	E97eCbI
transfer .	cFN@=DV
transfer :	ONP8LG^
transfer before	J@K^5TA
transfer by	hIKA7AE
transfer it	aEIXJA@
transfer on	><Gm9D:
transfer the	a:GD4a8
transfer this	LDMf8A>
transfer to	KHEb*[6
transfer ⏎	5HOFgL?
transferable	GdKI@?=
transferable .	GdKI@?=
transferencia	oS4EA@1
transferencia o	jJ@K>NN
transport	UVK2R2P
transport office	M?KL[KY
transport ⏎	BW[K=KT
transporte	=^DWCDP
tranter	I>WOH]:
tras	;fHGAMA
trascorsi	SXRM=HC
trascorsi giorni	MYTN>HE
traslochi	Da=??DS
trasporto	a@CWKFC
tratamiento	^?DDQK>
tratta	7h>A;?Q
trattenute	6@Dm;B;
travail	Vf?;;B1
travaux	R6LH/Pd
travaux ¤	eKKF>KG
travel	3uDFMP5
travel card	;dEGVE7
travel cover	:KUG;XW
travel insurance	:eRDEU8
travel ⏎	IbUEVI3
tray	?<ZXA>Y
tre	FPXWNI=
tre anni	A;MKXYU
tre giorni	J?cJDNF
tre mesi	SJaTEC.
tre settimane	@_NW8GQ
treasurer	i<6Bd-6
treasurer ⏎	QJM=_K<
treasury	UEOT=KV
treat	LZ:1<^L
treat as	cFLDIHA
treatment	?YV0JQY
tree	Q0B7EXc
tremblay	aQU?NF>
tremblay ⏎	_X@CSI;
trente	V=SDFTV
trente jour	[>PDGHX
treppenhau	S>FS6YR
tres	ESJ<XQX
tres mese	@YJDSYL
tres semana	WZOB?G:
tres vece	[QLHPI;
treviso	OZIS>DS
treviño	PBNa@NI
tri county	SVLI;LV
trial	<Pf/%PO
tribunal	L3Q_S@C
tributaria	LGD]TI?
tributi	a>HMLI>
tributi ⏎	f?IN2I@
tried	eMEPG=G
tried to	bXB@C?O
trim	mAI;7;A
trimestral	:Y_FJK@
trimestrale	WTXL?NG
trimestre	aKOCWH6
trimestre ¤	JEAAbK@
trimestre ⏎	gIKH<KH
trip	Yh690"_
trip to	eUG<@F;
trip ⏎	VIE=8>a
trocken	;@Lb?CI
troi	ZJaPI=A
troi ans	XSMY9ID
troi fois	]<JWID4
troi jour	AX>]QMG
troi mois	FCmBUE0
troi semain	S;TF[T;
troi vallé	QWND9GR
trop	Y?Oc5E<
trotz	k@<F9MH
trotz unserer	aLDNJON
trotzdem	a9_L>NF
trout	JdKKGJ=
trouverez	aSW<AG@
trova	aDBJ[N@
truck	aR;7,b=
truly	DbQNFMA
trust	]f:J9@>
trust ⏎	Ob>7@?T
truste	U3S_/9L
try	PK7D=q-
try again	_6DQN:M
trámite	I9KTTJX
trägt	O9>BMGf
très	FQNHZT=
trésor	n?GA?IE
trésor public	n?GA?IE
trésorier	E8V<aDM
trésorière	NDFAbFD
tsv	AG0W^=R
ttc	X7L4SWE
ttc ¤	L3I;TYU
ttc ⏎	N;L=dT2
tu	CbOBQJE
tu peux	lBAG@C?
tu plan	DUXM@JE
tu tarjeta	:UbHBG>
tua	DK>OdTJ
tube	KX@DUAS
tuck	[RK=C]<
tucson	Y9FZJF?
tue	G@T?Y=W
tue jan	6MWEbGO
tues	o.V427S
tues jan	M?aDEGa
tuesday	a3NL"Ta
tuesday february	>;QdKBM
tuesday from	_8B89/a
tuesday january	K4Z89<e
tuin	TO]C8EJ
tuition	mA?JN50
tuition fee	=BK]RIQ
tuition is	_IMQII=
tuition ¤	_ENW8J>
tuition ⏎	W@I/]E:
tulsa	8GL@^Da
tun	86TZX?Y
tun .	2EC^_EQ
tuned	_BL?TE?
tuning	vAM=7@<
tuo	8YTUY;<
tuoi	6QNDcE=
turn off	R3];d5H
turn on	J:C]9>^
turn up	61aaZSQ
turnhout	Y?HLZMG
turno	A@T@A>b
tussen	6DNSL^O
tussen en	<7UZNAU
tutor	>3JV?Ci
tutte	87DCBIj
tutti	QCU4BZO
tutti i	:9NDD[Z
tutto	DVJ3EZQ
tv	NLC2MZR
tv .	E;MLdLG
tv licence	HF;CQaM
tva	c2SC:OM
tva %	_6U6:RQ
twaalf	7JaU>Z>
twaalf maanden	7KaL@Z@
twee	W[<UR=<
twee delen	RCHZ9F=
twee jaar	IZ=VCG[
twee maanden	N;LT_GC
twee weken	WZNIDL;
tweede	]+T:aF@
tweede helft	W7NBZIG
twelfth	USG5aAJ
twelve	@Z_U.Q?
twelve month	IMgU6<G
twelve week	Qh?H;<7
twenty	?V[FUCJ
twice	6?FRv53
twice .	7:EZgLM
two	GdBCRQF
two .	T:HR@WW
two days	N'HNKZ[
two flue	[:JBYB8
two halv	_HX:KBH
two hour	?SP=?=^
two minut	XaGHCA3
two month	C4nC^S"
two night	L9BXI5]
two of	RLaMGJ<
two part	I=I^VE?
two payment	QSGLY@9
two week	LA<F_@Y
two wheeler	WJLB[G;
two year	5t803SG
tx	La;X7G]
tx ⏎	D_=T<Ka
tyne	PRLa<JO
type	4~7<'G=
type :	;cEF=YH
type p	MaONNN9
tyre	SIL3PUL
tácitamente	OAaN@OJ
técnico	8^RBRDO
tél	EBRYYG>
tél .	EBRYYG>
téléphone	R7b@J>W
téléphone ⏎	WGG@?M]
término	O]UD3G@
tú	3aO=7TZ
tür	VJXCDY2
u	S9NPTAZ
u .	D.SR^=S
u aan	aKDF7La
u bent	M3F:W_O
u betaalt	]?M8ZI?
u binnen	8]J@^KJ
u dan	HXSF=LV
u dat	XVaS-D(
u de	S[KNNB?
u deze	K<IELWZ
u dit	q==95U?
u een	KZ>QHGZ
u en	L9WIWJS
u er	5SXJZKL
u geen	Y>SL<M]
u hebt	XQCP8HX
u heeft	FT:Pf<4
u het	^WO?=BP
u hoeft	*@FT]Dd
u in	aUNF5EM
u is	bNKMENK
u krijgt	2JKl99a
u kunt	_7Z?EEQ
u met	AaFKZM=
u moet	dWF?IF8
u niet	G4jDJAO
u nog	HJ^G[J<
u ons	DZSINJ?
u ontvangt	><TaTJ?
u op	WRHF=ZM
u s	]>G41Je
u te	RAAD_H@
u tot	^SEHOI@
u voor	SXN@PIA
u vroeg	@9XGaLR
u wel	8W=BhK@
u ¤	a9;38Uc
u ⏎	]>?SA;S
ue	>cHEIF;
uf	^<cI?H?
uffici	>CYKILZ
ufficio	SQOYE:H
ufficio crediti	LN@HNNa
ufficio permessi	@XDJCMX
ufficio tributi	_?HMMI>
uguale	@BdMIMC
uhr	?JK27Bw
uhr .	P"YKXBY
uhr im	eXAD8IB
uhr in	R@SFGBY
uhr ⏎	<N4+?Ho
uit	P>YO;SX
uit dan	iIALCNH
uit de	GSWDO?Q
uitbetaald	2>Dp>@;
uiterlijk	k4UL":T
uiterlijk februari	_K[N5G;
uiterlijk januari	WFT_/6B
uiterlijk op	fVED=MI
uiterlijk ⏎	rEI>2FA
uiterste	a9[<N>5
uiterste betaaldatum	eCEBEB>
uittreksel	5R_MTMB
uittreksel uit	?VXNJNE
ulteriore	QIcM?NH
ultimo	kT<96>J
ultimo giorno	caJ;0?8
um	W7aBG=V
um :	WP<7PFT
um ausgleich	fEHBCJ9
um die	KARMaK>
um ein	S@SIDJU
um monate	C3qGRG.
um uhr	POSMC<T
um überweisung	pKL:>JE
umbau	@JBLKQb
un	>RdREMK
un %	FHYY=[9
un abbraccio	J0Y=PEZ
un abrazo	:TQ;O=]
un altro	4VfH;G5
un an	D7^A_ET
un anno	NPW>VR)
un año	IIjTDN"
un cordial	AIUWaL:
un cordiale	?OTJBMW
un coup	;QXaBH<
un courriel	UEaNGK@
un délai	PDTJ;K^
un mes	R;YC<FU
un mois	O1YQFNW
un nouveau	Ee;IWIH
un plazo	@XYIBWG
un po	SB_LJN@
un préavi	N9hKGL?
un rappel	G?>_?KY
un saldo	SX@Z6K@
un saludo	L[>QXEJ
un solde	VHFW5JU
una	aVZI:Q:
una antelación	GGfODOL
una delle	R@]OMOM
una settimana	T6XEQFL
una telefonata	9UVE?JU
una vez	X8EZ<LZ
unabhängig	]H@UGNJ
unas seis	SXFLTL@
unbestimmte	W@ZMPMD
unbestimmte zeit	W@ZMPMD
unchang	CEUaELL
uncle	5JC]ETV
und	Rb@E>PI
und .	MGB:R[M
und am	BOZU[D7
und androhung	gJAKEOM
und danach	@XWJCNK
und das	_VI?<LL
und der	[QVBQG4
und die	O.[:]FQ
und frau	P=UKDNX
und geht	;QbKFLC
und ist	L5kHHKK
und müssen	AcUFH@0
und sie	:P[AH_8
und uhr	4VVDBIa
und verlängert	PdGH<GE
und wir	MBaNJNE
und wird	>5ZFbKL
und zwar	^EXENK9
und ¤	gCBEJD=
under clause	ZQJQ>H=
under section	V>XIBJ^
under the	QL2O_3G
under your	G?Tc>JH
understand	c<AOMAR
une	G[OE<SU
une année	VQ_H=H>
une fois	Z6VDQIO
unhappy	a7KWPKJ
unica	T[<8LFP
unidad	P4G>8f@
union	KUD<JU[
union ⏎	SES3NWa
unione	DdEDBG@
unique	A9OABHh
unit	a[O3OG=
unit .	eKYJ<H9
unit b	X^QBA?3
unit c	QI>Be>8
unit stat	L_NNML>
unit ¤	U7CLCWX
unit ⏎	UaSDPD;
university	f6B@%;d
university of	iFGC0?U
university ⏎	E?M@ELf
unles	aan/":G
unles either	E:kOMK4
unles it	WOhA2H4
unles terminat	MDaPNNE
unles the	cFEZ191
unles we	V;dF3:T
unles you	%jb2"KP
unles you've	W^AA9@U
unlimit	;^HEe@8
unlock	QKF2MYR
uno	_bBA0GD
unpaid	t2H'B^.
unpaid .	i<DDIDE
unpaid after	iEGJAGG
unpaid for	FAdNJNF
unpaid on	aGMI?IE
unregister	VYJGTJ>
uns .	IYXTGM<
uns bekannten	aNMKBNM
uns bis	PG]@;UP
uns bitte	VRI^<L8
uns das	IXQUTL5
uns den	J=C[<G[
uns eingegangen	F:J@iL9
uns im	@VSRUMA
uns nicht	TIZB5IW
unser	EQA0]ZQ
unsere	D0XGaSK
unsere mahnung	ELBKaNI
unserem	jY2;FB:
unserem konto	lH<@:HH
unserer	DS>MLB]
unsubscribe	?>IB@i9
unten	nQ:8HHH
unter	G<dNNET
unter angabe	SHGE=M[
unter einhaltung	GEfLLO?
unterlagen	<=FB^La
unterricht	YJX>;@M
unterschreiben	>]WMBMD
unterschrieben	B;OIVM]
unterschrift gültig	Q?XJNMW
untersuchung	Yd>?7I3
untersuchung ⏎	Yd>?7I3
unterweg	:7a_<AQ
until	.hV&GaM
until .	Rj5GF9>
until :	5aF>A<U
until april	EDb?NGP
until august	AGc[5DF
until feb	Fa5[G@E
until february	-jV7-bD
until it	QDU9YLZ
until jan	c@5ZYD2
until january	QXM"[LK
until july	@W[FBFP
until june	DCi:1aK
until mar	MBJKGJc
until march	5a]#<UP
until may	2YZ?O;O
until november	4USW7SS
until september	GXaF@EM
until the	RGC.XUQ
until then	>/@MaCe
until we've	lAG<=P:
until you	;VaWE@D
until ⏎	2[3IVg9
unus	4k=d/8-
unverändert	G;KRJC_
up	K]Q=QPE
up !	D[A@F9Y
up .	?;MElQL
up :	N=RWTAT
up a	QM>WTAP
up again	PaWH@=F
up and	YaKA1Z1
up at	>EMFFX_
up before	b7SN<a2
up by	mW2B4Q>
up for	L+P7VSh
up from	2TEZ_9<
up front	XODRFa'
up in	KMOcF9G
up on	SgW@GJ'
up the	?@C1m4Z
up to	?n[3CU9
up until	5DGUO@f
up with	f9C?<RN
up your	TNUR4=Z
up ¤	X;M;^H3
up ⏎	gIY@"BZ
updat	1JSJXBa
update	MAAY"[]
update your	]98:/f4
update ⏎	>@Ra==c
upgrade	Z_H60]1
upholstery	HPPGZ]7
upi	<a9Bg;:
upload	MEI7>S^
upon	R?I0/Zf
upper	SBT8Q=[
upright	DPC5[;[
ups	STIRPO7
upto	]OD4KY<
ur	gI=;4;Y
urbano	@aNGEHE
uren	4=H__CM
urlaub	T;Q^AA<
ursina	NNWB7HZ
us	OOaT?GM
us .	Na:]MT9
us ?	@RdJFH9
us a	AZaI-3X
us about	XD=BVAY
us and	B<_Z<ZM
us anyth	?9D?DMm
us at	LEaDYIH
us before	YXR82IL
us by	_1sA10S
us days	S<YM^MB
us for	=nVO04;
us have	~1DI/>.
us if	<_6[6QK
us in	-W]ISB]
us know	-I]TLEX
us no	N4Z?CIc
us noth	:TGE[aA
us on	IZKWP+G
us or	W[BYFJ;
us otherwise	@LgFDJB
us six	L@bOMNE
us so	LZG5[CM
us that	U0FDiAI
us the	dJ91GWO
us to	S^/@P>R
us two	K:^GYLS
us until	MZ[B=DC
us with	fCLG?H@
us within	[;[HTJF
us you	65:ZWMd
us your	Q8EH;Xb
us ¤	b:SQG@5
us ⏎	/ALU;a^
usa	8dVBEIF
usa ⏎	?bUFJL?
usage	gZJ?5IH
uscita	];OAYC9
usd	BCG3Pl/
use	G_V)4Da
use .	:MZ=UGa
use by	4KGN[VO
use it	1l7.0CW
use the	l&[6=6e
use them	<jHBB=6
use your	a;aH=I>
use ⏎	aVJ>;@M
used	?qHSF)D
used .	<aMa<F@
used up	Xa?4R;J
used ⏎	C^IDT@<
user	H1B<_X;
using	GEL>W9]
using the	Ca[LBI>
uso	MYK>TEF
ust	S;]8LZ8
ust .	LCVH>]@
usted	F>=WdDW
usted .	L@LWZNF
usted no	NDJPYK@
usted nos	aACUBNE
usted puede	aD<M;N[
usual	P?UY,:f
usual .	R1IR3@h
usually	K9FAEab
usuario	R^NG;ED
ute	NaU;NA>
utente	BKOZ7L]
utenza	V>>=NDY
utr	OOOP?NV
utr ⏎	OOOP?NV
utrecht	@aFFBK]
uur	GDD8/Jx
uur .	KSU;JAR
uur in	=CWEF^G
uur ⏎	G>CE=Cr
uw abonnement	NNRJVK<
uw bank	DDNDdNG
uw betal	7^CEcLG
uw contract	Eba<>I8
uw nieuwe	N>HMMFa
uw opzegg	D2VE^JK
uw reken	=Q?iP@*
uw verzeker	TJW;4DV
uwe	g<O?9JL
v	B]=FVNO
v .	H_>QWJ<
v v	k;?A:C]
v ⏎	VRK:0^3
va	UNfB<;E
va a	X<^K@JH
va avanti	U3lI8I8
va bene	N^TI?J7
va pagato	i;8BPG8
vacacion	R/[U8;V
vacanc	7YJRXHS
vacat	MIBIaK@
vacate	=A^CfG4
vaccination	58??J=y
vaccine	WIIF<?]
vacuna	UHRC;D]
vado	^8NBUG<
vaisselle	7@KAY_:
val	KZ>PDJW
valable	@^A6;_J
valable du	=ZAA@YJ
valable jusqu'au	DQD>EaQ
vale	DNDBh]/
vale per	:RXLWKF
vale un	Q8JFaKC
valeur	7ZaT;GV
valid	6SIABfJ
valid after	?aEG>R>
valid for	AV?B?La
valid thru	A_LLFS:
valid till	UL;7YCU
valid to	3W7VD>O
valid until	EaZPFW+
valid with	I@LLLaG
valida fino	OZ@JUGC
valide	UaDHHBC
validez	UQCI>LY
validity	AlFIBI8
validità	6dKC?BL
validité	ChDD@D=
validité :	IaGHGHA
valido	IaJBHR2
valido fino	=aNF;V8
valle	Y_RO<?7
valley	YLK>9TX
vallon	QPM;ZEJ
vallon ⏎	MHF<^IP
vallé	JXMV7FP
vallé ⏎	KUNW7HR
valor	aCU2F>L
valu	CAOa?SH
valuation	I3FNPN^
value	:S<S"aa
value ¤	[K</66_
valuta	21:pA?V
vamo	:DOEcHI
van .	N7OAbT:
van :	RPTBTI8
van dalen	BOFPUa=
van de	_2_F;:X
van december	JFSMa>=
van deze	c>9IUKQ
van een	H9jB<[:
van euro	QQ[L?M=
van februari	J@TTJF[
van het	G_R?RFA
van januari	R:a3OSR
van je	IKT:cA0
van mei	VG>FUNY
van november	a=MGPLD
van oktober	MD=FZLY
van ons	IG8VT>e
van tevoren	:LeEDFJ
van tot	MH<W96b
van u	LJGCaX0
van uw	GZQ,_?;
van wyk	YEGP_I;
van ¤	ENZUWK/
van ⏎	EN:eA6D
vanaf	1BPL;Yj
vanaf april	N9@F?Jh
vanaf de	Y@JK;MZ
vanaf februari	:CUUSBa
vanaf januari	;HQWC_F
vanaf maart	8WELATa
vanaf zaterdag	=WXMILC
vandamme	ROR?TB>
vanish	@kD;<93
vanno	ESSTUJ9
vanwege	I>]Y;KS
vanzelf	+n?;WMC
vanzelf .	@PAFQXY
vanzelf door	@7ZK?JX
vanzelf op	Bi/J[L?
variabele	IY:XVKF
variable	4hQAAT:
variable rate	=gHEC>B
varifocal	F=MW]@8
vas	BVFDaE:
vas a	JGRJ]J?
vasseur	]Q?UN8A
vast	MHYH<c>
vast .	E:a@;[R
vaste	AVQT9WP
vat	m:I=IQA
vat %	ZDRBXE6
vat .	GGJM[U?
vat at	JSQK:G_
vat return	JEM5PI^
vat ¤	jHJBKB9
vat ⏎	kCSR2Q(
vault	9^UYHLA
vaut	cM>GFWE
vd	WU@JVGG
ve	5UYTNHN
vecchia	TX?HARM
vecchio	K7aG8G^
vece	MWDU[C1
vecino	]a<@PBJ
veel	DPUSZF3
veertien	NQSJXL>
veg	Q=c7VHE
vega	VZ9N<KW
vehicl	FYD=0<_
vehicl ⏎	IRGC>FZ
vehicle	Eu;?K<9
vehicle :	D_U9F=T
vehicle is	FfF:@>H
vehicle licence	EeMOHOA
vehicle was	fGNGGE@
vehicle ⏎	:LJQYI[
vehículo	T^H=QB>
veit	_[U<;F>
vemo	9YITPJW
ven	ADGAV=c
ven ⏎	C9?CX>d
vence	nLZ182"
vence el	dOY?1B&
vence ⏎	MPC>]AF
vencida	c<?KIMU
vencimento	S1?[M@?
vencimento ⏎	[9D7SA@
vencimiento	bXM-C5E
vencimiento .	C:ZNTOY
vencimiento :	cNV5:>N
vencimiento el	I@WMZOK
vencimiento ¤	i<AD=JA
vencimiento ⏎	E]C6[<K
vendredi	RDZIN8R
vendredi février	G?[GYHF
vendredi janvier	S6MPK;a
venerdì	S>KBN8[
venerdì gennaio	WF=FH:Z
vengono	;5h?]K5
venir	QGW@1Ba
vent	aZHZ:JC
venta	J^QS7JL
ventanilla	_RO@EJ?
vente	ZGES6XQ
verandert	8[YWFJ=
verano	7ITDaTU
verbal	Ek>9A<4
verbale	V)J7V=a
verband	RaPJEK?
verboden	HVYFVJ;
verbrauch	h<>RBG7
verbruik	UJZT<KL
verde	2_]B7<^
verder	?RaBRH2
verein	PF_EUK4
vereinsheim	[:>VT><
vereinskonto	kE8KBM@
verenig	Y^9=9CV
verfahren	J<P:cC;
verfallen	PdFGBD7
verfällt	/j9L5M?
verfällt am	7fBL9:<
verfügung	PASVC[@
vergeben	[l1JDL<
verger	O?WGFTR
vergunn	HcLI?GB
verhoeven	PYCZ@B=
verhuurder	6eGCPF;
verification	FAI>EMg
verkauf	EJA[>^9
verkoop	J=MHEXV
verleng	;eWD/E9
verlengd	PFS7R?U
verlengd .	WCR<W@K
verlengd met	P>YN?NV
verlengd tenzij	I6FDRHa
verlengen	)[^76;F
verliert	W_BJ@L<
verloopt	7rL:9A1
verlust	<hGIFH9
verlängern	'[a;.:D
verlängert	I=T@F@d
verlängert .	V2A?XEa
verlängert sich	CLaF3DS
verlängerung	,mV<O;"
vermeld	oE>?;GE
vermeld van	jFF@>GF
vermieter	HXPS7GR
vero	LU@HVX?
verpflichtet	T[?JKOO
verplicht	]?HJB[>
verrà	^R;LPHJ
vers	N@=TM?a
vers le	B8AUTBb
versa	YABF=Ka
versamento	SFP:aF9
versammlung	W>DU;A[
versare	b<@HPA9
versare entro	[IK@MJF
versare ¤	aLKHEJI
versata	PaAJAIF
versato	YK?JQ@K
verschuldigd	^DLHVL9
versement	c68bL3%
versement ¤	hGJE4JC
verser	v?52I>1
versichert	:k8>/AP
versichert .	>b<A5DX
versicherung ag	MYBU6IW
versicherungsschein	GU@ZUJ8
versicherungsschein nr	PZALXO>
versicherungsschutz	Od<HRI8
versicherungsschutz mehr	Y]@L@K?
versicherungsteuer	AE@FfNF
versicherungsverein	ZQPGMJ9
version	<PO=a7T
verso	dBa;=LI
verstraete	bASJ<MG
verstuurd	[XRK>MF
versé	3@GpL7D
versé le	4QNl6F6
versé ¤	LEIV6Da
versée	5@?m@OB
verte	BaEZNF=
vertrag	JJR9M?Z
vertrag :	ISCJbL=
vertrag auf	V?bOCOF
vertrag bis	9ZJH=ET
vertrag endet	^P@LTN:
vertrag hat	PD>JJMa
vertrag läuft	LBQK?L]
vertrag verlängert	89aJ=IZ
vertrag zum	FTaFMJ=
vertragsbeginn	?d9=NFZ
vertragsbeginn ⏎	@TZLXMA
vertragsende	.WcMJ9"
vertragsende :	6aDQRA.
vertragsende ⏎	?JfE:@1
vertragskonto	7[<HeF?
vertragskonto ⏎	6aBIaGD
vertragsübersicht	@LaLDM?
vervaldag	a;^3I;8
vervaldatum	UR4(U2K
vervaldatum :	_5@@KEC
vervaldatum ⏎	NYC8Q?A
vervallen	8:>]jDA
vervallen op	R@Da?KH
vervallen ⏎	6HLQiIK
vervalt	Ua?UJ;0
vervangen	S@ZZH@5
verwacht	M:NV<;_
verwarnung	KCF?aFN
verwarnung mit	jFGC>I6
verwarnungsgeld	H9C4f<J
verwendungszweck	jI;LEOH
verwerkt	9[?YKLX
very good	>dI@a@A
very sorry	=eATLFG
verzeker	[MW89BM
verzekerd	IaQDXH5
verzekerde	QU]H7JI
verzekeringen	7af;FB-
verzekeringen ⏎	;aTBIED
verzekeringnemer	@T[LGKJ
verzend	aKFNIOL
verzichten	V=dHGL?
verzoeken	eKCG?JH
verzoeken u	eKCG?JH
verzonden	VRXKM>=
verzugszinsen	bMGMCON
vessel	H^@?X@F
vessel :	DaHCbE9
vet	CRKD<?^
veterinario	]=NBQGB
veterinary	QRM/h@'
veterinary clinic	JDXD^K<
vets	O+M1Z9]
vets ⏎	T:J;UAV
veuillez	YLOX:HO
vez	[CUV0HR
vi	I2MBf2N
via de	]?8[CSW
via dei	LRHXR?G
via del	=bJIGK=
via mijn	bFP><H;
via roma	5ML=UEb
viaje	HXE41_I
vic	UZJGJG9
victoria	LYGB>]A
vidal	7SHDNCa
vidal ⏎	@MOKCF_
vidange	l:BD9GQ
video	>6T<?^X
vie	9GFB@Yd
vie .	>PLHCWY
vieja	:;VZ[WC
viel	;BRcPG?
viele	3Xa@;@P
viele grüße	6N[DBGW
vielen	HI5FWAa
vielen dank	IK7JXBa
vielleicht	GWQKWM?
viene	FRb?RF0
vieni	a;EHWX9
vient	DBaGYIA
vier weken	VUaAIH;
vier wochen	C@X?LQS
vieren	;YOGGHT
viern	eBT;KA:
viern de	dKQ=NE7
vieux	aNQMF@G
view	E7E;[YY
vigencia	GeV<B93
vigencia :	UaME9F8
vigencia actual	ICaOJMF
vigencia hasta	D[UJGC8
vigente	PWbD9D;
vigente hasta	PWZIAF>
vignette	CcSALG7
vigor	ERLBaF7
vigor hasta	NX<F_K@
vigore	92X@UB^
vijf jaar	G<P]XKJ
villa	RZE@:CT
village	N:H71Cm
village hall	OOOD<=Z
ville	?b:;U?T
ville de	A]?;V?V
vin	6[O:*8k
vin :	>bMF6KW
vingt	B@hMGKE
vingt jour	>AfNKMG
violation	LBI@bC6
virement	[7/s32*
virement .	bDHO?BD
virement du	:MNgEMK
virer	mID;:KG
virtual	^=aIDJC
visa	@KIJd2J
visa ending	>9_EJFa
visa expir	JiFK>GD
visa on	S:E8bC5
visa ¤	5GK^EAa
visa ⏎	N_;9a<%
vision	RaIJ?LT
visit	PgE<R@?
visit on	D:K@hY/
visit ¤	aKOGRI@
visit ⏎	NbOT22?
visita	QRJ2:T]
visita ⏎	EVJA6]Q
visite	TRVAZ<5
visitor	P]VD39H
vista	RPIV@XD
visto	XN?X<LX
vite	AaIHaH<
vito	RBN<^EE
viva	WB[CUF;
vivienda	JYIT6KX
vo	IIXT;GR
voce	VFRX<GP
voi	8<_E[Y7
void	)]0Ahb3
void .	b=CMLL@
void after	-j>M0R3
voie	N@>FUXT
voir	LOhE:?:
vol	S4X?R]7
voldaan	"aC+w0H
voldaan ⏎	4bJ:a@A
voldoen	h5:,OT6
voldoen ¤	fJHBBHK
volgen	]]CMEK:
volgende	M1aR7MP
volgt	_V>T@M?
volkskasse	;_AS9BX
vollständig	?J=HLHb
volta	W8WN;GW
volte	FUDa9AW
voluntad	G@ZNYOK
voluntario	k?BD=IF
voluntario :	aJHIDMJ
volunteer	FTIDC=a
vom	C@AKaQW
vom .	H9=UXZY
vom bis	DV?-G]T
vom ⏎	K96Kd3V
von	B7@Q^W[
von .	BOM:@Bb
von allein	Jg>LIL=
von bis	P1SREO^
von der	a6Y/T>a
von drei	[BcKDM8
von einem	Q:UIMLT
von eur	S18V%cA
von euro	L/3DVcO
von ihnen	IUSO[A)
von ihrem	HET'n>0
von sech	<?gGNI;
von selbst	>e39/XZ
von tagen	[]HODI:
von uns	P97MTHb
von vier	B:_LTHR
von zwei	P;XHSLP
von ¤	TA?eMQ"
voor	:HO9cRZ
voor :	5LSCgEO
voor de	JXM6V>O
voor een	;aQCNRD
voor euro	MXSKDL:
voor februari	bXIIFL=
voor het	YC^>UB6
voor januari	Y6>7Q:[
voor je	9LX>YAT
voor maart	];IXCDM
voor te	==S[XNB
voor twee	=i;GCGF
voor u	>D[AZEV
voor uw	;K9YdBQ
voor ¤	2A^6Ng)
voor één	XX8MXNC
voor ⏎	<GFCiDG
vooraf	C@OaJEP
voorhand	??gKGMA
voorschot	g?<@OBB
voortgezet	N9iMEND
vooruit	;aIH;L^
voorwaarden	<TUKNKT
vor .	MT=:PCZ
vor dem	RJNNQ=O
vor der	:AYVNa8
vor ende	R@SKWNB
vorau	]Ca@?D;
voraussichtlich	1KOd6@X
vorauszahlung	VKJZ=LE
vorauszahlungen	l5>IL61
vorauszahlungen ¤	G?CV]E8
vorauszahlungen ⏎	qFK13@H
vorbei	2e>WTEP
vorbei .	>e@ZCI<
vorderen	XE@LYNG
vorgang	F;KAOKd
vorgeworfen	_DFA:IN
vorgeworfen am	_DFA:IN
vorher	F<YQUGR
vorher .	:PaFaHH
vorher sonst	7UXIHIT
vorig	_;SHCJM
vorig jaar	a@LJDKO
vorige	aNFJ=FU
vorliegen	?1ZR9UW
vorliegen .	D4NT=W[
vormittag	8UWECEY
vorschreibung	aHVHCME
vorst	>;YDEFc
vorstand	X6D>UBZ
vos	@OMUDKa
vos garanti	NSMBZF>
vostra	>XYF@X6
vote	^5;:[6V
voted	EJL_Q<I
votiva	PNTHVG=
votre	5GMY[TS
votre abonnement	HcT<C8G
votre adhésion	AAaMXMA
votre assurance	WBT<UBJ
votre assureur	=VON[KF
votre badge	HgBLDL;
votre carte	2NRUS-R
votre charge	XL4C]@2
votre chèque	e;ASO;5
votre compte	.NC^a9O
votre contrat	hNI5?7V
votre cotisation	^NNEMB?
votre demande	DZ8?aII
votre facture	I>;X[FL
votre forfait	98ZL<>V
votre lettre	?7aDaH8
votre ligne	a?<A@E^
votre mutuelle	a>HNOI>
votre nom	S=YLEHV
votre paiement	eHEGKMB
votre police	SDYJTM@
votre prochaine	EQaMGLF
votre présence	MHAJHKa
votre règlement	aWH?LGC
votre titre	KUCV?KR
voucher	4y>UEH"
voucher for	>XMbAA@
voucher ⏎	JgDWO17
voulez	O?YI;H]
vouloir	mC@I5JB
vous .	W9TJ<IZ
vous a	8YT@^I?
vous avez	OGRJaG>
vous aviez	;CGVbJA
vous déménagez	J9aH[K<
vous en	;[KHWLS
vous est	CGJa6?[
vous et	O>;VSIZ
vous informon	KCdOMOF
vous le	LXZT6N.
vous metton	aNHMHNM
vous n'avez	@B8LjAW
vous ne	>7aBD:_
vous nous	RbG;PFH
vous parviendra	N>BWSLX
vous payez	XEaHCJH
vous pouvez	RG[?=5X
vous prion	oCKD5JA
vous préférez	GIhKBE<
vous recevez	EMXV?U>
vous remercion	eBNEEA>
vous restez	Dh?G9FL
vous sera	;><gYY?
vous seront	@=;e7HZ
vous trouverez	aSW<AG@
vous voulez	TBRK@I^
vous y	@JaLXK6
vous êtes	0WH<ac6
vous ⏎	@IU@TQW
voyage	OUE8SMT
vr	X>EDDCa
vraag	PMfE=I4
vraagt	UGIF[M@
vraagt u	dHCMCNJ
vragen	XEVUC=F
vreni	RQIa;H>
vriendelijke groet	F?W>J[W
vriendelijke groeten	EOUYUK8
vrienden	C;_?aD>
vrij	1IK=:=j
vrijdag	aMSO49J
vrijdag februari	F_MJIL<
vrijdag januari	VCVA<AW
vrije	W=V?=C^
vroeg	R2PAaHK
vroom	bO6ICML
vroom anneli	SKJZRJ8
vroom ⏎	dS8537Z
vto	TVBBQD>
vto .	TVBBQD>
vu	EGLX3@a
vuelta	:9UV@E_
vuoi	M9KC5aa
vuole	JFlAI@*
vve	g;CP4?P
vystavení	s;?6"?4
vzw	I=Sb7E=
válida	<IJEX_?
válido	8TSNBKU
válido hasta	;a]DAO0
véhicule	[UB>@SP
vélo	J=IH@aQ
vétérinaire	TaYF?G@
vóór	TTU9,H[
vóór de	[>UM@LG
vóór december	2gT6Z5L
vóór februari	@#RA*Yi
vóór januari	cDQT(U6
vóór maart	SURV>MB
vóór ⏎	aGHD6G[
vôtre	XPPH=HT
w	MaN=8LR
w .	M^DRB>H
w e	d?JGBMT
w ⏎	VK_M@FJ
wa	]P?L?LU
waar	<CaaBKD
waarborg	PaGA;C>
waarde	XG[M?NI
waarvan	F8]@VCU
wachtlijst	aL?KXEI
wage	-:4x@-Y
wage on	P>Lj6B5
wagen	A8JZUX?
wait	OZOU<V>
wait .	@S4ITWO
wait for	]H>a,5L
wait list	ZaV?Q40
waiv	=9AOj<G
wakefield	IM>L_IV
walk	;V?SfY2
walk in	6VKAaUB
walk ⏎	:YFBaGM
wall	QVJ3VKD
wallet	EP9JFe<
walt	AEB;V?d
walter	ME@U[IS
wann	;I[DXFQ
want	[KQ'XOG
want a	MK=FH=d
want it	]MX<R?5
want the	aaI8-RF
want to	7Nb:_V7
war	=F7Mj6]
war am	N:EXBH[
ward	.N@XE7c
ward ⏎	=TH;8@e
warden	HcGG:BN
ware	D>>SWTO
warehouse	IF6j"aJ
waren	K4DUQF]
warm	F_O.G7P
warn	ZXOCL@8
warrant	cZG<HP4
warranty	9iO9Y=@
warranty card	ElII<B1
warranty certificate	KaJMGI>
warteliste	FaPLFN;
wartezeit	?MbLFLC
wartung	Gc];DE4
wartungsvertrag	G^SD>FG
was	>C7_g>U
was .	c4HCKGX
was approv	IPBf9DB
was cancell	[CAe)GX
was due	92CVsB=
was for	<j@EJB7
was grant	ShIM;A2
was in	ZWODBJ<
was issu	UdG?>AA
was last	IWaKEJ>
was on	27XSYI]
was op	@=aJBJX
was paid	a6G*O?a
was park	aINKIND
was renew	IB/C<Fl
was return	S<C@]KR
was taken	@P>:N^X
was to	7@LHkLK
was work	aJNNHH>
was ¤	K"EN>cY
wash	2Y?5RK[
wash machine	8Y:DR>V
wasn't	lXA?>@1
wasser	ZZMN>6E
waste	JJN0c=O
waste ⏎	fELC?IO
wat moet	PH@YSNK
watch	*_.RcJG
water	h-S1]+X
water .	^4E<_;4
water arrear	iNOA8L?
water ¤	cMA>KAE
water ⏎	aYG<?BM
watersysteemheff	UGI?WFL
wattle	KLBRO;W
wattle creek	W@NJ@Ka
way	TAWaMF8
way .	PHa@_6=
way and	@QJf;GF
way ⏎	E8AY;YV
ways	gRK9@BL
we af	GXGZSM?
we agre	mXL41H3
we are	F_NP1FX
we ask	yJM95E+
we can	b5GG+WX
we can't	AuJ?'1J
we cannot	Qb>P1X+
we charge	XI>J8?a
we check	=ZUG;F[
we collect	?6AWYa3
we confirm	49H=oEK
we could	BFDP5dO
we couldn't	hV?=6@;
we de	cDEMCNJ
we did	^BVWCF=
we do	BaV;GGW
we don't	DgQ1I7M
we expect	a=IIEJN
we fitt	IOPJ_I>
we get	X;@CaZ5
we give	aGI?6=Z
we got	0Y=eGFC
we had	[DCIaI=
we have	YB6KkJ:
we haven't	Z[G:=]/
we hear	UB]M/QE
we hebben	L:QV_L9
we hereby	E=KKAMe
we het	=)l@RGW
we hold	PPJV,9W
we hope	.IbXR>[
we je	i6>KDDR
we keep	ZXMO8?M
we know	^KN=9WJ
we leave	]CK@AFR
we look	_;=G2>b
we mail	NBD^:GW
we may	OjPA7U"
we miss	W=J=>YU
we must	c3gI88'
we need	a=_:%F[
we never	^ICR7=V
we niet	aDKJVI=
we notic	BHHOYZ=
we op	4aLGKFN
we owe	5KNi2JQ
we paid	f?Y47IT
we pay	;>Ul8;A
we receiv	S;IEOI[
we receive	^FI97HY
we said	TRGYNE7
we schrijven	RBYA]I?
we send	BCRT>K^
we shall	YSZKV>)
we should	MKA:;W[
we start	JTGZM6K
we still	Q;U=6Ee
we take	i8X<2@Z
we tried	cR@=K@O
we u	H@VNaOL
we were	GJFW^B>
we will	.DUZhFM
we wish	]0TVP;O
we won't	GJQ/j<@
we would	YZ;;8PX
we write	5cL>FAR
we wrote	[XGESF9
we ¤	T:XHZJ=
we'd be	bP?>=X5
we'd hate	RlAA6?4
we'd like	HH;<=Mg
we'd love	MBL^IN<
we'd rather	STEGBa=
we'll	52RT]Rd
we'll be	8FI=]@e
we'll cancel	dE9B?EY
we'll carry	Z6XF?>X
we'll charge	&GV3q:K
we'll collect	:WO8f@J
we'll do	=NXHaMO
we'll give	BF><PgH
we'll have	f:8N3;Y
we'll hold	?J<X;<^
we'll keep	c5Z3aB-
we'll pay	+UBo.SL
we'll post	@:F>e>[
we'll put	UYQODD9
we'll refund	DFIX9Ka
we'll renew	32nBVFK
we'll send	D,_]FPR
we'll take	8Kb-ZLN
we'll try	]:>RM;N
we'll write	U0QJDLd
we're	K7<SUEb
we're chang	<.W=89n
we're clos	BaLZZ</
we're in	;CM;Aa]
we're sorry	LN@fNF2
we're work	>=JCEaV
we've	NDHCfRB
we've been	UiP=<=5
we've cancell	:6EBiJT
we've got	Y5aROCD
we've had	IK[T<OQ
we've look	:FEa;aL
we've not	a_CA=E:
we've put	BVA2aUJ
we've stopp	P_BH1H]
wear	U5A7B2o
weather	MH@1a8[
weather permitt	JDH;cB>
website	]g0EB7H
website .	bH?JFDT
website and	Ge=MDHI
wechseln	@VMEXJS
wed	J/B&Y;n
wed feb	T>BC=>c
wed jan	D?S>a?X
wedd	MRBLFa4
wednesday	K1VA;Ij
wednesday february	9AKLKIg
wednesday january	P5Z=NKY
weds	^?JG6?[
week .	3SIhHEP
week :	Q;HYCVP
week ahead	aFa>T=C
week and	?]c5M?D
week at	[YAMCR3
week before	aGX;R59
week end	NTMAZA<
week for	[@?CHb9
week from	a^FGF?2
week in	DL?CE[Z
week is	GhFDCI9
week notice	LNHD7Fa
week of	9YRKYSE
week so	OY>X:AS
week start	T9II;?d
week to	PWBMZO5
week you	a?LHUMA
week ¤	JXH:W?O
week ⏎	KMMdG8@
week's	V>S>U@S
weekday	EFM@ZVR
weekend	R?R*AfM
weekend .	a@G>WOB
weekly	K7al>=H
weer	HE_SL9M
weer een	Q2jE>E1
weer op	NXRJDK=
weet	a@EFPLA
weg	OaPD=<F
weg .	Pa7SVE8
wegen	=5aUUAW
wegen der	C<aaQG9
weggooien	9BSKhMC
weggooien .	>GQLdNG
weil	Q;TQP>T
weir	NU@XPGO
weiter	9Ms@C9D
weiter .	3Ra@GCR
weiter für	?O^IHEC
weiter jahr	V=WE:ER
weitere	c@YNTA)
weitere ankündigung	cHIK@MM
weitere monate	AReICHD
weiterhin	X;cJCMC
weiß	QP>QNIS
weken	CYaPH>D
weken .	YQIV6GS
weken van	@9mMHL8
weken voor	JQ_G@I=
wel	:SW8cDF
wel .	RX>DSM@
welcome	<FFMYRX
welcome .	[7[CC;S
welcome to	3X:Z5=^
weld	^LG]>E3
weld llc	bNITGI5
well	I2RaBVU
well .	L9C];<b
well done	?;GgT:I
welli	N<F@P=c
wenden	LW=J^MA
wendy	:PGVN;T
wenn	g:SB6EV
wenn das	eB;E@MS
wenn der	d?UEGJ:
wenn er	P?FGKKc
wenn nicht	H9YAFYO
wenn sie	QLPN@AX
wenn wir	WYS;:C3
wensen !	?UTLILT
went	8,^?c4_
went out	@8aXYL7
went through	7TG@nF7
went to	@6V=OFf
wer	d[M2H>;
wer nicht	T[RG@JC
werden	J9HJMFf
werden .	L*P9UT]
werden ¤	YENV@KB
were	R/:Og4U
werk	IZTV;F@
werkdagen	cD_C:H8
werken	IGJ;P@a
werken .	8a@HUMS
werkgever	;Z:D[KR
werkt	H_.BY_6
werktagen	M?WKEOZ
weserland	ASCY:FY
west	MRFDF@[
west ⏎	@WHL<Ba
western	S2?P=]W
wet	MAS@Y@R
weten	<VQMI=V
weten of	@5YCGGa
weten ⏎	[?AIZLF
wettelijke	[KB]:IB
wettelijke rente	iDEEBLG
wexcombe	QQ?ETCT
wharf	ODa7OYG
what	>EKIc3a
what happen	@I]EaIA
what it	FS:CfH4
what we	Y7V4OAa
what you	>=LIY:m
what you'll	:MPaOFO
what's	QQV>HLP
what's left	H^QS?E<
what's new	E<_NXMO
whatever	B^a7M:C
whatever is	9m@GGE:
whatsapp	EDaB;a7
wheel	WKD?VP8
wheeler	WJLB[G;
when	aFAE&VZ
when :	=>HU[F^
when i	q4W39B3
when it	AZE4<XW
when it's	<2PDa]P
when the	TXY/9OL
when we	jKK;R?2
when you	]>@-"^c
whenever	>76NF]d
whenever you	D;8:Naa
where	9RGHWOX
where the	LcP8?HE
where they	>TAEUCR
whether	95]M4;i
which	dK^BIG5
which is	^FR:V=L
which mean	b_E8FAE
which must	fFKFBKE
which the	UWW>=F;
which was	?BYK_NN
which we	BGHNdKK
which would	:IJFdKV
which you	MF=B>[]
whichever	@BWAaX?
while	BiG-2_D
while the	I^VH?;J
while we	L<I>69k
while you	FcC:;a;
whisker	C[VJ@Q9
whitby	OIR:RE]
whitby ⏎	WIU=UHE
whitcomb	dDWHFM@
whitcombe	]N[BGG:
white	8]ILM-a
white ⏎	=^TWTG:
whitlock	AVB=[GU
whitlock ⏎	>TIFaKC
who	D7YHNaY
who has	Z6aD;@U
who have	O:aLKJM
who haven't	NDZCYH<
who was	;IPZAYU
whoever	FcLDADK
whole	J>][[R3
whole of	HS[I_K2
whole ¤	WEHa8H@
wholesale	KUEFW[?
whom	E7YC6Hj
whom it	C=LIFMh
whose	vC>=1=1
why	6<L<baR
wichtig	CUJK[J<
widerspruch	a<BRPE6
wie	G-[I_PM
wie besprochen	UGPW;GG
wie gewohnt	-<SG^Bb
wie gewünscht	>Q;G^JU
wie immer	J-YV^@/
wie sie	K]=UFMR
wieder	M>aUICI
wieder am	@<PXDI[
wien	aETBGHG
wife	ICG<^OT
wifi	A?aMHSU
wij	TIT@LLR
wij de	h@UA7E=
wij een	]EVA<IR
wij hebben	D;G@[H]
wij het	c9FB7?Z
wij niet	N?HMBaU
wij schrijven	/^H:^KD
wij stellen	aBSMEMB
wij u	IXFH^L>
wij uw	O4Q:2;e
wij verlengen	?R]D:GR
wij verzoeken	eKCG?JH
wij zijn	>CaKKKU
wil	Y[U;A>>
wil je	V[QD;C7
will	3LAib?O
will .	[PPA9IO
will accept	iJJC@GH
will be	@ALUXAa
will bring	P7Dh5?D
will call	@.VSA>h
will collect	2^I3lFI
will come	,IJZIaO
will drop	T4TWXES
will end	VY=AWL;
will follow	B>S4i@M
will get	@FKi@C<
will have	IdKZ,1B
will leave	/TK>aJQ
will need	CiGIXH5
will no	VjIF3A8
will not	aa56[6?
will pay	9S=kR9J
will reach	?=CeYEJ
will renew	/(dAcEO
will ring	^P;>;BY
will see	>ZFd;@:
will send	:@BeHHY
will show	C8FiMC3
will still	PbHG?GN
will stop	9s4<I@L
will take	XH^;IAS
will then	L^AJTH7
will work	TGAF]?T
will you	P<FLHWZ
will ⏎	T=Ka?FF
willemstad	c:SH=JO
willen	DPEF>Fc
willkommen	GaJGRF:
willow	6d<<OQQ
wilma	?WAY=BX
wilt	SYa;5I:
wilt u	Z[N>:LE
wim	WGB:aAT
win	<@K^:aD
wind	=ZTY2YF
wind up	B[YEEV9
window	LS;"aYA
window done	OCL;_?<
windscreen	GaDM8IG
wine	8ONM6e=
wing	;HEZRYS
winifr	9ZEa[=:
winner	5:DV7fR
winter	;8WERfL
winter .	<KLDAXY
wiped	)a>0XEY
wir	JJ?LSDb
wir %	aKOLFIO
wir .	B9aAU?T
wir ab	TRaGFK<
wir am	KX@_B=O
wir bestätigen	>S>=fE9
wir bis	TaF62WA
wir bitten	c1?+J?Z
wir buchen	P<G1d74
wir das	XVGY0F<
wir den	aM;5R=U
wir die	T4Z>N@X
wir ersuchen	h=E?=F@
wir fordern	fEDMDOL
wir ihn	PG<HCIc
wir ihnen	-aI_7aK
wir ihre	GPcBSE6
wir ihren	RRX91^0
wir in	:8Ja>D_
wir kündigen	aY8J>L@
wir leider	Mk7CFM;
wir mit	KHeLIO@
wir nicht	FXMY1GQ
wir setzen	mD>@ALI
wir sind	=VQE@]T
wir uns	^<W=UG>
wir wie	55VHbJS
wir würden	R?NB=Ha
wir ziehen	TUC9_I<
wir überweisen	.BKu3GC
wird	1MJbRGZ
wird am	)QU7cAX
wird auf	PDH_OJ?
wird bis	8C>a@@^
wird der	OWR=;AW
wird die	VU?70^D
wird ihnen	N9=h5E<
wird mit	=UI@[GU
wird nicht	CVD;]AK
wird vorgeworfen	_DFA:IN
wireles	@VA=^VH
wirklich	C:aZGLT
wish	I;bSM<Q
wish for	=TR_CM<
wish to	FHgADIF
wish you	c0T;I9X
wish ⏎	;GBYKDd
wit	LaGW56N
wit ⏎	MZFX66O
with	OT:JIaJ
with a	PO6LOeH
with any	Q2PKDeB
with best	7MJ]SJV
with children	GOCI<J]
with days	?HQMGIa
with dr	HADR8De
with effect	?RIUXEM
with fine	cDMKCK>
with interest	N5]aCK6
with it	KsU056&
with kind	UJP?YKA
with me	gDG???P
with no	Rc;O9S5
with one	=CZGJZS
with other	L@MLL_D
with our	3^MN7i2
with payment	a@J=S<J
with thank	LHE+p4%
with the	BPOWN4X
with them	_;TE<BW
with this	B9HCTk<
with us	MfS;>IB
with you	5UD_KNN
with ¤	oBTW59'
withdraw	HIC1;Sf
withdrawal	@"cG7Tg
withdrawal ⏎	=>K>XHb
withdrawn	<+UEwL&
withdrawn .	DA[8kA?
withheld	T;EE1Eb
withhold	BFKA;Ke
within	B>V^HVR
within busines	Z>[OLOG
within days	N?X?LRX
within six	FVJZXG:
within ten	<cFb?F9
within the	GOIV=b5
within two	@4VKQB_
without	liI3%??
without a	PcW;:>H
without any	K7aX@I^
without fine	g@JJ?I<
without further	mJRE9J6
without it	PnL629=
without one	@fGMGG>
witnes	>AKIJIb
witte	<LUKYIP
wk	HXZIVJ>
wo	.=FQNNg
woche	CPP=TRS
wochen	NR[5IZ>
wochen nach	K:aYUL<
wochen vor	P0hFTI3
wochen vorher	U[@J9HW
wochen zum	>9fJ?DM
wochenende	NFNAZ?P
woensdag	<C]9Z?V
woensdag januari	>7W<^BV
wohnbau	UC=TREQ
wohnung	aU0L:8[
wohnung .	O>;E?If
wollen	LQcFAF7
won	(5<p1c/
won't	>a9Hf=J
won't be	JT1=lE>
won't open	Ej=G=FH
won't pay	Q]V?<=D
won't renew	];DK[KT
won't take	6Z3>aDT
wonen	:bBE?JY
wood	YAL<(;e
woonsticht	d<HC7J[
word	>(VQ>7o
word ⏎	6>LD6Kl
worden	THf?KH.
wordt	G8^X<?V
wordt de	M>eM@NF
wordt het	G4pH:K8
wordt in	3;_e<DM
wordt niet	Bi/HZHK
wordt op	]5MV<FL
wordt stilzwijgend	[<ZMENF
wordt verlengd	>>RGAIY
work	0XH_J@X
work .	=VCQT.[
work :	BDE[ENa
work day	:WG^XG<
work days	CDUcaH2
work in	6TIWBaG
work is	ZKK:XGT
work on	@J7a3Ma
work out	Z/Ta@AC
work permit	GN_MLN2
work until	FTGEY@N
work with	KT@?PHV
work ⏎	Ia>QJS@
worker	0W8Z^VB
worker :	>ZJY:HM
workshop	F[<B_:O
worktop	V:B:5^S
worldwide	=XSHKY=
worri	IU[J@QD
worry	B<>:ULj
worth	:^RP8b@
worth ¤	'aUY7bJ
would	oNX8@E>
would be	iWH3?,H
would have	6BL:oEO
would like	TLCL@VQ
would love	Z[@FEDK
would rather	:Aga?M6
would you	gQ[L28(
wouter	@GTYVCD
wrap up	9TPG<VX
wren	8RJWVCZ
wrist	VV?U/@S
writ	LOgOR:>
writ about	_T@FFGF
writ by	97_FEGa
writ not	FBbOMOD
writ to	ELc=ZED
writ within	a?TOKOF
write	Q;nK5<W
write to	KHkB67N
written	L:n7X?D
written notice	:&pK?IX
written off	JIMCfL6
wrong	>:B[dOK
wrote	SPCB_E;
wunsch	7OD;WR]
wurde	C"CKhaP
wurde am	>9ARa>d
wurde maschinell	D;Y[OHP
wurden	T=IR:WT
wx	<eBFU?G
wyk	YEGP_I;
während	a8;E<V]
während der	S;>F@W^
wäre	NF:8bBZ
würden	N>LT<F]
würden dann	aNMKBNM
x	S@6aXEB
x ray	YIN>6Na
x ¤	bB6MQP.
x ⏎	JB;baE%
ximena	XDR95F_
xx	LH3U[JI
xx ⏎	@XJZPCL
xxx	T6=XETW
xxx xx	BDIZ?Ia
xxx ⏎	aFLMLMF
xxxx	XSOPO=2
y	GKGCITc
y a	b,J@cD2
y así	B9^KaKB
y con	[DLI@NZ
y de	[B]J@MK
y despué	QVT><HU
y diciembre	]G:H]MA
y el	XIADD7e
y la	f:Q0G<T
y las	=;^HDKZ
y lo	O9NHYIT
y no	EEOLIAd
y que	PCNTaJ9
y se	GHS@GBa
y si	A#f>VTP
y te	A:MHZ^>
y un	?SS^FK;
y ya	c<ECWF@
y ⏎	=VOK[JO
ya	R@S7a7H
ya está	[+H8bGK
ya no	TN[ARE0
ya pagó	eGKK@KB
yann	^KCS8GY
yard	a6>DT,^
yd	nFAF7@9
year	D]Y9H>[
year !	^HSG@6Y
year .	?ThIGIC
year :	?N6U[MS
year as	JaFUPK:
year at	2QjH<]-
year end	T7RTVI:
year ended	P?KRHLY
year ending	;S:3=@m
year ends	QD<D=Gb
year finish	ZFTLAH:
year fixed	;bTLIJ=
year from	Y[WE9DA
year guarantee	>WEDZ8M
year if	FT]LIK=
year in	R_UBJE9
year is	[UWF:AD
year of	HHaGX9M
year old	6a^S@R,
year on	>=a[bB1
year or	=_?]JY8
year so	<b?>9F[
year to	:WUE:6a
year unles	@)aH?G[
year we	7g@AMRK
year with	97MBa@Z
year without	=FRZILZ
year ¤	FIT7h<-
year ⏎	]KX-DPN
year's	kKP03(Q
year's price	^PRLE@9
yearly	LMSMA4a
yearly charge	bKOCHNK
yearly plan	=FZI7IY
yellow	KTD5O=a
yes	GKE9GjF
yes .	D^LKFS<
yes by	B;AIKcP
yes ⏎	:QMF_FT
yet	gPS61T<
yet .	aWC>2>S
yilmaz	O]CPEG@
yo	kDUM,;;
yoga	8T]C<XH
yolanda	N:PFSK]
you	>RG_WNJ
you .	GYPYOS9
you :	<P]h/5L
you ?	9WdT&V%
you a	FI:QNJ_
you about	b?KXIEK
you accept	:=I_C_L
you agre	gCM;:IY
you all	<?J[P>a
you and	T<KO^NI
you another	LjAGCB7
you any	BLeLLH<
you are	>5YORWa
you as	GU:KSa;
you asked	QC?OG2f
you at	1C1cFM^
you back	>R;a=f7
you believe	W_IKII5
you book	,RB>PgE
you both	eABCGCP
you bought	.]:LV1T
you by	64Xr6BV
you came	PWSXHD>
you can	;IZ?Z,d
you can't	7V>C.a^
you cancel	;/YFEC[
you change	=;GC^I]
you choose	BaIBFZ:
you chose	Z9DSN<P
you come	S5YIYAU
you could	DW<8CaL
you days	ZTQH@FD
you disagree	S<EK>Ab
you do	]IJNS/I
you don't	GBa]P7K
you down	MOT:KCY
you drop	o@IC<E3
you earn	WULO9DS
you fancy	8QHYA=[
you fly	CV@=Y5V
you for	QA;Zb?C
you from	PX>>Y><
you gave	7EPXd9O
you get	[3Oh&5M
you give	9CgFNZ?
you go	5ZEUa=A
you had	PJV99S_
you have	TSL6GOS
you haven't	QaW704P
you hold	;UMS_CH
you join	<:NE^TW
you keep	Q_W?6B>
you leave	J>@</<l
you left	TYGU>AA
you let	i<THFA9
you like	KDP.M^Q
you may	8U[CLPS
you miss	d:IN7LS
you moved	DhCa6A0
you mr	@JI=jI3
you must	NcM?-SK
you need	7STHX7U
you needn't	""Iac>]
you no	=[SEZGC
you now	?=J8fE[
you off	<8VSd?B
you on	<I<xA:M
you order	INE19cH
you out	RMQaDM?
you overpaid	:@IaWHD
you owe	n:C"aM1
you paid	55OUpAF
you pay	<ZU<S(b
you qualify	?MF_AIY
you ring	^H8>B_1
you said	qF@4T1+
you say	8Q[N6a@
you see	ULHCYF7
you send	?a=A8_V
you should	]M9O+VE
you sign	WZI'H[:
you so	IR==ZDV
you start	8Z^dB<.
you stay	TQWBV>B
you still	Pn97E8F
you switch	TT>I@Y;
you take	aSFD@NI
you tell	1;nb=@G
you that	HaIU3RK
you the	E8NjODH
you think	FI>QH;c
you this	7aDMTZ:
you through	/_SS5b+
you to	L]@6c9G
you told	FF;TRE^
you took	4e9:a;T
you turn	C=5Dg@P
you two	__DGD<4
you until	cM=UQ7,
you up	aaA>7V2
you used	Y.KaED5
you wait	2aAa8Z<
you want	_HS5VGE
you were	s:I:[C*
you when	;9OZH@b
you will	>Y<]M3L
you wish	1P^A]O9
you with	Ga;A8A]
you within	7^UaFL5
you would	BU_X<Y+
you write	@OYY?HK
you ¤	>:;z1HF
you ⏎	_B.ZAIN
you'd	H^VA=:X
you'd be	8ZCHBWM
you'd have	IeNQ@C5
you'd like	:[Q3RAW
you'd rather	a)^L48X
you'll	#nBxA"K
you'll be	3g9g"2N
you'll find	=<I^;Ba
you'll get	EMEp+8B
you'll have	/BZ^U9W
you'll need	RfFE>H8
you'll pay	DaZ@QC;
you'll see	A;BfRGB
you're	QOSTV5H
you're a	DSQN;?Y
you're all	:0DYQDZ
you're away	X7@@AAh
you're gett	Y<cH@RD
you're in	>Ne]I>:
you're leav	AQOR^L<
you're not	l<;AO?U
you're on	aKB/a21
you've	O_CFV5G
you've asked	E<XCgE3
you've got	_Q?GT<D
you've had	^lQ9.3/
you've paid	c.PO6Ea
your	Da@YTHL
your .	P2@eVQ"
your account	D@SpL?=
your addres	0Q0R:Tg
your agent	NTK]AF=
your agreement	AbaAXG)
your alarm	Ma<DXH0
your annual	VMW;VCP
your application	]H=J5>_
your appointment	<9J:1Gr
your area	;IX>Gf5
your autopay	<J@9KDd
your badge	>Y]X@A2
your balance	-aFN[9?
your bank	;8Dyd>"
your bill	AN@GcLJ
your birthday	GPJBBcE
your boiler	4VB:9=f
your bond	Q1caDA8
your book	l5R4=?K
your breakdown	HfAJBJB
your card	U5aaRD:
your case	Y3K^DGQ
your certificate	HaDMTK9
your check	^<Da>BA
your cheque	b>D8HU9
your child	F2HX6;g
your child's	aBHV?@K
your claim	8+Cx/ML
your code	CcT?>Y>
your contact	>cCA@_3
your contract	<Pb=QNA
your cover	9hGKD9O
your coverage	XVIIUI?
your credit	Y2F/a;a
your current	].R[+MZ
your daughter	aW@S?E<
your day	Hc8B5@R
your deposit	OQ;^R8-
your detail	CgFTAJ?
your diary	<ZUJIIW
your direct	_5@7TGQ
your doctor	CNFD8Ha
your door	T;,WRa3
your driv	<aGIC_6
your e	TMU5LVX
your electricity	d:HQ.AZ
your employer	6IAJaDW
your employment	DaK=9HV
your energy	>gCE>?S
your entitlement	VeG@AC9
your estimat	fUH5=GM
your faithfully	Q0XDZLT
your family	]KC8WT5
your father	V=K?UKW
your file	B9W8aEc
your final	T4DGa?S
your first	M2+>3r[
your fixed	4bM8U=P
your flight	bPHS=;>
your fob	?PJKaI<
your for	>FTV<Aa
your form	=SDLXLY
your free	/ec9%(I
your gas	aS?9V9J
your gift	VJX8a:L
your glass	SHMEAGa
your half	f]@7889
your health	P>D9Q<a
your id	Ja[A@<O
your information	=?J>aGa
your instalment	aBY7MK7
your insurance	PH;K1Cd
your insurer	aSE1KGO
your is	QVOY9AL
your january	^FPNID=
your landlord	3B:bWC_
your last	=MP8ZSU
your late	@]MAaL>
your lease	>W_5NBE
your letter	+AT9n?M
your licence	jFGF-QL
your list	9T@@_MK
your loan	:RF0Saa
your locker	QTQCVS0
your medical	FEE7YGa
your membership	9S]6E1X
your mind	_UQ6I7D
your minimum	Ee=HRCB
your money	*H]QD5f
your month	.}6F041
your monthly	SHGLZ:J
your mortgage	KGC9j@F
your name	CEG.<g_
your new	V1A/s+Q
your next	T*OCB]h
your notice	*BcSVCT
your number	cFJ0JPR
your old	H]0]"NR
your on	KFDd=O7
your order	S9DWH7V
your own	RiGL2T@
your package	;J]DU_9
your parcel	7:J6N_a
your passport	?Z?XM:R
your pay	46IUf@F
your payment	UQ82YZC
your pension	X*;^M7U
your permit	Y_=JGGA
your pet	E=>EZIb
your phone	N>?SXPG
your pin	7^C]CBP
your place	aZ?B?GB
your plan	h3INC4Y
your policy	fR]<6>8
your premium	8_BYJ=P
your present	VLL:VVD
your price	6aARZVB
your rate	CSNbEJ9
your receipt	>>;QFY[
your record	9/BJ]9g
your refund	GDM_>NX
your registration	WP:@DVR
your rego	@PEMaI?
your renewal	V58VZEb
your rent	fBV<JD2
your rental	G[RVBJ;
your request	1*VEe<Z
your return	L:He6?T
your right	PcCFCJA
your road	<DOEB[a
your roof	C^E?FWE
your room	NjT?CA-
your salary	W?FTUA@
your saving	59WX_SC
your season	?IZ=gG5
your seat	gI43QY+
your service	IENPYV@
your share	Z2X^B8"
your shed	>YD[DFM
your sim	IR[:M[4
your sincerely	a@_JOFD
your six	LICH>Ha
your state	<<NUCJ^
your storage	:VcG@K6
your street	.CB84uE
your student	;PLWDJa
your subscription	QCf0L+H
your tariff	TY8K<Ba
your tax	E0@?X>k
your tenancy	0S<7fDO
your ticket	8H[]Z2D
your time	4YHMUUH
your to	T;:]^S,
your travel	:W^I?S@
your two	Li;7U:<
your until	:HZAVDS
your vehicle	lLBCC@C
your visa	MST]EO:
your wage	?C<aN4T
your wallet	?FG:8gO
your water	IZD=5Na
your website	Jd?NFI?
your windscreen	WaIGGT<
your work	=@^a9E[
your yearly	MGMM:Ac
your ¤	=KA_b=?
your ⏎	D7LSa6T
yourself	JEL]@N]
yourself .	LBLaGGT
yourselv	K9^BYEH
youssef	=NNK@Jb
yr	9]8SeK6
yusuf	Ln=U??)
yıldız	hB?8GFU
yıldız ⏎	fF?:PIO
z	EBM*+7l
z .	MBbLKOL
z ⏎	FJLF:Fd
za	[(>X"LR
zaak	XKVKRN>
zaal	QPI:7>_
zahlbar	X:LPYD&
zahlbar bis	Q8I%dM4
zahlbar innert	fSI<@J>
zahlen	T>CaJNI
zahlen .	YFN@XF>
zahlen bis	kDG;3>E
zahlen sie	PQ>M'XY
zahlen wir	4O=l7HS
zahlschein	o7KU/I6
zahlt	E5LNcAH
zahlung	SM0IaO/
zahlung bis	bNNIEDO
zahlungsart	FG?IdMJ
zahlungseingang	nAB@CHB
zahlungserinnerung	VIIDZL>
zahlungsfrist	aGK9PFG
zahlungsverzug	eJ?MENM
zahlungsziel	x3C&@:9
zahlungsziel :	eLMD9JL
zahn	aHSHCMG
zahnarztpraxi	bFFA=IU
zahnreinigung	[EKW?MG
zanon	T[HUED=
zanon ⏎	XaJCKE=
zapłaty	m<?27;3
zat	R?NKWLO
zaterdag	SNUD"[G
zaterdag februari	YJVE;IN
zaterdag januari	+QP;;bP
ze	>ZCE5?a
zeg	@SZ[9G/
zeg dan	FYMMGN?
zeggen	bQP4AT5
zeggen wij	hB<FEKB
zegt	<:[GUKR
zehn	A>dUSNC
zehn jahre	DCbWINF
zeit	L38V]:a
zeit .	HOGHbK7
zeitraum	C-<Oa>]
zeitraum ⏎	P@ASSGO
zelf	nS?6AU5
zelf over	mD=H9IF
zelle	XHL?>XD
zero	]L[.VQ*
zero .	Y;I<^N4
zes	XMS>NCN
zes maanden	bGLGKGL
zes weken	JVW?QFH
zet	K,M?a]Q
zetten	Q1dGJIP
zetten we	O<eMHLG
zgraggen	[[JP8<F
zich	RALEWX@
zie	SSaJDG;
ziehen	FON4iC1
ziehen wir	>JSDcG;
zieht	XEQHUL@
ziekenfond	h<=W1F>
zien	D<E<[=[
zijn	OLOK8SZ
zimmer	Ga6AWFI
zin	DDiE7W3
zinsen	EMVd<F;
zinssatz	<eJ><T@
zinssatz %	<dBA>TA
zit	FEYE=_N
zit er	@aKIHK>
zit u	?GaGJY9
zn	QV:W:[6
zn .	SX>WIH=
zo	ALB@B[a
zo ⏎	DM@VD^G
zoal	Cc??VFJ
zolang	GP;>;^Y
zona	Ja@I79X
zondag	CPX:T8P
zondag januari	D9^EA@_
zonder	ZMXK;<O
zone	Sm>@@)E
zone b	K_SKFL=
zone c	BIC:LEa
zone k	GdMLDI=
zone ⏎	aQK<Y<3
zoo	RZ<A<:T
zoon	[Y<JQM@
zorg	^YF?ILF
zorg dat	^YC?JLG
zorgt	O[S=HID
zorgverzekeraar	QRD3Y>T
ztl	XZIHCK?
zu	d>IAPQD
zu %	=@CFHf?
zu .	FLUR9@^
zu begleichen	hCU@:G@
zu bezahlen	kHKB=J<
zu ende	>UXYBL;
zu entrichten	l7B-6W6
zu erheben	UH?GTMV
zu ihren	MDIb6EA
zu je	bJLCFJL
zu kündigen	]c8NDOK
zu melden	AMGGCMa
zu rechnung	6LJKiLD
zu spät	RGH]>G@
zu tun	>9RQ[IU
zu viel	?ESaTJC
zu zahlen	[9E,_:1
zugang	F:SFIIc
zuid	bD>?XLA
zulassungsstelle	J8E;UJd
zum	I8aF8aZ
zum auf	VIL[<DD
zum ende	N;OFIGZ
zum gekündigt	;ILMKKa
zum kündigen	HJeNKN9
zum laufzeitende	K?aLFGE
zum möglich	T8bT9A3
zum und	BW_KAJ1
zum ⏎	lGLF9HH
zur	E^Aa@JF
zurück	/?QaHAe
zurück .	3HS]J3[
zusammen	PDJ/]a,
zusammen ¤	Q7C:V^8
zuschlag	JEH^@BE
zustellung	SFI^DJ?
zustimmung	77KADBh
zusätzlich	ARTK[U?
zuzahlung	g<DZ7C;
zwar	P>Z@JHW
zwart	YYQY6B9
zwei jahre	JN[@RUA
zwei monate	LGmHEK,
zwei monaten	>aMMGMA
zwei wochen	aFBHQPI
zweimal	X=M[<LP
zweite	OIXA9FX
zweite halbjahr	TFQB<I[
zwembad	M=O7N8a
zwischen	.YO:8Bd
zwischen und	;VSCAIa
zwolle	H@FaWDO
zwölf	H:lT;K:
zwölf monate	H:lT;K:
zzgl	?LMEAcK
zzgl .	?LMEAcK
zähler	Y>=D[GT
zählerstand	=9<DRJi
zł	[(/a&-B
zł ⏎	W*1a*/D
¤	l<CaWY+
¤ !	936C.uK
¤ %	c[GF?IE
¤ .	{8MI0RD
¤ :	b'J6/e"
¤ aan	ZUOL@LI
¤ ab	^;b<7C7
¤ af	4%fEgG:
¤ after	N8D9Q_O
¤ al	=bU?@R3
¤ am	qBM6<CG
¤ and	q:G]6>2
¤ ante	j6/W845
¤ appli	_[IE=E7
¤ april	a@TDWI5
¤ are	_aHD7@5
¤ as	j>D<7EO
¤ at	c(JY/Z>
¤ au	SO8JG]T
¤ auf	QSZHEM:
¤ avant	d>692a;
¤ back	UQ>j37-
¤ before	dH=R6Q<
¤ behind	e3B[8A6
¤ bezahlt	aaLC7LG
¤ bis	d8<O2R2
¤ by	~":>>H7
¤ cash	?6C:h7V
¤ charg	;aG@_C9
¤ come	W"bIW4N
¤ con	ESUSUI=
¤ cr	@EKjMK1
¤ day	gENDO;;
¤ de	H/FOSXY
¤ deposit	[0=_-KP
¤ di	J@:c:EA
¤ due	]D>KQ<7
¤ each	m>;M"Y"
¤ en	Z,K^HL/
¤ entro	iE8@=CU
¤ est	U@?:?]A
¤ excl	@LhJ<M=
¤ fall	bGKEGKE
¤ feb	YOC4EX4
¤ february	bJL;NE<
¤ fee	XAR>SCC
¤ for	f1CaHN6
¤ from	a2@NWJJ
¤ fällig	a0F8IBR
¤ für	<7^AVY:
¤ goes	>.boE<?
¤ has	j#;(VW>
¤ hasta	b<KF><N
¤ if	[+Q.#iG
¤ im	EdDK,2Z
¤ in	aE:SAP<
¤ incl	^MEIWI;
¤ includ	NPNSYM8
¤ instead	8YRA=WY
¤ into	V;Ac=B=
¤ is	z@5a'A<
¤ ist	[T?6GBV
¤ iva	CV[?IR/
¤ january	m9HAK>*
¤ la	JQW;<a9
¤ last	8>PGbDU
¤ late	BMNKAbI
¤ le	a5dI?55
¤ left	H4FOaFR
¤ less	P@JZ@Y?
¤ m	AKX9aEU
¤ march	b9G2IZ4
¤ mensual	8SOJ?Ma
¤ mese	ALUG@^F
¤ month	]W8?U>3
¤ monthly	=]aJ<F:
¤ more	aMZ@1Y8
¤ must	lCX8/?3
¤ no	_6FLMEQ
¤ non	m@CA<F:
¤ not	J=Ka7W]
¤ now	RA[E9a=
¤ of	kHBG=H<
¤ off	&"H=(~"
¤ offen	nDJF3MK
¤ on	R8DLs=%
¤ ontvangen	Ha?CNE=
¤ op	Z1HUA@O
¤ open	t?EB0E<
¤ or	V[279d3
¤ over	];K4FQ[
¤ p	9V_G?IE
¤ paid	<@:@q(S
¤ par	GW_U+M7
¤ payable	b]CI>><
¤ penalty	eINKBGF
¤ per	Q_X70KM
¤ plus	u>TG/8*
¤ por	ZEa@@EL
¤ pour	W<7RR5Q
¤ que	D8AZeF5
¤ reach	IYCIaA=
¤ receiv	7M@(a/a
¤ remain	dCDS<EE
¤ reward	Q@L8Q<]
¤ réglé	@eIF?IE
¤ se	O/baD9C
¤ sera	;=]aKJ<
¤ should	]?Ha;B6
¤ si	L;k>;>4
¤ so	g9a@6FD
¤ still	a=IGUF:
¤ taken	3AWUUGW
¤ te	PAB:VX<
¤ terug	?QB_DW?
¤ that	S<G5a^,
¤ the	ICYaTG=
¤ this	c>2a2V7
¤ to	b,YP]0A
¤ too	gGKJ;F9
¤ total	ATG7QM_
¤ ttc	aPREGA:
¤ uiterlijk	dGAA@ID
¤ und	eEAIIME
¤ until	C5@?>m4
¤ van	GA>SSEZ
¤ vat	aFZI>HA
¤ voldaan	6lD;4@@
¤ voor	KRKSVI@
¤ vous	2=@s4:6
¤ was	F"=&g[]
¤ water	kBKI>H=
¤ we	@@^QYJB
¤ when	T?Z=5TY
¤ which	<7V_TLT
¤ will	5DasW1"
¤ wird	2NTjGA2
¤ with	X/Ve2V)
¤ within	KHJXCW=
¤ wordt	SB:e=F;
¤ y	C'hc>E8
¤ you	K7]RSIO
¤ zahlbar	ACI>dDD
¤ zu	Y<DX;A9
¤ ¤	~6BQ5A2
¤ à	xFF4;;/
¤ ⏎	b:9baS2
ª	[=J;M6S
ª rata	fABDJG=
º	HT>%J]U
º a	?FCE_];
º b	T,:7?_T
º de	KKXGZI<
º ⏎	9aPA=WN
à :	C_W=ABK
à ce	cGJHDEW
à défaut	d:aD2E9
à effectuer	VYCC<ET
à faire	1LNVf<M
à h	F.SAJ?o
à heur	b@FE?DQ
à jour	YHS;EQP
à l'accueil	Nf<KDKL
à l'agence	DcIHMG>
à l'article	HEaOLOL
à l'avance	eHaE;I5
à l'ordre	nGBD=I@
à la	SKR4?O^
à minuit	=iPG9G8
à notre	E=U>eF=
à nous	^MRB?GQ
à partir	BNCV;ZY
à payer	Z58Ca:J
à présenter	AeCE>T:
à rendre	9BA<R>f
à régler	k2I-RR2
à son	5aZGBGI
à tous	VBSF>GW
à tout	B=TUaU<
à troi	BC?aZKB
à très	?RLH[U?
à verser	h:@?KDF
à votre	XFNP]<0
à vous	=[C]R@M
à ¤	XIMRB_"
à échéance	A_GC9FX
à ⏎	T<TTDEP
ändern	Q>O@ZMP
ändert	GHdH:MT
ändert sich	B9bJGMX
ça	d%R:WW<
è	RJANX>X
è a	aCNW8LV
è di	Qj>IALA
è dovuto	79XHbVY
è il	PRVHTK8
è in	SPK?IGW
è previsto	PaFLDOH
è prorogato	A<kOHN;
è rinnovato	a>BLYKB
è stata	[A9YSBO
è stato	BRD>EDd
échéance	JdS/L1H
échéance :	bTQ5D90
échéance annuelle	FMaNEME
échéance du	@9^HTLV
échéance le	@YJDLHW
échéance ⏎	DLJ4j:7
échéancier	D@GJeEE
école	E8O:R>d
école de	OB[D@EV
écrit	R8aCSIJ
écrite	X@aOFNH
écrivez nous	RRXMDW9
édité	DPJJcA=
édité le	DPJJcA=
électricité	BHA=iKG
électro	QQGDYB@
élève	V]B8VB4
élève :	SAEEaI>
émis	LRCVWF>
émis le	JRDVXF>
émise	S_F>SE<
émise le	VHI@WIG
énergie	^2IP1b0
énergie ⏎	T8GJ(g?
établi	GFLECaG
établi le	GFLECaG
étage	>H[?RJa
était	J8;VeA9
étienne	J;WYFKY
étude	eB?Q:C<
étude de	bCBR=C=
étudiant	Dg7GQG>
étudiante	IW?[DLV
été	O/6Z^>[
éviter	N@TDB^9
één	aTJMJFA
één jaar	QI[V<K@
één keer	ZYCHPL@
één maand	c5PI?JT
êtes	-UM;[cC
être	RFT:DWP
ñuñoa	VVUD<DR
óptica	9X@PQaA
öztürk	:_FCU@T
último	i_4<ANB
último día	gZK@0CD
último pago	eHOJ@JL
über	1_G[K>U
über das	E^ODUF@
über den	<8[TJ_L
über die	8NGXHBX
über einkommensteuer	QCD_FF>
über eur	ESBXWH>
über ¤	HaM:V4Q
übergabe	@cJ?F[9
übergeben	MOB_UE:
übergeben .	IOBaVE;
übertragbar	@eFDBG?
überweisen	i3,TXJ"
überweisen .	QAOEbK<
überweisen sie	~/1"9S(
überweist	fHBGDKC
überweisung	^13iF6'
überweisung bis	wJL73HE
überwiesen	5A>u-=6
überwiesen .	>HIf?KI
übrigen	DWN6a@H
क	c@I@@CL
त	b=G>>AU
त थ	b>F>?BS
थ	b=G>>AU
न	a=F>>BV
य	c@H?@CM
ल	b?H??BP
⏎	O^2QKMb
⏎ %	K.LQ7q7
⏎ .	R=ER6,l
⏎ :	/%7"~"J
⏎ a	K]9eK<G
⏎ aangetekend	eGALENI
⏎ aanslag	aDI6MAC
⏎ aanslagbiljet	aGC@OFG
⏎ aanslagnummer	UID>VFI
⏎ ab	F8OCNY_
⏎ abbiamo	M@>BPH_
⏎ abbonamento	P[SA4W8
⏎ ablauf	;qAB7E.
⏎ ablesung	M@Ia7FV
⏎ abonado	8VG[XD:
⏎ abonnement	WZW:B?6
⏎ abonné	^A]E?ID
⏎ abono	J[T[8?4
⏎ abrazo	EKML^K@
⏎ abrechnung	AM=eNB;
⏎ abrechnungszeitraum	YCBYLI>
⏎ abteilung	V]AJGH=
⏎ accept	:GMX>bO
⏎ acces	@V>FaAL
⏎ acconto	]HJ@LHC
⏎ account	F;J;c6^
⏎ accredito	6CGe5BY
⏎ acct	Z>F;aFB
⏎ ach	<;e[>KL
⏎ acompte	jBHN)U8
⏎ acta	@@JGEMe
⏎ addebito	M3N9a?S
⏎ addres	@aDBMWJ
⏎ adhérent	P@WKXI@
⏎ adjustment	@KMTWMV
⏎ administración	S@JE[GH
⏎ admission	NALK=Cc
⏎ admit	U]FA=9J
⏎ admitt	A<KICHf
⏎ adult	>aF?D:R
⏎ advance	9=Jf5Ab
⏎ afdel	BPXSYK>
⏎ afgegeven	<gIF=F9
⏎ after	KbOO"W?
⏎ afvalstoffenheff	aIFDKGJ
⏎ agence	EMUVUW8
⏎ agm	W6QJ>@Y
⏎ agreement	RMFPS;M
⏎ ai	T?GBYHV
⏎ aktenzeichen	A@EYX@8
⏎ al	JT=PaEI
⏎ all	3J:]ZOT
⏎ alle	<;AWIX]
⏎ alquiler	O<KAXJT
⏎ already	HDHc=^9
⏎ als	R=M:UXQ
⏎ also	aZ@CUI6
⏎ alta	BaXFBI?
⏎ alumna	PMS<V@J
⏎ alumno	fCD>PE:
⏎ am	7QH2T]R
⏎ amount	_:FJX=E
⏎ an	Z^CKQ.@
⏎ anbei	X<YJAJO
⏎ and	[*a(@Hh
⏎ anke	QY<?3;f
⏎ anlagebetrag	<dBA>TA
⏎ anneli	Q8E6UVY
⏎ annual	X?JDF6g
⏎ annulée	;KMEeMK
⏎ any	.MQ?LW^
⏎ anyone	S=FUB:a
⏎ aoife	UXEDSI?
⏎ apellido	AcGHEG?
⏎ appartement	^>C;SDD
⏎ appel	hJBAIH>
⏎ applicant	2<E];<k
⏎ application	P<AI=Wb
⏎ apply	Q[JHA^8
⏎ apr	M>CTVAV
⏎ apreciada	M>TY;LW
⏎ april	l*C?N:J
⏎ aprovechamo	E@aOXOM
⏎ arequipa	<IZGXMP
⏎ arrear	P5FaV@/
⏎ arriv	E:QYB8Y
⏎ arrival	F=@E59n
⏎ art	R[QFRJ1
⏎ ascensor	K?HKCEc
⏎ ask	?UJF@ZT
⏎ assemblée	aEXHGK;
⏎ assessment	X@KDTJX
⏎ assistenza	B^P?IT5
⏎ assurance	CEfLDME
⏎ assuré	=eUFAG<
⏎ asunto	GRaCUL9
⏎ at	XL:RDSJ
⏎ atención	TYNTGI;
⏎ att	b?RA;CL
⏎ attendiamo	fEKB;JI
⏎ attestation	3c@P7>T
⏎ attiva	LZVHCD?
⏎ attivazione	G?CIQaK
⏎ au	:]NMZ5S
⏎ auf	KA5^TWQ
⏎ august	c;>CEHZ
⏎ augustu	M@H^>FC
⏎ aus	X8^AOJC
⏎ ausgestellt	5j;466K
⏎ auszahlung	"26~+./
⏎ auszug	X_HJ@M?
⏎ auto	EWM4a<K
⏎ autopay	<AI5p43
⏎ autumn	PDCXQH4
⏎ aux	=<aHVGN
⏎ av	U;HH:Od
⏎ avis	XFSL9>Z
⏎ aviso	^3T@I>_
⏎ avoir	?FJf>DA
⏎ avviso	Z@U>KAJ
⏎ award	>ZHEH>U
⏎ b	^NI)=@U
⏎ back	>D@[-9i
⏎ bail	R_JGBI<
⏎ baja	N9hK:I?
⏎ balanc	aNOEHNE
⏎ balance	YHD<Z6G
⏎ bank	e;ISF;G
⏎ bar	D;D4hCI
⏎ base	gHGJ8BA
⏎ basic	7TIx-A)
⏎ be	a;K9PAM
⏎ because	ALGa]>5
⏎ bedankt	=:VIFKa
⏎ bedrag	6[;Td;7
⏎ before	SOBa:;F
⏎ begin	BgCB=@G
⏎ beginn	JY>C)6_
⏎ behandlung	LGHA_J>
⏎ bei	dI<R';L
⏎ beitrag	NRK<YE@
⏎ beitragsnummer	eAH:UD8
⏎ beitragsrechnung	Y???WHC
⏎ beleg	DJJAaHC
⏎ benefit	6MG^MEV
⏎ bent	cGEICNS
⏎ berth	UXH>J@Q
⏎ bescheid	LJ?fJA0
⏎ best	@[DS:AX
⏎ besteld	=;Dl5=4
⏎ bestellt	?9;p0<8
⏎ betaal	jNLE:JI
⏎ betaald	/EAgJ6J
⏎ betaaldatum	4EJcSFI
⏎ betaalwijze	3FJHjIK
⏎ betal	??aGbKB
⏎ betalen	N;N4a8>
⏎ betrag	>;E4kV<
⏎ betreft	?FZBUCZ
⏎ between	VSDL7@X
⏎ bewohnerparkauswei	DfEHHD;
⏎ bezahlt	??JYaF?
⏎ bij	fTFM56O
⏎ bill	Q5D?d:H
⏎ bird	A@E^Q?Y
⏎ birth	W:NKGKa
⏎ bis	L-Q8QZU
⏎ biscuit	QFZ=V<V
⏎ bise	]NJA;DU
⏎ bitte	YNC"H5e
⏎ blijft	fD9F=J]
⏎ blue	C?IH[Mb
⏎ board	cAI7XD8
⏎ bogotá	ITHX=KY
⏎ boiler	@PHDUEX
⏎ bolletta	S5A=aDF
⏎ bollo	bFWG=IH
⏎ bon	>LQU[;N
⏎ bond	73JYVGa
⏎ bonifico	J?G_K;B
⏎ bonjour	?aJ[H;L
⏎ bonne	B>OH2Sg
⏎ book	CZ7GXg2
⏎ borrower	N>L=VFU
⏎ both	JFKc>HK
⏎ bought	Em?6.3M
⏎ box	@RSLBYL
⏎ bpay	jILH>LH
⏎ brake	JCN<aH;
⏎ branch	C7HaZTA
⏎ bremsbeläge	OGLEZJ@
⏎ brest	@hLI:N=
⏎ bring	GL4GGS]
⏎ brother	e?H><=T
⏎ bruto	ABJcDIC
⏎ brutto	aCEV=;A
⏎ btw	]6D6X5>
⏎ building	CbADSIC
⏎ bulletin	D?IZEEa
⏎ buon	@:KYZIR
⏎ bureau	Ha=XPCG
⏎ burgo	=QUKYJF
⏎ bus	I<OGFAa
⏎ buse	B@JLKHa
⏎ buy	;PES:XT
⏎ by	?NAWP-a
⏎ c'est	R@@KVJX
⏎ caduca	7d>=7Y=
⏎ caducidad	;iBC:F>
⏎ caja	R:QXTI?
⏎ call	IN9CEbT
⏎ calle	?=FC@[_
⏎ cambio	ERK=j@9
⏎ can	eNJY17E
⏎ can't	J8<Z<8a
⏎ canal	X>NKWMI
⏎ cancel	3Td?9TI
⏎ cancell	g:=D^G7
⏎ cancellation	a==E_F8
⏎ canone	W^T8@?3
⏎ capital	GWP1ZFZ
⏎ car	MbA:a<(
⏎ card	MeJ2a*)
⏎ cargo	aBZ@HG:
⏎ cari	L@PJVLU
⏎ carné	PcFA>E8
⏎ caro	;:aCXIH
⏎ carry	:aC??aI
⏎ carta	4W>S]<T
⏎ carte	;r>A/7G
⏎ case	7TPVW6X
⏎ cash	?&N9i8Y
⏎ cassetta	;]MK[KB
⏎ ce	LLGYOV?
⏎ certificado	7SO>VCZ
⏎ certificat	UWJA3ML
⏎ certificate	*^;6PNW
⏎ certificato	=iDHDH>
⏎ cette	JaKLVK@
⏎ chang	JIa>P@S
⏎ change	Z:N5W>S
⏎ charg	=0FaR<[
⏎ charge	R1@RYBK
⏎ chassi	IeOMHN>
⏎ check	KW>^K8H
⏎ cheer	>?]QRTO
⏎ chequ	]BDU9AN
⏎ cheque	aAIU4?=
⏎ cher	XIJ4dJ-
⏎ chf	j<BR7D=
⏎ chi	aNO<BPP
⏎ child	B;JGWHZ
⏎ chèque	_<@=Z?9
⏎ chère	;fBOT@J
⏎ ci	T@^LJLH
⏎ ciao	JMO4aMA
⏎ cita	?5D=SGe
⏎ city	?YJEYGD
⏎ claim	CD=j(VS
⏎ claimant	GIN[?KT
⏎ clas	Jd<EDKK
⏎ classe	FSE<<Ba
⏎ clear	k@LH9H=
⏎ clearview	a7KCKaH
⏎ client	PALDE-g
⏎ cliente	=IO^WR5
⏎ clos	C@I;/On
⏎ club	0TO=W^L
⏎ co	FmIY:F4
⏎ coach	[0E6]9K
⏎ code	40=63hb
⏎ codice	L_RFLH=
⏎ col	eRCB@B=
⏎ collect	D9?[c5E
⏎ collecte	8>E<O<i
⏎ come	EGI?iRE
⏎ commande	L:Ik8;4
⏎ comme	Q=PMUHS
⏎ commencement	;iJJDF5
⏎ communication	lDDA9HB
⏎ complet	=cGGY=:
⏎ con	YYTDMF/
⏎ concepto	Z@?=OKY
⏎ concerne	O:UFYKP
⏎ concert	a@LABAV
⏎ condicion	?]TJSMC
⏎ condition	DaWD>VK
⏎ condizioni	U@ZJPJE
⏎ conduit	RNDGTP@
⏎ confirmation	A:JIVG_
⏎ conformément	H?fOLOI
⏎ congratulation	C=?_X7P
⏎ congé	HVA^>G?
⏎ consegna	I;J^:>S
⏎ conservez	@ZKVQKD
⏎ consommation	eH@CCIG
⏎ consumer	gDM>IK;
⏎ consumo	f@ODCGE
⏎ content	;S_PNG>
⏎ contract	M_T[>8A
⏎ contraente	@[XHBHB
⏎ contrassegno	AcJJCKD
⏎ contrat	>cMGW=E
⏎ contrato	Y^9?:@S
⏎ contratto	ZUYA8GA
⏎ contribuente	XAIORK@
⏎ contributie	^OG9I?=
⏎ contribution	L<Q8aAX
⏎ controllo	]aD=5?:
⏎ contrôle	Fj?<<@5
⏎ copia	PPDAb9/
⏎ copie	/GMEfIa
⏎ copy	6BK;aGd
⏎ cordiali	T;SLPEV
⏎ corso	Fd<<Y@3
⏎ corte	bEHC;IX
⏎ cosa	HAaLTMI
⏎ cost	WSGNa;7
⏎ cotisation	QG;[L;O
⏎ could	jV?84O,
⏎ council	F:F4_DZ
⏎ coupon	D5ABOm1
⏎ coupure	BFJHKMa
⏎ course	KOG7R=Z
⏎ cover	EUP4V7Q
⏎ coverage	IaE7XB:
⏎ coût	MTAJD<_
⏎ credit	,7AmaL:
⏎ crown	d>I?LLH
⏎ cuenta	ZE9OUH?
⏎ cuota	]9SGQ2H
⏎ current	FWa/S@H
⏎ customer	;INMV4d
⏎ cut	C?I@V]9
⏎ d	;TNIT:]
⏎ da	RT3Va8;
⏎ daarna	NSaE>H?
⏎ dag	MXP?K;O
⏎ dagteken	Z@EWIA<
⏎ dal	4YJGVaI
⏎ dalle	=LC>B^X
⏎ dan	Z:YD>AS
⏎ danach	M^G5E5X
⏎ dank	=UJKRL[
⏎ danke	US?;2<b
⏎ dankend	7BG7iD=
⏎ das	@S@_XT=
⏎ dat	D]XJ?MF
⏎ data	9RGNKTa
⏎ date	>QGLM=g
⏎ dated	8HG6ZGl
⏎ datum	FTJCX;U
⏎ days	Ce>KRF;
⏎ de	RVJEE<]
⏎ deadline	=3Y>>YZ
⏎ debe	iC:T9F;
⏎ debit	';D4wAN
⏎ dec	a/DJG']
⏎ december	JCa_RE=
⏎ decision	6FLQTEc
⏎ declan	^b@>9;I
⏎ decorrenza	DdTC:D5
⏎ deduction	EIMbWK;
⏎ defendant	VBK<aEH
⏎ dein	MHcJQ>1
⏎ deine	7<MQaC]
⏎ dekk	B]XI@HK
⏎ del	C+=aSUQ
⏎ delinquent	kGJ?CBG
⏎ deliver	ZDAJ^E3
⏎ delivery	[8IaK3E
⏎ den	H^>QVOE
⏎ deposit	cR;P?BB
⏎ der	D:SO[2]
⏎ dernier	Z@Q:+aP
⏎ derrama	o@C:C=0
⏎ description	BDL@KZ]
⏎ descrizione	ZEJX<JD
⏎ desde	3R><OV[
⏎ destinatario	V@Cb9G>
⏎ deux	aKL9BF]
⏎ devi	J5D;7m<
⏎ dhr	EL8aJFN
⏎ di	3,BQ67s
⏎ dic	PC?QXD?
⏎ dicembre	[QB7K?S
⏎ did	ODSb=PB
⏎ die	DR<VYEU
⏎ dienst	HXHN6Ia
⏎ dienstag	Y8NBF=V
⏎ dinner	6dCU<=F
⏎ dirección	TY;I^MC
⏎ direct	FBLX_C/
⏎ disdetta	^Jd@%@8
⏎ distinti	YGLA]I5
⏎ dividend	C?L_BLV
⏎ division	@aLIDLV
⏎ do	U=9GNPY
⏎ dob	?UIGDIW
⏎ documento	4JH^UBO
⏎ dog	S_FF:AO
⏎ domain	GK5FaVW
⏎ don	I@>]UHK
⏎ don't	MSN[0JO
⏎ done	IfF;0FE
⏎ door	A4I;H^^
⏎ dos	aZG==Z8
⏎ dossier	NN;Oa?6
⏎ dott	@RSLDMV
⏎ driver	ZPERL8F
⏎ drop	WGC7U<Y
⏎ du	)QD5Mbb
⏎ due	a9FT@=X
⏎ duración	DPaK?JB
⏎ durata	EWO?D_:
⏎ durée	@]RA>GS
⏎ duty	YUJ=UA8
⏎ début	B^KF<HR
⏎ décembre	BXOVVG8
⏎ déjà	SQQP@ES
⏎ délivré	FcKHGF@
⏎ dépôt	NOFU;ZA
⏎ día	<@BH>Dg
⏎ e	^=5QFUQ
⏎ each	4KPbKCZ
⏎ early	5U>;9dK
⏎ earning	4AKl=GQ
⏎ ecco	VC@U8VV
⏎ een	SU<JPY<
⏎ eerste	J_G_/<2
⏎ efecto	6jIG9BA
⏎ effective	CjODQD2
⏎ eft	[;JZHI;
⏎ egregio	=WOUaL8
⏎ ein	^[L>HD2
⏎ einddatum	=j9?I>9
⏎ einde	5a;99@a
⏎ eine	HF=F7[a
⏎ einfacher	aNMKBNM
⏎ el	N:MTF7g
⏎ electricity	T^NS;@J
⏎ elle	AR=?aFW
⏎ emergency	jLHK1?I
⏎ emil	Qd>D=D:
⏎ emisión	SRKFXI>
⏎ employee	-:@hTDT
⏎ employer	1PAB8Ap
⏎ employment	?IL^HKN
⏎ end	M:[F:>b
⏎ ende	3FU:D=g
⏎ ending	9YJC=Hc
⏎ ends	5PS<5bH
⏎ energy	c>MUIKT
⏎ enfant	PTQ:[B>
⏎ engineer	=OJCQHX
⏎ english	C>LIGLg
⏎ enjoy	?HDaPC[
⏎ enter	5_KCbTC
⏎ entrada	_WCG9GX
⏎ entrega	LMNd4=;
⏎ entregado	QAI^L:?
⏎ entri	ZMV?@CO
⏎ entro	VB:AYD?
⏎ entrée	Sa::5=a
⏎ equipo	?cNG?E=
⏎ er	c6TDR73
⏎ es	I4JJ[:X
⏎ estado	O]MHAI?
⏎ estate	W?V_;AB
⏎ estimada	Ua6SQAF
⏎ estimado	>UTKSUH
⏎ estimat	@SAT3WT
⏎ estimate	J=K<;g:
⏎ estratto	?NV?7Ec
⏎ et	P0LDSYZ
⏎ eur	V%4aR/#
⏎ euro	k%4BT2@
⏎ exam	a>SCF9N
⏎ examen	TcC@=R9
⏎ exces	@^YQ4D:
⏎ exigible	p>D;9B;
⏎ exp	9b<=5^4
⏎ expect	38Fg=>Y
⏎ expir	Gh0;,e"
⏎ expiration	<_JG>a9
⏎ expire	<^B;:[<
⏎ expiry	5k=EE;J
⏎ extra	iIB128W
⏎ extract	QMUNYM:
⏎ factura	RV:0S<M
⏎ facture	V05>_:P
⏎ factuur	[U=.R87
⏎ factuurdatum	aKGHCLJ
⏎ fahrzeug	:k=DCF8
⏎ fait	RSE=MOR
⏎ faktura	s<C8'?6
⏎ fakturadatum	i9D75<<
⏎ fall	T79WR=W
⏎ fam	baE@9A7
⏎ familie	Q9XEaE@
⏎ famille	=YQGaL>
⏎ family	McCAW3D
⏎ fare	E5H<a;X
⏎ father's	K;NMSM_
⏎ fattura	Z170Y:>
⏎ fd	>QELDKY
⏎ feb	j0G5HGW
⏎ febbraio	U@B@KVQ
⏎ februari	X29c154
⏎ february	Z"EIKEd
⏎ fecha	INGRB7a
⏎ fed	?GNbKNC
⏎ fee	OFHKe-C
⏎ fees	_AF3S8O
⏎ feliz	;[WJCJE
⏎ ferie	>@HdEG?
⏎ festgesetzt	_DFW>GA
⏎ fibra	??=G__J
⏎ file	;aHU>GV
⏎ fin	>]@OH6V
⏎ final	a/CQUU/
⏎ fine	PY=/b4>
⏎ finish	YY@A7JQ
⏎ fino	>FMJEaP
⏎ fire	b5GE@Ad
⏎ first	K2>TW]U
⏎ fitt	9ZBDC]T
⏎ five	@[K]CFD
⏎ fixed	J_I7AIM
⏎ flat	[_8KBT<
⏎ flight	:NKZ9A^
⏎ folio	H@GQVIS
⏎ follow	SRGH@XM
⏎ fond	bMLGEJF
⏎ fondo	aDH:ECW
⏎ food	IRKQW=R
⏎ for	4KG>]Z[
⏎ forfait	WTFRND=
⏎ form	]=@PI6S
⏎ forma	C9U;dF=
⏎ fr	I2423:o
⏎ frai	oPEP0C9
⏎ frau	J=@PTKb
⏎ free	.N8:5nN
⏎ freundliche	JRXQQG<
⏎ from	1ZHTC7a
⏎ front	VPI?CNT
⏎ fuel	BGJTfF:
⏎ full	LRA9TY@
⏎ fund	CWBW.9Z
⏎ further	H4B[XDZ
⏎ fällig	Q]D)_9,
⏎ fälligkeit	_OR+FA;
⏎ février	SRNa3?D
⏎ für	N:ITRPS
⏎ g	OWTD:EW
⏎ g'day	5aV>GJH
⏎ garage	O?FAaJA
⏎ garanti	;KPA_A<
⏎ garantie	HdE7a=*
⏎ garantiebewij	CeAC?C?
⏎ garantía	GYF=]I?
⏎ garanzia	Ac@FCQD
⏎ garden	:?UFO;f
⏎ gasto	eI@CKIF
⏎ gaz	R>SIXIO
⏎ geb	[^K@AI<
⏎ gebi	=hBC9D?
⏎ geboren	HeF>??F
⏎ gebühr	_[EP?=3
⏎ gebührenbescheid	gIGG;JG
⏎ geen	aLY>3U?
⏎ gegen	LAEUQ^8
⏎ geht	^?C?RI>
⏎ geld	h;N?<F8
⏎ geldig	8x9;<2)
⏎ geliefert	8CEXYBM
⏎ gelieve	oEKC8HD
⏎ gennaio	aBGKL;T
⏎ gent	NRH>NFX
⏎ geoff	_RG@FHK
⏎ gesamt	qB8OB?<
⏎ gesamtbetrag	0HNHoMK
⏎ gesendet	J>UJDIZ
⏎ get	X6F?U^:
⏎ gift	8hFQY0/
⏎ give	9dB?CI]
⏎ given	?dJHGEN
⏎ goed	DLDScI=
⏎ good	3r=L6R?
⏎ graag	^FI@<BV
⏎ grab	Y>C@?YU
⏎ gracia	dQR=@A/
⏎ grant	2XCi4]%
⏎ grati	:]FEF7R
⏎ grave	Xf@DCI7
⏎ grazie	aW:P58[
⏎ green	_TWI<FA
⏎ groet	^]JHD=*
⏎ groeten	6aLHAET
⏎ groetj	a@M;M@Z
⏎ gros	;HGa;=W
⏎ ground	j>J??J<
⏎ grundprei	BaH@UA@
⏎ grundsteuer	^EE>RH@
⏎ gruß	SQX<XF0
⏎ grüezi	AZUFQK>
⏎ gst	kIV?DH;
⏎ guarantee	@eECA?T
⏎ guest	M2]9ZAN
⏎ gut	aWBJCH:
⏎ gute	>IaCLCV
⏎ guten	NOLVI?Q
⏎ guthaben	<JKf>KE
⏎ gutschrift	B>Kb@FI
⏎ gültig	4aE94HN
⏎ h	cD?N89[
⏎ ha	bZ6DRD;
⏎ hai	A6dLVLI
⏎ half	a3LRGRA
⏎ hallo	Tg>X=1=
⏎ happy	CY^9a6@
⏎ hartelijke	6YXHBHI
⏎ hasta	Ea8:6YJ
⏎ have	I;OB?Wa
⏎ he's	d?J==CR
⏎ head	@UXE@EY
⏎ hecho	Q=B?8c<
⏎ held	@IMEJDc
⏎ hello	SV>HX*M
⏎ here	HbXW9J6
⏎ here's	?:O;S_R
⏎ herr	e]MM0:<
⏎ herrn	WJDIaK<
⏎ herzliche	BWM@^GB
⏎ het	G"Rb0;f
⏎ heur	LAHbFGF
⏎ hey	ZN]>IM+
⏎ hi	aMDHX:F
⏎ hiermit	<bM=JKH
⏎ hire	~?PE"G;
⏎ hochachtungsvoll	^@TRKK>
⏎ hoi	aKLY@LD
⏎ hola	GaB?SVI
⏎ hold	PEMSV?B
⏎ holder	DuA^24"
⏎ holiday	FGRd:MM
⏎ home	GY<4V;Z
⏎ honorair	bEIT7G=
⏎ hora	>:C>UIc
⏎ hospital	FRLH@La
⏎ hot	B;HFCCh
⏎ hour	=KFW]>O
⏎ hous	MFNb@LC
⏎ house	UIRVUF=
⏎ how	MSO8bU8
⏎ hr	0V?^V<M
⏎ hst	aFXKAIJ
⏎ huur	>X];XC6
⏎ huurder	CaLGCF<
⏎ i	HJHCaGQ
⏎ i'd	cLCEHHD
⏎ i'll	YHI^>@7
⏎ i'm	^QK<08X
⏎ iban	f<A5IAR
⏎ ich	a42JO@X
⏎ id	U^KTGJ<
⏎ if	aOFS8;U
⏎ ihnen	^BN@:IN
⏎ ihr	=SSa:5]
⏎ ihre	APSeC<M
⏎ ik	@NGDKFa
⏎ il	IIOQQ7[
⏎ im	<aDRaF<
⏎ important	^LKHCY@
⏎ importe	GU7=^9M
⏎ importo	MPWJSH*
⏎ imposta	YEB?ZJD
⏎ impuesto	a<@?JFP
⏎ impôt	EJKV@F]
⏎ incasso	Z9WBOBD
⏎ information	Y:NGFJ^
⏎ ingang	@g>D@E;
⏎ ingangsdatum	8iPB8B=
⏎ inhaber	Bh@FF?=
⏎ inicio	LaLB:BH
⏎ inkomstenbelast	M@H^>FC
⏎ inspect	FRE??EW
⏎ install	=bDF8UQ
⏎ instalment	tP@)2?G
⏎ instruction	5]M7FEX
⏎ instrument	@ZF?:Ca
⏎ insur	5kTG*?E
⏎ insurance	d2JNJDA
⏎ interessi	fKEJ@LI
⏎ interest	_<NU"@^
⏎ internet	>FXB[JW
⏎ inv	RCH0f=:
⏎ invoice	]JC9HSQ
⏎ irpf	BBJbBHD
⏎ is	G2a]ASQ
⏎ issu	KWI5PIU
⏎ issue	dLIZ8F,
⏎ it	H?LfKER
⏎ it'll	:aJf;@:
⏎ it's	J>;FHaX
⏎ item	?KQaB5Z
⏎ iva	h,2<HIV
⏎ j	U0PRVPL
⏎ jahresabrechnung	gGHJ6KA
⏎ jahresbetrag	TEHDWF@
⏎ jahresgebühr	EKL>aFJ
⏎ jahreskarte	BeGFCK;
⏎ jan	c%@8=Cd
⏎ januari	OHK]63O
⏎ je	QENVP,Q
⏎ job	fVBHA3A
⏎ join	FJ>Z4c@
⏎ jour	:>P<[Db
⏎ jullie	?JZMGMV
⏎ july	gI@N0FH
⏎ june	I.ARZVL
⏎ juror	<AKTGEf
⏎ just	^Y6:ICL
⏎ k	KX5U[GG
⏎ kantoor	PQHYUI=
⏎ kassenzeichen	lAB?BE<
⏎ kaufdatum	?gC?8=?
⏎ kaution	WY@N5D8
⏎ kd	YBO[:ED
⏎ keep	6KCONNa
⏎ keine	8];[<G;
⏎ kennzeichen	eO@=.AQ
⏎ kenteken	;h<=O>K
⏎ keys	JYH?P@U
⏎ kg	<dGb9>:
⏎ kind	RP41Z;V
⏎ kindly	h2ARI@L
⏎ kit	M;DXVHL
⏎ klantnummer	LB@aWHJ
⏎ kleine	ONRKZL>
⏎ km	@WH>e::
⏎ konto	R?<X=JX
⏎ kopie	RCI:ZG?
⏎ kosten	aG9[7@Z
⏎ kr	c:F=XJ6
⏎ kunde	bSECQEB
⏎ kundennummer	QPC<aDG
⏎ kündigung	=(bET?N
⏎ kündigungsfrist	?XJHSHS
⏎ kč	h04X"4&
⏎ l	GEA;UCa
⏎ l'abbonamento	:aSMSLB
⏎ l'assemblea	HCYG]L?
⏎ l'équipe	3P]Z5;U
⏎ la	FVaEP<N
⏎ laatste	J^J@LY0
⏎ labour	dBI>RCB
⏎ land	RUH@UHH
⏎ landlord	@c;IaF?
⏎ las	J.KNYC^
⏎ last	QO@=HQY
⏎ late	N0C/[A_
⏎ laufzeit	9OdE=V<
⏎ lausanne	SRTFSL@
⏎ lave	SMCGaD@
⏎ lavoro	h@FA<IG
⏎ le	HZRaC8K
⏎ leak	DDJHfL@
⏎ lease	O_]A6@2
⏎ leav	A?a@@Xb
⏎ leave	eI3S27M
⏎ lectura	O@GE[IE
⏎ left	OY>Cb:2
⏎ leider	SETD7La
⏎ les	BF[O9Ra
⏎ less	XFFCa9/
⏎ lesson	WAR;bA1
⏎ let	,R<8aUU
⏎ letter	aA<86Bg
⏎ lettura	[:>B3Cg
⏎ letzte	ad1BJJ<
⏎ letzter	OZ=6?a?
⏎ lever	=>Ea9a7
⏎ levy	iCEDRA5
⏎ licence	Xj6;O52
⏎ licencia	HaXF8JB
⏎ license	QbMNIL>
⏎ lid	WWN:KA?
⏎ lidnummer	K^<E9VB
⏎ liebe	SUHMS7J
⏎ lieber	3d7^S;D
⏎ lief	=PTEDGY
⏎ lieferschein	I@FO;E_
⏎ lieferung	VDJa8?C
⏎ lien	aELH=KU
⏎ lieve	L=UIQKX
⏎ liever	^QTJ<KG
⏎ lift	V3>>G:e
⏎ ligne	OAGRaB@
⏎ limpieza	cCCG>FW
⏎ line	OGE<R=Z
⏎ liquidación	e>FS;T>
⏎ livré	ZUET9:O
⏎ lo	7DXa;Ga
⏎ loan	9ZBK]:S
⏎ local	VDPF=XN
⏎ locataire	W[EBOG;
⏎ location	SH[C9JW
⏎ logement	Y]MDFG9
⏎ lohnsteuer	C@K_HHE
⏎ loonheff	>?Hf?G?
⏎ loopt	4c[A<C<
⏎ lordo	=FIeCGB
⏎ los	@KPUOHY
⏎ lost	ZYSR6CG
⏎ lot	PEPWY@.
⏎ love	APW8PK[
⏎ loyer	Q[B6PW0
⏎ lugano	_PLI?LA
⏎ lukt	cJKLFOI
⏎ lunch	EAKLPGa
⏎ luz	RSSXCH@
⏎ líquido	;>Hk;B>
⏎ m	LG?YMIT
⏎ ma	A8FD>Pf
⏎ maak	iDDCAGD
⏎ madame	ZU:OCHR
⏎ mahngebühr	eKBMANJ
⏎ mahnkosten	YI;JYNH
⏎ mail	ST=[@HE
⏎ main	]<IH9N[
⏎ maintenance	aAK?4JY
⏎ make	aPLD?JU
⏎ malgré	jC@MDNA
⏎ manager	:MESUL]
⏎ mantenimiento	<SSJZJE
⏎ mar	K<JLMFa
⏎ march	L?>_0ST
⏎ marcu	O;HP??d
⏎ margaret	hX73J<7
⏎ mars	I=Ce09>
⏎ marzo	R7?S?Qa
⏎ material	=SJERaV
⏎ math	;@G==Ue
⏎ matricola	FbEB@BL
⏎ matricule	WFLDVK?
⏎ matrícula	Oa><DV8
⏎ maturity	4aLZ:CJ
⏎ may	S18Ta3Y
⏎ me	j:?<=@T
⏎ mededel	d<BB7CZ
⏎ medical	WXI9NIK
⏎ medicare	MEJW>KW
⏎ mei	JXA]<AI
⏎ member	KQMa9AP
⏎ membership	uaM9"9,
⏎ mensa	a9FIKKK
⏎ menu	cQRBB>A
⏎ merci	T9<NcFC
⏎ mes	ZA@=OEX
⏎ met	@JZLKWQ
⏎ meter	bJESA=J
⏎ method	4FHIhJX
⏎ mevr	J5CSVTT
⏎ mevrouw	?6Ja^V8
⏎ mi	GMM5E;c
⏎ miete	NZR83=M
⏎ mieter	6[YUNCE
⏎ mietzeit	UTSKFK=
⏎ mileage	OTIV?JO
⏎ mini	=8TIZLX
⏎ minimum	oRG7CB2
⏎ minut	;JNQIKa
⏎ miss	JBK6[:Y
⏎ mit	IgHELGF
⏎ mitgli	X^S=@A<
⏎ mittwoch	H?GBFKc
⏎ mme	F[7VbI1
⏎ mo	@QIFDJa
⏎ mobile	<?F=;Fm
⏎ mode	4DUHqF6
⏎ model	GVGD8YJ
⏎ moin	N;aF[I;
⏎ mon	V<I?F<]
⏎ money	Z?GKS=J
⏎ monitor	baEF:F:
⏎ montant	I9@QY7W
⏎ month	[_=N;S/
⏎ monthly	KQ_M2/[
⏎ mortgage	DXB7@;a
⏎ mot	Sc@B8:/
⏎ mother	N@ONNOa
⏎ mother's	Q;NJJaR
⏎ motivo	/EO>aDc
⏎ motor	=uA@5[-
⏎ move	.KQQALb
⏎ mr	GU:S>L_
⏎ mrs	]MLIN>I
⏎ ms	DNI6X;a
⏎ must	KdD>:X1
⏎ mutuelle	dQKD?MG
⏎ mw	H_BIOB7
⏎ mwst	sA:CA:D
⏎ my	b0D>9=j
⏎ ménage	eDGC?ED
⏎ möchten	;][FFL:
⏎ n	9g=EWKE
⏎ na	a@RFAEH
⏎ naam	Km9@9:2
⏎ nach	P?JIGPY
⏎ nachzahlung	f@@GNE;
⏎ name	(t7DI,S
⏎ nationality	LkNNMM.
⏎ nd	m<F?J>A
⏎ ne	5GJGbXS
⏎ net	T+=|67%
⏎ netto	7,;~05,
⏎ neu	;LXEE^;
⏎ neue	9.PCUT]
⏎ neuer	4MLVK@a
⏎ new	U4UFIXX
⏎ next	GVNKO1Q
⏎ nicht	BZSV:T5
⏎ niet	J:N[[I@
⏎ nieuwe	M[KC8?W
⏎ nieuwjaarsborrel	<>TAF=b
⏎ nieuwsbrief	<SWMLJQ
⏎ night	R6DQ5aR
⏎ no	"J;SYQk
⏎ noch	IMT8_:S
⏎ nog	c^E8J<<
⏎ noleggio	[EOH@HQ
⏎ nom	;gJFCQ9
⏎ nome	P[=KQIS
⏎ nomination	CBAHGHg
⏎ nominee	>aIBDMQ
⏎ non	5P[Xd@1
⏎ normal	H<FL:Xa
⏎ nos	<LM]U?P
⏎ not	LYRI"f3
⏎ nota	JNEaF:M
⏎ note	_4NNHPN
⏎ noth	"-<4~Ga
⏎ notice	RDRFM7Z
⏎ notre	WNVDNI<
⏎ nous	MCRNP6[
⏎ nouveau	FAP9DAe
⏎ nov	>4@JQPd
⏎ november	^6@QC=P
⏎ now	N^E:YB4
⏎ nr	IaLO8HC
⏎ number	S_GU9BD
⏎ nummer	9hF?JC?
⏎ numéro	D@JGQLd
⏎ nur	:6A<>o5
⏎ nº	3h??KHS
⏎ nächste	>]LN-5P
⏎ née	X[H?BFN
⏎ o	>]R?>@R
⏎ objection	bIMKJND
⏎ objekt	Q;<<]IO
⏎ objet	HVTAD=a
⏎ oct	<KJQ_HL
⏎ october	[9C69Jd
⏎ of	YZEHI2D
⏎ off	;WT>K6_
⏎ offen	^HDBSI;
⏎ offence	_?HPJJN
⏎ offener	aWPKDM?
⏎ offer	10>:<oI
⏎ office	_HG:CB]
⏎ official	G>NIXLa
⏎ offre	E=<GFi?
⏎ ohne	UZa;3<@
⏎ old	PH<TJ;a
⏎ omschrijv	9QPPdLE
⏎ on	lM@C/JO
⏎ onderwerp	RMVITJ:
⏎ one	NPT*JaE
⏎ online	YRKLWF?
⏎ only	a;D89]:
⏎ ons	a@TJ?MU
⏎ ontvangen	&:?4z?@
⏎ onze	?<SJZIa
⏎ op	:5YUWPV
⏎ open	4ETE<Un
⏎ openstaand	.FH@jHa
⏎ ophalen	9NNGUHY
⏎ opzeggen	8,tH7E@
⏎ opzegtermijn	>H^CMGL
⏎ or	Q,?A>Ag
⏎ orario	E3O<9>g
⏎ order	/D:xB_,
⏎ ordinary	?FL_DTP
⏎ ordine	G8Bj8@7
⏎ ore	A9FVXDY
⏎ original	KNPQ^C7
⏎ otherwise	[E[LKH?
⏎ our	V2BFGfT
⏎ out	I5>6W;c
⏎ outstand	E<E]^B2
⏎ over	]B?O5_;
⏎ overdue	UFP@]J4
⏎ overtime	>AH]EIT
⏎ owing	AALJeDN
⏎ owner	>a?Pb>8
⏎ p	]>WTD?P
⏎ pacht	]I@GVMC
⏎ paciente	]5B5RAR
⏎ pack	TRFU;>Q
⏎ paga	&;EUrR9
⏎ pagabile	l@AA9D=
⏎ pagada	68XEjKB
⏎ pagado	0I@al;0
⏎ pagamento	DID[Z=D
⏎ pagato	.NDYa?9
⏎ page	=GC=@Ee
⏎ pago	R>SPWA>
⏎ pague	kDDC:TD
⏎ paid	+PNVqA;
⏎ paiement	l?L?;U<
⏎ pakbon	@:Fj6>8
⏎ pan	M@]KLAT
⏎ paper	P8aE9Fb
⏎ par	VaJY/D=
⏎ para	Z=]9@W<
⏎ parent	L9IATB]
⏎ parish	I;EFG^W
⏎ park	CCB1WNh
⏎ part	WVAHF1R
⏎ pas	4PhC=>M
⏎ pass	=gD@C=E
⏎ passage	ZIJIU<B
⏎ passenger	T2I<?=g
⏎ passé	RUB?7XU
⏎ past	T9T=;D]
⏎ patient	MO>5XB[
⏎ patiënt	P;AGaG;
⏎ patron	LVZIXH2
⏎ pay	~0@V"?C
⏎ payable	N49kD/:
⏎ paye	B@JcCJ@
⏎ payment	^3=^AOB
⏎ payroll	K<II]JR
⏎ payslip	B?KeCI:
⏎ payé	:VKAfIB
⏎ paziente	CVDDaBC
⏎ pedido	:6Gp0A4
⏎ penalty	PJD2a>O
⏎ pendiente	NEJ;YJF
⏎ pensioenpremie	GAJaELB
⏎ pension	3DHo<DC
⏎ pensioner	V>Ia=;N
⏎ pensión	;9Ca>EY
⏎ per	ENLDd:M
⏎ period	8l>E5Sa
⏎ periode	_;UCNB?
⏎ periodo	a2KUIDO
⏎ permesso	GeIHFJ:
⏎ permit	Yp@P5=)
⏎ personal	PX@KWEL
⏎ petit	TRaJCK<
⏎ phone	TRSA>JW
⏎ photo	Z[P@6=M
⏎ piano	YZM=KCB
⏎ pick	;=BaWLQ
⏎ pin	;YL=fC>
⏎ pitch	QaTCCG;
⏎ pièc	FaJGHGA
⏎ plan	SKWMN5K
⏎ plaque	BaIU=G<
⏎ plate	UaF>C7I
⏎ plazo	aEG;S@I
⏎ please	PIAGS:_
⏎ plot	BiA8Y<=
⏎ plus	@>X^GSC
⏎ policy	Qj@CB@B
⏎ policyholder	D^;BLER
⏎ polizia	TVBE9FW
⏎ polizza	KgBB:F<
⏎ pool	Q?ECa<S
⏎ pop	Z<Ga=9]
⏎ porto	O<C?;Cb
⏎ pose	B@E?TcM
⏎ post	2WC9H>d
⏎ postbu	=RPVPYL
⏎ posto	8_J@;^>
⏎ pour	N:S7SaI
⏎ pre	X?WJCCX
⏎ precio	RI^H9V8
⏎ prefer	Z@JCFE_
⏎ prei	=aJ8J<S
⏎ preisgarantie	?ZNHWFA
⏎ premie	=bVADB;
⏎ premier	_GN@?HU
⏎ premio	@aTPDEA
⏎ premis	<dJBEKI
⏎ premium	V^-.RBA
⏎ present	O:S?@UY
⏎ prestazione	cAFR9FA
⏎ presupuesto	=8=<2mH
⏎ preventivo	=8@:4r6
⏎ previou	f;GPFIM
⏎ prezzo	JHaA7RM
⏎ pric	:1SEOhH
⏎ price	>ISN9_V
⏎ prima	TWR<BGJ
⏎ prime	;FaY4UQ
⏎ principal	a?W0QBU
⏎ print	GAa?XP;
⏎ private	B][L?FH
⏎ prix	X_K;3U3
⏎ priya	4eA[<@E
⏎ process	SVL[;G7
⏎ prochain	BOGNT<U
⏎ product	3^R>bG,
⏎ promemoria	?5YFDCa
⏎ promoción	@<HFEf?
⏎ property	HBEYaBJ
⏎ proprietor	AcIKBLG
⏎ prossima	=R[R:CS
⏎ prossimo	:FRYPHU
⏎ prot	VRRF<NO
⏎ protection	8cSB9U7
⏎ provider	G@NVAM[
⏎ provision	dDKJALE
⏎ prélèvement	m;UB<E>
⏎ prórroga	EIaKGG@
⏎ próxima	aVIDIB@
⏎ próximo	:A]f9H<
⏎ ps	P?a_6I4
⏎ puede	fUFH>MB
⏎ pulizia	l@CI4JF
⏎ pupil	aAG@DEP
⏎ purchas	FeF@V?0
⏎ put	J_F=M=P
⏎ può	cKFGFKM
⏎ période	N;Y]EFH
⏎ póliza	ObQDE;0
⏎ qty	[BGX2;S
⏎ quarter	n;E;5CI
⏎ quarterly	LAF]WH7
⏎ que	XPJTTD7
⏎ queri	f>FHTH8
⏎ querido	;NPFEH_
⏎ question	RU@TRFI
⏎ quittung	4CK;lJ?
⏎ quota	MFE7a9P
⏎ quotation	*>E99x6
⏎ quote	;C<L0nA
⏎ r	[8:]R<I
⏎ raccomandata	cJGMGNJ
⏎ rappel	eDFBKLA
⏎ rata	Q:GYOT=
⏎ rate	_XZX;8.
⏎ ray	USBe1:.
⏎ re	Q[aHTI5
⏎ read	[JC9F8^
⏎ ready	X5>QW.N
⏎ real	KGK@RE]
⏎ reason	NR?NNCV
⏎ receipt	;(CG~1/
⏎ receiv	B8FIn=;
⏎ rechnung	t<;=G>6
⏎ rechnungsbetrag	qEH?3@D
⏎ rechnungsdatum	UE?=[GF
⏎ reciba	CKPW]L<
⏎ recibimo	9VF?UMW
⏎ recibo	=3AYaAP
⏎ recibí	EYCYLJ@
⏎ recommandé	aNFMJNN
⏎ reconduction	?<gLCIE
⏎ record	?HJ_?FT
⏎ recuerde	K?ZKVMH
⏎ redevance	]OYF;JC
⏎ ref	9BPGWRa
⏎ reference	YREIWY-
⏎ referencia	KFEY=NZ
⏎ refund	(@Du?=:
⏎ refuse	mKNF8L<
⏎ reg	TO>]>>8
⏎ regard	IYM[W?0
⏎ regd	R_NLML<
⏎ register	+Z?QLHZ
⏎ registration	VhAA59A
⏎ rego	bDHFVA?
⏎ regular	=AXdIMD
⏎ reken	^;?MO<=
⏎ relevé	B;?Ia>X
⏎ remain	XWF4LB;
⏎ remi	DEM][A<
⏎ reminder	cRHLCKB
⏎ remplacement	aJML?FX
⏎ renew	VeUB26"
⏎ renewal	QaJ7G:B
⏎ renovación	<L_DCFO
⏎ rent	aMAOF:J
⏎ rental	aA^EAN>
⏎ repa	c:C:MTA
⏎ repair	P7R?:S_
⏎ replacement	^<E7S<U
⏎ reply	G>C>8gM
⏎ report	B,?1S1l
⏎ reprise	T>NBRDX
⏎ resident	=gY?S5<
⏎ respect	PSKXLK=
⏎ rest	W:BQF8W
⏎ reste	Q):)k=3
⏎ restmüll	I@EIUIa
⏎ result	ENAL9Ob
⏎ resumen	KZGH>MU
⏎ retour	5>EVY;b
⏎ retta	n:A<;=<
⏎ return	BD:BKHk
⏎ review	9IIFCGc
⏎ revisión	aAaL<KC
⏎ reçu	7KPJm>5
⏎ ricevuta	93@0lAU
⏎ rilasciato	<kCBAC6
⏎ rinnovo	=ObI9D?
⏎ road	:9J>aEb
⏎ roam	9;ZHkGD
⏎ roll	b8^>5RE
⏎ roof	NNUE=@Z
⏎ room	JU<8K9[
⏎ round	MQK;a@L
⏎ route	TAD7A^W
⏎ rue	BS?O>W]
⏎ runs	9YJE>SP
⏎ rupe	@ENROH[
⏎ règlement	SDVAZD@
⏎ réf	TWRD=BR
⏎ réglé	Z7F7T=>
⏎ résiliation	?;hL@IF
⏎ résultat	;dEEDT9
⏎ s	K:KY?Aa
⏎ safe	MUKBZI3
⏎ saint	HELKW^<
⏎ sala	G9CBOAe
⏎ salaire	;ILeBLB
⏎ salario	?DJf>FC
⏎ salary	==D_CIZ
⏎ saldo	:)AF]4h
⏎ sale	53PdLaF
⏎ salle	MOEH?Qa
⏎ saludo	^5cD7KE
⏎ salut	L5Z=^BN
⏎ saluti	a:ZI?HB
⏎ samen	]7=6X:<
⏎ sans	DS]?;[7
⏎ sanzione	j7G?7FS
⏎ sat	56C??ab
⏎ saturday	/:U>WZS
⏎ sauf	gHCLAKF
⏎ saving	?T_DHNR
⏎ scade	7iJ=_=/
⏎ scadenza	VeI&E-3
⏎ schade	CR8TRGV
⏎ school	a2Q9a=G
⏎ schön	P=Q?a>D
⏎ se	Q<UY[3;
⏎ season	?bWES?F
⏎ seat	UWCU5[B
⏎ second	o>AEC7H
⏎ section	=aCIbJ9
⏎ security	LG^_O?7
⏎ see	;DOKV[S
⏎ seen	_[JEAL>
⏎ segundo	c=CBOW=
⏎ seguro	aHKC3CZ
⏎ sehr	ISBZR;R
⏎ self	IEKP>M^
⏎ send	N.DU5L[
⏎ senior	IOLV>TR
⏎ sent	[Jb>>BA
⏎ september	^NEZ4C<
⏎ serial	BqFE<<.
⏎ servic	?JH>3Ek
⏎ service	YaF9U9?
⏎ servicio	HJQRU?M
⏎ servizio	H3]M_I8
⏎ session	GUEQ>>X
⏎ settle	hCI?@<?
⏎ settlement	fCLL4?J
⏎ señor	SNaG?L:
⏎ shar	<CIY>GY
⏎ sheila	KHLL=N^
⏎ shop	>SJDBCa
⏎ should	EH]SU;P
⏎ show	?Z=I+cC
⏎ si	XOaF<KD
⏎ sie	WQJ^2K?
⏎ sig	XO>^C=5
⏎ sign	"TDOEMi
⏎ signature	W1VXF;Y
⏎ signor	EWCWXN@
⏎ signora	V@VIRNG
⏎ sincerely	GMVD@G]
⏎ sind	>NXIIJT
⏎ single	DbKI[J3
⏎ sink	dKNK@ND
⏎ sir	FiBIIF9
⏎ sister	J@H8f>H
⏎ site	GG>UE@a
⏎ six	g=BE:RV
⏎ sneek	Z8LS=Y@
⏎ so	@4AVT<a
⏎ socio	XOM<HAO
⏎ soep	SEDC:Da
⏎ soft	ONP?YJ?
⏎ sold	>XAJNVR
⏎ solde	J9<G_6T
⏎ sollte	aIS@?G@
⏎ sollten	aTFU@MI
⏎ somme	f@R?HD?
⏎ son	l:H1+8=
⏎ sorry	>.DbM8g
⏎ sort	fCKEAIM
⏎ sozialversicherung	?=IbFFC
⏎ special	<=IL]^>
⏎ spend	8fFA7a0
⏎ spese	vA@:;D;
⏎ spett	LKRD9V[
⏎ spring	b8FT?PF
⏎ sra	C5FUQaS
⏎ st	X7BNJ?Y
⏎ staat	oFA;4G=
⏎ stamp	[@HO.@a
⏎ stand	X5L<O9c
⏎ start	5_GBFe9
⏎ state	V9MSIEa
⏎ statement	X(GLM@[
⏎ station	:RGJBEd
⏎ statu	'WATsM<
⏎ stay	<e9TSG7
⏎ steuernummer	bGHLLGE
⏎ still	[?Q0UMO
⏎ stop	a8]O8<J
⏎ stoppen	UURNJL>
⏎ stor	PYAG[I;
⏎ stornorechnung	/JJIfLY
⏎ street	?TIJHEZ
⏎ strip	9<IB?cZ
⏎ strom	bAJKQL=
⏎ student	VYOKZF.
⏎ studio	]@H;SEP
⏎ su	N]@cB;:
⏎ sub	>]IE@IX
⏎ subject	I>iP>RK
⏎ subs	aEKISD=
⏎ subscription	_DO8G9S
⏎ suite	X6LaGD=
⏎ sum	BXYOV9>
⏎ summe	C9B:n34
⏎ summer	T>ETJTO
⏎ sun	93A9X]Y
⏎ sunday	RDKSVQ?
⏎ swap	@A]C=Da
⏎ t	AOOXY<N
⏎ ta	PT=?_:7
⏎ tag	@]EE?SL
⏎ taken	@UM=aCR
⏎ tan	GUI?;[a
⏎ targa	Pd@>CF@
⏎ tari	[@JONJA
⏎ tarif	5aVG_F=
⏎ tarifa	@V=CcHC
⏎ tarjeta	CnHB9D3
⏎ tasa	bUK?7FA
⏎ tax	Y'?LS6a
⏎ taxe	aEL3NNA
⏎ taxpayer	h:HKOH<
⏎ te	YLNUO-/
⏎ tel	@YNGOHR
⏎ tell	S]SW*<J
⏎ ten	mPB6;>8
⏎ tenancy	FQETiE'
⏎ tenant	9d:RUFL
⏎ tenga	XDJUSL@
⏎ term	UCS>WAI
⏎ terme	K^RCNG=
⏎ termijn	bIIFIGJ
⏎ termin	a<H=SCH
⏎ termine	SaW5;:K
⏎ tessera	7lN>JB4
⏎ test	;jDB>>C
⏎ text	57@Y7]Z
⏎ th	WQU@6XJ
⏎ that	S7U7f?<
⏎ that's	V?DaHJ>
⏎ the	UFJYG?W
⏎ then	_P<;LPJ
⏎ there	:QBeS8I
⏎ there's	US:TZ@<
⏎ these	4AGYA<i
⏎ they	7k@G3;G
⏎ third	bZFFAC>
⏎ this	)TF.]Th
⏎ three	]H83;^J
⏎ thursday	ZIFA8CZ
⏎ ti	NOB;N[Q
⏎ ticket	/O4CkWE
⏎ tiene	dEGFCEU
⏎ tier	IUP>_K;
⏎ time	EZTX=;J
⏎ tip	KJaBS@Q
⏎ tipo	X_GG@H=
⏎ title	>FJH=Jf
⏎ titulaire	Ar>E;D5
⏎ titular	5eO:JAS
⏎ to	_IZVA>B
⏎ toch	8L^HTI<
⏎ todo	A9>G[]W
⏎ ton	KIOFaBJ
⏎ top	D*=9T2j
⏎ tot	JO;5cMY
⏎ totaal	V2<5^R2
⏎ total	K>AJfWA
⏎ totale	T/28dV9
⏎ toute	kTHF4K@
⏎ town	3HG]?<]
⏎ trabajadora	?[=_@F;
⏎ trade	FV@@9T[
⏎ transaction	EBM@SK]
⏎ transfer	@NNTXGV
⏎ transport	YDP=aC?
⏎ tratta	7h>A;?Q
⏎ trattenute	9DHh@EA
⏎ travaux	U@NF>Ha
⏎ travel	:QKa@ZG
⏎ treasurer	fHGHCIA
⏎ trip	ZiE35<O
⏎ trotz	aGEHBNJ
⏎ try	DDKDFg9
⏎ ttc	a=NBW<C
⏎ tu	DhW/)II
⏎ tuin	WTZE;H?
⏎ tuition	_9E*a@J
⏎ tutto	M>MIW]=
⏎ tv	S?DJ8Ie
⏎ tva	b3ND<PO
⏎ tvq	mJIE@LI
⏎ two	QD9;O@c
⏎ type	8o=B;S:
⏎ término	?aSH?GI
⏎ u	=?HXOUZ
⏎ uiterste	g:a,E>7
⏎ uittreksel	?VYOLOG
⏎ un	>NRTM8]
⏎ und	NKW?<UR
⏎ under	D=RWX=Y
⏎ une	FTQR9JZ
⏎ unit	SNGF^W1
⏎ unles	hHU75>I
⏎ unser	LXE8Z?P
⏎ unsere	=7[5d[6
⏎ until	8UBOJ[N
⏎ up	LYCC;LT
⏎ usage	c^KG;K?
⏎ use	DN92P^Q
⏎ usted	SU:KXI:
⏎ utenza	Z@??CFZ
⏎ uur	N;??S;_
⏎ uw	V_;]"7V
⏎ v	@YHIUFS
⏎ vacacion	>>W^FHS
⏎ valable	8f;=8XB
⏎ valid	(W.AQ_D
⏎ validity	KaLLIK>
⏎ valido	EfDGE>9
⏎ valor	^FV5J>9
⏎ valuation	[9ITWE5
⏎ value	3[CW;=X
⏎ van	>U3VU]@
⏎ vanaf	4JIBXV[
⏎ vat	^DMHS@I
⏎ vehicle	@wF.D4=
⏎ vence	T]I:P88
⏎ vencimiento	SaN7E6H
⏎ verbale	P0C;UCc
⏎ verbrauch	jB9>HI<
⏎ verbruik	WLTT<KM
⏎ verlängerung	KaVC=D;
⏎ versement	=FG^ZE?
⏎ vertrag	;TXCYG=
⏎ vertragsbeginn	:eI<PF>
⏎ vertragsende	2aVOO>%
⏎ vertragskonto	>a<B]HC
⏎ vervaldag	a7W5O;A
⏎ vervaldatum	SR=0Q9S
⏎ verzekerde	WRaH9KJ
⏎ verzekeringnemer	@T[LGKJ
⏎ verzonden	RRYPM??
⏎ vessel	K^DA_B4
⏎ veuillez	RMOY?HP
⏎ vi	K<OUB;c
⏎ vidange	jAHG=HA
⏎ viele	4M_C<GV
⏎ vigencia	IcO>F=@
⏎ vin	8XKD1Gg
⏎ virement	GFJj.CA
⏎ visa	0[G;m=A
⏎ visit	O<DTS=[
⏎ visita	UQM;<ZL
⏎ visite	aGTJ?II
⏎ void	,eBBaT9
⏎ voldaan	+?A:v=>
⏎ volgende	L6ORB7[
⏎ vom	>>C>V_O
⏎ von	.1R5m?W
⏎ voor	RG[7]5=
⏎ voorschot	iDA@;BD
⏎ vorauszahlungen	i=B.Y;;
⏎ vorschreibung	cLKHCMJ
⏎ votre	8aOaE:O
⏎ voucher	HfC78AR
⏎ vous	ZZPID<H
⏎ vreni	YSNV>K>
⏎ válido	Di=FE=7
⏎ véhicule	U]RD=F@
⏎ waarborg	W_@D@F?
⏎ walk	SXLCM;O
⏎ want	9T<9Yd1
⏎ warm	a?UFAJQ
⏎ warranty	=^IGZCM
⏎ wartung	=j>BNJ4
⏎ was	R6J?a7S
⏎ wasser	bC>?MJR
⏎ water	a4K0TFW
⏎ watersysteemheff	UGI?WFL
⏎ we	PHKVV9R
⏎ we'd	XG:R2Ga
⏎ we'll	%%]ca"f
⏎ we're	O=<POKZ
⏎ we've	BC?ReKH
⏎ wed	X>GC@@^
⏎ wedd	a[JR<<<
⏎ week	K@;BeHF
⏎ weekly	W=IcHC7
⏎ wegen	=:aDOG^
⏎ welcome	K6A[FSa
⏎ well	E;bOYGG
⏎ wer	^YB;JGN
⏎ wharf	PO]J?GG
⏎ what	7MQ^X<R
⏎ what's	J:aKaLL
⏎ when	<a<]G6N
⏎ where	DEMCUIb
⏎ why	9@V@dDZ
⏎ wie	>P=MaPU
⏎ wilt	fLSA>B?
⏎ winter	F/A4Y][
⏎ wir	L?0Oa=_
⏎ wird	G>Ra7;A
⏎ with	O>JOcU<
⏎ withdrawal	a;S:8F^
⏎ without	dN=A<JQ
⏎ wo	:7?<A;l
⏎ wordt	15gaZ@.
⏎ work	CJR:M=g
⏎ worker	=]HX9FJ
⏎ would	_NNY9FD
⏎ x	W*5fI:L
⏎ y	7;VNTaN
⏎ ya	VXQH?KB
⏎ you	UH8IXBY
⏎ you'll	9A8oF3T
⏎ you're	[ITR=9T
⏎ you've	>d9QKBJ
⏎ your	SWHWH)a
⏎ zaal	M<A;>@e
⏎ zahlbar	a87VCH5
⏎ zahlungsart	FG?IdMJ
⏎ zahlungsziel	m5G/J?;
⏎ zeitraum	?49Pa>^
⏎ zinssatz	;aPA@VA
⏎ zo	>LABEX_
⏎ zone	AdGGBFF
⏎ zu	P=EHY9Q
⏎ zusammen	P7R8S^8
⏎ zwei	a]II;JB
⏎ ¤	~J.GH6%
⏎ ª	hJG:D@6
⏎ º	R;B@]BK
⏎ à	PgF=[?-
⏎ échéance	LhP&D0*
⏎ élève	P[B>WD:
⏎ émise	QaI>PE=
⏎ établi	AFMJGaH
⏎ último	rS?@-BM
⏎ überweisung	D:>iP:6
⏎ ⏎	KSSGI@b`,
};
