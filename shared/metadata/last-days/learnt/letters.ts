// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LETTER_TABLE: LearntTable = {
  scale: 0.05555,
  lines: `!	5B9RV~C
! !	VPQU@g"
! .	aLYSC;7
! a	=:J];YU
! die	/:EKha6
! if	CQ7@@<i
! il	I^XB8C=
! je	AAROa6T
! le	?UTFaIL
! the	_7QQZB@
! to	iQD>A8C
! tu	LUV?8@X
! uw	DaLJFK?
! votre	@YP^=BC
! we	JPJ/A_[
! wir	8[I@Q_7
! your	ObBBb96
! ¤	X+:VUFC
! ⏎	7BPUDuE
%	IM;H3~2
% %	IRKI@a>
% .	KiY@4S&
% :	]=HDYD7
% a	RTFXRC8
% and	YeCH;@5
% auf	<3<9@p9
% chf	WUNY0B8
% de	d;R@6^:
% en	ANWJIa:
% fino	A?Q@=Ad
% is	WNM[@H:
% jusqu'au	6HU:Y=d
% kort	XKVC<[?
% less	=?>DBi9
% mwst	K=W>VVT
% of	VOEU[>3
% off	)=93<~"
% on	E9GA;hN
% p	CoT12C?
% penalty	kLNF;IG
% per	jHPNG<5
% skonto	hCE8H2B
% sur	V@?DGg<
% to	G<G?AaX
% until	??C58;m
% ust	RFJ>L]?
% ¤	OH>GAKk
% ⏎	JN8TGj;
.	PV;MWH^
. %	CIJKQe?
. .	dJOC=8N
. :	>9VXC;a
. a	RbL:GPC
. ab	/ULNV<a
. accru	cKLKDKH
. after	IR]V;DC
. ah	MVNKUE>
. al	VY<NE^A
. all	?1SMa]E
. alla	KaM?<F=
. alle	94W?QEa
. als	hSAD6Y9
. am	CgGL.=M
. an	a6KGG6]
. and	GSXBJ^:
. ander	YCVGPK>
. andernfall	MMcIBK8
. any	TLE/R5^
. anyth	<cVLDIE
. april	FPFa77S
. aprè	a@YXC@6
. art	FR[LTL?
. as	lNKCAN7
. ask	^=PJ?YA
. at	Q@GDK^G
. aucun	PF2@jF3
. auf	jJ0BI>S
. august	ST<>X?T
. auto	Ep>K9E6
. avec	=FGJ_XE
. b	]LL]1>@
. bakker	dWIE9JD
. balance	._K:oE3
. because	X4O>_IW
. bei	WCYD<>V
. bel	@cKKHMA
. bent	ARND7Gb
. betaal	s;>>0IB
. betaalt	dGCILMP
. bij	_:WJ7LO
. bitte	DBR#X]V
. book	A^??7aN
. both	aGGCIMQ
. box	U<DTHK[
. brandl	kCAH6IJ
. bring	]"9RM8a
. btw	O>aQRC<
. by	[OB<R5S
. c	RWSV+HJ
. c'est	JWA@[QR
. call	FdM:2YI
. can	cL>03;Y
. can't	a7FACHZ
. cancel	RUYC:Q=
. card	;KC>XZO
. cash	l=E:2a2
. castellano	?^FU:HX
. ce	a2I;PT<
. check	W7CWG>S
. chequ	bILHBLP
. chf	_>>UGH?
. chi	aU_=C=(
. choose	BiABA=<
. ci	DD;a0@c
. claim	B5_fCI4
. collect	6;VLdBS
. come	A9ENX,i
. comme	WUaI?>@
. como	NVP@AHU
. complaint	BGaLYN?
. con	DSEGfL?
. could	w3>083O
. customer	XEVB7Ia
. d	ZES>FBU
. da	VOPXJ?3
. daarna	DP]V@BL
. daarom	ZXC>9Y?
. dal	SQSFSH?
. damit	KXJ?]G5
. danach	NUWG7QF
. danke	6^PIWHK
. das	CXJKV8T
. date	R1RWMIT
. datum	GG@GdMI
. de	:SIM]?U
. december	VANZAS<
. decorso	V^HMGO@
. del	FJ>]]Q:
. den	Ja;NFRT
. dent	d@G<KL>
. deposit	G@KCPG_
. der	>EDJT?g
. deshalb	]DPS<LG
. despué	:XU8;WQ
. deze	REEOSW@
. dezember	RLNdDK<
. di	KSOG]L6
. dial	@JD^76W
. die	:ZMabM2
. diese	@NMX3Ba
. dit	T1STEGZ
. dlamini	^:UMWKC
. do	@_K6IcE
. doe	@PdI<G@
. don't	-D^YO>a
. dopo	DUb@6GI
. dr	W5T=CBW
. du	LPI_G9>
. due	[>LDY?9
. dès	TBaLCJB
. e	aOAM%?X
. een	YNQR>FM
. ein	OaJKQT,
. eine	Hk=GDDN
. einwendungen	BK@JPK_
. either	4RUKKGa
. el	YIJCcC;
. elle	S>TDZCJ
. en	cCS;DCR
. ends	EAEHBe8
. ensuite	KKU?TZ7
. er	QQ48H?l
. es	HMX,a?F
. este	<GaJXG<
. eén	LUIG@]C
. f	Ij9AEG?
. fall	8XTLVM>
. februar	GJTa@XD
. fees	T9TE_I8
. ferreira	XI@RO<J
. fill	SB?AEDb
. fino	EJZD?LX
. first	^,]RPH?
. free	:.E:ZXY
. from	XVT;=2a
. für	_YcL*D*
. g	L6OZPGQ
. gardez	>QLZWK>
. geen	R<S;BOZ
. geht	c3[E?J<
. get	XHI=:WW
. give	3T4Ah71
. gli	GENLaLA
. go	Q=FCZAS
. god	7@IU@f?
. good	O8FIcL;
. graag	hAHD=FE
. gracia	ED=;e<X
. grazie	@CFEkHB
. gst	XIPDOI@
. guest	PPSKXM>
. h	BH<_WAR
. half	sJC92D2
. happy	<F?aV;S
. hasta	<P>IcCN
. have	MTL<=?]
. hb	aUF>DIE
. he	D9DVGX_
. her	VBI?HK^
. here's	>9VQ_P<
. het	JFBJe<Q
. hij	S?HLZNP
. his	1:YCSDc
. hoekstra	TNHSSS5
. hoor	9^QIDK@
. hören	?_VHEK3
. i	=IX=IYa
. i'd	jMG:A@A
. i'll	H<Ob:;W
. i'm	LQ6kD6*
. i've	8NRKa4U
. ibarlucea	;YR;JHU
. ich	a=:X?JL
. if	KZa6G?O
. ihr	G@JA^ZK
. ihre	N?_QUT3
. ik	d:G@VG8
. il	OHH_E=[
. im	SD[FG[;
. in	a1cBPFL
. interest	_IRN5?J
. iqbal	RUTKTK;
. is	g8QL=AG
. ist	[S5^GF6
. it	Kh7F=3a
. it'll	.PKaX4O
. it's	YNN5@?_
. j'ai	PB?SUIV
. jan	UDRJXD4
. je	HH6XnB-
. juni	WWR?CU:
. just	MPJA>La
. jänner	XHPM<LR
. keep	;8;*acU
. kindly	_V]?=@4
. klachten	@RYLWLD
. kosten	>MB?[Ha
. kowalchuk	TQ?RWI5
. kowalczyk	TM?[:CO
. l	UOLaHL>
. l'abbonamento	8MKGMH]
. la	JaH?d?D
. laat	6<QB:>g
. las	SRXF9HN
. last	d?H8ANQ
. later	FKaJFDL
. le	[CMJE=Z
. leave	HKYU7:[
. ledna	I@E?bF:
. les	aKXIAIA
. let	<HQE+Mh
. lindqvist	SRE>WCH
. lo	Va6IXH/
. look	RORa8I9
. los	J=cLLSN
. love	;NOY@D[
. luego	JOYH>JN
. lunch	@>EEJFj
. maak	mR>@8F;
. mahnung	kIEI6LF
. mai	HSJ3HPX
. mail	f[M;7E9
. make	k^A6?:3
. me	kC?@3?M
. med	caB6JG2
. member	d7a=EHJ
. merci	ZGQ-a98
. minimum	F=]LSY<
. minut	<LNJKJe
. miss	ZVGFL<I
. moving	N5lOLLD
. mr	W>WDBI]
. mrs	a;AaP<7
. mulhearne	[V<UMC5
. mwst	OTI?ZC5
. my	Gg825XG
. märz	>MUENOV
. möchten	?]QHEI6
. n	DWE?_CA
. nach	AWNW:HV
. name	?MIKCBb
. ne	U@OZIN;
. new	FU52da5
. next	?^B+p5:
. nicht	PZA^BE7
. niet	>.U7;hR
. no	3M(7oS^
. nobody	6YGWaAM
. non	"S9Sba^
. nos	?@ZOVKV
. not	SJpQ,K4
. noth	%GXaaIL
. nous	LY5URBV
. november	X3D[GWH
. nr	k:C;<E;
. number	^MLPAE=
. of	X:DPLDX
. offen	VB>[@KL
. og	N:7]EJ_
. ohne	aPOE:L?
. okafor	ZdJICG7
. oktober	HaB>VT6
. on	HfZC3OC
. once	GaP=WC8
. one	B2G6KkP
. only	K;Ka?TX
. onze	5BZZaLU
. ook	]ZEH<NJ
. op	CZO8U@M
. opzeggen	a=TF@I6
. or	YFLG<[=
. order	Bc@:=_/
. osei	FRR^>E5
. otherwise	[+e596X
. our	VGE+ca8
. owner	>LPLXOZ
. p	WYIE8CS
. paghi	kE@C<DH
. paid	MXM@WCJ
. para	Lak<-S)
. park	CHFFKCe
. pas	PI;T]EQ
. passé	BSeDDEM
. pay	l-=,"j'
. payment	a=a;?DY
. pensez	Ih@G?IC
. per	aXUU-92
. pero	a]6;<IA
. pick	@]AXDM>
. pls	eLA=H@=
. poi	PgN>18/
. por	ZLTHIL@
. postma	G;A>QDd
. pour	FYa30_6
. pric	E9[ICNZ
. price	=8QH^[J
. pued	DI0GXWZ
. puede	eM@CMGK
. può	F::DOJg
. quartal	RH>RICW
. question	=APIaIZ
. quien	T=aB6IT
. r	fNFK=8C
. rate	e@A6QE<
. reed	4OPMmON
. register	H@QLFLb
. renew	4{0D1E)
. renewal	F^VNJM>
. rent	AXZI;IU
. reply	CEQC7aV
. return	U9S:M?e
. ring	RaBO-NO
. rozeboom	TUC?F>X
. rs	aUW5P=1
. s	[J9GKXD
. same	ELRU7E]
. sans	a^J4?Y,
. scadenza	i9DACE?
. se	QRVS?LF
. security	>PK<Y_6
. see	2-M;kYJ
. send	F3X:>cX
. september	a=PF/@T
. shall	<RGeOF<
. she	?XPBZIR
. shop	@TJBDJa
. should	VeKEI@6
. show	ZfEC6S4
. si	OaPT1EI
. siamo	<SNDIa=
. sie	B5TMa?Y
. sin	bNG@>DN
. since	<NHP^GO
. sinon	]SU;@I?
. so	d%08NI_
. son	H^IFZK;
. sonst	PIV?9CY
. sorry	H:QYT/W
. stay	GhMB<D<
. stock	R+OGHZV
. stop	T:@ABT^
. su	FX?A[HV
. t	[E<HVX6
. ta	]V66Y;0
. take	QE@T]>H
. tasker	L>aRXJ9
. tax	7ZL^QLA
. te	<K;nX=/
. tell	.UJ1ZMX
. termine	K]WLEM4
. terpstra	M>^DXJD
. text	MQ];;^;
. thank	<1EI^Oa
. that	BdLOD](
. that's	X6B?cVH
. then	BadD;>>
. there	PP9MOQV
. there's	-ZPX_9C
. they	PAFSY.Y
. they're	XWFGV>;
. this	8aWO^D?
. those	g]E?:C1
. ti	H@_Z:H@
. ticket	NGP@]=R
. tiene	bTLH=NB
. to	WA^%7]T
. ton	=5RBa[A
. total	P@H]CJ@
. traer	XB:DT=V
. traiga	Ya:>BE;
. tranter	B>Z@Ua;
. treasurer	[TJ7V:<
. tu	NV?a<3R
. u	?G7Y]EZ
. um	R;a?FGU
. un	[RU>-SG
. una	b=?M[NF
. und	R:T;S=Z
. under	WSOLOE9
. une	CYPJ=WT
. unit	?eSF?@8
. unles	aA[58CT
. unser	3ENCaaB
. unsere	aGME9L]
. until	WU=D7_M
. up	aTJJEK?
. use	Oj71*?J
. ust	a@^B@H>
. usted	AE>UdL9
. uw	SQL<GRT
. v	IWG&a9D
. va	b=QLANC
. van	JHZe:EC
. vat	JHH<SSX
. veit	XaTB=JC
. vencimiento	U?LHRJE
. visit	<d@AR=N
. vom	S8M?bF6
. voor	PZEXOL9
. vos	L?SN]NB
. votre	DRCId@L
. vous	4XO:_>V
. vraag	^X?KGM>
. w	8OXE^EK
. want	PfFJC=A
. was	XFAa=HP
. we	]VMNI?D
. we'd	RR5637f
. we'll	7%Z_cFW
. we're	K=:UT-^
. we've	_:I7aW1
. wear	X8FAC7e
. well	4PHhN?D
. wenn	YLUI8>L
. wer	[V[:1><
. what	K?_EZLD
. what's	ZYITBE:
. wie	C>m?HZ;
. wij	9MJcOBS
. wil	@[XG<H>
. will	^4[YGD6
. wilt	N]M@<QG
. wir	S8Ma9QV
. with	hAEFDFD
. without	AY]@?AK
. wolter	WVEUGA=
. would	sPQ/.>.
. write	a@XGEHH
. x	D95fJ7P
. y	QZQ<>EN
. ya	[;RJXK@
. you	@EGHe.d
. you'd	@KSJA=a
. you'll	0B/ed5D
. you're	AbIPH8M
. you've	V[@ZCBB
. your	CY(TkDD
. zahlen	X@E78Ba
. ze	cU<IDME
. zij	UMSERL=
. zonder	[Lh?4G/
. zorg	YaF@OM:
. zorgt	GXO=XCA
. zu	WB?@]DM
. ¤	n-FCUS'
. à	P[]7)9L
. è	a8695Cf
. über	aAN[>MB
. überweisen	g;C:IH9
. ⏎	_Q?TJIS
:	WO@PT>a
: %	<?R5;iS
: .	c>HB@EE
: :	@#G"93~
: ab	K:G?@[Z
: account	?<aFXNR
: all	5TLYQ@W
: am	L5Y0[Aa
: and	6;TYCGc
: annual	9?TF_Ma
: apr	BBKFaKT
: april	-BaTI7a
: au	UB>UBIY
: august	6PBD>Mi
: avant	Y:GW:?Q
: bank	JZKaEL@
: bis	AhO4;;P
: biscuit	PeODKE4
: bitte	CS[I?IW
: bonifico	g@FR<H;
: c	GZ@>?I^
: c'est	BO>IQX_
: chf	RHWJWA.
: comune	@NFFWM]
: d	LYN=X@C
: dagen	VJEUKU8
: dal	ePZ9-7M
: das	CVaO4D@
: date	=]ECQFS
: days	iDaSG7-
: de	]SGQB6M
: dear	8WM?fG9
: dec	a5GM@9U
: december	BY<a;TJ
: dein	SUYEAH=
: del	HaLWQC?
: der	aMVI>N7
: deux	[>_LBOH
: dhr	>KPKZGV
: die	JBc@3D[
: domiciliación	;LMFfOF
: dr	CNFV=C^
: du	1bTDUEP
: due	-?]?kJZ
: días	F3^XKa-
: e	;]I>:EX
: el	>JX>aCN
: en	[9WGKLP
: enero	ZV;[4B=
: er	AWdY8K6
: es	GDI=IIc
: estacionar	eGKFBLF
: eur	Z>HUT3?
: euro	cQ?>R2<
: f	-dG<OIU
: fam	=Z<3S>c
: familie	8O]WZFI
: feb	b>M19ZP
: febbraio	UR>?DVO
: februari	SSM_/8E
: february	_9TW4BS
: finca	GHELaLR
: fino	BZOJJL<
: flat	:]OV;HN
: fr	aHH8<BQ
: frau	J_F=2]?
: from	2qA@%@_
: février	V:RKU>P
: g	8mA?WP2
: garage	]TH?QI:
: gb	=dBESE:
: gennaio	X4]3@Ta
: giorni	Q6^HBM[
: h	JTGTM>S
: hasta	dMUJ0C5
: het	UT@JVNF
: hi	SG7O[8M
: hora	GaAC8FU
: hr	D7XU?Ia
: hrs	=HVHQDa
: i	>8K^XEU
: if	B8fGaH9
: ihr	<Pd^:C9
: ihre	QDKC]K;
: il	SLQZ@LG
: in	aPH;FAQ
: information	@[QOXN?
: it	B?UaE]F
: j	MZLIQ=I
: ja	1aZ>aD5
: jan	aW:[:K9
: januari	P3)]WPO
: january	XGFHM;Z
: janvier	UG?CU8K
: je	VQIJ?KY
: jour	_>WLHRC
: jun	DLOJANa
: june	AjB0DDP
: k	TKGO9CZ
: keine	>]8=ODY
: ksh	XZHAZE5
: kwh	YGFFVM7
: la	Fa@MSMO
: lease	NXSIEL<
: les	D?CEcEM
: los	B=QIXLa
: m	3]A*e;[
: maart	RSX;D<J
: mar	9C@HT_V
: march	3UR.@4o
: marcu	J<aYBHS
: mars	SPSA8IX
: marzo	JYJH;]D
: may	N:E:O7k
: mese	X=THSLC
: miss	KSIT?DS
: mme	YVKG6JT
: mo	XETD>DV
: monate	:>g?:BW
: month	?L_EAEX
: mr	AFFPX2a
: mrs	TGREaT?
: ms	aR];C@M
: must	X^MOJM?
: mw	I^;>A^9
: n	G];UZ@<
: net	kMOIANG
: niet	KYNKLH=
: nil	1OJXe@<
: no	^j+R79S
: non	[R=TQ>D
: none	01?:aRi
: not	q^?F/K6
: nous	_VE6OT>
: nov	>?NIXK]
: november	4lCJVG2
: nur	XZMJ<LG
: nuria	eYDD6F<
: obermoser	f:UY9C;
: oct	^ZG:NB7
: october	?d@H6?H
: off	=aJIV<;
: on	V[W:'8K
: one	AXSFK^;
: ore	PPA@<Fa
: oui	<[ZJaGB
: p	2L]Y0Aa
: page	=FNBEJd
: paid	BGN<aMP
: passport	EKLE<Mb
: payment	hAL<0CU
: payroll	>PGNaJ>
: please	a=:=[BM
: pln	b=CCSL9
: plus	9JNaM?>
: pm	FAa1_)R
: prélèvement	;JYKaON
: r	X:AUO1Q
: re	B3ROnE0
: rechnung	YB=BXFA
: recibo	bHBJONE
: remedio	?YZCTHG
: rosa	ZOBK9HP
: rs	XU<ZM>5
: samstag	U9:CAY[
: saturday	Z:>?c8B
: se	@Q=8TA[
: see	_UK=OE?
: september	?aG:?CY
: si	NNYF;FT
: sie	SJ9aWJ>
: smt	MBFQDKa
: sparer	>PG;XA_
: su	a@?1U[I
: t	=W[LT>J
: tage	dI?Z9;8
: tan	VQJQ@MT
: ten	GHDCc?I
: th	ZaIDYH1
: the	eZQ9A9C
: to	V]DKG?C
: troi	K>TBOJa
: tu	U_V95A8
: tuesday	Y<IDC;^
: two	T>ABM@]
: u	KM8XVW;
: uhr	R2A6-Ju
: unit	XSPJQH;
: uur	X>BR=Ha
: uw	6PcQNEA
: votre	?V_@MWJ
: vous	-OJ[aCT
: we	.]dPBNB
: we'll	:NWGaLA
: with	GDICDDa
: x	]4AKK<U
: y	A;HE>Gj
: year	IZ@FDCZ
: you	<S>ARZW
: your	<dMA^M7
: ¤	SKCda-4
: à	a?P;C8Z
: ⏎	CS>MO>l
;	NN]OX<E
; a	[?_MBM:
; after	SIXT;AQ
; der	O@WKCNX
; despué	;SKe<E=
; el	3K[HXIP
; es	FLeJ>MD
; if	IeVHAL2
; il	XRMWBN?
; it	C;Qg;?K
; la	iOJ=GI6
; le	LS:AaD;
; no	VOED@K_
; otherwise	]KaBEC5
; se	F7l]=L;
; si	NaEJSM>
; the	M_MJa<"
; u	5cKJHIW
; we	I3aCXGU
; you	ND=WaEJ
?	Z@k54bE
? ask	^RMBTF=
? bel	Z]=?<TP
? call	N*eOI@U
? cancel	?[[C<67
? dan	SZJ1?SS
? dann	2O_:WW;
? even	RM]JAJ<
? geef	LANa<IC
? if	[VUICJ=
? la	f_:E<H?
? laat	5PYYNDC
? le	TZRE>LF
? let	6R_AEBR
? meld	DReLFB=
? no	2Hf:ZZJ
? reply	LFTDV@P
? ring	K[ODXD<
? send	b=GJX=<
? switch	6UbF::R
? tell	HB^DY?Q
? thank	hJMK6FD
? the	aT@D:QH
? then	JLOF]?R
? un	5PaIWC3
? vous	PGMYFW@
? we	_:M>4^H
? we'll	W_HG=M;
? yes	:XPGEWM
? your	AfNIKA7
? zeg	>;lIDJ=
? zet	?AfLGJK
? ⏎	F1I0?~I
a %	bAIE;Z<
a .	IdDHZ<B
a :	EJR=L5b
a bill	2@JWHac
a bit	MFGWN?Y
a c	YN9QQ8C
a call	]bT;8;0
a car	OTE]MD7
a card	w889#<_
a cargo	QNT:XB<
a carico	I5I7dAN
a casa	QJI[9[=
a case	=8F>@m9
a cent	<VSI[B>
a certificate	LAKGIJd
a chara	PgEV<C.
a charge	_=eA:EE
a check	PG6kBBA
a cheque	SL@p&7+
a chi	K@SF@b;
a claim	H]X2R<G
a close	MdKGJC;
a cobrar	9;HdWD>
a collection	lFKGBM=
a computer	AZOHaH9
a copy	WHTW1?U
a courtesy	<>[@WWS
a credit	<ZFYXA-
a cuenta	aFH7LDA
a current	Aq?MHK7
a de	GTTCYH?
a different	FO[<ZGN
a direct	QCK?[G6
a disposizione	=ZIM;DZ
a domicilio	WTLY?K<
a due	CSLGaM@
a euro	7ESSUZ<
a febbraio	JIaKDKE
a fee	@bA@;QS
a few	PPV<TMI
a final	R_GT5L:
a finger	Z0]C[C7
a first	DFGa?BR
a fixed	V]RHBK9
a form	UMGY=JS
a fortnight	VXR5U9D
a free	MV9=Q^;
a fresh	9fD7IBP
a friend	8J?@bd4
a full	BWK9BR[
a further	GRk@TE+
a gap	]D;K^F8
a giorni	e@UA;E>
a glance	?X[JDIK
a good	_7[W?;M
a grace	J<dLFMB
a h	EMUZ9GV
a head	bFD9R[+
a ingresar	mJL:;DF
a la	aBTMJCE
a las	WFNJC>X
a late	QaKJOG=
a list	HEM@KMb
a little	;KCQ5aX
a look	3^>@XPI
a los	I4@MXCg
a m	EZK@WEQ
a mano	LZL@=GP
a medical	:bJE[F>
a member	Z@OUGMO
a meno	S4gH8J8
a metà	WQAA;>_
a mezzo	I>fNHOF
a month	/_aHOO;
a month's	A6DJ@Gf
a más	d0Xa"=1
a name	7BJFEVc
a new	ErR8%5K
a notice	cXELHLD
a nuestro	eEXF<K>
a pagar	k/D4OAC
a pagare	gLJ?CIG
a paid	9RcGYHB
a partire	@aQKEMA
a pasar	fGDI=MJ
a payment	X3D=UBY
a penalty	lXQB4=2
a penny	SbKEC:<
a percibir	@DKdCJ@
a photo	MHH?@@d
a place	j=744,a
a plan	TRZHAO9
a plazo	4_@=6@c
a posto	)?@FrI<
a prepayment	l<KFE>;
a presto	Ja@F;VU
a quarter	EAQKO_@
a questa	=UZX:E@
a quick	;fUE>@B
a quiet	bFIGGW7
a r	R:XURH@
a rate	jGK8AGC
a read	XCIB^K<
a refund	9GE,eZV
a reminder	IZB=SGS
a restrict	bKLLJNE
a review	^UEC6@Q
a s	i@R?L@A
a saldare	hKIB<IF
a second	[DAN2aM
a service	=OZHDKV
a short	=OIZE@Z
a sign	]<ODD>Y
a single	<h:E^N:
a small	dW?87J?
a special	YWDPAD;
a student	THED<G_
a su	(ZWbP>J
a summon	eIKL>IB
a suo	FAEhGAN
a tax	P?LDBaU
a tempo	HV8CUHZ
a term	IJbJGJF
a thing	8UTTRIF
a ticket	aWJHA@D
a tiempo	P5CB^HY
a time	I@]IHFZ
a todo	U>;_KFH
a travé	E?VGKM]
a tu	=:a@VDY
a tutti	W4W<8NY
a u	aCOENGI
a un	?WQUHFJ
a usted	PEaKELF
a voce	=N_KGKO
a vroom	S@IBNWS
a wait	FYTZIJ:
a warrant	kBJE9@G
a week	DF<^PIS
a year	&Po8UP>
a zone	W?EE]D;
a ¤	;?UPI^S
a été	Q3-bVAX
aalst ⏎	WTIFJW<
aan	VQNa<HF
aan .	WVEF:JQ
aan bij	QLD^>I<
aan de	UEG'UC[
aan euro	EVTKFL?
aan huis	ZFG@5G_
aan je	BB@aVIF
aan ons	W9QKRCN
aan u	<GKh:HG
aan vast	C.]A;aU
aanbetal	_FER7D?
aangetekend	YPPF:LL
aangetekend ⏎	bKCLFNB
aangetekende	OLZLPL?
aangetekende brief	aOQMCM@
aangifte	JBZRVG>
aankomst	@>@@WDe
aankondig	aFIFNJ@
aankoop	7ZD;Y[9
aanman	P<?AeJ:
aanman ⏎	eIIN<ON
aannemer	EACFCHg
aanslag	P9FI^86
aanslag inkomstenbelast	TIJ^5GF
aanslagbiljet	a@?QJE=
aanslagnummer ⏎	aHIO>GF
aansluit	PD=DaM?
aanvraag	aLCR4<a
aanwezig	36DS??h
aanwezig :	8;@?B@j
ab	LIK=GTY
ab .	BJaG8?b
ab :	%U<4j<V
ab dem	J[RHF?Q
ab februar	a;?JaB6
ab uhr	=-AS3Vd
ab und	@AXFQGU
ab ¤	33U1Km.
ab ⏎	ZW3MJ5<
abajo	kEJG;K@
abara	FQOW3DW
abbey	L@CSFG]
abbiamo	HA7S[>a
abbiamo ricevuto	A:8B[I^
abbonamento	7cW1LZ"
abbonamento annuale	;[ZECDA
abbonato	[=QA?BT
abbraccio	F2V9M@_
abbuchen	gCWE3JC
abbuchen .	gDYF5JE
abbuchung	aCZ6H?A
abbuchung :	OUO@UHC
abbuchung ⏎	_LOJBH=
abend	^=RZ;JE
aber	c:XBW;?
aber nicht	;eJMBLC
abernathy	]P@@PEN
abernethy	Q<^b7E@
abernethy ⏎	QB]Z?ID
abfallwirtschaft	W=G>Y@M
abgeben	aQF;1>T
abgebucht	+HS3lBU
abgebucht .	)1E7lG]
abgegeben	71>S:=i
abgeholt	SS?9Q;O
abgeholt ⏎	RT@;O;R
abgelaufen	[7@@WGV
abgelesen	S@3;eHJ
abgerechnet	f09V993
abgeschlossen	*Q^BkJ7
abholung	4NLaYBG
ablauf	HaMBK@:
ablauf .	9[dG?J6
ablauf :	DgAJFM<
ablauf der	R<PJ>M]
ablauf uhr	BfLHFF3
able	Wc;P1O8
able to	Wc;P1O8
ablesung	D9QaGEZ
abn	NKUMZH8
abn ⏎	NKUMZH8
abo	RSaNIC.
abo bis	J?dNMNC
abogada	dBALBOW
abogado	]AOJ@NY
abona	W443l?2
abonada	8]X?]H8
abonada el	@a@DTI>
abonado	=fFSSA0
abonado :	Da<POMB
abonar	[;?.S[5
abonará	8GE^8<[
abone	jGEA5KU
abonnement	7pa,C47
abonnement est	?NaLSFN
abonnement loopt	LUOLTN@
abonnement op	B7fI>HC
abonnement se	>aOJCJ?
abonnement ¤	]G@DJJI
abonnement ⏎	IYYG:J6
abonné	TLg;;FG
abonnée	@R]LEL@
abono	SZKX(0T
abono en	ZDKa:IB
abono joven	?m6CDA9
about	"WANX>n
about .	Z<JO@YT
about a	AbSEA>L
about february	3@J=e@[
about it	a>BUGBH
about march	=@ZYDWQ
about our	hFKAIM8
about ten	W=OIHMa
about the	)CGdI6f
about to	.]QV76N
about your	=pRPL9"
about ¤	AY9??Ka
above	cVD%CXD
above .	dDTE>JP
above the	[CC8<WU
abr	B:E@8aR
abrazo	8RP:Y7]
abrazo ⏎	;OPDbEN
abrechnung	YG4aG>@
abrechnungszeitraum	SB9YYJ;
abril .	TTWMLM:
abril de	KZKJ=@Y
abrimo	@KGKLaQ
abroad	8a_V>T=
absagen	:?RVDK_
abschaltung	eEIG=KH
abschlag	S7D-gF7
abschlag beträgt	aGBHLMC
abschlagsplan	:JK?jIJ
abschläge	K:FaQ?K
abschläge ¤	RG<VRIB
abschnitt	FDD:9<g
absent	U6V:AXT
abteilung	RX>GBEQ
abzug	rDLK->B
abzug bis	jKJD;HH
ac	]@M=FEd
acaba	:eQ8R9,
acaba el	=aY:892
acacia	6OVU4ZL
academia	[7=VXW4
academic	K5=X;Ae
academic year	N:=Y=FU
academy	ZQCX<?F
academy ⏎	TFLaEF@
acc	b;D:T>B
accept	H"XgaS<
accept .	PJX^;H>
accept a	FE_ZBI?
accept by	;ILW?bK
accept it	T;EOJ>^
accept that	@FLaaK=
accept this	:HG@QaV
accept your	>;A[cG<
accept ¤	jGKD?CD
accept ⏎	HDKZVD?
accepté	WQB;MES
acces	MnD;O64
acces to	XTTCVJ=
acceso	Z]ND:H9
accolta	O<D^PI;
acconti	fBF9LK;
acconto	V9@BZA7
acconto versato	UKM@TKC
accord	CEEC9a[
accordé	QWCa@M@
account	N0E_g=G
account .	<^Ba_(3
account :	H7JYXAL
account and	6ALPbaM
account are	>YU]8AE
account as	Z8DaHJG
account at	<V=M9Ic
account balance	3@J&sEF
account before	ZKWB9W:
account by	bB4r:+"
account clos	F>JUaG@
account ending	J=WYPGL
account for	aMR,S;H
account goes	iCM?@L>
account holder	a9J@7Gb
account in	HFJLX]:
account is	M-7EqN:
account number	RMF."Go
account of	B<K0a?a
account on	F2DVkJ7
account statement	BFHF=Lh
account that	Aa@^@I?
account to	n:F?7C<
account up	fEFTFK@
account we	B>?_UNS
account with	Z=M9TJL
account within	HJL[PL?
account ¤	kGJQ;E/
account ⏎	R?RF83l
accreditata	6IIfUKH
accreditato	6@Di=KK
accredito	.<Cg0AW
accru	[AIQ7EP
acct	a3:=b;-
acct ⏎	aFHLLDB
accu	S^G<N?;
accuson	ACOEcN?
accuson réception	ACOEcN?
accè	HS[ATE:
aceite	E=A>TE_
acequia	bG]G8JC
ach	;<dP<K_
achat	W[E6LS6
achebe	RQRLV;D
achebe ⏎	W<J>XEY
acheté	<aJ@:X>
acheté le	FbHIDEG
achetée	6b<K:a6
achieng	a?G=EYG
achille	;IPG_GX
acht	ITGO^U;
acht weken	7ZKU[GL
acht wochen	TSHK[K:
achter	MM>8TWO
achter de	GUG@S[6
achterberg	IhCEIQ1
achterberg ⏎	JbHONA;
achterkant	9T>B^FW
achterstand	Y^AG9NG
acknowledgement	=KK;[Lc
acompt	S>=SYB?
acompte	^;<]7J/
acompte de	RGHZ4SF
acompte reçu	aJLU3KG
acorn	S7AOS:V
acorn nursery	@>F;aD^
acqua	YQI<FGX
acquedotto	B>BdO>V
acquedotto del	LHHbHE<
acquisto	a^D5<DB
acquitter	wCDA0G?
acquittée	,aA3tA=
acre	YgF=;G9
acros	W8G?:aT
act .	U=IK^NI
act for	I;J=;_]
acta	@5A?WFh
acta de	<=HEVKb
acte	STEW?W=
actif	S]PD=HH
action	=1@]_Ga
action is	>G@AXI^
action need	:HLaVID
action ⏎	=ELSBMc
activa	8K[DaIR
active	]dF?FB/
activity	E?C=FR^
activo	>]JI[MI
activé	F4eHY@E
actual	P>lR-CM
actual :	J<dJFLD
actual ¤	a@DJCNW
actual ⏎	Z>VK@Ka
actuel	D?aKGIY
actuelle	@>aJ@JX
acuerdo	I>QP^JH
ad	N_I9GKN
ad adempiere	dJGJFNH
ada	If?D4GP
ada lovelace	?iAH8LB
add	sE=;0_9
add a	F=GT?bH
add ¤	f@A>L[8
addebitata	=>iKUMF
addebitato	2]HRaJE
addebiteremo	>FhJGF?
addebiti	7J;A[GY
addebito	7,a5u>6
addebito diretto	M<BC_ID
addebito il	=>dHQIG
addebito in	HIUAbF9
added	f>TW;@A
added .	fJMI>IF
added to	dC]R7H;
addition	HGMAIMc
additional	aAA9WC@
addres	-a2FH[a
addres .	<JFMaHU
addres :	QCGCNJa
adempiere	dJGJFNH
adesso	S?eLFN>
adeudo	bKIIMLB
adeyemi	DKFPePG
adeyemi ⏎	?OKDcKM
adhérent	LOOOST8
adhésion	AQaHSL=
adicional	^?SMSOA
adicional .	Y@TNVOD
adjust	7,Jac=R
adjustment	F<PKaGM
adjustment ⏎	@JXKaOU
adm	VHML]L>
admin	bA?NLE?
administración	S3L4dCK
administración :	DHDKeLO
administración de	MCZ?NKW
administratie	VUK=SF7
administratiekosten	PII<[LE
administration	MEN;6Xb
administrator	QEP]9FE
admission	X*;8WN^
admit	Ta@<97M
admitt	H9IDaC[
adre	XaOA7HG
adresse	U?XBZG=
adresser	G>aFEJO
adriatica	8EHT]IZ
adult	9i2]PK>
adult ⏎	6THPWSO
advance	[Naa@35
advance .	MFeKEL?
advance on	CcFEXJ9
advice	.QHw-:@
advice ⏎	%LLv,?J
advise	HaI@<HG
aert	CJ;N]?M
aert ⏎	FL=4_@O
aeschlimann	aQUA9M8
af	9bN2].K
af .	NTO+Q7V
af op	<iA<X?5
af te	b6P>TD;
af van	2ZQ7[J<
af ⏎	8R8>4Bb
afbetalingsplan	dGDNEOK
afdel	:NYRaJ;
affect	B97<>Cs
affect .	98D?CIo
affitto	aDNE5FK
afgegeven	9eKEPG9
afgelopen	MaOO=I=
afgeschreven	_>IBCHP
afgeschreven .	bBFE4LT
afgesloten	[?=BKB^
afgesproken	IfGL;L7
afloop	SZTM@KF
afraid	A^aW7H4
afreken	K=GW[G6
african	ZKKT?NJ
afschrijv	*:e>c@I
afschrijven	i>AAGLE
afsluit	^DJFRJ<
afspraak	4ZHGYER
after	caJ87NG
after .	KPC<HR]
after april	JaTA;;S
after days	C6aaBIM
after december	WNHU=a2
after due	hJMD>NC
after easter	KTZJRG:
after february	D_?>?WW
after it	aSIFAMF
after january	PJC8Fg+
after march	__73NT<
after that	Lg[;)@O
after the	U<YLNKN
after this	YGX>MQB
after which	P_JCQJ;
after year	9^JE8ZP
after you	U@aJOE4
after your	]QCSI<M
after ⏎	K^@>UY)
afternoon	GTG6P9a
afterward	RSM;6EV
afterward .	a?9??=d
afvalstoffenheff	IDE8bFB
ag	X=DKVGR
ag ⏎	QM:M^PK
again	RTH9P1_
again .	M]aRK@8
again before	8aLC[KI
again by	7=>VTGf
again for	QR]GAI>
again from	;9I=9Sj
again on	PXE;GHW
against the	4WUGGMa
age	A>H8FTn
agence de	K>][EZ@
agence du	:GT7Q>a
agencia	f=3Y7CJ
agency	PHCTP6U
agency .	fEIEPL6
agency ⏎	IPHXS9J
agenda	LLQY:VK
agenda :	^WQLCL:
agent	NDETNc5
agentur	@KPIMMa
agenzia	iELR;D6
agenzia delle	QHIa=LD
agenzia di	[?YHGLK
aggiornamento	@aD@>FT
agm	aAIGA9V
agm on	aO:MR@J
ago	@bUEA;?
agosto .	LBhOKN>
agosto ⏎	;aFF@FQ
agre	QQ6d3%U
agre .	-H@TQAf
agre to	F[IJP?T
agree	bE<LJOJ
agreement	8iY<H2P
agreement .	_G[GFM@
agreement come	;gOG?K:
agreement has	E>aC^OD
agreement is	GYW=aJ2
agreement sign	:SEG@G_
agreement ⏎	?fE,24[
agréer madame	>TJJTNY
agua	B2IeW;G
agua del	=LGcNJJ
ah	>DYETHY
ah y	KRZGHC:
ahead	KFW;UFW
ahead .	:MWOUHV
ahead of	G4[<]D[
ahmed	C_EKDZ4
ahora	Z=UFEMX
ahorro	?ZEY0CX
ahí	NVPAWB8
ai genitori	]>PGSLB
ai sensi	THUL>MX
aid	@b:@ZIJ
aid at	JoKKIB/
aide	?CEg5SS
aids	B_IEOV>
ailleur	?_NLLJD
ainsi	L:_MHWE
air	SQB7KKU
aircon	aXTI@K?
aire	E5N9ZAa
airport	=KGIfHE
akela	dB<;Q=M
akkoord	M@>BXE[
akte	C]E;bG?
aktenzeichen	@?DaQCU
aktenzeichen ⏎	HAJ]OC:
aktiv	@aXAA@A
al %	JJMC=b;
al .	O;K^HVL
al :	]KJG4Ja
al aprile	^_HH;C8
al año	A>aA=H[
al banco	XVNARF>
al betaald	bZ<P:LB
al cliente	RQ^D=KM
al cobro	EfWB6L<
al correo	N;eGGL>
al corriente	G;@BNEa
al de	KV>M4aU
al dicembre	>:FOUAb
al día	XG;CRJY
al een	DAPIaLI
al febbraio	GVQ0)aR
al gennaio	FPGJB.b
al giorno	;bSHCKG
al giugno	FYKD]E/
al luglio	CaKGDI9
al maggio	9GaD;GX
al marzo	LLY=KKR
al mes	4fUP64/
al mese	+Lb].W'
al numero	4?VGdF2
al per	Z<E99Ba
al più	J.TaABR
al vencimiento	BY[K@LD
al ¤	=;>6E:k
al ⏎	Z[ID/+^
alan	BPDW>F]
alarm	AjP.J2D
alarm monitor	IWRHHK;
alarm ⏎	AKVB=A]
albacete	TRJU>X<
albert	VMDDaJ>
alcun	3YG:SG^
alcuna	;[BRPLZ
alder	eUJ</<T
aldou	^KYQ;@A
alert	?BFFWd<
algemene	OVQZEJ8
alguien	R5Pa8JU
alguna	;9^LZNU
all	*ECSa]U
all .	KI?M?2f
all at	VVJVX4-
all day	<QIHC@a
all in	U>]FATK
all member	I>H<VG_
all of	?-TWTC^
all paid	4W@]Q9C
all set	E9M>@If
all staff	8^<^;CJ
all the	TLMRQQ>
all your	FJ;/dYB
all'ufficio	T=WHEIW
alla	Cf<IG3Y
alla scadenza	6]KLaMB
alle	B7O7QTk
alle .	DVN7.8g
alle in	?>GIXF^
alle ore	FRJD?H]
alle stesse	HAhMJL=
alleen	9DL8[VY
allegata	k:VG6KD
allegata .	eFCL?NG
allegati	gDI>>LE
allegato	w<A<4EL
allegato .	iLEK@JK
allein	CaLLHK<
allen	e7Z?EGA
aller	>Rc:>KQ
allo	TK;7P?[
allo sportello	JNK<SHY
allocataire	SRAQ:FU
allocation	:LG_:IW
allora	;aNJ@LJ
allotment	NZaGH:D
allotment plot	WE]GJJ:
allotment ⏎	@^OY+BU
allow	G_=aC4I
allow until	<ALj8D?
allowance	DMOqC=&
allowance ⏎	MAK]WF;
allée	GWG[IK>
almacén	LBMJV?W
almenara	5ZG?gG?
almendro	Z@NH5I_
almeno	L;oJIJ?
almeno giorni	IKaNFMH
almost	4o:7]?4
aloi	aRQ?3CM
along	PgPW0J+
along with	M[N]9I8
alor	^YW<7B4
alpina	PNV@6GZ
alquiler	RFT6KFY
alquiler del	gRBFALA
already	F7;TVS]
already paid	aSFQ3EI
als de	S:TWOK=
als gegenstandslo	WEC>aGD
als je	8H[B;ZN
als tage	WCK^>OF
als u	?]gQ8A*
also	rIWKH0+
also bis	XaQ;=?2
also nicht	HN7^YNG
alt	:<C5k?<
alta	JaLOAJE
alta ⏎	NY9[OC8
altdorf	aIPTMH=
alten	1DTC??e
alter	DQI=SI[
altijd	N&Y=3Ac
altiplano	EBYUXL>
alto	U<@MIJa
altogether	j;XG;D<
altri	EK]HT9H
altri dodici	F=iNKM@
altri mesi	8Y_D9A:
altrimenti	aJN9OR@
altrimenti il	SO>@QZQ
altro	<G^J^BE
altro .	8;FRaKZ
altro anno	=2wI;J8
alumna	JIMWY=A
alumna :	XCF@VE;
alumno	l?M:FD2
alumno :	XCICYI@
alway	HI[VB7X
alway .	M1aTIAZ
am	>Q:RNBj
am :	?gGME8C
am and	9AS<=An
am auf	EBHd?JE
am aus	J_EZ?F>
am bei	DTRGaMC
am dienstag	98UBC[Y
am donnerstag	=RUKELS
am ein	DBB=ZG_
am in	?<XIJLd
am ist	A7V?aJW
am markt	EPXD[@G
am montag	OWVJFM>
am mühlbach	XGJJ@NZ
am on	B]<7IYT
am pleas	>SMSNHX
am pm	NHIg:8D
am samstag	VEX@U:J
am schalter	aBKB;FV
am see	ITP>^G8
am seine	IaFKGM@
am tag	:bYFDH9
am to	C1@F7Mp
am um	_N6M.CT
am und	aTNH>KF
am von	9,I3jF^
am ¤	QFL;]KC
am ⏎	G^9@RES
amalgamat	W=D6a8N
ambulatorio	c076E<_
amend	;>cDDKa
amende	FFUCX^:
amende forfaitaire	dIGKHIB
amende minorée	gHFJGEA
america	@aKCJWJ
america ⏎	KaMNML>
amica	TR>YPE;
amici	5]PE>VR
amis	W9SYI@>
amm	^EFF=IU
amministratore	SCQA?G]
amministrazione	D?ZF^L@
amount	G@ImVA<
amount .	aLLU@N@
amount :	2SZ[M<X
amount by	qAKQ3D>
amount due	PBFaKB?
amount is	7=GaaH5
amount overdue	eNMJCLI
amount payable	XaKPCI.
amount receiv	3IM<nJ?
amount rs	XXKJNI<
amount will	>JKY^K;
amount you	FIO9bLK
amount ¤	C?CaU9N
amount ⏎	a2?Z?LM
amparo	4b:XMCN
amrani	N[WO;H?
amt	aIQX'W0
amt für	NSB_7=7
amtsgericht	_@HSMEI
an .	DHYZZ7A
an :	;IGMIW_
an account	T[;<;[>
an alle	aXJ944N
an au	C>IJbNH
an das	H<YUYH8
an dem	M4ZSMIW
an den	F4AK[Ga
an der	QWD=M5R
an die	UW@=X9S
an email	D=aNMLT
an end	JZPLH6M
an engineer	CRVHE@Y
an entry	L;NNNNa
an envelope	cKH]DG2
an hour	;<<R5]d
an ihrem	<h9W<F1
an initial	dHNGGMI
an invoice	R>GALa:
an offence	EfNJCCG
an sie	7>Mj>C>
an uns	TYCDXD:
an ⏎	M:bFNT:
anbei	bEM<IEF
anche	A[bB?NI
anche per	>5hB@GM
ancien	DZGD:I_
ancora	eECC[;<
ancora fino	A9HJfI<
and	NR@ALYa
and .	U/QRH;X
and addres	F=LEGHh
and after	>]XFE]6
and again	K;R>a?N
and all	?DPZ_7D
and am	CGQ?>Df
and any	aJ?HRHD
and april	]?@A/SW
and are	ZMWPRD=
and as	?]]M@M9
and back	K=H>SYU
and benefit	<FHLJIa
and bring	CaOE4:Z
and by	P^IJET@
and can	Y:GCAIf
and collect	=0ZDaMS
and come	_BD8T>S
and cost	I=[US=M
and december	P-KHO7j
and don't	[3LGUV5
and ends	:f1EXDS
and february	%@95Uaf
and final	TSCQVC>
and for	7W:FTHa
and get	6>@+4uI
and go	]=NB^J8
and has	f?SB=HP
and have	aV5H6RK
and i	aCOa7<J
and i'd	AYYY=GG
and i'll	V.IgMW/
and i'm	mIE>AF9
and if	Y5[A^<7
and includ	X^e08@+
and insurance	:VFECWY
and interest	f]Q56E1
and is	d=jU%8N
and it	X?LLUIP
and it'll	BHZSD_:
and it's	QbSQ8F4
and jan	cEM;6^?
and january	F->L1Vf
and june	83bFeL7
and keep	HLWE>a:
and last	Fd<G@ML
and let	<aNSKGJ
and look	X>SHHYJ
and mail	RcEC;HG
and march	73P)SSu
and may	Z9VB@_G
and mr	aUC049M
and mrs	?Z?OWRI
and must	HUGZJ[5
and need	X2R5:@h
and never	kULC6I>
and no	NeF2QS;
and not	T[O593R
and noth	V@>Ta=L
and november	R7HUVCU
and on	N@=]/>]
and only	G;R[ZBS
and open	K@JE<Ef
and other	E<WKLLd
and paid	;DKHgGL
and pay	UJK2)fD
and pm	?GUJIIa
and re	D?[FAUY
and renew	H0bMBKM
and reopen	;?YCVYa
and return	TS7:;S^
and roll	K9gNMNB
and runs	7eVGQK5
and send	9]@0]8W
and shall	9QYZBJS
and should	5AHuO76
and so	XbHRN>%
and stop	:WDI^<O
and take	IYMaNO&
and tax	CGLFKJc
and tell	6Q=UP>^
and that	NCV=Y;Y
and that's	9bCT_9&
and then	VVTAR-H
and there	ABGL[@Z
and there's	A<M@JRf
and this	N<FJdKG
and two	GYO?^B:
and we	VX]Q?FA
and we'd	Tf>F=N9
and we'll	N:M@+tF
and we're	;>U^@Fa
and will	%9Ve[OZ
and would	f<ERFI=
and you'd	P[R@@BN
and you'll	>W[?.E_
and you're	IWZa/;@
and your	Vf10WCE
and ¤	_8j^;21
and ⏎	hHL;E:I
ander	bCZ2F;J
ander wordt	W@eDCL?
andere	RKK=[CL
anderen	II7@aUW
andernfall	[W[>8A0
andina	aDOX5IS
androhung	dKAMFOL
anfrage	H>aCB_9
angabe	IBDEJKb
angaben	LF9F^MX
angeben	gDHCJL<
angebot	%A8/-xL
angebot ⏎	7AC>?h>
angekommen	LCHTaB/
angekommen .	TH6WYE7
angela	@C[KUNV
angepasst	DPDZ]H9
anger	L@JESEa
anger ⏎	T<IGQGX
angler	AGOB;=a
anil	UTI<SAL
animal	[eG8%5J
animal servic	?dJGDED
anita	@EML]K]
anja	QO?YVHH
anke	aZ?X%?Q
ankündigung	cAEH@JY
anlage	[WJU<NF
anlagebetrag	6dWA<S=
anlas	MF[IYM=
anmeldung	>8a;T]R
ann	RIE>JAa
anna	:dJG?F@
anne	[VH=8AT
anneke	??@;X=c
anneli	aa-O@BA
anneli ⏎	P_BQS9?
anni .	>QNRZUM
anni e	IBdOJOJ
annika	JXE>A6_
annika ⏎	[XJS?DG
anniversary	S^LNJL>
anno	?9jBYRG
anno .	J?iCTG1
anno a	OSTJ=Y>
anno in	IFaZ;L?
anno ⏎	E;MDXA[
annual	AKR6PDh
annual assessment	iLMJ@M>
annual benefit	HEL?ILa
annual fee	e0F8YY)
annual general	=OYDGL[
annual leave	@YBcBK5
annual meet	K9@:IBh
annual multi	BaRKKK;
annual pass	QeSG><<
annual premium	RIYB7KX
annual rent	OaAFAKG
annual statement	4@F53Et
annual travel	AL9LAXZ
annuale	RMg9=7.
annuel	RcS=L@4
annuelle	NK]1QPO
annuelle :	T6_6TGS
annuity	6LMi?LK
annulation	<;AGQQa
annuler	@QIAG]W
annullata	:A>?qG?
annullato	<90ee>5
annulé	61VXdCP
annulée	E:>8bBR
annulée le	7LMIfNK
annulée ⏎	4KIGkKG
annuo	<TdFLJ?
annuo ¤	<>bLVMK
année	P@VHLEX
année !	?<VB>Gc
année .	J[ZHQI2
année et	?NVLJMU
année ⏎	VC>VNKU
another	Aan7K0=
another insurer	8Y=K^J:
another month	>HmJ>I7
another one	XGQD_B8
another season	>]VLIKB
another six	MAaMKLD
another twelve	P<eLJM>
another year	NDf<E6I
another ¤	eLGGGH?
anouk	VZKQ;C8
anreise	FA<;X=a
anruf	;][B?[0
ans	Ea=Y?SQ
ans .	<NO_YW4
ans ⏎	F^NF5QR
anschlus	]UEEEa;
anselm	BYNU_A:
ansonsten	?@cECa=
answer	BFLL3Pg
answer within	UO[LHL>
ante	cJVV"KF
ante .	QFA;XAa
ante de	hL[J6E/
ante del	[JR["OI
anteil	V3R:a:*
anteil ¤	K@=?e?>
anterior	]LO7LOJ
anterior .	^BPAOI?
anterior ¤	VFUASJ:
anterior ⏎	PKNE=N^
anticipación	NPcH=I7
anticipación a	AGfONOF
anticipato	XFWHNJ@
anticipo	RGf;PD6
antigüedad	@BG_UJB
antiviru	.]]D2@a
antrag	<W>]D1V
antrag auf	La8O];,
antwerpen	aCLI?KY
antérieur	]FIF?LV
anual	hEf6<<3
anual de	V?^MEL@
anual ¤	;Z]FSG:
anual ⏎	>T]LHN>
anualidad	:FeMEMR
anula	AGTVZM?
anulada	-68TkBU
anulada .	8IFa_MC
anulado	<C<AmHB
anwesend	<@DG>Ef
any	:O>;ToM
any branch	xGE>3<3
any day	:=ObTAB
any more	>JB<_<a
any of	:RKYUWF
any other	E>;MJa^
any paypoint	q@GD7H@
any post	e^DB3F@
any time	DLJ/RZV
anybody	Co<S3<K
anyone	N8@NAjJ
anyone who	J1LR=bR
anyth	GD9PW?[
anyth .	".AAfAm
anyth and	E8@b9N^
anyway	IaQHAO>
anzahlung	i+2LIG%
anzahlung erhalten	_HI:HCC
ao	@DQd<LH
aoife	MO^SOD:
août	K^NPU>0
aparte	I>OFaI:
apartment	CUW@LSK
apartment ⏎	MJaF?FR
apellido	G[BA:FW
aperta	jE<@5CF
apertura	A@^EYXA
apk	3];CEHa
apologi	4FL^SG]
apotheek	P7HRUFE
apotheke	:F>c9Z@
app	ZKWR@I@
app .	PPWc2K>
appareil	8V^H=EQ
appartement	dD6RQ:2
appeal	AF9"mMS
appeal .	MUG>JaM
appear	U,@5ZRZ
appear on	_7O=[C4
appel	a@V9RF4
appel de	gG@<LH7
appli	NaUCP]1
appli .	WM92<aJ
appli after	AeKGDJ@
appli to	^LK>I]9
applianc	BIDS3WX
applianc ⏎	9HHC;Z^
appliance	5k>?XA0
applicant	,;D[5Mr
applicant :	7=Fa3=h
application	KQ;L*Gh
application for	gHJ2EEF
apply	CURL9aH
apply .	1:cWOc@
apply again	]FC?AJW
apply for	SaUV/4<
apply from	L:BBL[]
appoint	8<WJJFg
appoint my	:@KJJGh
appointment	<?C0"Ty
appointment .	B>KHEGe
appointment is	GFFJEHd
appointment on	C<LG9Kf
approach	JaHKILG
approv	3=CuKTH
approv .	B6CTC[c
approv on	VRIX;HM
approv ¤	3AKjUB9
approv ⏎	6KGlQ99
approval	I]DPPX9
approvato	K>A>OFb
approve	TOFB@Fa
appuntamento	DLKH<Ja
apr	NE7HIR^
apr .	5HHYQCY
apr jun	j?HAFI:
apr ¤	ZHIWEF<
apr ⏎	Ta>5QKH
apre	<UaK@H=
apreciada	O@TY<MU
apremio	cGHJDLH
april	HORN<8c
april .	1XbQJ:U
april :	+BE8pGc
april ;	a;HDEWF
april and	>;R0hZH
april at	>8^JLMb
april en	LXQKUL8
april if	8EVJDM^
april in	:0UDIZa
april to	:CAY<Tf
april your	@HZW2DV
april ¤	a4IQG9O
april ⏎	?SVN+:f
aprile	;VT5;Mb
aprile .	?ZVA.@S
aprile e	LLaMGN@
aprile ⏎	HNPCT]9
aprobada	NIQAZL@
aprovechamo	G@[OZOL
aprovechamo para	G@[OZOL
aprè	Z[OX@G&
aprè .	?ARI[IT
aprè la	dMQM>LC
aprè le	GoDHJ>&
apt	IRR@SKT
apt ⏎	K@LDSM]
aquarium	SFA;QHU
aquarium .	RII<DIV
aquí	XCS=GXN
aquí .	_Q@G?a:
aragón	=?RWVLV
arbeid	RX;AX7J
arbeit	JU:PNEV
arbeiten	KP:BCEd
arbeitsprei	;dP4H9K
arbeitsvertrag	Ae?@BJK
arch	K@EITLa
are	VYI>>HY
are .	JBTOP=[
are a	CO?;O^Q
are at	9aKJLZQ
are chang	CIa?9Fa
are charg	aHVGGN>
are clos	J^XUAH7
are coming	?8YJIGf
are due	U2CQ'3f
are entitl	4XKYCKY
are free	3YLC=?_
are given	V@BA]DH
are giving	6OEHXKW
are going	;SFIIc;
are hereby	d8KJ?JP
are in	O0La_C?
are includ	IPGAaW:
are kept	VUOEC=S
are no	9[89b7O
are not	HF]Oa4J
are now	]>]EBFJ
are on	P']5T=c
are over	FbE?Y=9
are paid	YRD;Q@L
are payable	V;QU3>P
are protect	8a>A<@Y
are ready	RNJ7U;Z
are requir	^OBX3?L
are review	FHaOXN=
are send	::Sc>VJ
are still	LETL^W.
are the	<8Za?D^
are to	FFXg8CA
are up	Sj?LBJ7
are you	8VCH=b;
are your	YDY<MIR
are ¤	h=>1]J+
area	9DUV-_a
aren't	L]@BY=F
arequipa de	;KYGZMO
arequipa ⏎	ZVJG1EP
around	:FJESHd
around .	WRPK@DR
arrang	]Q@5<BX
arrange	I_>BSDN
arrangement	RF=BaS2
arrear	f-CZS<#
arrear of	A@MOfI@
arrear ¤	cINY6J;
arrear ⏎	dKLDCMB
arrendamiento	@aSJRL7
arrendatario	AVRMWN?
arrest	@>HGDbV
arriba	H[MH8VL
arriendo	FhQA7G-
arriv	=@IeT"Q
arriv by	V8DN2B]
arriv on	6P8Ua5L
arriva	9HZeI>@
arrival	D1BW/6n
arrivare	^;LB6DW
arrivata	U7MQUX4
arrivato	QP:QNIT
arrive by	Q8Cb6>C
arrive à	;dM@<EO
arrivera	CZP]@M?
arriverà	=;I^TJX
arrivo	N<?PR>b
arrivé	F8FZXFR
arrivée	8NHLTUT
arrêt	O6]HFB[
arrêter	M9oN7>6
arrêté	BDHC?Lf
arrêté au	BDHC?Lf
art	QMVF?BU
article	[QSD>GK
artigiani	J>SVHDa
artikel	IOSS=]8
artículo	?TWLSKB
as	[3FCg<Y
as a	E<OPgHG
as agre	PV=WA=L
as alway	G*b]FCW
as at	B:E,1Bs
as before	J%>7l9Z
as ever	B=[LHGb
as it	Q,OZO;[
as last	S[@I^H4
as long	>MW;X6_
as much	?aIGBEP
as normal	=;EAJJi
as of	SAW7]X:
as on	D<LD^LQ
as per	[OU7V>B
as request	J1>:oF8
as soon	QFXE<ZN
as the	aQMY;Y0
as they	?=CBADk
as usual	R2>OL?h
as we	QZSQ->R
as well	P3ac?X=
as you	G9FOhLM
as you've	LA@GdG=
as ⏎	hCJ7+FV
asamblea	JBLF=Kb
asbl	_HVX3MA
ascensor	Y*L4Z=X
ascensor .	ZIJI?MU
asegurado	=RbSTE:
asegurado :	E=VXZKD
aseguradora	FdANUD6
ash	aEKD8PT
ashdown	>ZIRRBQ
ashgrove	aEEP9@U
ashworth	?gDN<]6
ashworth ⏎	CiDSCK=
aside	B5BSST^
asilo	P@FD[BC
asilo nido	P@FD[BC
asistencia	:aW?XI?
ask	]XNS>H;
ask at	H]CTVE=
ask for	sOMB#G9
ask the	RZEY@I:
ask us	M<QVJ<Y
asked	B7K;l*a
asked .	PP?LWBJ
asked for	G-=Fd7c
asked to	OPaCcA)
asked us	TM48RBY
asked you	=CG8gKY
asking	,A]:m9R
asking for	9KA>h?N
asks	RcWM39C
asks for	T]YG;E?
asociación	d<XF7IM
aspettiamo	F9RAIEb
assembly	C?WIMVZ
assemblée	]?ZG=JE
assemblée générale	aAaH>K@
assess	ZYEF>EQ
assessment	e*ACPEY
assessment :	R;KGUHd
assessment statement	aNNI:LQ
assessment year	>CMVMM[
assessment ⏎	a@FOHFI
assessor	B>KZCU_
asset	M@TIJL_
assicurata	FO=BILd
assicurazione	UYE<NF=
assicurazioni	NYE[>>G
assicurazioni ⏎	I]@E=IY
assistance	=fHSB?L
assistant	IQC[?HR
assistenza	DaSKDR7
association	I7QJfHI
association ⏎	WCQM[:@
assunta	SGGW<IS
assur	9Y>UTFM
assur :	JHJZVL<
assur shorthold	?]FIHMM
assuranc	KTSYAV)
assuranc du	LFUXHV=
assuranc ⏎	[^@G7H=
assurance	BRZI[=K
assureur	Te<BMD:
assuré	=dZ>RD3
assuré :	>aRCVJ@
asunto	CTTFe?"
asunto :	>UTGe?"
así	>SPYa=&
así que	?a>PfA2
at	KMFD<Ti
at %	Zf8GIK0
at .	T9I5+>q
at :	R<M1B<u
at a	[_[I,L=
at all	OH<@]NP
at am	KE?35Hm
at any	dS51?QV
at december	=SX9ADb
at home	JDL:<Og
at it	VIL]>HH
at least	X>iGBMJ
at maturity	UHW[=I=
at midnight	9aCOD]9
at mine	3TWBBEe
at no	L;Q<Sh?
at noon	SYP=LY=
at once	S<AaQB2
at our	NaOS(a:
at p	SEDH;YX
at pm	BHT,a2Y
at present	2aA=S@a
at reception	aYGF9T3
at sharp	M@HHJC_
at this	?4>Fa^U
at work	BoIYE@+
at your	OG7[M7X
at ¤	X=z8CAA
at ⏎	:/LUS@k
atelier	T]W5?;G
atención a	M<VNXOW
atención al	Q_PS<I7
atentamente	JaLLFJJ
atla	P5IUZ4@
atla des	MDK4aCS
atm	:DDD@Ih
att	a5I:V>?
attach	cPIOE94
attach .	l>F6@C7
attend	I52^CLa
attend .	@>I>LDd
attendiamo	gFM@:LI
attendiamo il	gFM@:LI
attendu	e<>8K@T
attention	9Ia@8dK
attest	HZC>[C=
attestation	+mAJ-;T
attestation d'assurance	<^JGAGP
attestation de	?PBR>G]
attestato	>k=B@E7
attestazione	7SNFiC>
attiva	R[R:DU2
attiva dal	K]THBE>
attivazione	H;?FPcF
attivo	^4fDCIB
atto	cNMKBNH
attorney	cK@7AXF
attract	d;C4N;J
attract a	[IJCZB=
au	HPLR4S_
au .	c4LKLQK
au avril	TB>JXWO
au bureau	OEF?WDS
au comptoir	k>TF8I?
au delà	kc;A5A3
au dos	aRWI;GL
au décembre	N[:a3;I
au er	E5XG<X]
au février	=@J56hZ
au guichet	VeIB;C0
au janvier	_BUEKN>
au lieu	5UIPKaN
au mars	A3Y6]AZ
au moin	SRaJBK=
au même	==PFYJY
au plus	TJVX1GH
au titre	?WKH^KC
au ¤	CDC=9Df
au à	=]VHFLJ
au ⏎	CVEOE@^
aubin	bEGFCLR
auch	aEO>C@W
auch .	:G>Z>Lb
auch im	A;iG>K?
auction	OJOW<XF
auction on	N>HZ9EW
aucun	Cb17aLL
aucune	J@>XWGT
aucune démarche	JA;_PDW
auf	POHm;a&
auf .	BNQ=aAT
auf das	h<Ma'D1
auf dem	eKEMK8=
auf der	XWKDOK6
auf einen	=ILE]ZB
auf einmal	kHHEAOC
auf ihr	%];m.?=
auf ihre	TPLM9a4
auf ihrem	7<>j<X?
auf ihren	C@@TR]R
auf sie	_8S<?];
auf unbestimmte	S=^LPKD
auf unser	lIF?@JE
auf unserem	oH;B;KI
auf ¤	HQdH?L7
auf ⏎	N:B^HGK
aufbewahren	7^ABN@_
aufenthaltserlaubni	@m=IIJ9
aufforderung	a?@E9J]
aufgehoben	:?FATNf
aufhören	NUWG9GN
auftrag	TDVO@aA
auftraggeber	WGGE;JZ
auftraggeber :	WGGE;JZ
aufzug	MUQC>CS
aug	@ZI6>7^
auguri	3HRBP^O
august	=CCBU+t
august .	.CQOY7d
august :	UJN>]G;
august and	ON;WWCJ
august at	5Y[A[IR
august or	]AaK@K=
august ⏎	D?<=@;r
augustu	Q5U[5;V
augustu ¤	LAI_=FB
aula	;7B;JCl
aumento	H@ZVEKS
aunt	3MSa4;_
auntie	T_I7K7F
auparavant votre	JBfOJMA
auprè	ZJVINM?
auprè de	YJVIOM?
aura	?GW[Q7Q
aura lieu	U>TEV:R
aurora	@>J=;_]
aus	L]FRPK@
aus .	L_8^;;P
aus :	9CHk<J@
aus dem	J2b;NCU
aus den	UZOLBN=
aus der	TDX/ZAH
aus und	CJYJaM<
ausgabe	9Xe:NE:
ausgeglichen	TB97dG;
ausgeglichen .	WCD>[L>
ausgenommen	L^HD@P?
ausgestellt	4m8657J
ausgestellt :	FjDGED7
ausgestellt ⏎	GbGIIE>
ausgleich	k=C3NC5
aushang	B]:@;=Z
auslagen	eLILCMM
ausländerbehörde	@l?JIK9
ausländerbehörde ⏎	CgDKJL=
australia	8OOW@ZM
australia day	B<QFFaP
austritt	1JhBODR
auswei	EZPR,8M
auszahlung	"=.~"P&
auszahlung ⏎	8T>d@C=
auszug	KRUO:LR
auszug aus	UaTJ?M8
author	8BKaBOa
authoris	=ZRCTFQ
authority	Bg>VCAN
authority of	DBGWBLb
auto	NGY=^3M
auto debit	5BLIlJE
auto loan	a=B5JEX
auto renew	NVKBT2I
auto renewal	51iC]60
auto ⏎	?a8U;EY
autohau	Ok5/I7=
autolettura	VFAI<F[
autolinee	UaDG<CA
automatic	9YE=aNN
automatic renewal	@b5H7H[
automatically	O=kQH?E
automatically .	RWZ??AN
automatically for	@=iOKNH
automatically on	J=[F]H4
automatically unles	SAaNGOG
automatico	18oRZC0
automatico .	C[VFZL;
automatico ⏎	G?aKGHH
automatique	H7bBaF:
automatiquement	?DBV0Fj
automatisch	MGa6NQ1
automatische	<SV:c8F
automatische incasso	C1C>k=Q
automatische verlängerung	EaKJAI@
automática	/;vCDA;
automática por	=7kMIKA
automática ⏎	AGbKDKC
automáticamente	TFVLWM:
automáticamente por	V;SMYN@
automático	)?Z=uD2
automóvil	EZ@FYHI
autopay	0N3"{+U
autopay is	SCH?ZC:
autopay schedul	.ELBs7>
autorización	C]A7ZMR
autr	N:QH[VH
autre	_dAC6F1
autre avis	fCHKCNA
autumn	GLT]P9I
autumn term	[=?W/CO
aux	1IOTHIk
aux même	>8XGCLb
aux parent	?ATIaGU
außer	<4MA;Em
av	aS9]2BO
av .	gX<A.GV
av ⏎	;MLe<HB
available	WZC4^H0
avant	V?UI(aW
avant .	=_=FaBS
avant cette	S]KMFM@
avant l'échéance	V;bNIL>
avant la	J=jK=K?
avant le	Y<TN"aZ
avant les	WWUK@MM
avanti	OFjG1G6
ave	WTBI9>S
avec la	NZ8EWZ<
avec le	la<94>?
avec les	FPL=@[T
avec nos	1W]IQJE
avec nous	??aJaH?
avec un	US_IBF8
avec une	=SX>UGU
avec votre	<b6X=R5
aver	>ZXFOHA
average	;TUW3?^
avere	NQW=OFP
avería	RTN]<KD
avesse	WE?M[OL
avez	D=TXbBF
avez jusqu'au	[AK59@^
aviez	;<GZaG6
avis	^4Z;)=g
avis aux	8N>EGDj
avis avant	iMLMEJA
avis d'échéance	iRW81H2
avis de	Y7UL=FX
avis des	gMML=OK
avisa	MQMW;KT
avisando	V<aMHNB
avisando con	V<aMHNB
avise	CNLF?H^
avise ante	<<SHJKc
aviso	U+P5TKc
aviso a	BBAFAEe
aviso de	U?^ATAH
avoid	M=h2;e2
avoid a	J;=IYa=
avoid being	6WaL@@F
avoir	UFMQT@3
avoir n	4@JdNGB
avon	@P3SI@f
avon bien	CU;NSJR
avril	IKYY0IY
avril .	@TWUKDK
avril et	=aDXTSO
avril ⏎	aR];,TH
avv	XH;U8DP
avv .	XH;U8DP
avviene	<aOI^MB
avvisa	G;RIECb
avvisare	2X_B=CR
avvisi	LS;?;=e
avviso	bBB-S:T
avviso del	]TNG;GB
avviso di	X3Q;TDY
avviso ⏎	Q@BHDH_
avíseno	42kBDCQ
award	#U<y>JH
award you	4?LeX@I
award ⏎	;BLdDLN
away	JF;6O[_
away .	LY2MPER
away from	NAI;aTS
away on	YaFE7?G
axs	bWNM>KJ
ayuda	CPJ_7=P
ayuntamiento	RW:WI?J
ayuntamiento de	QW:WI?I
az	Td;EMB4
az .	Jd>7WE5
az sint	ZIIW>NI
azienda	f9A:0=X
azul	O;^DLJV
aïssatou	STNS?KD
año	O;kMEBF
año !	?UJYZGB
año .	LLcRDE=
año más	EFhJDK7
año salvo	TA>JRLc
año ⏎	P6_SRE6
años	?[KEKZO
años de	TQCKTX=
años ⏎	9[RCH]K
b	Q^8>EBa
b .	FNH;]HS
b :	LIE4H5c
b b	<aRDXU5
b c	VeAGBH8
b f	;KI?aJX
b is	YQF[BG9
b v	=RRZGJS
b ¤	j7IV5@8
b ⏎	US;OJ9X
baby	FNE[(Ca
baby is	RCC=?<^
bacheca	<XQ@8@a
bachelor	FCNLLMa
back	4M:ePO[
back !	Ja<;aN?
back :	91Q<[^X
back and	:NELST[
back at	EWN^X;:
back by	VUUV7N?
back for	Na7N;JP
back from	;XM8aY?
back in	SOFDT6V
back into	TVFX?B@
back of	X7FU=>d
back on	D?Ob<NU
back or	OQY@GJO
back the	Ga4j269
back to	DU7|8/A
back with	UJFR@=X
back ¤	g<FJL>7
bacs	@DGd<KO
badge	8gEC^J9
badge .	DhDC>Y2
bag	)VFU][6
baggage	:?IX?S]
bagno	EUO:4_P
bags	J=6P+Ve
bahnhofstrasse	Q8GAZCV
bail	<h[9)=B
bail .	CcKLEL?
bail du	=BkIIM:
bail en	B]MNLL=
bail ⏎	@XXKHIJ
bailiff	VWIG>Z<
bailleur	JgC;JC:
bain	TPA>EVS
baja	F<aRX?C
baja .	CMHGbB;
baja a	S=<JeK;
baja de	B8K^_J<
baja hasta	@B]HFJT
baja ⏎	LUH[.KZ
bajo	G6OW^II
bakery	NTIY;[B
bakfiet	L^FB=CO
bakker	XHANJ@W
bakker ⏎	G?GWQI]
bakkerij	IMBTI^<
bal	Xd?F2?@
balanc	l>G6-QF
balanc payment	_OO<8LS
balance	JQ?1a=X
balance .	4NEFf4V
balance :	5aC8r9%
balance at	SZQ@:CY
balance brought	PGL_PK;
balance by	fFLCJI>
balance due	mAH1;EK
balance forward	8BWCVC]
balance in	T;GEKJa
balance is	a6BI]B-
balance nil	:GOEkO=
balance of	gNJ??Q,
balance on	7FD.T;k
balance owing	gNLKFO@
balance to	XJN>aI?
balance ¤	S3CKFCa
balance ⏎	S1D#>Cp
balcony	aAII=[B
bald	I^GDWI<
balie	NXD:S=P
balie .	UaREAJ@
ball	^8KE7Ab
ballarat	GHP?G^R
ballot	>0E83>s
banca	A;GESRe
banca del	=@W;JFc
banca delle	:=EC_K]
bancaire	6ZGT]C:
bancaria	L;Z;]F=
bancaria ⏎	;JLCiMF
bancario	gNNM;ON
banco	aQHD8:U
banco .	]BDJWJ@
banco del	=dY?;E=
banco el	ObWC>GH
banco nos	aD9C[MC
bancomat	0AK=oGG
bancontact	5OOKh=3
band	NI=?YMQ
bank	U96dPNJ
bank .	PR9XV7A
bank :	OZGRS>6
bank account	.3Xmd8+
bank by	A>Em<O>
bank can	IHMd<KB
bank credit	aMOAHNF
bank detail	O<BdFU<
bank holiday	CQTa9DG
bank ltd	=@NOVJa
bank on	m.EAMA1
bank sent	kACA:HD
bank terrace	WWJC@Y<
bank transfer	X:B^IR+
bank will	^;D63c6
bank ⏎	)aEN<^a
bankomat	=DK=cHR
banksia	JBIKaC=
bankverbindung	DC<IcF@
banque	LP;:F;e
banque du	H=D@:Ig
baobab	_JCHR?7
bar	CLDEu9:
bar .	O;JH;A^
bar bezahlt	8]L@_MB
bar erhalten	+>J6tD@
bar ⏎	:TTBd;H
barca	N]QD;@3
barcode	UAHLIb@
bari	NFTa2=S
bari ⏎	W<X[<C=
barn	VX;*?aA
barn ⏎	N@LD[[>
barra	SAP[?JC
barrier	CaFDX?M
barrière	D]PKGI@
base	b:PY-JJ
base ⏎	V:Pa?G9
based	_<X99H^
basic	4PLt"9L
basic pay	BHNaBKF
basin	BaE@^JH
basisschool	^:<:D:^
basisschool de	^:<:D:^
basta	_PY97P.
basta una	PQUG<X>
bastano	XPJC5aI
bastien	Ja?MRI>
basura	Y?BCXIA
batch	V6CY>TX
bateau	LYSLQN@
bath	HZP=UGH
batteri	Ua>F:?K
batterie	CX>LRFZ
battery	SLO46UV
bay	HNQCT6W
bay ⏎	?F^HPHV
baz	a@J@NS9
baño	JCF8Md9
bb	?EGD]IL
bd	8MBBU?a
be	SY:YHGQ
be .	E>IWLLW
be a	MaCF:>R
be able	Wa=@7S>
be added	QEJaCL@
be at	D9Q[;;d
be auto	<LUIbLB
be back	M1@UV9c
be bill	Q]X3;AP
be cancell	vP.0%EC
be carri	BXD?@E[
be charg	>Pb'e8>
be claim	DTG=gM=
be clear	jFLA>GA
be clos	B<WGQDd
be collect	K5WYZ=L
be credit	C.EdH>S
be cut	aFMHLGK
be debit	(QH2tE3
be delet	9_@@<b;
be deliver	:KDJ3[a
be disconnect	I[Q>_>4
be empty	5nCFAE3
be extend	BWaHJM=
be given	[a@O2P<
be grateful	r9F:;D;
be hand	aFFB3>[
be held	[9S:CRT
be in	[2Qa?:N
be issu	CUQaHA9
be kept	RJM=WCX
be left	_LHQ=FH
be levi	ICKEGKa
be lodg	pC?M:A7
be look	Ph@HJJ8
be made	JG?gU?1
be mail	R);[]>R
be no	4EYY;?d
be oblig	hDL<EGD
be off	2IN?<6p
be offer	Jd@EBBK
be on	@T7OKVX
be out	3QC857k
be paid	i*@q-E'
be pick	B8WYHHc
be post	B:TcXA4
be put	bV;S&Y/
be read	^?U?MJP
be receiv	bCFHBW?
be refund	7.WdPBH
be releas	@8Bb]DK
be renew	7I]8a9P
be replac	>KXEDF_
be return	3RPfKBM
be seen	;HC]LSS
be sent	aBQb@?@
be settl	g@H=5Z=
be shut	;>LGFIl
be sold	UIWF=a<
be suspend	VHMDA];
be switch	@U>@TBZ
be taken	HKO+jBK
be test	KaKNNK?
be the	JSWD>KR
be there	45F_WB]
be used	%j74OET
be with	K"]bF,V
be your	MfBCNE9
be ¤	BX;1UO]
be ⏎	4KXa_A=
bea	[:MWUA<
beach	[XJ:15T
beachten	G]ZJDG<
beacon	=MH<PBa
beagle	Ki>H1GH
beagle mix	LbNKBI=
bean	3MW1*[^
beantragen	VYT916G
beantragen .	Sf/C<=K
beantragen sie	EaCLHLL
bear	XHF58]N
beat	A6XAeUB
beatriz	[aB@OF7
because	K]XaMI%
because it	aIFDQI@
because of	:NEg-[C
because the	ae=EI=/
because you	94VWgFQ
because your	Ke@^1B0
beck	S]FEYG?
becom	=bUQ7X>
become	LSGH>UR
bed	NRIa7TF
bedankt	D)D/XQc
bedankt voor	R5B:Q?a
bedarf	KcHJ>M>
bedarf .	Ed?KGM>
bedd	:]JDaY6
bedenktijd	VX>HGZC
bedraagt	aASR:J>
bedrag	Y:<W[=;
bedrag :	AbL:GJZ
bedrag af	8:X>fKM
bedrag binnen	fNLNAOM
bedrag over	YJDa;KG
bedrag rond	RcH:AMG
bedrag staat	DEFf8LE
bedrag uiterlijk	XDE[5JA
bedrag van	[DVIOM@
bedrag voor	bCVC<KD
bedrag vóór	^CDS?G?
bedrag ¤	@5=Wd85
bedrag ⏎	L=JYXE?
bedragen	GLOJ;G]
bedroom	<9>=Fea
bee	H@[GLDa
been	HW1GeRD
been .	eGHB6DQ
been a	:F>P[UR
been approv	_NBJK@H
been award	4AMoAF;
been cancell	3:aVeK;
been credit	I<J0a@[
been grant	CjKY;K4
been in	a8CF_D6
been made	Z@GCQ@P
been offer	U:LF?Ae
been on	Y[QJFI;
been paid	]I?TN?B
been receiv	c<a;4a/
been renew	NI5>VCb
been select	BHNBFe?
been taken	5BI^[DX
been told	HMF=YGW
been withdrawn	;BMYcI2
beenden	]6]J=IA
beendet	@@@>jG8
bees	YGM[:EL
before	^PO;;f8
before .	S,;OcJ]
before and	=8@Bbd8
before april	B<<1U<n
before december	Ob?<DOE
before departure	>EM?iFB
before feb	DNY@>ZE
before february	L0LK?t8
before i	mQA?35:
before it	BXXBXV&
before jan	_CBP?TN
before january	LB[J=^I
before june	GaSF=D;
before march	OUVB*Y?
before midnight	CKJ@Qd=
before or	ONA?EVQ
before september	ABfYBJ8
before th	O>_KDKO
before that	8vH;P:"
before the	^HZ59SJ
before then	]o"-87Q
before to	VAE>>TZ
before we	M;TaNQ,
before you	g1NAQ2Q
before your	?T[Q_D.
before ⏎	^X?@1WC
beforehand	D_]8V3E
beforehand .	?K[=bAQ
befreit	RCG;]G=
befristet	/u587AB
began	DaNNH:P
began on	6TNX6@a
begin	TF6MGMX
begin .	X5=aYB@
begin :	M[D>9HQ
begin february	f>WA==B
begin march	WUIY?B@
begin on	2?BQ1af
beginn	QRR:C1Z
beginn :	YB6L:Aa
beginn balance	:EJ@=Lg
beginn uhr	?eVGEF0
beginn ⏎	9TdBSF;
beginnen	MDD>RJ]
beginner	KU?POQK
beginnt	?PAOURY
beginnt am	@]@GFWU
begint	TARD:ZO
begint op	B@VKD]K
begleichen	{=L4,B7
begleichen sie	lIDE;JG
beglichen	D]4FfC&
beglichen .	6N<?jJ8
begonnen	;8eGKHW
begun	)SSXa94
behalten	,]ROSDS
behalve	I=WKYLO
behandel	F;M?a@T
behandlung	T<=LZFK
behind	dM9@>TI
behind .	g9E@MH<
behind the	><=QL_[
behouden	?>lNBOC
bei .	SObL7GM
bei allen	aDWGEL=
bei der	:HCjQBD
bei ihrer	8JKBiME
bei mir	Sa:O8KR
bei uns	aLKGP=L
bei zahlung	pDID6CF
bei zahlungsverzug	eJ>NGOM
beide	8LT>fHJ
beiliegendem	nF=E=JD
beiliegenden	][EDBK=
beim	U^QF8CL
being	UUQZ:;J
being a	a3ZEW?>
being charg	SHcH8ID
beitrag	XHQ+Y?E
beitrag für	lV?I@K@
beitrag von	iCHI;JG
beitrag ¤	IVT=VEA
beitragsnummer	]?D8YD9
beitragsnummer ⏎	hBI;PE:
beitragsrechnung	[>>AWIB
beitragsservice	aBI;XE:
beiträge	^DW4YG,
bekannt	EYBXXL?
bekannten	aONMBOM
bekannten konto	aONMBOM
bekanntgabe	a@@ERL?
bekommen	KHFg)/N
bel ons	Xb;N@W6
belastingdienst	aCLS:MH
belastingen	M@O9^C=
belastingen ⏎	NCF9]B>
belastingkantoor	O?Ea4D>
belastingkantoor oost	LAI_=FB
belastung	=6R@p95
beleg	L,CB[H]
belege	Q;<GIDa
believe	R^LVCG3
believe it's	FaIMMJ<
belkacem	Aa<G>HS
bell	JY?PF4[
bell fête	aWLMCN@
bell ⏎	JUG@VLS
belle	8CVUULU
bellerive	Ff@HJH>
bellinzona	AIIaQH<
bellinzona ⏎	AIIaQH<
belong	UXJMKG@
below	L>XFIaQ
below .	VRR5Ca2
below and	O<L@FDf
ben	W/RW@RN
benali	_BZA4>Z
benali ⏎	[P^??F9
bene	C[TS4Y.
beneficiario	QM<ISN]
beneficiary	9IIa=D^
beneficiary :	KLIBBKa
benefit	8H/lF-Z
benefit statement	ACKLGLb
benefit was	cFNP8M9
benefit ¤	6:Dn9?O
benefit ⏎	R?DX0Ga
benhaddou	Kb@EDED
bent	YC5@SSZ
bent .	RN=R;K_
bent u	QGE?VEa
benötigen	>C]A@E[
berechnen	kM:3:AP
berechnen .	^S?7=ES
berechnen wir	fDECBJF
berechnet	V?C@IBa
berechnet .	_@CG.Fb
bereit	IE?J]ZH
bereken	aILI@KE
berg	ILJDbDG
bergen	?BaC@M]
bergsig	jI>:68N
bernasconi	_SM@MG7
bernasconi ⏎	RMQEXK=
bernd	C]aIDJ>
beroep	aEJBUK@
bert	ILE?SaH
berth	TKa,U5A
berth c	a<[AKD7
berth licence	OTaI<GI
berth ⏎	N]FCWJ3
berücksichtigt	]JIV?KK
bescheid	a<LeC:9
bescheid .	EKF=WFZ
bescheid vom	KBF]RE=
bescheid über	JEHh=H:
beschikk	CCDS_H@
beschlossen	j>FN4@2
beschlossen .	dGFI?D=
besluit	<a=?aHM
beso	Y2F;S>[
besoin	YH_Q:CB
besoin de	X?^VBG<
besprochen	SGOZ:ID
best	ER@aF=U
best wish	4TEXGF^
beste	7YGLYAZ
beste bewoner	=;A?=a^
beste klant	JUWFRK>
beste lezer	S=H=_D6
beste meneer	?a9R>Aa
beste mevrouw	E[L[D@H
beste ouder	T3V?GC[
beste wensen	:UWJFLQ
besteht	IKaCUG5
besteld	94Ho/<F
bestell	E67cV;B
bestellen	?EB:BkG
bestellen sie	>J:;El;
bestellt	H?Vn-82
bestellt ⏎	>AFd?C;
bestellung	D:;cLBW
besten	]6K@SI3
besten dank	TBTESJ<
bestuur	V9cEDIH
bestätigen	8J23jBQ
bestätigung	DT@EaF>
betaal	~7Y'&;0
betaal je	LGe=J@:
betaal uiterlijk	gJLAALG
betaald	WT+mC12
betaald .	XI9[FCK
betaald met	/9?Xg?6
betaald op	ML>j1@7
betaald ¤	WXHZ1H9
betaaldatum	U4>RX84
betaalde	<SCSM?Z
betaalde termijnen	9KIdVKH
betaalt	YNC"Z?Y
betaalt u	mI7.EDb
betaaltermijn	Z9C-U4<
betaalwijze	1GIHoJL
betaalwijze automatische	4IKKjKN
betal	d;G<X7#
betal :	U59Y]F;
betal uit	eKEMCNI
betal van	>^BFYLB
betal ⏎	hEHG@LG
betala	iCH5:AA
betalen	n%;"]>1
betalen .	P<IDaHM
betalen :	iDC2FJC
betalen binnen	M@P@UGY
betalen door	FDH6bIW
betalen in	dKNH=LM
betalen op	aGM9JJF
betalen tegen	aKI<HGA
betalen uiterlijk	LEB?[@A
betalen voor	<?C8lAA
betalen vóór	e=B:F6:
betalen ¤	aHNDG@D
betalen ⏎	J?EC]ED
beth	_TD:;9V
beto	[?==WFP
betrachten	WEC>aGD
betrachten sie	WEE=aGC
betrag	V;BMeB/
betrag :	LCEUVD@
betrag am	5@SeRH=
betrag auf	RIK[@NL
betrag bis	cGHV4I>
betrag chf	V[?DLKE
betrag eur	YBI?NGN
betrag ist	lE@:<L?
betrag nicht	cMMNCOJ
betrag von	RACEaD=
betrag wird	.?MLpF7
betrag zu	dKJG>MI
betrag ¤	@ED9a[B
betreff	HIP6d=A
betreff :	HIP6d=A
betreft	JEO>Z<P
betreft :	HCQ>[<R
betrieb	FKHU)3a
betriebskostenabrechnung	I=L_SC9
betriebskostenabrechnung ⏎	OADXUD<
betrifft	O4TR_J:
betrifft :	^:VUALA
beträge	LD@OaLA
beträgt	_C?aSC%
beträgt ¤	VP?[NG9
better	O]WJF4M
between	56DX"Qy
between am	9BS<=Am
between and	I"TRF5m
between february	5I:?>Qd
between january	59J>>Ye
between march	G@J[C[D
between november	;PYeBH<
beur	8FWf;HC
beurt	JAMA9>a
bev	I<K9W;_
bevalt het	>^RDECE
bevor	^AS@@IN
bewaar	8ZHOYFT
bewaar dit	=aHQWFA
bewij	9n;:N7:
bewilligung	:bN_8E3
bewohnerparkauswei	BfDHFD:
bewoner	DS67@^Z
bewoner van	G8<GUZ]
bewoner ⏎	AZIF<CV
beyond	L{F039(
beyond the	XfF>CH9
bezahlen	s:F'=X5
bezahlen .	eLMF?MB
bezahlt	HSGZY<:
bezahlt am	ZTI7KG;
bezahlt mit	2FMaYIA
bezahlt ⏎	_[M7<GP
bezirksschornsteinfeger	^GFG9Ja
bezorg	ANRT[B7
bezorgd	]EFW=CN
bezorgd .	aMKNEOK
bezorgen	DQaFFD?
bezwaar	G9LK^DR
bezwaar maken	Y>BJOIZ
beëindigd	aDBCTLH
bianca	ETU>UGL
biblioteca	@1(E<3|
biblioteca civica	N>FQJIa
biblioteca municipal	9JAABEf
bibliotheek	CUEAH8d
bibliothèque	IY=?;Na
bici	XJ<IUKT
bicycle	4KATXCY
bien	NGKN];L
bien .	g7U92ER
bien reçu	2V;UZJH
bien vouloir	oEAF5LB
bien à	ONNMZE>
bientôt	BUV=TUB
bientôt sur	PMSJYH?
bientôt ⏎	C9QJUVW
big	EU;GNVM
bij	OH;:GUk
bij .	aRO@9KL
bij de	af9-OM:
bij een	bREMDNE
bij laattijdige	YHWL<OJ
bij ons	MNH<RTY
bij onze	>ZMJC];
bij te	j<>;+XW
bijdrage	dKG3P:K
bijlage	MVXNCO@
bijna	AV[78>S
bijna op	E]OKHI@
bike	9a;I_HN
bilbao	CTP=_D@
bill	N@JM[GK
bill :	F_;RQ=P
bill date	k<=*EDM
bill for	b;[7VM)
bill from	S@H?_G7
bill is	T7D-SD[
bill no	A=H;nKI
bill number	jILG7LI
bill of	44AY_VV
bill period	ZHN=KMN
bill to	T0O,TNV
bill will	@]E=aE@
bill you	8_X7RCN
bill ¤	^=XO7Ga
bill ⏎	C0Of):o
biller	eJMJAMH
billet	PAAKJ;a
bin	?C;=f7a
bin .	6WBXeJ:
binnen	m@IO?LD
binnen dagen	ZNNJNS:
binnen de	X>SHWLE
binnen drie	K;_RUE<
binnen eine	dHSC?ID
binnen is	eJXE5LF
binnen maanden	T@GLZNI
binnen tagen	ePO9GT7
binnen twee	NVVV?L<
binnen zes	?=ZD^LV
binnen zijn	X1T@4XY
binnen zwei	[EVXCF<
bins	e8H9F8Z
bins will	X@JDTJC
biology	ACOIIMc
birch	VEM@C^5
birchmount	XBH;ZGR
bird	9+PN?mL
birth	FWI@9Gb
birth :	<SKFDG[
birth certificate	_7LHBFa
birthday	QaP23KL
bis	OTXD.XQ
bis .	QMM@6T]
bis :	AkN_1+=
bis beantragen	LSa@A<6
bis bei	a8S=SF5
bis dahin	fOC?VG,
bis einschließlich	SY^S4E9
bis ende	dHNAODA
bis freitag	h1aK<EA
bis im	c6XA=BT
bis längsten	iKDCBLG
bis mit	TVEJ>IQ
bis ohne	^DZH<HK
bis spätesten	MBMaCOG
bis uhr	=HQ3EPb
bis und	LT[LFL8
bis zeit	]>AB8Ka
bis zu	67?@AkG
bis zum	N@WE;aM
bis zur	TJFE@K]
bis ⏎	3hP(KH^
biscuit	@aJ,^JJ
biscuit .	G;JJEX]
biscuit beagle	QbLK>J<
biscuit's	KEKDd@:
bise	XDTT59O
bise ⏎	[=RBAGX
bisher	I.GWA[X
bisogno	RdKE5J5
bisogno di	<k@JCM<
bist	5YVE]H7
bit	BXOUT7J
bit of	A[QZKJ;
bite	q?I@6C;
bits	VXUEGQ5
bitte	WT>.?Hi
bitte an	>bMUCM<
bitte begleichen	jGMH>KB
bitte bis	eGK"<:W
bitte den	;gHI=NI
bitte denken	]A_I>L@
bitte nicht	2:H:wEH
bitte schriftlich	B7aWHMO
bitte sorgen	YDDC>L^
bitte zahlen	W6E'=]V
bitte überweisen	m:>0TD2
bitten	_4>+S?Y
bitten sie	mDH8?J>
bitten um	M8B9RB^
bizum	n+7RD<6
bizum ante	g>B<AB@
bj	EcB:R9<
black	NGKH=8f
blad	THDA8Hb
blanc	GAERV:X
blanca	?=DbPER
blanco	@CZ@QLZ
blanket	ARLVaH8
blatt	5aF>6Ha
blaue	=^ZJBJ:
blazer	TCJV8[A
bleiben	=RGPC8c
bleiben sie	CYQUOD>
bleibt	R"kN<@a
bleibt bis	KCSA<G_
bleibt die	G<ODYIX
bles	H4F1_c6
bles you	I8K8Ya@
bless	7AD=TeP
bleue	Z=D8RDT
blick	>PNM^MF
blijft	Z3_.HQW
blijft betal	gJDMBNI
blijft gewoon	HU7ETZP
blijven	9gD<M<N
bloccato	GZT>KZ6
block	TKI7YTL
blood	;MA717q
blood pressure	TVKI=JU
blood test	F<JHJLa
bloqué	Y:ZJ;KX
blowout	?AF@Cg>
blue	NNJSL;T
blue badge	8N@=]Da
bluff	?VJF?[Q
board	MD4JGVa
board has	PFIIaF7
board of	RSO5+6[
board ¤	PCJDRY8
board ⏎	:B?[6?c
boat	ZVG6UT6
bocciofila	Re9F=FH
bodega	;Q_C?a7
body	^BJ9[V@
body corporate	eCI?XD7
boek	GJ;?VFc
boeken	??@9hX=
boekhandel	>ILS]EG
boer	EMHV8XV
boete	Qa:2a@.
bogotá	RMGMO@T
bogotá d	KOOX>JT
bogotá ⏎	YQD@UD8
boiler	?aL4HAU
boiler service	HjD=UH-
boiler ⏎	[GFI;QR
bois	YA=YIV;
boleta	D9?[^;I
bolletta	S1>VX@F
bolletta di	GFSa=LE
bolletta n	SB?A^FD
bollette	YLC[:MF
bollettino	v(P;;AE
bollettino allegato	s>>H2GF
bollo	aKQ=LDE
bollo ¤	fGJCHHH
bologna	7XPD@G]
bolzano	KY>Wa85
bolzano ⏎	VRAYT99
bon	J@;NLl>
bon de	UR?b%P3
bon pour	GAEJDcA
bon à	EQFP=^C
bon ⏎	F=D,hN9
bond	AYDf7LG
bond matur	8^XWBE7
bonifica	eGLD@JD
bonificación	aSUF9IF
bonifico	e*@b-6V
bonifico a	R>D]9EO
bonifico entro	YIB^-FH
bonifico ⏎	aCKV:H?
bonjour	?bEVG0S
bonjour m	Q^?Y=BQ
bonjour madame	JX7TV>P
bonjour mme	L;GD:Sa
bonjour monsieur	6R_S/C]
bonjour ⏎	4[H<^@V
bonne	J?OS0Mc
bonne année	Q>QP8@^
bono	<g6H?<?
bonu	F2GgIU[
book	EF(9TaX
book .	_I<I98e
book :	cAJBCDI
book a	7ZIC;g9
book before	4;?DAiT
book by	)V@4@x.
book for	XJ?UM'V
book on	ja<N1:8
book the	UT=I9[G
book with	B7UF@Pd
book ⏎	@MAFV2a
booking	=cABW[8
bookkeep	aRH<NID
booster	W-[7;U]
boot	LQ@U2X[
booth	aMQECR:
borg	_[9T9H9
borgo	IDLZE=X
borgo ⏎	ADQ]=IT
born	=:>_3Oi
born may	6@HEU][
born on	A;NIDNh
born ⏎	FMC[7EZ
borough	CQDR]>N
borough council	P?JROKS
borrow	NL62^MM
borrower	Q3C7O?]
borrower :	N:F?^FO
bos	7PNDeF?
bota	=<DVK^O
bote	;SVC>HU
boten	J=aEaKA
both	dM:V&@U
both keys	?fFJLM@
bottl	91bUV[D
bottle	9CCY=ZV
bottom	@g[EQ>-
bouge	UYCD@ES
bought	C~-".5H
boulangerie	4[JGHUV
bouma	OQTZ?G@
bounce	iU>B3@G
bourg	YBXN@MR
bourse	M=Hd9A>
bout	>DR[TFS
bout de	J<QHWIW
bowl	I[E1NGS
bowl club	WX>=M6K
box	7Wd>B[L
box .	Oe=8N:7
box :	SKQ5c@7
box is	:NZ@bD4
box m	GW[?DH?
box office	TFXV>[>
box ⏎	U?b9MTD
boxe	/SD;[RU
boxe ⏎	HD=B^QQ
boxing	a>HG=[<
boy	[>IBY@K
boyd	E;[VE=a
boîte	SS^<.<Q
boîte à	NaVE<JB
bp	;5aDOFb
bpay	d?I<JF?
brake	=RL<WE^
brake pads	ADN>ZHZ
bram	fR9DTA9
bramble	TZ>B8?V
branch .	O>ZFUXF
branch ⏎	Q>?Nb1L
brand	RBYY4EV
brandl	fP7>9GW
brandl ⏎	]WCD@LS
brandt	^PBP.0a
brandt rawcliffe	SVVN4;S
brandt ⏎	V[>XB;B
bras	IAL^?@Y
brauchen	1@cPNPX
brauchen nicht	4NUPaKC
brauchen sie	6=^Q6Fd
brauchen wir	PLYG;KR
braucht	LcELCKG
bravo	IWN^8FM
breach	LG<ZFLa
break	MH]JWO7
break the	E5iLMM=
breakdown	>kKVIC(
breakdown cover	EcIEUF/
breakfast	MKRIO9Y
breda	_D[G>K?
bremen	BBEa;<_
bremsbeläge	KCH?_F?
brenda	WGXX@KA
brendan	aBJANIG
breng	:9Cc:a?
brenta	_BG87Db
brest	L[ER9EU
brest le	ZgDH5L7
brian	UZOLQK7
bridge	R==<T@a
bridge street	];HICTP
bridge ⏎	X?IBYBS
bridget	FXFTO>P
brief	;RR?hCE
brief .	C8PJQL_
brief of	ACeOMOL
briefje	?@aH?G]
briefkasten	JaLU?DB
bright	L=GNKEb
brightwater	B[EL<GX
brightwell	ZXV8ALE
brigid's	5]H>VBX
bring	X;:MNG^
bring a	H@GY@B^
bring glov	>RULESP
bring it	]HHVC8M
bring the	d?PK+SN
bring this	M@B</cX
bring your	^T74IOK
bring ¤	F>LACDc
bringen	LX9:LE^
bringen sie	:X>;NE_
bristol	=RGBO[Z
broadband	ASg5RK?
broadband ⏎	C^U;P9J
broken	H7N]9^L
broker	YUB2KPH
broker ⏎	H[S?WB8
bronwen	;KKZEG^
bronwyn	C[AJL@W
brother	a-<-WGT
brought	O=MJBW]
brought forward	S;DVCBW
brown	ZZP82>P
brown bin	aVR<:?O
bruno	H^D@XBF
brush	WGM>KSG
brut	-QQq/H6
bruto	&W>o-8F
brutto	N11nE60
brutto ¤	GD:_ZG>
bs	G^LA@GW
btw	Z9Z@S32
btw %	e:H>I5>
btw ⏎	K;_>XH=
buche	V4SXMAG
buche cm	R@DX>CL
buchen	GHU#i-L
buchen wir	7NY/d6U
buchhaltung	LTSX>IC
buchung	XOA9BBa
budget	L>BNaEM
buena	a=WS:I6
buena tard	Y?UXBM=
bueno	9KNHT?^
bueno días	HXIC^G:
build	8iILK/P
build society	2aJSV4O
builder	HE@E=@l
building	=WSVUG5
built	F@KMHIc
buiten	FGG@UVa
bukit	7QHF^Ha
bulb	^@HB<[@
bulle	aG9PO@8
bulletin	OG8aH=P
bulletin de	4ASoIG5
bundle	7DTE]A]
buon	F3ELaZJ
buon anno	F5FMXaP
buona lettura	>OOFDJa
buongiorno	YHM:QCK
buongiorno sig	P9XD[I@
buono	.mN23a<
bureau	EF:MX0c
bureau de	A<A=RDc
buren	T65]>Da
burgerzaken	WaFHDI>
burgerzaken ⏎	GbHLGLE
burgo	=MSJWIU
burial	kU:.K</
burn	JL=<SaM
burofax	O=^KCMW
burofax con	[>^LGOC
bursar	aDaOCA9
bursar's	GNFV]F4
bursar's office	GNFV]F4
bursary	.PNuT?0
bursary of	8ZHfDJ=
burst	L=BV<Ed
bus	XTM#EAX
bus .	>UU>PBR
bus ⏎	PXRF>@G
buse	B187:4u
busines	XHYa6S?
busines day	LCW_>K=
busines days	j5^IEM;
busines on	Z9FX@IK
busse	U]HH?GO
busta	W6:[N=M
busy	TgBA;D:
busy bees	aWDGCIE
but	nU:@(;Y
but i	eTEE:HV
but not	]UEI=KO
but only	JYEL>?U
but the	jQG63>J
but you	SYB=ECT
but your	KaJAYI<
button	hDC>8>T
buy	=W4L/s0
buy now	X=CCBa=
buy the	UWSLER:
buyer	-6BGSca
buying	>gO>>W7
bußgeldstelle	C@G@aHZ
bußgeldstelle ⏎	C@G@aHZ
bv	QZHUKX1
bv ⏎	Xd?QCG>
by	]>OZ>QQ
by .	o5?^,6N
by :	^[Y:H35
by a	8EdUMNN
by am	8<F;Oaa
by and	N6RVUQC
by apr	O@ME=Ie
by april	ja9L"CG
by august	D*_dL<J
by bank	N@E^JU6
by card	</?@m1[
by check	VLMCTL>
by cheque	Ra;X,CP
by close	aQDT;A5
by dec	i'@e,&I
by december	E88j-Ra
by direct	"aP<x?F
by email	L<Y]WL<
by feb	]IDQBY.
by february	f"RH"am
by fri	a9S=::U
by friday	a4IB;GY
by giving	L]MIHJ8
by half	W>@BGA[
by hand	aaCIBG<
by itself	JHN5]4[
by jan	i5QQFN0
by january	j"YLCUI
by july	<a:a4>J
by june	NKUa*6U
by law	;U=;>Ce
by mail	QfEHFJ:
by mar	MOWF9IX
by march	RK_E"Qa
by may	ag@H"G:
by midnight	^>NCDc:
by monday	jSSAEA3
by month	[>VCQLE
by noon	=M?:>aX
by notice	J?_OOMG
by nov	C>CX;ZU
by november	MdS>/4N
by october	RAFT:?Y
by or	qNG;.@@
by paying	o<ED>D>
by phone	aBSL6:U
by please	jILJ>F<
by pm	RMQ8X=Q
by post	PHX87OV
by sat	jEHFG>>
by september	@YLXHAL
by st	A;DB^Ba
by sunday	^BM@BNO
by th	aDOR0SF
by that	XVV:4CQ
by the	^9OEF>a
by then	llM'"80
by thursday	b8]D=GH
by to	bBaC5?9
by transfer	>EHZ<Xa
by tuesday	I>]UGIM
by upi	DAHEcH>
by visa	;@LAiF<
by wednesday	b>TDHAL
by you	m^C"B5F
by your	:<EQr>>
by ¤	QKTf9B/
by ⏎	Y:JZVJ6
básico	BTHT@Ia
bénéficiaire	FGCa7Y:
bénéficiaire :	O8Hc:A<
büro	daP>5A;
c	D[BDQ:a
c .	P_LDB?P
c :	;6DSdIL
c a	H=YM>[Y
c c	=C@?jFM
c goes	RII<DIV
c o	O=TEZJK
c reihe	PM9DZLP
c ¤	XFD[LE@
c ⏎	AaNU.4]
c'est	ZRG.XFN
c'est le	[[>CPHB
c'è	BF[YJ=R
ca	/S1^YNS
ca .	<H@C?[a
cabane	HBQG@aI
cabin	Y?M?=UU
cabinet	]KLAD@U
cable	BTE5[?[
cactu	aCNa6F6
cad	aRUK<F?
cada	?CE^MLa
cada año	HE=NJNf
cada mes	<TQSYD8
cadeau	5oE,PU(
caduca	8w,H.V1
caduca :	<hED@GA
caduca el	Dr366Z%
caducidad	8kPB;E:
caffè	R/I?[RW
café	5OWX8[M
caisse	>OG[RRK
caisse d'allocation	PADY5CY
caisse de	9DHg8FJ
caisse des	]URM6F7
caja	3RGaJGa
caja de	=TO^BTA
caja del	3ZFDB=g
cake	EFVKK=_
cake .	b=E=WP5
cake ⏎	IRF[C7Z
caldaia	CaR<MMJ
calder	7SEDFZc
caldera	4DbV[D9
calendar	LITJ@3e
calendar month	aSU@DK8
calendar year	YJPS@JM
calendario	P2RSXGK
calendrier	@GB^TTC
call	LX=71_a
call .	=IBdL=R
call for	bL=?O?H
call in	c?V>AW=
call me	:fC?@]7
call off	5gCO2=:
call on	Z>M15>e
call or	IVbHID7
call out	u@F>C6.
call the	C@Y7c@M
call to	OIHPW@R
call us	OW66"1o
calle	9HASEMn
calle olmo	9W?[GCc
calloway	UcD67@S
calloway county	AcF?EHU
callum	OIL%Z5g
callum ⏎	VQF1W=Z
calma	>[]HCM>
calor	;WPCU?X
cambia	IM?ZNWP
cambia .	8=TMV[P
cambiare	aMDMFNM
cambiato	=7gYVM;
cambio	J>M/g:O
cambio de	VJK9ZAC
came	GV=he""
came back	_7?^7;6
came in	IFB)r<4
came to	^IIJN>J
came up	:UKeDCA
camera	Z.<0B[^
cami	Q7H[a:<
camp	UKL.TFR
camp ⏎	_?IFSPE
campo	m>LDCD5
can apply	WbGHFJ;
can ask	YRGMYH5
can be	<a7TDYB
can change	=37EREk
can come	I;=ZFC]
can do	Ec<C<]D
can get	6JI8XBa
can give	N<ZA@RZ
can go	CV1bUXE
can have	J?7aBPa
can hold	_7E@E]=
can i	a=ZECB@
can keep	^F<;dA3
can leave	A?qHVA*
can only	PV>?<PP
can pay	Z;G;88c
can see	;aLDLFO
can still	@QdA0WI
can stop	NA]=aW,
can take	@AUa.=b
can you	YOA>(OZ
can't	U}3A"?K
can't be	GuFO'29
can't carry	U_DFDE<
can't come	X=D>7Ch
can't do	Y]BB?FN
can't make	L9;[C;]
can't manage	]RFD@GM
can't pay	NL[P?JT
can't renew	:Y;GGGZ
can't take	40dCGaW
canada	EW@Y1YJ
canal	Na,9[U@
canal road	Ee6BaE4
cancel	I2p4:6Z
cancel .	V8[?K<V
cancel before	IReD587
cancel by	,&x?.7M
cancel it	>B[L?JP
cancel the	nQ:D=E;
cancel with	G76OIMm
cancel your	T&R?SFX
cancel ⏎	EC_NZN7
cancela	H-r=8?7
cancelación	YZ:5.9X
cancelada	I@<EfMB
cancelado	JK9aaA/
cancelar	aM@<9GX
cancelaremo	t?296A6
cancele	E?UIKCV
cancele ante	FAjIMC7
cancell	N:=Qt.<
cancell .	i&'2c;L
cancell and	c9JAZK=
cancell by	CCa<_D8
cancell on	K;E]ZFF
cancell your	K/P?gG7
cancell ⏎	*ILalH>
cancellation	X5_BS'N
cancellation for	bRCF:NB
cancellation until	;>9=G1l
cancellation ⏎	PJDEaJ9
candidate	aKDCE<Q
cane	QWaC8G=
canna	dFF?AIB
cannot	Yk5I"VB
cannot be	9bAE@PU
canone	OdP<M9?
canone annuo	<@dMVMI
canone di	JL;6[EU
canone trimestrale	XSXL?OH
canone ¤	PaA@>D?
canteen	X=F5Z?Z
cantidad	F=;4pGE
cantidad de	7FH;lI9
cantiere	=[;F@Ga
cantine	[7?.UAW
cantonale	a@NDVM@
cap	aR=OE?S
caparra	b5WO063
cape	OAMOV]<
capital	@JKIR8b
capitale	@>R>VI[
captain	SETCa:I
capucine	PCaNHMI
car	VFH9]QG
car .	>;RZ]L>
car insurance	l*CC8Oa
car park	SDL;]M>
cara	NKEU^=H
caravan	:mP@/C>
card :	aaE9G>1
card and	INQQ%La
card as	J29EOIl
card at	G[MFYA;
card by	Z#Ml"]F
card detail	5]K98g6
card ending	QXP>^+8
card expir	ELZM@GW
card for	RaL<X90
card has	>aGGWK:
card holder	XVJEDW<
card in	7W<CSQR
card is	UH;YI8P
card no	ZcDR5>:
card number	WUBA5_C
card on	ODhTH.E
card or	[W>AFU@
card payment	;9EApD>
card statement	XLM=TK<
card that	MYXGXG<
card to	eAKG=JN
card was	W[>_;@=
card will	XCV3V7Y
card you	4?IvR;>
card ¤	CTJOQ-]
card ⏎	LqI"4AO
care home	BILS>Ia
care of	l6E(QC*
care plan	;WOB_?D
care ⏎	:WTEPIW
carer	Ya=a2:1
caretaker	a;GO;HT
carga	O@X>XGT
carga y	Q@IHULX
cargará	MAU=]F5
cargará en	M5W<^E6
cargo	K?W;V:X
cargo .	YY7IXL@
cargo :	6UIEaNX
cargo a	1IaCKCW
cargo del	STW?KJ@
cari	Q8CCNEa
cari genitori	WDQJWL@
carico	T7H-a?F
carico .	jBH:EL?
carico del	@CPEbEF
cariño	aQNAEI@
carlo	a>V>3IQ
carmen	<l:JMCB
carnaval	FMLA9>e
carnet	?aA=6C[
carnevale	J0X?H@d
carné	GfW?:C2
carné de	:kDAAH9
caro	9CaRK<U
carol	3/QU&7w
carpet	I1OJUg?
carpintería	[GI>NED
carri	CGX5O3d
carri forward	3CB?VHe
carri on	Q>YEQ7X
carri over	<EB@EHj
carriage	N[IZCE<
carrier	@WH[VJL
carrowbeg	9NA=IYa
carry	FaR/ILL
carry on	OkO<8A:
carry over	GVaLIK:
cars	M<DF?Qh
cart	S6F6K9c
carta	-OZcc.6
carta .	F[D>=Ga
carta certificada	Q;[MCOS
carta che	H3gFXJD
carta d'identità	KX8@]FF
carta il	;@fFYKB
carta ⏎	>>U]EFQ
carte	2x?M=F=
carte .	OUZC@GQ
carte bancaire	4[HVZC;
carte d'identité	LUEZDE8
carte de	JW+4NOV
carte le	1Ab7jD:
carte ou	iGAJ?LJ
carte ⏎	?Z?[J=V
cartolina	OYW=LI@
carton	55:a8Kg
carver	eZOK<MC
cary	=HXZ@C_
casa	?M>XaHN
casa .	HKVT=DS
casa de	YaCE?KB
casa ⏎	ICRT_D9
cascade	Y<M>PK^
case	.FNOMc]
case is	R<T@Ia9
case no	=AMJFMh
case ⏎	=SCOVWN
casella	TaCH9W<
casella pec	D_DJ>Y@
cash	N79ApNA
cash .	aU=JPK<
cash card	cEIG4]A
cash in	YOB3^8-
cash or	f4B2(aK
cash to	TDGXIV=
cash ¤	1EK:kBV
cash ⏎	;FMBdJN
caso contrario	eVGFAK>
cassa	PH7EDQ]
cassa del	O<?=5=d
cassa malati	VDCXRK<
cassetta	YTb:>A4
casta	;WX[?EE
castellano	7^B[3CZ
castellano ⏎	9JF_6Ha
castle	HU=0-5k
castle street	P>KF?Jf
casualty	HdCLSN6
casualty company	@eFMTO;
cat	_PN<8CW
cat .	aWC?:CU
catalogue	^QB>SV=
cataract	W?IGEI]
category	IjIBDG1
caus	:=D^aKC
causa	V5HU;BR
causale	B>H=cFW
cave	J:?a7VH
cavour	MKHF=XW
cb	8>R:n<@
cb ⏎	E5VDgF?
ccori	ATaE>KS
cd	IZ@ITHN
ce	JZBRMZ;
ce contrat	N^JJCM@
ce courrier	Q=GOQUX
ce document	R;OU@I_
ce délai	MOS:+W[
ce jour	OMB<]<H
ce lo	GZU8+WB
ce message	X@U[<LC
ce montant	PCESYI8
ce que	L@AYVWF
ce qui	;cLV?E=
ce ⏎	fYP@0FF
ceas	Jk8V:F/
cease	CsD<9A.
cease to	7pG?DB3
ceci	BKaSPH<
cedar	[FJ[+CN
cedolino	/<Dd=CR
ceip	Y8@:9?b
cela	5Z@<XZS
cell	>NYJXLN
cellar	R2Y=6Z]
cello	PYbF)6K
celui	aKWFGF8
cementerio	aNUBCJ<
cent	:e[ELA8
cent .	8Vb?Y61
center	Z@EZBGP
centinela	EPXLWM?
central	MOPCN9Y
centrale	>jI8-CQ
centre	RWJ:GKX
centre .	7dK@DER
centre de	aJKD9HW
centre hospitalier	S?FG]LJ
centre ⏎	OeTHOK4
centro	3Y:LI2a
centro de	:U<@7Ff
centro ⏎	FYOYBJ@
ceresio	X?cI=KE
cerrada	F==FYAa
cerrado	EJKFGCa
cerro	>Q]HCNR
cert	S^C=;?N
certain	B?dMJNG
certifi	_WE<7<N
certifi copy	L;NNNNa
certifi that	>gGKCDF
certificada	P9ZLCNX
certificado	-XaXM>L
certificado de	0]LZQ=G
certificat	Io85*LD
certificat de	@VDI=D]
certificat médical	Qf@GJM<
certificate	-^B9AEh
certificate .	G6GDVGi
certificate is	?]BH@BT
certificate no	?aJJ<JS
certificate number	J7HHfFX
certificate of	.WD0-Gl
certificate ⏎	6Q9<ZEa
certification	d:IC=MT
certificato	Nk;DIA0
certificato di	<k?FCF9
certificato medico	aS;KUK@
certify	:AI@=Bp
certify that	</IC?Ez
cessa	Fo9LBL;
cesse	?[@@VD4
cesse de	Ba8@VD4
cesserà	Rb<=5H@
cesserà il	[WAB<IC
cet	VAbOENJ
cette	aWPQE=)
cette date	J]a?FB:
cette somme	a>>QO?F
ceux	V9hCBI6
ceux qui	S:iCCI7
cfa	[HILWL:
ch	cR>V:GD
chacun	NRU>ZC?
chair	kF<366^
chairman	dGB;N=@
chambre	HP>Y^B9
champ	Q@VHEC^
chance	TIa?DY/
chang	C(ODTCs
chang .	TOBP"_O
chang :	HMaIFID
chang on	b:PGCDU
chang our	:,b@<:g
chang to	G2U789o
chang we	<DZF_KS
chang ⏎	6OL=V@]
change	+<;If)s
change .	Y>JMS=P
change the	9W99R>d
change your	HPQPK=W
change ⏎	UOF7a?D
changement	M?PJKG]
changé	PU@_LD<
channel	fF;;R6O
chantier	ZQ=CICY
chapel	I<D6SAf
chaque	P;P;W[O
chaque année	N?JLEWY
chaque mois	CCJ=aZE
chara	PgEV<C.
chara ⏎	RbFY>D2
charg	Q?[>c2I
charg .	Y:R@^AM
charg :	I>J9ZIX
charg at	>V]><C]
charg courant	dMLJ:KE
charg for	?YL<_EM
charg on	WA]9VEN
charg rs	TCH]:GA
charg to	7>P(v99
charg ¤	JRTNE7_
charg ⏎	R2=?[GX
charge	l6T1MDT
charge .	G3^L9Pg
charge :	a0X;JFU
charge for	Q3Z?LDa
charge is	V6E7ZER
charge notice	d<DEKCK
charge of	lPC6=a4
charge up	8?>IVUa
charge you	?d8KZK5
charge your	@@W>jF9
charge ¤	p7P7HJ@
charge ⏎	a7AX?9N
charity	1RLFP<d
chassi	IdOMHN>
chassi no	JaONIOB
chat	XNP6I[@
chaud	L<bHWH;
chaudière	T4H:W=]
chauffage	U6PSV=A
chauffe	]=[FDJD
che	9WXJh@:
che ci	M=YUVJB
che ha	_CZD8JC
che il	=JY>fC9
che la	:WPPLJV
che le	9cPT8KQ
che non	W<aH>M<
che termina	@YWSBK?
che è	WX=G<KU
check	O28mO/V
check .	ZUF7WO;
check account	;INcJNG
check at	cEL;FJR
check by	p@I>8D6
check for	C:GnB@/
check in	V2B,aCQ
check on	XFCaT>/
check or	uJJ>6<3
check out	S1IO]?N
check payable	jOOE=OE
check that	?DVaXMM
check to	oZ=65B3
check up	G4?78ae
check will	1CLq9K5
check your	RRUZ5BG
check ¤	CINZaL<
check ⏎	0FAN[=e
cheer	D9[O_OI
cheer ⏎	aF]?;FD
cheese	G<A8LeN
chemical	^[[FBB3
chemin	QWMIVK9
chemin des	LaLJPM>
chemistry	Z=JMQGT
chequ	jF9JP9<
chequ to	cEFY<C2
cheque	^9*yD:"
cheque .	YX?;8@Q
cheque by	aCKT;CD
cheque for	<9FnC=9
cheque or	iFMA;JE
cheque ⏎	S;F;]K/
cher	[LE2_FI
cher monsieur	[NJ>aP1
cher parent	VF;9dE8
chez	@RHV*aT
chez nous	ZXLD7F9
chf	l7HOW3-
chf .	DTVZ/EL
chf ⏎	u,3H[9'
chi	cRNBD[5
chi non	_IL7XAE
chi vuole	=GgJ>J:
chiami	FPIUUW:
chiavi	IcK<UA6
chicken	:P=A?@g
chiede	Z9TT3IU
chiedere	XZ=Y5G9
chiediamo	kEK<1F<
chiediamo di	jFH<4F=
chien	WORD2UR
chiesto	1:FWkGC
child	^%UN5+a
child .	Y=FCWER
child :	I>KJDHe
child benefit	TDIV4IV
child's	JJF_S=K
childcare	CbFGaD:
childcare account	FdHDSI@
children	DM9@6Bi
chimney	Sg?40^1
chip	aQR@7OG
chipkarte	UaCMFND
chiude	?aaI?GG
chiudo	i78=U<7
chiusa	LG5>LOc
chiusi	:;ODD[Z
chiuso	>1BKYT_
chiuso il	;;=MY[S
chiusura	KGDQ8<d
chocolate	9>AC@Fi
choir	S?@9M:[
choir ⏎	JEBCGAa
choisi	YBH;SE>
choisi le	YBH;SE>
choos	ReJ;EDB
choose	"uMB/J:
choose a	4YZB<RB
chose	X0ORK;V
chose to	W?NH;Da
chosen	+-2;d@r
christma	U7WWCNN
christma .	Z[ROH=9
chur	;QOFQKZ
chur ⏎	;QOFQKZ
church	bE=5T3M
chèqu	^BWQ<JC
chèque	o:9?MS%
chèque .	aLTD?MH
chèque de	6=EYKdA
chèque ou	~C>4,F>
chèque à	vCD</E:
chère	6eHKT>R
chère cliente	=PRKbLC
chère madame	K_I?PBQ
ci dessou	bPQG:WC
ci ha	I=XSVK@
ci joint	Kc>PIEK
ci scusiamo	:MMWRKY
ciao	MGLR_I9
cie	FBF=Qe;
cierra	dLQF1DR
cierra el	aDVJ<ID
cierra por	WJRI=HX
cierre	A9R?^KT
cimitero	WSYG9K?
cinco	DYQaF>4
cinco días	I7[c9F9
cinema	?aEE>[A
cinq	?DQZXBN
cioè	Q=^IXK@
circa	P]=a@K@
circolo	KXMGYG;
circular	aAF:9@[
ciro	I>VEVKY
cita	<MB6LBi
citation	OQJHZH@
citizen	CDEEIHc
citizen ⏎	DFEFKIa
citizenship	CJME@Ka
città	EHV[PK=
città di	EHV[PK=
city	UE=AZFO
city council	iTNE9IF
city of	E=ANeLP
civica	N>FQJIa
civil	<ODUVAY
civile	KOC=0Tb
ck	A^MBa?;
ck ⏎	A^MBa?;
cl	WXQV8DH
clae	RNT?YB:
clae ⏎	P;QB[FC
claey	SaTH=@<
claim	,B?~5XC
claim .	M]V_/7F
claim :	@;VaAIZ
claim and	<FMPfL?
claim for	2<ao2?V
claim no	RCNV<JU
claim number	?=NP@[_
claim was	F>Jb;EP
claim ¤	A>X_ADW
claim ⏎	[IIZ.35
claimant	D8IgA<P
claimant :	DDNa=JU
claire	MYJ@@YJ
clas	G_2I4:b
clas :	?R?IW>Z
clas c	GIA3=Ae
clase	L]7P?SI
clase de	VB;IJXW
class	MXACN?Q
class begin	I@KSaR6
classe	IC:=T;f
classe de	N@IC;Hb
classic	AKX=aG?
clause	RHbQ9G6
clave	IKYA@F]
clean	K1FW[@V
clean ¤	?BM^[I@
cleaner	[<E6_>8
clear	eJ>1aK2
clear .	[VF@UB9
clear by	l=JO2?=
clear fund	m8E=PD:
clear the	=[M.^9[
clear ⏎	YDIJWI?
clearance	@^VNaW1
clearview	L6K@VZG
clerk by	_@JEDJS
clerk of	?EJYaGB
click	PGB?8d:
client	UGZ9FEZ
client .	@XZGXLC
client :	UUO4Z;<
client account	jIM;IJA
client will	Y?OMWMB
clienta	U8dI?NS
clienta :	N@aMFNV
cliente	QJaPWA.
cliente .	_bAG>HF
cliente :	L+bk<C-
cliente ¤	6<GSfGC
clienti ⏎	LCcNFOI
climb	Hf;6Z89
clinic	CLD+X4d
clinic ⏎	O]O3W>C
clinique	OKI6]>K
clinique sainte	PHK?]E@
clinique vétérinaire	KWQCWG9
clio	GCCEKJd
cliënt	WSE>IGS
clock	aSPW/L1
clos	4EHD[Of
clos .	8IJGx5:
clos balance	GME2N?_
clos date	a@KG<M[
clos december	ICFaKGQ
clos february	j=J>49N
clos for	9Ib5NWX
clos on	B]WaDH=
clos the	ZTGB@BQ
clos ⏎	DCJ3dOQ
close	daZL(;7
close of	bQTR6?5
close on	>gTT:O6
close the	S@CCDC]
close your	9aXA=AK
closure	4^I?KaL
cloth	W7=0KTX
cloud	GDZ=G]S
club	_aU/DC7
club .	?VXW?CK
club de	HZT9ZB:
club social	_CQM>LJ
club ⏎	d^9)DE<
clubhouse	WQPT=FK
cláusula	7^UA=FR
clé	_MMLN>8
clés	JbEB;CV
clínica	hI?7C:I
clínica dental	a:D?KCA
cm	H90d&Ed
cm ⏎	SA6U:8_
cn	8TMaXI>
cn ⏎	:UMQaJ?
co	GV=[SCF
co .	TH?UZT8
co op	M4CaJGN
co operative	ILBU[@I
co ⏎	WaG??DN
coach	Q:1NNT[
coal	T8F8F?b
coast	:GFTTQY
coat	QVNL:a9
cobertura	TjCE?B0
cobertura de	X9SQQL@
cobertura queda	a?RNHOK
cobra	WCaT7@G
cobrado	0TD@m@8
cobranza	aCDBWJ9
cobrar	3E>bPb.
cobraremo	FMP;T5W
cobrará	68KeMCS
cobro	QZ@[D7K
cobro en	6eYX5H;
cobro ⏎	ZI=YEKE
coche	^RD<0XP
cochera	KVaH@K:
cod	M=ROMWP
code	SG:L&oN
code :	CM?J4cP
code account	eMMB<HW
code at	NDM@HEb
code de	?9]HXGW
code l	@GMaIKL
code on	MQJE@UT
codice	PYLFKZ9
coffee	9DL=DSh
cognome	@aIQAKK
coin	P=N?YWJ
col	eaB>B?D
col .	cIEJEOF
colaboradora	k?C@EG>
colaboradora .	bBJJIJE
cold	YEB9=aR
cole	86]_QVE
colegio	f@8-H;]
colegio san	ZHI<UI;
colette	@_ATKDU
coli	R->^&UO
colin	BJOK[4X
colle	W3FW65a
colle ⏎	VBD]>AQ
collect	D4JMr?M
collect :	;<LSXMa
collect by	BGS[UG=
collect from	MPDYa@<
collect it	=AAW[BZ
collect on	N?P9dFG
collect the	IXB@aV=
collect this	2DTAfH_
collect your	-cKKDBX
collect ¤	[BHIa6(
collecte	;9B8G=m
collection	cT7JGF?
collection .	Ca>>R]9
collection agency	hJOHFN?
collection ⏎	]NC=6@Y
collector	o?KL9B8
collector ⏎	fJMBAKA
college	LQ7g=BK
college ⏎	GG;fF/N
colli	B9?dGCL
collège	O9P9PA^
colonia	MR?BVGU
colour	<TRATWL
com	9SC<I[Y
com .	H4HFE]V
combi	>gEFZH7
combustibl	aGF6S>A
come	QJGFb;Q
come .	:LOeD<T
come and	>WD-XNU
come back	DWESZU9
come by	[7CX.;a
come da	EXXAUI?
come down	X@PC=@]
come first	=4]G]WP
come from	XAI:aHL
come home	J>LXY=K
come in	aEJaJ0@
come off	[Sa/^."
come on	<;-RZ/k
come out	H8;@mCD
come prima	B>SKGWZ
come sempre	IQa;WA4
come through	C9F[aCQ
come to	bXJ7:PG
come with	GLVU6XS
comedor	JJ7O+8e
comfort	aIFH7ZO
comincia	BO]LFM<
coming	UE_@=JV
coming .	NaNJGKG
coming back	>]Cb<EP
coming to	CO:C^>[
coming up	aL^C;?G
comisión	:PD?NWd
comité	N=YR8FV
comité de	OD@UDIX
commande	C/SjCR7
commande du	E9Hj5:B
comme	H@SD_FO
comme convenu	S<US]<=
comme vous	9[59RSZ
commenc	9nKFSX+
commenc on	AfTN;L9
commence	[;BD>EZ
commencement	BlBEPE)
comment	72PCA=p
commercial	BbLHEHH
commission	;G5o1FW
commitment	JTJYBV;
committee	H/GN:3u
committee ⏎	Q;FY;<Z
common	B]W:a@>
commun	hC>I?KL
communale	iGC>6EM
commune	[PC9@9Y
commune de	YO79E8a
communication	lX@I>G2
communication :	aLNJENI
community	YI7ZC)Q
community college	^6EU5:S
como muy	aHYM4TC
como no	eX>?;F=
como siempre	7FTFWKZ
como tarde	O9aV;C?
comodato	K>aa=G@
compact	<cVDGF8
compagnia	?WVYQJ?
company ⏎	Q[S4O?K
compare	[>PGCZM
compañía de	MHO9QK[
compensation	::Rj1>U
competenze	AEJbFH?
competition	19K]<>f
complaint	OCZ]RI@
complet	0kJ<^HE
complete	-NLB^Sa
complete .	;7@@aJ[
completion	?SMZ+ZP
completion .	JJOL;_B
completo	Z;L<MCZ
completo ¤	YGM>PEF
compliance	S=J^GC=
composition	b=GEIEP
compra	OZ6Z)]1
compra :	CdDG@H?
comprende	@SV[FMA
comprensivo	VO@>7Ba
compresa	bABUADK
compreso	MTI<R>T
compri	UP=;4ZV
compri .	XML>9<Y
comprise	aL6;S>K
comprobante	JS=SUGD
compromiso	TX5THZ>
compt	WM7Y5:R
compte	8,E[i3]
compte .	DJM[YC7
compte :	NDRG[H@
compte de	]=@7[D1
compte le	=3KhWA)
compte n	HGLD?M_
compte présente	[LGF=LX
compte se	?EF?cLG
compter de	hGLH?LG
compteur	[>C;JJ^
comptez	=YJYKFM
comptoir	mQQB3?9
compton	bFF?;KW
computer	BVB5dS@
computer generat	<YNHbH8
comunale	KG<6R?d
comune	MY/EVOO
comune di	QX3GY8K
comunica	?AfCVGN
comunicación	a[NC=L4
comunicamo	FSEc8HK
comunicamo que	JNJd9HD
comunicar	G:bLENR
comunicarlo	<@lMGND
comunidad	WDH/K<a
comunidad .	dHNJBNA
comunidad de	_KJ8M@P
comunque	[EaI<H=
común	S[FJTL<
con addebito	BEKIaNF
con bonifico	W=CSQHD
con calma	>[]HCM>
con cargo	56gHcH=
con dos	T=aMDNG
con días	NHbD8GG
con efecto	>BKZHWW
con el	XaNBU7+
con este	aTIFKL?
con fecha	a>MY<N=
con i	P[M;3EU
con il	cVJF0>Q
con la	FEbPXB@
con le	PBbMFNF
con lettera	J@dPMPL
con lo	[ZEH;L=
con los	IRXF<FU
con nosotro	HIPT[E9
con preavviso	OBkM@N>
con raccomandata	D;iNELD
con reducción	kEJF>KD
con scadenza	?<JU]MZ
con su	E.K_1Aa
con tarjeta	L7:NiC0
con todo	SSRKQN@
con un	LHON9N[
con una	Q.aAJHX
con valuta	7:@^UHY
concedida	=b=^=EH
concepto	a861FGc
concepto :	QDAAaL?
concern	95WVWLa
concern ⏎	C;NIHNi
concerne	_5VBLGK
concerne :	R:SGWJQ
concert	O@RFL/a
concession	RcMBHB6
concessione	<eBBRH:
conclud	7qJBFF0
conclude	<cOC=FC
conclude il	=dJD?FE
concluye	;M]KVN<
concluye el	=S^KGN=
condicion	7MZADP^
condicion particular	?aVLFJJ
condition	<Hg99Ja
condition .	>CaMJWO
condition :	BbUMIMB
condition de	YBaO=OL
condizioni	SAhBADN
condomini	9@NGcKL
condominiali	MDLDaL@
condominio	a/G.[9K
condominio le	aANF;HO
condominio via	J7I5_?U
condominium	eBH5TDG
conducir	AeDECG;
conductor	GY@AaU@
conduire	EaBGLY=
conduit	[HDCPO<
conduttore	DfCJBM<
conferma	4;D_XVI
confermiamo	8[QBTAN
confidential	=gMC4_:
confidential ⏎	NePJ9G;
confirm	+A=UiMR
confirm that	1JLNf=H
confirm your	3NGUQaI
confirm ⏎	9RFab=5
confirmamo que	E=ZEVMY
confirmation	6D5@a8e
confirmation of	:QGE[JN
confirmation ⏎	?5AJ_>_
conforme	ISGW>D[
conformément	R<fMFNB
conformément à	P@dMFNC
confort	CBaKUMH
congratulation	3(:jTEY
congratulation !	1:FaRRU
conguaglio	QGFc1H@
congé	:KdaCA@
congé donné	>QeHGJ<
connection	_Q?8^6?
conocimiento	?PRLZMI
consegna	>BAfGa;
consegnato	S:?O_B;
conseil	G@:CSEb
consent	KZ<I<?a
conservancy	SLMBXJ>
conservancy charg	SLMBXJ>
conservare	=ZCHOI]
conservatory	UBAAM]<
conserver	>P]RZAK
conservez	:OHKaHO
consider	Ua>GNI;
consideración	SUKY=M=
consideración :	SUKY=M=
consideration	88KF@=q
consommation	c9WQBH<
consorcio	[YD>MD<
consorzio	eGLD@JD
consorzio di	eGLD@JD
consta	mGIA:MB
constabulary	PUHE@IV
constancia	E_C;a@;
constaté	RDEHaC=
constaté le	RDEHaC=
consular	RKAJS8T
consular section	W3E4W:]
consult	OaKW<J>
consulta	>9XFVKX
consultant	?YLVCKP
consultation	Q8?ZMAP
consultation ¤	JIMC_I@
consultation ⏎	=HNZLKW
consumer	gCUFFD9
consumi	E4EQaDX
consumo	b6Y=MG9
consumption	cALSHJ<
contact	;IDF[aR
contact lens	=dDHD?N
contado	JXKa?IC
contador	@FEZMG_
container	]S@<2?^
contamo	DTWYHJ=
contant	JP;2bU*
contanti	M2H;j>0
contatore	a465;;k
contatori	=?OIFJc
conteggio	cGIV4J;
content	MPiRG?%
content cover	K<[]TK9
content ¤	E_?ERIH
contest	LAKH@H^
contestation	?DDEfGA
contester	^B?ZPK8
conti	X@C9:^:
conti ⏎	aJIDKB@
continu	HDb>ZEJ
continu for	L;dLEK>
continua	=LbXBGC
continuare	;hFJHH@
continue	6So:OQ"
continue .	A=bIVG=
continuer	Aa@?IJa
continuou	OP]E?EJ
conto	D"GXg1T
conto .	BDbZ;J?
conto al	<EF;RJ]
conto del	pFD>2DC
conto di	?IJ?cJS
conto entro	<IGg6JB
conto il	5MRFhI;
conto ⏎	:FZNWJV
contract	KW[I>9P
contract .	W^PD9V5
contract :	T8^T@L?
contract eindigt	EKjMHM:
contract ends	;BiIACM
contract is	=dQAFDK
contract loopt	<bPCGK>
contract no	FW[KEJ=
contract price	g_<D9==
contract runs	B0ZL^I]
contract with	;YLO9GZ
contract ⏎	KOZV:C?
contractor	c?QR<EH
contraente	=Z]F>D<
contraente :	@ZXGAE@
contrario	a?]7@HJ
contrario con	J:gMJOI
contrario se	E<]JKLY
contrassegno	?ZRF=JT
contrat	RRZAO==
contrat .	QXSJ?L>
contrat :	O@aFZC/
contrat arrive	@BWJAMY
contrat d'entretien	CPaMFM@
contrat de	ReJE?G8
contrat est	K>ZJZLB
contrat habitation	AaSB3JQ
contrat n	@HX[FME
contrat qui	JBfOJMA
contrat sera	aCUH=LH
contrato	O^RA*>Z
contrato :	L>VKUMT
contrato de	6lR:*CP
contrato se	L>_FFIS
contrato vence	HGaOLOB
contrato ⏎	MTCZ@JR
contratto	OXY<J?F
contratto di	F^bD5I4
contratto scade	Q<YNSOJ
contratto si	O0lLBMA
contratto termina	IAXK]L?
contratto è	LSQJ@KP
contrattuali	GJaOLOJ
contre	UeJ5M>1
contribuente	U@F_IJ<
contributi	M7<a9<Y
contributi ⏎	0>Hb<AY
contributie	bED2U;>
contributie van	U?><^G>
contributie ¤	NYTH@JJ
contribution	S:GNTFS
contribution ¤	K=C7V;_
contributo	V<ORVC6
contribuyente	aADPJE6
contro	J[GY6BD
control	2YLN_W<
control room	;GGDgJ=
controle	Y:;J3>a
controllo	XIHHA8Y
contrôle	Nc4B7>N
contrôle des	;P?BLC[
contrôle technique	=[FCCBR
convenience	aLNFILF
conveniencia	cZCNAPI
convention	IHTKS]>
convenu	RHOQ[;:
convert	2^W@UDW
conviction	K9MJ]KZ
convient	ABSFEa@
convocazione	S:BD>Hd
cook	IEFHAGa
cool	=NMDHDa
coolabah	a>HD;F_
cooperative	aMM9NM<
cooperative ⏎	aMM9NM<
coopérative	P5IX08X
copertura	>bVCJO4
copi	OO7]@MN
copia	OQC4]Q=
copia di	bIGP7HI
copia per	;OJBfH>
copie	7NH>XDi
copier	<S]J:IF
copper	?]<6W6N
copperfield	BUaTQ?H
copperline	:CXISLa
copre	JVID^F9
copropriété	_@:Q4AW
copropriété les	dBA?;BT
copy	)<C>gIq
copy .	2<J@eF_
copy for	7OI?^J_
copy of	-=WWT=g
copy to	B?MJ>Ke
copy ⏎	<cMHeL5
cordial	8JXXZJF
cordial saludo	>OSZYJ8
cordial ⏎	=BZKSNW
cordiale	?MVIALY
cordiale saluto	?MVIALY
cordialement	B]]G:K>
cordialement ⏎	EXaJ=L?
cork	aFO4U_6
corn	V>XT4XH
corn exchange	Y7G;=aV
corner	CV>M^>F
coro	S>NVLCN
corolla	DRALCLa
corona	hGHD;KC
corp	QIO?^HG
corporate	dNH?WB6
corporation	cIVR=C5
corporation ⏎	aNZGCJ;
corre	]:XFOLC
correct	CNT;;Md
corrente	25]MaHF
correo	CO_K:W>
correo de	]A^FFN=
correo del	=LZJJLP
corresponde	B?CgLI<
corrido	IDH_>NR
corriente	EWE@CA]
corsa	7M::R@a
corso	FQZNZB<
corso :	5_Q@YH9
corso di	I3P6f>N
corso finisce	@O]JGNG
corte	d?;9GFX
corte a	cMNL<MJ
cortesia	eFHO5FG
cortile	R7HG^FO
corve	@fEA=H@
corve garage	@fEA=H@
cosa	DYV>OBO
cose	<X[JGM@
cost	fWF@C6N
cost .	@TA9aQT
cost :	JdBEKE9
cost and	URTKVG=
cost noth	?VEHDAa
cost of	S3Be1PD
cost you	LZS>TT<
cost ¤	aHN,M4U
coste	ATcIIK>
costi	M9LMSIX
costituzione	aNDNJON
costituzione in	aNDNJON
costo	;NS=HX[
costo .	MLHDRFa
costume	n8B:51N
così	W>S@LQU
cotisation	]3GOV@B
cotisation :	RFXF<J[
cotisation de	aIQ9S@<
cotisation ⏎	BCJePGE
cottag	Z=[ZBV:
cottage	aL5NLIG
cottage ⏎	UNBE=KX
couch	=bJHEV8
coucou	VJWV8<<
cough	fOG=7<J
cough up	m<B?>B<
could	o<4)"mF
could be	]WK>FQE
could have	K?=EBeH
could not	.IGM@hW
could start	8@KEBeS
could you	~H8&(0E
couldn't	nL=</@:
council	TaC7P8Z
council of	PbIGAJC
council tax	g?C9N>M
council ⏎	M[@GN<V
council's	]]HBIE<
count	fA?.1If
count .	aOF>HBT
counter	a2OIV.I
counter .	?JDTSD[
country	RQ:<.WY
county	LT5ET<_
county council	OS@I7F[
county court	VAC7JZQ
county of	A9LEYHb
county tax	aMNGHKL
county treasurer	WJITMI>
county ⏎	PNMQ9BZ
coup	IPU_?F=
coup de	<SYaAG>
coupon	R.:35y7
coupure	K=HCJFc
coupure d'eau	=CIGKJc
coupée	F@Q?3Bi
coupée le	UGGB9Ia
cour	KagG>H9
cour .	PXJZ:D3
cour :	ZWTD<L<
cour de	@Tg@QCM
cour jusqu'au	GXNKWK<
courant	U9L7IA[
courier	26J3eaM
courier ⏎	>U@@I]O
couronne	cCE6KH=
courriel	Q>jMCL=
courrier	E?POXMU
cours	WLP7;aN
course	MM54UGa
course .	VKF=<B_
course fee	PEI<OBX
court	J<TUX:Q
court .	aNIX8B?
court :	]>KE@KS
court at	]4D?.6f
court jusqu'au	F;haCD,
court of	J?JFTH_
court on	<9FH?Hl
court ⏎	ET5NOAa
courtesy	>F]>VTO
courthouse	CFMDIJa
couvert	U[ME:U;
couverture	[aBBNC6
cove	P@K?YFR
cover	LfT8U6?
cover .	^BV9W;L
cover :	@uC=CB:
cover by	L3G5dDK
cover ends	4sMO"9L
cover for	]WQCU>"
cover from	CIDKIHa
cover has	@KCFhD5
cover if	b@RE@KB
cover is	_IMEXJ2
cover it	Y=A<ZDR
cover on	=aYZJI@
cover runs	V?OKBG]
cover start	7bOHSI8
cover stop	_Z:L8HA
cover the	X8L;IHa
cover this	:GK<iLF
cover to	B_UKFI<
cover until	;SREdH=
cover will	>ZQFZK>
cover you	ZSL@<CT
cover ⏎	QULYCM@
coverage	;p6IL:;
covid	>:MJFFk
cowork	OZOIVK7
coût	VQEB=<]
coûte	a756XU[
coûte ¤	]9:7XVQ
cp	bMP8HNO
cr	5CIb_FC
cr ⏎	<HKaZHE
cra	Q@:]aK=
crack	Z.GXSAW
crat	=;_B@E[
cream	_:G9Y9E
credit	0]:S^JL
credit .	@NG<LTa
credit balance	1JMUgKK
credit card	d<NGFX9
credit note	@eG:_6+
credit of	.hCER<O
credit on	20ZaNTK
credit to	@*@kZ9A
credit union	RPK(?Pe
credit ¤	M7HS?H]
credit ⏎	6[K@h9?
crediti	QIA?TKV
creditnota	9?FjOC?
credito	<4Du;?F
credito ⏎	:GJ_5J[
creditore	dKJHDKD
creek	VH@ISNN
crema	J>TCUYK
cres	S@H>[HI
crest	Q>WZ@C[
crete	rSNH/L@
crew	K[W5S:J
criminal	U@NNLMa
cros	PaF*B8Z
cross	>K;:oQE
cross with	FGDAiC;
crown	YB=/KUY
crown court	?>HFHCh
cruis	OGK@<aN
cruise	X?T>6eB
crèche	S8;<^8R
crèche les	O;>6_=P
crédit	2L7[NRX
crédit ⏎	?DKBSL]
crédito	?9NZZGQ
cs	@RLA;bN
ct	B]J7YOG
ct ⏎	HCUI[[4
cu	a^@H@H?
cualquiera	iY=B>J;
cualquiera de	e@ICGLB
cuando	IZ>QYGL
cuando quiera	R[=LBN[
cuatro	MNCHaIM
cubierta	1aW@UC6
cubre	WeJ<B?4
cucina	1HY:dWI
cuenta	H;BWa>P
cuenta .	OO;^HW5
cuenta :	CVLEaJ=
cuenta ante	RKL]:MI
cuenta de	[,?VP>K
cuenta del	gFG=GL?
cuenta el	L/PK_D2
cuenta que	ZHB];N>
cuenta ⏎	O64KLGb
cuento	;8^ZAKQ
cuesta	^_4;6a8
cuesta ¤	aW:?:a>
cugino	R7IAZBV
cui	QZFY<JE
cuisine	9VFJO_=
cum	>MHFYLQ
cumple	9ZaG?IF
cuota	b7U;OAK
cuota .	:;BIVA]
cuota :	aKJ=MB>
cuota a	L@LJDK_
cuota anual	L@dHPF8
cuota de	o09-OO'
cuota del	j@Y<@J9
cuota ¤	CRU=^F@
cuota ⏎	e@FLFKB
cura	YULD=IU
cure	ELDOLMa
current	E[aQ@8G
current account	,2Ue*=c
current charg	aMM8LM>
current term	6YaFAH0
curso	HhR:BC8
curso :	=dLCGJ>
cursu	M7Q7[QP
curtain	<NV=ETT
custom	J?H3GZ_
custom ⏎	OGJ;1Ed
customer	;OODIgV
customer :	4IRRO>d
customer care	6PNb8^>
customer no	jIOM8O?
customer reference	2<L^8Ke
customer service	@=JCIId
customer your	C_A8N_5
customer ⏎	GXI)RMX
cut off	fH?b.4H
cycle	;Y:Ve?0
cylinder	X:IGT?O
cédula	QOMaCJ<
código	aBP=1>_
código de	bRFH=LP
cómo	KCRGdG8
côté	COX[1CT
cœur	BDUHaKO
d	FV=;SN[
d .	Pb5J^J8
d c	R>ULBL]
d d	KGO?UGY
d o	E5KHGKf
d ª	ZSGI@YH
d ⏎	?OE+N^Z
d'accordo	7[YTU=6
d'allocation	PADY5CY
d'année	U5]V=IM
d'année en	Z>]MFL<
d'assurance	GiGI2OG
d'assurance scolaire	GbJJHKB
d'avance	2T^?cE7
d'eau	@>ADQGg
d'effet	=^ZJ@KB
d'entretien	OJaLEL=
d'entretien chaudière	GKaNGME
d'envoi	XEAD?a>
d'escompte	iII?7BF
d'essai	NYJE>a8
d'expiration	DeLKCL?
d'habitation	dEI<0DZ
d'habitude	[AQHWL@
d'hiver	LCf6IRQ
d'hiver ⏎	J9^CQE^
d'honorair	Q5@@XVN
d'ici	b:ST";_
d'ici au	jFT]"=6
d'ici le	]+aB"Ja
d'ici là	/N5Y7=i
d'identità	KX8@]FF
d'identité	:K:a=5Y
d'impôt	=CJ8KCh
d'office	,aaEHC=
d'office pour	>OcLIG;
d'un	RTZBOV'
d'un an	CT]BKT6
d'une	<;I>KdV
d'échéance	eVUI6E0
d'échéance ⏎	bOQJ<G9
d'électricité	EM?Q^IS
d'été	aQGE@JS
d'être	>WLAfE4
d'œuvre	aXFDET;
da	DMFP]a?
da .	[E8PSEW
da :	2HNJfV?
da a	2NSC[]3
da euro	BM@@[^;
da inviare	B@_KEaE
da ist	LQQ_@I@
da lei	7YMYK?S
da lunedì	;PeLDLF
da nino	TLQS3=O
da noi	GU?YISW
da pagare	d1KMD>G
da parte	:[9QYHT
da sie	OaJW@J;
da sola	DRYIWG:
da solo	E^SAOB3
da sé	;RcK>L@
da versare	X=BLY?4
da ¤	<SXC>^H
daar niet	9X;KWLa
daarna	CWUQZ78
daarna een	NWUM>NI
daarna gaat	eFDY.>K
daarna niet	:f@G8FU
daarom	bXG;1X8
daarvan	cBaJ8MB
daarvoor	IUVJTL=
dabei	UP]>TA,
dabei .	>ReKFM9
dach	lHH5?J>
dad	GSAP^5I
dadurch	[:BS;KW
dafür	NUYa-I?
dag	LRR:FGV
dag .	ADA;SAe
dag nadat	dHGMFOK
dag om	M7dG:IC
dagen	YKYXDK6
dagen .	LO_QHV1
dagen na	aQAWDJ?
dagen op	BD]TXM@
dagen vooraf	;?cNYMA
dagen ⏎	98aYYG?
dagteken	X>?^JB<
dagteken :	BIKbTJC
dagteken januari	fGE8KGE
dagteken ⏎	dLKGBKL
daher	a]MB<H;
dahin	fOC?VG,
dai	C_A8R>Q
daily	mbEG78*
dak	R6?I6_S
dal .	XTVI>MA
dal :	aSLI?GN
dal al	dM@B@1[
dal aprile	CJID@Ia
dal dicembre	G>YH]K?
dal febbraio	0XTXKKR
dal gennaio	;[FF=cQ
dal marzo	V^LE57S
dal suo	5<K4mF;
dal tuo	=PaZ>G=
dal ⏎	6WJSOUP
dale	XK>WCWA
dalen	FI=@>V^
dall	H@FEYKY
dall'app	dINI=LC
dalla	]C_7>>V
dalla notifica	XWGH@MR
dalla scadenza	aISNANM
dalle	AGF4(Xm
dalle alle	KNG=8;f
dalle ore	K]=H?LZ
damage	?[MfL@=
damit	"NU9rUF
damit erledigt	8JJZ_KG
damit ist	=?UCaKE
damit sie	T^BIOL=
damo	QW2b9F7
dan	haV2"AP
dan ?	DaPKIG?
dan bent	L^SL@L?
dan blijft	D1gJDZ@
dan de	@YLJOa=
dan een	Bc=YUI@
dan gaat	Z]=KGN?
dan komt	f>CI>JB
dan krijgt	=QPARI[
dan kunt	c>SGAKR
dan moet	L;^KBY=
dan niet	Ha>C;Ea
dan op	VaJG8K7
dan stopt	bT8DUH@
dan uiterlijk	B6gBAFR
dan wordt	c<aD>M:
danach	@_c4E?;
danach ist	5ZL@aE2
danach können	PFaKTJ9
danach verlängert	P7JLFL]
danach verlängerung	G=dOLMJ
danach wird	XaO>=A:
daniel	SP:RNVB
daniel t	O9JXPGY
daniel ⏎	VQHJMX=
dank	PO@<TJT
dank !	a;X>IB4
dank .	ROBERY9
dank für	U<BP@Ea
dank u	CXFEaM=
dank voor	>aDJ?JT
danke	NVG+X1S
danke !	?>6DfEY
danke für	CJV4V<]
danken	[[D?RH=
dankend	FC@1k@8
dankend erhalten	FHB5hB:
dann	Ccd9;V)
dann noch	ZYKKFL@
dann zu	aONMBOM
danni	S>PUUL=
dans	N?QLRPS
dans le	U7KPQBV
dans les	]5JN]P;
dans votre	EFU<OUU
dar	WKSH:JT
daran	_9aG;M?
darauf	DgFX>J0
dare	WA>G?L_
daremo	j;B<=H=
darf	MR>>YJR
darin	4EEZiJA
dark	8iGF@BN
darren	>DKGWa@
darse	I:aIWK;
darse de	I<_JWK<
das	Q@UaOAH
das erste	H9cF=HS
das geld	a9/dV:9
das grab	=aBE:LZ
das guthaben	E=B]HFV
das ist	ZNMDVL9
das jahr	QI>IV@S
das konto	a=>a7I5
das mietverhältni	NcO=DJ5
das neue	<BeLDLW
das nicht	W,h=FCJ
das nächste	K5gWBH3
das probeabo	D9UIEYV
dass	FUMVR4C
dass es	=a<FAEX
dass ihr	RL?SRDO
dass sie	SZQ6K>F
dat	ILcCTL<
dat er	8=XH]MX
dat het	^DU?OMB
dat is	PL^JJL?
dat je	MVJDX<;
dat kan	G8Y9MaT
dat niet	]9aB;HS
dat op	]<aD;G=
dat u	bQRS>C=
data	7CFSYQ]
data :	MBVM,Jb
data de	fE@C8ET
data di	FaPELK=
data ⏎	Q:JYLFP
date .	9WF8caG
date :	HMFKJEf
date amount	b7GZDE/
date and	WJEFG>]
date by	kCGC=K=
date d'envoi	hHEIAKC
date d'expiration	DeLKCL?
date d'échéance	WYLPDJ@
date dec	HBM=aF>
date december	XaDVPC-
date description	HHL;TM[
date du	AQ9UaS>
date due	jDGA.FR
date et	@UEKH^D
date february	XG[H;HW
date for	lQP1"0V
date is	DJG48@j
date issu	;TJ?WFR
date jan	AEERaDR
date january	.VLqZ>@
date limite	ZK[)QH.
date march	ZSDK>LQ
date of	E]G>DA_
date on	VE29QC]
date to	gCIJBM>
date transaction	EILC8Ng
date with	aFMIFLD
date without	fAIH@I@
dated	9>DHm5]
dated december	6QHHZJa
dated february	SPFW>AR
dated january	8EM:kGS
daten	@6FIVd:
dati	:?O][JQ
dato	:[Sa6DH
datum	P@LG^8I
datum :	?QRI^CO
datum januari	?J>LaMZ
datum splatnosti	]8<4Y=0
datum vystavení	q<@8%@6
datum ⏎	L7AUYFP
dauer	>XD9;<a
dauerauftrag	[4C8a?L
dauert	8ZMCWJP
daughter	WO<SG5V
daughter funeral	fEL@FID
davide	@ZF8PT[
davide ⏎	MRPE=I[
davon	GSTNYI<
dawn	U7EHKIe
day	J]?@:X]
day .	COQ[B<a
day :	LI8]:XL
day after	T]JBA=K
day and	TU<K1N[
day before	ZKN;^99
day feb	ZAHL<ZO
day february	VZKIDZ6
day for	TH;.YQM
day is	[WR45JL
day january	75NI<Uj
day march	LKF@M<]
day notice	V8JMHNa
day of	(]0QRM_
day to	a9kB"MJ
day will	XYKJ?ET
day with	9UO=NIW
day you	Ba;P>=W
day your	QeMJFG5
day ⏎	V:<6/Mc
days	[Ja?IJB
days .	KF_6eS?
days :	ZWC>FEI
days ahead	eIaA<E<
days and	OVYY3LA
days before	G=mBb>/
days beforehand	<8_KfL9
days for	MAAHIEa
days from	eOY93P=
days in	P]aQ7C0
days late	[@AB@DZ
days later	KX>V^H:
days left	>nU>2:2
days notice	O0fFKFM
days of	PDZSDb.
days prior	Y;_GBL?
days so	f8IB=?a
days that	Vg=S:B3
days written	A4XNIMb
days ¤	PDLUWF?
days ⏎	9MTHbZE
dayton	NB]@OCO
dayton oh	];TKGMZ
dazu	?@KW;aQ
daño	7ZQa>D<
dd	SRJZ7IL
de	IX@LOEa
de .	?ZPOIKQ
de :	A?ZLaKE
de ;	]8a?<HR
de a	?PaZ,>X
de aanslag	BCH;gG>
de abajo	gJEI@MI
de abril	K[ODC>U
de acuerdo	ABXE_L@
de agosto	RRTMQN?
de agua	Q@JPTGP
de ahorro	?[=Y0CY
de al	VaI9D<G
de ans	W>@EDYW
de anticipación	NPcH=I7
de app	UKQRMV3
de apremio	cGHJDLH
de arrendamiento	@]UKDL9
de arriendo	AaUIDNA
de años	LYAE@^H
de baja	b>I7^K8
de balie	P[@;U>I
de barra	aJGMHNK
de base	;IT]VNF
de basura	[@FFRKF
de beste	:UWJFLQ
de betal	fLIE6JJ
de bewoner	G8CGUZY
de bien	gD?V3K>
de bijdrage	aG]E;L=
de boer	BSNW=FX
de boete	JDF>cE>
de bon	[7BaS<6
de borg	Y]:U=I9
de bus	LQR=L<V
de c	AJL=ZJa
de cada	YDE]AO@
de caisse	EbHGEGE
de caja	1DC=lIP
de caldera	@@aKYKD
de cargo	6GJXYMV
de ce	V8EC9d:
de cette	dGRAALK
de chf	L?aIRKR
de cinco	AaCR:EN
de clas	a=CGCHZ
de cliente	hGGB>LG
de cobertura	=aPIPJG
de cobranza	eGHIDNG
de cobro	Y=CSYH8
de comedor	RYFa;H6
de compte	M?C8OGa
de conducir	BcFEEH<
de contrato	=WNZDKO
de contravention	gHFJGEA
de contributie	];::aE<
de conveniencia	cZCNAPI
de corte	dKEFLL>
de crédito	G?SaLL=
de cuenta	E1I59Gp
de d	O?KGXLS
de dag	VVGI8LV
de de	U/:YZFV
de deceso	<RYKaNI
de denuncia	fCIHCKA
de derde	aKLOFOJ
de descuento	bJPJBLH
de deur	=XHMCMZ
de deurwaarder	aDCGSMB
de deux	OHbU;GN
de devolución	Z=<HEI]
de diciembre	JAJa^9L
de dos	<AgMUOE
de décembre	TBHQ]=(
de días	_[S;/R1
de e	GV9Q/=[
de einddatum	<;[NZNJ
de emisión	^=GE3M_
de en	^KRO8GM
de esa	DdEIGKA
de ese	R:VLXKG
de esta	aUFHFO@
de euro	Qa?@Y<0
de expensa	dDKF:HS
de factuur	R<OZOG:
de febrero	IPP9@aU
de fil	<SYaAG>
de fin	HPN^9JQ
de fond	_JFVCI:
de février	NLP<_C:
de garantie	LaMW?N)
de garantía	QaBBJT7
de gas	Y=OF?J_
de gelegenheid	aKLMGOK
de gouden	GaBQ@ID
de h	FL8:2af
de haven	[^9B7@Q
de heer	Z[?>EIS
de hogar	QaNX8D7
de huurprij	@?bLDMR
de ingreso	_EKX9IB
de invierno	8AFC>Ck
de janvier	aEE4U=H
de jour	P>ZLEVC
de julio	LGN=OC^
de junio	FWYJF>M
de justice	[?C@aH9
de kaart	SSaK@K?
de kerk	GB:@XZS
de kosten	YCJ?QHO
de krant	>^KCWE@
de l'année	^8J:;XR
de l'enfant	dFHI?HL
de l'étude	aGF=UHB
de la	[BPGI>Y
de laatste	1_>;MAd
de las	P2d>YGF
de le	JaBY=J?
de lectura	SYM[5HO
de linde	ZN<P;E^
de livraison	:6Hk89H
de lo	XKO9;JY
de location	9aTJEK=
de looptijd	@TaKCMA
de lopende	HEaNKOH
de los	X:PZEME
de loyer	7?S@iKE
de lui	DLaMHM>
de m	ICC4VWU
de ma	a=IKEKY
de machtig	WGEEWM?
de mantenimiento	b7]D;J;
de marzo	PGN<K5e
de mayo	NFa=NBU
de me	fEFQ5E=
de mese	KL_K?MF
de mme	C<DVKEa
de moin	P]NKPM>
de musique	YG]ECL>
de más	^?LT=VH
de naissance	VaLHGM<
de ne	5?UT^KP
de nieuwe	QQS3Y;C
de no	R'aKN=W
de nos	P?JG@M_
de nota	O>[QWI8
de notre	NL=B]JS
de nous	jOXR(F0
de novembre	aL>?HJ<
de noviembre	bL:BUAH
de noël	:QWHXLR
de nuevo	RYABWE=
de nuit	OOTM8JW
de o	b=R@?>;
de obra	YZ:6L7U
de octubre	QJIR=Ka
de overeenkomst	EXaLIM=
de pago	O3GPf>=
de paie	/CHr3I9
de paiement	a0ETR?.
de passage	FAB<DPb
de payer	bKLK@LF
de pension	0=8hLBQ
de permanencia	?SIVNKW
de personn	bEDFBVG
de piano	bPADPI;
de plein	GaKFNJ?
de plus	=5aO<[Q
de poli	eLCKCMC
de por	ITFGaJ<
de preaviso	SS<KZMS
de prij	QVNKYE9
de printemp	BYZ>;BL
de propietario	W9N;SBU
de prueba	DIT<Wa0
de prélèvement	P>M@[GA
de que	mCHHGD?
de quoi	UBOE@H[
de rechter	aJIY9L;
de reconduction	:[GI^K8
de reken	X8FTVG4
de renovación	?GdJCLB
de reserva	aEIESI<
de retard	lKEA:MH
de retraite	;>El6D<
de règlement	XDC<XI@
de régler	aOOLCNM
de régularisation	@LLcDMF
de résiliation	>Dj@VE'
de rôle	aKLHDLH
de saint	FSD6]@V
de sainte	@VHCUKY
de salario	:DJh;H@
de salud	H;IA8Fk
de san	Z3:VI7V
de santé	=U@ERaP
de se	OFKKaN?
de seguridad	a?@E]ND
de seguro	4YB;YbH
de septiembre	NaNA=FO
de service	GCNF>V]
de servicio	CWN@NLZ
de siempre	RMJT[G.
de siniestro	?VH_GJA
de six	>6pJFM;
de sleutel	>bFJDKP
de smedt	MRR[=I@
de socio	Q[WK;M:
de soin	fTBO0E7
de sport	DVTMI[>
de stationnement	J[=:L8S
de stemvork	>VXMXK=
de stroom	_[@A7HF
de su	M3RFb:U
de séjour	>eJRVC.
de série	FaSLGHG
de taxe	cHG>KK:
de todo	aNJIFNF
de transport	AaAEDGK
de tres	PCaNPND
de troi	U@_]@B7
de tu	A_HHVV=
de tweede	]EBGNN>
de un	[BOMQV9
de una	IUNZ@KL
de uso	WVJF;MP
de usted	W:MRSNP
de vacacion	P=W>aBK
de validité	HaHJHJC
de vehículo	DZYY?EB
de vencimiento	V[G:JF7
de verano	D@OJZVT
de versement	QSR<aJ9
de verser	lAFC6H=
de verzeker	BN]E=LV
de viaje	;hFD@CB
de villa	MY@?aJ>
de volgende	[5g=9W1
de vos	S@VM@KW
de votre	=GSE^PN
de vous	9Pa>PDQ
de wachtlijst	a:@JUEL
de week	@LXVRHN
de wit	MXCZ47P
de witte	=JVJZIO
de y	AXE:[QR
de ¤	Q6UUU['
de ⏎	IUHYQ:J
dead	Wf;6F:<
deadline	>#T%a]V
deadline :	N8M;0WZ
deal	+UAM"v@
dealer	8[J@6G[
dear	N]@TCZF
dear callum	W7F3eBP
dear customer	L_O%MYC
dear declan	^XDC9DI
dear dr	9XXh:E?
dear famili	V5@AD@a
dear friend	]?=5Ua@
dear margaret	aFHNRD4
dear mdm	ESJT9?Z
dear member	Z4SC_;H
dear miss	,R/_MH_
dear mr	Jo;MH;L
dear mrs	C^YaZ02
dear ms	Bb;RR2P
dear neighbour	X/C87lB
dear noreen	dO@DCDK
dear oluwaseun	a@FCGPT
dear owner	OQO;eF7
dear parent	]=MPV5F
dear policyholder	V>LUTNH
dear reader	,UZ=ZMC
dear resident	I:GQDXa
dear sir	S<UJ8c=
dear tenant	~CG8+=I
deb	GH[E_G6
debe	bAS:CTN
debe ¤	aEG:;CS
deberá	c[N<AI5
debit	'FN"~8;
debit .	BaF2[N?
debit :	7DLAnI=
debit card	5]>B:@^
debit credit	IIH@^OP
debit date	>HNBiN?
debit for	9FW;]LW
debit from	>>K?kJ9
debit is	QCRDYH>
debit of	j7J=GB<
debit on	=ON5k@9
debit order	'<W<xD3
debit so	MOBE_L3
debit the	;UR=gL8
debit ⏎	)O]Vd:7
debito	aW1-M?I
debt	~><,F0"
dec	T-4T^HS
dec .	O14a[+U
dec :	G9J3W;d
dec ?	lEK?;<>
dec and	E7I5fY5
dec dec	C=AYaAH
dec is	aEM<ZB6
dec to	U?C4a5O
dec ¤	b6?8Z5"
dec ⏎	GJ:XHYL
deccan	PXE9@D]
deceas	K=Ka?EF
december	T;9aHK[
december !	N?CP:Ra
december .	_.7hALI
december :	T%>@_5T
december ;	g=CQ7AA
december ?	lDJ<9=<
december and	a&KKKQS
december at	5JLYDO]
december december	HEIZ7D]
december en	aICKIOI
december for	[CIH4[V
december has	=CI?fNW
december in	R;F7R=a
december is	>;DPaGa
december or	=6Af<8a
december so	q.KFI3+
december t	K;Kb:A=
december to	BKFb@EV
december tot	ACHEeHC
december was	3XIeRD<
december with	FdG0T?E
december ¤	SF:@N.b
december ⏎	>RLTKJ]
deceso	:Q]K[NG
decid	9TD<WXQ
decide	ZZ;DHIU
decir	ELaEAHI
decision	6<DaO:d
deckung	Da@:_C.
declan	eYNF77G
declan ⏎	ZYVF:JD
declar	QHJW=EP
declaración	E2UUQBX
declaración de	>4V?YI]
declin	hLF<5V<
decorrenza	GcWQ5D2
decorrenza :	>[UKIKB
decorrenza ⏎	TVGU>I=
decorso	dZDI@N9
decreto	YIGI>MV
decreto ingiuntivo	dJHLAMG
deduct	3;SGa=e
deduct ¤	BGLBaHQ
deduct ⏎	EAKGAKd
deductible	@d@aFF8
deductible ¤	<fB[>M;
deduction	:1Qlb;-
deduction ⏎	I?GaUG>
deed	J0B8_<g
deed ⏎	;:NHAGm
deel	T9UWM;:
default	w=B:5E6
defaulter	h;JACK;
defendant	Y9GJU@Q
defendant :	V?I?QHV
definitieve	ZGQP>JD
definitieve bereken	aILI@KE
defunto	^TGF?H@
defunto :	[UIFAH@
degli	=;RA=Hf
degree	M>LHHGd
dei	EH9ON1i
dei mille	^KPB7EV
dein	I9eAa:2
deine	AIFTO8c
deinen	F;;6Z=d
deja	GZJF?KY
dejarlo	=,hLILU
deje	QZYD=IC
dekk	SYTF:G>
del	@JDaLHa
del %	u2U:C?5
del .	Y,UaC5J
del :	WYW>LG<
del al	QN=j3PA
del ascensor	L:Q;bIF
del borgo	X??X7BR
del campo	_QMJ;I?
del cliente	7UaURI;
del colle	D<C[?:c
del condominio	UCD9aD;
del contrato	N8ULVNT
del contratto	P?]KOKE
del de	E>ME=ab
del dicembre	>ERNd=L
del edificio	bFSN;OF
del febbraio	;OE@:^a
del gennaio	%FEXkNI
del litoral	Q_@N3@H
del marzo	JPYLFM@
del maule	?CG?]I]
del mes	d?IB<LQ
del novembre	bCJX8H=
del periodo	^<VHJMO
del puerto	a9VS4;8
del suo	NcB@2HT
del sur	B3Kh*;a
del trimestre	?ICCfMC
del valle	]IU?HIJ
del vencimiento	LAcOJOK
del º	XJHDPY8
del ⏎	DS5^VK@
delacroix	J^TTLG;
delay	1>GiJa3
delcourt	A^IF_K<
delen	a5K[B>0
delen :	oEG98IA
delen aan	DEId:GD
delet	<dA>=a5
delet .	Cf:GAV?
delgado	GRDQcC2
delight	TIIS9?[
delight to	WHLT=BU
delinquent	v4<3264
delinquent after	q4<:876
delinquent if	aMMEKLK
deliver	@4SDhTF
deliver on	ZAF2Z8a
deliver to	>:PSaOW
deliver ⏎	WNGV8W<
deliveri	?@RJEbJ
delivery	M?4LSWQ
delivery .	BLB<M=a
delivery ⏎	Y>@9a:O
dell'infanzia	R>=SCEa
della	QVLIG9Y
della fattura	lEDA8LG
della polizza	V=SD<I[
della presente	gFNK=MF
della scadenza	:HeKXKA
della sua	ZNGOH9W
delle	47XaL5i
delle entrate	QHIa=LD
delle parti	N<gMFOF
dello	]HFCWG9
delphine	FaNL6BP
delphine !	OORN?FW
delvaux	YYNV8H9
delvaux ⏎	SQNY@K>
delà	kc;A5A3
dem	SBJMQ5Y
dem .	UbATIN6
dem konto	a42]T=0
dem sie	G:bVFMF
dem uns	aONMBOM
demand	mA@1TS'
demand ⏎	m<FC<J<
demanda	Ia?IDNQ
demande	XV76PMP
demande de	VW2>HDU
demander	FUQN5CZ
demander .	@FLU=G_
demandez	Va?F=Z7
demandé	6AG7aYZ
demandé .	2GDDVY]
demeure	h>:DKSJ
demeure impayée	eDDNGNC
demirel	H]LTBM?
demirel ⏎	H]LTBM?
den	OPGLV8R
den .	JNXZRC;
den antrag	4a4ABEY
den beitrag	nGS@3JI
den betrag	aLRTI:)
den eingang	GR@C]M:
den ferien	NPI>MGY
den jahresbeitrag	N@=HaG?
den neuen	:Za?B<0
den platz	MXVIAK;
den vertrag	_5UE4FU
dendermonde	FWSKWN@
denise	M_:1Y7E
denken	cIYE2JD
denken sie	ZRZI=L>
denn	?U^X2DH
dent	^8@4XIH
dent .	d@G<KL>
dentaire	bGF>EJB
dental	f7D3K3V
dental ⏎	B:QAXHa
dentistico	aMXBKE>
dentistry	fKLI5OQ
dentro de	_5ORFJP
denuncia	bBaP:H9
depart	@ILG][;
departamento	KBJVZG9
departamento de	ODM@]IB
department	FS=aINO
department of	G^?b5LH
departure	28H9P?i
departure .	;DL?eEL
deportivo	][FCJG@
deposit	e><u7D/
deposit advice	;[?PDER
deposit are	6=Z@@aa
deposit by	HAEh>;8
deposit date	7ZHiFK5
deposit held	?UCX=FU
deposit is	8EFSa]9
deposit of	bDDB^T&
deposit on	59KNjC6
deposit paid	HXDTI<S
deposit receiv	tGN?3D9
deposit to	JCKg?C;
deposit ¤	zE?T/."
deposit ⏎	b:IQ<GW
deposito	0[MY1OU
depot	A7T6JLh
dept	[.=a>aF
dept .	e7BD>[I
depto	=dKHPJ4
depui le	J8IQO>a
depósito	3IYX;?a
depósito a	7<[>8Ah
der	S8JMD<o
der .	Q+^OF=Y
der am	WH@KYOG
der app	:J[HAGZ
der beitrag	^7G<MEY
der betrag	Y4MIaB&
der jahresbeitrag	[==:aB8
der kassenwart	aA?@WJ6
der laufzeit	U=LKS[@
der letzte	HNaLFM@
der letzten	MP@EXMS
der neue	@JEJFKc
der plas	=[?98d:
der rechnung	_HDFNK:
der rest	jFB?AH;
der rückseite	^OGKJM@
der stadt	aSYJEK:
der theke	iU>BBE1
der unterricht	QQWA=CR
der verlängerung	GaVGGL>
der vertrag	9PbD1FR
der vorstand	a7A?Q?N
derde	bVJG?LE
derecho	RF=aILY
derecho a	GU@_=MS
derecho de	fHKM>NH
dernier	^MT04SK
dernier avis	lKKLBJ?
dernier jour	BIJ:N[R
dernière	BeN@LDE
derrama	f9;4Y=>
derrama del	Q@@BdH1
derrama para	lGJB?C=
dertig	MDdNEOB
dertig dagen	OEaNGOE
derzeit	YVSS?L5
derzeit bis	]>XLHM<
des	DHDMEDo
des .	U^AC;JQ
des condition	HIaOJOI
des deux	<ONLbDR
des eaux	O<D[I?S
des frai	NEG9Ya9
des fête	;>]GDEW
des hall	]UA?GDL
des impôt	WBC;VCA
des lieux	DaA_CI@
des mont	a@VFM?9
des parent	HBPC;Gc
des rois	EBAA;X^
des somm	gMML=OK
des tilleul	GS;?2Sh
des troi	IPXJF=T
des érabl	QRE>JEY
descanso	6;TbGEQ
descontará	AGB@hH?
description	<0L:=Tv
description amount	NKN@>N^
description charg	OGLT[N6
description charge	_MLK<OS
descrizione	VCDW5JW
descuento	V:>WM[:
descuento de	N;C@M_G
desde	LWJ@5L^
desde el	X8XOGSN
desde la	aPQF9LU
desde las	AhFE:C=
desde ⏎	<ZNABW;
desea	;]RIXJ3
desert	?VKGWKV
deshalb	WfIP5H7
deshkar	NA<aW5L
deshkar ⏎	<QJXDHU
deshpande	GHK[XM;
deshpande ⏎	JIL[UN;
desidera	L^EAZH9
design	P_UHCU7
desistir	F<YLHZV
desk	[nMHH5%
desk .	>Y?a_@@
desk by	RUW92NW
desk or	IaQJ>ME
desk ⏎	X3=]YLA
desmond	EQKSaC<
despué	NgSO)I;
despué de	d_FC2I8
dessou	bPQG:WC
dessu	MPH[TE6
destinatario	X<Ca7DO
destinatario :	O=Ea9ER
destination	DcIICKA
destino	:d@<[EA
destroy	@GHDPHa
detach	kJJH@N<
detach and	fLJLGOA
detail	RODC6dM
detail are	cOR<SBA
detail ⏎	GFM?IMb
detalle	KaIA:H;
detto	=2lGWE6
deuda	k89>QGD
deuda es	eNIH@MG
deur	LURH;FV
deurwaarder	a?AFPMQ
deutsch	MAX>;Ba
deutschland	<]PFZU<
deux ans	F]EV1QP
deux fois	S>CSI@Z
deux jour	C;^K^NF
deux rive	=DJCcKW
deuxième	B2]bFW*
devant	J;IQ7Gd
devant le	SDKU@HW
deve	AGRaFNM
deve fare	:8SFaXN
devengado	??Td@I@
devengado ⏎	ADLc@IB
devez	U<P8VFS
devi	26,FS}#
devi fare	>7BaaXA
devi ⏎	44>=;o6
devic	LXa:EL5
devic ⏎	KHbGK6>
device	SOZPJ;P
devient	H=gFD?E
devo	V[GDLH;
devolución	D28iA9Q
devolución de	/DClR@;
devolución ¤	fLACHNL
devolvemo	4CJj>OB
devolver	)5W]A=^
devolveremo	4XHk>H<
devon	IOWa?I=
devuelta	cC;H2Ga
devuelto	k3BA<D[
devuelto .	WEE?JL]
devuelto el	jD>GGMD
devuelto por	iIHA9MI
deze	a>?A<aX
deze brief	V:<BVJ^
deze factuur	MCEE_K>
dezember	[EEUXC4
dezember .	ICTiDB-
dezember :	G5]4d?8
dezember bei	S8O[7FQ
dezember war	FaDNLOG
dezember ¤	e;EP*AC
dezember ⏎	BaKF^74
dhr	4FZaE?W
dhr .	6HacMAI
di	P^=NG4Z
di .	7R799ab
di almeno	?Q]NIOI
di anno	[=_MBND
di anticipo	I<lLCMG
di bonifica	eGLD@JD
di borgo	FRUE=JX
di cortesia	bIGP7HI
di credito	-A@lLG;
di dicembre	MQF6X@M
di disdetta	;aTJBL:
di due	JUcMEO:
di emissione	aFKMJOJ
di euro	__=V<:(
di fr	KKbJHM9
di garanzia	Cm>=6@6
di gennaio	9I9Ta>U
di giorni	@FgXKL=
di locazione	AaMKGMA
di manutenzione	BMfJGJ?
di mesi	QTTC4HS
di non	K<aWUMD
di pagamento	]:?9XG=
di pagare	[DTDRK>
di ritardo	_BH]5E?
di saldare	aLMFBMI
di san	S;@BRB]
di scadenza	FcPEEJ>
di sicurezza	<S]LWL?
di tre	HUIaCH?
di treviso	ZDSDTL?
di versamento	Y=[EOIB
di via	G]N=4ES
di ¤	UMENPY4
dia	Y?;_0CL
diagnosi	EBONFNe
dial	<R?]5<T
dial to	CI?^::X
diallo	AT=d.=X
diallo ⏎	QaAS8E;
diary	JGQAa<K
diary ⏎	>[RJHIX
dic	iA1U@7H
dic ¤	RCL=XIF
dic ⏎	[L7JFBU
dica	/WWB=>N
dice	NFc@NO+
dice nada	LP_C@A6
dicembre	YJ;GX9S
dicembre .	X<KNYCJ
dicembre :	k+;;2A^
dicembre non	aADEQLD
dicembre ⏎	=^ASYCJ
dich	_4_95=U
dichiarazione	O@DK_J=
dicho	VORSEM@
dicht	=4<7;4s
diciamo	?[LILXF
diciembre	a=AZT9L
diciembre .	dIJ5<B[
diciembre al	N?QOSIT
diciembre se	>AZ?^GP
diciembre y	E7>caGH
diciembre ya	XB=CUKT
diciembre ¤	dHS@DJ<
diciembre ⏎	N<@XM>U
did	XINUM>L
did not	nO?B8F@
did you	C7Oa8O[
didn't	e>R[&7T
die	EM?S^DV
die abrechnung	aIFO<LB
die beiträge	H;dLUM7
die belege	RA<QEG[
die beträge	GII=cLD
die erste	^DUU>IB
die euro	V:V[SF7
die forderung	aCA8OEU
die frist	W@?RYLD
die garage	ZAUCaC3
die gebühr	V>M2R]G
die hauptversammlung	GDIZVH@
die karte	DY;:X<R
die kaution	P?Q^@MD
die kündigung	c>PHNIE
die letzte	@a=EZIQ
die lieferung	X<<:HbA
die mahnung	:JIGiNF
die miete	U2R?^IL
die mitgliedschaft	:8iIUI;
die nebenkosten	UH9]HJN
die neue	<2[EcW0
die nächste	>IaVJFM
die rechnung	::ZBgCQ
die sache	bIIHJNI
die sie	^NMS=F7
die tijd	CaTIDI:
die u	I?@RbMA
die uhr	BUQJYK:
die van	e=SDHJ?
die warteliste	AaQMFN:
die wir	<WIHaMG
die wohnung	:TCaHBX
die zahlung	UZIM?OJ
die ¤	c3LKPF:
die überweisung	H@Ef6FA
dieci	SS;VVFH
dieci anni	HZA[QH:
dieci giorni	aHEH<MY
died	R<GLGYS
diefstal	OTaI>K=
dienst	>aHWC7Y
dienstag	NKG3FP^
dienstag .	R-E:<Tc
dient	KRU7GZP
dierenkliniek	cHOA=HC
dies	XaG4KZ4
dies schreiben	h7GCOIJ
diese	J@HSY:Q
diese rechnung	FICFbNH
diesem	Ee@TSJ1
diesem schreiben	[TON@OM
diesem tag	FbKI>G;
diesen	DF@NaY3
diesen bescheid	OHEXWK?
dieser	X3ONB]J
diesmal	NS;Ua@2
diez	GY;RYHQ
difetto	gCKH>KB
difference	^4G^=;:
difference ¤	NFF_EC;
difficile	QF?L^K?
diffida	aDHFPLB
diffida ad	cJGJFNI
diga	B=dAEAL
digital	FZJE2ZT
digitale	TS@:ZH:
dimanche	;<V74^c
dimanche janvier	B:Q<6Yb
dinero	Y9:h+I9
dinner	3Z7I?bX
dinosaur	GUB96@g
dinsdag	MFNS=KW
dinsdag januari	N4MBM@c
dios	AR>O[DU
diploma	S[EL9=M
dir	G-WhG=@
dire	OZa72>)
dirección	][3PF@P
dirección de	^V=BUHC
direct	0=RH}=B
direct debit	8FU.{@;
direct deposit	3CKr7FA
direct ⏎	9=G]?Jb
directie	R=ZKYM>
direction	QDHJD@_
direction des	aJKQ8F;
directiva	C>TMTNV
directly	;FNa^C>
director	AFRVM=a
director ⏎	NNV?ZG?
direkt	<@J9lG<
diretto	Q<A?]IC
direzione	O:P_<IN
diritto	U0LcIC5
dirk	D?XJSNZ
disabl	>bBaDC1
disagree	R<EI?Ba
disappear	>H@=0Yb
disattiva	?-qEB;>
disc	WS98a;<
discharg	V8G7]BT
discharge	X,?U1>d
disclosure	9WW_=IL
disconnect	P[P=a<4
disconnection	oFIB3D9
disconnection notice	hJMF:H?
discount	O^KILP8
discount ¤	PBKCaJ@
disdetta	TFb;?>O
disdetta .	W]3C_H4
disdetta :	<IaL;LA
disdetta a	DAgOJPH
disdetta con	Q;HOJN]
disdetta da	G;gNINJ
disdetta del	W^?C0K]
disdetta entro	9<nH:JB
disdetta giorni	IHiPMM@
disdetta è	?57EmMA
disdetto	aARL@L@
dish	T<aIJAS
dishwasher	=_H?H]6
display	AcJEUHB
disponibile	8N[]XF@
disponible	MHUW@Z5
dispose	dHELFNH
disposez	aJSE=MK
disposizione	=ZIM;DZ
dispute	ZN@EZI;
disregard	.6G4uDJ
disregard the	2FMCpK8
distacco	_@aC;KF
distinti	VHQD[K4
distinti saluti	VHQD[K4
distribuidora	EA<[GK_
distribution	I=ZPIJV
district	MFQIH7b
district ⏎	Z8BI7CY
distrital	]KEDOI=
distrital de	]KEDOI=
dit bedrag	bU<V6AF
dit graag	kIK=8LE
dit is	Q9C?VIS
dit jaar	BLKd4HR
dite	-6hKHS]
dite le	BJ]USF=
ditta	M>JG@Jb
diventa	;>dCDAU
diversion	B@HHFGe
dividend	'0Rw/<O
dividend of	6>ZfBJH
dividend ⏎	BBKaEG?
division	BZTA@Ha
dix ans	M?WYUH?
dix jour	M[EH:UR
dl	2NB=6Dh
dl ⏎	;7D@:Ek
dlamini	W<XPVEH
dlamini ⏎	aEaJ]H3
dni	/VBR/>b
dni .	>QPCBG_
do	LBT.hHQ
do .	F+VBa;b
do :	X=^;TD<
do a	>:XPYLQ
do anyth	;0CW]B_
do it	[]H6NN@
do not	)5P=tdQ
do noth	#cfLK6@
do so	aOYI,M8
do that	A[Y]<E4
do the	H_M<L6S
do uhr	GNZLWM<
do you	SFMC@E^
do zapłaty	m<>44;5
do ⏎	M;=7e=:
dob	GE;2M@j
dob :	?DIHEKf
dob ⏎	NKA7QB]
doc	XJH>XCD
doce	@MeX:L;
doce mese	;6lYFNB
doch	IaY9NB9
dock	LDO;W<]
doctor	=W:EH6f
doctor's	D^KA?JU
document	M07GW3l
document .	>>C;QKe
documento	:Y<F[/a
documento di	<=Xa=DR
dodici	L^ZI>@7
dodici mesi	L^ZI>@7
doe	C?e?W<@
doe dat	B;hJ@KE
doe je	HLYCY@<
doen	3EHRh>T
doen .	(>=[bD]
doen we	PT=AWGP
does	W[IY7AC
doesn't	Z<FNR5a
doesn't suit	@=VICEe
doet	QFc>B?M
doet u	SGa@8BK
dog	OW92TTL
dog :	<PLJZJA
dog licence	VQ<IZB8
dogs	KVI<Oa@
doing	:BYBaNV
dois	VFFW8?G
doit	SC^<EYC
doit nous	[4fC5Q1
doit être	Q5SGI]P
doivent	ZGC>P[;
dollar	1O>2Kl<
dolor	LXQ@RGJ
dom	?:SDEBd
domain	NZI=OU@
domain name	DTXI>_7
domanda	L^5;7A^
domenica	SDY8EWJ
domenica gennaio	UJW<IY:
domestic	ZhIB;H1
domestica	ADDBcKE
domicile	?SRYIAR
domicile ⏎	7?ZaLJR
domiciliación	V7W?UH<
domiciliación bancaria	7AaDfJ@
domiciliado	:aB8jD5
domiciliado en	2]GEbHF
domiciliation	T:U9WH=
domiciliazione	RAJ@WHI
domiciliazione bancaria	WDK@QII
domicilio	O[ST4GE
domiciliër	CD^=TFU
domingo	)Tc<6SO
domingo de	7TVE<=Z
dominio	XAbC1GL
don	cLD?CKQ
don't	GM^VL/R
don't .	R@[MFNY
don't be	[?VF>KU
don't have	M>S^TLD
don't hear	?RaAA?S
don't let	6XEY;NQ
don't make	[=[CCER
don't need	<1C[e;U
don't pay	GV@:ORY
don't reply	L>aOSF:
don't want	?.]COIa
donateur	4>D@kGR
donation	36F:T:j
donc	DL*Kq:O
donc pas	9N;EdJV
donderdag	S.T9@;g
donderdag januari	54NBSCh
done	TY/DY/M
done !	N3BaZ;<
done .	QI<9_>Q
done on	4q=;T?/
done ⏎	h=G==CT
donne	<^BAZCS
donner	X[R>6E7
donné	BJmDLG;
donné par	EDbMMNA
dont	d3JOYI1
door	H/aFN]a
door .	FDa:AcO
door :	^:<:T4V
door de	H6HbNGG
door on	I:HZ=XU
door open	AEEI?S_
door tot	J7kH?B7
door uw	fJHFBJJ
door voor	@IeKIE>
door ⏎	;GK1_OZ
doorgaan	T[QMEL?
doorlopende	IXKCZ?9
doos	E8Ua=VE
dopo	OVW?O7H
dopo il	CIaJTKD
dopo non	?aOLDEA
doreen	^<Z^?I9
dorpsstraat	:E9D:Z^
dort	B3ES^US
dos	c=OBMU@
dos .	cPPI=G@
dos años	L<UFTIX
dos días	H>YMHMY
dos mese	[*UEWUA
dos vece	P>CZPH?
dose	?7>85=u
dossier	F=1E^YX
dossier .	N=>>YEW
dossier :	LGE8aA?
dossier ⏎	LHK^SC2
dot	THWZ>C7
dott	^[O;?A@
dott ssa	]XH=DBF
double	G9KHUcB
douze	C[UKPR6
douze mois	E^ULAS7
dove	HMOCa@F
dovuta	bFXD=N=
dovuto	H/LLcON
down	_YI"ON<
down .	Ji:<VK*
down and	ZaPC<E7
down for	V?b;O7Q
download	9Z[E9UC
doy	LV;AHCa
doyle	?[OFJPU
dozen	(.WKQhI
doña	8?2)SVl
dpto	SV?ZHF;
dpto .	SV?ZHF;
dr	UHDV80a
dr .	YNKV14W
dr s	=EWHZWR
dra	^QNFMG?
dra .	^QNFMG?
drachten	ROQK=KY
draft	P3IMY7Q
drain	WCI8E>b
drama	a;_DKC6
dran	Y[K=NF7
drauf	aYFH;K:
draw	DF8g.h-
draw is	YVIVCA:
draw ⏎	O;F]@a;
drawing	?QUGa?A
drawn	g.ZU)a)
drei	S>_REQ=
drei jahre	ZLRXVJ1
drei monate	T>WDUFE
drei monaten	RHZW?KF
drei raten	dLKFEKM
drei tage	?UNKILY
drei teilen	YBBZ7E7
dres	R:;?S4c
drie	I_VIHP6
drie jaar	HbOJQK<
drie keer	aDH<QJE
drie maanden	MaO?ADE
drill	=aK?>ZQ
drink	HMES2aK
dritte	aCP@AMX
driv	2u5G>Q5
driv licence	AoGGEE,
drive	BUN@9SY
driver	PG8^N8P
driver :	_EG]6?N
driver's	@oEIBE7
droit	L_KMGT:
droit .	?EJY]LG
droit de	JTaHSM@
droit à	PMO?NCX
drop	[A?ST#[
drop in	]MGA;DU
drop it	eBQI;=L
drop off	HW>>[9V
dropp	a1C9_;G
drukkerij	G<O<aCV
drum	B1e]S5T
ds	9<LDMFe
dt	e4A7I=I
dt .	a<F?TB;
du	AR@DaGX
du .	OAFaLH:
du :	S>_O8LV
du au	JFKS4a[
du bail	>_SKBLA
du bist	;?SIdJB
du bois	X;FQS@N
du code	O<_NVN@
du contrat	CG_KUI7
du décembre	P;GMZ;O
du e	[YRG@LD
du er	CaQCKHM
du février	MaM=SQ?
du garage	MMaDBHL
du haut	I@ZW9ES
du janvier	-*C"k[g
du jour	I>ZMMJW
du littoral	C?6ZXUX
du locataire	DObNJNG
du lundi	=KXTSIT
du mars	NRPOXO@
du mois	R=T;aLT
du moulin	]DDRG8I
du novembre	MAOYVF9
du parc	M=K8aAP
du ponant	EZIY7ES
du pont	ODE:_MH
du port	NX<C6Ca
du premier	W<<B[HV
du rhône	6@X^<IZ
du service	2XWBbE<
du val	SR=ZB?T
du vallon	VBM?YHL
du vieux	ZU[A:D<
du ¤	gMGC>H>
du ⏎	Ga-^OF;
dublin	A^VL6BT
due	L>ALE3|
due .	aHZ0A9S
due :	>e=c#3a
due after	iING@IH
due amount	bEJY=E9
due april	bAA0:;a
due around	>9KK?Cg
due at	R;G6WXH
due back	76AJ5:n
due by	Hb9@_74
due date	o7EHLD7
due dec	NJL?[E?
due december	D<HLaHU
due dt	hBI<:D<
due feb	75;3G2k
due february	V5O%L2X
due for	%m3T[R@
due giorni	D<YH?UW
due in	:3;c%/i
due jan	=5C#u>G
due january	dC="R7B
due march	aQ8)=2[
due may	]8I@UFK
due mesi	HLaDWB3
due on	t7CX5;D
due september	g@KD7LY
due to	,D?v"3[
due volte	@XEeIH4
due within	?KL6Wh:
due ¤	sDIM/=J
due ⏎	V79"_,^
dues	K%J*n4G
duluth	L6VP=Aa
dunmore	I]IMW9F
dunmore ⏎	?UL=jG5
duplicado	BROYXJ6
duplicata	OMM?ZA?
dura	SLX@NDK
duración	@aWA>DQ
duración .	?MLIGM^
duración :	HCaNGOI
durante	S:aMZG<
durante seis	?SLJaMC
durante un	W;YSOL@
durata	;VcF@[<
durata di	OUOG8MX
durata mesi	D<VH?aD
duration	K][LJI:
durban	SWGBXD;
durch	MPWITU:
during	KBaTI<O
during the	SHVN5AW
durée	5jSC>EG
dus	GI1Dl<a
dus niet	0LE<mKU
duty	ZJN6LLM
duty ¤	W9X@VJC
duurt	N]AK7EW
dw	CWLL^C@
dwangbevel	iGFG=NF
dwell	6qCD?J:
dwell ¤	EaMIINE
dylan	HITLSY;
dès	ZBF4CZV
dès h	LFIDeL8
dès le	BFK@-Y^
débit	J+E"n;J
débito	+Ze5g=/
débito automático	@:PCeG@
débité	<<Y?i<1
début	7aR<.>Z
début de	ANXC:D[
décembre	XF9ZNIH
décembre .	RX?a@6M
décembre :	Y@DUFDE
décembre au	FPeTKL8
décembre nous	>HFY[LV
décembre vous	ABNZY@D
décembre ¤	NIKLXC3
décembre ⏎	M^NBO>P
déchet	dFIE@HR
décision	RO<XFLV
déclaration	B<QG:Ge
décompte	A9I]^B9
décompte de	R@CYPD@
défaut	g9bE0F8
défaut de	aBSK>IC
délai de	X5KJQVP
délivré	@nABOG/
délivré le	@lEBOG0
délivrée	=bBDZD;
délivrée le	@VIGaLG
démarche	EJ8cOCV
démarche à	I@?_PDW
déménagement	]ZOH<H=
déménagez	H;bH[L<
déneigement	Z3a4U>O
dénonciation	KCcMHLC
départ	LX6IP:]
déplacement	R[NG@GS
déplacé	@<OE@>f
déposer	a]@96BM
déposé	=MQa[;G
déposée	g<CHMLX
dépôt	V:Eg9P1
dépôt de	Q@EaKT5
día	VOJ3Q9Y
día .	KWN:_C;
día :	C=CFWJa
día de	YJ77Q?_
día para	F7jGBI@
día y	a?aOHOF
días	KCdXGO;
días .	PQV<CXD
días a	@@eNYOH
días ante	TDeA8J4
días de	YSJ<ZGC
días natural	c>NG@NT
días y	J?_KZM?
días ⏎	>RZIAT@
díganoslo	@PXZJMB
dû	T@8KYAO
dû :	>LNBeNH
dû le	ZDCDRG>
dû ¤	hJL9DKH
dürfen	W[UU0@2
dürfen sie	S@Xa=F>
e	RQF@RKT
e .	OQ=F^>G
e a	TA[I>GW
e bike	KaH=XF?
e ci	PASI>M[
e f	_=GHPLN
e famiglia	M>[LFLS
e ha	=;GBXX[
e il	G[SUK?C
e in	_BbD<LC
e la	NTVJT@A
e le	SPK[6EP
e mail	2W]ZXK5
e non	TaE1N>O
e per	dEGJGNI
e poi	XJaG8FE
e se	da6G8VE
e semestre	jDJ@8JB
e si	O,NIFGc
e termijn	]JKR=KH
e ticket	98L>OAb
e transfer	V>E?c:0
e trimestre	S7ESG@X
e v	]LORW6%
e versement	zBAD%G5
e étage	;IZ@XKX
e ⏎	G=SRSYO
each	oA=W<GB
each .	n+@R%N=
each month	OR67d9X
each on	cFM>8D[
each time	X]OF?AN
each year	JZ6:TFQ
each ⏎	^B[E3BV
ear	B<EAY>b
earl	TBLE_@=
earlier	HhQ988B
earlier .	QV^CC@7
earlier than	HeHLJE=
earliest	Pc;:;7T
early	#EQYPjE
early .	?=UZGCZ
early bird	@8=7@p2
earn	6]3Z%B_
earn %	;[D9ACd
earning	39GoF>T
earning statement	@GMgHN9
earning ¤	:FM[AFa
east	DI94fFW
easter	1[N5WO]
easy	cRF@K8G
eat	@[C=87i
eau	n9I=6G=
eaux	K:C]N=T
eaux du	N>D^LAO
ebro	E<]AVHU
ec	;BLJeJW
ec karte	=GLKeJN
ecco	V@DSBTT
ed	iBUE;J=
edificio	b[NC<I?
editor	=QVEEVW
education	<QCZAZN
een	FKg??RN
een aanman	EKEEdNH
een afbetalingsplan	bHENFOK
een afspraak	>]DK[ID
een dwangbevel	fHFK?NG
een factuur	X@ZGJKA
een half	D?cFDWA
een incassobureau	fJEH@OJ
een jaar	R"~N6D%
een maand	RKVD:EQ
een mailtje	?J_KEJK
een nieuw	5aKIUWH
een nieuwe	BdLBSFB
een opzegtermijn	T?cLHL@
een pasfoto	HaINLLC
een reken	E>]JIKV
een termijn	O9aF?LU
een week	Z@<JYKV
eens met	N>AZILZ
eerder	;o:_CB*
eerst	R<iERI8
eerste	UNQV.PK
eerste jaar	]=PNLMJ
efectivo	?5?2r:/
efecto	GfFELN?
efecto desde	ReDE7G>
effect	8bSVQ:>
effect .	OXTYFI8
effect from	@RHTZFL
effect on	9cSBBF@
effective	H]PaD=F
effective date	UdKI@L>
effectuer	QWB;NBP
effet	UX@KTME
eft	a6B^L>/
eftpo	2EK@uD=
eg	-]IcL;L
eg ⏎	3WCeP;H
egger	JR;b<CA
eggs	b9E5O<V
egregio	<SRZZI5
egregio signor	JWRa7I8
eh	WS;=VIX
ei	FDFPIKa
eigen	URG-]AJ
eigen bijdrage	UCB2aFS
eigenaar	aMH7SG8
eigenanteil	c[?.F@6
eigenanteil ¤	P^E5NCB
eigentum	bZCL>NF
eigentümer	a;?C;>[
eight	Gf>aYF-
eight week	JhH>TM1
ein .	JOD)h9M
ein anruf	?]WHCX4
ein gute	dQGJGK@
ein guthaben	8TIdELE
ein halb	3^QCXJ9
ein jahr	F>eGOFJ
ein neuer	Gb@CNI?
ein weiter	Z7ZF:FR
ein ⏎	>;TIEDb
einbehalten	GR<Ja=8
eind	A-aCJGZ
eindafreken	Q:AdDC;
einddatum	,qQ:A<2
einddatum :	D]OI=I=
einddatum ⏎	>c;ESEB
einde	>mB<E?J
einde van	JZTMQL8
eindigt	HZaDS@'
eindigt op	DSXH]A)
eine	Kb6G9^V
eine frist	XAMV?J<
eine kündigung	Ba;<1B]
eine letzte	eHFEGNL
eine monat	i<N5KCF
eine neue	8o8C4HT
eine verlängerung	8jHGDK;
einem	BNXS>DW
einem monat	W:TGLKS
einen	KSWC8UN
einen blick	>PNM^MF
einen monat	O3^PKFJ
einen neuen	Di>KCJ5
einer	DTe<<MG
einer frist	F3gILFJ
einer kündigung	Ed?KGM>
einer woche	SEWF;KT
einfach	8Hg,N7R
einfach weiter	<5pI>G:
einfacher	aONMBOM
einfacher für	aONMBOM
eingang	T;SQKBY
eingang bei	[9XA9K[
eingang ihrer	AR@]QK9
eingegangen	[H?6_FA
eingegangen .	PQ;D]L<
eingeht	fCOBCL=
eingeht .	fCOBCL=
eingestellt	2WN9mA;
eingetroffen	O4QSAYM
eingezogen	.EL3uA.
eingezogen .	,1Q:uB3
einhaltung	LDcLIO@
einhaltung einer	QEaLJOA
einheit	gEFJ8D=
einkauf	S>KBO^K
einkommensteuer	g<BT5@9
einkommensteuer ⏎	eDIL:C>
einladung	==IFHGf
einlösbar	5e@67W7
einlösbar bis	6gC99O9
einmal	gWEI=H6
einmalig	B_AVON=
einsatz	ZZQD:EF
einschließlich	aS]Q5B6
einschließlich .	R[[E<J<
einschreiben	Q<UXSN=
einspruch	_BHVCE7
eintritt	N9BZ4UY
eintritt frei	@HJFFCc
einverstanden	EBgJQL7
einwendungen	MG8HLJa
einzahlen	QEHBaG=
einzahlung	wD@5-C>
einzahlung bis	bKKF=KF
einzahlungsschein	pC>C>GB
einzug	=<_RaHA
einzuzahlen	r9;8FC5
einzuzahlen .	m>E<:G;
either	KCh61?]
either party	:;iLHJO
ejercicio	AQV[KL@
el %	d<OV<L@
el .	OWBa>ID
el ;	FT?]VND
el administrador	aMKFLM?
el ascensor	f8J=KDP
el aviso	J8_DZJE
el año	ZEHO9BZ
el banco	hC=MMHG
el bono	C_?_FK:
el como	R]>7T?;
el curso	MbDDNG;
el código	dIIKAMJ
el de	@UFEUI_
el del	_HEA[D6
el dinero	e6C[3N,
el domingo	;XbF>G4
el día	_JG9HAU
el ene	O>HaGCK
el idrissi	E^EWSH:
el importe	[>LWKI8
el ingreso	cAH]5H7
el juev	TPMR8;T
el lune	SI^T7C=
el mart	P7FDTE_
el miércol	W@aFFHD
el nuevo	QAa<TKK
el número	ENWJ9La
el pago	w<D6CD:
el plazo	g9RF>IL
el portal	>PTa=HM
el primer	aEUHDMB
el próximo	a5_A;KM
el recibo	X"T+_BD
el registro	TLMY?LN
el resto	oAC97B>
el siguiente	C@MWaM;
el sistema	XSBX>KF
el sábado	V3bK6@N
el vehículo	Ta@IVLA
el viern	n<Q?3E3
el y	CCNaO;M
el ¤	e<U;DE=
el último	Ba?H^JC
el ⏎	J@XDXHT
election	./J8Y9r
electoral	:7@<:>p
electric	TJASH2W
electric cooperative	aMM9NM<
electric ⏎	REMbD:@
electrical	>eK@ZB@
electricity	CPGt"BV
electricity bill	;ILq&MT
electricity kwh	XGOG8Na
electronic	5EGXOaO
electrónica	L=E?_FV
elektriciteit	_S?@PK@
elektrische	;dF@:[=
elektro	Jb>UQ:5
elementary	R:DG@@b
elena	gXG95CI
eleven	TiEIG:A
eleven year	8LLHXEW
eligible	N4UYCb6
elk	K9a8OSV
elk jaar	J@^MDZ?
elke	5C_d1HK
ella	GY[>LGN
elle	YXN/S8D
elle est	aWXA2C4
elle ne	FaTJ@KO
elle sera	^<T;LHS
elm	ZI=[+>P
elphin	n;K@?B<
else	;_L?aHG
else .	a<SSJ?K
else can	<a<IGH^
elsewhere	5eH;EC[
eltern	XDRGC?W
eltern der	QML=:EZ
eltern ⏎	IWSV9HL
elternabend	P;<ABCe
elternbeitrag	ZFK>UIB
elvira	hLC?AFD
em	?NU[V8H
email	>8eNZTC
embassy	]PF9^?7
emeka	7Z=9K8[
emergency	bRRI2:M
emergency dept	PIMVYN?
emergency first	HjMMJL3
emessa	ZMB@HBT
emessa il	^YHDHI>
emi	X[C7T<1
emi of	VYHBK@;
emil	_fKR58'
emilia	HWFR=KY
emily	Q<C?>Eb
emisión	aAC>FHa
emisión ⏎	fDIHGK=
emissione	ZWHINL?
emitida	iMJB:B<
emitida ⏎	bTOH;FD
emp	CJMaELB
empfangsschein	aIJKCMK
empfangsschein zahlteil	aIJKCMK
empfänger	H7AX5D[
empieza	=6M@SCe
emplacement	C_KC]K7
employ	NKF:EDc
employee	+8@kMDa
employee :	3??cTH^
employee no	EJOaHON
employee ⏎	F=MH]LX
employee's	CBKFDKg
employer	1X8AJ:m
employer :	@ZB>@HX
employer contribution	:DLGEIg
employer's	??FAZGc
employeur	3^D^SJ>
employment	IV?G1>d
employment ⏎	E=K=EJj
empresa	EN[PYI1
empti	k9CA?GG
empty	Fg.;R>J
en .	G>NXQET
en agence	JVQ?6EZ
en année	Z>]MFL<
en caja	7]KWX@C
en casa	?LPa<CJ
en caso	XWPG@MC
en charge	MHK=VEX
en cour	2QkU@D;
en cualquier	_BRVIH<
en cuenta	.VX]aB0
en curso	QBaNFOF
en daarna	U9GIaL>
en dan	bLOC8AJ
en dat	9QMGa[J
en de	SE@MC@f
en december	eCDHSN?
en demeure	aE<EMTO
en deux	]D<SI<R
en die	^YBGJK<
en dos	j>WB4I=
en días	XaBJ>Y?
en efectivo	A<G7i=?
en el	JKKT<Ha
en enero	SQPW:IN
en espèc	ABK7i@=
en esta	JQ<I]W?
en febrero	G=aEVLA
en februari	DC<?WaV
en gaat	QXYCMC2
en gas	L>FS[IH
en het	R7RWSJK
en is	CO[J=LS
en januari	Q=OU>L]
en je	MFOB^?M
en junta	bMLHJMA
en la	a=N]?8L
en las	>:^YSHT
en ligne	PUWFC7N
en los	[a<B6TO
en línea	SJ@]PJ5
en met	PiQG?M2
en mevrouw	Q_KLCL?
en moet	Qj:H>H:
en nosotro	?RZNKNG
en notre	aCB/YI;
en nuestra	_?T]6H7
en op	QTAMaN@
en ordre	EO@BfFB
en place	O>BDYGS
en que	P[>@@JT
en recepción	KIaFPGD
en remercion	=]JKZNE
en schrijven	EaGMIKH
en secretaría	[VOF;ID
en su	?-NrV?1
en suspenso	aEGMENK
en taquilla	@VZJIN?
en tienda	EVBI]U@
en tres	X=KCYZ/
en troi	dKCW8P+
en tu	AfV<:U1
en u	?UPTJHN
en un	bXK91Z0
en uur	72SK]?U
en uw	Ma=HOL<
en ventanilla	QQH>^K=
en vigor	JZOBWH=
en vigueur	I?OAMS[
en votre	"BFtFF=
en wij	NUNHBZ8
en wordt	]FMI7JY
en zona	eGKGDLF
en ⏎	:VRSbI0
encaissé	FAN9aA9
encarnación	NYLF?KU
encina	L4>5VEc
encina ⏎	N997WG_
enclos	SHJX=AW
enclos .	ZRPHK;G
enclos form	=YV?D[F
encore	hCVH;<F
end	V^RCHN8
end .	RVL?WB;
end date	7aEJbB*
end it	M]NBEH9
end of	ZYO9J5L
end on	LfG7S<7
end the	J8aDKGa
end your	[Gb>7AI
end ⏎	Gj?LCC<
ende	E=VH=<i
ende :	5:>A;Co
ende der	O6OERFX
ende des	H<hMRM7
ende januar	cEDIHLD
ende ⏎	;hPD?G=
ended	D3BSW<e
endet	6aR-Db=
endet am	B>o7<[#
endet auf	C@ULgGC
endet mit	:bGA;GP
ending	5bSIR+]
ending .	a@FGK@P
ending :	JIMS_L9
ending balance	:EJ@=Lg
ending in	97Y=iBB
ending on	Z]VHJ;1
ending ⏎	GZ^QN8?
ends	"e^+Fe:
ends .	8eXITQ4
ends :	AYYE?QD
ends and	>b<GPDU
ends at	=]Aa?W8
ends february	9?KG[LY
ends january	9UP@Qa5
ends march	6SC80U]
ends on	1ao7O;:
ends ⏎	EBOG?;c
ene	ZB6T[8;
ene .	E=BhIE;
ene ⏎	aSI8O@2
energia	QT<OR:P
energie	Dq/RBID
energie haven	WGLY>JD
energie ⏎	Vc?0MD;
energy bill	NHIE=YZ
energy ⏎	NU<LL@W
energía	16XL[G_
energía ¤	@C^DZJB
enero .	>OTUEIU
enero :	GATG@Hb
enero ;	72aDXIV
enero a	aAT9RDL
enero al	DPE>9gC
enero de	VF@FbBH
enero el	_G@JPLM
enero la	=E?YaLJ
enero no	GO:YTXM
enero por	MEaAH@A
enero que	QH=R_F>
enero se	7:LHfLW
enero y	>"a?LS_
enero ¤	Q>RaOD6
enero ⏎	G"<RMUd
enfant	IQ]MRS0
enforcement	aJMMUH?
engagement	M5NMK_J
engine	VUI@?_1
engineer	"KG;JHr
engineer :	>@KFRJa
engineer ⏎	DELUFMa
england	?XJIQMV
english	QEA;@=h
enjoy	PPQPG0V
enjoy the	N0OOaBL
enkel	NWGH=IZ
enough	V5pPIR+
enough .	?:[cGG@
enough in	M=MF^L@
enough of	;:lKET;
enroll	[F4<ZDR
enroll in	]F5=SFV
enrollment	aILG?NW
enrolment	Y-V;9YR
ensemble	@H[ITJT
ensuite	hMSKDK#
ente	a:@<VEN
entenderá	?EjJENA
entenderá prorrogado	C<eMIOG
enter	Aa;@_PL
entfällt	BR>Eb=V
entgelt	G:V?8B_
entgeltabrechnung	B@KbGG?
entidad	dEB;SI@
entidad colaboradora	eIFAFJD
entiende	Y=bMDL;
entiende prorrogado	GCfNKOE
entier	HU[Z@J<
entitl	NaDa/?A
entitl to	H[Ea3BI
entitlement	Hc997;R
entitlement to	AgKDBJ<
entièrement	CaECZLH
entonc	Ca7RDDZ
entonc no	TZBQ5LT
entra	6VZJAWP
entrada	^IK;C@U
entrate	]QDX5H?
entrate ⏎	OUE_;IC
entre	:JJS;Gj
entre el	HHJV,Dc
entre h	B:aS<J[
entre las	<=[GGK[
entre le	>PCW=TZ
entrega	IFCh%6P
entregado	Q=CZD:W
entretien	II=Ja>V
entretien chaudière	P7:?]@a
entri	VKV2.3^
entrichten	p6D&=U2
entrichten .	Y:M=I[9
entrichten :	dGH8@GG
entrichtet	CPG[=IX
entro	k0VM7NJ
entro :	SaT?0Z9
entro e	ZKLXAE9
entro giorni	V:YN[I?
entro il	_'PU<NV
entro le	BWSHVI?
entro mercoledì	8WbC@D6
entro sabato	d>ZA5=9
entro venerdì	Z<F@H@U
entro ⏎	R;NLO@T
entry	Ma8EUKJ
entry of	J;NMMNe
entré	8bEG9>V
entrée libre	9<AECMi
entschuldigung	1DJCXMf
entstehen	KQG:V@T
entsteht	O^FU;H;
envelop	VH>TW=H
envelope	nO=WE80
envie	NPaKFK>
environ	M?AX8SZ
envoi	_AJG=HZ
envoyé	a6a:LG8
envoyée	?ZVHXMI
envío	YS8PLJV
equal	RWQ;NIQ
equipment	5EX9RZ[
equipo	AcOA=@L
er	TCG6R<e
er avril	7AQP[@V
er bijna	NUC>>D^
er een	UEaJMK6
er février	]FK>SHJ
er geen	@SaKEKE
er gilt	;IM[KKa
er is	QQZJ@KH
er ist	R5^BNGG
er janvier	SOT9SOG
er mai	FZKH]M>
er mars	MJF?C9h
er nicht	U7JEGJ_
er niet	a^GH4JF
er nog	CcOIBLA
er octobre	>ROaALA
er op	];>X7JV
er semestre	AKIHbMJ
er staat	G5]F_F;
er trimestre	VA@PNAO
er verlängert	U=DLFL_
er versement	nIJG/K>
er weer	Y?XNINB
er ¤	a=BB?J]
era	V,)Nn@<
eraf	SXAD>^5
eras	5pJD4?<
erbij	SN[LBJ>
erf	_QSCJC<
erfolgt	>]Ni92,
ergibt	a@LV3G9
ergibt sich	gBNL5H:
erhalt	d=C=FKW
erhalten	4H7ZmAA
erhalten .	D7>Ie<]
erhalten :	ZHKN3H[
erhalten am	4cDHaL@
erhalten sie	3?Qc]E/
erhalten ⏎	bFJ;QF>
erhoben	S:B9^CP
erhöht	a8YE<HT
erhöht sich	[?BIDM[
erinnerung	ZVQ:[B1
erledigt	6@Cc_F8
erledigt .	9IJY]KF
erlischt	Ep6<;B@
erlischt am	:kDA>C7
ermee	@UaLEMI
erneuern	;6JCTGb
erneuert	TB]6T?R
erneuert sich	:RdLHO=
erneuerung	;_QHSH7
erop	VH_END2
erreichbar	L>aLGOH
erreichbar .	L>aLGOH
erreur	W<@PZC5
erreur de	_@?MUH?
error	5H:QW6d
ersatz	?fMFED9
ersetzt	NMLMN=V
ersetzt .	9U[H_MB
erst	^+BOJTV
erstatten	O7DaG;T
erstattet	U?XU8JR
erstattet .	?FS]CMV
erstattung	J?PhAG9
erste	bMYR%U<
erste miete	aFQF?ME
erste rate	aBH>DZH
erstellt und	O@UKSMU
ersten	a7KM]U-
erstmal	:G_IZA5
erstmal am	>VG>bK@
ersuchen	h>P@?G>
erteilen	^ILI>KY
erteilen .	aONMBOM
erteilt	[TLEPJ=
eruit	CYRLTK;
ervan	I9hJIL>
ervoor	9/THaWI
erwachsene	B]<FYFH
erwarten	dHI:3D[
es	HDaGP<a
es am	=[DA:>^
es bei	aGKMIOC
es bitte	Xd>N@LA
es de	VWQSFD1
es einer	Ed?KGM>
es el	TXK?NIM
es gilt	JAaISNA
es ihnen	:M<d<FY
es ist	9ELHhM9
es kommt	?@aD[JA
es liegt	[@aIMLC
es nicht	NXYW8KB
es nur	aLCE@YA
es por	C<QJWM]
es sei	WDaLIM7
es sich	a?IJINU
es sind	baD<=H<
es un	SMF?3Id
es válido	]:hKII4
es wenn	aONMBOM
es wird	<H]IHIV
es ⏎	T3T;Z@D
esa	IZ_=HB1
esa fecha	O^M?KE8
esch	aEEAUE<
escolar	@ZAYGIT
escribo	GUFZVI@
escribo por	H@L[WJE
escrita	AJbOLPM
escrito	VPZ@PF>
escrito con	Z@HK[NC
escritura	j<?D4AQ
escrow	6IMjSD/
escuela	[8G:ZCH
escuela infantil	MHF@^IF
ese mismo	Q]>HXM9
eseguito	YQ9<MBR
esito	NaL=QE8
esos	QP@GWLX
espace client	I=eGLMC
español	6ZEI6^U
especial	7YE9[A]
espera	]R1T=GP
esperamo	QSW?UF8
esperanza	ZULH>FM
esplanade	Q9JGZ@M
esporre	BVGB=CZ
esporre sul	DSHB>D[
esposito	7FPFGDj
espèc	J=E5f=9
espèc au	hHID<JE
essai	==lI>8D
essay	2<GR2Fn
essen	^>N>PFM
essensgeld	SQH4[B4
essere	I3Z@V^E
est annulée	>CEGaIZ
est bien	3ON>lJ=
est bloqué	F<XNLNZ
est de	?Ng?V;C
est due	c:fH7M>
est en	)ZYFeW8
est garanti	G^aHCC=
est là	ZCU8MBM
est parti	B?DQ^?Y
est payé	aADX4ER
est reconduit	C2cI@IS
est reconduite	GDcNLMB
est sans	F>JBcKS
est valable	9cJGV>G
est à	]]3)IYM
esta	fO/PPGK
esta carta	[:;T=Ha
estacionar	_AG@QJC
estacionar en	_AG@QJC
estado de	L?ZCULK
estado ⏎	Q<JTUG>
estamo	O?ORYNI
estar	aL;8JDT
estará en	=MRXZM?
estat	XPB92B]
estat ⏎	VTG=8JV
estate	YDJaL8B
estate of	S?Hf4<@
estate tax	WNOAVM@
este	Q2b4Xa=
este aviso	BI@AT_S
este año	LBgH:K<
este correo	=_IZIL@
este papel	aF;C?;W
estensione	AcGFCF?
estimada	N[>WYB9
estimada señora	:XTZWK:
estimada socia	<aOGZL@
estimada sra	WR;QZE:
estimado	7XVURTA
estimado cliente	A8VaWG:
estimado sr	7SSQNHX
estimado vecino	V[EIRN?
estimat	WR<G#Q]
estimat payment	[JMUAL?
estimat tax	mTH*7GK
estimate	1%B@@nc
estimate ⏎	.5G?3sJ
esto	4LOHRW[
estratto	SHQ3SBQ
estratto conto	M>?2XAU
estuary	@IK]]GL
estudio	RGC[JH7
está	KGG8c8T
está en	JaACSHK
están	G7WEJXZ
esté	O^GE8JQ
et	T^@DMKL
et aprè	a9Z@=T?
et c'est	]>SECBN
et de	C^8IcUB
et décembre	RGI=QKa
et fils	WMC?ZB4
et h	<6^R9Jc
et il	W]:6[L;
et le	QNGI5Jd
et les	]OO8QDH
et main	IaKKHHG
et mme	IUXC]E6
et ne	Bf9NHXD
et nous	>YKPZEN
et novembre	[G@BVJS
et on	7E]?bAK
et rien	9P:H[[U
et sans	eO;H;IV
et si	N?MLYWE
et signature	CVJKHa@
et une	HIMaBMH
et votre	4aJ>aDS
et à	^=]CFI:
et ça	]@IK<^H
etwa	CVBd,OC
eu	OMY0TB_
euch	H7W[RED
euer	_;^;:EI
eur	y+5aME"
eur .	T,S_3c7
eur bezahlt	gOJ=7H<
eur by	lELGH>3
eur fällig	e;L<BI<
eur ⏎	h37Y[/%
eure	a9<XW>A
euro	~'AEcW"
euro .	n>IXAa"
euro al	?XaBA<>
euro che	RAaEQKC
euro e	a_AJ>M@
euro entro	SCD>]G;
euro ist	L@A>X]9
euro per	OWGG>^<
euro ⏎	u"7%]L1
europa	@aTH@GB
europe	BHGHELa
eusebio	BbNCCF@
eve	Q=UABbO
even .	WS<HUN6
even for	YX>O@AL
even if	KRWTVE=
evening	P7H;[=U
event	C6CU,l?
ever	4GJQ=aY
ever .	93FT8^[
evergreen	W^.;Ia@
evergreen insurance	Hp0KFLE
every	?HB;EvM
every day	U?JGI]H
every four	PDGeFH;
every month	Gi=AP;U
everybody	YMOQ93Y
everyday	GV@EAI^
everyone	SaRAPM7
everyth	@3-YTd[
evitar	a6dA=B7
evitar la	]8aA>B8
ewan	>JEaAE]
ex	CQR^PE?
exactly	A6a@IIa
exam	aNHKEJG
exam :	?UYMKKS
examen	Ta7REW=
examination	j*;W(2T
examination fee	aEMKIL?
examination ⏎	S6F@><]
example	"Y["N~F
example .	;6]C9b]
example ⏎	*b_;GYC
except	PM^XIC:
exception	e;B>:KP
exces	NXYa#=)
exces ¤	P]]G4A4
exchang	D;IVa>M
exchange	ALA0T_R
excl	SMfK3L?
excl .	SMfK3L?
excus	5=EBTDe
exemption	X>L;SGZ
exercice	iICF>JE
exercice ⏎	dKFHEMG
exigible	m7:1OA/
exigible le	h9>7MB6
exigirá	aJIJAMJ
exist	;VTJ[IH
exit	>bTJM4G
exit fee	AjMNI72
exp	3c9NIY4
exp ⏎	DeGE?FD
expect	H48q#-a
expect it	OWKaCM4
expect to	@;Ia?Fa
expedición	>c?@=DK
expedición ⏎	A_CA?FM
expediente	a:H7UAH
expens	8DEhP:M
expensa	a@I?HDO
expensa diciembre	jGKC9ID
expense	U[DB>CS
expir	@pK)/j,
expir .	d6<;HYK
expir :	.d:C;a1
expir feb	@UEIV>U
expir on	CyT:#2(
expir ⏎	=m=@JX-
expiration	,hS=0e>
expiration date	4WE?6hL
expiration ⏎	DcCIELD
expire	&kR0%LT
expire le	8Ua;:Z1
expire on	:J=<8:h
expiry	TlH=B:7
expiry .	I[WMEN=
expiry :	JjNNMN7
expiry date	bRH=<6P
expiry of	R[LL?K@
expiry ⏎	<aEGaG*
explanation	DCNV:Na
explanation of	DCNV:Na
export	8^Kk.@5
expres	6>JdOS<
expte	RVB=ZG9
expte .	RVB=ZG9
extend	Cfg87>8
extend .	;l<GFI7
extend by	E,pCBJP
extend for	BQhKIJ7
extend it	=hFEDG<
extension	LcGJH?I
extension .	WZLGVB0
extingue	]i3I>J<
extra	MF<W@aI
extra .	Y0VGBb7
extraction	U=L8_F7
extracto	EDRE=Nc
extrait	ICUNI@X
extraordinaria	V@BFPHY
exécutoire	eHIGALH
eye	T.:?R=l
eye clinic	U@JJCJ]
eyes	W[TP?D:
ez	8bAG>B_
eén	GaFE<a>
f	Ij=+a6K
f .	UX;@];<
f :	iGP>;LB
f cfa	[HILWL:
f lli	5SRAdH@
f ¤	a@QC?KY
f ⏎	+d:5S?V
fa	^2Z/%TW
fa ⏎	M]JJ>?W
fabbri	Z;VT4CS
fabio	aZCX:LC
fabrizio	Q]OA:CK
faccia	TZQ>7HM
facciamo	?:bLELR
face	NXV;JUK
fach	T<^JUN=
facile	UY??XD=
factory	8aD?RCR
factur	X<a?LL=
factura	ZD>GW7J
factura .	X:P<IGW
factura :	3fY?CMT
factura de	E6F]UGP
factura ⏎	g0A7ADO
facturado	PGJb,JY
facturation	aBWWCL9
facture	^,D;e8>
facture .	@DKa[KC
facture date	U>JDWCC
facture de	a?GYDDB
facture du	[;;DVAH
facture f	a;H4NF>
facture n	XBI>O@W
facture ⏎	[9C7M@V
facturé	a5HAPEW
factuur	aDDCV;,
factuur :	TdJ=?LE
factuur datum	M=RJZG>
factuur januari	X@CDOJG
factuur niet	>JUNbOI
factuur van	a<LJLD2
factuur ⏎	Q<?7a@H
factuurdatum	oA:E>IC
factuurnr	aDBBJKE
factuurnummer	dI;KILL
fahren	=FVI>Ja
fahrer	L@EORCV
fahrrad	O9:WXDT
fahrt	MJPUD?V
fahrzeug	;dFB=DF
fai	aD?Y;J>
fail	lDbL4:8
fail which	hGb?3F.
failure	D?I<8jA
failure to	D?I<8jA
fair	%Cac.I^
faire	M9PQV:Y
faire .	;>5SiBY
faire parvenir	kA@7.CU
fais	IOPXU?@
fait	FTHE>Kb
fait .	BJaMKJJ
fait le	XH?=;Pa
fait à	DSB@aFR
faite	IYPDXJ;
faithfully	R2VEYLV
faithfully ⏎	Q3VKVMZ
faktura	[/8%b3(
faktura ⏎	L5>+h91
fakturadatum	h;A65=;
fakturadatum ⏎	h;A65=;
falegnameria	qQJ4-@I
fall	hLIDPD9
fall away	3aDWjD)
fall due	n3Q1RD*
fall on	dAWN7S5
fall sie	UOYF>LP
fall to	gPE<<I:
fall ⏎	@@JHVBa
fallen	V8;E^IK
false	VASIXM?
falta	YB<MZ:S
falta de	Z9DF_JD
falta que	;6QaRJV
faltan	eT@?BH;
fam	OT2>M]M
fam .	OT2>M]M
famiglia	1LbRRNP
famiglia ⏎	H@_I@WG
famili	dJ8A9-a
famili who	e9SAPF6
famili ⏎	V.9<@9h
familia	ROSTNC<
familial	2N>]2E^
familiale	Y>NNWND
familiar	DOTPaI7
familie	QZOTT3/
familie yildiz	NAUW@LP
familie ⏎	F_LG@CJ
famill	_?CHLFL
famille	LYVNPO7
family .	V:DAVVV
family dentistry	bKLI9OT
family ⏎	:aWSTI=
fancy	@ROUEIS
fanno	b=UE:E@
far	aWP=7<J
fare	M@KI[TL
fare niente	;5Q[UX5
fare nulla	:NUCZOQ
farm	_Q?ASFF
farmacia	M3ASaDJ
farmer	UUIY=DJ
faro	I@HJWHW
farrow	VAW;LFR
fast	7^C5DaQ
father	]IH<LGU
father's	L7MKQKc
father's name	G9MMSLb
fatima	5UXFT@]
fatta	L<JAPJ_
fatti	ZFIW;LE
fatto	a?_=5IH
fattura	a4:?_;-
fattura del	XM<JQB7
fattura di	[@UBJKB
fattura n	a2>:PEC
fattura ⏎	P8H3_A;
fatture	]^KN,JC
fatura	f281W74
fault	Tk@:M7@
faut	R[Y2KDD
faute	M;S7ZEU
faute de	X?UE:GY
favaro	NSE;>A^
favaro nino	LSE;?A^
faveur	F:;gN@1
favor	ZHAe'>H
favor .	eKUF=LI
favor :	M^G_5J9
favore	UOQj%9<
favour	>TJf>E<
fd	@QEMDLY
featherstonehaugh	;aLXRH:
featherstonehaugh ⏎	FbLa>L@
feb	NKE6DaU
feb .	G_9MMFM
feb :	N:Z>87h
feb ?	sOD82;3
feb am	b>X_:A3
feb and	NVQS:a9
feb feb	TALEaY;
feb for	8E]^;AP
feb mar	_:G?7<Y
feb or	XWD?;<Y
feb pm	W=GDKWQ
feb to	CAUY-aL
feb ¤	p4<@CM%
feb ⏎	VPP:Oa3
febbraio	>LO8Dda
febbraio .	0Vd*9aT
febbraio ;	FPWI?IS
febbraio e	5H]VSAR
febbraio ⏎	BH<A@hW
febrero	HNS@@[R
febrero .	:fU:H1S
febrero :	P<YJHH[
febrero a	UQ<H@K]
febrero al	<6DHEEk
febrero y	OJb;:8S
febrero ⏎	A3F?9[b
februar	S?YVMS=
februar .	F@aR:RM
februar :	>[LJDJR
februar an	>B]JJJY
februar aus	:9VSZHX
februar bis	MLL?:Q]
februar und	FY6R7cA
februar von	OFb?SD9
februar ⏎	JS:%]KT
februari	SEIW<UR
februari .	@]KUARL
februari :	=89Z[aE
februari ?	[>>GI?[
februari de	8@WB[]?
februari een	?ba>;H4
februari en	N[WG6II
februari is	T@TCKLU
februari om	XW=C;CR
februari tot	?:_LCKZ
februari zijn	@W[MJNE
februari ¤	M(eb2P/
februari ⏎	TT7DKLT
february	SGCH5b_
february .	MTOT@WF
february :	M+ELPMe
february ;	LWOK1KT
february ?	pOF288M
february am	4>KBAAn
february and	]HS9AaC
february as	9;?>jBW
february at	A4UN*Dq
february between	A?KCAGj
february fees	ILNE^G=
february for	ESdO@S-
february from	^5;E=;f
february if	UH5FCVa
february in	TRZZCF7
february is	F?O7gTJ
february on	fIM?O;=
february or	mNA5JY*
february paid	ROOFQN<
february please	J;IZ>BT
february pm	O6A92Ya
february so	Ea;QNIK
february the	YQM8<@]
february then	8YT9=]6
february to	F:^6-^a
february unles	TiO:4?6
february until	>?DKHV]
february we	XR5;=OU
february we'll	GSC4QMZ
february will	c4@5-Cb
february with	8BPFAiF
february you	QMZGB>U
february your	3VFQJP[
february ¤	[5<JSR:
february ⏎	RG@>HIe
fecha	ONMOR=P
fecha :	?GA1nFC
fecha de	GaNa8=H
fecha límite	yKV="G6
fecha tope	a<[F8LO
fecha ⏎	K@EO[EL
fed	GAHgBL>
fede	@:WM^LF
federal income	FKNCEMb
federal tax	CNOaLOE
fee	a5E@Yc4
fee .	J:Y)aUK
fee :	eGKJR=:
fee appli	NDMV=aD
fee for	O6A<M[X
fee is	b-V3MPS
fee of	V6PA=fF
fee r	W:?ELCZ
fee receipt	=UIIcLB
fee rs	]CDX/?K
fee ¤	WULIX@"
fee ⏎	I6@^MZJ
feed	R:CPTAN
feel	TKYGBa8
feeling	:<mGUE9
feeling .	C?fKCKD
fees	z>J0T(<
fees .	JU@?TFR
fees :	M]GAa@2
fees and	I9HUXDS
fees are	XSQAXD:
fees for	];A6_<#
fees ¤	yOA/89E
fees ⏎	e8M7RA0
feet	@a@YEXA
fehlen	V2?Y6AX
fehlt	u=9A8L;
fehlt noch	n@AD:L=
feld	ZP?<TEI
feld c	SL8DYKO
feldman	SBLZ4Aa
feliz	@PHNZSP
feliz año	DXIUaB6
fell	bFG<UCF
fell due	j;EHBM>
fellside	5[DYQa5
female ⏎	GCLKJLa
femi	G?Ea6:f
femke	VWD?QHJ
fenc	bOFDFS<
fence	BQ6]Gg5
fence weld	]OH^>H3
fenland	JVH;T=W
fenna	AYG3_UD
fenna ⏎	R_?BVC5
fennel	<PT]UB>
fennimore	<kN;7EK
fenwick	HCMW?EZ
fera	G<]LaKF
ferie	:;LfCEL
ferien	HKGMH?^
ferma	?cCCKGN
ferme	a9a>S5H
fermeture	=9RG@Af
fermo	NMNC5B]
fermé	KN?M@XY
fermé le	Z@HJ?XS
fermée	D4A?A6p
fernand	8^EU;DP
ferramenta	Wa>FWD?
ferrand	O8BNWB[
ferrand ⏎	Z;FN7G_
ferrante	VMTa8?G
ferrari	G9SLUJ[
ferreira ⏎	ASRaW<5
ferretería	RPK3^E8
ferreyra	HC;WC^U
ferri	TVC=S<L
ferrovie	8ZKPXFT
ferry	Ca>NJ<W
ferrybank	KMA;15d
fertig	X=DOBDW
fest	?baL0PE
festa	?WX?HBX
feste	HWII=I^
festgeld	:gM::U:
festgesetzt	aCD]4FE
fetch	JV>Y7?S
fetch it	@>HZ?OZ
feuille	^RRB@EF
fever	R;LKJJc
few days	b:QEZG7
fewer	W>aKILC
fewer than	W>aKILC
fi	[JTG=ET
fianza	>_B]2BI
fiat	[A@CXHJ
fibra	URH1M^0
fibre	GKF5ab1
fibre ⏎	QNJLXS?
fiche	:SGbIJ@
fidélité	X9B3Vd1
field	Z_G.A:P
fiesta	GGFD8Za
fiet	6D7OCaa
fifty	:]ABUZE
figli	bOHL@L@
figlia	N@RLSMT
figura	^F8B5Hd
figure	R9QXZD<
fija	WVFa7KS
fijn	a3^FJC<
fijn dat	Z4_FJC>
fijo	ZWXD1V6
fijo ¤	jMNI6MK
fil	<SYaAG>
fila	IeO<LG0
file	IWa*G>V
file .	^MR;0C^
file :	ES?LQLW
file ⏎	7V@C_FX
filed	CSC28Xd
filiale	;?_7?aU
filing	f>JF8AM
fill	@JTFBQa
fill a	BAHJHGe
fill in	(AaZ6YX
fill up	@[RHHUG
fille	[8^R@;C
film	BZR7XR5
filter	1:T=SCi
fin	?lRG0S=
fin .	91hMIJS
fin de	AiXK3N#
fin del	aa<KDLI
fin du	I[MCSF5
fin le	Kc=:7a%
fin previsto	J:?KJJg
fin à	R@XNYNA
fin ⏎	BiAI=I>
final	L08RaXO
final balance	bANWCG>
final bill	:=GEdBR
final date	fILH<I@
final day	CKI<BbI
final de	U@Q[>LC
final notice	_;<G@c.
final payment	Q?K7cB:
finale	F1@<A<o
finaliza	GX]KDK9
finaliza el	GX]KDK9
finally	0OeF:FT
financ	KFGMEFa
financ publiqu	PKJ:KJa
finance	bD4VCTB
finance ⏎	V,AVb>;
financial assistance	SFN=ZKJ
finanzamt	U:5XK4O
finca	A=G.f@Y
finch	M[P74EY
finch ⏎	QWN=>BT
find	D7BaD]a
find a	6:GTEPd
find it	@8C^Pa>
finden	>OWAT>U
findet	K3XTCVS
findet am	6<>WMYW
fine	aMD"[=J
fine .	S7OCa@R
fine :	b?JE>Z9
fine and	[>I>^@6
fine del	M^HH@NF
fine if	g@FJCGB
fine of	iLEFAD;
fine rs	cFLLELC
fine ¤	>=J>n;3
fine ⏎	gMQG;I=
finger	X-bRZB2
finger .	^5UCYD<
fini	05YBUDd
finisce	8^g826.
finisce il	.a^;9:9
finish	+uC"NUA
finish by	<N9B9Ci
finish on	3sM%F<D
finit	EX[PM?2
finit le	9aUDAF>
fino	GTUH<JT
fino a	QIS9ZZ9
fino al	GVQJ8EX
fintan	;RD[YH7
fire	IOEJ?3a
firm	aNTA:HL
firma	HDJZ3XY
firma :	4OLQIE]
firmado	P?L]49U
firmata	77aL<aU
firmato	?;XBPXW
first	U8BYF[S
first aid	8i?:GIF
first bill	YF@JaNE
first clas	^>OJF]A
first day	3YC90Mg
first half	ZBIGX=J
first instalment	KDXHT[?
first lesson	EQaEZM5
first month	].ET5j2
first name	JDNIKLa
first of	vJ;1;:0
first on	:SW?a?T
first one	f<Q;T<>
first payment	]3Lk6G7
first term	G4RMCJd
first three	HDEIFc@
first time	8T?FkE7
first ¤	eKKPK6C
fiscal	?;W>7Za
fiscale	9WTKYEU
fish	JQ8K/Lb
fissa	QWDAZE<
fissata	MRXNIN@
fissata per	MRXNIN@
fit	bWJEJ=@
fitnes	P[M;PQA
fitnes ⏎	W]FDX@7
fitt	?4B#YmV
fitt .	C9G9LZ_
fitt ¤	N7C?^7Q
fitter	OGHIGa>
five	BbZaA'E
five days	UWKW>HC
five minut	@OKJJI_
five week	9a]@@@D
five work	TFZA^I;
five year	7fU[4<B
fix	Ul23HC:
fixe	Cb4N^J-
fixed	9xE2H6P
fixed .	H]RIWK:
fixed rate	,eL@9Oa
fixed tariff	MJbGGIM
fixed term	8j0@VC=
fixée	cGPHCC>
fjord	GDHDFf8
flame	ccMA?E:
flat	MR=NNCV
flat .	Z^JIBB=
flat b	^@H@PLS
flat ⏎	@HSSBM_
fleur	D8J2]>c
flexible	HYDB@BY
flight	RG9X"P]
flight from	U@JSA[F
flood	4P@^C<]
floor ⏎	=9QIIWe
flor	T=LMGLa
florian	D>aa<EK
flower	J5FV:;a
flown	ZeFA<@4
flu	/EU>9<n
flue	KDD2a<V
flue swept	N;K7aA:
flur	LcG;7U@
fly	<m8-ZI6
flying	WPJ<;a:
fob	WKO=^C7
foglio	a[OG9G;
fois	h;CILH@
fois .	H>D^EHX
fois :	dBES5@>
fois ¤	]AEEWI<
fois ⏎	j@M77DE
fold	OM=@9XY
folder	<H?VURW
folgen	X]?IIMG
folgenden	9GUA[aD
folgt	LDKY;CV
folio	?7FLSF^
folk	EVY?ZP@
follow	a>LSMHB
follow .	_8NQKCD
follow in	>=WCcFL
follow on	[WTDQM<
foncière	K:AH]Z9
fond	UI>DA5a
fond de	C=BEXGa
fond er	^LJILL?
fondo	KCH]D5X
fondo de	WGIYEG>
fondo pensione	:@@a<?a
food	Ma7@LGS
foot	_9RV?FJ
for	JJIEHaX
for %	;<GECi:
for .	bB<<P1V
for :	NL8>]LG
for a	5Z^3@aM
for all	D]BB]S2
for an	RM64F=f
for another	O9u240R
for any	@YLO[I?
for anyone	7MRIHk5
for april	CEDHP;a
for as	9YPFUCU
for beginner	LXFR9DO
for being	f6XRL?:
for by	B;DQc7P
for choos	ScK<FED
for christma	MSOSDY;
for collection	JYJa7BN
for days	?WcG=a?
for december	a?G9aEN
for delivery	6>I5TaW
for each	fST@>J9
for every	MIX?7OW
for february	[)8+e6Y
for five	@VEU=H[
for free	^KDCA^@
for from	:MWL_KY
for giving	<8@9M^W
for good	a[??OE/
for her	@a[KJE<
for his	VXDA:BS
for home	H=DG?X[
for income	?CNB]JX
for information	4=@6U@f
for is	f8FE>BK
for it	Z+Nm73<
for jan	]:BT78Y
for january	V4>:cJF
for jury	BBJFIHe
for lett	9SBDaFI
for march	Z2a8O;J
for me	^7B@ECa
for money	R7>PLDb
for month	/eV>Ka"
for more	Q_UZ?I4
for mr	TXA87LT
for new	8IH:NbO
for next	HC_C5:a
for nine	KbF0ZE4
for non	UT7H<L^
for noth	9[?BZON
for now	YJG@9D_
for october	ZNOL[N;
for on	Q3@83k5
for one	DWa4Oa"
for our	Y?VIF[9
for paying	>KO7kHA
for payment	L:E3j8G
for renewal	-b>:[QE
for room	K<GXPGV
for sale	JaHJ<GC
for service	DjHHIK1
for shopp	46HRc<U
for spring	O;DBWSP
for staff	U@XSDLS
for stay	>J:E2cY
for successive	C:kOJO?
for taking	[ZXGAH?
for tax	C;KCC_Y
for that	FEY[P8L
for the	S0PVKE^
for this	WRM^JG0
for those	8;DVQDe
for three	IdGYQ:5
for to	EHMJ>Kc
for twelve	7^U]9A@
for two	/}ERFI"
for up	YIYY8@M
for which	bSX:CE4
for work	:eGc3BA
for year	??a>79h
for you	UKKaRB?
for your	YE<,URR
for ¤	BFS@Eu3
for ⏎	Q+VGNaK
force	EYQ5N:R
force until	;VS>6AZ
ford	RI>C>[T
fordern	gFEIAMI
fordern sie	aGFNGOL
forderung	]?>3WCO
foreign	AfKIJL=
forfait	RDURK;L
forfait ¤	YD:DVJB
forfaitaire	j>FFLE?
forfaitaire ¤	d@GGPHB
forfeit	MWW79a0
forget	"ZC2u5I
forgiven	3BMAp?4
forgot	]RBXCH@
form	DFQAC6j
form .	C8aXIGZ
form a	DkIKGH5
form and	FC7D]FZ
form by	MDMS@9a
form no	E:JZ@Ga
form of	AESJbFM
form to	ALcQ<FQ
form ⏎	UZJ;J@M
forma	=TS7gBD
forma de	>MU9fF=
formation	8]ME;>V
former	FE<PGcI
formula	=BUETRU
formulaire	bc=B<D8
formular	hMIG;K@
formulario	>CCWCG_
formule	;]SDLNG
formulier	PV;Z8@Y
fornitura	gCO?GJB
fort	FJe96PU
fort .	E?gJEM>
fortbildung	=iK??C4
fortnight	YXNRGF<
forty	9aLSNT<
forward	M3NGJ4f
forward to	ZOLJ:DT
forward ¤	8@QZIB^
forward ⏎	R?G;/Hk
foto	Q_N;EAH
foto .	SQAH@M[
found	PXFOaG5
foundation	WUHWDD>
four of	YYOG?E9
four week	Q5ah<5P
four year	Im<@ED1
four ⏎	<KDFaAa
fourniture	N]GJBU@
fourteen	bPKEHB;
fourth	_UIKBG<
foyer	SGOSA>X
foyer ⏎	N=UX:DR
fr	XFF>L.[
fr .	r/SL82A
fr uhr	G^KE]J8
fr ⏎	7[>CeBP
fra	;ULJaKS
fragen	==XAYZL
frai	R?H8LhC
frai .	aB=H>[B
frai de	QI<<Rg"
fram	?<L=dV;
frame	^a@:F7A
france	:TJAaFW
franchise	a@VJT@7
frau brandt	G_GUF>H
frau dr	I^ZOED<
frau mag	^P>S6FM
frau petersen	Ea@F9DY
frau wolter	YRP-I@R
frau ⏎	R4IAaYK
free	/J;86~Q
free .	KI*(TQa
free cancellation	;>9=G1l
free entry	;d9HWJ6
free for	LDJ@<]W
free hear	C@HFJf=
free month	>][=0.N
free of	?ETX<2a
free on	:VVGDGY
free to	9b9??ZA
free trial	;Tb@?K;
free until	=IVIA:c
free with	W;[I>a;
free ⏎	N4=;:j:
freezer	;DEX<@c
frei	=[:NE3_
frei .	FjM>>F7
freiburg	9HTEZLW
freight	VDQD>ZT
freitag	[E[Q/SH
freitag .	MN[U?JE
fresh	1n@VC9J
freuen	/QHPQSW
freundliche	ERYTTH;
freundliche grüsse	CXQOaI/
freundliche grüße	OE]V8LR
freundlichem	E]=V5LW
freundlichem gruß	E]=V5LW
freya	mBGA9>F
fri	A.D&W"r
fri feb	MBICa;U
fri jan	T8B9B<i
friday	]7RcC,H
friday december	X=Da6;O
friday february	7QTaa=0
friday january	N9RIWCV
friday march	YSLWA9D
friday may	fJNCFLD
friday th	XJVR==L
fridge	:4BXA6j
friedhofsverwaltung	cW;>.IN
friend	=U5*]iA
friend of	/I.,[__
friendly	aEAY9UK
frist	ECYJ_?G
frist .	RXC@WH?
frist bis	L?AT_H<
frist kündigen	?cIA?G:
frist von	I1hHMFH
fristgerecht	Q^7@WJ4
fristlo	qB?F8MA
from	>P<MNY^
from .	V1@W1Ld
from :	;_ZEBUO
from all	OCW[:>U
from am	:DJD:@k
from april	HSIRA*a
from august	L=@7YFc
from feb	Y>SS7aN
from february	BV2M;Ra
from jan	5iT^BO4
from january	LVFV-WO
from july	D?SS;La
from last	UDC[:?Y
from mar	X5ZS>_N
from march	U7EBGCh
from may	?3_]GUL
from me	XGI>a><
from mr	BBM;qC4
from mrs	@?LGa[@
from ms	?HMCgI9
from next	a>?@CG]
from november	6<JjU;R
from october	CQIb4>M
from our	GXAZB[?
from pm	9UGF@9c
from r	89a@@h?
from september	K?CXRIR
from the	MT<=X:Y
from then	Eb[=NM/
from this	SLOE:=Z
from to	VO<+@J]
from until	_RLJJ=M
from us	RG7aQNH
from year	Y;cNJN;
from you	dQd:8;>
from your	JMQ"x%D
from ¤	"I@&T~A
from ⏎	9a@WG1S
front	UNLV2JQ
front and	IWJCUY9
front back	^DLBIS?
front desk	JYZYD<1
frontscheibe	Qc78W?@
frozen	LANWR^;
fruta	;GZ@@XU
frühesten	;SKST9R
ft	]G//HAI
ft ⏎	Z@>6?3S
fue	TQF>VGP
fuel	OI<J[a(
fuent	M6RBaHY
fuite	R[>GVCA
full	4WELbSK
full .	*ACKX_Z
full amount	oHKE9CF
full by	e:FKIO6
full days	GMOG^J@
full fibre	E9DJGeP
full on	PEJ;aLL
full year	M8Y9:Qb
full ⏎	8aG7U=Y
fully	0CDFjY?
fully paid	9QKHgB4
fumi	LWKG@FV
function	MHE@B@c
fund	KP2lB0E
fund .	ZMH4SAP
fund ¤	V@CEa<7
fund ⏎	:5Aq?:R
funeral	XDE=dR+
funeral director	aBL5YD>
funkwerk	_?[S9KC
fuori	Z?RHNW>
furgone	=TI@YIN
furniture	U:@Q+aV
further	PJZHf6;
further is	>=KC_M]
further month	A8kNGM@
further notice	VVRD6BR
further to	;;RZWJU
future	T@BH=VY
fx	eLFC;J@
fz	FaAFUK?
fällig	ca-%K4K
fällig .	ua:3*A-
fällig :	LYG8GCR
fällig am	eP@3A<E
fällig zum	TGLa?HI
fällig ⏎	@XJ+eCE
fälligkeit	[GZ%T;4
fälligkeit :	WYB?QND
fälligkeit ⏎	M?_4X=@
fälligkeiten	gJHGFJC
fällt	XXM;TG2
février .	MTU>KBT
février au	OUJ@EYN
février et	U_KG=JA
février pour	VPN;Z9P
février ¤	QACb8<;
février à	VSI<7JX
février ⏎	RHC?V]7
fête	MP[@5XF
fête .	EFZG>TQ
fünf	?eCSUT*
fünf jahre	C_CD^D=
für	9QQCVNZ
für :	@PT9X]5
für alle	X^QCDG1
für das	FSOLB2^
für den	FaFAT8M
für die	H=LPP.g
für ein	;4hJZN;
für ihr	B7VeKEH
für ihre	OUGFL>T
für ihren	Q[G:HAP
für januar	fPN;TF5
für monate	8aaD=CA
für sie	:S9[I_R
für weitere	TO[G>IE
für ¤	F,v=,Y.
fürs	UD4:XAa
g	JPF<VQS
g .	WDH>aHI
g ⏎	Bg>UOM4
g'day	*ZTRXGF
ga	S];AVAO
gaan	IQQ:GBa
gaat	UMV9RFJ
gaat de	iF=J?LD
gaat het	^GHZ0CM
gaat in	Ta:F5K_
gaat niet	TJJ@TFO
gaat om	fLKKDMB
gaat op	?2a<iC:
gaat vanzelf	BMeNIL=
gabi	MVUMJM=
gagnon	FTS6]EL
gal	a=G2NP7
gal ⏎	hIK=M@B
galette	GEK8B]W
galette des	EAAA;X_
gallery	TAIFF@e
galway	XZNT1O<
galway ⏎	PUIZ6RI
game	W]=42MM
ganz	T1]FSGS
ganze	aBOEXM9
gap	YFOBb>0
gap .	aQCMJF@
gar	>IJB5Gh
gar nicht	AJDB5Gi
garag	8^LE>D^
garage	]bH;@,M
garage n	QMSHUL?
garage ⏎	L^7CS/J
garaje	9aZGEC3
garanti jusqu'au	DXaLDP<
garanti seront	cDQH>JC
garantie	Es8MTG%
garantie de	Xb=D?FC
garantie jusqu'au	JBfOJMA
garantie ¤	LFOW:[G
garantie ⏎	>lD>;==
garantiebewij	@l?B7>7
garantiebewij ⏎	@l?B7>7
garantiekarte	@fB@==?
garantiekarte ⏎	DbGB?BB
garantito	@YK=N>W
garantizado	C6bLIYA
garantizado hasta	C6aLIYA
garantía	:dOWPL2
garantía .	MHFaVM>
garantía de	A5^AaKS
garantía ⏎	?eBC?U>
garanzia	Lk7C=GD
garanzia ⏎	=m@?@@3
garde	4FfWNVF
garden	YDJD[4Q
garden waste	Z>TDNGQ
garden ⏎	XRaGMC8
gardener	_SO:Q>:
garder	Er%B<XG
gardez	Q_XNN43
gare	GIQ<T=[
gare ⏎	IO?CaBO
gareth	EdMGJGA
garnier	AIHLFJa
garten	P;aF=JX
garza	F^V;UL>
gas bill	aIK9WL;
gas main	J=JMKHe
gas safety	Eo@99C>
gas ⏎	OX@OD3_
gastherme	N;VD?G_
gasto	R68?ScI
gasto de	a=E:H^?
gate	J_IJO?K
gate .	TWCU99J
gate code	QDNAa@L
gate on	IOUWN?W
gate ⏎	O=IRCaK
gauche	VZ<?GAR
gave	;PKVYGR
gave us	8PFWSUU
gave you	9iQFEG4
gavin	@>V?cIF
gaz	B0P4gLW
gb	,WBJmNB
gb ¤	>=FDaZH
gb ⏎	7abHVE4
gbp	S;B@Kj/
geachte	LVO<MXL
geachte heer	9]KKVTM
geachte mevrouw	SND6HZX
geb	KlC'C7I
geb .	KlC'C7I
geben	gFaD4AF
geben sie	a@X<4HU
geben wir	a_ACIG<
gebi	;j@D6F=
geboren	:QJUJ2[
geboren am	<<FY@Db
geboren ⏎	OLGWTA;
gebreke	cAHKDNG
gebruik	FJLC:T]
gebunden	>:KA<_W
gebühr	aND<GW;
gebühr ist	^YSF6D;
gebühr ¤	^CLEND>
gebührenbescheid	mFCF7KD
gedaan	LK7P;Bc
gedacht	L]<JCET
gedekt	=]PFPI@
geef	UOB]2@U
geef het	R>aWELA
geehrte	@LKaTMN
geehrte frau	:LIaWOM
geehrter	WRFNG;Q
geehrter herr	TTBQH;S
geel	AW=CRBa
geelong	=dEJ=W9
geen	CLH%QRf
geen reken	7L=FgLQ
geen zin	8=oC;C7
geen ⏎	_C?GKKU
gefragt	G8aHDIU
gefällt	=ZJW=Y6
gegeben	?CCKdH<
gegen	QG@YV]*
gegen die	PKC_CK>
gegen diesen	OHEXWK?
gegenstandslo	I??6jC8
gegenstandslo .	MA@6gC:
gegeven	MSVSOL@
gehalt	64@4P>l
geht	TY_Z5<1
geht am	6I[aBLG
geht bis	ULcB?C1
geht dann	PXaI>LA
geht das	aB>T<I<
geht der	hENA9I>
geht es	;_Pa:F=
geht's	K6nH@K;
gekauft	:h<C66O
gekauft am	?bG>:8T
gekeurd	HiEB999
gekregen	Aa;Ce:A
gekregen .	@[KGbLA
gekündigt	URNF=FS
gekündigt .	dIQJBL<
gekündigt wird	T5PKIKX
geld	d),gKV=
geld .	I@E6WaK
geld bis	PACa?K@
geld ist	;WJaLMI
geld nicht	l<9R4G7
gelden	CTLI>ZU
geldig	<sG6DX"
geldig t	;p?>>;2
geldig tot	7aLBPX8
geldig van	FaAHEDB
geldt	BTT6aV@
geldt tot	:UN>UZ;
geleden	B[JZ=KU
gelegenheid	aIHLDNG
geleverd	]5SRU=1
geliefert	G=K^R?C
gelieve	p>HB<G>
gelieve te	eLMK;LI
gelijk	:>A?cL]
gelten	:3[@YVW
gelukt	YP=?RBC
gelöscht	CU<QPGY
gelöscht .	CU<QPGY
gemeente	K^@>O/Y
gemeente haven	jHN>9HK
gemeentelijke	dFF@HGG
gemeinde	JK8HB3k
gemeindewerke	Z@<U;E]
gen	RFQNF:Y
genannten	8D:FhMU
genehmigt	6Q9AQCd
genehmigt .	9?>CUGb
general	AaGHSRI
general insurance	?[>YUF@
general rate	gJLLFM>
generali	QKPE?KZ
generat	UVX@YF1
genitori	N/Z6B@b
genitori di	^DBJUN>
genitori ⏎	<;aCOF_
gennaio	Z=CKKLW
gennaio .	FJHaGQM
gennaio ;	SDQaAJ@
gennaio ?	nE?A6E=
gennaio a	H][E;JA
gennaio al	Q1A:1bW
gennaio alle	39fFSIS
gennaio dalle	@Q@E==f
gennaio e	LVBN4BY
gennaio in	UCN<ZEJ
gennaio la	X8SOOU8
gennaio marzo	[DBE=C]
gennaio non	F5O_?WL
gennaio ore	E<K=K7i
gennaio poi	KM5R8;]
gennaio si	@7fDIJZ
gennaio è	5O?WdGM
gennaio ⏎	RF@NOIU
genoeg	KKV>VDN
genoegen	aAPDOH=
genoegen ⏎	dDYF8I?
gent	LIDIO@_
gent ⏎	WEQSMH?
gentile cliente	JPcLME1
gentile sig	AMIXZ9H
gentile signor	>ZEa5AO
gentile signora	^:XJLCH
genügt	IY_;CW&
genügt .	9WVFQV7
genügt ein	J^SIFM<
geoff	aQF@RGJ
geom	TMG?JTR
geom .	TMG?JTR
gepind	0QBDn?S
geplaatst	KUT@UC<
gepland	@RHLSF[
geprüft	IS@WA=R
geraghty	b=LQEGE
gerda	=TH>VAR
gerechtsdeurwaarder	UCHCZK<
gerlinde	=[SSQCH
gern	T^G6FAQ
gerust	>R>F_EV
gerät	:g@::>R
geräte	;jE@<B@
gesamt	l=5M@?L
gesamt ¤	lEB4B@<
gesamt ⏎	SD?BZLE
gesamtbetrag	CDG@fJG
gesamtbetrag ¤	?DMAgJH
geschlossen	NHa=F9U
geschlossen .	UCL=LA]
geschorst	a6DK?M[
geschrieben	L<:C]J[
gesendet	H@VJCJY
gesendet :	H@VJCJY
gesetzt	I?N^GJY
gesine	VUFYQ,&
gesine ⏎	BaW4[C:
gesloten	CR=8UN^
gesloten .	=NYKaNA
gesloten op	O@MCYW7
gesondert	TDM??M_
gesperrt	U_2;L:U
gesperrt .	Tf;KFK8
gestellt	aDOD;Z@
gestion	>QVGR[B
gestione	aODBLB:
gestión	a>[T?L=
gestoría	ZVNPAJ@
gestrichen	HBH?aDL
gestructureerde	eDFH<MD
gestructureerde mededel	eDFH<MD
gesund	@QHWTJN
get	D;1c,yA
get a	IB=H@m=
get in	7:C_@=h
get it	aGNGNNG
get on	9MH_:VP
get one	CEXIKaB
get that	fSK?HAD
get the	ONKX'_7
get to	M@HHFMa
get your	MB:?EV^
get ¤	5*An1a=
getekend	aVIEOL:
gets	tOLH,O5
gets you	SXMYY@6
gett	FVTQ(RR
gett this	Y<bI?RE
geven	SPUE5CT
gevraagd	KbBIKM>
geweest	O<IHOL^
gewesen	W;?@UJ[
gewohnt	(9OBa=e
gewone	aRWE?F<
gewoon	??_1ZUP
gewoon door	BO^LRH?
gewünscht	8R:DhJS
geyser	MAGEbHC
gez	@FPIRH_
gez .	@FPIRH_
gezahlt	G62eI6S
gezahlte	L@:PUAY
gezien	f@BJCKA
gezin	8aT@RBM
geändert	I=OHZX>
gg	Z^VO2?5
gh	IdFDLH=
giada	;^UH@QA
gialla	=<VBTF]
gibt	<JG3Ia]
gibt es	-OG8Eaa
gift	"wA,VFN
gift card	'e>I=VL
gift of	:USBYLM
gift voucher	6pF<>;9
gil	>_BDOGU
gilt	BeZE=3M
gilt bis	<f@?>@@
gilt der	>>PKFN^
gilt für	8P]I@LS
gilt noch	>[WHCH8
gimnasio	JEE4^2Y
ging	<<:;lCN
gino	[>ON;AX
gio	VX?I;FX
giorni .	G7XPYVL
giorni dal	a>TGHKA
giorni dalla	^OQ?HGJ
giorni lavorativi	NGdLCMD
giorni prima	P,dH8GQ
giorni ⏎	Z<^MFNE
giorno	HdJA%>Y
giovedì	AHZ:S<a
giovedì gennaio	6K_B<A[
gira	YWIDRL@
girasole	O<<R[=G
girl	a2<0e7<
giro	D:X5_EV
girokonto	<_KMSP6
gita	P6C9W=X
giugno	aEQJX84
giugno .	5_NDaG0
giugno ⏎	a<7>YD9
giulia	aHJ6R8A
giulia ⏎	?E<AdDP
give	NSh:@KE
give days	KHaMPM7
give it	5OeOJ6P
give me	4ZUAKE]
give the	R[XC5;G
give us	3_f>D96
give you	dDIRB^.
give your	aPKWG?6
given	aQS;KDB
given .	L[K?SV5
given name	HeLLKKA
given to	W6B==bM
giving	%DNZX]O
giving you	AgDS?O6
già	K^=QNND
gk	_XCG8HH
glad	FDY<ZBN
glance	?X[JDIK
glas	DRLR_M<
glass	DYB42QS
glaz	KFM@R[P
gleich	M1FS?Fc
gleich .	P6LHFGa
gli	YML3JTP
glov	9OOJ;Q_
go	]T=4NZK
go !	aU<2Z<;
go .	RW?<I^B
go ahead	7RGD[b;
go back	]M>L2XK
go off	j1A7M2T
go on	XZF,ANT
go out	W;YS-TX
go through	fV6A:J@
go to	UGHXA7[
go ¤	9GJLiAA
god	=;AQ[c9
god bles	?>G9Ye9
goed	3RPOaY?
goede	YSaGED>
goes	D3PhYLF
goes back	7>4dHaO
goes from	83L9V<j
goes in	W>HP>RS
goes into	@]ONXJ?
goes on	/>jKd6A
goes out	P7=Hi>B
goes to	n9>TC&J
goes up	:@AgBUI
goff ⏎	M>P?RGb
going	@WYa@^#
going to	eCIOEFF
gold	a<@7bOE
golden	OJEKQ_?
golf	SRK8[<F
golf club	W8HC]BO
gone	5]WKVTE
gone .	ABBMY:a
good	.x?HBUA
good .	5dCDN:P
good for	1vD9<QB
good news	D;JiIOI
good on	dHWAAI4
good through	-iC6Gf5
good till	8NAIBaT
good time	=VJ>^>M
good until	>iO8)IH
good ⏎	V@HV?JZ
got	5RMS[8U
got a	@GT.KU]
got it	V;G7kA0
got the	B@Z=WCY
got your	TTHGO:Q
gott	5EW=aF]
gouden	C_DPRH<
govern	SaIETM7
government of	:XHEYHL
gp	IRN;;Ea
gr	JZ@[Z7.
gr .	F>@_Y>8
graag	t=V,,6P
graag overmaken	dJMJ?LI
graag uiterlijk	kII=8ME
grab	cP:.@aF
grabstätte	NO8DZLO
grace	g;W7B=N
grace .	d@AL>IG
grace period	MEbKPK:
gracia	cNA2W2D
gracia !	d:U:J@@
gracia .	HbFMXG5
gracia por	5KL8f?[
graciela	cQUB:J;
grade	dJIXE5?
gradska	iMOB;OE
gradska plinara	iMOB;OE
graham	H[FS3BR
gran	9HYBAS[
grand	A5[1IdT
grande	.aJP;VW
granite	K^=D3>_
grant	4g5k"OG
grant .	HjE>?FE
grant for	9[La@CQ
grant of	a=QG<YX
grant on	O[MWDI>
grant ⏎	GaAI?CP
gras	Q8I3CUa
grateful	r9F:;D;
grateful to	i@G@BHB
grati	"L]50oR
grati .	FCNT:aC
grati ⏎	4B<NYaN
gratuit	EQU:P^<
gratuita	9)a3HZ]
gratuite	BIFDKJa
gratuitement	N[MEIT;
gratuito	5P5U1Ea
grave	[^<@;FI
gravel	j=XD??5
graz	B^F[]7%
graz ⏎	9X8_^:1
grazie	aFJ>L0N
grazie !	kA?>@F?
grazie .	Q9L>VJU
grazie per	;OT[<CO
great	ZYA:[W%
green	VVOJKH@
green ⏎	9<Ib5QS
greenhouse	V?EQREQ
greet	L@SGGLY
greta	jS>@1P7
grey	0?HM]<h
groen	JPXS>CR
groene	<RXa:IH
groep	Q:6:79a
groet ⏎	:GaJMYO
groeten	,X[OUBF
groeten van	=RSLKMU
groeten ⏎	9I]T[K=
groetj	Z?Q>N@T
groot	WZVHGK?
gros	5@Gk;9a
gros pay	CLNdAH>
grote	IDJ<5Y^
ground	cMD++MX
ground rent	u5E:5B4
group	EV>)NV]
group is	BeOGEI9
group ⏎	gK=96?T
groupe	SYBUOH<
grove	L@HAAOb
grow	Z>J7cU6
grower	;=Uf<>G
grown	a7CX89P
große	>OPSCCY
gruber	=Q_[VG9
grund	D?OQTA^
grund :	FGB@XE^
grundabgabenbescheid	aGGHJL@
grundprei	C_I?V@>
grundschule	JFB;L;c
grundschule am	P9:=7=i
grundsteuer	f>;0LC7
grundsteuer b	PEEA]I=
grundsteuerbescheid	dDH?JE?
grundversicherung	E>SASG[
grupo	@UQFCTW
gruppo	4aYFSJ:
gruß	OhO9==B
gruß ⏎	Bg/S=IP
gráinne	3X^a?G<
grüezi	?SY?]E6
grüezi frau	?:gEUGB
grüezi herr	Ka@H[L>
grün	ZZBFRJ:
grüsse	>UTYYF,
grüsse ⏎	CXROaI.
grüße	>UTHSCP
grüßen ⏎	OLS?YHK
grüßt	b?T@?MC
gsm	dIIMANK
gst	d4P8KYD
gst %	bVOJ?N@
gst ¤	DIM@bV>
gst ⏎	c:?GEVE
guadalupe	8BZNZIY
guadual	SFIXSK@
guarante	9KO5dOO
guarante until	=RZFK?U
guarantee	&_>3a2[
guarantor	JOMUaM@
guard	gDDH9T@
guardamo	?a<I]N>
guarde	LbBT;K7
guest	9ETFaQS
guest pass	=L]Eh<1
guichet	[eF?7A:
guida	WMAEZH>
guild	aHC7LAI
guildhall	<;KN[CY
gull	SJY=UGF
gun	Z]H=YI=
gunsten	OCGg.C=
gut	VXM8V;=
gute	YJTT?9P
gute fahrt	ZXVK;K9
gute neue	ePFFCH?
guten	JJNVW@J
guten tag	JJKVW@K
gutgeschrieben	BBRb;CP
guthaben	8@>rP>L
guthaben von	7FGhAKG
guthaben ¤	6HJd^ID
gutschein	+T8TITT
gutschrift	DB?d%;a
gutter	@4C4VgJ
guy	iL@;LA8
gwen	1Q4GT1h
gwen ⏎	;aFUXK:
gym	JEb7YW%
gym ⏎	ZPUBJI=
gärtnerei	KH@WVFR
générale	Q5SIP=Y
générale du	QA>UA@[
gérance	WJHXRG6
gérard	LbAPQE=
gültig	4dH3KP?
gültig bis	5pN>JQ"
gültig vom	FaQ@;V4
gültig ⏎	6C9?]5a
gültigkeit	@j=CB@C
gültigkeit .	CcAFEKH
h	MG@LC:r
h et	Y3aP4DZ
h h	>6:O4@j
h on	[GN>LJM
h salle	:=aF@@^
h à	OI>8.Uj
h ⏎	8D4P/)~
ha	Q?5[IK_
ha de	SXWFHO@
ha devuelto	oD=H;MD
ha renovado	h<1ABCa
ha sido	G45OQ[a
haalt	@H@BTAa
haar	=LbRTGA
hab	g<DR>F:
habe	_25MGB[
habe ich	X7;@OG]
haben	LN?WPPM
haben bis	Z>BC9Ka
haben sie	[8=bE;L
haben wir	KK0JXR[
haber	3N<kCAW
habitant	=^DIFJS
habitation	H]a<'BP
habitation ⏎	OI^K?HT
habitual	<B[L=C_
habrá	8OF?GDe
había	:@HGhME
hace	GU6RZPR
hace falta	6M=YdAN
hacer	K)NeT>I
hacer nada	J/aaO?B
hacerlo	Y;aH4LN
had	_ST4HTF
had a	TTF4IVK
had been	RTKRPF?
had enough	64nHXR6
had it	aNJ>=FS
had no	gVY?/>;
had to	AV>a>FM
had your	Q8?WNZJ
had ¤	jCK6<KZ
haddad	?SGQ9Hc
hadden	9=IGgKU
hafen	dA?38ZA
haftpflicht	W>R_>E=
haga	7Af4a>S
haggi	;DABGbU
hai	APVZX4,
hail	?GL^@EX
hairdresser	O<J:c>E
hal	CWD?BAZ
halb	2^TCXJ8
halb jahr	3^QCXJ9
halbjahr	NLQ@D?a
hale	Z7O;SHX
hale ⏎	]:C<THV
halen	43b:a]C
half	k*L<Fh<
half is	aCK<VD@
half jaar	>@cHFXB
half of	V8M?W5W
half off	@<YKGd>
half on	T?Sa7AR
half price	3I=:Ew%
half term	RKS8UWE
half year	g7R>7>a
half yearly	bDGVED4
half ¤	VFH8]<6
halifax	GYYZ8EJ
hall	IV9IDBd
hall .	ZHTZ<>G
hall on	=;Y?aDW
hall ⏎	Ya0/&@R
halle	F_]9>8A
hallo	XY7TM<E
hallo herr	Tg<HGH8
halt	KPTH?@Y
halten	A5@QAdK
halten wir	DE@HGaC
halv	hFV5<AG
halv :	_<H;=HR
halve	9DM@=aH
ham	I<QWBGX
hamburg	J>@Aa>W
hamburg ⏎	IGGAa@L
hammer	TDCQW13
hand	_HBQR1M
hand .	]^?B?AD
hand back	3MUJeGP
hand by	_RaEFL9
hand in	QMJY=FO
hand it	>C?fT;L
hand out	Z7AJ8@a
hand over	eR>D8?E
hand the	ZYV>>DB
hand to	lGJC8JD
handl	TPG5]79
handsender	9a]HAM:
handset	a9Q@VBS
handteken	STRGTJ?
hang	BRKPN6^
hann	G9^6V@Z
hannah	8U>U6Ee
hanno	55UNTHa
happen	[IY:V6E
happen next	=N]GXI<
happy	MaZPS.;
happy new	KDa@SPO
har	7X91b4=
harbor	L?KFQG[
harbour council	eXJF8K?
harbour office	F9_2_:H
harbour saving	9SC8?Rf
harcourt	S[FIVG9
hard	i:d2H9?
hard feeling	:<mGUE9
hardship	]FLHVK>
hardware	FRI9aY1
hargreave	UUGYMH;
harnwick	aKNLJOG
harnwick district	aKNLJOG
harold	a7S;<Bg
harrogate	A=I]ZW:
harrow	A:YB8Hf
hart	BSI_?HP
hartelijk	d<WIAE=
hartelijk dank	dAJJAE>
hartelijke	9[VIBHH
hartelijke groet	=[TLDJL
hartley	VVJ?YE>
hartwell	bTNLDND
hartwell card	cPNLDNH
has	LS7GcIO
has a	L"]P:Em
has already	L2=SEEh
has arriv	^:FaBF:
has been	CE0IkIR
has chang	2V67U;h
has come	LB;CYP_
has expir	TS>K=XB
has gone	K[A3a?6
has not	[KZG3FO
has now	N>H_WC?
has paid	SKD>aD>
has pass	T]IZBH8
has reach	5ETC^]L
has to	lWQ4"Q;
hasn't	d_UC%20
hasn't been	TgW51>4
hasn't come	Z<AVIET
hasselt ⏎	KOTZMH:
hast	?2[AV@a
hast du	B:[E]BN
hasta	VPX;1TS
hasta :	XOSA8?S
hasta el	U5_E7QX
hasta entonc	;_>IQLZ
hasta las	;nGB8A7
hasta ⏎	Lk>5J.G
hat	a6EQX4T
hat .	QWZ?:DS
hat es	R6OI^MU
hat sich	=;B8mCR
hatch	j5F?ODB
hatchback	V_<LQL+
hate	To<>0H0
hate to	VgBF;G<
hauptversammlung	GDIZVH@
hauptzollamt	T?H>[IV
haus	RCF+AHg
hausmeister	=OYFFFT
hausrat	E1Q?lD=
hausratversicherung	Jb7=[CG
hausratversicherung ⏎	Mc8IHGN
hausverwaltung	VCQWO:=
haut	LZ]R09D
have .	OO=a<GO
have a	C<a0AlV
have agre	5[Ma@HM
have already	X?HAFHd
have an	>S[MG]H
have been	<U7KfYF
have cancell	E@^HWK<
have days	XFPB?K[
have gone	EhCIEF9
have had	BVP<WAS
have heard	dKFKDMH
have it	aYWQ&6D
have look	QPLPYK6
have moved	Y[GRED;
have no	_j1??AA
have not	k=EBGBJ
have noth	DYKUaL>
have paid	U?C^,CO
have receiv	[6F_YB3
have the	YV6Y?<M
have this	tWC6.E3
have told	LH8Di<2
have two	@LKFGaD
have until	V<b1:a<
have you	SPF;[X0
have your	a,QGU@V
have ¤	a4:R5:Y
haven	mV/K2G8
haven ⏎	gGK<>B?
haven't	XaR:4HL
haven't paid	UDLEZK?
having	LYFPR9L
hay	UaRKF:>
hay que	bTXD1F/
haya	QA]?UFI
hb	OM3]@:X
hb ⏎	QS;NFCV
hc	]ZBU6J=
he	H9EYWJZ
he has	?:@_=Ia
he is	J;UB?Y]
he'll	&OMRS>]
he's	DaEQU0O
head	dUN@HQ-
head .	a@BB>[6
head of	Q=XLJZM
head up	.jW?M43
health	;P5OH0i
health form	K=E@>Ec
health fund	V?FXMDP
health insurance	?bMG[M>
health medical	><V<RG_
health plan	aF?A:Ja
health ⏎	ZQA:;GZ
hear	=QWGOWP
hear about	;?IKaK[
hear from	CHj9/GT
hear noth	aRIT59F
heard	RbHQ0QB
heard from	PbRW6D5
heard noth	dKFKDMH
heat	>UMW@XQ
heat ⏎	^QIOID9
heater	EOOA_Z7
heb	n,O=R@0
heb ik	l<@?JA5
hebben	M8EKcDS
hebben de	B@GBaIY
hebben je	LDBe>G>
hebben uw	;JE8aAY
hebt	bHBEM7T
hecho	]HF90b9
hecho :	fFKFBKF
hedg	CRQKV[:
hedgerow	BZ=IZX=
heeft	ES9Q^=V
heeft de	N_E?UG:
heeft dit	;FXaRKE
heeft ons	CGHFdNF
heel	N2cXGOI
heer en	S_ELCM?
heer hoekstra	VHWLTM>
heer s	SQTC9LZ
heer ⏎	AEVHBLa
heft	<VaA@;G
height	UZLFOV>
heike	9ZDV[F@
heil	;VJWCEY
heizkörper	E=DW@Ea
heizung	FIO@[IU
heizöl	aFH7IH;
held	SAOP%^Y
held at	McMOKI9
held for	PY[JHI;
held in	:;TCGXf
held on	72ZV8Nd
held until	e4K?F[2
held ⏎	aSP[7J?
helen	aGMD@LR
helft	^0M@VE?
hello	AU:Yb'K
hello mrs	AWMaPFB
hello ⏎	X>8BIFf
help	>T@PUaK
help .	Qa@E9BS
help ⏎	8YARbF4
hem	6Q[RQ<V
hemi	;aY@NQ<
hemo	E^3La;C
hemo recibido	P]BKSH:
hen	KEJLTa@
hendrick	<AD_:C^
henk	Z;FERHT
her	]WJS85L
here	gE>MHc/
here !	RCJB@T[
here .	eM=FGY3
here by	r=@9=ED
here is	LWDT[H5
here's	F"QMad@
here's how	I<H^WI;
here's what	;>WE^KT
hereby	UB@A6Gi
hereby certify	JBNNLNa
herinner	cM?=RJ;
herinner ⏎	aZGK8ME
hermano	Z_?@4CP
hernán	BIX[UK<
herr	]k9S95@
herr obermoser	WSKBVF>
herr pohl	WFDE^N:
herr yıldız	ZFI=TKS
hervé	ZXV;>H=
herzlich	BRKEGIa
herzlich ⏎	U[MKHM6
herzliche	>XP@[IB
herzliche grüße	@ZIAaIE
het	]JMFO<P
het .	DMHDbL;
het ?	=VSDEYB
het abonnement	YIAI@G_
het bedrag	c6;US@'
het bestuur	W>bJEL8
het contract	O1UFRJW
het door	C?^YGMI
het dossier	CBGDgK7
het eerst	?HcNLNH
het eerste	Y/QV=ES
het einde	B]QKUK7
het formulier	RP=V:@a
het gaat	X@LHWLM
het geld	;;Y^PIV
het in	S8YI7IZ
het is	NT<HWJU
het jaar	b?I@>LQ
het kantoor	]VJH?JC
het laatste	?SWH?KR
het niet	_WL;-CR
het nieuwe	F@kJ8KL
het ons	7KcS=HG
het op	LT0BMGb
het oude	H=MIBY]
het seizoen	N@JMXNT
het terug	IM6N]BS
het uiterlijk	IGfJEL>
het verzoek	U=FFYDI
het weten	ETSY?I;
heuer	T7b[?I.
heur	^1Oa/>U
heur .	a@WH@G>
heure	RBRD?G_
heute	P>V_I@?
hexham	>=MFBGk
hey	ZYU<HG9
hh ⏎	FCaJaO:
hi	TS0U].L
hi !	YcD;N;8
hi all	iLM@:<E
hi anneli	[g>0>4I
hi its	V:QCPCT
hi mr	T?<FcEP
hi mrs	FOI?YB[
hi priya	K9XIUJY
hier	UEB3aYH
hierbij	aUG;0CX
hierbij de	Z;O>-Ea
hiermit	ZYC5EHS
hiermit eine	bJGKION
hieronder	_=J>:^P
high	M=>DIUa
high school	F6KZNGY
high street	6AFIKRe
higher	c9XF@KP
hij	(AZXTCa
hija	Hb@a>G.
hill	G7<+OWf
him	R7FPaNE
him .	A@TGaKS
hin	_?;HCM_
hinfällig	9HH=lKC
hinfällig .	AIJ>fKE
hinten	]CFVOG@
hinter	=fPH@G;
hinter die	BcDJEIB
hinterleitner	Y:UOAGS
hinwei	LXSJRK@
hinweise	XFMLVN@
hinweise ⏎	bKPMANH
hire	zaO3"G5
hire agreement	G]RNIM?
hire charge	~LMH"NJ
hire of	WXRBYA/
hire ¤	h5D>;UA
hire ⏎	L_QASE:
hirer	]OZJDK:
his	TAN6c>N
history	QDM9UFY
hiver	cOBEGHN
hiya	KaANUH2
hm	KMAG&Xd
hm revenue	QDI?2][
hm ⏎	O]EB=KL
hnos	KV@H_=9
hnos .	KV@H_=9
ho	Ta:PX3+
hoa	^<IDTGN
hoa ⏎	aGKFVK=
hob	JkLJFL4
hobart	ISD:NaJ
hochachtungsvoll	]@TRKL?
hochachtungsvoll ⏎	a@TRML?
hoe	RMRLE[>
hoef	<QN>Xa>
hoeft	":B[g=f
hoeft niet	(7>Zd<a
hoeft u	74LPRIa
hoekstra	Xc:EPI5
hoekstra ⏎	UWC7YO>
hof	MTT6KWE
hof ⏎	B7RBD]P
hogar	RWSO6>X
hogar ⏎	YTKU8CO
hoi	XKXJS0;
hoi !	ZXW>5AE
hoi sanne	C6T2^D[
hoja	IKL@O<c
hola	PaEJIH?
hold	NL>T4^N
hold a	GUG:]CQ
hold for	>Y@MCAb
hold it	QW9R9SJ
hold on	@]BL_JC
hold the	h=XM6::
hold until	6UAC?WQ
hold your	kAEF16F
holder	=d9X2WG
holder :	Cc7XO5=
holder of	IIGM6cK
holder ⏎	:;Jd@>W
holen	Kc3[RJ5
holiday	O3Ns/GN
holiday .	^0Fa-<O
holiday ⏎	ETLM9Da
holli	HaOVJ<H
hollin	2EY6@<n
hollow	fHBFJ<F
holloway	>fFa@K2
holt	9WDAWZM
holy	@KKXGGa
home	TAA@XRV
home .	I6JYQJY
home and	aPTG@I7
home in	7LGV^AP
home insurance	JR_AR?A
home loan	WcIW4;0
home on	gCF64@X
home ⏎	[N9'U5W
homeowner	SU=CYa0
homeowner association	]FFNXD/
hon	bWJ;L7=
hon .	bWJ;L7=
honda	KKFA5Hc
hondenbelast	YEF>OFA
honorair	_FFRJT5
honorar	HCGW6H^
honorario	_VNK;NB
honorarium	M@IZTI;
honour	Y^GB;A;
hoofdsom	bKKGIMB
hoor	RUZE;E3
hoor ik	9^QIDK@
hoort	?OXNIMV
hope	?XYXO4N
hope the	JZVITI>
hope to	>JG^=Fa
hope you	G:]Z<JX
hora	@W>ATN[
hora :	C;DG=Kf
hora de	R:I[CMU
hora del	@^BGSHH
hora ⏎	6iCBDHD
horario	:RY;VAV
horen	:UcLFK:
horst	W19SDVZ
hospice	W?JGU:T
hospital	L4<0c-j
hospital ⏎	a+F+L>c
hospitalier	S?FG]LJ
host	iXT?2<8
hostel	]6>UU?6
hot	Ha<K/QS
hotel	<>,dKUW
hotel ⏎	OKB[>PS
houden	4SY7^NI
houden .	DPbL?L9
houdt	?k6=8@[
houdt u	MaIICME
hour	=UFaAMR
hour .	:IJG@]b
hour at	W=HWWC;
hour before	@?MA]G[
hour of	M[SU?U5
hour ¤	oHKH.G;
hour ⏎	^UELF<L
hous	TC;VWQF
hous association	H@R]CNT
hous benefit	hAFJ6G?
house	TMIQ7^K
house .	WU;,;YR
house rule	bMQGAE=
household	W*4[+Ie
householder	>6DEFaZ
householder ⏎	GAHKJbG
housekeep	C=iOMK<
how	>IJQY>a
how many	/<>CICq
how we	N8?ECCg
how you	7?HZ^FX
how your	<@YZZG@
hoy	H?]KRMT
hp	Co-HWIA
hp ⏎	Hp0KFLE
hr	1[FcBWE
hr .	U3P;Wa4
hr ⏎	>HLU;[S
hrs	FJN]C;W
hrs ⏎	NABbCAJ
hs	=Q[WHIQ
hst	g9_G<O9
hst ¤	fAWJ@DE
ht	U7UEARS
ht ⏎	c;MGKP:
hu	R^<>BHG
hub	VDX?YAD
huber	]ZUT:E1
huerta	?<a@C^;
huerto	:aS>@=A
hugh	7UVCDFZ
hugo	LKCR@A_
huguette	KWM8IH]
hui	O=D;U[P
hui min	M=D<V[Q
huidige	FWWC=KN
huis	WAV?1Da
huisvuil	Q<DA@Ca
hull	D_BFPR<
hulp	AdABSCF
human	=]H?=FZ
human resourc	@^B@?IY
hun	WWPX@H9
hund	ABFCPKa
hundr	:4JFd;_
hurry	T3CL7g/
husband	:aIMCIH
hut	PHFQV8P
huur	DOR2Y:R
huur van	fTDBGGE
huurder	@_a@QE+
huurovereenkomst	0gXAEH;
huurprij	=S_D?LO
huurt	5cVIAK?
hw	TQJZCC?
hx	:YVWBIY
hydro	aLH5OL=
hydro ⏎	NMO=[MH
hygienist	>8IDeHW
hygienist visit	B>KF^JY
hábil .	IOZLWN?
hängt	W?;HFDa
höchsten	XWRGSG:
höhe	H4Ld7Y:
höhe von	I>Cb<[5
hören	:bYB=H/
hören wir	;cTGCK2
i	RSIQYE;
i .	;_OJOPM
i am	9T=V6aV
i can	3hVC>_.
i can't	eISIDB5
i conti	jCHE7CE
i do	dPV<:Q0
i don't	dEWIBG<
i e	jOM;AR6
i euro	Q/1Uj8,
i giorni	CUWETI@
i go	hJMDAEH
i have	O@L65][
i know	d;AE>GL
i lavori	CWM=QGU
i must	LaHX>H:
i need	aJGBa:.
i owe	6LMl?DG
i shall	TWC=DJR
i tuoi	9RLEbF?
i will	LEFX4@^
i ¤	KFI]LD@
i'd	nMIG.2B
i'd be	gBK@DEF
i'll	N"LqMDA
i'm	a?SaO%:
i'm afraid	A^aW7H4
i'm sorry	VROL@KP
i've	]BWGW"J
i've been	FbVHKJ9
i've got	KV_FSF7
iban	Y6FXP=I
ibarlucea	HRWFI=U
ibarlucea otal	YaAO:H=
ibarlucea ⏎	R=]<?G[
ice	W:A]J:K
ich	f;MPC1P
ich den	@fA>8KS
ich die	]4L;aE;
ich habe	[CCP>GP
ici	I@7FRDc
id	%KNMJ>p
id .	ULSHK:U
id :	<1HO1Gq
id and	WIaXHK=
id card	MPFE>FY
id ⏎	8eDP3CY
idea	5MaX=FR
ideal	=EBLd;Q
identification	8KNDBCd
identiteitskaart	<ME[=DU
identity	=UK>9B^
identity card	GQOG>FZ
idraulica	bBJGAHL
idrissi	E^EWSH:
idrissi ⏎	@aEXVI<
iedereen	P>=JVD^
iemand	WSLX?BB
iets	AHTPaU>
if	_ZJ=7WP
if a	>6cUWLS
if any	@JAOa?R
if i	QT9E@[O
if it	ULKaK1J
if it's	[cOD;A:
if no	=A^WELX
if not	P5BY(g+
if noth	aNQY9@3
if paid	qBF=-U?
if payment	eDMNGOF
if that	NFWPM;T
if that's	W4WBAGa
if the	ZSY8T/D
if they	8R^@>GZ
if this	w98#*SA
if we	cPH<DNJ
if you	H]ZE"]O
if you'd	KTUA(?a
if you're	_KJ6W(M
if you've	9KP9bXF
if your	B5GGWTa
if ¤	_B@EWI:
ignatiu	J<F]>@Y
ignore	7.8F{X)
ignore if	kGNG:MJ
ignore the	%@I9|I1
ignore this	dEGJ>LT
igual	K0n>N>H
ihn	^RA8E:X
ihn bis	gZ>@5F?
ihnen	NEJeIHB
ihnen .	eNS:=;<
ihnen ab	BYO>;IZ
ihnen bis	M7Cn2@7
ihnen das	O8TY:Z9
ihnen den	OXLZ:I;
ihnen ein	C?ZaNLC
ihnen eine	cP;MCJD
ihnen hiermit	dIGKFOM
ihnen hören	>UZIEKF
ihnen wird	^NCA6JO
ihnen zu	AFF=eFV
ihnen ¤	+EGs@FA
ihr	7cJQHLJ
ihr abo	SZVFAI)
ihr abonnement	@VRIYJ3
ihr anteil	IBAEbC?
ihr antrag	S=D]N?9
ihr arbeitsprei	P;[G?LY
ihr beitrag	]>^?:KE
ihr festgeld	=fQ==D@
ihr kind	:MM^8IQ
ihr konto	J1=fIX8
ihr neuer	N?;7gG>
ihr paket	@7OX8f5
ihr platz	D8dA?KO
ihr schutz	AaNCTD6
ihr tarif	B<@IHAg
ihr termin	03<>=Er
ihr vertrag	X?;CQGi
ihre	@OHSZCR
ihre anfrage	H>aCB_9
ihre bestellung	A>>XUF_
ihre daten	JA:?a_?
ihre krankenkasse	DEH<fG:
ihre kündigung	;Na8PAL
ihre letzte	aDZJ6LS
ihre mitgliedschaft	K?lJAJ2
ihre rente	5DLm:FA
ihre stadtwerke	R?UF@MZ
ihre versicherung	f7G8PA8
ihre vorauszahlungen	bEFO:EC
ihre zahlung	]BB?WI;
ihre überweisung	]HL<NJ<
ihrem	>JJZaR5
ihrem konto	B@OPh<*
ihren antrag	GDGW:Ia
ihren gunsten	-EJp=GC
ihren vertrag	XZWC9H2
ihrer	&ORThZ:
ihrer kündigung	GR?@_L7
ii	ST=CV>R
ii ⏎	HZ=IWBE
iii	eSB<PB8
iii rs	aEKNHLE
ik	_FNAF3V
ik ben	Q;QZ:EW
ik heb	aBWK?MF
ik niks	8]SHCK>
iker	>^CBZGB
il	XVARC<V
il %	[RLW>KB
il .	I]X[E/<
il :	iBI;1EV
il ;	EX]<OH:
il a	:ZJ^CC=
il aprile	4ZN:E7c
il bollettino	q-S?7EI
il bollino	B<UKWLW
il bonifico	OJWZCG=
il canone	3aQ<O?U
il certificato	aM:JUK@
il cliente	Y;bD?JD
il comune	WP@JVLE
il conto	b<ZHAGB
il contratto	JEU>WCT
il corso	5:V^KDS
il credito	fFJHDKB
il dicembre	cD<<XIH
il doit	<SPNGXX
il e	GR_IKJ;
il est	D<Oa7A_
il faut	8aYAEM:
il febbraio	EQL:OSX
il gennaio	^UNb">K
il giorno	<>IS5=d
il girasole	O<<R[=G
il giugno	BK[WTI;
il maggio	^TOE;D=
il mancato	]>ZI>NI
il manque	j<6M6EG
il martedì	b?BLPMF
il marzo	(WICORa
il me	cDQM@MI
il modulo	F:FS;:b
il n'y	?iBF>J9
il ne	@g>>3WQ
il noleggio	IMZJWK>
il nostro	DJGGRLa
il nous	b8K6BBV
il novembre	DLL>XHZ
il numero	V[Q=2VK
il nuovo	GH[F?LX
il pagamento	iBEJFH<
il posto	fKVB5E3
il premio	aPK72EW
il presente	P>]HVME
il presidente	VUN@ZJ9
il prezzo	9NPNKc>
il primo	>8EA?cY
il prossimo	UQNHVJ<
il repart	A9dZBF9
il reste	aTEX.E4
il rinnovo	;NX80QX
il saldo	lCHL4I=
il sera	4=TH8a[
il suffit	aTMJEM?
il suo	M]MYJJ'
il tecnico	A>JFGS]
il tuo	LXS>R>4
il verbale	E:IEbGJ
il versamento	nCC@5LA
il vous	4VIaaFF
il y	K@aSOJH
il ⏎	LR=Ba-J
ilaria	ZMYH8SB
ils	Q=QY8@V
ilse	PLJ^E<;
im auftrag	@[E@^K2
im büro	YXQG=DF
im dezember	XSF<[<2
im hof	?ETFJa;
im jahr	PWCY>DK
im januar	7aAS;XE
im juni	H6PGVZO
im monat	0]TK9/[
im neuen	ACa]BJ>
im onlinebank	=DNB?Gf
im vereinsheim	]76]N80
im vorau	aBaB:E=
imag	H?HF@Kg
immer	REIVU9L
immer zum	fJDF?KH
immigration	Q:D<+?n
immobiliare	XSQD8JS
immobilière	_SPK?ME
immondic	aHKGFKH
immunisation	C:KJHEd
imogen	<OEd@>R
impaga	W@H@9JY
impayé	qFL@)HN
impayée	V@CF4_?
impayée .	SB?F8aB
impfung	RGBB:B]
import	WYK8O:=
important	^TC=5XK
important information	d=QOJPE
importe	^A3TS9?
importe :	cRAKBB1
importe ante	fLIG?NI
importe ¤	HN?,j?*
importe ⏎	i9:7MC6
importo	aFJMTF4
importo :	Q8S>aKA
importo chf	aEGFTL?
importo ¤	MUT/RPM
importo ⏎	^>BX8WA
impos	aMOIALG
imposta	]@O;RIF
imposte	bC@SBDE
imposte ¤	GJHJaJL
imprimerie	Y^C:?@P
impuesto	a6ANR@J
impuesto de	^@DZBIB
impôt	U5?QM<V
imran	R?Y@;Tb
in !	G9La[<<
in .	Y6S<[MM
in :	hU@:K4B
in ?	T=ESBc5
in a	iF?:F]=
in advance	cZb7@A%
in agenzia	iJ=E>IC
in all	cXH9==M
in an	bRV6<a)
in and	]B[+Y>E
in anno	[=_MBND
in any	QZS9Ea>
in april	<bYGFJB
in arrear	i5G5TFA
in at	ZMWL0?R
in automatico	=@^BaJC
in balance	:BMD?Kh
in banca	C?VL]JC
in bar	@EJBaaA
in before	Y<JBXOO
in busta	a>?a8G6
in by	q6Q<HP9
in casa	318U]<e
in cash	DOERbS0
in contanti	C:RJeG>
in conto	KH^=]E7
in corso	@FdEHRR
in credit	P2C^UC:
in data	=LKFaDT
in days	[LBIHV:
in de	:EZNMKW
in december	jR>@CF4
in den	aE]K,Q>
in der	GBaE>2b
in die	QbC9>FN
in dienst	:TLXMGS
in difetto	gCKH>KB
in drei	ZH4_0AL
in drie	[@IRLGA
in due	YBLV<IR
in einer	bKEMEOK
in england	AFLLKNb
in februari	:ag?=F2
in february	8BaXVEN
in for	GUUE3LV
in force	GZQ6O;O
in four	aCI?ZH7
in full	-K@RrCE
in giorni	K@TGHaE
in good	XTH;W<J
in het	=ZaM'>N
in höhe	G>Cb=[5
in ihrem	Q6T?BGc
in it	ZZ[=F>1
in january	cIT.2PP
in je	b4QV0E;
in june	DAE?MJd
in maart	HAfJIKD
in mancanza	NR[H9MR
in march	OJjPM=-
in mora	hLAKBNK
in my	dHY967L
in negozio	Ed;W@R>
in nome	bLIIGNI
in november	]QFM?EP
in october	ZL<KNGU
in oggetto	=HQU8Ma
in on	:<ABjRQ
in one	sI>6D;8
in ons	bDOL=ME
in op	@T::^Da
in open	?BL?aFQ
in or	[5SFATW
in our	RJHU6QS
in payment	lMO?:DC
in place	:[NBWVU
in raten	aBHFDVB
in re	OBK_9FC
in regola	?bA@XK>
in respect	[YIG@LE
in ritardo	VNG[<NI
in sala	@>aF?Y:
in scadenza	CWbJDGE
in segreteria	iWBH4IA
in seguito	OAaLIOI
in so	TMbG@I=
in solidarity	A6F5^Aa
in store	87QVI_M
in tabaccheria	eEFH;JE
in te	Z?[I>KR
in textform	YBMMZN<
in that	T9PC;R^
in the	LO:HLHa
in this	aaVJ;>B
in three	g4@GPL=
in time	P=<QY]K
in touch	=;Jd]H4
in tre	P<K^KI;
in tutto	hENC;H?
in twee	a85aMA5
in two	YTFQKM6
in una	IDbMCMD
in unica	H]HBSJ?
in uw	07JYJcX
in via	8FBY9WX
in vigore	<3[AWD^
in with	WXaUDR*
in writ	H3rCDDV
in your	"RF~"^G
in ¤	M3YG,U_
in één	aUCIQK=
in ⏎	VBSX88[
inachtnem	GOaNHNG
inachtnem van	GOaNHNG
inbegrepen	9]LBCCV
inboedel	M[H@<KS
inc	H/aWLYK
inc .	N7aZG<Q
incassato	-U;Ue88
incasseren	?>^D_IA
incassi	T>>@]IC
incasso	S;S3X9V
incasso van	bFFIJLE
incasso ⏎	?=^IaKD
incassobureau	gFCV3LA
inch	B9JHDaU
inchangé	5QTG=E[
inchangé .	<VQLFKS
incl	[0LC[IR
incl .	O6NE]KS
includ	OVaTGZ(
includ .	WYLSNV.
includ february	?PaLEG>
includ january	P^A?;=Q
includ ⏎	;[KFEa8
incluida	@QbLGLJ
incluido	D5aG6_N
incluido .	TBUM@NW
inclusief	VVYLDM;
inclusive	RZXAIC9
inclusive .	XTXE=HF
income	S.IHMHc
income tax	F7IDWGb
income ¤	@HK_XKC
income ⏎	@GMAHKd
increas	V7U>[GK
increase	1MZbGAL
indemnité	US@^CA>
independent	]^CJNF:
indeterminato	K><EWIa
index	;IKQTG]
indicada	H@UYNNR
indicando	oCNC=N=
indicando el	eEZCCN>
indicato	NEJc=J@
indien	aATK?NE
individual	;CU>>Jf
industrial	7AaXYGX
ine	G=WLDN]
ines	]=@8T8[
infant	:[Ca?BK
infantil	LEE?^GP
infirmary	N;KKDIe
infirmary ⏎	O<MKDKc
info	IP;6VM]
inform that	YaNJKL8
inform you	=XGODYT
información	Z?QHRN@
informamo	NM87aEV
informamo de	XY6?PHH
informamo que	E=BHcLN
informarle	ARaNHOF
information	/=E*a=q
information .	76E8Y?c
information about	a<VNJOJ
information ⏎	FEE@KEg
informativa	9PBI]H[
informativo	;BXE_KV
informe	SSK?=HY
informiamo	;PZI;M[
informiamo che	;PZI;M[
informon	EU^MIN?
infortuni	<XTEVH:
infortuni n	=SaKEML
infracción	]DHBWK>
infringement	Q@K<fE7
infringement ⏎	N@M?dF?
ing	AaWETH=
ing .	AaWETH=
ingang	GfIE>G4
ingangsdatum	3hD;4=W
ingangsdatum ⏎	<gKE<E>
ingebrekestell	cGINDOJ
ingebrekestell ⏎	dHDNEOJ
ingiuntivo	dJHLAMG
ingresar	vFH5=B=
ingresaremo	4JGm:JG
ingreso	^A5f,P6
ingreso en	]?G[0G8
ingresso	9<F87Al
ingresso libero	9EIC=Df
ingrid	4OVTaTM
inh	YYTQJ>2
inh .	YYTQJ>2
inhaber	>gQGC@8
inicial	J?QW?Ha
inicio	ZZV=2;?
inicio :	<KXHFHY
inicio de	_^@GBH7
inicio ⏎	<_UHDG<
initial	WWUI?DI
iniziale	8IIDNJb
inizio	HPE=>XX
ink	EgOHIT4
inkl	RAU/[8L
inkl .	RAU/[8L
inkomstenbelast	O=Ef-@:
inkomstenbelast ⏎	[HJY8JC
inleveren	9b50,I_
inner	RYC=ZA9
inner harbour	eXJF8K?
innerhalb	Y:C?TE[
innerhalb eine	_CM=SG:
innert tagen	XMIUMH6
innsbruck	>UT?S]6
innsbruck ⏎	>UT?S]6
inps	O@Ef8G6
inquilina	fJRI8MG
ins	G3aa<^C
ins .	JCJZ>HX
inschrijv	C[_D<J@
inscription	TQH>QVK
inside	>VU6R[K
insieme	HK:V]CR
inspect	(a0OT:N
inspect and	8Y>FdA6
inspection	I[=P58T
inspection ⏎	>EI]EB]
inspector	Cb<B<?W
instalación	C?C@aZE
install	3l9>.aF
installation	43NQa_R
installer	YaPM6F9
installment	o1@%YA%
installment agreement	YEL;UL?
installment of	p=L:9J7
installment ¤	f@D4TC;
instalment	j0E6e@(
instalment :	VHK>5Ga
instalment are	jGN:KK9
instalment due	SFMI[K=
instalment is	d>UA?MD
instalment may	aMMK=MI
instalment of	RE:D^LB
instalment ¤	OGR]<AI
instalment ⏎	o@I?ADD
instead	8CMPFIi
instead of	2IOSAQc
institute	a6E]>HI
institution	I^C<SXK
instituto	AI@aKER
instruct	l5=SS@0
instruction	/RXGa1K
instrument	FX_F;BQ
insur	=jSN/SA
insur .	XHGKDa@
insur :	2aGU2FX
insurance	DqBI6OP
insurance .	OQBG=SY
insurance broker	EZ>>WY5
insurance company	A]H@FMU
insurance is	ENaJGW=
insurance paid	YIMYJN1
insurance payment	EJM>Wa<
insurance plc	Hp0KFLC
insurance policy	:iEFAM>
insurance ¤	KLGa2HZ
insurance ⏎	JgJSE4?
insure	6NHLG^Z
insurer	<US@j;>
insurer has	EHLAcMB
int	gTD88DJ
int .	iUD9:DA
intend	=TYa@GC
intend to	?WZbBI7
intende	BCaF=J[
intende tacitamente	J?bNIOI
interac	5aG;mE@
interes	_JO;2b>
interes .	a8?DDe8
interessi	K7KQMCa
interessi ⏎	@FH>hJ<
interest	aE?b"@V
interest %	VVERLJ;
interest .	[VVBNR.
interest at	YSQ?Y>0
interest free	dXDB@R5
interest from	P?I]<BK
interest is	Y>XTEME
interest of	T8S_OH3
interest on	PSFZD=N
interest paid	78U13Bq
interest rate	aO[5IG?
interest runs	m?M>CF<
interest ¤	]<FU6EW
interest ⏎	ARU<8Ka
interim	MGHb=D<
interim dividend	?HIcDIC
international	6Na8[^M
internet	Hh@JESD
internet ⏎	AARJaTF
interno	bGHS8HE
intero	[>YDNG?
interruption	GPAHLGe
intervention	fH@CPCH
interview	=SFAa>U
intestatario	MVIEYD?
into	4[au,D2
into a	8WeC8P5
into your	*7M~"=2
introductory	?^?GFY=
intégral	8=PWcI>
intérêt	PME-D4f
inutilmente	cMCNIOM
inutilmente tale	aNEOLPN
inv	Y9CDb7.
inv ⏎	aEL6_D;
invece	VKZCKQ6
inventaire	D@NVBIa
inventario	R8NY=FZ
invernale	D>OaMHS
investment	;PD;CUb
inviare	<TH@AW[
inviata	@DeKYMG
invierno	5RD@:Aa
invit	7<FV?Pf
invit to	D=JIKW]
invitation	G1*9_hN
invitiamo	qICL5NJ
invitiamo a	mJIL6NK
invito	cLJJDMJ
invoic	Z:]DBNP
invoice	fAB7ZL<
invoice .	aPLP4UP
invoice :	R;HBa@?
invoice date	nBH8(_J
invoice dated	;KM^TNE
invoice due	>BK9jE5
invoice for	z?<6?,3
invoice has	4MOEbL_
invoice number	>HNF2Dk
invoice of	f/EYI9.
invoice ⏎	aRD4IAS
inès	FOO[R3H
inès ⏎	?PQ_LID
inés	9PQF^BB
io	]5/PVCT
ipc	K<_GWM?
ireland	JdLP6S4
ireland ⏎	Pj?Q8@8
iris	.m?7AS?
irish	CRLX;K[
iron	YKI>WBM
iron shed	IXGF[F;
ironbark	8QQNO^A
irpef	1;Cd9DT
irpef ⏎	<?GWDGV
irpf	G@G[4?W
irpf ⏎	SGKZ?IB
is	YSCMK=[
is .	];NS:7a
is about	;eYZBC2
is added	dELRIE5
is all	[DP9[?;
is almost	Fg=>SEA
is an	?ZMKIOU
is april	[?HIXU:
is at	cJ9M4EJ
is attach	?YGTaA3
is away	7HXAcGZ
is back	9R^A>XK
is being	"R0^QUT
is betaald	a;W7LH=
is bill	_LVM=L@
is book	SZI416[
is by	aFHV:BL
is cancell	U'J4j:Q
is chang	0O5:pC<
is charg	KClFTG/
is clear	g@JBLH>
is clos	/aOGa0K
is collect	aXKH?@:
is complete	09=T^<_
is cover	S[Q98GX
is dat	cBHV=J>
is dated	Q[RY@@@
is de	7PPCaIU
is december	k9DB??K
is due	RLIV6RU
is dus	;FCOfMF
is een	DLOH6Ic
is er	V6QR1E[
is extend	L5kNLL8
is february	^S9FR1B
is fine	k:QB:HM
is fixed	HKWV[I:
is for	IDOLT@[
is free	=:D=4_e
is geen	C<KEbMS
is geldig	<ePLEG9
is gesloten	N<NHYMQ
is gett	HV@==Qa
is going	PH<cS<1
is gone	=X?WVBQ
is good	(vE9-U?
is grati	H@QZDIW
is guarante	N=JAe@>
is held	H9VCWZT
is hereby	<ZCEHM[
is het	YaB=GEM
is in	LPET@SK
is includ	Q8Ya]C4
is january	63[WLP[
is left	@k?@XD6
is lost	NhM:997
is march	_9GCV<K
is nearly	+nXM2F'
is need	1EJWc<U
is niet	YWM[3G9
is no	AU6[M8W
is nog	aX@IBIA
is not	=YNTPPR
is noth	"/P_VEe
is now	Z8?KT8T
is off	Ve9[<<H
is on	7(GH]fa
is only	Lp96/G)
is op	SP69S>]
is open	W2PU>5[
is order	XFMS7FO
is over	HtM9AK"
is owed	3?GXMS_
is paid	[QAQA:M
is payable	K5P[IA^
is r	b=L8aD8
is ready	H-O/N;o
is receiv	r1U<@K6
is register	QaDL>GL
is renew	?/~KFF"
is requir	OUN6X@M
is right	2PA]9Ca
is set	=T=:FDc
is spent	VeG;DE6
is still	^B4M)Gd
is switch	Hh=M<G@
is taken	B2[:-Tg
is that	MU[JJU?
is the	7^]CYL<
is then	GJd[UI7
is therefore	PPHa;EN
is to	dD?H97[
is unpaid	n>GC6HR
is until	[WUEIJ:
is up	T^b/@G:
is uw	W=OMLJA
is valid	<WeDO:=
is van	^NNG>LN
is verlengd	VE8E[Ja
is verwerkt	C?AYRMX
is void	]IDWRF5
is voor	Q[RAMI<
is wait	9=KY@^S
is what	_KF<UI:
is withdrawn	@CI=kBI
is your	0PZjWK+
is ¤	~:5O43&
is ⏎	c?S=7EN
iscritti	9SQG[Y@
iscritto	RS[D2?Q
iscrizione	Db<FZG6
ish	WL?;:KW
isidro	=?Ea@FY
isla	8CJZaFL
island	N@C:H^S
isle	;aB^PHK
isn't	bO@a"LI
isn't paid	rADB8I@
issu	N[IS?NH
issu .	B?U<cGU
issu :	KRQO5G]
issu at	G8XKGMg
issu by	FPG^>GS
issu for	3^WA8c4
issu january	jAYCCH:
issu on	T^KW;EA
issu ⏎	L]FWH<I
issue	PYS<H@Q
issue .	[=bG9FK
issue :	?aSDJJS
issue a	_NE:@GZ
issue date	aKEU.CN
issue of	8HVEUVS
issue ⏎	@cPF>GI
ist	aOBFP>P
ist .	e5KH)@a
ist ab	OVa@OB<
ist alle	@EHHPLa
ist am	[>VFO6K
ist bei	S8EVdI7
ist bezahlt	RXX@7IP
ist binnen	XWQJDM?
ist bis	^WPE+:P
ist da	KK8UY@R
ist damit	)?BQkEV
ist dann	<aZLHN:
ist das	<4aE@Je
ist der	W=]LA>P
ist die	aNS:JF9
ist eingegangen	cJNIDOJ
ist es	dY@D<Y8
ist für	PB?DaJX
ist ihr	NLV?YJ>
ist im	VYRP;?C
ist mit	VP]>5EK
ist nicht	MP0GZ>O
ist noch	Q_@:7IT
ist nur	8a:F^F;
ist ohne	_>SDDJU
ist vom	:@YYCJ[
istat	I>eOKOI
istituto	KF5S1<b
istituto comprensivo	VO@>7Ba
it	eVGRD9H
it !	S<C;J;e
it .	KPFRQ4W
it :	aMWB5IE
it ?	OCeMCP6
it again	DaMKP>H
it all	X3PZ=@R
it and	MLfJO7J
it arriv	fIL>?LH
it as	HCOUaI8
it at	]RUW7V-
it back	7Y4ZN6[
it before	T[5BWS%
it but	YQDC?[=
it by	Y;CV)(j
it came	1RIhP@>
it can	<^<R3_:
it can't	KZ?ZDFJ
it come	_L4P4;W
it does	7g3c8GF
it doesn't	NS.WXDL
it ends	@NeJCD0
it finish	?IEH0Eh
it from	QVLMVY9
it goes	DMRaM(K
it has	PT?OW:O
it hasn't	OZ?Q<FO
it if	WDBW<DZ
it in	SFQUQ+R
it into	BYIe=L9
it is	]]X?=>G
it isn't	IYMm2="
it look	aV<<WC0
it may	MW<BEKc
it must	NAG=TE[
it no	J9bQBIO
it now	<F@C6Dk
it off	URV;Y@:
it on	IALeW(C
it online	L[EGB?S
it out	]>EVQ6C
it over	C^NYS=-
it reach	eHCKFGD
it renew	="<K4Fw
it right	SMOTUF5
it runs	Ga]K>I*
it should	GBDl9@<
it so	tLE8/CB
it stay	BR>][E2
it stop	HhBL8K?
it that	95aDJE^
it the	QIYB9>X
it then	T;fDIFI
it this	N=IHXJY
it through	kICA::@
it to	aUH[@*B
it two	C>bM]M6
it until	Ga0X0OH
it up	aFaU"7R
it was	MVAOR4P
it will	DDI>^SV
it with	WTL[8?J
it within	VIMYME>
it without	N_M>ZD2
it won't	aS.GNAY
it x	bHMO@LC
it yourself	hMNE4KU
it ⏎	CJL9gV3
it'll	4RFaVOF
it'll be	7J7kOO<
it's	NfOL6DE
it's been	9VHV:^I
it's due	TXSU?H8
it's gone	;NS?>Ra
it's the	G^aE=>B
it's your	*T0^cQ:
it's ¤	YXIGRL"
italia	FZCG8UX
item	F@BZS)Z
item :	QDLXSI8
itinerary	O?NLUH[
its	=aM^:EK
its door	H;FH@aV
its end	2pIE@C6
its mot	HaFKFHB
its way	=KQkS2'
itself	^AN'W-W
itself .	V=R?S:X
iv	S;BS:@[
iva	]CT6EXF
iva %	a38I@NX
iva compresa	b?K?GJA
iva incluido	C@_MANY
iva ¤	R5B6Na4
iva ⏎	;_OFYH>
iván	U[>REY=
j .	TVLOSK9
j'ai	O:JWW8L
ja	&S]Go6=
ja ⏎	3BX?iA=
jaar	=AwT4BO
jaar .	J&lPZJ4
jaar aan	T8eLHI;
jaar en	Te6XBN>
jaar geleden	Da@Z=MW
jaar op	G>^JBJY
jaar verlengd	K9kLLL5
jaar ⏎	1_M;M;R
jaarnota	dBAQ4LJ
jab	<Q88P:^
jahr	M?nGO8@
jahr .	@EdDNFN
jahr weiter	?3oLCL>
jahr wenn	S@IMON[
jahr ⏎	Q=MTR>O
jahre	?URSOJN
jahre .	=:W_AKV
jahre garantie	LY@WRR7
jahre ⏎	Ta>DAI@
jahren	EKV?:YU
jahren .	N?HFCU^
jahresabo	1KkFOH=
jahresabrechnung	Y;>UH@R
jahresbeitrag	]2?6e=.
jahresbeitrag von	QAEFaB@
jahresbeitrag ¤	VGH?YJB
jahresbetrag	S@AA]E:
jahresgebühr	EBa?aIF
jahreshauptversammlung	SEUGWL@
jahreskarte	=o>C@C4
jahresrechnung	PC;STFU
jammer	6P3RkB3
jan	WD>G_:T
jan .	^AJSL@N
jan :	S0WFI5a
jan ?	q>DB9@8
jan am	PI<^9:[
jan at	^7QH5MY
jan feb	a:A5A8a
jan is	RYD;XAA
jan jan	<C8[=?c
jan mar	_@GANH8
jan or	YH_BAJ@
jan please	hJLI@LA
jan so	T5E3fAH
jan to	GO<CEZT
jan ¤	L9<RaH"
jan ⏎	F[CQd<:
jannik	K^G?UG6
januar	SJ?EOOW
januar .	]GBHZG=
januar :	S;X@HYP
januar an	YB<^DLO
januar auf	H:8c@CU
januar bis	DYG>0_L
januar in	9NQZOHT
januar ist	IJB<QHa
januar uhr	a?R>9=Y
januar und	Zc5Y:A6
januar ¤	a[LJ8J6
januar ⏎	GR>HVLV
januari	JN=LLI^
januari .	WOZTN-@
januari :	I7O0F9i
januari aan	T@Ea;JG
januari af	EdC@DNJ
januari bij	Z=QL=N[
januari dan	UNTF@IP
januari de	h<@@:IP
januari en	W]16FWQ
januari februari	==@EC<f
januari in	=ZJ]>FA
januari is	b9@J6FY
januari niet	_WGO:K>
januari om	<7ZA>@a
januari op	D1KdJAQ
januari over	@BEaAZR
januari t	P=C;>aG
januari te	AZTB]C;
januari tot	QJ;G'V_
januari tussen	:9R8aCW
januari uur	6CX5*^]
januari van	L<O:dI=
januari via	I9Oa@JS
januari ¤	I,DTSIZ
januari ⏎	KP6JTMW
january	O8GURSY
january !	C>NHFZT
january :	DFP8gMA
january ;	LCWAM7^
january ?	zD<I347
january am	80CXA8f
january and	8T=IGeY
january at	EEQ7ISc
january because	S@aENM=
january between	;Q]S9BV
january by	Q@GBZQQ
january february	C=HE<Wc
january for	3FWYO^L
january has	@TKQdH4
january if	1PE8a3b
january in	];B:2=k
january is	INZCa:@
january january	AAKA=Ai
january no	58PCZaW
january on	9TR@aXJ
january or	](]EHPB
january otherwise	]RIE;Y?
january please	f?B9:@S
january pm	BNQ8YLX
january r	]FHCUE9
january so	D*B/bgE
january thank	LaPDKE8
january that	KYVFQC@
january the	S"C@WMi
january then	T7FH7Wa
january to	5GUL/_f
january until	6EHJECh
january we	iECP?FA
january we'll	<5=BeEX
january whether	F>YSBE]
january will	_=U>Z?6
january you	K5b0W8[
january your	k:PK2BJ
january ¤	b-AGWI8
january ⏎	VG>CKJ_
january's	SPI^:W:
janv	XW@DG?T
janv .	XW@DG?T
janvier	PAG>aKW
janvier .	NEQFa3O
janvier :	D0L@YLa
janvier ?	gH@FAHE
janvier au	MEI66eU
janvier entre	H@dNJOF
janvier est	7DQHZMY
janvier et	RYR*SLD
janvier h	<[?B:;[
janvier il	T6W:3>b
janvier nous	L=X=UHX
janvier par	XBJM?a?
janvier pour	G<OXCYR
janvier sans	JR?VDJX
janvier sur	I>WXUH=
janvier votre	[ATC<CC
janvier ¤	a=C=V;6
janvier à	M=a9HOY
janvier ⏎	XG<)UGa
japan	]VMNGH?
jardin	VQM8LY5
jardin de	>IUAcMA
jardinier	Z@aGDL?
je abonnement	S5N;aD=
je bestell	O:<eH@F
je bij	;MLMcK?
je contract	U2=XcLG
je dat	TR_C?E7
je de	@N_H=DN
je gewoon	HQBDaL?
je hebt	aDNPR@>
je het	YRNG?DS
je hoeft	1IMIkH1
je in	P<PVCYG
je krijgt	MI9bXH<
je kunt	Q]K=VH8
je ne	m,P9K:K
je niet	MYPC?AO
je nieuwe	:4LPhJ@
je niks	@DYKaF@
je nog	VRGa<HB
je op	cQ?F>JV
je reken	A6Lb[D:
je vous	q-CJ?@K
je zit	W;EIGXY
je ¤	]LZ6JAB
jean	]K@SA6T
jede	M?KJaW@
jeden	]^@C8UF
jeden dienstag	Na9IPLJ
jeder	dE2?7]B
jederzeit	F3HFLYb
jederzeit mit	E>NHUK^
jeevan	U;KTWNF
jelle	O[OG@B@
jens	XZGEN=H
jens obermoser	KcH;5DO
jens ⏎	U@WJSKB
jess	_<RBHET
jeter	6DGJa]X
jetzt	]EN(CMU
jeudi	GPaM:ZI
jeudi février	UEBKXW<
jeudi janvier	5MWH<De
jeun	9HFA7@k
jeweil	D0lZS?4
jeweil ein	F;jLGN;
jeweil um	X9aGFHO
jeweil ¤	ELICaJJ
jij	O;]F<HV
jim	^JOC;BU
jn	?BJZ?K_
jo	5RS?N8d
joan	H5AEg3U
joanne	GLU[UI<
job	WH/]<KO
job :	QUBR48W
joe	V1Y>Y5V
johan	RXJUZN9
join	-:HPFoT
join fee	I9<G@j:
joinery	;aGGMAZ
joinery ltd	IUN[UG:
joint	fX9I+?N
joint .	lZ=61B:
joke	NMO;GAa
jona	FWQ2^4@
jona ⏎	K8V?aBD
jonna	NTZZ9A4
jonte	T/<6Z?Y
jori	GWH9PDV
josef	7BR>aCb
joseph	:4JZTGa
josiane	_CQZBM?
josé	]EDF>[?
josée	KVYH;L;
jour	Y3R@U[E
jour .	_NS=?OK
jour avant	>7iIVU6
jour de	W7ITLRF
jour là	]=NF9B^
jour ouvrabl	P;ZKVLG
jour pour	_0^C4?Q
jour ⏎	_PR>6Z5
journal	eX:;9EH
journey	N:@WW6O
journée	F;A@<Ne
jouw	BPeG?F:
joven	9nC?=@4
jubilación	2[E^6>T
judge	]@KFDKW
judgment	IRJF_@N
judith	Y?>T:HU
judo	]^?A<G<
judo club	a]?B@G<
juev	RIUND8W
juev de	LM[;L:W
juf	RC?F=Fa
juillet	XUYH6>N
juillet .	VN[;@CO
juillet ⏎	MMXK=HY
juin	9To6<7X
juin .	;CmEVG?
juin et	PNgLCL0
juin ⏎	PaNI;C@
jul	aE=?C7^
jul ¤	zFHB,D9
jule	P:Y;QDX
juli .	9MV[JHQ
julie	eDHBAMT
julio	NFL=NC^
julio de	VMKF;HZ
julián	PIOC=La
jullie	ISI?K?a
july	UODQ02g
july .	[/U[C5T
july at	FXKY@LO
july to	]6FX=?M
july ¤	bCL=SGA
july ⏎	MV=??;f
jun	RdBA04V
jun rs	a=J[>F7
june	>K]@@Gh
june .	NIR6QPR
june ;	Q>CLNDa
june and	G6wM1IG
june to	?VGFaIS
june ¤	M8CVQVA
june ⏎	:cC7;@j
juni	RMY8<TN
juni .	68tP8Y=
juni und	FUaGQJ=
juni ⏎	MaK9FMM
junio	FV[IE>L
junio de	:^Z:BAJ
junior	iTJ?@CA
junior ⏎	_Y@@>EG
juniper	QCH>HBc
juniper court	S?JC?N_
junta	n7>7R@H
junta del	S>FE[GQ
juridique	O=SH]MD
juror	3AK]?Cd
jury	0IB_48j
jury service	:9FU8Aj
jury summon	@BJJLFd
jusqu'au	:Cb.@[f
jusqu'au .	MCXU=NN
jusqu'au :	EaQJUE=
jusqu'au avril	LbQ>8QD
jusqu'au décembre	LFT;4c5
jusqu'au er	N7UIa?5
jusqu'au février	1N_PBMZ
jusqu'au inclu	aE]J<MD
jusqu'au janvier	XNO/8ZS
jusqu'au juin	=Jo;6:[
jusqu'au mai	DTJK?Ia
jusqu'au mars	=Fe45FU
jusqu'au pour	aGF6=CZ
jusqu'au ⏎	N?I4SP_
jusqu'à	GH]=5d<
just	;[S=fT<
just a	GiNK>D:
just after	?<Q;kG;
just to	P_P@?=G
just ¤	<@EAFh>
justice	WLC?[GG
juzgado	^8;6UCQ
juzgado de	T>A=ZIO
jährlich	:8dCECQ
jährlich .	CGgMGN6
jänner	^GNL;KQ
jänner .	h?K67FT
jänner bis	IAE:@Dd
jänner uhr	9QZC?EW
jänner ⏎	UX2QBIO
k	X_0KC;R
k .	R[:T=5R
k qz	TAM>?I^
k ⏎	T]B^4R;
k:after	ZhR;EI<
k:after already	>bHJHGF
k:after amount	W]EV8H:
k:after bill	p@CS4L?
k:after by	PQ;5F9_
k:after cancel	[JFB:YS
k:after closed	8G8AA]a
k:after contract	U9bNIOE
k:after cut	Rg>HDE7
k:after dated	W]U8&OG
k:after day	I[G=]@F
k:after debit	FBZDbIE
k:after deliver	P<aZFM?
k:after dunning	hAFJEMD
k:after ends	a]@EES>
k:after from	=HZH;_H
k:after goeson	XRaC>A/
k:after if	QLK93U]
k:after itself	7@qGWI<
k:after lateby	a8X38ZV
k:after leave	=l5IYL=
k:after money	i7[FPA)
k:after month	MJa^);K
k:after must	>JaJSDW
k:after new	>_[X.V2
k:after not	Lx<5G<7
k:after owed	e4V=QF.
k:after pay	R>QaM92
k:after please	7UaECHY
k:after price	?AZ>KCa
k:after received	_?M9NLJ
k:after refund	LUUG?EX
k:after renew	A=TI;G^
k:after rent	;JQJEMa
k:after send	GDHSZ?T
k:after starts	aUKIAV8
k:after subscri	JL^GF@Q
k:after tell	Z^D@4DP
k:after visit	<aT@VA9
k:after we	X[N)MSA
k:after year	CJmC=V<
k:after you	?fYVF?7
k:already	HQEGKMa
k:already after	T7kG>I?
k:already amount	UIHIW9H
k:already before	_UY?4U8
k:already bill	V=BAWG[
k:already by	CDYQ(P[
k:already cancel	c5aA=I9
k:already closed	56X?:]a
k:already dated	U;LE7Ja
k:already day	MWL7E<[
k:already debit	@OW?RJX
k:already dunning	R@P?WGP
k:already ends	T[UG0HI
k:already from	XKKK9OQ
k:already goeson	EBbLIJJ
k:already lateby	U7X?SDO
k:already money	bI/H=:^
k:already month	3Vd[%M,
k:already must	J@JLGKc
k:already new	=NACZP[
k:already not	VH8I[OU
k:already owed	LCGG^Z<
k:already paid	kF3U@8?
k:already pay	H1DHVPa
k:already period	CF;IaNR
k:already permit	FO@MKJ_
k:already please	hCGD:KI
k:already premium	@]TF@EG
k:already price	MK=FPWX
k:already rent	@bUI@OB
k:already send	_PLL+?T
k:already subscri	1PPEHWZ
k:already tell	FTOK@MV
k:already we	F4PW[;Z
k:already year	5;sJ"XJ
k:already you	6WKCVJ[
k:amount	j:>JjCD
k:amount after	hQG?<BD
k:amount already	;;D92>n
k:amount before	h0QR&SC
k:amount bill	J;PXEEa
k:amount by	~3<A<56
k:amount closed	>CXE_LF
k:amount dated	O2KNZHU
k:amount day	Q;?YTBF
k:amount debit	<.M>o?O
k:amount deliver	JDB:d?:
k:amount dunning	PFT^9K@
k:amount ends	[Z3?I4I
k:amount from	IJ9Jj55
k:amount if	fXOF=?/
k:amount instalment	NZ?TYB5
k:amount insurance	4^TPI@X
k:amount lateby	k1:Z:EE
k:amount money	]@?2eJT
k:amount month	<X_A5BV
k:amount must	eKJ;SG;
k:amount new	5;S8jFU
k:amount not	f)/XNX2
k:amount notice	EXF;WXI
k:amount owed	b<BYP?7
k:amount paid	:INBn<;
k:amount pay	mA=I=CS
k:amount period	D[ZE[N8
k:amount permit	7[DC]HJ
k:amount please	nEGHBF2
k:amount premium	@RC>RJ^
k:amount price	WCFE@TW
k:amount received	=2B)z;-
k:amount refund	';JtDE2
k:amount rent	#4K4eDh
k:amount send	g6L=SDO
k:amount starts	6CCQ4Dk
k:amount subscri	WSMB=JT
k:amount tell	L6GXXDL
k:amount valid	O6aE=aC
k:amount we	q2A*aU%
k:amount within	^@DZ>JN
k:amount year	ba7G:=K
k:amount you	9K2vZO*
k:apply after	QjGQ;G0
k:apply amount	RHL;bI@
k:apply before	:S?<8aa
k:apply by	aQS9)QA
k:apply cancel	52cCZXB
k:apply dated	?KGQYHS
k:apply day	?QNZ>UQ
k:apply from	R:G?TYX
k:apply guarantee	WPKI:EW
k:apply money	a5E[<VJ
k:apply new	LeU@5=B
k:apply not	CKGD3Xa
k:apply notice	^AJ@<LT
k:apply owed	QNKF<WX
k:apply pay	K:DPEDa
k:apply permit	W:BCBKd
k:apply premium	M2EdD:U
k:apply rent	[PaH9LE
k:apply send	;8Y>[^M
k:apply subscri	K_@@:CT
k:apply tell	BbGZ7<M
k:apply week	CST[=DM
k:apply year	hYC<;B=
k:before	YIY>9WN
k:before after	Q86a9Pc
k:before already	U7[a>F8
k:before amount	SMSHXB4
k:before by	DP@/=fa
k:before can	R;H64]Z
k:before cancel	:#R@b>^
k:before closed	=AD<9Wc
k:before contract	CHcKFKD
k:before cut	cFKK?SH
k:before dated	CoMA7S1
k:before day	LnNL<J8
k:before debit	WZaF1G9
k:before deliver	NIV>D]G
k:before discount	cMJCAPF
k:before dunning	Y=SHQIK
k:before ends	DFpGQ;D
k:before form	eAPLCGE
k:before free	V7QC<XR
k:before from	C@I=aVU
k:before goeson	DEfXO@3
k:before if	KW[QLF<
k:before instalment	THUNWC8
k:before insurance	K2cU;ZT
k:before itself	LXH@?LZ
k:before lateby	?gX@I<+
k:before money	T:U@/nF
k:before month	VaG6BY7
k:before must	R^NIPE?
k:before not	ORL?Ya-
k:before owed	-EQLlEW
k:before paid	S[6];@=
k:before pay	@?DDWeS
k:before period	b?[JAL<
k:before price	B>fH9RS
k:before received	M8X@TEV
k:before renew	6FqELC)
k:before send	NOM98ZP
k:before starts	[9WCVP2
k:before subscri	K1^@:ZQ
k:before tell	DQ[G?_B
k:before thanks	AZCCW;W
k:before unless	KRa?>@@
k:before visit	aGKDUW=
k:before want	jOD>5B4
k:before we	a=UA@SK
k:before within	J<PCSVT
k:before year	NIo>(K@
k:before you	K@b@_FH
k:bill	h7E@r==
k:bill after	KDMDaMH
k:bill amount	NM@fM8@
k:bill before	E:=>i@Q
k:bill born	bDJARJ9
k:bill by	Z&WOY:@
k:bill can	FDSACIe
k:bill cancel	/=CLtC8
k:bill closed	[W=QCH<
k:bill cut	_HDF;GX
k:bill dated	bE@6CRa
k:bill day	g4aICE0
k:bill debit	qCS?9LK
k:bill deliver	S:K]O88
k:bill discount	UHL>WE=
k:bill ends	D7E&rHJ
k:bill form	[?OLRJG
k:bill from	ZOS&^3.
k:bill goeson	AB@@lF1
k:bill if	_FNRTC0
k:bill instalment	Y=NO=SW
k:bill insurance	IJJ^PD7
k:bill lateby	[5D2V>O
k:bill money	mA=%b59
k:bill month	LOT=[K>
k:bill must	NGaJ@NR
k:bill new	j?FD@FW
k:bill owed	HF9#t;)
k:bill paid	=4TIlD5
k:bill pay	N8B<j6C
k:bill period	[B9QSAN
k:bill permit	AaTHKA:
k:bill please	fGG?:HX
k:bill premium	H:JVZG@
k:bill price	C9K?_GW
k:bill received	G8RSXH8
k:bill refund	=BJdJIB
k:bill renew	KVc@7H:
k:bill rent	LMO:LG]
k:bill send	P>RW=Ha
k:bill subscri	a3HIAGZ
k:bill want	UaI>K?E
k:bill we	WICMM>W
k:bill year	Z5V:ILT
k:bill you	a7K@YCF
k:born	La<D"@j
k:born amount	GAKN_J>
k:born by	9aH?<AX
k:born can	69GDQ[c
k:born dated	@VCS<DY
k:born ends	6pLB=E0
k:born money	hEL3B<S
k:born month	?;KaFa>
k:born not	JCJ?BAd
k:born period	cHIA>KK
k:born permit	THIA<C_
k:born valid	FfTFE;5
k:born visit	Z[GT6@E
k:born we	:VG:=@c
k:born you	G;GV6Oj
k:by	RQTI8XU
k:by after	QSo<97@
k:by amount	[SE'UEG
k:by apply	@IV7/Q_
k:by before	H@]T%UT
k:by bill	[;N9[C8
k:by can	TYFO9>R
k:by cancel	60k?gG1
k:by closed	AQH5ATa
k:by contract	a:q?XB,
k:by cut	V;D>/Pg
k:by dated	HKQDLaJ
k:by debit	B2O=c:b
k:by deliver	36;<WoI
k:by discount	Y2H9LaI
k:by ends	dMP3CLH
k:by form	aP<O'GV
k:by free	MT?14dP
k:by from	LTAR%Ya
k:by goeson	L9fY/]5
k:by guarantee	;aC:]:L
k:by if	[CZC8?Y
k:by instalment	vEJ50W/
k:by insurance	cUR6O29
k:by itself	LIT3_@O
k:by lateby	UI?]7ZJ
k:by leave	THSC5RS
k:by money	iB79LLO
k:by month	e'^LK_2
k:by must	_YGL1:E
k:by new	PMUJ,Ja
k:by not	YRWIGP@
k:by notice	CG]GQ<Q
k:by offer	BWF>@XW
k:by owed	?SG/pN;
k:by paid	RGCRa+;
k:by pay	i4@[#VI
k:by period	WK_EHF6
k:by permit	:;_NfAE
k:by please	X39DLMa
k:by premium	JaYF=P=
k:by price	2EEIEZl
k:by received	0<YZaXI
k:by refund	rWD5%SH
k:by renew	J_b9N-"
k:by rent	_J^?BBF
k:by send	^,LAY2Z
k:by starts	a?]K-GN
k:by subscri	QG]Q?5V
k:by tell	NEWM=B]
k:by thanks	e+?%XO7
k:by unless	i9T;3[9
k:by valid	MOhK@BI
k:by visit	aGTC3SI
k:by want	VaS::;3
k:by we	U:EJHZZ
k:by week	DP]@QGO
k:by within	IRO^>F>
k:by year	JGd.MDV
k:by you	?T[QMFN
k:can	VWJ==Mb
k:can after	?XG3LNY
k:can already	];UW8X@
k:can amount	ONML4F^
k:can apply	NT9X7WJ
k:can before	]II9[7N
k:can bill	BBP<CLe
k:can cancel	=3b?J>b
k:can closed	2MgDW[7
k:can contract	NNXK<KS
k:can cut	aQEKNMA
k:can day	7*Ua><b
k:can debit	keH@2B3
k:can dunning	PCOF>Ib
k:can ends	HTVF1EY
k:can form	VJC<^V@
k:can from	3Lj[1MO
k:can goeson	TYJ<R<M
k:can guarantee	aDAF=B]
k:can if	aQW5.;O
k:can itself	JC^M8CX
k:can lateby	F=V>RFZ
k:can leave	>9i9QJR
k:can money	R<J_POC
k:can must	?EH=<^X
k:can new	N_HDPQ?
k:can not	gd=>">V
k:can owed	6iM7^H6
k:can paid	a9_X=IA
k:can pay	{:6<BFD
k:can permit	]]AM@L?
k:can please	YXNPL<B
k:can premium	^FI74B]
k:can price	lCJ;)]B
k:can received	9NJaG]G
k:can refund	>D[YCNU
k:can renew	@u+6D@W
k:can rent	9TgFDLB
k:can send	GTL-Y3X
k:can starts	IBK>@dJ
k:can subscri	=NWI[IL
k:can tell	=9SWH=c
k:can trial	CjECEC?
k:can visit	.a_BQAD
k:can want	KZ>JXLR
k:can we	[]6C@7Y
k:can week	8fLE?:G
k:can within	S6QMQFZ
k:can year	JEZVO=Q
k:can you	XOA0MQ]
k:cancel	:/{>o6H
k:cancel after	97IKWHd
k:cancel already	FR<EFHb
k:cancel amount	0^?;jC7
k:cancel apply	>9fH]F8
k:cancel before	8Lp99.Q
k:cancel bill	"?LX{E5
k:cancel by	""~AF"P
k:cancel can	[?h6'8N
k:cancel confirm	;25@fEU
k:cancel dated	?=SDdLR
k:cancel day	T&k?UX0
k:cancel ends	B+T5^aN
k:cancel form	P@NK]ME
k:cancel free	Z88>72i
k:cancel from	[PDQa;(
k:cancel goeson	D'kDZC4
k:cancel if	Z]EEJJ8
k:cancel insurance	g>HX:J@
k:cancel lateby	K'y>>CB
k:cancel money	DKR;fT/
k:cancel month	D77EdLj
k:cancel must	=RhCOC&
k:cancel new	QZVDLJ1
k:cancel not	+c;Je<]
k:cancel notice	VLM??CU
k:cancel owed	OFQBaI/
k:cancel pay	6UKGkM>
k:cancel please	HQ4V[IM
k:cancel premium	HFbQSA3
k:cancel received	UXG=WC1
k:cancel refund	2ADcaJ=
k:cancel renew	1F~D5H&
k:cancel rent	VSU:MI4
k:cancel send	EQNZWI3
k:cancel subscri	7CUEUGU
k:cancel tell	3EzDYE0
k:cancel unless	LAbMIF<
k:cancel we	^g>6S73
k:cancel within	H;XD[=F
k:cancel year	M<ba6E;
k:cancel you	_9OIh;:
k:closed	L<J26ck
k:closed already	R4>CaAZ
k:closed amount	ZQ@7;:]
k:closed before	=IHA_@W
k:closed by	C&[4D>n
k:closed can	X:FE>Db
k:closed day	]=]0HBP
k:closed form	M?MJFGc
k:closed free	F>JKKG_
k:closed from	FBQ90Sb
k:closed goeson	ZILKJa?
k:closed instalment	UWN@BV8
k:closed insurance	@D^MDMZ
k:closed lateby	a4XH?IM
k:closed money	j/=LF8N
k:closed new	EVXYM=G
k:closed not	Y8LAV@P
k:closed pay	NHE@=d<
k:closed please	Q=_MGYC
k:closed renew	IZJH>VK
k:closed year	=U9=QTZ
k:closed you	HZJGY?K
k:confirm	"A6LmEh
k:confirm by	0TH=3Vg
k:confirm dated	8IGT/Ef
k:confirm money	JJA&kP>
k:confirm received	5Q=?bKR
k:confirm tell	G@VLINa
k:confirm you	"PHFjQD
k:contract	?jd<C;N
k:contract after	8[UJRH6
k:contract amount	J;BKUF[
k:contract bill	S=R@GMa
k:contract by	2SV>W:O
k:contract can	P.PI@H]
k:contract cancel	sD9PQC3
k:contract closed	GScLDIH
k:contract dated	3Tj:8FH
k:contract day	WXQG?KH
k:contract debit	fAOH?MG
k:contract dunning	EInNLN4
k:contract ends	>be8KA;
k:contract form	UHKAI>W
k:contract from	>^J>?DZ
k:contract goeson	<Wf@=DD
k:contract if	[4]>FEP
k:contract instalment	UIL?YIB
k:contract insurance	>a[I7L>
k:contract itself	HN^GLI?
k:contract lateby	5^a@HDM
k:contract leave	La:KSB2
k:contract money	MgPED23
k:contract month	GMgJPK7
k:contract new	1aiF7I.
k:contract not	)c9@ZBd
k:contract pay	[F1_Q5*
k:contract period	PcWK9J2
k:contract please	Fa6F[E3
k:contract premium	BUE^@KA
k:contract price	bMaC<90
k:contract renew	G=lH*@S
k:contract rent	7rF;4FA
k:contract send	W6@aIC8
k:contract starts	,h)A3Bt
k:contract subscri	;[MKEIS
k:contract tell	2MaGMHQ
k:contract valid	@BbIDJX
k:contract visit	c;ME?GR
k:contract we	PVVJYD)
k:contract within	]S<LWMG
k:contract year	NTZI=LK
k:contract you	J^G=aB9
k:cut	o3:8IPa
k:cut after	?DTFSI_
k:cut already	==KT>Kf
k:cut by	H/U6_;Z
k:cut day	c=O;PAE
k:cut debit	UDHB_H=
k:cut ends	NACGBaF
k:cut from	gLRB+BS
k:cut if	^N?EUIK
k:cut money	_>H<ZJ,
k:cut month	:Gb^BMB
k:cut not	o>6BFGI
k:cut notice	hJMF:H?
k:cut owed	gFCZ7K=
k:cut pay	a@FE=YN
k:cut we	c5BKCQT
k:cut year	F<XZZB<
k:cut you	eE/=?U^
k:dated after	VfIB7F>
k:dated already	LSSJ?LU
k:dated amount	QMALV?N
k:dated apply	>SDA;ZZ
k:dated before	;KF?C>h
k:dated bill	LSIOI?X
k:dated born	;ZED9Ia
k:dated by	ZL8/P5S
k:dated can	BHJ-NPc
k:dated cancel	I<TEWVS
k:dated closed	_AJH>HP
k:dated day	LRQI=K[
k:dated deliver	TJF94Cg
k:dated dunning	XZKT@N<
k:dated ends	Tw?D+T4
k:dated form	MGX?T[<
k:dated from	>NPYLVJ
k:dated goeson	cQTD=L;
k:dated if	TZC^,GI
k:dated instalment	VJ?GGWU
k:dated insurance	HU@HQHV
k:dated lateby	iSU4;?B
k:dated leave	I>]F@L^
k:dated money	AAE:gPQ
k:dated month	R6fUQF5
k:dated must	DaEJKJG
k:dated new	Hb-bK72
k:dated not	XK<=aAI
k:dated notice	I0D6LFm
k:dated owed	w5@NE@-
k:dated paid	EAJ]RJ6
k:dated pay	a4BTX<>
k:dated permit	G9[HHIj
k:dated please	RWH?:@W
k:dated premium	L_@KE>L
k:dated price	=XWDPDP
k:dated received	Z7H8ZIM
k:dated refund	DIE=P=d
k:dated renew	4gaN?K'
k:dated rent	CL9?WI_
k:dated send	_:ELABV
k:dated starts	NKZ>LCS
k:dated subscri	OHIR>D^
k:dated tell	=XPKXAM
k:dated thanks	O:QBaKF
k:dated valid	<tCB9V2
k:dated visit	aQVND=D
k:dated want	[]MA>FA
k:dated we	%;R[RBm
k:dated week	9ALZVBY
k:dated year	VNP7HEY
k:dated you	FEFViJ@
k:day	RRQH?RT
k:day after	aKKGH8Q
k:day already	h+X@9FQ
k:day amount	_><U3SJ
k:day apply	P9VEXEJ
k:day before	CBqJLE=
k:day bill	UVH?NHN
k:day by	DHYaEFI
k:day can	:ELOW@b
k:day cancel	H;eBO<I
k:day contract	UJaMDMD
k:day cut	_CTKJD>
k:day dated	LaN@L@K
k:day debit	PJR=,3e
k:day deliver	MaC6:CS
k:day dunning	]@GD>Ia
k:day ends	IG?PL^A
k:day free	=:JG]NV
k:day from	aGKN<^@
k:day goeson	8HOECS]
k:day guarantee	]TBA7]C
k:day if	LTV<1H]
k:day insurance	OY;?QDP
k:day lateby	@c@5J-a
k:day leave	^Y9@;DX
k:day money	ZM;X@Z4
k:day month	TO8YY<D
k:day must	7_NGQDT
k:day new	@FaWKDY
k:day not	@TcG+]N
k:day notice	Q<ITGIc
k:day owed	[IM<7AR
k:day pay	x:N<E=5
k:day period	FC[]GO@
k:day permit	=ZEFCDV
k:day please	VQPT4?O
k:day premium	e;^G=?8
k:day price	aFM?QT5
k:day received	OO4>_HN
k:day renew	MNbI@D9
k:day rent	SWLHRK<
k:day send	W?QWBRL
k:day starts	P=WLFTV
k:day subscri	OWJE;IZ
k:day thanks	aQO?KJD
k:day unless	K9]LWZ>
k:day visit	?_KCVVE
k:day want	;bCHFJV
k:day we	>FRJXJW
k:day week	NbE?TCC
k:day within	IEaFAHS
k:day year	ORaO>G>
k:day you	AaURP=I
k:debit	H[P9jCE
k:debit after	STR>WF6
k:debit already	NQaV<CO
k:debit amount	J:=-WLb
k:debit apply	GV??7YX
k:debit before	LOJMCd4
k:debit bill	aH9<KEX
k:debit by	EM<[3_U
k:debit can	JRJHa8K
k:debit cancel	bBX0F7J
k:debit closed	F?DHcGD
k:debit contract	=>HFdM?
k:debit cut	VYL>Fa1
k:debit dated	f,E3P@a
k:debit day	;]Y<RTG
k:debit deliver	QGHa0@W
k:debit ends	4kO1VH?
k:debit form	X^9FPG?
k:debit free	[Z9AN6F
k:debit from	UbF*]><
k:debit goeson	BSAI8Jd
k:debit if	7CqKN5V
k:debit itself	Q*O:fE=
k:debit lateby	SaIKP@'
k:debit leave	M_DSS7+
k:debit money	XPi,T8:
k:debit month	TEaAI@=
k:debit must	>YP:9_7
k:debit new	OFc7R@M
k:debit not	eaL5HG=
k:debit notice	a:CDVBD
k:debit owed	;6@Te;U
k:debit paid	Ia8N]C1
k:debit pay	W>??XQN
k:debit please	t<CO+?F
k:debit premium	IL@A^W?
k:debit price	QFVG@L]
k:debit refund	WBQ>9K]
k:debit renew	4HYE6B_
k:debit send	T'GDXE[
k:debit subscri	Ka^CD;B
k:debit tell	V5cLUIM
k:debit thanks	K3<XJFc
k:debit valid	5~2>P%9
k:debit want	B;bKSFA
k:debit we	c=XMIL9
k:debit week	ZbA<8E=
k:debit year	[TX9L;C
k:debit you	GFQ:s<A
k:deliver	K8<r6]F
k:deliver already	SFHa=:@
k:deliver amount	dJJ<B9V
k:deliver before	E?@^BPO
k:deliver bill	9[KZa8<
k:deliver by	:O@aXa;
k:deliver can	FO@1eBK
k:deliver dated	[UGV1>L
k:deliver day	jZ<H5KC
k:deliver ends	IPK?Da@
k:deliver from	QIaI5^8
k:deliver guarantee	>LRUKEW
k:deliver money	k:S,IS'
k:deliver month	7Ta?;@U
k:deliver new	]ZJ>>E>
k:deliver owed	a:UN1XK
k:deliver paid	:LHaW:1
k:deliver pay	g9C@MO0
k:deliver please	7=EZ5Aa
k:deliver received	?=F[J?R
k:deliver tell	I@M^CIH
k:deliver we	U5SYHV<
k:deliver year	8@Yc:?K
k:deliver you	7J6m6LW
k:discount	=G7DUoP
k:discount already	WZ8?[;5
k:discount amount	8CJ<Y?a
k:discount bill	G>QWVLV
k:discount by	SKILVQ4
k:discount day	JGUa;QS
k:discount debit	9PBAcW<
k:discount from	Ac><W;V
k:discount if	^>XBCWG
k:discount money	=G=JRi<
k:discount not	ZM<E<XW
k:discount pay	mCH?/<>
k:discount we	@ATCfN>
k:discount week	9?XLT[<
k:discount you	)QHOQTe
k:dunning	h7DC^@B
k:dunning by	PQeRL>0
k:dunning can	gJO@8AI
k:dunning contract	C>GEVNb
k:dunning if	aB<GFLY
k:dunning insurance	gI@JMI>
k:dunning money	a1SEW3;
k:dunning new	:ZCFQFR
k:dunning not	[SKEK:L
k:dunning notice	H8B</ab
k:dunning owed	jHDV7M@
k:dunning pay	SHGRVD0
k:dunning price	R@CCcI6
k:dunning tell	H=@KaBY
k:dunning we	PA2Mf=9
k:ends	N~M7EM3
k:ends after	CZr@-9#
k:ends already	KVL=B>a
k:ends amount	M36VbEI
k:ends apply	BaHWKH>
k:ends before	AULOS8N
k:ends bill	P9UB^B?
k:ends by	2ZZLL,T
k:ends can	W_J@;MD
k:ends cancel	CDLBgO?
k:ends closed	YPCI8UQ
k:ends contract	4Sj@<B8
k:ends cut	Z;VMGNY
k:ends dated	AfH7VX:
k:ends day	IqKQG@%
k:ends debit	MJ[4a87
k:ends deliver	^GD;CSV
k:ends form	?qEEGG5
k:ends free	<[RHBHT
k:ends from	[OL-NMO
k:ends goeson	PNb:J9E
k:ends guarantee	?a@YCFD
k:ends if	b3iDRQ&
k:ends instalment	SGF3ODa
k:ends insurance	T[IFNR1
k:ends itself	0aX<BaD
k:ends lateby	[G[JH>H
k:ends leave	iO:>8K9
k:ends money	aa9N8D@
k:ends month	dX@S@61
k:ends must	<QR?C?a
k:ends new	]&iDI:Y
k:ends not	<lCFTG?
k:ends notice	J2iMBMO
k:ends owed	ZH;WC>W
k:ends paid	<1<Gq=8
k:ends pay	F,7Eu>5
k:ends permit	JbOE7CH
k:ends please	j_.1/8L
k:ends premium	@aW=D>J
k:ends price	-fRIUB=
k:ends received	->J^[EE
k:ends renew	LTa;&9J
k:ends rent	Pc?<0Ba
k:ends send	AE^ZC?S
k:ends starts	A1][DaO
k:ends subscri	;UcLGM:
k:ends tell	>Ek:bS"
k:ends thanks	rJB<3>:
k:ends valid	=]GG@NO
k:ends visit	VZYCEM8
k:ends want	^X3KHHS
k:ends week	MFP9]TL
k:ends within	G]FZ@H<
k:ends year	4RnPBQC
k:ends you	KZN(a9M
k:form	=EFI=am
k:form already	JZBa8M<
k:form amount	UG@NSGQ
k:form before	.A9UKa]
k:form bill	_=LCKHE
k:form by	"0KS"d~
k:form ends	@NBD@c=
k:form from	HN6P8Md
k:form if	VLSU9?J
k:form lateby	@DEDYa>
k:form money	uKM+?K0
k:form month	=XMXKEL
k:form must	KCTD?D_
k:form new	3hE:LE]
k:form not	KI8CEWc
k:form owed	S:PFI=[
k:form paid	UUHI[B6
k:form pay	ZHF>V:V
k:form permit	Xe@LGL9
k:form premium	gASD>B;
k:form price	I=DJJ[Z
k:form renew	?_LFDKS
k:form rent	aJ]E>>D
k:form send	9O<SE5n
k:form starts	?XJHEET
k:form tell	:aKIFJI
k:form valid	M8VGLbL
k:form we	YYUD<?M
k:form within	^<PAEGO
k:form year	]2XTC@M
k:form you	9UVNRVN
k:free	,FB52|]
k:free before	BaHI@Z5
k:free by	63FLM]_
k:free can	ZTHJIW@
k:free cancel	8757D,q
k:free day	?D[IDPY
k:free debit	@BVX=3a
k:free ends	7@a[7aF
k:free from	WZV<7DQ
k:free if	J:U>EbM
k:free money	a1SMT_,
k:free month	AYY<8LJ
k:free not	,d250T]
k:free pay	W@]B?R<
k:free price	W@ELC[S
k:free renew	9Z>ICFa
k:free subscri	]Ma>;EB
k:free tell	;Q=BCg?
k:free trial	;Tb@?K;
k:free visit	KV@HB[D
k:free we	@7aD?aT
k:free you	Nb07HVK
k:from	ASCHEWe
k:from after	YKS>D:V
k:from already	PUM.IQU
k:from amount	Q?G3h:=
k:from apply	YGF:Ba?
k:from before	@4c5h9F
k:from bill	lJQ?>E2
k:from by	6V9Y"Q_
k:from can	BCf[0TO
k:from closed	8LJH6Sg
k:from contract	P/PE6?l
k:from dated	QAP>ABc
k:from day	_Z=7=PP
k:from debit	^G?4']V
k:from deliver	V9[9SOI
k:from ends	6hGQ)NI
k:from free	O7ADfUF
k:from goeson	MUPBL=X
k:from if	WH@PS-a
k:from instalment	>VW@eC4
k:from insurance	@RPPQCR
k:from lateby	OS?JBSS
k:from leave	Sa<U@RB
k:from money	9/OAS{G
k:from month	NZDM0TT
k:from must	7R^C=C^
k:from new	:UHX<Na
k:from not	DiQP-LB
k:from owed	;:KVQBd
k:from paid	aZBT6CL
k:from pay	DAGUX/Y
k:from period	fJWIAL7
k:from permit	OUHC:UL
k:from please	M;V7@;h
k:from premium	QGR9]@M
k:from received	e=<WLI:
k:from renew	;FYGZ=N
k:from rent	EZL>JDZ
k:from send	XDQ>QTN
k:from subscri	?:hDPSR
k:from tell	W@U+D]Q
k:from unless	U=]KDIV
k:from valid	?hGa21<
k:from visit	EQL@=Q[
k:from want	SZZ;V>?
k:from we	JP>TNJW
k:from week	O<ELQVZ
k:from year	.:a4<Eq
k:from you	KLUD[>Q
k:goeson	/Zy7SJ?
k:goeson after	QcHDPC:
k:goeson amount	lEV7:JB
k:goeson before	H1pC]=(
k:goeson bill	YKCA[F3
k:goeson by	D_]F>FC
k:goeson can	N[3@AEZ
k:goeson cancel	P-ZHZF8
k:goeson closed	>R?E;Q^
k:goeson contract	LKcI?L=
k:goeson dunning	eHJK@MK
k:goeson ends	TMYS:PK
k:goeson from	LcN415L
k:goeson if	4H[;P_E
k:goeson insurance	>dGXNF=
k:goeson itself	M?NJXFP
k:goeson leave	VO:KZHK
k:goeson money	DVZ(VGJ
k:goeson month	CIy<G?"
k:goeson new	'EiLT>H
k:goeson not	FVJ;_QE
k:goeson owed	iK<L<KB
k:goeson pay	T>U;FAY
k:goeson period	ICkFCF:
k:goeson please	<QYMLJX
k:goeson premium	C<aM_N8
k:goeson price	UMWL9BO
k:goeson received	F<^A_D?
k:goeson renew	NcJL?M=
k:goeson rent	V;OL^NC
k:goeson send	6UZ:;SU
k:goeson subscri	B8kMHLF
k:goeson tell	GT[AP@B
k:goeson valid	F[OIVH@
k:goeson want	4ZWUBG1
k:goeson we	W^QD(BP
k:goeson within	UaGS:M?
k:goeson year	X@o;K>3
k:goeson you	DOg;LOG
k:guarantee	6~98]D.
k:guarantee by	"ac)_JE
k:guarantee cut	bFFLKLJ
k:guarantee debit	L]FH8AM
k:guarantee ends	4a@;O<U
k:guarantee goeson	HeIE;D9
k:guarantee insurance	cVIL>L:
k:guarantee money	>W;^+XT
k:guarantee month	TDLMW>J
k:guarantee not	MKUT^V(
k:guarantee pay	d<BB8]A
k:guarantee permit	KlIL?I6
k:guarantee premium	BcNF<KE
k:guarantee starts	NXDBX<;
k:guarantee year	MR>WDHW
k:guarantee you	Eu9=BLB
k:if already	dRO>>DL
k:if amount	p3BR6EH
k:if apply	XMKHPY8
k:if before	bB7CC^?
k:if bill	XNR7PEE
k:if by	g,GU6DX
k:if can	c_<3F=L
k:if cancel	YVBVWF)
k:if closed	hB@V=ME
k:if contract	CQeLEN;
k:if cut	G=QIZJW
k:if day	9RR]SEQ
k:if debit	JKG-h=C
k:if deliver	Oa>W:FM
k:if discount	7FO<_I^
k:if ends	Ua=>P?U
k:if form	:YF=UXU
k:if from	JHJS]@P
k:if goeson	?TZBPGI
k:if insurance	FO?@[KP
k:if itself	H>dNIOI
k:if lateby	6VbMH?C
k:if money	n?WCD>%
k:if month	e8OQ;DQ
k:if must	U:X9<I_
k:if new	?bVGQE=
k:if not	XDdT&RD
k:if owed	]3YMSF/
k:if paid	w4>O%N1
k:if pay	f:KM>6R
k:if permit	;KSJEMa
k:if please	YGLH=HX
k:if premium	lO;B8KJ
k:if price	W?_T?F?
k:if received	_ZG,ECR
k:if refund	H9c<bH=
k:if renew	BHhAMBN
k:if rent	FHUYXL=
k:if send	+iDYK^2
k:if subscri	:6aE;]<
k:if tell	ROL0S;Y
k:if visit	@1Sd6RT
k:if want	GnFI>CC
k:if we	QEcELEI
k:if week	R?bAPEE
k:if within	^SUK>I<
k:if year	KVaIUG7
k:instalment	hGGPVC2
k:instalment amount	;/HFkVH
k:instalment apply	GTcC@GB
k:instalment bill	XOFF[G:
k:instalment by	aEL86=Y
k:instalment can	aQTGUE1
k:instalment contract	O;T9aI<
k:instalment dated	NZU5<EO
k:instalment debit	7[N:aDS
k:instalment ends	V8E9UTM
k:instalment from	4SZPGK[
k:instalment if	C5aXLQO
k:instalment insurance	PUG6OEW
k:instalment money	q?EPE?,
k:instalment month	NaV@6DQ
k:instalment new	j6YL;G6
k:instalment not	aFARQQ>
k:instalment notice	f@IXAH4
k:instalment owed	Z2J.YFG
k:instalment paid	f6S9RC9
k:instalment pay	a*JZI;5
k:instalment premium	V:HD[W?
k:instalment received	fBIO.JX
k:instalment refund	>@Eh9JA
k:instalment tell	EM>VbC4
k:instalment we	NPH+YZN
k:instalment year	LXL>OKM
k:instalment you	V[YDNF5
k:insurance	HkQLQB8
k:insurance after	Hn<G5G1
k:insurance already	PSC]=P8
k:insurance amount	6YWVcA+
k:insurance before	9ZW?/c1
k:insurance born	FcEEOG<
k:insurance by	?Lj?]?@
k:insurance can	F_PX1FK
k:insurance cancel	eFR?V>"
k:insurance contract	E[aEOG0
k:insurance dated	OZC1RDN
k:insurance day	WIJ[=IE
k:insurance debit	dX:B:SD
k:insurance ends	QJ[AO=P
k:insurance form	YNKaDD;
k:insurance from	Of>5&9S
k:insurance goeson	;WR9[>N
k:insurance guarantee	T^E@;ED
k:insurance if	hDQ5RI,
k:insurance instalment	C2?TaJZ
k:insurance lateby	Kg@@7AR
k:insurance leave	Wm<:JC+
k:insurance month	[:bD7G<
k:insurance new	bWN6/ET
k:insurance not	F^D5eG>
k:insurance notice	A8OYRFZ
k:insurance owed	VM>;ZKQ
k:insurance paid	S4BUTGU
k:insurance pay	a"HJZU&
k:insurance period	GpX36B-
k:insurance permit	;fDC8DS
k:insurance please	aAUHJME
k:insurance premium	hUL+GE#
k:insurance price	aP=CTHP
k:insurance received	QQHWTI8
k:insurance refund	e<EW1HR
k:insurance renew	U?m-67S
k:insurance rent	J[E9ZJJ
k:insurance send	6;^aaL>
k:insurance starts	5pWC8@,
k:insurance subscri	=PHDJEa
k:insurance tell	PRCUSW+
k:insurance valid	AeV@=?8
k:insurance visit	]]NF=E3
k:insurance we	>_IaNJ;
k:insurance year	WHT<P>R
k:insurance you	KTOY?SJ
k:itself	CIv6[@<
k:itself after	C=XCbJ=
k:itself amount	HTVC]L4
k:itself before	K^SHOI6
k:itself bill	aEQM;UF
k:itself by	[>]W3Y/
k:itself can	XPGIYJ<
k:itself cancel	@V]C-IN
k:itself debit	PCA:f9J
k:itself from	WCOE[M:
k:itself goeson	G-]FPFX
k:itself if	@PhYFF#
k:itself insurance	Q;KYVH;
k:itself lateby	V5a9[F6
k:itself leave	>8mNGK@
k:itself money	C/lBN4U
k:itself month	F2yK=J?
k:itself new	4IkK?H:
k:itself not	kH-@RCT
k:itself owed	>?JFjIC
k:itself period	G@iMJO@
k:itself premium	YEaJ@MF
k:itself renew	4^d;G?;
k:itself tell	?UHZMIJ
k:itself we	LWH=J?Y
k:itself year	E-pE9Ia
k:itself you	:@G?]Ee
k:lateby	bT]@<DE
k:lateby after	RCN7WTP
k:lateby already	>_GGWL@
k:lateby amount	N6807<l
k:lateby bill	hF6?LFT
k:lateby by	ZXMO>)K
k:lateby cancel	1@z59K"
k:lateby closed	UaMJ7KO
k:lateby contract	Pc@D9J?
k:lateby dated	qEF.,5P
k:lateby day	>NgHAa9
k:lateby debit	de1?NG?
k:lateby deliver	7NV7Wb2
k:lateby ends	@DaK]KE
k:lateby from	?>PRaSL
k:lateby goeson	E7[C@Ga
k:lateby guarantee	KeIC;E?
k:lateby instalment	WHB1cA1
k:lateby insurance	W:TI<M^
k:lateby leave	B6aHFKT
k:lateby money	YJH<W3R
k:lateby new	=ba5TE@
k:lateby not	UUNEE-S
k:lateby owed	aa<>PE+
k:lateby paid	00B5o?]
k:lateby pay	~H1"?C=
k:lateby period	<NIJ[N[
k:lateby please	[;@RQCL
k:lateby premium	J_:<@BT
k:lateby received	ZMJ9RF=
k:lateby renew	PPfG8I6
k:lateby rent	U[G:ZH5
k:lateby send	Q?Na7GH
k:lateby tell	^AL;]?E
k:lateby thanks	V;FIHIa
k:lateby trial	;bNGCCH
k:lateby unless	]@XA/TH
k:lateby valid	Q_QH=D>
k:lateby visit	Ef@=4=R
k:lateby we	WS]<>SA
k:lateby week	DG]AZ7P
k:lateby year	UYS8@IM
k:lateby you	LPWa@BC
k:leave	Eac<PF<
k:leave after	<aLE[@-
k:leave amount	MVHYQM>
k:leave before	]AaQ<A8
k:leave by	_OT-:IN
k:leave can	WNYA8X6
k:leave cancel	P8aL@Z=
k:leave closed	Ka9B=;R
k:leave dated	AMRA<Lf
k:leave day	XZ6=WBI
k:leave debit	=AEJ]GV
k:leave ends	fO=?1RC
k:leave from	>?8F]aI
k:leave goeson	?TJEXKU
k:leave if	CUR;Z>S
k:leave insurance	[LDGYL@
k:leave itself	Zi(B4R5
k:leave lateby	/Sg6X94
k:leave money	kG26EMC
k:leave month	C7aK^LB
k:leave must	<XaLXN@
k:leave new	Ir4E:E1
k:leave not	HeF4S;=
k:leave owed	XQHEXM<
k:leave pay	l;C;:?P
k:leave permit	AG[H?FX
k:leave please	6S_FDIZ
k:leave renew	9;pI:C:
k:leave rent	]T;[BJ:
k:leave send	AAaTB[D
k:leave starts	>4Gd<DZ
k:leave tell	N+}=3X#
k:leave we	9=maP-E
k:leave year	aGS=4>X
k:leave you	LmQ.R@9
k:money	l<DZZW,
k:money after	]MF+Ha?
k:money already	DMaQW>C
k:money amount	Z4?JRWa
k:money apply	Q][8U=/
k:money before	][?D%_;
k:money bill	M/B(rC2
k:money by	y%7@:o0
k:money can	sFGSHL"
k:money cancel	;Gu7TN5
k:money closed	s#06M?E
k:money contract	XUWFCD=
k:money cut	Q2>X.dN
k:money dated	i-1HUC4
k:money day	W#RU6La
k:money debit	Z:^A[K"
k:money deliver	W/FCMe#
k:money discount	>R@aO[5
k:money dunning	R8NQa>D
k:money ends	aM94TF5
k:money form	G0F-SaV
k:money free	F]?7P]>
k:money from	d"FWGf2
k:money goeson	Y+@?9__
k:money guarantee	8GD4_Mb
k:money if	a"fQ>_5
k:money instalment	jGS2&Cc
k:money insurance	H<MSa9Q
k:money itself	G.NNaOG
k:money lateby	n-)WCGA
k:money leave	J;aHZQA
k:money month	5bZC4SI
k:money must	~'F1#I"
k:money new	_HYHGJ7
k:money not	~,?56LO
k:money notice	P<ZBWHM
k:money offer	7>4P<o1
k:money owed	~+@CMC"
k:money paid	4a8Rj;E
k:money pay	e9=YaA5
k:money period	WHNMXN&
k:money permit	X9VCO_4
k:money please	~C@4G87
k:money price	NC=BEt6
k:money received	GS>Oh"B
k:money refund	5>@yH5D
k:money renew	LMY>57Q
k:money rent	X-NaU99
k:money send	SN>]"d*
k:money starts	bAVCJY&
k:money subscri	pIT6>F9
k:money tell	a"TSOIA
k:money thanks	0BM%m1a
k:money unless	EAfAS?=
k:money valid	CL?89q%
k:money visit	VWS0TO5
k:money want	zIL<%-?
k:money we	u36Q^L"
k:money week	7GU_TWE
k:money within	a0UMBES
k:money year	NTWC>MM
k:money you	a-GrPD+
k:month	=YkLCFA
k:month after	hCWLHE2
k:month amount	aIN[?@H
k:month before	<#hD_GN
k:month bill	X5U1^U0
k:month by	U[c,BV"
k:month can	IHKf?T8
k:month cancel	M&uC>R>
k:month closed	OIaKCIH
k:month contract	MU^<2ON
k:month dated	ETH^QK8
k:month day	LDRY@V@
k:month debit	E<rL<L3
k:month ends	bSaE=58
k:month form	4RI@NDa
k:month free	VE<CNcK
k:month from	^?Sa4=K
k:month goeson	L=fA[@4
k:month guarantee	YUIC<[9
k:month if	V=w?=>)
k:month instalment	DBd5<WZ
k:month insurance	@aYR7D3
k:month itself	G=pF<H=
k:month lateby	HURQ?Z<
k:month leave	QfO9?;/
k:month money	PQaJCFB
k:month new	:4PjRG>
k:month not	OIc=JW@
k:month notice	EVM<T>P
k:month owed	K,L-fH]
k:month paid	HS;[=IS
k:month period	=SdMEND
k:month please	cZLL4?4
k:month premium	KM[)BLY
k:month price	FaB==ZS
k:month refund	>IKVAXS
k:month renew	AANEJFc
k:month rent	8daCJI:
k:month send	^UHS7HC
k:month starts	HHd2@JT
k:month subscri	-[LCWDY
k:month unless	<AkHPF>
k:month valid	aa?I@F>
k:month want	6XVJDY8
k:month week	R;CcAIN
k:month year	=@k8[T8
k:must	[NW>GTI
k:must amount	j8VV@@8
k:must apply	FiBCIHB
k:must before	ZVF4b0?
k:must bill	RWTB;LQ
k:must by	eXR(6=K
k:must cancel	aG[@9GA
k:must day	JJbINU=
k:must debit	@aTMDII
k:must dunning	T@VJDL[
k:must ends	=_I?<a7
k:must form	.G^a2:Y
k:must from	F?UC>Ta
k:must if	GSWNM;R
k:must insurance	/^FAU_O
k:must lateby	iEZ54@D
k:must leave	daN@=N8
k:must money	y1%"FVF
k:must month	MAl:C=F
k:must new	?Qa@M@N
k:must not	'G=FkOa
k:must paid	x>UJ6F7
k:must pay	q(8P;Y5
k:must please	R^<aC>;
k:must received	NAYW3a5
k:must refund	o<6I4W-
k:must renew	<e0FBGX
k:must send	E3aaVAE
k:must tell	0AiYQ3U
k:must unless	?=WUAJa
k:must visit	OaLA8EO
k:must we	f<g45EO
k:must within	_1WAGFR
k:must year	aa]519A
k:must you	HbMPBSB
k:new	>SZ?CNb
k:new after	IB07-8p
k:new amount	P9:ZLAU
k:new apply	6jET>4M
k:new before	KRSM6^D
k:new bill	LFYHO<X
k:new by	8AE,SNk
k:new can	8Y?4UOV
k:new closed	;H[CETX
k:new contract	<w2KERQ
k:new dated	aHVE:GN
k:new day	I=WQH>_
k:new debit	ANZ:BLa
k:new deliver	KaRD<=G
k:new ends	SJT6VHN
k:new form	7YWY=GI
k:new free	6XLD<XO
k:new from	6YLaISD
k:new goeson	ZD]F-PX
k:new guarantee	;ZUIYF@
k:new if	K]N4O6R
k:new instalment	r)MY?0%
k:new insurance	>ON=aQP
k:new lateby	Ua;+K-M
k:new leave	a5Z=4F[
k:new money	_3c*;]N
k:new month	7UeAL3X
k:new not	OKRbBf"
k:new owed	"aDP'2h
k:new pay	Z%9q<Q,
k:new period	U?l7>EF
k:new permit	EjU6A9/
k:new please	F4TMX@Z
k:new premium	K?j@^@1
k:new price	K;g>RGK
k:new renew	QJb@NF.
k:new rent	Bg96Q<M
k:new starts	L4[;aUM
k:new subscri	BRQ:SXJ
k:new tell	8]BIWIT
k:new thanks	aCPIXE8
k:new trial	Cb9@>:I
k:new visit	CUP1H8c
k:new want	8XMHJ_?
k:new we	%LO@MYh
k:new year	NCu6FY/
k:new you	P>^;TJT
k:not after	VbF9:V;
k:not amount	Y>F6n36
k:not apply	/PQaR;U
k:not before	JIaL//f
k:not bill	>R8VXCa
k:not born	KUE@@?]
k:not by	dLlI)=?
k:not can	T0FQK1m
k:not cancel	C^j<6:D
k:not closed	3a68RkJ
k:not contract	O[RKVQ%
k:not cut	T3JK_BQ
k:not dated	MG<=OBd
k:not day	IQXP:3W
k:not debit	hIC<<KY
k:not deliver	BH=)ZcS
k:not discount	YQ<CGXO
k:not dunning	D-HGa>f
k:not ends	Td@D)/a
k:not form	I9eO4=f
k:not free	JCG64]Z
k:not from	;IdWI0W
k:not goeson	FoEEUA5
k:not if	G|+^NF6
k:not insurance	hb<=9?E
k:not itself	[~":'N7
k:not lateby	PRQHI7S
k:not leave	NW]KTE"
k:not money	_+BRGk-
k:not month	a7j<IL?
k:not must	"?7gnGY
k:not new	7aaJBJE
k:not notice	RSO:GEQ
k:not offer	5gBF@^?
k:not owed	T>>.hW;
k:not paid	~&25%<9
k:not pay	D76I~L;
k:not permit	EUT:D=Y
k:not please	J^ZMJ4E
k:not premium	bH*QN?P
k:not price	]AW9=UP
k:not received	d2DWDFT
k:not refund	?bW@[@@
k:not renew	9w58a>=
k:not rent	ROSQ(BZ
k:not send	;PEOcNK
k:not starts	mRF7'BQ
k:not subscri	3cZ;V@:
k:not tell	YDfB+IX
k:not thanks	OLa>=>R
k:not unless	S<aQ0XJ
k:not valid	Gn<G+a*
k:not want	;%~LOD8
k:not we	j=]O1FJ
k:not week	PPEJ]:O
k:not within	a>BK,YS
k:not year	PXO6WV9
k:notice	Q;m@F?Y
k:notice amount	]LL8RMA
k:notice apply	^4?;NOY
k:notice before	Y)[H<E]
k:notice by	8?r>Q6O
k:notice can	OZX=7@O
k:notice cancel	KQW=aI2
k:notice cut	_FHD@L[
k:notice dated	[;<@RE]
k:notice day	=7jDWHA
k:notice ends	@<aDY?R
k:notice from	?JSC:Wa
k:notice if	YXVFSI,
k:notice instalment	RZTLGN?
k:notice insurance	RDE[;JR
k:notice lateby	I.TaH@[
k:notice leave	F[3GHLX
k:notice money	hPOGD>4
k:notice month	H?h<:@P
k:notice must	3[cH@I1
k:notice not	L<PZS=X
k:notice owed	_7Z>]D(
k:notice pay	^5DM4B]
k:notice period	JQT]@I6
k:notice rent	[*_?5I_
k:notice send	IWM[>HK
k:notice subscri	I@UGELa
k:notice tell	]3Y6WVA
k:notice thanks	Da<@N?W
k:notice we	R3WPNLV
k:notice week	C1RHRJd
k:notice you	DYE<^TF
k:offer	#:3=4~9
k:offer by	4:PY;i8
k:offer ends	05T64ea
k:offer from	<=GGG]^
k:offer money	>7:MFg6
k:offer month	BgG<V::
k:offer new	TQAMK[>
k:offer not	8VA?CeQ
k:offer valid	C4FCLk;
k:offer we	M0<KS_X
k:offer year	JONE?aF
k:offer you	IOR0EZT
k:owed	f><;a<]
k:owed after	[aD8D>J
k:owed amount	hKCBHJ;
k:owed before	MTYZHB<
k:owed bill	Z6?<aE/
k:owed by	XV2AP<M
k:owed can	jX8*=:H
k:owed cancel	GG:?jJ4
k:owed closed	]7IG?B[
k:owed dated	f;EEZC1
k:owed day	XXWT,P>
k:owed debit	NLJ7ISZ
k:owed deliver	U>H:7Pb
k:owed dunning	bGHGHLA
k:owed ends	G-aLfBA
k:owed free	K;CGMV]
k:owed from	d4;KM0R
k:owed goeson	H[SFYD2
k:owed guarantee	>;XLeC@
k:owed if	g95SK]4
k:owed instalment	o;X4IG6
k:owed insurance	O9AC^GU
k:owed lateby	XTEPSG2
k:owed leave	?dQOLK>
k:owed money	w:=EO?5
k:owed month	<9[5aaJ
k:owed must	YMHSUG;
k:owed new	Z'Y.dM?
k:owed not	iIA<B=T
k:owed notice	jGKFHE=
k:owed paid	+6E?zCI
k:owed pay	Z.<<bS,
k:owed permit	JbPGQK@
k:owed please	V:?.a>O
k:owed premium	ECA9VQa
k:owed price	?^Y7E9[
k:owed received	a=DVHA5
k:owed refund	a8?c7>C
k:owed renew	?dJ6T=B
k:owed rent	^3TR6IR
k:owed send	J5P,aAT
k:owed starts	U4C4UYH
k:owed subscri	Q@S?aI8
k:owed tell	P,I]P6L
k:owed thanks	fBK<JG*
k:owed we	aDH:ZH@
k:owed week	O3fC2G_
k:owed within	?JH6Zg9
k:owed year	OVS_OB1
k:owed you	B:BkZ4O
k:paid	BJ6i{26
k:paid after	a9?TE?I
k:paid already	Q6a>ZA@
k:paid amount	A?DX_BG
k:paid before	W)7NGPT
k:paid bill	RAW@OLZ
k:paid by	aBAC];?
k:paid can	]A[>QBF
k:paid contract	JaMKAM<
k:paid cut	kCJD?FA
k:paid dated	1fNMUI<
k:paid day	TQNGXG5
k:paid debit	-9DWo?L
k:paid ends	?aNaDA8
k:paid form	:DCP]@Q
k:paid from	SN<aR9<
k:paid if	QEJIaAE
k:paid instalment	YRC:MBI
k:paid insurance	6VBDQN_
k:paid lateby	MVOMH:R
k:paid leave	I9F^GEY
k:paid money	WA=IQ<Z
k:paid month	fN?NLA8
k:paid new	OEKaND:
k:paid not	ZN72h;:
k:paid owed	g:>[6CI
k:paid pay	FADUc=;
k:paid please	CJF5a>V
k:paid premium	L;>^CE]
k:paid price	eGKGMK:
k:paid received	GCJ:dH:
k:paid refund	?FNeBMH
k:paid send	W@Ia:I9
k:paid subscri	AY_PL=7
k:paid tell	F;<YaGP
k:paid thanks	DKD.kDA
k:paid we	I=0jXM5
k:paid you	KC3ca6:
k:pay	u17bjI/
k:pay after	ME0aN>G
k:pay already	U?JMW<N
k:pay amount	K9;NaQL
k:pay apply	WECUQ@G
k:pay before	n>/7RT"
k:pay bill	S2BQW>I
k:pay born	ICJX?La
k:pay by	~19@QM"
k:pay can	x,GOK:%
k:pay cancel	)=i>m6<
k:pay closed	s@C@3FA
k:pay contract	^UJFLH5
k:pay cut	fLQEBJ?
k:pay dated	>&:pJUJ
k:pay day	t(DD>EJ
k:pay debit	"@T2~FK
k:pay deliver	N>EP^:E
k:pay discount	G>C9aX9
k:pay dunning	lAE3MD5
k:pay ends	]T?^F+"
k:pay form	W=SYK>>
k:pay from	O@JOLUQ
k:pay goeson	@S?=cSM
k:pay guarantee	V9IURKD
k:pay if	TI?ZVDG
k:pay instalment	zDK=6AA
k:pay insurance	/E:RacZ
k:pay itself	29U@n>W
k:pay lateby	r?5B9NA
k:pay leave	JEPQd<2
k:pay money	f<6SVH@
k:pay month	M5Cg8[G
k:pay must	s5>GL;:
k:pay new	a:G^O9;
k:pay not	UM-JOZN
k:pay notice	YDUV/NQ
k:pay owed	Z=HNXS"
k:pay paid	%W@ga?U
k:pay period	1ILsFH)
k:pay permit	9GLDaIU
k:pay please	l+CIO?<
k:pay premium	VM8B=iD
k:pay price	Q^E@/TP
k:pay received	GBKDj=:
k:pay renew	U:EPV[A
k:pay rent	f146FFa
k:pay send	c;<XHDG
k:pay starts	KGCT[;N
k:pay subscri	bDRLK=2
k:pay tell	V.KSCNW
k:pay thanks	V=G3VJO
k:pay unless	[BUGQC@
k:pay we	b/7RZGF
k:pay week	Y5Ie6N;
k:pay within	h4L?IBL
k:pay year	V=R>JD^
k:pay you	X9,sDII
k:period	SJZTM=J
k:period after	>NcRTM?
k:period already	a=8UGGL
k:period amount	rB:GE>2
k:period bill	H@O8^JU
k:period by	NVMQI=N
k:period can	]EaHBM?
k:period dated	T:TX5JZ
k:period day	KR@GYEN
k:period debit	P:TGVJP
k:period ends	V2vJ6A-
k:period from	_]U32@H
k:period goeson	N^PEDE?
k:period if	B.hONEQ
k:period insurance	CvQ@&F/
k:period lateby	S5I>6F_
k:period leave	Q:gHMNA
k:period money	O5/Xa6N
k:period month	BImSNJ,
k:period new	LMYCZF9
k:period owed	c:OV;F7
k:period pay	aZB^7F(
k:period price	SLaHNI8
k:period renew	RQY>?Y8
k:period rent	a9SZ3G;
k:period starts	Q:XJLCW
k:period tell	k:HKDKH
k:period we	[=UT8Y8
k:period year	J>Y_KME
k:permit	.~N3?8J
k:permit after	XaDCDE5
k:permit apply	CMIA=Fd
k:permit before	9IYCXLT
k:permit born	PaJIBHE
k:permit by	^dEU",=
k:permit can	Km=JCF0
k:permit cancel	q46a1B6
k:permit closed	?GcK@GY
k:permit day	5fSB5?P
k:permit ends	?vG6H?)
k:permit form	>LLS7@a
k:permit from	IaM1,7U
k:permit goeson	IIeHOJ@
k:permit guarantee	?gOFBD9
k:permit if	;QN?L_@
k:permit insurance	1WR90Aa
k:permit lateby	AeYDX>*
k:permit leave	>^RB8GQ
k:permit money	:?BIa1_
k:permit must	ZE_<?X/
k:permit not	:gL=CIL
k:permit notice	ThMHDJ3
k:permit owed	-n;F[B?
k:permit paid	5FD9VGc
k:permit pay	[:D=JWX
k:permit period	:Q>9JCe
k:permit please	h_BE7D7
k:permit premium	TVN.a8(
k:permit price	<@HIGaY
k:permit renew	b3N@USN
k:permit starts	?bFKYE-
k:permit subscri	8UBa2JL
k:permit tell	7W^C9aP
k:permit thanks	8AMISMb
k:permit trial	Ja>D>:O
k:permit valid	FjBBV/?
k:permit visit	C>VKBJb
k:permit we	4TaZ@V:
k:permit week	aLBJMK?
k:permit year	JQU5P=V
k:permit you	WaO;E7H
k:please	qKA=E?]
k:please after	KCHEeDA
k:please amount	d:Q=XG5
k:please apply	7sCHCE.
k:please before	qUFD"+E
k:please bill	=OX;RBa
k:please by	m7H?"1e
k:please confirm	:XLYCFY
k:please debit	PRJJ?FW
k:please dunning	^^@KEK=
k:please form	6YHW3=c
k:please from	A;aCGH_
k:please if	J:aU<LX
k:please insurance	X^EC<KL
k:please itself	hJLEAM@
k:please lateby	jOO1CDB
k:please leave	Y899SCe
k:please money	a>7l*B@
k:please new	QeEG2AL
k:please not	*CRT}6J
k:please owed	;GNAlK<
k:please pay	~F>"=B+
k:please send	T@LE4Jb
k:please tell	5FOCKMj
k:please visit	_bC@<D4
k:please we	aaPO<65
k:please week	]NV>9?E
k:please within	jSWS)@-
k:please year	EaJXVA3
k:please you	OKR>E^T
k:premium	lEE<ZO:
k:premium after	^6CHT[@
k:premium already	2T9=.Te
k:premium amount	??HJaBY
k:premium apply	KUUMDY<
k:premium before	S=FU3[I
k:premium bill	Y>E<WCA
k:premium by	GUCaGa.
k:premium can	W@FKJMV
k:premium dated	N_GHRK8
k:premium day	OOPC4F[
k:premium debit	P@^CbN2
k:premium ends	lC>KE?C
k:premium from	E9cGD@_
k:premium if	V8Y0LRS
k:premium instalment	VKKC[H=
k:premium insurance	^0@DbD2
k:premium lateby	eU3;UC8
k:premium money	cOQCNC2
k:premium month	PXFISV:
k:premium must	a8I3UX/
k:premium new	HOhU0E1
k:premium not	t)4%ZPL
k:premium notice	g>HLBLF
k:premium owed	W,IUa="
k:premium paid	Bp>8G5F
k:premium pay	n3ILIJ1
k:premium period	lOG<J=%
k:premium please	sAX61B1
k:premium received	aSP>BDN
k:premium refund	M=CQb>0
k:premium renew	WNVB:GO
k:premium starts	aKRDCA;
k:premium subscri	Y<<IaD/
k:premium tell	WDQ;JYR
k:premium we	L+TSYMM
k:premium within	EALIDGb
k:premium year	V1[CZP?
k:price	GKR8;nU
k:price after	O[KF@X7
k:price amount	f><X%=F
k:price apply	N]FBT>K
k:price by	H<O6=u8
k:price cancel	cCDK4JW
k:price contract	J8]JTFM
k:price ends	9HYD?aN
k:price from	C^fV0:9
k:price goeson	C5SHCCb
k:price guarantee	:ScIIU0
k:price if	[W:;:]O
k:price money	XJ]1D/d
k:price month	BVUEMZ9
k:price new	@cWK<P5
k:price not	?N:?JSd
k:price offer	C=JHUbB
k:price owed	a?JYDHD
k:price paid	[ALX:HM
k:price pay	WRSMEO<
k:price premium	_RWH@G<
k:price rent	<QIKbJP
k:price starts	@QRHaY4
k:price tell	aa8?=Ia
k:price we	KA^W>aA
k:price year	CUWF<[B
k:price you	NVR0JJU
k:received	9;>Y~=C
k:received after	W>G39X_
k:received amount	AR@OcAE
k:received before	G-YHcOC
k:received bill	H>[7eG1
k:received can	V>WF@GW
k:received cancel	_>>X@IM
k:received contract	^>AM<O_
k:received dated	T:Z=BKb
k:received day	^R08=Qa
k:received debit	2KZ9c@[
k:received form	E5AGV?e
k:received from	;@<DpGH
k:received if	<eK8YB4
k:received lateby	?8X;UaR
k:received money	V'>mJA@
k:received month	VaVB6J8
k:received must	_@MKDLS
k:received new	YNI<DRW
k:received not	R[TSK35
k:received owed	>RDRbE+
k:received paid	>:HPgCJ
k:received pay	OCDRW>O
k:received please	[W@X?D@
k:received premium	aR7;ZC8
k:received rent	E9RXEL_
k:received send	;AFZ]O<
k:received subscri	WIFFUI@
k:received tell	U?R,f>O
k:received thanks	]NKOP7"
k:received visit	8ZOF_J<
k:received we	F?aVJ;Q
k:received within	hPJ@AKA
k:received year	RL:ITCT
k:received you	;/?U|G@
k:refund	*F:~ADE
k:refund amount	>8<qP?7
k:refund bill	?bGD^4%
k:refund by	HCCr92,
k:refund can	U:aS<]8
k:refund dated	D=Kl.I@
k:refund day	@LCZXTQ
k:refund debit	X7INS^2
k:refund from	HaCa9G:
k:refund goeson	@=CDVEb
k:refund if	?VMa>HH
k:refund insurance	CDNY^L>
k:refund itself	Z9MaFB1
k:refund lateby	B:D]5OZ
k:refund money	"M3~>;K
k:refund not	7PMDa[Q
k:refund notice	5HKiCKT
k:refund owed	X?@R;KW
k:refund pay	H;<jD<B
k:refund premium	U?7U1Z]
k:refund received	5MCT]a8
k:refund send	:?IX_EB
k:refund subscri	-1LKH<o
k:refund tell	RWLT@IR
k:refund we	^>S_@4/
k:refund within	B]WE=MQ
k:refund year	JLL_NF3
k:refund you	I<Nx70>
k:renew	4_~5@9R
k:renew after	CmHK?K7
k:renew amount	R>_:LA<
k:renew apply	BW>KCNY
k:renew before	/_aG5O'
k:renew bill	e9TB1K_
k:renew by	JIi4BCM
k:renew can	4mADQ>G
k:renew cancel	_IY?0J>
k:renew closed	BaTMJCK
k:renew contract	Y[VC<C+
k:renew dated	.bY>@DT
k:renew day	;S^GEHJ
k:renew debit	RIaE8G9
k:renew ends	;XSDLEK
k:renew form	@R6;^:Y
k:renew free	EiLMDK4
k:renew from	/]Z?V:<
k:renew goeson	PBaLFNN
k:renew guarantee	GbZJ7J7
k:renew if	OjF;/9S
k:renew insurance	XFZ@/GV
k:renew itself	98~EA@F
k:renew lateby	7.wI;H3
k:renew leave	>GOJ]FM
k:renew money	OPk&J'@
k:renew month	@)qB->X
k:renew new	>LY9Q?V
k:renew not	C~3<-=5
k:renew owed	V_GY2G5
k:renew pay	iR;Y+>3
k:renew period	DAiFHK:
k:renew permit	Te=JFL>
k:renew please	XSUD5>A
k:renew premium	NFa9[>)
k:renew price	+@gS-9a
k:renew rent	:GaJ?KV
k:renew send	EaO<9FK
k:renew subscri	P?CFaCP
k:renew unless	=/VAG?g
k:renew visit	aCP?3AU
k:renew want	BLdLKM5
k:renew we	>Cc.T7S
k:renew year	?"tJ=E^
k:renew you	-[g1V6E
k:rent	_jP7I6B
k:rent after	D:RUZJS
k:rent already	O_PGBK=
k:rent amount	Z@B7.Bk
k:rent apply	fVRD>I5
k:rent before	P]NNE@?
k:rent bill	e?[F@L5
k:rent by	JdYN@?%
k:rent can	0mDD>FK
k:rent cancel	[d7?LJ5
k:rent contract	D[TE1?P
k:rent dated	@hOCKLG
k:rent day	bJKB7?X
k:rent dunning	_?<7LGU
k:rent ends	LZZHO=)
k:rent form	KSL<R:U
k:rent from	I]Q8SAG
k:rent goeson	HJZ@X@L
k:rent if	A"wRPJ9
k:rent insurance	=TiK?N:
k:rent lateby	[L=@SKT
k:rent leave	8i4E8J_
k:rent money	WOKB[?6
k:rent month	FRhH*CK
k:rent new	OK9P+Bg
k:rent not	OVOMW?A
k:rent notice	Zd<=>E@
k:rent owed	~GH/,BB
k:rent paid	>KTYOKW
k:rent pay	J[L1c<.
k:rent please	WJZ6OEJ
k:rent premium	fBTF>K>
k:rent renew	55wC6DM
k:rent send	<NUBeM=
k:rent starts	:m>9U;A
k:rent tell	@PaHQLD
k:rent want	[;GUFLA
k:rent we	2QMFc:Y
k:rent within	NBbOIOG
k:rent year	YJb6SB5
k:rent you	TcV>G@=
k:send	D:ArIMR
k:send after	bPE?<DR
k:send amount	O5NeBQ,
k:send before	@a?9IWU
k:send bill	R?dFR@/
k:send by	TSB7?<b
k:send closed	S<OaB[7
k:send dated	VSNZ9V9
k:send day	K4XZSR7
k:send debit	N;^Y?SJ
k:send dunning	Y<JQVGG
k:send ends	CNQV[W8
k:send form	L]JI7UP
k:send from	ZAIC8W^
k:send if	98=LT?m
k:send lateby	B:Aj1QG
k:send leave	;Ha=YG@
k:send money	a+>hB]"
k:send month	WD[6<Ec
k:send new	JLdK9HI
k:send not	EU2a21e
k:send owed	58N.j@W
k:send paid	:@EW-Cj
k:send pay	S3BQ^:2
k:send please	T0W]LDE
k:send premium	W8@[;V<
k:send received	[aDZ4@9
k:send refund	B=Kd>HY
k:send rent	=9aaFFA
k:send tell	RL]FPH;
k:send want	LYBFaM=
k:send within	@S_MVBI
k:send year	BCERN=a
k:send you	?7CnHQQ
k:starts	Ba>9=Oj
k:starts after	XJQH>HV
k:starts amount	68HDXCi
k:starts by	P:9,N*q
k:starts can	J&GBSWf
k:starts cancel	5LP:36f
k:starts dated	;WEAaHA
k:starts day	aPRT:?G
k:starts ends	/xI629I
k:starts from	ZV<DARW
k:starts if	OK5@JDk
k:starts insurance	Hj?GDH7
k:starts lateby	EX@:H3^
k:starts leave	<XVI]A>
k:starts money	SON;4VW
k:starts month	KUe;9DE
k:starts new	7A]J<ZV
k:starts not	SBcFQ1K
k:starts owed	O>REPH[
k:starts pay	4LC^PC]
k:starts period	i;PP=K;
k:starts please	=7XFBDe
k:starts premium	^M;4A7U
k:starts renew	GA>MFLg
k:starts rent	0WB<I?a
k:starts trial	8I]A9SZ
k:starts we	a9DS39U
k:starts week	LL?RPWJ
k:starts year	DOJI_Y<
k:starts you	JOM]T_2
k:subscri	G^k>H9C
k:subscri already	>KbIDI:
k:subscri amount	aKS1>4Q
k:subscri apply	89E<lDH
k:subscri before	KY9@O;b
k:subscri bill	@8a?RDT
k:subscri born	<MGbB[?
k:subscri by	R=VCTDV
k:subscri can	F@gG9DR
k:subscri cancel	cDJ5_L6
k:subscri closed	T^WB,=C
k:subscri dated	EJQGHCc
k:subscri debit	]m9C5A/
k:subscri deliver	:@R]DKY
k:subscri discount	ZILGCZ@
k:subscri ends	GUNJS9I
k:subscri form	8TbU=G<
k:subscri from	#_^0D2Z
k:subscri goeson	@=pN1BI
k:subscri if	RKXAU?=
k:subscri instalment	HCD?aCS
k:subscri insurance	<kDRP>3
k:subscri itself	97]HSJU
k:subscri lateby	;;q<U=%
k:subscri leave	=cB?SBG
k:subscri money	_b[J2+2
k:subscri month	aVUE8V"
k:subscri must	S:?B=@d
k:subscri new	LUH8WFT
k:subscri not	FqQ1C8@
k:subscri notice	bEWK@KI
k:subscri owed	QTQ[I@3
k:subscri paid	YPC.HDU
k:subscri pay	Pf?0Q7<
k:subscri period	;ALVaEF
k:subscri please	Q[aF>I8
k:subscri premium	PPY8RAK
k:subscri price	TD80U^]
k:subscri received	=BR]TNC
k:subscri renew	P"m3B<Y
k:subscri starts	6SYJ[C7
k:subscri tell	gJU6PG7
k:subscri valid	=rHAF8'
k:subscri visit	M^ZX::A
k:subscri we	UR[8XR:
k:subscri week	V8jICIA
k:subscri year	EUjM3C<
k:subscri you	6P_ZO3Q
k:tell	6GdJQH^
k:tell after	SJUW>a;
k:tell already	H;DUWDY
k:tell amount	j,K2ESI
k:tell apply	KK]JPY7
k:tell bill	bDBVNC.
k:tell by	"1fOGQo
k:tell can	Q9GZc<;
k:tell cancel	Y2rDDK0
k:tell closed	4B?>aWb
k:tell confirm	=8UAPEd
k:tell contract	DS_aLJ0
k:tell cut	f@GG?JU
k:tell day	HBfEGAQ
k:tell debit	QSW7S<G
k:tell discount	_>DITS:
k:tell dunning	FA_X=a@
k:tell ends	pEO4D7I
k:tell form	Q1WTWBL
k:tell free	>]MIBaB
k:tell from	<S^CDJX
k:tell goeson	M7URFaJ
k:tell if	TRLd:>A
k:tell instalment	UF@CaI?
k:tell insurance	VTMAUK=
k:tell lateby	3B_CiCB
k:tell money	^LDLUF1
k:tell month	HPdEAFE
k:tell must	,;rPK=Q
k:tell not	3H_VGKV
k:tell notice	:/mGIH[
k:tell owed	e6_7:BO
k:tell pay	YB="XQY
k:tell period	[?EQ@M[
k:tell permit	=?UEQFh
k:tell please	J2WJYSN
k:tell premium	o=GF;H5
k:tell price	NZV7KLI
k:tell received	MJT8cQ4
k:tell refund	5NKj<I?
k:tell renew	RNhEDB1
k:tell rent	JUSEYI?
k:tell send	^[V/S;(
k:tell starts	=U=GBCa
k:tell subscri	2:gRbBE
k:tell thanks	]^HY3>4
k:tell trial	B[FKL_:
k:tell unless	AgMLDJ6
k:tell valid	=aIH@JI
k:tell visit	=>FEVOd
k:tell want	VCaJGM>
k:tell we	6Lp@QAU
k:tell week	IDc?9?Z
k:tell within	[9aVOE:
k:tell you	NN<PGDd
k:thanks	W;;7p5Q
k:thanks before	MV=8N<a
k:thanks by	G8B>KCg
k:thanks from	8AC@nAD
k:thanks money	R1<)g.B
k:thanks new	S:I@O]I
k:thanks not	W4==fD>
k:thanks owed	QcBDII9
k:thanks pay	DGL:iHF
k:thanks tell	8PYSWH>
k:thanks we	0_N.i6?
k:thanks year	3[HVLDR
k:thanks you	N<C>cAX
k:trial	2ap2"VP
k:trial after	Pa8F<?[
k:trial before	=_RDGW9
k:trial by	8]^CCJ;
k:trial dated	FkIKGI9
k:trial ends	;MX@<]E
k:trial free	E<r81M4
k:trial money	Ff<72_(
k:trial new	@kVGDC0
k:trial not	TZH>9TI
k:trial owed	<X6=87W
k:trial permit	CdWOJK9
k:trial premium	RNXEB?P
k:trial we	TOU8S9I
k:trial you	IPa37OR
k:unless	R9m89SS
k:unless bill	7VYJbKB
k:unless by	E9]@PFY
k:unless can	C^DT@GV
k:unless cancel	a0;D3Ao
k:unless dunning	dIGIILC
k:unless goeson	M8cAJY0
k:unless if	K@gVME4
k:unless month	U9gIGJ=
k:unless must	<c?<IFS
k:unless not	:XaB?KG
k:unless renew	A9rI=B2
k:unless tell	H-XGXIX
k:unless we	aPa6*0G
k:unless year	aFaGEJ;
k:unless you	D?eE-bJ
k:valid	(w?/-bG
k:valid after	:cTG=Q7
k:valid already	>SRIGZC
k:valid amount	aXJH8??
k:valid by	-{L6Ag"
k:valid from	EmE<A;A
k:valid month	ZGFU6CW
k:valid new	FENGEVa
k:valid not	LH9;LRa
k:valid offer	A>G]DZE
k:valid please	EgPMJN6
k:valid renew	?W]JFL?
k:valid we	;_CJ[X6
k:valid year	9aMC>?V
k:valid you	Ik+P4QA
k:visit	EW?=HPf
k:visit after	WOSJZJ8
k:visit already	D>@CXFc
k:visit amount	H9HKaYI
k:visit before	IX9>7YR
k:visit by	QFJV3aF
k:visit can	8LFF9Fk
k:visit cancel	<Z9Y1EW
k:visit closed	[9?LFGb
k:visit confirm	I@IKALa
k:visit contract	?PZJAJR
k:visit dated	R2=OQ?a
k:visit debit	JXFEP?V
k:visit ends	[R;4CDU
k:visit free	<QDJHTU
k:visit from	DPUI>UT
k:visit goeson	9=aGN>^
k:visit if	P]X;LO<
k:visit lateby	[VSB3AM
k:visit leave	W:CKaDL
k:visit money	bII;OR,
k:visit month	J:]MSYI
k:visit must	<?O;DEj
k:visit new	LO>b3?R
k:visit not	NSR9ATO
k:visit notice	D:hNKLE
k:visit owed	A_V;CAO
k:visit pay	_<IJOMG
k:visit permit	A9_F>I_
k:visit please	4VHA;>g
k:visit premium	V87S5k7
k:visit price	hEN@@JA
k:visit subscri	a^OC>A8
k:visit tell	=PR>OB]
k:visit we	HM@]FBY
k:visit year	J?QIK]M
k:visit you	FKM>VKZ
k:want	JVtG;A<
k:want before	^HJ9EPP
k:want by	rFS(JM1
k:want can	H9UTFFa
k:want cancel	DRhEOL-
k:want day	>L8FAKk
k:want ends	E:b=WZ*
k:want from	>UXKFHP
k:want goeson	Cu@A6T'
k:want if	[5>D=Ij
k:want leave	(%~RCC#
k:want money	lP<TF--
k:want month	NeK<9F6
k:want new	J_?FCXP
k:want not	K@lP)9Q
k:want pay	aKGUL5,
k:want please	FJV<>Ea
k:want renew	T1tFQ=&
k:want send	;:XIAbM
k:want tell	;^T5NFN
k:want we	VT[NQ=*
k:want week	?VYMEL=
k:want year	3e<SaZ+
k:want you	F^aCDC?
k:we after	_BaL+EQ
k:we already	N-QHm;6
k:we amount	HYVJV6E
k:we apply	Z>B;>?c
k:we before	aDb-;LS
k:we bill	M"N1jSB
k:we born	<FECEBh
k:we by	j3d35B^
k:we can	aMR:0_F
k:we cancel	dL8QHGK
k:we closed	TF[@TDG
k:we confirm	#SC&sQ>
k:we contract	XhM?AD8
k:we cut	X;>QT:S
k:we dated	IDIPZ?U
k:we day	QGSCR@Y
k:we debit	?#S.q=_
k:we discount	gY?H:PC
k:we dunning	aX@V3T.
k:we ends	]GFa2II
k:we form	PEUK6XY
k:we free	68M:abO
k:we from	D1a4ZMd
k:we goeson	IFlACN?
k:we guarantee	FKQHbB@
k:we instalment	Aa<6QJU
k:we insurance	4bY-YU<
k:we itself	Q8SIaJ0
k:we lateby	QPI9QKU
k:we leave	bU*"MVN
k:we money	e9Q]UG"
k:we month	X?j3QIA
k:we must	h<g8%PI
k:we new	]IG.AUZ
k:we not	cdNA=G;
k:we notice	5Eb9N:_
k:we offer	WU<1RSM
k:we owed	N9Fae9;
k:we paid	S3MZR7B
k:we pay	:,9~DLG
k:we period	dDUF>L@
k:we permit	RfCHIF7
k:we please	hEL??LL
k:we premium	Z5<XQBV
k:we price	4ZWCJ_L
k:we received	Z9A?a9Y
k:we refund	I1DbATT
k:we renew	(#~E?7a
k:we rent	CPiYAN=
k:we send	;+V|;QA
k:we starts	MK;M5aX
k:we subscri	NX9RGa@
k:we tell	9FaRFLa
k:we thanks	O^;XSO%
k:we trial	L_JABW4
k:we unless	Q>h=8AW
k:we visit	MBC>RWY
k:we want	QFCVT[?
k:we week	PUS8QLF
k:we within	_JMZCT9
k:we you	KN;WZTL
k:week	?O^FIQP
k:week after	N?LUS?V
k:week already	73dD@R]
k:week amount	B>CiQA5
k:week before	RHe:K6F
k:week bill	E>XJUIU
k:week by	PGTJ=TR
k:week contract	GY]JCN<
k:week ends	D_P8RMF
k:week from	]aQK6KD
k:week goeson	WXUNFM:
k:week if	GIJ@MT^
k:week instalment	RIM_>F>
k:week lateby	QbJ?5T*
k:week money	JJRJUX=
k:week month	Y;NJBNa
k:week must	6aGCU_7
k:week new	I>P?gN@
k:week notice	=CUDMDY
k:week owed	9>EVT=X
k:week pay	@-QdR=R
k:week premium	SW?GKHU
k:week price	G@XJ>b<
k:week rent	N=QCbG@
k:week send	9aMYGLC
k:week starts	H1LGXU_
k:week subscri	L2cG5IZ
k:week tell	EUaM7QM
k:week we	@H_QYFI
k:week year	@@]XHMU
k:within	Y:IVLUP
k:within after	B_XMFN9
k:within before	@;B>B^_
k:within bill	@FV7Sg8
k:within by	H=Pc0>T
k:within can	L>ZMF[A
k:within dated	_G<U?NM
k:within day	bGQPIQ6
k:within ends	JYYENL;
k:within if	N^OWNJ5
k:within lateby	aEQEEJO
k:within month	^A@N]M;
k:within rent	CSTHJ[?
k:within we	U0dA;AU
k:within week	D>Taa=G
k:year	DXd@EEZ
k:year after	FZaC[G&
k:year already	PYC?RAT
k:year amount	d<7W/5]
k:year apply	Y^DT@H8
k:year before	FBlFQ9J
k:year bill	Q?K2PaP
k:year by	GVN>5=f
k:year can	FP]O;QK
k:year cancel	3>lF7CJ
k:year closed	MJYD7Aa
k:year contract	-O[YCGZ
k:year dated	?QQYECU
k:year day	=a<9HXM
k:year debit	^VIKO36
k:year dunning	SX]H?IE
k:year ends	8jRKL2F
k:year form	aKIUK@K
k:year free	O;=CLU_
k:year from	OVd2ER>
k:year goeson	K8wP5E*
k:year guarantee	WL0BXRM
k:year if	VG]KQK:
k:year instalment	OeWB9EA
k:year insurance	SRX5BNP
k:year itself	RGhBCE1
k:year lateby	EKbPKN@
k:year leave	QLQaBEA
k:year money	a0aDOHJ
k:year month	JYa;'>N
k:year not	7RkI4LQ
k:year notice	A1l?WJE
k:year offer	BDHG?fA
k:year owed	XIY7QO@
k:year paid	FMFE?Hc
k:year pay	SX8I4;i
k:year period	bKHN8BF
k:year permit	0eX?[FB
k:year please	HRbX3AM
k:year premium	d2_MLN>
k:year price	Z[GEV=4
k:year received	K?_VQE?
k:year rent	PZYN5FB
k:year send	dQ;OE7F
k:year subscri	VMa94FO
k:year tell	:IwH?1N
k:year thanks	F<aI7EY
k:year trial	JG8FE?e
k:year unless	V)GUAHc
k:year valid	NnHFB:3
k:year want	XE^?99O
k:year within	D<cME[=
k:year you	0d[PBOJ
k:you after	<x>FV69
k:you already	?FTTNMT
k:you amount	aP5SLG=
k:you apply	CI=]MAY
k:you before	Ta8b=J?
k:you bill	^5Q>b=D
k:you born	8GPPI_S
k:you by	6OQk9XN
k:you can	>XUGHGZ
k:you cancel	/HX>v1B
k:you confirm	C<X4H]]
k:you contract	RbR7F:H
k:you cut	aK;?;aV
k:you dated	@OCGOQ]
k:you day	XWH=J>V
k:you deliver	/WShCS:
k:you dunning	eG+@S=V
k:you ends	DlLDTA8
k:you form	DVX;Yb6
k:you free	3aM"GI[
k:you from	3D;]N[_
k:you goeson	9_[RWE/
k:you guarantee	GaA@TUI
k:you if	NaMNCDH
k:you instalment	VKMQ]=3
k:you insurance	_ZW9BM@
k:you itself	UBR2b5I
k:you lateby	Zc?OCFA
k:you leave	.V_HIKR
k:you money	Z*4~IR2
k:you month	=V_KXAA
k:you must	LfJ6PDM
k:you new	:?fAcFU
k:you notice	>C]EM9^
k:you offer	INFI<dF
k:you owed	[,CKUIV
k:you paid	4'Nkj7A
k:you pay	dG8CcN7
k:you period	VDlKJ:8
k:you permit	[ST?CLB
k:you please	@TKGLJ^
k:you premium	W7NPUV>
k:you price	Lk83FJa
k:you received	1aBlBEQ
k:you refund	1TCiR?D
k:you renew	/aU5N1a
k:you rent	IfR>G<D
k:you starts	+KGURMa
k:you subscri	VEb9T2L
k:you tell	7NSH]OR
k:you thanks	CVDJ_9M
k:you trial	"M~:"J.
k:you unless	AhJC5MI
k:you valid	H_Y8@%K
k:you visit	7?KNaFb
k:you want	EKk@>EN
k:you we	?UMZPAT
k:you week	WaV46RA
k:you within	:NFaf>C
k:you year	:]WPOHJ
ka	<[VE=GO
kaap	SGA:YAN
kaap mutual	SGA:YAN
kaart	Gk=<+Z<
kaart ⏎	?f<IBC@
kaartje	AZOHGZ<
kabel	ECO;ODa
kade	H<HSYZM
kaffee	EQA@QZP
kaffee und	K@DEU]J
kalender	7<<SV[N
kalenderjahr	Z=H@;Ea
kamer	Ce>FVI8
kamp	Z9;=1<_
kan	_6_B<HS
kan de	[E_K@NC
kan in	W@MMF[E
kan niet	dQC>5IP
kan ook	d>TI@MH
kan t	94kC<Y:
kan tot	Y"gU=5O
kann	^L8N?WU
kannst	@8<GkJ?
kans	R@aKCK@
kantine	;:PBFAd
kanton	KQB===a
kantoor	UPHW?DO
karim	[OD0J6Y
karim ⏎	RML;[?=
karte	:dEB_O?
karte .	D=RVVHS
karte ist	BiFK@H8
karte ⏎	FcGGRF:
karten	@[UH@KI
kas	RRL:PDQ
kassa	XZM7=X8
kasse	<50BI8q
kassel ⏎	UPP:JUK
kassenwart	[9@=]G.
kassenwart ⏎	TB;A]J;
kassenzeichen	u>@=5B7
kassenzeichen ⏎	q?AB3D;
kassierer	e@BAOF:
kater	ZTE7S>C
kauf	dYCU4HE
kaufdatum	?h@?;<=
kaufprei	^BBNK;<
kaufprei ¤	aJJ;QGM
kaution	OQAc=7+
kd	NXPWQ98
kd ⏎	S[G>YBA
keep	MfV.PFF
keep a	TcOIEJ;
keep it	QcFCI>D
keep the	RZOC?CU
keep this	+IEObR]
keep with	EkHH<A0
keep you	AlMU;>.
keep your	hNX4#UN
keeper	GPFDCGa
keepsafe	LTC@aL=
keer	hPA@S?9
keer ¤	c<JERJI
kehrung	a@A@8FW
kein	aGT@)UN
kein lastschriftmandat	eHGF@IE
kein sepa	nLMF4MI
keine	Bk:KMCO
keine kündigung	<PaK?J;
keinen	aVUE:H4
keith	=@aMF[O
keller	g?68:RU
kempen	aQ?GPHF
kennel	QXM@OAN
kennzeichen	jL884?T
kenteken	=eE9P>Q
kenteken r	=aFHYID
kept	IaI3D-^
kept for	@fTI>J<
kerbrat	LVA7TRS
kerbrat ⏎	DK>AQX]
kerk	EN:=VZQ
kerosene	JIL>aEJ
kerstbomen	A>@=@<g
kervella	GAVL?^?
kes	^CNQDa;
kettle	SAPMM7a
kev	8OV:ba>
kevin	YaTA;S5
key	HN<8]BW
keys	Gq@AXB9
keys .	9eJCXW4
keys are	PaOKBK;
keys on	;hD@=AN
kfz	V>PEQAT
kg	FY6VQS2
kg ¤	J3G6[ZC
kg ⏎	XQ:a>P*
khatib	>L[JWLP
kia	@IZQ=aI
kia ora	8I[R@aI
kid	aVG;;9J
kids	7IR/KeN
kies	J^7;SAX
kijk	=@ZKG]?
kilo	/HaD=Ca
kilowattstunde	5Pf:<<G
kim	h?HC9DK
kind	Cl?PM0<
kind :	gJKA@LF
kind regard	6T==aFX
kind ⏎	<n<=;B5
kinder	6[JC_@C
kinderen	8QM65aU
kinderopvang	V<B?UEE
kindly	mIQES7,
kindly let	m<S>:I?
kindly pay	eGNNELI
kindly remit	bGNL@NK
kindly settle	jDIC:JD
king	O7N96bK
kiosk	<SU]DU8
kirti	a[IACE9
kirti mandir	a[IACE9
kit	L;EWURP
kita	MOE,a;N
kitchen	OI7BFdH
kitchen ⏎	AHE;8Z[
kl	nF>8(?[
kl ⏎	bWBA9GK
klaar	Q=MU;IZ
klaar .	Y3JD2Ta
klant	RPJ;MRI
klant :	:FOYaNK
klant ⏎	Z/P6R9P
klantenservice	MAP=SFY
klantnummer	Q<AQYGF
klantnummer ⏎	M@FJ]GG
klasse	NLHNJ?X
klasse b	c=JBDJV
klavier	_QX8<@>
klein	fWFH:K:
kleine	=Na@P^+
kleine lettertj	OQKL[L@
kleingartenverein	RW8U2=M
kleingartenverein sonnenhang	J:Ba<DZ
klick	QOf<;G>
klinikum	OUG3aB9
klm	VSGD7F[
klm ⏎	RUKE9Fa
kloofnek	VDH?VJT
kloofnek primary	WEI?VKQ
klopt	K?TXSJE
km	aED>[-R
km h	dIH>K?H
km ⏎	]ZP9Q?*
knee	N:W9a<R
knock	[[?K4X.
know .	a3PR>XP
know by	"BQ59Ox
know that	NLDBbEH
know where	K>RB<Ld
know you	LaFY<S5
know your	a9T@[K4
known	9ZUZDML
koffie	=_N@88V
kom	TR=61VZ
kom lang	P[;KG]8
komen	HM5PTPa
kommen	Z#n@<XA
kommen sie	E3_GFZS
kommt	FMQb??M
kommt am	Z3KTGQL
komt	ZVCL?IO
komt er	aQOF<JH
komt op	Z5XA@<S
konnten	]HIU>LH
konto	a'8sP>'
konto .	D=Cv;6-
konto ab	GEC6kC?
konto abbuchen	hMMJ:NL
konto de	1CELlLB
konto ein	SVa<JL=
konto ist	fBABOK:
konto ⏎	K;TU9J^
kontoauszug	87<7DDr
kontoauszug ⏎	?A@C7Hg
kontostand	[7=52D_
kontostand ⏎	X;>;:Ea
kontrolle	>1U3S9k
koper	aUJ9JJG
kopie	U7U*X>T
kort	K?D3ad/
kost	OB_3T6I
kost ¤	NMU9a<0
kosten	TJ;]@7Y
kosten daarvan	dMIM?OI
kosten te	aMJNDOL
kosten ¤	VODa>A2
kosten ⏎	NDHb7G7
kostenfrei	GBHFHBa
kostenlo	6L^GAQY
kostet	U?[,L'V
kowalchuk	GU:_aC&
kowalchuk ⏎	SZ?@_:4
kowalczyk ⏎	F@YHSKZ
kowalski	W;P:LCa
kowhai	H>]BGI]
kr	s@%KI""
kr ⏎	c'/OX-(
kraamzorg	DYXHVJ<
kraan	_AVQ8DD
kraftwerk	PW7FOF[
krankenkasse	B%DZd-F
krankenkasse ⏎	L>C[NBT
krankenversicherung	^KLV=MM
krant	6dL@TA4
kreditkarte	E^OBTE?
kreeg	FG@?eKW
krei	aYKJ@K;
krijg	HHCaNU1
krijg je	5KFaUV6
krijgen	Y@NP:FQ
krijgt	(a=mCYD
krijgt een	j@H@AMB
krijgt nog	KEH_>MH
krijgt terug	;JKeBHI
krijgt u	0aKPUWG
krijgt van	Ae;R3DO
ks	PUN@QJL
ks jo	JXQHXK:
ksh	w(4VWR"
ksh .	X>H?aU7
ksh ⏎	i1=PLY)
kt	Pe=JNC6
kt ⏎	CbFFRFA
ktr	PJIE@K[
kuiper	R?Eg<?;
kuiper ⏎	K@Eg??<
kulkarni	8=IaUHU
kun	ZXDY=@G
kun je	ZXDY=@G
kunde	hhF=3;-
kunde ⏎	TcQ@7G5
kunden	J>LUWJU
kundenkonto	L@[IZMA
kundennummer	BOH:dFE
kundennummer ⏎	CPM:^GG
kundenservice	U?aIRNC
kundin	=^TRAB<
kunnen	_KS@&AZ
kunnen wij	U>JKDJZ
kunt	JQG3_SL
kunt de	FZU=YF=
kunt u	H>D<c[M
kurs	[<BCVDC
kurz	Nk9<J@J
kv	TLA^2;D
kw	DIEPOaJ
kw ⏎	_B@ZPI:
kwabena	?VFM?F_
kwam	TK7YGEW
kwartaal	K.[7fH7
kwartaal ¤	F:H@dKF
kwh	Xb>IQJ2
kwh .	?^[B>Q6
kwh ¤	N=AQTGW
kwh ⏎	^V<LT;-
kwijt	J:UQaH=
kwijtscheld	:FE@kLD
kx	IPORB9Z
kx ⏎	:DNCMCd
kxd	V]IDKI?
können	NNZ9OKN
können .	F/j;<Z4
können den	J>TV<KW
können sie	EaL:^/K
können wir	bZ592EX
küche	VDI@2ZX
kündbar	9(w=J8-
kündbar bis	@1qE?@@
kündigen	mPY3+::
kündigen .	JUU?2BN
kündigen sie	/1zGD?5
kündigen wir	w8796H=
kündigt	@SPDQKU
kündigung	8Ma/]:?
kündigung .	RVGJVK=
kündigung bedarf	Nd<KDM>
kündigung bis	>8mG:G8
kündigung ist	+Q89]?Z
kündigung läuft	H6jLFMD
kündigung muss	I@eK>I9
kündigung möglich	I?cMGMK
kündigung nicht	>ZVL;M<
kündigung spätesten	HBaNHNH
kündigung vom	AcB=SI.
kündigung ⏎	Y;?AaMB
kündigungsfrist	?BcDHAO
kündigungsfrist :	O<aLDKR
kündigungstermin	97fCIB>
kündigungstermin :	>8hC:B>
kč	a%)KF(P
kč ⏎	O+.QT-V
l	<IFJV?g
l .	?KPZKQP
l febbraio	U>V>PIV
l ¤	V8B5a=8
l ⏎	QF5S89c
l'a	=NICRH_
l'abbiamo	:UW>S@P
l'abbonamento	UEX6W2E
l'abonnement	U?d?7R5
l'accueil	TfEF<FF
l'acte	ZFES>T>
l'addebito	V6X>YF8
l'agence	FeGGKF<
l'amministratore	VBMCVH?
l'an prochain	aYBI>IO
l'anno	S=aHNIG
l'année ⏎	TRJA7FY
l'app	E[F@RFR
l'appartamento	MPJZ@F@
l'appli	]KFFVI<
l'argent	cDZ<>F=
l'article	I@aNVNA
l'assemblea	C>VF[KS
l'assemblée	O=ER:?a
l'assemblée générale	P>HS;?^
l'assicurazione	gEJI9JG
l'assurance	bZBD=KB
l'assureur	IaPNHHE
l'attestation	?[HCNDZ
l'autorisation	SC?DUIT
l'avance	bAfE=J5
l'avance .	OF^ITL>
l'avis	A?P=_JZ
l'avoir	TWE]AF?
l'eau	JNWC:Ba
l'enfant	fODH>FG
l'entrée	PX=E=TV
l'ha	<5aBaHL
l'hiver	BKZ?QQQ
l'ho	c4J=XC6
l'importo	>BCeQH=
l'importo entro	eLKF<NH
l'importo sarà	7HHUeLG
l'iscrizione	VUSIAH>
l'ordre	eZ?<5FL
l'ordre de	jGHE;LC
l'ufficio	MMZ_6H:
l'ultima	O[?JALX
l'échéance	NRR<aB/
l'échéance .	UVODGM?
l'écrire	B<mLFND
l'équipe	9RZR@:Y
l'équipe de	?MWB@Ea
l'état	FQDa=FX
l'état des	EVEaFJB
l'étude	a:>JQOI
la	XSJ:PBa
la administración	a@QIBMO
la app	XJa>;F9
la aseguradora	SZG@SJE
la baja	>LiOPF)
la barrière	D]PKGI@
la boîte	^UW@8F=
la caisse	S<a2_T2
la caldera	>UTIYK@
la calle	DXDKQ@Y
la cantidad	?FH9jH6
la carta	EPC8aCQ
la carte	XYGT1>F
la casa	Qj3B8JU
la cláusula	HCaOMOI
la cobertura	_KPMFJ<
la compañía	T@MSGNT
la comunidad	j:TB:JK
la consommation	N=gOLNF
la copertura	W@XLEOH
la cotisation	h:^D2F:
la cuenta	Y=N_<?L
la cuota	a=^EGBF
la date	ODN@SPX
la de	STMGYE9
la dernière	MZWI@J@
la derrama	LCBBfK2
la deuda	fE=L6MU
la deuxième	a>BCWY9
la devolución	BCO^WK9
la disdetta	@OfCFH2
la domanda	@R;=@Bb
la empresa	UDTMUN?
la encina	W9LCMJW
la factura	LALaICN
la facture	WE_2OBC
la fattura	U2[8WG7
la feuille	YVTGEG=
la fianza	Ea?W3CK
la fin	TMdE;J?
la formule	=eFJEU>
la fornitura	lHFD;LG
la galette	aNQB9YC
la garantie	GaEIKUA
la garanzia	=ZIA2Kb
la gare	N3SB[HR
la haute	KaHIDEH
la hora	Q;R[DMG
la informiamo	<VZNENC
la invitiamo	qICL5NJ
la invito	aMJKGNK
la junta	a:?;ZFI
la ley	m=GG:N@
la ligne	D?>C_IY
la linea	HXGDXI@
la lista	SWGX:DI
la location	OcFEAL;
la línea	b:C;KGO
la macchina	Q=CIUKa
la mairie	EAP@;Ae
la mano	=7Q^]I<
la matrícula	V^@X9G>
la mensualidad	F?LZaL=
la misma	BZ>^7IX
la mitad	[VRJJN<
la mutuelle	^hAB;G9
la même	KAXF]L?
la notification	eMDMEOI
la nouvelle	DRW>K^9
la oficina	>_HY=HF
la otra	W9fKJNE
la place	FP^A5ZC
la plaza	PEa?@GY
la police	_FQM?NJ
la polizza	]Ed9=B1
la porte	@DLF]KT
la poste	aKXH:MC
la potenza	eKDLDKK
la preghiamo	dPF<PJ8
la première	Wb0BWHL
la presente	T>J^IHL
la prima	RRHMWL;
la primera	a3a;9P8
la prochaine	aa:FBKM
la prossima	T5^Z:K>
la prova	5OfCD;:
la présente	aIGEJU;
la próxima	EIcFNLK
la période	=>gVUK<
la póliza	^OVC3F=
la quota	_4IRMCJ
la rata	D75[]E;
la reconduction	O;eLCJ?
la renouveler	CXVKFI7
la renovación	2@nG<C7
la renta	2KV8aCX
la revisión	I[OIVI?
la ricevuta	M@GIUNa
la réception	Z<aG8LU
la résiliation	YBEFWB?
la saison	BJgH>HH
la scuola	<^QH=F8
la seconda	X:>FSLX
la sede	?86SWIe
la segreteria	7OiDTF3
la semana	@<eKLIS
la serrure	IXGI[K<
la sierra	A=RAZKY
la signature	aBD@WM5
la siguiente	?<gFUH;
la solicitud	;aD^<JL
la somma	U;>i<>.
la somme	F;A[^C8
la source	8FJe8KV
la sra	H?O@SZQ
la sua	EYA[O6L
la suite	HWaCSE6
la suma	aDTGGNC
la suscripción	AZZJEJ?
la suspension	aKLIEME
la suspensión	aNKIGNH
la tarjeta	LIZ8QIY
la temporada	7QhGAK3
la tienda	aG@9W[7
la trésorière	KHLFaKC
la vega	NT?[;LU
la venta	9aHU=MO
la visita	U[RG;M=
la voiture	;YKJaLG
la vôtre	H?JD@Hc
la web	E;aFSLV
la última	FaEaFJ>
laat	<JaH>:Y
laat het	1OaWKC:
laat weten	>R_GEL;
laatste dag	-]]2RW)
laatste op	MFbVA?;
laattijdige	YHWL<OJ
laattijdige betal	YHWL<OJ
lab	PUJH8BY
label	V[K@Q=L
labor	A>Q0X7d
laboratoire	WAI:TAR
laboratorio	KH:4X=^
laboratory	a>MG3Lb
labour hrs	aELBQJ>
labrador	POTH@KV
lac	@]QY?<J
lacombe	^LUR7IH
ladder	GJOaMT=
ladi	WO@A4SO
ladle	:bR@>^3
lado	3PaITHS
lads	_8>:O7^
lady	V=QGYS=
lag	?5APaUS
lage	UFMV5I[
lago	U;_9I@Q
lago ⏎	UHTHXL?
laisser	9?Z?TKa
laissez	@AZMZUO
lake	XN>3NOR
lakeshore	PCJ>U@[
lakeside	4K?8SdT
lakshmi	bAFKIS;
lamal	GIGUaN@
lamb	QT@95YN
lambert	VKL<VFH
lambrecht	a;LJVI=
lambrecht ⏎	U?JNaK@
lamp	N6Ua,XR
lamp ⏎	O8Uc<DR
lampada	TD[IRH@
lampade	]LXG:M?
land	AN6UQ6_
landkrei	Fd;6a;D
landlord	-j5aP7C
landlord :	;eEDWIC
landlord gas	GqJCFJ&
landlord may	G9ROMNa
landlord's	FhB;6AJ
lane	CDL99Fu
lane allotment	ANAF2Jg
lane surgery	B?JJIIc
lane ⏎	QRJF&:d
lang	EZN?9cD
lang .	PYDXJM>
lange	EeFCRH5
langer	C0gA@H[
langer dan	?>[BGJ^
lantern	3Q;<VaO
laps	b[KHBU"
laps on	]YO>QL,
lapse	Cf:6@AH
laptop	KE]6?d0
larch	7^=OaNN
large	Q5AE<Y^
larkfield	TR[TW;/
larkmobile	ABFOWZ1
larkmobile ⏎	ABFOWZ1
larkspur	O=?C^ZC
las	KMO=IAd
las :	5aG>F@_
las clas	M?FXPLT
las cuota	^BEB5Ka
las h	QGZY:HI
las misma	CNaLKN@
las molestia	D?BDZKa
las obra	NW:JVKV
las part	K2jKPN=
lascia	>PcKGK>
lasciare	:XSHDGK
lassen .	:SJ[BLW
lassen sie	UQQB?DQ
last	OZI.WFN
last .	6^>BNf4
last chance	KM^C6Z5
last date	u4@335M
last day	7LLVXZL
last days	ZcFE>D:
last lesson	N]<ECBW
last of	>^YDWJ6
last on	T?J@aG6
last one	XUP8R0>
last payment	hBJL=Z8
last three	ZaGMJM<
last time	RCA6WJV
last two	W^@AGE>
last until	6dRB86J
last visit	Y^@FAKI
last will	9>JFEJj
last year	cLI2P7O
last year's	F]>>44[
laste	mBH93K>
lastschrift	B-8)y;J
lastschrift ⏎	8BLCmIC
lastschriftmandat	jA?>HD>
lastschriftmandat erteilen	aONMBOM
lastschriftverfahren	O>EH]J>
late	_,FL?WY
late .	aBDa3NI
late charge	WQLK:MZ
late fee	IJDAaa;
late payment	[FQKPE9
laten	Ad;E^FC
laten weten	VY?LIMV
later	aCjL4:?
later .	PXEIK?R
later is	RKWD9HX
later than	d4iS+D<
latest	g"OK9XE
latest .	g/Rc+2>
latest by	[G;CAIV
laufende	:WaG?L3
laufzeit	8aZ:GIB
laufzeit :	H[V@A@C
laufzeit bis	<aRITE;
laufzeit monate	>WOMFZ@
laufzeit ⏎	J@dOFOD
laufzeitende	F8jKAFC
launch	U>U=M^<
laundry	8WDM@Dd
lausanne	G^U>YH8
laut	M9SXT@P
lave	@a8<Q]5
lave linge	;jDE;EB
lavoie	L^P>PKE
lavorativi	NGdLCMD
lavori	RRF4C9a
lavoro	YJ87LBX
law	S]KR/<M
law ⏎	PELa@J=
lawn	0RX5dRO
lawn care	;Ba=RR[
laws	a>SEJMQ
lawyer	HCREEb8
lb	=dKGRF<
ld	E@K@^A_
le .	YKRc=D/
le :	HbOLH@H
le août	W]LC>IB
le au	gEC>?I@
le avant	R;]^A68
le avril	<OOW=J[
le bail	LNfD?G1
le box	7eRB@J?
le bulletin	Va8=aJ8
le bureau	LMKJ^L@
le certificat	QY>CEIU
le chiavi	QZG@RK?
le chiediamo	cHOC:LE
le cobrará	>:I[OHa
le comité	JA]W?JJ
le compte	Q;?Y[A2
le comunicamo	TQ?YAKV
le contrat	Q;lRLG)
le copie	@RHHFJa
le corresponde	@BMcOJ>
le damo	EX7c@G<
le devolveremo	<XHbBJ?
le dimanche	>?X@AcL
le dossier	e??>AFU
le décembre	PFBWO2]
le délai	L>GYULU
le er	a%H+U@g
le et	VFOO:I[
le faire	F@WMFOa
le fatture	XSOU=NG
le formulaire	a^?C>E>
le février	GNS@KYO
le ho	]Y>DKL?
le informamo	LN57]EV
le jeudi	IMINMb5
le juillet	WOWB6=Y
le juin	@McC=FS
le le	FSMH_I<
le locataire	[Ga<DJE
le logement	C:]JUM[
le loyer	eJR@2HI
le lundi	VN]J>W:
le magnolie	U@VKDLS
le mardi	JNPAP8a
le mars	FcPB8<T
le mois	GNKaGL>
le monde	GPUKVV=
le montant	d;LDHJO
le nous	9]XU?H@
le nouveau	L?LKXLX
le novembre	a5@WB?L
le numéro	ac=I?K>
le nuove	Y@VJRJE
le octobre	TLIR;VS
le par	>UE;iFA
le petit	9JaD<IT
le premier	G=R^@VA
le prix	L=eOMNL
le prochain	;CQYPJV
le préavi	;:dJFIL
le prélèvement	fE@9KE<
le recuerdo	P^MKOM9
le renouvellement	@?kJ@F=
le ricordiamo	SYNT?KC
le rogamo	qUFD/M@
le règlement	jBT<<F?
le samedi	Z<CGUZD
le septembre	R@=HWIZ
le service	UcC=5DX
le solde	kF>DMHA
le sur	=GECEjA
le terme	?C^HZKH
le trésorier	D>BAaGV
le verrà	<HNaTLI
le virement	>FIh>KF
le ¤	PAF3VEW
le à	RNVQO8D
le ⏎	O[CPK;J
lead	M8JCV_J
lead to	NCL@9aG
leaf	HME:QL[
leaflet	D8KSEi;
league	YIH>[N6
leak	F[?U^7A
learn	A3L=LfN
lease	&z^)?19
lease begin	RW9G?Ba
lease ends	?XaL?K/
lease is	OaQDAK;
lease of	>XBHaIV
lease renew	G4QONNa
lease ⏎	:[BJFJ]
least	Y>hGAMJ
least days	Z?dK@LN
leav	P=LRUTK
leav .	OWTFUK8
leav us	K/XWJEZ
leav your	kBC-P<0
leave	GIgSF'U
leave .	DPe76;]
leave at	C9GFYGc
leave begin	>9He>EQ
leave it	p@?P?4?
leave the	H:c:BUT
leave us	47bdQ>:
leave your	1FN9g@a
leaver	@X[VHL?
leclerc	[VX0F8A
leclerc luc	_QFG;JP
leclerc ⏎	NVR@Z?;
lecteur	EWRRN=L
lectura actual	eMNJ?NL
lectura anterior	cMNJANM
lecture	9MJ>BDf
leden	=RaJILR
ledenvergader	aF?JBNV
ledger	J@CBeB4
ledna	I@E?bF:
ledna ⏎	I@E?bF:
lee	S8Q<H:]
leed	I]IEO5W
leeg	Bb>JGMM
leer	URRC>XB
leest	?aUGBF9
left	:uDSMH1
left .	9_K0R^)
left :	AeVGE27
left after	RXB><@W
left for	e<S5EKT
left in	Z3]@FDX
left of	GB^GC@a
left on	4kBTO;0
left over	26FaYIY
left the	VUL;XD8
left to	1CT;b=b
left us	5aI[EH;
left ¤	bBPV5L=
left ⏎	Pu2O15,
legal	RCPG+]a
legale	i1LCEEQ
legen	-_c>7T2
legen .	;U_GFI=
legen wir	6ZaB<X:
leggen	FBAESc=
lei	NQBZH:U
lei per	N=DIdKD
leid	8BFbTEP
leider	bc:U";N
leider nicht	GaHV4=L
leistung	l:5DHGT
leisure	@KX?X>W
leisure centre	I;ZANC^
lekker	<FTXXLA
lemon	CCVW==Z
lena	Pg>T8B6
lend	9k?U:;R
lender	EYE?8Fa
lening	UI?.17^
lent	ZK;T?ZE
lenz	TCNBC@X
leo	e;VP7=A
leonie	B=EG7Fh
leopold	:_Qa9GG
lerato	X^KCQI:
les	^;B?URP
les compt	SU;[;<:
les deux	TZBY?V7
les factur	JIbMHOE
les fond	THREXC?
les frai	JN<:/i:
les jour	^?LSDTN
les parent	IHPMaM9
les pièc	bBMDCKG
les tilleul	[;MF:Ka
les ¤	d4/YW9%
lesen	?DROCa?
lesen sie	F@UWGWF
leserservice	AZP@@X?
leserservice ⏎	H;eKJII
lesgeld	9OaIZJ6
less	F9T]Qd,
less than	@PbZ7QA
lesse	LTP[DL?
lessen	RRU@OSC
lesson	QD]&CdH
lesson :	cERB@E=
let	RYOC9?T
let it	TKW418d
let me	>XOMSRR
let op	XLI>6c;
let the	KLKQ]<C
let us	^NWP%CL
let you	KiE>W9:
let's	lSE@>A6
letra	aWQM;ME
lets	4pNON62
lets you	;e[DA@5
lett	4c9C_@A
lett us	@OFIZKQ
letter	R5D-lB]
letter .	e=?+GM[
letter is	A:aQYHL
letter of	87A<m@W
letter with	O?FZ?J]
letter ⏎	I=J:aYP
lettera	aXEQNI9
lettertj	OQKL[L@
letting	HY7YW<?
lettre	C6sMQP'
lettre recommandée	U;fHHL;
lettura	Q;@9F:k
lettura contatori	=@KIGJc
letzte	_aF7DCH
letzte frist	_<A>5IZ
letzte mahnung	aG=KRLB
letzten	KX;@WFV
letzter	CSb06Z@
letzter tag	5Ca@<aH
leuk	?X9@ZDc
leur	AXX;UBP
levante	a2G64Cc
level	LWUN0.Z
lever	CS;]=Y>
levi	VGW9TDL
levy	h867[CB
levy for	d=D;T<=
levy ¤	aVD=O@B
levée	1BCUOJh
ley	fKEGNM<
lezer	S9M<^D5
lezioni	d)_<BBF
lezioni di	i3@=EEA
lf	O]IGKJ@
lg	cV=P:<5
li	G8+ad2E
liability	V[T>QA9
liability ¤	@aXKJND
liable	l8^=7E7
liberale	6JPOeG=
libero	8@SAK@g
libero ⏎	A>BENFc
librairie	>M>X^;F
librari	PNE:P:Z
library	RD.=M:j
library ⏎	ZCB@D4Z
libre	.NG:7Xh
libreta	]KEC[C7
libretto	;<YD:Ag
libro	:LDCJCh
licenc	:_WKZH9
licence	UgX4FG'
licence .	RWSHRD5
licence fee	[P@BNID
licence for	BdPLHH?
licence is	]CNH7=U
licence no	Z?CHXFY
licence number	aKHW?GP
licence renewal	a^BKAM=
licence ⏎	a];:QO#
licencia	;cT?HBG
licencia de	>a[D>E:
licens	]SA=Q<G
licens ⏎	XN?BMBT
license	Uf?A5X:
license ⏎	GmHHEE1
licentie	:WcGEI9
licenza	:aaE:BA
licht	U<F4ZEV
lichtbild	@l=ECJ7
lid	_M^4HN*
lid .	RAbNKND
lidmaatschap	Q8oK>J2
lidnummer	HZVC7V<
lidnummer ⏎	HZVC7V<
liebe	RGB]P'R
liebe eltern	WLS4LBP
liebe familie	TLLWNB@
liebe frau	PeFW%@D
lieber	CaIaK6-
lieber herr	Nc7[E@:
lieferschein	<49k/7G
lieferschein ⏎	76:k08G
lieferung	Y+T]7XA
liegen	POLZ:[B
liegt	UQPN1FY
liegt bei	dJNH-A[
liegt nicht	eIJF=MD
lien	aHI6*TW
lies	@DLKeNC
lieu	?;H>hXP
lieu de	8ZIOKa<
lieu le	K<X?c7E
lieux	DaA_CI@
lieve	83NCZCg
liever	RSj@->*
liever in	dNIKCNM
liever niet	;LfE@E9
life	2G.cDRc
life .	C/EKGSn
life assur	>UFVNJR
life assurance	O=IIQNY
life cover	aaAC:H;
life ⏎	>^:PFSN
lifeboat	1@IUZDd
lift	_"M'PJg
lift a	X-ZBX@T
lift maintenance	M<fONN>
lift out	O=CCVGY
light	WKC;GZO
lighthouse	SJZ;V?M
lign	NaSLEJ>
ligne	RHJBJ1_
ligne .	a7[TOC6
ligne ⏎	aHEDBJU
ligt	D5MaD;V
ligt klaar	TJ8^CGN
lijst	VVSAVE7
like	Q@Z&CMh
like .	J518-ao
like a	/a-AaXR
like it	[=];S7U
like the	W1d^:D4
like to	BNa7/@_
like you	<aZIUG8
like your	T1YFE[S
lim	QHVJO>U
lima	ONIb1;F
limit	MaP<0aF
limit .	SNE72aO
limit ¤	GYL>aMH
limite	YSUEOD'
limite :	Q]BAOF>
limite de	U<YOR?5
limpieza	h2I:J<Q
linde	YV;L@CZ
linde ⏎	W:?QCEa
linden	?MFS?aD
lindenau	a@AU;L[
lindenhof	bJ@9PCH
lindenstraße	B<ADDEf
lindenweg	;?<UfDI
lindenweg ⏎	@EEWaE=
lindgren	;;KT>Ff
lindner	V:FRUA6
lindqvist	WHK3SSN
lindqvist ⏎	=MK=gIU
line	C[9=GRa
line is	OQ9XEHU
line ⏎	A[?:A8a
linea	Za33IF6
ling	?bLZDD<
linge	NeF?>LL
linie	Q?>DOYT
link	F4HB4uT
link .	LYXB4a8
link ⏎	J=XNMGV
lion	EA?:8Qh
liquidación	aI:Y?Q@
liquidación de	a9=UDSH
lisbon	C<FRZ:a
list	R<Q'[JY
list .	SBX=bF8
list for	N04>X4l
list of	9ZN=?Ba
list ⏎	B@DD<Pb
lista de	O]:KFMU
liste	DeMA;EJ
listino	gHXB>J;
listo	^JUH@LC
listo .	aLQHALD
listopada	iMOB;OE
litoral	Q_@N3@H
litr	W@G8XRH
litr ⏎	XBKOPD<
litre	]IN<=WR
little	P?<O:Hb
little acorn	L7AQR;]
littoral	B<5ZX]S
littoral ⏎	HA8IaVZ
living	1?Ob8^S
livraison	<1LdFY?
livraison ⏎	5:FeV;F
livret	6@G61:n
livré le	]TJV9C<
lizenz	;bY=??@
liège ⏎	=aYFNJF
llamada	^>[G?KD
llav	;a@aNJH
llave	SPLaEH?
llc	UZEJ)RM
llc ⏎	RTHJ2TO
llega	<Saa99A
llegada	5OL=aF^
llegado	W>_MGMA
lleva	AYYM6UA
lleve	aI<CQBS
lli	5SRAdH@
lm	;[>E_H>
lm ⏎	<]?H[H@
ln	@XLHCIZ
lo	MYTVT=4
lo contrario	U,d:JKR
lo de	T7WW9GP
lo dica	/WWB=>N
lo hace	aVEMCO@
lo que	PaCQLF>
lo sportello	CSLW>LU
lo stesso	M?VLXKE
load	Z1a]7BN
loan	BN5=UNb
loan a	HYI;WF=
loan number	RSND@MW
loan ⏎	UFIZQ:A
local	AM>:NbX
locale	NRF?aAG
locataire	RZ[OB>1
locataire :	aRVI7K?
location	ZgP73?;
location :	KbIKAHM
location du	gRHD5M;
locatore	AcJJCMA
locazione	8jHH?K8
lock	W[L'XP+
lock in	JaN>;a.
lock up	SBC>YO:
locker	KaO3a>/
lockridge	]l7Q'+=
lodg	[6=STU8
lodg by	p@B;HG:
lodge	Ka<XR/A
loft	I>>NS[U
loft ⏎	LJLUWM=
log	U_I=I>B
log in	UaKAJC5
logement	PMQMP=M
logement :	a=VX@LB
logistic	?6KYPIZ
lohn	AV<L=B^
lohnabrechnung	?AGfD@?
lohnsteuer	11;o9<P
lohnsteuer ⏎	?AJbGHE
loi	cLQEGLB
loire	Y6LBaDR
loket	aTGS0F@
lomax	GCT>GJf
london	@VP?bBD
lone	MUBVP[6
long	LVG-OJX
long .	Bk;LFF;
long as	HFW;X6^
long term	NALJCLc
longer	Gh@AaE2
longer .	G_D<ZCC
longer be	JdFMKK=
look	KW9WD<U
look after	MfLLMB9
look again	?=JNWGa
look at	6a;XJCT
look for	JYI^9HE
look forward	WPMJ;EV
look out	X:Gc7I<
loon	c?D[9H<
loonheff	<@Hh?G>
loonheff ⏎	@AIcBJ@
loonstrook	DC@bLA9
loop	NQKG>QX
loopt	9kW6=K=
loopt af	<u@</@&
loopt de	_?QOKOJ
loopt het	@8jMGKC
loopt t	=;L?Y_1
loopt tot	HfRK>BD
looptijd	-bf?BC2
lopende	>/uK@L9
lordo	0=Zo;D5
lordo ⏎	>HVaFJA
loredana	R[<ECHU
lorraine	SBI<ULT
lorry	RU?;NET
lors	CDVY>BZ
lorusso	WBQY@HB
los	QHFR?K_
los cinco	LLQ_=F?
los interes	ZWUC<H=
los primero	?MRFTUT
los que	H<bJOLS
los recibo	]CKKUL>
los vecino	O@@GOKa
los ¤	d?;?TD9
lose	?Q:JQ3c
lose you	=aC?]D8
loss of	R<YJEJa
lost	@xM->;H
lost .	Yk93E7-
lost property	R=W?ELX
lot	c9TAUL9
lot .	KJ>S7cC
lot ⏎	^ET4R7G
lots	h1;J0YE
lotte	YVQB:CM
lou	F2U8^7b
loup	L?KF>Dd
love to	[IK=?^6
lovelace	?iAH8LB
lovelace ⏎	?iAH8LB
lovely	aCNI]:A
lover	:1GA@p7
low	O2IWCR[
lower	VO]R6KG
lowther	?ZLa>DL
loyer	TRL(TQD
loyer de	a-Q6VC>
loyer ⏎	F:F@dJD
loïc	SaTJ@E<
lp	3SI_KBU
lp ⏎	4RIaEBW
lr	UcFDJG9
lr kxd	V]IDKI?
ls	^[G<TGH
lsv	K8L/fA8
lt	]dAH9H<
ltd	MFR]S@G
ltd .	SNO=ZFI
ltd payslip	BINbMKI
ltd ⏎	RAGePBD
ltda	DNW?;La
luc	cF^@>>>
luc ⏎	g9OR=I=
luca	BaJKP=N
luca ⏎	@aTK;IS
luce	R[JHR:7
lucia	:EMWZM[
luck	49IcZCR
lucky	8DLRCg<
lucía	PDOO@J]
ludlow	SKPH@ZM
luego	VBaT3B>
lugano	ZHXC5EU
lugano ⏎	ZHXC5EU
lugar	[aDC5FN
luglio	>eN@4@J
lugo	P^?JJFE
lui	@GaUX=I
luis	EV9[TGJ
lukt	aHMKAME
lumen	GYAaNJ9
lump	B6>cW>N
lun	DJIDVAa
luna	Rj8?4;L
lunch	69>11as
lunch ¤	?JN>:fA
lund	;N@;UTa
lund ⏎	DAGBXGa
lundi	KFaNEPN
lune	OGaL.<Y
lune a	QRNY>JI
lune de	W9^<9AV
lunedì	JJT8BWU
lunedì gennaio	NJaE;GQ
lupita	XCXI<CZ
lust	=OWX<GU
luz del	QCOZ8HY
luz ⏎	SDKD:Ma
lycée	E?DS[CX
lyle	J<MCaVR
lyon	1PF]T?a
là	U6Z=GRV
là .	X5JQCZQ
länger	NMTZ8LN
länger als	RTL]<N>
längsten	[YI9;CQ
längsten .	iKDCBLG
läuft	5jX9FD>
läuft am	R^K<PAA
läuft bis	<JaI@GJ
läuft der	NGcK=MA
légal	]OTH?NI
lì	lT3INI?
límite	]QS8AEL
límite de	USL>GKT
línea	M1:M[8]
línea ⏎	?8=OY=a
líquido	7;Gt1A6
líquido a	@DKdCJ@
líquido ¤	=DKf=GA
löschen	?<UFUK[
m .	JSAFa<S
m :	]NeD7G7
m december	M7:^3_8
m februari	21LYWXR
m januari	:HQ<AaV
m n	HNR<]HG
m pesa	T<DdU;3
m ¤	N6MDYCY
m ⏎	FcKZ4GJ
ma	[0H6ADg
ma part	aJHMJMI
maak	|Q0?%?>
maak het	v>=6/F;
maakt	i<G=?BR
maakt u	cGKGGKD
maand	GD]^<DF
maand .	=HObKMQ
maand van	M7gJDI;
maand voor	ATaOJK=
maandag	P?a@KTJ
maandag januari	KMXAQV>
maandelijkse	=BDS<Ha
maanden	OdQ7KU1
maanden .	TO[HAV6
maanden en	Sa@MQMB
maanden na	aCQOCOL
maanden voor	M2LJ^]6
maanden vooraf	_<ONJNH
maanden ⏎	HeA9:DP
maar	d3AQ[>B
maart	GMYO;A^
maart en	_M]F9I;
maart ¤	UCHX<V@
maart ⏎	N[EO<4X
maat	55IpQA1
mabel	FX=AaEA
mac	=aV@<FR
macchina	N;JHSJ^
machen	3i[L7A,
machen wir	@k5E@E<
machine	1aD<J5^
macht	mOX.0?1
machtig	b?G=RI:
madam	DkHP<a-
madam ⏎	OVLS>^8
madame	FV?RLKW
madame nos	PR?IZNP
madame ⏎	AW:XWAM
made	BI3]VJW
made .	Y?H8SAR
made by	LCL_7KR
made for	<QUSXVC
made on	3WAXX=Y
made the	YUIB]H5
made to	F=AHDUX
madrid	P[?98I[
maes	KQHO]B6
maestra	R=LD?CY
maestro	F^MVNC<
mag	Vk6FT;5
mag .	_YAP3DA
mag u	?cNHUJ:
magasin	CDS8?Za
magazine	ZFX?W>,
magazine ⏎	a:XDLG8
magazzino	D^WCJK@
maggio	ITZ9DQM
maggio .	TT[CJD5
maggio ⏎	DCNF;[a
magister	]aHDHM?
magistrat	[AC=X?K
magistrat court	S;E@aCN
magnolie	U@VKDLS
mahnbescheid	fIKF?KH
mahnkosten	TD9GcM>
mahnung	f;0<cG7
mahnung und	aKCOGOM
mahnung vom	HGAAeJ@
mahnung ⏎	jGCHBJD
mahnungen	iJFHBMG
mai	IMKF?N_
mai .	KHR>RGY
mai ⏎	8_CB?PP
mail	FX_jBF)
mail .	QFaXSA:
mail a	SRJOaJ6
mail by	<>GbRBH
mail genügt	AAeMIMH
mail it	U>D^7DG
mail to	h-R8OB^
mail you	2IKf5H_
mail ⏎	P];aS9+
mailbox	RcEY@E:
mailtje	UPVI@HG
main	RHN5FLa
main d'œuvre	aXFDET;
main in	I@IMKIe
main st	aQNDFGJ
main ⏎	CEFCGIb
maintain	_3G:SCT
maintain sufficient	^>I;TDA
maintenance	l2ZK%6R
maintenance bill	aLNNEPF
maintenant	?aNKME:
mairie	FMK@R3c
mairie de	HRJGW9V
mais	[FU@H<S
maison	UC>S3eE
majoration	EJI?X_G
make	mN@?AFG
make a	Od@BI>8
make check	hOOEBOG
make it	a;HT9RH
make model	GcNKHN>
make payment	dKOK?KF
make sure	cOL;Q@1
make your	f?GC=EW
make ¤	UAHTVB>
maken	R26b;<^
maken .	a>K6PDW
maker	/]J9Ra8
making	DSI>;bH
mal	RAaVUC&
malabar	?XC=DJV
maladie	ETSCaG@
malati	VDCXRK<
male	Q?MS8Hb
malerbetrieb	UBIUSC=
malgré	gA>G9KR
mama	d75W06R
mamani	YTRK1DK
mamani ⏎	^AHRDM?
mamá	V=VH:JU
man	^)MK%S]
man .	a@FCA>a
manage	gPH@:GE
management	WSF=NKT
management ⏎	a[=L4U<
manager	>OSKQTU
manager ⏎	JRZURM:
manca	PVS;KBN
mancano	o;7F>F>
mancanza	NR[H9MR
mancanza di	G=eNGOK
mancato	a<]H;ME
manda	W9H[@EQ
mandamo	X<BWXI;
mandar	U]F8AMT
mandat	a9F.^M+
mandate	8HA4jBP
mandi	MGWZ;KE
mandiamo	XTRK?KI
mandir	hWE?AA2
mandir college	a[IACE9
mando	NL^M1[7
manifiesta	I?YNYOJ
mano	KUGOM^9
mano de	[PQ=PC<
manon	L?aZ@@?
manor	Y;KDB[G
manque	g**X"9Z
manque toujour	lBADAJ@
manteaux	GHHBUc:
mantenimiento	VOZ@NF5
mantenimiento de	N;YJWKB
mantiene	>FWJWMW
manufacture	h:FC:;a
manufacturer	;JLGLGc
manufacturer's	ASGDD_?
manutenzione	AS_F=RF
many	<JD'ZRd
many thank	H?OB]EQ
map	?TQLDLW
maple	^US2ENE
maple harbour	XUED<VQ
mar	VU828Na
mar :	;UCF=H]
mar ¤	QHMSVE@
mar ⏎	Rd3/EPH
marca	MTU5ODQ
march	KaQ<1Va
march !	EX;8:4a
march .	Daa=?TH
march :	KA=5M<h
march ;	GDYV8=a
march and	:SaKFh7
march at	Y8dH-5T
march for	=E[GETQ
march if	X4UHD?b
march is	6K@:hAM
march or	IH?9?@h
march so	XEOY<DK
march the	LU@X<Y:
march to	WV=35SV
march unles	^d;9?A0
march will	ZGDXGX9
march ¤	Z8I[KG5
march ⏎	AgD/CDa
marchetti	QRE;[AJ
marchetti ⏎	LMG>_HJ
marché	27V9]8g
marco ⏎	HWGH9L_
marcu	TFMEE6a
marcu ⏎	EVXFaH6
mardi	K@Y8=,h
mardi janvier	O3aA9<c
margaret	Te0Ba'9
margaret kowalchuk	;WN@cLH
margaret ⏎	FSGZY@5
marguerite	HPG;eF@
maria	CVB:[<U
marina	BJW=-]]
marina ⏎	^DEJ?D[
marine	6^FO;G_
marisol	Li=J;IJ
marisol ochoa	<hDAGBJ
marisol's	Q[K]D;@
marisol's cake	N[K]H;@
maritime	Ta===CU
mark	>WRW7BY
market	HUXTPU8
market ⏎	a>E;>UD
markt	>LTNHZP
markt ⏎	HOM?R=X
marktgemeinde	PQMP9EZ
marktgemeinde st	VVVF@KL
marktplatz	<;LTPX]
marktplatz ⏎	G:AHUKd
marlo	W?Y>M@R
marri	1@ATABo
marriage	I5H6]Ac
mars	JKXT10W
mars .	MQa@F9J
mars au	?OIAACc
mars et	VD[XL?3
mars h	X?RDAKV
mars kr	N49h0=5
mars à	VGZK>IO
mars ⏎	RGI?P9a
marsh ⏎	GSYX;BL
mart	R,Qg7PD
mart de	)CP^E?c
marta	]W=OM9E
martedì	]KJ/FNU
martedì gennaio	USUAS>9
martin	6M_T9=b
martina	T5XQLGQ
marzo	CKM;DBm
marzo .	9XT3]MC
marzo al	PEWJ?I[
marzo de	=WIKJ8]
marzo e	;EKK<Ia
marzo si	b>VLBMF
marzo ¤	W9P[4DN
marzo ⏎	EL?CXYT
maschinell	I9YaHIO
maschinell erstellt	I9YaHIO
mascota	I^QDPF>
mason	gLNA>KE
massage	1gC>?]1
massimo	VP_G?K?
master	];T@TA6
mastercard	E4I:p@4
mat	@G@XYNZ
mat .	=K?ZaAW
match	Q.AaUDJ
mate	SE8;NXY
mateo	X]K5G=E
material	II>QFYZ
material .	ZSMW>G=
material ¤	RGMQ8@]
maternity	=U@m1?;
maternity pay	84Hj;CP
math	8;9L)am
math :	<EMBEIe
math tuition	SGL[6H?
mathematic	S@MaBEL
matin	:@QWa;P
matr	;XZ[7EC
matr .	;XZ[7EC
matricola	DfGK:@B
matricule	ZHMERL<
matrícula	eg9G6M&
matrícula del	YO@ZBLC
matteo	X?V<JDW
matter	^)P9VYH
matthia	TcCWBG7
mattina	BPDX6=a
mattres	:LCNXMX
matur	7aYd4:'
matur on	/dTa=@,
maturity	6b]]A;9
maturity .	VPZTDH7
maturity date	6aPZ:EN
maturity ⏎	ULSEWM?
matériel	bOQF<J<
maule	K?F<TEa
maureen	PaT[D5'
max	@XDFNWT
may	PWF<<Lc
may .	GhP7BLE
may and	6:[@^YX
may ask	D]ST>BO
may be	aP>,+S[
may cancel	K:dMDLJ
may concern	B:LHGMk
may end	3[PGGGO
may follow	iFMJ:KC
may i	Y^LCEH:
may lead	dIMIAHD
may need	@DD=>aU
may not	]aFCAF:
may pay	^EMF>DU
may so	9CUZEC]
may take	V_EX@K8
may to	ZFGRO@P
may we	a9KUW@6
may ¤	d?IPHE3
may ⏎	CD9U@Wd
mayo	C@Z:Z?]
mayo .	IRJH^J;
mayo de	MDa@TBQ
mayor	KCD7KVa
mayor ⏎	WRR@PGG
mazda	_=<FYT9
mazout	VDE?VG>
maître	eI;?O?E
mc	iKQB?KD
md	CHEIQGa
mdm	NVTTC:M
mdm lim	LJa[EI@
me	~;O"EL>
me .	RUX</AU
me a	ELa<H>W
me before	a6TC=YP
me by	r(Q*ATA
me know	3WSJHZM
me la	_^E98D=
me le	T?XEBFW
me li	cB<FUE?
me lo	lMH;6>9
me the	KR?C^?H
me ¤	l>K?9D@
meal	T7@IPYX
mean	cgA@3-H
measure	98?W9Ua
mechelen	A:Pa^K9
med	9[5#j,L
med .	aH8/Z6M
mededel	v,208>W
mededel .	gB?MFNI
media	D7>B>Ve
mediante	NLXI@MS
medical	HZ:2IN^
medical aid	XAL9SLT
medical center	e?IHHJF
medical scheme	a2RLGBY
medical ⏎	?>LAa]@
medicare	J8CPO6h
medicin	BQNI?Ma
medico	a];@FEJ
medien	N;H>9C_
medio	bGR=LIJ
mediodía	BSTI@MX
mee	F2WQ4If
mee .	DC:SLU]
meer	A^:-gIK
meer .	9d6?eI4
meer te	16;<nKV
meet	^#@6GFn
meet is	P?IGDL_
meet of	UGJ=:Gb
meet on	cCV?OAB
meet you	99GEX]U
mehr	3aN:eIE
mehr .	Zo8?BF-
mehr ?	@LfJAK>
mei	LYJI03a
mei .	SX[:BH6
mei ⏎	7[D75>a
mein	d7UFEH5
meine	YKCY;DG
meld	TW[I@A9
melden	B]B:H@]
melden sie	CaDDGLI
meldt	HXSLXM@
member	F>BaDJ]
member .	b5<F4>c
member :	"HEaN?^
member are	?AH^IFN
member in	^@YJJNA
member no	;aEH>KO
member of	X:@MWCQ
member who	E7cUNEJ
membership	TaV0O%B
membership .	OB[HSI>
membership is	WMN@-E[
membership runs	LFaMKK8
membership will	=bUIHM<
membership ¤	ZD]E>IA
membership ⏎	afCE:;H
membre	bVPE:C6
membresía	X<cG9I:
memo	_ME4UCE
memorial	WBEWV:E
memory	>EJA]C_
mend	W5CU?5a
mend .	UDM[@KK
meneer	>^=VI@a
meno	a>YHFRD
meno que	a;aLCMB
menon	;@HWCIc
menor	CZYJGK>
mensa	YK61Y8N
mensa ⏎	YYKCOK9
mensile	3dNEPA=
mensile ¤	=YYLDMK
mensual	&P[WR9X
mensual .	U^LE=KC
mensualidad	UW@TRH7
mensualidad de	Q?BYYL=
mensualité	NNaO??X
menu	O<e5OML
menuiserie	UBJ5Oa:
menü	ESO=Y@P
mer	FC<:e=D
merci	V0@NaFE
merci !	c;X7;>a
merci .	>;TAhIG
merci de	ZF?KSSB
merci pour	9EJ@cGM
mercoledì	4NTMCR_
mercoledì gennaio	.EP;JXc
mercredi	S<X@?Ca
mercredi janvier	QDXB8D[
meridian	=KL=[J^
merle	PYYW;G:
merlion	8^FZ:C[
merry	?AINe>6
merten	NACa:ER
mes .	8_[6W4+
mes ante	J5TMFLX
mes ⏎	CDaU@W>
mesa	PKK<6T_
mese	9Q]OGY>
mese .	FJa3TU<
mese de	^8]IDM@
mese di	F^AH8JU
mese más	5.vLEJD
mese salvo	DCcNKMH
mese sin	G:TGU^>
mese y	F8lKDK@
mese ⏎	>PDZB]P
mesi	?VaJBY1
mesi .	SCeP-DH
mesi dalla	W@aKINK
mesi di	I_OE=F7
mesi prima	W5aESC2
mesi ¤	?=ZHB]F
mesi ⏎	<RY?0b@
mess	XDH9]J;
messa	f?AC3FQ
messag	a]?E9DK
message	:JaIa6E
message .	SEVWRC3
messaggi	=aSJ?B<
messaggio	I;Ta6Y?
messe	4<G>7;o
messr	WXF<TKB
met %	?JVTTIO
met .	FZO>YD;
met de	cM9M55V
met december	V[>RGGC
met deze	AA>TAdA
met een	HVaDPG7
met februari	BONPW]4
met het	6DXZZXG
met inachtnem	GOaNHNG
met januari	SQQVIO;
met je	@QPLGLZ
met maanden	B?iN@MF
met maart	R?MDfH3
met mei	>eVE8OK
met ons	QEhI>L<
met uw	GRHAaF;
met vriendelijke	=@ZMP[Q
met ¤	^@H>?[=
met één	R>dMHMC
met ⏎	TPKP>DX
meter	ZMK=N4T
meter .	]VW>UE8
meter read	W5FR+Bj
meterstand	IB89N?f
method	>T=Gg=V
method direct	(^FIrC?
metr	T[DE;CR
mettre	Z.iF:CI
mettre fin	R6eLIM=
metà	_OB?7=Y
meubl	VVFG4:Z
meuse	^TKM=JH
mevr	T03LQUW
mevr .	T27OWVJ
mevrouw de	N?PAMK_
mevrouw hoekstra	?NIGSZS
mevrouw ⏎	Ib8@Ta5
mews	LTLB]J>
mezzo	:H^BZMJ
mezzo pec	EAeOLOI
mg	DO=M>4e
mh	GeIGGK@
mi	a>NDG*V
mi .	,6S_9@T
mi chiede	Y>QK:JW
mia	Y:=4_AI
mich	jY=I<M=
mick	6EFY?Bb
microchip	cUXC5K>
mid	:=E@YDf
midi	]aWP3B0
midi .	]aDJ?H>
midland	QQUI?]<
midnight	IR5:EhG
midnight .	>GEF=Fj
midnight on	X[:E?]:
miete	CKE&[9^
miete ⏎	=?TH=Kc
mieter	>WR[D@L
mieter :	>JQaPHR
mieter ⏎	UKE@CN_
mieterin	hG@3V@7
mietverhältni	NcO=DJ5
mietvertrag	CiLICA5
mietvertrag für	5bM@8KO
mietzeit	TWRLCK;
mietzin	Y7WCJGT
might	cYV7<?9
mij	U<C^J;9
mijn	aEKE42Z
mijnheer	N<SL]NE
mila	R@IZ8FY
milano	ZU=MJXI
milano ⏎	XV>MJYI
mile	9Y;GF-c
mile ⏎	5MG<R;d
mileage	@UJi*CS
mileage ¤	DFKj5F:
milk	a8DAFIW
mill	RMMS5F]
mill lane	XSE=LGM
mill road	U<HKHKZ
millbrook	HZFaVB9
mille	cGJ9JBQ
million	<=:KInG
milner	_BJ9L@L
mimosa	[@YFETH
min	bCE*Q[C
min .	]XH=5P=
min ⏎	?AGT[LT
mind	[PY+M2L
mind .	Q9VECDX
mind ?	TVQKSI4
minder	=]HaCJ?
mindesten	FFXSWZ9
mindestlaufzeit	=4lIUF=
mine	GaSP;9Z
mini	D-R9N_Y
minimum	^Z[/;>H
minimum payment	jGJ9AH;
minimum term	*d^;>8C
ministerio	EDMBGJc
ministry	<UC]:DT
ministry of	=SD]:DU
minorée	gHFJGEA
minsten	@7hIXHR
minuit	KcP=2FR
minuit .	>dLB7FR
minut	"BACDL|
minut .	TTB<7QU
minut and	DCIMLKc
minut before	;<M=^CU
minut of	1CK@@Rk
minute	3U@A?bQ
minuten	5JLc7Ca
minuti	8PCL9X^
minuto	H=NVDZP
mio	T7]HQFK
mir	qDEB*8G
mir bis	o9E8>@5
mir das	RTM>GLV
mirador	@RSSUS?
miramar	BC>IWK_
miramar ⏎	GC@JW=a
miriam	XGK@QLU
mis	ASPF9U]
mise	U9C^EVG
mise en	V?;THXN
misma	6VSd3HN
mismo	Fg>=K?T
mismo día	V]IIFN:
miss	QGIa9KX
miss .	KZMN8JV
miss a	aG@V1@a
miss the	FRJa7W9
miss you	JNC6[UN
missen	a;GC?FX
mistake	YEG?cG@
mit	1]FOjEB
mit .	WIXO/EP
mit ablauf	Gb8QFHL
mit beiliegendem	nF=E=JD
mit dem	8WDKa<Q
mit diesem	UWKL?UH
mit einer	E2cHMTI
mit freundlichem	E]=V5LW
mit ihrer	>EUBbKD
mit verwarnungsgeld	lFHC;J2
mitad	WRRIGa8
mitbringen	UKC:7<a
mitgli	PbW;L<.
mitglieder	PV3WU9T
mitglieder ⏎	R86aZBM
mitgliedschaft	5PeAH@F
mithin	aIDTDF@
mitnehmen	Be>C<DN
mits	T:_LTL;
mitteilung	98QgBAA
mittente	F;<b<CQ
mittwoch	KIT>85e
mittwoch .	M@TJ@9a
mix	=aLAJDN
miércol	U9[C>FX
ml	?CH=j>8
mlk	G;JKBT]
mlk day	G;JKBT]
mm	KVLP;>Z
mm ⏎	LZPXJC7
mme	ENH=PMa
mme solène	GFMFAIa
mn	ITTV>MT
mn ⏎	ITTV>MT
mnd	4F[?9@X
mo	7VNPTGL
mo .	=;Va?CE
mo do	OVYISK7
mo fr	NZ?HRLN
mobiel	<>JF[K[
mobil ⏎	P>YSSIC
mobile	MEMFY.X
mobile :	7XP@a9H
mobile ⏎	SA87[IS
mobilfunkvertrag	@cK;=G<
mode	9CR4tW*
mode :	M=IDhH3
mode de	ABP;gKD
mode of	EaLNVN@
model	=WHB0]P
modello	bCCS5UP
modelo	_LE>IMS
modem	J5O?cY;
modifica	C@VK@M_
modo	QPP7PA[
modulo	?4QR99a
modèle	@_MZDH?
moet	]aL4MH>
moet er	XQIKRM?
moet u	Ub6RFE?
moeten	_MLA<HT
mogelijk	LS[MIO?
mogen	HOG;NZT
mogen wij	VNRK>KV
moi	k2L@@=O
moin	XJhI@P6
moin d'un	La@GVN?
moin de	aQJDAES
moira	QYOP8BN
mois	2SeEPN@
mois .	?RaK<Y:
mois au	HQ^LEL@
mois de	CQZWOC2
mois en	Q:[^BLB
mois et	QU^M@L>
mois pour	DSIT^M:
mois sur	cQDICLC
mois à	V9kG:J>
mois ⏎	-Qf?<GO
moitié	dRF;7Y0
mokoena	bL<LT6E
molestia	J?BDXK^
molestia .	M@CEYLZ
moment .	=ORTO?U
mon	G?GE;Hm
mon compte	a7V<LG=
mon jan	T8EB?;f
monat	HS^CC.M
monat .	G0Y[56^
monat nach	f?=EOL>
monat vorher	G7^IBEM
monat zum	RI[LVN=
monat ⏎	:7[VaJA
monate	EGuGHD%
monate .	Q5kNSF-
monate an	=RcHCCB
monate lang	LY@RVKA
monate vor	XNWL@M?
monate vorher	G0[M^J#
monate wenn	CIkNHO<
monate ⏎	;R[GKW9
monaten	RRRTCJ;
monaten zum	QHaMGN7
monatlich	?8Kc19a
monatlich ¤	PFO^:JD
monday	a7O8CPY
monday april	9QEDSLa
monday february	:GWEJTa
monday january	n&N>IAK
monday march	Z1Y<S8S
monday th	eVSG?F5
monde	FWTJUU9
money	p0EVKJ6
money .	9QCSW]I
money back	NYNI<=W
money by	y1;E:</
money in	[EI4IVQ
money is	T/QREaI
money on	iM?::8F
money order	nCD?J?=
money out	6HaE@Aa
money to	[AB]AB9
monique	N@XR<DU
monitor	X[OPG8*
monsieur nos	NAXK?NY
mont	]=VFL?B
mont ⏎	]ATFM?:
montag	>OVDAF]
montage	I2<2U[a
montanari	K[LEWB?
montant	W-9U_>F
montant :	=?NaaI:
montant dû	kNJD;NK
montant ttc	>DFFdIG
montant ¤	X@BHU>7
montant ⏎	hABCEK<
montaña	;aVLMF=
monteur	=;GBQ?j
month	QV_JBK8
month .	:SQKTaD
month :	PRMG5Na
month after	[/X]?L?
month and	]aH-D>G
month are	EaRLRN=
month at	DQc?L@A
month before	B4^IWDO
month by	]E@JUJJ
month commenc	H_KNMN@
month end	s1BW,;8
month for	BH.CNeN
month free	VP@EC^>
month from	Y=aTNAG
month in	DIdHFIM
month is	aHTZLL(
month notice	5b]HBG&
month of	JUeYB:,
month on	I>eG8]Q
month payable	<eLJIM>
month so	AYCb=U5
month start	aJZ>AE=
month the	SVHV8IE
month to	QXES<6V
month unles	K5[NHIW
month until	MTIG^D=
month ¤	oAP6?N0
month ⏎	EBeU9UQ
month's	N2N*a:^
month's notice	E2MBaC^
monthly	OHCDH0p
monthly direct	QGB@eD0
monthly payment	ZFBGK@Y
monthly premium	aL9>aG1
monthly rent	9aJMVMM
monthly ¤	:D_I?IX
monto	V48PZEK
monture	G4?M[Z=
monture verr	J;CJ]CA
mooi	KKA>bCD
moor	aP84N;<
mora	vQ:9>H>
more	>[VPUD@
more .	K_=7P6Z
more ?	W;fJEH>
more and	<a^FCF;
more than	T:^a=NJ
more to	9W?S_I;
more year	CaWJCG=
moreno	K?PISM]
morgen	TTYZBA9
morning	h;H>:BO
moroso	eKEI>NC
mortgage	Ma7(a0I
mortgage company	EILChI1
mortgage ⏎	OaIE;BR
moss	?.6XPT_
most	RYIX3GP
mostra	<@EGE;g
mot	JaV>H23
mot runs	DcEJDG?
mot test	LcAF@>1
mother	N3K>FXc
mother's	O9NJIaT
mother's name	L?NNLN^
motif	?<aLKXa
motivo	?CGRWDa
motivo :	K>HX<Ib
moto	cV9R>G7
motor	]J57JZR
motor insurance	VFMX6IU
motor policy	e@F5SB<
motor vehicl	INFB8Ea
motor vehicle	<PKKaLY
motor ⏎	cO:>P=H
moulin	a8IR=4S
mount	FFS@Jg1
move	1ZZ^6@X
move in	^ON>F:P
move out	IbT>UD,
move to	.SeTN<K
moved	XLHS;-]
moved in	fVI99HH
moved out	EKHaSI;
moved to	TRC;R>_
movilidad	=bDCTIH
moving	5ZcBCTE
moving out	WZZE;L;
moyen	]ETGOM>
moyennant un	?DhNJOE
mq	]9NJ@Z;
mq occupanti	ZKKU<KG
mr	La3MPAS
mr .	6MN?=c^
mr a	?jKH[>6
mr and	KZ7SUW4
mr ashworth	Go0KFLE
mr b	9P?;2[^
mr d	TV:[PI?
mr k	T[QGDI@
mr mrs	CXT4RXI
mr okafor	70K?^Dc
mr osei	Q??Z7K_
mr p	LPC@YKR
mr r	DYL^QG9
mr rawcliffe	dJKA>R@
mr s	VPFNXC5
mr t	_K>DN?O
mri	=?MEZLa
mrs	OJASaNC
mrs .	MKNFS=W
mrs a	LKG8aBP
mrs adeyemi	AKRIeL6
mrs b	]AM>QDQ
mrs d	V>AERd9
mrs e	GLX=aL@
mrs f	?BRDaGP
mrs hale	dFKD@5Z
mrs j	YYT<LU,
mrs m	dHMGEKB
mrs oldershaw	aKNLJOG
mrs p	A_7DZER
mrs rawcliffe	SGKa8X6
mrs tasker	STRKNO>
mrs winifr	9aHTaC7
ms	Ae2EW9X
ms .	ROLS>SQ
ms a	nHJ>:J=
ms r	@@9KLLf
much	TM;GUQL
much .	bFB:bC2
mucha	NV=HSVT
mucho	L<JE>ZV
mud	X<I>XMO
muddy	TBM:XST
muebl	jH=72>Q
muestra	QDL@SGX
mulhearne	gX2_:01
mulhearne ⏎	][;T?7A
multa	aG@>UKN
multi	9aSF@I[
multi trip	BaRKKK;
mum	AZ=0_OJ
mumbai	?^A=QHQ
municipal	kSI8I7H
municipal de	bBCB:DX
municipal ⏎	^U@EJJM
municipale	KR><X@P
municipalidad	cY=>H>1
municipalidad de	a_CF=A9
municipalidad distrital	]KEDOI=
municipality	[HJ=RDM
municipality of	T9L?TF[
municipalité de	@^IHVKL
municipio	7E?>BGj
museo	Ba1QJ3[
museum	KeHL<;L
museum ⏎	;^AY@EI
music	HMa<K8T
musica	:=XAUXK
musikschule	_a@GN>(
musikschule ober	Z>YX<K?
musique	YG]ECL>
muss	Z'jG?W;
muss am	eDACQM=
muss bis	[9e=<?:
muss ich	[>ELEMU
muss uns	I;cME[;
musst	aFN;8BY
must	jaV2"SD
must be	tPG.2KG
must come	;fDMEJD
must end	@ADLHcA
must give	XP5MILa
must have	SP[M<5J
must pay	SDNVBa7
must reach	U:d<5?O
must receive	?JaFE[G
must tell	7FVWUEX
mutua	>XT:T<O
mutual	LaWND<<
mutual bank	PG^<<DR
mutual insurance	JdFC<L8
mutual ⏎	EdJ@UJ8
mutualité	AAHX_L>
mutuelle des	EaFMR@M
mutuelle ⏎	X?FYJJ@
mutuo	F;N;TH_
muy	aPMO.RO
muy señor	WRWJ>OE
muy tarde	aHYM4TC
muziekschool	aL^DCD8
muziekschool de	bRWK=F<
mw	Oc0L0UQ
mw .	Qc0=3UT
mwst	eBC0VF<
mwst %	oDC<8DF
mwst .	QQM=XK8
my	aVB">LR
my account	j=S69E?
my door	i?FFA?E
my last	?aFD?DT
más	f6SRCK<
más .	KIcDNIG
más tardar	d0Xa"=1
más tarde	W]IM6AQ
máximo	]IaE<IA
mängel	BcPW@A<
märz	?JZDLNV
märz .	JNPWH@L
märz bis	F9JWTGZ
märz uhr	E?JEXD^
märz ⏎	M1>=2[a
médecin	N=?G?Wa
médiateur	NCaOLNI
médiathèque	F<?=6>j
médical	?V<?FCa
médicaux	?bIBNIH
médico	L[L_:F2
ménage	f@SBHG?
ménage de	cGIFCIF
même	TMf5K;D
même .	U]VE4I2
même durée	EKaONPJ
mí	b:KGQJ<
mínima	B@HLQMb
mínimo	W<ZI<XF
móvil	/PIBhaE
móvil ⏎	=?VGaKF
möbelhau	Y287GUX
möchten	DWf;5A2
möchten sie	.XdA=C%
möglich	RSPA<FW
möglich .	^a6I6NJ
möglich bis	<6bCaY=
música	>UTFREP
mühlbach	XGJJ@NZ
müssen	5SUOV6R
müssen nicht	2:AUaH]
müssen sie	GPa9V:.
müssen wir	Va@E>JS
müssten	ci0BAI7
müssten wir	_]<FEKA
n	?gALQBK
n .	AaGTQO>
n a	W8FUWDC
n b	_UIMIN?
n c	^7KRTK?
n de	GWJ;eC8
n g	M?F;]HU
n rue	_IMA9KS
n v	QPJa9U>
n º	>nE9N?I
n ⏎	KkP;G8G
n'a pas	Sb<I=TI
n'avez	EL2Nb=W
n'avez aucune	ND?SOKa
n'avez pas	nERC2H?
n'avez plus	??IIfM?
n'avez rien	%W9QcAY
n'avon	aFG[5LC
n'en	M9cFGT:
n'est	PfAN>=P
n'est pas	_ZFO,@T
n'est plus	O_RIAL<
n'y	FhEF:J8
n'y a	?iBF>J9
na	OIK^S92
na de	VUL?OQF
na het	Z8GL]LE
naam	afY1=7"
naam :	PfDIDH8
naar	Z'VR@YL
naar een	aDEJXM<
naar het	VSMa=I8
naar ¤	=DdMHNI
nac	[XII<GQ
nach	SS@9QSQ
nach bekanntgabe	a@@ERL?
nach dem	SP>L1>a
nach den	6MaCLIY
nach der	A7USZGX
nachforderung	WRAMTJ6
nacho	La6EYJR
nachricht	?:nG<L:
nacht	HWDNVX2
nacht ⏎	PTCR5[@
nachtvissen	8h@C:GA
nachzahlung	Y57d63.
nachzahlung ¤	U<;[E8;
nacimiento	<ULDVIR
nada	#?ZTvEB
nada .	?FG]ZOK
nada :	32l;bD7
nadat	gEJLBNH
nadat deze	bJILENK
nadia	EY;<a7M
nadia ⏎	cI>EWL=
nadie	SXV:IHJ
nadien	ZXHI:NP
nadine	VUSQAN<
nadège	KDF[3ZA
nagpur	O>NVQNY
nail	k:V>:A?
nair	>NP@ERb
nairobi	g1DV5RB
nairobi ⏎	f9HZ::7
naissance	UcJGEJ:
nakagawa	9QOFaGI
namaste	ZdC9<68
name	2d67>No
name .	Sd6DSV2
name :	*a@CHGa
name and	a<B@9@e
name for	;=JDGaa
name in	7PG>?Fh
name is	Ti8KCD=
name of	W=KAYEY
name on	aPN=9QK
named insur	@ZGaKK;
namelijk	AcILHJ?
namen	Z@@T[HB
namen het	Y?RMCNT
namur	NRP6W?L
namur le	XA>G]MD
namur ⏎	PKN8ZAO
nant	LEL[TG?
nashik	==G_SDT
nashik ⏎	?@JaUHH
nata il	YTFOJF8
national	Ga=b5GH
national insurance	?II]EL[
nato	NT@;4D^
nato il	NT@;4D^
natural	pRFK,A?
nature	a=I[7IV
nc	[AGa8JD
nct	OcQIEF9
nd	^F>S:MH
nd february	N>RW:SQ
nd half	cFJ?RD<
nd instalment	?LOaALZ
nd january	[aCHCK6
nd part	cDLHGEL
nd payment	YKMLSH5
ne	MYG=UDT
ne le	ZLYA=IK
ne pas	6@[XhI=
ne pourra	Xa@DBF:
ne rien	JUZE;?S
ne se	Di9KHMA
ne sera	DI;>a<Y
ne seront	Fb?KYL;
ne sont	_VCGMG2
ne souhaitez	F:iNKBF
ne vaut	iWHI7KD
ne vous	3N;UhSI
near	E-9O24q
near you	:0>699r
nearly	4hUF(X8
nearly over	@eWJF>?
nebenkosten	[?5W<IY
nebst	aDFZ>J9
necesitamo	OVM[C>:
nederland	YVWW4G>
nederlandse	RZ?JDJS
nee	vaA8%?5
need	@HLJ_SO
need .	(70a_aP
need a	OF[LAaA
need by	TGAAW?V
need days	O:cMHKD
need do	4D[UKIX
need it	k<N7HBJ
need not	7ECQd?R
need the	XOV?7XF
need this	KUI?<Ga
need to	1SPNc(X
need your	NKS30[V
need ⏎	Ga=X<HR
needn't	"%Lba@a
needn't do	47QMJJg
neem	TUD@5:a
neem een	UaGLHK=
neemt	a8=AaK:
neft	=JMcFKD
negozio	Rc7W=Q=
nehmen	2ELafC5
nehmen wir	F?QcKE:
neige	B9X:SAb
neighbor	OCPG<Cb
neighbour	J,6P3oO
nein	^G_I=M5
neither	i;B;KDL
nel	J<jKOIJ
nella	JJ[@V?O
nelson	<;bX?UJ
nemen	L8aR_=2
nemmeno	Hh;JAJA
neo	iF<H/7M
neo ⏎	bVAR>@7
nergen	FF5B?gT
neri	JEGd;B<
neri ⏎	JEGd;B<
nessun	9RB8hW4
nessuna	@QHJXaF
nessuno	A1[?PBa
net	a(<~>1"
net days	l=K1>F8
net pay	7FLs;G2
net to	9AFkAE=
net ¤	BJTa=IG
net à	IDDQaB>
net ⏎	a=CbA>.
nether	eBP<<HO
netj	>RLZCJ[
neto	I=Qj2=:
nett	PLLXXK?
netto	T*:}"/<
netto ¤	:CDm9E;
netto ⏎	K03sC=+
nettoyage	a>LD8FN
network	5VV;QZI
neu	MYOMB_8
neue	6UN.LJb
neue jahr	aKVECH8
neuen	=a_LD61
neuer	?RH?]:Z
neuer abschlag	aB@@TMB
neuer kontostand	AEBF@Jc
neuer saldo	M?E5UDY
neuf	RTE>_E7
neuter	]KFD<IT
neve	J9ZA<B_
never	X@IP7Ta
never ask	?DNe?CV
new	DLLBGcU
new addres	I<ZKVJY
new agreement	EjGMLN:
new amount	/<C_^@L
new balance	XGH;XH5
new card	:V=KQ7]
new certificate	E]HK]K0
new customer	A8RCAj9
new deal	Ml<;89E
new one	NYWFE;H
new ones	9g@H59S
new payment	b@W>IKC
new plan	C^NKWJ;
new price	EA[Ca=J
new purchas	gMLL9OI
new rate	K6]j2=8
new season	IaSF@Q=
new year	IA_3?hB
news	J7DeQ:X
news !	3UCZXa2
news from	ITFWC7W
newsletter	=C^RBZI
next	JLY<IC_
next .	La;JRLD
next bill	TU?MR@3
next check	=XF?TEQ
next day	7LZH;AV
next door	T?<O;U]
next draw	CINcHDI
next inspection	?SA=CEW
next instalment	k@A?CD>
next meet	IAGCCCg
next month	XKT8ECT
next on	JQ8C]CR
next one	DEaTDQL
next payment	a-Q_7:I
next premium	^9AWQN>
next season	:;ZJ^?X
next service	-a85H>R
next term	FaPD7EI
next test	AmEGFE1
next visit	K=HD>Bh
next year	BSb?W@4
next year's	X1YJ;C_
next ⏎	8IM?@Cf
ng	YQKT@HP
ngozi	:[C]JT3
nguyen	@hPVL@7
nguyen ⏎	F^aEIK6
ni	Gn-XU<4
ni ⏎	AJNaJLH
nicht	AJWCZ6W
nicht !	?MTJZI?
nicht .	)R3:g:o
nicht ?	R9ST?UM
nicht ab	K=VD?A[
nicht an	a<EJ]M=
nicht auf	ZXWC>M?
nicht bis	n)a=-F%
nicht drei	[FaNEN3
nicht ein	SQ?USI=
nicht eingegangen	iDKM;NK
nicht gezahlt	XF<LYNH
nicht kündigen	IRdKIF5
nicht mehr	+[U?f?D
nicht mit	T8IGPYV
nicht möglich	aAOF;ZD
nicht nötig	Q]4L9JX
nicht rechtzeitig	e@XE<L;
nicht spätesten	OAaNLOB
nicht tun	3ARZLDa
nicht von	NqQ=+@"
nicht vor	X38Y-Ca
nicht zu	,CNCdCa
nicht übertragbar	?k>CAB;
nido	b;A:R;;
niemand	Q88fIEP
niente	3LUZYSC
niente .	/0TZP]O
niet .	Na<J0@^
niet ?	1Ed_C7H
niet af	Ol0J=JF
niet betaald	y167'IN
niet binnen	bCEGFJE
niet dan	eNN<-CR
niet door	Ka4FaF5
niet eens	N>AZILZ
niet gelukt	nFFI2LI
niet in	YWFU;KH
niet meer	;c83j@F
niet naar	LDEbKJ8
niet nodig	1ZCVYEP
niet op	aV6OOIP
niet opnieuw	L^VA7HE
niet over	6FS?bMV
niet te	">@Wh<e
niet thui	@<=8;Ek
niet van	^ABL?aC
niet vanzelf	ZfBE<J>
niet verlengd	<m2IaH2
niet verlengen	=9aHPHW
niet voldaan	fELG?KB
niet voor	JaIAVG>
niet vóór	^<_3D=F
nieuw	1a=RBT_
nieuwe	<RYCX2O
nieuwe termijnbedrag	OJC_?NM
nieuwjaarsborrel	Q:HAB:d
nieuwsbrief	=RTLGHW
night	EX>?JbB
night .	Ra?<JON
night before	E=GCBCh
night from	GCGE>_T
night in	<RKHA]X
night of	f2E8@V?
night ⏎	KWUQT4C
niks	9R[M]?6
niks dan	D[QDWB4
niks voor	?:WZaM>
nil	"7AP~6B
nil .	57G8iHQ
nil ⏎	/MGWu9,
nimmt	[5aDF>R
nine	BUG@RA]
nine month	@RV[?IF
ninety	[F^=EGE
ninety days	WPaEKJ=
ninguna	<FNaSJS
ninguna de	F=fMLOF
ningún	3i.DVA^
nino	VNKM96Y
nino ⏎	VMPT?<M
niño	8PF>aWQ
nl	2?LSaRV
no .	B]DST=S
no :	MFUIJ<[
no abona	RC<>dF?
no action	/>>[bCV
no card	^a2F6V3
no cash	b_G:4Q5
no change	GbF=?R?
no charge	@:IY'Zd
no claim	T>7<YAb
no desea	E:aJYK@
no earlier	<cHJIEG
no es	Q;MA9?h
no está	CBI?]HW
no exception	g@C?=K=
no exit	Ha=O_F4
no extension	BMOH>Q]
no fee	K5C=S=e
no form	70ka8HL
no further	QS>Pb>1
no gap	SO]MJF?
no good	4GACN?g
no habrá	9D:BKFj
no hace	:L?YcAL
no hacerlo	YESK;NT
no haga	6:bBdE=
no hard	:<mGUE9
no hay	HZM?]GG
no haya	ZJWFJG;
no hemo	f9KG8KZ
no hurry	bCJZ@I8
no interest	WWJA<[@
no join	:<?HDk:
no la	?^RPXH6
no later	a3mU(>;
no le	8CF[iC5
no lo	CTadRB%
no longer	FcELc3-
no me	bUOE=D;
no money	[3DZ.VW
no more	UX46a;)
no más	c=GM7AT
no need	1LAaV?X
no new	9ILf;CL
no nos	THj:7E0
no notice	5_PJaJ7
no obligation	63I>9bZ
no paga	gE@C<HW
no payment	HB=7XO]
no podremo	>MD:=>e
no podrá	lF=H9K=
no problem	::S@Z]P
no puede	S3ET@F^
no quier	<@^JH^G
no recibimo	SARC:Ha
no refund	M^Q5Y:E
no renovación	E7fLIJI
no reply	H=cWOJE
no responda	9XTZGI?
no school	<:IIA?j
no se	Ck._T<C
no si	U2aDVH<
no signature	Q]NFXH:
no te	>AQ5UYV
no tien	=7V]TCQ
no tiene	L.6fSDT
no volveremo	bIHKAMG
no ⏎	Q^CXQ;1
nobody	<PJQ^RF
nobody will	:a?ZXB:
noch	g_>4D9H
noch .	aBBUDM:
noch bis	+j@,_JD
noch einmal	gPN;:ID
noch immer	X>>A7J]
noch nicht	a7T:0DY
noch offen	Q?D:[H;
noch zu	jJIA<KE
noch ¤	_4=NQ65
nodig	?e;OK>R
nodig .	BQJRU?S
nog	sS>?L92
nog dagen	SH>L]OG
nog een	;PXDUHY
nog even	;^RJXE<
nog niet	~I89"B.
nog open	]AL=TB8
nog steed	YZLLHM>
nog te	Y:N8PEP
nog tot	Q;WAPCY
nog zes	Va7L?HV
nog ¤	i;;RDD8
nog één	a=<NaNL
noi	<:YVTG^
noi !	T@IHYHF
noi .	G9C]WJS
noleggio	NDT8V:T
nom	VbQ90ID
nom de	eIXA;EG
nombre	gZG9)@J
nombre de	[[EG9KP
nominat	AJMb?LJ
nomination	AI>GEAh
nominee	>_ICDMR
non	UTIPNN>
non c'è	H7d]CF9
non ci	;4dQMPU
non desidera	X;PLXMF
non deve	&,S_WUU
non devi	<6>aaX@
non ha	P[?D;LY
non la	FRcI;EA
non le	M[AG>^@
non lo	WEZISE<
non occorre	<>QUaJ?
non oltre	k>PK>C8
non paga	W?B>4Z[
non payment	XP8H<Ma
non più	P?RKZKC
non può	ZEJG:LZ
non refundable	X9VEXJJ
non risulta	nCJG5MG
non sarà	QF<QR@W
non serve	5b6bCCC
non si	Hr)YO=A
non sono	IaRC=TB
non ti	<N[C?W<
non viene	X?]LGME
non è	oE<E37X
none of	hUWE3L8
none ⏎	2ZIPLYN
nonna	-cT:1<Y
nonostante	hJIH?NG
nooit	PaMJEB?
noon	JMW"-Xa
noon .	8]K?7XR
noon on	JPa3IaD
noon ⏎	a>K?<QU
noor ⏎	_D?LWJF
noord	HLEaG9P
noord ⏎	JSJaNB5
nor	^?9<YGG
nord	IZLW;@M
nordlicht	?^?S=A[
nordlicht versicherung	DWBC:K_
noreen	aX8V33K
noreen mulhearne	Z_JB>G8
noreen ⏎	UN=^::J
normal	=3FFOOo
normal .	KRG?NC^
normalement	L@DQ@Lc
normally	G:Gc9a:
norman	N@E?Y>X
norte ⏎	IAQ<MH^
north	CGJBX<^
northbound	aKNJDLR
northern	_B?[(;Q
northmoor	_INDU;K
nos	I:UVP>]
nos ha	[55i3D4
nos lo	Pa>CWL=
nostra	KMCW4Ia
nostri	WTaIAL>
nostro	gLB4JEA
not	[OIGJ^?
not .	g9JA9MU
not a	%OBWXMe
not affect	BJDKFLa
not an	BQKL?aD
not attend	R>I?SDY
not be	E[8<VYL
not been	aSD84AW
not cover	gVVU'AG
not drive	W8GC?Li
not even	<bSKKI?
not extend	Vb=OLN:
not for	6Zo<,G#
not go	bAHU?G>
not had	bYDFAJ<
not have	30RaTF_
not in	k?GVAA2
not includ	YaSKDK:
not later	VS<O1WH
not less	J>lNHM:
not make	7<LWTK_
not need	:a1SX<J
not on	JY>EART
not paid	x5:O*9,
not pay	2C>@wCB
not reach	l<GR<L?
not receiv	oKJH6EH
not renew	5z(IUB&
not requir	X=JHaH=
not return	lGLCGB4
not send	:@F=oGQ
not take	;GIXZNV
not taken	=hGQCE6
not the	YUIZ5B1
not to	MJM;gT)
not transferable	EhKH>??
not valid	6EDDAeO
not want	L7lMCM;
not wish	R<cNIN?
not yet	aQIJADP
not you	8PMbTED
nota	V<>fB6I
nota .	e=TF:LB
nota de	MCBZTD9
nota di	+BCnJH>
notaire	c?<O4ON
notaire ⏎	UBDR<SS
notarial	P=L=_@I
notariskantoor	TCD9EZZ
notary	4OHY@T[
notary public	@THKIGZ
notdienst	B[RZAM8
note	BXUKT.O
note .	a7Y7:Hb
note :	L@WJAVY
note cn	?HMU[JE
note d'honorair	S5A@XIP
note de	?>E_IF[
note ⏎	GW?aEAK
noth	"GJA~Dd
noth .	%QN?cTT
noth and	@YbAJ;>
noth else	8PZGeH3
noth for	&.>:o^S
noth further	G:J<cKV
noth has	^XS]3@4
noth is	(AVJ_Dg
noth left	>8LCLKj
noth more	6Z9NcJ9
noth owing	5EM>_JY
noth to	"8HMjDf
noth will	6a6G^EJ
noth you	B6V^BG[
noth your	dR1B:@V
notic	@fJJNLD
notic that	B[IPVJ;
notice	R:cBI@_
notice .	EBI@IAk
notice :	7DR>abS
notice about	RaPE@J?
notice before	a3QK?Ga
notice by	<4qMGB=
notice date	S?I@TJ[
notice for	h/7BIJ_
notice hw	aKNLKOG
notice in	a.WAbH?
notice is	T0g?GGS
notice must	8ReJHK:
notice no	N@ZBZHH
notice of	Y0WV?=^
notice on	6[]GVE<
notice period	ISVNJN<
notice that	YfL;5E@
notice to	R:IDS8c
notice you	<X9BcDG
notice ⏎	hAQW'0T
noticia	UA]IHN?
notifi	I]aHAM2
notifica	[VFH>LQ
notificación de	bHKLGME
notification	^T@ICZ=
notificato	m?SE7G>
notificato il	jAJG<GA
notre	Va2"k:>
notre compte	^JF8TJE
notre faveur	aCB/YI;
notre rappel	DFFDeLD
notte	^EOC<JU
nous	YJSJK1U
nous .	?FKEcBQ
nous a	aAI<JDK
nous accuson	ACOEcN?
nous au	C4lGDMO
nous avant	9?aDA>a
nous avon	ES0SJCa
nous devez	=JIKRO]
nous en	CQ@ZUIR
nous est	:QNAeK@
nous faire	dFC<3HW
nous l'écrire	@=kLFNF
nous la	JDMU^@9
nous le	LaO_2O/
nous n'avon	aFG[5LC
nous ne	DaM3T=W
nous parvenir	M6dB;SL
nous régler	hMEFCKK
nous somm	N8VEa=R
nous vous	FTAq/6J
nouveau	?OFWS@[
nouveau solde	@EKX2Ic
nouvel	V<KG?Ha
nouvell	4NiHNE7
nouvell de	;JiLCH9
nouvelle	2QXL8bN
nov	c=&HMGV
nov .	X=:VIQM
nov :	cHL6NB;
nov and	^M>OOG3
nov to	U:JH=aG
nov ¤	k6G?T7&
nov ⏎	EK8LOSX
novanta	@EXJDNZ
novanta giorni	@EXJDNZ
novedad	6Y]KGJD
november	fK4b>BB
november .	>U.]VX@
november :	O5G^M@R
november and	Q6F]K3Z
november at	A;EHIWd
november en	aB@JXNB
november is	cNKCRC5
november ist	T>?V5K]
november to	BVLaAD@
november und	f?9B;L[
november ¤	p@I-=TB
november ⏎	QbM=I3N
novembre	e3=PQ>@
novembre :	HIS>^KE
novembre au	^KXI?MF
novembre e	WC=BXKT
novembre et	LFH=OKa
novembre ¤	WAPRI>=
novembre ⏎	]>R_?@;
novena	@ATLEJ_
noventa	Q>^MEMP
noventa días	PBaOJO@
noviembre	lJ4@R@F
noviembre .	[?G?>Ia
noviembre de	a>GBLHO
noviembre y	_E9F]M;
novità	JAcNHMF
now	ON>8W^K
now %	9bWCABP
now .	ZYELI<C
now :	5UC=iH=
now clos	5@W;mG;
now due	gEL;BIQ
now have	LBK9ZR]
now runs	HPBK<Ka
now ¤	@a80Qc:
now ⏎	aCX=BIV
nowak	NLI9_GS
noé	[^TA9D8
nr	LfKS:>@
nr .	KeKR<>C
nr :	MaOWFM<
ns	:[V^OH;
ns .	@GVaUNG
nsw	SVNCQJ=
nsw ⏎	I[QFUK=
nu	PVQ0=PT
nu ¤	FJFE@Fc
nudge	ZVED?FO
nuestra consideración	SUKY=M=
nuestra oficina	I6P]8FV
nuestro	^Ua2&=Q
nuestro :	UOOJ>OV
nueva	VWT49JO
nuevo	@FZ@ZMS
nuit	U:V@H<_
nulla	"UHVmXH
nulla .	9R:OU]Y
nulla è	<9FGgJP
number	FS:=+]r
number .	>HXG0fQ
number :	5Y@37Az
number and	J[@;:XO
number by	_WAHD>F
number ending	gYMI:HA
number of	ScHZ7C4
number on	ZFAd5V,
number to	;VS=?@a
number ⏎	aFGL5Ad
numeri	V5b>==J
numero	MNR3NMR
numero del	@OVHCKT
numero verde	D4R=LV]
nummer	Ee<KJ<Q
nummer ⏎	<SGEYHW
nummerplaat	Z]AC8IA
numéro	?Ne:AAW
numéro du	VVUJEL=
nun	_;APaA6
nunca	F><WeJ?
nuoto	:QA;dFS
nuova	2n:PXA/
nuove	L9eFNI;
nuovi	;8ZG_JU
nur	<XH&Eu?
nur auf	HdBJAHD
nur bis	6KN@1bJ
nur für	277Nkc9
nur noch	6iH?>T8
nur zum	_BYN@N>
nur ¤	K:>=@eC
nuria	gZD7H</
nurs	gjE=&?-
nurs home	fUMC8HA
nurs ⏎	Y[JJ=K>
nurse	4SJK>Ae
nursery	D[:2a6N
nursery ⏎	>Q>5a=_
nuts	[EK>:[K
nutzungsrecht	MTC@WJL
nutzungsrecht an	7PHEZLP
nwosu	YED:SNV
nwosu ⏎	VGD;UAa
nº	5aNGL@]
nº ⏎	@WQRVDN
nächste	<XaK9/S
nächste abbuchung	DFdNEMF
nächste hu	V[=?:HK
nächste wartung	=hRB:I9
nächsten	*KjYGFN
nächster	_>UC=EQ
nächte	=A=Tc<V
nämlich	da8E?K7
né	Z^C9+>P
né le	bSD=1EP
née le	VOLC@A]
nómina	5@B]gC:
nötig	Dc3V5EU
nötig .	Dc3V5EU
número	9TKK+c]
número de	^EYD<LU
o	sRQ;*FF
o .	aFCGD@a
o b	E7KHGKe
o con	iU>G?KC
o en	pW@51H4
o pec	B:iMDMC
o por	ePP;1FK
o v	hHAJAKJ
oak	n4T>#Fi
ob	EAW;:Bb
ober	YTXT6I<
obermoser ⏎	a[6>ICL
oberwiesach	DG>JUMc
objection	kRH@:E2
objekt	P;<>^GN
objekt :	KCAEcI9
objet	=RPCaBV
oblig	aQ9:@CT
obligation	<GG:FaS
obligation .	7;GANT_
obligation to	C>PHHf;
obligatoria	?MPCXGW
obra	LU9RG4a
occorre	9PUS_H7
occupanti	ZKKU<KG
occupanti ⏎	ZKKU<KG
ocho	Q@[HBHZ
ochoa	a^BI4;H
ochoa :	fIME;H:
oct	NP@Ka:F
oct to	Y@KS>FW
oct ⏎	aRFXQH'
october	ERHN=)f
october .	EDQXJ2[
october and	]GGCC>^
october to	JWFPZ<I
october ¤	NDOB]N@
october ⏎	>a:B0=W
octobre	eDK]7ND
octobre .	WAWKNX?
oder	wJU)"6Q
odette	EQI8e<9
odile	WNE>VBG
odile ⏎	LKD@WHT
oduya	<XPYBBV
oduya ⏎	7fW]GH7
of %	VRZR(RF
of .	UORUD8I
of :	PcEUV>.
of a	UU^K:LA
of account	C=S:gJK
of addres	I_HM[M<
of admission	DBNIKLb
of america	KaMNML>
of an	I:XNLN_
of any	F<XA7Fc
of assessment	U8GXPIS
of august	QKH[9IT
of benefit	<CNZ;N[
of birth	>ZJB=J_
of busines	aKBU:B?
of cancellation	YM@?ZL;
of charge	9GUXQ4[
of commencement	RMLKZO?
of completion	aKNM8JV
of contract	FcENKJB
of course	_HCJ8FU
of court	@GMaAMP
of cover	,tU:>D)
of date	2tFJRB"
of days	X<aMQOA
of dec	<FNhFC;
of december	N/8UTF[
of deposit	8EKYE[Y
of each	IX9>^?O
of employment	D:K=GKl
of eur	a?H<BZ3
of expiry	9{FGCG"
of grace	aJIH?MH
of india	D=IRTLa
of insurance	InDA?G3
of interest	4a[6=G[
of invoice	cBSI4EU
of issue	9]Q=IHa
of it	TY]JC7D
of its	OO^J?JK
of january	HDL7i4S
of job	?QIHC_L
of land	G:Ka;D_
of mail	@bYC@FD
of march	3^1T[UE
of may	7L9aU<X
of month	>7a_aI>
of motor	>QG@SF^
of mr	NYW:V<E
of my	W:F=ADe
of november	DSEaU;J
of october	SEWL@JY
of one	U=UA4g5
of op	aXGQ7G7
of order	?AKBZG_
of our	=@UU?ZY
of payment	DJOUe<?
of port	MCHPaFI
of premium	U]IC?MC
of r	a;:QcO"
of registration	@RJI9Ia
of rent	?;:@KIi
of revenue	EUK]aI/
of rs	_C;S[/0
of s	[ROX8@@
of secondary	S7F@><a
of service	U7QCNIY
of shar	a?GU<B?
of six	ONPGR[8
of social	>NLf<J9
of st	V:I7]8B
of stay	HjKLJB5
of ten	B7VG^a?
of term	?]_GHDB
of that	_QVRSI+
of them	bCY9LKI
of these	BdOVJA4
of this	LLE"MW^
of twelve	?RaaGD<
of u	H9lLIM:
of up	JOM;MM[
of us	R'laA2F
of use	9HPD@Ac
of via	[6]HBX<
of which	aXT=DGH
of work	SGK<P>X
of year	:VF>YEV
of you	]E^E.7Z
of your	E=KQiJM
of ¤	l1D=Me>
of ⏎	VQ=;@Qa
off	=CT0T{>
off %	fKVO=KH
off a	9N?6Cm5
off and	Jc4GP>G
off any	H=aHFZ?
off auto	Q'dBa:1
off by	YFLAXE@
off for	VA<I2Zb
off from	A>LXER_
off if	YHKI@ZB
off in	@QfH:?J
off on	KE@3V]U
off peak	@NdDR<4
off so	[a=a0G<
off the	LOZ7]N;
off to	RJ=<a5H
off until	VMRLIZ:
off your	R.W)VgJ
off ¤	<WC]>Z:
off ⏎	3RJ:Rf?
offen	qB7@D:J
offen .	[S?QD=O
offen :	jHE?;L@
offen sind	eK?GEMD
offen ⏎	]FHBLI;
offence	_aHIF@D
offence .	MeGKDCD
offence :	jGIIEK=
offener	MVKBXJ:
offer	H>/JAtF
offer .	=NGYE^9
offer of	J5ISD@g
offer to	jL54I-P
offer you	W]A<=9V
offert	,R@FOl?
offert .	I?BEP_N
offerta	KX7PHZ=
offerte	"L63JuL
office	QFO[P/R
office .	NiA=<9Q
office by	ZK_0I1J
office clos	b<QAPEL
office is	a@RRCBF
office notarial	NFD?a@?
office of	QIEXN>O
office on	7:J^]EI
office or	hEMH=KD
office ⏎	QM=LQFU
officer	=-M@Hk]
official	6LH>]XU
offline	]a:LRL@
offre	<CE=Qk<
oficial	Q<AMXGL
oficina	C]?S-=[
oficina .	CaJYIO?
oficina de	KWAQ7ES
oficina o	^VP>BJ9
often	Q?aBZG>
og	R97aDI]
og link	R=9RKK_
oggetto :	GWQOQO9
oggi	Ib?@<BU
ogni	MaCEW=M
ogni anno	NJ@LYN]
ogunleye	=LIYDUP
oh	HMY<D8b
oh ⏎	P9SKWLa
ohne	deG86JD
ohne abzug	zFM2/>C
ohne dass	Dl7KFL>
ohne kündigung	HClF:I8
ohne unterschrift	P@YKOMV
ohne weitere	oF@J7LH
oil	>5BPaOQ
ojo	MTIE_L@
ok	S7CaNGH
okafor	BLH*Z7b
okafor ⏎	@NF4a=T
okonjo	9aAK]C;
okonjo ⏎	>dGNLE=
okoro	J]FD=@P
oktober	LM;aTII
oktober .	N_ADUI;
oktober ¤	SDG@aLC
oktober ⏎	MYCBaC@
ola	QIIB=Gd
olave's	J<J=YD[
old	9U:WGH]
old .	IQ]LJU9
old card	M.HG@Gp
old one	7>IaQ:a
older	;_MFE:R
oldershaw	aKNLJOG
oldershaw ⏎	aKNLJOG
olive	R@?aW=F
oliver	8@JY8Gh
olmedo	_@HN@GQ
olmo	GO8VD=c
olmo ⏎	S<CZ>@W
oltmann	BaYCTJ8
oltre	q8TGAC-
oltre il	aA[NGF;
oluwaseun	Q4><YLa
om	C4e5<?i
om de	V8P@aI4
om op	5>h?PF6
om u	V9ZQ4AN
om uur	QSBH*8a
oma	G-5W3:k
omaggio	JDPWUH@
omar	ZZ:WFGF
ombudsman	X7R_PH5
omdat	F]C<LWT
omschrijv	6RUPdME
on	JU@SULS
on .	FOHKgAC
on :	3JJR^KX
on a	J[TBQ?N
on account	f?EC@>X
on after	S[QBQ?6
on all	:;LNBh?
on an	P^WLJM=
on and	O?OR=5d
on any	EYJCCa@
on anyth	Q5CW;XU
on apr	8TL^PKJ
on april	-]IcEIL
on as	]63UaFJ
on at	G@OHVQ_
on august	-]9VTDV
on by	F5SJUA_
on continue	Q@aJFEC
on dec	II7Na%S
on december	M/Fa])U
on est	V>HV@HQ
on feb	HXD6MPT
on february	LeGBM6Q
on file	@Y_D-CV
on for	B8y@U6"
on friday	@TaaV>.
on from	K3WFGYa
on hold	56D95df
on it	A_60aMH
on its	&K^lY/"
on jan	RTR[OJ.
on january	;R1SiER
on july	M6MaI<Z
on june	Q_W?/PF
on last	bEXGDNF
on late	VJLO:JW
on loan	4UO97Ff
on mar	ZHS8U<O
on may	"U[H^BT
on me	[<JGNBO
on monday	U8VBX<T
on my	eZDH2CD
on n'a	cZI?8C?
on nd	EbQKML?
on ne	GaFD=F[
on new	Ya@IJT9
on nov	MJ9ZLFS
on november	VK>bBDA
on october	URIO<8Y
on or	U=Vj9>J
on our	UPC,ZRJ
on repart	H3oNJMB
on sale	ZXD43c8
on sat	H1Td63T
on saturday	9;fd)OJ
on sept	PM8DZFX
on september	RRa=3=S
on st	OM]XX;(
on sunday	d8O;2K]
on th	7[^^WE>
on that	M[XX@B7
on the	bNBCQ8T
on this	8i46V:7
on thur	MAL9LGc
on thursday	Q9XUO1X
on time	eCJG6EZ
on to	D_HR_;.
on top	a?Ra8M;
on tuesday	RAOa=7X
on until	GJVDdI6
on us	',DGTz0
on vous	TRQY=QB
on with	a8;D7Ef
on work	LRC@ZBQ
on you	gEFE<EO
on your	Vh1ZJA)
on ¤	R5gFUE>
on ⏎	W*PW95e
onbeperkt	?TIM]KE
once	[ZhIJ<,
once .	5POgLE:
once ?	gFIIHOC
once a	NS>=YDQ
once it	hXF:>C9
once the	PY]E*ZA
onder	d:[?JF6
onder vermeld	fIJB?ID
onderhoud	ORUA6BY
onderlinge	Z_O95?R
one	^UQ.@b9
one .	CFXJa>S
one :	HX?DBC^
one ?	DB3@9Df
one and	IcF=C^5
one by	^>JW;@R
one come	JWQB:BY
one day	VNQI?[@
one free	JOII]O;
one from	=aTDRDC
one go	cFLBPH>
one half	UUSKJR=
one in	fdQB4D-
one is	LVA];>E
one month	a6MFBJZ
one month's	MJcIUH;
one more	IaaKB;>
one of	XaDX7a2
one on	L4Z;a9S
one per	B:FD@g@
one year	=OeNQV%
one ⏎	W6D:QbI
one's	^:Z5M:U
oneri	JHELaKL
ones	?k6,YMB
online	PR@I:RZ
online .	ZZ7Q(XQ
online at	OeJJGL?
online by	a2S:;YR
online from	MBK_HV:
online or	Uj@<1@L
online ⏎	KHKdAFA
onlinebank	=DNB?Gf
only	:S@.9zO
only .	R8T):hY
only if	XJH@W<R
only need	3FH<>h[
only the	N9HC[Ha
only until	=aDHFUG
only ¤	;DI8Dp2
only ⏎	@Q;7RPY
ons	HPSIN:X
ons .	XMV@8F[
ons binnen	^=SS3Z?
ons dan	NaMUDJ=
ons een	A8VHbK@
ons genoegen	aFZI@JC
ons kantoor	aEKL=MU
ons weten	@;aHHKO
ons ¤	YFJa:I@
ont	JLWV,Qa
ont été	RAQT3H]
ontario	TaJT@E9
ontvangen	;N4Sj@J
ontvangen .	NY5<aFB
ontvangen dit	nHK84LD
ontvangen op	B:N1hEP
ontvangen wij	ASYB@IS
ontvangen ¤	:IHlGEI
ontvangen ⏎	RK=Y77V
ontvangt	A4QrAC7
ontvangt dit	7JKgGLH
ontvangt ¤	;IEg@IF
ontvingen	S7F?ZB8
onze	]HQ/<YW
onze monteur	D?WLCJ[
onze reken	vCB.=F;
ook	_XRNCJ.
ook .	QaBH7DQ
ook als	7Ye]:E6
ook niet	R^4I^K?
oost	TYLU)PJ
oost ⏎	ZW?W-S0
op	7HCUX7i
op .	?HL;hIE
op :	C>TTOYM
op ?	E^EZHL;
op april	GCaX>BT
op de	DRT2c3J
op december	<S19_7e
op dinsdag	@VOJRCZ
op donderdag	N:LD<Hc
op een	7<MaSYP
op en	XaAE=HK
op februari	LbNIN@B
op januari	EJ>S[9[
op je	B8TRaE:
op juli	:Ja^=IO
op juni	CLRI?HY
op maandag	U?RHAYH
op maart	@]OT;NO
op met	O[=GTKU
op oktober	M<I@WHa
op ons	APSC;G]
op onze	kG='>SV
op proef	E]NKII?
op reken	TCI^A?B
op te	KCfA6E6
op tijd	Vf4?[D=
op uw	#VRuN7"
op voorhand	?ObKFL>
op vrijdag	[YOS8E>
op vóór	>LYA=D^
op woensdag	HNL>>Ea
op zaterdag	7?MTBW_
op zondag	;EXNWOU
op ⏎	UEPJP2I
opa	8^<AB>Z
opdracht	U6R@Z?=
open	^DR75ZR
open .	nLV?<>0
open :	Q?7LVF_
open again	QQSA6=]
open balance	AQE;>=j
open day	TVa@D:E
open for	cU>H;EK
open on	KBV<NTQ
open the	Tf:D:W.
open to	[LILGY=
open ¤	kDJ?=DA
open ⏎	lLZ?2JF
openstaand	&GI?rHa
openstaand ¤	6MNGjMM
operation	VWOA<BT
operative	ILBU[@I
opgehaald	[7F73<b
opgemaakt	?PFHUSV
opgemaakt op	N@BPCA[
opgezegd	S,SGbC3
ophalen	>VGVL?R
ophalen .	?bGNJOD
ophalen kan	9HNZ<DS
opnieuw	RSe3'=J
oponerse a	BCdOMOL
opposer	R6nNDM;
oppure	nW7J<KF
opt	E3XK-_T
opt out	F4X8/_V
optical	BLDa<G^
optician	8RN7bMN
optik	88OG_ZF
option	XEMWMW>
optional	@BIBXaM
optique	PMATSI:
opvang	XAA@VEC
opzeg	7LbJTM@
opzegg	<D[;cE=
opzeggen	VKa?@B%
opzeggen :	?YOLCLF
opzeggen doet	P@_OHOJ
opzeggen kan	Z"dD=G7
opzegt	G2QELE_
opzegt .	E:FFQFe
opzegtermijn	PU[JB@0
opzegtermijn .	YXJJKJ9
opzegtermijn :	CF^H>HQ
opzegtermijn van	X>aLGL@
opération	THMN9Ma
or	uXJ<"SN
or a	OUMSZ9F
or about	7:DaMBa
or after	.ATQ9Yh
or ask	dHGEELB
or at	UaE:NT0
or bank	^KNW?MD
or before	kFUi"/'
or by	Q2T_4;X
or call	OaXF=@A
or cancel	TaUDND7
or card	b3>@3UW
or cash	fDIJ?BG
or cheque	tCKD4E@
or in	W^SG;F?
or it	Q-VB1]Z
or january	<>FBCQf
or just	H:P7e:I
or km	6A@DT@f
or leave	@<VF:Ma
or more	:FaIEaB
or no	cGR@AAM
or not	HTF>DCa
or on	WWJH>?Q
or online	ac?G9M9
or pay	lKIJ;J?
or quit	PU6LGKa
or ring	VFV;@YK
or send	_:FCBKa
or the	[J>G=[K
or through	dHSF>IE
or to	B]J>FD[
or transfer	sEF:7<=
or we	aTF@;<T
or write	JAcLJMG
or you	JXJLZL3
or you'll	<gUD<?5
or your	fYV3&]'
or ¤	V9@WE_4
or ⏎	aAIKCJH
ora	L@NHH]W
orario	@AY;1>f
orchard	N==,SYV
orde	WY>?;4R
orden	PY@JKFP
order	=.:d[j9
order .	;=I<YaY
order :	HWZ_I3A
order a	OhC;9T5
order by	2X=4?m?
order date	W=F4]9N
order for	FIK>c>?
order from	==KaDYA
order of	8EJaWEJ
order on	Q=I4Z>^
order or	eINM?LG
order plac	:CAf2^5
order that	a?G87C]
order to	<CIZb>H
order total	UCM8Q;Y
order ¤	VJN;MTE
order ⏎	Y1AbU37
ordinaria	P9II_CK
ordinary	O/Gj0US
ordine	>0QgM=F
ordnungsamt	JPC9a=P
ordnungsamt ⏎	aGHDOE8
ordre	T:G6c?.
ore	HU3K:)o
ore .	?XQCSGP
ore :	FQGL2Ab
ore del	@eBF<KW
ore ⏎	IR+A+.i
oreste	J@K8ZaC
original	GLB6f5O
original ⏎	ILRJ_L:
orla	JMUa5LT
orme	F=TU[GV
oro	GWOB[C>
oro ⏎	MWPDTD?
ort	<@JXCDa
ortega	6PAZTHW
orthodontic	^=J=UG:
orthodontic ⏎	c=J>OG;
orthopedic	[EPZ;M=
orto	?MLDaE8
os	9Bab;J>
osei	BMCYH=[
osei ⏎	FO9ZLDS
ostheim	S:D[?=9
ostheim ⏎	S:D[?=9
otal	YaAO:H=
other	nNO@4GA
other .	aPUFAG@
other half	g@HN@D>
other ¤	l4EJG4L
otherwise	o=v'"66
otherwise .	a7hA8D5
otherwise the	a@R=9UO
otherwise we	?PZIKHX
otherwise we'll	V]XB;<7
otra	CFSKU=X
otro	7;}=<IH
otro año	?/wE;H4
otro seis	ALcMIG@
otter	[>FYO@Q
ottilie	O?I]CFR
ottobre	P=HBT@a
ou	~O[+"CM
ou en	k=B?7EU
ou par	eSM92GP
ou virement	xFA92IG
oud	8K=@ETf
oud papier	9?BEVY^
oude	VHB8LaS
ouder	[@J8N:T
ouder van	_9NELEK
ouder ⏎	_;XC:CK
oui	?VHYaU5
our	HL:M@zD
our account	u;B(O@/
our agent	=LF;Cg@
our bank	kCF5:X9
our best	FMO_NG?
our book	XSI>]9;
our client	qI=1LC>
our fees	9BCYLId
our first	?P]NG[<
our invoice	UEI@[G8
our last	8QDGcJN
our office	I[RYQH9
our ref	YPK>ZIL
our standard	FkDED==
our team	W6Ea7BX
our term	d5_</:]
our van	BAHZEa<
our warehouse	<CJl4>@
our website	W;DHTHY
our year	IDWO]H7
our ¤	V9ID;cA
ours	VUMDJY6
out	=ELPaIU
out .	@KOFVC^
out :	L7@U7Mf
out ?	Z;cK=@O
out and	[QAFK[/
out at	G3M]S8Q
out by	:aDVO2Q
out for	^H?]O@.
out in	7BL?WVj
out of	2K?>v5Z
out on	SOGNTH@
out or	>U[MFW?
out the	?2V9]Gf
out your	O<LVDDX
out ¤	OAMD8]U
out ⏎	V8>;Q?^
outback	LXTF=JW
outdoor	JFJX<^@
outpatient	<<FJVKe
outside	b*;0@]U
outside the	V@FHIWW
outstand	R%AbZS"
outstand .	ZEIDaL<
outstand :	9GN^TKG
outstand ¤	SHM>WDB
ouvert	YEOK3d,
ouvert le	<BEACk8
ouverte	ZTA@9BW
ouverture	OQ@FQH]
ouverture de	R@CGRJ[
ouvrabl	P;ZKVLG
oven	?a[V=NB
over .	?o>X@G7
over :	6NQg?I?
over and	I9BHGVc
over christma	aAU?:EW
over de	>8U_ZCF
over for	36a^a@0
over on	EgI5R?=
over s	>>KPB_P
over so	>]CHEJV
over te	e=C3PAI
over the	X>a>F<T
over to	^FY@K@L
over vóór	ZBB^;EC
over ¤	L3D3^e4
over ⏎	;QJDDUX
overdraft	ZMWQ3CL
overdue	aHT5R<H
overeenkomst	C]aLHM;
overleaf	eNVF6CJ
overleaf .	aBLQBKX
overmaken	~86*:80
overmaken ?	sDA::DB
overmaken uiterlijk	cLMICMJ
overmaken voor	fJFJAJJ
overnight	QAX@?A^
overpaid	5;CjY<<
overpayment	aDM7aI5
oversea	]FJO?HP
overtime	P@FZ7EQ
overzicht	G>L2N6a
owe	a9@UNEG
owe by	bNNFCMH
owe noth	A?IBaKS
owe you	%CJ{-BK
owe ¤	yAE&LA,
owe ⏎	PFJ;PLZ
owed	N.NTWBS
owed .	8JMCkI?
owed ¤	aKLF5JW
owen	IAF@5Hm
owing	R;C6j9<
owing .	<RL>kH9
owing ¤	ZEH;XE6
own	DdM;<WO
owner	WTA@b9?
owner :	9dMUCCQ
owner name	EaLFVN=
owner of	IIL=aEP
owner ⏎	_8O9VEV
oyelaran	RX>SRCB
oyelaran ⏎	NY?RUFB
où	SFXIFY@
p	IaKC>Cd
p .	FW@CM@a
p a	PaO?KFB
p m	PAa<A8^
p o	_.<W3E[
p s	VHaO;F8
p ⏎	@NMIAKe
pa	F<>7dB[
pa ⏎	6MLDaE[
paar	<>>hBZ;
pacht	f5<6U:2
paciente	]6@4RDO
paciente :	a<C9MES
pack	SQH<INR
package	<aQ3_a.
paco	Y5P[2@O
padr	eADAEFX
pads	A>F>c@T
pads ¤	ADN>ZHZ
paga	L=-R]OW
paga a	a=IF<La
paga la	>AU@XL]
paga ⏎	BCETaH;
pagabile	g5G;M@7
pagabile fino	n:?>6C:
pagada	/^MT_?G
pagado	ED4Xa:E
pagado con	AAH^XI<
pagado en	5WKKeD;
pagamenti	WbJ@>G@
pagamento	TI<ST9G
pagamento :	]L=OKF<
pagamento a	hGFH<FD
pagamento entro	h@LB:JF
pagamento ⏎	F8>4fE[
pagan	aNMKDN?
pagando	dBADBU@
pagano	N8aESHD
pagar	{:-,O<9
pagar .	cGKKDIG
pagar ante	aJKDQH;
pagar en	mD;=HGB
pagar ¤	[?O8VB:
pagare	h*R@G8H
pagare .	VBJ[BH8
pagare entro	oAU9<E6
pagare in	lJLL7LL
pagare ¤	WKK>PJH
pagare ⏎	U<E6UGC
pagarlo	mN:G:J@
pagará	8aU]8<6
pagata	Y)1-X@Z
pagata .	QCC?[LC
pagata ⏎	Y;DCJEZ
pagate	ZEJ]2K@
pagati	NJJb@B?
pagato	>OEOaHJ
pagato il	8MTCdKB
pagato in	2USScA7
page	JHB,@<q
page .	aPJ@MIK
page of	PVGC?L[
page ⏎	UNIE=KY
paghi	sS;;)R8
pago	]2DUa>/
pago .	VQSCRF>
pago automático	5JWIhND
pago con	a@OGPF=
pago de	WB=;aF9
pago domiciliación	;B^KaKI
pago ⏎	JV@9_H@
pagopa	aL;8OE6
pague	h50/ZG'
pague en	WGHGUT?
pagó	SGKG[K<
paid	N<AYq0E
paid .	R:NIK?[
paid :	aQKFOJ:
paid at	]7H6Z@6
paid by	T97FjE9
paid cash	<HOCiNH
paid december	jGJM<H6
paid for	TKHCV2U
paid in	KD9RPGV
paid into	ABJj<L?
paid it	WXKONK;
paid january	/dHZaE1
paid no	hIJGCME
paid on	I%IgY9H
paid online	^GK[DJ8
paid out	J?Yd8H@
paid plan	aBdD5IH
paid r	e;I8OF5
paid thank	eNOD:OR
paid the	X8HAaG8
paid to	ICKYZA7
paid too	;LOb7MW
paid up	2bOEY0E
paid with	%5V]r@3
paid within	ODVN8D]
paid you	Q;BYD>Q
paid ¤	T9GKD1f
paid ⏎	IO?SQ-X
paie	=>EjO=3
paie ⏎	CILaEMI
paiement	f4CY@V#
paiement :	d8DKHA8
paiement par	aF[H8MI
paiement ⏎	G;Ue?@:
pain	>HQCBHe
paint	23IOFf[
pair	2U@UKYM
pair of	BaKBQZ<
pakbon	>:Em2A6
paket	<0Ya4e/
pakket	O?P?6Wa
palermo	K>]JAKW
palermo ⏎	N@YKCLX
palestra	Y2K<R?^
palm	Z=I]?B=
pan	MKXDA@Z
pancak	9EJHGBj
panda	KQ9<eB<
pane	ZBTCSD;
panel	LiWS9Q,
panier	?Jb@@PL
panier de	9NcCER:
panne	IGYb5FR
paolo	RICZ6EC
papadaki	?WH<_BL
papel	a>T;39[
paper	KDT"VEa
paper .	LR[J:DQ
paperwork	@GcKLMT
papier	)-NRZVb
papier .	<9JXXXI
par .	;O=a]H<
par carte	eFJQFC:
par chèque	^V92TEA
par courrier	9KLUaDS
par la	CLTB_4T
par le	U[I25=X
par lettre	L5lNOM=
par mois	@SYUFS6
par périod	S<aNHNJ
par recommandé	IHcNFMF
par téléphone	W7bIA<V
par virement	R7;o;A7
par votre	bRF;FGA
par écrit	I7bESJI
para	LQ].DYP
para el	aSDFFLB
para evitar	]8aA>B8
para la	5RV=YWM
para no	e;JC;GW
para pagar	iKLH>HF
para que	H>c>+C_
para su	6LF9^Ga
para ti	BdDNGLB
parade	N?EB>Qa
parado	W?FC>I^
paragraph	GCW_FI:
paramaribo	l8;>>EN
parc	H3Q7aOS
parce	N;YCTU=
parcel	B&MPTPb
parcel ⏎	UKIUSF4
parcela	fQX>3BC
parcela :	fINB8EM
parcella	m4F@AA@
parcella n	e6HFJHF
parcheggio	aDAIMH?
parent	b7CBW,X
parent :	];BFYHI
parent and	aJNMKN?
parent de	B@SDeF>
parent even	P;IEFA_
parent of	X7X>VFN
parent ⏎	X8Q=[:O
pargeter	O]UODG;
pari	2ELR_9Q
pari a	5LF^[D8
parish council	>SSJJMY
parish hall	EQPA^Y;
parish of	SVDHW<3
park	<]H2hO@
park appeal	CMOKaNG
park charge	^=E8Z<2
park in	]DLKI[>
park office	SEUBYK;
park on	[9BE=9j
park permit	Ad=FUDJ
park servic	<HHOXKZ
park ⏎	P^M:]:3
parkeervergunn	CaZG:H6
parken	J@I>_B9
parkeren	4fJ8X?>
parkkarte	ESmMHM/
parkschein	UBIDWD;
parle	OBIYXK>
parochie	UT>:C@X
parque	?:TA@bR
parrocchia	U5F@XDT
parroquia	@UL@;A_
part	SBVSE<X
part .	=[QFa=>
part and	][BF??L
part nous	FaLIKME
part of	V6Q[;<V
part time	=SJf@G8
part until	PaKL@G:
part ¤	aCJ5QHA
part ⏎	JLMHG?c
parte	9RYQ[:=
partenza	;NUVE<Y
parti	GHYPR;R
participation	pAF9:B/
particulier	J@QHTJY
partie	aEXZD@6
partir du	DNHS3Sa
partire	@aQKEMA
partire dal	@aQKEMA
partner	HFRVG?Y
partner ⏎	QNM9P?U
party	^O_+R4;
party give	HAdOMM:
parvenir	e1^3(LR
parvenu	>DEDhMB
parviendra	P>BTSLY
parzelle	Wb;0>8B
parzelle ⏎	W@?C=F[
pas	aQAH??a
pas .	KSBH(Aj
pas avant	@9eGADZ
pas besoin	YOVWBK<
pas de	_gE3@MA
pas encore	mBOB5JC
pas le	^=QEIKC
pas les	dZ>EBE>
pas op	=;aKZMK
pas payer	"BHanKV
pas reconduit	Fn5MFM=
pas tout	Cf=NHLI
pas une	MHSa=WB
pas votre	3ZYZPK>
pas à	?:OB[Ia
pas ⏎	PhH@;B4
pasa	T8cMMDE
pasa a	C8hY?H;
pasada	_Q[B9H?
pasada esa	WR]C>IA
pasamo	dSCJBNJ
pasar	qL@B3I;
pasaremo	&fL8^F0
pasará	LEBJ=Mb
pascal	Y>UI^K?
pase	Xh;>8D8
pasfoto	GcHMJK@
pasje	C_8=WGH
paso	Z-PX;@Z
pass	6oMFRM3
pass .	WA_[5E8
pass is	6RY@0WU
pass on	JbHW@A9
pass to	[]A9OV1
pass ⏎	;r=@77B
passa	gQLX'H2
passage	N>CMGNa
passano	C@[JDWO
passe	JbGMI5M
passe à	?O[];J@
passen	LCR]:GI
passenger	>>8Z4.o
passenger :	X6ICG>^
passeport	@cCHEFH
passer	m;J7BI/
passera	=8WGCF_
passerà	EWEBC;_
passez	d_FC3?5
passi	YNO?GT9
passo	W;GC[HF
passport	Oa=I>2R
passport office	B>LE>Kj
passport ⏎	>gKJVK3
passt	MA^R;;S
passé ce	ILV<BWZ
passé cette	WZV@2EG
past	NqCQ":G
past due	tPB:-DH
pasti	j:ECNE7
pat	@.a7QPd
patente	Xj5:-CA
path	OAS>5>e
patience	:PUC>bX
patient	V@:<]<V
patient :	KY?2N;a
patient balance	nING9O7
patient name	>EOL;Og
patient ⏎	KDIVP@Y
patientin	KKLD]M?
patio	O7TA;Za
patiënt	P6;D_@O
patiënt :	T<>IZDL
patiëntenfactuur	eGKG=KI
patrol	<[HDD;a
patron	YHU@a@/
patron :	YSHGPF>
patronato	DZ3>OD]
paul	<9D>H>j
pauline	Q[PPED:
pause	U2l<7<I
pavilion	HDKNFMc
paw	?aWHDG@
paws	WSJ3b<8
pay	b<=[MY5
pay .	/]9WU3Z
pay :	h@J=HBJ
pay a	?Y[KUK>
pay as	UOO@AJa
pay at	y:F6IR&
pay before	LN<2Lf/
pay by	~7A(P="
pay date	5BIi8FN
pay for	4[G=+bU
pay in	[@DN5YT
pay it	a;CRK@J
pay monthly	aMKBARK
pay no	]IME@XA
pay noth	LDLD;d8
pay on	_-PJY<>
pay online	~8H7,@7
pay or	bLMIELF
pay period	?GLgFL;
pay r	@ALaZE>
pay slip	@MOd?LJ
pay the	IT;OaX8
pay this	bFJ=IEC
pay to	C@Kd2?Z
pay until	5>HVWbI
pay us	]DKQ<MX
pay within	X1FRJ>W
pay you	"MEq^]K
pay your	;mA9=>9
pay ¤	a4LLMHJ
pay ⏎	4.Na^VK
payable	KEBsJ0A
payable .	:DOVeBI
payable :	aVMS<NF
payable at	TDKA]F6
payable au	rCE-EJ=
payable by	CQB&k8V
payable en	mIL:>LD
payable in	e[NH'@D
payable jusqu'au	[AF;NE@
payable le	XDF9TD?
payable on	UPBV#;[
payable to	%6G~,=U
payable within	PGaVFL;
payable ¤	XaH7ND0
payable ⏎	YJVE=OY
payant	9EV;g=T
payant ⏎	5TJJgKH
paybill	gHMG<GF
paye	:9Gi:GR
paye ⏎	BAKe@JA
payee	FHIX<HZ
payer	]A;5a2H
payer :	;DJ4ZJc
payer au	^GI3OK=
payer avant	GDB=c:4
payer eur	kCF:CG?
payer le	?KL=gKB
payer pour	pHJ;5JD
payer ¤	[CDAPE?
payer ⏎	P6?PZBM
payez	a;L5Ca7
payg	CJMM:Ia
paying	NV8;YVA
paying the	aRL6IC@
payment	_,7bbH0
payment .	N:<If;O
payment :	P>ERb8(
payment are	SQJX9DW
payment at	QHSa>L>
payment by	K]D4N:U
payment can	bGLa<M>
payment date	6JOo4J>
payment due	u.NV4A"
payment for	qRV09A-
payment in	aJMLFNO
payment is	4GA[YcO
payment january	E?IL]>Z
payment method	RW@CS>@
payment must	pKKG9LB
payment of	Q:1ESU]
payment on	f;FUNF)
payment plan	g==/RF/
payment receiv	P>F<eI2
payment schedule	T9CaICO
payment term	iJNA<II
payment thank	gLI=.MV
payment to	@S@n;=4
payment was	T9?7]Y=
payment will	0OFfXF1
payment would	AfJFE<A
payment ¤	V@<EV7U
payment ⏎	IQEaE5N
paynow	K>K]U:6
payout	.=Ku195
paypal	+RXRn/,
paypal on	5^ITb:?
paypoint	{<E>*D<
payroll	?A:cP=S
pays	-SFabRJ
payslip	)ND|9=%
payslip ⏎	6@Im<H=
payé	ED/iW)L
payé ¤	DXO^;NM
payé ⏎	JCKI]F=
payée	^_R7<I>
paz	NLR9XDP
paziente	AJB:f>T
pc	=b:@UT=
pcc	_XNKKL=
peak	4UcFO<J
pec	BUbGCS3
pec con	Q@_OIOH
pec o	GFaOLNM
pecan	gZGA?9D
pechhulp	?aTJAKD
pedido	:8;l4<V
pedimo	VXKR5HN
pedir	;_MP4FS
pedir la	MJ[G<JS
pediste	7VJIaG@
pedrazzini	a9dH@LB
pedrazzini ⏎	O;fMFNH
peel	;OQ@?^V
peeter	HRJ9M^=
peeter ⏎	Z<YBPBC
pelican	]@H:aG:
pellet	U9Ch2;5
pen	DEIMFbO
pena	b<XJ?L?
penale	bUIE=KH
penalti	X^I@OF5
penalty	fBB,ZFE
penalty .	<TBF@_S
penalty charge	aSFBN@D
penalty of	z6F>9?9
penalty ¤	dAJ=FFM
penalty ⏎	cDKOC?K
pencill	[KM@;;X
pencill in	dQEFEBC
pendant	UH[QJR7
pendient	d@;YDF9
pendiente	W5<-bA*
pendiente ¤	VHH<RJG
penhallow	>ZB_?WR
peninsula	QNUTE>Q
pennine	EQ?=]PQ
penningmeester	d;LDGW8
penny	SbKEC:<
pensez	JcKA<EN
pensez à	Sa=EDHT
pensioen	BFHaCGE
pensioenfond	G:Aa8Ca
pensioenpremie	@CJdCKA
pensioenpremie ⏎	DCKbDLA
pension	'"1|:?h
pension del	?KHc@JE
pension fund	FAFiAD7
pension scheme	CEMaILK
pension ¤	;IHh>D=
pension ⏎	)<Ei>@U
pensione	84;_-9e
pensioner	M:E_QUC
pensionskasse	B7>i4=W
pensión	7/9dC9d
pensión ⏎	:?F_FJZ
people	CRYa3]D
people in	?<F>KdJ
per	H7]MQWP
per .	OQ^GML?
per aangetekende	FBfNJOG
per altri	0VhC8@2
per brief	<7oNEME
per chi	RV;DM_>
per child	[BaBUC;
per day	bRFB:HC
per e	PCbKEOG
per favore	XA^H;@V
per februari	B@TLXNX
per giorni	YTSK@JI
per i	=ZDBKQX
per il	d+LOT.H
per iscritto	TYVIBK6
per jaar	<UNAED[
per januari	ETIL4>a
per kwh	VbGC9X:
per la	J2[/Z<_
per lastschrift	8787t@4
per le	MVNH9SW
per maand	6MPZIJU
per mail	Y?MNYN@
per mesi	R>_KBTH
per month	R@VNBI[
per non	PCfB<A:
per person	A?WIKe6
per post	V@[DAKY
per posta	F@JDcNF
per share	EEHdCG?
per tutti	L@aKFM@
per un	8Zf?CS)
per week	<cE7:GV
per year	WbEBCH?
per ⏎	P:UZECZ
perché	gXI0J33
perché il	a<NESE8
percibir	@DKdCJ@
perde	:jGD5E9
perderá	Zh9E>K1
perdita	bCWG=LF
perdu	SBSHV?O
perdue	9VRc<JD
pereira	M:Db<GI
performance	AGFIEAd
period	7nXN/FW
period .	ATJQ8I[
period december	<VUK9I[
period ending	9UJ^;N]
period from	EeGBFHB
period of	6kaI@X"
period to	L<OR8De
period ⏎	TU@O5?V
periode	MQ[YF<'
periode t	GDQa=HG
periode ⏎	N@USQCB
periodo	W1aIUDD
periodo :	>;P^UKT
periodo de	FDMJbOE
periodo di	WYSICM=
periodo facturado	QLNJ7N]
periodo ¤	GEGGaOF
periodo ⏎	bENTBHF
permanencia	1_SLCWH
permanent	OA:TIWS
permanente	V<[F=N[
permessi	<TCa>HS
permessi ⏎	@WEKBMY
permesso	8s>A=C<
permesso di	DlDGGF4
permi	4nB<8P<
permi de	Dm>@?T2
permiso	TcB?<D:
permiso de	OcDB?E<
permission	VeC@<@C
permit	Pb@6B5S
permit no	@_RKFI6
permit zone	EgKJSF;
permit ⏎	;uCHBE,
permitt	L<W0[6[
permitt .	HSF<dA8
pero	aUDDM@A
perrin	T<IKQCY
pers	OO;X2X5
pers nr	;WD]>C@
person	>YJ:IhH
person .	OUY@FVG
person discount	GALDdG=
person ⏎	DaHFQDB
persona	/XM70Wc
personal	=_3?IWZ
personal loan	GAG6a9a
personal ⏎	Ha6<4C[
personalauswei	Am?KFH4
personale	BT>:T>a
personen	2gM82a1
personn	aRFFAV@
personnel	4UUO^GL
pertanto	aJMOHOI
pervenire	[DbBAME
perçu	IL?j7F9
período	bF=S9EV
período de	QW5LUMa
pesa	Q;Dca;1
peso	GO=SQAV
peso m	aINISN@
pest	BaYKJD;
pet	MN:.cON
pet :	XcDI>L=
pet cover	hE9FNG5
pet insurance	:a:KSMY
pet plan	ONJ<YDS
pete	1DTb<A_
peter	2E@CV?h
petersham	]LA;PDQ
petersham property	aOC>RFD
petición	T;EJWNa
petit	?JaKVEP
petit rappel	aCYGFK@
petite	[NUF?EI
petrol	_KHVAF;
pets	L_??HW>
peut	OZZGEM7
peut vous	AaJLBLG
peut être	XSTI9RA
peux	n@BC=D<
peña	29AYb:^
pf	BSKaAA9
ph	O<KLHMd
pharmacie	W;;KX8E
pharmacie du	Z9A=[>:
pharmacy	H]>NB5V
pharmacy ⏎	>JCSK<]
philippa	C^B?YU9
philippin	LaONMMA
phon	R7I?TDb
phone	VGPU1WQ
phone .	RTOWK9K
phone by	H;ZY@XG
phone call	G5U?aGW
phone on	YJOR<W?
phone or	YBYD>BV
phone us	>=Sc?KS
photo	HV6D8Dh
photo id	UBEQ9<a
photocard	?eFEVA4
photograph	JTD9G?]
physio	JR<a9BY
physiotherapy	a4U1Q<M
physiotherapy ⏎	a5U1R=G
piano	YR89M*X
piano di	[@AB:J_
piano lesson	hBEANE:
piano ⏎	QE:8_BL
piave	O3:^RBF
piazza	=Q<?B;d
pick	8HIiMDO
pick a	9bMCCR:
pick up	B'CkF;^
pickle	IPB<_BS
pickup	8AYHaUJ
picture	R=CaHOO
pida	^_DI=a8
pide	8ULIBaX
pie	>;@V<aU
pied	C>?7e:_
pierde	CUBY[F9
piero	NGaJ>KU
pies	;JU@?R]
pietro	L^ND;S8
pieve	K_SJ<JC
pieza	WMU?IAP
pike	ULH;QEX
pike ⏎	MULJYM@
pilar	J?aHXLM
pillay	USMIUN@
pin	DO;MaX?
pina	dQICG<<
pine	BNCY3WW
pink	]TDMA@J
pintura	L8M7L^N
piotr	EaA?MGW
pipe	L/?OQ4j
pira	@TKCTIW
piscina	5aR>aCB
piscine	8_EARBV
piso	hM?LJA6
piso .	e<LO5H8
pitch	YXYS7C6
pittet	RBWC[L<
pizza	86A;NhV
pièc	KTR<Z@F
pièce	7FIX@SX
pièce d'identité	:H?ZE9]
più	HZEWR=O
più .	@[SCPMP
più tardi	I.Za@CL
pl	ESQF?Ga
pl ⏎	@VSJCN_
plaat van	<YTLGLO
plac	EGSc,h1
placa	W^K;C@G
place	K]H=A?a
place .	B[JSN:R
place :	ZLEJ>LS
place at	QBJAADd
place de	^QPD8HN
place in	Qc=>89K
place of	9RFDTS[
place on	bE;;5XN
place ⏎	@THEDHa
plafond	@YbG>WC
plan	ZFQ:O=Z
plan .	f@;JFE[
plan :	gCH/ZLC
plan and	BLVF?[Q
plan anual	IBaOKNM
plan before	PU;E?H]
plan by	YPZB>@:
plan carri	aSJW9HL
plan de	I7E7aGa
plan for	ONF;ZBT
plan is	SET@]Y2
plan no	E[RL<IQ
plan on	<aSHCAU
plan paid	JBJ7=Ld
plan renew	S3T>LHX
plan runs	KT^MIK?
plan will	[S6E[I9
plan ¤	WTJ2O<M
plann	42C&X=|
plann for	<3V<e6]
plant	PWT@VM<
planta	:[GE?A[
plaque	b[AJ3=3
plas	aU:10a2
plat	aVE?>IU
plate	W]8QH0E
plate :	JbIMBLA
plateau	SW?B:IZ
platz	JS^8D>E
platz ⏎	PSWC:CK
play	ClS6P-;
playhouse	GZJ@S_=
plaza	AKLEBaW
plaza de	;YXFaJ?
plaza mayor	T@SHB]>
plazo	UFQ.RBT
plazo de	eGB:NMG
plazo fijo	6a_JEF9
plazo para	U?aJFNB
plazo se	g@JI:ME
plazo ⏎	C4T9M=e
plaît	Z@LX?DA
plc	9dFYNFN
plc ⏎	:dFSSFM
pleas	ISKYG<P
pleas to	ISKYG<P
please	WQG=L<^
please !	Q8Q8<Cb
please .	iBD+=4Y
please accept	7bBe;D3
please apply	<jGJFG5
please be	<HTHALd
please bring	eAU:A?N
please by	SCaK=HI
please call	DHCIGIb
please check	M;U7VKX
please clear	D[N=>FY
please collect	JAHH?Gc
please disregard	=JMAjL?
please do	98ZH_Ea
please hand	aYICBHB
please ignore	1=HVpL8
please keep	?PPOIF_
please leave	]MFF9JX
please let	^RS-4EQ
please make	TLPKVL@
please pay	kX@/G7+
please put	aBJ:ZK8
please remit	hMNDDJH
please return	Q>Y6=@W
please send	dFFM>TE
please settle	tCAG:G:
please sign	:XH>BE^
please take	=_G^?ED
please tell	9Q]Z@EH
pleasure	4H?=VBi
pleasure to	>QJAAJa
pledg	f7C4]72
pledg ¤	f=G7U:6
plein	PbDDQI;
plein droit	GaKFNJ?
plek	S^UB9?.
plenty	U:FJCR^
plinara	iMOB;OE
plinara ⏎	iMOB;OE
pln	b=CCSL9
pln ⏎	b=CCSL9
plot	YPI<Q+S
plot b	^d48M<6
plot ⏎	J<[FXGH
pls	zC3'40@
plug	;5AAa=h
plumb	SbG>S?5
plumb heat	iSOH:KF
plumber	a5V;=DQ
plus	JQ]X>L@
plus de	SUOHOV6
plus rien	.R/7fS]
plus tard	UIWW0GH
plus tax	aPNCDE>
plus taxe	GAaNJLI
plus vat	cCSDFHJ
plus ¤	VLQT9V;
plus ⏎	=cP>8R=
plusieur	c@V=?ED
plätze	5ga=<;9
pm	E4I/NGv
pm .	S'K/XT]
pm on	PLW@%Ma
pm to	W=ICXAN
pm ⏎	D5<IWDb
pneu	EDH>aa@
po	JQK?HR^
po box	EX>DMUZ
poche	Fa;AUT>
pocket	aTE=?AS
poder	X;Pd7@3
podremo	JLC:9>c
podrá	aOEA_A+
pohl	Q?O?UGU
poi il	;aA;8;_
poi la	]URD<I=
poi si	I*g@SFQ
poi va	QFaKDK?
point .	MaTACA<
point ⏎	YAIG^F=
poli	MSZ2A6U
poli ⏎	McU?5CB
police municipale	GJCA^E>
police ⏎	ORaL@L>
policy	[VXIH99
policy .	K[JV?CM
policy expiry	e;JLDNI
policy hh	DD^KWO<
policy hp	Gq0JDLD
policy laps	]>ILXLI
policy no	SJPOZK9
policy number	Eg17AHW
policy period	NcSB@L4
policy renew	lBO>JI,
policy schedule	<pJ?7K9
policy which	?]<aNMF
policy will	ZIa6GED
policy ⏎	bI7Y@>.
policyholder	G^8KNEK
polisblad	<gDF>FE
polizia	OO=>]AJ
polizia locale	OO=>]AJ
polizza	UXb3==9
polizza casa	Z<b?>G;
polizza infortuni	=TVFVI=
polizza si	O?_KIMH
polizze	P]ADUM;
poll	9FIb<Kb
polo	aFGM1DV
ponant	EZIY7ES
ponant ⏎	N[MG8LT
pons	lEFP/H?
pons ⏎	fCGP8JA
pont	DJABaBW
pontile	<[YDBJB
poot	^SVD<H@
pop	^A^W69M
pop in	T:]ZHIR
pop it	lMD>;=6
popcorn	:[UB;[B
popolare	6X<=YHX
populaire	3]DHMAY
popular	7E??NDi
population	?T@BI?a
por	H=[UJLU
por anualidad	LGaNLOG
por bizum	i5?S5GB
por carta	KUVG?MK
por correo	>RWKIMQ
por el	aGOB[E+
por escrito	WQY@JF@
por este	Q@UL[OC
por favor	m=D6;CE
por la	MLLQ@RZ
por lo	D<HaKLW
por mese	[/gI?I?
por otro	V6gI:K=
por periodo	EBaLFLI
por su	HNC<YYS
por teléfono	@NTSRGT
por transferencia	N45cLDP
por un	AFjBK<P
por ¤	8QfB@a7
porcelain	E>IJXHa
porch	aL]7A<T
porfa	k?A<9G=
porque	U[U;9CH
port	LL@=RNY
port .	@QVKCJ[
port ⏎	GD[:L@a
porta	ZUP6IV6
portail	SULS?FP
portal	ELVS,=]
portal .	a>YB<JU
portal by	<PRKMNa
portare	D5:DPHh
porte	P<MWM@U
porti	FbAC;KW
portion	aDKOPI7
porto	X@:4/6i
portrait	PCF:WQT
portugal	QaKD=F@
porté	I?]DaJ?
pos	SBCEX>Q
pose	P>A9LbI
position	@1UC>Gn
posizione	CBH;PAc
possession	CsDC?C/
possession .	L_LMLN@
possibile	A8UAaa?
possibilité	N@bOKOJ
possono	TBcMBNA
post	9E@VRYY
post .	@"QS^8k
post by	JJXb>I;
post it	5=IBYAg
post office	T]=_-7L
post to	@]FcA?7
post ⏎	IIW<CUY
posta	W3M>WHZ
postage	>ADeA^5
postal	N:NXQHP
postale	:@JML?e
postbu	;NSS]YB
poste	KLPF;@a
posterior	UYaC7MF
postfach	JVG>[HL
postma	QBIJB>a
postma ⏎	TKOL3@[
postmark	p=I=;GB
posto	ESO6eU)
posto barca	N]QD;@3
posto è	EHaFWH@
poststempel	DVaJGO@
posé	a<K>?T=
pot	PFO,TKZ
potato	G;FYMWL
potenza	eKDLDKK
potrà	]_<LCND
pots	TD;@6Lc
pottery	@cIKU(P
pound	a8<?V^<
pound .	bLKMMQ>
pour	S:a??bI
pour accord	?EJJFcC
pour arrêter	R6gDGDA
pour douze	=X^NIL;
pour information	7?JIiJL
pour la	MTNSQL?
pour le	y'EH.FQ
pour les	_=O9ALV
pour mois	7Sf@FJ<
pour ne	RYX>6D7
pour nous	Q9H;PB_
pour régler	hLK>?HI
pour répondre	PROBZM?
pour six	HFdNMND
pour tout	QMQ@:_;
pour toute	6[:@9h4
pour troi	N>MYYF>
pour un	M"eBUET
pour une	?RaA7RP
pour vos	/AB=eBb
pour votre	D4a6cAS
pour vous	gEZ3<S6
pour y	[;fH=H>
pour ¤	:SQMVWA
pour éviter	JBTAC^=
pourra	Yd?D@E7
pourrez	O_9U=a>
pourriez	YAXG=JX
poursuit	P:cJNL@
poursuite	eAEILI=
pouvez	Q;T6?4f
pouvez contester	ZJDRVK<
pouvez vous	aBfGCH:
pouvon	LB>YFJ[
power ⏎	M;@C[ST
pp	K:PCKaN
practical	>OEDGDb
practice	gQJ6F<E
practis	AjJHAF7
prairie	Pa@X@7E
praktijk	F@RFZKY
pranzo	=IGB@Ce
pratica	NV:TXV7
praxi	O?<JP=_
pre	=IG6TdC
preaviso :	@RSG[H<
preaviso de	C7kLFMA
preavviso	QJa=@EN
preavviso .	D[LD4FM
preavviso di	a?dE;L:
precedenti	UH>ITIV
precio	GF^;.aG
precio ¤	UYOIHB;
prefer	d=P;AAZ
preferisce	ILZI;KW
prefiere	FFeVAL;
prega	c=RR;IA
prega di	c=RR;IA
preghiamo	fNM<KI7
preghiamo di	gOF<MI8
pregunta	B8@H[Kb
prei	<SI-4jN
prei .	<Z?DE]S
prei :	?bPFDL?
prei ¤	?PHBA@a
prei ⏎	BHHDAa=
preise	A[UA<a;
preisgarantie	B]V?SD1
preisgarantie bis	O[WHEE6
premie	HbQAE?D
premie van	PYTU8H=
premier	IKUWKU=
premier rappel	fLHJANJ
premio	GaKA;[>
premio di	aQ9D>HD
premio ¤	=k<F8JD
premis	AaT8LCM
premis :	T]FC<HL
premium	UaGBH7B
premium :	VLSNTJ3
premium for	BY<WaH8
premium is	e:P@NJ;
premium notice	eAJLENJ
premium of	l,1IWBN
premium ¤	_ZOR"?8
première	JZ4L_XK
prend	LkG<H==
prend fin	Lo:F3@8
prendra	Vf6>DF-
prendra fin	Yc:@EG.
prendre	;MO^CCM
preneur	QaMEJF@
preneur :	Ya=G;IG
prenez	>ZZHFLK
prenotazione	H2;66Dm
prepaid	%lAJU,E
prepar	^Ka:1LH
prepayment	bBA@Z<L
pres	N<=c<>K
prescrib	=5EB<Di
prescription	Cd33E/S
prescription for	@kDGDA5
presence	:;NDCFl
presence of	??PIEJf
present .	=KFAaIU
present :	>HME@Hi
present cover	PSGJF[<
presenta	PO;Y_M9
presentar	VK9IQMa
presentare	I;Oa@M]
presente	^:IaHOF
presente .	eIGL?NK
presente ⏎	aBNHVJ>
presenza	O<GS<Da
president	FDJ<EaX
president day	FJO>9aT
presidente	YO?=WDP
presso	PNRaFC2
pressure	A9D;UAi
prestation	BQ;dTH3
prestazione	jBEP3G@
prestazioni	NCPN4C^
prestito	:PP62Bg
presto	IZ?E:UY
presto ⏎	6[CGCWZ
presupuesto	2<?7CrS
prevail	?bUFGH:
prevent	^;aGCF:
preventivo	9D0,&y7
previa	M^R><EL
previdenza	C>LN9Bd
previou	k3EJ;Fa
previou balance	bLLCJM8
previou read	lJMH=N<
prevista	<GD]4VQ
prezzo	=VZH=a=
pric	*EP9?hQ
pric .	CV<FJ9d
pric are	R>[NMVA
price	.=HA.~L
price .	:dA@9[,
price :	QBPB@M^
price for	HM4>Qc7
price is	E5AXeUL
price of	B<YJ7k+
price until	A;SMX^C
price ¤	NCcO"Ad
price ⏎	6ES=Y^Q
prij	5QX7=i0
prij .	@V^JEE>
prij blijft	C8ZLFZU
prima	OE_8HJO
prima .	f9>TH<V
prima che	aFQGSE9
prima del	E5U<8aV
prima della	BKeLPLA
prima ¤	<eKF@BF
prima ⏎	O<PJSG[
primaria	D>EIRI_
primary	ZD>.W4]
primary school	MRF7aDK
primary ⏎	S;IETBa
primavera	2OeG<GO
prime annuelle	RHW;LY@
prime de	9VBXQEV
primer	D2_UWHS
primera	T>U75^P
primero	>aR9MLD
primero .	N[GGPF>
primi	<]FJaTG
primo	3^L5+[V
principal	]WU*F;M
principal and	S_R=?D=
principal ¤	PAaF=JX
print	9@ZMOEd
print .	>F^FHXN
print on	SE@;XDP
print ⏎	N;YJNLX
printemp	=Xa<9>O
prion	iDKD5K@
prion de	kEBD5LB
prior	a3aB9AU
prior to	Y7cI?CG
prise	ITO:S;T
prise en	MJ>BTF[
pritchard	:QVLFHa
privileg	d:JDIFA
prix	JWY7L[2
prix de	RAaIBJ?
priya	N[_V5DC
priya ⏎	C9aWQGQ
prize	L(OlFT3
prlv	EEKB:Mc
pro	]L]EGE0
pro ⏎	XUaF;JH
probate	UBP[4?J
probe	OFaMKNF
probeabo	=6_DCVP
proberen	b=OB3H[
problem	::S@ZaR
procedimiento	_FFMTO@
proceeding	ZEGLXM?
proces	cBGT9J;
process	<NFT'Ye
prochain	7TO[N4O
prochain contrôle	CeB<AD:
prochain prélèvement	<EPKXMW
prochain versement	=DI_PLK
prochaine	fJK6J;K
procè	AkL2987
procè verbal	Bl56><:
product	(Q[R^>O
product :	:=dD]V;
proef	8aQAAW4
proefabonnement	CXZGFF;
prof	CQAP7:^
prof .	CRBP8;a
professional	WSG9WBN
professionnel	>FPSUKT
profile	>M9<_a<
profilo	IOf<=@:
profit	9;W[9ZY
program	(]UGdBI
program ⏎	B]BTW@A
programm	<USC;BW
programme	24P>G7k
project	AZH;D]K
prolongée	UXQI8LD
promemoria	VQP>0>[
promi	J@JYA?Z
promis	cZB:I7?
promise	0h@B[UD
promo	>UPIK^<
promoción	:3OCRf<
promotion	?5??Bl:
promptly	>SI]ZJ:
pronta	[9MBYF<
pronto	e(K6ROJ
proof	EV.FL0e
proof .	TAG?MH]
proof of	2S7SRAb
propane	cBO8KS=
propane ⏎	XEK>UTB
property :	KHOU;I[
property id	<DHPfLB
property management	Cf<D<V>
property tax	C>FaZA4
property ¤	DbLJHND
property ⏎	YBL@EMW
propietario	S6N:QB^
propietario c	GCDJaKX
propos	LW>AAC^
proprietor	8iOH?EC
proprio	e;:FQD?
propriétaire	KHF8ZE]
propriété	Ea@TNE@
prorogato	?9qJBM8
prorroga	FTeFGJ:
prorroga por	W=_LRN;
prorrogable	BDeK@KE
prorrogado	M.iINLQ
prorrogado por	I:iLDN@
prosegue	25sFWE6
prospetto	L:FM4V^
prosser	T^?ZJJ7
prossima	TF]MB=J
prossima rata	TBUS@GF
prossimo addebito	?CPM_MG
protea	KH?=TRZ
protect	Gf<2HQE
protect .	]Z2DIA8
protect up	:VWB?E[
protection	-dV>MTB
protection is	@]?B8G^
protection juridique	O?XHYND
protection ⏎	;YBD@@a
protezione	?9JHEFe
protokoll	=A8=3:o
prova	Q[WJ,Q"
provid .	PSXWY<*
provident	?HHZ=ZP
provider	6TBRFCa
provider :	BDNFANd
provision	l-3EK;X
provisional	]CG@DGa
provvedere	lFCH=MH
prueba	=Ha3ESQ
pryce	MLC];BQ
prämie	9gKU+BO
préavi	<Wf=??6
préavi :	DEbLEJB
préavi de	M5mJEL?
précédent	aTHX-LS
préférez	AOiK?D=
prélevé	):N3w>D
prélevé le	3=VDkC;
prélevé sur	?QJ9gL=
prélevée	9QV8fF>
prélevée le	8AR=gHF
prélèvement	L"aDdBJ
prélèvement .	OFRAYF?
prélèvement automatique	JDEDaKJ
prélèvement du	nEJC/LW
prélèvement le	W>dIEKG
prélèvement à	PBBaJD@
prélèvement ⏎	4@RHjMF
prénom	UaRD?S<
prépare	JdDNIM?
présent	>EIA;Hj
présentation	HGG>=dE
présentation de	M<H>?d<
présenter	9bG=9]5
préstamo	?T68A=k
prévenez	8JMDRC_
prévenez nous	?LKE@Ca
prévoyance	SKI];XG
prévu	@3UgKCM
prévu le	OFCd@GF
prêt	HR00RVW
prórroga	RVXFEE5
prórroga automática	F>aMXMJ
próxima	]TTKG>>
próxima anualidad	@V[OIPK
próximo	P9ch+@D
próximo de	eC[B9M?
próximo pago	DIAaOLH
próximo recibo	?AbMTOI
prüfbericht	6a;:@HR
prüfen	9LK:?Eh
prüfer	?h>?RI<
prüfung	>a?a4AG
ps	H<XaMDQ
pt	SAaM=VK
pta	2;@19Yi
pte	TSOUH?J
pte ltd	PQPUM@L
pty	=ITZDWP
pty ltd	=ITZDWP
pu	RUOKMV6
public	^a:JLH=
public .	cVID>C:
public library	GNFUd?8
publiqu	PKJ:KJa
publiqu ⏎	OKJ:MJ]
puebla	@]GDWGH
pued	LUF@KQS
puede	]S8N@@^
puede pagar	lF@I@MH
puerta	YEEDU?R
puerto	]RTQ/:4
puerto ⏎	]>[HA@>
pues	LCHIaNB
puesto	@_BCBVE
pugh	ZSJ@?ZC
puis	a@PQ6UK
pulizia	o:Q=;D;
pull	TS@RQE9
pump	^>R=7I^
pump ⏎	N;AS:_U
pune	FSRTS@P
punti	RR?ZTF8
punto	]GPa<G6
puoi	X+aTP?9
pupil	U5N>8W^
purchas	L_>*R1P
purchas .	ETK:R>Z
purchas ¤	cNNL?ND
purchase	<SBV8[^
purchase of	aaL:@C8
pure	>J[:WSK
purpose	QaG:;DP
purtroppo	NYKE8LW
pusteblume	LWNC;KX
put	YNIR>GN
put back	;XAOHAW
put it	TBFbK6G
put on	c8?Y-<X
put right	GbIEG>H
put the	'ReOGXH
put you	XAW<9<a
put ¤	YaD66>B
può essere	EBPGaZ8
può pagare	eIGLCML
può recedere	Ea[FI<.
pv	bCCB;JT
pvt	Y@MNDN[
px	HXJOa?6
pz	E@JUNWW
páguese	mBIB7E=
pásate	_]:CBG>
på	T]5C]1,
père	TDT?DYP
pénalité	bDDC<LX
pénalité de	bMLH?NI
périod	O;dNFNJ
périod de	N?bNJOK
période	KDbb:E:
période :	@KQYUNK
période du	QC?cDI=
période en	BFcLHM@
pêche	>fDG=CI
póliza	RnN>AC#
póliza .	aMOD:G?
póliza :	Z@YNCOJ
póliza de	HhG;K?7
póliza hogar	cRQ?9LD
póliza se	T;VGQLC
público	DaKa=M5
pünktlich	UCFNX@;
q	0U5U[aB
q ⏎	@XDJIZQ
qf	FLPBX?W
qr	q5@>AEJ
qr code	bKHNGNM
qr einzahlungsschein	dJALIMM
qty	E->M"Dt
qté	TBMWVE;
qu'il	dON</FM
qu'on	P<dJHFB
quadrimestre	ULTCH?U
quai	CEG;gR7
quai des	?BBIdUB
quai ⏎	JEQ>^IB
quail	UJJCaI<
quale	O@WH>N[
qualify	9U?VUSM
qualora	MWXK@NA
quand	a>E7D@e
quando	S>:OBYb
quando vuoi	R=6E7a^
quanto	GFGEeU:
quaranta	I[@AXLM
quartal	VC8QF?Z
quartal ⏎	T@DPHCY
quarter	p"X<MCB
quarter .	U<aa;<5
quarter :	XFI8WH6
quarter ⏎	T9Y7ZBU
quarterly	EbTHLKD
quarterly ⏎	EXYG;W8
quartier	_PDJBR?
quatre	OU[a5S*
quatre ans	JYUKVK?
quatre semain	<@aaGE@
quattro	FaQF<FO
quay	<aMDYAI
quayside	K6IIT>b
que	IWPPZ:G
que a	a=HKOMO
que el	JMa7XF>
que en	LHNY@XF
que figura	]@FGBOa
que hacer	I+[gM=C
que haya	R<TCVKP
que je	a:SEQK<
que la	=QZ5NAa
que le	>5WRTZW
que lo	^7a<1CM
que me	b:ODAEB
que no	QJ]F[I)
que nos	5Sa[U<6
que se	B[@aYBA
que su	D[:QaG>
que te	B^BKaD6
que termina	<ETM^LA
que usted	G=W^?MP
que viene	NDaLENB
que votre	FWN?YHS
que vous	NXS[;NA
que ya	Q<MH_M>
queda	:NY"t4=
queda en	COO9TB]
queda por	EKL?aKH
queda sin	ON8@iK<
quedamo	F7RDPJa
quedan	WPMPRF7
quedará	PUaR3F9
quedará sin	K_?V=J?
quedó	^B[LDM@
queen	?GKG@Y]
quel	MfDN>B5
quel giorno	P]NBHF@
quella	Y[=BKHP
quello	TaMR8BH
quello di	XXYF8K>
queremo	OLTF@GV
queri	]6MBaD/
querida	:7DA<El
querido	9JGFAGf
queré	>ZSKHKD
querétaro	IW[ETJ@
quest'anno	GLaG=K>
questa	aLMQEBJ
questa lettera	HR@WYNJ
question :	ZZO=:HN
question ?	AT;T]KG
questionnaire	11A>E?r
questo	c=[=DCI
queue	[Q?H@VO
qui	IM^JW@C
qui se	JBfOJMA
qui vous	>YB[XME
quick	HaK7EFQ
quien	Z*X=OES
quien no	fDSI9K;
quier	BbDF@aD
quiera	RZ?LBM[
quiere	N_E=8@S
quiet	JNC>TUS
quietanza	G:=TeB7
quill	[N<>aAK
quillfeather	KZTXHK>
quilt	B@CJVEf
quimper	L9JEWE_
quince	V-O<ODa
quince días	a2RFSHD
quindi	GODQf==
quintanilla	cHMH>CI
quinto	NONH_I:
quinze	L=TUZH7
quinze jour	M=SUZH7
quiroga	R]M=OBD
quiroga ⏎	TWH@RE:
quispe	dORN2D>
quispe mamani	YQFV@LA
quit	RC4AYB]
quittance	C?F@eJC
quittance de	8BG@jKE
quitter	I<_LDJQ
quittung	(7C2z@9
quittung nr	8<K>lEC
quittung ⏎	:EIAfIE
quoi	VQY<3?S
quot	R=AO9d<
quota	X?I>Z3Q
quota di	O[:X[I=
quota ¤	]D@HRCC
quotation	"5?3-}T
quotation for	??LGAZW
quote	<83CQtB
quote for	@BI<8i;
québec	KWFVMS6
québec ⏎	PWFWCS7
qx	N3?F'8q
qz	OGF?QHa
r	]CA]VL2
r .	Vb?E80T
r a	X9GGCTT
r for	m2BRC>3
r in	UPJMWU1
r l	2K^aKUJ
r on	a?GEUG7
r r	X8@XE=M
r to	a>a@:HI
r ¤	U;I8EXU
r ⏎	f8>CcR)
ra	FOE:dW@
ra ⏎	OLFIaK8
rabi	=gB@=?K
raccolta	7hHTKA3
raccomandata	R(pC9GQ
raccomandata a	aBYJAMF
raccomandata o	F;gMEME
race	SKB;a=A
rad	CY8YRET
radio	[DTK18Z
radiology	P=MT9La
raffle	@4YO75g
rag	dFI8NCE
rag .	dFI8NCE
rail	4XIGAYa
railcard	;q??86P
rain	=>^T>OV
rais	G8UHF8f
rais ¤	5BFGC<l
raison	?TFHaLR
ramonage	ZAD=VL9
ramonage ⏎	?XLNaFF
rang	a^P<GF:
rappel	hJIRF@:
rappel :	LAMD]H=
rappel de	UEW[:I@
rappel ⏎	hEOEALE
rapporto	KdP>>C:
raquett	ORD@;F]
rata	j.9OPA<
rata :	gEV9<HG
rata di	I=<cG?<
rata entro	gFED8G@
rata ¤	aGBHSKF
rata ⏎	S>@SIFV
rate	XYO]0DG
rate %	K?Y..9j
rate .	]HaA;AQ
rate :	dYC7@@>
rate amount	O=JJ1X^
rate bond	;bTNII:
rate for	_AZSBM;
rate goes	GRXYKN>
rate has	Q]Q@QK7
rate notice	aCIXCH:
rate of	Jd@<<ND
rate on	HaQHFEB
rate p	9dQX;D9
rate von	b>=3:>^
rate ¤	PRPaF;0
rate ⏎	lM?G6AJ
rateale	fAGB;IH
raten	_?D9QS?
raten zu	bGKABUF
ratenplan	cEGHLMK
rather	WBa["EH
rather not	TVPZ>I@
rather than	]OEQ7;M
rating	a?TKFEY
raum	F@HHGU]
raus	AAFg2[2
ravalement	aIJKDMT
ravi	ZJ?FM@Y
rawcliffe	fYOF"IM
rawcliffe ⏎	QbR8%SW
ray	mT?T646
ray ⏎	bRHT8D9
raymond	JaP56;[
rc	QWA>aD3
rd	b;9.=Sb
rd ⏎	U:F;5Rh
re	KF_RaC>
re :	9IeTg6A
re ⏎	SE?@WH@
reach its	Aa;G?KY
reach the	8Ja0X6a
reach us	{(P%J8G
reach you	&N=q@[;
reach your	==Ia[X2
read	VNA?ENa
read by	[9AC<If
read on	Q8ERSCZ
read the	;:VB<Yb
read ⏎	OSCB<Ga
reader	#BSNhd/
reader ⏎	/ON8aVA
ready	U/GBQBa
ready .	QCL1E2g
ready for	MM_[6BJ
ready to	OAE8@[[
real	JR>?J<d
real estate	T^K?TL9
real ⏎	]HJP@HQ
really	TJUM>a3
rear	@]=5]Y;
reason	TC6GAS_
rebaja	C<ECHi8
rebate	11<vSF%
rec'd	EYA5h5)
recall	d,FI+8a
recargo	nPA@?F7
recargo del	fJILCLH
recaudación	kHII<LE
recaudación ⏎	aLMKEMK
recedere	BZaEF;-
receipt	"*8G~CS
receipt .	8K>7Z>]
receipt for	17CDl:U
receipt no	-<KVvB%
receipt of	g6D?GDX
receipt ⏎	"GB#~6S
receiv	W(FIt2C
receiv .	R9H_4ZV
receiv :	P@IBdH@
receiv after	o?JF<L?
receiv by	V-U0b8M
receiv dec	[CL6X=>
receiv from	"2I/p:S
receiv in	C?JSe@;
receiv jan	A>J<iII
receiv january	2VERX<]
receiv november	TZK=;IW
receiv on	H=VMbC8
receiv thank	iHMABM?
receiv the	aDMATFE
receiv this	ZCXG=LW
receiv with	fOE3M:1
receiv your	^7DCLB[
receiv ¤	T?HQCFZ
receiv ⏎	U3B[WDJ
receive	8EWb?[R
receive it	B;aV>Fa
receive the	FT@XCIX
receive your	EMa<LYW
receive ¤	M;8i8MA
reception	aLX47@T
recevez	ANXT?U<
recevoir	8Q6O8eU
recevon	R@aC:LB
recevrez	5<?o7=O
recevrez ¤	=CFhDC8
recharge	Bh;>0XP
rechnung	W0JEg=1
rechnung .	]JY>KG9
rechnung ist	/ABCrK9
rechnung nr	X??;YF>
rechnung vom	Q5KUVBG
rechnung über	TSJC?KZ
rechnung ⏎	R?E6a?@
rechnungsbetrag	^CG;P@?
rechnungsbetrag ¤	oKLC8BK
rechnungsdatum	V:6:]C>
rechnungsdatum .	eOPN=ON
rechnungsdatum :	]H@HTNI
rechnungsdatum ⏎	OH?KZLI
recht	UK;VGIY
recht op	^XIK@LF
rechter	aJIY9L;
rechtsanwältin	XBBXAE:
rechtsschutz	;CdHTM<
rechtzeitig	Zd<:QB=
reciba	FJPT]M=
reciba un	FJPT]M=
recibida	ZN;VLJ<
recibido	VNEL[A(
recibido su	aV?ELOI
recibimo	AEG7ZEa
recibimo su	;LTBbK=
recibir	Y8PL2aU
recibirá	/RId4F[
recibo	GFBJj?I
recibo .	MaHDSJ7
recibo de	DJC[X=O
recibo domiciliado	DUJ@bL@
recibo se	N@KL_MA
recibo ⏎	J=;AfI;
recibí	5MRa[A1
recipient	7aFK<<L
reckon	e<H8RT7
reclamación	OCFb;JA
reclamo	TNQP9JT
recogida	cEAU9E=
recommandé	R:XH[I;
recommandée	U;gHHL;
recommend	1m><W<2
reconduction	1ImFTC(
reconduction .	<]?KaJ8
reconduction :	?WXMFMD
reconduction de	S=aMDKA
reconduction tacite	C?hNIME
reconduire	L>_ONOJ
reconduit	J3h=;BX
reconduit .	W8]C@FQ
reconduit pour	=2rJEK<
reconduit sauf	<<THII[
reconduit tacitement	FCcMVN>
reconduite	EOaNJL@
reconexión	eMLL?NF
reconexión :	aMMMDNJ
reconnection	cFKHBGF
record	-j>MFRQ
record .	2IL[]AP
record date	?INf?KC
record for	AaHR[M=
record of	ADIYHIa
record show	CRM74a^
record ⏎	In96D?7
recordamo	HaW?QI?
recordamo que	A^YEOJ:
recour	[ICY<ME
recouvrement	U@@GYDP
recouvrement ⏎	UJ@NaNJ
recover	>;C]eC5
recoveri	bFLBOD@
recoveri ⏎	aHMBPDA
recovery	]GU]7C7
recuerde	L<VG]J@
recuerdo	VaIISM5
recupero	aCGATH=
recurso	OV;DYFS
recycl	9KbFXYS
red	DX7UaP?
redeem	.d=.Ph2
redevance	dMQ?3I9
reds	8@I@BcV
reduc	^8TGF]B
reducción	kCJE=JB
reducción del	dILGALF
reembolso	RCUa>KH
ref	N9IFW>b
ref .	aVIZ-D?
ref :	FOM>HSa
ref ⏎	L2GUSA[
refer	eCK<QF;
reference	D@:JDLp
reference .	WUB:dA-
reference :	54C=4_p
reference to	]SFA>IS
referencia	IR=S8Ia
referr to	NaGMJN?
refill	7S>8a9]
reflect	Q>F]TE7
reforma	UVF?RKF
refresher	Ua?G=;G
refund	25@}@BK
refund .	=a84_<O
refund for	CHUaGFG
refund of	33EBbbM
refund to	>ELf<FA
refund ¤	?<DjIC?
refund ⏎	<DMdPF@
refundable	P@MNaU4
refundable .	G;L?gD@
refundable deposit	aZJALJA
refus	VaGBJI<
refuse	TZ[<UA+
refuse r	VLNEUM=
refusé	vDI>+JC
refusée	g[9FCG8
reg	UQ=RMKI
reg .	OPD<@RZ
regalo	-y:60D7
regard	RMDKb??
regard ⏎	:THD^OQ
regd	Q_NMOM=
regd .	Q_NMOM=
regel	cSOE6HF
regelen	PW;F]G9
regional medical	gIMT=N:
regionale	aGH;FJ]
regione	JWQZDI<
register	Ca/?J9e
register .	aVGAJF4
register for	]aJGEC@
register in	=HNHKMe
register of	CFOJHKb
register office	>XSIGHY
register to	EeAK?W?
register ⏎	>W>RU=V
registrar	ECODQEb
registration	Um/2HM<
registration :	U:MMHLX
registration renewal	dC;E[E9
registration ⏎	<]IGNFR
registrato	7e@CVJ7
registrato il	:jCE=M?
registry	T3CAa8a
registry ⏎	TNM<ZBI
reglamento	dFLKCND
rego	bN:?X<4
regola	Ab?@WI>
regolamento	K[HL<NT
regolarmente	DJNLaOK
regret	ZG<ZQGA
regular	<WJ^ZJ:
rehearsal	G0<65_h
reichen	77D<CDk
reicht	AGaHGZE
reihe	BT^>QE@
rein	hMJB:JH
rein netto	hMJB:JH
reis	5SN@L_M
reiseversicherung	SZKE>E@
reisverzeker	AW]7@Z5
rejeté	kFDG9MR
reken	V/>mW2"
reken .	2X<lHDI
reken op	UHOa7IB
reken staat	WIH=]NF
reken van	a<b;DH?
reken ⏎	J8E]VA@
rekenen	a6O>@ES
rekenen we	S>UITLQ
rekenen wij	bNKMAON
relai	N7Jg9:B
relance	dFEANJB
relation	S9WNPTH
releas	362[p75
releas .	A@C[fJ4
releas on	@:IZWFO
releas to	MMG^=IA
release	P4FYA_F
relevé	.-?Na1l
relevé de	B79CM>j
relief	0aJdBU=
remain	iVJ#N?=
remain balance	gDLBDF@
remain in	PbEI<HG
remain unpaid	bAJJ?LD
remain ¤	aX?4=<7
remainder	UNKB@^5
remark	FcJKJFB
remboursement	QO6f9S&
remboursé	,SGn9V4
remboursé .	AZIIEZ@
remedio	IaK>CZH
remedio ⏎	[]W<=I?
remember	_VQ<35M
remember the	_aBF??8
remercion	_NJ@RA;
remercion .	=]JKZNE
remercion de	hCMCDBA
remettre	m4;:(6[
remi	<IJ[ZXF
remi en	G?XEQ^I
remind	aRW;=A@
remind you	ZXW>AH8
reminder	[[A7T9C
reminder .	ScPG3FM
reminder :	M@J;UJa
reminder dated	<NOFeMI
reminder notice	dLNN?NI
reminder that	?[ECdG7
reminder ⏎	h^=<3CC
remit	s@L;EDA
remit by	hLOC@MI
remitt	@?Ha_@9
remittance	;;Jl3WH
remittance advice	0JNn6KG
remov	PMHMaD-
removal	]<I?<a:
remove	AiFJDF:
remplacement	EEO>VSY
remplacement de	<GFB_]K
rendez	NUDQ3;X
rendez vous	SVH84?Z
rendre	IB8M@2h
rendre le	PA?=:9f
rendu	H7GZS6X
rendu exécutoire	bHKHDLI
renew	@Ja6O5a
renew .	GBT>_AJ
renew :	EPWN3BP
renew and	YT=JXF0
renew at	=iRLE@8
renew automatically	7DfELDQ
renew before	>_=NDZ=
renew by	dV>@<;J
renew every	VD;CBHg
renew for	*2nFS;U
renew in	OHO@6D]
renew is	Ep=L=D5
renew it	DOi;K?D
renew on	O0^46Qa
renew online	3bBC@JU
renew please	^6aMJGB
renew the	<VaK>II
renew unles	@>aK@IL
renew your	5W;CXCY
renew ⏎	?QGLaF2
renewal	JXh9R16
renewal .	MFlH<G1
renewal :	OlS>AB%
renewal date	+eY@BDP
renewal for	JJ:GbD;
renewal is	WTOK3HV
renewal notice	Zb;FQG,
renewal of	R?cG7BS
renewal on	QVC=aHA
renewal premium	WP=EXH>
renewal ⏎	h?XB7A@
renouveler	@^XFAE1
renouvelle	@EYO<ET
renouvelle le	LKcNNOF
renouvelle pas	DaIKHMB
renouvellement	4Wa?/4D
renouvellement automatique	GHaLFKE
renouvelé	OLWa8?6
renovación	"Pw:1;1
renovación :	.@qD<B8
renovación automática	4AnE<E8
renovación de	>SUGIHM
renovado	a9E87?a
renovado por	;?lIEMB
renovar	RZ7EPEZ
renovarlo	MURB@KP
renovará	=YaJ=K<
rent	r>8DH3T
rent .	AcN3REK
rent :	8^BGUKQ
rent account	T6ATGHS
rent demand	g?KHAKA
rent for	b3C7TAG
rent is	yHH6'CK
rent of	UI?8h<&
rent receipt	?FMAVLU
rent stay	92NC?In
rent ¤	fVH3J;;
rent ⏎	KMPB=H^
renta	2LQ6^B]
renta .	>RN?<Ka
rental	XJUQV99
rental agreement	;JW:UI[
rental of	Q_QFEI>
rental ⏎	i;UB=I>
rente	=Y2_8EX
rentenkasse	S>ER9H^
renter	8dE><YH
renueva	3Fd?H@Q
renueva por	AFfLML;
renueva sola	<OaNJLI
renueva solo	8XdF4H3
renvoyer	R;CN7Wa
renvoyez	>aA]3]3
renvoyez le	FP>X>^:
renvoyez nous	?^GZ<T@
reopen	1OX<OZ^
reopen on	5VZBSVN
rep	hFKL4AP
repa	V@NBVMP
repa x	dJNE;KM
repaid	O;GFVFX
repair	CSJJ3Ne
repair .	<PRDEaN
reparación	FZ9V5AZ
repart	2DjWJA,
repart pour	:'{HRH5
reparti	>;LYTJS
repay	[1EJ_;D
repayment	uA60EE9
repayment of	p?E=6D6
repeat	AVD?6O]
replac	kLM683U
replac the	N>DEYDa
replace	EQX8?[T
replacement	VLIKK,U
reply	>=QKDgW
reply .	RT:T1VY
reply by	1.aCA[[
reply to	LH?H_@V
report	>N46A'v
report to	AFK<GJc
report ⏎	9/GA8Gs
reposición	^<RI;IW
reprend	TWAK3=X
reprend le	USIN:DU
reprendre	_^CD=L9
reprennent	K>Q?RH_
representative	=TPLK_D
repri	JaTHAD:
reprise	N4[TR?R
reprise des	[DSB?HW
republic	IVFG4SV
requerimiento	fJJJBOG
request	="VEt5[
request .	<9DSYD[
request for	7CXJT@c
request to	Y;V4f=C
request ⏎	PONRZM>
requiere	[^>MCNG
requir	GOOZ^U2
requir .	2B=WaaG
requir to	^OJ>WDG
require	QLcGFK9
rescue	WQQ9[<>
rescue ⏎	SSZAZC2
reserv	_0C=7S[
reserva	e=>=IDR
reservation	_5>X3:X
reserve	A9D:If]
reserver	ECC>[CX
residence	=MHD<E_
residencia	QT=CSBQ
resident	=Z@@5:l
resident :	OQ^AYG6
resident of	>6J@CGm
resident park	JcLKDJ>
resident permit	EdKYCK;
resident ⏎	=<CR9Aj
resident's	OTEDYH:
residente	JfC=7ID
residenti	<aSD;GM
residential	CT7EY=_
residential home	F<I<eGK
residential lease	:]=NJL_
residentie	WEEY7I<
residue	IAAaOIH
reso	H<NdY>4
resolución	@NJ[^L;
resourc	@^BI=IX
respect	UQCXSD5
respect of	[YIG@LE
respinto	nDBC2KD
responda	9WUYFI?
respondent	I:K[<=_
responsabile	X@XJBLT
responsabilidad	FaNKKIB
responsabilidad civil	FaNKKIB
responsabilità	CRRI=Ma
responsabilità civile	EGWI@M]
responsabilité	O]<B:X<
responsabilité civile	RYAC<X>
responsable	@aKMVLA
responsibility	RBL<OF]
responsibility .	V8RG@N]
responsible	L7XS[IK
respuesta	R9B<C?e
rest	l+?J3ER
rest by	kGKP1G=
rest ¤	Y?H03;[
resta	],l=ON>
restano	k8R7-@Y
restant	c:H5+?[
restaurant	@?OWMRY
restbetrag	g<<1V4;
reste	MS=5g2B
reste dû	C@I7hG=
reste impayée	aKSMBNL
reste ¤	_V82OG;
reste à	Z%N([>O
restent	lQG787;
rester	T_[B5D6
restera	R]@IWJ?
resterà	@B;DWLe
restez	KgBD7GJ
resti	Pb=LIMH
restituire	9AObGIL
restituito	VT<IFMZ
resto	vT6-'4O
restrict	kFIGBM?
restrict street	bKLLJNE
restzahlung	S;J9UEA
resuelve	=B_M_NC
result	=C7K6=t
result in	aOJGEHL
resultado	JUBT;>Y
resumen	JaF:8Ha
resumen de	LWF98H]
retail	dL>T5JL
retail park	d>CFEQ?
retailer	?5FDA_b
retain	KAEIcKN
retainer	]@^<RF7
retard	eH>QCJB
rete	YFOB>FY
retenu	;;DRWC[
retenue	M<>T]95
retest	RRJDG;T
retir	@IGZRXK
retirement	+K@D0>t
retirer	CAC?DDe
retiro	W@Z[6EM
reto	=B[=a@Z
retour	+?@oAKZ
retrait	S2YHSAX
retraite	B8Bj.BR
retro	YUV<4CU
retta	l7T:H;5
retta gennaio	e=?BMBA
return	FIARN:_
return .	EUAOE1a
return by	[R8JM?P
return for	@FEJ^DS
return has	IFHH@Eb
return it	A8@ZUG^
return of	4ROWBGa
return this	R3_38OV
return to	3X>aV]=
return with	VHIDaK9
return ¤	pIM87C;
return ⏎	BcEF@9J
reunido	=aNKCMA
rev	V?ACZHP
revenu	<@RX<Ce
revenue	R5B[HTQ
revenue custom	RMMC3L_
revenue office	PML]=J@
revenue service	WDKP>MT
revenue ⏎	J]KSZG:
reverse	WZKGCW<
review	CNLPB5g
review .	UZIT?IJ
review your	DJOZXL<
revis	G>JWXHR
revoke	D=DGBJf
revue	FK_GRJ;
reward expir	XDN?PBK
rey	YQ?>O=R
reye	[NP=S<L
rezept	7Q;79@e
reçu	<@MGq4E
reçu de	3@F<nH>
reçu le	]IQ=PC6
reçu par	RZIX9C@
reçu votre	@X;VZK0
reçue	A6QLbDQ
rhône	G0S["fR
rhône énergie	N6HK%h?
rib	AGAaZD=
ribera	@RP8^HV
rice	?EVVA@Z
riceve	MKZAWJ9
ricevere	cYDV3>:
riceverà	<SS_6EP
riceviamo	QCX@XI=
ricevimento della	gIBL@NK
ricevuta	7&BAu9P
ricevuta .	M@K]OLB
ricevuta n	O=JAaID
ricevuta ⏎	CEC7gC;
ricevuto	VE3OX;O
ricevuto il	UUBVII<
richiamo	gIFL;OH
richiesta	UIHi'A=
richiesta .	HAS^<HL
richiesto	CXE?OKX
richten	aBWU?KC
ricordiamo	P]IPEW6
ricordiamo che	NaDFNX9
ricorso	eTIH=H>
ride	:XBW6ZI
ridge	O2D3_SM
ridotta	e>JG>KF
ridotto	K:>@8>e
riego	QK=FFXV
rien	2]BQc>O
rien .	BaD:YQM
rien ne	XW<AXY6
rien à	(MJQn6Q
riepilogo	@>^BaMA
riesgo	XE?FXWB
rifacimento	F>XGXIV
right	aUFT?)N
right .	OBR4X>T
right to	^ZF=;DL
rijden	]a=I=H=
rilasciata	5o?A3FG
rilasciato	5jI=6@H
rilasciato il	<VOE<HY
rilevata	aLHJLLE
rimborsi	8U[b6I=
rimborso	>=Js*E:
rinaldi	LS?T:GY
ring	Ia:<=ZU
ring .	5NGbFHS
ring before	Oc:9@T5
ring the	N[F?<;S
ring to	?B@AWE_
ring us	YWGBK8N
ring you	ZF898Z[
rinnova	4P]DP>O
rinnova .	=?XJaL=
rinnova da	AScHIH3
rinnova per	A6tMGLA
rinnovata	NMU53;[
rinnovato	aH@FSER
rinnovato per	P<dLBND
rinnovi	Ak;KDCC
rinnovo	'Oj93JP
rinnovo automatico	=.jJNG?
rinnovo tacito	BaMLALE
rioolheff	ZEF<SGF
riparte	C3dHTIB
riquelme	W:H]=LX
riscaldamento	dGEK>NC
riscossione	cFL?ANF
rise	WTRMIT9
rise to	aCVFCI?
rise ⏎	6X[M[BA
riservata	VKOGCY@
risposta	:1R7DXc
risposta entro	A9H=I[]
risulta	ZS5SUG-
risultano	bKHKJMF
ritardo	dALa+E:
riva	Ye=;8D9
rive	;CK[YKO
rive ⏎	>CGCeKR
river	CLO4?@f
riverain	@YGIEG[
riverside	XT@;QDP
riviera	X=OZ@CE
rivista	BIZKWK=
rivièr	KBO9KAb
rm	>HT3dEL
rm ⏎	>HT3dEL
rn	Dg>U;@D
rn ⏎	MiAE?D=
road	DX2:MKd
road .	TY>FVEF
road ⏎	IS@QDOV
roadside	<XSWJDG
roadside cover	BGU[>JV
roadside rescue	C]RJOI@
roam	<;ZJjGD
roble	X?J?NFT
roble ⏎	W?J@OFT
robo	E]SI?KK
roca	JXJ>QFS
rochat	NVO;NEO
rocío	X@I[:MY
rodari	G>IBaLJ
rodrigo	WMXK9MP
rogamo	pLN65C8
rogamo que	jIFHCMD
roger	KSBbCC6
rois	EBAA;X^
rol	JDHa=DC
roll	D@rKEGD
roll on	@BeIFHN
roll over	(IiWUO(
roll ⏎	RXKZ?P=
roma	5AFYL<c
roma ⏎	F?B[UFM
roman	<=F<XZT
ron	>9VOWVU
rond	'MMgG8^
rond januari	:]>[KAK
rood	a;B3Z@?
roof	SE?@'ca
roof .	fFT;M9B
roof ¤	}HNH"Z>
roof ⏎	KWGU;^A
room	KX:EDEX
room .	IaVBFCE
room ¤	V<KZ=A@
room ⏎	@E@JdCE
rosalind	5hXUU94
rosalinda	CbGH@@L
rosario ⏎	SPRRNF8
rose	V=Q9QSS
rosenmontag	MQUD;GV
rosenmontag .	PSME=GY
rota	/F9KUKi
rotterdam	>;EEBaU
round	T[LTJR2
roussel	OJBS)b3
roussel ⏎	VUL@=WB
route	B=TD/ab
route .	E<_Z>O<
route ⏎	?I=F@Be
router	<eC;V=A
roux	;WV=TDW
rover	9IF^Z?I
row	LaI@Z2C
row f	_XFCN@9
row k	0]<Ed@G
rowan	Oa>;:8Q
rowe	@aI?JLU
roy	FTWH>LW
royal	NRS;^@E
rozeboom	K]J>K9U
rozeboom ⏎	M_P=S>=
rp	AbA;WCB
rp ⏎	EVH=YGJ
rr	@=Q:B<e
rs	}4=Z?L"
rs .	u;6VCD-
rs ⏎	i>XU>B9
rt	^]8XB<4
rt ⏎	Ya>C:A>
ruben	TcNE:EI
rubén	Sa6<HDY
rue de	NN@aS?G
rue des	:PBHPOe
rue du	XL=OKOQ
rueda	G^SEXG9
rufen	0[PZ4BU
rufen sie	0[PZ4BU
rufnummer	MNJKYK>
rugby	FN=HaT>
rule	eXa/82?
rule .	YUb?LE2
run	L:LXCCa
run for	UBJ3VJH
run out	FKDa-Aa
rund	8_NP?HP
runn	6]<]GIY
runs	GdW6M<C
runs for	NR_JKO:
runs from	]N;<Z5U
runs on	d5d?FLA
runs out	*~A7AG/
runs through	IZFJ[L=
runs to	D=c:UUT
runs until	NGcFM@L
ruolo	gHJJAL>
rupe	6OJO[FT
rupe twenty	DWJMaM@
rural	U6RL:>d
rush	PREB><Z
russo	QZG>.H]
russo vincenzo	QRNG5Ka
rut	g?RBFK;
ruth	;Z@SSMP
rx	@YBECDY
räumen	]ZNCGJ?
règle	Z=D<Q=R
règlement	jDI%V</
règlement :	NFT?ZIB
règlement de	aRN:UF>
réception	PLU>XIF
réception de	DSIAdK:
réduction	6FP>KaY
réel	RUKY5GA
réf	QPJOP@Q
réf .	QPJOP@Q
référence	MDNI=Lb
régie	YISKS?<
régie des	R>MWRE=
régler	y:;*DK7
régler avant	j;I?E>>
régler cette	aLG>>HY
régler par	lHC@<KL
réglez	d>4)/b<
réglé	KT=G[P=
réglé par	2X>SgC=
réglé ¤	aDL>DEK
réglée	:[F;lF9
réparation	gZS:.HA
répondre	HPLYUL<
réponse	P3?8De_
réseau	[LI<KD[
réservation	c@7O3Aa
réservée	KKCC@g:
résidence	LOFHW:S
résidence les	TKJ:Z>A
résident	If>ENHE
résiliation	>0d<K9a
résiliation avant	>BiMILI
résiliation un	K?JNII]
résilier	52ZCOIZ
résiliez	>?lH@@:
résilié	s?&Na=)
résilié .	l@7@E@@
résultat	0]9X7MQ
résultat :	8aBa?><
réunion	6BPGRFd
révision	@7U=R?a
río	;a[>E]B
ríos	=WKa@MR
rôle	aFGCOIA
rückgabe	C/BTJ>b
rückseite	eSDF@J>
rücksendung	BBM]^<6
rückstand	q=6:7GA
rückzahlung	7<Dk=B>
s a	_RK=DIM
s d	aNL?TA/
s l	MMAY?TS
s n	PTGJWI=
s p	S0HAVSR
s r	;RXUFXI
s v	<YBH@K[
s ¤	VNHVX(A
s ⏎	Y1AXVPE
s'achève	CbVF@J9
s'achève le	CbVF@J9
s'applique	A[OLXF@
s'arrête	3mJA5F3
s'arrête le	=[SHCH>
s'il	e>HV;AA
s'il vous	bFTBCII
s'élève	Z=FWVE3
s'élève à	Z=FWVE3
sa	T=X@YBJ
sa ⏎	WRSLWH1
sabato	JE]1JXO
sabato febbraio	BMY>M[H
sabato gennaio	T:<?VRT
sabe	RUUHOM?
sacchi	=<Gf4Y4
sacco	h8GO7<=
sache	dATEDIA
sad	N6Z=ZDL
safe	9SHYg;9
safe .	D2IUgDD
safety	<r<1-HI
safety check	E6J@=Ig
safety record	=wB?@E'
sagen	LEd?=>I
sagen sie	D@cAC>T
sagt	G3e?]C/
sagt uns	MD_NKL>
sahyadri	:UIYOAP
sai	R:RB^J;
said	xL(>L%-
said .	T?HUYD7
said no	ka?F6G=
said you'd	Ma@CO@;
sail	MWR*NZK
sail club	OTX?OIG
saint	NC?5YJ_
saint aubin	bEGFCLR
sainte	ALA5^<^
saisie	U?DGXHI
saison	RX]?88H
saison ⏎	jNE@9I@
sala	IXJ4MQT
sala ⏎	=TKE=GX
salaire	7>EdZG7
salaire brut	@JLe=MG
salari	64<Va?N
salari ⏎	DEKaELB
salario	;AIj;F>
salario base	BEKbFJE
salarisspecificatie	AFKbDLB
salarié	D[JVGH@
salary	::<gH9a
salary on	Q<IcHI5
salary ⏎	;ELXCI]
saldare	qFF9=C?
saldare entro	kJIE8HF
saldata	+YKDrKF
saldato	OAJZPK?
saldi	@>C>:i7
saldo	F/14X*z
saldo .	IbS:HH9
saldo :	KDJ7eJ5
saldo a	RMFT:;V
saldo anterior	JDV?QJX
saldo final	<CFB6Ij
saldo finale	=IHB=Je
saldo iniziale	>JIE@Jc
saldo ¤	X1G/YAK
saldo ⏎	@4=18=s
sale	><HZ:y8
sale .	SHRY??A
sale el	QAX^;D9
sale of	Q?Cb7@O
sale tax	@?JK]<T
sale ⏎	I6C6DbT
salida	X3<YO6M
salina	C]K?7JX
salle	:?YI?]^
salle de	NRVA=^>
salle des	C:_FAEV
salon	SDBQ7WO
salt	0UOJ1Mj
salt path	;DMI@If
salt road	CPK<AUZ
salud	48Q[PAf
salud ⏎	;BSK[LY
saludo	FVQUaD9
saludo .	CNDa]K>
saludo cordial	=BZKSNW
saludo ⏎	XT_BII*
salut	ZDS1^4B
saluti	a>TBZED
saluto	5RWZ9EO
saluto ⏎	?MVIALY
salvatore	EX?YXK?
salvo	8%W@YNb
salvo aviso	D9MNJL_
salvo disdetta	N4JLAJ_
salvo que	J4_AL@O
salón	O=ASEa/
sam	H>FK9?g
same	NGcDJ8S
same .	:LDVIIb
same account	V8Db7JS
same as	CXf=R@+
same day	_aA>QB2
same term	CAVKHMa
samedi	C4M<SSa
samedi janvier	D9HEZWS
samen	k-6IM=N
samen ¤	a;==TB=
samira	O]IJ:FN
samira ⏎	H^RNEJ>
sample	Q=HE@[Q
samstag	Q;?1OYX
samstag .	7AYAXOZ
samt	M9YUBEU
san	[25GIJb
san isidro	=?Ea@FY
sander	M9@SD?d
sandhu	;]]]BI9
sandoval	X>GaRG9
sandra	V3]aI=0
sanitaria	IKAGFCd
sanjay	>JCa?=Y
sankt	YY6T1?O
sanne	EYK;U9S
sanne ⏎	HYKI[G8
sans	[MO-ISJ
sans autre	fCHKCNA
sans engagement	89JNKbS
sans frai	?/U4GWa
sans nouvell	:HjJBF9
sans objet	2BLAnME
sans réponse	b:?<2Ua
santa	PBAO]8L
santé	@RIQTWK
sanz	7P?UWIZ
sanzione	i8GB6HR
saoirse	VG>:VVL
saranno	@H;?XF_
sarà	IS7cF6Z
sarà accreditato	7EEi=K=
sat	O>RACDf
sat feb	M7Pa7:Y
sat jan	N3AV0Lb
sat january	6CTU9V[
sat th	CTcMEF?
satisfi	ONMC^H=
saturday	D0SNRaV
saturday .	K<NG?[V
saturday december	f6CM:9N
saturday february	07Z@@Tg
saturday january	7BLPZSV
saturday march	PE]A@a;
satz	5_2S^<7
satzung	OWTFQJ;
sauer	M=D_G<;
sauer ⏎	M<E[J>=
sauf	O-aL5LP
sauf congé	F<iILK<
sauf erreur	nC>J>KD
sauf résiliation	99DKAEg
sauf si	B>dZFL?
sauna	LZLJW@M
save	6=C.?|5
save %	B:EFBi9
save a	L@HBMd?
save ¤	H=KBJb@
saved	>F;W]QD
saver	#fQM,8a
saver ⏎	>VZVEKJ
saving	<H=P7Zf
saving account	>?MWZLQ
saving bank	VZ;O4BS
saving ⏎	5a:O;OZ
saw	>VWB]JE
say	9RhRDQ?
say no	N2nE>95
say so	:ZUZ9=P
say that	<HBSfBC
say yes	?7?FGm9
says	]:EUE&a
sc	GMJ<B9j
sc ⏎	MVRD7F^
scad	a<R=SC?
scad .	a<R=SC?
scade	aZK4ND,
scade il	QVM9UL<
scadenza	XeT.K6+
scadenza .	LRbASC:
scadenza :	aa883<6
scadenza contratto	JaDOGOL
scadenza del	<>]K^MC
scadenza il	A_XE?J=
scadenza importo	[;FR@XE
scadenza rata	<@TDZL[
scadenza ⏎	XEO2Z>9
scadeva	IFJGaNJ
scaduta	_P9FUKB
scaduta il	[A?HYLE
scaduto	l6FH=JC
scaduto il	e;HKANI
scaffold	-7I=>[k
scala	ARBB6Ef
scala b	Q=@HAKd
scan	HA8Q'Sh
scan is	AJNJBNa
scelto	<[LI_HD
scelto il	V_FL?IH
schade	;WEZX>E
schade dass	KT6Q[F4
schaden	9LCb[DJ
schaden nr	<>Gf<IQ
schalter	VAC;aAP
schedul	84EGp/V
schedul for	G;GPV<[
schedule	PfNT#0E
schedule of	RULWAA9
schedule ⏎	TlEM%B>
schein	ZZ@G;HD
scheme .	DZb@;F8
scheme ⏎	EDQbU8E
schicken	;Jc6DIa
schicken wir	83g:<Jf
schildersbedrijf	jMNH6MI
schließt	D_?G>_;
schlus	3eMA7?W
schlussrechnung	TXCW?E<
schlüssel	)mNSN=.
schnee	AIQHREa
schon	RCWYOL=
school	M;?CHJj
school .	1<@ECGp
school :	8@]FXGU
school fees	bILASG:
school office	f<I6ZAG
school ⏎	X>I:S*_
schoolreken	aJMF@LG
schreiben	]<V5]?C
schreiben vom	O=IJcM<
schreiben wurde	R<ULSMV
schreibt	VQ[IAM=
schreinerei	YBH3UBQ
schriftelijk	I0rVFL4
schriftlich	C&hI5?a
schriftlich bis	SAaXEN7
schrijven	.UR.h>Q
schrijven dit	D_K7RKE
schrijven we	DJSKaE<
schrijven wij	89A8SFd
schuhhau	T=;]<[4
schuld	K<A?8Ha
schuldeiser	JGIF_K=
schulden	sD?,AD@
schuldig	_CQV9H=
schule	PS7=9Hc
schulgeld	jJACAH;
schuljahr	TSVEOF7
schutz	GaMDTE6
schuur	8UKI@K[
schweiz	>SSJ^KB
schäden	L[AX?F?
schätzen	=DCKKKb
schätzen wir	=DCKKKb
schön	OHURV;E
schön dass	X6bBMB:
schüler	gALK?N>
schülerin	bIRJCJC
schülerin :	bIRJCJC
sci	aM?=5>Y
science	Z@F<<=a
scolaire	W[C7V?F
scolaire ⏎	RZF9VCE
scolastica	c;FCME9
scolastico	LZ@IWL?
sconto	WX<7]I>
scor	PaG8BET
scorso	CD]K[L>
scout	eGO>T<>
scout ⏎	eDIHGDC
scratch	UI6V_7/
screen	@Q6SaIS
scritta	aSOL;MB
scritto	J3H8k?4
scrive	EM_CSB9
scuola	QGIAU6T
scuola dell'infanzia	R>=SCEa
scusiamo	:MMWRKY
se abonará	;JGZ9<^
se acaba	Q[OHFF=
se aprobó	XEBJZL8
se carga	>BbI]MA
se cargará	LAV=^F5
se cobra	]?a<?CN
se entenderá	?EjJENA
se entiende	Y=bMDL;
se entrega	RRJ[BH>
se exigirá	aJIJAMJ
se extingue	Wi6IBJ<
se ha	c:0XO@a
se il	aENQKI9
se invece	C5lJEIC
se la	X]5XM=H
se le	_:0CYNK
se lo	)WEcTVQ
se no	[8bK;J>
se non	HIg9"SL
se paga	^9MZP@0
se poursuit	J:dJPMA
se prorroga	FTeFGJ:
se puede	VaBFAK:
se queda	MYU8KDS
se renouvelle	BIUO=FU
se renovará	=YaJ=K<
se renueva	4Ha?H?R
se te	V^?@?D@
se terminant	5SHHfF6
se termine	3[a@PE.
sea	6BU:YZR
sea view	<CDDQLa
seal	=?MGa>b
search	I1B<.]i
season	/Tj%]a:
season .	YIX=YM1
season on	>OKD[=T
season park	?OZGXE=
season ticket	2Yc;e/+
season ⏎	KUGCI9]
seat	TDU7SXI
seat and	ZQYCN?>
seat for	a8[<K>W
seat ⏎	5SQCHVW
sec	RN]FR@D
sech	SZa;2CF
sech monate	NbJJFN:
sech wochen	CUd@:EK
second	p#LU8PH
second half	_<ARYA'
second payment	pKM9<J=
second reminder	WbJMGM:
second year	>M[UHFO
seconda	[,7@TTZ
seconda rata	a98BTGU
secondary	[4E?H;Y
secret	>_>:9bI
secretario	IDKBaI<
secretary	YTM26<Y
secretaría	OKE<YAT
secretaría de	CFCBaHP
secrétariat	a?SO;EO
secteur	8gEA9CO
section	eMB<T2G
section ⏎	dD>@R3L
security	0^OSRTE
security deposit	<ZFRd@.
security ⏎	CLTE<Ac
sede	M4IJNEg
see	IU9McP?
see it	MMDlA<6
see the	PA:PU]K
see us	KUMCX?N
see you	AXFBiM;
see your	RbG<NFM
seed	-E^gAPM
seen	HD=H;Vh
seen :	eBKE=JR
segreteria	[Xa>D?(
segreteria .	fA?KJMG
seguimo	;RbKFLJ
seguir	GbE:b<%
seguito	HDaR>MT
segunda	F_K?AOJ
segundo	e<7KGYG
seguridad	H7A_M[8
seguridad social	CBKd?FC
seguro	UR[DER<
seguro .	CHMKaNH
seguro de	IdUT:</
seguro del	aULM;NE
seguro la	]K;CUJ:
seguro se	^>IFXF=
seguro ⏎	Q]XB9IA
según	UQVVHF/
sehr geehrte	@LKaTMN
sehr geehrter	WRFNG;Q
sei	Q8_TD8V
sei denn	WDaLIM7
sei mesi	a5MZIK>
seid	[@VAMGA
seidel	DO9UaG9
sein	u+S9C8;
sein .	h3_E&<F
seine	EaQKGL=
seine gültigkeit	IaFKGM@
seis	<U^=PN@
seis mese	;S_?PP<
seit	KEHKBBg
seit .	FQBMF8a
seit dem	3BHZWVV
seit ⏎	XUM><FQ
seizoen	aHZHFH?
sekretariat	H:_ZDKG
selbst	_T=6CYT
selbst .	KW>=M]J
selbstbeteiligung	Z>RX6H>
selbstverständlich	<W]HaK7
select	D:?<:p3
select for	ADJAAe?
self	T6Q?NJ_
self assessment	TMMM<KX
self storage	^2U>aCF
sell	4X@A7^T
sell the	:bF=OHR
sell you	:TE[=?T
seller	.UBeE3a
sello	cMAHAH?
selon	@FPYXKB
sem	_>Z?DFJ
semain	BObXIH=
semain .	RD@FOVW
semana	@^b@E5F
semester	aH=E/@Z
semestrale della	U?=GOL[
semestre	R.f9]D'
sempre	PGaHX?.
sempre .	^>LEVH>
send	R>CSNaJ
send a	@bAJOSJ
send an	F>SKZMS
send back	LA>^XHP
send by	JIPN:ZP
send in	<5[>e>R
send it	L>GWDVS
send the	BOUNBb?
send this	YGLN8KV
send us	W)R:L=h
send you	F8O[HSZ
senden	Ma95:AX
sender	KKI07_Y
sender .	Y=K4AVU
sendung	?;AYA^S
senior	Ea5E@RS
sent	[;SFY8Q
sent :	GGbGDHO
sent back	aUNL9E:
sent by	CDLgEK@
sent it	FZJQ[E7
sent to	=6QTR;_
senza	aWK7LBI
senza bisogno	Al5KHM<
senza tacito	Fe=MIMD
sep	MfA8=7O
sep ⏎	KeLLIN=
sepa	G5G4rD0
sepa lastschrift	7IJJjLJ
sepa lastschriftmandat	eONM=NM
sepa mandat	]B?9YH7
sept	?S?LZ=]
september	QKUR.1a
september .	=T^a>5O
september and	R9_@@J[
september to	M=GGWUW
september ¤	Z5D^%=F
september ⏎	A]D%M>]
septembre	SVK;WBI
septiembre	LZT@=GN
septiembre de	LaHCBHJ
ser	8IFbJ@_
sera	C4N]GS^
sera coupée	QEEC?Da
sera fermée	?DLJGAc
sera pas	:J0C]=a
sera prélevé	@OP;eL>
sera reconduit	:%nF=JZ
sera remi	?JRII^Y
sera renouvelé	:;nGDKD
sera résilié	t:2;JB9
serai	MM@EQD]
serena	KYQ?WF>
serial	NiHA23G
serial ⏎	GXKF?>Z
serie	;kRC7B3
seront	L<OZ<VV
seront plus	GbALUL<
seront suspendu	QHBH@]E
serrure	IXGI[K<
serv	:Ma:GF^
serv .	>;G@VCe
serve	A[F[5QQ
serve più	F^SE<I:
server	F<UMXHa
servic	3eLDKC^
servic on	?hFR9KA
servic ⏎	:_;WFRQ
service	CgO>FCV
service .	O7T;E^Y
service :	@PP9UTZ
service abonnement	:ScG<J:
service addres	kOOL9O@
service charg	dLOJBOD
service charge	i5=2DAX
service client	OAXG5Hb
service des	>]L]UE5
service description	aJMVBO=
service due	2o@=8E?
service from	PKL@XKM
service is	BSZMXL<
service on	W@FS6=_
service will	JCGHiJ5
service ⏎	NV@JJDQ
servicekosten	gDEC8JX
servicio	?ZMPR?T
servicio de	@]TLQEN
servicio público	J_Ea?N8
servizi	JZN@]G:
servizio	LVM7X9N
servizio clienti	P?_LRMF
servono	YTLCUG8
será de	?WYLELG
serán	fJDH<NH
ses	OLQ=CT[
session	fZC=F*B
session ¤	[?L<TB@
session ⏎	dBJI=DJ
set	T.D;GXe
set for	W6a?HPO
set up	iA+-OOS
sets	Z3Cd-PD
settembre .	ILaC7I]
settembre e	T>RU8L^
settimana	M.a=J@X
settimane	DLkVE<C
settimane .	4TZa9HQ
setting	Z5[KMF<
settl	J67IyA"
settl .	DEPBfK;
settl by	l:>2OC6
settl on	bKJJEKE
settl the	9GHY_IA
settle	~+78@C:
settle by	dCFCPG:
settle it	o<BL9L>
settle up	o8G?==;
settlement	Z;AcGP/
settlement administrator	SMMZ<H@
settlement date	f>LGJD7
settlement ⏎	9TLaKIL
settore	DdDFQJ8
setzen	x?B19G@
setzen ihnen	gE?IGNJ
setzt	ECgLJN=
setzt sich	ECgLJN=
seul	Tg@?BRB
seul .	Tj5JBKC
seule	PUNH@WN
seven	MNAN;XU
seven year	L_R?=W5
severn	G8D>_Da
sevilla	R>P@YH@
sewer	jIKF?H>
sewerage	bCLCQL:
sex :	EELKGLa
sex sexe	MaONNO@
sexe	MaONNO@
sezione	aHRR:I8
señal	cVJG<LG
señor	QF]6aC>
señor nuestro	WRWJ>OE
señora ⏎	=E[X>LV
sg	AWF;T?W
sgd	a9DKY9@
shall	YaRa356
shall be	FKRj??B
shall not	a^9H>HQ
shall pay	aRP:DHG
shanti	a7@APEW
shar	B>6q"QG
shar held	DMOaCMI
shar ⏎	NGIa=TA
share	^%Ko02+
share is	VDFUNC:
share of	VCI]AD/
share ¤	qEHB4H7
sharp	[=BEA@Y
shaw	JWIX5AX
shaz	YEQX:9O
she	?UNONGW
she is	=eDA:FQ
she'll	KJ?5d:L
she's	aXZ8L?5
shed	/bTQU9H
shed ⏎	KaP:9BO
sheet	O998=(x
sheet ⏎	<?EA7In
sheila	MHFH7Fb
shelf	?SGTb?6
sheriff	NJM^DJ@
shift	Ia<E6UL
ship	CFdHBTQ
shipp	WMGU.TJ
shire	bBDZ>S7
shire of	m<GU9C:
shirt	[=FLZ@.
shoe	G0TaJTS
shop	RiAK5R=
shop .	Og@=5a/
shop by	PbC;@O6
shop ⏎	>a?XU@E
shopp with	3GER_<R
shopper	MRFX:QO
short	J@I[@9b
short .	aJU<ACO
short sleev	:9LHDAm
shortfall	a>I;@HQ
shorthold	?]FIHMM
shorthold tenancy	?]FIHMM
shot	=jL<E<D
should	CD=nB:S
should a	KXI>_EF
should arrive	=HNcBIR
should be	?6FkH*]
should have	cI?I+8P
should the	AQW^HJ=
should we	9X>NB>a
should you	VQZN=X2
shout	<TP=L:a
shout if	<[VKNIS
show	=Q7PBbQ
show it	8cYTPG4
show on	R3Eq,:2
show that	WGMF[>M
show the	ADIGVIc
show this	8;O?Ci<
show up	:KXaTB;
show you	I6E5T[U
show your	?UJ:RPV
show ¤	K?J?IC_
shown	W;D7aLQ
showroom	AaIFJ[?
shri	NH?]RBF
shut	ZEUMG0W
shut at	_<D[6BH
shut for	aMQW@F>
shut on	P>WDFG]
si	SIcECEJ
si conclude	<cOC=FC
si el	_ONU;J9
si fa	T8[FCHP
si intende	?IaHAMX
si la	YRTH<MN
si le	;^WKFW?
si ninguna	G>eMLOF
si no	]6eB8BM
si nous	Q;dC:L@
si paga	[QE:EFX
si prefiere	J9cWBLD
si prega	_?UR>IA
si può	YRYE?L9
si quiere	TdBFFJ9
si rinnova	6GaDQCP
si se	X]DF@M=
si su	K>BF_LY
si te	@LW?XW7
si tiene	;7T:ABf
si votre	I^QX@L:
si vous	@?o>KND
si ya	dNSH8J=
si è	T98RSGa
siamo	<QP<OVR
sich	FDW6DBe
sich der	I8qJFH2
sich die	Z;XICMQ
sich eine	fCFL6H>
sich ihr	BZWGHK?
sich ihre	RCdL?N=
sich jeweil	aAULQM=
sich mit	:HJAhLD
sich nicht	4i6A.Ba
sich um	F(dIALN
sich verlängert	UF=IGLa
sich wenn	@VDKGJZ
sicher	Z3F=;Fa
sichtbar	JbEI@JB
sichtbar hinter	EbEJBJB
sicurezza	;S_LWL?
side	<HBH<Io
side .	=HDDBLg
sido	HL.OP[[
sie am	aE=;Z@M
sie an	S_NS;H9
sie auf	Z=QLTOF
sie bei	T]7IEIQ
sie bis	;8kW"c=
sie bitte	JaICI=V
sie brauchen	/NYJcGC
sie das	DIcFc7;
sie den	fGQ?/AX
sie die	T3_3LaM
sie dies	dZE@:GE
sie ein	ZDH<EAZ
sie erhalten	*6Cq>X1
sie es	]aN;4DM
sie für	QUT@;IV
sie ihn	cVH8;?N
sie ihre	:GI<@_X
sie im	8ZIWCXM
sie in	jCAM:B<
sie ist	YL>FMC]
sie können	Y>HHKRW
sie mir	gLI3>AL
sie mit	@aW>;Y4
sie müssen	/CJa]GV
sie nicht	"@nNa@V
sie noch	<OBa8WW
sie rechtzeitig	Td?JCK<
sie sich	C]H2HBY
sie sie	E^U61Ca
sie sind	72P6WBg
sie so	;C[d@J@
sie spätesten	hZA3CLD
sie uns	YLJB4H^
sie weiter	Z[JK@K=
sie wird	CRQaGHF
sie ¤	l@CH>B?
siempre	KQIMaBE
siempre .	Q=OVRIR
sierra	=4_QOGY
sierra ⏎	B@HB[LY
siete	7;YJ[HX
siete días	CHbONOM
siew	@SaY<FM
sig	TDFKUT6
sig .	a?JVUI(
sig ra	INK=TXL
sign	3PTGGOe
sign .	FTbQL<G
sign and	OLAADAf
sign by	%I;T6Vi
sign for	QCCa:;V
sign on	a1VRQQD
sign the	?^=IOAZ
sign up	?GOAKn+
signature .	Y6J<MDe
signature :	/0Oa@_[
signor	8WQbQ>B
signor ⏎	;a>VZO?
signora	a4YHTA?
signora bernasconi	S<KK]NB
signora ⏎	R8eJNN@
signore	5F=BgKZ
signore ⏎	:L>HhNF
signé	OTM8IXL
signé le	]J<FRAU
signée	Q>BXUBL
sigu	3Wc=>>2
sigue	F;XH_JS
sigue en	L<]Z?KN
sigue igual	B:XIDLa
siguient	aPIIUM:
siguient .	VMOKVO?
siguiente	C;jLU@A
siguiente .	N>fIBF9
siguiente :	U?QNFNW
sikkema	[BG:<>[
sile	[NHH:IY
silke	P=VV7JU
silver	CI;W@Q[
silver ⏎	CQH?@]K
sim	4^S6^X%
sim only	:PIIdDC
simon	Ig6=B5[
simon rawcliffe	A^J=;Gb
simple	E8a>TVZ
simply	6MY;Q@[
simply carri	C7iNBNW
sin costo	9HUCSF_
sin efecto	KQ=:cL@
sin que	@BhHCG=
since	VYP>.<a
since .	XRRD<LP
since :	dUJD<GA
since january	A9E@QFk
since march	;WaHBCE
since november	UVA:;@W
since september	Q8FGIMg
since the	Y[OU7D>
since you	P]PHWL)
since ⏎	K:MD?@k
sincerely	WDaEHDQ
sincerely ⏎	BFbKQFT
sind	aDTK.A]
sind .	f.@:2>a
sind bis	cEK=EJU
sind december	;XYCBDH
sind januari	=5Q]AES
sind noch	jN8>2FV
sind wir	Y=YG@JR
sind zu	aLKS?MF
sind ¤	gD=T4B>
sing	LMTD9TX
singapore	:;DK<Sl
singapore ⏎	8;GPFCg
singer	f?BC@<R
singh	:RMBAGf
single	LY1/d<K
single person	GALDdG=
siniestro	7_M_6EK
sinistre	JGSaN@:
sinistri	@DWb?JD
sinistro	5?OZaHB
sink	dFL<JHC
sink fund	gCK>CJ>
sino	XaCF?EE
sino al	UaFF?EE
sinon	[JW@)_.
sinon on	N?bLGLI
sint	ET8Aa6Q
sinéad	SSNHZF?
siobhan	PHT^2DV
sir	OdKOC^)
sir ⏎	@ZTZOG?
sistema	BNFLbGK
sister	GG8Z]=N
sit	WPUASL,
site	:XSD*R^
site .	BQJC?N]
sitt	cUS2BV0
situation	WT8IIFV
six	JCoX.QG
six .	a6Ea>RF
six mois	D/vIBH8
six month	0Wab6JM
six semain	QOaJFM<
sixty	M/bBYIU
sixty days	Z2cGELN
sk	ZDL<KEa
ski	MUHN2TP
skiing	KPHIF@a
skip	e.f)IN*
skip the	GF]B]D=
skoda	UgCG<F6
skonto	hCE8H2B
skylark	V[JG>FX
sleep	FET1GcO
sleev	:9LHDAm
sleutel	L[K5K;P
sligo	UTI?PX@
slip .	RJIHaH=
slip below	JYWE<GQ
slip by	,<W>D=q
slip ⏎	IFIQ9VZ
slipp	bSB:5QH
slipper	4P@BD[a
slot	CTY55Ka
slot .	K?F@CX]
sluit	@:UE^GW
sluiten	OJT8U=Q
sluiten wij	U>D:T>U
slx	NiDICF=
slx b	NiDICF=
small	OH=dEQD
smart	T2X<SEY
smc	bEQHBJK
smedt	MRR[=I@
smettere	FDcMENG
smile	_9G:.?c
sms	Q1REVTY
sms .	X.P:RTV
smt	@7DMOEj
smt .	I9DOQFc
sn	ZIDB8H^
snap	bKLASM3
snc	BWaJHKD
sneek	SRFR8VQ
sneek ⏎	TWK@@WJ
snow	@A[KRQX
so	^R=[Q5K
so .	TL?R29a
so by	6OSbD?P
so can	k@G>=A;
so could	gJLG>HD
so do	NVG@[S@
so don't	f?RB:GQ
so far	j6F><CV
so i	[PAY4X/
so i'm	EGGY[H?
so if	QXUAW>E
so in	H=_K[M>
so it	cY>U9A=
so it's	TOCVVD5
so jan	aAE?UE@
so lange	T_AECJ?
so no	6)aYH>d
so please	VU@1^=1
so that	^CZI.7W
so that's	oS?47C8
so the	4T=Si=K
so there	;ORWD@_
so there's	7>P4]6c
so this	fQEOF<4
so we	RJ5S+R_
so we're	DQBObB7
so we've	RKMP;_:
so you	E[[.^2K
so you'll	V^CH:H<
so you're	<:R]ZCJ
so your	ER=MC7e
so ¤	d;GQ5=V
so ⏎	aHGX9BC
sobre	p6O77CE
soc	VTHXAI?
soccorso	KaUF=J;
soci	R>aMIN?
socia	7cD?KGT
socia :	:^YANJG
social	;:=v"Aa
social security	<?IV>@c
social ⏎	3H?t4B7
sociale	[)CXY::
society	AaDOY;D
society ltd	[ENJUM@
society ⏎	;WOVU>M
società	aMRIQJ;
socio	JJ_SU=?
socio :	]^?F6HM
socio ⏎	AaFEaI:
société	YPPM9SN
sock	:0[6R?g
soep	H>OC4?h
sofa	T-<>AZd
sofern	G*s@;HB
sofern er	KCcMKL3
sofort	PLS[>ME
soft	WOK=UF>
software	^;aJ;GL
soggiorno	:SA@PZV
sohn	JZTKV9<
sohn ⏎	RFVSOG<
soin	UQNY8Y8
soin .	VINW;XE
soin du	?@EaAa?
soit	kKN<K.>
soit ¤	cACIS<8
sol	PVAS;a8
sola	SO[5A>N
sola .	6R]F9GW
solange	JSOEVa3
solar	4F>Pad3
solar ⏎	8UCKeN9
sold	"B>mLdP
sold .	+a<d3CP
sold the	7PUaVO9
sold to	Y9VCXAT
solde	J4:IS/g
solde de	aUIK5D:
solde en	OGBaNI=
solde précédent	IMLa:NX
solde ¤	B<B@Y3a
soldé	GWD8ZDR
solicite	;cXB@E:
solicitor	XLAIa7;
solicitor ⏎	J>FTZAQ
solicitud	>WFZ9HT
solidarity	:6DVY<^
solito	I8[Y:HU
soll	7TTEaKU
sollecito	r>R==B@
sollecito ⏎	jHLI8NH
sollte	fBJS5H9
solo	1]U0ZPM
solo .	VaUA*E,
solo per	B?NDYSV
solène	@IH7T;c
somebody	:QaKNFU
somebody else	VTL?;?W
someone	EXF5F:^
someone else	>e;>VCC
someth	)eVRAGQ
somit	<g>XFI8
somm	[2XOT=M
somm à	gMML=OK
somma	[7>h9>-
sommation	iCHKAL>
somme	e/@I[:.
somme .	bKJM@GI
somme avant	jFF@@IA
somme de	>??LgE=
somme est	aJIT7KE
somme pour	iGJG7MJ
somme sous	aOJKFNO
sommer	=Q=>R7g
sommersemester	VGHZ:IA
sommersemester ⏎	dJI@?KE
son	gO>GC9?
son terme	=][JDJ;
son ¤	i[G6.;0
son échéance	^LI@IMD
sonderumlage	lHH5?J>
sonnenhang	F6A[9=a
sonntag	E1W>>cP
sonntag .	?>HFI_R
sono	naD'MG"
sons	fWA@BJL
sons ⏎	lPME:CE
sonst	FKaK"XJ
sonst läuft	PDLFF^>
sont	WUW-EUI
sont pas	_QGGNG5
sont à	U:C?5[^
soon	LMZ9^N:
soon .	CYZCa>0
soon as	QFXE<ZN
soon ⏎	LBSF_G=
sooner	WRK3>YE
soort	EbDFPJ>
sorgen	G2H9g@M
sorgen sie	I9A:bCP
sorry	6HBna4M
sorry !	>NKVdR,
sorry .	MWKYL<H
sorry about	ADJaLDQ
sorry for	L0>QL<c
sorry to	9WB]V<K
sorry we	i:L99BZ
sort	w8MJ?<?
sort code	rCE:4@L
sort it	p6KCGE4
sortie	EQ;O_9T
sosa	D]P;YG<
sospesa	aB?@IL[
sospesa .	eIGDFNJ
sostituito	=FeKQNI
sostituzione	MGI=MQZ
sotto	R2;O_:L
souhaitez	?L^LHW5
souhaitez pas	C7qMKB9
soup	9;C>P=e
source	7@Ig4Ja
sous	XTIREX7
sous jour	V@TXDHC
souscrit	_]AF0DU
souscrit le	CZAJ?EW
southern	@PCa?ZL
soy	cUEMK5,
sozialversicherung	W;Da;D>
sozialversicherung ⏎	@@JaGFD
spa	IaV.1MQ
spa ⏎	PVM89QV
space	G_OAYH,
sparbank	NS<>5<c
spare	17UUZN[
sparer	3FJ7g=X
sparkasse	:WDa23X
sparkle	?DJ?bV@
speak	Xa@D?[4
speak to	aUEGAX9
special	N.7HNiH
special assessment	kBJ0<BT
special levy	YCJ?aE8
specialist	B<HW@Ga
spectacl	+o3<9<N
spedito	SAL_8G=
spedito il	OAO_9G=
speed	V7ZDXT;
spend	"U5M"mR
spend it	/ZFc<9R
spend ¤	02B49u:
spent	?u?O55*
sperre	I><?^Ha
sperren	jJFF7IF
sperren wir	gKGF;JH
sperrung	H>HIPL_
spesa	A:@DBeR
spese	j3G.XO9
spese .	eFFLCOA
spese di	h8D;JW9
spese ⏎	UED?]I?
spett	OIN?LTY
spett le	OIN?LTY
spielzeit	C7iK@NS
spital	DJKFaKI
splatnosti	]8<4Y=0
splatnosti :	I@E?bF:
split	a5Ob3D2
split it	e?SHEME
sponsor	aFJ>b?-
sport	Ed=ELa=
sporten	JTAG^L>
spot	W^H=GAK
spread	n.=1N[(
spread it	n>C>BH;
spread the	GFKF^[:
sprechen	=X==<YY
spring	U@NELZH
spring .	E][E7W5
spring number	@WOHBZB
spring term	b-AJM1K
spring ⏎	T<?M5Qa
spät	REHa=IB
später	@[cD:G1
spätesten	fE_X#B2
spätesten .	MHMd6AM
spätesten am	_H^a%@,
spätesten ⏎	]IVK@NI
sq	]Q<F>HX
sq ft	Zb>KEB7
squad	_=GFZC6
squar	NBJ=dH:
square	K?K0sC+
sr	U<EcK;D
sr .	T;FdC=H
sra	B<GKbaI
sra .	?=IKbaI
srd	f/PTL@1
srd ⏎	a=E=SG=
sri	VGC>SOS
srl	^YJX@B3
srl ⏎	^UCWFE:
ssa	YUK5@AR
ssa ilaria	[ZLK=HF
ssn	?BJc>FM
st	Q=ALY@Z
st .	VJDUI5M
st brigid's	=PJ?XGa
st february	>;aWY7U
st half	_GKBTH=
st january	]LQI=EL
st march	>[XG?X@
st of	aVAA;EF
st part	cDLHGEL
st payment	YKMLSH5
st quarter	[IN<NM>
st wilfrid's	GGJKHJa
st ⏎	MBS9PYV
sta	ZUX?3?7
staan	c-_>P>C
staan .	a8YFJKS
staat	a/QYN::
staat .	]A@<ZMO
staat er	:EPZVJS
staat het	_GCZ?KD
staat klaar	O>R>M@a
staat nog	^XK<N?,
staat op	20[]ZX@
staat uiterlijk	GEGc8H@
stad	M^S;4BP
stadlbauer	[WEUBF=
stadt	T]D6O4J
stadtbücherei	IN/.G:e
stadtkasse	bBH?RI?
stadtwerke	Y/JB]CK
staff	1a>SP)c
staff train	P?WQ@IZ
staff ⏎	<WFb6CG
stage	]DA2]BG
stagione	B6gIVKE
stair	)C>M)Dv
stairlift	C^>B@b2
stall	D7V-P]Z
stamp	IL@KOPS
stamp duty	T@T<3W^
stand	HPB2U0h
stand .	R:ND6Ch
stand :	OHFP<L_
stand order	R4D4^>M
stand ⏎	[GC?F@Z
standard	1rLJN8B
standard rate	=hJKA@:
standard time	BaLFUMD
standard variable	GdGMJEF
star	TFT>Y[5
start	=;KCSb_
start .	VNaC5@Q
start :	(BLSW5b
start again	V=G9G?c
start date	BEGDaKK
start jan	9c>ETL>
start january	VWGM>8U
start march	@XX;eM-
start of	R]LD;[7
start on	Y&JFH%o
start ⏎	5dGGMBN
stat	>SQKB]M
stat of	KaMNML>
stata	Q<:RaCO
state	ERGQD=^
state pension	7>E[>Ha
statement	A'FR=3~
statement .	eBVGCL@
statement as	6EMNRL_
statement date	e6DQ=FQ
statement for	OQBM/@b
statement is	QINf7NE
statement no	?FTMLJ_
statement of	TLJD=>a
statement period	PBJ:7Je
statement will	A:MKTBa
statement ⏎	C/@U"7~
station	7e26OO]
stationnement	Ia=2R2T
stationnement ⏎	9_BBN9X
statistic	R=C=E7c
stato	LT@7V?Y
stato ⏎	Y@GHRJ@
statt	B%LIOfS
statt .	95UUJWW
statt euro	Y88=bBD
statu	6=BEd^R
statu :	9QGVY]:
statu ⏎	UAI1VE4
stay	FZIAN@X
stay .	:nEJAG0
stay as	41NVB?m
stay at	73KU8Hm
stay in	8W]LHVI
stay on	C[@6eC?
stay open	FGaJ;HO
stay the	<5WIUGe
stay where	M4;DWCa
stay with	@bN?,=[
stazione	IAGEU]9
std	H3<a[;P
std .	J:>]K<U
steady	K[GS<FQ
steed	RJeKBK6
steel	C>LbX@:
stefano	F?ZLYML
steg	>TZKWN>
steht	K9c]HO;
steigt	5Bd<L;^
stellen	Wg96D?F
stellen sie	An=BAG4
stellen u	bEBNHOI
stellen wir	Q8J=TEY
stellplatz	=YmC>H)
stempel	Qa><GDN
stemvork	>VXMXK=
step	X0DHCO^
stern	iIN9BFC
stesse	F>jMIL<
stesse condizioni	HAhMJL=
steuer	G8@NOBa
steueramt	V5=MV=K
steueramt ⏎	]@D7UA8
steuererklärung	?@ID]I_
sticht	5IOWfFE
stick	U=C77WY
sticker	RmI9G?&
stijgt	=CeMGMH
still	iYB0=IP
still be	FAFDaCH
still got	L]BE>;S
still have	[WR?UE3
still in	]ZR>8;A
still need	<TWA9Dc
still open	pR@A2C2
still owe	VWBYCD=
still owing	jUMA6DA
still to	XEJ=NZ9
still unpaid	o?GI<D>
still want	R[7K;F^
stillschweigend	S5iIAM8
stilzwijgend	N0tK8I9
stilzwijgend verlengd	ZDaM?MA
stimmen	G7OC?Bd
stitch	^:F9NDT
stock	CIABBkG
stock last	EEMKNaD
stock ⏎	S>FUGLU
stond	?DC>hB8
stone	U^K@RC5
stop	Ma]"XU/
stop .	9RR?T]F
stop at	aX<AM=?
stop by	bNSD<;?
stop it	S1lJ?H>
stop on	No5,:PA
stop the	L6cL[EL
stop to	ULGG=]9
stop using	B6@I<>k
stop work	_a.D??F
stop your	J7ZCd<7
stopgezet	aEDJGMJ
stopp	PWC:Y:G
stopp the	U:AFQDa
stoppen	QKaAB?N
stoppen .	R=EJFKb
stopt	Rs54NK*
stopt op	?_FLULA
stopt uw	Z_Q?6F9
stopt vanzelf	?n3F@WC
stopzetten	M7hEDD>
stor ⏎	T]JGMR>
storage	cQO(YD5
storage unit	QNc>QH4
storage ⏎	TD>BaAG
store	MI@KOaJ
store ⏎	TOKORQ=
storey	@?EKMJe
storm	OJSa9JH
storniert	4CGEsK9
storno	.XNZbKF
stornorechnung	%KKGlL[
stort	j3;KI94
storten	v6;9A=5
storten tegen	cFJFBLG
story	K?Fa;CQ
str	Q<@Y_B9
str .	Q<@Y_B9
straat	GG8:8Ya
strada	A>HF>Hg
straight	;G>VhW:
straight to	9BKa[H<
strait	I_D>5GY
strak	B6LG9aX
strand	DFVEJPa
strata	a>U9XB2
strata plan	VCB=^C8
straße	U7CIPE_
street	>@94;dp
street .	A1B=UTh
street ⏎	CY:?aEI
streichen	BK>:]^7
strictly	P>K<TWT
strike	HIF]K>W
string	VWTS8=J
strip	35C=;fa
strom	bQ?5E;J
strom ⏎	g6;C@EO
strookje	A8B:ORb
stroom	RL?WI>S
stroom en	K>PTYIH
struck	[:CBRGU
struggl	bBHGFU@
stub	ECLT6D_
student	@VAaEVM
student :	L@aGYJK
student award	V>LPZJD
studenti	Nc?GAC@
studenti ⏎	Ob@GBDA
studi	^PKF?AO
studiedag	GA>A6Ei
studio	cOA5VFA
studio dentistico	UNXDQF?
studio legale	h5DD:FV
study	;[FA;EZ
stufa	^@NW@G=
stuff	=TWY=FT
stuk	HI=1DiH
stunden	R=6@]CV
sturen	F]8TRa:
stuur	MLU3<<a
stuurden	EKGKbOK
stuurt	<M_M[H<
style	OSGHZP?
su	I@FaFKY
su abono	MdK>XF*
su banco	_;FORH4
su cargo	lDOG4LC
su carta	=ZZGLIC
su contrato	TNO2A:[
su cuenta	9H.efB7
su cuota	E<XC[CT
su declaración	E>RV8Ca
su deuda	RJGE[K;
su dni	8@OW7@_
su favor	(XCn0IS
su pago	S<;7aHN
su parte	aEJVDM<
su pensión	8ECVMB[
su plan	7BD;bH]
su póliza	MUVNNH4
su recibo	TZE=OMH
su saldo	c=SA>K?
su seguro	h/a:1?2
su servicio	=aENQMJ
su tarjeta	DUOPF:V
su transferencia	LWE<aI@
su voluntad	H?aOZPK
su ⏎	7HJ_@II
sua	9V>aa,O
sua disdetta	A7GCfMA
sua richiesta	PJDf4F8
sub	;YaX6EQ
subaru	M_GE<HT
sube	G:eMGa:
subito	d<KGKID
subject	I;aM[S@
subject :	M?bNaI4
subject to	R9LT:ZW
submitt	SGBE2Aa
subs	j6>,[(A
subs for	TFHDY@A
subscriber	SUc;S:8
subscription	[5c"a7I
subscription .	;HB;iCE
subscription renew	9EiLAE9
subscription to	<XRE:@X
subscription will	]?KHWI?
subscription ⏎	YMVI9FR
subsidy	>FJBkF6
succeed	9]MA_IA
successful	?;IRo8C
successive	Q9lJBN>
successive period	FAeOLOD
successive term	JBbPLOF
successivo	a@YEQKB
such	OJHC=Jb
sud	LBa[?IM
sue	WCJSSS:
sueldo	KDFQaJ;
sufficient	W9L:]D>
sufficient balance	T:H;_D@
suffit	>FiSO>F
suffit .	?>e[EI;
suffit de	[PVIAM>
sugli	GOPF7K_
suit	WMD8H.e
suit .	IUKB6C^
suit :	KaAX@J=
suite	FTcQX='
suite .	?SdH<N;
suite à	O3KaYG/
suite ⏎	7KZ@cD?
suivant	ULYS6W4
suivant :	<UUWD[;
suivante	;PkFRH7
sul	HDI_Y4F
sul c	9CEChJ@
sul conto	N4CaX>.
sul retro	]WY=7DB
sul suo	2ADeWG=
sulla	B<[aMJK
sulla carta	;*ih1D5
sum	YGQYPJ/
sum assur	8YDVPHR
sum insur	>aYFHL>
sum of	T2HBZZE
sum ¤	TAJLa=5
suma	Y;J:VF=
suministro	l;SA>E>
suministro ⏎	UC]K@JA
summary	&NS).=z
summary ⏎	4YF:2Bf
summe	V4:Oa1-
summe eur	6@F@n9?
summe ¤	ODH5^B?
summe ⏎	]?Bb*E<
summer .	RRB7[II
summer term	P*aRI=K
summit	2JI;hVS
summon	O5C7LRa
summon to	T@HD:XT
summon ⏎	<@JDKCh
sums	H@DYXBR
sun	)#ASF]k
sun jan	G;DZ4O_
sunday	Z+S?RaA
sunday february	R?XDBXQ
sunday january	Q.QO7Y[
sunita	JWD=JE[
sunny	]DJJMQ;
sunny tour	eMO;AL6
sunrise	HCPFGGc
suo	;TKhX?2
suo abbonamento	8aPDNF2
suo carico	aBH8LJC
suo conto	"1A[j>Q
suo contratto	WRZB:I?
suo credito	6HJc2Ia
suo debito	^BC?aL>
suo favore	4GJk9LD
suo posto	EP]LHN?
suoi	N4E;aFM
super	=QIIVEY
superior	?CI>O]Y
superior court	?ENFYJZ
supervisor	?]KPFIW
supper	D;>T4U_
suppli	M[GC5YM
supplier	E5W[a@<
supply	cFJ5MFO
supply will	b=ICAEY
supply ⏎	dK@:4SD
support	%ZXm;V*
support ⏎	QATW?DR
sur	?B?dTaH
sur la	9X^GO^8
sur le	M;AOaJR
sur les	O9LJS]F
sur notre	c>C7JFX
sur présentation	IHJ=>d;
sur ton	@;=c[;8
sur votre	6MGiS7J
sur ⏎	RJQaF65
suraksha	QSMLVN@
surcharge	[AJ9a>2
surcharge ¤	ENLEdF?
sure	bLP;P?7
surgeon	aEM=QID
surgery	;T=H=,n
surgery :	=SIID?b
surgery ⏎	ZMD=8?a
surname	LUFC@TS
surrender	8WODbI9
survey	<'=+7ak
surveyor	G>WDEXU
sus	OQKJXR6
suscripción	TJa;8=,
suscripción se	Z:SHFI:
suspend	Y6N=Gb=
suspend .	]<VE@^;
suspende	aGYFAOE
suspendu	N6:GK[_
suspendue	jBAFHJA
suspension	URKH?a<
suspensión	kGJF:LQ
suspensión del	aHKJBMT
suspenso	aEGMENK
suya	G8YIVMY
sv	AAO^ZK;
svp	cOPD@B<
swap	?La4[CR
swap it	7]RDEDT
sweep	Ie=6KY9
sweet	JWIdCC7
sweet marisol's	N[K]H;@
swept	NbM-Z:6
swim	6eM=a9A
swimm	h79?=3a
swimmer	aXAH?BP
switch	)Rb<AaK
switch off	KZ[9<QE
switch to	23P3MjP
sycamore	=P]AYDP
sydney	ZA<;BVT
syndic	Y;;HHA^
syndic ⏎	[KJW:JD
syndicat	QCZF>JS
syndicat des	LC[F?KT
system	Z?K3_>I
szymanski	TMQ[>FB
sábado	M*bEB:_
sábado de	E5bK7=^
sé	VPb@5I4
séanc	aHCHHJR
séance	_BGD3Ib
sécurité	A[Y>ZB9
séjour	QfAJJ<<
séjour du	^GKY4MD
séjour ⏎	HYFRVB:
série	?gQG=CC
sérénité	=X_HEG@
sì	MTVELT6
sì ⏎	E6gMIMN
sí	;HYCTSS
söhne	7]GUOHL
süd	DZ9XSCP
süd ⏎	EVCZ9FV
t	<DFMVQa
t .	:P<PkHM
t a	;J_HWJK
t e	[@GFJLW
t m	CERV*^Y
t ⏎	8ADX;4o
ta	NWF4o")
ta !	D_H;Z:=
ta carte	OTKK]C;
tab	^8J7SDW
tabaccheria	a>?a8F;
tabl	L?BEVXT
table	iBGA&^N
table .	@YJVGZ9
tableau	;PCARAY
tablet	;[PATBT
tacitamente	HRaL?L>
tacitamente .	ELaNFNG
tacite	EPeM@J@
tacitement	LJaMRM:
tacitement .	RSWNFN@
tacitement pour	P:eOKOH
tacito	7dTH;H=
tacito rinnovo	;[YJAJB
taco	@?YB>aO
tag	=]VGGPB
tag der	JVSY@I?
tag herr	LO<XLGV
tag ⏎	:a<<RZ>
tage	_)cU<LI
tage netto	eHHC;HD
tage vorher	;<aIHZO
tage ⏎	M8aWQ@D
tagen	_J@UBIL
tagen .	@[WZ<I;
tagen ab	iH@CCK>
tagen mit	aKQLENG
tagen nach	bFSH?MG
tagen zu	MVOE9L[
tagliando	ZR@;3BV
tags	EXHD_E9
taille	f=PP69S
take five	JaHFHGI
take it	N?O'SKb
take notice	aSH@@FM
take off	]FSJ:XM
take place	N0MOBX^
take this	AIG?hZ6
take up	UTYXBE3
take us	aNLDEC@
take you	[?hO.:S
take your	QPOOC8X
take ¤	ENZ4V5R
taken	/LB>o?a
taken .	3RJ?aaF
taken by	.[<Ge>S
taken from	F+IQF>l
taken off	K9GQcDG
taken on	QW[-L0V
taken out	@_C:fK5
taking	KeF5J9O
tale	[SAJ@JT
tale termine	aZCLEN>
talk	Fm=..AR
talk to	LkH>CC5
taller	mSJ6*6U
taller de	K>]GEC[
talon	[KL[=MD
tamarack	PLKNaA6
también	NI@]Ma:
tamm	IaC;DBQ
tamm ⏎	PZE=IFR
tan	RLK;9Va
tan wei	AIJPBMa
tandartspraktijk	OCO@_G>
tandartspraktijk de	PEH@^GB
tank	T>=)UYX
tanneur	K[H@LUK
tanneur ⏎	B>OGWFb
tante	RD8;16o
tanto	ISVHWM<
tanvi	UW0^P<9
tap	SQ66PQR
taquilla	DSTG7G[
tard	WGZX-FE
tard .	k:X5JE3
tard le	BMW_2ET
tard ⏎	cUKE?LG
tardar	d.U[*<:
tardar el	^4Xa0>*
tarde	]FaS"JH
tarde .	aAR;>@W
tarde del	XDOO<AW
tarde el	FDhQ3T@
tardi	Q+T[B@U
tardi il	=9Pa1FV
targa	]^79O?<
tari	f>HS>H<
tarief .	8ZTIXIC
tarif	:_J:OBZ
tarif de	>DPI>Ea
tarifa	<PTAaGO
tariff	LfQ?@3F
tariff ⏎	LaZL:C:
tarjeta	@cQIT6D
tarjeta :	;VTJWLE
tarjeta de	Fn>BHF,
tarjeta el	E6L8aDa
tarjeta en	bF=DRKA
tarjeta ⏎	4aSQRGP
tarn	TM@U=VJ
tarrant	BLKU<aL
tasa	aM^8AA2
tasa de	^?GBPJ@
tasker	@I^TR<T
tasker ⏎	NZX=X;B
tassa	s1U>-E5
tasso	?UW:3N]
tauschen	:AXYDN[
taux	7aI@F2c
tax	WC9SH@a
tax %	YVGIQI:
tax .	^TTY)?D
tax and	?=LSAJf
tax bill	QIL;HK]
tax code	;=Ga;G_
tax collector	cLMFCJC
tax deduct	<9HK4Hm
tax for	O^?PTD8
tax invoice	P:F3a;L
tax office	3e=X7CW
tax on	QeJA.?F
tax return	P;J?NFc
tax to	RCNR>MV
tax withheld	9GJH<Hi
tax year	Y3MA:Ad
tax ¤	MCHL75f
tax ⏎	r/AFB=M
taxable	FGKP:Ja
taxe	_3JCZBB
taxe d'habitation	hKMG7LH
taxe de	PCRF^A9
taxe foncière	YFF?VKC
taxe sur	O?QB[BB
taxe ¤	LL?E]JJ
taxe ⏎	aHQ=PIC
taxi	AAHY[D>
taxpayer	dKFNU@4
taxpayer :	gCJU4JC
tb	WXe7M6)
tds	:YKa=ID
te	Z<WMSH:
te betalen	f/<"a<@
te doen	&5JSh?a
te geven	RAcLCNF
te la	J<XUd=.
te laat	i@R@;K?
te lo	X[>[(<P
te maken	dAG4LBM
te ontvangen	69?o>W8
te rekenen	^>@B>GU
te schrijven	R>MGQLW
te storten	x>?25?:
te vas	@^CF[JD
te veel	RY:KW>8
te vereffenen	XEGY8I<
te voldoen	f;A*IU9
te zeggen	;BfAOC4
te zijn	OD^C<LX
tea	bXI7#DQ
tea .	fQK<AA?
tea and	:@HGEZc
tea room	AeQH=I>
teacher	;DSb7VS
team belastingen	CGG@cIC
team vom	OQSKSL9
team von	a>[DCJ?
tear	+CD@p[?
tear up	08LCqE=
teatro	>YN[AJA
technician	U:aAXHD
technique	6YEY@AP
tecnico	7/[@;Nd
ted	a;?:[@H
tegemoet	nMMH1JJ
tegen	m?E;>LH
tegen .	nCH;7G<
tegen de	=FaEaJE
tegen het	>V_OCOJ
tegen januari	eBCE;EF
tegen ⏎	I7=7[>^
teil	RHT8]F3
teilbetrag	W:BZ4DN
teilen	M>Ha*=V
teilen sie	7G>Y@Ga
tejado	a=>>AAa
tekenen	?:fG>LV
tel	8HO:I@j
tel .	:LM:F?h
telecom	E[><bFC
telefon	IYA@NCZ
telefonata	8^W>KFM
telefonisch	FWI=LGZ
telefoon	Q@TJH[E
telephone	<CM_;aO
television	X:CUMa9
telken	^%ZPYJ4
telken een	_>PMDNI
telken met	S9eKEM>
tell	1IgPL1a
tell me	X0]M7>Q
tell the	2N]Y_=,
tell us	4ScQQ6N
telt	F=gL=MK
temp	PT5OaAE
tempo	O5+VV8d
tempo fino	[+1PL<Y
tempo indeterminato	K><EWIa
temporada	-Wg@8CJ
temporary	Ub>:8CA
ten	[RRAa>1
ten instalment	W4CDcD9
ten laatste	c>_P6:4
ten laste	eCI@9MD
ten minut	IPP?GVV
ten work	FS?a@CL
ten year	7e3=d5E
tenancy	'aHKi<C
tenancy agreement	;SE@BK^
tenancy at	VRTJ[I:
tenancy ends	>]DBXFJ
tenancy is	7dEJ[K0
tenant	IXCOK:X
tenant .	AP?BEIb
tenant :	6d=<MFT
tenant ⏎	wXD6&<F
tenant's	NaJ>YK;
tenant's copy	JaMMJNC
tendrá	a]A<4IQ
tendría	cGFL>JI
tendría que	aIGLAJJ
tenemo	NgAA;FF
tener	=]V>>KX
tenga	I@XITCP
tengo	i]2;8F4
tenir	>ITLaIS
tennant	RMUFLY;
tennant ⏎	RMUFLY;
tenni	ZHG>IZ1
tenni club	Y5<@La6
tenth	b;O>AYE
tenzij	Y-TAHFZ
tenzij u	ODFE:Gb
ter	H3:RhCC
tercero	H[GEJ^2
teresa	SI5aY@.
term	aa^4D:9
term .	:QXOU8Q
term :	JYQ/e98
term are	kGLA=AB
term date	<9[BSDa
term due	b=?/ME3
term iii	_?JJTI=
term is	MlKFDD2
term january	LC@Z@DS
term month	EWd@IE/
term on	5Vd<;@L
term term	hOOIAMG
term to	>WSEDJO
term ¤	}<L;'@;
term ⏎	>ZP3^:R
terme	9ka9F?%
terme :	@VXJFM>
terme de	?WTNMNK
terme le	A_UMFL@
termijn	e:m95;>
termijn van	ZNW6D>I
termijn ¤	aIJR8IH
termijnbedrag	Q8NWTHB
termijnen	>??d^C=
termijnen van	<IJSbMH
termijnen ¤	<GDcWLG
termin	Q7B5S,g
termin :	=5?7VDj
termina	1pW?E78
termina con	IIX[@LE
termina el	6rO6F>"
termina il	@aQAFFP
terminación	EWOZRK?
terminada	3>NQhH5
terminada en	3>NQhH5
terminado	ab<==C9
terminal	F2R>WFd
terminant	/SHTdF5
terminant par	4?HOgH>
terminat	UgR?HF+
terminat with	IPdOMMA
terminate	LaY?2DA
termination	U]T=LB=
termine	Vea4A@4
termine :	^QMIAJ:
termine di	ZMR@FIR
termine le	3[a@PE.
termine per	[7eH8L>
termine ⏎	McJB7FF
terminen	:JI?jGG
terminé	@RFYYNM
termo	GaN<NA;
termoidraulica	;YUAVDG
terpstra	LXYIGD9
terpstra ⏎	MYTIGE;
terra	SCO[:@N
terrace	La@D4aI
terrace ⏎	abGC=G9
terre	E7PB^IY
terug	<?5oRDE
terug .	<VKh>X)
terug te	WHMP<DH
terug ¤	<JHfBJK
terugbetalen	dIR9ELG
teruggaaf	1AIl@G@
terza	Y[LE=J@
tes	7f8@:=U
tess	7FWH?<]
tessera	BlE3C?L
tessera ⏎	FbJEPI;
tesserino	9i@E@G>
test	Db89#Ha
test :	EcIMJKB
test due	;[@B@@O
test from	KdINNI;
test is	>?BDD@k
test on	><HaDE_
test ⏎	P:KDA@d
tevoren	7TdD?FG
texa	JcO?:>K
text	,HXDFba
text .	YXBP@AN
textform	Z@QLUN<
textform gekündigt	aFMNRO>
textil	6^=WHDP
th	ZPJBE=W
th .	@6I(e4b
th and	1P3YGJa
th day	-a?B?E_
th dec	gEJID@>
th december	BE^6XSR
th feb	MRbE8DR
th february	DRYaOT5
th january	Z8YNDKO
th march	>hcL?8,
th of	NTS1W:P
th so	b:Ba3>:
than	dDiR)N5
than .	YHIXJH?
than april	T>][GIA
than days	Y?cG;JI
than december	e?EF>A[
than february	SYEK4NO
than january	R9R]3X0
than march	Tj>CAI;
than that	WWQBMF8
than the	SZVLJJ=
than three	C:cXRKF
than you	d3J9[@G
than your	ZX[M9FB
thandeka	FePIPK<
thandi	n9407DX
thank	L<=Er8F
thank !	UFMAZB=
thank .	daDI>D,
thank for	:UTJZFM
thank from	4DHBoG6
thank to	>9[B3<k
thank you	Q1:HiCO
thank ¤	oGHD5?C
thank ⏎	DIKBeA@
that	TmHAS;>
that .	GmATT."
that are	OdKLGK5
that come	Mk>Q4@9
that date	f[J6,<F
that day	LmDN,1M
that has	EQRGHa=
that i	7La9ZGW
that is	eTKK65I
that it	a^*6/9a
that it's	ALUCaY/
that leav	X7<V6Ga
that make	SII@?ZP
that morn	aR?Q=DP
that one	YKV>LV:
that our	RaOB?BE
that price	9;QEDh>
that take	R4YBZ>V
that the	UKMJ_7I
that there	aHFUAHN
that time	C^a:59R
that unles	cYCC@H9
that was	,1[Jg]X
that we	VSJVNN:
that would	[XUAPF1
that you	I>gScA<
that you're	/4rCZFI
that your	ItBGBD9
that ¤	h6WV5?5
that's	WGCOhD4
that's a	U?DXP=<
that's all	=2>Dk@K
that's the	R[WQ;G@
that's when	MJPFB=Z
that's ¤	Z9Ea4K0
the	OT:MTOW
the above	PX>=TFN
the account	^(BX_5:
the addres	IaNGD[=
the agm	aS@OME>
the agreement	?Xp9EG9
the amount	-IS]p[=
the annual	ZMV=JGO
the app	XX?YCBK
the aquarium	RII<DIV
the arrear	<VP[YL<
the assessment	JGJNaG8
the association	Q<[JYH?
the autumn	DYPX;CS
the baby	8aJ[>VA
the back	^;;/?Od
the balance	taA;<<+
the bank	Q8HXcJ;
the bar	ZQKGH4L
the bell	G@CV[FO
the best	NQ>Q=P[
the bike	I@I[EJZ
the bill	D3aMh:,
the bin	<@@UaG_
the bins	F?EFaIa
the blue	V>TU6Aa
the board	M3FJQP^
the boiler	JEMB;Dg
the bond	>SIOP_;
the book	j>OBO0@
the bottom	9][K]J:
the box	TLaM,5T
the branch	MV[9>XD
the budget	MHJ9gK;
the build	HfFG>E:
the cake	OCV<;B[
the cancellation	^A@JWIA
the car	=^?GZSG
the card	=]YeG;;
the case	KXD9=NY
the cash	aTHLFQ;
the certificate	TJP>QYH
the charge	l:@7T?.
the christma	B3[_L=Q
the claim	C0>N_?a
the claimant	Z@KPO@F
the clerk	k6Q>@FE
the club	bBX;7RE
the clubhouse	SRQU=GL
the co	K=HMaN:
the code	KKDS=YQ
the coming	T:bI@HK
the committee	G7M8DAm
the company	7ZMU2<a
the concert	89VT[@R
the content	eUT@6F<
the contract	U6cB^E?
the copper	AgH;];,
the corn	H:EX>ZS
the cost	Y5BWXP<
the cottage	dJIV<?:
the council	,SWJTCa
the council's	]]HBIE<
the counter	SCSLN5U
the country	M_?B=]3
the county	RRG2_=F
the course	U=>>49e
the court	Z5BP]<:
the cover	e>V@TE-
the credit	:aQLb9+
the crown	K=KJ_KL
the current	AajU:F(
the cut	DBF^7Ia
the date	JQ>8cXA
the day	QMQ<R5X
the debt	m<F@?><
the december	>JKW_M?
the deposit	bG=UXL"
the desk	=oSATB-
the difference	T=DWRD9
the direct	XFP>WHG
the director	9GHgCDL
the doctor	=QJAXI]
the door	Y6=/FZ]
the draw	PKDb9N4
the driver	>>Kk7EL
the due	<EP@lJ<
the end	VYICO@H
the envelope	]@HAFOU
the estate	W=Ia4BB
the even	^=G<>CV
the extra	8YBSGBX
the factory	9aD?R?S
the february	UYACV@I
the fee	n"[=QAE
the fence	Q@CV@AX
the file	aWGBJH>
the final	1LGaWZ>
the fire	:OKW9Fa
the first	hANaJL.
the fixed	G_<HD@V
the flat	Ba7Q1>_
the follow	AJE9?Vh
the form	@HPDVVT
the free	.Z;8[[:
the friday	iMR7:D3
the fridge	Q?IS>FY
the front	QaRXEC/
the full	bUNa759
the garage	_MH>9IV
the gate	RhN?0P<
the green	GXK?ZDM
the half	URW[8?D
the hall	[3C5S:[
the harbour	6]XI<[9
the health	RZF@ZD<
the hear	b?G4HZC
the heat	8PQS@ZS
the hire	J]O?]@7
the home	ASCK]Z7
the hospital	XVEPI>=
the hour	<aCY>@F
the house	LVI?TZ?
the hut	c@MV4=K
the instalment	=7G7qD6
the insurer	?cY[1C3
the invoice	L<I9^&R
the issue	9GP>aCO
the january	@LMfALD
the key	DWH@YJY
the keys	Mn@MHI2
the kitchen	E3T<WBc
the landlord	La[;0?G
the last	]aKBb8"
the late	U7FaMO8
the latest	o)aU)2<
the law	[_IF.DD
the lease	1[f>RBA
the letter	<CZJdN>
the library	W6D>:UW
the licence	QUYGVD.
the lift	/AV:3^_
the lighthouse	:K[IOEW
the line	Hk7C=C3
the link	:cCA=eD
the list	YJK5TUF
the loan	AaPCTC=
the lock	G_G<V9O
the lot	G4[8^a/
the lower	TLUI@VG
the machine	>QNJSDX
the magistrat	gHLICI;
the mail	J<FcRB4
the main	>UYD>AV
the matter	k9F>PBB
the meet	OC=B:Fg
the meter	HAL=VF^
the minimum	[<KHMLW
the miss	dGCV;LJ
the money	bXKZDK"
the month	kE0WLP2
the monthly	=[_IOK:
the morn	f2CXGP:
the mud	Z<I>XBP
the museum	EB@ATDd
the name	Qm(PX=0
the new	?DRUDEe
the next	>GaYOAM
the night	WTP5F2V
the notice	VEI;bE<
the number	agNC9K%
the office	IIgUL,M
the old	7KD^>8i
the ombudsman	Z;VWTN<
the one	OQIFX/U
the online	VVE<ACY
the open	cJYF?=E
the order	=>GZQAa
the original	7XCNcGP
the other	mHPP@,9
the owner	S[I7K@O
the pack	KOC?cI:
the paper	a<U.V^2
the parish	=TQ:gAM
the pass	GcaF5C4
the pay	I7LLa?O
the payment	A=LdBAQ
the penalty	dDH?PDK
the period	OR=<TIT
the phone	dYBU&5H
the place	aFUVBJ8
the plan	*cSVD=K
the policy	b=TVRD4
the pool	[NI@TAI
the porch	ATD>QEV
the post	/:@fcPN
the premium	VGJQ:J_
the presence	??PIEJf
the present	^LWJ@M=
the price	;5_?IiE
the property	8U]>SJS
the public	S_AARN8
the rate	PHaLIT9
the receipt	=WQHQHU
the record	@NIGZJU
the red	GU@GYFT
the reference	PZC=OAR
the register	=YGB[FT
the registrar	F>KKILc
the remain	lE^3<8.
the reminder	4AQ=mGO
the renewal	@:qCX<&
the rent	S9]Z0Da
the respondent	KAK]A@R
the rest	gGI<HFJ
the right	Y7Ma7H[
the road	YY:A<AR
the roof	@@IKO:h
the room	]ZC@AAF
the said	^JO<?K[
the salt	4IJL5Qh
the same	MKVDQ@U
the scaffold	:GQBEPa
the scheme	RI^N.CO
the school	g9H6[6D
the season	a=V<LJU
the second	a-RZ9?K
the secretary	1cMBDGT
the sender	aAL6>>a
the service	WTYHCJ:
the shed	HYWAYC4
the sheet	aWCDGB?
the shop	^U:22FV
the sign	<=ZPLDV
the site	McFDGKC
the slip	S^N6H=N
the slot	?AYLMLa
the small	^ILKPU:
the spot	P_CCT?9
the spring	Saa;QL&
the st	fK<M-8N
the stair	0IA87?p
the standard	<cSKAI<
the statement	T@JKaJ>
the sum	]4ILMRI
the summer	D[dNA:A
the surgery	?hIHA=A
the system	_9X@CHR
the table	[<SWGDF
the tax	Qj<(88M
the tea	UZJF;>S
the team	ASYKYV:
the tenancy	4SaIVGI
the tenant	5aa3XFM
the term	1aeC:FI
the test	gIFA=>N
the third	P7E^P@N
the three	X_A7[7/
the ticket	CW@XS@O
the till	C:I=B]a
the time	YX9:6AT
the tin	P]KD:GJ
the tour	_;IaC;8
the treasurer	V?ABaE0
the truste	M>Jd;AB
the two	FN@aYCJ
the unit	DEfN7MT
the usual	PI_Z:;F
the van	W2E8ZQS
the very	Y=D<UCV
the wait	XVU8M3F
the wall	WGL?BYM
the water	ONJ@]AH
the way	N8aVKCR
the week	e>SN<QA
the whole	QJ]Sd9"
the windscreen	@cLH@EE
the winter	5KJC>Rc
the work	T7D58Ol
the wrong	5CXaHHZ
the yard	d=J=<=^
the year	_5XODAR
the yearly	QNTG?FW
the yellow	YUL;:@X
the ¤	g,9Vb/1
the ⏎	O/?X,bF
theatre	7_Z@aY,
theft	:RAV=Bb
their	OBV^9,^
theke	gZ7AUB-
them	KcON?GG
them by	;WIb;EK
them for	SRSX<R:
them on	dO[438J
them to	GJFZ@<a
then	ShV=B>A
then .	aRMX=7G
then and	]Z7<4OQ
then be	>IPQYKS
then extend	E4mOMMC
then if	Xe6E>F=
then it	=?c[DAK
then monthly	XDPD4A]
then on	]V[@IL1
then or	bUKFH>=
then the	<X_=;AS
then you	:^U=VFI
then ¤	Ba7=T]5
theory	R=VKWDX
there	*PAiO[P
there are	JU5=SXJ
there by	>SHfAFI
there is	6BGjKI[
there will	9ZG;>D_
there'll	-Q6UZLV
there'll be	-Q6UZLV
there's	GVEGS?Y
there's a	Zf:?J>G
there's no	KZYa=DD
there's noth	%.B6^1v
there's ¤	K_=/VGK
thereafter	]SPDJT1
therefore	fNDOJ99
these	G[GC@/d
they	:^XKG;U
they are	YCHII8^
they were	a>KE3@]
they'll	Ea9QS0I
they're	aR-5C[=
thibodeau	EKK;PGa
thibodeau ⏎	LF=>?Id
thierry	JSM?TEW
thing	LDaUT4O
thing .	3@PWOFa
thing we	U@TMYN?
think	;UHN7bP
think of	?O?EEf>
third	TLOa:DK
third instalment	bCLFDIH
thirty	QRQH7QU
thirty days	aOLD:IV
this	DQI9[dL
this .	;[XRQHH
this agreement	Cb=B6A[
this amount	U5IaHGG
this because	H>_K@RT
this bill	HHL5cG6
this by	m:E8M77
this card	4gT4"RM
this certifi	CaKMHKJ
this certificate	=GGDTDd
this contract	GLjCHJ;
this email	U<]LRKC
this for	V9C>]Ca
this form	>YDCBA]
this from	FBT:jD0
this has	]ZAK;EO
this in	KHNYaM@
this invoice	PIMGXJ@
this is	HC?HNOg
this isn't	JCJ5=]Z
this lease	AdGOJNB
this letter	O?@IMNb
this message	JaIFIEA
this month	]FWVEE0
this month's	[EI6TGI
this must	kJI<FK:
this notice	XH78D?c
this one	[G^PY:"
this page	OaBC8RS
this period	5SJ^QJS
this plan	TZDH>IP
this policy	DaOMCKC
this price	70<DBr4
this receipt	99H>fXF
this slip	C:V;bRP
this statement	BGVd9NS
this sum	l:JL:G9
this term	SECXb@1
this text	=ZDLC]:
this th	4MDFEHj
this time	KVWJG4U
this to	D;Ra;C]
this up	TQH@LY:
this visa	HjEK=GB
this week	F=8;NeS
this will	=IJVZHM
this year	X;UYb)8
this year's	j5UFM>F
this ⏎	R;TE8Jd
thistle	8HTXOZT
thoma	>THNaFO
thoma ⏎	;<NWYLV
thornbury	Q?>TG7a
those	eKDQB/K
those who	Z4QZR<B
though	Yh6?R<0
thousand	/EFWaZJ
three	aYOH.c0
three days	aGL[<G:
three installment	WJNHWM@
three month	C6q;U_6
three week	]dT@645
three year	7rCQH79
threlkeld	CSHC_W:
through	=jBDKa:
through .	2ZVOXHN
through :	T]EE<W<
through and	^<WEHJE
through february	.eF8Ha9
through january	QUY??VE
through march	@e?K?>O
through the	bLaJ:S9
through to	=iT?FA3
through your	9L.V_UH
through ⏎	?XF9@Q_
throw	19?3J]g
thru	DWN)3iJ
thru .	A;SBRNb
thru ⏎	=_ZF>DP
thu	C<M;EXf
thu ⏎	H?TBIEa
thui	%;:XA8o
thur	:6KQRDg
thur jan	?2B;JAm
thursday	a%RV>GX
thursday .	aaIF>K7
thursday february	f0M:79Y
thursday january	A,W]M;_
thursday march	X:;SaR9
tick	a@J:]>?
ticket	C_D=aFB
ticket .	GN;9U=a
ticket :	C7FOjA4
ticket are	YIS?;XR
ticket de	EbHGEGE
ticket office	LUGI[K@
ticket will	[OGXSE8
ticket ¤	V7=P5^K
ticket ⏎	U8XHNB[
tidewater	N_A:FKV
tidwell	gR?_7;*
tidwell fence	]OH^>H3
tidwell ⏎	TWIZE@@
tidy	X7?CYGX
tie	SKQS5=Y
tiempo	P@J7PZS
tien	FfFUFJ:
tien que	;_JSN?L
tienda	OM6,Z_M
tienda de	OS?C8H_
tiendra	F?LGDU^
tiene	SF2aP8X
tiene que	R+:]TE[
tienen	A5NFTJf
tient	O;>^TC@
tier	BILHc<I
tier payant	;F?<hGU
tierarztpraxi	eRH<EH=
tietjen	AQOX;VO
tietjen ⏎	ETSY<Y8
tight	]JaLHI=
tigli	HDIaRD@
tijd	<b/BH4b
tijd .	=]HFVHH
tijd een	GfBKHL;
tijdelijke	9f?G;IN
tijden	[BUH>LU
tijdvak	aAIT;IU
til	3UK>R@a
tile	WX?20UX
tiling	RGW>5aP
till	?P@FSi:
till .	7@NO/a[
till february	6Y??<aF
till march	NYFCYT4
till the	ZQJT6R=
till ⏎	@UJBSZF
tilleul	DH>:ERj
tilleul ⏎	[Q<?39c
timbro	O;IGaLD
time	NMEGO:a
time !	ZGH[7EL
time .	FCS=PPa
time :	K2H><Fk
time ;	N:aKYMD
time ?	Y[WGBD6
time before	<SCDYB^
time for	V>QZ8AR
time in	YR:FdE2
time it	4W=JbNa
time of	^?GJKSK
time on	S_8;_C1
time so	aZRJCL<
time to	TbQU7<=
time you	Ya@MGJ>
time ¤	dBK?XL9
time ⏎	?QH^:AY
timetable	<:SHB:j
tin	Na@69WD
tip	]MU7T=C
tip :	TEVGVL@
tipo	MeF?:ED
tipp	cHVN<OL
tipp :	cHVN<OL
tips	7IVgFGO
tire	>@XaCV;
tischlerei	TDJWME@
title	a7?AB2i
titolare	8lIF@G4
titolo	QORQXF5
titre	J_@JV@B
titre de	KgCQ?H1
titulaire	Es:L3>0
titulaire :	FdBS?K?
titular	=bTEEAQ
titular :	K_MM;EP
tl	j:A6098
to	KQC_>NZ
to %	;;GEAcT
to :	AgLRI@H
to a	YVWR)O>
to add	W7JC6^U
to agree	kQI?DL:
to all	BQLE?Mf
to am	C<WGB@d
to and	U[h17@2
to another	)O]:aKS
to answer	=?BBA[c
to any	QdJF6DK
to appear	T>C@OXP
to apply	TV8NN9N
to april	8"T-RLn
to ask	GWVY9?G
to attend	=AICHDh
to august	ENDG;Id
to avoid	NCj4>a"
to bank	>?Je@JM
to be	oOBM2C@
to book	0Q<?8Pi
to bring	:f<@^BH
to call	4Q=aSVQ
to cancel	G?iKH:N
to carry	NTCF>CZ
to certify	AJKB?Bd
to change	;JVFD6j
to check	V5Ed07W
to choose	;^=DGC^
to claim	/DT_Q^J
to collect	gEFRDH>
to come	OV/TN<S
to confirm	7YT6I?^
to continue	9Z^A7Z5
to court	YBIT;HW
to customer	^@YEDJJ
to date	N8K?^DU
to days	^Qa<:GH
to dec	bW=;IM<
to december	BP>OPUS
to do	4*JPtFT
to drive	NbA;4UJ
to end	NBaB8TQ
to every	Q0?O=]b
to everyone	8_TCV@B
to expire	EV>LEKW
to extend	Ci?HEF7
to feb	4HVSDbL
to february	"_HOWYG
to fill	<6faXI3
to find	WJDHM_8
to finish	KH;Ed?B
to follow	Y<Gf3;<
to fri	?OJFGEa
to friday	=GUNYNX
to get	QV-/DMa
to give	bGdI.P1
to go	YI""BXh
to hand	YLS;_K7
to have	jaHFBI+
to hear	;VECXHa
to hold	wB=G/-:
to inform	=XGODYT
to it	jHS:2CM
to its	@oQ<9C1
to jan	AZ=<ZXC
to january	2_4S0Ua
to july	^<RUM>F
to june	PU?LE@X
to keep	V~E:;@"
to know	D1aBAEa
to late	lLND>IA
to leave	4So6X<(
to let	^Q@JHJO
to lift	86cEaH?
to lose	=aC?]D8
to make	hU?6A;A
to mar	WT=IN?O
to march	5KT>?aY
to may	R=@QPUX
to me	q4T:N;.
to member	:6EVBIg
to midnight	ZT@G?Y<
to month	<XR>:@W
to move	A6cHVLU
to mr	hF@1BAX
to mrs	W@B?GF]
to my	H9IBEBg
to october	IcVFEF8
to offer	VR@;@:]
to on	JMADDJc
to other	iLA@<?D
to our	MP8M6]T
to pay	F:B=sPB
to pm	L4H0LAm
to prevent	^;aGCF:
to put	Ka[RJ:@
to r	b<YB=IF
to reach	jE3X%KK
to receive	?H@m7Z*
to remain	Mj6D@JH
to renew	SIg9?;C
to reply	K;HH?Lj
to return	dFT5SK=
to say	*YcSWG3
to school	ZGJHG>Z
to see	^h/DM+A
to sell	?bIV@[-
to send	><T]^Z*
to september	WEB^:PC
to show	;WZd:F6
to sign	@Sa[5=L
to somebody	TI]AD?H
to someone	^=AKXFL
to st	aXC?@@N
to start	e?MD;9W
to stay	OsD>A8#
to stop	2Bp6a=;
to take	[DLLN_2
to tell	T]SQH<D
to tenant	I5Od5IT
to that	PNB^HL6
to the	e:MRKCL
to this	FGGRa?W
to those	b@D?@CQ
to us	UTb9OY.
to use	?aHB?DK
to vacate	;C^BeG6
to vote	^B?LMHN
to whom	B;MIGMj
to withdraw	L;BGADe
to work	GWUZRG4
to year	M7a??G^
to you	"A@~%99
to your	'4P~MD=
to ¤	X=QMRPD
to ⏎	HVH90Sd
tobia	?ZGMb;7
tobia ⏎	LaEHWJ@
toca	aVJH@D<
toch	6R_E]D6
toch liever	DNaL@JA
tochter	Qc;>;a7
toda	H^LF:EP
toda la	OYRLEJ=
todavía	Ta8_8J=
today	FM9-IgZ
today .	;L=6c<Y
today and	:OI>a]9
today ¤	iILJ6GO
today ⏎	QBK:2X^
todo	ALFaVOI
todo el	UANX<@V
toe	OQMBUZ;
toegang	FLEFRBb
together with	89=Q_T^
togliamo	W?DDZJB
toi	R:Ua:?Q
toitur	@?@@e[<
token	L[DLb:4
told	>IFJl5F
told .	@T@CTH]
told us	HCCZa;O
toll	I<AF]ZI
tollgate	NfIBAE7
tom	YKO7#4b
tom ⏎	UZHC:FS
toma	ZMNGRM?
tomasz	KQ?UVEH
tomasz ⏎	c>FQCHN
tomato	O5]QNUM
tommaso	DV;DYFU
ton	?;KXcNI
ton compte	C8DbZ:7
tonight	O_DSO=5
tonn	CRFaU<F
too .	OK@PH_@
too little	7KOj?N?
too much	g3A9;ZZ
took	=[BES/a
took out	EbJIHJB
tool	4CAPWN^
top	aBC/>Ud
top of	X9N[8HS
top up	aXE,I/R
tope	aGZE7KM
torch	PCECG>b
torna	0aJZ=AI
torneo di	K<BHTG]
torre	KbO@=C@
tort	kJE8CH@
tot	8]U8PAZ
tot .	IEZ5Z=N
tot april	N[H6XCD
tot december	=I?FfIE
tot eind	=;_LHMQ
tot en	OgUG@M1
tot februari	;?hQ(aK
tot januari	X<I+R'^
tot juni	F6gWBK?
tot maart	=6P<J>j
tot mei	>VIFZKO
tot u	Y>]JCM@
tot uur	EPBI1:h
tot zes	dXIJ:LH
tot zien	9FLCYD]
tot ¤	CCbOXMJ
tot ⏎	PULM)/W
totaal	T4=9bP1
totaal ¤	U6:&^T4
total	a@CJWTD
total .	]6;6W[0
total :	SaS.T;0
total a	^CJP=IV
total amount	;[Gi7CQ
total charg	<FK8NIf
total chf	j5@6K?M
total de	I;G]UG:
total deduction	BKNaFLB
total due	B>JOg6M
total eur	L?JNXBN
total for	]MNGQI@
total ht	^?NILX9
total payable	V]LQ@M@
total rs	Z7K:FC_
total s	JKIJ_L@
total tax	CFM?>Ie
total to	THMH)Ga
total ttc	H4D8V_N
total ¤	h<B1MXB
total à	bJJKLNJ
total ⏎	[&F6a3H
totale	R.6AiW)
totale chf	ZIK@OJE
totale euro	X?D?QSC
totale iva	ZRGG7[A
totale ¤	R9>*]X0
totale ⏎	L9DH]S5
touch	F@aWT?R
toujour	lJAKKB2
toujour pas	iCCC?IF
tour	dJQOFE3
tour ⏎	dFKJDO0
tournoi	X7?FVEX
tous	CHSQ?WY
tous les	:BXWN[N
tout	>[DIZXI
tout est	;SCIiIG
tout moment	@APR_V?
tout seul	Pi?AFAG
toute	T[C:9i'
tow	gXB<62I
toward	[B;RS[(
toward the	i8APG6.
towel	^8TAAIW
tower	GSXS=QN
town	BK@I;Ki
town council	QMH;SDW
town hall	IOGD5?d
town of	LUHI59_
township	aZJF@KA
toyota	Ca<J?HS
tr	8YD>XXU
tr ⏎	WULJYK<
tra	E>UaFCP
trabajador	?Y@dAKA
trabajador :	CHMbDLC
trabajadora	=XL]@F:
trabajadora :	@^?YDH?
trabajo	Ha>5G>a
track	TFJ?SYC
trad	ZaGKH@F
trade	AXK,,V]
trade in	P<E;Af>
trader	_HG7>a7
trae	,IZ>XYW
traer	d76>E9a
traffico	FDFIWHa
traiga	Nc5P8BH
trail	QMD8YY?
trailer	^WECB<V
train	4d:OKAY
train .	=8]T^MA
train on	A;FUa;O
train ⏎	KW<9ETQ
trainieren	X3AGiH5
tram	XCW???_
tran	aM><;AV
transaction	O4G7CFg
transcurrido	fCLI:ND
transcurrido el	dFGJ>NG
transfer	B;8gC^H
transfer .	eGN?<EW
transfer :	MMO8MI]
transfer before	FBK_5VB
transfer by	iHLA7BE
transfer it	ZFIXIB@
transfer on	=:Gl8E7
transfer the	]9GB6Z8
transfer this	GDMf6B<
transfer to	MIDc(a5
transfer ⏎	1XNBdGL
transferable	EhKH>??
transferable .	EhKH>??
transferencia	cM/XD>B
transferencia .	b?CBLLE
transferencia a	mLJG7LH
transferencia o	iK@I?OM
transitoria	De=LJNF
transport	T[K.T3I
transport office	M>JKZKY
transport ⏎	CZYH:IR
transporte	Ed?U@BP
tranter	D=WQP]8
tras	=gDFCM@
trascorsi	NXQL=HQ
trascorsi giorni	IYSM>HR
trascorso	gD>LBNC
traslochi	Ca=B>GR
trasporto	J;@KYYK
trasporto e	PFD@P]?
tratamiento	a@FFLK=
tratta	7g>D:BQ
trattenute	0AEq<C4
trattenute ⏎	AIJaEJC
trattoria	NMYV9?G
trattoria da	NMYV9?G
travail	Rd;<RA0
travaux	W6LF2Qb
travaux ¤	kMLH7LF
travel	0yABQO7
travel card	;hDEWD6
travel cover	@KTG;XY
travel insurance	>gRDES4
travel ⏎	JaUEUI4
travé	E?VGKM]
tray	@;[Y>?Y
tre	NKaVLC9
tre anni	C;OKWXT
tre mesi	UJ]PFF1
tre settimane	@]PW7FQ
treasurer	h;9Ic-*
treasurer ⏎	QKM=^K<
treasury	WHNT;LS
treat	PX:0>_I
treat as	aGLDKIB
treatment	CXV/HPW
tree	Q/A5D[e
tremblay	MQW=VE=
tremblay ⏎	[WBCUJ<
trenta	aHQNDOG
trenta giorni	aHQNDOG
trente	S>TFGTU
trente jour	Y?PFHJW
treppenhau	G=DPXTO
tres mese	?SLUTWI
tres semana	XZOBBH9
tres vece	^SKGNH:
treviso	ZE?RM5Q
treviso ⏎	YMAUO<G
treviño	SDN]?OE
trial	@Tc.%VK
tribunal	M6Q_QAC
tributaria	SHEaPI7
tributario	dAJDEKI
tributi	d>GR@H;
tributi ⏎	f>HS.H=
tried	nMGQ<>F
tried to	kYC@;@N
trim	hAF86;O
trimestral	8]XDCJ<
trimestrale	URaL>OE
trimestre	TDO9aAH
trimestre .	aEUFDHE
trimestre :	iJG@;K@
trimestre ¤	TB@:]J9
trimestre ⏎	K9:3WC[
trip	Wh684%_
trip to	fVE;?G:
trip ⏎	XJD>9>a
trocken	:BLaADL
troi	UA]XK;E
troi ans	VVKY:JB
troi fois	d8KV@C,
troi jour	BX?aONH
troi mois	FAnBUG0
troi rivièr	KBO9KAb
troi semain	S=VFYT;
troi vallé	VXID9HS
troisième	gIII?MI
trop	Y;Mi&<3
trop perçu	<GCl9J@
trotz	oB>G<NH
trotzdem	a;]M=NF
trout	JaKLHJ?
trouver	dTKI>D>
trouverez	cTX==GA
trova	XEDL[N@
truck	_Q97.a:
truly	FaPNFL?
trust	]d9P;D:
trust ⏎	Pd=8CAW
truste	T.R_.6U
try	TI6B;n+
try again	_5DPO:N
try the	V5<D@f<
trámite	G;KDLBd
trägt	T9A@HGf
très	FROIWU>
trésor	k@GB<JD
trésor public	k@GB<JD
trésorier	G9W?aEJ
trésorière	JDGCdJ@
tsh	N?F>IGa
tsv	EJ/Wa?Q
ttc	P8L2aYC
ttc ¤	K6J<QZU
ttc ⏎	@:K9mQ2
tu	DeW;EBG
tu peux	nB?D@E=
tu plan	CS[L@I>
tu tarjeta	6RaCaF;
tu veux	@VRMWKH
tua	LF@IbQG
tube	KY>CV?T
tuck	[RL>9];
tucson	Y:EZKF>
tue	I>T@W=[
tue jan	7JWG_HQ
tues	l/T547V
tues jan	M@[DFHZ
tuesday	^3NM"Rb
tuesday february	<:ReHAO
tuesday from	]:C9;/^
tuesday january	E3[53=k
tuin	XMV>N=A
tuition	oB=MI4/
tuition is	cIMQII=
tuition ¤	]ENV9J=
tuition ⏎	V?J/_E9
tulsa	8GLC[Da
tun	54V]R?Y
tun .	1FAa]EV
tunde	Z>GSUE;
tuned	P=K=aB=
tuner	dBJ@JJ@
tuner ⏎	bBKAJKA
tuning	w@K=5?;
tuo	=WV]L89
tuo profilo	>W[GDI?
tuoi	9RLEbF?
turismo	T9F=YC^
turkey	B@RUNaE
turn off	K6c9^5E
turn on	K=Ca;?]
turn up	</]X]OP
turnhout	Z<FDYKB
turno	B=U?B@c
tus	IV?VMaM
tussen	9?LIQXZ
tussen en	2=MPR:a
tutor	>3KX?Dj
tutte	D9C>7Hl
tutti	I@U2AYa
tutti i	<<MDFaW
tutto	EWE1GcL
tv	LFK/LaS
tv .	F<MLcKF
tv licence	GG:DTaN
tv ⏎	@MWI:=]
tva	a.P<9MU
tva %	a6X9=RQ
tvac	[CG?WKD
twaalf	5JaU@Z<
twaalf maanden	6KaMBZ?
twee	ZWBUR=:
twee delen	O?H[M@;
twee jaar	JW@UBIa
twee keer	a9:HVLA
twee maanden	N0RSaGA
twee weken	XaLJEK:
tweede	o*]6?:7
tweede helft	X9PCXHE
twelfth	UUF5aBN
twelve	AU^X.VB
twelve month	ILdW5=K
twelve week	Ri?H==7
twenty	@V[FVBL
twice	;>DMu7B
twice .	8<FZiLN
twint	M:BOa:;
two	Fg>BPMK
two .	U8HR@WW
two days	Q'HNMZZ
two flue	N8I7b?7
two halv	^HV9IBI
two hour	<QP?@>a
two minut	YbGGCA3
two month	D6iEaS"
two night	M9AXH4]
two of	TK^LGI<
two part	L<I^TE>
two payment	NSHNYA;
two week	H?=LbBa
two wheeler	Q_K@RE8
two year	3w6/1QF
tx	O_;R6HZ
tx ⏎	Ga=O;La
txt	R]V:9Z<
tyne	PRL[;JQ
type	4~9='H5
type :	;aEF<XI
type p	NdOOOO:
tyre	JFK3aUJ
tácitamente	Q?aNAOJ
técnico	7_UCRFL
téléphone	S5aBM<Y
télésurveillance	BP]JSK=
télésurveillance ⏎	BQZKTL>
término	OXaD3F6
tösstalstrasse	_Y?;8JQ
tú	?aL:2TY
tür	VJYDCY2
u	ZCIOR?R
u .	K*YOX8S
u aan	aMHG2L[
u b	aFRHFK>
u bent	]DE2I]M
u betaalt	^CJ1UE>
u bij	QFCJAHa
u binnen	7YKAaLN
u dan	B^ND=IV
u dat	TR^X)DE
u de	L_NPHC@
u dit	r<<<.U@
u en	M9SKWJU
u er	6LXK[KN
u geen	W<SJ<M]
u heeft	>R<[g?5
u het	lTL<4ER
u hoeft	,7Aa]Ab
u in	OVG?J@Y
u is	aMKNEOK
u krijgt	2]Fm#7N
u kunt	PSP6I>T
u mag	@FGKaNW
u met	D[INWO?
u moet	^RB2[?2
u niet	K7e=RAT
u nog	DD]XWK:
u ons	@R[D@BM
u ontvangt	29PqFF<
u op	ZLL>;XR
u s	^;I62Lf
u te	U=CBZE>
u terug	9?C_[FB
u tot	]SFHQK>
u voor	FQK>aC;
u vroeg	C7U<bGN
u vóór	@MYCPZ>
u weggooien	>@IIfKC
u wel	@U@DfLA
u zelf	cb@B2E=
u zich	PaIKCM@
u ¤	o3:6'N_
u ⏎	a?@W=>U
ue	=bEDEEG
uf	e8fC7H?
uffici	;=THDFa
ufficio	NOSU@:R
ufficio crediti	RN?EJN]
ufficio permessi	@WEKBMY
ufficio tributi	bAIMEI?
uguale	?CfMHMB
uhr	=HHA/@{
uhr .	P2RER?a
uhr fr	JPTNXM@
uhr im	hWAA5?C
uhr in	U:N?A=a
uhr ⏎	8K4P=Gj
uit	Q?aE1O[
uit dan	iJBM@NI
uit dat	BCfKMM@
uit de	GTVDO=T
uitbetaald	/>Dq6@9
uitbetal	1>=v5=7
uiterlijk	a2Va+:M
uiterlijk betalen	RGL:YJG
uiterlijk februari	dWVE-E7
uiterlijk januari	R8af"35
uiterlijk op	cSEV1KD
uiterlijk ⏎	bHI<MG?
uiterste	b9[GB>6
uiterste betaaldatum	jEF>?EB
uiterste datum	HA]>WH?
uitker	=;QOcA;
uittreksel	TF_?PG5
uittreksel uit	@WYOJOC
ulteriore	XGbK=MF
ultima	VA@C8C_
ultimo	pNF93?B
ultimo giorno	cZP<.@7
um	SC^9G<V
um :	TJ;6LF[
um ausgleich	qCHA:I8
um die	BUQJYK:
um ein	W=QKEKX
um eine	G[e>@F6
um monate	H6hIOI5
um uhr	WONF@;U
um überweisung	iJL=?KD
un	7MaTFTO
un %	NIYW<X8
un abbraccio	F2V9M@_
un abrazo	:TP:N9a
un altro	6TdEMD3
un an	;/e>aOR
un anno	QN_>QR'
un año	MIkQDN"
un bonifico	aC?A<LX
un cordial	DHUTaL;
un cordiale	?MVIALY
un coup	<SYaAG>
un délai	MFVJ:L^
un mes	V<ZB:FW
un mese	Jb=CDEY
un mois	N3ROHZV
un mot	@J_IGF<
un nouveau	Di<FUJC
un nuovo	E]RJBM?
un po	SBaLJM@
un préavi	O9iKIL?
un rappel	EA?ZTKW
un saldo	XZCT6L9
un saludo	HX;N_EH
un solde	QIFa0LT
un virement	UEEY=@E
una	KYYG>a8
una antelación	HFfOFOL
una settimana	U6ZENEN
una telefonata	<TWD=HT
una vez	W8<S6Jc
unabhängig	cCDUCN?
unas seis	SXHLVM>
unbefristet	K:GKXMb
unbestimmte	S=^LPKD
unbestimmte zeit	S=^LPKD
unchang	@FUaCKK
uncle	7KC]FSU
und	NhCJ9PK
und .	MHB<T[K
und am	>OXTWAF
und androhung	aLBMHOM
und danach	@YVKCNJ
und das	_VH?:KR
und der	]MY@SH4
und die	L>a7aEK
und endet	Fa?HHXH
und frau	S>TKBOX
und geht	?PaKHLE
und ist	S6mFFIJ
und müssen	?dVEFA3
und sie	<S]EJa<
und uhr	/PQ_9BP
und verlängert	R_IJ=GH
und wird	J0S8dCS
und zwar	gJQ7Q@+
und ¤	eDDFIE>
und ⏎	U9C>>De
under clause	WRIT>I?
under s	NRJ@WAU
under section	S@VJDKa
under the	RM5P^5F
under your	G>Ta?IH
understand	d;AOMAQ
une	AaNJ:NW
une année	UNaF=H=
une erreur	JFSTVF<
une fois	^6WBNHN
unhappy	^5JYMKH
unica	[]:5CEK
unico	7S:U7>d
unidad	CNF<Gg<
uniform	M8A5AY[
union	HXD=DU[
union ⏎	PGQ/MW]
unione	AaTGAHB
unique	?EQA@Ig
unit	a[S3OG;
unit .	eJXJ?H;
unit :	aDKBIEN
unit b	X]OCA@4
unit c	NGGBd>:
unit is	Q=aKDKO
unit stat	KaMMML>
unit ¤	V8CFBXY
unit ⏎	Z]O>L@;
university	c3A?%<j
university of	jDGD/AW
university ⏎	A<M@ELi
unles	[Zp1":B
unles either	E9kNLK7
unles it	WNhA3H4
unles terminat	NBcPNNG
unles the	cEK[091
unles we	T6iF1:T
unles you	%i]/"JR
unles you've	WaCB7AS
unlimit	8]IFg@8
unlock	MLG1M[P
uno	be?@0FD
unos	A?_GHIV
unpaid	s3H'<^/
unpaid .	n;CAECE
unpaid after	aFGK@HH
unpaid for	FAeOIOF
unpaid on	eFMJ@JD
uns	H=^:NG_
uns .	SYYTBL<
uns auf	9PU@XVN
uns bekannten	aONMBOM
uns bis	I;i50_G
uns bitte	ULGa7JP
uns das	JYSVRL2
uns den	JR@Y9ER
uns eingegangen	E<IAhL:
uns im	AWSWQM?
uns nicht	]HZC1IQ
unser	UOB)QWU
unser konto	nEI:;IE
unsere	=<XGeSG
unsere mahnung	>HCDiLE
unserem	fZ5>IE=
unserem konto	mH=B<KJ
unseren	mHV45JC
unserer	>O=DK?e
unsubscribe	@?HBAh9
unten	mQ7:FIG
unter	D;dQMGS
unter angabe	QJHG<Na
unter einhaltung	DEfLKO@
unterlagen	>=GB]La
unterricht	UKW>IBK
unterschreiben	9WTH>FZ
unterschrieben	?<NJVM_
unterschrift	_H[I@JM
unterschrift gültig	P@YKOMV
untersuchung	Xd;;4ID
untersuchung ⏎	[e?A6J3
unterweg	G9b]CBR
until	.iV%GaP
until .	Rl5FI86
until :	/bB=<<W
until about	=9YJHFd
until april	DEb>NGP
until august	?Fd[6DI
until december	UPLGR@P
until feb	H]2YGFE
until february	6jS2)bE
until it	PCU;XLZ
until jan	cAEYVD4
until january	K[J"POL
until june	:Dg3-[]
until mar	M>KLHJe
until march	6eZ%;VN
until may	4[Y@N;R
until november	2N[W7VT
until the	VFA-aVM
until then	M::J]?a
until we've	kDG=<P=
until you	DS_WB>E
until ⏎	8[2KUf9
unus	6i=a0;0
unverändert	Q:LIFC]
up	LaN:ORF
up !	SZ>A<7U
up .	D3PEnMJ
up :	L@OVQ@W
up a	OL>WXAO
up again	NaXIA>G
up and	daK?.X3
up before	_8QO=]2
up by	iW3E7T>
up for	J&M7URi
up from	2TEZa::
up front	[MDQE^%
up in	JLOdK9G
up on	FhVDSI/
up the	I=A.l4Y
up to	?pZ4EU8
up until	6CGVM?h
up with	f:A@<QM
up your	SMSS4<a
up ¤	Y;N;^G4
up ⏎	bIV@#Ga
updat	2HRJXCa
update	MBAZ"a_
update your	a98;/f3
update ⏎	<APa;>d
upgrade	ZaF61^3
upholstery	GPLHZ[8
upi	:]:Dh;;
upload	KHH7<Sa
upon	Z@I.*Zg
upper	T>R8N>^
upright	BPD6Z=Z
ups	XQIRPP5
upto	]HX5HU=
ur	cI>>2<Z
urbana	<CX@eLB
urbano	7aM^9CA
uren	/PHa_DH
urgencia	INE@cG<
urlaub	U<OaAB<
ursina	RMUD5IZ
us .	K]8[XQ4
us :	f<J<=Lc
us ?	?RdJFH9
us a	B]]I*5Y
us about	YJ;BT>Y
us and	;>]VVYL
us anyth	79C;LMm
us at	M=dDZHF
us before	aYP:0KL
us by	b1q470X
us days	P;YMaMC
us for	UlQJ9/B
us have	wT>F,<*
us if	:b7Y7RL
us in	-TbGTB^
us know	1FaULI]
us no	J0]@BIb
us noth	=SGFZaB
us on	?WQZX?F
us or	X[BYFJ<
us otherwise	@NeGDKB
us since	YHaF@@<
us six	L@^ONMF
us so	K[H6[CO
us that	S.EEjAI
us the	eG9.HVL
us to	M];CR>S
us two	J9aHYMR
us until	LZYC=DD
us with	gEKG@HA
us within	X<[GTKE
us you	448ZYMe
us your	N8EF:We
us ¤	i9PHBB4
us ⏎	/>MV:aa
usa	4hQ=<AN
usage	haI?4JJ
uscita	];O>[@8
usd	AIE3Pl-
use	L^U(1Aa
use .	8NY<VHZ
use by	5JFPYXO
use it	2j7-0D[
use the	l(X3;7b
use them	<jEAC>6
use your	]:aG=I>
use ⏎	ZSG;9@Q
used	;qHTH*C
used .	;aNd<F@
used up	X[?5Q;J
used ⏎	D^HCVA=
user	G0B8_Y9
using	HCG9[5b
using it	TC>C@Da
using the	E]ZMCJ@
uso	PZM=QGD
ust	Y:Y4OX4
ust .	KFWI<^C
usted	J:@Vf?P
usted .	M=WXZN;
usted no	CDGOcJ:
usted nos	YBAZ9J@
usted puede	cF;M=OX
usual	Q;RX;<g
usual .	R-EPM?h
usually	J;F@E]a
usuario	TcNE:ED
ute	U[X;NB<
utente	BLPY8La
utenza	PA@AUDV
utile	gAAD5EZ
utr	QOOO=NV
utr ⏎	QOOO=NV
utrecht	AZGF<L^
utrecht ⏎	@^IH@MZ
uur	AC??.H~
uur in	>CUDE]N
uur ¤	aEBS8XC
uur ⏎	?;C=JEs
uw	:LRZVHM
uw aanvraag	YF?Q7?c
uw abonnement	MKUJWL<
uw administratie	7WJGeH?
uw auto	NW>K9L[
uw bank	:9KaeD;
uw betal	5XB:jD:
uw contract	Kga98H5
uw nieuwe	S>KLFHa
uw opzegg	B.ZDaJK
uw poli	]LaA5D9
uw proefabonnement	CXZGFF;
uw reken	2L7wQ<+
uw straat	>>F>@aY
uw verzeker	WFX92DW
uw verzekeraar	aKMDILL
uw zorgverzekeraar	^EK>IEG
uwe	gIK>6FL
v	EZ?IWOH
v .	KV?UVIA
v v	j=?B7F]
v ⏎	[TI9,^1
va	PDeDFDD
va a	X<]J?KJ
va avanti	Q3mH9H8
va bene	F]PA<[3
va inviata	GFeN@NJ
va pagato	h=:DPG9
vaart	B@@Ad@P
vacacion	F,XSO:^
vacat	KIAGeJ;
vacate	;C^BeG6
vaccination	84?@A=s
vaccine	VIHD7>a
vacuna	UGUB=E]
vado	Z8QCWH=
vaisselle	9EIBX_<
val	Ma;U5F^
valable	>e?76_F
valable du	;Z@A@XK
valable jusqu'au	BUB?DaQ
vale	:OAGg^<
vale fino	OaPH?A<
vale per	<RXLWKF
vale por	>68a3VT
vale un	Q9LF^K@
valeur	HS^G2>]
valid	1RIDDbN
valid after	?aFIAR>
valid for	@X>B?J[
valid from	@EFC[NZ
valid thru	AeLKGP7
valid till	VI:6[BW
valid to	1W5WFCO
valid until	C[WPDV.
valid with	I@MKL]I
valida	BbJC]@8
valida fino	Na=GVE<
valide	OeEBJBA
validez	aV>C9IS
validity	CnFJBI8
validity :	LeMNJL>
validità	9gED6AL
validité	?kDC>F<
validité :	GdHIEIA
valido	DeK@BTH
valido dal	HaJLII?
valido fino	>hOC=W0
valle	SaaKIA5
valley	WIIK5SY
vallon	SUL>WGE
vallon ⏎	OIH@aJO
vallé	OYHU7HR
vallé ⏎	OVIV7IT
valor	W?NMU4B
valor de	8>K8aIa
valor ¤	O=D6_D8
valt	ARQ5S<[
valt op	9]M@=Ha
valu	E@Oa@RI
valuation	I5FOMN]
value	=S<T"Zc
value ¤	]J</27_
valuta	;%3kZ6C
vamo	9CODdHJ
van .	</K:dPV
van :	FQU;_H9
van dalen	EPFQRa=
van de	X*^9I;a
van december	OHOYa;-
van der	QYSI>a1
van deze	c?<HSMP
van drie	LM_LHM?
van een	D9lD;[:
van euro	_QUH5L6
van februari	M<RRPEY
van het	HcN9PEH
van jaar	B=cMHMT
van januari	C5Y>aQT
van je	O=T'a9T
van mei	UG?HTNY
van november	]8M=XI>
van ons	@Z6^I:[
van tevoren	:PeD@FI
van tot	MO6U34d
van twee	Q@bNINH
van u	aBGKVW-
van uw	KYK"g=4
van wyk	XBGNaJ9
van ¤	EUNOXE@
van ⏎	;V8h.9I
vanaf	.CVQ,ae
vanaf april	L;@G@Kj
vanaf de	WCKL?MZ
vanaf februari	FHUOI=a
vanaf januari	7G^_6a2
vanaf maart	4ZHLATa
vanaf zaterdag	>VXLJMD
vandaag	TIJH@NZ
vandamme	PNPAWE>
vane	?WVDCDW
vanish	=mD<;96
vanno	GTUSWK:
vanwege	G<[]:IR
vanzelf	;p:4WJE
vanzelf .	Va6=HUV
vanzelf door	@5aK@IY
vanzelf op	Be1JaL?
variabele	Fa;WWJD
variabele tarief	Aa<WYJD
variable	0nK>=P?
variable rate	>iHGC??
varifocal	F=M[[?8
vas	?UJCaE7
vas a	GEVKaJ=
vasseur	]R?VH;C
vast	IQWE<d;
vast .	D=^A:[Q
vast tot	PZNJIK?
vaste	=ZOS4WN
vat	q<I;HO@
vat %	QAQ<aB1
vat .	GILN[X@
vat at	MSPK:H^
vat return	JDL6NIa
vat ¤	nGIEEB6
vat ⏎	nARS.R(
vault	9_VZHL@
vaut	fX?C>X@
ve	1UaSJEK
vecchia	SZ=I>UI
vecchio	K9^G9Gb
vece	UXCXOB/
vecina	dBC?W<6
vecino	cW;>J=K
veel	RSRIX>.
veel betaald	8IMj9KE
veel betaalde	5];>aJA
veertien	QROKWM>
veg	O>b8WHH
vega	MX:Y3K[
vehicl	DZD=1=^
vehicl ⏎	GSFC=D[
vehicle	Dx9EK;8
vehicle :	H]R7F>U
vehicle is	GeF8=>G
vehicle licence	ChMOHOB
vehicle was	gHNHGFB
vehicle ⏎	<JLRZJ^
vehículo	QdCKQ@7
veicolo	IUGQ>GV
veit	^[T=:GC
veit am	WVVD?JL
vemo	:WHUOKW
ven	@GFAU=g
ven ⏎	D;=DZAf
vence	mEZ/E5"
vence :	>YSJXJ?
vence el	iHY>;A%
vence ⏎	ISD?aCB
vencida	c=BJEKQ
vencimento	W4@]FA<
vencimento ⏎	_:G:LB>
vencimiento	WWI1O4P
vencimiento .	A7a[LMT
vencimiento :	dOW3C@@
vencimiento del	9;Q?8Dh
vencimiento el	@VOHXLB
vencimiento ¤	k<AF;J>
vencimiento ⏎	H_?3a:@
vencía	8BJ>iJ?
vendeur	:CDfSD:
vendita	MQF<=YS
vendredi	ODZFN:T
vendredi février	E?aHYIF
vendredi janvier	O6LLJ>a
venerdì	RHMBH9Y
venerdì .	>YaKYL>
venerdì gennaio	SGBFF;[
vengono	<8f@aK8
venir	QHYA2C]
vent	^[OU8JA
venta	I^QS7KK
ventanilla	bMF6PF:
vente	aCBY,UL
verandert	5aS^@H<
verano	7JUC]SV
verbal	Bj=6?<:
verbal ⏎	Hg<:DC8
verbale	T%I7[=[
verblijf	LaBY=L@
verboden	EXVFTJ?
verbrauch	b<>Z8F7
verbruik	ZFUQCE=
verbruikt	ZAAX;NG
verde	1^Z>4Oa
verde .	@_OKNG@
verder	GN]>[@.
vereffenen	XEGY8I<
verein	OEaFVL4
vereinsheim	[5?_M80
vereinskonto	lF8J?M?
verenig	X[:J7EU
verfahren	I<O<bC5
verfallen	XdDC<D7
verfällt	0i>N6P:
verfällt am	7fLL9<7
verfügung	UAPUBZ>
vergader	TENG>L[
vergeben	[j2KFM<
vergessen	aaFFN@6
vergunn	>aUAPE7
verhoeven	PZDZ>C=
verhuur	RSC;T?M
verhuurder	4fD@OG:
verification	EBH>DMg
verkauf	CF@[:c5
verkoop	I?MIGXX
verleng	6__?)B4
verlengd	QHQ:S@U
verlengd .	QGX<W>C
verlengd met	P@YN?OV
verlengd tenzij	K3CGSIb
verlengen	&dX70<A
verliert	SeCH@L8
verliert am	FfEIFL9
verloopt	1uG<6>+
verloopt op	AaQIEI5
verloren	IYHJ<K]
verlust	<jHEEC5
verlängern	&Ud=0;D
verlängert	F<UBEAb
verlängert .	U0D?WFa
verlängert sich	EK^G3ES
verlängerung	0kT;I<"
verlängerung um	IIaLDLE
vermeld	u?<62F;
vermeld van	nEF=9IB
vermieter	@NQ_8CR
vero	NVBJUX?
verplicht	S<EIAa<
verr	J:AQ]C?
verrechnen	KZM[?C=
verrechnen wir	L[OVFC?
verrechnet	JWM>ZI?
verrà	XN8MZBD
vers	OI<X@<_
vers le	;7AaN?d
versa	aBBF<I]
versamento	U>M&^=J
versammlung	a>FM9AZ
versammlung vom	aABN:AX
versand	AaC9[W=
versare	g:?CR?1
versare entro	hFI:CHA
versare ¤	aKLH?JI
versata	Qb:AOG9
versati	UUC>QFJ
versato	QH<G_;C
versato il	H]I?UIC
verschuldigd	fEMDKK7
versement	Z67aX4<
versement :	>DHdHJK
versement ¤	hBGD*EW
verser	~:1+5;&
verser cette	eEKG@MJ
versi	j;8:I?:
versichert	:h9?4AS
versichert .	?a=A7EX
versicherte	BaCPSD=
versicherung	[CI9Q<Y
versicherung ag	NWFT7IY
versicherungsschein	AXIYOF7
versicherungsschutz	Rc;IMJ;
versicherungsschutz mehr	Ya?LBL@
versicherungsteuer	AFBGfNG
versicherungsverein	XPQIML;
version	:LO>a8V
verslag	M9C?=@g
verso	X<Z<FKY
verstraete	aCTL;NI
verstuurd	VRI^;I=
versé	57ApN3V
versé le	6PKq,E0
versé sur	>]?a=KC
versé ¤	?AEQA:f
versé ⏎	=FKaaHA
versée	>G>j7P<
verte	D[EYNG<
vertrag	FRS8IAa
vertrag :	F[BGXJ9
vertrag auf	W@aOEOH
vertrag bis	9ZHI?FU
vertrag endet	Va4IML4
vertrag hat	QE=KJM_
vertrag läuft	KSQI8JT
vertrag verlängert	8CXJ<Ia
vertrag zum	LPaENJ=
vertragsbeginn	=b>:IE[
vertragsbeginn ⏎	?O_LVKA
vertragsende	.XaMM:"
vertragsende :	7a=QTB,
vertragsende ⏎	?LcE;A3
vertragskonto	:[>IcFC
vertragskonto ⏎	:aCJ_GG
verträge	^S:LGHG
vervaldag	b<^2L<5
vervaldag :	Z>K<TJA
vervaldag ⏎	?BaKdLI
vervaldatum	XP6)S5G
vervaldatum :	c4@AGDC
vervaldatum ⏎	LZC7V@9
vervallen	8N<]iC8
vervallen op	Y8Ca;KA
vervallen ⏎	5GLQkJL
vervalt	Oa<LU8-
vervalt op	LgBGOF;
vervalt ⏎	Q6DUVHD
vervangen	T:Y[CAC
verwacht	U4La-9]
verwachten	j<T:.BG
verwachten wij	kEI>6E9
verwarnung	KDG?ZIP
verwarnung mit	lFHC;J2
verwarnungsgeld	K7A4b=F
verwarnungsgeld ⏎	mGID=K4
verwendungszweck	eK<MHOJ
verwerkt	;Y?XKLW
verwerkt .	D?BYPMY
very good	>cJAZBC
very sorry	=dAUNGF
verzeker	YWW83AL
verzekerd	N_R?ME0
verzekerd .	AbMLCLA
verzekerde	?YYGUJD
verzekerden	MaCG?KE
verzekeringen	Naa<AD,
verzekeringen ⏎	>^TEKIG
verzend	KDB>cJA
verzichten	V=eIGM?
verzoek	O6A7cA@
verzoeken	cMFI@MJ
verzoeken u	cMFI@MJ
verzonden	RPTZG@=
verzugszinsen	fJFF?LJ
vessel	F]A@WBG
vessel :	@[IEcG9
vet	aJK?1=X
veterinario	^?PCPHB
veterinary	OPO0iA'
veterinary clinic	ECXEbK<
vets	Q+R-W6_
vets ⏎	V9G6P>[
veux	?[NLVJG
vez	aFPN-G[
vi	M/HMb0L
via	PFFQU?Q
via de	d?:V>TS
via dei	MUJVR?D
via del	=dJJCJ@
via domiciliër	.BZFiLD
via mijn	d7LB.8Q
via roma	7DHaE<_
viaggio	VT=_4C8
viaje	Hc@1+aB
vic	YZJGGF:
victoria	JZHA<]B
vidal	;TFEOD_
vidange	c?FDDHQ
video	B8S<@]Y
vie	9KHCAYa
vie .	@ONIEWY
vieja	9DQSTOW
viejo	GaYI:J>
viele	5Z[B=CP
viele grüße	9PYEDIU
vielen	BE7F[Bb
vielen dank	DH8HaCa
viene	FOf>SF0
vieni	[<HHTW:
vient	BBaGXJ@
vier weken	QSWTIF>
vier wochen	J8]>JMW
vieren	;QNE@ZR
viern	eCW=IC<
viern de	eLQ?KG1
vieux	[NXKF@B
view	I4C9XZW
vigencia	SfW96:2
vigencia :	NbLD7E9
vigencia actual	FEaNIME
vigencia hasta	?aRIGD<
vigente	^JbA/A1
vigente hasta	LW_H@F;
vignette	@cSBJG8
vigor	HQKBbG8
vigor hasta	OX<E^K@
vigore	<3[AWD^
vigueur	I?OAMS[
vijf jaar	E<R^XLK
villa	QVB6VAO
village	QHD5+Cf
village hall	QQOD:>Y
ville	Gd:9L@Q
ville de	H_@9M@S
vin	6[Q8*9k
vin :	?aME7KY
vincenzo	QRNG5Ka
vincenzo ⏎	NRNH6Ka
vindt	?MQXPDO
vindt plaat	BRU]=L@
vingt	@AdJCIU
vingt jour	ADcNLMH
violation	KBI@dD7
vir	FGMD>Nb
virement	_:0v,5%
virement .	XEITLE@
virement avant	TIIY<>G
virement du	:LMf=MK
virer	y<A1+@3
virtual	^>[ICKC
viré	2DDr/C;
viré sur	?KIi4MD
visa	FEJEl2F
visa ending	L:aACD_
visa expir	IhFK=GD
visa on	S8T9a@5
visa ¤	7HKaHBa
visa ⏎	Ta::^<)
visible	@]JQBJM
visit	NeL6SAC
visit is	@J_MBCU
visit of	M?ISWBP
visit on	D<KBfY1
visit ¤	[KOHRJ@
visit ⏎	XeMR.1:
visita	RTH-:Q[
visita ⏎	ISJ?4]R
visite	YJO:]57
visite annuelle	JHaOLOE
visitor	MdTC/8B
visto	aJ<S8KP
vite	B^JHYJ=
vito	RDN>^FE
viva	XDZBTF;
vo	ELWC<F]
voce	PGUW>HS
vogliono	OZNI@KK
voi	I4_YWV0
voici	P?V=OaH
void	&]0Pd]4
void .	d>BNLLB
void after	1j>N5S1
voie	RA@GQZR
voir	INgB8@I
voiture	@XKJ[LF
vol	T5X>Qa9
voldaan	"^A#~,A
voldaan .	EBJ>[DX
voldaan ⏎	2cI<aBD
voldoen	r17'FP,
voldoen ¤	iJIA;HK
volgen	aaEE;J6
volgende	]&]HCRO
volgende termijn	n=:83>;
volgt	hQ<K9JP
volgt een	iFGFAN@
volksbank	LCaU7>N
volkskasse	<_@X;EW
volledige	@GSGcME
vollständig	9J>HXH^
volta	a9VP5HU
volte	@SCcGBQ
voluntad	H?aOZPK
voluntario	g<@ALG>
volunteer	CVJEC>a
volveremo	hEDG;KF
volveremo a	hEDG;KF
vom	BC@LaTQ
vom .	B<<PX^X
vom bis	<YA-I]Q
vom ist	LDNZWH>
vom lohn	J]CPDG@
vom ⏎	Y.8Oa3K
von	J4<IeUZ
von .	>QN:@Ab
von :	>QUDQDU
von allein	Jf?LHL=
von bis	H2PSEQc
von der	a4Y2RAY
von drei	WCaLFM9
von einem	R:UKNLT
von eur	P03U#aR
von euro	I02B[bM
von ihnen	gQP1O3'
von ihrem	IBS*n@-
von ihrer	H>QT]F<
von sech	9<gEJGQ
von selbst	4_/<P]U
von tagen	_aIPAI7
von uns	M92PREh
von vier	B;_MVIU
von zwei	P;WJSMP
von ¤	R=>jRL"
von ⏎	OLFQ<Ea
voor	ABV-YS^
voor .	Q;a[-6P
voor :	.MRAnBF
voor de	>UE8_<_
voor drie	R_KEDJ?
voor een	8dQELR?
voor euro	LZRKAL<
voor februari	dWHHDK<
voor het	V5i;K<D
voor januari	b0N)R3Q
voor je	JNV;T<Q
voor maart	[@LWEFL
voor te	?;UZXND
voor twee	?e>GAFJ
voor u	CCa?a@P
voor uw	7Y2QY7a
voor ¤	)8^2Hr"
voor één	YU@MXN@
voor ⏎	IUB;^?>
voordeel	S=Ja5H7
voorhand	?ObKFL>
voorjaar	I@MI;Za
voorrijkosten	U?MM[K@
voorschot	k;:7PB;
voorschotten	[@GY?F=
voorstel	=c8:UXL
voortgezet	M9iMDLD
voortgezet .	A=gNJME
vooruit	;]FK:M^
voorwaarden	<UULPLR
vor	G?YTIPO
vor .	RR<<MBY
vor ablauf	T?]HBJR
vor dem	UDMPL?N
vor der	9A[WL]9
vor ende	V@TLUNA
vorau	aBaB:E=
voraussichtlich	.GOi0@X
vorauszahlungen	n6=HD61
vorauszahlungen ¤	S=AUWB7
vorauszahlungen ⏎	nGL64AI
vorbei	Ce<SKDQ
vorbei .	;eA[DH;
vorder	CJKHaMD
vorgang	E>LDLLa
vorgeworfen	ZGHB:JS
vorgeworfen am	ZGHB:JS
vorhanden	IaAE<EN
vorher	?ERLLFZ
vorher .	8MbG]JH
vorher sonst	9VWJIIT
vorig	S9QT8G[
vorig jaar	Y>MXBKL
vorige	jKD@?AJ
vorliegen	<1YU9VV
vorliegen .	@4QV<WX
vorliegt	F9gCJJI
vormittag	9WUDEFV
vorschreibung	UGUARI@
vorst	<;YDEFd
vorstand	a.F:M9Y
vos	BMILCJf
vos droit	RFJO=a<
vos garanti	QSKDXH?
vos soin	XWLU9LD
vostra	=ZaD@W8
vote	a5:<[7S
voted	DGL_Q<K
votre	9BLYaMQ
votre abonnement	IaX7=9A
votre adhésion	A?bMXM?
votre assurance	U<a;VFK
votre badge	GbGLCL<
votre banque	eEHMALA
votre box	@LaFBFT
votre carte	3QMbH)T
votre charge	XP7BaD/
votre chèque	a<BQV=4
votre coli	F;=S:aS
votre compte	(BAXm:P
votre contrat	iEL4D8Q
votre cotisation	YJTCRE<
votre demande	VS6:^GC
votre espace	NIaDSH=
votre facture	a=<RPDF
votre faveur	"BFtFF=
votre fidélité	@TRAG]C
votre forfait	;;ZM:>X
votre lettre	<1hA_E4
votre mutuelle	X>IQPK@
votre nom	O?UEAH[
votre part	=<[TVPT
votre présence	NHDJFLa
votre quote	WLIV@LF
votre rue	@FQJH[Y
votre règlement	[VI@MJF
votre titre	NSEU?KQ
voucher	=w;Q@I"
voucher for	AVMb?BA
voucher ⏎	IiBSG,6
voulez	BHd>8?R
vouloir	oEAF5LB
vous	IMKd=MO
vous .	U4TATET
vous a	VSQ6PG9
vous acquitter	cKJICMK
vous attend	9S4a<RJ
vous au	S]NI?I;
vous avez	F@RPdBI
vous aviez	;<GZaG6
vous convient	ABSFEa@
vous devez	hDQ:=H@
vous disposez	aJSE=MK
vous déménagez	H;bH[L<
vous en	VcH9BFE
vous est	3@KaV<b
vous et	V;:VLHX
vous informon	EU^MIN?
vous le	RaTICN,
vous même	iQJF2K:
vous n'avez	EL2Nb=W
vous ne	67a>R;^
vous nous	^f@9C?M
vous parviendra	P>BTSLY
vous payez	ZG_F>KH
vous plaît	Z@LX?DA
vous pouvez	O>a9B7X
vous prion	iDKD5K@
vous préférez	AOiK?D=
vous recevez	BOVT@V<
vous recevrez	:>?k9?O
vous remercion	hCMCDBA
vous restez	KgBD7GJ
vous sera	37<sWV7
vous seront	9=@g8IZ
vous trouverez	cTX==GA
vous y	@KaMWK7
vous êtes	.XL6]dJ
vous ⏎	6CS9VPa
voyage	>R;KDJ_
vr	V;DDEC^
vraag	RFbB4VA
vraagt u	^a=K=K?
vragen	d@OX18K
vragen ?	;@@aRDJ
vragen u	gHK<:D@
vreni	SQL];I>
vriendelijke	@?ZMO[Q
vriendelijke groet	B;WAMaW
vriendelijke groeten	BOWXSM9
vrienden	@6f@_A:
vrij	)>C:67u
vrijdag	]HPJK7M
vrijdag februari	I_LLHL>
vrijdag januari	UAT@T<S
vrije	V=VC?Da
vroeg	J0L:eEH
vroom	aP9BAYK
vroom anneli	UKJZUJ:
vroom ⏎	_S=74:W
vs	:YFC9Ea
vto	_SB=GC9
vto .	_SB=GC9
vu	PINT2@_
vue	CWA?<Ja
vuelta	16Nf9A[
vuelve	@<RFEFb
vuoi	L9OC4_a
vuole	JOgAH>+
vve	d;?HL@Q
vystavení	q<@8%@6
vzw	PNQc1C5
válida	:UFBY[8
válida hasta	BaNFGT<
válido	LNUH>KQ
válido hasta	<b^CBO,
véhicule	XN><XRD
vélo	JC=C;aX
vétérinaire	JVUCVG9
vétérinaire des	CYREZI:
vía	[ESI=KU
vóór	aROJ*FU
vóór .	l8NH5>7
vóór de	a>VE;K?
vóór december	2ca7Y4E
vóór februari	D"OW%Yi
vóór januari	a8NP=VO
vóór maart	[TOQ>JB
vóór of	dP?S8H:
vôtre	IPMD;Ga
vœux	X?WAKHM
w	EaRA@RP
w .	MVLO=RT
w e	a>JH@MR
w ⏎	NGaOKGJ
wa	OY9BV?N
waar	LAaT?IM
waarborg	P_GD?E?
waarborgsom	TY>;T?9
waarde	CAUA8Ia
waarvan	H=[ESFU
waarvoor	K?DDWYQ
wachtlijst	aL?JTDG
wage	575pI,X
wage on	H<KcL@2
wagen	O5GXJUR
wait	O[KW5W=
wait .	AP6ITUN
wait for	cC<_.5J
wait list	[_W?M51
waiv	?7AMj<E
wakefield	HH=LaIY
walk	:V;WdZ0
walk in	4VK?aTB
walk ⏎	<XFC_GK
wall	OXK4YMB
wallet	EQ8JGe>
walt	BDC=W@b
walter	KE@U]IR
wann	?KXEXGM
want	_GV&RMH
want a	GL=GG>f
want it	^D]<S>;
want the	[aJ7.QF
want to	6P^;_V9
war	CK5Bj3[
war am	L;EXBG[
ward	0L@ZC6c
ward ⏎	<TH:8@g
warden	NaEE;BO
ware	J@@PPUP
warehouse	FF6j"aG
waren	H5DVRF^
warm	J^M-?8S
warme	aEBW:JV
warn	aVTCNA:
warn ⏎	aWCJFKF
warrant	bWG=EQ5
warranty	<gN8SAA
warranty card	FiHJ>B2
warranty certificate	LhJNHI:
warteliste	FaPLEN9
wartezeit	BOaMFMD
wartung	?kY<AF0
wartungsvertrag	AaYB9D;
was	:B:^iEU
was .	b6GCJHV
was approv	HO@h3DD
was cancell	aA@c'GX
was due	70BRtA:
was for	=kAEFC9
was grant	RfIO:@2
was in	ZXNDCJ:
was issu	UcG?AAA
was last	IWZLDJ?
was not	]T>H@^2
was on	37YTYI_
was op	C>_LBJW
was paid	a6G(L>]
was park	aINLINE
was payable	JGN>YLZ
was renew	HF/C?Fi
was return	S?C@[JP
was taken	?O?:P]U
was the	JaEGALY
was to	:@LHkMD
was ¤	J%DN?b[
wash	2V<7RJa
wash machine	:Y9FR?W
wasn't	kYAB?A0
wasser	X[NQ8;G
wasserverband	PJM9[LG
wasserwerk	N>@EKBa
waste	JLM1e<L
waste water	@KOMUM_
waste ⏎	hFKD;IO
wat	G@^ES;S
watch	'a/QbJK
water	j*T0a*Q
water .	^7D>^<6
water arrear	fMOB9LC
water will	BBKJFEe
water ¤	fLA>FBG
water ⏎	_XG:DAL
waterbedrijf	>JKU^HG
waterschap	P>COT?Q
waterschap de	]NNV8KM
watersysteemheff	XGJ>TEK
wattle	@KBPa<W
wattle creek	F?MIWJ_
wauter	AYWCSH:
way	TDTaM><
way .	MH_@_7@
way and	>NHh8EF
way ⏎	F7AW<XX
ways	gRK=@CM
we accept	FADVbJ>
we af	IYHYQM@
we agre	oXL5-G6
we are	I_QO1DU
we ask	wKN86D*
we call	[7F<8@e
we can	c4ZF%VR
we can't	DuH>'3J
we cannot	Pe=Q/Y,
we charge	XH>K8?^
we check	<YUG<F^
we collect	=Q6ZXb-
we confirm	49H<mFL
we could	AIDQ5dQ
we couldn't	hU>?5B<
we de	aU?K7LX
we did	UWOWCD=
we do	I[T<FFT
we don't	AhQ3K7L
we expect	c>IICKP
we get	Y:?@a[6
we give	_GI@7?Z
we got	?V;eHF?
we had	VCCHcI9
we have	U@;GnH>
we haven't	[ZG;>]1
we hear	TD^I2OE
we hebben	D5Pc]F3
we hereby	C>LKBMh
we het	=*lDPIT
we hold	PQKZ*;U
we hope	2J_XP?[
we je	eEJG=AN
we keep	YRJJ0;Y
we know	_MP>8ZJ
we look	^;=F1@f
we mail	LBEa8GY
we may	PkOA5W"
we miss	X<I;=ZX
we must	e5hF8:'
we need	^=aB"CZ
we never	^ECT7=X
we niet	aDJKZK@
we notic	EHHPWX@
we op	/aH9hAH
we owe	4JNl3JP
we paid	eAY18JU
we pay	9<Vo5<B
we receiv	U;IGLJ[
we receive	aAW75GY
we said	VPGYJE9
we schrijven	OQT@YH;
we send	:AP]>I^
we shall	^QZMR>%
we should	VH@47V[
we start	GUHaM6H
we still	O:V>7Fe
we take	b=V6H?Y
we then	:ZSJBKZ
we tried	mR@=?@N
we u	E@UN_OL
we were	BKEWaC;
we will	/>aYkBB
we wish	[3TVQ<R
we won't	DHR0h=B
we would	[S7<2[S
we write	8aL>EBT
we wrote	[XGERF<
we ¤	^5XEXK=
we'd	[X?DAIP
we'd be	eO?>9X6
we'd hate	OlBA7A7
we'd like	IJ;>=Lg
we'd love	LCK^IK<
we'd rather	PSFGDZ?
we'll	/0US_Ob
we'll be	:FI=[Ac
we'll cancel	fD9@=EX
we'll carry	Z6WG=?W
we'll charge	"DV3x7F
we'll collect	<XN9f@M
we'll do	<OXH]MO
we'll give	DH<=QgG
we'll have	h98N/=Z
we'll hold	?J?Y=>]
we'll keep	a5c2Z=(
we'll pay	,TBm-SM
we'll post	A;G@d>[
we'll put	UZPNDD:
we'll refund	BGIY9Ka
we'll renew	3/p@SDJ
we'll send	C,^]COU
we'll take	5Lg+_GJ
we'll try	]9>QN:P
we'll write	V/QJCLe
we're	M4;UUCb
we're chang	8-Z=;:o
we're clos	CaKZZ>/
we're in	;CM<?a]
we're sorry	IM>fRF5
we're work	?=KCEaT
we've	KDGEfTC
we've been	WhQ=9<5
we've cancell	;5FAgKU
we've got	X6aTKBG
we've had	JG[S<PS
we've look	:JDa:[N
we've not	a_CA>E:
we've put	CXB3_UG
we've stopp	QaBH2I^
wear	Z6C3T1k
weather	LF>3]7a
weather permitt	IDG<dB>
web	H@WZ?ZC
website	^e4BB9I
website .	bJ?HEDT
website and	Hf=MEHI
wechseln	@VMGWLS
wed	M0B&X;n
wed feb	T?BC=@e
wed jan	E@T=a?X
wedd	MPBLAa0
wednesday	J3XD:Ij
wednesday february	:@JLKJg
wednesday january	M4[=OJa
weds	]@JI6@_
week .	8MJhGFT
week :	T:HYCVO
week ahead	ZI]>U=@
week and	>aa6N@H
week at	YYANFQ2
week before	cIV:Q59
week end	QUK@ZC;
week for	a>>BJb8
week from	a]FJG@3
week is	FgEEDH9
week notice	KMHE8G]
week of	?ZTJVQE
week so	O[>Y;BR
week start	R:HJ:@c
week to	NZ@N[N4
week van	@LGWTH[
week you	c>LHUN@
week ¤	OYH6U@M
week ⏎	HYLbC89
week's	U=S>UAS
weekday	FDN>ZXR
weekend	NCQ7@eL
weekend .	a>G>XM@
weekly	K0ai8RC
weer	A=lON8@
weer een	Y/kE<F/
weer op	KYQSCJ<
weet	b@BFPK=
weg	KYQ8A8W
weg .	aa7PHF8
wegen	:EXRY?U
wegen der	?SaYSF5
weggooien	4;REpI;
weggooien .	7>NFmJ?
weil	TDQON?P
weil sie	N<XWBKP
weir	OU@XOGO
weiter	6Dy>?HF
weiter .	5LeCECQ
weiter für	?Q]JHAE
weiter jahr	Z7ZF:FR
weitere	i6ZORB+
weitere ankündigung	eHIKAMK
weitere monate	@QcJBGF
weiterhin	c7d=;D9
weiß	WM<WKCL
weken	A]bTI;:
weken van	?NkLFJ6
weken voor	KSXHCI>
wel	BQT:aDE
wel .	XV@FQMB
welcome	;MLMXO[
welcome .	[9[CA;S
welcome to	4Z;[6>^
weld	aMG^>E2
weld llc	dPITFI4
well	I7QaETT
well .	L<Ca:<c
well done	??GhS:G
welli	J;G@S=c
wenden	KX<K_N@
wendy	<OGXN:V
wenn	dDU@?DN
wenn das	eD<EAMO
wenn der	n;S?:H2
wenn er	T=CHLKc
wenn nicht	G9ZCFZO
wenn sie	UNRO9CS
wenn wir	QYR8WC6
wensen !	>QWLHLW
went	4)]8lDW
went out	A2cN]X,
went through	;RH@iF7
went to	50U7a?^
wer	eZO5A?<
wer nicht	YVUG?GC
werd	aJRB:KU
werden	J;ILNIc
werden .	V8M=HTY
were	U-:Oe5X
were out	P6GKTRW
werkdagen	e@aF7H6
werken	KIF>MCa
werken .	:[AIWNU
werkgever	9b7ZMJG
werkt	T[/BUa6
werktagen	L@YKFOZ
werte	CX[VTB8
wertstellung	HBDc9BD
weserland	BSAZ:HW
west	K[B;N<V
west ⏎	CVECN?a
western	T3@O=aU
wet	PASCU@Q
weten	8TVLH;W
weten of	C6ZGHI^
weten vóór	?RICBE^
weten ⏎	Y?AJ]ME
wettelijke	XID_:I?
wettelijke rente	iEDFBLE
wexcombe	PU@FUCQ
wharf	UD[9KWC
what	@GNHd3^
what happen	<K_E^EF
what it	GS9CeH4
what we	Y6U1KB]
what you	B?NI]7h
what you'll	:LPbNFP
what's	QSU?JJQ
what's left	H]RT?F;
what's new	G<_NXMN
whatever	?_a9L;E
whatever is	8lAGIG:
whatsapp	UA^=6a5
wheel	[GCMTM6
wheeler	Q_K@RE8
when	]D?G2X[
when :	?>GVXF_
when i	p5X48C4
when it	BZF5;XX
when it's	=2QE_]R
when the	QWX/KOJ
when we	kKK<P?4
when you	^<?+3_c
whenever	?86SE]b
whenever you	E=9;PaY
where	2RFISO]
where the	LcP7@HC
where they	?T@DWBS
whether	?5]L38k
whether you	F?_EFH[
which	cN]HFH2
which is	aBQ;U=L
which mean	b_F5GAC
which must	aDKGCHO
which the	WXV==F;
which was	=EWKaNP
which we	CFHQeKH
which would	;GKGdLX
which you	OF=?Baa
whichever	>AYAaY@
while	BlI.0^G
while the	JaVH@;K
while we	H:I?6:l
while you	EdC::Z=
whisker	D]RJAP;
whitby	IHR;SE_
whitby ⏎	SIT>WIG
whitcomb	aOUHDM@
whitcombe	]L[@LG:
white	<cGJM-^
white ⏎	@^RVRF8
whitlock	=UBCaFT
whitlock ⏎	@UILaKB
who	D3YDO_a
who has	Z7aD9AR
who have	Y8_JHIC
who haven't	NCYC[H<
who was	@KOYAWV
whoever	GcMEACL
whole	I>ZYaP3
whole of	JRaIaL1
whole ¤	VEGa6H@
wholesale	RTC@UW;
whom	F7XC5Gk
whom it	B;MIGMj
whose	y??>1?1
why	6>K=c]Q
wichtig	BSLK[K<
wick	JEMcGDC
widerrufen	aF=IBLa
widerspruch	b;=RLG2
wie	7)[KgUO
wie besprochen	PHRZ;IG
wie gewohnt	(9OBa=e
wie gewünscht	BN;G_KV
wie immer	E*WVaA,
wieder	IDcUFDI
wieder am	@;SZEKW
wien	X3NEI9[
wien ⏎	S<PT=EV
wife	HCG;_RU
wifi	B@ZMISU
wij betalen	<IKcLJD
wij de	n1W9*BI
wij een	W=NA6E_
wij gaan	M@GF<Ja
wij hebben	?EH0_>a
wij het	R7H7^AU
wij maken	3JKm9JG
wij niet	NM[G6ZF
wij ontvangen	pGK5;J>
wij schrijven	*_K9_KF
wij stellen	_@SNGMC
wij uw	R4U;+>d
wij verlengen	>OaC8GT
wij verzoeken	cMFI@MJ
wij vragen	dPU:8C9
wij zijn	9:]BA^O
wil	XVV<=9G
wil je	QaTE7E8
wilfrid's	GGJKHJa
will	6NBia<O
will .	aRNB9IM
will accept	hKJD@HJ
will be	=DKZWAa
will bring	N7Ei3@D
will call	E0USB?d
will collect	,]F3mEK
will come	/OK[IaL
will drop	R4SWZFU
will end	UY;@WL<
will follow	I@R5gBK
will get	@GJg@D;
will go	YCaRD=J
will have	DeHb)1G
will leave	0RI=aHU
will need	AkFIWH2
will no	VeIF8C;
will not	a]41Z6@
will pay	5Q<jQ;O
will reach	9>CeXEI
will renew	-%fAaFS
will ring	^P<?<DX
will see	@YGc<B<
will send	K7?fAFW
will show	A8DjMD6
will still	M]QG>HL
will stop	9o3=IAO
will take	TDb;GCQ
will then	L^@KUH9
will work	THAFa>U
will you	N;FLHXX
will ⏎	U=Kb>EF
willemstad	c<QJ<LO
willen	MRBF=Gb
willkommen	H_HFRE9
willow	6f;=OQR
wilma	>VD[>DW
wilt	SU^9,HF
wilt u	[UM;3LQ
wim	SIE8ZCR
win	<@K];bD
wind	;UaX-]=
wind up	C[YEEV9
window	OQ<"^ZA
window done	LDL>a@=
wine	7RNK5f>
wing	8IDZRZR
winifr	8[Dc]>;
winkel	J^6UHY2
winner	39DW8fQ
winter	D=WCNfI
winter .	7JIC@W^
winter storage	UVGMTC?
winter ⏎	]IOM?V>
winterthur	aNN>@>X
winterthur ⏎	_QTFEG4
wiped	,a>2XIY
wir	HJ?RLQ]
wir %	hHNL<GK
wir .	:9]AX?U
wir ab	eNa@4K:
wir am	B_Gb6;L
wir auf	EcEFGBK
wir bestätigen	=M><iF8
wir bis	N[M_+P5
wir bitten	a4?.N@[
wir buchen	V=H2^95
wir das	_PCX.E:
wir den	QPM/Z6P
wir die	V6Y?NBY
wir ersuchen	j?EA?G?
wir fordern	aGFNGOL
wir haben	NKG^D:N
wir ihn	KG>IFIb
wir ihnen	@_MU@XJ
wir ihre	INaCPH=
wir ihren	WQU6/_2
wir in	67Hd=E^
wir kündigen	bY:I>M@
wir leider	Il9DGL9
wir mit	@BbB]K>
wir nicht	SUJ],EH
wir ohne	cHKLCMK
wir setzen	mC??AMI
wir sind	=RTEA^V
wir uns	T7P:L_7
wir von	A]B=^C=
wir wie	-3NAdC^
wir würden	SAMC=F_
wir ziehen	FN;3h@M
wir ¤	R?YC;HW
wir überweisen	)DJu7E@
wird	+DLZbAU
wird .	D:P?HIa
wird am	*ZV2^?U
wird auf	KDIbJJ@
wird bis	6D?aCB]
wird das	U]HC=EL
wird der	HWO?>CZ
wird die	NXA9/aH
wird ihnen	@8<o0C:
wird mit	:RI:aFS
wird nicht	EQC9_?K
wird vorgeworfen	ZGHB:JS
wireles	>WA=^WH
wirklich	C;]aFLQ
wirksam	UEEXFM>
wish	H;bUQ=Q
wish for	=SR_DM<
wish to	HJgABKA
wish you	b1T:J:Y
wish ⏎	;EBYKDb
wit	IYFY=5M
wit ⏎	MXCZ47P
with	QU7JMbL
with a	TO6ILaH
with any	Q2QJEeB
with best	6KJ]QJX
with children	GNEI=I]
with dr	F@ET6Fd
with effect	@RHTZFL
with fine	dBLKCK=
with interest	M3^cBL7
with it	JrU178%
with me	hDE>>>P
with no	Sf9O8U1
with one	<D[FIZR
with our	2]NL7k5
with payment	b@K<Q<I
with thank	CHE*t5%
with the	GUEVM3X
with them	_;SE=BY
with this	?<FBQlC
with us	NcT6FHH
with you	4UDdKJM
with your	BDHaJaE
with ¤	mDRX49'
withdraw	OEB2?Ve
withdrawal	?%bHBQi
withdrawal ⏎	>BLAZI]
withdrawn	3,VD~O%
withdrawn .	A@[6kA?
withheld	V;EE1Fb
withhold	I@I8WFa
within	>?XaNYR
within busines	[>aOMOG
within days	KBY=QSX
within five	PF]LWN?
within six	EVJ[WH9
within ten	;eGc>E9
within the	DRHU<b7
within two	@3WOPBa
without	kgJ6-==
without a	MbS;J=D
without any	L8aWBI_
without fine	h>IJAI<
without further	fCYF;J7
without insurance	AeKKANB
without it	QlM628?
without one	@jGMHH;
witnes	>BLJJIe
witte	=JVJZIO
wk	HXVJUK>
wks	bUA:5H5
wm	IfJMDH:
wo	-<GPLOh
woche	EXO=RSO
wochen	NQa9DWA
wochen .	@Oa?aQ=
wochen ab	bKILFNE
wochen nach	S:YXTI8
wochen vor	P-kIPI3
wochen vorher	VYBL9IZ
wochen zu	AIKJFKa
wochen zum	>:iK?EO
wochenende	TGMAZ>N
woensdag	5>a7W=_
woensdag januari	<5U;_DZ
wohnbau	^D:OJ@P
wohnung	RT4NI:a
wohnung .	O=<F?Kf
wollen	HO_9YD4
wolter	bQGFI/G
wolter ⏎	fPC:K<A
won	'6=o0a2
won't	>ZAFe:K
won't be	RQ/7eF@
won't open	Fj<H9FK
won't pay	P]Y?;;A
won't renew	[7LKYKV
won't take	6V2>aDR
wonen	9b?EAI[
wood	XAK=)<g
woonsticht	e9A>1Dd
woonsticht de	bBMD>LS
word	@'ZQ?8l
word ⏎	5:XC5Jl
worden	_Sa6CD.
wordt	A<aWB>T
wordt de	[8aJ=M@
wordt het	H4rI=L7
wordt in	19^h7EJ
wordt niet	;t.AUB@
wordt op	Y1YP3CH
wordt per	W?ML?LX
wordt stilzwijgend	Y:_NENF
wordt verlengd	>?PHBJ[
work	0UCgJFY
work .	?VBQT0^
work :	BEFZDNa
work day	=XE^VG;
work days	CDSd_G4
work hour	ENE@ZF[
work in	6TIWBaD
work is	YLK:WFU
work on	AH8a2P]
work out	W1S^<BF
work permit	GRaMMN4
work until	FSGEY@Q
work with	JTB>PIW
work ¤	QLI=YLG
work ⏎	N_?OGRC
worker	0U7_YX>
worker :	@[IX:HK
workshop	GQNBa;L
worktop	V;B:6]V
world	@JKKHGc
worldwide	?VTHKY?
worri	GV[K@R@
worry	K;<8QKk
worry .	V>ICX@T
worth	8^QS9d?
worth ¤	&[TY7cJ
would	mRP2;IB
would be	hZ@4>-I
would go	AfJFE<A
would have	;AM<jFQ
would like	JK@K?Va
would love	XU:FEXD
would rather	6W[_=J2
would you	hQaI1:(
wouter	>EOYRCR
wrap up	;TMH=VV
wren	7UJXVDY
wrist	XX?U*@T
writ	MIkQR:>
writ about	aU?GEHF
writ by	98aGEHa
writ not	GDbOMOD
writ to	FMa>YFC
writ within	b?UOLOE
write	R;nJ+8X
write the	jFK34KX
write to	REk?/8O
written	M8m8YAC
written notice	<%oK@JX
written off	IHMCgM9
written on	X]DBWI:
wrong	F:BPfNF
wrote	UQDC_F6
wulp	Z8?C1:a
wulp ⏎	Z8?C1:a
wunsch	7MC:VR_
wurde	C'CSeaK
wurde am	D8EQXBd
wurde maschinell	D:ZaJIO
wurden	L=IS8X[
wx	=cCFVAE
wx ⏎	?bFGXAD
wyk	XBGNaJ9
während	W:<G=W^
während der	O<>H@W_
wäre	KD9:dCY
würden	P@LW;D[
würden dann	aONMBOM
x	Q:8a]@?
x ray	[IN>1Na
x ¤	g?2NSL'
x ⏎	Q89bWD3
ximena	XDP;7G^
xx	KE7TaML
xxx	T8AVEUV
xxx xx	@EJ[?J[
xxx ⏎	aFOMNNE
xxxx	XTOQP?2
y	ROE?MQY
y a	^-KQYD1
y así	D9_LaKA
y despué	QWU@=IR
y diciembre	aF;J^N>
y el	WKEDA:e
y la	];R1Q=R
y las	;:^GFK[
y le	EGQaBJ>
y lo	L:PI[IP
y los	RYLFOJ<
y mettre	Y?aOLNE
y no	>AZFP;^
y nos	NVNCWL?
y que	MENScK4
y se	GGU9O?Y
y si	@#h>VSO
y solo	HT;I]a;
y te	B:MI[^>
y un	>RRaGK5
y ya	YS?APFQ
y ⏎	:UNIaIP
ya	W:R-d6K
ya está	_)F7cEE
ya están	?;SJQM^
ya lo	N[@OPK=
ya no	KMR5Y?K
ya pagó	fGKK@LB
yann	X@ERSER
yard	W:GCW-^
yd	nJBG7A9
year	FY];H@Y
year !	^FTHA6Y
year .	BSfMHJC
year :	BR6VUMS
year ?	YXTJI@:
year after	J;aNYN@
year and	PdMKFF@
year as	J_FVNK<
year at	/JmF<X*
year end	U7NUNGP
year ended	S@JQFKY
year ending	=V:38Am
year ends	QC;E<Fa
year finish	[FRL@I=
year fixed	8eRJGH9
year from	XYTC?Q>
year guarantee	?YCCZ9L
year if	EWYKJK<
year in	Q_RBFE9
year is	XUXE:BG
year of	FBaFd5D
year old	7aaU@R+
year on	<;^Zb@0
year or	=_?]KY8
year so	>a??9F[
year to	;U]D96a
year unles	A'[H@GY
year we	6h?BJQK
year with	<<NC_?[
year without	<HTYILY
year ¤	EEaHe<)
year ⏎	WLX,AOQ
year's	oKO1/'L
year's cover	V6aMLL>
year's price	^SMKEA<
yearly	SOSR@4S
yearly charge	aKOCHNL
yearly plan	?@[J9IZ
yellow	OTC2L7a
yes	?FU8DlI
yes .	D_MKFS=
yes by	@;@GIeN
yes ⏎	=ORFaFQ
yet	^QP3*RN
yet .	NUA:4=a
yilmaz	Jc>S@GK
yo	kATL+<=
yoga	9T^C;YG
yolanda	W8NBQIX
you	>RGaUNK
you .	IZNXMQ7
you :	;Oai/6I
you ?	<XaS(X'
you a	HI:NLI^
you about	d<KXGFL
you accept	:>I_D_M
you after	kPMA8L9
you agre	fBM<:I[
you agree	EDEFFUa
you all	=>IZP?a
you and	X:HO]PJ
you another	NjAGCB7
you any	BOiLMH;
you are	;7[JRYa
you as	CV9LSa:
you asked	MECOI3c
you at	3@?aIJ^
you back	@R;[>d9
you be	MXV@HXG
you believe	YaGKHI5
you book	,TB<RhE
you both	g?CCEBP
you bought	.a9KW3T
you by	52Xw9DU
you came	RVRVIE>
you can	8KY=[/e
you can't	6V=A-a_
you cancel	<0WFEB^
you change	<<FC]I]
you choose	BaIBFZ9
you chose	W9CTN=P
you come	T8YJWAU
you could	AX;7@^N
you days	]QOH>FD
you disagree	R<EI?Ba
you do	YNKKS.L
you don't	BB_aT:K
you down	MQT:NCW
you drop	p@IC<E3
you earn	FUIA2<c
you fancy	9SHW?>Z
you fly	CX?;Z5T
you for	NB6Ud=F
you from	NZ>?Z?;
you gave	7DNYd9O
you get	W0Ni%3R
you give	:EdGNZ?
you go	4XFUa>?
you had	XFS;BR^
you have	XNQ:DRP
you haven't	OaU913S
you hold	8TOS_DL
you join	;<LE]TY
you keep	_aU50A=
you kindly	[PJR?EA
you leave	L??;.;l
you left	GZGWN@>
you let	i:RGG?I
you like	MDO0K_P
you make	cSS<BFE
you may	7T[HISU
you miss	b=IN5NT
you move	LXL[EK9
you moved	AhBVP@.
you mr	>HI>lI3
you must	MfJ?,RK
you need	7PaNX8P
you needn't	"#Laa@a
you no	>XO:]FN
you now	B>J7fFY
you off	F4cRb8:
you on	:F=zF;J
you order	CJC,WeI
you overpaid	5AIgV@E
you owe	o;C"_M3
you paid	5?SSoA?
you pay	6aS>W)c
you ring	aI:>Aa3
you said	mM73T0(
you say	6PXN6_B
you see	TOHDXF8
you send	Ba>@7aU
you should	^K7Q+VB
you sign	U[G%R[7
you so	IP>>[EV
you spend	D>KEHbB
you start	;X]dD=,
you stay	VQYAW>>
you still	To78B8K
you switch	QZ=I?Y<
you take	[PFC@OM
you tell	29la<AJ
you that	B]GU5SN
you the	I9JfUCD
you think	GJ=TH<c
you this	6aENRY=
you through	2aRR7a+
you to	U^A6Z9C
you told	EE:SRE^
you took	5c::a<U
you turn	C=5DhAN
you two	_^DHF<6
you until	aQ>SS8.
you up	_aA@9V1
you used	W/MaHD6
you wait	2bBa7Y=
you want	_GS6WHF
you were	t3H=VC=
you when	=9PZHAb
you will	:W;aO4M
you wish	3O^@]N:
you with	Fc:A8A[
you within	9^T^CL7
you would	AaUV;W)
you write	ARWX@IK
you ¤	<>=~(JG
you ⏎	]D._@FP
you'd	I_PG9>Y
you'd be	6Y>GCTT
you'd have	JcOP?D5
you'd like	9^O5RBX
you'd rather	[)^P29W
you'll	"n?{?"M
you'll be	7f;h"4N
you'll find	;=Ha;@c
you'll get	AKDr+7C
you'll have	1AY^W9X
you'll need	PhGE=I?
you'll pay	B^[ANC<
you'll see	A9CdRHB
you're	OPSTX8G
you're a	ATQN>?X
you're all	7.AYW@W
you're away	T8AAABg
you're gett	Y<bI?RE
you're happy	@INKSLX
you're in	<Jh]H=:
you're leav	CNNP^L=
you're not	k:=AO?T
you're on	cNB1Y33
you've	MaCGZ2I
you've asked	F9XDhE3
you've got	_S?BS=F
you've had	^lP:-5.
you've paid	c0PP6Eb
your	CaAYSJK
your .	Q2@dTS"
your account	D?OrR99
your addres	2R0T<Tf
your agent	MUK^BG:
your agreement	@_a@XF)
your alarm	Ka;DWH/
your annual	VNU9XCO
your appeal	NCNH_M9
your application	YE?K8?]
your appointment	I6I9/Go
your area	:FX>Gh7
your autopay	>I@9KEd
your badge	RX]MR=1
your balance	*bEN^9>
your bank	88Byj="
your bill	?PAHbNL
your birthday	GOJCDcE
your boiler	3W@97>i
your bond	NF_aB?5
your book	k6Q2=?M
your breakdown	HdBJEJB
your card	Q3caW?:
your case	a3K_BFU
your certificate	IaEMVK5
your check	[=DaFC>
your cheque	]8C,ZS/
your child	F0HW7;g
your child's	aDGV?@K
your claim	8+Cy-PO
your code	CaU?>Z?
your contact	AbDA@]4
your contract	@T]:NLD
your course	ZGJO>BP
your cover	8gJJB:U
your coverage	VWIJVJ@
your credit	U1P.]<]
your current	_-Wa&MZ
your daughter	aX@R?F>
your day	Ib7C8?T
your december	]MHY8FA
your deposit	PL;YX75
your detail	ChGSBJ:
your diary	>YUJHIW
your direct	W6?9aGQ
your doctor	CMFB9Ia
your door	R:+ZSa2
your driv	=aFIE_4
your e	QOT5MVX
your electricity	c;HP-@a
your employer	GF@E]DT
your employment	D_L=;IW
your energy	>iAG>?R
your entitlement	VeFABC6
your estimat	cVH5>IN
your faithfully	R2VEYLV
your family	aKC:UT7
your father	W=J@SKW
your favour	BWM_BJ?
your file	<7S7bCc
your final	U4DGX@T
your first	L1*A4rZ
your fixed	4dK9P:N
your flight	cLHQ><@
your fob	@PJK_H<
your for	<D[X=B^
your form	9SDLWLY
your free	+fa7"%H
your gas	aQA7Y<K
your gift	UKU9[;L
your glass	PEMD>Ga
your half	n^A11:8
your health	KDE9S<a
your house	jBET8?A
your id	K^Z?@=N
your information	@AK@YG^
your instalment	eAW6FI5
your insurance	PI;L1Dd
your insurer	SQE0VFP
your is	PUOa6AL
your january	ZEOFXA8
your landlord	4?9bXD_
your last	<LN6ZSW
your late	;]M=fL>
your lease	AX_7JBB
your letter	+AU8m@O
your licence	kCEJ.RM
your line	[RC@@GN
your list	:R>?_NJ
your loan	9TF0SZa
your locker	STPCUT/
your medical	FEF8YGa
your membership	4U[4E1Y
your meter	C??PFIg
your mind	]US5H9F
your minimum	Fe=HQCB
your money	.F^PF6c
your month	+yCG-30
your monthly	R?EGh9A
your mortgage	LJA8j>E
your name	DGM,<gZ
your new	R3?0s,V
your next	X#Z:B[a
your nominat	FLNcAM;
your notice	'I]SUCS
your number	iCG2CRS
your old	E_/_"KU
your on	KJDc>M8
your order	R:EVF8X
your own	UeEJ8SD
your package	:JaDWa:
your paper	E]HC<HV
your parcel	16I[K]a
your passport	?a@YO8L
your pay	15HTi?G
your payment	KS66][G
your pension	X(8gF4L
your permit	Ya=JFGB
your pet	I<<FYJb
your phone	WA=SOPI
your photo	aMBa7:8
your pin	5_CaACM
your place	aaAB=HC
your plan	k1FMC5Z
your policy	eT[=4?<
your premium	9aAYK>Q
your present	UJM:WVD
your price	9]@SZUC
your rate	FSOaFK7
your receipt	?C<SCYZ
your record	4/BNc;c
your refund	DELa8ET
your registration	]O;<<WT
your rego	?NDMaI?
your renewal	U44U[Ec
your rent	jBU>DD3
your rental	G[QVCK:
your request	1+SDg<[
your return	A9Ca4<^
your right	SbDGDKB
your road	<ENFB[Z
your roof	D]E>GUG
your room	NiU?DB/
your salary	S=EO_>@
your saving	4MSY_Q@
your season	BJX=fH5
your seat	iH43VX-
your service	DFKQ[Y?
your share	X2Wa<:3
your shed	=[C[DEM
your shop	GAHc;CU
your sim	ETX;La4
your six	HBYF;H^
your stand	N>G;^EC
your state	;=NXAJ^
your statement	>INOSN[
your storage	>VaICK9
your street	2CC:4sA
your student	;OMXEJ_
your subscription	NIc2M-J
your supply	a?GE?C]
your tariff	R[;L<C]
your tax	E2@>V>j
your tenancy	3Q=8hDP
your th	IaP@TKB
your ticket	5H[aY3E
your time	4XGLUTF
your to	T>;^[S,
your travel	<X_I>RA
your trial	?7aCBa:
your two	Lf:7W;?
your until	<KZCWES
your vehicle	lLDECAH
your visa	LQZ[EM9
your wage	LA>ZM4T
your wallet	>GG:7gP
your water	JXD>6K_
your website	Ke?OGJB
your windscreen	W_GIFT8
your work	<>_[;E]
your year	;eLBS?<
your yearly	NMON:A_
your ¤	:I?e_<@
your ⏎	G8MR_7S
yourself	MDN^;P_
yourselv	P9^CUDF
youssef	>aGJ?K]
yr	=_8PaK9
yusuf	Ro<ML<&
yverdon	W?RBSIM
yverdon ⏎	S?SDVLM
yvonne	FN;ScC?
yıldız	j@=8FHV
yıldız ⏎	eD<:RJP
z	HDL.+8l
z .	M@aMLOM
z ⏎	KILE9Ec
za	a&9Y"LR
zaal	NND92?e
zahlbar	Z8IDZD'
zahlbar bis	Q1F"gJ0
zahlbar in	eMNH<KI
zahlbar innert	bUHDAM?
zahlen	U8BXLKO
zahlen .	XBL<ODT
zahlen bis	s>@4E86
zahlen eur	eJMH?MK
zahlen sie	XG;G0Xa
zahlen wir	-P?s2IP
zahlschein	w7KS)G6
zahlt	F5HPb@R
zahlteil	aIJKCMK
zahlteil ⏎	aIJKCMK
zahlung	JM1HjJ&
zahlung bis	[EH=S8@
zahlungsart	EE@;dJC
zahlungsart :	KG@=^LD
zahlungserinnerung	ZGG>WJ<
zahlungsfrist	_@E2RB:
zahlungsfrist :	UDI?TG>
zahlungsverzug	hH=IDNL
zahlungsziel	k/>%P6.
zahn	aHTJ?MG
zahnarztpraxi	VDG<VHO
zahnarztpraxi dr	MGK@]LC
zahnreinigung ⏎	dJNJ=NK
zanchetta oreste	K9[GYHU
zanchetta ⏎	L[YGQG:
zanon	WZISFF;
zanon ⏎	ZaK>NG<
zapłaty	m<>44;5
zaragoza ⏎	IaQF@GJ
zat	a8OGRAH
zaterdag	PJPF)WV
zaterdag februari	WETC6FY
zaterdag januari	*MM9IaX
ze	?S=VE6X
ze niet	EELd>G9
zeg	@Pa[9G/
zeg dan	BWQLGM>
zeggen	eJ[5:R0
zeggen wij	lC=E>K9
zegt	>:[HVLS
zehn	Y8aRLL?
zehn jahre	V<_WCND
zeichen	R?OKZKA
zeit	?D>Qa9^
zeit .	IMDJbM=
zeit vom	TXG=KKQ
zeitraum	G.?VX@[
zeitraum ⏎	U@BWJFJ
zelf	oR:%LP6
zelf over	l=<<AE?
zelle	UGM?>[D
zero	aJX0WS#
zero .	W=I=]M6
zes	PPa;LRA
zes weken	EY^<QD=
zet	E([=Z[S
zettel	R=]T<BK
zetten	I2hHIIP
zetten we	M<dNHMG
zgraggen	XcJM-=@
zgraggen ⏎	M_NB7KH
ziehen	HIJ'k8>
ziehen wir	MHS6_C3
zieht	_FQDOK>
ziekenfond	Y<?ZOG:
ziekenhui	V@G[=MT
zien	O:C=P>a
ziet	BOL>_KU
zijn	KCJG;Xa
zijn op	VNN@2F^
zimmer	C[3=]DQ
zin	=Bn?6S1
zinsen	F[JS*9X
zinssatz	<eF@=T>
zinssatz %	=e;B?U@
zit	CJXQ8aL
zit .	DXWMIN?
zit er	@aLKIK?
zit u	@DaGIY;
zn	MOKNL[3
zn .	TTOXDG;
zo	8GF;VZa
zo ⏎	EICU>^K
zoal	9e@6FB[
zolang	LP8@5]Y
zoll	HDD<W[G
zona	KcDJ5<V
zondag	CQV:R9U
zondag januari	C9aGCB^
zonder	ZYTA.MK
zone	TnB@A*A
zone b	J]ULGM>
zone c	?LS9@E^
zone d	DbILF@B
zone k	GdLLEI>
zone ⏎	VaF9a<0
zoo	RW>B=;W
zoon	WV<HPKR
zorg	I[EG^K>
zorg dat	Y^C:UK@
zorgt	NVP8VA<
zorgt u	NWM8VA<
zorgtoeslag	U@Ba<E@
zorgtoeslag ⏎	YACV=GC
zorgverzekeraar	QOB3X?U
zou	a;DE9Ha
zr	W]RJEI>
ztl	TeGE?I8
zu	j8E<PRE
zu %	N=>?Bf9
zu .	CLTV;A^
zu begleichen	kCU@9H?
zu bezahlen	iJLB>K=
zu den	@DV?fFA
zu ende	>WWZAM;
zu entrichten	p6D&=U2
zu erheben	QI:GPJa
zu ihren	F@Gi3E;
zu je	hJK==IF
zu kündigen	Xb9NFOL
zu melden	AKJHBMa
zu rechnung	-LKHmLG
zu spät	REHa=IB
zu tun	<7RR^HU
zu zahlen	X:E*a:G
zu überweisen	hFU9HEF
zugang	P:PFEH^
zuid	SA:XTIK
zuid ⏎	WF?[;JQ
zulassungsstelle	L:F>PLc
zum	N1]D:aa
zum .	VCOQ>EV
zum auf	]GKW7CA
zum ende	K9RGIFX
zum gekündigt	:IMMKK[
zum kündigen	FIfNKN7
zum laufzeitende	I=fMEFD
zum möglich	S:dT;C/
zum und	A_OLAK4
zum von	i=R4E:;
zum ⏎	eBG7IC?
zur	AaJXAGM
zurück	64NaY9W
zurück .	9?ShR+J
zurückgegeben	mIHG3MC
zusammen	T@I/aZ,
zusammen ¤	[4A8Ra7
zuschlag	JCI_@CD
zustellung	]EH]=I;
zustimmung	6;LABCf
zusätzlich	?PWL[U?
zuzahlung	l=BW1@9
zwar	^DU5N>K
zwar bis	eUO:?A2
zwart	XWRZ7D8
zwei monate	NIlIFK+
zwei monaten	=aMMGN@
zwei wochen	a@BMQPI
zweimal	W?L[>LP
zweite	UKX;5GY
zweite halbjahr	SIQD:Ja
zweitschrift	KHJ?_D@
zwembad	LEK7J8_
zwembad de	M[UAO?K
zwemmen	aJMF@LG
zwischen	'RNX.;c
zwischen und	0JN[5>[
zwolle ⏎	Z<Ca9DT
zwölf	E1uT:K5
zwölf monate	E1uT:K5
zzgl	=HMDXaI
zzgl .	=HMDXaI
zähler	OT:;YFM
zählerstand	<67DLDj
zürich	8J<WJAa
zł	a*.a&.<
zł ⏎	X+0a*0@
¤	l<DZZW,
¤ !	846B1tL
¤ %	XcC=;D=
¤ .	}5PM0T;
¤ :	r%H0'f"
¤ ;	TQUX:ID
¤ ?	LTDERa@
¤ a	GMXM>ZI
¤ ab	];d<9B9
¤ af	4;bDeH:
¤ after	O9D;P^O
¤ al	.VbUKK%
¤ all	TaT<:N;
¤ am	_AM7SD@
¤ and	o=Fa6@3
¤ ante	o61U981
¤ appli	][IF?G8
¤ april	cAR@UG3
¤ are	a_FE7@5
¤ arriv	>7GJi@3
¤ as	g?D=8DR
¤ at	e<FX.Z=
¤ au	JM<WBaR
¤ auf	OSaICM;
¤ avant	Z@56G^;
¤ back	QN?l06-
¤ before	dI@R7R<
¤ behind	e3AZ6A6
¤ betaald	WaA9AG8
¤ betalen	VEG=QFA
¤ bezahlt	a]TF4LG
¤ bis	l89@-N/
¤ bitte	l?CB@I9
¤ by	~#;<>I7
¤ cash	F5D9f7U
¤ chacun	OE[?ZDC
¤ charg	8aJB[E8
¤ come	S"eMU5O
¤ con	>M]L[G9
¤ cost	[HM?LHQ
¤ cr	9EKmLI1
¤ credit	7ZGSYN<
¤ day	hGMEK;;
¤ de	X0GATXO
¤ del	RVI@TJB
¤ deposit	X1>d,IP
¤ di	MD>a9EC
¤ die	GEES_F?
¤ due	aB?KO=8
¤ each	pA9Q"a"
¤ el	8AdZQH<
¤ en	NDPUSV%
¤ entro	WC6^9>M
¤ est	L@L5Wa>
¤ excl	BNgL:M?
¤ fall	dHKEFKE
¤ feb	aOA4EZ4
¤ february	dJM<KE;
¤ fee	^<V;R>7
¤ for	b4E]HO6
¤ from	d2ECYGM
¤ fällig	c0>,N?L
¤ für	O2[7[W4
¤ goes	>0cnD<>
¤ has	k#:(ZY;
¤ hasta	d;ID>=P
¤ hebben	TWE;PFP
¤ if	Y+S/#iH
¤ im	AaMI7-Y
¤ in	bC9XAN4
¤ incassokosten	aKKLHOH
¤ incl	ZNEHVJ<
¤ includ	PNNUYN8
¤ inkl	LYU@TF;
¤ instead	8ZPB>WZ
¤ into	W;@e;B<
¤ is	x=>a%@?
¤ isn't	gFDV:I@
¤ ist	]SB9?GY
¤ iva	BYV<TQ2
¤ january	u8H??>'
¤ je	3?ck7>B
¤ jusqu'au	eJIJGGC
¤ kort	JT1;Ub;
¤ kwh	@Y^HE?B
¤ la	IQX=9]:
¤ last	7>NFaDW
¤ late	CNNLBcF
¤ le	^-cMK2-
¤ leav	.WU?c@;
¤ left	J4GLaDS
¤ less	O@JYBY?
¤ m	FHX<XEU
¤ march	c9G4F[3
¤ mensual	9XNJ>L^
¤ mese	?IQC?bB
¤ met	N<G@LDa
¤ monatlich	B@VGEGa
¤ month	^U8AV>4
¤ monthly	=[aK>G<
¤ more	]OXF0Z<
¤ must	nCY;/>1
¤ niet	l776KD0
¤ no	a6CMKEO
¤ nog	fILH>MD
¤ non	p>D?9F=
¤ not	H=Ka7Xa
¤ now	K<aF9^=
¤ of	kHAH6H<
¤ off	("D>(~"
¤ offen	q@KE4LG
¤ on	R>IKr?,
¤ ontvangen	9^:@TB[
¤ op	S+SaF?L
¤ open	~;A>(D7
¤ or	T[179b0
¤ over	^>J3DSY
¤ p	9Y^I=KD
¤ pagato	4[?8EE_
¤ paid	;D7Bq'N
¤ par	WQ[U:P)
¤ payable	X]DMFA<
¤ payé	VVJ?QI@
¤ penalty	iHMK@GF
¤ per	QQ[;4MO
¤ plus	xBQG+7)
¤ pour	^21RU0;
¤ que	M5@aaA(
¤ reach	OYBCYB=
¤ receiv	5O?'c1]
¤ remain	cCEP9CG
¤ reward	Q?L;O>]
¤ réglé	<bGY9BB
¤ schuldig	]FKX;I?
¤ se	Q/cXJ9?
¤ sera	?A]_HK=
¤ seront	@=aH]JC
¤ should	]@H]:B6
¤ si	Q;n<;?4
¤ so	e8aJ6FC
¤ still	c=IHVG;
¤ sur	IUYI2a:
¤ taken	4@WUTGY
¤ te	E?B6hX7
¤ terug	DND[EY@
¤ that	N6E.f^*
¤ the	JCY[RG>
¤ this	d>1^2U7
¤ to	b)XRX,A
¤ too	iGLI2F;
¤ total	>RF7QOa
¤ ttc	bQRC=A=
¤ uiterlijk	jEA:<JD
¤ und	jB?@EG6
¤ until	C5A>@m3
¤ van	X7>NKFX
¤ vat	bDZI?HA
¤ voldaan	?lE<-DA
¤ voor	YFFJX;7
¤ vous	N<Bj*:/
¤ vóór	CILd<KJ
¤ was	C"9"hYY
¤ water	iBJH<H>
¤ we	@B]RYJC
¤ when	U?Z?4UZ
¤ which	48U]aMS
¤ will	7DZvS2"
¤ wird	=NPn:A1
¤ with	Z4VbIS&
¤ within	JIKYBX=
¤ wordt	TB:h5G:
¤ y	L*ed7E0
¤ you	H9[TSIQ
¤ zahlbar	U@H3W>>
¤ zu	^8BX+</
¤ ¤	v6@N7A>
¤ à	w@D1@8)
¤ è	XaJE<LG
¤ ⏎	b:8^aQ9
ª	cAD=EJS
ª rata	dDCCKF>
º	GW;'M^U
º a	ADEL]]8
º b	Y*?3MaH
º de	HLXF_K;
º ⏎	:eM@<VJ
à	ZXI7@GY
à :	;ZU>:>V
à domicile	C:Y^CCV
à défaut	e:aF2G9
à déposer	M^??AJS
à effectuer	SY@BCCS
à faire	+HMYk<G
à h	C7L>@Dt
à heur	aBIG@FP
à jour	gAQ39II
à l'accueil	UbFF=FK
à l'agence	FeGGKF<
à l'article	EBeOLOF
à l'avance	bAfE=J5
à l'ordre	eN?E=HO
à l'échéance	LN>B]C>
à l'étude	[>DMLBP
à la	[KR5=MZ
à minuit	>jOG9I3
à notre	F<V=gF5
à nous	iLS:6FK
à partir	GJGR0X]
à payer	a?33_9<
à présenter	9bA=9^5
à remettre	^8@A89_
à rendre	0E>>N=j
à régler	m=F.JQ,
à sa	NXXJFL>
à son	7^YHAHH
à tous	SBUH?HY
à tout	>ATR_U<
à très	?TNIXV@
à une	EC^E@H]
à venir	SUWNEM?
à verser	x5:6;>3
à virer	r=B6/C:
à votre	ZCNPW::
à vous	=XJSa>H
à ¤	PDQYHb"
à échéance	>aK@<G[
à ⏎	T>TTCDT
área	a@XG?LS
ändern	I8N?VL]
ändert	ZDZB3HW
ändert sich	B5]HEJ_
ça	b%O7VX8
è	PH9[YCR
è a	M=J_>G]
è annullato	6E@^aJ>
è arrivata	J?VCTY;
è arrivato	QP:QNIT
è bloccato	MHK@P^>
è di	eh<=3J6
è dovuto	46QEeTW
è in	VKHWA>N
è previsto	FXER?KY
è prorogato	C>iNIN=
è rinnovato	_@AKYJD
è stata	J=;SbCQ
è stato	8SA<^B]
échue	Z@=?WF;
échue le	OJ>E[H@
échéanc	l@GF9JA
échéance	O^N=L4J
échéance .	SZ:G7J[
échéance :	]RMVG8'
échéance annuelle	GKbNDNF
échéance au	W<?QRIA
échéance du	D4aAZHW
échéance ⏎	ALJ4k:/
échéancier	?BIJdGC
école	K;P7P?a
école de	RBYA>DW
écrire	VSQU=KB
écrit	J1bCQGR
écrivez	EKWZ>UF
écrivez nous	GLZ[>V8
édité	GPKHaD<
édité le	GPKHaD<
électricité	MF?6cG=
électricité du	FLK@dK@
électrique	Na@D?I[
élève	V_B;UE3
élève :	RDGG[K=
émis	KWBUTF>
émis le	IXBVUF>
émise	T]D@OF>
énergie	YHGY-a-
énergie ⏎	T6FK%g>
érabl	MTH<HD]
érabl ⏎	QRE>JEY
établi	JDID=bD
établi le	JDID=bD
étage	;HZ?WJa
était	H98SeC7
étant	cJGY4FC
état de	X>IATKK
étienne	I>YZFLZ
étude	iA=KKA8
étude de	iCAM7B:
étudiant	Xi6EJC3
été	W)4]R>[
éviter	NASAA^:
één	iMKL@U<
één jaar	SGaV:K>
één keer	ZWFIPL=
één maand	b6QJ@JT
êtes	,VQ5[cO
être	TLS5KZK
ñuñoa	IOOa4AH
óptica	=S>OLa9
özdemir	IPTZOH<
öztürk	:_EAWAT
última	2aDMLQZ
último	hUL6<LB
último día	aN]:+?A
último pago	fHMI:JI
über	.^D^C7a
über das	C_NFVG?
über den	>3[VE_H
über die	0YDa@5O
über einkommensteuer	VFE[CF?
über ¤	LaF4D-a
übergabe	SfD5?Z6
übergeben	JNE_RH<
übergeben .	GOE_TH=
übernimmt	aCV=;KQ
übertragbar	?k>CAB;
überweisen	i40ZQN"
überweisen .	aDO=[I:
überweisen ihnen	6JLjAIG
überweisen sie	~22"5V,
überweisen wir	6V>dTIF
überweist	fKDHDME
überweisung	p/5g56"
überweisung bis	tFK43JA
überwiesen	0==z*>5
überwiesen .	4DHl:HD
übrigen	MZN6U>F
क	b@HAACK
त	a=F??BT
त थ	a>F??BR
थ	a=F??BT
न	a=F??BU
य	b?H@@CM
ल	a?H@@BN
⏎	Pa4PNKc
⏎ %	T-IV'n0
⏎ .	KBFO</k
⏎ :	+'34~"I
⏎ a	I]9iH:E
⏎ aan	R?PLKYK
⏎ aangetekend	bGENHOK
⏎ aanslag	WAG3X??
⏎ aanslagbiljet	gHC=FGG
⏎ aanslagnummer	[GE:PFF
⏎ aanwezig	8;@?B@j
⏎ ab	R6FAQVX
⏎ abbiamo	O?>DNH_
⏎ abbonamento	PaN@1W:
⏎ abgeholt	aPB<N@<
⏎ ablauf	9hLC6F/
⏎ ablesung	K@J]:GV
⏎ abonado	1XGZaD:
⏎ abonnement	]aM5FA4
⏎ abonné	aKaA<J9
⏎ abono	SaRT,<H
⏎ abrazo	FJOM^J>
⏎ abrechnung	?L>gID;
⏎ abrechnungszeitraum	WEBZKK>
⏎ abschlag	LKM:]NH
⏎ abschläge	LBTa4FS
⏎ abteilung	VaCMDI@
⏎ accept	;HMV>bO
⏎ acces	@W?GaBL
⏎ acconto	S>E4aD=
⏎ account	H:J?a7_
⏎ accredito	6@GZ5E_
⏎ acct	Q<D6dF>
⏎ accu	V[G=PA=
⏎ ach	<<da?LM
⏎ acompte	aEII@S7
⏎ acquittée	'GM=vEJ
⏎ acta	A@KIEMf
⏎ addebito	M6M:aBC
⏎ addres	?^DBNWL
⏎ adeudo	bMNK?MK
⏎ administración	P?LBaHF
⏎ admission	TAKE9Ba
⏎ admit	T[D@<8K
⏎ admitt	B=KJCHe
⏎ adult	=aF=C;T
⏎ advance	<?Id3Bc
⏎ afdel	@PYTYL>
⏎ afgegeven	>fLF@G9
⏎ after	M^SN"SI
⏎ agence	GGWSaU3
⏎ agm	T7QG;>]
⏎ agreement	QMONR<J
⏎ agua	aHD@TG>
⏎ ai	R>GCXGX
⏎ aktenzeichen	G@EaSC9
⏎ al	<X>WZBP
⏎ all	3K8aYNV
⏎ alla	RTAZ7AE
⏎ alle	8:AOXX[
⏎ alquiler	O;U<VJQ
⏎ already	SDGY:a9
⏎ als	M<N9YVP
⏎ also	aUAEVH6
⏎ alta	@dOA;G<
⏎ alumna	RNS?TBL
⏎ alumno	bDE?SF:
⏎ am	FTF0I^U
⏎ amount	[:EMX=C
⏎ an	WZ?MGNI
⏎ anbei	[>XJAKO
⏎ and	a%_&=Fj
⏎ ander	IO>D6Ic
⏎ angebot	:=C=;iB
⏎ anke	NY=B4:e
⏎ anlagebetrag	6dWA<S=
⏎ anneli	Q;D6TUY
⏎ anno	OaIJTH@
⏎ annual	V?KEM7b
⏎ annulée	/ILDnLH
⏎ ante	bRPF=MC
⏎ any	.OQ>HV^
⏎ anyone	S>FVA<]
⏎ anzahlung	X9A0RX6
⏎ apellido	CaIJGIA
⏎ appel	cG@<QH8
⏎ applicant	3=F^;=l
⏎ application	LCCH@Va
⏎ apply	QZJIB^6
⏎ apr	L@CTVCT
⏎ apreciada	O@TY<MU
⏎ april	l*D<P9K
⏎ aprovechamo	G@[OZOL
⏎ aprè	TLQV8;1
⏎ arbeid	LS@E^>D
⏎ arequipa	;KYGZMO
⏎ arrear	N3EaV?0
⏎ arriv	C<QZB:Y
⏎ arrival	F=?E5:m
⏎ art	QaRHPK1
⏎ as	NQWV@IL
⏎ ascensor	H@HICEc
⏎ ask	>UIF>YV
⏎ assemblée	aDXJBL:
⏎ assess	U_J@DIG
⏎ assistenza	DaN@HT9
⏎ assurance	>BeJRME
⏎ assuré	<bQCUG8
⏎ asunto	BNa?_K3
⏎ at	]H;W@QF
⏎ atención	SXPSHI8
⏎ att	a?TC;DK
⏎ attendiamo	gFM@:LI
⏎ attestation	1c?M1>Z
⏎ attiva	K]THBE>
⏎ attivazione	G?EJR_K
⏎ au	DYJC]0M
⏎ aucun	Tf:I8JH
⏎ aucune	3?KZaDO
⏎ auf	<J5[PbM
⏎ august	a:?EFHZ
⏎ augustu	LAI_=FB
⏎ aus	W;aCKK@
⏎ ausgestellt	6l:767J
⏎ auszahlung	"B1~(/+
⏎ auszug	UaTJ?M8
⏎ auto	IS^2T/J
⏎ automatische	WMaEHF?
⏎ autopay	8>H-v4-
⏎ autumn	SCBVOE1
⏎ aux	:@aIVIO
⏎ av	X<II8Od
⏎ avis	TEZK;AX
⏎ aviso	U1W:V>Y
⏎ avoir	VGJRMG@
⏎ avviso	^<W;SA@
⏎ award	=[HDF=T
⏎ az	=_HA_K?
⏎ b	[NJ*BAS
⏎ back	=D@]+9m
⏎ bail	T_IICJ;
⏎ baja	KMeD6H9
⏎ balanc	bNOFFND
⏎ balance	VIB3[7Q
⏎ bank	Y=JZQ=G
⏎ bar	H9A2f>F
⏎ base	lHFI2C>
⏎ basic	9THw)A+
⏎ be	b;L;LBM
⏎ because	@JHd]>6
⏎ bedankt	88VGOEc
⏎ bedrag	BY=W]:3
⏎ before	QNBa=;E
⏎ begin	BdCC>BI
⏎ beginn	IVQC%6_
⏎ behandel	DGLBaBH
⏎ behandlung	KBGP_I=
⏎ bei	cL=R/;U
⏎ beitrag	HZO@UF;
⏎ beitragsnummer	]?D8YD9
⏎ beitragsrechnung	W?BBVJE
⏎ beleg	PEHSUF7
⏎ benefit	:NF_NES
⏎ bent	bFGJANT
⏎ berth	YQD:L>O
⏎ bescheid	KJ?fN@-
⏎ best	?[EP<AY
⏎ besteld	;<Co0@4
⏎ bestellt	?9<o3=9
⏎ betaal	tGG42IC
⏎ betaald	5=;^]3G
⏎ betaaldatum	G<D]U<A
⏎ betaalde	J<CY.D_
⏎ betaalt	i>WB;I9
⏎ betaaltermijn	X;E/V4>
⏎ betaalwijze	1GIHoJL
⏎ betal	Z<X7PD>
⏎ betalen	N8H2^28
⏎ betrag	JM>AaS4
⏎ betreft	KFXCH@Y
⏎ betrifft	^=QUALA
⏎ between	VWCO4?U
⏎ bev	DEGBPGd
⏎ bewaar	8XNFWIY
⏎ bewohnerparkauswei	DcGIHE=
⏎ bezahlt	:<D[hC2
⏎ bezwaar	IIT<aKG
⏎ bij	iUBG3RI
⏎ bijdrage	bYED8AE
⏎ bill	R6DEb<H
⏎ bird	@AE^R@X
⏎ birth	U8MKHKb
⏎ bis	P,N6Ea[
⏎ biscuit	MFZ<U=U
⏎ bise	aJKA?EW
⏎ bitte	aQ=.G9a
⏎ blijft	dE;I=L]
⏎ blue	A>HGaMa
⏎ board	bAJ8XD9
⏎ boete	]GJ:PI?
⏎ bogotá	KSKX:LV
⏎ boiler	>POBUFW
⏎ boleta	Q;F6YDQ
⏎ bolletta	T8@IYD@
⏎ bond	83I[UGZ
⏎ bonifico	H>D_>;]
⏎ bonjour	@aJUE<Q
⏎ bonne	?BMJ1Te
⏎ book	FX7IUg.
⏎ borrower	L=L<VEW
⏎ both	JGKc<HN
⏎ bought	Cl=6/5K
⏎ box	@UQLC[M
⏎ bpay	fJMJAMH
⏎ brake	JDN?_J;
⏎ branch	D7I^XSC
⏎ brest	?iKH:N9
⏎ bring	KN3FFTW
⏎ brother	f@H?:=S
⏎ brut	?HLd?LC
⏎ bruto	?AIdBIA
⏎ brutto	aCFT<=C
⏎ btw	a9E;Q5<
⏎ bueno	HXIC^G:
⏎ building	Db?DSJD
⏎ bulletin	?AHa>Ga
⏎ buon	<9IOV]R
⏎ buongiorno	=LRBaEP
⏎ bureau	>Y:VJCY
⏎ burgo	?RUKXKE
⏎ bus	K;NHFAa
⏎ buse	BAJLJGa
⏎ busines	SLII?A[
⏎ buy	9OES:YU
⏎ by	>NAUY-b
⏎ bénéficiaire	PHDb8@:
⏎ c'est	K=<?]D^
⏎ caduca	3b=P5Z:
⏎ caducidad	9hSB<E>
⏎ caja	W<NVSJ<
⏎ call	HN;?EaW
⏎ calle	@@FD:Xa
⏎ cambio	GNL;o@4
⏎ can	eQI[-7G
⏎ can't	H6:Z;8c
⏎ canal	V@MLVMK
⏎ cancel	4ScA>SK
⏎ cancell	V7;@fG4
⏎ cancellation	]=<DaG:
⏎ canone	]XR2M?0
⏎ capital	GXK,SA^
⏎ car	PbA:]<*
⏎ card	GmF+_+*
⏎ cargo	^A_;AE5
⏎ cari	S>QGSJS
⏎ carné	QgDA<F6
⏎ caro	<9c=QAU
⏎ carry	8a@?>]J
⏎ carta	Ba>RW=J
⏎ carte	3pB3R7D
⏎ case	7QPWW7X
⏎ cash	F'L7i<V
⏎ cassetta	<]VIVK>
⏎ cb	3<EAkBE
⏎ ce	@KQVRQJ
⏎ cedolino	>DHdGH;
⏎ certificado	9MXAZCW
⏎ certificat	NbG?2MD
⏎ certificate	+^:6NOW
⏎ certificato	?cEIFJA
⏎ cette	B]JXZC4
⏎ chang	GI^>MAT
⏎ change	X9M4X>S
⏎ charg	D2E_O>W
⏎ charge	P/=QZBN
⏎ chassi	JcOMHN>
⏎ chauffage	[B@HUDO
⏎ che	D@U@VDX
⏎ check	HW=^O:H
⏎ cheer	==^QSTQ
⏎ chequ	]AEV9AM
⏎ cheque	Z=ETO?2
⏎ cher	YMJ5dJ,
⏎ chf	j17[@=2
⏎ chi	SMQ8RMO
⏎ child	C>JHVG^
⏎ chèque	_=A>[B:
⏎ chère	<eFOQAO
⏎ ci	CXT@UD=
⏎ ciao	FOL4dJA
⏎ cita	@7DBPIg
⏎ claim	A@9l3VQ
⏎ claimant	JJN_<LT
⏎ clas	Lh:DDJH
⏎ classe	PUE?<Ca
⏎ clear	o:KD4E<
⏎ clearview	[6KEG[J
⏎ client	O=KAO/d
⏎ cliente	:HXZaQ1
⏎ clos	E?I<8Lo
⏎ club	1RP?T^O
⏎ co	CnEZ9D3
⏎ coach	a2E8[:M
⏎ cobrado	1:JGpBB
⏎ code	4,:41ka
⏎ codice	I]O@H]6
⏎ cognome	@aIQAKK
⏎ col	gTDA?A:
⏎ collect	C9>Wd3E
⏎ collecte	6?G=K?j
⏎ come	BKL>fRF
⏎ comedor	WFC@?B]
⏎ commande	O:Im4:2
⏎ comme	K=NI]IP
⏎ commencement	;jFHEF5
⏎ communication	qHFA4JD
⏎ como	_A>ISMC
⏎ complet	;eFHa=:
⏎ compte	KNFT?C]
⏎ con	XUWKLF*
⏎ concepto	SA?@TKX
⏎ concerne	R:SGWJQ
⏎ concert	a?KABAU
⏎ condicion	>[UJRMA
⏎ condition	CaTB:UH
⏎ condizioni	Z@YIOHB
⏎ conduttore	EcIJBM=
⏎ conferma	>GS[FX=
⏎ confermiamo	AaAEMAT
⏎ confirmation	@8KHVHa
⏎ conformément	F>gNLND
⏎ congratulation	D>?aW7O
⏎ congé	GXAa=I>
⏎ consegna	B5Ee4T@
⏎ conservez	@]MSPKD
⏎ consommation	cD=RCH?
⏎ consumer	dDM>KJ<
⏎ consumo	d?K>IG@
⏎ content	;V]PKG=
⏎ contract	LY[Z>99
⏎ contraente	=Y]F>D<
⏎ contrassegno	AbJJCKC
⏎ contrat	?cOEP@D
⏎ contrato	XYJ?9BO
⏎ contratto	TXX@7H@
⏎ contribuente	VBJYMK>
⏎ contributi	I;EX5>]
⏎ contributie	_NJ>IBA
⏎ contribution	O<S:XBY
⏎ contributo	fBDBJGB
⏎ contribuyente	XIGRRF;
⏎ controllo	acC>1@;
⏎ contrôle	Ye=89?/
⏎ copia	TPFCa9-
⏎ copie	+IOBiJ_
⏎ copy	2EL9cFe
⏎ cordiali	U<RJQEX
⏎ corso	Jb>9ZA1
⏎ corte	WAG;1G_
⏎ cost	YSGIY<6
⏎ cotisation	KE9_Q;N
⏎ could	mV=73M-
⏎ council	C9G5bD[
⏎ coupon	C4@BLn8
⏎ coupure	BFJHLMa
⏎ cour	QFGQUL=
⏎ course	NOG8U;Y
⏎ couverture	XXBGMG=
⏎ cover	BRO3a8P
⏎ coverage	J[F8XC8
⏎ coût	LT@J@<_
⏎ credit	16ApZK4
⏎ creditnota	LAGg6E@
⏎ cross	ICIDaBR
⏎ crown	b@IBJKH
⏎ cuenta	RD9L_F8
⏎ cuota	a7UGL4K
⏎ current	GU_.a@D
⏎ customer	;LLNW5d
⏎ cut	>>JBX_:
⏎ código	G:RC@?e
⏎ d	6QOMY:]
⏎ da	WM:IOKF
⏎ daarna	OKeB:C<
⏎ dag	PXN>K=Q
⏎ dagteken	X?EaCB=
⏎ dal	-YFDP_Q
⏎ dalle	<LD?A^V
⏎ dan	Y;[EABS
⏎ danach	B^V4E3N
⏎ dank	@VILPK[
⏎ danke	UNJ8=8a
⏎ dankend	6AI>iG@
⏎ das	JJ<_aV6
⏎ dat	R]YG;K@
⏎ data	6MDJMUd
⏎ date	CLEMR<h
⏎ dated	1JH7YGm
⏎ datum	KOLAV:Q
⏎ days	Df>PPH<
⏎ de	JUGKK4_
⏎ deadline	I2W66YZ
⏎ debe	mD:P7G5
⏎ debit	(<D4tBO
⏎ dec	a-CKG*c
⏎ december	OC[_KD<
⏎ decision	7FLSUDd
⏎ declan	]c>>7<D
⏎ decorrenza	EfOD<E7
⏎ deductible	>_G[?ME
⏎ deduction	IKNbTK<
⏎ defendant	YDL=YEI
⏎ dein	HHfHN?3
⏎ deine	/<LS^Ca
⏎ del	I-=^J[L
⏎ delinquent	dHJACCH
⏎ deliver	VFAJ^H1
⏎ delivery	]9I[J0B
⏎ den	MZ:XTN?
⏎ deposit	_R;QIE@
⏎ der	SARJQ0Z
⏎ dernier	TGQ9&aS
⏎ derrama	uCE;>?-
⏎ description	EDL@H[a
⏎ descrizione	[ELW:KF
⏎ descuento	SICb6BQ
⏎ desde	3a@=QTT
⏎ destinatario	WBEb9H<
⏎ destino	:d@<[EA
⏎ detach	eKKIBNB
⏎ deux	bKL7@G[
⏎ devi	H6E>6l>
⏎ deze	aGVFCF?
⏎ dhr	DF9cKHN
⏎ di	0,@GP6r
⏎ dic	[BCLOF=
⏎ dicembre	aUD;CBS
⏎ did	NDRd8O?
⏎ die	HW7[O<V
⏎ dienst	EYIR9K[
⏎ dienstag	W8M@B?Z
⏎ dies	?OQGYaN
⏎ diese	>KDV_E6
⏎ dinner	6fDU<>E
⏎ dirección	RW<K^NC
⏎ direct	R?LUYA.
⏎ disdetta	aEd?%A9
⏎ distinti	VHOD[K4
⏎ dit	F]?HMZ<
⏎ dividend	6?Jb<G]
⏎ division	@^LIELX
⏎ do	Q?JAMRW
⏎ dob	>VJIEJU
⏎ document	PB@:QC^
⏎ documento	2IF^FB[
⏎ does	a;?T<FP
⏎ dog	Y]EC9CN
⏎ don	T;:PJ?Y
⏎ don't	NOP[2FO
⏎ done	IiF93FC
⏎ door	E5J;H_a
⏎ dopo	@7hGTIG
⏎ dos	WZG?AX8
⏎ dossier	MG:Na;E
⏎ dovuto	aAIQHH@
⏎ dpto	aXB>KKB
⏎ driver	]SESD:C
⏎ drop	YEC7S?X
⏎ du	%VE=SeS
⏎ due	_9ERC=W
⏎ duración	DPaJ@KD
⏎ durata	AYS@E_7
⏎ durée	;ZZ><HO
⏎ duty	YTJBRA8
⏎ débit	I??3eF7
⏎ début	5aQ=/=[
⏎ décembre	DXPXSH9
⏎ déjà	PMUX<AL
⏎ délai	Y>SRLH:
⏎ délivré	EbJHGG?
⏎ délivrée	<aCE[F<
⏎ départ	UTAN6AY
⏎ dépôt	MTEW9[>
⏎ día	;?AG?Dh
⏎ e	e55ND]K
⏎ each	3KOcDC[
⏎ early	6SQ<8dK
⏎ earning	5BKn;GN
⏎ ecco	VGBU9VW
⏎ een	TW5BKa8
⏎ eerste	M]Ea+9.
⏎ efecto	;hJI9ED
⏎ effective	BmOCRE3
⏎ eft	Z=IaFH;
⏎ eftpo	0OOKpLG
⏎ egregio	=TP[ZI6
⏎ eigen	SKM:TGH
⏎ eigenanteil	S]E7PE<
⏎ ein	cZL@AD0
⏎ einddatum	8q<@D?2
⏎ einde	4fB=9@Y
⏎ eine	FB=H8_a
⏎ einfacher	aONMBOM
⏎ eingang	G@Ra>IY
⏎ einladung	A@HHIJb
⏎ einzahlung	nHK;6GI
⏎ el	Q@NNJ6c
⏎ electricity	SaMS@BJ
⏎ elle	YJ;<TDW
⏎ emergency	jMIJ0?H
⏎ emessa	?SDNTDW
⏎ emil	Sd>D?E:
⏎ emisión	SSKHXJ=
⏎ emitida	h>JC;BA
⏎ empfangsschein	aIJKCMK
⏎ empfänger	H7AX5D[
⏎ employee	.=?jQEW
⏎ employer	0S@D7Ao
⏎ employment	?FL^HKP
⏎ empresa	:WMRaL=
⏎ end	I=]F;?c
⏎ ende	1AR<F>i
⏎ ending	:WJE=Ia
⏎ ends	7UP<6aH
⏎ energy	a>MTHKU
⏎ enfant	UUQ:UC;
⏎ engineer	>NICPHY
⏎ english	D<LIHLg
⏎ enjoy	>IBaQC[
⏎ enter	3^LEcUD
⏎ entrada	]SCG;IZ
⏎ entrega	OBHh,:A
⏎ entregado	S?F[E;Q
⏎ entri	[KW=@DM
⏎ entro	c?55T97
⏎ entrée	MZ=:F>]
⏎ equipo	HcNE>D:
⏎ er	f0O@Z42
⏎ es	J4KIb;Q
⏎ esporre	DSHB>D[
⏎ estado	8aQ<XGQ
⏎ estate	V?Wa:@B
⏎ este	CB?=]H[
⏎ estimada	U_<SOBA
⏎ estimado	8URXRV@
⏎ estimat	=TCS>WS
⏎ estimate	H=K<;g;
⏎ estratto	WHQ7JFS
⏎ et	R/LEPZX
⏎ euer	b>S;<FM
⏎ eur	_#3ZA1"
⏎ euro	n'*<M+Q
⏎ exam	c>TBD9J
⏎ examen	SaA=8RF
⏎ exces	<a]T3C8
⏎ exigible	e<B?KC:
⏎ exp	9b:=6]5
⏎ expect	4:Gg<@Y
⏎ expedición	EaDIGG@
⏎ expediente	fFKHBGG
⏎ expir	Fk+:-d"
⏎ expiration	>eBF=b:
⏎ expire	7YT=:Z=
⏎ expiry	5kGFE9J
⏎ extra	jND60=U
⏎ extract	RNTNYM:
⏎ extrait	GGaVEMD
⏎ f	LMG@TGS
⏎ factura	VU<BR?E
⏎ facture	V462b:L
⏎ factuur	^T=/P=8
⏎ factuurdatum	eFFHAIF
⏎ fahrzeug	<j=FCG6
⏎ fait	OT@9RLS
⏎ faktura	u<C8%?6
⏎ fakturadatum	h;A65=;
⏎ fall	V67TM>a
⏎ fam	aaFA9A9
⏎ familie	O>VGZH?
⏎ famille	7[Q@iJ;
⏎ family	QcBCS5F
⏎ fare	>5G<a;W
⏎ father's	J9NMTM_
⏎ fattura	_5:'W::
⏎ fd	@QEMDLY
⏎ feb	h.B7BH[
⏎ febbraio	RAE>EVX
⏎ februari	Y08c;49
⏎ february	Z"HLODb
⏎ fecha	IRFVH9W
⏎ fed	CGMaINC
⏎ fee	OFHOb.B
⏎ fees	]>O3P;S
⏎ feliz	>VTD<[=
⏎ ferie	?DKdIH<
⏎ festgesetzt	aGGZ;HA
⏎ fibra	>:;F]bG
⏎ fiche	=PIa<LC
⏎ file	<bHU<GW
⏎ fin	:aCLF9X
⏎ final	a/CSTU'
⏎ fine	VYH/[3:
⏎ finish	VY?A9LR
⏎ fino	:=YD@aI
⏎ fire	a4FCB@d
⏎ firma	W;WPBAX
⏎ first	P59QSZU
⏎ fitt	:YADB]U
⏎ five	<[J_BEC
⏎ fixed	A]F7=Ba
⏎ flat	]]:NDT8
⏎ flight	:NKZ9A^
⏎ folio	I?GPUIU
⏎ fond	PEC??E_
⏎ fondo	eCI;ADT
⏎ food	IRKSV=Q
⏎ for	;GE8fZS
⏎ forderung	fIEDALA
⏎ forfait	QTBRTF?
⏎ form	a;?PJ6R
⏎ forma	=LW9fF=
⏎ four	bSFK=@;
⏎ fr	N0///4q
⏎ frai	bSOZ">5
⏎ franchise	T<XTYI<
⏎ frau	J<FQPM^
⏎ free	+PF:1nK
⏎ freundliche	ERYTTH;
⏎ fri	OEGEQ@a
⏎ friday	DCECAWa
⏎ from	3ZETK4_
⏎ fuel	@HJTiG<
⏎ full	JSB8TXA
⏎ fund	CXAW+:a
⏎ further	L4@[UEZ
⏎ fällig	YRC*Z;#
⏎ fälligkeit	iOQ+>B;
⏎ février	NRNa3BF
⏎ g	LOV;P@T
⏎ g'day	5_U=KLG
⏎ gaat	H5bCWJA
⏎ galette	BBGBTAa
⏎ garage	WOC?^G7
⏎ garanti	:IZ@_@;
⏎ garantie	?hE8Z@5
⏎ garantiebewij	CgBE?D=
⏎ garantía	@]ESUE=
⏎ garanzia	BdBDEQ?
⏎ garde	[JUS@II
⏎ garden	:>VGM<g
⏎ gas	OGaNKSJ
⏎ gasto	eN=PFG>
⏎ gaz	N;QEWTK
⏎ geb	ZaKCCJ=
⏎ gebi	;iDD6F>
⏎ geboren	IcE=>>N
⏎ gebühr	aaCO;?4
⏎ gebührenbescheid	kFCG9KE
⏎ geen	UK_;DQ?
⏎ gegen	OCETN_9
⏎ geht	^?CPKF8
⏎ geld	c8J<7DP
⏎ geldig	6wH:50)
⏎ geleverd	Y>BN^A5
⏎ geliefert	<AD[WBI
⏎ gelieve	pBJC3HB
⏎ general	aKJECHV
⏎ gennaio	]CJJE=X
⏎ gent	NRK@MGX
⏎ geoff	aRF@DGL
⏎ gerät	DdEHEBA
⏎ gesamt	d@8ML?6
⏎ gesamtbetrag	ADM@gJG
⏎ gesendet	H@VJCJY
⏎ get	W6F@Va:
⏎ gezahlte	KC<TLDa
⏎ gift	8iDQX33
⏎ give	9aC@CI]
⏎ given	>bJHFFN
⏎ goed	BNBQfJ<
⏎ good	/q?L4RA
⏎ government	ICLESHa
⏎ graag	[GJA9CY
⏎ grab	]?D:JUS
⏎ gracia	fKS3E=/
⏎ grand	?BLEI[Y
⏎ grant	3YCg2Z%
⏎ grati	9]TDA6R
⏎ grave	Wc@ECI8
⏎ grazie	]YAN:8X
⏎ green	]VWJ<GA
⏎ groet	e]DGG9*
⏎ groeten	7]MGBET
⏎ groetj	Y@M@OBU
⏎ gros	9FFg7>X
⏎ ground	i?IB?I<
⏎ grund	><D>aBb
⏎ grundabgabenbescheid	aGGHJL@
⏎ grundprei	CaM?R@?
⏎ grundsteuer	YCC9XF;
⏎ gruß	YPV5VD0
⏎ grüezi	AYUFTK@
⏎ gst	hGV@@I:
⏎ guarantee	CbEE?@V
⏎ guest	O3]9[AL
⏎ gut	aYBIBI;
⏎ gute	>G^PJDV
⏎ guthaben	8EGp8G@
⏎ gutschrift	8>Ig;FG
⏎ gültig	/aI80FL
⏎ h	[;;QR5R
⏎ ha	VO2PP;R
⏎ hai	P3fHPJF
⏎ half	a5LQERE
⏎ hallo	OfBVD6?
⏎ happy	C^]:a6@
⏎ hartelijke	9[VIBHH
⏎ hasta	?a897_D
⏎ have	G;OD?Vc
⏎ he's	e?J=>CQ
⏎ hear	?>H:]F_
⏎ hecho	S@E=5c<
⏎ held	@JMEKDc
⏎ hello	TR=G[,N
⏎ hemo	Da=STG>
⏎ henk	a@@JVM>
⏎ here	IaVW:I5
⏎ here's	?;O=S^S
⏎ herr	j_G;)7H
⏎ herrn	VOFL[L9
⏎ herzlich	ATJFHIa
⏎ herzliche	>XP@[IB
⏎ het	U"Q[0;e
⏎ heur	LBHf=IF
⏎ hey	XPa?IL)
⏎ hi	^NBJV;B
⏎ hierbij	AZP==C[
⏎ hiermit	>aN<HKH
⏎ hire	~?PB'G7
⏎ ho	ONGaDJ>
⏎ hochachtungsvoll	]@TRKL?
⏎ hoi	OSNFZB<
⏎ hola	H^F:MVH
⏎ hold	NEMTU@B
⏎ holder	Cu@a25"
⏎ holiday	HEOd:MM
⏎ home	EY<4T=Y
⏎ honorair	aEKU3I?
⏎ honorar	KFIY:IX
⏎ hora	;=EBQKf
⏎ horario	GWR@EES
⏎ hospital	FTJG>K^
⏎ hot	A;HFABj
⏎ hour	<NEW]>P
⏎ hous	MGNa=LD
⏎ house	VIQVUG>
⏎ how	IOV9cT:
⏎ hr	1V@^V=O
⏎ hst	cFXL?HI
⏎ huur	=Ga7a<S
⏎ huurder	A_aF?G8
⏎ i'd	aKDEIID
⏎ i'll	XIJ^=A9
⏎ i'm	]NLA29W
⏎ iban	c?C4L@N
⏎ ich	a63SO@W
⏎ id	U]KSGK=
⏎ if	cLHT5>V
⏎ ihnen	]COA7JO
⏎ ihr	JXLKI*V
⏎ ihre	H[Ie;;I
⏎ ik	AIF@JEe
⏎ il	SKJRM=Q
⏎ im	9aEPXF<
⏎ import	TLNAS>G
⏎ important	^NJHDY@
⏎ importe	JW8Ga;D
⏎ importo	QLUKXI'
⏎ imposta	^BC;SIG
⏎ impuesto	e<A=GBP
⏎ impôt	N;GZ4DZ
⏎ in	?EL[N=a
⏎ incasso	X>U=AF]
⏎ information	Y;MGEK^
⏎ ingang	@j<FAG6
⏎ ingangsdatum	5fB;8=X
⏎ ingreso	P?F_:EO
⏎ inhaber	Bh?GD@<
⏎ inicio	[ZN?6=B
⏎ inizio	JQA=1XY
⏎ inkomstenbelast	LAI_=FB
⏎ inscription	XJ>@NBY
⏎ inspect	ESD?BDV
⏎ install	?cCG7UQ
⏎ instalment	uQ@'6=H
⏎ instruction	6[L9GFU
⏎ instrument	?YG>:Ea
⏎ insur	8oSF,@F
⏎ insurance	b3HNMD?
⏎ int	cFIF<IB
⏎ interest	a9LP"9e
⏎ intervention	YLHHXE?
⏎ intestatario	MVIEYD?
⏎ intérêt	=VL3?;h
⏎ inv	S?F0h=8
⏎ invoice	WLC9NTQ
⏎ irpef	=@HUFGX
⏎ irpf	BCKbCID
⏎ is	V0YY?TM
⏎ issue	bIYX6F,
⏎ it	IDKhEGN
⏎ it'll	AaJd;@8
⏎ it's	J?;GKbY
⏎ item	@HPa>6[
⏎ iva	e/5EDKU
⏎ j	U/PRURJ
⏎ j'ai	TBM;VFR
⏎ jahresabrechnung	ZEGUIH@
⏎ jahresbetrag	PACB]F=
⏎ jahresgebühr	GLM?bIK
⏎ jahreskarte	AgFGDK;
⏎ jan	d%E:<Bd
⏎ januari	NNLY?4Q
⏎ janvier	LGFHY@U
⏎ je	EBT_R;J
⏎ jens	NPIHaJ;
⏎ job	fWBHB3>
⏎ join	GL>Z5d=
⏎ jour	;?Q=^Ec
⏎ july	dHBM/FN
⏎ june	J.RRYVH
⏎ juror	;BKTEEd
⏎ just	aW6:HHM
⏎ k	SQ6QYEL
⏎ kan	_>DBMIX
⏎ kantoor	QQHXUK?
⏎ kassenzeichen	m@AA<D:
⏎ kaufdatum	?h@?;<=
⏎ kaution	a[AF2F;
⏎ kd	XAPa9FD
⏎ keep	8SDTLOZ
⏎ keine	8a9Z5AI
⏎ kennzeichen	hP?<-CO
⏎ kenteken	?fD<O?L
⏎ key	KPHVUD?
⏎ keys	BXH>[?S
⏎ kg	XYCY695
⏎ kind	RP62X=U
⏎ kindly	j1BOH@J
⏎ kit	L=EZWHJ
⏎ klant	UKCDM:T
⏎ kleine	MOQLZL=
⏎ km	CVI>e<<
⏎ konto	T7:Z0Aa
⏎ kopie	QFJ?XKB
⏎ kosten	[I<^2BR
⏎ kr	b9G>XJ6
⏎ kunde	e[@D@E9
⏎ kundennummer	ONF<]GG
⏎ kündbar	?0sE=?>
⏎ kündigung	9<aEQ@M
⏎ kündigungsfrist	?SOISJP
⏎ kč	i03W"4%
⏎ l	LE?;RBc
⏎ l'abbonamento	;ZSLVLD
⏎ l'assemblea	HEYH]M>
⏎ l'importo	5GFiCKC
⏎ l'équipe	AR[TC;O
⏎ la	FSWGV?N
⏎ laatste	AT^KAW,
⏎ labor	CEK?TBa
⏎ labour	[AJ>WC@
⏎ landlord	>f:J_F?
⏎ las	C+SFX@a
⏎ last	MSD;FTV
⏎ late	T0B0TF[
⏎ laufzeit	2bY@3S0
⏎ lave	UQCHZE@
⏎ lavoro	hDIC9JI
⏎ le	AXOl:8K
⏎ leak	BEJJgL@
⏎ lease	NfY@0@-
⏎ leav	FB]??Wa
⏎ leave	lC2Q07K
⏎ left	SZ=Ba:0
⏎ leider	MFUG:N^
⏎ les	ENaN7QX
⏎ less	aHFEY:.
⏎ lesson	VAS>aB1
⏎ let	EP?5YWR
⏎ letter	aB<:7Ce
⏎ lettura	Y:AC:Bf
⏎ letzte	aa/@BHN
⏎ letzter	GP]2/[I
⏎ lever	7;E^7aH
⏎ levy	lCBATB5
⏎ licence	ScK:O63
⏎ licencia	BfWD6H<
⏎ license	P^MMIL>
⏎ lid	ZaL<ED>
⏎ lidnummer	HZVC7V<
⏎ liebe	NQLRQ8L
⏎ lieber	6a7dU::
⏎ lief	>QTQAEY
⏎ lieferschein	GBGK=Fa
⏎ lieferung	XBGd2>>
⏎ lien	bFLI<KW
⏎ lieve	I:QHOI]
⏎ liever	UZZD7G9
⏎ lift	T/:7[9[
⏎ ligne	X@FRQFB
⏎ limit	EVGFCa<
⏎ limpieza	cAAFDFU
⏎ line	SEE<P>[
⏎ linea	jMA?/CB
⏎ liquidación	j=EM5T9
⏎ livré	aSFP9<N
⏎ lo	->WeOCT
⏎ loan	;WBIa:W
⏎ local	XEOE>XN
⏎ locataire	TZMFJI<
⏎ logement	RaK>QI8
⏎ lohnsteuer	<@HhCE<
⏎ loonheff	<@Hh?G>
⏎ loopt	6eWC=F:
⏎ looptijd	@aZA8E9
⏎ lordo	;FJfBG=
⏎ lost	YYSP7CG
⏎ lot	QDOVZB-
⏎ love	AMW8RIa
⏎ loyer	TV?2TVA
⏎ lugano	aSLI?MB
⏎ lugar	a?HFAL[
⏎ lunch	G@KHOGb
⏎ luz	FSSRYI>
⏎ läuft	=^NDWB5
⏎ línea	Q5F;]E;
⏎ líquido	>;Gp2B7
⏎ m	KG<Z?LZ
⏎ ma	@4GA<Mk
⏎ maak	pDED6IG
⏎ maart	P?WUPE>
⏎ mahngebühr	gKCN>OH
⏎ mahnkosten	[I>KXNG
⏎ mahnspesen	cIKMAMG
⏎ mail	TT=a>HE
⏎ main	W;GICT[
⏎ maintenance	d@J>6IW
⏎ make	aMLE=KV
⏎ malgré	mC@LAN@
⏎ manager	9MFSSK_
⏎ mantenimiento	<TRKZKE
⏎ mar	E7GIEFj
⏎ march	O@=a/TO
⏎ marcu	Z<HMF@_
⏎ margaret	hV75K<9
⏎ mars	F?Eg/<@
⏎ marzo	J8<W:Qf
⏎ material	?RJKNaU
⏎ math	<?G=>Tg
⏎ matricola	IaGB=BJ
⏎ matricule	UHMFWM>
⏎ matrícula	Od<;GS3
⏎ maturity	5aKY:DH
⏎ may	W-9Sa5Y
⏎ me	i;?<:>U
⏎ mededel	g:AB4DZ
⏎ medical	TWI:PIK
⏎ medicare	KEK[<KY
⏎ mei	HVCa:AJ
⏎ member	IMJa:BS
⏎ membership	s[I<"9,
⏎ mensa	e9GGEJN
⏎ mensualité	aZ<NABB
⏎ menu	dQSBA=@
⏎ merci	Q8>S[S<
⏎ mes	[ED@MGY
⏎ met	5BUHT]Y
⏎ meter	dNEQA>L
⏎ meterstand	KH=;QA]
⏎ method	4EHJjKZ
⏎ mevr	K6DTQVW
⏎ mevrouw	7?DaZRV
⏎ mi	FKP7E<d
⏎ miete	LZQ:5AO
⏎ mieter	8_TPMDE
⏎ mietvertrag	M]>S6F5
⏎ mietzeit	TWRLCK;
⏎ mileage	NXJW<KQ
⏎ mini	=9SHZLX
⏎ minimum	iSO7CC-
⏎ minut	9GMGDGg
⏎ mise	aMSMANL
⏎ miss	OEK6_;R
⏎ mitgli	X^RA?C=
⏎ mittwoch	F=D@DGf
⏎ mme	AW8QfI=
⏎ mo	@OMGCK^
⏎ mobile	??F=8Gn
⏎ mode	9AS8sF3
⏎ model	EWFD7YJ
⏎ moin	T9YEYJ8
⏎ mon	T:H>E;a
⏎ money	a?GLM<K
⏎ monitor	d[DG7F<
⏎ montant	N9?ZQ<S
⏎ month	YXML4QJ
⏎ monthly	MRYO00]
⏎ monto	R:<5^GR
⏎ monture	J:AQ]C?
⏎ more	YESa?LA
⏎ mortgage	EYC;A=a
⏎ mot	Tb=B88-
⏎ mother's	O:NJJaR
⏎ motivo	/HOS]Dc
⏎ motor	:p?@4[/
⏎ move	2KQU4Nb
⏎ mr	HS9SDJa
⏎ mrs	cQIMF;H
⏎ ms	>MH=W;e
⏎ must	LbD>;V3
⏎ mutuelle	cEH>HJA
⏎ mw	D_CPKE9
⏎ mwst	yA:>7>E
⏎ my	Z.>79=o
⏎ ménage	dHKGBIE
⏎ möchten	8]ZHFM:
⏎ n	6j<:VLH
⏎ na	aOOD:AE
⏎ naam	Jo8C8<3
⏎ nach	L@HEUPT
⏎ nachzahlung	k?=DIB9
⏎ name	&r7HI4V
⏎ named	>NE[JIV
⏎ nationality	MmNNMN1
⏎ nd	p;F?G>C
⏎ ne	0SGDgXR
⏎ net	P+<zF8%
⏎ neto	J@Fk1=:
⏎ netto	F+8y%4<
⏎ neu	>LYDE^=
⏎ neue	?2RESUZ
⏎ neuer	DKGJO=_
⏎ new	T-QGGWZ
⏎ next	CVPRK:O
⏎ nicht	:aVVFR2
⏎ niet	JRGMb>=
⏎ nieuw	UAOC7Fa
⏎ nieuwe	JVTE7AY
⏎ nieuwjaarsborrel	??TCE=b
⏎ nieuwsbrief	@TVMJJQ
⏎ night	W8CL5^S
⏎ no	"U.UdTc
⏎ noch	@JQ:f<P
⏎ nog	XZ@/V:8
⏎ nom	8eIGCQ@
⏎ nome	NX=KSJS
⏎ nomination	EEAJHJe
⏎ nominee	>_ICDMR
⏎ non	8[STVSD
⏎ nonostante	cJIIENH
⏎ normal	I;DM;V]
⏎ nos	MFIaK>N
⏎ not	OWMU"f2
⏎ nota	AMC]W;H
⏎ note	Y+NMRPD
⏎ noth	"4=3|If
⏎ notice	WBTCK9a
⏎ notificato	k@JE;GB
⏎ notre	PQRBVF<
⏎ nous	MAJKR3_
⏎ nouveau	F@JUMD]
⏎ nov	D2AGIQh
⏎ november	b8AR@@S
⏎ now	M^G<WC5
⏎ nr	LbHP;IA
⏎ nu	DO=I=aa
⏎ nuevo	C=I[B[Q
⏎ nulla	;DGFjJ<
⏎ number	[aFV3CD
⏎ nummer	5eB@PEC
⏎ numéro	BAKIOMd
⏎ nuovo	M>WHCIa
⏎ nur	16A:Up1
⏎ nº	4eA9GFa
⏎ nächste	D_QC=0P
⏎ nächster	aAUC?EL
⏎ née	X[H?CGM
⏎ o	NaN93;X
⏎ objection	aJNKIOE
⏎ objekt	V;<>YIO
⏎ objet	JaQ<B<]
⏎ oct	<HJS[HS
⏎ october	]:C59Jb
⏎ of	X[FIF3D
⏎ off	:WR?I6a
⏎ offen	oDC@@G4
⏎ offence	d=GOFHK
⏎ offener	JVNDYL;
⏎ offer	20=;=qJ
⏎ office	_DH:@C_
⏎ official	E?OIaL[
⏎ offre	D==FEl?
⏎ oggetto	SUFUMS@
⏎ ohne	XOh?/=:
⏎ old	PF<SJ=Z
⏎ omschrijv	7SQPeME
⏎ on	mJ=>DGJ
⏎ onderwerp	RNVJQL=
⏎ one	OPW)GbA
⏎ online	aF@HU>Q
⏎ only	_;C:9a;
⏎ ons	L=QG[JK
⏎ ontvangen	)9>/|?9
⏎ onze	P=UINIW
⏎ op	?KQLFW[
⏎ open	/GUD:Wo
⏎ openstaand	+GI?lI^
⏎ opgemaakt	MQD:CTW
⏎ ophalen	FFJXP@Q
⏎ opzeggen	8IiH3F<
⏎ opzegtermijn	<<bFOGP
⏎ or	P.;?<Eh
⏎ orario	E1O<6?j
⏎ orchard	GDKF?aV
⏎ order	1F9xBa&
⏎ ordinary	BDLaCTQ
⏎ ordine	J6Kk1?4
⏎ ore	<9H]XCU
⏎ original	[JOEVB6
⏎ otherwise	_EXJGE?
⏎ our	X2ABFgU
⏎ out	M4>6U<b
⏎ outstand	E=E]]C3
⏎ over	b?>I?a8
⏎ overdue	aDN?YI/
⏎ overtime	<AG]BHT
⏎ owing	@BLLcEO
⏎ owner	Aa@Q^>7
⏎ p	Q9VUN>W
⏎ paar	?9:lIC5
⏎ pacht	Z<:@Y@<
⏎ paciente	]7C8ODP
⏎ pack	RPGX;?R
⏎ paga	*;EXoT7
⏎ pagabile	o>?=/C;
⏎ pagada	6:YDkL@
⏎ pagado	9N@Wg:.
⏎ pagamento	MDCRa88
⏎ pagar	VKJBTF@
⏎ pagato	.QCXfA:
⏎ page	<HC>@Ed
⏎ pago	V9PGa>2
⏎ pague	gFEC2QC
⏎ paid	*ORXrA9
⏎ paiement	a?KPER<
⏎ pakbon	A;Gi5B8
⏎ paper	Z0W8Q=W
⏎ papier	:?EC?>h
⏎ par	WaHY9C;
⏎ para	T8cN8TA
⏎ parent	P9JATC^
⏎ parish	M>FHE[T
⏎ park	BDC1[Mc
⏎ part	QV=BF0W
⏎ parzelle	Me<42=C
⏎ pas	QV]8+8T
⏎ pass	>fEAB>D
⏎ passage	^HIDT<B
⏎ passenger	U1H<@=d
⏎ passport	SQH@LDV
⏎ passt	U9^S<;N
⏎ passé	VWC;3XR
⏎ past	T;T=:F]
⏎ pasti	e<FEPE<
⏎ patient	LK=8aCY
⏎ patiënt	O;>H_BJ
⏎ patiëntenfactuur	bGLHAKJ
⏎ patron	IXZIYH5
⏎ pay	~0>Z";C
⏎ payable	X08eA/4
⏎ paye	AAKfBJA
⏎ payez	_FGD:[D
⏎ payment	_5=_@OC
⏎ payroll	P>IJYJQ
⏎ payslip	CBLfAI<
⏎ payé	BOF5r=7
⏎ paziente	ALC?b@U
⏎ pedido	G7Dn.B.
⏎ penalty	PID2_?P
⏎ pendiente	P@H:ZHA
⏎ pensioenpremie	@CJdCKA
⏎ pension	2CHo9F?
⏎ pensioner	V?Ia;=K
⏎ pensión	@6@YB;d
⏎ period	6jMF3S[
⏎ periode	a6QMF?>
⏎ periodo	Y5JKSEQ
⏎ permesso	CfIHGJ;
⏎ permit	Vm?O5=(
⏎ personal	Na@ISBA
⏎ período	TDHS?JU
⏎ petit	EN_DXG;
⏎ phone	RSRA=JW
⏎ photo	[aQ?5>K
⏎ piano	WWC9WC@
⏎ pick	:=AbXNS
⏎ pin	4[I;k;:
⏎ pitch	RaUCBH<
⏎ pièc	DeKHFGA
⏎ plac	a>IBVX9
⏎ placa	]WC@IF:
⏎ plan	RMWKP8G
⏎ plaque	X[CQ9D5
⏎ plate	TaD>A8H
⏎ plazo	P=S6a?A
⏎ please	NJACP:^
⏎ plot	FhB9Z=<
⏎ plus	@?Y^HSB
⏎ poi	7VC:?]Y
⏎ poli	9PW?SAY
⏎ policy	PiBNA@C
⏎ policyholder	A];BLER
⏎ polisblad	EaCKEIJ
⏎ polizia	PUDG9GX
⏎ polizza	MdHB9H>
⏎ pool	Q@DBa<T
⏎ pop	V9Ga?9a
⏎ porto	M<DB<Fa
⏎ pose	BAE?TcN
⏎ position	K@GQKNc
⏎ post	/WW<H>c
⏎ postbu	;TSWNZG
⏎ posto	9_KA;]<
⏎ pour	P<^9FUO
⏎ practical	@PEEGG_
⏎ pratica	HV@OUX=
⏎ praxi	EHJV_J@
⏎ pre	Y=WJBBX
⏎ preaviso	FFdHFH?
⏎ precio	UJYE:U;
⏎ prei	>aG8E;X
⏎ preisgarantie	>[JGXFA
⏎ premie	DcT@>D:
⏎ premier	U@]@<AQ
⏎ premio	IdO>G:1
⏎ premis	CdI@CHK
⏎ premium	Y_--OA@
⏎ present	RDY=6ST
⏎ prestazione	hCFP4GA
⏎ presupuesto	;:@;GmE
⏎ preventivo	B5;5/r4
⏎ previou	e;HPHJL
⏎ prezzo	OIb>6PN
⏎ pric	</UFNiH
⏎ price	<MTQ5^V
⏎ prij	@P]L=Y@
⏎ prima	S]Q8HGA
⏎ prime	MXTJ@TI
⏎ primera	@TCMJaD
⏎ principal	aLU0BAS
⏎ print	HEa?XP<
⏎ prise	KOD=T=W
⏎ private	A^[K?GJ
⏎ prix	U_I=2X7
⏎ priya	7bCY;?E
⏎ prlv	EEKB:Mc
⏎ process	QWLa=H7
⏎ prochain	<QHAV>Z
⏎ prochaine	i9N96?U
⏎ product	/ZY;aG/
⏎ promemoria	7FVE>Bd
⏎ promoción	@:DEEg?
⏎ proprietor	AbIJCLH
⏎ prossima	ORVDL=P
⏎ prossimo	9BSaJFO
⏎ prot	VRQH=NQ
⏎ protection	8bOC;X9
⏎ provider	A?NR?Mb
⏎ provision	g@FK5HB
⏎ prämie	BhM7-CQ
⏎ prélèvement	d2JND?V
⏎ prêt	LQ?:a>J
⏎ prórroga	V?aH>F?
⏎ próxima	jUD<?>E
⏎ próximo	>7^j-AI
⏎ ps	OB^_8J4
⏎ puede	SUSW:I7
⏎ pulizia	pBB>2G@
⏎ pupil	bBHBDFO
⏎ purchas	JdEBS?1
⏎ put	MaG=L=O
⏎ può	eI;V6DB
⏎ páguese	kGKC8G@
⏎ période	SSQY7EB
⏎ póliza	PdVAB>0
⏎ qty	Z=FT+9a
⏎ quarter	m:E=6DI
⏎ quarterly	H@ZaVG5
⏎ que	VQLUUE6
⏎ queda	KEG=aBB
⏎ queri	g<DCXG2
⏎ querido	:NQFCG_
⏎ question	KZ<VVGC
⏎ quittung	1BG;kHC
⏎ quota	KIE7Z:Y
⏎ quotation	,?E:6y5
⏎ quote	/C=AOnC
⏎ r	[@6aM;D
⏎ raccomandata	hJFKDNI
⏎ rappel	Z?NWLF7
⏎ rata	^0AJRNE
⏎ rate	_[[QG5(
⏎ ray	YQCd/:/
⏎ rd	N@JAUDZ
⏎ re	NXZGVG=
⏎ read	SIA7H8e
⏎ ready	Y5<QS/P
⏎ real	OGK>NF^
⏎ reason	LU@NKDX
⏎ recargo	eHII?MF
⏎ receipt	8'AE}1,
⏎ receiv	G8FIk=9
⏎ rechnung	g::IN=-
⏎ rechnungsbetrag	aCG<OA?
⏎ rechnungsdatum	W;=9YB@
⏎ reciba	FJPT]M=
⏎ recibimo	7SG?XMW
⏎ recibo	>1=QT@b
⏎ recibí	AYEWSG<
⏎ reconduction	A;jMFKD
⏎ record	?GLc=ES
⏎ recuerde	L=YJWLG
⏎ redevance	[TYG:KE
⏎ ref	<DNQUQa
⏎ reference	WSDKXY*
⏎ referencia	MHEX?NZ
⏎ refund	)AEw>><
⏎ refuse	jKNH8M>
⏎ reg	QW?_=>5
⏎ regard	HZMaY@/
⏎ regd	Q_NMOM=
⏎ register	,Z:RMG[
⏎ registration	UjAA0:?
⏎ rego	aCGFWB?
⏎ regular	@@YdHMB
⏎ reken	d;?BI>=
⏎ relevé	B:<>c;a
⏎ remain	RWE1VB:
⏎ remboursement	TAF^6F>
⏎ remi	BHN]ZC=
⏎ reminder	RPHEVJ?
⏎ renew	UgTC67"
⏎ renewal	PaH7E:F
⏎ renouvellement	GUQJ@9R
⏎ renovación	5Eh@BCF
⏎ rent	_KAGG8P
⏎ rental	]B^FBO?
⏎ repa	a8C6VR=
⏎ repair	W9QC8Ra
⏎ replace	S;HDPa4
⏎ replacement	b>D6Q<W
⏎ reply	G>A=7hO
⏎ report	?*?4N1o
⏎ reprise	S?PATEW
⏎ reserve	QEIFR^?
⏎ resident	DiX=O8@
⏎ respect	LSKYNK>
⏎ responsabilité	UR?F?ZB
⏎ rest	Z5=G32_
⏎ resta	aXB8KB?
⏎ restbetrag	a>B3V=>
⏎ reste	S.9%k=4
⏎ restzahlung	S;J9UEA
⏎ result	DJBJ:Nd
⏎ resultado	PTGU<AR
⏎ resumen	OSA98I^
⏎ retour	+7CdO:a
⏎ retrait	aCH?MFS
⏎ retta	m:<:I<:
⏎ return	FG7JGHh
⏎ review	:KIGBHa
⏎ reçu	=OOBi@6
⏎ ricevuta	;5C/lAS
⏎ rien	BaVBMF?
⏎ rilasciato	>mAAAB4
⏎ rinnovo	<IfI9F@
⏎ road	:7I=]Dc
⏎ roam	<;ZJjGD
⏎ rogamo	hHC9ABC
⏎ rol	JDHa=DC
⏎ roll	a8a?4PG
⏎ roof	MKUE=@]
⏎ room	IW<9K9X
⏎ round	KSK<[@M
⏎ route	S@E8B_X
⏎ rs	aFMPHJA
⏎ rue	@R?N=[a
⏎ runs	8aLD;UO
⏎ rupe	>DOSNG[
⏎ règlement	J@W:aB<
⏎ réf	RSOV9BR
⏎ réglé	U;H6W@>
⏎ résiliation	A<fMCKJ
⏎ résultat	6eBB?RD
⏎ s	M=MZ?Ba
⏎ safe	PULAaI6
⏎ saint	BEMK]]=
⏎ sala	H7ACN@h
⏎ salaire	9IKk;MB
⏎ salario	<DKh?GC
⏎ salary	;>EaBIa
⏎ saldo	A"5=P+}
⏎ sale	83NgHbC
⏎ salle	YLC@6WZ
⏎ saludo	YOaD6J>
⏎ salut	W3Z9V@L
⏎ saluti	a;[I@IC
⏎ samen	f:=;T?9
⏎ sans	ECc71_J
⏎ sanzione	e8IB:IS
⏎ sat	46K?@[d
⏎ saturday	2<VCVXS
⏎ sauf	iHBKBLG
⏎ saving	@U_GHNN
⏎ scade	<fE?a?/
⏎ scadenza	NcN,Q+.
⏎ schade	=O7_SDR
⏎ schaden	>PBf=I?
⏎ schlussrechnung	UIJX>HE
⏎ school	[2Q9_=G
⏎ schön	T=QAZ?D
⏎ se	P-]OUQA
⏎ season	?aVFS@B
⏎ seat	VVDS1a@
⏎ second	w>B@<7B
⏎ section	>]AIbK9
⏎ security	NJa_L?5
⏎ see	=FNLUZS
⏎ seen	a[JF>LA
⏎ segundo	e>BAJT=
⏎ seguro	[UOO->M
⏎ sehr	DNE_M@U
⏎ self	KDJO<N^
⏎ send	Q2DRCJZ
⏎ senior	LNLV>UQ
⏎ sent	ZJbG;BC
⏎ september	_MDX4D@
⏎ serial	CsDF<:*
⏎ servic	CKG=3Eh
⏎ service	T^M;R;@
⏎ servicio	LMRSQ@L
⏎ servizio	L4aH^J:
⏎ session	G^?NI<L
⏎ settle	qDH<4:;
⏎ settlement	d:JNI?:
⏎ sewerage	dNNIEN=
⏎ señor	TGa;QDF
⏎ shar	=BIZ=D]
⏎ sheila	OFML=N_
⏎ shop	>SHC@Eb
⏎ should	EHaUT<P
⏎ show	>[=H)cE
⏎ sie	CLFdEIN
⏎ sig	aP=^A?3
⏎ sign	#TJNCLh
⏎ signature	S2UYD;Y
⏎ since	O]LWE@E
⏎ sincerely	EKWD@Ga
⏎ sind	?M]HDHP
⏎ single	LaKFYI/
⏎ sink	eING@LB
⏎ sir	GjBHIF8
⏎ sister	M@H:d>H
⏎ site	BGPVG?a
⏎ six	e>CF9UV
⏎ sneek	W9NV=Z>
⏎ snow	O?IFZEV
⏎ so	94@SS:i
⏎ socio	[SM:HBL
⏎ soep	MFCE9Cd
⏎ soft	YIL>VH>
⏎ sold	>X?JKUS
⏎ solde	F3;FU2f
⏎ sollte	eKPB=I@
⏎ sommation	iCHKAL>
⏎ somme	s>S5<D6
⏎ son	n<K3*9:
⏎ sono	X8YFTHE
⏎ sonst	B@VEDa>
⏎ sorry	=+AbL8b
⏎ sort	lDLF;FG
⏎ sostituzione	MKD>PDa
⏎ sozialversicherung	@@JaGFD
⏎ special	;=IL_^;
⏎ speed	M;XG]HE
⏎ spend	7eGA7]2
⏎ spese	uA?<HD<
⏎ spett	LJP?MTY
⏎ spring	b7DRAOE
⏎ sr	ROE^LE8
⏎ sra	F4HWOaI
⏎ st	Y6CPG>Y
⏎ staat	mGA;6H>
⏎ stamp	]CHM+@a
⏎ stand	P-D/S6h
⏎ standard	DVXa@O@
⏎ start	/aICHf6
⏎ state	L9L[FB^
⏎ statement	X)GNJA[
⏎ station	<LFJBWa
⏎ statu	,]JJrE8
⏎ stay	=g9VSG5
⏎ steuernummer	aGHNJID
⏎ still	^AN2PJO
⏎ stop	a7]K9<M
⏎ stoppen	RPYKHI=
⏎ stor	RWEHZI;
⏎ storno	4YIZaLF
⏎ stornorechnung	)KKHfLa
⏎ street	>RJIHEY
⏎ strip	8=HD@bZ
⏎ strom	fBLKFL>
⏎ student	UXNMXF0
⏎ studio	_:G:UCP
⏎ su	LUKa@9I
⏎ sub	=^JFCJV
⏎ subject	I?gR<TJ
⏎ subs	bFKIRD=
⏎ subscription	dBJ2J:O
⏎ suite	P5J^QE:
⏎ sum	AXZQU:?
⏎ summe	K9AAk31
⏎ summer	X=BQGSM
⏎ sun	95@9W^X
⏎ sunday	QBKSVO>
⏎ suspensión	bHNL=MW
⏎ swap	@BaD>EZ
⏎ t	AKMXY:N
⏎ ta	PQ=A^=9
⏎ tacito	BGaLGLL
⏎ tag	=aEC?UL
⏎ taken	@TN<aBS
⏎ tan	ESK?;Za
⏎ targa	a^=?=F8
⏎ tari	^?IUFI=
⏎ tarif	3VaFaD;
⏎ tarifa	@V?GbJD
⏎ tariff	He@KI@:
⏎ tarjeta	AjG?KD2
⏎ tasa	aWI<FF;
⏎ tassa	l<BB6G:
⏎ taux	-bM0,6j
⏎ tax	U)?PU7a
⏎ taxe	_EI0XH:
⏎ taxpayer	j8IKOI;
⏎ te	^CHXGJ8
⏎ team	RJI@QYS
⏎ tel	?YNFPIP
⏎ tell	R^NV(=N
⏎ ten	mSC95=:
⏎ tenancy	FRFTgF*
⏎ tenant	9e7UTFJ
⏎ tenga	XEJURM=
⏎ ter	4DQHgKT
⏎ term	PBU=aCH
⏎ terme	LaVAFE4
⏎ termijn	l?;9===
⏎ termin	P=G5aAI
⏎ termine	[ZV66=H
⏎ tessera	5qL>GB2
⏎ test	6kB@>;B
⏎ text	49?[7]Z
⏎ th	XPU@7XF
⏎ that	O3R5l<6
⏎ that's	SADaIJ>
⏎ the	VEHZH?Y
⏎ then	aQ8:KOJ
⏎ there	:NBeV9J
⏎ there's	TR9T[@<
⏎ these	4BFWA<j
⏎ they	Cj@D,<G
⏎ third	aaEG?D?
⏎ this	+TI6_Ue
⏎ three	]E617[U
⏎ thursday	aJGA7Ca
⏎ ti	RLB6IXV
⏎ ticket	,E4DjWF
⏎ tiene	a@F]:CD
⏎ tier	BVPAaL=
⏎ tijdvak	aAIT;IU
⏎ time	E[TY=<I
⏎ tip	KJ[ET@O
⏎ tipo	W^HD?I>
⏎ title	>FJH>Je
⏎ titre	SUGGVF@
⏎ titulaire	;q=N6E5
⏎ titular	>dVI7AS
⏎ to	ZN_Y?:?
⏎ toch	<I]IWK?
⏎ todo	?;=FZ[Z
⏎ ton	HOL9c9G
⏎ top	I.=;T5h
⏎ tot	LO:6_PW
⏎ totaal	T4=9bP1
⏎ total	M>APfX?
⏎ totale	O02FiT.
⏎ toute	iVJF7L>
⏎ town	5II]?<]
⏎ trabajador	CFMcBLC
⏎ trabajadora	?[=^AF<
⏎ trade	GV@@:TY
⏎ train	TVKH>HT
⏎ transaction	FAM@RL]
⏎ transcurrido	aKIKBNJ
⏎ transport	VEN?^ED
⏎ trasporto	IFC8[a<
⏎ tratta	7g>D:BQ
⏎ trattenute	3CGl>E;
⏎ travaux	UBOH@I]
⏎ travel	9TJb@aA
⏎ treasurer	fHFGAHA
⏎ treppenhau	RGI@TBP
⏎ trip	WgC35=P
⏎ trop	6FCl<C@
⏎ trotz	cHFHDNK
⏎ try	CDJEDg9
⏎ ttc	^?OCT=C
⏎ tu	@ma*"CD
⏎ tuesday	cML@?YI
⏎ tuin	[VXF7I=
⏎ tuition	c7E(W>H
⏎ tutto	N?NIV^=
⏎ tv	W?CJ9Gd
⏎ tva	f3O@;NJ
⏎ tvq	dGGCHLG
⏎ two	JI7<WF^
⏎ type	9l>D<U5
⏎ término	AZYH?GB
⏎ uit	aRBF>BW
⏎ uitbetal	4@?r7@9
⏎ uiterlijk	UAIOOD@
⏎ uiterste	k:aB8>7
⏎ uittreksel	VOWJGL?
⏎ un	9AN]IJc
⏎ und	JKXA=VQ
⏎ under	C>RXV>Y
⏎ une	GUTO4IX
⏎ unidad	UWIH@FO
⏎ unit	PMFCdW,
⏎ unles	iHU74?H
⏎ unser	IZF6R>W
⏎ unsere	<8[8c[7
⏎ until	8VBOJ[L
⏎ up	JZBB<LT
⏎ usage	daJH;M@
⏎ use	JM7.I^R
⏎ usted	SQ7NW>H
⏎ uur	T:@@Q<^
⏎ uw	aa?V;4N
⏎ vacacion	:?V^FIW
⏎ vaccine	@SKMCHV
⏎ valable	6k@=4VC
⏎ valid	%TECJ_C
⏎ validity	LdMMJK;
⏎ validità	EcCJ?FB
⏎ valido	DnAFE>2
⏎ valor	a<P'U8@
⏎ valuation	a:HUTE6
⏎ value	3aDX;>Y
⏎ valuta	QAGaDG:
⏎ van	:Z3La]4
⏎ vanaf	.@PIOUa
⏎ vat	_CMHQ?I
⏎ vehicle	BuFFF5=
⏎ vehículo	K_F@UGE
⏎ vence	MaN9X:2
⏎ vencimiento	P]F+M2Q
⏎ verbale	Q1E<OFd
⏎ verbrauch	eA9T<G:
⏎ verbruik	[HOQCE>
⏎ verlängerung	TaJE8F<
⏎ versement	B<D[[?M
⏎ versicherte	Kc?U4F@
⏎ versé	;HKaTIA
⏎ vertrag	:ZT@SG7
⏎ vertragsbeginn	8bN:KE=
⏎ vertragsende	3bROQ?%
⏎ vertragskonto	=a>B^GE
⏎ vervaldag	a8T6P=>
⏎ vervaldatum	UU?2O;Q
⏎ vervalt	Xa?8F@<
⏎ verwarnungsgeld	M=E?[CM
⏎ verzonden	QQWa@A@
⏎ vessel	IaEC_D3
⏎ vet	7[_KHK@
⏎ veuillez	UONV=IR
⏎ vi	^:LHA;W
⏎ vidange	gFKJ>JB
⏎ viele	7O^D>IT
⏎ vielen	R@GPTHN
⏎ vigencia	VaT;:<=
⏎ vin	8VKC1Hh
⏎ vir	FGMD>Nb
⏎ virement	MCIh2D7
⏎ visa	9[G9i<>
⏎ visit	M<CVR>]
⏎ visita	POJ==YW
⏎ visite	cGTJ;JG
⏎ void	'aBO[S9
⏎ voldaan	"<B<~=;
⏎ volgende	c,AIH0W
⏎ vom	<?C:VaM
⏎ von	E3P3n>W
⏎ voor	HDa7c47
⏎ voorschot	eDBCHCD
⏎ voorschotten	O@GaIHE
⏎ vorauszahlungen	f>D1T<<
⏎ vos	LODQ?=a
⏎ votre	FaQSI7J
⏎ voucher	KeB76BM
⏎ vous	OJTNZ4K
⏎ vreni	XTOV>K@
⏎ válido	Bj>FG>8
⏎ véhicule	S^QD;D?
⏎ w	?QNEJIZ
⏎ walk	SYLCL<O
⏎ want	:QN9Xc/
⏎ warm	_?VH@JP
⏎ warranty	<aIGZCM
⏎ wartung	;j>DOK5
⏎ wartungsvertrag	F_VF>K4
⏎ was	N5INc7M
⏎ wasser	iD>@DKP
⏎ wat	VOPLO@K
⏎ water	a4J/S@Y
⏎ watersysteemheff	XGJ>TEK
⏎ we	NHIWV7R
⏎ we'd	TH;R0Ha
⏎ we'll	%%_c]"e
⏎ we're	O<;NULU
⏎ we've	AD;[aHL
⏎ wed	X?GD?A_
⏎ wedd	_ZIR;?:
⏎ week	GD:IeKC
⏎ weekly	Y;GbEC6
⏎ wegen	76WDQFg
⏎ welcome	D@R[BOa
⏎ well	A:bO[FI
⏎ wenn	SXXC=EC
⏎ wer	bY>?BIN
⏎ wertstellung	CBDc<CE
⏎ wharf	SN[K@HG
⏎ what	>STWX;O
⏎ what's	L:aK[LL
⏎ when	;a;aG:O
⏎ who	IY?I@CY
⏎ why	8BUAdEZ
⏎ wie	5OBRfPV
⏎ wien	PDJ:VEV
⏎ wij	JV?AVJT
⏎ wilt	gFYC=F?
⏎ winter	O-A2W_R
⏎ wir	PL,PV6[
⏎ wird	=7NZ_;<
⏎ with	O=JQcS;
⏎ withdrawal	a8S:HBX
⏎ without	eN>@:IR
⏎ wo	96?=>=n
⏎ wordt	*Ba]c:'
⏎ work	IITBH=c
⏎ worker	?^FX:GH
⏎ would	_MOY;G?
⏎ x	H%Iba6D
⏎ y	5;VIQdK
⏎ ya	@QG@UCa
⏎ you	VD5KY@a
⏎ you'll	:C8kC4U
⏎ you're	aKTP::R
⏎ you've	?c9RK@L
⏎ your	PYHUH,Y
⏎ zaal	MBE??Da
⏎ zahlbar	]89ONI7
⏎ zahlen	jFDA?EC
⏎ zahlung	VBFEY?>
⏎ zahlungsart	EE@;dJC
⏎ zahlungsfrist	[AF:QD<
⏎ zahlungsziel	d1A.S;1
⏎ zeitraum	E49UP?a
⏎ zinsen	UAMC@I[
⏎ zinssatz	=aMBAV?
⏎ zo	=KAACXa
⏎ zoal	6lDJ@L2
⏎ zone	?aFD>EQ
⏎ zu	U<BD[8K
⏎ zusammen	Q9U:S]8
⏎ zuzahlung	j>BY2@:
⏎ zwei	_WJH<JE
⏎ zwemmen	aJMF@LG
⏎ zwischen	DaJDCIP
⏎ zzgl	9INEYbJ
⏎ ¤	~O+GF8&
⏎ ª	kMG:A?4
⏎ º	J8@<a@[
⏎ à	YZI9W7=
⏎ échéance	WgI9D2=
⏎ édité	TVPODI@
⏎ élève	PaDAVF9
⏎ émise	Q^H@NF>
⏎ établi	@DJJEbE
⏎ último	eF]?'CF
⏎ überweisung	?=?lM<4
⏎ übrigen	WM]I<LD
⏎ ⏎	LURJCBc`,
};
