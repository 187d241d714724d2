// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LETTER_TABLE: LearntTable = {
  scale: 0.05553,
  lines: `!	5B9RU~C
! !	VPQV@g"
! .	aLYSC:8
! a	=;I];XV
! die	/:DKia6
! if	CR7@A<h
! il	H_XB9D=
! je	BAROa6T
! le	@UTF[HM
! the	_6PPZBC
! to	iRD>A8B
! tu	KUV?8@X
! uw	DaLJFK>
! votre	@ZP^=BC
! we	KPK/A_[
! wir	8[I@Q_7
! your	ObABa97
! ¤	X*:VUFC
! ⏎	7CPUDuE
%	JL;D2~8
% %	IQKI@a>
% .	JiX=3S1
% :	a=HDZD7
% a	RTFYRC8
% and	XeCH;@6
% auf	<3<:@p8
% chf	WUOY1C6
% de	c;S@7^:
% en	BOVJHa:
% fino	AAPA>Ac
% gros	?PaBIMV
% is	WNM[@H9
% jusqu'au	6HU9Z=e
% kort	WKWD=[>
% less	=@>DCj8
% mwst	K<V<UYQ
% of	WOEU[>1
% off	)=94<~"
% on	E9GB<iM
% p	CpS22D<
% penalty	lLNF;IE
% per	kHONG<3
% skonto	iCE9H1A
% sur	V@@DGh;
% to	F;G>?a[
% until	??C58;m
% ust	PFJ>Qa=
% ¤	PF>>AEo
% ⏎	NL8SCk;
.	PU;MWH_
. %	FHILQf:
. .	dLOB>8L
. :	>:WWD;[
. a	NaP:HPE
. ab	/VLOW<Z
. accru	bKLKEKH
. after	HS]W;DB
. ah	LVNKVE=
. al	TU<NE]H
. all	G0RMa]D
. alla	JaM?<F<
. alle	:4X>RE_
. als	hTAE6Y8
. am	CiGL.=I
. an	a7KGG6a
. and	HSXBK^:
. ander	XCVGQK?
. andernfall	OLcGAK6
. any	TLE/R5]
. anyth	;cVKDIF
. april	FPFa76T
. aprè	a@YYC@5
. art	ES[MUK=
. as	lOKBAO7
. ask	^=PJ?YA
. at	Q@GDK^G
. aucun	PG2AjF0
. auf	iJ0BJ>S
. august	ST<?X@S
. auto	Do?K9E6
. avec	=FGJ_XF
. b	aQKa1>=
. bakker	dXID9JB
. balance	-_K:pE3
. because	X4O>_IW
. bedankt	YEFCS<B
. bei	UDYD=>V
. bel	@cKKHM@
. bent	AROE7Ga
. betaal	s;>>0IC
. betaalt	fGCIKMO
. bij	_:WJ7LN
. bitte	GBR%X]S
. book	B^??7aM
. both	aGHCIMQ
. box	U;DVHKZ
. brandl	lCAH6IJ
. bring	]"9RM8a
. btw	N>aQRB=
. by	aOB<R6S
. c	P]SV+HD
. c'est	JWA?[QR
. call	FdM:2YI
. can	bL>03;Y
. can't	]7FACHZ
. cancel	RUYC:Q=
. card	;KC>XZO
. cash	l=E:2a2
. castellano	?^FU:HX
. ce	a2I;PT;
. check	W8DWI>Q
. chequ	gILGALG
. chf	a>>VGH>
. chi	aUa=D>(
. choose	BiABA=;
. ci	CC;_/@e
. claim	B5_fCI4
. collect	6;VLdBS
. come	A9ENX,i
. comme	WUaH?>@
. complaint	BGaLYM>
. con	CSFGfL=
. could	w3>073O
. customer	XEVB7Ia
. d	ZES>FBT
. da	VOPYI?2
. daarom	aYC=7Y>
. dal	SQSFSH>
. damit	KXJ?]G5
. danach	OVWG7QD
. danke	6^PJWHK
. das	CXJKV8T
. date	Q1RWMIT
. datum	KF@EaLH
. de	<THK_>S
. december	VANZAS<
. decorso	V^HMGO@
. del	FG>ZaPG
. den	Ja;NGRS
. dent	dAG=LL<
. deposit	H@KCPG_
. der	BDEIS?g
. des	N;=<R[Z
. deshalb	_CPS<KE
. despué	:YT8;WO
. deze	RFFOSW>
. dezember	QLNdCK>
. di	KSOG]L6
. dial	@JD^76W
. die	:YM[dM2
. diese	>NLX1Ac
. dit	R.SSJFY
. dlamini	^:UMWJD
. do	@_K6JcD
. doe	IPcH:G@
. don't	-D^YO>a
. dopo	CUc@6GH
. dr	W5U=BBW
. du	KPI_H9>
. due	[>LDX?9
. dès	TBaLDJA
. e	aOBO%?V
. each	QXDZBL@
. een	XKQP=DS
. ein	PaKKRT,
. eine	Hk=GDDM
. either	4RUKKGa
. el	XHIBdC=
. elle	U=UD[CH
. en	cCS;DCQ
. ends	E@FHCe8
. ensuite	KKU@T[7
. er	QR59I@k
. es	EPV+^=N
. este	<GaJXG;
. eén	KUIH@]C
. f	Ij9BFG>
. fall	8XSLWM>
. februar	EJUa@XE
. fecha	eIKW4LF
. fees	S9TE_I9
. ferreira	XJ@RN=I
. fill	SC?AEDb
. fin	MSVLJL?
. fino	EJZE?LW
. first	^,]RPH?
. free	:/D:[XX
. from	WVTB:2a
. für	VWaK)AI
. g	K;PZQGO
. gardez	>RLZVK>
. geen	R=T<CNY
. geht	c3[E?J;
. get	WII=:WW
. give	3T4@h70
. gli	FFNLaLA
. go	Q=FBZAT
. god	7@IV@f<
. good	O8FIcL;
. graag	hAHE>FD
. gracia	DE=<f=X
. grazie	=ABAfBX
. gst	XHPDOI@
. guest	PPSJXL=
. h	>G;a]@L
. half	sJC:2D3
. happy	<F?aV;S
. hasta	<Q>IcCO
. have	LTL<<?]
. hb	aUF>DJD
. he	D8CUGX_
. her	VCI?HK^
. here's	>9VQ_Q<
. het	LKCId<O
. hij	S?ILZNP
. his	1:ZCSDb
. hoekstra	TNHTTT5
. hoor	9^QIDK@
. hören	<Y]FDJ3
. i	=IX>JY[
. i'd	jMG:A@A
. i'll	G<Ob:;W
. i'm	LQ6jD6*
. i've	8NRJa4U
. ibarlucea	<XR;IGW
. ich	a=;X?JK
. if	KZ]6G?O
. ihr	G@JA_ZI
. ihre	O@^PVS1
. ik	d:G@VG7
. il	NJGaB<a
. im	SBaGG[<
. in	a0cAPEM
. interest	^GRN3>O
. iqbal	QUTKTK;
. is	g8PL=AF
. ist	ZS5_FF7
. it	Lg8F=3a
. it'll	.PK_X4O
. it's	YNM5@?_
. j	[>N^JJ=
. j'ai	PB?SUIV
. jan	UDSKXD3
. january	H@QEQF]
. je	HI7XoB+
. juni	WWR?CU:
. just	MPJA>M[
. jänner	XIQN=KP
. k	JYDV@HS
. keep	:;<+acT
. kindly	^V]?=@5
. klachten	=HWFVHX
. kosten	>MC>[H]
. kowalchuk	TR@SXI3
. kowalczyk	TM?[9CO
. l	TOL]HL<
. l'abbonamento	8MKGMH]
. la	LZG@a>I
. laat	6<QB9>h
. las	RRXF:HN
. last	d?H8ANR
. late	PEKD@C[
. later	GKaJFDK
. le	YCMMD=[
. leave	HKYU7:[
. ledna	I?E>cF:
. les	YEVE=FT
. let	;HQE+Mh
. lindqvist	TRE>WCG
. lo	Va6HYH/
. look	RPRa8I9
. los	J=cLKRO
. love	;NOZ@D[
. luego	IPYH?JN
. lunch	@>EEJFk
. maak	lR>@9F;
. mahnung	lIEI6LF
. mai	FSJ3IQW
. mail	f[M:6E8
. make	l^A6?:2
. me	kC?@4?M
. med	c]C6KG1
. member	d7a=EHJ
. merci	YEP-a9@
. minimum	G=]LSY;
. minut	;LNJKJf
. miss	ZUGFL<J
. moving	N5lOLLD
. mr	W=WDBI]
. mrs	a;AaP<7
. mulhearne	[V<TNC2
. mwst	OUJ@ZA5
. my	Hg935XG
. märz	@PTEONT
. möchten	<ZTFEI6
. n	DXE?_B@
. nach	BXNW;HT
. name	?NIKCCa
. ne	U@PZJN;
. new	GU52da5
. next	@^B+p59
. nicht	PZA_BE6
. niet	<+R49g[
. no	3M(9pT]
. nobody	6YGWaAM
. non	"R9Rgaa
. nos	;AYPUJa
. not	SKpQ,J3
. noth	%FYaaJK
. nous	LZ5URBU
. november	Y4EaGXE
. nr	k:D;=E:
. number	^MLPBE=
. of	W:DOLDX
. offen	VB>[@KK
. og	O:7]EI^
. ohne	aPOE:L?
. okafor	aeKICG6
. oktober	GaB;VSC
. on	Hf[D3OB
. once	FaP=XC8
. one	B2G5KkO
. only	K;Ka?UW
. onze	4BYZ]LT
. ook	][EG<NI
. op	CXO8V?P
. opzeggen	a>TF>I5
. or	ZFLG=Z<
. order	Cc@:<_/
. osei	FRS_>D5
. otherwise	[,e596X
. our	VHE+c]8
. owner	>LPLXOZ
. p	UYIE8CT
. paghi	kE@B<DH
. paid	MXM@WDJ
. para	M]k=,S)
. park	BHGFKCe
. pas	PI;U]EQ
. passé	CSdDDEM
. pay	l-=,"i(
. payment	T<Z9>Aa
. pensez	Hg@G@HH
. per	aYVV,9.
. pero	a]6;=I@
. pick	@]AXDL>
. pls	eKA<H@=
. poi	OgN?18.
. por	ZMTHIL?
. postma	G:A>QCd
. pour	FXa30_7
. precio	E8SJFXX
. pric	E9[ICNZ
. price	>8QH^[I
. pued	DH0GXWZ
. puede	gM@BMFJ
. può	L67BMHi
. quartal	RH>TJCU
. question	=APIaIZ
. quien	T=aA7IT
. r	hOFK:8C
. rate	d@A7QE<
. reed	4OPNmON
. register	H?QLFLb
. renew	4{0D1E)
. renewal	F]VNJM?
. rent	BXYI;IT
. reply	CEQC7aU
. return	V:T:N@d
. ring	RaBO-NO
. rozeboom	SSDGG>V
. rs	aUX5O=0
. s	[K9IKXB
. same	ELRU7E]
. sans	a_I4?Y,
. scadenza	i9DADD>
. se	RRWS>LE
. security	>PK<Y_6
. see	2-M;lYI
. send	F3X9>cX
. september	a=PF/AS
. shall	<RGeOF;
. she	?XPBYIS
. shop	@TJBDJa
. should	UeKEIA6
. show	ZfEC5S4
. si	NaPT;EF
. siamo	<SNDHa<
. sie	B3ROa>Z
. sin	bOFA>DM
. since	<OHP^GN
. sinon	^SU;AI>
. so	d%09NJ^
. son	H^JFZK<
. sonst	PIU?8BY
. sorry	G:QYU/V
. stay	GhMB<D;
. stock	R+PGHZV
. stop	T:@ABS^
. su	CT<@ZF^
. t	Z@<HUXD
. ta	]V66Y;0
. take	QD@T]>H
. tasker	L>aSXJ8
. tax	7ZL_QK@
. te	=K;nY>/
. tell	-VJ2ZNW
. termine	K]WLEM3
. terpstra	L>^DYJC
. text	MQ];;^;
. thank	<1DI^O]
. that	CdKOD]'
. that's	X6B?cVH
. then	BadD<>>
. there	PP9MOQU
. there's	-ZPXa9C
. they	PAFSY.Y
. they're	WWFGV>;
. this	8aWO]D?
. those	g]E?:C1
. ti	HA^[:H?
. ticket	NHP@]=R
. tiene	bULH>NC
. to	Y?]%6^T
. ton	>5RAa[A
. total	M>Ha?FS
. traer	WC;DU>V
. traiga	Ya:>CE:
. tranter	B?Y@Ua:
. treasurer	^TJ7V:8
. tu	NV?a<3R
. u	AE7[[D[
. um	R;a?FGT
. un	aRV>-SF
. una	b=?M[NE
. und	S;T;T=X
. under	WSNMOE:
. une	GYPI;WS
. unit	@eSF?@9
. unles	aB[58CT
. unser	3ENDaaB
. unsere	[HMF9Ma
. until	WV=C7_L
. up	aTJJEK?
. use	Oj71*?J
. ust	a@^B@G=
. usted	AF>TeL8
. uw	PQL:NRR
. v	IVH&a9D
. va	b=QLANB
. van	JIZg:E@
. vat	HGG<SWX
. veit	XaTB=JC
. vencimiento	U?LHRJD
. visit	<d@@S=M
. vom	S8M?bF5
. voor	P[EYOL8
. vos	K=PXZM>
. votre	CRCHfAJ
. vous	5XR:_<T
. vraag	^Y?LFM>
. w	9NXE]FL
. want	OfFJC=A
. was	XGAa=HP
. we	^VMOH?D
. we'd	RR5637f
. we'll	7%Y_dFV
. we're	K=:UT-_
. we've	^:I7aW2
. wear	X8FAC7e
. well	5PHhM?D
. wenn	YLUI8>L
. wer	ZV[:1?<
. what	K?_EZLD
. what's	ZYITCE9
. whitlock	@QNT[KM
. wie	I>l@GZ8
. wij	8NJeNCQ
. wil	?[XG<H=
. will	_4[XGD6
. wilt	O[K>;QO
. wir	Q>Ka8PU
. with	hAEFDFE
. without	AY]??AL
. wolter	XVFUHA;
. would	sPQ//>.
. write	a@XGEHH
. x	E95fK7M
. y	QZQ<>EM
. ya	[;RJXK?
. you	@EGHe/d
. you'd	@KRJA=a
. you'll	/@/dd5I
. you're	AbIPH8M
. you've	V[@]ACB
. your	DX'TkDE
. zahlen	W@E88Ba
. ze	cV<JDMD
. zij	PHQ@OHU
. zonder	[Lh?4G.
. zorg	YaF@OM:
. zorgt	HYP>UCB
. zu	WB@B^DK
. ¤	n.GCUT%
. à	QZc6(6H
. è	a8695Cg
. über	aAN[>MB
. überweisen	g;C;II:
. ⏎	_P@TJIS
:	WO@QT>[
: %	:>Q49mO
: .	b?HC?DG
: :	@%G":3~
: a	KIGDPEa
: ab	K;G??[Y
: account	?<aFXNS
: all	4TLYR@W
: am	K6Y0aA[
: and	5:TZCGb
: annual	9?TG^Ma
: apr	BBKFaKU
: april	-CaWH7^
: au	UB>VBHX
: august	6PBD>Li
: avant	Z9GV:@Q
: bank	JZK^EL>
: bis	@gP4<:Q
: biscuit	NeODRE1
: bitte	CT[I@HX
: bonifico	h?FR:G;
: c	I[A?>I]
: c'est	BO>IQX^
: chf	RHWKWA.
: d	NXN<Y@B
: dagen	WKETKU5
: dal	eQ[9,7J
: das	DVaN4D@
: date	>]ECQFR
: days	iDaVG7*
: de	^THQ@6M
: dear	8WM?fH9
: dec	a5FM?9U
: december	BY<_?TH
: dein	SUXEAI<
: del	NaKWOC;
: der	aMVJ>N7
: desde	F_BF?GZ
: deux	a>_LANG
: dhr	>LPKZHU
: die	KAc@3D[
: domiciliación	9LMFgOE
: dr	COFV>Ca
: du	/bU;QE[
: due	-?]?kJZ
: días	F4^aKa'
: e	>]J?9FW
: el	>JX>aCO
: en	Z:WHLLN
: enero	ZV:[3B=
: er	?UYYNK4
: es	GDI=IIb
: estacionar	dHKGCLG
: eur	[?HUT1>
: euro	dR??R2:
: f	-cI<OIV
: fam	<Y<3RQa
: familie	8O]XYFI
: favorable	FaGEHE@
: feb	b=N09ZP
: febbraio	VS?@EUK
: februari	USM_,8D
: february	a8TW3BS
: fino	AZOJJL=
: flat	9]NV;HO
: fr	aIH9<AP
: frau	KaG=2]>
: from	2qAA%A^
: février	V:RLU>N
: g	7mA?XP1
: garage	]TH?QI9
: gb	=dBESE:
: gennaio	Z5^4@SZ
: giorni	Q6]IBMZ
: h	ESGSK<Y
: hasta	_LUI*V3
: het	WU@JVNE
: hi	SG7O[8M
: hora	G_AD9GV
: hr	D7XU?Ia
: hrs	=HVHQDa
: i	>8K^YEU
: if	B9fGaH9
: ihr	;Qc^:C9
: ihre	PDLD^K:
: il	RMQ[@LE
: in	aQH;FAP
: information	@[QOYN>
: it	C?UaE]E
: j	IXKLZ;A
: ja	1aZ>aD5
: jan	aW:[:K8
: januari	Q5)]WPL
: january	YGGHL;Z
: janvier	TG@CU8I
: je	VRIJ?KX
: jour	_>WLIRA
: jun	ELOJANa
: june	AjB0DDO
: k	UKHP9CY
: keine	>]8=ODY
: km	FWGaAJ;
: ksh	WZHAZE5
: kwh	YHFFWM6
: l	_MDTCD@
: la	Fa@NSMM
: lease	NXSIEL<
: les	F@CFcFI
: los	B=QIXL[
: m	3]B+g;X
: maart	QSX;D<J
: mar	:D@HU_U
: march	3UR-@4p
: marcu	K=aYCHR
: mars	TQSB8IV
: mart	:GNaDLT
: marzo	KYJK<]@
: may	N:E:P8k
: mese	W<UHTLC
: miss	KSIT?DS
: mme	WRKG4OX
: mo	YDSD>CV
: monate	:?g?:BW
: month	?L_DAEX
: mr	BEFOX2a
: mrs	TGRFaT?
: ms	aQ]=?@K
: must	X_MOKM?
: mw	I_<=A^7
: n	J];UY?;
: net	kMOIANF
: niet	KYNKMH=
: nil	1OJXe@<
: no	^k+S79S
: non	ZR=UQ>D
: none	01?;aRi
: not	q^@G/K6
: nous	_VE6OT=
: nov	=?MJXK]
: november	4lCJVG2
: nur	XZLJ<LG
: nuria	fYEE5G;
: obermoser	f:UY9B:
: oct	aYG:LB6
: october	?d@H6?H
: off	=aJIV<;
: on	VaW:&9K
: one	AXSEK^;
: ore	LN@=;Fd
: oui	<[ZJaGB
: p	2L^Z1B[
: page	=FNBEJd
: paid	AGN<aMP
: passport	FLLE=Mb
: payment	iAL<0CT
: payroll	>PGNaJ>
: please	a=:=[BK
: pln	c=CCRL9
: plus	9JNaM?=
: pm	GBa1_)P
: r	X;AWP1N
: re	B3ROnE0
: rechnung	YB=BYF@
: recibo	cGBINNE
: remedio	@YZCSIF
: rs	XU<[M>5
: samstag	U9:CAYZ
: saturday	Z:>?c8B
: se	AP>7SA[
: see	_UK=OE>
: september	?aG:?CY
: si	ONYG;FS
: sie	SJ9aWJ<
: smt	KBFPDKa
: sparer	@QG=XC]
: su	a@>1VaI
: t	<X[NU>G
: tage	aH?X4:P
: tan	UQJR@MT
: ten	GHDCc>J
: th	[aIEYH1
: the	e[Q9A9B
: to	V]DLH?B
: troi	K?UCOJa
: tu	VaU95B7
: tuesday	Y<IDC;]
: two	T?AAM@]
: u	LN9YUW9
: uhr	R8?6+Ju
: unit	YSQKQH9
: uur	X<AX<GY
: uw	7OdRNEB
: votre	?V_@MWI
: vous	-OJZaCS
: we	.]dOANB
: we'll	9KZFaK@
: with	FDICDEa
: x	^4AKL=R
: y	A<GD=Gk
: you	<S>ARZW
: your	<cMA^M8
: ¤	SMCca-2
: à	aAP;D8Y
: ⏎	DS?NO>j
;	MO]NX<D
; a	[?_MBM:
; after	SJXT;AP
; der	O@WKCNW
; despué	;SKe<E>
; el	3K[HXIQ
; es	FJfI?MD
; if	IeVHAK2
; il	XSNWBN?
; it	C;Pg;?L
; la	iOJ=GI5
; le	LS:AaD;
; no	VOEC@K_
; otherwise	]KaBEB5
; se	G7l]>L;
; si	NaEJSM=
; the	M_MJ]<"
; u	5cKJIIV
; we	J3aCXGV
; you	ND=W]EK
?	ZAk53bE
? ask	^RMBTF=
? bel	[]=@<TQ
? call	N*fOH?U
? cancel	?[[C<67
? dan	T[K0?SQ
? dann	2P_:WW9
? even	SM]JAJ<
? geef	MCOa<IB
? if	[VUIDJ=
? la	f_:E;H>
? laat	5PZYMDA
? le	T[RE>LF
? let	6R_AEBR
? meld	CSeLFB<
? no	2Hf:ZZI
? reply	MFTDV@P
? ring	K[ODXD<
? send	b=FJY=<
? stuur	HSF>NE_
? switch	6UbF::S
? tell	HB^CY?Q
? thank	hJMK6FD
? the	aT@D:QH
? then	JLOF]@Q
? un	4PaIWC3
? we	_;M>4^H
? we'll	W_HG=M;
? yes	:XOGEWL
? your	AfMIKA8
? zeg	>9mICJ>
? zet	?AfLFKK
? ¤	PGIJZX@
? ⏎	F2I0@~I
a %	a@ID:]:
a .	IeDEY<G
a :	EJR=L5b
a bill	2@JXH_c
a bit	MFGWN?Y
a c	YN9RQ8A
a call	]bT<8;0
a car	OSEaND8
a card	w889#<_
a cargo	QNT9XB<
a carico	H5J8fAJ
a casa	QKH[9[<
a case	=8F>@m9
a cent	<VRIaB>
a certificate	LBKGIJd
a chara	PgEV<C.
a charge	_>eA;FD
a check	PG6kBBA
a cheque	SL@p&7+
a chi	K@SF@b;
a claim	H]X2R<G
a close	MdKGJC;
a cobrar	9;HdVD>
a collection	lFKGBM=
a computer	@ZOHaH9
a copy	VHTW1?U
a courtesy	<>[@WWS
a credit	<ZGYXA-
a cuenta	aFH7LDB
a current	Aq?MHK7
a different	GO[<ZGM
a direct	RCL?[G6
a disposizione	=YJN<DY
a domicilio	WUMY?K<
a due	DSLH_M@
a días	aUMJ=MI
a euro	6ETTV[:
a febbraio	IIaKDLE
a fee	AbB@<QR
a few	PPV<TMI
a final	Q_GU6L:
a finger	Z0]B[D7
a first	DFGa?BR
a fixed	V]RHBK9
a form	TNHY=KS
a fortnight	VXR5U8D
a free	MV9>Q^:
a fresh	9fD7IBQ
a friend	8J??bd5
a full	AWI8AQ]
a further	GPl@TE+
a gap	]D<K^F8
a giorni	e@UA<D<
a glance	>X[JDIK
a good	^7[W?;M
a grace	J<dLFMB
a h	JMTZ9FS
a head	bEB9RZ6
a ingresar	mJL::DE
a la	aAUPHCD
a las	XGNJC>W
a late	TaKHMF=
a list	HCL@JMc
a little	;KCQ5aX
a look	3^?@XPI
a los	I5AMYCe
a m	EZK@WFP
a mano	LZL@>GO
a medical	:cJE[F>
a member	Z@OUGMO
a meno	S4gH8J9
a metà	XRBA<=_
a mezzo	L>fLFNE
a month	/^aJMP<
a month's	A7DJ@Gf
a más	e1Xa"=0
a name	7@JFFVd
a new	EsR8%5K
a nombre	a[MH;J?
a notice	cXELHLD
a nuestro	fEXF;J=
a pagar	l/D5MAA
a pagare	gLK?DJG
a paid	9RcGYHB
a partire	?aPHCLP
a pasar	fGDI<MJ
a payment	X4D=UBX
a penalty	lXQA4=2
a penny	RaPDB9;
a percibir	<@H[?FS
a photo	MHG?@@d
a place	i=743,a
a plan	TRZHAO8
a plazo	4_@=6?c
a posto	)?AGsI;
a prepayment	l<KFE?;
a presto	Ka@G<VS
a quarter	EAQKOa>
a questa	=UZX:E?
a quick	;fUF?@B
a quiet	bFIGGW7
a r	R9XVRH@
a rate	kFK8AGB
a read	XCIA^K<
a refund	9GD,eZU
a reminder	IZB=SGT
a restrict	bKLLJND
a review	]UEC6@Q
a s	k@R?K??
a saldare	hLIC=IE
a saldo	GCI?cG=
a second	[DAO2aL
a service	=OZHDKV
a short	=OHZE@[
a sign	]<ODD>Z
a single	<e9E^NC
a small	dW?87J?
a special	YWDPAD<
a student	THED<G_
a su	+ZWaO>J
a summon	eIKL>IB
a suo	EAFiIAM
a tax	N=KDBaX
a tempo	IW8DVHX
a term	IJbJGJG
a thing	8UTTRIF
a ticket	aWJHA@D
a tiempo	P5BC^HZ
a time	I@aIHFZ
a todo	U?;_KFH
a travé	F@WGKMa
a tu	=:a@UDY
a tutti	V3W=8NY
a u	aCOENGI
a un	?XQUIFJ
a usted	PEaKELF
a voce	>N_KGKP
a vroom	R@IBNWT
a wait	FYTZIJ;
a warrant	jBJE9@G
a week	EF<^OIS
a year	&Po8TP=
a zone	W?EE]D:
a ¤	;?UPJ^S
a été	R3-aVAX
a ⏎	@MDPI@c
aalst ⏎	VTIFKW<
aan	TQNa?LC
aan .	WVEE9IQ
aan :	EGRPLa?
aan bij	PLD^>I<
aan de	TFH(UCZ
aan euro	EVUKEL?
aan het	WMC<YCI
aan huis	[FG@5F_
aan je	BBAbUIE
aan ons	X9QKQBM
aan u	=GKg:HG
aan vast	D0^A;aU
aanbetal	aGEQ7D?
aangetekend	ZQPF9KJ
aangetekend ⏎	cKBLFNA
aangetekende	OLZLPL>
aangetekende brief	aOQMCM@
aangifte	JBZSVG>
aankomst	@@ABXDd
aankondig	aFIFNK@
aankoop	8[E<Y[7
aanman	Q<?BdJ9
aanman ⏎	dHIN<OM
aannemer	EACFCFg
aanslag	P9FL]95
aanslag inkomstenbelast	VIKa4GF
aanslagbiljet	_@@QLE=
aanslagnummer ⏎	aHIO?FE
aansluit	OD=DaM>
aanvraag	aMCR5<[
aanwezig	36DT??h
aanwezig :	8;@?B@k
ab	LIJ>GTZ
ab .	AJ[F:?b
ab :	%U=4i<V
ab dem	F[QIF?U
ab erhalt	gKBHBLC
ab februar	d;?GZB5
ab uhr	;+@R2Vg
ab und	@AYFPHT
ab ¤	33V1Km-
ab ⏎	XW4ME5D
abajo	kEJF;K@
abara	FQOW4DX
abbey	L@CSFG]
abbiamo	IA8SZ?a
abbiamo ricevuto	B:8B[I_
abbonamento	7cX1MZ"
abbonamento annuale	:Z]EAC>
abbonato	V7O>V@R
abbraccio	F2W9M@^
abbuchen	gCWD3IC
abbuchen .	fDYF6KF
abbuchung	aCZ6I??
abbuchung :	NUO@UHC
abbuchung ⏎	_KOJBH=
abend	]=SZ;JD
aber	d:YCX;=
aber nicht	;eJMBLB
abernathy	]P@@PEN
abernethy	P<^b7E@
abernethy ⏎	PB]Z?IC
abfallwirtschaft	X=G>X@M
abgeben	YRF<1>T
abgebucht	+IT3lBU
abgebucht .	)2E7lG^
abgegeben	70>S:=i
abgeholt	ST@9R;O
abgeholt ⏎	RU@;O<Q
abgelaufen	[7@AXHV
abgelesen	S=2<eHK
abgerechnet	g09V893
abgeschlossen	*R^BkJ6
abgestellt	A>FHFHe
abholung	4MLaYBG
ablauf	HbL@J??
ablauf .	9ZeG?J5
ablauf :	EgBJFN=
ablauf der	S<QJ?M]
ablauf des	VS?MKGS
ablauf uhr	BeMHFG4
able	Wc;P1O8
able to	Wc;P1O8
ablesung	D:Q]GFY
abn	NKUMYH8
abn ⏎	NKUMYH8
abo	RS[NIC.
abo bis	J@cNMNC
abogada	dBBLBOV
abogado	^AOJ?NY
abona	W543l?1
abonada	8^X?]I7
abonada el	@a@ETJ>
abonado	=fFUSA,
abonado :	Da<QOMA
abonado ⏎	DTOSaJ@
abonar	];?-R[5
abonaremo	9?Pl5E=
abonará	:GF^9<[
abone	lEDA4JT
abone el	dJKIBNK
abonnement	7pa,D55
abonnement est	@N[LTFM
abonnement loopt	LUPLTN?
abonnement op	B7fI>HC
abonnement se	>aNJCJ@
abonnement ¤	aH@DKJG
abonnement ⏎	IYZG:J6
abonné	TMg;;FE
abonnée	@R]LFL@
abono	R_Ja(1P
abono en	[DLb9I>
abono joven	?m6CDB8
about	"Y@NX>m
about .	Z<JO@YT
about a	AbSEA>L
about february	3@J>e@[
about it	a>BUGBI
about march	<@ZYEXQ
about our	hFKAIM8
about ten	W=OIHMa
about the	)CGdI6f
about to	.]QV76O
about two	BX<BC@_
about your	<pSPL:"
about ¤	AY9??Ka
above	cVD&CXD
above .	dDTE>JP
above the	[DC8<WU
abr	B<E?9aR
abrazo	7RP:Y7]
abrazo ⏎	;OPDbEN
abrechnung	YG4]G>=
abrechnungszeitraum	SB9YYK;
abreise	=HKCaFS
abril .	TTWMKM9
abril de	JZLK>AX
abrimo	?KFKLaR
abroad	8a_V>T>
absagen	8<RVBJc
abschaltung	eEIG=KH
abschlag	W7E-dE7
abschlag beträgt	bFBFIMB
abschlagsplan	:JL?jIJ
abschläge	L;FaQ?I
abschläge ¤	TF<VQIB
abschnitt	DFC::=g
absent	U6V:AXS
abteilung	SX=GBEP
abzug	mCKJ,=P
abzug bis	kKJD;GG
ac	[=L=DEg
acaba	:fP8R9+
acaba el	>aY:891
acacia	6OVU4ZL
academia	[8=VXW3
academic	K5=X;Ad
academic year	N:=Y=FU
academy	ZPCX;?H
acc	b;D:T>B
accept	F"XfcS;
accept .	PJX^;H>
accept a	GE_YBJ?
accept by	;ILW?bL
accept it	T;EOJ>^
accept that	@FLaaK=
accept this	:IG@RaV
accept your	=;A[cG<
accept ¤	iGKD?CD
accept ⏎	IDKZVD?
accepté	WQB;MDS
acces	LnD;O64
acces to	XUTCVJ=
acceso	Z]ND9H9
accolta	P<D^PI;
acconti	fBF9LJ;
acconto	W9?BYA7
acconto versato	SKM@UKD
accord	BEFC9bY
accordé	QWCa@M?
account	N0E_g=F
account .	<^B^^(3
account :	H8JYXAL
account and	5?SOaaL
account are	>XU]8AE
account as	[8CaHJG
account at	BV=L9Ib
account balance	3@J%sEF
account before	ZLWB9W:
account by	bA3r>+"
account clos	F>JVaG@
account ending	K=WaNGJ
account for	aMS-T;G
account goes	iBM?@L>
account holder	a9K@7Gb
account in	HFJKX]9
account is	M-7HoM:
account number	TNF."Ho
account of	C<K1[?a
account on	E3DVlJ6
account ref	eJNK?IG
account statement	@EHD=Kj
account that	Aa@^@I?
account to	n:F?7C<
account up	fEFRGK@
account we	A>>_TNT
account with	Z=L9TJL
account within	HJL[PL?
account ¤	kGJQ;E/
account ⏎	R?RE94l
accountant	YWL:HF_
accreditata	6IIfUKG
accreditato	6@Di=JH
accredito	0<Bk/BP
accru	[AIQ7EP
acct	a3:?a;,
acct ⏎	bFHLKDB
accu	T^G<N?;
accuson	ACPDcM?
accuson réception	ACPDcM?
accè	HR[BTE;
aceite	J<A=QE^
acequia	aG]G8JC
ach	<<dQ<K^
achat	V[F6MS5
achebe	RRRKW;D
achebe ⏎	V<J>XEY
acheté	<aJ@:X>
acheté le	EbHIDEG
achetée	6b<K:a6
achieng	a?F>EYH
achille	;IQF_FY
acht	IUHO^V:
acht weken	7ZLVaGJ
acht wochen	URHL[L:
achter	KL=6aWI
achter de	HVGAS[6
achterberg	IhCEIQ1
achterberg ⏎	JbHPNA;
achterkant	:T>B^FV
achterstand	X^BG9NG
acknowledgement	=KK;aLc
acompt	R>=SYB>
acompte	a;<a7M-
acompte de	QGHY3VE
acompte reçu	aJLU4LG
acorn	R7APT:V
acorn nursery	@?F;aD_
acqua	YRI<FGX
acquedotto	B?CeN?T
acquedotto del	KGIdFD:
acquisto	[^D/5?]
acquitter	wCEA0G?
acquittée	*ZA3uA<
acre	YgF<;G9
acros	W9G?;aS
act .	U<IK^NI
act for	I;K=;_]
acta	@5B?WEg
acta de	=>HFWKa
acte	RLCV<VN
actif	T]PD=HG
action	@0@]]F]
action is	>F@AVIa
action need	:HLaUHC
action ⏎	=ELSBMc
activa	8L[D[IR
active	]dF>FB/
activity	E@C=FQ^
activo	=]JI[MJ
activé	F3fGY@E
actual	Q>mR,DL
actual :	I<eJFLD
actual ¤	a?DICNV
actual ⏎	a>VJ>Ka
actuel	D?aKGIY
actuelle	??aJ@JX
acuerdo	H?PO^JH
ad	M^J:GKO
ad adempiere	dJGJFNH
ada	Jf?E4HO
ada lovelace	@iAH7LA
add	sE=;0_9
add a	H>GT>aG
add ¤	f@A>L[8
addebitata	;=iJYME
addebitato	/WEOgHA
addebiteremo	>FhJGF?
addebiti	7J;A[HX
addebito	7-a5u?5
addebito diretto	L<BBaID
addebito il	>>dHQIF
addebito in	HJUAcF9
added	f>UW:@A
added .	fJMI=IF
added to	dC]S7H:
addition	HGMAJNc
additional	aAB9WC@
addres	-a2FI[_
addres .	<IFLaHU
addres :	SCGBMJa
adempiere	dJGJFNH
adesso	[?dC@M=
adeudo	aKJIOMA
adeyemi	DKFOdPG
adeyemi ⏎	?PKDbKN
adhérent	OOOOST6
adhésion	@QaHSL<
adicional	_?SMSOA
adicional .	Z@TNVOC
adjust	7,Jac<R
adjustment	F=QKaGM
adjustment ⏎	@JXJ[OU
adm	VHML]L>
admin	bA?NME?
administración	S4L5cDJ
administración :	DIDKeLN
administración de	OCZ@MKW
administratie	WVK=RF6
administratiekosten	QII<YLD
administration	MEO;5Wb
administrator	QEP]9FE
admission	Y*;8WN]
admit	Ta@;97M
admitt	D9HDZ>_
adre	WXL>5FP
adresse	U@XBZG=
adresser	G>aFEJO
adriatica	8FHU]IZ
adult	9i2]PK=
adult ⏎	6UHPXSO
advance	[Na]?35
advance .	MFeKEL?
advance on	CcFEXJ8
advice	.QHy-9>
advice ⏎	%LKx,?G
advise	HaI@<HG
aert	BH;Oa>M
aert ⏎	EK<4_@O
aeschlimann	aRUB9M7
af	9aN1].N
af .	MTO*T8U
af op	;g@;X>C
af te	b7P>TD;
af van	2[Q6ZJ<
af ⏎	7S8=3Bb
afbetalingsplan	dFCNEOJ
afdel	:NZRaJ:
affect	A97<>Ct
affect .	87D?BIo
affitto	bDNE6FK
afgegeven	DaFALCG
afgelopen	LaNO=I=
afgeschreven	a?ICAHP
afgeschreven .	bCFE4LT
afgesloten	[@=BLD]
afgesproken	IfHL:L7
afloop	SZTM@KF
afraid	A^aW7H4
afreken	K<GW[G4
african	ZKKS?NK
afschrijv	*;f>cAI
afschrijven	d;==VF<
afschrijven .	_=?>XF=
afsluit	^DJFRJ;
afspraak	:ZGFVDR
after	baI97NG
after .	KPD<HR]
after april	JaTA;;R
after days	C6aaCJL
after december	WNIV=a2
after due	iJMC=NC
after easter	KTZJRG8
after february	Da>>?WW
after it	aSIF@ME
after january	JJA7GfA
after march	__63NU<
after that	Lg[;(@O
after the	V<YLNKM
after this	YGX>MQB
after which	P_JCQJ;
after year	9^JE8ZO
after you	U@aJOE4
after your	]QCSI<M
after ⏎	J^@>VY)
afternoon	FTG6P9a
afterward	RSL:6EW
afterward .	a>9??=d
afvalstoffenheff	IDE8cFA
ag	T=EBVFZ
ag ⏎	QN;M^PJ
again	RSH9P1a
again .	Pa[RK@7
again before	8aLC[KI
again by	7=>VTGg
again for	QR]GAI>
again from	:9I=9Sj
again on	PXD:GHX
against the	3XUGGMa
age	B?I8FTm
agence de	K?]aEZ?
agence du	<FS7Q>a
agencia	e>4[7CH
agencia tributaria	BKLdDK>
agency	PHCTP6U
agency .	fEIEPL7
agency ⏎	IPHXS9J
agenda :	^XQLCL:
agent	NDFTNc5
agentur	@JQIMNa
agenzia	fBITFC3
agenzia delle	SGGb8K@
agenzia di	O?YDXKH
aggiornamento	@aD@>FS
agm	bBIGA9S
agm on	aP:NR@J
ago	@bUEA;?
agosto .	LBhOKO>
agosto ⏎	;bFF@FP
agre	QQ6d3%U
agre .	-H@TQAf
agre to	FZHJP?U
agree	bE<LJOJ
agreement	8hY<H2P
agreement .	^G[GFM@
agreement come	;fSG?K:
agreement has	E=aC^OE
agreement is	GYW=aJ2
agreement sign	9SEG?F_
agreement ⏎	?dH,24[
agréer madame	>TJITNY
agua	B3JgU;E
agua del	;KGhHIC
ah y	KSZGHC9
ahead	KFW;UFV
ahead .	:MVOVGU
ahead of	F4a<]D[
ahmed	C_DKDZ4
ahora	X9O@WIT
ahorro	?ZFY0CX
ahí	MVQAWB7
ai	GFQ?Y?X
ai genitori	a=PERJ?
ai sensi	TIUL>MX
aid	@b:@ZIJ
aid at	JnKKIB/
aide	?CEi5RO
aids	B_IEOV=
ailleur	?aNLLJC
ainsi	L:_MHWD
air	TRB8JLT
aircon	aXTI@K@
aire	E5N9YAa
airport	=LGIgHE
akela	dB<;Q=M
akkoord	OA>BXE[
akte	C]F;bG?
aktenzeichen	?@EaQCT
aktenzeichen ⏎	HBJ]OC9
aktiv	@aXA@@A
al %	JHKA<bG
al .	D7IaLXW
al :	]KJG4Ja
al aprile	^^HH;D7
al año	@=^A=HX
al banco	XVOAQF=
al betaald	cZ<O9LA
al cliente	RS^D<KK
al cobro	>eT@FL8
al correo	N;eGHL>
al corriente	K8>AMDa
al de	NV>M4aT
al dicembre	=9FOTAd
al día	WC;AQJ]
al een	DAPIaLH
al febbraio	FXQ1)aO
al gennaio	HRHI@.a
al giorno	;bSHCKD
al giugno	GZKEaF0
al luglio	BbLGDI9
al maggio	8FaD<GX
al marzo	LLY>LKP
al mes	1eSO53E
al mese	,Lb^.W&
al numero	3>VGeF3
al per	[>E::C^
al più	J.Ta@BR
al ¤	?=?8G<i
al ⏎	ZZHE-+_
alan	BQDW>F]
alarm	AjP-J2C
alarm monitor	IWRHHK;
alarm ⏎	AKVB=A]
alba	=WRJBIY
albacete	SSJU@X<
albert	VLDDaJ>
alcun	4YG:RG^
alcuna	;[BRPMZ
alder	eUJ</<S
aldou	^KYQ;@@
alert	?CGFWd<
algemene	XLOY=DJ
alguien	R5Pa8JT
alguna	;9_LZNU
all	+EBSa]V
all .	KI?M?2f
all at	VVJVX5-
all day	<RJHC@a
all in	U>]FATJ
all member	I?H<VG_
all of	?.TXTC^
all paid	3W@^R:A
all set	E9L>@If
all staff	8^<_;CJ
all the	TLMRQQ=
all your	FJ;/dYB
all'ufficio	T=XHEIX
alla	Cf<LF4Y
alla scadenza	4aKKcMB
alle	@6O6OSn
alle .	DWO8.8f
alle gute	>=J[;Fa
alle in	@>GIXF^
alle ore	EKID>Gb
alle stesse	HAhMJL=
alleen	7>L6WUa
allegata	k:VG5KC
allegata .	eFCL>NG
allegati	gDI>>LE
allegato	x<B<3DJ
allegato .	iMEL@JK
allein	CaKLHK<
allemaal	ZNEH@IW
allen	e7[?DH@
aller	=Qc:?JR
allo	RK<7Q?[
allo sportello	JML<SHY
allocataire	SRAP:EU
allocation	;MG_;IV
allora	;aNJALJ
allotment	MZ_HI8E
allotment plot	WE^GIJ:
allotment ⏎	A^OZ+BS
allow	F^=e@4H
allow until	<ALj8D?
allowance	CMOrC=%
allowance ⏎	LAK_WF9
allée	GXGaIK=
almacén	KCMKW?W
almenara	5XG?gG@
almendro	^=KH4H^
almendro ⏎	X@OJAKW
almeno	I9nJIJK
almeno giorni	HKaNFMF
almost	4o:7]?4
aloi	aRQ>2CM
along	PgPW0J+
along with	MaM]9I8
alor	^ZW<7B3
alpina	MMV?<Ga
alquiler	VFT6IEX
alquiler del	gRBFAKB
alquiler ⏎	[THBNJ?
already	E7;TWS^
already paid	aSFQ6EI
als de	S:TWPK<
als gegenstandslo	XED>[GC
als je	8I[B<ZN
als tage	WCK^>OE
als u	A]gQ7A)
also	sIWLH1*
also bis	ZaQ;<?1
also nicht	HO7_YNG
alt	8<C4n?:
alta	E_GL?IU
alta ⏎	LV8[NBK
altdorf	]IPTMH=
alten	1DTB?>e
alter	DQH>QIa
altijd	O'Z>3Bb
altiplano	EBYUYL>
alto	X>ALGJ[
altogether	j;XG:D<
altri	DK^IT9H
altri dodici	F=iNKM@
altri mesi	9Y_D9A9
altrimenti	]JO9PR=
altrimenti il	SO?@RZO
altro	;G_J^BE
altro .	9;FSaKZ
altro anno	=1wI;J7
alumna	JINWX=@
alumna :	XDF@VE;
alumno	n;J9CCB
alumno :	U?HBWHQ
alway	HI[VB7X
alway .	M0aTIA[
am	>R:PNAk
am :	>hFNE8C
am and	9AR;>Ao
am anger	OEFFEEa
am auf	DBHd?JC
am aus	J_DZ>F>
am b	=hIBGJ6
am bei	CTRFbMC
am dienstag	99UBD[X
am donnerstag	=SUKELS
am ein	DCB=ZG^
am in	?<XIJLd
am ist	@7V?]JV
am markt	GPXD[@F
am mühlbach	WGJJ@N[
am on	B]<7IYT
am pleas	>SMSNHX
am pm	NIIg:8C
am samstag	UEYAU:J
am schalter	aBKB;FW
am see	IUP>^G8
am seine	IaFKHM@
am tag	:bZFDH9
am to	D0?F7Mp
am um	_M5M-CT
am und	aSOH?LG
am von	4,H2oGa
am ¤	O@J6[@]
am ⏎	H]9@PDT
amalgamat	W=D5a8N
ambulatorio	a/66E<a
amend	;>dDDK[
amende	FEUDX^9
amende forfaitaire	eHGKGIA
amende minorée	fIFJHFA
america	@]KCJWJ
america ⏎	KaMNML=
amica	SS>ZQE:
amici	6aPF?WQ
amis	W9SZH@=
amm	_FFF=IU
amministratore	SCQA?G]
amministrazione	G?YE]L@
amount	GAImWA;
amount .	aLLU@NA
amount :	3SZ[L<X
amount by	q@KR3D?
amount due	OBFaLB?
amount is	;>Ga_H2
amount overdue	eNMJCLJ
amount owing	ZLM=OL?
amount payable	XaKPCI.
amount receiv	3IM<nJ@
amount rs	WYKJNI<
amount will	9GIXeJ:
amount you	FIO:bLK
amount ¤	D?CaU:M
amount ⏎	a2?[?LM
amparo	1a6WZAL
amrani	U[XS6H<
amrani ⏎	ZYRI>KD
amt	bIQX'W/
amt für	OSB_7=5
amtsgericht	a?HRMEG
an .	EGZZZ7@
an :	:JFMI[^
an account	T[;<;[=
an alle	aYK:45K
an au	C?IKbNG
an das	H<YUYH7
an dem	M5ZSMIW
an den	H4AK[Fa
an der	RXD=M5Q
an die	UW@=X9S
an email	D>aNMMS
an end	JZPLH7M
an engineer	CRVHE@X
an entry	K<NMMMa
an envelope	cKH]DG2
an hour	;<=R5]d
an ihrem	<g:W<F2
an initial	eHNFGMI
an invoice	R>GALa;
an offence	EgNJCCG
an sie	7>Mj=C<
an uns	UYCDXD9
an ⏎	M:bFNT:
anbei	bEM<IDE
anche	?ZbBGMF
anche per	=4hB@GM
ancien	BRFB7Hd
ancora	iDCAY<:
ancora fino	A9GJfI<
and .	U/QRG<X
and addres	G>LFGHg
and after	?]XEE]6
and again	J;R>a?N
and all	?CPZ_7D
and am	CGQ??Df
and any	aJ?HRHD
and april	a>@@/SX
and are	[MWPSD<
and as	?]]M@M:
and back	J>I>SYU
and benefit	<FHLJIa
and bring	CaNE4:Z
and by	P^IJET?
and can	X9DC?Gi
and collect	=0ZDaMT
and come	_BD7T>S
and content	>@W[ZK9
and cost	K=[UR=L
and december	O-KHO7j
and don't	a3LGUV5
and ends	:g1EXDS
and february	#@:5Uaf
and final	TTCQVB=
and for	7X:FTHa
and get	5>@+4uI
and go	]>NB^J9
and has	f?SB=HP
and have	bW5G5SJ
and i	aBOa7<J
and i'd	AYYY=GG
and i'll	V-IgMW/
and i'm	mID>AF9
and if	Y5[A^<6
and includ	X^e08A+
and insurance	:VFECXY
and interest	f^Q66E1
and is	d=jU%8N
and it	X?LLUIP
and it'll	CGZSD_:
and it's	QbTQ8F3
and jan	cEM;6^@
and january	F->L1Vg
and june	83bFeL7
and keep	ILWE?a9
and last	Ed<G@ML
and let	<aNSKGJ
and look	X>SHHYJ
and mail	RdEC;HG
and march	82O*SSu
and may	Z9VB@_G
and mr	aUC049N
and mrs	?Z?OWRI
and must	HUGZJZ5
and need	Y2R6:@h
and never	kULC5I?
and no	NdF2QS<
and not	T[O593R
and noth	VA>Ta=L
and november	R7GUWCT
and on	N@=].>]
and only	G;Q[ZAS
and open	K@JE;Df
and other	E<WKLLd
and paid	<DKHgGK
and pay	UJK1)fD
and pm	>FTHIHc
and re	R=[F7TV
and remov	YJLISG@
and renew	H1bMBKN
and reopen	;>YCVYa
and return	US799S^
and roll	K9gNMNB
and runs	6eVGQK5
and send	9]?0]8X
and shall	9QZZBJS
and should	4AHuO67
and so	XcHRM>%
and stop	;WCI^<O
and take	IZL_NN&
and tax	CGMFLJc
and tell	6Q=UP>^
and that	NCV=Y;Y
and that's	9bCTa9&
and then	UVTAT-H
and there	@AGKY@]
and there's	B;M?KRf
and this	N<FJdKG
and two	GYO?^B:
and we	VX]Q?FA
and we'd	Tf>F=M9
and we'll	N:M@+tE
and we're	;>U^@Fa
and will	%9Vf[NZ
and would	f<ERFI>
and you'd	P[R@@BN
and you'll	>W[?-E_
and you're	IWZa/;A
and your	Vf14UDD
and ¤	_8j^;21
and ⏎	hHL;G:H
ander	bDZ2E;H
ander wordt	W@eDBL@
andere	QLL=[DJ
anderen	II8@aUU
andernfall	]V[=8A0
andernfall wird	PaTA>J9
andina	]DOX5IS
androhung	dKALFOL
anfrage	E>aBAb8
angabe	JCDEJJa
angaben	C?7>TJb
angeben	gEICJL;
angebot	#G3-+wO
angebot ⏎	8AD?@g?
angekommen	LCITaC/
angekommen .	TH6XXE7
angela	@C[KUNV
angepasst	DPDZ]H:
angler	AHKB;<a
anil	TTI<SAL
animal	^eG806H
animal servic	?eJHDEC
anja	RP?YVHF
anke	aY?X%?Q
ankündigung	cCFH@JW
anlage	[WJV<NF
anlagebetrag	6cWA<S=
anlas	ME[HYM=
anmeldung	>8];T]P
ann	QJE>JAa
anna	;cJH?GA
anne	aUH>9BS
anneke	?@@:X=c
anneli	aa-OAC@
anneli ⏎	O_BQS9@
anni .	?QNQZUL
anni e	JBdOJOJ
anni ⏎	HC[G?JZ
annika	JXE>A5_
annika ⏎	[YJT>DF
anniversary	S_LNJL>
anno	=:iBYQJ
anno .	J?iCTG0
anno a	OSTJ>Y=
anno e	MYLI@KT
anno in	HGaZ;L>
anno ⏎	E;NDX@Z
annual	CKR7PEf
annual assessment	hLMJAM>
annual benefit	HFL?HLa
annual fee	e0G8YY*
annual general	>OYDGL[
annual leave	@YBcCK4
annual meet	L9@:IBg
annual multi	BaRKKK:
annual pass	QeSG><<
annual premium	QIZB7KX
annual rent	OaAFAKG
annual statement	4@F52Et
annual travel	AL9LAXY
annuale	UKg9<7,
annuel	RcS=M@3
annuelle	LGX1TOU
annuelle :	T5a6SGR
annuelle ⏎	9<TG?Fe
annuity	6LMi?LI
annulation	<:>VNQ]
annuleren	X?IE/Bc
annullata	9A>?qG?
annullato	<:0ee?5
annulé	5/TadBN
annulée	E:=8cBQ
annulée le	8LMIfNL
annulée ⏎	4KIGlJE
annuo	<QcDIIP
annuo ¤	<>bKUMJ
année !	?<VC?Gc
année .	JZZHQI3
année et	@NVLJMV
année ⏎	VC>VNKT
another	Aan7K0=
another insurer	8Y>K^J:
another month	>ImJ>I7
another one	XGQDaB8
another season	>]VLIKB
another six	NAaMKLE
another twelve	P<eLJM>
another year	MDf;E6I
another ¤	eLGHGH@
anouk	VZJQ<C8
anreise	FA=<U<b
anruf	;]ZB?Z0
ans	Ca;W=R[
ans .	<IN_YVF
ans ⏎	@XI@1Na
anschlus	]VEFE[:
anselm	BYNU^A:
ansonsten	?@cFDa=
answer	DFKK3Pf
answer within	UP[LHL=
ante	cMWV"KE
ante .	QGA:XAa
ante de	hK[J6E5
ante del	]HT["PH
anteil	R3Q2_8O
anteil ¤	K@=?e?=
anterior	]LO6KNK
anterior .	_BPANJ=
anterior ¤	VFVBSJ8
anterior ⏎	LKMD<Na
anticipación	NPcH>J6
anticipación .	TVRKGL?
anticipación a	AGfONOG
anticipato	XEWHNJ?
anticipo	RGg;QD5
antigüedad	@BHbUJ8
antiviru	-]]D3Aa
antrag	=W>^C1U
antrag auf	Ma8O]<+
antwerpen	Y<KA8Gc
anual	jDf79<2
anual de	[<]LBK>
anual ¤	:Z]FRG:
anual ⏎	>T]LHN>
anualidad	:FeMDMR
anula	BGTVYM@
anulada	.68TlBT
anulada .	7IFaaMC
anulado	<D<@mHC
anwesend	=ADG?Ef
any	;O>;ToM
any branch	yHE>3<2
any day	:=ObTAB
any more	>JB<_<a
any of	;RKZUWE
any other	E>;MJa^
any paypoint	q@GD6H@
any post	e^DB4F@
any time	DKJ/RZX
anybody	Co<S3<L
anyone	M8@NAjJ
anyone who	J2LS=aR
anyth	GD=PW?[
anyth .	"/@@fBm
anyth and	E8@b9N^
anyway	I]QHAN?
anzahlung	h,3LLG"
anzahlung erhalten	aHI:HB@
anzahlung ¤	WD>YV5;
ao	AEQd<LG
aoife	MP_TOD9
août	K_NRT>/
août ¤	NIF[JE>
aparte	I>OFaI:
apartment	CVW@LSK
apartment ⏎	MJ]F?FR
apellido	EaB?9DQ
aperta	jE<@5CE
aperti	YMBM@^@
apertura	A@^EYW?
apk	2c9CECW
apologi	4FL^SG]
apotheek	R8HQUFD
apotheke	:G>c:Z?
app	ZKWR?IA
app .	PPXc2K=
appareil	8V^H=ER
appartement	dE7RQ;2
appeal	BE9"mMS
appeal .	MUG>JaN
appear	U,@6ZRY
appear on	_7O=aC4
appel	c@U8QE2
appel de	iG@<KG4
appli	NaUCPa1
appli .	WM92<aJ
appli after	BeKGDJ@
appli to	^LK>I]9
applianc	BHDS3XY
applianc ⏎	9GHC;Z^
appliance	5j>>XA/
applicant	,;D[5Mr
applicant :	7=Fa2>h
application	KP;L*Hh
application for	gHJ3EFF
apply	AURL9aK
apply .	4:cWMc@
apply again	^FC?BJV
apply for	SaVV04<
apply from	L:BBL[]
appoint	8<WJJFg
appoint my	;@KJJGh
appointment	=?C1"Ty
appointment .	B?KHDGe
appointment is	FEFIDHe
appointment on	B<LG9Kg
appointment ⏎	HDILILa
approv	3=CuKTG
approv .	B6CTC[c
approv on	VQIX;HN
approv ¤	3ALjUB9
approv ⏎	7KGmP99
approval	I]DPPX8
approvato	J>A>PFb
approve	TOFB@F[
appuntamento	CMKH<Jb
apr	NE7HJR^
apr .	5HHYRCY
apr jun	j?HAFI:
apr ¤	ZHIWEE<
apr ⏎	T[=5RKH
apre	=V_KAH<
apreciada	P@TY;MT
apremio	dGHJCLG
april	HORO=8c
april .	0YaPL:T
april :	+CF8pGc
april ;	a;IDEWF
april and	>;R0hZH
april at	>8^JLMb
april en	LXQKTL8
april if	8EVJDM_
april in	:0TDHZa
april to	:CAY;Te
april your	@IZW1DV
april ¤	]4IQF9O
april ⏎	?SVP,:d
aprile	;VU6<Ma
aprile .	@ZVA/AQ
aprile e	MM[MHN?
aprile ⏎	GMQDT]:
aprobada	NIQAZL?
aprovechamo	G@[OZOK
aprovechamo para	G@[OZOK
aprè	a[OW@G#
aprè .	@ARJ[IR
aprè la	dNQN?LB
aprè le	FoDHJ>&
apt	IRR?SKT
apt ⏎	J@LDSM]
aquarium	SGA;QHU
aquarium .	RII;DIW
aquí	XCS<EXN
aquí .	aQ?G?a:
aragón	=?RVVLW
arbeid	XZ<BT4F
arbeit	JT:POFV
arbeiten	KO9BDFd
arbeitsprei	;eP4I9J
arbeitsvertrag	@i<>AHF
arcade	AOMZNa@
arch	M@EGSKa
are	VYI=>HY
are .	JBTNP=[
are a	CO@;O]R
are at	9aKJLZQ
are chang	CJa@9F[
are clos	J^XUAH6
are coming	?8YJIGf
are due	V2CR'3f
are entitl	4XKYCKZ
are free	3XLB=?_
are given	W@BA]CH
are giving	6OEHXKX
are going	;SFIIc;
are guarante	QYWOKI@
are hereby	d8KJ?JP
are in	N0La_C>
are includ	JQGA[W9
are kept	VUODC<S
are no	8Y88b7T
are not	IF]O_4J
are now	]>]EBFI
are on	Q']6T>b
are over	FcE?Y=9
are paid	ZRD;Q@L
are payable	V;QV3?O
are protect	6_>A<@[
are ready	RNJ7U;Z
are requir	]OBX3?L
are review	FHaOXN<
are send	:;Sc>VI
are still	LESL]W/
are the	<8Za@D]
are to	GFXg8BA
are up	Sj?LBJ7
are you	8VCG=b<
are your	ZCY<MIR
are ¤	h=>1]J+
area	9EUV-_a
aren't	La@CY=G
arequipa de	;KYGYMN
arequipa ⏎	ZVJF1EO
around	:GIESHd
around .	WSPK@DR
arrang	aQ@3;Aa
arrange	Ha>BSCN
arrangement	QE=BaS3
arrear	f-CZS<#
arrear of	A@MOfI@
arrear ¤	cINY6J;
arrear ⏎	dKLDCMB
arrendador	UUTJ@MG
arrendamiento	?[TJRL7
arrendamiento de	AQXLUM@
arrendatario	AURMWN@
arrest	@>HFDbV
arriba	HaLH8UJ
arriendo	FhRA8G,
arriv	<?HeT"S
arriv by	V8DO2B]
arriv on	6Q8Ua5K
arriva	9H[eI?>
arrival	D2BW06m
arrivare	];MB6DV
arrivata	U7MQUX4
arrivato	QR:QNIR
arrive by	Q8Cb6>C
arrive à	:cN@;FO
arrivera	C[O]@M?
arriverà	=;J^UJX
arrivo	J;:OL<f
arrivé	D9FY[GQ
arrivée	4MGHOUZ
arrêt	O6^HFB[
arrêter	M9oN7>6
arrêté	CDID@Me
arrêté au	CDID@Me
art	OMWG@BV
article	TQRD=FT
artigiani	D=QRFBa
artigiani ⏎	PMD@9F^
artikel	HRQR=]7
artículo	?TWMRKB
as	[3FCg<Y
as a	H;OPgGE
as agre	PV=WA=K
as alway	F)aaFCW
as at	B:F,1Bs
as before	J%>7l9Z
as ever	B=[LHFb
as it	Q,OZO:[
as last	S[@H^H4
as long	>MW;W5_
as much	?aIGBEQ
as normal	=;EAKJi
as of	SAW7]X:
as on	D<LD^LP
as per	[OU7V>B
as request	J1>:oF7
as soon	QFXE<ZN
as the	aQNY;Y0
as they	?>CB@Dj
as usual	Q1>NK?i
as we	QZSQ->R
as well	P3ac?X=
as you	H8FOhKM
as you've	KB@GdG=
as ⏎	hCJ8+FU
asamblea	IBLF>Kb
asbl	_HVY3M@
ascensor	Y+M4Z>W
ascensor .	[JJI@MT
asegurado	>PcTTE9
asegurado :	F=VXZKC
aseguradora	GcBNVD5
ash	aEKD8PT
ashdown	=ZIRTBQ
ashgrove	aDEP9@V
ashworth	?hDN<]6
ashworth ⏎	CjDRCK<
aside	B4BSST^
asilo	P@FD[CC
asilo nido	P@FD[CC
asistencia	:[X?XI?
ask	]XNS>H;
ask at	H]CTVE=
ask for	sONB#G9
ask the	QZDY@I:
ask us	L<QWJ<Y
asked	A7J;l*b
asked .	PP?LWBJ
asked for	F-=Fd7c
asked to	OPaBcA)
asked us	TM49RBY
asked you	=CF8gJY
asking	+Aa:m8R
asking for	9KA>h?N
asks	RcXM38D
asks for	UaYG;E?
asociación	b;XF7HR
asociación de	eAPH:KL
aspettiamo	F8RAHEb
assembly	D?XIMVY
assemblée	Y>YF=JK
assemblée générale	Y@[G=JG
assenze	I?HFYMZ
assess	ZYEF>ER
assessment	e*BDPFZ
assessment :	R;KHUHd
assessment statement	aNNI9LQ
assessment year	?DMVMM[
assessment ⏎	a@FOHFI
assessor	B>KZCU_
assicurata	FO>BHLd
assicurato	UHNS?MW
assicurazione	WZF<MG;
assicurazioni	LYD[G=F
assicurazioni monviso	a6@DWJG
assicurazioni san	D[MZ@IC
assicurazioni ⏎	I^AE<IX
assistance	=fHSC?L
assistant	JQC[?IR
assistenza	EaTKDR7
association	I7QLgGH
association ⏎	WCQM[9A
assunta	SGGY<IN
assur	8Y>UTGM
assur :	JHJZVL=
assur shorthold	?]FIGMM
assuranc	JTNYJV*
assuranc du	LFUXHV=
assuranc ⏎	[]AG6H>
assurance	BRZHW=P
assureur	Td=CME9
assuré	=d[>RD3
assuré :	?aRCVJ?
asunto	DUSEd?"
asunto :	@VTFe?"
así	?SPY_=&
así que	?a>OfA1
at	KMFD;Ti
at %	Zf7HJK/
at .	T9I5+>q
at :	Q=M1C<u
at a	Z_[I,M=
at all	OI<@]NP
at am	KF?35Hm
at any	cR41?QX
at december	=SX9ADc
at home	JDL:<Og
at it	VJL]>HG
at least	P=hEALQ
at maturity	UHW[=I=
at midnight	9aCND^9
at mine	3TWBAEf
at no	L;R=Sh?
at noon	SYP=LY=
at once	S<AaQB2
at our	MaOS)a:
at p	SEDH;YY
at pm	@HT,^/]
at present	2aA=S@a
at reception	cYGF9T3
at sharp	M@HHJC_
at this	@4>F]^T
at work	BnIYE@,
at your	OG7[M7X
at ¤	U=z7CAE
at ⏎	:/KVR@j
atelier	U^X5?;D
atención a	M<VNXOW
atención al	RaOS<I6
atla	O6IUZ4@
atla des	LDK4aCT
atm	:DDD?Ii
att	a5I:V>?
attach	cPIOE94
attach .	k>F7@C7
attend	I53_DMa
attend .	?>I>LDd
attendance	C8GAIFj
attendiamo	gFMA:LG
attendiamo il	gFMA:LG
attendu	a6:8K>]
attention	8Ja@8dK
attest	H[C>ZC:
attestation	*kAK,;W
attestation d'assurance	<^JG@FQ
attestation de	<L@R<Fa
attestato	>l>B@E6
attestazione	6TNFiB;
attiva	WXO;CU2
attiva dal	K]UHBE?
attivazione	H;?FPcF
attivo	_3gDAIB
atto	fNMJ@NH
attorney	cKA7BXF
attract	d;C4O;K
attract a	[IJCZB=
au	IOMR3Sa
au .	c4LLNRJ
au avril	TB?JXWN
au bureau	NEF?WDS
au comptoir	l>TF8I>
au delà	jc:A6A4
au dos	]RVI;GL
au décembre	M[9a0;O
au er	A6XG<Wa
au février	;@J13h_
au guichet	VeIB;C0
au janvier	_AUELN<
au lieu	5UIPKaM
au mars	C3Y6]AY
au moin	TRbKCL;
au même	==PFYJY
au plus	TIWY1GF
au tarif	DTSMWK@
au titre	@VLH^JB
au ¤	?=><8Cj
au à	=]WIELI
aubin	cEGFCLQ
auch	aEQ?D@U
auch .	:G?Z?Lb
auch im	A;jG?K>
auction	NKNX<XG
auction on	M>HZ:EW
aucun	>_/7[KT
aucune	J@>[VGR
aucune démarche	IA;bODU
auf	PNHl:[,
auf .	ANQ=aAS
auf das	h=L_'D.
auf dem	eKELK8=
auf der	YWKDOK6
auf die	TXEWCJ@
auf einen	=ILE]ZA
auf einmal	kHHFAOB
auf ihr	#^:n/?;
auf ihre	UQLN:[4
auf ihrem	7<>j=X>
auf ihren	C@@UR]Q
auf sie	^8S<@];
auf unbestimmte	S:aMOKD
auf unser	lHE@@JE
auf unserem	oH;B;KI
auf ¤	JQcE>K6
auf ⏎	N:B_HFJ
aufbewahren	8_ACOA]
aufenthaltserlaubni	@o=III7
aufforderung	a@@E9J]
aufgehoben	;@FBUNd
aufhören	NUXG:GN
auftrag	PDVO;^L
auftraggeber	WHGE<JZ
auftraggeber :	WHGE<JZ
aufzug	NTRD>CR
aug	?ZI7>8]
auguri	3HSBP^O
august	=EBBV,s
august .	.GNNY6c
august :	VJN=]G;
august and	PM;WWCJ
august at	5Xa@aIR
august or	]@aK@J=
august ⏎	D?==@;q
augustu	Q5V[5<T
augustu ¤	LAI^<FB
aula	<8C<KDk
aunt	3MS]4;_
auntie	T_I7K7E
auparavant votre	JBfOJMA
auprè	[IVINM>
auprè de	YJVIOM>
aura	>HX[Q8P
aura lieu	T>TEW;Q
aurora	=>K=E_]
aus	L]EVQL=
aus .	La7]<;N
aus :	9CHl;JA
aus dem	J2b;NCU
aus den	UZOLBN=
aus der	TDX0[BF
aus und	CJYIaM<
ausgabe	9Xe9NE9
ausgeglichen	UB98dG9
ausgeglichen .	WCE>aL<
ausgenommen	L^HD?P>
ausgestellt	4m8768J
ausgestellt :	FjDGED6
ausgestellt ⏎	GbHJIE>
ausgleich	l=B2MB4
aushang	B^:?;>Y
auslagen	gLIKBLK
ausländerbehörde	@m?JJJ7
ausländerbehörde ⏎	CgDKJL=
australia	7OOW@ZM
australia day	B=QFFaO
austritt	2KgBNDR
auswei	EZPR,8L
auszahlung	"=.~"P"
auszahlung ⏎	7T>e@C;
auszug	MSUN;LP
auszug aus	VaTJ?M7
author	8BKbBOa
authoris	=ZRCUFP
authority	Bg>VCAN
authority of	EAGXBLb
auto	QFY>]2L
auto debit	5BLIlKE
auto loan	b=B5JEX
auto renew	MVKAT2J
auto renewal	51jB]60
auto ⏎	FZ6V<FX
autohau	Oj61J9>
autolettura	WFBI=FZ
autolinee	U]DG<C?
automatic	8ZE=aNN
automatic renewal	?b5H7H[
automatically	R<kPG?E
automatically .	XTZ?>AM
automatically for	?=iOKNH
automatically on	H>[F^I4
automatically unles	RAaNGOG
automatico	08pQZC/
automatico .	B[WEZL;
automatico ⏎	G?aKGHH
automatique	I7bBaF9
automatiquement	=D@Z1Ei
automatisch	JDa2XO-
automatische	=SV:b8E
automatische incasso	D2D?j=Q
automatische verlängerung	EaKJBIA
automática	/:vCCA;
automática por	>7kMJK@
automática ⏎	AFbKEKC
automáticamente	SDYKWM8
automáticamente por	V;SMYN@
automático	)?Y<vD1
automóvil	LY@GVHH
autopay	/N4"|,U
autopay is	SCH>[C;
autopay schedul	.ELBs8>
autorización	C^A6ZMR
autr	N:QH[VG
autre	_dAD6F0
autre avis	fCHLCNA
autumn	GLT]P9I
autumn term	[>?W/CP
autónomo	KZ<W?JX
aux	0IPUIMh
aux même	>8XFBLb
aux parent	?ATI]GS
außer	<4MA;Dm
av	VS8O1Aa
av .	fX<A.GV
av ⏎	<KMe<HA
available	VZB3]G7
avant	V@VH']W
avant .	=_=GaBS
avant cette	T]LMFM@
avant l'échéance	V:bNIL>
avant la	K=jJ=K?
avant le	Z=TP"aV
avant les	WXUJ@MK
avant son	RaHOKKG
avanti	OEjG2G5
ave	TTBIC?S
avec	PXLKHV>
avec la	NZ8EWZ<
avec le	m_<84>>
avec les	GPL=@[T
avec nos	1X]IRJC
avec nous	@?aJaH>
avec un	US_IBF8
avec une	=SX>UGU
avec votre	<c6Y>R3
aver	9ZXCXG?
average	;TUW3>^
avere	PQX=PFM
avería	RTN]=LD
avesse	WE?N[OL
avez	H=TW]BF
avez choisi	ODJ;aJB
avez jusqu'au	_BK44@_
aviez	;<F[aG5
avis	_4X>-=e
avis aux	8N>FGDj
avis avant	iMLMEJB
avis d'échéance	hQQ8BH2
avis de	[8VK;FW
avis des	hMML=OJ
avisa	MQMW;LT
avisando	W<aMHN@
avisando con	W<aMHN@
avise	CNLE?H^
avise ante	==SGJLb
aviso	Y+P5RKa
aviso a	ABBEBEe
aviso de	X>^BSAF
avoid	M=h2;e1
avoid a	L;=GXa>
avoid being	6WaL?@F
avoir	TFLTS?0
avoir n	3?JgLF>
avon	?Q4SJ@f
avon bien	DU;ORJS
avril	JKYY0JW
avril .	@TWULDJ
avril et	=aEYTSN
avril ⏎	_R^;,TF
avrà	TPRHQI@
avv	WH;V9DQ
avv .	WH;V9DQ
avviene	8WMG^KU
avvisa	G<RIEDb
avvisare	2Y_C=DO
avvisi	KS;><<f
avviso	e@A.R:S
avviso del	]TOG;G@
avviso di	^/L;SDX
avviso ⏎	R@BHEH^
avíseno	53jCEDS
award	"U<y@JI
award you	3?LeX@I
award ⏎	;BLdCLN
away	JF;5O[_
away .	MY2MPFQ
away from	OAI;aSS
away on	YaFD7?G
axs	bWNM>KJ
ayuda	DPJ_7=P
ayuntamiento	OU:WK?N
ayuntamiento de	OV:WL?K
az	Ud:EMB1
az .	Kd=7WD3
az sint	ZIHW>NG
azienda	a9@50=c
azienda sanitaria	TBEH@I[
azul	J9a>ZHO
azul ⏎	>CaD_L?
aïssatou	TTNS?KC
año	O;kMEBF
año !	?UJYZGB
año .	KLdRDE<
año más	EFhJDK7
año salvo	SA>JRLd
año ⏎	P7_TRE5
años	?aLEKZM
años de	SQCKSX=
años ⏎	9ZSDH]J
b	R^:?EAa
b .	GOH:[HS
b :	KIE4I6c
b b	=ZREXU6
b c	UeAGBG8
b f	;JJ?_JY
b is	TNEYVF7
b v	=RR^HJN
b ¤	i8IW5@8
b ⏎	VR;OG9[
baby	FNEa(C[
baby is	RCC=?<^
bacheca	;YQ@9@[
back	4L:ePO[
back !	Ia<;]N?
back :	91Q<[^X
back and	;NELST[
back at	EXO^X;9
back by	VUUV7M?
back for	Na7N;JP
back from	<XN8aY@
back in	SPFDS6V
back into	TUFX?B@
back of	X7GU=>d
back on	D?Pb<NT
back or	OQY@GJN
back the	Ga4j269
back to	DU7|80B
back with	TJFS@=W
back ¤	g<FJL>6
bacs	@DGe<KJ
badge	7gEC^J9
badge .	DhDC>Y2
bag	(VFU][5
baggage	;?IY@Sa
bagno	FVO:4_O
bags	K=6Q+Vc
bahnhofstrasse	Q8GAZCV
bail	<iZ9(=C
bail .	CcKLEM?
bail du	=BkIHM;
bail en	B]MNLL=
bail ⏎	@XXKHIJ
bailiff	VVIG>Z<
bailleur	IiB;IC9
bain	UPB>EVS
baja	E9cPX>F
baja .	CMGFbB<
baja a	S=;JeK<
baja de	B7J^^J;
baja ⏎	MVIZ/KX
bajo	M6OWZHG
bajío ⏎	dNOM<NJ
bakery	MSI[:[@
bakfiet	H]F=OBN
bakker	VJAML@W
bakker ⏎	F?GWSI]
bakkerij	EA>@DZa
bal	Xd?F1?@
balanc	l?H6-PE
balanc payment	_OO<8LS
balance	JQ?0a=V
balance .	3MEFg4V
balance :	6aC7r9&
balance at	SZQ@:CY
balance by	fFLCJI>
balance due	mAH1:EL
balance for	dMOK?ME
balance forward	8BWCVC]
balance in	T;GEJJa
balance is	_6BH^B.
balance nil	9GOEkO>
balance of	hNJ??Q+
balance on	7FD.T<k
balance owing	gNLKFN?
balance to	XJN>aI?
balance ¤	S4CKFCa
balance ⏎	R1D#ACo
balcony	]BII=[A
bald	J_EDWI<
balie	NXD:R=P
balie .	UaREBJ?
ball	^8KE7Ab
ballarat	GHP?G^Q
ballot	>0E94?r
banca	@8GDSQh
banca del	=@W;KFb
banca delle	9=EC_K]
banca popolare	:Y<@JGa
bancaire	=YFXZB5
bancaria	L:Z;]F:
bancaria ⏎	:KLDiNF
bancario	gNNM;ON
banco	^QGCA:T
banco del	=dY?:E=
banco el	PbXC<GG
banco nos	aD9CZMB
bancomat	1AK=nFK
bancontact	4OOLh<2
band	QH=?XMP
bank	V96dONJ
bank .	RQ9WV7@
bank :	OZGRS>6
bank account	.3Vnc9,
bank by	@>Em<O>
bank can	IHMd<KC
bank credit	aMOAHNF
bank detail	O=BdFU<
bank holiday	CQTc9DE
bank ltd	=@NOVJa
bank on	l.EAMA1
bank sent	kAC@:HD
bank terrace	WWJB@X<
bank transfer	X:A_HR+
bank will	^;D63c7
bank ⏎	(_EN;^_
bankomat	<CK=dHS
banksia	JBIKaC<
bankverbindung	DE<IcF@
banque	PQ<;F:b
banque du	I=DA;If
baobab	_KCHR?7
bar	DLDEu87
bar .	O;JH<B]
bar bezahlt	8]L@_M@
bar erhalten	+>J6uD@
bar ⏎	:TTBd;G
barca	M]QD<A4
barcode	UAHLIb@
bari	M@R]1=W
bari ⏎	W=Ya<D9
barn	VX;*>aA
barn ⏎	N@LD[[>
barra	TAP[?JC
barrier	CaFDX?N
barrio	?TNFZIL
barrière	D]PJGI@
base	b9PO'IY
base ⏎	S8PR<CP
based	^<X99I^
basic	3PLl"9R
basic pay	AGNM@Ka
basin	BaE@^JI
basisschool	^:<9E9^
basisschool de	^:<9E9^
basso	LTWHQL@
basta	_PY97P,
basta una	OQUH<X>
bastano	YPJD6aG
bastien	Ia>QRI:
basura	T?BA^I?
batch	W6CX>TX
bateau	LYSLQN@
bath	HZP=UGH
batteri	Ua>F;?K
batterie	DY>LSFZ
battery	SMO46UU
bay	PMQCP6T
bay ⏎	?F]GPHV
baz	a@J@NS8
baño	JCG8Md:
bb	?FGE^IK
bd	7LCBU?]
be	RY:ZHGQ
be .	F?IWMLU
be a	NaCG:?P
be able	Wa=@7S>
be accept	aNMHKL?
be added	QEKaCL@
be at	>8OZ:8j
be auto	<LUIbMB
be back	M1@UV9c
be bill	Q]X3;BP
be cancell	vQ.0%EC
be carri	BXD?@E[
be charg	?Oc'e8>
be claim	DTG=gM=
be clear	jFLA>HB
be clos	J;WFPD_
be collect	K4VXZ:S
be credit	D/EcH>R
be debit	)QH2tE4
be delet	9_@@;b<
be deliver	:KDK3[a
be disconnect	I[Q?_>4
be empty	5nDFAE3
be extend	BWaHIM=
be given	[[AO2P=
be grateful	r9F::C;
be hand	aFFC4>[
be held	[9S:CRS
be in	[2Qa?:M
be issu	CUQaHA9
be kept	RJM=WCW
be left	_LHQ=FG
be levi	ICKEGKa
be lodg	pC?M:A6
be look	Ph@HJJ8
be made	JG?gU@0
be mail	R);[a>R
be no	4FYY;?d
be oblig	hDL<EGE
be off	1GL?<4r
be offer	Jd@EBBK
be on	@T8PKVW
be out	3QC857k
be paid	i+@q-E%
be pick	B8WYHHc
be post	B:TdXA4
be put	bW;S%Z.
be read	^@U?LJP
be receiv	bCFHBW?
be refund	7.WcPBH
be releas	@8Bb]DK
be renew	7I]8a9P
be replac	>JXECFa
be return	3RPfKBM
be seen	;GD]LSS
be sent	aCQb@??
be settl	g@H<5Y=
be shut	<>MGFIl
be sold	UIXF>a=
be suspend	UHMDB];
be switch	@U>@TBZ
be taken	FKO,kBK
be test	KaKNNK?
be the	JSWC=KR
be there	44F_WBa
be used	%i74OET
be with	N"^bF,S
be your	MfACNE8
be ¤	BY;0TO^
be ⏎	4JX]_A=
bea	[:NWVA;
beach	[XK;15U
beachten	G][JDG;
beacon	<MH;PBa
beagle	Ki>H1HH
beagle mix	LbNKAI=
bean	3MW1*[]
beantragen	UZS926F
beantragen .	Qg.C>=K
beantragen sie	EaBLHLL
bear	XHE58]N
beat	A5X@eUB
beatriz	_aB>OE6
because	J]WaMI%
because it	aIFDQI@
because of	;NEg.[C
because the	[e=EI=/
because you	94VWgFQ
because your	Ke@^0B0
beck	S]FEYG?
becom	=bUQ7X>
become	MSGI=VR
bed	MRIZ4SM
bedankt	G(D/YQ_
bedankt voor	U3B9R>]
bedarf	JfEI>K:
bedarf .	Df=JGL:
bedd	:]JDaY5
bedenktijd	VY>HGZA
bedingungen	KGAEQDb
bedraagt	^PQQ8I;
bedrag	Z:<ZZ=7
bedrag :	AbM:EJ[
bedrag af	8:X=fKL
bedrag binnen	OML]<NI
bedrag over	[JD_<KF
bedrag rond	RcH9@MH
bedrag staat	DFFf8LF
bedrag uiterlijk	ZEEZ6JC
bedrag van	YCVWHM=
bedrag voor	fBUC9KA
bedrag vóór	^DET?H@
bedrag wordt	?IGX^KD
bedrag ¤	>5>[c94
bedrag ⏎	T:J[TB6
bedragen	HMPL;Ha
bedroom	<9==Fe]
bee	H@[GLD]
been	HW1GeRC
been .	eGHB6DQ
been a	:G>P[TR
been approv	_NBJK@G
been award	4AMo@F;
been cancell	3:aUeK;
been credit	I<K0]@[
been grant	CjKY;K4
been in	a9CF_D6
been made	Y=FDQ@S
been offer	T9LF?Ae
been on	Y[RJFI;
been paid	^I@TN?B
been paying	BfIS<@B
been receiv	c=a;4a/
been renew	NI5>VCb
been select	BHNBFe?
been taken	5BI^aEX
been told	HMF=ZGV
been withdrawn	;BMYcI2
beenden	]5]J=IA
beendet	@AA?jG6
bees	YHN[;EK
before	]PN<;f9
before .	S,;OcJa
before and	>8@Bbd9
before april	B;<1U<o
before december	Pb?<DPD
before departure	>EM@iFA
before feb	CNY@>ZE
before february	M/LK?t7
before i	mQA?35:
before it	A_TAWU&
before jan	_CBQ?TO
before january	O@[J=^J
before june	G_TF=D;
before march	OUWB)Y?
before midnight	CKJ@Qd=
before or	PNA?EVQ
before september	ABfYBJ7
before th	O>_KDKO
before that	8vI;P:"
before the	]H[5:SK
before then	ao"-77Q
before to	VBF>>TY
before we	M;TaNQ+
before you	k-MAQ3P
before your	>UaQ_D-
before ⏎	^X?@1XC
beforehand	E_]8V3E
beforehand .	@Ka=bAQ
befreit	SDG<aG=
befristet	.v476?A
began	CaMNH:P
began on	6TNX6@a
begin	RE3LMMY
begin .	X5>aYB@
begin :	O[D=9HQ
begin february	f>WA=>B
begin march	WUIY?B@
begin on	-?AQ0aj
beginn	QQS;C1Z
beginn :	YA5N9Aa
beginn balance	:EJ?=Lg
beginn uhr	?dVHEF1
beginn ⏎	9TdBSF:
beginnen	OFE@RJZ
beginner	LT?POPL
beginnt	=R?JRQ]
beginnt am	=]=>BU[
begint	TAQD:ZO
begint op	B?VKD]L
begleichen	{>L4+C8
begleichen sie	mIDE:JF
beglichen	D]4GfC%
beglichen .	5N<?kJ7
begonnen	;8eFKHV
begun	)SSXa94
behalten	,]RNSDR
behalve	I=XKYLN
behandel	E;M>a@U
behandlung	T=>MZFI
behind	dM9@>UI
behind .	g9E@MH=
behind the	><=QL_[
behouden	?>mNBOA
bei .	TObL6GM
bei allen	aDXHEL=
bei der	;GBjRCB
bei ihrer	;JKBhMC
bei mir	T_:P8JQ
bei uns	[LKGQ=L
bei zahlung	pEID6BE
bei zahlungsverzug	eJ>NGOM
beide	8MU>fHG
beiliegendem	nF=D=JC
beiliegenden	a[ED>J<
beim	Q]PD4BU
being	UUQZ:;J
being a	a3ZEW?>
being charg	SHcH8IC
beitrag	YHO+Z>D
beitrag für	eT<GNG>
beitrag von	hDHI<KG
beitrag ¤	IVT>VE@
beitragsnummer	[@E9ZD9
beitragsnummer ⏎	eCI;RE:
beitragsrechnung	^>?ATI@
beitragsservice	]CI<[E:
beiträge	VAW1UEN
bekannt	EYBXXL?
bekannten	aONMCON
bekannten konto	aONMCON
bekanntgabe	a@@ERL>
bekommen	LHFg)/N
bel ons	Yb;MAW5
belastingdienst	_DLS:MH
belastingen	LAO9_B=
belastingen ⏎	NCF:]B>
belastingkantoor	O?Ed/D<
belastingkantoor oost	LAI^<FB
belastung	>7R@p95
beleg	M,CDZGa
belege	S<<FJCa
believe	R^LVCG3
believe it's	FaIMMJ<
belkacem	Aa=H>IS
bell	JY?PF4[
bell fête	[WLNDN@
bell ⏎	JUG@WLS
belle	8CVUULU
bellerive	Ef@HLH>
bellinzona	BIJaQH<
bellinzona ⏎	BIJaQH<
belong	UXIMKG@
below	L?XFIaQ
below .	VRR5Ca3
below and	O<LAFDf
ben	V0SXBRM
benali	aAZB4?Z
benali ⏎	aO]>>F9
bene	B[TS5Z.
beneficiario	QL=ISN]
beneficiary	9IIa=D^
beneficiary :	KLJABKa
benefit	8H/mF-Z
benefit statement	ADKLFKa
benefit was	cFNP8M8
benefit ¤	5:Do9@N
benefit ⏎	R?DX0Ga
benhaddou	Kb@FDEC
bent	ZB4?YRV
bent .	RO>S<L^
bent u	UGE?SE[
benötigen	>D]A@Fa
bepaalde	Bk>CAI7
bepaalde tijd	Bk>CAI7
berechnen	lM:4:AN
berechnen .	]S?9?ER
berechnen wir	gDECBIE
berechnet	V@C?JBa
berechnet .	_@CG/Fa
bereit	JE?I_YE
bereken	aILJ@KE
berg	JMKDaDF
bergen	?BaCAMa
bergsig	jI>:68O
bericht	DRY?XHE
bernasconi	_SM@MF7
bernasconi ⏎	RMQFXL=
bernd	AbXG?G9
beroep	[EJBUK?
bert	JKE?SaH
berth	TJa,V5B
berth c	]<[@LD7
berth licence	OTaI;GI
berth ⏎	M]FCWJ3
berücksichtigt	ZCHQ;F[
bescheid	[4PfB;>
bescheid .	C=O9UEa
bescheid vom	JBF^RE;
bescheid über	LEHh=H8
bescheinigung	6EH=;Fi
beschikk	DDDS]H?
beschlossen	j?FO5@2
beschlossen .	cGFJ@D=
besluit	;a=?aHJ
beso	Y1G;S>a
besoin	YI_R:CA
besoin de	X?^VAG<
besprochen	SHPZ:ID
best	ER@aF=U
best wish	4TFXGF^
beste	:XGLXAZ
beste bewoner	<9@?<a_
beste klant	IUWFSK=
beste lezer	S>H=_E6
beste meneer	?a:Q=Ba
beste mevrouw	EYKZC?O
beste ouder	T3V?GC[
beste wensen	:VWJFLP
besteht	HKaCVG4
besteld	95Hp.<D
bestell	I67cT;@
bestellen	@EB:AkG
bestellen sie	>J:;Dl;
bestellt	J>Wo,90
bestellt ⏎	>AFe?C9
bestellung	D9;aJ@a
besten	]7KASH2
besten dank	UBTFRI;
bestuur	V:cFCIG
bestätigen	3J10cAa
bestätigung	DT@EaF<
betaal	~8Y'#;0
betaal je	MHe=I@:
betaal uiterlijk	eJLBCLH
betaald	UP)kE0@
betaald .	WB5ZFAW
betaald met	0:?Zf?1
betaald op	ML>j1A5
betaald ¤	WXHZ1H8
betaaldatum	U3>JV7P
betaaldatum ⏎	]EHUKG8
betaalde	<QBPK=a
betaalde termijnen	9KIcWKG
betaalt	aMC"X?W
betaalt u	oI7.DDa
betaaltermijn	Z9C,U3<
betaalwijze	2GJGnJL
betaalwijze automatische	4IKKjKN
betal	a:G:YK"
betal :	V59YaF:
betal uit	eKEMCNH
betal van	;aAC^K?
betal ⏎	gEHHALF
betala	iCH5:AA
betalen	n%<"a>/
betalen .	S<ID]HL
betalen :	jDC1FJC
betalen ?	aIIKBKK
betalen binnen	O@P@TGY
betalen door	FEH7aIW
betalen in	dKNH=LM
betalen op	_GM9KJG
betalen tegen	^LI=JG>
betalen uiterlijk	LEB?[AA
betalen voor	<?C7mA@
betalen vóór	e=C:F6:
betalen ¤	bHNCEAD
betalen ⏎	K?EBaEC
beth	_TD:;9V
beto	a?>>VFP
betrachten	XED>[GC
betrachten sie	WEE>aGC
betrag	V<CLfB-
betrag :	NBETUD>
betrag am	5@SePH<
betrag bis	gGHV3I:
betrag chf	V[?EKKF
betrag dankend	QDM@ZGE
betrag eur	ZCI?MHL
betrag ist	lE@:=L?
betrag nicht	cMMNBOJ
betrag von	TBCD_D;
betrag wird	/@NMpG8
betrag zu	dKJH>MI
betrag ¤	<ED8d[B
betreff	IJP7e=?
betreff :	IJP7e=?
betreft	HEONW<O
betreft :	JCP=[;Q
betrieb	FKHV)3a
betriebskostenabrechnung	K=L_RC7
betriebskostenabrechnung ⏎	OADYUD<
betrifft	O4TR_J8
betrifft :	^9WUAK@
beträge	LD@NaLA
beträgt	]I;[Y@"
beträgt ¤	UW=ZLF5
better	O]WJE3M
between	56EX"Ry
between am	9BS<>An
between and	I"URF5m
between february	5I:?>Qd
between january	59J>>Xe
between march	G?I[C[D
between november	;PYeBH<
beur	8GWf;HB
beurt	JAMA8>a
bev	I<K9W;_
bevalt het	?_RCEDF
bevor	^BS@@IM
bewaar	5XEMaAJ
bewaar dit	>aHQVGB
bewij	9n;:L79
bewilligung	:cN_8E1
bewohnerparkauswei	Bi=HFA9
bewoner	@P45>]a
bewoner van	G9<GUZ[
bewoner ⏎	@XHE;BZ
beyond	L{F039(
beyond the	XfF>CH9
bezahlen	s:G)=X4
bezahlen .	eLMF?M@
bezahlt	HSG[Y;<
bezahlt am	YSH6JEK
bezahlt mit	2FMbXIA
bezahlt ⏎	^[M7=HN
bezirksschornsteinfeger	^GFG9Ja
bezorg	BORUZC5
bezorgd	^FFW>DM
bezorgd .	aMKNFNK
bezorgen	DQaFFD?
bezwaar	G9LJ^DR
bezwaar maken	Z>BINIZ
beëindigd	aDACULH
bianca	EUU?UGL
biblioteca	@2(F;3|
biblioteca civica	O=FPHI]
biblioteca municipal	8JAAAEf
bibliotheek	BTD@H9e
bibliothèque	JY=?;O[
bici	WJ;IVKT
bicycle	4KASXBY
bien	NGKN];M
bien .	h8U92EO
bien reçu	2V;UYJI
bien vouloir	nEAG6LB
bientôt	AUV=UUA
bientôt sur	PMTJXH?
bientôt ⏎	C9QIVWV
bienvenue	L:>@>Za
big	FU;FNVN
biglietto	:@DS=@g
bij	OG;9FTl
bij .	cQO@6JL
bij de	^f9.NN7
bij een	bSEMDNC
bij het	GQP=IVR
bij laattijdige	YIWL<NH
bij ons	JKG9QS^
bij onze	>ZMJD]:
bij te	k<>;,XV
bijdrage	bJG?P:I
bijlage	MWYNCO>
bijna	BV[78>R
bijna op	EaPKHI?
bike	8a;J_HN
bilbao	CTP=_D@
bill	N@KM[GK
bill :	D_;RT=P
bill date	j<<*GEL
bill for	b;[7VM*
bill from	T@H?_G6
bill is	T7B-SD[
bill no	A=H;nKI
bill number	jILG8LH
bill of	44AY_VU
bill period	[HN=KMM
bill to	T/Q+TNV
bill will	@]E=[EA
bill you	7_X7RCN
bill ¤	^>XO7Ga
bill ⏎	B0Of+:o
biller	eJMJAMH
billet	PAAJJ;a
bin	@D;>f8a
bin .	6XBXeK9
binnen	i>HO=PK
binnen dagen	PMM@LZL
binnen de	Y>SHWLC
binnen drie	L;aRUE;
binnen eine	fGSA?HA
binnen is	eJXE5LE
binnen maanden	U@GLZMH
binnen tagen	fPO:GT5
binnen twee	JKSS;HU
binnen werkdagen	OIK]?MF
binnen zes	>>ZD^LU
binnen zijn	X2T?4XY
binnen zwei	[EWXCF;
bins	f9H9E8Z
bins will	X@JDSJC
biology	ACOIIMc
birch	VEM@B^5
birchmount	XBH;[GR
bird	9+PN?mL
birth	GUIA:Gb
birth :	<SKGDG[
birth certificate	a7MHCF[
birthday	RaP23LL
bis	PTXD.XP
bis .	QMM?6U]
bis :	AkN^2,=
bis beantragen	LSaAB=5
bis bei	a9S=SF6
bis dahin	fIA<UFG
bis einschließlich	SY]S4E9
bis ende	eGNAPD@
bis freitag	i1aL<E?
bis im	c6XA>BS
bis längsten	iLDCBLG
bis mit	TVEJ>IQ
bis mittwoch	Z:N>?>W
bis ohne	^DZI<HK
bis spätesten	MCLaCOH
bis uhr	<GQ3CPd
bis und	LTaLFK8
bis zeit	]?BC9Ka
bis zu	67@?AlF
bis zum	N?XE:]M
bis ⏎	4iP*LG[
biscuit	?aJ,_JJ
biscuit .	G;JIEX]
biscuit beagle	QbLK=J<
biscuit ⏎	>PAG[LQ
biscuit's	IDKBh@6
bise	XDTT59N
bise ⏎	[=RBAGW
bisher	D.DWQZV
bisogno	RdLE5J5
bisogno di	<l@JCM;
bist	5YVE]H7
bit	BXOTT7K
bit of	A[QZKJ;
bite	q@I@6C;
bits	VYUEGQ5
bitte	XT@.?Hg
bitte an	?bMUCN<
bitte begleichen	kHMH<KB
bitte bis	cEN"<9X
bitte den	;hII=NH
bitte denken	]A_J>L?
bitte nicht	2:H;wDH
bitte schriftlich	B7aXHMO
bitte selbst	iLLJ;NB
bitte sorgen	X@CB>Ka
bitte zahlen	X7E(=]T
bitte überweisen	n;>0TD1
bitten	a4>+S?W
bitten sie	mDH9?J<
bitten um	O8A9RA^
bizum	n,8RD=6
bizum ante	g>B=BB@
bj	EcC:R9;
black	MGKG>8g
blad	THD@8Gb
blanc	F>DFU6a
blanca	>=DbPEQ
blanco	;@Z=M[X
blanket	ASLVaH7
blatt	5aF?6Ga
blaue	>^[JBJ:
blazer	TCJU8[@
bleiben	>SGPD9a
bleiben sie	BYRUPE=
bleibt	U"lM;@[
bleibt bis	IBSA<Ga
bleibt die	G=PDXJX
bles	H4F1_c6
bles you	I8K8Ya@
bless	7AE=UeP
bleue	Z=D8QCU
blick	>PNM^ME
blijft	Z5a.IQU
blijft betal	gJDMCNH
blijft gewoon	GU7ETZO
blijven	:gE=M=L
bloccato	HZT>LZ4
block	TKI7YTL
blood	:LA707r
blood pressure	TVKI=JT
blood test	F;JHIKb
bloqué	Y:[J<KW
blowout	>AE@Cg>
blue	NOKSL;S
blue badge	8N@=]Da
bluff	?VJF?[R
board	ME5KFV[
board has	QGIJaF6
board of	RSO5+6[
board ¤	QCIDRY8
board ⏎	:B?a6?b
boat	ZVG6UT6
bocciofila	Qf9F=EI
bodega	;Q_D?a7
body	^BJ9[V@
body corporate	eCI?XD7
boek	DH:>SDf
boeken	??@:hX;
boekhandel	?ILT]EC
boer	DMHV9WW
boete	Qa:2a@-
bogotá	TMGMN@T
bogotá d	KOPX>JS
bogotá ⏎	ZRD@SE8
boiler	?aL4H@V
boiler service	HjD<UH-
boiler ⏎	[GFI;QS
bois	YA=[JW7
boleta	C9?[_;F
boletín	?>VFVJb
bolletta	Q.=U[@D
bolletta di	GFSa>LF
bolletta n	TB?B^FB
bollette	VLC^:LD
bollettino	v)P;;BD
bollettino allegato	s>?H1GF
bollo	]KR>LDC
bollo ¤	gHJCGHG
bologna	7XQEAGa
bolzano	KZ>Xa85
bolzano ⏎	VSAZS98
bon	I?:MPl>
bon de	TR>^#N?
bon pour	FAEJCd@
bon à	EQFP<^C
bon ⏎	G>D-gN8
bond	AYDf7LG
bond matur	8^XWBE7
bonifica	eGLE@JD
bonificación	[RUF8IG
bonifico	f+Ad,6T
bonifico a	S>Ca9EO
bonifico entro	XHCa*EF
bonifico ⏎	_CKX:G<
bonjour	@aHVF.P
bonjour m	Q_?Y=CQ
bonjour madame	HX7SY>O
bonjour mme	K;GD;Sa
bonjour monsieur	5R_S/C^
bonjour ⏎	3[EO]?S
bonne	I>NQ-Kh
bonne année	Q=QQ9A]
bono	<g5H><?
bonu	E2GhIUY
book	EF(9T_Y
book .	_J<I:8d
book :	dAJBCEH
book a	7ZIC;g:
book before	4:?DAiT
book by	(V@4?x/
book for	YJ>UM(T
book on	ja<N1:6
book the	UT=I9[G
book with	A7UF@Pd
book ⏎	@MADT1e
booking	<cABWa8
bookkeep	aSH<OIC
booster	U,[6EUZ
boot	KR@U2Y[
booth	aMQEBR:
borg	^a9T:H8
borgo	JKG[E>T
borgo ⏎	@TI]>HQ
born	=9?^3Oi
born may	6@HFU][
born on	B;OIENh
born ⏎	FMD[7EY
borough	BRDQ^>M
borough council	N@KRSKS
borrow	NL62^MM
borrower	Q4C7O?]
borrower :	N:F?^FN
bos	6JKAeES
bota	><DVJ^N
bote	<TVC?IU
boten	J=aDaK@
both	eM:V&@T
both keys	@fFJLM?
bottl	91bTV[D
bottle	9DCY>ZV
bottom	Ag[DP>,
bought	C~-"/5H
boulangerie	2ZK<BV^
bouma	YQTY;G@
bounce	hU>B3@F
bourg	YCXN@MP
bourse	M=Hd9@>
bout	>ER[TFS
bout de	J<RHWJV
bowl	L[E0NGQ
bowl club	VW>=M6L
box	8Xe>A[J
box .	Oe=8O:6
box :	SKQ5c@7
box is	:NZ@bD4
box m	GW[?EH>
box office	UGXU>[=
box ⏎	U?c9MTD
boxe	/SD;[RU
boxe ⏎	HD<B^PQ
boxing	a>HG=a<
boy	a>IAY@J
boyd	E;[VE=[
boîte	SS^<.<Q
boîte à	OaUE=J@
bp	;6aDOFa
bpay	d?I<JF?
brake	=RL<WE_
brake pads	ADN>[H[
bram	fS:ERB:
bramble	TZ>A8?V
branch .	O>ZGUXF
branch ⏎	Q??Nb1M
brand	RBZY4EV
brandl	_Q8<CFV
brandl ⏎	^WCC?LR
brandt	^PCP/0a
brandt rawcliffe	SVWP4:R
brandt ⏎	V[>WC<A
bras	JAL^>@Y
brauchen	1@bSNPV
brauchen nicht	5MSR_JD
brauchen sie	6>^Q6Fc
brauchen wir	QLYG;KQ
braucht	PcEKCJD
bravo	NVN]6FK
breach	KG<ZGLa
break	MH]JWO7
break the	E5iLMM=
breakdown	=kKVIC'
breakdown cover	EcHFUF/
breakfast	MJRGM9a
breda	_D[G=K?
bremen	BAJa;<^
bremsbeläge	LCH?_F@
brendan	aBJANIG
breng	::Cc:a>
brenta	c>E96Ca
brest	KXEQ7DY
brest le	[gDH5L7
brian	UZOMQK7
bridge	Y;=;L?a
bridge street	];HIDTQ
bridge ⏎	W?HBYBS
bridget	FXFTO>P
brief	:RS@iCC
brief .	C8QKQL^
brief of	ACeOMNK
briefje	@@aI@Ga
briefkasten	JaLU?DA
bright	L=GNKEb
brightwater	B[EM;GW
brightwell	ZYV8ALD
brigid's	5]H=VBX
brindle	aLM<BLd
bring	X<:MNG^
bring a	H@GYAB_
bring glov	>RULESP
bring it	]GHVB8N
bring the	d@PK,SM
bring this	L?B</cY
bring your	^T74IOK
bring ¤	G>LADEb
bringen	MX9;LE]
bringen sie	;X>;OF^
bristol	=RGBO[Z
broadband	ATf5SK>
broadband ⏎	C^T;R:J
broken	H7N]9^L
broker	YVB2JPH
broker ⏎	HaS>WA8
bronwen	;KKZEG^
bronwyn	D[AJL@W
brother	a-<-WGS
brought	P=MJBWa
brought forward	S;DVCBW
brown	[[P82>P
brown bin	aVR;:>O
bruno	RZ?@WAD
brush	XGM>JSG
brut	,PRs/G2
brut ⏎	BJMaDME
bruto	#]:d+5R
brutto	O:0oC6+
brutto ¤	GC:aYG<
bs	H^LA?HW
btw	]8Y?OI,
btw %	e6H<EO8
btw ⏎	Q<^=UF:
buche	W4SYNAD
buche cm	SADZ?BI
buchen	GHV#i.I
buchen wir	7NZ/e7R
buchhaltung	LTTX?JC
buchung	VNA9AA^
budget	I>AMaET
buena	a=XS;I6
buena tard	Y@UXBM=
bueno	8LMHT?^
bueno días	GYIC_G9
build	8hHLK/P
build society	3aJTV4N
builder	HE@D=?l
building	;WRTZG1
building and	>@W[ZK9
built	F@LMHHc
buiten	EGH?XUZ
bukit	7QHF^Ha
bulb	_@HA;[@
bulle	aG9RO@5
bulletin	MF8]E=Y
bulletin de	2@RjEGJ
bundel	7_>C]H?
bundle	7CTE]A]
buon	E1IKaZI
buon anno	E5FMXaP
buona lettura	>NPFCJa
buongiorno	YHN;RCI
buongiorno sig	O9XE[I@
buono	.mN23a=
bureau	FE:NX0b
bureau de	A=A=RDc
buren	U64]>CZ
burgerzaken	XaFGDI>
burgerzaken ⏎	GbILHLE
burgo	=NRIWIV
burial	kU;.K<0
burn	JM=<SaM
burofax	P>^KCMW
burofax con	a?^LGOA
bursar	aDaOCA9
bursar's	GNFV]F4
bursar's office	GNFV]F4
bursary	.POvT@0
bursary of	8YHfDJ=
burst	L=BU<Ec
bus	WTM#EBW
bus .	=SU=OAV
bus ⏎	PYRF>@E
buse	B187:4u
busines	XHYa7S>
busines day	MCW_>K=
busines days	j5^IEM;
busines on	Z9FX?IK
busse	U]HH@FM
busta	S7:UM=U
busy	SgBA;D9
but	nU:@(;Y
but i	eUEE:HV
but not	]UEI=KO
but only	JYEK=?U
but the	jQG63>I
but you	RYB<ECU
but your	KaJAYI<
button	hDC>9>T
buurthui	E?@DF:g
buy	=W4L/s0
buy now	X=CCBa=
buy the	UWSLER:
buyer	-6BGSca
buying	>gN>>W7
bußgeldstelle	C@G?aGZ
bußgeldstelle ⏎	C@G?aGZ
bv ⏎	U^=NB>R
bx	S;J:QKc
by	]>OZ>QQ
by .	o6?^,6N
by :	][Y9G48
by a	8EdUMNN
by am	9=F;Oa_
by and	N6RVUQC
by apr	P@ME=Id
by april	ia9L"CG
by august	D*aeL=J
by bank	O?E^IU6
by card	</@@m2Z
by check	VLMCTL>
by cheque	R];X+BP
by close	aPDT<A5
by dec	h'@f,&J
by december	E88j,Ra
by direct	"aO;y?E
by email	L<Y]WL<
by feb	]IDQBY/
by february	f"RG"am
by fri	a9S=::U
by friday	a4IB;GY
by giving	L^MIHJ8
by half	W>@BGA[
by hand	aaCIBG=
by itself	JHN5]4a
by jan	i5PQGN1
by january	k"ZLCUH
by july	=a:a4>K
by june	NKUa*5U
by law	<U=;>Ce
by mail	QfEHFJ;
by mar	MOWF9IX
by march	QL_E"Qa
by may	ag@H"G:
by midnight	^>NCDc:
by monday	jSSAEA3
by month	a>VCQLE
by noon	<N@:>aX
by notice	J>aOOMG
by nov	C>BX;ZU
by november	LdS>/4N
by october	RBGU;?X
by or	qMG<.@@
by paying	o<EC>C>
by phone	aBSL5:U
by please	jIMJ>F;
by pm	RMP8X=Q
by post	QHX87OV
by sat	jEHFG=>
by september	@XLXGAL
by st	G;D@^B[
by sunday	_BM@BNO
by th	aDOR0SF
by that	XVV:3CQ
by the	^9OEF>a
by then	llM'"80
by thursday	b8^D=FH
by to	bBaC5?:
by transfer	DEHY<XX
by tuesday	I>]UGIM
by upi	CAHEcH>
by visa	;@LAiF;
by wednesday	b>UDHAK
by you	m^C"B5G
by your	:;EQr>?
by ¤	RKTf8B/
by ⏎	Y:JZWI5
básico	BUHT@Ia
bénéficiaire	GGCa8Y9
bénéficiaire :	Q8Ic;B;
büro	c]Q>5A:
c	F[CBO;b
c .	ObMDC?L
c :	=6CUdII
c a	H=YM?[X
c b	]NYL;ME
c c	=B@?kGK
c f	QZJC?KS
c goes	RII;DIW
c o	N=TEZJK
c reihe	PM9DZLO
c ¤	YFD[LE>
c ⏎	?[NZ-4]
c'est	ZRG.XFM
c'est le	[a>CPHB
c'est ¤	SVHDWJ@
c'è	BG[YJ>P
ca	1S2^ZMQ
ca .	=JAD@[_
cabane	HCQGAaG
cabin	Y?M?>VU
cabinet	]LLAE@S
cable	BTE5[?[
cactu	aCOa6F6
cad	aRUK=F?
cada	=BE]SL_
cada año	HF=NJNf
cada mes	8ROQaB3
cadeau	5oE,QV'
caduca	7y+H.U-
caduca :	<iDD@F?
caduca el	Bt266Y"
caducan	BRJaIL?
caducidad	8kQB:E;
caffè	O/I8NPb
café	5OXX9aK
caisse	>OHaSRG
caisse d'allocation	OADX5CY
caisse de	9EHi9FF
caisse des	]URM6F6
caja	2PH_GFa
caja de	>TO_AT>
caja del	2YFB?<k
cake	EFVKK<_
cake .	b=E=WP5
cake ⏎	IRF[C7Z
caldaia	BaR=MMJ
calder	7SEDFZc
caldera	4EbW[D8
calendar	KISJ@3e
calendar month	aTU@EK8
calendar year	ZJPS@KM
calendario	P3QSYFJ
calendrier	@GB_TTA
call	LY=71_a
call .	<JAeL=R
call for	bL=?P?H
call in	d?V>@W<
call me	:fC?@]7
call off	6gCN3=:
call on	Z?M15>d
call or	IVbHID7
call out	uAG>C6.
call the	D@Y7c@L
call to	NIHPX@R
call us	NW66"1o
calle	9FARELo
calle olmo	:W?[GCc
calloway	TcE67@S
calloway county	AcF?EHU
callum	OHK%a5f
callum ⏎	VOE0a=Y
calma	?[]GCM>
calor	:WOCU?X
cambia	JM?[NWN
cambia .	8>TMU[O
cambiare	aMDMFNM
cambiato	=7gXVM;
cambio	L<K-e9M
cambio de	ZIJ9S@E
came	GV=he""
came back	_7@^6;6
came in	IFB)r<4
came to	^IIJN>I
came up	:UKeDCA
camera	[.=1A[^
cami	Q7H[a:<
camille	=^GFAJ[
camp	TKL.UFQ
camp ⏎	_?IESPE
campo	o<KDBC3
can apply	WaHIFJ<
can ask	YRGMYH6
can be	<a6TDYD
can change	=37EREk
can come	I;=ZFCa
can do	Eb<C<]E
can get	6JI8XBa
can give	N<ZA@RZ
can go	BV1bVXE
can have	J?7aBP]
can hold	^8E@E]=
can i	a=ZECCA
can keep	^G<;dA3
can leave	@?pHXA*
can only	QV??<PO
can pay	Z:G;87c
can renew	AMEH?Ka
can see	;aLDLFO
can still	@QcA0WJ
can stop	NA^=aW-
can take	@BU].>a
can you	YOA>(OZ
can't	U}3@"?K
can't be	GuFN'29
can't carry	U_DEDE<
can't come	X=D>7Ch
can't do	Y]AA?FN
can't make	L8;[C;]
can't manage	]RFD@GN
can't pay	NL[Q?JT
can't renew	:Y;GGGZ
can't take	40dCGaV
canada	FV@Y2YI
canal	Na+9[U@
canal road	Ee6BaE4
cancel	I1p3:6Z
cancel .	V9[?K<V
cancel before	IReD587
cancel by	,%y?.7K
cancel it	>AaL?JQ
cancel the	nQ:D=E;
cancel with	G76OIMm
cancel your	U&R?SFX
cancel ⏎	EC_NZN7
cancela	H-r=7?6
cancelación	WZ92+8^
cancelada	I@<EfLA
cancelado	JL9aaA/
cancelar	aM@<9GW
cancelaremo	t?396B7
cancele	E?VIKCV
cancele ante	FAjIMC8
cancell	O:=Qs/:
cancell .	i&'2c;L
cancell and	c9JAZK=
cancell by	CCa<_D8
cancell on	K;E][FF
cancell your	K/O?gG7
cancell ⏎	*ILalH>
cancellation	U5_BT'P
cancellation for	bSCF:NB
cancellation until	<>9=I1j
cancellation ⏎	PJDEaJ9
candidate	]JDCD<Q
cane	QXaD8G;
canna	dFF?BI@
cannot	Yk5I"VB
cannot be	9bBE@PU
canone	ObP;Q9=
canone annuo	<@dMUMI
canone di	HJ95_CR
canone trimestrale	WSXL?OH
canone ¤	PaA@>E@
canteen	Y=F5[?[
cantidad	G>;5pGE
cantidad de	7GI<lI7
cantiere	<[<F?Ha
cantine	[7?.VAV
cantonale	a@NDVMA
cap	]S=OE?R
caparra	b5XP153
cape	PANOV]<
capital	>QJIP7_
capitale	?>R?WIZ
captain	RETCa;H
capucine	OCaNHMI
car	UGH9]RG
car .	>;RZ]L>
car insurance	l*DC9Oa
car park	SEL;]M=
cara	NLEV_>E
caravan	:mP@/C>
card :	aaE9G>1
card and	CMPP%Kf
card as	J29DNIl
card at	G[MFYA;
card by	Z#Ml"]F
card detail	4]K98g6
card ending	PXOFa+8
card expir	EKZM@GX
card for	RbL<X90
card has	?aGGWK:
card holder	XVJDEW;
card in	7W<CSQR
card is	UH;YI8P
card no	ZbDR5=:
card number	XVBA5aB
card on	PDhTI.C
card or	[W>@FU?
card payment	:9F@qD:
card statement	YMM=SK<
card that	MYXFXG;
card to	eAKG>JN
card was	X[>_;@=
card will	YCV3V6Y
card you	4@IvR;=
card ¤	CTJOQ-]
card ⏎	KqI"2@Q
care home	BILV=I^
care of	l6E(PB*
care plan	;XOB_?C
care ⏎	:WTEPIW
carer	Ya=a2;1
carer ⏎	gFGLJL?
caretaker	];GQ:HS
carga	N?X>XGT
carga y	P@JHULX
cargará	PCV=ZF3
cargará en	O7W=[F5
cargo	L?X:W:V
cargo .	ZY7HXL@
cargo :	5UIFaNV
cargo a	1IaCJCW
cargo del	STW@LJ@
cari	V5BDMDa
cari genitori	VEQJWL?
carico	S8H.b?C
carico .	kBH:FL=
carico del	>BPEdEE
cariño	aROBEH?
carlo	b=W>3IO
carmen	9f9IJAP
carnaval	FMMB9?e
carnet	?aA>7C[
carnevale	J1X?HAd
carné	GfX?:D2
carné de	9kEAAH9
caro	9DaRK<U
carol	3/QU&7w
carpet	I0OJUg?
carpintería	WDH;MX@
carri	CGX4P3e
carri forward	2BC>VGg
carri on	Q>YEQ7X
carri over	<EB?EHj
carriage	N[IZDE<
carrier	>WGZVJO
carrowbeg	9NA<IYa
carry	F_S.ILK
carry on	OjP<7A:
carry over	HVaLIK:
cars	M=DF?Qg
cart	S6F6K9b
carta	,PZaf/8
carta .	H[E?<G[
carta certificada	Q;[MCOR
carta che	H3hFXIC
carta d'identità	KZ9A]FB
carta di	@a>9[H9
carta il	<AfFXKA
carta ⏎	>>U]CFQ
carte	3x>O?E=
carte bancaire	?[GSYB:
carte d'identité	MUE[EF8
carte de	JY)4NOU
carte le	1Ab8jE9
carte ou	iGBJ@LI
carte ⏎	?Y?[J>V
cartolina	OYW=LI>
carton	66;a9Ke
carver	eZOK<MC
cary	=EWY?Ca
casa	=N>XaGO
casa .	HLVU=DS
casa de	OaCC:GU
casa ⏎	EEQTbD6
cascade	Y<M>PK^
case	/FNNMca
case is	R<T@Ia9
case no	>AMJFMh
case ⏎	=SCNVWO
casella	TaCH9W<
casella pec	C_DJ>Y@
cash	N7:AqN?
cash .	aU=JPK<
cash card	cEIG3]A
cash in	ZOB3^8-
cash or	e4B3(aJ
cash to	SDGXJV=
cash ¤	1EK;kBU
cash ⏎	;EMBdJN
caso contrario	dVHFAK>
cassa	OH7FEP]
cassa del	P=@>7>c
cassa malati	WDCWSL<
cassetta	YTb:?A3
casta	;VXa?ED
castellano	7^B[3CY
castellano ⏎	9JF_6Ia
castle	IV=0-5j
castle street	P?KF?Jf
casualty	GdCLSN6
casualty company	@eFMTO<
cat	_PN?8BU
cat .	]XC@:DR
catalogue	^QB>SV<
cataract	W?IGEI]
category	IjIBDG1
categoría	AWEM@DU
caus	9<D^aKC
causa	U5HV<AR
causale	A:G7_C^
causale :	=<E9]Fa
caution	F@DY?Fa
cave	J:@a7VG
cavour	HHFC9W^
cb	7>R:m<C
cb ⏎	E5VDgF?
ccori	@TaE>KS
ce	KYBRLZ>
ce contrat	N^KJBM?
ce courrier	Q=GOQVX
ce document	O;MU9Hc
ce délai	NPS;,WZ
ce jour	RMA;a<E
ce lo	FZU8+WC
ce message	X@U[<LB
ce montant	PCERZJ8
ce que	J:@XTWX
ce qui	;dLV@F;
ce ⏎	fYQ@1GE
ceas	Ik8V9F/
cease	BsD<9A.
cease to	7pG?DB3
ceci	BLaRQH;
cedar	ZFJ[+CN
cedolino	.=Db<BU
ceip	]9@:8@^
cela	5[@<XZR
cell	>OYJWLM
cellar	R2Y>7Za
cello	PYbF)6K
celui	aKXGFF8
cementerio	aOUCCJ;
ceneri	BaSERJ?
cent	8cZCNAA
cent .	8Wb?Y62
center	Z@EZBHO
centinela	FPXLWM?
central	NNP?M:a
centrale	?jI9.DN
centre	QUJ>HKW
centre .	7dK@DER
centre de	aJLD9IW
centre hospitalier	Q>EFaKQ
centre ⏎	NeTGTK1
centro	2a9KH2^
centro de	;V<@6Ff
centro ⏎	GYOYBJ>
ceresio	Y?bI;KE
cerrada	F=>FYBb
cerrado	EJLGGDa
cerro	>Q]ICNQ
cert	S^C=;@O
certain	C>dMJNG
certifi	_VE<7<O
certifi copy	K<NMMMa
certifi that	>gGKCDF
certifica	:HB=<Hf
certificada	P9[LCNW
certificado	.W]XL=M
certificado de	0aLZP=J
certificat	Im85*LG
certificat de	AVDJ>Da
certificat médical	Qf@GJM;
certificate	,^B9BEh
certificate .	H6GDWGi
certificate is	?aBHABT
certificate no	>[JI<JT
certificate number	I7IHfFW
certificate of	/XD0-Gk
certificate ⏎	6P:<ZE]
certification	d:IC=MS
certificato	Pc9@G?I
certificato di	9a=B@ES
certificato medico	aQ:JTI=
certify	;AJ@=Bp
certify that	</JC?Ez
ces	=FM=VE_
cessa	Go9LAL:
cesse	?[@@VD4
cesse de	B[8@VC4
cesserà	Rb<=4H>
cesserà il	[WAB<IB
cet	U@_MDMX
cette	aXPSD='
cette date	La[?EB:
cette lettre	ZJXM@MJ
cette somme	Z=>SO?D
ceux	V9hCAI6
ceux qui	S:iDCI7
cfa	[HIMXL9
ch	fR>V7F@
chacun	NSU>ZC?
chair	jE<366_
chairman	cHC;N=@
chambre	HQ?Z^C5
champ	R@VIEB^
chance	TI[?DY0
chang	C)PDSCs
chang .	TOBP"_O
chang :	HNaIFJC
chang on	b:PGBDV
chang our	:,b@<:g
chang to	G3U789o
chang we	<DZE_JS
chang ⏎	7OL=U@^
change	*<<Je)t
change .	Y>JNS=P
change the	9W99R>c
change your	HPQPK>V
change ⏎	TNF6Z>H
changement	N@QJKH]
changer	VMRJSL@
changé	PU@_LD<
channel	fG;;R6O
chantier	ZQ>CJCY
chapel	H:B6SAh
chaque	L>K8ZXU
chaque année	N>JLDWY
chaque mois	=NA<eYC
chara	PgEV<C.
chara ⏎	RbFY>D2
charg	Q?[=c2J
charg .	X9R>]AQ
charg :	J>J9[IX
charg at	7U[<;@d
charg courant	dMLK:LE
charg for	>XL;_EN
charg on	XA]9VEM
charg rs	TCH]:GA
charg to	8?P'w:6
charg ¤	LRTND7^
charg ⏎	S3<?[GX
charge	m6U1MDT
charge .	G3^L9Og
charge :	a/X;IF[
charge for	O3Z?PDa
charge is	V7E7ZER
charge notice	e=DDKCJ
charge of	lPC6=a4
charge up	8@?JWUa
charge you	>d8KZK5
charge your	@AW>jF8
charge ¤	q7R7GJ?
charge ⏎	a8AX?9M
charity	1QMFP<d
chassi	IdOMHN=
chassi no	JaONIOA
chat	[NP6G[@
chaud	L<bHWH;
chaudière	R4I8X=a
chauffage	S7QRX>>
chauffe	]=aFDJD
che	=UXJfA9
che ci	L=YVVJ@
che ha	_CYE8JB
che il	BJYHdC6
che la	9WQPLJW
che le	:cPS8KP
che non	W=aH>M<
che termina	?ZWSCK?
che è	XX=H=KT
check	O29nO/V
check .	ZUF7WO;
check account	;INcJNF
check at	cEL;FJR
check by	pAI>8D5
check for	C:GnB?/
check in	V2C+aCQ
check on	XFBaS>/
check or	vJJ>6<3
check out	R0IM[>S
check payable	lNOD<OC
check that	?EVaWMM
check to	oZ=65B3
check up	E4?78]f
check will	1CLq:K5
check your	QRU_2BG
check ¤	CINZ]L=
check ⏎	0FAN[=f
cheer	D9[O_OI
cheer ⏎	aF]?;FC
cheese	G;A8KeN
chemical	^[[FBB3
chemin	QXMIWK7
chemin des	L]LJPM=
chemistry	[<JMQGT
chequ	lF:JP99
chequ to	fEFX<B/
cheque	^9*yD:"
cheque .	YX?:8@Q
cheque by	aCKT;CD
cheque for	<9FnC>9
cheque or	iFMA;JE
cheque ⏎	S;F;]K/
cher	[KF3aFG
cher monsieur	ZML?aP1
cher parent	WF<9dE6
chez	?RGV)_V
chez nous	ZYLD7F8
chf	m8IPW3)
chf .	CTVZ/EL
chf ⏎	v-3I[9#
chi	bROCC[3
chi non	aIL9WBC
chi vuole	=GhJ>J;
chiami	GOITUW:
chiara	NOOZ@HQ
chiara ⏎	=^AGZU@
chiavi	IcL=UA5
chicken	:P=A?@g
chiede	Z9TT3JU
chiedere	XZ<Y5G8
chiediamo	lEL<1F;
chiediamo di	kFH=4G<
chien	XORD1UQ
chiesto	0:FWkGC
child	^%UN4,a
child .	X>FCXES
child :	I=KJDHf
child benefit	TEIV4IV
child's	JJF_S>J
childcare	CbFGbD:
childcare account	FdHDSI@
children	EM9A6Ci
chimney	Rg?40^1
chip	aRR@7NG
chipkarte	UbBMFND
chiude	@]aI?HF
chiudo	h78>U<6
chiusa	KH6>LOc
chiusi	;;PDD[Y
chiuso	?2CLZUa
chiuso il	;<=NY[P
chiusura	LHEQ9>c
chocolate	9>AC@Gi
choir	S??9M:a
choir ⏎	JEBCGAa
choisi	]AH8QE=
choisi le	XBI<TE>
choos	WaH<DEB
choose	"uMB.J:
choose a	4ZZB<RB
chose	X0ORJ;V
chose to	W?NH;Da
chosen	*-2;d?r
christma	U7XXCOL
christma .	Z[ROH=9
chur	<QPFRKY
chur ⏎	<QPFRKY
church	bE=5T3M
chèqu	]BWR<JC
chèque	n:9?NQ7
chèque .	aLTE@MG
chèque de	4>EYRc?
chèque ou	~C>6,F;
chèque à	wDD=/E8
chère	7eHKS?R
chère cliente	>PRKaLB
chère madame	K_H@OBQ
ci dessou	bPQH9WC
ci dessu	WCPKWK@
ci ha	H=XTVL?
ci joint	Jb>PJEL
ci risulta	gJECBNH
ci scusiamo	9LLVQJ]
ciao	NGNQ_I6
cie	FBF=Pe:
cierra	cLQF2DR
cierra el	aDXK=ID
cierra por	XIRI<HX
cierre	B:S?]JU
cimitero	WTXF9K>
cinco	DZQ_G?2
cinco días	J8[b:F9
cinema	?aEE>[A
cinq	>?PZXAT
cinq ans	G>VMYKU
cioè	P<^JXK@
circa	P]<a@K?
circolo	KYMGYF:
circular	]BF:9@[
ciro	I?VEUKY
cirugía	aGBWLM@
cita	:K@6LBl
citation	OQJIZG@
citizen	CDEEIGc
citizen ⏎	DFEFKIa
citizenship	CKME@Ka
città	EHV[PK;
città di	EHV[PK;
city	UE>A[FO
city council	iTNF8IG
city of	D=ANfLO
civica	O=FPHI]
civil	;KCTVAa
civile	JSC>/Ta
ck	<^M@a>;
ck ⏎	<^M@a>;
cl	WXQV8DH
clae	ROT>YB8
clae ⏎	P;QB[FC
claey	UaTI==:
claim	,B?~5XC
claim .	M]U_/7F
claim :	@;VaAIZ
claim and	<FMPfL>
claim for	2<ao2?V
claim no	RCNV<JT
claim number	?<NP?[_
claim was	F>Jb;EP
claim ¤	A>W_ADW
claim ⏎	[JHZ.34
claimant	D8IgA<P
claimant :	DENa=JU
claire	NZJ@@YI
clara	=FGFMVc
clas	G_2J4:b
clas :	?R@LV>Y
clas c	GJA3=Ae
clase	M^7Q?SH
clase de	VC;IJXV
class	MXACN?Q
class begin	J@KS[R6
classe	E@9;R;k
classe de	PAIC;Ga
classic	ALZ>aG>
clause	RIbQ9G7
clean	K1FW[AU
clean ¤	?BM^[I@
cleaner	[<E6_>7
clear	eJ>1aK2
clear .	[VF@UB:
clear by	l=JO1?=
clear fund	m8E=PD:
clear the	=[M.^9a
clear ⏎	YDIJWI@
clearance	@^VNaW1
clearview	L6K?VZF
clerk by	_@JEDJS
clerk of	>EJY]GA
click	OHB?8d;
client	UHZ7EKZ
client :	RUO5ZJ;
client account	mIL:FJ?
client will	Y?OMXMB
clienta	S8bX:MM
clienta :	L@ZY?NP
cliente	PG[OVG6
cliente .	_b@G>HF
cliente :	I,bj<Q+
cliente ¤	6;HRgFD
cliente ⏎	GUZHJ@X
clienti ⏎	MBcNFOI
climb	Hf;6Z89
clinic	BLC+X4e
clinic ⏎	O]O3V>D
clinique	QLI6[>I
clinique sainte	PHK?]E?
clinique vétérinaire	OVPBSG:
clio	GCDEKJd
cliënt	UUE>JGR
clock	aSPW/L2
clos	5EHE[Oe
clos .	9IJFx5:
clos balance	GME2N?_
clos date	b@KG<M[
clos december	JDFaJGP
clos february	j=J>49M
clos for	>Ib4OWT
clos on	B]W_DH=
clos the	ZTGB@CP
clos ⏎	CCJ3eOP
close	caZL'>6
close of	bQTR6?6
close on	>gTT9N6
close the	S@BCDC]
close your	9aXA=AK
closure	4^I?K]M
cloth	W7=0KUW
cloud	GDZ>G]S
club	a]U0DD6
club .	>VWX?BK
club de	HZT9[B9
club social	_CQM?LK
club ⏎	d_9)DF:
clubhouse	VQPT=FK
cláusula	7^VB>FQ
clé	_MMMN>8
clés	JaEB<BV
clínica	hJ@7B:H
clínica dental	a:D?JCA
cm	D90f.Ka
cm ⏎	TA6V97^
cn	6SLaWI<
cn ⏎	8SLV^I=
co	EV=QXBJ
co .	OI@T^T6
co op	N4CaJGM
co operative	ILBUZ@H
co ⏎	S]F<M?K
coach	R:1NNU[
coal	T8E8F?b
coast	:HFSTQY
coat	QWNL:a8
cobertura	WiBE>B/
cobertura de	X9SRQL@
cobertura queda	a>SNGOK
cobra	WCaV6?D
cobrado	-RA;s?9
cobran	Q<ZDDJY
cobranza	]CDBXJ9
cobrar	3D>bOb.
cobraremo	DMO;U5W
cobrará	58JeLCT
cobro	OZ?YL7H
cobro en	/dXVEG7
cobro ⏎	ZI=YDKE
coche	_RC<0XO
cochera	KVbH@K:
cod	N=RRMWM
cod .	TBSUSL@
code	SF:G'oS
code :	BM?O4bN
code account	aKMB;HY
code at	OEMAIEb
code de	>:[GWF]
code l	>GMPHJ[
codice	TXLHHY8
coffee	9DL>ESg
cognome	AbFR@JE
coin	P=N?YWJ
col	gaB=A>C
col .	eHEGDNC
colaboradora	k?D@DG>
colaboradora .	bBJKIJE
cold	YEB9?aR
cole	96]_QVE
colegio	c>8+O:[
colegio san	VEG:[H6
colette	?_ARSDS
coli	Q+>Z&SV
colin	BJOK[4X
colle	V5FW76_
colle ⏎	UBE]>AP
collect	D4JMs?M
collect :	;<LSXMa
collect by	BGS[UG=
collect from	MN@Y[=D
collect it	=AAW[B[
collect on	N@P9dFF
collect the	HXCAaV=
collect this	2DT@fH_
collect your	-cKKDBX
collect ¤	[BHHa6(
collecte	;9B9H:n
collection	aT5IFFD
collection .	Ba>>R]9
collection agency	gJOHFN?
collection ⏎	^NC=6@X
collector	o?KL9B7
collector ⏎	fJMBAK@
college	LR7g<BJ
college ⏎	HG;fF/N
colli	@6>aA@W
collège	N7O8LAb
colonia	NR?BUFU
colour	<TR@TWL
com	9SC<J[Y
com .	G4HFE]U
combi	@gEFZH8
combi boiler	BaLH^L<
combustibl	aGF6S>?
come	PJHGb;Q
come .	;MOeE<S
come and	=XD-XNT
come back	DWESZT9
come by	a7CX.;[
come da	EXYBUI=
come down	X?PB=@]
come first	=4]G]WP
come from	W@H:aGL
come home	J>LXZ=J
come in	aFJaJ0?
come off	[Sa.^."
come on	;;-RZ/k
come out	H8:@mCD
come prima	B?SKHWZ
come sempre	HR[;WA3
come through	C9F[[CQ
come to	aYI7:PG
come up	^:P?:?^
come with	GLVU6XS
comedor	GI6OE8b
comfort	]IFI7ZN
comincia	BO^LFM<
coming	UEa?=IU
coming .	NaNJFJG
coming back	>]Cb<EP
coming to	BNGB^>Y
coming up	aL^C<?E
comisión	>PD?LWc
comité	O=YR9FT
commande	F/SkAU2
commande du	E9Hm5:=
comme convenu	Y<USY<=
comme vous	9[49RSZ
commenc	9nKFSX,
commenc on	BfTN;L9
commence	[;BD?E[
commencement	AlBEOE*
commencement :	RaMMSO=
comment	71OCA=p
commercial	CbLHDHH
commission	:G5o1FV
commitment	KTIYBV;
committee	H0GN;3u
committee ⏎	Q<FY;<Y
common	A^W:a@>
commun	hC?I@KJ
communale	iGD>6EL
commune	ZQD9A9X
commune de	XP8:E8[
communication	lX@I>G1
communication :	aLMJENI
community	YI6ZC)Q
community college	^6EU6:S
como	LKV@VIJ
como muy	aIXM3TB
como no	dW?@=G=
como siempre	6FUFWKY
como tarde	O8bV;C?
comodato	JOaa=F:
compact	<dUDGF8
compagnia	>WVYRK>
company ⏎	P[S4N?K
compare	[>QHDZM
compañía de	NIO:RKZ
compensation	::Ri1>U
competenze	AEJdFH9
competition	19K]<>f
complaint	OCZ]RI?
complet	0kJ=^HE
complete	.NLB_S[
complete .	;7@@aJ[
completion	?SMZ+YP
completion .	JJOL;_A
completo	Y;L<MDY
completo ¤	YGM>QEF
compliance	T=J^GC<
composition	c=GEJEN
compra	PY6Z)]1
compra :	CdDG?H@
comprende	@RV[FM@
comprensivo	YQA>7BX
compresa	cBBVADJ
compreso	OUJ>Q>S
compri	UP=;5ZU
compri .	XML>9<Y
compris	AYKK@K]
comprise	aL6;S>I
comprobante	JT>TVGA
compromiso	TY5TIZ=
compt	TM6X5:V
compte	9-F[i4Z
compte .	DKMaYC6
compte de	]=@7ZD0
compte est	9EI<^Ha
compte le	>4KgXA(
compte n	HHLE@M^
compte présente	[LGF=LX
compte se	?EF?dLG
compter de	aFKH<JV
compteur	[>C<JJ^
comptez	=YJYKFL
comptoir	mQQB4?9
compton	bGF?;KV
computer	CWC6cT@
computer generat	<YNHbH9
comunale	KG<6R?d
comune	MT/EUNT
comune di	QU4HX9M
comunica	>AfPSGM
comunicación	aYOC<L3
comunicamo	ITDc7HK
comunicamo que	MOJd8HC
comunicar	H:bLENQ
comunicarlo	<?mMGND
comunicazione	@MOMJC^
comunidad	ZDH/J<_
comunidad .	eHNJAN@
comunidad de	_KJ8MAP
comunque	[EaI<H<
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
con fecha	Z?L]:N<
con giorni	MDaMTLB
con i	MYL82DZ
con il	dWJF0>N
con la	FFaOYB?
con le	WBbKBNE
con lettera	J?dPMPL
con lo	[[EI<L<
con los	JRXF=GU
con preavviso	OBkMAN>
con raccomandata	D;iNFMB
con reducción	kEKE?JC
con scadenza	?<JU]NZ
con su	E-K_0Aa
con tarjeta	L7:OiB1
con todo	SSRKRN?
con un	LHOO:O[
con una	R/aAKHV
con valuta	9;AaTHV
concede	Wb>JFM>
concedida	=b=^<DH
concepto	]871FGd
concepto :	IDBAfL?
concepto importe	aGFB:L]
concern	94WUWLa
concern ⏎	D<NIHNh
concerne	a5VBLGJ
concerne :	R:SHWJP
concert	N@PNL._
concession	QdMBHB6
concessione	<eBBRG;
conclud	7qIBFF/
conclude	<cOC=FC
conclude il	=dJD?FE
concluye	;M]KWN;
concluye el	=S]KHN=
condicion	=PX>>Na
condicion particular	?^UJFIF
condition	4Hf99Ig
condition .	?CaMJWM
condition :	BbULIMB
condition de	YBaO>OK
condition of	HQ?KXKX
condizioni	P;f@ABW
condizioni generali	DHODBJa
condomini	;>NDbJQ
condominiali	MDLCaK@
condominio	a0G-[9K
condominio le	aBNE:HN
condominio via	J7J5_?V
condominium	eBH5TDH
conducir	BeEEDH;
conductor	FY@AaU@
conduire	EaBGLY=
conduit	aHDCPP<
conduttore	GeCIBL=
conferma	1:C[LTY
confermiamo	9[QCTBK
confidence	Q[UIDH>
confidential	=gMC4_:
confidential ⏎	OfPI9G;
confirm	,B>UjMN
confirm .	@HLYTDT
confirm that	1KLNf=E
confirm your	3NGVRaF
confirm ⏎	8QF[a<;
confirmamo que	D<ZEWMY
confirmation	5D5>a6e
confirmation of	;RGE[KL
confirmation ⏎	@5AJa?[
conforme	HQGT<D_
conformément	Q;gMFNA
conformément à	P>eMFNB
confort	CBaKTLG
congratulation	4):jTEY
congratulation !	1:FaRRT
conguaglio	QGFc1HA
congé	:JedD@;
congé donné	>QeHGJ<
connection	_Q?8^5@
conocimiento	?PQLZNI
consegna	<CAdAaH
consegnata	RYEAUD>
consegnato	R:?P_A:
conseil	A>9BOEh
consent	KZ<I;?a
conservancy	SLMBXJ>
conservancy charg	SLMBXJ>
conservare	>ZCHNI]
conservatory	TBAAN]<
conserver	>PaSZAJ
conservez	6HEJVF]
conservez ce	>TLLDJ_
consider	Wa>DLI9
consideración	SUKY=M=
consideración :	SUKY=M=
consideration	88KF@=q
consommation	c9WQAH:
consorcio	[YD>ME<
consorzio	eGLE@JD
consorzio di	eGLE@JD
consta	mHIA:MB
constabulary	OUHF@IU
constancia	EaC;a@:
constaté	QDFHaD=
constaté le	QDFHaD=
consular	RJAJS8S
consular section	X3E4W;a
consult	OaKX=J=
consulta	?9XGVKX
consultant	?YLVCKO
consultation	S7?ZMAO
consultation ⏎	:GMZQKT
consumer	hCUFGD8
consumi	E6FUZDW
consumo	b7Y=MG9
consumption	bALSHJ<
contact	;JDFZaQ
contact lens	=dDHD?N
contado	KXKa?IA
contador	>DD^KF]
container	[S@<2?^
contamo	DTWZGJ=
contant	IO</dT)
contanti	L2H<j>0
contatore	a475<<k
contatori	=@PJGKb
conteggio	cGIU5J;
content	LPhQK?"
content cover	L=[aSK:
content ¤	D_?ERIH
contest	L@KI@H^
contestation	@DDEfG?
contester	]B?ZQK8
conti	W?C8C^5
conti ⏎	aJIDKA@
continu	HDb>ZEJ
continu for	M;dLEK=
continua	=LbXCGB
continuare	;hFJHH@
continue	5So9MQ-
continue .	=;aGOGO
continuer	Aa@?IJa
continuou	OP]D?EK
conto	E"HXf2T
conto .	LDbW8J<
conto al	<FF;RJ]
conto corrente	;FHU_LA
conto del	pGD>2EB
conto di	>IK?cJR
conto entro	=JGf7KB
conto il	7NSGhI:
conto ⏎	:F[NXJV
contract	KW[J>9P
contract .	W^PD9V5
contract :	T9^T@L?
contract eindigt	EJjMGM:
contract ends	;AiIACN
contract is	=dQAEDK
contract loopt	<bOBGK>
contract no	FV[KEJ>
contract price	h_<D9=<
contract runs	B1ZL^Ia
contract with	;YLO9GZ
contract ⏎	KO[W;C>
contractor	c>QS;EG
contraente	KX[F=D:
contraente :	>ZYHAF?
contrario	a?]8@HJ
contrario con	J:gMKOI
contrario se	E<aJJLY
contrassegno	?[RF=JS
contrat	PQXAP<D
contrat .	QXSJ>L=
contrat :	QB[GYC-
contrat arrive	@CXI@MY
contrat d'entretien	CPaMEM?
contrat de	QhID?G7
contrat est	L=[JZLA
contrat habitation	AaTB2JQ
contrat n	@LW[EKC
contrat qui	JBfOJMA
contrat sera	aCUH=LG
contrato	MaP@)=Z
contrato de	3oO8*AS
contrato vence	HGaOLOC
contrato ⏎	MSDZ?JR
contratto	OYZ<J?D
contratto di	FaaC5H2
contratto scade	P<ZOSOJ
contratto si	N/mLAMB
contratto termina	JAXL]L@
contratto è	MRQI@KQ
contrattuali	GJaOLOK
contravention	aDDICEQ
contravention ⏎	bLKKIHG
contre	VdJ5M?0
contribuente	X@G^HJ<
contributi	H6:W7;a
contributi ⏎	2?Ic=BV
contributie	bED2U;=
contributie van	U?><^G>
contributie ¤	MZTH@KI
contribution	R;HPTFQ
contribution ¤	K=D7W;_
contributo	W<PQWC6
contribuyente	[ADPUD5
contro	H[HY6BD
control	2YKN_W>
control room	;GGDgJ=
controle	Y8;I2=d
controllo	ZHHGA8X
contrôle	Nc5B7?L
contrôle des	:P?ALC[
contrôle technique	=^FBCBO
convenience	aLNFILF
conveniencia	bZCNBPI
convenio	GANG?X[
convention	JHTLS]>
convenu	XHOQW;9
convert	2^W?UCW
conviction	R5IJaKY
convient	ABSFEa@
convocation	PBDHHGa
convocazione	T;CE?Hd
cook	IEFHAGa
cool	=NMDIDa
coolabah	[>HD;F_
cooperative	aMM9MM<
cooperative ⏎	aMM9MM<
coopérative	P4JY18V
copertura	GaTCIO3
copi	OO7]@NM
copia	ONB4]QF
copia di	bIGQ8HG
copia per	<OKBfH<
copie	7IH;WCl
copier	<SaJ:IF
copper	;]<5]6M
copperfield	BUaTQ?H
copperfield rise	VTVH@EM
copperline	:CXISLa
copre	IVJD^F9
copropriété	_@9O4@Y
copropriété les	bA@>:AV
copy	)<C>gIq
copy .	2<J@eF_
copy for	7OJ?]J_
copy of	->WWT=f
copy to	B?MK>Ke
copy ⏎	<cMHeL5
cordial	8KXXZJD
cordial saludo	?OSZYK6
cordial ⏎	=BZKRNW
cordiale	?NWJBMX
cordiale saluto	?NWJBMX
cordialement	B^]G9K=
cordialement ⏎	EYaJ<L>
cork	aEO4U_6
corn	V>XT4XG
corn exchange	Z7G;=aU
corner	CW>M^>F
coro	S>NWLCM
corolla	CRALCLa
corona	jFHC:JA
corp	QHO?^HG
corporate	dOH?XB6
corporation	bIVR=C6
corporation ⏎	aNZGCJ;
corre	[6WANJU
correct	CNT;;Md
corrente	15]SaHB
correo	CO_K:W=
correo de	]A^FGN=
correo del	=J[KJLP
corresponde	B>DgLI<
corrido	JDI_>NR
corriente	HVD?BA]
corrispondere	dKII<MG
corsa	4L:9Q?d
corso	HQYOaB8
corso :	5_Q@YH9
corso di	G3Q5h=I
corso finisce	@N^JGNG
corte	e?;9FFX
corte a	cMNL;NH
cortesia	eFIP6FE
cortile	R7GG^FO
corve	@fEA=H@
corve garage	@fEA=H@
cosa	EYV>OBM
cose	;^XIEK=
cost	gXF@D6L
cost .	ATA8aQT
cost :	JdCELE9
cost and	URTKVG=
cost noth	?VEHDAa
cost of	S3Bd1PC
cost you	L[S>TT<
cost ¤	aHN,N4U
coste	HScHHK>
costi	N9LMTIW
costituzione	aNDNJON
costituzione in	aNDNJON
costo	;NS>HXY
costo .	MMHERGa
costume	n9B951N
così	W=S@LQT
cotisation	[3DMXAI
cotisation :	SFYG<JY
cotisation annuelle	cC>IRKD
cotisation de	]JQ:RA:
cottag	Z=[ZBV:
cottage	aL6MLIG
cottage ⏎	VNBE<LX
couch	>bJHEU9
coucou	VJWV9<;
cough	fOF>7<J
cough up	m<B@>B<
could	o<4)"mF
could be	]WK>FQE
could have	K?=EBeH
could not	.IGM@hW
could start	8AKECeS
could you	~H8&(1E
couldn't	nL=</@:
council	UaC8P9Z
council of	PbIGAJC
council tax	h?C9M>M
council ⏎	M[@GN=V
council's	a]HBHE;
count	fB?/1If
count .	aOF>HBT
counter	a2OJW.H
counter .	?IDUSEZ
country	RR:</WX
county	LT5ET<_
county council	OS@I8F[
county court	VAC6JZQ
county of	A9LEYHb
county tax	aMNGGKL
county treasurer	VJITLI>
county ⏎	PNMQ9BY
coup	IQU_?F<
coup de	<SXaAG>
coupon	T.945y6
coupure	P=HBEEc
coupure d'eau	=DIGKJc
coupée	E@Q?3Aj
coupée le	RFFB8Hb
cour	KagH=H7
cour .	PXJZ:D4
cour :	ZWUE=L;
cour de	AThAPCK
cour jusqu'au	FXNJWK<
courant	V9L8KAY
courier	26J3eaL
courier ⏎	>U@@I]O
couronne	dCE6KG=
courriel	Q>jMCL<
courrier	F?PPXMT
cours	WKQ7;]N
course	MM54UGa
course .	VKF=<B_
course fee	PEJ<OBW
court	J<TUX:Q
court .	aNIX9B?
court :	]>KE@KS
court at	]5D>-6f
court jusqu'au	F;iaBD+
court of	I?JFTH_
court on	<9FH>Hl
court ⏎	ET5NOAa
courtesy	>F]>VTO
courthouse	CFMDIJa
couvert	U[ME;U:
couverture	ZaCBOC6
cove	Q@K?YES
cover	LfT7V6?
cover .	^BV9W;M
cover :	@uC=CB:
cover by	L3F5dDL
cover ends	3sMN"9L
cover for	]XRCU?"
cover from	BIDKIHa
cover has	@KCFhD5
cover if	b@RE?KB
cover is	eFKEVJ2
cover it	Y=B<YDR
cover on	<aYZKJ@
cover runs	W?OKBG]
cover start	7bOHSI8
cover stop	_Z;L8H@
cover the	X8L:IHa
cover this	:FK=hKF
cover to	@_UKFI<
cover until	;SSEdH=
cover will	>ZQFZK>
cover you	YRL=NBQ
cover ⏎	QTLYCM@
coverage	;q7JM::
covid	>:MIFFk
cowork	OZOIVK6
coût	VQFB=;a
coûte	a757XUZ
coûte ¤	]9:7XVQ
cp	bMP7HMO
cr	6CJb^FD
cr ⏎	=HK_YHF
cra	P@;]aK<
crack	Z.GXSAV
crat	=:_B@D[
cream	_:G9X9G
credit	1];T]JJ
credit .	@MGCIUa
credit balance	1JMUgKK
credit card	e<NFFX9
credit note	?eF?^6*
credit of	.hCER<M
credit on	20ZbNTJ
credit to	?*@nX9@
credit union	SPK(?Pe
credit ¤	M8HS@Ha
credit ⏎	6ZLBf9>
crediti	PIB?UKV
creditnota	6@FnMC=
credito	:2DvA?E
credito ⏎	9BIaEJ[
creditore	dJJHDKD
crema	K?TDTYJ
cres	SAH=[HI
crest	Q>WY@C[
crete	rSNG/L@
crew	K[X4S:J
crew ⏎	N@aLSLK
criminal	U@NNLLa
cros	PaF*B8Y
cross	>K;:pQE
cross with	FGDAiC<
crown	YB=/KVX
crown court	?=HFHCi
cruis	PGK@=aM
cruise	X?T>6eB
crèche	S7:<^7R
crèche les	N:>6_=Q
crédit	2M7ZMRY
crédit ⏎	?EKAQL^
crédito	@9NYZGQ
cs	@RLA;bM
ct	A]J8XOG
ct ⏎	HBUH[[4
cu	a^@H@H>
cualquiera	iX>B=J:
cualquiera de	e@JCGLB
cuando	HW>OYGR
cuando quiera	S[=LBN[
cuatro	KNCHaIM
cubierta	1aV@UB5
cubre	WfJ<C?4
cucina	1HY:eWG
cuenta	I:BXc>L
cuenta .	PO;^HW5
cuenta :	CWLGaJ:
cuenta ante	PJLa7LC
cuenta de	[-?VO?K
cuenta del	kFF=DL:
cuenta el	I,LIeC,
cuenta que	[HB];N>
cuenta ⏎	P64KKFb
cuento	<8_ZAKQ
cuesta	]_4<6a8
cuesta ¤	_W:?:a>
cugino	Q7JAZBV
cui	M_C[;I?
cuisine	8VFKP_=
cum	?MIFZLQ
cumple	9[aG>IF
cuneo	W?JFVKE
cuota	d7U<NAJ
cuota .	:;BHWA]
cuota :	_KJ>MB>
cuota a	L@LJDK_
cuota anual	R=cGOF6
cuota de	q19/NN&
cuota del	jAY<@J9
cuota ¤	CRV>]F?
cuota ⏎	e@FLDJB
cup	T?FB@F^
cupo	D[^I@LD
cura	XRKC8G]
cure	DLDOLMa
current	E[aQ@8G
current account	+1Ud*=d
current charg	aMM9LM=
current term	6YaF@H0
curso	GfP9RC6
curso :	=dLCFJ?
cursu	M7Q7aQN
curtain	<NV=FTS
custom	Q=H3@Z^
custom ⏎	OGJ;1Ed
customer	:OPDJgV
customer :	4ISRO>d
customer care	7PNb8^>
customer no	jJOM8O@
customer reference	2<L^8Ke
customer service	@<JCIId
customer your	B_A8N_5
customer ⏎	HXI)RMW
cut off	eH?b.4I
cycle	;Y:Wd?0
cylinder	W:IHU?O
cédula	QOMaCJ<
código	aBP=1>^
código de	bRFH=LN
cómo	KCSGcG8
côté	DOX[1CR
cœur	BDVHaKL
d	HV==SNY
d .	Qa5K^J9
d c	R>VLBL]
d d	KFO@UGX
d o	E5KHGKf
d ª	aSGH@YF
d ⏎	@QF,O]X
d'accordo	7ZYTU=6
d'allocation	OADX5CY
d'année	U5]X=HK
d'année en	Z>]MFL<
d'assurance	GiHH1OG
d'assurance scolaire	GbJJHKB
d'avance	2T^?cE6
d'eau	@?ADRGg
d'effet	=][K?KB
d'entretien	KJaIOK<
d'entretien chaudière	GJaNEMD
d'envoi	XFBD?a>
d'escompte	hII@7CE
d'essai	NYIE>a8
d'expiration	DdKJBJ;
d'habitation	dEI<1EY
d'habitude	[BRHWL@
d'hiver	MDf6ISN
d'hiver ⏎	J9^DQE]
d'honorair	Q4@?XUO
d'ici	d:ST"<]
d'ici au	lET["=4
d'ici le	^+aB"J_
d'ici là	/N5Y7>h
d'identità	KZ9A]FB
d'identité	:O:a=4V
d'impôt	=DIMJBe
d'office	,a_EHC<
d'office pour	?OcKIG;
d'un	RWZAOU%
d'un an	AXaBIT5
d'une	=<I>LcU
d'échéance	dUPH?E0
d'échéance ⏎	bOSJ<G9
d'électricité	KM@QaIQ
d'été	aQFE@JT
d'être	>WMAeE3
d'œuvre	[YGDGS;
da	ENEOa[>
da .	[E8PSEW
da :	2INKeV@
da a	2NSC[^3
da euro	CMAAY_<
da inviare	B@aLF[D
da ist	LQQa@I@
da lei	8ZNYK?R
da lunedì	;PeLCMF
da nino	SMRT4=N
da noi	FV?ZISV
da pagare	c1LME?E
da parte	:a9QYHR
da sie	OaJW@J;
da sola	LPVHWG7
da solo	D^UAOB2
da sé	;QcK>L@
da un	Gb@XPIB
da versare	W>BNY?2
da ¤	<SXC>^F
daar niet	:X<KWL_
daarna	EXUQY85
daarna een	NWUM>NI
daarna gaat	eFDY.>J
daarna niet	;f@H8GT
daarom	cYG;1W6
daarover	L?NJPM]
daarvan	dCaJ7MB
daarvoor	HUVJTL<
dabei	UP^>TB*
dabei .	>ReJFM8
dach	lIH5@J?
dad	FTBP^5I
dadurch	[;CS<KU
dafür	PTY[,HB
dag	LRR:GHT
dag .	BFA=SCd
dag nadat	dIGMFNJ
dag om	N8dH:IB
dagen na	VQ@VBZ:
dagen op	BE]TXM?
dagen vooraf	;@cNZM?
dagen ⏎	98aYZG>
dagteken	Y?@]JB;
dagteken :	BIKbUJC
dagteken januari	fGF8KGE
dagteken ⏎	cLKGBJL
daher	[]MC=I;
dahin	fIA<UFG
dai	BaA8R=R
daily	lcEG77*
dak	R7?I7aR
dal .	WTWJ>M@
dal :	aSKI?FN
dal al	aL?AE0]
dal aprile	CKJDAJa
dal dicembre	H>YH]K?
dal febbraio	0VTXJJU
dal gennaio	:[GG<cO
dal marzo	V^LE67S
dal suo	7=L5lF;
dal tuo	<Q][>G<
dal ⏎	7WKTOUN
dale	XK>WBW@
dalen	FJ>B?Va
dall	E=DAUH_
dall'app	dINI=LB
dalla	]Da8?>T
dalla scadenza	aITNANL
dalle	AIG5(Xl
dalle alle	KNF=7;f
dalle ore	I^=H?LZ
damage	>[MfL@?
damit	"NU7sUD
damit erledigt	8JJ[^KF
damit ist	=?UCaKD
damit sie	T]CIOL>
damo	QW2c9F7
dan	haV1"AP
dan ?	D[PLHG?
dan bent	SaSJ>K?
dan blijft	D1gJDZ@
dan de	AYMJOa=
dan een	Ad>YUI?
dan gaat	Z]=KGN?
dan komt	g>CI>JB
dan krijgt	<QPASI[
dan kunt	b?SGBKP
dan moet	L<^KCZ;
dan niet	Ga>C;Fa
dan op	UaJG9K8
dan stopt	bU8DUG?
dan uiterlijk	B5iABGR
dan wordt	e<aD:L:
danach	@^e4F?:
danach ist	5ZK@aE3
danach können	QF[KTJ:
danach nicht	CUBHaLA
danach verlängert	O7KLFLa
danach verlängerung	G=cNLMJ
danach wird	X]O>=A:
daniel	WP:QNVA
daniel t	O9JXQGX
daniel ⏎	VRHIMX>
dank	OO@<TOR
dank !	c<X@GB5
dank .	QOCFSY9
dank für	P<BNEP^
dank u	CXFDaL<
dank voor	>aDJ>JT
danke	MUG,X1T
danke !	=<5CeE]
danke für	DJV5U<a
danken	SYC9GDa
dankend	EC@1l@6
dankend erhalten	FHB5hB8
dann	Ddd9;W&
dann noch	[YJKFL@
dann zu	aONMCON
danni	R>QTWL=
dans	N=PKPOX
dans le	V8LQRBS
dans les	^6KN]O:
dans votre	FGU=NTU
dar	WKSH:JT
daran	a:aG;M>
darauf	EgFX>J0
dare	V?EG?K]
daremo	j<B<>H>
darf	NR=>YJQ
darin	5FEZiJ@
dark	8iGG@BN
darren	>DKHWa@
darse	I;aIWK;
darse de	J<^JXK<
das	Q@T]PAH
das erste	H9cF<HS
das geld	a:/cV99
das grab	=aBF;LZ
das guthaben	E>B^IGT
das ist	ZNMEWL9
das jahr	RI?IVAP
das konto	a=>b7I5
das mietverhältni	ObP=EK5
das neue	=BeKDMW
das nicht	W,g<FCK
das nächste	K5gVBH3
das probeabo	D9VHEYV
das wasser	G@GFXK_
dass	EULUP4J
dass die	F@ZLZKK
dass es	<c;EADV
dass ihr	RL?SRDN
dass sie	SZQ7L=C
dat	HLcBTK>
dat de	FZ]DOJ?
dat er	9>XHaMX
dat het	aDU?PMC
dat is	PM^JJL@
dat je	MVJDX<:
dat kan	G9Y9MaS
dat niet	^:aB:HQ
dat op	];aD:G=
dat u	bRSS>C<
data	7HDVYPW
data :	NBWL-Jb
data de	fE@C8EU
data di	DbODJJ<
data ⏎	Q9J]FFO
date .	:WG7caF
date :	HLGMKEe
date amount	a7GZDE/
date and	WKEGG>]
date by	jCGC>K=
date d'envoi	hIFIBKB
date d'expiration	DdKJBJ;
date d'échéance	WYLPEJ@
date dec	HAK=aF<
date december	VaDUNQ-
date description	IHL:TM[
date detail	ACJDAKe
date du	BV:U[R;
date due	jDFA-FS
date et	?TEKG_D
date february	XG[H;HW
date for	lQP2"0U
date is	CJG48@j
date issu	;TJ?WFQ
date jan	AEDRaDQ
date january	.VLqY>A
date june	GGHJAMc
date limite	ZKa*QH-
date march	ZRDK>LR
date of	E]G?EB_
date on	VE29QC]
date to	hCIJAM=
date transaction	EIMC8Ng
date with	aFMIFLD
date without	f@IH@I@
dated	8=DGn5^
dated december	6OFHZJa
dated february	RPFW>@R
dated january	8EM9kGS
daten	=3EFUcL
dati	9?O]aKQ
dato	:[S]6DF
datum	Q@LH^8H
datum :	@RRK^CM
datum der	:d?DBKB
datum januari	?K>LaMZ
datum splatnosti	a9<4Z=0
datum vystavení	q<?8%@7
datum ⏎	K8ATaFN
dauer	?XD:;;_
dauerauftrag	Z4C8[?L
dauert	9ZNCWIO
daughter	WO<RG5W
daughter funeral	fEL@FID
dave	]ITIAI@
davide	>]E8NSW
davide ⏎	KYOD;HT
davon	HSSNYI;
dawn	U7EHKIf
day	K^?@:Xa
day .	DOQ[C<a
day :	KI8]9XL
day after	U]JB@<K
day and	UT<K0N[
day before	[KO;]98
day feb	ZAHL=ZO
day february	W[JIEY7
day for	UH;.XQM
day is	aXR45JL
day january	75NI=Ui
day march	LKE@N<]
day notice	V8JMHNa
day of	)]0QSM^
day to	a9kB"MJ
day will	XYKJ?ET
day with	8UO=NIW
day you	Ba;P?=W
day your	QeMJFG5
day ⏎	V;<60Mb
days	[KaAHJB
days .	IF_5eSC
days :	ZWC>FEJ
days ahead	eJaA<E;
days and	OVYY3LB
days before	G?lCb>-
days beforehand	=8_KfL8
days for	NA@HIEa
days from	eNY93P=
days in	P]aQ6C0
days late	[@AB@DZ
days later	KX?V^H8
days left	>nU>2:2
days notice	O0fFMFM
days of	QEZRCb,
days please	dJNAFLE
days prior	Y;aGBL>
days so	f8IB<?[
days that	Vg=R:B3
days written	A4XNIMb
days ¤	NBLTWQ>
days ⏎	>LTH_ZC
dayton	MB]@OCN
dayton oh	a;TKGMZ
dazu	;?FWTaN
daño	8YQb>D<
dd	QRJY6HQ
de	HX?KNEd
de %	ICDDaY@
de :	>>XLbJK
de ;	a8a?<HR
de a	DO[Z->U
de aanslag	ACH;gG>
de abajo	gJEI@MI
de abril	J[OEC?U
de acuerdo	ABXE_L@
de agosto	RQTMQN?
de ahorro	?[>Y0CX
de al	VaI8C<G
de algemene	YaNL;J:
de alquiler	XNG?AI]
de ans	X?AEDYV
de anticipación	NPcH>J6
de app	UKQSMV1
de apremio	dGHJCLG
de arrendamiento	?aVKEL9
de arriendo	AaUIDNA
de baja	a9O7^J5
de balie	P[@;T>H
de barra	aIGMGNK
de base	7HSNOM[
de beste	:VWJFLP
de betal	eLJF7HJ
de bewoner	H:CGUZW
de bien	gD?V5K>
de bijdrage	aG]E<L>
de boer	BSNW=FX
de boete	LDF>aF=
de bon	W4?a_92
de borg	Y]:U>I9
de bus	IOQ=L<Z
de c	@JM>[J[
de cada	R>@[XL;
de caisse	DbHGEGD
de caja	1DD>kIN
de caldera	@AaJYKD
de cargo	6GJX[NT
de ce	V9ED9d:
de cette	dGRABLK
de chf	M?aHRKR
de cinco	AaCS:EL
de clas	a=CGCHZ
de classe	>ABGTJb
de cliente	hGGC>LG
de cobertura	=aQIPKG
de cobranza	eGHIDNG
de cobro	[<CSWG6
de comedor	JWD[PH3
de compte	N@C8MGa
de conducir	CcFEEH=
de contrato	?VNZDLM
de contravention	hHFJFF@
de contributie	^:9:[D;
de conveniencia	bZCNBPI
de corte	eKFFKL=
de crédito	G@T_ML>
de cuenta	F2I59Gp
de d	O@KHXLR
de dag	VTFH7K[
de de	U/;Z[FT
de deceso	<SYLaNI
de dekk	aOOIBM@
de denuncia	gCJGCKA
de derde	aKLOFOJ
de descuento	aKPJDMI
de deur	=XHMBMZ
de deurwaarder	aDCGSM@
de deux	OIbT;GN
de devolución	W<<KCI]
de diciembre	I@Ja]?K
de dos	<@gMUOE
de douze	FYYNFI@
de décembre	TCHP]>(
de días	UWNL+PS
de e	GW9R/=Y
de einddatum	;STMXKE
de electricidad	6IKDcNW
de emisión	[=GE@M]
de en	aEUN6GR
de esa	DdEIFKA
de ese	M3aJWEA
de esta	aUFHEO?
de euro	Sa>?X=-
de expensa	dEKF:HR
de factuur	Q<OZQF6
de febrero	IOR8@[U
de fil	<SXaAG>
de fin	GNO_:JP
de fond	aJGTDH7
de février	OLP=_C9
de garantie	LcLV?N)
de garantía	QaCBJT7
de gas	Z=OF>J_
de gelegenheid	aKLMGOK
de gouden	GaBV@I>
de h	CK96/[j
de haven	[]9B6@R
de heer	[a?>EHQ
de hogar	RaNZ6E4
de huur	_RPB@GI
de huurprij	@?bLEMR
de invierno	9AFC@Dj
de janvier	aFE4U=I
de jour	H=YLBVT
de julio	LHN=PDa
de junio	EVZJF>M
de justice	[?C@]H9
de kaart	SSaK@J>
de kerk	GB:AX[Q
de kosten	V>B;[BG
de krant	>^JCWE?
de l'année	[3G9:WZ
de l'enfant	dFHI@HK
de l'étude	aGF=UHB
de laatste	1a=<MAc
de las	Q1e>YGE
de le	JaBY=J>
de lectura	SYMZ5HN
de linde	YJ<O:Ca
de livraison	64Gf74R
de lo	YKO9;JX
de location	8bRICJ=
de looptijd	@T]KCM?
de lopende	HEbNKOG
de los	Y;PZCMB
de loyer	7?S@iKD
de lui	DLaMIN>
de luz	BET@;Ld
de m	ICD4VWU
de ma	a=HLFKY
de machtig	XGEEWM?
de mantenimiento	b8]D;J;
de marzo	PGQ<J4d
de mayo	NEa=NBW
de me	fEFQ5E=
de mese	LL^L?MF
de mme	C=DVKEa
de moin	Q]NKPM>
de musique	YH^FDL>
de más	^?KU=WH
de naam	bFYK>L>
de ne	5?UT_KO
de nieuwe	QQS3Y;@
de no	S(aKN=V
de nos	Q?KG@M_
de nota	M>aQYI8
de notre	NL>B]JS
de nous	kPXQ'G/
de novembre	aL>?HJ;
de noviembre	aK;LTAE
de noé	XQYKHI>
de noël	:PWHXLR
de nuevo	SYABWE=
de nuit	OPSO8JV
de o	a>S@??<
de obra	WW:5U6N
de octubre	QJIQ=Ka
de overeenkomst	CZaHIL<
de pago	N2HSf>9
de paie	,AGm.GN
de paiement	a0@VU?(
de paix	ZKIMVM@
de passage	FAB<DPb
de payer	aKLKALG
de penningmeester	^HWJ?LD
de pension	,:2fE:[
de permanencia	?UHUNKV
de personn	bEDFBVF
de piano	bQAEPI;
de plein	GaKGOJ=
de plus	=5aO<[P
de poli	fMBKBMB
de por	IRMGaJ9
de preaviso	TS<KZNR
de premie	WRH@FGQ
de prij	QVNKYE8
de printemp	CYZ><CK
de propietario	W:N;TBU
de prueba	DIT<W]0
de prélèvement	P>N?ZH@
de que	hCHFMCA
de recaudación	aMMMENL
de rechter	aJIX9L;
de reconduction	:[HI^J8
de reken	Z8FTVG1
de remboursement	JDOU@[F
de renovación	>GdJCLB
de rente	<aP><DV
de reserva	XAH@PFS
de retard	nKEA7LG
de retraite	;>Dm6D8
de règlement	ZEC<VH?
de régler	aOOLDNM
de régularisation	@KLcDNF
de résiliation	>Ej@VE'
de rôle	aKLHDKG
de saint	GSD7]@T
de sainte	@VGCUKY
de salario	7?Hb8DQ
de salud	C:G?PEh
de san	[4:VF7V
de santé	=U@ERaP
de se	NFKJ]N@
de seguridad	a?@E]NC
de seguro	4YB:ZbG
de septiembre	OaNA=GN
de service	GCNF>V]
de siempre	RNJT[G.
de siniestro	@VHaGJA
de six	>6pJFM;
de sleutel	>bFJDKP
de smedt	MSR[=H>
de socio	XZVJ9L7
de soin	hUBO0E4
de sport	DVSMH[>
de stationnement	J]9:L8R
de stemvork	?VXMXK=
de stroom	a[@A6HD
de su	L1WFb9S
de suministro	H;[H?H[
de séjour	>fJRVC,
de série	FaSKGHG
de taxe	eHG=JK9
de todo	aNKIFNE
de trabajo	Em8EFJ4
de transport	BaAEEGK
de tres	PCaNPNE
de troi	U@_]@B6
de tu	<ZRC[T8
de tweede	]ECGNN?
de un	aAPMPU7
de una	IUNY@KL
de uso	WVJF<MP
de usted	W:MRTNQ
de vacacion	P=W>aCJ
de validité	HaHJIJC
de vehículo	DZWW?EA
de vencimiento	WZG:JE6
de vente	REJT?JV
de verano	D@NJZVU
de versement	RTR<aJ8
de verser	lAFC6H<
de verzeker	AS[D=KU
de viaje	;hGE@CB
de vida	;LMQBE^
de villa	LY@?]K>
de volgende	[5g=9W1
de vos	S@VNCKU
de votre	<EVC^NO
de vous	8O_>ODT
de wachtlijst	a;@JTEL
de website	P>@WPM[
de week	?LYWSHM
de wit	MYDZ47N
de witte	>KVKZJL
de y	BXE9[RR
de ¤	Q5XTSZ+
de ⏎	JVGaN@F
dead	Wf;5F:=
deadline	>#S%a]V
deadline :	N8L;0W[
deal	+UAM"v@
dealer	8ZK@6G[
dear	N^@TCZF
dear callum	W7F3eCO
dear customer	KaO%MZC
dear declan	^XEC9DJ
dear dr	9V[h:E=
dear famili	V5@AD@a
dear friend	]?=5UaA
dear margaret	aFHNRD5
dear mdm	ETJT9?Z
dear member	]4SC_;C
dear miss	+R/_MIa
dear mr	Jo;MI;K
dear mrs	C^YaZ03
dear ms	Da:RR2P
dear neighbour	X/C87lB
dear noreen	dN@DCDK
dear oluwaseun	a@FCGPS
dear owner	OQO:eF7
dear parent	]>MPV5F
dear policyholder	U?LUTNH
dear reader	+TY;ZLG
dear resident	I;GQDXa
dear sir	R<UJ8c=
dear tenant	~BG8+>I
deb	GH[E_G6
debe	bCS;CTM
debe ¤	aEG:;CT
deberá	b[O<AI4
debit	(FN"~8:
debit .	BaE@YN@
debit :	7DL@nI=
debit card	5]>A:@^
debit credit	HIH?^OP
debit date	>HNBiN?
debit for	:FW;]LW
debit from	>>K?kJ9
debit is	QCRDYH>
debit of	j7J=GC<
debit on	<NL4m@8
debit order	'<W<wD3
debit so	MOBD_L4
debit the	:US=gL8
debit ⏎	'O]Uf:7
debito	aW1-M?H
debt	~><,F0"
dec	T-5T^IR
dec .	O24aZ+V
dec :	F9J2X;d
dec ?	lEK?;<>
dec and	D7I5fY6
dec dec	C=AYaAI
dec is	[EM<ZB7
dec to	U?C4a5O
dec ¤	b7?8Z5"
dec ⏎	GJ:XJYK
deccan	PWE9?D]
deceas	K=Kb?EE
december	U;9^HK^
december !	N?CP:R[
december .	^.7iCLH
december :	T%>@_5S
december ;	h=CR6AA
december ?	lDJ<9=;
december and	a'KJKQR
december at	5JMYEOa
december bij	;E[D=A[
december december	HEI[7Da
december en	aICKIOH
december for	[DII4[V
december has	BCI?eNU
december in	S<F7R=_
december is	><DOaG]
december or	=7Ag<8a
december so	q.KFH3,
december t	K<Kc:A;
december to	@KGbAEX
december tot	ADHDeHB
december was	3XIeRD<
december with	FdG0T?D
december ¤	UG:@N/a
december ⏎	@RKOHJa
deceso	9Q]KaNH
decid	9TD<WXR
decide	ZZ;DHIU
decir	FLaEAHI
decision	6<DaO:d
deckung	EaA:^C.
declan	dYNF87G
declan ⏎	YYVF:JD
declar	QHJW=EP
declaración	G2UUOBX
declaración de	@4W@XI]
declaration	EaKCDJO
declin	iLG<5V<
decorrenza	FdWQ5D2
decorrenza :	=aUKIKB
decorrenza ⏎	SWHV=J<
decorso	c[DJAN:
decreto	ZIGI>MV
decreto ingiuntivo	dIHL@MG
deduct	2;SGa>e
deduct ⏎	EBKHBLc
deductible	@d@aFF6
deductible ¤	<fB[>M;
deduction	:1Qba:C
deduction ⏎	H?FPTFU
deed	J0B8_<g
deed ⏎	;:NHAGm
deel	S9UWO;8
default	w=B:5E6
defaulter	h;J@CK;
defendant	Y9GJU@Q
defendant :	V?I?QHV
definitieve	]GQO=KD
definitieve bereken	aILJ@KE
defunto	^TGE?H@
defunto :	[VIEAH@
degli	A3N<2An
degree	M>LHHGd
dei	BH:QQ2g
dei mille	^KQC8FU
dein	I8d@]9@
dein team	QGYFUH?
deine	AIFTP8b
deinen	H<;7Y=c
deja	GZJF>KY
dejarlo	=-hLIMU
deje	QZXD>IB
dekk	Q[TF:H=
del	ALC[KGa
del %	u2U:D@5
del .	Z+UaC5H
del :	WXX>LG<
del al	TM=k1P=
del ascensor	L:Q<bIE
del borgo	XO;X7BO
del campo	aQMJ;I?
del cliente	7UaTSI:
del club	TRYKDL@
del colle	D=Ca?;b
del condominio	TDD9aE<
del contratto	P?]KOKE
del de	G=OG;_a
del dicembre	AEQOd>J
del edificio	bFSN;OF
del febbraio	;OE@9^a
del gennaio	%GFYjOF
del litoral	Q_@O3AG
del marzo	JOZMFM@
del maule	@CG@^Ia
del mes	d?IC<LP
del novembre	aCJY9H>
del periodo	_<WHHMN
del presente	VeACGJ5
del puerto	_JTQ3:6
del río	L;QESHa
del servicio	W<TF@Ja
del suo	NcBA2HS
del sur	B4Kh*9a
del trimestre	@ICCfMB
del valle	^IV?GIH
del vencimiento	LBbOJOJ
del º	XJHDPY7
del ⏎	AT4^WHE
delacroix	I^TTLG:
delay	1>GiJa3
delcourt	A]JF_K=
delen	[5K[C>0
delen :	oDG98IA
delen aan	DEId9GD
delet	<dA==a5
delet .	Cf;G@V@
delgado	GRDQcC2
delight	TIIS9?a
delight to	WHLU<BU
delinquent	v4<3164
delinquent after	q4<:876
delinquent if	aMMEKLK
deliver	A4SDiTD
deliver on	ZBF2Z8a
deliver to	>9QSaOV
deliver ⏎	WNGU9X;
deliveri	?ARJEbJ
delivery	K?4KVWP
delivery .	CLB=N>_
delivery note	?DUg9F>
delivery ⏎	X=?8a9Q
dell'infanzia	R>=TCE_
della	QWKGD9Z
della fattura	mFDB8LF
della polizza	V=SD;IZ
della presente	gFNK=ME
della scadenza	9QaJWK=
della sua	ZOGNI9V
delle	76X]L6e
delle entrate	SGGb8K@
delle parti	N;gMFOF
dello	]LFDWH8
delphine	FaNL6BP
delphine !	OORN?FX
delvaux	YYOV8H7
delvaux ⏎	SQOX@K=
delà	jc:A6A4
dem	QBJLN5]
dem .	Qa@THN@
dem konto	a32]S<0
dem sie	H;bVFMF
dem uns	aONMCON
demand	mA@1SS(
demand ⏎	n=GC<J=
demanda	Ja?IDNQ
demande	XW76PMN
demande de	VX3?HDT
demander	FVQN5CZ
demander .	@FMT<Ga
demandez	Vb?F=[8
demandé	6AG7aYZ
demandé .	2FDDVY]
demeure	j>;DJSI
demeure impayée	eDDNGND
demirel	H]KUBM>
demirel ⏎	H]KUBM>
den	OPGKW8Q
den .	JNXZRC:
den antrag	4a4BBFY
den beitrag	nHS@3KI
den betrag	]LRSJ:'
den eingang	GR@C]M:
den ferien	MPI>MGY
den jahresbeitrag	P@=HaG?
den neuen	:Za@B</
den platz	MXVIAK;
den vertrag	a5UF5FU
dendermonde	EWTLXN?
dendermonde ⏎	AWULXN@
denise	La;1Z7D
denken	cJYF2JB
denken sie	ZRZI=L=
denn	?U^X2CG
dent	_8@3YIG
dent .	dAG=LL<
dentaire	dGG=DJB
dental	h8D3K3V
dental ⏎	A9QAXH]
dentistico	]KWAIE=
dentistry	fKLI5OQ
dentro de	a5OSEJN
denuncia	cBaO;H9
depart	@ILG][:
departamento	KBKVZG7
departamento de	PDM?^I@
department	FS=aHNO
department of	G^?b5LH
departure	29I:P?h
departure .	;DL?eFJ
deportivo	aYFCHF>
deposit	d><u7E0
deposit advice	;[?ODER
deposit are	4=Y@@ab
deposit by	HAEh>;8
deposit date	8ZHjFK4
deposit held	@UCX=FT
deposit is	7EFS_a9
deposit of	_DBB]S/
deposit on	59KNjC6
deposit paid	IXDTJ<S
deposit receiv	uHN?3D9
deposit to	JCKg?C9
deposit ¤	zE?T0."
deposit ⏎	b:IR<GV
deposito	0ZLY1NW
deposito ⏎	;9R?>@f
depot	B6T8JLg
dept	[.=a>aE
dept .	e7BE>[I
depto	=cKHQJ3
depui	DAORHGa
depui le	G2GOL9i
depósito	3IZY<>_
depósito a	7<[>8@h
der	R:ILE<n
der .	Q+^OG=X
der app	9GXF?D^
der beitrag	]6D;QCX
der betrag	Z4MIaB&
der jahresbeitrag	[>>;_C8
der kassenwart	[B?@WJ7
der laufzeit	V=MKS[?
der letzte	IN[LFM@
der neue	@JEJFLc
der plas	=Z?98d:
der rechnung	_GDFOK:
der rest	lFB?@G:
der rückseite	^NHKIM@
der stadt	aRZJEK:
der theke	jU>ABE1
der unterricht	PQVA=CR
der verlängerung	F[VGGL>
der vertrag	8ScC1FQ
der vorstand	_7A?Q?N
derde	bVJG@LD
derecho	LD8QBBd
derecho a	HU@_=MR
derecho de	fHKM>NH
dernier	^NU04SK
dernier avis	lKKLCJ@
dernier jour	BIK9N[Q
dernière	CeN?KCB
derrama	f:;4Z==
derrama del	QA@BdH1
derrama para	lGJB?C<
dertig	MEdNFO@
dertig dagen	OFaNGOC
derzeit	YUSS?L6
derzeit bis	]>XLGM<
des	CGCOFDp
des .	TT=?8I]
des condition	HIaOJOI
des deux	>ONKaEP
des eaux	O=DZL@R
des frai	SEF8U[6
des fête	;>^HDEU
des hall	aVA?HDK
des impôt	WBD;VD>
des lieux	DaA_CI?
des mont	a@WFM>8
des parent	HCQC<Gb
des rois	EB@A<X_
des somm	hMML=OJ
des tilleul	GT;@2Tg
des troi	FOXRF>S
des érabl	RSE?KEX
descanso	6;UcGEO
descontará	AGB@hH>
description	=0L:<Tv
description amount	OKN@>N^
description charg	OGLS[N5
description charge	_LLK<OS
descrizione	ZBDX3IT
descuento	T5RXMZ7
descuento de	K4Y?K^A
desde	I[F>9K]
desde la	[OPE9LX
desde las	?jDE:B;
desde ⏎	<XPBBW;
desea	<]TIXJ2
desert	@WLGWKU
deshalb	ZdHO4G7
deshkar	NA<aW5M
deshkar ⏎	<QJXDHU
deshpande	GHK[XM<
deshpande ⏎	JIL[UN<
desidera	M_DAZH9
design	O_UHDV7
desistir	A7WJEY^
desk	[mNIH4&
desk .	?Z?a_@@
desk by	SUW:3NV
desk or	IaQK=ME
desk ⏎	X3=]YM@
desmond	DQKSaC<
despué	OhSO*I9
despué de	d_FC2I8
dessou	bPQH9WC
dessou .	_YKN@NH
dessu	MPH[TE6
dessu .	VFUKSK@
destinatario	T6AY1A]
destinatario :	O;C_7ET
destination	DcIICLA
destino	:d@<[EA
destroy	@HHDPHa
detach	lJJG?N<
detach and	hKKKEOA
detail	RPDC6dM
detail are	cPR=QBB
detail ⏎	HHNAJNa
detalle	KaIB:H;
detto	>2lGXE5
deuda	e8:<WGD
deuda es	eNJHAMG
deur	KVRH;FV
deurwaarder	a@AFQMP
deutsch	MFW=:@[
deutschland	<]OFYU<
deux ans	F]EW1QO
deux fois	R>CSIA[
deux jour	C;^K^NF
deux rive	ADJBbKV
deuxième	B2]cFW)
devant	J<JQ9Gc
deve	CERaGNK
deve fare	98SF^XM
devengado	<<RZ=FT
devengado ⏎	>AIY=FU
devez	V<O7UFT
devi	16,FT~#
devi fare	?7B]aX@
devi ⏎	44?=;o7
devic	KXa:EL5
devic ⏎	KHbGL6>
device	SOZPI;P
devient	H=gFD?E
devo	V[FEMH;
devolucion	9>TTdI=
devolución	C28k=:Q
devolución de	.DCnN?9
devolución ¤	fLACHNK
devolvemo	4CJj>PA
devolver	*6W]A=^
devolveremo	4XHj?H;
devon	IOW]?I=
devuelta	cC;H2Fa
devuelto	k4BB;D[
devuelto .	XFD?ILa
devuelto el	jD>HGME
devuelto por	iIHA9MI
deze	_??@:dV
deze brief	U;<BWJa
deze factuur	NDEE_J=
deze nota	eIET;NK
dezember .	IDTiCB,
dezember :	H5]4d>8
dezember bei	S9O[8FP
dezember war	GaDNKOG
dezember ¤	f<DP*AA
dezember ⏎	@aL@_6H
dhr	9FZaF>S
dhr .	<IacM@B
di	Q^=OH4Y
di .	7R799ab
di almeno	?Q]NINH
di anno	Z=_MBND
di anticipo	I<lLCMG
di aver	<aDDZKE
di bonifica	eGLE@JD
di borgo	KRVD<JW
di cortesia	bIGQ8HG
di credito	-=@lQF:
di dicembre	LRF6X@L
di disdetta	;aUJBM9
di due	JUcMEO:
di emissione	aFKMJOK
di euro	a^=VE9'
di fr	JLbJHM:
di garanzia	Cn>=5@4
di gennaio	:K9U_?S
di giorni	@EhXKL;
di manutenzione	BMfJGJ?
di mesi	QTUD4HR
di musica	<CYD]FP
di noleggio	D=ZGEJZ
di non	J<]WUND
di pagamento	]9?8ZF:
di pagare	aDUCSK=
di ritardo	_BH]5E>
di saldare	bLMFBMI
di san	Q<@BRB]
di scadenza	PaJEGK>
di sicurezza	<S^LWL?
di spese	dIUC@NA
di tre	HUJaCI>
di treviso	YDSDTL?
di versamento	Z=[EOIA
di via	G^O>5ER
di ¤	UJEPSX-
dia	Y>;_1CL
diagnosi	EBONGNe
dial	<R?]5<T
dial to	CI?^;:X
diallo	BS=d.>W
diallo ⏎	RaAS7E;
diary	IGQAa<K
diary ⏎	>[RJHIX
dic	kA1T@8F
dic ¤	RCL=XIE
dic ⏎	]M8JFBT
dica	0WWB=?O
dice	NGc@NP*
dice nada	LPaC?A5
dicembre	XH;EX9W
dicembre .	V=LOZDJ
dicembre :	k+<;3A^
dicembre e	S[D;MJV
dicembre non	aBDFRLE
dicembre ⏎	<_BW[CD
dich	^3]85=Z
dichiarazione	M@CU]J;
dicho	VOSRFM@
dicht	>4=6:4s
diciamo	?[LJLXE
diciembre	[;AVS<R
diciembre .	bIK3CBY
diciembre al	N?ROSHT
diciembre se	?BZ>^GO
diciembre y	D8>caFI
diciembre ya	WB=CUKT
diciembre ¤	dHS?CI<
diciembre ⏎	L<?OM:a
did	XINUM?L
did not	nO?B8F?
did you	C7Oa8O[
didn't	e>S[&7T
die	DN?R_DV
die abrechnung	bJGO<LA
die beiträge	H<eLVM5
die belege	RA=QEG[
die beträge	GII>cLD
die erste	^CVU?IB
die euro	V:W[SF7
die forderung	]CB9NES
die frist	VA@RZLB
die garage	[@VCaC3
die gebühr	V>M2R]F
die hauptversammlung	GDJZUI?
die karte	EZ;:X=Q
die kaution	O?Q^?ME
die kündigung	c?PGOIE
die letzte	@a>EZJQ
die lieferung	Y<<;Hb?
die mahnung	:JIGiND
die miete	U2R?^IL
die mitgliedschaft	;9iIUI:
die nebenkosten	UH9]HJL
die neue	<1YCbV@
die nächste	=IaVJFL
die rechnung	99Y5aBa
die sache	bIIHJNI
die sie	^NMS>F6
die tijd	C_UJDI:
die u	J?@SbL@
die uhr	BURJYK9
die van	e=SDIJ?
die verlängerung	<OaLHFC
die warteliste	AaQMEN:
die wir	<WIHaMF
die wohnung	9SCaIBX
die zahlung	UZIM?OJ
die ¤	c3LLPF:
die überweisung	IAEf6F<
dieci	OP:V^ED
dieci anni	I[AaQH9
dieci giorni	[HEH=MY
died	R<GKGYS
diefstal	OTaI?K=
dienst	=^H[E7T
dienstag	NKG4EP_
dienstag .	R-E;<Tb
dient	KTU7GZN
dierenkliniek	dHPA=HB
dies	W]H4Ja1
dies schreiben	g7HCOII
diese	G>GQU9Z
diese rechnung	JHDEaNE
diesem	Ed@TSJ5
diesem schreiben	aTON@OL
diesem tag	EaKH>FA
diesen	GFAN_X3
diesen bescheid	RGEXVK>
dieser	V1NKB]P
diesmal	NT;UaA2
diez	GY<RYHO
difetto	hCLH>KB
difference	^4G^=;:
difference ¤	NFF_EC:
difficile	QF>L^K?
difficult	TDIGH_=
diffida	aEHFPLB
diffida ad	cJGJFNJ
diga	B=dAEAL
digital	EZIE1ZV
digitale	TT@;ZH9
dimanche	A<W8/_a
dimanche janvier	B;R=8Ya
dinero	Z::h*I9
dinner	4Z7I@aX
dinosaur	FTB96@g
dinsdag	MFOT=KU
dinsdag januari	N4NBM@c
dios	AS?O[DT
dipendente	<CIU@Ia
diploma	T[FL9=L
dir	G,WhG=?
dire	OZa82>)
dirección	]Z3PG@P
dirección de	^W=BUIB
direct	0=RI~=A
direct debit	8FU0{A;
direct deposit	4CKr7E@
direct ⏎	9<G^@Jb
directie	R=[KXM>
direction	SDHPB@[
direction des	bJKO9G;
directiva	C>TMSNV
directly	;FNa^C>
director	BFQVM=a
director ⏎	NOU?ZG?
direkt	<@J9kG;
diretto	O;A?^IC
direzione	O:P_<IL
diritto	U0McJC4
dirk	E?XKSMZ
disabl	>bBaDC1
disagree	Q<EI?Ba
disappear	>H@=/Yb
disattiva	>-rDB;>
disc	VS98a;;
discharg	V8G7]BS
discharge	X,?U1>d
disclosure	8WW_=IL
disconnect	P[P>]<4
disconnection	oFIB3C9
disconnection notice	hKMF:H?
discount	O_JILQ7
discount ¤	NBKC^J>
disdetta	SEc;??M
disdetta .	Wa3C_H5
disdetta :	<HbL;LA
disdetta a	DAhOKPH
disdetta con	Q;HOJN]
disdetta da	G;gNINI
disdetta del	X]?B0K]
disdetta entro	9=nH:JB
disdetta giorni	IHiPMM?
disdetta è	?67EnMA
disdetto	[@SM@LA
dish	T=aIJAS
dishwasher	=_H?H^6
display	AcJEVHB
dispone	S@TJCKX
dispone de	M@UKGLY
disponibile	<M[]TF>
disponible	LHUW@Z6
disposez	aJSE=LK
disposizione	=YJN<DY
dispute	[O@EZI;
disregard	.6G4uDJ
disregard the	2FMCpK8
distacco	_?aC:LE
distinti	VHRD[K4
distinti saluti	VHRD[K4
distribuidora	F@<ZEKa
distribution	J>ZQJJU
district	NEPJF8a
district ⏎	[9BK8CV
distrital	^JEDNI=
distrital de	^JEDNI=
dit	]NIMKE>
dit bedrag	bT;S<BE
dit graag	jIK>9LD
dit is	Q:C?UIT
dit jaar	BMLd5IP
dite	-6hLIS]
dite le	BJ]VSF=
ditta	M>JG@Jb
diventa	;>dCDAU
diversion	A@HHFGe
dividend	(0Rw/=N
dividend of	6>ZgBJG
dividend ⏎	BBKaEG@
division	B[TB@H[
dix ans	L?XYVH>
dix jour	M[EH:UR
dk	[Y>KHKE
dl	3RD?8Df
dl ⏎	=9FC<Fj
dlamini	W;XPVEI
dlamini ⏎	[DaJ]H3
dni	/[BQ.=^
dni .	?QPCBH^
do	LBU/hHP
do .	E+UG[;b
do :	X=^;TD;
do a	?:XPYLQ
do anyth	;0GV]B_
do it	[]H6NNA
do not	(6O=udQ
do noth	#cfLK6@
do so	aOYI-M8
do that	A[Y]=E3
do the	GaM<M6T
do uhr	HNZLWM<
do you	SFLC@E^
do zapłaty	m<>44;5
do ⏎	N;<7e<:
dob	FD<2M@k
dob :	?EJHEKe
dob ⏎	LJA6QA_
doble	SEG@NIX
doc	VKH?YBC
doce	?MeW;L<
doce mese	<6lYFNB
doch	IbY9NB7
dock	KDMOU;[
doctor	=W:EH6e
doctor's	D^KA?JT
document	K07FW3l
document .	;>@:IIi
documento	8Y<B[/^
documento di	:9X[7AY
dodici	M^ZI>@6
dodici mesi	M^ZI>@6
doe	G?e?V=@
doe dat	B;hJ@KE
doe je	GLYCY@<
doen	2DHRf=W
doen .	(==[_Ba
doen we	PS>AWHR
does	XaHY7AB
does not	EaF^CAI
doesn't	Y<FNR5[
doesn't suit	@=VICEe
doet	QFc>B?L
doet u	SGa@7BJ
dog	PW93TTJ
dog :	<PLJ[J@
dog licence	VQ<IZB8
dogs	KVI<Oa@
doing	:BYAaNV
dois	UGFW8?F
doit	SD^=FYB
doit nous	a4fC6P2
doit être	Q5SGJ]O
doivent	[GD>P[;
dollar	1O>2Kl<
dolor	ISP?RGW
dom	?:TDEBe
domain	NYI=OUA
domain name	DTXI>^8
domanda	L^5;8A^
domenica	OAW5?VW
domenica gennaio	RIV:EYH
domestic	YhIB;H1
domestica	AAD@aIW
domicile	>TR[JAO
domicile ⏎	7?ZbMJN
domiciliación	V6X>WH:
domiciliación bancaria	:?aCfJ=
domiciliado	:aB8jD4
domiciliado en	2]HFcHF
domiciliation	T:V9VH=
domiciliazione	SBJ@VHH
domicilio	PaTU5GC
domiciliër	DE^<RFU
domingo	(Uc<6SO
domingo de	8TVF=>Z
dominio	W@cC1GL
don	dMF@CKO
don't	GM^VK/S
don't .	R@[MFOY
don't be	[?VF>KU
don't have	M?S^TLD
don't hear	?RaAA?S
don't let	6XEY;NQ
don't make	[=[CCER
don't need	;1FZe;S
don't pay	GV@:ORX
don't reply	L>aOSF:
don't want	@.]DOJa
donateur	4>D@kFQ
donation	36F:T:j
donc	EM*Lq:L
donc pas	9O;FdJT
donderdag	T.T9A:f
donderdag januari	55NARCh
done	TY/DY/M
done !	N4BaZ;;
done .	QI<9_=P
done on	4q=;T?/
done ⏎	h=G==CT
donne	<^BB[CR
donner	X[R=5E7
donné	BJmDLG9
donné par	EDbMMNB
dont	e3JOYI/
door	I/aEL]]
door .	FEa:AcN
door :	_:;;T4U
door de	F5FaNET
door on	I:GZ=XU
door open	=EEI9Qf
door tot	J7kH>B7
door uw	fJHECJI
door voor	@IfKIE>
door ⏎	;FK1_OZ
doorgaan	S[QNEL?
doorlopende	IXLCZ@9
doos	E8Ua<WD
dopo	PVX>N7F
dopo il	CIaJTKC
dopo non	?aOLDEB
doreen	]<Z^@I9
dorpsstraat	9A7A8Za
dort	C3FS_UP
dos	c=OBMU@
dos .	cPPI<G@
dos años	M<VFTIX
dos días	I>YMHMY
dos mese	[*TEWVB
dos vece	P>CZPH?
dose	@8>85=u
dossier	F>2F_YV
dossier .	N>?>YEV
dossier :	KGE9aB?
dossier ⏎	LIK^TD1
dot	THWZ>C7
dott	^]P<?A=
dott .	PXXIBL?
dott ssa	^YH=CBD
double	E9KIScF
douze mois	D^ULAS5
dove	HLOCa@F
dovrà	_WNHEK@
dovuta	cFXD;M=
dovuto	H/LKeNJ
dovuto .	;9AGdIV
down	aYI"NN<
down .	Ji:<WK*
down and	ZaPC<E7
down for	V?c;O7Q
download	9Z[E9UC
doy	MV<@GD_
doyle	>[OJJPT
dozen	).WLQhF
doña	9@2*RVk
dpto	SV>ZHF;
dpto .	SV>ZHF;
dr	UEDU71e
dr .	XMKV24X
dra	aQNDLF=
dra .	aQNDLF=
drachten	QORK=KX
draft	O3JMZ7Q
drain	VCI9E>b
drama	a;_DKC6
dran	Z[J>NG8
drauf	aZFI:K9
draw	DF8h.h,
draw is	YWIVCA:
draw ⏎	O<F]@a;
drawing	?QUG]?A
drawn	g.ZU)a)
drei	S>aQFQ:
drei jahre	ZLSXVJ0
drei monate	T=WDUFE
drei monaten	SIYV?LF
drei raten	dLKFEKM
drei tage	?UOLJLY
drei teilen	XBBZ8E7
dres	R;;?S4c
drie	H]VHHO?
drie jaar	HcOJQK9
drie keer	aDH;QIE
drie maanden	K]N<@BP
drill	=aK?>ZQ
drink	HMES2aK
dritte	aCP@AMX
driv	2w0G=P6
driv licence	Br<EEB-
drive	CUN@9SY
driver	PG8^N7P
driver :	_EG]6?M
driver's	@nEIBE7
droit .	?EJY]LF
droit de	ITaHRM?
droit à	OMO?OCX
drop	[B?ST#Z
drop in	]LFA;DU
drop it	eBQI:=M
drop off	HW>>[9U
dropp	a1C9_:G
drukkerij	E<O<]CV
drum	B2e]T5S
ds	9;LCNFf
dt	e4A7J=I
dt .	a<F?TB;
du	ASACaGY
du .	NAGaLH:
du :	S>^O8LV
du au	HGLP1Za
du bail	?^SKBLA
du bist	;?SIdKB
du bois	X;FQS@L
du code	N=_NWN?
du contrat	DG_KUI6
du décembre	R:GKY;Q
du e	ZZSH@LD
du er	CaQCIHN
du février	M[X;SN8
du garage	MMaDBHL
du haut	I@ZW9ES
du janvier	.*B*k[d
du jour	D=YLKJa
du littoral	C?6YWU[
du locataire	DOcNJNF
du lundi	=KYTSIS
du mars	OSPOYO>
du mois	T=T;ZLS
du moulin	^DERF9H
du novembre	LBPZWF7
du parc	M=K9aBO
du ponant	HZJY5ES
du pont	ODD9_MG
du port	N[:C6B_
du premier	W<<B[HU
du rhône	6@X^<IZ
du service	3XWBbE;
du val	SR>ZD@R
du vallon	VBM?ZHJ
du vieux	ZT[B:D;
du ¤	gLGG>H=
du ⏎	G[+aSF8
duarte	J[JZBF@
dublin	A^VL6BS
due	L>AKE4|
due .	[IY0B9S
due :	>e<d"3]
due after	iINH@IH
due amount	bEJY=F9
due april	bAA0:;[
due around	>9KK?Cg
due at	Q;G6WXH
due back	76AK5:n
due by	Hb:A_74
due date	o7EGLC7
due dec	NJL@[E@
due december	E=HL]HT
due dt	hBH<:D<
due feb	75;3G2k
due february	V5O%L2X
due for	%m2TZR@
due giorni	B<XH@VY
due in	:2;c//h
due jan	=5C#u=G
due january	cC="R6A
due march	aP8)=2[
due may	a8IAUFL
due mesi	IKaDWB3
due on	r7BW4:I
due september	f@KD7LY
due to	,D?v"3[
due volte	@XFeII3
due within	?KL6Vh7
due ¤	rDIM1=I
due ⏎	X7:"^,a
dues	K%J*n4G
duluth	L6VP=Aa
dunmore	H[INV9H
dunmore ⏎	?UL=jG5
duplicado	CROYWJ7
duplicata	ONM?[A<
duración	=hR>=BH
duración .	?MLJHM]
duración :	IBbNFOI
duración del	EfCFIJ8
durante	R;aM[G;
durante seis	?SKJ]MB
durante un	W<YRPL@
durata	;YcF@[8
durata di	OYMF7LU
durata mesi	D;WH?aC
duration	Ka[LJI:
durban	RXGAXD;
durch	NOWJSU7
during	KBaTI<O
during the	SIVN5AW
durée	4hSC<DM
dus	KJ2Dj<Y
dus niet	0ME<mKU
duty	ZKN8LLM
duty ¤	W9X@VJC
duurt	N^AK8EW
dw	CWKL^C@
dwangbevel	iGFG<ME
dwell	6qCD?J9
dwell ¤	EaMJINE
dylan	HITLTY;
dès	[BG5CZT
dès h	LFIEdL8
dès le	CGLA.Za
débit	J+F"m<J
débit crédit	BFMBKMa
débito	+[d5g=/
débito automático	A;PCeG@
débité	=<Y?i<.
début	8bS<.>Y
début de	AOYB:D[
décembre	XE9YMIL
décembre .	OU>aA7S
décembre :	Y@EUGDC
décembre au	FPeTKL7
décembre nous	>HFY[LU
décembre ¤	QIKLWB1
décembre ⏎	NaNBL>T
déchet	dFIF@GR
décision	RP;XFLU
déclaration	B=QI<Hc
décompte	A9Ia_B8
décompte de	Q@CYPD@
découverte	EYaHHD;
défaillanc	?dHEHD>
défaut	h:aE0F8
défaut de	cBSJ<IB
délai de	X5LJQWO
délivré	@mBCOG0
délivré le	AkECOG0
délivrée	<_@@YDJ
délivrée le	@VJGaLG
démarche	DI9fNDS
démarche à	H@?bODU
déménagement	]ZOH<H<
déménagez	I;bG[L=
déneigement	Z4a4V>O
dénonciation	KCdMFLB
départ	JW6EK7c
déplacé	@<PEA>e
déposer	a]A97CM
déposé	=LQa[;G
déposée	g<CHMLW
dépôt	V=Dg9P0
dépôt de	QDD[KT6
désignation	OEUYRG@
día	SLN2Y8X
día .	MWN:^C;
día :	B=CGWKa
día de	TG45[>Z
día en	IZB@@HV
día para	F7jHAI@
día y	a?aOGOG
días	JFbYCO@
días .	RPVL>WA
días a	@AeNYOG
días ante	QQb@8H2
días calendario	_AVI@NA
días de	ZSK<ZGA
días natural	c>NGAMS
días para	S@SI>KZ
días y	J@aKZM=
días ⏎	9OXE=SS
díganoslo	@QWYJMB
dña	C;aGSNV
dña .	C;aGSNV
dû	T@8JZAO
dû :	@LM@eMD
dû le	ZECDQG>
dû ¤	gKL:DKF
dürfen	W[UU1@1
dürfen sie	S@Xa=G>
e	SRF=NJW
e .	RR=G]>D
e a	TA[I>GV
e bike	JaH=XF?
e ci	OBTJ?MZ
e f	_=HHQMN
e famiglia	L?[LFLS
e ha	=;GBYXZ
e il	GaTUL?A
e in	^BbD=LB
e la	NTVJUA>
e le	ROL[6EP
e mail	3W]ZWK5
e non	SaE1M?O
e per	cEGJHNJ
e poi	ZJaG9FC
e se	da6H8VD
e semestre	kEJA8J@
e si	O-OIGHb
e termijn	]IKR=KH
e termina	QaELFM@
e ticket	42I;H:m
e transfer	U>E?d:/
e trimestre	T8FSE@V
e v	]LORW7%
e versement	zBAD&G3
e étage	@IZAXKV
e ⏎	G<QQTWR
each	o@?V=FA
each .	n+?R%N=
each month	OQ;7e9W
each on	cFM=8D[
each time	X]NG?AM
each year	IZ6:TFQ
each ⏎	^BZE3AV
ear	B<EAX>c
earl	TBLEa?=
earlier	HhQ988B
earlier .	QV^CC@7
earlier than	HeIKJF=
earliest	Pb<9;7U
early	#DQYPkD
early .	?=UZGDZ
early bird	@8=6@p2
earn	6]3[%B^
earn %	;[D9ABd
earning	29GsF=O
earning statement	?GMiHN6
earning ¤	:GM[AFa
east	DH94fGX
easter	1[N5WPa
easy	bRF@J8I
eat	@ZC<87i
eau	n:I=5G<
eaux	J;DaP>R
eaux du	M?D^NBN
eb	ELBD@I_
ebro	F<]@WHT
ec	4CLJkJV
ec karte	6GLJkJN
ecco	V?ESCTT
ecg	OTDG?J[
ed	e=UC8IO
edificio	b[NC=I=
editor	=RVEEVW
education	<RC[AZM
een	EJf?@QP
een aanman	DKEFdNG
een afbetalingsplan	bHENFOK
een afspraak	>^DL[HB
een dwangbevel	gHFK>NF
een factuur	X@ZGJLA
een half	D@cGDW@
een incassobureau	gJEH@OJ
een jaar	Q"~O6C%
een maand	RKVD8EQ
een mailtje	?J_KEJK
een nieuw	5aLIUWF
een nieuwe	@^K?RDP
een opzegtermijn	U?bLGL@
een pasfoto	HaINLLC
een reken	D>]JIKU
een termijn	O:aF?LT
een week	Y@<JYKV
eens met	N?A[JLY
eerder	<o:aDB(
eerst	Q=iSLI6
eerste	UNRV0PJ
eerste jaar	]>PMLMJ
efectivo	>4>1u81
efecto	JeGELO=
efecto desde	QdEE8G>
effect	9cSVP;>
effect .	OXTYFI9
effect on	9cSBBF@
effective	H^PaD>F
effective date	UeKI@L=
eft	a6B^L>0
eftpo	3EKAuD=
eg	,]HcK;N
eg ⏎	2WBdN;L
egger	KR;c<B?
eggs	b9E5O<V
egregio	<SR[ZI6
egregio signor	IWR]7I9
eh	XT;=VIW
ei	FCFQHKa
eiche	RaI<>U9
eigen	SQG:]BG
eigen bijdrage	SBA?[EP
eigen risico	QWP?SHF
eigenaar	aMH8SG7
eigenanteil	c[?-F@5
eigenanteil ¤	P^E5NCB
eigentum	bZCL?NF
eigentümer	a;?C;?Z
eight	Hf>aZF,
eight week	JgH>TM1
ein .	JPD)i:L
ein anruf	?]WHDW4
ein gute	dQFJGK@
ein guthaben	6SHdDLD
ein halb	3^QCXJ9
ein jahr	F>dGOFJ
ein neuer	Eb@COIA
ein weiter	Z7[F:FR
ein ⏎	>;THEDb
einbau	AEC?IZ^
einbehalten	GS=La=7
eind	A-aBJGZ
eindafreken	S:AdDC:
einddatum	,tO:@</
einddatum :	DaOI=I>
einddatum ⏎	>c;FSFB
einde	?mC<E?I
einde van	JZTMQL7
eindigt	GaaCR@&
eindigt op	ESXHaA(
eine	Nb6F:^T
eine frist	YBMV?I<
eine kündigung	Ba;<0B^
eine letzte	eHFEGNL
eine monat	k<M4ICF
eine neue	8o8C5HU
eine verlängerung	8jHGDK;
einem	COWT?ET
einem monat	W:TGKKT
einen	KPWB7US
einen blick	>PNM^ME
einen monat	O3^PKFJ
einen neuen	Di>KCJ5
einer	DWe<<ME
einer frist	F3gILFK
einer kündigung	Df=JGL:
einer woche	REXF<KT
einfach	9Hg-N8Q
einfach weiter	<5pI>H:
einfacher	aONMCON
einfacher für	aONMCON
eingang	V;SRLBV
eingang bei	]9W@9KZ
eingang ihrer	BR@]PK8
eingegangen	aI?7_F>
eingegangen .	OR;D^K:
eingeht	fCOBDL>
eingeht .	fCOBDL>
eingestellt	2XN9nB8
eingetroffen	O4QRAYL
eingezogen	,EH2w?-
eingezogen .	)1K9x@2
einhaltung	LDcLJO?
einhaltung einer	QEaMJO@
einheit	gEFK8D;
einkauf	S>LCO_J
einkommensteuer	g=BT6@8
einkommensteuer ⏎	eDIK:C=
einladung	<>IFHGf
einlösbar	6e@77X7
einlösbar bis	6gC99P9
einmal	gXEI>H5
einmalig	B_BWON<
einsatz	[ZQD;EE
einschließlich	aSaQ5B6
einschließlich .	R[ZE=J=
einschreiben	R;UXSN=
einspruch	_CIWCF7
eintritt	D9AP2Tb
eintritt frei	@IJGFCc
eintritt ⏎	LBIN9D[
einverstanden	DBgJQL8
einwendungen	MH8HLKb
einwendungen gegen	VM@LSNS
einwände	LGI]SM@
einzahlen	PEGBaG>
einzahlung	wD@5-B=
einzahlung bis	bKKF=JE
einzahlungsschein	pC>C?GB
einzel	Y[DIOM@
einzug	=<_RaIA
einzuzahlen	r9;9FC5
einzuzahlen .	m>E=:G<
either	LCh61?a
either party	::jLGJO
ejercicio	ARV[KL@
el %	d=OU<K?
el .	MYAa;HJ
el :	eJTE<LF
el ;	GT?]WNC
el administrador	aMLFLM?
el amrani	VN_E:JG
el ascensor	f8J=KDO
el aviso	J9_CZJE
el año	ZEHQ9BY
el banco	iC=MKHG
el bono	B_?_FK:
el cliente	<ONJWJ[
el como	S]>8S?;
el curso	NbDELG:
el código	eHJKAMI
el de	@SFDUJa
el del	aHFAZE6
el dinero	f6CZ3N+
el domingo	:XbF>G4
el día	YHD7U@P
el ene	N>IaHCK
el hasta	Na:EEIO
el idrissi	E^EXTH9
el importe	_>LVGI6
el ingreso	eAH[3H7
el juev	RQNR8;T
el lune	XI^T6C8
el mart	P8FDUE^
el miércol	W@aFGHC
el nuevo	Q?]=TKJ
el número	FOWK:La
el padrón	KBOH@La
el pago	r;D3KC8
el para	dKMLCHK
el plazo	g:RF>IL
el portal	>QTa=HL
el primer	aFUHDMB
el procedimiento	bJHOGOI
el próximo	a4^>AKM
el recargo	bKFIBLJ
el recibo	X"S*aBB
el registro	TMLZ?LM
el resto	oAC96B>
el siguiente	C@MWaM;
el sistema	XTCX?KE
el sábado	V4bK7@M
el taller	bEOFFF>
el vehículo	Ua@IULA
el viern	n=R@4E1
el y	DBNaO;N
el ¤	e<U;DE=
el último	Ba>H^KB
election	./J9Y9r
electoral	:7A=:>p
electric	VJASH2W
electric cooperative	aMM9MM<
electric ⏎	REMbD:@
electrical	>fJ@YB?
electricity	CPHt"BU
electricity bill	;ILq&MS
electricity kwh	XGOF7Na
electronic	4EGXPaP
electrónica	E;D>aB_
elektriciteit	_S?@OK@
elektrische	<dFA:[>
elektro	Jb>UP:4
elementary	R:CG@@b
elena	eXG8BBE
elettrica	M<AAaGO
eleven	TiEIG:A
eleven year	8MLHXEV
eligible	O4UYCb6
elk	K9]8PSU
elk jaar	IA^MEZ>
elke	,BacVEF
elke maand	;6aZ]D9
ella	GXa?MHN
elle	ZXO0S8C
elle est	aWXB3C3
elle sera	^<T;KHT
elm	[I=[*>O
elphin	n;K@?B<
else	;^L>bHH
else .	a:RSJ?L
else can	<a<IGH]
elsewhere	5eH;EB[
eltern	ZERFC?V
eltern der	PML=:EZ
eltern ⏎	KWSU9HK
elternabend	P;<ABDe
elternbeitrag	UDB=]F>
elvira	hLC?AFD
em	?NT[W8H
email	?8eNZUB
embassy	]PF:^?6
emeka	7Z=9L8[
emergency	bRRI2:L
emergency dept	PJMVYN>
emergency first	HjMMJL3
emessa	[NC@GBR
emessa il	^ZHCHI>
emi	W[B7T<2
emi of	VYHBL@;
emil	afHQG7&
emilia	HXFR=KX
emily	Q?C??Ea
emisión	[KC=IGU
emisión ⏎	dDHGKK<
emissione	VZFGLK?
emitida	jLJB;B;
emitida ⏎	cTNH;EC
emp	BIMbDK=
empfangsschein	aIJLDMJ
empfangsschein zahlteil	aIJLDMJ
empfänger	I7A[6DW
empieza	D6L@RCc
empieza el	F@@G?Gg
emplacement	C_KB^K6
employ	MKF:DDd
employee	+8@eMDc
employee :	3??gTGX
employee no	DJOfHOG
employee ⏎	F=MI]LW
employee's	C@KFCKg
employer	1X8AK;m
employer :	@YB>?HY
employer contribution	:DLGEIg
employer's	??FA[Gb
employeur	.aASHG_
employment	IU>F1>f
employment ⏎	E=K=EJj
empresa	?QUCVDT
empti	k9CA?GG
empty	Fg.;S>J
en .	G>NXPET
en agence	JVR?8FY
en année	Z>]MFL<
en caja	7]MVX@A
en casa	JLO_7CJ
en caso	XWPG@MC
en charge	MGK=VEX
en cour	2QkU?D9
en cualquier	aMPUHG8
en cuenta	.UY^aC,
en curso	PAaNFOF
en daarna	U:GIaL>
en dan	bMOC8AH
en dat	9RNGa[H
en de	RF@MC@f
en december	fCDHSN>
en demeure	dE<ELSM
en deux	]E<SI=Q
en diciembre	b>8B>Ja
en die	^ZBGJK:
en dos	i?XA4I>
en días	XaBJ=Y>
en een	L@SLHLW
en efectivo	@9F6l<=
en eindigt	DdFHGN?
en el	KJMT;Ha
en enero	SROW:IM
en espèc	CBK8h@;
en esta	JQ<I]W?
en febrero	F=aEVKB
en februari	FB;>WaW
en gaat	RXZCLD2
en gas	K>FS[IH
en het	R7SWSJK
en is	CP[J=KR
en januari	N9NQ<Kb
en je	LGPB]@M
en junta	bMKHKMB
en la	_=Na>9K
en las	J:aYRHO
en ligne	QWUHB7M
en los	[a=B6UN
en línea	TJ?]QJ4
en met	PhQG=M6
en mevrouw	Q_KLCL>
en moet	Pj:H>H:
en notre	]CB/YI;
en nuestra	b=S]4H7
en op	PTAMaN@
en ordre	DO@CfF@
en place	P>CDXGR
en que	Qa>@?JS
en remercion	=]KKZND
en schrijven	EaGMIKH
en secretaría	QTMCWI?
en su	<,LrZ?.
en suspenso	aEHMDNK
en taquilla	@VZJIN=
en tienda	DWBI]U@
en tres	X>KCYZ/
en troi	dKCW8P)
en tu	BgV<9U2
en u	?UPTJHM
en un	_XJK0Z.
en une	]K[D>SA
en uur	73SL]@S
en uw	Mb=HNL<
en ventanilla	RPI?^L=
en vigor	GXL?VFL
en votre	"BFtDF<
en wij	NUOHAZ7
en wordt	]FNJ5JY
en zona	dGKGELF
en ⏎	7SNRgF-
encaissé	FAN9bA8
encarnación	NYLF>KU
encina	O6@7SFc
encina ⏎	P;;8TH_
enclos	SIJW@BV
enclos .	YROGO;E
enclos form	=YV?D[F
encore	gC]G;8A
end	X]TCFN8
end .	QUP?WB:
end date	7[EJbB*
end it	MZRBEH9
end of	ZXO9J5M
end on	KgF7T<8
end the	J8aDKHa
end your	[Gb>7AI
end ⏎	Gj?LDC<
ende	F=VH=<h
ende :	5:>@;Co
ende der	P6OEQGW
ende des	G<hLSM6
ende januar	eDCIHLC
ende ⏎	:iOD?G<
ended	D2BSX<d
endet	6bQ+Cb@
endet am	C>o7<["
endet auf	C@UKgGC
endet mit	;aHB;GO
ending	4bRMQ,Z
ending .	aAFDL@P
ending :	KIMU_L8
ending balance	:EJ?=Lg
ending in	98Y=jC@
ending on	[]VGJ;1
ending ⏎	DZ^QR9>
ends	"f^+Fe:
ends .	8fVJTP4
ends :	AYYE?QD
ends and	?b=GPDU
ends at	>^Aa?W8
ends february	8?KG[LY
ends january	9UP@Qa5
ends march	6TC80Ua
ends on	0ao7O;:
ends ⏎	EBOF?;d
ene	ZA7T[9:
ene .	E<BhIE;
ene ⏎	bSI9O@1
energia	PSDNS:R
energie	Dp/PFIA
energie haven	XGLZ>JC
energie ⏎	Vc@0LE<
energy	[]CK?GN
energy bill	NGIE=YZ
energy ⏎	NT<QH@X
energía	.3VLYEd
energía ¤	==[DWGX
enero .	<PSTLIT
enero :	FATG@Hb
enero ;	63aCXIV
enero a	]BT9RDK
enero al	DQE>9fC
enero de	UD?H_DL
enero el	_G@KOLM
enero la	=F?YbMH
enero no	HP9XTXL
enero por	LEaAH@B
enero que	QH=R_G>
enero se	7:KHfLW
enero y	B#a>IS^
enero ¤	K<Q[WD2
enero ⏎	J"=RJUc
enfant	JQ]NSS-
enforcement	^JMMTH=
engagement	M4PML_I
engine	VVI@>^1
engineer	"JG<JHr
engineer :	>@KFRJb
england	?XJIRMU
english	PFA;@=i
enjoy	PPQPG0V
enjoy the	N0OOaBL
enkel	MXGI>IX
enkele	GDURE[@
enough	V5pPHR*
enough .	?:adGG?
enough in	N=MF]L?
enough of	;:mKET;
enroll	[F4=ZER
enroll in	]F5=SFV
enrollment	]ILG?NV
enrolment	Y-V;9YR
ensemble	@GaITJT
ensuite	gMQJAJ7
ente	a;@<VEN
entenderá	?FjJEN@
entenderá prorrogado	C=eMIOF
enter	@a;@_PL
entfällt	BS>Db=U
entgelt	H:V@9B_
entgeltabrechnung	8>HXBDU
entidad	dEB;RI?
entidad colaboradora	eHGAFJD
entiende	Y>bMCL<
entiende prorrogado	GBfNKOE
entier	HU[Z@J;
entitl	MbD]0@A
entitl to	G[Ea3BH
entitlement	Hc9<7<R
entitlement to	AgKDBJ=
entièrement	CaECZLG
entonc	Da7RDEY
entonc no	TZBQ5LT
entra	6VZJAWO
entrada	TFK7=;b
entrate	]PC[1G<
entrate ⏎	RVE^9IB
entre	9MIS:Gi
entre el	HIJU,Dc
entre h	C;aT=KY
entre las	;;[EEJ^
entre le	>PCX>TY
entrega	IEBg"5T
entregado	N;@ZN9S
entretien	JI>Ka>U
entretien chaudière	Q7:?aAa
entri	VKU2.2^
entrichten	o6D&<U@
entrichten .	W:L<H[I
entrichten :	dGG8AGF
entrichtet	BPG]=IX
entro	n0UO5NF
entro :	TaT?0Y8
entro e	ZKLX@E9
entro giorni	T;YSYI>
entro il	a'PV<OS
entro le	>SRFUGT
entro mercoledì	8WbDAE5
entro sabato	h;Y@3=6
entro venerdì	[;E?G@T
entro ⏎	S;OMO@R
entry	Ma8DTKK
entry of	J<NLMMb
entré	9cFH:>T
entrée libre	:=BEDNh
entschuldigung	1EJCYNe
entstehen	LRG:W@T
entsteht	O^EV:H;
envelop	VH>TW=H
envelope	nO<WE80
envie	NPaKFK?
environ	N?AX9SX
envoi	_AJG=HY
envoyé	a6a:LG5
envoyée	?ZVHXMG
envío	ZT8PLJU
equal	RXQ;NIR
equipment	6EX9RZ[
equipo	@cN@E@K
er	UEG7R=c
er avril	7@QP[@V
er bijna	OUD>>E]
er een	TDbJMK6
er février	^GE?XIF
er geen	@TbKEKC
er gilt	:JN[KK[
er is	RQZJ?KH
er ist	S5^CMGG
er janvier	NOT:SNL
er mai	GZKH]M>
er mars	NJG?C8f
er nicht	U6IEGJa
er niet	a^GH4JE
er nog	CcOIBL>
er octobre	?QOaAL@
er op	];>X7JV
er semestre	BKJHbMH
er staat	G4]G_F<
er trimestre	T??QLAT
er verlängert	V<DLFLa
er versement	mIJH/K=
er weer	Y?XNINB
er ¤	_=AB;I]
era	T,)VmA6
eraf	TZBC=^5
eras	5oJD4??
erbij	SN[LBJ=
erf	_QSDJC=
erfolgt	?]Mj82)
ergebni	:_KH_G?
ergibt	_@LV3G9
ergibt sich	eCMN5H9
erhalt	d>D>FJU
erhalten	5E7Wj@M
erhalten .	C8>Hf=[
erhalten :	ZGJH1Ga
erhalten am	4cDHaL?
erhalten sie	.>QbVDK
erhalten ⏎	bGJ;QE<
erhoben	R:B9_CQ
erhöht	^8YC<HR
erhöht sich	^@BGDLY
erinnerung	aVQ:[C0
erlauben	hJCBAJ>
erledigt	4@Cc_F8
erledigt .	9IJY]KF
erlischt	Ep6;;BA
erlischt am	:jEA>D8
ermee	@UaLEMI
erneuern	;6KCUFa
erneuert	TB]6T>R
erneuert sich	:RdLHO<
erneuerung	;_QHSH7
erop	VI_DMD2
erreichbar	K>aLGOG
erreichbar .	K>aLGOG
erreur	W<@PZC5
erreur de	^@?MVH?
error	5H9PW6d
ersatz	?eMFFD:
ersetzt	NMLMM<U
ersetzt .	9U[H_LA
erst	^*BOJTU
erstatten	N6CYO;Q
erstattet	T?XV8JR
erstattet .	>FS^CMU
erstattung	J@PhBH9
erste	aMZR%T;
erste miete	aERF@MF
erste rate	aBH>DZH
erstellt und	O@UKTMU
ersten	a6KM]U-
erstmal	;G_JYA5
erstmal am	>WG?bK@
ersuchen	h>P@?G>
erteilen	^JLI@KX
erteilen .	aONMCON
erteilt	[TMEQJ=
eruit	BZQLUK;
ervan	I:hJHL=
ervoor	9/THaWH
erwachsene	@a<EVDQ
erwarten	dHI:4E[
es	JD[JN<[
es am	=ZDA:>^
es bei	aGKLIOC
es bitte	Xd>N@LB
es de	YWRRDD-
es einer	Df=JGL:
es el	TYK?NIL
es gilt	C@aGQLV
es ihnen	9L<c<EX
es ist	:ELGhL9
es kommt	@@aD[K@
es liegt	a@aIMLB
es nicht	MXZW8KA
es nur	aLCE@Y@
es por	C<RJWL]
es sei	WDaLJM6
es sich	a@IJINU
es sind	baD<>H<
es un	SMG@4Jc
es válido	]:hJII6
es wenn	aONMCON
es wird	;F^IHIV
es ⏎	Q3T;a@B
esa	I[_=HB0
esa fecha	P^N?KE7
esch	[EEAUE<
escolar	?ZAYGIT
escrita	AJbOLPM
escrito	VPZ@PF=
escrito con	Z@HK[NC
escritura	j=?D5AP
escrow	6IMjSD/
escuela	a8F:YCH
escuela infantil	MIF@]JE
ese	]ZMDH>B
ese día	?K[WRCJ
ese mismo	Qa?HYM:
eseguito	ZR9=LAQ
esito	OaM=PE8
esos	QQ?FWLX
espace	TE_=MGN
espace client	X=eACLB
español	6ZFJ6^T
especial	:YC:YBa
especial de	<W@:ZB]
espera	^R2U=GO
esperamo	QSW?WE7
esperanza	ZULH?FM
esplanade	Q:KG[AK
esporre	KXGB<DX
esporre sul	DUIC@EY
esposito	8FQFGDi
espèc	L=E5f=6
espèc au	hHID<JE
essai	==lJ?9C
essay	2<GR2Fn
essen	]>N>PFM
essensgeld	QPB3a@1
essere	O@W?U]?
est annulée	>CEFaIZ
est bien	0PO<nJ<
est bloqué	F<YNLNZ
est de	?Ng>W<C
est due	b:eI8M=
est en	)ZYGeW7
est garanti	G_aHCC<
est là	ZCU8LBL
est parti	B?DQ^?Z
est payé	[ADX4ER
est reconduit	C2bI@IT
est reconduite	GDcNLMB
est sans	F>JAcKR
est soldé	EFJ:aHW
est valable	9cJGV>E
est à	]a4)JYL
esta	eN.OPFP
esta carta	a;<T>H[
establish	cQLA;=O
estacionar	_BG@QIA
estacionar en	_BG@QIA
estado de	M?ZCTLI
estado ⏎	Q;JSUG>
estamo	O@OQYNI
estar	aL;8KDT
estará en	=MSYYM=
estat	XQB:3B]
estat ⏎	VUH=8JV
estate	ZDJ]L8B
estate of	S?Hf5=?
estate tax	WNOBVM@
este	M2a2]a;
este aviso	BI?BT_R
este año	LCgH:K<
este correo	=_HZIL@
este papel	_E<D?;W
estensione	AcHFBF?
estimada	JZ?ZaB5
estimada clienta	WBTX;NP
estimada señora	:XUZVL9
estimada socia	<aOGZMA
estimada sra	XS;QYE;
estimado	9YVTRT?
estimado cliente	A9VaXG9
estimado sr	7STQNIX
estimado vecino	W[EIRN>
estimat	WR=G#Q]
estimat payment	[JMUAL@
estimat tax	mSH+7GK
estimate	1%B@@nc
estimate ⏎	.5G>3sJ
esto	4MPHQWZ
estratto	R@P2RAV
estratto conto	M=>1W@W
estuary	@IK^]GL
estudio	QGC[KH6
está	NGG7a9R
está en	RaA@NGJ
están	H7WFIXZ
esté	T]GD7IO
et	T_@ELKJ
et aprè	a:ZA=U>
et c'est	]?SECBN
et de	Ba8GaUI
et décembre	TGI=OKa
et fils	WNC?[B3
et h	=7^S9Kb
et il	W]:6aL:
et le	QOHJ6Jb
et les	]OO9QDF
et main	HaKKHHG
et ne	Bf9NHXC
et nous	=YKPZEM
et novembre	[G@BVJS
et on	7E]?bAK
et rien	9Q:H[[T
et sans	eP;I<IU
et sera	H6kKKMC
et si	N?MLYWD
et signature	BVJKG^@
et une	HJMaDNG
et votre	4aJ>aDQ
et à	^=]CGI9
et ça	]@IK<^H
etwa	CVBd,OB
eu	PMZ1TB^
euch	K6V[QEC
euer	_;^;:EH
eur	z+6]NE"
eur .	U,S_3c7
eur bezahlt	hOJ<6H;
eur by	lELGI>3
eur fällig	e:L;BI:
eur ⏎	h38Ya/#
eure	a9<XW?A
euro	~(BCcW"
euro .	m>IW>a"
euro al	@XaC@==
euro che	RAaERKC
euro e	[_BJ>M@
euro entro	RCD>]G;
euro ist	KAB?X]8
euro per	OVGG=]<
euro ⏎	v"8%]M-
europa	?aSG@G@
europe	BHGHELa
eusebio	BbNDCF?
eve	P=UABbO
even	UDK@EPY
even .	XS=GVN6
even for	YX>O@AL
even if	KRVTVE=
evening	P8H;[=U
event	E7DU,k>
event ⏎	;GL@<h>
ever	4GKQ=aX
ever .	93FT8^[
evergreen	V^.;Ia@
evergreen insurance	Gp0KFLE
every	?HB;EvM
every day	V?JGI]H
every four	ODGeFG;
every month	Gi=AP;U
everybody	YNOQ93Y
everyday	GV@EBI^
everyone	SaRAPM8
everyth	@3-YSda
evitar	]6cA=B8
evitar la	^8aA>B8
ewan	>JEaAE]
ex	DQQ^QE?
exactly	A6a@IIa
exam	aNHKEJG
exam :	?VYMKKR
examen	Ua8RFW;
examination	i*;W(2U
examination fee	aEMKIL?
examination ⏎	S6F@><]
example	"Y[#N~E
example .	:6]D8b]
example ⏎	,b_;FYB
except	PM^XIC:
exception	e<B>:KQ
exces	NXYa#=)
exces ¤	P]]G3A4
exchang	E;IVa>L
exchange	BLA0T_Q
excl	SMfK3K?
excl .	SMfK3K?
excursión	[>:A;<]
excus	4=EAUDf
exemption	X?L<SGY
exercice	iIDF?JE
exercice ⏎	dKFHEMF
exigible	n7;1O@+
exigible le	j9?7MA3
exigirá	bJIJAMH
exist	;VTJ[IG
exit	>bSJN4F
exit fee	BjMNI72
exp	3c9MIY5
exp ⏎	CeGE?FE
expect	G48q#-b
expect it	OWKaCM4
expect to	?;Ia?Fa
expedición	>b@@>DK
expedición ⏎	A_CA?FM
expediente	b:H7T@G
expens	8EEhP:L
expensa	a@I?HDN
expensa diciembre	jGKC8IC
expense	U[DB?CS
expir	?pJ)0j-
expir .	c@4:HXK
expir :	-d;C;a2
expir feb	@UEIV>U
expir on	CyT:%2(
expir ⏎	=m>@JX-
expiration	,kQ>0e>
expiration .	IaIOMKG
expiration date	3VE>6hM
expiration ⏎	DcCJELD
expire	&jS0%LT
expire le	8Ta<:Z/
expire on	9I=<8:i
expiry	TkH=C:8
expiry .	IZWMEN>
expiry :	JjNNNN7
expiry date	bRH=<5P
expiry of	Q[LL?K@
expiry ⏎	<aEFaG+
explanation	DCNV:N[
explanation of	DCNV:N[
export	8^Kk.@5
expres	5>IePS;
expte	QVA=ZG9
expte .	QVA=ZG9
expédié	BHUW[L@
extend	Ceg87>9
extend .	<l<GFI7
extend by	E,pCBJP
extend for	BQhKIJ7
extend it	=hFEEG<
extension	LcGIH@I
extension .	WZLGVB0
extingue	^h4J=J<
extra	MH;W@aG
extra .	Y0UGAb7
extraction	U=L8_F7
extracto	CDRD<Md
extrait	JETOI@W
extraordinaria	U@BGQHY
exécutoire	fGIG@LG
eye	S.:?R=l
eye clinic	U@JJCJ]
eyes	W[TP@D;
ez	8bAF>B_
eén	GaEF<a>
f	Kj>/Z5I
f .	UV<H^;9
f :	jGP>;LB
f cfa	[HIMXL9
f lli	<SSAbG>
f ¤	[@QB?KY
f ⏎	0e:5O@V
fa	]2Z/%TW
fa ⏎	L]KJ@?W
fabbri	Z<VT5DR
fabio	aZCX:LB
fabrizio	Q]OA:CJ
faccia	UZR?8IL
facciamo	@9cMELQ
face	NYV;IUK
fach	U=]IUN=
facile	UY??XD=
factory	8aD?QDR
factur	S;^>LJP
factura	YD=GX7H
factura .	W;P<IGX
factura :	4fY?BMS
factura de	B6E_WFM
factura ⏎	g1A6BDN
facturado	RFJb+JX
facturation	aBWWDL7
facture	].D>e8>
facture .	;CHa[IS
facture date	U?JDWCC
facture de	a?GWFD?
facture du	a;<BVAF
facture f	c;H4LF=
facture n	WBI>O@W
facture ⏎	[:CIG@U
facturé	a5I@PEX
factuur	aDEHV9'
factuur :	LdJV;KB
factuur datum	K>RJaC=
factuur niet	?JUNbOH
factuur van	a<LGMD2
factuur ⏎	S9>4a=A
factuurdatum	s=9A9D<
factuurnr	aEBBKJD
factuurnummer	iJ;ICJK
fahren	:AUI=Ie
fahrer	L@EQTCT
fahrrad	P9;XXDS
fahrt	MKPVD?U
fahrzeug	9bB=:CM
fai	aD?Y;J>
fail	lDbK4:9
fail which	hGb?3F.
failure	D?I<8iA
failure to	D?I<8iA
fair	%Cac.I^
faire	M9POW:Y
faire .	<>6SiBW
faire parvenir	kB@7-CV
fais	HOPYU?@
fait	ESGE?Jb
fait .	BJaMKJJ
fait le	XH?=;O_
fait à	ASC@_FP
faite	IYPDXK:
faithfully	Q1UCWKY
faithfully ⏎	O3VITL]
faktura	[/8%b4(
faktura ⏎	L5=+h92
fakturadatum	i<A65=;
fakturadatum ⏎	i<A65=;
falegnameria	qQK5-@G
fall	hLIDPD:
fall away	3aDWjD)
fall due	m3Q1SD*
fall on	dBXN7S3
fall sie	UPXF>LQ
fall to	gPE<<I:
fall ⏎	@?JHVBa
fallen	U8;E^IK
false	VASHWM?
falta	ZB<LZ9R
falta de	Z9CF_JC
falta que	<6Q_SIV
faltan	eT@?AI<
fam	OV2?J_I
fam .	OV2?J_I
famiglia	0JbQQNS
famiglia ⏎	H?_I@WF
famili	dJ8A:-a
famili who	e:SAPF6
famili ⏎	V/9<@9h
familia	TNPTUC6
familial	3O>]2E^
familiale	Y>NMWMD
familiar	JNSO[H6
familie	RYPRU2.
familie yildiz	NAUW?LP
familie ⏎	F^LG@DL
famill	_?CHLFK
famille	LYVNPN6
family .	V:DAVVV
family dentistry	bKLI9OS
family ⏎	:aWTTI=
fancy	?ROUEIS
fanno	b=UE;F@
far	aWP=7=J
far ¤	aLNJCMS
fare	P@JIaTI
fare niente	;5Q[UX5
fare nulla	9OTDaOP
farm	_Q?ASFF
farmacia	M3BSaDI
farmer	UUIZ<DJ
farrow	S@W;JSS
fast	8^C6CaQ
father	aHH<KGV
father's	M7MKPKc
father's name	G8MLSLc
fatima	5UXFU?]
fatta	L=JAPJ_
fatti	ZEIV;LE
fatto	a>_<4IH
fattura	a39@_;,
fattura del	UJ<NUA7
fattura di	a@TBIKB
fattura n	c2=9ODA
fattura ⏎	R7H3^A9
fatture	]_KN,JA
fatura	f281W64
fault	SkA9M7@
faut	R[Z2LDC
faute	K;T7ZFV
faute de	W?VE:HY
favaro	QTE;>Ba
favaro nino	OTE<@Ba
faveur	F;<hN@0
favor	[HAd(=H
favor .	dKUF=LI
favor :	M^G_5I9
favore	UPQj%9:
favour	>TKf?E<
fd	@QEMDLY
featherstonehaugh	<aLWSH:
featherstonehaugh ⏎	FbLa>L@
feb	NKF5DaU
feb .	G_9LNEM
feb :	N:Z>87i
feb ?	sOD82;3
feb am	b>X_:A3
feb and	NVQS:a9
feb feb	S@LE]Y<
feb for	8E]^<AP
feb mar	_:G?7=X
feb or	XWD?:<Y
feb pm	X=GDLWO
feb to	CAUY-aL
feb ¤	p4<@CM%
feb ⏎	VPQ:P]3
febbraio	?NO8DdZ
febbraio .	0Vd*9aT
febbraio ;	FPWJ?IR
febbraio e	5H]VSAQ
febbraio ⏎	EI<A@hT
febrero	HMU@@[R
febrero .	:gT:H1S
febrero :	P<YJHGa
febrero a	UQ<H@K]
febrero al	=7EHFEj
febrero de	MIS?E^K
febrero y	PJb::8T
febrero ⏎	B4F?9[b
februar	S>ZULS>
februar .	GDaR:RK
februar :	>[MJDJR
februar an	>B]JJJY
februar aus	:8UTZHX
februar bis	MLL?:Q]
februar und	FV5R6cG
februar von	PFb?RD9
februar ⏎	JT:%]JS
februari	SEJV;TS
februari .	A_KU@RI
februari :	>9:Z[aB
februari ?	[>>GJ?[
februari de	7@WB[]?
februari een	@ba><I3
februari en	MXXG7IL
februari is	V@TCKLR
februari om	XW=C:CR
februari tot	95aF?Ga
februari zijn	IW[MIM@
februari ¤	M(eb2O.
februari ⏎	TR7CJLV
february	SGCH5b_
february .	LTOS@WF
february :	M,FLQMd
february ;	LWOK1KT
february ?	pOF288N
february am	3>KBBAo
february and	]HR9DaC
february as	9;?>jBV
february at	@4UN*Dr
february between	A>JB@Gk
february fees	HLND^G>
february for	ESdO@S-
february from	^5;E=;f
february if	UH5FCVa
february in	URZ[CE7
february is	F?O7gTJ
february on	fIM>O;=
february or	mNA5JY*
february paid	TOOEPN;
february please	O;IY>BP
february pm	O6A91Ya
february so	Ea;QMIK
february the	YQM8<@a
february then	7YT9=^6
february to	F:]6-^a
february unles	TiP:4?6
february until	>?DKHV]
february we	XS4;=OV
february we'll	GSD4RMZ
february will	c4@5-Cc
february with	8BPFAiF
february you	PLZV<>T
february your	3VFQKQ[
february ¤	[5<KSR:
february ⏎	RGA>IIe
fecha	MMMRQ=Q
fecha :	?DB.mFM
fecha concepto	RCKF@Ka
fecha de	EaNc<=F
fecha límite	yLV<"H6
fecha tope	a<[E9LN
fecha ⏎	H@EVYEJ
fed	HAHgBL=
fede	=6WKaJX
federal income	FKNEFMa
federal tax	BNObLOB
fee	a5F@Zc4
fee .	J:Y)aVJ
fee :	eHKJQ=:
fee appli	NDMV=aD
fee for	O5A<M[Y
fee is	b,V3MOR
fee of	W6PA=fE
fee r	X:?DLBZ
fee receipt	=TJIcLB
fee rs	]CDX/?K
fee ¤	VUMIW?)
fee ⏎	I6?_MZI
feed	R:CQSAN
feel	TKYGBa8
feeling	:<mGUE9
feeling .	C?gKBKD
fees	z>J0U(<
fees .	JT@?UFR
fees :	M]GAa@2
fees and	I:HUXDS
fees are	XSQAXD:
fees for	a;A6a<%
fees ¤	zOA/89D
fees ⏎	d8M7SA0
feet	@[@YEXA
fehlen	V2?Y6AW
fehlt	u>9B8L;
fehlt noch	nA@D:M<
feld	YP?<UEI
feld c	SM8DZKO
feldman	SBLZ4B_
feliz	@PHNZSP
feliz año	DXIUaB6
fell	cFG;TCD
fell due	l;EE@M<
fellside	5[DYPa5
felt	TTJG:OT
femi	H?D[6:f
femke	TaC=QH?
fenc	aOFDGS<
fence	CR6]Gg4
fence weld	]OH_>H2
fenland	JUH;U=X
fenna	AZG4_UC
fenna ⏎	Q_@BWC6
fennel	=PT]TC>
fennimore	=kN;8EI
fenwick	HCMW?EZ
fera	G<aLaKF
ferie	;<MiCEC
ferien	GJGNH@^
ferma	@cCCJGN
ferme	a9a>S5G
fermeture	=9RG?Af
fermo	LLNB4B_
fermé	LN?M@XX
fermé le	ZAHJ?XR
fermée	D5B@B7o
fermín	HS?EaJ?
fernand	9]FV<DQ
fernhill	?HPVaGS
ferramenta	W]?FWD?
ferrand	R8BNUAY
ferrand ⏎	Z<FN8G^
ferrante	VMTa8?F
ferrante ⏎	PNW^@AF
ferrari	B8SBRIb
ferreira ⏎	ASRaW<5
ferretería	PKJ1]DL
ferreyra	HC;WC^U
ferri	XUB=S=I
ferrovie	8ZKQXFQ
ferry	Ca?NJ<W
ferrybank	JMA;15e
fertig	X=DOBDW
fest	?a]L1PD
festa	=WX?HBX
feste	HWII=I^
festgeld	:gL::U9
festgesetzt	aCE^5FD
fetch	JV>Z6?R
fetch it	@>HZ?OZ
feuille	aRRA?ED
feuille de	eDOCCM=
fever	R;MKJJc
few days	c:QEZG7
fewer	W>aKILB
fewer than	W>aKILB
fi	[ITH>FS
fianza	?^B]3BH
fiat	YA@CYHJ
fibra	TQP0M]-
fibre	IKF5ab/
fibre ⏎	QNJLXS@
fiche	9RHdIJ;
fidélité	X9B3Vd0
field	Z_G.A:P
fiesta	FGFD8Za
fiet	6D7PCa[
fifty	:]ABTZF
figli	aPIL@L@
figlia	M@RLSMT
figur	IMGJJJa
figura	aB8@3Gg
figure	R9PXZD;
fija	WVFa7KS
fijn	_3^EHC;
fijn dat	Y5_FJC>
fijo	[XXD1V5
fijo ¤	jMNI6MK
fil	<SXaAG>
fila	AdO<HCK
file	IWa+G>V
file .	^MS;0C^
file :	ES?LPLW
file ⏎	7V@D_FW
filed	DSC38Xc
filiale	;>a7>aU
filing	g>JF8AJ
fill	AJTFBQa
fill a	BAHJHGe
fill in	)@aZ6YY
fill up	?aRHHUG
fille	[8^R@<B
film	BZS7XR6
filter	0:T<TCj
fin	?lUG/R:
fin .	92iMIKR
fin de	?h]K3M"
fin del	ca<KAMI
fin du	IaLBSF4
fin le	Kc>;7a#
fin previsto	I:>KJJh
fin ⏎	DiBI>J>
final	L08RaWO
final balance	bANWCG>
final bill	:<GEdBR
final date	gILH;J@
final day	CKI<BaJ
final de	U@R[=LC
final demand	JHK>bIA
final notice	_;<G@c.
final payment	P?K7cB:
finale	F2A<A=o
finaliza	HYaKDK9
finaliza el	HYaKDK9
finally	0OeF:GT
financ publiqu	SKJ:MJZ
finance	bE4VCT@
finance ⏎	W,AUb>;
financial assistance	SFN>ZKJ
finanzamt	R84WI4U
finanzamt ⏎	L8D83>i
finca	B>G.fAX
finch	O[P74EX
finch ⏎	QWN=>BT
find	D8BaD]a
find a	59GTEPd
find it	@9C^Pa=
finden	>PWAT>U
finden sie	BUIEV@U
findet	K3XTCVS
findet am	7<>WMXX
fine	aMD"[BH
fine .	S7OCa@R
fine :	b?KE>Z9
fine and	[>I>^@5
fine del	N^HG?NE
fine if	g@FJCGB
fine of	iLEFAC;
fine rs	cFLLELB
fine ¤	>=J>n;3
fine ⏎	gMQG;I=
finger	X-aRZB2
finger .	^5TCXD<
fini	05YBVDd
finisce	7^h926.
finisce il	.a^<8:9
finish	,uC"NU@
finish by	;N9B9Ci
finish on	3tM%G<C
finit	FXZPN?1
finit le	:aUDBG>
fino	ITUH<LS
fino a	RIT:[Z6
fino al	HWQK7GW
fintan	;SDaXH6
fire	IPEJ>3a
firm	aNTA:HM
firma :	1MKQSBT
firmado	O?M^49T
firmata	F6aJ9[Q
firmato	<;X@NXZ
first	V8BYFaR
first aid	8i?:GJF
first bill	YF@JaNE
first clas	^>OJF]A
first day	3YC91Mg
first half	YBIGX=K
first instalment	KDXIT[?
first lesson	EQaEZM5
first month	].ET5j2
first name	ICNIKLa
first of	uH:1B90
first on	:SW?a?T
first one	e<P;S<>
first payment	]3Lk6G7
first term	G4RMBJd
first three	HDEIFd@
first time	8T?FkE7
first ¤	eKJPJ6B
fiscal	B<W=7Z_
fiscale	9VTM[DS
fish	JP8K/Mb
fissa	RWD@ZE;
fit	bWJDJ=A
fitnes	P[M;PQA
fitnes ⏎	W]EDX@7
fitt	?4B%YmV
fitt .	C9G9LZ_
fitt ¤	N7C>^7Q
fitter	OHGIGa>
five	BbZaA'D
five days	UWKW>HB
five minut	@PKJJI^
five week	9a^@@@D
five work	UF[@^I:
five year	7fU[4<B
fix	Um23HC8
fixe	Cb4N_J-
fixed	9xD2H6O
fixed .	H]RHWK9
fixed rate	,eL@8O[
fixed tariff	MJbHGIM
fixed term	8k0@VC=
fixée	cGOHCC>
fjord	GDHDFf8
fk	EBIaMIA
flame	ccMA?E:
flat	NR=NMCU
flat .	Z^JIBB=
flat b	^@H@PLR
fleur	D9J4^>b
flexible	HYDB@BX
flight	RG9X"Pa
flight from	U@JSA[F
flood	4P@^C<]
floor ⏎	=9QIIWe
flor	T>LMGLa
florian	D>a];EI
flower	K5FV:;a
flown	ZeFA<@5
flu	/FT>9<n
flue	KCD2a<V
flue swept	N:K7aA:
flur	LcG<7U@
fly	;m7,[I6
flying	WOJ<;a9
fob	WKO=^C7
foglio	W[MD4BR
fois	i<DHKI>
fois .	N>DaAHX
fois :	dBFT5A>
fois ¤	]@EEXH<
fois ⏎	m?M54EE
fold	OM=A9XY
folder	<H@VVQV
folgen	X]?IIMF
folgende	aHTLGO@
folgenden	:GVBZaE
folgt	MBJQ7Ba
folio	?8FLSF^
folk	EVY?ZP@
follow	_>LSOIA
follow .	_8NQKCC
follow in	>=WDcFK
follow on	[WTDQM<
foncière	M;AHaZ7
fond	XJ?CB5^
fond de	C=BFXHa
fond er	aLKINL>
fond travaux	]KIUFH<
fondo	IBG]D5Z
fondo de	WGIZEF9
fondo pensione	8<?[;>a
food	Ma7AMGQ
foot	a9SV?FJ
for	JJIFHaW
for %	;<FFCi:
for .	bC<;P2U
for :	NL8>]LH
for a	4Z^3@aN
for all	D]BA]S2
for an	RM64F=f
for another	P9u240R
for any	?YLO[I?
for anyone	7MRIHk6
for april	CEDJQ;_
for as	9YPFUCU
for beginner	LWFR9EO
for being	f6YRL?:
for by	B;DQc8O
for choos	X^I<DEC
for christma	MSOUDY8
for collection	JZJa7BM
for days	?WcG>a?
for december	a?G9aEM
for delivery	6>I5TaW
for each	fST@>J9
for every	MIX>7OW
for february	[)8+e5Y
for five	@VEU=HZ
for free	^LDCA^@
for from	:MWL_KY
for giving	<8@9M^W
for good	a[?>OE/
for her	@a[KJE<
for his	VXDA:BS
for home	H=DG?Y[
for income	?DNA]JX
for information	4>@6U@e
for is	f8FE>BK
for it	Z+Nm73=
for jan	]:BS78Z
for january	V4>;cJE
for july	eDNDIHC
for jury	BBJFIHe
for lett	9SADaFI
for march	Z2a8O;J
for me	^7C@ECa
for money	R7>PLDb
for month	/fU>Ja"
for more	Q_UY?I4
for mr	SX@76PS
for new	8JH:NbO
for next	HC_C5:a
for nine	KbF/[E5
for non	UT7H;L_
for noth	9[?BYON
for now	XKG@9D_
for october	ZNOL[N;
for on	Q3@82l6
for one	DXa5Oa"
for our	Y?VIF[:
for paying	>LO6kH@
for payment	L:E3i8H
for renewal	-bB:ZQE
for room	K<GXPGW
for sale	JaHI<GC
for service	DjHIIK1
for shopp	46HRb<T
for spring	N<DBXTP
for stay	>J9D2cZ
for successive	D:lOJO?
for taking	[ZXGAH?
for tax	D;KCCaX
for that	FEY[P8L
for the	S0PWKE]
for this	VRM^JG0
for those	8;DVQDe
for three	HdHYQ:5
for to	EHMK>Kc
for twelve	7^U]9A@
for two	/}EREI"
for up	YIYY9AL
for which	bSX:BE3
for work	:eGc3BB
for year	@>a>79h
for you	UKLaRB?
for your	ZF<,UQQ
for ¤	BFS@Eu3
for ⏎	Q+VGMbK
force	FYR6N:R
force until	<VS>6AZ
ford	QI>C>[U
fordern	gGFIAMH
fordern sie	aGFNGOL
forderung	^@?4WDM
foreign	BfKIJL=
forfait	RCZRJ8I
forfait ¤	ZD:EVJC
forfaitaire	m>FFFE>
forfaitaire ¤	e?GFPHB
forfeit	MWW79a1
forget	"YA2u2L
forgiven	3BMAp?4
form	DFRBC6j
form .	C8aXJGZ
form a	DkIKFH5
form and	FC7D]FZ
form by	NEMR?9a
form no	E:JZ@G_
form of	AESJcFL
form to	ALcQ<FQ
form ⏎	UZJ;I@N
forma	>ST7fBC
forma de	@LV:dF;
formation	8]ME;>W
former	GE<PGcI
formula	=BUFURU
formulaire	dc=B<D7
formular	iKIF;K@
formular alegacion	cKMHCMF
formulario	=CCWBG_
formule	;^SELOF
formulier	PV;Z7@X
fornitura	hCO@FJB
fort	FKf:7PS
fort .	E?hJFM=
fortbildung	=iK??C4
fortnight	YXNSGF;
forty	9aLSMT<
forward	M2NFJ3g
forward to	YMLI6C[
forward ¤	8@QZIB]
forward ⏎	R?G;/Hk
foto	Q_O;EAG
foto .	SQBH@M[
found	PXGOaG4
foundation	WUHWDD>
four of	YYOG?E9
four week	Q5ai;5P
four year	Hm<@ED0
four ⏎	<LDFaAa
fourniture	N]FJBU@
fourteen	bPKFHB:
fourth	_VIKAG<
foyer	SHOSB>V
foyer ⏎	O=UX:DR
fr	XFF?M/Y
fr .	s/TM92?
fr uhr	G^JE]J8
fr ⏎	7[>CeBO
fra	7WIFaFB
fragen	==YAZZK
frai	S?G8KhB
frai .	aC?H>[B
frai de	SI<<Qg"
fram	@<L=dV;
frame	^[@:F7B
france	:TJAaFV
franchise	aAVKTA7
frau brandt	GaGUF>G
frau dr	J_[NFD9
frau mag	^Q>S5FL
frau petersen	EaAF8DY
frau wolter	ZRP-I@Q
frau ⏎	R4I@aYK
free	0J;86~P
free .	KI+(TR_
free cancellation	<>9=I1j
free childcare	LaL@UHG
free entry	;d9GWK5
free for	KDJA<]W
free hear	C@HFJf=
free month	?][=0.N
free of	?ESX<1a
free on	:VVGDGY
free to	9b8?>ZA
free trial	;Sc@?K:
free until	>IUIA:c
free with	W;ZI>a;
free ⏎	U4=;:j6
freezer	<EEY=Ab
frei	>a:OF4^
frei .	FkM>>F6
freiburg	9ETE[MV
freight	UDQE?ZT
freitag	[D[Q/SH
freitag .	MN[V?ID
french	EMFKIFa
fresh	2m@VC:K
freuen	/RHRRRU
freundliche	FSXTSH:
freundliche grüsse	CXQOaI/
freundliche grüße	OF]V7LR
freundlichem	E^=V5LV
freundlichem gruß	E^=V5LV
freya	mBG@9>E
fri	A-C%W"s
fri feb	M?I?Z:X
fri jan	T8B9B<i
friday	]7RcC,G
friday december	X=Ea6<M
friday february	7QTaa=0
friday january	O8RIWCU
friday march	ZSLWA9D
friday may	fKNCGLE
friday th	XJVR<=L
fridge	;4BXA7j
friedhofsverwaltung	cW;?.IL
friend	=T5*]i@
friend of	/I.,a__
friendly	aFAY9UK
frist	ECYIa?F
frist .	QXB@XI?
frist bis	M@AS_H;
frist kündigen	@cIA?H:
frist von	I1hHMFI
fristgerecht	Q^7@WK4
fristlo	qC?F9M@
from	?P=MNY]
from .	V1@W0Ld
from :	;aZDAUP
from all	OCW[:>T
from am	9AEC9<n
from april	HRIRA*a
from august	L=@7YEc
from feb	Z>SS7aM
from february	AV5P:R[
from jan	5iT_BO3
from january	NTEV0WN
from july	D?SS;La
from last	UDC[:?Y
from mar	W6[S>_O
from march	U7EBGCh
from may	?3_]GUM
from me	WGI>a><
from mr	BBM;qC4
from mrs	@?LGa[@
from ms	?HMCgI9
from next	a>?@CG]
from november	4=JiY<Q
from october	DQIb4>M
from our	GXAZB[?
from pm	9VGFA9b
from r	89a@@i>
from september	K?CXRIR
from the	MT<=W:Z
from then	Eb[<NM/
from this	SKOE:=[
from to	YP<+@JZ
from until	_QLJJ=N
from us	RG6aRNG
from year	Y;cNJN;
from you	dPd:7;=
from your	JMQ"x%D
from ¤	"H@&V~@
from ⏎	9a@WI2R
front	TMLV2IS
front and	IWJCTY9
front back	^DLBIR>
front desk	JYYXC;8
frontscheibe	Pb78X?@
frozen	LANWR^;
fruta	;EZ@@XU
frühesten	9SK?U4]
ft	aH/=GAH
ft ⏎	[@=4?3S
fue	SQF>VGP
fuel	OI<J[a'
fuent	N6RBaHZ
fuite	Q[>HWC@
full	5VDKbSL
full .	/?AKV_[
full amount	qGKC8CC
full by	d:FKJO6
full fibre	E9DIFeQ
full on	OCJ9^KU
full year	N8Y9:Qa
full ⏎	8aG7V=Y
fully	0CDFkY>
fully paid	9QKHgB4
function	NIE@B@c
fund	KP2lB0E
fund .	YMH5SBP
fund ¤	W@CEa<6
fund ⏎	:5Ar@;Q
funeral	WDE=dR+
funeral director	aBL6YD>
funkwerk	^@[S9KB
fuori	Z?RHOX=
furgone	=TKAYIK
furniture	U:@Q+aW
further	OI[Hf6;
further is	>=KC^M^
further month	A7lNGM@
further notice	VVRD6BS
further to	;:QZWJU
future	U@BH=VY
fx	gLEB9I>
fz	EbAGUK?
fällig	ea-&I5J
fällig .	wZ;3*B-
fällig :	MYG8HCR
fällig am	eQ@4A<D
fällig zum	TGLa>GH
fällig ⏎	AYJ-eCD
fälligkeit	[HZ%S;3
fälligkeit :	XYB?PND
fälligkeit ⏎	M>_4X=?
fälligkeiten	hIHFDJB
fälligkeiten ⏎	gLLK8NH
fällt	XYL<TG0
février .	MTT>KCS
février et	S^LH>JA
février pour	VPN;Z9P
février ¤	Q@Bc8;8
février à	VTJ=8KW
février ⏎	QH>=X]@
fête	MQ[@5XE
fête .	EGZH?UO
fünf	?eCTVT)
fünf jahre	C_CD^C=
für	9QPCWO[
für :	@QT8Xa4
für alle	Q^PB@FH
für das	HPNKC3^
für deinen	LGIB[J@
für den	GbFBT6L
für dich	L9Y???a
für die	G>LPS.e
für ein	<4hJZN:
für ihr	B8VeKEF
für ihren	K[G6A?[
für januar	fQN;TG5
für monate	8aaD=CA
für sie	;S:aJ_Q
für weitere	TO[G>IE
für ¤	G,v<,Y/
fürs	TD4:XAa
g	KND;QO[
g .	XEI?aHE
g ¤	C<J8Eaa
g ⏎	Ie=VNM4
g'day	*ZTRXGG
ga	R];@VAN
gaan	MPQ:FBZ
gaat	UMW9SEI
gaat de	iF>K?LC
gaat het	^HHY0CM
gaat in	T[;E6Ka
gaat niet	TJJ@UGN
gaat om	gLJJDMB
gaat op	@2a<hC:
gaat vanzelf	CNeNHK>
gabi	MVUMJM=
gagnon	FTS6]EK
gal	a<G3MP7
gal ⏎	iIK=K@A
galette	GFK9@]W
galette des	EA@A<Xa
gallery	SAIFF@e
galway	XZNT1O<
galway ⏎	QUIZ6RI
game	W]=42MM
ganz	T1]FTGS
ganze	aBPEXN8
gap	YFOBb>0
gap .	_QCMJF@
gar	>IJB5Gh
gar nicht	BJEB5Gh
garag	8_KE>D^
garage	^aH;A*M
garage n	QMSHUL?
garage ⏎	L^7CS/J
garaje	9aZGEC3
garanti jusqu'au	DXaLDO<
garanti seront	dDQH<ID
garantie	Eu8MSG#
garantie :	aaBE<H>
garantie de	Xb=E@FC
garantie jusqu'au	JBfOJMA
garantie ¤	LEOW:[G
garantie ⏎	GlD>:>;
garantiebewij	Al?B6?8
garantiebewij ⏎	Al?B6?8
garantiekarte	@fB@>=?
garantiekarte ⏎	DbGB@BB
garantito	@ZK>O?V
garantizado	C7bMJY@
garantizado hasta	D8aMJY@
garantía	:dOXOK1
garantía .	MIFaVN?
garantía de	C5_B[KS
garantía ⏎	?eBC?U>
garanzia	Il7@HGB
garanzia ⏎	=n@@?@3
garda	Qa?GCIL
garde	3FfXOVD
garden	YDIJ[4P
garden waste	Z>UDNGP
garden ⏎	XSaFNC7
gardener	_SO;Q?:
garder	Er%C=XF
gardez	Q_XNN42
gare	HIR=T>Z
gare ⏎	JO@C[BM
gareth	EaLGJGF
garnier	>QELDIa
garten	Q;aF>JW
garza	F^V:UL>
gas .	W<[KEMT
gas bill	aIK9WL<
gas main	J=JMKHe
gas safety	Do@89C>
gas ⏎	NXAPD3^
gastherme	N<VD>G_
gasto	N59?PbS
gasto de	a=E:H^>
gate	I_IJO?K
gate .	TWBU99K
gate code	PDMAa@L
gate on	IOUWN?W
gate ⏎	P=IRDaI
gauche	V[<@GBP
gave	;PKWYGQ
gave us	8QFWSVU
gave you	9iPFEG4
gavin	@>V>cIF
gaz	C0Q4gMW
gb	0VBIlMB
gb ¤	>=FDaZH
gb ⏎	3abGZE4
gbp	S<B@Lk.
geachte	MVP<MXJ
geachte heer	<]KJUTK
geachte mevrouw	SND6HZX
geb	LkC'C7J
geb .	LmC'C7G
geben	fCaD5AD
geben sie	_:_;4GS
geben wir	a_ACIG<
gebi	;j@D6F=
gebitsreinig	_BaJ?KI
geboren	9OHUI2a
geboren am	;;EY@Dc
geboren ⏎	NKGWUB;
gebreke	dAHJDNF
gebruik	GIMD:Ta
gebunden	>:LA;aU
gebunden .	>EBFGbC
gebühr	_NE=GW9
gebühr ist	^ZSF6D8
gebühr ¤	^CMEND?
gebührenbescheid	lFDG7KD
gedaan	LJ7P;Bc
gedacht	M^<JCET
gedekt	=]PGPI?
geef	UPC]2@U
geef het	R?]WEL@
geehrte	>LJaTPL
geehrte frau	:LHaUQL
geehrter	XQEOG:S
geehrter herr	TRAQH:U
geel	AX=CRBa
geelong	=dEJ=W9
geen	DKG%RQf
geen reken	7L=EhLQ
geen zin	8>oC;C6
geen ⏎	_D>GKKT
gefragt	G8aHDIU
gefällt	=ZJV=Y6
gegeben	?CCKdI<
gegen	RG@YU]2
gegen die	PKD_CK=
gegen diesen	RGEXVK>
gegenstandslo	J@?7jC8
gegenstandslo .	NB@7gC:
gehalt	64?3P>l
gehen	ENUXQB@
geht	VZ_Y4</
geht am	6I[aBLG
geht bis	ULbB?D0
geht dann	QXaI=LA
geht das	bC>S;I<
geht der	iEOA9I=
geht es	;aOa:F=
geht's	K6nH@K;
gekauft	:i;C76M
gekauft am	?cG>:8S
gekeurd	HiFB::8
gekregen	Aa;Ce:@
gekregen .	@[KFbL@
gekündigt	VPNF<FS
gekündigt .	dIQJBL<
gekündigt werden	N@PJDJW
gekündigt wird	T4PKIKX
geld	d*,fLV;
geld .	I@E6WaJ
geld bis	PADa>KA
geld ist	;WJaLMI
geld nicht	l;9Q4F8
gelden	BTLI?ZU
geldig	6sD1>[:
geldig t	<r@>@;.
geldig tot	4fIBOa/
geldig van	FbBHFE@
geldt	ATT6aV@
geldt tot	:UO>UZ;
geleden	B[JZ=KU
gelegenheid	bIHLEMF
geleverd	^6SQV>0
geliefert	G=K_S>@
geliefert am	YEHLXF@
gelieve	p?HB;F>
gelieve te	fLMK;LH
gelijk	:>B?dLa
gelijke termijnen	@LIW]NK
gelten	72Z@XU[
gelukt	ZP=@RBB
gelöscht	CU<RPGY
gelöscht .	CU<RPGY
gemeente	JaAAP0Q
gemeente haven	kHN>9HK
gemeentelijke	eFF@HFF
gemeinde	KK9IA4k
gemeindewerke	Z@;U;D^
gen	SFRNF;W
genannten	8D:GhMU
genehmigt	7Q:ARCd
genehmigt .	9??DVGb
general	AaGGQRK
general insurance	?a>YUF?
general rate	gJLLFM?
generali	LGNC>J_
generat	VVX@XF2
genitori	U-Y6B?a
genitori di	aECKVN>
genitori ⏎	D8[BNE^
gennaio	Z<DJJKZ
gennaio .	GHJaGQP
gennaio :	@BMSa>S
gennaio ;	SDPaAJ@
gennaio ?	nF?B6F=
gennaio a	AXYBSH>
gennaio al	Q/@9.bX
gennaio alle	3:fFTIR
gennaio dalle	@R@E<=f
gennaio e	KXCN5CX
gennaio in	UCO=ZFH
gennaio la	Y9SOLU9
gennaio non	F5O_>WL
gennaio ore	D<K>J8j
gennaio poi	OL4Q5;^
gennaio si	@6fEJJZ
gennaio è	6Q@WdGJ
genoeg	MLV?TDN
genoegen	aAQDOH=
genoegen ⏎	dEYG8I?
gent	MJDJO@^
gent ⏎	WDRUMH?
gentile cliente	IPcOKD@
gentile sig	GKIWY9D
gentile signor	?ZEa6AO
gentile signora	^;XJKDH
genügt	JYa;DV&
genügt .	:XVFRU7
genügt ein	I^SIFM<
geoff	aQF@RGI
geom	SMH@KTQ
geom .	SMH@KTQ
gepind	0QCDn>R
geplaatst	IUU@WC9
gepland	@RHLSF[
geprüft	IS@WA>Q
geraghty	a=LREGE
gerda	<TI>VAR
gerechtsdeurwaarder	VCGBYJ<
gerlinde	>ZSTPCG
gern	P^N4DOL
gerust	>R>F_FT
gerät	;g@::?R
geräte	;jE@<B?
gesamt	m>6NA?F
gesamt ¤	mEC5B@;
gesamt ⏎	UC?AYLD
gesamtbetrag	BDG@gJE
gesamtbetrag ¤	>DMAhJF
geschlossen	OHb>F9T
geschlossen .	UDL=LBa
geschorst	a6DJ?MZ
geschrieben	L;:CaJ[
geschäftsbedingungen	AC^I?J^
gesendet	I@VJDJX
gesendet :	I@VJDJX
gesetzt	I?N_GJX
gesine	UVFYP,&
gesine ⏎	BaW4[C:
gesloten	CS=9UOa
gesloten .	>OYKaNA
gesloten op	OANCZX7
gesondert	VEM@AM]
gesperrt	V_2;L:T
gesperrt .	Tf;KFK9
gestellt	aDOE<Z?
gestione	aPEBMB:
gestión	a=[T?K=
gestoría	ZWMOAJ@
gestrichen	IBH@aCJ
gestructureerde	fEFH<MD
gestructureerde mededel	fEFH<MD
gesund	@QHWSJM
get	D;1c+yA
get a	IB=G@m>
get in	7:D_@=h
get it	aGNGNNG
get on	9NH_:VP
get one	CEXILaB
get that	fSK?HAD
get the	ONKX'_8
get to	L@HHFMb
get your	LB:?EV^
get ¤	5*An1b<
getekend	]RJEPL<
gets	tOLH-O5
gets you	SXMYY@6
gett	FWTR)RR
gett this	X<bI?RF
geven	SQUE6DT
gevraagd	LbBIJM>
gewartet	JVOAZJ@
geweest	O=IHOL^
gewesen	X:?@TKZ
gewohnt	):PDa>d
gewone	aSWE>F<
gewoon	??a1ZUP
gewoon door	BO^LRH?
gewünscht	8R:EhIR
geyser	N@GEbHC
gez	@FQIRH_
gez .	@FQIRH_
gezahlt	H62eH6R
gezahlte	E:8KU?a
gezien	g@BJCK@
gezin	7aS@TBM
geändert	H=OHZX=
gf	_=W@@JW
gg	Z^VQ3?3
gh	IdGDLH=
giada	EaUH@PA
gialla	=<VBUFa
gibt	<JG3Ia]
gibt es	-OH8Eaa
gift	"wB,VGN
gift card	'e>I=WL
gift of	:USBXLM
gift voucher	6pF<?;9
gil	:]<AYEQ
gilt	@cYE;4R
gilt bis	=eAA?AB
gilt der	?>OKGN]
gilt für	8Q]J@MP
gilt noch	>aVHCI7
gimnasio	IED4^2Y
ging	;<:;lCM
gino	Z>PN<BX
gio	VX>I;FY
giorni .	E8XTXVJ
giorni dal	a>UGHJ@
giorni dalla	^PQ?IGH
giorni lavorativi	MFeMCMC
giorni prima	N,dI9HT
giorni ⏎	Z<^MFNE
giorno	HaJA%>^
giovedì	AJ[;T=X
giovedì gennaio	7K_C=BY
gira	ZXHEQL?
girasole	P<<R[=F
girl	[2</e7<
giro	D:X5_EV
girokonto	<_KMTP5
gita	O7D9X=X
giugno	[ERJW93
giugno .	6_NE[G1
giugno ⏎	a<7>YD9
giulia	_DJ6Q9I
giulia ⏎	?=<BbDX
give	NSh:@KE
give days	KHaMPM7
give it	4OeOJ6P
give me	4ZUAKD]
give the	RaYC5;G
give us	3ae>D95
give you	dDIRB^.
give your	aPKWG?6
given	aPS;KEB
given .	L[K?SV4
given name	IeMLKKA
given to	W6B==bM
giving	%DNZX]O
giving you	AgDS?N6
già	J^<QMMG
già pagato	YA@BHHY
già versato	CB]E_J?
gk	^YCH:GH
glad	FCY<ZBN
glance	>X[JDIK
glas	DRLRaM<
glass	DYB42QT
glaz	KFM@R[P
gleich	M1FT@Fb
gleich .	P6MHFHa
gli	XNM3JUO
glov	9OOJ<Q^
go	]T=4NZK
go !	aU<2Z<;
go .	RX?<I^A
go ahead	7RGD[b;
go back	]L>M2XL
go off	k1A7M2S
go on	YZF,AOS
go out	V:WS,Sa
go through	fV6B:J?
go to	UGHXA7[
go ¤	9GJLiAB
god	=;AS[c7
god bles	?>G9Ye9
goed	0OOG_VR
goed om	OSFJ]L?
goede	YS]GED=
goes	D4PhZLF
goes back	7>4dHaO
goes from	83L9V<i
goes in	W?HQ>RR
goes into	@]OOXJ?
goes on	0>kJd6A
goes out	P8=Hi>B
goes to	m9>UC&J
goes up	9?@gIUH
goff ⏎	O>O?RGa
going	@WYa@^"
going to	eCIOEFF
gold	a<@7bOD
golden	OJEKQ_?
golf	RQK8[<F
golf club	W8HC]BP
gone	4]WLWTE
gone .	ABBMZ:a
good	.x?HBUA
good .	6eCDN:P
good for	1vE9<QB
good news	D;JkEOI
good on	dHW@AI4
good through	-iC6Gf4
good till	8NAIAaT
good time	<VJ>^>M
good until	?iO8*IH
good ⏎	V@HV?JZ
got	5RMSa8T
got a	@GT.KU]
got it	V;G8kA0
got the	C@Z=WCY
got your	TTHGP:P
gott	5EW=aF]
gouden	C_DURH8
govern	SaIETM7
government of	:XHEYHM
gp	IRO;;Ea
gr	J[@aZ7,
gr .	F>@aY>5
graag	t?V-,6N
graag overmaken	eJMJ@LI
graag uiterlijk	oII<4LC
graag voor	jAGG:?<
grab	cP:/@aE
grabstätte	MP7DZLO
grace	g;W7C=N
grace .	d@BL>IH
grace period	MFbKPK9
gracia	aL@1X2G
gracia !	d;V:J@>
gracia .	GbFNXG5
gracia por	4IJ8f>a
graciela	cQUB9J<
grade	eJIWE5>
gradska	iMOB;OE
gradska plinara	iMOB;OE
graham	H[GS3BR
gran	8HXB@S[
grand	A6[2IeS
grande	/aJR;VU
granite	L^=D2>_
grant	4g5j"OF
grant .	GjE=?FE
grant for	9[La@CQ
grant of	a=QG<YX
grant on	OaMWDI>
grant ⏎	GaAH?CP
gras	Q7I3CUa
grateful	r9F::C;
grateful to	i@G@AGC
grati	"N]6/oS
grati .	FDNU:aA
grati ⏎	4C<PYaK
gratuit	EQT;P^;
gratuita	8)a1EZ_
gratuite	?HE?FHf
gratuitement	MZYCHP3
gratuito	3S2V1E_
grave	[^=@<FI
gravel	j=XD>?5
graz	C^F[]7%
graz ⏎	;X8_]:2
grazie	]GJ:I-Y
grazie !	i?<<?AS
grazie .	P9L?WJS
grazie per	4OUS>?_
great	ZXA:[W%
greco	X=GN7H_
green	VVOJLH@
green ⏎	9<Ib5QS
greenhouse	V?ERQEP
greet	L@SHGKY
greta	jR>@1P8
grey	.?HLa;i
groen	KPXS>CQ
groene	=RYa;IG
groep	R95:78a
groet	RQXEJQ@
groet ⏎	:HaJMYN
groeten	,WaPUBG
groeten van	>QSLKMU
groeten ⏎	9J]U[J<
groetj	a?Q?N@S
groot	V]THFK=
gros	4@Ge::a
gros pay	ALMg?G:
grote	IDI;4Y^
ground	bMD++MX
ground rent	u5E:5B4
group	FV>)MV]
group is	BeOGEI:
group ⏎	gK=96?U
groupe	SYBVPH:
grove	K@GBAOb
grow	Z>J7cU6
grower	;=Uf;>F
grown	[7CX89Q
große	@PQUDDW
gruber	=Q_[WG8
grund	D>PQTA]
grund :	FFC@XD^
grundprei	E^I?U@=
grundschule	KFB;L;c
grundschule am	R89<7=i
grundsteuer	g>;0KD6
grundsteuer b	QDE@aI=
grundsteuerbescheid	dEH?JE?
grundversicherung	D>SATH[
grupo	=TQEBT[
gruppo	4aYFSJ:
gruß	OhO:>>@
gruß ⏎	Bh/S=IP
gráinne	3X^a?G<
grüezi	?SX?]E6
grüezi frau	?:gDVGA
grüezi herr	Ka@H[L>
grün	[YCFQJ:
grün weiß	TZ=JSLA
grüsse	>VTYYF+
grüsse ⏎	CXROaI-
grüße	@VTHRCO
grüßen ⏎	QLS?YHI
grüßt	b?T@?MB
gsm	dJIMANK
gst	d4P8LYB
gst %	cVOJ?N?
gst ¤	EJM@aU>
gst ⏎	c:?GFVF
guadalupe	8BZNZIY
guadual	SFJXRK>
guarante	9LN5dPO
guarante until	=Q[FK?U
guarantee	&^>4a2[
guarantor	JOMUaM@
guard	gDDH9T@
guardamo	?a<I]N<
guarde	LbBT;J7
guest	:ETFaQR
guest pass	=M]Eh<1
guichet	ZeF@8A:
guida	WMAEZI=
guild	_HC7LAJ
guildhall	<<KN[CY
gull	RKY<UGF
gun	Z]H=YI=
gunsten	PCGg-C;
gut	UXM8V;<
gute	YJSR?8R
gute fahrt	ZXVK;J9
gute neue	eQFFDH?
guten	JJMUX@L
guten tag	KJJUX@M
gutgeschrieben	BBRb;DP
guthaben	5>=hO7X
guthaben von	5GFi@KE
guthaben ¤	6HJe^IB
gutschein	*T7TITT
gutschrift	CB>e%;Z
gutter	?4B5WhI
guy	jM@;LA7
gwen	1P4GS1i
gwen ⏎	;aFUWK;
gym	IEb6ZV%
gym ⏎	ZQUBJI=
gärtnerei	KQ>VVEM
générale	R2PMK;[
générale du	WA?S@?W
gérance	VJHXRG7
gérard	MbAPQE=
gültig	5eG5KO>
gültig ab	DaAHEAK
gültig bis	6qK?JP"
gültig vom	G[RA<U4
gültig ⏎	6C:@]6a
gültigkeit	@j>CC@B
gültigkeit .	CcAFEKG
h	KH?JB:t
h et	Z3]Q5EW
h h	?6:O4@j
h on	[GN>LJM
h salle	7<[F?@a
h à	OI>:0Ti
h ⏎	7A5M,)~
ha	P?4[GKa
ha de	RXWFIO@
ha devuelto	oD=I;NE
ha durata	HZWKCM@
ha renovado	h;1@AC]
ha sido	I45OQ[[
haalt	AIACTBa
haar	=LcRTGA
hab	g<DR>F:
habe	_25MGB[
habe ich	X7;AOHa
haben	MO?VQOL
haben bis	Z@CD;La
haben sie	a9=bE;J
haben wir	KK0IXQ[
haber	3M<kCAU
habitant	>_DJFJP
habitation	EaY<8BP
habitual	<BZL=Da
habrá	7OF>FDf
había	:@HGhMD
hace	HU6RZPP
hace falta	7N=YeAL
hacer	J)NgS>H
hacer nada	K0a_N?C
hacerlo	];aF2KM
had	aRT4HTF
had a	STF4IVK
had been	RTKSPF?
had enough	64nHXR6
had it	aNK>=FS
had no	hVY=.?:
had to	AV?a>FL
had your	Q8?VNZJ
had ¤	jDL6<KZ
haddad	<NEN8Hg
hadden	9>IFgKT
hafen	eR:37XA
haftpflicht	Y>R^<E=
haga	8Bf6_?Q
haggi	;DABGbT
hai	GQVXX4*
haie	_FYU8IB
hail	?GL]@EY
hairdresser	P<J9b>E
hal	DWD?BAY
halb	2^SCXJ9
halb jahr	3^QCXJ9
halbjahr	NLQ@D@[
hale	Z7O<SHX
hale ⏎	]:C<THU
halen	43b:b]B
half	l*L<Fh;
half is	aCK<VDA
half jaar	>@cHFXB
half of	V8M?W5W
half off	@<YKGd>
half on	T?Ta7AR
half price	2I<:Ex%
half term	RKT9UWD
half year	f7R>8>a
half yearly	bDGVED4
half ¤	VFH8]<7
halifax	GYYZ9EJ
hall	IV9IEBd
hall .	ZHUZ<=G
hall on	>;Y?aDW
hall ⏎	Ya0/&@R
halle	F_]9>8@
hallo	XY7TM=E
hallo herr	Tf<GGI9
halt	LQUH?@W
halten	A6@QAeH
halten wir	BEAFFbC
halv	hGV5<AG
halv :	_<H;=HR
halve	:CN@=aG
ham	J=QWBGX
hamburg	I>@Aa>W
hamburg ⏎	IGGAa@L
hammer	TDCQX13
hand	_HBQS1L
hand .	]^?A?BE
hand back	3MUJeGP
hand by	_QaEFL:
hand in	QMJY<FP
hand it	>C?fT;K
hand out	Z7AK8A_
hand over	eR>D8>E
hand the	ZYV>>DC
hand to	lGJC8JD
handl	TPG5]78
handsender	9a^HAM:
handset	a8Q@VBS
handteken	OSRAZI=
hang	BQKPN6^
hann	H;^7WBX
hannah	8U=V6Ee
hanno	35TLNCf
happen	[IY9W6E
happen next	=N]HXI<
happy	MaZPS.=
happy new	JC[?ROT
har	6X91c4=
harbor	L@KGRHZ
harbour council	eXJF8K?
harbour mutual	RZHG@NB
harbour office	F9_1_:H
harbour saving	9SC8?Rf
harcourt	S[FJVG8
hard	k:d3G9>
hard feeling	:<mGUE9
hardship	]FLHVK>
hardware	GRI:aY1
hargreave	XUFXLH8
harnwick	aKNLJOF
harnwick district	aKNLJOF
harold	a7S;<Bg
harrogate	A=I]ZW9
harrow	B:YB9Hf
hart	BSI_?HP
hartelijk	c<WIAE>
hartelijk dank	cAJIBE@
hartelijke	9[VIAHH
hartelijke groet	=aSLDJL
hartley	VVJ?YE>
hartwell	bSNLDNF
hartwell card	bPNLDNH
has	LR7GcIP
has a	L"]P:Em
has already	K2=SEEi
has arriv	]5A_@AI
has been	CE0IkIQ
has chang	2V67T;h
has come	MB;CYP^
has expir	TS>K=XC
has gone	J[A3a?6
has not	aLZF2FN
has now	N>H_WC?
has paid	SJD>aD>
has pass	T]IZBH8
has reach	5ETC^]L
has to	lWQ4"Q;
hasn't	d_UC%20
hasn't been	TgW51>4
hasn't come	Z<BVIET
hasselt ⏎	LOT[LG9
hast	?2[AV@[
hast du	B:[FaBN
hasta	URW:4UP
hasta :	WSSA7=P
hasta el	U9^D6SU
hasta entonc	;_>IPLY
hasta las	9oFB8A5
hasta ⏎	Nj?6K.F
hat	a5EPV4V
hat .	JQY97C]
hat die	_C[R:J9
hat es	Q5OI^MV
hat keine	cHBL:NW
hat sich	=;B8nCR
hatch	j5F?ODB
hatchback	Va<KQL+
hate	To;>0H0
hate to	UgCF;G<
hauptforderung	aMJMHOL
hauptuntersuchung	<m=;BA4
hauptversammlung	GDJZUI?
hauptzollamt	T9B:XH_
haus	SDG,CId
hause	;=ACDYd
hausmeister	<NYEFFW
hausrat	E1Q@lE<
hausratversicherung	If6>YBD
hausratversicherung ⏎	Lg6HEFL
hausverwaltung	WCRWP:;
haut	L[]R09B
have .	OO=a<GO
have a	C<a0AkV
have agre	5[Ma@HM
have already	X?HCFIc
have an	>S[MG]G
have been	<U7KgYF
have cancell	E@^HWK<
have days	XFPB?K[
have gone	EiCIDF9
have had	GVP;VBS
have heard	dKGKEMH
have it	aYWQ%6E
have look	QPLPYK6
have moved	X[GRED;
have no	^k1@@A@
have not	l>FBGBJ
have noth	DYKU[L>
have paid	U?C^,CO
have receiv	Y5G_^B1
have the	YV6Y?<N
have this	uWC6.E3
have told	MH8Di<2
have two	@LKFGaD
have until	V<b1:a=
have you	SPF;[X0
have your	d)PGUAW
have ¤	a5:R5:Y
haven	la,K1F6
haven ⏎	fVB;=@=
haven't	Y]Q:4HL
haven't paid	UDLEZK?
having	KYFPR9L
hay	TaRKG;=
hay que	aTXC1F/
haya	QA]?UFH
hb	NL4]@:Z
hb ⏎	RW<NGER
hc	]aBU6J<
he	G9EXWJZ
he has	?:@_=Ha
he is	J;UB?Y]
he'll	&OMRS>]
he's	DaEPU0O
head	eTM@GP1
head .	a<>A<YB
head of	Q>XLKZL
head up	.jW?M43
health	;P5OH0i
health form	K=DA>Ec
health fund	V?GXMDP
health insurance	?bMG[M=
health medical	><V<SH_
health plan	aF?@:Ja
health ⏎	ZQA:;GZ
hear	=PXGOWO
hear about	;?IJ[J[
hear from	CHj:/HS
hear noth	aRIT6:F
heard	RbIQ0QC
heard from	QbRW6D6
heard noth	dKGKEMH
heat	=UMW@XQ
heat ⏎	]QIOJD9
heater	EOOB_Z6
heb	o,O>S?.
heb ik	m<@@JA3
hebben	M9EKdDP
hebben de	A@GAaIZ
hebben je	KDBe>G=
hebben uw	;LD8aAX
hebt	aIBFN8R
hecho	_HF90b7
hecho :	fFKECKE
hedg	CRQKV[:
hedgerow	BZ=IZX<
heeft	EP7N]<]
heeft de	MaE?VH8
heeft dit	<FXaRKE
heeft ons	CGHEdNE
heeft u	MLH@HI_
heel	N2cWHOJ
heer en	SaELCL>
heer hoekstra	WHVLTM=
heer s	TPSB9LZ
heer ⏎	@FWHBLa
heft	:Og@@;F
height	VZMFOV=
heike	@XCWZE?
heil	;VJWDEX
heizkostenverteiler	C?LHJHa
heizkörper	E<CV@Eb
heizung	FJO@[IU
heizöl	aEH8IG8
held	PBOQ#][
held at	McMPKI9
held for	PY[JHI:
held in	:;SCGXf
held on	21YV8Mi
held until	e4K?F[2
held ⏎	aSP[7J?
helen	aHMD@LR
helft	[/M@WE?
hello	@T;Yb'L
hello mrs	AWLaQFB
hello ⏎	X>8BIFf
help	>T@PUaK
help .	Ra@E9BS
help ⏎	9YARbE3
hem	5Q[SR=T
hemi	;aY@NQ<
hemo	B^2Qa:A
hemo recibido	P]BJTH9
hen	JEJLTa@
hendrick	<AD_:C_
henk	Z;FERHS
her	aVJS85M
here	gE>MHc/
here !	RCIB@TZ
here .	eM=FGY3
here by	r=@:=ED
here is	LWDT[G5
here's	F"QLae?
here's how	I<H^WI;
here's what	;>WE^KT
hereby	TBAA6Gj
hereby certify	JAONLNa
herinner	dM@=QI:
herinner ⏎	dZGK6MD
hermano	Y_?@5CO
hernán	BIY[UK;
herr	_j9T:5@
herr obermoser	XSKAWF<
herr pohl	WFDE^M8
herr yıldız	ZFJ=TKR
hervé	YWV;>H>
herzlich	ASKEGIa
herzlich ⏎	UaMKHM7
herzliche	=YPA[IB
herzliche grüße	?ZJAaID
het	aILFO;R
het .	CMHDbL;
het ?	=VSCEYA
het abonnement	YHAJ@H_
het bedrag	a6<ZSA%
het bestuur	V?bJEL7
het binnen	B>?PTE]
het contract	O1UGRJW
het door	C?^YGMH
het dossier	CBGDgK7
het eerst	?HcYBME
het eerste	Y/QV=ES
het einde	C]RKTJ7
het formulier	SP<V9@a
het geld	;<Y^QJU
het in	S8ZI6I[
het is	MU=HWJT
het jaar	a@I@=LR
het kantoor	]VJH?IB
het laatste	?SWH>KP
het niet	_WL;-CR
het nieuwe	F@lJ7KL
het ons	7KcS=HG
het op	LU0BMGb
het oude	G=NIBY]
het seizoen	N@JMXOU
het terug	KN6M]BR
het uiterlijk	IGfJDL>
het verzoek	V<FFYDI
het weten	DTSY?I:
heuer	S6ca?I/
heur	a/Na2=Y
heur .	^AUF>GP
heure	O@Q?:@f
heute	Q?UaH@=
hexham	@=MFAGj
hey	ZYU<HG9
hh ⏎	FDaJ[O;
hi	TS0T].L
hi !	YdD;M;8
hi all	iLM@:<E
hi anneli	[g>1>4I
hi its	V:QCPCT
hi mr	T?=FcEP
hi mrs	ENI?YB[
hi priya	K9XIUKY
hier	TEB4aYF
hierbij	YRF9/A]
hierbij de	[;P?,F_
hiermit	YZC5FHP
hiermit eine	bJGLION
hieronder	_?K?;^L
hiervoor	M?EGTF^
high	M=>DJU_
high school	G6KZNGX
high street	5AEIKRe
higher	c9XF@KP
hij	(BZXTC_
hija	Hc@a=H.
hijo	_NIH=LT
hill	G6<+OWg
him	R7FP[ME
him .	A@TGaKS
hin	_>;HCM_
hinfällig	8GH9oJ?
hinfällig .	@HI9iJ@
hinten	^CFVPG>
hinter	=fPH@G<
hinter die	BcEJEIB
hinterleitner	Y;VOAGR
hinwei	PWSIPK?
hinweise	XFMLWN@
hinweise ⏎	aKPNCOG
hip	@YJHAE^
hire	x_N2"G;
hire agreement	G]RNIM>
hire charge	~LMH"NJ
hire of	XXRAXA.
hire ¤	h4E>;U?
hire ⏎	L_QASE9
his	TAN6c>N
history	QDM8UFY
hiver	cOBEGHM
hiya	KaANUH2
hm	KLBG&Xd
hm revenue	PDI?2]Z
hm ⏎	O[FB=LN
hnos	NW@Ha=9
hnos .	NW@Ha=9
ho	Ra9OX36
hoa	^<IDUFN
hoa ⏎	aGKFVK<
hob	JkLJFL4
hobart	HSE:NaI
hochachtungsvoll	]@TRLL>
hochachtungsvoll ⏎	a@TRML?
hoe	RMRLE[=
hoef	<QN=Wa>
hoeft	";B[f>e
hoeft niet	(:>]c>a
hoeft u	84MPRIa
hoekstra	Xd:FPI4
hoekstra ⏎	UXC7YP<
hof	MRT6LWE
hof ⏎	A7RBD]P
hogar	QZRP3>V
hogar ⏎	WWJV5BK
hoi	YKXJR0:
hoi !	ZXW>5AF
hoi sanne	I7T1aDY
hoja	JLL@N<c
hola	QaIHHG=
hold	ML>T4^Q
hold a	?UE8a@Z
hold for	>Y@LCAa
hold it	RW9S9SJ
hold on	@]BL_JC
hold the	i=XL6:9
hold until	6UAC?WR
hold your	kAEE16G
holder	=c9X1VH
holder :	Cb8XO5>
holder of	IJGL6cK
holder ⏎	;;Jd@?V
holen	Lc3ZQJ5
holiday	O2Nt/GM
holiday .	^0Ga-<O
holiday ⏎	ETLM:D_
holli	HaOVJ<G
hollin	2EY5?<n
hollow	gHBGI=E
holloway	>gFa@K0
holt	:WDAWZM
holy	@KKXGGa
home	TAA@YRU
home .	I6KYQJY
home and	aPTG@I8
home in	6LFV^AP
home insurance	IR_?V?@
home loan	WdIW4;0
home on	hDG64?W
home ⏎	[N9&U5W
homeowner	SU=CYa0
homeowner association	^FFNXD/
hon	cWJ:K7:
hon .	cWJ:K7:
honda	JKF@5Hc
hondenbelast	YEF=OFA
honorair	_GFRKT3
honorar	MCGV5Fa
honorario	_WMK<MA
honorarium	MAI[SI;
honour	X^GB;A;
hoofdsom	bKKFILB
hoor	SUZE<E3
hoor ik	9^QIDK@
hoort	?PXNJMV
hope	?XYXO4N
hope the	KZVISI>
hope to	>JG^=Fa
hope you	G:]Z<JX
hora	?W?ATOZ
hora :	B;DG=Kg
hora de	R:JaCMU
hora del	@]CHTHG
hora ⏎	6hCBDHC
horario	:QY<TBX
horen	:UcLFK;
hors	[WOAHF@
horst	W29TBUY
hospice	V?JGV:T
hospital	K4=0b.k
hospital ⏎	a+F+J>d
hospitalier	Q>EFaKQ
host	iWS?2<8
hostel	]6>UU?6
hot	Ha<K/QS
hotel	<?,eKSW
hotel ⏎	OLB[@PQ
houden	4SY7^NI
houden .	CQaLAL9
houdt	>k6<7@[
houdt u	NaIHCMC
hour	<TEaAMT
hour .	5IIF?]h
hour at	X=HVWC;
hour before	9>H?aDb
hour of	M[SU?U5
hour ¤	oHKH.G;
hour ⏎	[UEPM<K
hous	TC;VWQF
hous association	H@QaCNU
hous benefit	hAFJ6F?
house	TLIQ6^K
house .	WU;,:YS
house rule	cMQGAD=
house ⏎	S@KUEYB
household	V*3Z+Ie
householder	>6DEEaZ
householder ⏎	GAHKJbF
housekeep	C=iOMK<
how	>IJQY>[
how many	/<>DHCp
how we	O8?ECCg
how you	7?HZ^FX
how your	=@YZ[H>
hoy	L@aIPMS
hp	Cp-HWI?
hp ⏎	Gp0KFLE
hr	1^DcAWC
hr .	U3P;Wa4
hr ⏎	=RIU8[M
hrs	FJN_D;U
hrs ¤	]MNNJK?
hrs ⏎	NABcCAH
hs	=Q[XGIP
hst	g9_G;O8
hst ¤	fAWI?DE
ht	W9VEAPS
ht ⏎	d<NGJN:
hu	[]=>:GE
hub	VDX?YAE
huber	]YUU:E1
huerta	?<a@D^;
huerto	8aU=@>?
hugh	8UVCEFZ
hugo	JHCR>Ac
huguette	KWM:JH[
hui	N>D;U[O
hui min	M>D<V[P
huidige	GXWC=KL
huis	WAW?2Da
huisartsenpraktijk	:5D?]Cf
huisvuil	R=DAADa
hull	D_CFQQ;
hulp	AdBCSCE
human	=^H?<FZ
human resourc	@^B@?IY
hun	WXPXAH7
hund	?AEBMIc
hundr	:4JGc:a
hurry	T3CL7g/
husband	:aIMCIH
hut	OGEQV6R
huur	EPR2Y;P
huur van	gTDBFGD
huur ¤	CUSB[G@
huurder	?_aAQF+
huurovereenkomst	0gYBEH<
huurprij	<S_E>LO
huurt	5bWIBKA
hw	UPJZCC?
hx	6XUT<Fa
hydro	aLH6OL>
hydro ⏎	NMO=[MH
hygienist	@8IDdHU
hygienist visit	B>KF_JZ
hábil .	JPZLWN>
hängt	W>;HFDa
höchsten	XWSGSG9
höhe	I4Le6Y9
höhe von	J=Bb<[3
hören	9_]A<G/
hören wir	9^ZECJ2
i	QRISYE:
i .	:_OLPPK
i am	9U<V7aV
i can	3hVC>_.
i can't	fISIDB5
i conti	jDIF7DE
i do	dPV<:Q0
i don't	dEWIAG;
i e	kOM:AR5
i euro	Q.1Uj8+
i giorni	CVWESI?
i go	hJMDAEH
i have	OAL75]Z
i know	d;AE=HL
i lavori	CWN=QFU
i must	LaHX>H:
i need	aJFAa:/
i owe	6KMl?DG
i shall	TWC=DJR
i tuoi	8RMFbG=
i will	MEFX3@^
i'd	nMIF.2A
i'd be	hBK@CEF
i'll	O"LqMDA
i'm	_?S_O%;
i'm afraid	A^aW7H4
i'm sorry	VROL@KP
i've	]BWGW"J
i've been	FbVHKJ9
i've got	KW_FSF7
iban	V5EOM<X
iban de	=ILHMK_
iban it	_GMTCL?
ibarlucea	HPXGI=V
ibarlucea otal	YaAQ;H>
ibarlucea ⏎	R=]<>G[
ice	X:A]J;J
ich	f<MPD1O
ich den	@f@>8KT
ich die	^4L;aE9
ich habe	aCCO>GP
ici	JA7GREb
id	#KNPO>n
id .	ULTHK:T
id :	<2IS1Go
id and	WIaXHK=
id card	MPFE>FY
id ⏎	7dDQ3CY
idea	5MaX=FS
ideal	8@@Kf5Y
ideal op	9FMEgLH
identification	8KODCCd
identiteitskaart	<ME[=DT
identity	>UK>9B^
identity card	GPOG>F[
idraulica	cAJFAHI
idrico	JGCZ<GZ
idrissi	E^EXTH9
idrissi ⏎	@aEYWH;
iedereen	O>=JVD^
iemand	XSLX>B@
iets	BIUPaT;
if	_ZK=6WP
if a	?6cUVLR
if any	@HANa?T
if i	QT9E?[O
if it	ULKaK1J
if it's	YaSD:@9
if no	=A^VELX
if not	P5CY(g+
if noth	aNQY9@2
if paid	pBF>-U?
if payment	gDMMFOD
if that	NFWPL;T
if that's	W4WBAGa
if the	ZSY9U/C
if they	8R_@>GZ
if this	w98#*SA
if we	cPH<DNJ
if you	G][E"]O
if you'd	KTUA(?a
if you're	aLJ5W(L
if you've	AHO9bXE
if your	A6GGWUa
if ¤	_B@EWI:
ignatiu	J<F]>@Z
ignore	7.8F{X)
ignore if	kGNG9MI
ignore the	%@I9|I1
ignore this	dEGK>MT
igual	K0o>N>G
ihn	^RA8D;X
ihn bis	gZ>@4F?
ihnen	NFKhIJ>
ihnen .	eNS:>;=
ihnen ab	CYN>;IZ
ihnen bis	L8Bn2@7
ihnen das	O7UX:Z:
ihnen den	OXL[9I;
ihnen ein	B?ZaOLC
ihnen eine	cP;LCJD
ihnen hiermit	dIGKFOM
ihnen hören	>VYIELF
ihnen wird	^NB@6JO
ihnen zu	BGF=eFT
ihnen ¤	+EGs@FA
ihr	9bKPHLJ
ihr abo	SZUFAI*
ihr abonnement	@WRIYJ2
ihr anteil	JB@EbC<
ihr antrag	T<C]N?7
ihr arbeitsprei	Q<aG?LX
ihr beitrag	a>^@:KE
ihr festgeld	=fP==D?
ihr kind	9NM_9IP
ihr konto	J1=fJX8
ihr neuer	Q@<7eH>
ihr paket	?7OX8f6
ihr platz	C8cA?KP
ihr schutz	AaNDTE5
ihr tarif	C;@HHBf
ihr termin	04;>>Er
ihr vertrag	X?;CQGh
ihre	@NHPYCW
ihre anfrage	E>aBAb8
ihre bestellung	A=>KRDf
ihre daten	IA:?a_>
ihre krankenkasse	DEH=fF9
ihre kündigung	<Oa8QAJ
ihre letzte	aDZJ7LR
ihre mitgliedschaft	K>lJAJ2
ihre rente	5DLm:FB
ihre stadtwerke	S@UF@MY
ihre versicherung	e7G7PA8
ihre vorauszahlungen	cEEO:D@
ihre zahlung	^BB?WI9
ihre überweisung	]HL=NJ:
ihrem	<JKZbR4
ihrem konto	@@OOj=*
ihren antrag	FDGX:I_
ihren gunsten	-EJp>GC
ihren vertrag	XZXC9I1
ihrer	&NQXgZ6
ihrer kündigung	GR?@aL5
ii	SR=CW>R
ii ⏎	HX>JXCE
iii	eSC<PC8
iii rs	aEKNHKF
ik	]DMAF2Y
ik ben	R<RZ;EU
ik heb	aAWK?ME
ik niks	8]SICK>
il	XUAQC;Y
il %	[RLW?KA
il .	JaX[D/<
il :	iBI:1DW
il ;	DX^<OG:
il a	9ZI^CB=
il aprile	3[O:F8b
il bollettino	q-S?8FH
il bollino	B=UKXLV
il bonifico	NJXZCG=
il canone	1^P;W?R
il certificato	aN:KVK?
il cliente	W7_B>HU
il comune	WP@JVLD
il con	SNB=XKR
il conto	b<[H@HB
il contratto	IHU>VCS
il corso	39V^RCP
il credito	fFJHCKB
il dicembre	aA=<XIO
il doit	<SPNGXX
il e	AQ_=>E[
il est	E=Oa7A_
il faut	8aZAEM:
il febbraio	DTL:OSW
il gennaio	]UOb"?J
il giorno	>9IS5>h
il girasole	P<<R[=F
il giugno	BKaWTJ:
il maggio	^UNE;D<
il mancato	]>[I>NI
il manque	j<6M6EF
il martedì	b@CLQMF
il marzo	(WJCPRa
il me	cDQM@MH
il modulo	E:FS<:b
il n'y	?iBF>J9
il ne	@g??3XP
il nostro	DJFGRLa
il nous	b7L6BBV
il novembre	DLL?YHY
il numero	SZO<2VP
il nuovo	FH[G?LX
il pagamento	kBFIFG;
il posto	fKVB5F2
il premio	^PH80EV
il presente	P=^HVMD
il presidente	TVOAZJ:
il prezzo	9OOOKc<
il primo	>8EA>cY
il prossimo	UQNHVJ;
il repart	A9d[BG8
il reste	_TEX0C8
il rinnovo	FPT80QV
il saldo	lDIL5H;
il sera	4=TI8aZ
il suffit	aTMJEM@
il suo	M]NZIK&
il tecnico	A>IFGS]
il tuo	LWU3I;S
il verbale	J;JDaGJ
il versamento	pDC@3KA
il vous	;VJZYFE
il y	K@aSPJG
il è	D;E@dJN
il ⏎	LU?Db-E
ilaria	ZMYH9R@
ils	P=QZ8@U
ilse	LGHaC:S
im	HUTOGV@
im auftrag	?ZFA^K1
im büro	YXRG=DE
im dezember	YSF<[<1
im hof	>DUFJa;
im jahr	PWCY=EK
im januar	8aAS<XD
im juni	I7QHVZM
im monat	.^RJD.Y
im neuen	@Da]BJ<
im onlinebank	=EMB?Gg
im vereinsheim	]76]N80
im vorau	aAaB:E=
imag	H?HF@Kg
immatriculation	DaJHDJ@
immer	QEJVU9L
immer zum	fJDF>KH
immigration	Q9D;+?o
immobiliare	YSRD8JQ
immobilière	_SPK?NE
immondic	aHKGFKG
immunisation	C:KJHEd
imogen	<OEd@>R
impaga	Y@HB:JX
impago	XCPKVN@
impayé	qFL@)HN
impayée	V@DE3a?
impayée .	RB?F9aB
impfung	REBB:B_
import	WYK8O9=
important	^TC>5XJ
important information	d=QOJPD
importe	aA5UQ:=
importe :	_QAHHB2
importe ante	eLIG@NI
importe ¤	HN?Ch>(
importe ⏎	m8;6JB4
importo	^FKLSF1
importo :	R9S?aKA
importo chf	aFGFTL>
importo ¤	MUT/RPK
importo ⏎	a>CW6W?
impos	aMOIALG
imposta	_@O;RHD
imposte	bC@RBDD
imposte ¤	GJHJaJK
imprimerie	X^C:?@O
impuesto	b6ANQ@H
impuesto de	_@CYBIB
impôt	U5?OJ=[
impôt sur	FMME:Ke
imran	R?Y@;Tb
in !	G9Ma[<;
in .	Z6T<[ML
in :	dR?5H4N
in ?	T>ETAc4
in a	gF?;Fa>
in advance	dZb7@A%
in agenzia	mH8E<HB
in all	cXH9==M
in an	bRW6<a)
in and	]B[+Y>E
in anno	Z=_MBND
in any	QZS9F]=
in april	;aXEVI?
in arrear	i5G5TFB
in at	ZNWL0?R
in automatico	=@^BaJB
in balance	9BMD@Ki
in banca	C?VL]JC
in bar	@EICa[A
in before	Y<JBXOO
in busta	[>?W7FP
in by	q6Q<GP9
in casa	409U]<c
in cash	DOEQbS0
in contanti	B:RKeG=
in conto	KH^=^E6
in corso	KCbDGQP
in credit	P2CaSC8
in data	=KKM_DR
in days	[LBIHV:
in de	8EZONLV
in december	jR>@CG2
in den	a@aK*QH
in der	GF_D>1b
in die	QbC:>GO
in dieci	??JDdLB
in dienst	7XJ_MFI
in difetto	hCLH>KB
in drei	ZH4_1AK
in drie	[@IQLGA
in due	YBLV=IR
in einer	bKEMFOK
in england	AFMLLNb
in februari	:ag?>G3
in february	8BaWUEO
in for	FUUE2LW
in force	HZR6N<N
in four	aCI?ZH7
in full	.J@QqBI
in giorni	K@THHaE
in good	XTH;X<J
in het	<YaM&>N
in höhe	I>Cb<[3
in ihrem	R7T@BGb
in it	ZZ[<F>1
in january	cHS.1PS
in je	b4QV0E;
in june	EAE@MJc
in maart	IAfJIKB
in mancanza	OQ[H9MQ
in march	OKjPM=.
in mora	hLAKBNK
in my	dIY967L
in negozio	Ed;XAR<
in nome	bLIJGNI
in november	bQFM>EI
in october	ZL<KNGU
in oggetto	>HRU8M_
in ogni	K=FUQKa
in on	:<ABjRQ
in one	sI?6E;7
in ons	bDPM>ME
in op	@Q;:_E]
in open	?BL?aFP
in or	[5TF@TW
in our	QKHU6QS
in payment	lMN?:DC
in plaat	GEaCDMZ
in place	:aNBWVU
in raten	aBIFDVA
in re	OBK^9GB
in regola	?bAAVK>
in ritardo	UNG[<NH
in sala	@=aF?Z:
in scadenza	BWbJDGE
in segreteria	iWAH3I@
in seguito	N@bLIOI
in service	?O[JAHX
in so	UMbG?I>
in solidarity	A7E5^Aa
in store	87QUK_M
in tabaccheria	fFFH;JC
in te	Y?[J@LQ
in textform	YBMMZN;
in that	T9PC:S^
in the	LO:HLHa
in this	[aVJ;?D
in three	g4@GOL=
in time	P=<PY]K
in touch	=;Jd]H4
in tre	Q=K^JI;
in tutto	hENC;H?
in twee	[85]N@4
in two	YTFQJM6
in una	IDbMBMD
in unica	G]HBSJ@
in uw	/5KXKcZ
in via	8AAY9Va
in vigore	92Y@UBb
in with	XXaUDS*
in writ	H2sCDDU
in your	"RH~"]F
in ¤	M3YG,U_
in één	aUCIQK=
in ⏎	S@RV78_
inachtnem	GPaNHNF
inachtnem van	GPaNHNF
inbegrepen	9_MBCCS
inboedel	N[I@<KR
inc	G/aXK[J
inc .	M7aZFHP
incassato	-U;Vd87
incasseren	?>^D_IA
incassi	U>>@aJB
incasso	T=T2W9U
incasso van	bFFIJLE
incasso ⏎	@=^IaKC
incassobureau	gFCV3LB
incassokosten	TEBGaMB
inch	C9JHDaU
inchangé	5QTH=F[
inchangé .	<VQLEKS
incl	a0KC[HR
incl .	Q6NE]JS
includ	RUaTGY(
includ .	WYLSOV-
includ february	?PaLDG>
includ january	Q^A?:=Q
includ ⏎	;[KFEa8
incluida	?QcLGLI
incluido	D6[G5_M
incluido .	UBUN?NW
inclusief	UWYLEM:
inclusive	RZXAHC8
inclusive .	YTWE;HG
income	S.IIMHb
income tax	F8IEXGa
income ¤	@HK_XKC
income ⏎	@GMAHKd
increas	U7V>[GK
increase	1MZbGAL
indemnité	YR@^@A=
indemnité forfaitaire	aBMILJI
independent	^_CJNE:
indeterminato	L?<FWJ_
index	;IKQUGa
indicada	I@UXONR
indicando	rCNB;N9
indicando el	eEZCBN>
indicato	OEJb=JA
indien	aBTK?ND
indiqué	aBJ:CM[
individual	<CU>>Jf
industrial	7AaYYHU
ine	G?XMEN[
ines	^=@8T8Z
infant	:[Ca?BK
infantil	MED?]GQ
infirmary	N;KJDIf
infirmary ⏎	O<MKDKc
info	IP<6WNa
inform that	YaNJKL8
inform you	=XGODYT
informa	aA_DBM@
información	R9H=JC_
informamo	KM76_ET
informamo de	SX6=THJ
informamo que	F>BHcLM
informarle	BRaNHOE
information	.<D(^<t
information .	76F9Z@b
information about	a<VNJOJ
information ⏎	GFE@LEf
informativa	9M@F[Ga
informativo	9?WC]J[
informe	OXD<;DZ
informiamo	:PZJ;M[
informiamo che	:PZJ;M[
informon	ESaMIN?
infortuni	6XUB[G9
infortuni n	9RaFWKJ
infracción	^DHBWK>
infraction	RFCHYI?
infringement	Q@K<fE7
infringement ⏎	M@L?dF?
ing	@aWEUH=
ing .	@aWEUH=
ingang	GgIE>G2
ingangsdatum	4hD=4?V
ingangsdatum ⏎	<hJF<F<
ingebrekestell	cGINEOI
ingebrekestell ⏎	dHDNEOJ
ingiuntivo	dIHL@MG
ingresar	vFH5=B<
ingresaremo	4KGm;JH
ingreso	[A5e;P6
ingreso en	]@G[/F9
ingresso	B<F85Aj
ingresso libero	9EIC<Df
ingrid	3JUSaTT
inh	[YSQK?0
inh .	[YSQK?0
inhaber	>gQGB@8
inicial	J?RW?Ia
inicio	ZZW<1;?
inicio :	<JXHFHZ
inicio de	__@GBH6
inicio ⏎	<_VHDG:
initial	XXUJ?CG
iniziale	8IIDMId
inizio	HQF>>XV
ink	EgOIIS5
inkl	RBU/[EJ
inkl .	RBU/[EJ
inkomstenbelast	P=Ee,@:
inkomstenbelast ⏎	^IKX8JC
inleveren	9b6/,I_
inner	QYC=ZA9
inner harbour	eXJF8K?
innerhalb	W:C=VDa
innerhalb eine	aBM=QH:
innerhalb von	V@KFWGS
innert tagen	YMIUNG4
innsbruck	=US>T]6
innsbruck ⏎	=US>T]6
inps	K>B^5EU
inps ⏎	<BGWCHZ
inquilina	fKRI7MF
ins	F3aK=^V
ins .	JDI[?HV
inschrijv	Ca_C<J=
inscription	TQH>QVK
inside	>WU7R[K
insieme	PJ9W[CO
inspect	(a/OT:N
inspect and	8Y>FdA6
inspection	I[=P58T
inspection due	F^G@EJI
inspection ⏎	>EI]EB]
inspector	Db<B=?V
instalación	D?DAaZE
install	4m9>.aG
installation	42NRa_R
installer	YaPM6F:
installment	o1@&YA&
installment agreement	YEL;UL@
installment of	p=L;9J7
installment ¤	f@D4TD<
instalment	j0E7e@)
instalment :	VHK>5Ga
instalment are	jGN;JK8
instalment due	TFMIZK>
instalment is	d>UA?MD
instalment may	aMMK=MI
instalment of	RE:D]LB
instalment ¤	NGR]<BI
instalment ⏎	o@I@@DC
instead	9CLVDIh
instead of	2IOSAQc
institute	a6E]>II
institution	I^D<SXK
instituto	AI@aLFP
instruct	m5=SR@0
instruction	.SYGa2K
instrument	FX_G<AP
insur	AiSO/S@
insur :	2aHU2FX
insurance	EpBI6OP
insurance .	OQCG=SY
insurance broker	E[>>WY6
insurance company	@]H@EMU
insurance is	ENaJGW=
insurance paid	XIMYKM2
insurance payment	EJM>Wa<
insurance plc	Gq0KFLC
insurance policy	:iDFAM>
insurance schedule	GaDJGKH
insurance ¤	KMGa2HY
insurance ⏎	IhJTF4>
insure	5OHLG^Z
insurer	<UT@j;>
insurer has	EHL@cMB
int	hTD89DI
int .	iUD9:D@
intend	<TYb@GC
intend to	?WZbBI7
intende	ACaE=J[
intende tacitamente	J?bNIOI
interac	6aG;mD?
interes	aKO;2b=
interes .	a9?DDe7
interessi	K7LOMB[
interessi ⏎	AFH=hJ:
interest	aE?b"@U
interest %	VVFRLJ;
interest .	[VVBNR.
interest at	YSQ?Y>/
interest free	eXCBAR5
interest from	P?I];BI
interest is	X=WTBMK
interest of	T7SaOH2
interest on	PTF[D>L
interest paid	78U13Bq
interest rate	aN[4GGC
interest runs	m?M>CF=
interest ¤	^<FU6FV
interest ⏎	CSU<9K^
interim	MGHa=D=
interim dividend	?HJcDIC
international	7O]8[^L
internet	Ih@IDSD
internet ⏎	@BRJaTF
interno	bGHT8HC
intero	[>YENG>
interruption	HPAHLGd
interval	?DMMUE]
intervention	eI@DQCF
intervento	VEaIBMD
interview	=SFAa=T
intestatario	OVJEXD=
into	4[au+D2
into a	8WeC8P5
into your	*8M~"=2
introductory	@^?GFZ=
intégral	8>OXcI>
intérêt	PMF-D4e
inutilmente	cMDNJOM
inv	X9CDb8.
inv ⏎	aFL6_D:
invece	VKZCKQ5
inventaire	D?NVAI]
inventario	Q7NX>F[
invernale	D>OaMHQ
investment	;PD;CUb
inviare	;TIAAWZ
inviata	@CeKYMF
invierno	6SDA<Aa
invit	7<FV?Pf
invit to	D=JIKW]
invitation	K/*9^hM
invitiamo	pICL4NJ
invitiamo a	kJIL6NK
invito	cLJJDMJ
invoic	Y7[C@KX
invoice	g@C9YL;
invoice .	aPLP4UQ
invoice :	R;HBa@?
invoice date	lCH7+_I
invoice dated	:KM]WNC
invoice due	>BK8jE5
invoice for	z?<6>-3
invoice has	3MOEbL_
invoice number	=HNF3Dk
invoice of	d-E_G8,
invoice ⏎	aRD4IAT
inès	DNO[U2G
inès ⏎	?PQ_LIC
inés	8PPF^BC
io	]5/QWCR
ipc	K;aFWM>
ireland	JdLP6S5
ireland ⏎	Pj?Q8@8
iris	.m?6BS@
irish	CRLY;KZ
iron	YLI=VBM
iron shed	IYGF[F;
ironbark	8QPNO^B
irpef	.;Ac5CW
irpef ⏎	8?FV>FY
irpf	C=EV1=^
irpf %	>DIB<Ag
irpf ⏎	PFK^=I=
is	YSCMK>[
is .	]8OT;7a
is about	;eYZAC2
is added	dELRIE5
is all	[DP9[?;
is almost	Fg=>REA
is an	@[MKIOT
is april	[?HIXU:
is at	dJ9M4EJ
is attach	@YGTaA3
is away	7HXAcGZ
is back	9R^A>XK
is being	"R/^QUT
is betaald	a;W7LH;
is bill	_LVM=L@
is book	S[I306[
is by	aGHV:BK
is cancell	U'J4j:Q
is chang	1O5:pC<
is charg	EClCTDK
is clear	g@JBMH>
is clos	/aOGa0K
is collect	aXKG>@:
is complete	09=T_<_
is cover	T[Q98GX
is dat	cCHW<K=
is dated	P[RZ@@@
is de	>POC_HR
is december	k9DC??J
is due	QLIU7QV
is dus	;FCOfMF
is een	CMOH6Ic
is er	X8QR1EY
is extend	M4kNLL8
is february	^T9GR1B
is fine	k:QB:GM
is fixed	HLWV[I:
is for	IDOJX@Y
is free	<:D=4_e
is geen	C<JEbMT
is geldig	:dPKCZ8
is gesloten	N<NHXMQ
is gett	HV@=>Qa
is going	PH<cS<1
is gone	=X?VWAR
is good	(vE9-V?
is grati	H@RZEIU
is guarante	N=JAe@=
is held	@8UAWY]
is hereby	<ZCFHM[
is het	Y]C=GEK
is in	LPEX=SM
is includ	R8Ya]C4
is january	63[VLP[
is left	@k?@XD6
is lost	NiM:997
is march	_9GCV<L
is nearly	+nWM2G'
is need	1EJVc<W
is niet	YTM[2EE
is no	AU6[M8W
is nog	aX@IBH@
is not	@WNTOOR
is noth	"/P_VEd
is now	Z9?KT7U
is off	Vf9[=<G
is on	8(GH]ga
is only	Lp95/F)
is op	RO53Q=b
is open	W1PU=4[
is order	XFMS7FO
is over	HtL9BK"
is owed	3?GXMS_
is paid	[QAP@:O
is payable	K5PZIE^
is r	b=L8aD8
is ready	H.N/O;o
is receiv	r1U=@K5
is register	QaDL>FK
is renew	?/~KFF"
is requir	MTN5]@J
is right	2PA]9Ca
is set	<T=:FDc
is spent	VfG;DE6
is still	^B4N)Gd
is switch	Hh=M<GA
is taken	B2[:-Tg
is that	MV[JJU?
is the	7^]CYK<
is then	GId[TI7
is therefore	QPHa:DO
is to	dD?H97Z
is unpaid	n>GC6HR
is until	[VVEIJ:
is up	T^b/@G;
is uw	T:OKQI>
is valid	:ZbAMG<
is van	^NOG>KM
is verlengd	LB8AaI[
is verwerkt	C?AYRMY
is void	aIDWRF5
is voor	P[RAMI;
is wait	9>KYA^R
is what	_KF<UI:
is withdrawn	?CI=kBI
is your	0PZjWK+
is ¤	~94P23&
is ⏎	c?T<6EO
iscritti	9RQGaY?
iscritto	NRZB2>U
iscrizione	Cc<F[G4
iscrizioni	>;SDSE_
ish	WL?;<KW
isidro	>@F]>FY
isla	8BIZaFN
island	N@D:I^R
isle	;aB_PHJ
isn't	bP@a"LI
isn't paid	rADB9I?
issu	N[IT?NG
issu .	C?T<bGU
issu :	LRQO5Ga
issu at	G8XKGMg
issu by	GPG^>GS
issu for	4^W@8c4
issu january	jAYDBI;
issu on	T^LW;E@
issu ⏎	K]FWH<I
issue	PZS<H@P
issue .	[>bG9FK
issue :	@aSDIJS
issue a	_NE:@GZ
issue date	aKEU.CN
issue of	8HVEUVS
issue ⏎	@dPF>GH
ist	]OBFQ>N
ist .	g5KH(@[
ist ab	PUaBOC=
ist alle	@EHIQL_
ist am	a>VFO6J
ist bei	S8EWeI6
ist bezahlt	SXX@7IO
ist binnen	XWQJEM?
ist bis	^UPD,9Q
ist da	JK8UYAQ
ist damit	(?BMnDT
ist dann	<aZLHN:
ist das	<5aEAJe
ist der	W=aKB>P
ist die	_OS;KF8
ist eingegangen	cJNJDOH
ist es	dX@D=Y8
ist für	PA@E]JW
ist ihr	NLV?YJ>
ist im	WYSQ;@B
ist mit	VQ]?5EI
ist nicht	MP/F[>O
ist noch	Q_@:7IT
ist nur	8b:F^F;
ist ohne	a>SDCJU
ist vom	:@YYCJ[
istat	I>eOKOI
istituto	OH6T1<^
istituto comprensivo	YQA>7BX
it	eVGRD9H
it !	S<D<K;e
it .	KPGRQ4V
it :	aMWB5IE
it ?	OCeNCP6
it again	CaMKP>H
it all	X3OZ=@R
it and	MKfJO6J
it arriv	fIL>@LI
it as	HDOUaI7
it at	]RUW7V-
it back	7Y4ZN6[
it before	T[5BWS%
it but	YQDC?[=
it by	Y;CU)'j
it came	1RIhP@>
it can	=^<R3_9
it can't	KZ?ZDFJ
it come	aL4Q4;V
it does	7g3c8GE
it doesn't	MT.WXDL
it ends	AOeJCC0
it expir	Kj<JGJ>
it finish	?IEG0Eh
it from	QVLMVY9
it goes	DMSaM(K
it has	OT?OW:O
it hasn't	OZ@R<FO
it if	VBBV<C[
it in	SGQUQ+R
it into	BZIe=L9
it is	]^X?=>F
it isn't	JYMm2="
it look	aW<<WC0
it may	LW<BEJe
it must	NBG=TE[
it no	J9bQAJO
it now	<E?C6Dk
it off	URV;Y@:
it on	IALeW(C
it online	K]AGB>S
it out	^>EVQ6B
it over	C^NYS=-
it reach	fHCKFFD
it renew	="<J4Fx
it right	SMOTUF4
it runs	Ha]K>I*
it should	GBDl9@;
it so	sLE8/CB
it stay	AS>][E3
it stop	HgBL8K@
it that	95aDJE^
it the	PIYC9>X
it then	T:gDHFI
it this	N=IHWJY
it through	kICA::@
it to	aVH[@+B
it two	C>cM]M5
it until	Ga0X/OH
it up	aEaT"7R
it was	LVAOR4P
it will	DCK>^SU
it with	WTLa8?J
it within	WIMYME=
it without	M_N?ZE1
it won't	aS.FNAY
it x	cGMQAK?
it yourself	iMME4KU
it ⏎	CKL9gV3
it'll	4REaVOG
it'll be	7J7kOO<
it's	NfQK6CE
it's been	9VHV:^J
it's due	TXSU?H8
it's gone	;NS?>Ra
it's not	DaVIEG@
it's the	G]aE=>C
it's your	*T0^cQ:
it's ¤	YXHGRL"
italia	FZCG8UW
item	F@BZT*Z
item :	RDLXSI7
itinerary	O@NLVIZ
its	<aN^9EK
its door	H;FH@aW
its end	1oME?C5
its mot	HaFKFHB
its way	=KQlS2'
itself	^AN'V-X
itself .	V=R?S:X
iv	R:CS:@Z
iva	]AS5G]>
iva %	b49I@LU
iva compresa	b?L?GJ?
iva incluido	C@_MANX
iva ¤	P4B5Nc1
iva ⏎	M]OCOE9
iván	VZ>RDX<
j'ai	O:IWV8I
ja	&T]Go7;
ja ⏎	3BX?iA=
jaar	=CwT4AN
jaar .	K&mPZJ3
jaar aan	T8fLHH<
jaar bij	NRSXFM@
jaar en	Tf7XBN;
jaar geleden	Ca@Z=MW
jaar op	G>_JBJY
jaar verlengd	K:lLKL5
jaar ¤	D>USEGW
jaar ⏎	0^L8K9W
jaarcontract	B^JK?LB
jaarlijkse	ZMLK@MT
jaarnota	cCAQ4LJ
jaaroverzicht	?>VDG[X
jab	=R99O:]
jahr	N@nGP9=
jahr .	AEdDMFN
jahr ist	PXDaFM@
jahr weiter	?3oLCM?
jahr wenn	R@IMON[
jahr ⏎	Q=NTR?M
jahre	@USSOJL
jahre .	=:W_AJV
jahre garantie	LY@WRR7
jahre ⏎	Ta>DAIA
jahren	CGU?9YY
jahren .	L<HEBUb
jahresabo	1KjFOH=
jahresabrechnung	W=>WI@P
jahresbeitrag	_2@7d=-
jahresbeitrag von	PAEFaB?
jahresbeitrag ¤	VGI?XJB
jahresbetrag	U@AA]E:
jahresbetrag eur	WFHFWJ>
jahresgebühr	EBa?aIF
jahreshauptversammlung	RFUGWL@
jahreskarte	=o>C@C4
jahresrechnung	QC;SRFT
jammer	5P3RkB3
jan	WC>G_:U
jan .	^AJSK?O
jan :	S1WGH5a
jan ?	q>DB9@9
jan am	PI<^::Z
jan at	^7QI5MY
jan feb	a:A5A8a
jan is	RYE;XAA
jan jan	<B8[=?c
jan mar	_@GANG9
jan please	hJKI@LA
jan so	T5E3fAH
jan to	GO<DEZT
jan ¤	L9<RaH"
jan ⏎	F[CRd<:
jannik	J^F?UG7
januar	SJ?HNOV
januar .	]HBHZG;
januar :	S;X?HYP
januar an	YB<_CLN
januar auf	I;8d@BS
januar bis	EYH>0^K
januar in	9OPZPIQ
januar ist	IKB<QGa
januar uhr	a?R>9=X
januar und	Zd5Y:A5
januar ¤	a[LJ8K5
januar ⏎	GS>HWMT
januari	JL=MMJ^
januari .	VPYTM-C
januari :	J7O0H:h
januari aan	T@Ea;JG
januari af	EdC@CNJ
januari bij	Z<QL=N[
januari dan	TNTE@IP
januari de	h=@?:IP
januari en	Y^05EWP
januari februari	=?AFD>e
januari in	=ZK]>F@
januari is	c:AJ6FW
januari niet	aXGN:K=
januari om	;7YA>@b
januari op	I1McFAP
januari over	=@Ea@ZO
januari t	P=D;>aG
januari te	AYTB]D;
januari tot	QL;G'V^
januari tussen	;:R8aDU
januari uur	5CY6+_Z
januari van	L<O:dI=
januari via	I:O]@JP
januari ¤	H*DQVHZ
januari ⏎	IP7MRQT
january	O8GVRSZ
january !	C>NGFZT
january :	DFP8hMA
january ;	LDWAM7^
january ?	zD<I346
january am	81CY@8e
january and	8U=IGeX
january at	FEQ7ISb
january because	S@aENM<
january between	:Q]S9BW
january but	ESH@aCT
january by	P@GBZQQ
january february	C=HG<Wb
january for	1FW^K^K
january from	FAGLICd
january has	?TKQdH4
january if	1QE7a3a
january in	a:M:1=k
january is	RHYC[:@
january january	AAJA>Ai
january no	58PCZ[W
january on	9TR@aXK
january or	](]EIQB
january otherwise	]RIE;Y?
january please	e?A9:@T
january pm	@MQ8WJa
january r	]GHCVD9
january so	D*B/bhF
january thank	LaQEKE8
january the	R"C?UMl
january then	T7FH7Wa
january to	6HUK._f
january until	6EHJECh
january we	iECP>FA
january we'll	;5=BeEX
january whether	E>YTCE]
january will	_=U>Z?7
january you	K5b0W8Z
january your	m:PJ1BJ
january ¤	b,@GWI;
january ⏎	VH>CKJa
january's	SQI^:W;
janv	WW@EH?T
janv .	WW@EH?T
janvier	OAF?aLX
janvier .	OEQH^3O
janvier :	D0LAZLa
janvier ?	gH@GAHD
janvier au	MFI67eS
janvier entre	HAdNJOF
janvier est	6BNUXKW
janvier et	SYS+TL?
janvier h	=a?B;<Y
janvier il	S6W:4>b
janvier nous	L<X<VHX
janvier par	WCJL@a>
janvier pour	Q<OX:YQ
janvier sans	JS?VDJW
janvier sur	I?WXUH=
janvier votre	[BTC:CB
janvier ¤	[=C=X;4
janvier à	K<[8FOa
janvier ⏎	XG;)TIa
japan	]UMNGH@
jardin	VQM7MY4
jardin de	>IUAcL@
jardinier	Z@aGEL?
je abonnement	T5N;aD?
je bestell	O:<eH@E
je bij	;MLMcK?
je contract	U2>YcLF
je dat	US_C?E7
je de	@N_H>DM
je gewoon	HQBEaL@
je hebt	aDOPR@>
je het	YRNG?DS
je hoeft	1ILGkH1
je in	Q<PWCXF
je krijgt	NI9aXH<
je kunt	Q]K=VH9
je ne	m-P9K:J
je niet	MYPB?AO
je nieuwe	:4MPhJ?
je niks	@DYKaF@
je nog	VSG];HB
je op	cQ?F>JV
je reken	@7KbaE9
je vous	q-CK@@J
je zit	X;FJGXX
je ¤	]LZ6KBB
jean	aK@R?7W
jede	M?KK]W?
jeden	a^AC:UG
jeden dienstag	N_:JQLK
jeder	dD2?8aB
jederzeit	E3HELYc
jederzeit mit	E>NHUK^
jeevan	T<KTWNF
jelle	OaOG@B?
jens	WZGFO>G
jens obermoser	JdI;6DN
jens ⏎	V?WJSKB
jess	_=RBHES
jeter	6DGJa]X
jetzt	^EO(DMS
jeudi	HP[M;ZI
jeudi février	UEBKYW;
jeudi janvier	4MVH<Cf
jeun	9JEA6Ak
jeweil	B0i[Y>0
jeweil ein	F:jLGN;
jeweil um	X9]GFHN
jeweil ¤	FLICaJJ
jij	O<]G;HV
jim	^JOC;BU
jn	>AJZ?J_
jo	6SS@N9d
joan	H5AEg3U
joanne	GLU[UI<
job	WH/^=KN
job :	QUBR48X
joe	V1Y=X5W
johan	RWJ[ZN6
join	-:HREoS
join fee	I9<G@j:
joinery	:aGGNAZ
joinery ltd	HVN[UG;
joint	dX9I*>Q
joint .	nZ=50B8
joke	NMO;GAa
jona	GWT2^4?
jona ⏎	L8V?aBD
jonna	NSZZ8A5
jonte	U1=7Y?W
jori	HWI:ODU
josef	:AR=ZBa
joseph	:3IZTGa
josiane	_CQZCM>
josé	]FDF=Z?
josée	KWYH:L<
jour	Y5QBSZF
jour .	_NSF=OH
jour aprè	a@NHULD
jour avant	?GgIUT3
jour de	W7JUMRB
jour là	]>NG:Ba
jour ouvrabl	P;ZKULF
jour pour	a0_C5?O
jour à	LIGT@L^
jour ⏎	]NO;4YJ
journal	eX:;9EF
journey	N;@WW6N
journée	N<CA9Nd
jouw	BPfG?F:
joven	:oD@=A3
jubilación	3YF^6?T
judge	]@KFDKW
judgment	IRJF_@N
judith	Y?>T:HT
judo	_^@A<G:
judo club	]]@C@H;
juev	THUNC9U
juev de	OL[;L:U
juf	SC?F=E_
juillet	YUYH5>N
juillet .	VN[;@CO
juillet ⏎	LLYK=HY
juin	9So6<7X
juin .	;CmEVG>
juin et	OMgLCL0
juin ⏎	QaNJ;C?
jul	aE=?C7^
jul ¤	zFHB,D9
jule	OFX<PCV
juli .	8MVaIIQ
julie	dEHCBMS
julio	OHM=ODa
julio de	WOLG<IX
julián	OIOC=La
jullie	ITI@L?[
july	UNDQ03g
july .	[/U[C5U
july at	FXKY@LN
july to	a7GY=?L
july ¤	bCL>SG@
july ⏎	MV=@?;f
jun	RdBA14V
jun rs	a=I[=F7
june	>J^@@Gh
june .	OIS6PPR
june ;	P>CLNDb
june and	F6vM1IH
june to	>VGF[IS
june ¤	M8CVQW@
june ⏎	:cC6<@j
juni	RMY8=SM
juni .	67tP8Y=
juni und	FU]GRJ=
juni ⏎	MaK9FML
junio	FUaJE>L
junio de	:]Z9BAJ
junior	lSK?@C>
junior ⏎	_X@@>EH
juniper	QBH>IBc
juniper court	S?JC?N_
junta	n8>7R@G
junta del	S?FEZGQ
juridique	O=SH]MC
juror	4AK]?Bd
jury	0IB_38j
jury service	:9FU8Ak
jury summon	@AJJLFd
jusqu'au	;Dc.?ac
jusqu'au .	MDWU=NL
jusqu'au :	E]QKUE=
jusqu'au avril	MbR>9RB
jusqu'au décembre	LEU;4c5
jusqu'au er	N8TJ]@6
jusqu'au février	1McOCKW
jusqu'au inclu	aE]J=MD
jusqu'au janvier	[NO/6YR
jusqu'au juin	=Jo;6:[
jusqu'au mai	DTJK?Ia
jusqu'au mars	<Jc45MV
jusqu'au pour	[GF6?C[
jusqu'au ⏎	OAH5RN^
jusqu'à	GH]>5e;
just	;[R=gS<
just a	GiNK>C:
just after	?<P;lG9
just to	O]O@L=G
just ¤	<@FAFh>
justice	WLC?[GF
juzgado	^8;5TCR
juzgado de	T>A=ZIN
jährlich	:8dCDCQ
jährlich .	CGgMGN6
jänner	^HNN<KN
jänner .	i?K68FS
jänner bis	HAD:@Ce
jänner uhr	9RYD?FW
jänner ⏎	UX2RCIM
k	Xa0LA;Q
k .	Q]9T>5Q
k qz	TAM>?I^
k ⏎	T]C]1R>
k:after	YhR;EJ<
k:after already	?bHJHGF
k:after amount	W]EV8H:
k:after bill	r@DR3L=
k:after by	SQ<5E8]
k:after cancel	[JFC:YQ
k:after closed	8G7AA]a
k:after contract	U9bNIOE
k:after cut	Rg>HDE7
k:after dated	Y]U7%OF
k:after day	I[H>]@D
k:after debit	FBZDbID
k:after deliver	Q<aZFL>
k:after dunning	hAFJEMD
k:after ends	]]@FDT<
k:after from	>I[H<^G
k:after goeson	XRaC?A/
k:after if	QMK93T]
k:after itself	8AqGWI<
k:after lateby	a:X38[T
k:after leave	=l5IYK=
k:after money	j7ZFOA(
k:after month	NJ]^*;I
k:after must	>JaJTDV
k:after new	=_[Y/W1
k:after not	Ju@4E<?
k:after owed	f5W=QF,
k:after pay	O>PaE9Q
k:after please	8VaEDHY
k:after price	@AZ>LCa
k:after received	_?M9OKH
k:after refund	LUUG?DX
k:after renew	A=TH;G]
k:after rent	;JQJEMa
k:after send	HDHSZ?S
k:after starts	aTLI@V8
k:after subscri	IL^GF@Q
k:after tell	Z_D@5DO
k:after visit	<aT?V@8
k:after we	X[N)MS@
k:after year	CImC>V?
k:after you	?gYVG>5
k:already after	S7kG?I>
k:already amount	WJIJV9G
k:already before	_UZ>4U8
k:already bill	U>BBXG[
k:already by	CDYQ)OZ
k:already can	SWKG@JR
k:already cancel	c5aA=H9
k:already closed	;6X?:]X
k:already contract	M^MIPK=
k:already dated	V<LE8Ja
k:already day	MVL6C<]
k:already debit	?OW?QJY
k:already dunning	R@P?WHP
k:already ends	TZUF0GJ
k:already from	YMKK9ON
k:already goeson	EBaLJKJ
k:already lateby	U7Y?SEN
k:already money	cJ/L=:Z
k:already month	2Vc[#M4
k:already must	JAJLGKc
k:already new	=NACZPZ
k:already not	WI8I[NS
k:already owed	LDGH^Z<
k:already paid	jF1U?8C
k:already pay	F0DGTUZ
k:already period	CF;IaNR
k:already permit	VK?LGH]
k:already please	gCGD:KK
k:already premium	IYO@=BU
k:already price	NJ=EOWX
k:already rent	@bUI@OC
k:already send	^PML+?T
k:already subscri	1QPEGW[
k:already we	O4PWV:W
k:already week	C@^JCMZ
k:already year	4;uK"XH
k:already you	6VKAXJ[
k:amount	i:?JjCF
k:amount after	jQG><BB
k:amount already	J8C8.=m
k:amount before	i0PS%S@
k:amount bill	J;PWCEa
k:amount by	~4<B944
k:amount can	=OEFZZB
k:amount closed	?CXF_LF
k:amount dated	P2LSYHO
k:amount day	T8:WQ?R
k:amount debit	8.M<s>M
k:amount deliver	IDB:e?:
k:amount dunning	PGS^9KA
k:amount ends	[[3?I4H
k:amount form	K>J9^FM
k:amount from	IJ:Kj64
k:amount goeson	9X;F:Eg
k:amount if	fXOF<?/
k:amount instalment	M[?UZB5
k:amount insurance	5^TQIAV
k:amount itself	AFJ@dNK
k:amount lateby	l2;X;EE
k:amount money	aA?4eKS
k:amount month	;Y_A=BT
k:amount must	hKJ;PG:
k:amount new	5:S8jFT
k:amount not	e)/WM]0
k:amount notice	EXE;WXI
k:amount owed	b<CYQ@6
k:amount paid	8HM>l:K
k:amount pay	lB=G>BT
k:amount period	D[ZJ[N5
k:amount permit	7[DC]HI
k:amount please	nFHHBF2
k:amount premium	9QB4VHf
k:amount price	XDFE@TV
k:amount received	=2B)z<+
k:amount refund	';JvBD1
k:amount rent	#4L4fDh
k:amount send	g6K>SDN
k:amount starts	5CCQ4Dk
k:amount subscri	XSNB<JT
k:amount tell	J5FVUCS
k:amount thanks	QHNG^K;
k:amount valid	N3[C:aU
k:amount we	q2B)aT"
k:amount within	X@Da:IK
k:amount year	b]8H:>F
k:amount you	:K3xVM,
k:apply	?VKKFJ^
k:apply after	RjGQ:G/
k:apply amount	UHL;aI?
k:apply before	9R?=8aa
k:apply by	aRQ9)RA
k:apply cancel	62cC[XB
k:apply dated	>JGRXHS
k:apply day	?ROZ>UP
k:apply from	S9H?TYX
k:apply guarantee	WOKI:FX
k:apply money	[4E^;VI
k:apply new	MdU@3=B
k:apply not	CKGC4Xa
k:apply notice	^?H@;LV
k:apply owed	QNKG<WY
k:apply pay	I5@NPCa
k:apply permit	W;BCAKd
k:apply premium	N2FdD:U
k:apply price	>aGMILa
k:apply refund	@AHXWLQ
k:apply rent	aP[G9KD
k:apply send	;8Y>[^M
k:apply subscri	K_@@:CT
k:apply tell	BcFZ7<M
k:apply week	CST[=EM
k:apply year	hYC<:B=
k:before	YKY>:WM
k:before after	R86a7Pb
k:before already	T7aa>F8
k:before amount	ULSIWB3
k:before by	DP@0>f[
k:before can	R;I64]Y
k:before cancel	:"R@b>^
k:before closed	D@C;8Vc
k:before contract	APbGFJ@
k:before cut	cEKK?SI
k:before dated	CoNA7S1
k:before day	ImJIOH4
k:before debit	TZa9-GS
k:before deliver	OIV?D]D
k:before discount	cMJCAPF
k:before dunning	R;QDPFZ
k:before ends	COlGP:B
k:before form	c@PJCGI
k:before free	U7PC:XV
k:before from	DAJ?[WT
k:before goeson	DEgXN@3
k:before if	TUZQKF9
k:before instalment	PFRM_A4
k:before insurance	O1cU8YS
k:before itself	MXH@?LZ
k:before lateby	@gY@I<+
k:before money	U>U@/nD
k:before month	UcG4BY4
k:before must	Q]OIQE@
k:before not	ORL?Ya,
k:before owed	-ERMlEV
k:before paid	T[6]<@;
k:before pay	C>DBWeQ
k:before period	a?aJAL;
k:before price	C?fH9SQ
k:before received	M8X@UEV
k:before renew	2OoBSA(
k:before send	NOM98ZP
k:before starts	a9WCVP2
k:before subscri	K1^A9ZQ
k:before tell	DQ[G?_@
k:before thanks	A[CCW;W
k:before unless	LQb?>@?
k:before valid	>OOI^BL
k:before want	kOD>4B4
k:before we	a=UAASJ
k:before within	J=PDSVS
k:before year	OJp>'K?
k:before you	K?b@aFG
k:bill	h7E@s==
k:bill after	KDMDaMH
k:bill amount	OL@dO9>
k:bill before	G9<>h?P
k:bill born	aDJBSJ9
k:bill by	[&XOY:?
k:bill can	FDSBDIe
k:bill cancel	/<CJuC8
k:bill closed	ZW=QDH<
k:bill cut	^HDF;GX
k:bill dated	bE@<CPZ
k:bill day	g4aJCD-
k:bill debit	rCT>8LK
k:bill deliver	V:K]N77
k:bill discount	THL=XF>
k:bill ends	G6B%rHH
k:bill form	Z?OLSKF
k:bill from	[OT&^4.
k:bill goeson	JB@?eF1
k:bill if	aFNQTC/
k:bill instalment	[7HNBQT
k:bill insurance	EIJbOD5
k:bill lateby	[5D2V>N
k:bill money	mA=%d57
k:bill month	ROS;UJ=
k:bill new	b?EAMFU
k:bill owed	HF9%s;.
k:bill paid	;JQHlC3
k:bill pay	O9B=i6B
k:bill period	]A:LP@S
k:bill permit	AaTGKA9
k:bill please	fGG?:HX
k:bill premium	H;KVZG?
k:bill price	C9K?aGU
k:bill received	C7RRRGR
k:bill refund	9BJhFH@
k:bill renew	KVc@7H9
k:bill rent	OMO9IF]
k:bill send	L=Qa8GY
k:bill subscri	_4HIDFY
k:bill want	VaI>K?E
k:bill we	XHCMM>V
k:bill year	]6W:GLR
k:bill you	b6L?[BD
k:born	Ka;D"@j
k:born amount	HAKS_J:
k:born by	9aG=<AY
k:born can	69GDQ[c
k:born dated	AZCR<DW
k:born ends	7pIA<E0
k:born money	hGM4D=P
k:born month	?;K]Ea=
k:born not	JCJ?CAd
k:born period	cHJB@LJ
k:born permit	UIJB=C]
k:born starts	OaHUBI=
k:born tell	J;KIKNe
k:born valid	DkSDD90
k:born visit	[^GT6AC
k:born we	:WG:>@c
k:born you	F6DT5Np
k:by	RQTI8YT
k:by after	QSo<97@
k:by already	DSQO@RP
k:by amount	aSF'RDK
k:by apply	>I[6.O[
k:by before	I?^T%US
k:by bill	a;M7TB6
k:by can	UYGN9>Q
k:by cancel	70l?fG1
k:by closed	AQH5@Ta
k:by contract	a;p?XB+
k:by cut	V;D?/Pg
k:by debit	C1O=c:b
k:by deliver	47<<WpG
k:by discount	Z2H:LaI
k:by ends	dOO3CLF
k:by form	^O<N&FU
k:by free	MT?14dO
k:by from	LSBT#Z[
k:by goeson	L9fY.]4
k:by guarantee	<aD:a:L
k:by if	[DZC8?Y
k:by instalment	tEJ4/Y/
k:by insurance	cVR6P28
k:by itself	KIT3^@P
k:by lateby	TH>]7ZM
k:by leave	TGRC5RS
k:by money	jE79KLM
k:by month	d(^LK_3
k:by must	^W@J.9M
k:by new	PMUJ-Ja
k:by not	ZRWIGP@
k:by notice	BF^GQ<Q
k:by offer	CXE>@XV
k:by owed	?RG0qN:
k:by paid	UFDR^+9
k:by pay	g4@["]G
k:by period	VK_EHE5
k:by permit	::_OfAC
k:by please	Z29CLMa
k:by premium	JaZG<P<
k:by price	2EEHCZm
k:by received	2=XZ]XF
k:by refund	rWD5%SG
k:by renew	J_a9N-"
k:by rent	^Ia>A?L
k:by send	_,M@Y3X
k:by starts	b=aH+FQ
k:by subscri	RG]R?6V
k:by tell	NDZM<B]
k:by thanks	d,@%YO7
k:by unless	i9T:3[9
k:by valid	MPhK@BI
k:by visit	aFUC3SI
k:by want	UaY99;3
k:by we	T:DLHZ[
k:by week	CN^@QGO
k:by within	IRN^>F>
k:by year	JGd-NDV
k:by you	@UZRMFM
k:can	VXJ==La
k:can after	AXG2LNY
k:can already	^;UW8X?
k:can amount	ONMM4E^
k:can apply	OT:X6WJ
k:can before	]JI9[7M
k:can bill	ACP<DLd
k:can cancel	<1e=H;c
k:can closed	2MhDW[5
k:can confirm	U>LVCLY
k:can contract	ONXK=JR
k:can cut	_RELOM@
k:can day	7*Va>=a
k:can debit	jeI@2B2
k:can dunning	PCOG?Ia
k:can ends	HTVF1EY
k:can form	UJC<^V@
k:can from	2RbZ0KN
k:can goeson	TYJ<R<M
k:can guarantee	[DBF=B]
k:can if	^RV5.;Q
k:can itself	JB^M7CX
k:can lateby	E=V>RF[
k:can leave	>9i9SKQ
k:can money	R<J_POC
k:can must	?DI<<^X
k:can new	MaIDOQ@
k:can not	db<?"=Z
k:can owed	6iM7]G6
k:can paid	a9_X=I@
k:can pay	{:6;AEC
k:can permit	]aAM@L>
k:can please	YXOPL<B
k:can premium	_FJ75Ca
k:can price	iBJ;']L
k:can received	9OJaG]G
k:can refund	>E[ZCNT
k:can renew	>w*7D@V
k:can rent	:TgFDLB
k:can send	HUL-Y3W
k:can starts	HBK>@dJ
k:can subscri	=NWI[IL
k:can tell	=8UWH=c
k:can trial	CjFCFC?
k:can visit	.a_BPAF
k:can want	KZ>JXLR
k:can we	[a7C@7Y
k:can week	8fLE?:G
k:can within	V6QMPFY
k:can year	JEZWN=Q
k:can you	XO@0OQa
k:cancel	8/|>n6I
k:cancel after	:7IKWHc
k:cancel already	FR=EFHb
k:cancel amount	0^?;iC7
k:cancel apply	>9fI]F8
k:cancel before	4Lp89-U
k:cancel bill	"?LX|E0
k:cancel by	""~@E"R
k:cancel can	Y>i6%8S
k:cancel confirm	;25?gDT
k:cancel dated	?=TDdLQ
k:cancel day	T%j=TW=
k:cancel ends	B+T5^aN
k:cancel form	Q@NJaME
k:cancel free	V4J83/j
k:cancel from	[PCQ];(
k:cancel goeson	D'kD[C4
k:cancel if	Z^EEJJ7
k:cancel insurance	g=HX9J@
k:cancel lateby	K&z>=CB
k:cancel money	DLR;gT.
k:cancel month	E58EdLi
k:cancel must	=RhCPC&
k:cancel new	QYVDLJ1
k:cancel not	,c<Jd<]
k:cancel notice	XKL@@DS
k:cancel owed	MFQBaI<
k:cancel pay	6UKGkM>
k:cancel please	HQ4VaIM
k:cancel premium	GFbQTA2
k:cancel received	UXG=WC1
k:cancel refund	1@AeZH;
k:cancel renew	1F~D5H'
k:cancel rent	VSU:MI4
k:cancel send	DOQZVI2
k:cancel subscri	7CUFUGU
k:cancel tell	3E{EYE/
k:cancel unless	LAbMIF<
k:cancel we	^g>6S71
k:cancel within	H=WDa>E
k:cancel year	M;ba7E;
k:cancel you	a9NKh;9
k:closed	N<J26ch
k:closed already	R4>CaA[
k:closed amount	ZQ@6;:a
k:closed before	>JIBaBT
k:closed by	C&a4D>n
k:closed can	S9EE7?g
k:closed day	^?^0HBL
k:closed form	L?MJFGc
k:closed free	F>JKKG_
k:closed from	FCR90Ta
k:closed goeson	ZJKJJa>
k:closed instalment	VVN@CV7
k:closed insurance	@D^MDMZ
k:closed lateby	a4XH>JN
k:closed money	j/=LF8N
k:closed new	EVXYM=F
k:closed not	Y8MAV@P
k:closed pay	NHE@>d;
k:closed please	P=_MGYC
k:closed renew	IYJH>VJ
k:closed year	=V9>QUX
k:closed you	IZKHY?H
k:confirm	"@6IgDq
k:confirm by	0TH=4Uf
k:confirm dated	9JHU1Fe
k:confirm money	HIA%fNN
k:confirm received	6R=@aKQ
k:confirm tell	G@VLINa
k:confirm you	"PGCgPQ
k:contract	?kc;C;O
k:contract after	8[UJRH5
k:contract amount	K<BLUFZ
k:contract bill	U>RAFN[
k:contract by	2RW>V:O
k:contract can	P-QI@H]
k:contract cancel	sD8PQC3
k:contract closed	GScLDIG
k:contract dated	3Sk:8FH
k:contract day	WYQG?KG
k:contract debit	f@OG@MF
k:contract dunning	EHoNKN4
k:contract ends	=cb8OA9
k:contract form	UHKAI>W
k:contract from	=aH=>CY
k:contract goeson	=Wf?=DC
k:contract if	Y@Y=KDM
k:contract instalment	UIL?ZH@
k:contract insurance	>a[I7L>
k:contract itself	GR]FLH=
k:contract lateby	5^a@HDM
k:contract leave	Ma:KSB1
k:contract money	NdOD@0D
k:contract month	HMhKPK6
k:contract new	1aiF7I,
k:contract not	)d9@ZCb
k:contract pay	[E1_Q5*
k:contract period	PcXK8J1
k:contract please	Fa6FaE2
k:contract premium	BUF^@KB
k:contract price	cMaC;9/
k:contract renew	F<lH*@S
k:contract rent	6rG;4E@
k:contract send	W6@aHC7
k:contract starts	-h)A3Bt
k:contract subscri	;YPKDIS
k:contract tell	2LbHMHP
k:contract valid	@FaHCIW
k:contract visit	c;NE?GR
k:contract we	PVWKZC'
k:contract within	^T<LWME
k:contract year	NVYI<KJ
k:contract you	GaF;_A=
k:cut	o3:8IQ_
k:cut after	>DUFTI^
k:cut already	>>KT>Kf
k:cut by	G/U6_:Z
k:cut day	e=O:OAE
k:cut debit	UDGA_H=
k:cut ends	NACGCaF
k:cut from	hKRB+CR
k:cut if	_N?ETIJ
k:cut money	^>H<ZM*
k:cut month	:Gc^BMB
k:cut not	n>6BGGI
k:cut notice	hKMF:H?
k:cut owed	gFCZ7K=
k:cut pay	a@FE<YN
k:cut tell	STPE?KT
k:cut we	b5BKCQT
k:cut year	F<XZZB<
k:cut you	gE0=>U]
k:dated after	UfIA8F>
k:dated already	IORG>K]
k:dated amount	RMAKV?M
k:dated apply	>SDA;[[
k:dated before	;KF?C>h
k:dated bill	LRGVD>Z
k:dated born	;^EG9Ia
k:dated by	ZO6.P5R
k:dated can	BIJ-OPb
k:dated cancel	E=TUQVR
k:dated closed	_AJH?HO
k:dated day	KSOL>KZ
k:dated deliver	UJF:5Dg
k:dated dunning	XZKSAN<
k:dated ends	Vw?C*S4
k:dated form	KGW?Va7
k:dated from	?NPYMWI
k:dated goeson	cQTA<KA
k:dated if	TZC^,GI
k:dated instalment	VJ>HEWU
k:dated lateby	iTV4<?B
k:dated leave	I>]G@L^
k:dated money	AAE:gRP
k:dated month	S6fVPF4
k:dated must	DaDJKJG
k:dated new	Ga.dL74
k:dated not	XL<>_AH
k:dated notice	I1E6LFl
k:dated owed	x4@NE?,
k:dated paid	AAJaWJ5
k:dated pay	[4BVZ<9
k:dated period	QNH@VJV
k:dated permit	F>ZGGHh
k:dated please	RVH?;@Y
k:dated premium	L_@NE>J
k:dated price	<XWDPDO
k:dated received	Y5G4ZHT
k:dated refund	EJE=P=d
k:dated renew	4faN?K(
k:dated rent	EL:=WI_
k:dated send	_;EMBBU
k:dated starts	OM[@LCO
k:dated subscri	QHIR?D]
k:dated tell	@WPQVAK
k:dated thanks	M:RA^KF
k:dated valid	<rCB:U1
k:dated visit	aQVRE=B
k:dated want	a]MA=FA
k:dated we	#:SZUBl
k:dated week	8ALZWAY
k:dated year	XMP7GEZ
k:dated you	FFFWiI>
k:day	QQQG?RV
k:day already	h,Y@7FP
k:day amount	a?=T3SH
k:day apply	Q:VEXEI
k:day before	BDrJLE=
k:day bill	UVH?PHM
k:day by	DGZaEFJ
k:day can	9ELOW@b
k:day cancel	E:d?N:S
k:day contract	VIaMCMD
k:day cut	_CTKKD?
k:day dated	GaM@J@Q
k:day debit	PIR=,3d
k:day deliver	NaC7:CP
k:day dunning	]@GD>Ia
k:day ends	OF?SH^=
k:day free	>:JG]MW
k:day from	[GLN;^B
k:day goeson	8IOECS]
k:day guarantee	^SCC9^@
k:day if	HQU;CH]
k:day insurance	PY;?QDO
k:day lateby	FbA5F-a
k:day leave	^Y9A<DX
k:day money	ZIGVDY2
k:day month	PL4V^:J
k:day must	7_NFQET
k:day not	@UcF+aN
k:day notice	Q<ITHIb
k:day owed	aIM<7AR
k:day pay	y:N=D<3
k:day period	FCa]FO@
k:day permit	=[EFDEU
k:day please	VRPU5@N
k:day premium	e<^G=?8
k:day price	]FM?QT3
k:day received	PM5?_HM
k:day renew	MNbI@D9
k:day rent	RWMHSK;
k:day send	U=ON>NX
k:day starts	O=WLEUV
k:day subscri	OXJE<IY
k:day thanks	aQP?LJB
k:day unless	L9]LWZ>
k:day valid	BL?GEDa
k:day visit	?aKCVVE
k:day want	;bBHFJV
k:day we	?EQIXIY
k:day week	PbE@TCB
k:day within	IEaG@HS
k:day year	PSaO>H=
k:day you	A]URP=I
k:debit	GZP:lCE
k:debit after	SUR?WF5
k:debit already	ORaV<DO
k:debit amount	J:>-WKb
k:debit apply	GV?>7YX
k:debit before	POJKBc3
k:debit bill	ZB7:RDV
k:debit by	FM<[2_U
k:debit can	KRJH[9J
k:debit cancel	cBX0D7I
k:debit closed	G?CHcGD
k:debit contract	>?IFdM>
k:debit cut	WYK>F[0
k:debit dated	d1E3P@b
k:debit day	;]Y<QTG
k:debit deliver	JED_N?R
k:debit ends	5kP0UH>
k:debit form	X]9FOG?
k:debit free	[Z9BN6F
k:debit from	UdG*]>:
k:debit goeson	>SAI3Dh
k:debit if	7CpKM5W
k:debit itself	R+P:eE=
k:debit lateby	SaIJQ@'
k:debit leave	M_DSR7,
k:debit money	WPh/U89
k:debit month	TEaAI@=
k:debit must	>ZP:9_6
k:debit new	NEc6Q?P
k:debit not	eaL5GG=
k:debit notice	a:CCUBD
k:debit owed	;6@Te;U
k:debit paid	Ha9NaC1
k:debit pay	V=@AZPK
k:debit please	t<DO,?E
k:debit premium	IL@@^W@
k:debit price	RFVG@La
k:debit refund	WBQ>:K]
k:debit renew	4GYE5B_
k:debit send	U'GDWE[
k:debit subscri	J[^>?7N
k:debit tell	V5dMTIM
k:debit thanks	K4<XIFd
k:debit unless	?@R_@DV
k:debit valid	6~3>P%9
k:debit want	B;bKSFA
k:debit we	a>YMJL7
k:debit week	ZbA<8E=
k:debit year	XUY8O<B
k:debit you	IGP8q<C
k:deliver	J7>q6]I
k:deliver already	SGHb>;<
k:deliver amount	eJJ=B:T
k:deliver before	E@@^BPN
k:deliver bill	5[JWZ8P
k:deliver by	?K?]Wa9
k:deliver can	FP@1eBI
k:deliver dated	[SER/>T
k:deliver day	kZ<H4KB
k:deliver ends	IOK?Da@
k:deliver from	QIaI6^6
k:deliver guarantee	>LRVLFU
k:deliver money	j:R,KT%
k:deliver month	7Ta?;@U
k:deliver new	]ZI>>E=
k:deliver not	KPKXEY<
k:deliver owed	a:UN0XJ
k:deliver paid	:LHaW:0
k:deliver pay	g9BBMN/
k:deliver please	7=FZ5Aa
k:deliver received	@>F^K?M
k:deliver tell	I?MaCIE
k:deliver we	U1ZZGV:
k:deliver within	[E[I@LB
k:deliver year	9AYd:?H
k:deliver you	:K5k3LW
k:discount	=G;AUnR
k:discount already	VZ8@[;5
k:discount amount	8CJ=Z?a
k:discount bill	G>PWULV
k:discount by	SKHLVQ4
k:discount day	KGUa;QS
k:discount debit	9QBBcW;
k:discount from	Ac>=Z;T
k:discount if	]?WCCWH
k:discount money	<F<@RhS
k:discount not	ZM<F<XV
k:discount pay	lCH?/<>
k:discount we	@ATDfN>
k:discount week	9?XMT[;
k:discount you	'NUOQSb
k:dunning	g7DC^@C
k:dunning apply	>CIWFCd
k:dunning by	OPeRL>1
k:dunning can	gJO@8AI
k:dunning contract	C>GEVNb
k:dunning from	BJLVEJa
k:dunning if	_C<GGLY
k:dunning insurance	gI@JMI=
k:dunning money	a1SEW39
k:dunning new	:ZCFQFR
k:dunning not	[SLFL;J
k:dunning notice	H8B</ab
k:dunning owed	lHDU6M?
k:dunning pay	TGGRVD/
k:dunning price	S@DCcI5
k:dunning tell	H=@KaBY
k:dunning we	PB2Nf=8
k:ends	O~M8EL1
k:ends after	CZr?.9"
k:ends already	JWL=C=[
k:ends amount	N37WcEG
k:ends apply	Ea?VHD<
k:ends before	DSNOR9N
k:ends bill	W6UAYA;
k:ends by	3YZKK,V
k:ends can	VaH?:MC
k:ends cancel	BDLBgO>
k:ends closed	XQCI9UQ
k:ends contract	2RhAFB7
k:ends cut	[;VMHNX
k:ends dated	@fF6VW;
k:ends day	JqKQG@"
k:ends debit	NK[5a76
k:ends deliver	^GD;CSU
k:ends form	>qEEGF5
k:ends free	<[RHBHT
k:ends from	YLV.MLM
k:ends goeson	PNb:J9E
k:ends guarantee	?a@YCGC
k:ends if	b3iCRQ%
k:ends instalment	QGG1QDa
k:ends insurance	ZXGFNR1
k:ends itself	0]Y<?[D
k:ends lateby	[G[JH>F
k:ends leave	iO:=8K9
k:ends money	a]8N8D?
k:ends month	dX@S@71
k:ends must	=QR?C?a
k:ends new	]&iDH:Z
k:ends not	<mCFTG>
k:ends notice	J2iMBMP
k:ends owed	ZH;XC>W
k:ends paid	=2<Eq=6
k:ends pay	G,8Et>3
k:ends permit	JcOF6CH
k:ends please	i_.1/9L
k:ends premium	@aN=K?I
k:ends price	-fRIVB=
k:ends received	-=J^[FD
k:ends renew	LUa;&:J
k:ends rent	Pc?<0Ba
k:ends send	AE^ZD?R
k:ends starts	A1][CaO
k:ends subscri	;VcLGM9
k:ends tell	>El;cT"
k:ends thanks	qJA<4?9
k:ends valid	>]HG@NO
k:ends visit	VZYCEM7
k:ends want	aW2JFCZ
k:ends week	MFP9]TL
k:ends within	H^FZ@H:
k:ends year	4QoPAQC
k:ends you	LYP(a9M
k:form	=EGI?al
k:form already	J[B_8M<
k:form amount	UG@OSGQ
k:form before	-A8VK]]
k:form bill	_>LCKHD
k:form by	"0KS"d~
k:form ends	@NBE@c=
k:form from	GN6P8Md
k:form if	VLSV:?J
k:form lateby	@DEDYa>
k:form money	uLM+?K0
k:form month	=XNYKEL
k:form must	JCUC?D_
k:form new	3hF;LEa
k:form not	LJ7CDWb
k:form owed	R:PFI<[
k:form paid	UUHJZB6
k:form pay	ZHF>V:V
k:form permit	Ye@MGL9
k:form premium	fBSD>B;
k:form price	H=DJI[Z
k:form renew	>^LFDKS
k:form rent	aJ]E>>C
k:form send	:O;SF5n
k:form starts	>XJHEEU
k:form tell	9aKIEJI
k:form valid	M8VGLbL
k:form we	YXUD<?M
k:form within	^<PADGP
k:form year	^3XUC@K
k:form you	:UVIQUR
k:free	,GC51|]
k:free already	DX@DFDa
k:free before	BaHI@Z5
k:free by	44MKJ]_
k:free cancel	7758C,q
k:free day	?D[IEPY
k:free debit	@AVX=2b
k:free ends	7Aa[8aE
k:free from	WZV<6EP
k:free if	J:U>EcM
k:free money	Z.QJQ^=
k:free month	AYX<8LJ
k:free not	,d250U]
k:free pay	X@]B?R<
k:free price	W@FLCZT
k:free renew	:Z>ICF[
k:free subscri	]Ma>;FA
k:free tell	;Q=BCg?
k:free trial	;Sc@?K:
k:free we	@7aD?bS
k:free you	Rb07HVG
k:from	@SCHEVf
k:from after	YKS>E:V
k:from already	NTM/JRV
k:from amount	Q?G3h:=
k:from apply	YGF:Ba>
k:from before	@5d6h:C
k:from bill	kJQ@>E1
k:from by	5Y7X"Qa
k:from can	BCfa0TN
k:from closed	8LKI6Sf
k:from contract	P/PE6?l
k:from dated	QDP?ABb
k:from day	][F6<ML
k:from debit	aH@4/^U
k:from deliver	W9[8TPI
k:from ends	6hGQ'NK
k:from free	O7AEgUE
k:from goeson	MUOAL=X
k:from if	UFCOR-^
k:from instalment	<UV>cB@
k:from insurance	@SQPQCQ
k:from lateby	SQ>JATR
k:from leave	S[<U@RC
k:from money	:.O@T{G
k:from month	NZDM/TT
k:from must	7R_C=C^
k:from new	:UIY;N_
k:from not	DjQQ.L@
k:from owed	<:LVPBd
k:from paid	_XBS6CP
k:from pay	FAGVX0V
k:from period	eJXN@L6
k:from permit	OUHB:UL
k:from please	L<V6A;h
k:from premium	MGJ7b>L
k:from received	g==WJH9
k:from renew	;EZGZ>N
k:from rent	E[L>JEZ
k:from send	UDQ>VTM
k:from subscri	?:hCPSQ
k:from tell	V?U*J]O
k:from unless	V=]KDIV
k:from valid	>iGa31;
k:from visit	DQL?=Qa
k:from want	SZZ;V>?
k:from we	IP>SKJZ
k:from week	LQ<KPRU
k:from year	-:a2<Dr
k:from you	JMTE[>Q
k:goeson	0Zx9SJ?
k:goeson after	QbJDPC9
k:goeson amount	lFV7:JB
k:goeson before	H1pC]=(
k:goeson bill	[I?=aD/
k:goeson by	C^_F>FB
k:goeson can	O[4AAEY
k:goeson cancel	O-ZHZF8
k:goeson closed	<S?E6Od
k:goeson contract	LKcI?L=
k:goeson dunning	eHJK@MK
k:goeson ends	TLYT:PL
k:goeson from	LcN416L
k:goeson if	4H[:Q_F
k:goeson insurance	=dHXOG<
k:goeson itself	M@OJXGP
k:goeson leave	VO:KYGI
k:goeson money	CS]'VFL
k:goeson month	CHy<G?"
k:goeson new	(FiKT>F
k:goeson not	FVJ:_QC
k:goeson owed	kK<J<KA
k:goeson pay	T>U:FAZ
k:goeson period	ICkFCF:
k:goeson please	<QYMLKX
k:goeson premium	C<]MaN5
k:goeson price	XMWK8BL
k:goeson received	F=]A_D>
k:goeson renew	NcIL?M=
k:goeson rent	V;OL^NC
k:goeson send	7UY:;ST
k:goeson subscri	C9kMHLF
k:goeson tell	GUZAP@B
k:goeson valid	G[OHVH@
k:goeson want	5ZWUBG0
k:goeson we	W_QD(BO
k:goeson within	UaGS;M>
k:goeson year	WAn9G>:
k:goeson you	CNi:LOH
k:guarantee	6~:8^D,
k:guarantee by	%ac*_ID
k:guarantee cut	cFFKJLJ
k:guarantee debit	LaFH7AN
k:guarantee ends	5b@<O<T
k:guarantee goeson	HdID:D:
k:guarantee insurance	bVJL?L:
k:guarantee money	>W:^*XT
k:guarantee month	RDLIa>F
k:guarantee not	MKUT_V(
k:guarantee pay	d<BB8]@
k:guarantee permit	KlIL?I6
k:guarantee premium	GcNF:KE
k:guarantee starts	NYEBX<<
k:guarantee year	MR?WEIV
k:guarantee you	Ft:=ALB
k:if already	_PM<JCO
k:if amount	p4CS7EF
k:if apply	XMKHPY7
k:if before	bC8DD^=
k:if bill	YNR8OEC
k:if by	h,GU6DW
k:if can	b];2B;R
k:if cancel	YVCUXE(
k:if closed	hB@V=ME
k:if contract	CRfLDN9
k:if cut	G=QIZJV
k:if day	9PPaQDW
k:if debit	LLH-e>C
k:if deliver	Na>W:FM
k:if discount	7FN=_I^
k:if ends	Va<=O?U
k:if form	:YF=UXU
k:if from	KIKTa@O
k:if goeson	?TZCPGG
k:if insurance	FO@A[KO
k:if itself	G>dNIOH
k:if lateby	6VbLH?B
k:if money	m=VAD=4
k:if month	b7LPKCO
k:if must	U:X9<Ia
k:if new	@bWGQF=
k:if not	YDeT%RC
k:if owed	]3YMSF.
k:if paid	w5>P%N/
k:if pay	d8IR:8S
k:if permit	:BPEDLg
k:if please	YGLH=HX
k:if premium	lO;B8KI
k:if price	X?_T?E<
k:if received	ZZG+MBP
k:if refund	H:c<aH>
k:if renew	BKg@NBL
k:if rent	DOSXXK<
k:if send	+iCYL^2
k:if subscri	:6aE;]<
k:if tell	ROL<Q;W
k:if visit	A2Sd7RS
k:if want	FlKH=AA
k:if we	RFcFKEH
k:if week	R@bAPEE
k:if within	_SUK>I:
k:if year	KV]JUG6
k:instalment	hGFPWC0
k:instalment amount	@/GGhUG
k:instalment apply	GUcC@GA
k:instalment bill	XPFFaG9
k:instalment by	aEL85=Z
k:instalment can	aQTGUE1
k:instalment contract	R:S7^G<
k:instalment dated	NZU5<EN
k:instalment debit	7[O:aDS
k:instalment ends	V8E9UTL
k:instalment from	/PWNXJZ
k:instalment if	C5aYLQO
k:instalment insurance	OUG6PEW
k:instalment money	s>EOD?,
k:instalment month	NaV@6DQ
k:instalment new	i6YL<G6
k:instalment not	]C@PXP<
k:instalment notice	f@IWAH5
k:instalment owed	[2K/YFH
k:instalment paid	f6S:RC9
k:instalment pay	a*J[I:4
k:instalment premium	V;HD[W?
k:instalment received	eBIP.JX
k:instalment refund	>@Eh9J@
k:instalment tell	EM>VbC3
k:instalment we	PPI+WZL
k:instalment year	LXL>OKM
k:instalment you	UZZCNH8
k:insurance	GkQLQB:
k:insurance after	Hn<G5F1
k:insurance already	PSC]=P7
k:insurance amount	7YWWbA&
k:insurance before	9ZX?/c0
k:insurance bill	OP=C^CK
k:insurance born	FbEEPH<
k:insurance by	BKh>^??
k:insurance can	F_QX1FJ
k:insurance cancel	eFR?V>"
k:insurance contract	B_aEMF/
k:insurance dated	N[D1UDL
k:insurance day	XJJ[<IE
k:insurance debit	dX:C;TC
k:insurance ends	OL[BO>P
k:insurance form	WPKaCE;
k:insurance from	Ne>4&9W
k:insurance goeson	:VR7V=V
k:insurance guarantee	RaE@:DC
k:insurance if	eDQ3UI,
k:insurance instalment	=1@SaIZ
k:insurance lateby	KgA@7BR
k:insurance leave	Vm<:JC+
k:insurance month	a:bD7G<
k:insurance new	_UJ5<CS
k:insurance not	I[B5fGA
k:insurance notice	D8OYQFY
k:insurance owed	VM>;YKR
k:insurance paid	R4BVUGU
k:insurance pay	_"GKZU.
k:insurance period	FqX35B,
k:insurance permit	;fED8DS
k:insurance please	aBTHJMD
k:insurance premium	hUL=EE"
k:insurance price	aQ=DTHN
k:insurance received	WPGVQI7
k:insurance refund	e<EW2HQ
k:insurance renew	V>n-57S
k:insurance rent	KaE:ZJI
k:insurance send	6<^a]L=
k:insurance starts	5pVC8A+
k:insurance subscri	=PHDJEa
k:insurance tell	SOATPV<
k:insurance valid	AdWA=@7
k:insurance visit	a^NF=E2
k:insurance we	@_JaNJ:
k:insurance year	WKT<P>P
k:itself	DIu7]@:
k:itself after	C=XCbJ=
k:itself amount	GTVC]L4
k:itself before	K^SHOI6
k:itself bill	aEQM;UE
k:itself by	b<aU-W/
k:itself can	XPFIYJ=
k:itself cancel	@V]C,IO
k:itself debit	OA?8k7F
k:itself from	WCPE[M:
k:itself goeson	H-]FPFW
k:itself if	@OiXFF#
k:itself insurance	[2BYUH;
k:itself lateby	V5a9[F6
k:itself leave	>8mNFJ@
k:itself money	B0mCP5S
k:itself month	F2zK<J?
k:itself new	4IkK>I:
k:itself not	kI-@QCT
k:itself owed	??IEiIC
k:itself period	G@iMJO?
k:itself premium	YDaJ@ME
k:itself renew	2]c;J?;
k:itself tell	>TH[NIH
k:itself we	LWH=J?X
k:itself year	D-qD9Ia
k:itself you	8?GEaEc
k:lateby	cT]@<DC
k:lateby after	QDM7WTP
k:lateby already	G^FFVK=
k:lateby amount	N7707;k
k:lateby bill	hE6@LGS
k:lateby by	ZYMN>)K
k:lateby can	ZAPEZJ@
k:lateby cancel	1@z59K"
k:lateby closed	U]MJ7JN
k:lateby contract	Oc@E9J>
k:lateby dated	rEF.,4P
k:lateby day	>MgHAa9
k:lateby debit	df0?NG?
k:lateby deliver	7NV8Xb1
k:lateby ends	@DaL^KE
k:lateby from	?>PRaTL
k:lateby goeson	E7[C@Ga
k:lateby guarantee	KeIC;E?
k:lateby instalment	WHB1cA1
k:lateby insurance	W:TH<M^
k:lateby leave	A6aHFKU
k:lateby money	ZJH;X3P
k:lateby new	=ba5TD@
k:lateby not	UVNED-R
k:lateby owed	aa<>PE+
k:lateby paid	00B5o?a
k:lateby pay	~H2"?C;
k:lateby period	<MIJ[Na
k:lateby please	[;ARRCM
k:lateby premium	J_9=ACT
k:lateby received	ZNK9RF;
k:lateby renew	POhG8I6
k:lateby rent	T[G:[H5
k:lateby send	Q?Na8GH
k:lateby tell	^BL;]?D
k:lateby thanks	a;FGBH^
k:lateby trial	;bNGBCH
k:lateby unless	]@YA/TH
k:lateby valid	Q_QI=D=
k:lateby visit	Ef?=4=Q
k:lateby we	WT^=?T?
k:lateby week	DG]AZ7P
k:lateby year	WXR9@IM
k:lateby you	KQWc@CA
k:leave	Ead=PF<
k:leave after	<aKE[@-
k:leave amount	MVHYQM>
k:leave before	]AaR<A6
k:leave by	_OT-:IM
k:leave can	WNYA8X7
k:leave cancel	O6]L@Y>
k:leave closed	Ka9B=;R
k:leave dated	ANRB<Le
k:leave day	YY6=WBI
k:leave debit	=AEJ]GW
k:leave ends	fO=?1RC
k:leave from	>?8G]aH
k:leave goeson	?UJEXKU
k:leave if	CUR:Y=R
k:leave insurance	[LDGYL@
k:leave itself	[h(C3R5
k:leave lateby	/Sg6X94
k:leave money	kG26EMC
k:leave month	C7aK^LB
k:leave must	<XaLXN@
k:leave new	Fm2D:CD
k:leave not	GfF4T;<
k:leave owed	XQHEXM<
k:leave pay	l;C<:?O
k:leave permit	@G[H?FY
k:leave please	6S^FCIZ
k:leave renew	8:pI:B;
k:leave rent	]T;[BJ:
k:leave send	AAaTB[D
k:leave starts	>4Gd<DY
k:leave tell	M+}>3X"
k:leave we	9>maP-D
k:leave year	[DR;4=[
k:leave you	MmQ.S@8
k:money	l<E[ZW-
k:money after	_MF+H_>
k:money already	BNaPW=H
k:money amount	X5?LQXa
k:money apply	Q][8U=-
k:money before	]]?D%_8
k:money bill	M>B'pB0
k:money by	y%7@:p0
k:money can	tFHRHL"
k:money cancel	;Gu8TN4
k:money closed	r#06N?E
k:money contract	WaSD@B8
k:money cut	O1>X.eK
k:money dated	i,2HWB2
k:money day	Z#RV1L[
k:money debit	X:_C[K%
k:money deliver	N0F@IfM
k:money discount	;P>LOXU
k:money dunning	R8NRa>C
k:money ends	aM:4UE4
k:money form	H0G-SaT
k:money free	Ja?7P]:
k:money from	d"IWGf0
k:money goeson	X*>>@_]
k:money guarantee	9GE5_La
k:money if	a"fPC^3
k:money instalment	lMR1%Aa
k:money insurance	H<MS]9P
k:money itself	H/ONaOE
k:money lateby	n-)XCG>
k:money leave	K;aHZQA
k:money month	4cYB7QJ
k:money must	~&F1"I"
k:money new	_HYHGJ6
k:money not	~,>46LN
k:money notice	P<ZCXHM
k:money offer	5=4O;q0
k:money owed	~+@CMC"
k:money paid	5_8Qh:K
k:money pay	f9<ZaA3
k:money permit	X:VCP_0
k:money please	~C@7F84
k:money price	NB9ANs1
k:money received	HS>Ph"@
k:money refund	3<@uG2N
k:money renew	LNY>57Q
k:money rent	X-OaU98
k:money send	SN>]#d'
k:money starts	bAVCIY%
k:money subscri	rIT6>F6
k:money tell	a"TTOI?
k:money thanks	/BM%m1a
k:money unless	F@gAS><
k:money valid	=K?67x"
k:money visit	VWS1TO4
k:money want	{JK<%,=
k:money we	u46R^L"
k:money week	8GU_TWE
k:money within	]1UMCDQ
k:money year	NSWC=MP
k:money you	a,GsQD*
k:month	=YjMDF@
k:month after	iCWMGE0
k:month amount	]INZ>@G
k:month before	<&hD^GM
k:month bill	X5V1^U/
k:month by	RYc,IX"
k:month can	IIKf?T5
k:month cancel	M&uD>R>
k:month closed	OHbLCIG
k:month contract	MR_=2ON
k:month dated	FSH_QK6
k:month day	LCRZ@V>
k:month debit	A<mLOK1
k:month ends	bU[D<57
k:month form	4QI?MDb
k:month free	VE<CNcJ
k:month from	[>Qa<=M
k:month goeson	L=g@[@3
k:month guarantee	VZGC;[8
k:month if	V<w@=>(
k:month instalment	BAd3IWY
k:month insurance	@aYQ7D2
k:month itself	B;kBWC6
k:month lateby	JTQQ>Z<
k:month leave	QfO9?;/
k:month money	PPaKFF@
k:month new	;4QkQG<
k:month not	OJc?IX>
k:month notice	EVN<S>P
k:month owed	K-L-fH]
k:month paid	GT;[=JS
k:month period	=SdMENB
k:month please	cZLL4?3
k:month premium	KMa*ALW
k:month price	F]B==YR
k:month refund	>JKVBXQ
k:month renew	A@NFIFb
k:month rent	9daCJI9
k:month send	^VHS7HA
k:month starts	IHd2@JT
k:month subscri	-[LCWDY
k:month unless	=AjHPG>
k:month valid	]a?J@F=
k:month want	6XVJCY7
k:month week	R;DcAIN
k:month year	>@k8[U8
k:must	aNV>GSJ
k:must amount	j7VV@@8
k:must apply	FiBCIHA
k:must before	ZVF4a0>
k:must bill	QWUA;LR
k:must by	eXR)5>K
k:must cancel	aGa@9G@
k:must day	KJbINU<
k:must debit	@aTMEIJ
k:must dunning	T@VJDLa
k:must ends	=_I@<a6
k:must form	.G]a2:Y
k:must from	F@UC>Ta
k:must if	GQWNL;T
k:must insurance	/_EAU_P
k:must lateby	iEZ55@D
k:must leave	daN@=N8
k:must money	y1%"FVF
k:must month	MAl:C=F
k:must new	?Pa@M@N
k:must not	'G=ElOa
k:must paid	x>UK6F7
k:must pay	s)8O9Y5
k:must please	R^;aC>;
k:must received	NAYW3a5
k:must refund	o=6I4W.
k:must renew	<d1FCGX
k:must tell	4?iYQ3T
k:must unless	?>WUAJa
k:must visit	O]LA8EO
k:must we	f<h45EN
k:must within	^2W@GFS
k:must year	aa]519A
k:must you	IaLOBSE
k:new	>SY@DNa
k:new after	H>/7,8s
k:new amount	O7:[R?R
k:new apply	6kET>4L
k:new before	HTQLE]?
k:new bill	KFYGP<X
k:new by	9AE,TNk
k:new can	8Y?4UOV
k:new closed	;G[BETY
k:new contract	<w2KERQ
k:new dated	aIVD:GM
k:new day	J=XQG>^
k:new debit	BNZ9BMa
k:new deliver	LaSC<=G
k:new ends	RIW6UGM
k:new form	7YXY<GI
k:new free	6XLD<XO
k:new from	6WKaISD
k:new goeson	ZD]F.PX
k:new guarantee	;ZVIYF?
k:new if	J]N4O6R
k:new instalment	s)NY>0%
k:new insurance	=ON=aQO
k:new lateby	Ua;+K-N
k:new leave	a3Y<4D_
k:new money	a4c+:]M
k:new month	7UfAL3X
k:new not	OJQcBe'
k:new owed	"aDP&2h
k:new pay	Z%:q>P(
k:new period	V@l8>ED
k:new permit	DjU7B9.
k:new please	F4TMX@Z
k:new premium	L?k@]@0
k:new price	L;g>QGJ
k:new renew	QJc@NF.
k:new rent	Bg96R=K
k:new starts	L4[:[UN
k:new subscri	BRQ:SXJ
k:new tell	7aCIWIT
k:new thanks	aCPIXE8
k:new trial	Ca9@=9J
k:new visit	BUP1I7c
k:new want	8XMHI_?
k:new we	&MO@MYf
k:new week	GIXW?KT
k:new year	NDu6GY0
k:new you	P?^;SJS
k:not after	VcF9:V;
k:not amount	W>FBm35
k:not apply	-MOaZ:T
k:not before	IHaL/0f
k:not bill	>S9VXCa
k:not born	JUEA@?a
k:not by	cMlI)<@
k:not can	T0FQJ2l
k:not cancel	C_i<6:D
k:not closed	3a68QjJ
k:not contract	O[QKWQ%
k:not cut	T4JK_BP
k:not dated	QF=@LBc
k:not day	HPWP93[
k:not debit	iJC;;JY
k:not deliver	BH>)ZdR
k:not discount	YQ<CHXO
k:not dunning	D-HGa=f
k:not ends	Td?C*/a
k:not form	K:fO4=c
k:not free	JDH64]Z
k:not from	<JeVI0V
k:not goeson	EnGHUA4
k:not if	J}+^MF4
k:not insurance	hb<=9?E
k:not itself	Z~":'N;
k:not lateby	PSQHI7R
k:not leave	NW]LSD"
k:not money	]+APFn-
k:not month	a7k<IL?
k:not must	"?9gnGY
k:not new	7]aJBJD
k:not notice	RSO:GEQ
k:not offer	5gBF@_?
k:not owed	T?>.jW8
k:not paid	~'24%<8
k:not pay	E77J~L:
k:not permit	JUT:C<X
k:not please	I^ZLK4E
k:not premium	cH*QN?O
k:not price	]BW9>UP
k:not received	d0BVDFY
k:not refund	?bW?a@?
k:not renew	;x57a><
k:not rent	ROSQ)BY
k:not send	;PDJbMP
k:not starts	mRF7&BQ
k:not subscri	3c[<V@8
k:not tell	ZDfB+IW
k:not thanks	VHa?=>P
k:not unless	T=_P0XI
k:not valid	Ho=H,a'
k:not want	;#~LOE>
k:not we	j=]N1FK
k:not week	OOFK^:N
k:not within	b>BK,YQ
k:not year	OXO6WW8
k:notice	Q;m@F?Y
k:notice amount	]LL9RMB
k:notice apply	^4?<NOX
k:notice before	Z)[H<E]
k:notice by	8@r?Q6O
k:notice can	OZY=7@O
k:notice cancel	KRW=aJ2
k:notice cut	_FID@La
k:notice dated	]:<@QE^
k:notice day	=7kDWH@
k:notice ends	?<aDY?R
k:notice from	?ISC:Wa
k:notice if	XXVFSI,
k:notice instalment	RZTLGN>
k:notice insurance	REF[;KP
k:notice lateby	I.T]H@[
k:notice leave	F[3GHLX
k:notice money	hQOGE>4
k:notice month	H@h=:AO
k:notice must	3[cH@I2
k:notice not	L;PZS=X
k:notice owed	_8Z>aD'
k:notice pay	^5DM4A]
k:notice period	JQT]@I6
k:notice rent	a*_?5J_
k:notice send	IWM[>HL
k:notice subscri	I@VHELa
k:notice tell	]3Y6WVB
k:notice thanks	Da<@N?W
k:notice we	Q3WPNLV
k:notice week	D2RHSJd
k:notice you	DZE<^UF
k:offer	"<6<3~7
k:offer by	09OX7l6
k:offer ends	/6U64e[
k:offer from	<<FGG]^
k:offer money	?7;MGg5
k:offer month	BgG<V::
k:offer new	TRBMKa=
k:offer not	8S?>BeV
k:offer valid	A4FBJl;
k:offer we	J0<ISaX
k:offer year	KONE@aF
k:offer you	IOa/EXP
k:owed	f><;a<]
k:owed after	aaB9D>I
k:owed amount	iJCBHJ9
k:owed before	MTZZGB=
k:owed bill	[6?;ZE0
k:owed by	XV1BP<L
k:owed can	jX8*=:G
k:owed cancel	GH:?kJ3
k:owed closed	]7IG?B[
k:owed dated	f;DD[C1
k:owed day	RWVW+OG
k:owed debit	OMK7HSZ
k:owed deliver	U?H;6Qb
k:owed ends	G-aLgBA
k:owed free	K;CGNV]
k:owed from	d3;KM0Q
k:owed goeson	H[SFYD1
k:owed guarantee	>;XLeD@
k:owed if	g:5SKa3
k:owed instalment	o;X4IH6
k:owed insurance	O9AC^GU
k:owed lateby	XTEPSF1
k:owed leave	?dQOLK>
k:owed money	x;=FN?4
k:owed month	<7a4aaJ
k:owed must	YMHSUG:
k:owed new	Y'Y.dM@
k:owed not	iIA;D=S
k:owed notice	iHKFHF=
k:owed paid	+6F@zCH
k:owed pay	[/<<aS+
k:owed permit	KbPFPJ?
k:owed please	W;?.a>O
k:owed premium	DCA3VQb
k:owed price	@^Y8E:Z
k:owed received	a=DVHA5
k:owed refund	a8?b7>D
k:owed renew	?eJ7T=A
k:owed rent	]4TS6IR
k:owed send	J4P,aAT
k:owed starts	V5C4TYH
k:owed subscri	Q@S?aI7
k:owed tell	T,HaO7J
k:owed thanks	fBK<JG*
k:owed we	aDH:ZH@
k:owed week	P4fC2G]
k:owed within	@JH6Yg6
k:owed year	PVS_PB/
k:owed you	C;BkZ4N
k:paid	BI6h{29
k:paid after	a9?TF?I
k:paid already	Q6a>ZA>
k:paid amount	A?DY^BE
k:paid before	W*8OGOV
k:paid bill	R@WAOLZ
k:paid by	bBAC];=
k:paid can	]B[>QBE
k:paid contract	KaMKBM<
k:paid cut	kCJD?FA
k:paid dated	3eNMUI<
k:paid day	YQNGSG4
k:paid debit	+9DWo?J
k:paid ends	?aOaEB6
k:paid form	:ECP^@O
k:paid from	OM<_P6G
k:paid if	MDHH^?R
k:paid instalment	YRC:NCH
k:paid insurance	7XBDOM^
k:paid lateby	NVOMH:R
k:paid leave	I9F^HEX
k:paid money	VA=IP<]
k:paid month	fM?OLA8
k:paid new	OEJaND:
k:paid not	YJ51g:C
k:paid owed	g:>]6CG
k:paid pay	E@DPc=I
k:paid please	CJF6b>T
k:paid premium	L;>^CEa
k:paid price	fFKFMJ:
k:paid received	HCJ;dG9
k:paid refund	?FNeCLG
k:paid send	X?Ia:I8
k:paid subscri	BY_QL=6
k:paid tell	F8;UaGO
k:paid thanks	BID-nD>
k:paid we	K<1hWL7
k:paid you	JB3ba6;
k:pay	u18ajJ0
k:pay after	LE0aNLF
k:pay already	S=HOW;S
k:pay amount	L9<PbSG
k:pay apply	XECUQ@G
k:pay before	n;03QT"
k:pay bill	Q1BQU=S
k:pay born	ICJY@L[
k:pay by	~19APL"
k:pay can	x,HPL:#
k:pay cancel	)=i>m6<
k:pay closed	t?C@2FA
k:pay contract	^UKGLH4
k:pay cut	fKQFBJ>
k:pay dated	=&:lJTN
k:pay day	r)CH9DU
k:pay debit	%@Q1~FH
k:pay deliver	N>EQ^:D
k:pay discount	F>B:aX9
k:pay dunning	lAE3MD5
k:pay ends	aT?_G*"
k:pay form	W=S[K><
k:pay from	Q@IOITS
k:pay goeson	BT><cSK
k:pay guarantee	W9IURKE
k:pay if	UI@YUDG
k:pay instalment	zDK?5A?
k:pay insurance	0?9TdcU
k:pay itself	29U@m>X
k:pay lateby	r@5B:N@
k:pay leave	JEORe<0
k:pay money	g<6UVH>
k:pay month	M:Bi7[B
k:pay must	u6>FK;9
k:pay new	[:G_N:<
k:pay not	VN-LOZK
k:pay notice	YDUW/NQ
k:pay owed	Z=HLWS-
k:pay paid	"W@ha?Q
k:pay period	/HKsDH7
k:pay permit	:GLEaIS
k:pay please	l*CGL>@
k:pay premium	VM9D>iA
k:pay price	Q^E?.TP
k:pay received	FBJCk<8
k:pay refund	PIIURK@
k:pay renew	T:EPV[B
k:pay rent	f246GFa
k:pay send	c;=YHDE
k:pay starts	KGCT[;N
k:pay subscri	bDRLK=1
k:pay tell	Y.KRANU
k:pay thanks	T<G3YIN
k:pay unless	ZBUGRC@
k:pay we	a/7RYFI
k:pay week	Y5He7N8
k:pay within	g4L>IMJ
k:pay year	X=S@JDZ
k:pay you	Y9,sEIG
k:period	SJZRL=N
k:period after	>NdQTM?
k:period already	a=9WFGJ
k:period amount	qB:?F>D
k:period bill	JAP9]JS
k:period by	PWMQI>J
k:period can	^EaHAM?
k:period dated	W9Ua3JU
k:period day	KS@JXEM
k:period debit	Q;SGUJO
k:period ends	W2uL6A,
k:period from	_^U42@F
k:period goeson	KaOC<ES
k:period if	C/iPNEO
k:period insurance	BvR@'F-
k:period lateby	S5I>6F^
k:period leave	Q:gHMN@
k:period money	M5-Wa4S
k:period month	BInTNJ*
k:period new	LMYCZF9
k:period owed	c:OV;G5
k:period pay	aZBT7FC
k:period price	SLaHNI6
k:period renew	RQY??Y6
k:period rent	a9SZ4H;
k:period starts	R:XLLCV
k:period tell	k;HKDKG
k:period we	X:TU7XE
k:period year	K>YaLMC
k:permit	.~M3>8K
k:permit after	XaDCDE5
k:permit apply	CMIA=Fd
k:permit before	9HYBXLT
k:permit born	NUFD@HU
k:permit by	^eEU",<
k:permit can	Km>JDF0
k:permit cancel	q46a1B5
k:permit closed	?GcK@GY
k:permit dated	GKUBKAa
k:permit day	5gTC5@M
k:permit ends	DxF7D?'
k:permit form	>LMS7@a
k:permit from	IaM1+7V
k:permit goeson	IIdHPJ?
k:permit guarantee	?hOFCD7
k:permit if	:JM<K_Q
k:permit insurance	1WS90Aa
k:permit lateby	AdYDX?+
k:permit leave	=ZQA8EV
k:permit money	8@CJc1]
k:permit must	ZE_=?X/
k:permit not	=hK=CIK
k:permit notice	TgMHDJ3
k:permit owed	-n;FZB?
k:permit paid	5GD9VHc
k:permit pay	S8A;IVb
k:permit period	;R>9LDd
k:permit please	i^BD7C8
k:permit premium	PUL+X7J
k:permit price	<@HIGaX
k:permit renew	b2N@USM
k:permit starts	>bFKYE-
k:permit subscri	8UAa2IK
k:permit tell	7W^C9aP
k:permit thanks	8AMISMb
k:permit trial	Ja>D>:O
k:permit valid	Gl?BU.?
k:permit visit	C>VKBIb
k:permit we	4TaZ@V:
k:permit week	aLBJNL?
k:permit year	JQU5O<W
k:permit you	VaO<E8I
k:please	qKA=E?a
k:please after	KCHEeD@
k:please amount	d:Q=XG4
k:please apply	7sCHCE.
k:please before	pSED",H
k:please bill	=OX<RCa
k:please by	l5JB"1d
k:please confirm	:XLZDFW
k:please debit	QRJJ?FW
k:please dunning	^^@KEK<
k:please form	6YHW3=c
k:please from	B<aCHH^
k:please if	J:aU<LX
k:please insurance	UXDC;KT
k:please itself	hJLEBM>
k:please lateby	mOO0@DA
k:please leave	Y899SBe
k:please money	b?7k*B?
k:please new	QfDF1AL
k:please not	*CSS}6I
k:please owed	;GMAlK<
k:please pay	~G>#<B*
k:please permit	K?HZSKM
k:please send	T@LE4Jb
k:please tell	4FOCKMj
k:please visit	_bC@<D5
k:please we	aaPO<65
k:please week	]MV=9?F
k:please within	lSWS)@+
k:please year	EaJXVA3
k:please you	NLR>F^S
k:premium	lEE;ZN<
k:premium after	^6CHT[@
k:premium already	2U9>.Td
k:premium amount	@@HKaBV
k:premium apply	LUUMDY<
k:premium before	S=FU3[G
k:premium bill	Z>E<WC@
k:premium by	IT@aHa.
k:premium can	W@FKJMW
k:premium dated	M_HISK8
k:premium day	OPOC5Ea
k:premium debit	Q@_CaN2
k:premium ends	lB>ME?A
k:premium from	E:cGG@]
k:premium if	X8Y0KRP
k:premium instalment	WJKC[H<
k:premium insurance	Y+>?_AR
k:premium lateby	dU3;VC7
k:premium money	cOPBOC2
k:premium month	PWFJSV9
k:premium must	a8J2UX/
k:premium new	GPhU/E1
k:premium not	s+4%YQK
k:premium notice	g>HLCLF
k:premium owed	X-JUa="
k:premium paid	Aq@;F5D
k:premium pay	k3IHKJ=
k:premium period	oOG=H="
k:premium please	sAX61B0
k:premium received	aSP>BDL
k:premium refund	M=CQc>.
k:premium renew	]KPB9GN
k:premium starts	aKRDCA;
k:premium subscri	Z<<HaE.
k:premium tell	YEQ<JYO
k:premium we	H*SZXML
k:premium within	EALHEGb
k:premium year	Z.UC]O>
k:price	FJR7;nW
k:price after	O[KF?X6
k:price amount	e?=X%>D
k:price apply	N]EAT>K
k:price before	O>JF]EJ
k:price by	G;N6:u@
k:price cancel	dCEK6JT
k:price contract	J9]JTFN
k:price ends	6CcB=^K
k:price from	D_fV0;8
k:price goeson	C5SHCDb
k:price guarantee	;ScIIU0
k:price if	aX:;9]N
k:price money	XJ]0C0d
k:price month	BVVELZ9
k:price new	AcWK<P3
k:price not	?L9?ISf
k:price offer	C=JHUbA
k:price owed	_?JZDHC
k:price paid	[ALX:HL
k:price premium	_SVH@G;
k:price rent	<QIJbJP
k:price starts	@RQHaY4
k:price tell	a]8@=I[
k:price valid	B>LHH^Q
k:price we	GA^W=aH
k:price year	CUWF<[B
k:price you	NUQ0JJV
k:received	::>Y~<C
k:received after	X?G5:Y]
k:received amount	BSAQcA>
k:received before	G.YIbOC
k:received bill	F=[1cFS
k:received can	U>WF@GW
k:received cancel	a?>X?IM
k:received contract	^>AM<O_
k:received dated	S9Z=BKb
k:received day	^R08>PZ
k:received debit	2KZ:c@Z
k:received form	E5AJV?c
k:received from	7A<CrGG
k:received if	=fL8XA4
k:received lateby	?8X;UaQ
k:received money	T(>mLA>
k:received month	VaVB6J7
k:received must	a?LKCLS
k:received new	XCG9BR_
k:received not	R[TSK44
k:received owed	>SDRbE*
k:received paid	>:HQfCI
k:received pay	PCDRV>M
k:received please	ZW@X@D?
k:received premium	aS7;ZC8
k:received rent	E8RXFL_
k:received send	=AEYaO;
k:received subscri	WIFGUI@
k:received tell	S<O+e>U
k:received thanks	]NKOP7"
k:received visit	8[OF_J<
k:received we	F?aVK;Q
k:received within	hQKAAJB
k:received year	WH8ISCS
k:received you	:0@V{FB
k:refund	)F:~BCG
k:refund amount	=8;rO?5
k:refund bill	>bGF^3%
k:refund by	FBAqG1*
k:refund can	V:aS=]7
k:refund dated	C=Jn,H;
k:refund day	@LCZXTP
k:refund debit	V6HTP^1
k:refund from	HaCa9G9
k:refund goeson	@>CDWEa
k:refund if	8TLh7GE
k:refund insurance	CDNY^L=
k:refund itself	X7J_EB/
k:refund lateby	B;D]5O[
k:refund money	"L3{=9R
k:refund not	7QMDa[Q
k:refund notice	5HKiCKT
k:refund owed	X?@R;KW
k:refund pay	H<<kC=@
k:refund premium	U?8U1Z]
k:refund received	5MDS]a8
k:refund send	:?IXaEA
k:refund subscri	,0LKG<o
k:refund tell	RWLS@IS
k:refund we	a>RaB5+
k:refund within	B]WD=MP
k:refund year	KLL_OF3
k:refund you	I;Nx61>
k:renew	4a~5@9Q
k:renew after	BmHK?K7
k:renew already	S@RKDHX
k:renew amount	R>_:LA<
k:renew apply	BW>KBNY
k:renew before	/_aG5O'
k:renew bill	d9TA1K_
k:renew by	IHj4BDN
k:renew can	3r?DO=E
k:renew cancel	_HZ?0K>
k:renew closed	BaTMJEI
k:renew contract	Y[WB<C+
k:renew dated	.bY>?DT
k:renew day	:XaGCEH
k:renew debit	RHaE7G:
k:renew ends	;WSEMEL
k:renew form	?R6;^:Y
k:renew free	EiLMEK5
k:renew from	-gU;T:4
k:renew goeson	PAbLGMM
k:renew guarantee	GbZJ7J7
k:renew if	OjF;/9R
k:renew insurance	WG[@.GV
k:renew itself	:5~ED@F
k:renew lateby	7.wI;H2
k:renew leave	>FPJ]FM
k:renew money	NPl&J'?
k:renew month	@)rB->W
k:renew new	>LY9P?V
k:renew not	B~5=-=5
k:renew owed	U_GX2G5
k:renew pay	hR;Z+>2
k:renew period	EAiGHK7
k:renew permit	Td>JFL>
k:renew please	YSTD6>B
k:renew premium	NFb9[>(
k:renew price	+@gS-9a
k:renew rent	:HaJ>KV
k:renew send	DaO<9FL
k:renew subscri	U=CE_BO
k:renew unless	=.WAE?g
k:renew visit	aAP?1AU
k:renew want	BMdLKM5
k:renew we	>Fc-T7S
k:renew year	A"tJ=E]
k:renew you	,Zg1W6E
k:rent	_jP8I7B
k:rent after	D;SUZJR
k:rent already	O^PHBJ?
k:rent amount	[AB7.Bk
k:rent apply	eVRE?I6
k:rent before	Q]NNF@>
k:rent bill	f?[F?L5
k:rent by	IdYN@?&
k:rent can	0mED=FL
k:rent cancel	[d7?MJ5
k:rent contract	D[TE1?O
k:rent dated	BhOCJLG
k:rent day	bGLB8?Y
k:rent dunning	_?<6LGU
k:rent ends	LYZHO;.
k:rent form	KSL<R:U
k:rent from	J]Q9SAF
k:rent goeson	HJZ@X@K
k:rent if	A"wRQJ8
k:rent insurance	=TiK?M:
k:rent lateby	[M=@SKS
k:rent leave	8i4F9J_
k:rent money	XPKB[?4
k:rent month	FRhH+CK
k:rent new	OK9P,Bg
k:rent not	OWOMX??
k:rent notice	Zd<>>E?
k:rent owed	~GH/,BA
k:rent paid	=KTYPKW
k:rent pay	J[L1c<-
k:rent please	WKZ6NEK
k:rent premium	fAUF>K>
k:rent renew	55vC6DM
k:rent send	;NUBeM=
k:rent starts	;m>9U;@
k:rent tell	@QaHRLA
k:rent want	a;GUFLA
k:rent we	1QMFc:Y
k:rent week	@PGBaHQ
k:rent within	NBbOIOF
k:rent year	XLa6SB7
k:rent you	TcW?HA;
k:send	C;ArJMR
k:send after	bOF@<DQ
k:send amount	P6NdCR-
k:send before	@b?:JWR
k:send bill	R?dFS@.
k:send by	SSC7B<a
k:send closed	S<O]Ca7
k:send dated	WTNZ9V9
k:send day	L4XZSR6
k:send debit	N:^Z?SJ
k:send dunning	Y;JRVGF
k:send ends	CNQVaW8
k:send form	L]JI7UP
k:send from	ZAHB7V^
k:send if	98<LT?m
k:send lateby	B:Aj2QE
k:send leave	;Ia=XG@
k:send money	Z(=i?[*
k:send month	XD[6;Ec
k:send new	JLdK9HH
k:send not	FU2a21d
k:send owed	58N.j@V
k:send paid	;@EW-Di
k:send pay	S3BP_:1
k:send please	U1W]KDE
k:send premium	W8?[;V<
k:send received	ZaDZ4@9
k:send refund	A=Kd?HY
k:send rent	>9a_GFA
k:send tell	QJaEPH9
k:send unless	D@X[BKS
k:send want	LYBFaM<
k:send we	SENP@OZ
k:send within	=R]CS>X
k:send year	BCERN<a
k:send you	@7DoHQN
k:starts	B[>:?Oj
k:starts after	NJOE=E^
k:starts amount	68HDXBi
k:starts by	P@8+N)p
k:starts can	K%GARXf
k:starts cancel	6MP;46d
k:starts dated	;WFAaH@
k:starts day	[PRT;@G
k:starts debit	JBMFBMa
k:starts ends	.xJ62:I
k:starts from	ZV<DASW
k:starts if	PL5@JDk
k:starts insurance	Hj?GDH8
k:starts lateby	EXA:H3]
k:starts leave	<WVI]A>
k:starts money	TON<4VU
k:starts month	HSb9PAA
k:starts new	7A^J<ZU
k:starts not	SBdFQ1K
k:starts owed	O>SEPHa
k:starts pay	4LC^OC]
k:starts period	i;PR<K8
k:starts please	=8XFBDe
k:starts premium	^P<5A8S
k:starts renew	GA>MFLg
k:starts rent	0XB=I?a
k:starts trial	9I^A9SY
k:starts we	a6CQ09Z
k:starts week	LL?RPWJ
k:starts year	EOJI_Y<
k:starts you	JPM]S_1
k:subscri	F^j>H9F
k:subscri already	=IbIDJ:
k:subscri amount	_KS0D4P
k:subscri apply	89E<lDI
k:subscri before	KY9@N;b
k:subscri bill	@8a?RDU
k:subscri born	<LGbB[@
k:subscri by	R=VCTDV
k:subscri can	E@gG8DR
k:subscri cancel	dDJ6_M3
k:subscri closed	S_XB,=C
k:subscri dated	EIQGHCc
k:subscri debit	]n:D5A.
k:subscri deliver	:@R^CKY
k:subscri discount	ZILGCZ?
k:subscri ends	GUMKS9I
k:subscri form	8UbU<G:
k:subscri from	%_]0D2Z
k:subscri goeson	@>pN1BH
k:subscri if	QKXAT?C
k:subscri instalment	ICE@aCS
k:subscri insurance	<kDRP>1
k:subscri itself	:7]HSJT
k:subscri lateby	<<p<U=#
k:subscri leave	=cB@SBG
k:subscri money	abZJ2,0
k:subscri month	aVUF7V"
k:subscri must	R;@B>@d
k:subscri new	LVH8WFT
k:subscri not	FqQ1C8@
k:subscri notice	bEWK@KI
k:subscri owed	PUQ[I@3
k:subscri paid	YPC-HDU
k:subscri pay	Pf@1P7<
k:subscri period	=ALUaEE
k:subscri please	Q[aF=I8
k:subscri premium	RNX8TAI
k:subscri price	UD81T^a
k:subscri received	=CRaTNC
k:subscri renew	Q"m3A<Y
k:subscri starts	5TYJZC6
k:subscri tell	aHO1G?U
k:subscri valid	=sJBF8%
k:subscri visit	M_[X::A
k:subscri we	VQ[9WR:
k:subscri week	V8jICI@
k:subscri year	CSjK:CA
k:subscri you	6OaZM1R
k:tell	7FdIQHa
k:tell after	TKTW=a;
k:tell already	D:DSUB^
k:tell amount	j,H/ESK
k:tell apply	KKaJPY7
k:tell bill	_CAVTC+
k:tell by	"/gOFQp
k:tell can	R9HZc<9
k:tell cancel	X2sCDK0
k:tell closed	4B?>bXa
k:tell confirm	>8UAQEd
k:tell contract	DS_[LJ0
k:tell cut	f@HG?KU
k:tell dated	ETYFI@V
k:tell day	IAgEHBO
k:tell debit	QRW7S<G
k:tell discount	^?DJTS:
k:tell dunning	EA_X=a@
k:tell ends	q>J2E7R
k:tell form	Q2WTWBK
k:tell free	>]NIBaA
k:tell from	;Q^DDJY
k:tell goeson	M7URGaH
k:tell if	USLd9>@
k:tell instalment	UF?CaI?
k:tell insurance	VTNAUK<
k:tell itself	UZSLAK@
k:tell lateby	3AaDiCA
k:tell month	HPdE@FE
k:tell must	,;rOK>R
k:tell new	QNP]JD>
k:tell not	3H_VHKT
k:tell notice	:/mGIH[
k:tell owed	g6^7:BN
k:tell pay	WC="[QX
k:tell period	Z@EQ@M[
k:tell permit	=>VEQFg
k:tell please	L3VJYSM
k:tell premium	o=HF;H5
k:tell price	NZV8LLG
k:tell received	LJT8cQ3
k:tell refund	2LJn8I;
k:tell renew	RNhEDB/
k:tell rent	JUSEYI>
k:tell send	][V0T;'
k:tell starts	>V>GAD_
k:tell subscri	1:gRcBB
k:tell thanks	]_HY3>3
k:tell trial	A[FKL_:
k:tell unless	AgMLDJ6
k:tell valid	=bJGAJI
k:tell visit	>>FEWOc
k:tell want	WCaJGM>
k:tell we	6Kp?QAU
k:tell week	HDc@9?Y
k:tell within	[9aVOE9
k:tell you	NN;PGCf
k:thanks	W;;6n6T
k:thanks before	PU=7O;]
k:thanks by	G8B?KDg
k:thanks from	7AD@nAD
k:thanks money	R1<)f.B
k:thanks new	S:I@P]J
k:thanks not	V4<<fC>
k:thanks owed	QcBDJI9
k:thanks pay	EGL;iHC
k:thanks tell	8PYSXH=
k:thanks we	0_N.i6>
k:thanks year	3[HVMDP
k:thanks you	N<C<aB]
k:trial	2ap2"VO
k:trial after	Pa8F;?[
k:trial before	=_RDGX9
k:trial by	8]^DCJ;
k:trial dated	FkIKFI9
k:trial ends	;LX@<]D
k:trial free	E=q81N3
k:trial money	Fg<72_(
k:trial new	?jYFCC/
k:trial not	TYG>8SM
k:trial owed	;X6=86W
k:trial permit	CdWOJK:
k:trial premium	RNXEA?O
k:trial we	TOU8S9I
k:trial you	IPa37OQ
k:unless	R9m:9SR
k:unless bill	7VYJbLB
k:unless by	F9^@OEY
k:unless can	B^DT@GV
k:unless cancel	a0<D1Ao
k:unless dunning	dIGJJLC
k:unless goeson	M8c@JY0
k:unless if	K@hUME4
k:unless month	U:fIHJ<
k:unless must	>c?<HES
k:unless not	:XaB>LF
k:unless renew	A9rH<B3
k:unless tell	H-XGXIX
k:unless we	aQa6+0G
k:unless year	aFaGEJ;
k:unless you	E>fE-bI
k:valid	'x>.,cI
k:valid after	:cTG<Q7
k:valid already	>TRIGZA
k:valid amount	_XJH8??
k:valid by	-}J7Ah"
k:valid from	DiC:@9L
k:valid month	VFFT5QV
k:valid new	FENGEVa
k:valid not	LI9;LRa
k:valid offer	A>F]DZE
k:valid please	EgPMJN6
k:valid renew	>W^JFL?
k:valid we	;_CJaW6
k:valid year	:]MC=?U
k:valid you	Gl+O3T?
k:visit	EW?>IPe
k:visit after	WOSJ[J8
k:visit already	I;@AWEa
k:visit amount	H9GMaYH
k:visit before	KW:>8YR
k:visit by	SEJU3aE
k:visit can	8LFF8Fk
k:visit cancel	AY8X0EX
k:visit closed	a9?LGGa
k:visit contract	?PZJAJR
k:visit dated	S1=OQ?[
k:visit debit	IXFFQ?U
k:visit ends	[R;5DET
k:visit free	9N?FFT[
k:visit from	CQUI>US
k:visit goeson	9=_GO?^
k:visit if	P]X<NO;
k:visit lateby	ZWSB3AM
k:visit leave	W;CKaDL
k:visit money	bII<PR*
k:visit month	J:^MRYJ
k:visit must	<>P;DEj
k:visit new	OO>b0?R
k:visit not	OSR9@TN
k:visit notice	D:hNKLE
k:visit owed	A_V;C@P
k:visit pay	b5GJOMH
k:visit permit	A9_F?I_
k:visit please	4WGA<>g
k:visit premium	V97U5k5
k:visit price	gFNABJB
k:visit subscri	ZaLC=AK
k:visit tell	=RR>OB[
k:visit year	K?RIL]K
k:want	JUuG;A<
k:want before	_HI9EPO
k:want by	qFS(JM0
k:want can	G6STDBe
k:want cancel	@KlEMF+
k:want day	>M8FAKk
k:want ends	E9c=WY*
k:want from	>UXKFHP
k:want goeson	BuAA6T'
k:want if	Z5>D=Ij
k:want leave	(%~QCD#
k:want money	mQ;UE.-
k:want month	NeK<9F5
k:want new	Ja?FCXO
k:want not	KAlO)9Q
k:want pay	aKGUL5+
k:want please	GJV<>E_
k:want renew	T0tFQ=&
k:want send	;9XIAbM
k:want tell	;_T6NFN
k:want we	VT[OQ=*
k:want week	?VYMEL=
k:want year	2d<S]Z+
k:want you	E]aBDCA
k:we after	_C]M+EO
k:we already	N.RHn;4
k:we amount	GYUIX6E
k:we apply	Z>B;>?c
k:we before	]Cb-;LS
k:we bill	M"O1jSA
k:we born	=EFDFCg
k:we by	k3d34B^
k:we can	aMR:0_F
k:we cancel	eL8QHGJ
k:we confirm	#TC'tQ:
k:we contract	WeM=@CB
k:we cut	W<>QT:S
k:we dated	IDIR[?R
k:we day	QGRCR?Z
k:we debit	A#S/o=]
k:we discount	gZ?H:PC
k:we dunning	aY@V2T.
k:we ends	]GFa3JH
k:we form	REUK5XX
k:we free	58L:acO
k:we from	D1a4ZNb
k:we goeson	IDnACN>
k:we guarantee	EJQIbC@
k:we instalment	Ca<6PJT
k:we insurance	5bZ.YU:
k:we itself	Q9SIaJ/
k:we lateby	PPJ9QKU
k:we leave	bU*"MVN
k:we money	e9Q^TG"
k:we month	W<i2OIH
k:we must	i<f8%PH
k:we new	]IG.AT[
k:we not	beO@=G;
k:we notice	5Da9N:a
k:we offer	WU<1RSN
k:we owed	M:Faf9:
k:we paid	S4MZS7B
k:we pay	:-9~CLE
k:we period	dEUG?M@
k:we permit	RfCHJF7
k:we please	iCP??KJ
k:we premium	Z6<XPBV
k:we price	2ZWCI_P
k:we received	a9A>b9W
k:we refund	I1Dd?TS
k:we renew	-"~E>6a
k:we rent	CPiYBN;
k:we send	<+W|<Q@
k:we starts	MK;M6aX
k:we subscri	OY9SFa?
k:we tell	8HaRFL[
k:we thanks	K];VMMH
k:we trial	M^JABV4
k:we unless	Q?h=9AW
k:we visit	MBC>RWY
k:we want	QFCVT[>
k:we week	PUT8QLE
k:we you	KN:WZTL
k:week	?P]GIPP
k:week after	N>LVT?U
k:week already	73dD@S^
k:week amount	C>CiQA3
k:week before	QPc;J5D
k:week bill	F?YJUIS
k:week by	OHTJ>TR
k:week contract	HU_KFN=
k:week ends	D_P8RMF
k:week from	^aPK7KB
k:week goeson	WXUNFM:
k:week if	HJJ@MT]
k:week instalment	RHM_>F>
k:week lateby	QbJ?5T*
k:week money	INPKUX<
k:week month	X<NJBNa
k:week must	6aHDU_8
k:week new	J>P@gN@
k:week notice	=CUDMEX
k:week owed	9>EVT=X
k:week pay	A-QeQ<O
k:week premium	TX?GKHT
k:week price	E8TH<bO
k:week rent	M=QCbG@
k:week send	9bLYHLA
k:week starts	I1MGXU^
k:week subscri	L2cG4IZ
k:week tell	DLYJ3QZ
k:week we	@H_QYFH
k:week year	@?]YHMT
k:within	V9IVKUU
k:within after	B_XMGN9
k:within apply	W=ZB<;Y
k:within before	@<C>B^_
k:within bill	AEV7Rg5
k:within by	I=Pb1>S
k:within can	L>[MG[?
k:within dated	aG<U>ML
k:within ends	JYYEOL;
k:within if	M^OWOJ5
k:within lateby	aEQEFJN
k:within month	aA@N]M9
k:within rent	CSSHJ[?
k:within we	S.c?9@[
k:within week	D?Uaa>E
k:year	DWc?EEa
k:year after	EZaCaG%
k:year already	OZC@SBS
k:year amount	b;8W,5b
k:year apply	YaCT@H=
k:year before	EBlFQ9J
k:year bill	Q@K1QaN
k:year by	GVO>6=e
k:year can	FPaO;ON
k:year cancel	3=mF7CI
k:year closed	MJYD7A[
k:year contract	.P[YCGY
k:year dated	?QRZECU
k:year day	=a=9HXN
k:year debit	[THJW25
k:year dunning	TX]H>ID
k:year ends	8kRKL2E
k:year form	aKHVK@J
k:year free	P;=CMU_
k:year from	QVc2EQ<
k:year goeson	K9wO5F)
k:year guarantee	VL0BXRM
k:year if	TF^JPK=
k:year instalment	NfVA:EA
k:year insurance	RRX5@NR
k:year itself	TFhABD1
k:year lateby	EKbPKNA
k:year leave	RLQaBE?
k:year money	a.XCRIM
k:year month	LZb<'?L
k:year not	6TkJ4LO
k:year notice	@1l?WJF
k:year offer	@EGF>h@
k:year owed	YJY7QP?
k:year paid	GMFF@Hb
k:year pay	RW8H3:j
k:year period	aLIO8BE
k:year permit	/dW>ZFE
k:year please	HRbY3AL
k:year premium	d3aNMN<
k:year price	ZaGEV=2
k:year received	K@_VQE>
k:year refund	7AIE8@h
k:year rent	PZZN5F@
k:year send	eQ<OE7F
k:year subscri	[Ma94FK
k:year tell	:IwH?1N
k:year thanks	E<aI7EY
k:year trial	JG8FD@e
k:year unless	V)HUBHc
k:year valid	NnIFB:2
k:year want	XF]?89N
k:year within	C;cMD[<
k:year you	0cZPBOK
k:you after	8uAES5E
k:you already	@GTVLMQ
k:you amount	aO5RIEG
k:you apply	EI<]LBY
k:you before	Sa8c=J@
k:you bill	_6Q>c>A
k:you born	9FQPJaS
k:you by	6OPl8XM
k:you can	>XVGHGY
k:you cancel	/HX?v2A
k:you confirm	@;X0@ae
k:you contract	QbQ6H:H
k:you cut	^K<?:aU
k:you day	UVH=Q=U
k:you deliver	/UXiCS6
k:you discount	DQa@[DB
k:you dunning	eH+@S=U
k:you ends	CmKDUA9
k:you form	DVX;Xb6
k:you free	1aM"FI]
k:you from	3E<aO[_
k:you goeson	8]]QWF1
k:you guarantee	H]A@SUH
k:you if	NaMOCEF
k:you instalment	VLMQ]=3
k:you insurance	aZW9BM>
k:you itself	SCT2b5I
k:you lateby	Zd?ODF@
k:you leave	.V_HIKQ
k:you money	Z+5~IR3
k:you month	=V_KXA?
k:you must	NfJ7ODM
k:you new	;AfBcFS
k:you notice	?C]DL9^
k:you offer	EMDH:gK
k:you owed	Z,CLVIV
k:you paid	4(Nik7B
k:you pay	eF9DcN4
k:you period	VDkJJ::
k:you permit	aTS@CLA
k:you please	@UKFLJ]
k:you premium	Z6MQTW:
k:you price	Hh;3EI_
k:you received	2ZBjAEU
k:you refund	0SBjQ?C
k:you renew	/]T5M1]
k:you rent	JfS>G=D
k:you starts	*KEUWL]
k:you subscri	VFa:T2J
k:you tell	8MSH]OR
k:you thanks	DWDK_9K
k:you trial	"M~:"K,
k:you unless	BhJA6MI
k:you valid	HaY9A%I
k:you visit	7?KNaFa
k:you want	DKl??DN
k:you we	@TNZPBR
k:you week	W_V66RC
k:you within	:JE_f=I
k:you year	:aWQNIJ
ka	<ZWE>GO
kaap	SGA9YAN
kaap mutual	SGA9YAN
kaart	Hl>=*Z;
kaart ⏎	?f<IBC@
kaartje	@WMGDYK
kabel	FCP;NDa
kade	H=HRZZJ
kaffee	EQA@Q[O
kaffee und	K@DEV]I
kalender	7<<TV[M
kalenderjahr	Z>I@<F[
kamer	De>FVI9
kamp	Z9<=0=_
kan	^4_BAGQ
kan de	[E_K@NA
kan niet	dQB<7IO
kan ook	d?TI?MH
kan t	94kC=Y:
kan tot	Y"gUI3I
kann	^R7N?VT
kannst	A9<HkJ>
kans	QAaLCJ@
kantine	;:PBFBd
kanton	LQC==>a
kantoor	UQIW>DN
karim	aPE1J6X
karim ⏎	RKM;a?=
karoo	XHYXDT=
karte	7dECbP=
karte .	D=RWVHR
karte ist	BjEK@H8
karte ⏎	FbGGSF:
karten	@[UI@KI
kas	QRL:PDP
kassa	X[M7=X7
kasse	<60AH8q
kassel ⏎	UOQ:LTL
kassenwart	[9A=aG/
kassenwart ⏎	TB;BaJ;
kassenzeichen	v>@>4C6
kassenzeichen ⏎	p@BB4D;
kassierer	e?BAOF9
kater	[TE7S=C
kauf	fYBV2GC
kaufdatum	?h@?;<=
kaufprei	^BANK;;
kaufprei ¤	aJJ=QGL
kaufvertrag	eJN=AGK
kaution	OPAc>7,
kd	NXPWQ98
kd ⏎	S[H>YBB
keep	MeU.PFF
keep a	TcOIEJ;
keep it	QcFBI>E
keep the	RZOC@DT
keep this	+IEObR^
keep with	EkHH;A0
keep you	AlMU;>.
keep your	hNX4%UM
keeper	FQGDCHa
keepsafe	LTC@aK=
keer	hQA@T?5
keer ¤	c<IERJH
kehrung	a@A@8FW
kein	aHTB*VL
kein lastschriftmandat	fGFF@HD
kein sepa	nLMG5MH
keine	Dk;LMDL
keine kündigung	<PbK?J<
keinen	bVUF9H3
keith	=@aMF[O
keller	h?68;QT
kempen	aR?HPFE
kennel	QXM@OAN
kennzeichen	jO783@P
kenteken	@gD9N;N
kenteken r	=aGHYJC
kept	IaI3E-^
kept for	?fTI>J;
kerbrat	KXB7VRO
kerbrat ⏎	DL>@RX]
kerk	EN:>VZO
kerosene	JIL>aEJ
kerstbomen	A>@=@;g
kervella	GAVL?^?
kes	^CNRDa;
kessler	@@[C<[[
kettle	OAPMS7a
kev	8OW:ba>
kevin	YaTA<S5
key	HN<8]BW
keys	Gq@BXB9
keys .	9eJCXW4
keys are	PaOKAK;
keys on	;hD@=AN
kfz	X>OEOAR
kg	FY7TRR5
kg ¤	J2F3^YA
kg ⏎	XQ:^<P5
khatib	>LaJWLO
kia	@IZQ=aH
kia ora	8J[R@aH
kid	aVG;;:J
kids	7IR0KeM
kies	I^7;SAX
kijk	=?ZKG]@
kilo	/G[D=Ca
kilowattstunde	6Qf:=<F
kim	h?IC9DL
kind	FlAPL1;
kind :	iKLA?LF
kind regard	5SA=aGW
kind ⏎	An<>8A5
kinder	4UJBa>Q
kinderen	=RM75aS
kinderopvang	U9=<[A;
kindly	mIQET8-
kindly let	m<R>9I?
kindly pay	eGNNELI
kindly remit	bHNL@NK
kindly settle	kDID:JC
king	P8O:7bH
kiosk	<SU]CU8
kirti	_[IACE9
kirti mandir	_[IACE9
kit	J;KXURN
kita	LN@+a9M
kitchen	NI7AFfG
kitchen ⏎	?HD:7]Z
kl	oE>7'?Z
kl ⏎	bWCA9GK
klaar	R>MU;HY
klaar .	Y4JE2Sa
klant	RPJ;MSI
klant :	9GPYbNI
klant ⏎	Z/P5S9P
klantenservice	NAP=RFY
klantnummer	S<AQVFE
klantnummer ⏎	P@FJZFG
klasse	MMHOJ?W
klasse b	b=JBEKV
klavier	_RX8<@=
klein	fWGH9K:
kleine	=NaAP^+
kleine lettertj	PQKLZL?
kleingartenverein	RX8U2=L
kleingartenverein sonnenhang	J:Ba<DZ
klick	QPf<;G=
klinikum	PVF3aB8
klm	WQHE7G[
klm ⏎	SSLE8H]
kloofnek	VCH>VJU
kloofnek primary	WEI>WKQ
klopt	J@TWTJD
km	aHE@a.M
km h	eIH=I?H
km ⏎	]YP8R@)
knee	M:W9a<Q
knock	[[?K4X.
know .	a3PR>XP
know by	"BQ59Ox
know that	MJBAdEG
know where	K>RB<Ld
know you	LaFY<S5
know your	a9T@[L4
known	9[U^CLI
koffie	>aO@98U
kom	US=51VY
kom lang	P[;KG]8
komen	EL2P[O]
kommen	Z#n@<X?
kommen sie	E4^HFZS
kommt	GLQb@?L
kommt am	Z3KTGQK
komt	[VCN?IL
komt er	dPOE9IE
komt op	Z5WA@=T
konnten	]HIU=MG
konto	[(8tP>&
konto .	C=Cw;6,
konto ab	HFD6jD@
konto abbuchen	fNMK;NL
konto de	/CEOmKB
konto ein	PVa;OK<
konto ist	eBAANK;
konto ⏎	K;TU9J]
kontoauszug	97=7CDr
kontoauszug ⏎	@AAD8Hf
kontostand	a8=53D_
kontostand ⏎	Y;?:;F[
kontrolle	?1V5U9i
koper	[VK9KJF
kopie	T8V+X>S
kopie für	KFKC^M?
kort	J?E4ad.
kost	O<^3R5R
kost ¤	OMU9[<0
kosten	UI9aG5V
kosten daarvan	eMJM?OI
kosten te	aMJNENK
kosten ¤	WPDa=A2
kosten ⏎	ODGb7F6
kostenfrei	HCIGHCa
kostenlo	8L^HAQX
kostet	W@[,L'T
kowalchuk	FU:aaC%
kowalchuk ⏎	RZ??_:4
kowalski	X;Q:LDa
kowhai	H>]BGIa
kr	t@%KI""
kr ⏎	d'/OX,(
kraamzorg	DUYPWK7
kraan	aAVP9EB
kraftwerk	PW7FOF[
krankenkasse	?#CXb,P
krankenkasse ⏎	L>BZOBS
krankenversicherung	RBHN5I]
krant	6eMAUA4
kreditkarte	D^OBTE?
kreeg	DH@?eKW
krei	aYLJ@K;
krijg	IHCaNU1
krijg je	5KFaUV5
krijgen	Y@NP:FQ
krijgt	&^<p?XJ
krijgt daarover	E?OKQM^
krijgt een	j@H?AMA
krijgt nog	KFH_>MH
krijgt terug	=JLdCHH
krijgt u	0_KMTWM
krijgt van	Ce<R4DL
ks	QUO@PKM
ks jo	KXQHXK;
ksh	w(3WWR"
ksh .	X>H?aU6
ksh ⏎	h1=QLY)
kt	Ue<JHC4
kt ⏎	RbEEJE=
ktr	PJIE@K[
kuiper	J:Af9>I
kuiper ⏎	KAEh@@9
kulkarni	8=IaUHU
kun	YXDY>@E
kun je	YXDY>@E
kunde	ahF=@;,
kunde ⏎	VcP@6G4
kunden	K?LVWJT
kundenkonto	L@[IZM@
kundennummer	ENH:cFD
kundennummer ⏎	FPL:^GF
kundenservice	Z?aHNNB
kundin	>^SRAB<
kunnen	aKS@&AY
kunnen wij	U>JKDJZ
kunt	ITF3_RK
kunt de	E^Q=XD:
kunt u	H>D=c[M
kurs	[;BCVDC
kurz	Mh@;K@J
kv	LL@W0:T
kw	DIFROaH
kw ⏎	_BA[PI:
kwabena	?VFN?F_
kwam	TK7YGEW
kwartaal	K/[7fH6
kwartaal ¤	F;I@dKE
kwh	Xa>HOH9
kwh .	?_[B>Q5
kwh ¤	P=APSHW
kwh ⏎	aT:LS;;
kwijt	J:UR[H>
kwijtscheld	:FE@kLC
kwitantie	W>A9^I>
kx	KPORB:X
kx ⏎	:ENCNCc
kxd	U]IDKI?
können	ONZ9OKL
können .	F/j<<Z4
können den	K?TV=JW
können sie	DaL:^/J
können wir	bZ592EW
küche	VEH@2ZX
kündbar	9(w=J8-
kündbar bis	@1qE>@@
kündigen	mPY3+::
kündigen .	KTU?2CO
kündigen sie	/1zGE?6
kündigen wir	w8796H<
kündigt	@SPDQKU
kündigung	8Mb/^;=
kündigung .	RVGJWK=
kündigung bedarf	Mf;JCL:
kündigung bis	>8lG:G9
kündigung ist	+Q89]?[
kündigung läuft	H6jLFME
kündigung muss	I@eK>I:
kündigung möglich	J?cMGMK
kündigung nicht	>ZVL;M;
kündigung spätesten	H>dNGNG
kündigung vom	BcB=TI-
kündigung ⏎	Y;?AbMA
kündigungsfrist	?AcDGAO
kündigungsfrist :	O<aLDKS
kündigungstermin	:7fCIB>
kündigungstermin :	>8hC:B?
kč	a%)KG(P
kč ⏎	O*.QU-V
l	<KFJS?j
l .	?MPaJQJ
l febbraio	V>V>PJV
l x	aWL?BCP
l ¤	V8B5a=6
l ⏎	QE6I99i
l'a	=NIDSH_
l'abbiamo	;TW>S@P
l'abbonamento	TFX6W3D
l'abonnement	U?c@8S4
l'accueil	afEE6FF
l'acte	[FES>T=
l'addebito	V7X>YF7
l'agence	FdGGKF<
l'an prochain	aXBI>IP
l'anno	R>aHNIE
l'année	M<XPBUT
l'année ⏎	WRJB9FW
l'app	F[G@RGR
l'appli	]LFFVJ<
l'argent	cDZ<>F<
l'article	I@aNVN@
l'assemblea	B?VF[KR
l'assemblée	T=FQ:>]
l'assemblée générale	U?HR;?Z
l'assicurazione	fEKI9JG
l'assurance	cZAD<KA
l'attestation	?[IBNDZ
l'autorisation	RC?DVIT
l'avance	bAfE=J4
l'avance .	OF_JSL>
l'avis	E>P<]JW
l'avoir	TWE]BF=
l'eau	KNWC9Ba
l'eau sera	JFIGFEa
l'enfant	eTCH>FE
l'entrée	QX=F>TT
l'ha	<5aCaHK
l'hiver	CKZ?QRP
l'ho	c4J>YC5
l'importo	;BCiLG<
l'importo entro	eLKF=NH
l'importo sarà	6IHa^KF
l'iscrizione	UVSJAH>
l'ordre	eY@<5FK
l'ordre de	jGHF;KC
l'ufficio	KNZ_7G:
l'ultima	P[?JALW
l'échéance	OQT;[C/
l'échéance .	WUPBDM@
l'écrire	A=mLEND
l'équipe	@RZR=9W
l'équipe de	?MWC@Ea
l'état	FKC[<E]
l'état des	FVEaFJA
l'étude	]9>JROG
la	XTI;QCa
la administración	a@RJCMO
la app	XJa>;F9
la aseguradora	S[G@SJD
la baja	>MiOQF(
la barrière	D]PJGI@
la boîte	^UW@8F<
la caisse	S<a3_T0
la caldera	>UTHYK?
la calle	CWDIQ@Z
la cantidad	?FH:jH5
la carta	DQD9aCP
la carte	XYDY1=D
la casa	Gi3A6F]
la cláusula	HCaOMOI
la cobertura	_KPNFJ<
la compañía	T@MRGNT
la comunidad	j;TB9IK
la consommation	N=fOLNF
la copertura	_:RLDNG
la cotisation	h;_E4G9
la cuenta	[=N^;?J
la cuota	^>^EGBD
la date	PDO@SPV
la de	TSMGYF8
la dernière	LZWI@J?
la derrama	LCABfK2
la deuda	[E=IRLT
la deuxième	a>BCWY8
la devolución	ABOaUK:
la disdetta	@OfDEH2
la domanda	@Q;=@Bb
la duración	Hh<GKK9
la empresa	VEUMUN?
la encina	X;MDKKX
la factura	JALbKCL
la facture	VE_/QBB
la fattura	V2[8WG6
la feuille	[VTFCG=
la fianza	Ea?V4CK
la fin	TMcE;J>
la formule	=fFKEU=
la fornitura	mHGD<LG
la galette	]NQB:YB
la garantie	GaEIKUA
la garanzia	<ZJA1Kb
la gare	N3TC[HR
la hora	Q;RaDMH
la informiamo	<W[NDNC
la invitiamo	oICL4NJ
la invito	aMJKGNK
la junta	a;?;ZFI
la lettre	@GQaIDW
la ley	m=HH:N@
la ligne	D?>C_IY
la linea	HYHDYI?
la lista	SWHX:DI
la location	OcFEAL;
la línea	c;C;JFM
la macchina	Q>CIUK_
la mairie	EAQA<Ae
la mano	>7Q_aI<
la matrícula	V_?X8G>
la mensualidad	F@M[[L>
la misma	B[>^7IX
la mitad	[VRJJN<
la mutuelle	^gAB;G9
la même	KAXE]L?
la notification	dMDMFOH
la nouvelle	ERW>J^9
la oficina	>^HY=HF
la otra	W8fKKNE
la piscina	H^JFTJ=
la place	FP]A5ZC
la plaza	OE[>@F[
la police	_FQM@NI
la polizza	aDb9<B1
la porte	@DLF^KT
la poste	aLXH:MC
la potenza	eKDLDKK
la preghiamo	cPG<QJ8
la première	Va.=RAX
la presente	S:K^JHO
la prima	RSIMUL<
la primera	a4a;9P8
la prochaine	aa:FBKL
la prossima	T5^Z;K=
la prova	6OfCE;9
la présente	cIGEJT9
la próxima	EIdFNLJ
la période	=>gVVK;
la póliza	^OVB2F=
la quota	d1IPKBF
la rata	C76[]D:
la reconduction	O;eLBJ?
la remise	O>DD[J_
la renouveler	BaSKEF3
la renovación	2@nG=C7
la renta	2JW9aCW
la revisión	IaNIWI>
la réception	Q<[G7Ja
la résiliation	YBEFWB?
la saison	CJgH?IG
la scuola	<^QH=F7
la seconda	W;>FTLY
la sede	>86TWIe
la segreteria	CMhDRD2
la semana	@;eKLIS
la serrure	IXGI[K<
la sierra	A<SAZJY
la signature	bBDAVM5
la siguiente	?<fEUH:
la solicitud	<]D]:JM
la somma	Q:>iF=,
la somme	E<AZaC6
la source	4FIa2J^
la sra	I?PASZP
la sua	FXBZO6L
la suite	HVaCSE6
la suma	aDTGGNB
la suscripción	BZZKDJ?
la suspension	aKLIEME
la suspensión	cNJHFNF
la tarjeta	KHX8QI[
la temporada	7RhGAK2
la tienda	aG?9V[8
la trésorière	KHLFaKA
la vega	OR@[<LV
la venta	9bHT>MN
la visita	T[RG<M=
la voiture	;YKJ]LG
la vôtre	H?JD@Hc
la web	N:aFNKU
la última	F]EaEJ=
laat	>JaH<:X
laat het	1OaXKC9
laat weten	?R_GEM;
laatst	LHY[JM@
laatste	CX_BJI@
laatste dag	-]]2SX*
laatste op	LFbVB?;
laattijdige	YIWL<NH
laattijdige betal	YIWL<NH
lab	QVJG7BX
label	VZK@Q=L
labor	A?Q2Z7b
laboratoire	U<H9R@W
laboratorio	PI:3U;[
laboratory	[?MG3Lb
labour hrs	aFLBQJ?
lac	@^QY@=I
lacombe	aLUR5IF
ladder	HJOaMT=
ladi	WO@A5SN
ladle	:bR@>^4
lado	3Q[ISGS
lads	^7>:O7^
lady	V=QGYS=
lag	@4BPaUS
lage	UFNW6I[
lago	V;_:JAO
lago ⏎	UHTHXL?
laisser	9?Z?TLa
laissez	@AYLZTQ
lake	XN>2MOS
lakeshore	PCJ>U@[
lakeside	5K?7SdT
lakshmi	bAFKIT;
lamal	GJGUaN>
lamb	QT@95YN
lambert	VKL<VFI
lambrecht	a;LKVI<
lambrecht ⏎	U?JOaJ?
lamp	O5Ua+XR
lamp ⏎	O8Uc;DR
lampada	TD[IRH@
lampade	]LXG:M?
land	AN7VQ7^
landkrei	Ed;7a;D
landlord	.j4_P8C
landlord :	;eEDWIC
landlord gas	GqJCFJ&
landlord may	G9ROMNa
landlord's	FhB;6@J
lane	CDK99Ev
lane allotment	AOAF2Jg
lane primary	ABLJSJa
lane surgery	B@KJIIc
lane ⏎	PRIE%9d
lang	F[N?:cA
lang .	PYDXIM>
lange	DdGCSH5
langer	C0gA@I[
langer dan	?>[BHJ^
lantern	3Q;<V]O
laps	b[KIBU"
laps on	]YO>QL,
lapse	Ce:6@AI
lapse on	JOE@XIQ
laptop	KF]6?d0
larch	6^=N[MQ
large	Q6BE;Y^
larkfield	TR[SW;/
larkmobile	BCFQWZ1
larkmobile ⏎	BCFQWZ1
larkspur	O=?C^ZC
las	JNOAFBd
las :	6_F=G@a
las clas	I<EXNJ[
las cuota	^AEB4K]
las h	NSWX9FH
las misma	COaMLN>
las molestia	B?BTWKa
las obra	NW:JVKV
las part	K2kKON<
lascia	=PcKFK?
lasciare	:XSGCGL
lassen .	:SJ[BLW
lassen sie	TQQC@DR
last	OYI.WFO
last .	6^>BNf4
last chance	KM^C6Z5
last date	u4@335M
last day	7LLVXZL
last days	ZcGE>E;
last lesson	Na;ECBW
last of	>^YDWI6
last on	T?J@aG6
last one	XVP8R0>
last payment	gBJL>Y8
last three	ZaGMJM;
last time	RCA6XJW
last two	W^@AGE>
last until	6dQA86K
last visit	Y^@FAKJ
last will	9>JFEJj
last year	eJH2P7O
last year's	F]>?44[
laste	mCI93J>
lastschrift	A+8)y:L
lastschrift ⏎	8CLCmIC
lastschriftmandat	j@?=HD?
lastschriftmandat erteilen	aONMCON
lastschriftverfahren	M<FGaJ>
late	^,FL?W[
late .	aBDa3NI
late charge	XQLK:MZ
late fee	IJD@aa;
late payment	aFRKOE8
laten	Ad;E_FA
laten weten	WY?KIMV
later	aCjM4:?
later .	PXEIK?R
later is	RKWD9HX
later than	d4iT+D<
latest	f"OK9XF
latest .	g.Rc*2>
latest by	ZG;CAIW
laufende	;WaG?L2
laufzeit	8a[9FIC
laufzeit :	HaV?A@C
laufzeit bis	;[TITE<
laufzeit monate	>WOMFZ?
laufzeit ⏎	J@dOFOD
laufzeitende	F8jKAFB
launch	U>V>L^:
laundry	9WDN?Dd
lausanne	G^U>YH8
laut	M:TXT@N
lave	@a8<Q]6
lave linge	;jDE<EB
lavoie	L^Q>PKC
lavorativi	MFeMCMC
lavori	NQE2?La
lavoro	XI87LAZ
law	S]KR/<M
law ⏎	PELa@J=
lawn	0RX5dSO
lawn care	;Ba=RR[
laws	a=SEJMQ
lawyer	HCQEEb8
lb	=eKGRF<
ld	E@K@^A_
le .	YLRc>E,
le :	FaMLG@M
le août	W^KC>IB
le au	fEC@?IA
le avant	R;]^A67
le avril	=POW>KY
le bail	LNfD?G2
le box	7eRB@J?
le bulletin	Va8<aJ8
le bureau	LMKJ^L@
le certificat	QY>CEIS
le chiavi	Q[G@QK?
le chiediamo	dHOC;ME
le cobrará	=:H[OHa
le comité	JB]W?KH
le compte	R<?Y[A0
le comunicamo	VQ>Y@KU
le contrat	QBlRKG)
le copie	@RHHFJa
le corresponde	@BMcOI>
le damo	EX7c@G<
le devolveremo	<YHaBJ>
le dimanche	=?X@BcJ
le dossier	e?>>AFU
le décembre	NCBVQ3_
le délai	L>HXVLU
le er	a(H,T@f
le et	UGOP:J[
le faire	E@WMEOa
le fatture	XTPU=NF
le formulaire	d^?B=E<
le février	GNS@LZN
le ho	^Z>EIM<
le informamo	MO77ZFX
le janvier	LK@SRIV
le jeudi	IMHNMb9
le juillet	WOWA6=Y
le juin	?McC=FS
le le	FTLH_I;
le locataire	[Fa<DJE
le logement	C:]JUM[
le loyer	eJR@1HJ
le lundi	WN]J>W;
le magnolie	W@VJCLR
le mardi	JLP@N8^
le mars	FaPB7<V
le mois	GOKaGL>
le monde	GOUKVV>
le montant	e;LCJJM
le nous	9]XU?H?
le nouveau	L?LKXLX
le novembre	a6@VC?K
le numéro	ac=I?K>
le nuove	Z@VJRJD
le octobre	TLIR;VS
le par	<VD5fFY
le petit	:KaD<IS
le premier	H=R^@V@
le prix	M=fOLNK
le prochain	;CRYQJU
le préavi	;:dJFHL
le prélèvement	hE@9ID:
le recuerdo	P^MKOM9
le renouvellement	@?kI?G=
le ricordiamo	UXMS?KC
le rogamo	qVFE/L@
le règlement	jCT<<G?
le samedi	Z<DHVZC
le sarà	7ESg?M>
le septembre	QA=HXIY
le service	TcD=4CX
le solde	lF>DMH?
le sur	<HEDFj>
le terme	?C^HZKH
le trésorier	E>BAaGU
le verrà	=HNaTLI
le virement	>FIi=KF
le ¤	SBF3VES
le à	RJVRO8J
le ⏎	PZDNL:L
lead	V6JDO^G
lead to	MDL@9aG
leaf	HME:QL[
leaflet	C8KTEi;
league	YIH>[N6
leak	F[?T^7A
learn	A3L=LfM
lease	&{^)?19
lease begin	RW9G>B[
lease ends	?XaL?K/
lease is	OaQDAK;
lease of	?XBHaIV
lease renew	F4QONNa
lease ⏎	:[BJFJ]
least	R=hE@LQ
least days	Z?dK@LM
leav	P=LRUTJ
leav .	NWTFUK8
leav us	K/XWJFY
leav your	kBC-P<0
leave	GIgSG'T
leave .	DPd75;^
leave at	C9GF[Gc
leave begin	?8He>EQ
leave it	p@?P?4?
leave the	H:c9BUT
leave us	47bdQ>9
leave your	1EL9h@[
leaver	@Y[UIL?
leclerc	aVX0F9A
leclerc luc	_QFG;JP
leclerc ⏎	MVR@Z?<
lecteur	EVRSN=L
lectura	LJ@XOAZ
lectura actual	dMNIANL
lectura anterior	bMNIBOM
lecture	9NK>BDf
ledenvergader	aE>I@MS
ledger	J@CBeB3
ledna	I?E>cF:
ledna ⏎	I?E>cF:
lee	Q8P;GKa
leed	J]IEO5X
leeg	Bb?JHMM
leer	URRC>WB
leest	@]VGAF8
left	:tDTMH0
left .	9_K0S^)
left :	@eVIE26
left after	RXB><@W
left for	f=S5EKT
left in	Z3]@FDX
left of	GB^GC@[
left on	4kBSN;1
left over	26EaYIX
left the	VUM;XD8
left to	2CT<b=b
left us	5aI[EH:
left ¤	bBPV5L=
left ⏎	Pu2O05-
legal	RCPG+][
legale	f/L<QDP
legen	-_c>7T2
legen .	;U_HFI=
legen wir	6ZaB<X9
legge	UN]L@LE
leggen	X>ADFc9
lei	NRCZH;S
lei per	M=DIdKD
leid	8BFbSEO
leider	bb9R/;L
leider nicht	HaHU4=K
leistung	m:5DHHR
leisure	ALX?W>W
leisure centre	I;ZANC^
lekker	<FTXXLA
lemon	CCWW==Y
lena	Oh>S8A5
lend	9k?U:;Q
lendemain	L@]MBJV
lender	FXE?8Fa
lening	VJ?.17]
lent	ZK<T?ZE
lenz	RDMBD@X
leo	e;VP7=B
leonie	A=EF7Fi
leopold	:_Qa9GG
lerato	X^KCPI:
les	a:B@WRQ
les compt	TU;[;<9
les deux	UZBY>V6
les factur	CHaLEMV
les fond	THREXC@
les frai	JO<:0j8
les jour	_?MSDTL
les parent	IHQMaM8
les pièc	bBNDDKF
les tilleul	[:LD8I^
les ¤	f4/XV9"
lesen	?DRPBa>
lesen sie	F@UXFWE
leserservice	AZP@@X?
leserservice ⏎	H;eKJII
lesgeld	9PaJXJ7
less	E:S]Qd3
less %	;AQG_[D
less than	=PaY7PL
lesse	LTP[DL?
lessen	QSU@PSD
lesson	QD]&CdH
lesson :	bERB@E=
let	RYOC<?T
let it	SKW418d
let me	?XOMRRR
let op	XMI>6c;
let the	KMKQ]=B
let us	^NWP%CL
let you	JhD=Z99
let's	lSE@?A5
letra	aWPM;MF
lets	4pNOO62
lets you	;e[DA?6
lett	4c9C_@A
lett us	@OEIZKQ
letter	R5E-mBa
letter .	e=?+GM[
letter is	>9aO_HE
letter of	87A<mAW
letter with	O?FZ?J]
letter ⏎	L=J9[YN
lettertj	PQKLZL?
letting	IX7YV<>
lettre	D6sMQO)
lettre recommandée	U;gHHL;
lettura	R;A8E;k
lettura contatori	>AKJGKc
letzte	a[F7DCH
letzte frist	_<A>4IY
letzte mahnung	bG=KRLB
letzten	KV<@WFW
letzter	CSb05Z?
letzter tag	6Da@<aH
leuk	@X9@[Db
leur	AYX;VBN
levante	W->2I?e
level	LXUN0.Z
lever	ES;]=X;
levi	VGW9TDL
levy	i659[CB
levy for	d=D;T<=
levy ¤	[VD>O@B
levée	1BDUOJg
ley	fJEHOM;
lezer	S9M=^E5
lezioni	d)_=CBC
lezioni di	i3@>EE@
lf	N^IHKJ@
lg	cV<P:;5
li	G8,ae3C
liability	V[T=QA9
liability ¤	?]YLJNC
liable	l8^=7E7
liberale	6JQOdG>
libero	7HP@J?f
libero ⏎	A=BENFc
librairie	=K>Wa<D
librari	QNE:P:Y
library	RC.<M:j
library ⏎	[CB@D4Z
libre	.NG:7Xg
libreta	^KEDZC6
libretto	:<YC:Ag
libro	;MDBKCh
licenc	:_WKZI9
licence	ShW4FG+
licence fee	aP@BNIC
licence for	BdPLHH?
licence is	]MLE6;S
licence no	Z?CHXFY
licence number	[KHW?GP
licence renewal	a^BKAM=
licence ⏎	a^:;PN#
licencia	;dT?HCE
licencia de	=a[D>E;
licens	]SA=Q<F
licens ⏎	XN@BMBS
license	Uf?A5X:
license ⏎	GmHHEE1
licentie	9WcGEI9
licenza	:aaE;AA
licht	W<E3XEU
lichtbild	?l<DDJ7
lid	_N^5GN(
lid .	RAbNKND
lidmaatschap	Q8oK=J2
lidnummer	HZVC7V<
lidnummer ⏎	HZVC7V<
lieb	QEED^H@
liebe	REE]O(Q
liebe eltern	XLS3KBP
liebe familie	TMMWNC@
liebe frau	PbMW&?C
liebe mitglieder	Y@<IaK:
lieber	CaIbK7,
lieber herr	Nb8[EA:
lieferschein	=49i-7K
lieferschein ⏎	869i-7K
lieferung	R,T^>Z>
liegen	OOLZ:[B
liegt	VQPN2FW
liegt bei	dJNH.A[
liegt nicht	dIJF>ME
lien	aHJ6+TV
lies	@DMKeNC
lieu	?CG?fXN
lieu de	9[HOJa7
lieu le	L<X@b7D
lieux	DaA_CI?
lieve	84NCZCg
liever	RRk@->*
liever in	dNIKCNM
liever niet	<LgE?E9
life	1G.cERc
life .	C/DKGRn
life assur	>UFVNJR
life assurance	N=IIRNY
life cover	aaAC:H;
life ⏎	>^:PFRN
lifeboat	1@IUZCd
lift	a"M&PJg
lift a	X-YAX@U
lift maintenance	M<fONN>
lift out	O=CCVGY
light	WKC;GZO
lighthouse	RJZ;W>M
lign	O]SLDJ=
ligne	TKHCH1]
ligne .	[7[VOC6
ligne ⏎	aIFDBJT
ligt	D6NaE;T
ligt klaar	UJ8^BGM
lijst	VWSBVE7
like	QAZ&CMg
like .	J618-an
like a	/a-@aYR
like it	[>];S6T
like the	X1d^:D4
like to	BN_8/@a
like you	=aZITG8
like your	T1XFE[S
lim	QHVIN>V
lima	ONIb2;G
limit	MaP=0aF
limit .	TNE93aL
limit ¤	DXK<[LR
limite	YRVEOD'
limite :	Q]CAOG>
limite de	U;YPS?5
limpieza	i2I9J<P
linde	YS;K>A^
linde ⏎	X<?RCE_
linden	?NFT@aB
lindenau	[@AU<L[
lindenhof	bKA9QDG
lindenstraße	A;ADDFf
lindenweg	;?<UfDG
lindenweg ⏎	@EEWaE<
lindgren	;:KS>Eg
lindner	V:FSUA7
lindqvist	VFO3STM
lindqvist ⏎	=MJ=gIU
line	C[9=GRa
line is	NQ9XDHU
line ⏎	@[?:A8a
linea	Va1/GCP
linea ⏎	aPA>@DV
ling	?bL[CD<
linge	MeF??KL
linie	R??EPXS
link	G4HB4uR
link .	LYXB3a8
link ⏎	N=XLLFU
lion	EA?;9Qh
liquidación	bG;Y?Q?
liquidación de	a:<UDSG
lisbon	D=FR[:Z
list	S<Q&[JX
list .	RAX=bE8
list for	N04>X4m
list of	8ZN=?Bb
list ⏎	B@DD<Pb
lista de	P];KFMT
liste	DeMB;EI
listino	gHXC?J8
listo	^KUG@LC
listo .	aLPHALD
listopada	iMOB;OE
litoral	Q_@O3AG
litr	W@G9XRG
litr ⏎	XBKPPD;
litre	^IN<=WR
little	P?<O:Hb
little acorn	K7AQS;]
littoral	B<6XW]W
littoral ⏎	GA8GZV]
living	1@Ob8^S
livraison	;0LbDWI
livraison ⏎	4:GhV;>
livret	7BH62:n
livré le	ZQIN8=P
lizenz	;bY<???
liège ⏎	<aZFNJE
llamada	^>[H@KD
llame	IXK@MAS
llav	<a@aNJG
llave	SPMaEH?
llc	UZEL)RK
llc ⏎	RTHK2UM
llega	;Sa]99A
llegada	5PK>bFa
llegado	W=aMFM@
lleva	AZYL6UA
lleve	]I=DQCQ
lli	<SSAbG>
lm	B^>C]G9
lm ⏎	A]?HZH@
ln	@XLHCJZ
lo	MZSWT=2
lo contrario	U-c:JKR
lo de	S8XW9GP
lo dica	0WWB=?O
lo hace	aVELBOA
lo que	PaBQMF=
lo sportello	BTMV?LU
lo stesso	L@VLXKE
load	Z1a^7BN
loan	BO5=UNa
loan a	HZH;VF>
loan number	RSND@MW
loan ⏎	TGJZQ:A
local	AL>:NbY
locale	PSF>[AG
locataire	S[ZNA>1
locataire :	aQWI6K?
location	YhP84?9
location :	JbJKAHM
location du	fRID6M;
locatore	FaKICLC
locazione	<iIH@K9
lock	WaL'YP+
lock in	JaN>:a/
lock up	SCC>YO:
locker	LaN3a>/
lockridge	]l7Q'+>
lodg	[6=SUU7
lodg by	p@B;HG;
lodge	Ka<XS/A
loft	I>>MS[U
loft ⏎	MJLUWM>
log	U_J=I>C
log in	UaK@JC5
logement	PMQMQ=M
logement :	a=UX@LA
logistic	>5JZPHZ
lohn	BV<N<C^
lohnabrechnung	?AGfE@=
lohnsteuer	,0;i5;Y
lohnsteuer ⏎	6?HVAEY
loi	cKSFGL@
loire	X6LAaDR
loket	bUHS/F?
lomax	GCT>GJf
london	@UQ?bBD
lone	MUAVP[6
long	LVG-OJX
long .	Bk<LFF;
long as	HFW;X6^
long term	N@MJCLc
longer	Hh@AaE2
longer .	G_D<ZCC
longer be	JdFMKK<
look	KX8WC<V
look after	LfLLMB8
look again	?=KNXHa
look at	6a;XICT
look for	JYI^9HF
look forward	VNLJ7Da
look out	X:Gc7I<
loon	d?E^8H7
loonheff	9=Fa=EP
loonheff ⏎	=>GZ@HR
loonstrook	CC@bMB4
loop	NQKG>RW
loopt	:lX6=L:
loopt af	;v@;.@%
loopt de	_?QOKOI
loopt het	@8jMGKC
loopt t	=;L?Y_1
loopt tot	IfRK>BC
looptijd	-cf@CD0
lopen	IOO@]LC
lopende	>/vK@L8
lordo	07Xo:CA
lordo ⏎	?HVaFJ=
loredana	R[<ECHT
lorraine	SBI<ULT
lorry	RU?;NDT
lors	CCS]<AW
lorusso	WCQZ@H?
los cinco	MMQ^>G?
los interes	ZWUC<H=
los primero	@LRFUVS
los que	I<bKNLS
los recibo	W>FG^J9
los vecino	OA@FOKa
los ¤	e@;?TD8
lose	?Q:KQ3c
lose you	=]C?]D7
loss of	R<YJEJa
lost	@xM.?;G
lost .	Yk93D7-
lost property	R=W?ELY
lot	b9TBVL8
lot .	KJ>S8cB
lot ⏎	^ET4R7G
lots	k1;H/XC
lotte	ZWRB9DJ
lou	H1U9^7b
loup	L?KF>Dd
love to	[IK=?^6
lovelace	@iAH7LA
lovelace ⏎	@iAH7LA
lovely	aDMJ]:A
lover	:1GA@p7
low	P2IWCQ[
lower	VO]R6KF
lowther	?ZLa>DK
loyer	UTL(TQB
loyer de	b,R6UC>
loyer ⏎	G;E@cJD
loïc	SaTK@E;
lp	3SI^KBU
lp ⏎	4RIaFBW
lr	UcFDJH9
lr kxd	U]IDKI?
ls	^[G<TGG
lsv	L9M/fA6
lt	]dAH9H<
ltd	MET_S?F
ltd .	SNO>YEJ
ltd payslip	@HMgLK?
ltd ⏎	R@JgPBB
ltda	DNX?;L_
luc	cF^@>><
luc ⏎	g8NQ=I=
luca	E_NKN=L
luca ⏎	?ZYJ:IQ
luce	V[IGR:6
lucia	;EMXZMZ
luck	49IcZCR
lucky	8DLRCg;
luego	VBaT4B>
lugano	ZHXB5EU
lugano ⏎	ZHXB5EU
lugar	^_CA4EH
luglio	<bN@3@S
lugo	O^?JJFE
lui	AHaUX=G
luis	DT8[TGO
lukt	bHLKAMD
lumen	HYAaNJ9
lump	B6>cW>O
lun	CKIDWAa
luna	Sj8?4;K
lunch	79?41[s
lunch ¤	@KN?;eA
lund	;N@;UTa
lund ⏎	DAGAXGa
lundi	LFaOEPL
lune	VEZI*;[
lune a	MQKX=HS
lune de	]8^84AU
lunedì	FIR7?W[
lunedì gennaio	LJ_E;GU
lupita	XCXJ<BZ
lust	=PXX<GT
luz	JS@LFJ_
luz del	TCOZ7HX
luz ⏎	SDKE;M[
lycée	D@EUaDV
lyle	J=MC[VQ
lyon	2QF]U?_
là	V6[>GRT
là .	Y5JQC[P
länger	OMU[7LM
länger als	RTL]<N<
längsten	[YI:;CQ
längsten .	iLDCBLG
läuft	5jY9GD=
läuft am	R^J<PAB
läuft bis	<JaI@GK
läuft der	NGcJ=LA
léa	JFU@UDT
légal	aNUH;MH
lì	lU3IOI@
límite	_QS8@EK
límite de	WSL>FKS
línea	O1:M[8a
línea ⏎	?8=NY=a
líquido	48Eo/?J
líquido a	<@H[?FS
líquido ¤	<CKh>G9
löschen	><UFUKa
m .	JSAG]=S
m :	aMeD8F7
m december	M7:^3_7
m februari	11KYUXU
m januari	:HR=AaT
m n	JNR;aHE
m pesa	S<DdU;4
m ¤	N7NEZCX
m ⏎	JaKY2FL
ma	[1H7BDe
ma part	aIHMJMH
maak	|R0?%@=
maak het	u?>6/G<
maakt	k<G==BR
maakt u	bGKGHKD
maand .	=KOaILP
maand van	M6gJDI;
maand voor	BTaOJK<
maandag	O<a?JTN
maandag januari	LMX@PV>
maandelijkse	=CES<Ia
maanden	PcQ7HT7
maanden .	RIZD@UL
maanden en	Pa?HOL>
maanden na	aCQOCOK
maanden voor	L2MJ^]7
maanden vooraf	a<ONINH
maanden ⏎	ReA96CM
maar	e4BQZ>?
maart	FJYN:I^
maart .	=QNGMWW
maart en	aM]F9H:
maart ¤	UCIY<U@
maart ⏎	NaFO<4V
maas	<=QA>Xb
maat	43HnN@<
mabel	FX=AaEB
mac	<aW@<FP
macchina	N<JHSK]
machen	1mYK3?'
machen wir	@k5E?E<
machine	2aD=J5^
macht	nOX.0?0
machtig	d?F=QI:
madam	CkHP<a-
madam ⏎	OVLS>^8
madame	EV@RMKW
madame nos	PQ?HZNQ
madame ⏎	AX:XVBK
made	@I3]VJZ
made .	Y?G8SAR
made by	LCL_6KR
made for	<NSRXVJ
made on	4WAXX>X
made the	YUIB]H5
made to	F=AHDUX
madrid	PZ?99I[
maes	KQHOaB7
maestra	Q>LD?CY
maestro	F^MWNC;
mag	Wl6FU;2
mag .	aYAP3D?
mag u	@cNHUJ9
magasin	DET9?Z_
magazine	ZFX?X>,
magazine ⏎	a:XDLG8
maggio	ITZ9DQL
maggio .	TT[CJD4
maggio ⏎	CBNF<[a
magister	]aHEIM>
magistrat	[@C=Y?K
magistrat court	S;E@aCN
magnolie	W@VJCLR
mahnbescheid	fIKF?KG
mahnkosten	TD9GcM=
mahnung	f;1<dG6
mahnung und	aKCNGOM
mahnung vom	HGAAeJ?
mahnung ⏎	jGCIBJD
mahnungen	hJFIBMG
mai	HNKG?O^
mai .	JKR>QIX
mai ¤	NIF[JE>
mai ⏎	8aCB@ON
mail	FXajAF(
mail .	TFaWS?9
mail a	SSJOaK6
mail by	;?GbQBI
mail genügt	ABeLIMG
mail it	U>D^7DG
mail to	h-R8NB^
mail you	2IKf5I_
mail ⏎	P];aS9+
mailbox	ScEY@E9
mailtje	UPVI@HG
main	RHO4GLa
main d'œuvre	[YGDGS;
main in	J@IMKIe
main st	aQNDGGI
main ⏎	CEFCGIb
maintain	_3G:SCT
maintain sufficient	^>I;TDA
maintenance	l2ZK%6Q
maintenance bill	aLNNEPF
maintenant	>aNKME:
mairie	GMKCR3b
mairie de	IRJIW9U
mais	[GV@H<Q
maison	WD>R3eD
majoration	FJI?WaD
make	mO@>AFH
make a	Od@BI>8
make check	jNOE@OE
make it	a;HT9QH
make model	GdNKHN>
make payment	cKOK@LG
make sure	cOL;Q@2
make your	f?GC=EW
make ¤	UAHTVB=
maken	Q26c:<]
maken .	a>K6QDV
maker	/^J9Qa7
making	DSI>;bH
mal	SAaVUC&
malabar	?XC=CJV
maladie	ESON[G;
malati	WDCWSL<
male	Q?MS8Hc
malerbetrieb	UBIUTC<
malgré	hA?F8KQ
malgré nos	_CDK?MU
mama	e85X07O
mamani	YTSL1CJ
mamani ⏎	^AHTEL=
mamá	V=VI:IU
man	^*NK%S]
man .	[@FCB>a
manage	gOH@:GE
management	WSE=NKS
management ⏎	a[=L4U<
manager	=OSKQTV
manager ⏎	KRZURM9
manca	QVS;KBM
mancano	o;7F?G=
mancanza	OQ[H9MQ
mancanza di	G=fNGOJ
mancato	a<]H;MD
manda	W9H[@FP
mandamo	Y=BXWI:
mandar	U]F8AMS
mandat	Z9F,aM*
mandate	8HA4jBP
mandi	LGW[;KE
mandiamo	YTQK?KH
mandir	gWE?AB2
mandir college	_[IACE9
mando	NK_M2Z7
manifiesta	I?ZNYOJ
mano	ITGOU^4
mano de	YMQ;XA:
manon	K?aZ@@?
manor	Y;KDB[G
manque	g*)X"9Z
manque toujour	lAADAJ@
manteaux	GHHCVc9
mantenimiento	WN[@NF5
mantenimiento de	N<YJWKB
mantiene	>FWJWMW
manufacture	h:FC:;[
manufacturer	;JLFMGd
manufacturer's	ARFDDa?
manutenzione	?S_D;RJ
many	BID'VRc
many thank	P=OBXDN
map	?UQLDLV
maple	^VS2ENE
maple harbour	XUDD<VQ
mar	WU828N_
mar :	;UDG=H]
mar ¤	QHMSVE@
mar ⏎	Re3/EPG
marca	MUU5ODP
march	KaQ<1Ua
march !	EX;794a
march .	Daa>?TH
march :	KA=5L=h
march ;	GDYV8=a
march and	;SaJFh6
march at	Y8dH-5T
march for	=E[FETQ
march if	X4UHD?b
march is	5K@:iAM
march or	IH?9>?h
march so	XEOX;DL
march the	LV@W<Y:
march to	WV=35SV
march unles	^d;9?A0
march will	ZGDXGX9
march ¤	Y8I[MG4
march ⏎	BgD.BDa
marchetti	TRE;YAI
marchetti ⏎	PMG>]HI
marché	27V9]8g
marco	ASG?>Fc
marco ⏎	BUFB7Id
marcu	TEQEE6a
marcu ⏎	ET[F[H5
mardi	K@Z8=-h
mardi janvier	O3a@8<d
margaret	Tf0B]'8
margaret kowalchuk	;WN@cLH
margaret ⏎	FSGZY@5
marguerite	GPG;eF?
maria	EWB9[<S
marina	BJW=-]]
marina ⏎	^EEJ@E[
marine	6^FQ;G_
marisol	Li=K:JJ
marisol ochoa	;hCAGAJ
marisol's	R[J]D;@
marisol's cake	N[J]H;@
maritime	Sa==<BU
mark	>WRW7BY
market	IUXTQU6
market ⏎	a>E;>UC
markt	@LTNGYO
markt ⏎	IOL?Q=X
marktgemeinde	OQMQ9EZ
marktgemeinde st	WVVF@JL
marktplatz	<;LTPX]
marktplatz ⏎	G:@GTKd
marlo	W?Y=M@R
marri	1AATABn
marriage	J5H6]Ab
mars	JJWS14X
mars .	LR_@FAH
mars au	@OJBACb
mars et	VD[WL?3
mars h	X@SEBKT
mars kr	O49h0=5
mars à	VGZK>IN
mars ⏎	SHJ?Q8Z
marsh ⏎	GSZW;BL
mart	T,Pg6PC
mart de	)CO^E>c
marta	]V<NL9J
martedì	]LJ/GNS
martedì gennaio	TRU@Q=D
martin	5L_S7=e
marzo	AKO<DBm
marzo .	7YT3_MB
marzo al	QFWJ?JZ
marzo de	<WLKI6]
marzo e	;ELK=Ja
marzo si	b>WLCMF
marzo ¤	X:Qa4DN
marzo ⏎	CL?DVYW
maschinell	I:YaIIL
maschinell erstellt	I:YaIIL
mascota	H^RDQF=
mason	gLNB>KE
massage	1gC>?]1
massimo	VQ_G?K=
master	]:T@TA6
mastercard	E4I:p@3
mat	@G?YYNY
mat .	>L>[aAU
match	P-@aUDJ
mate	SE8;NWY
mateo	X^K5G>D
material	RC=PIWQ
material .	YSNW>G>
material ¤	RGMR8?]
maternity	<U@m1?<
maternity pay	84Hj;CO
math	8;9L)am
math :	<EMBEIe
math tuition	SGL[6H?
mathematic	R?LaBEO
matin	:>NWa:T
matr	<Y[]8E=
matr .	<Y[]8E=
matricola	IgGM6@>
matricola ⏎	Q^GHEG?
matricule	ZGNDRL;
matrícula	fi8G3M%
matrícula del	XP@ZBLC
matteo	X?V<HEX
matter	^)P9VYH
matthia	TcCYBG5
mattina	DQDY7=X
mattres	;LCMYMX
matur	7aYd5:&
matur on	/dTa=@,
maturity	6b]]A;8
maturity .	VQ[TEH7
maturity date	6aOZ;EM
maturity ⏎	ULSEWM?
matériel	bPQG=I:
maule	K@F>UE[
maureen	PaT[D5(
max	@XDFOXS
maximum	LAFGCLa
may	PVF=;Ld
may .	HhP7ALF
may and	6:[@^YX
may apply	KYH]@GG
may ask	D]ST>BO
may be	aP?,*S[
may cancel	J:dMDLK
may concern	A9LHGMl
may end	3[PGGGO
may follow	iFMJ:KD
may i	X^LDEH:
may lead	dIMIAGD
may need	?DD=>aU
may not	X_FC:@L
may pay	^FMF>DU
may so	9CUYEC]
may take	V_EX@K8
may we	a9KUW@6
may ¤	d?IQHE3
may ⏎	CD9X@Wb
mayo	C?Z:Z@^
mayo .	HSJI_J<
mayo de	MBa@TBS
mayor	IAC6LVc
mazda	^>=FYT9
mazout	WDE?UG=
maître	eI;?P?D
mb	JZ@EPYA
mc	jKQB>KB
md	CIEIRGa
mdm	MVTTC:M
mdm lim	LJa[EH@
me	~;P"EL=
me .	RUX</AU
me a	ELa<H>W
me before	a6TC=YP
me by	r(Q*@TA
me know	3WSJHZM
me la	_^E98D<
me le	T?XEBFW
me li	cB<GUE?
me lo	mMH<6>6
me the	KR?C^?H
me ¤	l>K?9D@
meal	T7@HPYX
mean	chA@2-H
measure	:8?W9U[
mechelen	@;Pa_J9
med	9a6#j,K
med .	aI8/[6L
mededel	v-208>V
mededel .	gB>LGNH
media	C8>B>Vf
mediante	IKXY;MO
medical	HZ;2IN^
medical aid	WAL9SLU
medical center	e?JIIJE
medical scheme	a2SKHBY
medical ⏎	?>LAa]?
medicare	J9DTO6g
medicin	APNI?Mb
medico	_]:@FDF
medien	K;H=@C_
mediodía	ASTI@MX
mee	F3WP4If
mee .	EC9SLT_
meer	@_;-hIH
meer .	9d6@eI3
meer te	26;<mKV
meet	_#@6GFm
meet is	O?IGEL_
meet of	UGJ=:Gb
meet on	cCV?OAB
meet you	:9GEX]T
mehr	3]N9fIE
mehr .	Zo7?CF-
mehr ?	@LfJAK=
mei	LZKI04^
mei .	TX[9BG7
mei ⏎	7aE85?_
meilleur	DMaI[H?
mein	e7UFEH5
meine	YKCZ;DG
meld	RPXG?AN
melden	C]B:H@a
melden sie	CaDDGLI
member	F>BbDJa
member .	g5<E3=^
member :	"HEaN?^
member are	>AH^IFO
member in	^@YKJNB
member no	;aEG>KO
member of	X:?MVCQ
member who	E7bUNEJ
membership	TaU0P%B
membership .	OC[HSI>
membership is	WMN@-E[
membership runs	LFaMKK8
membership will	=bUIGM<
membership ¤	ZE]E>I@
membership ⏎	]fCE:;G
membre	bWPE:C6
membresía	X<cH9I:
memo	_ME4UCE
memorial	WCEWU;E
memory	>EJA^C_
mend	W5CU?5a
mend .	UDM[@KK
meneer	>_>VH@[
meno	[>YHFRD
meno que	a;aLBMB
menon	:@HWCIc
menor	C[YJGK=
mensa	YL62Y8M
mensa ⏎	XYKDOK9
mensen	IV_OKN@
mensile	4cNFQA=
mensile ¤	=XYLDMK
mensual	%SYWW9S
mensual .	U^ME=KC
mensualidad	ZWASMH7
mensualidad de	R@CZYL>
mensualité	RO[L=?X
mensuel	JI@F]aB
menu	P<e5NML
menuiserie	UBJ5Oa9
menü	ETP=YAO
mer	GC<;e=C
merci	W0@MaFE
merci !	d;X6:=a
merci .	?;TAhIF
merci de	ZF?KSRD
merci pour	9EJ@dGL
mercoledì	2NSNAQa
mercoledì gennaio	,DN9GWg
mercredi	Q<W@@C]
mercredi janvier	NDWB8E]
meridian	=LM>[J^
merle	PYYW;H:
merlion	8_FZ:CZ
merry	?AINe>6
merten	OAC]:DQ
mes .	7_Z5U3A
mes ante	J6UMFLX
mes ⏎	BDaU@W=
mesa	QKL<6T_
mese	8RaNEXB
mese .	FJa3TU;
mese de	^9^JDM@
mese di	F^AH9JT
mese más	5.vLEJD
mese prima	PWEK@LY
mese salvo	ECcNKMH
mese sin	H:THU_>
mese y	F9lKDK?
mese ⏎	?PEZBaP
mesi	>UaIFY/
mesi .	TDeQ.DE
mesi dalla	W@aKINK
mesi di	I_OE=F8
mesi prima	W4aFSC3
mesi ¤	?=ZHB]G
mesi ⏎	<SY?0bA
mess	XDH9]J;
messa	f?AC3FQ
messag	a]?E9DJ
message	:JbHa7E
message .	SFVWRD3
messaggi	<aSJ?B<
messaggio	I;Ta6Y>
messe	1;E<27s
messr	WXF=TKB
met %	?JWUUJM
met .	HYP?XE;
met de	eM9N66R
met december	QX:OEEP
met deze	AA>TBdA
met een	HVaDPF8
met februari	CQNQW^2
met het	2BVPWUW
met inachtnem	GPaNHNF
met januari	TQQVJO:
met je	@QPLGLZ
met maanden	B?iN@ME
met maart	R?MDfH2
met mei	?fVD8OK
met ons	QFhI=L<
met uw	GRHBaF;
met vriendelijke	<@ZNP[P
met ¤	^AI?@a<
met één	R>dMHMB
met ⏎	TPLQ>DX
meter	[NK=N4S
meter .	^VX>VE8
meter read	X5FQ*Bi
meterstand	IB88O?f
method	?T=Hg=S
method direct	(^FIqC>
metr	S[EE;CR
mettre	Z.iF9CI
mettre fin	R7eLIM>
metà	_OB?7<X
meubl	UWGI6;Y
meuse	_TKM=KH
mevr	T;3KPTW
mevr .	T>7NWVI
mevrouw de	N@PALK_
mevrouw hoekstra	?NIGSZR
mevrouw s	DGJMaOI
mevrouw ⏎	Hc8@Ua6
mews	LTLB]J>
mezzo	<H_BYLJ
mezzo pec	EAfOLOH
mg	BN:L:3j
mg dl	>>HC=Gf
mh	GeIGGK?
mi	a>OEG*U
mi .	+6S_9@T
mi chiede	Y>QK;KW
mia	Y7<3^@O
mich	jZ=J<M<
mick	6EFY?Ac
microchip	cUXC5K>
mid	:=F?YDf
midi	]aWP3B/
midi .	]aDJ?H?
midland	QQUI>]<
midnight	IR59EhG
midnight .	?GEF=Gj
midnight on	Y[:E?^:
miete	CKE'[:^
miete ⏎	==UH<Jd
mieter	=WS[DAL
mieter :	=JQ]PIR
mieter ⏎	TJF@CMa
mieterin	iE@3VA7
mieterinnen	MJ@HHNa
mieterinnen und	MJ@HHNa
mietverhältni	ObP=EK5
mietvertrag	BiLIDB5
mietvertrag für	5bM@9KO
mietzeit	SWRLDK<
mietzin	X6WDJGT
might	cYV8<?9
mij	V=B_J;8
mijn	aELD42Z
mijnheer	O<SM]NE
mil	L=N>QKZ
mila	M<GX4Da
milano	ZV=MJXI
milano ⏎	XV?NKYI
mile	9Z;GG-b
mile ⏎	5NG<R;c
mileage	@UJi*CT
mileage ¤	CFKj5F:
milk	a8DCFIW
mill	QMMT5F]
mill lane	XSE=LGM
mill road	V<HJHKZ
millbrook	IZFaVB9
mille	cGK:MBN
million	<<:KHnH
milner	_AJ9M@J
mimosa	a@YFETG
min	dAD)L[K
min .	^XH<6P<
mind	[PY+M2K
mind .	R9VFCDW
mind ?	TVQKTI3
minder	=]H]DK>
mindesten	FDYSXZ9
mindestlaufzeit	=4lJUG=
mine	G[SO:9Z
mini	E-S9N_Y
minimum	^Z[/;>H
minimum payment	jGJ9AH;
minimum term	*d^;>8C
ministerio	EDNBGJc
ministry	<TC]:DU
ministry of	=RC]:DV
minorée	fIFJHFA
minsten	?6gHWHU
minuit	KdP>2FP
minuit .	>fLC7GP
minut	"BACDL|
minut .	TTB<7QU
minut and	DCIMLKc
minut before	;<M=_CT
minut of	1CK@@Rk
minute	3U@A>bQ
minuten	5KLc7C^
minuti	6MBJ8Wd
minuto	G=MVDZR
mio	S8]HRFJ
mir	rCDB*8G
mir bis	o9E9?@5
mir das	RUL>GLV
mirador	:OSSPRQ
miramar	BC>IWK_
miramar ⏎	GCAJX>a
miriam	XGK@QLU
mis	APOC7Ta
mise	U8C]CYE
mise en	X=<TGWM
misma	7WSc3HM
mismo	Bf?NG?U
mismo día	VaJIGN;
miss	QGH[9LW
miss .	K[MN8JV
miss a	aG@V1@a
miss the	FSJa8W9
miss you	INB6[UN
missen	c<GC;FW
mistake	YDG?cG?
mit	3aEMiEF
mit .	WJXP/EN
mit ablauf	F[5NCHY
mit beiliegendem	nF=D=JC
mit dem	8XDLa<N
mit diesem	UWLL?UG
mit einer	E2cHMTJ
mit freundlichem	E^=V5LV
mit ihrer	>FUAbKD
mit verwarnungsgeld	nEGB;J0
mitad	XSRIGa8
mitbringen	THB:6<b
mitgli	OaY;L=.
mitglieder	PV3WT9S
mitglieder ⏎	R86[YBM
mitgliedschaft	5PeAH@D
mithin	aHDTDFA
mitnehmen	Be?C<DN
mits	S:_LTL:
mitteilung	93Og@BJ
mittente	D8;^5@Z
mittwoch	KIT?95d
mittwoch .	NATJ@9_
mix	>aLAJDN
miércol	T:[C>FW
ml	ACH=j?4
ml ⏎	PFJF_E>
mlk	G;JKBT]
mlk day	G;JKBT]
mm	ETIF7:d
mm ⏎	DULJC=Y
mme	EMG=OQa
mme solène	GGOFAIa
mn	ITTV>MS
mn ⏎	ITTV>MS
mnd	4F[?9@X
mo	8VNPTFL
mo .	>;Va?CD
mo do	OVYISK7
mo fr	OZ>GRLN
mobiel	8=ID^J[
mobil ⏎	P?XSSIB
mobile	MENEY.X
mobile :	7YP@a9H
mobile ⏎	SB87[IS
mobilfunkvertrag	@cK;;G<
modalità :	<LNLaML
mode	;CK5uW)
mode :	L>JDiH3
mode de	D@F;hJC
mode of	EaLOVN@
model	=VIB0]Q
modello	cCCS4VN
modelo	_LE>IMT
modem	K4O?cY:
modifica	DAVK@M_
modo	SQP8OBZ
modulo	>4QS99a
modèle	@_MYEH>
moet	^aL4LH=
moet er	XRIKRM@
moet u	Ub7RGD>
moeten	_NLA=HS
mogelijk	LS[MIO>
mogen	HPG<NZS
mogen wij	VNRK>HV
moi	l2M@@=M
moin	XKiIAQ3
moin d'un	Mb@HUN?
moin de	aQKDBFR
moira	TYNN7CN
mois	2RdEQP@
mois .	?ScJ<X3
mois au	HQ_LEL?
mois de	CQYXPC2
mois en	Q:[^AMB
mois et	RV^M?L=
mois pour	DSIT^M:
mois sur	dQDJCK@
mois à	S8dFQI=
mois ⏎	-Qf?;GN
moitié	eSG<7Y/
mokoena	aK<LT6F
molestia	I?BTUJZ
molestia .	K@CUVLV
moment .	=OQTN?U
mon	G>FD9Go
mon compte	a8V<LG=
mon jan	U8EB@;f
monat	HT]CE.K
monat .	G;XZ35a
monat nach	g?=EOL=
monat vorher	F7^IBEN
monat zum	RI[LVN=
monat ⏎	;8aV[JA
monate	EGuGHD%
monate .	R5kMSF-
monate an	=ScICCB
monate lang	LY?SVKA
monate vor	XMWL@M>
monate vorher	G0ZM^J%
monate wenn	CIkOHO;
monate ⏎	<SZHKW9
monaten	SRRTCJ;
monaten zum	QHaMGN8
monatlich	B9Md.:^
monatlich .	aCCG<L^
monatlich ¤	PFO^:JB
monday	a8O8CQX
monday april	9QEDSLa
monday february	:GWEJTa
monday january	n'N>IAJ
monday march	[1Y<R8S
monday th	dVSG?F5
monde	FWTJUU9
money	p0EWJJ7
money .	:RCSW]J
money back	NYNI<<W
money by	z1;E:</
money in	[EI4IVQ
money is	T/QQDaJ
money on	jM>::8F
money order	nCD?J?=
money out	6IaEABa
money to	W?Ab:A7
monique	N@XS=DT
monitor	X[OPG8*
monsieur nos	MAXK?NZ
mont	]=VFL?A
mont ⏎	^ATFM?9
montag	<MVCAF_
montage	G/90a]T
montanari	KZLEWB?
montant	V-:U^=I
montant :	=?N]aI8
montant dû	kNJD;NJ
montant sera	@IZXVN@
montant ttc	?DFEdIF
montant ¤	YACHU>4
montant ⏎	gBBCFK;
montaña	8aVUJF;
monteur	<;GBR?j
month	PW_KAK8
month .	:TPJU[C
month :	PQMJ5N[
month after	[/X]>L>
month and	]aH:@>G
month are	EaRLRN>
month at	DPd?LAA
month before	A:]GWBO
month by	]E@JTIJ
month commenc	H_KNMN@
month end	s1BW,;9
month for	AG.CNeO
month free	VP@EC_>
month from	W<bTLAG
month in	DIdHGIM
month instead	=TTWXK4
month is	aHTZML(
month notice	5b^HBH&
month of	JUe[B:)
month on	I>eG8aQ
month payable	<fLJIM=
month so	AYBb=U5
month start	aKZ>AE=
month the	TWHV8IF
month to	QXES<6V
month unles	K3]NHIW
month until	MTIG]D=
month ¤	oAO6AO.
month ⏎	DCeU9UP
month's	N2N*a:^
month's notice	E2MBaC^
monthly	OICDG0p
monthly direct	QGB@eE1
monthly payment	ZFBGK@Z
monthly premium	aL9>aG1
monthly rent	9aJMVML
monthly ¤	:E_I?IX
monto	U47O[DL
monture	G5?NaY<
monture verr	J;CJ]CA
monviso	a6@DWJG
mooi	JKB>bCC
moor	aO84N;>
mora	vQ:9>H>
more	>aVPUE@
more .	La=6P6Z
more ?	W;fJEH>
more and	<a^FCF;
more than	T:_[?NI
more to	9W?S_I:
more year	CaWJCG=
moreno	L?PISM]
morgen	UTYZCB9
morning	i<H>9BO
moroso	eKEI?ND
mortgage	Ma7(a0J
mortgage company	EILChI2
mortgage ⏎	OaIE:BR
morvan	NFPDXT=
moss	?-6XPTa
most	RYJX3GP
mostra	;@EGE<f
mot	JaV>H24
mot runs	DcEJDG@
mot test	LcAE@=2
mother	N4K>EWb
mother's	O8MJHaU
mother's name	L>NNLN^
motif	?<aLKXa
motivo	>AGXUD_
motivo :	I=H]8Ia
moto	cU:Q>G8
motor	_J48JYR
motor insurance	aBLX4IU
motor policy	eAF5SB<
motor vehicl	HNGA8Ea
motor vehicle	<PKKaLY
motor ⏎	cP:>P=I
moulin	a7IQ:5W
moulin ⏎	[COG>JX
mount	FFS@Kg1
move	2ZZ^5@W
move in	^OO>E:O
move out	HbT>VD,
move to	.SeTN<K
moved	XKHS:-]
moved in	fWI98HG
moved out	ELHaSI;
moved to	TRC;Q>_
movilidad	=cECTIF
moving	5ZcBBTE
moving out	WZZE;L;
moyen	^EUGOM=
moyennant un	?DhNJOD
mq	_9OJ?Z:
mq occupanti	aJKT:KG
mr	La3MPBS
mr .	6MN?>c]
mr a	?hJGZ=;
mr abara	KDQEGGa
mr and	KZ7STW5
mr ashworth	Gp0KFLD
mr b	9P?:3[^
mr d	SV:aPI>
mr k	T[QGDI@
mr mrs	DWT5RXI
mr okafor	7/K?^Dd
mr osei	Q@?Z8K^
mr p	LPC?YKR
mr r	EYL^PG9
mr rawcliffe	dJKA?R@
mr s	UPFOXD6
mr t	_K>DN@P
mri	=>MEZLb
mrs	OJATaNB
mrs .	LLNFS=V
mrs a	MKG8aBP
mrs adeyemi	ALRIdL7
mrs b	]AM>RDP
mrs d	U=AERd9
mrs e	GLX=aL@
mrs f	>BRDaFQ
mrs hale	eFKD?5Z
mrs j	VYT<ST*
mrs m	dHMGEKB
mrs oldershaw	aKNLJOF
mrs p	A^7SUER
mrs rawcliffe	SGK]8X6
mrs tasker	RTRKNO>
mrs winifr	9aHTaC7
ms	Ce2FV9W
ms .	QPLS?SP
ms a	nHK>:J>
ms r	@@9KLLf
much	TM;GVQL
much .	bFB;bC2
mucha	NV=ISVT
mucho	L<JE>ZU
mud	Y<I>WMO
muddy	TBM:XST
muebl	e?71I;U
muestra	SDL?SGV
mulder	R?X8?Gg
mulhearne	fY2_;10
mulhearne ⏎	]a:T?7A
multa	aGA>TKM
multi	8aSF@I[
multi trip	BaRKKK:
mum	AZ=0_OJ
mumbai	?]A=RHQ
municipal	kQI9H7J
municipal de	aCCB:DY
municipale	JR?<X@O
municipalidad	dY=?G>/
municipalidad de	a_CG>A8
municipalidad distrital	^JEDNI=
municipality	[GJ<RDM
municipality of	U9L?TFZ
municipalité de	@^IIVKL
municipio	8F??CGi
museo	IZ2QJ4W
museo della	O_FG?EL
museum	KeGL<;L
museum ⏎	;]AY@EI
music	HNa<L8T
musica	9=W@YXI
musikschule	_a@HO>'
musikschule ober	Z>YX<K>
musique	YH^FDL>
muss	Z&jG?W;
muss am	eEACQM=
muss bis	a9d==?9
muss ich	Z>ELEMU
muss uns	I;cMF[<
musst	aFN;8BY
must	i[V2"SF
must be	rPG/2KI
must come	;fDMEJD
must end	?ADLHcA
must give	XP5MILa
must have	WMZM:6J
must pay	REOVCa8
must reach	U:c<5@O
must receive	?JaGE[G
mutua	;WS8a;L
mutual	LaWND;<
mutual bank	PG^<<DR
mutual insurance	JdFC<L9
mutual ⏎	EeJ@UJ8
mutualité	AAHXaL>
mutuelle des	H[FMQ@L
mutuelle ⏎	X@FZJJ?
mutuo	E<O;TH^
muy	]QLP-RO
muy señor	VRXJ>OD
muy tarde	aIXM3TB
muziekschool	[L^DDD7
muziekschool de	bRWK=F=
mw	Na0M0SS
mw .	Pb0@3TU
mwst	eCC0VJ:
mwst %	oDC<8DE
mwst .	OPM<XO6
my	bVB">LR
my account	j<S69E?
my door	h?FEA?F
my last	?aFD?DU
más	g7SRBK;
más .	KIcDNIH
más tardar	e1Xa"=0
más tarde	W^IN5BN
máximo	SFZT8FQ
máximo de	C@TYCJZ
mängel	AeOW?A9
märz	@MXCKNU
märz .	KNPWH@K
märz bis	F8IWTG[
märz uhr	D?IEYD_
märz und	@FaA=WP
märz ⏎	N0==2Za
médecin	N>?H?W_
médiateur	NCaOLNI
médiathèque	H=?=5>j
médical	?W<@FCa
médicaux	?bIBOIH
médico	M[La:G2
ménage	f@SBHG=
ménage de	dFIFCIE
même	UMf5J<C
même .	U]WF4I1
même durée	EKaONOJ
mí	b9LFQJ<
mínima	C@HLPMb
mínimo	W<[J;XF
móvil	/QHChaD
móvil ⏎	<?UGaKF
möbelhau	R186SUX
möchten	CVg:5A3
möchten sie	-Ve@=C%
möglich	SQPA<FX
möglich .	_[6J5OK
möglich bis	<6cC]Y<
música	>UTFQEP
mühlbach	WGJJ@N[
müssen	6QTMT6U
müssen nicht	2:BTaIa
müssen sie	FL_6T:F
müssen wir	Xa@E=IQ
müssten	di0BAI7
müssten wir	_]<FEK@
n	@gBNTDH
n .	A_FUPR@
n :	LAKaANU
n a	U8FZUDA
n b	^VJMIN?
n c	_6KRTJ=
n client	[EUY=CD
n de	HWJ;eC7
n g	L?F:]HU
n rue	_INB9KQ
n v	QQIa8U=
n º	AmF9N?H
n ⏎	MkP9I?D
n'a pas	Sc;H=TH
n'avez	DL3Qb=U
n'avez aucune	MD?XNK[
n'avez pas	nERC2H?
n'avez plus	??IIfM?
n'avez rien	%X9QdAX
n'avon	aGG[5LC
n'en	M9cFGT:
n'est	Md@M=<W
n'est pas	_ZGO,@R
n'est plus	O_RIAL;
n'y	FhFF:J9
n'y a	?iBF>J9
na	MIK^TD0
na de	VVL?PQC
na het	[8GL]LD
naam	adX0=6.
naam :	QgEIEH5
naam van	VZIFMK>
naar	[(WR@YJ
naar een	aDEJXM<
naar het	VTOa=I8
naar ¤	=DdLGNI
naast	aDECFJU
nac	aXJI<GP
nach	TR@7MTS
nach ablauf	aUEKDM@
nach bekanntgabe	a@@ERL>
nach dem	ON>I.=e
nach den	6MaCLIY
nach der	A7VTZGV
nach rechnungsdatum	aNOMBOL
nachforderung	WSANTJ7
nacho	L_6DYJS
nachricht	?;nG<L:
nacht	HWDNVY0
nacht ⏎	PUCR6[=
nachtvissen	8i?C9G?
nachzahlung	Y67d64-
nachzahlung ¤	U=;aE8;
nacimiento	:[LCVGJ
nacional	@_H@AFL
nada	#@ZSvEA
nada .	@GGaYOJ
nada :	33l:bD6
nadat	hEJLBNF
nadat deze	cJHLENJ
nadia	DY;7_7V
nadia ⏎	cI>EWL=
nadie	SXV:IGI
nadien	ZYHI:MP
nadine	TSRO?LL
nadège	KDFa3Z>
nagpur	N?NURNX
nail	k;V>:A?
nair	=MP?EQc
nairobi	g1DV5SB
nairobi ⏎	f9HZ::7
nakagawa	9QOFaGI
namaste	ZdD9<68
name	2c69>Nn
name .	Se6DSV2
name :	*_@GHGa
name and	a<B@9Ad
name for	;=JDGaa
name in	7OG>?Fh
name is	Si8KCD=
name of	V<J@YEZ
name on	aPN=9QK
named insur	?[GaKK;
namelijk	AcILHJ?
namen	^@ATTGA
namen het	Y?RMCNT
namur	OSP6X?J
namur le	XA>G^MD
namur ⏎	PLO8ZAM
nant	PFLZSH=
napoli	COCCIHa
nashik	==GaSDT
nashik ⏎	?@JaUHG
nata il	YWFPIF4
national	F[=O5GW
national insurance	>GI_DLY
nato	PTA;5D^
nato il	PTA;5D^
natural	qRFK+A?
nature	]=IZ8IV
nc	aAH_8JD
nct	OcQIEF:
nd	^F>S:MH
nd february	N=RW:SQ
nd half	cFJ@RD<
nd instalment	?LOaALY
nd january	[aCHCK6
nd part	bCLHGEM
nd payment	YLMLTH5
ne	LYF<UEV
ne le	ZLZA=IJ
ne pas	7@[WhI=
ne pourra	Xa@DAE:
ne rien	JVYE<@R
ne se	Di9KGMA
ne sera	DI<>a<X
ne seront	Fb?KYL:
ne sont	aVCGMG0
ne souhaitez	F;iNKBD
ne vaut	iWHI7KD
ne vous	3N;UhSI
near	E-9O24r
near you	:0>69:r
nearly	4hUF(X8
nearly over	@eWJG??
nebenkosten	[@5W<IW
nebst	aDFZ>J8
necesitamo	OVM[C?:
nederland	XQVV3GN
nederlandse	S[?JDJS
nee	waA7%?4
need	?HLJ_SO
need .	(70[_aQ
need a	OF[LBaA
need by	UGBAV?V
need days	O:dMHKD
need do	3D[ULIX
need it	i;M8GBM
need not	8DBQd?R
need the	XOV?7YG
need this	KTI><Ga
need to	0SQOc)W
need your	MKS30[V
need ⏎	Ga=X<HR
needn't	"%Kaa@a
needn't do	47PMJJh
neem	SUE@5:_
neem een	UaGMIK=
neemt	a9=BaK9
neft	=JLcFKD
negozio	Rc8W=Q;
nehmen	1DMafC4
nehmen wir	F>QcKE:
nei	@>A@[T]
neige	B:Y:TAa
neighbor	OCPG<Cb
neighbour	K,6Q3oO
nein	^G_I>M5
neither	i<B;KDL
nel	E;jGNGS
nella	GHZ?[>M
nelson	<;bX?UJ
nemen	L8aS_=1
nemmeno	Hh;JAJ@
neo	hF<H07N
neo ⏎	bVAQ>@7
nergen	HF5B?gS
neri	JVAc:A8
neri ⏎	JEHd;B;
nessun	9RB8iW3
nessuna	@QHJXaF
nessuno	@1[@PCa
net	a(<~<1)
net days	k=K1?F7
net pay	5EKj9FF
net payé	?JLR=Ma
net to	9AFlAE:
net ¤	?JTf:H=
net ⏎	e;Bc;>*
nether	eBP<=HO
netj	>RLZDJ[
neto	I=Qk0<7
nett	PLL^WK<
netto	R(9y".K
netto .	LLTE>L_
netto in	;DJKDI_
netto ¤	@BCm6B3
netto ⏎	L.3yB="
nettoyage	b=LD8FM
network	5VW;PZI
neu	KZONG_5
neue	6XL.KJa
neue jahr	aKUFCH7
neuen	=b_LD6/
neuer	ARH@a:X
neuer abschlag	_C@@QMB
neuer kontostand	AFBG@Jc
neuer saldo	M?E6UCX
neuf	RPD;^DC
neuter	]KFC;IT
neve	I9ZA<B_
never	X@IO7Ta
never ask	@CNd?CV
new	CMLBHcU
new addres	I<ZKVJX
new agreement	EjGMLN9
new amount	.;B]a@K
new balance	XGH:XH5
new card	:U=KQ7]
new certificate	E]HK]K0
new customer	A8RCAk:
new deal	Ll<;79F
new one	NYWEE;I
new ones	8g@H59S
new payment	b@W>HKD
new plan	D^NKWK;
new price	FA[Ca=J
new purchas	gMLL9OI
new rate	K7]k1=8
new season	IaSF@Q<
new year	HA^3>gD
news	J7CgP:W
news !	3UCZXa2
news from	HTFVD6W
newsletter	=C^RAZI
next	JLY<HC_
next .	La;JRLD
next bill	TU?MR@3
next check	<XF?TER
next day	7LZG;AW
next door	U?;O;U]
next draw	CINbHDI
next inspection	?SA=CEW
next instalment	k@A?CD>
next meet	IAGCCCg
next month	XJT8DCT
next on	JP8CaCS
next one	DEaTEQL
next payment	a-Q_6:I
next premium	^9AWQN>
next season	:;ZJ]?Y
next service	-a85G?R
next term	EaPC7EI
next test	AmEGFE1
next visit	K=GC=Bh
next year	BSb?V@4
next year's	X1YJ:C_
next ⏎	8IM?@Cf
ng	YQKU@HP
ngozi	:[D]JT3
nguyen	@hPVM@6
nguyen ⏎	G^aEJK6
ni	Go.MU;D
ni ⏎	@HNdHK?
nicht	@IXGZ6X
nicht !	@MUJZI=
nicht .	'R4:f9q
nicht ?	Q9ST?UM
nicht ab	L=VD?A[
nicht an	a<FJ]M<
nicht auf	[XWD?M>
nicht bis	o(a=,F"
nicht drei	ZE_MEN4
nicht ein	SQ@TSI=
nicht eingegangen	iEKM;NJ
nicht gezahlt	YF<LYNG
nicht kündigen	ISdJIF5
nicht mehr	+[T>e?D
nicht mit	U8IGPZV
nicht möglich	bAOF;ZD
nicht nötig	Q]4L8JX
nicht rechtzeitig	e?YF<M;
nicht spätesten	O@aNLOB
nicht tun	3ASYLD[
nicht von	NnU<+?"
nicht vor	W38X.Da
nicht zu	-ENAeDZ
nicht übertragbar	>k=CAB<
nido	b;A;R<;
niederschlagswasser	bKKJINE
niemand	Q78fIEO
niente	2MV[YTA
niente .	00TZP]N
niet .	L^;J1Aa
niet ?	2Fd_C8F
niet af	Ol0I=JE
niet betaald	y168'IM
niet binnen	bCEGFJD
niet dan	eNN<-CQ
niet door	Ja4EaG4
niet eens	N?A[JLY
niet gelukt	nGGI2LI
niet in	YXFV;KH
niet meer	;d83j@C
niet naar	LEFcLK7
niet nodig	0WBUXCT
niet ontvangen	hJKI:L=
niet op	fT6MKHO
niet opnieuw	M]WB7IE
niet over	6FS?bMU
niet te	">@We;g
niet thui	@==9;Ek
niet van	bACK;[B
niet vanzelf	ZfBF<J>
niet verlengd	;m2IaH1
niet verlengen	>8aIPHV
niet voldaan	fELG>KB
niet voor	IaIBVG>
niet vóór	^<_2C=E
nieuw	2b>RAS^
nieuwe	<RZCX2N
nieuwe termijnbedrag	OJC_?NL
nieuwjaarsborrel	P:H@B;d
nieuwsbrief	<RTLGHX
night	EX>?Kb@
night .	Ra?<KOM
night before	E=GCACh
night from	GCGE=_T
night in	<RKIB]W
night of	f2E8@V?
night ⏎	KXUQU5A
niks	8S[M]?6
niks dan	D[QEWB4
niks voor	?:WZaM>
nil	"7AP~6C
nil .	57G8iHP
nil ⏎	0MGWu9+
nimmt	a5aCF>Q
nine	BUG@RA]
nine month	@RV[?IG
ninety	[F^=EGE
ninety days	WP]EJJ=
ninguna	=FN_RJS
ninguna de	F=fMLOE
ningún	2h.MTB[
nino	UOMN:6V
nino ⏎	UNQTA=K
niño	8OG?aWQ
nl	?>JP_PS
no .	C]DST=S
no :	MEUNJ;Z
no abona	RD<>dE?
no action	/>>[aBW
no card	]a2E6V3
no cash	b_G:4Q5
no change	GbF=?R?
no charge	@;IY(Zd
no claim	T?8=XAb
no desea	E9bJYK?
no earlier	<bIJIFG
no es	R;M@9@h
no está	CBI?]IX
no esté	^DKI=MT
no exception	g@C?=K>
no exit	Ha=O_F4
no extension	BMOH>Q]
no fee	K5C=S=e
no form	70ka8HK
no further	QT>Pb>0
no gap	SO]MJF?
no good	5GBCN@f
no habrá	8C:@JFk
no hace	:M?Xd@K
no hacerlo	YESK;MT
no haga	7;bBcE=
no hard	:<mGUE9
no hay	GZM@^GG
no haya	ZJWFKG;
no hemo	f9KF8KZ
no hurry	aCJZ@I9
no interest	VWJB<[A
no join	:<?HDk:
no la	?^RPXH7
no later	a3mU(>;
no le	8CF[iC4
no lo	ET[cPB%
no longer	FcELc3-
no me	cUPD=D:
no money	[3DZ.VW
no more	UX46a;)
no más	c>HM7AQ
no need	1LAaV?X
no new	9HLf;CL
no nos	SIj;8E.
no notice	5_PJaJ7
no obligation	63I>9bZ
no paga	fF@D<HW
no payment	GA<6[PZ
no podremo	=MD:=>e
no podrá	oD;G7K8
no problem	::S@Z]P
no puede	S3DT@G_
no quier	<A^JG^F
no recibimo	SBRB:Ha
no refund	N^Q5Z;C
no renovación	E7gLIJI
no reply	G=cWOJD
no responda	9WTZGI@
no school	<;IIA?j
no se	Dk._S<C
no si	T1aDVI<
no signature	Q]NFXH:
no te	>AQ5UYV
no tenemo	Y_BE?IB
no tien	=7VaUCQ
no tiene	M.6hQDR
no volveremo	bIHK@MG
no ⏎	P^CYQ;0
nobody	<QJQ^RE
nobody will	:a?ZXA:
noch	h_@4E9F
noch .	aBBVCM:
noch bis	*iD,aJC
noch einmal	fPN<;IC
noch immer	W>=A7J]
noch nicht	a8T;0DX
noch offen	Q@D:ZH;
noch zu	jJIB=KD
noch ¤	_4=MR65
nodig	<b;LI=Y
nodig .	AOJRT?V
nog	sS>?M90
nog dagen	SH>L]OG
nog een	:NXCTGa
nog even	<_RJWF:
nog niet	~I8:"B.
nog open	^AL=TB9
nog steed	YZLLGM>
nog te	V:N7SFN
nog tot	Q<WAQCY
nog zes	V_7L?HV
nog ¤	i<;QDD8
nog één	a=;N]ML
noi	=;ZVUH[
noi !	T@IHYHD
noi .	G9C]VJS
noir	HP[YQD?
noleggio	NCS8V:V
nom	VdQ:0IB
nom de	eIXA;EF
nom ⏎	T]RMKM@
nombre	iaC2#:V
nombre de	ZWE;5C^
nominat	AJMb?LK
nomination	@I>FEAh
nominee	?_IDDMQ
non	VTIPON;
non c'è	H8d]DF8
non ci	94dRMPU
non desidera	X;OLXME
non deve	&,SaXVT
non devi	<6>aaX?
non ha	Pa?D;MY
non la	FRcI;EB
non le	M[@G>^A
non lo	WFZISF<
non occorre	<>QTaJ@
non oltre	j?QJ>D8
non paga	V?C?4Za
non payment	XQ7H;Ma
non più	P?RKZKB
non può	aFKH:LX
non refundable	X9VEXJJ
non risulta	oDJH5MG
non sarà	RF<PR@W
non serve	6b6bCDB
non si	Op'ZM=?
non sono	CYPATS?
non ti	<NaC?W<
non viene	X>^LFMF
non è	oG<E37X
none of	hUWE3L8
none ⏎	1ZIQLYN
nonna	-cU:2=W
nonostante	hJII?NH
nooit	QaMJDA?
noon	JNW"-Xa
noon .	8]K?7XR
noon on	JPa3I[D
noon ⏎	a>K?<QU
noor ⏎	aD?LWJF
noord	HLEaK9M
noord ⏎	JRIbPB3
nor	^?9<YGG
nord	MZKW;?K
nordlicht	@_?S=AZ
nordlicht versicherung	DXBD:K^
nordwest	R;D9XGa
noreen	aY8W33K
noreen mulhearne	Z_KB>G8
noreen ⏎	UN=^:9I
normal	=3EFNOp
normal .	KSF?NC^
normalement	L@DPALc
normally	H:Gc9]9
norman	N@E?Y>X
norte ⏎	L@Q;KF]
north	CGJBX<]
northbound	aKNJELR
northern	_C?[(;Q
northmoor	_INCT;L
nos	G9UVO=a
nos ha	[55i3C4
nos lo	Oa>CWL=
nostra	KMCW4Ja
nostre	KPDKaLD
nostri	WS]JAL?
nostro	hMC4JD@
not	[PJGJ^?
not .	g9JA9MT
not a	%OBWWMf
not affect	BIDKFLa
not an	BQKL?aD
not attend	S>I?SDY
not be	C[7<UXQ
not been	aTD93AW
not cover	gVVU(AH
not drive	X9GC?Li
not even	<bSKKI?
not extend	Vb>OLN:
not for	6Yp<+G#
not go	bAHU?G>
not had	bYEFAJ<
not have	30RaTF_
not in	k?GVAA1
not includ	YaSKDK:
not later	VS<O2VG
not less	J?lNHM9
not make	7<LWUK_
not need	;a1SX<J
not on	JZ?EART
not paid	x5:O*9,
not pay	1D>?xCA
not reach	m<GQ;L>
not receiv	oKJH6EH
not renew	Dw'ITA%
not requir	X=JH_H<
not return	lGLCHB4
not send	:@G=nGQ
not take	;GJXZNV
not taken	<hGRCE5
not the	XUIZ6B2
not to	LJM;gT)
not transferable	EhKI>?>
not valid	6EDDAeO
not want	K7lMCM;
not wish	R=cNIN?
not yet	aQIJADO
not you	7PMbTED
nota	W<>i>6F
nota .	e=TF:LB
nota de	MDBYUB:
nota di	*CCoHH=
notaire	d?<O4OL
notaire ⏎	VBER;SQ
notarial	Q=L=_AH
notariskantoor	SCD9FZ[
notary	4OHY@T[
notary public	@UHKIGZ
notdienst	B[RZBM8
note	AXUKT/P
note .	a8Z7;Ha
note :	M@WJ@VY
note cn	;EM[YIB
note d'honorair	S5A?XIQ
note de	??E^IF[
note ⏎	FW?aFBN
noth	"GJB~Cc
noth .	%QN?dTT
noth and	AYbAI<?
noth else	8P[FeH3
noth for	&.>9o^S
noth further	G:J<cKW
noth has	^XS]3@4
noth is	(AVJ_Cg
noth left	>8LCLJj
noth more	6Z:NcJ9
noth owing	4EM>_JY
noth to	"9HLkDe
noth will	7a6G^EJ
noth you	A6Va?G[
noth your	eQ1B:@V
notic	@fJJNLD
notic that	B[IOVJ<
notice	R:bBI@_
notice .	FBH@JBj
notice :	7DR>abS
notice about	QaPE@J?
notice before	a3QK>Ga
notice by	<5qMHB=
notice date	S?IATJ[
notice for	h/7BIJ_
notice hw	aKNLKOF
notice in	a.WAbG?
notice is	T0g?HGS
notice must	8QeJHK:
notice no	M@ZBZHH
notice of	X0XU?=^
notice on	6[]GVE<
notice period	ISVNJN<
notice that	YfL;5E@
notice to	R9HDS8d
notice you	<X9AdDF
notice ⏎	hBQW'0T
noticia	UB]IHN@
notifi	H]aHAM1
notifica	ZVFG>LQ
notification	]T@IDZ=
notificato	n>RD5F=
notificato il	l@IF:G@
notre	VZ1"k:B
notre compte	^JF8UKE
notre faveur	]CB/YI;
notre rappel	CFFDeLC
notte	^EOC=JT
nous	YJTJL2S
nous .	?FJDcBP
nous a	aAI>IDJ
nous accuson	ACPDcM?
nous au	C4mHDMM
nous avant	9>aD@>a
nous avon	CS1SLCa
nous devez	=JIKRN]
nous est	9ROAeK?
nous faire	dFD;1GX
nous l'écrire	A=kLFNF
nous la	IDMU^A9
nous le	LaO_2O.
nous n'avon	aGG[5LC
nous ne	D]L4T>W
nous parvenir	O6dB;RL
nous régler	gMEGDKJ
nous somm	M9VE]=Q
nous vous	FTBq06I
nouveau	?OFWRA[
nouveau solde	?EKX1Id
nouvel	T9JF?Gd
nouvell	4NiINE6
nouvell de	;KiLDH8
nouvelle	2QXK8bN
nov	c<&HNGU
nov .	X=:VIQN
nov :	cHL6NA;
nov and	^N>OOG4
nov to	U;JH>aG
nov ¤	k7G@S7&
nov ⏎	EK8LOSX
novanta	@EXJDNZ
novanta giorni	@EXJDNZ
novedad	7Y]KFJC
november	gL4b?C@
november .	>U.]VX@
november :	V5G]L?L
november and	P7F]K4Z
november at	A;DHIVd
november en	bB@JXNA
november is	bNKDRC5
november ist	T??W5Ka
november to	BVLaAD@
november und	f?9C<LZ
november ¤	qAH-=TA
november ⏎	RbM=J3M
novembre	e3>QR>>
novembre :	HIS>_KD
novembre au	^KXI@MF
novembre e	WD=CXKT
novembre et	NFH=NJa
novembre ¤	WAPSJ>:
novembre ⏎	a>R_?A:
novena	@@TLEI_
noventa	P>_MELQ
noventa días	PBbOJO?
noviembre	lJ4JP@B
noviembre .	a@G>?H[
noviembre de	a?GAMHO
noviembre y	aE9F]M9
novità	KAcNHME
now	ON>8V^J
now %	9bWCABO
now .	YYDLI=C
now :	5UC=iH=
now clos	5@W;mH;
now due	gEL;BIP
now have	KBK:ZR]
now runs	HPAK<K]
now ¤	@a80Qc9
now ⏎	bCX<@GV
nowak	OKI9^FT
noé	a]TA:E7
nr	NgLT:@<
nr .	MeLS<@?
nr :	MaOXFM:
ns	:[V^OH;
ns .	?HV[UNG
nsw	RWNDRJ=
nsw ⏎	IZPFUK=
nu	QWQ0<OS
nu ¤	JJFE=Gc
nudge	ZVED?FO
nuestra	QJGXI@R
nuestra consideración	SUKY=M=
nuestra oficina	M4Na6EX
nuestro	_Ua1%=Q
nuestro :	UPOJ>OV
nueva	SUS3JJM
nuevo	@DZA^LM
nuit	V<U@H=^
nulla	"VGVpXE
nulla .	8R:OW]X
nulla è	;9EDiIN
number	ET:7-]t
number .	=HXH0fQ
number :	5Z@88Bx
number and	I[?;:XN
number by	_WAHD?F
number ending	gYMI:HA
number of	ScHZ7C3
number on	ZF@d4V+
number to	;WS=?@a
number ⏎	aFHL5Ac
numeri	W6c><>H
numero	KNQ4OMU
numero del	@NVHCKT
numero verde	C3Q=KV_
nummer	Ee<KJ<Q
nummer ⏎	=SGEYHX
nummerplaat	[^AC7H?
numéro	BNe:AAU
numéro du	VVUJEK=
nun	_:BQaB5
nunca	F>;WeJ>
nuoto	:RB<dFS
nuova	2n:QWA.
nuove	L8eFNH;
nuovi	85WD[G]
nur	=XH'Eu<
nur auf	HdBJBHC
nur bis	5KN@1bJ
nur für	277Okc8
nur mit	Q=YLCCa
nur noch	6jG?>S8
nur zum	_AYNBN?
nur ¤	L:>>AeC
nuria	hZE8H=.
nurs	gjE=&?,
nurs home	fUMC7HA
nurs ⏎	Y[JJ=K;
nurse	4SJK>Af
nursery	C[:3a6N
nursery ⏎	>Q=4a=_
nuts	[EK>:[J
nutzungsrecht an	6QHEZLP
nwosu	YDD:TNV
nwosu ⏎	VFD;VAa
nº	4aLBI@_
nº ⏎	@TPLTDV
nächste	;XaL80S
nächste abbuchung	DFdNEMF
nächste hu	Ua=?;HI
nächste wartung	=hRA:H9
nächsten	*ChXEEW
nächster	_>UC=EQ
nächte	>A>Ub=S
nämlich	da8E?K6
né	XaC8*>U
né le	aSE>2EP
néant	6AI@gLX
nómina	3?A]dBJ
nómina ⏎	DEMaFJQ
nötig	Dc2V4EU
nötig .	Dc2V4EU
número	:UKK,da
número de	^GXE<MU
o	vPR:*FC
o b	E7KHGKe
o con	iT>G?KB
o en	rW@4/G3
o pec	C:iMDMB
o por	fQP;1FJ
o v	hIAJAKJ
oak	m4T=#Fj
ob	EBW;:Ab
ober	YTXT6I;
obermoser ⏎	a[6=KCK
oberwiesach	DG=KUMb
objection	kSH@:E2
objekt	N;<?_HN
objekt :	JDAEcI:
objet	?RPB[BU
objeto	SPPGRK@
oblig	aP9:ACU
obligation	;GF:FaT
obligation .	7;HAOT_
obligation to	C>PHHf<
obligatoria	@MPCXGW
obra	IR9OO3a
occorre	:PUR_H7
occupanti	aJKT:KG
occupanti ⏎	aJKT:KG
ocho	R@[GBHZ
ochoa	[_BJ4;H
ochoa :	fIMD<I;
oct	OPAL[:D
oct to	X@KT>FW
oct ⏎	aQFYQH&
october	ERHO>)e
october .	FDQXJ2[
october and	]HHDC>]
october to	KXFOZ<H
october ¤	MDOB]N@
october ⏎	>a:B0=W
octobre	dCKa;NB
octobre .	T@VFWX>
oder	wJU)"6P
odette	FQI9e;9
odile	YMF>UBF
odile ⏎	LLD@WHT
oduya	<YPYCBV
oduya ⏎	6fW]GH7
of %	WRZR(RD
of .	UORUD8I
of :	OcEUV>.
of a	VU^K:LA
of account	B=S9iJG
of addres	I_HM[M<
of admission	DCNJLLa
of america	KaMNML=
of an	I:WMLM^
of any	F<XA7Fb
of assessment	U7GWPIT
of august	QJH[:IT
of benefit	<CNZ;N[
of birth	>XJC>J_
of busines	aKBU:B@
of cancellation	YM@@YL;
of charge	9FTXQ4[
of commencement	RNLKZO>
of completion	aLMM8IV
of contract	FcENKJB
of course	_HCJ8FV
of court	@GMaAMP
of cover	,tU9>D)
of date	2tFJRB"
of days	X<]MQOA
of dec	=GNhHC:
of december	N/8UUEZ
of deposit	8EKXEZZ
of each	IX8>_?O
of employment	D:K=GKl
of eur	a?H<BZ3
of expiry	9{GHDH"
of grace	aJJH@MH
of india	D=JSTLa
of insurance	HnDA?G3
of interest	4a[6=GZ
of invoice	cBSI3EV
of issue	9]P>HHa
of it	TY]KB6D
of its	NO^J?JK
of january	HDL7i4S
of job	?PIHC_M
of land	G:Ka;D^
of mail	@bYC@FD
of march	3^1T[TE
of may	7L9^U<W
of month	>7[_aI>
of motor	>QG@TF^
of mr	NYW:V<E
of my	W;F>ADe
of november	CSEaU;K
of october	SEWM@JY
of one	U=UA4g4
of op	aXGQ6G7
of order	?BKBZG_
of our	<@UU@ZY
of payment	DJOUe<?
of port	MBHPaGI
of premium	UaID?MD
of r	_;:QcO"
of registration	@RJI:Ia
of rent	>;:@LJi
of revenue	EUK]aI0
of rs	_C;S[.0
of s	[ROX8@?
of secondary	T7F@><a
of service	T7QCOIX
of shar	a?GU<B?
of six	ONPGR[8
of social	>NLf<J:
of st	V:I7]8B
of stay	HjKLKB6
of ten	B7VG^a?
of term	@]_GHDA
of that	_QVSRI+
of them	bCY9KKI
of these	BdOVJA4
of this	MKF"LW^
of twelve	?RaaGD<
of u	H9lMHM:
of up	JON;MM[
of us	R'laA2F
of use	8HPD@Ac
of via	a7]HBX<
of which	aXU=CGG
of work	SGK<P=X
of year	;TF?XFX
of you	]E^E.7[
of your	E=KQhJN
of ¤	l1C=Ld?
of ⏎	TQ=C=Qa
oferta	FJBFLbD
off	=CU0T{?
off %	fKVO=KH
off a	9N?6Cm5
off and	Ic4GP>G
off any	H=aHF[?
off auto	Q'dAa:1
off by	YFLAXE@
off for	UA<I3[a
off from	B>LXER_
off in	@QfH:?I
off on	KE@3V]T
off peak	@NdDR<4
off so	[a>a0G=
off the	LOZ7]N:
off to	RJ=<a5H
off your	R.W)VgJ
off ¤	<WC]>[:
off ⏎	3RI:Rg?
offen	qB7AD;I
offen .	[S?QC=O
offen :	iHE@;LA
offen sind	eK?GEMD
offen ⏎	]FHBLI;
offence	_aHIF?C
offence .	MeGKDCD
offence :	jGIIEK=
offener	IVKBaI9
offer	H>/JAtF
offer .	=OGYF^9
offer of	J5ISD?h
offer to	jK54I-P
offer you	W^A<=9V
offert	,R?HPm=
offert .	I?BEPaM
offerta	IW7NF^=
offerte	"K52HwP
office	QFO[P0R
office .	NiA=<:R
office by	ZK_0I1K
office clos	b<QAPEL
office is	a@RRCBF
office notarial	OFD@a@?
office of	RJEYN>N
office on	7:J^]EI
office or	hEMH=KD
office visit	ZGO^>O;
office ⏎	QL=LQFW
officer	=-M@Hk]
official	6LH>]XU
offline	aa:MQL@
offre	<BU;Qi4
oficial	P;AQYGG
oficina	E[@S-=a
oficina de	JVAR8ET
oficina o	aUP>@J9
often	Q?aAZG=
og	S97aEI[
og link	T=9QLJ^
oggetto :	JWRNQO6
oggi	Hb>?<BV
ogni	K]ACT:T
ogni momento	N?GJRK^
ogunleye	=KJZDVP
oh	HMY<D8b
oh ⏎	P:SKVLa
ohne	cfF85JE
ohne abzug	sEK3.=R
ohne dass	Dn5JFK:
ohne kündigung	GBmF9I9
ohne unterschrift	P@YKNMV
ohne weitere	nF@J7LH
oil	>6BOaOQ
ojo	LTIE_L?
ok	S7CaNGH
okafor	DLH+Z7a
okafor ⏎	?OF5b=T
okonjo	8ZAJaBG
okonjo ⏎	>dGNLE<
okoro	J]FC=@P
oktober	KM;[UIJ
oktober .	N_ADUI;
oktober ¤	RDG@]LC
oktober ⏎	NYCB]C@
ola	PIIB=Gd
olave's	J<I=YDa
old	=U:WEHa
old .	IQ^LKU9
old card	M.HG@Gp
old one	7=IaP:a
older	;aNFE;R
oldershaw	aKNLJOF
oldershaw ⏎	aKNLJOF
olga	K?JVOHW
olive	S@?[X>E
oliver	8@JZ9Gh
olmo	FO8YC=c
olmo ⏎	T<CZ=@W
oltmann	BaYCUJ8
oltre	p9UGAC.
oltre il	_B[NGF;
oluwaseun	R4><YL_
om	D3e5<?i
om de	V9P@aI3
om op	4>h?PF5
om u	V9ZR4AM
om uur	QRBI)8a
oma	H.5W5:j
omaggio	JCPXVI?
omar	Ya7VDF@
ombudsman	X7R_PH5
omdat	E^D>MWR
omschrijv	DNUT^I:
on .	FNHKfAC
on :	4KKR^KV
on a	J[TBQ?M
on account	f?FC@>W
on after	S[QBQ>6
on all	:;LNBh?
on an	P^WLJM=
on and	O?OR<5d
on any	EXJCCa@
on anyth	R6CW;XT
on apr	8SM^PKK
on april	,]JcEIL
on as	a63UaFJ
on at	H@OHVQ^
on august	-a9VUDV
on by	F6SJU@_
on continue	Q?aJFEC
on dec	IH7Na%S
on december	M/Fa])U
on est	W?HVAHP
on feb	HXC6MPT
on february	KeGBN7Q
on file	@Y_E,CV
on for	B8y@U6"
on friday	?T]aV>.
on from	K3WFGZa
on hold	56D95df
on it	A_60aMH
on its	&K^lY/"
on jan	RTR[OJ.
on january	<R0SiER
on july	M5MaI<Z
on june	Q^W?/PF
on last	bEXGDNF
on late	VJLO:IV
on loan	4UO97Ff
on mar	ZIS8U;O
on may	"T[H]BV
on me	[<JGNBO
on monday	U8VBX<T
on my	eZDH2CD
on n'a	c[I?8D?
on nd	EaQKML?
on ne	G]FD=FZ
on new	Ya@JJT8
on nov	MJ9[LGS
on november	VL=bBDA
on october	URHO>9X
on or	U;Uj9>M
on our	UPC,ZSJ
on repart	H3oNJMB
on sale	ZXD33c8
on sat	H1Td63T
on saturday	::fd)NM
on sept	ON8DZFW
on september	QRa>3=S
on st	NM]XX;)
on sunday	d8O;2K]
on th	7[^^XE=
on that	M[XY@B7
on the	bNBCQ9T
on this	8i46V:6
on thur	LAL9LGc
on thursday	R9XUO1X
on time	eCJG7EY
on to	D_IR^:.
on top	_?Ra8M:
on tuesday	RAOa=7Y
on until	GJVDdI6
on us	',DFTz0
on vous	TRQY>QB
on with	a9;D7Ef
on work	LSC@YBR
on you	eCOD;DN
on your	Th0YJA-
on ¤	R5gFVE>
on ⏎	X*PW95e
onbeperkt	>UIM]KC
once	[ZhIJ<,
once .	5POgLE:
once ?	gFIIHOC
once a	OT>=YDQ
once it	hXF:>C9
once the	OY]E*ZA
onder	d:[?KF6
onder vermeld	fIJB?ID
onderhoud	OSU@5AX
onderlinge	]_O94?P
one	^VQ.@b9
one .	CGXIa>S
one :	HX?DBD]
one ?	DC3@:De
one and	HcF=C^5
one by	^>JW;@S
one come	JWQB:BZ
one day	VNQI?[?
one free	IOII]O;
one from	=aTCRED
one go	cFLBQH=
one half	UUSKJR=
one in	fdQB4D.
one is	LVA];>E
one month	a6MFAJZ
one month's	MJcIUH;
one more	HaaKB;>
one of	XaCX7]2
one on	L4Z;a9S
one per	B:FD@g@
one year	=OeNQV%
one ⏎	X6D:OaJ
one's	^9Z5M:U
oneri	JHDLaJK
ones	?k6,XMB
online	QS<H9Q[
online .	_W3P(WQ
online at	ReJJEL>
online by	a1S:;YR
online from	MBL_HV:
online or	Uj@<1@L
online ⏎	GEEc=CV
onlinebank	=EMB?Gg
only	:S@/;zN
only .	R8T(=hV
only if	XIH@W<R
only need	3FH<>hZ
only the	N9HC[Ha
only until	=aDHFUG
only ¤	:DI7Dq1
only ⏎	?P;7RQZ
ons	GOSHN:Y
ons .	XNV@8FZ
ons binnen	^>ST3Z=
ons dan	PaMTDJ<
ons een	A8UHbK@
ons genoegen	aGZI@JB
ons kantoor	aEKL=MU
ons niet	KAW[IL@
ons weten	@<aHGKO
ons ¤	ZFJa:H?
ont	JLWV,R[
ont été	SAQT3Ha
ontario	TaJT@E9
ontvangen	;K4Sj?O
ontvangen .	PY5;aFB
ontvangen dit	mIL96LB
ontvangen op	B;N1hEO
ontvangen van	7DK>kE=
ontvangen wij	ASYB@IS
ontvangen ¤	;JHmFEG
ontvangen ⏎	RL=Y78U
ontvangt	A4RrBC5
ontvangt dit	7JKgGMG
ontvangt ¤	<JEg@IG
ontvingen	T8F?ZB8
onze	bHQ09XT
onze monteur	D?WLBJa
onze reken	vDC/=F<
ook	aYROCJ,
ook .	RbBH6DP
ook als	8Ze^:F5
ook niet	R^4J^K?
oost	SVHR2OQ
oost ⏎	ZT:T5QC
op	7HCTY6i
op .	?IM;hJD
op :	C?TTOYM
op ?	F^EZGL;
op april	HCaX>BR
op de	DMS0a2U
op december	8O07b6j
op donderdag	O;LE<Hb
op een	7=NaTYO
op en	U_AA<HR
op februari	LcNIO@@
op januari	EK>SY9[
op je	C8TO]E9
op juli	:F]_=JO
op juni	DMRI?IX
op maandag	U?SIAYH
op maart	C]OT;MM
op mei	OO]LAJ@
op met	O[=HULT
op november	aCDIRLI
op oktober	M<I?XI[
op ons	APSB<G]
op onze	jH=(>TV
op proef	E]NKHI>
op reken	UDI^A?A
op te	KCfA6E6
op tijd	]e5>ZC:
op uw	#VRwN8"
op voorhand	?PcKFL=
op vrijdag	ZYOS7F=
op vóór	?NYB>E]
op woensdag	HOM>?Fa
op zaterdag	7@MUEWa
op zondag	:GXNXNT
op ¤	CN>[ZB9
op ⏎	RDOIS2L
opa	8^<AB>Z
opdracht	Z6Q@V?:
open	^DR74ZS
open .	nLU?;>0
open :	P?7LVFa
open again	PQSA6=]
open at	:=EKYFa
open balance	AQE:>=j
open day	TVa@D9E
open for	cU?H<EJ
open on	JCV<NTQ
open the	Te:D;W/
open to	[LILGY=
open ¤	kDJ?=D@
open ⏎	lL[@2KE
openstaand	'GI?rHa
openstaand ¤	9MMGhLL
operation	VWOA;BT
operative	ILBUZ@H
operative ⏎	QDG]@F@
opgehaald	[7F75<a
opgemaakt	@QFGURU
opgemaakt op	O@BOCA[
opgezegd	S,RGbC2
ophalen	?VGVK?R
ophalen .	@aGNJOD
ophalen kan	9IM[<DS
opnieuw	SUf5'?G
oponerse	JBaOLOK
oponerse a	BBdOMOK
opposer	S7nNDM;
oppure	mW7K=LF
opt	E3XK-_T
opt out	F4X7/_V
optical	BLDa<G^
optician	8SN6bMN
optik	88OH_ZE
option	YEMXMW<
optional	@BICYaL
optique	PM@TTI9
opvang	YBB@UFC
opzeg	7MbJTM=
opzegg	<Ca;bF>
opzeggen	WKb@?B#
opzeggen :	?XOLCLF
opzeggen doet	Q@_OGOI
opzeggen kan	Z"eE<G7
opzegt	G2QDLE_
opzegt .	E9FFPFe
opzegtermijn	PU[KB@/
opzegtermijn .	YWJJKJ9
opzegtermijn :	CF^H=HQ
opzegtermijn van	Y>aLFL?
opération	TIMN:M[
or	uWJ="SM
or a	UQLSY9F
or about	7:DaMBa
or after	*ARP9Xl
or ask	dHHEELB
or at	UaE:NT1
or bank	^KNW?MC
or before	mDUj"/%
or by	V1S_3;S
or call	PaXF=A@
or cancel	UaUDOD7
or card	b3>@3UW
or cash	fDIJ?BG
or cheque	tCKD4E@
or in	W^SG<E>
or it	Q-VB1]Z
or january	<>FBCQf
or just	H:O7f;H
or km	6BAEUAe
or leave	@<VF:Ma
or more	:FaIFaA
or no	cHR@AAM
or not	HTF>DCa
or on	WWJH>?Q
or online	ac?G9M9
or pay	lKJJ;I?
or quit	PU6LGKa
or ring	VFV;@YK
or send	_:FCBKa
or the	[J?G<[K
or through	dHSF>ID
or to	B]J>FE[
or transfer	sEF:7<=
or we	bTE?;<T
or write	JAcLJMG
or you	IXJL[L4
or you'll	<gUD<?5
or your	fYU3&]'
or ¤	V:@WE_4
or ⏎	aAHKBJI
ora	O@NGG]U
orario	AC[<2?e
orchard	N==,SYV
orde	WY=?:4S
orden	PY@ILFO
order	=.9baj<
order .	9<I<Y^X
order :	IWZ_H3A
order a	OhC;9S5
order by	2X>4?m>
order date	W=F4^:K
order for	FJK=c>?
order from	>=JaDY@
order of	8EJaXEI
order on	Q=I4Z>^
order or	eINM?LH
order plac	:DAe4_5
order that	a?G77D]
order to	<CJZb>E
order total	UCM9R<W
order ¤	VJN;MTD
order ⏎	Z1AaV35
ordinaria	O9JL_DJ
ordinary	O/Hj0UR
ordine	C0QgL=B
ordnungsamt	KOB9a>O
ordnungsamt ⏎	[GIEOE9
ordre	R:G7c?=
ore	FU3M:+n
ore .	?YQCSGO
ore :	ERFM3Bb
ore del	>fCF;KW
ore ⏎	HR+A+/i
oreste	MBK8Ya?
original	GLB5f5O
original ⏎	ILRI_L:
orla	KMUa5LT
orme	F=TU[GV
ornella	PJaBTB@
oro	GXOC[C=
oro ⏎	NXODTD?
ort	<>IZ?Aa
ortega	6MAZTG[
orthodontic	^=J=UG;
orthodontic ⏎	c=J>NG<
orthopedic	aEPZ;M=
orto	>MKDaD8
os	9@bb;J>
osei	BNCYH=Z
osei ⏎	FP9ZLDR
ost	]>IGPJJ
ostheim	S;EZ?=9
ostheim ⏎	S;EZ?=9
otal	YaAQ;H>
other	oNO@4G@
other .	aPUFAG@
other half	g?HN@D>
other ¤	m4DJG4L
otherwise	o>v'"65
otherwise .	a7h@8D6
otherwise the	aAQ=9UP
otherwise we	@PZIKHX
otherwise we'll	V^XB<<7
otra	CFTKV=W
otro	7;}=<IG
otro año	>0wE<H4
otro seis	ALbLIG?
otter	a>FYO@Q
ottilie	P?I]CFQ
ottobre	N9GBa@Y
ou	~P[,"DK
ou en	k=C?8ET
ou par	fTM:1GN
ou virement	xFA92IF
oud	8L>AETf
oud papier	:@CFWY]
oude	VHB9LaR
ouder	[AJ9N;T
ouder van	_9MDKEL
ouder ⏎	^;XC;DK
oui	@VHYaU5
our	IM:M@zD
our account	u;B(P@/
our agent	=LE;Cg@
our bank	kCF5;X9
our best	EMO_OG?
our book	XRI>a9;
our client	rJ=0LC>
our fees	9BBYLId
our first	?Q]NG[;
our invoice	UEI@[G8
our last	8QDGcJN
our office	I[RYQH9
our property	aFZH8KQ
our ref	YPJ>ZIK
our solicitor	eFMEELF
our standard	ElDED==
our team	W6Ea7BX
our term	d5_</:a
our van	BAH[Ea<
our warehouse	<CKl4>?
our website	W9BHSHa
our year	IDWO]H8
our ¤	V9ID;c@
ours	UUMDJY7
out	<ELPbJW
out .	@KOFVC^
out :	K7@U7Mf
out ?	Z;cK=@O
out and	[QAGK[/
out at	H4MaS8Q
out by	:aDWO2Q
out for	^H?]O@.
out in	6@I?VTn
out of	2K?>v5Z
out on	SOGNTH@
out or	>U[MFW?
out the	?2V9]Gf
out your	O<LVCDX
out ¤	MBMD9]V
out ⏎	W8>;Q?]
outback	LYTG=JW
outdoor	JFJX<^@
outpatient	<;FJVKf
outside	b*;0@]U
outside the	U@FHIWW
outstand	R&AbZR"
outstand .	ZFJDaL<
outstand :	9GN^TKG
outstand ¤	SHM>WDB
ouvert	YEOL3e+
ouvert le	<BEADl8
ouverte	[TA@:BV
ouverture de	R@CHRJZ
ouvrabl	P;ZKULF
oven	?a[V<N@
over .	@p>W@G7
over :	6NQg>I>
over and	I9CHHUb
over christma	aAU?:EW
over de	>:V_[BD
over for	45a^a@0
over on	EgI4R?=
over op	CX=b>JH
over s	>>KPB_Q
over so	>aCGEJW
over te	e<C3PAH
over the	X>a>F<T
over to	^FY@K@L
over vóór	ZCB^<FB
over ¤	L3D3_e5
over ⏎	;PIDDVX
overdraft	XMWO2BP
overdue	bHT4R;H
overeenkomst	A_aHHL8
overeenkomst wordt	CaLODOE
overleaf	eNVG7BI
overleaf .	aBLQBJX
overmaken	~96*;9.
overmaken ?	sDA::DA
overmaken uiterlijk	cLMHCMJ
overmaken voor	fJFJBJI
overnight	QAX@?A^
overpaid	5;CiY<<
overpayment	aDM7aI5
oversea	]GJP?IP
overtime	O@EO7E]
overzicht	G>L2P7a
owe	a9@UNEG
owe by	bNNFCMH
owe noth	A?IBaKS
owe you	%CJ|-BK
owe ¤	yAF&LA,
owe ⏎	QFJ:PLZ
owed	M.MTWBT
owed .	8JMCkI@
owed ¤	aKLF5JW
owen	LAF@5Hl
owing	Q;C7k:<
owing .	<RL>kH9
owing ¤	ZEH;XE6
own	DdM;<WO
owner	WUA@a9@
owner :	9dMUCCQ
owner name	EaLFVN=
owner of	IIK=_EP
owner ⏎	_8O9VEV
oyelaran	RW>TSCA
oyelaran ⏎	NY?RUFA
où	UFYIFY@
p	JaKH>Da
p .	HV@FN@]
p a	PaPALG?
p m	PAa<A8]
p o	_.<W3E[
p s	VIaP<G8
p ⏎	@NNJAKd
pa	G<?8dBZ
pa ⏎	6NLEaEZ
paar	;<=hAZ>
pacht	f5<7U:2
paciente	]3?3QCV
paciente :	]=C9MER
pack	TRG<IOR
package	=]Q3_a.
paco	Y5P[3?O
padr	eBDBEFW
padrón	PAMH@L_
pads	A>F>c@T
pads ¤	ADN>[H[
paga	L<,PZO]
paga a	]>IG<L_
paga entro	hJLB=G@
paga la	>@V@XK]
paga ⏎	BCEUaH8
pagabile	g5G;L@6
pagabile fino	m:@>6C:
pagada	0]MT_?G
pagado	?I3Xa8I
pagado con	AAH_WI<
pagado en	5WKLeD9
pagado ⏎	<OJFfMA
pagamenti	TcJ?CG?
pagamento	UG=RTBC
pagamento :	aI>NIS:
pagamento a	gGFH<FD
pagamento entro	i@LA:JD
pagamento ⏎	D7>3iCY
pagando	dBADBU?
pagano	N8aFRHC
pagar	}:.-M=8
pagar .	bGLKEIG
pagar :	KLKK>O]
pagar ante	aJJEQH;
pagar en	nD<=GHB
pagar ¤	a?N8UB9
pagare	g*R@H9E
pagare .	WBKaCH6
pagare entro	qBU:;E5
pagare in	kKLL7ML
pagare ¤	VJK>SJG
pagare ⏎	V;F5UGC
pagarlo	mN;G9J@
pagará	5X]a681
pagata	Y)2-XAY
pagata .	SCC?ZLB
pagata ⏎	Z;EBIDY
pagate	[EK]2K@
pagati	NJJbAB>
pagato	=NDJ^EV
pagato il	7KS=gJ@
pagato in	1USTdA6
pagato ¤	RWF8DE]
page	JHB,@<q
page .	aPJ@MIK
page of	PWHC?LZ
page ⏎	UNJE=KZ
paghi	wO7;)R7
pago	]2DWa>+
pago .	UQSCSE>
pago automático	5JWIhNC
pago con	]AOGOE<
pago de	RC=9dF7
pago domiciliación	:B_K[KG
pago en	ICEbCME
pago ⏎	JUA8^G>
pagopa	eK;8LE0
pague	i6//[G%
pague en	WGHHVT>
pagó	TGKGZJ=
paid	O<AZr0B
paid .	R:NJL?Y
paid :	aQKGOJ9
paid at	]8H6Z@5
paid by	T98GiE8
paid cash	<HOCiNH
paid december	jGJN<H6
paid for	ULHBV2U
paid in	MD:QOGT
paid into	@BIj<L?
paid it	WXKONK;
paid january	/dHZbE1
paid no	hIJGCME
paid on	H%IgY9I
paid online	^GL[FJ8
paid out	J?Yd8H@
paid plan	]BdC5IH
paid r	e;I7OF6
paid thank	eNOD:OR
paid the	X9HAaG8
paid to	JCKZZA6
paid too	;LOb7MV
paid up	1bOFY0D
paid with	%5V]s@3
paid within	QDVN8Da
paid you	Q<BYD>Q
paid ¤	T:GJE1e
paid ⏎	IO?TQ-V
paie	<=DfM=I
paie ⏎	BILbEMA
paiement	e4?TAU8
paiement :	d8DNI@2
paiement en	dLMC;NM
paiement par	bF[I7MH
paiement prélèvement	6FFKjNI
paiement ⏎	G;Uf?@7
pain	>IQCCHe
paint	73IOFeW
pair	2U@ULXM
pair of	BaKBRZ<
paix	ZKIMVM@
pakbon	88>k/<I
paket	;0Y_:e/
pakket	N9O=4Wa
palermo	L>]JBKW
palestra	X1M<R?]
palm	Z=I]?B=
pan	MKXFA@Z
pancak	8EIHGBj
panda	QP8<aB:
pane	ZCSCTD;
panel	MiWR9P+
panier	?Jb@@PL
panier de	9NcCER:
panne	JGYb5FO
paolo	QT@Z5EC
papadaki	?WH<_BL
papel	a>U;29[
paper	LDT"VEa
paper .	LQ[J:DQ
paperwork	@GcKLMT
papier	)-NSZVa
papier .	<9JYYXG
par .	<P=a]I;
par carte	iFIOGC7
par chèque	]T9/PAS
par courrier	:KLVaEP
par la	DLUC_4R
par le	T^H35<V
par lettre	K5lNOM<
par mois	AS]UFR.
par périod	S<aNGNJ
par recommandé	IHdNEME
par téléphone	W8bIB=V
par virement	R7;g:AQ
par votre	bRE<GH@
par écrit	J7cESJH
para	LQa.BXS
para el	aRBFELH
para evitar	^8aA>B8
para la	6RV=XWM
para no	i:JC9GU
para pagar	iLLH?GE
para que	G<d=+Cb
para su	6MF9^G_
para ti	BdDNGLB
parade	P@EA>Q_
parado	X?GC?J]
paragraph	GCW_EI:
paramaribo	l8<?>EO
parc	H3Q7aPR
parce	M;YCTU<
parcel	A&MPTPb
parcel ⏎	UKIUSF4
parcela	fQX=3BB
parcela :	fHMB8EM
parcella	m4FA@@?
parcella n	e6HFIGF
parcheggio	aDAIMH?
parent	b7CAV-Y
parent :	];CFYHH
parent and	bKNMKN?
parent de	B@TDeF=
parent even	O:IEF@a
parent of	X7X>VFN
parent ⏎	Z8Q=[:M
pargeter	O^UOCG:
pari	3ELR_9O
pari a	5LF^[C6
parish council	>TSJJMX
parish hall	FQQ@^Y;
parish of	TVDIW<3
park	=]I3hO@
park appeal	CMOKaNG
park charge	_>E8Y;2
park in	]DLKI[>
park office	SFUBYK<
park on	[9BF=:j
park permit	@e=FUDI
park servic	<HHOXKZ
park ⏎	Q^M:]:3
parkeervergunn	=cUDIF3
parken	J@I>_C8
parkeren	4fK8X?=
parkkarte	ESmMHM/
parkschein	UBIDWD9
parle	PBIYXK<
parochie	VU>:B@X
parque	@;UAAaR
parrocchia	T6GAYDS
parroquia	@VK@;@^
part	RAVTE<X
part .	8VNEa<Q
part and	aaBF>?L
part nous	FaKIKND
part of	V6Q[9<V
part time	=SJh@G4
part until	PaKL?F;
part ¤	^CJ4PG<
part ⏎	JLMHG?c
parte	:PWQ[:E
partenza	9MTVC;_
parti	HHZOR;R
participation	pAF9;B/
partie	]FXZEA5
partir de	NAW<SRO
partire	?aPHCLP
partire dal	?aPHCLP
partner	IGRUG?X
partner ⏎	SNL7P?U
party	^Oa+R4;
party give	HAdOMM;
parvenir	f1^2'LR
parvenu	>CEDiMA
parviendra	N>BRXLX
parzelle	Wb;0?8A
parzelle ⏎	V??C=F[
pas	[QAG@?a
pas .	KTCH(Ai
pas avant	A9eHAEY
pas besoin	ZOUWAK<
pas de	_gF3@M@
pas en	OLJN]O?
pas encore	mBNB5JC
pas le	^=QEIKC
pas les	dZ>EBE=
pas op	=;aKZMK
pas payer	"BH[oKV
pas reconduit	Fn5MFM=
pas tout	Cf=NHMI
pas une	MHTa>W@
pas votre	3ZYZPK?
pas à	?:OCaI[
pas ⏎	QiH@;B3
pasa	T9cNMDE
pasa a	C9hZ?H:
pasada	aR[C9H=
pasada esa	XS]D=I@
pasamo	cTCKBNJ
pasar	pMAB3I;
pasaremo	&gK6aF0
pasará	DB@GWL^
pascal	Y>UI^K>
pase	Xh;?8D8
pasfoto	GdHMKK@
pasje	C_8=WGG
paso	Y-QZ<?Y
pass	6oMFRM4
pass .	WA_[5E8
pass is	6QY@0VU
pass on	IbHX@A8
pass to	ZaA:OW1
pass ⏎	;r=@77C
passa	gOKX&H<
passage	N>DMGNa
passano	B@aKEWM
passare	bJMA=LJ
passe	KbNLI2H
passe à	>Maa:B8
passen	LCR]9GH
passenger	>?8Z5/n
passenger :	Y7ICG?a
passeport	AeCIEGF
passer	o<J7>I/
passera	>8WGBF_
passerà	DWEAC;_
passez	d_FC3?5
passi	XOP@GU9
passo	W<HD[HD
passport	Oa>I?3Q
passport office	C?LE?Ki
passport ⏎	>gKJVK3
passt	MA]R;;S
passé ce	IMV=BWY
passé cette	WZV@2EG
past	MqDQ":F
past due	tQB:-DG
pasti	j;EDNE8
pat	A.]9SPb
patente	Xj5;-D@
path	NAS>5>f
patience	:PUC>bW
patient	WA:<]<U
patient :	MZ?2N<[
patient balance	mING9N7
patient name	>FOL:Og
patientin	LLLEaM=
patio	O7UA;[a
patiënt	T6;Da@N
patiënt :	U<>IZDJ
patiëntenfactuur	eGLG>KJ
patrol	<[HDD;]
patron	ZHV?a@/
patron :	ZSHGOF=
patronato	DZ3>ODa
paul	<:E?I>j
pauline	P[PPED:
pause	V2l<7<I
pavilion	HDKQFMb
paw	>[WHDG@
paws	XSJ3b<9
pay	b<>[MY5
pay .	5[8VU2Z
pay :	h@J>HBI
pay a	?X]JTK=
pay advice	EJMaGL:
pay at	z:F6IR&
pay before	LO=3Lf-
pay by	~8B(Q="
pay date	3AIa7EV
pay for	5[G=+bT
pay in	Z=DM4YW
pay it	a;CRJ@J
pay monthly	aLKBARK
pay no	]IME?XA
pay noth	LDKD;d8
pay on	_-PJZ<<
pay online	~8H7,A6
pay or	bLMJELF
pay period	?FKiFL4
pay r	@AKcZE7
pay slip	@MOd?LH
pay the	IU;OaX8
pay this	bFJ<IEC
pay to	D@Kd2?X
pay until	5>HVXbI
pay us	]DKQ<MX
pay within	X1ERJ<W
pay you	"MEq^]K
pay your	:nA9=>8
pay ¤	a5LOKHI
pay ⏎	1.NeaVF
payabl	?KXNKXW
payable	KFBsJ1@
payable .	:DOUeBI
payable :	aVMS<NF
payable at	TDKA]E7
payable au	sCD-FJ<
payable by	CQB&k8V
payable en	mIL:>LC
payable in	f[NI'@B
payable jusqu'au	[@E;NE>
payable le	WQC9SD>
payable on	TOBV"H[
payable to	%6H~,=T
payable within	PFaVFL;
payable ¤	XaH7ND0
payable à	cKGA<LE
payable ⏎	ZJVF=OX
payant	9EV;g=T
payant ⏎	5TJJgKH
paybill	gHMH<GF
paye	97F^8F]
paye ⏎	A@Jj>I6
payee	FHIZ<HY
payer	^A:4[3J
payer :	<DJ4[Jb
payer au	aGI3NK;
payer avant	FDB6b:V
payer eur	kCF;CF>
payer le	?LL=fKB
payer pour	pHJ<5JC
payer ¤	ZCDBPE>
payer ⏎	O5?SZBG
payez	];L5Ba6
payg	CJMN;Ia
paying	NV8AXVA
paying the	aRL6IB@
payment	_,7bcH0
payment .	N:<If<O
payment :	P>ESb8'
payment are	SQJX9DV
payment at	QHSa>L>
payment by	K]D4O;T
payment can	cGL[<M>
payment date	7JOo5J=
payment due	t/NV4A"
payment for	rRV08A-
payment in	aJMLFNO
payment is	2F?YZbS
payment january	E?IL]?Z
payment method	RW@GT>;
payment must	oKKF:LB
payment of	Q:1EST]
payment on	j6DUMF)
payment plan	g==/RF/
payment receiv	R>F<cI2
payment schedule	T9CaHCN
payment term	iJNA<II
payment thank	gLI=.MU
payment to	@S@n<=4
payment was	S9@7]Y=
payment will	0OFfXF1
payment would	AfJFE<A
payment ¤	U@<DW8U
payment ⏎	HPFaJ5K
paynow	K>K]V:6
payout	.=Ku096
paypal	+RXSm/+
paypal on	5^ITb:@
paypoint	|<F?)D<
payroll	?A:cP=R
pays	,SFacRJ
payslip	'NCv8<9
payslip ⏎	4>Hb:GP
payé	DD/dX)P
payé en	4IN;gMa
payé ¤	CXO_;NJ
payé ⏎	ICKK^F=
payée	^_R7<I=
paz	NLR9WDP
paziente	ALB;e>P
pc	=b:@UT<
pcc	_XNKKL=
pcn	D>HFO_M
peak	4UcFO<J
pec	BUbGCS2
pec con	Q@aOIOG
pec o	GFaOLNM
pecan	gZGA?9D
pechhulp	@aTKAKC
pedido	?9;l0<T
pedimo	WXKR5HN
pedir	9]LN2C[
pedir la	MJ[G<KS
pediste	7VIIaG@
pedrazzini	a9dH@LC
pedrazzini ⏎	O;fMFNH
peel	<OQ@@^U
peeter	JRJ9M]<
peeter ⏎	Z<YBPAC
pelican	]@G:aG:
pellet	V8Ci2:3
pen	CDIMGbP
pena	a<YJ?L?
penale	bUID=KH
penalti	X^I@OF5
penalty	fCB-ZFE
penalty .	=TBF?_S
penalty charge	aTFBN@D
penalty is	WDMCXE@
penalty of	z6F=9?9
penalty ¤	dBJ>FFK
penalty ⏎	dEKOC?J
pencill	[KM@;:X
pencill in	dQEFEBC
pendant un	KUCDXX@
pendient	d@<^DF4
pendiente	Y5<,aA(
pendiente :	@JKDdKH
pendiente ¤	UHG<SJG
penhallow	>[B_?WQ
peninsula	QOUTE>P
pennine	EQ?<aPM
penningmeester	e:KDFW7
penny	RaPDB9;
pensez	IcKB<EO
pensez à	R[>ECHV
pensioen	AFHdBH>
pensioenfond	F7=Y8@d
pensioenpremie	=?HWAIV
pensioenpremie ⏎	B@IUBJV
pension	%"/w8>n
pension del	?JHd?IA
pension fund	FBFjAE6
pension scheme	BDMaHLK
pension ¤	;IHi=D:
pension ⏎	)<Ea>@[
pensione	517^)6j
pensioner	L:E_QUC
pensionskasse	B7>i3>V
pensión	:/8eC:c
pensión ⏎	:?E_GJY
people	CSY[3]C
people in	?<F>KcJ
per	I6]LQVQ
per .	OR^GML>
per aangetekende	FBfNJOG
per altri	1UhD8@1
per brief	=7oNELD
per chi	RV;DM^?
per child	[CaBUC;
per day	bRFB:HC
per e	OCbLEOF
per favore	XB^I;AU
per februari	B@TLXMX
per giorni	ZUSK@JH
per i	>[DCKRV
per il	c)JMO+U
per iscritto	TYVJBK7
per jaar	;UK>CB_
per januari	BRDIN;a
per kwh	WcGC9X9
per la	K2[.[=^
per lastschrift	9897tA4
per le	LWOI8SV
per maand	4NOXQHR
per mail	Y?MNZN?
per mesi	R>_KBTH
per month	S?YNBIZ
per non	OCfA;A:
per person	A@WIJe6
per post	V?]EBKX
per posta	E@JDcNE
per share	EEHdCG>
per tutti	L@aKEM@
per un	7Zg@DS(
per week	=bG7;GV
per year	WcEBCH?
per ⏎	P:UZECZ
perché	hXI1K4.
perché il	a<OESF7
percibir	<@H[?FS
perde	:jGE5E9
perderá	Zh9E?K0
perdita	bCWG>LF
perdu	TBTHV@L
perdue	9VRc<KD
pereira	M:Db=GH
performance	:A@G@>k
period	8oXK/FY
period .	ASJQ8I[
period december	<VUL9HZ
period ending	9TJa:Na
period from	DeGBFHB
period of	6laH?X"
period to	L<OV7Dc
period ⏎	TV@B4@b
periode	NO[]F=(
periode :	VDSYAM=
periode t	I@Qc;GB
periode ⏎	M@UVQC>
periodo	W/aBTCO
periodo :	?:OQPH_
periodo de	GDNJbNE
periodo di	WYSJCM=
periodo facturado	RLNJ7N[
periodo ¤	FEGHbOE
periodo ⏎	Z=KRGGU
permanencia	-[ZK@TS
permanent	P@;THWS
permanente	W<[F<N[
permessi	<UC]>HQ
permessi ⏎	@WEKBMY
permesso	8v<B=C9
permesso di	Cp@GFF4
permi	4oB<8P:
permi de	Dm>A?T2
permiso	VbC@=E:
permiso de	QbEC?E=
permission	VfC@<?C
permit	QbA6B5S
permit no	@_RKFI6
permit zone	EgKISG;
permit ⏎	;uDHBE,
permitt	M<W0[7Z
permitt .	HSG<cB8
pero	cVCCK??
perrin	T<IKRBX
perrot	f@HE7LY
pers	OO;[2X1
pers nr	<WDa=C:
person	>XK:JhG
person .	OUY@FVG
person discount	FALCdG=
person ⏎	DaHGQDA
persona	0YM70Wb
personal	=^4?IWZ
personal loan	G@G6a9a
personal ⏎	Ha7<4C[
personalauswei	Al>JFF4
personale	BU>;T>a
personen	3dL60aI
personen ⏎	IR?D;YW
personn	[OF=9SW
personnel	4UUP^GI
pertanto	aINOIOI
pervenire	ZDcBBME
perçu	IL?i8F:
período	dE=W8EQ
período de	RW5LUN]
pesa	P;Dca;1
peso	LP>UOAS
peso m	^INHRN>
pest	B_YKJD;
pet	MO:.bON
pet :	XcDI>L=
pet cover	hE9FMG5
pet insurance	:a:KRMZ
pet plan	ONK<YDS
pete	1DTb<A_
peter	2FACV@h
petersham	]LA;PEQ
petersham property	aOC>RGE
petición	T;EJWNa
petit	@KaLVFN
petit rappel	aCYGFK@
petite	[OUG?EH
petrol	_KHVAF;
pets	La??HW>
peut	PYZGEM5
peut vous	BaJLCLG
peut être	ZRUI9R?
peux	n@AC=D<
peña	27AZa:a
pf	BUKbAA8
ph	N=KLHMd
pharmacie	W<;JY8E
pharmacie du	Z9@=[>:
pharmacy	H]>NC5V
pharmacy ⏎	>JCSK<^
philippa	C_B?YU9
philippin	LaONMMA
phon	R7I?TDb
phone	VGPU1WP
phone .	RTOWK8J
phone by	G;ZY@XG
phone call	G5U@aGV
phone on	YJNR<W?
phone or	YBYD>CV
phone us	>>Sc?KS
photo	HW6D8Dh
photo id	VBDQ9<_
photocard	?dFEVB4
photograph	ITD9F?]
physio	KR<a:BY
physiotherapy	a4T1R<M
physiotherapy ⏎	a5U1S=G
piano	ZS9;N+T
piano di	[AAC;J^
piano lesson	hBEAME;
piano ⏎	RD;9aBJ
piave	M3:^SBG
piazza	7N:;69k
pick	8HIiMDN
pick a	9bLCCR:
pick up	B'ClF:]
pickle	IPB<_BS
pickup	8AYHaUJ
picture	R=CaHON
pida	__EH=a8
pide	9UKIBaX
pie	;:>SR[P
pie ⏎	8@EOWVR
pied	D>@7e;]
pierde	BVAY[F9
piero	LQXH<IS
pies	<JU@@R]
pietro	L_OE;S7
pieve	K_SJ=KC
pieza	VMT?JAP
pike	ULH<QEX
pike ⏎	MULJYM@
pilar	J@aHXLL
pillay	USMHUN@
pin	DM9MaW:
pin ⏎	DOKDaE@
pina	cRJEH=8
pine	BNDY4WW
pink	]UDMA@I
pins	L^LSMJ@
pintura	L8N7M_L
piotr	FaA@MGV
pipe	M/?OP4j
piscina	4dP=[C?
piscine	9aEARAT
piso	hM@LJ@6
piso .	f<MN5H9
pitch	YXYS7D6
pittet	RAWCaL<
pizza	75H:NhU
pièc	KUR=Z@E
pièce	6FIXASX
pièce d'identité	:H?ZF9a
più	FZEWU<M
più tardi	I.[a@CL
pl	ETQF?Ga
pl ⏎	@VTJCN_
plaat	KXGQ<BS
plaat van	<WSAAJX
plac	DFQe,h1
plac ⏎	CAIf8Q?
placa	X^K:B?F
place	K]I>A?a
place .	AYJSM:U
place :	ZLFJ=LS
place at	QAJBACe
place de	_QQD8HO
place in	Qc=>89K
place of	9SFDTSZ
place on	cF;;5YM
place ⏎	@THEDHa
plafond	@YbH?VB
plain	_^AH6CE
plan	XFP8N<_
plan .	f@;JFE[
plan :	hCI0ZLA
plan and	BLVF>[P
plan anual	ICaOKNL
plan before	PU;E?H]
plan by	YPZB>@:
plan carri	aTJW9HL
plan de	B5B4]?e
plan for	PNF;YBS
plan is	SDU@^Y2
plan no	E[RL<IP
plan on	<[RHBAX
plan paid	JBJ7=Le
plan renew	S3T>LHW
plan runs	JT^MIK?
plan will	[T6D[J:
plan ¤	XTK3N<L
plann	43C'X={
plann for	<3V<e6]
planta	:[HE?AZ
plaque	b[BL2=1
plas	aU:10a2
plat	aVE>>IU
plate	W]8RH0E
plate :	IbJMCLA
plateau	TX?C;IY
platz	JS^7D>E
platz ⏎	PSVD9DK
play	GlS5P-9
playhouse	HZK@T_;
plaza	AKLFCaV
plaza de	;XYFaJ?
plaza mayor	TARHC]>
plazo	UFQ.SBS
plazo :	cPHEKLA
plazo de	eGC9NMG
plazo fijo	6a_JEF9
plazo para	U?bJGMA
plazo se	g@KI:MD
plazo ⏎	B4T9N<e
plaît	Z@LX?D@
plc	8eFYNFN
plc ⏎	9eFSSFL
pleas	ISKYG<P
pleas to	ISKYG<P
please	WQG>L<_
please !	P8R8<Bc
please .	jBD*=4X
please accept	7bBe;D3
please apply	=iHJFG5
please be	<HTHBLe
please bring	eAU:B?M
please by	SCaK=HI
please call	DHCIGIb
please check	M<T6UKZ
please clear	D[N<>FY
please collect	JAHH?Gb
please disregard	=JMAjL>
please do	:9ZG_Ea
please hand	aYHCBHB
please ignore	1=HVpL8
please keep	?NONHFa
please leave	]MFF9JX
please let	]RS-3ER
please make	SLPKVL@
please pay	kY@.G6+
please put	aBJ:ZK8
please remit	hMNDDJI
please return	P>Y6>@X
please send	eFFL>TD
please settle	uC@G:G:
please sign	:XH=AE^
please take	=_H^@EC
please tell	9Q]Z@EH
pleasure	4I?=VCh
pleasure to	>QJBBJa
pledg	f7C4]72
pledg ¤	f=G7U;6
plein	SbEDMI9
plein droit	GaKGOJ=
plek	S^VC9?.
plenty	U:FJCR^
plinara	iMOB;OE
plinara ⏎	iMOB;OE
pln	c=CCRL9
pln ⏎	c=CCRL9
plot	XPI=Q*S
plot b	^d47M<6
plot ⏎	I<[FYGG
plouvenec	aPJKGLE
plow	aMDGAEU
pls	zB3'40@
plug	;5AAa=h
plumb	RbG>U?3
plumb heat	iSOH:KE
plumber	a5V;=DR
plus	JR^V=LA
plus de	TUOHOV4
plus rien	.R/7eSa
plus tard	VHXY0GF
plus tax	aPNCCE>
plus taxe	GAaNJLI
plus vat	cCSDEGJ
plus ¤	VLQT9V:
plus ⏎	<cP=8S=
plusieur	c@V>?ED
plätze	4g[=<;:
pm	E5I/NGu
pm .	Q'J/VSa
pm on	PLW@%Ma
pm to	X=ICXAM
pm ⏎	D6<IVDb
pneu	EDH?a]?
po	JRK@HR^
po box	EY>DLUZ
poche	Ga;BUT;
pocket	aTE=?AS
poder	W<Pd7@3
podremo	JMB99>d
podrá	aNFA^A)
pohl	Q?O?VGU
poi	]LXMBB@
poi il	:aA;7;^
poi la	aVRE=I=
poi si	H*g@SFQ
poi va	QFaLDK?
point .	LaTACA<
point ⏎	ZAIG^F<
poli	NTZ2@7U
poli ⏎	McU>6DA
police municipale	GKDA^E>
police ⏎	OR]L?L>
policy	[VWII:9
policy expiry	e;JLDNI
policy hh	DE^KVO=
policy hp	Gq0JDLD
policy laps	]>ILXLI
policy no	YFNOYK8
policy number	Cg16GHU
policy period	NcSBAL4
policy renew	lBO>JI-
policy schedule	<oJ?7K9
policy which	?]<aNMF
policy will	YIa6GED
policy ⏎	bI7X@>.
policyholder	N[7KMEK
polikliniek	^FDI<Ga
polisblad	;hDF>FD
polish	U@HAVD@
polizia	QP>=aAI
polizia locale	QP>=aAI
polizza	RYb3B=8
polizza casa	Y<c?<G:
polizza infortuni	7TWCaH=
polizza si	N>_KHMI
polizze	P]ADUM;
poll	9FIb<Kc
polo	aFGM1DU
ponant	HZJY5ES
ponant ⏎	R[NG6LT
pons	aEFOGG?
pont	DKACaBU
pontile	<ZYDBJB
poot	_SVD<I?
pop	_@^W69M
pop in	U:]ZHIS
pop it	lMD><=6
popcorn	9[UB;[B
popolare	5S:<WF_
popolare del	AY<@6Ha
populaire	3]DHOAW
popular	7E@@MDi
population	?T@BI@a
por	I>[UIKU
por anualidad	LFaNLOG
por bizum	h5@S6GB
por carta	KTWG?MK
por correo	>SWKJMQ
por el	^FNKXE+
por escrito	XQZ@JF?
por este	Q@ULaO@
por favor	m>D7<DD
por lo	D=HaLLV
por mese	[0hJ>I?
por otro	U6hH:K<
por periodo	FAbLELF
por su	HND;ZZS
por teléfono	@OSSRGS
por transferencia	R35bIDO
por un	@FjBL;P
por vía	aISLDNI
por ¤	9QgB?a5
porcelain	E>IJXH[
porch	aM]7A<S
porfa	k?A=:G<
porque	TYT96CQ
port	LN?>RNX
port .	@QVKDKZ
port ⏎	GJX:L?[
porta	[VQ7KV2
portail	RULS@EO
portal	ELVT,=a
portal .	a?YB<JT
portal by	<PSKMN]
portare	C6:EPHh
porte	P<MWM@S
porti	FbAC<KV
portion	]DKNPI7
porto	YA;4/7h
portrait	PCF:WQS
portugal	QaKD=F?
porté	I?]DaJ>
pos	TBDFX>O
pose	P>B:LbI
position	?1UE>Gn
posizione	@@G9PAe
possession	CsEC>C/
possibile	@HQ@[a=
possibilité	NAbOKOJ
possono	TBcMBN@
post	9E@SQYa
post .	A"RIZ8p
post by	JJXb>H;
post it	5=IBYAg
post office	T]=_.7L
post to	@]FcA?6
post ⏎	HFV<CS]
posta	W4M?XHY
postage	>ACeA^5
postal	M:OYQHO
postale	>AJNJ>c
postbu	BOSSXX@
poste	LMPF:@_
posterior	UYaC8MF
postfach	JWG?[HJ
postma	SBIJA>a
postma ⏎	SKOM2@[
postmark	p=I=;GA
posto	DSO6fU(
posto barca	M]QD<A4
posto è	EG]FXH?
poststempel	EVaJGO?
posé	a=K>@T<
pot	PFO,SLZ
potato	G9BYLVN
potenza	dJCKCKJ
potrà	]_<MCND
pots	SC;@6Ld
pottery	?cILU(P
pound	a8<?V^<
pound .	bMKMMQ>
pour	S:_A@cG
pour accord	>EJJEdC
pour arrêter	R6gDGDB
pour douze	=X^NHL;
pour information	8>JIiJJ
pour la	MUORQM>
pour le	y(EH0FO
pour les	_=O:AKU
pour mois	6Sf?FJ=
pour ne	RYW>6D7
pour nous	P9I;PBa
pour régler	gLK>@HJ
pour répondre	PSNCZM>
pour six	HGcNMND
pour tout	QLQ@:_<
pour toute	6[:@9h4
pour troi	O>MXYF>
pour un	L"gATFS
pour une	>U[A6RN
pour vos	/AB>fCa
pour votre	D4a6dAR
pour vous	hFZ3<R6
pour y	[;gH=H>
pour ¤	;TPMWWA
pour éviter	NAT@?^;
pourra	Xd?D@E8
pourrez	Nf5U<Z:
pourriez	YAWG=JY
poursuit	P:dJNL@
poursuite	dAEIMI=
poursuivre	S@aJ<AW
pouvez	O:V5?2g
pouvez contester	YJDRVK=
pouvez vous	aBfHDH9
pouvon	MC>XFJ[
power ⏎	M<@B[ST
pp	K:PCKaN
practical	>OEDGCb
practice	hQJ6F<D
practis	AjJHAF7
prairie	ObAY@7E
praktijk	P@RESKX
pranzo	<IGA@Ce
pratica	NX;TXV5
praxi	O;<IP=b
praxi dr	O>AMTC[
pre	=JG7TdB
preaviso :	@RSG[H<
preaviso de	C7kLFM@
preavviso	SKa=@EK
preavviso .	C[LD5FL
preavviso di	c?eD9L:
precedenti	WH>ITJT
precio	BD];+aU
precio ¤	VYPIHB8
prefer	d=P;AAZ
preferisce	JLZI<KV
prefier	BGbKIFC
prefiere	GGdVAL:
prega	e=SR:I@
prega di	e=SR:I@
preghiamo	eON;KI7
preghiamo di	fPG;NI7
pregunta	A8@G[Kb
prei	<QM-5jL
prei .	=Z?DE]S
prei :	?bPFDL>
prei ¤	?RHBAAa
prei ⏎	BGGEAa=
preise	<ZS@:[P
preisgarantie	C]W?RD1
preisgarantie bis	P[XHEF6
prelievo	7=B<aFa
premie	IcQ?D?C
premie van	OZTT9H<
premie ¤	IaPCBFA
premier	HLUXLU;
premier rappel	fLGJANI
premio	GaK@?[;
premio di	aT9D=IE
premio ¤	=k<F8JE
premis	AaT8LCM
premis :	T]FC=GL
premium	VaGBH7A
premium :	VLSNTJ3
premium for	HV9W[G8
premium is	e:P?OJ:
premium notice	eBJMENJ
premium of	l,1HWBN
premium ¤	_[OR"?8
première	IX3JaUT
prend	LkH<H=;
prend fin	Lo;F3@7
prendra	Wg6?CF-
prendra fin	Yc:@DG.
prendre	;LN_CCL
preneur	QaNEJF?
preneur :	Ya=G;IF
prenez	>ZZHFLL
prenotazione	F2954Co
prepaid	%lAKU,D
prepar	[Ka91RF
prepayment	bBAAZ<M
pres	M<=d<>J
prescrib	=4DA<Ci
prescription	Bd33E.R
prescription for	@kDGDA5
presence	:;NDCFk
presence of	??PIEKf
present .	=KF@aIU
present :	>HME@Hi
present cover	PTGJF[;
presenta	OP<YaM7
presentar	VL:IRMZ
presentare	I;OaAM]
presente .	fHGL>NJ
presente contrato	GcKGLL:
presente ⏎	aANIVJ=
presenza	P;GT<D_
president	FDJ<FaX
president day	FKN>9aS
presidente	XP?=WDP
presso	OMQaDB?
pressure	A:D;UAi
prestation	BQ<dUH4
prestazione	jBFP3G?
prestazioni	PDPP6Ea
prestito	:PP62Bg
presto	JZ?E;UX
presto ⏎	7[CGCWZ
presupuesto	2;>6BtP
prevail	?bUFHH:
prevent	^;aGCF9
preventivo	8D0+%{3
previa	M^P><FM
previdenza	D?NP:Cb
previou	k4EJ<G[
previou balance	aLLBLM8
previou read	lJMI>N<
prevista	:GDZ1VY
prezzo	=VZI>a9
prezzo bloccato	E^QJIL@
pric	*EP9>iQ
pric .	CV<EJ9d
pric are	R>[NMVA
price	/=HA.~J
price .	:d@@9[,
price :	QBPB@M^
price for	HM5=Qc7
price is	F5AXdUL
price of	B<YJ7k+
price until	B;TMX^B
price ¤	NCcN"Af
price ⏎	6FS=Y^P
prieto	L]H[<M;
prij	5QX7>i.
prij .	@V^IDF>
prij blijft	C8[LFYT
prima	OJ_9JKM
prima .	c8>TG=X
prima che	[GRGSE:
prima del	D4U=8aU
prima della	?SaKNKL
prima ¤	EeKE<CF
prima ⏎	U9PJPFZ
primaria	C?EIRI_
primary	[D>0W4a
primary school	MRF:aDJ
primary ⏎	S;IETBa
primavera	1PdV9GN
prime annuelle	SIX;KY?
prime de	8VBYREU
primer	E2_UVHS
primera	T=U75^P
primero	>aR9ML@
primero .	N[HGPF>
primi	<]FKaTG
primo	/]L2*[Z
principal	XWU*C:S
principal and	S_R=@D<
principal ¤	P@aF=KX
principale	?SDDcMF
print	9@[MPFc
print .	>F^FHXM
print on	TEA;XDP
print ⏎	N:YJNLX
printemp	>Wa<9>N
prion	iEKE6K?
prion de	kFCD6LA
prior	a2aB9AT
prior to	Y7dI?CF
prise	JRP;S;T
prise en	MJ=BSF[
pritchard	;QVLFHa
privileg	d:JDIFA
prix	GXX7KZ;
prix de	RBaICK?
priya	M[_W4DC
priya ⏎	C:aWQGQ
prize	K(OlFT3
prlv	EFKB8Md
pro	]L]FFE/
pro ⏎	XT]F;KG
probate	UBPZ4@J
probe	OFaMKNE
probeabo	=6aDCVO
proberen	b?PC4IZ
problem	::S@ZaR
procedimiento	_GFMUO@
proceeding	ZEGLXM?
proces	cBGV9J8
process	<NFT'Yd
prochain	6VOaO4L
prochain contrôle	AhB;AD:
prochain prélèvement	<EPKXNV
prochain versement	>DIaQLH
prochaine	fJL6I<K
procè	AmM2:98
procè verbal	Cn55?<:
product	'Q[R^>O
product :	:>dEaW<
proef	8aRA@W4
proefabonnement	CXZGEF;
prof	CRBQ7;a
prof .	CSCQ8;[
profesional	M_NJGK@
professional	WSG:WBM
professionnel	>FPTVKS
profile	>M9<_a<
profilo	HPg=>@9
profit	8;W[9ZZ
profitez	P;hH?=<
program	(^UGdBI
program ⏎	B]BTW@A
programm	<USC;BW
programme	25Q>G7k
project	AZH;D]K
prolongée	UXRI7LD
promemoria	TQP?0?]
promi	I@JYA?Y
promis	b[B:I7?
promise	0h@CZUE
promise .	DNH@]VF
promo	>UPIK^=
promoción	:4NCSf;
promotion	?5>?Bl9
promptly	>SI]ZJ9
pronta	[9NBYG;
pronto	f(J6SPG
proof	DV.FK0e
proof .	S@G?LH^
proof of	1S7SRAb
propane	dBP8JS=
propane ⏎	XEK>UUC
property :	KHOU;I[
property id	;DHPfLB
property management	Bf<D<V>
property tax	B?GaZA5
property ¤	CbLJHNC
property ⏎	YBL@DMX
propietario	S8N;RB^
propietario c	FCDJaKX
propos	LW>BAC^
proprietor	8iPH?FB
proprio	e;:FQD?
propriétaire	KIG8ZEa
propriété	Fa@TNE>
prorogato	?9qJBL8
prorroga	FQfFGJ:
prorroga por	W=_LSN;
prorrogable	BAfK@KC
prorrogado	L.iINLP
prorrogado por	I;hLDN@
prosegue	26rFWF6
prospetto	N;GO5V[
prosser	T^?ZJI6
prossima	SF^MC=I
prossima rata	TBUS@GE
prossimo addebito	?CPM_MG
protea	KH?<TRZ
protect	Ff<2HQG
protect .	]Z2CIA8
protect up	8VVA?D]
protection	-dV>MSA
protection is	@]?B8G^
protection juridique	O?XHYND
protection ⏎	;YBD@@[
protezione	@:JHEFe
protokoll	?A8=3:n
prova	P[XL+Q"
provid .	PSXWY<*
provident	?HG[=ZO
provider	6TBRFCa
provider :	BDNFANd
provision	m-3EJ;X
provisional	]CG@DGa
provvedere	lFDH=MG
prueba	<Ia4ETQ
pryce	MLC]:BR
prämie	9gKV+CN
préavi	<Xf=>?6
préavi :	DEbLDJC
préavi de	M5mKDL?
précédent	aSHY.LR
préférez	AOiK?D=
prélevé	%:M0w>Q
prélevé le	2=VElC;
prélevé sur	=QJ7jK<
prélevée	8RV8eE=
prélevée le	8AR=gIE
prélèvement	M"XGdAM
prélèvement .	OFRAYF?
prélèvement automatique	JDFEaLI
prélèvement de	^DUE:KW
prélèvement du	j?IB.Ja
prélèvement le	W>dIFJF
prélèvement à	PBCdIC6
prélèvement ⏎	4@TGjMF
prénom	S^QD>R9
prépare	JdDNIM?
présent	>MGA:Gi
présentation	IGH>=dC
présentation de	M<H>@d;
présenter	9bG=9^6
préstamo	@T68?=k
prévenez	9JMDQC_
prévenez nous	?LKE@Ca
prévoyance	SKI^<XF
prévu	?3UgLCL
prévu le	NFCd@GE
prêt	HS01RWU
prórroga	SSYGFF5
prórroga automática	F>[MXMJ
próxima	]TUKF><
próxima anualidad	@VaOIPL
próximo	O:bg0@D
próximo de	eC[B9N?
próximo pago	DIAaNLH
próximo recibo	@@bMTOI
prüfbericht	7Z=;AHS
prüfen	9ML;?Eh
prüfer	@g>@SI>
prüfung	=a?a5AG
ps	I=XaMDP
pt	SBaN=VJ
pta	2;@18Yi
pte	TSOVI?I
pte ltd	PQPVN@K
pty	=ITaDWN
pty ltd	=ITaDWN
pu	RTOKNW5
public	^]:JLH<
public .	cVID>D:
public library	GNFUd?7
publiqu	SKJ:MJZ
publiqu ⏎	QKJ:NJZ
puebla	@^HDWGF
pued	MUE@KQS
puede	^W8M>A[
puede pagar	lF@I?NG
puede venir	X<TIJLU
puerto	aYSO/:2
puerto ⏎	[MYGA?;
pues	LDHIaNB
puesto	@aBDBVD
pugh	ZRIA?YG
puis	a@QQ6UK
pulizia	o:P<:D:
pull	SS@RQE9
pullman	f@@APF8
pump	^>R=7I^
pump ⏎	M;AS:_U
pune	FSRTS@Q
punti	RR?ZTF7
punto	]HPa<G6
puoi	W+aUP?9
pupil	T6N>8W_
pupil :	QCLJBLa
purchas	Ma>*R1N
purchas .	FTK:R>Z
purchas ¤	cNNL?ND
purchase	<UBV7[^
purchase of	aaL:@B9
pure	>K[:VSJ
purpose	QaG:;EP
purtroppo	NZKD8LW
pusteblume	LWNB;KX
put	YNIR>GM
put back	<XANHAW
put it	TBFbK7G
put on	c8?Y-<X
put right	GbIEG>H
put the	'RePHXH
put you	XAW=9<a
put ¤	YaD66>B
può essere	FAQGaZ7
può pagare	dIGMCML
può recedere	D[ZDI;:
pv	UAB89Gb
px	HWISa?3
páguese	mCJC8E=
pásate	_]:CCG>
på	T]5C]1,
père	TEU@FYM
pénalité	ZCBB7J^
pénalité de	bMMH@NH
périod	O;eNFNI
périod de	N?bOJOJ
période	JDc]8EE
période :	<JPMNM]
période du	QB?eEI6
période en	BEdLHM?
pêche	>fEG=DH
póliza	SnO>=C#
póliza .	aMOC9G?
póliza :	Z@ZNCOJ
póliza de	JhG<I?8
póliza hogar	cRR?:LD
póliza se	T;WGOMD
público	DaKa=M6
pünktlich	YCFMU?:
q	/U5V[a@
q ⏎	>XDKHaP
qf	GLPCX?W
qq	ANL?JMh
qq c	IJOAMOd
qr	r5@?ADI
qr code	cKGNGML
qr einzahlungsschein	dJALIML
qty	D.>L#Du
qty item	ZDGX5<L
qté	WCMWTE:
qu'il	dNN</FM
qu'on	P<dJHFB
quadrimestre	ULUDF@V
quai	CEG;gR7
quai des	?BBIdVA
quai ⏎	JEQ>^IB
quail	VJJC[I<
quale	O?XH>Na
qualify	9U?VUTM
qualora	MWXLAN@
quand	a?E7E@d
quando	S>:OBYa
quando vuoi	S=6E7a^
quanto	HFGEeU8
quaranta	J[?AWMM
quartal	VC8RG?X
quartal ⏎	T@DQHCW
quarter	p"Y=NC?
quarter .	U<aa;;5
quarter :	XFI8WI6
quarter ⏎	V9Y8ZBR
quarterly	DbSIMKB
quarterly ⏎	EXYG;W8
quatre	NRZ[5S9
quatre ans	IZUKVK?
quatre semain	<@[aGE@
quattro	FaQG=GM
quay	<aMDYAI
quayside	L6IJU>a
que	IVOQ[:H
que a	^=GINMN
que de	H;[Y@LV
que el	HLa6aF>
que en	MHNY@XE
que figura	^?FGBOa
que hacer	I+[hL>B
que haya	R<UCVKO
que je	a;SEPK;
que la	=QZ5NAa
que le	D5WORYV
que lo	^7a<1BM
que me	b:PDAEB
que no	PJ^FaI(
que nos	5Ta[U<6
que se	AZ?[WAH
que su	D[:QaG>
que te	B^BJaD6
que termina	;ETM^LA
que usted	H=X^?MO
que viene	NDaLENB
que votre	EWN?YHT
que vous	NWT[<N?
que ya	Q<MH_M>
queda	;OY"t3<
queda en	BOP9TA]
queda por	GIL>aJF
queda sin	OO8?iK;
quedamo	E8QDPIa
quedan	VPLPRF6
quedará	PT]R3F9
quedará sin	K^?U>J@
quedó	^C[LCM@
queen	@GKGAYa
quel	MfEO>B5
quel giorno	P]NCHF?
quella	Y[=BJHP
quello	T]NR8BF
quello di	XXZG7K>
queremo	NMSF?GW
queri	]6NBaD.
querida	F7C@:Ej
querido	8JGEAFf
queré	>[SKHKD
querétaro	HW[DUJ>
quest'anno	@GaCXI;
questa	aLMRFBH
questa lettera	HR@WYNJ
question :	ZZO=:HN
question ?	BT;UaKG
questionnaire	11A>E?r
questo	a7Z;DCV
queue	ZQ?H?VP
qui	IN^NW?@
qui se	JBfOJMA
qui vous	=XBaRM<
quick	HbK6EFQ
quien	a'W:NDV
quien no	i@QH8J8
quier	BbDF@aC
quiera	SZ?LBMZ
quiere	N_D<8?T
quiet	JNC>UUR
quietanza	A:=SiA7
quill	XM<=aAD
quillfeather	KZTYHK>
quilt	B?CJVEf
quimper	O9KEVE^
quince	V-Q<ODa
quince días	a1SFRHC
quindi	GPDQe==
quintanilla	cINI?DI
quinto	NONH_I:
quinze	M=TTYH6
quinze jour	M=SUZH6
quiroga	R]M=OCD
quiroga ⏎	TXH@RF;
quispe	dORO2E>
quispe mamani	ZQFWAL>
quit	RD3AYB]
quittance	C?F@eJC
quittance de	8BG@jKE
quitter	J=_LDJQ
quittung	'7C2{@7
quittung nr	7<K>lDB
quittung ⏎	:EIBfIE
quoi	UQZ<3?T
quot	S=AP:c;
quota	[>I>Z3N
quota di	WV:UXG7
quotation	"5?3.~T
quotation for	@?LHAYW
quotation q	8AIB?cV
quote	>83CQs@
quote for	ABI<9i;
quote part	HKIE^H@
québec	LWFVMS5
québec ⏎	PXFWDS7
qx	N4AH(9p
qz	PGF>RHa
r	]CA^UL1
r .	Vb>F7/U
r a	W9FFCTU
r for	m2BRC>4
r in	UPJMWU1
r l	2K_]LVH
r on	a?GEUG7
r r	X8?XE=L
r to	a?a@:IH
r ¤	U;I7EXU
r ⏎	f7>FbR(
ra	HNF;cV@
ra ⏎	NMGJbK7
rabi	=gB@=?K
raccolta	7iITLA2
raccomandata	S'qC8GP
raccomandata a	aBYJAMG
raccomandata o	F;gMEMD
race	SKC<a=@
rad	AX8XUET
radio	[ETK08Y
radiology	O=LT9La
raffle	@4YO74g
rag	dFJ8NCE
rag .	dFJ8NCE
rahman	>LMRBLa
rail	5YIGAY[
railcard	;r??86O
rain	<>^T>OV
rais	F8UGG8g
rais ¤	5BFGC<l
raison	?TEH[KT
ramonage	Z@E=XM8
ramonage ⏎	>XMN]FF
rang	[^P<GF:
rappel	hJIRF@9
rappel :	LAMD]H<
rappel de	UEXZ:J@
rappel ⏎	gEOEBLE
rapport	A?ZB[NT
rapporto	KdP>?B9
raquett	ORD@;F]
rata	h.:OTA;
rata :	gDV8<IH
rata di	J<<cG?:
rata entro	gFDD8G@
rata ¤	bGCHRKF
rata ⏎	R?ATJFV
rate	WXO]3DG
rate %	K@Y/-9j
rate .	]HaA;AQ
rate :	eXB6@@>
rate amount	N=JN1X]
rate bond	;bTNII9
rate for	_A[SBM;
rate goes	GRXYJN>
rate has	Q]Q@QK7
rate notice	aCIXCH:
rate of	Id@:9MI
rate on	HaQHFEB
rate p	9dRX;D9
rate von	d==48?]
rate ¤	PRPaG<0
rate ⏎	lN?G6AI
rateale	gAGB;HF
raten	_@D:RS>
raten zu	bGKACUE
ratenplan	bEHHLMK
rather	WC[["EH
rather not	TVPZ?I@
rather than	]ODQ8;L
rating	a?TKFEY
raum	G@IIHVa
raus	ABFh1a1
ravalement	cIJIBKN
ravi	ZJ?FMAY
rawcliffe	fYOG"IM
rawcliffe ⏎	QbR8%SW
ray	nT?T545
ray ⏎	cRHT8D8
raymond	JaQ56;[
rc	WT>>aD3
rc auto	aM>NTNJ
rd	a<9/=Sa
rd ⏎	V;G<5Rg
re	LFaQ]C=
re :	9IeTg6@
re ⏎	RD?@WH?
reach its	Aa;G?KY
reach the	8J_1Y6a
reach us	{(Q%J8G
reach you	&N=q?[;
reach your	=>Ia[X2
read	VNA?DNa
read by	[9AC<If
read on	Q8ERSCY
read the	<:VB<Xb
read ⏎	OSCB<Ga
reader	"ARMhd2
reader ⏎	.NN7aVD
ready	U/GBRB_
ready .	QCL1E3f
ready for	MM_[6BJ
ready to	OAD8@[[
real	JR>>I<e
real estate	T^K?TL9
real ⏎	^IJP@HP
really	UJUM>a3
rear	Ia<5YY;
reason	SC7FES^
reason for	BGNKPNa
rebaja	C<EDHi8
rebate	01<vRF%
rec'd	DYA5i5)
recall	d,FI+8a
recargo	qPA>=F6
recargo del	eKILDMG
recaudación	lHII;LD
recaudación ⏎	bLMLDMJ
recedere	BYaDE;8
receipt	"+8G~CS
receipt .	8M>7Z>a
receipt for	28DCl:T
receipt no	-=KVvB%
receipt of	g6D?GDY
receipt ⏎	"GB%~6R
receiv	X(FIt2B
receiv .	R:H_4ZV
receiv :	O@IBdH@
receiv after	o?JF<L>
receiv by	W-U0b8K
receiv dec	aDL6W=?
receiv from	"2I/o;S
receiv in	B?JSe@<
receiv jan	A>J<iII
receiv january	2VERX<]
receiv november	TZK=<JU
receiv on	H=WMbC9
receiv thank	iHM@BM?
receiv the	aDMCTFE
receiv this	ZBXG=LW
receiv with	fOE4M:0
receiv your	_7DCKAa
receiv ¤	U?HQEFX
receiv ⏎	U3B[WDI
receive	8FXb?[Q
receive it	B;aV>Ea
receive the	FT@YCIX
receive your	EMa<LXW
receive ¤	L;8i8MB
reception	bLW46@T
recesso	GNWIWT@
recevez	ANXT?U<
recevoir	8Q6N8eU
recevon	R@aD:LA
recevrez	5<?o7>M
recevrez ¤	=CFhDC8
recharge	Bh;>0XP
rechnung	V0J@g=<
rechnung .	^JY>KF8
rechnung ist	/ABCsK7
rechnung nr	Z??;WF<
rechnung vom	S6KUUBE
rechnung über	TSJ=GJX
rechnung ⏎	S>D3]><
rechnungen	HWKS?K[
rechnungsabschlus	BIDKCKa
rechnungsbetrag	aCG<S@=
rechnungsbetrag ¤	mJKB=AH
rechnungsdatum	Q97:bB=
rechnungsdatum .	eOPN<OM
rechnungsdatum ⏎	HH?JaKI
recht	TK;WHIX
rechter	aJIX9L;
rechtsanwältin	XCBX@E9
rechtsschutz	;CeHUM:
rechtzeitig	Yg;:PA;
reciba	FJPT]M<
reciba un	FJPT]M<
recibida	XO;VMI;
recibido	TNDJ^A'
recibido su	aV>DMOI
recibimo	BEG7YEa
recibimo su	:LTCbK=
recibir	Z8QL1aT
recibirá	/RId4F[
recibo	HI@Gj>J
recibo .	LaHCSJ8
recibo de	CHBXY<Q
recibo domiciliado	EVIAaK>
recibo se	N@KL_MA
recibo ⏎	O<;AdI7
recibí	6HQ[X@F
recipient	7aFK<<L
reckon	e<H8RT7
reclamación	QCFa;J@
reclamo	TORP8JR
recogida	a=;T8BR
recommandé	S;XH[H:
recommandée	U;gHHL;
recommend	1m>;W<3
reconduction	/HkFXC(
reconduction .	8a:KeI8
reconduction :	?WYMEMC
reconduction de	S=aMCKA
reconduction tacite	C?hNGMD
reconduire	L>_ONOI
reconduit	J3h=;BX
reconduit .	W8aC?FR
reconduit pour	<3rJEK;
reconduit sauf	=<THII[
reconduit tacitement	FCdMUN=
reconduite	FOaNJL?
reconexión	fMLK>ND
reconnection	cFJHBGF
record	,i>LHRQ
record .	2IL[]AP
record date	>INf?KD
record for	AaHR[M=
record of	AEIYHIa
record show	CRM74a^
record ⏎	In96C?7
recordamo	LaW>PI>
recordamo que	F^YDMI9
recour	]IDY<ND
recouvrement	T@@HZDP
recouvrement ⏎	TJ@MaNJ
recover	>;C]eC5
recoveri	bFLBOCA
recoveri ⏎	aHMBPDB
recovery	aGV]7D8
recuerde	M=VH]J?
recuerdo	VaHISM4
recupero	aBGBTH<
recurso	OV;DYGS
recycl	9KbFXYR
red	DX7VaP>
redeem	.e=.Ph1
redevance	eNR?3I8
reds	8AI@BcU
reduc	_8TGE]B
reducción	lCJD>JB
reducción del	eILFBLF
reed	XDUAaC@
reembolso	MCUe:KD
ref	O9IFV>b
ref .	aWJZ-D=
ref :	GON?HRa
ref ⏎	K1GUSAa
refer	eCK<RF;
reference	DA:JELo
reference .	WUB:dA-
reference :	55C>4_p
reference to	]SFA>IS
reference ⏎	HFMGFNa
referencia	KS=U9J_
referr to	NaGMJN?
refill	8S?8a9a
reflect	Q>F]TE7
reforma	ZVF?MJE
refresher	Ua?G><F
refund	35@}?CJ
refund .	=a84a=M
refund for	CIUaGFF
refund of	34EBbbL
refund to	>ELf<F@
refund ¤	?<DjIC>
refund ⏎	<DMdPF@
refundable	Q@MNaU3
refundable .	G;L?gD@
refundable deposit	aZJALJA
refus	WaGAJI<
refuse	RZ[<WA+
refuse r	VLNETM=
refusé	xCH>)HA
refusée	g[9FCG8
reg	ZP=RGKG
reg .	NPD<ARY
regalo	,y:60D7
regard	QLGKb??
regard ⏎	:RKD^OQ
regd	P_NMOM=
regd .	P_NMOM=
regel	cSOE6HF
regelen	PW;F]G:
regional medical	gIMT=N:
regionale	aHH<GJ]
regione	JWQZEJ=
register	D_0>J9f
register .	aUGAKE4
register for	]aJGEC@
register in	=INILMe
register of	CFOKIKa
register office	>URIGHZ
register to	DeAK?W?
register ⏎	>X>RU=U
registrar	ECOCREa
registration	Um/3GM<
registration :	U:MMHLX
registration mark	MeOOOO<
registration renewal	eC<F[E8
registration ⏎	<^IGNFQ
registrato	7e@CVJ8
registrato il	;iCE=M@
registry	T3CAa8a
registry ⏎	UNM<ZBG
reglamento	dFLLCNC
rego	cN:?X=4
regola	Bb?@VJ>
regolamento	JaHK<NS
regolarmente	EJNLaOJ
regret	ZG<ZQGA
regular	<WJaZJ8
rehearsal	H0<76^i
reichen	;8D<AEk
reichen sie	?:G>DEg
reicht	BGaHGZD
reihe	BU]>QE@
rein	hMJB:IF
rein netto	hMJB:IF
reis	5SP@L_K
reiseversicherung	S[JE>E@
reisverzeker	AY]7AZ4
rejet	aJMMBMK
rejeté	nEDF6KP
reken	W/>nX3"
reken .	5W<mEDH
reken op	UHPa8IA
reken staat	WIH>aNG
reken van	b<a<CH<
reken ⏎	L9EaUB?
rekenen	c7O=>DR
rekenen we	R>UISLP
rekenen wij	dNKJ?NN
relai	M7Ih9:B
relance	eFE@NJA
relation	S9VNPTH
releas	060[p6?
releas .	A@C[fJ3
releas on	A:I[VFO
releas to	MMG^=IA
release	P4FYA_E
relevé	.->M^2n
relevé de	B79BH>m
relief	1aJcBV=
remain	kVJ#L?<
remain balance	gDLBDF@
remain in	QbEI=HF
remain our	cWGK<ND
remain unpaid	cBJJ>LD
remain ¤	_X@3B<7
remainder	UNJC@^5
remark	FcJKJFB
remboursement	RO5f9R%
remboursement ⏎	?]=]?LB
remboursé	,REp9U1
remboursé .	AZIIEZ@
remedio	IaK@C[H
remedio ⏎	aaW=>J@
remember	_VR<35L
remember the	_aAF??8
remercion	_NJAQB:
remercion .	=]KKZND
remercion de	hCMCDB@
remettre	l4<:)7[
remettre au	b=EGFCU
remi	<EIaZWK
remi en	G?WEQ^H
remind	_RW;=AA
remind you	ZXW>AH8
reminder	[aA7T9C
reminder .	ScPG3EM
reminder :	M@K;UIa
reminder dated	<NOFeMJ
reminder notice	dLNN?NI
reminder that	?ZECdG7
reminder ⏎	h^=<3CB
remit	s@L:EE@
remit by	hLOC@MI
remitt	@?Ha_@8
remittance	<;Jl3WE
remittance advice	0JNn7KF
remov	OMHMaC-
removal	^<I?<]:
remove	AiFJDF:
remplacement	GEO>TSY
remplacement de	@GFBa]J
rendez	NVDQ3;W
rendez vous	SWH85?Y
rendre	IB9M@2h
rendre le	QB?=;:e
rendu	H7GZT6W
rendu exécutoire	bHKHDLI
renew	@Ia6N5a
renew .	GAU>_AJ
renew :	EPVN3BQ
renew and	YT=JXF0
renew at	=iRLE@7
renew automatically	@BfEKDQ
renew before	>_>NDZ=
renew by	cV>@;;K
renew every	VC<CBHg
renew for	*1nFS;U
renew in	OHO@6D]
renew is	Eo=L=D6
renew it	CPh<J?E
renew on	O0^46Qa
renew online	3bCC@JU
renew please	^5aMIGB
renew the	=VaK>IH
renew unles	@?bK@IK
renew your	5X;CXCY
renew ⏎	>QGLaF2
renewal	KWi9Q17
renewal .	LFlI<G2
renewal :	OlS>BC%
renewal date	*fY@BDQ
renewal for	JJ:GbD;
renewal invitation	d@4F7D[
renewal is	WTOJ4HV
renewal notice	Yb;FQG+
renewal of	R?dG7BS
renewal on	QUF=[HA
renewal premium	VQ=EXH=
renewal ⏎	h?XA7A?
renouveler	?aVF@C/
renouvelle	>DWONET
renouvelle le	LKcNNOF
renouvelle pas	EaIKGMB
renouvellement	4Va?/5E
renouvelé	OMW[8@6
renovación	"Ow:1;1
renovación :	.>rC<B8
renovación automática	4AnE<E8
renovación de	>TTFIHN
renovado	a9E86?]
renovado por	;?lIFNB
renovar	SZ6EPEZ
renovarlo	JaNB@IM
renovará	=XcJ=L;
rent	r>8EH2T
rent .	BdN4SFH
rent :	7^BGUKQ
rent account	U6ATGHS
rent arrear	aNNJJOG
rent demand	f@KHBKB
rent for	b3C7UAF
rent is	yHH6'CK
rent of	VI@6h=&
rent receipt	?FMAVLV
rent stay	92NC?In
rent will	@=UHAHg
rent ¤	eWH4J<;
rent ⏎	JMPB=H_
renta	6KR6[B]
renta .	?SN@=K_
rental	XJUQW99
rental agreement	;JV:VI[
rental of	Q_QFEI>
rental ⏎	i;UA=I=
rente	<T1]3D_
rentenkasse	T@ES9Ga
renter	9dE?<YH
renueva	3Gd?H@Q
renueva por	AFfLLL<
renueva sola	<P_NJLI
renueva solo	8YdF5H3
renuncia	bILKEMF
renuncia a	bILKEMF
renvoyer	S;CN7Va
renvoyez	=aA]4]3
renvoyez le	FP>Y>^:
renvoyez nous	?^GZ=T@
reopen	1OX<OZ^
reopen on	5VZATVN
rep	hFKL4AQ
repa	W@NBVMP
repa x	fJNE:KL
repaid	O;GEVFX
repair	CRJI3Ne
repair .	<PQDEaO
reparación	FZ9W6AY
repart	2EjWJA,
repart pour	:'zHRG5
reparti	>;LZTJR
repay	[1EJ_;D
repayment	uB60EF8
repayment of	p?E=6D6
repeat	AVD?6O]
replac	kLM683U
replac the	N>DEYEa
replace	EPX8A[R
replacement	VLIKK,T
reply	>=PKDgX
reply .	QS9U1U[
reply by	1-aCA[[
reply to	MI?G^?V
report	>N46C'v
report to	AFK<FJc
report ⏎	90GA8Gs
reposición	_=RI;IV
reprend	TXAK3=W
reprend le	UTIN;DU
reprendre	_^CD=L9
reprennent	K?Q@SI]
representative	=TPLK_D
repri	JbTIAD9
reprise	S4[RQ?Q
reprise des	YDTC@HW
republic	JUFG4SV
requerimiento	iJKJ@NE
request	="VEt5[
request .	=:DSXD[
request for	7BXJS@d
request to	Y;V4f=C
request ⏎	OONRZM>
requiere	[^>MCNG
requir	INOZaT1
requir .	1B=W__E
requir to	]OJ=WDG
require	PMcGFK8
rescue	WRQ9[<=
rescue ⏎	SS[AZC1
reserv	^/C;6R^
reserva	c;=9FAX
reservation	_4>X3:W
reserve	A9D:Ifa
reserver	ECC>aDW
residence	>MID=E_
residencia	RS>DSCR
resident	=Z@@5:k
resident :	OQ^BYG6
resident of	>6J?CGm
resident park	JbLKDJ?
resident permit	EdLYBK;
resident ⏎	<?CQ9Ai
resident's	OUEDXH;
residente	JfD>7IB
residenti	;aSD;HM
residential	CS8EY=_
residential home	F<I<eHK
residential lease	;]=NJL^
residentie	WEEY7I<
residue	KAAcOIB
residuo	KVBL@AZ
reso	I<OdZ>3
resolución	@OJZ]L<
resourc	@^BI=IX
respect	UQCXSD5
respinto	nDBC2KD
responda	8WUZEI@
respondent	J:JZ<=^
responsabile	X@XKCLS
responsabilidad	GaNLLJA
responsabilidad civil	GaNLLJA
responsabilità	CRRI=Ma
responsabilità civile	EGWI@M^
responsabilité	O^=B:W:
responsabilité civile	R[BD;W<
responsable	>aJITKP
responsibility	QBL;OF]
responsibility .	V8RF@N]
responsible	M7WS[HJ
respuesta	R9B<C@d
rest	l+?J3HQ
rest by	kGKP1G=
rest ¤	Y?I03;[
resta	[.m>PN>
restano	k6Q6+?a
restant	b:H41?Z
restaurant	??PXMRX
restbetrag	g<<1W49
reste	NT=5f2@
reste dû	E@I8gG<
reste en	TONC>K[
reste impayée	cJSK@NK
reste ¤	bV8/MG:
reste à	Y%O(a>M
restent	mRG7987
rester	Ta[C5D6
restera	R]@IWJ?
resterà	@B;DWLe
restez	KgBD8GJ
resti	Pb=LIMG
restituire	9AObGIK
restituito	Ta9HDKV
restitution	4TEn;F7
restmüll l	HJIJaNB
resto	vU6.'4O
restrict	kGIGBM>
restrict street	bKLLJND
restschuld	=b=359a
restzahlung	Q:J8XE@
resuelve	=B_M_NC
result	>B7K6=t
result in	aOKGFGK
result ⏎	@EN]RLN
resultado	KWBS=>U
resumen	KaF:6H[
resumen de	MWF96H]
retail	eL>T5KK
retail park	e>CFDQ>
retailer	?5FDA_b
retain	K@EIcKN
retainer	]@^<RF7
retard	aH=P?HR
rete	YGOC>FX
retenu	<;DRWCZ
retenue	M;>T^85
retest	RRJDG;T
retir	@IGZRXK
retirement	*LAE1>t
retirer	CAC@EDe
retiro	W@Z[6EK
reto	=Ba=a@Z
retour	,?@nAKX
retrait	R3ZJSBV
retraite	?8@j+A[
retro	ZUV<4CS
retta	m7T:H;5
retta gennaio	f=?BMBA
return	CIASO:_
return .	ETANE1a
return by	[R8JM?P
return for	@FEJ^DS
return has	IFHI@Fb
return it	@8@ZUG^
return of	4ROWBFa
return this	Q3_38PV
return to	3X>aV]=
return with	WHIDaK9
return ¤	pIM87C:
return ⏎	CcEE@9K
reunido	=aNKCM@
rev	U?ACZHP
revenu	9>OR0Bn
revenue	R5B[GTQ
revenue custom	RMMC4L_
revenue office	QMM]<J?
revenue service	WCKO>MU
revenue ⏎	J]KSZG:
reverse	XZKGBW<
review	CNMOC5g
review .	UZIT?IJ
review your	DJOXYL<
revis	F>JWYHR
revisado	<LGaAFU
revista	BNaKIMA
revoke	D=EGBJf
revue	FK_GRI;
reward expir	XCN?QBK
rey	XO>>O=V
reye	[NP=Q<M
rezept	8Q;79@d
reçu	;AMIr5B
reçu de	1@F;pH;
reçu le	]IQ=PC6
reçu par	R[IY9D>
reçu votre	=X;V[K0
reçu ⏎	6HL@lK:
reçue	A6QLbDQ
rg	eJLDCGK
rhône	H0S["fQ
rhône énergie	O6HK%g=
rib	AGAa[E>
ribera	>OO6aG]
rice	?FVW@@Y
riceve	NLZAWJ8
ricevere	dYDW2>9
riceverà	<TS^7FP
riceviamo	RDXAVJ?
ricevimento della	hIBL@NK
ricevuta	9&BBu9M
ricevuta .	P@J]NK?
ricevuta n	N<I@aG;
ricevuta ⏎	CFC7gC:
ricevuto	QE3O]:N
ricevuto il	TUBWII;
richiamo	hIFL;OH
richiesta	WIIi&A<
richiesta .	HAS]<HJ
richiesto	CXE@OKW
richten	aCWU?KB
ricordiamo	RaHOEV6
ricordiamo che	P[DFNW9
ricorso	dTIH>H>
ride	:XBW6ZI
ridge	O2D3_SL
ridgeway	Z?@DNQR
ridotta	g=IF=JC
ridotto	M;?A9>d
riego	QK=FFXV
rien	2^BQe?L
rien .	AaC:YQL
rien ne	WX<BYY4
rien à	'MJQo6O
riepilogo	@>_CaMB
riesgo	XE?FXWA
rifacimento	F>XHXJU
right	aUFT?)N
right .	OBR4X>T
right to	_ZF=;DL
rijden	aa>H:H<
rijdt	QKHJHEa
rilasciata	5n@A3FG
rilasciato	3dH:5?T
rilasciato il	;SMD<G]
rilevata	aLHJLLD
rimborsi	9U[b6I<
rimborso	?<Is)E8
rinaldi	PS?V7GW
ring	Ia:<>ZU
ring .	5NGbFHR
ring before	Oc:9@T5
ring the	N[F?<;T
ring to	?B@BXE_
ring us	XWGBK8O
ring you	ZF998Z[
rinnova	9O]DP?N
rinnova .	<?XJaL>
rinnova da	IQbHHH0
rinnova per	A6tMGLA
rinnovata	MLU53;a
rinnovato	aHAFTER
rinnovato per	P<dLBNC
rinnovi	Rg:JAA@
rinnovo	/Pi:2JO
rinnovo automatico	<.kJMG@
rinnovo tacito	BaMLALE
rinnovo è	DaEMLND
rioolheff	ZEF<SFE
riparte	C4dHTIB
riquelme	W:Ia<LX
riscaldamento	dHEK?NC
riscossione	cFL@@NF
rise	WTRMHT9
rise to	aDVFDI?
rise ⏎	7W[M[BA
riservata	VKOGDZ@
risico	MZS?SHD
risposta	90Q7DXc
risposta entro	A9H<I[^
risulta	]S6OTG-
risulta che	ObEU>L;
risultano	aJHJJLE
ritardo	cALa+E9
riva	ad;:2C8
rive	=BKZYKM
rive ⏎	ACGBeKQ
river	CLO4?@f
riverside	XU@;QDP
riviera	X=OZ@CE
rivista	CIZKWK=
rivièr	KBP:LAb
rm	AHT2cEL
rm ⏎	AHT2cEL
rn	Eh>U;@C
rn ⏎	MjAE?D<
road	DX2:NKc
road .	TY>FVEF
road ⏎	JT@OEOV
roadside	;XRWJDF
roadside cover	BFU[=JW
roadside rescue	C^RJOI?
roam	:<YJlGC
robl	aETR<MR
roble	Y?J?NFS
roble ⏎	W?J@OFT
robo	E]SJ?KK
roca	JYJ>PFS
rochat	OWP=MEL
rocío	Z@I[:MX
rod	KeGMLGC
rod licence	KdGMMHD
rodari	P=I@_KF
rodari ⏎	Q@I@_K:
rodrigo	WLXK:MO
rogamo	pKN65B7
rogamo que	kJFHBMD
roger	JSBcBC6
rois	EB@A<X_
rol	KDH_=DC
roll	D@sJEFD
roll on	@BeHFHN
roll over	(HjWTO(
roll ⏎	SXKXAP=
roma	4>FYL;f
roma ⏎	E@B[UGL
roman	<=F<XZS
ron	E:VOWWP
rond	&NMgH8a
rond januari	;^>[IAJ
rood	c;B3X@>
roof	VE?@%b]
roof .	fFT;L:C
roof ¤	}INH"Z?
roof ⏎	UVGT4^?
room	KX:EDEX
room .	HaVBGCE
room ¤	V<KZ=A@
room ⏎	@E@JeCD
rosalind	5hXAV9H
rosalinda	BbGH@@K
rosario ⏎	TORRNF8
rose	V=Q9QSR
rosenmontag	LQUD<GV
rosenmontag .	OTNE=HX
rota	/K5JUKg
rotterdam	?<FFCaT
round	T[LTJQ2
roussel	PKBU)a1
roussel ⏎	XVL@=VB
route	B=RB-[f
route .	E<_Z>O<
route ⏎	>K<FACe
router	<eC;V=B
roux	<WY=TEV
rover	9JF^Z?H
row	KaI@Y1F
row f	XWECJ;N
row k	0]<Ed@F
row ⏎	JaGSI@I
rowan	Pa><:8Q
rowe	@aI?ILU
roy	FUWH>LV
royal	NQT;^@E
rozeboom	K]LDK9R
rozeboom ⏎	LaP<S>;
rp	@aA:XCB
rp ⏎	DVH=ZGI
rr	A=Q:B<e
rs	}4=Z?L"
rs .	u;6VCD-
rs ⏎	j=XU=B9
rt	^a9XC=4
rt ⏎	[a?C:B?
ruben	UdNE:EH
rubén	Ta6=FDX
rue de	MO@aT?G
rue des	;PCHPPd
rue du	YL=NKOQ
rueda	L^RDTF8
rufen	1[OZ4BV
rufen sie	1[OZ4BV
rufnummer	NNJKXK=
rugby	FN=HaT>
ruilen	9>L;i@C
rule	eXa/82>
rule .	YUb@KE2
run	M:LWCC_
run for	UBJ3VJH
run out	EKEa-Ba
rund	8_NP>GO
rundfunk	UEJ=^G;
runn	6]<]GHZ
runs	GcW6M=C
runs for	NR_JKO9
runs from	]N:<Z5V
runs on	e5d?FLA
runs out	)~A7AG/
runs through	IZFJ[L=
runs to	D<c9UUT
runs until	NGcFM@K
ruolo	fHJJBL?
rupe	6OJO[FT
rupe twenty	DWKMaM@
rural	T6RK8>f
rush	PQEB><[
russo	QZH?.I^
russo vincenzo	QQNH6K]
rut	g?SBFK9
ruth	:[@TSMO
räumen	^ZMCGJ@
règle	[=D<R=Q
règlement	lDI%V=.
règlement :	MGU@[IB
règlement de	[RN8XF?
réception	MLT<WHO
réception .	SHXH;KW
réception de	DTIAdK9
réduction	6EP=LaX
réel	RTKY6GA
réf	RQJNQ@O
réf .	RQJNQ@O
référenc	KLKS>M[
référence	QDOH<La
régie	YITKT@<
régie des	R?NWRF=
régler	z:<+CK5
régler avant	j;J@E>;
régler cette	aLH=?HY
régler par	lIC@<KJ
régler ¤	eNLK@NK
réglez	e?4)-b;
réglé	LT=GXOF
réglé le	BVL=P@[
réglé par	2X>TgD:
réglé ¤	aDL>EEJ
réglée	A[F7iF7
réglée le	IILDaNJ
réparation	e[S;/H@
répondre	HPLYUL;
réponse	Q4?8De^
réseau	ZKI<KCa
réservation	_<7K/<e
réservée	JJCC@g:
résidence	LOFIW:S
résidence les	TKJ;[>@
résident	If>DNHD
résiliation	>0d<J9a
résiliation avant	?BiMILH
résiliation un	K>JNHI]
résilier	51aAOCW
résiliez	?>lH??:
résilié	s?&Oa=(
résilié .	kA7AFA?
résultat	/a9W6LT
résultat :	8aAa>>;
réunion	4?OFNFg
révision	A7V=Q?a
río	<XY9@aP
ríos	<QK[?LW
rôle	aFGCOI@
rückgabe	B/BTJ>b
rückseite	eRDG@J=
rücksendung	CBL]^=5
rückstand	q=6:8GA
rückzahlung	7<Dl=B<
s a	^QK3EHU
s d	bMK?SA.
s l	IR@b<SL
s n	PTHLWI;
s p	S1ICWSM
s r	:RXVGXG
s v	<ZBH?K[
s ¤	VNGVX(A
s ⏎	Y1AWUPG
s'achève	CbVE@J:
s'achève le	CbVE@J:
s'applique	B[OLXF@
s'arrête	3mJB5E3
s'arrête le	=[SHCH>
s'il	e>HW;A@
s'il vous	cFTBCIH
s'élève	Z=GWWE2
s'élève à	Z=GWWE2
sa	T=XBYBI
sa ⏎	WQSLXH1
sabato	KDa1IXQ
sabato febbraio	BMY?M[F
sabato gennaio	W7;@VRR
sabe	QUVHPM>
sacchi	=;Gg5Z2
sacco	h7GP7<<
sache	dAUFDI@
sack	UCEJ;?]
sad	N6Z=ZDK
safe	8SHYf;;
safe .	D2JVgDB
safety	<q<1-HI
safety check	E6J@=Hf
safety record	=wB?@E'
sagen	LEc?==I
sagen sie	DAcAC>T
sagt	G3e?]C/
sagt uns	ND_NKL>
sahyadri	:VIYOAP
sai	R:QB_J;
said	xL)=L%-
said .	T?HTYD7
said no	ja?F6G=
said you'd	Ma@CO@;
sail	MWR+NZJ
sail club	PTX?OIG
saint	OC@6YJ]
saint aubin	cEGFCLQ
sainte	ALA6_=]
saisie	T?DGYII
saison	RX]@88G
saison ⏎	jNFA9I@
sala	KXK3MQR
sala ⏎	>UKE=HV
salaire	4=D]WFS
salaire brut	@JLg=M>
salari	5A:Oa=V
salario	7NDd7BM
salario base	=BIVAFX
salario ⏎	DFMcCL;
salarisspecificatie	=BITBIW
salarié	CaIXGG;
salary	9:<hH8[
salary on	Q<IcHI5
salary ⏎	;DL[CI[
saldare	oFF9>C<
saldare entro	kJIF8HE
saldata	*YKDsKF
saldato	OAJZPK?
saldi	@>C>;j6
saldo	F115W2x
saldo .	JcS:EH8
saldo :	LDJ7eJ5
saldo a	PMFS:NT
saldo anterior	HDU>OIY
saldo final	;BGA5Ik
saldo finale	<IHB<If
saldo iniziale	=JID>Jd
saldo ¤	X1G.Y@K
saldo ⏎	A4<16<t
sale	>=GZ:y8
sale .	SHRY??@
sale el	RAX]=D9
sale of	R?Cb7@O
sale tax	A?JK^=S
sale ⏎	I6C6DbT
salida	U3=XM5R
salina	C]K?7JX
salle	9?YI?a_
salle de	OSVA=^<
salle des	D:aGBET
salon	TEBQ8VO
salt	0TOJ1Mk
salt path	;ALG?Hh
salt road	BPK<AVZ
salud	28O[W@b
salud ⏎	<BSLZLX
saludo	HVQTaC7
saludo .	CND[]K=
saludo cordial	=BZKRNW
saludo ⏎	XU^BIJ*
salut	ZDS1^4@
saluti	[?TAYEC
saluto	5SWZ9EL
saluto ⏎	?NWJBMX
salvatore	LX?YTK>
salvo	9'X@YNa
salvo aviso	D9MNJLa
salvo disdetta	O4JLAJ^
salvo que	J4aAKAO
salón	O=ATGa.
sam	I>GK:?f
same	NHcCJ8S
same .	:LDVIJb
same account	V8Cb7JT
same as	CYg<R@+
same day	_aA>PB3
same term	CAVKHMa
samedi	D5N=TS^
samedi janvier	D:HFZWS
samedi mars	JG[MWN@
samen	k-5IM=N
samen ¤	a;>=UB=
samira	NaIJ;FN
samira ⏎	G^RNFJ>
sample	Q>HE@[P
samstag	Q<?1NY[
samstag .	6AZAXOZ
samt	M:YUBET
san	X35FKIa
san isidro	>@F]>FY
sander	L9?SE?e
sandhu	;]]]BI9
sandoval	X?GaSG8
sandra	V3]aH=0
sandrine	OSSI?KT
sanitaria	EJ>FRBb
sanjay	>JCa?=Y
sankt	YY6U2?N
sanne	IWL;S9S
sanne ⏎	NWLIYG7
sans	[NO.JTH
sans autre	fCHLCNA
sans engagement	8:JOKbR
sans frai	?/T3GV]
sans nouvell	;IiJCF9
sans objet	2BK@nME
sans règlement	iEIH7HI
sans réponse	b:@<2Ua
santa	QBAP]8I
santé	@RIPTWJ
sanz	5N@YUJZ
sanzione	j8GB6HO
saoirse	VG>:WVK
saranno	@H;?WG_
sarl	NAO[ZD9
sarl ⏎	OJP[KH@
sarr	XKIMUN?
sarà	FS7eE6a
sarà accreditato	6EEj=K<
sas	WC?IYLU
sat	O>RACDf
sat feb	M7Pa8:Y
sat jan	N3BV/Lb
sat january	6CTU9Va
sat th	CTcMEF>
satisfi	OMMC^H>
saturday	C0RNQ[Y
saturday .	K<NG?[V
saturday december	f6CM:9M
saturday february	07Z@ATg
saturday january	6AKOXQ]
saturday march	PE]A@a;
satz	4a2T]<7
satzung	OWTFRI:
sauer	M=D_G<9
sauer ⏎	M<E[J><
sauf	P-aK3LP
sauf congé	F=hILK=
sauf erreur	oD?J>KC
sauf résiliation	:8DK?Eg
sauf si	C>dYEL?
sauna	LYLJW@K
save	6=B.?|5
save %	A:EFBi9
save a	L@HBMd?
save ¤	G=KCJb?
saved	>F;W]RC
saver	#fQM+8a
saver ⏎	=TYTBJR
saving	<I=P7Yf
saving account	>?MWZLQ
saving bank	UY:M3BU
saving ⏎	5]:O;OZ
saw	>VWBaJE
say	9RhREQ>
say no	N2nE>95
say so	:[UZ9=P
say that	<IBSfBA
say yes	?7?FGm9
says	]:EUE&a
sc	GNJ<B9j
sc ⏎	MVRD7F^
scad	a<R=TC>
scad .	a<R=TC>
scade	a[L4ND+
scade il	PWN9UL;
scadenza	YfS/K6)
scadenza .	JW]ATC7
scadenza :	ab693=4
scadenza contratto	JaDOFOM
scadenza del	<=]K^MD
scadenza il	A^YF@K;
scadenza importo	];FR?XC
scadenza rata	;@TDZLZ
scadenza ⏎	XJO1Y>7
scadeva	IEJHaNI
scaduta	^Q9GVKA
scaduta il	ZB@HYLE
scaduto	l7FH>JC
scaduto il	f;HKBNH
scaffold	,7I=>[l
scala	BRCC7Fe
scala b	R>@IBKd
scan	HA8Q'Sh
scan is	AINJBNa
scelto	<[MI_HC
scelto il	V_FL?IH
schade	<WEZY>C
schade dass	KU7R[G4
schaden	9MCa[CJ
schaden nr	<>Gf<IR
schalter	VAD;aAP
schedul	94EGo/V
schedul for	G;GPV<[
schedule	PfNT"1F
schedule of	RTLWAA9
schedule ⏎	TlEM%B?
schein	[Z@G9GB
scheme	JJQV@PM
scheme .	DZbA;F7
scheme ⏎	EERaU8D
schicken	<Jc7EI^
schicken wir	82g;=Je
schildersbedrijf	UJMF5]H
schließt	Da?G>_;
schlus	3eMA7?W
schlussrechnung	UXCWAD8
schlüssel	)mORO>.
schnee	AJQHREa
schon	SCWXOL<
school	M<?CIJi
school .	1<@EBGq
school :	9A]FYGU
school fees	cILASG:
school office	g<J6ZAF
school ⏎	X>I:S+_
schoolreken	aKMF@LE
schreiben	]=V5]?B
schreiben vom	N=IJcM<
schreiben wurde	Q<VLSMV
schreibt	UQ[JBM=
schreinerei	YBH4VBO
schriftelijk	I0rVFL3
schriftlich	C%jI5?[
schriftlich bis	SB_YEN7
schrijven	-VQ-j>N
schrijven dit	B^J4UJF
schrijven we	DKSJaE;
schrijven wij	9:A9SGc
schuhhau	T=:];a4
schuld	L=B@8Ia
schuldeiser	JGIF_K>
schulden	sD?-@D@
schuldig	aCRV9H<
schule	PT7=9Hc
schulgeld	jJACAH;
schuljahr	TSVEOF7
schutz	GaLDTE5
schuur	8UKIAKZ
schweiz	<SSJaKB
schäden	K[AX@F?
schätzen	<CCJKKc
schätzen wir	<CCJKKc
schön	OGVRV:E
schön dass	X6bBMA9
schüler	g@MK?N>
schülerin	bIRJDJC
schülerin :	bIRJDJC
sci	^K>=4>]
science	Y@F<;=a
scolaire	W^C8U?B
scolaire ⏎	SaF9UCB
scolastica	g:FAKE5
scolastico	J[@JXL?
sconto	VY<8^J<
scontrino	A[DF_D@
scor	OaF8BET
scorso	CD]KZL?
scout	eHO>S<>
scout ⏎	eDIHGDC
scratch	UI6V_7/
screen	@Q6SaIS
scritta	aTOL;NB
scritto	J3G8l?3
scrive	EM_CSB:
scuola	OHICX6R
scuola dell'infanzia	R>=TCE_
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
se exigirá	bJIJAMH
se extingue	Wh7JBJ=
se ha	c90ZMA[
se il	bENQJJ8
se invece	D5lKEIB
se la	W]6XM=H
se le	_;0CXNK
se lo	)XDbTVP
se no	[8cK;K>
se non	GJg9"SM
se paga	a9MZNA1
se pagan	Z>CHHK[
se poursuit	J:eJPMA
se prorroga	FQfFGJ:
se puede	VaBFAK:
se queda	MYU8KCR
se renouvelle	?GSONFU
se renovará	=XcJ=L;
se renueva	4Ha?I@R
se te	V^?@@D?
se terminant	5SIIgF4
se termine	2[aAPE.
sea	5AV8WZT
sea view	<AD@OL^
seal	=?MHa>b
search	I2B</]i
season	/Tk%]a:
season .	ZIX=ZM0
season on	?NLD[>U
season park	?OZGXE=
season ticket	2Yc;f/*
season ⏎	KTFCI9^
seat	TDV7RWJ
seat and	[QYCO?<
seat for	a8[<K>W
seat ⏎	3SPCGT[
sec	QO]FR@E
sec .	XHVJ@GR
sech	SYa<2DE
sech monate	ObJJFN9
sech wochen	DTd@;EJ
second	p%LU8QG
second half	_<BRYA'
second payment	pJM9=J=
second reminder	WbJMGM:
second year	>M[UHFO
seconda	[,8@TTZ
seconda rata	[99CUGU
secondary	[4E?G;Y
secret	>_>;9bH
secretario	KELC_I<
secretary	YTL26<Y
secretaría	MJC:a@P
secretaría de	DHCBaHO
secrétariat	[@SP<EN
secteur	8gEA9CP
section	gMC;T2F
section ⏎	dD>@S4K
security	0^OURUB
security deposit	=ZFRd@.
security ⏎	BLSF<Ac
sede	M4JKMEe
see	HU8LdP@
see it	MMDlA<5
see the	O?9PT]L
see us	LUMCW?N
see you	AXFAkM;
see your	RbG<NFM
seed	-C]gAPO
seen	HC=H;Vh
seen :	eBKE=IR
segreteria	^W[>B?'
segreteria .	fB?KKMF
seguimo	;SbKFLJ
seguir	HcE:a=#
seguito	GDbR?MT
segunda	H^L>ANI
segundo	h>7JEYC
seguridad	H6BaM[4
seguridad social	DAKe?G=
seguro	UUZCFR:
seguro .	CHNKaNG
seguro de	FbTSH;,
seguro del	aULM;NE
seguro la	aK;DQJ:
seguro se	^?GFWF>
seguro ⏎	Q]XB:JA
según	VPVVJF.
sehr geehrte	>LJaTPL
sehr geehrter	XQEOG:S
sei	P8aTE8T
sei denn	WDaLJM6
sei mesi	a6MZIK>
seid	[@VAMG@
seidel	DO9UaG8
sein	v,S9D89
sein .	i4_E'<D
seine	DaRKGL=
seine gültigkeit	IaFKHM@
seis	=U^>PN>
seis mese	;Sa?PO:
seit	LFIKCBc
seit .	GRBNG9^
seit dem	3CHZWWU
seit ⏎	XUM?<FO
seizoen	[H[HFH@
sekretariat	H9aZDLG
selbst	_Q=6CYU
selbst .	KW?<M]I
selbstbeteiligung	Z=RX6G>
selbstverständlich	<W^H]K5
select	E;?<:p2
select for	AEJAAe?
self	T6Q@MJ^
self assessment	TMMM;KW
self storage	]2U>aBF
sell	4X@A8^T
sell the	;bF=OHQ
sell you	:TE[<?T
seller	.TBeF3_
sello	dMAH?H@
selon	@>OWWIS
sem	^?Z?CGJ
semain	CObYIH<
semain .	RD@FOVV
semana	@^b?E5F
semester	aI=E/AY
semestrale della	U?=FNL[
semestre	P,c3Z=J
semestre ⏎	aDBCOK@
sempre	MD[EU<I
sempre .	^>KFWH=
send	S>CROaJ
send a	@bAJOSJ
send an	F?SKZMS
send back	LA>^XHP
send by	JJPN9ZQ
send in	<5[>e>Q
send it	L>GWDVS
send the	COUMAc?
send this	YGLM8KV
send us	W)R:L=h
send you	F8N[HS[
senden	Ma95:@X
sender	KJI07_Y
sender .	Y=K4AVU
sendung	?:AYA^T
senior	D_4EART
sent	a<SFY8P
sent :	GHbGDHO
sent back	aUNL9E:
sent by	CDLgDJ@
sent it	FZJQaE7
sent to	=6QTS;_
senza	^UK6LAI
senza bisogno	Al6KHM<
senza tacito	Fe=MHMC
sep	OfA8<8N
sep ⏎	KdLLIN>
sepa	D5C4vC.
sepa lastschrift	5GBHmHG
sepa lastschriftmandat	dONM=OM
sepa mandat	aB?:YH7
separately .	EBY@SMV
sept	>P>JZ<a
september	QMUR.1a
september .	<S_a>5O
september and	S9_@@J[
september to	N=GGWUV
september ¤	Z5E^%>E
september ⏎	@]D%N>a
septembre	RVL;XBH
septiembre	MZTA=GM
septiembre de	MaHCBHI
ser	9JFbJ@_
sera	A5N_HS[
sera coupée	PEEC?Ca
sera fermée	?CLJHBc
sera pas	:J1C]>_
sera prélevé	@OP<eL>
sera reconduit	:#oE<IZ
sera remi	?JRII^Y
sera renouvelé	:<mHDKE
sera résilié	s;3<KB9
serai	MM?ERD]
serena	KYQ>WF>
serial	NiHA23H
serial ⏎	GWLF?>Z
serie	;kRC7B4
seront	L<Oa>VS
seront plus	HbALUL;
seront prélevé	?BWEaKB
seront suspendu	SGBG?]F
serrure	IXGI[K<
serv	;Na9FF]
serv .	?;G@VCd
serve	@[F[5QQ
serve più	E^SE<I:
server	F=UMXHa
servic	4eLFJCa
servic on	?hFR9KA
servic ⏎	;_;XFRP
service	CgO>GCV
service .	N6S;F]Z
service :	APP9UT[
service abonnement	:ScG;J:
service addres	cOOKDO@
service charg	cLOJCOE
service charge	j6=3CAY
service client	NAXG5Hc
service des	>]L]UE3
service description	aJMVBN=
service due	2o@>8E>
service is	BSYMXL<
service on	W@FS6=_
service will	JCGHiJ4
service ⏎	NV?IKDR
servicekosten	hDEC8JW
servicio	@YLOQ?V
servicio de	>[PJPCW
servicio público	J_Fa>N9
servizi	IZN@]G:
servizio	MWM7Y:L
servizio clienti	O@_LSMF
servono	YTKDUG8
será	FHFMPBb
será de	?VZLEMG
serán	fJDH;NG
ses	OLQ=DTZ
session	fZC=F*A
session ¤	Z?L<UBA
session ⏎	dBJI=DJ
set	V.E;GXc
set for	W6a?HPO
set up	i@+-OOS
sets	[4Ce-QB
settembre .	IKaC7Ia
settembre e	T>QU8L^
settimana	L/a=J@W
settimane	DKkUE<F
settimane .	6T[_:HO
setting	[5[KMF<
settl	J77IyA"
settl .	DEPBfK<
settl by	l:>2NC6
settl on	bKJJEKE
settl the	9GHY_IA
settle	~+88AB:
settle by	dCFCPG9
settle it	o<BL:L?
settle this	eINE=KG
settle up	o9G?==<
settlement	Z;AcGO.
settlement administrator	SMMZ<H@
settlement date	g>LGJD6
settlement ⏎	9TLaKIL
settore	BdEFRJ7
setzen	x@C28G@
setzen ihnen	gE?IGNJ
setzt	ECgLIN=
setzt sich	ECgLIN=
seul	UgA?BRA
seul .	Tj5KBKC
seven	MNAN;XU
seven year	M_R?<W5
severn	H9D?^Da
sevilla	Q>Q?ZH@
sewer	eIKFIH>
sewerage	bCLDPL:
sex :	EEMKHLa
sex sexe	MaONOO?
sezione	aHRR:I8
señal	cVJH<LG
señor	QF^6[C?
señor nuestro	VRXJ>OD
señora ⏎	=E[Y>LV
sg	@WF;U?W
sgd	a9DKY9@
shall	YaRa346
shall be	FKRj?>B
shall not	[^9H>HQ
shall pay	aRP:CHF
shanti	a7@AOEW
shar	C=5q"QG
shar held	DMOaCMI
shar ⏎	NGI[=TA
share	^%Ko02*
share :	QEGYGG@
share is	VCFUNC:
share of	WCI]AD/
share ¤	qEHB4H7
sharp	[=BEA@Y
shaw	JWIY5AX
shaz	YEQX:9O
she	>UNONGX
she is	=eDA:FQ
she'll	KI?5d:M
she's	aWZ9L?4
shed	.bTPU9H
shed ⏎	JaP99BO
sheet	N998=(x
sheet ⏎	:?E@7Hp
sheila	MIFH7Eb
shelf	?SFTb?6
sheriff	MJM^DJ@
shift	Ia<E5UL
ship	DFeIBTN
shipp	WMHV.TI
shire	bBDZ>S7
shire of	m<GU:C:
shirt	a>FL[@-
shoe	F0TaJTS
shop	Rj@K5R<
shop .	Og@=5a0
shop by	PbC;@O6
shop ⏎	>a?XVAE
shopp with	3GER_<R
shopper	MRFX:QO
short	I@J[A9b
short .	aIU<@CP
short sleev	:9LHEAm
shortfall	a>I;@HQ
shorthold	?]FIGMM
shorthold tenancy	?]FIGMM
shot	=jL<D<D
should	DD=nB:R
should a	KXI>_EF
should arrive	=HNcBIR
should be	B5GkH+[
should have	cI?I+8Q
should the	ARW^HJ=
should we	9X>NB=a
should you	UQZN=X1
shout	<TP<L:a
shout if	<[VKNIS
show	=Q8RAbQ
show it	8cYTPH4
show on	R3Fq,:2
show that	WGMF[>L
show the	ADIGVIc
show this	8;N?Ci=
show up	:KXaUB9
show you	I6E5T[V
show your	>UJ;RPU
show ¤	K@J?HC_
shown	W;D7aKQ
showroom	AaIFJ[@
shri	MH?]RBF
shut	ZEUMG0W
shut at	^<D[7CH
shut for	aMQW@E>
shut on	P>WDFG]
si	QFdDEEO
si comunica	?OTTWIH
si conclude	<cOC=FC
si el	aNOU:J9
si fa	T8[GCHO
si intende	?IbHAMX
si la	YSSG<MM
si le	;^WLFW?
si ninguna	F>eMLOE
si no	^7eB7BM
si nous	Q<dD9L@
si paga	VOB8ED^
si prefiere	K:cWBLC
si prega	a?UR=I@
si può	XOVA7GP
si quiere	TdAFFK9
si rinnova	;FbDPCO
si se	X]DF@M=
si su	L=BF_LY
si te	AMV@WW6
si tiene	<7U:@Cf
si votre	K^PW?L:
si vous	@?o>JNG
si ya	eNSH7J=
si è	T98QSGa
siamo	<QP=OWP
sich	GCW8EBd
sich bitte	VI@GEKX
sich der	H8qJFH2
sich die	Z<YIDMP
sich eine	fCFL7I>
sich ihr	BZWGHK@
sich ihre	SCdL?N=
sich jeweil	[AVLQM=
sich mit	:HJAhLD
sich nicht	4i6A/Ba
sich um	G)dIALN
sich verlängert	UF=HGLa
sich wenn	@UDKGJ[
sicher	[3F<;Fa
sichtbar	JbEI@JB
sichtbar hinter	EbEJBJB
sicurezza	;R_LWL>
side	;GBG<Hp
side .	=HDDBLg
sido	IL.OP[Z
sie am	aF>;[@J
sie an	S_NT:H8
sie auf	Z=QLTOE
sie bei	S^6IEIQ
sie bis	;9lV"d:
sie bitte	K]HCH=V
sie brauchen	0MXNbGA
sie das	DJcEd7;
sie den	hGQ?/AV
sie die	U3_4LaK
sie dies	dZE@:GD
sie ein	ZDH<EAZ
sie erhalten	*2>q>XM
sie es	]aM;4DN
sie für	QUU@<IU
sie ihn	cVH8;@N
sie ihre	:FJ=@_X
sie im	8[HWCXL
sie in	jD@L:B<
sie ist	XM?FNDa
sie können	Z?HHKRV
sie mir	gLH3>AK
sie mit	@aW?<Z3
sie müssen	0CJ[^GU
sie nach	KJX@EL]
sie nicht	"<mM_@Z
sie noch	;OBa9WV
sie rechtzeitig	Sd?JCK<
sie sich	B^H3ICX
sie sie	F_U61C[
sie sind	82P7WCf
sie so	;C[e?JB
sie spätesten	hZA3CLD
sie uns	XKMA4H]
sie weiter	Z[KK@K=
sie wird	DRRaGIE
sie ¤	m@CG>B=
siempre	KQIMaBE
siempre .	P>OVSIR
sierra	;E]NOFW
sierra ⏎	B?HB[LY
siete	7:YJ[HW
siete días	CGbONOM
siew	@TaY<FL
sig	TEEJUS9
sig .	YBHTVG0
sig ra	KML=RWL
sign	3PTGFOe
sign .	ETbQK<H
sign and	PLAADAg
sign by	%H:T6Vj
sign for	QCC_:;V
sign on	a0VRQQE
sign the	@^=INAZ
sign up	?GOAKn+
signature	K?GCMZZ
signature .	Y6J<MDe
signature :	.1N]?aW
signor	8WRbR>B
signor ⏎	;a>UZO?
signora	a4ZHSA>
signora bernasconi	T<KL]NA
signora ⏎	R8eKNN@
signore	5F<BhK[
signore ⏎	:M>HhNF
signé	OTM8IXK
signé le	aJ=GSAU
signée	Q>BXUBL
sigu	2Wb=>>2
sigue	H<XH^KR
sigue en	K=]Z?KN
sigue igual	B9YIDL[
siguient	]PJITM9
siguient .	WNOKVO>
siguiente	C<jLT@A
siguiente .	N>fIBG8
siguiente :	U?QNENW
sikkema	[AG9<>a
sile	aPII;JW
silke	N=VW8JV
silver	CI<W@Qa
silver ⏎	CQH>@]L
sim	6^S6]X%
sim only	:PIIdDC
simon	Ig6>B5Z
simon rawcliffe	A^J=;Gb
simple	E8a?TWY
simply	6MX;RA[
simply carri	C7iNBNV
sin costo	:ITDSF^
sin efecto	KR=:cL@
sin que	?BiHCG=
since	XYO>.<[
since .	XRRD<LO
since :	dUID<GB
since january	A9EAQGj
since march	;WaGBBE
since november	UVA:;@V
since september	P8FGIMg
since the	X[OU8D?
since you	P]OHWL)
since ⏎	J:MD?@j
sincerely	XEaEGDP
sincerely ⏎	EGbJPGR
sind	ZDUL-A]
sind .	e-@92>c
sind bis	cEL=EJT
sind december	;XYCBDG
sind innerhalb	=GRJKJa
sind januari	=5Q]AES
sind noch	jO8>2FV
sind wir	Y=YG@JQ
sind zu	[KKT@MG
sind ¤	gD=S4B=
sing	LMTD9TX
singapore	:;DK<Sl
singapore ⏎	8;GPFCg
singer	e?BB?<S
singh	;SLAAGf
single	LX1/d=L
single person	FALCdG=
siniestro	7_M_7EK
sinistre	KHSaN@;
sinistri	@DWb?JE
sinistro	5>OZaHC
sink	dFL<JHD
sink fund	gCK>CJ?
sino	XaDF?EE
sino al	VaGF@EE
sinon	[JX@)_-
sinon on	N?bLGLI
sint	FW9B_6N
sinéad	TSNHZF?
siobhan	PHT^2DU
sir	OdKOC^)
sir ⏎	@ZTZNF?
sistema	CNFLaGJ
sister	GG8Za=O
sit	WPUASL,
site	<WTE*R]
site .	DQKE@M[
sitt	dUS2BV0
situation	SL4HHD]
six	JCpX-QG
six .	a6Ea>RF
six mois	D0vIBH7
six month	0Wab6JM
six semain	QNaJFM<
sixty	M/bBYIU
sixty days	Z2cGELN
sk	ZEK<MF[
ski	MUHN3TN
skiing	KPHHF@a
skip	e.f)IN)
skip the	FF]B]D=
skoda	TgCG=F6
skonto	iCE9H1A
skylark	VaJG?GW
sleep	FDS1GcN
sleev	:9LHEAm
sleutel	LaK6K;O
sligo	UTI@PX@
slip .	QJIHaH>
slip below	JYVE<GQ
slip by	,<W=D=q
slip ⏎	IFIQ9V[
slipp	aSB:6RH
slipper	4P@BD[a
slot	BTY55Ka
slot .	K?F@CX]
sluit	?:UE^GX
sluiten	NJT8V=Q
sluiten wij	T>C:T>U
slx	MiDICF<
slx b	MiDICF<
small	OH>dFRD
smart	T2X<SEY
smc	bEQIBJI
smedt	MSR[=H>
smettere	EDcMFNG
smile	_9G:.?d
sms	Q1REVTY
sms .	X.P:RTU
smt	@7DMPEj
smt .	H9DORFd
sn	ZIDA7G]
snap	bLLASM2
snc	PVaHAJC
sneek	Q[FQ8VG
sneek ⏎	R^J=?WA
snow	@B[LSQW
so	^R=[P5K
so .	TL?R29a
so by	7OSbD?P
so can	k@G>=A;
so could	gKLG>HD
so do	NVG@[SA
so don't	f?RB:GP
so far	i7G?<CV
so i	[PAY4X/
so i'm	DGGY[H?
so if	QXTAW?E
so in	H=_K[M>
so it	cZ>U9A<
so it's	TNCVUD5
so jan	aAE@UEA
so lange	S_AEEJ?
so no	6)aYH=d
so please	VV@1^=0
so that	^CZI.7X
so that's	oS?47C9
so the	4T<Si=K
so there	;OQWD@_
so there's	8>P4]6c
so this	fREOF<5
so we	RI5S+Ra
so we're	DQBObB7
so we've	RKMP:_:
so you	E[[.^2K
so you'll	V_CH:H<
so you're	;9R][CK
so your	ES=MC7e
so ¤	d;GQ5=V
so ⏎	aHGX9AB
sobre	p7O78DE
soc	VTHY@I>
soccorso	JaVE=K;
soci	R>aMIN>
socia	7cD>JGT
socia :	9^YANJG
social	>;=y"A[
social security	;>IZ>@a
social ⏎	4G?u4B-
sociale	[*DXZ;9
society	@aDOX;D
society ⏎	;XOWU>L
società	[MRIRJ;
socio	KJaST==
socio :	a_@F6IM
socio ⏎	E_EE_H8
société	WHOL8SX
sock	90a6R>g
soep	I?PD5@g
sofa	T-<?AZd
sofern	F*s@;HB
sofern er	KCcMKL4
sofia	b>?CEKP
sofort	PLSa>MC
soft	UNK=TR>
software	^<aJ;GJ
soggiorno	8R=>LY_
sohn	JZTLV9<
sohn ⏎	RFVTOG=
soin	WSNZ7Y5
soin .	WIMX;XD
soin du	>@EaBa?
soit	kLN=K.;
soit le	dLIJDNF
soit ¤	dACIT<6
sol	PVAU;a7
sola	UOY5A>M
sola .	EPYE8GV
solange	JSOEVa2
solar	4E>Q]d1
solar ⏎	8UCLeN8
sold	"B>mLdP
sold .	+a<d3CQ
sold the	7PUaUO9
sold to	Y9VCXAU
solde	J5:JU0d
solde au	7>L<AHi
solde de	bTHK5C9
solde en	OGBaNI<
solde précédent	IMLa:NX
solde ¤	C=B@Z3a
solder	VKL]?M=
soldé	EWD7[DQ
solicite	<cXBAF:
solicitor	YLAJ[7:
solicitor ⏎	K>FTZAQ
solicitud	?WFY8HT
solidarity	96DVY<^
solito	I9[Y;HU
soll	8TUFaKT
sollecito	q>R>=CA
sollecito ⏎	iIMI9NI
sollte	fBJS5H8
solo	2^W1[QI
solo .	VaUA*E,
solo per	C@OEYTT
solution	[D[RFC@
solène	@JJ8U;a
somebody	:QaKNFV
somebody else	VTL?;?X
someone	FYF5F:^
someone else	>e;>VCC
someth	*eVRAGQ
somit	=h>XFI8
somm	X3XNX=K
somm à	hMML=OJ
somma	W6>gC=+
sommation	jCHKAL?
somme	d/AK[;+
somme .	bLJM@GH
somme avant	jEF@@IB
somme de	<??JjE:
somme est	aJIS7KE
somme pour	iGJG7MJ
somme sous	aOJJFNO
sommer	>Q>>R7f
sommersemester	VGIY9IA
sommersemester ⏎	dJI@>KE
son	fR>GC9>
son terme	=][JDJ;
son ¤	iaG7.;0
son échéance	^KJ@ILC
sonderumlage	lIH5@J?
sonnenhang	G6A[9>a
sonntag	F1W>>cP
sonntag .	?=HFI_S
sono	naD'RF"
sons	eWAABJL
sons ⏎	lPME:CE
sonst	GKaJ"XJ
sonst läuft	PDLEF^?
sont	UUW+CTO
sont pas	_RGGNG3
sont payabl	?KXNKXW
sont à	V:C?5[a
soon	LMZ9^N:
soon .	CYZCa>0
soon as	QFXE<ZN
soon ⏎	MDSE_G=
sooner	WRK3>ZE
soort	KcCFMH<
sorgen	G0G8f@O
sorgen sie	I7@9aCS
sorry	5HBna4M
sorry !	>NKVdR+
sorry .	MWJYM<H
sorry about	ADJaLDQ
sorry for	L0?QM<b
sorry to	9WBaV<K
sorry we	i:L99BZ
sort	w7LI?<B
sort code	pCE:3?P
sort it	p6KCGE4
sortie	EQ<P_9T
sosa	G]P:XG;
sospesa	[B?@ILa
sospesa .	fIGDFNK
sosta	PW=@J[D
sostituito	=GeKPNI
sostituzione	PHI=KRY
sotto	Q2:Oa:L
souhaitez	>L_LHW4
souhaitez pas	C6qMJB7
soup	8;C>P=e
source	3AIa.Ib
sous	XTIVEX3
sous jour	UAS[CG?
souscrit	^]AF1ET
souscrit le	CZAJ?FW
southern	@PCa@ZL
soy	cUFMK5+
sozialversicherung	W;C]:C:
sozialversicherung ⏎	@?IcGE?
spa	HaW.1MO
spa ⏎	PWM:8RT
space	F_OBYH,
space .	I?OI_HB
sparbank	OS<?6<b
spare	27TUZO[
sparer	4GK9g?U
sparkasse	<WDa03W
sparkle	?DJ?bV?
speak	Xa@D?[4
speak to	aUEGAX:
special	N.7HNiH
special assessment	kAJ0<BU
special levy	YDJ>aE8
specialist	B<HW@Ga
spectacl	+o3<8<N
spedito	TAL_8G<
spedito il	PAN_9H=
speed	V8ZDXT:
spend	"U5L"nR
spend it	/ZFc<9R
spend ¤	02B49u:
spent	@u>N55*
sperre	I><>]Ha
sperren	lIEE7HF
sperren wir	gKHF;JH
sperrung	H>GIPKa
spesa	A:@DBfR
spese	m1G+WN<
spese .	kFEB<N?
spese di	g8E<JW:
spese ⏎	WFF@]I?
spett	QIO?KTW
spett le	QIO?KTW
spielzeit	C7iK@NS
spital	CJKFaKH
splatnosti	a9<4Z=0
splatnosti :	I?E>cF:
split	a5Ob3E2
split it	e?SHEME
sponsor	aFJ>b?-
sport	Ef=FL]<
sportcentrum	T@ZGULF
sporten	KTAG^L?
spot	W^H=FAJ
spread	n.=1M[)
spread it	n>C>AH;
spread the	HFKF^[:
sprechen	>W==<ZX
spring	U@NELYH
spring .	D[ZD6UF
spring term	c-AJM1K
spring ⏎	T<?M5Qa
spät	QFHa=IB
später	@[cD:G1
spätesten	gF_X#B0
spätesten .	LILd6AN
spätesten am	_I^a&@+
spätesten ⏎	]CZK?NI
sq	aQ;F?HX
sq ft	Yc>JEB7
squad	_>GFZB6
squar	NBJ=cH:
square	K>K0sC)
sr	V<EcL;C
sr .	U;GeC=F
sra	@=GKaaG
sra .	=>IKaaG
srd	e/QTM@2
srd ⏎	a=E=TG<
sri	UGC>SOT
srl	[WIKJ@D
srl ⏎	]SCSQC8
ssa	ZVK6@AP
ssa ilaria	[ZLK>HD
ssn	@BJd>FK
st	S<ALX@Y
st .	VIDUH5M
st brigid's	=PJ?XGa
st february	@;[WY7S
st half	_HKBTH=
st january	aLQI=EM
st march	=[YG?X@
st of	aVAA:EF
st part	bCLHGEM
st payment	YLMLSH4
st quarter	ZIN<OM=
st wilfrid's	GGJKHJa
st ⏎	MBS9PYW
sta	YVX@3?6
staan	d._>O>A
staan .	^8ZEHKR
staat	b0RYO97
staat .	^A@=YMO
staat er	:FQZVKS
staat het	aGCZ?KC
staat klaar	O?R>N>a
staat nog	_XK=N@*
staat op	22[][X=
staat uiterlijk	HEGc9HA
stad	N^S;4AO
stadlbauer	aVEVBF=
stadt	T]D8O5I
stadtbücherei	JN0/H:d
stadtkasse	eBG>RI;
stadtwerke	X0JG]CH
staff	1a>SP)b
staff train	P?WQ@IY
staff ⏎	<WFb6CG
stage	]DA2]AH
stagione	B6gJVKD
stair	)C>L)Cv
stairlift	C^>C@b2
stall	A6U,Na_
stamp	JL@KOPS
stamp duty	TAT<3W^
stand	HRB2V0g
stand .	Q:ND6Ch
stand :	PIFQ<L]
stand charg	JILKaO>
stand order	S4D4_>K
stand ⏎	ZLB?F@X
standard	2sLJN8A
standard rate	=hJKA@:
standard time	AbLGUMC
standard variable	FdGLJEE
star	TGT>Y[5
start	=<JCSa^
start .	VNaC6@O
start :	(CLSW6a
start again	U=G9G?d
start date	AEGDbKK
start jan	9c?ETM>
start january	VWGM>9T
start march	AXX;eL-
start of	S]LD:[7
start on	Y&JFH%p
start ⏎	5eGGNBL
stat	?TQLB]M
stat of	KaMNML=
stata	S;;R_CO
state	ERGQD=]
state pension	7>E[>Ha
statement	A'FR?4~
statement .	eBVGBL@
statement as	6DMMQLa
statement date	f6DQ=FQ
statement for	NQBL/@c
statement is	RINg7NB
statement no	@FTMLI^
statement of	SKJDD>_
statement period	PBK:7Je
statement will	A:NKTBa
statement ⏎	C/AV"7~
station	7c13MNb
stationnement	J^;3R2S
stationnement ⏎	:]CCO:X
statistic	S>C>E7c
stato	NT@@T?X
stato ⏎	Z@HGRI?
statt	C%MIOfR
statt .	:5UUIWX
statt euro	Y88=bBB
statu	6>BEe^P
statu :	9QGVY]:
statu ⏎	TAI0VE4
stay	GZIAN@X
stay .	9nDJ@G0
stay as	41NVA?m
stay at	73KU8Hm
stay in	7W]LHVI
stay on	C[@6eC?
stay open	FGaJ;HO
stay the	=5WIUHd
stay where	N4;EXDa
stay with	@bN?,=[
stazione	J@GEV]9
std	H3<a[;N
std .	K:>^K=S
steady	K[GS<FQ
steed	RJeKBK6
steel	D>LbW@;
stefano	F?ZLYMK
steg	>TZKWN=
steht	M8a]GMA
steigt	5Cd<L;]
stellen	Wg:6E?F
stellen sie	Am=BAH5
stellen u	bEBNHOI
stellen wir	Q8J=TEY
stellplatz	=YmC>H)
stempel	R]=<FCM
stemvork	?VXMXK=
step	W0EHDO^
stern	hIN:BFC
stesse	G?jMIL<
stesse condizioni	HAhMJL=
stesso	NLVFUH@
stet	RCFECIa
steuer	K:ANMCZ
steueramt	W5>MV>J
steueramt ⏎	^@D8TB8
steuererklärung	?@IE]I^
steuerklasse	ACKaHIC
steuerklasse ⏎	ACKaHIC
sticht	5IOWfFD
stick	U=C78WY
sticker	RmI9F?&
stijgt	=CeLGMG
still	iYB0=HQ
still be	FAGDaCH
still got	L]BE?;T
still have	[WR?UF3
still haven't	ZUFD;JT
still in	]ZR>8;A
still need	<TWA:Dc
still open	pR@A2C3
still owe	VWBYCD=
still owing	jUMA6EA
still to	YEI=NZ9
still unpaid	o?GI;E=
still want	Qa7K;E^
stillschweigend	S4jIAM9
stilzwijgend	O1tK7I7
stilzwijgend verlengd	[EaM?M>
stimmen	G7NC?Bd
stitch	]9E9NDT
stock	CIBCAkG
stock last	EEMKNaD
stock ⏎	S>FUGLU
stond	?DD>hC9
stone	U^K@RC5
stop	Ma]"XV0
stop .	9RR?U]E
stop at	aY<AL=?
stop by	cNSC<;?
stop it	S1lJ?H>
stop on	No4,:PA
stop the	L6cL[DL
stop to	VLGG=]9
stop using	A6@I<>l
stop work	_a.D??G
stop your	J7ZCd<7
stopgezet	aEDJGLI
stopp	PWC:Y:H
stopp the	U:AFQDa
stoppen	QJ]@B?N
stoppen .	R=EJFKb
stopt	Rt54MJ*
stopt op	>_FLTLA
stopt uw	Z_Q>6E8
stopt vanzelf	@n3G@WC
stopzetten	L8hEED?
stor ⏎	T]JGMR>
storage	cPQ(YD5
storage unit	QNb>RH4
storage ⏎	TE>Aa@G
store	MH@JO]J
store ⏎	TOKORR<
storey	@=DKLJf
storm	OJSa9JH
storniert	4CGEsL7
storno	,XL[cJ@
stornorechnung	%KKGlLZ
stort	i3;LI:4
storten	v6;9A=5
storten tegen	dFIFBKF
story	K?Ea;CQ
str	R<@Y_B:
str .	R<@Y_B:
straat	GF8:7Za
straat .	J=CDB^Q
strada	A>HF?Hg
straight	;G>VhW:
straight to	9BKa[H=
strait	J_D>5GX
strak	A6MH:aX
strand	CGUDKPa
strata	a>U9XB2
strata plan	VCB<]C8
straße	T6CIQEa
street	?@94<do
street .	A1B=UTh
street ⏎	CY:?aEI
streichen	CK@<]]8
strictly	O>K=TVU
strike	HIF]K>W
string	UWTS8=J
strip	A4C=3f[
strom	cQ@5D;I
strom ⏎	h6;B=DP
strookje	@8A:NRc
stroom	QM@WI?R
stroom en	J>PTXIH
struck	[:CBRGU
struggl	bAHGEUA
stub	ECLT6D_
student :	L@aGYJJ
student award	V>KPZJE
studenti	Nd?GAD>
studenti ⏎	Ob@GBD@
studi	aPJE;BO
studiedag	JA>A6Di
studio	dOA5TE?
studio dentistico	WLWCOF?
studio legale	h6DD9FV
study	;[F@;DZ
stufa	^@NX@G;
stuff	=TWY=FS
stuk	HI=1DiG
stunden	PH3?]BX
sturen	F]8SSa:
stuur	ILT/:9f
stuurden	EKGKcOJ
stuurt	<MaM[G;
su	I>HaIKW
su abono	NeJ>XF)
su banco	_;FORH3
su cargo	lEOG4LA
su carta	=ZZGKJC
su contrato	UJO3A;[
su cuenta	7F-fhA3
su cuota	E;WC[CU
su declaración	G>RU8Ca
su deuda	RJGE[K<
su dni	8?PW7@^
su favor	)XCl1HT
su pago	T=;7aHM
su parte	aEJUDN=
su pensión	9EBXMCZ
su plan	9CD<bIa
su póliza	NUWOLH5
su recibo	T[E<OMG
su saldo	c=SA?K>
su seguro	e,Z8L>/
su servicio	<aDNQMJ
su suscripción	bAHCDG>
su tarjeta	FUOPE:V
su transferencia	LWF<aIA
su voluntad	H?]OZPJ
su ⏎	6HJ_?II
sua	:U?aa-M
sua disdetta	B6GCfM@
sua richiesta	QJDf3F8
sub	;ZaY6EP
subaru	MaFF<HT
sube	H;eMGa:
subito	d<JGLID
subject	I;aM[S@
subject :	M?bNaH3
subject to	R9LT:ZW
submitt	TFBD2Aa
subs	l7>,[(>
subs for	SFIEY@A
subscriber	SVc;S:7
subscription	a5d"a7G
subscription .	;IB;iCF
subscription renew	9EiLAE:
subscription to	;XRE:@X
subscription will	]@KHWI>
subscription ⏎	WKZH8FQ
subsidy	>GJBkF6
succeed	9aMA_IB
successful	?<IRo8C
successive	Q9lJBN=
successive period	FAeOLOD
successive term	JAcPLOF
successivo	a@YERKA
such	OKHC>Ja
sud	H?aZ?IU
sue	WCISSS:
sueldo	JDEQaJ;
sufficient	W9L;]D>
sufficient balance	T:H;_D@
suffit	=FiSO>F
suffit .	?>e[EI;
suffit de	[PVIAM?
sugli	GOQF7L^
suit	WME8H.d
suit .	IUKB5C_
suit :	LaAW@K<
suite	FUcPY=&
suite .	?SdH<N<
suite à	O3KaYG0
suite ⏎	7KZ@cD>
suivant	UMYT6X2
suivant :	<VUWD[9
suivante	;QkGRH5
sul	GDIaX3I
sul c	9DFDhJ>
sul conto	L0BcX=;
sul retro	]WY=7D@
sul suo	3ADdXG=
sulla	A=[bMKI
sulla carta	;*ih1E4
sum	YGQXQJ.
sum assur	8XDVPHR
sum insur	>aZEHL=
sum of	S2HB[ZD
sum ¤	UAJL_=7
suma	Y;K:WF<
suministro	h6P?<CS
suministro ⏎	VC^K?J>
summary	&OS)/=y
summary ⏎	4ZF:3Ce
summe	V5;Pa0*
summe eur	5@FAo9>
summe ¤	PDH4^A>
summe ⏎	a?Bc*E:
summer .	RRB6[II
summer term	P*aRI=K
summit	2JI;iVS
summon	O5C7LRa
summon to	T@HD:XT
summon ⏎	<@JDKCh
sums	H@DYXBS
sun	*%ASF^j
sun jan	I;DZ5P^
sunday	Z,S@Ra@
sunday february	Q?XDAXR
sunday january	Q.QO7X[
sunita	IWD=KEa
sunny	aEKJMQ;
sunny tour	eMO;AL6
sunrise	HCPGGGc
suo	;ULiW@0
suo abbonamento	8aPDNF2
suo carico	aBH8MJB
suo conto	%2BZi?P
suo contratto	WRZB:I=
suo credito	7HKb3Ia
suo debito	^BC?]L=
suo favore	3GJl9LD
suo posto	EP]LIN?
suoi	J4FGcFK
super	=QIIREa
superior	?BI>O]X
superior court	?ENFYJZ
supervisor	?]KQFIW
supper	D;>U4U_
suppli	MaGC5YL
supplier	E5WZ]@<
supply	bFJ4MKN
supply will	b>ICADZ
supply ⏎	cK@:5SC
support	&ZXm;V(
support ⏎	RBTX?DQ
sur	>B>cTaG
sur la	9WaMN^5
sur le	L<BLZJX
sur les	P:LOR^@
sur notre	d@C7KGW
sur présentation	IHK=?e:
sur ton	@;=c[:8
sur votre	3MHjT7H
sur ⏎	SIPaF65
surcharge	[BJ9a>2
surcharge ¤	EOMEdE?
sure	bLP;P@7
surgeon	aDM=RID
surgery	;T=H=,n
surgery :	<SIID?b
surgery ⏎	ZLD=8>a
surrender	8WODbI9
survey	<'=+7ak
surveyor	G?WDEXU
sus	OQKJXR5
suscripción	SIa;8>-
suscripción se	Y9UHFJ:
suspend	X6O=Hc=
suspend .	]<WE@^;
suspende	aHYF@OD
suspendu	O6;FJ[^
suspendue	jBAFIJ@
suspension	TRKH@a<
suspensión	lGIF:LP
suspensión del	bHJIAMS
suspenso	aEHMDNK
suya	G9XIWMY
sv	A@O^ZK:
svp	cOPD@B<
swap	?L]4aBQ
swap it	7]QDEDS
sweep	Ie=6KY9
sweet	JWIdDC7
sweet marisol's	N[J]H;@
swept	NbM,Z:5
swim	6eM<a8@
swimm	h78?=3a
swimmer	]XAH?BP
switch	)Sb;AaK
switch off	KZ[9<QE
switch to	23O3MjO
sycamore	=P]AYDO
sydney	ZA<<BVS
syndic	[;<GH@[
syndic ⏎	[KJV;JE
system	Y>L3_>J
szymanski	TNP[?FA
sábado	M*cFC;a
sábado de	F6cL8=a
sé	VPbA5I3
séanc	aGCIGJR
séance	_BGD4Ja
sécurité	B[Z=ZC8
séjour	OeAEF9I
séjour du	YBKS1FZ
séjour ⏎	H[FQVB7
série	?hQG=CC
sérénité	=Y_HEG>
sì	LTVELT6
sì ⏎	D6fMHMN
sí	;HYCUSS
söhne	0]HVZGJ
süd	DZ:XSDO
süd ⏎	EVCZ9GU
t	<CFOUP[
t .	9N<PkGO
t a	:J_HWJJ
t e	Z@GGKLW
t m	BCQX)^Z
t ⏎	7EDY<4l
ta	NWF4o"(
ta !	D_H;Z:=
ta carte	PSLK]C<
tab	^9J7SDW
tabaccheria	a>?a8F:
tabl	L>BEVXT
table	jBFB&^M
table .	@YJVGZ9
tableau	9PBAQPX
tablet	<[PATCS
tacitamente	GRaL?L>
tacitamente .	ELaNFNG
tacite	BN^MQJ?
tacitement	KIbMRM8
tacitement .	RSXNFN@
tacitement pour	P8gOKOG
tacito	6eTH:H<
tacito rinnovo	:aYJ@JA
taco	@?XA>aN
tag	=^VFGPD
tag der	KUTY@J@
tag herr	LO<YMGT
tag ⏎	:_9;PYF
tage	_+dT9KN
tage nach	OGOQUM@
tage netto	aGH>7FZ
tage vorher	;<aIHZN
tage zu	^FH[@HD
tage ⏎	M8_VR@C
tagen	^J@TDHN
tagen .	?[WXMH6
tagen ab	iIADCK=
tagen mit	aKQLDNF
tagen nach	dFSH>ME
tagen ohne	RJE>TLY
tagen zu	NVOE9LZ
tagliando	XR@;4BW
tags	EYHE_E9
taille	b=PV49Q
take five	JaHFHGH
take it	N@N'SKb
take notice	aSH@@FM
take off	]FSJ:XM
take place	N1MOBY^
take this	BIG?hZ7
take up	UTZXBE3
take us	aOLDEC@
take you	[@hP.:S
take your	QQOOC9W
take ¤	ENZ4V5R
taken	.MB?p?_
taken .	4RK?aaE
taken by	.[<He>S
taken from	F+IPE>l
taken off	K9GPcDH
taken on	RW[,K0V
taken out	@_C:fK5
taking	KeF6J9P
tale	_SAI=JS
tale termine	aZCLFN>
talk	Gm=/.AQ
talk to	MkI>BC5
taller	oQF4'5X
taller de	K>^GEC[
talon	[KLa>MB
tamarack	PLKNaA6
también	NI@]Ma:
tamm	IaC=ECO
tamm ⏎	Q[F?JGP
tan	RLK<:Va
tandartspraktijk	NDO@aG>
tank	S>=)UYX
tanneur	J[I@LUK
tanneur ⏎	B>PFXFb
tante	SE7;16o
tanto	JTUHWM<
tanvi	UW0^P<9
tap	SR76QQR
taquilla	ESTG7GZ
tard	XFZZ.GC
tard .	k;X5KF3
tard le	BLXa2FR
tard ⏎	dVJE?MF
tardar	d/U[*<9
tardar el	_5Ya/>)
tarde	]GaT"JF
tarde .	a@R;>@W
tarde del	XEPO<BV
tarde el	GDhP3U?
tardi	P+T[C@T
tardi il	=9Pa0FV
targa	a]59O?<
tari	g?HS=H<
tarief .	9ZTHXIB
tarieven	PALG^F<
tarif	<aJ:OCX
tarif de	>DQI>Fa
tarifa	7Ga?aAV
tariff	LfQ?A4E
tariff ⏎	LaZL;C:
tarjeta	?cQHW6B
tarjeta :	;VTKWLE
tarjeta de	Go?BHE,
tarjeta el	F6K8[D[
tarjeta en	bE=EQLA
tarjeta ⏎	1aROWEM
tarn	SS@T=UH
tarrant	BLKU<aK
tasa	aM^6IA0
tasa de	W@G@XJ>
tasker	@J^TR<S
tasker ⏎	N[X=X;B
tassa	r2U>-F6
tasso	>QV93N^
tauschen	;AWYDN[
taux	;aJCE2a
tax	VD9QH@b
tax %	YWGJQH8
tax .	_TSY)?B
tax and	?=LTAJe
tax bill	RIL;GK]
tax code	:=GQ;Ff
tax collector	dLMFCJB
tax deduct	<8HL4Hm
tax for	O^?PSD8
tax invoice	N;G1b<L
tax office	3e=X6CW
tax on	QfJA.?F
tax return	P:I?NFd
tax to	SDNR>MU
tax withheld	9GJI=Hi
tax year	X2MA9Ae
tax ¤	LCHM85f
tax ⏎	r/AAA=S
taxable	EGLP;Jb
taxe	^3JCZCD
taxe d'habitation	hKMF7LG
taxe de	PCSG^B8
taxe foncière	[FF?UKB
taxe sur	P?RA[BA
taxe ¤	LL@F]JI
taxe ⏎	bHQ=PIC
taxi	AAHY[C>
taxpayer	eKFNU@4
taxpayer :	gBJU4JE
tb	XXe7M6)
tb ⏎	WY[CBD@
tds	:ZKa=ID
te	Y;WMTH:
te betalen	f0="]<?
te doen	&5JSf>^
te geven	RBcLDNE
te la	J<YTd=.
te laat	kAR@7J>
te lo	Xa>[)=O
te maken	dAH4MBL
te ontvangen	69?p>W8
te rekenen	^>?B>GU
te schrijven	S?MHQKV
te storten	x>?25?9
te vas	@^BF[JC
te veel	RZ9JW>6
te vereffenen	XEGY8I<
te voldoen	h9A*HT6
te weten	OSFJ]L?
te worden	OaGOCOD
te zeggen	;Af@OC4
te zijn	PE_C;LW
tea	aXI7#DQ
tea .	fRK<AB>
tea and	9@HGDZc
tea room	AeQH=I>
teacher	:DSc7VS
team belastingen	BHH@cIC
team vom	ORSKSL8
team von	a?ZDCI=
tear	+CD@q[@
tear up	/8LCqE<
teatro	8XN[<FT
technician	U:aAXHB
technique	6]EZAAM
tecnico	7/Z@<Od
ted	a<?:[@H
tegemoet	jLKH2JH
tegemoet .	gMLI4KH
tegen	l?E<@LG
tegen .	nDH;8G;
tegen de	=FaEaJE
tegen het	?W_OCOJ
tegen januari	eABE;EE
tegen ⏎	I6=6[>^
teil	RIT9aF2
teilbetrag	W:BZ4DL
teilen	M?Ha*>U
teilen sie	7H>YAGa
tejado	a=>>BAa
tekenen	?:fG?LV
tel	9HO;JAi
tel .	=LM:E?g
telecom	E[=;cFB
telefon	JXA@NCZ
telefonata	8]W?KFL
telefonisch	EWH=LGZ
telefoon	Q@TJH[C
telephone	;DL_;aO
television	X;CUMa8
telken	^&ZPXJ3
telken een	_?PMDNI
telken met	T9eKDM>
tell	3IgPL1[
tell me	X0]M7>R
tell the	2N]Y_=,
tell us	7ScQQ6M
telt	E=fL=MK
temp	PT5OaAE
tempo	R7,VV9a
tempo fino	^,1OK<W
tempo indeterminato	L?<FWJ_
temporada	.XgA8DG
temporal	Bm;FEJ5
temporary	Vb=:8CA
ten	[RRA]>1
ten instalment	W4CDcD9
ten laatste	c>_P7:3
ten laste	eCI@9MD
ten minut	HPP?GVV
ten work	FS?aACL
ten year	7e3=d5F
tenancy	&aHKi<C
tenancy agreement	;SE@BK^
tenancy at	VRTJ[I:
tenancy ends	>]DBWFK
tenancy is	7dEJ[K0
tenant	IXCOL:X
tenant .	@P?BDIb
tenant :	6d=<MFS
tenant ⏎	wXD6&=E
tenant's	NaJ>YK;
tenant's copy	KaMMJNC
tendrá	aaB<5JP
tendría	cGFL=JH
tendría que	aIHL@JJ
tenemo	RgAB9FE
tener	=^V>=KW
tenga	H@XITCQ
tengo	i]2;8F4
tennant	SMUFLY:
tennant ⏎	SMUFLY:
tenni	YIG>IZ1
tenni club	Y5<@L]6
tenth	b<O>AYF
tenzij	Y-TBGFZ
tenzij u	PDFF9Ha
ter	H3;RhBB
tercero	HZGEK^1
teresa	QH5aY@,
teresa ⏎	a::aNF;
term	_b^4C::
term .	9RXOU8Q
term :	JYQ/e98
term and	=Q]F@GX
term are	kGLA=BB
term date	<9[BSDa
term due	f;>/ID/
term iii	_?JJSI=
term is	MlKFDD2
term january	LCAZ@DR
term month	EWd@IE0
term on	5Vd<;@L
term term	hOOIAMG
term to	>WRDDJO
term ¤	}<L;(A;
term ⏎	>ZP4^:Q
terme	9kb8E?&
terme :	AUXKEM>
terme de	@WTOMNJ
terme le	B_UMFL?
termijn	e?l95:9
termijn van	ZNW5D?H
termijn ¤	aIJQ8IH
termijnbedrag	P6MTWHB
termijnen	=@?faC;
termijnen van	:JJY]ME
termijnen ¤	<HDbXLF
termin	R6B4R,f
termin :	>5?7VCj
termina	1qZ>D65
termina con	HJX[@LE
termina el	6qT5E;"
termina il	@_O@EEN
terminación	EVNZRL?
terminada	2>MOiH6
terminada en	2>MOiH6
terminado	ab<>=B9
terminal	F3R>WGd
terminant	0SIUeF3
terminant par	4?IOgH=
terminat	UgR?HF+
terminat with	IPdOMMA
terminate	LaY?2DA
termination	U]T=LB<
termine	Ue]4AA3
termine :	^RMIBJ:
termine le	2[aAPE.
termine per	[7eI9K=
termine ⏎	LcJB7GF
terminen	:JI?jHG
terminé	@RFYYNM
termo	FaO<OA:
termoidraulica	9YUAVDG
terpstra	NYYHFE7
terpstra ⏎	NZTHFE9
terra	TEPa;AI
terrace	La?D4aI
terrace ⏎	abGC>G9
terre	D7PB^IY
terug	9=5nNBQ
terug .	8WKn8X%
terug te	WHMP=DG
terug ¤	<JHeBJJ
terugbetalen	cJS9EMH
teruggaaf	1AHn:G=
terza	][LE8J?
tes	6f8@;=U
tess	7FVH?<]
tessera	@mF4C?N
tessera ⏎	EbJEQI;
tesserino	9i@E?G<
test	Db89#H]
test :	EcIMJKB
test due	;[@B@?O
test from	KdJNNH;
test is	>>BDB@m
test on	><HaDE_
test ⏎	P9KDB@d
tevoren	6SdD?EH
texa	JcO?:>L
text	,HXDFba
text .	YXBP@AM
textform	Z@QLUN;
textform gekündigt	aFMNRO>
textil	5^>WHDO
th	ZPJBE>V
th .	@5I)e4b
th and	1Q3YFKa
th day	-a@B?E_
th dec	gEJHD@>
th december	CE^6WSQ
th feb	LRbE8DR
th february	DRY]OT5
th january	Z8YNDKO
th march	=hcL?8,
th of	OTS1V:Q
th so	b:Ba3>9
than	cDiR)M7
than .	YHIXIH>
than april	S>][GIA
than days	Y?cG;JI
than december	e>EG>A[
than february	SYEK4MO
than january	R9S]3X0
than march	Tj>DAI;
than that	WWQBMF8
than the	SZWLJJ=
than three	C:dXRKF
than you	d3J8a@G
than your	ZX[M9FB
thandeka	FeOIQK<
thandi	m:407DX
thank	N<=Fr8D
thank !	VFMAYB=
thank .	caDJ?C+
thank for	>UTJXFL
thank from	4DHBoG5
thank to	>9[A3;l
thank you	R0:IjCM
thank ¤	oGHE5?B
thank ⏎	EIKBeA?
that	SmHAS;?
that .	GmATT."
that are	NdLLHK4
that come	Nk=Q4@9
that date	f[K6,<F
that day	LlDN,1M
that has	EQRGHa<
that i	7L[9ZGW
that is	eTLK65H
that it	a^*6/9a
that it's	ALUCaY/
that leav	W7<V6Ga
that make	SII@?ZP
that morn	aR?Q=DQ
that one	XKV>LU:
that our	QaOB?BE
that price	9;QEDh?
that take	R4YBZ>U
that the	TLMJ_7H
that there	aHFUAHO
that time	D^a:59Q
that unles	cYCC@H9
that was	,1[Jg]X
that we	VRJVMN<
that would	[XUAPF1
that you	H=hRcA<
that you're	/4rBZFI
that your	HtBFED9
that ¤	h6WV5?5
that's	WGCOhD4
that's a	U?DXP==
that's all	=2>Ck@K
that's the	QZWR;GA
that's when	MJPFA=Z
that's ¤	Z9Ea4K0
the	OT;MTOX
the above	PX?=TFM
the account	^(BW_5:
the addres	KaNGC[<
the agm	cR?NME9
the agreement	?Xp9EG9
the amount	-IS]p[=
the annual	[LV=JGN
the app	XX?YDBJ
the aquarium	RII;DIW
the arrear	;VP[YL<
the assessment	KGJNaH8
the association	Q<[JYH?
the autumn	DYPX<DS
the baby	8aJ[>VA
the back	^;;/>Od
the balance	taA;<<+
the bank	Q9HXcJ;
the bar	aQKFH4J
the bell	G@CV[FO
the best	NQ?R=P[
the bike	I@I[EJZ
the bill	D3aMh:,
the bin	<@@UaG_
the bins	G?EF[Ia
the blue	U?TV7Aa
the board	M3FJPP^
the boiler	JFMC<Eg
the bond	?SINP_<
the book	k=OAO0B
the bottom	<][J]J9
the box	SLaM+5T
the branch	MVZ9>XE
the budget	LHJ9gK;
the build	HfFG>E:
the cake	OCV;;Ba
the cancellation	^A@JXI@
the car	<^?HZSF
the card	=]YeG;:
the case	KXC9=NY
the cash	[TGLFQ<
the certificate	TJP>RYG
the charge	l;A7T@/
the christma	B3[_L=Q
the claim	D0=N_?a
the claimant	Z@KPO@F
the clerk	k6Q?@GF
the club	bBX<7RE
the clubhouse	SRQU>GL
the co	L<HN_N:
the code	KKET=YP
the coming	S:bI@HK
the committee	G8M8DAm
the company	7ZMT2<a
the concert	79WS[@Q
the content	eVT@6F<
the contract	U6dB]E?
the copper	=gH9c<+
the corn	I:EX>ZS
the cost	Y5BWXP<
the cottage	cJIV<?;
the council	,TWJTCa
the council's	a]HBHE;
the counter	SCSLN5U
the country	M_?B=]2
the county	RRG2_=F
the course	U>>>49e
the court	Z5CP]<:
the cover	e?V?TE-
the credit	:aQLa9+
the crown	K=KJ_KK
the current	AajU9F(
the cut	DAF]7Ha
the date	KP>8bWA
the day	QMR;R5X
the debt	m<F@?><
the december	>JKW_M@
the deposit	bG=UXL"
the desk	=pSATB-
the difference	T=DWQD9
the direct	YFP>WHG
the director	9GGgCDL
the doctor	=PJBXI]
the door	Z6=.FZ]
the draw	PKDb9N4
the driver	>=Kj7EM
the due	=FP@lJ<
the end	VYIBO@I
the envelope	]?HAFOU
the estate	V=Ia4BB
the even	^=G<=CV
the extra	9YBSGBX
the factory	9aD?R?S
the february	TYACW@I
the fee	n"[=QAD
the fence	Q@CV@AY
the file	aWGBJH>
the final	1MGaWZ>
the fire	:PKW9Fa
the first	iAMaJL.
the fixed	Ga<HD@V
the flat	Ba7Q1>_
the follow	BKE9>Vh
the form	@HPDVVS
the free	.Z;8[[:
the friday	iMR6;D3
the fridge	Q?IS>FY
the front	QaRWEB6
the full	dUN[658
the garage	_MH>:IV
the gate	QhN>0Q=
the good	E7WVCM]
the green	GXK>ZDN
the half	TQW[8?D
the hall	[3C5R:a
the harbour	5]XI<[9
the health	RZF@ZD<
the hear	a?G4HZC
the heat	8PRS@ZS
the hire	J]O@]?6
the hirer	=PYKLK[
the home	ATCK]Z7
the hospital	XVEPI>=
the hour	=aCY?@F
the house	LVI?TZ?
the hut	b>KW3:N
the instalment	=7G7qD6
the insurer	?cY[1C3
the interest	G@M?EEf
the invoice	L<I9]&R
the issue	9GP>aCO
the january	@LMfALC
the key	DWH@YJY
the keys	Mn@NHI1
the kitchen	E4T<WAc
the landlord	La[;0?H
the last	]aKBc8"
the late	T7FaMO8
the latest	o)aU)2<
the law	[aJF.CD
the lease	1[f=RBA
the letter	<CZJeN>
the library	W6D>:UW
the licence	RUZHVD,
the lift	/AV:3^_
the lighthouse	;K[IOEV
the line	Hk7C=C3
the link	:cCA=fD
the list	YJK5TUF
the loan	AaPCTC=
the lock	G_F<V9N
the lot	G4[8^a/
the lower	TLUI@VG
the machine	>QOJSDX
the magistrat	gHLICI;
the mail	J<FcRB3
the main	>UYD>AV
the matter	l9F>PBB
the meet	PC=B:Ff
the meter	HAM=VF^
the minimum	Z<KHLLW
the miss	dGCV;LK
the money	bXKaCK"
the month	jE1XKP2
the monthly	=[aINK:
the morn	g2CXGP9
the mud	[<I>WBP
the museum	FB@ATDd
the name	Qn(OX=0
the new	?DRVEEe
the next	>GaYOAN
the night	WUP4E2V
the notice	VEI:bE<
the number	agNC8K%
the office	IIgUL,M
the old	6KD^?8i
the ombudsman	Z;VWTN<
the one	OQIEX/U
the online	WVE<ACX
the open	cJYE?=F
the order	=>GZQAa
the original	7XCNcGP
the other	nHPP@,9
the owner	S[I7K@O
the pack	LOC?cI9
the paper	a<U.V^2
the parish	=TR:gAL
the pass	GcaF5C3
the pay	I8LLa>N
the payment	@<LdGAO
the penalty	eDH?PDK
the period	OR=<UIS
the phone	dYCU&5G
the place	aFUVBJ8
the plan	*cSVD=K
the plant	RCG<_>Q
the policy	a=TVRD3
the pool	[NI@TAJ
the porch	ATD>QEV
the position	GDMELLa
the post	.:@gcPM
the premium	UGJQ;J_
the presence	??PIEKf
the present	^LWJ@M=
the price	<5_?IiE
the property	8U^>SJS
the public	S^BARO8
the rate	PHaLIT9
the receipt	<WQHQHU
the record	?OIGZJU
the red	GT@GYFT
the reference	O[B=OAR
the register	=YGC[FS
the registrar	F?LKILc
the remain	mE^3<9/
the reminder	4AQ=mGP
the renewal	?:rCX<'
the rent	U:]Z/E[
the respondent	KAKaA@R
the rest	gGI<HFJ
the reverse	_XNIEH@
the right	Z7M[7I[
the road	YY:A<AQ
the roof	?@IKP:i
the room	]ZC@AAF
the said	_JO;?KZ
the salt	4GIL5Qi
the same	MKVDP@U
the scaffold	9GPAEPa
the scheme	RJ^O.CN
the school	h9H6[6D
the season	[<V<LKU
the second	a-RZ:?K
the secretary	1cLCDGT
the sender	aAL6>>a
the service	WTYHCI9
the shed	HYXAYC3
the sheet	aXCDGB@
the shop	^U:22FV
the sign	<=ZPLDV
the site	NcFDGKC
the slip	S^N6H=M
the slot	??YLML]
the small	^ILKPU:
the spot	PaCCT?8
the spring	S[[;PJ2
the st	fL<M-8N
the stair	0IA87?p
the standard	=cRKAI<
the statement	T@JKaJ>
the sum	]4ILMRH
the summer	D[dNB:A
the surgery	?hIHA=A
the system	_9X@CHS
the table	[<RWGDG
the tax	Rj<)88K
the tea	UZJE;=S
the team	ATYLXV:
the tenancy	4TaIVGH
the tenant	4]a2XFM
the term	1aeC:FI
the test	hHFA=>N
the third	P7E^P@N
the three	Y_@7[7/
the ticket	CW@XS@O
the till	C:I=B]a
the time	YX::6BT
the tin	O]KD:HK
the tour	a;IaC;8
the treasurer	Y?BBaE-
the truste	L?Jd;AB
the two	FM@aYCJ
the unit	DEfN7MU
the usual	PI_Z:;F
the van	W3E8[RR
the vehicle	DCE?PFc
the very	Y=D<UCV
the wait	XVU8M3F
the wall	WGL?BYM
the water	ONK@]BH
the way	O8aVKCR
the week	e>SN<QA
the whole	QJ]Sd9"
the windscreen	@cLH@EE
the winter	5JJC=Rc
the work	T7D58Ol
the wrong	5CX[HH[
the yard	d=J=<=]
the year	a4XOFAP
the yearly	QNTG?GW
the yellow	YUL;:@X
the ¤	g,9Vb00
the ⏎	O/?X,bF
theatre	4_Z@ZVB
theft	:RAV<Bb
their	NBV^9,^
theke	gY7AUC-
them	KcOO?GG
them by	;WIb<EK
them for	SRSX=R:
them on	dO[438J
them to	GJFZA<a
then	ShV=B>A
then .	aRMX=7H
then and	]Z7<4OR
then be	=IPPYKS
then extend	E5lONND
then if	We7E>F=
then it	=?b[DAJ
then monthly	YCQD4A]
then on	aTZ?MK0
then or	bVKFH>=
then the	<X_=;AT
then you	:^U=VFH
then ¤	Ba7=T]5
theory	R=VKWCX
there	*PAhN[Q
there are	IT5<RXM
there by	>SGfAFI
there is	6BGjKIZ
there will	9[G;>D^
there'll	-Q6UZLV
there'll be	-Q6UZLV
there's	FWEIS?Y
there's a	Zf:?J>G
there's no	K[Ya=DC
there's noth	%.A<a1u
there's ¤	K_<.UGL
thereafter	^SPEIT1
therefore	fNDOJ99
these	D[EB@/h
they	:^XKG;T
they are	YCHIJ8^
they were	a>KF3@]
they'll	E]9RS0H
they're	aR-5D[=
thibodeau	DKL<QFb
thibodeau ⏎	KE=>@He
thierry	ITN@VFU
thing	LD[UT4O
thing .	3APVOFa
thing we	U@TMYN?
think	:VHN7bQ
think of	?O?EEf=
third	TMO[:DK
third instalment	bCLGDIH
thirty	QRQI7QT
thirty days	aOMD:IU
this	DQI:[dK
this .	;[XRQHH
this account	nIHJ8K@
this agreement	Cb=B6A[
this amount	V6I[HGG
this because	H=_K@RT
this bill	HIL5cG7
this by	m:E8N77
this card	5hS4"RM
this certifi	CbKLHKI
this certificate	=EGDSDe
this contract	GLjCHJ<
this email	U<]LRKC
this for	V9C>^Ca
this form	>YDCBA]
this from	FBU:jD0
this has	aZAK;EP
this in	KINYaM?
this invoice	PIMGXJ@
this is	GC?HMOg
this isn't	JCJ5=]Z
this lease	AdGOJNC
this letter	O?@IPMa
this message	JaIFIEA
this month	]FVVFE/
this month's	[EI7TGH
this must	kJI<FK:
this notice	XH89D?c
this one	ZF^PZ:"
this page	OaBC8RS
this period	5SJ_PJQ
this plan	TZDH>IO
this policy	CaPLCKC
this price	80<DBr4
this receipt	99H>fXE
this slip	C:V;aRP
this statement	BHVe:NR
this sum	k:JM;G9
this term	SECXb@1
this text	=[CLC]9
this th	4MDFEHj
this time	KVWJG4U
this to	C;Q_7C]
this up	TQH@KY:
this visa	HjEK=GB
this week	F=8;OeS
this will	=IJVZHN
this year	X<UYa)7
this year's	j5UFM>F
this ⏎	R;TE8Je
thistle	<IUWPYR
thoma ⏎	G;MVVKT
thornbury	Q?>TG7b
those	eKDQB/L
those who	Z4QZR<C
though	Yh6?R=0
thousand	.FFXaZJ
three	aYPG-c0
three days	aGL[<G9
three installment	XJNHWM@
three month	C6q;U_6
three week	]dT?645
three year	7rDQH78
threlkeld	BSHC_X9
through	=kBEKa9
through .	2ZVOXGM
through :	T]EE<W<
through and	^<WEHJD
through february	-eF9Ia:
through january	QUZ@?WE
through march	@e?K@>O
through the	cLaJ9S9
through to	=iT?FA3
through your	9L.V_UG
through ⏎	?XF9?Qa
throw	49?2I]f
thru	DWN*4iI
thru .	A;SBRNb
thru ⏎	=aZF=EO
thu	C<M;FXg
thu ⏎	I?TCIEa
thui	%<:YA9n
thur	:6KQRDg
thur jan	>2B;KAm
thursday	a%RV>GX
thursday .	aaJF>K7
thursday february	f0L:79Y
thursday january	A+W]M;_
thursday march	X:;RaR9
tick	a@K:]>@
ticket	B^C<aFH
ticket .	GN;8U<a
ticket :	C8FPjA5
ticket are	XJR@;XR
ticket de	DbHGEGD
ticket office	LUGI[K?
ticket will	[OGXTE8
ticket ¤	V7=P6_J
ticket ⏎	R5XDK@d
tidewater	M]@9LKT
tidwell	hR?_7;)
tidwell fence	]OH_>H2
tidwell ⏎	UVIZE@@
tidy	W7?CXGX
tie	SJQS5=Y
tiempo	P?I7Q[S
tien	GgETGJ9
tien que	;_JRO?M
tienda	OM5,Y_M
tienda de	MS?C:I_
tiendra	E@MHEU^
tiene	TF2cN9V
tiene que	Q+:aSDY
tienen	A5OFTJf
tient	N;>_VC>
tier	BIMIc<H
tier payant	;F?=gGU
tierarztpraxi	eRG<EH;
tietjen	AROX;VN
tietjen ⏎	ETSY<X8
tight	]IaLIJ=
tigli	HDI]SD?
tijd	Aa0AH3b
tijd .	=aIFWHI
tijd een	GgBKHL;
tijd ⏎	@bA@AGR
tijdelijke	8f?F<IM
tijden	aBRG=LS
tijdvak	[BJX<IN
til	2UK?R@a
tile	VX?20UW
tiling	QGW>6aP
till	?O@FSh:
till .	7@OP/aZ
till february	6Y??<aF
till march	MYFCZT4
till the	ZQIT6R=
till ⏎	@UJBSZF
tilleul	DH=9FRk
tilleul ⏎	XQ;?3;e
timbro	N;IGbLD
time	MMDGO:a
time !	ZHI[7EL
time .	FCS=QPa
time :	L2G>=Fk
time ;	N:aKYMD
time ?	Y[WGBD6
time before	<SDDYB]
time for	V>P[8AQ
time in	ZR:EdE2
time it	4W=JbNa
time of	^?GJLSJ
time on	Sa7;_C1
time so	aZRJCL<
time to	TaQV7<=
time you	Xa@MGJ>
time ¤	dBK?YL9
time ⏎	?RH^:AX
timetable	<:SHB:j
tin	Na@79WD
tip	]NU7T=C
tip :	TEUFVL?
tipo	JdE?9DI
tipp	cHVN<OL
tipp :	cHVN<OL
tips	7HVgFGO
tire	=@YaCV;
tischlerei	SCIVLS=
title	a7?AB2i
titolare	8lJG@H4
titolo	SPRPWE4
titre	K_@JV@@
titre :	I_LIUI@
titre de	JhCQ?G0
titulaire	Dq9J4=9
titulaire :	FdBR@K?
titular	=aTEHAO
titular :	M^NN8EP
tl	j:A60:7
to	KQC_>NZ
to %	;:GD?cX
to :	DfLRH@G
to a	YVWR)O>
to add	W7JC7^U
to agree	kQH?DL:
to all	=QJD>Kk
to am	B<WGB@d
to and	U[h17@2
to another	)O]:aKS
to answer	=?BAA[c
to any	QdJF6DK
to appear	T?C@OXO
to apply	TV8NN9L
to april	8"T-QLo
to ask	FWVY9?H
to attend	=AICHDh
to august	EODG<Id
to avoid	OCj3=a"
to bank	>?Jf@JK
to be	oOBM2C?
to book	0R<?9Pi
to bring	:f<?^BH
to call	3Q=aTVP
to cancel	H@hKH:M
to carry	MRJE=CZ
to certify	AJKB>Bd
to change	;JVFC6j
to check	V5Ed08W
to choose	;^>CGC^
to claim	/DT_Q^J
to collect	gEFRDH>
to come	OV.TN<S
to confirm	8YU7J@a
to continue	9Z^A8Z4
to court	YBIT;HW
to customer	^@YEDIK
to date	N8KA^DS
to days	]S^<:FG
to dec	aW=;IM=
to december	AP>OPUT
to do	4*KQsFS
to drive	MbA;3UJ
to end	M@cB8TQ
to every	R1@O=]a
to everyone	8_TBV@B
to expire	EV>LEKW
to extend	Ci?HEF7
to feb	5HVSCbL
to february	"aHOWYG
to fill	<5e[XI>
to find	WJDGM_9
to finish	JH;Ed?B
to follow	Y=Ge5;;
to fri	?OJFGEa
to friday	=GUNZNW
to get	QV-/CMa
to give	bGdI.P1
to go	XJ""BXi
to hand	XMS;_K7
to have	jaHGAI*
to hear	;VDCWHa
to hold	xB=F/-:
to inform	=XGODYT
to it	jHS:2CM
to its	@mT<9C0
to jan	AZ==YYB
to january	5_4S0UZ
to july	^<RUM>F
to june	OU?LFAX
to keep	V~D:;@"
to know	D1aB@Ea
to late	lLND>IA
to leave	4So5X<)
to let	aP?IRIN
to lift	86cDaH?
to lose	=]C?]D7
to make	gU?6B:B
to mar	WT=IN?O
to march	6KT>>aX
to may	S=@QOUW
to me	q5T:M;.
to member	:6EWBIg
to midnight	ZT?G?Y;
to month	<YQ>:@W
to move	A6cHVLV
to mr	hF@1AAX
to mrs	WAB>FF]
to my	I9IBEBg
to november	@]CSLCM
to october	IcVGEF7
to offer	WS?;@:a
to on	JMADDJc
to other	iMA@<?C
to our	LP8M6]T
to pay	G:B=tOA
to pm	M5H0KAl
to prevent	^;aGCF9
to put	K][RJ:@
to r	b=YB=IE
to reach	jE2X%KL
to receive	?H@m7Z*
to remain	Lj6E@JG
to renew	RIg9?;D
to reply	J:GH>Lj
to return	dFT5SK=
to say	*ZcRWG2
to school	ZGJHG?Y
to see	^h0DM,A
to sell	?bIV@a,
to send	=<T]^Z*
to september	WEB^:PC
to show	8VZi5F4
to sign	@S[[5=L
to somebody	TH]AC?I
to someone	^=AKXFK
to st	]XC?@@M
to start	e?NE<9W
to stay	TqC>@8"
to stop	2Bq6a=;
to take	[DLLN_2
to tell	T]RQH<D
to tenant	I5Nd5IT
to that	PNB^HL6
to the	e;MRKCK
to this	HGGR[>W
to those	a@D?@DR
to us	TTb9OY/
to use	?aHB?DK
to vacate	;C^BeG5
to vote	^C@LMHN
to whom	A:LHGMk
to withdraw	L:BGADe
to work	HWUZRG4
to year	M7a??G]
to you	"C>~%98
to your	'4O~LE>
to ¤	X=PMRPE
to ⏎	HWH;0Sc
tobia	@[GMb;7
tobia ⏎	LaEHWK@
toca	aVJHAE;
toch	6R_E]D5
toch liever	DNaL@J@
tochter	Rb<?;a7
toda	O]LE9EM
toda la	OZRLEJ>
todavía	Xa8^4I<
today	FM8-IgY
today .	;L=5c<Y
today and	;OI>a]9
today ¤	iILJ7GN
today ⏎	QBK;3X^
todo	DKFaVOG
todo el	UBOX<@U
toe	ORMBUZ:
toegang	FMEFTCa
together with	7<=Q_T]
togliamo	W?DEZIA
toi	R9Ua:?Q
toitur	B?@@c[<
token	K[DLb:3
told	=IFJl5F
told .	@T@CTHa
told us	HCCZa;P
toll	H<AF][I
tollgate	NfIBAE7
tom	YLO7%4a
tom ⏎	UZHC:FR
toma	ZMNGRM@
tomador	K[[J@K?
tomador :	O[TJAK@
tomasz	KR?VVDF
tomasz ⏎	c>FQCHM
tomato	O5]QNUM
tommaso	@T9@YE[
ton	>;KXcNG
ton compte	B8DbZ:7
tonight	O_DSO=6
tonn	CRFaU;F
too .	OL@PH_@
too little	7KOj?N?
too much	g3A9;ZY
took	>aBES/a
took out	EbJIHJA
tool	4CBQXO]
top	aBC/>Ud
top of	X9N[8HS
top up	aXE,J/Q
tope	aHZD7KM
torch	QCDCG>c
torna	/aKZ=AI
torneo di	J=CHTG]
torre	LbO@<C@
tort	kJE8CH@
tot	8_U9PCW
tot .	SEY5U=K
tot april	O[H6XCB
tot december	=I?EfIE
tot eind	=;_LHLQ
tot en	NgUG>M5
tot februari	>>iR&aK
tot januari	W;H*Q&_
tot juni	F6gWBK?
tot maart	:6R;JWi
tot mei	>VIF[KM
tot u	Z>aJBM@
tot uur	EQBI0<h
tot zes	dXIJ9LH
tot zien	9FMCYE]
tot ¤	CCbOXMJ
tot ⏎	QYJN*/R
totaal	V1<8bR5
totaal ¤	S7;&^X@
totaal ⏎	T<O=^?;
total	[@CHXTH
total .	^6;7V[/
total :	QaS.R;B
total a	aBJV<JP
total amount	;[Gi6CP
total charg	=FK8NJf
total chf	k5A6J?K
total de	G8?aUEO
total deduction	AJNhDL5
total due	C?JOe6L
total eur	L?JOXBL
total for	]MNHQI@
total ht	a?NHJW9
total payable	V]LQ?M?
total rs	Y7K:EC_
total s	LLIJ^L@
total tax	DGM?>Id
total to	THMI*Ga
total ttc	I5E9X_L
total ¤	g;B2MVF
total à	cIIJLNI
total ⏎	]#D7d2@
totale	Q.6=gX?
totale chf	[IK@NJC
totale euro	W?D?QRA
totale iva	VQFF6^>
totale ¤	S9>+_V)
totale ⏎	K:DGaS1
touch	F@aWT?R
toujour	lJAKKB1
toujour pas	iCCD>JE
tour	eJQNFE3
tour ⏎	eEKJDN0
tournoi	W7?FWEX
tous	DITR?WW
tous les	:CXXN[L
tout	=[EIZXJ
tout est	;SCIjIE
tout moment	@APS_V?
tout seul	Pi?AGBF
toute	U[B9:i&
tow	gYB<62H
toward	[B;QTa(
toward the	i9APH6.
towel	^8SAAIW
tower	FSXS=QO
town	BK@I;Kh
town council	QMH;SEV
town hall	HOGC5?e
town of	MUHI59_
township	aZKF@KA
toyota	Cb<J?HQ
tr	8YD>XXT
tr ⏎	VULKYK;
tra	@>UY<?a
trabajador	?^>g@J2
trabajador :	AUIeCK4
trabajadora	:WLS=CQ
trabajadora :	A]?]EI9
trabajo	Fi93F<W
trabajo temporal	Gh@FHK6
track	UFJ?SYC
trad	ZaFMI@E
trade	AXK,-V]
trade in	P<E;Ag>
trader	_HG7>a7
trae	,IZ>XXW
traer	d87>E:[
traiga	Oc5O9BF
trail	QME8YY?
trailer	^WECB;V
train	4d;OLBW
train .	=8]T^MA
train on	@;FUa<O
train ⏎	KX=:ETP
trainer :	EaJDFFI
trainieren	X4BGiH4
traitement	OGJOYG=
tram	WCX>?>^
tramite	QDIX9J[
tran	aN><;AV
transaction	O4G8CFf
transcurrido	gCLI;NA
transcurrido el	dFGK>NE
transfer	D;8hC^D
transfer .	eGN?<EX
transfer :	LMO8NI]
transfer before	FBK_5VA
transfer by	iHLB8BD
transfer it	ZFIXIB@
transfer on	=;Gl9D8
transfer the	]9GA6Z8
transfer this	FDMf6B<
transfer to	PIDd(a/
transfer ⏎	1XNCeGH
transferable	EhKI>?>
transferable .	EhKI>?>
transferencia	eL/Z@=@
transferencia .	b?CBLLF
transferencia a	mLJG8LG
transferencia ante	>HLf@JE
transferencia o	iK@I?OM
transferencia ⏎	EZH?YKG
transitoria	Dd=MKNF
transmi	bNNLBNL
transport	RYJ,P3R
transport office	N>JKZKY
transport ⏎	CZYH:IR
transporte	Ec?W@BO
tranter	D=WRQ]7
tras	=gEECM?
trascorsi	NXRM>HP
trascorsi giorni	IXSM>HQ
trascorso	gD?LBNC
traslochi	Da>C?GQ
trasporto	I8?FWYU
trasporto e	QFD@Q]=
tratamiento	c@FDLJ<
tratta	7g>E:BO
trattenute	1AEr<C0
trattenute ⏎	AIJbEJ>
trattoria	LNZV:?G
trattoria da	LNZV:?G
travail	Qb::R@;
travaux	X7LE3Pa
travaux ¤	jMMI8LE
travel	0yABQP7
travel card	;hEEWD6
travel cover	@KTG;XY
travel insurance	>gRDES4
travel ⏎	JaUEVI4
travé	F@WGKMa
tray	@;[Y>?X
tre	OK]VKC6
tre anni	C<OKXXS
tre mesi	UJ]PFE1
tre settimane	A]PW8FO
treasurer	i;:Ic.)
treasurer ⏎	QKM=^K<
treasury	WGNS;LS
treat	OX:0>_H
treat as	aGLDKIB
treatment	DWU/GPW
tree	O.AKB[d
tremblay	NQW>VE<
tremblay ⏎	[WBDUJ<
trenta	aHSNDOG
trenta giorni	aHSNDOG
trente	U?TFGTS
trente jour	Z@QFHJU
treppenhau	G>DQXSN
tres mese	?SMUSWJ
tres semana	XZOBBG9
tres vece	]TKGOH9
treviso	ZE@SM5P
treviso ⏎	WMBUO<H
treviño	SEN]@OD
trial	@Sd.%VJ
tribunal	M6P_QAC
tributaria	QGFbOI8
tributario	eBJDDKH
tributi	d>HR?H;
tributi ⏎	g?HS,H<
tried	nMGQ<>F
tried to	kYC@;@N
trim	hAF86;P
trimestral	8]XDCJ;
trimestrale	UR]L>OD
trimestre	UDO;ZAH
trimestre .	eDUFBH>
trimestre :	iJGA<KA
trimestre ¤	TBA:]J8
trimestre ⏎	M::4WCZ
trip	Wi684%_
trip to	fUE;?G:
trip ⏎	WJD>9>a
trocken	:BLaADJ
troi	SA][L;B
troi ans	WWKY;K@
troi fois	d8KVAB+
troi jour	BX@aONG
troi mois	GAnCTG/
troi rivièr	KBP:LAb
troi semain	U=VFYT9
troi vallé	UXIC9HS
troisième	gJHJ?MG
trop	Z;Nh'<1
trop perçu	<GCl9J@
trotz	nC>G<NH
trotzdem	[;]M?NF
trout	JaKLHJ?
trouver	dTKI>D>
trouverez	cTX==GA
truck	_Q96.a;
truly	FaQNFL>
trust	]d9Q<D:
trust ⏎	Pc=8CAW
truste	T.Sa/6T
try	TI6B:o,
try again	_5DPO:N
try the	V5<D@f<
trámite	G;JMJCa
trámite .	;DQPPDY
trägt	T9@?HFg
trésor	k@GB=KC
trésor public	k@GB=KC
trésorier	H9W?_EH
trésorière	JDGCdI>
tsh	L;E=IDc
tsv	GI0W[?R
tsv grün	TZ=JSLA
ttc	P8H3_YA
ttc ¤	M6C<R[T
ttc ⏎	?:K:mQ0
tu	EeY;DAE
tu peux	nB?D@E=
tu plan	BS[M@I>
tu tarjeta	4Q_@aF:
tu veux	@WRMWKH
tua	KFAJcRF
tube	KY>CV?T
tuck	[RL>9^;
tucson	Y:EZKF>
tue	I>T@V=[
tue jan	7JVG_HQ
tues	l0U547V
tuesday	^4NL"Ra
tuesday february	<:ReHAN
tuesday from	];C9;.^
tuesday january	E3[43<l
tuin	XMV?N=A
tuition	pC>LH4.
tuition is	cIMQII=
tuition ¤	]ENV9I=
tuition ⏎	W?J/_E9
tulsa	8GLC[D_
tun	44U^Q@X
tun .	1FAa[ET
tunde	Z?GSUD;
tuned	P=K<aB=
tuner	cBJ@JJ@
tuner ⏎	bBKAKKA
tuning	w@K=5?;
tuo	>WWWD6P
tuo profilo	>W[HDI>
tuoi	8RMFbG=
turismo	S9G<YC]
turkey	B@RVNaC
turn off	J6c9^5E
turn on	K=Ca;?]
turn up	;/^X]OP
turnhout	Y<FDYJA
turno	B=U?B?c
tus	JV?VMaL
tussen	9@MKQXX
tussen en	2>NRR;^
tutor	>4KX?Dj
tutte	C9C>7Hl
tutti	IAU3CY[
tutti i	<<MDF]V
tutto	GXF1FcH
tv	KDJ-QaS
tv .	E<MLdKE
tv licence	HG:DTaM
tv ⏎	;JSET<a
tva	b/Q<8MT
tva %	]8X:<QP
tvac	ZCG?WKC
twaalf	5KaVAZ;
twaalf maanden	6LaMCZ>
twee	YR@TQ;F
twee delen	O?H[N@9
twee jaar	KX@UAIZ
twee keer	a9:GVLA
twee maanden	O0SSaG@
tweede	n+]7@:8
tweede helft	X8PDXIE
twelfth	UUE6]BL
twelve	AU^X.VB
twelve month	ILdW5=K
twelve week	Ri?H==7
twenty	@V[FVBK
twice	;>DMu7A
twice .	8<FZiLN
twint	N:AOa::
two	Fh>BPMJ
two .	T9HR@WW
two days	Q'HNMZZ
two flue	N7I7b?7
two halv	^HV9IBI
two hour	=QP?A?a
two minut	YcGGCA2
two month	D;hC_R"
two night	M9AXJ5a
two of	TK^LGI<
two part	L<I^TE>
two payment	NSHNYA;
two week	H>=LbB]
two wheeler	Q_K@RE8
two year	3x6/1QE
tx	Ue9S4DU
tx ⏎	Ia=O:La
txt	R]V:9Z<
tyne	ORL[<JP
type	4~9='I6
type :	;aEF;XJ
type p	NeOOOO:
tyre	JFK3aUJ
tácitamente	Q?aN@OJ
técnico	6aTCRFK
téléphone	S5aBN<X
télésurveillance	BQaKRK<
télésurveillance ⏎	CRZKRL=
término	OXbE4F5
tösstalstrasse	^Y><8JQ
tú	?aL;2TY
tür	VJXDCY3
u	YCHPS>S
u .	M+YPW6Q
u aan	aMHH2K[
u b	aFSHFK>
u bent	]DE1I]L
u betaalt	]BJ0VE>
u bij	QFCJ?Ha
u binnen	5RF<aHZ
u dan	?WLB;H^
u dat	TS_X)EC
u de	LaNPIC=
u dit	s<<<-U<
u en	M9SKWJU
u er	7KYKZKM
u geen	V6NG:Lb
u heeft	=S<Zh?3
u het	mUL<4EO
u hoeft	,6Aaa@c
u in	NVG?K@X
u is	aMKNFNK
u krijgt	/ZEr"9Q
u kunt	OWO6I>R
u mag	@FHKbNX
u met	DaINXO>
u moet	bRB1X?2
u niet	N6e<QAT
u nog	DE]XWK:
u ons	@R[E@CL
u ontvangt	2:PqGF<
u op	YJL88XX
u s	^<I62Lf
u te	W>CAYE=
u terug	:?C^aEB
u tot	]SFHRK=
u voor	GSM?_C9
u vroeg	D7V<aGM
u vóór	ANYCQZ>
u weggooien	>@IIfKB
u wel	?U?CfL@
u zelf	cb?B1E;
u zich	PbIKCM?
u ¤	o3;7'N^
u ⏎	[?AW>;W
ue	=bFDFEF
uf	f8fC7G>
uffici	<>UHEF_
ufficio	PPTV@;N
ufficio crediti	QM@EKN]
ufficio permessi	@WEKBMY
ufficio tributi	bAJMDI>
ugo	TUH;9FX
uguale	@CfMHMA
uhr	=IHB.A{
uhr .	P2RES?_
uhr fr	JPTNXM@
uhr im	gWAA6?E
uhr in	U:N?@=a
uhr ⏎	8N4Q;Gg
uit	M=[T-OZ
uit dan	iJBM@NH
uit dat	BCfKMM?
uit de	FNU@N<Z
uitbetaald	.<Cd5?T
uitbetal	1>=v5=6
uiterlijk	a3V]+:L
uiterlijk .	lJHH6LD
uiterlijk betalen	QGL:YJG
uiterlijk februari	cXVE-E6
uiterlijk januari	S7ag"34
uiterlijk mei	aCN@CIQ
uiterlijk op	bTEV2KD
uiterlijk ⏎	aHI;NH?
uiterste	d9[GA?5
uiterste betaaldatum	lEF?=E@
uiterste datum	GAa=XH?
uitker	<<QNcA;
uitslag	?U><<;_
uittreksel	TA^<NEM
uittreksel uit	=MWIGLW
ulteriore	WGbK=MF
ultima	UBAC9D_
ultimo	pPF:3?@
ultimo giorno	dZP=.@6
um	TC^9F<V
um :	UJ;6LF[
um ausgleich	sCG?:H7
um die	BURJYK9
um ein	V=QJEKX
um eine	F[e>@F6
um monate	H5hINI6
um uhr	VONE@;W
um überweisung	iJL=@KC
un	9N_UETN
un %	NIYX;X7
un abbraccio	F2W9M@^
un abrazo	:TQ:N8a
un altro	7SeEMD3
un an	:/g>_OQ
un anno	PQ^>QR%
un año	MIkQEN"
un bonifico	bD>@;KW
un cordial	DHUTaL:
un cordiale	?NWJBMX
un coup	<SXaAG>
un courriel	TF_MIM@
un délai	MFVJ:L^
un mes	V<ZB:FW
un mese	Ie<CDFW
un mois	M2ROH[V
un mot	@J_IGF=
un máximo	C@TYCJZ
un nouveau	Di=FUJB
un nuovo	E]RJCM>
un po	SBaLJMA
un préavi	O9hKIM@
un rappel	DA?ZTKW
un saldo	XZCT6L9
un saludo	KX;L^EH
un solde	RIFa0LS
un virement	UEEY=@D
una	KYZF<a9
una antelación	HFfOEOL
una settimana	U7[FOFM
una telefonata	<TWD>HS
una vez	^8=R2Jc
unabhängig	cDDUCN?
unas seis	SXHLVM>
unbefristet	K:HKXMb
unbestimmte	S:aMOKD
unbestimmte zeit	S:aMOKD
unchang	>BQaBFV
uncle	6KC]FST
und	MiBK7QL
und .	MHC=T[J
und am	>PXUXAE
und androhung	aLBMHOM
und danach	@ZUKCNJ
und das	aVI?:KQ
und den	PBEH^M@
und der	]NZ@SI4
und die	M>a8]EH
und endet	Fa@IIXH
und frau	T>TLBOW
und geht	?PaKHLE
und ist	RFiDDGF
und mieter	MJ@HHNa
und müssen	?eVFFA2
und sie	<S]EJa;
und uhr	/NPa9BO
und verlängert	Q_JI<GI
und wird	IAP8cAP
und zwar	gJR7Q@+
und ¤	eECFJF=
und ⏎	T9D?>De
under clause	WRIT>I?
under s	NRJ@VAT
under section	W@VGBK[
under the	RL5P^5F
under your	G>Sa@IH
understand	d;AONAQ
une	DaMI9NU
une année	UMaF=H=
une durée	@ZOHAKS
une erreur	JFSTVF<
une fois	d6W>JHL
unhappy	_5JYMKH
unica	Z];6DEJ
unico	5S:U8?d
unidad	CNF<Fg:
uniform	M5=3?X_
union	HXD=DU[
union ⏎	PHQ/MW^
unione	AaTGAH@
unique	AFQA?If
unit	aZS3NH9
unit .	fJXJ>H;
unit :	aEKBJEN
unit b	W[SCAA4
unit c	NGFBd=:
unit is	Q=aLDKO
unit stat	KbMMML=
unit ¤	U8CECYY
unit ⏎	Z]O>M@;
university	d3A@%<i
university of	jDGE/AW
university ⏎	B<MAELh
unles	[Yp1":B
unles either	E9kNLK8
unles it	WNhA3H5
unles terminat	NBcPNNG
unles the	dEK[090
unles we	S5jF1;T
unles you	%j]/"JR
unles you've	WaCB7AS
unlimit	9]IFg@7
unlock	MLG1N[O
uno	bd?@1FD
unos	@?_GHIW
unpaid	s3H(<^/
unpaid .	n;CADCE
unpaid after	aFGK@HH
unpaid for	FAeOIOE
unpaid on	eFMJ@JD
unregister	UXIHSK@
uns	H<_@NG^
uns .	TZYTAL<
uns auf	8OT=WVR
uns bekannten	aONMCON
uns bis	I;h4/aG
uns bitte	UDS[6HO
uns das	JYSVQL2
uns den	JR@X8ES
uns eingegangen	E<I@iL9
uns im	AXRWQM?
uns nicht	]IZC2JP
unser	VOB*QWT
unser konto	nEI;;JE
unsere	=;WGdSJ
unsere mahnung	>HCCiLE
unserem	eY4;ICJ
unserem konto	mH=B<KI
unseren	mHV55JA
unserer	>N;BJ>h
unsubscribe	@?HCAh8
unten	oQ7:EHE
unter	C;bQKFX
unter angabe	QKHH;N[
unter einhaltung	DEfLLO@
unterlagen	>>GC^La
unterricht	UKW>IBK
unterschreiben	9WTH>FZ
unterschrieben	?=PKVM^
unterschrift	_H[I@JL
unterschrift gültig	P@YKNMV
untersuchung	[b<;4IF
untersuchung ⏎	^d@B6J3
unterweg	F9a^CBR
until	.iV&GaQ
until .	Rl5EI86
until :	0aB=<<W
until about	=:YJHFd
until april	EEb>NGQ
until august	?O_Z5AG
until december	UPKGS@P
until feb	H^3YGFE
until february	6jS2)bD
until it	QCU;XLZ
until jan	c@EYWD4
until january	GZJ#RPK
until june	:Dg2-[]
until mar	M?LLHKe
until march	6dZ%;UP
until may	4[Y@N;R
until november	2N[W7VU
until the	SFA-[US
until then	M::J]?a
until we've	kDG=;Q<
until you	ER_VB?E
until ⏎	8[3KVf8
unus	6i=a0;1
unverändert	Q;LHGD]
up	L]O:PRE
up !	SZ>A<7U
up .	C3PEnNK
up :	M?OVQ@V
up a	OL>WWAO
up again	NaXI@>G
up and	daK?.X3
up before	_8PO=]2
up by	iX3E6T?
up for	I%Q7URi
up from	2SDZb:9
up front	[MDRF^%
up in	JLOdK:F
up on	GhUCSI/
up so	[@HE6Kh
up the	I=A.l4Y
up to	>pZ3EU9
up until	6CGVN?g
up with	f:A@;QM
up your	SMSS3<a
up ¤	Z;M;^G4
up ⏎	bJV@#G[
updat	2IRJXCa
update	MCAY"a_
update your	a98;/f3
update ⏎	<BQa<>c
upgrade	ZaF51^3
upholstery	GPLHZ[8
upi	:]:Di;;
upload	KHH6<Sa
upon	Z@I.*Zg
upper	T?Q8N>^
upright	BPD6[=Z
ups	XQIRPP5
upto	]HX5HU<
ur	cJ>>2<Y
urbana	=CX@eLB
urbano	8bM^9C?
uren	.QIa_CE
urgencia	INE@cH:
urlaub	U;O]AB:
ursina	RNVE5JY
us .	K^8ZXQ3
us :	f<J<=Lc
us ?	?RdJFH9
us a	B]aI*5X
us about	YK<BT>X
us and	:>]VVYL
us anyth	79C<LMm
us at	M=dDZHD
us before	_UO;/KN
us by	b1r470X
us days	Q;YMaMC
us for	UlQJ9/A
us have	wT>G,<*
us if	:b8Z7RK
us in	-TaGUB^
us know	0FaULH]
us no	J1]?BIb
us noth	=SGFZaB
us on	@WQZX?F
us or	X[BYFJ<
us otherwise	@NeGDKB
us since	YHaF@@;
us six	L?^ONMG
us so	J[H6[CO
us that	R.FEjAJ
us the	dG9.IVL
us to	M];CR=S
us two	J9aHYMS
us until	MZYC=DD
us with	gEKG@HA
us within	X<[GTKE
us you	438ZYMe
us your	N8DF:We
us ¤	i8PHCB4
us ⏎	/=MV:aa
usa	5iR=<AL
usage	haI?3JJ
uscita	a;O?[@8
usd	BIE3Ol.
use	L^U)1Aa
use .	8NZ<VHZ
use by	5IESYXN
use it	2j7-0D[
use the	l(X3;7c
use them	<jEAC>6
use your	]:aG=I?
use ⏎	ZSH<:@O
used	<pHTI*C
used .	;aNc<F@
used up	X[?5P;J
used ⏎	C^HCVA>
user	G0B9_Y8
using	GCG9Z5b
using it	TC=C@Da
using the	E][MCJ?
uso	P]K<QFA
ust	Y9Y3QW2
ust %	IGKCaDB
ust .	PEWF9]B
usted	J;@Vf?O
usted .	M=WW[N;
usted no	DDFNcJ:
usted nos	YBBZ9J@
usted puede	cG;M=NX
usual	Q:RW:<g
usual .	Q,DOK?i
usually	J;E@Eaa
usuario	TdOF;FB
ute	T[X;NB<
utente	ALPY8L]
utile	gAAD5EZ
utr	QOOO=NV
utr ⏎	QOOO=NV
utrecht	;TF?5Ge
utrecht ⏎	?_IH@MZ
uur	BB@C,H|
uur .	LMOI@?a
uur in	>BTDF]N
uur ¤	aEBS8XA
uur ⏎	>:C?LGp
uw	<LRZUGM
uw aanvraag	YG?Q7?c
uw abonnement	MLUIXL;
uw administratie	7WJGeH?
uw auto	MV?K9K[
uw bank	99KafD;
uw betal	7WB7kB9
uw contract	Lga97I5
uw kenmerk	[TLK=JO
uw nieuwe	S?LMEI_
uw opzegg	B.ZCaKK
uw poli	]LaA5D:
uw proefabonnement	CXZGEF;
uw reken	/K7xR<*
uw straat	=9E>?a[
uw verzeker	WFY81DV
uw verzekeraar	cKMCFLI
uw zorgverzekeraar	aEK=EEG
uwe	gEL>6GL
v	E[?JUNH
v .	HV@VVIA
v v	k=?B7Fa
v ⏎	aTI9,]2
va	PDgEFEB
va a	Y=]J?KJ
va avanti	Q4mH9I7
va bene	F]PA<[3
va inviata	GEeN@NI
va pagato	g>:EQG8
vaart	AA@Ad@O
vacacion	F+XWO9[
vacat	KIAHeJ:
vacate	;C^BeG5
vaccination	63>?I=q
vaccine	VIHD7>a
vacuna	UHUC=Ea
vado	Z8QCWH<
vaisselle	9EIBX_=
val	Ma<U6Fa
valable	?f?86_D
valable du	<a@A@WI
valable jusqu'au	DVB@E[Q
vale	9OAGh^<
vale fino	OaPH?@<
vale per	<RXLVKF
vale por	>67a3UU
vale un	Q9LF^K?
valeur	EMYH1=b
valid	1SIDEbM
valid after	?aFIAR>
valid for	@X?B?J[
valid from	@FGC[NY
valid thru	AdLKFQ7
valid till	VH:6aBW
valid to	2X4WFCN
valid until	BaUPDW.
valid with	I@MKL]I
valida	@aJC[Q6
valida fino	J_=FTS;
valide	JaC@JAS
validez	Sa=?5WI
validity	CnFJBI9
validity :	MeMNJL>
validità	7iED6BI
validité	@kDD>F<
validité :	HdHIEJA
valido	FfL@CSF
valido dal	HaJLII>
valido fino	=hPD>V/
valle	Q][JHA>
valle del	PUTGSI@
valley	WIJK5SY
vallon	SVL>XHB
vallon ⏎	OJH@]JM
vallé	NYIU7HR
vallé ⏎	OVIU7IT
valor	Y?ONT4@
valor de	9?L9aI[
valor ¤	O=D6_C7
valore	D<E@QHc
valt	@RQ5S<[
valt op	9]NA=Ha
valu	E@Oa?RJ
valuation	I5FOMN]
value	<S=T"[c
value ¤	aK</27_
valuta	9&3g[6K
valuta ⏎	5;D^c@3
vamo	9DNEcHI
van	IQBLaDH
van .	<0K9dQU
van :	HQU<^H8
van dalen	DQGSR];
van de	X*^9I:[
van december	PJOY];+
van der	PYTJ@a0
van deze	d@=HTMN
van drie	LM_LHM>
van een	E9lD;[:
van euro	_RUH6K4
van februari	H9QOPBa
van het	HdO9OEF
van jaar	B=cMGMU
van januari	C6Z>]QS
van je	M=S'a8a
van mei	UH?HTNY
van november	^8M=WI<
van ons	A[6^J;X
van tevoren	9PeD@EJ
van tot	NN7V34b
van twee	R@bNINF
van u	aCGJVW,
van uw	LYJ"h=3
van wyk	XBGTaJ5
van ¤	EUNPXE=
van ⏎	8V8k,9G
vanaf	,FSL(Yj
vanaf april	L;@G?Kj
vanaf de	WCKL?MY
vanaf februari	EIVOK=a
vanaf januari	6A]a1aF
vanaf maart	4YGLAT[
vanaf uur	DBDF@@e
vanaf zaterdag	?VXLJLD
vandaag	TIJH@NY
vandamme	POPBWE>
vane	?VVDCDW
vanish	=mD<;96
vanno	FUVSWL9
vanwege	F<[]:JR
vanzelf	=q:4UJD
vanzelf .	U^5=GTU
vanzelf door	@5aK>IY
vanzelf op	Bf1JaL?
variabele	Fa;WWJD
variabele tarief	Aa<WYJD
variable	1oJ?=P<
variable rate	=iHGC??
varifocal	F=M[[?8
vas	?VICaE6
vas a	GEVKaJ=
vasseur	^S?VG;A
vast	JQXE<c9
vast .	D=_A:[Q
vast tot	OZNJIK>
vaste	=[PS4WL
vat	q<I;GP>
vat %	W?Q<]A,
vat at	MSPK;H]
vat return	JDL6NI_
vat ¤	mFIDEG5
vat ⏎	mARS.Q(
vault	9_VYHL@
vaut	fX@D?X?
ve	1VaTKEI
vecchia	S[>J?VG
vecchio	K8^H8Gb
vece	UXCWPB.
vecina	dBC?V<6
vecino	cV:=J=L
veel	RTSIX>,
veel betaald	9IMj9KD
veel betaalde	5];=aI?
veertien	QSOKXL<
veertien dagen	OULKYM?
veg	O>b8WHH
vega	NW;Z4K[
vehicl	DZD=1<^
vehicl ⏎	FSFC=D[
vehicle	Dw8EK;<
vehicle :	H]R8F?T
vehicle is	GfF8=>F
vehicle licence	ChMOHOB
vehicle was	gHNHGFA
vehicle ⏎	<KLRZJ]
vehículo	QcDJQ@6
veicolo	NUGQ<HT
veinte	aKXCAL>
veit	^[T=;GC
veit am	WVVC@JL
vemo	9XGUOKW
ven	?GF@U<g
ven ⏎	C:=DZ@g
vence	oEZ/D5"
vence :	>YSJYJ?
vence el	lGY=7A#
vence ⏎	ITD@aCA
vencida	c=BJEKQ
vencimento	V3@]H@=
vencimento ⏎	^:G:MA?
vencimiento	YVJ1N5P
vencimiento .	B7aZLMT
vencimiento :	cNX3C@@
vencimiento del	=8P?5Ah
vencimiento el	?VPGXLB
vencimiento ¤	k<AG;J?
vencimiento ⏎	Ia@3[;?
vencía	8BJ=iJ?
vendeur	9CDfSD9
vendita	NME67Xa
vendredi	QDZGN;R
vendredi février	I?aHXJE
vendredi janvier	P7MMK>_
venerdì	TGNBI8W
venerdì .	>YaKYL?
venerdì gennaio	VGCFF;Y
vengono	<8f@]K7
venir	MGW@2Cb
vent	_[PU8J@
venta	I^RR8KJ
ventanilla	bMG6OF:
vente	XCAX,UQ
verandert	6aT^?H;
verano	7JUC]SV
verbal	Bl>6?=:
verbal ⏎	If=;ED:
verbale	U%J6[=Z
verband	RaOKEK?
verblijf	LaBY=L?
verboden	FXWFSK>
verbrauch	b<=[7F6
verbruik	YGUPEE=
verbruikt	YABY;NG
verde	0_Y=3Oa
verde .	@_OJOF?
verder	GO]?[@,
vereffenen	XEGY8I<
verein	NFaFVL4
vereinsheim	[5?_M80
vereinskonto	mD8J>M?
verenig	Xa9K7ES
verfahren	I=O<bC6
verfallen	XdDC<C7
verfällt	0i>O6O9
verfällt am	7fLM9<6
verfügung	UAQUBZ>
vergader	TENG?L[
vergeben	Zj2KGM=
vergessen	a]FFOA5
vergo	@SRU[G@
vergoed	aJTIAOJ
vergunn	8cQ?VC3
verhoeven	WYDY8C=
verhuur	RSC<T?K
verhuurder	4gEAOG9
verification	EBI>DMg
verkauf	BF@[;c5
verkoop	H?MHGXX
verleng	6__?)B2
verlengd	OHQ9V@T
verlengd .	NGW:[>B
verlengd met	O@YN?NV
verlengd tenzij	K3DGSJb
verlengen	'iX70<?
verlengen .	@TPHFFT
verliert	TeCHAL7
verliert am	FfEIFL9
verloopt	1vH=6>*
verloopt op	AaQIEI4
verloren	IXHJ;K]
verlust	<jHEED5
verlängern	&Vd=0;D
verlängert	E=UADAb
verlängert .	T:C>UDa
verlängert sich	EK^F3ET
verlängerung	0mS<H<"
verlängerung um	IIaLDLD
vermeld	v?<62F8
vermeld van	mEF=9IB
vermieter	?MRa9CR
vero	MVBJVX?
verplicht	T=EIAa:
verr	J:AQ]C>
verrechnen	KZMa?C<
verrechnen wir	LaOVFC?
verrechnet	JWN>YI>
verrà	ZN8MZBB
vers	OJ<X@<_
vers le	<7A[M?e
versa	ZBBE<J]
versamento	V?N&a=J
versammlung	[=FM9A[
versammlung vom	aAAN:AY
versand	D]C9YW<
versare	f;@DS?0
versare entro	gGI;DH@
versare ¤	cKKG<JH
versata	Wa:?ME6
versati	NTA;QCT
versato	OI=Ga;C
versato il	GaJ?VHC
versato ⏎	FFKR^I@
verschuldigd	gEMDKK6
versement	X27]X4C
versement :	>EIeHJH
versement de	c=>=5@a
versement ¤	iDHE+FU
verser	~;1,6<%
verser cette	eDKG@MJ
versi	j<8;I?9
versichert	:h:?4AQ
versichert .	?a=A7EW
versicherte	BaCPSD<
versicherung	aDI9P=W
versicherung ag	NXFT6IX
versicherungsbeginn	KTSKTL>
versicherungsschein	EaFXLD1
versicherungsschein nr	TVBLUN@
versicherungsschutz	Ub;IKI9
versicherungsschutz mehr	Xa?LBL@
versicherungsteuer	BGBHfNE
versicherungsverein	WPRINL;
version	:LO>]8U
verslag	M8C?=>h
verso	X<[<FKY
verstraete	aDUL;NI
verstuurd	VRI^;I=
versé	58BrO3T
versé le	6PLq-E0
versé sur	>]?a=KC
versé ¤	>ADT@:e
versé ⏎	=FK]aH>
versée	>G>l6P7
verte	C[EZNH:
vertrag	ITS8H@Z
vertrag :	FaBGYJ8
vertrag auf	W@aOEOH
vertrag bis	:ZIJ@FU
vertrag endet	Ud1HLJ-
vertrag hat	QE=JJM_
vertrag läuft	KSQI8JT
vertrag verlängert	8BXI=Ia
vertrag zum	LPaDNJ<
vertrag ⏎	I>W=YFT
vertragsbeginn	<a@:GF[
vertragsbeginn ⏎	>OaLVK@
vertragsende	.WaMM;"
vertragsende :	7a<QSB-
vertragsende ⏎	?LcE;A3
vertragskonto	:[>IcFB
vertragskonto ⏎	:]DJ^GF
verträge	^R:LGHG
vervaldag	a=^3M85
vervaldag :	[?K<TIA
vervaldag ⏎	>BaKdLJ
vervaldatum	YQ6)S3D
vervaldatum :	c4@AGED
vervaldatum ⏎	L[D8V@9
vervallen	7O<]jC6
vervallen op	Y9Ca;K?
vervallen ⏎	4FLRlJK
vervalt	Oa=QU9(
vervalt op	LgBGNF;
vervalt ⏎	R5EYUH;
vervangen	SBWZD<D
verwacht	U5La-:a
verwachten	j<U;/CF
verwachten wij	kEI>5E:
verwarnung	LCG?ZHO
verwarnung mit	nEGB;J0
verwarnungsgeld	K7A4b>F
verwarnungsgeld :	THJG>NV
verwarnungsgeld ⏎	lGJE>K6
verwendungszweck	gI;MGNI
verwerkt	;Z>XKLX
verwerkt .	D?BYPMY
very good	>cJAZBB
very sorry	=eAUOGF
verzeker	UXVL2AJ
verzekeraar	XUU@JJA
verzekerd	P_R>LD/
verzekerd .	MaMK@K@
verzekerde	>ZXGVJD
verzekerden	MaCG?KF
verzekeringen	Q[a;@D,
verzekeringen ⏎	>^TELIG
verzekeringnemer	@UaMFLJ
verzend	LEC?cJ@
verzichten	W=dIGM>
verzoek	O6A7dA@
verzoeken	eLGH?LI
verzoeken u	eLGH?LI
verzonden	TMPUC:T
verzonden ⏎	aEBJ2A[
verzugszinsen	eJFF?MJ
vessel :	@aIEcG9
vet	]KK?2=V
veterinario	^?QCPHA
veterinary	MPO0k@%
veterinary clinic	DCXEbK<
vets	R+R-V6_
vets ⏎	W9H5P>Z
veut	WBZMEN@
veux	?[MLVJG
vez	]AYL)BX
vi	L0INb0L
via	PHFRW@N
via de	eB:V?SP
via dei	KTJWS?D
via del	=cJKDK?
via domiciliër	.C[EiLC
via mijn	d7MB.9P
via roma	6AGaF<b
viaggio	VU=_4C8
viaje	JdA1,[B
vic	ZZJFFF:
victoria	JZHA<]B
vida	;LMQBE^
vidal	@TFEND^
vidange	d?GDDHP
video	B8R<@]Y
vie	:LHDBYa
vie .	@PNIFWX
vieja	9DQSVOW
viejo	FaYI9J=
viele	<ZZA=BP
viele grüße	@PYECIU
vielen	AE7E[La
vielen dank	DH9HaNZ
viene	AMf;[E.
vieni	Z=IIUW:
vient	ACaGXJ@
vier weken	QTWTIF<
vier wochen	K7^>JNV
vieren	;RNEA[O
viern	^BU;D@P
viern de	_MQ?GDE
vieux	aNYNF@=
view	I4C8W[Y
view ⏎	_FLT<LL
vigencia	UeX9692
vigencia :	ObLD7E8
vigencia actual	FEaNIME
vigencia hasta	?aSIGD<
vigente	_IcB/A0
vigente hasta	LV_H@E;
vignette	@cTBKG8
vigor	DNH?aEH
vigor hasta	OY<E]K@
vigore	92Y@UBb
vijf jaar	E<S_XLJ
villa	RWB7VBN
village	QGD5+Cf
village hall	QQOD:>Y
ville	Gd:9M@P
ville de	H_@9MAR
vin	6[Q7*9k
vin :	?aME7KX
vincenzo	QQNH6K]
vincenzo ⏎	OQOH6L]
vindt	?ORYQEK
vindt plaat	BSU]=L>
vingt	>;cEAH]
vingt jour	ADcNKMH
violation	KBI@cD7
vir	FGMC<Nd
virement	_:0t+56
virement .	XEITNE=
virement avant	TIIY<>E
virement du	9LMh<ME
virer	y<A0+@3
virtual	_>[IBKC
viré	2DEr0C;
viré sur	?KIi5MD
visa	EEJEn2D
visa ending	D:a?OE^
visa expir	IhGK=GE
visa on	S8T9aA5
visa ¤	7HKaHBa
visa ⏎	Ta::^<)
visible	@_IPBII
visit	MeL6SAC
visit is	@J_MBCU
visit of	M?IRWBP
visit on	D<KCfY1
visit ¤	[KOHRJ@
visit ⏎	XeMR.1:
visita	RTH-:P[
visita ⏎	HSJ?5]R
visite	[IQ:]66
visite annuelle	JGbOKOD
visitor	MdTB/8C
visto	aK<S8KP
vitali	UPK]=J:
vite	C_JIYJ;
vito	VCN>[FD
viva	X@]ATF:
vo	GLWD<F[
voce	PGUY>HP
vogliono	OZNI@KK
voi	I4_ZWV.
voici	P@V=NaF
void	&]0Pd]4
void .	d>BNLLA
void after	1j>N5S1
voir	INgB9@I
voiture	@XKJ[LF
vol	T5Y?R]8
voldaan	"]A"~*H
voldaan .	EBJ?[DW
voldaan ⏎	2cI<]AA
voldoen	t07&DO*
voldoen ¤	iKIA<FK
volgen	aaEF;J5
volgende	^&^IBRN
volgende termijn	n=:83><
volgt	gQ=M:KN
volgt een	iGGFANA
volksbank	JB[T6>S
volkskasse	<_@X;EW
volle	[aQEDH?
volledige	DHSFaMD
voller	EWR?EJW
vollständig	8J=IWFa
volta	b9VP5HT
volte	?SCcGBQ
voluntad	H?]OZPJ
voluntario	h=@AJG=
volunteer	BSHDA;e
volveremo	hFCH;KF
volveremo a	hFCH;KF
vom	CCAKaSQ
vom .	B<=QY^V
vom bis	>YB.HaQ
vom ist	LDNZWH<
vom lohn	K]CQCG?
vom ¤	YKDBQF@
vom ⏎	Z.9LZ3O
von	I3=LfUW
von .	=QM9@Ac
von allein	Jf?LHL=
von bis	H2OSEQd
von der	b5Z2RAW
von drei	WC_LFM:
von einem	R9UKNLT
von eur	Q03U#aR
von euro	I02B[bK
von ihnen	gOT1P3&
von ihrem	ECS)q@-
von ihrer	I>QTaG<
von sech	9<hEKGN
von selbst	5_0<O]U
von uns	N:2PREg
von vier	B<_MVIT
von zwei	O;XJTMO
von ¤	R8DjRK"
von ⏎	OLFP;Ea
voor	CEU-[RZ
voor .	Q;aa-6L
voor :	/LRAmBH
voor de	@ZC8[<[
voor drie	S_KEDK<
voor een	5eR@UR;
voor euro	LYSKAL<
voor februari	fWHHBK<
voor het	S5jII<E
voor januari	d0M(Q5N
voor je	KNV<U=O
voor maart	[@KXEFK
voor te	?<UZXNC
voor twee	@f>GAGI
voor u	CD]?]>O
voor uw	4W1La6c
voor ¤	)8^2Hr"
voor één	XU@MXN@
voor ⏎	JTB;^?=
voordeel	S=Ja6H8
voorhand	?PcKFL=
voorjaar	I?NI;Z]
voorlopige	OHN^=JA
voorrijkosten	U@MM[J?
voorschot	k;;7PA;
voorschotten	]@HY?E<
voorstel	>c9:UYI
voortgezet	N9iMCLC
voortgezet .	A=gNJME
vooruit	;]FK9M_
vor .	SQ<<NBY
vor dem	UDNPL@N
vor der	9A[XM]8
vor ende	V?ULTNA
vorau	aAaB:E=
vorau .	GKaMMNG
voraussichtlich	*GOi>?W
vorauszahlungen	n6=ID6/
vorauszahlungen ¤	T=@UVA6
vorauszahlungen ⏎	nGK66AH
vorbei	Bf<TKDQ
vorbei .	;e@[DH<
vorgang	E?MDMLa
vorgeworfen	[FGB9JS
vorgeworfen am	[FGB9JS
vorhanden	IaAE;EM
vorher	?CRLLGa
vorher .	6HbGaJQ
vorher gekündigt	F@WNJLQ
vorher sonst	9VVJIIT
vorig	R9QT8Fa
vorig jaar	X?MXBKK
vorige	jLDA?AH
vorliegen	<1YV:VV
vorliegen .	?5QW<WX
vorliegt	E9gCKKI
vormittag	9WUEEFV
vorn	ADYFaJG
vorname	MdMNNK@
vorschreibung	UGUARI@
vorst	<;YDEFc
vorstand	[.G:M9Y
vos	GLHNAJb
vos droit	RFJN=a;
vos garanti	SSKCWH>
vos soin	XWLU9LD
vostra	=YaE@W7
vote	b5;;Z6Q
voted	DGL_Q<K
votiva	OOWITH@
votiva ⏎	@VSLXME
votre	9BKYaMQ
votre abonnement	JbW8=:@
votre adhésion	@?cMXM?
votre assurance	U<[<VFL
votre badge	GbGLCL<
votre banque	hEGL@J>
votre box	NLaE=DS
votre carte	0OMbC'Z
votre charge	XQ7B]D-
votre chèque	^<BQY>2
votre coli	E;=T:aR
votre compte	&CBYo;O
votre contrat	fCI3H7V
votre cotisation	YKUDRE8
votre demande	WS6:^GC
votre espace	VI_?NH=
votre facture	a>=RPDE
votre faveur	"BFtDF<
votre fidélité	@TRAG]C
votre forfait	:8^L9:U
votre lettre	<1h@_E4
votre ligne	aD@BAG^
votre mutuelle	X?IRQK>
votre nom	P?UEAIZ
votre paiement	aHE;RK@
votre part	;8YTUO[
votre police	ND]LUN@
votre présence	NHEJGLa
votre quote	WLJV@LF
votre rue	@FPJIZY
votre règlement	]VH>LJE
votre titre	OSEU?KQ
voucher	=w;Q@I"
voucher for	AVMb@BA
voucher ⏎	IiCTG,6
voulez	BHd>9@R
vouloir	nEAG6LB
vous	JNKd=MM
vous .	T4TATES
vous a	VSQ7QG7
vous acquitter	cKJICMJ
vous attend	9S4a=SI
vous au	S]NH?I<
vous avez	J@QPaBI
vous aviez	;<F[aG5
vous convient	ABSFEa@
vous devez	iCQ:;G@
vous disposez	aJSE=LK
vous déménagez	I;bG[L=
vous en	VcH9BFD
vous est	1@JcS<a
vous et	V;:VLHX
vous informon	ESaMIN?
vous le	RaTJCN+
vous même	iQJF2K:
vous n'avez	DL3Qb=U
vous ne	37a>Q;a
vous nous	^g@:C?M
vous parviendra	N>BRXLX
vous payez	]F^F=KF
vous plaît	Z@LX?D@
vous pourrez	IZ<YDaD
vous pouvez	O=d9B4W
vous prion	iEKE6K?
vous préférez	AOiK?D=
vous recevez	BOVT?V<
vous recevrez	9>?l9@N
vous remercion	hCMCDB@
vous restez	KgBD8GJ
vous sera	47=rXW5
vous seront	;<=i5GX
vous trouverez	cTX==GA
vous y	@L_MWK8
vous êtes	,XK6]dQ
vous ⏎	7CS9WP_
voyage	?S<KDI_
vr	V;DDEC^
vraag	RGbB3V@
vraagt u	^a=K=K>
vragen	c@OX28J
vragen ?	;@@aQDJ
vragen u	gGL;<E@
vreni	SRL]:I>
vriendelijke	@@ZMO[O
vriendelijke groet	B<XAMaV
vriendelijke groeten	BOWXTM9
vrienden	@6f@_A:
vrij	-=C:67u
vrijdag	_GPLJ7M
vrijdag februari	I_LLHL>
vrijdag januari	W?SAS<U
vrije	U=VC?Da
vroeg	K1M:dEG
vroom	aP9CAXK
vroom anneli	UKJZUJ:
vroom ⏎	_T=749W
vs	9YGC9Eb
vto	_SB>GC9
vto .	_SB>GC9
vu	OJNU3@^
vue	DWB?;Ja
vuelta	17Nf9AZ
vuelve	?<RFEFb
vuoi	L7RC4_[
vuole	JNgAH?+
vve	e;?HM@P
vystavení	q<?8%@7
vzw	PORc1C4
válida	;WFBXZ9
válida hasta	EaMFGS=
válido	LMVH?KR
válido hasta	<b_DCO-
véhicule	[J><XQJ
vélo	JC=C;aW
vétérinaire	MVUCSG9
vétérinaire des	AYRD[I;
vía	]ERH:KU
vóór	]RPJ*FR
vóór .	l8NG5>8
vóór de	a?WE;K>
vóór december	2c[8Y4D
vóór februari	E"OW%Xh
vóór januari	^:NO<VK
vóór maart	[TOQ>JB
vóór of	dP?S8H:
vôtre	HPND<G_
vœux	X@WBKHI
w	E^RE?QM
w .	MULO=RT
w e	a>JH@MS
w ⏎	NNaTIGB
wa	RX9AU?O
waar	LBaU?IM
waarborg	R_GD?F?
waarborgsom	UW>;T?:
waarde	CBVB8Ia
waarvan	H>[ETGS
waarvoor	K@EFVYQ
wachtlijst	aL?JTDG
wage	575qI,W
wage on	I<KcL@2
wagen	O5HXLSQ
wait	O[KW5W<
wait .	AP6HTUN
wait for	cD<_.6I
wait list	[_W>M51
waiv	?7AMj<C
wakefield	IH=LaIY
walk	:V;WdZ0
walk in	4VK?aTA
walk ⏎	<XFC_GJ
wall	OXK4YLB
wallet	EQ8IFe?
walt	CDC=W@b
walter	KE@V]JP
wann	?KXEXGK
want	_GV&RMH
want a	GM=GH>e
want it	]D];S?;
want the	[aJ7.QE
want to	6P_;_V8
war	CK5@k3a
war am	L;EXBG[
ward	0L@YC6c
ward ⏎	<TH:8@g
warden	MaEF;BN
ware	J@@LNUW
warehouse	FF6j"aG
waren	H5DVSF^
warm	K^N-@8Q
warme	aEBW:JV
warn	aVTCMA;
warn ⏎	aWCIFKF
warrant	bWG=EQ5
warranty	<hN8RAA
warranty card	FjHJ=B1
warranty certificate	LhKNHI:
warteliste	FaPLEN9
wartezeit	COaMFMD
wartung	?kX<@F0
wartungsvertrag	BaYB9D<
was	:B:^iEU
was .	b6HCJHV
was approv	GN@h3DE
was cancell	aB@d'GX
was due	70BQtA:
was for	=k@DFC9
was grant	SgIN;A2
was in	[YNDCJ9
was issu	TcG?AAB
was last	JWZKEJ?
was not	^T>H@^3
was on	37YTYI^
was op	C>aLBJW
was paid	a7G(L?a
was park	aJNLIND
was payable	JGN=YLZ
was renew	HF/C?Fi
was return	S>C?aJQ
was taken	?O?:O]U
was the	JaEGALY
was to	:@LHkMD
was ¤	J%DM?bZ
wash	3V<7RJ_
wash machine	:Y9FR?W
wasn't	kYAB?A1
wasser	W[NR9;G
wasserverband	OJM9[LG
wasserwerk	O>@FKBa
waste	JMM1d<K
waste water	@KOMUM_
waste ⏎	gFKD;IP
wat	GA_ES<R
watch	'a0QbKL
water	j*T0a)R
water .	^7D>^<6
water arrear	fMOB9LC
water will	@>FJD@i
water ¤	dLB>IBF
water ⏎	_XG:DAL
waterschap	P>COU?P
waterschap de	]NNV9JL
watersysteemheff	XGK?SEJ
wattle	AKBOa<W
wattle creek	F?MIWI_
wauter	AYVDSH;
way	TDT_M><
way .	MH_@^7?
way and	>NHh8EF
way ⏎	F7AW<XX
ways	gSK=?DM
we accept	FADVbJ>
we af	IYHYQM@
we agre	oXL5-G5
we also	W=[^LH9
we are	JaPP1DU
we ask	wLO86D*
we call	[7F;8@e
we can	b3ZF#VS
we can't	DuH>(3I
we cannot	Pe=Q/Y,
we charge	ZH>J7?a
we check	<YUG<F^
we collect	=Q6YXb.
we confirm	49H<nFK
we could	AIDQ6dQ
we couldn't	hU>>5B<
we de	aU?K6LX
we did	UWOWBC=
we do	I[S<FEU
we don't	AiQ3J7L
we expect	d>IIBKP
we get	Y:?@a[6
we give	_GI?7?Z
we got	?V;eHF@
we had	VCCHbI9
we have	U@;GpH=
we haven't	[ZG;>]0
we hear	TB_H2PE
we hebben	D6Pc]F2
we hereby	C>LKBMi
we het	=*lDPHT
we hold	PPLZ*:V
we hope	2J_XP?[
we je	eEJG>AN
we keep	YRJJ0;Y
we know	_MP>8ZJ
we look	];=E.?i
we mail	LBEa8HY
we may	OkOA6W"
we miss	X<I;=ZY
we must	g2hF6:(
we need	^=aA"CY
we never	^EDT7=X
we niet	aDJKZK@
we notic	EIHPWX@
we op	/[H9hBJ
we owe	3JNl3JP
we paid	eAY17JU
we pay	9<Wo5<A
we receiv	T;IGMJa
we receive	aAW74GY
we said	VPGXJE9
we schrijven	OQTAYH;
we send	9AP]>I^
we shall	^QZMR>%
we should	VH@37V[
we start	FUGaM6I
we still	Q:V=5De
we take	c=V6H?Y
we then	:ZSJBLY
we tried	mSA<?@N
we u	DAVNaOK
we were	AKEXaC<
we will	/A^ZjAB
we wish	[3TVR<Q
we won't	DGR1h=C
we would	[S7=2[S
we write	8_M?EBT
we wrote	^XGCQF;
we ¤	]5XEXK;
we'd	[X?CAIP
we'd be	eO?>9X6
we'd hate	OlAA7A7
we'd like	HJ;>>Lg
we'd love	LCK^IK;
we'd rather	PSFHDZ?
we'll	01US_Ob
we'll be	:FI=[Ab
we'll cancel	fD9@=EX
we'll carry	[6WG=?W
we'll charge	"DX3w7F
we'll collect	;XM9g@L
we'll do	=OXH]MN
we'll give	DH<=QgF
we'll have	h98N/=Z
we'll hold	?J?Y=>a
we'll keep	a3b1Y<2
we'll pay	,TBm-SL
we'll post	A;G@d?[
we'll put	UZPNDD:
we'll refund	BGIY9Ka
we'll renew	30p@SDI
we'll send	D+^]COU
we'll take	5Lg+_GK
we'll try	]9>QN:P
we'll write	V/QJCLe
we're	M5;TUDb
we're chang	8.Z=;:n
we're clos	CaK[Y>0
we're in	;CM<?a]
we're sorry	JM>fRF5
we're work	?=KCFaT
we've	KCGFeTC
we've been	WhQ=9<5
we've cancell	;5FAgKU
we've got	X6aTKBG
we've had	JG[S=PS
we've look	:JDa:[O
we've not	__CA>E:
we've put	CXB3_UG
we've stopp	QaBH2I^
wear	Z6C3T1j
weather	KF>3]7a
weather permitt	IDG<dB>
web	L@W[=ZA
website	]a3AA8R
website .	aC<FDC^
website and	Hf<MEHH
wechseln	?WMGWLQ
wed	M1A&X;n
wed feb	S?AC=@e
wed jan	E@T=a?W
wedd	NPBLBa0
wednesday	J3XC:Ik
wednesday february	:@JKKIg
wednesday january	M4[=OJ]
weds	a@JH6@_
week .	7NJhGFT
week :	T;HYCVO
week ahead	ZJ]>U=@
week and	>aa6M@H
week at	YYANER2
week before	dGW:Q59
week end	QUK@ZC;
week for	a>>BJb7
week from	a]FJG@2
week is	FhEEDH:
week notice	LMHE8Ga
week of	>ZTJVQE
week so	O[>Y<BR
week start	R;HJ:@b
week to	NZ@O[N4
week van	?LFXUHa
week you	c>LIUN@
week ¤	NYG6V@M
week ⏎	IXMcD88
week's	V=S>TAS
weekday	FCN>ZXR
weekend	NCQ8@eK
weekend .	]?H>WM@
weekly	K/ai8RC
weer	H>kNM8?
weer een	X/kE<F/
weer op	KYQSCJ<
weet	bABGPK<
weg	KZQ9A7W
weg .	aa7PHF8
wegen	9DXPX>Y
wegen der	>SaYSF5
weggooien	4;SFpI:
weggooien .	7>OFmJ>
weidenheim	WFKV@GD
weidenheim ⏎	WFKV@GD
weil	UDQON?P
weil sie	M<XXCKP
weir	NU@XOGO
weiter	5BzC?HC
weiter .	5LdCEDP
weiter für	?R]JHAE
weiter jahr	Z7[F:FR
weitere	i6ZNSB*
weitere ankündigung	eHILAMK
weitere monate	@QcJBGE
weiterhin	c7d<;D8
weiß	[L<WIBJ
weken	@_aSG;>
weken van	@PkLGK5
weken voor	JZTGBF;
wel	AQU:aDD
wel .	XW@EQMA
welcome	;NLMXOZ
welcome .	[9[CA;S
welcome to	4[<[6>]
weld	aNG^>E1
weld llc	dQITFI3
well	I7QaETT
well .	L<Ca:<c
well done	@@GhS:F
welli	J:F@S=c
wenden	LX<K_N@
wendy	<PGYN:T
wenn	eDU@?EM
wenn das	dD<FAMP
wenn der	m;S?:H2
wenn er	T<BGLKc
wenn nicht	G9ZDGZM
wenn sie	VNSN9CS
wenn wir	QZQ9WD6
wensen !	>QWLHLV
went	5)]9mDW
went out	@2cN]X+
went through	;RH@iF7
went to	50U7a?]
wer	fZP6A?:
wer nicht	XVUG?GC
werd	bJQB:KU
werden	LAHKNHa
werden .	W?L<HRW
werden nicht	IOHT@HZ
were	V-:Oe5V
were out	P6GKTRW
werkdagen	[?aY4G2
werkdagen .	[E]JCL?
werken	KGE=MBc
werken .	;aAHWNT
werkgever	7^8HLHa
werknemer	@QAR9C[
werkt	S]/BUa2
werktagen	L@YKEOZ
werte	CX[VTB8
wertstellung	HBDc9BC
weserland	BS@Z:GW
west	LaB;N=S
west ⏎	CWECN@Z
western	T3@P=aT
weten	8TVLH;V
weten of	C6ZGHI^
weten vóór	?RICAE]
weten ⏎	Z@AJ]LC
wettelijk	HCSbEL>
wettelijke	WJCa9I=
wettelijke rente	iEDFBKE
wexcombe	PV@GUCQ
wharf	UE[:KWB
wharfside	FPE@QHV
what	AGNHd3^
what happen	<K_E^EE
what it	GS9CeG5
what we	Y5U0KB]
what you	C?NI]7h
what you'll	:LPbNFP
what's	QSU?JJQ
what's left	I^RT?F;
what's new	G;_NXMN
whatever	?_a9L;E
whatever is	9lAGIG:
whatsapp	UA^=6a5
wheel	[GCMTL6
wheeler	Q_K@RE8
when	]C?G3Ya
when :	>>GVXF_
when i	p5X48C4
when it	AZF5;XX
when it's	=2QD_]Q
when the	QWX/LPH
when we	kKK<P?4
when you	]<?+3_b
whenever	?87SE]b
whenever you	E=9<ObX
where	2QFISN]
where the	McP8@HB
where they	?TADXBS
whether	?5]L28l
whether you	F?_EFH[
which	cN]HFH2
which is	aBQ;V=L
which mean	b_F5GAC
which must	aDKGCHO
which the	WXW==F;
which was	=EWKaNP
which we	CFHQeKH
which would	;GLGdLX
which you	NG=?Baa
whichever	>AYAaZ@
while	BkI.0^F
while the	JaVH@;K
while we	I9I@6;l
while you	DdD::Z=
whisker	DaSJAP;
whitby	IGR;SE_
whitby ⏎	SIT=WIG
whitcomb	aOVHDMA
whitcombe	]Ka@LG:
white	<cGJM-^
white ⏎	A^RVRF8
whitlock	<TBDaFT
whitlock ⏎	@VILaKA
who	D3YDO_a
who has	Z7aD9AR
who have	Y8_JHIC
who haven't	NCYC[H<
who was	?LOYAWU
whoever	GcMEACL
whole	I>ZYaP2
whole of	JRaIaL1
whole ¤	VEGa6HA
wholesale	RTD?UW:
whom	F6XB5Gl
whom it	A:LHGMk
whose	y???1?2
why	6>K=c]Q
wichtig	CSMK[K;
wick	JEMcGDC
widerrufen	aF=JBK[
widerspruch	c;=RKG2
wie	9)ZKiTL
wie besprochen	PIRZ;IF
wie gewohnt	):PDa>d
wie gewünscht	BN;G_KU
wie immer	F*WVaB+
wieder	IEcVFDH
wieder am	@;S[FKV
wien	X3OGJ9Z
wien ⏎	S<QU=FT
wife	HBG;_RT
wifi	B@ZMJSU
wij betalen	;HKfFJA
wij de	n/W9)@N
wij een	[=NA3E^
wij gaan	M@GF<Ja
wij hebben	@FH1a?a
wij het	Q7I6^BT
wij maken	0GJn8JG
wij niet	NM[G6ZE
wij ontvangen	rHK48I=
wij schrijven	(_J6bJE
wij stellen	_?SNGMB
wij uw	Q4V:,>d
wij verlengen	>OaB8GT
wij verzoeken	eLGH?LI
wij vragen	dPU:9D9
wij zijn	9:]BA^O
wil	XVW<=:G
wil je	PaUE7E8
wilfrid's	GGJKHJa
will	6NBia<O
will .	aRNB:IM
will accept	hKJD@HJ
will be	=DKYWAa
will bring	M7Ei3?D
will call	E0USB?d
will collect	-]G2mEL
will come	/NK[IaL
will drop	R4SWZFU
will end	UY;AWL<
will follow	I@R5gBK
will get	@GJg@E;
will go	ZBaRD>I
will have	DeHb)1G
will leave	/QH=cHT
will need	AkFIWH2
will no	UfIF8C;
will not	a]41Z6@
will pay	5Q<lN<O
will reach	9>CeXDI
will renew	-&e@aFT
will ring	^O<><DY
will see	@YFd<B<
will send	L7?fBFV
will show	A8EiMD6
will still	M]QG?HK
will stop	9o3=IAO
will take	TEc;GCQ
will then	L^@KUH9
will work	THAEa>U
will write	IQ:EHKa
will you	N<GLHXX
will ⏎	U=Kb=EF
willemstad	d<QJ<LO
willen	MRBF=Gb
willkommen	I_HFQE8
willow	6f;=PQQ
wilma	=VDa>DV
wilt	TS]8-HK
wilt u	aSL:3KV
wim	RKE8[DQ
win	;@K];bD
wind	;UaX-]=
wind up	D[YEEV9
window	OR<"^ZA
window done	LDM>_A>
windscreen .	JcMMIKA
wine	6RNK5f>
wing	8IDZRZR
winifr	8[Dc]>;
winkel	J^6VJY1
winn	OAH8<cI
winner	39DX8fQ
winter	C@VCNfK
winter .	7IIC@W^
winter storage	UVGMUC?
winter ⏎	aDLL>TO
winterthur	aNN?A>W
winterthur ⏎	^QTGFG3
wiped	,a>2XIY
wir	FJ?RLP^
wir %	hINL<FJ
wir .	:9]AX?U
wir ab	eOb@4K9
wir am	@_Gb:;J
wir auf	DcEFGBL
wir bestätigen	>N>=kF5
wir bis	OaL_*P4
wir bitten	b4?.N?Z
wir buchen	V=H3^95
wir danken	VBB8JD^
wir das	aPCW-E:
wir den	RQM0[6O
wir die	V6X@NCX
wir ersuchen	j?EA@G?
wir fordern	aGFNGOL
wir haben	MIE]D9Q
wir ihn	JG>IFIb
wir ihnen	?_MT@[H
wir ihre	GJa<MDS
wir ihren	VRV6/_1
wir in	67Hd>E^
wir kündigen	bZ:H?M?
wir leider	Jl8EGM9
wir mit	@BbB]K>
wir nicht	NRNa+DQ
wir ohne	cHKLCMK
wir setzen	mC??@MJ
wir sind	=RTFA^T
wir uns	S8P;Ka6
wir von	A^B=_C<
wir wie	.4OBdD]
wir würden	SBMC>E_
wir ziehen	EN<2i@M
wir ¤	T?YC;GV
wir überweisen	'DJv6E?
wird	+EK[cAS
wird .	E:P?HIa
wird am	*YV3]?U
wird auf	JEIcJJ?
wird bis	6D?aCB]
wird das	V]HC=EJ
wird der	HVO?>C[
wird die	NXA9/aG
wird ihnen	@8<o1D:
wird mit	;RJ:aFS
wird nicht	EWA8^>J
wird vorgeworfen	[FGB9JS
wird wie	:=?ZXEY
wireles	?WA=]WH
wirklich	C;^aELP
wirksam	XEEXDM;
wish	G;cUQ<P
wish for	=SR_CM<
wish to	HJhABJA
wish you	a1T;K:X
wish ⏎	;ECYKDc
wit	JZGY<6K
wit ⏎	MYDZ47N
with	QT7JMbK
with a	TN6IMaH
with any	Q2QJEeB
with best	6KJ]QJX
with children	GMEI=I]
with dr	FAET7Gd
with fine	dBLKCK=
with interest	M3^cBL8
with it	JrU177%
with me	hDE=>>P
with no	Rf9Q8U1
with one	<D[FIZR
with our	2^NL7k5
with payment	b@K<Q=I
with thank	CHE*t5#
with the	IUEVN3W
with them	_;SE=BY
with this	><FBQlC
with us	McS6FHI
with you	4UDdKJM
with your	BEHaIaE
with ¤	lDRX49'
withdraw	OEC2?Ve
withdrawal	?%bHCQi
withdrawal ⏎	=BL@ZI]
withdrawn	3,VD~O%
withdrawn .	A@[6kA?
withheld	W;EF1Fa
withhold	J@I9WF[
within	=@WaNXT
within busines	Z>aOMOG
within days	JBY<QRZ
within five	PF]KWN?
within six	EVJ[WG9
within ten	<eGc>E9
within the	ERHT<b7
within two	@3WPPBa
within work	FFV[XL@
without	khJ6->>
without a	LbS;J=D
without any	L8aWBI^
without fine	h>IJAI<
without further	fCYF:J7
without insurance	AeKKANC
without it	QlM518@
without one	@iGMIH<
witnes	>BLKKJe
witte	9ASEXF]
wk	MWVJSJ>
wks	bUA:4H5
wm	IhJMDH9
wo	-=GPMNh
woche	DaM=QRN
wochen	NTZ9CVD
wochen .	@Oa@]Q;
wochen ab	bJILFND
wochen nach	S:YYTI8
wochen vor	OBgIOE2
wochen vorher	VXBL:IZ
wochen zu	@IKJDLa
wochen zum	>;hK?EO
wochenende	THMA[>L
woensdag	4>a6W=a
woensdag januari	<5T;_Da
wohnbau	^E;PJ@P
wohnung	RT4NI:a
wohnung .	O=<G@Kf
wollen	HO_:YD3
wolter	bPHFI/E
wolter ⏎	fPD:K<>
won	'6=p1b2
won't	>ZBFe:J
won't be	SR.7eF@
won't open	Fj<H9FK
won't pay	O]Z?;;@
won't renew	[7MKYKV
won't take	6U3>aDS
wonen	9b?E@IZ
woningsticht	P7?:N:e
wood	X@Q=)<f
woonsticht	e9A>1Dd
woonsticht de	bCND?LS
word	?'ZQ>8l
word ⏎	4:XC5Jl
worden	aTa5DD*
wordt	@8aUF=V
wordt de	]9aJ9M?
wordt het	A0lDVF0
wordt in	2:^h5EH
wordt niet	<t.ATB?
wordt op	Z1ZP2CH
wordt per	V@ML=MY
wordt stilzwijgend	Z:_NDNG
wordt verlengd	>?QIAJZ
work	/UCiIFX
work .	?VBQT0^
work :	BFFZDNa
work day	=XE^VG;
work days	BCSgaG3
work hour	ENE@ZFa
work in	6SIWBaD
work is	YMK:WFU
work on	@H8a2P^
work out	W1S^<BF
work permit	GQaMMN5
work until	FSGEY?Q
work with	JTB=PIW
work ¤	QLI=YLG
work ⏎	N_?PHRB
worker	0U7aXX>
worker :	@ZIX:HK
workshop	FQNBa:M
worktop	S:B:6_V
world	@JKKHGc
worldwide	?VTHKY?
worri	GV[K@R@
worry	J;<8QJk
worry .	V>JCX@T
worth	8^QS9c?
worth ¤	&[TY7bI
would	mSP2<IB
would be	hZ@4>-I
would go	AfJFE<A
would have	;AM<kFQ
would like	JK@K@V]
would love	XU;FEXD
would rather	6WZ_=J2
would you	gQaI2:(
wouter	>EOYQBQ
wrap up	;TLH=VW
wren	7UJXVDZ
wrist	XX?U*@T
writ	MIlQR;>
writ about	aU@GEHF
writ by	97bHEHa
writ not	GDbOMOC
writ to	GMa>YFC
writ within	b?UOLOE
write	R>mJ*8X
write the	kFL34KX
write to	RIi?.7O
written	M9m9YAC
written notice	<%pK@JW
written off	IHMChM8
written on	X]DCWI:
wrong	F:BPfNF
wrote	WPDA^F5
wulp	Z8@E1:[
wulp ⏎	Z8@E1:[
wunsch	6LC8VQb
wurde	C(CSeaH
wurde am	D9EQXBd
wurde maschinell	D:[aKIM
wurden	D8HN3Wc
wx	=cCFVAE
wx ⏎	?bFGXAD
wyk	XBGTaJ5
während	X:<G<W]
während der	P<>I@W^
wäre	JE9;dCY
würden	O@LW<CZ
würden dann	aONMCON
x	P=7_a>F
x m	L@K7I]a
x ray	[IN?1Na
x ¤	c>2OTJ5
x ⏎	Q8:fYD+
ximena	WEP;7G^
xx	KE7UaMK
xxx	T9AWEUT
xxx xx	AFJa?JY
xxxx	WUOQP?1
y a	_-LQYD1
y así	D9aLaLA
y despué	QWUA=IP
y diciembre	aF<I_N<
y el	WJFC@:e
y la	[;SDO=Q
y las	:9^EDJ]
y le	EGQaAJ=
y lo	M:PI[IQ
y los	QYMFPJ<
y mettre	Y?aOKNE
y no	=BZEO:a
y nos	NVNCWK@
y que	LFNScK4
y se	IGV8O?X
y si	@#h?VSO
y solo	GU<I]a;
y te	B:MI[_>
y un	>SQaGK5
y ya	YS?APFQ
y ⏎	5TOH]EZ
ya	Z<Q-b6I
ya está	e)E6aEA
ya están	?;SJPM^
ya lo	Na@OOK<
ya no	KNS5Y?K
ya pagó	fGKK?LA
yani	T]WGDC8
yard	V:GCX-^
yd	nIBG7@:
year	FY];H@Y
year !	^GTHA7X
year .	BTfNHJB
year :	BR6UUMS
year ?	XXTJI@:
year after	J;aNYN?
year and	PdNKFF?
year as	J_FVNK<
year at	/KmF<X)
year end	U7NUNGP
year ending	=W;48Bl
year ends	QC;D;Fa
year finish	[FRL@I=
year fixed	8fRJGH8
year from	aTSC=Q>
year guarantee	?YCCZ9L
year if	EVZKJK=
year in	Q_RBFE9
year is	XUXE:BG
year of	FBaEd5D
year old	7aaU@R+
year on	<;^[b@/
year or	=_>]KY8
year so	>a??9F[
year to	:TaE84_
year unles	A'[H@GY
year we	6h>BJQK
year with	;<OB_?[
year without	;HTYILY
year you	]KTL@MC
year ¤	CFaHg=(
year ⏎	XMX,@OP
year's	oLO1/'L
year's cover	V6aMLL=
year's price	^SMKEA<
yearly	SOSR@4S
yearly charge	aKOCHNL
yearly plan	>@[I9IZ
yellow	OTC2L7a
yes	?GU8DlH
yes .	D_MKFS=
yes by	@;@GIeN
yes ⏎	=ORFaFP
yet	^RP3*RM
yet .	NUA;5=a
yilmaz	Ic=T?HM
yo	k@TK,<=
yoga	9S]C;XJ
yolanda	W8NCPIX
you	?RGaUNK
you .	JZNWLQ8
you :	;Oai/6J
you ?	<YaS(X'
you a	HI9MLI^
you about	cHEWGCJ
you accept	:>I_D_N
you after	lPMA8L8
you agre	fBM<:I[
you agree	EDEGFUa
you all	=>IZP?a
you and	X:HN]PJ
you another	NjAGCB8
you any	BOiLMH;
you are	<7[IRYa
you as	CV9LSa:
you asked	MECNI3d
you at	2@>aHI_
you back	@R;[>d9
you be	MXU@IXF
you believe	YaGKHI5
you book	,TB<RhE
you both	g?CDEBP
you bought	.a9KW3U
you by	53Ww9DU
you came	RVRVIE=
you can	8KY=[/d
you can't	7U=@,a_
you cancel	;0XEEB^
you change	<<FC]I]
you choose	BaIBEZ9
you chose	W9CTM=P
you come	T8YJWAV
you could	AX:7@^N
you days	]QOH>FC
you disagree	Q<EI?Ba
you do	YNKKS.L
you don't	BBa[T:J
you down	MQT:MCW
you drop	p@IC<E3
you earn	FUIA3<c
you fancy	9SHW?=Z
you fly	CX?;Z5S
you for	OA6Ue=E
you from	LY><^?7
you gave	8EMYe9N
you get	W0Nh%4S
you give	:DdGNZ?
you go	4XFUa>?
you had	WGS;BR]
you have	XNQ:ERP
you haven't	NaU913S
you hold	8UOS_DK
you join	;<LE]TY
you keep	_aU51A=
you kindly	[PKR?EA
you leave	L??;.;m
you left	GZGWN@>
you let	i:QFG?I
you like	MDO0K_O
you make	cSS<BFE
you may	7S[IISV
you miss	b>IM6NS
you move	LXL[EK:
you moved	AhBVP@.
you mr	>HI?lI3
you must	PdJ?,RK
you need	7O[QW8Q
you needn't	"#Kaa@a
you no	>XO:]FN
you now	B>J7fFX
you off	F4bQb8:
you on	;E=zG;I
you order	CKC,WeI
you out	RMP[CM@
you overpaid	5AIgVAE
you owe	o;C"_M3
you paid	5?TToA>
you pay	:[R>V*c
you please	gFMFFN@
you ring	aI:?Aa3
you said	mM73T0(
you say	6QXN6_B
you see	TOHDXG8
you send	Ba>@7aT
you should	^L7Q*VB
you sign	UaG%R[7
you so	IP>>[EW
you spend	D>LEHcB
you start	;X]dD=,
you stay	VQYAW>>
you still	So77C8J
you switch	QZ=J?Y;
you take	[PFC@OM
you tell	2:la;AJ
you that	B]GU5SN
you the	I9JfTCD
you think	GK<TH<c
you this	7aFNRY=
you through	2aRR6a,
you to	U_A6Z9D
you told	EE:TRE_
you took	5c::a<T
you turn	B=5DhAN
you two	_^DHF<6
you until	aQ>SS8.
you up	_aA@8V1
you used	W/MaHD6
you wait	2bBa7Y>
you want	^FT6VHE
you were	t3H=VC=
you when	=9OZHAa
you will	:W<cM5M
you wish	2N_A]N:
you with	Gc:A8Aa
you within	9^T^DL6
you won't	APZKUK@
you would	AaTV:W)
you write	ARWX@IK
you ¤	<>=~(JF
you ⏎	]D/_@FO
you'd	I_PG9>Z
you'd be	6Y>GDTT
you'd have	JcOP?C5
you'd like	9^O5RCX
you'd rather	[)^P29W
you'll	"m?z?"N
you'll be	7f;h"4N
you'll find	;<Ha;@c
you'll get	AKDr+7C
you'll have	1AY^W9X
you'll need	OfFD=IG
you'll pay	B^ZANC<
you'll see	B:CdRHA
you're	OPSTX8G
you're a	ATQN??X
you're all	7/AYW@W
you're away	T8@AAAg
you're gett	X<bI?RF
you're happy	@INJSLW
you're in	;Kh]I=9
you're leav	CNNQ^L=
you're not	k:=AO?T
you're on	cNB1Y33
you've	NaBIY3H
you've asked	E9XChE3
you've got	_S?AS=F
you've had	bjO:,5-
you've paid	c0PP7Ea
your	CaAYSJK
your .	Q2@dTS"
your account	C?QtQ98
your addres	2R0T<Te
your agent	LVK^CG:
your agreement	@_a@XF)
your alarm	Ka;EWH/
your annual	VNU9XCO
your appeal	NCNG_M9
your application	YD?K8?]
your appointment	I6I9/Gp
your area	:GX>Gh7
your autopay	>I@9JEd
your badge	RX^MR=2
your balance	*bFN_9>
your bank	87Ayi="
your bill	?P@HbNL
your birthday	GNKCCcF
your boiler	3W?97=i
your bond	NF_aB@5
your book	k5Q0<?R
your breakdown	HeBJEJA
your card	P4caW?=
your case	a3K_BFU
your certificate	IaFMVK5
your check	[=DaFD>
your cheque	]8C,[S/
your child	F1HW7;g
your child's	aDHV?@J
your claim	8+Cy-PO
your code	CaU?>Z?
your contact	AbDA@]4
your contract	@T];PLD
your course	ZGJO>CP
your cover	:fJJA:U
your coverage	UWIJVJ@
your credit	U1O.]<]
your current	_.Wa&LZ
your daughter	bX@R>F>
your day	Ib7C8?T
your december	]MHY8FA
your deposit	OL;YV6<
your detail	CiGTBJ9
your diary	>YUJGIW
your direct	W6?KYGP
your doctor	CMFB:Ia
your door	Q;+ZSa0
your driv	=i:FC^3
your e	PPT5NVW
your electricity	c;HP.Aa
your employer	GF@E^DS
your employment	D_L=;IV
your energy	?iAG>?R
your entitlement	VeF@BC7
your estimat	cVH5>IN
your faithfully	Q1UCWKY
your family	[JC:UT7
your father	W=J@SKW
your favour	BWM_BJ?
your file	<7S7bCc
your final	U4DGX@T
your first	L1+A4rZ
your fixed	4dK:P:M
your flight	cLHQ>;A
your fob	@PJK_H<
your for	<C[W>B^
your form	9TDLWLY
your free	+fb7"%G
your gas	aQ@7Y<L
your gift	UKU:[;L
your glass	PEMD>Ga
your half	n]A11:9
your health	KDE9S<a
your house	iBET9@A
your id	K^[@@=N
your information	@AK@YH^
your instalment	dAW6II4
your insurance	PI;L1Dd
your insurer	SQE/VFP
your is	OVOa6AL
your january	ZDOFXA9
your landlord	8?9aWD_
your last	<LN6ZSV
your late	;]M=fL>
your lease	AY_7JBB
your letter	+AU9m@O
your licence	kDEJ.RK
your line	[RC@@GN
your list	:R>>^NK
your loan	9TF0SZa
your locker	RTPBUT/
your medical	FEF8YGa
your membership	4TZ4H1Y
your meter	C??OFIg
your mind	]US6H9E
your minimum	Fe=HQCC
your money	-F^OD7f
your month	+xEH-41
your monthly	S?EGg:@
your mortgage	LJA8j>E
your name	DGM,=gY
your new	Q3?0t,V
your next	W"Z:B[a
your nominat	FLNcAM<
your notice	'I]SUCS
your number	iCG2CRS
your old	E_/_"KU
your on	KJDd>M8
your order	R:EVF8W
your own	UeEJ8TD
your package	:JaDVa:
your paper	E]HD<GV
your parcel	16I[K][
your passport	?a@YO8L
your pay	15HTi?G
your payment	MP76^ZE
your pension	W(8gF4L
your permit	Y_=JFGC
your pet	G<<FYJc
your phone	WA<SPPH
your photo	aMBa7:8
your pin	4_Ca@CM
your place	aaAB=HA
your plan	k1FMC5Z
your policy	dU[>4?=
your premium	=^@YJ>Q
your present	UJM;WVB
your price	9]@SZVC
your rate	FSOaFK7
your receipt	?A<SDY[
your record	3.BNf;a
your refund	DELa8EU
your registration	]O<;;WT
your rego	@NDMaI?
your renewal	U44U[Ec
your rent	iBU>DD3
your rental	G[QVCK:
your request	1+SDg<Z
your return	B9Ca4<^
your right	SbDGDKA
your road	<ENFB[Z
your roof	D]E>GUG
your room	NiU?DB/
your salary	S=EN_>?
your saving	4MSY_Q?
your season	BIY=fH4
your seat	iH33VX-
your service	EFKQ[Y?
your share	X2Wa<:3
your shed	=[C[CEM
your shop	HAGc;CT
your sim	EUX;La4
your six	IBYF;H^
your stand	N>G;^FB
your state	;=NX@J^
your statement	>INNSN[
your storage	>UcICK9
your street	2CB:4sA
your student	;OMYEK^
your subscription	NJb2M-K
your supply	a?GE?C^
your tariff	S[;L<D]
your tax	E2@?W>i
your tenancy	3R=8hDP
your th	IaP@SKC
your ticket	6H[aZ3C
your till	AeD?VE7
your time	4YGLUTG
your to	T>;^[S,
your travel	<X_H>RA
your trial	?7aCBa:
your two	Lf:7W;?
your until	<LZCWES
your vehicle	lLDECAG
your visa	LPZ[EM:
your wage	LA=ZM4T
your wallet	>GG:7gP
your water	KXD>6L_
your website	Ke>OGJA
your windscreen	W_GIFT9
your work	<>_[;E]
your year	;eLBS?;
your yearly	MNON:@_
your ¤	;I?e_<@
your ⏎	G9MR_7R
yourself	MDN^;P_
yourselv	P9_CUDF
youssef	=]GJ>Ka
yr	=a8PaK9
yusuf	Qo<MM<&
yverdon	V?RBSIM
yverdon ⏎	S?SDVLN
yvonne	FN;ScC=
yıldız	k@>7FGU
yıldız ⏎	gD<9RIN
z	HDL/+8k
z .	NAaMLOK
z ⏎	KILD9Ec
za	a'9Y"LQ
zaal	PND:2?d
zahlbar	[8IDZD'
zahlbar bis	Q1F"gJ/
zahlbar in	eMNH=KH
zahlbar innerhalb	]LXM@NK
zahlbar innert	bUGCAL>
zahlbar ohne	dMMF?JK
zahlen	U8AWKKR
zahlen .	TAK;MCY
zahlen bis	s=@4E85
zahlen eur	eKMH?MK
zahlen sie	XG;G1XZ
zahlen wir	-Q?s2IO
zahlschein	v7LT*F5
zahlt	F5HPb@R
zahlteil	aIJLDMJ
zahlteil ⏎	aIJLDMJ
zahlung	IM1HiM3
zahlung bis	aEH=R6@
zahlungsart	DE@;dJ@
zahlungsart :	KF@>_LA
zahlungseingang	aCBBLHD
zahlungserinnerung	[HF>WJ;
zahlungsfrist	_?E3RB8
zahlungsfrist :	TDI?UF=
zahlungsverzug	hH=IDNK
zahlungsziel	l/=#O4.
zahlungsziel :	WGK@RFG
zahn	bITJ?MG
zahnarztpraxi	VEG<WHO
zahnarztpraxi dr	NGK@]LC
zahnreinigung ⏎	eJNJ=NJ
zanchetta oreste	N9[HWHS
zanchetta ⏎	LZYGQG:
zanon ⏎	ZaK?OG:
zapłaty	m<>44;5
zaragoza ⏎	IZRG@HL
zat	_8OGRAH
zaterdag	OIQB'W[
zaterdag februari	WFTD7FX
zaterdag januari	*NM:KaT
ze	?T=WE6W
ze niet	FELd>G8
zeg	APa[8F/
zeg dan	BVRLGM>
zeggen	fJ[5:R.
zeggen wij	lC=E>K9
zegt	>;[HWLR
zehn	Y8aRLL>
zehn jahre	V<_WBND
zeichen	R?OK[K?
zeit	?D@Qb9a
zeit .	IMDJbL<
zeit vom	TYG=KJQ
zeitraum	I/@WX@X
zelf	rR:#IO4
zelf over	l>=;AE@
zelle	UGM>>[E
zero	]JX0WS#
zero .	W=I=]M7
zes	OS[9LQ?
zes weken	EY^=RD;
zet	E(a=Y[R
zettel	R=]T<BJ
zetten	I2hHIIO
zetten we	M<dNHMF
zgraggen	YcJM-=>
zgraggen ⏎	N_NB7KG
ziehen	HIJ'l8>
ziehen wir	MIT6_C3
zieht	_FQDOK=
ziekenfond	Y=?ZOH9
ziekenhui	W>EZ9LW
zien	N:D>Q?a
ziet	JNK=^KR
zij	D@T=BEb
zijn	Q@JF7Wa
zijn op	UJM:1Fb
zimmer	D[3=^DO
zin	>Bo@5S0
zinsen	GZHF'4a
zinssatz	<eE@=T>
zinssatz %	=e<B?T@
zit	DJYQ7aJ
zit .	DXWMIN?
zit er	AaLKIK=
zit u	@DaHIY:
zn	MOKNMZ0
zn .	TTPXDH:
zo	9HF<VZY
zo ⏎	EJCU?^I
zoal	7c>4S>X
zoal u	>L=DbGQ
zolang	LQ8@5]Y
zoll	IDD=V[G
zona	JdDK5<S
zondag	@MV7L7^
zondag januari	B9^FCB_
zonder	ZXVA.MK
zone	SmC?D*A
zone b	B[THXL<
zone c	@KT8@E^
zone d	CbJLF@B
zone k	GdLLFI>
zone ⏎	WaF9a</
zoo	QW=B>;X
zoon	VV<HPKR
zorg	I[FG^K=
zorg dat	Y^C;TL?
zorgt	NWQ:TA<
zorgt u	OXN9TA=
zorgtoeslag	TABa<EA
zorgtoeslag ⏎	XBCV=GC
zorgverzekeraar	PNBIU?S
zorgverzekeraar ⏎	MGH@XEF
zou	a;DE9Ha
zr	W^RJFI=
ztl	SeGE@I9
zu	j8E?QQF
zu %	N=>@Bf9
zu .	CKUV;@^
zu begleichen	kCU@9H@
zu berechnen	fJK?BK@
zu bezahlen	jJLC>K<
zu den	@EV?fGA
zu ende	>WWZAM;
zu entrichten	o6D&<U@
zu erheben	QH:GNJ]
zu ihren	G@Fj3E7
zu je	gJK=>IG
zu kündigen	Xb8NFOL
zu melden	BLJHBMa
zu rechnung	-KJ@oKC
zu spät	QFHa=IB
zu tun	<8QTaHS
zu zahlen	V9E*_9N
zu überweisen	iDU:GEF
zugang	P9PFEG_
zuid	TB;XUIJ
zuid ⏎	XF?[;KP
zulassungsstelle	K;G>QLb
zum	N2]B;a]
zum auf	VDJJ4@Y
zum ende	K:RGIGX
zum gekündigt	:HMMKK[
zum kündigen	FIfNKN8
zum laufzeitende	I=eMEGD
zum möglich	S:dT;C/
zum und	A_OLAK4
zum von	i=R5E:;
zum ⏎	eBG8IC=
zur	?]IV?FW
zurück	63NaY:W
zurück .	9?ShS,I
zurückgegeben	nIGG3KC
zusammen	U@I/aY+
zusammen ¤	a3@8Ra6
zustellung	^EH^=I9
zustimmung	7;LBBCf
zusätzlich	>PWL[U?
zuzahlung	l>BW1@9
zwar	^DU5N>K
zwar bis	eVO:?A3
zwart	XWR[7D8
zwei monate	NIkIEL+
zwei monaten	<aMMGN@
zwei wochen	a?CMRPF
zweimal	W>Ka=LP
zweite	UKX;5GY
zweite halbjahr	SHQD:J]
zweitschrift	KHJ@_D>
zwembad	LFL8K8^
zwembad de	M[VAP?H
zwemmen	aKMF@LE
zwischen	&VMX.;a
zwischen und	0HMa5>Z
zwolle ⏎	Y8@Z8C[
zwölf	D2uU:K4
zwölf monate	D2uU:K4
zzgl	=IMEXaJ
zzgl .	=IMEXaJ
zzz	4?H@nKB
zähler	OT9<ZFL
zählerstand	:67CQCj
zürich	8J=WJBa
zł	]*._&-<
zł ⏎	X+/a*/@
¤	l<E[ZW-
¤ !	946C1tL
¤ %	XcC=;D<
¤ .	~5QM3T9
¤ :	t%H0(e"
¤ ;	TQVX:ID
¤ ?	LTCERa@
¤ a	FMXM?ZJ
¤ ab	];d<9C8
¤ af	5;bDeH9
¤ after	O9D;P^N
¤ al	.WbUKK"
¤ all	TaT<:O;
¤ am	aAM8SD?
¤ and	o=Fa6@2
¤ ante	o61U881
¤ appli	^[IF?G7
¤ april	cAS@UG3
¤ are	a_FE6@5
¤ arriv	>7GJi@3
¤ as	g?D=8DR
¤ at	e<FX.Z=
¤ au	KN<WBaQ
¤ auf	OT[ICM:
¤ avant	YA56H^9
¤ back	QN?l06-
¤ before	dI@R7R<
¤ behind	e3AZ6A6
¤ betaald	T_@5<BV
¤ betalen	XEG=PGB
¤ bezahlt	a]TF5LF
¤ bis	n98?*O-
¤ bitte	l?BA@I;
¤ bruto	9W<a<AO
¤ by	~%;<?I6
¤ card	:;KFcAY
¤ cash	F5D9f7V
¤ chacun	PE[?YDC
¤ charg	7bHBaD7
¤ come	T"eLU5N
¤ con	?NaK[G9
¤ cost	[HM?KHQ
¤ cr	:EKmLI1
¤ credit	8ZGRYN<
¤ day	hHMEL;;
¤ de	W1G@VXN
¤ del	RVI@TJA
¤ deposit	X2>d,IP
¤ di	QC>]6FC
¤ die	FEFS_G?
¤ due	_B?KO=8
¤ each	p@CQ"["
¤ el	8AdZPH<
¤ en	K?ZXSU"
¤ entro	VC6_9>L
¤ est	M?M4Wa<
¤ excl	BNgL:M?
¤ fall	cHKEFKE
¤ feb	[PA4EZ4
¤ february	eJM<IE;
¤ fee	^<V;S>6
¤ for	b5E]JN6
¤ from	d2DCXGM
¤ fällig	c0?-O?J
¤ für	N3[7aW3
¤ goes	>0cnD=>
¤ has	k#:(ZZ9
¤ hasta	c;JE==Q
¤ hebben	SWE<PFQ
¤ if	Y,S0"iG
¤ im	?aLIC,X
¤ in	cD9X?N2
¤ incassokosten	aKKLHOI
¤ incl	YNDGVJ<
¤ includ	YHKUWM8
¤ inkl	IYU@WD;
¤ instead	8ZPA?WY
¤ into	W;@e;B<
¤ is	v==_%?D
¤ isn't	gFDU:IA
¤ ist	aRA5GFX
¤ iva	AYV<TQ2
¤ january	t9H@??'
¤ je	25jk7>A
¤ jusqu'au	cKJJGHD
¤ kort	KU1<Ub:
¤ kwh	;VaFA=V
¤ la	IRX>:]8
¤ last	8>MFaDW
¤ late	CNNLCcF
¤ le	^,^MS3,
¤ leav	.WU?c@;
¤ left	K4FLaDT
¤ less	O@JYBY?
¤ m	FIX<YEU
¤ march	c9G4Ea4
¤ mensual	9WNK>L^
¤ mese	?IQC>bC
¤ met	N<G?MEa
¤ monatlich	J?WF?G[
¤ month	_U8AV>4
¤ monthly	=[aK=G;
¤ more	]OXF0Z;
¤ must	oCY;.>0
¤ niet	m776ID.
¤ no	a7DMLEM
¤ nog	eIKH=ME
¤ non	v<D:2F;
¤ not	I=Ka8X[
¤ now	K<aF9_=
¤ of	kIAH6H;
¤ off	("D>(~"
¤ offen	q@KE5LH
¤ on	R>JJq?,
¤ ontvangen	:];@TCa
¤ op	P*SaM?J
¤ open	~<A>(D7
¤ or	T[179b0
¤ over	^>J2DSY
¤ p	8Z^I<LC
¤ pagato	4a@:GE]
¤ paid	;D8Ar'M
¤ par	WO]Q3MB
¤ payable	XaDMGA<
¤ payé	UVJ@QJ?
¤ penalty	iHMK@GE
¤ per	NO[;>LN
¤ plus	yBQG*7(
¤ pour	]31RV0:
¤ que	M1>a_?>
¤ reach	OYBDYB=
¤ receiv	6P?'c1a
¤ remain	cCEP9CG
¤ reward	Q>L;P>a
¤ réglé	7aGU4=Y
¤ schuldig	]FKW;I?
¤ se	N0bWP9;
¤ sera	?B]_HK=
¤ seront	@=aH]JC
¤ should	a@H]:B6
¤ si	S;n=;?3
¤ so	e8aI6FC
¤ still	c=IHVG:
¤ sur	ITYI2a:
¤ taken	4@WUTGZ
¤ te	E?B6iX5
¤ terug	COD_>Y=
¤ that	P6E.e^)
¤ the	JCY[RG?
¤ this	d>1^1U8
¤ to	b)XRY,@
¤ too	iGLI2F;
¤ total	7PD6IIj
¤ ttc	cQRC;B<
¤ uiterlijk	bC@N:JC
¤ und	jB?@EG6
¤ until	D5A>@m3
¤ van	W7>MLGW
¤ vat	bDZI?HA
¤ voldaan	=kE;*BU
¤ voor	[CEQT;7
¤ vous	O;@k':-
¤ vóór	CILd=KJ
¤ was	D"9"hYX
¤ water	iBJH<H>
¤ we	@B^RYJC
¤ when	U?Z?3UZ
¤ which	48U]aNS
¤ will	7D[vR3"
¤ wird	>OPo9A0
¤ with	Z4VbIS&
¤ within	JIKYBX=
¤ wordt	UC:i4G8
¤ y	L+de7E0
¤ you	H9aUSIQ
¤ zahlbar	UAH3W>?
¤ zu	^9CX,=.
¤ ¤	y7AO6B9
¤ à	x@D/?8(
¤ è	XaJD<LF
¤ ⏎	b:8__Q9
ª	b?E?EJU
ª rata	dDCCKF?
º	IV;(M]V
º a	ADEM^]7
º b	[+?3MaF
º c	=JFDZLZ
º de	MJWF^J8
º ⏎	;dO@<VI
à	[WI7@HY
à :	:XT>9>X
à domicile	C:YaDCT
à défaut	f:aF2G9
à déposer	L^??AJT
à effectuer	R[?QACN
à faire	+HMXl<J
à h	C7L?@Dt
à heur	bBIGAFO
à jeun	C;PHBIb
à jour	dAQ39HM
à l'accueil	abFF6FK
à l'agence	FdGGKF<
à l'article	EBeOLOF
à l'avance	bAfE=J4
à l'ordre	eN?E>HN
à l'échéance	NM>@aC?
à l'étude	[>DMLBO
à la	YJT4<N]
à minuit	>jOG8I3
à notre	G=U=gF5
à nous	iLS96FK
à partir	CIHN;V_
à payer	]?32^9B
à présenter	9bA=9^6
à remettre	]8AA99_
à rendre	1F>>N=i
à régler	l=G/KQ*
à sa	NXXJFL>
à son	7^YHAHG
à tous	TBUH@HW
à tout	>@TR_V<
à très	?UNJXV?
à une	EC^D?Ha
à venir	TUWNEL>
à verser	w6:7<?3
à virer	r=B6/C:
à votre	ZDNPW;8
à vous	=XJTa>F
à ¤	QDUYHa"
à échéance	>aK?<G[
à ⏎	Y>ST:CR
área	a@XH>LS
ändern	I7M?VL]
ändert	XBXA2F[
ändert sich	A4[FCHb
änderung	C=QHEF_
ça	c%O7VY7
è	OG9aXCT
è a	M=J_?F]
è annullato	6E@^aJ>
è arrivata	I>VBTY;
è arrivato	QR:QNIR
è bloccato	NHKAP^<
è di	hg<<1I3
è dovuto	67REdTV
è in	VLHWA>M
è previsto	FYER>KY
è prorogato	C>iNIN=
è rinnovato	^@ALZJD
è stata	L<<SaCQ
è stato	8SAKaAa
échue	Y@=?WG;
échue le	OJ>F[H@
échéanc	l@GF9IA
échéance	P^M=M4I
échéance .	RZ9G7Ja
échéance :	^ROVF7%
échéance annuelle	GKdNBNE
échéance au	W<?RSI@
échéance du	D4aAZHW
échéance ⏎	@ML4k:.
échéancier	>BJHfG@
école	J<Q8U@]
école de	RCZB@FU
écrire	VSQU=KA
écrit	J2bCPGQ
écrivez	EJXZ>UF
écrivez nous	GLZ[>V7
édité	GPMH_D<
édité le	GPMH_D<
électricité	KE?5cS;
électricité du	GLL@cKA
électrique	O]@D?I[
élève	U^A;REH
émis	MWCUSG>
émis le	KXCUTF>
émise	TaE@OF?
énergie	ZHGY-a*
énergie ⏎	U6GJ%g<
érabl	MUH<JDa
érabl ⏎	RSE?KEX
établi	LEJE>aE
établi le	LEJE>aE
étage	@HZ@WKY
était	H99TeB6
étant	eIGW3FB
état	TNCVPF@
état de	X>IATKK
étienne	I>ZZGLY
étude	hA<KL@8
étude de	iCAM8B;
étudiant	Xi6EJD3
été	W)4]R?Z
été réglée	XCIGaN@
éviter	QAS@=^8
één	iMKL@U:
één jaar	SGaV:K<
één keer	ZWEIPL=
één maand	c6RJ@JS
êtes	*VP5[cS
être	UKS5KZJ
ñuñoa	INPa4AH
óptica	=S>PLa9
özdemir	KPTYOG:
özdemir ⏎	QPTZ<H:
öztürk	:_FBXAT
última	2aDMKQY
último	jTL6;LA
último día	cN^:*?@
último pago	fHMI:JI
über	-]D^C8b
über das	C_NFVG>
über den	=2[VEaI
über die	1YDbA6K
über einkommensteuer	WFF[CG>
über ¤	LaE3G-[
übergabe	SfD5?Z6
übergeben	KNE_SH;
übergeben .	HNF_TH<
übernimmt	aCV>;KP
übertragbar	>k=CAB<
überweisen	i5/[QM"
überweisen .	bDO=[H:
überweisen ihnen	5JLkAIG
überweisen sie	~32#5V*
überweisen wir	6V=dTIE
überweist	fKEHDME
überweisung	m/5b457
überweisung bis	tFK53J=
überwiesen	/=={+?3
überwiesen .	4DHl:HB
übrigen	NZM6U>E
क	b@HA@CL
त	a=F??BT
त थ	a>F??BR
थ	a=F??BT
न	a=F??BU
य	b?H@@CM
ल	a@H@@BN
⏎	Oa5PNKd
⏎ %	T-JW(n/
⏎ .	JBDO;/l
⏎ :	+'24~"I
⏎ a	J^9iF=D
⏎ aan	M@PMK_H
⏎ aangetekend	bFENGOJ
⏎ aanslag	WAH3X??
⏎ aanslagbiljet	gHD=GFF
⏎ aanslagnummer	[FE:PFE
⏎ aanwezig	8;@?B@k
⏎ ab	P6BBWVU
⏎ abbiamo	O?>DNI_
⏎ abbonamento	NaM?;W8
⏎ abgeholt	[PB<N@<
⏎ ablauf	8hMC7F/
⏎ ablesung	KAJ^:HU
⏎ abn	FPYSXL@
⏎ abonado	2WGaaD7
⏎ abonnement	aaM5HA2
⏎ abonné	[LaA<J:
⏎ abono	SaRU,<F
⏎ abrazo	EJOM^K>
⏎ abrechnung	>L>hID9
⏎ abrechnungszeitraum	WEBZKK>
⏎ abschlag	QJL8[KG
⏎ abschläge	KCTa4GR
⏎ abteilung	WaBLDI?
⏎ accept	;HMV>bO
⏎ acces	@W?G[BL
⏎ acconto	T=D4ZC<
⏎ account	H:J?b7^
⏎ accredito	7AHa6Ea
⏎ acct	Q=D7dF=
⏎ accu	WZG=OA=
⏎ ach	=<da?LL
⏎ acompte	aEIJAQ7
⏎ acquittée	'FM=vEI
⏎ acta	A@LJELe
⏎ addebito	N6M;aBB
⏎ addres	?^DBNWL
⏎ adeudo	bMNK?MJ
⏎ adhérent	QKVKSI@
⏎ admin	]FFQKF@
⏎ administración	P@KBaHG
⏎ admission	T@KE9Ba
⏎ admit	U[D@<8K
⏎ admitt	B=KJCHe
⏎ adre	OU=E@HW
⏎ adult	>aF=C;S
⏎ advance	<?Ie2Bc
⏎ afdel	?PYTZL=
⏎ afgegeven	:bHB>CI
⏎ after	N^RN"SH
⏎ agence	GGWR]T2
⏎ agm	T7RH;?]
⏎ agreement	QMONR<I
⏎ agua	^GERPF:
⏎ ai	T?HBXGU
⏎ aktenzeichen	GAEaRC8
⏎ al	=X>WZCO
⏎ all	3L8]YNU
⏎ alla	QTAZ7AF
⏎ alle	87AOXX^
⏎ alquiler	P;V=VIP
⏎ already	QDGXG[8
⏎ als	N<N9YVO
⏎ also	aUAEVH6
⏎ alta	AcPB;G;
⏎ alumna	RNS?TBK
⏎ alumno	a@C>QEK
⏎ am	BQE,H^[
⏎ amende	OIIIZF@
⏎ amount	Z;ELY>C
⏎ an	VY?MGOH
⏎ anbei	[>XJ@JO
⏎ and	a#_&=Gj
⏎ ander	HP>D5Id
⏎ angebot	9>C<;j@
⏎ anke	NY=A4:e
⏎ anlagebetrag	6cWA<S=
⏎ anneli	R;D6TUX
⏎ anno	OaIJTH?
⏎ annual	X?KFL8a
⏎ annulée	/ILDnLH
⏎ anreise	BD@CX?_
⏎ ante	bROF=MC
⏎ any	.OQ>HV^
⏎ anyone	S>EVB<]
⏎ anzahlung	V9A0VW7
⏎ apellido	AeHHFG9
⏎ appartement	]DG@QHF
⏎ appel	eG@<PG5
⏎ applicant	3=F^;=l
⏎ application	MCCHAWa
⏎ apply	QZJIB^6
⏎ apr	L@CTVBT
⏎ apreciada	P@TY;MT
⏎ april	m*D<P9J
⏎ aprovechamo	G@[OZOK
⏎ aprè	TKQV8;3
⏎ arbeid	TUAEY<?
⏎ arequipa	;KYGYMN
⏎ arrear	N3EaW?0
⏎ arriv	B=QZB:X
⏎ arrival	F=?E5:m
⏎ arrivée	:UE=T<]
⏎ art	NaRFOI?
⏎ as	NQWV@IL
⏎ ascensor	H?IICEc
⏎ ask	>UJF>YV
⏎ assemblée	aDYJBL:
⏎ assess	U_J@DIG
⏎ assistenza	DaN@GT9
⏎ assurance	>BfJRMC
⏎ assuré	<bRBTG8
⏎ asunto	BO]>^K2
⏎ at	aH;V@QG
⏎ atención	TYPRHI7
⏎ att	a?TC;DK
⏎ attendiamo	gFMA:LG
⏎ attestation	1c@O1>X
⏎ attiva	K]UHBE?
⏎ attivazione	G?FJR^K
⏎ au	EYLD]1I
⏎ aucun	J_6F4GY
⏎ aucune	3@KZbDN
⏎ auf	=K5aPaK
⏎ august	a:>EFHZ
⏎ augustu	LAI^<FB
⏎ aus	U;_MKK?
⏎ ausgestellt	6k;878K
⏎ auszahlung	"B1~(/(
⏎ auszug	VaTJ?M7
⏎ auto	HT^2T/K
⏎ automatische	WLaEHG@
⏎ autopay	7>H-w5.
⏎ autumn	SCBVOE9
⏎ aux	:@aIVIN
⏎ av	X<JI7Oe
⏎ avis	UEVP?BT
⏎ aviso	Y1X:T>W
⏎ avoir	WGJQNG>
⏎ avviso	a9T<TA>
⏎ award	=ZHDF=U
⏎ az	=aHAaK>
⏎ b	ZMK*AAT
⏎ back	=D@],9m
⏎ bail	T_HIDJ<
⏎ baja	LMeD6H9
⏎ balanc	cNOFEMC
⏎ balance	VHB3a7O
⏎ bank	X<J[Q=G
⏎ bar	H9A2f>F
⏎ base	pHGL.B:
⏎ basic	8THn(@D
⏎ be	b;L;LBM
⏎ because	@JHd]?7
⏎ bedankt	45UDUDb
⏎ bedrag	?Y=aa;3
⏎ before	QNBa<;E
⏎ begin	BdCC=BH
⏎ beginn	JUQC%6_
⏎ behandel	DGKBaBH
⏎ behandlung	JBFQ_I;
⏎ bei	dM>S/;R
⏎ beitrag	I[PATE9
⏎ beitragsnummer	[@E9ZD9
⏎ beitragsrechnung	[?BCRJC
⏎ beleg	QEHTTE7
⏎ benefit	:NFaNER
⏎ bent	bFGJBNT
⏎ berth	YQD:L>P
⏎ bescheid	LK@fNA+
⏎ best	?[EP<AY
⏎ besteld	;;Cp0@1
⏎ bestellt	@:<o4<7
⏎ betaal	xGG3.HC
⏎ betaald	4=;^_4C
⏎ betaaldatum	E:CRS;Y
⏎ betaalde	I9BV,Cd
⏎ betaalt	k;WA:I:
⏎ betaaltermijn	X;E/U3>
⏎ betaalwijze	2GJGnJL
⏎ betal	Z<X7PC>
⏎ betalen	N9H1_36
⏎ betrag	KM>@_S4
⏎ betreft	JEXRD?X
⏎ betriebskostenabrechnung	GDG[YJ;
⏎ betrifft	^=RUBK@
⏎ between	VWCO4?U
⏎ bev	CEGBQGd
⏎ bewaar	5UJC^CN
⏎ bewohnerparkauswei	EcGIHF=
⏎ bezahlt	9<D[iC2
⏎ bezwaar	JIT<aJG
⏎ bij	jUCE4RF
⏎ bijdrage	bYFC:AC
⏎ bill	Q6DEc=H
⏎ bird	@AE^R@X
⏎ birth	V9NKILc
⏎ bis	Q,O7FaZ
⏎ biscuit	NFZ<U<U
⏎ bise	aJKA?EV
⏎ bitte	aQ=.G9a
⏎ blijft	eF;H<L]
⏎ blue	A>IGaMa
⏎ board	bAJ8XD9
⏎ boete	]GJ:OH?
⏎ bogotá	KSKX;KU
⏎ boiler	=POBUFW
⏎ boleta	Q;F6ZDO
⏎ bolletta	T8@HZD@
⏎ bond	83IaUGZ
⏎ bonifico	G>Da@;a
⏎ bonjour	B_MVD9N
⏎ bonne	=@LG/Rj
⏎ book	GW7HUg.
⏎ borrower	L>L<WEV
⏎ both	JHKc<HM
⏎ bought	Cl>605L
⏎ bpay	fIMJAMH
⏎ brake	JDN?_J;
⏎ branch	C7I_XSB
⏎ brest	@iKI9N8
⏎ bring	KN3FFUV
⏎ brother	f@H?:=S
⏎ brut	?HLe@L>
⏎ bruto	<?HX@GW
⏎ brutto	aBFU;=@
⏎ btw	c5E:KN4
⏎ bueno	GYIC_G9
⏎ building	Cb?DRJD
⏎ bulletin	;?Fa8F^
⏎ buon	;6MOU]Q
⏎ buongiorno	=LSCaEO
⏎ bureau	?X:WKCY
⏎ burgo	?RUKXKE
⏎ bus	L;OHGBa
⏎ buse	B@ILJGb
⏎ busines	TLIH?A[
⏎ buy	9PES:XU
⏎ by	>OAVY-a
⏎ bénéficiaire	QGDb8@9
⏎ c'est	K=<?]E]
⏎ caduca	1f<O4Y6
⏎ caducidad	9hSB;E?
⏎ caja	U8MPPIT
⏎ call	IO;?DaW
⏎ calle	@@EE:Xa
⏎ cambio	LLI7k>0
⏎ can	eQI[-7G
⏎ can't	G6:Z;7c
⏎ canal	V@MLWMJ
⏎ cancel	4Sc?>SK
⏎ cancell	W7;@gG3
⏎ cancellation	]=<EaG:
⏎ canone	^XR1M?0
⏎ capital	F^J+RA[
⏎ car	PbA:]<)
⏎ card	GmF*a+'
⏎ cargo	aA_;?E3
⏎ cari	X;PHSIQ
⏎ carné	QhDA<F6
⏎ caro	<8c<QAV
⏎ carry	7a@>=]K
⏎ carta	Ca?SW>H
⏎ carte	3rC4P7@
⏎ case	:QPVW7X
⏎ cash	F'L8j<U
⏎ cassetta	<]VIWK=
⏎ cb	2;E@jBI
⏎ ce	@LQWRQH
⏎ cedolino	?EHfGI7
⏎ certificado	9MYAYCW
⏎ certificat	ObG?2MB
⏎ certificate	+^;6NOW
⏎ certificato	@dEIFJ>
⏎ cette	@^H[XB2
⏎ chang	GI^=MAT
⏎ change	Y9M4X>S
⏎ charg	D3E_P>V
⏎ charge	O0=Q[CN
⏎ chassi	JdOMHN=
⏎ che	E@UAVDW
⏎ check	GW=]N9K
⏎ cheer	==^QSTQ
⏎ chequ	]AEV8AM
⏎ cheque	Z=ETO?2
⏎ cher	YMK6eJ+
⏎ chf	j17[@=2
⏎ chi	TNR9QMN
⏎ child	C>JHVG^
⏎ chèque	_>A>[B9
⏎ chère	=eFOPAO
⏎ ci	KWT;RD=
⏎ ciao	EON4dJ?
⏎ cita	@7DBPJg
⏎ claim	A@9l3VQ
⏎ claimant	JJN_<LT
⏎ clas	Lh:DDKH
⏎ classe	RVF@<DZ
⏎ clear	o:KD4E<
⏎ clearview	[6KEH[I
⏎ client	M>LAO=c
⏎ cliente	?FWXYW.
⏎ clos	E?I=8Lo
⏎ club	1RP?R^P
⏎ co	DnEZ8C2
⏎ coach	]2E8[:L
⏎ cobrado	.8HDrA@
⏎ code	3+940kc
⏎ codice	MaO?Ea6
⏎ cognome	AbFR@JE
⏎ col	gTDA?A:
⏎ collect	C9>Wd3E
⏎ collecte	7?F=K<k
⏎ come	BKL?fRE
⏎ comedor	XFBA>B]
⏎ commande	W9Hn0:.
⏎ comme	Q=NIXIO
⏎ commencement	;jFHEF5
⏎ communication	qHEA4JC
⏎ como	^B?JSMD
⏎ complet	;eFHa=;
⏎ compte	NNGT>C[
⏎ comunicazione	A@JORD^
⏎ con	YUWKLF'
⏎ concepto	SA@?SKX
⏎ concerne	R:SHWJP
⏎ concert	a?KABAV
⏎ condicion	I]THJK<
⏎ condition	DaTB9UH
⏎ condizioni	Z@YIPH@
⏎ conduttore	HbIIBL>
⏎ conferma	>GSaHW;
⏎ confermiamo	BaAFMBS
⏎ confirmation	A9KIWI_
⏎ conformément	F?gNLND
⏎ congratulation	D??aW7N
⏎ congé	FWAe=H5
⏎ consegna	>5Eb0TO
⏎ conservez	@]NSPKC
⏎ consommation	cE>RCH>
⏎ consumer	dEM=KJ;
⏎ consumo	d@K=JG>
⏎ content	;V]PKG=
⏎ contract	KY[Z>99
⏎ contraente	KX[F=D:
⏎ contrassegno	@bJJDKB
⏎ contrat	?bLFU@C
⏎ contrato	XXK@9BP
⏎ contratto	TXX@7H@
⏎ contribuente	YBJXKK>
⏎ contributi	C:BO3<e
⏎ contributie	_NH=JB@
⏎ contribution	O<S:YBY
⏎ contributo	fCDCKGB
⏎ contribuyente	PHGQ[F9
⏎ controllo	_cC>2@:
⏎ contrôle	Zd=8:?/
⏎ copia	SQFD]:,
⏎ copie	+BN>hId
⏎ copy	2EL9cFe
⏎ cordiali	U<RIQEV
⏎ corso	Jc?9ZA1
⏎ corte	YBG<2H]
⏎ cost	YTGIY<6
⏎ cotisation	JD5cU;G
⏎ could	mV>83L-
⏎ council	C:H5bEZ
⏎ coupon	C4@BMn7
⏎ coupure	BFJHLMa
⏎ couronne	ZHI:RIC
⏎ course	NOG7U;Y
⏎ couverture	WXBGMH>
⏎ cover	BSO3a8P
⏎ coverage	J[F8XC8
⏎ coût	LT@J@<_
⏎ credit	05ArYJ2
⏎ creditnota	MBGf7E?
⏎ cross	IDIDaBR
⏎ crown	b@IAJKH
⏎ cuenta	SE9M_F8
⏎ cuota	c7UGL5I
⏎ current	FU_-[@I
⏎ customer	:KNMX5d
⏎ cut	>?JBW_:
⏎ código	H:SCA?d
⏎ d	7RNNY:a
⏎ da	VN;IPKD
⏎ daarna	RLeB7C;
⏎ dag	OXN>K>R
⏎ dagteken	X@F_DB=
⏎ dal	+YFHOaO
⏎ dalle	<ND@B^T
⏎ dan	Z;aFABS
⏎ danach	B^V4E3N
⏎ dank	@VILPK[
⏎ danke	VNJ9=8_
⏎ dankend	5AI>iG>
⏎ das	JM<aaV2
⏎ dat	R]ZF;KA
⏎ data	5LEJRTa
⏎ date	CMEOQ<f
⏎ dated	2JH6YGm
⏎ datum	NOK?U:Q
⏎ days	Me>PJH:
⏎ de	LWFKJ5[
⏎ deadline	H2W66YZ
⏎ debe	mD:P7H5
⏎ debit	)<D4tBN
⏎ dec	a.CKG*c
⏎ december	NDa_JD=
⏎ decision	7FLSUDd
⏎ declan	]d>>7<D
⏎ decorrenza	DgOD<E8
⏎ deductible	>aG[?MD
⏎ deduction	IJMdSK8
⏎ defendant	YDL=YEI
⏎ dein	IFdGM=D
⏎ deine	.<LS_Ca
⏎ del	H-<aIZJ
⏎ delinquent	dHJACCH
⏎ deliver	WFAI_H1
⏎ delivery	Z9HZQ0@
⏎ den	KZ:WVN>
⏎ deposit	_R;QIE>
⏎ der	RBRJO0a
⏎ dernier	SHQ9&aS
⏎ derrama	tCE;?@.
⏎ description	EDL@H[a
⏎ descrizione	^DLW7JD
⏎ descuento	RIAc6BO
⏎ desde	3YB=QTU
⏎ destinatario	Q9CZ2CZ
⏎ destino	:d@<[EA
⏎ detach	gKKHANA
⏎ deux	bKL7AGa
⏎ devi	G6E>6m>
⏎ deze	T@T>@ZQ
⏎ dhr	CG9fJHH
⏎ di	/+@IO7s
⏎ dic	[CCLOF<
⏎ dicembre	aUE<CBS
⏎ did	OERd9O>
⏎ die	HY6XM<Z
⏎ dienst	FZIR9KZ
⏎ dienstag	X8M@B?Y
⏎ dies	?OQGXaN
⏎ diese	9EBSZBQ
⏎ dinner	6fDU<>E
⏎ dirección	RX<K^NB
⏎ direct	S?LUYB-
⏎ disdetta	aEe?%A7
⏎ distinti	VHPD[K4
⏎ dit	Fa?HMZ=
⏎ dividend	6?Jc<G]
⏎ division	@^LIELV
⏎ do	R?JAMRV
⏎ dob	>VJIEJU
⏎ document	PB@:RC^
⏎ documento	2IF_GAX
⏎ does	a;?T<FQ
⏎ dog	Z]EC9CL
⏎ don	U;;QK@X
⏎ don't	MNN[1DS
⏎ done	IiF93FD
⏎ door	A5I;H^d
⏎ dopo	F7hFRHE
⏎ dos	XZG?AW8
⏎ dossier	MH:Na;E
⏎ dott	@STMCNU
⏎ dpto	]YB=KKA
⏎ dr	S@PRABa
⏎ driver	]SESD:C
⏎ drop	XDC8S?X
⏎ du	#WE?TeQ
⏎ due	^:ERC=W
⏎ duplicata	XJNDQB?
⏎ duración	BVaH>I?
⏎ durata	BZS@F_7
⏎ durée	;Z[><HN
⏎ duty	YSJAR@9
⏎ débit	J?@3dG6
⏎ début	5aQ=/>Z
⏎ décembre	EXPXSH8
⏎ déjà	QNUX=BI
⏎ délai	Z?SSKH8
⏎ délivré	EbKHGH@
⏎ délivrée	=bCE[F;
⏎ départ	UTAO7BX
⏎ dépôt	LXBV8[?
⏎ día	;AAG?Dg
⏎ e	d35LA[T
⏎ each	3JOcDB[
⏎ early	6SQ;9dL
⏎ earning	4BKr:GJ
⏎ ecco	VHBT:VW
⏎ een	SW5CLa8
⏎ eerste	NaEa,:.
⏎ efecto	CfLI8FC
⏎ effective	BmOCRE2
⏎ eft	Z=IaFH<
⏎ eftpo	0OOKoLG
⏎ egregio	<TP[ZI7
⏎ eigenanteil	S]E7OE;
⏎ ein	bZM@CD1
⏎ einddatum	9q<@D?1
⏎ einde	4fB=8@X
⏎ eine	FB=H9_a
⏎ einfacher	aONMCON
⏎ eingang	HARa?JU
⏎ einkommensteuer	^EHT>LG
⏎ einladung	A@HIIJb
⏎ einzahlung	nHK:6GH
⏎ el	Q=RQG5a
⏎ electricity	TaMS@BH
⏎ elle	XJ<<TEW
⏎ elternbeitrag	SEC=^F?
⏎ emergency	jMIK0@G
⏎ emil	Rd?E>F:
⏎ emisión	TaJFUH6
⏎ emitida	i>JD:BA
⏎ empfangsschein	aIJLDMJ
⏎ empfänger	I7A[6DW
⏎ emplacement	LZLMWM@
⏎ employee	.=?cQEa
⏎ employer	0R@E7Bo
⏎ employment	?FL^GKQ
⏎ empresa	3WEDXE[
⏎ end	I=^F;?b
⏎ ende	1AR<F>i
⏎ ending	;WJE=Ia
⏎ ends	7UP=6aG
⏎ energy	a>MSIKU
⏎ enfant	UTQ;VC:
⏎ engineer	>NICPHZ
⏎ english	C;KIGKh
⏎ enjoy	?IAaQB[
⏎ enter	3^LEcUD
⏎ entrada	WPDB7Fa
⏎ entrega	PBIi+:?
⏎ entregado	P=C[O:L
⏎ entri	aKW=@CL
⏎ entro	b?55U96
⏎ entrée	M[=;F>a
⏎ equipo	FbMBJD:
⏎ er	g0OAZ4-
⏎ es	P4LI_;N
⏎ esporre	DUIC@EY
⏎ estado	8]Q<XGP
⏎ estate	W?Wa:@A
⏎ este	>C>;bHa
⏎ estimada	R_>RUB=
⏎ estimado	:USXQV>
⏎ estimat	=TCS>WR
⏎ estimate	H<K<;g<
⏎ estratto	V@P7IEW
⏎ et	R/LFPZW
⏎ euer	c>S;<GK
⏎ eur	a%3ZA1"
⏎ euro	n(+<M,O
⏎ exam	c>TBD9K
⏎ examen	TaA=8RE
⏎ exces	<a]T3C8
⏎ exigible	d<B?LD:
⏎ exp	9b:=6]5
⏎ expect	39Gg<@Z
⏎ expedición	FaEJHG@
⏎ expediente	fFKHBGF
⏎ expir	Fk,:,d"
⏎ expiration	>eBG=b:
⏎ expire	7YT>:[:
⏎ expiry	4kGED9J
⏎ extra	jNE60=T
⏎ extract	RNUNYM9
⏎ extrait	HGaWELC
⏎ factura	VT;?T>B
⏎ facture	V581b:J
⏎ factuur	bS=.N94
⏎ factuurdatum	hBED?E?
⏎ fahrzeug	;j=FCG6
⏎ fait	MR?7TKV
⏎ faktura	u<C8%?6
⏎ fakturadatum	i<A65=;
⏎ fall	V67UM>[
⏎ fam	aaGA:@9
⏎ familie	N>VG[H?
⏎ famille	9ZQ?hJ;
⏎ family	RcBCS6F
⏎ fare	>5G<b;U
⏎ father's	J9NMTM_
⏎ fattura	a49'V97
⏎ fd	@QEMDLY
⏎ feb	h.B7BH[
⏎ febbraio	R@E>EWX
⏎ februari	Y18b<48
⏎ february	Y"GKPDb
⏎ fecha	HQHWI:V
⏎ fed	CGMbINA
⏎ fee	PFHOb/A
⏎ fees	]>N2P;T
⏎ feliz	>UTC;[=
⏎ ferie	@EKfII8
⏎ festgesetzt	aGGZ;I@
⏎ fibra	>:;F]bF
⏎ fiche	=PHc<K=
⏎ file	<bHU<GW
⏎ fin	;aLLE7U
⏎ final	a/CSUU%
⏎ fine	VYH/[29
⏎ finish	VY?A8LQ
⏎ fino	:>YD@aI
⏎ fire	a4FCC@d
⏎ firma	X<XS?BV
⏎ first	O59QSZT
⏎ fitt	9XAD@_T
⏎ five	<[J_BEC
⏎ fixed	A]F6=Ba
⏎ flat	]]:NDT7
⏎ flight	:NK[:B]
⏎ fond	OFD@@F^
⏎ fondo	eCI;BET
⏎ food	IQKSV<Q
⏎ for	;GE8f[S
⏎ forderung	fIEDAL@
⏎ forfait	RTBRSF;
⏎ form	a;?PJ6R
⏎ forma	;KX:hF;
⏎ fornitura	aMNJEMM
⏎ four	bTFK<@:
⏎ fr	O0///4o
⏎ frai	bSOZ#>5
⏎ franchise	T;XUYI<
⏎ frau	J9FPOLa
⏎ free	+PF:1nK
⏎ freundliche	FSXTSH:
⏎ fri	PEGER@Z
⏎ from	2YETK4a
⏎ fuel	@IJTiG;
⏎ full	MRB7TX?
⏎ fund	CXAX,:a
⏎ further	K3?[UDY
⏎ fällig	YSC+Y<"
⏎ fälligkeit	iOQ,>B:
⏎ fälligkeiten	bIIGJKC
⏎ février	NSN]3BE
⏎ für	W>JRNJN
⏎ g	KOV;P@U
⏎ g'day	4_U=KLG
⏎ gaat	I4bCWI?
⏎ galette	BCFCS?b
⏎ garage	WPC?^G6
⏎ garanti	9I[@_@<
⏎ garantie	?hE9Z@3
⏎ garantiebewij	CgBE>D>
⏎ garantía	@]ETTE=
⏎ garanzia	AcA=VQ=
⏎ garde	ZJTT@IH
⏎ garden	:>VGN<f
⏎ gasto	fM>PFG<
⏎ gaz	N;RDWTK
⏎ geb	ZaKCCJ=
⏎ gebi	;iED6G>
⏎ geboren	E]B;>=T
⏎ gebühr	aaCO;?3
⏎ gebührenbescheid	jFDH9LD
⏎ geen	ULa<ER;
⏎ gegen	RBETM_8
⏎ geht	^@COKF8
⏎ geld	c8K=8DN
⏎ geldig	4wB85.9
⏎ geleverd	Y?BO^A4
⏎ geliefert	=BDaWBF
⏎ gelieve	pBJD3IB
⏎ general	aKJEBHV
⏎ gennaio	^DJJE=W
⏎ gent	OSK?MGV
⏎ geoff	aSF@DHK
⏎ gerät	EdEHECB
⏎ gesamt	d@9NM?5
⏎ gesamtbetrag	@DM@hIF
⏎ gesendet	I@VJDJX
⏎ get	X6F@Va:
⏎ gezahlte	KC=TKD[
⏎ gift	9iEQX33
⏎ give	9aC@CI]
⏎ given	>bJHFFN
⏎ goed	BOBRgJ9
⏎ good	/q?M2RA
⏎ government	HCLETHa
⏎ graag	ZGJB;DY
⏎ grab	]@D:KUR
⏎ gracia	eHP1H<>
⏎ grand	@CLDI[Y
⏎ grant	4YDg2[%
⏎ grati	:^UDA6P
⏎ grave	Wc@EDI8
⏎ grazie	YYBI66b
⏎ green	^VWJ<G@
⏎ groet	d]DGH:*
⏎ groeten	7aMGBEV
⏎ groetj	Z@M@OBT
⏎ gros	8GFa7>]
⏎ ground	i?IB?I<
⏎ grund	?<D>[Bb
⏎ grundprei	EaM>P@>
⏎ grundsteuer	ZBC9XF;
⏎ gruß	YOW5VD0
⏎ grüezi	AZUFUK@
⏎ gst	iHV??I9
⏎ guarantee	CbEE?@V
⏎ guest	O3]9[AK
⏎ gut	_YBIBJ<
⏎ gute	>H]OKDV
⏎ guten	NNKXG@R
⏎ guthaben	5>F]3=]
⏎ gutschrift	8=Ih:FE
⏎ gültig	0bG91EJ
⏎ h	[=;SS5O
⏎ ha	VM.OO:V
⏎ hai	X3fAMIC
⏎ half	a6LQERE
⏎ hallo	OeBVD6>
⏎ handteken	RUFAZK>
⏎ happy	C^a9[6E
⏎ hartelijke	9[VIAHH
⏎ hasta	@_9:7_D
⏎ hauptforderung	aMJMHOL
⏎ have	G;OD?Vd
⏎ he's	e@K==CQ
⏎ hear	?>H:]F_
⏎ hebt	IZGXRM@
⏎ hecho	U@F>5c<
⏎ held	@KMFKDc
⏎ hello	SR@E[,N
⏎ hemo	B[=ZRG:
⏎ henk	a@?KVM>
⏎ here	JaVW:I4
⏎ here's	?;O=S^R
⏎ herr	kaG<)8E
⏎ herrn	XOFKZL9
⏎ herzlich	ATJFHIa
⏎ herzliche	=YPA[IB
⏎ het	S"Q[3;e
⏎ heur	MBHj=I;
⏎ hey	YPa?IL)
⏎ hi	^NAJV;B
⏎ hierbij	=VN;<Aa
⏎ hiermit	>aM=IKF
⏎ hire	~?PB'G5
⏎ ho	NNGbEJ=
⏎ hochachtungsvoll	]@TRLL>
⏎ hoi	OTNGZC:
⏎ hola	G[K9LUG
⏎ holder	Bu@a25"
⏎ holiday	HEOg:LK
⏎ home	EY<4T>Y
⏎ honorair	aFKV4J=
⏎ honorar	PEHX7GV
⏎ hoofdsom	aLLGKMC
⏎ hora	;=EBRKf
⏎ hospital	ETKG=K^
⏎ hot	B;HFBBj
⏎ hotel	>8EW5aM
⏎ hour	=MEY]>N
⏎ hous	MGNb=LB
⏎ house	UIQXUF<
⏎ how	IOV8cU9
⏎ hr	1W@^V=N
⏎ hst	cFXL?HI
⏎ huur	=Ha7a<S
⏎ huurder	B^]G@H9
⏎ i'd	aKDEIID
⏎ i'll	XIJ^=A9
⏎ i'm	]NLA29W
⏎ iban	c?C4L@M
⏎ ich	^63RO@V
⏎ id	U]KUGK<
⏎ if	dKIS4>U
⏎ ihnen	^COA7JO
⏎ ihr	JWNJI*U
⏎ ihre	IaIb:;L
⏎ ik	@JGAKEe
⏎ il	QMJRM>P
⏎ im	:aFQXF9
⏎ immatriculation	DaJHDJ@
⏎ import	TLNAS>G
⏎ important	^NJHDY?
⏎ importe	GW9K]<A
⏎ importo	QLUKYI&
⏎ imposta	aAC;RIF
⏎ impuesto	e<A=GCN
⏎ impôt	L;GV/Da
⏎ in	?EL]L=]
⏎ incasso	Y>U=AE^
⏎ información	L=P@8D_
⏎ information	Z;MGEK]
⏎ ingang	?k<FAH5
⏎ ingangsdatum	5gB<8>V
⏎ ingreso	P?F_9EO
⏎ inh	PY^H?HG
⏎ inhaber	Bh?GC@<
⏎ inicio	[ZN?5=C
⏎ inizio	JSB>1YW
⏎ inkomstenbelast	LAI^<FB
⏎ inscription	XI>@NBY
⏎ inspect	ESD?BDV
⏎ install	@cCG7TR
⏎ instalment	vQ@'4>H
⏎ instruction	5[M8GFV
⏎ instrument	?YG>;Da
⏎ insur	7oSF,@E
⏎ insurance	a3HNNE>
⏎ int	bFIG<JC
⏎ interest	a:LQ"9d
⏎ intervention	XLHIYF>
⏎ intestatario	OVJEXD=
⏎ intérêt	=VM3?;g
⏎ inv	R@F0h>8
⏎ invoice	WLC9OSQ
⏎ irpef	:AHQCE]
⏎ irpf	>@IW@EW
⏎ is	V0YY>TM
⏎ iscritto	:OV;@A_
⏎ issue	bIYX6E,
⏎ it	IDKhEHN
⏎ it'll	AaJd;@8
⏎ it's	K@;GJbY
⏎ item	@HPa?6[
⏎ iva	j05E@IQ
⏎ j	U/PTURG
⏎ j'ai	TBM;VFQ
⏎ jahresabrechnung	YEGUIH@
⏎ jahresbetrag	RACBaF<
⏎ jahresgebühr	GMN@bIJ
⏎ jahreskarte	AgFGDK;
⏎ jan	d%E:;Bd
⏎ januari	NKKY?4U
⏎ janvier	KHFHZ@T
⏎ je	FAT^S;K
⏎ jean	UIIYFK@
⏎ jens	NOIHaJ:
⏎ job	eWBIC4=
⏎ join	GL>Z4d>
⏎ jour	<@R=^Fb
⏎ july	dHBM/FO
⏎ june	J.RSYVG
⏎ juror	;BKTEEd
⏎ just	[V59MHL
⏎ k	RQ6TYEK
⏎ kan	a?DAMJX
⏎ kantoor	QRHXUK>
⏎ kassenzeichen	o@AA;D9
⏎ kaufdatum	?h@?;<=
⏎ kaution	aZAF3E<
⏎ kd	XBP]9ED
⏎ keep	8RETLOY
⏎ keine	8a9[5AE
⏎ kennzeichen	jP@=,CN
⏎ kenteken	BhB;N<H
⏎ key	KPHWVD?
⏎ keys	BXH>[?S
⏎ kg	XYCY695
⏎ kind	RO<2W>U
⏎ kindly	j2BOHAJ
⏎ kit	K=EZWHH
⏎ klant	UKCDM:U
⏎ kleine	NPRLZL<
⏎ km	CVJ>e<;
⏎ konto	S7:Z0A]
⏎ kopie	QGJ@XKA
⏎ kosten	ZI<_1AQ
⏎ kr	a9G>YJ5
⏎ kunde	a[ACND9
⏎ kundennummer	PNF<^GF
⏎ kündbar	?0sE<??
⏎ kündigung	9;aFQ@M
⏎ kündigungsfrist	?SPISJQ
⏎ kč	i13W"4%
⏎ l	KE?;TBa
⏎ l'abbonamento	;[SMVLC
⏎ l'assemblea	GFYH]M>
⏎ l'importo	4GFl>KB
⏎ l'équipe	HRZT@:N
⏎ la	HXWHT?J
⏎ laatste	BS_KBW-
⏎ labor	BEK?UBa
⏎ labour	ZAJ>YC>
⏎ land	QTF@UHJ
⏎ landlord	>e:J_F?
⏎ las	A*SFW@c
⏎ last	MSD;FTW
⏎ late	U0C0UFY
⏎ laufzeit	2bY@3S1
⏎ lave	UQCHZE@
⏎ lavoro	h@FB8IV
⏎ le	CYNk<8K
⏎ leak	BFKJfL@
⏎ lease	NfY@0@,
⏎ leav	FB]??Wa
⏎ leave	lC2Q07J
⏎ left	SZ=Ba:/
⏎ leider	PFUG9M]
⏎ less	ZHFE[9-
⏎ lesson	VAS>aB0
⏎ let	DQ?5YWQ
⏎ letter	aA<:8De
⏎ lettura	Z;BC:Ce
⏎ letzte	]_/@BHO
⏎ letzter	GQ^2/[H
⏎ lever	8<E_7aF
⏎ levy	lCBATB5
⏎ licence	TcK:O62
⏎ licencia	BfWD5H:
⏎ license	O^MMIL?
⏎ lid	[]M=CD=
⏎ lidnummer	HZVC7V<
⏎ liebe	NMPQQ9M
⏎ lieber	6a8dT;:
⏎ lief	>QURAEX
⏎ lieferschein	ICHN?G^
⏎ lieferung	JBFe@L;
⏎ lien	bFLI<JW
⏎ lieve	I:RHOIa
⏎ liever	V[ZE7G9
⏎ lift	T/:7[9Z
⏎ ligne	X@FRQFB
⏎ limit	FVGFCa;
⏎ limpieza	cABFDGU
⏎ line	SEE<P?[
⏎ linea	fL>;.AS
⏎ liquidación	j=EO5T7
⏎ livré	aTGS:<H
⏎ lo	.?WeNCT
⏎ loan	;WBHa:V
⏎ local	XEOE>XM
⏎ locataire	VYNFII<
⏎ logement	RaK>RI8
⏎ lohnsteuer	3=Ea=BV
⏎ loonheff	9=Fa=EP
⏎ loopt	6eWC<F9
⏎ looptijd	AbZA7E8
⏎ lordo	;GJgBG;
⏎ lost	YYSR7BG
⏎ lot	QDOV[A-
⏎ love	ANW8RJ[
⏎ loyer	UX>2SU?
⏎ lugano	]RLI?MB
⏎ lugar	a=FE>KX
⏎ lunch	F@KNOGa
⏎ luz	GSSRYI=
⏎ läuft	=_MDXC5
⏎ línea	R5F;]D;
⏎ líquido	:8Ek1?J
⏎ m	MG;a;LY
⏎ ma	@4GA<Ml
⏎ maak	qEDD6JG
⏎ maart	O?WUQD?
⏎ mahngebühr	gKCN=OH
⏎ mahnkosten	[I>KXNG
⏎ mahnspesen	dIKM@MG
⏎ mail	TS=]>IF
⏎ main	V;HIDS[
⏎ maintenance	d@J>6IW
⏎ make	aNME>KV
⏎ malgré	nC@K?N@
⏎ manager	9LFSSKa
⏎ mano	g>CETD?
⏎ mantenimiento	=TQJZKE
⏎ many	U@NCTAO
⏎ mar	E7GIEFj
⏎ march	O@>a2SO
⏎ marcu	Z<HNG@_
⏎ margaret	hW75J<8
⏎ mars	F?Eg.;@
⏎ marzo	J8<X9Rf
⏎ material	?RJMNaT
⏎ math	=?G=>Ug
⏎ matricola	NaHB8BI
⏎ matricule	VHNFWM=
⏎ matrícula	Pe<;FS3
⏎ maturity	5aKY;DH
⏎ may	W-8Sa5Z
⏎ me	i;?<:>S
⏎ mededel	g:AB4DZ
⏎ medical	TWI;PIJ
⏎ medicare	KFK]<KW
⏎ mei	HVCa:AK
⏎ member	HMJa:BT
⏎ membership	s[I<"9,
⏎ mensa	e:GGFJK
⏎ mensualité	a[;NABC
⏎ menu	dQSBA=A
⏎ merci	R9>TaS8
⏎ met	5CVHT]W
⏎ meter	eNEQA>L
⏎ meterstand	JH=:QB]
⏎ method	5EHJjKZ
⏎ mevr	L5EUQVW
⏎ mevrouw	=@E]WRS
⏎ mi	GKQ7E<c
⏎ miete	MZQ:5AN
⏎ mieter	8_TQMDC
⏎ mietvertrag	M^>S6F7
⏎ mietzeit	SWRLDK<
⏎ mileage	NWJW<KR
⏎ mini	=:SI[LW
⏎ minimum	iSO7CC-
⏎ minut	9GMHDGg
⏎ mise	VLRL@VJ
⏎ miss	PEL7_;O
⏎ mitgli	X]UA?C=
⏎ mittwoch	F=D?EGf
⏎ mme	BX9QhH8
⏎ mobile	>?G=9Gn
⏎ mode	8@L9wF1
⏎ model	EVFD7YK
⏎ moin	T9YEYJ8
⏎ mon	U:H>F;a
⏎ money	]?GLL<K
⏎ monitor	d[DF7E;
⏎ montant	M8?ZP9V
⏎ month	XXML4RJ
⏎ monthly	MRYO01]
⏎ monto	Q9<5_FS
⏎ monture	J:AQ]C>
⏎ more	YESa?LA
⏎ mortgage	EYD;A=a
⏎ mot	Tb=B88-
⏎ mother's	P:NJJaS
⏎ motivo	-FOYZDb
⏎ motor	:q?@4[.
⏎ move	2KQU4Mc
⏎ mr	IT9SDJa
⏎ mrs	cPJPG;E
⏎ ms	>MH>W;e
⏎ must	LcD><V3
⏎ mutuelle	cDI>IJ@
⏎ mwst	y@:>7=D
⏎ my	Y.>79<o
⏎ ménage	dGJFBHC
⏎ möchten	9^YHEM:
⏎ n	8j<?TKF
⏎ na	aOOD:@D
⏎ naam	Jl5@6:F
⏎ nach	L@HEWOS
⏎ nachzahlung	l?=EHB9
⏎ name	&q7HI4W
⏎ named	>NF[JIV
⏎ national	FFMaJHW
⏎ nationality	LnNNNN1
⏎ nd	o;F?H>C
⏎ ne	0SGEgXQ
⏎ net	P*<xD70
⏎ neto	I@Gk0<8
⏎ netto	E*7u#2G
⏎ neu	>LYDD^<
⏎ neue	@3SESUY
⏎ neuer	EKGKO=^
⏎ new	T-QHGWZ
⏎ next	CVPSJ:P
⏎ ni	DJNbHM=
⏎ nicht	:aVVFS2
⏎ niet	GQEDa:M
⏎ nieuw	TAOC7Ea
⏎ nieuwe	JVTE8AX
⏎ nieuwjaarsborrel	>>SBE>b
⏎ nieuwsbrief	@TVMIJR
⏎ night	W9CL5^S
⏎ no	"U-TdSb
⏎ noch	AJQ;f<O
⏎ nog	VZA/Y;7
⏎ nom	9eHGDP=
⏎ nombre	;P@;@Af
⏎ nome	NW=KTJT
⏎ nomination	DEAJHJf
⏎ nominee	?_IDDMQ
⏎ non	8[SUVSA
⏎ nonostante	cJIIFNI
⏎ normal	I;EM;V]
⏎ nos	LFHaL=N
⏎ not	OWMU"f1
⏎ nota	BLBaT;E
⏎ note	X,NLRPC
⏎ noth	"4=2|Hf
⏎ notice	WBSDK9a
⏎ notificato	j?JF<GC
⏎ notre	QQQBVF;
⏎ nous	MAKKS4^
⏎ nouveau	F@JULD^
⏎ nov	D3AHIQf
⏎ november	c8AR@@S
⏎ now	N^G<WC4
⏎ nr	LcIP;IA
⏎ nu	CO=I=a]
⏎ nueva	Q<UAaEM
⏎ nuevo	D=HaB[Q
⏎ nulla	:DGClI9
⏎ number	[aFV3CD
⏎ nummer	5eC@OFA
⏎ numéro	FAKHNMb
⏎ nuovo	M>XICIa
⏎ nur	16A:Uq1
⏎ nº	5eB:GG[
⏎ nächste	D_QD=1P
⏎ nächster	aAUC?EL
⏎ née	X[I@DHM
⏎ o	MaN93;W
⏎ objection	aJNKJOE
⏎ objekt	T<<?ZIO
⏎ objet	I]R=B<a
⏎ oct	<IJU[HP
⏎ october	]:C5:Jb
⏎ of	XaFIF4D
⏎ off	:WR?I6a
⏎ offen	oDC@AH4
⏎ offence	d=GOFHK
⏎ offener	GVNDaK9
⏎ offer	20<;=qJ
⏎ office	aCH:@C^
⏎ official	E?OIaL[
⏎ offre	E==GEl?
⏎ oggetto	UUFSMR=
⏎ ohne	YOh?/=:
⏎ old	PG;TK=Y
⏎ omschrijv	EOQT^I:
⏎ on	mJ=>DHI
⏎ onderwerp	ROWJQL;
⏎ one	OPW)GbA
⏎ online	aF@HU>Q
⏎ only	_<C:9a:
⏎ ons	L=QF[JL
⏎ ontvangen	)9>-|?8
⏎ onze	O=TIPIW
⏎ open	.GUC:Wp
⏎ openstaand	,GI?lH^
⏎ opgemaakt	MQD:CSV
⏎ ophalen	FGJXO@Q
⏎ opzeggen	8IjH2F=
⏎ opzegtermijn	<<bFOHP
⏎ or	Q.<@<Fh
⏎ orario	F3Q=6@i
⏎ orchard	GDKG>aW
⏎ order	3G:xCa%
⏎ ordinary	BDLaCTP
⏎ ordine	J6Kl1?0
⏎ ore	=9H_XCQ
⏎ original	aJOEWB6
⏎ otherwise	_EXJGE>
⏎ our	W2ABFgV
⏎ out	M3>6V;a
⏎ outstand	E=E]]C3
⏎ over	b?>H@a6
⏎ overdue	]EN?YI/
⏎ overtime	<@FOBH_
⏎ owing	@BLLcFO
⏎ owner	Aa@Q^>6
⏎ p	Q8VVN>V
⏎ paar	?9:lIC5
⏎ pacht	Z<:@Y@<
⏎ paciente	]4A7ODW
⏎ pack	ROGX<?R
⏎ paga	1;EXmS2
⏎ pagabile	n>@=/C:
⏎ pagada	6;YEkL@
⏎ pagado	:LAXg:,
⏎ pagamento	LECR]68
⏎ pagar	XKJ@RF>
⏎ pagato	-NBVj@6
⏎ page	<HC>@Dd
⏎ pago	U:PH]>2
⏎ pague	gFEC4QB
⏎ paid	)ORXtA6
⏎ paiement	a@KPDR9
⏎ pakbon	A;Gj5B6
⏎ paper	Z1W8Q=V
⏎ papier	:>DC?>i
⏎ par	WaHZ:C9
⏎ para	U8cN8U?
⏎ parent	O9JATC^
⏎ parish	M>FHE[T
⏎ park	BDC1[Mc
⏎ part	QV=DF0V
⏎ parzelle	Mf<43=C
⏎ pas	QV^8+8S
⏎ pass	>fEAB>E
⏎ passage	]HIEU<B
⏎ passenger	V2H<A>c
⏎ passport	TPH@LDV
⏎ passt	T9]S<;O
⏎ passé	UXC<4XQ
⏎ past	U;T>:Ea
⏎ pasti	e=FEPE<
⏎ patient	MK>8]CX
⏎ patiënt	S;>G[BI
⏎ patiëntenfactuur	aHLIBKJ
⏎ patron	JXZIYH5
⏎ pay	~0>T";M
⏎ payable	X08eA/3
⏎ paye	@@Ji@I8
⏎ payez	^FGD:[E
⏎ payment	_5>_AOA
⏎ payroll	O>IJZJP
⏎ payslip	BAKU@IU
⏎ payé	BNF5q<6
⏎ paziente	AOC?c@S
⏎ pedido	I7Do-A-
⏎ penalty	PID3_?P
⏎ pendiente	P@H:ZHA
⏎ pensioenpremie	=?HWAIV
⏎ pension	1BHd8ER
⏎ pensioner	U?Ia;<K
⏎ pensión	B6AZA=b
⏎ per	PHFDaLK
⏎ period	6jMI3SZ
⏎ periode	b4QOE?;
⏎ periodo	[6JMTFL
⏎ permesso	DfJHGJ;
⏎ permit	Vm?O5=)
⏎ personal	NaAJSC@
⏎ período	UBHY>JO
⏎ petit	FN_EYG:
⏎ phone	SSRA=JW
⏎ photo	[aQ?5>K
⏎ piano	XWD:XD=
⏎ pick	:=AbYNR
⏎ pin	2XE:n89
⏎ pitch	SaUDBH<
⏎ pièc	DfKHFG@
⏎ plac	a>IAUW9
⏎ placa	]XB?IE9
⏎ plan	RMWLP8E
⏎ plann	?PTDFA]
⏎ plaque	X[CT9D4
⏎ plate	TaD?A8G
⏎ plazo	Q=R6a??
⏎ please	NJAEO:^
⏎ plot	EgA8Z;@
⏎ plus	<<XQCRV
⏎ poi	6VC9>]Z
⏎ poli	:PW?SAY
⏎ policy	QhBMC@A
⏎ policyholder	K[9BJEP
⏎ polisblad	DaCJDII
⏎ polizia	PVEG:GW
⏎ polizza	LeJB7H>
⏎ pool	R@DCa=S
⏎ pop	V9Fa?9]
⏎ portare	<:?GBKi
⏎ porto	P<EC=Fa
⏎ pose	BBF@TcM
⏎ position	J@GSKNc
⏎ post	.WW<G>b
⏎ posto	9_KA;]=
⏎ pour	S=]:ETM
⏎ practical	?PEEGFa
⏎ pratica	HV@OUX=
⏎ pre	Z=WJBBX
⏎ preaviso	FEdHFH?
⏎ preavviso	H6ZF>Ka
⏎ precio	NHZE6TR
⏎ prei	>aG8F;V
⏎ preisgarantie	>[JHXFA
⏎ premie	GdT@<D9
⏎ premier	T@]A=BP
⏎ premio	NdN>E:0
⏎ premis	CcI@CHK
⏎ premium	X_--OA@
⏎ prepar	LEKG@ZW
⏎ present	RDY=6ST
⏎ prestazione	iBFQ5G@
⏎ presupuesto	=;@;GlD
⏎ preventivo	C5;50r4
⏎ previou	e;HOIJL
⏎ prezzo	OIb>8QK
⏎ pric	</UFNiH
⏎ price	;LTQ4_W
⏎ prij	@PaL?Y>
⏎ prima	U^R9EG>
⏎ prime	MXVL?TG
⏎ primera	@SDMJaC
⏎ principal	aLU0BAR
⏎ print	IEa?YP;
⏎ prise	KME=T=V
⏎ private	A^[K?GJ
⏎ prix	UaI=3W5
⏎ priya	6cBZ;?E
⏎ prlv	EFKB8Md
⏎ process	QVLa=H7
⏎ prochain	<THBT>X
⏎ prochaine	h9O:7?U
⏎ product	/ZY<aG/
⏎ promemoria	8FUF>Bf
⏎ promoción	@;DEEg>
⏎ proprietor	AbIKCLG
⏎ prossima	OQVDM=O
⏎ prossimo	:BTaJFL
⏎ prot	USQH=NP
⏎ protection	8bOC;X9
⏎ provider	A@NR?Mb
⏎ provision	g@EK5HC
⏎ prämie	BiM8-CO
⏎ prélèvement	a/JTB>Z
⏎ prêt	LR?;]>H
⏎ prórroga	V>aH>F?
⏎ próxima	jUD=?>C
⏎ próximo	>7^j+AI
⏎ ps	NC]a8J4
⏎ puede	Q[QU:H5
⏎ pulizia	pBB>3G?
⏎ pupil	bCHBDFO
⏎ purchas	JgEBR?0
⏎ put	MaG=K=N
⏎ può	eH;V6DC
⏎ páguese	kHKD8G@
⏎ période	SRSa7D=
⏎ póliza	SeW@=>/
⏎ qty	X>FT,9]
⏎ quarter	m:E=7DI
⏎ quarterly	G@ZaVG5
⏎ que	VQLUTE6
⏎ queda	JEH=aBB
⏎ queri	g<DCXG2
⏎ querido	9NQFCG_
⏎ question	KZ<VUGC
⏎ quien	YB[KLL@
⏎ quittung	0BG;kHB
⏎ quota	JJF7Z:W
⏎ quotation	+>E:6z3
⏎ quote	3C=AOm@
⏎ r	a@6_L;D
⏎ raccomandata	hJFKENJ
⏎ rappel	[?NWLG5
⏎ rata	_0BKQNC
⏎ rate	a[[QF5(
⏎ ray	YQCd/:/
⏎ rd	N@JAUDZ
⏎ re	PWZFVG<
⏎ read	SIA7H8e
⏎ ready	Y5<PU/O
⏎ real	OGK>NF^
⏎ reason	LT@NNDX
⏎ recargo	eGIH>ME
⏎ receipt	6(BE~2,
⏎ receiv	F8FJl=9
⏎ rechnung	f:;JP=)
⏎ rechnungsbetrag	_CF<Q@<
⏎ rechnungsdatum	W9=:ZB?
⏎ reciba	FJPT]M<
⏎ recibimo	6SG@XMW
⏎ recibo	<1=TZ@^
⏎ recibí	@QEUQFR
⏎ reconduction	A;kMDKB
⏎ record	?GLc=ES
⏎ recuerde	M=YKWLG
⏎ redevance	[TZG:KD
⏎ ref	<EORUQ[
⏎ reference	WSDKXX+
⏎ referencia	MIEY?NY
⏎ refund	)AEv>><
⏎ refuse	eLNGBM=
⏎ reg	PV?_>>5
⏎ regard	GZMaY@/
⏎ regd	P_NMOM=
⏎ register	,Z:RMGa
⏎ registration	UjAB2:@
⏎ rego	aCGFWB?
⏎ regular	@@YfHM@
⏎ reken	e<?AH==
⏎ relevé	A9<<a<a
⏎ remain	PWE0XB:
⏎ remboursement	UBF^7G>
⏎ remi	AHN_ZC;
⏎ reminder	RPHEVJ>
⏎ renew	UgUC67"
⏎ renewal	RaH7D:F
⏎ renouvellement	GTQIA:R
⏎ renovación	5Di@BCE
⏎ rent	aKBHH8O
⏎ rental	]B^FAO?
⏎ rente	9[CY7;T
⏎ repa	]8C7VR=
⏎ repair	W9QC8R_
⏎ replace	R:HCSa3
⏎ replacement	b>D5Q<W
⏎ reply	G>A=7hN
⏎ report	@*?4O1n
⏎ reprise	V?PAQEV
⏎ reserve	QEIGS^>
⏎ resident	DiX=O7@
⏎ respect	LSKYNK>
⏎ responsabilité	VR@G?ZA
⏎ rest	Z5=G22a
⏎ resta	[YB8LB?
⏎ restbetrag	a=B3W=<
⏎ reste	S.:%k=4
⏎ restzahlung	Q:J8XE@
⏎ result	DJBJ:Nd
⏎ resultado	PWFT=AL
⏎ resumen	PTA97I^
⏎ retour	*7CdN9a
⏎ retrait	aDIAMGR
⏎ retta	n:<:I<:
⏎ return	BG7JLHh
⏎ review	;LIGCHa
⏎ reçu	<PODj@4
⏎ ricevuta	;4B.m@P
⏎ rien	@aVBQF=
⏎ rilasciato	;e?=?AM
⏎ rinnovo	;IfI8FA
⏎ road	:6I=]Db
⏎ roam	:<YJlGC
⏎ rogamo	iFC9ABB
⏎ rol	KDH_=DC
⏎ roll	a7a?5PG
⏎ roof	LKUE=@]
⏎ room	IW<6I9[
⏎ round	MSK;Z@M
⏎ route	S@E8B_X
⏎ rs	aFMPIKA
⏎ rue	@S?N=[a
⏎ runs	9aLD;UN
⏎ rupe	>DOSNGa
⏎ règlement	J@W:aB;
⏎ réf	TTPU:BQ
⏎ référence	QFIH>La
⏎ réglé	X;H6U@;
⏎ résiliation	A<gMAKJ
⏎ résultat	7gCA@R?
⏎ s	L=Ma?B[
⏎ safe	PVLAaI6
⏎ saint	BELJ^]<
⏎ sala	H6BBNAh
⏎ salaire	5HJa4LX
⏎ salario	7REa;CT
⏎ salary	;>EcBI[
⏎ saldo	C"5=P)|
⏎ sale	83NgHbA
⏎ salle	YLC@6VZ
⏎ saludo	ZOaD6J=
⏎ salut	X4Z:V@K
⏎ saluti	a;aIAJC
⏎ samen	f:=;T?9
⏎ sans	GCc80_I
⏎ sanzione	g8IB9IQ
⏎ sat	46K?A[d
⏎ saturday	2<VCWXR
⏎ sauf	iHBKBLG
⏎ saving	@U_GHNN
⏎ scade	=fE?a?.
⏎ scadenza	NcM-Q-/
⏎ schade	<N7^TDR
⏎ schaden	>QBf=H?
⏎ schlussrechnung	VJJW>GD
⏎ school	[2Q9_=F
⏎ schön	S=QAZ?D
⏎ se	S.^NTR>
⏎ season	>bVFS@B
⏎ seat	[VCR-a>
⏎ second	v>BA=7B
⏎ section	>]AIbK9
⏎ security	NIa^L?5
⏎ see	=FNLXZR
⏎ seen	a[JF>LA
⏎ segundo	e>BAKT=
⏎ seguro	[UOP->M
⏎ self	KEJO<N^
⏎ send	Q2DRCJZ
⏎ senior	KNLV=UR
⏎ sent	ZKaG;BC
⏎ senza	[VHKEJ@
⏎ september	_NDX3D?
⏎ serial	CtDF<:*
⏎ servic	CKG=2Ei
⏎ service	U^M;Q;?
⏎ servicio	PMRSQ@I
⏎ servizio	M5aH^J9
⏎ session	H^@NI=J
⏎ settle	qDH<4:<
⏎ settlement	e:JNI?9
⏎ sewerage	dNNJDN=
⏎ señor	UGa;ODF
⏎ shar	=BIY=D]
⏎ sheila	OFML=N_
⏎ shop	?SHD@Db
⏎ should	DHaUS<P
⏎ show	>[<G)cF
⏎ sie	EMFdEHK
⏎ sig	aP=]?>C
⏎ sign	#TJMDLh
⏎ signature	T2UaD;T
⏎ sin	>AEEK[a
⏎ since	N]LWE@E
⏎ sincerely	ELWE@H_
⏎ sind	?M^GDHP
⏎ single	NaKFWI0
⏎ sink	dINH@LC
⏎ sir	GjBHIF8
⏎ sister	M@H:d>I
⏎ site	BHPVG?_
⏎ six	e>CF9TV
⏎ sneek	W9NV>Z=
⏎ snow	P?IGZEU
⏎ so	84@SS:j
⏎ socio	ZSM:ICL
⏎ soep	NFDE9Dd
⏎ soft	YIL>VH>
⏎ sold	>W?JKUS
⏎ solde	G4;FW2d
⏎ sollte	eKPB=I@
⏎ sollten	aTEX@MI
⏎ sommation	jCHKAL?
⏎ somme	t>S5<D5
⏎ son	m;K3*9;
⏎ sono	]5XERFB
⏎ sonst	B@VEDa?
⏎ sorry	=+AbL8b
⏎ sort	iCKD:EP
⏎ sostituzione	QKD>NDZ
⏎ sozialversicherung	@?IcGE?
⏎ special	;=IM_^;
⏎ speed	M<WG]HD
⏎ spend	8eG@6]3
⏎ spese	wB@<IE;
⏎ spett	NJP?LTX
⏎ spring	b7DRBOD
⏎ sr	ROE^LE7
⏎ sra	F4HWPaH
⏎ st	Z6CPG>X
⏎ staat	nG@;6H>
⏎ stamp	]CHM+@a
⏎ stand	O-B.S4j
⏎ standard	DVXa@O?
⏎ start	0bJCHf5
⏎ state	L8L[FB^
⏎ statement	X*GNJAZ
⏎ station	<KGJCWa
⏎ statu	+]JJrE7
⏎ stay	=g8VSG5
⏎ steuernummer	aGHNJIB
⏎ still	^AO2QJO
⏎ stop	a7]K9<L
⏎ stoppen	RPYKGI=
⏎ stor	RWEIZH;
⏎ storno	3YI_XKD
⏎ stornorechnung	)KKHfL[
⏎ street	>RJJHEY
⏎ strip	G;HD7bW
⏎ strom	eAMKGL>
⏎ student	UXNMXF0
⏎ studio	a:H:SCO
⏎ su	KTLaE:F
⏎ sub	=^JFCJV
⏎ subject	J?gQ;TK
⏎ subs	bFKIRD=
⏎ subscription	dBJ2J:N
⏎ suite	P6K^QE9
⏎ sum	AXZQV:=
⏎ summe	K9ACl2.
⏎ summer	X=BQGSM
⏎ sun	95A9W^V
⏎ sunday	PBKTVP<
⏎ suspensión	bHNL=MW
⏎ swap	@BaD>EZ
⏎ séjour	U@JS<FZ
⏎ t	@KNZY;L
⏎ ta	OQ=A_=9
⏎ tacito	BHaLFLL
⏎ tag	=aED?UJ
⏎ take	U_AN@IC
⏎ taken	@SN<aBS
⏎ taller	E@KFDEb
⏎ tan	ESK@;Za
⏎ targa	^^>@=F8
⏎ tari	a?ITEI=
⏎ tarif	3WaFaD9
⏎ tarifa	<Q:EaGX
⏎ tariff	HeAKJA9
⏎ tarjeta	<iF<UC0
⏎ tasa	_XH;BF9
⏎ tassa	l<AB5G;
⏎ taux	-bN0,6i
⏎ tax	U)?ST7[
⏎ taxe	aEI/XI7
⏎ taxpayer	j8IJOI;
⏎ te	_DHYGJ4
⏎ team	UJI@OXR
⏎ tel	=YNFSIP
⏎ tell	R_NW)=M
⏎ ten	mTC95=:
⏎ tenancy	FQFTgF*
⏎ tenant	9e7USFK
⏎ tenga	XEKVRM<
⏎ ter	4DRHgKS
⏎ term	PBU=aCG
⏎ terme	LaWAEE6
⏎ termijn	l>;9=>>
⏎ termin	Q=G5aAI
⏎ termine	[ZV76=G
⏎ terug	S=EJL>Z
⏎ tessera	4qM>GA2
⏎ test	6kB?>;B
⏎ text	49?[7]Z
⏎ th	XPU@7YF
⏎ that	P3R5l<6
⏎ that's	SADaHJ?
⏎ the	WEHYH@X
⏎ then	aQ8:JPI
⏎ there	:OAeV9J
⏎ there's	TR9WY@<
⏎ these	4CFVA<j
⏎ they	Cj?E,<H
⏎ third	aaEG?D>
⏎ this	+TJ6_Vd
⏎ three	]E616[U
⏎ thursday	aJGA7Ca
⏎ ti	RLC6JYU
⏎ ticket	-F4EjXC
⏎ tiene	a@F^:CD
⏎ tier	CVPBaM;
⏎ tijdvak	[BJX<IN
⏎ time	EZTZ=<I
⏎ tip	KJ[FT@O
⏎ tipo	V^IEAI?
⏎ title	>FJH>Je
⏎ titre	UXGFUE>
⏎ titulaire	;q=N7E4
⏎ titular	>cVJ=@Q
⏎ to	[N_X>:>
⏎ toch	<I]IWK=
⏎ todo	?<>FZ[Z
⏎ ton	HOL9c9G
⏎ top	I.=<U5h
⏎ tot	SP96ZOR
⏎ totaal	V1<8bR5
⏎ total	O>AMfY>
⏎ totale	O03CgUA
⏎ toute	iVJG8L>
⏎ town	5II]?<]
⏎ trabajador	AUIeBK5
⏎ trabajadora	@Z>aCF5
⏎ trade	HW@@;SY
⏎ train	TWKH>HS
⏎ trainer	EaJDFFI
⏎ transaction	FAM@RL]
⏎ transcurrido	aKJKBNI
⏎ transport	VFN?^EC
⏎ trasporto	IFC9[a:
⏎ tratta	7g>E:BO
⏎ trattenute	3DGl>E8
⏎ travaux	UBOH@G_
⏎ travel	9UJb@a@
⏎ treasurer	gHFH@HA
⏎ trip	WgC36=O
⏎ trop	6ECl=C@
⏎ trotz	cHFHCNJ
⏎ try	CDJEEg9
⏎ tsh	ZBJB6I_
⏎ ttc	[@ODV=C
⏎ tu	Dna)"CC
⏎ tuesday	cML@?YI
⏎ tuin	[WXF7I<
⏎ tuition	c8E(W>H
⏎ tutto	N@NIV^=
⏎ tv	W@CJ8Gd
⏎ tva	g3OA9NI
⏎ tvq	dGGCHLF
⏎ two	JI7<WE_
⏎ type	8l>D<U6
⏎ término	@ZYH@GA
⏎ u	GJ@aPNQ
⏎ uit	aSBF>BW
⏎ uitbetal	5@?r8@9
⏎ uiterlijk	UBINOD@
⏎ uiterste	i:aB:>6
⏎ uittreksel	VPWIGL<
⏎ un	9BN]IKb
⏎ und	JLXA=WP
⏎ under	C>RXV>Y
⏎ une	GVTP5JW
⏎ unidad	UWJH@FO
⏎ unit	SLHBbV*
⏎ unles	kIU63?H
⏎ unser	IZG7R=W
⏎ unsere	<8[9b[7
⏎ until	7WBOJ[K
⏎ up	J[BB<MT
⏎ usage	daJH;M@
⏎ use	JL7.I^Q
⏎ usted	SQ7OV>G
⏎ uur	U:A?Q<]
⏎ uw	[a@V=4M
⏎ vacacion	9>UbEHR
⏎ valable	7n@?5TA
⏎ valeur	KQH=9>_
⏎ valid	%UEDK^B
⏎ validity	LdMMIK;
⏎ validità	DcCJ?F@
⏎ valido	DoBFF>1
⏎ valor	a<P'T8>
⏎ valuation	[:HTTE7
⏎ value	3]DX<>X
⏎ van	:Z3Ma]6
⏎ vanaf	.@QEMUa
⏎ vat	bBMGO?H
⏎ vehicle	BuFFE5;
⏎ vehículo	J^G@WGE
⏎ vence	L]N9Y92
⏎ vencimiento	Q]F,L3R
⏎ verbale	P2E<PFd
⏎ verbrauch	eA8T;G8
⏎ verbruik	ZHOQEE=
⏎ verlängerung	T_LE8F<
⏎ versement	@6?[Y=V
⏎ versicherte	Kc?U3F?
⏎ versé	<HKaSI?
⏎ vertrag	;ZTBTG5
⏎ vertragsbeginn	8bP:IE<
⏎ vertragsende	3bQOQ?%
⏎ vertragskonto	=a>C]GE
⏎ vervaldag	a9S6Q8?
⏎ vervaldatum	TV@2O;P
⏎ vervalt	Ya?4EA;
⏎ verwarnungsgeld	M=D?[CL
⏎ verzekeringnemer	@UaMFLJ
⏎ verzonden	OQW]B@<
⏎ vessel	IaECaD3
⏎ vet	8[_KHK@
⏎ veuillez	UONV=JR
⏎ vi	^9MHC;V
⏎ vidange	gEKI>JB
⏎ viele	>O]D>HT
⏎ vielen	Q?FNURJ
⏎ vigencia	WaU;9<=
⏎ vin	8VKC1Hg
⏎ vir	FGMC<Nd
⏎ virement	OBIk0D,
⏎ visa	:[G9i<<
⏎ visit	M<CVS?a
⏎ visita	NQJ==YX
⏎ visite	cGTJ;JG
⏎ void	'aBNaS9
⏎ voldaan	"=B=~<:
⏎ volgende	c,AJF0W
⏎ vom	=?D:UaL
⏎ von	F3P3n?U
⏎ voor	IDb8a58
⏎ voorschot	eDBCHBD
⏎ voorschotten	Q@HaHGD
⏎ vorauszahlungen	f?D1T=;
⏎ vos	NODP@=a
⏎ votre	HaNSI6J
⏎ voucher	JeB76BN
⏎ vous	NMROX4K
⏎ vreni	XTOV>K?
⏎ válido	Bj?GG>8
⏎ véhicule	UWOC:CO
⏎ w	>QNDJI[
⏎ walk	SYLCL;O
⏎ want	:OL8Xb<
⏎ ware	?DHO:E_
⏎ warm	_?VH@JO
⏎ warranty	<aIG[DN
⏎ wartung	;j>CNK5
⏎ wartungsvertrag	F_VF>K5
⏎ was	N5IMc7M
⏎ wasser	hD>AEKN
⏎ wat	UOPLO@K
⏎ water	_3I/T>Z
⏎ watersysteemheff	XGK?SEJ
⏎ we	NJIWV7R
⏎ we'd	TI;R1Ha
⏎ we'll	%%_c]"e
⏎ we're	O=:MVLU
⏎ we've	@D;]aHL
⏎ wed	X?GC?A_
⏎ wedd	_ZJR;?:
⏎ week	GC:JeKA
⏎ weekly	Y;GbEC6
⏎ wegen	76WCRFf
⏎ welcome	D@R[BPa
⏎ well	A:cO[FH
⏎ wenn	RXXC=EC
⏎ wer	dY>?AHK
⏎ wertstellung	CBDd<CD
⏎ wharf	SN[K?HG
⏎ what	?STVY;N
⏎ what's	L:]K[LL
⏎ when	:_<_G:P
⏎ who	HY?I@CZ
⏎ why	8BUAdE[
⏎ wie	5PBRfOU
⏎ wien	PDJ:VFV
⏎ wij	JW>CWJQ
⏎ wilt	hFXC=F>
⏎ winter	N+@1W_U
⏎ wir	OL,NS5a
⏎ wird	=7NZ_;:
⏎ with	N=JQdS;
⏎ withdrawal	a8S:IBX
⏎ without	eN>@;IR
⏎ wo	96?=>>n
⏎ wordt	+Daac:&
⏎ work	HITBI=c
⏎ worker	?^FW:FH
⏎ would	^NOY<G?
⏎ x	D%G]X2Y
⏎ y	59VMQcM
⏎ ya	EQF@TCZ
⏎ you	WE5KY@[
⏎ you'll	:C8lC4U
⏎ you're	aKUO::Q
⏎ you've	?c9QK@L
⏎ your	PYIUH-X
⏎ zaal	NCF@?Da
⏎ zahlbar	]88OMI6
⏎ zahlen	jEDA?EC
⏎ zahlung	R@DCWMP
⏎ zahlungsart	DE@;dJ@
⏎ zahlungsfrist	[@F:RD:
⏎ zahlungsziel	f1@-R:0
⏎ zeitraum	F6:VP@_
⏎ zinsen	T<L::?e
⏎ zinssatz	=aKCAV?
⏎ zo	=LAACXa
⏎ zoal	6lDJ?L2
⏎ zona	W_HGDJ?
⏎ zone	?aGD=EQ
⏎ zu	T<BEa8H
⏎ zusammen	Q9U:S]7
⏎ zuzahlung	k>BX2@9
⏎ zwei	_WIH<JC
⏎ zwemmen	aKMF@LE
⏎ zwischen	CcGCBGJ
⏎ zzgl	9INEYbJ
⏎ ¤	~O*HF8#
⏎ ª	kMG:A?4
⏎ º	J8@=aAZ
⏎ à	Z[I:X78
⏎ échéance	WgK9C2<
⏎ élève	P]EBWF7
⏎ émise	Q^H@NG?
⏎ établi	AEKKFaF
⏎ último	gF]?'CG
⏎ überweisung	;<>eL:L
⏎ übrigen	WM]J<LC
⏎ ⏎	IRODCAs`,
};
