// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LETTER_TABLE: LearntTable = {
  scale: 0.05503,
  lines: `!	3E6WX}C
! !	YGSTAe"
! .	aLUQB;=
! a	<6J]8YV
! die	4;H=fa9
! if	AQ7?@:i
! il	TOXK>HE
! je	48T@[BZ
! le	<XSL^L?
! the	_6VNZC9
! to	gOC=B7E
! uw	CaOJBJ>
! votre	DYPa<AC
! we	FQK1+_a
! wir	:XKG^GJ
! your	Va/B_9:
! ¤	Y+;TUJB
! ⏎	3ENZBpE
%	ND?J2~"
% %	HTKHC_>
% .	FgV<6U0
% :	^FIFSI?
% a	WSCZDD;
% and	ZfCF<=5
% auf	>/;8?q:
% de	]<P?:]<
% en	?PVHG]=
% is	UQMZCH>
% less	=>ADCl;
% mwst	K@VHWGW
% of	WOESa<0
% off	1374<~"
% on	F;H?=eP
% p	JgZ8=M(
% penalty	mKNE@HG
% per	gIPLJ>7
% skonto	oDG==5E
% sur	U?;ABd:
% to	H=GAB_X
% ¤	IN>DC;m
% ⏎	DQJKNa<
.	OS?JYF_
. %	FBLLObL
. .	cIY4:=T
. :	GAV?E=f
. ab	4NIOX?_
. account	RHIIaK@
. accru	aJKIBKI
. after	KLaV:CH
. al	Y]:TGJ>
. all	@3SMa^A
. alla	KbL>;D;
. als	dR@C9Y;
. am	LlOF.@>
. an	T9JJM7_
. ander	PAYFTI?
. andernfall	MRdGAI5
. any	WIF3P7^
. anyth	>aULFID
. april	INA_55U
. aprè	ZHVUB=9
. as	nOOG>Q5
. ask	a;QJ@]@
. aucun	[C5GbD:
. auf	eI2DLBX
. august	WQE<W@T
. auto	EnDL8D7
. b	YGLZ>BO
. balance	4XL;oF5
. because	W7R?^IU
. bei	_;W?.<Z
. bel	=eJKFLA
. bent	IFNG9Ia
. betaal	cDIJFLH
. betaalt	[E@GTLQ
. beware	RQI@KFW
. bij	a8WE7JP
. bis	cHMHSC*
. bitte	8HM%]^a
. book	D_@@:[H
. both	aFHCHLS
. box	T<ESJJ[
. bring	Z%:WL>a
. btw	NCbX4LC
. by	YNB>R5S
. c	QTPa.GM
. c'est	RSB@TRV
. call	GfO;5XD
. can	cL>22=W
. can't	_7EABIZ
. cancel	PVWE=P@
. cash	h=D:8[2
. ce	V>LJRVE
. cette	RRNV@LF
. check	P8AWC=a
. chequ	cHLIBKO
. chi	aUV>H@,
. choose	BiCDC=<
. ci	VK?Y8HY
. claim	A4]eEI6
. clos	R@PQ[FE
. come	?7DMZ+g
. comme	XW[J===
. como	?XRECKS
. complaint	BGaKZM?
. could	x4>154J
. d	ZHN:GDU
. da	ZPQT;B9
. daarna	DU_Z?@<
. daarom	^WF=9Y<
. damit	KWH<aD4
. danach	PVUD8SE
. danke	9^OGZK;
. das	C[KUN=M
. date	R8TUKIT
. de	ETIHS=[
. december	VCOYBS>
. den	=W><AWa
. der	G=DJQAh
. deshalb	^BPT:KH
. despué	AS^E@G8
. dezember	SJFfBJ;
. di	HULF]M?
. dial	>JDa76T
. die	<aHY^H3
. diese	MURR9EJ
. dit	G>V[@MV
. dlamini	a:SMXLD
. do	DaJ4Jb=
. doe	=OdG:FA
. don't	.EYZR@Z
. dopo	AQb>1GQ
. dr	X3T;CDV
. du	9YK_O@6
. due	XCLBY>6
. dès	X?aJAHD
. e	i]F:/AE
. each	SXCYBL@
. een	a?aSAJ8
. ein	SaI>UH1
. eine	<oCLOG:
. either	5RTJJH]
. el	MKKFeEH
. elle	T>SEXAQ
. en	aCT;<CV
. ends	@?CH@h8
. ensuite	WMTJTJ>
. er	ZR2:??l
. es	CK^8gB*
. este	;GbIWG=
. et	a5UF<JT
. f	Oc8FLJA
. fall	5XVKVL>
. februar	JHQ^CY<
. fees	T7TD_G8
. fill	UC@BEFa
. fin	IXTJGI?
. first	a.RPNKD
. for	PNUPHX>
. free	:1H8[PY
. from	WVV9<0^
. für	[VaL-G3
. g	I?KIaKX
. geen	QNNHUY7
. geht	a3[B>I=
. get	VJI>;XW
. give	4V6Ag72
. gli	DFJIaLE
. go	M:ECa@V
. good	?<GIfM?
. graag	bDJLFKE
. gracia	>N?BhEP
. grazie	;BCEkGG
. guest	NNSIZL>
. h	IT<W_K8
. half	oOE:5F3
. happy	?H?]T;P
. hasta	=R?JaEN
. have	QUO:=?[
. he	H:FZGXU
. her	WAH=IKa
. here's	<;WS^S=
. het	AFHMbAW
. hij	T=ILXMS
. his	/7[@PCe
. hoekstra	D?DW]Y?
. hoor	8aTIDJ@
. hören	@[WIFK8
. i	@O^?M]G
. i'd	kIF;@=A
. i'll	G:Nb8;Y
. i'm	OR4i@5)
. i've	ANPKY5U
. ich	c>;WAJ;
. if	KR^:HAT
. ihr	9KHFYZW
. ihre	E/nPYD)
. ik	f7E<UC8
. il	IGJ[B?b
. im	AJ]HG]<
. in	^-eDHGI
. interest	aHRL5=O
. is	f9DQDBE
. ist	^W6VOK<
. it	Hh4E;1b
. it'll	/PJ_Y3N
. it's	ZNO7=@a
. jan	NEQPXG9
. januar	P:GFJW^
. je	BK5OsK%
. juli	IaKRCFG
. juni	Y]O6?V6
. just	MNLA>MZ
. jänner	R?[LR@C
. keep	<==.adS
. kindly	eTa=0?4
. klachten	@R[JWJF
. kowalchuk	OR>PZK4
. kowalczyk	UMAW;CQ
. l'abbonamento	:JPGNJZ
. la	STHBa@C
. laat	>EXD;C^
. las	TWND@KO
. last	dBH:<LR
. late	YFOF@ES
. leave	H@YV9<]
. ledna	JADBaE<
. les	WLa@MLG
. let	=INF*Mh
. lindqvist	SWF?XC?
. lo	Xa84ZP:
. look	RMSa9I8
. los	L;cBJSQ
. love	;MPY?D]
. luego	NURI?KQ
. lunch	?>EFIFj
. m	T2WWBFQ
. maak	fL>EAJC
. mahnung	mHBG5KD
. mai	V<K6OPX
. mail	e[N;7B6
. make	haA6?93
. me	pF;B:?;
. med	aZ?AVG?
. member	X:aJFIN
. merci	LHS4b>B
. miss	WWHKN;G
. moving	M1lOLLC
. mr	V:XD@I^
. mrs	^:BaM=5
. mulhearne	TW<XQD/
. my	Eg766WK
. märz	@TRDPRL
. möchten	BWUFFJ4
. na	KM]KOK?
. nach	EXKX6EY
. ne	;FTIaUD
. new	JT44g],
. next	A^A,n57
. nicht	PVA]@F6
. niet	O2S>EU]
. no	9N'1uSU
. nobody	4YEW]@K
. non	"R;baR[
. nos	:F^VZNE
. not	FAmU2O=
. noth	#9QWf>U
. nous	aV5XB?T
. november	^9AXJT>
. number	_MLPAD>
. of	V>EOJD[
. offen	eK?IBMD
. og	M:5aDG_
. ohne	aQOC;J@
. oktober	JWEFTZ=
. on	?f^E2QG
. once	FaQ=VD9
. one	@0H5KkO
. onze	8?Z[TKW
. ook	WaEI>MI
. op	MXS<L@L
. opzeggen	aBVEAH7
. or	YCKD<[>
. order	@a@<<_/
. otherwise	]-a7<7U
. our	ZGE+a_3
. owner	?LNLXNZ
. p	R_@Q5GN
. para	ESj>2U4
. park	@HDGJAg
. pas	QK>SXCW
. passé	EScBFCK
. pay	g0A-&i(
. payment	b<a:;FX
. pensez	@gCJAJ7
. per	XaUW1;"
. pero	a[6=@IF
. pick	A^BYCM?
. pls	gKB=H@;
. poi	R^QE2A5
. pour	FbI93aI
. pric	E7aIAMZ
. price	A9QJ^VN
. pued	HO.JQX]
. puede	dFE@HEP
. può	F7;FLJg
. quartal	QPCE>G[
. question	<AOG]HY
. quien	^DZI<KA
. r	]PH[=:E
. rate	qC?9=GA
. reed	6OPLiOL
. renew	5{0E/D'
. renewal	DZYNIL@
. rent	>ZYI8HT
. reply	<FUE7aZ
. return	V9P;<?f
. ring	NZBP4OP
. rs	bTV4N=1
. s	XN;JTBK
. same	ENST4Ca
. sans	hSG4>Y-
. se	QPSZ;QD
. security	AOJ;Y^8
. see	0.J9gVK
. send	G/X;=eX
. september	a;UB5CS
. shall	5SGfOH<
. she	?XOCYHS
. shop	>SHBBKZ
. should	ZcGFK@6
. show	[hIB5K3
. si	P_QX1FC
. siamo	8QREGb=
. sie	=?Oa^@Q
. sin	[a>JDMD
. since	;NHQ]HM
. sinon	ZPX<BHB
. so	f%2-HGd
. son	MXNFWJ>
. sonst	TLZGAF>
. sorry	/@V^Z5W
. stay	=iNB?D;
. stock	R'PMPRY
. su	DZ??ZGX
. ta	SW8=^>5
. take	SGBVT>O
. te	AO9iY?/
. tell	+UJ3ZOW
. termine	L^SHCK6
. terpstra	N@aFTJG
. text	LZP;=^=
. thank	?+CH^N]
. that	AeLNH_(
. that's	W5B>cXH
. then	CZdD;>@
. there's	-YKT^>F
. they	TEGOW0V
. they're	YVFFV><
. this	8]WIaEE
. those	baG>=C0
. ticket	LGO?a<T
. to	WFY%3_Q
. total	Q@H^EH<
. traer	Z@7@R=X
. treasurer	YUL:W<3
. tu	VYB^56K
. u	C1?@bIi
. um	U:^@DDR
. un	TSWA-VB
. una	a9AM[NG
. und	SDU>SGQ
. under	WYCMQE<
. unit	<dWE>@9
. unles	aDU8:CV
. unser	3EOBZbG
. unsere	OKNE@N]
. until	XR<C6_N
. up	]SIKDJ=
. use	Qo61(<C
. ust	W@^GDK@
. v	PHJ8aBP
. va	b<NM@MH
. van	OMId?GC
. vat	FEM;RVV
. vencimiento	Y>HGQEG
. visit	@c?>P?P
. vom	J:L@eE:
. voor	QSFZQJ>
. vos	K<UMaND
. votre	@SCLd>P
. vous	>NJDcBS
. vraag	a[=KHL>
. w	@YUH?IP
. want	RdGIA;?
. was	aHA[<HO
. we	]SKPL8E
. we'd	RO5656h
. we'll	?"Z]ZGY
. we're	L:9SV*a
. we've	Z>J6eW4
. wear	W7EBD6h
. well	6PGgN>F
. wenn	ZMPE6:R
. wer	aRV91@E
. what's	ZZITCE9
. wie	FEeAH[.
. wij	@TLaJAT
. wil	BZWIAH>
. will	V6[aKF;
. wilt	C^IE?QL
. wir	S>LUCNP
. with	f@EHCFB
. without	FZ^@@?G
. would	nMS35?2
. write	]?XFFIH
. x	L><UVEY
. y	OaO;=CP
. ya	X9QIXJC
. you	EBFKa/e
. you'll	+A.fb6K
. you're	DaMJJ9L
. you've	X[>YDC?
. your	Ba+PhDB
. ze	eY=GALB
. zij	WRJFUK?
. zonder	SV_F6E2
. zorg	aaF?NK;
. zu	_@>?ZAP
. ¤	h5II]F2
. à	aDfF4F5
. è	bA9E8J[
. über	aCNZ:MG
. ⏎	bM<UDIX
:	]NAJR=Y
: %	KAT:1gM
: .	f2O2KS?
: :	0/N*<2}
: a	LL=:LKe
: account	?=aHXMR
: all	5DNZSF^
: am	K6X1]>Z
: and	=9UaFGV
: annual	9>UE_M]
: apr	D>LDcKS
: april	/;aZK7]
: august	5OAC<Mm
: bank	KZL[HL>
: bis	NYV6F>O
: biscuit	[YSG?I8
: bonifico	eLGK:NL
: c	VP<E:J[
: c'est	@O=HSW_
: chf	N<]Y<A=
: d	GaH9a@C
: da	aENW<KC
: dagen	JND]9X<
: dal	jEM?7JE
: das	EYbB6E7
: date	=]EERHP
: days	iKaHB6.
: de	]QR7J:F
: dear	9WL?eG8
: dec	_8HSD:P
: december	AGBaDVS
: del	CQO_TB.
: der	_OSG>M;
: die	SNbC9FI
: dr	78GTIDk
: due	+=a>kKY
: días	T=]KSHA
: e	=XNA9Ha
: el	;Q]@_H2
: en	X:WJNLO
: er	:aaJ?L;
: eur	f+PP:>P
: euro	b]AJ2<5
: f	@GRLYMU
: familie	<YWWSD8
: feb	a@33<YY
: february	_9Oa-ES
: flat	?ZCXALO
: fr	P@MFCI[
: from	4oEC)EX
: février	LEONZ>G
: g	=aHIUV<
: gb	;bEDVF;
: giorni	R9XF=IX
: hasta	UXSE:D@
: het	SS@IXMF
: hi	SI8Oa6H
: hora	?b@E9DV
: hr	C9XV@H_
: hrs	9KTHRDa
: i	?9K_VBO
: if	B8dHaH:
: ihr	DKhR<F;
: il	[PRQFK=
: in	_@KFLIO
: information	AaPNVM@
: invoice	VGJHUG>
: it	;?U_C^C
: j	IaKPI>J
: jan	c[>NDI2
: januari	I8;NY[L
: january	UH>IK5b
: jour	[@aL>TD
: july	?JEOWG[
: jun	FJNI?Ma
: june	=hC,DBX
: ksh	WXGAYD5
: kwh	hHEDLM8
: la	TTEU0WN
: le	C[MUUG8
: m	=dA6[?Q
: maart	YI_8BB9
: mar	9F@HR^T
: march	7XR.=%k
: marcu	L;aXBKS
: may	L<F;M9i
: mme	[SJN:?R
: mo	aRSHBK=
: month	<KaG?EW
: mr	@G4OX2b
: mrs	T@FJ^UG
: ms	YT^<1BM
: must	[aMOHM?
: n	Ne8PNDA
: net	kNOKAOE
: nil	/TIVh@>
: no	Vi.U98R
: non	[V@IUJ:
: none	43@=aPc
: not	e_>I9L:
: november	<iEHVH0
: oct	aZG:PB7
: october	D^AM7@N
: off	<SYJU>D
: on	ZaB9%:M
: one	=XQDO_?
: p	3HaS>Da
: page	<INCGJb
: paid	AHM:bMN
: passport	EMLG<Ma
: payment	l@L=1CO
: payroll	ARITVL>
: please	L=>HdJP
: pln	a=GBPJ9
: pm	DMX7a.Q
: r	VJFXS2?
: re	:3TOnF3
: recibo	]E@KTNH
: remedio	<PQHXKW
: rs	VS=]K;8
: rue	:QPF]L]
: s	PRC7GE_
: saturday	a;??d9<
: se	DR?:M?a
: see	^XK<ND;
: september	BaG8CDV
: si	QQZKAI>
: sie	AP9]aKA
: smt	JCEOCKa
: su	Z>B:Z[5
: t	?cRSP?C
: tage	mHGB6HH
: tan	YRIP@MT
: ten	JIEAd>C
: th	Y]JCXG3
: the	haT?4:A
: tu	3^XH9A;
: u	KR<VRZD
: uhr	S>E@*Jm
: unit	LPRKZM?
: uw	DAaVIJR
: vendredi	P@VG?GX
: votre	JTa+;VN
: vous	6PJA_HV
: we	BTaUKQ2
: we'll	7MZDcKA
: with	HBGDBDa
: x	]8AB8Aa
: y	H?JJ?Lg
: yes	e@LLAKY
: you	CP98VaV
: your	9dM>_K=
: ¤	QLDj[%.
: à	JLXDXH;
: ⏎	FM?JW?k
;	VR[DX9E
; a	^?]M?L:
; after	SG[T:@P
; de	ETZJPL>
; der	O>VJCNY
; el	:MVKXMR
; es	HNgH=MA
; if	HeXG@K3
; il	Y@SXCMA
; it	D9Sg:?M
; la	QSH@_J7
; le	cJ>KNMJ
; no	URCB=K_
; otherwise	YK]CFC6
; se	P:jLEN;
; si	LaBKSMC
; the	F^MMa<"
; we	<3dFZGV
; you	MA<W]DL
?	aFm33c?
? ask	[FS@WG<
? call	R-ZPIGV
? cancel	C^YE<:9
? dan	QUO9LVG
? dann	5UX;YU>
? even	RJ^JCJ<
? geef	TESZ=LH
? if	aVTICJ:
? la	a^;J>HA
? laat	:STZLCE
? le	ZZTA:IE
? let	5PbACDO
? meld	KEaNHNH
? no	4Hh;a]/
? reply	METAW@Q
? ring	W[QEED>
? switch	2VeF9:R
? tell	KCWCX=W
? thank	kHMJ6EB
? the	aQ?B:TO
? then	IHSFa?P
? un	6LaHVB4
? we	c<R>2_3
? we'll	W]HG=O<
? yes	9UMEE[M
? you	LKMPR@S
? your	BeOIJB7
? ¤	SEGJXY@
? ⏎	@6P6L~C
a	DRFGJaW
a %	aCID@Y<
a .	QaD<S@D
a :	U6JID;Z
a bill	'CMSMad
a bit	NEGWP>Y
a c	NE7W_6E
a call	^^U9991
a card	s88;*;a
a casa	=IK]>[@
a case	<7F>>m9
a certificate	L=KHJKd
a chara	RgDT;A-
a charge	_<dA<EF
a check	OG7iDCE
a cheque	SJ?o'7(
a chi	S?RIAa<
a claim	3aW7U:E
a close	IfKGJB;
a collection	lFKGAL<
a computer	?[NJ_I9
a copy	=EU^=AX
a courtesy	:?a?XXR
a credit	;VF^W@0
a current	Cj>MHJ9
a day	FUGZ?NQ
a de	=ZYIQL;
a deposit	aJSABQD
a different	FO[;ZFP
a direct	TAL=aF2
a fee	@c@@:SR
a few	QPX<UMI
a final	Q^FT6L9
a fine	aGFIHLL
a finger	[0aBaB9
a first	EGG_@BS
a fixed	WaRHCK6
a fortnight	VVT6U7J
a free	NU=>O]5
a fresh	:fE8GBQ
a friend	8LA@ac4
a full	?ZB;?R[
a further	ETk?RE+
a gap	aC<J^E7
a good	^9YYA:I
a grace	K:eLFMC
a h	SVVHCL=
a head	cHH8UU-
a la	YDUKT9G
a las	VJPBI=X
a late	N]JHOE?
a list	FCL?ILh
a little	;KCR2aZ
a look	4^?AXPI
a los	K?HBUJa
a medical	9aKD^E>
a meno	R5gJ9J:
a metà	[T?@;=]
a mezzo	I<eLING
a month	/__=PTB
a month's	A7GJ?Gd
a más	Y7aT0CE
a name	8<JFETf
a new	KrF>):K
a notice	bZEKHK@
a pagar	e?R?/ER
a paid	9PcGWH@
a partir	JIPPYT<
a partire	CaIMJNF
a payment	a3D=S?X
a penalty	lXSA5;1
a penny	TaMED;;
a photo	TDF@A>d
a place	f@624+a
a plan	PTXH@R8
a posto	-@BHmIA
a prepayment	l;KFB>;
a questa	=TXZ8GD
a quick	<dUF?@B
a r	T:SVSIC
a rate	bJLKFMH
a read	[AI@]K?
a refund	;FD,eZU
a restrict	aKKLJMD
a review	aWEC5?P
a s	W>NHUIQ
a second	ZD@N:aI
a service	=OZJEKT
a short	<MHYE?]
a sign	^=OEC>X
a single	=g;D^N:
a small	eW>88J>
a special	YXDOED>
a student	TKFF>H]
a su	)_P[]G=
a suo	OGGd@CO
a tax	SAK@@aT
a tempo	Q>;GUJ^
a term	GHbJFJI
a thing	7TVVSIC
a third	MYULFT?
a ticket	^ZJGB?E
a todo	QC<_OF:
a tu	D=aDUEP
a tutti	T:ZH>WA
a u	aIAJNLE
a usted	OEaKELG
a v	?aZM@LC
a valid	NbJNJI@
a vroom	M>H@N[S
a wait	FZRYJK<
a warrant	nBJD9@H
a year	'Qp<OL?
a ¤	B;aVNa>
a été	O9.Xb@X
a ⏎	KMH7R9]
aa	?MKXXJK
aan	HTT^<FM
aan de	MOJ;JOY
aan euro	BSZLEL=
aan het	R@MIXKR
aan je	IF<_THF
aan ons	[=[?ELT
aan vast	K2aEBTW
aangetekend	VVMG8JO
aangetekende	QOXKNK>
aangetekende brief	[ROLCM@
aanman	Y>=AaK>
aanslag	XBN5ZB@
aanvraag	@JIX@>[
ab	UKO"CL_
ab .	?Ij9MFL
ab :	*T?:h<S
ab dem	BZNFN<R
ab uhr	?+@80Uo
ab und	FJUI;HY
ab ¤	8?C?=h=
ab ⏎	gF61:8;
abajo	cEKJCKE
abara	JPOY5FV
abbey	O>DSGF_
abbiamo	OI4SQ?]
abbonamento	FST=WU,
abbraccio	L4]>QGQ
abbuchung	cJX95<F
abbuchung :	ZZLB<JG
abbuchung ⏎	^OQGAC>
aber	b=VBV;A
aber nicht	>dJL@L@
abernathy	[QA@ODQ
abernethy	H>_b;E;
abgeben	XU394<a
abgebucht	0QV1a@a
abgebucht .	05@9dHc
abgegeben	;2<T<=e
abgelesen	RG5HdMA
ablauf	N_K@Q=@
ablauf .	=HfJFM=
ablauf der	P;TF>L^
ablauf gekündigt	PLcOLO=
able	Ya:O3P6
able to	Ya:O3P6
ablesung	Q<Sa4GQ
abmeldung	CQ5ZZKY
abn	P?WPUJ;
abn ⏎	P?WPUJ;
abo	PO_OIC8
abo bis	IFbOLN>
abo läuft	L>bYFNF
abogada	bB?LCOW
abona	nB6@BD@
abonado	?dK;XJ8
abonar	b=?6Da;
abone	fFDD6HV
abonnement	I^]3D5E
abonnement loopt	IZNLPN=
abonnement se	?aWJDK9
abonné	PMcC:GN
abono	HYDZE3N
abono joven	?n3BAB:
about	"S@MS:t
about .	Z@KQ?[J
about a	F]VD>>R
about february	3=J=e>^
about it	U=CTRDL
about march	@>YUEYQ
about our	mJLBDM=
about ten	V=NHIM]
about the	*DHcG5g
about to	.]DV<8P
about your	EmTRA:%
about ¤	A[:?HI_
above	aYG&BWC
above .	aFSJ@LR
above the	YFA:;WX
abrazo	6TR;Y=X
abrazo ⏎	9MODaEQ
abre	NOXHPI<
abrechnung	XM3[G>E
abrechnungszeitraum	VA:UVI:
abril .	PTVKLM>
abrimo	@LFJJLa
abroad	;Z^V@U@
abschlag	T<H?aG7
abschlag beträgt	bC?DOK>
abschläge	TE??_FB
abschnitt	KID>@@a
abzug	oDKK5;@
abzug .	bMIKGKL
abzug bis	kII@?CE
abzüglich	YFDHW@K
ac	ZDM>EDa
acaba	?dL<R>/
acaba el	E]W=;?4
acacia	9RW>7aM
academia	]:;WCZ;
academic	I4=Z;Ac
academic year	M:>[>FT
academy	WODVA?F
academy ⏎	PCL[IG@
acc	_:C;W?D
accept	O#ShYD?
accept .	NKV_;H?
accept it	J<EQD?c
accept this	7JF@SaR
accept your	?:?ZeG:
accept ¤	jHKC?BC
accept ⏎	HCKXWD?
acces	TjI?M62
acces to	ZUUBUH;
acceso	]UPE?I>
accident	J4LUPaY
accolta	Q:@_QF8
acconti	_DE>TJD
accord	NJFE9Hb
account	N3E_d=L
account .	A_:_](-
account :	G:MWSCU
account and	4BKPaaL
account are	=YVa:@C
account as	X8D]JJC
account balance	5=I"vEC
account before	aJXC;W:
account by	dJ6u"/"
account clos	F?IS_GA
account ending	M=WZKGH
account for	]MS0M<M
account goes	iDM?@L?
account holder	R>MA9Gg
account is	J28AsQ7
account number	THE/"Fn
account of	F:J-^<^
account on	G4GXiM0
account statement	BDGE<Kd
account that	A]A]BH?
account to	q9G?7B<
account up	bDERJK?
account within	HJKYSL?
account ¤	kGJHAE4
account ⏎	PCS@51m
accreditato	7BCk?J<
accredito	3DFc0@]
accru	aCHP6ES
acct	b2:?_:/
accuson	FBPDbM@
accuson réception	FBPDbM@
ach	<=bQ<K^
achebe	PQRKX;G
achebe ⏎	T;J>YFW
achieng	a>H=GYJ
acht weken	<PKV[IS
acht wochen	UVFKXK=
achter	]>KMSNI
achterberg	GhDBFQ3
achterberg ⏎	KaHNKB;
achterstand	O_>K=NI
acknowledgement	>KJ?[K_
acompte	lA@U(99
acorn	P7@LT7]
acorn nursery	A@D;[Ca
acquitter	lFGB;JE
acre	XfG==G:
acros	[;FCBa=
act .	U<HJ_NE
act for	@<KB>_^
acte	KUE[BW?
action	?4HZ_F[
action is	<FA@YI]
action ⏎	?GLPEMb
activa	<NUF]IR
active	?hFEPA3
activity	H>D=GP]
actual	TMXV)DP
actual ¤	_?DJALW
actuelle	B=_K@IY
acuerdo	[AULOM?
ad	Xa;@HLP
add	wK>:6V6
add a	H>HVEc<
add ¤	lBA?N?@
addebitata	<>iKTLH
addebito	/>]<nF5
addebito diretto	GAEBbLD
addebito in	8SRK^KD
added	a?TVA>J
added .	iLNJ=II
added to	dB[Q6E=
addition	HFMAIMb
additional	_CC<[C@
addres	/a/CH^_
addres .	<KFG^HT
adesso	S=fJEM>
adeyemi	<QKPbIK
adhérent	HT:PZV<
adhésion	ATaFOK>
adicional	]?UMSO@
adicional .	W@UNUOB
adjust	9,JWc<R
adjustment	C=MHeFM
admin	[?ANRGA
administración	W7N>]FH
administración :	BH@HdKQ
administración de	ZG^G?NE
administratie	bLLCLD:
administration	A;Q>=Xe
administrator	RFPZ;DE
admission	T/?9NQa
admit	TaA<86L
admitt	I7GC]Ba
adresse	OKWA]F:
adult	=d2VEKO
adult ⏎	<YHQ?SP
advance	ZN^WB26
advance .	AEfMGMC
advance on	GbFDXI:
advice	.UIw.6C
advice ⏎	#MMw,=J
advise	IaIB=GG
adviser	IXHFWU@
aeschlimann	YRUDAN=
af	EXN<e;?
af .	UJO<PBV
af op	HfE@PA6
afbetalingsplan	fH@MENJ
afdel	APZS[I<
affect	@08<;Bt
affect .	64C>?Gp
afgelopen	7bPVBH?
afgeschreven	d3MD6HU
afgesproken	KeGG<I9
afraid	C^aT8H7
african	ZOJV>MH
afschrijv	1Ff>[DN
afspraak	8QHG]FW
after	baJ:5MC
after .	MPE:GSY
after april	H]S><:R
after days	F5aaBJK
after december	ZIHT;].
after due	hJNC@NB
after easter	JVZJPG:
after february	G^?>=XT
after it	bUHFBMG
after january	RIE=2i+
after march	^a51OV;
after that	Ne[@'CI
after this	]HY>HRD
after which	PaIDQJ<
after year	<aPF;[I
after you	BLaY=I8
after your	VHLQR>R
after ⏎	J^?=UX+
afternoon	GQF8N;]
afterward	LT2?8J^
afterward .	QB>C>>f
afvalstoffenheff	GFE7fIB
ag	WE9TSNS
ag ⏎	UP=PURJ
again	MTL;Q/a
again .	K][SNA7
again before	6cLBaJD
again by	6<@QRGe
again from	<9I;8Tl
again on	PXE=KHT
against	UTO5SJI
against the	4XUGFMa
age	@BH:?Rl
agence de	L@[ZGKC
agencia	aE;Z=I>
agency	OMBSN4T
agency .	hDJCOL5
agency ⏎	DTHVR9K
agenda	PNUI>WK
agenda :	_URKCK;
agent	HHLPQd-
agentur	@GSION[
agenzia	cRDHEF=
agm	bCHIA8Q
agm on	aM:NO?L
ago	EjADC<A
agosto	HPaMPM;
agosto .	M@hNLNA
agre	RR7d)&R
agre .	0HCVNDb
agre to	N[JN5?V
agree	iK@O5QB
agreement	8kW8N/N
agreement .	^H[FHM>
agreement come	8kPF>J8
agreement has	C=aCaOE
agreement is	DST@bJ7
agreement no	@UKD@Ia
agreement ⏎	:fG-83a
agréer madame	;WKHUMX
agréer monsieur	cERJBL@
agua	R>WUTH;
ah y	KP[EHE>
ahead .	9OVRTIR
ahead of	O2aAQFa
ahmed	AaDJEY4
ahorro	V<K^ALC
ahí	KUQAUC<
ai genitori	]@LFQLC
aid	IV<@X<V
aid at	KoKLJB2
aids	CaIFQR;
ailleur	?cOKKI>
ainsi	N@UNIXI
air	MWD7MMS
aircon	Y[TF?J;
aire	H;RCUHV
airport	7MGVaLE
akela	gH@>=>L
aktenzeichen	:BFVY@V
al aprile	[^II9F:
al betaald	[Y;U?LE
al cliente	RQZC9JR
al de	JW=Y.aO
al dicembre	LRJ[PJ<
al día	XS;DQKU
al febbraio	:WZD7Y;
al gennaio	W[BEPH>
al giugno	NXKFQH6
al marzo	HJO>C>a
al meno	?UNNLNW
al mes	4dTB>;;
al mese	;T[A;X;
al numero	6BVFbI3
al più	D:]WPLB
alarm	>dN/L2J
alarm monitor	JWWHHK:
alarm ⏎	ENKB=A^
alcuna	9a?HTLa
alder	dANA6?Z
aldou	^PXQ@D=
alert	AAGGTc<
alguien	S7NY9K^
alguna	A<ZMGOY
all	-FERaWV
all .	NE?NC2c
all at	QJJY]=,
all day	;QIHD?b
all in	]?aJEI=
all member	J>H=TF^
all of	F/TXCG^
all paid	2aAYR>I
all set	E:P?@He
all staff	;]>^=CI
all your	FL;-cXC
alla	KcC;69Y
alla scadenza	8YMIaND
alle	IGU:LDc
alle .	?aPA4=_
alle stesse	EBhOMO@
allegati	iDF;<KE
allegato	qHC76CO
allegato .	fLCIHHL
allein	AaKLIK@
allen	^8]DLJ6
allergi	U@IKHE]
allo	TF89Q>Y
allora	<[OLBMT
allotment	UN^0H<N
allotment society	Aa=GTGF
allotment ⏎	KLFK8Jb
allow	Ka=a35M
allowance	CKNoE<)
allowance ⏎	K?JaWE=
almacén	NIN=OCX
almendro	Q>KE;Ja
almeno	H>nHHI@
almost	7l<8a@4
along	SbQY4K-
along with	L[N]9I9
alor	WUY@;H>
alquiler	IRXC6J^
already	H68WPQa
already paid	_UEW3DH
als	UQaN:Q?
als de	Y9TZ<K@
als je	>RVIGIT
als tage	UCK^=NG
als u	@WiM;C(
also	q@UNK0.
also bis	cUT><E9
also nicht	JS6^XNF
alta	HSbG=K=
alte	VaGMOG6
alten	:JSGCD^
alter	CWL?WJR
altijd	^-aJ<KN
alto	O@JFAKa
altogether	m;YF8C9
altri	HOXIJ:Q
altri dodici	D8hLJMC
altri mesi	7[ZF;CB
altrimenti	aPGBVB0
altro	0L^QUDK
altro .	:<HWYK[
altro anno	:1uI=J:
alway	HC]VA8Y
alway .	N0]RG@Z
am	@S@OH@l
am :	<fH88=I
am and	<@Q=>@k
am dienstag	87RBB[[
am in	=<VGIKd
am mittwoch	?OWKGLT
am montag	QWTKEM?
am on	Ba;8IYW
am pleas	<VLPMFU
am pm	RTJa=B<
am samstag	HJXG]H:
am to	C0@J9Nn
am um	[W9N4CP
am und	^XHC>G@
am von	B5S5eQN
am ¤	SHL=_JG
am ⏎	Mj47C7F
amalgamat	V=E5a7N
amend	?DeHILP
amende	MFSC=]>
amende minorée	eHFKFBF
america ⏎	LcNNML<
amica	PP<WUC<
amici	7PQEEXY
amis	V:RXK=@
amministratore	]GR@BFU
amount	C@LmVA<
amount :	0MaXR<W
amount by	g@LS7D;
amount due	MDF^SB=
amount is	@DGTcI9
amount of	QIR[IK?
amount payable	QaLNLJ.
amount receiv	7HM<mK=
amount rs	WVJGSI>
amount will	CJKY[J;
amount you	FIO:cLJ
amount ¤	I=BaR8N
amount ⏎	[6@Z7QQ
amparo	7f?NPGG
amrani	L<^U?KJ
amt	a8RY+Y6
amtsgericht	a>DNPAM
an .	KRPZa6,
an :	@DN>RAc
an account	Q];:<a=
an alle	=aOD?ED
an au	D;IJbNI
an dem	R9_VOK@
an den	F5EP_JX
an der	ZPGKL>M
an die	WN=;Y6X
an end	MXPIK8N
an engineer	@OYFD@Y
an entry	L=NMNN_
an envelope	dLH]BF3
an hour	:?=T4_a
an initial	aFNHJNJ
an offence	@gOIECD
an sie	4>Nl@BA
an ⏎	IOYKUL@
anbei	_EQ=FHM
anche	8][EBSM
ancora	[HALa>*
ancora fino	E:GJcK?
and	MT@BKYa
and .	R-QRK8Z
and a	M?IMIZS
and addres	G?LGHHe
and after	>]XDF]3
and again	Q9RAaB;
and all	ADOZ^5D
and am	DEO@@De
and any	eJ@GIGB
and april	^D@@3UW
and as	=Z_MAM9
and back	L;G?QYU
and benefit	=EHLLHb
and bring	F_MC49X
and by	O]IJCV?
and can	Z;KCCOa
and come	[AH8T=U
and cost	HC[VO;O
and december	N-OJN6e
and don't	[4MDVU4
and ends	:k9FWC9
and february	%B:4Rch
and final	UQBQWA@
and for	8U6FSHa
and from	OaGMGJA
and get	7=@/6sJ
and go	Z?OB^J9
and has	g?TB<HM
and have	aQ6H6QL
and i	[BQ[5;K
and i'd	HXYX<H>
and i'll	T.KhLX2
and i'm	lJD>AE:
and if	[7[A_=7
and includ	U^b19E0
and interest	d^P55E4
and is	a8mR#5Q
and it	a@MMIKU
and it'll	@GZVE^8
and it's	OaUP;J3
and january	Q,?M2Wd
and june	91cHeK6
and keep	IOWD?a?
and last	Ka<H?ML
and let	?YRVKJO
and licence	MaGMING
and look	W=SHHYK
and mail	IeGE<FF
and march	61O'RTv
and may	[8XBA_K
and mr	]UD039U
and mrs	<[ANZKL
and must	ITG[I[5
and need	[4R8<?e
and never	gVLF:I>
and no	QbJ2OG>
and not	X]Q772N
and noth	RC<T_<M
and november	R:KOWDT
and on	O?>]0>^
and only	K;S[YAS
and open	M@IH=Eg
and other	E=VLKLa
and our	aDIDBNT
and paid	;DKJhIE
and pay	YBP/+eD
and re	C=[E?YV
and renew	G0gM@KL
and reopen	<<[DVX^
and return	YT8=>SW
and runs	5gVFRK7
and send	A]?6S:W
and shall	;PZZAJR
and should	3:IsM7:
and so	WcGPO?(
and take	F]MaOO(
and tax	CGLEKIb
and tell	8O=TP=_
and that	NCV>X;V
and that's	<aCSa9&
and then	QYW/T.I
and there	??GJ^?Y
and there's	D=P@KSb
and this	a<FKVLN
and two	F_SBZF:
and we	SU]REJ7
and we'd	Uf>E<N7
and we'll	O8KB,yJ
and we're	;=V^?Ga
and will	(<We[OQ
and would	g;FQFJ=
and you	Ya;ENX5
and you'd	O[PA@AO
and you'll	AU[>,A]
and you're	LRa[2:H
and your	Nb02]DI
and ¤	a=]cD<4
and ⏎	gHB:G8L
ander	ZI^6T:/
ander wordt	L<hHBL=
andere	PHK?^CP
anderen	U20<bXX
andernfall	ZYa=<?/
androhung	gJAIDNK
androhung der	cLDJHOL
andré	R=FFQKa
angabe	PABAGIa
angaben	NE;D]MX
angeben	dCEAOI>
angebot	1LC<;hX
angekommen	GJGX^D8
angekommen .	SN;[TH?
angela	D@ZKTNU
anger ⏎	N9IFPD[
anil	RVI<T@K
animal	UbH8+5M
anja	VQ@YWJ7
anke	[aAW":Q
ankündigung	eGGK>ML
anlage	RZIV@MG
anmeldung	;;_>[^9
anne	[[PBCH=
anneli	ef0A>DB
anneli ⏎	QaAQR;A
anni .	=RLQXVP
anni e	G?fNJNK
annika	J[GAA2^
annika ⏎	]UJU?BE
anniversary	TaONJL<
anno	J>dDRJD
anno .	KFaAVF6
anno in	LKYZ8L?
annual	CNJ0OHi
annual assessment	hLMFBK=
annual fee	d0E5XW*
annual general	=NYDFK]
annual meet	G8@8L?i
annual multi	BaTMLJ:
annual pass	GeXC=;:
annual premium	SLHD;L[
annual service	JNOI]L@
annual statement	:FJ74Jn
annual travel	?L:KBXY
annuale	KJ^IKI?
annuel	ZPVEMF<
annuelle	JTYHVG0
annuelle :	ICdMFMJ
annulation	=>BHOQ_
annulé	C6]DcC7
annulée	6A@Fl?9
année	V6XN?JV
année .	MP]LTJ5
année et	>PVJILV
another	=bk;P36
another insurer	8[>K_J:
another month	@MeKEJ9
another one	?JTGbG9
another season	@aULHKC
another six	K>_MJLE
another twelve	M:gLIL>
another year	PJc;G:F
another ¤	bPHIFH?
anruf	@U^ECJ<
ans	QX?a<XD
ans .	ELLaRW4
anschlus	WXAGLa9
ansonsten	B;dCB_;
answer	GCMJ5Pc
answer within	UOaKHJ=
ante	TVOQ&MQ
ante .	RID<U?a
ante de	fOWO'G9
ante del	QOMS'SS
anteil	N=SC^G9
anterior	TRQ?VQ2
anterior .	a@REOI>
anticipación	NT_G:H6
anticipación .	OZPIFH=
anticipación a	>FgOMOI
anticipo	TLgH6IA
antrag	<O?aD:_
antrag auf	;f:SWB0
anträge	CBJEFBa
antwoord	U@BCA@^
anual	[3c?IC=
anualidad	:N]NFNV
any	6MD=VoM
any branch	tJF@9<3
any day	:;NbUCA
any more	=JE<^?a
any of	=RKWVWD
any post	a_EB7GA
any time	FKL0OZS
anybody	Ap=R1<P
anyone	P<@L@dM
anyone who	J1JQ<]T
anyth	JG<QWBY
anyth .	2/CI_Bj
anyth and	E8@a=N_
anyway	KZRH@P?
anzahlung	v17Q,1/
aoife	VFa@NGB
août	JXOWQ=1
apartment ⏎	QM[F@GM
aperti	NTBMAaA
apologi	9FL_UHQ
apotheke	BL@S@ZP
app	ZMWQDL?
app .	HP[b<O=
appareil	?aNJ=FT
appartement	cL68[<9
appeal	@I9#gNY
appeal .	KTG@H[N
appear	Q,B6XQ]
appear on	[8Q<^A8
appel	iCQ<GH8
appel de	mJ>?>I<
appli	EaUES].
appli .	VK83A_I
appli to	VLK?L_9
applianc	CIFA4Z^
appliance	8c=?^B8
applicant	,=D[5Lp
applicant :	7?Fa2<f
application	HS>H,Hf
application for	jAI1EED
apply	FVTL7_H
apply .	-:bXPc?
apply again	aIC@@IX
apply for	S[WV03>
appoint	7<VIIEi
appoint my	:@JIIEk
appointment	94A2%Rz
appointment .	B?JHGGc
appointment is	DEEIDFd
appointment on	A>JG;Id
appointment ⏎	GCHLGKc
approach	MaGLHME
approv	6ADsISD
approv .	A3CUC[c
approv on	WQIW>IN
approv ¤	7CLk;C:
approv ⏎	9KFjS66
approval	H]DRNX8
apr	R69ICYc
apr .	8HGYPA[
apr jun	k@HAHG<
apr ¤	YIIWGC>
apr ⏎	TQ@2VQK
apre	<SaK>ID
apreciada	O=RY<LV
april	EPPN>7f
april .	0WaPH5U
april :	'DG8rGb
april ;	b8IEDXG
april and	;<Q0kZJ
april at	><YJMMc
april en	OSNKXL<
april if	9FWJFPa
april in	;6ZEJZY
april to	98BV;Ti
april und	>SWKHLO
april your	AJ]U3CR
april ¤	X4LVI<M
april ⏎	9KYP/7h
aprile	?YU<AUN
aprile .	?aRC2DU
aprile e	JL_MCM?
aprile ⏎	GHOCU^>
aprobó	XD?DWJO
aprè	a[PGFL"
aprè la	aISM?KF
aprè le	9iN@NB3
apt	HSS>RKT
aquarium	SEA;RHW
aquarium .	RII;FIX
aquí	aKU@4Z9
aquí .	]T<F=a>
arbeitsprei	J^P:;@Q
arbeitsvertrag	=i:<AHE
are	UXK@AIW
are .	I?SOM=Z
are a	HP@>?^T
are at	8aJIKZS
are chang	BHa?;Ea
are clos	LaVT@G7
are due	X3DO&3f
are entitl	;WKSDKZ
are free	5aLD<?_
are given	WBD@^AJ
are giving	4PCHWJX
are going	;TGIId9
are hereby	b8KI?IR
are in	O/Ma_B>
are includ	?SGB]W>
are kept	TUNE@=T
are no	7Z:8a9S
are not	ELUN_2N
are now	^=aEBEK
are on	V/^6UGU
are over	EdC>Y=:
are paid	XTE@SAJ
are payable	Y:RQ3<Q
are ready	UPJ8W9X
are request	aOGHLKB
are requir	SQCZ8@P
are review	CGaOXO>
are send	79Rb>XJ
are sorry	8SKOZIJ
are still	EHTLaX2
are the	=8[]@E]
are to	LFYh6E9
are up	Sl?L@J8
are you	6VCG>d<
are your	XDX<KIT
are ¤	o?>3XL,
area	6HUR+_a
aren't	L_ACY=F
arequipa	PDUR=LV
arequipa de	@MYIGNR
arequipa ⏎	TIKS>MW
around	5HKFTJh
around .	WQSL?DS
arrang	aT@3=@U
arrange	Ja?BOCM
arrangement	SG>BaT1
arrear	e/C]X;#
arrear of	F?LPdH?
arrear ⏎	nKLCALB
arrendamiento	AYSJRM?
arrendamiento de	@PZLTNA
arrendatario	@LXNWOH
arrest	@@HFDaS
arriba	GYNG6WO
arriendo	H^UD:H4
arriv	9CLiL#S
arriv by	J?HT5Ca
arriv on	7Q7YX7N
arriva	ERXT5EP
arrival	62E[/9n
arrivata	O6MV[H8
arrive	HaDZ>PJ
arrive by	S9Db9@6
arrive à	>bNA>DR
arriverà	E=EYVJZ
arrivé	=BK_aJ?
arrivée	@9COHT^
arrêter	QHaS6@;
art	ONX?CDT
art .	XOZFII9
artikel	I?RS?a@
artículo	=SYKQKF
as	X3BGj=Z
as a	F;RPfHE
as agre	OV>VD>K
as alway	G)baDBU
as at	E9E-3?q
as before	L%@6k;V
as ever	B=]MGF^
as it	S,PZL9Z
as long	DLV9X5a
as much	BaIJAFP
as normal	@;FALLg
as of	S>X5^V9
as on	A>LE]LT
as per	^KV5U=B
as request	M3?8oF7
as soon	RFWF=YP
as the	ZLNY;Z/
as usual	R9ARA@e
as we	SWSS,<P
as well	Q3[bBW;
as you	I6:RhJP
as you've	JICGaH>
as ⏎	jCJ5+DU
ascensor	Y4R5^CC
asegurado	G:fLRLB
aseguradora	=aEY@IA
ash	]EJB=SR
ashdown	@YGQQ@T
ashgrove	a?FL;@X
ashworth	>fGL=]4
ashworth ⏎	BhHQCK>
aside	F4?RQR^
ask	]QQUEJ9
ask for	tBRD&J<
ask the	RYEWAI:
ask us	H=RPSAY
asked	G4I:m(^
asked for	H.<De6a
asked to	QPaDc@'
asked us	QS57QBX
asked you	:IN?iLB
asking	.@^<l8S
asking for	;J@Ch>O
asks	QaYM47F
asks for	UYaF;F>
assembly	D>VILSa
assemblée	]@XB=GJ
assemblée générale	YAYC=GK
assenza	EIbNKMJ
assessment	f(@BOFZ
assessment :	R9KHTIb
assessment statement	ZNOI9KV
assessment year	?CMYNLX
assessment ⏎	a?FNOGE
assessor	C=IZ?S_
assicurata	O><CMLd
assicurazioni	aIJA6GY
assistant	GSCZ>GS
assistenza	>VXQGV9
association	_2TJSK?
association ⏎	YAQOU<>
assur	:[@VTFI
assur :	IGJ[XK<
assuranc	MRNSTQ3
assurance	GJ^NU?F
assureur	=^DLYKB
assuré	JXaIMI7
asunto	CVTH^?'
asunto :	?VUI^?'
así	6QRYe;)
así que	?[?Ne?4
at	NLCD:Uj
at %	c]:HBM:
at .	Q8J6+=r
at :	T;P4>:m
at a	]]aH,J?
at all	MG=@ZPP
at am	KH>44Cm
at any	ZU34HRQ
at december	>SW9>Cc
at half	@LFQIaM
at home	IBM:>Oe
at it	ZJLX>HH
at least	Q:gFHML
at maturity	RFW[=I>
at midnight	7aCOF]9
at mine	1TVCBEe
at no	K@T=<jC
at noon	O[O:KY?
at once	R=BaRC3
at our	M_NP*a;
at p	SGEH:ZV
at pm	GDU*a2Z
at present	4cA=S?[
at reception	aULI?S5
at sharp	MAGHIBa
at the	aCLNBHR
at this	?3=E[aU
at work	EkIYFA.
at your	JN5XK8]
at ¤	OBt7HG?
at ⏎	H2GAGGk
atelier	Z;^F7EX
atención a	L=YOXOK
atención al	QaPS5H8
atentamente	HaGPFHN
atla	PKPWY:4
atm	9EED@Hf
att	a7J;[@A
attach	dPHPJ72
attach .	l?E6CA6
attend	Q=7RHFf
attend .	C=JBPEb
attention	9Ja@9dJ
attestation	<RMU;E[
attiva	FaFBJa@
attorney	aLA9DXF
attract	d<B4L9O
attract a	]HIBW@?
au	NOML<TO
au .	S8LHNTX
au avril	UE>LZX@
au comptoir	dGUJ>JE
au delà	af8E8?8
au décembre	ZQ;]9>H
au er	J;XJCZS
au février	HDG5<aa
au guichet	aTVFEH>
au janvier	cGWFDU)
au lieu	7VDRLaS
au mars	L:^9^HB
au moin	SNaIAJD
au plus	OSWV:JC
au soir	IaHLHNF
au trésor	dJHFDLI
au ⏎	TWH>@7a
auch	]GPCI@T
auch .	=Q=[?K]
auch im	F;iC=I>
auction	QMMU9XC
auction on	N=HZ:EW
aucun	JW;C^OF
aucune	?H?]_JR
aucune démarche	KD<aQBW
auf	I<GlBa>
auf .	99QA_CZ
auf antrag	K@ZFJNY
auf das	c:MZ)E5
auf dem	f>HNF6M
auf der	F[JE^M9
auf einen	?LJE[YC
auf einmal	hHGG=ND
auf ihr	/V;o8BB
auf ihre	_DVPBE:
auf ihrem	;>@h<WA
auf sie	[:Q?D^:
auf unserem	jI:H?JK
auf wunsch	?Y@BGUZ
auf ¤	KQcE>I5
auf ⏎	N;A]EGI
aufenthaltserlaubni	Ch=HGH9
aufhören	OUUH7GQ
auftrag	<RE;VWS
aug	?WM8?9a
auguri	7OUHSL[
august	@EN?Q)p
august .	0APLX5h
august :	WLO=[H<
august and	NUIUXB/
august at	5W[A[IV
august or	Y@aJAJ<
august ⏎	HB<=@;p
augustu	M:Za<E<
aunt	3LXa5:a
auntie	VaJ8M94
auparavant votre	HGeNIM?
auprè	VHULRK?
auprè de	UHULRL?
aura	N5a?U7W
aura lieu	U;QAY9V
aus	FZHYQO;
aus .	?b<a?>M
aus :	>CHg@IC
aus dem	O3e>OFJ
aus der	U9T:Z@H
aus und	BNXEaK<
ausgabe	9FfBVI@
ausgeglichen	XH:=_GG
ausgestellt	9_@;;<X
aushang	T]=DDDK
australia	6RRW?_?
austritt	;McALBV
auswei	JRaD<CM
auszahlung	"38y.V2
auszug	MOMN<L]
author	8DLdBSX
authoris	;]PDSEN
authority	8i=SLAM
authority of	D@FV@K_
auto	MQV&d=B
auto debit	:CMIiKD
auto loan	d?E6LDN
auto renew	LQQBT9K
auto renewal	:5dE_:1
auto ⏎	S[EHJM?
autohau	8n3/U7B
automatic	;QQ<]OM
automatic renewal	=a;G7H^
automatically	G<kRN<D
automatically .	IRZ<GAO
automatically for	B:iOJNI
automatically on	H=aD^G3
automatico	0?k[[D2
automatico .	9XZJ^K>
automatique	O=XE]IB
automatiquement	FBHZ3Ea
automatisch	ZO]6,W;
automatische	MQB>^GR
automatische incasso	Q@9@_GU
automática	;VYHKEL
automática .	?TTLFJU
automática por	?<lOJNH
automáticamente	XKNKWM>
automáticamente por	X;SKXM?
automático	4A_IcLA
autopay	1O3%w-T
autopay schedul	/FM?q9<
autr	P<MEXSN
autre	eVKI9H6
autre avis	gCEKDMA
autumn	FPS^N:F
aux	=AWQWSU
aux parent	KGQK]J>
außer	98L@:Gk
av	d39@CJ]
av .	b8?F7L_
available	WZD4[F3
avant	IFQ<9Xc
avant .	?^@C]AS
avant cette	UaIMBL9
avant l'échéance	S=cNILC
avant la	H9oI=IB
avant le	K@N@7Yf
avant les	YUPF?JO
avanti	QGjF0H4
ave	RILN;H^
avec	MUQNHT>
avec la	XX7FVVA
avec le	_ZEH;IL
avec nos	5X]H>IO
avec nous	@C[K[IA
avec un	WR]I>C:
average	6XTT4<^
avere	EVYBXK?
avesse	XD>MZNL
avez	LDRJaHE
aviez	>CHVaJB
avis	h=P0">_
avis d'échéance	fOS=4G<
avis de	kFVA2K6
avisa	RTAV>LX
avisando	S:cMHMD
avisando con	S:cMHMD
avise	DNID@F_
aviso	V6H;XP[
aviso de	aOEFTF3
avoid	MCd0;d4
avoid a	L:=GXa<
avoir	DRG;cI@
avon	=7?VS@b
avon bien	@@AWVKT
avril	KMYR6<W
avril ⏎	gAa?2EC
avviene	:ZPK_KD
avvisare	<QaKEJD
avvisi	NV@C>B_
avvisiamo	[=JFAKX
avviso	aZG?3FL
avviso di	iHLEALH
avíseno	42lCADM
award	#U<xBIG
award you	2?Kc[@I
award ⏎	<@MeDLM
away	RI;5PYU
away .	VU2OAFS
away on	XaEE6?H
axs	_WLM?JH
ayuda	A:Na:?Z
ayuntamiento	RZ?[1?H
ayuntamiento de	Ta?a2@>
az	YZ?Q;KI
azul	C=_EQLY
año	JFdPAHB
año .	HPbVFE'
año más	LKaKBL9
año salvo	P@DKRKa
b	PW:==?h
b :	JPA3/2c
b b	9eSGFW5
b f	8PI>aIZ
b is	YRDZAE8
b v	9TR^KGR
b ¤	b=NO?@B
b ⏎	JOBIC=d
baby	IRIS-E[
baby is	RAC>?<a
bachelor	FCNKLMa
back	4K=dLJ[
back !	FW:;^RB
back .	RaCPFL@
back :	>5><[aZ
back and	<OEIRT]
back at	GZN^Y@(
back by	[OTQ+QE
back for	Oc5P8GQ
back from	5]ODB]>
back in	UPEBO5X
back of	W6EV=;e
back on	@9Pb>PW
back the	C_5i48;
back to	DR9~,/B
back with	LNEU=<Z
back ¤	g<EHM?9
backup	GA^HV@V
bacs	?@Ef=KQ
bad	:ZP3Mb<
badge	5eEKYM>
badge .	CiEB>Y3
bag	-TIOW_=
baggage	9<HX=S]
bagno	FTP63_Q
bags	MA66)Wj
bahnhofstrasse	DBQIaNE
bail	@_X;-?P
bail en	D[OMIK=
bailiff	WVJF<Z<
bailleur	>cFIDJA
baja	K@Z5bD>
baja .	NOJEa@<
bajo	B9N?cKT
bakery	QUIR:ZE
bakker	Z4BQ9@a
bakker ⏎	HAIW@H_
bal	Qe@G2??
balanc	gDK71RQ
balanc payment	]OO<9KX
balance	HU@.h;V
balance .	6PEHc3U
balance :	1_D,w9(
balance at	9ZRICC^
balance brought	KBLaQI;
balance by	aFMDRI>
balance due	sKN:-GV
balance forward	8AWCTD^
balance in	R>IFMIa
balance is	c3CMWC-
balance nil	:GNFjN<
balance of	eOK>EP*
balance on	CGH/S?e
balance ¤	U3CKI<^
balance ⏎	Q9F(>Dm
balcony	]?IH=]B
bald	MYN?VH?
balie	PcAH7GO
ball	Y<MHBE]
ballot	;1C74>t
banca	9<JPOZ]
bancaire	D]DZPF9
bancaria	FDM>bG?
bancario	bMMK;OM
banco	W6OMSCU
banco el	OCY@MKS
banco nos	^C6D]NG
band	U7AAaPK
bank	O=6aTOM
bank .	LV:ZX98
bank :	KYGWO>3
bank account	#3Ylk@+
bank by	D<Em;O?
bank can	JFMcAJC
bank credit	cNOBCNF
bank detail	R=AfHV*
bank holiday	@SUa<FL
bank ltd	>?NQWJ]
bank on	m,G@PA0
bank terrace	ZYJ@=X9
bank transfer	TAB_LR-
bank will	^;F85b6
bank ⏎	*_DFE]a
banksia	IAHMcB=
banque	7TER^FT
baobab	^LDGS>7
bar	P@IHgCB
bar ⏎	FZVA]<8
barca	PaND8E4
barcode	WCGKHa@
barn	YY<-E^0
barrier	C^HBU>O
barrière	A_SGGG?
base	XDQW'OM
based	a=X9?I^
basi	Q7WEKXN
basic	1ROs"7M
basic pay	BGNaCKE
basin	C^D@^JF
basta	Q[T;9T4
basta una	LUPG=Y@
bastano	=QNF>[Q
bastien	Og86UC=
batch	Y6CY=SU
batteri	Uc@F<>F
battery	RQP<<XT
bay	MET>^8T
bay ⏎	?:_HUJX
baz	_AK=NU>
bb	>FFG^HI
be	O[:WKFN
be a	K^CE9<U
be able	Va=B8U=
be added	KCJbCJE
be at	@;Pa;9e
be auto	?OUJ_L?
be back	J2>WU8b
be bill	TYX3:@Q
be cancell	wR.0&D>
be charg	@Rc(c7B
be claim	FUG<eM>
be clear	kELB=G@
be clos	G7VFRDd
be collect	M6QWY<P
be credit	C.DhD;R
be debit	/4J6yH7
be delet	9a??<b<
be deliver	:LDR5Y]
be disconnect	LZP@a>5
be empty	4mEFBC4
be extend	BX_GHM;
be given	_UAN4PA
be grateful	n;G<@F>
be hand	_EFB4>a
be held	V:R;CRU
be here	c@B=@GX
be in	X6QXH@T
be issu	K3R_SB>
be kept	RKL?WAV
be levi	JBJDFJa
be lodg	o<@O;A6
be look	SgAIIK8
be made	HK>aZ>0
be mail	T)<[W=U
be no	2FWX>=d
be oblig	fCL=GFD
be off	6IO?;:n
be offer	Jd@FA@I
be on	;Q6SJUY
be out	2PA746k
be paid	g0Bx"C1
be pick	@7WYHJd
be post	A=QaXA5
be put	bT;S%Z,
be read	YCU?PJR
be refund	9,WeOBG
be releas	>7@b^DN
be renew	8K^9Z8O
be replac	>GYGEEa
be return	8UQbLFM
be seen	8HB_NTO
be sent	]AP]D>@
be settl	c@J?9Z=
be shut	<=KGDHg
be sold	QKVF>]<
be suspend	YELB@a:
be switch	>V?BUDX
be taken	>IS&pBN
be test	KaMNNL?
be the	LTYD=KQ
be there	45F^U@]
be used	%j64MGT
be with	O"]cG.O
be your	Sh@AJA4
be ¤	BVA/XOa
be ⏎	G=S^LGM
bea	]7MVU@9
beach	bSJ;47P
beacon	7MK?O@b
beagle	NYEK9MW
bean	5PP2+Rb
beantragen	VZU;06F
beantragen .	We.B9;P
bear	SHE89^O
beat	T8[?XW9
beatriz	PcC?TG6
because	JZabQH"
because of	9PHe1aD
because the	a]CEP>4
because you	95YVjBL
because your	Lf?_0@3
becom	<aTO8V>
become	KSGL?VR
bed	QQHV>BR
bedankt	9.D:Z@i
bedankt voor	;:@<YDc
bedarf	JeFI=L@
bedd	9[IBaX5
bedenktijd	SZ>GDZD
bedrag	c0:dE<5
bedrag af	=:YH_KP
bedrag binnen	lNKM8NK
bedrag over	NKEa=IG
bedrag staat	:HDh;KA
bedrag uiterlijk	lEC::IC
bedrag ⏎	N@GVYE?
bedragen	JWWV=NG
bedroom	F;>@QZa
bee	E=ZGMA^
been	@V4FiOE
been a	8G?PaVO
been approv	aMCIK?C
been award	4?MoBF:
been cancell	6?aSbK?
been grant	AiKY:L4
been in	b:DE_B6
been made	fAGDCCP
been offer	Q<LF?Bd
been on	a[QIDH:
been paid	aI?RN=A
been receiv	a<[;7a/
been renew	QG6>VCd
been select	@GMBDeA
been taken	7AJ^ZDX
been told	GOF?[GS
been withdrawn	;BMXdI3
beenden	_;WL=IC
beendet	?F@?hF;
bees	NFKZ?GQ
before	_SL<=g:
before .	Q'ALdKa
before and	=9ABac9
before april	G<:2T<m
before dec	NIM[>UF
before december	Sa?9FOB
before departure	?CL=iE@
before feb	MWH@BaE
before february	M0OJ?v:
before i	mRA?34;
before it	@YYAUS,
before jan	@ACTWWS
before january	LA^J6]L
before june	HaVI<C:
before march	VRO@+a=
before midnight	>NJBQd<
before or	QMB@ETR
before september	A@iYDJ9
before th	R>_IAJO
before that	9sF=T;%
before the	aL]4<UE
before then	]l".:8Q
before to	XAF=<QZ
before we	O<SaKR/
before you	d2M?T1T
before your	=P]Q^D,
before ⏎	Y[@@3X=
beforehand	D]a7T2K
beforehand .	@Ba<a@V
befristet	=g>FDGP
began	GaJ9P9S
began on	9LPGA?e
begin	UL+LLMW
begin .	X6>[XC@
begin march	UVHW<?C
begin on	5F:R/ba
beginn	P[M;J1R
beginn balance	;FK?<Kh
beginner	HR>PNQM
beginnt am	@a=CBVV
begint	cLJE<GK
begleichen	qAJ75B=
begleichen .	_HY@DJJ
beglichen	;M9TiL8
begonnen	;:_GKIZ
begun	/MGXd?6
behalten	7aRQ7FR
behalve	F<WJYKR
behandlung	]==:NGU
behind	aL:ADVK
behind .	c:EBQI=
behind the	:B>QQaW
bei	a>LHJDR
bei .	U<dJ7HT
bei der	CIAaSCN
bei mir	Xa9J8HQ
bei uns	VLJL[?<
bei zahlung	iFHC=FG
bei zahlungsverzug	fI>NFOL
beiliegendem	lF<H>LE
beim	]aJ54DL
being	TWT[@:A
being a	a4[EV??
beitrag	XNV(U;J
beitrag für	bT>JNJA
beitrag von	jADH@GD
beitrag ¤	GaP:UC>
beitragsnummer	cBH9TE:
beitragsnummer ⏎	cBH9TE:
beitragsrechnung	VB>BZGA
beitragsservice	cBH9TE:
beiträge	[LM7]I2
bekannt	IXAVWL?
bekommen	4PHh1<X
bel ons	Ma=RNW;
belastingen	LHP?^KF
belastingkantoor	QBD]7B@
beleg	C4C?NNc
belege	dDDMKK<
believe	Q]MVDH4
believe it's	EaJLMK;
bell	JW?QD5]
belle	9CUVYLH
belong	XXKMHG?
belong to	VXKMHG@
below	K;YFKaP
below .	WOS5Ba.
ben	Q4S[G:T
benali	WNI===[
bene	JaVV8G3
beneficiario	PP:FTM[
beneficiary	<KI^?DZ
benefit	=J0jI-X
benefit statement	ECM;EKg
benefit was	^FNT9M8
benefit ¤	58Fm:AO
benefit ⏎	M=Ea0Fa
bent	R46G]UZ
bent u	L:I?ZF]
berechnen	hM80?BR
berechnen .	^R=5@EU
berg	aCPBaD>
bergen	?DZG@M[
bergsig	iJ=:77O
bernasconi	aLNBQI8
bernasconi ⏎	TMQETK<
beroep	dHMG@MF
berth	ONa/R5I
berth licence	QT^H9FB
bescheid	a8MfF7(
bescheid über	FFGeFF;
beschlossen	j<DM4>2
beso	^:LEYE=
besoin	VG^P7?M
besoin de	V<_U@F<
besprochen	[FLT;FE
best	>S>aH<W
best wish	+WBaGHZ
beste	<[GN[?S
beste meneer	=c9O?>^
beste mevrouw	>[OUQ=G
beste ouder	X:WC7FX
beste wensen	;[WLGM?
besteht	JWUIRL<
bestellen	E6V>GbA
bestellt	W4aT?I>
bestellung	=?>]HF_
besten	R?QD]M?
bestuur	Y;aEBJ9
bestätigen	:H56hBU
bestätigung	S9DP]LJ
betaal	jGQ<DB9
betaald	_E;^41D
betaald .	cQ7S.FO
betaaldatum	DBBX]C?
betaalde	5WD^aEC
betaalt	aW;,@Bb
betaalt u	aR67EFe
betal	VLPRTD+
betal :	PCHa@J@
betal uit	fKELENI
betalen	w,C.PLG
betalen .	U<GAaDO
betalen :	]EC5SGB
betalen ¤	_ON?KHG
beth	aSD998X
betrag	aA=?_F/
betrag bis	jCFG<I8
betrag eur	_AF=LFR
betrag wird	/@MNkG=
betrag ⏎	fACM>JR
betreff	=LR8a<M
betreff :	=LR8a<M
betreft	G@Q?a>U
betreft :	C;R?a>W
betrieb	GOOY6AV
betriebskostenabrechnung	A?OaVH9
betrifft	F<SR_J>
beträge	LE@LaKC
beträgt	[H@ZRB+
beträgt ¤	>X@^SIF
better	N]PHE3M
between	57EV"Qv
between am	=@R=>@j
between and	H"YT@8k
between february	4K;><Qd
between january	99K>?[a
between march	D?IYB[J
between november	=RXdBH=
beur	8EWcBGE
beurt	;@NBB=a
bev	L<J<K>c
bewoner	A25:Pb^
bewoner van	F89EWZ^
beyond	OyE/18)
beyond the	WcF>EI:
bezahlen	bDL/>[@
bezahlt	aJLKI@J
bezahlt .	JMKV8J[
bezahlt am	[?K<NI;
bezahlt mit	=LOKaNM
bezahlt ⏎	RaH:<IU
bezorg	INU^>D<
bezorgd	aMKMENK
bezorgd .	aMKMENK
bezwaar	S?MNOIW
bezwaar maken	VBA>RKa
biblioteca	FJ2[BCc
bici	[F:DTIV
bicycle	9OC_<CU
bien	D@LWi8@
bien reçu	=?@VZIS
bien vouloir	hFAL8KG
bien à	PPNQ[E3
bientôt	AUU;SUH
bientôt ⏎	?:PJWWX
big	HX;KSWK
bij	]N>?BR]
bij .	^SN?AKP
bij de	_Z98T<L
bij een	bVEKDMC
bij laattijdige	^GUJ<MH
bij te	WB=B:ZX
bij u	[TDE8IY
bijdrage	VQPP;FQ
bijna	4][D>EF
bijna op	B]PJHJ?
bike	/a,LhKL
bill	T?KKZFL
bill .	JIG@ZUO
bill :	Ga>SR=O
bill date	l9;%JCH
bill for	jAC=PR.
bill is	O9C0XC^
bill no	K=I=eLI
bill number	iILE8MI
bill of	63@X_SU
bill period	lIN=0MH
bill to	X0S/CP^
bill you	9][>UAB
bill ¤	M;YIEG^
bill ⏎	:0Nh68l
billet	QH?TM9X
bin	DK:AY;e
bin .	9ZBZaM=
binnen	^KIPPN@
binnen dagen	XPPLIS8
binnen de	X=QGXKC
binnen drie	I;aWPIC
binnen eine	bIRBBHG
binnen tagen	ZQN?OU:
binnen twee	FWTXAL>
binnen weken	^HEX=KD
binnen zes	D@VBaLU
binnen zijn	Y>NMG[D
binnen zwei	^BURBC>
bins	c9J9L5Z
biology	ADOHILd
birchmount	UBH;[GQ
bird	8,TNDoG
birth	@WI@:Jc
birth :	>VKDDIZ
birth certificate	[9MKEM^
birthday	W[Q-1MH
bis	CR[@<^P
bis .	?WOP2VV
bis :	4fC[M5H
bis beantragen	SS[A><4
bis bei	^8S<SG6
bis dahin	fRB>SE/
bis einschließlich	MRaV9D;
bis ende	gFI<NAF
bis freitag	_4[SAF9
bis spätesten	MLUXLS3
bis uhr	D9M;PSb
bis und	LQaLDL:
bis zu	87G>@k;
bis zum	TDZA8aJ
bis ⏎	6aS2OSN
biscuit	AWO.WHS
biscuit .	G9IJDZ^
biscuit's	JFODd@9
bise	bLW?9A?
bisher	P:KK>Ma
bisogno	TZPI8K<
bist	9TXD[H;
bit	CXOSW6H
bit of	=]Q[LJ:
bite	q?J?7D6
bits	XVUFGP5
bitte	MQA+DJo
bitte bis	aML&A7]
bitte den	>gFG<MJ
bitte die	N@ZFFLU
bitte geben	[BFG>Ka
bitte nicht	<>J:oG:
bitte sorgen	[C@A>I]
bitte vorher	^WJGDM?
bitte zahlen	OCF/<]W
bitte überweisen	l5<-W?0
bitten	a5B*Y=X
bitten sie	kDH8=KA
bitten um	J:E9XB]
bizum	a6:QRD@
black	GJK>A7i
blanket	APLX]G;
blatt	;VJB;Kb
blazer	WBJ>?aE
bleiben	4TIRE;a
bleiben sie	BaOSOC>
bleibt	M%dNG=_
bleibt die	?9MCYFa
bles	I4F1aa5
bles you	K7J7Y_@
bless	7DD>SdR
blick	@RMM]MG
blijft	Q9c6IKU
blijft betal	fKDLDNH
blijft het	a>YKFFD
blijven	?kG9P=?
blk	BI^@aCB
block	ZBJ6ZTO
blood	-LB:68p
blood test	C>KIJMc
bloqué	@:]NLMZ
blowout	BBF@EcB
blue	PLJNJ=W
blue badge	:SA=UD^
bluff	@OPFEaR
board	I@9ROZW
board of	VMQ635Y
board ⏎	6QG_=HT
boat	_X45ZS-
bodega	MXYG>LA
body	]DF9YU@
body corporate	dBH?UC8
boer	JTEY@Z=
boete	Ma:<W?8
bogotá	;TMX?LX
bogotá d	;TMX?LX
boiler	=_E3H@[
boiler service	BkH=UJ*
boiler ⏎	[GGH;QQ
boise	VIY@MHS
bolletta	_8A5WA<
bolletta n	[?<@WHE
bollettino	n*Q??CQ
bollettino allegato	sF>F4GH
bollino	K;VITLU
bollo	H]VK>L<
bologna	7XOB@H^
bon	N9N?9eS
bond	=REe<QM
bond matur	:WZZCF9
bonificación	MUVL?KI
bonifico	d=HR4=W
bonifico entro	[HAZ;IK
bonjour	<bD_>1Y
bonjour inès	KUBXSE@
bonjour m	Q_<V;@V
bonjour madame	Ga:W;CV
bonjour mme	M:EQ;S_
bonjour monsieur	;RaX3AX
bonjour ⏎	=SLCX@Z
bonne	L=VX1M]
bonne année	UDTP:AW
bono	;g4N=;=
bonu	N(Ci>Ta
book	EK)9X]]
book .	aI<;<:e
book :	b?JBDCM
book a	8PIDAgA
book before	67@C?jT
book by	(V?4={(
book for	WG@TN(U
book on	i]=O096
book the	XU=I;TM
book with	C9VF@Oe
book ⏎	EOBFV2a
booking	FbAC>Z8
bookkeep	aVG;NI@
booster	T5X98Va
boot	MVBN?YN
booth	aLRDFR9
born	9>=^9Mf
born may	9@HEU]S
born on	A;NIDNg
born ⏎	?EE]=Fa
borough	DODS[<R
borough council	S:KREKW
borough of	B[GBa@J
borrow	GO51bOO
borrower	S5B9U?Y
borrower :	J;FC_FR
bos	?SKJaJ@
bote	=RWDAIV
both	dN;U#DQ
both keys	>eDJLLA
bottl	42ZSXaI
bottom	Da[EZG.
bought	A~/"59E
boulangerie	8EPWL[U
bounce	hT?B1@L
bout	>ERYREU
bout de	J;SIVHX
bowl	LWH7YEJ
bowl club	U<BBU<V
box	5S]FKaN
box .	Oe<7M:3
box :	VFS4aB9
box is	6N[@bD5
box office	SDWU>[@
box ⏎	ME^7PTM
boxe	/OD:[QY
boxe ⏎	HG<BaPS
boxing	]=IF;a;
boy	_:HDY?I
boîte	XUc:.B;
boîte à	RaTA:GC
bp	B4TGPHc
bpay	Z?J?WGB
brake	@?N;WD^
brake pads	CFN<]EV
bramble	UX>B9?W
branch .	Q>XGSVH
branch ⏎	NECMb1H
brand	7=a]<LS
brandl	UV7<CHY
brandl ⏎	<]CEOMT
brandt	Y[?E6.Y
brandt annika	OUKO@JT
brandt rawcliffe	UVVL29P
brandt ⏎	[a;CD8C
bras	@ELEAGf
brauchen	6DbUKRO
brauchen nicht	9NUSVMO
brauchen sie	<?[V>I]
brauchen wir	ROXE:IQ
braucht	WdAJAK6
bravo	TZI]7B9
break	OHbHWL8
break the	C4gLMM>
breakdown	@hIULD.
breakdown cover	I^FHXH8
breakfast	OO5LT<W
bremen	GAEZ79_
brian	RZPLQJ9
bridge	T->;W3b
bridge ⏎	T@IBZBS
bridget	FWFVP>O
brief	BPLFbDN
brief .	A8PIUK]
brief of	@BgNMNL
briefje	C9YC:Db
bright	K>GLKCa
brightwell	aY[::MF
bring	P<9LJKa
bring a	I;HXEAb
bring glov	?SULFSR
bring it	OHJZL7Q
bring the	d<OM+VL
bring this	H5B?1eX
bring your	_T76GNJ
bring ¤	ICLBDEa
bringen	W^:BQKK
bringen sie	D^?EUMM
bristol	=RG@La[
broadband	6Pd8]IG
broadband ⏎	>WY?T<S
broken	J3M^<aN
broker	]X41CUG
broker ⏎	NaB@RB:
bronwen	<GK[GE]
bronwyn	>[BJNCY
brother	b-=.ZDT
brought forward	Q9DYF?X
brown	VZR==AO
brown bin	XWS==AN
bruto	6OKk;C9
brutto	N=8_S<=
bs	?^LABKX
btw	NJXSRE9
buchen	M'X.g1C
buchen wir	D,_;_?O
budget	M=AKaEP
buena	[EZU<I<
buena tard	Y?UX@L@
build	7gHLJ-R
build society	3]ISU2R
builder	9C@D>?l
building	=TVXWG4
buiten	MIM<8Ua
bukit	8QFF[H^
bulletin	UX@WIED
bundle	<CUFaAa
buon	O6ET_DQ
buon anno	O:GVWGU
buona lettura	?NNEFJ]
buone	QYSHAI@
buongiorno	SLM;PDU
buongiorno sig	W;aCRIA
bureau	TOAJY8O
buren	Y;4E@Jh
burial	jW:-Q;0
burn	H8?:WaP
burofax	Q>^L@MU
burofax con	[?^MENA
bursar	aC[RB@7
bursar's	HLGU^F6
bursar's office	HLGU^F6
bursary	0PNqS>1
bursary of	9WHfDI?
burst	8<@a?Ee
bus	ZTW)DAQ
bus .	JK[D<GT
buse	J687;6p
busines	UIac&UC
busines days	h2^GDM;
busines on	Y8EXAIK
busy	MhBB>F=
but	pY<?%9U
but i	eUCE:GW
but not	aUFH<KO
but only	=^DKG?S
but the	jUI84C<
but you	]Z@A-DW
but your	D_JA[I>
button	hCE?:=R
buy	8Y7L.s.
buy now	U>GCAa?
buy the	VYTMDP9
buyer	-6BEUb[
buying	>iO==V7
bv	BYFRR];
by	a>LY<OQ
by .	l85d-7K
by :	XYPEO:>
by a	<CeVKLO
by am	8=F=O]]
by and	P4QUTSF
by apr	P?MD=Hc
by april	ha8M"IJ
by august	I)^bK=J
by bank	MDG]KT8
by card	=1B(m5Z
by check	RLNBVN=
by cheque	M_<Z,CM
by close	aPDO=A5
by dec	h+Ae-'F
by december	E<6h0RZ
by direct	"YS:x=D
by email	M:V^XL;
by feb	[JER@V4
by february	e"SK"an
by fri	e6Q;67W
by friday	V7KE>G_
by giving	MaJIHJ9
by itself	NCH9Y9a
by jan	i@FRBS1
by january	g"XNAZE
by july	A^;^7?M
by june	PNUa+5T
by law	<R=;>Cg
by mail	LdDHFJ;
by mar	NMWD8FW
by march	YH_D"QW
by may	eaFI"F9
by midnight	^@NCBb9
by monday	fRVBFA5
by noon	>K?<?aY
by notice	I:eONME
by nov	C?CX;ZR
by november	QaR=-3O
by october	TAGT:>V
by or	vNG50?<
by paying	m<GC>B<
by phone	b@UK48S
by pm	SJP7W;T
by post	MIS?=>]
by sat	kEGDE<>
by september	BYLYG@H
by sunday	aHLBCP?
by th	^FPV/RF
by that	XTW94CQ
by the	b8PG@=V
by then	ikP&"90
by thursday	a6_D<FK
by to	nGMD8@;
by transfer	FEIW8X[
by tuesday	I>]TFHP
by upi	DDIEdH<
by us	:]PNXBJ
by visa	9BL@jF9
by wednesday	_=UGKBJ
by you	c^D*H7F
by your	:9HYl@D
by ¤	OMUeAC/
by ⏎	d>9RS@<
büro	dRN<:?H
c	PKDEQ>a
c .	WaOC?BM
c a	I>XL>[Y
c c	iCFJ@MI
c goes	RII;FIX
c o	Y=TBOIR
c ¤	aECZ@FD
c ⏎	@TKPK3a
c'est	WUF1MGY
c'est le	W]<BUIB
c'è	FNT=XER
ca	9Y9cXH@
ca ⏎	McFEADE
cabin	[@L><TV
cabinet	b4IN1FX
cable	CXI<aBH
cachet	?_YLGE=
cactu	aDOa7E6
cada	FEFaADa
cada año	FF@MHNe
cada tres	@TWKXNG
cadeau	;l?0LO.
caduca	Am/=4Y?
caduca el	Bq3=4Y)
caducidad	KaGNKMB
caffè	R0I?[UP
café	6OXW7]A
caisse	LOL_'MJ
caisse d'allocation	MCFX<BX
caja	GWNVQC9
caja de	K=L[XMD
cake	EFOJJ7a
cake .	e<E>VP6
cake ⏎	KQFZF7X
caldaia	T3VBLQU
calder	6SEEAaa
caldera	8N_?]ED
calendar	QKUJ/3a
calendar month	^RT?FK:
calendario	a1NU<HO
call	HY>7/a^
call .	=HBcN@R
call for	]O?AUAK
call in	d@U>>U:
call me	8eB?A]:
call on	Z?P4=Cb
call or	NYYHKM=
call out	q@F=H70
call the	A<Z6d>O
call to	GJJNa>R
call us	QV<4"2l
calle	:QCRJRc
calle olmo	8R>WJAe
calloway	KeC78@S
calloway county	CbD@DGR
callum	LRN)R6e
callum ⏎	WVJ6@?^
calma	AX[IBN?
cambia	;PEaUDQ
cambia .	=@XUSJS
cambiare	bMDLFON
cambiato	>7dYVM:
cambio	P4Q;[EP
cambio de	T=N=[F>
came	MR?g]""
came back	b9?Y;<6
came in	F8I,x=6
came to	eIHN<=K
came up	:TJbDB@
camera	Q0D79aa
cami	R7E[[:;
camp	e=O1CIS
camp ⏎	aAHEROD
campo	jCHFEE>
campu	eNAP6BP
can	KVJE@PW
can apply	YbGHFK>
can ask	ZRGJZG4
can be	>b7T=WC
can change	;36DTDk
can come	G;>ZFC^
can do	Fb<B;_C
can get	4HI9Y@c
can give	Q=Y@?TY
can go	BV0bUYF
can have	LA9^@OX
can i	a<ZHCDC
can keep	aF@<cA2
can leave	E@pHS?*
can only	PV@?=RR
can pay	a:G867a
can see	@YMDRGS
can still	=SaA.WM
can stop	P?_;ZW/
can take	FAKX5<d
can you	XNCA)NY
can't	P~7?"@K
can't be	JvHP%25
can't carry	V^CHDD9
can't come	IAFCDFe
can't make	N8:aC>Y
can't pay	NIaR@KT
can't renew	;X<JEGY
can't take	41eCGaX
canada	KUB];CJ
canal	?_/<aVF
canal road	Hg6EXF5
cancel	I.r899X
cancel .	U+a?N<a
cancel before	EPiB274
cancel by	2*tB5;R
cancel it	>@^M@KQ
cancel the	oO:D?D;
cancel with	D68NGNm
cancel your	S)OAQFY
cancela	I=gHDK<
cancelación	f7>?2>^
cancelada	QC?K_NF
cancelar	N5PI;Ha
cancelaremo	tB/;8B6
cancele	B>XHJBU
cancele ante	D@jILB6
cancell	E=FVt/<
cancell .	j*%2_:Q
cancell and	b:HA[J:
cancell by	5Gc=^D6
cancell on	N<F]WGI
cancell your	P1NAeH4
cancell ⏎	/HK_fJ@
cancellation	U6ZDS)Q
cancellation for	cRDG;NA
cancellation until	;?;<H2j
cancellation ⏎	QHDCbK8
candidate	aNDCD=R
cannot	Oj6I*UF
cannot be	;cBF@QU
canone	?aRO?FP
canone di	JVDE=K]
cantidad	VD:FYLR
cantidad en	WJFM?NY
cantine	Z>=.]<:
cantonale	V@OGXND
cap	WS;O8?[
cape	QEMPRa;
captain	TFZCa=>
capucine	P>aMJLK
car	UCK>WUK
car .	>;RZZL?
car insurance	o+2B9M]
car park	QDM>[NC
cara	PLAVa>G
caravan	>fUA2BD
card :	_]KACB0
card and	NGRU+Na
card as	I1;DRIj
card at	FaLFXA<
card by	U%5j"^G
card detail	6[K97g6
card ending	RWMAX,<
card for	ObM:X9,
card in	7Y@EUCR
card is	WG=YI8O
card no	aaCR5?:
card number	YXBB4aA
card on	RIeSE,K
card or	VV?BLTB
card payment	::DBnE>
card statement	]MN>NK:
card that	NXWEXG;
card to	cHJG>IM
card was	V]>_;>;
card will	XDY1W5V
card you	+FPtB@B
card ¤	EVB0Z0]
card ⏎	Pm7"8BM
care	HR?F]LI
care of	l7F)RC-
care plan	;TNBa?H
care ⏎	=[GDWJQ
carer	]X<a0:8
caretaker	a?IA>JR
carga	D9aDSJX
cargará	NDXAXF:
cargará en	P5ZAYE:
cargo	MGP7_>P
cargo .	XY:LWLD
cargo a	6Q_JTI?
cari	P8DDRJ_
carico	e;J:GGN
carico .	gAF<JH=
carlo	f@Y@3K@
carmen	Ei7ASB8
carnet	EbBG?HK
carnevale	Y9XIRID
caro	9F]WQBL
carol	7.RT'8t
carpet	C7PQHgF
carri	EDU5P0b
carri on	M<VEP6a
carri over	@FABCGi
carrowbeg	:M>;;Xc
carry	LWV0HIP
carry on	QaT=@>?
carry over	HVaLIK9
cars	O=BE=Pf
cart	I<OAA@_
carta	56k_Q7G
carta .	MRG?>I_
carta certificada	P:aKDNS
carta che	K5bGWIE
carte	2s>=CLF
carte .	O<cIOJF
carte bancaire	A^EZQF:
carte de	@[1BTPN
carte le	;>^BaG>
casa	HQ=CaNY
casa de	aXHF@KC
cascade	X>L>TKa
case	-GMLOba
case is	R<T@L^:
case no	;@MKFMj
case ⏎	<SDNXXN
casella	S_FF6V@
casella pec	C^HI=XE
cash	F78HmRE
cash .	^N>LRLA
cash card	WGJK>]D
cash in	QSD9^<0
cash or	b4B23ZI
cash to	aCFW4V@
casi	P@aMDMI
caso contrario	eWEE>I@
caso di	XOUCDT?
cassa	LQCNaD4
cassa malati	LFBUaM@
cassetta	ZL]@4E<
castellano	8b@X6AJ
castellano ⏎	=LEa=IV
castle	>W@107m
casualty	HcCLPN7
casualty company	?dFMRO<
cat	aNS2CGT
catalogue	YTA>TT;
cataract	Y:KGEKa
category	BnF>@B0
cats	@cAFXB:
caus	9<C[[KH
ce	FTNZ;^A
ce document	T?ONMJ[
ce délai	SNT<.UU
ce jour	RaHGNE<
ce lo	.aV@5CH
ce montant	MIJYTK@
ce que	L?AXVWF
ceas	Fn7U7D.
cease	DnE@BC1
cease to	7qG@CB2
ceci	FNaGRG?
cedar	aMMS0DK
cell	>PXIXJO
cellar	Q1Y<7XY
cello	JHcQ59O
celui	=RY_ALB
cent	AYYITF=
cent .	9Ua>[71
central	SXJ8Q:S
centrale	BdJ:1DV
centre	DbE>CRT
centre .	=eLIIIE
centre ⏎	HgIKWK7
centro	EM>O5;a
cerrada	fFBLGMI
cert	RaA>:>S
certain	A?bLHLL
certifi	aMD:9<Y
certifi copy	L=NMNN_
certificada	N9[ICMZ
certificado	@Aaa4IR
certificado de	BONa<JH
certificat	6gA:4MR
certificate	&b<=?Gi
certificate .	J7HFUJe
certificate holder	JYKOYN>
certificate is	=ZAI<BX
certificate no	A_JI<IO
certificate number	L7IHeER
certificate of	,TE,.El
certificate ⏎	9Y9:XDX
certification	c=HC?MQ
certificato	aKBISJB
certificato medico	aM;JUKD
certify	=:GC>Bt
certify that	>:HC>Cs
ces	OKRDZI?
cessa	Ii;L?LB
cet	W>aNCNJ
cette	cQNHK?6
cette date	O^UBCD;
cette somme	b?=KLCK
ceux	U<dB>G8
ceux qui	Q=eCAH:
cfa	^DDKTI<
ch	fW>I@LA
chair	xE<4"6_
chairman	cJC<N>;
chambre	JN<[WCK
chance	VF_?E[*
chang	E#RJS@m
chang .	RNBU%aP
chang on	b8OF@BV
chang our	:-bB<9g
chang to	E1W888m
chang we	=DYEaKQ
chang ⏎	5PL<V>a
change	.@?Fg*l
change .	W:HQT;U
change the	;T69R<c
change your	FPSRK<U
change ⏎	WQG:W@F
changement	7=NK[G^
changer	VMQITJ@
channel	_I<;W5Q
chantier	dGEE?JV
chaque	F-RCTaS
chaque année	O?JLFXX
chara	RgDT;A-
chara ⏎	TbEZ=C1
charg	VA[B]1F
charg .	Y>S@[BO
charg :	P9H8aIM
charg for	@XM<aEJ
charg on	SB^9YDN
charg rs	SCI];HB
charg to	=BO.o:C
charg ¤	JS[Q89_
charg ⏎	G8=?aHY
charge	j>T1MCQ
charge .	E;ZLARa
charge :	]1M9MEY
charge for	R4Z=PDZ
charge is	^7F8RCT
charge notice	g@EH<FO
charge of	jPC77a6
charge up	8?>IXV_
charge you	Bf9KXK7
charge your	A>X;iD8
charge ¤	l;Q>GLC
charge ⏎	Y7AZD7Q
charity	/NLFP;e
chassi	HcNMGN>
chassi no	IaONGOA
chat	]QP;.]7
chaud	?=bJVI?
chaudière	?<ICXE]
chauffe	]?ZEGKE
che ci	O>TVTIE
che la	9SOPPI[
che le	8aOT9IQ
che non	X9aJ@M=
che è	WW<E>KX
check	T47mH1Z
check .	YWE:YN5
check for	MBIhD@3
check in	O1A.^@X
check on	XCBZV>.
check or	qLJB9D3
check out	Q3ILa>P
check payable	fOOHBOD
check that	>EXZWMN
check to	k]<7:@5
check up	H2@68[g
check will	5CLo9J7
check your	?QU[6BL
check ⏎	<8C2O@m
cheer	G8YMZNH
cheer ⏎	aF^@;ED
chef	JRQ[QG<
chemical	]aXEAA0
chemin	Z>LIYK?
chemistry	R<JQTGX
chequ	_F9NU8@
chequ to	bFGY;B1
cheque	_?+v:?"
cheque .	VY?<;@Q
cheque by	]DJT;BC
cheque for	98FpC<6
cher	[ID.aEN
cher client	^NMMHJ@
cher monsieur	VPH>]P4
cher parent	U<96aBF
chez	OQGI%_T
chez nous	QdBH>I@
chez vous	O@YE8TX
chf	cAaLL;3
chf .	LQYG4JT
chf ⏎	k8@QL<7
chi	bOMM>S;
chi non	YJG@RFT
chi vuole	;FgJ@K=
chiami	I;PXWH;
chiara	@ZNAJVQ
chiavi	4eDDUE9
chiede	Y6PV7IV
chiedere	WH=_ALB
chien	W@TMAWG
chiesto	4:FYcJN
child	Y%VQ5+e
child .	P?FCVEY
child :	H;JIFGg
child benefit	TDIV3HU
child's	MKFaU=D
childcare	EaDHaD;
childcare account	GcGDVI@
children	EP7A4Ae
children's	XMEU;UC
chimney	Gh?72_1
chiude	BaZH?I?
chiusa	XY9KDYE
chiuso	M<FUPAZ
chiuso il	N>=RJDa
choir	aBA:=;^
choir ⏎	MDCBG>_
choos	VZO=KDG
choose	&sOD.K<
choose a	5Z[A<SD
chose	Z0NSJ9V
chose to	X?NI;C]
chosen	+-0;a@t
christma	R7UXIPI
christma .	XaQPG<9
church	m>C<?:G
chèque	g478UY)
chèque .	eKTA=JF
chèque ou	|A=8*CA
chèque à	gGDF?HH
chère	7hIMZ?+
chère madame	G^K?YA8
ci dessou	ZOPL?WG
ci ha	G;UUVLB
ci joint	Qa;9:JV
ciao	JMJPaI"
cierra	^RWH3IA
cierra por	aPVJ=KH
cierre	E;RB]KQ
cimiteriali	;aQMDMD
cimitero	NWUJ=LC
cinco	FaO[I>9
cinco días	L7aa:I<
cinema	>^DG?[B
cinq	EFSZXC<
cioè	O;]GVKB
circular	]GG>8CX
circulation	MRG@THR
cirugía	VH?WTME
cita	ISF?PFa
citizen	DBEDHGf
citizenship	DGME@Kb
city	SU>@ZHE
city council	cUOEDKI
civic	[KCA9EY
civil	?FHYMGa
civile	ZSBE6KZ
clae	JOTIZI=
claim	)?D~,XB
claim .	J]Va07F
claim :	@9TaBI[
claim for	2:Zn2=U
claim no	SCNV=JU
claim number	<;NO=aa
claim was	B@Ke?GP
claim ¤	=>WbDEW
claim ⏎	O5Mi197
claimant	B8Ig@;O
claimant :	BFN_@JT
clas	Cb3N2=b
clas :	;X@KQ@X
clas c	HHB3>@g
class	VOBDM:T
class begin	MBLR[R7
classe	GU:U_JK
classic	PUaD=KL
clause	TJbN<F5
clean	L7E[LE[
clear	hN@-^F0
clear .	XVG@VC:
clear by	n<JQ2A<
clear fund	o4D=OD8
clear the	F[L0T9Y
clearance	?]UN]U3
clearview	]=KELWK
clerk	L6JaBRT
clerk by	Z@KJGLU
clic	RSOI@VD
click	PDB?9d:
client	TAa49K_
client :	aWM8G>A
client account	mHL9JI?
client will	Y>OMYL@
clienta	T8cG=NV
clienta :	I@[NGOY
cliente	HSbNIK9
cliente .	ZaBJ?JH
cliente :	U4aUAI8
cliente ⏎	DUaOMC6
clienti	A_S@GFL
climb	Gg:5a77
clinic	IIF+T3g
clinic ⏎	[UR3Q@F
clinique	P[RCQI>
clock	a=SX5N6
clos	4EKBaUb
clos .	<LK9w57
clos balance	@PG1E@e
clos date	^>JFBMa
clos for	8Ob6NaN
clos from	BLVVA?Z
clos ⏎	CEJ4bNQ
close	a]ZQ*<;
close of	aPQR8>7
close on	@iQV8P1
close your	:aWA>@L
cloth	V7;0JU[
cloud	BFY>KaQ
club	bJT3OEB
club .	@VUY>AK
club de	FIL<aCL
club ⏎	oT7*8FC
clubhouse	WPPR?EK
cláusula	7aP@>DS
clínica	V;E@TDT
clínica dental	XCFAUE=
cm	XB=@0Va
cm ⏎	U@?E9Fb
co .	NO?P]V;
co op	E9D]LKN
co ⏎	ZZM@@DM
coach	ND/HNUa
coast	G@FS@S^
coat	RXOL:]8
cobertura	ZaKKIH6
cobertura de	W8TPQKA
cobra	RC[<@HW
cobranza	aEFIRLB
cobrar	4L>>Yd9
cobrará	87J^VCW
cobro	eT?@QE>
cobro ⏎	aK>LMNK
coche	^RH>7a4
cod	U>GZLY<
code	SG>B.mM
code :	DP>O4aM
code at	MCLCHEb
code de	D:aNYNH
codice cliente	LJ@L^ML
coin	P<N?XWI
col	f[@?9@H
col .	dJCIGNH
cold	a8C;DdV
cole	76]aQW7
colette	G^HWSI<
coli	?;I;>_]
colin	D:OM[7^
colle	KBO:H@_
colle ⏎	KDF:I@a
collect	B6JDt9O
collect :	<;LVYL^
collect from	QSFS[?6
collect it	A>BWZDW
collect on	QCO8^EM
collect the	JH9G^WI
collect this	'FU@oJ^
collect your	1aKHHBZ
collect ¤	]BNIa5'
collection	cW9JN/9
collection .	M]CHUK=
collection agency	gJNHFN>
collection ⏎	YRC>7BZ
collector	n>KK9A6
collector ⏎	dJMCBJ?
college	LL8f?AN
college ⏎	IF<dG0Q
colour	<WSBPVK
com	@VH<9?a
come	OFEIi:Q
come .	<MOaJ<W
come and	;UB.XNW
come back	FXGT]R7
come by	_7DW.<[
come da	R;XJVKE
come down	Y@QC=@[
come first	<7]I]XM
come home	J?LVZ<K
come in	aFKaJ-@
come off	YU]2]/"
come on	<9-PZ0l
come out	H5>Bo@E
come sempre	4R^>XF<
come through	B;FZ]CP
come to	^ZJ;>QE
come with	HOUT7WR
comfort	VIIH:[M
comincia	APaLFM>
coming	U<aA=LY
coming back	>[Aa;DS
coming to	AC<C^B^
coming up	^K^C9?>
comisión	BWII>ZZ
comité	R<WT=IS
commande	J=U^FQ>
comme	Q8XHWFS
comme convenu	W=SK^9;
comme vous	CV5=QSa
commenc	6jJGUW-
commence	[?GF>EX
commencement	EeIGSJ1
comment	93PBA=p
commercial	@^LIFKO
commission	=G5j6FU
commitment	KTLVCT<
committee	K2HE<2s
committee ⏎	T4GU:9^
common	C_V<UCA
commune de	YG@EVHN
communication	aY@QIF8
community	SH7XE*U
community college	a8FT7;R
como	=ORJPGX
como muy	RPVS5IJ
como siempre	5DUGVKY
comodato	O<cNGLL
compact	;bUEGE:
company ⏎	L[S7R?L
compensation	@=Rd3>U
competition	38HZ=<g
complaint	LBaaRI>
complet	-kJ.XHI
complete	2L=BbT]
complete .	=9AAaJ^
completion	IQLZ*>Y
compliance	T=J_GC>
composition	a>FGJER
compost	=RWJEVL
compra	II>V;_B
comprende	>SS[HMB
compresa	]AGFSL>
compreso	U]K=5AP
compri	aRCA=EU
compri .	^:SABJS
comprise	MV=@SFZ
comprobante	S^DT7K@
compromiso	NX3TIa?
compt	cQ:O=B>
compte	56IWf,a
compte .	FQMaLC=
compte de	KCBBbIH
compte le	@8McUD5
compte se	?CG<eKE
compter	_KI?JDU
compter de	dHOFDLH
comptez	?[:YMCR
comptoir	dGUJ>JE
computer	D[A7aS<
computer generat	=ZMJaI8
comunale	RMA@QJZ
comune	B_4HVAX
comune di	IY8JXAS
comunica	FIfF9JP
comunicación	X_JH>L7
comunicamo	;VD^=JT
comunicamo que	?RJ_=JN
comunicar	G<aL@NR
comunicarlo	@AdMEMG
comunidad	ZBK0T:R
comunidad .	fEMD>LA
comunidad de	VGI2U=U
comunque	JJbJDLA
con addebito	FEJHaNE
con calma	AX[IBN?
con dos	Q>dMAMG
con días	VH_B6FD
con el	HbKJT;3
con fecha	a?IY=MA
con i	S_HC4FN
con il	VLPN5@]
con la	:DfGYCK
con le	Q@aKEMG
con nosotro	JHQSYA;
con preavviso	QJdK<M@
con raccomandata	C7mM@LC
con reducción	hHJEEKB
con scadenza	D=GWVLZ
con su	a@XKBNG
con tarjeta	>8A@oH<
con un	HLLS=Na
con una	P-ZCIJZ
concepto	jA7;>LY
concern	;7UVVLZ
concern ⏎	E>MHGMc
concerne	H6XEaKO
concerne :	O9TFYKQ
concert	PESEJ,a
concession	SVSDTD?
conclud	9nJEEF0
condition	9He==Ma
condition .	=BaMJXP
condition :	DcSLHL?
condizioni	R?jGGI6
condominio	_<K8T?F
condominio via	TEP>TDT
condominium	dBH3VCH
confermiamo	><ZIX@W
confidential	@dKG3^;
confidential ⏎	OgNK7E:
confirm	*C;VhLU
confirm that	2:KRi=L
confirm your	4PETOaE
confirm ⏎	?TF]a</
confirmamo	?>VFWL[
confirmamo que	?>VFWL[
confirmation	7M6@X<g
confirmation of	>UIF^KI
confirmation ⏎	@6CJWBb
conformément	V<cLFNE
congratulation	3+;jUEZ
congratulation !	0:FaPRW
congé	@RcRF?A
congé donné	@RfGDI9
connection	cQB9Q7E
conocimiento	?QRLYMI
consegna	:XFCAZV
consent	Ka=M=CW
conservancy	PLM@aJ<
conservancy charg	PLM@aJ<
conservatory	[AA>>a<
conservé	VRJW@KF
consider	U_@GLH:
consideración	TTGZ?L@
consideración :	TTGZ?L@
consideration	67LE@>r
consommation	^6[CFIA
constabulary	PRHG@IV
constaté	PDDGa=?
constaté le	PDDGa=?
consular	TLBJQ8S
consular section	X4F3U:]
consulta	?8[HWKU
consultation	R=DZOCM
consumer	iCTIFD8
consumi	M?LILK]
consumo	S:aGSL>
consumption	dCLSHI;
contact	<KIHM_T
contact lens	EgJLJE<
container	VA@CCI_
contamo	BSVYGH?
contanti	d;IV5KD
contatore	UA=GWJ[
content	QNfUJ?#
content cover	I;[]TJ7
contester	_@?YOI8
conti	RDD7B_=
conti ⏎	^NHAO??
continu	IGa>ZEK
continu for	I<fKEJ<
continua	<N^XEIG
continuare	<iDIGH?
continue	8[h:HQ,
continuer	G_A@HIa
conto	4/VbY4R
conto .	BCaa;HC
conto il	>SVUNLF
contract	HPZGG7R
contract .	WYTA:W7
contract :	R=^T<K>
contract eindigt	D<kNGM;
contract ends	8CiI>CM
contract is	>fLAECL
contract price	ca<G<?@
contract runs	D2UL^Ia
contract with	<XMM8FY
contract ⏎	B[XV;DD
contractor	a@RQ>DD
contrario	hB]8>G7
contrario con	J9fNIOJ
contrario se	O@_KKMF
contrat	XIXHM<G
contrat .	SJ]J>K?
contrat :	AI]GSG9
contrat arrive	=PTKAMW
contrat de	RcMC7H;
contrat habitation	JPNK@NX
contrat n	?PT]@KD
contrat qui	HGeNIM?
contrat sera	aIPL@LJ
contrato	SQQ73?a
contrato de	@hK?-IO
contrato vence	FGfOKN>
contratto	GUY>JBP
contratto :	IXRM>KA
contratto di	AX^H>L<
contratto scade	O?XNSNI
contratto si	N.rKBL=
contratto termina	HEWM[L=
contratto è	?TMLAMU
contrattuali	EHaOMOM
contravention	^DCJD@U
contre	RZVJBJ?
contributi	H@CdLJ;
contributie	m671H<Q
contribution	S<GMVGP
contribution ¤	KBF7W;a
contro	UXPL;NG
control	1ZKO_Y<
control room	<IHFeJ>
controle	R;>J8=b
controllo	F8JNS>a
contrôle	8Y8M@DZ
convenience	cINCIKE
convention	HGTJQ_?
convenu	X=RJ]9;
convert	2aV@SDT
conviction	N8NJ^KX
cook	IFGJ@Fb
cool	9LOCMCb
coolabah	a>J=<F]
cooperativa	YLGTQH<
cooperative	]MM8QM;
cooperative ⏎	]MM8QM;
copi	OR9^1NO
copia	QW@R4GY
copie	0PFAXEj
copper	?a;6Y5O
copperline	:DYIRKa
copropriété	ZI>U@IQ
copy	'7FGQOy
copy for	>UIEHK[
copy of	-?XY>@e
copy to	B?NJBKf
cordial	6KXZYHG
cordial saludo	;PS[YI;
cordial ⏎	@DYMPNU
cordialement	@_aD8G<
cordialement ⏎	DX_G<I?
cork	]IQ6P^5
corn	N?YV7aC
corn exchange	W8F:<_W
corner	EZ>RW9F
corolla	BQBLBJa
corp	RCN=^HK
corporate	aQG>TB5
corporation	dGVPBB5
corporation ⏎	^MYGGI;
corre	S=VJRNE
correct	4LU=?Pe
corrente	99]C^M>
correo	=TTQEXG
correo de	Y>bFFN@
corresponde	EDEaRMG
corriente	PUOLQL?
corsa	=SDBXGQ
corso	IGb>NOH
corte	aB9CUGQ
cortesia	aCGW>JE
cortile	Z:II[I<
corve	CfG?8F?
corve garage	CfG?8F?
cosa	DYX<OGG
cose	;W[LEL@
cost	c[HA@6P
cost .	BT?7aPQ
cost :	MdDENF7
cost and	SUUIWF;
cost noth	BTEJE@a
cost of	R3Bd2OF
cost you	OaS=SS3
cost ¤	bJS.E8P
costa	Y^@IEOM
costi	O=PUWKA
costituzione	aMBNLON
costituzione in	aMBNLON
costo	;OTDMVY
costume	l6C;51P
così	VCR>KTQ
cotisation	a5F@TAK
cotisation de	aTJ?IEB
cottag	Y=aZDV9
cottage	]P5JKJC
cottage ⏎	RPAF<LV
coucou	[MXB=DB
cough	gLI<8<L
cough up	o;B>?B=
could	s@5""gK
could be	aWM?GQ:
could have	L:>EBeH
could not	3IG;AgX
could you	~K8'&1C
couldn't	mL>:0>:
council	U_C5J6a
council of	UaIG@I@
council tax	g@C4O>P
council ⏎	MW>DS:V
council's	^[IDFF<
count	b??0%Kl
count .	VNH@AC[
counter	a@MLY2B
country	PW;;.WU
county	BP7DT;e
county council	RNAK=F[
county court	Y?D6LYO
county of	B:KDXHa
county treasurer	OKHVTH<
county ⏎	NMNS:AZ
coup	LNR_@E<
coup de	=PW_BG=
coupon	K0639z<
coupée	H>O>2?l
cour	GEhXDN-
cour de	7GhJDID
cour jusqu'au	JXMIXI;
courant	b@JASH=
courier	3:K2acN
courriel	Q<gKDI?
cours	WJT6<^N
course	MJ41V>c
course .	WPJ=<EW
course fee	PIJ?O@V
court	O9RPY=P
court .	bMJP?CG
court at	]6EA/6f
court jusqu'au	ODjLEL4
court of	G@KGUG]
court on	:8GG>Hn
court ⏎	FR8IPBY
courtesy	=I^=VSL
courthouse	DFMEIKb
couverture	URDIYF?
cove	L?J?[FS
cover	CcR8]5?
cover .	]JU7T:L
cover :	5r7=ID@
cover by	@>J=eGP
cover ends	6pEQ"6J
cover for	^WSCU>%
cover from	CFHLIHa
cover has	@LFFgD2
cover if	bBREBJB
cover is	_MPFXJ0
cover it	V@@:]DP
cover on	=WYYKI@
cover stop	aW>M7H>
cover the	K?NEAKb
cover this	<IL<gKD
cover will	>[QHYK<
cover you	YOQ@=BT
cover ⏎	RRNYGN@
coverage	>l<KR<6
covid	@:LJFGf
cowork	OYMJSK;
coût	[BFA@?a
coûte	FG;MHLf
cp	gMQ7@NQ
cr	>BI[aG@
crack	[0IWSEO
crat	<7aCBDa
cream	^9F6X7D
credit	5^9WZFI
credit .	/NG8GVg
credit balance	0GMXfLM
credit card	h=GGEZ;
credit note	0cG0e94
credit of	.jDCR<L
credit on	10YdLVI
credit to	@*@kU5A
credit union	VJL-BQc
credit ¤	L8HT=Fa
credit ⏎	?XMC[8E
credito	T;LaFG:
cres	O?H>[HK
crest	O=XVCCY
crete	pUNK/MA
crew	L[a5R9K
crew ⏎	P@]LRLK
criminal	X;NOKMb
cristal	@DLMJYX
cros	TY>.L8V
cross	?N=9pS;
cross with	HCD@hA9
crown	VB;.QWX
crown court	<=IFHDl
cruis	OFK@<aN
cruise	X?R=5dA
crèche	PAC>YEQ
crèche les	LBC>[EQ
crédit	?V<S8[R
cs	BRLA<aN
ct	AVE7[VH
ct ⏎	H@RHU]7
cualquier	]NLMTG@
cualquiera	cX:IBL@
cuando	H^?TOIR
cuando quiera	UQ?LBM_
cubierta	=CVKaNA
cucina	@YVJBL<
cuenta	XFK[VD"
cuenta .	@R;YZ[>
cuenta de	a5G^2D3
cuenta del	_JG>RLH
cuenta el	K3UA^H>
cuenta que	aIBX?NE
cuenta ⏎	bB;DPKC
cuento	<=WXAIY
cuesta	ba4<5W:
cuesta ¤	gV>B;IA
cui	PYEY>IF
cum	>QHG[KL
cumple	6[aG@K;
cuota	W0O6[JQ
cuota .	A?EKOC]
cuota de	^8A6WT2
current	F]aM96H
current account	+/Ve-<d
current term	6adFBH.
currently	?[OXEEM
cursu	Q7PADTY
curtain	:LY?DTR
custom	I@G3FZa
custom ⏎	JGJ;0Df
customer	:KREIeX
customer :	9NOSK?c
customer care	9QNZ=^<
customer no	iJOL9O<
customer reference	5=L^9Lc
customer service	A>K@LIc
customer your	D]A8N^4
customer ⏎	@XO.POX
cut	Q>IPMNX
cut off	aG@d+5L
cv	P9WCTAR
cv ketel	G?VGXEP
cycle	>T:Uf>1
cylinder	V>KETAP
código	]PMI?KQ
cómo	JDQFbE:
côté	J7Xa>DO
d	H[;=N>a
d .	Qb3JXNA
d f	TIEJZM?
d o	B7LJGMl
d ⏎	=SR5LAa
d'accordo	6aJWUK:
d'allocation	MCFX<BX
d'année	Z7ZI<HR
d'année en	[?aLEK>
d'assurance	LUMR8TQ
d'avance	FSaHEHC
d'expiration	L_NNML=
d'hiver	?@aET[=
d'ici	XSSC,GW
d'ici au	aQVO2EJ
d'ici le	V6a>1RS
d'octobre	AJD@]Ka
d'office	3^YHTH7
d'un	L]O6UV3
d'un an	K]IFNW=
d'une	?=F><gS
d'échéance	lNR</E9
d'échéance ⏎	eRR=4H>
d'électricité	BA=T^JW
d'être	GYSB[B<
d'œuvre	bFJMCNG
da	TSGJWO:
da .	_F6PIDX
da :	HMRW?X?
da a	<TMKaMB
da ist	BQRaAID
da lunedì	:QdLBMH
da noi	PX@=KUY
da pagare	Z9O<NFS
da sie	QZIX@G;
da sola	MBZJXG<
da solo	I^JFSH7
da sé	;SaK=LA
daar	>RS=^EO
daar niet	;Y<JVKa
daarna	QZJNS9A
daarna gaat	dNUH:D8
daarna niet	<[DI<E]
daarom	cYH93W5
daarvan	aAZH9L?
daarvoor	JUSIUK?
dabei	RO_:U>,
dabei .	<SfJDL7
dad	HSDN]7M
dadurch	Y=@R8IT
dafür	QUYY*FB
dag	NKO6O:[
dag nadat	gGELANI
dagen	MQZQGO@
dagen .	PJZPJV4
dagen na	eT@HKK@
dagen vooraf	<E]NZNF
dagen ⏎	=;b]:IB
dagteken	Q@<VaD8
dagteken januari	[JF<YLF
dahin	fRB>SE/
dai	UdEE;G:
daily	jXFE>99
dak	:ACa<]P
dal	SaLCM=F
dal al	XLN<PFO
dal contratto	S?aKGLH
dal febbraio	AVYBQS;
dal gennaio	H[SFQH5
dal marzo	TVEL@La
dal ricevimento	]H@JQMI
dal ⏎	RZKH=JT
dale	PP=a1ZA
dalla	_E^F2CP
dalla notifica	YWCG?LT
dalla scadenza	aIRMANM
dalle	?DO90_a
dalle alle	FRJH>>b
damage	AULcQA>
damit	.IU<kSF
damit ist	A?S?bIF
damo	ba6HCKA
dan	YaS5*BV
dan ?	BZRKJI?
dan blijft	?3eIB[B
dan gaat	Z]=KHMB
dan het	JC[K@LT
dan is	QXEJ?LY
dan komt	dEGMDNI
dan krijgt	@PQAOF[
dan kunt	a@PFIJS
dan niet	Ka:B8B[
dan stopt	Z[6GSHC
danach	KPd4JBA
danach ist	;WJF]H8
danach können	RI[IRG7
danach verlängert	J8NKAJa
danach verlängerung	F;_LHKF
daniel	WB=VKXA
daniel t	N:JWSEU
dank	1SCEgQV
dank .	JW@FYY9
dank für	A;FV:Ib
dank u	BXCAaI<
danke	;S?7cAZ
danken	Y^EJ@KG
dankend	@Q@<hB?
dankend erhalten	DS@>dBA
dann	=_k6IS'
danni	[@PXEL<
dans	[<PNQMM
dans la	PGUW5U>
dans le	Y7LRRFN
dans les	_4LL^P0
dans votre	3PVF>O^
dar	VQKI>LX
darauf	HaH[=K8
daremo	j9F>:G?
darin	8EC^_HA
dark	6jGG>BN
darse	L<_JTM>
das	OGTaJ0L
das erste	J9aD=GV
das geld	cI1]FC+
das grab	B^FA<MW
das guthaben	=GGg>JD
das jahr	]PHLNJ7
das mietverhältni	DfN@EI6
das neue	:BdKCLW
das nicht	S7aESL>
das nutzungsrecht	<TG>YLR
das nächste	P4kIDI7
dass	JSEUZ7=
dass ihr	PQ@PXC?
dass sie	QNJ>UHR
dat	KR]?VAA
dat de	KT]F7JO
dat er	;>VMRMa
dat het	aAV@RKC
dat is	EM]JTK@
dat je	THELX=I
dat kan	<H_GMVN
dat niet	]=cH<J8
dat u	aZBUCG@
data	?CIVXLM
data :	SYZG7K@
data de	cL@C6EU
date .	8aF7_[D
date :	GTBJI=g
date amount	^7GWGE.
date d'expiration	L_NNML=
date dec	JEM?^F;
date december	W^DUMB+
date description	MIMA>N^
date du	@]<AZGO
date due	fDGE/GP
date for	hTR-"4Q
date is	G8G79En
date issu	<XJ@XEP
date jan	N;FQZDN
date january	%PNq^D@
date limite	aB_9<O6
date march	[SFK=MP
date of	>^GBMB]
date on	RH3@KDa
date to	hCKJBL?
date transaction	GIMC<Ne
date we	RGaD@MU
date without	g@JH=IA
dated	8BCNh5]
dated december	6QGMXI_
dated january	5DL8lFP
daten	D7BJTc9
dati	8CN^]JD
dato	NUPD8JX
datum	ILSGa9E
datum :	>FQPZDX
datum januari	@R<MaNV
datum splatnosti	_6;3Y;2
datum vystavení	s:>6%>6
datum ⏎	S>?W]E<
dauer	@OB:?Ab
dauerauftrag	_@P??HQ
dauert	<VSH[KH
daughter	WP>HN5U
daughter funeral	gEM?FID
dave	aGXI@G?
davide	?KI=4Yf
davide ⏎	MQSD:G[
davon	NVSQNK;
dawn	R4FGJIi
day	JaA@5UX
day .	COQ[A;[
day :	MG<[8YM
day after	XaKCB?F
day and	QU;J/Ma
day before	YHR;^8<
day february	N[KIFa8
day for	aJ<0FOK
day is	aYR48KI
day march	LQF=O;[
day of	(]4ORL^
day to	UAaG6DU
day will	WWKI?DU
day with	9TP>OHV
day you	D_;R@>X
day ⏎	VA<70P_
days	]Ob>=M@
days .	UDa6aUB
days :	VYC>FDL
days ;	WOYM@ND
days after	SGX?IHP
days ahead	cKaB<F>
days and	NVXX4M@
days before	F:oBa=0
days beforehand	<:]IeL8
days for	OA@HJFa
days from	]RY83W>
days i	Y@HBNUA
days in	G_aHAJ0
days late	Z@@BBDY
days later	HU>U^G<
days left	8pWA2:2
days notice	Q:aFKFT
days of	MCXQLa1
days prior	X8bHDLA
days so	m=JA>AP
days that	Yf<O8?5
days written	E;aOJNX
days ¤	^DLTIG>
dayton oh	Z;SKGKZ
dazu	LJNV<TR
dd	WSJZ7IE
de .	;]WKLEL
de :	A?aUS;Q
de a	DOa[7H@
de acuerdo	QCaNKOI
de ahorro	X>C_ALD
de ahí	IRaK?JF
de al	MVI=LCV
de anticipación	NT_G:H6
de app	UJTTKU2
de baja	aE=:aN*
de balie	Sb:J9IS
de barra	aJHNGML
de beste	;[WLGM?
de bewoner	H9AEWZW
de bien	bE>X6ID
de bus	=LXF=IZ
de cada	WEFa>MB
de ce	T<C>9e<
de cinco	D_=O:CL
de cobro	a>EBTJ@
de compte	F@@:8Ag
de contravention	eHFKFBF
de contributie	mD><AHD
de cuenta	^=OEKMS
de dag	WSGH8KV
de de	c4>FVJU
de deurwaarder	^B@HWLC
de deux	JJaS<EL
de devolución	TD;>KI^
de diciembre	LCG^W>O
de dos	9?kNUOF
de décembre	aO@TLF4
de días	[^U=/O4
de e	I^;Y7?9
de eerste	V<TJJPQ
de einddatum	@A]MVNK
de emisión	ODHK?N_
de esa	DcEKGJD
de ese	P<WLUJI
de euro	W_@8D@8
de f	aFCKOJ@
de factuur	W@KSSI?
de febrero	HOWG<SR
de fil	=PW_BG=
de fin	KVLX:IS
de fond	bICS>H;
de garantie	AbN]3A8
de gelegenheid	aKKLENJ
de h	6:8;;[i
de heer	WS:BNHY
de hogar	NaLFEE@
de huurprij	?>bLCMU
de janvier	WOL@XD:
de jour	S=[K@VC
de julio	J;O<QB^
de kosten	aGNK;MT
de l'année	GDO@M[W
de la	cGSP=?M
de laatste	KO<FZG]
de las	M>_EVHI
de linde	VM;S<B^
de lo	aLV<>K=
de location	8a[ICK=
de looptijd	=S_JEM@
de los	X:O]DOB
de loyer	:AX?eLC
de m	JML?aEA
de ma	_?FKCJY
de marzo	QJK?J9a
de mayo	KHb=RDD
de mese	JLaK;MF
de más	T@MX@VI
de naissance	JaLMML:
de ne	@>XJXLW
de nieuwe	[?_J@J>
de no	G*VMQ@_
de nota	U=[WLI<
de notre	QM:EXIW
de nous	aSXQ1H3
de noviembre	Z-:D^@V
de nuestra	ZREY=L>
de overeenkomst	FPaLMMC
de pago	a7C5TEL
de parc	V@UKDMU
de payer	dJJHBJG
de permanencia	>WGUIIX
de plus	C6aQ>[@
de poli	fS>JALB
de preaviso	TS<LYMU
de prij	ORRKWF;
de printemp	JWXG@FM
de propietario	Q7L5V@[
de prueba	JENE[[9
de que	cKBMQD?
de quoi	X@ND=DZ
de retard	hKDI@LJ
de règlement	gKCJ@KG
de résiliation	42dE]E3
de saint	UHG9J>X
de santé	@QAFN[S
de seguro	CJCE<cO
de septiembre	V=XE?JV
de siempre	WT@VNIC
de six	B:iKEL=
de sleutel	MeCHAI8
de socio	M^WI9L:
de sport	FPTLH[?
de stationnement	A[?@98Z
de su	Z7aPYA6
de séjour	FcIVJE2
de troi	OAdMGMA
de tu	GcGI>V>
de tweede	PDBEaNB
de un	a4SS?W:
de una	HVMaAL=
de usted	W7KSRMS
de vente	ZEKV@JA
de versement	aUQJEI<
de verser	fHHJALF
de verzeker	HPRG>LV
de volgende	Y5_@AZ4
de vos	ENR_AO<
de vous	FPaC@ET
de wachtlijst	Y<>JXET
de website	TH>ZRMI
de week	IQ]X=J<
de wit	LYFY;;K
de y	?OI<[TX
de ¤	T8PYK^&
dead	Vc@;I:C
deadline	=(T)VaX
deadline :	I;B>8WZ
deal	,U7F"wD
dealer	6NMA:Ja
dear	Qa>TAWF
dear customer	KaP(IZG
dear declan	]WDC;BL
dear dr	7XXg=GA
dear famili	Q:ACECa
dear friend	[A>6Ta@
dear margaret	aJGMPD5
dear mdm	KRIT:>X
dear member	W9T@a<I
dear miss	,Q2]RH_
dear mr	In7KI7M
dear mrs	NYX_J06
dear ms	>^;SX/S
dear neighbour	X1A98kC
dear noreen	cN?AAEN
dear oluwaseun	a@FBGQT
dear owner	MRN;cE6
dear parent	]=LPU5G
dear policyholder	W=LVSNG
dear reader	2OV@]QK
dear resident	J:FRBX_
dear sir	W;V;?d@
dear tenant	|DF8-<H
deb	HF[DaH6
debe	SUVHLV'
deberá	aWP?GL@
debit	%DJ"~87
debit .	F_F6YO?
debit :	=BMChJ@
debit card	;]?B.@^
debit for	:EX:[LW
debit from	G=L>hH7
debit is	ADTEcH=
debit of	^;MCQD?
debit on	:;O:sA:
debit order	&<W>xC3
debit so	OPAF]K5
debit the	>RS;fK8
debit ⏎	.Y>Vg;7
debiteuren	JIEMaNJ
debito	m>B87F@
debt	~?<*B1"
dec	S)2QaHY
dec .	P25ZW+X
dec :	1:J8]<c
dec ?	lCJ?9;=
dec and	B7I7ga6
dec dec	P?B]OBK
dec is	]CM:[@4
dec to	XBC<X>S
dec ¤	[<A?]9&
dec ⏎	KI;KNZL
deccan	RVF:AD]
december	W5:eELW
december !	P<AL8R]
december .	^):iBIK
december :	H3DLN<c
december ;	e?DR:AH
december ?	lCI>:=>
december and	a.MFOQR
december at	4KLVBJa
december december	ABH[@Ab
december en	hGBJFNG
december for	ZBJL<Y9
december has	?EJ@eNV
december is	E>BQVFa
december or	?4Bf;:]
december so	q0JAK2/
december to	ANFd?DV
december we	NHUDaI@
december with	IcE1U@F
december ¤	PP6GV5Z
december ⏎	@OPRLIY
decid	7WB;XWP
decide	ZW<DHHT
decision	8<C]Q:a
declan	bWOF'9L
declan ⏎	WZVE:IH
declar	QHKW>BR
declaración	K?Wa@KA
declin	_NH?@Y>
decorrenza	CPaZ9F>
decorso	dZAG>M>
decorso inutilmente	aLGNLOM
decreto ingiuntivo	aJGLFNH
deduct	"8VJa<g
deduct ⏎	ECJBCKc
deductible	Ce>_8D<
deductible ¤	=h@Y?I9
deduction	;.Tjc9(
deduction ⏎	C@HaWE<
deed	F2?5a@d
default	u=C;4D8
defaulter	j;I?CK9
defendant	W9GJU@Q
defendant :	V@I?SGX
degree	@?LJLHe
dei	O;A@Y:a
dein	G>_Da<0
deine	;TGOV<W
dejarlo	:-hMHNW
deje	M]ZCBJ:
del %	o:J9JB<
del .	U<]P0CY
del al	LO=gBL=
del ascensor	O<P:]IO
del campo	_RJI=HD
del contrato	Q9NKWNW
del contratto	V?aKKKH
del de	EBKT?][
del dicembre	>MUS^?N
del edificio	cGQM8OG
del febbraio	=YCE?Z]
del gennaio	,0V@iXS
del litoral	YTBX?NG
del marzo	KRXMGN@
del mes	f;JB<KT
del periodo	X<YILLO
del servicio	aHaH=MG
del suo	RaMIBL?
del trimestre	OJBCaNF
del vencimiento	GDcOJOK
del º	YKKDUK=
del ⏎	LaHQO:F
delacroix	L_RR>G=
delay	4=HfLa5
delen	X;M]4@7
delen aan	GHIa@GF
delet	;cB=Ca7
delet .	Bg:GAV@
delgado	UTDQUD4
delight	UIIU:?Z
delight to	YFLW>AS
delinquent	q5=4363
delinquent after	m5>8:86
deliver	D1SGaWJ
deliver on	X@F6Y6a
deliver to	>8PTaPU
deliveri	@DTIFb?
delivery	PE4?UYQ
delivery .	DMB@I>b
delivery ⏎	Y>@;_9O
dell'art	]M>JCNY
dell'art .	]M>JCNY
della polizza	OCOI>Ja
della presente	fELH;KF
della scadenza	=KeIQKD
della sua	RFJTH?]
delle	GFaY7CW
delle parti	N=bNKOI
dello	_>JGPKG
delphine	F^PJ:CQ
delphine !	NPTN?FX
delvaux	[CFV>KG
delà	af8E8?8
dem	JGMTI3_
dem .	Bg@PSL0
dem konto	_61]N<6
demand	lC@/XR)
demand ⏎	k>FA?I=
demanda	Ja?JCNP
demande	MW>>YTD
demande de	XU9FUHM
demandez	B^=MJ^B
demandé	D-D8^Y^
demandé .	?;GFTY^
demeure	e=9ENTL
demeure de	dMFLGML
demeure impayée	fEBMHNB
den	TNEIT7U
den antrag	6_4@>CY
den beitrag	gIT@;KH
den betrag	PUDHa;*
den eingang	GTAEZL>
den jahresbeitrag	IA?EbDC
den neuen	<Xa?D;.
den platz	OWUHBJ?
den vertrag	h1RC2CT
den ⏎	Z=JCOLT
dendermonde	ITVJTM>
dendermonde ⏎	CTWJVM?
denise	OV==R<W
denken	UJZF=IJ
denken sie	MRaKGL?
denn	>YXV0@P
dental	c9I6P0T
dental ⏎	C8QA[FZ
dentro	aKGSNH:
dentro de	e2PUEK<
denuncia	WLYR<F<
depart	AHKF[Z?
department	B[>Y7PV
department of	J^?a:NH
department ⏎	@XIEUVG
departure	27H6R?g
departure .	;CL=dDN
deposit	e<?t/D7
deposit advice	:Z>QBDR
deposit by	RCEa@>:
deposit is	<GFR^_>
deposit of	cADDaV%
deposit on	9=LTcD:
deposit paid	CYFTN<S
deposit receiv	lIMB6G;
deposit to	JDLdBD;
deposit ¤	uJ>S4/"
deposit ⏎	a9JM?FV
depot	B<M:HPe
dept	^.>a?]E
dept .	e7CL>[J
depto	<aKKUJ7
depui le	SEN?SDX
depósito	N6^ISNP
der	U?GPL8c
der .	W0cJ6AR
der am	VH@HZOH
der beitrag	_;J<LDY
der betrag	Y2MGa>'
der jahresbeitrag	[=?7a@9
der laufzeit	R>JJVZC
der letzte	MK]JBL?
der letzten	SV>LFNW
der neue	BMDKEMb
der unterricht	QLV><@U
der vertrag	=CaC5FX
der vorstand	_>ABYJ=
derecho	aJ<HKMZ
derecho de	bGLNCOI
dernier	LHA4NVU
dernier jour	<H2BUaS
dernière	VaN@8C9
derrama	b671X:L
derrama del	X??AaD5
derrama para	hGG?>B>
dertig	MBcNENE
dertig dagen	NDaNFOG
derzeit	ZYRR9J6
derzeit bis	]=YKEL?
des	IJDJ?Fh
des condition	GHaOJNI
des deux	?BPQaGS
des eaux	PAK;NFa
des frai	VBF@La@
des mont	_?YEJ>9
des tilleul	9[<C5>b
des troi	M[QK8FT
description	;0L;,Xu
description charg	dIMUFO9
desde	RSS<CQP
desde el	V>X?PQL
desde la	ORTJ=LU
desde las	DbJJ=GE
desea	>_PIYK2
desert	?XKGVJR
deshalb	ZcGP4G6
deshkar	IE=^V3J
deshkar ⏎	@SJXCHT
deshmukh ⏎	GELKOKa
deshpande	HILaWM=
deshpande ⏎	IIKaVM>
desidera	P_CAZH7
design	P_WHCU6
desk	ToJEQ1(
desk .	CX?X];B
desk by	TSQ;:OW
desk or	KaOJ=MC
desk ⏎	Y6=^XJA
desmond	GSKT_D=
despué	aaV10<@
despué de	aaEB3I;
dessou	ZOPL?WG
destinatario	eHFJGNB
destroy	@DHEPIc
detach	hLKJEN?
detach and	fLKLHO@
detail	TOGI7cH
detail .	CaEWQL>
detail are	fQT@TE0
detail by	W[LSIG;
detail ⏎	GGLBHMa
detalle	bPJM@NF
detto	>/mFYF6
deuda	l>9H@KN
deur	:UVH@FS
deurwaarder	a?>GULS
deux ans	HZGU4RS
deux fois	Y?CSQ?B
deux jour	D=aK]MF
deuxième	B5_YNX3
devant	ICLI@Lb
deve	GQUOL?P
deve fare	<=SQcJC
devez	a?KBXG=
devi	:F0MWj2
devi fare	?6E]VYB
devic	Q^6;MU7
device	PNZQK9N
devolución	R=>WD;X
devolución ¤	aM?LMOL
devolver	;C]aNLB
devon	RSNa=J=
devra	cIGKGLG
devuelto	a<BSOKC
devuelto el	kB=IGNH
deze	N9GPHaY
deze brief	[@9ERHa
dezember	ZG?fFI8
dezember .	QDRf@A,
dezember bei	T8OW9ES
dezember war	CcDNKNG
dezember ⏎	E^TRRA+
dhr	:1eXUEM
dhr .	:1eXUEM
di	UbKR@:G
di anticipo	J@hLGMH
di dicembre	NZDDUJ;
di disdetta	>YVMINF
di due	IW]MFO=
di euro	kEHT'B3
di fr	GM^KFM?
di giorni	<IjXLK:
di mesi	OUUA6GT
di non	K8aYSMD
di pagamento	b@<8VFC
di ritardo	QEHa=FD
di san	W=?BVHW
di un	PbAX<L?
di via	<_OH>IP
dia	YN<]5B8
diagnosi	FCNMGNa
dial	9S?^4GM
dial to	AH>a:;U
diary	QHSDaA:
dic	fFAGLGF
dic ⏎	hHEL?IJ
dica	3WTC>DR
dice	PBc>NR-
dice nada	KNaCBC<
dicembre	YP?RYEE
dicembre .	W(HT[BN
dicembre e	Oa?BWJL
dicembre ⏎	?aIP:P[
dich	X:aB=G>
dichiarazione	S@BQZKB
dicht	FG<B>9f
diciamo	<YMIKYD
diciembre	W?=aV=R
diciembre .	e468HFa
diciembre de	8KR_[FJ
diciembre y	H8=b[F6
diciembre ya	OD@BXMZ
diciembre ⏎	aAECPKC
did	Z?PSN=Q
did not	r=HB:J@
did you	B9N_9Na
didn't	aASa)6R
die	DS?U[JP
die abrechnung	aGGM=JE
die beträge	AJI@dLG
die dag	;ZJGVIN
die frist	YB?SULG
die gebühr	CKO7T^O
die karte	>c?>KER
die kaution	TBP[=LC
die kündigung	eBHGLGD
die letzte	DU@HZIW
die mahnung	:IGBiM@
die miete	E8LBaMQ
die mitgliedschaft	F@^KUKE
die nebenkosten	ZE7YFIQ
die neue	H;aJZL=
die nächste	;KVTNEV
die rechnung	QA]OUG/
die sache	cIHFDMI
die sie	aONL:C8
die tijd	BaTGDH;
die u	NC?U^LC
die van	V?RIUID
die warteliste	=aOLFM@
die wohnung	;SBaI@[
die zahlung	UZIM@OK
die zeit	TDNW:HV
die ¤	a6MLQG=
dieci	YR@XEFL
dieci anni	JYB[MH<
died	Q>I@IYS
diefstal	?QbLEM@
dienst	IBPc>BP
dienstag	RNI5LTR
dienstag .	Y2G=>WS
dient	EWYE8a<
dies	M]J7UV;
dies schreiben	Y:IFXJP
diese	VINQM>J
diesem	LaBROL1
diesem schreiben	[VOL@NK
diesem tag	IaKH@H;
diesen	QMDT[C7
diesen bescheid	RFDVVJ<
dieser	N3NPIZP
diesmal	LU<U]?4
diez	O[8TKHS
difetto	eCKIAHF
difference	a5H[A=<
different	?I_NYFK
difficile	SB<I^IB
diga	G?ZHEJV
digital	IROD2ZW
digitale	_<GEPJB
dimanche	GHaMJJH
dinero	OK@c?T:
dinner	.Z7HDbP
dinosaur	JTA75?i
dinsdag	U:V?EUV
dinsdag januari	W5PAJCa
diploma	@:LWGKe
dir	J4XaMB5
dire	AbW>8@2
dirección	J]3VPHN
direct	+?LI{>J
direct debit	4GM*~A:
direct deposit	9AKm7EC
direction	VNN8DB_
directiva	B=RLRNY
directly	<HMZaC>
director	JGRT6=a
diretto	GAEBbLD
direzione	T<M_<IE
diritto	W2WURJ>
disabl	=cBaDC1
disagree	R<EJ?Aa
disappear	8GE;-Zb
disc	SX9<a<9
discharg	U9F7^BU
discharge	Y,=U0<e
discharge summary	EDLKCLa
disclosure	<UX^=IN
disconnect	PYO>[=5
disconnection	lGKD5E>
discount	Q_NLDM8
discount ¤	PBKCaI?
disdetta	FEZ;M?T
disdetta .	_a/D_I2
disdetta :	<NdI4G>
disdetta a	D@eNKOJ
disdetta entro	=DkKCM@
disdetta giorni	FKiOJL@
disdetta è	;96FnL>
disdetto	]?SL@M=
dish	Q=^IJAS
display	AeIFSF<
disponible	NLVH>a:
dispose	eHBKBLI
disposez	^ITF@KI
disposición	@[GMONS
disposition	@UPJZJO
dispute	]PACYH=
disregard	,6F3yBE
disregard the	/FMApJ9
distinti	YGKB[I:
distinti saluti	YGKB[I:
distribution	B>aTQKS
district	S8RK>4f
district council	HQMCO?]
district ⏎	^7AL5@T
dit	YKJW>JM
dit bedrag	Z==[<FQ
dit jaar	@RG_=GT
dite	;=dRPZ6
dividend	'1Sy.=J
dividend of	>@Z^CKL
division	DOVAHJa
dix ans	P>UXTH@
dix jour	L[DF:VT
dl	;^KGFKU
dlamini	V>WQWEG
dlamini ⏎	XF[H]I8
dni	BaLB9KU
do	KBT1gGQ
do .	C,TC]@a
do :	X<^=TC<
do a	>;ZPYLP
do anyth	<1DU[Ba
do it	[YG7MPC
do not	'/SDreR
do noth	(dZLP8B
do so	aNYG-N<
do that	DaY]<D3
do the	FaL;K5U
do you	RFNB@Fa
do zapłaty	m;?38:3
do ⏎	R;@>a?=
dob	<J:7B@m
dob :	A>IIEKd
dob ⏎	GNA?IB_
doce	6NcX=L<
doce mese	85oYCMA
doch	=cU=KCB
dock	JFP;X=a
doctor	@X8GB5c
doctor's	F^LC?JQ
document	GA=GS5h
documento	L^EB;HU
dodici	MTZK@L=
dodici mesi	MTZK@L=
doe	LJZFUC;
doen	ECHSd>M
doen .	.A@aaEZ
doen ?	XE?WUHD
doen we	aV<BDFJ
does	MWLa+EI
does not	2_Lf7DR
doesn't	X5JNT5a
doesn't suit	??VKBEf
doet	UPaEFG1
doet u	WR^G9H7
dog	FX::WVM
dogs	PVK<PaA
doing	;?ZB_MV
doit	Q=Y;DaM
doit nous	Y3gD5Q6
doit être	L;DHJ_U
dollar	4NA2Hl;
domain	RW>>PXF
domain name	BTZI=a7
domanda	VT:><I]
domenica	KJX<ORN
domenica gennaio	JQVASU5
domestic	]eJB?H3
domicile	LaEMHL>
domiciliación	GGDHcNC
domiciliado	>cE?VD9
domicilio	RXVK@LB
domiciliër	MOaKNL=
domingo	/Og?9DL
domingo de	>YZI?H9
dominio	ZOQE9HR
don	fHHN:V>
don't	JM^WM+O
don't .	Q>aMGNU
don't be	Y=VE>KW
don't have	SBTaKK@
don't hear	@P[@B<S
don't let	6WDZ9NQ
don't make	Y=[AIFQ
don't need	@0D]c<V
don't pay	DS>9SRZ
don't reply	N=aMRG:
don't want	@-WGOMb
donc	<W#Ou<I
donc pas	8T;GfKR
donderdag	C-SAL@e
donderdag januari	94MFSCe
done	ZR0Ga1H
done !	O2AcZ:?
done .	PI9:_<S
done on	7p?<Q@*
done ⏎	h=F><AT
donner	PaGE<JC
donné	FKm@;EC
donné par	FBcMLMB
dont	e8GRMG4
door	Q3Y>Caa
door .	FKa0Jc@
door de	N9HXUJS
door open	>EFJ@Vc
door voor	@Q_KHI>
door ⏎	?RA9UN]
dopo	LZTCL;J
dopo il	KIaKBLF
dopo non	;aPKBEA
dort	D6GaRYV
dos	_EWGOO4
dos años	NKYJSK@
dos días	I<[NDMZ
dos mese	U/YDTVC
dose	B=?<6>p
dossier	XG5@VYM
dot	SIXY@B:
double	?%I=aeB
douze	B]QJQS8
douze mois	D^UKAS9
dove	SLRT=IQ
dovuto	R;UH?W[
down	_QF"WND
down .	Jg:<WN*
down and	YaOC=F7
down for	Y@b:M7R
download	8U]C=UB
doy	YX;IRJO
dozen	0-X5TiI
doña	QP6>VH^
dr	HBIVB-h
dr .	WDPU54Z
dra	Z@SHSNH
dra .	Z@SHSNH
draft	[4HLW7G
drain	ZEL9E?a
drama	^9aDKC6
dran	QaM<QF=
drauf	bYFF9J<
draw	GA:f-d.
draw is	aTJUA@<
draw ⏎	P<F[@[:
drawing	@SVJa?@
drawn	i,aQ)[(
drei	O:^NJQK
drei jahre	a<URWI5
drei monate	SD[AUD?
drei monaten	UIYU>KH
drie	DdVIEP3
drie maanden	RaR=AB5
drie weken	:OZZ?ER
drill	>_JHD[9
drink	BKCT8aK
driv	2w5L<Q/
driv licence	9uFEBC-
drive	CVP?1QY
driver	WI:a?6O
driver's	BjCJFG8
droit	HaJVEW&
drop	VC@RR'_
drop off	DX?@^8T
dropp	^/B:a;E
drum	J0c^35W
dt	e;D9N@<
dt .	a>F?TB;
du	DLDFhFR
du .	QAGUZJ>
du au	REC=E]X
du bist	<ARGdJD
du code	Q>WMVNG
du contrat	EE_ITH8
du décembre	ABI_cD-
du er	7VWUJSK
du février	M[QGCV7
du janvier	55R?aaV
du jour	S@aNMNJ
du lavoir	Q@MDaKA
du littoral	EM9TXXX
du lundi	DAaVTMC
du mois	OA[?YLC
du novembre	OAOUWE:
du port	4[B97S[
du premier	X9;>ZEW
du val	>F<VY@^
du vallon	ZAL;UEN
du ⏎	Td3CK9F
due	L:AJH1~
due .	QKa0K9R
due :	=a@a+6a
due after	jJNFBJG
due amount	cCJU>D4
due anni	@PT]MJI
due april	aCD1<?]
due around	?8LM=Dh
due at	U>F:]?J
due back	98AF6<k
due by	Ib<A^81
due date	k7FITD4
due dec	CKM@dE=
due december	C<HK]GS
due dt	iDI<9C<
due feb	<6@5>4l
due february	R7?)P4Z
due for	(j9STP@
due giorni	A?YF>S[
due in	96<e%/g
due jan	E8D&l@P
due january	V9=%^9@
due march	]R9*?4Y
due may	^8I?TEJ
due mesi	DQaCUE.
due on	x=DW(;G
due to	,H@w"1X
due volte	IZH^=J@
due within	<KL2[g;
due ¤	uEJH0>J
due ⏎	Y"9"a/c
dues	W%?'f4G
duluth	R8HOBA_
dunmore	MRLOZ:H
dunmore ⏎	AVL<fH7
dura	U@]CMFM
durante	N9[NXFK
durante seis	?SMMZME
durante un	X:XSNLC
durata	@RaLDSH
durata .	IYTLEN@
durata di	NXND;KV
duration	JaZLIH9
durban	SXHCXC:
durch	EVYDJX3
during	HG]ON?S
during the	ONW?<EX
dus	CH6Pg;_
dus niet	5OBCcJX
duty	ZMO7JPP
duty ¤	V>X?XJB
duurt	PaBL5CZ
dwangbevel	hHDJ@MH
dwell	4qCF>I:
dès	LIH:RJY
dès h	OGDDcI:
dès le	LJLA3=b
débit	S8QEVCR
débito	1@l>]E?
débité	8>dH]<:
décembre	Q>@eILF
décembre .	OKC^J7N
décembre :	aDHUFIE
décembre au	LO_SGH;
décembre nous	=KCW[LV
décembre vous	=@KZ[@G
décembre ¤	LYB<XH>
décision	RQ9VCKW
décompte	M>OaSJC
défaut	d8bC1E6
défaut de	cBRI;HA
délai de	H;IVPYX
délivré	Fg?IGH5
démarche	FN:cOBU
démarche à	JCAaQBW
déménagez	L;bHXK<
déneigement	S1]:M>W
dénonciation	KEbNGMG
déposer	d_B@=C5
déposée	b;@KMKW
dépôt	ERQb9G?
dépôt de	HUM_=HB
día	TVAAW=P
día .	@YP@XFK
día de	MQ@=YJS
días	LHaPOHA
días .	BSW>IYI
días a	>@fNWNI
días ante	V@fC;J8
días calendario	]@UJCNE
días de	YWG;XEC
días desde	TYEL?MV
días natural	]=OEDLS
días y	O>_JUK@
días ⏎	>O[K@S@
díganoslo	?PVYGLD
dû	WH6LZC6
dürfen	P]WR5@6
e .	UH?HaEA
e che	Q>[XFMB
e ci	Q?OJ@L]
e f	a>FFNKP
e il	L^KRH=H
e le	SWLW>LA
e lei	aSHLDOI
e mail	1RaWTH1
e non	]MI:F?W
e per	bFDLLNM
e poi	[J[C5EJ
e se	i^7J7KL
e si	S8PIFH[
e ticket	9:L=HAf
e transfer	LADCe;2
e trimestre	PFSY;CD
e v	RJKR];+
e versement	jEDI2FB
e ⏎	aRCZIF;
each	oE8W@B@
each .	n.@R+N;
each month	MP<=a9X
each on	bEM=8D[
each year	LY79UFQ
earlier	KgP987C
earlier .	TV^DC?8
earlier than	HcIKIG<
earliest	Ma>999S
early	&INaOfI
early .	=;V[CB[
early bird	A7<6>r0
earn	?a3[&CW
earning	19FoG@P
earning statement	?GMeLN>
earning ¤	=IM[BI^
east	CH93eHW
easter	,aN6YIa
easy	gKGCI9H
eat	>U@=78i
eau	j;G><H?
eaux	Q<H4SA]
eaux du	OCF:VDX
ec	?FJIaHX
ecco	W<CTBTU
editor	CUVHCY@
education	;VE[@ZF
een	;QfHIPH
een afbetalingsplan	dIBMFNK
een dwangbevel	hHDJ@MH
een jaar	V-tM6B5
een maand	PMWA9DR
een mailtje	=JaJEKR
een nieuw	5ZLGPUL
een nieuwe	[CYJ>JN
een reken	G?aHFHX
een week	OE<KZK[
eens met	TA>ZHJX
eerder	?o8a@E.
eerst	ECiFTJ;
eerste	P;Ra>JQ
efectivo	aEA@RK@
efecto	?bN9KPG
effect	8eRWP;;
effect .	OWSYFI;
effect from	>SGVXFK
effect on	;cSDBFA
effective	GbOMH=D
effective date	VdLI>L=
eft	^6C_M=/
eftpo	?HK@hDA
eg	3LIbL;S
eg ⏎	8OCcN;K
eggs	f;E78<U
egregio	=TSS[K9
egregio signor	GXSV=L?
eh	XR>=UIY
eigen	GaKBIDO
eigenanteil	dKJBGJI
eight	Ga>_ZH-
eight week	GiH<RN/
ein	SM[@^A<
ein .	_=G3bAA
ein anruf	BXYJFM>
ein guthaben	;UHcCKF
ein jahr	J<bFOII
ein und	aGWB@IK
ein weiter	U@WE9FS
eind	90dIUIO
einddatum	0]_8F@<
einde	P_KGTG/
einde van	F]OLRK;
eindigt	;VgQLB/
eindigt op	0ZcTSD/
eine	WW=H?ZL
eine kündigung	GWB@2D_
eine letzte	dHGFFNM
eine monat	k=M2L@8
eine neue	AiAD:HD
eine verlängerung	:jJD?I9
einem monat	U9VDIJS
einen	BaUHDY?
einen blick	@RMM]MG
einen monat	B3aRMFL
einen neuen	Gm:J>J8
einer	DNg?@LF
einer frist	E4eHJDL
einfach	=Vj5MAB
einfach weiter	=5oIAH>
eingang	[KS;VH6
eingang ihrer	GTAEZL>
eingegangen	PP>7dG/
eingegangen .	JW:CaK<
eingeht	eCOADL;
eingeht .	eCOADL;
eingetroffen	B9U>;^T
eingezogen	.FM/r>1
eingezogen .	53R6o@6
einhaltung	LFdLHO@
einhaltung einer	QFaLHOA
einkommensteuer	g<?Q=@;
einkommensteuer ⏎	gCGG=C>
einlösbar	4hB27M;
einmal	hSGG@G:
einschließlich	ZLaS7@5
einschreiben	TBRXQN>
einschreiben ⏎	bKEMFOM
einspruch	a>FUDB7
einwendungen	UK=HRNY
einzahlungsschein	kC=EANE
einzug	O>_V8KA
either	MJe60B]
either party	:;hLGJQ
ejercicio	=VULRNG
el %	b?KW=LB
el .	]dFM?:8
el amrani	H>aGBLO
el ascensor	d;H<KDN
el aviso	G7_FYIK
el banco	ZE>O[IN
el bono	=b<_GJ:
el contrato	UTOD?HU
el código	aIJNGML
el de	8VHOa?W
el del	ZJFBaG9
el descuento	WPMM@MU
el dinero	S?F^@U?
el domingo	8WaC>H6
el día	[<L>BC_
el idrissi	JUFWXK@
el importe	V=LNWI@
el juev	VNJQ6;Y
el lune	JG_T9BN
el mart	I7JGTIb
el mismo	GaJNDND
el miércol	T?_EHGG
el móvil	@ZLNG[I
el nuevo	MIa>QJK
el número	TQXMAN@
el plazo	X9WJKKQ
el precio	@H]LFMU
el primer	aDWEDMF
el próximo	_3aE<JM
el que	<NZFQLP
el recibo	a#V2aD4
el registro	TKJZ?LP
el seguro	@MNDYIZ
el siguiente	F?LW_K@
el sábado	G3fU<EL
el vehículo	a[BM@LF
el viern	m;P=3C8
el y	:OSaI?Q
el último	E_DG]K;
el ⏎	BVXMY@A
election	11L8Y;n
electoral	B>IE@Hh
electric	SJBSJ1S
electric cooperative	]MM8QM;
electrical	>_MB[CF
electricity	;QFs"AT
electricity bill	9IKo&LN
electricity kwh	XGNE7N[
electronic	7JHWR[P
elektro	QUBY;A<
elena	Y]JBHG>
eleven	VjDIJ9;
eleven year	:LKI[FQ
eligible	L3UZJb4
elk	K>aB6UX
elk jaar	L@^KCZ?
elke	=HZ[4LS
ella	ETYF>IS
elle	M^P/W4C
elle est	R]UB;C8
elle sera	[@W?RI>
elm	VI<[+>R
elphin	n;K?@C<
else	;_I=aJE
else .	Z<TRJ=M
else can	;^>JGIa
elsewhere	2dL;DB[
eltern	HGSII@[
eltern der	;SPHCJ[
eltern ⏎	MURS3DP
elternabend	ZA=GGI[
em	ASNWU5J
email	B?^JZUI
embassy	^PG9a?:
emeka	6[=9K8[
emergency	bIWK7=P
emi	^KF9Y>5
emi of	]=JDVB@
emil	cXNO=7%
emisión	J=CAWG_
empieza	;=KANBe
employ	ELE<DCe
employee	(5?kL@]
employee :	4??bSFZ
employee ⏎	B=MC^LW
employee's	CAKFEKf
employer	&O9HS;m
employer :	=[C??HX
employer contribution	=FLHEId
employer's	E@ECGIf
employment	EV>E/<f
employment ⏎	E:K=CIl
empresa	PXVKNK6
empti	j9EA@GE
empty	Ek21S;H
en .	NIXFWK>
en agence	WWQG=H?
en année	[?aLEK>
en casa	:URF@FU
en caso	YVRF>LE
en cour	8IkXDE,
en cualquier	aLSHMI?
en cuenta	?^X>RF7
en daarna	V7HHaLA
en dan	aPSD:B2
en dat	8SLH^JU
en de	UFDPHAa
en december	dBBIVM?
en demeure	^C;FPUQ
en deux	aE;SF:R
en die	Wa?KQI>
en dos	aBWE<K?
en días	MaFL>ZC
en een	M?RLHLX
en enero	LRNW?IQ
en espèc	DHM;gHE
en febrero	?>^D]KA
en februari	GO>>W_<
en het	T3SWSJL
en is	BUZI<IP
en kan	aBKJ@[F
en la	UGQZ=<T
en las	=8YYQGW
en ligne	_T[B5B6
en loopt	V_9YBLD
en los	Y_?B3TI
en línea	aP@JWM?
en nosotro	@QaMGMD
en nuestra	aGWI?MH
en ordre	JS@F_JH
en schrijven	DbFLGJH
en su	P7Ma[A,
en tres	S;I?[Z4
en troi	^OAV=R7
en tu	:U[I?YD
en u	?ZKHNHS
en un	XSM>3]9
en une	W<aLETG
en uur	B5RCRC_
en uw	J_8EWL>
en vigor	IXPCXF=
en vigueur	RCVASW@
en wij	TWRKFJ=
en wordt	aLIG0HY
en ¤	T8dLCNG
en ⏎	?VPSYJ:
encaissé	NCQ<]HB
encina	O=B@THa
encina ⏎	O=B@THa
enclos	NPKU@AV
enclos .	fSR*B=K
enclos form	>YU?C[F
encore	aT8II:R
end	UcVCDK5
end .	RWM@UD;
end date	7]JJ_B,
end it	O^JBGH=
end of	YaQ;J7F
end on	OiC4S;8
end the	G7aGKHX
end your	X7dC9DP
ende	U<ULD=X
ende der	M5NBQDW
ende des	D9kKVM:
ende januar	fDCHEID
ended	<4@S[<i
endet	9XL/BdC
endet am	?>j7Ca&
endet mit	8aG>?GQ
ending	4cKEP'd
ending .	dCGGG?P
ending balance	;FK?<Kh
ending in	:4[?hBC
ending on	Y[VFK:.
ending ⏎	FaXSP7<
ends	"gb)Je5
ends .	8bUITQ2
ends :	@X[E>PD
ends and	?a>GODS
ends at	;]A]>W9
ends january	AJEDSa7
ends march	7K?;6Uc
ends on	0br7N:0
ends ⏎	FI;G>;e
ene	^A6C]E?
ene ⏎	aG?IXMD
energia	[HB?VII
energie	TX:EMTT
energie ⏎	d>G4VI=
energy bill	PFID<YZ
energy ⏎	QQ;KS?O
energía	:B;T_J]
enero	V@HVOOO
enero .	<EQZPGX
enero ;	83fEWLO
enero a	^HU?LHG
enero al	8UI?=e7
enero de	QCMVaK;
enero no	HS9ZQYB
enero se	9?NHgLF
enero y	H%UBOZ[
enero ¤	R@Sa?G;
enero ⏎	M0L:L[Z
enfant	V=aEMF>
enforcement	aIMPUH<
engagement	P9FQOYO
engine	UXI@>_2
engineer	%BJB<Jv
england	9ZHEXLV
english	K/E>FDm
enjoy	MSQQH0S
enjoy the	O2RMaAK
enough	R8oTIB5
enough .	=:aeFG@
enough of	98mKDT:
enroll	[E2@]CP
enroll in	aF4<VDT
enrollment	_HLE=NW
enrolment	[,Y:4ZP
ensuite	WbJBO@-
entenderá	?JgJDNC
enter	D_9D[QH
entfällt	TW>FZ>9
entidad	cHELIMI
entiende	^<aK@J>
entitl	QdCW->@
entitl to	K]Da1AI
entitlement	Jb968<R
entièrement	FaDBXKE
entonc	5e6YGIV
entonc no	DaBV9LW
entra	3WXICXN
entre	8@LaDGh
entre el	;MLa4Ga
entre h	H<aV>KW
entre las	<?aIDK[
entre le	>VAZ@SS
entrega	?TJdBI;
entretien	F<H?[Ba
entri	RNT2*1a
entrichten	i8D.;W9
entrichten .	N>LDD]C
entrichten :	fDE6DCF
entrichtet	JHLZ<KY
entro	d;QG<5Y
entro e	[NQENH@
entro giorni	Q9UU[K8
entro il	_@OH">d
entro le	@XUHUJF
entro mercoledì	6VbB=D<
entro venerdì	V8D>D?X
entry	J[9GSOM
entry of	L<NMMNe
entré	DaD@GA=
entschuldigung	6GKDaN]
entstehen	N<J<ZAX
envelop	UK=RX;J
envelope	eP>aH99
envie	RPZLFK@
environ	Q<;Z8G_
envoyé	J?bBXIA
envío	aa6HTMF
equal	QUT9QIQ
equipment	3HY;RYX
equipo	@ZVG>ES
equipo se	>[QNHMH
er	KEM@KBk
er avril	?GR:]AV
er bijna	@aMIFHR
er dan	G=KM_MU
er een	UFaHMJ7
er gilt	@HKUJJ]
er is	OYZJAI9
er ist	R9^I>HR
er janvier	N3U9WQV
er juillet	SOUE?HR
er mai	IZIG[L>
er mars	QMIFM>[
er nicht	W8IDEI_
er niet	_[DF5IP
er nog	<_QICKJ
er op	VCHa=MP
er staat	W9]GOE=
er trimestre	UE@SR@6
er verlängert	S;HLFK]
er weer	W>VMILE
er ¤	^=A@=Ia
era	c,,RaE1
eras	:s3G6>A
erbij	PWRKBJ@
erf	aPSCIB>
erfolgt	G;Vh8:8
ergibt	aALZ3H6
ergibt sich	_CMR6I7
erhalt	f>AB<JY
erhalten	4"6amDJ
erhalten .	A(2Hf<a
erhalten sie	7HPeWB1
erheben	S@TFRLQ
erheben .	T@RFRLR
erhoben	_>A6SBT
erhoben werden	YHHGWM?
erhöht	Y?NECJX
erinnerung	RTT@TC8
erledigt	DFFTaG=
erlischt	NbA>CKR
erneuern	:7ICVEa
erneuert	NNWB>FX
erneuerung	@ROK[H?
erop	NIaFND8
erreichbar	M=bIFNI
erreichbar .	M=bIFNI
erreur	_=@QVG=
erreur de	dB=EPHD
error	<L:EU6c
ersetzt	;[SY@KB
erst	R*CM[VT
erstattet	D=Z[>LT
erstattung	7BOfHFB
erste	]6YS.TL
erste miete	aOOB@MD
erstellt und	P>UIUMS
ersten	e6IJTR.
erstmal	AJcDAA;
erteilt	aCLAKHA
eruit	EXRJSJ=
ervoor	<4UJ[Z6
es am	Q^JD@HJ
es bitte	Zb=L?KB
es de	RTVW<D6
es el	ZWM?7HQ
es ist	BCLDeL;
es kommt	=?_DZJD
es nicht	FYZX8IB
es por	?;TJVL]
es sei	[JXLIM?
es válido	MAhMJM:
es wird	;LZHCFY
esa	6VbCKF8
esa fecha	>[SHOI@
escribo por	I?OZVKG
escrita	?KcOMPN
escrito	a;UCQHJ
escrow	9JNeUI3
escuela	U;F:aG8
ese	RdENKCA
ese día	@MSWPFS
ese mismo	Q_:HWL8
eseguito	f?9?=JU
esos	SL>CSI[
espera	hY4@?JB
esposito	?FWD@Ja
espèc	OCF7dCA
essay	3<IS5Gl
essensgeld	hND8T@1
essere	K0V=T^K
est	7BVQaTS
est bien	CV>CaJB
est bloqué	E<XNLN[
est de	<U^CSEE
est en	6SaSLX1
est garanti	O@aNJNL
est reconduit	F4bI>IS
est reconduite	FEdMIK@
est sans	P?GJ[KT
est valable	<]OGU?K
est à	Xg6.HOK
esta	eW4[;QC
esta carta	a>=YBNV
estacionar	fBEAEJC
estacionar en	fBEAEJC
estamo	N=NSWLO
estar	WN<9PE]
estate	WDJ^Q8B
estate of	S=Gh3=@
estate tax	ONOH[M@
este	K6gDKZA
este año	MEcJ<LC
este correo	<WPZFJA
estimada	K_>RW@C
estimada clienta	ZERH?OY
estimada socia	9aOG[LB
estimada sra	UU:RXE?
estimado	=YVMMQL
estimado cliente	N=[FZK>
estimado don	G[LG@MU
estimado sr	4PQZHGX
estimat	aU<E"7^
estimat tax	kVI(;GI
estimate	8&@AFde
esto	8PJJNW[
estratto	:VV<GDa
estudio	LPCaPI?
está	PQN@P;S
está en	OaBCTG?
están	?8WHPZX
esté	CbJD8JS
et aprè	G?[IHUE
et de	HO=HeW<
et décembre	THG>NIa
et fils	JAACcH?
et h	A7ZV<Ja
et il	k^88@K?
et la	Z_GDLD3
et le	YQEL6Ha
et les	aTR:8FC
et novembre	ZD>AUIS
et on	7Aa>b?Q
et rien	;P8EW[Y
et sans	iM:G9FW
et si	N<LKYWE
et votre	BaJ?UDL
et vous	UF_B9CU
et à	M>^IVI@
et ça	_?HJ9^H
etwa	5NEa5RN
eu	6P^<YCX
euch	F6W[NDL
euer	ZE^KDL:
eur	w'0e1G'
eur .	[2D^)XA
eur bezahlt	d<N>@I<
eur by	mCKGH=1
eur fällig	^=K:LI9
eur ⏎	f;/d@0/
eure	_5=UU=H
euro	u.E;]]"
euro .	k=HP>b"
euro che	R=]FPLE
euro e	[aAJAM@
euro per	VTQKDL=
euro ⏎	a3:B_=0
eve	O=T>BaP
even	Z@PD@PW
even .	Z7BMTP<
even for	XX=PAAK
even if	JPWSVE>
evening	O7I<Z<V
event	C4DT-k?
ever	2EKO@^Y
ever .	91ER7a]
evergreen	U^/:Ka=
evergreen insurance	Go1JGLE
every	AIB8GtP
every day	U@IFH]H
every month	Gh>AL;X
every year	D@OLDG_
everybody	RNOPC5X
everyday	GW?DAG^
everyone	NaUCGQ;
everyth	E2,OVb[
ewan	<JF[BE^
ex	AXE]RF@
exactly	A6[BKHb
examen	Q><WRa<
examination	f*>W&/V
examination fee	cFMKGK=
examination ⏎	T8G@=:[
example	"WN(M~K
example .	<;PG;ca
example ⏎	0^W=L^L
except	NMaVLC9
exception	h;D?9EO
exces	KXIe.>,
exces ¤	SVJTDF=
exchang	F>HS_>N
exchange	<PA/SaQ
excl	INhJ8L>
excl .	INhJ8L>
executor	J@HaPAJ
exemption	T?K;SHZ
exigible	tE;>9H9
exigible le	iJ@GBKC
exist	9WSJZII
exit	=cNJO3G
exit fee	?iPMI64
exp	2e=KMV1
exp ⏎	CdJE@IE
expect	LC;w'-H
expect it	QXKaCM6
expect to	@8I]=Ca
expens	<AGiJ<Q
expense	TYCA>BU
expir	=uM%'g-
expir .	^C@:LXJ
expir :	.c9C9a4
expir feb	>ZDIS>R
expir on	GzV8#0'
expir ⏎	?aCAQ[2
expiration	.^[B9aA
expiration date	3aDA;_G
expire	*hP,&LZ
expire le	>P^B=a1
expire on	9J:;8:h
expiry	OkE?J;9
expiry .	I^YMCN<
expiry :	IhMMLM4
expiry date	cL@?C:R
expiry ⏎	@eEH[F-
explanation	GEN[;OW
explanation of	GEN[;OW
export	6]Kj3@6
extend	Ceg8:<<
extend .	:n<FFI6
extend by	F+qBAJQ
extend for	AReLGJ7
extend it	DhGFGF;
extension	IcJOAEJ
extension .	S]MKQB6
extingue	]g3L<L<
extra	GE=YDbI
extra .	W/WG@b8
extract from	K@UIWJY
extraction	QAL8aF6
extrait	MCcNFMG
eye	N/=@W>l
eyes	V_TN>C;
eén	RbCKAJC
f	H[=5a2T
f .	bGCHZ?4
f :	gFN@;JC
f cfa	^DDKTI<
f ⏎	4H>AdCV
fa	CCa;,?a
faccia	>WRHALW
facciamo	=7fKBKT
face	AZY?>XM
fach	X=ZISN=
factur	IHbGRME
factura	S?FHS<X
factura .	W@TERFD
factura de	@BKBaL[
facturation	OEXZ@LB
facture	S6F=i69
facture de	c?HRDGC
facture du	U>;:_E8
facture n	VFJ@VG@
facture ⏎	EABDaHW
facturé	R9HDZCU
facturé ¤	@FFIUJ^
factuur	a/HAY9-
factuur van	^EM@OH=
factuurdatum	pG7G:LI
factuurnummer	nJ9L>KK
fahrrad	O8<SWHU
fahrt	UVPD>GR
fahrzeug	BaD@:FJ
fail	kCdJ-9;
fail which	gFe?1E*
failure	G@H<8iF
failure to	G@H<8iF
fair	%@ae.Ka
faire	N>PTV7V
faire .	>A6Sf?a
faire parvenir	eFEI?HF
fait .	?IeLJHK
faithfully	Q1WF[LS
faithfully ⏎	Q2XKXMX
faktura	Y/9%d0(
faktura ⏎	J7>)j71
fall	hJHGTG7
fall away	4aDXfC*
fall due	p5O7HE0
fall on	i>XM6T3
fall to	fOD=>I;
fall ⏎	>AIJV@a
fallen	V69@^GS
false	V=UGYL;
falta	L2M[XFP
falta que	;9Q_PIU
faltan	gR>=AF8
fam	YJ15)c4
fam .	YJ15)c4
famiglia	BPbB4WD
famiglia ⏎	KBXJ@[N
famili	cI8=8/[
famili who	a>TDOH<
famili ⏎	R5<>B=f
familia	VHWV1FK
familial	9R<b:DW
familiale	W?PMVMG
familiar	IQNYTL?
familie	P]MVP,.
famill	W@B=VFW
famille	EKRC_U=
family .	W8CCWUW
family ⏎	@aYU7L?
fanno	Z>TKBNE
far	a]T>7><
fare	UG=QVXG
fare niente	@8S]TG@
fare nulla	<V?Q]XD
farm	aP>1VHJ
farmer	TVHZ;AL
faro	RBH@OHZ
fast	/^C5K^Y
father	]MH:MGR
father's	M>LJQJa
father's name	G@MLSKa
fatima	@;YM8Fc
fatto	J@cGCLS
fattura	aGA?VA3
fattura n	^<>@OGG
fatture	I^KU8KD
fatura	g47.U33
fault	TjA:M6>
faut	SaX:2G6
faute	V>Q7PCX
faute de	Y>TD8CX
faveur	OFA]MI@
favore	I>Wb0>U
favour	;UKiAE?
fd	=QCMCJZ
featherstonehaugh	?_KYQH:
featherstonehaugh ⏎	FcLZ>L?
feb	OL?8GbU
feb .	H]6OPBN
feb :	N:a?96h
feb ?	pND:2<3
feb am	a<W^:@4
feb and	PPRV;a6
feb for	7Ca_8?Q
feb mar	Z9HA::_
feb or	VVE>==Z
feb pm	W;HEIUT
feb to	BLVX.]I
feb ¤	y>A>-L.
feb ⏎	aLA>Jf&
febbraio	BXT7QQR
febbraio .	-Nn/-HV
febbraio e	=N_XRD2
febbraio ⏎	YD>;SZ8
febrero	DL[M?RP
febrero .	8dS??5X
febrero a	WM9F?Ka
febrero de	K@U>D^R
febrero y	JWa@@C6
februar	NCZZDW:
februar :	?^MKCLJ
februar aus	;8VO[FW
februar bis	@ROEFUT
februar und	IO9P?c9
februar von	XK^BCB@
februar zwischen	@ROMLLa
februar ⏎	WRI<LWB
februari	UBQS6UP
februari .	H_IHF9V
februari de	9>X@[a@
februari en	RN[I=JK
februari is	T@OEKKW
februari op	WURO>H?
februari tot	A>aMFLV
februari zijn	>WYNIMG
februari ¤	D)ga8Q7
februari ⏎	Y9AUJX,
february	VIEE;]]
february .	OSQV@VC
february :	N-GOSNa
february ;	JWIN2MW
february ?	qME167K
february am	3>NEICl
february and	YHR>G]F
february as	DFEFaCU
february at	C9RP/Co
february between	B?IC?Fh
february fees	JKNB]E<
february for	BRdN?S,
february from	]49C=8g
february if	SG4ECWb
february in	TQZ[AE8
february is	J>R;bTL
february on	dGO?O<=
february or	nK>7IY+
february paid	ROOFRN>
february please	T<I]?GA
february pm	N4?=7]a
february so	I^>RS5B
february the	VQP8<>a
february then	5YV8<a7
february to	F5a5*^^
february unles	UiO<5@2
february until	>=CJFW_
february we	aS4==PQ
february we'll	HQE4PK[
february will	a7A6.Ca
february with	9EOGAg@
february you	OMYG?>W
february your	4RHRLP[
february ¤	Y6=KUO9
february ⏎	SH/?OJc
fecha	EDL=XC]
fecha :	KVE?YHN
fecha límite	a=YH;I<
fed	LADgBK<
fede	<;VN_MG
federal	NJP>PT_
federal income	DKNDFLd
fee	a0D@Ze1
fee .	N8a(_XA
fee :	cECJMA@
fee for	L5A;OaZ
fee is	Y1X7RRU
fee of	W?QD9dJ
fee r	[;?DLBW
fee receipt	<TJIeL@
fee rs	aEEX-<K
fee ¤	_BGD^I"
fee ⏎	G6@^RYI
feed	C;CYZCN
feel	RJ[HBa8
feeling	:<mGTE7
feeling .	C@fKBLD
fees	{>I/R%=
fees .	DTA@VHT
fees :	LaFBa@2
fees and	K:HXYDN
fees are	QSR@ZA=
fees for	Y9A4a;%
fees ¤	|PB.18G
fees ⏎	m=N7EA0
feet	@[BXGW0
fehlen	a7BW8BH
fehlt	r<7A=KC
feld	<VF>YLR
feldman	SBKY3A_
feliz	GYKTWD9
feliz año	IXJVQG>
fell	dGG:SBF
fell due	j;GG@M=
fellside	5[D[A]6
female	LSII@GV
femi	FCDY39i
fenc	b@GBIU>
fence	CQ:_Gd&
fence weld	[NG_>G2
fenland	T@H;J<_
fennimore	=kN;9DI
fera	I:ZJ[JH
ferma	BbDFQK=
ferme	cFUAM?5
fermo	WVPE:JN
fermé	^OEGD@Z
fermé le	]BIL>LZ
fermée	H;EAD<d
fernhill	C@JDaHU
ferrand	W;CPRBU
ferrand ⏎	Z>HL<IY
ferrante	LVWS1GO
ferrante ⏎	KW[U6HI
ferreira	8TQYT?R
ferreira ⏎	9YUa[C7
ferry	Ca=OK;W
ferrybank	JR>804e
fest	HFaO:[C
feste	KVHF;Fa
feste .	@CaNINT
festgeld	:]QAAYB
festgesetzt	a@BZ<CB
fetch	L[?E9GZ
fetch it	E=HR>Pb
fever	R;LJJId
few days	c:QD[G7
fewer	X>]KIJE
fewer than	X>]KIJE
fi	aSTJAH>
fianza	:aAZ7FL
fiat	eH@@JHI
fibra	PR[:NP1
fibre	OIF6[a:
fibre ⏎	XNJKVS=
fidélité	FBC?V^7
field	]XN2G;L
fiet	;Y<Q7e7
fietsverzeker	>WXIOIC
fifty	:_@CQ[D
figura	_F8C4Hf
figure	T:OXWE;
fijn	]:UAIFB
fijo	N7dKBGD
fil	=PW_BG=
fila	HbL;PG1
file	TXa.3AQ
file .	aMV9.Ba
file ⏎	FV:S<KY
filed	LRG;;YW
filiale	>JZBB^M
filing	f>II:@K
fill a	BBHKGGc
fill in	*Aa[6YT
fill up	<aPHGTK
film	6[UDOV=
filter	7ATABFf
fin	>bXJ7O9
fin .	6.lLEHU
fin de	9cVQ>@*
fin du	SIW?TJ>
fin le	Q[>==[)
final	P/6TaW>
final balance	dANVAH>
final bill	0<GFgDR
final date	gJLG;J@
final day	AKJ;BbI
final de	W?PZ?LD
final notice	Y:=EEd3
final payment	M@K3dB=
finally	:QfMEL;
financ	NIK:8He
finance	cI5V6VG
finance ⏎	Z1DVUDE
financial assistance	UDM<ZJG
finanzamt	Z=4T07T
finca	HEK@YG[
finch	M]O78OS
finch ⏎	SXI=?CS
find	C6C[Eaa
find a	6;HWEMb
find it	C7E]T[<
finden	E8bCaJ?
finden sie	I>VI^ME
findet	A1ZUKVO
findet am	89<WNXV
fine	h:A"b6H
fine .	P6PA[?W
fine :	c?KC<Z9
fine and	ZAK@Z@8
fine del	O_FH?ME
fine if	dBHIGHD
fine of	iMEF>C<
fine ¤	@AK>j<4
fine ⏎	gPKI=K?
finger	X-aOZA6
finger .	a5VBZB;
fini	<9YHZHW
finisce	1Ol?9?7
finisce il	7LdDDE@
finish	'zC"N[>
finish by	<M:D8Bh
finish on	0uI%F?I
finit	LM^NK?7
finit le	>RaFDGC
fino	MWX>M@F
fino a	SOQ<T?H
fire	LQIK@2X
firm	aOUA;HK
firma	FDNP4]_
firmado	Z<GR7=W
firmato	H@ZJQ?X
first	V8BVD^S
first aid	CaA=R5R
first bill	ZD@I^NC
first clas	a=PJG]C
first day	/XE80Li
first half	U@II^<K
first instalment	HEXGUZ=
first lesson	PR^H?M:
first month	_.IT6j1
first of	uH=1?83
first on	;WX5Z@Q
first one	dDS9V;>
first payment	[3Lj;C9
first term	L5KMCJd
first three	GBEHFd?
first ¤	eKNPH6D
fiscal	?:Y>8aa
fiscale	H[SY=K9
fish	JR9O/L]
fisioterapia	LES]?MG
fissa	LVA?_F;
fit	i[:8I>@
fitnes	B^I=WR<
fitnes ⏎	T_BEXA7
fitt	?08"[nO
fitt ¤	U9B>Z8Q
fitter	NIGGGb<
five	AaXaE&A
five days	UWKV>GC
five minut	?NJJIIa
five week	:baA@@C
five work	RGYD^I8
five year	8hUY3=A
fix	^V<:SJA
fixe	WY;IWWA
fixed	:uH3J3L
fixed .	FaRGXK8
fixed rate	/cKD;OS
fixed tariff	KJcHGIL
fixed term	8j0@WD>
fjord	GBHCFe8
flame	^bNBFE;
flat	QR<RAFZ
flat .	a]KICC;
flat ⏎	DQWW-JU
flight	UE8W"R[
flight from	U?JS@[E
flood	2N@^A<a
floor	@MJT4Dc
floor ⏎	>:OHHTd
florian	OB_K?FT
flower	G7FU>:b
flown	YgE@=?3
flu	1ESA9;l
flue	QCD;U>V
flur	]@JBCIY
fly	9n6+ZI7
flying	YMJ;9a7
fob	TKO>aC7
foglio	UUSJ@LB
fois	YBGPWM>
fois .	O?F[PE?
fois :	dADR7?C
folder	9J>XVUS
folgen	[[@DJKI
folio	5=MSRKa
folk	HSX>YPB
follow	_DIGR<L
follow .	a8OTLBE
follow :	NDJG?ZZ
follow on	aWSBSL;
fond	n;KK4>3
fondo	NMJTXK>
food	Ha7=SDS
foot	X:RYAGP
for %	;<HDCl9
for .	a?<=P1V
for :	GV9D[MJ
for a	0[a4@[K
for all	DSBCcS6
for an	BN8<9?l
for another	O9x360M
for anyone	8NQIHk5
for april	BCDIU<]
for as	;WPEWDV
for beginner	IVFR9HP
for being	e;ZPK?;
for by	>;DRc6O
for choos	WWQ=KEH
for christma	LRLXCU:
for collection	JZKa5CK
for days	:YcF@_:
for december	]?F9[CT
for delivery	6?I=OaW
for each	eVT@<K9
for every	PJX>5OV
for february	]+9,f7X
for five	AUFS=HZ
for giving	=8A;M_V
for good	bZ@=P:0
for her	EcVKJF>
for his	WZD@;AP
for home	I=CF>Za
for information	=7D::Ap
for is	f9EC=BH
for it	]0PlA3-
for jan	a<ES=9V
for january	]2<;^GH
for jury	@BKEIHg
for lett	9PBEbFJ
for march	Y3[:R?K
for me	_8B>DC]
for money	S9=NNCc
for month	3g[>JW%
for more	Q^TXAI6
for mr	N]B9<CY
for new	7JL;OeI
for next	IB^D5:a
for noth	5X?CYRM
for now	YHIC9Ea
for october	]MNJYN9
for on	A3A85n6
for one	ESa4U^%
for our	Y?UIF[<
for paying	2NO@nNG
for payment	U9G,e=D
for renewal	)aG9^TH
for service	AkJIBL2
for staff	W@WQCJU
for stay	AK;E3_Y
for successive	D:jOJOC
for taking	ZWXFAG>
for tax	E;JCC_V
for that	DAXaQ9Q
for the	N5TUMG_
for this	XUQZDL4
for those	::EUPDg
for three	EeJXS;7
for to	FGMJAKc
for twelve	7^Wa9@;
for two	*{HQIK"
for up	UJYY;?N
for which	aUX;DD3
for work	;gGb3B>
for year	=Ca?48d
for you	QIMaX??
for your	dD=/KXO
for ¤	<MRBFu1
for ⏎	R-UFM_L
force	5WU7T<T
force until	<TS=4@[
ford	QL<B>ZS
fordern	eDDLEOL
fordern sie	eDDLEOL
foreign	@gKIIK=
forfait	J0SWT=P
forfaitaire	dHGKOFC
forfeit	QVV89^/
forget	"VF1u8D
forgiven	2DM>p?6
forgot	^PCXAG=
form	@@WGE7n
form .	09aZWG[
form a	FkHLFH4
form and	LB7G^GW
form by	74MWBAd
form no	E:JXBG^
form to	DKaS<FP
form ⏎	U[L=KAL
forma	PXI;VEE
forma de	LFE@aK?
formulario	>FFWAH^
formule	>_HCNOO
formulier	:Z>^>FT
fort	1WeBIVD
fort .	F<hIEMA
forty	8aLTRV<
forward	=5QQK3f
forward to	PPNS?HS
forward ¤	0=Q[JB_
forward ⏎	QAI:2He
fosse	fMKL>NL
foto	XKM;IAZ
foto .	TQ@H?L[
found	SaJLZF+
foundation	WUHWBC?
four	UENP=JW
four of	ZYPH@D9
four week	N6ag95S
four year	Kn=ADD/
fournisseur	K?LJXJY
fourteen	_RJHJD?
fourth	aUINBG=
foyer	_QDRLG5
fr	OHO4Q7^
fr .	g:Z7E>D
fr uhr	I[JH^K6
fra	;WMJaIS
fragen	D@WHAZS
frai	T6G1MhN
frai .	[C>E=]@
frai de	WJ>@Kc+
fram	@?K<fY7
frame	T;G?^AT
france	9PJAbFV
franchise	^>_IFM>
frau	HMFYR@Q
frau brandt	J_FOJ;E
frau dr	NV^:NKC
frau mag	XK@U@IP
frau petersen	GaAC;AV
frau ⏎	Q5G@_XM
free	.H=57~S
free .	KP,*OS[
free cancellation	;?;<H2j
free childcare	L[L@XHF
free entry	A]9JZR/
free for	I;KB=]^
free hear	C>JGKi<
free month	?^X?10O
free of	>CTZ>2a
free on	9WWGCIX
free to	5a:@>[C
free trial	9Rc@=K:
free with	V9[J>a;
free ⏎	;6@=?l;
freehold	_AMD@KU
frei	LfEDTB2
frei .	FcMJDK7
freiburg	;DRE[LW
freight	TFQG@YS
freitag	RO[W2S;
freitag .	OMXS=IK
fresh	4nATB:E
freuen	6IJQ;W_
freundliche	JUYPMF>
freundliche grüsse	JZQNUH1
freundliche grüße	NHaR8KS
freundlichem	Da;T6KV
freundlichem gruß	Da;T6KV
freya	oAH>:>G
fri	B0D&Y"s
fri dec	WDJ?J@]
fri feb	PBHD[9U
fri jan	]8D<A>d
friday	[<RfF'H
friday december	V<Ba4;R
friday february	8PTba=/
friday january	M8SMYER
friday march	aTKU>9B
friday may	aLNHKLH
friday th	ZIWR<=J
fridge	:4DPN8j
friedhofsverwaltung	WVF>:KW
friend	<T7/]iA
friend of	2E,,]^_
friendly	^GCF>UN
frist	NP[;P>G
frist .	WZD@QI?
frist kündigen	BcIC?G9
frist von	I2eELDJ
fristgerecht	La9CRI5
fristlo	mE?I<LB
from	=N:OOaa
from .	P8@Y0Lf
from :	7caF;VO
from all	LEUZ?@T
from am	7EHC6<o
from april	KRKP@*]
from august	M<@5XDd
from december	ZKDT:XF
from feb	BAST?[R
from february	<T4IETd
from jan	9TWaTU;
from january	JUGX2aH
from july	A>SR<Ja
from last	VAC]7?Y
from mar	V6YS>aL
from march	W4?CFFh
from may	@3_]GUN
from me	YEJ>a?>
from mr	RFMAbG<
from mrs	<BJFa[>
from november	28HjW;U
from october	7TIc;?J
from our	HTDZBZ>
from pm	:;GH@=k
from r	6;[>Ag?
from september	J>AXSHP
from the	SX=6T;W
from then	Aa]@MN.
from this	PNOG;=[
from to	XK=-BJa
from us	TE:]UOC
from you	fPf=6=>
from your	PMQ'r#C
from ¤	"JE(T~E
from ⏎	<aFCT8J
front	UNLU1JR
front and	LUIASZ9
front desk	KZYZD</
frozen	L?KXQ^=
frühesten	ARJTB;V
ft	_@1/A>N
fue	JXIEZK;
fuel	_L;NEa)
fuite	U^:CR@>
full	3UDHaUQ
full .	,DE>Ta_
full amount	nGLJ<FH
full by	r;FQ.O4
full fibre	E8EJFdO
full on	PEJ;bLM
full year	D<O?BSb
full ¤	aaDKH@G
fully	-GBLiYA
fully paid	8UKJfA6
function	SIF@D@^
fund	KY4eM1C
fund .	UKH7WDR
fund hour	aKMDRL@
fund ¤	VCF>[>8
fund ⏎	47Cq><S
funeral	b8F>_T/
funeral director	lCL6DGB
fuori	^>RIMJA
furniture	H:BP1aa
further	QIZDc5A
further is	@=KEZM]
further month	?5nMEMB
further notice	XLTC9AT
further to	;;SXXKV
future	TABE>UZ
fällig	fQ12H0O
fällig .	k_:1-D-
fällig :	PFM=MAY
fällig am	VaB4N:?
fälligkeit	^@L*QA?
fälligkeit ⏎	HIV>ZHJ
fällt	YaM?OI0
février .	GTT3PIU
février :	;WQE<^M
février au	FSRFO^5
février pour	SJT<V4T
février ¤	R?A^;7;
février à	^AH?=M[
février ⏎	XZ5OKN<
fête	RUW=1YA
fête .	NJYK?W?
fünf	C]BTVT0
für	HUPP2Ja
für alle	Z_KBDH2
für das	NTDE16a
für den	IWAG[:K
für die	OCSZ90Z
für ein	;9eIYM>
für ihr	D<acBG9
für ihre	aP>L@CX
für januar	Z[QK;M?
für monate	:^WA@EC
für sie	7Y9ANaT
für weitere	>VcEBJE
für ¤	2/s;;[4
fürs	XJ9;MCa
g	RNI5?ZV
g .	_EG>JWK
g ⏎	DaEMLRD
g'day	*aPRXCI
ga	Sb:>T?M
gaan	JVRJWJ9
gaat	RLY6PLG
gaat de	gH@NENJ
gaat het	^TQJ?LA
gaat in	MW=H<Kc
gaat niet	8PIIdKO
gagnon	SE[E>LU
gal	f?G8?S7
gal ⏎	bIJEQ@B
galette	KHK3D^S
galway	SaPR5M:
galway ⏎	MWJY<RI
game	X_>56LD
ganz	T2YFOFW
ganze	UDNEWM@
gap	WHQ?a=,
gap .	^SCLJE>
gar	?9QD:Ih
gar nicht	B;KE:Ih
garag	9cLFAEX
garage	P]L*H9V
garage ⏎	HaA0L7X
garaje	5OaIFE:
garanti	F8RJVHQ
garanti jusqu'au	I?aNKMG
garanti seront	dEQG?GB
garantie	MaBUUI-
garantie .	aUDKBKJ
garantie jusqu'au	HGeNIM?
garantizado	B=kOINB
garantía	C-UW]UG
garantía de	>9aEZJS
garanzia	PJ=PGOa
garde	8Nj@@E>
garden	XDGAa1U
garden waste	U=TDOGT
garden ⏎	WIWGPI?
gardener	_SP;R?9
garder	Pp'C<YI
gardez	KPYET<?
gare	LNOG?Ia
gas	G_N.NNR
gas bill	^HK6WK9
gas safety	AnA>8B>
gas ⏎	UOE9<;a
gastherme	>8VJDHb
gasto	P16:QbP
gasto de	S<DEP^B
gate	L_LLO?H
gate .	SYCV;7K
gate code	S.MD_@P
gate on	IMVVM=T
gave	(ONX_ES
gave us	9MJVRVV
gave you	9kPFBH4
gavin	A?V>aIG
gaz	H9S@a?T
gb	.UCNcKE
gb ⏎	>b[JLI6
gbp	T<DAJi-
geachte	K[M;DYO
geachte heer	?fGILUF
geachte mevrouw	OLA<GY]
geb	YNR@8GW
geb .	YNR@8GW
geben	aAZG9DN
geben sie	YFV@4IY
geboren	FHQZ;;X
gebreke	gBHH@LD
gebührenbescheid	dMME>LK
geef	ZVLV8F?
geef het	G@ZZELH
geehrte	=IKYVLP
geehrte frau	:HIaYNM
geehrter	YZAKN9F
geehrter herr	Y[=KN9G
geen	FVE-LU_
geen ⏎	^D>ELIX
gefragt	L8_JGJP
gegen	]L>LM]-
gegen diesen	RFDVVJ<
gegenstandslo	FEA<gI<
gegenstandslo .	IGB<eI>
geht	YY]J,==
geht am	7MaaALF
geht bis	SIcB?D1
geht das	iD?F@MF
geht es	5eLF>JP
geht's	K2kEAH?
gekregen	AaBFaJH
gekündigt	VQSD:EQ
gekündigt .	dHNHCK=
gekündigt wird	R:QKIJW
gel	YHOJ?KV
geld	g:1aDR=
geld nicht	lH:G>MC
geldig	KlK9.U/
geldig tot	C[KE<aD
geldt	OKU?YFD
geleden	DSLY?KW
gelegenheid	hGDI?JC
gelieve	eFJI=KE
gelten	=4bDOWO
gelöscht	FU>PNFY
gelöscht .	FU>PNFY
gemeente	K]9IS=Z
gemeinde	NK?UG=Y
genannten	=J8CfMS
general	=eC@YRG
general insurance	;]>X[G<
general meet	@MWDFKa
generat	VXWBYG2
genitori	X:[EOI@
genitori di	aE@ISMH
genitori ⏎	H@aKXLG
gennaio .	<ZFXLZL
gennaio a	LaYA;I>
gennaio alle	48dEUIV
gennaio dalle	DVCH@>d
gennaio e	N?MYALW
gennaio non	R<VD?[C
gennaio ore	]NQI>FC
gennaio ⏎	R9PP_AJ
genoeg	QOZ=VG;
gent	KYC?[ET
gentile cliente	GSiQ?C2
gentile sig	@SE9e:P
gentile signor	Ea?Q7GR
gentile signora	d4YKCD@
genügt	KRd8HD0
genügt .	;SZIRIA
geoff	_>F@RKR
geom	RNMF:XT
geom .	RNMF:XT
gern	U[H9IBM
gerust	9RADaGX
gesamt	yA2<AC<
gesamt ¤	sIEA6GC
gesamt ⏎	]G<HRLI
gesamtbetrag	4IHFmLI
gesamtbetrag ¤	,KNIoLL
geschlossen	HRc:K@D
geschlossen .	OAO:RAZ
geschorst	]>DLAL[
geschrieben	L>9B[J[
gesendet	I?VIDJZ
gesendet :	I?VIDJZ
gesloten	jJM@/FN
gesloten op	jCQE<J<
gesondert	cGMJEOJ
gesperrt	Hg5JXH8
gesperrt .	Oj7LDI:
gestion	@XYKEMG
gestoría	WTMT@H<
gestrichen	QEK@]JB
get	D=5^1zA
get a	HH=FBo<
get in	69C^?:h
get it	aDNBRPG
get on	7LG_:UR
get the	NPOY&b:
get to	MAHHFMa
get your	N@9@CVa
get ¤	5-Ao2a9
gets	vEMC-MA
gets you	SVMXXA4
gett	GSVU(OV
gett this	Y;dH@SC
geven	WP^E:J<
gewesen	W==BQK[
gewohnt	6GYTaL:
gewone	QS[E=F?
gewoon	?9^5]VK
gewünscht	?X9FaJR
geyser	OAGDaHD
gezahlt	N;2aP:9
geändert	K:QDZV@
gg	UcLH7D9
gh	TaINHL>
giada	;WXI?VD
gibt	B@F2NaZ
gibt es	1GG:McX
gift	"wG.OFM
gift card	'g>J@WL
gift of	;USBZKM
gift voucher	7qE:;<5
gilt	AWUJ::V
gilt der	><OJFN]
gilt für	ATPH@MW
gilt noch	AV^ICI?
gimnasio	=JG7[7[
ging	AD=HiLD
giorni .	I=TWRVI
giorni dal	b;QFIGC
giorni dalla	_NO?EGO
giorni lavorativi	LHgJBLA
giorni prima	Q.dE4FU
giorni ⏎	T>]H?JC
giorno	2]NS2NR
giovedì	;F^;a>T
giovedì gennaio	5K_B9B]
girl	[-=1c5;
giro	F9Z3^ES
gita	V7?>N>W
giugno	SSKNW@)
giugno .	8_QGPJ5
giugno e	^@ILTJD
giugno ⏎	[>:A[F?
giulia	PKRA^@6
give	PPl?CHD
give a	AM]G@GS
give days	MLaNRN8
give it	9LeNI5O
give me	5[V>MG^
give the	Q_QC6:K
give us	4Zh@J9A
give you	f?IRCa1
give your	_QKVH?8
given	]UO5HEF
given name	IgLLJJ>
given to	Y9C=:bL
giving	&COYTaR
giving you	AhAS@O5
glad	HC[;X@M
glas	KKNUZQ<
glass	F[C53SR
gleich	I2FXCEb
gleich .	B5KFGEd
gli	aIQ>U>I
gloria	??Y@UL^
glov	9OOH<Pa
glycin	UK?QLBW
glycin ⏎	PL@SNDX
gmbh ⏎	PJE8NB^
go	]VB.NSH
go !	aT=2U:;
go .	QT>>G^D
go ahead	=QFCZ]?
go back	_J>M4YK
go off	l3B7I2R
go on	WZJ+:GY
go out	IAZT5VY
go through	eW7B;K?
go to	QGHUC8^
go up	BMZE_S<
god	@;C:^c>
god bles	?<G=Ye9
godelieve	RRTV>L?
goed	8CSIbQQ
goede	EWZLEK@
goes	I3QhTIG
goes back	;::bGaI
goes from	63O9W<i
goes in	V>GP>SS
goes into	@aMOXI?
goes on	&BhKd6A
goes out	]:AJ^?D
goes to	r=@U5)F
goes up	=@AgGUL
goff	YIGQ7Ia
going	=[YbE^"
going to	eDJOGEF
gold	W<B?bPG
golden	HMFCUZ>
golf	QLN9a>J
golf club	T:KC]BP
gone	2]YPSSB
gone .	BBAJ[;a
good	9u@GAND
good .	5gCFP@K
good for	1uF8?X>
good news	I;IgNRG
good on	dJX?B>6
good through	1bC8SZ:
good time	@UI>]>M
good until	=hQ5)JL
got	8RRX^1K
got a	@GV,MR[
got it	V9I9h@6
got your	RVLCL7T
gouden	AVKWWL=
govern	PbJFUM7
government	@RJBTGW
government of	<XHETGQ
gp	KPN<:Ea
gr	QbGSN>8
graag	_6[>H>K
grab	N]A64aJ
grace	m?[<9=F
grace .	f>DL?JG
grace period	LDcJPL=
gracia	GZDE^8K
gracia !	QDVCYI<
gracia .	?bHTMJ;
gracia por	=NJ>_=Y
grade	bGKWG6A
grade ⏎	X:JSNDR
gradska	fNOC@OC
gradska plinara	fNOC@OC
gran	<FZDAR[
grand	=3^ANeH
grande	1bGQ:VV
granite	<a<>5>]
grant	5g4j"PG
grant .	HkE=<EE
grant for	8XK^ABS
grant of	Z<RF>YX
grant on	PZMXEI?
grant ⏎	KaDL@GJ
grateful	n;G<@F>
grati	0NLF(oP
grati .	LMBY9VT
grati ⏎	4SIZP_<
gratuit	PPV>NW/
gratuita	F1]8/Sc
gratuite	>DBAHNd
gratuito	Fc>KGZ:
grave	ae?AAG4
gravel	g=WD??8
graz	HbXLDK;
grazie	CIAKZ4b
grazie .	?>NGaLY
great	UXA=VY,
green	WaQ6QH;
greenhouse	V>FPRFQ
grey	5FJRO@c
groen	::Z^NGN
groene	F@WY?LR
groep	I969:9d
groet ⏎	?L[IIWQ
groeten	2VYRTDC
groeten van	;RPLJLW
groeten ⏎	>F[UXHB
groetj	a>Q:K>X
gros	9DLi8<X
gros pay	AKMeAG?
grote	>@J8;Y]
ground	cGE)*Ja
ground rent	w2E64A1
group	BS=*EUb
group is	CeNFDJ9
group ⏎	fE>:8A[
grove	E?FADPd
grow	Z>J7cT7
grower	:<Wf:>I
grown	^8EU;9O
grund	BOPX;GZ
grundschule	@NBAR@a
grundschule am	F<:F@Df
grundsteuer	gA?1KD<
grundsteuerbescheid	ZFH>VE<
grundsteuerbescheid ⏎	UFIAXF>
grupo	@Y@LJZL
gruß	RdKDB>@
gruß ⏎	Eh1P?IO
gráinne	4X_a?F<
grüezi	?TZ>[E7
grüezi frau	A:hFSHD
grüezi herr	J^BDZK>
grün	[Y@INK9
grüsse	IYUNUH0
grüsse ⏎	IYRNUH1
grüße	6WWFYAO
grüße ⏎	0ZXOPIL
gst	k4U8E^%
guarante	8UO2aNG
guarante until	;VZEG>S
guarantee	%a=0]1[
guarantor	HSLT[L?
guard	bDCI@V?
guardamo	>a<J[NB
guest pass	HM]F^=1
guichet	aTUECG;
gun	][I>WI>
gut	ZIN:W?H
gute	BPURH;Y
gute fahrt	D[QMHL@
guten	LMOTQ>N
guten tag	MNLTQ>O
gutgeschrieben	RBRW@ER
guthaben	'LCuRB9
guthaben von	;FGg@JH
guthaben ¤	8HK_]ID
gutschein	9ODSW]6
gutschrift	@:Dh6B?
gutter	I4D5DfR
guy	dN??OA;
gwen	?J4WN6a
gym	FIZ:a['
gym ⏎	Y@YFTLC
générale	N9RLMBa
gültig	?jK2@R1
gültig bis	8dN>MS"
gültig vom	H[L@;U;
gültigkeit	Ec=GCII
gültigkeit .	Fa?HCKL
h	a+FNU>_
h .	[/QUQ+U
h et	L7[U8H^
h on	VHN=QJR
h à	:=F??Rh
h ⏎	IGDS55j
ha	PJ6^WTK
ha devuelto	sB<I6NH
ha renovado	i;0?CE^
ha sido	O>7VUa;
haar	C9[RZGM
hab	b>CU?H<
habe	_8:;NGa
haben	GR@TPPP
haben sie	OG=[I?a
haben wir	9J4T]U[
habitation	ULSC0GZ
habrá	=NOFSJ]
había	8?IJiLH
hace	R=>ZVTR
hace falta	85F__GS
hacemo	LaGNHME
hacer	H*MfS>J
hacer nada	H0abJ@I
hacerlo	[<^H3LU
had	[WU6DTF
had a	NTH?AVO
had been	SWKROD=
had enough	42mIYQ4
had no	bYYA2?:
had to	@X?a<FL
had your	T6>WLZF
haddad	>XHI;J^
haga	AF_F^J;
hai	9QV[X80
hail	?FL_ADX
halbjahr	LSW?FDU
hale	a:Q:UER
hale ⏎	a=G:VFO
halen	D5aC;aL
half	n(M;Cf6
half of	P9M>X4]
half off	?=YJEd<
half on	RCQY8DT
half price	2O><:q&
half term	NPW9WX>
half year	e8S;8@[
half yearly	bBGQPD6
half ¤	kGH>O?8
halifax	HVX[7CI
hall	JY:K1:i
hall .	]JS[;@@
hall on	I=YDLE^
hall ⏎	Pa/02?Y
halle	KOf>G>5
hallo	Na<UO?A
hallo frau	KQJZHV9
hallo herr	Mg:;NFA
halv	dHW6AAH
halv :	]AJ<=HT
halve	=BJB;c;
ham	L?OSCGZ
hamburg	YA@?KKa
hammer	]NEQP69
hand	cMAQK2H
hand .	^XDB?EG
hand back	<PSI]HP
hand by	_RaEIL8
hand in	RQJU<EQ
hand it	@A?gU=J
hand out	W6BJ9Ab
hand over	_SBL<CG
hand the	ZXT>?CB
handl	T?G7_>=
handsender	:^^I?L<
handset	a7R?VAU
handy	YaDQAC8
hang	FMNJR6^
hannah	4V?V4Dc
hanno	79UVVIZ
happen	aEW=X6B
happen next	>TYHYI>
happy	LeVPW%=
happy new	HLaGSL=
har	<W82a6=
harbor	@EMITL^
harbour	KaRLNN6
harbour council	fWJE8J@
harbour mutual	R[JF?M@
harbour office	>8d;a?B
harcourt	T]FJVG7
hard	a=d5I:C
hard feeling	:<mGTE7
hardship	^ELGXJ>
hargreave	KUGZXK;
harold	W8V<CCa
harrogate	==H]YU=
harrow	?:[A8He
hart	=[H_=GJ
hartelijke	8XXHBHK
hartelijke groet	<ZTKDJO
hartley	VUK>[E8
hartwell	dPNLCNG
hartwell card	dPNLCNG
has	JU5KcJM
has a	Q%[O:Fj
has already	M2=OCDj
has arriv	W>Ic@I;
has been	:B3HlKU
has chang	4Z99YBa
has come	KB;CWQ^
has gone	7aB8bC9
has no	]HWF@HN
has not	kQ[M5G0
has now	T=HXYC>
has paid	UKE@_FA
has pass	N^JXEJ;
has reach	6DVDZ]L
has to	mTQ<&O?
has your	JPBDaMJ
hasn't	iaU>%32
hasn't been	TgX63?4
hasn't come	[<AWIET
hast	>2XAR?a
hast du	B:XFZAS
hasta	MV]49LS
hasta el	SCa;BFV
hasta entonc	8b;FKL[
hasta las	<kHG:D=
hat	]<EXY5I
hat es	R4KG[LX
hat sich	D7C:gBT
hatch	a7HGTDH
hatchback	Sb;IPN,
hate	Vo;>/G.
hate to	TfCF:F<
hatten	9NQC^GM
haus	YSG5NPB
hausrat	S:=DeH>
hausratversicherung	Ff/;U@A
hausratversicherung ⏎	Ee7DCBE
hausverwaltung	TIRXI8;
haut	<WaV?B?
haute	NdIICE8
have .	PP>a=JP
have a	F<a1BgU
have agre	7ZM^DGK
have already	_@IDJLa
have an	=U[LDaH
have been	8V5GgZK
have cancell	KA^GUJ:
have days	UHRC?Ka
have gone	BjCHDE7
have had	JXQ>ZBI
have heard	eIGJDLG
have it	YYXQ*5A
have moved	Y]GTDB;
have no	_i2@B@D
have not	o>FAEAI
have noth	@ZKZ[K:
have paid	V?Ca-DP
have receiv	V5FaaB2
have the	^Q:X=AK
have this	oXB8:D:
have told	LI:Dh=3
have two	?LJFE_G
have until	XD^4:WG
have you	ROH:[X1
have your	a1OBTBY
have ¤	]2<R37a
haven	Cb8FQ[>
haven't	VaV;8GH
haven't paid	SEME[L>
having	QaJRQ:C
hay	N_RIE;C
hay que	YT[B1F4
hb	[G7Z@AQ
hc	]WBV>K?
he	O8E]LKU
he is	L=UC@XZ
he'll	&LNTS=a
he's	A]DPS0Q
head	eVR@LF0
head .	b@BA?[6
head of	Q=VLKZM
head up	+h[=R33
health	6W8R9-i
health form	L<B?>Ej
health fund	M?FYSFP
health insurance	MdMHIN;
health medical	>=V:UG_
health plan	aH?>:I_
health ⏎	ZSAB?FP
hear	=RZDJTO
hear about	:=HJ]K[
hear from	BEk80IW
hear noth	_LIW6;G
heard	UbIS0PA
heard from	QbSX7C4
heard noth	eIGJDLG
heat ⏎	fQIQ9E:
heb	a.OB[F6
hebben	N6L@bIO
hebben uw	>?>CiH=
hebben wij	N8J<YTM
hebt	WGMQK=U
hebt u	K9UOTDV
hecho	eQIEAK?
heeft	SS9CY6Y
heeft de	JaG<TA<
heeft ons	MGEIaNF
heel	U0gA;PO
heer hoekstra	VHRKVL?
heike	;ZEUYE?
heizung	COM@]JQ
held	I-PX3]a
held for	QYZJGI;
held in	8;SCEVd
held on	65ZU<Q_
held until	e5K?EZ2
helft	_1M@XEE
hello	=X9Z[,N
hello mrs	CWL]QD@
hello ⏎	W;6AOEd
help	@Z2MT[J
help .	Qa@D8AR
help ⏎	5ZBQcD2
hem	&XaTU?N
hemi	:bX@NT<
hemo	?[5Hk@B
hemo recibido	C_D8^J=
hen	MCJLR_?
hendrick	;;E_;B_
her	ZZFQ7:L
here	dH?QCc0
here .	dM4DGZ7
here by	t<>6?E7
here is	GWDU[I7
here's	E%QP^bA
here's how	H=I_VH;
here's what	=>WE]KT
hereby	RD@@6Fh
hereby certify	JFNNLNa
herinner	eS=BMJ=
herr	Wl8UE.:
herr yıldız	[JI<OJT
herrn	OaGLZC/
herrn ⏎	JUCIaME
herzlich	DPJDGIb
herzlich ⏎	RYLJGL<
herzliche	@QS>^HD
herzliche grüße	ARO>^HE
het	XIMKI=Y
het .	CNEFaL>
het bedrag	k:;[<?.
het bestuur	V>bFCK:
het binnen	LG@[VMH
het contract	Q2PEQJW
het eerst	?GfNLNJ
het eerste	T1WX@JM
het einde	CVUKYJ;
het geld	>:YaNGU
het in	S5XF4G^
het is	RY<JaK@
het kantoor	[WMH@MD
het laatste	=PYG?KQ
het niet	bNEA6HX
het nieuwe	EIeK;KS
het ons	<N_V=II
het op	S[5DJGW
het weten	GVPY?H=
heuer	^8aFAG4
heur	p2P@-?I
heur .	d<UG;E>
heute	?CSaNCJ
hexham	?=LFAGi
hey	^YP@HB7
hh	DLTSaN:
hh ⏎	GGVK_O;
hi	UU1Oa-J
hi !	WaD=P:8
hi all	fOOC9>G
hi anneli	_h?3<5I
hi its	X9QDQFU
hi mr	UA>FaEN
hi mrs	JOJ?VBW
hi priya	M:YISKX
hier	PLE6^Z9
hierbij	j9TE6G;
hiermit	aVE7JHR
hiermit eine	aIHJGNM
hiervoor	WGFX=FV
high	P?B:QXa
high school	J9JGXG_
higher	d9WG=JP
hij	5J_EWGQ
hija	LSJ^AJ:
hill	_C?.CR]
him	S:FNYOD
him .	?@QE_KW
hin	a=;E@L^
hinfällig	DHH=fIE
hinweise	[CLHWM@
hinweise ⏎	aIQLAOI
hire	zdQ3"F3
hire agreement	E^QNIM>
hire charge	~LMH"MJ
hire of	cYQ@AB5
hire ¤	g6F<>T7
hire ⏎	K_PGIF>
hirer	aQYLHK9
his	U@R=a>K
history	MGM<VEY
hiya	N[AMVG3
hl	LaMQSI?
hm	IN@F%Xg
hm revenue	ODJ>3]^
hm ⏎	OaF@;JE
hnos	PCFE_K=
hnos .	PCFE_K=
ho	Za?5T89
hoa	a=ICTEP
hoa ⏎	YHLEVK<
hobart	FUE8O^K
hochachtungsvoll	a@SOIK@
hochachtungsvoll ⏎	^ASPKL@
hoe	RJUKDZ@
hoeft	%FBUg@_
hoeft niet	6J:6gD^
hoeft u	;5QPXG[
hoekstra	GWBK]R@
hoekstra ⏎	BXD9aTB
hof	RJP:QYB
hogar	LaE=B@V
hogar ⏎	Qb1DCBS
hoi	TIVBV2F
hoi sanne	J<V>PF]
hoja	SSPJSI?
hoja de	TTKKTI@
hola	IcFJJKF
hold	OMAQ5ZR
hold a	@TF:_CQ
hold it	RU8T7UK
hold on	?aBJ]JC
hold the	e>XN7<<
hold your	kCAF14D
holder	:_<[6VJ
holder :	Df6ZN3=
holder of	HJGL6cI
holder ⏎	<<Jc@>U
holen	Sa7HUL;
holiday	R6Qp4CF
holiday .	[/Hb/<M
holiday ⏎	FVML@HZ
holli	?SPVPDX
hollin	85Y6C@m
hollow	gF@FK8D
holt	=[FCZ[=
home	aA>;WRS
home .	L6I[PKU
home and	^RUG?H6
home in	5JFW^@R
home insurance	MO^AXA?
home loan	TbGV392
home on	gCF75?W
home ⏎	WR90K8X
homeowner	US;EYa/
homeowner association	aDEMUA0
homeowner ⏎	G@IJI_T
hon	_[K;P6<
hon .	_[K;P6<
honda	KJIA6Gb
honorair	N@GXSX<
honour	[_GB8A;
hoogacht	?ZNLGMZ
hoogacht ⏎	?ZNLGMZ
hoor	QQaE:D3
hoor ik	8aTIDJ@
hoort	?TQLHLX
hope	=TaXQ2N
hope to	;KG^=Ea
hora de	P;HYEMY
hora del	9d=GNFK
horen	>S^NKLA
hospice	]@JH9;Z
hospital	N;<2^.i
hospital ⏎	W,F+O=c
host	dWS>5;7
hostel	a5@SV>4
hot	Mb=O5PD
hotel	;=-bBT_
hotel ⏎	R5C]ASW
houden	=ZQAGRR
houdt	Bj6A8>a
houdt u	NaII@KE
hour	CNH]?QR
hour .	:OIG?]a
hour at	U=HVYC@
hour before	<=L?^Fa
hour of	OaST=V4
hour ¤	rEIJ.C7
hous	TB;YSNF
hous association	G@RaBNT
hous benefit	eCGJ6HA
house	ZPJP6^C
house .	VS<0EXJ
house rule	cMQHCE;
household	R14W(Jh
householder	@4EFFbX
housekeep	@9lOMK>
how	FKFQP;_
how many	-<=BGDp
how we	L:>FCBh
how you	;?J[VGX
hoy	D@]LSMV
hp	Np.JDKD
hp ⏎	Go1JGLE
hr	7ZFh0WB
hr .	a7Q@9]6
hr ⏎	>OCV<ZS
hrs	>EO[O<X
hrs ⏎	GIDaE@K
hst	a:_H>Q;
hu	=a;AHFL
hub	UDX=Y@B
huber	T]UG;I8
huerto	8aS=A@H
hugh	7TWDCGY
hugo	FHDX7Db
hui	O=E:S[N
hui min	L=E;U[O
hull	B^BEQR=
human	>]I=<DZ
human resourc	A]A?>GY
hun	RYQW@G9
hundr	;6IIc<]
hurry	V0BK6h2
hut	PNG<Y=S
huur	JQP?NFV
huurcontract	E[@KCLS
huurder	BZWEXI:
huurovereenkomst	4bTDMKC
huurprij	;U^E@JQ
huurt	7^YHAKF
hx	8YUVAIW
hydro	aLJ3UL:
hydro ⏎	LNO;]NG
hábil .	ITYLVM=
höchsten	XQSETM;
höhe	O8Na>Z1
höhe von	P;Ab?Z2
hören	;aZ?=F2
hören wir	>aTGDK7
i	XMMSUJ5
i am	6T;V6aW
i can	8kWF>U3
i can't	eGTIDA7
i do	cNU<=S0
i don't	gDVGAE9
i e	bNM:FR6
i euro	a97C]CA
i go	dJMDBDH
i have	N@L76[a
i know	c:@D?HN
i lavori	<SNF<Ka
i must	JcGX=F9
i need	_IFAa90
i tuoi	5PMDeD@
i will	PGIZ6EV
i'd	pIJG+1?
i'd be	eBJAECH
i'll	N#MpPF<
i'm	c?TaP%9
i'm afraid	C^aT8H7
i'm sorry	YTNJ=JO
i've	b?VGQ"L
i've been	FaUIJJ;
i've got	FWaGWG9
iban	R76YTDR
ice	bBGZ@C=
ich	k?JFN3I
ich den	MhDC9K:
ich die	R6K>aBG
id	'LLLJ?o
id .	Z>JJQ>T
id :	:4GO.Fo
id and	WKaVEJ<
id card	NSGF?EX
id ⏎	6_FO4CZ
idea	6K^Y@GW
identification	8OLEABc
identification number	HDMLKIa
identity	?SK?;@^
identity card	GOOF@Ea
idrissi	JUFWXK@
ie	>WWFNIL
if	^YL:9VP
if a	<4cVZKT
if any	@J?P_=Q
if i	PU:F@YN
if it	QOI_N0E
if it's	XeOD9@6
if no	<D_WDKV
if not	Z=F7+h,
if noth	ZVTY:C2
if paid	lCH=.U>
if payment	fDMMEOH
if that	PIWTL<N
if that's	X7PC?Ga
if the	aTY9U0B
if they	:R^?@HW
if this	t;=%-U7
if we	dMK@<QJ
if you	H[_C%^I
if you'd	HRVB*?a
if you're	aPC3Y(O
if you've	7KP8cXF
if your	<:FFaUc
if ¤	aBABVH:
ignatiu	K9E^<<Z
ignore	@/8HuW-
ignore if	kGMG;LH
ignore the	'BI<wI2
ignore this	bGGL@LP
igual	S"f?UDO
ihn	ZYB=N<R
ihnen	@@FnNHI
ihnen ab	BUK=:H]
ihnen bis	::Gn9B<
ihnen das	U9[[>D@
ihnen ein	@?ZaPLC
ihnen eine	ZS:XELF
ihnen hiermit	dHHJCNM
ihnen hören	<U]DDIE
ihnen wird	aFF@@HQ
ihr	/gMT;UP
ihr abo	SEfFBI-
ihr arbeitsprei	V:ZD@JW
ihr beitrag	a:^=:GC
ihr konto	47?gOY6
ihr schutz	E^PCUA7
ihr team	>TZIUKP
ihr vertrag	O?;DWFh
ihre	FHOZE@Z
ihre bestellung	=?>]HF_
ihre daten	LB8>[_@
ihre kündigung	+Ab7WAP
ihre mitgliedschaft	LAmI?I.
ihre rente	5EKl<EE
ihre stadtwerke	X=RDBKY
ihre zahlung	VGB@aHD
ihrem	?FIZ_R;
ihrem konto	EEPNf9/
ihren	L@JH;aa
ihren vertrag	TY[D7G1
ihrer	"NVX^a=
ihrer kündigung	GU@CaL<
ii	[H=OFBZ
ii ⏎	WN@U<JQ
iii	bAC@VFB
ik	aJRDM3G
ik ben	P:MX8D[
ik heb	_@WLBNH
ik niks	7[VHBI>
iker	EVFF_H?
il	UKKIF=]
il %	YRHY?KD
il a	:aI]DB?
il aprile	6ZQ?HAY
il bollettino	k+R@ADQ
il bollino	?=WJVLU
il bonifico	^JUH;I?
il canone	AWUD9IX
il certificato	cM;ITJC
il cliente	EDdLFNH
il comune	XR?IVKC
il contratto	KMR?KDX
il credito	bEKKGME
il dicembre	^18HeKH
il doit	=SONFXY
il e	HKcGKJ>
il est	E.XU=G_
il faut	9aWDDJ<
il gennaio	WMMa1KM
il giorno	<KJY:AY
il giugno	>MZWVH=
il luglio	B?ZLHHY
il manque	j>9M:D;
il martedì	b>ALOLH
il marzo	+SPJR:^
il me	dCOL>KJ
il modulo	H8EU=@a
il ne	Af@@3VO
il noleggio	LNWIVJ>
il numero	W]QA8H>
il nuovo	FG[H?KX
il posto	dLPC6H9
il premio	VWM;7GU
il presente	W@]LDMH
il presidente	a?MMAMH
il prezzo	G4QFWWW
il primo	C<PEBY]
il prossimo	[T=IUKE
il repart	C>iJFM?
il reste	cOFR4A8
il rinnovo	BJU?6TX
il sabato	YFYK?LK
il sera	4;WQ8_Y
il suo	FYO9US@
il tecnico	?>KGER]
il tuo	?XS?Z@7
il vous	KUR@SHM
il y	<AaHXKR
il ⏎	W?:Bd/M
ils	U@OZ:AR
ilse	RPSEXK9
im	BZVKA]@
im auftrag	>[AE^L5
im büro	YULE?CN
im dezember	Y[IDCM?
im jahr	JWGY>BL
im januar	9a=VAZ0
im juni	H5LDUZT
im monat	6eHJ13[
im neuen	CAa_?G<
im vereinsheim	[@7UT=>
im vorau	MHbGFKA
immer	XCJQT8I
immer zum	eJCABII
immigration	P<F<-?l
immobilière	aQQI=M@
immunisation	C<JJGFf
imogen	>ODdA@K
impaga	cFIMBNC
impayé	fFNC0HT
impayée	Y?>B2^>
impayée .	VA<C6^?
import	_[L<=F=
important	aTE=5YH
important information	c=QOJOF
importe	h%3QL8E
importe :	e=DW8G>
importe ⏎	a<8;SA;
importo	W:KZDOH
importo ¤	LKS4NXW
importo ⏎	Z@@V=VA
impos	dMOIALF
imposte	WE>UJDH
impuesto	S?IASIV
impôt	_EGI,?Z
imran	UFK?;Sa
in !	H8La]@0
in .	V:V8_RF
in :	fNA:N5J
in ?	V;DTBd6
in a	bF@<GaD
in advance	aYc5B@%
in all	aYG9@>H
in an	aDZ6>^,
in and	aFZ-Z>F
in any	LRS;JaB
in april	>c]JFK9
in arrear	k4G5WFB
in at	WMHI3IS
in automatico	=>bI[IG
in before	Y;JCXOO
in by	m6SBIS8
in cash	CNEScT,
in caso	[VOCBR;
in clear	YEHF[M@
in corso	;M_EFTS
in credit	Q4D[UD<
in data	P7RDULX
in days	bMDJ:Y<
in de	>Ia>DPW
in december	dS>?RF4
in den	h.^6?A,
in der	HDaI=9Y
in die	VcB:?FH
in difetto	eCKIAHF
in drei	OL5_7CS
in due	[AOW?LD
in een	6NZSPFQ
in effect	H]VOMO?
in england	?FKKMNd
in february	;@_TVLO
in for	GSUB1OW
in force	7XU8U<P
in four	^CJ@[G7
in full	1PBMmFH
in giorni	K>TGDaF
in good	YRF;W<I
in het	9Pa<-Aa
in höhe	N<Ab@Z2
in it	[W[=G>2
in january	dIS01OR
in je	X:U[<KA
in june	DAC>OHe
in maart	HAeJHIE
in mancanza	PTXF:KR
in march	IOl?MC.
in may	RJ<FHHa
in mora	jK=KBNL
in my	fEZ957Q
in november	aPEI=AN
in october	ZK;JOFT
in oggetto	9NOU<L_
in on	7-HCoSO
in one	qB@:E<=
in op	NO?MALc
in open	<AK=bDR
in or	]5UFCWT
in our	EJI]8SU
in payment	nMO?:BE
in place	7aODAXS
in re	NBK^;DG
in regola	Gc=BMJ?
in ritardo	WKE[=MH
in scadenza	HBcMIMK
in so	QMcFAJ>
in solidarity	@7F4^Aa
in store	97S>TaS
in termijnen	^IBX=MJ
in that	O<PG=XY
in the	LF<NPFc
in this	[]WN<?@
in three	g7@IMJ:
in time	W:<RZ]=
in touch	@<Ic^H4
in tre	T<GaNF;
in twee	^<4[BD;
in two	UUIRMK6
in una	K@bLBMF
in uw	GDR?5aX
in vigore	B8bIaLE
in which	TJaAKIC
in with	9YaXAV0
in writ	H;mBCDX
in your	"TH~#]K
in ¤	I3ZK.T_
in één	[WCFQK@
in ⏎	[HUR.9[
inachtnem	FRaNHNF
inachtnem van	FRaNHNF
inc	H1_CP_L
inc .	K<^CVAR
incasso	P7I>_EP
incassobureau	eLGL>OJ
incassokosten	NC?FcLD
inchangé	:UQI@EY
inchangé .	>XQKEJR
incl	a1ROOQN
incl .	P:TQTSQ
inclu	UEZFLT?
inclu .	SJZHOK@
includ	ITYYJW,
includ .	NaNUNW-
includ february	?P_LBD=
includ ⏎	>_OKHW=
incluido	Q2aK:KV
incluido .	R?UM?NZ
inclusive	AXYGRG=
income	N.IIOHa
income tax	B7HGYFa
income ¤	BHKaWIB
income ⏎	BFLCHJb
increas	U8S>[HL
increase	1MZaGAN
ind	ZWNNFN@
independent	]]CHOE=
indeterminato	Q>;GUJ^
index	FSO@UGU
indicada	D?RWONV
indicando	nDO@<M@
individual	>FM@AKf
industrial	<D]SCKa
ines	X>A;S9]
infirmary	O<KKDJd
infirmary ⏎	Q<MKEMe
info	WXE?MR5
inform that	[]NKJL8
inform you	<YGPCWT
información	V@TJSNC
informamo	OR<>ZFQ
informamo de	RX5@UGK
informarle	@S_MGOH
information	>EL3J?r
information .	E9KDCCh
information about	a<UNJOK
information ⏎	HFF>@Dm
informiamo	:SXH<L[
informiamo che	:SXH<L[
informon	JCdOLOH
infortuni	E2aIXJ?
infringement	NAJ<eD:
infringement ⏎	LAL>cE?
ingangsdatum	8bSG;FB
ingebrekestell	aIIOIOK
ingiuntivo	aJGLFNH
ingresar	aHICPND
ingreso	ON6a>W2
ingreso en	TJJZ6IB
ingrid	:PVYVVM
inicial	SBVXHJ>
inicio	G[XKCJ:
initial	XXUJ@CE
ink	EdMKHR4
inkl	M;Y7T@X
inkl .	M;Y7T@X
inkomstenbelast	OCF]9D@
inleveren	9f;244a
inmobiliaria	<UPBMK[
inner	SXC<TA=
inner harbour	fWJE8J@
innerhalb	Y8E@UEa
innerhalb eine	_@M=SF<
innert	VJHWRB5
innert tagen	WLJWLB6
ins	I1ZX7^G
ins .	LBJZ@KX
inscription	RWH@VX7
inside	;a@6QaO
insieme	NK:XPDY
inspect	%b2PW<M
inspect and	6ZBGdD5
inspection	EaBN38W
inspection ⏎	@IGaGAY
inspector	B^;B>?_
instalación	EKIDaMG
install	4h;<1_E
installation	94MOcaQ
installer	Y_OM7G:
installment	q3A%X@%
installment agreement	UEM<YL?
installment of	n>L:9H8
installment ¤	eAD3RB=
instalment	h0H6gA(
instalment :	KKNC:Nb
instalment are	gFM9OJ:
instalment due	aEMHSMA
instalment is	h<V?@LB
instalment may	eLMK>LI
instalment of	ND;DaNA
instalment ¤	N=T^CAI
instalment ⏎	l?G=HAD
instead	2GHTNMi
instead of	6KRUCSb
institute	Y;Ga=HF
institution	>^B@TYP
instruct	k3>TO@4
instruction	"TYPb1L
instrument	P5aDKGa
insur	AmO@8R>
insur .	[IEIDa?
insur :	8aN;9HW
insurance	Bt@G0NN
insurance .	KUBG?SW
insurance broker	IY@?R[8
insurance company	@^IAEMV
insurance is	JQ[JHY@
insurance paid	MLLUWM4
insurance plc	Go1JGLD
insurance policy	9jDE?K;
insurance ¤	MLIZ8HV
insurance ⏎	GjMP>4>
insure	:EHNJ^Z
insurer	?XPGa;>
int	YRD<QHR
int .	ZSD=RIN
intend	<QZa@FE
intend to	>UZbBH6
intende	NE]F?JR
intende tacitamente	L<aMHNI
interes	d5VE=T<
interes .	aABGGWC
interessi	V?OWPJ>
interest	bAAc"AO
interest %	VUDTLJ<
interest .	YUVEOS.
interest at	]UQANA2
interest free	dWDAAS6
interest from	R@I]:BI
interest is	V=XUHMI
interest of	W7R]NF3
interest on	PQFYC=Q
interest paid	A<V:>Kg
interest rate	_RZ5EG?
interest runs	l?M;DE=
interest ¤	Y:FR6FY
interest ⏎	HWU=?JW
interim	MFI_?E=
international	7Pa7[^K
internet	D_@TVK?
interno	aGFP>EF
intero	W=XBQI@
interruption	HN@FEEc
intervento	HGaMINH
interview	JTFHR?Y
into	5[at,H6
into a	9[dE9N9
into your	,8C~"=4
introductory	@^@GDZ<
intérêt	_UI=JC<
inutilmente	fK@MINM
inutilmente tale	aLDNLON
inv	M=DJg70
inv ⏎	OGM7cF=
invece	OLZEKU<
inventario	N7L[@JU
investment	=QE<DVa
inviare	@PHEFA]
inviata	JAbMANJ
inviato	GXVV=JA
invit	8;FW@Qd
invit to	C<JHKWa
invitation	M3+:SiO
invitiamo	jKAK;NK
invitiamo a	eLGL=NL
invoic	a:aFCNP
invoice	hBC6[J7
invoice .	:PKRIYV
invoice :	Q>HBb=9
invoice date	lDI70_F
invoice due	4BL=oF9
invoice for	u==2E/5
invoice number	FHNC1Fe
invoice of	m4FRJ<;
invoice ⏎	lTE2<CM
inès	?BRaM7U
inès ⏎	@QT]OF@
inés	<<XG]DM
io	V;/VZCW
ipc	I=^CYKC
iqbal	FRSTYH@
ireland	L^PO7W:
ireland ⏎	SbAP:C?
iron	SNN>VBM
iron shed	EYJFZF;
ironbark	>RFNO_D
is	VUALM>[
is .	W#QUA5g
is about	<hPZEC2
is added	eELPLD4
is an	?aNLKQP
is april	Y=FIWV<
is at	fN<:8LF
is attach	?aGSaA1
is back	6S]A=YL
is being	"Q-aPSR
is betaald	a9S;NF=
is bill	^MUL=L@
is book	TWJ447^
is by	]FGT<?N
is cancell	T)J2g:Q
is chang	5N6@mE:
is charg	H2lJZJ9
is clear	j@JALH=
is clos	2cOI^7H
is collect	aVKG=@:
is complete	3>>Sa;_
is cover	P_R77EV
is due	RTIX5PQ
is een	IUII:GZ
is enclos	ZJS3JCX
is er	FBXB<H]
is extend	K1pNJK6
is february	aR;HP2C
is fine	g9RC;HO
is fixed	FKVT]H;
is for	1EPM_Ca
is free	==C=1]h
is geldig	<bPKFH>
is gesloten	a@MI=LU
is gett	IUA==P]
is going	OJ;bV<3
is gone	:U?VWBR
is good	+xG;.3E
is guarante	O@IAc@<
is held	E:VCUYT
is hereby	;ZCEGL[
is includ	O6YaaB3
is january	76FXQO_
is left	Cj=@XD4
is lost	MhM;:95
is made	V[RE@HG
is march	_8FAW:L
is more	?YTNJLW
is nearly	+lWO4G(
is need	0CLWb;Y
is niet	U^LH<K<
is no	?U<YS9T
is nog	bWBGBJ?
is not	9aRKUOO
is noth	"3Q_TEg
is now	RA?JW4U
is off	Uf8U>?H
is on	6(BLada
is only	Or86/F*
is op	TS-?S@]
is open	T1RT=6^
is order	YFLR;GN
is out	IM^EYK=
is over	IqP;DM"
is owed	1@HZLHa
is paid	[U@S?7J
is payable	J2NUOD_
is r	d=L8ZD7
is ready	I-P2F:q
is receiv	p3V<CJ8
is register	QaEL>FK
is renew	=-~KEF#
is requir	NUR6Q>O
is right	3PB]9D^
is set	?X>=HC_
is spent	UgF;CD6
is still	WD4I.Hd
is switch	GlAM:F?
is taken	I7T@/@k
is that	LTaJHV?
is the	@^WDRPB
is then	LNbMZJ:
is to	]=AL<7^
is unpaid	j@HC;HQ
is until	[UTDHJ>
is up	Ga^/HJ?
is valid	=XgDL9:
is van	YXPKEL=
is verlengd	UH4GVI]
is void	aIFFRI7
is wait	9;JY>^T
is withdrawn	JDHAbDM
is your	1NPjWL.
is ¤	~:9M55+
is ⏎	f;C<8FQ
iscritto	]TRP7F7
ish	UH=>:KW
isle	9[E]NGG
isn't	dMA]"LG
isn't paid	oCCA:I@
issu .	B>W<eET
issu :	FSRE8G_
issu at	H:VKGMb
issu by	JWK_>IF
issu for	8aBC?e=
issu on	V_KW:D=
issu ⏎	WZG>N@F
issue	KYR<MBR
issue :	@aTDIJO
issue date	aPGU+DJ
issue of	6HYDUVS
issue ⏎	AiNHGI6
ist	VZEIR;K
ist .	g<IN1FW
ist ab	TYaBKA7
ist am	THR9R8T
ist bei	N>DVaI<
ist bezahlt	QIZ?:IY
ist bis	[ZOL.>D
ist damit	8CBRgD=
ist dann	;aXLHM<
ist das	J4bHFMa
ist der	a@]F;>M
ist die	bNU8GG<
ist es	]W?CDX;
ist für	CO@C[I[
ist ihr	SOT?VI?
ist im	Q_RO<F3
ist mit	BQZH?EN
ist nicht	>P7H_@a
ist nur	Bc=GVH@
ist ohne	U?RJOMU
it	aXHSA9J
it !	U:C=Q;b
it .	OTDSB9[
it :	bPFC8JI
it ?	MDgPCQ.
it a	K]QR@ED
it again	9bMIU>H
it all	X5Q[?BR
it and	]NbL/8E
it any	GHS@[GO
it arriv	kHL;?KG
it as	?FPV_J9
it at	^QVW6V*
it back	5Z2UQ:]
it before	Ua6DWS'
it but	YQDB>a<
it by	^4FR%%l
it came	2RHgP?>
it can	>^>Q4^8
it can't	=[@[FHH
it come	aP5P59T
it does	8_8e@HJ
it doesn't	NG2XZFT
it ends	AMdJCE-
it finish	>IGG1Dh
it from	RTKKYY9
it goes	EPQ^O+G
it has	QX>KP;R
it hasn't	N]?R=EM
it if	ZFBX;CU
it in	PEPTS*U
it into	B[If;K8
it is	T_[;D>F
it isn't	IXMn2:"
it look	]8B=^C=
it may	OZ:ADJ_
it must	_CJDWH?
it no	K9aOBIO
it now	<HCB5Gi
it off	VPW:[>6
it on	IEKdT'G
it online	NXFHA>U
it out	[DJQR6L
it over	B_LZT>.
it reach	gHCIGFD
it renew	<"AK2Gu
it right	NLOU[F4
it runs	G^_K>H(
it should	LABl;@;
it so	kLD>;CE
it stay	@S?a[D3
it stop	JkCM7K>
it the	RJXC:>W
it then	T;cEKFN
it this	Q<EEVHY
it through	fMHC><B
it to	_VJ[0'H
it two	D=kNaM8
it until	Lb1Z1R@
it up	]AaT'6Q
it was	LUBRU3K
it will	JEH9]VR
it with	TOL]6>M
it within	XHMWRF<
it without	O^P@[C1
it won't	[L.MSBW
it yourself	^LMF;KU
it ⏎	PMLHWW9
it'll	9QDaYO?
it'll be	8N8jON<
it's	OiQK8GB
it's been	7RFU9]N
it's due	WWTU@G7
it's gone	9OUA>QZ
it's the	IZaE<=C
it's your	)R2_aS8
it's ¤	XULFOP)
item	G<CZR,a
its	:aP^?:M
its end	3pJD@C6
its mot	GeEJGI@
its way	<FRmT3(
itself	a;M*T/[
itself .	S;R?V:a
iv	U?EC=EZ
iva %	K<4SNU^
iva compresa	ZBKFTL?
iva incluido	>>]MANZ
iva ¤	JAEDbKB
iva ⏎	@]UI@IA
j'ai	[9KSS@@
ja	AQbRJ?D
jaar	E2vW=HD
jaar .	B"rQ[I5
jaar aan	S:bKGH;
jaar en	Tf5X@M>
jaar lid	OBYJBZ@
jaar op	F?[KDKW
jaar tot	M:OKPNa
jaar verlengd	T?aNRM:
jaarlijkse	YJLI@LX
jaarnota	]H@V:LH
jab	=T97O;a
jahr	Q@fIL8>
jahr .	;IgAMDM
jahr weiter	G9dMIMF
jahr ⏎	W:IYJG;
jahre	=EZVUOK
jahre .	F@Z^CKB
jahre garantie	NQ@WQS?
jahren	GOY=6E[
jahren .	RAICCLa
jahresabo	5LiFXI>
jahresabrechnung	aC?T:CN
jahresbeitrag	_471d82
jahresbeitrag von	TAEBa?A
jahresgebühr	CCZ>aHH
jahresrechnung	MJ?JaNG
jan	a:8Gd9T
jan .	ZDKWR8D
jan :	S3a;P:[
jan ?	p>BE9?7
jan am	IK>^;:^
jan at	^4PK4K[
jan feb	]?H<H>U
jan is	R[F=X@9
jan jan	;<>_HKa
jan mar	oBGC5F:
jan or	XH]A?I?
jan so	O5D4h@K
jan to	D2?KQaX
jan ¤	K:=SaF"
jan ⏎	QO7HbI>
jannik	VTG@TH<
januar	W@BNFRW
januar .	]LG>[G?
januar :	K>XJ=YR
januar auf	L=8b<@W
januar bis	JMKF8b@
januar in	<NQYCFU
januar ist	:QABUH_
januar uhr	cNPA=D3
januar und	Ie6YD@5
januar ¤	U^LH@L:
januari .	EXaTP3/
januari bij	Y<NKBM[
januari en	T]58MaC
januari om	L7NE@Gc
januari op	6<ShCHQ
januari tot	Q:DQ9YU
januari tussen	C:QDTE[
januari uur	5Ke@=[7
januari van	UAT>ZI=
januari ¤	5=J_QVV
january	N6GTQUa
january !	E<OHFXU
january :	BLO9fHH
january ;	LE[CN7a
january ?	yB:G/26
january and	9S;IDgU
january at	HAQ6FRa
january between	<S_R9AQ
january february	B>IG>Va
january for	9FYW7_G
january has	8UKPdI5
january if	2PI8^4b
january in	b<C=5@e
january january	A=J@=?k
january no	=;PFG[W
january on	8SR?aXL
january or	a&^0JQD
january otherwise	YQLH?Y>
january please	dFH?>EN
january pm	KPT>5L[
january r	aFICTC9
january so	O+A0RjH
january that	KXVFRB?
january the	T"F?UMd
january then	ZCKM<a=
january to	3SYG4bZ
january we	aOGQCGF
january whether	F?XTDE]
january will	_;Y=V=5
january you	77b7W8_
january your	c:RM6BO
january ¤	c0CHLM<
january ⏎	VD@AGNc
january's	PPIa;W<
janvier	M>PLTMT
janvier .	ALUNa0Q
janvier :	K<RWRW?
janvier au	M<JFA]X
janvier entre	H@dMKOF
janvier est	=DRGcLF
janvier et	DRa8JOO
janvier nous	N>W<PEZ
janvier pour	H:KVAWW
janvier sur	F<WO]G>
janvier votre	[?UB9B@
janvier à	[3d;KQ1
janvier ⏎	YJK-YKK
japan	_XNOGH<
jardin	_VJ@@V:
je abonnement	M@_ISK@
je contract	T9?X_KF
je dat	SUa@:B6
je gewoon	GSDE_L?
je hebt	BUUVQJ@
je het	^SGB?AT
je hoeft	7IFQjH3
je krijgt	MQ:Y]IA
je kunt	aWK:RG=
je ne	e/UES:?
je niet	[=GNILY
je nieuwe	A<RW]JD
je niks	=JXJYFD
je reken	5<P_ZF<
je vous	i1EOF@O
je zit	W@@HFYZ
je ¤	[Y;@SHI
jean	aIG^H@<
jede	M@KIZWC
jeden	aYBB=TE
jeden dienstag	OV=HRKU
jeder	bG0:6aK
jederzeit	L9IEQXa
jederzeit mit	E>NGUJ_
jeevan	V:KUWNE
jens	MA6HfKC
jess	V=RDMHX
jetzt	cLF,L9Q
jeudi	HSaO@U<
jeweil	O9k;PF:
jeweil ein	J@dNGNF
jeweil um	];[IJL9
jij	R8aD9GU
jim	]KQB=BT
jo	)WTHVA^
joan	L:ENa:Q
joanne	JLU^EM?
job	]N.]@4J
job :	FSCS8:]
joe	U/Z=V5W
johan	SXGTYN;
join	%2IPJmZ
join fee	F<?G@i9
joinery	>WFENA_
joint	MZ@L2DZ
joke	VLQ>@BX
jona	LLX:]:H
jona ⏎	T<WATFQ
jonna	OYYW5B2
jonte	P>B?^CO
joseph	:4KYRG_
jour	a;MFG[K
jour .	SNUA@OV
jour aprè	Z@MCWKC
jour avant	?5jGVU7
jour de	^?K[1S9
jour ouvrabl	S;YJVKE
jour pour	iD@L>JD
jour ⏎	eGXI:G;
journey	HFBWP8X
journée	L:B?ANa
jouw	;KfLAI<
joven	?n3BAB:
jr	aRFISI@
judge	a@LGDLU
judgment	JPJH]@L
juev	SJSOG;V
juev de	ONW;J;W
juillet	aKY@3=V
juillet .	ZRV:<BP
juillet ⏎	FKWN@GY
juin	FOn>C<=
juin .	<?kDRE?
juin et	OTdLAK4
jul	pCEA*@X
jul ¤	oHJB7F9
jule	K2Z<QDa
julio	N;N<PB^
jullie	@WK?MA[
july	TNLJ;.c
july .	_1_VC4N
july and	SV>VAGQ
july at	CYJX@LT
july to	b8JaI@B
july ¤	cAM;VHA
july ⏎	DR=?G8i
jun	LcA@81Z
jun rs	_>JZ<C4
jun ⏎	JTL?SJS
june	>E]>>Mi
june .	SIR6KNW
june ;	Q=DKOBa
june and	F4rO3LL
june to	?ZHFRGU
june ¤	P8EUPWA
june ⏎	8^<1>Bl
juni	YNW4=SI
juni .	:*pP4Y2
juni und	FZXEKI?
juni ⏎	TWN@JT:
junio .	QTJJXL<
junio de	?Xa>@CK
junior	i7RKDD?
juniper	RCG=GCc
juniper court	R>IC?M_
junta	f4?7^?8
junta del	RCFDaI6
juridique	P=SGaLD
juror	4?L^BEf
jury	24Ea6;r
jury service	86FV8An
jury summon	?AKJLFf
jusqu'au	5Nc0E[M
jusqu'au .	NAN=IM^
jusqu'au avril	NaN@9NK
jusqu'au décembre	K?S<6c7
jusqu'au er	A>NL^J:
jusqu'au février	8LdUIDI
jusqu'au janvier	QNP8K_4
jusqu'au juin	JOnJ@C/
jusqu'au mai	GTII?H^
jusqu'au mars	EFe68:P
jusqu'au ⏎	X8FDZVJ
jusqu'à	LMZ>2_F
just	4aUCaW@
just a	MeQJ?D8
just after	D@SAdK?
just to	O]QA?>J
just ¤	<>FBEi?
jährlich	:7dB<@Q
jährlich .	CGcKHM8
jänner	a;WIQ>?
jänner .	bDPIIMC
jänner uhr	>QYIBIR
k	N_0NL<Q
k .	PW?U?>Q
k ⏎	KbA^4N@
k:after	YeQ=FE;
k:after already	<cHKGJF
k:after amount	T]FT9H=
k:after bill	r@AQ5L>
k:after by	Ia=7M:X
k:after can	PUVKRJ>
k:after cancel	aMEE@[=
k:after closed	A59AN]d
k:after contract	T=aMGNF
k:after dated	VUV;,PK
k:after day	EbE?U@N
k:after debit	C@aBbGD
k:after ends	[a>DGT?
k:after from	<OYE;a3
k:after goeson	XXYB@@/
k:after if	WNN80WT
k:after itself	9?nEVH:
k:after lateby	^9V4;XU
k:after leave	>k4IWKA
k:after money	o=TL>D-
k:after month	NYPa&;1
k:after must	B7aMWDa
k:after new	CZaZ0Q<
k:after not	Kv<5E<=
k:after owed	a2Y=RF.
k:after pay	WCNaC94
k:after please	8T[DBG[
k:after price	@A7<PJf
k:after received	cEMJ?NT
k:after renew	=;UF8D]
k:after rent	6OQKHM_
k:after send	>OZ>^HB
k:after starts	]TKG>W7
k:after tell	Y[E?4CS
k:after visit	AYSDVG?
k:after we	ZZS(JS6
k:after year	GWgA?Q5
k:after you	:iZTL<:
k:already after	L7jJ=ID
k:already bill	P@BHUJ]
k:already by	J>_?4ZT
k:already cancel	^?YLBNA
k:already dated	V=OLALa
k:already day	JMR7J@]
k:already ends	JIXK>LY
k:already from	_ARUER*
k:already money	dS7G7QL
k:already month	@__9.NA
k:already must	N?HLDLa
k:already new	P_FJ?TB
k:already not	_F<PZDK
k:already owed	DDCGa[;
k:already paid	fV5T=@F
k:already pay	K8KMUWS
k:already period	PI=KWOZ
k:already rent	BbWH?OB
k:already send	ZSRQ2CK
k:already subscri	6YQJOWB
k:already tell	J7VRHSW
k:already we	D=QT^@T
k:already year	;=oO%ZD
k:amount	l<:Oe>D
k:amount after	p;F@6EH
k:amount before	]8VS3AQ
k:amount bill	M;O8TD]
k:amount by	~0>D5;<
k:amount closed	<@[EaLG
k:amount dated	Y5MREKa
k:amount day	N<=[YB8
k:amount debit	63T2lCS
k:amount dunning	MEW^:I@
k:amount ends	L]6QLCO
k:amount from	KM:Jf;8
k:amount if	aZO2K>1
k:amount instalment	M[>[PB;
k:amount insurance	3fDLU@K
k:amount lateby	j:6RBE8
k:amount money	X>><h@U
k:amount month	C[WA:EW
k:amount must	[KK=YH;
k:amount new	EKP@bGE
k:amount not	d-,BaPA
k:amount notice	CZG<ZZ@
k:amount owed	e=BXM?3
k:amount paid	LNS@c@3
k:amount pay	lC;Q1MQ
k:amount period	BZYNVM<
k:amount permit	<]GBWGK
k:amount please	mNH6BI;
k:amount premium	ASC?YIY
k:amount price	XBEC?VT
k:amount received	=9D2q@5
k:amount refund	/DKjZJ6
k:amount rent	':K4bFd
k:amount send	b8MLBHR
k:amount subscri	TUNC<IU
k:amount tell	N4H[VBF
k:amount we	a9E?Wa:
k:amount within	a>BZ>HS
k:amount year	]_?PAFA
k:amount you	FA#oaP-
k:apply	8SKMQL]
k:apply after	MhEO:F2
k:apply amount	UIL:aJ?
k:apply before	DT??9^Z
k:apply by	aU@</XJ
k:apply cancel	72dCXWA
k:apply dated	:RI=]JT
k:apply day	CRMX<UR
k:apply from	Q;IBW[S
k:apply if	UaJGSE@
k:apply money	X7DZ>XN
k:apply new	:jZIBC<
k:apply not	NDH:;X^
k:apply notice	dBMBCMB
k:apply owed	@MLJAYZ
k:apply pay	N9CNDBa
k:apply please	aCKUBKG
k:apply premium	O3EcB8R
k:apply refund	@>FYWKR
k:apply renew	C^SDAA9
k:apply send	;6Z?Z^M
k:apply subscri	VXFD?IT
k:apply tell	@bH[<=J
k:apply we	O:CJTO_
k:apply week	AUUa=BL
k:apply year	ka@97@:
k:apply you	8HTIbFR
k:before	TOX=<XP
k:before after	S:8JCTl
k:before already	^5[Y9D;
k:before amount	WPLJV?1
k:before bill	gECFJIE
k:before by	O>>05e_
k:before can	R9F:6[a
k:before cancel	A(Y=Q<X
k:before closed	FIG=@ZQ
k:before contract	FNeKDKE
k:before dated	GrJC0R%
k:before day	FmON=I;
k:before debit	T^aF;J<
k:before discount	dMJCAPG
k:before dunning	U=QKVKK
k:before ends	JPtFE;:
k:before form	bCOKDFF
k:before free	W6OC>VT
k:before goeson	CLaYN>2
k:before guarantee	NK]GXD?
k:before if	OZ]QLF-
k:before instalment	MT?P^F=
k:before insurance	P3aU<ZQ
k:before itself	OYH=<JY
k:before lateby	F]aBL=-
k:before money	Q6]L(]L
k:before month	Xb@5@Z;
k:before not	DLKC^a4
k:before owed	8JTKgHF
k:before paid	ZX:;NEJ
k:before pay	D*IFHdY
k:before period	^EZH?K=
k:before price	BDaG7RU
k:before received	f8aF8KC
k:before renew	2FuEI@(
k:before send	NOL:9ZP
k:before starts	a;KBUP6
k:before tell	IKZG=aA
k:before thanks	NYDBG;[
k:before unless	FZ^@:>E
k:before visit	a6MBUY6
k:before want	jJI?<E8
k:before we	j?OBEN@
k:before year	TQj:&J?
k:before you	QAb9YGB
k:bill	e:F<n<>
k:bill amount	X8=f?7D
k:bill before	RA?CaF?
k:bill by	N*]O]C@
k:bill can	ICQBAHe
k:bill cancel	9DCFkKC
k:bill closed	YW9CLE@
k:bill dated	b4??=X]
k:bill day	Y5aPQC2
k:bill debit	pIVC-LM
k:bill deliver	PCQGa@D
k:bill ends	B;F1oLK
k:bill form	]>LKRKC
k:bill from	bTV+P6B
k:bill goeson	LHGGaG:
k:bill if	_DN>ZD4
k:bill instalment	VAQC2VZ
k:bill insurance	]ROODH8
k:bill money	dG="i.@
k:bill month	HQT?^L=
k:bill must	PFaH@MT
k:bill new	iBHGBJN
k:bill owed	BA:%x="
k:bill paid	;8VOgF9
k:bill pay	PCL+i61
k:bill period	WD9UZ>F
k:bill permit	CaVH@C:
k:bill please	eFFCJH=
k:bill premium	I?NEaIF
k:bill price	Z@OE8H[
k:bill received	@CNJbMG
k:bill send	UAU>OMW
k:bill subscri	a9PU9JV
k:bill we	PNCLZ@L
k:bill within	MPWGUK@
k:bill year	V;I<OMY
k:bill you	a=LG^E9
k:born	7V?U%Cn
k:born by	<bK<>BP
k:born can	89GCR[a
k:born dated	GVBS?EV
k:born not	NFL@DAa
k:born permit	NJIC>G^
k:born we	?QI;<?e
k:born you	BC?V:Nh
k:by	MRUG=YU
k:by after	VTg<9=@
k:by amount	QQF,SMQ
k:by apply	EMU6-N]
k:by before	OBYX%VL
k:by bill	]>PAUJ;
k:by can	VVJM7@T
k:by cancel	R8iEON"
k:by closed	CVO7K[L
k:by contract	T3r>XB3
k:by cut	O:KD;Va
k:by debit	@2S6g=_
k:by deliver	81>DUlB
k:by discount	^1I=EYL
k:by ends	eNQ5IAI
k:by form	ZO:O,PU
k:by free	KUD55eB
k:by from	ORHY"_I
k:by goeson	I@eT0]=
k:by guarantee	?^D;^9O
k:by if	VK[J:?S
k:by instalment	p:D17U/
k:by insurance	_PU=T6>
k:by itself	RFM6ZCV
k:by lateby	FQHZ=ZL
k:by leave	RAWD8SW
k:by money	l=85QJM
k:by month	f-bQFR5
k:by must	]SLM3>F
k:by new	CSZM/Ea
k:by notice	AEcEI9N
k:by offer	DSJ@E]T
k:by owed	<PO/tP)
k:by paid	f@=(W1K
k:by pay	]%7_4]H
k:by period	YKaDHE6
k:by permit	<C[?hBE
k:by please	P"9GSPc
k:by price	;SFJHWa
k:by received	A@[]FZ6
k:by refund	ZZD>4TM
k:by renew	Ka[>N1)
k:by rent	_J_=6BK
k:by send	a1AAY7W
k:by starts	d.aK2PN
k:by subscri	FIbS;>O
k:by tell	JGPQ=D]
k:by thanks	Z0I/ZX>
k:by unless	q9R,8T<
k:by valid	KFhI?DN
k:by visit	aJWB6W7
k:by want	aZa8594
k:by we	OFHL@[[
k:by week	FKeGDQF
k:by within	KTM[?EB
k:by year	QAi4MHC
k:can	WZG;=Ka
k:can after	:VO5JPZ
k:can already	Z:SW8XD
k:can amount	POMO5Ga
k:can apply	OT8W:YG
k:can before	XPC;Y6S
k:can bill	AEPGLLa
k:can by	JYPKE?Q
k:can cancel	>0]?JB_
k:can closed	/JiBWa<
k:can contract	RJWI;JS
k:can cut	dQCJKL@
k:can day	8,Uc<;c
k:can debit	dhIA3D0
k:can dunning	QCQG=Ha
k:can ends	FPVI/Ga
k:can form	YJF>XW?
k:can from	2HkZ3@T
k:can goeson	Ua=<S;L
k:can guarantee	YLCF>B[
k:can if	aRS61:O
k:can itself	K>cL3>W
k:can lateby	I>W=MEa
k:can leave	B5l7SPI
k:can money	X@JaFPD
k:can must	EIM:<]T
k:can new	PaGCOQ;
k:can not	Zg9G(BU
k:can owed	BfM?aJ.
k:can paid	_8aX;I?
k:can pay	r<5@FDI
k:can permit	^aALAM@
k:can please	ZTMNJ;E
k:can premium	aGH68Aa
k:can price	d@J>5aI
k:can received	:OMaEaF
k:can refund	@GYZDMS
k:can renew	%y*7BAZ
k:can rent	;PeGDLH
k:can send	GTM.Y1V
k:can starts	FDK<>eK
k:can subscri	<PVIaIJ
k:can tell	>=UVH:d
k:can trial	BkGBEC>
k:can visit	1_^AUAB
k:can we	_Z.D@6[
k:can week	7eLD>8H
k:can within	W:ONTET
k:can year	MDaTK=S
k:can you	TO?2QP^
k:cancel	@+v8k4I
k:cancel after	99GKVFe
k:cancel already	L^?JZMD
k:cancel apply	::gI_H6
k:cancel before	9Qk89-P
k:cancel bill	,@P@uB5
k:cancel by	""~IQ%U
k:cancel can	[MX528T
k:cancel confirm	A67BbFU
k:cancel contract	ZH_=SD-
k:cancel dated	F>TFaMU
k:cancel day	O*g=TY)
k:cancel ends	C*M7_^O
k:cancel free	V77@37j
k:cancel from	XUAP[<*
k:cancel goeson	E-dDZC1
k:cancel if	Xa@FJI8
k:cancel insurance	dA<Z9H@
k:cancel lateby	=,rDBCC
k:cancel money	K@ZEaB@
k:cancel month	>A?C_Mf
k:cancel must	?DrCMD*
k:cancel new	N^QDPI1
k:cancel not	:]?5GEg
k:cancel notice	RJR>;BV
k:cancel owed	;KUDjJ6
k:cancel pay	@WNF^MC
k:cancel please	M@9XZHM
k:cancel premium	Q=[UTJ;
k:cancel received	?T=GcL:
k:cancel renew	4H|D3G%
k:cancel rent	KXU@NK8
k:cancel send	DZLGaL6
k:cancel subscri	84TEZIX
k:cancel tell	DFlFQE:
k:cancel we	]f::a60
k:cancel week	J6OKGKZ
k:cancel within	LM?JaHT
k:cancel year	O?Zb7H=
k:cancel you	i4M1l>1
k:closed	QJM35]a
k:closed after	Q[NFQV2
k:closed amount	BP@6J;c
k:closed before	>HH@aEU
k:closed by	M5f:1N]
k:closed can	Y9HFBE^
k:closed day	RBa0N@V
k:closed form	LALJEFb
k:closed from	RNG95ZR
k:closed instalment	=]NGKY;
k:closed insurance	?DcNENY
k:closed lateby	a6^LFKH
k:closed money	i.@PG;G
k:closed new	HaaYN@2
k:closed not	f8PC<DO
k:closed pay	BTGGAe>
k:closed please	T:]LHX?
k:closed renew	FVJF=UO
k:closed we	ALPI:Z[
k:closed year	@X??QXQ
k:closed you	IaM2PIP
k:confirm	"?>Ct>i
k:confirm by	9TKB8=e
k:confirm dated	9REM0Eg
k:confirm money	8>H-mSG
k:confirm received	9V;@[KU
k:confirm tell	H>VLIN^
k:confirm you	"7RRuT=
k:contract	?bc=G8O
k:contract after	?aGKUI=
k:contract already	c@DDQKB
k:contract bill	TARB;M[
k:contract by	5RT;T8N
k:contract can	R.RI@Ha
k:contract cancel	iGARPA1
k:contract closed	HSaLEJG
k:contract dated	8Wd76GD
k:contract day	VQRG>II
k:contract dunning	AIjMKM8
k:contract ends	@Lj8ZA?
k:contract form	UGEAK>]
k:contract goeson	F;dDQEO
k:contract if	XEZC0ET
k:contract insurance	HZWJAI>
k:contract itself	?aTCLHE
k:contract lateby	9P^DQFT
k:contract leave	I_ACZF6
k:contract money	CkWD835
k:contract month	EKhKPJ6
k:contract new	3ebG9J0
k:contract not	+c4A[@f
k:contract pay	eI4_B4)
k:contract period	KaYM;K6
k:contract please	He5DXF2
k:contract price	bUWE?<0
k:contract renew	IAfG&>V
k:contract rent	-pI?9GG
k:contract send	b:C]7G:
k:contract starts	0f'B5Ew
k:contract subscri	>a?MELZ
k:contract tell	2SjFIG?
k:contract we	PR[J[C(
k:contract within	[U@LTLH
k:contract year	PSXJ:MM
k:contract you	HaJ;^C:
k:cut	j58;PSY
k:cut by	L5WBa?H
k:cut can	aPQJ?J@
k:cut day	e=P:P?H
k:cut ends	P@CEDaI
k:cut from	ROTG7DZ
k:cut if	aJ?DUHN
k:cut money	aEKEUH4
k:cut month	8Gd_AMB
k:cut not	h=5FPER
k:cut owed	fDAY9J>
k:cut pay	W?FJCXS
k:cut we	g5@HDOV
k:cut year	H?WYZC;
k:cut you	ZH0AAXa
k:dated	IUCGX?[
k:dated after	TfLA8E:
k:dated amount	PDAKa@J
k:dated apply	>UEA:[W
k:dated before	<JFBC?g
k:dated bill	E1ME^D[
k:dated born	8aEF9J_
k:dated by	ZX8-S6E
k:dated can	8HJ1QQf
k:dated cancel	H<UFWUS
k:dated closed	aCLI?IQ
k:dated day	JRQO;JZ
k:dated ends	K~A59N4
k:dated form	_O^M:NI
k:dated from	>BS[9YR
k:dated if	VUJ^/HE
k:dated instalment	KH=HM[U
k:dated insurance	@SEOLI^
k:dated lateby	^K[H*DL
k:dated money	GQ?&g6T
k:dated month	P3hCQF;
k:dated new	Xh0@J;7
k:dated not	SI=Ce@G
k:dated notice	@0C6LFo
k:dated owed	~5>ID@*
k:dated paid	FEKPaK9
k:dated pay	b7CSNBF
k:dated permit	H4YGIHj
k:dated please	UYG@=AP
k:dated premium	Jb?OB=K
k:dated price	IaCG<GU
k:dated received	O9F<aHH
k:dated refund	=<FMG?c
k:dated renew	9eWQAM.
k:dated rent	CO8>XI^
k:dated send	Y<@MECZ
k:dated thanks	T=R@VKE
k:dated valid	IrKKCE2
k:dated visit	aNZT3B9
k:dated want	[]M?BEB
k:dated we	*>RQXCq
k:dated week	:AKXW?[
k:dated year	WNR7KET
k:dated you	FJNaaL7
k:day	QUNF@RV
k:day after	^S>;K9Y
k:day already	d/Y?<GL
k:day amount	qBBL2@?
k:day apply	R8TBZEK
k:day before	DBpHMEC
k:day bill	TWG@NHO
k:day by	M?W_ELG
k:day can	9EJRW>b
k:day cancel	TGWBVA8
k:day closed	U>DSLYL
k:day cut	^BQIPB@
k:day dated	OXOF;BP
k:day debit	LIEB26f
k:day dunning	aCGE?IY
k:day ends	JMA<L_G
k:day free	>AOJaRL
k:day from	XMLS?[A
k:day goeson	5EOFATa
k:day guarantee	aLCE;[H
k:day if	SJYC4IZ
k:day insurance	QW<AQFN
k:day lateby	D^*<M4b
k:day leave	^K?BCEZ
k:day money	LRGY;^9
k:day month	OS=YY<J
k:day must	;aTGRES
k:day not	FNWP-dM
k:day notice	R@WUGIY
k:day owed	^CN<7CW
k:day pay	t@OA@>:
k:day please	KSQX9FM
k:day premium	c>aG@A:
k:day price	UIO=RT5
k:day received	aV3ARLP
k:day renew	GIfG;A5
k:day rent	KZLHUL@
k:day send	N:NZFQS
k:day starts	G=XJ@SZ
k:day subscri	MZJC:GZ
k:day thanks	ZTUI?N>
k:day unless	K<ZMWW@
k:day visit	;_IBUTG
k:day want	<aDJDIV
k:day we	@MUFVIU
k:day week	NcC=TAB
k:day within	DJaIELN
k:day year	QJdOAH4
k:day you	GbOQL=L
k:debit	NXO5eDF
k:debit after	]WQ<QE4
k:debit amount	HLA2RVa
k:debit apply	>YA@<XV
k:debit before	:QLQKc:
k:debit bill	bL;IQJA
k:debit by	HG-W@]W
k:debit can	5RNGf9M
k:debit cancel	fIM5A6L
k:debit cut	LTOGL]6
k:debit dated	j2=6B>c
k:debit day	5]_A8WK
k:debit deliver	S@La4C[
k:debit ends	FaX2QIC
k:debit free	Za=D=7M
k:debit from	LYJ2kC>
k:debit goeson	PFFL?Lb
k:debit if	8DoOE4O
k:debit instalment	XEQZ<JD
k:debit insurance	SLZXBK:
k:debit itself	a6R?SHA
k:debit lateby	FYRE]I0
k:debit leave	LeBSO7,
k:debit money	UVb)V<>
k:debit month	UF^?L@;
k:debit must	8WO:8a7
k:debit new	QJ]:WB3
k:debit not	K[H:]JB
k:debit notice	a=DGRDH
k:debit owed	C9DT_:S
k:debit paid	RS>PZF5
k:debit pay	I6C(iSP
k:debit please	k?E87?a
k:debit premium	;VNJTZF
k:debit price	QIVF@K[
k:debit refund	dMUH>ND
k:debit renew	7SFI9Hd
k:debit send	f%O1DF_
k:debit subscri	<]XGS@K
k:debit tell	a&hN.IT
k:debit thanks	?8>XOGd
k:debit valid	Cx9D='?
k:debit we	[?[NUK-
k:debit week	QaCC@D>
k:debit year	WUY7N<C
k:debit you	>MTAp:E
k:deliver	C5=ZCmM
k:deliver amount	eII@B8V
k:deliver bill	L_O@K@M
k:deliver by	9P=]V]8
k:deliver day	gY>J9LE
k:deliver ends	JOH>EaA
k:deliver from	?KPREa>
k:deliver money	ZAM4LY,
k:deliver new	cBND?GE
k:deliver not	GSR@Q]7
k:deliver owed	L9V]5ZH
k:deliver pay	]>FZ6S5
k:deliver please	<;E_3@_
k:deliver we	I>UaK[2
k:deliver you	F8;dHV[
k:discount	9?6ALsX
k:discount by	KON>YU8
k:discount debit	BUE@^X@
k:discount money	?A91XiB
k:discount not	aO9C<XV
k:discount pay	iEJ=7??
k:discount week	9@XNVZ:
k:discount you	.VLY;Sa
k:dunning	j?EGY>E
k:dunning by	XQjE7G*
k:dunning can	gJN@8@J
k:dunning contract	B>GFVNc
k:dunning dated	X@BCRJT
k:dunning debit	YED>WJK
k:dunning if	^B<HHK[
k:dunning insurance	fN<HMH<
k:dunning money	_4[JU;,
k:dunning new	9YFGUFO
k:dunning not	ZNIFL<P
k:dunning notice	J9D<0aa
k:dunning owed	gGDX>M>
k:dunning pay	QLKaMK9
k:dunning price	S@ECaH7
k:dunning tell	L<>H]B[
k:dunning we	SE6IbAK
k:ends	LvQ9FR5
k:ends after	HWnC/?'
k:ends already	CMQAJBa
k:ends amount	G:3KkFB
k:ends before	JJRPP;U
k:ends bill	N=[MWJE
k:ends by	5_VNK*P
k:ends can	NaJA@KG
k:ends contract	4To<5?=
k:ends dated	9j=;UO<
k:ends day	LhMTBB)
k:ends debit	^SS6Q8-
k:ends free	>XSLD@X
k:ends from	aQO2QKC
k:ends goeson	RSa;K6H
k:ends if	]CfELO/
k:ends instalment	RV<>NIX
k:ends insurance	QaNENS4
k:ends itself	3aX<9YI
k:ends lateby	AJaMQBK
k:ends leave	hM<=;G;
k:ends money	i@C[6DA
k:ends month	fUDLCA:
k:ends must	>RS?B?_
k:ends new	V)cJP@[
k:ends not	AiHKQ?C
k:ends notice	J5hMEMO
k:ends owed	UP9a8<Y
k:ends paid	<8?RiBC
k:ends pay	O>@P_@=
k:ends permit	LXTI<FP
k:ends please	bj-49:C
k:ends premium	MV]KAI?
k:ends price	0aYK[G@
k:ends received	/?H_]AB
k:ends renew	EaX;'8K
k:ends rent	L_H?5F[
k:ends send	N5_CBJ^
k:ends starts	A3_YAaP
k:ends subscri	;TdKFM>
k:ends tell	HJk9OV%
k:ends thanks	aMB:F=6
k:ends valid	;aFF>LS
k:ends visit	[P]BFL9
k:ends want	]W2IGHS
k:ends week	Q<L:aUN
k:ends year	4[fHBQD
k:ends you	QMN(f3S
k:form	=JEF>ak
k:form already	IWAb<M@
k:form before	18@NO_W
k:form by	"/OO%a~
k:form dated	>YDBUKT
k:form ends	CFFEDaB
k:form from	DR3R7Pa
k:form if	YJUW:@E
k:form lateby	HCDDXa?
k:form money	rNC"EM0
k:form month	:[K[KFK
k:form must	?EWC?Ec
k:form new	1dG;PE_
k:form not	GG=PGX_
k:form owed	W2TFJ>W
k:form pay	UGI;Z?Y
k:form premium	k==GBE?
k:form rent	aQ[B<=A
k:form send	6Q:5>:q
k:form tell	8aIJELK
k:form valid	N8VGLaK
k:form we	ZXTH3@M
k:form within	]<OBHGP
k:form year	a3OWG?P
k:form you	;PWHTKS
k:free	3F?10|a
k:free before	DaHH@Y3
k:free by	7(31L_i
k:free cancel	7364D-r
k:free day	?JQKGQY
k:free debit	??WZ?3a
k:free ends	:9]]9aK
k:free from	VYX:7CO
k:free if	F;J?DcS
k:free money	[.TLUa.
k:free month	@ZV=5MK
k:free not	1k583TV
k:free renew	8Z?IBFZ
k:free subscri	VNc;;F6
k:free tell	;S>CCh?
k:free trial	9Rc@=K:
k:free visit	MTBIBa>
k:free we	C9]F?cO
k:free you	Ma39KMM
k:from	GV?CGTe
k:from after	VW=@H?O
k:from already	YUN4U@B
k:from amount	aAG2aC@
k:from apply	ZEG:>_C
k:from before	?3e6f;@
k:from bill	aFXCJE4
k:from by	BXEC(P_
k:from can	?Efa-TR
k:from closed	9NNJ8=j
k:from contract	R1JG6Ao
k:from cut	>TMJ]AN
k:from day	_RD68TS
k:from debit	]F?9(aV
k:from deliver	]=QDZV9
k:from ends	3hKO+QL
k:from free	L3AFfVJ
k:from goeson	NUO@M=Y
k:from if	aC=SG6a
k:from instalment	@WW@a@9
k:from lateby	NTEQC0Z
k:from leave	SS>YBTD
k:from money	:1PFVyB
k:from month	LaAK/SW
k:from must	6UaD?C[
k:from new	7WKIITX
k:from not	B_XW"FK
k:from owed	;<OaCCe
k:from paid	MYBW>EP
k:from pay	9FETW2a
k:from period	]MVIHK8
k:from permit	PaKH=V:
k:from please	K?T=G?f
k:from premium	QKM@VDS
k:from price	E8QXENT
k:from received	c<;WQF;
k:from renew	7X?IZ@M
k:from rent	BYL;OBX
k:from subscri	=9fBNSY
k:from tell	YDN/E_N
k:from thanks	Q[YZBM8
k:from valid	E]L^16@
k:from visit	K:MD?>c
k:from want	UWY9T=@
k:from we	OJ3VHN[
k:from week	M>EJHY[
k:from year	.B^5=Gn
k:from you	LPV?a>Q
k:goeson	4Uu3QM?
k:goeson after	NeBDPC9
k:goeson amount	kEW9;JB
k:goeson before	I8o@[='
k:goeson bill	[NCAXF4
k:goeson by	;WVPNN:
k:goeson can	ac2JJH5
k:goeson cancel	O6TJ[H;
k:goeson closed	<UAH>T_
k:goeson contract	ITaI?L9
k:goeson debit	E<OC[XN
k:goeson dunning	dHJK>MM
k:goeson ends	VI]T9OL
k:goeson from	R]F<7=T
k:goeson if	/O_AJWQ
k:goeson insurance	?cDFME<
k:goeson itself	TGRH=JY
k:goeson lateby	NT>E^BM
k:goeson leave	VQ;KZHA
k:goeson money	CHb-PIV
k:goeson month	GPt:A@"
k:goeson new	3ElQ0AM
k:goeson not	GQR;aT9
k:goeson owed	dLANANE
k:goeson period	HAkFCF;
k:goeson please	:SWMKHZ
k:goeson premium	D>aLZM<
k:goeson received	G;^A]B@
k:goeson rent	U9PL^NC
k:goeson send	9[VCCU?
k:goeson tell	LVZCP>C
k:goeson valid	H]MHTH@
k:goeson want	5[SUAD.
k:goeson we	ZQVE0@Q
k:goeson within	U_EO?KE
k:goeson year	QLj9I<5
k:goeson you	;GlBDRK
k:guarantee	:aBCjAA
k:guarantee by	,Cp,h9F
k:guarantee cut	aGFLNLH
k:guarantee dated	I@MVYNR
k:guarantee ends	;WCAZAW
k:guarantee insurance	a]LM?M8
k:guarantee money	9W>a/K]
k:guarantee month	WLLQS>D
k:guarantee not	NPQS]V%
k:guarantee permit	JhHLDG8
k:guarantee year	WJ;X:M[
k:guarantee you	Bn42BUS
k:if	WLXJ@IV
k:if after	UKDS;IW
k:if already	]QKB<CV
k:if amount	q3BR=H7
k:if apply	WPHHNY:
k:if before	c?5BF_?
k:if bill	hBWD1H:
k:if by	a7K_@,W
k:if can	cWA3G;M
k:if cancel	ba;HTG4
k:if closed	i?=W;LG
k:if contract	?TfKDM:
k:if cut	G>OI[JT
k:if day	@PT[SEG
k:if debit	L<M2eAJ
k:if deliver	>a<]=HQ
k:if discount	<MQFYKX
k:if ends	XZ;<P=S
k:if form	;aGCWEV
k:if goeson	?XRBOEN
k:if itself	J;dMHNH
k:if lateby	8RcNL>J
k:if leave	NTS@>DX
k:if money	q@TBE;&
k:if month	d;QSEHC
k:if new	?]YHSHB
k:if not	WDcU&WH
k:if owed	P7ZRZG9
k:if paid	w6;L'O1
k:if pay	m%EF<@T
k:if please	_EPI=GS
k:if premium	hR;B7JP
k:if price	K>aTCHC
k:if received	_[G-@AT
k:if refund	L;b?aG@
k:if renew	E;f@LCR
k:if rent	EFWXXK>
k:if send	/gDMM^3
k:if subscri	;9mG>LB
k:if tell	STK/J=a
k:if visit	L7Th5R3
k:if want	FiEI;CM
k:if we	SHa9HJO
k:if week	S=aAPDG
k:if within	^STI=I<
k:if year	NZ[GTF&
k:instalment	lHKRME+
k:instalment amount	T/KON[B
k:instalment apply	KSbB@EB
k:instalment bill	WSHC[D:
k:instalment by	lDJ>0BG
k:instalment can	[QSJVE2
k:instalment contract	[;U:WJ;
k:instalment dated	BYT7IDQ
k:instalment debit	BaK;RDV
k:instalment ends	[DJ<LWF
k:instalment from	:R^GPPO
k:instalment if	B3aYIQN
k:instalment insurance	MQG4TFY
k:instalment money	r4KS>F4
k:instalment month	JaT>6BT
k:instalment new	h9OM;I5
k:instalment not	b=GQLQH
k:instalment notice	e?IWAH4
k:instalment owed	Y5K/cG)
k:instalment pay	e/PME@?
k:instalment premium	[;HEVWA
k:instalment tell	>Q?ZcD5
k:instalment we	UVP5E]?
k:instalment year	H[J;MNO
k:instalment you	[aZIC53
k:insurance	JcWLKA=
k:insurance after	Cl>D7E5
k:insurance already	bE?KAVH
k:insurance amount	>aOXZC)
k:insurance before	?NVB8d2
k:insurance by	I+hF_BI
k:insurance can	L^RK7HM
k:insurance cancel	aIV=V;"
k:insurance contract	LN[EVJ3
k:insurance dated	L_G6IEM
k:insurance debit	aU<CKVC
k:insurance ends	VE]JS;C
k:insurance form	YOKUGH>
k:insurance from	AqH:):J
k:insurance goeson	7TW?S;Q
k:insurance if	k>R4MH3
k:insurance instalment	G2BUWIY
k:insurance itself	KW;FRLX
k:insurance lateby	Qd?KGGB
k:insurance leave	Zj=:OB'
k:insurance money	BXS_G1L
k:insurance month	V<fB4E;
k:insurance new	^VO83DT
k:insurance not	GTI8gJ=
k:insurance notice	D>Q>[F]
k:insurance owed	DPC>_LO
k:insurance paid	M2BQ[EU
k:insurance pay	^-NQK[3
k:insurance period	FpP49E/
k:insurance please	X@TFTMH
k:insurance premium	fKT7HL.
k:insurance price	]N>CSGP
k:insurance received	VTIPVI9
k:insurance renew	RFj-55R
k:insurance rent	?]WHHMM
k:insurance send	;@^FdLD
k:insurance starts	?nMLF?1
k:insurance subscri	<WD@KC_
k:insurance tell	NSAXRU3
k:insurance visit	bLVIEL6
k:insurance year	b@M>M>Y
k:insurance you	PUFW=SM
k:itself	COl6ZE@
k:itself after	;?[AaKA
k:itself amount	DTUEaL9
k:itself before	GaPHQH8
k:itself by	KLL[8Z=
k:itself can	TPEJZJ=
k:itself cancel	HQSF8LW
k:itself debit	[8A:ZDP
k:itself ends	<^LHEIV
k:itself goeson	G6XFNFZ
k:itself if	;VbaIE&
k:itself lateby	U9^7UC8
k:itself money	>BbM^A*
k:itself month	GIjK=LC
k:itself new	7MeKBK@
k:itself not	fJ0CUAQ
k:itself owed	B@JHgJB
k:itself period	FChLJO@
k:itself renew	;Vc8P@C
k:itself we	JXI<H=X
k:itself year	M,kEEHV
k:itself you	=EMJVJb
k:lateby	YS[>EIH
k:lateby after	QFP8WSJ
k:lateby amount	cEA=6DY
k:lateby before	S@YFONI
k:lateby bill	YI8@TH[
k:lateby by	_ZIJ<'J
k:lateby cancel	4Ou4+J"
k:lateby closed	XWMH9KQ
k:lateby contract	T]DC;KA
k:lateby dated	lGH/11K
k:lateby day	7IVWOeF
k:lateby debit	aa2CVG=
k:lateby from	6QT?dMA
k:lateby goeson	M:SH@Ca
k:lateby instalment	aLE2[?6
k:lateby insurance	R=RH?M_
k:lateby leave	@6fGDKT
k:lateby money	d1N<J6S
k:lateby month	JHOMaHH
k:lateby new	9Ye;WDG
k:lateby not	_DT<E.a
k:lateby owed	fDA?[F0
k:lateby paid	65E@f@a
k:lateby pay	mX+55LP
k:lateby please	R:EQ[EL
k:lateby premium	ba6CGG<
k:lateby received	^RMDIH?
k:lateby renew	SMfF9I5
k:lateby rent	?^A?_K;
k:lateby tell	eCM<[>-
k:lateby thanks	X;FIFIa
k:lateby trial	9aRGBCE
k:lateby unless	k:K0:U4
k:lateby visit	;fGH>GK
k:lateby we	PUZB@LN
k:lateby week	I@]@^8J
k:lateby year	UaG4=GU
k:lateby you	RWPa?CB
k:leave	Eab<RE?
k:leave after	6_NDa>+
k:leave amount	NSGZPL;
k:leave before	^OPE>B>
k:leave by	YYN/<LP
k:leave can	TCZC;XF
k:leave cancel	S9aK=X;
k:leave closed	Ja:D><U
k:leave day	YV:?[CJ
k:leave debit	=AFJ^HV
k:leave ends	[WFD4TP
k:leave from	=D;5aWW
k:leave goeson	?XHDZJT
k:leave if	DKZ:Y=S
k:leave insurance	[MDGYL>
k:leave itself	[_2D8U;
k:leave money	kN44CI@
k:leave must	>WaLXNB
k:leave new	Kt7F8D2
k:leave not	CeM6T9C
k:leave owed	ZRGEUM=
k:leave pay	j<C<9?O
k:leave permit	FQOJ>I[
k:leave please	7R[CAH_
k:leave renew	<FhK@D>
k:leave rent	_S<aCJ;
k:leave send	D>cIDaC
k:leave starts	=4Ge>DW
k:leave tell	V/s;/W#
k:leave we	;?maM*B
k:leave year	Z@U<:>[
k:leave you	SeP2SD3
k:money	m8C_VZ(
k:money after	YNM2OW?
k:money amount	b5;IKAd
k:money apply	O^[?L=2
k:money before	Td=H&a/
k:money bill	[3C7dL+
k:money by	{15==i"
k:money can	pK5RIJ"
k:money cancel	<*i7X7G
k:money closed	x&01EIC
k:money contract	Y=_IQF@
k:money cut	L4A^=c4
k:money dated	_65E^4E
k:money day	]%UR:2_
k:money debit	Q%dOdM*
k:money deliver	U4JKCa)
k:money discount	CM?;_]8
k:money dunning	S6ORa@+
k:money ends	h@><PU"
k:money form	51E1Tc]
k:money free	KZ>76aE
k:money from	b"FRPc=
k:money goeson	X6GNG^K
k:money guarantee	:RJCd;S
k:money if	e"hV/_0
k:money instalment	eMT:%9]
k:money insurance	E<NZZ9T
k:money itself	L9@VaY4
k:money lateby	t2"F;HM
k:money month	;f[A7LI
k:money must	~%J2%H"
k:money new	BPXQYJ@
k:money not	{5<=>FO
k:money notice	K=YDZGO
k:money offer	8D3R@k4
k:money owed	~3;GL>"
k:money paid	3H:Sr@G
k:money pay	g-=eJM4
k:money period	a%ERUO+
k:money permit	J;^1X^;
k:money please	xBA2S12
k:money premium	M/DKaHY
k:money price	LLA%Ri?
k:money received	G%BDx"D
k:money refund	0EBvM7I
k:money renew	RVP=78T
k:money rent	S5ShP>1
k:money send	VU=[.a,
k:money starts	_,^CNT2
k:money subscri	oQJ=2IF
k:money tell	X"ZQUIB
k:money thanks	6GL+q6P
k:money unless	;DfJYK>
k:money valid	?FB=Dk+
k:money visit	QRJ3aT9
k:money want	uLJ@(.?
k:money we	u,:VYC#
k:money week	8LE_SVL
k:money within	T6VNKHQ
k:money year	ZbGH=I>
k:money you	a(I}RA'
k:month	FadKDEG
k:month after	dBYHMC1
k:month already	PQW?NBJ
k:month amount	S2TaBBN
k:month before	=*mD_BL
k:month bill	X4X3[V0
k:month by	[F^9Ha#
k:month can	LKGf=T9
k:month cancel	P/kD;SC
k:month contract	JVc:2PQ
k:month dated	AaLYQL7
k:month day	NJUH?ZD
k:month debit	C>qPCN3
k:month ends	iQZI44:
k:month form	?PIJRJ[
k:month free	VD>COaJ
k:month from	dQ=X>IJ
k:month goeson	JBjBND;
k:month guarantee	]]L@>I8
k:month if	XGtA<E+
k:month instalment	=Ja?8]Q
k:month insurance	B[^D@E@
k:month itself	GIhF>IA
k:month leave	=dZ@G=4
k:month money	JP^XEB@
k:month new	?CeWNBL
k:month notice	HVH<S=X
k:month owed	G0L.fKa
k:month paid	LKC^@KQ
k:month period	<SfLDMD
k:month please	_[LN7?:
k:month premium	NX[1%MS
k:month price	J]?;<aQ
k:month refund	@LLMAZW
k:month renew	CDHFQHa
k:month rent	6j[BBF9
k:month send	XZ?V?H>
k:month starts	QWN7FQU
k:month subscri	3]EAYEa
k:month unless	9GkHNF=
k:month valid	Ya>F@G=
k:month visit	YGOF>AX
k:month want	6YVHEX;
k:month week	O=D_BKV
k:month year	CIe>VNA
k:month you	IWSIG@V
k:must	aNZ:JRG
k:must amount	m;WD2C=
k:must apply	IjBFGI:
k:must before	^YH6[1:
k:must bill	ZWP@7JO
k:must by	_YP+6>P
k:must cancel	KPZL@LO
k:must day	IGcINV;
k:must ends	?cG@<b1
k:must form	.J_Y2=^
k:must from	K@XC>Be
k:must if	GULRN<Q
k:must insurance	0_F@UaO
k:must lateby	lJR57>H
k:must leave	c]N>=N8
k:must money	}:*"(YA
k:must month	KAk:?<L
k:must new	AKa@LAS
k:must not	+J<NoGX
k:must paid	y?S=6F>
k:must pay	o'6U<[6
k:must please	R^9]C=;
k:must received	IC[W9[6
k:must refund	m;6O1Y/
k:must renew	=l2JDHJ
k:must send	S4]MTBO
k:must tell	0CjYP1P
k:must unless	?>XWAJ_
k:must visit	N^LC;FM
k:must we	c7c><GS
k:must within	[8ZKTL7
k:must year	_a[60:>
k:must you	E_TE>SI
k:new	AV[8CP]
k:new after	M?14-7o
k:new already	<MWMNLX
k:new amount	L:9YSAW
k:new before	7TPP@aJ
k:new bill	FM]JZ>=
k:new by	>KK-TP^
k:new can	>_?4QLQ
k:new closed	@LaEHOR
k:new contract	=q5KFRU
k:new day	RA^HB@]
k:new debit	DXT?AKZ
k:new deliver	LaTH;A7
k:new ends	JBD:aIV
k:new form	6RY[@KL
k:new free	;ZLG?RS
k:new from	7cH]RT7
k:new goeson	TK]M9RK
k:new guarantee	<WYI[H?
k:new if	P[O5Q6M
k:new instalment	],Nh<:,
k:new insurance	;TO=RRU
k:new lateby	Xb@0//R
k:new leave	c8L<5G]
k:new money	T6[3B_V
k:new month	<cOIA8[
k:new not	UIa>Pa/
k:new owed	"cCP"1d
k:new pay	d1?e9N1
k:new period	RGb7CCM
k:new permit	?gX7B87
k:new please	O.XQRAX
k:new premium	L2nLTD1
k:new price	Q8c<UII
k:new renew	XRRBSI6
k:new starts	H6[:aTQ
k:new subscri	BUT;QVI
k:new tell	=d:KZLJ
k:new thanks	aCNGYB8
k:new trial	Cd;@;=H
k:new visit	BDY=M?d
k:new want	7VMHI^D
k:new we	*FSBKPp
k:new year	NFr9?]2
k:new you	RJ[2LGV
k:not after	ShC=<Y2
k:not already	SZLV>U<
k:not amount	TFFAk2,
k:not apply	.SUZR;Y
k:not before	FLWN24b
k:not bill	KQ8QUD[
k:not born	MVE??>a
k:not by	cLh?'CH
k:not can	V5FJD6o
k:not cancel	APn<6:G
k:not closed	>d59%iU
k:not contract	Q]OIVO&
k:not cut	Z5INa@F
k:not dated	LM<BOBa
k:not day	RSZ;<6X
k:not debit	WNE@ILV
k:not deliver	UE<09cN
k:not discount	CR=FQaQ
k:not dunning	G.H2b=d
k:not ends	KfD="/a
k:not form	J3mS4@c
k:not free	PFJ97UX
k:not from	9FQUM>f
k:not goeson	HlHBX>8
k:not if	Np0WKIB
k:not insurance	ia?<:=E
k:not itself	>~-?;P7
k:not lateby	OSTEK5R
k:not leave	BaUQRH&
k:not money	X:EWJ^9
k:not month	_;j;F>D
k:not must	"7;cqAY
k:not new	HZVO?HH
k:not notice	ONT:AEZ
k:not offer	6gCE?]>
k:not owed	fG:2aP8
k:not paid	~--<"8=
k:not pay	O92LwL8
k:not period	GV@PL[K
k:not permit	>YT9B?a
k:not please	>[]NY6E
k:not premium	_C-UU?O
k:not price	U?Y:BZQ
k:not received	[9FSNHR
k:not refund	L]^/ZI7
k:not renew	Ap48dAD
k:not rent	8UZT7EY
k:not send	<SIOWTR
k:not starts	eUH6,AU
k:not subscri	4__:Q>?
k:not tell	VIaI#KX
k:not thanks	@Na?B@T
k:not unless	M=_O4WM
k:not valid	8k8N2a5
k:not visit	:QM4F][
k:not want	C'~JOG8
k:not we	nDWK0ME
k:not week	SXGAY:M
k:not within	TAAN:Za
k:not year	WW::XUJ
k:not you	?YSSVNA
k:notice	O?j>K=X
k:notice amount	[MM8WMB
k:notice apply	_2D>NPT
k:notice before	Z.bG?FS
k:notice by	5AqDZ:<
k:notice can	N][=6?M
k:notice cancel	LX<>cK4
k:notice dated	Y<=BHEa
k:notice day	<9kAUEA
k:notice ends	5B^EY@R
k:notice from	@HSD6W^
k:notice if	aYWH9I,
k:notice instalment	RZTMGN?
k:notice insurance	aLHCBKS
k:notice lateby	O0VaEEV
k:notice money	iQOJA=3
k:notice month	FGa=7@V
k:notice must	3TjHFJ5
k:notice not	REQZL<P
k:notice owed	N7^?aH2
k:notice pay	^5EK7@a
k:notice period	IMX];I5
k:notice rent	],_>8K]
k:notice subscri	JBUFAMb
k:notice tell	]4R3XWD
k:notice we	Q4XQAM[
k:notice week	C2JHRJf
k:notice you	IX<<_SE
k:offer	&74E=~9
k:offer by	5;NU<i;
k:offer ends	1,U74i]
k:offer from	>:HGEaa
k:offer money	E?CUNa?
k:offer month	BbK>VA?
k:offer new	TOBMKa>
k:offer not	:W@BBf<
k:offer valid	A4B?Hk<
k:offer we	M5=JT[X
k:offer year	GMPE?_F
k:offer you	MSM2FQ[
k:owed	f99<c9e
k:owed after	gEE8EBN
k:owed already	aAL@CHS
k:owed amount	oOC=AK3
k:owed before	QU[VCB;
k:owed bill	a>A>TG9
k:owed by	YV4<Q?L
k:owed can	hY5+@:I
k:owed cancel	QH<C_J:
k:owed closed	^9HF?BY
k:owed contract	^OOJLL>
k:owed dated	c<EEaC.
k:owed day	YaV?,OG
k:owed debit	JX?9?Va
k:owed dunning	dFFGGLA
k:owed ends	K/SQeCF
k:owed free	N:BBLV[
k:owed from	]8=CU3S
k:owed goeson	TJNJYJ?
k:owed guarantee	<>XKgC<
k:owed if	_:7QQ_;
k:owed instalment	h9X3OF6
k:owed insurance	W9BBYHU
k:owed lateby	OPEQ]F4
k:owed leave	?bQPPJ>
k:owed money	}:8MJ<4
k:owed month	C?Z6aLN
k:owed must	YNETTG;
k:owed new	W)[1mP3
k:owed not	aOA>C;Y
k:owed notice	fHLDLF@
k:owed paid	*<IGvDB
k:owed pay	h4:7XV"
k:owed permit	>]OLWMK
k:owed please	f9@-O<K
k:owed premium	;EE<cSU
k:owed price	CYZ6E:a
k:owed received	Y>DWL@5
k:owed refund	D:@gC?D
k:owed renew	C_=8Y=L
k:owed rent	^5TO7IQ
k:owed send	;6R1iBW
k:owed starts	e5D5Z7K
k:owed subscri	NAT=aJ9
k:owed tell	S1KTQ6V
k:owed thanks	NGLBgJ/
k:owed we	_L9>dH3
k:owed week	R3dB2G^
k:owed within	=JG2]f:
k:owed year	E[MaQA:
k:owed you	G,EkV2T
k:paid	K<6Y~2=
k:paid after	a:ATD@F
k:paid amount	NEGSWE>
k:paid before	W15XFLI
k:paid by	^??I_;8
k:paid can	MDaDRCK
k:paid dated	/cQL^G<
k:paid day	VWQ=TG8
k:paid debit	09M9vD8
k:paid ends	@:UdVD9
k:paid from	Y:AUZBB
k:paid if	OJN1cAL
k:paid instalment	N@GBaIR
k:paid insurance	C:FGXNc
k:paid lateby	OPGQN9Q
k:paid leave	M;F^EEV
k:paid money	W0:LZAW
k:paid month	h5EUMF;
k:paid new	OGKcNC7
k:paid not	RU87j74
k:paid owed	Y3>SNEI
k:paid pay	;6BAv;G
k:paid please	QPF/LAX
k:paid premium	PA=aSED
k:paid price	gHKIMJ:
k:paid refund	AGNbFMI
k:paid subscri	:[_PI=4
k:paid tell	_D@D9Ja
k:paid thanks	<RD.nDG
k:paid we	VC1bPQ2
k:paid within	MFUP9Da
k:paid you	HH5kW3>
k:pay	n24j_O0
k:pay after	GH/aW:L
k:pay already	gHL;,DZ
k:pay amount	H38WgU=
k:pay apply	TMHVV@4
k:pay before	oB,DHb"
k:pay bill	T7CRRBO
k:pay by	~6:DGT"
k:pay can	z/IZ<=&
k:pay cancel	5CeDb;=
k:pay closed	oCCDAI5
k:pay contract	aLJIQH5
k:pay cut	a=RFSK@
k:pay dated	6+8vB<S
k:pay day	v)ET"NK
k:pay debit	VNU6T=G
k:pay discount	HEI@[YB
k:pay dunning	nAD3LC5
k:pay ends	LVGfG-%
k:pay form	^ASMO>A
k:pay goeson	UY>?KUR
k:pay guarantee	R<HXSJA
k:pay instalment	uJKD;>+
k:pay insurance	4G6OXbX
k:pay itself	G?BBZA_
k:pay lateby	iC5@;VP
k:pay leave	T@PS_>5
k:pay money	o>1LUB>
k:pay month	C:>aB^M
k:pay must	q8DNM>=
k:pay new	YCEUY:@
k:pay not	XB/AUaJ
k:pay notice	MDVX6NV
k:pay owed	a@COPS"
k:pay paid	3Q@f3FX
k:pay period	4HKpKL,
k:pay permit	::MEdHX
k:pay please	x.BK:>A
k:pay premium	CQ8MFk+
k:pay price	D_C=0TW
k:pay received	:CL8r;A
k:pay refund	YIJU6JI
k:pay renew	T7DOVa@
k:pay rent	e;>?VGJ
k:pay send	S:<Z_E8
k:pay starts	Q5ER]9S
k:pay subscri	b8UHM=:
k:pay tell	O.LUFMa
k:pay thanks	EBG9dIQ
k:pay unless	bFDFQDB
k:pay we	i.;LUJF
k:pay week	S;L_:SB
k:pay within	r5OH0CP
k:pay year	UEZ<GMU
k:pay you	TC&u9KS
k:period	NR]WC<J
k:period after	?HaKVM@
k:period already	T?=aFF7
k:period amount	iH8MK>4
k:period bill	@EQ@aKV
k:period by	ORDUJ;N
k:period dated	R=UY3JY
k:period day	bWEBAIA
k:period ends	O7vJ8C1
k:period from	_cQ35A5
k:period if	T0cA5EW
k:period insurance	IrGC*H1
k:period lateby	X8TFBHR
k:period leave	S:fHLMB
k:period money	QA0RV.V
k:period month	<CoTOI,
k:period new	YOXGGH=
k:period owed	m=P=CG;
k:period pay	X]BX>D)
k:period premium	DMQ5]AV
k:period price	NTPQXM9
k:period renew	ARUIAZ:
k:period rent	^7VV@F<
k:period tell	l:GJEKA
k:period we	O=TTHa=
k:period year	D=Z_NLB
k:period you	LL]=SPL
k:permit	/~J7D8J
k:permit after	DfHFFH;
k:permit apply	DCJDBEe
k:permit before	8KUEWLX
k:permit born	^]OLFM?
k:permit by	afIU%.0
k:permit can	Kn?IFG6
k:permit cancel	q45[0B3
k:permit closed	<HcK@GW
k:permit dated	DLSAM?^
k:permit day	4aWC;AO
k:permit debit	LaXCSD3
k:permit ends	LpM?;E.
k:permit form	BHOT9@_
k:permit from	JV:2,:]
k:permit goeson	EMdFMI<
k:permit if	;RSCM_A
k:permit insurance	3U=81=e
k:permit lateby	AaaCV@,
k:permit money	>CJV]3S
k:permit must	YG^<AW/
k:permit new	LJIF@J_
k:permit not	:kF;?GO
k:permit notice	VfNGCJ1
k:permit owed	2m>FODB
k:permit paid	5UCB[HX
k:permit pay	Y:A=KXZ
k:permit period	;R=8I@b
k:permit please	aaCJCF8
k:permit premium	d9?0b9,
k:permit renew	a3DBRUV
k:permit starts	FaIKYI/
k:permit subscri	9XHa5JO
k:permit tell	6J_F;aV
k:permit trial	KZAD?<M
k:permit valid	:lABU1>
k:permit visit	GCILDKb
k:permit we	6Kc^EX:
k:permit week	aNEIOK=
k:permit year	MLa2W=L
k:permit you	WWQ=K:N
k:please	gLB=G>a
k:please after	QAG?aAB
k:please amount	U<UE^I8
k:please apply	7tCF@D+
k:please before	hYL0/3G
k:please by	_?JG"+l
k:please confirm	;WJZCFW
k:please debit	JXKJ?FU
k:please dunning	]]ALGL<
k:please form	7ZEZ1<b
k:please from	>9aHHH^
k:please goeson	a?RKBDZ
k:please if	J9aV=KY
k:please insurance	Z^EB9JJ
k:please lateby	YTUC3GQ
k:please leave	[;99TBc
k:please money	dC;QDEL
k:please month	MR^KCL?
k:please new	MhPR6E,
k:please not	9BTSq3E
k:please owed	AJNGfL>
k:please pay	~L;"C?,
k:please send	SBOM9J[
k:please tell	(KL@XOg
k:please visit	a^B>=C7
k:please we	TWQUI8>
k:please week	aPV<9>H
k:please within	cSXR2B1
k:please year	>RMY]B=
k:please you	QCS:GYY
k:premium	m8D@ZT6
k:premium after	P>HEYY@
k:premium already	;VCD;ZY
k:premium apply	EXUNJX@
k:premium before	Q?KV@];
k:premium bill	g>F<PE?
k:premium by	@^GSD_:
k:premium can	W@FIILX
k:premium day	PSN=4Da
k:premium debit	[9Z=]Q6
k:premium ends	eQ4;E;K
k:premium from	F@eJ%Aa
k:premium if	W=R0TTQ
k:premium instalment	VMFD[H?
k:premium insurance	]8CE_D3
k:premium lateby	a[7=UA-
k:premium money	j:OBNH>
k:premium month	K]EISW=
k:premium must	a9K7UV1
k:premium new	DOgT8H3
k:premium not	l<0'VRJ
k:premium notice	d?IKBKE
k:premium owed	R3KUb;"
k:premium paid	MP:Rb;3
k:premium pay	^ALDVP?
k:premium period	ZUD<[;%
k:premium please	hCZB9K8
k:premium received	_8ABHFZ
k:premium refund	N=CUa>2
k:premium subscri	PBDMfK5
k:premium tell	UKUCOY:
k:premium we	H,PXZMO
k:premium year	K:]TOAO
k:premium you	I9QUVJP
k:price	HLT37l[
k:price after	O[IC<[4
k:price amount	oD=?5AO
k:price by	GGT5>r5
k:price can	_OEKBX@
k:price cancel	[FEK?KX
k:price contract	I6]IOEK
k:price ends	@<RF@^T
k:price from	D[[Z5EB
k:price guarantee	;RgJI@1
k:price if	aQG>;NR
k:price money	TKU6<0l
k:price month	D[OFOS=
k:price new	BcTK=R7
k:price not	9RBGSWX
k:price offer	C>HHSaC
k:price owed	a@JDOII
k:price paid	XCLZ<GM
k:price please	TOEEaG=
k:price premium	YTWJII?
k:price tell	a]8@>I[
k:price we	FAaS?aA
k:price year	GSaF>TF
k:price you	HGW.GOZ
k:received	=6<R~@D
k:received after	ZDF7JYP
k:received already	LC@aWNH
k:received amount	?[BOcF4
k:received before	N/RKYTO
k:received bill	ICaHaM@
k:received cancel	a?>W@HN
k:received contract	[@DL;N^
k:received dated	W?aD>MY
k:received day	[Y.>5SZ
k:received debit	4A]:d>[
k:received form	C7E:XBf
k:received from	;F;HjFL
k:received if	Dh;<TE>
k:received lateby	@;_@P^@
k:received money	O,A_SAG
k:received month	XbW@2I5
k:received must	^?MKCMU
k:received new	;YHFMWS
k:received not	]VVND3:
k:received owed	F=GZaH3
k:received paid	C@KEhF<
k:received pay	NIGMS>Z
k:received please	S?DW]F6
k:received premium	UVA:[E9
k:received rent	L8PGFM_
k:received tell	U?T/a@R
k:received thanks	cJJIQ6&
k:received we	R@e_L?5
k:received within	eQJ@CJ?
k:received year	ET;OVAW
k:received you	-0<E~JG
k:refund	"H?~PEE
k:refund amount	H6;lK=:
k:refund bill	(dE;l8/
k:refund by	LBGp;1-
k:refund dated	PFLa>LD
k:refund debit	a8BQFa4
k:refund from	IaCZ9I=
k:refund if	>VLa<FH
k:refund itself	X;NaDA4
k:refund money	#W2oN>J
k:refund not	>OLHSaS
k:refund notice	;GKaDKU
k:refund owed	TABU@MV
k:refund pay	LB<^L=G
k:refund premium	L?8X4Z^
k:refund received	8PEWWa:
k:refund subscri	28OLJ=j
k:refund we	Y<UXI;8
k:refund within	CaXD=MR
k:refund year	HLLcAD6
k:refund you	#FP~A0J
k:renew	5[}4C7T
k:renew after	DiGLDK9
k:renew amount	S?_9P@:
k:renew apply	DZ<JBMY
k:renew before	:qAJ:U1
k:renew bill	a8UA,Ja
k:renew by	NFc4FJK
k:renew can	2mGBJ:D
k:renew cancel	cKN@;LE
k:renew contract	WXb@;C)
k:renew dated	7[KALIX
k:renew day	6WZGFHP
k:renew ends	=WWFJFK
k:renew form	AO6?_>S
k:renew free	EiHLCM3
k:renew from	.]]?T9=
k:renew goeson	PGfOKO=
k:renew guarantee	Ha]K=J9
k:renew if	NjE=2<N
k:renew insurance	TMSB.EU
k:renew itself	<<yBCCI
k:renew lateby	B<hNAM:
k:renew leave	>POJaE<
k:renew money	KUl)@)@
k:renew month	@5eB-?a
k:renew must	>TSJFLT
k:renew new	CGZ:V@V
k:renew not	:~5:,9C
k:renew notice	T[:CE[D
k:renew owed	]QGZ9L?
k:renew pay	jO;V'<2
k:renew period	TG]JLM@
k:renew permit	Vg9KFL<
k:renew please	XXSA2<>
k:renew premium	Q@b7Z=+
k:renew price	):nQ16^
k:renew rent	9L^K>KV
k:renew starts	S^UIFM>
k:renew subscri	O?LEaDQ
k:renew unless	95V?E?b
k:renew visit	aDR>6@U
k:renew we	A?e1V7P
k:renew year	D#iK@C[
k:renew you	)Yj1U4I
k:rent	[hS;C5G
k:rent after	G;QRaJQ
k:rent already	<aPKGMB
k:rent amount	@WH=KJ]
k:rent apply	fGSDAI>
k:rent before	U_OA?GA
k:rent bill	^@ZKEM@
k:rent by	2]aU@B4
k:rent can	2rEFBF0
k:rent cancel	ab5=LH4
k:rent contract	DcJG8@U
k:rent dated	?fPCQLG
k:rent day	a;aFCAO
k:rent dunning	a@>6NHS
k:rent ends	1cWGY@+
k:rent form	ODL<V?Z
k:rent from	A_T>5IT
k:rent goeson	MNaA9BS
k:rent if	F"tSSJ<
k:rent insurance	;FoM?N;
k:rent lateby	QG?DTK[
k:rent leave	=h4E7I_
k:rent money	_QECN6D
k:rent month	6XfI5BJ
k:rent new	M>-M1>j
k:rent not	?TTQaAB
k:rent notice	Xf;>=EA
k:rent owed	~:I/#D?
k:rent paid	E7XWRLW
k:rent pay	aZL8N;1
k:rent please	YMW3ODJ
k:rent premium	dAVG?J?
k:rent received	SS^GNM;
k:rent renew	,3~D9D@
k:rent starts	:lG6Y;<
k:rent tell	?S[FSKE
k:rent we	;KKGa:Z
k:rent within	R?bNIOH
k:rent year	POa9WB8
k:rent you	F[ZIQ??
k:send	HFFeEMV
k:send after	]OE@BBR
k:send amount	W8U_6I0
k:send before	<aB0WWI
k:send bill	CJaPYK=
k:send by	J[J69Ch
k:send dated	YXQZ>M;
k:send day	a4W[2R:
k:send debit	4BVa<YS
k:send dunning	^<KW?GL
k:send form	K]QM)ET
k:send if	<8?IT?j
k:send lateby	D7?h9MC
k:send money	d0CUOZ"
k:send month	PB]95Fc
k:send must	??N[PXR
k:send new	LMeQ9M<
k:send not	La6WB3W
k:send owed	0DB0gB[
k:send pay	l7FKB>B
k:send permit	@VZGDWC
k:send please	J5[WVIM
k:send premium	a=ANAW@
k:send received	SaEa7@8
k:send tell	PJ^GPH;
k:send want	LVEHZL@
k:send within	EWa>T?I
k:send year	A@DUQ<a
k:send you	D8ClBRV
k:starts	BV8BKPh
k:starts amount	9CJFQEd
k:starts by	L==)I-r
k:starts can	O'NDU;e
k:starts contract	>XZLFLC
k:starts dated	<ZGAbGB
k:starts day	Y;ZT<BM
k:starts ends	,tK=>A3
k:starts from	XP@D?QY
k:starts if	ML8?FEj
k:starts insurance	KdCJLI:
k:starts lateby	];Y>O;V
k:starts money	K]G:6WT
k:starts month	SaR==FJ
k:starts new	6:^J;Z^
k:starts not	PAdHS3K
k:starts owed	N=TEPHZ
k:starts pay	5RE]RAY
k:starts period	cCPQAL5
k:starts please	98XD?Ag
k:starts renew	KK8NINh
k:starts rent	:^S@TGP
k:starts we	a=AS28Y
k:starts week	CQDRT>X
k:starts year	DRLG[U:
k:starts you	BCPbUe,
k:subscri	PMhDO6H
k:subscri already	FSYKEK>
k:subscri amount	cG>3C;T
k:subscri apply	>:E;lDH
k:subscri before	O[5B7;f
k:subscri bill	B:a?FBU
k:subscri born	>7HcA]B
k:subscri by	J3cEV6a
k:subscri can	ABfF9AX
k:subscri cancel	aHA5fK&
k:subscri closed	E^VB4BI
k:subscri debit	Ho>IBC-
k:subscri deliver	:?T]BKZ
k:subscri discount	YMLDAZ?
k:subscri ends	CRUGX:K
k:subscri form	8X[V>J>
k:subscri from	,P^3J8b
k:subscri goeson	EEhQ,DN
k:subscri if	SLU>UAA
k:subscri insurance	?o-UQC0
k:subscri itself	@<YKaI@
k:subscri lateby	<S[@_C.
k:subscri leave	A_@AVDK
k:subscri money	rI]K47,
k:subscri month	dUVH8L"
k:subscri new	LTJ9XET
k:subscri not	HmS-H7C
k:subscri notice	aITM=MJ
k:subscri owed	KVSYO@0
k:subscri paid	aLH2JCS
k:subscri pay	PeD0U7@
k:subscri period	;GL^TEO
k:subscri permit	O7PEVJ]
k:subscri please	P[aF;I9
k:subscri premium	K:X>aEG
k:subscri price	DRBAFOd
k:subscri received	=EPZUMD
k:subscri renew	S"o2A9V
k:subscri starts	<VRL]E;
k:subscri tell	_IW<PH7
k:subscri valid	KbCIVJ7
k:subscri visit	;aXY=<B
k:subscri we	aHT9WTB
k:subscri week	U:gJELC
k:subscri year	IKmT3D;
k:subscri you	/P^_N/M
k:tell	5LaKLKa
k:tell after	QAXX>[D
k:tell amount	b4D6IZJ
k:tell apply	KN]JOY5
k:tell bill	aMDAPH?
k:tell by	"1_SCVs
k:tell can	R>GMe;B
k:tell cancel	P8mGKL7
k:tell closed	8ECBaY[
k:tell confirm	=8TBMDe
k:tell contract	>X^[PI/
k:tell cut	_@LKAJT
k:tell day	QBfEFBF
k:tell debit	TQ_AM??
k:tell discount	]>@IXQ=
k:tell dunning	GB]V?[B
k:tell ends	nKN585P
k:tell form	Y5[DYG@
k:tell free	=aOKIa8
k:tell from	DUe9;KN
k:tell goeson	K6OSHaO
k:tell if	LQNb>@G
k:tell instalment	eHCKHLC
k:tell insurance	WTQDLL@
k:tell itself	U[SLAJ@
k:tell lateby	7CUFiAK
k:tell leave	:TMGLZR
k:tell money	WDN[RK0
k:tell month	JRcC=EH
k:tell must	2AlTI=J
k:tell not	6Q_PKRJ
k:tell notice	=1rGKHP
k:tell owed	a7a7CCM
k:tell pay	dO<)GVY
k:tell permit	>5ZETGi
k:tell please	B4[MSTZ
k:tell premium	l<IG@I5
k:tell price	JYW:SS7
k:tell received	3QTBeT8
k:tell refund	<NMcELC
k:tell renew	UR_DKD4
k:tell rent	LNWDXH@
k:tell send	[ZV2S:,
k:tell starts	@VLJBJa
k:tell subscri	3-kYVEB
k:tell thanks	]^KY1<4
k:tell trial	A[HKLb8
k:tell unless	AfMKDJ8
k:tell visit	C?GFJOg
k:tell want	V?eEELB
k:tell we	;Nj;MFS
k:tell week	QGa=6AS
k:tell within	a9[SPB;
k:tell you	PJ9RLDe
k:thanks	>?9<}5W
k:thanks before	6H=;WAg
k:thanks by	CCEFaGW
k:thanks from	:BAAkAL
k:thanks money	Y6</c2C
k:thanks not	K<CBcHO
k:thanks owed	>cCDXK;
k:thanks pay	6LMBiJL
k:thanks tell	7OXRXG?
k:thanks we	AYS.d27
k:thanks year	6]ETJCR
k:thanks you	L>;<h>X
k:trial	8hj1"CR
k:trial after	SU5F=B]
k:trial before	GcFLKFB
k:trial by	=fIICO<
k:trial ends	AR[G@BN
k:trial free	D.r?<F5
k:trial money	FgD93X*
k:trial new	AkVHDE1
k:trial not	SJT@9XI
k:trial owed	<W:?::Z
k:trial permit	CeVOIJ9
k:trial we	ZAQ<W=M
k:trial you	OZS;:GR
k:unless	X>k34OL
k:unless can	DaGU?GS
k:unless cancel	b;>E3Ci
k:unless contract	[WKJDH@
k:unless dunning	cJHJGLD
k:unless goeson	N:fFLE6
k:unless if	JDdULD1
k:unless month	S8iGFK;
k:unless must	Bb;<JCS
k:unless not	?XWFDPJ
k:unless renew	F9nG=B/
k:unless tell	C1XHWHT
k:unless we	aYW<.6:
k:unless year	WFaLIL@
k:unless you	C@a=)bL
k:valid	"p?./aU
k:valid after	7fXE8N4
k:valid already	?OQIG^E
k:valid by	7sP5=_"
k:valid from	C^>AMHR
k:valid month	]EBV9CV
k:valid not	EW=DRVN
k:valid offer	@?BaD[G
k:valid please	EgILGL5
k:valid we	6_@H[Y7
k:valid year	8VSC>Fa
k:valid you	9j*T?VA
k:visit	IQD>IS_
k:visit amount	H?INVZM
k:visit before	WKDFA^?
k:visit by	UGHW3_C
k:visit can	>JBICGh
k:visit cancel	A]>F6GX
k:visit closed	c>CNGNX
k:visit contract	=RVJAIU
k:visit dated	dABY?DE
k:visit ends	b0E?3Na
k:visit if	XSW9OL:
k:visit lateby	aXR@2?N
k:visit leave	X9CJ]BM
k:visit money	eGPJP;3
k:visit month	G@[LRXJ
k:visit must	;>M;ECk
k:visit new	KR;d0=O
k:visit not	TPG:EWR
k:visit notice	D<fNJMD
k:visit owed	I5ZBKA]
k:visit pay	j>GIDN;
k:visit permit	>:aE>Ja
k:visit please	8IHIBDi
k:visit premium	O:9T8j:
k:visit subscri	X^OGDF8
k:visit you	@MQEZOP
k:want	JTtF=A?
k:want before	bT9<E4V
k:want by	nGR+IN5
k:want can	E8UTEGb
k:want cancel	DSeJOM.
k:want day	=J8H?Kl
k:want ends	K4e>X]+
k:want goeson	>tB@8U'
k:want if	X4=E>Hj
k:want leave	**~R@D)
k:want money	jM@]+61
k:want month	QcM;;H8
k:want new	Ka@GEZE
k:want not	Q=mP&7R
k:want pay	]IIUL3.
k:want please	KJS<;C_
k:want renew	S1vDQ>"
k:want send	:9WJAbO
k:want tell	;S[7NIT
k:want visit	aPPMAGD
k:want we	SWXOO<0
k:want week	>WYMEL?
k:want year	9^<R]Y/
k:want you	Mae<;A:
k:we after	c<bL0GE
k:we already	B6URfC?
k:we amount	ATLG_2M
k:we apply	aCC<>@a
k:we before	]Hc6>PA
k:we bill	Y"O>hU.
k:we born	@:HHFFg
k:we by	e9a:C>U
k:we can	aGJ;;[K
k:we cancel	pD?BIFF
k:we closed	SL^?MEK
k:we confirm	'GG)wPC
k:we contract	ZiK?AC*
k:we cut	[<;OS:U
k:we dated	H7IN^@Y
k:we day	I=QHRBa
k:we debit	?(T-o&b
k:we discount	_]@FAOH
k:we dunning	UVFW=W0
k:we ends	Z>Ib5LL
k:we form	:IVLJ[T
k:we free	57P;]bN
k:we from	C:b0RIg
k:we goeson	AMh=?QH
k:we guarantee	G>TIaD@
k:we instalment	=a<3VMZ
k:we insurance	B]U1UV?
k:we itself	P7PGcH4
k:we lateby	MIN"SM]
k:we leave	fK0"PUP
k:we money	a;RaPI"
k:we month	V5i/TJK
k:we must	i>f9%TG
k:we new	^:H.7Wa
k:we not	_hHC=J?
k:we notice	56f;R:b
k:we offer	TY>/RQN
k:we owed	L9@[e6F
k:we paid	a9OLJ9I
k:we pay	'.9~LQM
k:we permit	Ui?FGF7
k:we please	hAP<FMG
k:we premium	];?QIKY
k:we price	<V^JFa2
k:we received	[7;E^5S
k:we refund	M58cIVN
k:we renew	+%~DE7^
k:we rent	@Of]KP5
k:we send	76Xx7IJ
k:we starts	IPAI6Na
k:we subscri	B]<TFaI
k:we tell	?HaPBNV
k:we thanks	Da:]QQ*
k:we trial	MbSDC@8
k:we unless	Q;h;7>V
k:we want	MGKUVa6
k:we week	LYS9SJE
k:we within	ZNKZFT;
k:we year	BL]MO9U
k:we you	NL:UWUI
k:week after	I9OWXAZ
k:week already	8:jHCXA
k:week amount	D@CgAE?
k:week before	PGd6M4J
k:week by	]?VLEUC
k:week ends	IaR;8JH
k:week from	_XKN@FG
k:week if	JOC6PAc
k:week instalment	PIM_AH?
k:week lateby	AaKE;U1
k:week money	EM=H]^2
k:week month	Y<NIBM]
k:week must	7_FCV_9
k:week new	N@P>dMC
k:week notice	@ETBIBY
k:week owed	8AEWU=Y
k:week pay	51PbO?Z
k:week premium	TV>FKJT
k:week price	ICVK>]@
k:week rent	K?RDaHB
k:week send	:bJXIKA
k:week starts	H2MCXT_
k:week subscri	N3aD4IZ
k:week tell	CXaH5QQ
k:week we	ILaKOEM
k:week year	@@aYHMU
k:week you	cAVHCBP
k:within	X?HVMQK
k:within after	E_XMEN9
k:within before	B<IBF^Z
k:within bill	@EV4Wf:
k:within by	N=Te1@C
k:within can	S?WKD[C
k:within dated	_F<UANL
k:within day	aGTJJL<
k:within ends	NXXEPJ;
k:within if	L^QYOJ4
k:within lateby	dCOBDHO
k:within month	dF<L[L3
k:within not	QM^TIG8
k:within we	W3dB?DL
k:within week	BDX^^<H
k:within you	WINT7JX
k:year after	L[ZBUF3
k:year already	>[IAVCX
k:year amount	c4?[F<H
k:year apply	Z^DT?G7
k:year before	JG]LT?M
k:year bill	O?J5_TL
k:year born	P>MMNN]
k:year by	KOTB;:b
k:year can	ETeN:RE
k:year cancel	>LZJ=JR
k:year closed	LIYB6@]
k:year contract	1UTaKGQ
k:year dated	?EOaGD^
k:year day	CXB8HZU
k:year debit	h4UJS6@
k:year dunning	QXZH?IG
k:year ends	<kKGS/F
k:year form	[ODTM?L
k:year free	O<?CLV]
k:year from	JSi1KKC
k:year goeson	Q>mP4C,
k:year guarantee	XS,@XSJ
k:year if	WHXHSK=
k:year instalment	QZaB>HE
k:year insurance	RVT;2NR
k:year itself	K9qAFE5
k:year lateby	?NXWR=N
k:year money	]._NUG9
k:year month	SXa?0E@
k:year new	MINJ_V<
k:year not	7SgM6OP
k:year notice	A6g=WJC
k:year owed	[OY4RN?
k:year paid	GDFH>Gf
k:year pay	EXCM'>h
k:year period	bSS57GL
k:year permit	/b[A[EC
k:year please	@We[2AH
k:year premium	aBUKQN6
k:year price	ZZK?GG;
k:year received	Q?^JTFD
k:year renew	NKT>GNS
k:year rent	MZXM7FH
k:year send	eM<R@7F
k:year starts	M?XGQQU
k:year subscri	XS[;4JG
k:year tell	<BtHD3M
k:year thanks	F@[I;F^
k:year trial	KK=IFDa
k:year unless	U)JSAFa
k:year valid	QgGFB;6
k:year want	aGW@:9R
k:year within	C:aLD[C
k:year you	9b_R;ME
k:you after	EpBPH9C
k:you already	@=UIPQ_
k:you amount	XN0QIRJ
k:you apply	BJ5_XAT
k:you before	Oe3V<PN
k:you bill	[6VD]@C
k:you born	>>OPKaX
k:you by	1OWi@SG
k:you can	@RWEIHa
k:you cancel	+B_7z/D
k:you closed	aWTU-0?
k:you confirm	+AW9K]^
k:you contract	RRX9R9L
k:you cut	aN>C<[R
k:you dated	NMB:YNY
k:you day	ZaF@@BN
k:you deliver	3^Tg"PB
k:you discount	;_U<YG=
k:you dunning	cK(GP<X
k:you ends	LmMEK@9
k:you form	FXT6Q]@
k:you free	6^K(LIT
k:you from	<E?^KSa
k:you goeson	8[aJYK/
k:you guarantee	;bFGLWI
k:you instalment	TOPIe>0
k:you insurance	X[a;@M=
k:you itself	LKR2b3I
k:you lateby	DdAQSCE
k:you leave	5TaIIMR
k:you money	V)3~EP%
k:you month	BU]YLG;
k:you must	KkJ8JII
k:you new	D?^A[?]
k:you notice	EC_FE;b
k:you offer	GFJMBeN
k:you owed	X/CEXE]
k:you paid	0.Ilm4I
k:you pay	[L2EdR@
k:you period	PAnME9=
k:you permit	aSVBEJ>
k:you please	FUM<ARb
k:you price	Kk90@I]
k:you received	:a@]=JS
k:you refund	%YCgP@M
k:you renew	/^S6H,a
k:you rent	DfR<I<K
k:you starts	%HGV[L_
k:you subscri	VJe9K.L
k:you tell	9OSIYOT
k:you thanks	5ZEPaAM
k:you trial	,L|2&?E
k:you unless	DgDG<NK
k:you valid	F^^:A.N
k:you visit	6AFS[Dc
k:you want	LDlCC?O
k:you we	>SK^T?S
k:you week	^Sa36T<
k:you within	:KH_d=G
k:you year	=YZLKHN
ka	;^VC;EQ
kaap	TFC<U@R
kaap mutual	TFC<U@R
kaart	LUOB:VP
kaartje	BWPHGY=
kabel	=G<C>If
kade	J<BSYYN
kaffee	L=?BU[S
kalenderjahr	Q:I>@E^
kan	UKY6GEQ
kan de	NEaLHOH
kan tot	H,j>+=a
kann	aH>TGWP
kannst	A8@GhKC
kans	R>dJAJ>
karen	VAD@UKV
karim	XIME@Ca
karte	=cA>^T9
kasse	T=;X<J^
kassel	?LWJQVN
kassenwart	Y<=BbI4
kassenzeichen	nAD;AE9
kassenzeichen ⏎	gEGD?IC
kaution	Z3Ie0D8
kd	KYPSVC7
kd ⏎	IZL?^F;
ke	YJDW<IM
keep	MaV/TEF
keep it	UaJBK=:
keep the	O^O@@DR
keep this	,JGMfTV
keep you	AkNV;?/
keep your	dSO7*UN
keeper	KIHFCHc
keepsafe	KWB>_K;
keer	ZW?LWDC
kein	dEMG<^%
kein sepa	jKMF8LF
keine	Ac<DSKN
keinen	cURC6H8
keller	j9?>LI8
kenmerk	@UGXLKY
kennel	SWO?MBP
kennzeichen	d=@@@G[
kenteken	HSGF4H_
kept	AYK5C-a
kept for	AeUJ>J<
kerbrat	@UEK<Q^
kes	^BNPEa<
kestrel	?J<W[AQ
ketel	P;SFVDO
kettle	N@OLS5^
kev	:QT?]^B
kevin	ZUVA8R9
key	HM@"^EU
keys	Kr?BRF1
keys .	;dIDVW7
keys are	PbQK@J;
kfz	YNSNJB=
kg	"K@Mc^=
kg ⏎	:LA[V[=
khatib	@MXJTKR
kia	?HZP@aK
kia ora	?HZP@aK
kid	_VG;<:I
kids	<IL1OgE
kies	I[;<X?T
kilo	:OaMIIM
kilowattstunde	7Me;><G
kim	k?IF9H>
kind	H]?[N8K
kind regard	9U;B_HW
kinder	>XO@aB0
kinderen	E5H7;_]
kindly	iHRGU51
kindly let	l=Q?<H<
kindly remit	dFNK?MJ
king	b<Q?:MK
kiosk	>[XICX=
kirti	b[IDDF8
kirti mandir	b[IDDF8
kita	aRI8TAG
kitchen	MC:DCdP
kitchen ⏎	ALE=8Z[
kl	bJ@7=<Z
kl ⏎	]SD?JDJ
klaar	=NST@RY
klaar .	M2JB;Xc
klant	NIRSWG:
klant ⏎	J=TF^K=
klantenservice	<BXGCJ[
klantnummer	WD=XQLE
klasse	JOM@7Da
klavier	^SY7>B?
kleine	=LdCTX/
klick	:NeE;G>
kloofnek	UCG?TJV
kloofnek primary	XEI?UKQ
km	fA>;P0R
km h	f@L>Q=.
km ⏎	gR:CSJ8
knee	R>W;]BM
knock	[_>G0X,
know	K?]OG:[
know .	Z6OR?WR
know by	">S694w
know that	QLABcDF
know where	K=RA<Le
know you	LaFY<T5
know your	a<S>XJ4
known	;XVXFMI
kom	VZDC9FU
komen	DE8D]<g
kommen	a%j;9VA
kommen sie	I7^FEYO
kommt	KKVb>4D
kommt am	T:MNQCV
komt	_[AH@=O
komt er	bRPE<L<
komt op	Y7IADFZ
konto	U*:oRC"
konto .	;,:yG72
konto ab	JII<bGA
konto ein	PUY:RJC
kontoauszug	;>D>8Fh
kontrolle	E7Y;N>d
kopie	T7P>AG^
kort	;DV:_Y6
kost	LPaB9CQ
kost ¤	G_XGDI4
kosteloo	TAOK@KX
kosten	ZK>GU8V
kosten daarvan	fMIL=NG
kosten te	aMJNDNK
kosten ¤	SJEWPF8
kostenlo	=<jJEWC
kostet	V>[10.Y
kostet ¤	VIZAB?I
kowalchuk	@X:[_F%
kowalchuk ⏎	NZ@;a63
kowalczyk	HEIZB@Z
kowalczyk ⏎	H@TDPK]
kowalski	]:P>?Da
kr	v;#NJ""
kr ⏎	h#-LW)%
kraftwerk	:a7IRFa
krankenkasse	P-Nc'<V
krant	A[RHEG=
kreditkarte	CASFcJB
kreeg	SKC@_LE
krei	]XIJDI;
krijg	aIJWME:
krijgt	"X:hRYR
krijgt een	bGJJHNI
krijgt u	)aJPUWD
krijgt ¤	@TD_DED
ksh	v(5XUS"
ksh .	a>H?]U6
ksh ⏎	i1?NKV'
kt	>gASOL9
kulkarni	7=JaVGU
kun	Xa?BMCN
kun je	Xa?BMCN
kunde	I_LBQG7
kunde ⏎	>^WEFJ=
kunden	L;KTVHX
kundennummer	HVG<^EG
kundennummer ⏎	NWJ<TEH
kundenservice	V?dM@NA
kunnen	XHOA1>[
kunnen wij	U?HKCH[
kunt	WLH:STN
kunt u	OL<?X[N
kurz	Pk?<HB<
kw	=6I<Y^X
kwabena	>XFN>F_
kwartaal	Y>YLCME
kwh	^U/QIQ@
kwh ¤	[EAO5JZ
kwh ⏎	^U9KX;0
kwijt	Y>UW<I?
kwijtscheld	HGE@cJF
kx	A>RSM<a
kx ⏎	>9OAPCe
können	;TYAYHH
können .	I2k;9Y2
können den	P>RV;JW
können sie	5aHCf.I
können wir	[a3=7GZ
kündbar	>7jBJ>0
kündigen	mPa3-86
kündigen .	HZV?2@J
kündigen sie	07sIEC6
kündigen wir	x77<5F@
kündigt	;ZLIYLA
kündigung	8J]+b7M
kündigung .	U@TLVLC
kündigung ist	0P@>[B^
kündigung muss	MAfK;K8
kündigung vom	B[HBWJ5
kündigung ⏎	]=<C_MC
kündigungsfrist	=FaBF>N
kč	_%(LG*P
kč ⏎	O*-PT.U
l	1FHHe@f
l .	>CPUSNW
l ¤	I?GDbAA
l ⏎	ON7DFCa
l'a	=KICPHa
l'abbonamento	KKV:W<K
l'abonnement	ZEdC:A;
l'accueil	Mg9IAJJ
l'acte	XCDU=U>
l'addebito	G7a@aF;
l'agence	CbIILG=
l'anno	U@aGOI<
l'année	7E_VOVR
l'appartamento	LQGa<CB
l'appli	dIHEPD:
l'assemblea	C@VHaKQ
l'assurance	dX?I=JD
l'avance	QIbINJ;
l'avance .	SPUJRK?
l'avis	=@SBaK[
l'eau	JAYD9Da
l'ha	;3WCbHS
l'hiver	DJV<LPW
l'ho	]6G?[C8
l'importo	D?A^]I>
l'iscrizione	]<UKEKG
l'ordre	a[?B=ID
l'ordre du	cJDGDJI
l'ufficio	USWI?LE
l'ultima	PW@KBKa
l'échéance	YQSBOG5
l'écrire	D?gKGMF
l'équipe	-U^W49T
l'état	IPER:?^
l'étude	^E?S:R<
la	aXLKB;V
la app	YHa=5D9
la baja	>>kBTE0
la barrière	A_SGGG?
la bonificación	>V[LAKI
la boîte	XSZ>:FD
la caisse	JC[JD[<
la caja	@[LPMGH
la caldera	=TVHVLC
la carta	NSB?aE7
la carte	=ZIH=FU
la casa	Nd4D9Ka
la cobertura	ZNRNIJ=
la compañía	T?NTFMS
la comunidad	j9U>8HH
la consommation	K9gNLNJ
la cotisation	]<_I<H>
la cuenta	aDOa%@)
la cuota	R=^FQ=K
la de	RRMFYF:
la dernière	NaUGAH>
la derrama	QEABaK;
la deuda	lB8J5LU
la disdetta	=FhBMG0
la empresa	UFULRN@
la encina	O=B@THa
la factura	SGQY5FX
la facture	APaCUE5
la fattura	X4dIEKB
la fianza	;a=Z7FL
la fin	RMg@:I@
la formule	:fEIFUA
la fornitura	iLGL=NK
la galette	aMO?:Y:
la garanzia	<ZID6Lc
la gare	N9UI@L]
la haute	NdIICE8
la hora	Q<SZFMI
la informiamo	<XYMBME
la invitiamo	kKBK;NL
la junta	Z=@<aGD
la ley	j<JI9MD
la linea	MWCCZI>
la liquidación	QX=SIKO
la lista	YW6X?HP
la location	TcFC@L<
la macchina	R??HULa
la mano	ACOXaK?
la matrícula	S^?X=I?
la mitad	XTPHHN?
la notification	eLBMDNI
la nouvelle	LWTGRI;
la oficina	DeKT=L9
la otra	V7fJING
la place	QGaF:DQ
la plaza	QEZ??FX
la police	aHNM>LI
la polizza	_3c8BB,
la poste	^OSI>MH
la pratica	aFJLENJ
la preghiamo	bSGEEJA
la première	Xd0@VFM
la prima	[TMQ=L@
la primera	a6YF=X>
la prochaine	_a7DBIR
la prossima	Q3aa7H=
la présente	YEHKRW@
la próxima	BKbFLLO
la période	=AfXNK;
la póliza	_9XD6G?
la quota	[6IX9JV
la rata	aE=LUNK
la reconduction	L;gMDJ>
la renovación	9IbH>DB
la renta	:P^CYKB
la revisión	H[PHTI?
la réception	W9^J9LW
la régler	eJENCNK
la résiliation	ZBCEWA=
la scadenza	@_PKGNE
la scuola	8^PI=H;
la seconda	X;?FSJZ
la sede	D@9YZLZ
la segreteria	@8kJCK=
la serrure	KWHGZJ=
la signature	]@@>YN8
la siguiente	A;fEQI=
la solicitud	;^CZ8JR
la somma	Z==c3G7
la somme	U@DH[F=
la sua	>M?Y^=U
la suite	P:aFUH?
la suspension	aFLKDJC
la suspensión	bLKEHLH
la tarifa	K^RMFN@
la tarjeta	KK[9MIX
la temporada	5QhE=K7
la tienda	YKGHZJ<
la tua	DR?NUUU
la venta	5aFV<LQ
la visite	KKaOKOI
la vôtre	a@JG@HY
la última	LaEKJNC
laat	6M^LB9U
laat het	4Q]XIA=
laatst	CEZaNL@
laatste	IOQHa<L
laattijdige	^GUJ<MH
laattijdige betal	^GUJ<MH
lab	ONJC=A]
label	Q^MR8?L
labor	O=JB6@e
laboratory	GALJ=Le
lacombe	aJSO9JI
ladi	XUA6;UG
ladle	7aR?>]4
lado	5U^HUI@
lads	];A9R6Z
lady	W=QEZT;
lag	B7ERaYS
lago	Z?a?KF7
lake	SQ=2QLR
lakeside	DM@?SXY
lakshmi	aFGMKR;
lamb	IPA=9YT
lambrecht	N=IHaKH
lamp	D4YU/S_
lampade	TQVK?ME
land	ER=RR9W
landkrei	UT@IFJU
landlord	/n:]S6>
landlord :	=dDCUIH
landlord gas	GsKGDK'
landlord's	HgC;5AK
lane	O9Q=34v
lane allotment	DR>G/Je
lane surgery	@?JJIJh
lane ⏎	VPOM,:]
lang	GYE>=bL
lange	9jDBUF4
langer	H7cA>Fa
langer dan	=@[CDG^
lantern	4S>9V]N
laps	[gM8BT%
laps on	ZaO?QM,
lapse	Eg95?@D
lapse on	JRE@XIO
laptop	LOR4=d2
larch	8b;NXNH
large	R5?C:Wa
larkfield	SP]TU<.
larkmobile	@CFH[^/
larkmobile ⏎	@CFH[^/
larkspur	M>>E][D
las	OPJ;@De
las :	7aI?E@a
las clas	L=GVQKW
las cuota	aCJA=JW
las h	OQYXAJ:
las hora	P]@KWM@
las misma	>NbMHNC
las obra	QU8GSKW
las part	J6fKQNB
lasciare	;WUJDJA
lassen sie	WUN@ABP
last	M]I/YJK
last .	AY>DL_6
last chance	LJaC5a0
last date	r4@472G
last day	?NDUSXK
last days	XaGD>C<
last lesson	Oa=FBAY
last of	>aZDVH5
last on	T>J@aF8
last one	TWS7Z2.
last three	ZcGNJL:
last time	OB@6VKY
last two	aaA@BD<
last until	7bV@75I
last will	8<IFFIl
last year	gR9/P6M
last year's	@_?=75_
lastschrift	.735xA6
late	V0DNFT]
late .	Z?B[7MK
late fee	GNB>cX;
late payment	YDTKRF;
laten	Aa=EaFM
laten weten	Sa?KGLW
later	_GiL6>?
later .	PaHMO?A
later than	d4jR,G>
latest	n%CO"ZJ
latest .	g0Rb-0<
latest by	ZH>CAIW
laufen	G?aJFLV
laufende	4[^E?J4
laufzeit monate	?^HMDZA
laufzeitende	I9hKCFB
launch	V?F;M_=
laundry	7YFK>@c
lausanne	ISVKTM@
laut	O<QaIAS
lave	@[4:R_0
lavoir	Q@MDaKA
lavoir ⏎	CCPFaMF
lavorativi	LHgJBLA
lavori	TWI>4>]
lavoro	e<?<8IW
law	Q[HV2;I
lawn	:PJ9cY=
laws	a>TEHMP
lawyer	FBRFFc9
ld	??LBa@^
le .	KWUHQO>
le :	B[QQUG7
le avril	LTRX=5O
le bail	SNdC>F+
le bulletin	Qa:GRK=
le comité	I@YU@JU
le compte	a=DWMF7
le confirmamo	?>VFWL[
le contrat	N9hRKG+
le copie	?SHGFKa
le coupon	YO?AAOT
le dossier	a=>E=Ga
le décembre	V9H[L1Y
le délai	O>GXVKT
le er	Q0N*QEf
le et	XKOT=IR
le feste	?B]MINU
le février	LKR<EYT
le goff	YIGQ7Ia
le ho	ZY:DOL=
le informamo	MS9>[GR
le juillet	W:[C7=a
le juin	BO_C9DS
le lendemain	O>aNKIJ
le locataire	<OcNKNH
le lundi	YNaK=G>
le mai	8?ZCDV^
le mardi	HJJ<M6b
le mars	DbMJ:@T
le mois	JOL^FK@
le monde	IMRJUV@
le montant	aCSNDMG
le nous	8^WT>E=
le nouveau	M>LIYLX
le novembre	d:CKOG9
le numéro	Y^DHAK?
le octobre	U>KU;WU
le par	CCFAeG@
le premier	B<R^@VB
le prix	O?aNLNJ
le prochain	;ASVSKY
le préavi	;9cIBGR
le recuerdo	RTRKQN?
le ricordiamo	OVMV@KG
le rogamo	fVHL8NG
le résiliez	JGaMLN@
le samedi	U;GHVYK
le septembre	P@:HVIa
le service	Uc==7AY
le solde	iC=FSIA
le trésorier	N@DB^IE
le virement	BDId@ID
le à	SUO>S8@
le ⏎	EWDZ3(b
lead	K6JEUaG
lead to	MEL@:aH
leaf	CPF:]ON
leaflet	F8JFEd<
league	VLI>^P5
leak	IZ>Ia6A
learn	A2L5OgQ
lease	+wb*/36
lease ends	?T[NKL5
lease is	Q[TC@J:
least	T:gFGMK
least days	Y7eJ?LK
leav	M3RSQSQ
leav .	[ASJUL@
leav the	OYVGPH@
leav us	H/YZJFY
leav your	mGG1J=3
leave	AHjTH*U
leave .	FOg56<V
leave at	F8HFVDd
leave begin	>8Ie?EM
leave it	lDARB4A
leave the	L3a;ATT
leave us	36dgN=8
leave your	3FM9cA[
leaver	?Y[WHL=
leclerc	WZY1J8D
leclerc luc	aTJH<JQ
leclerc ⏎	JZN?Y==
lectura	RQAA;C^
leden	>TaNHL?
ledger	OEEBbI4
ledna	JADBaE<
ledna ⏎	JADBaE<
lee	O=R9F9a
leed	@_@KU:R
leed ⏎	SUGN[N<
leer	QVQFDY;
leest	?XXJDI=
left	9uELOH6
left .	2aH3Qa*
left :	BeZ7H28
left for	n>S59KS
left in	Z4]AGDY
left on	8lBIO<8
left the	CWL?aE9
left to	.FUGa<d
left us	7aJWJJ>
left with	KRF_<FA
left ⏎	Pr5K/6.
legal	QAOE+a]
legale	W?MGQKU
legen	/cc;9<0
legen wir	7bY@=@<
leggen	JC<AOc<
lei	OBF;V<c
leider	di9C%A<
leider nicht	LgH52DG
leistung	a=2FQF[
leisure	FLLA^@T
lekker	<DUYWJ@
lemaire	QHFM:Gb
lemaire ⏎	QHFM:Gb
lemon	AAWX?=]
lena	W^@U7DD
lend	=n?79>Q
lendemain	P=^LAHW
lender	CXD=8Eb
lens	QaQONK1
lent	WL8S>YL
leo	ZCXPBB?
leopold	9aQa9DD
lerato	W]JCQH>
les	a;IFPYK
les compt	_U;R@C@
les deux	Q[AX@W:
les factur	OHbGFMH
les frai	IU=>5f=
les glycin	XPAV@HP
les parent	MHLL^K?
les petit	QKRBZD8
les tilleul	X:OLFOY
les ¤	R::Xa@:
lesen	?FNLCb@
leserservice	FNY>DZ?
less	F?OVTf)
less than	>U_Y7R?
lessen	<TTHEYN
lesson	ODa'9cK
lesson :	cBSAAD=
let	QUV@=5Z
let it	RNX318a
let op	GNEF@cB
let the	MHJT^;A
let us	aG]O%3M
let you	HlD=X::
let's	jRD@?@4
letra	[XPL:LF
lets	8nMNO76
lets you	;fZE@@5
lett	5a9CaAB
lett us	@LEI[KS
letter	T2H%n@Z
letter .	g:A-CN[
letter is	>9aP[GJ
letter of	98B=mBW
letter with	O@E[>J^
letter ⏎	D<J;^YT
letterbox	VSZHDS=
letting	JY9_H;F
lettre	>;r@WR&
lettre recommandée	N:iIOL9
lettura	=FFA=Gh
letzt	]@WIAKB
letzte	[XF8SCC
letzte frist	fHJF?MM
letzte mahnung	dG<IOKF
letzten	I_4EJEa
letzter	4WU>Na0
leuk	FW<FCCd
leuk dat	KOFGEFa
leur	ELV>aDQ
levante	L>HA=Jd
level	KXUN0.W
level ⏎	^IMWHO?
lever	O:AU6Z=
levi	YGU7R@M
levy	g674XC@
levy for	f?E;S<<
levy ¤	]WE;P?E
levy ⏎	J@KMRFW
ley	cJGHMM@
lezioni	C=gLHJG
li	T5*_Y7T
liability	QXU:VCB
liability ¤	?]YNKNC
liable	k9a?9D7
library	PA/:K?c
library ⏎	Z<DAI7V
libre	6bODAU=
libro	=K<K8Dj
lic	MaNJFT@
licenc	:_WJZH<
licence	YlU0KF(
licence .	RZSHPC6
licence fee	aICCNGE
licence for	CaRLHI?
licence is	_BQH4<T
licence number	]MHU;GP
licence renewal	[_CJAM<
licence ⏎	aZ=9TQ&
licens	]aA<N;B
licens ⏎	ZO@AKBR
license	Sd?>5S9
license ⏎	EjHFFB1
lichtbild	Fd@KFL?
lid	W?b5HQ;
lidmaatschap	XCaLEM<
liebe	NQ=ZO-M
liebe eltern	NMS9PAT
liebe familie	WNORKA>
liebe frau	Rc:T,AO
lieber	H_N[F7-
lieber herr	Z_;M8DI
lieferung	S.U8PaJ
liegen	SMIV7[D
liegt	OPMS>OQ
liegt bei	a;OH2G_
lien	bLI</TO
lies	FIOKaND
lieu	DAB?_WW
lieu de	7[EQLa<
lieu le	O7W=a3H
lieve	G9QDQD^
liever	ROhA/C1
liever in	aLHKFNL
liever niet	=R^J@I?
life	6L0[FRb
life .	D/FLFTn
life assur	?THWOIS
life assurance	P<KIPN[
life cover	ZbAD<H:
life ⏎	B]>OJSJ
lift	a"T.NGb
lift a	Y.YAZ@M
lift maintenance	L?aNLM>
light	HID=Y]N
lighthouse	SIZ;V?P
ligne	^IM4N9R
ligt	E<OAD?g
like	Q@a'FKf
like .	H436.am
like a	-a,?aYP
like it	Y=a;R7S
like the	X/e];E4
like to	FMb709_
like you	;_[ISH9
like your	V3WDC[W
lim	QAYMQ=S
limit	S]P<0d@
limit .	UND<0aN
limite	aLZR6J0
limite de	LMXZAC:
limpieza	^7NIOHP
linde	UU:S;Aa
linde ⏎	W7?U8Ca
lindenhof	[N@9UIQ
lindenweg	H>;?cGF
lindgren	9<KU<Ee
lindqvist	VPH4TTG
lindqvist ⏎	9OL;fFU
line	DW2?IT_
line is	LU:WFHT
line ⏎	CWD<E;]
linea	Ba;=WU:
ling	?cKWOD:
linge	DaFCDS?
link	D1I@<sR
link .	HZXC9a:
link ⏎	B;YOUGU
lion	F?>88Pj
liquidación	[R5OMUF
liquidación de	[:9PQVL
lisbon	G:FQY9Y
list	X=P&[IS
list .	ZBZ@^H6
list for	P16>X5j
list of	=[R=?F]
list ⏎	?DED:Od
lista	R[6WUFL
liste	HUJ@@D]
listo	aJTE=JB
listo .	bKPE>JC
listopada	fNOC@OC
litoral	YTBX?NG
litr	MFL=VVS
litre	WHN>CYR
little	Q?=PCIa
little acorn	F7@MW8c
littoral	DH8RV^Q
littoral ⏎	EM9TXXX
living	6@Ob@GX
livraison	L;PV2_A
llav	=aAJSLR
llc	JWHN0WR
llc ⏎	OKJP7XQ
llega	NWX?AE<
llegada	9TNGaJO
llegado	W@_MFM?
lleva	@X]N5RB
ln	@ZKFCIX
lo contrario	a-e<JK>
lo de	M9YW=JR
lo dica	3WTC>DR
lo hace	aWGM@NA
lo que	OaEPGDB
lo sportello	@VJW?KW
lo stesso	N?UKXKE
load	Z0aa7AM
loan	FG7?VNc
loan number	OTOC>M[
loan ⏎	SELWP:G
lobby	>NZFEWS
local	K>=GRfG
locale	ZKPF@JU
locataire	JTbHHK>
locataire :	UWTJ<LD
location	JfX:-@C
location :	LcJJDFJ
locazione	>bCKHMD
lock	SaP+QS2
lock in	FaL=;^.
locker	IYQ4Z=2
lockridge	bi9Q');
lodg	a*=STT7
lodg by	m@D;IF:
lodge	Oa<OV2<
loft	EA?LT[T
loft ⏎	KJLSXM;
log	RaH<K=F
log in	SaI@MB4
logement	]4QNLDO
logistic	=5JYQHY
loi	dLPDGIA
loire	Z4M>a>K
loket	TDNW?KP
lomax	AGVLKMa
london	>[O=cAE
lone	IVDTR[8
long	MWG*LNT
long as	MEV9X5[
long term	OALIDLb
longer	?i@EdG,
longer .	J^D:ZBD
longer be	JhDMIJ<
look	IX:Z@<X
look after	NaRJTA=
look again	A;IIVFc
look at	-a;X@FY
look for	IUKa9HE
look out	W9Gb7I<
loon	dBGV@J>
loop	ITOH>WV
loopt	FZSALX-
loopt af	PcJC@F.
loopt de	^?POKNJ
loopt het	C@dMGLB
loopt t	=9K?Qa4
loopt tot	>^PSTF.
looptijd	2^aDFI;
lopende	<2tK@L:
loredana	V^=KBKF
lorraine	RAI<YKR
los	N8IUKR[
los cinco	NNQ]?I@
los interes	Z<ZHHJF
los primero	=MTGSTS
los que	M<aJKKR
los ¤	a@9=XC8
lose	GR:1L1e
lose you	<]C@[C8
loss of	T;XLEJ[
lost	ErP)B:F
lost .	Vi85I7+
lost property	P=XACLZ
lot	Z7XESL@
lot .	NH>R6bF
lot ⏎	[9Z6L7P
lots	g1<K3YF
love to	]KM=AV9
lovely	bBLJa9B
lover	81FA=n7
low	M1JWBR[
lower	PR^S7HK
loyer	X[O4MA;
loyer de	a7K@MHN
lp	6SIaDBS
lp ⏎	7NJb>CV
lr	SaHCJI:
lt	[aAI=F?
ltd	IGN^L@Q
ltd .	QNO=[EK
ltd ⏎	JAGjHDI
ltda	APX@:Ka
luc	j@]H+>A
luc ⏎	g7RQ;G<
luca	E]MTQC2
luce	YPKCTG=
luck	3:HbYDQ
lucky	7DKTBe;
luego	WJ]@5FK
lugar	Z]CF:FL
luglio	>ZSE:EQ
lui	UGVSK?H
lukt	eFLK>NF
lump	B7@eZ?L
luna	Ma@KGIV
lunch	<=?-:aj
lunch ¤	>IN:<f@
lund	>IA;VUa
lund ⏎	E@GCYHa
lundi	VDcQA@F
lune	TN_P0@F
lune a	TVJX>J@
lune de	Z5a@<FN
lunedì gennaio	9MbI>JW
lust	=Q[Z@KA
luz	HO>AVQa
lycée	FBD;aD^
lyle	C;QBaWW
lyon	:TDEKJf
là	FK_4KOR
là .	=EVJ?VY
länger	MOWa:M>
länger als	RSK^;NA
längsten	a^EG@J;
läuft	Bb]=>:A
läuft am	SYK=S@E
läuft bis	;4~JBK2
läuft der	NR[J@M@
lì	lT4GMH@
límite	S<XEFHR
límite de	JISK@Oa
línea	F>77X@_
m .	T^;FTDD
m februari	8KPK]F?
m n	R>YHTNK
m pesa	P=FcV;3
m ¤	L?NQC;e
m ⏎	=TUcQ9F
ma	^9H9AMU
maak	nT/M0CH
maak het	kE?B=IB
maakt	Z@HGNHW
maand	HSZV&?S
maand .	=OPa.?W
maand opzegtermijn	_WCKML@
maand van	P?^LFL<
maand voor	@R_NKK@
maandag	S=a?K>L
maandag januari	KLZ@P@K
maanden	TaOALN/
maanden .	[NTHBW9
maanden na	aERM@NK
maanden voor	L9SK_L@
maar	^4CRa:>
maart	?N[T=@Z
maart .	?SGBL4c
maart en	TYUJBK;
maart ¤	QEIV?TD
maart ⏎	[QQRA@6
macchina	O=GGSK^
machen	7a[N5A2
machine	3XQ9K3a
machine ⏎	>ZTI?IV
macht	_XX64C:
madam	FkHO<[-
madam ⏎	QWLS>]:
madame	SZ9JHFW
madame monsieur	GO^A6ST
madame nos	PU@GZMN
madame ⏎	KXA=aCH
made	FJ4ZUKS
made by	NDM]8KS
made for	7PTLZVG
made on	0W@W[<Z
made the	aUHCaG5
made to	J=EKAUV
madrid	M[=:6Ia
maes	aUFW:LB
mag	ac7IO?;
mag .	cHCR:FJ
mag u	>dNJEJ<
magazine	QOIG[D9
maggio	DTW=JUF
maggio .	IJ^EOF=
magistrat	X7F<aAP
magistrat court	T<F?]DM
mahnkosten	RF8EaLB
mahnung	h8+8cC5
mahnung und	cLBNFON
mahnung vom	HI@DcK@
mahnung ⏎	mGBE@GB
mahnungen	jGEE?KG
mai	HENKGLa
mai .	RKT:JFT
mail	?WdiAD&
mail .	NCZXR?A
mail by	8AHbOBH
mail genügt	ABeJGMH
mail it	T>D^<DH
mail to	g,Q8K@^
mail ⏎	N]9aT6,
mailbox	T_FV@D9
mailtje	VOQH@HO
main	PBM4BLi
main d'œuvre	bFJMCNG
maintain	^8H;RDU
maintain sufficient	]EK;TEB
maintenance	f3YM"4T
maintenance bill	aMNNDOF
maintenant	EaKJJD9
mairie	LHK9>5e
mairie de	ONKAK<[
mais	VIXDS=;
maison	=L@O>d@
majoration	ELJHJaK
make	jLDAFDF
make a	PeACJ=9
make check	bOOHJOG
make it	]8IU:WB
make model	GdNMHN>
make sure	cPK:P@2
make your	e?FE=FW
make ¤	Z=FPX?<
maken	R;8]@Aa
maker	1_L:Qb6
making	CSJ<<bF
mal	V>]9YC*
malabar	;ZA;@IY
malati	LFBUaM@
male	S9LS8G^
malerbetrieb	dDHT:FE
malgré	fA<I<KR
mama	c:6Y17Q
mamani	P7W^:JK
man	a+LL%H_
manag	@XGHWMN
manage	gNFA;GG
management	XJL>ROR
management ⏎	aZ=K5W?
manager	8NSLQSY
manager ⏎	JRZTPM9
manca	W7WBSCA
mancanza	PTXF:KR
mancanza di	EDbNLOK
manda	T7Ia>DS
mandamo	X:BVUH@
mandar	SaF:BMU
mandat	M?M<dT2
mandate	3JG:aDT
mandiamo	WTRK>LI
mandir	jVFBBB0
mandir college	b[IDDF8
mando	T9bV6E=
manor	Y;KFB^I
manque	r0.H)9W
mantenimiento	OL]IOI8
manufacture	h;GE7<X
manufacturer	=MJGPKc
manufacturer's	AWGCF]=
manutenzione	CO]G:RN
many	<ID*XTd
many thank	H>PH_CM
maple	[Z=6KSF
maple harbour	VVEB<SV
mar	TQA1:YY
mar :	>[FI@HX
mar ⏎	T_60>SL
march	K]O92R]
march !	GY:984a
march .	F_Z<=RK
march :	JB=5K<j
march ;	DBXV6=^
march and	;QaHDh:
march at	[<cF.4S
march for	:E]HDSU
march if	[6WHG@a
march is	3LA<h?K
march or	LF?:>@h
march so	ZIOX?FE
march the	OV@Y:Z;
march to	UY>26RT
march unles	_c;8@A-
march will	]FCYDX5
march ¤	U@KaP5:
march ⏎	@hD/DC]
marchetti	XRH;UAM
marchetti ⏎	ZKJ>WHH
marché	C<YAK@a
marco	C<TGJK^
marcu	PEOG06h
marcu ⏎	PUaMEI:
mardi	BAa3>-i
mardi janvier	N6a?9>^
margaret	Md/B^&=
margaret kowalchuk	;VN=dKH
margaret ⏎	DUGVZ@6
marguerite	MRI8bGD
marie	[CUJ5CT
marina	EHS:/a_
marine	6XHCEGa
marisol	Ng<E3FM
marisol ochoa	<gDAHBI
marisol's	OZJ[I:?
marisol's cake	OZJ[I:?
mark	:ZRY9CQ
market	OUWUBU=
market ⏎	^;D:>VD
markt	@Y[U:FI
marlo	CKXI@IX
marlowe	[KUERC<
marri	2>AT??p
marriage	K4I6[A_
mars	GRTY@.R
mars .	IT^AA-Q
mars et	CM[GXC?
mars kr	L49h0;6
mars à	WEWI=HT
mars ⏎	[P@JXF4
marsh	QYPP3TJ
marsh ⏎	JRXW;AN
mart	Q2Vb@S?
mart de	,HRTNDe
marta	]T<NR9O
martedì	YIL7ROJ
martedì gennaio	TQT@P@>
martin	;R_V9AV
martina	dCLJFK?
marzo	JJKEI7i
marzo .	?QL6Y=X
marzo de	3SHKN9d
marzo e	;ILJ>J_
marzo si	c>UKBMG
marzo ¤	]5NS6>S
marzo ⏎	QC6Y_V2
maschinell	H9YZMGM
maschinell erstellt	H9YZMGM
massage	6iHDAT5
massimo	MCbKCMG
master	];T=TB3
mastercard	J4K8kB5
mat	FN@EWP]
match	P0=^VHM
mate	UH<=PXQ
mateo	X^K6E<C
material ¤	NINO>Fa
maternity	:VAn2?4
maternity pay	94Hj=CK
math	2:<O,ao
math :	<FNCFIc
mathematic	O@M]BDK
matin	ADMXU<Q
matr	EDaIBNV
matr .	EDaIBNV
matricola	?PQZALQ
matrícula	a[=R1W0
matrícula del	ZQ@YAKB
matteo	aAV=@B@
matter	^&Q9VXI
mattina	FTBB;Da
mattres	;PE<[GY
matur	5^[e48%
matur on	/aVc=?*
maturity	9a[^>:8
maturity .	UPYTEG9
maturity date	3ZOa8DN
maturity value	?QCTEJU
maureen	MaUaF4(
maximaal	aMQMCOM
may	QWG:9Nb
may .	KiI7BLH
may and	7:W@^Y]
may ask	EUST?BW
may be	aN@.*PZ
may cancel	D>kMAKK
may concern	C=KHFMe
may end	3ZRGGGO
may follow	jINJ8KB
may have	K_D?POG
may lead	eJMICIC
may need	<GC;=_V
may not	]]GDDE>
may pay	]EMF>FT
may so	<CTWDD^
may take	XaFZ@J6
may terminate	JMgOKN<
may we	[9KUX@8
may ¤	c@HQLD3
may ⏎	DA<TAYb
mayo	EGa:SAP
mayo .	VVFGTL@
mayo de	IAcCYF5
mayor	D>LDH]Y
mazda	a@>CWX5
maître	i:8:L<M
mañana	D<YSHYU
mc	_@HKRNI
mdm	MWTUJ9H
mdm lim	OLaZDG@
me	~@I"HH@
me .	NUY=0AV
me a	GI^9I=Y
me before	[9UB<YO
me by	t)L)AT@
me la	aaG<=EB
me li	e?9ESD=
me lo	fOJ?:E>
me the	FS>B]AM
meal	G:BUIZ[
mean	ahAB7,G
measure	:7CZ8VY
med	.X1'q-P
med .	OA66a7R
mededel	m<7AQJ>
mededel .	hD>JEMI
mediante	KLZI<LU
medical	Ha;1GJa
medical aid	VAL8TLS
medical center	a?IKNIG
medical scheme	Z4SJHBY
medicare	Q8DB68j
medicin	FSOI?N^
medico	aT:CQGR
mee	K>^5C:b
mee .	;PCGXH^
meer	Aa8/bJS
meer .	@f1BbH3
meer te	969=jHV
meet	[%?8HCm
meet :	aBGDGDO
meet is	O@FGHLa
meet of	TGI<:H_
meet on	aCU>NBK
meet you	88GCW]X
mehr	=cL@aK:
mehr .	]n6>4D.
mehr ?	?KgJAJA
mei	SBLM?5a
mei .	a9Z?PD7
meilleur	JM[HWF8
mein	f5SDDI5
meine	b5IW:B8
melden	F_G8GBY
member	F<?bIH[
member .	b6>F0=c
member :	,T:[E=X
member are	H@H]GFL
member of	W:?HXCQ
member who	C8aUJCH
member ⏎	O8EJYIY
membership	TdR,N&F
membership .	KD[IRI=
membership is	TNMA-E]
membership runs	OEgNKL6
membership will	<cWIHL:
membership ¤	XE^=CH?
membership ⏎	]_<G6AP
memo	cQE=HAE
memorial	UDFWZA6
mend	_5BO>4^
mend .	TBLY=KP
meneer	=b=MK<a
meno	VBWQHX<
meno que	a=[MDLB
menon	;CHWDIa
mensa	UZ;@KAQ
mensile	9YEI]ID
mensual	+U]XFEP
mensualidad	Z@HZCNF
mensualité	G@^TKJF
menu	RCa8HRF
merci	K:FOb@Q
merci .	@@XB^IS
merci de	RM?SIKU
merci pour	BJI@eH;
mercoledì	:WU6KVR
mercoledì gennaio	2JU<MYZ
mercredi	U>WGKHS
meridian	<LL=aI^
merlion	7aFX9DY
merry	<@HOg<5
mes	^F[BC:J
mes .	>aX@R;6
mes ante	O8UMAMW
mes despué	FIaOMOM
mese	>PaBMVJ
mese .	LNU?MRL
mese de	W;bKDMC
mese desde	aGGOJOJ
mese di	E]DH;JX
mese más	:5nLEKH
mese salvo	?=jNJMF
mese sin	H;ZGTWD
mese y	C8nKBKA
mese ⏎	KT8ILY]
mesi	DSZTFS;
mesi .	WF_Q*CN
mesi dalla	W>ZKJLK
mesi di	L^LG<H;
mesi prima	W6_CUD0
mesi ⏎	E>aH=_F
mess	XAI9]H8
message	>Ld6a5E
message .	[HV?UB4
messaggi	<^TI=DC
messaggio	9:Ub:Y@
messr	YUG:XJA
met	@NYFWLK
met %	>MTJXJP
met .	L@W?_E=
met de	iBAa)EH
met december	Z@?UHHR
met een	M[VBME5
met februari	2WP>Q_@
met inachtnem	FRaNHNF
met je	<QPKDKa
met maart	XMID^F7
met ons	<FiLBLA
met ¤	[?E=>[B
met één	T;bMJMF
meter	]BMBR1R
meter .	_UZ?SD9
meter read	T<GT,Fb
meter ⏎	]>VK@JS
method	OU;PI@U
metton	bMFMHNM
mettre	T:dJHIA
mettre fin	[?]MIMC
metà	]SB?:=a
mevr	WD6VYUB
mevr .	SE8WZUD
mevrouw de	?DN=XH^
mevrouw hoekstra	@PLDTYN
mevrouw s	EFIMbOI
mevrouw ⏎	Sa;D>a>
mews	KUK>_G<
mews ⏎	FWMBaI>
mezzo	ALaKCMQ
mezzo pec	E@eNLOI
mg	7[DS8;Z
mh	GaIGHJA
mi	cFP2L9I
mi chiede	Y<OK>JX
mia	L>BEaKX
mick	5BEX>Cd
middle	OJL[@FQ
midi	XXWQ6C3
midland	APTOCa?
midnight	ES59AlI
midnight .	=LDG>Dg
midnight on	ZZ;D>^<
mientra	PU]M=NC
miete	EML%U=a
mieter	E<R[MBY
mieter :	@:UXRHU
mietverhältni	DfN@EI6
mietzin	><XGNNZ
might	eXV8?>:
mijn	QSQKC<T
mijnheer	R<RK[LB
milano	[U;KGZG
milano ⏎	ZV<KGZG
mile	5_;BD,b
mile ⏎	5PG@S<b
mileage	=WLi-CS
mileage ¤	FEKi7F9
milk	f7DB,IV
mill	TANV"K_
mill lane	[XE??IL
mill road	U=HKHKY
millbrook	GYF[UB=
mille	Z@ODTIA
million	8?:ILmK
milner	]CI<L@L
min	aNK(NVH
min .	^YG>6N<
mind	ZPX)L0O
mind .	V7TDBAZ
mind ?	RXJKVK8
minder	?aIUAHA
mindesten	ELWQUY:
mindestlaufzeit	>4nHMF=
mine	E[SN;8a
mini	C0J>NaX
minimum	c]U.:?J
minimum payment	lIL8AH:
minimum term	/hT=A9K
ministry	>TCa:DT
ministry of	>RCa:DV
minorée	eHFKFBF
minsten	B<fKYNA
minut	"JBGINt
minut .	VSC<9SS
minut before	=>L>YAX
minut of	4@K@?Rh
minute	1R@??aU
minuten	>QN[?C[
minuti	=TGXEYC
minuto	L@LWC[C
mio	T=UHQJQ
mir	nH@M.;D
mir bis	i>H?AH9
mir das	WPM=GKS
miramar	EB=HVJ]
miramar ⏎	JCAIW<]
miriam	[EI@PJU
mis	EYTE>VT
mise	SDEbCMF
mise en	TJ<YGON
misma	;XSa:K:
mismo	LkBDMD.
mismo día	WaEICM8
miss	PL>XAHW
miss a	WNBE7Ca
miss the	FTIc6X8
miss you	MNB6YVJ
mistake	aDG9aFA
mit	=]MSTK?
mit %	aMNLFHN
mit .	PNSO6EV
mit ablauf	G^;PMIM
mit beiliegendem	lF<H>LE
mit dem	3^D^JCQ
mit der	=SII^CR
mit diesem	WTLK?TJ
mit einer	D4bFJPL
mit freundlichem	Da;T6KV
mit verwarnungsgeld	iGGACI5
mitad	WSSHGM?
mitbringen	JYB=>Ha
mitgli	BaM?S@6
mitglieder	UV4TO<R
mitglieder ⏎	Y<8[WF5
mitgliedschaft	ANaDH@K
mithin	eDCPBC?
mits	T9]KUK<
mitteilung	>AVaJF6
mittwoch	JQUC.7]
mittwoch .	OISO5:Z
miércol	U;aCCGQ
ml	LBE>a?8
mm	:RTKVJT
mme	E>IH?[c
mn	LVKV@MT
mn ⏎	LVKV@MT
mo	C[U<^Q&
mobil	VQNRMJ?
mobil ⏎	Z?RTIKD
mobile	LFGGY1[
mobile :	9^=Aa;I
mobile ⏎	PA59ZNW
mobilfunkvertrag	?dI;?F;
mode	LKSFfG.
mode :	N>KGfK7
mode of	D]MNXO>
model	@SIC2^Q
modem	G=V@dH=
modulo	@3OU;>a
moet	_XLAIL9
moet u	Q[8XTID
mogelijk	QVZLFN>
mogen	GSF<6Za
moi	a9KROG>
moin	HKhMLR+
moin d'un	Oa@GSMA
moira	8RUW=KV
mois	5[]HNHH
mois .	DX]JAQ5
mois de	@UWTUA0
mois et	OU]L>J>
mois pour	GRHS]L<
mois sur	dSEKBK@
mois à	VEdJ>J@
mois ⏎	1Y_HFKE
mokoena	^M;NR5A
moment .	<OMSP=Y
mon	FAGD9Mm
mon compte	]9WDRG@
mon jan	Z6GD5;d
monat	PRa<H1M
monat .	K9NZ;=^
monat nach	b@@ETLA
monat vor	JG]OUO?
monat vorher	D8_I@FN
monat zum	UJWJTN>
monate	IYfJEH'
monate .	Q>lR:H0
monate lang	QY@PUKB
monate vor	XO[K<M9
monate vorher	D2]LaI%
monate wenn	?GnNFO:
monate ⏎	:aJEPX<
monaten	TWORBH>
monaten zum	RGgLGN6
monatlich	K4O_.9Z
monatlich ¤	PIPY?HE
monday	a6S;KMT
monday april	8QEDSLb
monday february	:CYFHW^
monday january	p(O?LAD
monday march	[0Z<P8V
monday th	cWSG?E7
monde	IMRJUV@
money	p3GYEH6
money .	8SAVVaJ
money back	PVKH;=X
money by	s2:GC>0
money in	ZEI4JVS
money is	T.YSGSI
money on	jN>868G
money order	mAD>I@:
money out	7GaCAAa
monitor	X^PPH6%
monsieur nos	R>WJ?MY
monsieur ⏎	VPU7ILM
mont	a=XEH?A
mont ⏎	a@WEJ?9
montag	EOUG@GZ
montant	R09R^<N
montant :	>=La^F9
montant de	aKEHPMG
montant ⏎	YH?FYLG
montaña	?aWMNEE
monterrey	W@SLVMK
monteur	=JGDSDa
month	NZ]LEN7
month .	6ZOOM]E
month :	OWCC4O[
month after	^.Y[>J>
month and	[]Q,FCD
month are	IZRLNM>
month at	CQf;O@>
month before	C4aJXDN
month commenc	FaKNNNA
month end	s1BW+:9
month for	EH/M1gP
month free	UOBFC^>
month in	GLaIHJK
month is	VIS]PL.
month notice	6a^F@G(
month of	HWeXA8.
month on	F=eH8^R
month payable	=eKIKM?
month so	2WGd>Y7
month the	TVHV;HF
month to	MYKT>7T
month unles	M7VNGIW
month until	KVHE^D<
month ¤	oCL4>N3
month ⏎	FDfM?MV
month's	J/O)a9b
month's notice	C2OCaC_
monthly	LDIDD1r
monthly direct	OGE@fD/
monthly payment	YGBGJ@a
monthly rent	;aJNKMN
moor	dY?;O?=
mora	rG7?LKJ
more	?aORXCF
more .	JaB8Q7U
more ?	V>cJDI@
more and	;a^FCF:
more than	V9^a?MG
more to	9SAUaI?
moreno	O=OHSM^
morgen	USYFFJ<
morn	TLMQMR@
morning	cBG@;CQ
moroso	hLFJ=OH
mortgage	Ma8)a.L
mortgage company	HILChH3
mortgage ⏎	L^IC9?V
moss	:-7UOTe
most	SWIW0HQ
mot	LaW?G75
mot runs	ChDJEG=
mot test	McDFA?1
mother	N3K@FYc
mother's	Q6NJHaX
mother's name	M=OOKNe
motivo	S:IF<Ka
moto	a_:S@J<
motor	aG:AORR
motor insurance	VJQW5GR
motor policy	aDI:UE=
motor vehicl	JOGB8F_
motor vehicle	8TKJaJU
motor ⏎	aP<?S=K
moulin	ZBW>NCG
mount	>GRIWb1
move	+]ZZ8BU
move in	[RO=E:P
move out	@aT?WD-
move to	-ScUN8M
moved	VJJX(*[
moved in	dVI8:GH
moved out	GOHb9K>
moved to	WRB9R>[
moving	8VdDBVE
moving out	UWaE<L;
moyennant un	?FhNING
mr	Nc/MP=S
mr .	:NLBIcX
mr abara	KDNDFJa
mr and	HY8SXO8
mr ashworth	Go1JGLD
mr b	7UB:1Za
mr d	TP;ZUIB
mr mrs	CQW1RZM
mr okafor	53J>aE^
mr osei	R>@Y8L^
mr p	FPC8]MS
mr r	<aMc;K<
mr rawcliffe	cJK?>R>
mr s	QRGMZD3
mr t	XH?GS?M
mrs	KGAWeMB
mrs .	LOKIS=T
mrs a	OBG7cDP
mrs adeyemi	BKTJaM;
mrs d	V=BDRe;
mrs e	ENW>bL@
mrs f	2CUCcEO
mrs hale	dEKAB8Z
mrs j	SVYGWK5
mrs m	gHMFCKB
mrs p	?a7IYHY
mrs rawcliffe	UFK[8Z4
mrs winifr	;_IPaB8
ms	Da5GW<X
ms .	LQLT>TQ
ms a	nFJ=:I=
ms r	@A;LOKe
much	QL>HWQO
much .	]GA>cC3
mucha	?WAISUV
mud	[<I=YGO
mulhearne	bX1a>.0
mulhearne ⏎	Za;T>5B
multa	cJA?JKT
multi	;YTGCH[
multi trip	BaTMLJ:
mum	EY=2^MI
mumbai	=^B>PHQ
municipal	hVC:Q9;
municipal ⏎	Va>IOK<
municipality	XHI<QBT
municipality of	P9J?RD]
municipality ⏎	]XMK?LE
museum	Gg8O?BG
museum ⏎	9[BY?PF
music	FLa<L5U
musikschule	c]@JE>-
muss	X%kGCHG
muss bis	V9h;=A:
muss ich	^?DHBLT
muss uns	I<]MH[A
musst	CNQG>K]
must	l^Y2"T;
must be	wND)3N=
must come	;dDLAIG
must give	][>MIME
must have	TSZL:3J
must pay	TEOVDY9
must reach	T9c84@O
must receive	AJaEBYH
must tell	7FXVSGQ
mutua	VGQF<Ea
mutual	ObSFJ8B
mutual bank	QD^=<CV
mutual insurance	JcHD=K9
mutual ⏎	CaPEZH5
mutuelle	NT;YSHK
mutuelle du	U>DOUHW
muy	WPNV8IO
muy señor	WSXH<OF
muy tarde	RPVS5IJ
muziekschool	CSXLXJ=
mw	Me3ESF:
mw .	Me3ESF:
mwst	g9DIM?M
mwst .	c@QMEDD
my	jTD+;NK
my account	m;V79F>
my last	?aEC>BS
más	Z5XGKVJ
más .	JKaCPK7
más tardar	Y7aT0CE
más tarde	MaKLAN@
mängel	DaQY?H;
märz	@QVCNQM
märz .	@SNVL<O
märz bis	H;HXQF[
märz im	PJ@XOEP
märz uhr	D<D@W>c
médiateur	M?eNLNK
médico	K^RJCK>
même	HGh>Y<@
même .	@XXMIMC
mínima	A?GLOMb
mínimo	P<]K<XG
móvil	8XPGaX?
möbelhau	BGHFW]@
möchten	DYf41?/
möchten sie	/Th=>A%
möglich	X[KD.GM
möglich .	Z_>I8KJ
müssen	ANUKL5W
müssen nicht	5:9UaJ^
müssen sie	QQa<<;1
müssen wir	X[>A<GY
müssten	ag-@>H7
müssten wir	^];DAJC
n	TYGJO;L
n .	VQMVP9?
n a	U9IOaGG
n adhérent	Ba@VRMB
n b	a[GJKL?
n c	^6HKYMH
n de	_DLJLI@
n v	BZK[1XI
n ⏎	KWX@F9W
n'a	J_IUBT4
n'a pas	Rb>P7V7
n'avez	>F9Kj@[
n'avez aucune	PG@SNJ[
n'avez pas	fHQF;KC
n'avez plus	@AIJcL@
n'avez rien	.LDNdF_
n'est	U_BME?J
n'est pas	gTIB>FA
n'est plus	S_NIAJ<
n'y	Q]JK?LB
na	MRK[W5%
na de	RVJ>QSI
na het	Z9IJZKE
naam	ZSZ9PB*
naar	^7[F<SL
naar de	ZMX<EX/
naar een	_BFIWM?
naar het	RXVJFJ?
nach ablauf	dTBI@MA
nach dem	OQ<F0=a
nach der	B8VQVGU
nacht	GLEOZ[4
nachzahlung	M78gF6/
nachzahlung ¤	M=>YR;>
nacimiento	?MPLLNZ
nada	7>aVi7B
nada .	KAIaS=K
nada :	8=fIYLF
nadat	jCIK>MF
nadat deze	cIILDNJ
nadia	QT@7OC]
nadie	PVT;MGN
nadien	RYIJ>MT
nadine	XVTEAN;
nagpur	O?NVPNU
nair	?HN@HPa
nairobi	f0CX5SC
nairobi ⏎	e9Ha::7
naissance	JaLMML:
nakagawa	9PRFaGF
namaste	]aE:<67
name	.j758Nk
name .	Xd8I>W/
name :	&aADIAf
name and	[:DA9@g
name for	9<JDEa]
name in	9MI@?Gg
name is	@j:MFFD
name on	aOL<6RL
named insur	G_IIRL@
namelijk	AdIKGK?
namur	UMP?WE:
namur le	[@=F[KD
namur ⏎	V;NE[I@
nashik	?<GaRER
nashik ⏎	A@JaSHF
national	FU@a7JM
natural	jTII.@C
nature	]<IY:HS
nct	NbRJFE>
nd	aI>Q<IF
nd february	Z>SW>S=
nd half	aGIARC>
nd instalment	@MO_CKY
ne	KUP3VKO
ne le	CQ_NJM:
ne pas	@>^:aIJ
ne pourra	Tc?CCD;
ne sera	@I;Bb<a
ne seront	Ha>KWJ<
ne sont	Y^FKIG:
ne souhaitez	F=mNIBC
ne vous	DS>AdU/
near	D18P04p
near you	;0=689s
nearly	1fWG)X9
nebenkosten	XB3X=Ha
necesita	aLBJ?L[
nederland	S[WG:FA
nee	S_SG;H9
need	9ILGaNU
need .	%6-a_bK
need a	OG]L?a@
need by	UKB?T@S
need days	P9dMFKF
need do	6GTULIZ
need it	m9N:5BL
need not	7JBJc>R
need the	ZNUA6ZC
need to	,QMQe'Z
need your	OJR54[U
need ⏎	E^<[<IN
needn't	""Ibb=a
needn't do	16SJJIh
neem	[EYH:EM
neemt	b9<A^J=
neft	?JLbFKC
nehmen	DSTWTG:
neige	J@ZBSIQ
neighbour	Q/7Q6p@
nein	aQ]E<K6
neither	i:F:KBL
nel	M<bNLGK
nella	EL_N>CU
nemmeno	Gh;IBJC
neo	iF;G/6N
neo ⏎	cWBR>@5
nergen	OQ4HCaW
nessun	5SEDgGC
nessuno	D-^BPC]
net	c*?x70'
net days	j=L5AG9
net pay	9ELq=E1
net ⏎	f@E^->5
netj	>SLZCKY
nett	LLMXXI>
netto	NHEi?@3
netto ⏎	ZD8HaMF
nettoyage	aGOKCKC
network	4UW<QaF
neu	UUP4/VJ
neue	3V[/G8_
neuen	H^]M:52
neuer	;HQPS>a
neuf	]^HG;J:
neuter	^IGC:HS
never	VDJS&T[
never ask	BDMd@BV
new	DLIBKcT
new addres	G=aLTIW
new agreement	DfGMLM<
new amount	1<B]a?J
new balance	ZFI9XH3
new card	:Z=KN7[
new certificate	GaIKaK1
new customer	C8RDBi;
new deal	Lk<:76J
new one	QZUFH;I
new ones	>g?I5:P
new payment	c>W@HLC
new plan	BaOKXK:
new price	BA_C_<I
new rate	M-ae5A?
new season	DaPF?R>
new term	La<HBH]
new year	LAZ8?gC
news	AAEiNDU
news !	3TEYZa3
news from	LZGPI;P
next	JPS<N<]
next .	Ka<JOKC
next bill	CV@NaA4
next check	>]GAUEL
next day	7L]H<BU
next door	HC@UOXS
next draw	BJNcHEJ
next inspection	?QC@AFZ
next instalment	gADGGK<
next meet	LDGCDFa
next on	IP8FaCQ
next one	EDaUBRJ
next payment	a/AZ>AJ
next premium	b:>VNN;
next season	?<XI[>X
next service	.a;8G?R
next test	BnGHEG/
next year	BXdE9F:
next year's	U3WK;Ea
next ⏎	8IM?@Cg
ng	XRKU?FN
ngozi	:[CaLV3
nguyen	LgFXCC/
nguyen ⏎	KXTJUM=
ni	V[4Q^B;
nicht	:KUG_9a
nicht !	>NVJZGA
nicht .	3D9Ie>f
nicht ?	@?RHGXY
nicht an	a=EKYM?
nicht bis	n.a=/C"
nicht drei	ZFcMDN1
nicht ein	XS?JUMD
nicht gezahlt	ZG=KYNJ
nicht kündigen	JWYMHN7
nicht mehr	1cVGZB<
nicht mit	U9IDNXV
nicht nötig	C[8R@LY
nicht rechtzeitig	hAVD:K9
nicht tun	41VVUFY
nicht von	AoM>6@%
nicht vor	E4=[6Eb
nicht zu	6FPH^GY
niemand	N78]OGa
niente	3>UWaNS
niente .	33UaQXW
niet	QQK=Q?a
niet .	Tf=Q;GD
niet ?	3E]@LC^
niet alle	aMLNDOK
niet betaald	j77=7HS
niet dan	oFB@0CO
niet door	Pa7H_J9
niet eens	TA>ZHJX
niet in	[RFW9KO
niet meer	;c46c?Q
niet nodig	;VOEOJY
niet of	aLMODOM
niet op	aW2ONFQ
niet te	09:ZbBb
niet thui	@=@D;Dh
niet vanzelf	?iALAI>
niet verlengd	?h2JaJ7
niet voor	BbICZJ7
niet vóór	[=]5H<E
nieuw	,m=POW@
nieuwe	J8bLK?V
nieuwsbrief	;RUMHJW
night	B[=@Q_?
night .	Ka?@JQR
night before	G?HC@Dg
night from	CAHE=]T
night of	e3E7AUE
night ⏎	JWTOY7?
niks	9O_NZ>;
niks dan	C]TCSA4
niks voor	=>UZYM?
nil	">AJ~6B
nil .	69G;eIT
nil ⏎	9PGQo9)
nimmt	^9b@BC<
nine	?UGLGDa
nine month	?QWa?IG
ninety	bC^=EF7
ninety days	XP^EII<
ninguna	9PL]=KX
ninguna de	G=cMMOH
ningún	5j,RaGO
nl	PRGW?T@
no .	G[@SQ=T
no :	JJ>OK?]
no action	0=?TiET
no card	a_4D4W1
no cash	aaI<5Q3
no change	GcF<?R?
no charge	E:JY)[a
no claim	a>:B;Gb
no earlier	=cIJIGE
no exception	j?E?<E=
no exit	FY>N^F8
no fee	L6G?R>c
no form	80ia:GM
no further	QQ?Oc=0
no gap	OR]LJF=
no good	8IDCLBd
no hace	>3H^_GQ
no hacerlo	YBVK8MV
no hard	:<mGTE7
no hay	HaI>ZGG
no hurry	c@IXBG:
no interest	SUK@>aB
no join	>=AHCi9
no la	D^QT;I>
no later	b5mW)<<
no le	@LIHdI>
no lo	D[^^4E-
no longer	;dGOh3,
no me	ZPQEDF?
no money	Z4Oa.;X
no more	N_88a>*
no need	0L@bP?X
no new	6GNg<CJ
no nos	QMd;?F6
no obligation	63I>9cZ
no paga	eE?E?FY
no payment	IA?8_=Y
no podremo	ALF<;?e
no podrá	gDCJ>MB
no problem	:7U?Y^P
no puede	T1EU@F_
no quier	;CaJG^I
no recibimo	QAQF8H[
no refund	O_Q6T9H
no reply	K<eXMI?
no responda	9QZZEF@
no se	Mf.R[>F
no si	W4aDWG7
no signature	S]MGVH:
no te	<AT:MPa
no tien	@:VZODU
no tiene	M-1cRCY
no ⏎	JWN[W:0
nobody	9Q>PaUG
nobody will	7a?YXB7
noch	lbA:@?@
noch bis	4dB-aMC
noch ein	>^GJBLW
noch nicht	e@UC<F<
noch offen	kDD=?LF
noch zu	fIJEENK
nodig	LaIAFGQ
nodig .	Q^NDKJ=
nog	kXD2X>7
nog dagen	WG=KaMH
nog een	7WREZIX
nog even	9_OGTD>
nog niet	z78@1F5
nog open	i?IF;E@
nog tot	T+^EOHP
nog zes	V]4J@IU
nog ¤	eA<APF@
nog één	aA=NYML
noi	N@VDMIZ
noi !	Z<HFPBC
noi .	X<BHUMZ
noir	@U[GUHG
noleggio	EAV@OBa
nom	TaGF=N>
nom ⏎	QaPLJK>
nombre	^KS:2F[
nombre de	XOLJ>NX
nomination	CRBGEHa
nominee	>aJCCMS
non c'è	>:eEVJ<
non ci	?:WUKVV
non desidera	[8LJWMB
non deve	)4SZaF^
non devi	=5A]aXA
non la	FPcG:FC
non le	R^KI?KE
non lo	WGYGQG;
non oltre	ZJTRJF9
non paga	JDCD;[a
non più	V?MKYKG
non può	bMGF;LR
non refundable	Z;WDVIK
non risulta	eGGJAMH
non sarà	K>>VVFV
non si	Cq0<XDT
non sono	QDXH>YH
non ti	>SKJBaE
non viene	NBfMHNB
non è	pO.K9DV
none	:?R?aHa
none of	aVXFBK:
none ⏎	=FRBVYU
nonostante	bKFKBOJ
nooit	Z?_MFJB
noon	JIX#.[_
noon .	9UJ@;Z[
noon on	IO_2HaE
noon ⏎	]?K?;QR
noor	AVO>KSS
nor	a?:;]FG
nord	I]Sa?D4
nord ⏎	IPUaDF<
nordlicht	Kb7V1>Q
noreen	ZY7R91L
noreen mulhearne	[_K@=F8
noreen ⏎	TN>]=9J
norma	Y;CH[JQ
normal	:9KHSOh
normally	E9Gb7a<
norman	Q@C?X?X
norte	KQM8UAY
north	AIMB[=Z
north ⏎	MK?HYEV
northern	a;AY+:R
northgate	=FXIDUR
northmoor	_IODT<D
nos	DDVQS@W
nos ha	^;6c2G;
nostra	ILAU7Ic
nostre	NS@K^LE
nostri	W?^JEMI
nostro	XVE<PJN
not	VRK?O_?
not .	_:KGBKX
not a	)PEPWOb
not attend	Q<J@UEY
not be	A]75VYQ
not been	mUG<3B9
not cover	ZNXU6EN
not drive	W8FDBKf
not even	;aSKLJC
not extend	Ub=OLN<
not for	7Rr<*J%
not have	86Ta5Gd
not hear	IaEWCMG
not in	h?FYA;5
not includ	U_SJBJ9
not later	WX<E6VJ
not less	J;nNHM8
not make	9<KXSIa
not need	:^3S^<I
not on	MR?ECSV
not paid	w8;O+8*
not pay	4F>DtBA
not reach	i>HS=L?
not receiv	bLKKFKJ
not renew	5{(JV?%
not requir	X<JH^I>
not send	??IBeIU
not take	:EIYWMW
not the	ZSI[6A1
not to	KPNAaU,
not transferable	DhJH><;
not valid	5KCB<dM
not want	R<fNFM>
not wish	R=cNIN=
not yet	aQILBDP
not you	9LNcSCC
nota	K3HdB@W
nota van	?MK[WMI
notaire	^D;T:Q=
notarial	X;LAZ@K
notary	4PHXBSa
notary public	@SHLJGZ
notdienst	CZSYCL9
note	B_^8M1N
note .	T;a@7Gc
note that	LYZJNJ:
noth	"@L:~@e
noth .	&NR=aTW
noth and	C[YCO?D
noth else	8TWFcI4
noth for	(-@;p^Q
noth further	G:I=bKU
noth has	PaT^5A5
noth is	+DUMb5b
noth left	<9LCKJi
noth more	:R?PcL>
noth owing	5HMA]J[
noth to	""MHjCp
noth will	7a2E^EM
noth you	A7VaGHX
notic	=dHGQKL
notic that	AZJNXK:
notice	T9a@O?a
notice .	G>L@LAi
notice :	7AU;WbT
notice about	PaRE?J<
notice at	M?XNINX
notice before	a:XJBIM
notice by	<6nLEA?
notice date	Q?IBTJY
notice for	k2C@GKV
notice from	BKUI?ZP
notice in	a0N@bGD
notice is	O7c?LFW
notice of	[5TT8<a
notice on	5a[GUE:
notice period	KOYNGM<
notice that	[cK;5DA
notice to	OBEHY6a
notice you	=Y8CcDE
notice ⏎	bEIU-0Z
notifi	I^aH@L4
notifica	ZVCG?LT
notification	aR?HA[>
notificato	fEOE>JC
notre	W_:+d=6
nous	GSSOS5R
nous .	BGFEbAR
nous accuson	FBPDbM@
nous au	D7eG@KQ
nous avant	<?_E=<X
nous avon	B:<YUDa
nous en	JQ?XSHU
nous est	<WMAaJ@
nous l'écrire	A@gKHNG
nous le	CgEY:S6
nous ne	HjMB8E;
nous parvenir	P7eE<T:
nous somm	T;VJ[>B
nous vous	P^AYD@J
nouveau	4OFKX;a
nouvell	6OiLAI7
nouvell de	<?mMFJ>
nouvelle	8MYV<YS
nov	f;'HODT
nov .	P?:QKRS
nov and	^M;LRF4
nov to	O;JJEaJ
nov ¤	l7F=U6'
nov ⏎	@R7DVPW
novanta	@BYIDMa
novanta giorni	@BYIDMa
novedad	3Y]KFJE
november	dO2^GA@
november .	>T-]UV@
november :	N7G]O?R
november and	P:H[K4Y
november at	?:EIHVd
november en	bB=J[M?
november so	IDLaAGI
november to	?WL^DEB
november und	eA8B;K[
november ¤	k?G3@WA
november ⏎	Q^O=K2N
novembre	a89NY@I
novembre .	XUIUKC@
novembre :	MFR9aGC
novembre e	ZA<CUJW
novembre et	MGF=MIa
novembre ¤	SCQVGA?
novembre ⏎	]BX>LLC
noventa	RDaNHOA
noventa días	ODaNJOB
noviembre	i+2AZ>R
noviembre .	X>D>>F_
noviembre de	aAG@GGT
noviembre y	]E5E^L>
novità	L?cMEMI
now	EM:6_bO
now %	8aWA@AS
now .	Za2AQ@D
now :	6UA<iH>
now and	@QIKG_Q
now clos	:CX>iG=
now due	fEL9DIN
now have	IAK8ZQ[
now runs	FRCL8L[
now ¤	=a=1Pc9
now ⏎	dDK;@GW
nowak	QOK:aHR
noël	CKOa[E:
nr	L]I[B2E
nr .	IZJZD1K
ns	:ZU]NF=
ns .	@GS[TMH
nsw	fRQG>JC
nsw ⏎	^YSJ@KA
nu	Q[U5H6N
nudge	ZSEF@FO
nuestra	aJM[AI4
nuestra consideración	TTGZ?L@
nuestro	VLU8/C_
nuestro :	UQPH<NV
nueva	Q[F<FTT
nuevo	<F[M^S>
nuit	T=bLHLJ
nulla	*[5SeUV
nulla .	9YCXVFT
number	GQ;A/[n
number .	BHUE2dQ
number :	.]B96Cv
number and	J[?<:YN
number by	aX?GD?E
number of	UeHX6B.
number on	ZHAb5W-
number ⏎	aFHJ1>b
numero	RPV8SBA
numero verde	Q:[DSLB
nummer	T]?BHEV
numéro	JWL=HDT
nun	c@?6^?3
nuova	8i@YOF0
nuove	M5eGKI=
nuovi	=7[F]IX
nur	8YL/7w*
nur bis	;PK?5]O
nur für	A=9Vaa?
nur noch	6eE@<WB
nur zum	]AYM@NA
nuria	bAO@OG>
nurs	hfGA-B+
nurse	5RKO>Ba
nursery	GY9*^5P
nursery ⏎	=O=6[=b
nutzungsrecht	<TG>YLR
nutzungsrecht an	?JJBZMU
nv	K?[LXLD
nwosu	ZBD:ROW
nwosu ⏎	UDD:TC]
nº	JOP<QDa
nächste	.Y^B78W
nächste abbuchung	FKaMEMH
nächste wartung	>jQD?F5
nächsten	6NfFUF6
nämlich	ce6B:J3
né	QTHD;@Z
née	@<KLTFa
née le	><NMOFc
nötig	;Z8];JY
nötig .	;Z8];JY
número	ARI:1dQ
número de	YJQG<LZ
o	jUQ>/BD
o .	d;8JAD_
o b	B8LJGMk
o con	fW>I=JE
o en	hZA=9J9
o pec	E?gMEMI
o por	gTND/H6
oak	o5R?"Eg
ob	Q2]A>C[
oben	<IQC[LS
ober	O?[Z@L?
objection	cXIFDJ9
objekt	M>>@_GM
objekt :	MCBCcH9
oblig	aR;;BCV
obligation	:FG:KbT
obligation .	9;GART_
obligation to	B>PHFf;
obligatoire	KKUM[M=
obra	EZ;NWFW
ocho	H>XGFH_
ochoa	[[=L5:L
ochoa :	gJKA=H;
oct	JZCHX>I
oct to	RFMW5HX
oct ⏎	]UHEXK0
october	NKJMC&d
october .	CFTXK1a
october and	aDFF:<]
october to	LZEM];D
october ¤	NCO>^O?
october ⏎	FY;D0=]
octobre	j;JX4OE
octobre .	WFSKLX<
oder	qV_/"8.
oduya	5XQYGCa
of %	TTWO(OI
of .	VOQVE6D
of :	ZbF:XB0
of a	TU]J<KD
of account	O=S=aLL
of addres	HdIMaN:
of admission	CDNIKKb
of america	LcNNML<
of an	J;UMMN^
of any	HEeC8FQ
of assessment	X7EZNHO
of august	RMFZ:HU
of birth	=YJB=K_
of busines	_LAU<A?
of cancellation	YMA@ZL9
of charge	9EUZQ4[
of commencement	QNLKZO@
of contract	FbINKJA
of court	@FLaBLO
of cover	5u@>AG/
of date	3rFFTB%
of days	W<aLROB
of december	S39OXKT
of deposit	8EMXE[Y
of each	IY<<c?H
of employment	E8J>FJk
of eur	d<H<BY2
of expiry	>}GI@G"
of february	YCWaH7I
of grace	eHKF?MG
of india	G<IRQJ]
of insurance	JgFA@G7
of interest	1][4=E^
of issue	8aP<HG]
of it	^V]K%7E
of its	OQ]M?II
of jan	U@JBTDU
of january	KKN8Z7Z
of land	E;M^=HZ
of mail	@]^EEIE
of march	;a2WaKC
of may	9O8aP=Y
of month	=5[a]I>
of motor	=RG@UFZ
of mr	R[XCC=G
of my	V:F<BDg
of november	CQEaU:I
of october	NEXM?I[
of one	S<SC6h4
of our	<?TWD[V
of payment	DIPUe:=
of port	LDHPaFI
of premium	V]HB>MC
of r	b<;RaN"
of registration	@JLI?Hc
of revenue	DVKZ_K1
of rs	d1<V]-2
of s	aTOY7?>
of secondary	T9G@=:[
of service	L9QGZIV
of shar	a=HU=B=
of six	PKQID[=
of social	>MMf=J9
of st	g<H;O;E
of stay	HjJLKA3
of ten	B7WG]^>
of term	=[aEGD?
of that	_NTRUH*
of them	bDY9LJI
of these	CcNPOA6
of this	LMH%IXa
of twelve	ASaaGC;
of u	H;jLGL:
of up	FPM;MO]
of us	Q(lc>2E
of via	[:XE@W=
of which	YWR<FGH
of work	Q1J;S=]
of year	<UF=ZF[
of you	YD^C/9a
of your	F;QOdKL
of ¤	l:D8Jg>
of ⏎	QW<:>OW
off	A@P+Uz<
off a	9MB7Bk8
off and	Ld6FN=F
off any	H<aHE]@
off auto	U(dDb82
off by	ZCL@[D>
off for	U==K3[a
off in	G>iI=BN
off on	JCB3Q^U
off peak	FR]EW>5
off so	Ia@a5F=
off the	LPT8^Q;
off to	SL==a6I
off until	UNOLH^7
off your	R1S0VgJ
off ⏎	6Q9<TaC
offen	vH@/GB0
offen .	^MK8SD?
offen :	cJFJENK
offen sind	gK?HBMC
offen ⏎	eMNF;NN
offence	W^JMJ@C
offence .	NeGKECD
offener	aYIG<L>
offer	FA)K?tD
offer .	<HI[Da9
offer of	L7JSCBe
offer to	mN42I,N
offer you	U_C;<8U
offert	8IF<Bk2
offerta	WC@VKWF
offerte	2L<83qM
office	PFP^K2U
office .	RnD?;<A
office by	VG^8S1I
office clos	c;QAMCM
office is	a?RRC@C
office of	SGF[M=N
office on	7:Ka^GH
office or	jFMH=JC
office ⏎	WF9OJEW
officer	@/M@Eja
official	7MF>aWR
offline	Ya8LVK>
offre	>PE=SaB
oficina	Cf?N5B[
oficina de	RWIE:LS
oficina o	Z]FGFK;
often	R?_CZF>
og	P95[CF]
og link	L@9QPJ_
oggetto	9aMNSPI
oggetto :	?aNOQP>
ogni anno	NM>L[Ma
ogunleye	<KJ[CTO
oh	FQY:B8c
oh ⏎	L9RJXJa
ohne	bgI3-JE
ohne abzug	uEK98=B
ohne kündigung	H1mG=K8
ohne unterschrift	P?YJNMU
ohne weitere	mF>J9MJ
oil	A9C7gRM
ok	T:A[RHH
okafor	BDL/Y>d
okafor ⏎	AEI9]BZ
okonjo	9]AJaB:
okonjo ⏎	>dHMLE:
okoro	<_HD:AS
oktober	N@8cTNE
ola	RHGA;Fe
old	=W=VJBV
old .	GOaLKX9
old card	N.GG>Fq
old one	7?HaT8^
olga	F@LVVJI
oliver	:?IZ7Ff
olmo	<P9VP@d
oltre	_CXOME1
oltre il	PK[SLF9
oluwaseun	Q=><WL_
om	K=a>KC]
om de	R;L@bG7
om te	SNSHXI<
om u	[=QW<HN
om uur	SYDP.:Y
ombudsman	U7SaRI5
omschrijv	>QUU[MB
on	HW>TVJQ
on .	CQJRe@@
on :	3SCT[IS
on ?	[JVMGL?
on a	F^VE>BS
on account	f>EF;@Y
on after	Q_K?S?8
on all	8;JP=k=
on an	Q_WLJM;
on and	N=KR@7e
on any	DXJBCa?
on anyth	P6EW<XW
on apr	8VK^OKI
on april	,XKaGNM
on as	a74S[GK
on at	G?JHWR[
on august	0bJVVCF
on by	K7CLSC]
on dec	HG6Nc"Q
on december	U2Ha[%M
on est	a?KUDK@
on feb	SQ?:GRV
on february	NcJ=G;R
on file	;YaE.AY
on for	D:yBU3"
on friday	BU[[V=)
on from	M7BFHac
on hold	86C83dc
on it	F_74RPN
on its	&F_lY0"
on jan	PU?]OJ1
on january	AS.PcAX
on july	P?Z]E;N
on june	P[W>2PB
on last	cCYBCMD
on late	ZKMR>KE
on loan	5[T:;Fa
on mar	ZJR8O9S
on may	"WW=aET
on me	Z<KFLCT
on monday	T9XAX>R
on my	]^EI?D8
on ne	K_HD=DX
on new	X[BIIU9
on nov	IL7[KEU
on november	XL?aCCB
on october	YCIS>7^
on or	R;Qm5@K
on our	TOD+YQL
on repart	H2nMILB
on sale	aQF35d7
on sat	C3Sc61V
on saturday	7Bdd.QE
on sept	PM8DZFV
on september	OW]<3<T
on st	PK]XV;(
on sunday	a7M;4K]
on th	4^a^WI8
on that	NZXU?C9
on the	dKD<L9U
on this	5m4:S:)
on thur	L?M8MFd
on thursday	Q9ZWO3T
on to	BaIYU=5
on top	_?Q[8M<
on tuesday	SAM]@4T
on until	HIVDdJ5
on us	&.EEW{1
on vous	DUN_.RR
on wednesday	E@ZPJ@a
on with	[8=F7Ef
on work	?UD?WBV
on your	Te2]IA-
on ¤	I?^G]IC
on ⏎	W,FW:5f
once	XafIH=,
once .	5PPgMF:
once ?	fEIGIOE
once a	QS?;WER
once it	dZIF>E9
once the	SXaB*ZC
onder	e8a<ID:
onder vermeld	fJJ??GH
one	cPS1Ea=
one :	NbAFDGM
one ?	C@4B9Ef
one and	GbG>E^4
one by	SDNZ?EQ
one come	GTR?:B^
one day	TMPH>aC
one free	GPJJ[Q;
one from	<aUDPEC
one go	cGL@PH:
one half	UURIHS<
one in	XdSG@D2
one is	NRC_:<H
one month	W8KJFL_
one month's	LM]IUI@
one of	YWBZ7^0
one on	D8G;g;W
one year	<OiLUW"
one ⏎	X5D;PaK
one's	S>Y5X;X
ones	Ck5+ZM?
online	Z[L8;QL
online .	[b=91MM
online at	MeKJFL@
online by	[7R:9WR
online from	L@JaGT:
online or	HiFAAEG
only	4UA19wS
only .	?7T*Cha
only if	]MF?U<M
only need	3EG>?hZ
only the	O9ICZIa
only until	@aDGEUK
only ¤	7CJ8;r4
only ⏎	;F=:]TW
ons	CIPKLAc
ons .	KPUA=DZ
ons binnen	O@OY?[C
ons dan	K]KUCJ?
ons een	G7YI]KB
ons kantoor	^EJJ?LT
ons niet	KBV[KL=
ont	6CXVES^
ontario	W^JQ?D7
ontvangen	8N;FpNL
ontvangen .	TT6G[JI
ontvangen op	6FA?mIG
ontvangt	G<T_SG<
onze monteur	A=UKDK[
onze reken	cKD<NKD
ook	]aIOC@;
ook .	Q_CF;CR
ook als	9adG=J:
ook niet	S^3H_J>
ook voor	TW6EOKX
oost	SNXW7@<
oost ⏎	VAKW9AC
op	@KJ[L9_
op ?	E[G[HJ>
op de	TPMLY:B
op december	:H<Dn:[
op donderdag	S9HG?Gb
op een	=@RaAZ<
op en	ZZEF>HP
op februari	MZQY?0F
op het	aMIFMF@
op januari	OKHRW5R
op je	D@Wa>IC
op juli	H7]GKKV
op maart	/_KTB9[
op met	Va@JUM>
op onze	aO=9SWJ
op proef	BZRJII?
op te	RN]A=I:
op tijd	Kd1E]F8
op uw	3EVlI@-
op voorhand	@?gLFLA
op vrijdag	XYPF=GD
op woensdag	OQQ><DY
op zaterdag	;LQV7YT
op zondag	:BVMUMZ
op ⏎	W7a6I?T
open	[FR01YZ
open .	nGV>?6.
open :	M?9KTFb
open again	NOUB8=a
open balance	>ND:@>h
open day	WT^?C9E
open for	dT?H=EL
open on	N?X:NUO
open the	Tf<D9W.
open ⏎	cOTA<QA
openstaand	7MLCjLL
operation	VXPB:CT
opgezegd	J2QIaD6
ophalen	2]JENEW
ophalen .	?cFMINC
opnieuw	XJh?8H3
oponerse a	DJaOMPM
opposer	P8hMFM<
oppure	pW8G:KH
opt	H3PL1aW
opt out	I4P:3aX
optical	AMD[<I_
optician	;WR7bLG
option	fHMV>CB
opzeg	<SaLSLB
opzegg	7AZ=dD>
opzeggen	ZO[=EA'
opzeggen kan	a'_ECG8
opzegt	C2OBMD]
opzegt .	B9FDSFb
opzegtermijn	MXYJ<>0
opzegtermijn .	XXKIHI8
opzegtermijn van	[?[LGM@
or	o]K>"RN
or a	NTNTX8F
or about	;9D_>Aa
or after	.AUP9Yg
or ask	eIGEFKB
or at	Q^E=OT/
or before	gDOi".,
or by	W2T_2<R
or call	LaXE<@C
or cancel	Z^:JTK7
or card	]4?B9UU
or in	N_UH=C>
or it	S.U11^]
or january	<<EACNj
or just	C>R@cFO
or km	6D@CT>e
or leave	E=UG9L^
or madam	TPPLGZ@
or more	8G]GEbF
or no	aIS@C@M
or not	JUH?DEa
or on	WUJG>>R
or online	Qf@JAO6
or pay	gKJKBIA
or ring	[EV;=ZJ
or send	]:EDDJa
or the	^LCK>Z<
or through	fGTE>JC
or transfer	kFH?H=B
or we	dSEA;:S
or you	PYJKYL5
or you'll	>gUE>?5
or your	cYW3'[)
or ¤	U9AXFa4
or ⏎	aAHNBJK
ora	3ASLN^Y
orario	<AlL?ND
orchard	J:=,RaV
orden	Da@OSGD
order	C4@JakD
order .	D?K>M][
order :	NXZXE6E
order a	PfD=9R4
order by	4W?7?l<
order date	WBF>a=A
order for	FIJ@b>?
order from	;=IcBY=
order of	?EKE^KT
order on	]<I=>A^
order or	fHLM=JE
order plac	>HDGFfA
order that	_?H8:DX
order to	=AJ]b>7
order total	VEL<P<Z
order ¤	WKM<NSC
order ⏎	Z6EJb7F
ordinaria	E?KW_IK
ordinary	K/Fi/UO
ordnungsamt	H@E6b>S
ore	TRIYC:K
ore :	L_NF?H=
ore del	EQSI@Na
original	1YGFa<Q
original ⏎	NLQG^J8
orla	NTU;:SQ
ornella	P=SC]E=
orthodontic	[?J<XG2
orthodontic ⏎	_?K=TG2
orthopedic	_FPW?M9
os	:9aa?KA
osei	HQ5WF>a
osei ⏎	GQ9[HDS
ostheim	R>EXJ:;
ostheim ⏎	R>EXJ:;
other	lUUA4F9
other .	cZFEAHA
other half	g>JOAEA
other ¤	i4DJJ2L
otherwise	l9w)#72
otherwise .	a7i@:B5
otherwise the	[@R>;TO
otherwise we'll	VbPA==9
otra	DMTOJ?W
otro	=<{@;JI
otro año	H7lG>K<
otro mese	R?^KCLD
otro seis	?KbLGHB
ottobre	Z/ISTJP
ou	~OX,"CD
ou en	oCB=6E?
ou par	_RM81CT
ou virement	kGAL9LJ
oude	INBD;^Z
ouder	d>N>0AW
ouder van	a@SF;JO
ouder ⏎	X:VD9FV
our	DN;H@|D
our account	x;B'O@.
our agent	<LG;BgA
our bank	a@F?Ga;
our client	lJ?3OC@
our fees	:BDYKHd
our first	>P^NG[<
our letter	UCFG^L@
our office	I[RZOH:
our property	UPTJ@MU
our ref	UQJ@aHK
our standard	JiEDDA<
our team	Z5E[8AW
our term	a3^@.;^
our van	AAHZEa<
our warehouse	:CKk7@B
our website	V;DFTHZ
our year	:DZO_I6
our ¤	V:IB<c>
ours	LWLFQZ:
out	>NIQ^HR
out .	ARSIU4W
out :	F;@W:Lg
out ?	[>^L?DP
out and	aUBK4Z9
out at	K3M_O8S
out by	9^HTQ3Q
out for	RPD_PB3
out in	8@MCOWd
out of	0QH>t3Q
out or	BUaMFV?
out the	@2U9^Jd
out to	YRPR:HN
out your	M=KVEDY
out ¤	ODN@:aR
out ⏎	_<A?<@_
outpatient	A=GKHLk
outside	g+:1<_V
outside the	T@FJJWT
outstand	T&B_YT"
outstand .	WFJFZL>
outstand :	:IN]ZKD
outstand ¤	^JN<QGC
ouvert	H3TZL_3
ouvrabl	S;YJVKE
oven	;]^W=L;
over	EaLHIV@
over .	>o@UGD8
over and	J:AKEUc
over christma	^@S<9D[
over for	33b^c@0
over from	QOO:ZDN
over on	IcE8UC?
over s	@>JTB^R
over so	=XGIGJV
over te	eDD@DGU
over the	VA_@E:W
over to	_DZ=L>L
over vóór	JHCaALJ
over ¤	C4F4^d5
overdraft	YLXP2BP
overdue	]IS2P<L
overleaf	cKWI6GJ
overmaken	y?677?<
overmaken ?	gDAFCHG
overpaid	:;Ba^@8
overtime	J?Ga>EP
owe	b7@XXF7
owe by	gNNB@ME
owe noth	A?IAaLT
owe us	M@IQUY>
owe you	&DHw,AJ
owe ¤	wAE%RA.
owed	K-NOZ6U
owed .	:KMCfJA
owing	J<D5j?D
owing .	9UMAiH:
owing ¤	qJKG6M>
own	AeR=>WJ
owner	TPBBb:B
owner .	FBH@ZET
owner :	:bNV,CW
owner has	AF@LVLZ
owner name	FaLGVN=
owner of	JHM;aDN
owner ⏎	a<N9TBT
oyelaran	UW<PUBA
oyelaran ⏎	RY=PWD<
p .	BNEPMJa
p a	MhR2OJ0
p m	WKS:?7[
p o	Y2>QEGa
p s	SHaP<F;
p ⏎	DSOL?PZ
pa	P==8aEZ
pacht	f@>:S?>
paciente	Z>B=PFW
paciente :	U?DCRFY
pack	TXK&PQF
package	;aS3]Z-
paco	R?T]5CJ
pads	ABHBd?P
pads ¤	CFN<]EV
paga	U<0HGZc
paga a	O@IF?Ka
pagada	;ONBgFA
pagado	Q5<3aEM
pagamenti	LcBAEH@
pagamento	SM@aP;5
pagamento :	fT=FCLG
pagan	aMKJCM@
pagano	T;YJUJG
pagar	}I1<0BH
pagar en	dJFKBMH
pagar ¤	eERF<KG
pagare	S.R3T?a
pagata	U1/6aG]
pagata .	bE@@MNF
pagato	J;BCdRE
pagato il	0MRFhJD
page	MJ>,2;s
page .	^PK>NIN
page of	PVGC>La
page ⏎	WQIF<KW
paghi	nX==/@:
pago	Z9ERZ>B
pago :	N7RTRFR
pago de	aG>DULF
pago ⏎	fI@MCNH
pagopa	oB==8J=
pague	u;18GN2
pague en	VCGEWV?
paid	K>AYs.B
paid .	VAO=F@_
paid :	aJLLUJ;
paid at	q;I:FC8
paid by	O::FkE8
paid december	dIKN>H;
paid for	TP<FV2S
paid in	JK;HTJW
paid into	?BIj?K?
paid it	YXKNMK;
paid january	2fIY^D1
paid no	dIIHGLF
paid on	E#If[5D
paid out	KAXb:H>
paid plan	WAcD7IG
paid r	e=I7PF4
paid thank	gMNA7NR
paid the	Y6HDaG8
paid to	JFKaS@<
paid too	;LNa9LU
paid up	1bTEX.F
paid with	#8TYr?-
paid within	LFVQ9Da
paid you	U:BaC=H
paid ¤	_7=MH2]
paid ⏎	AQ>NU,]
paiement	OAGXL_+
paiement :	jGMC9J@
paiement par	]DaI<MK
paiement ⏎	;FW]YBD
pain	BITDELd
paint	<5HQRRa
pair	2WDWPSP
pair of	DaLDRX=
paket	6>UP?e<
pakket	LPMI<YT
palermo	K>[JFKX
palermo ⏎	N@VLHLY
pan	OIVGB>[
panadería	Y<VHVM?
panda	ZL<<^C:
panel	8jNTFV.
papadaki	@SJ<aAQ
papel	Z8R>;<X
paper	GDO"SBi
paperwork	@GdLKMS
papier	78Q@P[_
par	8LYSXKN
par .	?O=^aF?
par carte	[@NAVG>
par chèque	]Q:9YFB
par courrier	>LO[RCT
par la	F/[OB7_
par le	E]RIDJ?
par lettre	N4nNOM@
par mois	2X[JGTC
par périod	P?aNEMI
par téléphone	Y=dMA@D
par virement	F8;cV<=
par écrit	L9_ARHP
para	XVX3@Z<
para el	bJDAOQ<
para la	2TZCEG[
para no	f=RK<NI
para que	XH[G.JT
para ti	EbENDKD
parade	M=G;?;i
paragraph	FIPaEI?
paramaribo	h:=GAFT
parce	P<XEPUB
parcel	E+QEUU]
parcel ⏎	VJGVVC0
parcela	cJX=3EM
parcela :	cLLB6FP
parcheggio	aW:EGD9
parent	e7@<^)S
parent :	Z<BFXHP
parent and	cKMMKNC
parent de	JAQBaE7
parent even	M:GFD?c
parent of	X7W;VEO
parent ⏎	W/M;Z9U
pargeter	F_UQII<
pari	MYLXAL;
parish	aGUL,LN
park	>cL2dP;
park appeal	AMOIbMC
park charge	Z=E:^;<
park in	[EKKIa=
park office	OISAXJ;
park on	Y9BFB>g
park permit	@Y<FVBW
park servic	>IGS=Ld
park ⏎	XXK>V9A
parque	>=E>CbR
part	[<SR<=W
part .	CZRIY<D
part of	V5PZ?<R
part ¤	gIM>LHF
part ⏎	ELNHK?a
parte	BSVD[>J
partie	MJV[PB:
partir de	TDN?WSJ
partire	CaIMJNF
partire dal	CaIMJNF
partner	L;NVFA^
partner ⏎	]FA;@CZ
party	kL^1<4B
party give	G@dOMM;
parvenir	e2a?3P5
parvenu	CFCGeMF
parvenue	:ZWIVLD
parviendra	O>BVRKZ
parzelle	aCA@VCA
pas	aAM?QFU
pas .	QZEN5AZ
pas besoin	WOUV?I;
pas de	Y[J6LS.
pas les	bY=HDCD
pas op	<9ZJVKU
pas reconduit	Eq3LCM9
pas votre	8^ZGPJC
pas vous	LX]GEJ?
pas à	F=KC^IV
pasa	X<a:OEG
pasar	iOEG:MC
pasaremo	/SMEiI=
pasará	VGJL?N[
pasfoto	IaDMJLC
pasje	JT:KZKS
paso	a9XP=G8
pass	4qNMDK7
pass .	UIaZ6E:
pass is	7PX?2VX
pass on	JaHUBB8
pass to	[^?8QW0
pass ⏎	<n<A;7C
passa	jR5X%R2
passage	G@LMIT[
passano	F<XIDYT
passe	BgK2P5P
passen	Q?aIAMU
passenger	E=:Y4-n
passenger :	X6IBE>_
passeport	FdGKGH8
passer	aBGAMR=
passera	D:VLDLZ
passez	XaLI@G=
passi	A^SJ@MD
passport	Mg>E=3S
passport ⏎	@nKKUJ1
passt	9N[KEHZ
passé ce	LNV>DTS
passé cette	VWV@3DD
passé le	AbDKLLI
past	QrEO":D
past due	sQB9-EG
pat	;1a?QR_
patente	Qc:B;JL
path	NAS>7>c
patience	=OTC=aX
patient	P?8BP=b
patient :	BT?=O>a
patient name	>GOM:Oi
patient ⏎	ANJW<Da
patio	S:aB9]U
patiënt	aJFW>MI
patiënt :	aJFW>MI
patrol	=aGEC:X
patron	N@XBbD2
pauline	PTTRJG@
pause	X,m>7;R
pavilion	GCMRDLa
paw	?ZZHBG?
paws	UTK4cB:
pay	c;>YPX7
pay .	4T;Q]2[
pay a	@ZYLVJ?
pay at	q=G9@S-
pay before	QN?3Gf/
pay by	~8C%L<"
pay date	7AHd@FO
pay for	0YF?4aT
pay in	]?EK6XU
pay it	f;DYA@I
pay no	]JOEAY?
pay noth	K6VD;d:
pay on	[.QEa;B
pay online	~9I94B5
pay or	bMNIFLJ
pay period	:DJhEI:
pay r	@AKaYC>
pay slip	CMOa@JI
pay the	IQ<L_W4
pay this	aFJEIDH
pay to	L=L]3CX
pay until	8?HUZaF
pay within	a6FT+@W
pay you	"IEn_YI
pay your	<m@9>>6
pay ¤	b7IKLFL
pay ⏎	4-NaaUL
payable	@ICsM/F
payable .	9CMVeBH
payable :	^TNR>NE
payable at	QGLB]G9
payable by	GTD2_<X
payable en	jIK==JJ
payable in	]YLL3=C
payable on	YOBS"9W
payable to	%7Hy3<W
payable within	PGaTGL<
payable ¤	NaI3WF.
paybill	jHMF;CE
paye	=>Gd=GQ
paye ⏎	CGLaFJD
payer	^B+%S7^
payer :	7IK;aIc
payer ¤	mHCC7JB
payer ⏎	_@C;FGZ
payez	W7M;Ca3
payg	DIMM;Ha
paying	RO8?aW>
paying the	aSLCEGG
payment	d)8aeD&
payment .	N7>Hh8N
payment :	[?JFd<'
payment at	CGScGK@
payment by	QaE2O9R
payment can	cHMZ;M>
payment date	8INm4J<
payment due	q0GW=8"
payment for	oRV.;?/
payment is	6JD]ZdG
payment method	WW?PDB@
payment must	pLKC:LA
payment of	Q;9?QY[
payment on	_<GTRF0
payment plan	h?>/RF/
payment receiv	R?F=_G8
payment schedule	Q8C^GCP
payment term	jHN><HJ
payment thank	^MID6NW
payment to	2RApJ<4
payment was	g6@=DZ@
payment will	-OHa]E2
payment ¤	U?=AX6Y
payment ⏎	PNG]@6O
paynow	P=JZZ81
payout	0=Ks2:5
paypal	5ZGUe;;
paypal on	6]IVa;>
paypoint	y<FB-E=
payroll	>A:dT=N
pays	4RH_PSE
payslip	+OA}8:#
payslip ⏎	7?Fo6G:
payé	M26W_4H
payée	[CYJ?MO
paz	RCXA>KX
pc	;b=@VT?
peak	7Z[HQ=J
pec	EOcECT8
pecan	eXH?>7D
pedido	;MCBOId
pedimo	B]JV8LT
pedir	@fC<7HY
pedir la	OVOG<LV
pedrazzini	V9dKAMH
pedrazzini ⏎	N;fKENJ
peel	?UA@B^R
peeter	J=V@H]B
pelican	a>G9]G<
pemberton	KYYC@GN
pen	GFHKDaN
pena	X:^LCMG
penalti	V]IARG7
penalty	jFD1YD?
penalty .	ASBF>_P
penalty charge	fTEDC@F
penalty is	YDLBYC?
penalty of	y5F=:=:
penalty ¤	_CJ<LFN
penalty ⏎	^CLTA>F
pencill	aKNA;:X
pencill in	dRFFEBB
pendant	]OWTA@7
pendient	dF@EIJ>
pendiente	P;B1dF/
penhallow	2[BaGXR
pennine	EM=A_RS
penningmeester	_>KAMY;
penny	TaMED;;
pensez	PeH?<EE
pensez à	W^>BCJJ
pension	-"7t)En
pension ⏎	+<EcG@X
pensioner	G;EaPUG
pensionskasse	P@Ka>JG
people	BPaY1aE
people in	@=F@IbL
per	KF_PNU9
per altri	0WeD;B8
per brief	<9oMGNI
per child	VD]BTB@
per day	bRGC:HD
per favore	UDaJ9?Y
per giorni	XXQJ=II
per i	=YIIUX>
per il	W>U7W>N
per iscritto	VZNHBK<
per januari	T?MHEIZ
per kwh	TcFB7W9
per la	E8V9a@W
per lastschrift	2:49rA9
per le	PVKF<WP
per maand	0ZOY;@[
per mail	X?MLXMC
per mesi	O=_JAWI
per month	JEUOAMa
per person	>>UHJe8
per share	DBHdDF<
per tutti	L<aMFNB
per un	>MkEAT4
per week	@ZA:@Hb
perché	^^E2M5@
perché il	];IEWE>
perde	>fII<K<
perderá	_h;E;K3
pereira	P9Bc<DJ
performance	@GFKFAc
period	7mYO%BY
period .	@SMS;HY
period december	;VVL:I[
period from	DeGACHA
period of	9i]IBX"
period to	F?PN=Ac
period ⏎	U[DL7BH
periode	GJ^a9A1
periodo	K*aQYAJ
periodo :	=8OaRHT
periodo de	FFNJaNC
permanencia	>PSSSGR
permanent	:MEW5ZY
permi	IbMHEV8
permission	SgDB:AD
permit	LeB6?0L
permit no	AYSLJK:
permit zone	DbIGTC;
permit ⏎	9pCG@D*
permitt	J?X0[5a
permitt .	ATK<dC>
pero	aTCEL?C
person	@MM?GjG
person .	OWX>FUE
person discount	HCMHaIE
persona	IVQG?JT
personal	LS;4G^Z
personal loan	G@G5]9b
personal property	CaJLFLM
personalauswei	Di@LEK5
personen	=_R@7Y=
personnel	AXaZKN>
pertanto	aJLNJOK
pervenire	AFdNIOK
perçu	VL<b4G>
período de	OW4LRM[
pesa	O<Fb];/
pet	HT9.ePJ
pet cover	hI7FNF6
pet insurance	9a<JNLW
pet plan	LOK=ZDR
pete	2FSbBHX
peter	2EACV?g
petersen	@TO>WOO
petersham	ZOB?OEP
petición	R<DKYNa
petit	VGW:VN>
petite	]PVG?E<
peu	N@bKMHL
peut	PWZGEM/
peut être	YRSI5R9
peux	m?BE<?@
peña	HFCaV?L
ph	K;KLHLd
pharmacy	E]>6O6Z
pharmacy ⏎	BHD<T>b
philippa	@_B?[V8
philippin	KcNNNN@
phon	S4L@SAd
phone	OFMW:WU
phone .	UOPWL5J
phone call	H5W@]FU
phone on	ZJOT=Y;
phone or	TA[C>CW
phone us	B>Pa=KU
photo	PY;I.G^
photo id	Z6IT?<^
photocard	=kGFUB1
photograph	GYB7G>[
physio	HO;a<@^
physiotherapy	c;U8;@S
physiotherapy ⏎	c=V8>AN
piano	cfE&15Q
pick	<HIiH@Q
pick a	;dNABQ9
pick up	C'CiI7a
pickle	GPA=^BS
pickup	>EZGYUM
picture	P>DZJPO
pida	OaIJEM>
pide	<^JKC_>
piec	aZSE>E?
pierde	KZE<]J=
pike	[RI<UDG
pilar	CDcNUOE
pillay	RXMHVN?
pin	@R@ZJWM
pina	k.GBP@3
pine	BTDO8XW
pink	^TDMA@F
pipe	L/?UO3h
piso	aSBIWC.
piso .	c=LR7H@
pitch	]XWT8H(
pizza	;9D=Tk6
pièc	LNVG[C8
più	P^FKP@K
più .	@]SH@KL
più tardi	A8aWNLA
pl	HMRE?Ga
pl ⏎	DLUJBOa
plaat	NPNJ;J[
plac	LTUN/h*
place	SaFA;=^
place .	JWGSL8T
place at	NDKBACd
place de	^POD:GM
place in	Ob==9:K
place of	:OFFCUa
place on	^F<:4ZQ
place ⏎	?VGCEFa
plafond	DGcOHNJ
plan	YMS<P<S
plan .	f@AIAFa
plan :	iCI0YJD
plan and	@NWF=ZR
plan before	OV;CAI^
plan by	XRZB>@7
plan de	Y8GBYLU
plan for	QNH;UBU
plan is	QCX@]X1
plan no	BZSK:HQ
plan on	<XUIABU
plan renew	Q2V>NHU
plan will	XU5CaI8
plan ¤	]YP9I<0
plann	"87+a%|
plann for	<3D=e8_
plant	UXR7ZR)
planta	<bKJHGE
plata	RRVV=E=
plate	]Y8QH0D
plate :	HaHLCL@
plateau	aa?G?JA
platz	WX_=1<'
play	BeU:R3D
playhouse	HUJ@Q^:
plaza	YGU.;TT
plazo	TJS7YIA
plazo de	ZRI?LPH
plc	8dFYKFM
plc ⏎	:dFTRFL
pleas	IULYF:O
pleas to	IULYF:O
please	[RJ@H>[
please !	S:O9=Aa
please .	bE>.B4Y
please accept	6a?e<D4
please apply	=kIKGH5
please be	;GQICLf
please by	UDaJ;JB
please call	HHBIFIa
please check	I:V6UK[
please clear	D^O<9FW
please collect	L>GH@Dc
please disregard	>IL>kK=
please do	>:XKaC[
please don't	H@ST_CE
please hand	cYGBBH@
please ignore	9?HWjL8
please leave	]QDE8IV
please let	dIU.7GX
please make	TKNHWK@
please pay	o[@.L4+
please remit	gMN?BJH
please return	N>Y5??Y
please send	]EISHW>
please settle	tAAG8G9
please sign	8WG>AEa
please take	?^F]>CG
please tell	6R^W?FJ
pleasure	7I@=TBf
pleasure to	ASIAAIa
pledg	f:E3a83
plein	W_:GRJ@
plek	SaP@9=3
plinara	fNOC@OC
plinara ⏎	fNOC@OC
pln	a=GBPJ9
pln ⏎	a=GBPJ9
plot	aIH%Q)[
plot b	c_2>M<6
plot ⏎	M<[FUFG
pls	wF7)72I
plumb	O^LCWD;
plumber	a5U=AGQ
plus	NZYU8O8
plus de	UTNFLW9
plus rien	8R08gTV
plus tard	RQWU7JC
plus tax	aNPBAD>
plus vat	bBSEGGI
plus ¤	YKQT=U=
plus ⏎	EdBE>WA
plätze	;dTFFC4
pm	H3E*OKs
pm .	O#K.YT_
pm and	?]VKFFF
pm on	QMI@(Mh
pm to	e=JCE@K
pm ⏎	D?>EaG_
po box	CX>ELXZ
pocket	_RF?@BP
poder	XDOZCL=
podremo	ILD<8@d
podrá	SUKC^B/
poi	]PZ3M52
poi la	[XMF<I<
poi si	L/fFTKA
poi va	SCaJDK>
point .	KaSAC@<
poli	YGY48:X
police	KFY9XII
policy	ZYV>M77
policy .	GaLV>AK
policy expir	PNZLJK@
policy expiry	g:MKDNJ
policy hp	Gp1JELD
policy laps	]@JLYMI
policy no	TPQQYJ1
policy number	?h5:FHV
policy period	KbTE@K5
policy renew	nBO=FI*
policy schedule	=mK?8K;
policy which	E^=WUNH
policy will	XFa5FCB
policy ⏎	bM:SC?/
policyholder	Fa<LSDJ
policía	aLBF;LY
polisblad	?aFHBGF
polizza	[8a5J?D
polizza infortuni	E2aIXJ?
poll	7DI_<Jc
poot	TVVCCG@
pop	aDaR7?G
pop in	T<aXFJR
pop it	mMC;:;6
popcorn	;[UD=Z:
por bizum	d8>T;FC
por carta	QLZG?MM
por el	X;R4aG3
por escrito	^3UCLHL
por este	M?TK[NE
por favor	XEJ>LIW
por la	TUQP/TJ
por lo	D<J_MKV
por mese	Z3fJ:J@
por otro	P6iH:K@
por su	DTC<D[[
por teléfono	AUUWPI<
por transferencia	a=8SOGA
por un	CNmOKF%
por ¤	<ZaHCLC
porcelain	E>JKYJZ
porch	fTF<DDM
porfa	j<H?9IC
porque	JaS@9GL
port	AL25^WW
port .	?OULBJa
porta	aTJ;L>E
portail	Z@QH@JZ
portal	IK[;4B^
portal .	_@XB<KR
portal by	=NTKMN[
porte	K@O]8EW
porti	MdBI@M>
portion	_FKNNH4
porto	aICB7@^
portrait	O@G;YRR
pos	Z;LHTKD
pose	iAE<:T@
position	=0UD=Em
possession	CuDE=C,
possibilité	G>fONOL
possible	XPIB:NV
possono	RBaLBND
post	6G?[YWO
post .	<"UTa9f
post by	JJWc<H;
post it	==JCZCa
post office	P[=X28S
post ⏎	ZUJKSM@
posta	e3MDJKX
postage	:DEWSa6
postbu	@LOQ^XE
poste	aNSI;LH
posterior	RZ]F8LE
postma ⏎	TOPP5BV
postmark	o>I<<FA
posto	LNL=f=0
posto barca	PaND8E4
posto è	HGZDYG?
posé	a@O?IIA
pot	RGK,TKa
potrà	^^:JCMB
pots	WE=@6Ic
pottery	AeKMU&O
pound	a8<AN^;
pound .	cKLMLO<
pour	IAVH@]M
pour douze	=XaMIK>
pour la	TUKUFN>
pour le	^;EOA9]
pour les	PHRB>SZ
pour mois	9W]FIK?
pour ne	RYXA7F7
pour six	HDcNLNC
pour toute	=R<C;f6
pour troi	R;MWXDA
pour un	I"aCXGT
pour une	DJZE9RW
pour votre	?AjKFLD
pour vous	^EV3KU7
pour ¤	;<aLVWB
pourra	Uc?BBD;
pourrez	Ra;V<a?
poursuit	Q?YJTMI
pouvez	P=O=B5d
pouvez contester	[FESSK<
power ⏎	F<>CaUV
pp	L9MBIaQ
pr	XIMG;GY
practical	BMCBFBa
practice	eWK4H<D
practis	AkJH?F5
prairie	DaCaI9<
pratica	RN>[NX?
praxi	@=?=XBd
pre	=LI:LfF
preaviso :	>OZHXF:
preavviso	KPW@=DV
preavviso .	BZND4FR
preavviso di	XIaI9L:
precio	IH^E9ZD
prefer	c>J:EA[
preferisce	HNVH;KZ
prefiere	BHbX?L?
prega	W=SYFME
prega di	W=SYFME
preghiamo	aRNE@J@
preghiamo di	bSGEEJA
pregunta	E8@I[Ka
prei	1;Q6BeV
prei .	=V>GD^V
preisgarantie	Ba[@PA0
preisgarantie bis	KaaFED5
premie	HTT;UAN
premier	Q=LWOUC
premio	?GUV;aI
premio di	jB;FCJE
premis	>bT8JCM
premis :	R_FC=JL
premium	QgD?F5D
premium :	QMVPWK4
premium for	Ba>UWH7
premium is	f?P?MI5
premium notice	bBLMGNJ
premium of	m24OHBQ
premium ¤	aZEK%BA
premium ⏎	FWS:GGQ
première	Ha6LXWS
prend	JfG>L??
prend fin	Qi?F8D7
prendra	Ub<CLG?
prendra fin	XaCGMH@
prepaid	&k@LU*K
prepar	YOY;6OO
prepayment	aAC?X<K
pres	Q;>b<>G
prescrib	?6A@:@h
prescription	:c34C.W
prescription for	AmEHDC2
presence	8:LCEDk
presence of	=?OHHJd
present .	>KGA[IW
present cover	NTHIEa:
presenta	NK;XaL>
presentar	YH8HOL]
presentare	J>D_AM[
presente .	hGDI<LI
president	HEL<Qa=
president day	GJP>?b<
presidente	cD=EIGU
pressure	39D;ZCk
prestation	OO;cKG4
prestito	N?ZFDKY
prevail	?bTGEH;
preventivo	EV877g:
previa	S^RFCJ;
previo	ZF[M>OJ
previou	j9DK:EY
previou balance	cLL@IM5
previou read	jJNI@N;
prezzo	=LVAKXW
pric	/FQ;CgI
pric .	CW8EI8c
pric are	S>[OMYB
price	-<HB9~K
price .	8fDA;^*
price :	V47CDRc
price for	FS9=Sa4
price is	B3EYgQI
price of	A9ZK7p(
price until	?9QKVaA
price ¤	P1_N'Eg
price ⏎	7GT=VWR
prij	5NT7;f8
prij .	>KcIDGA
prima .	]8>VO>[
prima che	aFKEVD;
prima del	;6UE@aZ
prima della	CJcIPKC
primary	U6>-X5d
primary school	B;G9fFY
primary ⏎	T:IFQBZ
primavera	/LfF:FS
prime	>0MdP9U
primer	P5cTHIM
primera	V1RD9f8
primo	JIOC?W[
principal	TRV-R:N
principal and	R_P>>D>
print	<GW@DJf
print .	?F]GGVO
print on	SG@<PDX
print ⏎	P:ZJPLW
printemp	DVZD;@Q
prion	jDKD6JE
prion de	lEAD6KF
prior	a2bB9@P
prior to	[4fH>C?
prise	CaDHJJD
pritchard	;STLDG]
private confidential	@^UQELD
prix	DTU=IVD
priya	HEbXCHQ
priya ⏎	C=aYOGO
prize	K*NlFP4
pro	bQX>GB+
probate	XBP[6BE
problem	97U?Y^Q
procedimiento	aEBMSN@
proces	bBFS:I:
process	;NGV,Z^
prochain	6[HCX3X
prochain prélèvement	=DQLVLZ
prochaine	_UJ==@S
procè	DiL98=2
procè verbal	Ek6==A3
product	(WYS_?G
product :	=H]H^W:
proef	@^OJHH<
prof	DWFD>:a
prof .	DWFD>:a
professional	aZHF<BL
profile	?J:?]];
profit	98V[;[[
program	*[IJcJG
program ⏎	E]FVFD;
programm	=RRG@HY
programme	37WA;6i
project	@[H;A]L
promemoria	a>ZM@LH
promi	T?IGEF_
promis	aXB;K7?
promise	1eDCYWB
promo	>TPHJ]=
promoción	84SAQg;
promotion	?5?>?l9
promptly	0UH_^I:
pronto	Q/L<XRU
proof	FT.IN-b
proof .	RCH@LG^
proof of	0R7US@^
propane	]BN>OU=
propane ⏎	YDI>SV?
property :	HKOU:J_
property id	=AIPfJ?
property management	G_BG?ZF
property tax	H@G_Y@1
property ¤	BbMLHMC
propietario	R6N5U@Z
propietario calle	KDH<TFZ
propos	JW>A?D^
proprietor	6lQI=DB
proprio	f;8FMBB
propriétaire	=P>;_Ea
prorogato	?<lNEN<
prorroga	KNeHGJ>
prorroga por	U>aLRM;
prorrogado	M0bJQMV
prorrogado por	L=eNDNF
prosegue	05pEVG6
prosser	L_A[RK6
prossima	LI][1C8
prossimo	VRGHWJ@
prossimo addebito	>GLLaMI
protea	KI>=SR[
protect	Gc@4LOC
protect .	aQ7DQB6
protection	5^MFOZD
protection is	@_?B9F_
protection juridique	Q@WGWLE
protokoll	LL?B9?a
prova	L^SA9;6
provid .	OVST[>+
provident	=HGZ:ZS
provider	6V>WDB_
provision	g/9GT;M
provisional	^?F?BF]
provvedere	aIALMNK
prueba	FB_@WV3
prämie	?EYaEJE
préavi	;Ug<A<<
préavi d'un	AaIHIJE
préavi de	M6lJAK@
préfecture	Ca?H@BK
préférez	>LhLBC>
prélevé	.AU4jEV
prélevée	O9Z>[KC
prélevée le	ADQBaLH
prélèvement	Z%a6VLB
prélèvement automatique	HGBGaMJ
prélèvement le	P:fFMJB
prénom	A^PIFR8
prépare	IcENHLB
présentation	>OD@>eK
présentation de	CAGADf>
présente	Y=CCSTN
prévenez	BHLF=Ab
prévenez nous	BHLF=Ab
prévoyance	TWEW<XB
prévu	G2Sh<AR
prévu le	VEDc7FG
prêt	R=?EC_T
prórroga	I[UJMG7
próxima	L[Z@PD=
próxima anualidad	>VaOKOL
próximo	_6a@<GO
próximo de	bBaF:L=
próximo recibo	@F^NWOM
prüfen	@SODAE]
prüfer	@f=>QHA
ps	K>ZXPBN
ps :	HHbFCLF
pt	QAaQ=VK
pta	/9?1:Yk
pte	RUQXH=G
pte ltd	LTQXL>J
pty	<GQYIXM
pty ltd	<GQYIXM
pu	CZOSPW;
public	Xa;HLN;
public .	hSE>;A9
public library	K>JUcC4
puede	aR8IE>[
pues	M@GGaLA
puis	iJCW<I@
pulizia	]@QGSI>
pull	UT?ROC9
pump	Y=T<=R[
pump ⏎	B8AS>aR
pune	JPQUS>M
punti	SQ=ZUC:
punto	aGLLHNG
puoi	a3JVSE?
pupil	P1N;5Yb
purchas	Na@-T2Q
purchas .	GTK;Q<Y
purchase	>VAP5aa
purchase of	a[K:CD9
pure	HJY:OSN
purpose	S[G:?CR
purtroppo	PXID6KY
put	STIS?IJ
put it	TEFaQ5F
put on	b8>Y/?W
put right	IbHEF>J
put the	*TbQ>YK
put you	TCV;9;b
put ¤	ZaE75<@
può	RR?XNLR
può essere	K?NC_Z7
può recedere	DaQHJH3
på	T_2Ea3,
père	K>SDQ[=
périod	K>dMCMI
périod de	MAaNIOI
période	J:jSLH5
póliza	X_KCLI)
póliza .	^NOD:F@
póliza de	EaHAWC8
póliza hogar	Y^>H>LD
póliza se	P=THTLD
público	:aNaBL:
q	8Q8[S_K
q ⏎	L=IM<ZW
qf	JKRAV>W
qr	l8@?JFM
qr einzahlungsschein	bKCNJOM
qt	J<JHCNb
qty	H1>5,Mp
qu'il	RTMA?GU
qu'on	O:gHHFD
quai	GEKFbR<
quai des	EB@GdS>
quale	OAUG=Ma
qualify	8SBVTRN
qualora	PXVIAM?
quand	c0G5D=e
quando	Q(CRF]]
quando vuoi	R=6D6b_
quanto	PJCG^X;
quaranta	J]=@ZKG
quartal	aM;B4EZ
quarter	r"ZASG-
quarter .	K;a]?=9
quarter ⏎	W:Y4Y@R
quarterly ⏎	CXZF;W6
quatre	POaLAW4
quattro	FaIG=GV
quattro anni	>^JKGKF
quattro mesi	GS@LGL^
quay	A_NF]D@
quayside	Z7JH5=c
que	JVOXW?=
que a	Z=FKNMT
que abone	XKFM?NX
que el	JLc;LFI
que figura	^@EJ>O]
que hacer	G+XgH=M
que haya	]=RD=KS
que je	a:QAMI@
que la	EUZ?QEI
que le	H5WVT[>
que lo	W9]C4GS
que no	UPJH]O3
que nous	<ALXUMa
que puede	;FYJ_MM
que se	;_BT[AG
que su	@X8TbGG
que te	G[@L_C8
que termina	9HSL]LC
que usted	F<]ZAMT
que viene	OBbJEME
que vous	EaT=JNN
que ya	O<NI^LA
queda	DOW%m9>
queda en	LST<9F[
queda sin	QS3AgK?
quedamo	O9TKTMV
quedan	UNLFVJ;
quedará	]]Y53C8
quel	Aj9R>F9
quella	__@I8I>
quello	J]NT?DF
queremo	7KUGAIb
queri	[7OG]G4
querido	8OGFDKd
quest'anno	MK_H<L>
questa	MMNVUD<
questa lettera	JT>XYLK
question ?	BU;UaHF
questionnaire	<9JDIGl
queue	ZS?G?VR
qui	:M[WXFJ
qui se	HGeNIM?
qui vous	BZ?YXLE
quick	BhM:DEG
quien	]+S@RFP
quien no	dDSG;K?
quiere	NcD=;DO
quiet	JND=UYN
quill	VP<@aAK
quillfeather	OZTVIJ=
quince	N/S>YFZ
quince días	W2SG[HH
quindi	KUF9_@J
quinto	J:MLbL@
quinze	Q:SSYH<
quinze jour	Q:QSYH<
quiroga	@ZPISLO
quispe	Z?Ra2DG
quit	SJ;AYCO
quittance	K>H>bKA
quitter	M@]KAIP
quittung	6>G:rC9
quoi	YQV90;U
quot	]@ET=XC
quota	_5@OW=J
quota di	QG=Y[KE
quotation	"3B40x]
quote	D:4N6s@
quote for	@BJ:;h;
qx	S=GQ.<h
r	i7?]WK,
r .	M^AO>0Q
r a	V:JGDRT
r for	k4ASJ=4
r in	YMIJXT0
r l	4G][QBS
r on	b@HFSF7
r r	YBAYA<I
r to	^@aA>II
r ¤	d@I9;BY
r ⏎	l.A>bR"
ra	EHAHbZ@
ra ⏎	RPFK_M=
rabi	<bBAAAP
raccolta	ASMZSG:
raccomandata	Q-qI9J?
raccomandata o	IAdLEMJ
rad	FR<UUEW
radio	SCZ[EC>
radiology	R;LS9L_
raffle	C7YQ66d
rag	YJI<WDO
rag .	YJI<WDO
rail	;QONJWZ
railcard	9mB?88T
rain	==_U;RV
rais	P9XEL:]
rappel	mHCLA@H
rappel ⏎	hCOL8MJ
rata	d+,PTLJ
rata entro	dDDE<F=
rata scadenza	ZIJ>=YM
rate	X]O_(F>
rate %	RBY2-:c
rate .	aKQB;CQ
rate :	UZJJLH?
rate amount	K<IN1[Y
rate bond	=^RPJK?
rate for	^?ZRCL<
rate goes	JPXWKM@
rate has	PaP?TM9
rate notice	aAJXBH8
rate of	He>=;KI
rate on	FbOGGDB
rate p	:cRY;C;
rate ¤	Y?O_4>1
rate ⏎	cNAI9DR
raten	mA@9;T@
raten zu	]GI?GVG
rather	X9dZ"EO
rather not	TUNY<ID
rather than	]PGR9;J
rating	a>SLGGZ
raus	RJLa7F;
ravalement	aMJIFMH
ravi	ZG@FKA[
rawcliffe	hZO?"JJ
rawcliffe ⏎	SaR8"QS
ray	cU>X;48
raymond	;_RB:;V
rc	LLBFgI;
rd	[;:-DXc
rd ⏎	E?G>9Ql
re	@G^SfE=
re :	;IaTk78
reach its	?a:F?KW
reach the	;H^2S5c
reach us	u.Q)H7H
reach you	)H=q@Z>
reach your	:>HaaW/
read	RO8AFFa
read by	[8?A<Ig
read on	W;FTSCR
read the	<:VC?X_
read ⏎	QUB@7Fa
reader	(;OOk_6
reader ⏎	2JR=cJH
ready	S7J3ZCa
ready .	RGM1C1h
ready for	KL^[6CJ
ready to	REE8CZX
real	@T<8S=b
real estate	KaLEYM9
really	WKVL?^4
rear	FE@7_ZC
reason	NI8J@T_
reason :	@ZCUOHP
rebate	41<sUD"
rec'd	FPA;h:0
recall	f-IL*:Z
recargo	cRD>JD9
recedere	B[VGGH2
receipt	""6B~@R
receipt .	9N>9Z>Z
receipt for	56DFg<T
receipt no	.<LVvC)
receipt of	Z4EDQFX
receipt ⏎	"+B"~7S
receiv	W"HGu4=
receiv .	S:F_3YW
receiv :	I@JDeGC
receiv after	nAKD;LC
receiv by	Q2W0a6J
receiv dec	YKM8X<A
receiv from	'7I3i?Z
receiv in	O@JU_B;
receiv jan	?BJ>hHJ
receiv january	7CEUY=_
receiv on	5>VOhD:
receiv thank	jIN@=N?
receiv the	bFMCUIB
receiv with	j?F3M<4
receiv your	a8CDKAY
receiv ⏎	Q4BYVBH
receive	=ERbBZM
receive it	A:]W?FZ
receive the	GU?XBIY
receive your	BL_<LVX
receive ¤	M<:i5KA
reception	[Ga3<CS
reception .	U?OEMSR
recevez	ANYS=U?
recevoir	9X99=fX
recevrez	>>Bh9>U
recharge	Bh=:9VN
rechnung	R7Q?n=(
rechnung nr	bB@AQKA
rechnung vom	C9MWcE9
rechnung ⏎	A>B;m=A
rechnungsbetrag	bII?M?E
rechnungsbetrag ¤	nKND7@M
rechnungsdatum	QD8GaLD
rechnungsdatum :	YG?JWNJ
recht	UM9a:FV
recht op	SXKQ>KD
rechtsanwältin	^DBOCF@
rechtsschutz	9JfFOM:
rechtzeitig	]f98O?<
reciba	CKPWaK?
reciba un	CKPWaK?
recibida	]H=CYME
recibido	JULH^@4
recibimo	GMF;SE]
recibimo su	:SR@aJ;
recibir	H@SJ>aI
recibirá	8SLY6F_
recibo	KBFBm=F
recibo .	DZII]K?
recibo domiciliado	@WMB^LE
recibo se	N?NK^MD
recibo ⏎	<A>?lI<
recipient	7aGP==M
reckon	d9G7RV7
reclamar	aLHIJNH
reclami	T@TJUKG
reclamo	WOQV=LA
recommandé	O:VH[IB
recommandée	M:iIOL9
recommend	0p@?W?2
reconduction	9<gHYE0
reconduction .	?QFL^I?
reconduction de	R=cMEK?
reconduction pour	@IVMZNJ
reconduire	L=fOMOH
reconduit	P9f=6@S
reconduit .	X>aD9CQ
reconduit pour	C3pLIL?
reconduit sauf	?9TIHJZ
reconduit tacitement	GG_MVN@
reconduite	DNbMGK?
reconexión	cJLJ@KE
record	0i>MHOT
record .	2LM[_AM
record date	@JNd@LC
record for	BZIS[M?
record of	@HJYHJ_
record show	FTL6/Z^
record ⏎	Gr;:E@:
recordamo	OZP<RKG
recour	ZICY@LF
recouvrement	WDDUXH9
recouvrement ⏎	PJ>N^OK
recover	>:EaeC6
recovery	bNG[5C7
recuerde	L?VGaJ@
recuerdo	SQLIXM;
recupero	aHKJENJ
recurso	aV<MJNC
recycl	@9bI?[T
red	GX98^IP
redeem	/b>.Qh2
redevance	^URF<KB
reduc	a8THA[C
reducción	hHJEEKB
reed	5HZLiOK
ref	I?G>WAd
ref .	YTMN=II
ref ⏎	X2HQICZ
refer	_BK>YF:
reference	@C:GKLn
reference .	XVB;bA-
reference :	64C<1ao
reference to	aQFC>HQ
referencia	KX<V;KZ
referr to	MaHMJM?
refill	9W@9a9W
reflect	R>F]SF6
refresher	VaAIC?L
refund	'8B~?BM
refund .	=a85a<O
refund for	AIUbEEE
refund is	B@[MGN]
refund of	43ECabK
refund to	=ELi:E?
refund ¤	?;BjKB@
refund ⏎	<DMcNFA
refundable	QCMKbR:
refundable .	F=L?gCB
refundable deposit	aXJBLF@
refuse	RYa;W@*
refuse r	SLNDXL<
reg	VR@RRL>
reg .	NQH=FTV
regalo	<m79:M5
regard	OPFN_>?
regard ⏎	:TIC^NP
regd	Q^NMLL>
regd .	Q^NMLL>
regel	XQUL=LF
regional medical	aHLUFN:
register	9d3?K5e
register for	aaIEEA@
register in	<IMGMLf
register to	CfCL=W@
register ⏎	ATFQS?X
registrar	CLODOEa
registration	Vh04LL=
registration :	S;MMGLY
registration renewal	aI>EXD9
registration ⏎	?ZKHRGT
registrato	?_BFWL<
registry	V-B?_8a
registry ⏎	WMM;ZCF
reglamento	cHMMAOH
rego	_R=@V;6
regola	Lc;AMH>
regolamento	I[HJ?MU
regolarmente	GIKKaNK
regret	YF:ZQFF
regular	9WK[^I?
rehearsal	H0=35_g
reicht	@I]FDXN
reihe	2QX>TGL
reihe nr	:QOBYLQ
reisverzeker	RQZ?KA;
reken	K1Bja56
reken .	66>iVBQ
reken van	K@eIDJF
rekenen	T=MCLJZ
rekenen we	T@SFRJQ
relation	Q;UOPTJ
releas	583an57
releas .	?@AZeJ4
releas on	E;JYWFN
releas to	LNI^?HA
release	P2GYC^F
relevé	?2CVP9c
relevé de	F:;N0>j
relief	.VJeIUA
remain	daE%MA?
remain balance	eEMBDF?
remain in	MbEI;HL
remain unpaid	d@KI>LB
remain ¤	]Y@2@:8
remainder	gSLDAJ:
remark	FcJKJEE
remboursement	MR8e-W1
remboursé	/PGfGY8
remedio	<OXGWKT
remember	aWR<25F
remember the	_aAD?>8
remercion	?^MHSLB
remettre	h=BC8GU
remi en	A>ZHW]I
remind	aQV;<AA
remind you	YYZ?@H8
reminder	a]D;T8D
reminder .	ScSF2DO
reminder :	Z@J@@Ka
reminder dated	:MOCgLG
reminder notice	eMON?OJ
reminder that	@YGCdE6
reminder ⏎	db>>6C>
remise	KIKBGFa
remit	r?K8GFA
remit by	gLO>@MH
remitt	B=H[a>9
remittance	9<Jm4VH
remittance advice	/JNo7IC
remov	UNJ>bE.
removal	R<H==_=
remove	?iFIDE8
remplacement	RAYI9?a
rendez	PWJA8?Z
rendez vous	PWJA8?Z
rendre	E@<QC2e
rendre le	QF@;<:a
rendu	XNM]8B>
renew	=Jf3P2a
renew .	DBR>bBP
renew :	JHYO7IV
renew and	[T?KWG/
renew at	<hULC?5
renew automatically	4@jCOBN
renew before	>_ANCZ<
renew by	eQ:@C:J
renew every	VC;DBHf
renew for	+1rGN;K
renew in	MGSA5C[
renew is	Eo<L<D5
renew it	FNe<NCG
renew on	O0a25O^
renew online	7_CDAKW
renew please	^6]MHGA
renew the	<WaK@JG
renew unles	?BcL@JI
renew your	1[<DWBU
renew ⏎	EX<L^E5
renewal	OSj6Q34
renewal .	KBlH:F0
renewal :	KjR=CD(
renewal date	3aIDOIU
renewal for	JJ:HaD;
renewal is	[Z:L4HV
renewal notice	Vd>EMH+
renewal of	S>eG7BO
renewal on	Sa>>[H;
renewal premium	TV=CXH:
renewal ⏎	iEZ@7>3
renouveler	KRaJ@E3
renouvelle	DCWQ<GV
renouvelle le	JIfNNO?
renouvellement	2X[?1;M
renouvelé	UKUZ6>3
renovación	&aaC5>>
renovación :	:UaJ>HD
renovación automática	8S_KEGA
renovado	b:C77@_
renovado por	;>iGELE
renovar	QY<DNCZ
renovarlo	JWVD:IO
rent	p:@GG2Q
rent .	PSUA8IS
rent :	8]BGWLR
rent account	X7@QEHU
rent for	b3B5V@H
rent is	xJG4(CG
rent of	QO@8f>+
rent receipt	?HMCZLS
rent stay	94ODBIm
rent ¤	cT64O=C
rent ⏎	INO?>G^
renta	6MX@XIX
rental	QLLOX7;
rental agreement	@GA;ZK_
rental of	M_PGGJ?
rental ⏎	h;VC8I=
rente	N5?g;Q0
renter	8eD@<XG
renueva	6BdALAN
renueva por	<ClKML:
renueva solo	9YcI7I8
renvoyez	GbFI=V?
renvoyez nous	>aIL?WE
reopen	1Oa=NZ_
reopen on	6T]CSUO
rep	bDKQ7BN
repa	aLQBJT>
repaid	N9FGYFX
repair	<WBM/Me
repair .	;PPEDaP
repart	6<sGMH3
repart pour	=)uIRI7
repay	[2DIa;C
repayment	oE72DFB
repayment of	pAE<4C8
repeat	ATDD7Q^
replac	fIM0=1Y
replac .	NRSD@?V
replac the	T4FFSDa
replace	LS[7/WW
replacement	bPKM@-M
reply	<9VIDhY
reply .	TW:R0TZ
reply by	4/aDAX^
reply to	RG@C]?U
report	>S36@%t
report to	?JK=FJd
report ⏎	70GC7Gs
reporte	W@NHWLD
reprend	FQBW=HY
reprendre	a]@B>L;
representative	=UPLJ]E
reprise	U@UJWF@
republic	DWFH3QW
republic of	HWIGD@W
requerimiento	aKKMHOF
request	;&QGu6W
request .	:CCQYBW
request for	8BZMQ>c
request to	[;X4e<=
request ⏎	RPNQXN=
requir	ATU[^P1
requir .	0F>YZ^F
requir to	SNL>]EJ
require	RKcFGK9
rescue	XQP9Y=@
rescue ⏎	UUW@XB2
reserv	_.C<5S]
reserva	Z<??TGU
reservation	^6?X49Y
reserve	>7C8Cf]
residence	>SHD<D]
resident	AOCH:<k
resident :	IQaE[H9
resident of	?5I@@Eo
resident permit	DbJXBH9
resident ⏎	>;DS;Ah
residential	>a?KJ=^
resolución	LSJaBM?
resourc	@]AJ;GX
respect	SRBYUD7
responda	8QZZDF@
respondent	G:J]=;^
responsibility	a@L;7Ga
responsibility .	U9QF@M]
responsible	[9YUCJO
respuesta	W@BADD]
rest	t5G:@<M
rest by	kFIP3H;
resta	D0oMEWL
restano	a3^F:GB
restbetrag	^D?1^7D
reste	T_<8X1?
reste dû	FAL;cJD
reste impayée	^KPL@LL
reste ¤	mV<29E>
reste à	a6M;VG>
restent	aWPH;C@
rester	Ma[D;C8
restera	VZ?HUJA
resterà	BJ:IZL_
restez	DgBG;FO
resti	Pa@LJLI
restituito	UO>HHLY
resto	qZ61589
restrict	jFHFBK>
restrict street	aKKLJMD
result	A<8I4Bt
resumen	J^HJ:KV
resumen de	MXMJ;LW
retail	aS>T7DI
retail park	e<CFIM@
retailer	;4ED>_c
retain	K?DIcKM
retainer	]>^;QF7
retard	bH<SJHD
retest	RJMFG?Y
retirement	+JAE0>t
reto	M@^FUK@
retour	ERIC@MZ
retrait	D8[DWEY
return	IF;OU:a
return .	IPAKF1a
return by	WP9MQ>M
return for	<BCK^BX
return it	G9?]RGT
return of	7QNYCIa
return this	T1V5?QY
return to	9XAVV]A
return ⏎	DaEL?;J
revenu	4AQaABe
revenue	Q8BTPXP
revenue custom	PMMB4Kc
revenue service	YBKR=MQ
revenue ⏎	EaKU[F=
review	FLKQA4d
review .	WYIU=II
review your	GJNXWL=
revoke	C;CFCHg
reward expir	XEN=U@K
reye	gQU@>A=
rezept	8Q9<:>e
reçu	;1EJl9U
reçu le	ERQRXI@
reçu votre	MA?V]K;
reçue	<8T?gF;
rhône	G6QQ"eT
rhône énergie	L:IK&f@
rice	>EWMCB]
riceve	TOaBKK<
riceverà	=SRZ:EX
ricevimento	]H@JQLI
ricevimento della	gI@J?MK
ricevuta	B5E?iGT
ricevuto	AP7SXHY
richiamo	jGAH=NF
richiesta	YODa*EC
richten	^CUP>HC
ricordiamo	CaGSNW;
ricordiamo che	J[DERX<
ricorso	bVEFAJB
ride	8[AV4YK
ridge	R8E8aBI
rien	"[BUbFR
rien .	<_DCaU8
rien ne	PZ9B[Y8
rien à	"DRRg9[
riesgo	VD?GWVD
right	aQISE(N
right .	CET3a?S
right to	^ZD:;CK
rijbewij	OaDLGLB
rijden	c]CC;I<
rilasciata	=bDD>KU
rilasciato	9YNF;FY
rilasciato il	9YNF;FY
rimborso	=COg;LG
ring	K^;?:[R
ring .	4MGaHHS
ring before	Pc;:CU6
ring to	<D@CXDb
ring us	]YI?;5O
ring you	[G9?=aS
rinnova	6O]BOAN
rinnova .	<0^KaM;
rinnova da	HN^IMH6
rinnova per	@=pMGMA
rinnova tacitamente	NZOM@MF
rinnovata	UTR70?R
rinnovato	aDAFSHU
rinnovato per	S:cJEMD
rinnovo	0WY=8QV
rinnovo automatico	F7dMVNE
riparte	E6bHVJC
riscaldamento	cEHLENG
riscontro	aKGLINK
rise	UTMOJV5
rise to	aDVFDH?
rise ⏎	9aPKYAE
risolto	_J@JPNL
risposta	@6U8DAd
risposta entro	J?L>KH_
risulta	QI2XbG6
ritardo	[DK_3EB
ritiro	GUC?VZM
rive	GDMBaLA
rive ⏎	GEIBaLC
river	CES3?@i
riverside	WWA:RCQ
rivista	@MWKVL=
rivièr	U?LHSEW
rm	3MH7gGL
rm ⏎	3MH7gGL
rn	B_?Y<BJ
rn ⏎	MbBIBHC
road	@W1(TKg
road .	UY=ITDG
road ⏎	GQB@KSY
roadside	;aFZHDB
roam	=9[HhHD
rocío	LBKZ>LY
rogamo	cSSI3MA
rogamo que	kIFL9NI
roll	E@nIGLF
roll on	CBcJLIL
roll over	/IgUVO'
roma	;TPAWKY
ron	?@YOYWJ
rond	@COdO@J
roof	QG>C.^_
roof .	bGU;O8J
roof ¤	~KOJ%IE
roof ⏎	OVFT7ZI
room	PX:@IJU
room ⏎	DKAJbF?
rosa	WAV:GZI
rosalind	1hYWR;;
rosalinda	DbHI?@I
rosario	VUKV<HC
rosario ⏎	QWMV>KD
rose	W?R8SUO
rosenmontag	JWWJ?NG
rota	3B9:ULj
round	XaNPJU/
roussel	J<BM2a6
route	J2SH7^a
route .	J@WY>W>
router	FPI?a<L
row	STLD_<A
row f	aXDCM@7
row k	2[;Dc@K
row ⏎	eCJU;LL
rowan	Ob=:86R
roy	aA[JCY;
royal	LVU<^@@
rp	?^D@YFD
rp ⏎	AVH@YGK
rr	B@R@@>c
rs	~05^?M"
rs .	t@8SCG2
rs ⏎	h;LYCF7
rt	bG:YOE>
rubén	Fg5AGEa
rue	.L?AQTp
rue des	7JFNCSj
rue du	NOE@WQR
rufen	5_R[5CG
rufen sie	5_R[5CG
rugby	JL<HcS=
ruiz	YZEC;ER
rule	dVb.91<
rule .	ZSa?ME1
run	M>L]:>c
run out	EMCa-BZ
runn	6];]FHY
runs	FfY3K<B
runs for	NW_IJN:
runs from	ZO;<[3T
runs out	(}A7CJ1
runs through	IZDG[L>
runs to	B>_8WUT
runs until	N>fENCM
runs up	Q]POEM>
rupe	9QJQ^IR
rupe twenty	FWKM^N@
rush	UQF@@<X
rut	]EREPL?
ruth	8LFSXWR
räumen	cYJABFB
règlement	sHM1?A5
réception	OKX>WGF
réception de	DTJ@cI:
réclamation écrite	O@bONOL
référence	JCOG=Kc
régie	X8Q9XHM
régie des	PFT>ZK>
régler	q3</OM=
régler avant	a?J>R<:
régler par	hJD?BFL
réglez	^>340a:
réglé	ZP?FNR1
réglée	BLE@hI>
régularisation	UC?SXJF
répond	X@_JCKE
répondre	PPK?[K@
réponse	V7<?L[b
réservée	PJKJDaE
résident	Lb@KCJT
résiliation	;&[;R7a
résiliation .	>FKKULX
résilier	93XEMH]
résiliez	;<nH=<1
résilié	l,)Qa:-
résilié .	n?7;F>=
révision	A;TA5=e
rückstand	r>4:8F>
s	MRIJR<Y
s .	HQPJW:N
s d	Z7NC_I7
s n	SVKIVK=
s p	P6J>TVS
s r	@RVQKGU
s v	;WBJFKZ
s ¤	ZLGVY*>
s'achève	BaXE?J:
s'achève le	BaXE?J:
s'arrête	5kJ@6C3
s'arrête le	>[UF>E:
s'élève	W>GNYG;
s'élève à	W>GNYG;
sa	UG^CWB8
sa ⏎	ZPTQOL6
sabato	ON_9HP@
sabato febbraio	ERW@SDP
sabato gennaio	b=@INX=
sacco	g:LR8>;
sache	bCUECMC
sachen	a@JN?GU
sad	O4Z<ZCM
safe	3PKWj:>
safe .	A1KRhEB
safety	5r=5-HG
safety record	=uDDAG*
sagen	RJX@>DQ
sagt	G4cA^D6
sahyadri	<UI[NAM
sai	R;PC_H;
said	wE-?R#-
said .	X=GRYA4
said no	bTJG>LB
said you'd	Qd@BJ>;
sail	GUV5?ZO
saint	Z@@AILY
saisie	S>DEYFG
saison	GYOO0<T
sala	@YOE[GD
salary	:<<l:8Y
salary on	P;HbLH5
salary ⏎	>AKYCHY
saldo	E-*GQ)j
saldo a	KWPX:K@
saldo ¤	QBJD]J?
sale	:/Ha=y:
sale .	TIQY?@@
sale el	K@Za?G=
sale of	O>Cd7CO
sale tax	4BLRa@X
sale ⏎	L:E;EaN
salina	FFLD;Nd
salle	?>[OGaQ
salle de	AOYLFZ>
salle des	G@aHDIP
salt	9WQG3Pf
salt road	ERK<@Va
saludo	IQRXUC?
saludo .	ANC]aI?
saludo cordial	@DYMPNU
saludo ⏎	WT^AGI.
salut	[OR:Y71
salutation	MJT@VHS
saluto	5TTZ7EP
salvo	E"VE=Ra
salvo aviso	>7RMHK[
salvo disdetta	N5KK@I_
salvo que	M8[HMIP
salón	NBGZT;>
same	KK]CH8Y
same .	>MDTKI_
same account	X8Cb3IS
same as	Aae=OB3
same day	XcA?UC1
same term	ADPLJNb
samedi	E@RAaZJ
samedi janvier	K=IG^Y@
samen	k<ACHGP
samira	SRKM=HX
sample	Q<ID?^N
samstag	SCPDaW5
samuel	@IYZEKQ
san	X:=U?:a
sander	P9AS5?d
sandra	^7a9L>7
sankt	Y^:V.<3
sanne ⏎	SYNTBJ<
sans	[PE8JTP
sans autre	gCEKDMA
sans engagement	9;MSMaV
sans frai	;/V4FWa
sans nouvell	=?lMFJ?
sans objet	8BJIiME
santo	OVKO@NR
santé	GV@QKWO
sanzione	^FGF?LW
saoirse	WL>9WUD
saranno	JP9EMJa
sarà	JJ<fHAV
sat feb	U:Q]:;N
sat jan	P4AU.Ka
sat th	BUbLDGA
satisfi	OQLA_G=
saturday	E%TQN[X
saturday december	e7BJ<7O
saturday february	5<Z>CX_
saturday march	NK^A@a8
satz	?g7AMCB
satzung	U[BCNH?
sauer	PBG[9>?
sauer ⏎	PBG[9>?
sauf	Q#aM3LV
sauf congé	D:kJJK8
sauf erreur	lC<J=ID
sauf résiliation	:?FI@He
sauf si	BBaXFK:
save	5?D.C{6
save %	A<GE@j7
save a	JAHCOd>
save ¤	I@KBKaA
saved	/TEZSUG
saver	)[QR4;_
saving	ALAS;]U
saving account	?@LWYLP
saving bank	Q_<Q=AN
saving ⏎	4]9M<K[
saw	>VVC[JE
say	@UeSGEC
say so	7ZU[9>Q
say that	<GBTfBF
says	a;DVD%X
sc	MIOA4>e
sc ⏎	PJRH9G^
scade	bNK8KH&
scade il	LVL:ZP"
scadenza	KZV@TF@
scadenza .	>JfFXK@
scadenza :	]T@7K<9
scadenza del	?>bKVMG
scadenza importo	[CEQ5WF
scadenza ⏎	BPX=_D@
scaduta	WR8G[KE
scaduta il	QC>HaLI
scaduto	cDFLCMI
scaffold	-9I=<Tn
scala	CXAD;Ib
scala b	T>CLFL^
scan	FC9R*Wd
scan is	@HNJAMc
scelto il	U^GL=KK
schade	+UJMaAM
schade dass	9R8U_G9
schaden	G:Ib6IS
schaden nr	B<Fb;IS
schedul	;5GEm1U
schedul for	J=HPT<[
schedule	RcMU&/A
schedule of	RSMXB@8
schedule ⏎	TjIK&A?
scheme	K=YVCUS
scheme ⏎	H>UaL:J
schicken	AK]:CHa
schicken wir	;4bB?Ja
schließt	DaAF@TH
schlus	6iLG@F9
schlüssel	:gVDBK4
school	N(E<RJh
school :	?@]JVJO
school fees	^JK@SH<
school office	a=J7[@I
school ⏎	Z*R;Z([
schreiben	[@W>ZB7
schreiben vom	T>?HaN?
schreiben wurde	R<TJTLT
schreibt	YUUF@KA
schriftelijk	I6hTIJ<
schriftlich	H.cF2<X
schrijven	9KNBn@C
schule	Va9A?LS
schuljahr	WUUAOE9
schutz	K]MCUA7
schuur	9YKJAIX
schätzen	DDDLJLa
schätzen wir	DDDLJLa
science	ZBF=8<^
scolaire	aAGCRDK
sconto	MI>=dOM
scorso	LHaNCNE
scout	b8T@T=E
scout ⏎	fDHGGBA
scratch	_G6VW7,
screen	ES7WUGP
scritta	^UFM<NG
scritto	R5IEcG<
scrive	LPVFWI9
scrivo	R[@KRKQ
scuola	[UI@NA3
se acaba	QZOGEF>
se aprobó	WE@GZL;
se carga	=BaJ[LA
se cargará	NDXAXF:
se entenderá	?JgJDNC
se entiende	^<aK@J>
se entrega	=SJaILB
se extingue	Uh6L?M=
se ha	a<3PSB^
se il	aFMSKG8
se invece	?4oICKC
se la	X]9[0?M
se le	X9<:aEW
se lo	:YGMGYX
se no	];aJ9J;
se non	CNbG(TE
se poursuit	M?ZJUMJ
se prorroga	KNeHGJ>
se puede	TaCE@J;
se queda	P]U9KF?
se renouvelle	FISQ=HW
se renueva	7DbALAO
se te	[^B?>C>
se terminant	>@H;fI?
se termine	;Xb>SD,
sea	ADO9XZO
sea view	<AFCSM[
seal	86MGd>h
search	D1A;6^i
season	7Wn'XV7
season .	^BX:XN1
season on	=QME[DN
season park	=NaHXD<
season ticket	8]c?]1)
season ⏎	ISGCK9]
seat	Z?U7QUF
seat and	ZQWEMA>
seat for	[8Y<G@Z
seat ⏎	2OTCDVZ
sech	RRa;9EB
sech monate	MeGIAM>
sech wochen	CGfBGGD
second	t'OV0GF
second half	m9@RM>(
second payment	qKM9>K<
second year	<KaVFEL
seconda	X0;>ZWU
seconda rata	W;:AYIY
secondary	X5F?K9W
secondo	SP]KBK:
secret	@VA=AaM
secretaria	JDGCaMB
secretary	USN15<]
section	_EC<X1K
section ⏎	e7?=S2R
security	1^JTQVF
security deposit	<ZETc@.
sede	P6ORRIU
see	NX7H]MB
see it	RADmB9=
see the	RG8NRZH
see us	LUMAV?R
see you	@WFAlL;
see your	TcH;LEC
seed	-L^VNWR
seen	@E;K@Ve
segreteria	YE]FGE5
seguimo	;QaJDLI
seguir	K^D;_:)
seguito	BG[U>LV
segunda	M[S=DO:
segundo	j?6J>TQ
seguridad	78BdNY;
seguro	VMX-IZ?
seguro de	MU[I9H;
seguro del	aSKL9NF
seguro la	TT9D[H:
seguro se	Z?KE[G<
según	K7UXYI9
sehr	FZ@VTBH
sehr geehrte	=IKYVLP
sehr geehrter	YZAKN9F
sei	Z;YYF=A
sei denn	[JXLIM?
sei mesi	c3IYFH>
seid	U@WBTEC
sein	s0Q=H87
sein .	h8aE(;A
seine	DcNJCM;
seiner	@SYUFMI
seis	=S]COQG
seis mese	=MaENSB
seis semana	QU@KQKR
seit .	T^LU@B4
seit dem	7CKXWWT
sekretariat	J9aZBL=
selbst	NVA8ARZ
selbst .	AXF<<VT
selbstbeteiligung	KAT_=L@
selbstverständlich	>ZaFUH:
select	D9@;9p4
select for	@DK@?h=
self	N;?BRHb
self assessment	RLML=J[
self storage	^;A?aCH
sell	6WBC<aY
sell the	>bF>RHQ
sell you	9SE[>?U
seller	-UBdJ3_
selon	@HP[QLH
semain .	TB?CQVW
semana	CaWCC>G
semana .	OU>DPJY
semester	[E:I6?V
semestre	a0aAOE1
sempre	KKVNYB2
send a	AaBMOTH
send an	C=TJ[LQ
send back	J?<^WHS
send by	KIQS9ZL
send in	:6Z=e>Q
send the	DRGPHaB
send this	RGKM:La
send us	_(Q?B?e
send you	9@Ud2WW
sender	LMI38aT
sender .	Z?L8CXN
senior	Da5B@PT
sensi dell'art	ZM@KDNY
sent	Y:SLQ<R
sent :	JGaJDIQ
sent back	aZNA@F:
sent by	CBKkEJ>
sent to	A7ROW;_
sep	ShA9<5H
sepa	ICH=gH<
sepa mandat	PEA>bI<
separate	OI_[@IC
sept	>O>JZ=^
september	QIVT,2a
september .	>XW_=4R
september and	U<a@@KX
september to	N<GEVSW
september ¤	X4E]'<H
september ⏎	>aG#P@[
septembre	VNC;WAP
septiembre	S6_E?JU
ser	8SLTR@Z
sera	K<MZFNY
sera coupée	PD@C:Cc
sera pas	<O/FZ<_
sera prélevé	:PR8fKA
sera reconduit	?%mF=JY
sera renouvelé	;9nGBK?
sera résilié	u;5:HA9
serai	RO?ETDT
serait	_AEI>G[
serena	R@Q@[HC
serial	KhJA57G
seront	PFN]6VP
seront plus	Ib@LRK>
serrure	KWHGZJ=
serv	@G_B5Ja
serv .	D<HCDCi
serve	MZL?;TO
serve più	DaTF9I:
server	F=UKTGa
servic	3gLGAA]
servic on	@hGQ9KA
servic ⏎	?^:Y=MU
service	MjAA;BY
service .	P3S9Baa
service :	CQS8ORa
service charg	bLOJFOE
service charge	k4?1GCT
service client	PEYF7Fb
service des	D_H[JE2
service description	aJMVHO@
service due	2rB>6E>
service is	DUYLVK9
service on	U>FS6=a
service will	HBHGhJ6
service ¤	PUMKSM?
service ⏎	GX:R@EX
servicio	8bPUGES
servicio .	[DRF@LX
servicio de	6bRU?L>
servizi	NaJESK<
servizio	ITLHbB-
servono	MQOJWJ@
será	BJKPOFa
será el	<PJTFHa
serán	eHCG>MG
ses	T2VDNXQ
session	nKIE5-M
set	M0H7NYf
set for	[8_CIQH
set up	c>+,XQR
sets	R=H^=OR
settembre .	DK_C8Ja
settembre e	SANV7L]
settimana	N/c=OBN
settimane	>CiYF=K
settimane .	4QZ_9HU
setting	[6]KNF:
settl	N:8HuG(
settl .	FDOAhK9
settl by	j;?4ND6
settl the	;GGXaI?
settle	~+7>9E>
settle by	[BGEYH=
settle it	q:CJ:K;
settle up	q6F><=<
settlement	]9B_>O5
settlement administrator	RLMX>F@
settlement ⏎	?TLa:IO
setzen	pAB<;JC
setzen ihnen	fE@MFNJ
setzt	D@gLIMA
setzt sich	D@gLIMA
seul	WaE=CTM
seul .	Wg5JEKB
seven	PLAN@YU
seven year	K]R?=Y5
severn	J9D>_E^
sevilla	X@RGPLE
sewer	kKLE?F@
sewerage	bEMFUK=
sex m	NdOONN>
sex sexe	L_NMMM<
sexe	L_NMMM<
sezione	V>XXAND
señor	YRa=EI4
señor nuestro	WSXH<OF
señora	DL^^IA<
señora ⏎	<AWX>LX
sgd	W8DN[9A
shall	UgU^430
shall be	FKSi>>B
shall not	Qb;KDJS
shall pay	aSP=FGG
shanti	Z9ADRJZ
shar	?A7u"NC
share	_(Ln50%
share .	VCJSSI@
share is	QBEWUC=
share of	XCI[CE.
share ¤	kEHD:F9
sharp	V>EGFF[
shaw	HTIY7AZ
shaz	YHUX><>
she is	<fC@;ER
she'll	JI@2e:L
she's	[UZ6N?7
shed	5bUPV7C
shed ⏎	E^T>:FL
sheet	G6:@?)y
sheet ⏎	<@FC7Hl
sheila	SOEJ:KZ
sheriff	NHM]EI@
shift	LX>B7VQ
shipp	CUHc4T=
shire	]?D[HU*
shire of	i:FV:B9
shirt	aAG5Z@2
shoe	I3W]CPW
shop	OhFH=T;
shop .	PgA65].
shop ⏎	5SES]AT
shopp	>TBQcL1
shopper	OSFX:QO
short	LBIU@7c
short .	^JT<@DN
short sleev	<;JID@h
shortfall	d=G:?FQ
shot	@bJ?H=N
should	AF<m>AV
should a	NYI>_CC
should be	37GkM/^
should have	cJ@E19S
should reach	M?DUXFR
should the	BRYaIK>
should we	6Y?OD<a
should you	XPXO?X1
shout	=TQ>L9b
shout if	;ZVKOIS
show	CO:OFZV
show a	HXKCF]?
show it	:cXDXH3
show on	R1Gr+9-
show that	RLME[>M
show the	B;NIVMf
show this	9;S@Dj=
show up	9HWbR@:
show you	I5D4U[W
show your	>UH<SRT
shown	V;D7[NS
showroom	=_HFKZ@
shut	YFWMI'R
si	PMbIADE
si chiude	DGbOLNM
si comunica	GRSI?KV
si el	[RMU;H;
si intende	KKaKEMD
si la	ZSVH5ML
si ninguna	H>aMMOI
si no	^>f:&GL
si nous	O>aF;KD
si paga	]6D:LFY
si prega	O@VZHME
si può	VTYD@K9
si quiere	QaFDDI;
si rinnova	8DaCPDO
si se	ZaCFAL?
si su	I<AF^Ka
si te	?UCDYZ<
si votre	B_RXEL>
si vous	G?g<ONE
si ya	bKUG7J@
si è	U=8TQH^
siamo	KKVP2^F
sich	OCV9FBa
sich der	H4qGAD/
sich die	Z@TGAMR
sich ihre	RGfL?N<
sich jeweil	aEKLRN?
sich nicht	9g:C4D^
sich um	E-eI?KN
sich verlängert	XC=IFL_
sich wenn	A<INJK^
sicher	V6CABFc
side	@D@J9Nq
sido	OV.US[:
sie	QKVQ=MR
sie am	aU?EP>F
sie an	WbKO;F8
sie auf	];NKSNG
sie bei	UW8LGJV
sie bis	3=dV%VO
sie bitte	A_NN4AW
sie brauchen	3NYLaJA
sie das	?VaIYL;
sie den	mMG=&;X
sie die	U?b:Ba-
sie erhalten	19@n1V8
sie es	XcPH<K3
sie für	STO?;FX
sie haben	PESYGX0
sie ihre	:KF;?][
sie im	9aIYCX=
sie ist	LU@PRJX
sie können	F0MOYUT
sie mir	dLL5CHN
sie mit	GPUDB]9
sie müssen	4GEZ^GU
sie nicht	31gSbAP
sie noch	@PBZ7VW
sie rechtzeitig	Tf;J<H9
sie sich	GaJ0J@X
sie sind	D9O9UEb
sie so	>A[aDHF
sie spätesten	fa?3DLE
sie ¤	n;AC;;?
siempre .	J@IVVJX
siete	6=dL[LG
siete días	?HcOMON
siew	AU]U>EL
sig	PCEIU[@
sig .	aFNMPQ/
sign	.TT<CRg
sign .	DVb9P>I
sign :	N[DG?HN
sign and	QLADE@d
sign by	)L;T9Xd
sign for	Q=Ca;:T
sign on	]2VRRRD
sign the	Da>J5AZ
sign up	<FO@Il,
signature	SLE1RQV
signature .	[7G=LDd
signature :	56QMGXj
signor ⏎	:a<WYOA
signora	i-TINB7
signora bernasconi	T<JJ[NC
signora ⏎	R3dHOLC
signore	=O=GhMD
signore ⏎	=O=GhMD
signé	a=R>K;Z
signé le	c;;GQCW
sigu	4Yb;<>0
sigue	;DVKbMK
siguient	_OHISK:
siguiente	I.iMWA=
siguiente .	MAfGAF9
siguiente :	R>SNDNW
silver	;M;UAR[
silver ⏎	BSI>@aI
sim	=cM6R[%
simon	Nj7184[
simon rawcliffe	C^K;9Fa
simple	C7a@;Z^
simply	6I]<R@Z
simply carri	D7hNBNV
sin	[]=9HVM
sin costo	6HZHSLW
sin efecto	OT;=_LA
since	OYI:9>^
since .	WSRF;KN
since january	?9FCRGe
since november	SX@=;@V
since september	G<FIIMe
since the	ZaPJ?FC
since you	P]NIWN'
since ⏎	G=OD>Ai
sincerely ⏎	ADaLQDW
sind .	d2B=9D]
sind bis	_BE;AB]
sind noch	aW9B8GW
sind wir	]8VA:FZ
sind ¤	XH>ZDDF
sing	MKRD:UZ
singapore	6>DNBSj
singapore ⏎	8:HSFCf
singer	c@AC?9X
single	La31a=H
single person	HCMHaIE
siniestro	<^PV9JO
sinistre	>F[NWNI
sinistri	?OW]@JF
sink	dIL<JHD
sink fund	hFK@CK?
sinon	aSJ..a,
sinon on	N=dKGJI
siobhan	OGSa1DY
sir	UcJHC^*
sir or	TPPLGZ@
sir ⏎	BYUVPG@
sister	DG9Za@Q
sit	XVNATG0
site	@VVB,XW
siti	@TKZDMS
sitt	cWR3CU-
situation	^Y7JQI9
six	IIgW'TF
six .	]7Ja<S@
six mois	G1tIBG9
six month	2ZX_:NL
six semain	OS]HBJ;
sixty	J/a@aHR
sixty days	X3aHHLP
size	CXND?RS
ski	XUL75VJ
skiing	NPGFD?]
skip	a/^1KU0
skip the	JD^@aC<
skonto	oDG==5E
skylark	V^HD<EV
sleep	H@S1GcP
sleev	<;JID@h
sleutel	IbTG?H4
sligo	UTI?QX@
slip below	I[WH=FK
slip by	,<X>F>o
slipp	hTB949G
slot	G@a5:Lb
slot .	K?GBCVa
sluiten	LIQ=N=[
slx	IgBIBF=
slx b	IgBIBF=
small	QH@dES>
smart	Y5P=RGZ
smile	a9G</>d
sms	>3KJ^U]
sms .	J2L=TWa
smt	?6CPRCg
smt .	H8CQSDa
sn	OBKJ>Kc
snap	cKKARN3
so	aTAYR4?
so .	bXFX8@.
so by	5NTcD@Q
so can	l?G>>A<
so do	NVH?ZT<
so don't	g=SA:GR
so far	m<F@=EI
so i	YRA[6Q5
so if	TaUCXB3
so in	I=^J[L>
so it	VY<WG@@
so it's	WOEUUD7
so jan	Y@F>WEA
so no	.)bYE=g
so please	YXA4Y<2
so that	aGaK"7V
so that's	oR@47A9
so the	AT=WY>P
so there	5PR[CA_
so there's	6+W5a7i
so this	VUGKY<4
so we	JN5U-Sb
so we're	DPAIcD9
so we've	RJLM:_8
so you	GX]+a2K
so you'll	XZCH<I<
so you're	6=SaPHM
so your	JU>IB9a
so ¤	a>JQ5AY
so ⏎	bHHQ9BF
sobre	f;R:9FR
soci	R=aMGNE
socia	:UEDVK_
socia :	@DaG[NC
social	;?Aq*BU
social security	=?HT>>a
social ⏎	4O?n7A;
sociale	[;NXMJB
society	?fEGZ=F
society ⏎	9ZONVAO
socio	9BeZT@B
société	]CV?AUH
sock	=4T9O?g
sofa	Q/;GAVb
sofern	N1qB?IK
sofern er	NEnNLM4
sofort	TPQY?LE
soft	NSOAZH@
software	H<bNNMR
sohn	K=^WQF<
sohn ⏎	LDVWQF?
soin	D;Fb3RU
soir .	IaHLHNF
soit	dEMH<:T
sol	ZTGE?UE
sola	RNW4C?T
sola .	<F]E<GY
solange	SNFDQ_;
solar	4G=P]e2
solar ⏎	8VAJdP9
sold	%2DrQWX
sold .	+TDf=FS
sold the	7QS]UP:
sold to	W<UFYBP
solde	[?6L?5_
solde de	VVGX7EB
soldé	<XC=WDW
solicite	DYaG?JB
solicitor	kJBHE:?
solicitor ⏎	X<GNQDT
solicitud	9aFY7JO
solidarity	86DV[<_
solito	E8]X?FS
soll	FURH=IX
sollecito	k=N;F?B
sollte	b?QO9E:
solo	/^Q9]GU
solo .	XV[F/I3
solène	5KK;T>b
some	?PQDKD]
somebody	:RZNNDT
somebody else	UTL>;>X
someone	EZG4E8]
someone else	=g<?SC@
someth	'eTR@ES
somit	Cf<WCB6
somm	T1ZTW=>
somma	[<<c3G7
somme	]5D?a=<
somme de	MD><aGA
somme sous	aLIG@KL
son	dJAR=:>
son terme	=]YIBH9
son ¤	iSC:9CA
sonntag	63WA?dR
sonntag .	>>GCF^V
sono	jZE+MP"
sons	jWB6JI3
sons ⏎	hMLC9DE
sonst	GOaD(TC
sont	JRa>VW&
sont pas	XXLKKH>
soon	GN[9^M:
soon .	DXYD]>.
soon as	RFWF=YP
soon ⏎	JDTD_F9
sooner	UQM4?YG
sorgen	U9F?XDZ
sorgen sie	XB?@JI]
sorry	1CHnX:N
sorry !	8RPTaU3
sorry .	PWJUQ<J
sorry about	?EJ^NCR
sorry for	36BNVBf
sorry to	>XB]S<I
sorry we	g;K;:BV
sort	r@JOD?1
sort code	fDE><CI
sort it	q5KBFD5
sortie	SS9SP<S
sospendere	XXNM@NH
sospesa	SH?HJM]
sostituito	?HdMIOJ
sostituzione	^>L?=SS
sotto	U=?FYIT
souhaitez	AL_LGW5
souhaitez pas	D9sNIA8
soup	8=F>RAe
sous	]YGOEP.
sous jour	W>VMPIH
souscrit	D_DD;FR
souscrit le	D]BE?FS
southern	EI>ZEZO
soy	aUCPK7/
spa	4e[44QD
spa ⏎	7aP@CTN
space	H^PAWI,
sparbank	KQ<506g
spare	29T?aLa
speak	Xa@B=Z4
speak to	]VCE@W9
special	P.5GMfK
special assessment	jBJ2>BT
special levy	VCJ?^F7
specialist	@<ITAHd
speed	R>TEWRD
spend	"Y7S"lT
spend it	0XFa=9T
spend ¤	.2B6:v=
spent	Dv?K56+
sperren	jJCG;GI
sperren wir	eKFHAHK
spese	n9D6ATK
spese .	cFEJANJ
spese di	e8A8NW8
spett	QLOA8VZ
spett le	QLOA8VZ
splatnosti	_6;3Y;2
splatnosti :	JADBaE<
split	b5Ma5C3
split it	e>SGEME
sponsor	dFJ>_?-
sport	GZ??Pa?
sporten	LT>J_K<
sportliche	=aFLXMC
spot	YaI<G@H
spread	l/>0SZ)
spread it	o=D>BG;
spread the	GGKD_Z9
spring .	E]aE7V7
spring term	W0CPT4N
spring ⏎	X>@M9RW
später	=ZcD;E4
spätesten	SD_[5H<
spätesten .	LRTaBF9
spätesten am	VLaX)D-
sq	WT=F?@Z
sq ft	ac?JBC6
squar	NAI:eJ8
square	LCJ2nE3
sr	SG9fB:I
sr .	QD;g@:M
sri	RHE?TOT
ssn	?HIb=FJ
st	X:F@OD]
st .	WML<V@J
st february	<BYVZ8X
st half	aHJESG>
st march	=SYI=ZF
st of	_U@@?EJ
st ⏎	NDS9OTX
sta	]TQB2C;
staan	^9[:N;M
staan .	Y9VELHS
staat	a9Na@<C
staat .	cC>@MLR
staat het	_IDT>LF
staat klaar	G<UDCHa
staat nog	hTL?6>/
staat op	13a[QXE
stad	U<YHCLQ
stadt	QLH2[7O
stadtbücherei	;A7<=@j
stadtwerke	^,K:Z?O
staff	1^DaD-X
staff train	W@WQCJU
staff ⏎	;WGc7CG
stage	dHB3PHF
stagione	D5fHUKF
stair	.G>J)?s
stairlift	GaBECZ7
stall	F8M/N^]
stamp duty	OAV=3Xa
stand	E[OAb1G
stand .	:>SICGh
stand :	aPKXCN@
stand charge	TZUD7IP
stand order	X:H>ZCV
stand ⏎	H[KLZM@
standard	1pPJP:?
standard rate	>hIKB?:
standard time	AaLJUMD
star	UEU?X[4
start	>?GAS[a
start .	SKbA4@Q
start :	*BKOR6f
start again	JCK<IAe
start date	BIGDbKI
start jan	7e?DOK@
start january	ZJLM=<W
start march	C^>:h<4
start of	a_OF;?>
start on	Y)HFE)p
stat	;QRNA]N
stat of	LcNNML<
stata	ZG8XS@L
state	IUGLC;[
state of	>NELaCX
state pension	:>FZBI]
statement	C*FQF1{
statement .	cCVFFM>
statement as	9EMOSK_
statement date	f3FQ5FW
statement for	KPEO9A_
statement is	LJOe8ND
statement no	<HWROKY
statement of	RMHD9>b
statement period	MAK87Ic
statement will	=:LHRAb
statement ⏎	G2;R"9|
station	;a11TJa
stationnement	DWB9N0Z
stationnement ⏎	;ZCA<8Y
stato	A^E;MB[
statt	@/VOOaJ
statt .	=2UULWQ
statu	2@9P_aX
statu :	.M:XX_@
statu ⏎	JGM:]H?
stay	A]K>Q@U
stay .	;lHJ>G1
stay as	34NXCAj
stay at	73NU8Jk
stay in	7VaJJWL
stay on	8_C7eE9
stay open	HGaL;IR
stay the	@6XISGa
stay where	J3:DWCa
stay with	EdRA/>P
std	H<@F^FW
steady	MZGP>DS
steed	VSZIBK<
steel	HAK_WD>
steg	=TZKUNB
steht	X=^a/C-
steigt	3Dc9Q<Z
stellen	TYA>MAS
stellen sie	GgBHFJ9
stellen u	dH@MENH
stellplatz	?XmB=H(
step	Z.DEBR[
stern	kIM6@DD
stesse	C?kOLO?
stesse condizioni	EBhOMO@
steuer	?:B8WAa
steueramt	W;=R[=2
steueramt ⏎	]CF8XF:
steuernummer	aIGMLJG
stick	W<D75YY
sticker	QlG9J>)
stijgt	@FdNJNK
still	_YD+?GO
still be	FD@FaBL
still got	M]AF=<R
still have	YWR?VD2
still in	[[R>7<B
still need	=SV@8Ca
still open	nS?A8B2
still owe	PXEZEI>
still owing	gUMA:IA
still to	UEI;Q[8
still unpaid	p@GH:C=
still want	6a7MCF_
stillschweigend	Q>aJGO>
stilzwijgend	Q@gJ;J<
stitch	a9E;PCR
stock	OJGIIbK
stock last	EEMKMaC
stone	T]J?TC7
stop	P[T"aX.
stop .	3PUAT^F
stop at	bV<AM<4
stop it	W7eI?JC
stop on	Kn@+>PA
stop the	H4dK[EN
stop to	ONLI<_?
stop work	aa2E@AE
stop your	L6]Ec;6
stopp	QW89Z9I
stopp the	W8CGMDa
stoppen	U@ZBBAV
stoppen .	R>EIGLa
stopt	FkA9RO:
stopt uw	Y[CE<HF
stopzetten	[:bKGL@
stor	@QHQWTN
storage	fSK*TG7
storage unit	VVY=OG2
storage ⏎	VI>@]AI
store	C9D/_bV
storm	Q<V^9NJ
storniert	5FFGkM@
storten	cD>ERI?
straat	RS;C>^I
straight	CI6YbQ?
strait	I_F>7GY
strak	L<[H;YS
strand	;GXQ2Sb
strata	U@V7ZB5
strata plan	RFE=]E9
straße	F?LUAK]
street	4E;(Bcp
street .	C2@>SUh
street ⏎	BW<E_JH
strictly	KCK>RVZ
strike	CIF^O>W
string	VVTS7<H
strip	66F><jO
strom	^S?8=>X
stroom	A:EYBCb
struck	a>FD>FT
struggl	e?IDES?
stub	DELW7D[
student	DO=XHOP
student award	W@LOYKE
studi	aQJF>BR
studio	WWD?NMK
study	9aEA:CU
stuff	=KYX>HX
stunden	V?;EQJ[
sturen	Ya@JGND
stuurden	GKFJbNI
stuurt	<OZM[KC
style	JSGF[P@
su abono	LbJ;UE+
su contrato	YHR5=;U
su cuenta	K=8]cE1
su cuota	C;YAXDT
su pago	P;:C_LT
su plan	@CMKZLT
su póliza	J@]BZG=
su recibo	OaD@PKF
su seguro	e/];7?2
su servicio	:]BRQLU
su tarjeta	Ga6<T@T
su voluntad	G?ZOYOJ
sua	3G;ba4[
sua richiesta	RLDd4G9
sub	C[MY7DQ
subaru	PXDH>MY
sube	G:jMHMA
subito	a?GHVIF
subject	C@dL]Q>
subject :	DDfMbL/
subject to	S9LT;aW
submitt	RIAH2@a
subs	o7@/R+F
subscriber	YZU;Q<9
subscription	X5h%X9D
subscription .	<KF<iAC
subscription will	[?KHWG=
subscription ⏎	VMZH7FR
subsidy	<EJDjE6
succeed	4aL>eH@
succeed .	?]LAZHC
successful	==IRg9E
successive	D8lNIOB
successive period	G@dOLOG
successive term	JBaOLOH
successivo	];VEQLA
such	MKH@=Jc
sue	V@HTRR:
sufficient	W?M;]E>
sufficient balance	U@I;_E@
suffit	2QaZTE4
suit	V4M;J-h
suite	OM]Na>.
suite .	BAdMESH
suite à	U3JYVE6
suivant	_SU98X8
suivant :	BaJIIZ@
suivante	@>gJXI?
sul	F:WaQ9B
sul conto	C=QbM>=
sul suo	8BB_[E>
sulla	A"hPZTL
sulla carta	;/nW@H?
sum	VLGUUM/
sum assur	8XGVQHQ
sum insur	AcBIRL>
sum of	V3I8][F
sum ¤	UDJOXB?
suministro	[B<KPLT
summary	)CT(8A}
summary ⏎	;QB95Hl
summe	_?>Z7=;
summe ⏎	XBDZ6BA
summer	QNP@OQK
summer .	OTD;YNC
summer term	N-aUK?L
summit	7KI<cUV
summon	O4C6LTb
summon to	U@HD:XT
summon ⏎	;?JELDi
sums	J?EWWDQ
sun	0'DQK]f
sun jan	H<E[4Ma
sunday	^.U'Xb?
sunday january	R,RP6YZ
sunita	LWD?LFX
sunny	dBKK@T>
sunny tour	dMO<BL8
sunrise	EAR@FGf
suo	AKX_VH6
suo abbonamento	5XTGWI7
suo carico	bDGELKE
suo conto	+7K[eBN
superior	7IGCS[V
superior court	?DMFXIX
supervisor	>^KQGIU
supper	K;?L6Ua
supplement	VRLFSX@
suppli	CaFD:ZI
supplier	I7WY]><
supply	^>L?PIN
supply ⏎	d@C>7SC
support	'TamEW'
support ⏎	S@UV@EQ
sur	DCFWWe?
sur la	=]a;HT4
sur le	X/BXLLS
sur les	PCJG>aN
sur présentation	=PG@Af;
sur votre	;VJX]:H
sur ⏎	[;^>MB:
surcharge	aCI7]=1
surcharge ¤	LQMF_H<
sure	bMP9O?8
surgeon	]EM;RIC
surgery	>P<K).r
surgery :	?QHIE?_
surgery ⏎	[6DA@Eg
surname	?TIEETV
surrender	9XNDbJ9
survey	A'>-8ao
sus	@YMN[H7
suscripción	[XO=8A.
suscripción se	Z7XDCJ6
suspend	Z4N;Gb?
suspend .	a<VC@^9
suspendu	M=9GN[X
suspension	QPNJ@aA
suspensión	bLKEHLH
suya	G<KLYN^
svp	ZNUHCH@
swap	=K^4[FT
swap it	7aSEFES
sweep	Ag<7P[9
sweet	LWHbDD;
sweet marisol's	OZJ[I:?
swept	SdN6P<4
swim	9aA=a9E
swimm	i<;C69^
swimmer	aYAG@@P
switch	"Vb9GbK
switch off	9bT;CSD
switch to	6/Q1OlM
sycamore	P;aF@KV
sydney	]F;;@TT
syndic	PJ?WBK[
syndicat	LAWA;F[
system	YBJ/_>K
szymanski	UPRY@F?
sábado	:+hPJB[
sábado de	>6gR=DU
sé	VN_>3H5
séjour	FaDSOAF
séjour ⏎	IWIXOH=
sì	JaMBLV9
sí	C5aEYV=
süd	=a?N_GC
t	;PCMTRS
t .	4V1SdKR
t a	8R]JOJP
t m	>UT8EZD
t ⏎	74G]7?f
ta	MK@+t)#
ta carte	USJIY><
tab	a8K9SDX
tabl	P>BFUWV
table	i0F8-aQ
tablet	;[QAKCU
tacitamente	IP^K<KA
tacite	HPaM?LF
tacitement	JM^LRL=
tacitement pour	N8eNKOG
tacito	;hLI;I?
tacito rinnovo	?YZKDKL
taco	@A[C@]H
tag herr	OLB[2EX
tag ⏎	KUGG^B?
tage	T*cI@TU
tage netto	cKHL@MJ
tage vorher	:;^HFYS
tagen	dN?R@HK
tagen .	:aXMHLC
tagen ab	jG@CEJA
tagen mit	aJPLEMG
tags	?ZFD_C:
take it	VBQ+QLa
take notice	bPG@>EN
take off	VERI=XO
take place	K1LN@Y]
take this	FLHDaZ6
take up	TVZY@E1
take us	cOKDFD@
take you	aFaM/>U
take your	LONQE7W
take ¤	EPY4W5Q
taken	0H?.r:f
taken .	6TVEaGM
taken by	0Z;;f?S
taken from	D+LVF@g
taken off	M;GRcBD
taken on	P[O1M3W
taken out	>aD;gK5
taking	OaF4K8N
talk	Em>/.FP
talk to	PiI@CE4
taller	a]K:6AK
tamarack	SKJMaA9
también	OLA_PT?
tan	NLK:@Vb
tandartspraktijk	LCPAaD>
tanjong	EI_EXJ@
tank	RC=+T[V
tanneur ⏎	J?IDXK]
tanto	GTVFWM=
tanvi	TW0aO<8
tap	MR77SQS
taquilla	=YKI;J_
tard	SOZX5H?
tard .	dAR?LG<
tard le	JYSV1GJ
tardar	X5^S>AO
tardar el	a<^T@C8
tarde	RWUM+DO
tarde .	SCR@CKa
tarde el	6SaF;JI
tardi	;7^VWJ>
targa	S_:>MEQ
tarief	BVU[OG=
tarief .	<WXHUHF
tarif	?[E6RF_
tarif de	>DODABa
tariff	OeR>?3F
tariff ⏎	Ga]K;A7
tarjeta	9[U9a9I
tarjeta .	O>HETEX
tarjeta :	;WWLHKF
tarjeta de	JeBGOH8
tarjeta el	F?X>^E?
tarn	SM@W@VH
tarrant	CHJS>^L
tasa	W8bI<IB
tauschen	;CXYDNZ
taux	EWQ<:A_
tax	V<8TGAb
tax .	YUTZ+>C
tax and	B=KSAIc
tax bill	PIL8MJa
tax code	D=G[;I^
tax collector	bLMEEIA
tax deduct	<9HI8Gn
tax for	Ia?DVH>
tax invoice	Q>G3a@O
tax office	2c<Y8CT
tax on	TfLA0=@
tax return	Q;H>MDd
tax to	TCNQ?MS
tax withheld	=HKB>Hj
tax year	W4MC<@f
tax ¤	M@GM25e
tax ⏎	s0ABD;H
taxable	JFKQ7J^
taxable income	TJLY@MO
taxe	e*RBVM;
taxe ⏎	[HQ>TIF
taxpayer	gLGFX@6
taxpayer :	lCKN3LE
tb	WLg:M7(
tds	:XJb=II
te	REUFaI;
te betalen	p2A#X;G
te doen	23ETiBY
te geven	T?cH@ME
te la	K?TTd=.
te laat	cGRE@LF
te lo	W[C],?G
te maken	cEF@DGU
te vas	>a@FWHE
te veel	9Y;XZG=
te voldoen	NB@:aX>
te zeggen	AK_@RG8
te zijn	9DaMFN]
tea	bOJ1&GV
tea .	fRK;A<B
tea and	:@HFDXb
teacher	9-Tg=YP
team	9OaRSOJ
team vom	=ZRJUL;
team von	Q?]EQJE
team ⏎	I@^WFOU
tear	)AC>raA
tear up	/9L@qE<
teatro	=aSJIOB
technician	V8_BSHJ
tecnico	<4^E<Q[
tegen het	>V_NDOI
teilbetrag	S@@Z9CO
teilen	JAJ_0:Z
teilen sie	8G?WBFc
tejado	_;;<@>]
tel	=LTFTK]
telecom	EEI>fL@
telefonata	9aXB=HO
telefonisch	WPH@6Ga
telephone	=CK^<aO
television	[>ERLa:
telken	_/KRYI6
telken met	W9cKCL>
tell	2ChNK0_
tell me	[0_M5<S
tell the	/N]Z_=,
tell us	3NcOP:P
telt	I<eJ;LO
teléfono	LWUPNI7
temp	?W5TdCL
tempo	J*.Xa@b
tempo fino	U<6EZFY
tempo indeterminato	Q>;GUJ^
temporada	0XhB7I4
temporary	WX==BBL
ten	MZIFaE>
ten instalment	U4EDdD;
ten minut	KPQ>FUT
ten work	G@@cBFQ
ten year	5f7>c5D
tenancy	']MIk;C
tenancy agreement	<TEABJ^
tenancy ends	>S:G_IQ
tenancy is	8cGK[K1
tenant	RVKJG8O
tenant .	@Q>BDJc
tenant :	7a<>PFU
tenant ⏎	wXD5);?
tenant's	NPK@YLM
tendrá	NhBF9J9
tendría	eGFJ?IJ
tendría que	bHHKAIJ
tenemo	@iBE=GG
tener	E@aJTMQ
tenga	[EVNQH3
tengo	d^4=<I8
tenir	?HPJZHV
tenni	^?G=J[3
tenni club	a5>>La5
tenth	b<Q=?YG
tenzij	L6PAID[
tenzij u	IEJC:Ea
ter	m9BJBLN
tercero	SNHKZN>
teresa	TJ;eHA0
term	]da6F99
term .	9QYQN;U
term :	N]L-a6?
term are	nEKA>AA
term date	F:[@OHa
term due	c>@2NE5
term iii	[BJKTH?
term is	LmHFED5
term month	L]V@KG6
term on	6Vc=<AL
term term	fONFCME
term that	O[PMJM@
term to	>XUEDJN
term ⏎	<]L5^:N
terme	*e_B<E3
terme de	?VVNMNK
terme le	@aRKEK@
termijn	P.nQ<FH
termijnbedrag	S@MXMJA
termijnen	GDCdPHC
termin	VHB3.4a
termina	6XXL[9:
termina el	2]W<XC&
termina il	?VOANGS
terminada	8>PZaH9
terminada en	8>PZaH9
terminado	fS?E@KE
terminal	X6RBRI^
terminant	5@HTeH>
terminant par	5@CTfHA
terminat	PfU@CD(
terminat with	HN]NKL?
terminate	Hec?1C+
termination	^N[?MFB
termine	Ua_;GD+
termine di	S@OEPKV
termine le	;Xb>SD,
termine per	S8dL<LD
termoidraulica	==YJTLU
terpstra	WIZQGG>
terpstra ⏎	WLTQGH@
terrace	H^=D5aM
terug	1NCy>M9
terug .	DRLbEX(
terug te	AINe>LG
teruggaaf	/DFn@EA
terza	XXJG?KC
tess	8FWG?<a
tessera	OaJ?RJ:
test	Fg4="H[
test :	GbJMKLC
test due	:^DD@CL
test from	KdKMMI;
test is	>>CDCAk
test on	@<H[BDa
test ⏎	O<OE@Ab
tevoren	6QbEBEM
texa	FiN>:<F
text	)OJCLd]
textil	BaGQ?FQ
th .	G8G*f5[
th and	4O3ZNMa
th day	,[?C?D_
th dec	gDIGAA?
th december	DH]6VRN
th feb	JSaD8DT
th february	AQXaPT:
th instalment	aKNMFOJ
th january	W>]PDOC
th march	AgaK>7,
th of	QTS3[;=
th so	c5Aa3=9
than	eIgP,M/
than april	T<_aBI>
than days	XAdF;JJ
than december	d>GG??[
than february	ZZEK3NI
than january	X<PY9Y4
than march	Xo-DBI<
than one	O@aKIOP
than that	YUPDMG8
than the	T[TLII>
than three	H<_VOLH
than you	e3J8a@F
than your	[W[N8EA
thandeka	EaNHQJ<
thandi	m<2.6=Y
thank	P9CAs7F
thank !	XFL?W@=
thank .	f_FM>D,
thank for	;PYKaHI
thank from	6GHEmG:
thank to	?>[D9=g
thank you	S0<BjCP
thank ¤	gJIG>AC
that	UmK?O<?
that .	KhARY,"
that are	OgKLDJ4
that come	Li?P6?9
that date	lTG7/?M
that day	KmKO-/I
that has	EPRFHa<
that i	2M]DaHQ
that is	dTJG64J
that it	]a,7/;]
that it's	AIWDaZ1
that make	UHH?=[P
that morn	[S?L<AS
that one	ZJX?JV:
that take	S3YAY>V
that the	PMLJ_5K
that time	Caa94:P
that unles	a[DCAH6
that was	+.ZGe[S
that we	VONWNO=
that would	aWT@OG1
that you	N8hScA7
that you're	.9nDYFK
that your	OkIGBD>
that ¤	j8FT9B8
that ⏎	GVHRB?U
that's	VICLkE2
that's a	W?DZK=>
that's all	=3?Ck?N
that's the	UYUQ;EB
that's when	IMQGA=Z
that's ¤	^8Da4L2
the	PS:MTOY
the above	Q[?=RFI
the account	c/BUY5;
the agm	aU>OLC@
the agreement	APq8EF8
the amount	,HSaq]9
the annual	VMU<MFR
the app	WY@ZEFD
the aquarium	RII;FIX
the arrear	?VO[XK<
the assessment	LEINbE7
the association	Q<YJYH>
the autumn	D]QX:DN
the back	c,;.>Sf
the balance	vaA<A<*
the bank	T8HXaK9
the bar	a3O8K9T
the bell	F@CW]FK
the best	KP?S?P[
the bike	H@HXCJa
the bill	M8KQaA3
the bin	?C?V[H_
the bins	H>CC[Ha
the blue	SAST7@[
the board	B9HQWNa
the boiler	GDOB=De
the bond	ATFOQ_:
the book	l:OAS/?
the bottom	9]ZJ^J;
the box	CJ_Q15X
the branch	IXY7=YE
the budget	LHI9gJ<
the cake	OFU=;CZ
the cancellation	_B@JUH@
the car	=[@IXSF
the card	=^^eA<;
the case	LTE:ANX
the cash	UUGPOR;
the charge	n?C;N@;
the christma	F2Z^J:O
the claim	R7DT:B^
the claimant	[>KRP?E
the clas	EaEGEAS
the clerk	c7QAEHO
the club	cGV=@R6
the clubhouse	TQQS?GL
the co	K?HKaO7
the code	NPDT9YM
the coming	S8dI@HE
the committee	B;N;GDk
the company	9UJU2:_
the concert	76WVZ?U
the content	gUR@5E<
the contract	Q7c@^E?
the copper	AfG9^;-
the corn	H9EU<ZV
the cost	Y7BWZQ6
the cottage	bKJU>@9
the council	3WUN8Ca
the council's	^[IDFF<
the counter	VGQV?9R
the country	L^?A=]4
the county	MQH0c=I
the course	X?=?47d
the court	[3DQ^;;
the cover	d@V?SD.
the credit	>aRKa:(
the crown	J=KIaJE
the current	A[iW9F)
the cut	C>F_7I_
the date	ET=:aXC
the day	OMR=S1Z
the debt	m<F@@?<
the deposit	aJ=QXM"
the desk	?lMC[A1
the difference	Q=FVRG>
the director	8FHhECN
the district	FDMHJMb
the door	W9</FVb
the draw	RIEa8N6
the driver	<;Kl6DG
the due	KDP?cJ;
the enclos	?aFWNRG
the estate	Y<Ha6BA
the even	^?H=@BT
the extra	9VDUIAY
the family	@FEN[WI
the fee	m#_=NAD
the file	cUHAIH>
the final	,LE]X[?
the fire	6NJU:Ea
the first	jCMaHJ,
the fixed	Ea=HE@U
the flat	Ca5P/Aa
the follow	;KD=?Wh
the form	E>RGUXT
the free	-Z:9ZY:
the friday	jNQ6;D5
the fridge	R@JT;GV
the front	Q_PXFA-
the full	dVMa648
the gate	PiLA2O?
the green	RZM?YE5
the half	NRW[:@F
the hall	e6D89=Y
the harbour	6]YG;[8
the hear	a>H7FZD
the heat	8OQXF^E
the hire	S_OFFA@
the holiday	X@DSLEO
the hospital	OUFPS?>
the hour	@]DY=>J
the house	GVIDW[1
the hut	^FMC8BW
the instalment	98H6sD7
the insurer	>cX[4C5
the invoice	Q?I8a,7
the issue	8EU>aCN
the january	?JLdELD
the key	FVH@XJW
the keys	No@LLL"
the landlord	K_X<0>L
the last	_^CEc:"
the late	V5DaMP8
the latest	n+PX-0?
the law	[aGJ1CE
the lease	:am>9C(
the letter	;CYIeN=
the library	V8D>9TW
the licence	QS^IWC-
the lift	4=W:3^a
the lighthouse	:KZHNEZ
the line	Uf9DDG4
the link	<cEC<f<
the list	^J?5VUF
the loan	BaSDRC>
the lobby	>NZFEWS
the lock	H^F<V7M
the long	[LQI=UK
the lot	G3a7aa0
the lower	SOUH@WF
the magistrat	iIMICJ;
the mail	K;FbSB3
the main	>TYD=BU
the matter	m8F<NAA
the meet	SC<B;Fc
the minimum	Z;MGKLV
the money	cYN[AO"
the month	iC6WNN-
the monthly	=YaHQK;
the morn	f0CWJM=
the mud	]<I=Z?P
the museum	FC@ARCe
the name	Nk-QZA/
the new	<ESTJ?e
the next	?G[YLDN
the night	YUP6E2T
the notice	SHK>aFE
the number	cfO?9J"
the office	HFeVO,G
the old	;KH^>4c
the ombudsman	X<WWVM<
the one	RLKDU/T
the online	UWD=ADW
the open	bHYE@@E
the order	C?GGQDa
the other	nLKPA,0
the owner	O[L5Q?P
the pack	JOD?dH9
the paper	eE8/WW;
the pass	HeaE6B3
the payment	E?Kc>@S
the penalty	cDG?QCJ
the period	PQ=:WIU
the phone	eTBV,1J
the place	aNHWEJ@
the plan	(gOWD<I
the plot	FT?EaBP
the policy	c=VHYF:
the pool	WOH@W@K
the portal	@VSDFHW
the position	FFMCKKa
the post	1<?baMR
the premium	aB8TAJa
the presence	=?OHHJd
the price	83a>KmC
the property	;T[=UIS
the public	R_@ARN8
the rate	NHaLJT:
the receipt	<VSJPIT
the record	?KIFZIU
the reference	?aGAQEV
the register	;ZGD[ES
the registrar	H@KKGLc
the remain	jNY4A:/
the reminder	4ARAjGS
the renewal	=9uAT:&
the rent	Q9aa1E[
the respondent	I?K^C>R
the rest	eFHBCDN
the right	^5KY7HW
the road	Z^:A:CK
the roof	=BJKP:h
the room	]XD@B@F
the said	aIO=AK[
the salt	;KIJ9Qh
the same	MKPAP@Y
the scaffold	9HQBDP_
the scheme	RKaN-BI
the school	a:H8a6G
the season	Z?X=LMP
the second	d*T[;:D
the secretary	0bPCCFV
the sender	aDM:??a
the service	XaNIFJ;
the shed	LTVA[C3
the shop	aM@8BFO
the sign	==[TIDT
the site	LaFEHJA
the slip	R]M5K<P
the small	^JKJRX8
the spot	OcDDU>8
the spring	S][9PL(
the st	iJ<L09H
the stair	1H@85Dp
the standard	<cUJAI<
the statement	T@JIaI=
the sum	X6JBUSM
the summer	C]dAG=;
the system	_9Z?DHQ
the table	]=RXHDF
the tax	Ud<,>8O
the tea	[LLG?>V
the tenancy	7S^IVGE
the tenant	8[]8@GT
the term	3biB<H,
the test	eMGA;@J
the th	VHG;T?V
the then	QAaOLOI
the third	Q5D_P?N
the three	V^@7Z72
the ticket	BU?WV@O
the till	E5H@>a^
the time	YX:98>U
the tour	h:JXC>8
the town	PCIH=R_
the treasurer	WAAD_D0
the truste	N=Je:@A
the two	GM?ZZBF
the unit	DL_R7JT
the usual	QI_W=;J
the van	W6E:]SI
the very	aAFB?EW
the wait	WZU9M1G
the wall	WNK@BXJ
the water	?MLC_DP
the way	M7aVJCS
the week	d=TJBAI
the whole	QL^Y_9"
the winter	5JMC?Ra
the work	Q4C6:Tk
the yard	d=JDEAR
the year	_6TMBDT
the yearly	RPUG>GV
the yellow	MWMC=Ha
the ¤	^,:Zh-4
the ⏎	P0?V,aJ
theatre	?W[DVa/
theft	>HEVABc
their	EAWZ5(e
them	KeNK<FE
them .	@TWTNFN
them by	:UKb;EJ
them for	QQTY<Q:
them on	fN[547D
them to	GGF[>:a
then	SkX8D:<
then .	XUSQ7:G
then and	XW9=8PV
then be	:IPPXKW
then current	QAaOLOI
then if	Wf4F?G>
then it	ACf]DF7
then monthly	UFRA5C]
then on	YV]@GL0
then or	dTKDF<A
then roll	[>FHaMF
then the	<Tb=<CS
then you	<_T=UGI
then ¤	BT=>X_9
theory	T=VKVEY
there	*JBiR^N
there are	LS4;Q^D
there by	@RGfBDF
there is	6AJlOHV
there will	9YE;>Da
there'll	*Q5TWOW
there'll be	*Q5TWOW
there's	GTFHV=V
there's a	[g8=I;H
there's no	K[Y_;G<
there's noth	&"G7a0t
there's ¤	K_;/TDL
thereafter	aSSBIT2
therefore	eSBNN62
these	L_E@90b
they	;aZFH2T
they are	NEJJN9[
they were	a<JC5?^
they'll	Ha8RR/J
they're	bQ,2C[A
thibodeau	EF>HTLc
thing	JFaTU2Q
thing .	2>RVOGb
thing we	TATLZN@
think	<W;O6fS
think of	?P@FEg<
third	XAQa9CN
thirty	RW_I7P?
thirty days	^T[A:H:
this	>SJ9ZdN
this .	?^XQMFG
this agreement	@dHC6@P
this amount	g;KQ*GM
this bill	LGL8bF6
this by	ZAF?_:<
this card	=i?=-SJ
this certificate	>@GFXEf
this contract	FKlBGJB
this email	W=^JQKC
this employment	IDNGKMa
this for	V8D<[Ca
this form	>ZDDDE[
this from	IJVMaK<
this has	^YGK=KF
this is	EDB>NOf
this isn't	KDJ5<]]
this lease	AdEOKNC
this letter	P=BHTN_
this message	N^KGIE?
this month	]BWW@E1
this month's	[CH5UGK
this notice	TM7:N>_
this one	^G^RX="
this page	M_?A7PQ
this period	7QJ_@JR
this plan	SY?G>IQ
this policy	BaRNFKB
this price	93<DBp6
this receipt	9<G?b[E
this slip	B9W=YQW
this statement	DGW^@NQ
this sum	k;IK=H6
this term	QLF[aC4
this text	@[FJB];
this th	3LDGDGl
this time	LRXKE5U
this to	E;QX=Ba
this up	X>J@MY?
this visa	HhBI>EB
this week	C@:<NcP
this will	?KKNZKQ
this year	S@JVc-:
this year's	h;OHL>M
this ⏎	=>UFCIe
thistle	;GVCXYU
thoma	DX<@aIN
thornbury	T?@RK9]
those	iMER1-L
those who	a3O[P:C
though	[i8C?<2
thousand	0FGY_[F
three	hWSD,]0
three days	^JKZ>G>
three instalment	TJMY@EG
three month	H7m7S]2
three week	ZeU?756
three year	4rDPL7<
through	<aFEQaC
through .	4UYPYMD
through :	O]DECV9
through february	4eI=RP;
through january	PBZB?XT
through march	?h?K@@L
through the	e:cK?T5
through to	=iVAFA4
through your	;L.V[UE
through ⏎	@PI;BT^
throw	58C9I_b
thru	?aN)3gK
thru .	E:QCNPa
thru ⏎	<^XE>CP
thu	M;P>Fa]
thui	18?CMBl
thur	:;KPPFe
thur jan	>4D<JGk
thursday	c+YR@JP
thursday .	a]IE<N7
thursday february	g0N988Z
thursday january	G6aYRBR
thursday march	[69RaQ;
tick	c>PCVCH
ticket	>aIAbFD
ticket .	BK<8V?b
ticket are	XMQ>9WO
ticket office	LTEHaJ=
ticket will	YPGZRE8
ticket ¤	P:?N9aP
ticket ⏎	J;YPIE_
tidewater	L^A:ILS
tidwell	dT=^67(
tidwell fence	[NG_>G2
tidwell ⏎	QYGZD?@
tidy	W8@CXHW
tie	X:S?<?a
tiempo	^@J<U@R
tien	GeIIDLC
tien que	1_OQLAQ
tienda	^N<AU[7
tienda de	aY@KFOI
tiendra	M=KCEV]
tiene	QJ2[S>Z
tiene que	H)6_VBa
tienen	E8PITKb
tient	P>:aWBA
tier	EQUX>CU
tietjen	F>W[@YA
tietjen ⏎	F>W[@YA
tight	aJaLGJ?
tijd	?f8RXAC
tijd .	<[IEVHN
tijd een	HeAJHK9
tijden	a@SF=HV
til	4TKBQ?a
tile	[X@1.HW
tiling	QJW?5[P
till	BT>>Nh?
till .	2?N71]]
till february	7Y>FBg5
till march	MZGDWS7
till the	[R=U5PC
till ⏎	B[LEYX8
tilleul	AU>A2>d
tilleul ⏎	HW<C9@a
time	OPDGM=a
time !	ZFGZ8DM
time .	EDS?MPb
time :	S3H>=Fj
time ;	J9bKZLF
time ?	QYZGBE7
time before	8TDEYC_
time for	W=Q]:B;
time in	VR:FdE1
time it	5W=JaNa
time of	Z>HKJRO
time on	S_9EYE0
time so	a[RIBJ:
time to	Qb>V8?A
time ⏎	>VFZCBY
tin	WRG79^C
tip	LVW:V;J
tip :	TJXGOJ@
tips	5IUfGFR
tire	BEWaH>=
title	]7?=A0l
titolo	CAVV^K?
titre	G_@NQDF
titre de	JdAT>G4
titular	FWD6XCS
titular :	I]E=SFO
tl	i?B7196
to	KQC_<Na
to %	>=GDBaU
to .	Ga?ULHE
to :	KcMPGBG
to a	_RST)T=
to all	<MMDCOd
to am	A<WGA@e
to an	NaI@HPI
to and	QYf28D;
to another	'L^:^JS
to answer	>?DDC[a
to any	MdIG6BJ
to appear	U@EB;XS
to apply	SV8PN7P
to april	;%S+UIr
to ask	?LYa>AQ
to attend	AAJFMEj
to august	ANDF=Id
to avoid	OHe1=a"
to be	mQBS-BB
to book	-K?@>Oi
to bring	Ea;JJFU
to call	1R?_UUP
to cancel	E7oMJ9N
to carry	NW7E?@[
to certify	EAKFACi
to change	?HWHE9g
to check	Y5Db18W
to claim	-DR]S]K
to collect	^CETTH;
to come	F].RN>U
to confirm	6[S6G>]
to continue	9Y_B8Y2
to date	M:KA_DT
to days	^Od9;GI
to dec	]:ABHTJ
to december	?ZAVSV:
to do	=+LPkHX
to drive	Nc?<3VG
to end	CI^B7UU
to every	Q1?M<]a
to everyone	:cVH>BG
to expire	DV@MEKX
to extend	Ak?HFG6
to feb	<PXS2]L
to february	"_IR]]E
to fill	>7e[WI3
to find	WIDEO_8
to finish	IH<Fd?D
to get	TY/1HGZ
to give	d;cI4Q5
to go	[L""GPg
to hand	WNR<]J9
to have	a_LKEO)
to hear	<VEBMHa
to hold	uD<G//;
to inform	<YGPCWT
to it	iJQ92CI
to its	DnP;:C1
to jan	GKBBcZ-
to january	1i3W+ZN
to july	a;PWN>F
to june	OY@JE@V
to keep	R~E<<>"
to know	C1]B@Fc
to leave	4Ro7Y;)
to let	^S?JHJM
to lift	76dC_H?
to lose	<]C@[C8
to make	dS@6F<E
to mar	VR?NNBM
to march	6MY>=cV
to may	P<?QMU[
to me	p4J;N;1
to member	:7GVAId
to midnight	WTBG>Z<
to month	:YU=<AX
to move	P9fNUN?
to mr	fGD50A[
to my	J8HBEAe
to november	<]DUKCM
to offer	WU>9>9]
to on	<MBGGKe
to other	hM@@>@E
to our	NQ9K7_S
to pay	K3B>uNE
to pm	R7H69Gk
to put	K[[PK;@
to r	a=YA?IF
to reach	^L5^+LO
to receive	@H@m4[*
to remain	Mi6CAJI
to renew	SOf7C;A
to reply	J<IH@Mg
to return	cEU5TJ;
to say	3aRSZ5;
to school	XGIJE>Z
to see	[g.CL+D
to sell	?bKX?a-
to send	C<U^Wa,
to september	XGAa;Q@
to show	;XZa>F5
to sign	DSZU8?P
to somebody	TI]@D?J
to someone	^?AKVDP
to start	d?OF::Z
to stay	NrG>D9#
to stop	6Ii4a==
to take	ZDNNP_)
to tell	WaHSGBB
to tenant	I8Ac6JU
to that	QKB^MK6
to the	kALNHBH
to this	DEGU[>V
to us	KYcH0a7
to use	A^HD@CO
to vacate	<D_BeG6
to vote	aB?KLGT
to whom	C=KIFMg
to withdraw	F?CFADe
to work	ITU]OG3
to year	O<R?AGc
to you	%:B~#;=
to your	"7S~OC=
to ¤	Z8TKRQH
to ⏎	?TD7;Uf
tobia	9]IT^<<
tobia ⏎	?^GKYM?
toch	4S_AXBB
toch liever	BOaK@IA
tochter	VX?C:]8
toda	J_SF=J>
todavía	Jb7_=I@
today	FN61KeU
today .	<N>5d1Z
today and	:UH=]]9
today ¤	eGKI@KL
today ⏎	FBK86aa
todo	;UFZUHQ
together with	8B<P^R[
togliamo	Z=BC[GE
toi	B>UaAAU
token	N[CKb:4
told	>JGJn4G
told .	@V@EUHX
told us	GCEYa;N
toll	J@@D[XJ
tollgate	QkHA=D6
tom	cFK;-;X
tomasz	OE?XUCI
tomasz ⏎	b=ESCGJ
tomato	O6_CRYG
ton	IANNb5G
tonight	M_CRR>6
tonn	9XIBaDO
too .	QL>NGa?
too much	b2A>@ZY
took	AYBEU1_
took out	ChJHHIA
tool	5IBS^SS
tooth	OBT@NF]
top	bFB.AUX
top of	X:M[9GT
top up	_VE+H.T
torch	RDEDH=a
torna	7fMIBI<
tot	@GX0aGU
tot .	NL]HLK=
tot april	UMEA_I:
tot de	@XKMFMZ
tot eind	;9aKGKT
tot februari	K)lC6UP
tot januari	a5VFUI9
tot juni	D6fW=J=
tot maart	@BE@OCd
tot mei	FROMZN@
tot u	cBRJBKD
tot uur	JWH@8D_
tot ¤	DEaNWMK
totaal	R@?MaH?
totaal ¤	NI=CaLH
total	Z@@L[EM
total .	l<=?>C>
total :	K9R8h?;
total a	ZHKE6KY
total amount	=ZHj5EO
total charg	;GK5RIg
total chf	a:CAKMW
total deduction	CINaFL@
total due	H>JPc:J
total payable	X[NP@N@
total rs	W8K>FFa
total s	SFFIaI=
total tax	FEM@?Jc
total to	XFMF+Ga
total ttc	Z>K;KCV
total ¤	[@B:UPG
total ⏎	X1I5[<N
totale	[:4JZLB
totale iva	cRGI;MB
totale ¤	PC:>]FB
touch	H=aVS>S
toujour	iACLN@4
toujour pas	gEAD@JF
tour	cGVAGE5
tour ⏎	eEL6ET2
tournoi	Y9@EXFF
tous	J@VW:ZK
tous les	;FVZB[H
tout le	EITITX>
tout moment	BAPTaV@
toute	@UB<Ei-
tow	gaB:61D
toward	a?<ON[(
toward the	j9BNG7.
tower	CXXT<RM
town	DA>GEJj
town council	KOI;VFW
town hall	AQFE7Af
town of	T<IL?>b
toyota	BaBK>JY
tr	9SLJVZX
tra	F9VbJF=
trad	WaG:LBM
trade	;YJ,/T[
trade in	R>F:Ac?
trader	aIG7?a9
trae	6NbH?IR
traer	^>2>Q;W
traiga	Qd4T;EB
trailer	[WFEC<U
train	?_?PO9V
train .	;:aR^MA
train on	B9EXa:T
train ⏎	W[?F?QF
tran	^PA:>AT
transaction	N5H8CGh
transcurrido	dBLLANC
transfer	B'7hLdF
transfer :	QNO5KIa
transfer it	]EIWI?@
transfer on	?>Hk9E9
transfer the	b;GA6[7
transfer this	NGLf6A?
transfer to	NHEa-Z6
transfer ⏎	5IOEhL>
transferable	DhJH><;
transferable .	DhJH><;
transferencia	hN2JNC4
transferencia o	iK@J>MM
transport	TYMAU8H
transport ⏎	DXZJ=IU
tranter	C@XSL^:
tras	;gHH@LA
trascorsi	UWSM>HF
trascorsi giorni	MYUM?HG
tratamiento	]CDCPJ?
travaux	P?PQ9Aa
travel	9tBEHQ5
travel card	<hEFWD6
travel cover	=LUH<XY
travel insurance	?bSDFV8
travel ⏎	KaTFTJ3
tray	B;aGBA^
tre anni	B9NJVZT
tre giorni	I@dIDMH
tre mesi	VLYTBF3
tre settimane	?]KW8GU
treasurer	j<7Bc+0
treasurer ⏎	OKM?aJ;
treasury	VFNR<MS
treat	OP82=ZV
treat as	bGKDGGB
treatment	?XV1KSY
tree	K1@8Haa
tremblay	YTU>LEC
tremblay ⏎	^Y>BRH=
trente	W<QCCTX
trente jour	]=MCCGY
treppenhau	]DGW:HS
tres	DVG:VPX
tres semana	VYPA>F=
tres vece	XPLEQH@
trial	=Sf2%OQ
tribunal	J3QaT@D
tributaria	REC[QH>
tributi ⏎	ZMLW?MI
tried	bOEQI<H
tried to	aYBAC?P
trim	o@I97<>
trimestre	TMOE[G=
trip	Rk89-"_
trip to	gWF<@G?
trip ⏎	TJD>8=a
troi	QMXXLB@
troi ans	VRMW9IL
troi fois	_>IVGB8
troi jour	CW=[QLJ
troi mois	FCm@TD2
troi rivièr	U?LHSEW
troi semain	S8TBZT>
troi vallé	A[ME=JW
trop	UGNc1E=
trotz	q>=F9MH
trotzdem	[:_L?MG
trouverez	_PW<BGB
truck	cJ<9-b@
truly	BbQNFL@
trust	ag8K7@<
trust ⏎	Od;8??U
truste	V2Ta.9K
try	NI;FAr/
try again	a7FQP;M
trámite	K@NVZKB
trägt	J9?DNFf
très	DVPIRU@
trésor	lAD><GD
trésor public	lAD><GD
trésorier	L<V@]G=
tsv	EI0U^<Q
ttc	ZLO8JAM
ttc ¤	LG?BXGX
tu	G]N>NMG
tu peux	lA?FABC
tu plan	EUVM@JF
tu tarjeta	7VdF@E>
tua	?M<LcSR
tube	QZ?DOAR
tuck	TQKAF]<
tucson	Z<G]9GF
tue	EAU@a?X
tue jan	8MVGcKM
tues	m.T507S
tues jan	N@[DEFa
tuesday	b3OK"U]
tuesday february	;9QgJ@J
tuesday from	_;C8:0_
tuesday january	I1]53;i
tuin	J>^GCIR
tuition	lC>KO63
tuition ¤	^GNU9J>
tuition ⏎	ZAJ/^E;
tulsa	:FKA[Da
tun	;%WZT@Z
tun .	12K_aFR
tuning	tFM<8B?
tuo	8ZUUV;0
tuoi	5PMDeD@
turkey	5JQXUa8
turn	L@[K[>G
turn off	O3]:c4I
turn on	P?C];?V
turn up	</_[YPS
tus	KU?AM^Q
tussen	7GOALaZ
tussen en	@4TPOC]
tutor	@5IS?Bh
tutti	JIW=H_E
tutti i	<@MFD^T
tutto	B^J3E>[
tv	W9A1P[Z
tv .	G=KLcLG
tv licence	KE:CQaN
tva	Q<XAMDT
twaalf	8K_U<Z=
twaalf maanden	9LaL?Z@
twee	VN?XU?F
twee delen	PGIZ=EC
twee jaar	Fa:VDFY
twee maanden	L?NS^FE
twee weken	WaMHDL;
tweede	].Q8[DD
tweede helft	T9MA[HJ
twelfth	WSG4ZAL
twelve	>WaY1R@
twelve month	HJhU7<G
twelve week	Rj@H;<8
twice	8@HOt69
twice .	;<FZcLQ
two	Hh>AOPD
two .	S:HR?WY
two days	M)GNLY]
two halv	[IX:KBJ
two hour	=QQ?A=a
two minut	XbGGDA3
two month	E-qD_U"
two night	N8BXK7Z
two of	SKaMFH<
two part	L=I^TD?
two payment	RQGLXA9
two week	LB>FaA[
two wheeler	VLLBaG;
two year	0u913TG
tx	Lb>X8GS
tx ⏎	@a?T<K[
tyne	NSMa;JN
type	4~7<(G6
type :	9bCE<XG
type p	N^OONN=
tyre	TFL0RWJ
tácitamente	LCaN@NH
técnico	?=VHWJX
téléphone	V:cEP>@
término	TSXG3IH
tú	3_O<7SZ
tür	VGWBCX5
u	MBPLO<_
u .	J6TJdC@
u aan	dLCH5LX
u bent	N5D9V_M
u betaalt	fAK:SI@
u binnen	:^I?_JI
u dan	IWSG=KV
u dat	XQbT,D(
u de	N_INQB>
u deze	K;GEPVa
u dit	fC?D8ZB
u een	K]=PIE[
u en	K9WJWKQ
u er	6QYJYKL
u geen	V@RL;La
u hebt	TTER8FX
u heeft	CY8Qg:7
u het	[VO@ACO
u hoeft	,AGVYDd
u in	^UND1CN
u is	aMKMENK
u krijgt	1JGl67[
u kunt	Z?YAHFR
u met	@^HK[M<
u moet	fTI=HE7
u niet	F>hCJ@P
u nog	KH[DYI<
u ons	D[THNK>
u ontvangt	B>QaUH>
u op	WPGF=YQ
u s	^;F73Nc
u te	QCCHaKB
u tot	aUCFOH>
u voor	NYN>VH@
u vroeg	@:XFaKP
u wel	<V=AfI@
u ¤	a:=47Ue
u ⏎	cD>QNH=
uffici	>BXJGL[
ufficio	ANOaPCJ
ufficio crediti	KQ>GONa
uguale	BBeMIMC
uhr	AJP1DFn
uhr .	Q%WJWCX
uhr im	dNCD=IO
uhr ⏎	Q2E8RU_
uit	UDXS;WC
uit dan	hKBLANH
uit de	GUXGRE=
uitbetaald	3DGiACA
uiterlijk	a6SQ0;V
uiterlijk februari	dIZK/E:
uiterlijk januari	VIT_071
uiterlijk mei	aBP@AEU
uiterste	I=]HZE;
uittreksel	7RaMSMD
uittreksel uit	@VZNJNG
uk	CZKFLa@
ulteriore	PHcM?NI
ultimo	h=CGKKB
um	T7_BM;U
um :	VP=8QEU
um ein	T1WICJV
um monate	F:eITJ1
um uhr	MJRND=Z
un	>SaQDNG
un %	>EY[=a:
un abbraccio	L4]>QGQ
un abrazo	:WS;N>[
un altro	4VcH:G7
un an	C6]@^EP
un anno	RQU<TQ+
un año	KMhTCO"
un cordial	AIUW[K>
un coup	=PW_BG=
un délai	PESH:K^
un mes	S8]C;FU
un mese	Ka?EBGa
un mois	O3YPFOV
un nouveau	Fc9HUHM
un plazo	AYZJ@VG
un po	SBaLIMB
un préavi	O:gKGLA
un rappel	J?=_?JZ
un saldo	WVAX7J@
un saludo	K[?TUFH
un solde	UHDU7JV
una	VTXL;QB
una antelación	EGgODOL
una settimana	S5VDSEQ
una telefonata	8VVFAJU
una vez	S9B[>LY
unabhängig	^I@VENK
unas seis	TXFLRL?
und .	HJB>PaR
und am	?NXUZDA
und androhung	dKBJFOM
und danach	?ZXGBNJ
und das	baF;6LM
und der	ZSTAPF6
und die	R2]=aIE
und geht	?PaKFKE
und ist	K4lHGKK
und müssen	@cREF?3
und sie	;O^DH[;
und uhr	9JWIEJa
und verlängert	OdGG9GH
und wird	=5YDaKQ
und zwar	aGYELJ9
und ¤	dDCCID>
under clause	[QHP>H=
under s	PZKDWG>
under section	W<WIBJa
under the	PJ3Pa3G
under your	H>Sb>JG
understand	c;BMLAR
une	MVMD:TX
une année	VP]F<G@
une fois	[6UCOHS
unhappy	^7JYNJI
unica	RF@CWLZ
union	KTD>IUZ
union ⏎	SHR.LWa
unique	@9N@AGg
unit	bVQ6MC?
unit .	dJYI=H:
unit b	ZVSEEC8
unit c	PM>Bb?:
unit stat	LcNNML<
unit ¤	U7AIDVW
unit ⏎	WaQDKC=
university	^<BC);f
university of	gMGC3?R
university ⏎	B>LAEKg
unles	a_p/"5G
unles either	D7kNLK9
unles it	VOe@3H2
unles the	eFEX0:0
unles we	V;dD2;V
unles you	%kb1"HS
unles you've	W^BA8AT
unlimit	>_HDe@6
unlock	RNE3MYQ
uno	c_>@0GM
unpaid	q4H.D].
unpaid .	f=CDODE
unpaid after	bGHJBHG
unpaid for	FAbOJOG
unpaid on	fHMH?IC
unregister	TYJGUJ>
uns	M>[JNA[
uns .	HW[UFL<
uns bis	:F_??UP
uns bitte	YTJ]>L6
uns das	CYNWUK9
uns eingegangen	D;H@jL:
uns im	@ZQSPLB
uns nicht	PJ[B8IU
unser	BTC2]ZO
unsere	<1ZFbWJ
unsere mahnung	GLCKaNI
unserem	eY4?JD@
unserem konto	hI=H@JK
unserer	GV?NM?V
unsubscribe	?>IC?i9
unten	iS9;FIK
unter	G=dKNCT
unter angabe	VHGD;LY
unter einhaltung	CGgLKO@
unterlagen	G=FCOLa
unterricht	WHY=9?Q
unterschreiben	?[XLBME
unterschrieben	E<LJTL]
unterschrift gültig	P?YJNMU
untersuchung	Of>E=I8
untersuchung ⏎	Of>E=I8
unterweg	99aa<B?
until	-hY'GcD
until .	Pg7HH8D
until :	7cF>E<Q
until april	CFa?OIQ
until august	AFcZ7DH
until feb	Jb4aIA>
until february	,kW6+bB
until it	NFU8ZKY
until jan	bD5XUG/
until january	QWM"YKM
until june	ACf;0]H
until mar	N?KLGJd
until march	4a[%9WK
until may	1XZ>N9R
until november	2VSW9RT
until september	EVWF>CO
until the	QIC-[TN
until then	B*?O^Cg
until we've	l@G<<Q:
until you	8TbWE?D
until ⏎	5_3HWh"
unus	8i=c09,
unverändert	N<MRKEZ
up	L]P>TQ@
up !	D^A@C9X
up .	@4NDlRM
up :	M@RVSDP
up a	QK>VU@R
up again	NaWH>=F
up and	ZaK@2Y3
up before	a6PO;]4
up by	kT4C4RC
up for	I-P6VUg
up from	0RDa_9=
up front	[HESE](
up in	JMPcN;8
up on	SiUAIK)
up the	@@C0l4Y
up to	>m]4CT<
up with	c:B?;QS
up your	ULVR4>a
up ¤	W>N:aH4
up ⏎	aIX>&ET
updat	1KRIXA_
update	PAEZ#[Z
update your	]:89/f2
update ⏎	>@R[>=b
upgrade	VaG61_0
upholstery	QQQHF^9
upi	=a:Dg<@
upload	NCH5?Qa
upon	aFT/2Fc
upper	LCT:T=[
upright	@RD7Z=X
ups	RTJRQP8
upto	[QD5KY;
ur	aJ@F<?[
us	OOaU@EJ
us .	P[9[NT:
us ?	>UdKEH:
us a	Ca_I16Q
us about	YD=AVBX
us and	B?_Z=ZL
us at	O@aBYHG
us before	YWS91JM
us by	]1q<-/W
us days	Q=YM]MB
us for	<nVM/3:
us have	~3DF/?-
us if	:b7[5RF
us in	.WaISA]
us know	.F_VJ6Y
us no	E3[FEJe
us noth	7RFEZ]C
us on	MXKVL*J
us or	V^AWFI9
us otherwise	?KeEEJ@
us six	L>eONNE
us so	K[G6aCN
us that	R-JCgAF
us the	cN81FWO
us to	TZ/@QAR
us two	J:]FWLS
us until	MYaC<CC
us with	gBLG@G@
us within	[<ZISID
us you	26:ZXMe
us your	Q8EI:Zb
us ¤	]<RPJC6
us ⏎	/AMV;a^
usa	8cUAEGK
usa ⏎	@aUEKK@
usage	eTLA5HK
usd	HAE6Pl,
use	DZV"7>d
use .	:F[<WKa
use by	5SG@]XL
use it	-j610?[
use the	h%a6<6c
use them	<gHD@=7
use your	a;aI=I<
use ⏎	aWD><AI
used	AmGTE-E
used .	;aMc;E@
used up	Wa@3R<J
used ⏎	PELG^M@
user	F0C<_X7
using	HBK?Z9]
uso	WWMA:JM
ust	J?aC=a<
ust .	LDSE?^A
usted	G?<ZaE[
usted .	L@HWaNE
usted nos	a@FTANE
usted puede	dC;M;N[
usual	NCVZ15b
usual .	T2JT1Af
usually	J8GBFZa
usuario	QaTF<I9
utrecht	C[HD@Ka
uur	BGOJ7Nh
uur .	LSS;I@U
uur in	;BVCC]O
uw abonnement	LTRIWK8
uw bank	HDMCbNE
uw betal	7^BEeMF
uw contract	LJdELJ:
uw nieuwe	LDDMNEa
uw opzegg	E4TE^IH
uw reken	J1?gUA.
uw verzeker	TIX;4DT
uwe	e=OA?L@
v	CU9OVTO
v .	BQ:[]PI
v ⏎	PVL<9^6
va	ZSeC'=E
va a	W;aJCJN
va avanti	S1oG9I6
va bene	O^QH?K8
va pagato	b?8EVG>
vacacion	Q7a?<DX
vacat	MICIaK@
vacate	<D_BeG6
vaccin	=X^CLAO
vaccination	9??A5<q
vaccine	X6HF??j
vacuna	F@ZMJM[
vaisselle	7DI>Ya5
val	H>@XPO^
valable	8bA6?XN
valable du	=a@?=[H
valable jusqu'au	=XFBMPT
vale	@TF@jU1
vale per	?RWLUKG
vale un	R7LD^HE
valid	0[E?<eH
valid after	>eDH<O;
valid for	@W=A?M[
valid from	@IGDWNZ
valid till	TL=6YGR
valid to	6Q9XGBS
valid until	CaWM>X*
valid with	I@LJL^H
valida	F9RJbLE
validity	ApFIBH7
validity :	KdKLHJ<
valido	QaI@O?3
valido fino	@eMF<B6
valley	ULJB;VX
vallon	ZAL;UEN
vallon ⏎	TGD;YHR
vallé	?ZMU<JV
vallé ⏎	?ZMU<JV
valor	XGX2L<N
valu	C?Nb>RH
valuation	K4FMPNZ
value	=N<S"ae
value ¤	WA<279d
valuta	<9AeMLY
vamo	;HKEbGK
van	SKKF[R<
van .	L9NEaU<
van :	[PWGEK>
van de	^2]G@8S
van deze	b?9IVJQ
van drie	IP_MGM@
van een	F9iC;[:
van euro	PRaK?L=
van het	QaRBCG>
van januari	S(a7RWI
van je	FTS9^@2
van mei	WG=FQMY
van november	b=MISLC
van oktober	LD>EaLY
van ons	GF6TR=f
van tevoren	:LbECFO
van u	PNB?bX/
van uw	XOP/W@>
van wyk	XCFQ]I=
van ¤	JOWSRI1
vanaf	:LUR9Ra
vanaf april	O;AGBLe
vanaf de	WBJJ;LZ
vanaf februari	=KXVRIS
vanaf januari	>QSYEX:
vanaf maart	9aIRDXM
vanaf zaterdag	<YVMHKC
vanish	@kD;:96
vanno	L;TUXLB
vanwege	H>[[8IT
vanzelf	+p=:TMD
vanzelf .	?PCFRXY
vanzelf door	@9ZKAJX
vanzelf op	@j/KYLA
variabele	KY9WTJH
variable	4jQA@T:
variable rate	=hHFC=C
vas	=aED_C8
vas a	FISK]I=
vasseur	SWFRW>5
vast	O@[KD[G
vast .	M<aFACU
vaste	=YPS:WP
vat	r:K7FK>
vat %	aEUI[L7
vat .	ECLNaZ<
vat at	LTOK9H^
vat return	IGM5MIa
vat ¤	hIJ:NE9
vat ⏎	l@RR,Q(
vault	8^TYHKA
vaut	aL=GEYI
vd	aIBLVM?
ve	4U[VPJJ
vecchia	RY=G@SP
vecchio	><^H?J^
vece	VWBVRE7
vecino	aZ:>M@M
veel	DQRUZE1
veertien	LRQJYL@
veg	G@b9YFK
vehicl	DaC>/<]
vehicl ⏎	HUGC=FY
vehicle	Fw>8K?9
vehicle :	HYV9D@U
vehicle is	HdD9><H
vehicle licence	ChMOFO@
vehicle was	dGMGHCB
vehicle ⏎	7NKQYGY
vehículo	^WNG9IB
veit	aWR@?G?
vemo	6VFQLH[
vence	qL[4%6"
vence el	fMZ>0@'
vencida	b@AKHLT
vencido	]QRI@JC
vencimento	Q3?XO=A
vencimento ⏎	[9D5S?C
vencimiento	[ZQ5G<;
vencimiento .	D;ZNRNY
vencimiento :	cLV6D;6
vencimiento el	D@VL]OK
vendredi	O@WHO8X
vendredi janvier	P6LON=^
venerdì	O@LGM:X
venerdì gennaio	SF;IH;Z
vengono	<4f>[K4
venir	RAX>2Cb
venta	2^QU;JO
vente	WPES7WL
verandert	7aYWEJ=
verbal	Di>>=A3
verbale	X<QBOGS
verboden	J>ZK[MA
verbrauch	]>AVLI;
verde	8VdI=BW
verder	@SaBQF2
verein	QE_CSK5
vereinsheim	Z>=UT==
vereinskonto	jF9JAM@
verfahren	I>O:cD=
verfallen	McEFBE8
verfällt	4j899KF
verfügung	PBRWBZ@
vergeben	Zm0JBL=
verhuurder	4dGCOG=
verification	EAH=DMi
verkauf	D<Aa>_>
verkoop	I<JGFWX
verleng	:eYC.E8
verlengd	PKO8P<W
verlengd .	UEV=T=J
verlengd met	PAWM>NX
verlengd tenzij	G4DFTHa
verlengen	,aa79:D
verliert	Uc?H>L;
verloopt	@dOHAJ5
verlängern	*Yc<2:<
verlängert	H<V@CAc
verlängert .	U/G?UD_
verlängert sich	BNaF0DS
verlängerung	%gS>Q="
vermeld	mG??;GF
vermeld van	iHF?=GG
vermieter	IZPQ6HQ
vero	QUAHTX?
verpflichtet	V[@KJON
verplicht	_BFH?[<
verrechnen	ICOa@LD
verrà	XV<LQGM
vers le	A>EYYFS
versa	aC>F<J]
versamento	Y9SDXJE
versare	h@B9MGC
versato	];@ULIV
verschuldigd	ZEMHVK;
versement	e@:[N5(
verser	mE56QA5
versichert	<h:;0@Y
versichert .	>a>?5E[
versicherung ag	MZBR5JY
versicherungsschein	G?Da[LA
versicherungsschutz	Qc9ISI9
versicherungsschutz mehr	Z_>K@K=
versicherungsteuer	EGAFdMD
versie	@WWNHNH
version	=KN?a9Z
verso	bDa<=KJ
versé	>IIk6<O
versé le	6TLk5E7
versée	6A@l>RD
vertrag	JMQ8N?[
vertrag :	JSBIbK=
vertrag auf	T?aNCNF
vertrag bis	;YJH?EU
vertrag hat	TE=KHMa
vertrag läuft	MELK>L^
vertrag verlängert	88ZJ<H[
vertrag zum	BS^FOJ>
vertragsbeginn	<f8:IEX
vertragsbeginn ⏎	AWYLUL?
vertragsende	.adNG7"
vertragsende :	5bDQO@+
vertragsende ⏎	?MhB8?/
vertragsübersicht	@LaKBK?
vervaldatum	S6;3W;X
vervallen	fE?LFNG
vervalt	VYBFYB7
verwacht	R?LK=@_
verwarnung	aFF@@HQ
verwarnung mit	iGGACI5
verwarnungsgeld	Q=A3a;L
verwendungszweck	jG:KBNH
verwerkt	8Y=YOKW
very good	AcIA[AA
very sorry	=d?UMFH
verzeker	[PX97AL
verzekerd	G_QCWG5
verzekerde	=RaLCMI
verzekeringen	:^c@ID0
verzichten	T?aHGME
verzoeken	iJCF:HF
verzoeken u	iJCF:HF
verzug	]JVM?OH
verzugszinsen	aMHMGON
vessel	Ed??WB@
vessel :	B]GCaG:
vet	ITOG@GV
veterinary	MUO1iA)
veterinary clinic	DFYEbL=
vets	U/M1U:]
vets ⏎	U<J:UAX
vez	Y<SX3IV
vi	J:K1g7J
via de	^A3[ASW
via dei	S?MCaH?
via del	=bJKFL?
via mijn	]ITC=H>
viaje	BXI;7a7
vicarage	T>LHHE^
vidal	5TKDMCa
vidal ⏎	>MPIBE_
vidange	dGFIJMJ
video	>5T<AaY
vie	=OGIC^Y
vie .	>QLICXY
viel	;BScQH?
viele	7YZB;@T
viele grüße	:PXF@GY
vielen	:M9LaDa
vielen dank	;O:P]E]
viene	CSa@UE1
vieni	Z;AGXX<
vient	EBaEWHC
vier weken	QWZ@JF@
vier wochen	C=Z@MOW
vieren	<XQGEFU
viern	gFT:JA1
viern de	cNP<MF3
vieux	[BXHPI=
view	C7E=a[P
vigencia	Q]SCI@<
vigencia :	WYNJBH;
vigente	NOgG9J8
vigente hasta	SI_MDN>
vigor	GRJBaE7
vigor hasta	OW:E]J@
vigore	B8bIaLE
vigueur	RCVASW@
vijf jaar	E<N]WKL
villa	^ROF?JJ
village	ODL<4Ec
village hall	SPOB;>Y
ville	R_?HRK@
vin	8_O<'9i
vin :	>bLG4KW
vingt	AAgLGKD
vingt jour	=BdNKMF
violation	]EJ@XE;
virement	ND.nF2.
virtual	^>]HEJC
visa	<IKQg2I
visa ending	=?ZHIFa
visa expir	HfCI>FC
visa on	Q:D6eC3
visa ¤	4EK_EAa
visa ⏎	]a:8W;-
visit	MhF7O9F
visit .	@VBHWHT
visit on	I<J?iE4
visit ⏎	IdMU356
visite	SCYG[B;
visitor	N]TE38I
vista	SAJW@YH
visto	ZN=X9KX
vite	A_KISG@
vito	RBM;aED
vivienda	I[HU5JW
voi	7=aD[Y;
void	2a1Caa"
void .	a<CMOK@
void after	.i?K4T3
voir	KPhC:?<
vol	S4X>Qa8
voldaan	?=ICgFM
voldoen	V<;:ZW;
volgen	[]DMEJ<
volgende	G9aK;LV
volgt	cV=U=L@
vollständig	KQ?ASM[
volta	U6WO<HY
volte	KYG]=J@
voluntad	G?ZOYOJ
volunteer	FSHDB?a
vom	C:BRaSQ
vom .	K:@XZYG
vom bis	CX;*F[Y
vom ⏎	T74HY5W
von	I=CQYZN
von allein	If=LILB
von bis	T9UQDMW
von der	N<Y@_F;
von drei	YCbKEM8
von einem	Q:UIKLT
von eur	V08S(bF
von euro	Q.1CUaO
von ihnen	VS[P0D/
von ihrem	LHT)i=2
von sech	;@fGNI:
von selbst	>a5;1Wa
von tagen	aaGQ@I:
von uns	O:5OWIa
von vier	B:_LUGT
von zwei	O;VHTMP
von ¤	R=>aRN"
voor	BKMHNMa
voor de	PUK5Q<W
voor een	9cN@KRE
voor euro	OUUKCL:
voor februari	YWJJPM=
voor het	WAZ=W@A
voor januari	X=CBAA^
voor je	;NX>VAU
voor maart	a;IXDEL
voor te	=?T[WME
voor u	8GYC[FX
voor uw	DI6X_AU
voor ¤	6Ha9Na0
voor één	VY7MYNE
vooraf	I3OGQJ[
voorhand	@?gLFLA
voorschot	iD9DN=B
voortgezet	O;fMFMD
vooruit	;^JJ;Ma
voorwaarden	<TWKMJU
vor .	LT>:VFT
vor dem	R@OMQ=R
vor der	@BYCOa?
vor ende	Q=ULXMC
vorau	MHbGFKA
voraussichtlich	6TP_9?U
vorauszahlungen	l7=@L61
vorauszahlungen ¤	N@CSZC7
vorauszahlungen ⏎	kEK1<?G
vorbei	0e<USFS
vorbei .	=dAYCI;
vorgeworfen	aFF@@HQ
vorgeworfen am	aFF@@HQ
vorher	F>XPPFQ
vorher .	;Q]GXGG
vorher sonst	6UUJGHY
vorig	^:RGBIQ
vorig jaar	a>LICJS
vorige	[VGP=LE
vorliegen	@/ZQ7UV
vorliegen .	F3OS:VY
vorst	?AZMHKZ
vorstand	Y4A:TA[
vos garanti	PVL?WE<
vostra	<WZFAY9
vote	^5:9Z5U
voted	EJN[S;K
votre	7NKWSTR
votre abonnement	FeS998I
votre adhésion	B@^LVMB
votre assurance	SGV@SEL
votre badge	EeBJCK;
votre box	@MXICGX
votre carte	3SOSP-W
votre charge	[a9O?D4
votre chèque	QIFVXF<
votre compte	4PFUc9S
votre contrat	hCJ3I7V
votre cotisation	ZQNFOB>
votre demande	GI;CdIL
votre facture	N=;VZDM
votre forfait	:9aL;>X
votre lettre	@8aC_H7
votre ligne	_>;A@C_
votre paiement	bKEHNMG
votre part	JCTL@SY
votre rue	>DLIE[[
votre titre	MVAV<JQ
voucher	7w=TFE"
voucher for	>WLb@A@
voucher ⏎	GhDVM26
voulez	MA[H=H[
vouloir	hFAL8KG
vous .	W8SH;H^
vous a	9[U?]I@
vous avez	MFMJbHE
vous aviez	>CHVaJB
vous disposez	^ITF@KI
vous déménagez	L;bHXK<
vous en	=ZJFPKV
vous est	EFIa5?a
vous et	N<;TSH]
vous informon	JCdOLOH
vous le	NaWM:C3
vous metton	bMFMHNM
vous n'avez	>F9Kj@[
vous ne	B4bAM9X
vous nous	NcH<QEN
vous parviendra	O>BVRKZ
vous payez	YFaGAII
vous pouvez	SAa>D6U
vous prion	jDKD6JE
vous préférez	>LhLBC>
vous recevez	BOWT>V@
vous restez	DgBG;FO
vous sera	4B=gYYB
vous seront	<=;f7F]
vous trouverez	_PW<BGB
vous y	@IaLWJ9
vous êtes	0YG9[b6
vous ⏎	DTXDVS7
voyage	POF<U>Z
vraag	LQfD:G4
vraagt u	gICLANJ
vragen	YHS>J=S
vreni	WTOU<K@
vriendelijke groet	F@W>J[U
vriendelijke groeten	GOTYSJ:
vrij	7KRC@Db
vrijdag	fNS>4=E
vrijdag februari	JaNKIL>
vrijdag januari	WIUD<FR
vroeg	N1RAaHI
vroom	^P7KBOM
vroom anneli	SKK[SI5
vroom ⏎	dS94/5Z
vu	GMQW6BZ
vuelta	<;SWCKZ
vuoi	K9JB4a^
vuole	JIh@G@*
vystavení	s:>6%>6
vzw	SGWW@ME
válida	<FJCVa>
válido	9I[QC<Z
válido hasta	CVeHGC6
véhicule	aQDE8CY
vélo	I8LF<_T
vóór	JYR92JX
vóór de	Z>TM@LG
vóór december	1gT4[6P
vóór februari	<"SB*Yk
vóór januari	aIPT*X<
vóór maart	TUQV:KB
vôtre	ZONG<GT
w	MaK;5KU
w .	WPDZ8CP
w e	a?JG@LS
w ⏎	YO^L2GJ
wa	_J@LBKS
waar	;Be[ALD
waarde	XH[L>NI
waarvan	P@aCTJ?
wachtlijst	WS<JWDM
wage	+;5w?-a
wage on	P?Lk5B2
wait	JWKY<VC
wait .	@N5JWVP
wait for	aD=a-5N
wait list	[aX>O4/
waiv	;9AOj;F
wakefield	KI>MaIV
walk	:O>Wd[5
walk in	5;LAdTL
wall	RYI4RLF
wallet	HB;HIe?
walt	GFC>aAT
walter	SE@H^JI
wann	?MaF[K<
want	ZGS(XLI
want a	JM>GG@d
want it	aMX;S@7
want the	[[L62SI
want to	7Lc9_Y9
war	;J4Mh8^
war am	P;CVAGZ
ward	5L@XH7a
ward ⏎	<VH:8?e
warden	MfHF8DD
warehouse	GJ6h"bK
waren	P8CXSGW
warm	TPO0I>W
warn	aYPCL?:
warn ⏎	aXDJEIF
warrant	b[G;HR5
warranty	<dQ:[@C
warranty certificate	JhHLDG8
warteliste	DaMLEM@
wartezeit	@MaLFKD
wartung	Gh[@;E1
wartungsvertrag	F^QD?FH
was	>D6]jBQ
was .	b3GBMGZ
was a	WCHQVH;
was approv	GNCf8CF
was cancell	]AAd'GU
was due	70CTpB?
was for	>j@FLC9
was grant	SfHO;A4
was in	aYLFBI;
was issu	TbH??AA
was last	KYaKCK=
was on	26XTXH^
was op	C=aLDLR
was paid	]9G,K>^
was renew	LA/C<Hj
was return	U;CA[KP
was taken	?P>;M]V
was to	:?MHjME
was work	aJNKKH?
was ¤	K"GMFcR
wash	7X?6ON[
wash machine	9Z<ER>S
wasn't	nW@@;B0
wasser	TBOTL<R
waste	CLM2i>K
waste ⏎	iLMG<K=
wat	EIaPLCM
watch	&_/ObJI
water	f)V/_-Q
water .	^4C<_;4
water arrear	kNO@8L?
water ¤	RRB?YDF
water ⏎	XXF>IBP
waterschap	SCFTPD@
watersysteemheff	WII=TEK
wattle	PIA8R@^
way	S?U_R?>
way .	QFaBa6>
way ⏎	F;BY=WU
ways	hTJ:@AM
we agre	mXL40H3
we are	LZNN2GX
we ask	yKN77E-
we can	d/IF)ZZ
we can't	EsJA(2M
we cannot	Sa>Q0Y,
we charge	YH>K8@]
we check	<XVH<Ga
we collect	C4@WWa2
we confirm	59H>nFI
we could	BGEO5dP
we couldn't	gU?=5@<
we de	dFELCNJ
we did	[BUUEG>
we do	D[U9FGR
we don't	EeR2N5K
we expect	b=IJCJQ
we fitt	KNPK[K@
we get	X<@B]Z6
we give	^HH?6<a
we got	0X=fHFD
we had	^BDKaH:
we have	WA6JnL>
we haven't	aZG;>^0
we hear	R?_L2RG
we hebben	L8OWaK:
we hereby	D;KKBMj
we het	>)m>PGX
we hold	NHLW,8a
we hope	2FbUS>[
we je	i6=JCCT
we keep	YULP:@L
we know	^LN=9YJ
we leave	aDJ@@EQ
we look	W<>Q6Bc
we may	OiPA8W"
we miss	Y>I=<[W
we must	e3iI78(
we need	_?a9'G[
we never	_HCQ8=V
we niet	XHLJWI@
we notic	CFGOYZ=
we op	8cOJNJ8
we owe	5KMg3KP
we paid	f?Y17IU
we pay	:=Vn5<@
we receiv	V<IIKIZ
we receive	_FI87HY
we said	UPGWMD9
we schrijven	PEX@[I@
we send	BCRS?K]
we shall	XS[MS?*
we should	KJ@9;V^
we start	DWHZM8L
we still	N<U>6Ed
we take	h=X;2AZ
we tried	aR@>L?P
we u	G>XM^NK
we were	HIEX^A=
we will	2@RajBO
we wish	]1TVO;R
we won't	HHR/j=D
we would	P[<=@RZ
we write	5bM>EAS
we wrote	[WHERF<
we ¤	R;XHZI?
we'd	XX@?EMP
we'd be	cP?;;Z4
we'd hate	PlBA6>6
we'd like	GF:;<Mj
we'd love	Q@KaIM<
we'd rather	TTEFBY=
we'll	31UOaQf
we'll be	9DH=Z@d
we'll cancel	gC8B>DY
we'll carry	[7XG?=X
we'll charge	%FV2q:I
we'll collect	=XQ7a@L
we'll do	@NYH[LO
we'll give	A:?<PhL
we'll have	j:7M1;Z
we'll hold	=J;Y;=^
we'll keep	a5Z3^A-
we'll pay	,TAl0TM
we'll post	B:F>c<]
we'll put	VYQNCC:
we'll refund	EFKZ8Ka
we'll renew	44lBUEK
we'll send	B+a_FQN
we'll take	9Nc.[KM
we'll try	a;?QM;O
we'll write	V.RKDMe
we're	K7<RVCa
we're chang	80Y=;9n
we're clos	>^LYZ;/
we're sorry	KL@hPE7
we're work	><JBDaW
we've	MEGBgTC
we've been	WhP><<5
we've cancell	:8EChKT
we've got	X6]OOBE
we've had	LIaT:MR
we've look	9FDa:aN
we've not	_]CA=E:
we've put	CWA3aWI
we've stopp	P_CH1H_
wear	W;@:D1l
weather	MPF6a<I
weather permitt	BGL<dDC
website	^f/@@7J
website .	aK=GECT
website and	Gc=LDHF
wed	N0B+Z?i
wed feb	T>BD=?c
wedd	LRAEBa/
wednesday	J-YC>Ni
wednesday february	6@JLJHj
wednesday january	J5[@SLY
weds	^>IF6?]
week .	7QEgGIQ
week ahead	YF]>U;D
week and	=[c8N>F
week at	YYALER3
week before	^GW:S6=
week for	[>ACGa9
week from	Y^FMIA8
week in	DN?FI[X
week is	CiDEDH8
week notice	MMFD7E_
week of	6[SJaBL
week so	QX?X;CU
week start	Q9GI:@c
week to	T[BBTR7
week van	HOIX?IY
week you	a>MHVM@
week ⏎	HQ>aI9D
week's	a?T@VE;
weekday	A>N>[XZ
weekend	NET)AdL
weekend .	a<E<WMD
weekly	J7Zk>?I
weer	FJ^SJ;K
weer een	N2jD=E3
weer op	KVUJFK=
weet	aAAESKB
weg	RcPE?<5
weg .	Qa6STD:
wegen	;8aTUGR
wegen der	D:a[OF9
weggooien	<BUMaME
weil	R=QSL@S
weiter	3Qr@G8E
weiter .	7Ta@IBR
weiter für	?OaIIGE
weiter jahr	U@WE9FS
weitere	aBWOOA*
weitere ankündigung	dHIL?NM
weitere monate	>VdFAID
weiterhin	V>aJCME
weiß	TV;NLIO
weken	AYbQA<E
weken .	WSGT3FV
weken van	@7qLGK9
weken voor	HP^GBH>
wel	@TX5aBH
wel .	PY=FWL@
welcome	:LIKYUU
welcome to	8V<a;@a
weld	^NE^=D2
weld llc	cOIUEH4
welkom	Y5KGEZV
well	=5QcKWU
well .	K6Aa>;c
well done	@=FfR<I
welli	L=FAO<f
wenden	PI>I_NH
wenn	b=TB6DX
wenn das	e@:D@LT
wenn der	_?TIIL>
wenn er	Q>GGJKa
wenn es	NGbNLOF
wenn nicht	H:UBCXS
wenn sie	LMPMD@W
wenn wir	XXW:<C2
wensen	BWXJTK=
went	<+]Ca4X
went out	A:aWZK8
went through	9SGAgF8
went to	B7W<MFg
wer	fXM2D?<
wer das	S@]MKNK
wer nicht	VQWH@JG
werden	N?KHOG_
werden .	K0R<VTX
werden nicht	IRGT?E[
werden ¤	aDOV@KC
were	T1;Jd/U
werk	OEYY@KE
werkdag	YE@[FLE
werkdagen	dF^E:G6
werkdagen .	]G[JDK@
werken .	;]?IULT
werkstatt	?TNGQ@Y
werkt	MX/DXa>
werktagen	K>WJEO[
west	V9KLOEX
western	O1?R;]U
wet	Q@S@X?P
weten	<USLH;W
weten of	?4WCFFb
weten ⏎	_@AIZLC
wettelijke	jTAD=KB
wettelijke rente	iIED@LG
wexcombe	WH>DKAa
wharf	PF[6OXG
what	8DLLf5^
what happen	AI]EaID
what it	HS9AdH3
what we	Z8T2NAZ
what you	?<JKW8l
what you'll	9KOaOFP
what's	PPV>IJT
what's left	J]ST@F:
what's new	F;^NXLO
whatever	Daa8M9C
whatever is	;l?GFF<
whatsapp	BCaB<a8
wheel	XLD?UQ7
wheeler	VLLBaG;
when	_EAJ%Z[
when :	>>GTZE_
when i	p5W69B4
when it	B[E6:XX
when it's	=4RFaaK
when the	QYY/:PO
when we	kJJ:P=2
when you	a3@-"bd
whenever	?;6RGa^
whenever you	B>9:Nb[
where	<TEHNOY
where :	RBHKHKa
where the	ObO9BHC
where they	<V@EVCS
whether	95YM5;k
which	gJ_@GI:
which is	^EQ<W>G
which mean	d_F7G@B
which must	eGKG@KE
which the	VYW>=F<
which was	>CXL_NO
which we	DHHOdJJ
which would	8JIDeKU
which you	JI<?Aa^
whichever	9FWDa[@
while	CkF,.]F
while the	JaVHA<E
while we	M9H?69k
while you	EdC99]>
whisker	DYVIAR9
whitby	LPT;SFU
whitby ⏎	SLU>VHH
whitcombe	_PaCCH9
white	=aG8O/a
white ⏎	A]UEWK?
whitlock	@VB:[HT
whitlock ⏎	=VHFbKC
who	I8YK@_Y
who has	X9^C<?S
who have	P:aLKJL
who haven't	KE[C[G9
who was	=IQZAXT
whoever	IcLD?BK
whole	GAaa[T3
whole of	HRaIaK1
whole ¤	XFGa7H?
whom	E7WC7Fj
whom it	C=KIFMg
whose	zD?</>1
why	4=M<b]S
wichtig	AVKK[J>
widerspruch	a?BQNE6
wie	J5[LaO?
wie besprochen	WGPU=GI
wie gewohnt	6GYTaL:
wie gewünscht	@Q;GaJX
wie immer	K*XT]@4
wieder	M:aUKEH
wieder am	G<NUBHa
wieder für	?XXEDMH
wife	FFF:aNS
wij	R?TBULO
wij de	d?SF@H=
wij een	^CTD9GS
wij hebben	D=F@ZGa
wij het	e8CC2>[
wij niet	P@HMAaT
wij u	F[GG_K?
wij uw	K4Q<2;e
wij verlengen	@P]C9HQ
wij verzoeken	iJCF:HF
wij zijn	AFdNLMH
wil	WZV:B<?
wil je	W[PC<C8
will	5KBhb=Q
will .	aRPA8HP
will accept	gJJD@FH
will be	@BNXWAZ
will bring	O6Ch5?C
will call	D0VSB@c
will collect	4^I5mFK
will come	.JK[L[K
will drop	S6UWYFT
will end	XW<AYM9
will follow	E=T4hBH
will get	AGKh@D:
will have	IdJZ)0F
will leave	0QK?^JU
will need	BhGIYI4
will no	VkHF5A:
will not	Va34^5@
will pay	7R=jR8K
will reach	8<CgZCH
will renew	-'eAbEO
will ring	[P<@=CZ
will see	<[Ff;@:
will send	7@BdHIY
will show	@:FiNE2
will still	NbHG>FM
will stop	:q2=GBN
will take	WI_9JAR
will then	O^@KSH5
will work	PGBFa?V
will you	O:EKGWa
will ⏎	U@Kb=ED
willemstad	a<QH?JP
willen	9P?H>Hg
willkommen	EbGDND:
willow	5f<:OPS
wilt	IY]@7L>
wilt u	P[LC;OI
win	>?J];bD
wind	BUVY5Y?
wind up	BaXDEU8
window	S2;"faG
window done	PDL;_?<
windscreen	HaBN5JF
wine	7QOL5g2
wing	<NE[:YQ
winifr	9aEa[=9
winner	49CU9eQ
winter	<=WFTiF
winter .	:LMDCWZ
winter storage	XUEMTC@
wiped	*c>1YEX
wir	ER<LVB]
wir %	aLNJDHN
wir .	@7_BT>U
wir ab	TRaFCK=
wir am	DTA_F?R
wir bestätigen	?U=<dD9
wir bis	V_I;8BJ
wir bitten	a5B/R@Z
wir buchen	S>H6a86
wir das	XWEY4F?
wir den	ZP:5S=T
wir die	P4Z@KBZ
wir fordern	eDDLEOL
wir ihn	RJ<G@Hb
wir ihnen	-ZHb=aJ
wir ihre	IQa@PD9
wir ihren	VPX90^1
wir in	99H_?D^
wir kündigen	dZ7I=L@
wir leider	Mk7BFL<
wir mit	IHcKJOA
wir nicht	FVLY1FT
wir setzen	kD@ABLI
wir sind	?XTJEa@
wir uns	]<U=UI>
wir wie	55UGaJV
wir ziehen	SSE9aI=
wir überweisen	3EKo5GD
wird	0HIfSC[
wird .	CCPDIHa
wird am	)SR;dAW
wird auf	RDFaKI>
wird der	MYQ:<AV
wird die	TMC:/]M
wird ihnen	L;?g6E=
wird nicht	DVB:ZAO
wird vorgeworfen	aFF@@HQ
wireles	@UA<^YG
wirklich	J9ZWEKW
wish	G<dTN<S
wish for	<UOaBM>
wish to	GIhAEJD
wish you	c/T;H9Y
wish ⏎	2HCZLEa
wit	LaFY:;J
wit ⏎	LYFY;;K
with	RR=HFcJ
with a	RQ6NRb?
with any	P2PKDfA
with best	5KF^QIV
with children	GODI>Ja
with dr	I>CR9Ed
with effect	>SGVXFK
with fine	fCMLBL?
with interest	M5acCK8
with it	KrU085(
with kind	XKP>ZJ@
with me	gEH<=@Q
with no	Rd9O8T2
with one	:B[FKZR
with our	2^MM7j4
with payment	_>I?U;K
with thank	P:F/l8)
with the	AQPWO3V
with them	_;SE<AX
with this	<=GDRk;
with us	RiU?;J?
with you	6VBaJMM
with your	@4KaP^Q
with ¤	pATW5:%
withdraw	GJC3?Te
withdrawal	?#fG8Rd
withdrawal ⏎	<AL>WHa
withdrawn	:+UFxM&
withdrawn .	BAZ7iA@
withheld	U<F>3Fd
withhold	@FKA:Lf
within	B=UaFXS
within busines	Z=[OLOI
within five	PF]IXN@
within six	FXJZXH9
within ten	=^Fb@KA
within the	CQIV=b7
within two	@4TLQAa
without	klJ4'@?
without a	NeY9:<F
without any	K5aX@H_
without fine	g@JK>I<
without further	lHSE9J7
without it	OlL648>
without one	?jGMGG9
witnes	=BKIIHd
wo	;TNBYX=
woche	?8R?UT]
wochen	MK[7HWC
wochen nach	K:YXSL>
wochen vor	P-gHUI4
wochen vorher	T[AI9GZ
wochen zum	>:eJ@CO
woensdag	AE]9W?T
woensdag januari	B5T;aAZ
wohnbau	QI;SUFO
wohnung	aT.J;9^
wohnung .	L?:F?Ig
wollen	JQbH@F8
won	&6=n2a/
won't	7[9Di<K
won't be	LS3;iH?
won't open	Gh=H=GI
won't pay	Q^U?<<D
won't renew	^7ELaKU
won't take	9V4?_DT
wonen	>dCH@LQ
woning	OUGH@CX
wood	VCM<*;g
word	=+WQ>7l
word ⏎	7@LE6Kk
worden	SJg@KF/
wordt	M@_W9AM
wordt de	P>eM>ME
wordt het	G5qG8K6
wordt in	1<]c=CN
wordt niet	Dj,FXEL
wordt op	a4QU;DL
wordt stilzwijgend	X9aMEME
wordt verlengd	>?RGDIY
work	1YGdM@U
work .	;RCQT-a
work day	?UF_WG;
work days	DCTbaH4
work hour	DQE@XDZ
work in	7SIXBaA
work is	YNK:VFU
work on	AJ8]5Na
work out	Y0T[=BH
work permit	HLaNMN3
work until	ITGFX@Q
work with	JVB>OIT
work ⏎	J]=OGUA
worker	3Y8SXXF
worker :	@[JX:HL
workshop	Ia:B^9N
worktop	U<A<5]U
worldwide	?ZRGJX=
worri	EVaK@S>
worry	A<=:TIm
worth	8]PP8c>
worth ¤	%[RX7aJ
would	lLY5DEA
would be	hXF7</H
would have	8AK:lFO
would like	XPCL@EY
would love	Y]@FECL
would rather	;Bfa?M6
would you	dNaL7:*
wouter	LHXIXJ9
wrap up	:UOG<VV
wren	8TJVUCX
wrist	LT<Z0?V
writ	HOgOR:B
writ about	aVAEDHH
writ by	78aGCG_
writ not	GAbOMOF
writ to	EMa=[FA
writ within	a?SNLOG
write	Q>lJ58W
write to	NIiC67N
written	N<r6Z@7
written notice	='vJ?JI
written off	JHMAfL6
wrong	I;A]bP=
wrote	UNDBaE6
wunsch	5QB:TQa
wurde	A"AJk]Q
wurde am	>9BO^>e
wurde maschinell	D:Y[OGM
wurden	^?JQ:W@
wyk	XCFQ]I=
während	a;@F?YU
während der	X=CHCYW
wäre	NJ98aEX
x	TK:G]9Q
x ray	KKNF9Na
x ¤	cN2OT/=
x ⏎	KKFAeE5
ximena	Y:T:6Fa
xx	OK3SYKE
xxx	V6?XEVU
xxx xx	CDJZ?I[
xxx ⏎	aENMNME
xxxx	ZSPPM<4
y	MJHAPIc
y a	b,J@aE4
y así	A9^KaKB
y de	aC_J?ND
y despué	RSV>;GT
y diciembre	aF8I^M@
y el	TPBGF9_
y la	a=P0E>X
y las	<=^HCK[
y lo	M9NIYIT
y que	MDLTaI:
y se	HFT?E@_
y si	@%g>UTQ
y te	@;PHY^=
y un	<URaDI<
y ya	d<ECSF@
ya	PCU7b8M
ya está	Y,F8dGM
ya no	WOa@NE0
ya pagó	bHLK@LD
yann	VNDS8I]
yard	_9D@T.X
yd	nEAD8@:
year	DaZ:H?Y
year !	_JVIA:R
year .	CQkHIFB
year :	?O7UZMS
year ;	N[[LFN<
year and	QaOKFFA
year are	QWGJ@DT
year as	I^FTQK;
year at	3TjH;[+
year end	U7RVVH:
year ended	I>KRIK[
year ending	:T<5.Bm
year ends	PD6F<Ha
year finish	aEULAG:
year fixed	;bQMHK=
year from	QaXH>H@
year guarantee	?aDDZ8I
year if	FR_LJL=
year in	T_UAID8
year is	ZUWF:AF
year of	HI^I[;F
year old	8a_TAR-
year on	==aZaB4
year or	=]@]IY7
year so	?]@>:G]
year to	3^VE<7a
year unles	A(aI@HY
year we	7hABNFL
year with	97KBb=[
year without	<FTXJL[
year ¤	FKT9h=+
year ⏎	VJY/AUQ
year's	jMN/.'S
year's price	aUAKFB;
yearly	QMRMB3[
yearly charge	bKNAINK
yearly plan	<BYI7I]
yellow	IYF:S?Y
yes	IPG71hL
yes by	A;AHJdO
yet	hUU6.U8
yet .	dYE?6?I
yo	lCSL,;8
yoga	9V[D;XK
yolanda	N9MGRK^
you	?RFaWMI
you !	?ILPP^L
you .	MSQYIU9
you :	<O[h17M
you ?	<XbS&W&
you a	DM;ONK]
you about	a6KWJFN
you accept	:<I]DaK
you agre	fBM=:JZ
you all	:AI[N@]
you and	Y:KK_OH
you another	JjAGBA8
you any	AKeKIH=
you are	>-[PRZb
you as	GT;JS_=
you asked	Q@=NI2h
you at	1A/bHL_
you back	AO8Z=f:
you believe	W_HKIJ7
you book	,CA=SmH
you both	g?DCEAP
you bought	,a;LV3S
you by	75Vr5FU
you came	QURUID>
you can	<FZ@Y2d
you can't	5U=C-a^
you cancel	<.YGCC^
you change	;=IC]H[
you choose	C]IBF[<
you chose	Z9DTM;O
you come	S5XIY@U
you could	BW<8B^K
you days	aTOH?FD
you disagree	R<EJ?Aa
you do	XILOU/M
you don't	GCa^P8H
you down	MPT;LBW
you drop	jAHCEE7
you earn	YTLN9DO
you fancy	7RHYC>Z
you fly	BV?;Y5V
you for	PC:UbCB
you from	NX??Y>=
you gave	5BQYc8N
you get	W3Pf'7Q
you give	:BfFLZC
you go	7WEV^>D
you had	PIV:9Sa
you have	VNM:HOT
you haven't	N_T702P
you hold	6UNT_BK
you join	;=MD^SY
you keep	R_V?5A=
you leave	N?@:0=k
you left	WXGU<A>
you let	i?UGGC8
you like	KBP2M_S
you may	6YZINOR
you miss	eEKL8R@
you moved	CiB]5B1
you mr	?JI?kI4
you must	QfG?.SI
you need	7VWHX6Q
you needn't	""Ibb=a
you no	9]SDZG:
you now	@>J5fFY
you of	I@NZNLT
you off	;:VUe>@
you on	8J=xF9D
you order	MKC38fI
you out	QKQaDM@
you overpaid	8CI_[GC
you owe	m:C"aN4
you paid	6;NXmAD
you pay	;YT;W)a
you qualify	?KF_BJZ
you ring	^K9=Ca0
you said	qF?3R0*
you say	8P[P7YF
you see	TMGCYD:
you send	D[=A7_T
you should	aM:N,VB
you sign	YYG'HY5
you so	KR>=YDU
you start	8X^eB=.
you stay	SOYAV=B
you still	Qj78G8K
you switch	RT>H?[<
you take	]OEC?OK
you tell	/9na;>H
you that	F[HU4QM
you the	E7QlJGF
you think	IJ=NG:c
you this	5aDMUZ;
you through	/aRS5a+
you to	F_A7e>E
you told	DF;TTD]
you took	5e;=a;V
you turn	F?7Ff@O
you two	aaDGD<5
you until	cP<VQ7-
you up	_cB@8V3
you used	Z.MaCD6
you wait	2_A[7a?
you want	_GS4VKE
you were	r:J8a4-
you when	97OaH>b
you will	CX;aN2K
you wish	4P^@aO;
you with	Ha9@8@]
you within	7]VaFL7
you would	HT_X=I/
you write	@NYZ@HJ
you ¤	<:;{.GE
you ⏎	SE._KKP
you'd	H]RG6@Y
you'd be	=WDGCWN
you'd have	IdNP@C4
you'd like	6aR3RBX
you'd rather	]*^N48X
you'll	"mAw<"L
you'll be	8h9i"2J
you'll find	?;H^;Ba
you'll get	FJFq+7B
you'll have	,BY]R8Z
you'll need	QgGE>I9
you'll pay	F[ZARC;
you'll see	>9BeSGB
you're	QOUSR9E
you're a	BTQO??Z
you're all	:2DYQDZ
you're gett	Y;dH@SC
you're in	=Me]J<;
you're leav	CPPP^L<
you're not	j8:BO?V
you're on	cNE.[1%
you've	N[CFX4K
you've asked	DBWCeE4
you've got	_S?CT;E
you've had	ajP8-32
you've paid	a-PP4Ea
your	AaAYSHL
your .	P4@dWR#
your account	CARqM<?
your addres	1K2S<Wi
your agent	PUK]AG<
your agreement	?c]AVF'
your alarm	Mb>DYI.
your annual	WMW:XBL
your application	aD>J9=_
your appointment	<;I92Fn
your area	9DY<Gi7
your autopay	?GA;LEc
your badge	>X]Z?C2
your balance	,cEPa:=
your bank	89Bvj;"
your bill	EN@J_NK
your birthday	GOJAAdB
your boiler	3UB<9<f
your bond	Q3baBA8
your book	l6R2?>N
your breakdown	GgBIAI?
your card	R7c^QA5
your case	X3J_DES
your certificate	IdENTK5
your check	X9B_@AC
your cheque	a>F9HT:
your child	I2HW5;g
your child's	aCHX=@H
your claim	8*Cv/PM
your code	CcT?>[=
your contact	@aDBC^3
your contract	9Nc>POG
your cover	9gHJC8Q
your coverage	YUIIVJ?
your credit	X1G.^<Z
your current	_.T[+MX
your daughter	^WBT>G<
your day	K_8C6@S
your deposit	PQ9^P6.
your detail	BfFSCJ>
your direct	[4A8WFP
your doctor	DMEF:H_
your door	S;,ZSa1
your driv	=_GID_7
your e	8PV;LX[
your electricity	b;HO.AZ
your employer	6J@KaCS
your employment	BbJ=9GX
your energy	AfCF>?Q
your entitlement	VgG@BC7
your estimat	fTH3=HJ
your faithfully	Q1WF[LS
your family	[JB:WT6
your father	Z;J>SJV
your file	R6VADGc
your final	R3CH[?U
your first	M5+>4sY
your fixed	1bJ8S=O
your flight	bOHR>:>
your fob	?PIKaH<
your for	AHQU=F^
your form	;SDMYLV
your free	.fa:#&L
your gas	aS>7T9I
your gift	UIW7a:M
your glass	RGMGAIb
your half	ea@8989
your health	G@D<Q=d
your id	J^[C@;L
your information	<@J?^F^
your instalment	aBX5LJ6
your insurance	RH;K3Ec
your insurer	^RE3LGR
your is	RWM[6AM
your january	bGQKCCB
your landlord	4B:aWEa
your last	@LO7YTW
your late	B]MBaM?
your lease	BV^5LCE
your letter	*CU:l>P
your licence	jIDE(PP
your list	8T?@^MI
your loan	:QF-Qaa
your locker	ORRCVT0
your medical	DED8XGb
your membership	3U_3F1[
your mind	]TR5G8F
your minimum	Gf>GRCB
your money	,E]OE6e
your month	.|6H152
your monthly	PIJN^9H
your mortgage	NFB8h?F
your name	@FF,@g^
your new	S1?-t*W
your next	T-N?>^g
your notice	)CbRTCV
your number	aCG0LRT
your old	H]1["MT
your on	JIDc=P8
your order	V:DZE7Q
your own	SgFK0RD
your package	;JaDU^8
your parcel	6<J9O^a
your passport	AY@WP:O
your pay	86IVe@G
your payment	WN86XZE
your pension	Y):aM6P
your permit	Ya>IGHA
your pet	GA;DZJa
your phone	M?>UZOG
your pin	4^D_DBQ
your place	aS>@=IG
your plan	g/JLE5Y
your policy	fQa<7?8
your premium	5bCYJ>Q
your present	TKL;VXE
your price	8[BR[V@
your rate	DRMbFI8
your receipt	><=REZY
your record	:/BMa;e
your refund	CDLa=MT
your registration	ZK:@AYR
your rego	AOEMaI@
your renewal	S4@UZEa
your rent	i@U4IC1
your rental	L[QVCJ;
your request	+(VGe<Y
your return	P9He4?Q
your right	PdDFEJ?
your road	>GMFBZZ
your roof	C]D?EWF
your room	NhR?EB.
your salary	Y>GSV@C
your saving	68TY_SE
your say	?PDKHCa
your season	@IY=gH4
your seat	gI53PX,
your share	[1WaA7"
your shed	>[EZCEL
your sim	ETY:L[4
your six	OHCH=Ha
your state	<=OWBJ]
your storage	:TcH@K6
your street	0BA95u>
your student	<OLWEI^
your subscription	PFd0J*J
your tariff	PZ8K<Ba
your tax	H0?@V<i
your tenancy	3TB9fDK
your ticket	5G[]]1E
your time	5YHPVT>
your to	R>:aaS+
your travel	:X^H>TA
your two	Nf:8V:?
your until	;IZBWDT
your vehicle	kJBDD>F
your visa	KRRZIM:
your wage	>A=aO3U
your wallet	>JF98gO
your water	KXB=5O]
your website	Ka@MFJ?
your windscreen	V^GGFT9
your work	<A^[;EZ
your yearly	KEOL;@c
your ¤	:LA^a=D
your ⏎	E9LUa4T
yourself .	MALaHGR
yourselv	N8^@XDD
youssef	;QKJ?Kb
yr	;U9UeM9
yusuf	M^@]><*
yıldız	hF>:MHR
yıldız ⏎	fG=9MHR
z	EBM1(9l
z .	LBaLKOK
z ⏎	HLLG8Hb
za	].?Z"MG
zaak	UJUKSM@
zaal	ZYKG;GJ
zahlbar	VAJRYH-
zahlbar bis	O>M%cO:
zahlbar innert	gTH<?H?
zahlen	XBH]6QF
zahlen sie	OQ?N5XP
zahlen wir	2O>l9IT
zahlen ¤	fLGDANM
zahlschein	o6JR1H8
zahlt	S8JVTDS
zahlung	NN/HcN-
zahlung bis	gMNFA@N
zahlungseingang	dCBCLJD
zahlungserinnerung	RGIC[L@
zahlungsverzug	gI>MENL
zahlungsziel	kHK;9JG
zapłaty	m;?38:3
zat	N<MIVJV
zaterdag	8VWR.VP
zaterdag februari	RMVH>HS
zaterdag januari	.YPC?ZP
ze	FJGG/@a
zeg	>S[Y7E.
zeg dan	FYNMFN<
zeggen	eOS5CS5
zeggen wij	hD=GDJA
zegt	=;ZHWLQ
zehn	>>dWSNE
zehn jahre	ABcYGOG
zeit	Q99Kc=Z
zeit .	JOHHaK:
zeitraum	A-@Ed@Z
zelf	bUE6GU<
zero	]Ma.WO'
zero .	X<I=]L5
zes	VNR=RBN
zes maanden	bGJGMGM
zes weken	FXW>TFG
zet	G.M=Y^S
zettel	BEaFFHN
zetten	Q0eGKIR
zetten we	R;dMGLF
zgraggen	RSMX>LB
zie	U=aMHL?
ziehen	GOP3hA1
ziehen wir	AKUBaF:
ziekenfond	WD?_?KC
zien	FCHCcCE
zijn	MMMK6T_
zimmer	JS9CWHY
zin	AIhE:V7
zinsen	GNUc9D<
zinssatz	;bK>=V>
zit	HJWI=QY
zit er	?aLJHK>
zit u	>GbFJY7
zitten	SZOLFJ?
zn	LG@aMJB
zo ⏎	GR@VB]@
zoal	Fb==VDK
zolang	CU6=9^^
zona	NYJ<FCW
zondag	IKa;UBI
zondag januari	NAdIFLB
zonder	VTVJ89N
zone	Rg>AG'G
zone b	IaQKEK9
zone c	AIC;JEb
zone ⏎	]PL;Y=7
zoo	SY:>98V
zoon	ZX<JTLB
zorg	aZE>JJI
zorg dat	aZB>KJJ
zorgt	K[R<PIB
zu	h@MG@VD
zu .	GKVU@BW
zu begleichen	eEUD>HA
zu ende	<WWZCL<
zu entrichten	i8D.;W9
zu erheben	UJ?FSMV
zu ihrem	W@WHHNV
zu ihren	KCHa9DA
zu je	bKLAFJM
zu kündigen	_d8MCNJ
zu melden	AOHGEMa
zu tun	==SVSKZ
zu viel	?ETaUJC
zu zahlen	o=H2J>7
zugang	J=PGGKa
zum	K7^B8aZ
zum auf	VHK[=DC
zum ende	L9ODGEX
zum gekündigt	8GOMJK[
zum kündigen	GIkOLN7
zum laufzeitende	K?dLDFD
zum möglich	R;aS:B3
zum und	CV_K?J4
zur	HK>_KKO
zurück	(DTa7Dc
zurück .	)KUaE8a
zusammen	O=U;aG:
zustimmung	88LAABg
zusätzlich	?QQKZTD
zwar	O@Z?HHW
zwei jahre	GK[>QTH
zwei monate	LFgHEK,
zwei monaten	=^IMGM>
zwei wochen	aE@GONN
zweimal	W@KZ=LR
zweite	OOT?8EY
zweite halbjahr	SNQB<IZ
zwischen	.WQ;:Bd
zwischen und	?JVHDJa
zwölf	L7mR:K<
zwölf monate	L7mR:K<
zähler	UE>F_IM
zählerstand	>8=CRJj
zł	Y)/a&/D
zł ⏎	V*0a(0E
¤	m8C_VZ(
¤ !	<47@0pL
¤ .	y:PI-QC
¤ :	[+J10j"
¤ aan	[VOL@LI
¤ ab	_;b?9G:
¤ af	6%dBeE=
¤ after	M:C:O^P
¤ al	=aU;:T9
¤ am	nCM4:BF
¤ and	o=D_:<7
¤ ante	o70P982
¤ appli	[[GF=D7
¤ april	^BUDVH6
¤ are	__FD8@7
¤ as	i>C;6DQ
¤ at	a(HX/[>
¤ au	YR:LG^:
¤ auf	PSYGDM;
¤ avant	d@7:4a:
¤ back	VO=i26.
¤ before	eI=P6S;
¤ behind	e2Aa6A7
¤ bezahlt	bOOH?OO
¤ bis	e9;J2Q5
¤ by	~%=B9I=
¤ cash	B:@9e8V
¤ charg	=aE>aE8
¤ come	U"cIX6F
¤ con	BUWSQI>
¤ cost	XIM@OHQ
¤ cr	CEKiNK2
¤ de	K1HMWXR
¤ deposit	W0=b-MT
¤ di	P<9a8BE
¤ due	aD=HS=%
¤ each	nD;Q"["
¤ en	W2L]JM5
¤ entro	gC:=<DW
¤ est	X@?8:]B
¤ excl	@NhJ<L?
¤ feb	ZTD7CX4
¤ february	iLM;9D@
¤ fee	WER?TDB
¤ for	d4H^EM;
¤ from	_4@MSLM
¤ fällig	a;G8O@?
¤ für	<5a@UZ>
¤ goes	;0bnJ<>
¤ has	h%;*ZW>
¤ hasta	e>MG@A=
¤ if	X+Q/(jI
¤ im	BgDH/0X
¤ in	a<;RKR=
¤ incl	]KEIXI;
¤ includ	NPNTXN9
¤ instead	;VTB>WZ
¤ into	U;Ab>B=
¤ is	|B4[%A=
¤ ist	aDB7RDE
¤ iva	4Y]BHT6
¤ january	n;H@H=(
¤ la	MRY=>X>
¤ last	6?PEaCT
¤ late	CNNJBcJ
¤ le	[8dK?8.
¤ left	H5FPaET
¤ less	PBJYDY@
¤ m	O8]HCKa
¤ march	g:H53Z6
¤ mensual	8SOL=Ma
¤ monatlich	?HTFFE[
¤ month	[U8?X>4
¤ monthly	=ZaJ@F:
¤ more	_OZA1[8
¤ must	nBX:,=1
¤ no	a;FNPF>
¤ non	mBB?:C9
¤ not	C>Ja9X^
¤ now	UAaD7a=
¤ of	lGBG:G=
¤ off	%"G?*~"
¤ offen	aMMF>NL
¤ on	O<EJv<(
¤ op	a5HW?>H
¤ open	pAED3F>
¤ or	T]37:d4
¤ over	cDN6CUK
¤ paid	7D;Hn'Q
¤ par	CYaS-Q>
¤ payable	^^CEC=<
¤ penalty	cJMJAHF
¤ per	NcW20ML
¤ plus	v?TF+6+
¤ por	^GY>>FO
¤ pour	Y@7MX86
¤ que	B9?[fE6
¤ reach	KYBG[A>
¤ receiv	:-B,h2_
¤ remain	aEFR<EG
¤ reward	PCL;S=a
¤ se	N.dYD9C
¤ sera	>?Z_LI?
¤ should	^@G[<B7
¤ si	M:k>==2
¤ so	f8aB5EE
¤ still	b=IGVF;
¤ taken	2AXXXGT
¤ te	R?>9UX=
¤ terug	?QA^BV?
¤ that	R:G4a^.
¤ the	MCYaIG@
¤ this	b@2Z2V;
¤ to	a/XMZ4C
¤ too	hGKH8E8
¤ total	@VF6SU^
¤ ttc	SVUI=MB
¤ uiterlijk	jH@==GD
¤ und	cFBIJMG
¤ until	C5@>?k5
¤ van	E@;SSCZ
¤ vat	cEZI<GA
¤ vous	3=?q3<8
¤ was	G%>&eaU
¤ water	gBJJ>H8
¤ we	>?^RYJB
¤ when	UAY>5SW
¤ which	:7U_RLO
¤ will	4DasV."
¤ wird	1OQhGA3
¤ with	X6Vd3V-
¤ within	IGJZDW?
¤ wordt	QC:d=E?
¤ y	F&gd>C8
¤ you	J9aUQHO
¤ zahlbar	@FI<eDE
¤ zu	W@DW=D;
¤ ¤	{ADFD5:
¤ à	}FA2'8.
¤ ⏎	aA5hTO7
ª	aBJ4I:Q
ª rata	aCCDJF<
º	JI@1QaV
º a	AGCJiMA
º b	O4:8BaN
º ⏎	BdPLNM<
à	YaF6DHT
à :	PVZJCF>
à bientôt	HORFY@P
à compter	]KI?KEU
à défaut	d9aD2F6
à faire	1MPVa;U
à h	N/Q9NDf
à jour	SNS>FRQ
à l'accueil	Od:JBKM
à l'agence	CbIILG=
à l'article	HEbOKOL
à l'avance	QIbINJ;
à l'ordre	hI?G@JH
à la	hSN&/JU
à minuit	@[SLGGE
à notre	M>UB^G>
à partir	LTBX=TW
à payer	_;6-R<Q
à rendre	<D?=N<d
à régler	b4I/XP.
à son	6_XHAH8
à tout	@@ST[V>
à troi	EB=YZJC
à très	>XNISUB
à verser	g;?AMGF
à votre	YTKTP>4
à ¤	JQMHOc%
ändern	P?N?ZMP
ändert	IHdH7LU
ändert sich	B9bIEMY
ça	b"O6TWB
è	WT=MU@Q
è a	_BMV5KV
è di	Qi=H@KB
è il	OSXGTI8
è in	TRJ?GFV
è previsto	OdCKEOC
è prorogato	@<kNEN=
è stata	YG8XS@L
è stato	FYE>GC_
échéance	OPY8T9I
échéance :	PGY7V=>
échéance du	=;^H^L@
école	C=NBSB^
écrit	Q7_@QGO
écrite	W?aNGNI
écrite .	PAaONOM
écrivez	QMTK?WI
écrivez nous	VOVLAW:
énergie	X2KR4b/
énergie ⏎	P:FK%f@
était	M8:Td@9
étienne	M=VYEKX
étude	g@>R7B<
étude de	d@BR:C<
étudiant	Hd;LXLE
été	S/3Wa=W
éviter	O@VCD^9
één	aUIMIEB
één jaar	RJ[V:K@
één keer	[YDGOL@
één maand	c6OI@KR
êtes	,XK8XaK
être	RGR9CXQ
óptica	<R?UB_C
öztürk	8aD@S=S
última	QbFJ@L<
último	ad2?MS2
último día	Y^JH:I=
über	5aI[RAI
über den	=8ZTG^O
über einkommensteuer	PCC_GG@
über eur	CSCYXE@
über ¤	L_M7Z35
übergabe	BdIA9a;
übergeben	LR?_QE=
übergeben .	IS?_SE=
überweisen	^5,S^M"
überweisen .	?HOIdMF
überweisen sie	~0/">V)
überweisung	d44b?5*
überweisung bis	hLL9@EF
überwiesen	?E@n2B=
überwiesen .	=IHcAKJ
übrigen	DaL4Z>I
क	aBJ@ACL
त	a?G??BT
त थ	a@G??BS
थ	a?G??BT
न	a?G??BU
य	aAI@ACM
ल	aBH?@BP
⏎	R[0OJOd
⏎ %	F5JR:h<
⏎ .	S<EX31i
⏎ :	E'6#v*D
⏎ a	L[=i:DF
⏎ aan	MKN=UGV
⏎ aangetekend	fHAMDNI
⏎ aanslag	]FJ9QDD
⏎ aanslagnummer	FJE>bLI
⏎ ab	D;PEA[^
⏎ abonado	>VLDaMG
⏎ abonnement	aTDCFI>
⏎ abonné	aKOIFMI
⏎ abono	MVMGVN@
⏎ abrazo	CKML^K@
⏎ abrechnung	AO>^TA>
⏎ abrechnungszeitraum	ZDBVHI<
⏎ account	I=J:]6a
⏎ acct	Y?E;[FA
⏎ ach	<=ba>KM
⏎ acompte	iGHP1F>
⏎ addres	>aBAKZG
⏎ admission	OINK=M^
⏎ admit	S[EA;8L
⏎ admitt	F<JIBGg
⏎ advance	:>Je4Cb
⏎ afdel	BQXS[J=
⏎ after	NaNN"UB
⏎ agence	MOTUFX8
⏎ agm	X7QI=?Y
⏎ agreement	OOFMT;J
⏎ aktenzeichen	@CFWZ@:
⏎ al	>:AUcKV
⏎ all	8O<W]DW
⏎ alle	@4IZHAb
⏎ already	KDHa>[8
⏎ als	>CRFXXX
⏎ also	]Y@ESI:
⏎ am	;SK3E_P
⏎ amount	]8GIX<E
⏎ an	]aCCG2N
⏎ anbei	W;XI@JP
⏎ and	Y*_*@Ji
⏎ anke	Ma<<19d
⏎ anneli	M:E9UTZ
⏎ annual	X73?I6j
⏎ any	2PQ?KTa
⏎ anyone	Q=FUC:]
⏎ appel	gJ@@MK>
⏎ applicant	3?F]<<j
⏎ application	OCAF<W_
⏎ apply	P_JIA^8
⏎ apr	Z@ETA@X
⏎ apreciada	O=RY<LV
⏎ april	l,D?O:H
⏎ arequipa	@MYIGNR
⏎ arrear	M4FaX>2
⏎ arriv	C9Q]@9V
⏎ arrival	9=BE7<n
⏎ art	M]QFSJ5
⏎ as	RQIW?KQ
⏎ ask	@ZIC=ZR
⏎ assessment	W@KETJT
⏎ assistenza	;[RCKX<
⏎ asunto	GQ^BSK<
⏎ at	ZK<SDUA
⏎ atención	K[NUJI;
⏎ au	D4YSN?^
⏎ auf	KF5[QWS
⏎ august	a:?DEGX
⏎ aus	X6_ANJC
⏎ ausgestellt	9_@;;<X
⏎ auszahlung	):?t8:<
⏎ auto	C]H6X>N
⏎ autopay	=AJ4o61
⏎ autumn	OGCZNH1
⏎ av	S<GI;Nb
⏎ avis	YQU8%>X
⏎ aviso	^@:HSJR
⏎ avviso	ZMZD=KB
⏎ award	?[GGG>S
⏎ b	aPK,>?N
⏎ back	6FCZ5?e
⏎ bail	DaNMIK=
⏎ balanc	cOOEGMD
⏎ balance	[MD8X:C
⏎ bank	f?JNK?K
⏎ base	_PI>=HE
⏎ basic	5UHv*?.
⏎ because	@JGb^>9
⏎ bedankt	?:VKULX
⏎ bedrag	OCC^<F@
⏎ before	QNBa<;I
⏎ begin	GaDGAAM
⏎ beginn	KaGH-9U
⏎ bei	m-@V'=T
⏎ beitrag	D]CAYG=
⏎ beitragsnummer	cBH9TE:
⏎ benefit	9PHYNEW
⏎ bent	dGCHAMU
⏎ berth	SWH<J?R
⏎ bescheid	H?@hIC5
⏎ best	9aDT<BU
⏎ betrag	Q@E:VW@
⏎ between	UTCM5?Y
⏎ bezahlt	@JNGbLK
⏎ bien	LQXPVD1
⏎ bij	fKL=F<N
⏎ bill	Y8DGW<K
⏎ birth	K9MMLMa
⏎ bis	T3T?T[4
⏎ bise	_RNC=FF
⏎ bitte	UGD"G6n
⏎ blijft	aD9J@La
⏎ blue	B?HHZNa
⏎ board	aAI7VC:
⏎ bolletta	[A?;WGD
⏎ bon	IJUO7;]
⏎ bond	93IYWF[
⏎ bonjour	?_H_C<O
⏎ bonne	B<UQ5S_
⏎ book	D[7EXd-
⏎ borrower	M>LA]EO
⏎ both	HGKc?GN
⏎ bought	AiA717O
⏎ bpay	gHLI>LG
⏎ branch	E5H^ZT?
⏎ bring	HN5AFPZ
⏎ brother	d@H>;=U
⏎ btw	NCGGaFB
⏎ buon	@<MWYHV
⏎ buongiorno	>OS@TGX
⏎ buy	9NER<XU
⏎ by	=M?WS-e
⏎ c'est	S==IVJ[
⏎ caja	F=YJ^LE
⏎ call	FQ:CEaR
⏎ can	cMJZ18F
⏎ can't	K8>Z=;^
⏎ canal	X>NKWLJ
⏎ cancel	5Uf@:TH
⏎ cancell	U:=IdI:
⏎ cancellation	W>@FaH<
⏎ canone	GaRGMI?
⏎ capital	JUO0XEW
⏎ car	TaE<Y=0
⏎ card	MZE:h.0
⏎ cargo	SIVASI>
⏎ cari	J?NJXLW
⏎ carry	<UD?AaP
⏎ carte	GS@LBHa
⏎ case	8WOPZ7V
⏎ cash	4'P5l9a
⏎ ce	KLGWPW?
⏎ centre	EZNF?GY
⏎ certificate	,X<5TUZ
⏎ chambre	OT@CXHU
⏎ chang	FK]=MAU
⏎ change	W;N7R?U
⏎ charg	>;Ff@?[
⏎ charge	U0@RUAL
⏎ chassi	IbNNGN>
⏎ check	IM>_L7O
⏎ cheer	C;aPPRP
⏎ chequ	ZBFV8@P
⏎ cheque	aBKW4@@
⏎ cher	YJH1aH5
⏎ chi	aFNAIUA
⏎ child	B=JHWG_
⏎ chèque	X??EZFD
⏎ chère	:gFOX?/
⏎ ci	W?aKIJH
⏎ ciao	HQP5_R+
⏎ claim	G=>j)TQ
⏎ claimant	JINZ?KS
⏎ clas	Fe>H8PP
⏎ clear	lAMI:I<
⏎ clearview	]=KELWK
⏎ client	N4MI@2i
⏎ cliente	L<UUHXA
⏎ clos	=CK<7On
⏎ co	HhJY<F8
⏎ coach	W4F8a<G
⏎ code	84?:4i]
⏎ col	gTBBAB<
⏎ colin	QKQZTD;
⏎ collect	E8?Of6F
⏎ come	IILBiQ:
⏎ comme	P<PKWHU
⏎ con	RZREPF<
⏎ concepto	^G>K<N]
⏎ concerne	O9TFYKQ
⏎ condition	?_VD?VI
⏎ confirmation	>;HHQFb
⏎ conformément	G>gNKOJ
⏎ congratulation	A?@aW8Q
⏎ consommation	bH?CGJD
⏎ consumer	cEM@JL<
⏎ content	@YUQWJ=
⏎ contract	JbHZA8B
⏎ contrato	UR?K>J]
⏎ contribution	M=R8Z@Y
⏎ contrôle	<j@==A4
⏎ copie	5JKE_Ka
⏎ copy	;LLCCHd
⏎ cosa	G@aLSMI
⏎ cost	VVGN[<5
⏎ cotisation	a@CP2AW
⏎ could	nW=75D5
⏎ council	E9G3_D^
⏎ coupon	B6>DOm0
⏎ course	MLI:P<a
⏎ cover	LOH5[6W
⏎ coverage	PPJ;aI<
⏎ credit	.6AkaN8
⏎ cross	LJND_G=
⏎ crown	aAI@PLH
⏎ cuenta	VH?WPKF
⏎ cuota	UJI>]=4
⏎ current	ITX.U@N
⏎ customer	8LMMS5d
⏎ cut	@<J@X^9
⏎ d	DYPKA>[
⏎ da	RTAJWE6
⏎ dagteken	MCCYWD:
⏎ dal	J[PCIV7
⏎ dan	[:[E?@V
⏎ danach	VLO8M<X
⏎ dank	@UHGVIZ
⏎ das	AW>a]8@
⏎ dat	GaWJ>ME
⏎ data	DYI?QHS
⏎ date	<OGJN?j
⏎ dated	=LG88Hm
⏎ datum	GXOA[>H
⏎ days	Gg?M@A?
⏎ de	S^HIB=S
⏎ deadline	>5Z<=YX
⏎ debit	(<F3sAP
⏎ dec	Y/CEN*c
⏎ december	FBacPF:
⏎ decision	5FKRTDb
⏎ declan	Zd>=7:F
⏎ decorrenza	?UaLEKK
⏎ deduction	IGM[XK:
⏎ defendant	XDK<ZEI
⏎ dein	MIaGM>6
⏎ deine	6AMVaEP
⏎ delinquent	hIK?BAH
⏎ deliver	W=B7_M9
⏎ delivery	^<JHP4P
⏎ den	D_<RYND
⏎ deposit	eP<Q<EF
⏎ der	G=TRa4N
⏎ dernier	DCFGBa>
⏎ derrama	j?A9H=2
⏎ description	BBK<Ka[
⏎ dicembre	NOPG<Ma
⏎ did	NDSa>QB
⏎ die	DR8Y[ER
⏎ dienst	MLGU:I^
⏎ dies	=SOB[[N
⏎ dinner	6eAV;>H
⏎ dirección	SU:J^MF
⏎ direct	&@MYuD0
⏎ disdetta	@XYK:ID
⏎ distinti	YHJB[I:
⏎ dividend	A?Mc@LW
⏎ do	UIEIWQ<
⏎ dob	?YHGEHU
⏎ domain	IG4HZWU
⏎ don't	KQO[/KR
⏎ done	>iG<8GD
⏎ door	;9MCBb]
⏎ dossier	QN<Pa?6
⏎ double	J8P@SaM
⏎ driver	[NDTJ:B
⏎ drop	SGD8V<Y
⏎ du	6EP4IZ_
⏎ due	b0HU;?a
⏎ duty	YTJ@TB7
⏎ décembre	6XNXZH;
⏎ e	Q;2YA[W
⏎ each	2LPcKCY
⏎ early	8X>;8cO
⏎ earning	5BJk=HO
⏎ ecco	VB?U:UV
⏎ een	SX<IQY=
⏎ eerste	>FMg<H=
⏎ efecto	7eSI;FB
⏎ effective	9kNGQD2
⏎ eft	Y>KZHH;
⏎ egregio	>UOS[K;
⏎ ein	Z[J?LE4
⏎ einddatum	Fa@FTGF
⏎ el	VHTW5;V
⏎ electricity	V^NS5@I
⏎ emergency	gPHK0@G
⏎ employee	,:>jQBS
⏎ employer	4RBC8Bm
⏎ employment	=KLaFKQ
⏎ en	SHL7ZSK
⏎ end	KBWD8=a
⏎ ende	J?_LWM@
⏎ ending	<XKD<Ia
⏎ ends	4WU;4aA
⏎ energy	a>MSMLT
⏎ engineer	>HKBQI_
⏎ english	C;KGEKi
⏎ enjoy	?FD[SCZ
⏎ enter	9aKD[VD
⏎ entri	XNW>?CO
⏎ er	a=UNN7>
⏎ es	J6JMa>N
⏎ estate	Y=V]:AB
⏎ estimada	Qa9UMAG
⏎ estimado	@WROOSI
⏎ estimat	EVBY6<T
⏎ estratto	>RX>;E_
⏎ et	Q1MDU[T
⏎ eur	U57a85)
⏎ euro	a4AOC=O
⏎ exam	a<SCE8N
⏎ exces	C[MWDF>
⏎ exp	:a@>5[7
⏎ expect	27Fh<=X
⏎ expir	Di.6*b"
⏎ expiry	9d:DK=K
⏎ extra	eMA167Z
⏎ extract	OPTNYM;
⏎ extrait	HFbNHNH
⏎ factura	V<A6SBS
⏎ facture	V:25_=L
⏎ factuur	Q<B9dA;
⏎ faktura	r=E:)?6
⏎ fall	U8:UQAR
⏎ fam	mT>B9F>
⏎ familie	R=PCaFC
⏎ famille	>JSGcMG
⏎ family	KbDCY3H
⏎ fare	<6H;a:[
⏎ father's	I9NMUM^
⏎ fattura	e=6=KF=
⏎ fd	=QCMCJZ
⏎ feb	d4I3HIY
⏎ febbraio	a@B<KUA
⏎ februari	T6:c447
⏎ february	W"HJLEe
⏎ fecha	OE>>LAe
⏎ fee	Q<HJc.F
⏎ fees	]BE3U9Q
⏎ feliz	:aVKBJG
⏎ file	<aHS?GT
⏎ fin	<T?[UEL
⏎ final	[/COZV*
⏎ fine	_4A6c9*
⏎ finish	aXCD:OF
⏎ fire	b;HDDCa
⏎ firma	[IW?9FU
⏎ first	L-=QQ]Z
⏎ five	=]K^CFB
⏎ fixed	JaJ8BJN
⏎ flat	]Z9NDT9
⏎ flight	<MKY8@]
⏎ food	FTKPU=S
⏎ for	4KG<Z[^
⏎ forfait	NBGXZK@
⏎ form	aB@PE7Q
⏎ forma	LFE@aK?
⏎ frai	j@ET@D;
⏎ frau	M5DMROc
⏎ free	2=9=:lS
⏎ freundliche	JUYPMF>
⏎ from	/HNaK3i
⏎ front	YFLB5?Z
⏎ full	J9C?XaM
⏎ fund	DYCS-:a
⏎ further	I4C[VEZ
⏎ fällig	ZEI-[B6
⏎ fälligkeit	aBO+LA@
⏎ février	SRNZ3>D
⏎ für	W.KYL1S
⏎ g	CXSG?EY
⏎ g'day	1aV=IJH
⏎ garage	U@FF[L>
⏎ garantie	U5S@aJ0
⏎ garden	:<TCL<i
⏎ gas	NMbN7VH
⏎ gasto	YL>KWNG
⏎ gate	O1YH]DN
⏎ gaz	R>TIXHN
⏎ geachte	SVA?KQS
⏎ gebühr	bTDU<?9
⏎ gebührenbescheid	aMMJ@MK
⏎ geen	XIa?5W7
⏎ gegen	NBDSNa:
⏎ geht	m?GA6K@
⏎ gelieve	dKLK@NI
⏎ general	aOJFBHS
⏎ gennaio	eIJKO=/
⏎ gesamt	wA6>BC<
⏎ gesamtbetrag	0JNFnLI
⏎ gesendet	I?VIDJZ
⏎ get	[6F?U_8
⏎ gift	9iEPU33
⏎ give	8aC@EI^
⏎ given	=dIHFEJ
⏎ goed	CMEPdG<
⏎ good	-m:S;QE
⏎ government	FBLETHa
⏎ gracia	WVVAEA5
⏎ grant	1XCh3a&
⏎ grave	Yf?DDJ7
⏎ grazie	VY:U-;[
⏎ groet	JbJPHC;
⏎ groeten	7aLJCKN
⏎ groetj	a@J;L?Z
⏎ gros	:HKg=?O
⏎ grundsteuer	[FF?XI@
⏎ gruß	VEX;WE7
⏎ gst	hKW9EI;
⏎ guest	Q3^<TBM
⏎ gut	eFDKDM>
⏎ gute	<L[@TBT
⏎ guten	MRKWB@S
⏎ guthaben	<IKg<KE
⏎ gültig	8iJ<5K3
⏎ h	dCDMJEK
⏎ ha	Pa6K[LH
⏎ hai	@5dMWLJ
⏎ half	a7MOHTA
⏎ hallo	Oe?V?/E
⏎ happy	:_a9_:-
⏎ hartelijke	8XXHBHK
⏎ have	F=OA>Wd
⏎ he's	e?J==BT
⏎ hecho	dGJFFKC
⏎ hello	MU>HW+S
⏎ here	LaVU:I5
⏎ here's	?9O<SaR
⏎ herr	ZPJ[37B
⏎ herrn	WLFG]J?
⏎ herzlich	DRIEHIa
⏎ herzliche	@QS>^HD
⏎ het	F"Nc5<a
⏎ hey	XO]>HK,
⏎ hi	aJFDX8D
⏎ hiermit	>aN>IJI
⏎ hire	~BPD"G3
⏎ hochachtungsvoll	a@SOIK@
⏎ hoi	_KHX?KC
⏎ hola	E]I?RVH
⏎ hold	ODMSU@B
⏎ holder	EoBa84#
⏎ holiday	QLSZ><P
⏎ home	?R?7a>Y
⏎ hospital	HRLI?L_
⏎ hous	NGN_@LE
⏎ house	THRWUG>
⏎ how	QVP9[V;
⏎ hr	8ZEeICD
⏎ huur	<R^NRND
⏎ i	IME3^BW
⏎ i'll	XGJa=A9
⏎ i'm	aRL<0;U
⏎ iban	V>B:RGX
⏎ ich	a71MRBU
⏎ id	T[KRGK=
⏎ if	_MHT9=W
⏎ ihnen	[DM?@HQ
⏎ ihr	9aS]<8U
⏎ ihre	FKQaD>Q
⏎ il	LURUJ8N
⏎ im	;a@PZEA
⏎ important	^NKHDY@
⏎ importe	U?EKJEW
⏎ importo	L8]YDU8
⏎ impuesto	aAEE9JX
⏎ in	PLLX:DX
⏎ information	U<OHEK^
⏎ ingangsdatum	;_RG?FE
⏎ inicio	;aZLDK<
⏎ inspect	DSE??FV
⏎ instalment	wNB(#>J
⏎ instruction	6[M9EEW
⏎ insur	:mGH1?F
⏎ insurance	a8IMTDB
⏎ interessi	dLENFNJ
⏎ interest	^?NV">Y
⏎ internet	@FZHWJX
⏎ inv	QCH2f<8
⏎ invoice	aND9DVP
⏎ is	F4[aBSR
⏎ issu	MYH7KKT
⏎ issue	fMIZ6G-
⏎ it	F=NfKCS
⏎ it'll	=aIe;A;
⏎ it's	I9>HJb[
⏎ item	C2SbF9T
⏎ iva	J:1PXTa
⏎ j	Q2PSZUE
⏎ jahresgebühr	ELM?aHJ
⏎ jan	b)A<BCb
⏎ januari	MSMU?@O
⏎ je	PIMZQ,O
⏎ job	cUBIE4A
⏎ join	=BAa9dB
⏎ jul	UCGZ@IU
⏎ jullie	<QSLDKX
⏎ july	eLAK.DL
⏎ june	O.@QZUG
⏎ juror	<@LUGGf
⏎ just	aW68HEM
⏎ k	B]6V]KI
⏎ kantoor	RRHYTH<
⏎ kassenzeichen	cDFCKJ?
⏎ kaution	a=DT>LC
⏎ keep	8>DSPLe
⏎ keys	LTK?OCT
⏎ kind	=V6FYJZ
⏎ kindly	c2APM?M
⏎ klantnummer	JGAaNMK
⏎ kleine	LNSKZK?
⏎ km	SESGY>@
⏎ kosten	P?<aEIT
⏎ kr	a=H>XJ4
⏎ kundennummer	JTE=_EG
⏎ kündigung	=-[EW@Q
⏎ kündigungsfrist	?VKIRFS
⏎ kč	i13X"5%
⏎ l	G=CAaIa
⏎ l'abbonamento	;aTLRLD
⏎ l'équipe	3S^X8:M
⏎ la	FU^OJ>L
⏎ laatste	UUKISK>
⏎ land	RRH@UHJ
⏎ landlord	@fDJaE1
⏎ las	F1KKXAb
⏎ last	IT@@MMW
⏎ late	H0D1]Ga
⏎ laufzeit	=[OFDZA
⏎ le	DZN[J9N
⏎ leak	BFJHfLA
⏎ lease	ZX]C9A5
⏎ leav	@@_@?Xa
⏎ leave	cH4U27O
⏎ left	U]>3^;3
⏎ les	HD^S>UN
⏎ less	TGGEd81
⏎ let	-O=;aOY
⏎ letter	b@<77Bf
⏎ letzte	ac6DLK9
⏎ letzter	=aC@F]7
⏎ levy	fDEBTB6
⏎ licence	^a6;Q77
⏎ licens	LaGKCKD
⏎ license	P]MMKJ@
⏎ liebe	PWDGQ5Q
⏎ lieber	4c9^R;?
⏎ lief	>SUGCGW
⏎ lien	bFKI=KX
⏎ liever	aRSH;JH
⏎ lift	]:BAH?]
⏎ line	KDE=V=a
⏎ lo	6JX_8Fa
⏎ loan	8YCNa=I
⏎ local	V<PG?YR
⏎ location	RF[D<JY
⏎ los	>QPUOJW
⏎ lot	R=PVZ@1
⏎ love	GRW=VPG
⏎ loyer	YYH9MF8
⏎ lukt	bJJLFOH
⏎ m	ULCP9OR
⏎ madame	[S9NIGQ
⏎ mahngebühr	gJBM@NK
⏎ mahnkosten	XI=JXMG
⏎ mail	SU=[CHE
⏎ main	W?KL?Ja
⏎ maintenance	aCK?6IY
⏎ malgré	mC=LCMA
⏎ manager	:LESSK]
⏎ mantenimiento	>USKWJD
⏎ many	OAOD[@O
⏎ march	JD?^1VT
⏎ marcu	T=GG@>b
⏎ margaret	fX75H;5
⏎ mars	L;Be.7=
⏎ marzo	X99N>Na
⏎ math	;@F>?Sf
⏎ maturity	1aK[9CH
⏎ may	_.8US2X
⏎ medical	RZI:PIJ
⏎ medicare	NHLN@La
⏎ mei	FXCY>AL
⏎ member	IH@a?DU
⏎ membership	vc<7"6)
⏎ menu	cORBA>B
⏎ merci	PC>XXKF
⏎ met	=K[LIWQ
⏎ meter	ZNEQM<I
⏎ mevr	F6EYWXN
⏎ mevrouw	?6HaaV8
⏎ miete	NHV?>DW
⏎ mieter	>7ZXQHS
⏎ mini	<;SIXKY
⏎ minimum	nQH7DC.
⏎ miss	L@M6];V
⏎ mit	DgGEIII
⏎ mme	JT>Z^AG
⏎ mobile	ABJ<:Ji
⏎ mode	KKVKaL9
⏎ model	JSHE;ZJ
⏎ moin	N;ZEZH;
⏎ mon	Y>N>P>W
⏎ money	aAHLN>J
⏎ monitor	d[FE:D9
⏎ montant	L8?MW=Y
⏎ month	a]?N;S0
⏎ monthly	NVWI/2[
⏎ more	WFSa@KA
⏎ mortgage	CYB9@;b
⏎ mot	U_AB8<0
⏎ mother's	Q8NJJaU
⏎ motor	<kFKAK3
⏎ move	-OQQ?Ka
⏎ mr	KW9R?LY
⏎ ms	?MJ;Y8_
⏎ must	GdC@AX3
⏎ mwst	cC:PMFG
⏎ my	b2C?;=d
⏎ na	bAQG?>I
⏎ nach	NBNDH9Y
⏎ nachzahlung	YDAFVE>
⏎ name	1s9D=-W
⏎ national	I@MXKH]
⏎ nationality	LjNMLM.
⏎ nd	m=F>H=D
⏎ net	V/=x=7-
⏎ netto	7=AnCD;
⏎ neu	;MWGC^=
⏎ neue	A:aJaKA
⏎ neuer	1JHVOAa
⏎ new	T3PCE]W
⏎ next	BXFOR5S
⏎ nicht	L9Ta=Y:
⏎ niet	M=KZWI>
⏎ night	I6DS8]V
⏎ no	#G;WaLd
⏎ noch	WWU@M@A
⏎ nog	ZVI@TJ@
⏎ nome	PX=KOJT
⏎ nomination	CDCIGIe
⏎ nominee	>aJCCMS
⏎ non	:K_ZXA6
⏎ normal	C<CM8Tb
⏎ nos	?IPaT?M
⏎ not	ORUL"d7
⏎ note	X7PSJRM
⏎ noth	".=2~Jb
⏎ notice	SDMFR7[
⏎ notre	LMXEVI>
⏎ nous	@FUTZ?Q
⏎ nouveau	HCP>HBa
⏎ nov	D7C+QMg
⏎ november	_5@PD?Q
⏎ now	C]GA]D7
⏎ number	UXIU4CK
⏎ numéro	AAJHPMc
⏎ nur	5:E<@l;
⏎ nächste	-^G4/;U
⏎ o	7_T?>BQ
⏎ objection	aHMKJND
⏎ objekt	J>=@aHM
⏎ objet	PVY@O?H
⏎ october	Z<B48Ic
⏎ of	Y]EJH2B
⏎ off	9X>?P7b
⏎ offen	cKGGDMK
⏎ offence	[?IRLJO
⏎ offener	YZOK>N?
⏎ offer	20=9:rJ
⏎ office	aCF<DAa
⏎ official	E@NHWKZ
⏎ offre	ED>JGbF
⏎ oggetto	IX@USTG
⏎ ohne	M]a=2==
⏎ old	PH=UE<a
⏎ on	lJ@F+JO
⏎ onderwerp	QRUHRI8
⏎ one	VUU.QP@
⏎ online	YUKMYE=
⏎ only	a:D9;^9
⏎ ons	[@TJAMT
⏎ ontvangen	5HE@lJI
⏎ onze	?=TKYIZ
⏎ op	5.WJaSZ
⏎ open	.GSB@Rl
⏎ openstaand	@MLFbML
⏎ ophalen	8NNGQG[
⏎ opzeggen	LDaL@LJ
⏎ opzegtermijn	?M^BKFG
⏎ or	O-<@:Eh
⏎ orchard	EBKF@^R
⏎ order	5M;aQe8
⏎ ordinary	?BKaCRM
⏎ original	HQRQ^E9
⏎ otherwise	ZF[LJH=
⏎ our	V4ADChV
⏎ out	H.A6[<_
⏎ outstand	I=EaZC2
⏎ over	^A>Q2_9
⏎ overdue	UGO?[J6
⏎ overtime	<@H_CHQ
⏎ owing	?FMN_KQ
⏎ owner	CX?Nb=:
⏎ p	O@W]H=N
⏎ paciente	U?DCRFY
⏎ pack	USF>E?V
⏎ pagada	5AWFhIE
⏎ pagamento	DOD_R@C
⏎ page	>E@=>Df
⏎ pago	ZIX=OGE
⏎ pague	jGCB;UE
⏎ paid	,JPEvD>
⏎ paiement	bEJEFU=
⏎ pan	N?[MLAS
⏎ paper	?4aGCGb
⏎ par	SRL[8GA
⏎ para	^>[8?W<
⏎ parent	Q=KDVEY
⏎ parish	F<FGF]X
⏎ park	JHD3SQa
⏎ part	W6ISB9a
⏎ pas	8JhC=@K
⏎ pass	@bDAD@M
⏎ passenger	V3I;?=e
⏎ passé	UWC>3XP
⏎ past	S<T<9E]
⏎ patient	IF=@RGb
⏎ patiënt	ZJGW>MI
⏎ patron	MO[JXL7
⏎ pay	~/?T"<C
⏎ payable	O6:o/0:
⏎ paye	CHLaGJC
⏎ payment	Y8?^KP@
⏎ payroll	L>J@^JO
⏎ payslip	BDLdFI=
⏎ penalty	UKE3[@P
⏎ pension	:FKgCFE
⏎ pensioner	O>Ib<;O
⏎ per	5TOMd@I
⏎ period	9l>98SY
⏎ periodo	C6DYZBU
⏎ permit	Wo?P3<+
⏎ petit	KRaIFK?
⏎ photo	[]R?9A=
⏎ piano	B^PB:IR
⏎ pick	<>BaWKR
⏎ pin	MaNJNNB
⏎ pitch	Q^RDBH=
⏎ plan	RJNMS;O
⏎ plate	_XG@C<J
⏎ plazo	IQOC^I<
⏎ please	RGAGW9]
⏎ plot	FdA?[;>
⏎ police	V:PFXIY
⏎ policy	QkAAB?@
⏎ policyholder	BZ@ARER
⏎ pop	Z>FZ=8a
⏎ por	>TP=QZP
⏎ postbu	@SNUOYJ
⏎ pour	KCS=KaO
⏎ pre	Z<WKDCX
⏎ prefer	X@KCFD^
⏎ prei	<AJEW@_
⏎ preisgarantie	>aPFUD?
⏎ premie	FUaHMH<
⏎ premis	>bJCEJL
⏎ premium	YZ1.RA?
⏎ present	Z>@CEWP
⏎ previou	f;GOGIJ
⏎ prezzo	<AbF?XV
⏎ pric	;3VGNg6
⏎ price	9>VT?^Y
⏎ prima	[;I@MPP
⏎ prime	KF]X>KG
⏎ principal	]AW1PAT
⏎ print	?PWEaQ<
⏎ private	<_[N@KE
⏎ priya	:WEaDDQ
⏎ prochain	6X88T>[
⏎ product	3aR<aE+
⏎ promoción	?;GDCh?
⏎ proprietor	?eJKBKG
⏎ prossimo	@RUMVNI
⏎ protection	8cSB:V7
⏎ provider	E?NX@M]
⏎ préavi	?VXIBJ?
⏎ prélèvement	^AK?OIA
⏎ próxima	H[LKWI>
⏎ ps	O?a^6I7
⏎ puede	dWEJ>MA
⏎ purchas	MaIHZF0
⏎ purchase	L>TDUSV
⏎ put	J[I>OCO
⏎ póliza	S[DLRF5
⏎ qty	^CG@5=W
⏎ quarter	n;C;2BI
⏎ quarterly	LCG[VH8
⏎ que	XRJRRE7
⏎ queri	f=EHSJ8
⏎ question	QT=UODM
⏎ quota	OCFHaKH
⏎ quotation	,>G:8w9
⏎ quote	?A=K4m0
⏎ r	T::bQ@F
⏎ raccomandata	dK@MHNL
⏎ rata	PFKW6WJ
⏎ rate	[[aZ?6"
⏎ ray	UUCc,</
⏎ re	P^YKW8-
⏎ read	]JB8H7^
⏎ ready	V6@4]2T
⏎ receipt	;,BF{1.
⏎ receiv	B:FNg@?
⏎ rechnung	k?6HL>9
⏎ rechnungsbetrag	mKKD:BI
⏎ rechnungsdatum	TG?HYMH
⏎ reciba	CKPWaK?
⏎ recibo	<=LWWFY
⏎ record	?BLa>GV
⏎ recuerde	J@ZJVLF
⏎ ref	<GNISQ]
⏎ reference	RRDI^Y*
⏎ refund	)BDu@=8
⏎ refuse	mKND5L<
⏎ reg	RR?]?@<
⏎ regard	FaNaW?.
⏎ regd	Q^NMLL>
⏎ register	-]?RKIX
⏎ registration	WfCB6<>
⏎ regular	?AYcLNG
⏎ relevé	SA?QJEV
⏎ remain	V[G3IA8
⏎ reminder	fTGKBKA
⏎ renew	XgPB35"
⏎ renewal	R^D5K:L
⏎ rent	aI?QF:J
⏎ rental	]@]ECN@
⏎ repa	eDBD;WG
⏎ repair	Q:V@8Va
⏎ replacement	YAG8S<Y
⏎ reply	E>D>8fP
⏎ report	A,@5T2m
⏎ resident	FZXBW;H
⏎ respect	OSJYLK<
⏎ reste	N8>3eE<
⏎ result	EIBI9Oc
⏎ resumen	RSIK>NY
⏎ return	GJ;F@Gh
⏎ review	>MJHCHa
⏎ reçu	9>T@kI@
⏎ rinnovo	EVVL=KD
⏎ road	<>MAaG^
⏎ roam	=9[HhHD
⏎ roll	h<IC9SI
⏎ roof	KNUE@?[
⏎ room	KY=9G9Z
⏎ round	MRJ?[?K
⏎ route	U9E:B[a
⏎ rue	EY@TCXV
⏎ runs	6ZLD=TQ
⏎ réf	?^RMHEF
⏎ réglé	dFJ:DDF
⏎ s	DCCPFEg
⏎ safe	@OME]K?
⏎ saint	CEKKY^@
⏎ salary	:=DaBHX
⏎ saldo	71EOT6e
⏎ sale	.7QdH_H
⏎ saludo	]7bE9JG
⏎ salut	N<_?XB<
⏎ saluti	a:YG=HD
⏎ sans	CZX@:a9
⏎ sat	><EDD_S
⏎ saturday	3>SFUWT
⏎ sauf	eHAKAKI
⏎ scadenza	HYU4YA<
⏎ schade	3S:TUHX
⏎ school	Z2R;a?@
⏎ se	V5MaZ6E
⏎ season	AgUGQ?1
⏎ seat	UTCS5a?
⏎ second	oABCA7G
⏎ security	KKa^M?4
⏎ see	3FPMYYN
⏎ segundo	a?CFNY?
⏎ seguro	bDHNEOJ
⏎ sehr	JNCXS=O
⏎ self	GDIQ<Mb
⏎ send	M1DY3Ia
⏎ senior	MLLW>VQ
⏎ sent	aJaA>CC
⏎ september	ZPDX6B@
⏎ serial	ApFE<<-
⏎ servic	ALH@2Eh
⏎ service	X^B;Z;<
⏎ servicio	;ZUJ>KU
⏎ servizio	@4]R^J<
⏎ session	I<GU>Bb
⏎ settle	mFI>@;>
⏎ settlement	_ELM;BK
⏎ señor	QS_F?K9
⏎ shar	<GKZ>GX
⏎ sheila	MHIK;N^
⏎ shop	?VHDABa
⏎ should	CIaSV:N
⏎ show	AHAK/dS
⏎ si	ZPVH5GM
⏎ sie	UPK]:I>
⏎ sig	N@BbDE?
⏎ sign	%OF7;Pn
⏎ signature	Y7WEF>Z
⏎ sincerely	<LWE?Eb
⏎ single	LaLINK4
⏎ sink	cLNK@MD
⏎ sir	IiAIIF7
⏎ sister	K?H8f>I
⏎ site	FI@TE@a
⏎ six	d<AD8QU
⏎ so	K?L^ZA<
⏎ socio	H=PG^KF
⏎ soft	ONP@ZJ>
⏎ sold	D<CORJa
⏎ solde	N@<SPBU
⏎ sollte	aHT?@F@
⏎ sollten	^VDW=MJ
⏎ somme	bITG>LF
⏎ son	i@F4.:>
⏎ sorry	?,CaQ8a
⏎ special	@=HO[]:
⏎ spend	:gGC7a0
⏎ spese	rB?:CC;
⏎ spett	MMPB9WZ
⏎ sportliche	=aFLXMC
⏎ spring	a8GTCPC
⏎ sr	TSBaPD2
⏎ sra	B9IZRH]
⏎ st	Z<DOH=S
⏎ staat	pE?:2E:
⏎ stamp	ZCIO.@a
⏎ stand	^9P>H?[
⏎ start	9aKABc4
⏎ state	V;MSIE_
⏎ statement	V&HLL@Z
⏎ statu	/Y@WdM=
⏎ stay	:g8WVF3
⏎ steuernummer	aIGMLJG
⏎ still	V@Q/VNQ
⏎ stor	T[@EYF<
⏎ street	@TJJGEX
⏎ strip	9;GB?eV
⏎ strom	bAHJOJ=
⏎ student	YRGLYJ0
⏎ studio	E:KDaKV
⏎ su	HaDc?:?
⏎ sub	>_IF@IV
⏎ subject	I>kR<RM
⏎ subs	aFKHTD?
⏎ subscription	]EM9J=Q
⏎ suite	X6KZJCA
⏎ sum	I[GTQ>G
⏎ summe	aHIPKEB
⏎ summer	T=BUDSQ
⏎ sun	95C:ZaR
⏎ swap	?AaC<Ha
⏎ t	CTQV_D6
⏎ ta	TW:?Z97
⏎ tag	?^GF@UB
⏎ take	R[@MN6E
⏎ taken	?VI>_BP
⏎ tan	FUI?>Za
⏎ tarif	@JYM]MB
⏎ tax	Q*>QT7a
⏎ taxe	j=Q8<TJ
⏎ taxpayer	h8HKRH<
⏎ te	^ZNQB49
⏎ team	KKK@VXQ
⏎ tell	PaSV)<L
⏎ ten	eXD?A@<
⏎ tenancy	EPFSjG+
⏎ tenga	YCJUQK>
⏎ termine	VGbH5J=
⏎ test	<iEC@?B
⏎ text	68@a7[Y
⏎ th	TOU@5VM
⏎ thank	OHHXZD:
⏎ that	S7T5f?=
⏎ that's	TADaIJ@
⏎ the	UIIYF@T
⏎ then	aT=<OQB
⏎ there	=L@cV7L
⏎ there's	TQ:UX?=
⏎ these	3BEZB<k
⏎ they	6j?F3;I
⏎ thing	UFDYXN@
⏎ third	_[GGAC<
⏎ this	(MH,YOl
⏎ three	^L8.:]K
⏎ ti	ET?:R[T
⏎ ticket	"T6LgW=
⏎ time	CaS[=;C
⏎ tip	FI[AS>T
⏎ title	?GJI<Hf
⏎ titular	IYJ=OES
⏎ toch	8N^HTI<
⏎ tom	aDFKFIS
⏎ top	U5@<]8W
⏎ tot	OHC9dRC
⏎ totaal	OA?MbH@
⏎ total	GDARhIG
⏎ totale	[;-J[LB
⏎ town	4HG^>=^
⏎ trade	;UAA@TY
⏎ transfer	A>MTZIV
⏎ transport	]R@@^E2
⏎ travel	9TLa@[C
⏎ trip	PiF62<O
⏎ trotz	fGEHANK
⏎ try	DAJDFh9
⏎ tu	L^X2.HO
⏎ tuesday	_MM@@YJ
⏎ tuition	_<E)aBH
⏎ tv	S?AI8Ge
⏎ tva	P>SAOEV
⏎ two	RG9:M1b
⏎ type	7m>D>V4
⏎ uiterste	V>_6NG>
⏎ un	AKV[K:S
⏎ und	NSV>=VJ
⏎ under	B>RWW=Z
⏎ une	GLPS9K]
⏎ unit	U5JGaW5
⏎ unles	iGS65>K
⏎ unser	NYE8X@O
⏎ unsere	?8[7ba6
⏎ until	7PCOG[U
⏎ up	W<EDGSY
⏎ usage	i[OG;K@
⏎ use	BQ83O]N
⏎ usted	YV9QIK?
⏎ uw	Ha@_*8]
⏎ valable	<f;?9O@
⏎ valid	'Z-?NaC
⏎ validity	JgKLGI9
⏎ valor	VKY4P=>
⏎ valuation	a:ISUD6
⏎ value	5SDV;B^
⏎ van	OVBRLa8
⏎ vanaf	7YOJ[HT
⏎ vat	aFNDOEE
⏎ vehicle	?tJ,F5B
⏎ vence	P[NI@HA
⏎ vencimiento	XdO:D=4
⏎ verbrauch	^F;FUM=
⏎ versicherungsschein	LJCLaOG
⏎ vertrag	;ZKD]I?
⏎ vertragsbeginn	8gG:KE;
⏎ vertragsende	2dXOK="
⏎ verwarnungsgeld	ZEGB?DS
⏎ vessel	HbCA]D2
⏎ viele	8OaE<FX
⏎ vielen	?HNW^MG
⏎ vin	9YKE.Hf
⏎ virement	GINe6GH
⏎ visa	5[F:g<B
⏎ visit	V@EV2Da
⏎ void	6bBD7W?
⏎ vom	<A@@U]T
⏎ von	I;ZIAJa
⏎ voor	_WZ>:=4
⏎ vorauszahlungen	d@B-[<;
⏎ votre	6bM[O5N
⏎ voucher	IgC49?O
⏎ vous	UWPJD;L
⏎ vreni	WTOU<K@
⏎ want	8R>9Xe1
⏎ was	P<NDc<I
⏎ water	W+M/YGX
⏎ watersysteemheff	WII=TEK
⏎ we	KJJXW9Q
⏎ we'd	WE7Q/H]
⏎ we'll	#%aca"f
⏎ we're	M=<RWMS
⏎ we've	C?=VbOG
⏎ week	IG;@dMG
⏎ weekly	V=IaJE6
⏎ wegen	;8[BKEa
⏎ welcome	F:C^MTU
⏎ well	C>bMXGJ
⏎ wer	cVE;KHD
⏎ what	6NQaZ<O
⏎ what's	M9[K[KL
⏎ when	<a;_K7M
⏎ where	PGND@Ib
⏎ why	8@U?eDY
⏎ wie	;Q>JaOY
⏎ wilt	aNXJCL@
⏎ winter	K3D3[_T
⏎ wir	BE3PcAU
⏎ wird	B@Sc:>D
⏎ with	K@KPeU7
⏎ withdrawal	];S:5F^
⏎ without	fK<A<IP
⏎ wordt	>>dMTK9
⏎ work	<HS>M>e
⏎ worker	>^HW:FJ
⏎ would	ZLNY@FF
⏎ x	L.:YVEU
⏎ y	;DZSSGU
⏎ ya	VYQG>JC
⏎ yearly	NFLX@FV
⏎ you	WF8Ha?Y
⏎ you'll	<F:kF3R
⏎ you're	YJUPA6U
⏎ you've	?e8NH@M
⏎ your	RYJVD)[
⏎ zahlbar	fA7X,L<
⏎ zeitraum	?6;?_Ba
⏎ zinssatz	<[QBCWA
⏎ zone	>dEG>FO
⏎ ¤	~:(SH4-
⏎ ª	dMF<G@5
⏎ à	]^GD<E7
⏎ échéance	XR]/K=;
⏎ último	dZ@I:EE
⏎ ⏎	L=aJVBa`,
};
