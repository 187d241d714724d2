// Written by tools/last-days/learn.mjs.
import type { LearntTable } from '../learnt-signs.ts';

export const LETTER_TABLE: LearntTable = {
  scale: 0.05486,
  lines: `!	0G5SU|C
! !	WESVCe"
! .	bKUQA:;
! a	;6J^;ZX
! die	6<F>ea9
! if	AP7@A9i
! il	SQZK=HC
! je	47V?ZA[
! le	=ZOM^LB
! the	a7UPZ?<
! to	hPD=A8D
! uw	C_PIBJ=
! votre	EYP];AB
! we	LLK/,_]
! wir	9XLG^GI
! your	Ya0Cb:8
! ¤	^);RRID
! ⏎	2KMXCqE
%	LBAL4~"
% %	IQMGC_>
% .	KkV94S,
% a	QWEaFD=
% and	ZeBF<=4
% auf	>0:9>o;
% de	X;PB>^>
% en	>PTGG]=
% is	TPNZBI<
% less	=?@DBl:
% mwst	M@VHVGV
% of	WKCTa<7
% off	,295=~"
% on	E:H?>cP
% p	Iha8<K(
% penalty	kKMD@HF
% per	gHPMI=7
% skonto	pDE><4E
% sur	V=;ABf:
% to	G;FAB^Z
% ¤	IP>@C:n
% ⏎	CRLJRb<
.	OS>KZG_
. %	DCNLObK
. .	_KX49?V
. :	F?V?E<e
. ab	4MJOW?_
. account	TGIHaL?
. accru	cJKIBKI
. after	JM_U9CM
. al	Ya>TEI=
. all	?4TOa_@
. alla	JcK><D<
. als	cR@C8Y:
. am	JkNF,@?
. an	S?IHN7]
. and	FP[AJ^<
. ander	Q@ZEUI=
. andernfall	NQbGAI6
. any	YGF1Q7a
. anyth	=aVLEJD
. april	JLBa65T
. aprè	UGZYD=;
. as	kNPGBP4
. ask	b=RJ@a>
. aucun	]D7GbD:
. auf	eG1FKBY
. august	WNC;W?U
. auto	DkCK8E7
. b	YBM[?CO
. balance	3YL:pG5
. because	X6R>^IV
. bei	a:Z@*;a
. bel	=eKKFK@
. bent	IEOF9Ia
. bij	b8WE6JP
. bis	^ILJVD-
. bitte	:@P%^_a
. book	E^@@9^J
. both	aGHCILS
. box	R=FSKKa
. bring	[-:VM9[
. btw	OBcW5LC
. by	XNC=R4V
. c	RUJ[0FN
. c'est	RXI@SS?
. call	JhD<4VE
. can	cL=23=W
. can't	a6E@AHZ
. cancel	PUWE=O?
. cash	h=F:8Z1
. ce	Y<KIRVD
. cette	TRNV@KD
. check	P8AYD=Z
. chequ	cHLIBKO
. chi	VWY?JC,
. choose	DhBEC;>
. ci	VN@X7HY
. claim	A6afDI7
. come	?0FLZ*j
. como	>YTEAJR
. complaint	@HaKZN>
. could	x3?.42J
. d	VIO:HCU
. da	YQST:A8
. daarna	DWZZ@??
. daarom	aAG@?Z>
. dal	NOVDTG@
. damit	OWH=_D5
. danach	OVVD9RF
. danke	<XSH]K=
. das	A[LSL=N
. date	P8SUKIT
. de	ETKEX>[
. december	TCNXBT?
. den	=Y=;@Wb
. deposit	DCKCMGa
. der	E-DMVBk
. deshalb	]AQS;KH
. despué	EObHFL:
. dezember	TIEe?G?
. di	JTNJYM@
. dial	?JE_85T
. die	>aLZZF/
. diese	OTQS9FK
. dit	H?WZ@LU
. dlamini	W=UMZMF
. do	BbL4Ec=
. doe	>NfG9F@
. don't	1EXZR?a
. dopo	DNc=0FP
. du	:aKaM@6
. due	ZBKBY>5
. e	haG:0AE
. each	QYDZBL@
. een	]>_RBJ7
. ein	U^K=RH2
. eine	@mCLRG9
. either	5OVKJH]
. el	MKMHbEH
. elle	M3XH[AU
. en	ZCX>?DZ
. ends	AADH@f9
. ensuite	UNVIRJ>
. er	WW9:B@g
. es	;Ka:fD,
. este	<JaIXH<
. et	_5VE;JT
. f	Nb9GLJ?
. fall	5XWKVL>
. februar	IFO_AX>
. fees	R9UDaG9
. fill	TC@CEEa
. fin	IVUIEH?
. first	a/QQPLC
. for	PMUMIW?
. free	=2G9YRX
. from	SVW9=0^
. für	^V^L+G4
. g	J?LHZKX
. geen	RMPGTX5
. geht	c5[A>I=
. get	WIJ>;WV
. give	4T5Bg72
. gli	EFKIaKD
. good	>=GIdN@
. graag	bDLLDJD
. gracia	>O@BgEN
. grazie	;CCFiGG
. guest	NMTJZL>
. h	KR;V^K7
. half	qRF94F3
. happy	>GAaV<R
. hasta	>Q>IaDM
. have	PTM:>>[
. he	J8GYIYS
. her	Z@H>HKb
. here's	<;WS]R=
. het	>IJOa@V
. hij	S=JLYMS
. his	.7a?QCd
. hoekstra	A=FW]Y@
. hoor	9aTHDIA
. hören	>aUHFK7
. i	AMY<OaJ
. i'd	kJF:A>?
. i'll	H:P_7;Y
. i'm	MT5kA5)
. i've	@NPMa4T
. ich	b@:WBJ:
. if	LTa<K;R
. ihr	9JIEXZX
. ihre	D1jR[D,
. ik	h7J@MC:
. il	NHFaC>d
. im	AH^IFa;
. in	Y.gFFFL
. interest	aHRM5=O
. is	e:FQBBE
. ist	_V4VOK>
. it	Ef>G;2a
. it'll	.RKaX4M
. it's	[Q@4@@^
. jan	PEROWG9
. januar	L8EIJa^
. je	JM/RqL#
. juli	KaLSCED
. juni	Z[O:CU6
. just	NOLA>Ka
. jänner	R>[MW@C
. keep	=;>+]cP
. kindly	cR]=0?4
. klachten	@R[IVJF
. kowalchuk	PO?PZH3
. kowalczyk	TN@Y:BR
. l'abbonamento	8MOFNJ[
. la	TWI?_@D
. laat	:CVC;Ca
. las	SVPD@KO
. last	bBH:BKR
. leave	H?ZV9<^
. ledna	H?C@bD;
. les	XK^>KKH
. let	?LFH+Nh
. lindqvist	WVF?YC=
. lo	X^:3XP<
. look	QLTa8I8
. los	L=^AKTR
. love	;NPY>E]
. luego	NYNH?KS
. lunch	@>GFIFk
. m	Y2WW;GP
. maak	dO@EAJD
. mahnung	nHBF2KE
. mai	W:K8OPZ
. mail	h]A:8C7
. make	l]@5B90
. me	pG0D9?<
. med	]W@@TGA
. member	X9]IFIM
. merci	K0V5d?E
. miss	SVLKM;G
. mr	X<KCAIa
. mrs	a:BaK<:
. mulhearne	UV=XNC.
. my	Eh746VJ
. möchten	BXVFGK9
. na	KM_JOK>
. nach	GXIW5EX
. ne	=FRJ]UE
. new	FP55fa,
. next	C]B+q32
. nicht	OX?]?F6
. niet	O3V?EUa
. no	1N+5yP[
. nobody	5YFY^AJ
. non	"=EcaR[
. nos	;F]VYNE
. not	F=oU1P;
. noth	'8SVfAW
. nous	ZT3YB>V
. november	[;E[MR=
. number	_MLQAC>
. of	V<EQKCX
. offen	dK@JBLD
. og	K96]DGa
. ohne	aQPC:J@
. oktober	JXFESZ>
. on	=e^D3QH
. once	EaP<WD:
. one	C0J5JmN
. onze	8BXZSKX
. ook	bMFNEOL
. op	LVR<N@N
. opzeggen	aA[D?G5
. or	YDLD;]<
. order	@d@<;a/
. otherwise	]1a8<8T
. our	VGG+_^2
. owner	>JOLYO[
. p	Ra@Q5GM
. paid	LZMDT@F
. para	FXc>7V5
. park	>GDGJ@e
. pas	UL9SWEX
. passé	?ScCHBM
. pay	j0A-%h(
. payment	a<[;=FZ
. pensez	AiBJAK9
. per	]WRX2;%
. pero	aZ8<>IF
. pick	@]BXBO@
. pls	iJB<E@:
. poi	T^RD/@3
. pour	=bK;7[N
. pric	C6]IALa
. price	A:QJ^TN
. pued	HP0IQYa
. puede	gILB7FO
. può	J=<HNJd
. question	<?RG]HX
. quien	TIaL@NG
. r	^PI[=:D
. rate	pC?9<GA
. reed	;OOLdOL
. renew	5{1D/D'
. renewal	D[ZNIL?
. rent	<[YI7IS
. reply	=EUE8bZ
. return	Z:Q;=?f
. ring	MaBN3OP
. rs	cVW4M=/
. s	[J=JSBK
. same	ENSU4C[
. sans	iSE3=Y/
. se	NVPV?PG
. security	>NI<Z_8
. see	1+L:gVM
. send	G0Y:=dW
. september	_;WD5DU
. shall	4TGfPG<
. she	?WQBZIS
. shop	?SHBCJ]
. should	VdHGJ@6
. show	]hJC5I3
. si	O]QZ2FD
. siamo	8QREGa;
. sie	=>Pa_@P
. sin	Ya@IEMC
. since	:LHQ^HP
. sinon	YQ[;CHA
. so	e%2,KEe
. son	NYPDWH>
. sonst	PLaFAF=
. sorry	6DJ_a5Z
. stay	=hQB?E:
. stock	T(OMNQW
. ta	TW7=^=5
. take	RFAVU=M
. te	AO>g[?-
. tell	+WJ2ZMW
. termine	NaUHBK6
. text	I[Q9=_>
. thank	E-EG^Oa
. that	Ci2PCa&
. that's	V9D;bWJ
. the	PT=NYKC
. then	BZdD;A@
. there's	,YMV]<E
. they	SBHOX/X
. they're	ZXFFW>;
. this	7aXL^ED
. those	daH><D0
. ticket	LIP>a=S
. to	ZIU"2_N
. total	R?H_CH<
. traer	a?8@Q<X
. treasurer	ZVL:X;2
. tu	VTG^46J
. u	G4@@aIi
. un	RTY@0UA
. una	b:AMZNH
. und	SBU=SGQ
. under	T[DNRE<
. unit	<dWF?@7
. unles	^FS8:BT
. unser	2COC[aH
. until	WS<C6_L
. up	aRJKDJ=
. use	Pn7.*=?
. ust	X>aGCK?
. v	FIN<_DO
. va	c;PL>MG
. van	PMId>FB
. vat	EFL;SVV
. vencimiento	Y>KGPEG
. visit	@d?<O?Q
. vom	K:M@dE:
. voor	NSGZQJ=
. vos	M<SM]ND
. votre	EP@Kc>Q
. vous	?KJEc@Q
. vraag	[[AJGL?
. w	BZXH>IQ
. want	NeIH@;@
. was	[G@Y=KQ
. we	XTMRO:C
. we'd	OQ5556g
. we'll	A"[^[EX
. we're	F<AUU+a
. we've	]AJ5cV1
. wear	Y7FAC8g
. well	5NGhN>G
. wenn	aKRC49O
. wer	ZRX9/AH
. what's	]YIUBE7
. wie	GCfAI[-
. wil	BXXHAG?
. will	V6[aLF<
. wilt	>_KD>QM
. wir	R;NUFOR
. with	iAFHCED
. without	F]]@>?F
. would	oR@46?6
. x	L?;SXEW
. y	OaP:<CP
. ya	Y9SIWKC
. you	A?FHe-e
. you'd	ENVKB@Z
. you'll	,B.ed5J
. you're	D_MPJ;J
. your	A[+WhAA
. ze	fY:FALA
. zij	URNERK>
. zonder	VYaG7E4
. zorg	][F?ML<
. zu	^@>>ZBO
. ¤	i9DLaG,
. à	]DgE5F4
. è	aF;G@Ka
. ⏎	cL<WEJX
:	^N@JQ=X
: %	FAU;2fI
: .	f1P3HP?
: :	.0M*;3{
: a	NK?8LNd
: all	9ENZQF^
: am	F9[1^?Y
: and	<9UaFGV
: annual	9?UF^M]
: apr	C=KCaKT
: april	1;aaK7]
: august	7NAC<Ml
: bank	J[KZHL=
: bis	RZP:I=M
: biscuit	^YTE>G7
: bonifico	fLFL<OL
: c	XP=D2Ja
: c'est	CP>JCYa
: chf	M>]Z;A>
: d	I]I:[@B
: da	aFNW<KC
: dagen	HPD^:X<
: dal	kDO?7IE
: das	GUbA6C6
: date	=]EEOIR
: days	mVUD*:5
: de	_NR5K:E
: dear	:WL?dG8
: dec	^8HS>:R
: december	CJBcCUL
: del	CQP_UA-
: der	aNUG=M:
: die	FOdF8GL
: dr	79GRHEg
: du	BIaFKHP
: due	.CU>kLa
: e	>XO@;Ga
: el	=S^>^G1
: en	W8XINLP
: er	9[bJ@L;
: eur	f1=Q>?U
: euro	b[@J0;3
: familie	=YXXTC7
: feb	a@42<ZY
: february	b5Q^+DN
: flat	?ZCX@KN
: fr	S@LEBIZ
: from	3rEE+EU
: février	GHSNV=H
: g	@aIJTV<
: gb	8cDCXF9
: hasta	PYTG<F@
: hi	SI7N]6J
: hora	>cBE8DU
: hr	I=HXBIb
: hrs	6LVHSD]
: i	@9O_VBO
: if	A7dIbI:
: ihr	GLcS=GD
: il	aHNRJK@
: in	a?MELIN
: information	?ZSNXM@
: invoice	VEJIUE>
: it	8@V_C]F
: j	L]LOF>J
: jan	^]>ODM0
: januari	I;=NXZN
: january	UJAJH6]
: jour	[@ZL>TD
: july	=IFLUGa
: june	@fD.DCX
: ksh	WXHAZD4
: kwh	hHEDMM7
: la	TT@Y4VN
: le	HQNWXJ=
: m	Ad>6W@Q
: maart	XJ_8CC8
: mar	9HAIS^R
: march	7XO.@%k
: marcu	M<[XBKR
: may	PA=<E>k
: mme	_SKN:?P
: month	;MaG?DV
: mr	BF4MY2a
: mrs	N>HI^WL
: ms	WS_<2BP
: must	Z_MOIN=
: n	Me8MLD@
: net	lMOJAOE
: nil	1RIWf@>
: no	Wj-U/9R
: non	YVBHTJ9
: none	42?=aRd
: not	fa>I9L7
: november	;jDIUG2
: oct	a[G:NB6
: october	CaAK7?N
: off	BgCK=DN
: on	[bD9':O
: one	A[RHN_<
: p	0IaR=Da
: page	=JNBFJc
: paid	AIM;cMO
: passport	DMLF=Ma
: payment	mAL=2CN
: payroll	DQIRUL?
: please	M=?IeJQ
: pln	a=HAPK8
: pm	FJY6c,O
: r	TNGVN2?
: re	=6LPoF5
: recibo	^G?KSNF
: remedio	;OQHWKW
: rs	UV<^M;6
: rue	7QRE]L]
: s	JQF7IEa
: saturday	Z=@?d9<
: se	DMF:N?_
: see	^ZK;LD;
: september	AcG9ADX
: si	OOaK@H>
: sie	AR:]aK@
: smt	KCDOCKa
: su	^=@9W[3
: t	@_RQQ?D
: tage	lHGA7HH
: ten	HJDAd>D
: th	[aJBWG/
: the	f[WA:5>
: tu	5^XJ<D=
: u	LS=VNZD
: uhr	T:D?(Hl
: un	QYFTNT5
: unit	LQQK[L?
: uw	E?aVHJQ
: vendredi	PAXF@HV
: votre	@Tb,?XR
: vous	3TH?aGU
: we	CTaTLR3
: we'll	8MZDbKA
: with	HAGDBDa
: x	_:CA7B]
: y	F?II>Kf
: yes	dALKAKX
: you	AP97WaX
: your	8gK@_J;
: ¤	QNCk^%0
: à	JNUEZJ;
: ⏎	FK=HW>j
;	YQ]DU9D
; a	]>]L>L9
; after	RI[T<AP
; de	EUaJOL=
; der	N=XIBNY
; el	;O[MENU
; es	GMfG<M@
; if	GfWG@K3
; il	WATYBM@
; it	B<Uh;>L
; la	QTJ?^J7
; no	ZY9HCMY
; otherwise	aJ[CGB5
; se	P<jLDN:
; si	JaDJSLB
; the	H^NKa<"
; we	;2fEZGX
; you	K@=W]DO
?	aEl.2b>
? ask	aGR@XG<
? call	R-[RICX
? cancel	B_YE<<:
? dan	PXN8MVG
? dann	3SX:ZU@
? even	RL]KDJ?
? geef	TFSY?LH
? if	aVVJDJ<
? la	a^<JBHG
? laat	:UQ[MCE
? le	X[SB9IE
? let	5OcBCCP
? meld	MEaNGNH
? no	6Hh<]]-
? reply	KCU@W@Q
? ring	WZPDEC=
? switch	1SfF9:Q
? tell	IAYBY=W
? thank	jIMJ6CB
? the	]N?B:RN
? then	IMNFa?P
? un	7N_HVC5
? we	f>I@3a6
? we'll	X_HG=M<
? yes	7WOFEYK
? you	NKLRR?T
? your	DeQJJA8
? ⏎	C7L7K~C
a	DQFFLaX
a %	bBHC?X;
a .	QbBARCG
a :	U7KJD;[
a bill	'DOSIaf
a bit	MHHWP>X
a c	LE5X_5I
a call	_aU9891
a card	u98:):]
a casa	=HNa>Z@
a case	<7F>=n9
a certificate	M>KHIKd
a chara	ShEU;B,
a charge	^:dA<EE
a check	NH7iCGG
a cheque	VH?p'7%
a chi	R?SIA_;
a claim	8cM8U<G
a close	KhKFJB;
a collection	mFKF?L;
a computer	?[NI^I:
a copy	=CV_<AV
a courtesy	==a@XWS
a credit	<XE_V@.
a current	Ar>MHJ5
a day	FRHY@OR
a de	<aWIQL:
a different	GM]:aFM
a direct	T@M=]G2
a due	DTMH^M@
a febbraio	MGaIDKE
a fee	@cA?:RS
a few	RMY;VLI
a final	S_FU5L:
a fine	cI<IGML
a finger	Z0aB]B7
a first	EGG_@BT
a fixed	WVUIEK:
a fortnight	TUT5V8J
a free	NW=<N]0
a fresh	;gE9IBR
a friend	8K@?ac2
a full	<^C@<P]
a further	HSj>SD+
a gap	[C<K_E7
a good	[?ZZA:K
a grace	J9eLFLB
a h	TWRIEL=
a head	aIJ9VU,
a la	UJTIT8H
a las	RLSDJ>X
a late	O]IIRF>
a list	EDL@ILf
a little	<KDR3a[
a look	8]@CYQK
a los	J<HDWJa
a medical	9dKD^E;
a meno	R4gI8J;
a metà	aYAB==U
a mezzo	G;hLHNF
a month	+^a@SSC
a month's	A9GJAGe
a más	Y7aU2BF
a name	9>JFEUc
a new	MrE<*=M
a notice	aYFKHKB
a pagar	e?Q>1ER
a paid	8RbHWH@
a partir	JJPQZU<
a partire	@bHMHNE
a payment	[4E;S@X
a penalty	lXSA5<4
a penny	SaMFD;;
a photo	TBF@A?e
a place	g?722-a
a plan	QTYH>R8
a posto	-A;GoIA
a prepayment	l;KGC>;
a questa	<SYZ9HD
a quick	<fZF>A7
a r	V:TVQHB
a rate	bJMKELI
a read	[BI@aJ>
a refund	9EC+eYV
a restrict	aKKLIMD
a review	^TDD4@P
a s	Z?OGRHP
a second	aBAR9aG
a service	;M[JEKT
a short	;MHYE>]
a sign	^<QFD?X
a single	?g;EaN;
a small	cV=78J=
a special	XXDOEE?
a statement	P@CZCKU
a student	SIFE>G_
a su	*^QZ]G>
a suo	SGFd>CO
a tax	R@K>?aT
a tempo	PG;IXKY
a thing	9UVWTHD
a ticket	aYKHB?D
a todo	TD<^MF:
a tu	C>aBVDP
a u	aICINLD
a un	@ZSFIHR
a usted	ODaIELF
a v	>^]M@LA
a valid	NbJNKI?
a vroom	O>H@K[S
a wait	CYSZJK=
a warrant	lAJD8@G
a year	*Pp:QL>
a ¤	A9]VPa:
a été	J;*X_?a
a ⏎	PQI0K:]
aan	IOX_<FJ
aan :	GLUa?GK
aan bij	a[ALBME
aan de	SFM;NOY
aan euro	CSYLEL>
aan het	Q?LHYJS
aan je	@G@aUIG
aan ons	]>Z?EKU
aan vast	P3]FCUO
aangetekend	SYHH>LS
aangetekende	ROYJLK=
aangetekende brief	aQPLCM?
aanman	Z@>AaK=
aanslag	XDM5ZBA
aanvraag	?JIX?>]
ab	VLO"AJ]
ab .	BHl:OHH
ab :	)SA;h;S
ab dem	DZKFO<S
ab uhr	=,@60Sk
ab und	HJUI;HX
ab ¤	8>D>:k<
ab ⏎	dF7297;
abajo	dELJCKD
abara	O?LY;Fa
abbey	N@FRGG]
abbiamo	U-7SU@_
abbonamento	HNT=WU1
abbraccio	L4a>QFQ
abbuchung	eMS86<I
abbuchung :	ZYMA<IH
abbuchung ⏎	_OQHAC>
aber	g7QD[9A
abernathy	]QA@ODO
abernethy	M@Qb>GA
abgeben	[O596;]
abgebucht	2OS0c?]
abgebucht .	26B9fGd
abgegeben	=0?U<=d
abgelesen	RF4HcMB
ablauf	HaFAU>C
ablauf .	ALdKJN@
ablauf der	R;QF>L]
ablauf gekündigt	QLaOLO=
able	Za;M1P7
able to	Za;M1P7
ablesung	P>Sa3HR
abmeldung	AS6[ZLY
abn	R@XOUJ;
abn ⏎	R@XOUJ;
abo	RQ^MHC6
abo bis	HFeOKN=
abo läuft	O?aYDOE
abogada	aC@MBOX
abona	lC8@AD@
abonado	E^J=aJ:
abonar	c@@6Aa;
abone	cIDE;GV
abonnement	McX2C5F
abonnement est	>O^HMDL
abonnement loopt	HXOLQM<
abonnement se	B]TJDK<
abonné	RRaC=GQ
abono	I[GZ:4O
abono joven	?n4CBB:
about	#VAMS=s
about .	[AKR@aH
about a	FZWC?>Q
about february	5=K<f>_
about it	U=CURDL
about march	?>YVDWR
about our	lILCDM<
about ten	T>NHIM^
about the	+FEcH4i
about to	-]FT=7Q
about your	CmUS@;#
about ¤	AZ:BGGa
above	_[E%@VC
above .	_HTJ@KP
above the	WGB8;VX
abrazo	9UP:Y=X
abrazo ⏎	8OPCaEQ
abre	OPXHOI;
abrechnung	XM4[G>D
abrechnungszeitraum	Y@:UWH;
abril .	QTWKJM>
abroad	8Y_W>T>
abschlag	S;I?aG7
abschlag beträgt	bB?EOK?
abschläge	UE?@aGB
abschnitt	LHE=?>c
abzug	mCJM3:?
abzug .	aMIKGKL
abzug bis	oJH?<AC
abzüglich	YFEIX@L
ac	ZFL=EE]
acaba	>]T;S>.
acaba el	C[X<;?2
acacia	9PY>8aL
academia	_9<WB[:
academic	K4=[9Aa
academic year	M;>a;FS
academy	aODV@?D
academy ⏎	QCLaHF?
acc	a:D9V?D
accept	N%Si^@B
accept .	OJXc:H>
accept it	J=ERD>b
accept this	8JG?RaS
accept your	>:?ZeG:
accept ¤	kGKB>BD
accept ⏎	IDKXWE@
acces	RiL8O61
acces to	XSTAUH9
accident	J3LWOaV
accolta	R9@^NF9
acconti	^DE<SJF
accord	NJGE9Ha
account	M5Bad=H
account .	C]=_a(0
account :	G;MWSCU
account and	3@KNaaM
account are	<YVa:@D
account as	X9DaJKF
account balance	5?J"uFD
account before	ZKXB<V:
account by	fH6t"/"
account clos	C>JVcG@
account ending	L?VYMGI
account for	_M;0M>P
account goes	iDM>?L>
account holder	S?L@;Gf
account is	J,9CrO;
account number	VIF,"Gq
account of	F:J1_=]
account on	A7JZkM.
account statement	EBGE;Kd
account that	>^A_AH?
account to	q:H?7B<
account up	dEFRIK>
account within	LJKXSL@
account ¤	oGJG=F4
account ⏎	MEPB;1n
accreditato	7BAl=J<
accredito	6CDb0@]
accru	aBHP6FT
acct	_1:>a:1
ach	;A_Q=L^
achebe	NSTKX;F
achebe ⏎	U<K=ZFY
achieng	a=G<GXI
acht weken	;QNUZIT
acht wochen	UUIKWK>
achterberg	HhD?DS3
achterberg ⏎	JcHNIA<
acknowledgement	@JK@aL]
acompte	lB@U):9
acorn	Q6@LT6[
acorn nursery	B?D<aCa
acquitter	iJKC?JJ
acre	WgH=<H9
acros	[;FAAa=
act .	U<HK_NE
act for	A=KA=_]
acte	IVC[CW>
action	A1LWbGY
action is	@GD@YI^
action ⏎	=ELPDMc
activa	@OUKVKU
active	?gHEOA3
activity	G>D<GPa
actual	TRSX+EQ
actual ¤	a>EIAKW
acuerdo	aBULNL?
ad	La@?NMP
add	uI@;5T7
add a	F=GWEd;
add ¤	jCB?M@A
addebitata	;?fKSLH
addebiti	@TCDLG[
addebito	.A^;mE4
addebito diretto	F@FCaLE
addebito in	8TTJaKC
added	cAGUD?L
added .	hKMI=II
added to	eDMQ8FD
addition	HGM@INa
additional	]EB;ZCA
addres	*a+DJ_a
addres .	=IEG_GU
adesso	Q>eJEM>
adeyemi	<QKQbJJ
adhérent	JB=Q_W@
adhésion	G@^JULA
adicional	a?VLSO@
adicional .	V?WNVOB
adjust	;-KXd;P
adjustment	@>NKeFN
adjustment ⏎	@JWJ[OU
admin	^@ALRF@
administración	S6S=aFJ
administración :	CH@GeKQ
administrador	aFTENL?
administratie	ZNLGQG=
administration	A=R>?Ye
administrator	REQ[;EG
admission	S/?8NPa
admit	SaA<86N
admitt	E8HCaBa
adresse	OLWAaF:
adult	<f4TGIO
adult ⏎	>XGP@RP
advance	YP]WA39
advance .	@FfNGMA
advance on	FcEDWH:
advice	1RJv16F
advice ⏎	(LNv*=I
advis that	U@TJGMZ
advise	IaIB<GG
adviser	IXGFUU?
af	CWN=f:@
af .	PMQ>QBW
af op	IfD@Q@5
af te	I>VL[LB
afbetalingsplan	gHAMENJ
afdel	BQZSYI;
affect	?/8<<Bt
affect .	65D>?Go
afgelopen	9aPVAG>
afgeschreven	d4NC8HV
afraid	IWbU9G6
african	ZMKV?NG
afschrijv	/Eh>aCN
afspraak	8RJFaFV
after	caJ77OD
after .	LRG<FOY
after april	K[U?=;S
after days	A6abCJO
after december	YJHS<].
after due	hJMC@NA
after easter	IX[JRG9
after february	H^?>?UT
after it	aTHFBMF
after january	TGF<0h+
after march	]_62MT9
after that	RdU?*CM
after this	]IY>GQA
after which	SaJDQJ;
after year	;aOG;ZJ
after you	CKaZ=I8
after your	WHNRR>R
after ¤	aNNIHME
after ⏎	G_B<TY)
afternoon	GPG9O=]
afterward	MV3>9Ia
afterward .	QC@C?>e
afvalstoffenheff	IGE8dHB
ag	WF;TSNT
ag ⏎	UO=OVRM
again	MTM<Q/_
again .	KZ^QOA6
again before	7cLAaJC
again by	:=@PRGe
again from	>:H=8Qi
again on	OWG@LHQ
against	XSO7QKI
against the	2YVFCMa
age	A?I<@Sp
agencia	UI?]@KB
agency	LPCTM5T
agency .	hDJBPL4
agency ⏎	CUHVQ9K
agenda	POUH=WK
agenda :	^USKCK:
agent	HHEMSe1
agenzia	bSFHCF;
agm	bDIHA8R
agm on	^N:PO?K
ago	DkAFC=A
agosto	GP_LPL7
agosto .	K?iNJN?
agre	QS8e-%S
agre .	0JBUPDb
agre to	OZIM5@V
agree	iGDP4PD
agreement	5iU:M/P
agreement .	_I[FGM=
agreement has	E>aC_OE
agreement is	DTV?aJ6
agreement no	@UJCAH[
agreement ⏎	?gC,73a
agréer madame	;WLHSMX
agua	R?VURH:
ahead	RJY@LAU
ahead .	7PXQTJS
ahead of	P2aARFa
ahmed	B_EJFX6
ahorro	X;L^?LA
ahí	JWQ@VB<
aid	IW=BW9V
aid at	KqKKIB0
aids	BaIFQS9
ailleur	@cOKJI?
ainsi	N@UNIXH
air	MWD8MLR
aircon	]ZUF=J;
aire	G=TBWHU
airport	7NHVaJG
akela	gH@?<>K
aktenzeichen	:CDVY@V
al aprile	_a>I<F?
al betaald	^Y<S=KD
al cliente	<WXJAMU
al de	LVCX0[L
al dicembre	DRKaUK>
al día	Y<?FWKV
al febbraio	?VYC5X:
al gennaio	VZFCPH=
al giugno	MWPFPG5
al marzo	MHP?E?]
al meno	@UNNKNW
al mes	5eQA><:
al mese	=U^A9W9
al numero	72WHcJ:
al più	B:aWMLB
alarm	>eP-J2K
alarm monitor	JXUGHK:
alarm ⏎	CNMA<@_
alcuna	7a>HSL[
alder	gDOA6?Y
aldou	^WLQ@E<
alert	AAGFVc<
alguien	R5PY:K_
alguna	?<aMFOY
all	)GBRaYU
all .	QG>L?1d
all at	QJMX]=)
all day	;QJGC?_
all in	[>aJFI=
all member	J@I=UF]
all of	I/TXDFa
all paid	2aBXP=I
all set	E9M>>He
all staff	9^>_=BH
all your	EL;/dXA
alla	GeD<59[
alla scadenza	7ZMJaMC
alle	FPU<HDb
alle .	<[V?3>_
alle stesse	ECfOLO@
allegati	jBG:;JD
allegato	rJA67CN
allegato .	gLCHGGK
allein	AaKKHJ?
allemaal	cT=MGJ@
allen	^9]DMJ7
allo	SG89R>Y
allora	=ZRLAMS
allotment	WR[1H=L
allotment society	:b?GTGF
allotment ⏎	LKEJ9Jb
allow	Ib>b54K
allowance	EKOrG<#
allowance ⏎	L?J]WE8
almacén	R6J>RH[
almendro	S=KE<I_
almeno	H>nHII@
almost	8l=7_A4
along	UaRZ2K.
along with	MZO]8G8
alor	LW[E;I@
alquiler	LXPE7K^
already	F<6WPQa
already paid	_SFX2DE
als	ZN]L8N=
als de	Z:W[=K=
als je	?RWJEIT
als tage	TCK^>NG
als u	JNhP?C(
also	t8ZOI00
also bis	aTU=<E:
also nicht	KR5^WMF
alta	HSaG=K;
alte	U[IOOG7
alten	8ISGBCa
alter	DWK@VJS
altijd	].aJ;KO
alto	PAKFBJa
altogether	k;ZG8C8
altri	@QZJL9O
altri dodici	D:hLJMA
altri mesi	8[[E:C@
altrimenti	bDKAUA0
altrimenti il	[T@IUJA
altro	1P_SQDK
altro anno	:8uI=J:
alumna	=EJ[XJX
alway	DD^VD7[
alway .	N1]SH?Z
am	:TCMEAj
am :	<hI75=H
am and	;AQ<>@l
am dienstag	88SBB[[
am in	<<XGHJc
am montag	QTYJEL?
am on	B]:9H[S
am pleas	<VLQNFU
am pm	TTKa=C<
am samstag	GKXG]H:
am to	C1?J:Km
am um	aW6O2BP
am und	]YIB>FA
am von	@6S7fRN
am ¤	LLM@cLK
am ⏎	Mj43D6H
amalgamat	X=D4a6K
amend	>EeHILO
amende	LFUC@[>
amende minorée	cIFJEAD
america ⏎	McNNMM=
amica	OP<XVB<
amici	5PPDDXX
amis	V:RYK=?
amount	CBMoWB>
amount :	0LaZR<U
amount by	h?KR6D<
amount due	QDG[SB>
amount is	=DGUeI7
amount of	OLQ[JK@
amount payable	SaLMKJ-
amount receiv	5GM=nJ?
amount rs	WWJHSH:
amount will	DJLYaJ;
amount you	GIO9cKJ
amount ¤	I<B]P8R
amount ⏎	]6@Y6PR
amparo	9g>NPGH
amt	]8QZ*Y5
amtsgericht	Z>DNSAM
an .	OOTXa6*
an :	=DO=S?c
an account	S[;:<a=
an alle	?bPC=DB
an au	E:JJcNI
an dem	Q:_UPK?
an den	H5EP_JW
an der	ZMJLL>O
an die	UT2<[8a
an end	OUNIK8O
an entry	L?NMNNa
an envelope	cLHaDH2
an hour	:=CS5^^
an offence	@fPIDCH
an sie	4>Nm?B@
anbei	bLG>JGN
anche	=R^IJUF
ancora	YGBMa>)
ancora fino	H:HJcK>
and	LT>BJZa
and .	V,UPL7Y
and addres	G@KGHHb
and after	>]YDF]4
and again	Q:RAaC:
and all	?CPa_5B
and am	DFO@@Dd
and any	dH@FHHC
and april	]AA@3TX
and as	>Y^MCM:
and back	L:H@PXW
and benefit	;DHJLHc
and bring	CaNB39X
and by	QaJIBT>
and can	[=KCDO_
and come	aCI9S=S
and cost	J;aWN;Q
and december	L.PMP6g
and don't	Y5MEXU3
and ends	;l9FXD9
and february	%B93Qbg
and final	WSCQU@?
and for	6V9ERHa
and get	8BA-3tL
and go	Z?OBaJ:
and has	e>TC<HM
and have	bS7G5QK
and i	[DOZ7;K
and i'd	GYYY<G=
and i'll	S2LhLV1
and i'm	jIE>AE9
and if	Z8TAa>8
and includ	T__4;H/
and interest	f^R66D3
and is	_9jR%5O
and it'll	?G[TE^7
and it's	PaVP;J2
and january	O*<P2Wc
and june	83cGeK7
and keep	KOWD?_?
and last	Jb<H@LL
and let	?YRVKIO
and look	W>RHHXI
and mail	IgHE;FE
and march	61O'STv
and may	Z9WBAaJ
and mr	aUE03:S
and mrs	<[BKYJK
and must	ISG[IZ5
and need	a5S8;?f
and never	gULF:I?
and no	NcL2RC<
and not	W^H973Q
and noth	UB>R_;L
and november	T9LPYDR
and on	O>=[.>_
and only	J9R[Y@Q
and open	L?II>Ef
and other	D<WKJLc
and our	aGJDBLT
and paid	;EKHiHG
and pay	[CN.+dA
and pm	AHTIIHa
and remov	YJLISH@
and renew	G/gM@KJ
and reopen	;=[DUX]
and return	UU8>>SX
and runs	5fWFQK6
and send	A_@7S:V
and shall	:N[YAJR
and should	3<JvM79
and so	YbHPQ=&
and take	FaNaNO%
and tax	BGLEJIb
and tell	7N?UR>]
and that	PEV=W:X
and that's	;aFSa:%
and the	WV@INJG
and then	T_H/T.M
and there	?>HJ]@X
and there's	D=Q@JSb
and this	]>FLTLL
and two	G_SBYF:
and we	VW]PDG7
and we'd	Vh=E;N9
and we'll	K7MC)wG
and we're	9<V_>Ea
and will	%;Xe_MT
and would	h<FRFI<
and you	ZX;ESX5
and you'd	PaQA@AM
and you'll	BSa<.Da
and you're	KR_]/:D
and your	N^5.aDH
and ¤	a?]bD<5
and ⏎	iIC8G8K
ander	[H[8S;4
ander wordt	K<jH@L=
andere	RHJ>]BP
anderen	S12;aXW
andernfall	YZ]=<@2
androhung	iJ@IDOK
androhung der	eKDIGOL
andré	T>HEOJa
angabe	QABAFHa
angaben	ME;DaMY
angebot	1LC9:iX
angekommen	HLJXZE;
angekommen .	QN8ZTG@
anger	?IJGUD[
anil	QWI<V@K
animal	ZbI8+5K
anja	UP@YXI7
anke	aZ?Y"7R
ankündigung	bIHLCOL
anlage	SZFU@NG
anmeldung	=;a=Z^8
anneli	af1C@BE
anneli ⏎	QaAQN;C
anni .	>QOQVVO
anni e	J@cNJNJ
annika	JZG;<2a
annika ⏎	aUJW?CB
anniversary	T]ONIM;
anno	H@aFRHF
anno .	NKVAWF:
anno e	MTMI@LX
anno in	NSNZ<MF
annual	DNF2SFg
annual assessment	gKMGAK=
annual fee	d/G5WY*
annual general	;NZCFK^
annual meet	F8A9K@j
annual multi	AaTMLJ<
annual pass	IdYD=;:
annual premium	TLHD<L[
annual service	IOOI]L?
annual statement	=FJ83Km
annual travel	?L=KAXZ
annuale	JIaIKI<
annuel	ZRPFMI@
annuelle	LWSHWH2
annuelle :	JDcMINI
annulation	<=CHOPa
annulé	F7]FaE9
annulée	4AAFo?9
année	X7UNAJV
année .	MPaKUJ5
année et	@NYJHLU
another	=ai;T48
another month	@LeKDJ8
another season	>aXLGKB
another twelve	K8gKIL=
another year	PIe<G:D
another ¤	dPGHEH?
anruf	?TaDBJ<
ans	PV>]=YG
ans .	DLLaQW4
anschlus	TXEHNa9
ansonsten	A<dC@_;
answer	@DOJ4Qf
answer within	HQ]OLO>
ante	VVRN'KN
ante .	VC?=UB^
ante de	fLYN*G6
ante del	TKPQ*PP
anteil	O=SEaG8
anterior	SRQ>VR-
anterior .	aBQDMI=
anticipación	NQ_F=G7
anticipación .	MXSHDG>
anticipación a	=FhOMOH
anticipo	RNeI8JA
antrag	;O=[F:_
antrag auf	:f8UWC3
anträge	@AKFFBc
antwoord	W@CC?@^
anual	[5a?LD?
anualidad	<MaMGNV
any	6LE:UmO
any branch	rJFA8<4
any more	;KF;]>_
any of	<SKXWXE
any post	__DB4G@
any time	DJO/QZS
anybody	Aq>S2<O
anyone	M=CNBfL
anyone who	F1LT?^V
anyth	HJ=QXAX
anyth .	1-EHaCj
anyth and	E7?b=N_
anyway	IaTIAP=
anzahlung	x15N*01
aoife	WHa@MG@
août	JXQTQ=3
aparte	W@RFSJC
apartment	@XVCMVH
apartment ⏎	OMaF@GM
aperti	NVBL?_@
apologi	:ELaVHR
apotheke	EJ?R@YP
app	[I[RDJ?
app .	BOab:N?
appareil	>aNJ?FT
appartement	aM68[=9
appeal	;K<"jPW
appear	T+E6YR^
appear on	]8R<]A3
appel	hGH=JH=
appel de	mJ??@I>
appli	C_UDQa5
appli .	YL93>aI
appli for	YDK[@CQ
appli to	VML?L_8
applianc	AHFA4[]
appliance	;d>@^C9
applicable	ZXLMMK@
applicant	+>Da1Lp
applicant :	6=Fb1=f
application	DS>M*Ki
application for	k@J0EED
apply	DUSK4^D
apply .	-:bVMa>
apply again	aHB@?IX
apply for	PZTT03@
apply from	Q=CCMaV
appoint	8=WJIEh
appoint my	;@JJIEi
appointment	95C2%T|
appointment .	B@KHEGd
appointment is	EFEHEEa
appointment on	@;MG:Hi
appointment ⏎	HBHKHKa
approv	5?AuKPF
approv .	A7CVDaa
approv on	VQIT?IM
approv ¤	8DLj:B;
approv ⏎	6LElS6;
approval	H^DSNX7
approve	TMHE@Fa
appuntamento	PXRL?MB
apr	U59FEWc
apr .	5JJ[OA[
apr jun	gBHAFG;
apr ¤	ZHJXGC?
apr ⏎	TQ@4WPH
apre	>R_L?JD
apreciada	O=UW=LU
april	DPQPA6f
april .	1W^PH9X
april :	*CG7oGc
april ;	d:IEDZD
april and	>:O/jZG
april at	?9XJMMf
april en	OSOKXL;
april if	:IVKGO]
april in	<6XEIYZ
april to	5;BX:Vj
april und	>RZKHLN
april your	CK]U4CQ
april ¤	X4LUG:O
april ⏎	9H[V.7i
aprile	E[T;<TH
aprile .	BZXC2CL
aprile ⏎	GJPBR]>
aprobó	XD@CVIP
aprè	a]QLIL"
aprè la	cISM?KF
aprè le	9iO@MB3
apt	JRP?SKV
aquarium	QFB;SIW
aquarium .	QIK<EIX
aquí	ZJW?3Z8
aquí .	^R>E=a=
arbeitsprei	J]Q98@Q
arbeitsvertrag	=j;<@HE
are	VWLA?HW
are .	J?VQL>[
are a	HQ@=?]R
are at	9]KIK[S
are chang	AH]?<Ea
are clos	I^WU?G7
are due	X2BQ%2i
are entitl	8XKUDKY
are free	1ZNC<>a
are given	X@EAaBK
are giving	9LEHVKW
are going	<UHHIc9
are hereby	a9KI?IS
are in	M0NaaA=
are includ	GPGA^V>
are kept	SUNE@<T
are no	9Z:7b9S
are not	GGVP_2M
are now	^>aDBEJ
are on	Y/T6WHW
are over	FdE>X=:
are paid	WSE?T@L
are payable	V<PR4=Q
are ready	QQI9V;W
are requir	SPDY9AP
are review	DGaOYO>
are send	98Sc>WH
are sorry	9SKO[JJ
are still	ALWM_Z-
are the	?8[a@Ea
are to	IFXh6D>
are up	Tl@L@J8
are you	7UCH=d:
are your	XAY=NHU
are ¤	r>?3YL.
area	5KTT,_^
aren't	L^ACX=H
arequipa	QEVQ;LV
arequipa de	?MZIGNR
arequipa ⏎	UKKR=MX
around	5BOGWEh
around .	XPSL@ES
arrang	aR>4<AW
arrange	Hc?CPEN
arrangement	TD?A_U1
arrear	g%E[T<%
arrear of	B@MOfI?
arrear ⏎	fKLCBLB
arrendamiento	D[PJRM?
arrest	>?HFDbT
arriba	FWPF6WO
arriendo	KVXG@I9
arriv	7COlN#T
arriv by	I>GT5B]
arriv on	6Q8YX8O
arriva	GLYU9ET
arrival	;3EY06m
arrivata	:<SKdL@
arrive	FaDV@PH
arrive by	Q7Dd8@4
arrive à	AbMA=DR
arriverà	F<DYVJ[
arrivé	:BNa]J>
arrivée	F8@OHU^
arrêter	RHbT6@;
art	PPZ?BCP
art .	WP[EJH:
artikel	G>TU>^?
artículo	=UXKQKF
as	W3EGh:X
as a	D;QQeIG
as agre	NV?VC>M
as alway	G*d]FBW
as at	D:E/2?p
as before	N+C6j;X
as ever	A=]MGF_
as it	U.HYM:Z
as long	EIW9X4_
as much	@aJIAFP
as normal	B<FAMLf
as of	S>W5_V;
as on	@@LEaKV
as per	]IV6V>A
as request	L4?8pE6
as soon	QGWE<YO
as the	ZQPX>Z/
as usual	R:;T@@d
as we	UTTR,<P
as well	R2]b>X:
as you	H99PgJQ
as you've	KDCGaF>
as ⏎	iCJ5-DV
ascensor	[:L8aC0
asegurado	G9gLQKC
aseguradora	=bEX>H?
ash	_EJC<TP
ashdown	?[GPPAS
ashgrove	b<DN;?W
ashworth	=eHL<]3
ashworth ⏎	BgHRBK<
aside	B5@RQU_
ask	YUNVBI;
ask for	pJKG(I>
ask the	QZEX@I;
ask us	G;RQUAX
ask your	^XNEEV@
asked	D0O:q(_
asked .	TO@DZBF
asked for	J.<Ad6a
asked to	PQ^Dd@)
asked us	SS36SBX
asked you	8JN?kMB
asking	.CU;m8U
asking for	:K@Ah>M
asks	PbaK37C
asks for	U[aF:F=
assembly	B>VIMU^
assemblée	_DMD@IO
assemblée générale	]EOD@JP
assessment	e/ADOEZ
assessment :	S;KGUIc
assessment statement	YMOJ<LU
assessment year	?DMYOMX
assessment ⏎	a>FNKGC
assessor	A<JY@Ra
assicurata	O?=BKLd
assicurazioni	WOMD6HZ
assistant	GTAY>FS
assistenza	@GZTOW;
association	b3KGVKC
association ⏎	aCENV=@
assur	:Z@UUFL
assur :	JFJ[XL<
assur shorthold	@^GHHML
assuranc	QSNQRP4
assurance	IK^NR?F
assurance ⏎	V@WMQOO
assureur	=^DLXKB
assuré	MaVIPJ;
asunto	@SWL[B(
asunto :	=TWMZA(
así	7ORZd;%
así que	@[?Od?2
at	MMC@8Uk
at %	b];GCN;
at .	R8J6+@o
at :	V:R4@>i
at a	_^UG,MA
at all	OG?@aPP
at am	MH=44Cn
at any	ZU54DSR
at december	=SV9?Dd
at half	?LFRI^L
at home	JDM<>Md
at it	YLKZ=HH
at least	Q8iGHNL
at maturity	RDZ[<H=
at midnight	5aEPFa7
at mine	1TVCAEf
at no	K>T><jE
at noon	PaO;LY;
at once	S<A_TC2
at our	OaOS)]7
at p	SFFH<ZU
at pm	DDE.a2^
at present	2bB=R?[
at reception	_UMJ?U5
at sharp	N@HGJB_
at the	aDNNAGS
at this	A3=F[aV
at work	BqI[D@,
at your	JK5ZL8Z
at ¤	JCv9LF>
at ⏎	D4IBHGn
atelier	a:_E5EW
atención a	J=ZNXOK
atención al	FbMV9J;
atla	QIRVW83
atm	9EFE?Hi
att	]7K;[@@
attach	cQHOK80
attach .	j@E6DB7
attend	O?:QECg
attend .	>>IDPFa
attention	<Oc@;d9
attestation	=IQX@G]
attiva	IaEBLa?
attorney	aMB9EXH
attract	a<D5N:N
attract a	]HICW@>
au	NPKL?UV
au .	V7KHNTW
au avril	UD<K[Y?
au comptoir	hKDJ@MJ
au delà	ae8D8>8
au décembre	[=@^<AH
au er	J;WIBYS
au février	E@I6=[_
au guichet	aTUEEG>
au janvier	_GaG>U*
au lieu	7VDQL_Q
au mars	L;[:]GC
au moin	SJbIAJF
au plus	OUUR9JB
au soir	HaILGNE
au ⏎	SZH=>7[
auch	aESEK?P
auch .	AUD[@MS
auch im	E:jB<H>
auction	OPOV;WA
auction on	O=GZ:DV
aucun	KY:A_OD
aucune	<CBa_IS
aucune démarche	J6>_RAW
auf	I?HmBY=
auf .	<:SA_CX
auf antrag	J>[EIN[
auf das	d;O[(F6
auf dem	e@GOE6L
auf der	CZPE]M<
auf einen	=JLDa[B
auf einmal	gHHG=NE
auf ihr	,V<p6BC
auf ihre	aCVQAD9
auf ihrem	9=?j;WA
auf sie	a:Q?C_;
auf unserem	mI:G=KK
auf wunsch	>X@BFUZ
auf ¤	KQdE>J4
auf ⏎	N;?]EGL
aufenthaltserlaubni	Di<IGH9
aufhören	QTUG6FQ
auftrag	=PI:VVS
aug	@TM9A;^
auguri	5PUHSL[
august	=EO>V)q
august .	1ATNV6g
august :	YLN?[G<
august and	MWIVXC/
august at	4X[AaIV
august or	a@aH@I?
august ⏎	DD>>><r
augustu	N9a]=E:
aunt	5PVZ59X
auntie	YaI9L94
auparavant votre	HHeNIMA
auprè	WHUKQK?
auprè de	THULRL@
aura	P8V?U8[
aura lieu	T;Q@X9V
aus	A]HYRR=
aus .	?c<[??O
aus :	>DIi@IB
aus dem	@6dBTFN
aus den	W[LJ@ND
aus der	T8U9a?G
aus und	BLYEaJ=
ausgabe	:FeAWH?
ausgeglichen	ZH:=_GG
ausgestellt	:^B;;<X
aushang	T^>CCCI
australia	8QRU?_=
austritt	6Lb@NCW
auswei	KQ[D<DN
auszahlung	#25z-S1
auszug	INNN;L]
auszug aus	W[KJ@ND
author	:DLcCTU
authoris	;]RDRFO
authority	;h>TLAO
authority of	FAFV@K^
auto	LQS%d<A
auto debit	9DMJhKD
auto loan	bAF7KEM
auto renew	LOQBU8J
auto renewal	98eE^:/
auto ⏎	R[FHKM@
autohau	6m3/T6A
automatic	<NR<aNN
automatic renewal	=a;G6G]
automatically	F:kQR<F
automatically .	IXY<G@P
automatically for	B=gOKNH
automatically on	H:aD^G2
automatically unles	R@aMFOE
automatico	4=j[aD1
automatico .	7WZI_J>
automatique	Q>XD^JB
automatiquement	HHAZ5Fb
automatisch	^ST70W=
automatische	MQA>aFT
automatische incasso	RA8@^GV
automática	:UaHKEL
automática .	@TULEJT
automática por	?<jNIMH
automático	5C]IcKA
autopay	3P3%v+T
autopay schedul	2EL@o9<
autr	N;ODZSN
autre	fVJH9H7
autre avis	fCFKDMA
autumn	HHTaP:E
aux	>CVRTRU
aux parent	KGSK]I=
außer	;9UA<Jg
av	e29ADJa
av .	c7?G7L_
available	XZD6aH1
avant	KES?8Wa
avant .	BX<FaBT
avant cette	UaJLBL:
avant l'échéance	R=bMGKB
avant la	H9lI=IC
avant le	L@MC5Ye
avant les	XUOF@IO
avanti	TFfF2H9
ave	PLLO;H^
avec	JQUQDQ?
avec la	YV7EVV@
avec le	^[EG;HL
avec nos	3X^G>IM
avec nous	?CZJZI@
avec un	UQ_I?D9
average	8WVT4=^
avere	DUaBYK?
avesse	YE>MZNK
aviez	<CIVaJA
avis	h?K1"<_
avis d'échéance	ePS=3G<
avis de	kHPA4K8
avisa	WV:V?LX
avisando	Q;bMHMD
avisando con	Q;bMHMD
avise	DOLC?Fa
aviso	U6I<VSZ
aviso de	]REFWF3
avoid	OAd0>a0
avoid a	J<>GVa=
avoir	DSG<bIA
avon	?5@XQ?a
avon bien	<?AWYKS
avril	KQVP9<V
avril ⏎	fAa@1FB
avrà	VQPGOI@
avviene	8[QK_KB
avvisare	<ObKEJC
avvisi	PV>C=B_
avvisiamo	[=JFAKY
avviso	a[H=2EL
avviso di	jFMEAKG
avíseno	50lCACQ
award	%U=wEID
award you	5?Lb[AI
award ⏎	=AMcDLM
away	PH<7RWY
away .	SX3NAEU
away on	YcFC6>F
axs	aWMM?JH
ayuda	B;J[:>[
ayuntamiento	Q[Aa2@H
ayuntamiento de	RaB]3@>
az	YZBR;KE
azul	C>aEPLX
año	JFfN@GB
año .	JQaUFE&
año más	OOaKCL<
año salvo	N?FJQK_
año y	PVUK?LH
año ⏎	[@LCWLD
b	OX<?;Bf
b :	END522h
b b	;cRHGV4
b f	7PI=aHZ
b is	YQEZCG8
b v	9UP]KGR
b ¤	e=PO<AA
b ⏎	PMBFH=b
baby	ITIU+DZ
baby is	QBC=?<a
bachelor	FDNKLMa
back	7I=cMN]
back !	HZ:;[QA
back .	PaAPJK<
back :	=4@=a]W
back and	<QEJSSZ
back at	E[N_Y?(
back by	aPKQ-PC
back for	Nb6N7ER
back from	4]QDBaA
back in	RPFEP5X
back of	W6EU;<f
back on	A<Tc<PZ
back or	OPX@HJR
back the	B_5h28=
back to	ET=~,*<
back with	KPFU=;X
back ¤	f=EJO?7
bacs	@AFg=JP
bad	9YR3Ma?
badge	5fFJYL;
badge .	BhEB=Y2
bag	/RKOZ^?
baggage	;@HX=T[
bagno	GRP51_Q
bags	KA76)Uf
bahnhofstrasse	DARIaND
bail	7_X;/?T
bail en	E[PLHK=
bailiff	YTJE<Z;
bailleur	?aHHCJB
baja	OFX4aD=
baja .	QOLD]?;
bajo	@9Q?dKT
bakery	PVIS:[E
bakker	[6BP:?a
bakker ⏎	KAJX@G^
bal	Pe@F1@D
balanc	eEK73SP
balanc payment	aOO<;KW
balance	JS@0i8S
balance .	5PFHd3T
balance :	2_D+w:(
balance at	;ZSHCC]
balance brought	LDLaOJ>
balance by	bGLCRI=
balance due	sJM9(GV
balance forward	7AVCSD_
balance in	R=HFMI[
balance is	c4CLXD,
balance nil	;FNFhN<
balance of	fSJ?BQ,
balance on	@FG,T?f
balance ¤	V2CGN;a
balance ⏎	N9F(>Do
balcony	Z?HG=aA
balie	PbBG7FN
ball	Z<NICF]
ballot	?0E74?s
banca	;<JPOY]
bancaire	B]FZMF:
bancaria	IEM>aG?
bancario	cMNL<ON
banco	V6TKOBS
banco el	QCa>IJR
banco nos	_D4C]ME
band	S6ADaQI
bank	NB6_TOL
bank .	JU:Z[98
bank :	LaGVN>2
bank account	"4Yjj@.
bank by	F>Ej:Q@
bank can	JGMb@JD
bank credit	bMOCDNG
bank detail	P=BeHV*
bank holiday	?RV^<FL
bank ltd	?AMPVJa
bank on	k.HDP@/
bank terrace	[YJ?=Y9
bank transfer	T@B^LS,
bank will	a<E74b6
bank ⏎	)aEJC]_
banksia	G@HNbA;
banque	7TDQ^EU
baobab	^MEHR>8
bar	PBHGfDC
bar ⏎	DZVAa<7
barca	9^MIDF;
barcode	TAIKHa@
barn	Y[?.Ea1
barrier	D]GAW>P
barrière	C^UGEG?
base	ZFSV&OI
based	[=W9?H]
basi	W:JGLYW
basic	4QNt"7M
basic pay	AGMbDKD
basin	A^D@^JG
basta	N[X;:S6
basta una	LTRF;X@
bastano	?[9ICZS
bastien	Oe86TC?
batch	X7CZ=TU
batteri	UbBG=?E
battery	RNR;>WN
bay	MDU@]8T
bay ⏎	?9_HTIX
baz	^BK>PU>
be	PZ<YKGN
be a	ObCE:=O
be able	V_>B7T=
be added	NCIbCKE
be at	C9Pa;8e
be auto	@OUK^L?
be back	K0>VU7d
be bill	TZY29@P
be cancell	wR01%C;
be carri	@XDAADY
be charg	BRa%a7?
be claim	FUG=fM>
be clear	kFLB=GA
be clos	E<UEOEb
be collect	L6QWY:Q
be credit	C-CgA;S
be debit	.5K6yH6
be delet	8_@?;a>
be deliver	8KEQ5W^
be disconnect	KZP?]=5
be empty	3oDF@D4
be extend	CY_GHM;
be given	^WAN4OA
be grateful	n<G<?E=
be hand	aFGB4=Z
be held	Y:T;CRV
be here	a@C=@FX
be in	V7QXCEQ
be issu	M5P]RBB
be kept	TFM>[AW
be levi	JCJDFIa
be lodg	p<AP9@5
be look	Sh@IIK7
be made	LI>bX<4
be mail	S*<[W=U
be no	3CXX==e
be oblig	iBK=HFC
be off	6IP@;;k
be offer	If@EAAI
be on	>U6QKTW
be out	1NB635l
be paid	e1Bx"C-
be pick	@7VXHJa
be post	B:RdXA6
be put	cS:T&Z*
be read	[AT?NJR
be refund	8,WfOAF
be releas	@:Ba^DK
be renew	7Ia9Y8N
be replac	<IYFDE_
be return	6UPdJGM
be seen	<IB]NRO
be sent	b4P]D?C
be settl	g?I=8Z;
be shut	=?KGEIh
be sold	RJWF>];
be suspend	WGLB@]8
be switch	>W@BUDU
be taken	=HS#pCN
be test	KaKNMJ?
be the	JSYE=JQ
be there	54E]W@]
be used	%h74LGR
be with	Q"]bJ,O
be your	ScBANB8
be ¤	AW@.ZN[
be ⏎	G=S^LFM
bea	]9OWT?8
beach	dQK;48R
beacon	:NL>O@b
beagle	QYDK9MX
bean	8RO4+Va
beantragen	OZT;26F
beantragen .	Vd-B7;N
bear	UFD89]P
beat	U8Z>XV<
beatriz	OdD?TG8
because	KX]aOH"
because of	6MGe0[C
because the	^]DFP=/
because you	66ZWjCN
because your	Nf@_/A1
becom	?aTP7U>
become	KPGL?VU
bedankt	:.D9X?h
bedankt voor	;:><WDc
bedarf	HdFI<LA
bedd	;[IB]X5
bedenktijd	R[>GDZC
bedrag	b3=dI<6
bedrag af	>:YI_KO
bedrag binnen	hMKL8NK
bedrag over	NJCa<IF
bedrag staat	9HDi;JA
bedrag uiterlijk	lHC::IC
bedrag van	aFVDLL@
bedrag ⏎	NAIUXE=
bedragen	LWVW=MF
bedroom	D?=?RZ]
bee	E=XGMA]
been	@X6EhPB
been a	7J?OZUP
been award	5@LnBF<
been cancell	5<[RaJ?
been grant	>hJ[:K4
been in	a;DD_B5
been made	g?GDACR
been offer	P;LF>Bd
been on	aZQJEH;
been paid	_H@RN<C
been receiv	b=a:8a.
been renew	PH5=VDc
been select	@GMBDh?
been taken	8CK_ZEV
been told	GMF?ZFU
been withdrawn	<BMXdI2
beenden	]?ZL<JB
beendet	EGB@dHB
bees	PEL[>GR
before	_SK;<g9
before .	R&BP_Ia
before and	<8CAad8
before april	F<;1T<m
before dec	LIMa>VE
before december	Sa@8COD
before departure	<BM=kD?
before feb	JVI@B^D
before february	O.OG?u;
before i	kR@>34<
before it	DVYATT*
before jan	B?CVWXQ
before january	O?aJ5]D
before june	GbVI;D=
before march	RXRE+]9
before midnight	?NKBPe;
before or	NQA?DTS
before september	@AgWEI8
before th	R?^JBJO
before that	9tH=P;(
before the	aG]5;TE
before then	]m".94O
before to	XBG><QZ
before we	Q:S_KP0
before you	g/NCT0Q
before your	@R_S_C,
before ⏎	Z[B?5W>
beforehand	A]a7U3K
beforehand .	AA^<b@X
befristet	:f;EBGO
began	E^K9R;S
began on	8NPGA@e
begin	TJ-PLNV
begin .	Y7?ZYB>
begin march	VYHX:>C
begin on	6E;T.b^
beginn	TaM;I0O
beginn balance	=FK><Lf
beginner	HT@QNQN
beginnt	>[EMPVS
beginnt am	>a>B@XV
begint	cKKE<GK
begleichen	u@K63B=
begleichen .	aHZ@CJJ
beglichen	<L9RfK:
begonnen	;9_ELHY
begun	.MIYc@8
behalten	9fAR9GT
behalve	F;YIYJP
behandlung	a@<<PHU
behind	bO;?CSI
behind .	f8D@NH<
behind the	8D>PR_Y
bei	]9LINHT
bei .	W;eH6HR
bei der	CJCbRCL
bei mir	ZY:J<IS
bei uns	WLJK[?<
bei zahlung	eLNIBEN
bei zahlungsverzug	fJ?NGOL
beiliegendem	mF<H=LE
beim	]aJ44DI
being	XaGY;;D
being a	bBIFLDH
beitrag	YOT'P:L
beitrag für	aICKSKG
beitrag von	eBGH@FB
beitrag ¤	GZR;VB=
beitragsnummer	dDH:TE<
beitragsnummer ⏎	dDH:TE<
beitragsrechnung	XA=AYF@
beitragsservice	dDH:TE<
beiträge	aKO8^I4
bekommen	4QGh0:W
bel ons	Q^:EQX;
belastingen	KIQ>_KF
belastingkantoor	QCE]9CA
beleg	D2C?MLc
belege	cDDMMK<
believe	P^NWCH5
believe it's	FaKMMK=
bell	LXARC6Z
bell fête	aWLLAM?
belle	:DSVZMH
belong	U[JKJF>
belong to	S[KKKG?
below	M>XDO_N
below .	VQN5Da3
ben	R9H[G;U
benali	[MI;<<[
bene	JaXW5F1
beneficiario	PP;FSM[
beneficiary	=IIa?E[
benefit	;L1iH-X
benefit statement	FCM=GLd
benefit was	aFMS8M9
benefit ¤	69El;BP
benefit ⏎	N<F[/F_
bent	Q7:HZUZ
bent u	L:J?ZE]
berechnen	fM72BCT
berechnen .	ZT<7BFW
bereit	J?DMXZJ
berg	aBPCaD@
bergen	ACZF>Ma
bergsig	iJ=;68O
bernasconi	WNOETJ=
beroep	hHMG?ME
berth	QNa.P5F
berth licence	OR^H9FE
bescheid	a<CeE7(
bescheid über	IFFdFF;
beschlossen	f>IM8>6
beso	^:KEYE<
besoin	XIZP8@J
besoin de	X>XUAH>
besprochen	YGMT>GE
best	ARAaH@V
best wish	.WG[HHa
beste	7[FN^@P
beste meneer	>b=P;=a
beste mevrouw	A^JUQ>B
beste wensen	=ZYLGL?
besteht	LYVIQM:
bestellen	G3U=Fc?
bestellt	X3aU?I?
bestellung	??=aIE_
besten	O@SC]M@
bestuur	U;aHEK9
bestätigen	8H68gCT
bestätigung	O:FQ]LK
betaal	jLM?FC:
betaald	^99c;1F
betaald .	f:7V3GP
betaaldatum	DDCXaD@
betaalde	7BG^bFD
betaalt	dQ?.EBb
betaalt u	[S69GEf
betal	[7STRD*
betal :	PDGa@J@
betal uit	cKELENI
betalen	u/C1PMG
betalen .	W<GAaDN
betalen :	]HC6VGC
betalen ¤	_NP?JHF
beth	]TE9:8V
betrag	eD=CaE0
betrag bis	hBFJ:I9
betrag eur	^BG=LFQ
betrag von	WCG?^A@
betrag wird	0>NMlF<
betrag ⏎	dADM>IR
betreff	@KR9a<H
betreff :	@KR9a<H
betreft	ABT>]>U
betreft :	;=V>^>X
betrieb	EMP[3@X
betriebskostenabrechnung	@>PaVH9
betrifft	H<SQ_I=
beträge	KE@LbKC
beträgt	aH?[RA+
beträgt ¤	<Y@_SIF
better	M^QHD3O
between	48GW"Qw
between am	;BQ=>@k
between and	J"YR@7k
between february	3J;=<Oe
between january	;7J<=]b
between march	D>IZBaI
between november	<PYcCH<
beur	7GVd@GE
beurt	:?OBA=a
bev	K<K<M>b
bewoner	A25;Qaa
bewoner van	F89EWZ_
beyond	NvG/18(
beyond the	XdH=EH:
bezahlen	gEO2<[A
bezahlt	YMINK@F
bezahlt .	KMKV7I[
bezahlt am	]>K<MH=
bezahlt mit	?LOKaNN
bezahlt ⏎	Q[J:;IT
bezorg	KLT^>D<
bezorgd	cNKMENK
bezorgd .	cNKMENK
bezwaar	S?NNOIX
bezwaar maken	UCB>RK[
beëindigd	_I@EVKF
beëindigd .	_I@EVKF
biasca	QDKW@MX
biblioteca	6O6ULEd
bici	[F:CTIU
bicycle	6RC_<CV
bien	F.QYh8B
bien reçu	<?AWYKS
bien vouloir	kEAK7KG
bien à	OGQP[D6
bientôt	BTT:TUF
bientôt ⏎	>:PIXWW
big	AX?KTYI
bij	]Q<@EQZ
bij .	^RP?>JP
bij de	^a:7R;L
bij een	dVCKBMB
bij laattijdige	^HUJ<MH
bij ons	RPH@CT]
bij te	YC>A:YX
bij u	]X>G<KW
bijdrage	TPRN<FS
bijna	4aaC=EG
bijna op	B]PJGJ?
bike	1[*IhMN
bill	U<JJYGK
bill :	Ia<SR=P
bill date	n9<%HCG
bill for	jAD;OQ,
bill is	O9D0VDa
bill no	K=I>cLH
bill number	jHLC8LH
bill of	83AWaTS
bill period	lIN<2MJ
bill to	Z1V.DO[
bill you	:^[@TA@
bill ¤	N;XJFGa
bill ⏎	=2Ei29o
billet	PHAUK9Y
bin	GH>AY@e
bin .	:YCZ_M>
binnen	^IHRQN?
binnen dagen	ZSMLLR7
binnen de	Y>QGWKD
binnen drie	H<bWOHB
binnen eine	cISB@HG
binnen tagen	XQN>PT:
binnen weken	aHEX>KD
binnen zes	D@WA[KU
binnen zijn	Y=NMHZE
binnen zwei	]BWS@C>
bins	b8J8M4Z
biology	?COHILf
birch	ZLODNM@
birchmount	UBH:aGS
bird	8.QODmF
birth	>YI@:Jc
birth :	?VLDEIZ
birth certificate	[:MKEMa
birthday	VZP-1MH
bis	ETX<9_O
bis .	@UPO4RW
bis :	5fBaL6F
bis beantragen	TTZ?<:6
bis bei	[9S=TG7
bis dahin	cTB@VF2
bis einschließlich	MU_W;D;
bis ende	iKF=OB2
bis freitag	_4[T@F9
bis spätesten	NKSXLQ3
bis uhr	99Q>QTc
bis und	MQaLEL:
bis zu	:8G=?i=
bis zum	UBVA<]L
bis ⏎	0aU1PUM
biscuit	AWG.WKQ
biscuit .	G;JJEY]
biscuit's	GGQDe?9
bise	aOVF<CB
bisher	O8NJ=M_
bisogno	TZRI5J<
bist	<WTDaI;
bit	CZPRV6G
bit of	>aR[MK:
bite	q@K>5D8
bits	VVUGGQ8
bitte	MP?(AIn
bitte bis	YLN&F6]
bitte den	EaIICMJ
bitte die	O@[GGLU
bitte geben	ZBFF>K_
bitte nicht	;>K9oG9
bitte sorgen	[C@@=Ha
bitte vorher	]VJFDL@
bitte zahlen	QDG1:]Y
bitte überweisen	l:=-W@1
bitten	b5B(X=W
bitten sie	kCE8;KB
bitten um	M<E9XBa
bizum	a4;PRD?
black	EHK?E7f
blanket	AQLX^G9
blatt	>WJA9Ia
blazer	UCK??]H
bleiben	5PHSH<b
bleibt	Q%aMH<a
bles	H4F2ab7
bles you	K7J8Y_@
bless	6DE=RdR
blick	>QNM^MG
blijft	S5f8AJV
blijft betal	eKDLDNH
blijft het	a>XKEFC
blijft zo	@aUJCHD
blijven	>jJ7L<=
blk	BI_@]C?
block	YBJ6XSR
blood	*LA:58s
blood pressure	@SMKEK[
blood test	C?KHJMd
bloqué	@:]NLMZ
blowout	CCE@DbD
blue	QLLND=Z
blue badge	9QA=UC_
board	G?:RLXS
board meet	aJNJDMP
board of	XIR526Z
board ⏎	8OH^?DV
boat	aY65[R(
body	_CF9XT@
body corporate	eDH>UB7
boer	HSGZ?Z<
boete	Fb>>Y@7
bogotá	=UMW@KW
bogotá d	=UMW@KW
boiler	>]I5I;Z
boiler service	AkH>UI+
boiler ⏎	aHGI;RP
boise	UHZ?MHS
bolletta	a;C7S@>
bolletta n	aB=DTHF
bollettino	q3E@ADS
bollettino allegato	qG?F5GH
bollo	I]VK=L=
bologna	9WPB?H^
bon	O8M>9eL
bond	<UFf>LM
bond matur	:YZXCF:
bonificación	LTWK>JH
bonifico	d>FP;<W
bonifico entro	aH@Z9IK
bonjour	;aF]D0X
bonjour inès	LUDXQD?
bonjour m	O^=V;AU
bonjour madame	Ia4W>EK
bonjour mme	F;ER?Ta
bonjour monsieur	?3d[6Ca
bonjour ⏎	>TEBZ?[
bonne	Q>XY3OW
bonne année	WDTO:AW
bono	;g3P;;>
bonu	N'Ei?TZ
book	EK*8Vaa
book .	aK<<5;f
book :	c>JBCCN
book a	9RJEBh?
book before	58@D@jT
book by	(U=4=x+
book for	WM?RN)U
book on	f[>P2:5
book the	WT<I;QN
book with	C:TGAOa
book ⏎	BOAEW1a
booking	Gc@C?a7
bookkeep	[VG:NH?
booster	T5X84V]
booth	aLREES9
born	9<=_7Qe
born may	8>IEV^U
born on	@?NHENe
born ⏎	=GE^<FZ
borough	DODQa<S
borough council	S:KSFKV
borough of	@[HCaAL
borrow	GO40eOO
borrower	T4A9T>[
borrower :	K:EB^FQ
bos	>WKI]I?
bote	;STB>IW
both	dO?V"@O
both keys	?eFJKL@
bottl	94PTZ^K
bottom	GaaDYG.
bought	B~2#18H
boulangerie	8DOULZT
bounce	gU?B1@L
bout	=ERYRDV
bout de	J<RHVGX
bowl	JVI7ZBL
bowl club	T;B@V;V
box	8PaJK[L
box .	Od<8O:4
box :	UKQ3aA4
box is	6P]?aD6
box office	TDXU=[@
box ⏎	OCa8RSL
boxe	.PG=ZQZ
boxe ⏎	FE=CaQS
boxing	]<IF:]:
boy	];HEV?I
boîte	WTc9/A;
boîte à	R[TA;GC
bp	@4TGPGf
bpay	aAJ=WGA
brake	B@M:UE_
brake pads	DFN;[EW
bramble	UW?B9?V
branch .	R?XGSVG
branch ⏎	OEEOa1I
brand	9?^]=LT
brandl	YO7;GH]
brandt	]XAG7.Y
brandt annika	QULN@JU
brandt rawcliffe	VVVL19M
brandt ⏎	^_;DE9D
bras	?DLGBHb
brauchen	7HaTLQM
brauchen nicht	9OWRVLM
brauchen sie	:?[T=H[
brauchen wir	QOXE:JQ
braucht	WdBJ@K7
bravo	TYKa6B:
break	PFaGVO6
break the	A5gLML@
breakdown	:gJWMD/
breakdown cover	>^FHZH8
breakfast	PQ5LX7T
bremen	HAEa59^
brian	SZOMQJ9
bridge	T.>;T3c
bridge ⏎	U@HBYBU
bridget	IWFTP=L
brief .	@9NJUK]
brief of	ABfNLNL
briefje	9;YH<Fa
bright	M<HNLBa
brightwell	_YV8:ME
bring	R;=MKJ^
bring a	I;IXBA_
bring it	OGIYK6U
bring the	e?OL+TN
bring this	J9C?0gW
bring your	bQ85INL
bring ¤	HCLACEb
bringen	Ua;APLM
bringen sie	G]@DTMN
bristol	=RH@L[Y
broadband	7Rc8[HG
broadband ⏎	=ZT?V=U
broken	J3P];]O
broker	aV52DUG
broker ⏎	PaDARB:
bronwen	=BKaFEa
bronwyn	:aDKOCY
brother	d,=/XEP
brought forward	S:CWD@Y
brown	TYR<=@P
brown bin	WZT<=@K
bruto	8PJi;C7
brutto	M<:^T<=
bs	?^LABKV
btw	OIZRRD;
buchen	O&Y.i2B
buchen wir	C+a:a?O
budget	M>AKaER
buena	^EUT?I:
bueno	:SSUEEZ
build	7eGJK.T
build society	3]ISW3R
building	;RWXXG3
buiten	OMQ=9UW
bukit	9PFF[G^
bulletin	VX>WJEC
bundle	:DUD]@]
buon	N5FT_CN
buon anno	N9HWWFS
buona	JODEIIa
buone	NYUHAI@
buongiorno	NRD?TDW
bureau	UPDIT8R
buren	[@<FAL_
burial	mY</S;2
burn	I9>:W[P
burofax	Q=]L@LU
burofax con	Y?]MFNB
bursar	bFKQFA>
bursar's	JLGS^F5
bursar's office	JLGS^F5
bursary	-OOtU?0
bursary of	:XGgDI?
burst	8<A_>Ed
bus	aXV(H?N
bus .	JL[D<FT
buse	K786:7p
busines	SG_c)WF
busines days	f4_HDM:
busines on	Z9FUAIM
busy	NiCB>E;
but	oY>>(;X
but i	fTCE:HV
but not	aTEH<KO
but only	<aDLH@S
but the	jUH74C<
but you	a[@B-CX
but your	G^IBZJ=
button	g?E?:=S
buy	;[7K1q1
buy now	U>GDB_?
buy the	UYTLEP9
buyer	.8CEVa[
buying	?hN<<V8
bv	CYFPQa;
by	_<MZ<OQ
by .	m47a.=P
by :	ZYPBL9<
by a	<CeWKMK
by am	8>G>P]a
by and	Q5QTSQF
by apr	MCMD>Hb
by april	ja9I"FF
by august	G*]cL<K
by bank	RDFYKU6
by card	<2C*l5Y
by check	TLMBUO=
by cheque	M^>Y-DM
by close	bRCQ<@4
by dec	k*Bd-%D
by december	C;5i3T[
by direct	"]T:x=C
by email	L<VaXL<
by feb	]EFOCX0
by february	f"SI"^h
by fri	b6R;58Y
by friday	W5MD?G_
by giving	N^MIIK7
by instalment	aKMAOLF
by itself	NEI8Y9_
by jan	lEBQER0
by january	g"YN=ZF
by july	<a<^6?O
by june	QMTa*5S
by law	;S=:>Bg
by mail	OeEHFJ:
by mar	KMVE9FY
by march	VHaE"RX
by may	ddAH"I:
by midnight	aANBBa:
by monday	gSVBEA5
by noon	>L@;=aW
by notice	I:fOOMD
by nov	A>CX;ZU
by november	PcR;.3Q
by october	SBGU;>W
by or	vOF3/>=
by paying	n<FC>B=
by phone	b>UJ59U
by pm	UJP7X<R
by post	OIU?>>Z
by sat	iEGDE=>
by september	BXLXH@J
by sunday	aJNBBQ>
by th	aEQU/SF
by that	WWV83CP
by the	c9KID<Y
by then	jiQ'#52
by thursday	a5aC;EK
by to	lGLC9?;
by transfer	DEIW7X[
by tuesday	C?^SFHQ
by upi	DDHEdG<
by us	=aQMXBK
by visa	9BL?jE8
by wednesday	]>TGLBL
by you	caF)F6I
by your	3;IZqAA
by ¤	SMVd:C.
by ⏎	e>:KSD?
büro	aNR>AAI
c	QK?DNAe
c .	V]K@?AN
c a	D>XM=ZZ
c c	fDJJ@MI
c goes	QIK<EIX
c o	Y>TBOIR
c ¤	[ECZ?FD
c ⏎	ERLOJ2a
c'est	XUM0IHU
c'est le	W^<ASHC
c'è	DPS<WER
ca	6[:aWF>
ca ⏎	LbFEAEC
cabin	W?L>=UV
cabinet	e3GL1FX
cable	CWH<aBJ
cachet	@aXKGE<
cactu	aDN[6E6
cada año	CDCMHNc
cada tres	@SWKYNG
cadeau	<m@0OO,
caduca	Co0;4Y?
caduca el	Dr5;4Y%
caducidad	KaHNKND
caffè	R1I>[VQ
café	5MYW8]A
caisse	KPM_(OI
caisse d'allocation	NBDX<AY
caja	GTPVPC7
caja de	K<O[XNC
cake	HCPMM=_
cake .	e=E>VP6
cake ⏎	KQF[G6V
caldaia	Y8QDNON
calder	3UFDD[b
caldera	6Na>^E@
calendar	NIUJ.3a
calendar month	aRU?FK9
calendario	[4RV>IP
call	JX=63a[
call .	>HFeN=N
call for	aP@ASAM
call in	d@U>>U<
call me	:eC?@]8
call on	a@P3<Bc
call or	NWYHJM=
call out	pBG=J71
call the	C=Y7d?N
call to	CJJO_>T
call us	RW<4"3l
calle	;PCPMSc
calle olmo	:S?WIAe
calloway	KgE67@S
calloway county	?dF?CGT
callum	IQM*T5e
callum ⏎	SVI8A?^
calma	BXZH@N?
cambia	?>OcLFU
cambiare	cMCLDNM
cambiato	?6cXUL;
cambio	R5R9YDP
cambio de	T>P<ZE=
came	RO@ga""
came back	b8>X;;7
came in	G9J,w=9
came on	@X^SEIB
came to	eIIN;>I
came up	7UKfCB>
camera	Q0D88ab
cami	R6G[Y:<
camp	f>R0CGT
camp ⏎	aAIESPG
campo	aHMIKJA
campu	aOES6DS
can	JUNE@PW
can apply	ZeGHFK<
can ask	YTFJZH5
can be	>b7V>YC
can change	<25ETDh
can come	H9>ZEA^
can do	Hc<B:^E
can get	3GI9Z?b
can give	P<ZA?TW
can go	DX0aVXF
can have	JE9]AQV
can i	b;ZHDCB
can keep	_F=<cA3
can leave	C>pIU?+
can only	OV?@?PQ
can pay	a=F947a
can see	>[MDRFR
can still	BQdB/VM
can stop	M@]<[V.
can take	G>JX4<d
can you	YLAC)OX
can't	S}7C"BK
can't be	JwFP&10
can't carry	W_CGDE9
can't come	J@GCEGg
can't make	M7<aC?[
can't pay	NI[P@JT
can't renew	;W=IFG[
can't take	33dBGaY
canada	KSC^:BL
canal	?a/:aTC
canal road	Ge7DWF7
cancel	F,t738X
cancel .	U*_?N=Z
cancel before	EMiC295
cancel by	0(sB5=S
cancel it	>@^LAJO
cancel the	oO:C>D:
cancel with	F7;NHMl
cancel your	T+SAQEZ
cancela	J>hHDK<
cancelación	e8??2=^
cancelada	PE>K^NF
cancelar	P6PI<H^
cancelaremo	tA/::A5
cancele	A>[HIBS
cancele ante	C?iHKB6
cancell	B:DWu/4
cancell .	m+&3_;O
cancell and	_7HA[J:
cancell by	3Dc=^C5
cancell on	P<F^TGJ
cancell your	M5OAfH7
cancell ⏎	/ILagJA
cancellation	T:^CQ'S
cancellation for	aQDG<NB
cancellation until	<?:=H1j
cancellation ⏎	OJECeK7
candidate	]MDBD=Q
cannot	Mj5G%XB
cannot be	9bAF>RR
canone	?]XRDGF
cantidad	[F?IRMS
cantidad en	WKFM?NY
cantine	Y=<.a<9
cantonale	Y@PGWNE
cap	VR<O7?a
cape	OCMQS[<
captain	TGZBa><
capucine	P>cMILK
car .	@<RZ[K?
car insurance	n+2A:Na
car park	Q@N>]QD
cara	UG=WZ?K
caravan	<gVA2BA
card .	YAFO?KZ
card :	_[LABA0
card and	NFRU*O]
card as	H2<COIl
card at	DaMGXB<
card by	W#5l"aE
card detail	8YK88f7
card ending	OYOAV,?
card expir	CM[M?DU
card for	OaN;W8+
card in	7ZADVBO
card is	XJ=YI7P
card no	ZaBR6><
card number	[WAA3a>
card on	TGaUF,L
card or	UU?BLTC
card payment	<AMBjJJ
card statement	[LM>OK<
card that	OWWGWG;
card to	cCJH=IM
card was	W^>a:?<
card will	YBY0X6T
card you	+EPtB@E
card ¤	DWA0[0[
card ⏎	No7";DN
care of	j8F(RC+
care plan	AXLC]?I
care ⏎	>YGEXLP
carer	ZX>_0:6
caretaker	a@IA>JP
carga	H9WDVJY
cargará	ODW@UE8
cargará en	P4Y?VE9
cargo	PKL6a>N
cargo .	XZ9LVKD
cargo a	6R_JTI?
cari	T8DCQI^
carico	e;J;FGN
carico .	gCF=IH=
carlo	_GaA9LF
carnet	EcAE=GJ
carnevale	Z7ZHPIC
caro	9EaWQBI
carol	41QU)9s
carpet	C6QQGgB
carri	DGS6P1d
carri on	P;YHO6]
carri over	9HCBCGi
carrowbeg	9O=::Xc
carry	PUR0FNN
carry on	OaU<@=?
cars	PBCD=Re
cart	J<PAB@a
carta	78k^P6I
carta .	KRJ?=H^
carta certificada	R>WKENV
carta che	J5bGWID
carte	0r?>BMC
carte .	M<bIOIF
carte bancaire	@]GZMF:
carte de	A[4ATPN
carte le	;=_BaH>
cas	G@[OMBZ
casa	KL:DaNZ
casa de	]XHF@KB
cascade	Z?L>SK^
case	+ILKLa]
case is	S;T@Ma9
case no	;@MKFMi
case ⏎	<SENVXM
casella	R_GE6W?
casella pec	B]IH=YC
cash	I38EpRE
cash .	aQ>JOM>
cash card	WHJL>aD
cash in	RRE:_<1
cash or	a5C14[K
cash to	aDGY4VB
casi	OAaLEMI
caso di	ZKWCDR?
cassa	@VKPdI7
cassa malati	OFAU[L@
cassetta	WL^?4E<
castellano	9aAW7BJ
castellano ⏎	?MF_=IU
castle	@Y@016j
casualty	GdCLQN5
casualty company	>eGMSO;
cat	^MH1DGU
catalogue	YTB=TT>
cataract	Y:KHDJ^
category	DlG?BB0
cats	BbAFXC:
caus	9=E^ZKH
cc	QCM@OFW
ce	AWMZ7_C
ce document	T?NOLJ[
ce délai	VOT<.UR
ce jour	S_GGOE=
ce lo	0]XA9CI
ce que	M=BYVXE
ceas	Fo7T7D.
cease	EnEACD1
cease to	7qGADD1
ceci	EOaGQG?
cedar	cLMR1DM
cell	>PYIYJK
cellar	R0Z<7ZY
cello	OF]Q7;U
celui	=Q[_@KB
cemeteri	KaCHFNM
cent	AWXOSE<
cent .	9Ua>[83
central	TXK7N:R
centrale	Gb?>9FW
centre	GbFDCQT
centre .	<eKHIHF
centre ⏎	HhJKWL4
centro	GJ>O3;a
cert	R^C=:=R
certifi	_KH:9<Y
certifi copy	L?NMNNa
certifi that	@aGLECS
certificada	P<UIDN[
certificado	@C__4IQ
certificado de	BPMa<KI
certificat	8g@;4KS
certificate	'a<;DEh
certificate .	J7JETJg
certificate holder	JZKOYN>
certificate is	>[BH<CX
certificate no	>aKI;JL
certificate number	M8IHeET
certificate of	-TE,.Hj
certificate ⏎	9Y:9YDW
certification	c<IC>MP
certificato	cI@HRI@
certificato medico	bL8ISJC
certify	=6HB=Cv
certify that	=6HC=Cu
ces	OLPCYH?
cessa	Jj:M>MB
cet	V>bNDNJ
cette	aTRHK>7
cette date	MaTC@D?
cette somme	f>;JICK
cfa	^EEJTI<
ch	fW>I@KA
chair	uH<4"6_
chairman	dHD;M=:
chambre	KN=ZUDJ
chance	VI]?EY*
chang	I%NJPBp
chang .	QNBT%aP
chang on	b6OFABV
chang our	:-b@=9f
chang to	F1W897m
chang ⏎	6PL<W?Z
change	-@;Hh)q
change .	W;HPR<S
change the	?O9;S<c
change your	DQUNK;W
change ⏎	WSH:X?C
changement	8>MJ[H^
channel	^G=:X6S
chantier	aHFD>KT
chaque	G+TCUZR
chaque année	O>KLGXX
chara	ShEU;B,
chara ⏎	UcE[=C0
charg	U?]D_0K
charg .	X>TB[CO
charg :	O8I8aJM
charg for	>[L=bEJ
charg on	SE]8UDN
charg rs	UDH];HC
charg to	=AO,p:C
charg ¤	OSYP79a
charg ⏎	H8=>_HW
charge	j<W/OCP
charge .	J6[NDOa
charge :	W5O:PHZ
charge for	Q7[=RDY
charge is	^7F8SCT
charge notice	g@EH;EO
charge of	jOC77a4
charge up	8?@JYW_
charge you	@f9KWL4
charge your	@>Y<iE9
charge ¤	k;P=GME
charge ⏎	Z9AXE6Q
charity	1OMFP;f
chassi	IcNMHN>
chassi no	IaNMHNB
chat	aSJ;.]8
chaudière	:=EBZD^
chauffe	_=[DEJD
che ci	N=UWTIC
che la	9TOQPIZ
che le	9YUW>JT
che non	Y9[J?L=
che è	XV;C;JX
check	O48kI2]
check .	YUF9YP5
check for	LCIhE@2
check in	R0A/^CV
check on	XFBZU>-
check or	pMJB9D5
check out	R3IK]>O
check payable	fOOHBOC
check that	>EWZXMM
check to	l^=7:A4
check up	K3A88ae
check will	2CLp9J6
check your	@RU]7BK
check ⏎	?7C1Q@k
cheer	G8ZP^MA
cheer ⏎	bI_@;F6
chef	IRQYRH=
chemical	_]ZE@B/
chemin	Z>LHXK@
chemistry	S=JQTGX
chequ	]I;NW9>
chequ to	bEFY:B1
cheque	_C,w5>&
cheque .	WY?;:@S
cheque by	_CIS<CC
cheque for	:6Fq>=4
cher	aKE-aEL
cher client	^OLLHJ@
cher monsieur	TRH=aP3
cher parent	W<66aAF
chez	RQGH%^V
chez nous	SdAH?IA
chez vous	O@YE9TX
chf	cBaLJ;-
chf .	NSVF5JS
chf ⏎	j8>QL;5
chi	[PPM@W@
chi non	XKL?PFS
chi vuole	>McJDKC
chiami	N=RC]K>
chiara	?^<AKVU
chiavi	6aFHaF<
chiede	Z6QV5HU
chiedere	ZG<^@LA
chien	W?UM@WG
chiesto	5;GYbJL
child	Y)OP;*e
child .	Q>GCVEX
child :	D?KJGGe
child benefit	TEIX3HT
child's	LJG_U=E
childcare	@aDGcD<
childcare account	DcGCVIA
children	DN8A4Ag
children's	XODV9VC
chimney	Di@62a4
chiude	BaYG?I?
chiusa	YZ:JCYD
chiuso	Q>GWACa
chiuso il	L?=SJD[
choir	_BB;<<[
choir ⏎	OEDBH?]
choos	VaP;IDH
choose	%sME-GA
choose a	5[[B;PF
chose	Z.PRJ9U
chose to	W@NJ;Ca
chosen	0.0>aDq
christma	P:ZXHOC
christma .	YZSRH<:
church	i<D=A;H
chèque	f48;Sa)
chèque .	eKS?<ID
chèque ou	{C=8*CB
chèque à	kGCF>GI
chère	<jFMZ>,
chère madame	G^J>YA8
ci	N?ISVGY
ci dessou	ZNQL>WE
ci ha	H<WVVKB
ci joint	Rc99;JV
ciao	EPLUaJ"
cierra	_TRH6JB
cierra el	VGaM@NI
cierre	F<TAaKQ
cimiteriali	9aQLDLE
cimitero	NWUJ=LD
cinco	IXN]F=7
cinco días	N8aa9H;
cinema	>^FF?aA
cinq	DFQYYC;
cioè	O>[GUKB
circular	aFG>9CT
cirugía	VJ?VTME
citation	cWLIHHA
citizen	D>DDHGf
citizenship	BILE?Kd
city	RR>@aDG
city council	aTOFEKI
city of	J>CN]MM
civic	WLED=GY
civil	?FKXKG]
civile	ZS@E7KZ
clae	?VIK^LD
claim	%:@~-Y@
claim .	IaWa06E
claim :	@9SaBI[
claim for	38Zo1=U
claim no	PBNW;JV
claim number	?<NO=aa
claim was	CAKc?GQ
claim ¤	@@V^DEW
claim ⏎	P4Lh197
claimant	E7IgB;P
claimant :	CENa>JU
clas	Db6N/8a
clas :	9Z@KQ@V
clas c	GID3=@e
class	TOAGO8W
class begin	KALSaR7
classe	EV<V_IJ
classic	PT]C=JL
clause	SJbN:F4
clean	K5GZQF[
clear	hJ@/aF3
clear .	YTG@XC:
clear by	n<JR1A=
clear fund	p5E;PD6
clear the	FWM/V8[
clearance	?^SLYU1
clearview	^=LEJVK
clerk	N7JZCSQ
clic	QSPG@VD
click	ODD>8d;
client	V>]7>L_
client :	dWN8H>?
client account	kHL9II@
client will	Y@NMXL@
clienta	R7cG=MU
clienta :	H@[MFOX
cliente	LL^NKK@
cliente .	ZaAJAIG
cliente :	V8aV@H8
cliente ⏎	LH^ROE=
climb	Hf;4]87
clinic	FIF)S3g
clinic ⏎	ZXS2R@A
clinique	RZOCOH>
clock	b=TY4N5
clos	4DN@XUc
clos .	=JL8x49
clos balance	@OF1F@g
clos date	a>KGDMY
clos for	:Mb6PZO
clos from	CJWX@=Y
clos on	>ZV]AID
clos ⏎	CEK3cMS
close	a^]P*;8
close of	cRSN7>7
close on	>iSV7P0
close your	5aWA?AM
cloth	W6>2MSY
cloud	BFW?L]T
club	aKV5MDC
club .	>VXY=@I
club de	FHM<aCM
club ⏎	nY6)4GC
clubhouse	VPPS=EJ
cláusula	6aPA=CQ
clínica	X:C>SCR
clínica dental	YBG?SD;
cm	YB<@/Wb
cm ⏎	W?<F8Fd
co	CQ@YTHH
co .	JPBQ_T8
co op	I:CaLJN
co ⏎	[ZL@@DN
coach	L?1IMV^
coast	I?ES@Ta
coat	QXNK9a:
cobertura	YUMMLH:
cobertura de	V;SQRKC
cobra	TA]<?GU
cobrar	2M?>Xe:
cobrará	78J^VCW
cobro	f:J?RE<
cobro ⏎	bK=LLNK
coche	YPM@:[5
cod	R>JZNZ<
code	MF?E*lO
code :	AP=P2aP
code account	aOPAGMT
code at	LCMDHDa
code de	E:aNYNH
coin	R;N?XWJ
col	eaB>7?G
col .	gHBHENF
cold	^9D;EcT
cole	87]_RW9
colette	F_HWSI<
coli	C:J;@^a
colin	D:RMY7^
colle	KBO9I@_
colle ⏎	JEE9J@a
collect	C0HFt=O
collect :	<;LV[L_
collect from	OPDW[>6
collect it	=ACWaCW
collect on	RCQ8]EK
collect the	JJ7F_XG
collect this	'CV@qI^
collect your	0cLIFAW
collect ¤	aBNH_4&
collection	eU:LP0:
collection .	M^BGVK<
collection agency	hINGEN=
collection ⏎	ZSB?6Ca
collector	q?KJ8A4
collector ⏎	iKMBAK>
college	IP9e=GL
college ⏎	HE;dG/S
collège	RDP@VHR
colour	>YSBQTL
com	?XI=8>a
come	PICGg;Q
come .	@OSbH>Q
come and	=UC.YMV
come back	EaGUaR7
come by	^8EV/<[
come da	S;XJVJD
come down	WBSD>@Z
come first	;7^H^VL
come home	I?LV[<K
come in	aEKaL0@
come off	[UX1^0"
come on	;9.N[0m
come out	E6BCmDG
come sempre	3Q]=YF<
come through	A;EZ^BQ
come to	^VH<=RJ
come with	FMVU7WU
comfort	UIJH=[M
coming	V@ZA=LY
coming back	=aAa:DS
coming to	DF<D^C^
coming up	_KaC8>;
comisión	CVIJ@ZZ
comité	P;ZS:IQ
commande	L>T]FQ>
comme	F>VJ[FV
comme convenu	Y<PH^9<
comme vous	4X9=RU[
commenc	7hJGWW,
commence	Y>FF>DZ
commencement	DfJGTJ1
comment	8/RB@<u
commercial	@aMJFJQ
commission	<H6l2GW
commissioner	bBMJCMU
commitment	KTMWCV<
committee	O1JG:2p
committee ⏎	W6GU9:a
common	A_W<TCC
communication	^YAPHF7
community	VJ8UA)U
community college	a8FS6:R
como	@OSLOHV
como muy	RPXR6HJ
como siempre	9JQFWK[
comodato	O<eNFLK
compact	<dUDFE9
company ⏎	M[T6N>M
compañía	QKSR@LR
compensation	?>Qc5>V
competition	3:I[<=f
complaint	KD[^SI@
complet	/kJ.ULI
complete	3I>AaS^
complete .	99B@aJ]
completion	IRLZ(=X
compliance	T>J_GC=
composition	^>EGJER
compost	@QWJEVL
compra	IJ>V;a@
comprende	?QT[GMD
compresa	_@FFQL?
compreso	KaK@8DR
comprise	MV=@RFZ
comprobante	U^ES7J=
compromiso	MY3RIa?
compt	aS?R>C@
compte	47LPg+^
compte .	FROaJB>
compte de	MCDCaIH
compte le	:8MdXC6
compte se	?EG<fJE
compter	aLI@KEU
compter de	fHNFBLG
comptez	?]9YKCQ
comptoir	hKDJ@MJ
computer	@ZD6aRA
computer generat	<ZNIaI:
comune	F^6HT?X
comune di	LY7JV@R
comunica	GHgF:JO
comunicación	W^JG>L7
comunicamo	9WF_=JU
comunicamo que	?SK_=JN
comunicarlo	?@iMDNG
comunidad	aDK1T:R
comunidad .	eDND>KA
comunidad de	XIH3U<U
con addebito	FDJIaMF
con calma	BXZH@N?
con dos	O?dMAMF
con días	YM[F:F4
con efecto	@EMNMXZ
con el	HaMJS:3
con fecha	X@IZ>MC
con il	WKOO5?_
con la	;DeFYCH
con le	PAaKEMG
con nosotro	LGRQW@:
con preavviso	KIgL@MA
con raccomandata	F;jNEMJ
con reducción	iGIECJB
con scadenza	D=GWVLZ
con su	a@YKDNG
con tarjeta	<;B@oI>
con un	IKMQ;LY
con una	R0aDJJS
concepto	iB7;?LY
concern	:7VVVL[
concern ⏎	D>MHGMd
concerne	A<XH^LA
concerne :	H?TH[ME
concert	RFFHJ-d
concession	UTRESE@
conclud	:mJDEF0
condition	:Ie<<Mb
condition .	>EaNKYU
condition :	EcTLIL?
condition de	UAaODOL
condizioni	O>lGGI5
condominio	c=L7S>G
condominio via	VEQ=SCS
condominium	eBG3WBJ
confermiamo	>>TJ[AZ
confidential	>fMC3_;
confidential ⏎	NgPI8F;
confirm	.@=TiIP
confirm that	/;LOi=O
confirm your	8QGRRaE
confirm ⏎	=UF__<0
confirmamo	?>YFSM[
confirmamo que	?>YFSM[
confirmation	7I7CZ<e
confirmation of	=TIE^KJ
confirmation ⏎	A6DKZB_
conformément	K@bNKNJ
congratulation	3':jUDa
congratulation !	/:F_RRW
congé	HObSJA-
congé donné	E>gKKK>
connection	ePB9R7D
conocimiento	@QTKXMH
consegna	:YGB@YV
consent	O]=M=CW
conservancy	QLMAZK;
conservancy charg	QLMAZK;
conservatory	]@@?>a<
conservé	VRIV?KD
consider	Sa>FLH>
consideración	TUJY=L@
consideración :	TUJY=L@
consideration	66KD?=p
consommation	a6aCFJA
constabulary	PSIF?IU
constaté	SDDF[=>
constaté le	SDDF[=>
consular	VKBIP8U
consular section	Z5F3S:a
consulta	A<TGWKX
consultant	@UKVBJS
consultation	I?EaMDR
consumer	hCTJGD6
consumi	M@LINKa
consumo	R:]GUL=
consumption	cCLREI9
contact	;IKIN^U
contact lens	CgHKID=
container	UACCCIa
contamo	BSWYFH>
contanti	f<HW5KC
contatore	RC>HXIZ
content	MOeUM>'
content cover	I<]]TJ6
contester	_A?ZNI8
conti	PDB6@_;
conti ⏎	_OH@L??
continu	IFa>XGI
continu for	K;eKEK<
continua	=L_XEHF
continuare	<cLJHHC
continue	:[g:GQ3
continuer	E]B@GIa
conto	.5]_Z4X
conto .	CCaa9HC
conto il	=RWUMKE
contract	LQZKC7N
contract .	Z_>B<W:
contract :	P;aS;K>
contract eindigt	D>hMGM<
contract ends	8BmH>DM
contract is	BbLAGDL
contract price	da<F;>?
contract runs	C2WL]Ha
contract with	:XMM8FX
contract ⏎	CZ[V;DB
contractor	aBSP<CC
contrario	aH_;CI:
contrario con	F7jMIOI
contrario se	O?bKJME
contrat	XHWJR<F
contrat .	SK^J=K>
contrat :	@H]FSG9
contrat arrive	<RVK?MW
contrat de	PcOB8H:
contrat habitation	HROK?NX
contrat n	>PS]AKG
contrat qui	HHeNIMA
contrat sera	aIQKALJ
contrato	SOP:8?_
contrato de	FgBA1IR
contrato vence	GHfOKN>
contratto	IRZ>HBP
contratto :	GYSL=K?
contratto di	B]XH@L?
contratto scade	N?YMRNH
contratto si	L0lKAL=
contratto termina	IHVMYL<
contratto è	@TQKALR
contrattuali	EHbOLOM
contravention	_EDIC@T
contre	RZVJAJ@
contributi	G@BdKI<
contributie	n562H;Q
contribution	S<HRXEM
contribution ¤	JBE5Y;]
contro	WWQM;NG
control	2YNO_X=
control room	<JIFeJ=
controle	U:=I5>a
controllo	H5OOT=a
contrôle	9Z8M@Ba
convenience	eJMBIJF
convention	HGTJQ^@
convenu	Z<PH^9<
convert	3]X?TDV
conviction	M8NJ_LY
convocatoria	Q@I[RNE
cook	MEGI?Fb
cool	;JPBMCc
coolabah	_?J==F]
cooperativa	ZLHSNH:
cooperative	]MN8RM;
cooperative ⏎	]MN8RM;
copi	MR7^3OM
copia	PXBS3FZ
copie	/PG?WCk
copper	A[<4Y6P
copperline	9CXIUKa
copropriété	ZI?S?IR
copy	%5GFTO|
copy for	>THFHK]
copy of	,BXX=?f
copy to	B?NJAKe
cordial	9PXYQHK
cordial saludo	>SXZNI<
cordialement	IYYI?JE
cordialità	@PNDVKU
cordialità ⏎	@PNDVKU
cork	[LR6R]2
corn	N?YV6[F
corn exchange	U:F;<]V
corner	FX?Pa=F
corp	RCO<_GL
corporate	cOG>UA5
corporation	cFVRAB4
corporation ⏎	aMZGFI9
corre	S>ZIPME
correct	4NV<?Mf
corrente	;:_DaL?
correo	<UWQDYG
correo de	Y=bEFM>
corresponde	HDGaPMH
corrido	GDL^?MS
corriente	NUOLTK>
corsa	<VCAWGP
corso	PL[@CQK
corte	^D:CVGR
cortesia	[BFX>IC
cortile	[;IIZH;
corve	DeG@;F?
corve garage	DeG@;F?
cosa	HSZ=RHG
cose	=VaKDMA
cost	cZG<A8P
cost .	@TB9aOS
cost :	LdDEOE6
cost and	USUJWF<
cost noth	@SEID?a
cost of	U1Ad2OG
cost you	IZSBRR5
cost ¤	aKT/F5R
costa	Za@IDQM
costi	O=QVVKA
costo	<NUCLUZ
costume	l6B941R
così	X=R?JTQ
cotisation	c%KBS@K
cotisation de	_?NBNFF
cottag	X=ZYBW9
cottage	aO5LMFB
cottage ⏎	SQBE<KV
cough	hKH<8:L
cough up	n<B=?@<
could	t=8""hI
could be	bWL?GP<
could have	J<?DBeI
could not	0JG;BgY
could you	~K9%%2C
couldn't	nL>:/>9
council	VaD4K5Y
council of	VbIG?J@
council tax	dBC7N?P
council ⏎	MX?EQ:V
council's	a[ICGF<
count	eA?/#Lj
count .	VPG?AB[
counter	a;PLW1C
country	SV;:.XV
county	EO7A[:d
county council	TN@J<F]
county court	Y?C7IYP
county of	B:LDYHc
county treasurer	RJGVQI=
county ⏎	NNOQ9Aa
coup	MNS_@E<
coup de	<QW_BG=
coupon	M0:38y<
coupée	6@NA8Al
cour	IJcYBP0
cour de	<McLHMI
cour jusqu'au	NZFKXK>
courant	a@KASH=
courier	4:M1bbM
courriel	P?dKCHB
cours	UIR5<]M
course	MG75XBb
course .	XQK>;DX
course fee	PIJ>P?W
court	O?ULZ;P
court .	cKIQ@CG
court at	_4EA.7d
court jusqu'au	PDiKFL3
court of	F@JGWG^
court on	>:GI=Hi
court ⏎	ET8JPC[
courtesy	>F^>VTN
courthouse	DFMEIJc
couvert	SSNL?WD
couverture	UTCGXE?
cove	M@J@[FS
cover	FfV6X7?
cover .	]JV6P;M
cover :	6s8>KC@
cover by	A=J<eGQ
cover ends	6pCO"5H
cover for	^RTAU=%
cover has	@IGFhD3
cover is	aMPEYI.
cover it	Y?A9aDP
cover stop	aU@M8I?
cover the	JAOFAKa
cover this	<JL;iLC
cover will	<USHYK=
cover you	XSR@=BR
cover ⏎	UPLXHM@
coverage	Bn:LP;8
covid	?7MJEFk
cowork	NYNIUK:
coût	[CGA@?a
coûte	EF;MHKf
cp	eMR8@NQ
cr	?BIYaHD
crack	]/IXQCL
crat	:7aBADa
crate	AX]DCL@
cream	^:G7Y7G
credit	4]9WYEJ
credit .	,MG=DTg
credit balance	1GMYeLN
credit card	f>FGDZ:
credit note	3bG0d84
credit of	+iCGN<M
credit on	20ZbMUH
credit to	A+?lW6>
credit union	TIM1BQb
credit ¤	L8GTBHZ
credit ⏎	?]MA]9D
credito	Q;LbFF9
cres	O@H?aHN
crest	N=XUBC[
crete	sVNK/M@
crew	LZa3Q:J
crew ⏎	P>_MQLJ
criminal	V<NOKMa
cristal	>CLMJZY
cros	RY?*K8Y
cross	<O>;qR=
cross with	GDD@h@9
crown	RF=0PWY
crown court	?=IGHDh
cruis	OEK?=aM
cruise	Y@S=6eA
crèche	PBA<[CP
crèche les	OBA<aCP
crédit	>X>T:ZR
cs	?SMA:bM
ct	CWD5[UE
ct ⏎	I?QGT]7
cuando	G^@TOHR
cuando quiera	TQ?LCM^
cubierta	=CXJaN?
cuenta	PHFa]E"
cuenta .	AQ>ZY[>
cuenta :	CVOF]H?
cuenta de	c5H_3C3
cuenta del	_JF=RLG
cuenta el	K6PE^JA
cuenta que	]JDW>NF
cuenta ⏎	aA;CQJ@
cuento	>>YW@JX
cuesta	ca6:6X8
cuesta ¤	gW?A<I@
cui	O[FY<IE
cum	>SHG[KM
cumple	9ZaFAK;
cuota	P5L7aJQ
cuota .	@=GJQBa
cuota de	S9D8dU3
current	D]]N;7N
current account	0.Wf,<b
current term	:a]GFI1
currently	>aOZEDL
curtain	;LY?DTR
custom	I?G2GZb
custom ⏎	MFI;2Dg
customer	:JRDJeY
customer :	7MPUH?b
customer care	<JN[?^;
customer no	jHOL9O;
customer reference	4=L^8Lc
customer service	C<KAOIc
customer your	CaB7N_3
customer ⏎	=XN,QN[
cut	S:IQLLY
cut and	ZKLIRH@
cut off	aG@b&5K
cv	S@PDVCO
cycle	=T9Vg<2
cylinder	U=KGW@N
código	aQMI?KQ
cómo	IEQFbF9
côté	M9S]?DQ
d	F[>8O@a
d .	T^6HVQC
d f	TIDJYM@
d o	B6LIFLj
d ⏎	?OT5LAa
d'accordo	7[MXUJ9
d'allocation	NBDX<AY
d'année	]<ZJ>J@
d'année en	a@TLEKD
d'assurance	KVNR9TO
d'avance	GRaHFGC
d'envoi	RD@H@]@
d'essai	SLQLGZ@
d'expiration	MaNNMM?
d'hiver	>?aESZ>
d'ici	XTSD.FX
d'ici au	[SUO/FK
d'ici le	U4]?3RU
d'octobre	BIC@]K]
d'office	3]ZGTH7
d'un	N^E7WW5
d'un an	N^AFPX<
d'une	?>I?=fS
d'échéance	jOS<3E8
d'échéance ⏎	dSR=7H=
d'électricité	CA=T^JW
d'être	E]KB]B=
d'œuvre	aEJMCNF
da	SOJJ[N;
da .	^F8PIDY
da :	GMSX<X=
da a	=SNKaMA
da ist	@PSa@ID
da lunedì	:QdL@LG
da noi	OXB>MVR
da pagare	X=P>PFT
da sie	TXIX@G;
da solo	G^KETH8
da sé	:PcJ=L@
daar	ARQ=]EP
daar niet	:Y=JUK_
daarna	NaBPV<I
daarna niet	>[DH:F]
daarom	aNJ?9X7
daarvan	cAaH:L@
dabei	OR[<W@4
dabei .	@SaJEL@
dad	ISCP[7K
dafür	VMWZ+ED
dag	TPN8I:Y
dag nadat	fHGLANJ
dagen .	QNSQMU6
dagen na	cTDHJJ@
dagen van	NHbMFOI
dagen vooraf	:E_MZNE
dagteken	QB?VZD9
dagteken januari	[JF<XLG
dahin	cTB@VF2
dai	Y]II@H@
daily	iZFI:86
dak	9AE]<aR
dal	NaMDL=J
dal al	YKN<PFN
dal febbraio	BVZ@PT9
dal gennaio	J[QFRI;
dal marzo	USDL@L[
dal ricevimento	aH@IPMI
dal ⏎	SXMF<IT
dale	SQ<[0YB
dalla	b;[G8DU
dalla notifica	[UEG@KT
dalla scadenza	aHRM@NM
dalle	?FK8-]c
dalle alle	FREH??c
damage	=TMcQA?
damit	/JU<kUH
dan	]aT..AV
dan ?	BZQKJH>
dan blijft	?4fICZC
dan gaat	Y^=KHMB
dan het	KC[L@LS
dan is	SWEJ?LY
dan komt	cEHMDNJ
dan krijgt	@PQAOE[
dan moet	V@QIGYC
dan niet	SX<F=Ba
dan stopt	[]7FRHA
danach	JPc4N@A
danach ist	AUJEaG9
danach können	QK[JQH7
danach verlängert	J;LLDKa
danach verlängerung	D:dMGLE
dance	S@IHIRX
daniel	YC=UKXA
daniel t	N9KWRFU
dank	4ACFjPX
dank .	MEDF[Y=
dank für	B@FU9Ia
dank u	EHEEdJ>
danke	;MC6d@Y
danken	Y^GJ?KH
dankend	?P@;hB>
dankend erhalten	CR@>eCA
dann	8Zk8IS+
danni	[@SYCL<
dans	Z=ONOLO
dans la	RFUX4U<
dans le	Y8LQRGM
dans les	^7HM^P1
dans un	SNQK@MW
dans votre	8OVF?N]
dar	ZT<HBL[
darauf	KVQ[?K<
darin	7EB^aIB
dark	7lIH<AN
das	MESaI0N
das erste	I9aC<FW
das geld	g@4]JC+
das grab	C^FA<MU
das guthaben	>HGe?ID
das jahr	]OHKPJ7
das mietverhältni	DhM>CI6
das neue	;BbKBLU
das nicht	R8aETL>
das nutzungsrecht	=UG>YLO
das nächste	O5kHDJ7
dass	MVCU]7:
dass ihr	QPAQXD@
dass sie	ROK>SIS
dat	NN]@UAG
dat de	X7aH<JP
dat er	<AULPLa
dat het	aAT?RLC
dat is	DKaIRK>
dat je	SEEMY<H
dat kan	;H_FMVN
dat niet	]?eH:J7
data	?EIYXKI
data :	SYYF7J?
data de	cLAC7GU
date .	8^J8aaC
date :	ISCJH>f
date amount	[8GZEE.
date d'expiration	MaNNMM?
date dec	IEM@_F<
date december	Z_DTQB-
date description	MIMA=N]
date du	?a?AYHO
date due	fDGG2GR
date for	gVR/"4T
date is	H8G7;El
date issu	>XJ@YGN
date jan	K:DSZDP
date january	+QPqaE@
date limite	bC^8;O5
date march	ZTFL>MN
date of	>aCBKA]
date on	QE3?LE^
date to	gDKJBL>
date transaction	HHMC;Ne
date we	QI[D@MT
date with	aHNHFMF
date without	gCJH<HA
dated	<?DMi5a
dated december	6QHIXIa
dated february	RQGW@CQ
dated january	8CL9lFP
daten	E9DKTb<
dati	8BJ^]JB
dato	QUQD7IV
datum	KLSGa8C
datum :	@DSRXDX
datum januari	?T;MaMU
datum splatnosti	_7;3X<1
datum vystavení	r:?7#?7
datum ⏎	S?BWaE=
dauer	AOC:<@b
dauerauftrag	a@O><IQ
dauert	<VUG[KJ
daughter	WP>JP:T
daughter funeral	fEM>GJE
davide	<MN?8Ya
davide ⏎	ERSD=H[
davon	NTTQNK;
dawn	S5FGJHi
day	KaBC5TY
day .	AMU]@:a
day :	MG=Z:ZJ
day after	XaKBC>G
day and	NW;H/M[
day before	YKR;]79
day february	O[LIFa8
day for	bF</FOL
day is	ZYS48KH
day march	KPG=Q;Z
day of	*_9OHN_
day to	VCaD5BT
day will	VVKI@FT
day with	9UO>NHX
day you	D^;Q@>X
day ⏎	T==70Pa
days	]Q]=>N@
days .	VG]2ZVA
days :	VYD=FDL
days ;	XOYM?NC
days after	W>Y@KHT
days ahead	cJ]B;E=
days and	QWYX4M>
days before	D7kAe=/
days beforehand	=;]IeL8
days for	L@AHJFb
days from	^QX84V>
days i	[BHBNV@
days in	H]aH@J0
days late	a?AACDY
days later	HV@W]F=
days left	9mZA2:1
days notice	T=ZFMIR
days of	LA[SKc4
days prior	T:bGCL@
days so	l<JA>@P
days that	Zh<P8?4
days written	D:aNJNW
days ¤	^EMUJF>
days ⏎	GXBT:^J
dayton oh	a;SJGLZ
dazu	=KQX<VS
dd	TTJZ7II
de	AS?RPLY
de .	=^WHLIH
de :	@B^UQ<T
de a	GO^Z:HD
de ahorro	Z<D^@LB
de ahí	HTZK?JF
de al	LVK=LBU
de anticipación	NQ_F=G7
de app	TITSKT1
de años	Ta@ILKT
de baja	aH?:^N.
de balie	Rb;I9HS
de barra	aJHNGMK
de beste	=ZYLGL?
de bewoner	G:AFWZX
de bien	fD>X6IC
de bus	>JWF=I[
de cada	XEFa?MB
de ce	T<C?:c;
de cinco	Da?P8BJ
de cobranza	bHKKFMI
de cobro	b?GBUI?
de compte	I@A;8Ah
de contravention	cIFJEAD
de contributie	oD<<?GC
de cuenta	a>PDLMQ
de dag	XUHH8KV
de de	_4@JXIV
de derde	aIJNENJ
de deux	MJdR?E=
de devolución	UC<>JI^
de diciembre	MEH^V=O
de dos	;ChNUOL
de décembre	V?HYSH;
de días	aWU>2P5
de eerste	O>TLKST
de einddatum	=@aMVMJ
de emisión	NDGK@N_
de esa	EcFJFJC
de ese	N>WKWJI
de euro	=aE=RB?
de f	aGBJOJ@
de factuur	WCNSQJ?
de febrero	GMXG8TS
de fil	<QW_BG=
de fin	JVJX9IS
de fond	bJDR?H<
de garantie	@aQ]6@6
de garantía	YAEHPY@
de h	599<=Yh
de heer	YV=@KHY
de hogar	S_>FFFB
de janvier	YPG?UC>
de jour	W>VKAWF
de julio	L<Q<QB^
de junio	KTXOK@?
de kosten	]GML?NU
de l'année	IDQ?LZT
de la	^GVQ@>M
de laatste	;O?I_Ia
de las	N<aDVGG
de linde	Z8>SAB^
de lo	aMT;=K<
de location	7][HDK=
de looptijd	<RaHCL>
de los	Y:K^DP?
de loyer	;AV?cLE
de m	JNL@aEB
de ma	a=FJCKW
de marzo	FKL<P8a
de mayo	O?a>RFJ
de mese	JMbJ<LF
de más	TAMX@WH
de nacht	ITZK@JE
de naissance	JcMNML:
de ne	>@VIXLX
de nieuwe	SEbKCLC
de no	E+UMR>a
de nota	S>aWJH;
de notre	RO9DVIW
de nous	^TZQ-H3
de noviembre	Y.>E_@V
de nuestra	ZSGX;L>
de overeenkomst	EPbLJMC
de pago	b9C5QFM
de payer	cKKHBJG
de plus	D6aO=a?
de poli	cU?IEME
de preaviso	VU@MENX
de premie	G=OGXIX
de prij	OSRJWF:
de printemp	LVYG?FM
de propietario	U7L5U@[
de prueba	JDOEZZ8
de que	eLDLNC>
de quoi	ZCOC<D[
de reken	CAQaNLC
de retard	iKCI@LJ
de règlement	fKCJAKF
de régler	aOOLBMN
de résiliation	33eEZD2
de saint	XGG9K=Y
de santé	@S=DM[T
de seguro	ALEE=cP
de septiembre	U>XE@JW
de six	E;hMJNE
de sleutel	KfEGAH7
de socio	L]XI=L9
de stationnement	<a@@<8Z
de su	V;aOZ@9
de séjour	FfIVJE1
de tu	GYRH?X=
de tweede	ODAEbNB
de un	c9MSAW<
de una	EUP]@L=
de usted	W8LSPMT
de vente	[DJU@J@
de versement	aUQJEJ<
de verser	dIHJAKF
de verzeker	HRTG=LT
de volgende	Z9X@C[7
de vos	EMT^BO<
de vous	FQ_C@EV
de website	SI>YQMI
de week	HRYY?K?
de wit	KZEZ7<L
de y	BSA<]TY
de ¤	T0K[K])
dead	UdA9E<F
deadline	<'S)VaY
deadline :	K;C>8V[
deal	.U7J"u?
dealer	7NM@:Ka
dear	R[=VBYD
dear customer	K^O(GYG
dear declan	aVDB:DN
dear dr	4[Yg<F@
dear famili	Q8ACFBa
dear friend	aD>6W_?
dear margaret	aKELRC4
dear mdm	JSJU:>X
dear member	T7U@a<I
dear miss	.P0]RG_
dear mr	Jn8ML7K
dear mrs	M^UbJ4:
dear ms	?a:RW/W
dear neighbour	V0C;9kD
dear noreen	bO@DBDN
dear owner	OQO;cE7
dear parent	a?6OZ6I
dear policyholder	V=LVUNF
dear reader	1PW@]QI
dear resident	I<GRCW_
dear sir	U>L<>c?
dear tenant	~EF8-;I
deb	FE[DaI6
debe	WUVFHV%
deberá	aWQ>EK@
debit	"BK"~8=
debit .	HaF4WN>
debit :	=DLDhK@
debit card	9]AB.A]
debit for	8EY;aKW
debit from	G<L>hG6
debit is	?CTEeH=
debit of	^:MASC>
debit on	<:O;rA:
debit order	)=W>uC0
debit so	RPBE]K3
debit the	<SU<hL7
debit ⏎	-Z>Wh;8
debt	~;<+C1"
dec	R*3S]KX
dec .	Q35ZU'X
dec :	2:J7a<c
dec ?	mDI=:;<
dec and	F6I7ga5
dec is	_DM9Z@5
dec to	XBD;Y>T
dec ¤	Z<A@^9%
dec ⏎	MJ<JMaO
deccan	QWF:CD[
december	V49cBJW
december !	P<BL9Q_
december .	^*:iGGI
december :	G1DLM=c
december ;	f=CQ:@G
december ?	kBIA:=;
december and	c,MGORR
december at	3LKWBKa
december december	ABH[ACa
december en	eGBJENG
december for	ZBJM;Y:
december has	?DJ@dNX
december is	E=ARWFa
december or	>3Af:?Z
december so	q.JDM20
december to	CMFe>AS
december with	DbF5S?G
december ¤	PC9HW7Z
decid	6YC:YVO
decide	ZV<DHHR
decir	GIaE@FM
decision	9:C^R;b
declan	bWQB&6K
declan ⏎	XXVE:IF
declar	SJJV=BP
declaración	K?Y^>J@
declaration	BaKGEJP
declin	_LI??Z=
decorrenza	FSY[<I>
decorso	]ZAJEM@
decreto ingiuntivo	bJGLFNH
deduct	%8VK]<e
deduct ⏎	ECKBBKe
deductible	Cd>^9B:
deductible ¤	?gAW@I9
deduction	8-Skc8.
deduction ⏎	D>H^UD@
deed	H1?6a@d
default	v>C95D7
defaulter	k:K?BJ9
defendant	X8GIW@P
defendant :	V?I?RHW
degree	@>LILHe
dei	EAFC^;a
dein	IA_F]<1
deine	:VAOV<X
dejarlo	:.hLGMW
deje	S_PECK:
del	KTJJ=Ga
del %	k=K;LD<
del .	T9]Q2CY
del al	OOAfAM;
del ascensor	TED>[I=
del contrato	P;QKVMV
del contratto	S?aKLJG
del de	DFLR@ZY
del dicembre	@KWRa?M
del edificio	cGRM8OG
del febbraio	=YAD?Ya
del gennaio	,0X?hXS
del litoral	YSCX?NG
del mes	d;JB>KT
del novembre	aHFX?NG
del periodo	V=VINLQ
del servicio	aH[H>LF
del suo	SaAJCMB
del vencimiento	HEbOJOK
del º	aJKDSK=
del ⏎	KaGQO<F
delacroix	K^RS?H>
delay	0<GfMa5
delen	Y=L[3A7
delen aan	IJHa?FE
delet	<bB=?a7
delet .	Bf9GAVA
delgado	TRDSUD3
delight	TKJS9>Y
delight to	VILU>AT
delinquent	s4<3053
delinquent after	n6=8876
deliver	E5XDaVK
deliver on	Z?F5X5]
deliver to	=:QV[OW
deliveri	BERNFa?
delivery	PE6<TYP
delivery .	CMB?J>a
delivery ⏎	[?A<]9N
dell'art	]N>IBNY
dell'art .	]N>IBNY
della	TPPZ@BH
della polizza	SAOH>Ja
della presente	iELH:KF
della scadenza	>JfIPJD
della sua	THQUI@U
delle	JD]Y6CW
delle parti	M=eNJOJ
dello	a?GFPKE
delphine	G^PK:BQ
delphine !	NQSN?EX
delvaux	aBFU>KF
delà	ae8D8>8
dem	MDMRE3]
dem .	Cj;STN3
dem konto	a72]M<8
demand	mB@.WQ)
demand ⏎	k?G@>I<
demanda	Ka@JCMR
demande	R]<=ZR9
demande de	YV9FVGO
demandez	A^>LI^A
demandé	=/B8a[]
demeure	f=;DMTK
demeure de	dMFLGML
den	UOEHS9T
den antrag	9^4A=CZ
den beitrag	hHW@:JH
den betrag	SVCI^;,
den jahresbeitrag	K@?EaDC
den neuen	;Z^>C:1
den vertrag	c6TC2AR
den ⏎	Z<HAOLV
dendermonde	GUVITM=
dendermonde ⏎	BUXIUM>
denise	LW>=T<W
denken	ZOOH>KQ
denn	?VYU1?O
dental	a;G7Y0X
dental ⏎	F:RCZGZ
dentro	_LJRLH9
dentro de	e2PTEK;
denuncia	aOLT?I;
depart	?KKEa[=
department	@[=Y6OT
department of	F_?a9LF
departure	28I7R?h
departure .	8AL=fCM
deposit	d>>o0D6
deposit advice	9Z=QBDS
deposit by	RBFa?>9
deposit is	8IGS__9
deposit of	e@CD]T%
deposit on	;>LTaD;
deposit paid	EXFTO=U
deposit receiv	sINA3F:
deposit to	JCLdBD:
deposit ¤	yH>R./"
deposit ⏎	c:JN=FU
depot	B?O;HOf
dept	a->a?]D
dept .	f5CE>[H
depto	:_MJUJ8
depui le	VHT?REO
depósito	O6]GSNO
der	X>GRJ5b
der .	V1dG4AS
der beitrag	_/F<JEa
der betrag	[.OFa='
der jahresbeitrag	]=>6_@9
der kündigung	X?DIaNE
der laufzeit	U>IJVZC
der letzte	KK_JCL@
der letzten	SU?LFNV
der neue	AMDLEMb
der unterricht	OMX>;?V
der vertrag	>=cC6GU
der vorstand	YBEG]J@
derde	aIJNENJ
derecho	_JBJ<NZ
dernier	LK>4NXW
dernier jour	>K2AU^R
dernière	KbR@=E<
derrama	c473W:I
derrama del	Y>@AaD7
derrama para	hGH??CA
dertig	MAdNDND
dertig dagen	NCaNENF
derzeit	[]GS9K9
des	IGDK>Kk
des condition	HIaOKNJ
des deux	<EQP[GR
des eaux	RAK:NFZ
des frai	VBF@L[@
des mont	_?YEK>9
des tanneur	BRO@SXL
des tilleul	8[;B5=b
des troi	NTUL:FU
description	:/L;)Xu
description charg	dILUFO8
descuento	PN@BH^K
descuento de	K@CFN]G
desde	UUQ;BPM
desde el	Y>W>OQL
desde la	OQSJ=LU
desde las	AbLJ=HG
desea	@]PIXK2
deshalb	Z^NQ6G8
deshkar	JA<^Y4J
deshkar ⏎	<QKYCHV
deshmukh	>RGHPJa
deshmukh ⏎	CDLJQKa
deshpande	GIKaXM=
deshpande ⏎	IIKaVM=
desidera	O_B@YH6
design	RaXHCV6
desk	UnJIT2&
desk .	=X>a^=C
desk by	UUP:8PU
desk or	LaQI=MB
desk ⏎	X4>]YJB
desmond	ETKTaD;
despué	]aX/1=A
despué de	aaEB4I:
dessou	ZNQL>WE
destinatario	dIGJFNB
destroy	@FHEQIa
detach	jKKJEN>
detach and	gKKKGO?
detail	SNFK5cI
detail .	CaDXPL=
detail are	gPU@TE.
detail by	WaLRJF=
detail ⏎	FHLBIMa
detalle	aPJM?ME
deuda	l?9HAKN
deur	<VVI@FS
deurwaarder	XA?IUMT
deux ans	GYJU3RS
deux fois	W@CSR>B
deux jour	D=[K]MF
deuxième	D5^ZLW3
devant	GDMI@La
deve	OQSRG@Q
devez	]>KBXG=
devi	8G1LXl/
devi fare	>7E]XYA
devic	S]8;LT4
device	RNaPK9L
devolución	X;@W?;Y
devolución ¤	aM@LMOK
devolver	;D^^LJ@
devon	QTMa=I>
devra	aIHKGLF
devuelto	a>@TNKB
devuelto el	gG<JGNJ
deze	K?JQIaY
deze brief	[?<EQH]
dezember	aF>eBE<
dezember .	PFQfAA,
dezember bei	U8MY8FS
dezember war	EbDMJNF
dezember ⏎	IaMRSB,
dhr	?6aXWFM
dhr .	?6aXWFM
di	V_HRA<H
di anticipo	IBdMINI
di dicembre	PGJG^K?
di disdetta	>aUNINF
di due	JW[LEN>
di euro	aLKX-D8
di fr	HKaJEM@
di giorni	@HgXJK>
di mesi	LUW@7FT
di non	L8[YRLD
di pagamento	bA<8VFC
di ritardo	PFJ_=FD
di san	X<@BWGV
di un	QaDX;L?
di via	;aPG<HN
dia	YO<]5B8
dial	:R?^5HO
dial to	AH>a;9V
diary	RJPDaA<
dic	dFCGLGE
dic ⏎	gHFK?II
dica	5WPEAER
dice	SDa?NS.
dice nada	LOaECD>
dicembre .	N,MV^BN
dicembre ⏎	@_LO:NZ
dich	X;aA=G>
dichiarazione	UA@QYJB
dicht	CG<A?9f
diciamo	;ZNIKYC
diciembre	[@>[R=R
diciembre .	i586BFa
diciembre de	<MQ^ZEK
diciembre y	J6>b[F5
diciembre ya	QD@AXMY
did	a?PRP>N
did not	r<GB;K@
did you	C7Ma9Ma
didn't	fB=a)6V
die	ER?UXIQ
die abrechnung	aGHL=JD
die beträge	BJI@eLG
die dag	<YKFVIN
die frist	YA>SULG
die gebühr	DKR8V^M
die hauptversammlung	HAJXWD@
die karte	Ee@>5FT
die kaution	TBQ[=LD
die kündigung	eBIGLGD
die mahnung	9JGBiLB
die miete	D8PBaMP
die nebenkosten	XG7YEIP
die neue	G;aJZL<
die nächste	=URVSFM
die rechnung	RCWOXG0
die sache	eHHFCMH
die sie	cQBM<E:
die tijd	AbSFCH:
die uhr	IASKaJ?
die van	W>SHUID
die wohnung	=SB[G@X
die zeit	RELV:HU
die ¤	a5KNPG<
dieci	[S>WEFM
dieci anni	JZCZMG;
died	T?IBIZQ
dienst	E@Qd@BR
dienstag	TKJ4MSS
dienstag .	[2H=>WR
dient	GWZC8[;
dies	MaJ6UV=
dies schreiben	Y:IFXKQ
diese	YFMRN>I
diesem	I^CTQL5
diesem schreiben	aUOL@NK
diesen	QNCU[D7
diesen bescheid	RFDVWJ>
dieser	M3GQM[Q
diesmal	KT>S]=5
diez	Pa:SKHQ
difetto	fAKH@GE
difference	^6IaB>=
different	?FaNZFJ
difficile	TC>H^JA
diffida	bDEEQLD
digital	HROF3YU
digitale	_:KDNK@
dimanche	FFbLIKH
dinero	<LFcDV@
dinner	0]8KEbO
dinosaur	IVA95?i
dinsdag	V=U>DTV
dinsdag januari	W6QAJCa
diploma	@<LVGKc
dir	J3WaMA5
dire	@cW<8@1
dirección	K_6UPHN
direct	*COG{>K
direct debit	3HO+~A;
direct deposit	7AJn6EC
direction	TNM9HC^
directiva	B=ULQNW
directly	<HMYaC?
director	KGRT4=]
diretto	F@FCaLE
direzione	V<N_:IC
diritto	V4XVQI=
disabl	>aC^CC.
disagree	Q<EK?Aa
disappear	:GB;.Yb
disc	RX;<a=;
discharg	V:G8^CT
discharge	X->U0<d
disclosure	7TW_=JO
disconnect	MZP?]>5
disconnection	mGJE4D<
discount	R_MKCL:
discount ¤	QBKD[I?
disdetta	FFW;S@V
disdetta .	[_.C]H0
disdetta :	@Q^K6J?
disdetta a	C@eNJOJ
disdetta entro	<ElKBM?
disdetta giorni	FIhOJL?
disdetta è	::7FnK>
disdetto	aBUKBL<
dish	R<^HIAS
display	@cJFQE<
disponible	MNWG=a9
dispose	eHCKBMH
disposez	aIUE?LI
disposición	>[GMPMS
disposition	?VOJZJP
dispute	ZQACYI;
disregard	-8G1yBF
disregard the	2FMApK7
distinti	UINBaI=
distinti saluti	UINBaI=
distribution	B=aSPKT
district	S6RLD5g
district council	JOLCP?]
district ⏎	]8AL5AV
dit	XDQY<JN
dit bedrag	[?>[:FQ
dit jaar	@TH^=GS
dite	=<cRPZ6
dividend	(3Sx/>F
dividend of	<@ZaCKJ
dix	O7LYJQU
dix ans	PATXSH@
dl	<]KGEKU
dlamini	P?YPVEN
dlamini ⏎	RH]J^J=
dni	F^LA8KU
do	NDQ/gCQ
do .	E/M@^?a
do :	U<_=TC=
do a	?=[RYLP
do anyth	<1GV[Ba
do it	ZYH7MQD
do not	)*TDsdQ
do noth	(e]LQ9D
do so	dOUG-N:
do that	CaY^;D0
do the	HaK<M7R
do uhr	HOXLWL@
do you	TDOA?F]
do zapłaty	n:@28:2
do ⏎	S:>>b?;
dob	?K:7D@k
dob :	@@IIDKd
dob ⏎	HQA>JC_
doce	8OdW=K<
doce mese	96mXCMB
doch	BhQ<6D>
dochter	LYJKWL@
dock	JEN:X=^
doctor	BZ9GA5c
doctor's	F_MC?IQ
document	I@>JR5g
documento	J^FA:HV
dodici	NR[JAL=
dodici mesi	NR[JAL=
doe	MH[ETC:
doen	@GKSd>M
doen .	.CDa^EY
doen ?	YG?WSHD
doen we	aY=DFGM
does	LWJa)GJ
does not	0]Nf7DR
doesn't	W+NOT6a
doesn't suit	?BUJBFb
doet	RT_FFH3
doet u	VUZH:J<
dog	F[;9UUM
dogs	QVL<O^A
doing	>>aB_OU
doit	S?^<Da>
doit nous	W2gD6Q6
doit être	N@KIJa?
dollar	2K@1Im;
domain	SW><QYF
domain name	BUYH<_7
domanda	XV9?<Ja
domenica	KJS;PRO
domenica gennaio	LRNBTU9
domestic	^eJB?H4
domicile	LbFMHL=
domiciliación	KGEHaNC
domiciliado	>dE?UD:
domiciliation	@GSN^OI
domicilio	SVXK@L?
domiciliër	MP]KLL=
domingo	0Ng?8CN
domingo de	>[ZH>H7
dominio	OPUF=IU
don	j/IO=X@
don't	JL]WM-O
don't .	Q<ZMGNU
don't be	Z=XD=KU
don't have	SBUbJK@
don't hear	?SY@A>U
don't let	6WEZ:NQ
don't need	?2G^b;V
don't pay	DT>9TRY
don't reply	M;aNRG:
don't want	=*WGOOc
donc	@Q)Ov;B
donc pas	:S;JdKS
donderdag	D.SAL?e
donderdag januari	95MESCd
done	YU3FY.K
done !	P4Bb[:?
done .	RJ:;a<Q
done on	5r=<R?+
done ⏎	g=G==AR
donner	OaGD<JD
donné	K7oB?GG
donné par	EBcMLMD
dont	d8JQLG4
door	Q+Z?E]Z
door .	MC]1IdA
door de	O9IWUJR
door open	AGKJ@T]
door voor	@O_KGH>
door ⏎	?TA9PM^
dopo	OZOCK:J
dopo il	MDbKALE
dopo non	;aQKAE?
dort	B5G[RYV
dos	aCVHMP2
dos días	H;aMDMZ
dos mese	T/WFRWD
dose	A>@<7=l
dossier	TI9?XYK
dot	UHXZ@A8
double	=(K7[eD
douze	A]QJRS9
douze mois	B^UKCS:
dove	RPQU<IO
dovuto	U:TG>WZ
down	aNJ"WNE
down .	Kj::XM(
down for	VAc:N7P
download	>U]C;TD
doy	XY;HQJO
dozen	/.X5TgG
doña	PP7=WH^
dr	JDEVD-i
dr .	WFKU93[
dra	[?SGSNF
dra .	[?SGSNF
draft	a4IKU7H
drain	ZDL9E?_
drama	^7aDIB6
dran	O]N<QG<
drauf	bYGE9J;
draw	HC9f,e-
draw is	aTJTAA;
draw ⏎	P=F[?[;
drawing	@QWI[?>
drawn	i.[R*[)
drei	M<^NJPG
drei jahre	_<VRWH5
drei monaten	THYT>KG
drei raten	dLKDKKM
drie	FaXFDP7
drie maanden	RaR>BB:
drie weken	9PZZ@ET
drill	?]KFD[8
drink	CLDS8aJ
driv	0u8J>N.
driv licence	;rGFBD)
drive	EY=@5VY
driver	UI>bA7M
driver :	WEIY@BR
driver's	BiEJEF7
droit	J^LWEW'
drop	W?CVT"]
drop off	EW@@]9R
dropp	_.C8b;E
drum	K0b_47Y
dt	j:E8M?:
dt .	b=G?UA;
du	BIFFgGN
du .	?DHW_MD
du au	QGF<D]U
du bist	=ARGcJC
du code	Q>WMVNH
du contrat	GD^HRG7
du décembre	?BI_aD1
du er	4UWUJTL
du février	OZQGCU7
du janvier	40P=aZV
du jour	R?[NLNJ
du littoral	DM8SVXW
du lundi	C@bVTMC
du novembre	MCNUWE<
du port	7UD<:Q^
du premier	Y;:>YDW
du trésor	aKLGDJK
du val	<H=TY?^
du vallon	Z@K;TEQ
du ⏎	Ve3FF9D
due	M;?LF1~
due .	RIa1N8S
due :	9b@a#4b
due after	fJNFBJG
due amount	bDIS?D7
due april	bBD09?Z
due around	@8KK=Di
due at	W<G:]>G
due back	9<@G3<l
due by	Jb<>^97
due date	k7FFTD4
due dec	CJL@cE?
due december	D<HM^HQ
due dt	kCI;8C;
due feb	<6?4>4k
due february	R9?'P3^
due for	)j9QUO?
due in	=5<e%.j
due jan	B7E%m?O
due january	V9?%a9D
due march	^S9(B3V
due may	_8I=UFI
due mesi	GRZCUE0
due on	{:DZ%;G
due to	*C@t"3X
due volte	IZI]=I@
due within	=KL1Zg;
due ¤	wEJL/>K
due ⏎	W"9"[.d
dues	V%@)g4H
duluth	R8HNBAa
dunmore	MRLOa:F
dunmore ⏎	@VL<gH5
dura	V@aBLFK
durante	P8aNXFJ
durante seis	=TLM[ME
durante un	W:XSMLC
durata di	KYPB:KV
duration	J][KJH9
durban	TZICXD:
durch	@ZaDJZ3
during	JF]OO?T
during the	QMV>=EX
dus	EI4Sc;a
dus niet	6RBBdIX
duty	YOO5HQP
duty ¤	T<Y?XIA
duurt	T_<M5CU
dwangbevel	dIDMBNJ
dwell	9nCF?I7
dès	KJJ;RJ[
dès h	OGFCcH:
dès le	JKLC6>c
débit	Q:QDWCR
débito	1Ak?^F?
débité	7=dG]<:
décembre	P8@fMLE
décembre .	RH?_J8N
décembre au	PN]RGH;
décembre vous	=?JZZ?G
décision	RS:VBKU
décompte	K?PaRJD
défaut	e8dC0E5
défaut de	fAQI<HA
délai de	K@EVSYQ
délivré	Ek@HFH4
démarche	EH<aQAV
démarche à	I5C_RAW
déménagez	K9bGYJ>
déneigement	U2Y:L>[
dénonciation	JEdNFMG
déplacement	@aLLEJV
déposer	faE?=C4
déposée	b<@KLKW
dépôt	GSOb9F?
dépôt de	IUL_=GC
día	TRHBR<R
día de	NR@=XIS
días	MI^PNH@
días .	HSWD@ZD
días a	?@gNWNI
días ante	YAcB<J8
días de	YWE:XDD
días desde	SYFL?LV
días natural	a?KEELV
días y	N@^IWK>
días ⏎	@N[KET?
díganoslo	?OWYFMD
dû	YH7KYC6
dürfen	R^YO3@6
dürfen sie	VAXU?F@
e .	RIGJaE;
e ci	P?PI?La
e f	]?FFNJP
e il	KaIUF<I
e la	>UUNTGN
e le	RVNX=L@
e mail	-SbYWI3
e non	]OL9F>S
e per	aFDLKNL
e poi	[NUC6EL
e se	h^5J6KK
e si	R<MJGH]
e ticket	9:L?JAf
e transfer	NAE?e:0
e trimestre	QFSX:BD
e v	QLNP^;,
e va	[CFY@NH
e versement	kECI0FB
e ⏎	ZSCYIE<
each	mC<S?C@
each .	l-?T(N9
each month	MQ;<a8X
each on	bEM<9D[
each time	T]ID?BQ
each year	JY79VFS
earlier	KeQ988C
earlier .	SV_DB?6
earlier than	IbIKIG<
earliest	Nc>8:8V
early	%DPZNfH
early .	>;WaDB[
early bird	A;=6?o1
earn	>a2a(CU
earning	28EoHAO
earning statement	AFMcLN=
earning ¤	=IMaBJ]
east	EF;4gFX
easter	.^P6XIZ
easy	dLHEK8E
eat	=XC=88h
eau	l9I==H?
eaux	Q<I2R@a
eaux du	OCF9VCW
ec	>DIHaGW
ecco	U?DTBTT
edificio	X<UJHMS
editor	BSXHCZ?
education	<WFa?aC
een	9UbGGQH
een afbetalingsplan	eIBMFNJ
een dwangbevel	dIDMBNJ
een jaar	T-tM7B7
een maand	NKYA9DR
een mailtje	DQaKGM=
een nieuw	3ZLEQUL
een reken	E?^GEHX
eens met	SA>ZFJY
eerder	<m;a?E0
eerst	DBjETJ:
eerste	I=Ta=MS
efectivo	aFB?RK@
efecto	C_G<SQK
effect	6eUWO;:
effect .	MVTYEI;
effect from	@QIUXFL
effect on	;dSDCG@
effective	FaPMG<C
effective date	TbJI>L<
eft	Z6B]M>.
eftpo	@IL@jEA
eg	4MJcM<T
eg ⏎	9OCdO<J
eggs	g;E78<U
egregio	>WPUZK9
egregio signor	FaPW>L>
eh	YS;=TIZ
eigen	DaKAJDQ
eigenanteil	gLJBGJH
eight	GaAaWF-
eight week	JhJ=TN.
ein	TI[A[>;
ein .	_>G8bA@
ein anruf	BWaIEM>
ein guthaben	=UIaCKF
ein jahr	I>aEPJJ
ein und	aGVB?HK
ein weiter	UAaD8EP
eind	?4jJWJ8
einddatum	1^a7F@,
einde	P^JGTG/
einde van	F]OLTK;
eindigt	6NeTSF2
eindigt op	8R^UUF1
eine	[V>E@[F
eine kündigung	DZ@?1Da
eine letzte	hGFECNM
eine monat	k>N2L@8
eine neue	?j@C<HC
eine verlängerung	;eREBI<
einem monat	V8VDJJT
einen	=]TJGYB
einen blick	>QNM^MG
einen monat	D9[SNHO
einen neuen	Jm;J=J8
einer	GNg>?LG
einer frist	G3fGJDL
einfach	>Vi3PB<
einfach weiter	?8lICI?
eingang	_KU;UI4
eingegangen	S7B8hG3
eingegangen .	MA@DcMA
eingeht	fCOADK:
eingeht .	fCOADK:
eingetroffen	C7T>;aV
eingezogen	/EN.s>1
eingezogen .	51S6p?6
einhaltung	NEbKHN?
einhaltung einer	RFaKHO?
einkommensteuer	d:?Q>?;
einkommensteuer ⏎	eBGH<A>
einlösbar	4iA56M:
einmal	jQEG@G;
einschließlich	ZO^T9@6
einschreiben	VAPWQN=
einschreiben ⏎	cJELDOM
einspruch	b@FTFB7
einwendungen	TK=HQNY
einzahlungsschein	eH@KHOJ
einzug	SDYX9LF
either	KEg61B]
either party	::gLHIQ
ejercicio	>UWKPNF
el .	[fFM>98
el ascensor	d=M?LD9
el aviso	H8]FXGL
el bono	?b<^GJ:
el contrato	WVMC=GU
el código	aJINHML
el de	7VGQa>X
el del	YLFAaG9
el domingo	9WaC=G4
el día	[<K=BB_
el idrissi	JUFWWK@
el importe	V>KPVIA
el juev	XOJP6:X
el lune	LG]U9CP
el mart	H6KEUIb
el mismo	HaKMDMC
el miércol	U>aDFGE
el móvil	?ZLMG[H
el nuevo	QI]<PIJ
el número	SOZLAN@
el plazo	X;WIIKQ
el precio	@F]LGMU
el próximo	K6^KLLT
el que	<N[DPLP
el recibo	_%V1XC2
el registro	UKKY?LP
el sábado	I5dU<FO
el tomador	HIaOJOM
el viern	l;Q=5D;
el y	9NU_J?M
el último	JaHHSK;
election	./L8[;p
electoral	B;IE?Hj
electric	UKASH1U
electric cooperative	]MN8RM;
electrical	?aMA[DE
electricity	<TGr"AV
electricity bill	:IKp'MP
electricity kwh	WGNE9N[
electronic	4IHWQ[Q
elektro	QTCX:A=
elena	YTOFRH@
eleven	RlIIJ9<
eleven year	;LMI[FP
eligible	M4VZFa4
elk	MAbB7UQ
elk jaar	LB]JBY@
elkaar	PH@YTNH
elke	?IXa3KU
ella	DUZF=HR
elle	MaR/V4H
elle est	TaWA:C9
elle ne	E[RI@IR
elle sera	a@W?RI>
elm	UL=Z-CQ
elphin	o:K@@C<
else	@^K<aGH
else .	Z<SSL>L
else can	;^>JHI[
elsewhere	4cL;DBa
eltern	KKOIN@a
eltern der	;RQHCI[
eltern ⏎	NXJT3DT
em	CTOWT5I
email	:A_OaTF
embassy	_NH9]?<
emeka	9a?9L8Z
emergency	_IXK5=R
emi	]JE9Y>8
emi of	]<JDUB?
emil	^ZOS>8(
emisión	H?A@XG_
emisión :	CG?DUL_
empieza	<FDAOEf
empiezan	]ABWHJ@
empiezan el	]ABWHJ@
employ	FME;DCf
employ by	LBKOMNa
employee	(7?kN@_
employee :	4?@cTFZ
employee no	CJObIOL
employee ⏎	B<ME]MW
employee's	DCKHEKc
employer	#N:HO<o
employer :	>[D??HY
employer contribution	=GLGEJd
employer's	E>EDGHe
employment	FZ>F/=e
employment ⏎	F:K=DJk
empresa	OYUJNK5
empti	h9D@?GG
empty	Ig21U:H
en .	NKXFWK=
en agence	VXRF<G?
en année	a@TLEKD
en casa	>QNHEJY
en cour	7LiXDE/
en cualquier	aMTHMJ>
en cuenta	@_Q?TG9
en daarna	U7IHaL@
en dan	aUKH?D7
en dat	:TOG]JS
en de	QGDPKAa
en december	aDCIUMB
en demeure	^C=EPUP
en deux	aH;SF:Q
en die	TaAKQI>
en dos	d@XE;K>
en días	Q]=LBZC
en espèc	DIM:hHE
en febrero	@?_CaK@
en februari	HP??X_=
en het	S4SVQJL
en is	AUZH<IP
en je	<KWGTCT
en kan	]ALJ@[F
en la	XHMY>;S
en las	==TZSGY
en ligne	aRZB6B5
en loopt	T^;XBLD
en los	aW@D6UJ
en línea	]R>IWM=
en nosotro	@Q]MGLD
en op	PS@L]MB
en schrijven	DbJLEJF
en su	@:O]bB.
en tienda	PV@HQVD
en tres	S;H>Y[4
en troi	_PAT>Q7
en tu	;WXI?YD
en un	ZIN@7a;
en une	W<^LDTG
en uur	A6TCSCa
en uw	TQ>I^L@
en vigor	>ZQEYH;
en wij	LXTLHK@
en wordt	]MNF.GX
en ¤	T9dLCNF
en ⏎	DVOTWK;
encaissé	MCR;^IC
encina	Q<D?RH[
encina ⏎	Q<D?RH[
enclos .	fTS)?>J
enclos form	>YU?CaJ
enclose	aHNASMH
encore	XY<KJ9R
end	TbX@CL3
end .	QXN?WB:
end date	5aIKaA+
end it	O]KAGH=
end of	Y[U9L5F
end on	Pe?4W;:
end the	H9_GKHZ
end your	U7dC8DN
ende	T?WKG=W
ende der	K7OAQDY
ende des	F;gKTM9
ende januar	fCCGEID
ended	>/?T[<f
endet	9XS'D_C
endet am	A;h7Ea*
endet mit	7aG><FQ
ending	5aLLP(a
ending .	cCHDH?Q
ending balance	=FK><Lf
ending in	<8[?gBA
ending on	X[XGJ:.
ending ⏎	F^XSR7=
ends	"hd)Ke6
ends .	8dVHUP1
ends :	>SaE=QE
ends and	?b?FNET
ends at	<]Ca>W8
ends january	>MECVd8
ends march	7M?<7Uc
ends on	/ct5O7+
ends ⏎	GJ;H>;c
ene	aB6C[D<
energie	TZ9HMTT
energie ⏎	d>H5XI=
energy bill	NGJE=XY
energy ⏎	QN:LT?Q
energía	:A=U^K]
enero	Q@IXMPO
enero .	>?S[LJY
enero ;	A>iLGMA
enero a	WGZ>OHJ
enero al	:VG>>e6
enero de	QBJW]N;
enero no	>T>[SZG
enero se	:@NGfLE
enero y	G&TDJ[^
enero ¤	SAS[?G;
enero ⏎	P2F:L[[
enfant	P<cFPF>
enforcement	[IMOUH<
engagement	O:FPNZO
engine	VWI@@_3
engineer	&DI=<Iu
engineer ⏎	EDMSHLa
england	<YJEWKU
english	I-G=FDo
enjoy	ORQPF1U
enjoy the	P1RO_BJ
enough	S=mSGH7
enough .	<;]fFF?
enough of	;<iLFT?
enroll	aF2=]CQ
enroll in	[E4=UDU
enrollment	_ILE>NV
enrolment	Z0V;7[O
ensuite	RbGDQ@2
entenderá	<JgIDNC
enter	C_9A[PK
entfällt	RY>Ca=8
entiende	_;^J?I=
entitl	PaEW-?B
entitl to	JZEa1AJ
entitlement	Ic977<P
entièrement	CaFBYKD
entonc	;_:YKIX
entonc no	GaAV8LW
entra	3VYHBXM
entre	:FHZEHf
entre el	<OL[7G_
entre h	J?WX?KY
entre las	<>aHDK[
entre le	?UBZARS
entrega	ATKcBJ;
entretien	D=I>aBZ
entri	SOU1)0a
entrichten	i:C0:V8
entrichten :	fCD7CBE
entrichtet	JHMX=JX
entro	g=RF<7X
entro e	aOPENG?
entro giorni	T:UVZK8
entro il	_ATJ">a
entro mercoledì	6VbA>D=
entro venerdì	X8D>F@W
entry	FY9CVRM
entry of	J?NMLNa
entré	DaE@FA=
entschuldigung	8GIC_N]
entstehen	B>N?aBZ
envelop	VJ=RY=I
envelope	eQ@]H;7
environ	R<=Y8G_
envoyé	CAbFZJD
equal	OUW9PIR
equipment	3LZ<QXW
equipo se	?[RNHMH
er	JDQAFCe
er avril	=GO:^@W
er dan	G>MM]MU
er een	RGaGLJ7
er is	OWaI@I8
er ist	R8]I=HR
er janvier	P;[9ZR6
er juillet	TPVE@GR
er mai	HZJGaL@
er mars	QJIEL=a
er nicht	U9KDEI_
er niet	^ZHF4HP
er nog	<aPHAJJ
er op	UCFa:MP
er staat	W9]FPD<
er trimestre	UFASP@8
er verlängert	T<GLGJ]
er weer	X<WMHLE
er ¤	^<B@<Ia
era	d++RaD/
eras	6t2F6>=
erbij	QVUK@J?
erf	aOSBKB;
erfolgt	G;Yi796
ergibt	a?KX4G5
ergibt sich	bBMQ7H6
erhalt	c>CB;KX
erhalten	6"7boDL
erhalten .	>*2Kg=a
erhalten sie	7FNeXA3
erheben	S@TGQMR
erheben .	T@QGRMS
erhoben	_>A6TCT
erhoben werden	WIHGWM?
erhöht	Z>KD@KZ
erhöht sich	a@@DAKZ
erinnerung	OWTAUD:
erledigt	AHGUaH;
erlischt	McC>BKP
erneuern	:7KCWE_
erneuert	MNYA>FW
erneuerung	>ROJaH=
erop	EJbGPE;
erreichbar	N=bIFNJ
erreichbar .	N=bIFNJ
erreur	a>@PSG=
erreur de	eD=DNHD
error	;M=FT7c
ersatzteile	?aPLKOI
ersetzt	=YUYAKB
erst	Q,BO[UU
erstattet	E=YY>LU
erstattung	5BOjGFA
erste	^8YT.TC
erste miete	aNOB@LE
erstellt und	M?VITMV
ersten	f5IKTR-
erstmal	AHaDAA;
ersuchen	bFWCALE
erteilt	cBMAMHA
eruit	>XUJSJA
ervoor	;5VJ[Z6
es	AEcMJIR
es am	R^OD?GE
es bitte	]d=L=JC
es de	UUVU8C5
es el	QXP@8JU
es ist	?FLEeL<
es kommt	=@_DZID
es nicht	:SbY<IG
es por	?;UIVL^
es sei	XIZLHL>
es válido	L@gMIM9
es wird	;LYFCEY
esa	8Y_CKF7
esa fecha	?^OGPI@
escribo por	H@PYVKG
escrita	>KdOMON
escrito	^?SBQHI
escrow	;JNeTJ3
escuela	P=L:aH;
ese	PcEMNC?
ese día	@MRWQFS
ese mismo	Q_=GWK7
esos	RM?BTI[
espera	h[3>?JB
espèc	NCG8eDB
essay	4<HS4Gl
essensgeld	gMD7W?3
essere	L2N>U]O
est	<BQQYRW
est bien	ECBGdLG
est bloqué	E;YNLMZ
est de	?XXEYG9
est en	8UWSMY4
est garanti	O>eNIMK
est passé	PY@VJMH
est reconduit	F0aH@IR
est reconduite	EDeMIK@
est sans	P@HJZKU
est valable	:_KFU@K
est à	[f4.FOK
esta	gX7Y:QA
esta carta	a?<XANV
estacionar	hCE@DJC
estacionar en	hCE@DJC
estamo	N>NSWLO
estar	VP@<REW
estate	UDJ]P8<
estate of	S>Gd4=@
estate tax	RNOHYM@
este	O2fEGZA
este aviso	DL@DR]T
este año	LEdI<LB
este correo	=XPZFJ@
estimada clienta	YESH@NX
estimada socia	;]PGYL@
estimada sra	aQ?RSEA
estimado	:XSNSUK
estimado cliente	PCVEYK?
estimado sr	4WLaJHT
estimat	_U<G"7]
estimat tax	nVJ(:IJ
estimate	<#AAEce
esto	8OLHMW[
estratto	8WY<GE^
estudio	LREaOI=
está	QLNAU;S
está en	IbBDUI>
están	C=OHSZY
esté	JZLH=JU
et de	GQ=GdW;
et décembre	VGE=MIa
et fils	JABAcH?
et h	B:TW=Kb
et il	m_77?J>
et la	YaIDLD3
et le	ZQHI6G^
et les	YUTA>HG
et novembre	aD>ATHT
et on	9@a=a?Q
et rien	<R8EV[X
et sans	jM:G8FW
et si	P;MKXWE
et votre	4aNIZIT
et vous	UG]A;CU
et à	M=_HWI?
etwa	5NGb3SL
eu	6Q^;XCW
euch	D7X[OEM
euer	YE_KDL:
eur	x'.e0L)
eur .	[5C^'Y@
eur bezahlt	e<M>?I>
eur by	nCLFG<3
eur fällig	_=J;NH:
eur ⏎	g:1f=00
eure	^5?VS=G
euro	p1J8a^"
euro .	hBKJCc"
euro che	S=^EOLE
euro e	[aAI@L@
euro in	RNMIC]@
euro per	UURKDL>
euro ⏎	a4:C]=.
eve	O=U>BaO
even	[AP<AKX
even .	a6D;TP>
even for	YX=P@@I
evening	P8H=[;U
event	B5DU+l?
ever	2FKO=aY
ever .	91FQ8]]
evergreen	Ua1:J]?
evergreen insurance	Fn3JFKD
every	>J?>GsT
every day	V?IFHaG
every month	Dh;@N;X
every year	C?PLEG^
everybody	SOOOB4X
everyday	FX?CBG_
everyone	N_WBGP>
everyth	C2,OWea
ewan	>GG[CE^
ex	AXG_RF?
exactly	A;[BLIa
exam	aFHJGIJ
examen	R=:WR]9
examination	g+=Y%0V
examination fee	dEMKGK=
examination ⏎	U7G@=;[
example	"SP)J~J
example .	=<QF:ca
example ⏎	/XZ:J^K
except	NM^WKC;
exception	i9C>7GO
exces	LTIg->,
exces ¤	RVJTCF;
exchang	D?HS_>M
exchange	:O@0UaS
excl	KLhH9K=
excl .	KLhH9K=
executor	I@H_RBI
exemption	V?L<SGZ
exigible	uF;>;H;
exigible le	hJAGCKD
exist	;WTI[IK
exit	>dQIN4E
exit fee	@iRLH62
exp	3g<NKV.
exp ⏎	BeJD@IC
expect	L@:w'-E
expect it	QYKaDM6
expect to	B:H[?Ca
expens	;EFfI<O
expense	V[CA>AR
expir	<tM%%j*
expir .	a?@:KWI
expir :	,e8C:a3
expir feb	?ZHHT>S
expir on	DzQ8%0(
expir ⏎	?aCAOa0
expiration	.^ZA8]@
expiration date	4^DA;_F
expire	+hQ+%Qa
expire le	?O_B>]/
expire on	;J:<6:h
expiry	OjE@G<7
expiry .	I]YMBM;
expiry :	IgMMKM6
expiry date	bLA@B:O
expiry of	K]RMEJ?
expiry ⏎	?dFH[G,
explanation	FFO[<NX
explanation of	FFO[<NX
export	7_Kl2@6
extend	Bgc67<9
extend .	<m;EEJ7
extend by	F2iBAJP
extend for	ARfLGJ6
extend it	BjFEGF;
extension	HdIOBBG
extension .	T[MMQB5
extingue	[g4K<K;
extra	HE9XFcM
extra .	[2MEBc9
extract from	L?WIWJW
extraction	R?L7bE4
extrait	MCcNFMH
eye	R3?AT>l
eyes	WaTP?C9
eén	TaGJ@JB
f	L[>4^2O
f .	aJBFZ@5
f cfa	^EEJTI<
f ⏎	2J?@fCU
fa	?Ad;,>a
facciamo	>:dLBKT
face	BZX>>WM
fach	W<^HSN<
factura	Q?IGU<X
factura de	3CSCaL]
facturación	@GZI^MB
facturation	PDY[@LB
facture	N=@?k8<
facture du	S@<:aG<
facture n	UEK@VG@
facturen	HDaMTNE
facturé	T8HCZCT
facturé ¤	@GGIUI^
factuur	a3AC[;0
factuur van	ZGN?PJ?
factuurdatum	oG8F;LI
factuurnummer	kJ9LAKK
fahrrad	P7:SXGU
fahrzeug	BaGA;FH
fail	mDeI-96
fail which	gEe>1E+
failure	F@H<8iE
failure to	F@H<8iE
fair	&A]e-LZ
faire	M=LVW7X
faire .	+;;Uf@a
faire parvenir	gEDH<GF
fait .	AHdLJHL
faithfully	Q4OEaLV
faithfully ⏎	R5OKXLY
faktura	Y/:%c2'
faktura ⏎	I6=+k80
fall	iEMFOE8
fall away	3dDYgC)
fall due	s5P6HD/
fall on	g@YM6S3
fall to	hNE==I:
fall ⏎	?BIJX@]
fallen	T6:@^FQ
false	V=TGYL;
falta	O7IaWG>
faltan	hR>=BG8
fam	XK33(c3
fam .	XK33(c3
famiglia	APcB3WD
famiglia ⏎	JDXK@ZN
famili	dM;=:/X
famili who	c=UCPH;
famili ⏎	S1<=A<f
familia	XITU1EJ
familial	8R=a:DX
familiale	W@PMUMG
familiar	IQNXTL>
familie	S_NTM.'
famill	X@C>VFW
famille	AKTEaU=
family	PS?QOOI
family .	W6CCVVV
family ⏎	AaXU7J<
fancy	@MTWJJV
fanno	[=UK@NF
far	b[S>8?=
fare	PH?OSWF
fare niente	A8T]UF?
fare nulla	<V>S]XC
farm	^P>/XEL
farmer	TSHW=BK
faro	VBH>LG[
fast	-aE4I]X
father	_KI9NGP
father's	N<MJRKb
father's name	G>MLTLa
fatima	@;XN8Ec
fatto	JBaGBLR
fattura	aFA>R?1
fattura del	XV@CNKE
fattura n	^;<?OFE
fatura	f28.Y53
fault	RkA;L5@
faut	S_U;3G8
faute	T@R7QDY
faute de	WAUD<DY
faveur	MGA^MI@
favor	USLQ@FP
favore	J?Yc1>T
favour	9WKh@E=
fd	=PCNCKZ
featherstonehaugh	>_KWQH:
featherstonehaugh ⏎	GaL[>L?
feb	OMA6GaR
feb .	Ha7LLDM
feb :	M9a>95i
feb ?	rNC;0:3
feb and	TQBT<a;
feb for	6C__8>R
feb mar	a:G@9:a
feb or	XWD>;=[
feb pm	W;HDJVS
feb to	GGLY-_L
feb ¤	y>A?0N0
feb ⏎	^P7@Me"
febbraio	ERW:NPQ
febbraio .	(Pn/3FV
febbraio ;	?RVIBIU
febbraio e	8O_WSD0
febbraio ⏎	XF>:PY7
febrero	DKaL<SP
febrero .	7dU@15X
febrero a	XM8E?Ja
febrero de	P?U?A^Q
febrero y	IOdDED7
februar	LAXaCU<
februar .	?@[NDWQ
februar :	@aOJCKL
februar aus	?7UP[EU
februar bis	?QSDEVS
februar und	JN<P<d8
februar von	XMaABA?
februar ⏎	VRL:MWC
februari	S?OU9WN
februari .	G^KIJ7U
februari de	9?X@[]>
februari en	RO]H;IJ
februari op	UTQQ>H>
februari tot	@=cMEKU
februari zijn	=X[NIMF
februari ¤	E+ga7Q7
februari ⏎	Y<ASHV,
february	TIGE:^a
february :	K.HOPMb
february ;	IZIL3LV
february ?	sLE/66J
february am	2>NDHBm
february and	XHR?G[D
february as	FCDFaBU
february at	@8UM/Dp
february between	A?IB>Ej
february fees	KJMD_E>
february for	BSgM>T*
february from	]5:C<9f
february if	RG2FDVa
february in	TQZ[AE8
february is	J>R;bTJ
february on	eIO?M<=
february or	oK?:JY,
february paid	QOOFRN?
february please	S<Ja>GB
february pm	N5>:6]_
february so	Ka>PQ4B
february the	VPQ9;>]
february then	6VV::^9
february to	E5a3)aa
february unles	VjQ;4>3
february until	?>DKEU_
february we	aP5>>QQ
february we'll	GRD5QKa
february will	a7A70C_
february with	6CQFAi?
february you	MNXHA>W
february your	2TGOMP]
february ¤	a6<IRP<
february ⏎	SG.>PIc
fecha	FEN>ZD^
fecha :	LVF>XHN
fecha límite	c=ZG;I<
fed	LADdBJ@
fede	=:WM^MG
federal	NJO;NS_
federal income	CLNDFLb
fee	a5C=^f2
fee .	O<a'_X?
fee :	eCEHNA<
fee for	M6B;NZX
fee is	Y/X6QRT
fee of	U>RD=fI
fee r	];?CJAY
fee receipt	<SLGdL>
fee rs	aFEW,;K
fee ¤	a@HG_D"
fee ⏎	F5A^RYK
feed	C;DYYDM
feel	QLYIBa9
feeling	:<mHTE7
feeling .	C@fKBLD
fees	};E5P%=
fees .	DUA?YGS
fees :	J^GAaA3
fees and	J:HWYCN
fees are	QQS@aB=
fees for	Y:B5b;&
fees ¤	|QD/69C
fees ⏎	k=O6GA/
feet	AaA[HX/
fehlen	[8DV8EL
fehlt	p<8A<KB
feld	=VG>YLO
feldman	S@LY2A_
feliz	HZMTVD6
feliz año	HYKVQG=
fell	bEG:TAD
fell due	j;GHAM=
fellside	8[BZ@]5
female	KUII@GW
female ⏎	GDLKJLa
femi	EBBZ49f
fenc	a@HBIU?
fence	DQ:aIe&
fence weld	[MG_=G2
fenland	V?H<G<a
fennimore	9jO;:EK
fera	I9aI[JG
ferme	cDY@I>4
fermo	WVQE8IM
fermé	aTFHEAQ
fermé le	cMINANL
fermée	F=FAE<e
fernhill	D?IDaGV
ferrand	ZBAQPC>
ferrante	NUWQ/FO
ferrante ⏎	NVZS4GI
ferreira	<RRXU@S
ferreira ⏎	9WXaaD7
ferry	D^=NF:Y
ferrybank	LP?8.4e
fertig	L@GSHK]
fest	HG[Q:[J
feste	J[LG>GX
feste .	?DaNINT
festgeld	<aQBBYB
festgesetzt	aABY;CE
fetch	LY?D:FZ
fetch it	C>HR>Qa
fever	R;LJKJc
few days	a:REYG8
fewer	X>^KIKE
fewer than	X>^KIKE
fianza	:aCZ8FJ
fiat	eH?@JHH
fibra	KUY9OP0
fibre	OLB7Ya>
fibre ⏎	YNJKUR;
fidélité	FAC?V^7
field	a[C0H;O
fiet	>Y;P6e6
fifty	<]ABT_F
figur	GNFKJJa
figura	XI:G4Jg
figure	S:OWVE;
fijn	a8WALF?
fijo	O8cJAHD
fil	<QW_BG=
fila	DcP:PF0
file	P[a10?V
file .	aNU9/Ba
file ⏎	FV;Q:KY
filed	KTG9;YW
filiale	@HZBBaL
filing	h<IJ8?K
fill a	EBHKHGc
fill in	,@aa5YU
fill up	=ZQHGTJ
film	6[WDOW>
fils	@GQVUPU
filter	6=V>@Ej
fin	<eWI6Q.
fin .	7.kLEHT
fin de	9bXO:?*
fin du	RJX>TI>
fin le	?]>@Aa,
fin à	S>ZMVMA
final	S01RaYA
final balance	fBNVAH?
final bill	1=HGgDP
final date	jJMH=K?
final day	ALK;AbI
final notice	Y:?FEd4
final payment	N@K4dB;
finally	:PgMDL;
financ	MIJ:=He
finance	cM5U3TH
finance ⏎	[1EWVDG
financial assistance	VEM<YKH
finanzamt	Y=4V.5U
finca	LDM?UFZ
finch	K[O55HV
finch ⏎	RYJ=>CT
find	B9CZI[]
find a	6:HVEMc
find it	A:D]S[@
finden	F=_E]KA
findet	F6PTKXQ
findet am	98<WOYW
fine	k6<"e:J
fine .	R8N@a>U
fine :	e>KB;Z8
fine and	[@K@Z?7
fine if	dBIHGHE
fine of	iLEE>B;
fine ¤	C@K=j<3
fine ⏎	dOKH>K@
finger	V.aR[A3
finger .	a5WB[B:
fini	<8[GWGV
finisce	5Qj=8>4
finisce il	5ObCFE?
finish	(w<"L^?
finish by	>O:D8Ch
finish on	.tC&I<H
finit	ML]MK?7
finit le	=SZGEHD
fino	CZX?OAK
fino a	OSM<WBM
fire	JTIH@4Z
firearm	AZTK@KM
firm	aNVA:HJ
firma	ACQR6_^
firmado	[<HQ6<W
firmato	I?aJR@Y
first	S4BYH]Q
first aid	C[C>R6U
first clas	[?OJFaE
first day	1ZF90Kh
first half	TCIF[=K
first instalment	IFXGU[=
first lesson	LQ^H?P:
first month	a/HR4i0
first name	KHNIILb
first of	rH?0>92
first on	=XY6]?Q
first one	g@S7U;@
first payment	[2Mi<D6
first term	I5OMBKd
first three	HBEHGe?
first ¤	fLNPG5B
fiscal	>;Y>8]a
fiscale	JZRY=J:
fish	LP:M/N^
fisioterapia	MDU]?MF
fissa	KWA?^F:
fit	h[;8K?@
fitnes	BaI=XR=
fitnes ⏎	VaACWA7
fitt	C39"YmR
fitt ¤	T9C?W8R
fitter	MALGHaA
five	@aT_E(G
five days	SWJX>FB
five minut	?NJJIIb
five week	?aRDDBL
five work	UIY@_H8
five year	6gWY3<=
fix	aW=;RIA
fixe	WX:IWXB
fixed	8vK4D2K
fixed .	F[SHXK8
fixed for	IB_O@HY
fixed rate	/bLC;OU
fixed term	=l5@>H@
fjord	JAGCFg8
flame	aaMBGG;
flat	PS=P?EY
flat .	a^KICB=
flat b	^?HBMMT
flat ⏎	FQXY,HU
flight	SG8Y"O_
flight from	V>KT@[C
flood	1N@^A<_
floor	BPGT5?b
floor ⏎	<9RIIVe
flower	H8GU><_
flown	YfE?=?3
flu	1FS@8;k
flue	RED;S>V
fly	:n7+YK;
flying	YNJ;8a7
fob	TJO=aD8
foglio	TSUJ?LB
fois	U?IMYL?
fois .	PAEYPE@
fois :	eBDR8>B
folder	8K@YUUR
folio	:=LSRK]
folk	FTY?YQC
follow	_GEBR:M
follow .	]7OSNCE
follow :	QBKF?ZY
follow on	[XSBRL9
fond	n<KJ6=3
fondo	ONKTVJ=
food	Ka8?Q@V
foot	Z<EXAGR
for	KKHFFaX
for %	:;GECk9
for .	dA<7P1W
for :	FX<GaOI
for a	1Za5=aH
for all	DRACbP6
for an	CN<<9Ah
for another	R9w270N
for anyone	7MSIHk5
for april	ADDKT<a
for as	:WQEVCV
for beginner	IXFS:BQ
for being	gEGRCDD
for by	A;EPe7O
for choos	WXQ;IDI
for christma	LQNWCW;
for collection	JZJ[4BL
for days	>Y_IA_9
for december	^AG9ZDQ
for delivery	5<I<PaV
for each	eWT@<K:
for every	QKG@8N[
for february	Y,9+g6Z
for five	AUFV>HY
for free	aJDDA[@
for giving	?:C<L]W
for good	b[A=Q:.
for her	AdVKIE<
for his	WXEA=BP
for home	H=EG?Xa
for information	<6C9;Aq
for is	e9FD=BJ
for it	^/LjA3-
for jan	a=EU=9X
for january	a0>=^JJ
for jury	ABJGIHd
for lett	8OAEbFI
for march	X3[:N>L
for me	^7B?EB^
for money	S9>NOBb
for month	2hZ>KT"
for more	S]TX@J4
for mr	O]B9>?X
for new	8N@;OeI
for next	HCaD4:]
for noth	6[@CYPM
for now	YHIA8C_
for october	^MNJaN8
for on	@2A85n6
for one	DQc6T_"
for our	W?VIFY9
for paying	2OO@oNG
for payment	U8H,f=F
for renewal	)aD9]SE
for service	@kIHBL2
for stay	>L;D2bZ
for successive	D;hNJNC
for taking	[XXFAG=
for tax	C=KCCaV
for that	BDYaR:R
for the	L6TVPDa
for this	YXFaEL6
for those	::EUQCg
for three	GdJXR;5
for to	IGLHAJc
for twelve	8^Va8?;
for two	/{HPJH"
for up	XEaZ:?K
for which	aSZ;CE3
for work	=gGc4B=
for year	=@b?47f
for your	aE?0NUS
for ¤	>JPADu5
for ⏎	P,XFK_I
force	6[M8S<T
force until	=US>4@a
ford	RM=B=ZS
fordern	bLEMFOM
fordern sie	bLEMFOM
foreign	AeKHIL@
forfait	K1NWV<R
forfaitaire	aHGJMFB
forfeit	QVW98a0
forget	%TF0u8I
forgiven	3DM=p?3
forgot	]PEXAG=
form	?CPFE7m
form .	/:aZWGZ
form a	GlJLFH5
form and	OA5H]HW
form by	93PWBAb
form no	F<JXAH]
form to	BJaR<FR
form ⏎	TZL=K@L
forma	TMK=XEH
forma de	MFE@^K>
formulario	>GEW?G_
formule	=_LCNON
formulier	8Y@^>FT
fort	0abBKVI
fort .	EAeIFNI
fortnight	ZVOTE@>
forty	9aLTST:
forward	?3PNN3e
forward to	QQLR?HS
forward ¤	1=PYKBa
forward ⏎	S@I;1If
fosse	fMKL>NL
foto	XMN:EAY
foto .	TRAH?M[
found	VaEMYF+
four	WEKO>JU
four of	YYPH@D:
four week	N4Vg=6Q
four year	Kn=@BD/
fournisseur	K?LKXJY
fourteen	^QJKKD>
fourth	aWJJAG=
foyer	aQDQLG6
fr	MGQ4R8^
fr .	e:]7E=B
fr uhr	IaLG]J7
fra	<UMI[JR
fragen	D?XG@ZS
frai	R8F1MgM
frai .	[C=E@]@
frai de	UK@@Kc,
fram	>?K<fW8
frame	R;G?a@V
france	8QJAbFU
franchise	^=aHFM=
frau	KNHXR@L
frau brandt	L_HQK;F
frau dr	OU^;MKD
frau mag	WMAT@IQ
frau petersen	J]CD=CW
frau ⏎	T4H?^XN
free	+G?95~Q
free .	OL+*STX
free cancellation	<?:=H1j
free childcare	MZL?XII
free entry	D[8IZR/
free for	M=OA=aa
free hear	F?IGKd>
free month	>]W?03O
free of	=DTZ=1a
free on	9ZVGDEX
free to	8a:@?aC
free trial	8Se@<J9
free with	T9YI>^<
free ⏎	>6@=?m7
freehold	aAMD?KT
frei	LfEDTC2
frei .	FbOIBK8
freiburg	;ERE[LU
freight	UDRH@ZS
freitag	QO[W0T;
freitag .	MOYT<GJ
fresh	2oAVC:I
freuen	4IJQ9Wa
freundliche	GXURNF@
freundliche grüsse	BYTQVH1
freundliche grüße	PMSR9LU
freundlichem	Db=U6KT
freundlichem gruß	Db=U6KT
freya	n@H>9>A
fri	E.E%V"t
fri dec	WDJ?L@a
fri feb	M@IBa9U
fri jan	[9D:B>e
friday	Z:VdE%E
friday december	W;B[4<R
friday february	7PUc[=.
friday january	L7TKZDT
friday march	_UKW?9@
friday may	bLNIIMG
friday th	YIWR;=K
fridge	;6DOL7k
friedhofsverwaltung	VWG>8LT
friend	:S;,^iB
friend of	.I++^^^
friendly	_FDE?VM
frist	QPY:O=I
frist .	U[F@RH>
frist kündigen	AaKC>G:
frist von	K2eDLDK
fristgerecht	Oa7BQI4
fristlo	mE?H;LA
from	=N9NNab
from .	T4@Y0Ig
from :	8a[I;UU
from all	NDW[;@S
from am	9JHC6=k
from april	GWJQC)[
from august	L;?7YEe
from december	^JCP;YB
from feb	@@TT>[T
from february	?S5DEVa
from jan	>OX_TT;
from january	HUGV5[I
from july	A?SP<Ja
from last	VACa9?Y
from mar	V5YT>aI
from march	S3BCGFi
from may	=3_]GVN
from me	ZGP?a?5
from mr	SFMBbG=
from mrs	?AJFa[>
from november	59HiU;T
from october	6VJd<@I
from pm	89GG@=n
from r	7:]>Ag@
from september	K<BXSGQ
from the	VW?4U8U
from then	Aa]?MN.
from this	PLPG;=]
from to	WK>-BIa
from us	S?>aYPG
from you	eRb?;>=
from your	OOR(p#D
from ¤	"JF,U~E
from ⏎	8bHBV9J
front	ROMY6GP
front and	LTJASY8
front desk	HaYZE<-
frozen	K?LXR_;
frühesten	?RNT?:W
ft	aA31@?N
fue	MKKIaL@
fuel	[KAODa*
fuite	U^9CQ@>
full	2WEH_VP
full .	-GD<Wa]
full amount	nHLJ;EG
full by	n=FP.O5
full fibre	E;GKHcO
full on	OEK;aLN
full year	E=O>BSa
fully	2DBMiXB
fully paid	;UKMfA4
function	RIF@E@a
fund	HZ5gM/E
fund .	TLH7VER
fund hour	bJMCUK?
fund ¤	TCE>^>7
fund ⏎	77Co==Q
funeral	b8E>aT-
funeral director	lCL7CGC
fuori	a@SILI@
furniture	K;BQ/[b
further	RHYHd4A
further is	D>KD[La
further month	>6mMEL@
further notice	UNSD:AV
further to	;;SWZJW
future	RBBE>TZ
fällig	fR32H/K
fällig .	la<1-D.
fällig :	PEN=JBa
fällig am	YaA1O9:
fälligkeit	^AN)TA>
fälligkeit ⏎	GHX>aHJ
fällt	X[P?QH0
février .	EWS3OIT
février :	>VSD>]L
février au	ISOFNa5
février pour	ULQ;V4S
février ¤	R?A^<7<
février à	ZD9CDN]
février ⏎	W[8KIO@
fête	UTO>5ZG
fünf	EaEUUU2
für	JRPN3Ka
für alle	Y^MADH1
für das	LTFG46]
für den	LSCG^:K
für die	PFP[;1W
für ein	;9eHYM=
für ihr	?<_d@F9
für ihre	]P?K?CY
für januar	ZYRK;L@
für monate	;^XA@EC
für sie	7W<AM_S
für weitere	?VcFAJD
für ¤	4/r<;[4
fürs	aL:<DDb
g	OQJ6@YV
g .	_CH;JWI
g ⏎	EaENMQC
g'day	+]QQWCF
ga	Sa<<T?N
gaan	KTRIVJ9
gaat	PIX7ONL
gaat de	fIANFNJ
gaat het	_WCJ@MI
gaat in	SA@LBMb
gaat niet	8QLKbKQ
gagnon	SC^E?LW
gal	h>F7@S7
gal ⏎	bIIDQ@C
galette	LGJ4C]S
galway	SaQQ3M@
galway ⏎	KUKY:PL
game	Za=44LD
ganz	W3^F<FU
ganze	UCPDXM@
gap	WHS?a>-
gap .	_PCLJF>
gar	?9MC9Ih
gar nicht	B:ID9Ih
garag	?aOGDDY
garage	P^L)G8R
garage ⏎	Ia@/K7W
garaje	;S[LMH@
garanti	I/RJZIT
garanti jusqu'au	H=hNKMG
garanti seront	dGQG@HC
garantie	N_BVWH,
garantie jusqu'au	HHeNIMA
garantiert	@[KEFLV
garantizado	B=lOHNA
garantía	G.OV^UI
garantía de	@;ZEZJW
garanzia	PK?PEMa
garde	8PlA@E>
garden	YDFA]/U
garden waste	X>UEOHQ
garden ⏎	XIVGPH?
gardener	_PQ:T?9
garder	<q'FAZK
gardez	KPZDS<@
gare	KOQF>I[
gareth	FaMFKIG
gas	H^L2LLQ
gas bill	aIJ7VK8
gas main	K@JMLHd
gas safety	BlA=7C=
gas ⏎	ORE:<;b
gasto	Q26:QdR
gasto de	T?DEO]B
gate .	QZCV;5K
gate code	V1ND_@K
gate on	KSIWN?Y
gave	*ONW_FS
gave us	8OJYSUU
gave you	7kQFBG4
gavin	@?V>aIH
gaz	G6S@_>S
gb	2T=ReJE
gb ⏎	>aaIMI5
gbp	S<DAJk-
geachte	LSG@IXS
geachte heer	@cAKPUI
geachte mevrouw	O@C>IZ_
geb	XLQC8GV
geb .	XLQC8GV
geben	b@XG;EM
geben sie	ZEW@3IY
geboren	HJQZ:;U
gebreke	cEKIEMH
gebührenbescheid	fLME;LK
geef	ZUJV:F@
geef het	G@[ZELH
geehrte	<IKZYMM
geehrte frau	<GI][OK
geehrter	[a;LO:G
geehrter herr	[]5LO:H
geen	FRI-OVa
geen ⏎	^E=DIHW
gefragt	M?cMJNA
gegen	aJ?LN]-
gegen diesen	RFDVWJ>
gegenstandslo	GEA;gI>
gegenstandslo .	JFB<dI?
gehen	EL_OXH4
geht	aXZJ,=<
geht am	7MZaAKE
geht bis	QO^DAD6
geht das	gD>EAMF
geht es	:gFG?KO
geht's	K2mE?H>
gekregen	@aBG]JH
gekündigt	VPSC;ET
gekündigt .	dHNGCJ<
gekündigt wird	R:RKIJW
gel	ZHPJ@KV
geld	m44YGS=
geld nicht	hH;G>MD
gelden	LDKI@ZW
geldig	KlE:2V0
geldig tot	B[KD<[D
geldt	PKQ@ZGD
geleden	ESNZ@KV
gelegenheid	fGEG?JB
gelieve	hEKH=KC
gelten	@9]ERXQ
gelöscht	FV<OMFZ
gelöscht .	FV<OMFZ
gemeente	Ka<HS<Z
gemeinde	OMAVH=Y
genannten	<L:DeMR
general	=eCBXRG
general insurance	<]=W[F;
general meet	>MYCFL]
generat	VWWAWF4
genitori	Q;[GUI@
genitori ⏎	H@aJXLF
gennaio .	?SAZP[Q
gennaio alle	;BaI?M[
gennaio dalle	DTBIA?d
gennaio e	M@MZ?LX
gennaio non	S=VD?[C
gennaio è	ICIHcKD
gennaio ⏎	M@NIbBO
genoeg	PPZ<VF;
gent	JYD>YET
gentile sig	ARJ8d;O
gentile signor	F^@Q6FU
gentile signora	a=ZOGF3
genügt	MTd8JD3
genügt .	=UYIUJC
geoff	^?G?SKR
geom	SMLE9XU
geom .	SMLE9XU
gepland	@NEKTDa
gern	N^P;MDB
gerust	;ULEaH?
gesamt	zB5<CC<
gesamt ¤	rHDA6GC
gesamt ⏎	^H>HSMI
gesamtbetrag	7HGFmLH
gesamtbetrag ¤	0KOInMM
geschlossen	?Qf;NAI
geschlossen .	EDN<UB]
geschorst	X@ILDM[
geschrieben	M>9AaJ[
gesendet	H?VHBH[
gesendet :	H?VHBH[
gesloten	hLO@0FL
gesloten op	gBRF>J<
gesondert	cGNICOJ
gesperrt	Ki7KEI:
gesperrt .	Ki7KEI:
gestoría	WTNTAH<
gestrichen	REJ@aJB
get	D98a1y@
get a	GF>GFn;
get in	::J]@<e
get it	aFO?PNH
get on	9JH^;US
get one	CEXIKbA
get the	KTOV'a<
get to	NAHHGLa
get your	LA:@CTa
get ¤	5-An3a;
gets	qEOD+M>
gets you	SVMTW@4
gett	HRVS(NW
gett this	W:cI@SC
geven	UP_H;J:
gewesen	X==BRKZ
gewohnt	5EYTaL9
gewoon	C9^7UVQ
gewünscht	@[@I^L>
geyser	OAGDaGC
gezahlt	L:3cP;:
geändert	K9RDZW@
gg	TdMH8D9
gh	TaHMHL=
giada	<WXI?VC
gibt	E0P3OaX
gibt es	57U;NdT
gift	"wE1MBO
gift card	(f>JEWL
gift of	:URAYIP
gift voucher	7qF:<:8
gilt	AZTI<:Z
gilt der	>=PJFM]
gilt für	?TSH@MX
gimnasio	CJM7U5Z
ging	BD=JiLD
giorni .	DAWZUV?
giorni dal	f:PEGGA
giorni dalla	aNH?FGR
giorni lavorativi	LHdJBKA
giorni prima	Q/fD2ES
giorno	3_JT3OS
giovedì	9Ka;[>U
giovedì gennaio	8NYC<B^
girl	a/=0e5=
giro	B9[2bET
gita	T7@?N>X
giugno	LSQPYB)
giugno .	7]SFOI5
giugno ⏎	PE@D_KC
giulia	UNUDTB8
give	QRj>BGB
give a	AL]G@FR
give days	MLaMRN9
give it	:LcPK6P
give me	5XW?LG^
give the	R_RC7<L
give us	4[h@J9>
give you	eB?SC_.
give your	aQJXH?6
given	_QQ5HEI
given name	JiLLKKA
given to	Y7C=:cK
giving	)?PYU^P
giving you	AhBS?O3
glad	PKD=ZCQ
glas	HMLU[O>
glass	EXC52RS
gleich	I48YDEf
gleich .	E7=GGFh
gli	^LJ>U>H
gloria	@?X@UK_
glov	9MOH;Pa
glycin	SL@QKBW
gmbh ⏎	QLF9MB]
go	^W?/MWJ
go !	aV>2T:;
go .	SW@=C_F
go ahead	;RHDZ]@
go back	_I?J1XL
go off	l3D6K2Q
go on	WZH+>FW
go out	HBaT6VX
go through	fV8B:I>
go to	OEIUE8_
go up	BOZF]S<
god	B;D:^c=
god bles	==H<Ze9
godelieve	TOVV>L>
goed	9ESI^QU
goed om	UPIHZK@
goede	EVZKDK@
goes	G2OjVKJ
goes back	><<aGcF
goes from	73Q9W<j
goes in	X?HR>QS
goes into	>_MOXJ>
goes on	'JcMf9C
goes out	a;CLa?C
goes to	p?>X6(F
goes up	:BBgBUJ
goff	RLGQ>I[
going	AaNaE^"
going to	dFJODEF
gold	Z8F>^PH
golden	IKECV^=
golf	QNN9a>L
golf club	U:HB^AQ
gone	1a[OST@
gone .	CABMZ;a
good	3x=GDOF
good .	4gEFP@J
good for	/sE:>VA
good news	H9JgMSG
good on	eKX>A=6
good through	3aC8Qa;
good time	>VJ>a=N
good until	Ch>6+IM
got	7OOYa5L
got a	BKH+LS]
got it	W;H8gA6
got your	RWLCO7S
gouden	ATLWWL<
govern	PbIFTL7
government of	>YHEUGO
gp	LNQ=:Fa
gr	QbHTM>8
graag	b;a=H?E
grab	N^A64aI
grace	o<a<:<G
grace .	f=EL@IG
grace period	LBcJPK<
gracia	LZAD[8N
gracia .	AcISJI;
gracia por	?OF?^=Y
grade	cGLWE6B
grade ⏎	V<KSNCS
gradska	dMODBOB
gradska plinara	dMODBOB
gran	8GaC?T[
grand	C2]<SeE
grande	1cHP9VU
granite	=a<>6?^
grant	4h8i"SE
grant .	JkD<=ED
grant for	:ZLaAAS
grant of	X>QH=ZX
grant on	O[MWDJ?
grant ⏎	K^DI@HL
grateful	n<G<?E=
grati	0NNI&oS
grati .	KNDY8WU
grati ⏎	7RHYP^;
gratuit	QNU=OX0
gratuita	F0]7-Ra
gratuite	>CB@HKf
gratuito	Eb?JGY9
grave	af>A@G5
gravel	i<XD??8
grazie	INELV6[
great	XVA=WY,
green	V[Q6QG9
greenhouse	V@HNRER
grey	5FITO>d
groen	7:[aMGO
groene	E?ZX@KS
groep	J:7999c
groeten	6Y]TKE7
groetj	Z>R:L=X
gros	?CIg8<V
gros pay	DKLcCH>
grote	=@K9:W_
ground	bFD)+NZ
ground rent	w2D75@2
group	HU>*GTa
group is	DeQEEJ9
group ⏎	fD>96AZ
groupe	NY@VQKA
grove	HAFBEPb
grow	X?L7dU7
grower	9>Xf:>H
grown	^8EV99M
grund	BNPY:FY
grundschule	?NB@T?a
grundschule am	F<:E?Ch
grundsteuer	jA?1KC9
grundsteuerbescheid	[EG=VD<
grundsteuerbescheid ⏎	WFH@YE=
gruß	UdGDE>?
gruß ⏎	Jf1QBIN
gráinne	3Vaa>F<
grüezi	ATX=aD8
grüezi frau	B9hFSHC
grüezi herr	M^BD[J>
grün	aZ?HNK:
grüsse	BYUQVH1
grüsse ⏎	BYUQVH1
grüße	7aQFaCM
grüße ⏎	2XXNPIM
gst	l5W8C_%
guadual	QGHWVK?
guarante	8VN3aPJ
guarante until	?WZFI?T
guarantee	%a>/^2X
guarantor	ITLTaL=
guard	bDEH?UA
guardamo	@a<J[MB
guichet	aSUCDF;
gun	a^I=WI;
gut	ZHO9W?I
gute	CDZTI;X
guten	MOLSN>N
guten tag	NPHTN>O
gutgeschrieben	QBTX@DR
guthaben	(NCsRC:
guthaben von	=GFe@JH
guthaben ¤	7IKb]IE
gutschein	8PBSY]8
gutschrift	?9Ci7A@
gutter	K5D5DgS
guy	fM@>Q@9
gwen	@M9VM6a
gym	IMT9a]-
générale	M=JKOC_
gültig	=jO4?U.
gültig bis	7cQ?MT"
gültig vom	HZNA<U<
gültigkeit	Ed>GAJI
gültigkeit .	Fc@HBLK
h	a-FMT;^
h .	V3UUP+U
h et	M8TV:J_
h on	XGM=NJR
h à	;<E@?Qg
h ⏎	JECU46i
ha	SD8aVRO
ha devuelto	nF;J;NJ
ha durata	FV[H@MB
ha renovado	i<0?AD]
ha sido	P?:TR]<
haar	D<US[IQ
hab	b>FT=H>
habe	_:::OGa
haben sie	MH>[I@[
haben wir	3N9UaVW
habitation	UOTC1GZ
habrá	>NOETJ[
había	:@HJiLG
hace	TC8aVUK
hace falta	;:?a_IC
hacer	9/Dfa@N
hacer nada	25acUCM
hacerlo	X=_I3LU
had	aVW8BQD
had a	LVG?CWO
had been	RUJQQF>
had enough	55jIZR8
had no	bVWB2A;
had to	AX>a<FJ
had your	Q7?XQ[G
haddad	>XHI=Ja
haftpflicht	]BMUDF@
haga	@FaE^I8
hai	=RU[V9/
halbjahr	KRZ>EDS
hale	a9R;UHR
hale ⏎	_<G;VIO
halen	F4bC<aL
half	p%M:Dg<
half of	R:NAW4[
half off	><WIFd?
half on	T@T[9CQ
half price	4M?;;s'
half term	NOX:WZ:
half year	b9T<9?[
half yearly	aDGSOD5
half ¤	kGH>N?8
halifax	GUYZ7CI
hall	HX=J3=h
hall .	_KVZ9@?
hall on	G<ZDND^
hall ⏎	Q_/01BX
halle	LSc@J?6
hallo	Ma;WTBA
hallo frau	K<QZKW=
hallo herr	Pe;<SFA
halv	fGW6?AH
halv :	^@J==HS
halve	;BKA:b<
ham	M;PRAF[
hamburg	[A@?JK[
hammer	ZOFQO56
hand	dHCSK7H
hand .	_WEA?FG
hand back	9OUI_GQ
hand by	]Q]EIL8
hand in	PPJT<ER
hand it	>B?fX<H
hand out	X6DI9?a
hand over	aSAL;CG
hand the	ZXV>>CB
handl	U?G8_?;
handsender	;Z_IEL>
handset	Z8R@XAU
handy	YbDPAB7
hang	BPMJP5^
hannah	7V?V6Dc
hanno	79UVXIX
happen	aEW;X6?
happen next	<Q[HYI=
happy	NdWQW%8
happy new	ELaGSL=
har	9X93d6;
harbor	?DMIUL_
harbour	HbSJKQ6
harbour council	eXJE:J?
harbour mutual	QZJE?MA
harbour office	<;c<c@D
harcourt	S]GKWG8
hard	a;e4J;A
hard feeling	:<mHTE7
hardship	]FLGWJ?
hargreave	LTGZWL;
harold	Y8V<DCb
harrogate	@<H^ZW9
harrow	@9aA9Hd
hart	>YIa=GN
hartelijke	9XXHAGL
hartelijke groet	=YTJCIO
hartley	VUJ>ZE=
has	IV4JbKM
has a	O#aP<Ck
has already	N2<PCCh
has arriv	V?Jc@H<
has been	;E4GlET
has chang	2Z89YBa
has come	JA;BWP_
has gone	6_C8aC:
has not	jOaN6G.
has now	S=HYZDA
has paid	UKE@_E@
has pass	P]J[DH9
has reach	7FVEaaK
has to	lUQ7%R:
has your	JPBDaMI
hasn't	j]T=#2/
hasn't been	UfW51>4
hast	>3Y@T?]
hast du	A:YF[AT
hasta	LU]3<LS
hasta el	T@a:BEV
hasta entonc	>Y>JRMa
hasta las	9iHG:E>
hat	^>EXY5A
hat es	R4LGaLW
hat sich	F8A9fBV
hatch	a8HGTDH
hatchback	Qa;FPN-
hate	Vp<>/F/
hate to	VgDG:F<
hatten	>TMFaI:
hauptversammlung	HAJXWD@
haus	[SK4PRA
hausrat	S<BDeI?
hausratversicherung	Eh2<S@B
hausratversicherung ⏎	Ee8EBBF
hausverwaltung	Z@H[M7>
haut	<VaV@B?
haute	OeHIDD8
have .	NQ=^=IP
have a	E=]0DiT
have agre	7ZL]CGN
have already	^@JEML[
have an	=T[ME]I
have been	6V9KgWL
have cancell	HA^HWK<
have days	UHRC>KZ
have gone	CiCHDE7
have had	IVR=[CI
have heard	gIGJCLF
have it	aVZQ*4C
have moved	YaHTEB9
have no	^f/@>AF
have not	o=EAF@I
have noth	AYLW[L:
have paid	Z?D_*DM
have receiv	T7FaaB2
have the	_P1WA=O
have this	oWC89E:
have told	KI<Ei<1
have two	?MKFEaF
have until	WA^5=VG
have you	PNI;[Y2
have your	b,RDSEY
have ¤	^2<R27X
haven't	XaV:8JK
haven't paid	UEME[L>
having	O]JQP9D
hay	TVXI@:E
hay que	[TaA2E0
hb	YK6[=@R
hc	[UBV>KA
he	P:BaPLT
he is	O;UC?XY
he'll	&NNTR=^
he's	AXFOW1Q
head	fTS=KG1
head .	c@CA?Z6
head of	Q>WKJYN
head up	+ga>Q41
health	:S8T>-l
health form	J<D@?Eg
health fund	M?GWSFQ
health insurance	MdMIIM;
health medical	><W:TG_
health plan	YG@?:I_
health ⏎	aSBB>FR
hear	>RWFGVP
hear about	:<IL]JZ
hear from	AHh:0JY
hear noth	^NJU4;H
heard	SaJQ0QA
heard from	RaTY7C2
heard noth	gIGJCLF
heat	;MLZFaM
heat ⏎	gPJP8E:
heb	a1UIUH;
hebben	O6N?bHP
hebben .	?SOJVKU
hebben uw	=C>ClH:
hebben wij	N:K;ZSM
hebt	WJMRF<S
hebt u	K8VRTDW
hecho	fPJE@K@
heeft	RL5Ba7X
heeft de	JZF@ZB>
heel	W1eA=NP
heer hoekstra	VITJTK?
height	T[LHQG@
heike	:ZFTXE?
heizung	BNO>^IR
held	K-JW6_b
held for	RYZJHI;
held in	7;VBEWf
held on	74IX=Qg
held until	d5M@F[1
held ⏎	VJRXBL@
helft	a1K?VEE
hello	?W9ZY(O
hello mrs	EVL^RE@
hello ⏎	V<6@MEe
help	AW4LS]L
help .	RaAE9BQ
help ⏎	7ZBPdD0
hem	,WbTS>M
hemi	:bX>MR:
hemo	Aa7Ji?C
hemo recibido	I_F;WMB
hen	LBILTa?
hendrick	;;F_:B_
her	[XJR<8I
here	dJBQEa.
here .	gK4FHZ5
here by	t=?6?E7
here is	HWGT[I5
here's	E#SM^cB
here's how	H<HaUH<
here's what	=>VE]KS
hereby	SAA?5Fi
hereby certify	JCNNLNa
herinner	gT=ALJ;
herr	Wk6VI.;
herr yıldız	aGH;OJR
herrn	NaIK[B0
herzlich	DPLDFIb
herzlich ⏎	TYLIFL<
herzliche	;QQ?_JE
herzliche grüße	;QQ?_JE
het	WJMLE>X
het .	ANFDbK<
het bedrag	m;;[:>.
het bestuur	P@bJFK;
het contract	O1RDQIY
het eerst	>FfMKNJ
het eerste	V/WX>IN
het einde	CUVKYJ;
het geld	8<ZZRIW
het in	T7VF5G]
het is	NZ?IaL@
het kantoor	]WMG>MB
het laatste	>RWG?KR
het niet	cNDA6GZ
het nieuwe	DIhJ;KR
het ons	<OaU<HI
het op	TY3DIGX
het seizoen	M@HMXNW
het weten	GVOY?I<
heuer	a8cE?G4
heur	p2S@1?I
heur .	d<UG<E>
heute	ADUaPCG
hexham	@>LFAGj
hey	aWRBGD8
hh	DIUV]M8
hh ⏎	HGVK_O:
hi	SS0Ta/K
hi !	YaD<N:7
hi all	cOPC<?F
hi anneli	_g>3:5L
hi its	V9SDQEW
hi mr	W>?EaEO
hi priya	O9YIQLS
hier	QLG7^[:
hierbij	f?LKEKA
hiermit	XXC6KHR
hiermit eine	cGGIENM
hiervoor	XGFW=FV
high	T:A9PVY
high school	L9KFWH]
higher	b<WF>KQ
hij	4LaDVGQ
hija	MTK^@J:
hill	b=?/AR[
him	V6FQZMD
him .	@ARE^JV
hin	b>9E>Ma
hinfällig	GIH=eJF
hinweise ⏎	cHQL@NI
hire	zbQ3"F1
hire charge	~MMI"MJ
hire of	bYQ@CB6
hire ¤	h7F<>U7
hire ⏎	L^QFHF=
hirer	[PZKHK9
his	RBRA]>J
history	LIN:VFY
hiver	aTCKHLF
hiya	M[@OWG6
hl	NaMPTJ>
hm	HO@@&Xf
hm revenue	OCI>4]]
hm ⏎	NaG@<JG
hnos	QCFD^K=
hnos .	QCFD^K=
ho	Za@8V9=
hoa	_<JBUEP
hoa ⏎	aHLEWK<
hobart	DUE9PaJ
hochachtungsvoll	ZCSPNL?
hochachtungsvoll ⏎	XCTQPM?
hoe	SHTKCZ?
hoeft	&G@Se?d
hoeft niet	4I<5fC_
hoeft u	<6QPWG[
hoekstra	HZ9L_T,
hoekstra ⏎	B[<9cU/
hof	TKN:RZ5
hogar	Q]?AFAW
hogar ⏎	Tb3DBCQ
hoi	PLYBX1B
hoja	RSQJTI>
hoja de	TVKJUI?
hola	KbDMJKI
hold	PMBS5ZR
hold a	@WG:_CO
hold it	QV8S6TJ
hold on	@^BI_KB
hold the	f<YN8<:
hold your	n@BH14C
holder	=]=_3UH
holder :	Dd9WL4;
holder of	KJHL6cH
holder ⏎	<=JbA>U
holen	V[<IWL?
holiday	P9Ro6BI
holiday .	Z1Ha.=N
holiday ⏎	FUNL@HZ
holli	?UOUPCX
hollin	66[7CAm
hollow	dF@FO8H
holt	=ZGCZa=
home	[>?=UTR
home .	L7JYSJU
home and	_RUG>G6
home in	4LFV^@Q
home insurance	LN_@ZAA
home loan	UbGV295
home on	iBG64>W
home ⏎	UX:-M6[
homeowner	UR<DY[5
homeowner association	_DFNUA/
homeowner ⏎	G@IJI]U
hon	^XM;O5?
hon .	^XM;O5?
honda	KIH@6Gc
honorair	M@JXSX<
honour	a^G@9A9
hoogacht	?ZNLGMY
hoogacht ⏎	?ZNLGMY
hoor	TVUF>E8
hoor ik	9aTHDIA
hoort	=SSLHLX
hope	<S^YP2M
hope the	JaXHVI3
hope to	:JG^>Ea
hora de	O:IZDMY
hora del	:b>GOFL
horen	?R^NKLA
hospice	^@JI9;Y
hospital	M9=3^.i
hospital ⏎	U.F+P=a
host	_XV?9;9
hostel	a6@SV>5
hot	I_=O3QF
hotel	78.aDX_
hotel ⏎	R4BaATU
houden	*aTBITU
houdt	Ec9F>?_
hour	AQI^:SR
hour .	>NNI<[^
hour at	U:HX[B?
hour before	;=L@_D^
hour of	N[UT?U4
hour ¤	oFJE/D9
hous	SG<YQOF
hous benefit	dBGJ4HB
house	XTHP5]A
house .	XT<0DWJ
house rule	dMRHBD;
house ⏎	PAOWJZ?
household	U,2X+Lj
householder	>5FGFaW
housekeep	?9kOLJ>
how	DJIQN=^
how many	1:=AHEq
how we	L:?FDBj
how you	=?IZUGX
hoy	D@]LSMV
hp	Qn0JEKD
hp ⏎	Fn3JFKD
hr	5a5g.WB
hr .	g<=B<]7
hr ⏎	?NFV=ZR
hrs	?AP^O:U
hrs ⏎	IECbE@L
hst	d6aG>R9
hst ¤	cAWICFF
hu	>a:@IGM
hub	TEY>Z@B
huber	WTXI@J:
hugh	7UYDDGW
hugo	GGFX7Db
hui	O=F:UaO
hui min	N=F:VaP
hull	D^AFQQ?
human	<]H=;DY
human resourc	>]@?>GW
hun	QYRW?G7
hundr	<5HKb;]
hurry	W1BK6i0
hut	QPH;X>O
huur	OOL@PFW
huur van	^U9ILMP
huurcontract	Ga@JCLR
huurder	CYXDXH8
huurovereenkomst	8YYFQKF
huurprij	<WWEAKV
huurt	7]XG@JF
hx	7[UW?IW
hydro	^LJ5SM:
hydro ⏎	MNO=]NF
hábil .	JTZLUM<
höchsten	YPSETL<
höhe	N8Na>X1
höhe von	O<=a?Y3
hören	;aW>=F1
hören wir	<aRGDK6
i	XNFSUK8
i am	5S;U1aX
i can	8jXF>T3
i can't	dHSHEA7
i do	eMV;=Q/
i don't	jJBGEE<
i e	cNM9GR4
i euro	V=:GbID
i go	bJMDBDH
i have	P>L97]X
i know	b9@E?HR
i lavori	:UOF<Ka
i must	HcIY=G:
i need	aJIBa:0
i will	PHIZ5DV
i'd	pJJE,0=
i'd be	dAJBFDF
i'll	O'OpPC<
i'm	d8U]L#9
i'm afraid	IWbU9G6
i'm sorry	YROJ?KN
i've	aAWJS"M
i've been	CcWIJI8
i've got	GVaFXF9
iban	L::[TFT
ice	cBGY?C>
ich	h>KFJ3K
ich den	NhCC9K:
ich die	E7NAcEI
id	(MLPHDo
id .	a>JJP>V
id :	73GO/Ft
id and	VKaWFJ<
id card	NRFG?DV
id ⏎	8_FO4C]
idea	4LaY>GV
identification	8JMEBBc
identity	ARL?<A]
identity card	HQOG@EZ
idrissi	JUFWWK@
ie	@WWEMIK
if	^YM89XO
if a	<4cUYKU
if any	@J?Qa=P
if i	QU9E>[L
if it	RKLZN0H
if it's	VcQE:@5
if no	;@_VDKZ
if not	W<E6*h-
if noth	XUUY;C4
if paid	nCH</U=
if payment	eDMMFOH
if that	RFWRL<N
if that's	X8PB>Fa
if the	WUT?U0E
if this	t=>&,V:
if we	fLH?=PK
if you	H]_B%[K
if you'd	HTY@)?a
if you're	_JE7Z'M
if you've	8LQ8cXE
if your	;:KFaTa
if ¤	bBACUH9
ignatiu	I7E]=<]
ignore	?/9FuV+
ignore if	jFNG:LH
ignore the	'CI<vI2
ignore this	bGGK?LP
igual	Q%aAUFP
ihn	W[B;N<S
ihnen	A<LnQHL
ihnen bis	<:Hn8B<
ihnen das	W8[[=D@
ihnen ein	?>Z_PLB
ihnen eine	[T:ZCLE
ihnen hiermit	fGGI@NM
ihnen hören	=UaDEJE
ihnen wird	aGF@?HQ
ihr	.cJT>VS
ihr abo	UGeGAH.
ihr arbeitsprei	V:ZD?JW
ihr beitrag	a<^>9GB
ihr konto	69@hNY8
ihr schutz	D_NCUA7
ihr team	=SXITJO
ihr vertrag	S?>DVEd
ihre	AKQaB?Z
ihre bestellung	??=aIE_
ihre daten	NC9>[^A
ihre kündigung	.?a7XAM
ihre mitgliedschaft	L@mH@I0
ihre rente	6EKl<DE
ihre zahlung	XGA?ZGC
ihrem	<FLYaT9
ihrem konto	DCRLg7.
ihren vertrag	VYYE6H3
ihrer	"JW]^]>
ihrer kündigung	GU?C[L;
ii	WJ>PEB[
ii ⏎	XPAV<JO
iii	bAC?SGB
ik	aNMEH4N
ik ben	P;NX8E[
ik heb	]?XKAMF
ik niks	8[WHBI@
iker	GWFD^H>
il	QOHIH>a
il %	WPIZ>KE
il a	;]H]CB?
il aprile	:[T?F@R
il bollettino	n3F@BDT
il bonifico	^KUG9H>
il certificato	dK8HRJB
il cliente	GBdLFNG
il comune	WR=IUKC
il credito	cFJKFME
il dicembre	]59LbKH
il doit	=SNNEXX
il e	HIdGIJ>
il est	E*UU=Ga
il febbraio	FMQEP@X
il gennaio	SIS]8MD
il giorno	=JKY:AZ
il giugno	CLYWUH;
il maggio	WURG@F@
il manque	eB<P>FA
il martedì	c?@KOLG
il marzo	,WJKS;^
il me	eBPK=KJ
il modulo	J>;V?@c
il ne	Di@@3VN
il noleggio	JM[HUJ<
il novembre	EV?B_JK
il numero	V^Q@8G=
il nuovo	GEaG@KW
il posto	aQLH?I?
il premio	P[O=9HV
il presidente	a@MM@MI
il prezzo	E3UFUVV
il primo	C<SD@X]
il prossimo	ZT>HVJC
il repart	C@gJHMC
il reste	cOFP6@8
il rinnovo	BG[>4SV
il sabato	YFYK?KJ
il sera	7<VP8^X
il suo	HUQ=[T/
il tecnico	??LGEP^
il tuo	BXV@RA9
il vostro	<WLISJU
il vous	MVR?RHL
il ⏎	T>;Cd/L
ils	V?PZ9AP
ilse	RPTDVJ9
im	GXPNB^?
im auftrag	@ZDE^L6
im dezember	YYJCCM?
im jahr	JYEZ>BL
im januar	=a?V@Y1
im juni	J5LBTZU
im monat	4dLL-4^
im vereinsheim	a>5ST<=
immer	OEGTW9Q
immer zum	eJDA@II
immigration	M?E;+=n
immobilière	]STK@ME
immunisation	D<KJGFi
imogen	@PEcABL
impayé	gFMC1HT
impayée	Y?>A5^>
impayée .	VA=A9_@
import	a[L;<E=
important	aSF=5XI
important information	c=ROIOD
importe	i(4PL8C
importe :	g<CW8G=
importe ⏎	b=9:QB:
importo	V<MZEPH
importo ¤	MKR4LWV
importo ⏎	a@?V<V@
impos	aMNIBMG
imposte	UH@WLFH
impuesto	T?IAQIV
impôt	^FGJ-?Y
imran	UGL?:S^
in !	I:La]?.
in .	W;[9^PB
in :	fOD:M4H
in ?	S;DUAd6
in a	dH5;LaA
in advance	bZb6?@#
in all	b[H9?=H
in an	aCZ6=a+
in and	]D[,aBF
in any	NUT;I^@
in april	?d]IFK6
in arrear	i6H5UFC
in at	XLHI3HT
in automatico	?@_I]IF
in before	Y:JAWON
in by	l9TCJQ7
in cash	EPES_S.
in caso	XWQCBQ=
in clear	ZEIF[M@
in credit	P3C]SD=
in data	Q:QDULV
in days	aMFK:W<
in de	AJd:EOS
in december	c:D@UH;
in den	e3_9BC1
in der	IGaHA:Z
in die	WdC:=GF
in difetto	fAKH@GE
in drei	OK5a7CS
in due	ZAQX?LC
in een	3M]SOFP
in effect	GaVOMO>
in england	@FLKKNc
in february	8BaXWHM
in for	FTWF1MW
in force	8aM8T<R
in four	_DJ@[G9
in full	4MBNmGJ
in giorni	K?UGDaF
in good	YUH<U<K
in het	@GW>0Bd
in höhe	N<>a@Y3
in it	[Y[<H>2
in january	fIT01MP
in je	V9WZ;J@
in june	D@D>OId
in maart	GAeIGIF
in mancanza	HVZG=KS
in march	PLl>LB.
in may	SJ:FGH_
in mijn	@KaHMI@
in mora	fK>JCML
in my	eGZ867O
in november	aQEI>AO
in october	a8;KOFW
in oggetto	8NQV;K^
in on	7-IBpPN
in one	sD@<E=:
in op	LQ@LALa
in open	<?L?cCQ
in or	]6UECUU
in our	GHJa5RT
in payment	nNO>;CD
in place	7]PCAXT
in re	OCK]=EG
in ritardo	XKEZ=MI
in scadenza	HDaMIMK
in so	RLcFAI=
in solidarity	@6G5^Aa
in store	9:U=SaS
in termijnen	^ICX=MJ
in that	O<PH=WY
in the	JH>LPDe
in this	ZaVM=?B
in three	f6@NPH:
in time	W;<RX]A
in touch	B>Jc]H4
in tre	W:I[JE;
in twee	_>5Z@D;
in two	WVIMMN4
in una	MBaLCMH
in uw	GES?5aZ
in vigore	D;aIZLD
in which	SKaAJJC
in with	9X]Y@U/
in writ	G<mABDU
in your	"UG}"]K
in ¤	G3[J-Ua
in ⏎	aGUR07Y
inachtnem	ERaMHME
inachtnem van	ERaMHME
inc	H1aFM^K
inc .	K=^DT@R
incasseren	IBaKULD
incasso	S9K=aEP
incassokosten	PD@EcLD
inchangé	>WRJBFS
incl	a1SOMQO
incl .	P:TQRSQ
includ	KWT[JW.
includ .	N_JWOY,
includ february	@ObMBD<
includ ⏎	?^OKGW=
incluido	Q6_K<KV
inclusive	@WaGRF<
income	P-IHNFa
income tax	B9IFXGa
income ¤	BHKcYJ@
income ⏎	?EMBGJg
increas	T9T>[HM
increase	3LZaIBN
ind	ZVNOEN@
independent	^]CHOE;
indeterminato	PG;IXKY
index	GTN@VGW
indicada	E@TXNNV
indicando	nDO><L?
individual	?EN@AKe
industrial	>DaRCKa
ines	Z@B;R9a
infirmary	O=LKDJf
infirmary ⏎	P?MKEMc
info	[YC=MR4
inform that	Y]NJIK7
inform you	=YFODWS
informamo	RT<=XFP
informamo de	UZ8?SGJ
information	<IM2L?q
information .	E9KCCCi
information about	a=UNJOL
information ⏎	GFG>@Dk
informiamo	9SYH;LZ
informiamo che	9SYH;LZ
infortuni	M6ULYM?
infringement	MAK;gE;
infringement ⏎	KAL>eE@
ingangsdatum	9fIH<FC
ingiuntivo	bJGLFNH
ingreso	RO7a:V3
ingreso en	XKJY6HB
ingrid	;QUXUVL
inicial	SCUWHI=
inicio	F[XJCJ:
initial	WYUI?AD
ink	DfNJGR6
inkl	M:Z7T@Z
inkl .	M:Z7T@Z
inkomstenbelast	QCE]:D@
inleveren	8f:133^
inmobiliaria	=VOBMKZ
inner	TYC;UA;
inner harbour	eXJE:J?
innerhalb	a:DASDY
innerhalb eine	aAM<RF<
innert	UIIWSC4
innert tagen	VLLXLC6
ins	J1[Z6_F
ins .	KCJZ@KW
inscription	TTI@UX6
inside	:aB7Q[N
insieme	OM:XNCY
inspect	'b3PV<L
inspect and	6YBFeC8
inspection	E]<N26X
inspection ⏎	@KHaGAZ
inspector	B]<A=@a
instalación	GKHDaMF
install	3g<=2^H
installation	36MOc]R
installer	X^PL6G8
installment	q4A%WA%
installment agreement	XEL;YM?
installment of	q@L:7I8
installment ¤	eBE4PC=
instalment	h.G8gA'
instalment :	LKND;Nb
instalment are	hHM9MJ;
instalment due	aGMHQMA
instalment is	f=V??LC
instalment may	gMNK>MJ
instalment of	PD;FaL@
instalment ¤	P=T^BAH
instalment ⏎	m?H=EBD
instead	.EJSKNh
instead of	1IRTCR_
institute	[9H]=HD
institution	<aA?VXN
instruct	j5?TQA2
instruction	"QZQa0L
instrument	R3aBKGY
insur	BoP>5U@
insur .	[GEICa?
insur :	8aP;9HY
insurance	Ct=H-ON
insurance :	G]HLXN?
insurance broker	KYA@Q[8
insurance company	@]IAEMV
insurance is	GQ[JIX@
insurance paid	MKMSWN4
insurance plc	Fp3JFKA
insurance policy	8lDC?K;
insurance ¤	MIIY9HV
insurance ⏎	IjHR<3=
insure	:EJNJ^Z
insurer	GWCCd;=
int	YQE<QHS
int .	YRE=RIO
intend	=Q[a@FD
intend to	?UabBH8
intende	KFaE>JR
intende tacitamente	M=aNHNI
interes	d5SD>T<
interes .	aAAFGVD
interessi	VAOWPJ>
interest	_GAb"?Q
interest %	VUDTLJ<
interest .	ZUVENQ.
interest at	YUUBPA5
interest free	dVE@AS4
interest from	T?H^;CJ
interest is	V>WUHMH
interest of	W6Q]OF2
interest on	NQFYC>S
interest paid	C?V:?Kd
interest rate	]R[6FGA
interest runs	l?M=DE<
interest ¤	[;GO6FZ
interest ⏎	HWW=>KU
interim	NEH_>E<
international	8Q[5ZaI
internet	Ab?UXL>
interno	bHHN=DF
intero	R?XGTMA
interruption	HL?FFEc
interview	ISFIS?X
into	3aat3E;
into a	8YdF8O7
into the	@KaTQFP
into your	*8C~">6
introductory	?aAGD[:
intérêt	aTJ=IC=
inutilmente	dJAMHNM
inutilmente tale	aLDNKON
inv	N<CIe6/
inv ⏎	PGL7aF<
invece	PROGLU>
inventario	O8Qa?IT
investment	;PE<DVa
inviare	?OLDE@a
inviata	KBaMANJ
invit	6=FX@Qe
invit to	B?JHKX^
invitation	K6-:TiS
invitiamo	jLAL?NL
invitiamo a	cMHMBNM
invoic	[;aFCNQ
invoice	hCC8WI5
invoice .	7QLTIXV
invoice :	P<HBb=:
invoice date	kCI6/_H
invoice due	5AL<oE6
invoice for	z<;3A.4
invoice number	EGNA2Ef
invoice of	n4ETK<:
invoice ⏎	jVF2?BI
inès	ACV^E7T
io	W=/VVCV
ipc	I?_CWKC
iqbal	FSSUYG>
ireland	LZRP5V9
ireland ⏎	Sc@R9B?
iron	WMM>UBK
iron shed	HYJEZF;
is	UW?LO=[
is .	Q#USC6h
is about	;iPYEB2
is added	fELQJD4
is an	=ZPLMQR
is april	[=FIXV;
is at	hJ;98GE
is attach	?[GS_A3
is back	5O^A=YM
is being	"T/^PTS
is betaald	^:V9ME<
is bezorgd	bNKNFNK
is bill	]NWL>L?
is book	SVJ546_
is by	aBGT<>N
is cancell	U)K1h:P
is chang	3O5@lE>
is charg	I2mJYK7
is clear	jBJALH=
is clos	2aPI_7J
is collect	aWMG>@:
is complete	1<?R^;a
is cover	Q]R67EU
is dated	SYQY@B?
is due	VSIT2QT
is een	LTLH:G[
is enclos	YKT3HDU
is er	HDYA<Ha
is extend	K9kNKL6
is february	bR=DQ2?
is fine	h:ND;HP
is fixed	GKVU]H9
is for	2ERL_C_
is free	==D=1_e
is geldig	<aPJEG<
is gesloten	^@OK?MU
is gett	JTB<>Qa
is going	LL;bV<2
is gone	=W?WVBQ
is good	*wG;/4D
is guarante	O?IAd@:
is held	H;@DY[]
is hereby	;ZEDGLZ
is het	NaCCNFN
is includ	Q;T_[B4
is january	65FVPN_
is left	Bk?@YC5
is lost	NhN<896
is made	TYSG@IH
is march	_8GBX:M
is more	@XSNKMW
is nearly	+mVO4G*
is need	5BKYa:Y
is niet	V^NG:K;
is no	?U=[Q9T
is nog	_YFJDK?
is not	=[SLROP
is noth	%1R_SEf
is now	S>?PZ6R
is off	Ve:S=?I
is on	7*=OWec
is only	Or:6,G+
is op	NK7CXGa
is open	T1RT=7]
is order	YFMQ;GN
is out	IO^DYK>
is over	JsR:AL"
is owed	4AIYOHa
is paid	YWBTA7G
is payable	I5QWLC_
is r	b?L7YD7
is ready	J/P1F9r
is receiv	q1W<@J5
is register	RcEL=GI
is renew	?-~KFE"
is requir	NUT6S?N
is right	1OA]9C_
is set	?U?;KC^
is spent	ThF;CD5
is still	VJ6I.Ge
is switch	GkBM9F?
is taken	E7T@/@l
is that	MS[IHW@
is the	A^XCUP@
is then	LL]LYJ9
is to	_;CK=7a
is unpaid	k@GE:HQ
is until	ZUUEIJ;
is up	H__0KJ<
is valid	?^^DN<<
is van	WYRJDL=
is verlengd	VG7DVI]
is void	cHFFQH9
is wait	;>KZ?^U
is withdrawn	HDHAaDO
is your	0NViWL+
is ¤	~95Q83-
is ⏎	f=D;8GP
iscritto	YUSR:E7
ish	WG==;KU
isle	;aE_NGJ
isn't	aM=["OJ
isn't paid	oDD@:I>
issu .	C=V<dFU
issu :	GRSD:G^
issu at	H9WKHMd
issu by	JWK_?IG
issu for	8]DA@f>
issu on	W^LX:DB
issu ⏎	W[H=OAH
issue	NYQ=OAQ
issue date	aQGV+DF
issue of	5GZDUVR
issue ⏎	?iOHHJ6
ist	VVHIP9I
ist .	f8NL/EU
ist ab	SYWBMA6
ist am	Q;[9T9X
ist bei	M<FVaI<
ist bezahlt	SMS?<JY
ist bis	aXIM,>I
ist damit	8DARfD>
ist dann	;[[KGM<
ist das	G4aHFMa
ist der	aC^B;?N
ist die	cOR7JF;
ist für	CN>AYI^
ist ihr	TNR?WH?
ist im	R_NO<G:
ist mit	AQ]H>EO
ist nicht	<R5H^@Z
ist ohne	R@UINMW
it	aXIT@9K
it !	V;D>R;a
it .	QWCOC5[
it :	cPFB6JJ
it ?	PBgRCQ/
it a	JaQR?EG
it again	6aLJW>J
it all	V5RZ=AR
it and	^MaK-7I
it any	IIS@[GO
it arriv	jGM;?KF
it as	@FQW_J8
it at	aOVW5W(
it back	4Y4VR7]
it before	WY6?VP'
it but	[PDB>Z<
it by	a7ET"*o
it came	1RIgQ@?
it can	?]=Q3_8
it can't	;]@[FGJ
it come	aN6P69U
it does	9a9f?GG
it doesn't	T>4Y[FU
it ends	ANcJDF1
it finish	>KIG/Df
it from	PVLJXY9
it goes	EQQ_Q+G
it has	PY?KO;S
it hasn't	Q[?Q<EL
it if	ZFBX=CT
it in	PHSTT*P
it into	D[Ic<L8
it is	Sb[=A=F
it isn't	KZNm4:"
it look	a8A>^B<
it may	NY9@DJ_
it must	_BJDVG?
it no	M9bPBHM
it now	<HCB6Gh
it off	VPW:[>8
it on	IFAgU'H
it online	LUFHA>W
it out	[@JST6J
it over	A^MZV>.
it reach	fHCIGFD
it renew	>"BK5Gt
it right	NLPV]F4
it runs	Gb^J=H+
it says	UO@JBGW
it should	FBCj;@@
it so	kLE<:BE
it stay	AQ?a]E4
it stop	JkCL7L>
it the	RHYB9>X
it then	S=dDJFK
it this	P<FFWHZ
it through	iOIC=<A
it to	aTC[/'K
it two	C=bMaM9
it until	Ka2Z0RA
it up	^B[V':T
it was	PVFPR3J
it will	IGF9]QS
it with	WPK[8>K
it within	UIOXPF<
it without	N^O?ZC2
it won't	YP/KQCW
it yourself	_MMF;KU
it ⏎	ONMHWW9
it'll	5SEaXMC
it'll be	:N6lNI;
it's	PkMJ9CB
it's been	8UHV8_L
it's due	YWTU>H7
it's gone	9OU@>OZ
it's the	M^YF?<@
it's your	-R1^cQ<
it's ¤	WXNGNN%
item	D=E[O+]
its	<aQ^>?O
its end	4nKC?B6
its mot	FbFIEH@
its way	:HSlS3(
itself	a;S)R/]
itself .	V=S>S:Z
iv	X@GC<Ea
iva %	L;4TLU]
iva compresa	aAJFRL?
iva incluido	@DYMDN[
iva ¤	IBCCbJA
iva ⏎	@]TH@I@
j'ai	[9MRP@@
ja	CHcQM>F
jaar	E5vW;HE
jaar .	B%nQaI8
jaar aan	U8aJFH=
jaar en	Qe8XAM>
jaar lid	OBYIBY@
jaar op	H?^KDKW
jaar tot	L:QJPNa
jaar verlengd	U?bMOM;
jaarlijkse	YJMI?KX
jaarnota	]H?T8LH
jab	<R97O:]
jahr	QCgLM8=
jahr .	<HgALDN
jahr weiter	G8hMHNF
jahr ⏎	U;KYLH;
jahre	=FVUVPO
jahre .	F@[_CKA
jahre garantie	PO@VQT?
jahren	MQX>6GX
jahren .	RAHCALa
jahresabo	5OfEYI<
jahresabrechnung	aB@V9BM
jahresbeitrag	a2:0e71
jahresbeitrag von	SAGB^>@
jahresgebühr	ACZ?aGG
jahresrechnung	MK>I_NH
jan	^97Fe:S
jan .	[IIWN9F
jan :	R2a:S8X
jan ?	p=CE9?8
jan am	KJ=^;9a
jan and	@DCE]^M
jan at	a6QL5J[
jan feb	^@H=G>X
jan is	S[F;X@8
jan jan	<=>_GJ]
jan mar	kCHB6G=
jan or	YH_C?I>
jan so	S7D5g?L
jan to	A3?LNaW
jan ¤	M7>QaF"
jan ⏎	OQ7HdG@
jannik	TSG?VG<
januar	T@@PFWV
januar .	ZPI?ZG<
januar :	I?WI:YT
januar auf	K=6b<@U
januar bis	IKKF7aB
januar in	9NRYAEV
januar ist	7PA@WHa
januar uhr	eONA@B4
januar und	Id4XC?8
januar ¤	V]MG?K9
januari .	=XaWS2,
januari bij	X<NKAL[
januari en	T^5:M[E
januari om	N7ND?Fc
januari op	8>XjCI:
januari tot	P:GQ9WV
januari tussen	D;RDUE[
januari uur	6LdA<[6
januari van	VAS?[J=
januari ¤	5>M^OVV
january	N8FUPVa
january !	C<PGEYU
january .	NILRaEE
january :	BKR:fIH
january ;	JEaFP7Y
january ?	yB;E.36
january and	:T?IEhR
january at	FCQ5GRa
january between	;S^S9AQ
january by	REM;YTM
january february	C<II=Wa
january for	8HZX6bG
january has	9WLQdI4
january if	2QG7]3c
january in	b=C<4@c
january january	?@J?>@j
january no	=:REGaU
january on	8TS@]XK
january or	a(]0JND
january otherwise	YQMG@Y@
january please	cGJ@>FN
january pm	MOT=5NY
january r	[GHCTC9
january so	O,B/TiG
january that	IYZFUB>
january the	R"EAYLc
january then	ZBLO;[<
january to	2QYJ3aZ
january whether	I@YTCE]
january will	b<Y<W=6
january you	75a8X9_
january your	b8RL5BO
january ¤	a1BKMM>
january ⏎	UF=BGOd
january's	OQI[;W;
janvier	K@QMTLU
janvier .	;QWM_/L
janvier :	M@MXQWB
janvier au	L9MF@]Y
janvier est	<DSFdKE
janvier et	FR[7LOP
janvier la	GaIFOGE
janvier nous	N=X;QEY
janvier pour	H9MW@XX
janvier sur	G=XOaF>
janvier votre	a=W@8A@
janvier à	Z2e;HP0
janvier ⏎	WGG-^LM
japan	_UMNFH>
jardin	aWL@AX9
je abonnement	N>bIRK>
je contract	T7@XaKE
je dat	UXUA:B>
je gewoon	HRDC_K>
je hebt	AUWUQI?
je het	eS<DCBU
je hoeft	7L;QjH9
je in	P@MVAXI
je krijgt	MQ<Z]H>
je kunt	WYL<RF=
je ne	f.UDR:?
je niet	X@HOKMZ
je nieuwe	F=HX_LD
je reken	6;Pa[F:
je vous	g->PJAP
je ¤	]Z<@TII
jean	ZLI]I@<
jeden	aYCC@UE
jeden dienstag	OV=GRKU
jeder	dI094YH
jederzeit	K9JDRXa
jederzeit mit	C>PFUI_
jeevan	V:KTYNC
jens	OB6GfKB
jess	V=REMHZ
jetzt	aPI*L9M
jeudi	>VaRAVB
jeweil	R=f<QG=
jeweil ein	J=hMGND
jeweil um	[AVIKM>
jij	U8_D9GT
jim	]LQA<AU
jn	@BHY@J^
jo	(XTHV@a
joan	H9EPa9O
joanne	KOU]EM<
job	[P0Z<9M
job :	HSDS8:]
johan	SXGSYM9
join	#2KQGoZ
join fee	G;?F?j9
joinery	=WGFNA^
joint	NaCL3C[
joke	XRS?BDO
jona	QNX<Z:G
jonna	MZYZ5B2
jonte	R<C?^CL
joseph	:1LZTH_
jour	a6PGHYH
jour avant	?5iFSU7
jour de	]?La4S:
jour ouvrabl	P:ZJUKF
jour pour	iDAL>JC
jour ⏎	eHWH:G:
journey	K=CXS8Z
journée	J;D?AMa
jouw	;JgLAH;
joven	?n4CBB:
jr	]RHHSI?
jr .	YRKHUJ?
juev	RKTNE:U
juev de	MOY;I;V
juillet	aNa<3=U
juillet .	XRV:=BQ
juillet ⏎	FLYM?GY
juin	DSp=D;>
juin .	<@kDSEC
juin et	NTeLBL4
jul	tCDA(@T
jul ¤	qIIB4F8
jule	J4[<QDa
juli .	CVP@UJQ
julio	P<O<PB]
jullie	2WO?MAa
july	TKKN8.c
july .	]0_WB4O
july to	b9KZJ@B
july ¤	cAM<SH@
july ⏎	HT==D8g
jun	LdBB<2T
jun rs	]@IY=D5
june	=F]AAHi
june .	NIT3MQX
june ;	S<DKPC_
june and	C6sN3LK
june to	?YHFQHV
june ¤	P8DUNWC
june ⏎	7a=0=?k
juni	YQR6@TJ
juni .	A/oQ6Z:
juni und	EZYEMJ?
juni ⏎	SXP@JS:
junio	LR[OJA>
junio .	TVBJXM@
junio de	?XaABBF
junior	i8SIDGB
juniper	PFF>GCd
juniper court	R>IC?Na
junta	f3@8]?9
junta del	RCFB_I7
juridique	P>TF[LC
juror	4>K^BDi
jury	43Da5;p
jury service	96EU7Am
jury summon	>?JJLFi
jusqu'au	8La1DaS
jusqu'au .	NBP=GL^
jusqu'au avril	M]O@:NH
jusqu'au décembre	N?U<7b6
jusqu'au er	A=LL_K;
jusqu'au février	8JcTKDM
jusqu'au janvier	TQQ7I_5
jusqu'au juin	JNnJ@C0
jusqu'au mai	FTKI=H]
jusqu'au mars	CHd68:R
jusqu'au ⏎	X7FCXUH
jusqu'à	NMS?6_J
just	3^P@aVB
just a	KeSJ>D6
just after	E>T?eJ>
just to	PaRC@>K
just ¤	<=FBFi>
jährlich	<;aC>@R
jährlich .	AGdKGM:
jänner	]:XKT>?
jänner .	bEQIIMC
jänner uhr	?PZIAIQ
k	N_1LK;Q
k .	OT@XC=R
k ⏎	LdC^4O>
k:after	WhO?GF>
k:after already	<bJKGIE
k:after amount	TaGS:I=
k:after bill	q@CP2K=
k:after by	E_B6M?Y
k:after can	QSWJQF>
k:after cancel	[NFD@[;
k:after closed	B6:@N^a
k:after contract	V9cMFNE
k:after dated	RXW=.QJ
k:after day	F_J?V@M
k:after debit	@@]BbFD
k:after ends	Ua=EHUA
k:after from	=UTE;a6
k:after goeson	VY^B@@0
k:after if	RQP84WS
k:after itself	=BkH[J?
k:after lateby	_;V37[R
k:after leave	>k6HVK@
k:after money	r=TJ<D,
k:after month	MaIc):0
k:after must	B6aMWD[
k:after new	DYcY0Q:
k:after not	Mx;4F=@
k:after owed	c1[<QE-
k:after pay	[CCaD95
k:after please	7SZECGa
k:after price	C=:<PJf
k:after received	bFMJ?NS
k:after renew	@=SG8Db
k:after rent	5OQJGM_
k:after send	AO[>_H@
k:after starts	aSMG?V9
k:after tell	^ZD=3BS
k:after visit	AYTDVG?
k:after we	WaY)JR7
k:after year	J^aEBP<
k:after you	:f]TL75
k:already after	K7jI<IC
k:already before	@LaMKXB
k:already by	>?_A7[U
k:already cancel	_>YL@N@
k:already dated	V;NLBLa
k:already day	ODS8MA_
k:already debit	?P]MSNF
k:already ends	IHYK=LZ
k:already from	ZEUWGQ-
k:already money	dT5G6PK
k:already month	D^^8,L@
k:already must	M>KKCKc
k:already new	R_CJ?UA
k:already not	aH=QWCN
k:already owed	FDEGaZ:
k:already paid	dU5T>@D
k:already pay	I:LLWWQ
k:already period	QI>KVNY
k:already price	FY@HXJW
k:already send	WSRQ3CM
k:already subscri	5XSIOWB
k:already tell	J7XQIRV
k:already we	G@JU^@W
k:already year	:<rO%ZC
k:amount	j<;Nf>C
k:amount after	m=JB7FI
k:amount before	_6WS3@R
k:amount bill	J<Q;TEa
k:amount by	|0?E9;;
k:amount closed	<BYE_KK
k:amount dated	P:MRHL]
k:amount day	P:?[XB6
k:amount debit	:3T2jDR
k:amount dunning	MEV^:J@
k:amount ends	K^7PNDL
k:amount from	JN>Kg=5
k:amount if	_ZO1K=4
k:amount instalment	N[?YPA9
k:amount insurance	4eDKU@J
k:amount lateby	k:7T@E6
k:amount money	X>?<fAS
k:amount month	BXX@9DV
k:amount must	]KL>YH;
k:amount new	ELQ?bHB
k:amount not	a/+G^P?
k:amount notice	DZH=YYA
k:amount owed	d<BYN?8
k:amount paid	KST;c@5
k:amount pay	iD9Q4IU
k:amount period	DZYLVM;
k:amount permit	;]HCWHI
k:amount please	lPG6AI<
k:amount premium	DSC>YIV
k:amount price	YCED?VT
k:amount received	>9C3u@4
k:amount refund	0CKjYJ6
k:amount rent	*:M2eEd
k:amount send	a8MLBHS
k:amount subscri	UTPB<IU
k:amount tell	J6G[ZCH
k:amount we	^7EAXa8
k:amount within	a>AZ<HS
k:amount year	Z]@PBGB
k:amount you	H@'maR(
k:apply	8SIKSMa
k:apply after	NgFN;E0
k:apply amount	RIK;aJ>
k:apply before	5TCC?a[
k:apply by	aWB;-XH
k:apply cancel	42fBWX<
k:apply dated	;QJ>]JU
k:apply day	DVQZ>U9
k:apply form	DCEDBaR
k:apply from	P9JBW[S
k:apply if	S[KGSE@
k:apply money	U8EZ@UM
k:apply new	:iZIBB>
k:apply not	NDI;:Z^
k:apply notice	bCMBBMF
k:apply pay	N7COBBc
k:apply premium	P3Ed@8S
k:apply refund	>=EYWLT
k:apply renew	E_SE@B:
k:apply send	>7Y>X^N
k:apply subscri	VVGE@HR
k:apply tell	AaIa<<I
k:apply we	I;EJUO_
k:apply week	BUV[;BN
k:apply year	kZB96@;
k:apply you	9ISGaGQ
k:before	RQZ;>ZP
k:before after	T;6JBPk
k:before already	U7[a<F?
k:before amount	YRMIT?1
k:before bill	fEBFHID
k:before by	S>D//dW
k:before can	U;G=7[Y
k:before cancel	A)X>R<[
k:before closed	EIH>@XU
k:before contract	FNeLFKE
k:before dated	DtMB1R%
k:before day	JjQL?G8
k:before debit	UaYG<J:
k:before deliver	LJT@D[E
k:before discount	cKICAQE
k:before dunning	V<QJWKK
k:before ends	DPuGG<9
k:before form	bBPLDED
k:before free	V8PC>UU
k:before goeson	CM^XO>6
k:before guarantee	LLaFYD=
k:before if	HUbUPE/
k:before instalment	MS>Q]E<
k:before insurance	Q2bV;ZQ
k:before itself	MXH=;JZ
k:before lateby	Ea^BL<,
k:before leave	]@UJBER
k:before money	R2^M*]R
k:before month	VbE5CZ&
k:before must	VaNEOC6
k:before not	DNGF]b6
k:before owed	7KUMgHD
k:before paid	ZY89OEI
k:before pay	C+LIGfX
k:before period	_B[H=J;
k:before please	PBHQCNa
k:before price	CDbG6TT
k:before received	f9aE9KB
k:before renew	3GuEI@'
k:before rent	UNN@GKV
k:before send	QLM99ZN
k:before starts	a;LBUP5
k:before tell	JMYHAaA
k:before thanks	NYEBI;[
k:before unless	GRa@5=F
k:before visit	a7MBTX6
k:before want	iKI?;D9
k:before we	i<RGAP<
k:before year	QRk;(I?
k:before you	PDb9[GD
k:bill	c;F9p=?
k:bill amount	Y8=b@7C
k:bill before	U??B_E?
k:bill by	L+^O^C?
k:bill can	JCQC@Hd
k:bill cancel	:FDGkKB
k:bill closed	]?=HRFD
k:bill dated	a4AB>W^
k:bill day	Y8aPOD2
k:bill debit	rIWD.LO
k:bill deliver	QCQFa@D
k:bill ends	=;E/pLN
k:bill form	^>NJPJC
k:bill from	fTN+N6<
k:bill goeson	NHGGbG:
k:bill if	cET=PC2
k:bill instalment	WBRA0Wa
k:bill insurance	aV=PEH:
k:bill money	^E="l1@
k:bill month	GQT@aK<
k:bill must	QEaG?MU
k:bill new	jCJGDJN
k:bill owed	CC<%y<"
k:bill paid	;9WOjE9
k:bill pay	OBN,j53
k:bill period	XD;TY=H
k:bill permit	CaUIAC;
k:bill please	cFECMG;
k:bill premium	H?PEaHF
k:bill price	Z?QE9Ha
k:bill send	MBV@QNY
k:bill subscri	a;PU7JU
k:bill we	RNFJX?O
k:bill within	NOZGSK?
k:bill year	S<K;ONW
k:bill you	_@GE^E8
k:born	:SAW%Do
k:born by	;fK;>AP
k:born can	7;HCRa_
k:born dated	FUCS>EV
k:born not	OFL?EAc
k:born permit	MJIB>G_
k:born we	=QH:<?f
k:born you	E<AW9Mj
k:by	LQTG>XU
k:by after	VSf8>>@
k:by already	>XWBWAH
k:by amount	STH,PMQ
k:by apply	DLT5+M]
k:by before	LF[U%VM
k:by bill	]?QBUJ;
k:by can	VVLL6=T
k:by cancel	R9hDNL"
k:by closed	<TQ8NaP
k:by contract	W4u>VB3
k:by cut	J<ND<Wc
k:by debit	A5T4g=a
k:by deliver	5/?FUpC
k:by discount	a3J>@[J
k:by ends	eQL5JBH
k:by form	aM<J*LX
k:by free	MWD44g>
k:by from	OSIZ"cC
k:by goeson	HBbQ3^=
k:by guarantee	<_G;_;O
k:by if	UJ]I89V
k:by instalment	t:E07W/
k:by insurance	^SR=U7<
k:by itself	QGM5[CU
k:by lateby	GPEZ<]J
k:by leave	T@XC8SV
k:by money	l>97RJJ
k:by month	c-aQGR7
k:by must	aRLN2=E
k:by new	CNZR6Ea
k:by notice	BDgEJ8O
k:by offer	BSL?E]T
k:by owed	DQK.tP)
k:by paid	dC=)Z0K
k:by pay	[%8b3^F
k:by period	ZUOEKK9
k:by permit	=Aa>gBD
k:by please	Q%9DWLa
k:by price	:NILIVc
k:by received	C@[^FZ0
k:by refund	YXD?4SN
k:by renew	J_a>T0'
k:by rent	^Ja=6AJ
k:by send	a2ACZ6V
k:by starts	d4UM4ON
k:by subscri	HFaRA>O
k:by tell	IIQP?B^
k:by thanks	X1K0YX?
k:by unless	p=T-8W<
k:by valid	QEgKBDM
k:by visit	aKZD4X7
k:by want	ZZ^7694
k:by week	IMbGERH
k:by within	LRNa>EB
k:by year	UEf6KHC
k:can	WZJ;<Ka
k:can after	;a65MQW
k:can already	Z<RV9WE
k:can amount	ONLP8G[
k:can apply	MT9W;XI
k:can before	XME:[6R
k:can bill	@DQFLLa
k:can by	OZQJE;S
k:can cancel	=4b?@Bb
k:can closed	0JhBVa9
k:can contract	QLXI:IP
k:can cut	dRGJLL?
k:can day	8(Ud=:c
k:can debit	ghHA2D.
k:can dunning	RBQG=H_
k:can ends	ERUD0GY
k:can form	WKH=YV@
k:can from	4LiX3@S
k:can goeson	S^A:R:N
k:can guarantee	YLBD<A[
k:can if	cPW6/:M
k:can itself	IAaL2?Y
k:can lateby	K<X=NE[
k:can leave	A7l8ROJ
k:can money	V=L^GRD
k:can must	BJM:;aS
k:can new	RfKD2PA
k:can not	Yg6H(AT
k:can owed	>dM?^J.
k:can pay	q<5BGBG
k:can permit	_aBMAM>
k:can please	aSMOM;C
k:can premium	aGF68@]
k:can price	fAH?5aF
k:can received	8NLaF]F
k:can refund	>GZZCMQ
k:can renew	%w-6B@Y
k:can rent	:RfFDLF
k:can send	HVL-X2T
k:can starts	FCK;>eL
k:can subscri	;QVIaIJ
k:can tell	?<VXG:e
k:can trial	BjFBED@
k:can visit	2a]ASAF
k:can we	_Z3C@7Z
k:can week	5eLD>:I
k:can within	W:QNSES
k:can year	OHXTN?P
k:can you	VQ@1PRZ
k:cancel	C*u7m3M
k:cancel after	;8GKVGe
k:cancel already	Ka@J[LC
k:cancel apply	;<gI_G5
k:cancel before	:Pj69-R
k:cancel bill	+AO@tB7
k:cancel by	""~GO"S
k:cancel can	[LZ437U
k:cancel confirm	?56BcFQ
k:cancel contract	Y:c?XD.
k:cancel dated	H>TF]MT
k:cancel day	^8V@TZ,
k:cancel ends	C+O7^_P
k:cancel free	U7;@37h
k:cancel from	XTARa<*
k:cancel goeson	F.gEVC0
k:cancel if	WdCEII7
k:cancel insurance	e>=[9H>
k:cancel lateby	=+vCBCE
k:cancel money	J>ZF[B@
k:cancel month	@A>DaLg
k:cancel must	@AqDMD+
k:cancel new	Q^FFQI4
k:cancel not	<^C6@Df
k:cancel notice	OJT><BU
k:cancel owed	<QJDlK9
k:cancel pay	DGRGaMD
k:cancel please	GC<XaIR
k:cancel premium	MA]UTI;
k:cancel received	CE=HgL:
k:cancel renew	1HzC3F%
k:cancel rent	JZU?MK8
k:cancel send	E[NFYL7
k:cancel subscri	=6UFUIW
k:cancel tell	ECnERD8
k:cancel we	[c;;_51
k:cancel week	T8GNIN^
k:cancel within	NN?IaHU
k:cancel year	N=Yb6G<
k:cancel you	i4M/j>5
k:closed	NJR02_a
k:closed after	J^QHRV5
k:closed amount	CO>5K;d
k:closed before	@MPAaFI
k:closed by	L6e:1M]
k:closed can	[9GEBCa
k:closed day	S=]0Q=R
k:closed form	L?OKFFb
k:closed from	TLJ94XR
k:closed instalment	;_PGJZ:
k:closed insurance	?CaMDMY
k:closed lateby	a5^MEHG
k:closed money	h.@PG9I
k:closed new	F[]ZO@.
k:closed not	f7ND;CR
k:closed pay	BTGF@e?
k:closed please	T;]LGY?
k:closed renew	GWIF>UR
k:closed rent	TC_LHK@
k:closed visit	OYKLSM@
k:closed we	@KQI<[[
k:closed year	BW??SXK
k:closed you	N[N4KGQ
k:confirm	"85Eu;h
k:confirm by	9XKB7=e
k:confirm dated	<REN/Eg
k:confirm money	6?H1lSF
k:confirm received	<?ADaMX
k:confirm tell	G?UKHNa
k:confirm we	ST?ORCG
k:confirm you	"=DRsQC
k:contract	@bc<G7R
k:contract after	@aGKTI=
k:contract bill	VBTB<L[
k:contract by	.YU;Q8M
k:contract can	O/SH@H]
k:contract cancel	kJEPM@.
k:contract closed	?RcMEKG
k:contract dated	6Vf78GH
k:contract day	UUSF>IG
k:contract dunning	?IlMKN7
k:contract ends	8Fn:^A=
k:contract form	SHFAL>]
k:contract goeson	J;hEFDM
k:contract if	YCaA.DQ
k:contract insurance	LaHLCJA
k:contract lateby	8RaCOFT
k:contract leave	I]ACZF8
k:contract money	BmWE745
k:contract month	DDnJPJ3
k:contract new	4e^I;J.
k:contract not	,a6@[@g
k:contract pay	aK3_C3*
k:contract period	Ha[L;J6
k:contract please	Ie5DXG2
k:contract premium	BWD^@GA
k:contract price	cRXD?;/
k:contract renew	M<fH%>W
k:contract rent	0rE>8GF
k:contract send	c:A]6G:
k:contract starts	3d)A5Dv
k:contract subscri	>[BMGL[
k:contract tell	.TlFJF?
k:contract we	NRaJaC'
k:contract within	]T>LTLH
k:contract year	SQTJ=MN
k:contract you	J_J?^D>
k:cut	j18;PQW
k:cut by	L4XA_?H
k:cut can	aPSJAJ?
k:cut day	d>Q9O?I
k:cut ends	P?DDC_I
k:cut from	RPTH8DY
k:cut if	aJ>DQHO
k:cut money	aEJDTG4
k:cut month	9Fd_BMC
k:cut not	i?5FMEQ
k:cut owed	eEAY9J=
k:cut we	_7CKIOV
k:cut year	G?YYZC;
k:cut you	ZE.D;Wc
k:dated	JTDGY?^
k:dated after	UiMA7E:
k:dated already	LSRJ@KW
k:dated amount	RDBL]@K
k:dated apply	>UEB9ZV
k:dated before	9NFCB>e
k:dated bill	H0NF[Ca
k:dated born	5^EG9J_
k:dated by	[V9-Q5G
k:dated can	7GL2QRd
k:dated cancel	I<VFXVR
k:dated closed	^CLI?IR
k:dated day	HSQN<J[
k:dated ends	I|@45M/
k:dated form	^O]M:NJ
k:dated from	>BRa=YT
k:dated if	SUJa,HI
k:dated instalment	IH<LHZV
k:dated insurance	?SFMMI_
k:dated lateby	_K]F)CM
k:dated money	JL>/g7R
k:dated month	Q4fCPF:
k:dated new	Zh1?J:6
k:dated not	QKACc@E
k:dated notice	C0D6KFn
k:dated owed	~6?KD@+
k:dated paid	EFKQ^K;
k:dated pay	_5DTKBK
k:dated permit	G8YFIHg
k:dated please	TYGB?BQ
k:dated premium	M_@NC=H
k:dated price	JYDG<FU
k:dated received	O9E;_HG
k:dated refund	;;FLH?e
k:dated renew	6fYRAM.
k:dated rent	=N=?YIa
k:dated send	Y;AOECZ
k:dated subscri	PKOP@FZ
k:dated thanks	R=RAVKG
k:dated valid	GrKJBE2
k:dated visit	[NZS3BB
k:dated want	YaK?CEC
k:dated we	19PQXCp
k:dated week	=@LWU?[
k:dated year	WSA8LEV
k:dated you	FLNYaM9
k:day	SUMG?RW
k:day after	_RC<J9Y
k:day already	_0[A@HN
k:day amount	rACI2@?
k:day apply	S:HB[DO
k:day before	E@sKMC<
k:day bill	SXF@NHP
k:day by	O?R_CJJ
k:day can	8ELQY?a
k:day cancel	XJPCWB7
k:day closed	U>DSMXM
k:day cut	[CQGQC@
k:day dated	NWQE;BN
k:day debit	MKEB16e
k:day dunning	bBFE@IY
k:day ends	LGB;J_G
k:day free	<AOI]SK
k:day from	ZPIS?]?
k:day goeson	4ENEBS^
k:day guarantee	aLAE;ZI
k:day if	RFZ@3I[
k:day lateby	Fa+>@4c
k:day leave	_L@BCEY
k:day money	NPHW=]7
k:day month	OY5ZL?N
k:day must	9aSGQER
k:day not	GKXK.cP
k:day notice	R3^VKJP
k:day owed	aCN=5CW
k:day pay	u-R=C?;
k:day please	JTSY9FM
k:day premium	a>aG@@:
k:day price	THP>SV8
k:day received	aZ<C9MQ
k:day renew	HGgF<@4
k:day rent	K[LHVK?
k:day send	M>RYFQS
k:day subscri	TNLF=I[
k:day thanks	YSWG>N<
k:day unless	J;[LVW?
k:day visit	;aJBUTE
k:day want	:^EJEIV
k:day week	LaE>V@D
k:day within	BJaIDLO
k:day year	SJePBH3
k:day you	FcLPL<M
k:debit	LYN3fCD
k:debit after	]VR<QD3
k:debit amount	GK?0UU^
k:debit apply	?XBA<XV
k:debit before	<NKSKc:
k:debit bill	bL>HSI@
k:debit by	FJ2X>_V
k:debit can	3TNFf:K
k:debit cancel	hL;5C6Q
k:debit cut	QUTH;^7
k:debit dated	m1=4?>d
k:debit day	5a^A8WL
k:debit deliver	S@L]3C[
k:debit dunning	EPKEFCa
k:debit ends	H[W2OLD
k:debit free	ZZ>E<8P
k:debit from	J[J1lB>
k:debit goeson	PEGL>Lb
k:debit if	;BpNC4Q
k:debit instalment	XER[;JC
k:debit insurance	SJ[XCK9
k:debit itself	b6S>TH@
k:debit lateby	HXNE]H0
k:debit leave	JcGTL6+
k:debit money	UQc(T<=
k:debit month	XIXAQA=
k:debit must	9XP;:a6
k:debit new	QJ_:VC2
k:debit not	J[I9[IH
k:debit notice	a<EGSDH
k:debit owed	@:GT_9S
k:debit paid	SS>PZD5
k:debit pay	I:H'eSV
k:debit period	X@EQHFU
k:debit please	k=G77?a
k:debit premium	;UNJTZE
k:debit refund	_MRH?ME
k:debit renew	6QHJ9Gd
k:debit send	c&N1BHa
k:debit subscri	:^YGS@J
k:debit tell	e&gN0HT
k:debit thanks	@8=XKFf
k:debit valid	Bw6C=&@
k:debit we	^>aNQK.
k:debit week	QaDD@D=
k:debit year	WSZ6M=C
k:debit you	8KTDs:F
k:deliver	B8=[DlO
k:deliver amount	fIH@C8W
k:deliver bill	M^P@J@L
k:deliver by	9R>]T]:
k:deliver day	gZ=L9LE
k:deliver ends	ILI>Db>
k:deliver from	?LOSDa?
k:deliver money	ZCM3NX+
k:deliver new	cCOD>GE
k:deliver not	JTQ@O]8
k:deliver owed	M:Ua4ZH
k:deliver pay	^?Ga7S5
k:deliver please	<<G^4@]
k:deliver we	I<U]La1
k:deliver you	D;9eJVZ
k:discount	:C::HsZ
k:discount by	JMO>ZU8
k:discount debit	BUDA^Y?
k:discount money	?B:1Vj?
k:discount not	[O;C<XW
k:discount pay	hEJ=7??
k:discount week	8?XMV[:
k:discount you	.WMV8R_
k:dunning	f?HHZ=F
k:dunning by	WPiE6H+
k:dunning can	gIL@8AI
k:dunning contract	B=FFVNb
k:dunning dated	Z?ACSJR
k:dunning debit	[FC>VJI
k:dunning if	_B<HHLZ
k:dunning insurance	fM<GMH<
k:dunning money	_6ZMU<-
k:dunning new	:YFGRFQ
k:dunning not	[QIEN=O
k:dunning notice	J:C<.__
k:dunning owed	eGDW=M>
k:dunning pay	OLKaPL9
k:dunning price	R@DCaH7
k:dunning tell	B<?LcCa
k:dunning we	RE6LbBK
k:ends	MtQ9FR6
k:ends after	GXm>.?)
k:ends already	DPF@NAa
k:ends amount	H=5LgGE
k:ends before	JMTON;T
k:ends bill	M=aMYID
k:ends by	3aWMJ+Q
k:ends can	LaLAALF
k:ends contract	0Mr=8><
k:ends dated	=l8:TO<
k:ends day	KgOVCB(
k:ends debit	cQU6N8.
k:ends deliver	QCFGXW@
k:ends free	>XSKD?W
k:ends from	aPQ1PKH
k:ends goeson	VWO=M6L
k:ends if	XAfHFR.
k:ends instalment	SU:=OHX
k:ends insurance	P_QELS2
k:ends itself	2Y[:1YG
k:ends leave	hN==;H<
k:ends money	eDDZ5CH
k:ends month	cVDLG@6
k:ends must	>TU?C?_
k:ends new	U*cJR:[
k:ends not	EhBJR@E
k:ends notice	J6gMCMO
k:ends owed	TQ;[8>Z
k:ends paid	<7BRhBE
k:ends pay	Q1CPc@A
k:ends permit	LWUH=FS
k:ends please	cg65>:>
k:ends premium	JV^K@H=
k:ends price	2_YKZGA
k:ends received	.@I^]AA
k:ends renew	CaV9'8O
k:ends rent	Nb@>8FT
k:ends send	M6aBAI]
k:ends starts	?1^XC[Q
k:ends subscri	:TeKEL=
k:ends tell	IKf:NV(
k:ends thanks	dMC9C>9
k:ends valid	;aHE<JR
k:ends visit	^TOBFM@
k:ends want	aa6IGHE
k:ends week	N=N9aUN
k:ends year	8abIEP<
k:ends you	PJQ&h4U
k:form	?J@E?al
k:form already	HWEb<M@
k:form before	17BPQ^X
k:form by	"3LP&a|
k:form ends	CDHFDaB
k:form from	ER6S4Mb
k:form if	XIVW:?D
k:form lateby	FDBCYa@
k:form money	wP6"AM0
k:form month	:ZP[MFK
k:form must	ABVC?Dc
k:form new	3f?<RFa
k:form not	GG=LFXb
k:form owed	U6VHJ>W
k:form pay	VFJ<Y=Z
k:form rent	[P[B<=A
k:form send	7P<5=:q
k:form tell	8bKJELH
k:form valid	J7XFJcL
k:form we	YVWH3?L
k:form within	]=QBHGR
k:form year	c1OWH?O
k:form you	>WPISMO
k:free	2D@40|[
k:free before	BcHH@V1
k:free by	<%51H_h
k:free can	VTLIIW@
k:free cancel	8456D*r
k:free day	?IOJFR[
k:free debit	>@XZ>2a
k:free ends	:4aa8ZK
k:free from	XZZ:7BJ
k:free if	G:K@DcQ
k:free money	a/SHUa,
k:free month	>ZU=9KJ
k:free not	0i472UX
k:free renew	8X?IBE[
k:free subscri	XNb;:G5
k:free tell	>R>CCeB
k:free trial	8Se@<J9
k:free visit	MTBGAa=
k:free we	<:]E?bP
k:free you	Na58MOK
k:from	FT@CHUe
k:from after	VX?@G?Q
k:from already	TVM3V?B
k:from amount	aAF0bBB
k:from apply	[DG:?a@
k:from before	>4c6e;C
k:from bill	aIPEOE3
k:from by	@aGC'Ra
k:from can	DBf]-RO
k:from closed	;NOL8<h
k:from contract	Q4MF5Ak
k:from cut	=TMJ]AN
k:from day	]OE5=VR
k:from debit	aH@8(]V
k:from deliver	_?PD[V:
k:from ends	6gJL&PK
k:from form	PVNB@EU
k:from free	N4CEgUI
k:from goeson	NTP@L=X
k:from if	ZD=OH6a
k:from instalment	>XX?_@9
k:from insurance	@TRSMFO
k:from lateby	NSEOA0a
k:from leave	QR>YBSF
k:from money	82TFWy>
k:from month	N[@I.RX
k:from must	4V^D<C[
k:from new	8TILHS[
k:from not	Ab[V"DG
k:from owed	;;OaBBf
k:from paid	MWBX>DP
k:from pay	6GIUU2d
k:from period	aKZIGJ7
k:from permit	TaMH=V:
k:from please	L<U<E>g
k:from premium	QFP>UCT
k:from price	E7TWGNT
k:from received	f=<VNF;
k:from renew	:VAH[@N
k:from rent	CWN<MBY
k:from subscri	?8eANRW
k:from tell	XCM.C_M
k:from valid	F[La26A
k:from visit	K;MD?>f
k:from want	TZY:V<A
k:from we	OH4UMIa
k:from week	P;DKHX]
k:from year	3EX4@Gn
k:from you	MSR>[?N
k:goeson	4Xt2PMD
k:goeson after	Pg=DPCE
k:goeson amount	jFW9;JA
k:goeson before	G8oAY='
k:goeson bill	[NCAZD4
k:goeson by	=[TPKP=
k:goeson can	ab6JJI5
k:goeson cancel	O6VJ[H8
k:goeson closed	>VDI>RY
k:goeson contract	HSaI@K8
k:goeson debit	F=NCaWJ
k:goeson ends	UH^S8PN
k:goeson from	Q_I<7>P
k:goeson if	1Q]BMVP
k:goeson insurance	?bHFME@
k:goeson itself	VLLJ<JY
k:goeson lateby	NU>EaAK
k:goeson leave	VP<KZHA
k:goeson money	AJb,QCV
k:goeson month	JQr:B?"
k:goeson new	7FeS2CT
k:goeson not	OTG=aQ=
k:goeson period	IEjHEG=
k:goeson please	<RXMKIY
k:goeson premium	C>]L[M<
k:goeson rent	U:PL^NB
k:goeson send	:[VCBT?
k:goeson tell	MTZBP>E
k:goeson want	6YUU@E0
k:goeson we	ZM[F(CP
k:goeson within	SaEP?KE
k:goeson year	TJe8O<9
k:goeson you	<FpD>RM
k:guarantee	7aCDkB@
k:guarantee by	/Gs,h9I
k:guarantee cut	aGEKMLH
k:guarantee dated	J@LUYMS
k:guarantee ends	9WC@Y@V
k:guarantee insurance	c[LM>L:
k:guarantee money	;T?b0K]
k:guarantee month	ULLQS>C
k:guarantee not	LOTQ]W%
k:guarantee permit	JhHLDH7
k:guarantee year	YI6X;M[
k:guarantee you	Bp80>UR
k:if	XLVJ?KV
k:if after	SJDT<IZ
k:if already	]QNC<CU
k:if amount	m3CWAI8
k:if apply	WPIHNY9
k:if before	b@6?H^C
k:if bill	hFTC2H9
k:if by	b8L^>1T
k:if can	h]73/;R
k:if cancel	_]8HRG2
k:if closed	jA<W:LF
k:if contract	?TfJDM:
k:if cut	E@QHZJT
k:if day	9SXYSEI
k:if debit	M<N0d@L
k:if deliver	@a=[?IQ
k:if discount	=LRFYJX
k:if ends	YX?=O>Q
k:if form	<]HCWES
k:if from	JHLUT@Q
k:if goeson	@ZTEHEM
k:if instalment	aKNLINH
k:if itself	J<bMHNH
k:if lateby	:PdNL?J
k:if leave	NSR??DW
k:if money	s?UC?:%
k:if month	b;TSDHD
k:if new	?X[KTGB
k:if not	XCcS#RH
k:if owed	R7ZQYG>
k:if paid	v:@L(N3
k:if pay	p'JF8?U
k:if please	_EOI>GS
k:if premium	cS>C9JQ
k:if received	_aF-@AV
k:if refund	L:a?[F@
k:if renew	G>d?PCS
k:if rent	EFYWWJ>
k:if send	2hELM^0
k:if subscri	<:kG=KC
k:if tell	SQM.G;a
k:if visit	M6Ug4S2
k:if want	JhIH;CH
k:if we	UE^:OIO
k:if week	S=bAODJ
k:if within	^STI<I=
k:if year	KY_GSE'
k:instalment	lHKSLF*
k:instalment amount	T0LOPaB
k:instalment apply	KScC?ED
k:instalment bill	VQGCZC;
k:instalment by	pEL;.BF
k:instalment can	ZRSIUF1
k:instalment contract	];V9WJ<
k:instalment dated	AYV6GDQ
k:instalment debit	C[L<PDW
k:instalment ends	[DJ=LWF
k:instalment from	9O^FPPQ
k:instalment if	D4aYIQN
k:instalment insurance	MSG5UFZ
k:instalment money	q3KQ>F6
k:instalment month	IaU>6BT
k:instalment new	h8QL;I6
k:instalment not	gALS2RI
k:instalment notice	g?JWAG4
k:instalment owed	Z5K.dF)
k:instalment pay	d0PMD@?
k:instalment premium	a<HDWX?
k:instalment tell	?P<[cD4
k:instalment we	YUM4C^A
k:instalment year	JZK;MMN
k:instalment you	][aIA42
k:insurance	GdTNP@>
k:insurance after	Ij?C7D6
k:insurance already	bE?K@WG
k:insurance amount	>_PUXC'
k:insurance before	5LZD9f3
k:insurance by	I(hF]AM
k:insurance can	L^UK6HK
k:insurance cancel	iKO<S<"
k:insurance contract	RLTGWL9
k:insurance dated	JaH5KEI
k:insurance debit	aU<CKVD
k:insurance ends	WG[FT:D
k:insurance from	CsG9+;J
k:insurance goeson	:UT@U<T
k:insurance if	m@P3GI3
k:insurance instalment	H1FUVHY
k:insurance itself	KY;FQLW
k:insurance lateby	Rd@KGGC
k:insurance leave	Wj/:ND1
k:insurance money	?YV^E2J
k:insurance month	Y=bB8E:
k:insurance new	LXN<;GW
k:insurance not	FWH7gJ=
k:insurance notice	G?R?ZFa
k:insurance owed	GOA>_LN
k:insurance paid	L2BQ[FU
k:insurance pay	a-NPIZ1
k:insurance period	GrQ3:E5
k:insurance premium	gKT5HM0
k:insurance price	aN>CSGP
k:insurance received	VUGPUH:
k:insurance renew	TFk,35N
k:insurance rent	>aWGGLM
k:insurance send	8?^FeMD
k:insurance starts	BmCMH@5
k:insurance subscri	>QGDNC^
k:insurance tell	SUAVPW1
k:insurance visit	cJWHDL5
k:insurance we	N_MQFJ>
k:insurance year	bCN;L=R
k:insurance you	QSIV=QQ
k:itself	FNi6[B>
k:itself after	<>aBaJ@
k:itself amount	CUTEaL8
k:itself before	GaQGOH8
k:itself by	IMOZ9[<
k:itself can	VPEI[J<
k:itself cancel	HQSE6LW
k:itself day	@@YLILY
k:itself debit	a;=;XER
k:itself ends	;^MGEIW
k:itself goeson	LCDHQHa
k:itself if	=We[FF%
k:itself insurance	a=GEXJD
k:itself lateby	W:a8TD9
k:itself money	@D^P_B*
k:itself month	HKjK=KC
k:itself new	4MhKAK?
k:itself not	cN4ATAQ
k:itself owed	AAJHgIB
k:itself period	EBiLJO?
k:itself renew	<Re8OA@
k:itself we	NWL<I<V
k:itself year	O+nEDHV
k:itself you	?EDK[Jd
k:lateby	XU]?EII
k:lateby after	SFO7YRK
k:lateby amount	cD><6CY
k:lateby before	T@ZGNMH
k:lateby bill	UK<DOJZ
k:lateby by	aWSI<&G
k:lateby cancel	1Nr5/K"
k:lateby closed	XVNH9KQ
k:lateby contract	RaHC9KB
k:lateby dated	mHI/21N
k:lateby day	6IPUOeF
k:lateby debit	ac/CUF=
k:lateby from	7PT?cNA
k:lateby goeson	N;UI?D_
k:lateby instalment	[LE2a@6
k:lateby insurance	T;SH>M_
k:lateby leave	@4fGDJS
k:lateby money	g0P<I2S
k:lateby month	KHMNaGJ
k:lateby new	7Zf<XDC
k:lateby not	_CW;C.[
k:lateby owed	cBD@aG1
k:lateby paid	53E=g?[
k:lateby pay	j[+.6NT
k:lateby please	T:EQ[DJ
k:lateby premium	^a7CIH<
k:lateby received	^SKCJG?
k:lateby renew	SSbE:H7
k:lateby rent	>^B?_K:
k:lateby tell	cII<Y@0
k:lateby thanks	W=FHHHa
k:lateby trial	:aRHACH
k:lateby unless	j=L1=U5
k:lateby visit	:hHH=FL
k:lateby we	PVYC@JM
k:lateby week	LB]?a8H
k:lateby year	W]H5=DR
k:lateby you	PXP]?H?
k:leave	F]^>TDA
k:leave after	6aNDaA-
k:leave amount	MTHZPM:
k:leave before	aPEG?C>
k:leave by	ZWP/<LN
k:leave can	WEXC:XC
k:leave cancel	U8^K=Z:
k:leave closed	Ka8C=;T
k:leave day	XW:@[CJ
k:leave debit	=AFJ_FU
k:leave ends	ZWGD4TM
k:leave from	;E<5aWW
k:leave goeson	@WHDZKT
k:leave if	L/Y>_?U
k:leave insurance	ZNEGYL>
k:leave itself	Z]1D8U:
k:leave money	kN44AKB
k:leave must	=W]KYN@
k:leave new	Av6G9E2
k:leave not	CfP6T:;
k:leave owed	ZRGDWM;
k:leave pay	h@C=<@O
k:leave permit	BQQJ?Ia
k:leave renew	<EhK@D<
k:leave rent	]Q<[CJ<
k:leave send	D@dHCaB
k:leave starts	>4Hd=DX
k:leave tell	U0s;0X'
k:leave we	=Bm_G+H
k:leave year	[@S=9=a
k:leave you	UeQ5PD:
k:money	m7C_VZ'
k:money after	VSN9LX>
k:money amount	d5;ILAc
k:money apply	N][@L<2
k:money before	Td@H"[-
k:money bill	S3D:gN,
k:money by	|+0?=j"
k:money can	pK8ULG"
k:money cancel	;1h7X7F
k:money closed	{&/0GJ@
k:money contract	W<^HRE?
k:money cut	K2A^=c2
k:money dated	a85@Z4F
k:money day	X%XQ<:^
k:money debit	P*cLaN(
k:money deliver	S3KKDa)
k:money discount	DM?;^]7
k:money dunning	S6OTbA-
k:money ends	iAA<OP%
k:money form	71I2Ud^
k:money free	M[=76aC
k:money from	b"KPOb:
k:money goeson	O5KMG_K
k:money guarantee	:QKBb;T
k:money if	c"hV0a0
k:money instalment	dJW5#9a
k:money insurance	DAN[Y9R
k:money itself	I9CV[X5
k:money lateby	s5"E?EI
k:money month	=gY?:MM
k:money must	~%H3%D"
k:money not	{.9??FO
k:money notice	L=XCZGO
k:money offer	<F4PAi3
k:money owed	~2:BK<"
k:money paid	8C;RuAG
k:money pay	f-=dFM4
k:money period	b"GSRO*
k:money permit	I5_3Z_;
k:money please	wDC3S14
k:money premium	S.FGYLW
k:money price	LM@&Rk=
k:money received	G%@Lx"G
k:money refund	/GAvL7G
k:money renew	RVO=68T
k:money rent	T5ThP=/
k:money send	UV4a,].
k:money starts	_&^GOT2
k:money subscri	rMJ=6FC
k:money tell	Z%USVFB
k:money thanks	5KP+n8S
k:money unless	:DeJYK>
k:money valid	9?H<Hl3
k:money visit	OQK6[U8
k:money want	tLM<'.?
k:money we	s*:YZI'
k:money week	5KE_SYI
k:money within	T3WMMES
k:money year	XcMC=H8
k:money you	[#J}S@(
k:month	GacJBEE
k:month after	d@[EMB3
k:month already	PNX?OBH
k:month amount	T2V^BBM
k:month before	>(pD[BO
k:month bill	Y4Y3ZU1
k:month by	ZK[:LZ#
k:month can	LJIe=T9
k:month cancel	P,iD=RD
k:month contract	IY^;3OO
k:month dated	BaOXQL8
k:month day	NIWH>ZD
k:month debit	C?oQ@M2
k:month ends	gTVK73:
k:month form	>PJISJY
k:month free	UC<CMaI
k:month from	bMBX>HJ
k:month goeson	LCkAOC9
k:month guarantee	^^M?>H9
k:month if	WEs?=H,
k:month instalment	@Ha?8aT
k:month insurance	BW_D@E?
k:month itself	JAjG>HE
k:month lateby	SX6QCWE
k:month leave	<c[@I=2
k:month money	KQaY?B=
k:month new	BHaWMBN
k:month notice	G[H<N?T
k:month owed	H/N.eJ^
k:month pay	P[FW@FI
k:month period	<SeLCMC
k:month please	W^NQ:@<
k:month premium	KYX0'NU
k:month price	HZB;<[U
k:month refund	@MNMAZW
k:month renew	D9KHRIb
k:month rent	9kXCCG:
k:month send	ZZ@U?H=
k:month starts	PVO5EOV
k:month subscri	/_HAYE[
k:month unless	:CkGND<
k:month valid	Xa>F?G<
k:month visit	ZFPF?BX
k:month want	6ZUGEX:
k:month week	O=D_AKT
k:month year	DCf?XNA
k:month you	HWVFE?T
k:must	aMY8FSH
k:must amount	n;XD2C<
k:must apply	GkCEHI9
k:must before	bYN6Z1&
k:must bill	ZVR@7JO
k:must by	a[T,5AK
k:must cancel	JOZK@KQ
k:must day	JIeINV;
k:must ends	BbE?<_0
k:must form	/I_X5=]
k:must from	J>ZB>Ae
k:must if	FROQM;Q
k:must insurance	/]H?VaP
k:must lateby	kJT75=I
k:must leave	caO>=N5
k:must money	}:+"(TA
k:must month	JCk;A<M
k:must new	@O^?KAR
k:must not	)FANpGV
k:must paid	z@T;9F?
k:must pay	m)6U>Y6
k:must please	Q]<]C=;
k:must received	I@aW:a6
k:must refund	k<5N5Y/
k:must renew	<m2JDGL
k:must send	S5_NRBO
k:must tell	1DjYR0Q
k:must unless	?>XVAI^
k:must visit	O^MA9EN
k:must we	f5c<9DQ
k:must within	Y;]KTL7
k:must year	]aZ6/:>
k:must you	@]UGBTJ
k:new	?WZ9AP_
k:new after	K@/3.6o
k:new already	<KXLOLY
k:new amount	L:8WU@V
k:new apply	AWKZF@R
k:new before	:RLRCaH
k:new bill	GJaLa>?
k:new by	@IM.VR^
k:new can	?]A3PLO
k:new closed	CJbDHNP
k:new contract	:r5KFRU
k:new debit	0[Q?DK_
k:new deliver	LaUH;@7
k:new ends	LC::cJS
k:new form	8UUZAJO
k:new free	9XNF>RQ
k:new from	:fFaTS/
k:new goeson	SHaL<SK
k:new guarantee	<WXIYH>
k:new if	L[T5R6K
k:new instalment	]-Qg>:+
k:new insurance	?RQ=SSU
k:new lateby	a_C1//N
k:new leave	a8M=8Ga
k:new money	O:]2A_W
k:new month	;_SJC7a
k:new not	VKX?Rc%
k:new owed	"cBO"0c
k:new pay	f1>f=L2
k:new period	VJ]9ECO
k:new permit	?fU7C87
k:new please	P0ZQU@V
k:new premium	O5cMVE;
k:new price	Q<a=VKI
k:new renew	XQRASH5
k:new starts	H4a9[TM
k:new subscri	?VY;STI
k:new tell	@e8J[MI
k:new thanks	aEOGWA8
k:new trial	Cc;?;:I
k:new visit	BDY=K=c
k:new want	6VMHI_A
k:new we	"JTCLNo
k:new year	MGr8AZ0
k:new you	RGY3GI[
k:not after	XcC=;X4
k:not already	UQOXEW<
k:not amount	XCE=k23
k:not apply	1PTYR<Z
k:not before	GGVN62c
k:not bill	LJ:TTEa
k:not born	?WG@D?a
k:not by	^Ki=)@J
k:not can	W4FKD6p
k:not cancel	BKp=99J
k:not closed	Bd8:&hM
k:not contract	R[QHUO#
k:not cut	[7LRYBM
k:not dated	LN;@JBb
k:not day	RQa:86X
k:not debit	ZMC?FJ[
k:not deliver	VG<08cO
k:not discount	BS=GS^P
k:not dunning	D-H4a>b
k:not ends	KeF>%1Z
k:not form	N5lS2@d
k:not free	MBK87X[
k:not from	9IHUN>f
k:not goeson	DkIAX@:
k:not if	Pq2TJJC
k:not insurance	fbA@==B
k:not itself	>~(?;R9
k:not lateby	QPXED4S
k:not leave	A_ZQPG"
k:not money	U?EYK^8
k:not month	a=k>E=B
k:not must	":<dqB[
k:not notice	VNQ<EFU
k:not offer	9cDE@]=
k:not owed	h?=0[O<
k:not paid	~./@"5;
k:not pay	S40HwN8
k:not permit	CWT8@?[
k:not please	<]YOU6H
k:not premium	^D.VW?M
k:not price	VAY8@ZP
k:not received	Z>ITIKS
k:not refund	M^^/WG5
k:not renew	@l57d@B
k:not rent	9WZS7EY
k:not send	=NIQZQQ
k:not starts	fTJ5,@U
k:not subscri	1ba9O><
k:not tell	VGaK%H[
k:not thanks	ALb?CAU
k:not unless	O>aN3WK
k:not valid	6l;L3_6
k:not visit	ANA5Ia]
k:not want	?%~IQG7
k:not we	iDZL4MH
k:not week	TWGAX;K
k:not within	NBFO8X^
k:not year	ZT:;YSE
k:notice	S?e@I>W
k:notice amount	]MM9UMA
k:notice apply	a;F@RQI
k:notice before	Y0eG>GN
k:notice by	5BnCZ9>
k:notice can	N^Z<6?K
k:notice cancel	KXA>dK2
k:notice dated	[;?EJE^
k:notice day	?*qBNDI
k:notice ends	8B^EW@Q
k:notice from	A>HE;Yd
k:notice if	ZWXG9I/
k:notice instalment	QZVMHN?
k:notice insurance	cJHCAKT
k:notice lateby	M/WaDDX
k:notice money	gSPFB>5
k:notice month	ILZ?;BS
k:notice must	6QgHGJ7
k:notice not	SEQZL;P
k:notice owed	N<U>cG1
k:notice pay	a7GJ6A]
k:notice period	GOY^<I6
k:notice rent	Z+a?8K]
k:notice subscri	HCUFAMa
k:notice tell	a3T5ZVD
k:notice we	V)YPBMZ
k:notice week	I=DMYN^
k:notice you	E^/<aVG
k:offer	+70D<~=
k:offer by	5=NU<i:
k:offer ends	0.E63ja
k:offer from	@<GGD[^
k:offer money	C?CWO[>
k:offer month	CaJ>TAA
k:offer new	TOCMK]@
k:offer not	9Y@ACe=
k:offer valid	B4B@Jj;
k:offer we	L3@KU[Y
k:offer year	FNQF?aG
k:offer you	PNO3HPZ
k:owed	e89<c9d
k:owed after	eFH:ECM
k:owed already	c@KABGQ
k:owed amount	nND?BM2
k:owed before	RTaX?B:
k:owed bill	a<A=TG8
k:owed by	VU9;P@P
k:owed can	iX6(?:H
k:owed cancel	PG=C^J;
k:owed closed	a8GE?AY
k:owed contract	bPPL>M>
k:owed cut	aIOHSI@
k:owed dated	c<FBaD-
k:owed day	XZR?-NH
k:owed debit	PV=9;VZ
k:owed dunning	fEEFELA
k:owed ends	J0UPdCD
k:owed free	R9BAMU]
k:owed from	_6?FU3V
k:owed goeson	UFOK[J?
k:owed guarantee	<=XLfC<
k:owed if	^:6TP]9
k:owed instalment	j9X4OF6
k:owed insurance	U9BBYHU
k:owed lateby	HTJR_G6
k:owed leave	?dSPLJ<
k:owed money	|98MH;6
k:owed month	EAa6]KL
k:owed must	UOFTVG:
k:owed new	W)_2nO4
k:owed not	f>ECB;T
k:owed notice	dHLEOE?
k:owed paid	+=JCxCA
k:owed pay	k598VU"
k:owed permit	<aQLVML
k:owed please	e;?.T<L
k:owed premium	8HF<bSY
k:owed price	DXY6F;[
k:owed received	W=CWN@4
k:owed refund	D:@eC?E
k:owed renew	C^<7Z>L
k:owed rent	a5SQ6IP
k:owed send	85S1hBX
k:owed starts	d6E4Z6J
k:owed subscri	NAT?aJ;
k:owed tell	T0LTP6T
k:owed thanks	LHLAgJ/
k:owed we	aL8;dI5
k:owed week	S8aB5Hc
k:owed within	>IG1[g;
k:owed year	FYQ_QA7
k:owed you	J-EjY2S
k:paid	J<5[~1>
k:paid after	b9ARD>F
k:paid amount	KDFTZE?
k:paid before	U17WEOI
k:paid by	^@;Ha;:
k:paid dated	1aPN^G;
k:paid day	VXR=SG5
k:paid debit	.:O9yD9
k:paid ends	B;UdVE:
k:paid from	Z:ATaBD
k:paid if	FLP5dBM
k:paid insurance	D;GFYNd
k:paid lateby	NQHSM9R
k:paid leave	L9E^EEV
k:paid money	U4<KYAR
k:paid month	j6CUKF:
k:paid new	PGMbMC7
k:paid not	TQ8:i85
k:paid owed	^3@SKEH
k:paid pay	;5CAt;C
k:paid please	OQG/PAW
k:paid premium	SA?aQEC
k:paid price	iGJJMJ9
k:paid subscri	<]aNI=5
k:paid tell	cC?C5IZ
k:paid thanks	=?D0pDE
k:paid we	PE4cSP2
k:paid within	MDVQ9Ca
k:paid you	II7lY3@
k:pay	m05iaO/
k:pay after	IK1_U;K
k:pay already	jFM:,CX
k:pay amount	F38ZfV=
k:pay apply	CQKXaC6
k:pay before	rB.?I^"
k:pay bill	T8ESOBQ
k:pay by	~9:HFQ"
k:pay can	w0M[:=%
k:pay cancel	6CbBb;=
k:pay closed	mHEHFL;
k:pay contract	bLIIPG3
k:pay cut	a>RESJ?
k:pay dated	7*9uC<Y
k:pay day	x+FS"OL
k:pay debit	QOW7S<G
k:pay discount	FFG@YXB
k:pay dunning	nBC2MB6
k:pay ends	ISGfE-%
k:pay form	ZCTLO=B
k:pay goeson	UY?>JUS
k:pay guarantee	R=GXSI@
k:pay instalment	yILB8>)
k:pay insurance	5H9NZbZ
k:pay itself	H>BBaA_
k:pay lateby	iC6?=UO
k:pay leave	SBOQ_>6
k:pay money	q83LRCA
k:pay month	A9>a>^R
k:pay must	p8FMK>@
k:pay new	WFHVX9>
k:pay not	[7/AR_V
k:pay notice	NEXX6NU
k:pay owed	^>BPTR"
k:pay paid	3SAf3FW
k:pay period	5JLpIL*
k:pay permit	:;MFbIV
k:pay please	u1EO;>A
k:pay premium	IE7NKk+
k:pay price	E_F=/TW
k:pay received	>CM7o;?
k:pay refund	aIIU6JA
k:pay renew	W8ENU[?
k:pay rent	d=>@VGJ
k:pay send	U;<Z^F5
k:pay starts	P5ES_:P
k:pay subscri	c8UJM=5
k:pay tell	P-MREK]
k:pay thanks	EBF:cIO
k:pay unless	aGEEODA
k:pay visit	AGJQaDG
k:pay we	l4:LOIJ
k:pay week	S>K]:RG
k:pay within	t5QG/BP
k:pay year	SH[>IPV
k:pay you	T:%v<MQ
k:period	ORXTB=L
k:period after	?HeJVM?
k:period already	U?=aHE6
k:period amount	jC8LN<3
k:period bill	?EP@bJU
k:period by	NRHTI;N
k:period dated	Q@UX5JY
k:period day	dWFBBIA
k:period ends	P;rG7B2
k:period from	_bR34A:
k:period if	U/aA8HY
k:period insurance	LtHD+H/
k:period lateby	Z7VFBHT
k:period leave	R:gFKM@
k:period money	Q=1VT/W
k:period month	<DnTPH+
k:period new	YNYGHH=
k:period owed	p>Q<BF:
k:period pay	Z]CX?D)
k:period premium	COR5a@V
k:period price	NRPQXM8
k:period renew	DVKJCZ;
k:period rent	Z7UV?E<
k:period tell	i;IJFKA
k:period we	OBKUJ^=
k:period year	D>Z_OLD
k:period you	KM^>POI
k:permit	0~L8D5L
k:permit after	CjGEEG8
k:permit apply	FEIECGa
k:permit before	6NRCUJY
k:permit by	afJU#./
k:permit can	No>IEG2
k:permit cancel	o75Z.A5
k:permit closed	<HcK?GX
k:permit dated	DOSAM@]
k:permit day	4aXB;BO
k:permit debit	L]YBTC/
k:permit ends	KpP?<F-
k:permit form	AIAU:@c
k:permit from	LX;3/:X
k:permit goeson	FOdEMH<
k:permit if	;SRBK^B
k:permit insurance	1T>82>e
k:permit lateby	@a[CWA,
k:permit money	=AJX_2X
k:permit must	[E^<CX-
k:permit not	7lB:?HO
k:permit notice	VgOGCJ3
k:permit owed	3l=FQCB
k:permit paid	4UEBZIV
k:permit pay	Z;B>LWX
k:permit period	;S>9H@d
k:permit please	aaCJBE9
k:permit premium	b9B/c;/
k:permit renew	_5AARUY
k:permit starts	C]IL[I2
k:permit subscri	8XHa7JP
k:permit tell	8JaE<]W
k:permit trial	IZAF?<M
k:permit valid	9kE@U1?
k:permit visit	GGILCKa
k:permit we	5OaaCX;
k:permit week	aNEIOK=
k:permit year	QH[1W=L
k:permit you	TWP=H:M
k:please	fLA;I<a
k:please after	PBH?cAA
k:please amount	V;TEaJ9
k:please apply	9rCF?E-
k:please before	kTO105G
k:please by	^>MB"+n
k:please confirm	=WLXCGX
k:please debit	JXKJ?FU
k:please dunning	^]AKFL=
k:please form	8XHY0<a
k:please from	?9aIGG^
k:please goeson	]@SKAD[
k:please if	H7bV<KY
k:please insurance	ZaEB7KF
k:please lateby	[UPB4GS
k:please leave	a<:9TCd
k:please money	fC:PDFI
k:please month	PQ_KCL?
k:please new	NfNQ8F-
k:please not	<CRTp3G
k:please owed	?KNGfM?
k:please pay	~J:"?@+
k:please send	S@NM9LX
k:please tell	.KICWNh
k:please visit	a]B>=D9
k:please we	T[QTH8<
k:please week	[TX>=A5
k:please within	dSWR1B0
k:please year	=RP[^A=
k:please you	PCQ?BWY
k:premium	l8BC[V:
k:premium after	P?HCZZ?
k:premium already	<SFC;ZX
k:premium apply	CXVNIY?
k:premium before	PBLU=[;
k:premium bill	h;F<PD>
k:premium by	BaFSD^7
k:premium can	Z@EJILX
k:premium day	R?S@8Ea
k:premium debit	a=a>^P5
k:premium ends	dO5:H;J
k:premium from	D>fI#Ac
k:premium if	U?O2VTS
k:premium instalment	UNGDZH@
k:premium insurance	_6DDaC1
k:premium lateby	aZ5=SA-
k:premium money	n<N@MH;
k:premium month	IaFKTV=
k:premium must	c7K6TV0
k:premium new	ISfV9H7
k:premium not	dA1(^TN
k:premium notice	e>IKAKD
k:premium owed	R3OUc;"
k:premium paid	JQ<Ra<4
k:premium pay	_@PGWN;
k:premium period	aPK=^;%
k:premium received	b6CBHF[
k:premium refund	N<DVa=4
k:premium subscri	NCCNeJ3
k:premium tell	WJTCNY6
k:premium we	I,QXXMQ
k:premium year	I<aURAN
k:premium you	K6QUWIT
k:price	FMS06lX
k:price after	M[KD<Y5
k:price amount	sD>?4AO
k:price by	IBU5=q5
k:price can	aOFL@XA
k:price cancel	^EDK?JY
k:price contract	G8aIPEM
k:price ends	?>TE@aU
k:price from	F]S[5CC
k:price guarantee	;RmJI@0
k:price if	aOD>:PQ
k:price money	TKT481k
k:price month	CZPEQR=
k:price new	AcTK=R7
k:price not	;R=JJXa
k:price offer	D=IHSaB
k:price owed	a@LDQIH
k:price paid	YALZ<FN
k:price please	TREEaE=
k:price premium	ZTWHHG=
k:price tell	[^7@>H[
k:price we	EE[SCbC
k:price year	FSaF>UF
k:price you	BJX.IO^
k:received	=7AQ~>J
k:received after	ZEE7LYN
k:received amount	>]APaF3
k:received before	K2SL[UO
k:received bill	JC[G[M?
k:received cancel	a?=W@HM
k:received contract	^BDL;O_
k:received day	aW-<4UY
k:received debit	2?a9d>[
k:received form	E7D;XBf
k:received from	>H;GiHJ
k:received if	Bi;<SD=
k:received lateby	A<_?O]B
k:received money	P(AaUAK
k:received month	ZYZA7J<
k:received must	a@NLALU
k:received new	<UJFQUP
k:received not	aXUNE47
k:received owed	H>GXaG5
k:received paid	FBKDhF=
k:received pay	OHGMR?a
k:received please	W?FYWI7
k:received premium	WUB:aE9
k:received rent	L9SFFM^
k:received tell	T@T0b>O
k:received thanks	f4OIP6%
k:received we	ODf^GA4
k:received within	fQJ@CK?
k:received year	8W@QYBU
k:received you	4&DF~KJ
k:refund	"F?~QDA
k:refund amount	K5;lN>9
k:refund bill	+eG8i7.
k:refund by	IEGr900
k:refund dated	PGK_=LD
k:refund debit	_9BSFa2
k:refund from	JaB[9H=
k:refund itself	X;N[DA3
k:refund money	%X2pN>I
k:refund not	;OKHSaT
k:refund notice	9FKbDKV
k:refund owed	RBCU?MV
k:refund pay	KD<_K=F
k:refund premium	K?9X5Z^
k:refund received	7QEUXa:
k:refund subscri	28NKJ=h
k:refund we	]:VZK;8
k:refund within	AaYC=MS
k:refund year	FMNe@D5
k:refund you	"AN~C/J
k:renew	4Y}2B5S
k:renew after	DkILDK8
k:renew amount	S@a:N@9
k:renew apply	CY=IBMW
k:renew before	9o?J:V0
k:renew bill	c8UA.J]
k:renew by	LEc4GJM
k:renew can	3pCBM;D
k:renew cancel	eKN>9LC
k:renew contract	YYaA8C'
k:renew dated	5^H@LIW
k:renew day	7VZFEGP
k:renew ends	;XSELEL
k:renew form	AM7@^?U
k:renew free	ClKLBM3
k:renew from	.^^>T9=
k:renew goeson	PGcOKO<
k:renew guarantee	Ja^K@J:
k:renew if	OhC<3<S
k:renew insurance	WLUB/ET
k:renew itself	<@vB@BI
k:renew lateby	A<iNBM9
k:renew leave	>PPJ[E<
k:renew money	KUl'<(A
k:renew month	?1gA+=a
k:renew must	?SUKFLT
k:renew new	GEa9U?U
k:renew not	8~;8.8D
k:renew notice	T[9CFaE
k:renew owed	]REY8L>
k:renew pay	kR9W(;3
k:renew period	RKZJLM@
k:renew permit	Vh9KEL=
k:renew please	ZXTB3;<
k:renew premium	WDZ8[>*
k:renew price	(6mS08a
k:renew rent	<NVLALY
k:renew starts	R^RIGM?
k:renew subscri	P>ME[DQ
k:renew unless	:2Y>D=]
k:renew visit	aBS=5?V
k:renew we	C?a1W6S
k:renew year	D%kLAC[
k:renew you	+Xj1W4I
k:rent	]fR;F5G
k:rent after	G8RS[JP
k:rent already	>^TKGLB
k:rent amount	AWH<MJa
k:rent apply	eIQDAI>
k:rent before	RaSA?GD
k:rent bill	a@[KDL?
k:rent by	8^ZW@B6
k:rent can	2pBEBF3
k:rent cancel	Xe9=NI7
k:rent contract	?bMI5@U
k:rent dated	BePCOKD
k:rent day	[;aFDAN
k:rent dunning	b>=6KHS
k:rent ends	6[ZJ_@.
k:rent form	JFN<T?a
k:rent from	A^U>5IV
k:rent goeson	LN_@9AP
k:rent if	F"uSTJ=
k:rent insurance	;IkN@N>
k:rent lateby	KI?DVK^
k:rent money	_TBHQ7@
k:rent month	;adJ5BK
k:rent new	K?-O0?j
k:rent not	ASUMa@A
k:rent notice	Te:>>E@
k:rent owed	~:K."EE
k:rent paid	D7ZWSLU
k:rent pay	a^M9P;0
k:rent please	XNX4NDJ
k:rent premium	dBWF=K>
k:rent received	UU]FLM:
k:rent renew	.3|C8DB
k:rent starts	7kI5Y;<
k:rent tell	=T]FRJE
k:rent we	7MPI_:Y
k:rent within	P?bNIOH
k:rent year	OQd8TA7
k:rent you	EYYIQ??
k:send	IBFbDLZ
k:send after	aQF@BBS
k:send amount	U:T_6I0
k:send before	<^C/XVI
k:send bill	?JaQYJ;
k:send by	Q[E38Dd
k:send dated	YXQY?M;
k:send day	[4X[1R9
k:send debit	7@Wa;ZR
k:send dunning	a<KV@GM
k:send form	K_ML(FR
k:send if	<8@IS?j
k:send lateby	B8Bi8MB
k:send money	f2ETLY"
k:send month	PB_87Fb
k:send must	@>PZQYP
k:send new	KNcR:L@
k:send not	Pa9T:3Y
k:send owed	-BF0jB[
k:send pay	j6DKH>A
k:send permit	@VZFCWH
k:send please	K4]UVIM
k:send premium	^@DPBVA
k:send received	Q]D]5@8
k:send tell	SL[GPG=
k:send want	KWFG[L?
k:send year	D?EWR<_
k:send you	B6Gm>TV
k:starts	CV8@HPh
k:starts after	aEGG?GZ
k:starts amount	;CJESEc
k:starts by	L>?)K-q
k:starts can	S2BF@Ak
k:starts dated	9YH@bGA
k:starts day	Y<ZS=BM
k:starts ends	5vB>B?0
k:starts from	WRBE?OZ
k:starts if	NL;?FEh
k:starts insurance	LcCKMI9
k:starts lateby	_9Y?R;S
k:starts money	LZF=3VV
k:starts month	R]S<?FK
k:starts new	4:^I9[^
k:starts not	UD^HO4K
k:starts owed	P<UEPHZ
k:starts pay	4PF^RBX
k:starts period	cDQR@L5
k:starts please	;5XE?Ck
k:starts renew	JI7NJMj
k:starts rent	8aSAVGP
k:starts we	a@FT38Z
k:starts week	AQCSS>Z
k:starts year	BSPF]V<
k:starts you	CCTcTd+
k:subscri	QNhGL6H
k:subscri amount	aF=1F;T
k:subscri apply	;9E;lCK
k:subscri before	OZ7B8;e
k:subscri bill	A:a?ICU
k:subscri born	>9HdD^D
k:subscri by	M0dEW0Z
k:subscri can	?CfE9AW
k:subscri cancel	aHD6aM&
k:subscri closed	GZVA4AH
k:subscri day	HJSFW@N
k:subscri debit	Ho=H>D/
k:subscri deliver	>?RXDKX
k:subscri discount	ZKLDA[?
k:subscri ends	ERVFW9F
k:subscri form	8W]U?J>
k:subscri from	*N^3I=c
k:subscri goeson	EDiS/EN
k:subscri if	PJX>VAA
k:subscri insurance	>m/SOB3
k:subscri itself	@=ZJaI?
k:subscri lateby	<Q^?^C-
k:subscri leave	EcCBLFJ
k:subscri money	oJ^L98-
k:subscri month	cOXG:L"
k:subscri new	LRJ8WET
k:subscri not	BlW-J7C
k:subscri notice	eIUM<LJ
k:subscri owed	OSRYOA1
k:subscri paid	aMI2ICR
k:subscri pay	OfE1U7?
k:subscri period	;JMaTEN
k:subscri permit	O5PDUJ^
k:subscri please	Q[aE;J:
k:subscri premium	H:X>bEF
k:subscri price	DNC@GNb
k:subscri received	>ES[TNC
k:subscri renew	T"p1=9N
k:subscri starts	<[VLFIF
k:subscri tell	aIY;PH6
k:subscri valid	MbBHUI6
k:subscri visit	:a[Z=<C
k:subscri we	[KR7UUC
k:subscri week	V:hJDK@
k:subscri year	JQiU5F;
k:subscri you	6J[aM/S
k:tell	6LaKKL^
k:tell after	QEYVA[@
k:tell amount	a5F8MaM
k:tell apply	JM[JNX:
k:tell bill	_NG@NG>
k:tell by	"1bS>Vq
k:tell can	T?HLe;B
k:tell cancel	O9oGLN?
k:tell closed	=JHEVZ^
k:tell confirm	:9TANCi
k:tell contract	?YaaPI0
k:tell dated	TCVM?DY
k:tell day	TCcFJAB
k:tell debit	VO^AM>>
k:tell discount	a=AIXR=
k:tell dunning	HB]T@a@
k:tell ends	mOR699E
k:tell form	Y6^DYH?
k:tell free	@aQJIZ8
k:tell from	DUe9>KM
k:tell goeson	J6PSIaP
k:tell if	NUKa??H
k:tell instalment	fHBKHLC
k:tell insurance	XUQCKL@
k:tell lateby	8DWGj@I
k:tell leave	8TKHN[S
k:tell money	YADaSJ0
k:tell month	HMgC=DK
k:tell must	2AkTI=M
k:tell not	4PaSOOK
k:tell notice	83rGJGR
k:tell owed	b5^6ABK
k:tell pay	bR>'EUW
k:tell permit	A6RESGj
k:tell please	A3TNTUa
k:tell premium	m=GG@I5
k:tell price	?ZX?TR8
k:tell received	4TLCdT;
k:tell refund	;OMdDLB
k:tell renew	SRaDKC4
k:tell send	[[Y3Q:+
k:tell subscri	3,l[VEC
k:tell thanks	a_KY2;4
k:tell trial	DZHJL_9
k:tell unless	AfMJDJ7
k:tell visit	A>GGIOf
k:tell want	Y@bEEMA
k:tell we	;Gm:MCU
k:tell week	QGe?:CJ
k:tell within	V<YWSE=
k:tell you	SI:SIDd
k:thanks	A;7<|7W
k:thanks before	6G<;UAf
k:thanks from	<DAAkAK
k:thanks money	V7=.c2B
k:thanks not	L<CBcHN
k:thanks pay	6MMBlJL
k:thanks tell	<U[RJJD
k:thanks we	AXS,f28
k:thanks year	:VIUNBR
k:thanks you	M7>>j?[
k:trial	6hn/"EP
k:trial after	TU6G<A^
k:trial before	GdIMKG@
k:trial by	=fJIEP;
k:trial ends	@TZF>AO
k:trial free	D.q>;H5
k:trial money	FgE94X+
k:trial new	@kWHCD2
k:trial not	UHT@:XK
k:trial owed	=T;?;:[
k:trial permit	CbWOHJ;
k:trial premium	JTaEB@@
k:trial we	ZEQ;V<N
k:trial you	QZS::IP
k:unless	Z=l50ON
k:unless can	D^GU>FR
k:unless cancel	a:AE3Bi
k:unless dunning	dJGIFKD
k:unless goeson	Q:jEME4
k:unless if	LBhVLC/
k:unless month	P8eGFJ<
k:unless must	>c:=MCS
k:unless not	?XSHFQL
k:unless renew	D;nG>B2
k:unless tell	A5YGVGU
k:unless we	caQ=169
k:unless you	E8g?'aI
k:valid	"p<01aT
k:valid after	=fPF:M3
k:valid already	@MPHG]E
k:valid by	9tK3;a"
k:valid from	C^@?NER
k:valid month	^FCU8CW
k:valid not	CW?CSVO
k:valid offer	A?BaCZF
k:valid please	DiJLEM6
k:valid we	:^@H[Y6
k:valid year	:VUB=FZ
k:valid you	:h+U>UA
k:visit amount	I>IMVYK
k:visit by	VFHV2_@
k:visit can	>ICHBHj
k:visit cancel	>_>F7FV
k:visit closed	c>DNFNW
k:visit contract	=SXJ@IT
k:visit dated	aEBX>DJ
k:visit ends	a2F@3Ob
k:visit if	[XI:MN@
k:visit lateby	[XS@4?J
k:visit leave	X;EJ]CM
k:visit money	eIOJO<0
k:visit month	G>[KRWM
k:visit must	;>N;ECj
k:visit new	MR>b1=O
k:visit not	SMF9DUT
k:visit notice	E<eNJLD
k:visit owed	F4Z?HAa
k:visit pay	k>HLEO8
k:visit permit	=9aD>Ia
k:visit please	7IHIAEi
k:visit premium	N::U8j7
k:visit subscri	Y^QGCE9
k:visit tell	@YUAQHP
k:want	JTuH<=?
k:want before	[S>=L8T
k:want by	pJK,IP3
k:want can	I8TTFHb
k:want cancel	DTgJOM3
k:want day	?J7H@Jk
k:want ends	I1e=Xa-
k:want goeson	=rFA:U(
k:want if	W4=D>Hk
k:want leave	**~TAE+
k:want money	iL@[(63
k:want month	Sh@<>H=
k:want new	KaBGFZD
k:want not	P=nO%6P
k:want pay	aKHVM2-
k:want please	OQX=<E[
k:want renew	R6vDN="
k:want send	:9XI@bM
k:want tell	;Ra6PHU
k:want we	OZUPS>/
k:want year	2aAQ^Z0
k:want you	H]f>?B<
k:we	TI@QUOT
k:we after	d:]K2GE
k:we already	B7QQgB@
k:we amount	@aLKa2N
k:we apply	a@D=?@]
k:we before	XDe3=OH
k:we bill	X%P=fW0
k:we born	@:HHFFh
k:we by	c:a=C?U
k:we can	_GN;6[M
k:we cancel	lG:FLGE
k:we closed	VG_?NGL
k:we confirm	(I;,wQH
k:we contract	VmL<BA&
k:we cut	V==RV;U
k:we dated	I9ILZ@X
k:we day	K"TIUCd
k:we debit	>*S/p&e
k:we discount	aaAG@NG
k:we dunning	PVFa@V1
k:we ends	]?Hb9EJ
k:we form	9IVMKZS
k:we free	68Q;]bL
k:we from	D9c.RJg
k:we goeson	DEj<ANG
k:we guarantee	G=SHaE@
k:we instalment	?_<3UKX
k:we insurance	>]T1WV?
k:we itself	M8RGcH1
k:we lateby	MDO"UIa
k:we leave	dL/"KVR
k:we money	_;S_MI"
k:we month	Y4d.TKM
k:we must	g<c:%UF
k:we new	a=O/<U]
k:we not	ajHD;GA
k:we notice	67h;U:^
k:we offer	UX=1QRM
k:we owed	L=B^f5A
k:we paid	_:PJL9K
k:we pay	%%:~TPK
k:we permit	QhAEGE=
k:we please	g@O>GLJ
k:we premium	[;BRKGZ
k:we price	=V_KEb1
k:we received	^<>A^8T
k:we refund	L7;fGVJ
k:we renew	*,|CE8a
k:we rent	COc]KP5
k:we send	89Ux:IP
k:we starts	HS7L5Na
k:we subscri	@^=RHaE
k:we tell	<BcRFOV
k:we thanks	Ga>aPP(
k:we trial	N_RDD@=
k:we unless	O?g;6>W
k:we visit	UJA=NVQ
k:we want	OGLTYZ7
k:we week	MYQ9RLF
k:we within	ZQJ[GT9
k:we year	AHdLJ<T
k:we you	KN:WZWF
k:week after	J6PWZAW
k:week already	:8mGCW@
k:week amount	C@Dj?EE
k:week before	RKj7L4=
k:week by	X=XMDWC
k:week can	a];DEGT
k:week ends	5aW@:MH
k:week from	^XKK=II
k:week if	HMF5O@c
k:week instalment	QIM]AI@
k:week lateby	AaNE:U2
k:week money	IK>G_^0
k:week month	[:MHAM_
k:week must	7_IBT_8
k:week new	NHHAfO0
k:week notice	@GJENEb
k:week owed	8@GUV>Z
k:week pay	11PcP@]
k:week premium	TW?EKIT
k:week price	KAXL>a?
k:week rent	I@RDbHC
k:week send	<[L[RMA
k:week starts	D3PFXV_
k:week subscri	O2dD5HX
k:week tell	DVZH6SQ
k:week year	B>^YGMV
k:week you	aBXJ@AO
k:within	X>IXNRI
k:within after	KXYNIN;
k:within before	B;IAF_[
k:within bill	>EU3Vg9
k:within by	R>Td0AB
k:within can	Q?WKD[E
k:within dated	aF<U@NM
k:within day	bFRHNL<
k:within ends	OYYDNJ:
k:within if	LaQXOK3
k:within lateby	eENADHO
k:within month	fD?KXK2
k:within not	POaSJG8
k:within we	X1eA<BM
k:within week	A<V^a=J
k:within you	TJQU4JW
k:year after	N]WBVF1
k:year already	=]J@VCW
k:year amount	e3?]D=I
k:year apply	Z^ES?G6
k:year before	LE^LS?K
k:year bill	L>M4aSL
k:year born	R@MMNN^
k:year by	GRODA>b
k:year can	ESeM;R@
k:year closed	NJYB6@a
k:year contract	0XOaKHO
k:year dated	;GQZED^
k:year day	AYA7KaO
k:year debit	g3VLP5@
k:year dunning	SYZI?JF
k:year ends	<iJIR/L
k:year form	XLGUM?L
k:year free	P<>BLV]
k:year from	HTl1HJB
k:year goeson	R?mQ3D.
k:year guarantee	YS.ARSI
k:year if	VFUIUK>
k:year insurance	UUT<3LQ
k:year itself	S7oCKG5
k:year lateby	BOSUV<N
k:year money	Z2aRRE;
k:year month	TY^?0F@
k:year new	LHSI]T9
k:year not	8OiK7NS
k:year notice	GDM?aMV
k:year owed	[OX3PO?
k:year paid	IHHF?Ge
k:year pay	GVCK&>k
k:year period	_SV54GP
k:year permit	.c[A[EG
k:year please	AYbY1@E
k:year premium	a?XJOO4
k:year price	V[KBKA?
k:year renew	MMR?HMV
k:year rent	J[YN6FH
k:year send	_O=QA6H
k:year subscri	USa<6JI
k:year tell	>EvGA2I
k:year thanks	HA[H;Ea
k:year trial	KJ>IEEa
k:year unless	W.FTCGd
k:year valid	SjIE@<3
k:year want	[DZ?99P
k:year within	E<]LHaD
k:year you	8b^O9OH
k:you after	ApCQL8?
k:you already	F;WHFQe
k:you amount	UN0RKRJ
k:you apply	EJ7]WAU
k:you before	Tc2T=ML
k:you bill	X6TK]>F
k:you born	<@NRKaS
k:you by	2RVj@QH
k:you cancel	)?^9y/=
k:you closed	aaSU//D
k:you confirm	*AX7HZ_
k:you contract	RTV:T8L
k:you cut	^P<A5[T
k:you dated	OGE;XLY
k:you day	aaFA<?M
k:you deliver	1[Ti"R@
k:you discount	:^V;[H;
k:you dunning	cI'GQ=Y
k:you ends	KnJELD6
k:you form	HZT7T]<
k:you free	5cN&MEU
k:you from	:B?aLW]
k:you goeson	:]]NUJ4
k:you guarantee	<]AIKYR
k:you instalment	SOPId>,
k:you insurance	VZ[<AJ>
k:you itself	MMO0a2L
k:you lateby	EiBORD@
k:you leave	4OaJMOM
k:you money	X-5~@Q'
k:you month	CWZUPE>
k:you must	MjL:MGD
k:you new	C?a?[A^
k:you not	@FZPWGT
k:you notice	@CaCF<b
k:you offer	IFJO@dN
k:you owed	Y3DGUIa
k:you paid	30Iil4G
k:you pay	]H3DeT>
k:you period	R=mQD8>
k:you permit	aRVCBI;
k:you please	BWK=>Qd
k:you premium	T?LJTXJ
k:you price	Jk809Ka
k:you received	:^F]>FS
k:you refund	'ZDgNAN
k:you renew	4aQ5D+Y
k:you rent	EaU>N<L
k:you starts	+KJUYM^
k:you subscri	TIf8M-N
k:you tell	:PWKWNR
k:you thanks	:RCRaBO
k:you trial	,N~1%>B
k:you unless	DjAF>LK
k:you valid	H_Y8C/Q
k:you visit	7CCS[Fd
k:you want	JCkEDBP
k:you we	>TMaSAR
k:you week	aWR37U@
k:you within	=EH^d<M
k:you year	?WXKLEL
ka	:]UC<EN
kaap	TGD;V@R
kaap mutual	TGD;V@R
kaart	MSOB;VS
kaartje	AXPHFZ<
kabel	=H?D>Je
kade	D=CI]ZR
kaffee	MCKCV[@
kalenderjahr	S9J?=D]
kan	UK[6BES
kan ook	bBTHGMI
kan tot	J+k=,=^
kann	[K:UGWO
kans	S>cJAJ=
kantoor	aPFUEFD
karen	Y@C?UKX
karte	BcE=ZR9
kasse	T=:X;K_
kassenwart	Z=?AaH4
kassenzeichen	kDG<BE>
kaution	[3Ic0D;
kd	IYORWC8
kd ⏎	GYL?^F<
ke	YMFW>IK
keep	JbQ.VFE
keep a	V^OIEJ@
keep it	SaHFL?:
keep this	/HGLeUW
keep you	BkPV;?0
keep your	eRO5(VP
keeper	GKHFFGb
keepsafe	JXC>aK<
kein	eCDJ=^(
kein sepa	iLLG6LG
keine	Fh;DRLG
keinen	]QVDBK<
kenmerk	@VIXLKY
kennel	SXO>NAO
kennzeichen	e<?@AF[
kenteken	HUHE4H_
kept	>ZO4?-a
kept for	@dVI=I:
kerbrat	;UEG<S_
kes	aCNPD[=
kestrel	>D<W]BO
kettle	T?PJS4a
kev	9RT@aa@
kevin	UUWD<S>
key	KI@#]DY
keys	JsB?TE1
keys .	7cJDUV7
keys are	ObOJ@J;
kfz	ZOSMIA;
kg	"KBMea?
kg ⏎	8J@XWa?
khatib	@L[JULQ
kia	=G[P>aI
kia ora	=G[P>aI
kid	aWG:<:G
kids	>FN2QeF
kies	K[;;W>U
kilo	;M]MHHN
kilowattstunde	7Le;><G
kim	j>IF:G>
kind	FXB[Q9I
kind regard	>N<BaHX
kinder	A[CBaC6
kinderen	F869=__
kindly	hITDW5.
kindly let	l=P>;H<
kindly remit	dGNK>MJ
king	b>Q?9LM
kiosk	CYWIDW=
kirti	b[IDDF8
kirti mandir	b[IDDF8
kita	]RH7W?G
kitchen	ND:EGcN
kitchen ⏎	?MD<6[a
kl	fLA78<Z
kl ⏎	aVD?ICK
klaar	>OSV=QY
klaar .	M0JA:Xd
klant	MJUSVF9
klant ⏎	I=WFaK>
klantnummer	XD>WPKE
klasse	ION@9Ca
klavier	aWQ8>CD
kleine	>NdDSY1
klick	7MhD:F=
kloofnek	TDH?SJT
kloofnek primary	XEJ?UKP
km	f@>?P0Q
km h	gAM>R>1
km ⏎	fT:CQJ6
knee	Q<W9_AK
knock	_U@G3X.
know	LBaME9a
know .	Y2QS?XS
know by	"@R6:5y
know that	PLEAbDF
know where	I=SA<Me
know you	JaFY<S4
know your	a8V@aK4
known	:XVWFLI
koffie	OQWE@IR
kom	Y]MC8G8
komen	HFCEX=e
kommen	[#k=<W<
kommen sie	L5^DCZN
kommt	OHRa@3E
kommt am	V:NNOBT
komt	aZFF><M
komt er	aQSD<K:
komt op	Y8H@BEa
konto	R*9pPG"
konto .	;.:wD84
konto ab	III=cFA
konto ein	RTZ9QIC
kontoauszug	=>F?7Gf
kontrolle	E8X;M>e
kopie	S7Q?AG^
kort	>FM=aY5
kost	LPaA7BR
kost ¤	DaVGCH4
kosteloo	U@QJ?KX
kosten	YL?GO8V
kosten te	dMJNDNK
kosten ¤	QIGWQE8
kostenlo	;<hIDXC
kostet	U=X20-Z
kostet ¤	WHYAC>I
kowalchuk	?X;a_@%
kowalchuk ⏎	NZ@;a73
kowalczyk	DIJ[@?Z
kowalski	]:P>>Ca
kr	w7"NI""
kr ⏎	g#-MW'"
krankenkasse	S,Mc'<V
krant	AaRHCF<
kreditkarte	FCRGaJC
kreeg	RKD?_LF
krei	][MFCI=
krijg	aJKWLE;
krijgt	#W8gQYT
krijgt een	cGIJIOH
krijgt u	*[LRXVG
ksh	t'5[RS"
ksh .	a=I>]T6
ksh ⏎	h0?QHX%
kt	@g>SPL9
kulkarni	6>J_TGV
kun	Y[?BMCM
kun je	Y[?BMCM
kunde	L^NAPF8
kunde ⏎	?]XEEI>
kunden	J;LTWIX
kundennummer	IVG<aDF
kundennummer ⏎	PWK<REG
kundenservice	T?cMAM@
kunnen	WMQ@/=[
kunnen wij	V?IKBGa
kunt	WMN7TTH
kunt u	QLC?X[F
kurz	Tj:=LC:
kw	?6I<Z^Z
kwabena	CVGN@E]
kwartaal	W=aLBME
kwh	bW2QHR>
kwh ¤	[EAR5JY
kwh ⏎	_W<MW<0
kwijt	Z>VV;I@
kwijtscheld	FHEAbJG
kx	C;PRM<a
kx ⏎	<9M@PBe
kxd	U^IBLK@
können	@SW@WHG
können .	I3j:8Y4
können den	P@RU;IU
können sie	7]JAd-H
können wir	Ya3=7G[
kündbar	;7iBI>3
kündigen	lL]3.82
kündigen .	KTX@4AH
kündigen sie	07sIDC5
kündigen wir	r<:<6G?
kündigt	9YNHYM@
kündigung	8F^+a7H
kündigung .	W@UKVLB
kündigung ist	/O<=aA[
kündigung muss	MCdK;J9
kündigung vom	A]F@XK5
kündigung ⏎	[>=C_MC
kündigungsfrist	<HaCJ@F
kč	^#(MF)N
kč ⏎	O(.QT-T
l	3HJEcAf
l .	>COSSO[
l ¤	H?GDaAB
l ⏎	NM7GFCa
l'a	?NHCOIa
l'abbonamento	LKV9S<H
l'abonnement	ZDdB:A:
l'accueil	Oh8IAJI
l'acte	YDDT=T>
l'addebito	H7[@aF9
l'agence	CaJHLG=
l'anno	R@bFOI<
l'année	7F_ULUP
l'appartamento	NPHZ;AB
l'appli	_JKIUE>
l'assurance	_WBM@KH
l'avance	QM^HMJ>
l'avance .	RPVJQL@
l'avis	:ATAbK[
l'eau	J@WD;C_
l'envoi	EFPX[K@
l'ha	@5PCbHU
l'hiver	FKW<KPX
l'ho	Y9LB]E9
l'importo	>@@a_I>
l'iscrizione	]=RKGKF
l'ordre	ca?B<HD
l'ordre du	gKDGDJI
l'ultima	QV@JBJ[
l'échéance	WRSBPG5
l'écrire	B?gKFMF
l'équipe	/SaW59S
l'état	LPDT:?]
l'étude	^E@R;Q;
la	XVLJE;Y
la app	WIa<8D9
la baja	ABjBPF/
la barrière	C^UGEG?
la bonificación	?V[K@JI
la boîte	YTZ>:ED
la caisse	IDaJDZ=
la caldera	>TWHVLC
la carta	MTA?aE6
la carte	>[IG=FT
la casa	Ke5C9K_
la cobertura	Z7UPOJB
la compañía	T@NSDMT
la comunidad	j8U=9GL
la consommation	K:iNKNJ
la cotisation	[=aH<H=
la cuenta	fBNa&?(
la cuota	BC[I[=O
la de	PTLEYF9
la dernière	O[VFAG?
la derrama	NDCEaK>
la deuda	iC8J5LT
la disdetta	?3jCQG2
la empresa	UFTLTM?
la encina	Q<D?RH[
la factura	DIW[9GZ
la facture	GTZDTG9
la fattura	a7bHCJA
la fianza	<a?Z8FJ
la fin	QKh?8H@
la formule	<dHIFUA
la galette	aNP>;Y9
la garanzia	<aIC5Lc
la gare	N9WH?L]
la haute	OeHIDD8
la hora	P<UZEMI
la informiamo	<XZM@MF
la invitiamo	iLBL?NL
la junta	X<@<aFE
la ley	k>HH9MD
la linea	PYBCXH=
la liquidación	QZ>SJKN
la lista	ZX5X>GO
la location	U_FDBL@
la macchina	Q@BGQK_
la mano	BDQWaL>
la matrícula	Ja?Z>KC
la mitad	XUQHHN>
la notification	gKBLDNJ
la nouvelle	LWUGQI;
la oficina	BeIU=K8
la otra	V8fIHNE
la place	OKaH>FB
la plaza	UHP?BGZ
la police	_HPL>LH
la polizza	a7g9@C-
la poste	aPTI>LH
la pratica	cEILDOH
la preghiamo	aRJFDKD
la première	Yb-@UEM
la prima	b>NR@LC
la primera	]7ZF>X=
la prochaine	a]7DBIQ
la prossima	S2]a5H=
la présente	YEJKQW@
la próxima	DQ_LPN>
la période	@@dVNK>
la póliza	_8XC7F=
la quota	U9JY@JW
la rata	_E=LUNL
la reconduction	L;gLBI=
la renovación	7IcH?DC
la renta	>S]CXKB
la revisión	J[QGTI>
la réception	V;]J9KX
la résiliation	ZCGGSA>
la saison	@R_G@IR
la scadenza	>_QKENE
la scuola	8^QH=G:
la seconda	W<;FSK[
la sede	C@;XZLZ
la segreteria	F:hKFKC
la serrure	KWIGXJ<
la signature	a?A>XL7
la siguiente	D>bEUI>
la solicitud	<_EZ8JQ
la somma	UD@a;J=
la somme	SCEI]G?
la sua	=GCX_=V
la suite	P8aEUH?
la suspension	bGLJDIB
la suspensión	cLJEHLG
la tarifa	LaSMFN?
la tarjeta	LMT9PIY
la temporada	:U^HDM;
la tienda	ZKHGZJ<
la tua	EU@POUU
la venta	:aIX?MR
la vôtre	]?LHAHY
la última	LaFKKNC
laat	6PaNA9Y
laat het	4S[XKA=
laatst	CFY]NL@
laatste	HRMI]=L
laattijdige	^HUJ<MH
laattijdige betal	^HUJ<MH
lab	PMJD>B[
label	R^OR7?K
labor	P=JB8Ae
laboratory	JALJ?Ld
lacombe	aKSO:JJ
ladi	YTA6:VF
ladle	8bR?=^3
lado	8U^HUI@
lads	a<C8Q7X
lady	W<RE[S;
lag	A7CRaYS
lago	Z@a>LE7
lake	QOB3PNT
lakeside	BM@?QYZ
lakshmi	aDGNNS>
lamb	LRA;7XT
lamp	F1WT,Sa
lampade	TRVJ>MF
land	BT=VT8T
landlord	.o=aS6=
landlord :	<eEBVIH
landlord gas	HqKGEJ(
landlord's	FfD<7BM
lane	P5M:53w
lane allotment	CQ>G1Jf
lane surgery	?@JJIIe
lane ⏎	WJOK.:^
lang	J]J<=a@
lange	:kHBTF5
langer	G6c@>Ea
langer dan	=@[CDF^
language	aZLIKH>
lantern	7U>:V^O
laps	]eM8EU"
laps on	]YP?SI+
lapse	Dh:6?@E
lapse on	ITE@WHO
laptop	ONT5@e0
larch	8^<NXOK
large	R6AB;X_
larkfield	VaJTBA6
larkmobile	ABGGa].
larkmobile ⏎	ABGGa].
larkspur	O=>G^ZA
las	RUF=>Dd
las :	6]I?HAb
las clas	O<GUQKU
las cuota	bCM@<IV
las h	>R]YGK?
las hora	S_@JVM?
las misma	?RaNKOF
las obra	RU9GSJX
las part	I7iLQNB
lasciare	:UWJDJ@
last	OaM/]HI
last .	@[@DOa7
last chance	LMaD4[0
last date	s4@483J
last day	=NESSYK
last days	ZaGE?D<
last lesson	P]<FA@W
last of	>cZEVI6
last on	T@J@_F7
last one	RVS8Z2-
last payment	aCKFC[@
last three	ZbFMIL9
last time	P@@8VJ[
last two	[aA?AD<
last until	5^Z?76H
last will	9<IFFHk
last year	gL:0Q7K
last year's	@a>>64_
lastschrift	.646x@6
late	W-GMCWY
late .	[=CZ8NN
late fee	IMB?bY;
late payment	WDSLTF;
laten	B^;EaEO
laten weten	T]=KGKW
later	^LiL7<;
later .	N]IMO?E
later than	d6iQ.E<
latest	n&BP"YK
latest .	g/Rc,1>
latest by	ZI>B@IU
laufen	D@]KEMW
laufende	7^ZG?K6
laufzeit bis	?A]LXKC
laufzeit monate	?]HLEZA
laufzeitende	J9gJCEC
launch	W>G<N]=
laundry	7YEK>@c
lausanne	JQYKTM@
laut	N>N[IAT
lave	Ba29Ra2
lavorativi	LHdJBKA
lavori	TWJ>4>]
lavoro	f;>;9IX
law	QaLT0;N
lawn	;RI8bW?
laws	a@TEHMO
lawyer	FBTEFc9
ld	A@LBa@_
le .	IWUJQO?
le :	E_SQUF8
le avril	OVRX<5O
le bail	HPbDAF1
le bulletin	Tc8FRK=
le comité	H>aT@JR
le compte	]<BVKE7
le confirmamo	?>YFSM[
le contrat	Q8jRLH,
le copie	<SHFEKa
le dossier	^?>FDE]
le décembre	X;IWL0W
le er	T4M+RCa
le feste	?B]MHMT
le février	MHS;EYS
le goff	RLGQ>I[
le informamo	PU9>XFQ
le janvier	?KGaUIR
le jeudi	?QHQO]L
le juillet	V:a@8<a
le juin	FP]C;DS
le lendemain	P>aNKJJ
le locataire	=ObNKNH
le loyer	SVSLFM@
le lundi	YO[J>G?
le mai	:AXCEVa
le mardi	JKL;L7_
le mars	FaQK:?N
le mois	GOMaEK@
le monde	IMRIVW?
le montant	bCSMCMG
le nous	8^VT=D=
le nouveau	L>OJYLX
le novembre	a9ELQG;
le numéro	Z^CGAK>
le octobre	V@IU;WV
le par	CDFBeG@
le premier	B<S^@WB
le prix	O>eOKNJ
le prochain	;CQVSKY
le recuerdo	QTTKQN?
le ricordiamo	NWOV?JG
le rogamo	eXHM8NI
le résiliez	JFdNLN?
le samedi	X=8HVYL
le septembre	PB;HVIa
le service	Ma<@?Da
le solde	aF>JUJD
le trésorier	P@EB^ID
le virement	EEId@ID
le à	RVR=Q8?
le ⏎	JSCa1'_
lead	L5JEVaH
lead to	NDK@:aI
leaf	ARF;^MO
leaflet	F7LEDi>
league	WJI=^M6
leak	KZ?Ha6A
learn	@4M6PiQ
lease	,xb)-24
lease ends	BQ]MKK4
lease expir	EHaNMNA
lease is	Q]SD@J:
least	S8iFGNK
least days	Y6gK>LI
leav	L:OQPTQ
leav .	]?VJUL?
leav us	J2RYMHY
leav your	lEI0G<1
leave	EEmVD&Q
leave .	EPd59<Y
leave at	D8JFXFb
leave begin	>8Ie>EN
leave it	lCBPA4?
leave the	K1c9AVS
leave us	47deO=8
leave your	3IN8dA]
leaver	@Z[WFM>
leclerc	Y[X0J7@
leclerc luc	bSJH;JP
leclerc ⏎	KZO?Z==
lectura	TM:B?Gb
leden	BS^NIL@
ledger	PEFDbI5
ledna	H?C@bD;
ledna ⏎	H?C@bD;
lee	N<R8G9a
leed	@a@HU9W
leed ⏎	SUGNZN:
leer	Sa?HHZ=
leest	@WZJCH<
left	=v@NMG4
left .	4aK1Sa)
left :	ElD855E
left for	n<S4:KR
left in	Z3^AFC[
left of	HA^GB@[
left on	8lCFP=4
left the	EWO>aE7
left to	-GWA^=c
left us	6aJXIJ>
left with	JQG^=FA
left ⏎	Or7I062
legal	QAOD,]^
legale	W?NFPKW
legen	/cd;9<0
legen wir	8aY@=A;
legge	SPXL>LF
leggen	JC<ANc;
lei	PDE;V<b
leider	]l<B(B?
leider nicht	>hL73HI
leistung	c=4FPFZ
leisure	9LNA^BV
lekker	=DUXWK@
lemaire	UHEM9Fb
lemaire ⏎	UHEM9Fb
lemon	DAXY?<Z
lena	U]DV8E@
lend	>l>7:>R
lendemain	Q=]KAHW
lender	BXD=8Ed
lens	QaQOOL1
lent	YO7Q>ZI
leo	[BXOBC?
leopold	9^Ta9EF
les	a;JHN[G
les compt	[W@UBDB
les deux	CaFaCX<
les frai	FU@@9e?
les glycin	UQCV@HQ
les parent	MHLK^K>
les petit	KLUBaF;
les tilleul	W9PLENY
les ¤	R8;Wa?9
lesen	>EKKAd?
leserservice	COW=B[<
less	E;PXUf&
less than	?VaZ5S<
lessen	<TTHDXN
lesson	RA_&3dE
lesson :	cBSABD=
let	QXUB?5Z
let it	RKY627c
let me	AZ@LW@Y
let op	GOFE@cA
let the	JKKS_<D
let us	aD]P#3J
let you	GjE=W<:
let's	lSE@?@2
letra	[XSK8LE
lets	1nLPN76
lets you	;dXEB@5
lett	5_:C_A@
lett us	?MEI[KQ
letter	T,H%n@a
letter .	g8C.DNY
letter is	?:_PZHN
letter of	87B<lBX
letter with	OAF[>I^
letter ⏎	D>K;[ZV
letterbox	URZIDR=
letting	MV9_L;B
letting ⏎	IE@]JBX
lettre	>@p@TR%
lettre recommandée	Q:jLCL<
lettura	>4AABGj
letzte	Y[E7SCD
letzte frist	jFIF>ML
letzte mahnung	fF;HOKF
letzten	I_6DIDZ
letzter	8XN@Oa4
leuk	HV;FBCd
leur	5RLEaHX
levante	;ANGALd
level	L[TK0.Y
level ⏎	^IMWHO?
lever	P9CS5Z<
levi	ZGU6P@N
levy	h973aBD
levy for	f>E:S=:
levy ¤	]WE;O@C
levy ⏎	K@KMRFW
ley	dKEGML@
lezioni	?;hMFJE
li	T:+aX6R
liability	QVW:SCB
liability ¤	>]YNKNB
liable	l8]>7D6
library	SD.<O=c
library ⏎	]<DAJ7U
libre	7bQDAU=
libro	<J<K:Dj
lic	N_IKFU@
licenc	8^WJ[I8
licence	XmS2GF%
licence .	OaTGOB6
licence for	B_RLGI@
licence is	^CRG5<V
licence number	aNGT=GP
licence renewal	Z[DIBM>
licence ⏎	a[?:UP"
licens	][B;K:A
licens ⏎	[O@AJBR
license	Ue?>6U9
license ⏎	DkHFEB0
lichtbild	FeAKEL>
lid	YB_7AQ@
lid .	O@aMIMG
lidmaatschap	Z@cLBM;
liebe	QS5]Q-M
liebe eltern	QPL9TAU
liebe familie	WNOSMB@
liebe frau	Od=U*BO
lieber	DbF^J6/
lieber herr	Qa>Q;EJ
lieferung	V0R9R^:
liegen	RMKV6ZG
liegt	JQNT@OR
liegt bei	U<QI4Gb
lien	bLJ</RP
lies	EHNJaNC
lieu	G>DAaVY
lieu de	:[EQLa>
lieu le	N6W<a3I
lieve	F:REPD^
liever	SMgB0C1
liever in	cLHLENL
liever niet	>R^I@I@
life	2K2]DSc
life .	E0FKFTm
life assur	=THVOIS
life assurance	P<KHPN[
life cover	[aCC;G;
life ⏎	?]>PJRL
lift	a"T-OKb
lift a	X.ZA[@L
lift maintenance	L<cOMM=
light	HJF<WaN
lighthouse	RHY<V?N
ligne	aJL5O:R
ligt	G<P@F?f
like	R?^&@Kg
like .	E2370am
like a	._,@aXQ
like it	[=]:S8T
like the	X-f^;F6
like to	FKa9/3a
like you	<_[JSH8
like your	V1WDC[W
lim	SAXMP=S
limit	PYPA/d@
limit .	TLE:0aN
limite	aNYQ5I/
limite de	MMZXAC9
limpieza	^9HHPHR
linde	XK=S?A[
linde ⏎	W9AS8B^
lindenhof	aNA8THQ
lindenweg	I>;?bGF
lindgren	:9KU=Ef
lindqvist	ULG6VSK
lindqvist ⏎	=MM:gFW
line	CW4>KT_
line is	LV:WEHS
line ⏎	DSE<F:^
linea	HW=A]U;
ling	?aKUOC:
linge	EbFBDS@
link	C2J?:sT
link .	HZXB9a9
link ⏎	A;YOUGV
lion	D>@98Ok
liquidación	aU6NKVF
liquidación de	^96ONWL
lisbon	I;GQX:Y
list	X=L(aKV
list .	XF[?aG6
list for	Q/7>W3j
list of	:[S>@Ga
list ⏎	?BEC:Nc
lista	U[6WTEK
liste	GVNA@DZ
listen	@SXUGWD
listo	_JVD=JA
listo .	aKRE>JB
listopada	dMODBOB
litoral	YSCX?NG
litre	TFN>DXQ
little	QD=M@Ja
little acorn	H7AMV8b
littoral	CH7RUaQ
littoral ⏎	DM8SVXW
living	7@Pc>HX
livraison	N<OV4_B
llav	?aBJRLP
llc	HVIL1UQ
llc ⏎	KLKN7WP
llega	PTX?EI?
llegada	;TNHaJQ
llegado	U@_MFL?
lleva	CVaN5SA
lo contrario	]-g;JK=
lo de	O9VX=LT
lo dica	5WPEAER
lo hace	aWFL?NA
lo sportello	BVJW?JV
lo stesso	O=UKWKD
load	[1a^8AK
loan	IJ8<VKc
loan number	NSND?M[
loan ⏎	WFLVN:C
local	H:=JSfH
locataire	LTbHEK?
locataire :	WWUJ>LE
location	IcY;1AG
location :	KbIIBFJ
locazione	?fBJEMB
lock	W^R+TP.
lock in	GaM<9^.
locker	KXS3^>1
lockridge	af9R%(?
lodg	[)>SXT7
lodg by	lBD;IG:
lodge	Ob=MT2<
loft	F=@NSZU
loft ⏎	LJMTYM<
log	SaH=K<B
log in	SaIALA2
logement	a3SNMDP
logistic	;5JWRHY
loi	aJSCII@
loire	Y5N>a>J
lomax	@EVLKLa
london	=YQ=cAF
lone	KVDSP[7
long	KTI+NOX
long as	MAW9Y4^
long term	PCLIDLa
longer	?jBEeF/
longer .	KaC:YBC
longer be	JhEMJJ:
look	JV?Z@?X
look after	O[UJTB<
look again	B;IJYFa
look at	/a<WAFY
look for	JVK_9HE
look out	U9Gb6I<
loon	eCFV?J<
loop	ITPH?WW
loopt	GYRAKV1
loopt af	ObIC@F-
loopt de	^?RNJNJ
loopt het	??iMFLA
loopt t	;7N?Pa5
loopt tot	=]TQTE,
looptijd	4]aCDH:
lopende	=5rLBM>
loredana	W]<JBJE
lorraine	QAI;YKQ
los	R2HWNPW
los cinco	OMQ]=I?
los interes	[=YGGJG
los primero	?MRGSUT
los que	M?aJNLT
los ¤	[C=?ZD=
lose	AR;1M3h
lose you	?ZEA[D9
loss of	T;WLEKa
lost	FsR-C=C
lost .	Vl85I7,
lost property	Q<X@BM[
lot	a5ZDVN;
lot .	MG>Q5bF
lot ⏎	[:Y7J7Q
lots	g.<I2XD
lotu	AWHJ@KU
love to	]LP=BV:
lovely	aDLLa8A
lover	90FA>q7
low	N1JXDSX
lower	NS[U:KI
loyer	T^R4NB+
loyer de	b<KANJ@
lp	5THaABT
lp ⏎	7OJb=CW
lr	TaGBJH:
lr kxd	U^IBLK@
ls	OXH@[NO
lt	ZaBJ=E?
ltd	HGP]M@Q
ltd .	RMP?ZEK
ltd ⏎	JDGhGDJ
ltda	@PY?:Ka
luc	eF^I+?>
luc ⏎	g6QP;G:
luca	H^LSNC1
luce	YPKCSF=
luck	3:IdYDP
lucky	7DLTBf:
luego	YPUA8GP
lugar	O_EI>HP
luglio	@PWG>FT
lui	WHTRK?H
lukt	cHLK>NF
lump	C8BdW@K
luna	Ma>KFIW
lunch	<>?.8ak
lunch ¤	=IN:<g@
lund	=LB;VTa
lund ⏎	EBHCYHa
lundi	VCcPA@F
lune	UPZP1@G
lune a	TVFX@J@
lune de	^6]@=GP
lunedì gennaio	8NaI>JV
lust	>RaZ@KC
luz	KP@BTQ[
lycée	DCF;[D]
lyle	B?DB^WX
lyon	9UEEHKf
là	LMa4JNO
là .	@FQLAV[
länger	PSM]<NA
länger als	PSM]<NA
längsten	_]FG?I:
läuft	Ab]=;:B
läuft am	TYL=T@B
läuft bis	:6yIBK1
lì	o>5GLHB
límite	T<YEFHR
línea	H><:UAa
m .	W_;HUBB
m februari	9IQJ]F>
m n	S?ZGTNM
m pesa	R;EdV;1
m ¤	K?OQC:d
m ⏎	>UO_U9D
ma	]8H;AN[
maak	jW4M1DJ
maak het	jGAA<HB
maakt	[@JGNHW
maand	JS[X&>O
maand .	?RLb1@T
maand van	O=eLEL;
maand voor	ARaNKLA
maandag	V=_?L>M
maandag januari	OLX@P@L
maanden	XaJALN1
maanden .	YLVGBW7
maanden na	aESM@NK
maanden voor	M8UJ^L=
maar	a5CT^:?
maart	BK[SB?V
maart .	AYDEI4c
maart en	QYWJBK;
maart ¤	RFKW?TE
maart ⏎	ZQQRBA6
macchina	N>IFPK^
machen	5b]O4B3
machine	3WU9J2_
machine ⏎	?ZSJ@IV
macht	aTZ63B8
madam	EjHO;Y,
madam ⏎	OXKS=[9
madame	Qa9LKET
madame monsieur	IR_@6SP
madame ⏎	NYB;^CH
made	FK6ZTJT
made by	MEL]7KR
made for	:SSMZTG
made on	/XBXa;Z
made the	YVID]G4
made to	L=EJAVU
madrid	OU@<;J^
maes	]TEW<L@
mag	ba6IO>;
mag .	aICR:GJ
mag u	<cNJDJ:
magazine	PNIGaC:
maggio	DZS>JVE
maggio .	MQWGQG?
magistrat	X8E<[@R
magistrat court	T=F@aDO
mahnkosten	TF9DbMC
mahnung	g<,7bC5
mahnung und	dKANEON
mahnung vom	ELBDfK?
mahnung ⏎	mGAE@GC
mahnungen	iFDE=KF
mai	CGOIJKc
mai .	NMV;LEV
mail	=XblGE%
mail .	MIXXR>B
mail by	7BHcNBJ
mail it	R<D^:CI
mail to	h-T9K@_
mail ⏎	O^:bR6-
mailbox	TaFV?C9
mailtje	ZTSI@I6
main	QGM5EIh
main d'œuvre	aEJMCNF
maintain	]7H;RDV
maintain sufficient	]CJ<SEB
maintenance	i2[L"4S
maintenance bill	aLNMDOF
maintenance ⏎	S@XLJKT
maintenant	CbJJJD9
mairie	MGL:C5f
mairie de	SNL@K;a
mais	VLXBP<9
maison	;M@Q<fA
majoration	FLJFJaK
make	iQ<AFFI
make a	ReACJ=9
make check	bOOHJOF
make it	[8JW:VC
make model	GdNLHN>
make sure	ePK9O@/
make your	e?GD=EV
make ¤	X=GPZ?;
maken	T;9aAAa
maker	0_L:Pb6
making	GRI<<bG
mal	VB_8YC+
malabar	<XA;@IZ
malati	OFAU[L@
male	S9NR8H_
malerbetrieb	cEIS9FE
malgré	fA<H=KR
mama	b5;X3:R
mamani	Q6X^:II
man	a+LK#Na
manag	@VFHWMP
manage	fOG@;GH
management	ZEL?QQQ
management ⏎	aW;K4W?
manager	;LSLPSY
manager ⏎	HR]UPM9
manca	G;^FWID
mancanza	HVZG=KS
mancanza di	DDbNJNK
manda	V7J[=CS
mandamo	]<BXKKD
mandar	S[E9BMU
mandat	OAM<cS3
mandate	1KG9bDT
mandiamo	UTRL?LI
mandir	jWFABB1
mandir college	b[IDDF8
mando	T:^W9F@
manor	X;KECaI
manque	m51L0:[
mantenimiento	POUIQI?
manufacture	i<FC5;Y
manufacturer	<KJFNId
manufacturer's	BWGCF]>
manutenzione	DTUH@QR
many	>HD)WSc
many thank	H@QI^CM
maple	aW>6KSE
maple harbour	VVEA:TT
mar	[N@0=XU
mar :	<[EJ?HV
mar ⏎	Ta60;VP
march	KaQ64T]
march !	GY;:94_
march .	Da];=QL
march :	L@>4J<h
march ;	EDWU7>]
march and	:WVFEf=
march at	[;aJ/4X
march for	;EZHFSR
march if	Z5UIGAa
march is	4KA;i?K
march or	LE@9=Ah
march so	aHQY=DF
march the	NWAX:Y=
march to	ZX=25TT
march unles	_e;8@@/
march will	]HDXGW7
march ¤	W<I]P54
march ⏎	BgB-?A]
marchetti	WX<@YCA
marchetti ⏎	YP>D]K<
marché	9<[CMA^
marco	D<THIK]
marcu	PBOH17g
marcu ⏎	OUZMFI:
mardi	HBX4?.g
mardi janvier	Q7VA=>a
margaret	Me.D^%<
margaret kowalchuk	9UN>cLJ
margaret ⏎	DUEW[>5
marguerite	LRI9dFC
marie	XEYN8ER
marina	EJR:-[^
marine	6YICDG_
marisol	Kh=J3FN
marisol ochoa	<hDAHBJ
marisol's	O[J[H9@
marisol's cake	O[J[H9@
mark	:]SZ8?T
market	MVWW?V=
market ⏎	_:C;>WC
markt	D[OV<GK
marlo	EIYH>IX
marlowe	[KTDQC?
marri	3ACT@@j
marriage	L5I7aBa
mars	JOVZA+L
mars .	HU^AE-N
mars et	BRVHXD>
mars kr	L5;g1<7
mars à	XDXH<GT
mars ⏎	[OBJYF3
marsh	O[RP4UG
marsh ⏎	GSYV;AN
mart	M1Wb@T@
mart de	.ISSNDc
marta	YT=MP8P
martedì	NMR8UOK
martedì gennaio	:SYCWD@
martin	:ObV9AU
martina	eBMHEK@
marzo	DKHAO7h
marzo .	@WM6X<W
marzo de	4UCJP8c
marzo e	C;BMEMd
marzo si	b?RJALG
marzo ¤	]6MS6@R
marzo ⏎	SC6Y]U1
maschinell	K8YZLGM
maschinell erstellt	K8YZLGM
massage	4iHCAT5
massimo	KBcKBMF
master	];U>WC2
mastercard	I4K9jC3
match	P.A^UGL
mate	VF;;PYS
mateo	Z[?5G>J
material ¤	NHNN<Fa
maternity	>WBl1?3
maternity pay	84Ij<CL
math	79<M,am
math :	<FNBEId
matin	EEMZM>S
matricola	=QRZ@KS
matrícula	a]>Q2X/
matrícula del	[Q>XBKA
matteo	a@Y=?B>
matter	_*R9VXK
mattina	FSGA;C^
mattres	;RD;]DY
matur	5^af38%
matur on	/aWc=@+
maturity	6a]^?98
maturity .	UOZUEG8
maturity date	6ZQ[7DN
maturity value	?PBTEJV
matériel	[SQLCK@
maureen	OdF]J5+
may	QWH;9Hc
may .	LhK8CLC
may and	7<V?]Ya
may ask	EUST>CV
may be	[OC.)SZ
may cancel	E@iLBKI
may concern	C=LHFMf
may end	2YTFGGO
may follow	hGNJ9KC
may have	I_G@RPH
may lead	bIMICID
may need	>HC:=^T
may not	_^IDCE;
may pay	_DMC?FT
may so	8BVXBCa
may take	V_FY@J5
may terminate	KKeOLN<
may we	[9JUXA8
may ¤	d?INKD2
may ⏎	BI1W7Yg
mayo	I>];UCU
mayo .	YUFGQL?
mayo de	L0cDZI5
mayor	FE<DK]a
mazda	aB?CUX7
maître	i:7:M;K
mañana	D?aUIZ@
mc	^@IKSNK
mdm	MWSVH8I
mdm lim	PKa[DG@
me	~ED"II@
me .	PYO<3@U
me a	EJa:H>Z
me before	a7VA=XM
me by	t)K)@R?
me la	aaH;;DA
me li	e?9FTB;
me lo	eU@@=FA
me the	IQ>C^@K
meal	I:BSK[Y
mean	_gAB8.J
measure	88CY7VY
med	.V3(o,S
med .	QB88^6S
mededel	l=8CRJ>
mededel .	iD>IENH
mediante	IKZI<LW
medical	I]:-IN]
medical aid	XAK9RLS
medical center	a=JKNJF
medical scheme	T4UJICa
medicare	S8DC68h
medicin	DROI@O_
medico	^T:BNGS
mediodía	DSVH@LW
mee	ICa5C<a
mee .	;RBFVH^
meer	G]9/dKP
meer .	Ia4DdI3
meer te	76:<jHV
meet	Z"A5JBp
meet is	L@GGHLb
meet of	VGI<:H^
meet on	aBV>NBI
meet you	99GCUaX
mehr	@aLAcK1
mehr .	]m7=6E1
mehr ?	@JiJAJB
mei	WELK>4_
mei .	^7]>NC4
meilleur	KL]GWD8
mein	e5TDCH5
meine	a5IV8B8
melden	J_A7JB[
member	G@7aEG]
member .	b6@F3=c
member :	.S;[E=[
member in	^CXKIM@
member of	T:AHWCS
member who	D9cTKDH
member ⏎	M9FGZFZ
membership	RbV+N&E
membership .	ND[HRJ>
membership is	VOM@/Ea
membership runs	NFbNKL9
membership will	<cUIGM:
membership ¤	YE^?BI@
membership ⏎	]_=F8@N
memo	cNF=HBF
memorial	TEGWZB7
mend	_5DQ<5a
mend .	UDMY>LO
meneer	Ac3MM<_
meno	VAXPFX=
meno que	[<[LCLD
menon	:AIWDIb
mensen	GW]MJM@
mensile	:ZFG]IB
mensual	.VaX.DQ
mensualidad	Z@HZCNF
mensualité	G?_UJKE
menu	SAc8FRE
merci	N4@RdCP
merci pour	?JJ?fH;
mercoledì	?WX6=US
mercoledì gennaio	5NX=4Ya
mercredi	U>YFHHQ
meridian	=ML=]J^
merlion	7_FX9CY
merry	<AIPf<4
mes	dGUA@9M
mes .	?bS?P<6
mes ante	N8WMAMV
mese .	QPU>NS>
mese de	V;bJDMB
mese di	F^AH;JW
mese más	:2rLDKG
mese salvo	@=fMILE
mese sin	K<XFRVD
mese y	B9mJCKA
mese ⏎	IV:IMYa
mesi	EUZTAS:
mesi .	XFaR)BL
mesi dalla	W>aJJLK
mesi di	LaMG:H:
mesi e	N]@KUMG
mesi prima	X6aDRD0
mesi ⏎	H@YI>_H
mess	WBH8]H9
message	:Lc6f6H
message .	WKQBYC9
messaggi	=^VI<DA
messaggio	8:Wb:Y@
messr	YWG=XJB
met %	>MSJXIQ
met .	K?U?]E>
met de	jDA[)DH
met een	KZY@LE6
met februari	1XQ=O^A
met inachtnem	ERaMHME
met maart	WNBDaG:
met ons	<FkLBL@
met ¤	]?E>=[C
met één	U9dLJMF
meter	^EO@R2S
meter .	^UY?RE;
meter read	W:HU.Ec
meter ⏎	a>WKAIT
method	PW<OJ@U
metton	bNEMHNM
mettre	T7eJHH@
mettre fin	[<]MHMB
metà	aYCB<=U
mevr	YA5TYTA
mevr .	TB8U[TC
mevrouw de	>GM=WH]
mevrouw s	EIJMaOI
mevrouw ⏎	Ta9C>]=
mews	LWL>_H;
mews ⏎	EXMBaI>
mezzo	>LaKBMP
mezzo pec	C?eNLOH
mg	5ZDR8;[
mh	IeJGGJA
mi	aJH4P9P
mi chiede	Y<QK=JX
mia	N>AEaKX
mick	3CEW?Bf
middle	PKL[?DP
midi	ZXWP6C3
midland	AQTNB_?
midnight	GR8:DkJ
midnight .	<KEF>Dg
midnight on	[Z>EAZ8
mientra	PV^M=NC
miete	GKD%V=a
mieter	H>JaMC[
mieter :	C=BZUIX
mieter ⏎	@PBECMa
mietverhältni	DhM>CI6
mietzin	?<ZGNNZ
might	eXV8>>9
mijn	PVLIA<V
mijnheer	S=SJZLA
milano	[T<KEYG
milano ⏎	YT=KEYG
mile	9]<FI+a
mile ⏎	5PG@S;b
mileage	=XMi.CU
mileage ¤	FEKi6F9
milk	h6EB-EU
mill	X@NT"Ia
mill lane	_OF?BJM
mill road	V=HKHKW
millbrook	JXFaVA7
million	8@;JMmG
milner	aCI;M@K
min	[MN&PWL
min .	^ZH>6N:
mind	ZOY*M/L
mind .	U6TDBAY
mind ?	SWNKVJ7
minder	;dGU@G@
mindesten	EKVQUX;
mindestlaufzeit	C5gJMH?
mine	C[SN:6[
mini	C0J=OaY
minimum	b]W/9AI
minimum payment	jHK9DI:
minimum term	2iU>B7L
ministry	:VC^8CS
ministry of	:SC^8CU
minorée	cIFJEAD
minsten	C>eJWMA
minut	"JDEHMv
minut .	USD<:RS
minut before	<>M?YAZ
minut of	3?K@>Tj
minute	/VA??aU
minuten	=QNZ?CY
minuti	>TGYDZB
minuto	M>KVA[C
mio	S?VGQJP
mir	p=?K/;E
mir bis	k<G?BH9
mir das	VQM<FJQ
miramar	DB>HTL^
miramar ⏎	JCBIU<^
miriam	[DI>PIV
mise en	RO;XGNN
misma	?aM_:K<
mismo	KgGCMC+
mismo día	UaEHBL7
miss .	@^OSGLB
miss a	YNAE6Ca
miss the	FTHb7X8
miss you	NPC5YUL
mistake	aDG7]FD
mit	?_QPRJ>
mit .	HNTQ6GX
mit ablauf	G^:ONIN
mit beiliegendem	mF<H=LE
mit dem	/^E]ICS
mit der	=TII^CP
mit diesem	YSLK?UJ
mit einer	G3bFKPJ
mit freundlichem	Db=U6KT
mit verwarnungsgeld	iHFABH6
mitad	XTTGFM>
mitbringen	IZD<=H]
mitgli	@cO?R@6
mitglieder	OU4UU<Q
mitglieder ⏎	Y;8[XF6
mitgliedschaft	FSbD3AI
mithin	bEEOCB@
mits	T;^JUK<
mitteilung	<AWaLF6
mittwoch	KUUF,7X
mittwoch .	OLRP6:T
miércol	V9aB@GR
ml	MDE>a>8
mm	=RTJVJT
mme	DCGG@Sd
mo	=[W<_Q)
mo do	HOXLWL@
mobil	VRMRKI?
mobil ⏎	Y?QSHJD
mobile	DIHLX1_
mobile :	:]=Aa;L
mobile ⏎	QD78YMV
mobilfunkvertrag	>dM:>F;
mode	MLSFdG+
mode :	N>KGfK4
mode of	EZLNWN>
model	@RIB2]S
modem	H=MAgI>
modulo	B8JU<>b
moet	_XKAKK9
moet u	R[:XQID
mogelijk	RVYKEN=
mogen	HVP=7ZQ
moi	_<=QOI>
moin	LIfMLR.
moin d'un	Oa@GSMA
moira	:RVW=KV
mois	5a^HSF@
mois .	FYYIBQ:
mois de	?UWSS@2
mois et	OV]L>J?
mois pour	FSGTaL<
mois sur	eSEKBK?
mois à	VDfI=J@
mois ⏎	5a[HILF
mokoena	^L;NQ5H
moment .	>PNSQ>Z
mon	FDJG<Kk
mon jan	X6GB4:e
monat	RRX=H1Q
monat .	I:OZ;<_
monat nach	a@AETLA
monat vor	LG]OUO>
monat vorher	C:]I?FQ
monat zum	TJZITN=
monate	LXgJHG&
monate .	Q=lQ:G/
monate lang	OZ@QUKB
monate vor	VOaK;M:
monate vorher	D3_L]I%
monate wenn	>FmNEN:
monate ⏎	9aKDPX<
monaten	UVSQCI=
monaten zum	QHaLGM9
monatlich	I5Na-:[
monatlich ¤	MIO[>ID
monday	^:U9KMR
monday april	9OFDTLa
monday february	8BZEHV^
monday january	o)Q@NAB
monday march	Y0Z;P8R
monday th	dUTG@E6
monde	IMRIVW?
money	p1EYFK9
money .	9TBVUaI
money back	NXNK:=X
money by	r4:HD>0
money in	WFJ5LUR
money is	T0XRFRK
money on	jN?866F
money order	nBD>J?:
money out	<EbCA@a
monitor	W]PPE5%
monsieur ⏎	VLU9MLN
mont	a;XEJ>@
mont ⏎	a@VEK>9
montag	DNYF?FY
montant	Q0:T]<N
montant :	@>Ka^F8
montant de	aKEGOMG
montant ⏎	YH@EZKG
montaña	=]TNOED
monteur	@PCDVFa
month	MZ]K@M7
month .	5XORJ]H
month :	KVCH5M[
month after	].Y[?J>
month and	[ZT,E=E
month are	G[SLPM=
month at	BPe<P?A
month before	E2bJWEL
month commenc	EaJNNNB
month end	t0BX,99
month for	CF0P2gO
month free	TN@EB]=
month is	TKS^MM-
month notice	2abF@G+
month of	GVdYE<,
month on	E:dG8]P
month payable	<eJIJM>
month so	3YFd>Y6
month the	RUIT9HE
month to	LXKV@6S
month unles	L6UMHIX
month until	JTIE_D;
month ¤	mAM4?O3
month ⏎	GDfM=OR
month's	K(M)b:e
month's notice	F(LC_Eb
monthly	FHFF?4t
monthly direct	RFD@fC.
monthly payment	ZHDEG?[
monthly rent	;aJNKMO
moor	bY?;P@>
mora	rE7>LKI
more	?aOOYBH
more .	K_A9R7W
more ?	W<bJCH@
more and	;a^FCF:
more than	V8a]<MI
more to	:S@SaI?
moreno	Q:OHSM^
morgen	VSYFFI<
morn	UOCQLT@
morning	cCJA=DR
moroso	fLFN?OJ
mortgage	Ka8)a.H
mortgage company	IJLCjH0
mortgage ⏎	K_ID9@W
morwenna	@FKURL[
moss	:,6SPVf
most	VWNW1FL
mot	LcU?E66
mot runs	BeDICF>
mot test	KcDGA?3
mother	Q3K@FXc
mother's	Q:NIH]X
mother's name	M@ONKOa
motivo	I:NF@Lc
motor	ZH;>MRT
motor insurance	ULRV4HO
motor policy	aBI:TE=
motor vehicl	JOHB8G_
motor vehicle	;TLIaLV
motor ⏎	bO;>S<I
moulin	ZBW>OBF
mount	AGSIUa2
move	.]]a6AU
move in	[QO=E:P
move out	AaV>XD,
move to	.QeUP8J
moved	XNLT(*Z
moved in	eXI89GF
moved out	GPJc8K@
moved to	WQD:S>[
moving	6Y_FDTC
moyennant un	@EgMINH
mr	La.LQ>W
mr .	8NPAIbU
mr and	I]8QVO9
mr ashworth	Fo3JFLC
mr b	7UB:4Za
mr d	UO;aVJB
mr mrs	EOV1UXN
mr okafor	91K>aDa
mr osei	S?@Y8K^
mr p	DPB8]OU
mr r	:^Me9K<
mr rawcliffe	gEK?>S>
mr s	STFKZD4
mr t	[G?IP?N
mrs	KHAVfK@
mrs .	LNNDU;V
mrs a	R@H7dDP
mrs adeyemi	BLTJaM:
mrs d	V<BDSf6
mrs e	FMV<bL@
mrs f	4CTCcFQ
mrs hale	dFLBC7Y
mrs j	SVZHVK3
mrs m	fGMEDKB
mrs p	@Z6IYGZ
mrs rawcliffe	TIJ[8X4
mrs winifr	;bIRaB6
ms	A_3HZ7X
ms .	JQNT;SR
ms a	mFJ=;I=
ms r	A@?LMLe
much	SO>GVPJ
much .	^BA?bB3
mucha	@VBHSVW
mud	Z;J=ZHN
mulhearne	bZ3a>..
mulhearne ⏎	[]<S=5?
multi	:WUGCHZ
multi trip	AaTMLJ<
mum	CZ=1aNG
mumbai	=^B=PHR
municipal	j[F;I8>
municipal ⏎	V[>IPK=
municipality	YFI;RCR
municipality of	R9K>QE]
museum	Fg8N=DH
museum ⏎	<[BY@MF
music	JNY>L7X
musikschule	^b8LHA4
muss	X&jHEEH
muss bis	U:j:<A9
muss uns	K<aLH[B
musst	AOPF>K]
must	k]X2"U;
must be	xSE(6K=
must come	=dDLAIF
must give	aa@MIMG
must have	SOaL:3N
must pay	SDOVB[8
must reach	U:e72@N
must receive	?JaFBZG
must tell	7EXVTGR
mutua	PEUH<G^
mutual	OaTDM8?
mutual bank	PG^<<BT
mutual insurance	JdHC=L9
mutual ⏎	CaOEYH6
mutuelle du	V>CNWGW
muy	UQOU9IQ
muy señor	SRXL>NH
muy tarde	RPXR6HJ
mw	Lc4ESF:
mw .	Lc4ESF:
mwst	g:DHM>K
mwst .	bAPLDCD
my	iRC&7OL
my account	l;V69E>
my last	>]EB=AT
más	a9THMUI
más .	NOaCQK;
más tardar	Y7aU2BF
más tarde	KaILBN@
mängel	E_RY@G<
märz .	@WNVL>K
märz bis	G:KYRGZ
märz uhr	D;F@V>c
médiateur	M@dNKNK
médico	LaTJDK>
même	IIf;W<C
même .	@aSMHME
mínima	A?HLOMb
mínimo	P<aJ<YF
móvil	8YRF[Y=
möchten	DVk62?1
möchten sie	1Si==B)
möglich	W[JD-GQ
möglich .	Z_7J7KK
müssen	@IXMM4U
müssen nicht	5<;TaJ]
müssen sie	SQ_;::4
müssen wir	S_<A<GW
müssten	ah0C@I9
müssten wir	Y_<HELF
n	TaEFR;L
n .	RSMUQ:B
n a	V7IM]HG
n b	[ZHJIM?
n c	^8GKYMG
n de	_ELILI?
n v	DZL[2XG
n ⏎	OXY=C9W
n'a	L_JS@T5
n'a pas	SbAO7V8
n'avez	C@9Ji?Y
n'avez aucune	P:BQQJ]
n'avez pas	dIPF<JD
n'avez plus	ABJJdMA
n'avez rien	-LENbF]
n'est	T_ELE?J
n'est pas	dPKEAFF
n'est plus	SaNH@J<
n'y	R]LJ?LB
na	LQK[Z5%
na de	SVK=QSI
na het	a:HJYKD
na verzend	aLFNHOK
naam	bXR=DC+
naar	Z@WF<SQ
naar de	[OT;EX/
naar een	a@FHVM?
naar het	QVZIFJ?
nach dem	PR;F->a
nach der	C7UQYGT
nacht	ILGNZ[3
nacht van	ITZK@JE
nachzahlung	L59fH60
nachzahlung ¤	K;?[S;?
nacimiento	@MOKKN[
nada	)EUTq7D
nada .	<L>a]?O
nada :	;<fIWLE
nadat	iDLK=ME
nadat deze	fIILDNJ
nadia	PUA6OB]
nadie	RYR<NH<
nadien	TYII=MS
nadine	YTVEBN<
nagpur	O@NVQNU
nair	<KN?DPc
nairobi	c0DW4TE
nairobi ⏎	d8HZ9;6
naissance	JcMNML:
nakagawa	8QSFaGH
namaste	]dF8;76
name	0j998Mm
name .	Xi8I>W.
name :	([BGJAg
name and	Z;CA8?d
name for	9;JDEa^
name in	8NI??Hi
name is	@j:MFFE
name on	aON=5RK
named insur	GaIISL>
namelijk	AbJJGJ?
namur	TNKA[G;
namur le	]?<F[KC
namur ⏎	X>ID]K@
nashik	><GaRET
nashik ⏎	@AJaSHH
national	FTAa8IM
natural	kWCJ.@C
nature	Z;HX;GU
nct	O_RJFF@
nd	aI@O<JG
nd february	V@TX>S>
nd half	aFJAQC>
nd part	aEKJHDK
ne	ISQ2UGR
ne le	BR_NIM9
ne pas	@?^:_HJ
ne pourra	Tc?BBD;
ne sera	>H<Aa;[
ne seront	Gb=KVJ=
ne sont	Z^FJIG:
ne souhaitez	G=jNIAD
ne vous	FQ>AeU.
near	E/7P24q
near you	>1=6::r
nearly	0gXH+V9
nebenkosten	VC5Y<H[
necesita	]LBJ>LZ
nederland	U]VG:FA
nee	T^UG:G8
need	<JKF^TV
need .	&7/aabM
need a	QF]N@a>
need by	TJB@W@S
need do	7GVTMIZ
need it	m8N:5CM
need not	6JFKc=Q
need the	WPVB9XE
need to	0PPRe&Z
need your	PJT52[O
need ⏎	D_;[<IO
needn't	#%Hbb>a
needn't do	15RLKIf
neem	VJYI<FO
neemt	b7;?^I<
neft	>JLcFKF
nehmen	FRSWTG<
neige	K?]ASJO
neighbour	Q/8P8pB
nein	aP_D:K6
neither	i=E:KBI
nel	K>eNJFI
nella	I@ZQEDX
nemmeno	Hh:HAIB
neo	hF<F/6O
neo ⏎	cWCQ=?5
nergen	OQ6GCaV
nessun	7QHDgFB
nessuno	G-^AQA^
net	^)>w2/"
net days	i=K3BF7
net pay	>EJo?E/
net ⏎	dAE_.>2
netj	=RMZAKY
nett	KLLZWI>
netto	OFFi?@2
netto ⏎	[E:I[MF
nettoyage	aHOKCLD
network	3XW<RYF
neu	SZN50WI
neue	9Qa-H8[
neuen	I]]O745
neuer	:HQPT?]
neuf	aWMH=J>
neuter	aGGD:IS
never	RHHR%Ta
never ask	>DNe?BV
new	IKFAJcT
new addres	F:aKUHZ
new agreement	EfGMLN<
new amount	1>Caa?L
new balance	XFI:YH4
new card	;X>KP7[
new certificate	F^IKaK.
new customer	C:DDAk=
new deal	Mk=:97I
new one	RXWIJ?C
new ones	>g?I59O
new payment	b>V?ILD
new plan	EaOKVJ9
new price	B?_C^<I
new rate	L.ag6A>
new season	E_RE@Q=
new term	M[=HCH^
new year	IB]7?gA
news	@<FhMEX
news !	3SEZZa2
news from	NZFPH;P
newsletter	=C_QAZJ
next	IQR=MBa
next .	Kb<IPKB
next bill	BU@QbA4
next day	9L^H;CR
next inspection	?RD?BFY
next instalment	dBDGGK>
next meet	MDHCEEb
next on	IP9E]CQ
next payment	b.B[@@J
next premium	c9@WON;
next season	>>YH[>W
next service	.a;8I=S
next test	AnFHDF0
next year	CYdE9F<
next year's	T4XK;E_
next ⏎	8HM>@Bf
ngozi	9YEaLU3
nguyen	NdLU@B3
ni	YS>P^B:
nicht	:HTGa9a
nicht !	=OTJ[G?
nicht .	5I8Ig=e
nicht ?	A@QHHWX
nicht an	a>FJZM?
nicht bis	k1b=-B"
nicht drei	ZEaMBN1
nicht ein	RX@KWNF
nicht gezahlt	[G=JXNJ
nicht kündigen	LEiNKO:
nicht mehr	6aRGaA=
nicht mit	J;NGNYX
nicht nötig	Ba7S?MX
nicht rechtzeitig	hAVC9K7
nicht tun	53UUUFY
nicht von	?pO<4@%
nicht vor	D5;a7Fa
nicht zu	7HRG]GW
niemand	L8:]OHa
niente	3EPYaNQ
niente .	34V[QXV
niet	SNL:R@]
niet .	TaATAGE
niet ?	4D^@KC]
niet alle	bNLNDOJ
niet betaald	n86?7HT
niet dan	nICA0CP
niet door	T]:HaJ:
niet eens	SA>ZFJY
niet in	YTFW9KO
niet meer	;d55a?S
niet nodig	:UQDNJY
niet op	aY6CTGT
niet te	-=<X_Ac
niet thui	=;@C;Cj
niet vanzelf	>jCL?H<
niet verlengd	=g2J]I5
niet voor	CaFD[I6
niet vóór	^>]5E<F
nieuw	,m@RDWB
nieuwe	F:aML@X
nieuwsbrief	>RVMHJV
night	EZ>EOaC
night .	L]A@JPO
night before	HAHCADe
night from	C@GD=aU
night of	c2F8BVC
night ⏎	IXULZ5@
niks	8Q]MY>B
niks dan	GZTCQ@5
niks voor	?=WYYM@
nil	"=@J~6G
nil .	3:G:gJV
nil ⏎	8PGQp9'
nimmt	_:c@AC;
nine	@VHJH@]
nine month	BSUZ>IG
ninety	^C_=EF8
ninety days	VQ]EJH;
ninguna	;OI^<KZ
ninguna de	G=gNMOI
ningún	7f,UaHS
nl	NQIW@U?
no	@KNM[Fa
no .	Fa@TR>U
no action	1=ATjDT
no card	__2E5V/
no cash	_aI<5P3
no change	GcF<>QA
no charge	E<KZ)Za
no claim	a@;A:Gb
no earlier	?bIKIGE
no exception	j>D?;G=
no exit	HZ=N^F9
no extension	@FPHBTa
no fee	M7G?R>c
no form	?5da>HO
no further	RR>Oc>/
no gap	QQ]LKF=
no good	8JDCKBd
no hace	A7A_^HA
no hacerlo	TEXL;MW
no hard	:<mHTE7
no hay	KPS=ZGH
no hurry	cAIXBG9
no interest	TUJ@>a?
no join	==AGBk9
no la	?^UT<J=
no later	_7mV&<9
no le	BPDHdJ@
no lo	G[aa3E*
no longer	;dGPh3/
no me	ZPSDCF>
no money	[5P].<W
no more	M^;8_?*
no need	0O@aP?W
no new	7FOg<CK
no nos	NPa=DF:
no obligation	42H=8eY
no paga	dD?E>EY
no payment	IA@8^>X
no podrá	gDDI@MC
no problem	:8U?Z^P
no puede	V0CTAEa
no quier	;C[IH_I
no recibimo	SBOF9Ga
no refund	LaO5T:G
no reply	;=daPJ?
no responda	:QYYDG@
no se	Ne2R]>A
no si	W6_DVH7
no signature	Q]NGVH7
no te	:DX9MRZ
no tien	C9WZNDT
no tiene	</4e[D]
no ⏎	MXF]Y;6
nobody	;NBNaTJ
nobody will	8a@YYB6
noch	fg@=DA=
noch bis	5gB+aN@
noch ein	=aHJALW
noch offen	lFE>@NI
noch zu	cIKEEMK
nodig .	PaOCLJ=
nog	dZF0S?<
nog dagen	WG<KaMH
nog een	7WQDYHX
nog even	:aPGUD>
nog niet	s<:F2G9
nog open	i?IG<F@
nog te	]BQ@VLE
nog tot	V*]EPGR
nog zes	V^6J?IU
nog ¤	dB;@PE>
nog één	bA=MYNK
noi !	[<FGQBD
noi .	X=DGSLY
noir	?UaGTHG
noleggio	CBT?PB]
nom	VdIE;OA
nom ⏎	Q]RMJL?
nombre	^LR:2FZ
nombre de	VPMI>NX
nomination	CQBGDGd
nominee	>aJCCLS
non c'è	>>bETJ<
non ci	?>UUIVT
non desidera	[:MJXMA
non deve	-7T]WF_
non devi	;6A]aXA
non la	GQbG9FB
non le	P_KJ?KF
non lo	ZEZGPF:
non oltre	YKSSKF8
non paga	MEDD<Za
non più	T@OKXKF
non può	aLIF9KQ
non refundable	Z=VEUJK
non si	Fq1<SDQ
non ti	=QLIAaE
non è	jQ3Q<DS
none	:?T?bJ^
none of	[UYGBK9
none ⏎	<FTBUZS
nonostante	eJEJAOK
nooit	Z@[LFJB
noon	HGY"/Za
noon .	<SI@9Z[
noon on	GQ_3I[E
noon ⏎	[?K?;QS
noor	5ZR@QTS
nor	^>;;aFE
nord	FaT[=D7
nord ⏎	HNT_BE>
nordlicht	Ha=X3?S
noreen	Y[8R82M
noreen mulhearne	ZaK@=G:
noreen ⏎	RO>a=9K
norma	X:DHZJQ
normal	9;OFMOk
normally	C8Gd7Z;
norman	RBE?Y>W
norte	KRM9TBY
north	7DOD]@Z
northern	b3AX*<Q
northgate	<GYICVP
northmoor	^JOEV;D
nos ha	a:3c4G:
nostra	LNFV8I]
nostri	X?^IDMH
nostro	SXJETK=
not	UQJ=P^?
not .	a9JFAMW
not a	/PFOTMb
not attend	Q<IATDY
not be	=_93UXQ
not been	pUF<5A9
not cover	[OXW5EL
not drive	X9GC?Kh
not even	:cUKKJ@
not extend	Ua=OKN;
not for	7Tq=*L)
not have	:7Ta4Gb
not hear	HaFVCMG
not in	i=FXA;3
not includ	U_TJAK9
not later	XZ<D6VK
not less	J@lNHM9
not make	::KYTIb
not need	<a3T^;I
not on	LR@DDTW
not paid	v6<N(7)
not pay	3F?HrCB
not reach	h>HS=L?
not receiv	eKKKGKI
not receive	EEWKaKD
not renew	3y(IV?&
not requir	Y=JH_I=
not send	?>JBeIT
not take	9FJYXMX
not the	[SHa6A1
not to	LMNBaV+
not transferable	CjKH><;
not valid	7GDB;cO
not want	Q;eNGM>
not wish	S9fNIN<
not yet	aQHKACN
not you	5NOdRDB
nota	H4MdC?W
nota van	?ML[XMH
notaire	^D=R:P=
notarial	W=M@Y@K
notary	4OIYBSa
notdienst	DZSXCL9
note	Baa>N/O
note .	U=[A7Gb
note :	K@XJDXY
note that	KZXKNI<
noth	">I?~Af
noth .	"NR?bSW
noth and	CY[CP?B
noth else	9TXFcH3
noth for	+/B<m^R
noth further	H;J<bKU
noth has	Q]T^4A7
noth is	)AWJ^6c
noth left	<9LCJKi
noth more	;R>OcK=
noth owing	6GN@^K[
noth to	""GJmCn
noth will	9^6E^EM
noth you	@6XaEHZ
notic	@eHGPLK
notic that	BYJNXK8
notice	U7^BN@^
notice .	E?N@JBh
notice :	6O=;QdZ
notice about	PaSE?J<
notice at	N?ZNJNW
notice before	d<]KBJ?
notice by	=:jLEA>
notice date	R=IETJY
notice for	j4D@GJU
notice in	[/P@cGF
notice is	R6b?LGW
notice no	L@Y@YGM
notice of	Z5OT4<a
notice on	3Z]GSD<
notice period	HPZNHM<
notice that	[dM;5D@
notice to	R=GFY7Z
notice you	?Y6BaDG
notice ⏎	aKJR1/Z
notifi	I]aIAM1
notifica	aUEG?KS
notification	aS?HA[>
notificato	aIQKENF
notre	X[:+d<9
nous	FVTPS4K
nous .	CGGDaAQ
nous au	C5hG?KP
nous avant	=BaD<;[
nous avon	E8>ZSC[
nous en	HUFXTI>
nous est	=CRDdLE
nous l'écrire	?@fKGMG
nous le	AgGY:S4
nous ne	KjKA8E;
nous parvenir	P6eE=S:
nous somm	S=WJY=B
nous vous	PZHYE?L
nouveau	4MJJV:a
nouvell	7QhLAJ:
nouvell de	=?kNFKA
nouvelle	;N[T;WR
nov	d?&ENDU
nov .	SA:QLPR
nov and	^N<NPG3
nov to	R;JIAaH
nov ¤	m7F=S5%
nov ⏎	AQ8FVQY
novanta	?CXJDMa
novanta giorni	?CXJDMa
novedad	4X_KEIE
november	eN1aH@@
november .	@Y0]RV=
november :	N6FaP>Q
november and	N8J_L4Y
november at	<:FHGVf
november en	_D?JZMA
november so	IDLaAGG
november to	@UL_DEB
november und	e@6B;K[
november ¤	n@J2>X?
november ⏎	TaM8N2I
novembre	a97Q_?F
novembre .	[Z<VKE0
novembre :	LGR9]FC
novembre e	UB;HYLY
novembre et	PFD=KHa
novembre ¤	TARVEA>
noviembre	g,6B[=S
noviembre .	U>F@CG^
noviembre de	bBH=FFT
noviembre y	]G5E]L<
novità	K@cMEMI
now	FN;6]bP
now %	9_YABBR
now .	[Z1AQC@
now :	8VB:kH;
now and	ARIKGaO
now clos	9CY=hG<
now due	fEL9CIL
now have	HCJ9ZQ[
now runs	GQCK9Ka
now ¤	=^=0Nc:
now ⏎	bEK;BHV
nowak	TMJ:]HS
noël	DJPaYE9
nr	H_NZF1F
nr .	HZMYH1K
ns	9ZV^MF=
ns .	?FUaSMH
nsw	cQPG>JC
nsw ⏎	]XRJ@KB
nu	SXP4H5U
nudge	[UDF@EN
nuestra	XKP[BK6
nuestra consideración	TUJY=L@
nuestro	WMV92B_
nuestro :	QPPL>NX
nueva	K[G=IUT
nuevo	@JVN]U?
nuit	U<bLGLI
nulla	*U>UdTX
nulla .	8YEZVGT
number	DP:E._o
number .	@GRG2gP
number :	0]C:9Cu
number and	MY@;8WM
number by	bV?GC?B
number of	ZfHX6B.
number on	aGBa5U*
number ⏎	^IGH.>c
numero	UNU7PBC
numero verde	P;[DTKB
numéro	HYG@LFW
nun	cA?7^?3
nuova	8h@YNE1
nuove	M6eGMI>
nuovi	=6[F]IW
nur	9UQ.;v-
nur bis	8LM@8]P
nur für	A>9U[a?
nur noch	7eJ@<VC
nur zum	_@ZM?NA
nurs	ijG?-B,
nurse	3RIL?Ab
nursery	GY9+_5Q
nursery ⏎	@P=6[<a
nutzungsrecht	=UG>YLO
nutzungsrecht an	@KLCZMS
nwosu	[=D9SOV
nwosu ⏎	U@E:VC]
nº	MOO;OCZ
nächste	-]]B;8T
nächste abbuchung	DIdLEMG
nächsten	6MhFUF7
nämlich	ad6C:J3
né	LSJD=@[
née	>;LKUEb
née le	:<OKOEd
nötig	<[7];JW
nötig .	<[7];JW
número	BQL:3dP
número de	VJRG>KY
o	mUP>1BG
o .	e89I?Da
o b	B8KIFLi
o con	eW<I>KD
o en	hZB<:I7
o pec	B?hLDMH
o por	eVPC2H7
oak	n6T?%Ei
ob	P1]A=B^
oben	=JRC[LP
objection	fWJFDK9
objekt	N==?_GL
objekt :	MCABcH9
objet	<RVCaDL
oblig	bO;;BCT
obligation	:HE8HdR
obligation .	6;G@QU^
obligation to	B=PGFg:
obligatoire	KJULZM=
obra	Fa;MWEX
ocho	I>VGEHa
ochoa	a]<K69L
ochoa :	hGK@>G9
oct	JZBFW>I
oct to	TFLU5HY
oct ⏎	^VHEXK1
october	PGLOB&c
october .	F@SWL0[
october and	aCGE9<]
october to	M[FJ];B
october ¤	NCO>^O>
october ⏎	F[<B0<Y
octobre	k;DX5NG
octobre .	YFOKNX>
oder	qTb/"7,
odile	M^HHSJ@
oduya	4VQYFCa
of %	SPZQ(OG
of .	VPCWE7J
of :	[bF9XA0
of a	UV]J:LA
of account	S>S=[LK
of addres	IdIM[M6
of america	McNNMM=
of an	J=VMLN_
of any	HFcF8FO
of assessment	W8FYOIO
of august	TMGY:HU
of birth	;[JB=K_
of busines	bNAQ;A?
of cancellation	YLA@aM8
of charge	<EUYS3[
of commencement	RMLKZO@
of contract	EcINLI?
of court	AFLbALO
of cover	/uB=BF0
of date	0vGIUB%
of days	W<aLQOA
of december	U2;LYMS
of deposit	5DMYE[[
of each	IX==b>F
of employment	E5K=FKm
of eur	b=H;BY3
of expiry	>xGIAH"
of february	XAWaG7I
of fine	_BNFVH?
of grace	gFKE?ME
of india	D=ISQK]
of insurance	KhHAAG6
of interest	3]Z4=F]
of issue	;aO;IGa
of it	[T]M%6F
of its	NQ_J>II
of january	LK?6]7a
of land	H:N^=H[
of march	8_2V[HB
of may	6K9aQ=[
of month	=6aa^I<
of motor	?RH?UHa
of my	V:F<BCe
of november	CQF[W9M
of october	NGYM?Ia
of one	S>UC5j3
of our	<@TVBZX
of payment	CIPUd:=
of port	KBIOaFK
of premium	V]IB?MA
of r	a;:SbO"
of registration	AKLI@Ia
of revenue	FUKW^K2
of rs	d2=Ra.1
of s	ZSOX8@?
of secondary	U8F@=:Z
of service	J7RGaJV
of shar	c<GW;A<
of six	PKPIDa=
of social	<OMe<J8
of st	e;I;N<C
of stay	GmKLKA3
of ten	D8WG^a=
of term	?[aEHD=
of that	aOWSUH+
of them	aCY9NII
of these	BcPPP@4
of this	ING%FYa
of twelve	@WW^FC;
of u	F;kKFL8
of up	HON;PN[
of us	P,ibA3D
of via	^>PFBW=
of which	YXR;FGJ
of work	S1I;T=a
of year	:VE>ZFY
of you	YC^E28a
of your	F;VMhKJ
of ¤	l8E5Ke9
of ⏎	VT<:@PX
off	?AN(Q{A
off .	LaDJMNE
off a	9M@6Bj9
off and	Ne5FK=G
off any	H<aHEa?
off auto	W*fEc81
off by	aDK?XC>
off for	T??M3Wa
off in	H@hI>CM
off on	LED4T^R
off so	JaAa5F<
off the	KPS8]P8
off to	UK=<a6G
off until	VKRLH[:
off your	P/P1XgN
off ⏎	8Q:<VbA
offen	vJ@0JC1
offen .	[QM9TF?
offen :	eIEJDNK
offen sind	dK?JBLD
offen ⏎	iMNF7NN
offence	V]JLM@G
offence .	NfHKDCC
offener	aXLH=L@
offer	F=-K@tD
offer .	<JIZE_9
offer ends	KALNNaJ
offer of	L7JSDCc
offer to	mP81K.M
offer you	Y[C<=8U
offert	9GG=Dj2
offerte	1N>72oN
office	QDO_K1T
office .	SkD??<B
office by	UI_8R2J
office clos	a;Q@NCL
office is	b@RSC@C
office of	REEZN=N
office on	5:Kb^FG
office ⏎	RF:LNFY
officer	@2M@Dj]
official	3OF=_WQ
offline	aa:MUK=
offre	=RE=TdB
oficina	Ai@N1BX
oficina .	?]JYHNB
oficina de	RYHD:LT
oficina o	Z]FFFJ:
often	Q>aA[F=
og	N95aDF_
og link	J?9PPJa
oggetto	;ZKPYOJ
oggetto :	AZKRXP>
ogunleye	<MI[CUP
oh	LOJ;H9c
oh ⏎	O:RIVKa
ohne	aiF3,MD
ohne abzug	rEK96;@
ohne kündigung	N4jI>K9
ohne unterschrift	N?[IMMX
ohne weitere	jH>J=NJ
oil	C9C6gQK
ok	X:CYRDF
okafor	CGJ1Y>e
okafor ⏎	BHE9aBa
okonjo	7aAIZB;
okonjo ⏎	<eGNKE<
okoro	<aHF<AS
oktober	MA=bRND
ola	PHGA<Ee
old	8R9YLDX
old .	FNaLJX8
old card	O0IG?Fp
old one	8?JaS8_
oliver	9?IZ7Fg
olmo	=P;VO@d
olmo ⏎	H@C[IEY
oltre	aCUPNE.
oltre il	OM[TLF8
oluwaseun	R7@<UK_
om	IBW@DF^
om de	S>>AbH:
om te	SMTGXI;
om u	[A=W>KR
om uur	JaFP/=a
ombudsman	W7R_PI4
ombudsman .	aBQNHOI
omschrijv	=SVSYLA
on	HW>TVJR
on .	?PKPeA>
on :	4SDSaJT
on ?	YKWMGK?
on a	F]NH:FU
on account	i=EE5AY
on after	O_M@S@7
on all	7;KP?i>
on an	R[YLJM<
on and	L?LQD7d
on any	EWIBBa?
on anyth	P5DW=XW
on apr	8UM_PJG
on april	+YJbHOJ
on as	_92UYGK
on august	1aKTVBD
on by	I7CKRB_
on dec	HI6N^"T
on december	T4Ec[&M
on est	]>LTDK@
on feb	MU?9GRX
on february	PcI@J=S
on file	@X_C3BX
on for	E<wAX5"
on friday	@V^[W=*
on from	M7BEF[d
on hold	65B83dc
on it	I^75PPL
on its	%IalY/"
on jan	TVAaPE2
on january	BQ/Pc?Z
on july	Q;Y^I;O
on june	N^U<0RI
on last	aBYBCMD
on late	ZKLP?KE
on loan	3ZS::Ga
on mar	YKR6O9S
on march	CZU@RAK
on may	"TX<_CU
on monday	S8ZAW>P
on my	_]EJ=C9
on ne	M]HD=DX
on new	WZBHIU9
on nov	LM8[IDU
on november	UNAaADA
on october	ZEJR>6[
on or	R=Qm2@I
on our	TKD,[NM
on sale	ZQH53a5
on sat	A3Rd83W
on saturday	9Cae/PI
on sept	OM8DaEW
on september	NV_<0<T
on st	NOZZW=)
on sunday	c8N92I[
on th	7]ZaYI:
on that	NYYW?C9
on the	cO?@Q8S
on this	7j6:V:*
on thur	M@M7LGc
on thursday	Q;[WN3U
on time	TAJQ@G]
on to	Eb?ZV=9
on top	_>Ra8M;
on tuesday	QCO^@4S
on until	GGXCcK4
on us	'+EGVz2
on vous	ESO_.RR
on with	]9<F7Ef
on work	>UF>XAT
on your	Te4_L=+
on ¤	J?^E]HA
on ⏎	Y.EW=6f
once	X[fJH<(
once .	6QOgNE:
once ?	gFIGIOC
once a	SS?;VDR
once it	dZHE=E7
once the	N[]B)YD
onder	d8a<JD9
onder vermeld	fIJ@?FH
onderwerp	NP[CQB2
onderwerp :	QSXDND6
one	bQS1F]<
one .	NCaKV?M
one :	OaBECGL
one ?	D?4B:Fh
one and	IdF>E]4
one by	TFFY?EO
one come	GST?:Aa
one day	UNQH?]A
one free	JNJJ^P:
one from	>_WDQEE
one go	fGMAPH9
one half	UUTIJR<
one in	XcSF@D3
one is	POD^;=H
one month	Y7KJGL[
one of	VWEZ8]0
one on	D6G;f;U
one week	V?MKHN^
one year	<MiKSW"
one ⏎	X5D;P_H
one's	U@L5[:Y
ones	Cj5*ZM>
online	Z[H8:SK
online .	^b?84HM
online at	MfKKFL?
online by	a5S<:WS
online from	LAJ_GS;
online or	JjFAADF
only	8TB46xP
only .	>4V)Eha
only if	aKF?W<N
only need	4FH>@gY
only the	L:ID[I]
only until	>aDHETI
only ¤	6EI7:q2
only ⏎	:E>8]UU
ons	@IRHO@d
ons .	IOUA<C[
ons binnen	O?OY?[D
ons dan	N^NKEK@
ons een	G7XH^KB
ons kantoor	aEJJ?LT
ons niet	HDW[JK<
ont	2DZUCS]
ontario	V^KP@E6
ontvangen	9O:GqPL
ontvangen .	TW6F]IG
ontvangen op	5GA?nIE
ontvangt	D?T^PH>
onze reken	aME?SLI
ook	cUHOH@@
ook .	S[EH<CT
ook als	AMeIHK<
ook niet	O_6H^J>
ook voor	RX8ENKX
oost	W<]V8A>
oost ⏎	XBJV8AC
op	=GJ^M:a
op ?	E[F[HJ>
op de	VNPLU:E
op december	>L6Em;W
op donderdag	S9IF>Fc
op een	:CTaAZ<
op en	PaIG@IS
op februari	HXTZB2I
op het	aMMELF?
op januari	OJJST5T
op je	D?Yb>IB
op juli	M>LKOM]
op maandag	V?WJCMR
op maart	5aNSB9Z
op met	UaBIUM?
op onze	WN>;VXL
op proef	B[RKHI>
op te	RMa@<I:
op tijd	Me2DaF9
op uw	6MCkMC1
op vrijdag	ZYOE<GD
op woensdag	ORP>:CZ
op zaterdag	5OLW9ZZ
op zondag	7CYLSMX
op ⏎	Z8]4F>T
open	YFR/1ZZ
open .	oHX>>6.
open :	MB7KTEa
open again	NOTC8=_
open balance	@MC:@=i
open day	ZT_?B8C
open for	dUEI=F>
open on	OCS;NWQ
open the	Te;D:V/
open ⏎	dNT@;NA
openstaand	6NLBkMK
operation	VWQ@;BT
opgezegd	@5RIcE6
ophalen	2YNEPEW
opnieuw	WIg>5H3
oponerse a	CIbOLOM
opposer	O8iMEM<
oppure	pW5F9JG
opt	I4QM3aW
opt out	J5Q;4aX
optical	AOCa=G]
optician	;WR7cPE
option	hHMU>CA
opzegg	=&[>gDA
opzeggen	aPZ=FA&
opzeggen doet	OCaNDNI
opzeggen kan	_(cDAG6
opzegt	C3PAMD]
opzegt .	C9ECSFc
opzegtermijn	QYYK??#
opzegtermijn .	YTOIJI:
opzegtermijn van	W?aKGLB
or	p[K="SK
or a	PWNRY8C
or about	:8Db=@b
or after	.?TQ9Xg
or ask	dIHEFKA
or at	R_F=QS.
or before	hEOj"/*
or by	W1T]1=S
or call	M^YE=@D
or cancel	[^:JXJ7
or card	a4@C9TV
or in	R^VG=D>
or it	R/T/1aa
or january	;<EACNj
or just	E<S?dEO
or km	7D@BT>d
or leave	C=UF9L^
or more	;F]GEaE
or no	bGVAD@M
or on	UWJG>>S
or online	NgBJDL7
or pay	kKJKAH>
or ring	YEW;<ZL
or send	^9DCDJ_
or the	aJHI>[9
or through	fHSE=IC
or transfer	kGI@H=A
or we	bQDA;;U
or you	O[JKYL4
or you'll	=jUF=?6
or your	c[V2%a(
or ¤	W7@WFa3
ora	3BUMO^U
orario	>BjL?NE
orchard	M7<*UaV
orden	C[?NTGD
order	D4<HalE
order .	B?K>N]Z
order :	OXGXH7G
order a	QgE<9S5
order by	5T=6>m9
order date	VBF>_<A
order for	DIJ?e>>
order from	;>JcD[<
order on	];J<>@]
order or	gIMM=JE
order plac	=HEGFe@
order that	]?I:;D[
order to	>BJ]c?7
order total	WEL<O<Z
order ¤	XJM;NTB
order ⏎	]6FKa8C
ordinaria	H?LW]IK
ordinary	M/Fi1UQ
ordnungsamt	F?E8c=T
ore	OTKZF;L
ore .	PVUK@LC
ore :	M_ME>G<
ore del	DSTI?Na
original	2UGGa;S
original ⏎	NLPG^J7
orla	MTU<:QS
ornella	P=UBaE<
orthodontic	[>J;[F0
orthodontic ⏎	_>K=TG1
orthopedic	^EPT>M;
os	89ca>K@
osei	IP5VE>[
osei ⏎	HQ9ZHDQ
ostheim	R>EVM::
ostheim ⏎	R>EVM::
other	lSTB6F;
other .	bYFD@HB
other half	h?KM@E@
other ¤	i5DLK3M
otherwise	m:w)%61
otherwise .	^9h@;A5
otherwise the	aAR>=TS
otherwise we'll	TaNB?>9
otra	DPOPM@X
otro	<>{>9JG
otro año	K;kH?K>
otro mese	P?_JBKC
otro seis	?IbLGHA
ottobre	[2MSSIO
ou	~JY."BF
ou en	pCC<5E?
ou par	_SM92BV
ou virement	jIBK8LJ
oude	IPDC;^Z
ouder	aCHA8EX
ouder ⏎	a<OD;GW
oui	YP?LQaD
our	EK<L>{D
our account	w<C)QA/
our agent	=JH;Cf@
our bank	^@G>Fa>
our client	nI>3NCC
our fees	=CEVLHc
our first	?P]NG[;
our office	I[QZOG:
our property	UNUJ@LV
our ref	VPK@^IJ
our standard	JgEDE@<
our team	Y5Ea7@V
our term	b2_>/:]
our van	ABIZE^;
our warehouse	:DKk7?B
our website	W<DFUIZ
our year	9FYNaI6
our ¤	W;IB=b?
ours	NVKFQZ:
out .	CSUIU5R
out :	F<DU:Ld
out ?	]DZL=CR
out and	aUCJ5Z8
out at	G4M_P7R
out by	8aGTR2P
out for	QRDaOB2
out in	8CMCMVe
out of	.OHAx4R
out on	VT@QS@@
out or	>T]MFT@
out the	>3V:_Ke
out to	YSPR;HM
out your	L;KUFEY
out ¤	MDN@9aU
out ⏎	]<D@<?_
outpatient	@=HKHLi
outside	d+=0=^U
outstand	T&CaZS"
outstand .	XHKFZM>
outstand :	:HN]ZKD
outstand ¤	_JN=PFB
ouvert	J6Q[M_4
ouvrabl	P:ZJUKF
oven	=a^V<M:
over	FaHIMWB
over .	;r8UDE9
over and	I9AJEVb
over christma	]?T<9C[
over for	49b^c@1
over from	OOQ:ZCM
over on	HbE7SC@
over s	?=JR@_P
over so	=aFHFJU
over te	eEE?EGU
over the	V<a>H:X
over to	dES>L@M
over ¤	C2E5^h4
overdraft	ZNWQ0BN
overdue	^IS2R<K
overleaf	dKWK6DH
overmaken	x>787?;
overmaken ?	fDBGCHF
overpaid	9:Caa@5
overstappen	RGRKXM@
overtime	I<Fa>DO
owe	b7@VXH7
owe by	cMMB?ME
owe noth	B>IBaLR
owe us	KAISWZ<
owe you	'CIx,AL
owe ¤	tBE%R@.
owe ⏎	UGK@ULP
owed	J1NOa6T
owed .	<KMDgJ@
owing	M?E4j@D
owing .	<UM@iH8
owing ¤	pJLH6M>
own	BeT;;WJ
owner	VRDCb9<
owner :	;ePV*CT
owner has	@GAKWLZ
owner name	G^LFVN>
owner of	FIN;bDO
owner ⏎	_<P:TDQ
oyelaran	WX<QSB>
oyelaran ⏎	SZ=QVD=
p	F[IG?P]
p .	>SFPNG^
p a	LiQ1OK/
p m	ZNN;>7[
p o	Y3?QDFa
p s	VH]Q<G>
pa	NA?9aFZ
pacht	dCB=T?@
paciente	Z>C<NFW
paciente :	V?EAPFW
pack	VVK&QMF
package	=aU2^[,
pads	DAGAd?P
pads ¤	DFN;[EW
paga	U?2KJaa
paga a	N@KF?Ja
pagada	;Q?BjHD
pagado	R4<3^EK
pagamento	T@FYR<6
pagamento :	eT>FCKF
pagan	aNKIDM@
pagando	cFACGTC
pagano	T:ZJUJF
pagar	xM2;4BL
pagar en	gIDJ@LG
pagar ¤	eGQF<KF
pagare	S3P3U?]
pagare entro	Y@WEPJA
pagata	S54=ZH]
pagato	H=DEeQD
pagato il	1NREfJD
page	OKB00;q
page .	]RK>MHN
page of	NWGC?La
page ⏎	WQIE=KW
paghi	oX<=0@9
pago	^*DTU?E
pago :	M:RTOGR
pago de	_I@EUKG
pago ⏎	fI@LDOH
pagopa	pB<=7J<
pague	r<08HO1
pague en	OFHFYV@
pagó	aGKIJKB
paid	J>@Xs-D
paid .	T?P?F?]
paid :	ZJLNTI<
paid at	r:I9CA4
paid by	P:;HjE9
paid december	iJJL>I:
paid for	TP>CU1S
paid in	MH;GVIW
paid into	ACIj<L>
paid it	YXKNOK;
paid january	2fHY^D1
paid no	dIJGHLG
paid on	G(Ifa7C
paid out	IBXb8I@
paid plan	WAcF8JG
paid r	f<I7NE5
paid thank	gNOB8NR
paid the	X8IDaG8
paid to	KGKaQA8
paid too	9LNb9LU
paid up	0c9H[/G
paid with	,8UZr>.
paid within	LDVQ9C]
paid you	S<A^B=I
paid ¤	];>KH2Y
paid ⏎	?S>PT,]
paiement	JBJZJa,
paiement :	hGME=K@
paiement par	^D[H<LJ
paiement ⏎	:DX[YAC
pain	DJREEKa
paint	<6HPQTa
pair	1XCVOSO
pair of	CaLDSW=
paket	8?VQ>f<
pakket	LQOI<YR
palermo	K>]JEJX
palermo ⏎	O?WLHKY
palestra	Z?>AXFW
pan	PJVHB?Z
panadería	X<WHVL=
panda	YM<;]D9
panel	7hPUGU+
papadaki	@RJ;_BR
papel	]7R=:;X
paper	KFA#VCh
paperwork	?FdLKMS
papier	67V@O[_
par	9OVRWMJ
par .	=R;a^E>
par carte	[AMAWG>
par chèque	^R98UEA
par courrier	>KNZRCT
par la	E1VPB8d
par le	EZTHDI?
par lettre	K3mMNM@
par mois	3V[IISD
par téléphone	Y=eM@?D
par virement	G;;bU<>
par écrit	J@cDTK9
para	ZXV4AW:
para el	bKCANR;
para la	7TZADG[
para no	d>QK?NI
para que	YG[F/KU
para ti	DcEMDKC
parade	N?G<@<h
paragraph	GHQ_FI>
paramaribo	f;@GBFT
parce	N;YDQVA
parcel	C-REWV^
parcel ⏎	XKFVTD1
parcela	cKPB7HP
parcela :	dLLB7HP
parcheggio	aV<EGD8
parent	d88:a)U
parent :	[<BFZHN
parent and	dJMMIN@
parent de	J@RAcD8
parent even	N;HFE?c
parent of	W7X;WEN
parent ⏎	T/=:[9Z
pargeter	?aWPII<
parish	aHYI-ML
park	>dE5cK;
park appeal	BLNIaND
park charge	RAH:a<=
park in	[EKKH[=
park office	PFWAYJ<
park on	[6DFB>f
park permit	>Y<DVCY
park servic	>IHQ;Kc
park ⏎	U[O=Y::
parle	S?GUWIC
parque	>?H=BcP
parrocchia	T@CH^H?
part	Z>ST=>[
part .	D^OIY<C
part of	X6QY?;T
part ¤	fJL=KHE
part ⏎	IJOIK>b
parte	DM[FZ>B
partie	LKU[OB9
partir de	SDM>XTK
partire	@bHMHNE
partire dal	@bHMHNE
partner	K=OXA?a
partner ⏎	^GA=@CY
party	hJa/<3?
party give	HAcOMM8
parvenir	d1a?2P5
parvenu	BFCFeMF
parviendra	P@BUPKY
parzelle	aDC?UBB
pas	[DL@PCT
pas .	N_JP6BP
pas besoin	ZPOV@K=
pas de	[ZL5IS/
pas les	dX>IDCD
pas reconduit	Dq3KBM9
pas votre	7]XGPJD
pas vous	KYaGEI>
pas à	F=KB^JV
pasa	Y<a9OEG
pasa de	D>bE[LJ
pasado	[O:OJFV
pasar	kNEF9MB
pasaremo	1SODhI;
pasará	UHKL@N[
pasfoto	HaFLJLB
pasje	JV:KYKR
paso	c9QQ?H;
pass	5sMGAM8
pass .	VFaZ7E8
pass is	6OY?1UW
pass on	HaHTB@:
pass to	Z]A8QW1
pass ⏎	<o?A;8E
passa	jR6X%Q1
passe	=eJ3P5S
passen	R@[IAMS
passenger	E;<[2.m
passenger :	Y7IDE?]
passeport	EgGJGI7
passer	c@H@NQ<
passera	F<PMGLa
passez	YaKH?F;
passport	Lg>F;3R
passport ⏎	?jKJSJ3
passt	;MZKEHY
passé	IUV@QTC
passé ce	ONW=BUQ
passé cette	TYVA6DH
passé le	BbDJLLH
past	PrDO"?C
past due	tQB8,DE
pat	;2_?RP^
patente	Qa<A:JO
path	QAT>8>c
patience	:PUB=cV
patient	R@9CP=d
patient :	DT@;N?b
patient name	=HNL;Nf
patient ⏎	AOJW;D^
patio	V=TD;]W
patiënt	aJGW<MI
patiënt :	aJGW<MI
patrol	=[GEC:[
patron	NBXBbE1
pauline	ORTQMF@
pause	X0k=8;S
pavilion	FDMTBLb
paw	@YZHCF@
paws	TQK3aA9
pay	c;>XOX6
pay .	2T;R]2[
pay :	a@LEPCR
pay a	AWYJVJ>
pay as	YOO@AJ]
pay at	y;H9>T*
pay before	ONA3He1
pay by	~;C#J:"
pay date	5?Hc@EO
pay for	-YF=0bV
pay in	[@EJ6YS
pay it	f:CW?@I
pay no	aJNE@X>
pay noth	L6TD<c:
pay on	^.QD_:@
pay online	}9I75B3
pay period	;FJhEI9
pay r	>AKaYB>
pay slip	ANOcAJJ
pay the	JT;N[W6
pay this	cFJ?GEF
pay to	H>L^4DX
pay until	9=HQZaH
pay within	a6FU+@X
pay you	"HDl[YI
pay your	;m>7><6
pay ¤	c7IGMHK
pay ⏎	2.M_aUL
payable	AHDrP/B
payable .	8DMVcCI
payable :	[TMS?NE
payable at	RGKA^F7
payable by	JRB1a=V
payable en	hIJ?=JJ
payable in	^ZMK0=C
payable on	YQBS%9X
payable to	%9Hw3<V
payable within	OGaVGL:
payable ¤	O_I:UF.
paybill	hHLF;CE
paye	=>Gd=GU
paye ⏎	BFKcEJB
payer	^D+%S6_
payer :	8IL:[Id
payer ¤	oJCC8JB
payer ⏎	_AC;FGZ
payez	R7M=Fb6
payg	DJML=Ia
paying	RR8=]W?
paying the	aTLCFGF
payment	c,9_dC)
payment .	N6=Jg9N
payment :	YFNI]=,
payment at	BGSbGK@
payment by	UZE1M:R
payment can	bHLZ;M>
payment date	8INm4K;
payment due	r/GU88"
payment for	rSV->@/
payment is	6JD]YeH
payment method	YX?NEC>
payment must	iLKC9KB
payment of	R<8EQUY
payment on	^<FRUF0
payment plan	i>>/TF/
payment receiv	R=D>aG4
payment schedule	Q7CaHDO
payment term	iIN?>GI
payment thank	^LIE6NV
payment to	3SBnG;3
payment was	e7B<FZ@
payment will	,OFb]F2
payment ¤	R@=C[6X
payment ⏎	OPH^:6N
paynow	O<JZZ81
payout	0=Ku1:4
paypal	3[GVe:8
paypal on	5^JWa:;
paypoint	x;FC/E;
payroll	BB=cR=M
pays	5SHbQTE
payslip	)MA|68"
payslip ⏎	5>En7F8
payé	I57Ya5J
payée	]CYI=LO
paz	UCVA>KW
pc	;a>@UT@
peak	9fFK<BR
pec	COgDAT5
pecan	cXG?=7C
pedido	;MEBNIc
pedir	?gH>8IQ
pedrazzini	W8dJ@MH
pedrazzini ⏎	O:fKDNJ
peel	>TB?B^S
peeter	K=V>F]@
pelican	]=H:^G;
pemberton	JY[C@HN
pen	HEHKDaP
pena	Y:^LCMG
penalti	V^IARG6
penalty	jBC2WDA
penalty .	>SBE>_S
penalty charge	iUFDE?E
penalty is	ZELAVC?
penalty of	v6F=:=;
penalty ¤	^CJ;JFO
penalty ⏎	_ELSB>G
pencill	ZLO@;:Y
pencill in	cSGFFBD
pendant	[QXT??8
pendient	fF?DLI=
pendiente	M?E5bG/
penhallow	5aB^GWT
pennine	CO>A]SQ
penningmeester	Y?NCNX<
penny	SaMFD;;
pensez	SfH?9EE
pensez à	Z_<B@JK
pension	/"8s)Ak
pension ⏎	1:EcH@U
pensioner	G4DaSUF
pensionskasse	O@L]>IG
people	AOUX3aF
people in	A=G?IcK
per	JG^JRV:
per .	@FdLUNG
per altri	/WfC:B6
per brief	<9pMFMF
per day	aSGC;HD
per e	OAcLDNH
per favore	VD^J:?X
per giorni	XYPI;IG
per i	9YJHVY?
per il	TAT9V>N
per iscritto	U[OG@J:
per januari	S@OHDIZ
per kwh	SdFB7V7
per la	I;P:a@W
per lastschrift	2858qA9
per le	Q=RJBXR
per maand	/YQZ:?a
per mesi	P>^JAWI
per non	MP[JCG@
per person	<<WGIh6
per share	DAGeCE=
per tutti	O=^MEMB
per un	<OgDBS2
per week	AXB:@Ib
perché	_a@2N6A
perché il	a;KDWE<
perde	>^YI<K>
perderá	_f<D;K2
pereira	Q9Cc<DJ
performance	AIGHFAb
period	7n[N(CY
period .	BSMQ;GZ
period december	<UVL9Ia
period from	BgGADGB
period of	<k[IEX"
period to	GARL<@d
period ⏎	U[DM9AK
periode	GI^a:A2
periodo	Q,YRY@K
periodo :	=7OaRGS
periodo de	EGOIaNB
permanent	:KDX5[[
permi	HdMHFW5
permission	UiC@9AA
permit	NbC7=1J
permit no	AZQMKK9
permit zone	DdJGUC;
permit ⏎	7uBF@D*
permitt	F=Y1[6_
permitt .	?VK<dC=
pero	aTFCL?E
person	@PLBGiI
person .	MWW>EUH
person discount	IDMJaID
persona	IURG?JU
personal	KR95JaZ
personal loan	DCG6^9b
personalauswei	Cl@LDK5
personen	<^T@6Z=
personnel	DXYYKN;
pervenire	AEcNHOJ
perçu	UN=c4F?
período de	NW5KSM[
pesa	P;Eca;.
pet	IS/.fOH
pet insurance	:^<KOLX
pet plan	NRB=ZES
pete	2ESbBGY
peter	1FADV?f
petersen	AVD?[OR
petersen ⏎	?PFKUXS
petersham	[OB=MDR
petersham property	_SD@QGE
petición	T;FKYNa
petit	RHX:UOB
petit rappel	^@aDFJA
petite	]QVF@E<
pets	SKI@H[N
peu	N@aKMHL
peut	QV[GEL0
peut être	ZRTI6R:
peux	l?CE<?@
peña	IFF[T?L
ph	H<JLILb
pharmacy	D]>7M5Z
pharmacy ⏎	AFD=S=c
philippa	AaC?[U8
phon	R7L@RBa
phone	QEOT3VS
phone .	WKQWN7J
phone call	G4W@aFV
phone on	ZLOQ;Y:
phone or	V?[E?CW
phone us	?@Qc=JR
photo	PW>H2L^
photo id	Y7IS?<^
photocard	>jHFTB1
photograph	IYB7I>[
physio	IP:Z<@^
physiotherapy	f;V79?Q
physiotherapy ⏎	g=V8<@L
piano	ecE'/6Q
pick	;JLgK>Q
pick a	:dQAAQ:
pick up	B'CjH6[
pickle	JPB;^AS
pickup	?DZFYUL
picture	P=C[LNQ
pida	MaIIEM=
pide	<^KJC_=
piec	[XTD>DB
pierde	J[G;]J<
pike	]RH=TEB
pike ⏎	LWLJZL?
pilar	ADbNUOE
pillow	PCLJHaB
pin	BR>YKVK
pina	l.GAP?1
pine	EQDO:XW
pink	aUEMB?E
pipe	K0>TP4i
piso	_RBGVC.
piso .	b>MR8H?
pitch	YXWU7K(
pizza	<9C=Tj7
pièc	LQWGZC8
più	Q^JKM@J
più .	>[TG@LM
più tardi	?9cVLK@
pl	JLRE?Ga
plaat	MROJ<J[
plac	LTPM1h.
place	P]?C;?_
place .	HXHSL8U
place at	OCKC@Ca
place in	Ob>=8:L
place of	:QEECT^
place on	_D<;3XP
plan	ZQN8Q>R
plan .	eBCHAFZ
plan :	iI=1TKH
plan and	CLXH?YQ
plan before	NV<CBH_
plan by	YRYA<A7
plan de	W9HBYLS
plan for	RPE;WBT
plan is	OC[@^X1
plan no	AZVK;HP
plan on	;ZVIAAU
plan renew	Q3X<MGT
plan will	ZW5C]I7
plan ¤	^[O8I=0
plann	";7*a&~
plann for	;3C>f9b
plant	TXT6ZO*
planta	;_MIGGF
plate	aW:QG0G
plate :	HbJLCLA
plateau	_a?G@IA
platz	WZ]>4=*
play	@fV;T2I
playhouse	FXJ@Ua;
plaza	[LL.ATR
plazo	TFX8WKE
plc	6eHZKEN
plc ⏎	8dHSREL
pleas	JUMXB;P
pleas to	JUMXB;P
please	[PJ?F<[
please !	S;Q8<Ca
please .	bF@/@5W
please accept	5a?d<D4
please apply	?gHKGH6
please be	<ISHCLc
please by	VDaK;JB
please call	EGBJFIf
please check	H;V8VLZ
please clear	D^P<9FW
please collect	M?GI?Dd
please disregard	>IM>jK=
please do	:9[L]C^
please don't	J@VU_CC
please hand	cYGBBH@
please ignore	6@HWjM8
please leave	^PDE7IV
please let	dIS/7GX
please make	SLOIYK>
please pay	mY?.J3*
please remit	hLN@AKF
please return	O>Z5>@W
please send	]EKUFX<
please settle	sB@G7H8
please sign	8VI?AE_
please take	A_Fa=CF
please tell	8Q^W@GK
pleasure	4K@<TBh
pleasure to	>TJAAJa
pledg	f9E6]74
plein	Ya;FQI@
plek	JfFEAE=
plinara	dMODBOB
plinara ⏎	dMODBOB
pln	a=HAPK8
pln ⏎	a=HAPK8
plot	]GI%Q)[
plot b	ba4=P<7
plot ⏎	K<aGUGH
pls	zF6)32G
plumb	P]MCWD;
plumber	]4V=@FQ
plus	QVZR5P<
plus .	WRTH@J@
plus de	TVKEKV:
plus rien	;S08gTT
plus tard	RQVQ6JA
plus tax	aOOBAF>
plus vat	bBRDGFI
plus ¤	XJRT:U<
plus ⏎	DcDE?VA
plätze	>dRGGE6
pm	H/A/MGs
pm .	O&J0YU]
pm and	?aWJFEG
pm on	SNJD'Mg
pm to	c=ICE@N
pm ⏎	B<?E[E_
po	HPL@BT_
po box	EW@CKXZ
pocket	_SE@?AQ
podremo	E9E>=?f
podrá	RUJA]A/
poi	^QV0O45
poi il	GQOJ@La
poi la	ZWOF:H;
poi si	J0gFTK@
poi va	TCaJDK=
point	IPQ<I^L
point .	JaRAC@<
poli	ZJZ369Z
police	MKR:aJI
policy	[ZT@L7:
policy .	NWLU@BL
policy by	aCVJEJC
policy expir	QQ[LJK?
policy expiry	f:NKENK
policy hp	Fn3JFKD
policy no	TQQOYI/
policy number	@g59FHW
policy period	KcVD@K3
policy renew	kBQ=HI)
policy schedule	:oK>:K:
policy which	D^?WUNG
policy will	ZFa6EDA
policy ⏎	dK:SF?/
policyholder	Ga=JTCI
policía	aLAD;LY
polisblad	<cHHAGE
polizza	]<^7IAB
polizza infortuni	M6ULYM?
poll	9DIa=Jf
poot	VSWBBF?
pop	bEaT:7J
pop in	U<aXFFS
pop it	pOC;9;6
popcorn	:[VD=a9
por bizum	d7?T<FB
por carta	RNWG?MO
por el	[=S3aF2
por escrito	a4TCLHL
por favor	[EJ=IIW
por la	NVRO1UL
por lo	E:L^KKU
por mese	a3fJ:IA
por otro	O7jG9K?
por su	IW=<D[a
por teléfono	BSVVOI<
por transferencia	a?6TLG?
por un	HNhNIE%
por ¤	<RdKELH
porcelain	F=IKZJY
porch	eTG;GDL
porfa	i;I>:IC
porque	J]RA7GM
port	BE59_XU
port .	?NULAJ]
porta	YaFA5EN
portal	ILa:3B]
portal .	a@WA;JR
portal by	<PSJMN]
porte	KAM]8EW
porti	PbFI@M?
portion	aHLMOI6
porto	RJID=@_
portrait	OBG;XRR
pos	a=IHTKE
pose	h@D<;TA
position	>0UE>Fl
possession	AuFD=C.
possibilité	G>eOMOL
possible	VRJB:NW
posso	]CUM@MJ
possono	TBaLAME
post	9D>aaYP
post .	>#VR_;e
post by	GKWd=I:
post it	;:KCZCc
post office	Sa<X18S
post ⏎	[WIKSM<
posta	c5NDJJX
postage	:DFWSc9
postal	@HXaCJT
postbu	@LOQ]XE
poste	aOSI:LH
postma	SS7QPCZ
postma ⏎	ZT;R9C[
postmark	o>H:<FA
posto	JSGAe?8
posto barca	9^MIDF;
posé	b?O>HHA
pot	NJN,VL[
potato	J@F@RYR
potrà	]_9KAMB
pots	TJA>7Ma
pottery	BeLMT)P
pound	a;<@N^;
pound .	bLJLLO=
pour douze	;W^MIK=
pour la	XSMSDK=
pour le	]>BMA;_
pour les	PHTA>SY
pour mois	:W^EHJ?
pour ne	S[VA8F5
pour nous	[?OJTGE
pour toute	<S8D?i8
pour troi	Q;MWYDA
pour un	J"eBYGU
pour une	GM^E;SM
pour votre	@BhJELE
pour vous	aHV3KT9
pour ¤	:;]LUWA
pourra	Vb?BAC;
pourrez	SZ:V=a?
poursuit	U?_NINK
pouvez	M?O=D5c
pouvez contester	[FDSTJ<
power ⏎	G:?DaVV
pp	M9NAIaP
pr	VJOG;GX
practical	>ODBFBd
practice	bXK5L<A
practis	AjJI@G5
prairie	FbDbI96
pratica	PM>aMX?
praxi	A=?=WBd
pre	9LJ;NeD
preaviso	NRXJ=FH
preavviso .	F]GD4GT
preavviso di	VI_K?MA
precio	EK]E9ZD
prefer	b=K<EAZ
preferisce	GMVG:KZ
prefiere	EHaV>K@
prega	V<RZEME
prega di	V<RZEME
preghiamo	aQQF?JC
preghiamo di	aRJFDKD
pregunta	G7BIZK_
prei	3=N6CfT
prei .	AY=HEaU
preisgarantie	C_[?QA0
preisgarantie bis	LaaFEC6
premie	GMT>YBO
premier	R=MVMVA
premio	ANMW:bJ
premis	>dU8JCK
premis :	PbFC<JK
premium	QiF?D6G
premium :	QLWPVJ4
premium for	FX?WZI8
premium is	gA9?OJ9
premium notice	fALLFNH
premium of	o-3OJBP
premium ¤	^]FL%A>
premium ⏎	FVT;HHT
première	Ja2KYWS
prend	CfJ<L@?
prend fin	Gk?F:E7
prendra	Ab=GQGB
prepaid	#o?LT(J
prepar	[PZ:5NN
prepayment	dBB?Y<J
pres	P:=c=>H
prescrib	?5C@:@h
prescription	<a43E.X
prescription for	@kDHCB3
presence	8;NDEDk
presence of	=?PIIJe
present	ON;NMQN
present .	<JFAZHX
present cover	NTHIEa:
presenta	OM;X_L=
presentar	XH7HPL]
presentare	F>BaAM[
presente .	jGDI<LI
president	HCN<Pa>
president day	GJQ>@a=
presidente	cG?EGGV
pressure	5:E;ZCj
prestation	OP;aJG6
prestito	N?[FCIY
prevail	>aUFEG9
preventivo	FV754h8
previa	S_QECJ9
previo	YFZM?NJ
previou	l7EL9FZ
previou balance	dKKAHM5
previou read	kKNJ@N;
previsto	NaDEJKQ
prezzo	>OY@IWS
pric	.FM:@iM
pric .	CV8EK8e
pric are	R>[ONYB
price	(:FA7~M
price .	:hD@9](
price :	X49CFRd
price for	HP8>T_6
price is	B2GZjQI
price of	B=ZJ8n)
price until	?;QLWaA
price ¤	N.aR"Df
price ⏎	:GU<WWT
prij	3NU6;e9
prij .	@KbJDFA
prima	N;aHFPJ
prima .	_9>UN=[
prima che	ZHMEVC:
prima del	9;YEBYY
prima della	CHeIPJB
primary	T6?-Y5d
primary school	A9H9eFZ
primary ⏎	S:JFQBY
primavera	0MeE9FS
prime	F2JbK9T
primer	P5aUGIL
primera	R1UC9f7
primo	JHQA<W[
principal	UNV+S:P
principal and	TaS=>D=
print	:FW@EGj
print .	?E]IHXO
print on	UIB<NDX
print ⏎	Q9[JQLW
printemp	IWSE=BV
prion	mDLC6JF
prion de	pEBC6JG
prior	_2dB9@Q
prior to	Y7fH>C@
prise	CaBGJKD
pritchard	;STKDHa
prix	HRU=MWE
priya	FHcXEHL
priya ⏎	E?aYNHI
prize	L*OnCQ4
pro	bRY:EB(
probate	WBOY6BE
problem	97T?Z]S
procedimiento	bDALSN@
proces	eBFT:I9
process	;OHT-Za
prochain	5]JAV2U
prochain prélèvement	=DQKVKY
prochaine	[VL=>@S
procè	BhN:9=3
procè verbal	Dj6>?A4
product	%XXU_?N
product :	=F^H_W:
proef	@^OJGH;
prof	EVGE>:]
prof .	EVGE>:]
professional	aYGH:CL
profile	>J8>^]<
profit	87WY=[^
program	)aFJaIH
program ⏎	E^EVED=
programm	@ROGAHY
programme	36WB;7l
project	@[H;B]L
promemoria	]>aN@LI
promis	bVB;L7@
promise	1gCCZWC
promo	>SPGJ]>
promoción	93Q@Qf:
promotion	@2@@@n:
pronto	@3O=ZRW
proof	CT/HK,e
proof .	TEG?LFa
proof of	3P9UR@b
propane	[CN=OU>
propane ⏎	WFI=SV@
property :	IKPV9Ia
property id	>BIPeJA
property management	G]AG?ZH
property tax	E?Ga[@0
property ¤	AbMLHMB
property ⏎	X@JABMY
propietario	V5N5U@Z
propietario calle	MDG;UFY
propos	JX?A>C_
proprietor	6jQI>EA
propriétaire	ACC?_G^
prorogato	>>nNCN;
prorroga	KNeHGJ>
prorroga por	T>aKQM:
prorrogado	O/aJOLW
prorrogado por	M;gMCNF
prosegue	6AiGTH<
prosser	L^?[QK7
prossima	OI_[/C7
prossimo	USHGWJ?
prossimo addebito	>FJLaMI
protea	FKA=SRZ
protect	FdA3IQD
protect .	aQ7DOB6
protection	3aODNXD
protection is	@]?@:F^
protection juridique	Q@WGVLD
protokoll	KM=C:>a
prova	K]V@9:5
provid .	QXUUZ>+
provident	@JHY<YR
provider	6VAVDB_
provision	f0?DT;M
provisional	]?E?CFY
provvedere	dIALLNK
prueba	E@a?VU2
prämie	>EXaEJE
préavi	@Qe=D=/
préavi de	J5jJ@KB
préfecture	Ca@G@BL
préférez	>LhLBC>
prélevé	0BW3iDU
prélevée	P:Z>ZJB
prélevée le	AGQBaKG
prélèvement	_%X5UMD
prélèvement automatique	JGCFbMI
prélèvement le	Q9iFLJB
prénom	?aSHES8
prépare	HcDNGLA
présentation	?NF@?cI
présentation de	B?GADd>
présente	[=DCQSL
prévenez	BKFE>Ad
prévenez nous	BKFE>Ad
prévoyance	SWEY;XB
prévu	G4Th=@T
prévu le	TFDb6FG
prévue	K[?IQJT
prêt	R?>EC^T
prórroga	GZWIMF5
próxima	N^VCNC*
próxima anualidad	=U[OJOL
próximo	O8aCJIS
próximo recibo	@F_NWOL
prüfen	@QRFCG]
prüfer	Ag=>QI@
ps	M<XYOAM
ps :	HHaECLG
pt	RC]N<WH
pta	/;@3:Yj
pte	RUPWH=I
pte ltd	MTQWL>L
pty	>HRZHYM
pty ltd	>HRZHYM
pu	EXORNX;
public	T[=LPO>
public .	hTE>;A:
public library	K@KTbC3
publish	aJLABCM
puede	bV;J;=[
pues	K@IFaLA
pugh	Y@KGB]K
puis	eHFV>I@
pulizia	^?PHRJ?
pull	TU?RPC:
pump	X?T:=Pa
pump ⏎	B8AS>bS
pune	FMSTT?O
punti	QQ=ZUC:
punto	aFKLINF
puoi	[3JXTF?
pupil	O4N<7Wa
purchas	O[?-R3R
purchas .	HSK:Q<Z
purchase	9WBT7Za
purchase of	c[K9@D9
pure	J2^=VRN
purpose	QaG9?DS
purtroppo	[?KJ<MZ
put it	TDGaT6C
put on	b9>Z.?Z
put right	HdIEF>J
put the	,UbQ?ZL
put you	WBW;8;a
put ¤	Z^F44<A
può	UU9XOMJ
può essere	J>PD^Y7
può recedere	F]KIMI:
på	R_6E]1*
père	K=TDQa=
périod	O?_OJOM
périod de	MAaOLOM
période	L8jSKH6
póliza	Y^FCMJ(
póliza .	bQHC:F@
póliza de	KaHASD9
póliza se	R>VHSKD
público	:ZMaBL9
q	4R8ZO_M
qf	JMQAW>V
qr	p7?=IEM
qr einzahlungsschein	bJBNIOM
qt	K=KHCNb
qty	K0=4.Ln
qu'on	O8fHGEC
quai	FELEaR<
quai des	DA@FdS>
quale	QAUG>M[
qualify	;SATSSO
qualora	LXZI@M?
quand	d0L6E>a
quando	S*BTF]]
quando vuoi	S=6D7b^
quanto	QL6H_X@
quaranta	L[=@XKI
quartal	]B?D8G]
quarter	o"TGRH.
quarter ⏎	U9Z5Z?P
quarterly	DaPPLJD
quarterly ⏎	DX[F<W8
quatre	SRaLAV7
quattro	H^CF=FW
quattro anni	@_LIELE
quay	B_OF^D>
quayside	[6ID5<f
que	HVKWa>:
que a	Z>FJNMS
que abone	YKFM>NX
que de	LG][@MA
que el	KNb:MFH
que figura	^@FI>N]
que hacer	00QhR@R
que je	d>JBMKA
que la	HPZ@TEK
que le	A7ZUV[?
que lo	Y8aE5HS
que no	SOHI^P6
que nos	J>YXOIM
que nous	<@JXTM[
que puede	<EYK_MM
que se	>_=T[@I
que su	FY9S_GF
que te	GaBNZE:
que termina	:HULaLC
que usted	H<]YALT
que vous	E[T<JNN
que ya	S?EJ_LC
queda	FIZ'm9B
queda en	LQU<7F[
queda sin	EU8CiMD
quedamo	O9TJSMW
quedan	VNMFVJ<
quedará	^T[78B:
quedó	[CaHDM@
quel	Aj<S=E9
quella	aa=H6H;
queremo	9KSG@Ia
queri	X;PG_H6
querido	8MIDBKd
quest'anno	NHaH:K=
questa	LOPVTD;
questa lettera	HS?XXLJ
question	@JPMMD_
question ?	?U<U[HH
questionnaire	::JEIGl
queue	XQ=F?UR
qui	6OaXXE:
qui se	HHeNIMA
qui vous	AY?XVLE
quick	DgS:FHF
quien	W0SBRHU
quien no	[HXI?LE
quiere	LcC<=DO
quiet	JOE=VZL
quill	WR<?]AF
quillfeather	M[SVIJ<
quince	M.Q=ZGZ
quince días	V2RF[HI
quindi	FKJ=dDM
quinto	L9NLaLA
quinze	S:RRXH<
quinze jour	S:QRXH<
quispe	WBV[4DF
quit	UG;BYCO
quittance	M?I>_KC
quitter	O>aK@HP
quittung	8@G:oD:
quoi	]:[;4=W
quot	]?EU=YA
quota	^3BQX=J
quota di	PH:YaKE
quotation	#3C20y]
quote	B94P4s>
quote for	@BJ9:h=
qx	W=HR-<f
r	h5>_XI(
r .	La;PA0O
r a	V9JFDTT
r for	m2BSE=4
r in	YNIKWT.
r l	6H_aNAS
r on	d?HETG5
r r	Z=AYC=K
r to	^?]@>HI
r ¤	bAI9=CY
r ⏎	j+BEcQ"
ra	FGFGaYA
ra ⏎	RQGJ^M<
rabi	=cAAA@Q
raccolta	CTLZRF:
raccomandata	R1nH;JC
raccomandata o	F@fLCMI
rad	F=@XYFZ
radio	TBaaDB?
radiology	Q<LR9La
raffle	B7YR77d
rag	aJK;UBO
rag .	aJK;UBO
rail	:PNKKXZ
railcard	<lC@89U
rain	@=]T<QV
rais	O:XFK:]
rappel	oG@M@?G
rappel :	S@SF[JC
rappel ⏎	fCOL:MJ
rata	d+0PRLJ
rata di	GI@_QLK
rata entro	eDCE;F=
rata scadenza	YJJ?>XM
rate	X]Na+E<
rate %	SAZ2.:f
rate .	aLOA>CQ
rate :	U[KEKG>
rate amount	K;IK3a[
rate bond	=^SOIK>
rate for	a?ZQBL<
rate goes	FQYYJN@
rate has	QaQ@TL8
rate notice	bAJXBH8
rate of	?f@=<LH
rate on	FaPFFCB
rate p	:cRX:D;
rate ¤	Z?Pa2?1
rate ⏎	cNBJ8ES
raten	oBA:9TA
raten zu	^HJ?GVH
rather	Y:dZ"DN
rather not	QVPZ;IC
rather than	[QFR8<H
rating	_?TKFFY
raus	U7Ma;F<
ravalement	aMJIGMI
ravi	ZFAFL@Y
rawcliffe	hYPB"HJ
rawcliffe ⏎	SaR9"QT
ray	cV>[<47
raymond	9aR@:;U
rc	OL@EfI:
rd	[>;/@Wa
rd ⏎	DBG>;Qh
re	BIUVdE<
re :	?KUUl6:
reach its	>b;F>JX
reach the	8G]2S5c
reach us	v(R(J7F
reach you	'G>q?Z?
reach your	;?Ia[W.
read	SM9>KI_
read by	[6@A;Hh
read on	Y;FRQCP
read the	;:VC=Xa
read ⏎	QUCA8Fa
reader	)=QPia4
reader ⏎	2KS=bJF
ready	V3K1X?a
ready .	PHN1C1g
ready for	LL_Z4CK
ready to	RCD7BZY
real	AT<9P>d
real estate	N_KDWL8
really	SJWN?_3
rear	DE@7_[E
reason	OH7ICU]
rebate	51;sVA"
rec'd	FRB:g91
recall	f-HK):a
recargo	cQD@KE;
recedere	EaPHII8
receipt	""8C~@L
receipt .	;N=6Z=a
receipt date	BALJaOQ
receipt for	57DAg=U
receipt no	+;LVxD&
receipt of	[6DCREZ
receipt ⏎	"+B"~7V
receiv	S"IFv4D
receiv .	V;F]2XW
receiv :	J@JDgHA
receiv after	pAJE<LA
receiv by	R0X/c6I
receiv dec	TJL7Z;C
receiv from	'7I4h?X
receiv in	N@JU_B;
receiv jan	A@J=jHF
receiv january	9BEUZ=]
receiv on	4?XOlD9
receiv thank	jIN@?N=
receiv with	n@F2K;2
receiv your	c7BCKAX
receiv ⏎	P6CZYBH
receive	?EQ]@[P
receive it	B;aX@F[
receive the	EU@ZAHX
receive your	DJ^;OWU
receive ¤	M=;g7M?
reception	^G[4=@T
reception .	U=QFOUQ
recevez	BNZS=U@
recevoir	;Y79=eY
recevrez	@?Af:>T
recharge	Cj=:/VP
rechnung	T8IAl;)
rechnung nr	aEAAQLA
rechnung vom	A8MVdD9
rechnung ⏎	F>B;k=A
rechnungsbetrag	aIJ>M>E
rechnungsbetrag ¤	oKMD7?M
rechnungsdatum	TE9HaLE
rechnungsdatum :	aH?KVNJ
recht	UP;[;FV
recht op	TYKR?LE
rechtsschutz	;Q_GQM<
rechtzeitig	^d>8M?<
recibida	^I=DXNF
recibido	OVNJZB4
recibimo	L9E<VE_
recibimo su	=>SCfK>
recibir	H@RI>aJ
recibirá	5TLX9F^
recibo	L@G?i=I
recibo .	EZJH[K=
recibo de	S-KNR@W
recibo domiciliado	@WLC^LE
recibo ⏎	?CD@iJ=
recipient	5bFO<<L
reckon	d<H7RU9
reclami	S@VITKG
reclamo	TORV=KA
recommandé	P:UH[IC
recommandée	P:kLCL<
recommend	1n@?X>3
reconduction	<>eHZE0
reconduction .	>QEL_J?
reconduction de	P>cMDJ>
reconduction pour	@IWMZNJ
reconduire	K=dOMOI
reconduit	L9g=3?U
reconduit .	W;]D:CR
reconduit pour	C4pLIL?
reconduit sauf	@:UIHIZ
reconduite	CMdMHJ>
reconexión	bLMJDLH
record	2g>OGLT
record .	1KLa^AN
record date	?JNe@LA
record for	A[ISZM=
record of	=GIYHI^
record show	FSL63Z_
record ⏎	Hp<:E@:
recordamo	OZR;RJG
recordamo que	@]VGTLA
recour	aJDY?LG
recouvrement	QCBU[I;
recouvrement ⏎	RJ>N]OK
recover	>;D[eC7
recovery	dLGa5B5
recuerde	M@VF[J>
recuerdo	UQMIVM;
recupero	cGLJCNI
recurso	aV=MKND
recycl	@:bJ?[S
red	GV;9]HP
redeem	0e<-Pi1
redevance	ZVSG?LC
reduc	Z:UIE[F
reducción	iGIECJB
reed	:HZKcNK
ref	I>G?VAf
ref .	XTMO<IJ
ref ⏎	Z0HQFCY
refer	^CK>ZG:
reference	<D<AHLq
reference .	YXB;bA-
reference :	85D<2an
reference to	aPFC?HT
referencia	LX>V;KY
referr to	NaHMJN@
refill	9WA9a9X
reflect	Q>F]TE7
refresher	U]AIA?M
refund	(=E~AEN
refund .	?a84Z;M
refund for	AHVdDEE
refund is	C@ZMGNa
refund of	54EGabL
refund to	=ELj9E>
refund ¤	?<CjKC?
refund ⏎	>DMdLFA
refundable	REMKaR5
refundable .	F=L?hCA
refundable deposit	_WJCKH@
refuse	T[^;V@(
refuse r	TLNDVM<
reg	YS@SPJ@
reg .	NRI=ERW
regalo	<h?79P6
regard	THHQc<=
regard ⏎	?MHCbNQ
regd	R^NMML<
regd .	R^NMML<
regel	XPWL>LF
regional medical	dHLUEN9
register	9b4>H9f
register for	^[IEDA@
register in	;INFLMf
register of	AINKHJb
register office	<WSHGHY
register to	CjAK=W>
register ⏎	@TERR?W
registrar	3JSDREd
registration	Sl04KL=
registration :	U:NMGKW
registration renewal	cG?EZC9
registration ⏎	>XKHQGU
registrato	ASDK]M>
registry	W+C?^9a
registry ⏎	WLM<ZCF
reglamento	dHMM?OG
rego	^Q??W;8
regolamento	J[IJ>LT
regret	XG:ZPFG
regular	9WL[]I<
rehearsal	G0?24ad
reicht	?I]DCYN
reihe	5RU@VHJ
reihe nr	:QPBYLN
reisverzeker	PS]>JB9
reken	I7FkZ58
reken .	67@kNBS
reken van	J>gHDID
rekenen	U=OCKJZ
rekenen we	T@UFRKR
relance	aEEEPIB
relation	R:XOOUH
releas	393]q45
releas .	?CC[fJ3
releas on	C:IZXFL
releas to	NOH^>H?
release	Q4FWD]E
relevé	@3EWL8c
relevé de	E;:P1=j
relief	,XJhIU@
remain	baF%P@=
remain balance	gELBDF?
remain in	MdEH;HJ
remain unpaid	fALI=MD
remain ¤	]Y@2@:7
remainder	gRLC@J9
remark	FbJJIEF
remboursement	KQ;e.V1
remboursé	0PGfDX8
remedio	:M[GUKU
remember	bWT<34E
remember the	aaBD?>8
remettre	g>AC9GV
remind	aUS:;@C
remind you	aZQ?@I8
reminder	^aF8T8C
reminder .	UcUF3DM
reminder :	aCIA?K]
reminder dated	;NOCfMH
reminder notice	dMOM@OK
reminder that	A[GCeE6
reminder ⏎	bb>?5C?
remit	r@K:EF?
remit by	hLO??MG
remitt	B>H[a>9
remittance	:<Il3VF
remittance advice	2JMn7JB
remov	UMK>bE.
removal	S=G<<]?
remove	@jIIBD8
remplace	@RaOIOK
remplacement	RCYI:?[
rendez	PXI?7>Z
rendez vous	PXI?7>Z
rendre	HA?RD2d
rendre le	TEC;=9a
rendu	ZPNa9A?
renew	8Hg3N2Y
renew .	BEQ=cAL
renew :	KHYO7IW
renew and	[V>KVG/
renew at	>jULC?4
renew automatically	4=jCPBO
renew before	>a?NCZ<
renew by	eQ;@A9M
renew every	WE=DBHe
renew for	,0rFP;M
renew in	PGT@6CX
renew is	Cm>K<C4
renew it	GNd<MCE
renew on	M0a10O]
renew online	7^CDAJW
renew please	^5aMIF@
renew the	<WaK?JF
renew unles	@@cK?IJ
renew your	2Y@EWBU
renew ⏎	DW;L_F4
renewal	ORh5T31
renewal .	JAnH9F.
renewal :	MgQ?BD&
renewal date	3aCDOIU
renewal for	IJ8HbD9
renewal is	YZ:K4GV
renewal notice	Ve=DNH+
renewal of	R?cH6BN
renewal on	Ta<=ZG9
renewal premium	UU>CWH:
renewal ⏎	jCZ@6>0
renouveler	JT]I@D2
renouvelle	FFTR<HW
renouvelle le	JIdNMOA
renouvelle sauf	@FTLHJT
renouvellement	0Z[=0;L
renouvelé	SJUY6=4
renovación	%WeB5>>
renovación :	9U[I>HD
renovación automática	9SaKDGB
renovado	a;D57?a
renovado por	;>iFELF
renovar	RX<CMBZ
renovarlo	KXTC:IP
rent	q;AFE3P
rent .	OPVB9HS
rent :	8]AFWKS
rent account	W6@RFHR
rent for	b7E4R?I
rent is	xLH3%DF
rent of	RN@8f>*
rent receipt	<HMB]LS
rent stay	:3PCAIk
rent ¤	aS:9R=E
rent ⏎	HOP?;F^
renta	;OU@XIY
rental	QLMN^79
rental agreement	?FA:ZK_
rental of	L^QHGJ=
rental ⏎	g<VD8I>
rente	L3>i9Q1
renter	8fFA=XG
renueva	7Bc@KAO
renueva por	AEhLLL:
renueva solo	9[_I8J:
renvoyez	GbFI=V=
renvoyez nous	=aIK>WD
reopen	0O[=NZ]
reopen on	6UaDRTN
rep	bFKP8BO
repa	aLRBIT=
repaid	O9GGYFW
repair	;UDQ0Me
repair .	:PQDCaQ
repart	6;pGNH9
repart pour	<(uHRI:
repay	^3EAa;H
repayment	sA72CE@
repayment of	p@F=5D9
repeat	@PDC7Q]
replac	jJL/:0Y
replac .	OTTE@?V
replac the	U4DESCd
replace	NU[60XS
replacement	_PLOA-N
reply	8<WLEiW
reply .	EV:W4T[
reply by	3,[BAYa
reply to	SGAF^?R
report	?O4=?%t
report to	?KK=FJc
report ⏎	70GB9Gs
reporte	Y@MHWLB
reprendre	bUECALA
representative	;VOLH_E
reprise	T@VIVEA
republic	FXFG4OX
republic of	GXHFD@W
request	=*UHu5T
request .	9BCSXBZ
request for	9AYLO=c
request to	Z<Y3d=?
request ⏎	QQLQXN=
requir	AVJa[S9
requir .	4FAYZ_D
requir to	TNL?[FK
require	RDdFFKA
rescue	YRO8Y==
rescue ⏎	TUX?WB2
reserv	^0D<6T^
reserva	Y<@@SGU
reservation	^7?Y59Z
reserve	59F:Jf_
residence	;TGC;D[
resident	@QCF;@i
resident :	HR]C[G8
resident of	>6H@@En
resident permit	EdJWBI8
resident ⏎	=<ER:@l
residential	?aDJJ=^
resolución	MRKaCM?
resourc	=]AJ:GV
respect	QQCXVD4
responda	:QZYCG@
respondent	E9I^=;^
responsibility	Z?M;8Hb
responsibility .	U:QFAN]
responsible	Z9XUDJM
respuesta	T@B?DB^
rest	s2I7C>L
rest by	kFIR0G<
resta	I%qOJUK
restano	a1_E8GA
restbetrag	]E>0]8C
reste	V^=9U1?
reste dû	GAK:dJC
reste impayée	bLPK@LM
reste ¤	lV92;D>
reste à	X7U>VH@
restent	^UOH;C@
rester	Ma[D:C9
resterà	AJ:HZL_
restez	Bg@F9EP
resti	Ra>LJLH
restituito	UQ>HGKZ
resto	pa60387
restrict	iEIFAK>
restrict street	aKKLIMD
result	A<8K6>t
resumen	IaLJ;KV
resumen de	LXNJ<KW
retail	_SAU9FK
retail park	a@HILNB
retailer	>4DD>ac
retain	J>EGdLN
retainer	_@^:RF7
retard	cH;SHHC
retest	RJLFH?X
retirement	*K@E1?s
reto	P?]EUK?
retrait	C9aDWDW
return	KH<OU9a
return .	HSAMA3a
return by	XR:LP?N
return for	<ACK^BX
return it	H:@^RGU
return of	4ROYBIa
return this	T2W5=RY
return to	7WBVVa?
return ⏎	CaDJB:J
revenu	4@PYBAd
revenue	Q5ATOVS
revenue custom	PMMA5Lb
revenue service	XAKR>MR
revenue ⏎	H[KT[G;
review	DKMPB4g
review .	VYIU=IH
review your	FJOXZL<
revisión	NVYFPH8
revoke	B;EGDGh
reward expir	XFN>S@K
reye	eQU><@>
rezept	:P9:;>e
reçu	>2HKi9V
reçu le	DSQPYI?
reçu votre	P@AX[K>
reçue	=:Q?gG;
rhône	J6RR"fU
rhône énergie	O;IH'gA
rice	?DYMCA[
riceve	VM^AIK<
riceverà	<RSY7EX
ricevimento	aH?IOLI
ricevimento della	kI@J=MJ
ricevuta	>6E?jGU
ricevuto	A::TaIY
richiamo	jFBH;NG
richiesta	[P9_*DH
richten	^DVP;IB
ricordiamo	D]HSLV9
ricordiamo che	J[EDQX;
ride	8XDU5XJ
ridge	R:F7_BK
rien	%a;VcGV
rien .	;_EB[U7
rien ne	QZ:AZY7
rien à	#COTg9Z
riepilogo	EBaLVNI
riesgo	YE>GVVC
right	ZTFRD(R
right .	CAV3^?W
right to	aZH8;CK
rijbewij	OaFKFLB
rijden	a^CD=I>
rilasciata	;aED>LV
rilasciato	@]@H@HT
rilasciato il	@]@H@HT
rimborso	>CMg:LG
ring	J[:>@[R
ring .	5MGaGHU
ring before	Nc:8AU6
ring us	aYJ@;7L
ring you	aH9><aR
rinnova	8O^BMAN
rinnova .	;2_KaM;
rinnova da	MQVIOJ<
rinnova per	?<oLGM?
rinnova tacitamente	NYRL?ME
rinnovata	UQS60?S
rinnovato	^E>ESGU
rinnovato per	R;bKENC
rinnovo	1VY<9OS
rinnovo automatico	E7bMVMD
riparte	C6eHUJB
riscontro	aKHLINK
rise	UVNMKV4
rise to	cDVFCH>
rise ⏎	7aPIYAE
risico	>]VGBFC
risposta	B6V8EAb
risposta entro	K>L?LH_
risulta	ML2Y_H8
ritardo	YDL^3EB
ritiro	IX7?UYR
rive	FGOAaKB
rive ⏎	GGLAaKD
river	HFQ3>@g
riverside	XVB;RCQ
rivièr	XA@HSFX
rm	5LH6eGO
rm ⏎	5LH6eGO
rn	B_?Y<DN
rn ⏎	LcCIBII
road	:W2)UNi
road .	UY=HRDH
roadside	;^JYGDA
roam	>?QKiIF
rocío	N?I[=LZ
rogamo	aTUI3MC
rogamo que	jMFM:OK
roll	GBnFJJH
roll on	B<dJNHN
roll over	*KhWVN(
roma	<QP@WJX
ron	@?ZPXXG
rond	ACScM@L
roof	RGB;.^a
roof .	aIU:P8H
roof ¤	~LOK"ID
roof ⏎	OVHT<[H
room	QW<@HJV
room ⏎	AKBHeGA
rosa	OBU8JZN
rosalind	1gXWR;=
rosalinda	BcHI@?I
rosario	VVLU<HD
rosario ⏎	QWMV=JE
rose	V>P9RUO
rosenmontag	KUXJ?MH
rota	2F99UJk
round	W[QOKS2
roussel	K9AL0_4
route	K3RH8^a
route .	J?WY>X>
router	IRJ>a<K
row	RSNF^<B
row f	aYEBO?7
row k	3a=Dc@J
row ⏎	dCJT=KM
rowan	Oc=:87Q
roy	a@aJDY<
royal	QQU;]@B
rp	@]E?YFE
rp ⏎	BUI?ZGK
rr	A>S?A=d
rs	~/6^>L"
rs .	t>:XAF.
rs ⏎	k:KXBG8
rt	aH=XNE?
rubén	Ja9DHF]
rue	,NB@SSj
rue des	6OGMFTf
rufen	9]Oa3DH
rufen sie	9]Oa3DH
rugby	LL<GaSA
ruiz	[WFB:ES
rule	fWa0?1B
rule .	[Qa@OE2
run	L?La8@b
run out	HLC_.B[
runn	6[<aGJY
runs	DdY2L=C
runs for	LV^IIN<
runs from	[O<=Y3U
runs out	({C6DH/
runs through	JZFG[L<
runs to	@Ca7WUS
runs until	K>gFQCK
runs up	RZONFM@
rupe	7OJQaHR
rupe twenty	CVKL^N?
rush	SRFAA<Z
rut	]ERCQL<
ruth	7LFTUUS
räumen	bZK@AFA
règlement	qJM1?@8
réception	R5U?[HK
réception de	H=HBfK=
réception ⏎	aNEOKOM
réclamation écrite	OAaONOL
référence	ICOH>Kc
régie	X>R9ZH<
régie des	RFT=ZJ?
régler	r6=.ON=
régler avant	aDL?T=>
régler par	gKD>CEL
réglez	_>330a9
réglé	[PBDMU2
réglée	AMG>jI>
régularisation	WC=TVKF
répond	W@^JCKF
réponse	T:<?LZa
résident	Lb@JBJT
résiliation	>'];N7_
résiliation .	;EJKVMZ
résilier	71YELHZ
résiliez	::sG=<1
résilié	k/+P_:-
résilié .	o@5;C>=
révision	B=R@5=d
rückstand	r=4:7E>
s	PQJIS=V
s .	JVOIV;O
s d	[7MC]I6
s n	SWJIVK=
s p	R5J=TVS
s v	<VAIEK]
s ¤	TPGVa)A
s'achève	CY]FBJ?
s'achève le	CY]FBJ?
s'arrête	6gKC:D6
s'élève	Z@GMYE:
s'élève à	Z@GMYE:
sa	VJbBWA1
sa ⏎	SPYRSL7
sabato	SK^7FP@
sabato febbraio	DQY?RCP
sabato gennaio	b==HMX;
sacco	h8LR7=9
sache	cBVEALC
sachen	^@KM>FT
sad	L5X<[CK
safe	2LNVj:A
safe .	C1JQhDC
safety	6p=4+HD
safety record	@sDCAF*
sagen	TKU@>DR
sagen sie	L@aDCEW
sagt	I4]A_D9
sahyadri	<UH[OAO
sai	T:SA]H:
said	xC,>P#2
said .	X>FRZB3
said no	dUJH?K?
said you'd	Pc?BL=:
sail	GTV5BaP
saint	[?B@ILY
saisie	R?EDYEH
saisir	aHRLENJ
saison	FYON/<V
sala	?ZQD[FD
salary	9>;m@8X
salary on	P<H_LH4
salary ⏎	?CKXAH^
saldo	D-,GQ)o
saldo a	MXPY9K?
saldo ¤	PBKC]J>
sale	<,JZ=|8
sale .	SHQX>?@
sale el	MA[a=G;
sale of	N>Dd8CO
sale tax	4DLRZBZ
sale ⏎	M:D:CaN
salina	GFME<Nc
salle	CCSP=aU
salt	3VQG3Pf
salt road	BRL<@Va
saludo ⏎	FX_ENJ5
salut	_NR:R95
saluto	7WX[9F:
salvatore	LY@JYMH
salvo	A"YE>Rb
salvo aviso	=6RMGJa
salvo disdetta	N8LLAI^
salvo que	J9[JNJP
salón	LCG[T;=
same	LMaAH9V
same .	C:EUMIb
same account	V9Dc5JT
same as	?]e=OB5
same day	XcB>VB3
same term	?DPKJMb
samedi	HAN@aYJ
samedi janvier	M<LGaY?
samen	j=@DHGR
samira	PRLO<HX
sample	S;HD?^M
samstag	SDPC[W6
samt	S@aZCG@
san	V7CT@9b
sand	M?]DVOM
sander	P8@S4>f
sandra	a9c:L@:
sankt	X_8V.<3
sanne ⏎	MZQTBJ>
sans	^OE6GSO
sans autre	fCFKDMA
sans engagement	<<LRLaW
sans frai	;,T5HW^
sans nouvell	>@jNFKB
sans objet	7CJGjLD
sanzione	aEGE?LV
saoirse	YN?8UQB
sapere	HX=HRLY
saranno	JR7DMIa
sarà	EM?bPBX
sat feb	K<Q]>>P
sat jan	N6AV-La
sat th	CTcMDHA
satisfi	QPLB^G;
saturday	H'QMSaX
saturday december	e6BK;8N
saturday february	2;[>CW_
saturday january	>BOOQO]
saturday march	SLSBBa8
satz	@h6BNCA
satzung	TaFCOI@
sauer	NAHa8>>
sauer ⏎	NAHa8>>
sauf	S"_M3KS
sauf congé	E:iIJJ8
sauf erreur	lC<I=ID
sauf résiliation	7?FI@He
sauf si	CAfYFK:
save	9=C0By7
save %	B;FFBh7
save a	KAHCPd>
save ¤	J?KCLa?
saved	2RFXTUG
saver	([RS4;_
saving	ENAW;]U
saving account	@ALWYLQ
saving bank	N_<P>CO
saving ⏎	4a;M<N]
saw	=VWBaIF
say	BXbRFGB
say so	7[V[9>R
say that	;IBTfBB
says	_=FVE%]
sc	LHPA5>d
sc ⏎	PJSH9G^
scade	_ON5IF%
scade il	HXN;YO#
scadenza	LaT?QE>
scadenza .	@HeFWJ?
scadenza :	ZUB5L<9
scadenza del	??aJULG
scadenza importo	[CDR6WF
scadenza ⏎	BPX=]D?
scaduta	[R:IXKG
scaduta il	TF>K]MJ
scaffold	/9K><Rn
scala	>YEB:Hb
scan	G@:T'Vh
scan is	AINKAMa
scelto il	V^GL=KK
schade	-WMM_AK
schade dass	:T9V^I9
schaden	I<Jc4IR
schaden nr	A=Ed9IS
schedul	97FCo0V
schedul for	F>HPX<a
schedule	VcPU)0B
schedule of	SQMWC@9
schedule ⏎	XkJM)A:
scheme	I>WTDVS
scheme ⏎	K8UbM:K
schicken	AJ_;EHa
schicken wir	86dA?Jb
schließt	EaBD?SF
schlus	6iNF@E8
schlüssel	8hUCAK2
schon	N9aUJLG
school	N)>>SHj
school :	?CNLZM]
school fees	bKL?SH9
school office	a=J8Z@L
school ⏎	X+R:[([
schreiben	a>V>[C8
schreiben vom	U=?HaNA
schreiben wurde	P<VISLV
schriftelijk	J:eUKK=
schriftlich	I/cH1=U
schrijven	9LPBp@@
schule	T]9A?LU
schuljahr	VSXAOF:
schutz	I^NDTA6
schuur	9YKIAIX
schäden	T^DJ@JD
schätzen	DDBLJLa
schätzen wir	DDBLJLa
schön	SU8SNFR
science	YDE;8;a
scolaire	bBHBRCK
sconto	NG>=dNL
scorso	JFbMANF
scout	b7UAS>F
scout ⏎	gDGHFCA
scratch	]L7UX6-
screen	GT7WTFO
scritta	aTGM<NG
scritto	W:JG]I@
scrive	MOVGUI;
scuola	UXLAR@3
se	IPVOE@U
se aprobó	YEAGYK<
se cargará	ODW@UE8
se entenderá	<JgIDNC
se entiende	_;^J?I=
se entrega	>SJ_IMC
se extingue	Rg8L@L=
se ha	d;1QRA]
se il	YJTESJ?
se invece	C8mMFMF
se la	ZZ<a0?J
se le	U9<=[E[
se lo	=TIMFYX
se no	^=aJ8J;
se non	HS_G+R@
se poursuit	Q?aNKNL
se prorroga	KNeHGJ>
se puede	SaDDBJ;
se queda	Ba[:OHD
se renouvelle	GLQR<HW
se renueva	8Ea@K@O
se te	Z^B==B=
se terminant	=BC;iHA
se termine	;Wd>SD,
sea	>?Q8Z[P
sea view	<AECTOX
seal	;5MHc=d
search	B2B;4_h
season	6Wh(XW<
season .	^CX:[K0
season on	<QNEaDN
season park	=NaFYD<
season ticket	;bZB]4-
season ⏎	JSHCH9_
seat	W=X7PVJ
seat and	XRXDN@?
seat for	[8Y<I?Z
seat ⏎	3PSCEV[
sech	TMd:@D@
sech wochen	EJfCJGE
second	u%JU/MC
second half	l;ARM:(
second payment	pKM9?L;
second year	=L]VFFK
seconda	Y17=ZWU
seconda rata	U<8AXIZ
secondary	V6F>K9Y
secondo	SOaK@K9
secret	?VA<AaL
secretaria	JEIBbNB
secretary	URN0@<Z
section	]AE?X1O
section ⏎	d7?>R2S
security	/_LUNSF
security deposit	;ZFSd@/
sede	O6QQSIV
see	JY9I_P?
see it	PAEm@9?
see the	OF9ORZJ
see us	JVN@W@P
see you	AXG<jJ7
see your	UbH;LEC
seed	0OXXOWQ
seen	<F?MBWe
segreteria	^CYFFE9
seguimo	;RaJELI
seguir	F]H<_<)
seguito	CG[V=LW
segunda	LaS=EN<
segundo	jB9G=SQ
seguridad	79BcNY;
seguro	MIV.Q[A
seguro de	PVXH<G<
seguro del	bSLL9NF
seguro la	XU9CYH9
seguro se	a=IEZG:
según	M8XWVH9
sehr	Ha=WTBG
sehr geehrte	<IKZYMM
sehr geehrter	[a;LO:G
sei	]@VXG<A
sei denn	XIZLHL>
sei mesi	d3JYEH>
sein	s1V8H78
sein .	h8bA%:A
seine	CeNJBM;
seis	?M^CMSG
seis mese	?FaEPUE
seit .	TaKV>B4
seit dem	7FGZUWT
seit ⏎	MVH@BGZ
sekretariat	O@W[DNE
selbst	PX?6ASY
selbst .	?WH;:XU
selbstbeteiligung	KATa<LA
selbstverständlich	<X]FWJ9
select	D:A;9q2
select for	?DJ@@g=
self	P<AAOJa
self assessment	SLML>JZ
self storage	^;D?aBH
sell	4VEC9^W
sell the	>bG>QHR
sell you	:UEZ?@U
seller	.VCdJ3^
selon	@HP[PLH
semain	LSVKOO?
semana	E^ZGE?G
semana .	PU?CQIY
semester	[E;I7@[
semestre	a.f>MD.
sempre	NMXORD6
send	RF>XH[E
send a	>aBOPRJ
send an	D>SJaLR
send back	J@>_XHS
send by	LHTR9YL
send the	DUJMFaB
send this	UFLM9La
send us	]*RBD>e
send you	;@Rc3XX
sender	LKJ37_S
sender .	a?L8AXN
senior	Ca8BBSR
sensi dell'art	ZN@JBNY
sent	Z4TJW:U
sent :	HHaICIO
sent back	cNPCCG<
sent by	BDLiEJ?
sent to	B5QPV<^
senza	OW@CMMV
sep	QgA9@7F
sepa	JDH>fH=
sepa mandat	OFA?bI=
separate	QG_[@HB
sept	<P?JZ=b
september	QITO.1a
september .	<WZa@3O
september and	V<b@@KX
september to	P:GEXTW
september ¤	a4EZ%<E
september ⏎	>[I%N>]
septembre	Z:F=XCS
septiembre	S8_E@JV
ser	:ULRS@Z
sera	L7NYDTV
sera coupée	=HAGCEd
sera pas	:O.FY<a
sera prélevé	=RQ7eKA
sera reconduit	?&oF<JZ
sera renouvelé	:7mGBJ?
sera résilié	r?6:K@:
serai	TN?DTDT
serait	^@FH>FZ
serena	R?SAYHC
serial	LhJA58F
seront	RHO[6TO
seront plus	Hd?LQJ>
serrure	KWIGXJ<
serv	FA]A6I]
serv .	I<HCECf
serve	KaH><TP
serve più	DaVE8I;
servic	4gMHB@[
servic on	>hEP8K@
servic ⏎	>_<W:LU
service	Li@C=A[
service .	P3V9B]a
service :	ASS8PTa
service charg	bLOJDOD
service charge	k6>0FCT
service client	AIWG<Ib
service des	H_EZIE2
service description	]JMVHO?
service due	3rB?5EA
service is	CT[MVL9
service on	V?FT7=a
service will	HEHGhK7
service ¤	RWNKRM@
service ⏎	IX;PBFU
servicio	9cNSGES
servicio de	7bSU?L=
servizi	NaKERK<
servizio	OEKJfB0
servono	LPOIWJ>
será el	@VCWKIZ
serán	hHDF>MG
ses	U3VBKXR
session	mPHC8-L
set	M3I3NVd
set for	[7aCEPG
set up	^A-,YQQ
sets	S9G^=MQ
settembre .	EK_C8J[
settembre e	RBPV7L[
settimana	P2e>QB7
settimane	DNY[F?P
settimane .	6XLa:HW
setting	Z5]LMF:
settl	M8:MvF&
settl .	GDO@fK:
settl by	k:?5OD6
settl the	<GGVbIA
settle	~/7>7E?
settle by	a@GEYH=
settle it	p;BK9K;
settle up	p7F?;<;
settlement	[;Ba=N7
settlement administrator	ULMY?G@
settlement ⏎	AUL_;JN
setzen	pAA;9JB
setzen ihnen	eD?LCNI
seul	X^A<CUL
seul .	Vf:JEKB
seven	NLCO@YU
seven year	K]T?=Y6
severn	J:F>]F]
sevilla	[=PFPLD
sewer	hLLE@GA
sewerage	aDMFTJ<
sex :	FIMLHLa
sex m	L_NNMM?
sex sexe	LaONMN<
sexe	LaONMN<
sezione	X?UX?MD
señor	OUaCKJ7
señor nuestro	SRXL>NH
señora	GM]^GA<
señora ⏎	=BZW?LX
sg	=GO@WAa
sgd	Z7DNZ8>
shall	VdVY52+
shall be	FKTi==A
shall not	Oa;LDJT
shall pay	]SP<EGF
shanti	[:BCQJY
shar	>D8t"OD
share	[*Nm70"
share .	VDJSSI?
share is	SBFUTD?
share of	XCI[CE/
share ¤	oDH=9F8
sharp	U>FGFE[
shaw	HWJZ7AY
shaz	XGUY<;?
she	@URNOEX
she is	=fC@;DR
she'll	IKA2e:K
she's	[SZ7P?:
shed	2gONXAB
shed ⏎	H]U>;EK
sheet	G8><?+x
sheet ⏎	<AGC9Im
sheila	PPHJ:J[
sheriff	MIM_FJ@
shift	OY=B8VO
shipp	DWHd4V>
shire	^BDZGU+
shire of	k:FV;B9
shirt	]>G7]@2
shoe	J1V[CNT
shop	JkFG:S:
shop .	MhA85[/
shop ⏎	5TEQ[@S
shopp	?TAPbI0
shopper	MSGY9QN
short	L@KW@9b
short .	aKU=?CN
short sleev	;9KID@l
shortfall	b=G9?FQ
shorthold	@^GHHML
shorthold tenancy	@^GHHML
shot	>bK>J>M
should	AB;nC>W
should a	MYI>_CD
should be	96GhM/]
should have	cIAE09U
should reach	O?ESYGR
should the	?RYaGJ=
should we	8ZANC<a
should you	XRSP>Y2
shout	?RS?J;a
shout if	:[VKNIS
show	=O;MDZY
show a	GXKCH]?
show it	:cYDWH4
show on	T0Fr-9.
show that	QKNFa=N
show the	B:NHWMg
show this	<?R@Ef;
show up	6GWdQ?7
show you	I4C3UaU
show your	?UH:RRV
shown	W<F7ZMT
showroom	?^IFKYA
shut	[FYNM)O
shut for	^LOWCH@
si	PPdICBE
si chiude	EFaOLNL
si comunica	GSTI@KV
si el	YQNV?I>
si intende	GLaLDMD
si la	STUJ;MM
si no	a?e;%HE
si paga	_8G8JEZ
si prega	O?VZHMF
si quiere	QaFEEI;
si rinnova	:DbCNDP
si se	Y]CD@L?
si su	H=AD^Ka
si te	>UEBYZ;
si votre	@^RWEL>
si vous	G>k;MMG
si ya	dKTF6I>
si è	V=6URH^
siamo	HLUQ1^E
sich	PBV:DBa
sich der	H6tGAE/
sich die	Y@VFAMS
sich ihre	SGfK?N<
sich jeweil	]FNLPN?
sich nicht	6i8A3D]
sich um	E.fI?KM
sich verlängert	WD:IFK_
sich wenn	@<JNKK^
side	CG?J5Mn
sido	RW1TOa:
sie	OKXL>LP
sie am	aR<IQ=F
sie an	Xd6Q<H>
sie bei	TW9MHJV
sie bis	3;eY"UO
sie bitte	A_MP2@V
sie brauchen	5P[L[J>
sie das	;V[JYL<
sie den	nKD<%;Y
sie die	TAb9E]0
sie erhalten	38Ao0Y6
sie es	Z]]I;K7
sie für	RSQ>:FY
sie haben	PDUWHZ2
sie ihre	=IG;A]Z
sie im	=_?ZDY?
sie in	_HDP@IB
sie ist	OS=PRIW
sie können	H5NQYUM
sie mir	cLH3CHM
sie mit	HNTB?]9
sie müssen	50M[_HV
sie nicht	21gRc@Q
sie noch	?OBZ6VX
sie rechtzeitig	Wf;J<I:
sie sich	I[G0J@Y
sie sind	E8L8UEb
sie so	;B[cDGE
sie spätesten	fa?6DLF
sie uns	HORF@OX
sie ¤	n<DF:;?
siete	5>eL[KF
siete días	>IbOMOM
siew	BT]U=DL
sig	PEFLUY@
sig .	[HIPPP1
sign	1SR=IRg
sign .	EaY;R@N
sign :	NZEG>HO
sign and	MNADD@c
sign by	'Q=U7Ya
sign for	S;Cb::U
sign on	Z2WPTQC
sign the	Db>J6A[
sign up	AGSAJo+
signature	WGI0OQW
signature .	[4H>MEd
signature :	65RMHXh
signor ⏎	<a=WWNA
signora	e4UMSC(
signora ⏎	T7dGLLE
signore	=O<GfMD
signore ⏎	=O<GfMD
signé	[:T>I;Y
signé le	a9=FOCU
sigu	7Y^<<?1
sigue	5HSN_OS
siguient	^PJHSK;
siguiente	L4fNPB@
siguiente .	LCfGDG8
silver	;P<U@QZ
silver ⏎	@TH>AaK
sim	7dO6T["
simon	Li7196]
simon rawcliffe	A^K;9Ga
simple	D7^@9[_
simply	5J[=QC[
simply carri	D7iNBNU
sin	Y^98GWQ
sin costo	8H[GRKV
since	R[K;5@^
since .	XOVG;LN
since january	?9FASFi
since march	?[ULKJM
since november	QY@>;@V
since september	G<GIJMe
since the	YaPK?FC
since you	O[PGYO&
since ⏎	G<PD>Aj
sincerely	TCaFIBU
sincerely ⏎	:EbMSFX
sind .	e2A<8B_
sind bis	_AE9BB]
sind noch	^W9A7HY
sind wir	^8V@9FZ
sind ¤	WH>[CEF
sing	LJWD9TX
singapore	6AEMCRj
singapore ⏎	9;GSGCg
singer	dABD?:W
single	K]21a<G
single person	IDMJaID
siniestro	<aKXALS
sinistre	?F[NVNJ
sink	bJM;KID
sink fund	fFK?DK>
sinon	^QN/0]-
sinon on	N<cKGJH
siobhan	R<V^4DZ
sir	Se@ED^'
sister	DG9[a@Q
sit	XVO@TH.
site	@UUA+YT
sitt	dSS2AX/
situation	^Z7KRI8
six	LMeX)UI
six .	]8L[<R;
six mois	H0sICG=
six month	1[Va:MM
sixty	J.aAaHS
sixty days	X2bGGKO
size	GWND?RQ
ski	WUN86VK
skiing	LQHHD?[
skip	a-_/LR6
skip the	HE^?aC;
skonto	pDE><4E
skylark	V]GE9GU
sleep	H@S1JbQ
sleev	;9KID@l
sleutel	FbUF?G2
sligo	UUI?QX@
slip below	H[WH=GL
slip by	/;Y>D=o
slip ⏎	?KKaAWQ
slipp	gTC94:I
slot	E=a5:Nb
slot .	J@GCCU^
sluiten	HKS<L<a
slx	JgBHCF<
slx b	JgBHCF<
small	QHCdERA
smart	Y6O=QFZ
smile	a9G=.>c
sms	<5KJ^V^
sms .	J2L<TW]
smt	?6BNPCh
smt .	I9BPRDb
sn	NDLK@La
snap	bKK@RO3
so	bT@YS5=
so .	aWFW6?.
so by	9NUcD?P
so can	n>F=>@<
so do	QVH?aS?
so don't	e=TA;FP
so far	k=F@=FI
so i	ZQB[4Q4
so if	TaUCXB4
so in	I=aKZL=
so it	U[=WH@?
so it's	WM=VVD6
so jan	[?E=VDA
so no	3,ZZG=h
so please	^VB3Z<1
so that	aHZI"7W
so that's	pR@38A9
so the	=T<WZ=R
so there	5PTYBAa
so there's	5,X4a7h
so this	XTFNY;4
so we	KK5V/Qc
so we're	CPAKcC:
so we've	SILO<_8
so you	FW]+[1J
so you'll	XaDI;H=
so you're	4<TaPIM
so your	IU?JD7a
so ¤	^@JP5AW
so ⏎	eGHR8BC
sobre	i>K::FV
soci	S=^MGMF
socia	?UGDSK]
social	>?>p-CT
social security	@>HV==c
social ⏎	4Q?m9A:
sociale	a;MWMJC
society	?eEGX;H
society ⏎	;XOPV?P
socio	<BhYP@B
société	^BU>CTH
sock	;1V<Q?j
sofa	R1=EDUa
sofern	L2rA<IH
sofern er	OEjNKM4
sofort	OORY?LH
soft	OTO@ZI?
software	F=cNNLS
sohn	L?]VRE=
sohn ⏎	MDVVRF@
soin	B<Hc5RU
soir .	HaILGNE
soit	k/OH=:T
soit ¤	aGMW@FA
sol	YTHE@UE
sola	XFX3C@W
solange	TMGDP_;
solar	2J=PZe3
solar ⏎	5VAKdP:
sold	&5ErQRX
sold .	+VDg=GS
sold the	5PT]VO;
sold to	Y<VFWBQ
solde	aC7J@5_
solde de	VVFW9DA
solicite	CYaF?JA
solicitor	jKBHF<B
solicitor ⏎	Y=GMQDT
solicitud	:aHZ7JN
solidarity	76FVa<_
solito	D8_Y>ET
soll	ESRH>IW
sollecito	j?P=H@C
sollte	a>SO7E;
solo	1]S7[FN
solo .	YXYF,H5
solène	6LI;U>b
somebody	?PZJQAU
somebody else	VRL>:?X
someone	EXI4C7^
someone else	=h<>WB?
someth	(bUT?GS
somit	Bg<XBB7
somm	U2[SV=?
somma	XB?a:J<
somme	[6E?_==
somme de	OF?=aHA
somme sous	fMIF@KM
sommer	JaGC?FV
son	cJCO8;A
son terme	>aZHCH:
son ¤	kSA89B?
sonntag	;4XBAaQ
sonntag .	@>ICG]W
sono	lZE,EP#
sons	iX@6JJ4
sons ⏎	mOLC8DE
sonst	DQbF&YD
sont	JJ_>YW+
sont pas	XXLKLH>
soon	DO[8_N;
soon .	EWYC]>-
soon as	QGWE<YO
soon ⏎	;CVFaJ;
sooner	VQP2>YE
sooner .	S@FLHaE
sorgen	V9F>XDX
sorgen sie	YB@@HH[
sorry	7HBmY5N
sorry !	1RRWaV2
sorry .	OXKUP<H
sorry for	38BPVBd
sorry to	=YD]S<G
sorry we	i;L;9BW
sort	q=KLF@4
sort code	kDG>=DI
sort it	o6KCEC6
sortie	QT=RO=R
sospendere	VXPL?NH
sospesa	PH@HNMa
sostituito	?HdLHNI
sostituzione	a?L>>QS
sotto	V<?EZIS
souhaitez	ALaKFV5
souhaitez pas	D8qMHA9
soup	<=G>TAb
sous	^VHOGQ.
sous jour	T?XNPIH
souscrit	DcED:FQ
souscrit le	CaBE>FS
southern	EH>[FZK
soy	bS@QK70
spa	7e[34QA
spa ⏎	:aP@DTM
space	J]RAYH*
sparbank	KP=516g
spare	2:U?aLa
speak	Wa@C=[4
speak to	]VDE?X6
special	O-5ILfL
special assessment	hBK3>CT
special levy	YEI?^E7
specialist	@?IQAHc
spend	%Z5R"nT
spend it	1[Ea<:U
spend ¤	02B47x<
spent	Et>M57)
sperren	mJAF;FI
sperren wir	gLDGAHL
spese	n9@7@TL
spese di	f8?7LV7
spett	RLM@7VZ
spett le	RLM@7VZ
splatnosti	_7;3X<1
splatnosti :	H?C@bD;
split	a4Na5C0
split it	f?SGFMD
sponsor	cKI>]?-
sport	H[7>Qa?
sporten	KV>I_J:
sportliche	=bEKVMC
spot	W]I<FEL
spread	k.>0T[(
spread it	l>D=CH<
spread the	GFKD_a8
spring	TAL@MaK
spring .	D]]E6V4
spring number	@XOHAYA
spring term	Y0DNR5N
spring ⏎	T@@N:SX
später	;ZdC:D3
spätesten	RFa^2F9
spätesten .	NQS[BE8
spätesten am	UOa['D.
sq	WV>G@AW
sq ft	[d@KBB5
squar	P?J:eH8
square	LEL1nF,
sr	TK7g@;E
sr .	SI9h>;J
sri	RID>TNS
ssn	=JIc=GI
st	X9D>Q?a
st .	XON=VAJ
st february	;HUV[:V
st half	aHJFSG>
st march	=TYJ>ZE
st of	]TAA@EI
st part	aEKJHDK
st ⏎	NCT:OVW
sta	ZTRB4D:
staan	[7_9P;M
staan .	Z;XCLHT
staat	a;P^><C
staat .	cE@?LLR
staat klaar	F;VDAHa
staat nog	hVK?7>/
staat op	98PaTXM
stadt	KOL2[8Q
stadtbücherei	<?6;=?j
stadtwerke	_.M:Y?Q
staff	1^E_A-X
staff ⏎	:XGb8AF
stage	eIB2OFF
stair	.F?K*?t
stall	D8M-P]]
stamp duty	R>U<3X_
stand	FaN?b6E
stand .	;<TKEFh
stand :	aRHWAN?
stand charge	VZUD9JQ
stand order	V9I?XCW
stand ⏎	K[JKYN?
standard	3oOLO:B
standard rate	?hIKA?;
standard time	@aKJULD
star	UDW?Y[5
start	;?BAT]d
start .	VIcA4BR
start :	,LCPH:h
start again	K=K;JBd
start date	BKGCaJJ
start jan	8dDCQJ=
start january	[KMN=<U
start march	E^@9g<3
start of	b_OD:><
start on	X-GFF)p
stat	=NSNB^M
stat of	McNNMM=
stata	ZF:YS@N
state	FXJMB<a
state of	@NDLaDY
state pension	9>E[BI^
statement	C,GRA1{
statement .	cCUFGMA
statement as	9EMLSL_
statement date	e4EQ2GX
statement for	HSFN7B_
statement is	MJOe:NC
statement no	?HXQQKZ
statement of	RPID7>b
statement period	P?J86Jd
statement will	;:NGTAe
statement ⏎	J-;T"9|
station	7b1/XLZ
stationnement	CXD:M/a
stationnement ⏎	<aD@<7Z
stato	LWA@TDY
statt	E/QLObK
statt .	A7FUMYU
statu	4A<M]_V
statu :	/N=WW]B
statu ⏎	LHM:aHA
stay	A]M>O9W
stay .	9lJK>G1
stay as	32OXBCj
stay at	72OT9Kj
stay in	8WaKIXK
stay on	9^B7hH<
stay open	KF_L<IQ
stay the	=5YHSFd
stay where	J3<CVCb
stay with	GdPA.?R
std	F<?E_EW
steady	MZGP>DT
steel	I>LaWB;
steht	SA_^0D/
steigt	4Cf8P<Z
stellen	PXC?QAU
stellen sie	FiBIEJ9
stellplatz	FSlDCH*
step	Z/DFBSa
stern	mJM5>CD
stesse	D@iOKN?
stesse condizioni	ECfOLO@
steuer	B:@:X@a
steueramt	Y;<R[=3
steueramt ⏎	_CE7WE:
stick	V<C87YX
sticker	RmH8G>#
stijgt	?FgNKNK
still	]ZD-FJP
still be	FB?EaBO
still got	LaBG=<Q
still have	[VS?VD3
still in	[[R@8=B
still need	;SX@8C^
still open	nT@B:C4
still owe	OXEZEI>
still owing	hTMA:IA
still to	WEG<Q[9
still unpaid	m@HH:D?
still want	6]6LCF_
stillschweigend	XHYLKO@
stilzwijgend	SCdJ=J<
stitch	[;F;PCT
stone	T^I?SC4
stop	K]R"]X-
stop .	3OV@U^F
stop at	bU?BN<3
stop it	Y8eI>IB
stop on	JoB*=O<
stop the	J6eLZEJ
stop to	PMOI<_>
stop work	[b2D@@C
stop your	M6]Eb;5
stopp	PX;:Z9K
stopp the	W9CFPDa
stopt	DhB9TP;
stopzetten	Y9aKGK@
storage	hUI)SI6
storage unit	VVS>UI<
storage ⏎	WHA@a?G
store	E;D/a_V
storm	S:W]:OM
storniert	4FFGjMA
storten	cD>DRI?
straat	RS=C>^L
straight	?L6XdP;
strait	H_F>7GY
strak	M=ZH;XR
strand	=FWQ3Ra
strata	W?W8ZB4
strata plan	SEE=^D9
straße	F?MU@Ka
street	5C:*Ggr
street .	B2@?USi
street ⏎	@V=FaIG
strictly	JDK>RVZ
strike	DHG^Q>W
string	VTUR7<K
strip	75G><jR
strom	]V49?>Y
stroom	?;D[6Bc
struck	a<GD>FU
struggl	b?HDES>
stub	FFKU9E]
student	ET=ZFSO
student award	U@LQ[JE
studi	aPLF>BR
studio	YYD>LLC
study	8aF@;DY
stuff	AKXY>HW
stunden	W>:FRKa
sturen	Y_@JFNB
stuurden	HKGJbNI
stuurt	<PZMZJC
su abono	OdN<@E,
su contrato	UAS:D<W
su cuenta	8@;_kF3
su cuota	E<Z@XCT
su disposición	?[EMPNT
su pago	R>;B_KR
su plan	>CNKZLS
su póliza	IF[CXI?
su seguro	g/[;7?1
su servicio	<]BRQLU
su tarjeta	Ga7<R?S
su vencimiento	@TENVOY
su voluntad	F>ZOZOI
sua	2DAaa6Z
sua richiesta	SKDb3F9
sub	BaMW7DS
subaru	Q[DH@MZ
sube	I>eMJMF
subito	[?JHVIE
subject	B?_MaP>
subject :	ECaMdK1
subject to	S9LT:[X
submitt	RH@H.@a
subs	p7?1S,F
subscriber	XZV;R;:
subscription	Y8h#Y6E
subscription .	<KD<gAD
subscription will	a?JHXH>
subscription ⏎	TOYH8FO
subsidy	8DJEkE7
succeed	8aK>dH?
succeed .	A]L@ZHB
successful	@=ITh9F
successive	D:jNINA
successive period	HBaOKOG
successive term	IBbOLOG
successivo	a;VEQLA
such	PKHA>Ja
sue	W?JRTR:
sufficient	V>N;aE>
sufficient balance	T?I<^E@
suffit	2R_ZTE6
suit	U5L:K-h
suite	OMaJYA1
suite .	D@cLFSG
suite à	X5BYRE9
suivant	aTR99X;
suivante	>=fJXH@
sul	B=ZaT9E
sul conto	@ARdP>@
sul suo	<EEZ]FC
sulla	@"jQaSJ
sulla carta	;.oX?H>
sum	[JGYQK0
sum assur	8VGURHS
sum insur	AeBITK=
sum of	W3I9[[E
sum ¤	UEJNXB>
suministro	WD<LTMW
summary	,?T*:@|
summary ⏎	;OC96Gk
summe	a>>Y8<:
summe ⏎	WBDZ5A@
summer	OPQ>LSJ
summer .	MUD<ZNC
summer term	L+cVL>H
summit	8JI;cVV
summon	O4C7MSb
summon to	U@HD;XU
summon ⏎	;=JELDl
sums	J?EVXDR
sun	.&ESJ[g
sun jan	H>EZ4La
sunday	a+Q,ZbB
sunday february	N@WDAYR
sunday january	P0TQ5X[
sunita	LWC@JEY
sunny	eBJI=U>
sunny tour	eMO;?L8
sunrise	IAQ@FGe
suo	GLQZZJ/
suo abbonamento	6UTHWI?
suo carico	aEGFKKE
suo conto	09MVeCQ
superior	;HICTaX
superior court	?DMHYJY
supper	J<?L5Ua
supplement	WPLFRX?
suppli	D^FC;[K
supplier	H8YY^>;
supply	_>K?QIN
supply ⏎	c?C?9RC
support	*T[lDR#
support ⏎	U@VU@EP
sur	DEGVQf>
sur la	<^_;ET7
sur le	X0?XILO
sur les	RCKH3aO
sur présentation	>OH@Bd<
sur votre	6YKX[9G
sur ⏎	];_?IA9
suraksha	SQMKYO@
surcharge	aDK7a<0
surcharge ¤	MPLF^H=
sure	aNQ9O@:
surgeon	aEM;QHD
surgery	:P=J(.s
surgery :	>RHIE?a
surgery ⏎	Y:E@>Ec
surname	@TIEFUV
surrender	8WNDcI:
survey	?%>/9]n
sus	IPLO^I;
suscripción	]VM?:D/
suscripción se	Y8XECJ6
suspend	Z5O9Ga=
suspend .	]<UCA]8
suspendu	M;8FOaY
suspensión	dLIEGLG
suya	H;LLYN^
svp	ZRRIBI@
swap	:La3[DS
swap it	7^TEFER
sweep	Af<6RZ9
sweet	KXHcCD8
sweet marisol's	O[J[H9@
swept	SdO5S<4
swim	:bD=_9D
swimm	i==B68a
swimmer	_XAF@AN
switch	"Ta9IbJ
switch off	;bQ;BR?
switch to	5.S2PjM
sycamore	Q;aE@KV
sydney	]E>;ATT
syndic	QJ@WCK[
syndicat	NDFB?I^
system	Z@M0]=H
szymanski	VRQ[@F>
sábado	9,fQJBa
sábado de	=8fS<EW
sé	YLb=4H3
séjour	HbDRN@G
séjour ⏎	JYHYPG>
sì	QaDCMW8
sí	D5bDZV;
t	9SDLVOR
t .	7Y2PbIO
t a	6SaJOIL
t m	=SV7EYH
t ⏎	76G_=?i
ta	NL7*s(%
ta carte	VRMHY>;
tab	a7K9RDX
tabl	P@AEUWU
table	h0G;,aQ
table ⏎	?MPGGUW
tablet	:[QAJCU
tacitamente	GP^K;K@
tacitement	LLaLRL?
tacitement pour	N7fNJOF
tacito	=iCK>L?
taco	@B[CA]F
tag herr	OMBa2EW
tag ⏎	LUHG[B?
tage	W-]LATT
tage netto	fKGLAMJ
tage vorher	9=aHGYT
tagen	bGCTCIH
tagen .	<aZLHLC
tagen ab	hHACDJA
tagen mit	aJPLDMG
tags	A[GD_C:
take it	VBQ*NL]
take notice	cQH@>EK
take off	XERJ=XN
take place	J1MOBX]
take this	IKHDaY5
take up	VS[Y@D/
take us	cOKDGC@
take you	_GVM2>W
take your	HQPPF8W
take ¤	CPY2X4S
taken	3DC1r>d
taken .	6UVEaHN
taken by	3a;:e?P
taken from	B,LVC@j
taken off	M9FRdCC
taken on	OZK2O2W
taken out	>aH9gK7
taking	LbG2J8Q
tale	[a@LGNA
talk	ElD/.DP
talk to	NhJ@DD2
taller	]aI=7BL
tamarack	QLIL]B9
también	QKA_QU>
tan	OKI<@U^
tandartspraktijk	MDP@aD>
tank	S=>/TZV
tanneur	BRO@SXL
tanneur ⏎	J?HCXK]
tanto	EUWEVL<
tanvi	VU/_Q6<
tap	NR78PTU
taquilla	=ZJI:J^
tard	SOWV4I>
tard .	cBP?KF;
tard le	KYST1HH
tardar	Y4aT@@P
tardar el	a<aUBB6
tarde	RXWL,DN
tarde el	6SbF:JJ
tardi	98_UWJ=
targa	Ra8=MEP
tarief	DWLZRG;
tarief .	?YNIXIF
tarif	BXD6QG[
tarif de	>FOC@Ab
tarifa	PSSI<KT
tariff	MeS>?5E
tariff ⏎	GaWK;A7
tarjeta	:aQ9a8H
tarjeta .	O@HEUEY
tarjeta :	;XWMHLF
tarjeta de	IcCGNH5
tarjeta el	H?X>^E@
tarn	RP@V@TG
tarrant	BENU<_L
tasa	Z9_G<IA
tauschen	<EVXDNY
taux	CXR<:A_
tax	V<9RH@c
tax .	XTT[+>C
tax and	C=KQAJd
tax bill	RIL8LJa
tax code	E>GZ<I_
tax collector	fMMDDJ@
tax deduct	<;HI6Gk
tax for	Ka?CVH=
tax invoice	T=F2[?P
tax office	2e<[7CT
tax on	UcMA->?
tax payable	HKM@]NI
tax return	Q=I?OEb
tax to	SCMP@MT
tax withheld	;IK@>Ii
tax year	U4MD<@g
tax ¤	OCHJ05c
tax ⏎	q0A@H<J
taxable	IFLQ8J^
taxe	h)T?VL6
taxpayer	gKFHVA2
taxpayer :	nBJN3LC
tb	XLd;R8)
tds	:XJb<II
te	SESF_G>
te betalen	p4A%X;H
te doen	-1IThAY
te geven	K@fLBNF
te la	N>OUc>0
te laat	aGSFALF
te lo	S^@]0?I
te maken	cFG?EGV
te vas	@YKFXHF
te voldoen	ND@9ZX=
te weten	UPIHZK@
te zeggen	?K_?SG7
te zijn	8D_MGN]
tea	eNL1#DV
tea .	fRK<@=?
tea and	9>HFEYb
teacher	=/Tg=YR
team	8QaSQNL
team vom	D]QMFO?
team von	T?]ERJE
team ⏎	I=aXFOP
tear	+CC=q[A
tear up	08MArE<
teatro	=aRKJOC
technician	V7aAVHH
tecnico	=4]D<Oa
tegen het	=WbNDOI
teilbetrag	T?AZ7BP
teilen	D?K_/:]
teilen sie	7E?W@De
tejado	_:<=@?^
tel	=KWFUKa
telecom	EFH>fL@
telefonata	7^[C>H9
telefonisch	WV>@9JZ
telefoon	R?THG[F
telephone	<CM_:aL
television	X>DRLa8
telken	b/DSZJ8
telken met	a=aMFND
tell	0ChOL0_
tell me	Z0_N6;T
tell the	2N^Y_</
tell us	0OaNQ9Q
telt	J<eI;LO
teléfono	KWVPLI6
temp	DW5RcCM
tempo	N.4Y_@^
tempo fino	W;7DZEY
tempo indeterminato	PG;IXKY
temporada	4ZbD=K6
temporary	TZ<=BBN
ten	OWKJ^?>
ten instalment	T5EDeD9
ten minut	LPO=GUV
ten work	H>@bBFQ
ten year	7g5=c6C
tenancy	#]KIk;C
tenancy agreement	;TEABJ_
tenancy ends	AU:FaHQ
tenancy is	5fGK[K0
tenant	OYKJE8R
tenant .	@Q@CDJa
tenant :	=_=>PFU
tenant ⏎	{ZD6):?
tenant's	MQJ@YMM
tendrá	MhBF:J9
tendría	eGGJ=JI
tendría que	cHIK?IJ
tenemo	AgDD=GG
tenga	ZQENSJ4
tengo	d^3;;H8
tenir	?GRJZHV
tenni	a>G=L[1
tenni club	Y5@>Ma4
tenth	b<O<?YE
tenzij	N<KALDa
tenzij u	GFJB:E_
ter	m:BJALO
tercero	UMJKYN>
teresa	VK0gGA/
term	]d[<D7=
term .	9TaS9=U
term :	N[M,_6>
term are	lFK@>A@
term date	H>QARI^
term due	d=?0MD3
term iii	ZCJKSI?
term is	LnHFEC3
term month	K]Y@MF3
term of	OMZF@IN
term on	5Wd<<@K
term term	eONFBME
term that	NZQLJM@
term to	=VWDEJM
term ⏎	?[N5a;N
terme	*e_A=E3
terme de	>VVNMNL
terme le	@aRKEK@
termijn	S0jR=GL
termijnbedrag	R@NZMJA
termijnen	FEAdQHC
termin	SN;316b
termina	8RWM_9;
termina el	5XV>aC(
terminada	9?PZ]I:
terminada en	9?PZ]I:
terminado	aWALFNI
terminal	V6QARI]
terminant	4ABShG@
terminant par	4ABShG@
terminat	PeU?EC)
terminat with	HN_NKL?
terminate	Gde?2B,
termination	]Oa?NGA
termine	RZb;HD-
termine le	;Wd>SD,
termine per	R8eK:KB
terpstra	WIZQFF?
terpstra ⏎	XLUQGG@
terrace	H^AB3]N
terug	0GFxAL;
terug .	FLNaIX'
terug te	BHNd?LF
teruggaaf	,EGoAFA
terza	ZWLG=KC
tess	7FXH?;_
tessera	A]IGUJ<
test	Ch4;"IZ
test :	FcIMJKA
test due	:aDD?BN
test from	JcJMLI<
test is	=>DDB?m
test on	<;H]ACa
test ⏎	P;NFABb
tevoren	8UfFCF?
texa	DeP=:<H
text	)MFCJe]
text .	NZGQ@CP
textform	[AOKSN@
textil	DaFP?GR
th .	D6J+d5_
th and	2N4[LL]
th day	+a@C@Da
th dec	hDJGBA?
th december	EG_6WRN
th feb	LRbE9CT
th february	@OX[QU3
th january	U?]QCKG
th march	BfcL>8,
th of	QXJ1^;<
th so	a7A]4?<
than	dEiQ(L3
than april	S=aZCH@
than days	XBdF;JI
than december	b>HF@@[
than february	[aDL3NH
than january	X=OY9X4
than march	Wp,DCJ=
than that	YURDMG9
than the	TaVKIJ<
than three	G>^WPLH
than you	h3J7Z@F
than your	ZW[N9EA
thandeka	HdOGPJ<
thandi	j=607=a
thank	O8@Bs:E
thank !	XFM>X@>
thank .	gaFK=C*
thank for	>TULXGL
thank from	4HHEoG9
thank to	A?[C8=d
thank you	R.=DkDP
thank ¤	bJHFH@C
that	WmJAP<=
that .	LhEOX+"
that are	OfLKEJ4
that come	Nk?Q4?8
that date	jVH7.@M
that day	LlKO./I
that has	EORHHa=
that i	4N^DaHR
that is	fQNI54J
that it	]a-7.<Y
that it's	AJXD[X0
that make	VFJ?>YO
that morn	aQ?M<AT
that one	YLV>MU;
that take	T5YBY=U
that the	NLNLa5L
that time	E^a:49N
that unles	bZDCAH5
that was	/1ZGgaU
that we	UOPWMO<
that would	aTV?QF0
that you	N;lSa?6
that you're	.9rDZFI
that your	OjJGCD?
that ¤	k9GT7B7
that ⏎	IUIQA>V
that's	VHBNlB0
that's a	S>DYO>>
that's all	>0ACj?L
that's the	TYVR<EB
that's when	JKRF@=Z
that's ¤	a7Ea5J1
the	QS;NSPY
the above	P^@<RFK
the account	g.ETW6<
the agm	_T?OLC=
the agreement	<Wn7DF4
the amount	&IS_p]<
the annual	ULW<NGR
the aquarium	QIK<EIX
the arrear	EDQ[YL>
the assessment	IFIOaE8
the autumn	HXRX;CO
the back	e-;/@Oe
the balance	t]@=C>,
the bank	T5KWaL>
the bar	a0Q8M8T
the bell	E?CX^FK
the best	MQ@R?PZ
the bike	I?HZCJ[
the bill	L8LRcA2
the bin	?BAW[H_
the bins	H=DDZHa
the blue	RCTU8@[
the board	C;GOVPa
the boiler	JEPB<Ef
the bond	<VFMQ_:
the book	k;PAT1A
the bottom	;]ZI^J;
the box	?JbQ06Z
the branch	NUZ7=YE
the budget	NHJ:hK;
the cake	PFW<:B[
the car	=aAGYUH
the card	;]_f=97
the case	KVD:AKX
the cash	VVGQOQ:
the certificate	>PTBPZN
the charge	oAC;O>9
the christma	F3Z]J:O
the claim	Q7CT:A^
the claimant	[?JQO?F
the clas	FaFGFAS
the clerk	a8PAEHM
the club	dCV=@S6
the clubhouse	SQQT>FK
the co	I@HJaO7
the code	OMDT;YN
the coming	S8bI@IF
the committee	?=P<FCj
the company	:XLR2;]
the concert	;8=VZ@a
the content	cWS?7D<
the contract	R9e@^E=
the copper	DdG8^;,
the corn	F;EW<ZT
the cost	X5BVZR:
the cottage	bJIU?@:
the council	/WYQ7C[
the council's	a[ICGF<
the counter	XCSU@9R
the country	Ka?A<^2
the county	PQH1a<J
the course	W@=>26b
the court	^3DR[<:
the cover	f>W>SC+
the credit	>bSJ_:)
the crown	I>KJaKD
the current	C]cX<H,
the cut	C?G^7H_
the date	EU?:bWE
the day	POR=R7Y
the debt	m<G@@?<
the deposit	aI=S[L"
the desk	?nNDaD0
the difference	Q=FVRG>
the direct	XIQ@VJG
the director	9FGfECN
the district	FDMHJLb
the door	V:?.DW^
the draw	TJEa9M5
the driver	==Jl6DH
the due	IEP>cJ;
the enclos	@ZFWMSI
the end	QZQDPC>
the estate	X<H]5CA
the even	a?I>@BQ
the extra	9VESHBY
the fee	p#X<PBD
the file	bTKGHI?
the final	.NFaXa;
the fire	7NJU9Ea
the first	h>MYII-
the fixed	Fa=HE?U
the flat	@^6Q/:^
the follow	9JD=?Wg
the form	D@SFVWS
the free	-Y<9YZ<
the friday	jLQ5;D3
the fridge	S@JS<GW
the front	P_PYFA,
the full	cSO]93:
the gate	MlG?0Q<
the green	OaL@ZG4
the half	NRX[8AJ
the hall	d6D98=Y
the harbour	5[YH<Z8
the hear	a>H6FZ@
the heat	9MRXFaE
the hire	S_NEG@?
the holiday	Z?FRLFO
the hospital	NVFPR?@
the hour	:^DY>>J
the house	GWKDX[5
the hut	aGOC8BS
the instalment	87G5sD3
the insurer	ChE[7D6
the invoice	O>K6a)6
the issue	7FV>aDM
the january	AJMeFKC
the keys	MoAKNK#
the landlord	G_Z</>L
the last	a]FEe4"
the late	T5DaNO8
the latest	n-PZ,1>
the law	a_IE/CF
the lease	9[m>9C&
the library	X9D>9RX
the licence	SS[IYC0
the lift	4?T:2_a
the lighthouse	:JZIPEX
the line	Wh9CCF5
the link	;dDB<f<
the list	^IA4UTG
the loan	CaSCSB<
the lock	GaG<U8M
the long	[MQI=UL
the lot	E3a8_a0
the magistrat	hHLICJ:
the mail	K<FcTB2
the main	@VZE>BU
the matter	m8G<KAC
the meet	RC<B9Gc
the minimum	X;NGLLV
the money	dXNXBP"
the month	lB9XCO3
the monthly	>Y_HQJ:
the morn	e1DYIM?
the mud	[;J=Z?O
the museum	GE@AUBb
the name	Pk*QZ@-
the new	?DPTG?f
the next	;Ha[PBN
the night	XQP6F2T
the notice	W>M?cFI
the number	cgP?8G"
the office	JF_UO-M
the old	6K<c?8d
the ombudsman	Y;WWUN;
the one	SNICT/W
the online	VWE?BDX
the open	cFYE@>H
the order	C?GHREc
the other	nMMQB+3
the owner	VUM6R?N
the pack	IOCBcH9
the paper	fD9/XW<
the pass	HdaF7C2
the payment	D?KcDAQ
the penalty	dDG?SCK
the period	OP>:WIU
the phone	fUCU)2F
the place	_PITEK=
the plan	(gQVC<L
the policy	b=UGZE8
the pool	XOI@W?K
the post	2>?a_MQ
the premium	]A9T@Ja
the presence	=?PIIJe
the price	75a>MlA
the property	>Sa=SIS
the public	QaA@QL8
the rate	NHbLJU:
the receipt	9XRIQIU
the reference	?^GAREV
the register	>ZHDaFP
the registrar	H@KLGLc
the remain	jMX5@:0
the reminder	6BRAiHR
the renewal	@:rBW;%
the rent	P8^[0EZ
the respondent	G?JaB>R
the rest	dEI?FEM
the right	]4MY6GY
the road	a]:A;CJ
the roof	>ENIP:g
the room	_XD@A@G
the said	[IO=BKX
the salt	7JJI8Qh
the same	PNM?P@U
the scaffold	:HSCDQa
the scheme	RM_O-BJ
the school	c:H:a6F
the season	Z?Z<KKP
the second	d,HZ@6G
the secretary	/cPBBGT
the sender	bCM:>?a
the service	W^OJCK<
the shed	IXXAZB4
the shop	bM?8BCL
the sign	==aSIDR
the site	McFDGJA
the slip	Q^N6M<M
the small	_HLJRX7
the spot	QbDDS>:
the spring	Ua]9PK'
the st	jH<L19G
the stair	1H@94Dp
the standard	<bUJBH<
the statement	RAJIaJ?
the sum	W6JEUSL
the summer	A]f@G<;
the system	_9Z@DHP
the table	a=SWHDF
the tax	Ud<-@8M
the tea	ZNLG??V
the tenancy	6S_IVGF
the tenant	7]]8@GR
the term	1_hB;G+
the test	fMG@;@M
the th	SKC=T=Y
the then	RAaOKOG
the third	Q3E_P>M
the three	W]@7[64
the ticket	AWBWU@Q
the till	D5H@>^_
the time	ZW:96@V
the tour	g:IXC>9
the town	ODHH=Q_
the treasurer	W@BDaE0
the truste	N=Ic:@B
the two	FK?Z[AG
the unit	EMbR7KT
the usual	QM[W<<L
the van	W6F:[RG
the very	bAEB?DW
the wait	VZU9K1B
the wall	XNK@BXK
the water	@MNC_EP
the way	L7^WJCR
the week	c=UN>>I
the whole	RMaXa:"
the winter	9MMD@Sa
the work	O4B58Rl
the yard	g@IFGBF
the year	[5VMBFW
the yearly	OOVG?GV
the yellow	NWNC=H[
the ¤	a%=Yg14
the ⏎	O/AW,_G
theatre	DU[CW[/
theft	;JEUABd
their	H@Z^8)d
them	NfKN;CB
them by	=UKc;EK
them for	QQVY;Q9
them on	iQH589I
them to	HIGZ?9]
then	TlX7A;9
then .	aSQT<:H
then and	aO9=9MY
then be	;KPNXKV
then current	RAaOKOG
then if	Yf6F@G?
then it	B?e]DF6
then monthly	UESB5A^
then on	^T^?FI0
then or	eUKDF<=
then roll	Z?<H[MG
then the	>Sd>:BT
then you	<_U>WGH
then ¤	AT>?Z^;
theory	T<WKWDY
there	%MBhSZJ
there are	IU6?TaD
there by	?SHgADG
there is	6>JlLJV
there will	9aF;>C_
there'll	,R6UYLX
there'll be	,R6UYLX
there's	ESIGU:Y
there's a	Yg9>K<H
there's no	MYZ^:H@
there's noth	("H2b0u
there's ¤	Ja;1SEM
thereafter	_XLAIS4
thereafter .	QRGJaF@
therefore	bQFOM8/
these	G_HC60f
they	8_RHK7W
they are	PBMKO8]
they don't	@QaJAKS
they were	a=JB3@]
they'll	Ha=RT/F
they're	bR-4BaA
thibodeau	EF>HULc
thing	JC^TT2Q
thing .	2?SXPFa
thing we	UATKYN@
think	9Y:N6dS
think of	<OAFFe<
third	XDRX:CO
thirty	RV^J6O@
thirty days	_TYA9H;
this	>SJ7[cN
this .	=]WQJIH
this agreement	?bIC4@Q
this amount	g:KQ*HK
this bill	KGK6cG7
this by	[>E@]8>
this card	>i?<+RM
this certificate	@=HFXFe
this contract	HKnCIK@
this date	CR[KEV@
this email	W;_JQKC
this for	V8D;]Ca
this from	DIWMcK;
this has	a[GL;JC
this is	L?EAOOg
this isn't	JDJ4;][
this lease	AbENJME
this letter	N9DGTMa
this message	M_LHJE>
this month	_FCYCE4
this month's	[BI5VFJ
this notice	SL9:M>^
this one	aEaSV>"
this page	MaAA7PP
this period	7PJa?IS
this plan	T[@H>JO
this price	86<EBo6
this receipt	=>G>aXD
this slip	B9X=[TV
this statement	EFW]?NR
this sum	k<IL<H7
this term	NNGaaC5
this text	A[ELC];
this th	4LDGEGl
this time	MVPKG6W
this to	D:QZ<Ba
this up	W>I@NY>
this visa	HgBI?FB
this week	GA>=NcO
this year	SCMVa-5
this year's	g8PHL>N
this ⏎	>?TFAIe
thistle	;GVCVYW
thoma	DY;@ZIN
thornbury	TBBQH9a
those	jLER2.G
those who	[4O[Q;B
though	Zi7B>;1
thousand	-HEY]YH
three	eYSC,^1
three days	aGLY>G=
three instalment	SJMX@EI
three month	E7m8T^4
three week	YeU?74:
three year	5qDOH88
through	=aGIQXC
through .	7Q[R[NB
through :	PaEE=W9
through february	2dJ>QO:
through january	P>YA?WT
through march	<h?K@@J
through on	I:KXWCR
through the	i:]NBT6
through to	=fU@FB3
through your	<L.XaUI
through ⏎	?TI:<Wa
throw	59B9Gac
thru	>ZN'6hL
thru .	C:RCOPa
thru ⏎	?^YF=DP
thu	M=S>Ea[
thui	05?BOAn
thur	;;LPO@h
thur jan	>5C;IFm
thursday	c+aS?IP
thursday .	Z^IE<M7
thursday february	e2O878[
thursday january	D6]YRER
thursday march	Z6;QaR;
tick	b;T@UDI
ticket	;a>?bHF
ticket .	BK>8W?b
ticket are	ZLS?9XO
ticket office	LRGIaJ?
ticket will	ZOGYQE7
ticket ¤	P9@M9aO
ticket ⏎	L?CQJCa
tidewater	K_D9FJT
tidwell	dU>_48(
tidwell fence	[MG_=G2
tidwell ⏎	RYHZD>?
tidy	Y8ABXGV
tie	U<S><>a
tiempo	[<K<Y?U
tien	IfFGFMC
tien que	5aMQKAQ
tienda	aN=@TZ5
tienda de	bZ>KEOI
tiendra	J>LCDV]
tiene	KM6][?Y
tiene que	;*=a_C^
tienen	F6QHRKb
tient	Q=<aUA@
tier	FQVX>BT
tietjen	E>Wa?ZA
tietjen ⏎	E>Wa?ZA
tight	aIaLGI=
tijd	?f9RW@C
tijd .	>ZHDVGM
tijd een	FfBHFK:
tijden	]ATE<HV
til	6VJBR?a
tile	]WB10EZ
tiling	QHX>5[P
till	BP8>Kg?
till .	3@O82a_
till february	9V@ECd6
till march	O[GDXT5
till the	[S>U6PA
till ⏎	AYNEYW9
tilleul	BSA@1=e
tilleul ⏎	IV=B9?a
time	QREHO9a
time !	YFG[8DP
time .	GCM@NPc
time :	O2H==Fn
time ;	J9bKYLE
time ?	P[ZFBE7
time for	Z=P]=B:
time in	WS:FeF1
time it	8V>J]N[
time of	a>GKJRO
time on	Ua9EWC0
time so	aZSHCJ9
time to	Qe>U7>?
tin	YQH79^A
tip	NTX9X:I
tip :	THZFPJ@
tips	6JUdHGQ
tire	ECWaH><
title	Z8?=B0l
titolo	CBVW]J=
titre	HaAOPCE
titre de	MgAT=F4
titular	CWI6XCR
titular :	D^H<TFO
tl	j=D7298
to	KQC_<Na
to %	<<GDBcV
to :	GdPSGCA
to a	_RTS)R>
to all	?POFCMd
to am	A;XHB@f
to an	MYG?MOI
to and	P]c4:F6
to another	*K]9_JR
to answer	>>CDBaa
to any	KfJF5AH
to appear	UAEB<XU
to apply	ST9QM7P
to april	;#K0SIs
to ask	AJXa>BQ
to attend	ABJGMFd
to august	DMDF=Hd
to avoid	PGe1A^"
to be	lPCR,CG
to book	0J@A?Oi
to bring	Fa<JJGU
to call	4P@^RTP
to cancel	D5oLG:L
to carry	MU7E>@a
to certify	D?KE@Cj
to change	>IXEG8g
to check	Y4Eb07X
to claim	.DR^P[K
to collect	]CETSH:
to come	Ka.UN=U
to confirm	4aT6H>a
to continue	;[]B:X;
to date	O2KB_DV
to days	]Ka:=HI
to dec	a:ABERN
to december	>WAYUW9
to do	8,NOlHX
to drive	ObA<4VK
to end	HJ[C6UR
to every	P1?M=^a
to everyone	:bWI?CG
to expire	ET@MEKX
to extend	Al?GEG7
to feb	?LPT1_O
to february	"^KRaZA
to fill	>8faYH3
to find	XIEEOa7
to finish	KG=Fd?D
to get	RZ21JIY
to give	bA]J4R9
to go	]J""HNg
to hand	XNR<^J8
to have	a]NIAL-
to hear	?UDFLJa
to hold	vC=I10<
to inform	=YFODWS
to it	iIS:1CJ
to its	CkS98B0
to jan	DHBCbZ-
to january	0f5W+ZO
to july	c:PUM>D
to june	OW@ICBW
to keep	N~D:<@"
to know	B0aBAFb
to leave	6To6Z<,
to let	^T@JHJL
to lift	76dD_H>
to lose	?ZEA[D9
to make	eT@8E<E
to mar	PR?MMDR
to march	4PX<=aU
to may	N=?QOW[
to me	r4C:O;1
to meet	@<JCE]Y
to member	97HUBId
to midnight	[UBG>Z:
to month	=XW=<AV
to move	O5hMVM>
to mr	gGE32AZ
to my	G8HBFAg
to november	=]DSLCN
to offer	VU@;?;[
to on	;LBFGKd
to other	jOA?=@E
to our	IP;I9_S
to pay	J2C;xMD
to pm	R:H7:Bh
to put	H^[QL;@
to r	a>[@>HG
to reach	^M5])KO
to receive	AG?m5Z'
to remain	Oj8BAJJ
to renew	ULg6A:A
to reply	K;IH@Mh
to return	fEU4UJ:
to say	3aVTX59
to school	XGIIE>Z
to see	ag/CL*F
to sell	AbKX?a.
to send	H>LaV[.
to september	YEB]:P?
to show	<UY_>G6
to sign	GUTW:AQ
to somebody	UI[@D@H
to someone	_=AKXDM
to start	c?NF;9Z
to stay	OtI>C8#
to stop	5Jh3b?<
to take	ZDPMOa.
to tenant	L7Bb6JT
to that	PJC]MK6
to the	iCIMIDH
to this	FEJU[>S
to us	GYdH,[9
to use	A^HD@DO
to vacate	<C^BdF7
to vote	a@@KMGT
to whom	B=LHFMh
to withdraw	E?DGAEf
to work	IVT[OF2
to year	PBC>AGd
to you	%8C~%7>
to your	"3Q~QDC
to ¤	^:PMNLE
to ⏎	;SE79Wg
tobia	9^HU_;7
tobia ⏎	?]GKYM@
toch	:UWB[BD
tochter	YRCD>a:
todavía	Jb9_=I@
today	BS:,JeV
today .	8P>4b1[
today and	8UI=^a7
today ¤	cMOL>ON
today ⏎	FCK85Za
todo	=TL[RIM
together with	:B<Q]RY
togliamo	Z>@C[GD
token	L]DLc:7
told	>JEJm4H
told .	@U@DUGY
told us	GDEY^:P
toll	L=ACaXK
tollgate	RjHA=D5
tom	cFM;.>V
tomasz	PF@WXDH
tomasz ⏎	b>FQDFJ
tomato	P5aCRXG
ton	NDFNa6I
tonight	NaERQ>7
tonn	:VJCaDP
too	WDONG]@
too .	PM?NHaA
too much	d1A;?[W
took	=ZFFR1a
took out	BeJGHHA
tool	6HDUYQS
top	aCF+ASa
top of	W8NZ9HU
top up	cUG+I/R
torch	QBFEH=_
torna	:eOIAH;
tot	EJT3aIS
tot .	OLaGLJ=
tot april	UOE@^H8
tot februari	N)hE7TR
tot januari	a6YFUH9
tot juni	E:hX=J@
tot maart	=DG?JCc
tot mei	DPQLYN>
tot u	bATHBKD
tot uur	JWJ@8C_
tot ¤	DDcMVLK
totaal	PBBMaH>
totaal ¤	NJ=B_LH
total	Y?AK[DO
total .	n<=?>D>
total :	H;R8j@?
total a	[IJE8KY
total amount	@[Hj6EO
total charg	>FK4QJf
total chf	a9BAJMV
total deduction	CIMaGL?
total due	G>JRc;H
total payable	WZMQAN@
total rs	[8K=CEZ
total s	TEEH]I>
total tax	CGMA?Kd
total to	YFLF*G_
total ttc	Y>J<JCV
total ¤	[BB:RNH
total ⏎	W3I7Z<N
totale	Z:5KXLA
totale iva	dRGI:LA
totale ¤	PC;<aEB
touch	I?^US?Q
toujour	cBHMOD;
toujour pas	fFBC@KF
tour	eKPBFG6
tour ⏎	cFL6ES3
tournoi	X;@CWEF
tous	MCOV?[O
tous les	>JNZG]L
tout le	FHUHUZ>
tout moment	C@PTaVA
tout seul	VaA@HBP
toute	?V@=Il-
tow	gaC;71E
toward	c?<RLZ)
toward the	i9BPH71
tower	DXYU<QM
town	CB?FFNk
town council	LQI;VFW
town hall	@PFE5?g
town of	T;IJ>>b
toyota	C[AJ?JX
tr	9RKIW[X
tra	G:UbIF=
trad	VaG;KBN
trade	<ZL+.Sa
trade in	P>F9Ad?
trader	^EG8>b6
trae	7OdH>IQ
traer	a=4?Q:X
traiga	Pe4T<EC
trailer	YVGFD<U
train	<a<ON9X
train .	<9]R_M@
train on	@:GXa;T
train ⏎	V]@F?NG
tran	^P@;=AW
transaction	Q5G8AFh
transcurrido	cBKLBND
transfer	B&7gHbH
transfer :	RNP8LI]
transfer it	aEIXJ?@
transfer on	@?Hk8D:
transfer the	a<G@5[8
transfer this	MGMe7A>
transfer to	KHDa/Z2
transfer ⏎	6JOGgL?
transferable	CjKH><;
transferable .	CjKH><;
transferencia	i:4MPC5
transferencia o	fL?JAMM
transport	SYL9U8K
transport ⏎	FX[K=JR
tranter	C@YTK^:
tras	?bJLGME
trascorsi	TWRL=HE
trascorsi giorni	MYTM>IG
tratamiento	^ADAQI=
travaux	O>PP:@_
travel	4vDFEO5
travel card	=fFFVD4
travel cover	=LVH;XX
travel insurance	=aRDGT;
travel ⏎	HbTFVI5
traveller	EJIEEVa
tray	C<aGBB]
tre anni	C:OITYU
tre giorni	JAbICLH
tre mesi	TIZTCF2
tre settimane	@]MX7EU
treasurer	i=;Cd+1
treasurer ⏎	OKM?^J;
treasury	WFNR;LT
treat	LT91:aV
treat as	dGKDGG@
treatment	?WU0MRU
tree	F1D6F]a
tremblay	WRV@NEF
tremblay ⏎	YZ@EUI?
trente	Y<QBBTX
trente jour	_>MBCGZ
treppenhau	]EHV9HR
tres	FTG9XTW
tres mese	>XLBQZO
trial	?Sh1%PN
tribunal	H4RaT@E
tributaria	VBA]OF;
tributi ⏎	YMLW?MI
tried	aNHRH<F
tried to	aXBBD?O
trim	oAI:7;?
trip	Qi980#a
trip to	gUH;?H:
trip ⏎	UJE>8=a
troi	NHWYM@D
troi ans	VSMX9IL
troi fois	_?ITGA7
troi jour	DX<[QLI
troi mois	HDk?SC4
troi rivièr	XA@HSFX
troi semain	R9TCZT?
trop	VHNd2D<
trotz	pC=F9NI
trotz unserer	aKDNIPN
trotzdem	a:_L=MF
trouverez	_QX<BGB
truck	bI>8.cB
truly	AcPNEL@
trust	ag:K5C:
trust ⏎	Pd;8@>T
truste	X1T_.9K
try	MH@F?o,
try again	^5GRP;M
trámite	M@NVYKB
trägt	K9@DNFg
trésor	l@E>@HD
trésor public	l@E>@HD
trésorier	P@EB^ID
tsv	GL/Sa;R
ttc	[LM:KAM
ttc ¤	MF?BVFX
tu peux	iBAFABC
tu plan	DUYL@IE
tu tarjeta	6VcE?E=
tua	@P<N^SR
tube	P[@DOAQ
tuck	VPLB@]=
tucson	Z<H]9GD
tue	GAV@[>X
tue jan	7LXGcJM
tues	p2A637V
tuesday	a.PP"Qa
tuesday february	=:QfJ?J
tuesday from	_;C982]
tuesday january	K2]55:f
tuin	<?_KDIS
tuition	m@=KN5-
tuition fee	>BL]UIN
tuition ¤	_GNU8J<
tuition ⏎	X?J/]E9
tulsa	:EL@aCa
tun	9(Y[T@V
tun .	25KaaGT
tuning	uEM<7B@
tuo	;aWVN<1
tuo abbonamento	ZP@LYLD
turkey	4HRXU[8
turn off	N5_;d4K
turn on	P;D^<@X
turn up	=3X[aQS
turno	@HWHJHX
tus	MV@E:_U
tussen	7GO?OaZ
tussen en	@4WPPC^
tutor	<1KU>Bo
tutti	<JZ>LaG
tutti i	>@NGDaT
tutto	@XK6L>Z
tv	Z:?1RZY
tv .	E<OKbLG
tv licence	IH;DRaL
tva	S=X?JDT
twaalf	7OZW?ZC
twaalf maanden	8P[NB[G
twee	ZP<XQ?G
twee delen	RHIY<EC
twee jaar	F]<VEGY
twee maanden	L=OS^FD
twee weken	W[NGDK:
tweede	]0T7XCD
tweede helft	V9N@YGJ
twelfth	VTG5[@J
twelve	AV_V0P?
twelve month	HJfU5<F
twelve week	Si@H;<7
twice	<>GPu79
twice .	9<FZcMQ
two	GfACOOA
two .	T9HQ>VY
two days	K(IOMZa
two halv	]HW:IBJ
two hour	=QQ>A>a
two minut	ZbHHE@1
two month	E/mD^T"
two night	N8AWK5Z
two of	SK_MFH<
two part	K=I]UD>
two payment	SRGKY@8
two week	J>?G_A^
two wheeler	VJLB]F:
two year	1u814RH
tx	La=X9GT
tx ⏎	C_?S=Ka
tyne	OQLa=JO
type	4~8;(G>
type :	<cEF>YI
type p	M^OONN>
tyre	TCL0TXK
técnico	>=WGWJY
téléphone	V9dEO>@
término	SS[F4IG
tú	5aP;5TZ
tür	VGWBBX5
u	QANMP>[
u .	L:LLcDC
u aan	aLFH5LX
u bent	O5E9TaM
u betaalt	eBL;RI>
u binnen	=UKAeKK
u dat	]GdU/D&
u de	K_LNQA?
u deze	H<IEOVa
u dit	hD?C7ZA
u een	Ka<PIDZ
u er	6SXIXJM
u geen	WARK<La
u hebt	SSEO8FY
u heeft	I?<Pi:9
u het	[VR??BP
u hoeft	*BGTXDg
u in	]VPC1CO
u is	cNKMENK
u krijgt	4PCm67^
u kunt	[?XADDS
u met	@^FK[M;
u moet	eTC=JE7
u niet	D>gCL?S
u nog	JGaDYH<
u ons	DZUHKK>
u ontvangt	ABR^QI>
u op	RNHF?ZR
u s	b;H60Mf
u te	SDCH_K@
u tot	^TDENH=
u voor	NYN>VHA
u vroeg	>;ZFaJP
u wel	<E>EiJC
u ¤	a:<57Tf
u ⏎	bC?ROH>
uffici	=AYIEL[
ufficio	BNPaOBK
ufficio crediti	JP?GNM[
uhr	AIN1CJl
uhr .	Q(WJWBW
uhr im	fMDC<IO
uhr ⏎	N2H6TT_
uit	UHVQ<WB
uit dan	gKBLANH
uit de	GVWGSE=
uitbetaald	0EHjAB@
uiterlijk	a7RR.;Y
uiterlijk februari	bJXN0D9
uiterlijk januari	XKT]07.
uiterlijk mei	_@M@ADT
uiterste	I<aHZE;
uittreksel	2QbMRMC
uittreksel uit	=UaNJNF
uk	CXKFK[?
ulteriore	SI_M?NJ
ultimo	cC?KTLH
um	S6aCN<W
um :	VN98QDV
um die	IASKaJ?
um ein	T4VICJV
um monate	G<gISJ2
um uhr	IKSPF>Y
un	@SaSCOF
un %	<EW[>]8
un abbraccio	L4a>QFQ
un abrazo	:WR;M>a
un altro	3ZdG9G6
un an	E6a?aEP
un anno	SNV;SO*
un año	LNfRBO"
un cordial	DLZVPK@
un coup	<QW_BG=
un délai	JHUJ<K_
un mes	U=XC>FU
un mese	KY?EGG^
un mois	Q8[PEON
un mot	APYLDJ?
un nouveau	Ee9GUHL
un préavi	M8fKGLD
un rappel	J??]?JZ
un saldo	XV?X5J?
un solde	VIDV7IV
una	[SZJ<N;
una antelación	DGhNCOL
una delle	P@_OMOL
una settimana	U7YFUE:
una telefonata	;V[GCKB
una vez	S8Da>LZ
unas seis	SZFKRL?
und .	GGA;Q]Q
und am	AMXTZC?
und androhung	fKBJEOM
und danach	@XYGCNJ
und das	dZG:6KL
und der	[PX@PF7
und die	W9a=WJF
und geht	>PaKGLF
und ist	F4kFFKL
und müssen	@cUDD?6
und sie	9P[BF^;
und uhr	9KWHDJ^
und verlängert	NcKF9GE
und wir	KCaMINH
und wird	>7ZCaJN
und zwar	^FYCMJ9
und ¤	fECBIC>
under clause	]QHP=H<
under s	P[LDXG=
under section	U?VIAJY
under the	SL3L^3D
under your	H?Rb>IF
understand	d<ALK@S
une	STMB<UQ
une année	TO^F<G@
une fois	Z5WBNIS
unhappy	]8LYNKH
unica	RH@BVKZ
union	IQE?IV[
union ⏎	PIR4KW[
unique	@<OAAFf
unit	aVQ5RF@
unit .	bKZI?H9
unit :	aEKCKEL
unit b	[WTDDC9
unit c	QL?Bb>8
unit stat	McNNMM=
unit ¤	T8CKCUX
unit ⏎	W^QALF=
university	^:BB(;f
university of	fJGD3@S
university ⏎	C@MAELf
unles	Z_p-"6D
unles either	E9iNLK6
unles it	YNiA3H2
unles the	eHE[09/
unles we	U=bE19V
unles you	#kc/"IP
unles you've	WaAA8AU
unlimit	<aKCe@5
unlock	TME4LVQ
uno	d]:A2HO
unpaid	p:H*BZ/
unpaid .	f=CENDG
unpaid after	aGGIAHF
unpaid for	FBcOJOG
unpaid on	cGMH>JD
unregister	UWJFVI=
uns	O>XGQAT
uns .	GXZUEL=
uns bis	7F_?>UQ
uns bitte	YSJ]>L8
uns das	AXNWTL:
uns eingegangen	G>F@iK:
uns im	?YRSQLA
uns nicht	OJaB7HU
unser	ATD2^ZP
unsere	93[GbUM
unserem	hZ1?HEA
unserem konto	kJ<H>KK
unserer	FW@ML@W
unsubscribe	@=HC>i8
unten	mS8<GJF
unter	E>cMMCV
unter angabe	VHFD;LY
unter einhaltung	DFfKKN?
unterlagen	G=EBMLb
unterricht	XKQ=9?U
unterschreiben	@YXLAME
unterschrieben	E<MITL]
unterschrift gültig	N?[IMMX
untersuchung	Pd>E=J8
untersuchung ⏎	Pd>E=J8
until	/kW%GbG
until .	Rg6II:@
until :	3bH=;<Q
until april	BHa;NIO
until august	?BeZ5DJ
until feb	Ia5aL@>
until february	/gW6*bA
until it	PLR6WKX
until jan	aA5ZWG/
until january	PVN"YOJ
until june	E@h<1^J
until mar	M@KLGJd
until march	5bY%:VK
until may	.WZ>L:P
until november	4TUW7RV
until september	FZYF>DN
until the	TGE.[UO
until then	@+@P_Cf
until we've	lAG=<Q<
until you	9SbWD?E
until ⏎	4]5Haf%
unus	4i=d/7/
unverändert	P<PT=FX
up	J^L9SQD
up !	B^EBC:Y
up .	=6OHjRK
up :	L@SXUDP
up a	OL>WS@Q
up again	OaXH?<C
up and	X_KA4X3
up before	c5RP<^3
up by	mV6C/QE
up for	J+P7TRi
up from	2RE]_99
up front	[HFSF^'
up in	INPeM;8
up on	OjWBJH.
up the	?A3/n5[
up to	?oX6BQ;
up with	c:C?<QQ
up your	SNTT3>Y
up ¤	Y<N;]G5
up ⏎	eMP?'BT
updat	1JTIWB^
update	QADY"[Y
update your	a99:.f2
update ⏎	>@Ra==e
upgrade	X_G51_1
upholstery	QQQHG]9
upi	;]9Ch;9
upload	N=H5?Rb
upon	YFU.0Fc
upper	MEU9T=Z
upright	ARD8a=Y
ups	SULSQO4
upto	]PD3JY=
ur	[J>E<?]
uren	[DMK@NX
us	PNaQ>FL
us .	Na=ZLU6
us a	DabJ.6O
us about	XF<@VBX
us and	B>a[=ZI
us at	M@aBYHI
us before	ZVU81GK
us by	^5o<1.V
us days	Q;[L]MA
us for	:oWO/27
us have	|4EG-?/
us if	<b7a6QE
us in	,OaKVAa
us know	0EaWM6X
us no	F3ZGEIc
us noth	8TFF]aC
us on	LWKWN+K
us or	XaAYEI9
us otherwise	>LeEDJA
us six	L:hOMMB
us so	LZG5aBM
us that	S.JBh@G
us the	aO71GWM
us to	Qa3BQ@R
us two	J8^FXLS
us until	IY[D;CC
us with	gBLG@G?
us within	a;[HSIB
us you	359ZXMe
us your	Q7FJ;Ya
us ¤	^;RRIC4
us ⏎	-CMV:a_
usa	9bTAEGK
usa ⏎	@_TFJK?
usage	iVM@6HH
usd	GCE7Pm0
use	F_U%7@d
use .	8EZ=VKa
use by	6SF@^XN
use it	-k6.1EZ
use the	k)a7>6e
use them	<kGDA>5
use your	];aI=I=
use ⏎	]UD>;AK
used	>jHUH-H
used .	;aMd;F@
used up	XaA3R;J
used ⏎	OFLG_M@
user	F2B;^Z9
using	JBK>a9[
uso	VXN@9IM
ust	L>_B<a<
ust .	LCVD?]A
usted	FB?ZaDZ
usted .	K@JXaND
usted nos	bAFT@ME
usted puede	cD:M=MZ
usual	OFS[.:b
usual .	U4GT3Ad
usually	K9EADab
usuario	QaTF=I8
utrecht	@aGB=K[
utrecht ⏎	@^IGBMZ
uur	AHQI9Mi
uur .	NRU;J@T
uur in	=ATCB]P
uw abonnement	LSRHUJ6
uw bank	HEMCcMD
uw betal	;KHGiNG
uw contract	JKdDFJ;
uw nieuwe	KDGMODa
uw opzegg	D7VEaHK
uw reken	H3BeXA.
uw verzeker	ULZ:3DS
uwe	g?P@=L?
v	AW@RRTO
v .	DP?aVPF
v ⏎	NVL<7]3
va	[SfD+;B
va a	D<aKHKS
va avanti	W3iG:I;
va bene	L^VG=J8
vacacion	P6a?=DW
vacat	PICIcK@
vacate	<C^BdF7
vaccin	>W]CLAO
vaccination	6<?@4;t
vaccine	Z6HF>?k
vacuna	D@XLJM^
vaisselle	8HH>Ya7
val	H?BWNO]
valable	?^B7AWP
valable du	=]?@>aG
valable jusqu'au	>XDAMMU
vale	DUI>gT1
vale per	:QZKVKH
vale un	T9JD^HD
valid	/[?C:eB
valid after	?dEG<N:
valid for	AT@@>OZ
valid from	>HHDWNZ
valid till	RM?6XHR
valid to	6O:XFDR
valid until	CdNL>U*
valid with	I@LKK]H
valida	F:TJbKD
validity	BqFIAH4
validity :	KdKKGJ<
valido	FeAETA7
valido fino	Ej<G?B9
valle	QAYULH@
valley	XKI>;UZ
vallon	Z@K;TEQ
vallon ⏎	SGG;XGS
vallé	?RRW@JW
vallé ⏎	?RRW@JW
valor	YGY4N>O
valu	EANa?RG
valuation	L4FLOM]
value	;O=S"ac
value ¤	YB>289d
valuta	<:@eILY
vamo	>HOJ]JO
van	QGJH]U=
van .	>;TEdT>
van :	]MVFEK=
van de	a8^HA;R
van december	X1OSTDH
van der	NWJ@XCE
van deze	bA:JUKQ
van een	F:hA;Z:
van euro	QP]J?L<
van het	S_TAEF?
van januari	S*_6PVK
van je	HTS8]@1
van mei	XH>ERMZ
van oktober	ME>EaLY
van ons	FG8OS=h
van tevoren	=QfGEFB
van u	OMG?_X0
van uw	aKV0Y?@
van wyk	XDFQaI=
van ¤	LGUTTI5
vanaf	9LWQ:Pa
vanaf april	O;AGALe
vanaf de	[CLJ<LY
vanaf februari	<KYVRIR
vanaf januari	?QSXEW;
vanaf maart	8aHRDYN
vanaf zaterdag	=XXLHKC
vanish	?lE;;:5
vanno	M<UUXLB
vanwege	K>[Y9IR
vanzelf	)m@:UMH
vanzelf .	=PFERXW
vanzelf door	A>ULBJ[
vanzelf op	Df3L[LC
variabele	IZ<WUIG
variable	2jQA@R9
variable rate	<iHFC>B
vas	<UPB_C8
vas a	EJVJ[I=
vasseur	SWFRV=4
vast	G@aLE]@
vast .	O;cFBDM
vaste	:XPT8WR
vat	q:J8GM?
vat %	ZFUI[K6
vat .	FFJMaW<
vat at	LTPK;H^
vat return	FFM5QIa
vat ¤	iIJ9NE8
vat ⏎	kASS.O(
vault	9]UYHKA
vaut	aM?FDZI
vd	[JDKWM>
ve	6UaUOIH
vecchia	SZ=GAQO
vecchio	<=_G>I^
vece	XYCVQE7
vecino	][;=L?N
veel	H9TV_F2
veertien	NQRJXK>
veertien dagen	KRQJZK?
veg	F?c:[FK
vehicl	C_D>0<]
vehicl ⏎	JTHC=FX
vehicle	Ey?=F?:
vehicle :	FYU7C?V
vehicle is	IhF:=<G
vehicle licence	DcMNHOA
vehicle was	dHMGHCB
vehicle ⏎	:MLPZH[
vehículo	[WPH:JC
veit	]UV@=G?
vemo	9XHPLH[
vence	oMZ3%6"
vence el	eN[<0?&
vencida	a?@JILT
vencimento	R6AVP?A
vencimento ⏎	a<D6S@C
vencimiento	_ZK5I=:
vencimiento .	B;]MRNY
vencimiento :	cOP6G<7
vencimiento el	D>WL^OJ
vendredi	R@UHM9Y
vendredi janvier	S5OOL=^
venerdì	R>NGL:W
venerdì gennaio	VF=IH;Z
vengono	>6a@aK9
venir	RA[=1Cb
venta	7ZRW=KO
vente	VSDQ8VK
verandert	@LaXOJ>
verbal	Ci?>?A4
verbale	Q>RFSJU
verboden	J?]KZM?
verbrauch	_?CVJH;
verbruik	OKYU@ML
verde	9ZaK@BS
verder	HWYCPG4
verein	BJaIWK:
vereinsheim	[=@ST<<
vereinskonto	jF8JAMA
verfahren	I<P:dC;
verfallen	NdDE@E8
verfällt	4j788KF
verfügung	PASVB[@
vergeben	Po0JBL=
verhuurder	2cHBLG>
verification	EAI>EMg
verkauf	E<B[=]@
verkoop	J<LGEWY
verleng	8gSC0F:
verlengd	SNL6Q<T
verlengd .	WHQ<T=I
verlengd met	PBXM?NW
verlengd tenzij	G4EESHa
verlengen	)aa76:E
verliert	Ve>H=L;
verloopt	@cPGAJ4
verlängern	)Vg=3:;
verlängert	I=V@DAd
verlängert .	W0E?VD^
verlängert sich	BPaE0DR
verlängerung	&fV?R<"
vermeld	mG??;GF
vermeld van	iHG?=FG
vermieter	IYQR4HP
vero	PT@GTY?
verpflichtet	V[?KJOP
verplicht	^BFG@[<
verrechnen	ICPa?LD
verrà	QZ>TYH;
vers	N<EYPAS
vers le	@?DZXEV
versa	ZDAF=Ja
versamento	[8SBVID
versare	dBC8OGD
versato	Y?ATKHV
verschuldigd	aFLGUK;
versement	dB8YM4(
verser	oF56PA5
versichert	<h:;0AX
versichert .	@a=?5FZ
versicherung ag	MXCS5JY
versicherungsschein	I>D]ZKA
versicherungsschutz	Oc>JWK<
versicherungsteuer	DGAFeMD
versie	?WYMFNG
version	;JN?[9Z
verso	cC^;<KJ
versé	;JIk9<P
versé le	;TJi6E8
versée	6@@m>RD
vertrag	GMS7O>Y
vertrag :	KRCIaJ>
vertrag auf	R?aNCNE
vertrag bis	<[JH>FS
vertrag hat	SD>KHM_
vertrag läuft	MEPK=L]
vertrag verlängert	89]I;HZ
vertragsbeginn	;f<:IEX
vertragsbeginn ⏎	AVYLUL?
vertragsende	._aLF8"
vertragsende :	6eBQQ@+
vertragsende ⏎	@MeD8?.
vervaldag	JOXFSK?
vervaldatum	W9:1S:X
vervallen	eF@KFMG
vervalt	W[>EXA6
verwacht	P?MK<?_
verwarnung	aGF@?HQ
verwarnung mit	iHFABH6
verwarnungsgeld	Q<A4a:M
verwendungszweck	iH9KCNH
very good	?dH@[AB
very sorry	=dAUNFH
verzeker	YKZ:<AN
verzekerd	FaRCVG3
verzekeringen	<ae?GD.
verzend	aLFNHOK
verzoeken	kKDE:HF
verzoeken u	kKDE:HF
verzonden	CW[JPL@
verzug	[JUM>NH
verzugszinsen	bLGMEON
vessel	Ed@?UBC
vessel :	C]HCaH:
veterinary	NTP1h@(
veterinary clinic	DEYDbK<
vets	T/N1T:]
vets ⏎	T<I:UAW
vez	Z=UW1HV
vi	J6N1h6J
via de	^A6[@SX
via del	=bJJFK?
via mijn	]LPC@I=
vicarage	U?MHHEa
vidal	8X;DODb
vidal ⏎	ARAJEFb
vidange	cGGIKMJ
video	>5T;@]Y
vie	=OHIC^W
vie .	>QMICXW
viel	9CTcRI@
viele	9a[C<CO
viele grüße	;TXGBIT
vielen	==9KaEb
vielen dank	>?:P^F^
viene	JB_DXG4
vieni	Y:CFWX;
vient	DBaEXHB
vier	K?UCGZQ
vier wochen	@@[@NQS
vieren	;YQGDFU
viern	cJR:KB2
viern de	^RO>OG4
vieux	[AZHPI<
view	C>E<_[Q
vigencia	N]UBJ?:
vigencia :	UYQI@G=
vigente	NSbG:J<
vigor	<UKCbG5
vigore	D;aIZLD
vijf	J9S[WII
vijf jaar	G>O]WJK
village	OCM=3Ga
village hall	ROQB;<Y
ville	R^@HRK@
vin	7a:>,:l
vin :	@aMG4KW
vindt plaat	@X]NENJ
vingt	@AeLGKE
vingt jour	=BbNKMG
violation	XEJ?ZE8
virement	P/0mE31
visa	>KLQi3I
visa ending	;?aGHFa
visa expir	HfDI?FD
visa on	R:D7eA3
visa ¤	8GK^FAa
visa ⏎	aa;8W;.
visit	JgH<Q8C
visit .	@VDHVHT
visit is	?OUMCLa
visit on	I>J>hE5
visit ⏎	GeOV458
visite	SEWG[C<
visitor	N^UE37H
visto	PQ>Y@LX
vito	QDM;_EF
vivienda	IUKW;KX
vogliono	LYPG@KO
voi	6>aC[Y9
voici	;HZIYKR
void	1_5B^b"
void .	a;DNML@
void after	/gAJ5U4
voir	KNiC9?<
voisin	aBCTKI@
vol	U6T=Qa7
voldaan	A>ICeEM
voldoen	V=;9XW;
volgen	a]CLEJ;
volgende	J8]J;OU
volgt	bW>U=L>
vollständig	IQ?@SLZ
volta	W5WM;GY
volte	KYH]=I@
voluntad	F>ZOZOI
volunteer	CRKDB?c
vom	D=DQ]WS
vom .	I<DW[aF
vom bis	DX<*GYZ
vom ⏎	S74NZ5V
von	G8CVW[R
von allein	Hf?LIKA
von bis	S9UQEOT
von der	N>Y@^F<
von drei	WC_JDL:
von einem	R8VHMLT
von eur	X37Q(bC
von euro	S..AUaM
von ihnen	WTWP.D/
von ihrem	KGV)k;1
von sech	;AgHPI>
von selbst	<d090Ya
von tagen	^UOQ@I=
von uns	I<7RXKc
von vier	A<_LTGS
von zwei	R;UGSLP
von ¤	U=AbRN"
voor de	J]P5QAP
voor een	8dLAMRJ
voor euro	PWTLBL;
voor februari	WWIJQM=
voor het	UA^;V@A
voor januari	Y>CCBA]
voor je	<NX?TAT
voor maart	a<JXDDN
voor te	?>TZVMF
voor u	:DZCZEW
voor uw	AL6Y_AW
voor ¤	5Fa:Pa.
voor één	VW8MYNE
vooraf	J4QFRIZ
voorschot	hB<CO=A
voortgezet	L<gLEMD
voorwaarden	;TWJMJT
vor .	OT>;TGU
vor dem	S@PLO=R
vor der	=AXBO]?
vor ende	T@RLWMD
voraussichtlich	4RP_9?R
vorauszahlungen	k5<AN51
vorauszahlungen ¤	N>CRZC7
vorauszahlungen ⏎	lFL2:@G
vorbei	2aAUVGT
vorgeworfen	aGF@?HQ
vorgeworfen am	aGF@?HQ
vorher .	;TaIZJ5
vorher sonst	7UUKHGY
vorig	_:TGAIQ
vorig jaar	a=LICJS
vorige	aVHQ=LE
vorliegen	A/YR5TV
vorliegen .	F2NS9VY
vorst	@B[MHLZ
vorstand	R8D>VA[
vos garanti	TFMC[H@
vostra	>UYF@X7
vote	a3:9Z5U
voted	FKM]S=H
votre	3OMVRWO
votre abonnement	EgS897F
votre assureur	@OPNaLG
votre badge	GfDIBK;
votre carte	4RPSP-S
votre charge	aa8N>D4
votre chèque	SHEUVE;
votre compte	2PFSe8V
votre contrat	eEI1K6V
votre cotisation	]>RFRCB
votre demande	GI;AeIM
votre facture	K=;W]DN
votre forfait	:<UL=>Z
votre lettre	@9aB^G6
votre ligne	XB<EDFa
votre part	IEVJ>RT
votre police	?F[NVNJ
votre titre	OUAU<IR
voucher	6x>QFE"
voucher for	>ZMe@A?
voucher ⏎	ChFVN/7
voulez	M@aH<G[
vouloir	kEAK7KG
vous .	W7TH;I]
vous a	9aT?aI@
vous avez	LFQJaGH
vous aviez	<CIVaJA
vous disposez	aIUE?LI
vous déménagez	K9bGYJ>
vous est	@INa:@V
vous et	O=8SRG_
vous le	P^UM9B6
vous metton	bNEMHNM
vous n'avez	C@9Ji?Y
vous ne	C7_AL9[
vous nous	MbH;QDM
vous parviendra	P@BUPKY
vous payez	ZF_G@IH
vous pouvez	QC]>F6R
vous prion	mDLC6JF
vous préférez	>LhLBC>
vous recevez	CPXS>V@
vous restez	Bg@F9EP
vous sera	62?hZZC
vous seront	??;d7F]
vous trouverez	_QX<BGB
vous voulez	SDPJ@I^
vous y	AJaLWJ9
vous êtes	/XG:[c6
vous ⏎	CL]EWS:
voyage	NOG<S=Z
vraag	QW_F=H8
vraagt	YIIDYL?
vraagt u	eICLCNJ
vragen	];M?K=X
vriendelijke groet	DGR@OaT
vriendelijke groeten	GMUXSJ:
vrij	5KSCAEb
vrijdag	dTU>4=;
vrijdag februari	J^MJGL>
vrijdag januari	[LWE;FI
vroeg	Q4LAbIK
vroom	aM8LANO
vroom anneli	SKJZSJ6
vroom ⏎	eQ:4/6[
vu	JLPX5A[
vuelta	><VWAKY
vuoi	L8LA5aa
vuole	:FlCND6
vystavení	r:?7#?7
vzw	SGWW@ME
válida	>DFCXa=
válido	7L[ND<Y
válido hasta	AUfHGC6
véhicule	_OCD8BZ
vélo	M9EG>_T
vóór	KZS;4KU
vóór de	Z?UM@KG
vóór december	4eU4a5P
vóór februari	?"QC*Xk
vóór januari	XMOU/Y=
vóór maart	TURV;KB
vôtre	XQOG<HU
w	L[N=7LV
w .	VNB[7BQ
w e	^?JGBKR
w ⏎	YO_L2GK
wa	aJ@M@KU
waarde	WI[L>NI
waarvan	O@]BUJ?
wachtlijst	LV=LYLT
wage	.:6x>/X
wage on	O?Ll4B4
wait	OXMW5UC
wait .	@M5IUXR
wait for	]F?a.5O
wait list	YaX>L4/
waiv	>7AQi:E
wakefield	KJ@M_IU
walk	7Q<Vd[6
walk in	8<LBdTL
wall	VYI5PKF
wallet	JC=IKe>
walt	HGD>a@T
wann	?N[F[K=
want	]FR)SMK
want a	IO>GG@b
want it	cON;UA4
want the	aaN91SG
want to	7Md7]X3
war	=D6Mm7a
war am	N;CW@F]
ward	0N@XF6d
ward ⏎	=UH;7?g
warden	KeHE9CF
warehouse	IH6h"bL
waren	Q9CWSGW
warm	TNP1J>U
warn	YWPCM@?
warrant	bYF;DR2
warranty	8dQ9[BC
warranty certificate	JhHLDH7
warteliste	GcGLINB
wartung	FnYA;H,
wartungsvertrag	HgJEEI6
was	AE2ai=P
was .	b4HBLGY
was a	VEGOXI;
was approv	JOBd7EE
was cancell	aAAd)GU
was due	;1DRqB>
was for	<hCEHB<
was grant	RfHO<A4
was in	Z[ND@I;
was issu	VbH>?BD
was last	I[WJCJ?
was on	27WUXH_
was paid	^:H+N?]
was renew	JC/C<Hi
was return	P?E@[KQ
was taken	>Q=:L^W
was to	9?MGlMF
was ¤	K"FNFcO
wash	3[?5PL[
wash machine	;a;EQ?U
wasn't	qXA>4@0
wasser	UCQRL<R
waste	ENO1g=I
waste ⏎	lLMH<K=
watch	(_1RbJJ
water	h,N0^(U
water .	_4F:];4
water arrear	hNO@7L>
water ¤	UQC?YEE
water ⏎	VWG=JCQ
waterschap	SFFVRD?
watersysteemheff	YJJ<UFK
wattle	NJA8S@^
way	S?WcPD=
way .	PIaB^6<
way ⏎	D9BZ>XU
ways	iTJ9A@M
we agre	oYL3.G3
we are	K^IN4EX
we ask	yN<96D.
we can	b5GD*ZY
we can't	FrJB'1I
we cannot	Rb>P1Y,
we carry	KRRMWL@
we charge	ZH>K7@^
we check	<YUG<G[
we collect	B6@XWa4
we confirm	3;H>mFL
we could	BIEP5cR
we couldn't	hT@>4@;
we de	bFEKBNI
we did	]AWVDG>
we do	C^V8IFT
we don't	DfM1K6M
we expect	b=IIDJR
we fitt	JOPKaK?
we get	Z;>BaZ5
we give	_GH?4=Z
we got	/X>fHEC
we had	_DDJ[H9
we have	TB:KnI=
we haven't	aXH;>^.
we hear	R@_J0RG
we hebben	L9QW^K9
we hereby	F<KKAMh
we het	>)l=OFX
we hold	OIKW*9Z
we hope	0FbWQ=a
we keep	[TLP8?N
we know	_MP=9ZH
we leave	^DK@AFP
we look	V<=Q6Af
we may	LiR@8V"
we miss	[=I<:[[
we must	c4jF58&
we need	_?a<'B[
we never	]FER8=X
we niet	YILJXI?
we notic	DGHOYY=
we op	9aPINI8
we owe	6JNi3KQ
we paid	cAX07IT
we pay	>>Ul6<@
we receiv	V<IHNIY
we receive	_EJ97GY
we said	WQGXID9
we schrijven	OEYA[I@
we send	CDSS?L^
we shall	YQ[LT?+
we should	NGB8<V^
we start	FWH[M7J
we still	N<V>5Ec
we take	g9X<0Aa
we tried	aQB?L?P
we u	G>YM]NJ
we were	IIFX_B=
we will	0?RajGK
we wish	a2UVP;R
we won't	JFS/j=C
we would	PY;>@SY
we write	4bN=E@Q
we wrote	^QHDSG;
we'd	]U><EIQ
we'd be	dO?<:Y4
we'd hate	QnB@5=4
we'd like	IG9:<Lh
we'd love	O@KaJN<
we'd rather	TUFFBY?
we'll	50QR^Pe
we'll be	9EH;]@g
we'll cancel	fC8A>DW
we'll carry	Y7YF>=V
we'll charge	%GX4q9L
we'll collect	>XR7c?M
we'll give	B<D=SgD
we'll have	h:8L2:[
we'll hold	?I<X;<_
we'll keep	c4Z4^@.
we'll pay	.TBk.RN
we'll post	A:G>d=^
we'll put	WYROBC9
we'll refund	CGJX9J_
we'll renew	45kBTEK
we'll send	C+a_EPP
we'll take	8Mc-]JO
we'll try	a:BSM;O
we'll write	V/SJDMe
we're	J9AQTC_
we're chang	9/Y=<9m
we're clos	>^LZa=4
we're sorry	IK?eQF5
we're work	?>IBDbW
we've	MIGAfSA
we've been	WiQ><;3
we've cancell	97ECgKT
we've got	X6]QNAE
we've had	IJZT=NP
we've look	;FEa:aL
we've not	b]CA=D:
we've put	DWA2aUG
we've stopp	PaDH1H^
wear	Y;B8C2m
weather	LRE6a;L
weather permitt	AHL=eDB
web	HJV@M]J
website	ag1AA6J
website .	dH>HFCS
website and	Gh<LCHF
wed	M1D(Z?h
wed feb	S=BC<?g
wedd	MQAECb1
wednesday	L-ZB?Lh
wednesday february	8@JKJIj
wednesday january	K5a@SNY
weds	_?JF7?a
week .	7PKgHDS
week ahead	[F_>S<D
week and	D]a8Q@F
week at	ZY@NFP2
week before	aHZ9R6;
week for	[@ACGc8
week from	[]FKIB8
week is	FiFEDH8
week notice	OK?G:Gd
week of	7[ULaAK
week so	PY?Z;BS
week start	Q8HJ;@e
week to	SYDBVR9
week van	ISWY@K?
week you	a>MHVM@
week ⏎	KR?cI:B
week's	]?T@VE:
weekday	4<N?]W]
weekend	OBU*DeK
weekend .	[<F<YLD
weekly	H4^l@?I
weer	KM^VE<B
weer een	V5eF@E6
weer op	LWUJFK>
weg	Z_MFA<:
weg .	Qb7STD9
wegen	;;aQXDR
wegen der	C:a[OE9
weggooien	<EVN_NH
weiter	6Tn@I8D
weiter .	6W]ACCQ
weiter für	@O^IIGC
weiter jahr	UAaD8EP
weitere	ZGVOUC-
weitere monate	?VdFAHD
weiterhin	W>bJBMD
weiß	TW;MKIQ
weken	CW]RC<M
weken .	VTIT4FV
weken van	B=jNKLD
weken voor	HP_GAH?
wel	AHY8cBI
wel .	TG?J]MB
welcome	=KBOZTa
welcome to	8V<]<B[
weld	^KE^<C2
weld llc	bNHUEH3
welkom	X6MGFZW
well	=6ScITU
well .	O5Ca9;c
well done	AAFeR;J
welli	M9FAP>f
wenden	MI>IaNH
wenn	d<SA5DW
wenn das	g@;C?LS
wenn der	^?WIIL=
wenn er	P>HFKJa
wenn es	NGbNLOF
wenn nicht	H9UBCXQ
wenn sie	MOMOE?U
wenn wir	YXT:;C2
wensen	CUZJSJ<
went	91YAb5]
went out	C<ZXYL;
went through	:UH@jG7
went to	B6V>NFe
wer	eZK1D?@
wer das	T@]MKNJ
wer nicht	WQRI@KL
werden	P>HKMGa
werden .	O/M;TSX
werden nicht	HQIT>E[
were	T2;Gh)X
werk	NFYY@KE
werkdagen	eGXF<G9
werkstatt	=SPFQ@X
werkt	MX0CXa>
werktagen	K@XJEO[
west	X9KLOEW
western	N0?P:]W
wet	OBS@X?P
weten	=UPNH:[
weten of	?3ZCEFa
weten vóór	AOLC@Da
wettelijke	jT@C=KB
wettelijke rente	jIDD@KF
wexcombe	YG>EKAa
wharf	QDa6OVF
what	8INMc3a
what happen	@I_EaH?
what is	W]IMMM@
what it	ES:BfH3
what we	W9T.NAa
what you	<>LI[9l
what you'll	:MQbOFO
what's	RNU>LJR
what's left	I]SSBG:
what's new	D<aNXLN
whatever	D^a8L9D
whatever is	:lAGGE>
whatsapp	CCbA;a7
wheel	WJE>VR9
wheeler	VJLB]F:
when	aDBI'[a
when :	=>HTZF]
when i	q4W48B4
when it	?aF59YW
when it's	=5SE_aM
when the	TTX.;PK
when we	kKK9P=4
when you	c7A-"ae
whenever	?>:S.ac
whenever you	CA=:5b^
where	=SGJPOY
where the	McO7AGB
where they	<UCDUCR
where you	F@PATYV
whether	:6aM3<i
which	gJ^BFB9
which is	_ET<X>G
which mean	a_E7FA@
which must	fFKGAKF
which the	XWX==F=
which was	?IMLaNS
which we	DFJOcKI
which would	;IJEdKV
which you	MG<@@[]
whichever	7EZCaZ<
while	CmH+0aB
while the	FaWGA<E
while we	L9I?6:l
while you	EbC9:]>
whisker	EYTJAQ:
whitby	MQT=UFT
whitby ⏎	RMU?VHG
whitcombe	dPKD>I@
white	<bI6O._
whitlock	EQE:[HW
whitlock ⏎	@OMGaLG
who	G:WJCa[
who has	Z7aD<?U
who haven't	NF[BZH9
who was	;KPZAXS
whoever	EbME@BL
whole	HB^a]R0
whole of	IQaIaL1
whole ¤	WEGb6IA
whom	F8WC6Gf
whom it	B=LHFMh
whose	yA?<0=0
why	4=L<baS
wi	^NXC@JO
widerspruch	a?CQOF8
wie	B:_KcQ;
wie besprochen	VIPU@HI
wie gewohnt	5EYTaL9
wie immer	H.TU^B7
wie sie	La?TEMT
wieder	M?aVLED
wife	GBG;_OU
wifi	@B[LHRU
wij de	bBKGCI@
wij hebben	C>F@[G]
wij het	d;DC2>[
wij u	GZHG]K?
wij uw	I7Q=4;e
wij verlengen	>S^C:IP
wij verzoeken	kKDE:HF
wij zijn	@FeNLMI
wil	WaY:C<'
wil je	SYSD=B:
will	3LCja=Q
will .	[PQ@8HP
will accept	kJJC@GI
will bring	O6Dh5?D
will call	C-VS@>h
will collect	5aI3kFG
will come	.HKXKZN
will drop	T7TWYFT
will end	U[=AXL:
will follow	?>T4iCL
will get	?HKjAC;
will go	UCUPH@P
will have	LfKa(0A
will leave	/SL>_JS
will need	CiGJZI4
will no	VjHE5A;
will not	Xa46Z5<
will pay	7T>hT9I
will reach	9;BfZCI
will renew	*%eAcFR
will ring	aM?@=BZ
will see	AZFc<A:
will send	:?BdGIY
will show	B8EiLD2
will still	ObJH=GL
will stop	7o2=HAN
will take	VH^9IAQ
will then	N]@ITH6
will work	RHCF]?V
will you	P:DLHXa
will ⏎	V>Kb<DB
willemstad	b;RH?IN
willen	;ODI>Hd
willkommen	EbKEOC;
willow	8d;;NPQ
wilt	FX_>5L?
wilt u	MaOB:OJ
wim	UN<EWDW
win	<?J_9bC
wind	ASWZ4ZA
wind up	@]XCDV8
window	T2<#g[G
window done	PDL<_?<
windscreen	EaBN6HH
wine	9QPN6h2
wing	<ME[:YR
winifr	<aDa[=;
winner	6;DW9cS
winter	=@VCPiE
winter .	=NLDCWZ
wiped	-a>0WFZ
wir	CS>IU>d
wir %	bLNJDGN
wir .	A8^AU?T
wir ab	SRaFCK=
wir am	?LGaI?U
wir bestätigen	>V?>cE9
wir bis	UbG:6BG
wir bitten	b5B-S@X
wir buchen	U>G6c87
wir das	ZWDX2F>
wir den	US;5U=W
wir die	R4[?LAV
wir fordern	bLEMFOM
wir ihn	QK;H@Ia
wir ihnen	,ZIa=aJ
wir ihre	IOc?QC7
wir ihren	KQZ;6]7
wir in	6;Ha>D_
wir kündigen	cZ9I;L@
wir leider	Mm5AFL<
wir mit	IGeKJO@
wir nicht	FWMX1FR
wir setzen	kC?@@LH
wir sind	>XTIEaA
wir uns	_>U=VI=
wir wie	5;YIbL>
wir ziehen	TRD8aH=
wir überweisen	2FJq4GC
wird	3JGeTGY
wird am	)TS@cAX
wird auf	QEH^NJ@
wird das	SSOH?HT
wird der	L[R:<@T
wird die	PND;0^P
wird ihnen	J;@i5E=
wird nicht	EUE8a@N
wird vorgeworfen	aGF@?HQ
wireles	BWB;]WG
wirklich	F9[XDKW
wish	F=bUO=R
wish for	?SR_CM=
wish to	HKh@DLE
wish you	b/U<H9Y
wish ⏎	1GDYLDc
wit	J[HZ7<J
wit ⏎	KZEZ7<L
with	QS=LHcI
with a	OQ5KRcC
with any	P1PKDf@
with best	8KJ]QJV
with children	GNDI=Ia
with days	@HRLEGZ
with dr	L?DO7Fe
with effect	@QIUXFL
with fine	eCMLBK?
with interest	N4aaBK8
with it	IsV/96'
with kind	WMP>YJA
with me	jEG<=>P
with no	Gg9V:V2
with one	:DZEJ[R
with our	4aNL7j:
with payment	a>I@V<I
with thank	O;E.m8&
with the	BQJUP5[
with them	_:TD<AX
with this	==HEUl>
with us	PjU<;JA
with you	7YC^LJI
with your	@6IbR_Q
with ¤	oBUU59#
withdraw	FIE2@Uf
withdrawal	@%aD<Sh
withdrawal ⏎	=BL?YH_
withdrawn	=.IBvN-
withdrawn .	AEI9iCI
withheld	X=G<2Gb
withhold	AFKB;Le
within	B<X]HWR
within busines	Y=[OLOH
within days	LFZ>KRX
within six	GWKZWH9
within ten	CTGbCKD
within the	DOJW=b7
within two	B5ULQBa
without	hmF2%=<
without a	MdZ9:=G
without any	K8]Y@Ia
without fine	g?JJ>I<
without further	kJRE9J6
without it	QmK628<
without one	?gGMGH:
witnes	>BKJIHf
wo	:UNAZW<
woche	B<Y@TTU
wochen	PRW5MX?
wochen .	EPPEaS=
wochen nach	L:[YSL=
wochen vor	Q/fGSI6
wochen vorher	U[@J8GY
wochen zum	<:hJ>CP
wochenende	?PRKFMY
woensdag	BD]7V>U
woensdag januari	D3S:a@Z
wohnbau	OJ<TTFO
wohnung	[R/L68]
wohnung .	J>;E?Ig
wollen	KT^HAF8
won	)8<o2a0
won't	:]7Fk:N
won't be	IU29lE@
won't open	Hg?H=GJ
won't pay	Q]T?<>D
won't renew	^8DK[KV
won't take	:X5@aDT
woning	OXFH@CW
wood	V@L<);h
word	;*UR=7l
word ⏎	7?KE7Kk
worden	WNaBBI4
wordt	L<aW<AQ
wordt de	D@iNANI
wordt het	F6rF8J6
wordt in	0=]c<CN
wordt niet	Ck,FWDM
wordt op	a8IT=EO
wordt stilzwijgend	W<^LEME
wordt verlengd	;?RGCIZ
work	1WIcMBW
work .	;SEOS-b
work :	BEF[EMa
work day	<VF^WF<
work days	DBTdaI.
work hour	DRD@ZDZ
work in	7SIVCaD
work is	XNK:WEU
work on	>K8]:Oa
work out	Y1Ta=B>
work permit	GO_MMN5
work until	HVGDW@Q
work with	JUA>NIU
work ⏎	K^=PJVA
worker	4W8VXXE
worker :	=ZJX:GL
workshop	G[;A_9N
worktop	U<B:6aV
worldwide	>WSGKW>
worri	EXaJ@R?
worry	C<@;PJm
worth	8]QQ9c@
worth ¤	([RW6_L
would	kOT3DDC
would be	fWH76/M
would have	7AM:mFO
would love	Xa?FECK
would rather	=?ga>M5
would you	cN]K6:,
wouter	>J[IZJ:
wrap up	=UQG<WU
wren	7SJVUCZ
wrist	MU?Y/?T
writ	HNgOQ9>
writ by	77bFBF_
writ not	GCcOMOE
writ to	EL_;[ED
writ within	a?UOKOF
write	R?iJ39X
write to	NEjC56P
written	G7u8]?5
written notice	;%vJ?II
written off	HHMBeL6
wrong	G;B]aP<
wrote	UHDAaF7
wunsch	4OB:UPb
wurde	?"DIk^T
wurde am	>9BN^>e
wurde maschinell	F9ZZMGM
wurden	a@KQ9W@
wyk	XDFQaI=
während	e>JH?ZA
wäre	PK;9[FY
x	TL<KW9O
x ray	OJNE;Na
x ¤	fO6MO.=
x ⏎	LJFCbE7
ximena	Y:T98Ga
xx	MM3U[MD
xxx	V5?WDVV
xxx xx	DDIZ?Ia
xxx ⏎	aFOMONF
xxxx	[TRPM<1
y	KHKDNGe
y .	@QFOUCZ
y a	Z,LBaF7
y así	B8^JaLA
y con	ZEOH?NY
y despué	SUU=:GU
y diciembre	[I9I]M?
y el	VQFGH:[
y la	f<L.F=W
y las	;<^HCK[
y lo	M9OHYIU
y que	PELS_I8
y se	GGU=F@[
y si	C#d>UUS
y te	?9NGZ]=
y un	>ST_DJ:
y ya	d<CBSG@
ya	OEW5a7I
ya está	[+I7bGL
ya no	KQ[BRF2
ya pagó	eGKI?KC
yann	WPCS7Ja
yard	a<CCS-X
yd	mGAD8@;
year	?aY8G<Z
year !	_IWJA9P
year .	EQiHFHB
year :	CI8VZNQ
year ;	M[ZLHN=
year and	NaRHEG?
year are	RWGJ@DS
year as	J^GUPL:
year at	0QmG:])
year end	U:RUWH8
year ending	=V<5/Cj
year ends	PD6F<Hb
year finish	ZDVLAG9
year fixed	:cRKGK=
year from	O]YH=H>
year guarantee	=]DCY:J
year if	DS]KIK>
year in	T_VAID7
year is	YTYF9AE
year of	EM]Ia<C
year old	4aaT@R,
year on	@FCadD5
year or	>a?]JY7
year so	=_A?:G]
year to	8aSF<7^
year unles	@']I@HY
year we	7iDBNGL
year with	:6LBb=a
year without	9FRYILZ
year ¤	CNT8h=*
year ⏎	VLZ/ETO
year's	hLO/0'V
year's price	bS@KEA;
yearly	QLSLD4Y
yearly charge	bLNBINJ
yearly plan	;C[I7H]
yellow	JYF:R@Y
yes	HP><5hP
yes by	A;@IJdN
yet	kUT50U5
yet .	fYC=6>I
yo	lBSO.:8
yoga	6TYD;YN
yolanda	Q<QMBM_
you	=QGaWKI
you !	<JMPQ^O
you .	IZJ[JQ?
you :	;O[h07L
you ?	<YdR&V%
you a	JK;OJIa
you about	c7:XLFO
you accept	8=IaE_K
you agre	eDM=;JY
you all	:AJaN?]
you and	X8JOaNN
you another	KmAGBA8
you any	DLeLAH>
you are	=,[KQ[d
you as	JS;LRa8
you asked	Q?CKJ2g
you at	4?0aHJa
you back	BM9Z<e:
you believe	VaILIJ8
you book	+E@>RiH
you both	f?DBFAQ
you bought	.a9LV2R
you by	;0Xr8FU
you came	SWSWHD?
you can	9H^>X0c
you can't	4T=C.aa
you cancel	<.YGCC]
you change	<>HCaG[
you choose	DaHCF[;
you chose	Z8CTN;N
you come	P6YIYAU
you could	CW;8C]L
you days	]YIICK6
you disagree	Q<EK?Aa
you do	WHNNV/L
you don't	FDa^O6F
you down	NRT:MCV
you drop	i@ICEF8
you earn	XSLN9DR
you fancy	9RHZC>Z
you fly	CX@<Z6V
you for	QE:WcB<
you from	OX@?Z>=
you gave	7DPXc9O
you get	U3Qh(7P
you give	:?gFMZB
you go	3YFT]?D
you had	Q<X=>Ta
you have	UOM<BQW
you haven't	ObV734Q
you hold	8UNR_BJ
you join	9<QC]TY
you keep	S^W?5A>
you leave	LA@91<k
you left	SXGW;AB
you let	l:THFB8
you like	KEQ0=aR
you may	4W[GMNR
you miss	eCKK8R?
you moved	DjC]4B/
you mr	BHJ>hJ7
you must	PdK@-SI
you need	9TWIV5S
you needn't	#%Hbb>a
you no	:YSDZG>
you now	@=J6fEX
you off	:8UVd>?
you on	<E>yD;D
you order	LID47fH
you overpaid	7AI_XGB
you owe	m;C"aN5
you paid	2:OXpBC
you pay	<[T;U(c
you ring	aL:=Bb0
you said	qF?4Q1+
you say	8ZNP=ZE
you see	VOHBWD:
you send	Ba>B8^U
you should	aO9M+VC
you sign	X]J(HZ5
you so	MR==XCV
you start	7Y^eB=.
you stay	UNZ@X>=
you still	Tm:7E8K
you switch	ST>I@Z;
you take	^OFC?NL
you tell	0;la;?I
you that	F[HT4RN
you the	C;PlKFH
you think	HK>OG;c
you this	9aDLTZ=
you through	1_RR6a)
you to	G]@6e:H
you told	CF<TTD^
you took	5d:<[;U
you turn	D@7Fe@P
you two	a_DGD<6
you until	aN<VS6+
you up	YcEA8W3
you used	[.LcCD4
you wait	3^A[7a?
you want	aGS4UMD
you were	r<J<^5(
you when	<:QZI?d
you will	@T>aO2K
you wish	2Sa@aP<
you with	Ga;>6?[
you within	9]V_FL6
you would	GQbY=H0
you write	BMYX@GH
you ¤	:=;}-IE
you ⏎	RD.^LJP
you'd	GaUB9@X
you'd be	:XDGBWM
you'd have	IdNR@C5
you'd like	:]Q4RBV
you'd rather	](aN48U
you'll	"nDu;"K
you'll be	7j7j"1J
you'll find	>>H_:Ab
you'll get	HOEq,6C
you'll have	.@Z^S8a
you'll need	OfGD=I>
you'll pay	CZ[ATC;
you'll see	?:CfRGA
you're	QRRQU5F
you're a	=URO>?X
you're all	81EYOD[
you're gett	W:cI@SC
you're in	;Me]J=;
you're leav	BLRP^L;
you're not	k8:AN>V
you're on	cN5,[3%
you've	PaDGY4J
you've asked	D<YBgD5
you've got	^S>HS;D
you've had	amO8.41
you've paid	a.PP5Ea
your	Ca@ZRIJ
your .	P2AeVT"
your account	D@PqP<@
your addres	2K1S;Wh
your agent	OVL]BG=
your agreement	>^]AWF%
your alarm	Lc?CXI/
your annual	VLW:XCO
your application	YF=K7>a
your appointment	:8I93Fq
your area	:DY=Gh7
your autopay	=IA:KEa
your badge	=W]Y>B0
your balance	,dFOa:;
your bank	=6Cxi;"
your bill	FM@J]LM
your birthday	GOI@AdC
your boiler	1TE:8<i
your bond	O0bbBB7
your book	n5Q2=>L
your breakdown	;hBJDJ@
your card	V8__TD:
your case	W3KbCFR
your certificate	IcEMSK4
your check	X;Ca?AD
your cheque	b=F7GT9
your child	I1HX5;g
your child's	_DHX>?I
your claim	9-Cx.OL
your code	CcT>>Z=
your contact	>aCAB^3
your contract	8Pc<NNB
your cover	8fGI@8P
your coverage	WVJIUJ?
your credit	W0F,^<^
your current	]1R]+MX
your daughter	aV@V>F;
your day	G_9D6@S
your deposit	SJ;aQ6.
your detail	ChESCK;
your direct	X5A6WGR
your doctor	CNFE9Ga
your door	R;1ZU^*
your driv	=aGHD_4
your e	8PX;MVZ
your electricity	e:HP/A[
your employer	2I@LbCR
your employment	DaK=9GW
your energy	?gCF??S
your entitlement	WfG@BD7
your estimat	eSH2=HK
your faithfully	Q4OEaLV
your family	^IC:WT5
your father	Z;K=TJW
your file	S8X@FGc
your final	U5DHY@S
your first	M5.>2qX
your fixed	3cL9U<M
your flight	bKHS>;A
your fob	>PJKaH=
your for	>FSV>Ac
your form	:PELYLX
your free	0f_:")J
your gas	eR>7W9J
your gift	THX7];L
your glass	QGLH@I_
your half	fa@6969
your health	HAE=Q=c
your id	J^[CA;N
your information	??I>]Ga
your instalment	bAX4NJ7
your insurance	RH<I4Db
your insurer	^RF3LGN
your is	STOY7AK
your landlord	4B;bWE^
your last	BLO4XQU
your late	B]MB_L?
your lease	DWa4IBD
your letter	+@U9k?L
your licence	mAFH-PO
your list	9T>?_MJ
your loan	8PF.S[b
your locker	PPUBVT1
your medical	:FF9[He
your membership	2U_4F1Y
your mind	^VT6G7E
your minimum	Fd?HTCB
your money	-G^QE6d
your month	+~6H030
your monthly	TEIOZ9H
your mortgage	NGC8j?E
your name	@KH,;g^
your new	T/B-v)T
your next	R)O?Dah
your notice	*BdRVBU
your number	aDJ2NSR
your old	Ia2a"LT
your on	LJEb=O8
your order	V;DZE7T
your own	QgFK0SD
your package	;I]DU_8
your parcel	7<J9O^a
your passport	@Y?YL8R
your pay	65IUd>H
your payment	VP75WXG
your pension	X);aL6P
your permit	Ya@IGHB
your pet	F@<CZIb
your phone	N?>UXPF
your pin	6]D_CBO
your place	aR@@=HH
your plan	i/HNF4X
your policy	fVa88?:
your premium	6cAXI<M
your present	SPL:UXF
your price	6aASaV?
your rate	EQMbEJ8
your receipt	>><RCZ[
your record	:/BK[;g
your refund	CDMb=NU
your registration	XM9@CXS
your renewal	V6:WZEb
your rent	hAV8ID3
your rental	C[RWFK:
your request	'*WHe<Z
your return	M9Ge5?O
your right	QaEGEJ@
your road	=INEAZa
your room	NiS?CA/
your salary	UAFRW@C
your saving	58UY_SD
your say	>SDKHC_
your season	@GZ=gH6
your seat	hH43RX.
your service	JDNQYX?
your share	Y1WaB7"
your shed	>aC[ADJ
your sim	CPZ;Ma2
your six	NGDI>Ha
your state	;<OWBJ^
your street	/CA:5v@
your student	<PLWEJ]
your subscription	NGd/M,H
your tariff	Qa8K=Ba
your tax	F0A@V>i
your tenancy	.W?8eDK
your th	I]O@RJA
your ticket	:PA^a4F
your time	4aHQUU<
your to	R=<a]S+
your travel	:V^F?S@
your two	Kg;8X9?
your until	9IaBWDQ
your vehicle	kKBDD>E
your visa	KTQaGM7
your wage	?B>bO4U
your wallet	?KG;7gO
your water	MXB=3K^
your website	Kf?NFJ>
your windscreen	U^GGGT9
your work	=?^Z;E]
your yearly	JDNL;Ae
your ¤	8I?^c>F
your ⏎	D8KUa4V
yourself .	KALaGGS
yourselv	M9]@XDE
youssef	<PKJ@Kb
yr	9T;TeM6
yusuf	O_B_>:*
yıldız	fC=9MHP
yıldız ⏎	eE;9NHQ
z	I@L1'7o
z .	LEaLKOL
z ⏎	GILG9Fd
za	].?X"MH
zaak	VKVJRM@
zaal	[YKF;GJ
zahlbar	U?LLZE*
zahlbar bis	N<N'eO9
zahlbar innert	fTJ;=H>
zahlen	ZBH[:RH
zahlen sie	QS?K1YS
zahlen wir	/P>m9HS
zahlen ¤	gLFD@NM
zahlschein	n7KR1H9
zahlt	S9JWRCS
zahlung	LK1GeL.
zahlung bis	gMNE@?N
zahlungserinnerung	VHHCZL@
zahlungsverzug	hI?MEOL
zahlungsziel	hGJ:;JG
zapłaty	n:@28:2
zat	N;PIVJU
zaterdag	7WVS0WU
zaterdag januari	0WPB?ZR
ze	IMFE,>]
zeg	@S]Z5E.
zeg dan	DYNLFN=
zeggen	dPR3@R5
zeggen wij	fE>EDJA
zegt	:<aHVLP
zehn	A?cUSND
zehn jahre	CCbWHNG
zeit	O:9Mb=[
zeit .	JPIGaJ:
zeitraum	C/?Fb@[
zelf	aWD7IT>
zero	aMa/VN%
zero .	Z<I:_L5
zes	TOQ=PCQ
zes weken	HXS?TGK
zet	H-N=Y^V
zettel	BEaFFHK
zetten	T1aHOJS
zetten we	R:fMFLF
zgraggen	VQPX<LA
zich	SBKEWX@
zie	U>aLGK?
ziehen	GLR3gA1
ziehen wir	AJVAaE:
ziekenfond	WDA^@KC
zien	GDICbCD
zijn	ONLJ4S^
zimmer	IS8BXHX
zin	@GiD8W5
zinsen	EMVb8E=
zinssatz	<cK>=U?
zit er	@aMIFK<
zit u	:HaEIY7
zitten	SYPLFI>
zn	LG>aMJ@
zo ⏎	HQBTC]@
zoal	9dA?WFK
zolang	BV8=8^]
zona	ULL?KEY
zondag	HLa>XCJ
zondag januari	?AjMJNB
zonder	UTSJ79S
zone	Qf=@I&F
zone b	HbRJEK;
zone c	?KC:IEa
zone ⏎	aNM=X=8
zoo	RZ:>8:V
zoon	ZW;ISLB
zorg	]YD>JJI
zorg dat	]YA>JJJ
zu	g?OF?UF
zu begleichen	fCUC<GA
zu ende	>VWXCL;
zu entrichten	i:C0:V8
zu erheben	UJ?GRMW
zu ihren	OCHa8D@
zu je	gKLAFJL
zu kündigen	^c8MBNJ
zu melden	@NHGDLa
zu tun	==TUSKZ
zu viel	>ETaUJD
zu zahlen	q=J1M=6
zugang	I=QFDKa
zum	L7]B:aY
zum auf	WIN[<DD
zum ende	I9PCHEZ
zum gekündigt	7GOMKKa
zum kündigen	GJaNLM:
zum laufzeitende	L?cKDFE
zum möglich	R:cT9C4
zum und	AZXKAK7
zur	DK@_NLP
zurück	(DUa9Db
zurück .	+JUaF5_
zusammen	J=V=aJ?
zustellung	NFIaAHA
zustimmung	;8NAABg
zwar	Q@W>JHY
zwei jahre	JOO@RVN
zwei monate	MDnHDK*
zwei monaten	;]MLGM?
zwei wochen	eC>FPPL
zweimal	XALX;JQ
zweite	MOW?7EZ
zweite halbjahr	UMRA;IY
zwischen	0ZO;9Cb
zwischen und	?JVHCJ^
zwölf	I8mR9K<
zwölf monate	I8mR9K<
zähler	SE?G^IN
zählerstand	<:;CQJj
zł	Y)2b'0B
zł ⏎	W*3c*1C
¤	m7C_VZ'
¤ !	459C1qO
¤ %	c[GD?ID
¤ .	z?QE-PB
¤ :	Y+J6/e"
¤ a	@M[HH]I
¤ aan	ZUPK?LI
¤ ab	]:a>6E9
¤ af	5'eAgE<
¤ after	M8C9P_P
¤ al	;aU99S7
¤ am	tCN27AF
¤ and	o:G_;>5
¤ ante	q63M772
¤ appli	a[HF<D7
¤ april	_BVDVH7
¤ are	aaHD9@7
¤ as	k?D;5ER
¤ at	b'JZ2XC
¤ au	WS8MG]8
¤ auf	QS[GCM;
¤ avant	e@485Z:
¤ back	UO>h26-
¤ before	cI=Q6R;
¤ behind	f1@[7A6
¤ bezahlt	cNOH=ON
¤ bis	e:;G2Q5
¤ by	~&<@=F8
¤ cash	B:B8e8Y
¤ charg	7aD=]E8
¤ come	V#^HZ7H
¤ con	G=ZUVJA
¤ cost	YHL@OGQ
¤ cr	CEKkOL1
¤ de	N0HNWVP
¤ deposit	T0>c,MT
¤ di	P=9a8AE
¤ due	aD?JU>#
¤ each	oA:O"["
¤ en	Z0J^FN2
¤ entro	jD7<;CV
¤ est	TB?8@]C
¤ excl	?LhI;L>
¤ fall	cHKFGKE
¤ feb	]SC4@X4
¤ february	kLM;7DA
¤ fee	YDS?SDC
¤ for	d3F[LN:
¤ from	a1ALWJN
¤ fällig	a<H8NA@
¤ für	;6^?UZ=
¤ goes	;0cnF;>
¤ has	f&;*YY<
¤ hasta	e=NF?A<
¤ if	X(P.(kF
¤ im	>fII+1Z
¤ in	^<>TFP=
¤ incl	_LFHWI9
¤ includ	MQOSYN8
¤ instead	9WR@<WZ
¤ into	X;Af=B=
¤ is	|97['=B
¤ ist	bEB6QDD
¤ iva	5Z^AIS4
¤ january	o;G@K=*
¤ la	ORY==W>
¤ last	6=REcCV
¤ late	CNNKDcJ
¤ le	^:bH271
¤ left	H3FNaES
¤ less	Q?JYBZ=
¤ m	N7]GBJa
¤ march	h:H44Y6
¤ mensual	8TPL>Ma
¤ month	]V9?X?3
¤ more	^PZC.Z8
¤ must	pBX9/>2
¤ no	^;GNNF>
¤ non	kDC@=D8
¤ not	E>Ka9W^
¤ now	SAaC9a<
¤ of	mIAD;E<
¤ off	'"H?+~"
¤ offen	eNMF=NL
¤ on	P:CLt='
¤ op	]5FV@>H
¤ open	tACC1E>
¤ or	T]17:c2
¤ over	cDN6DTI
¤ paid	:F;Hm&Q
¤ par	CW]S-P>
¤ payable	_aCFC=>
¤ penalty	fJNJAHG
¤ per	OaX4/IK
¤ plus	u?TI,7+
¤ por	bGX>-FP
¤ pour	^?7MT76
¤ que	D:AYcD6
¤ reach	JWAE]@=
¤ receiv	:0B(g3^
¤ remain	bEES;DF
¤ reward	QAL;R<a
¤ se	F3f]E<E
¤ sera	=>W^JI@
¤ should	_?I[<B7
¤ si	Q:n=>=2
¤ so	e9aA7EE
¤ still	a?IGVF<
¤ taken	2BVWVGV
¤ terug	>QA_BV>
¤ that	S=G4]^/
¤ this	_B3X2V;
¤ to	b1XNY-A
¤ too	cGJK8F:
¤ total	>TF6ST_
¤ until	C6A?>k5
¤ vat	cEZH<G@
¤ vous	1>Br3<9
¤ was	G%;%hZV
¤ water	jBKI<I8
¤ we	<@_SZJ@
¤ when	U?Z=5TX
¤ which	97V_UNT
¤ will	7F]sX1"
¤ wird	3ORiE@4
¤ with	Z4Ud2V.
¤ within	HGJZDW>
¤ wordt	PC:d<E>
¤ y	G(ec=C8
¤ you	M:ZRTIM
¤ zahlbar	AEI=eDD
¤ zu	XAFW=E=
¤ ¤	zEF??7<
¤ à	xIE3+91
¤ ⏎	a@5jRN5
ª	_EL4G:S
ª rata	cDBDLF=
º	GKD2N^S
º a	AGCJhM@
º b	L7>9BbO
º ⏎	AbPLMM<
à	U[G8EIU
à ce	^FLK@EY
à compter	ZMI@LFU
à défaut	e8bD1F5
à faire	#LNXb;U
à h	J1R:MAg
à jour	V8U@KRR
à l'accueil	Pd9JCKN
à l'agence	CaJHLG=
à l'avance	QM^HMJ>
à l'ordre	mJ?F?JH
à la	gSR&)JU
à notre	R>XEYH>
à nous	XNRE?JU
à partir	NSAX=SW
à payer	d;5+O;Q
à rendre	9C@=O<e
à régler	b8I/YQ/
à son	9^YHBH9
à tout	@?TS[U?
à troi	GC>YXJC
à verser	f<?AKGF
à votre	YUGTQ=6
à ¤	ERNJNd&
ändern	Q>O>ZMP
ändert	N3dH;LW
ändert sich	A7bHEMZ
ça	d"N6WXC
è	YU<OV@M
è a	_BMV6JW
è di	Rj<H@KA
è il	PRYFSI9
è in	]8KBNGU
è previsto	NdCKDNC
è prorogato	@>mNDN;
è stata	XF;YT@N
è stato	SO<DRFa
échéance	QQX8U9F
échéance :	QKS6V=>
échéance du	==]H^L@
échéance ⏎	@ZRDXLH
école	B=PASA^
écrit	O<cBSI8
écrite	W@_NFOJ
écrite .	OBaONOM
écrivez	QNSJ?VJ
écrivez nous	VPVK@X9
énergie	[3LR4c/
énergie ⏎	S;FH&g@
était	O7:Sd?9
étienne	M=VXDKY
étude	g@<Q7B=
étude de	d@AQ:B=
été	K12Xa<a
éviter	P@VBD]9
één	aUGNMF4
één jaar	OI]V9J?
één maand	h;GKEMI
êtes	+VK8YbI
être	QMS;@XK
óptica	>S?TB_B
öztürk	9aF@S=R
última	RbGJ@K<
último	^i7??T3
über	3]OaSAH
über den	<8[UH^O
über einkommensteuer	PDC]HG@
über eur	ASBYYD?
über ¤	JaM8[45
übergabe	AeIA9a:
übergeben .	<VB_UGD
überweisen	b:,T]N"
überweisen .	@GPHcMF
überweisen sie	~4."?U*
überweisung	a86cA6-
überweisung bis	jMM:<FG
überwiesen	=D>p/A<
überwiesen .	<IHc@JI
übrigen	DaJ3Y=M
क	aCI@@CM
त	_?G>>BU
त थ	_AG>>BT
थ	_?G>>BU
न	_?G>>BV
य	aBI@@CN
ल	aAH??BO
⏎	Q[0NJOe
⏎ %	F.NU<o;
⏎ .	S>EP10d
⏎ :	B(:&v+F
⏎ a	N_>d7BG
⏎ aan	NLM>VFV
⏎ aangetekend	fHALENI
⏎ aanslag	[GJ8SCD
⏎ aanslagnummer	EJE>cLI
⏎ ab	F9QGC]]
⏎ abonado	=WMCaMF
⏎ abonnement	aTDCGI>
⏎ abonné	bKNHFMI
⏎ abono	MVMFWN@
⏎ abrechnung	CO?^SB@
⏎ abrechnungszeitraum	]CCVII=
⏎ account	I=K9a7_
⏎ acct	W>E;[E@
⏎ acompte	hGHQ1G>
⏎ addres	;aB?JYH
⏎ adjustment	>LNR[MW
⏎ administración	EEQHaKQ
⏎ admission	PINK>M^
⏎ admit	R[EA;7M
⏎ admitt	B<JIBGe
⏎ advance	8?Je5Db
⏎ afdel	BRXTYI<
⏎ after	Nf@P#T@
⏎ agence	S5YWIY;
⏎ agm	T6QI=?[
⏎ agreement	ONHOT;L
⏎ aktenzeichen	BDEWZA;
⏎ al	?;CUcKV
⏎ all	5P;V^GU
⏎ alle	A3FYLAb
⏎ already	LCIa>Z8
⏎ als	?BQDYYX
⏎ also	^[@EUI9
⏎ am	8VG4F_T
⏎ amount	a7HFa<?
⏎ an	][CCJ1M
⏎ and	[,Y)BHj
⏎ anke	NZ;<0;f
⏎ anneli	M;E7SUY
⏎ annual	X;7BJ6g
⏎ any	2QC?JV[
⏎ anyone	S=EVA:a
⏎ appel	eK@@NK?
⏎ applicant	2<E_8<j
⏎ application	N@BG=Xa
⏎ apply	Q_JIA^6
⏎ apr	Y?DTC@X
⏎ apreciada	O=UW=LU
⏎ april	k,E?M:J
⏎ arequipa	?MZIGNR
⏎ arrear	L6EbV?0
⏎ arriv	A9Q]@9W
⏎ arrival	=?BF7;m
⏎ art	L^SEPI4
⏎ ask	?WJC=YU
⏎ assistenza	=NSHTY>
⏎ asunto	HO^ASK:
⏎ at	[J<TET=
⏎ atención	8^KWNK?
⏎ au	G7RTL?]
⏎ auf	JE5]QXR
⏎ august	a;@DDHX
⏎ aus	Y7_@MJE
⏎ ausgestellt	:^B;;<X
⏎ auszahlung	+:?t7:<
⏎ auszug	W[KJ@ND
⏎ auto	D]I7Y=N
⏎ autopay	=AJ3n50
⏎ autumn	PFBYOH2
⏎ aux	=@aFUGN
⏎ av	T<HJ<Nb
⏎ avis	[SR8&>Y
⏎ aviso	a@:HTJR
⏎ avviso	ZM[D=JC
⏎ award	>[HFE=T
⏎ b	aSK+??L
⏎ back	1GDZ3?h
⏎ bail	F[OLHK>
⏎ balanc	eOOEHNC
⏎ balance	ZNE7X;F
⏎ bank	d?JOM?J
⏎ base	_PK><GC
⏎ basic	9SGw+@'
⏎ because	>NHaa>:
⏎ bedankt	=:XJTLY
⏎ bedrag	NDD^<FA
⏎ before	ONC_<<H
⏎ begin	GaDF@@J
⏎ beginn	L_GH,8S
⏎ bei	i,;U'<W
⏎ beitrag	G[DAZF=
⏎ beitragsnummer	dDH:TE<
⏎ benefit	=QHZLEV
⏎ bent	cHCHAMU
⏎ berth	SWG;I?Q
⏎ bescheid	J?@gIB5
⏎ best	9aFU<BW
⏎ betrag	OBE:XWA
⏎ betreft	9HZ?SAZ
⏎ between	VSCO7?X
⏎ bezahlt	?JNGcMM
⏎ bien	NIZOVC4
⏎ bij	gKE>F<P
⏎ bill	Y7CKW;L
⏎ birth	L9ONMNd
⏎ bis	W7X?L[7
⏎ bitte	WE="G7o
⏎ blijft	cD9J?L]
⏎ blue	C<HHaNa
⏎ board	dAJ7WC9
⏎ bolletta	[B?=VGE
⏎ bon	JJWP9:[
⏎ bond	82JXWFa
⏎ bonjour	<^KaF;L
⏎ bonne	DBXR5UY
⏎ book	EX8BUf.
⏎ borrower	M>M@]EO
⏎ both	HCKb=GO
⏎ bought	BiB727M
⏎ bpay	fHLH?LH
⏎ branch	C5H^[UC
⏎ bring	FL6DGRa
⏎ brother	e?H>;<S
⏎ building	CaDDYKB
⏎ buon	?;NXXHT
⏎ buongiorno	>VIAVGY
⏎ buy	<OES<WV
⏎ by	@MASU-c
⏎ c'est	T>?IUJZ
⏎ caja	H=XI^LC
⏎ call	GN<BEbR
⏎ can	aOKZ28I
⏎ can't	J9@[>;]
⏎ canal	W?OJVLJ
⏎ cancel	3Rg@8TH
⏎ cancell	U:>HgI<
⏎ cancellation	a=>EaH<
⏎ canone	FaTEMI<
⏎ capital	JVO/YEW
⏎ car	U_G=U?/
⏎ card	MXF6f,2
⏎ cargo	VIWAQI<
⏎ cari	M?MIWLW
⏎ carry	>UE@AaO
⏎ carte	HSAKCHa
⏎ case	9UPR[8T
⏎ cash	1)Q6o=a
⏎ ce	LKGWPW?
⏎ certificate	-U<5UP[
⏎ chambre	PU@CVHS
⏎ chang	HI_=N@S
⏎ change	Y<O8T?S
⏎ charg	A=FcB?]
⏎ charge	U0ARW@N
⏎ chassi	IbNMHN?
⏎ check	GQ?]J8P
⏎ cheer	A<]SRSJ
⏎ chequ	ZBEV;AM
⏎ cheque	[DKV5@@
⏎ cher	YMK1aH5
⏎ chi	a=PBHUJ
⏎ child	C;JIWGa
⏎ chèque	X?ADZFD
⏎ chère	<gFNX?.
⏎ ci	V>]KIJH
⏎ ciao	HSP5^R)
⏎ claim	G>>i(UR
⏎ claimant	IJN[>LU
⏎ clas	Dc@L:NO
⏎ clear	jAMI:I<
⏎ clearview	^=LEJVK
⏎ client	K5NJE3j
⏎ cliente	M=VUGX?
⏎ clos	BDM=6Nm
⏎ co	JgIW;E9
⏎ coach	T6H:a?H
⏎ code	95?:4i[
⏎ col	fTA@@A;
⏎ colin	QKQ[TD<
⏎ collect	D=@Ph6E
⏎ come	LFJDhP=
⏎ comme	T<PHUGU
⏎ con	TZPCPF=
⏎ concepto	^H?L=Na
⏎ concerne	H?TH[ME
⏎ condition	@aYE?WI
⏎ confirmation	?<IISFa
⏎ conformément	H?cNKNJ
⏎ congratulation	B=?aV8Q
⏎ consommation	bG@CGJE
⏎ consumer	dEM@KK;
⏎ content	@ZVQXJ<
⏎ contract	JbHZB8C
⏎ contrato	UQAK?Ja
⏎ contribution	N<R8Y@Y
⏎ contrôle	;j>>>@5
⏎ copie	4KLE_Ka
⏎ copy	;JKCCHf
⏎ cosa	G@aKTMJ
⏎ cost	VUFNa;6
⏎ cotisation	_ABP2@X
⏎ could	nW>85G2
⏎ council	H:G4]D[
⏎ coupon	A2ADOm3
⏎ course	LKH:P;]
⏎ cover	MR65a6W
⏎ coverage	PPJ<aI=
⏎ credit	26Ak_M5
⏎ cross	MJND_H>
⏎ cuenta	UI?WQKF
⏎ cuota	VIJ<[=2
⏎ current	IUY.W@N
⏎ customer	9IONV5f
⏎ cut	B<J?X^8
⏎ d	EYPJ@?[
⏎ da	TR>KYD7
⏎ dagteken	NEEXVE;
⏎ dal	JYQBIU7
⏎ dan	Y9ZD=@W
⏎ danach	ZJQ8L;X
⏎ dank	@SIHTJX
⏎ das	BY8_[8C
⏎ data	GXH=OHS
⏎ date	=QHHL?j
⏎ dated	>LG98Gm
⏎ datum	GZQDX>F
⏎ days	Fh@N@E?
⏎ de	Va>IC>W
⏎ deadline	=4Y=:XZ
⏎ debit	*<E2s@O
⏎ dec	X1EGN)a
⏎ december	FA]bNE>
⏎ decision	6FKQUDc
⏎ declan	]d><7=F
⏎ deduction	JHMaXK9
⏎ defendant	XCK<ZEH
⏎ dein	PMaJH=7
⏎ deine	8@OU_DP
⏎ delinquent	bIJ@CBH
⏎ deliver	Y<C9_L9
⏎ delivery	]=KIP4Q
⏎ den	Cc4RZN<
⏎ deposit	bM<P@CG
⏎ der	H?QRa3M
⏎ dernier	DCHGBa?
⏎ derrama	l>@:D=3
⏎ description	BAK;J]Y
⏎ dicembre	NPQG<M[
⏎ did	ODRa>P@
⏎ die	FS7X]DP
⏎ dienst	MIIT;I_
⏎ dies	;QPA[aO
⏎ dinner	7cBV<=I
⏎ dirección	SU:J]MF
⏎ direct	)APZtC/
⏎ disdetta	E[PM>MD
⏎ distinti	UJMB]I<
⏎ dividend	B@Ma@LV
⏎ do	VJELXQ;
⏎ dob	=XIHCHV
⏎ domain	HH6GaWV
⏎ don't	KQOa.KP
⏎ done	?iG<6FB
⏎ door	:7NCBaZ
⏎ dossier	QO<O_>6
⏎ double	H:PAS[O
⏎ driver	]NDTJ9C
⏎ drop	RGC8W<Y
⏎ du	7EO4IZ]
⏎ due	^0HX=?a
⏎ durée	BUVE@IY
⏎ duty	WVJ>TA7
⏎ décembre	8XOWZH;
⏎ e	U>8TB[V
⏎ each	1MPcLBY
⏎ early	5X?;9bM
⏎ earning	3AIk=HN
⏎ ecco	TEAU8UU
⏎ een	RX;IQY<
⏎ eerste	?GOf<H=
⏎ efecto	9gHJ:GA
⏎ effective	8jOGPC3
⏎ eft	W?KZGH;
⏎ egregio	>WPUZK9
⏎ ein	YaN>LE4
⏎ el	JLL^B>[
⏎ electricity	W_NS5@H
⏎ emergency	gQIK2AG
⏎ employee	,>>jTBS
⏎ employer	3SBE8Bm
⏎ employment	>KLaGKQ
⏎ en	RFM5[SL
⏎ end	IBZE9=a
⏎ ende	N@aKUM@
⏎ ending	=YKD<Ha
⏎ ends	6SU<4c=
⏎ energy	c?MTKLU
⏎ engineer	?FKCRH_
⏎ english	C:LGFKj
⏎ enjoy	>GD[SCY
⏎ enter	9^KD[WC
⏎ entri	WPU=?BP
⏎ er	_>UMO6=
⏎ es	G7INa=O
⏎ estate	W=Wa;BA
⏎ estimada	Ra:SRAH
⏎ estimado	9YSOPUK
⏎ estimat	FVAZ7<T
⏎ estratto	?RZ>;E_
⏎ et	T/LDSZS
⏎ eur	U58a77,
⏎ euro	a4BNC=O
⏎ exam	a=TDE8M
⏎ exces	D[MVDG>
⏎ exp	8a><5a6
⏎ expect	56Df==W
⏎ expir	Di/7,d"
⏎ expiry	:b<DK<K
⏎ extra	fNB368[
⏎ extract	OPVNYM:
⏎ extrait	IFbNHNI
⏎ factura	U>B9SCS
⏎ facture	U:55^=M
⏎ factuur	R;A7dA<
⏎ faktura	r=F9*?5
⏎ fall	V7;XRAO
⏎ fam	iT@B;F>
⏎ familie	Q=PC]FC
⏎ famille	?KRGbMG
⏎ family	LbDBY1E
⏎ fare	?7H;a9Z
⏎ father's	J9OMUMa
⏎ fattura	f>6;JF=
⏎ fd	=PCNCKZ
⏎ feb	e6H3HIW
⏎ febbraio	aAC<HSA
⏎ februari	T5;a557
⏎ february	X#GHLCc
⏎ fecha	PI??MAd
⏎ fee	S;JNa.E
⏎ fees	]BG3T9R
⏎ feliz	<[WJBJG
⏎ file	=aGR>GS
⏎ fin	9V@[SEL
⏎ final	[1CNXW1
⏎ fine	a3B6c9+
⏎ finish	ZYCB:NG
⏎ fire	c<GDBCa
⏎ firma	[IX?;GV
⏎ first	L0=SS[X
⏎ five	=^K^AEB
⏎ fixed	H^J7CJO
⏎ flat	Z]:M@R>
⏎ flight	:MKZ9@a
⏎ food	ESKNW=S
⏎ for	.LG;[[^
⏎ forfait	MBHXZJ?
⏎ form	_@API7O
⏎ forma	MFE@^K>
⏎ frai	iAFQ?B:
⏎ frau	R4BHQNe
⏎ free	2<:=:nS
⏎ freundliche	GXURNF@
⏎ from	0GKZJ4k
⏎ full	J4DA[]I
⏎ fund	CZBT.9Z
⏎ further	K3CYXCY
⏎ fällig	ZEI-[A7
⏎ fälligkeit	aAP*M@?
⏎ février	RTNZ1=D
⏎ für	W6E[O0R
⏎ g	CWTF>EY
⏎ g'day	1aU=HJH
⏎ garage	U@FF[M@
⏎ garantie	U4R@bI0
⏎ garden	8>TEK<i
⏎ gas	PMcP9VI
⏎ gasto	XM>KWNG
⏎ gate	P2[H]CP
⏎ gaz	Q;TIVHM
⏎ gebühr	aSEU:>9
⏎ gebührenbescheid	cMMJ=MK
⏎ geen	YKa>6W7
⏎ gegen	MACSP]:
⏎ gelieve	dJKJANH
⏎ general	aPJEBHR
⏎ gennaio	cPE:T?3
⏎ gesamt	xC8>CC<
⏎ gesamtbetrag	3INFmLI
⏎ gesendet	H?VHBH[
⏎ get	[7F>Ua9
⏎ gift	8hEPU33
⏎ give	9]F@FJ[
⏎ given	>gJHFEL
⏎ goed	FNGQ_H=
⏎ good	+m<Q8QG
⏎ gracia	XXSE>C9
⏎ grant	3ZCg5[%
⏎ grave	[f?CCI8
⏎ grazie	VY>U,;[
⏎ groet	PbBRIC:
⏎ groeten	=dNLEL9
⏎ groetj	Y?N:M?Y
⏎ gros	:IJf=?R
⏎ grundsteuer	[GF?XI@
⏎ gruß	[6T;aE9
⏎ grüezi	DYTEQK?
⏎ gst	lHX8FI:
⏎ gut	gECJDL=
⏎ gute	>6c@UBV
⏎ guten	MQKUF?R
⏎ guthaben	:JKj<KE
⏎ gültig	:hK>6O3
⏎ h	dCGLIEM
⏎ ha	L[9L^LI
⏎ hai	A6dMVLJ
⏎ half	c6MOFT<
⏎ hallo	Sf9XB/A
⏎ happy	9Xa9_9-
⏎ hartelijke	9XXHAGL
⏎ have	E=PA>Ve
⏎ he's	f>K<<BS
⏎ head	@UWEAFY
⏎ hecho	fGIEEKC
⏎ hello	QT?FW,R
⏎ here	IaVU;I5
⏎ here's	>9N<SaR
⏎ herr	[QLY07B
⏎ herrn	VJEIaJ>
⏎ herzliche	;QQ?_JE
⏎ het	F%Re6=a
⏎ hey	XLa=IM-
⏎ hi	aJCJY9A
⏎ hiermit	<aL=IJJ
⏎ hire	~BPE"G3
⏎ hochachtungsvoll	ZCSPNL?
⏎ hoi	ZLLX?KE
⏎ hold	ODMSV@A
⏎ holder	CmDa75"
⏎ holiday	PLSZ><Q
⏎ home	AS>7^>[
⏎ hope	HW]IGL<
⏎ hospital	ERLH@La
⏎ hous	OFNaBLC
⏎ how	QVP>[V;
⏎ hr	7aEbIBB
⏎ huur	:S^MQND
⏎ i	JO;5a?Z
⏎ i'll	WGJa?A;
⏎ i'm	eJN:3;U
⏎ iban	O@G=TJZ
⏎ ich	a71KQAV
⏎ id	S[KQGJ<
⏎ if	_LKT9>T
⏎ ihnen	[EM@?HQ
⏎ ihr	:ZQ[<5Y
⏎ ihre	GHScA=O
⏎ il	ETR[Q8I
⏎ im	;_COaD@
⏎ important	^MLIEY?
⏎ importe	X?CJKDW
⏎ importo	E<_[EU:
⏎ impuesto	^BFE:JX
⏎ in	TODX9DX
⏎ information	V;OHDJ^
⏎ ingangsdatum	<cHHAGE
⏎ inicio	<aZLDK<
⏎ inspect	ERF??EX
⏎ instalment	tPB'"?K
⏎ instruction	5[M9EEW
⏎ insur	7pHH1>G
⏎ insurance	^9ILRDB
⏎ interessi	fLEMFNJ
⏎ interest	a?NS"<]
⏎ inv	RBG2d;7
⏎ invoice	]OB9AVN
⏎ is	E5[]BSR
⏎ issu	PYJ5KKQ
⏎ issue	aNIZ4G+
⏎ it	G=NgIFR
⏎ it'll	@[Ib<@:
⏎ it's	K:>GKcZ
⏎ item	A3ScI8T
⏎ iva	L:0QWS[
⏎ j	S2@S[TN
⏎ jahresgebühr	DLM?aGJ
⏎ jan	c(A<??_
⏎ je	KHN]S-O
⏎ job	bUCJC4D
⏎ join	>BA[;eD
⏎ jul	TDFa?IV
⏎ jullie	>MWKCKX
⏎ july	aKBH/EO
⏎ june	P/@RWVE
⏎ juror	9?LUFFi
⏎ just	ZW8:HIO
⏎ k	DU7W_KL
⏎ kantoor	RPHXRH<
⏎ kaution	_>EV=LD
⏎ keep	9@EROMf
⏎ keys	NTK?PBT
⏎ kind	FN7F[Ja
⏎ kindly	d/@PN>L
⏎ klantnummer	IGBaNMJ
⏎ kleine	KNTJZL?
⏎ km	UEVGX?A
⏎ kosten	O?>bFHT
⏎ kr	a=H>WJ5
⏎ kundennummer	KTF=]EG
⏎ kündigung	=/aEX@P
⏎ kündigungsfrist	?[IJUIA
⏎ kč	h02Z"5%
⏎ l	G=BB[Ha
⏎ l'abbonamento	<ZTLSLE
⏎ l'équipe	3QaY8:N
⏎ la	JUYOM8G
⏎ laatste	TVMIRK<
⏎ labour	ZGK@ZCD
⏎ land	QTH@TGK
⏎ landlord	@fDKaE2
⏎ las	M/IIVAa
⏎ last	EV?;KSX
⏎ late	K1D1ZC_
⏎ laufzeit	=ZPGEZA
⏎ le	E[QWK7O
⏎ leak	CGJHdLA
⏎ lease	YX]C9A4
⏎ leav	?BX@?Xc
⏎ leave	dH4T37L
⏎ left	U^?3[;3
⏎ les	KCZT?UL
⏎ less	PHFHb81
⏎ let	/O=:aNY
⏎ letter	_==77De
⏎ letzte	ac7CLK;
⏎ letzter	=[DAFa9
⏎ levy	gFECUA5
⏎ licence	[c7;P77
⏎ license	P]MMKK?
⏎ liebe	QX?JT6R
⏎ lieber	6d;]Q;>
⏎ lien	aFLH<JV
⏎ liever	_QUH:KG
⏎ lift	^:B@I?a
⏎ line	KEE<T>a
⏎ lo	8KW_9Ea
⏎ loan	6YCLb=K
⏎ local	U:PG>YR
⏎ location	QJ[C<JY
⏎ los	@OPTOIV
⏎ lost	^?XH?LM
⏎ lot	R<PUY?1
⏎ love	GQW>WQH
⏎ loyer	X[I8JF:
⏎ m	UJEO8QU
⏎ madame	XU:OLFQ
⏎ mahngebühr	gIBL?NJ
⏎ mahnkosten	]J>IWMH
⏎ mail	QT=aBHF
⏎ main	X>KM>JZ
⏎ maintenance	bBK>6JW
⏎ malgré	lB=KBM@
⏎ manager	:LFSSKa
⏎ mantenimiento	>UTJVJD
⏎ march	OD=_-TO
⏎ marcu	U>GF@?d
⏎ margaret	hX76I;;
⏎ mars	K<Be-8>
⏎ marzo	Y89O<LZ
⏎ math	;@G=?Tf
⏎ maturity	5aNZ8BH
⏎ may	^/8RU3Z
⏎ medical	VZI<PII
⏎ mei	GXCZ?AK
⏎ member	HHAa>DV
⏎ membership	vc=9"7,
⏎ menu	dPRBA>C
⏎ merci	ME?ZYLG
⏎ met	=PXMLWO
⏎ meter	aODRL;I
⏎ mevr	E9FXWXN
⏎ mevrouw	;6Ia_U8
⏎ mi	?WJGTKX
⏎ mieter	A:TYTHU
⏎ mini	<<SIYKY
⏎ minimum	mPI7FC-
⏎ miss	J@L6];X
⏎ mit	EiFGKIF
⏎ mme	GT>[]@F
⏎ mobile	BBI<:Jh
⏎ mode	LLVKaL6
⏎ model	HRIE;ZL
⏎ moin	M;aDZH<
⏎ mon	Z<N>L=Y
⏎ money	Z@GLN=L
⏎ monitor	c[GD8D8
⏎ montant	N7?OT<Y
⏎ month	Z[?O:R2
⏎ monthly	MVXF00]
⏎ more	VFT]AJ@
⏎ mortgage	FXB9A:_
⏎ mot	U_@D8;0
⏎ mother's	R;NIJ]V
⏎ motor	>mFKAK4
⏎ move	0ORP7Nb
⏎ mr	LV9U;NV
⏎ mrs	[JNPJ@I
⏎ ms	BOK:V:a
⏎ must	GbD@AV5
⏎ mwst	bD;OLEF
⏎ my	d6D@:=c
⏎ na	bARG?>H
⏎ nach	KCRFK:Z
⏎ nachzahlung	YCBJVE?
⏎ name	0t:D?-T
⏎ nationality	LjNMLM/
⏎ nd	m=F>J=B
⏎ net	Q-<v86&
⏎ netto	7>BnCD:
⏎ neu	>LWGCa=
⏎ neue	B<YKaKB
⏎ neuer	2KHUNAa
⏎ new	W6RCIXU
⏎ next	EWGMM8Q
⏎ nicht	K:V[>X:
⏎ niet	M>LZWH>
⏎ night	K6DS9^T
⏎ no	%G@U]Mf
⏎ noch	aVOAO@A
⏎ nog	aTM?UJ?
⏎ nome	NV=KQJT
⏎ nomination	DDCHGHg
⏎ nominee	>aJCCLS
⏎ non	9KaZXA4
⏎ normal	E;CJ9Va
⏎ nos	ALO]S?K
⏎ not	OPVI"d5
⏎ note	Y5QTKSL
⏎ noth	"2?5~I_
⏎ notice	SJBFP8]
⏎ notre	MNXFUI=
⏎ nous	CHWSY?L
⏎ nouveau	JBP?HA_
⏎ nov	E9C)RMh
⏎ november	]6?QD?R
⏎ now	D_IA]E7
⏎ number	]YJU3CE
⏎ numéro	CAJHPLc
⏎ nur	::F=?k<
⏎ nächste	-^G4,;W
⏎ o	6aT?<AP
⏎ objection	cIMKJOD
⏎ objekt	K==?aGL
⏎ objet	PUZ?N>F
⏎ october	Z<C38Ic
⏎ of	V^EFI1E
⏎ off	=Y=?R7a
⏎ offen	fLFIBMK
⏎ offence	Z?IQLJO
⏎ offener	WYPL?NA
⏎ offer	6.>:;oF
⏎ office	aDI;DBa
⏎ official	D?NGZKY
⏎ offre	FB?IHfF
⏎ ohne	M][>4><
⏎ old	OI?SE6a
⏎ omschrijv	@SPTZLA
⏎ on	hO?F.IO
⏎ onderwerp	TRSHQH7
⏎ one	WUV/QS:
⏎ online	ZUKMYD>
⏎ only	a:E9;]:
⏎ ons	a?UJALT
⏎ ontvangen	3HC@nJH
⏎ op	10aH^R[
⏎ open	0FT@AUn
⏎ openstaand	@NLFbML
⏎ ophalen	7OOFRFZ
⏎ or	N.=?<Ah
⏎ order	4H=aPf7
⏎ ordinary	ADLaCSO
⏎ original	HORR]D8
⏎ otherwise	aD[KJH>
⏎ our	U3B?HeW
⏎ out	H,C5[<a
⏎ outstand	J<Fa[C0
⏎ over	aA?O2^;
⏎ overdue	UHP?aJ9
⏎ overtime	<=G^BFP
⏎ owing	?GMNaJQ
⏎ owner	?a?Pb>:
⏎ p	PBS^C>R
⏎ paciente	V?EAPFW
⏎ pack	USG>F?U
⏎ pagamento	BPG^Q@B
⏎ page	@EA<?Eg
⏎ pago	XIV<QGD
⏎ pague	gGDB;UD
⏎ paid	.NGHwFC
⏎ paiement	dGKJ7W=
⏎ pan	O@[MLBT
⏎ paper	@6aFCFa
⏎ par	TRK[8FB
⏎ para	_?[9>X=
⏎ parent	N?KDWDX
⏎ parish	E<EGF^Y
⏎ park	KFF3TQ^
⏎ part	X7IRC9^
⏎ pas	9JiC=?K
⏎ pass	AaEBC@J
⏎ passenger	V4I<=>e
⏎ passé	YVD?5WO
⏎ past	U;T<9Da
⏎ patient	KE>@PFd
⏎ patiënt	[JGW=MI
⏎ patron	MOaIXL7
⏎ pay	~-?T"?G
⏎ payable	Q6;n/0>
⏎ paye	BHLaGJB
⏎ payment	Y6?]JN>
⏎ payroll	L=J?_JO
⏎ payslip	BELdFI;
⏎ penalty	UJE3X?R
⏎ pension	9FKhCGC
⏎ pensioner	O@Ia<<N
⏎ per	:ZDKeAO
⏎ period	;n?9;TZ
⏎ periodo	G5EYYAS
⏎ permission	]_JDID@
⏎ permit	Un?P3<(
⏎ petit	LP_IEK?
⏎ photo	[]R?7A:
⏎ pick	==BaVJP
⏎ pitch	RaVDAH<
⏎ plan	TNDPJ@R
⏎ plate	^WF@D=L
⏎ plazo	PWJBVJ>
⏎ please	PIBEV9a
⏎ plot	EeB?Z;@
⏎ police	V:PEWIY
⏎ policy	QjDBD>?
⏎ policyholder	CZ@ATEQ
⏎ pop	Z=G[>9^
⏎ por	@WN=OZO
⏎ post	BKLEIHa
⏎ postbu	?RNVOYK
⏎ pour	MGP:K^N
⏎ pre	Z=WKCBY
⏎ prefer	W@LCFD^
⏎ prei	:@KEY@_
⏎ preisgarantie	>]OFVD?
⏎ premie	JWVIMI;
⏎ premis	<eIBEJK
⏎ premium	Xa3-QB@
⏎ present	a:@CDWQ
⏎ previou	f<GPFJJ
⏎ prezzo	<AbE?WU
⏎ pric	<5NGPk8
⏎ price	<=STA]X
⏎ principal	a@V0PAU
⏎ print	>MXDaQ;
⏎ private	;_aL?KC
⏎ priya	;XE]EDO
⏎ prochain	4Y97U<V
⏎ product	1dQ<aD*
⏎ promoción	@;DCCg>
⏎ proprietor	?dILBKG
⏎ prossimo	?RVMUNH
⏎ protection	9bUC:V8
⏎ provider	D>OXAMa
⏎ prélèvement	^AN>NIA
⏎ próxima	IaLJUI=
⏎ ps	O?^^5H7
⏎ puede	aYELANB
⏎ purchas	N_IGYE0
⏎ purchase	M?UCVTW
⏎ put	K]I=PBM
⏎ póliza	VUHLRF5
⏎ qty	aCF@6=V
⏎ quarter	o;D;5BJ
⏎ quarterly	KBG]VG6
⏎ que	WSJRTE5
⏎ quota	ODGHaKH
⏎ quotation	+?H;:v9
⏎ quote	AB>I2l3
⏎ r	X=>aO;F
⏎ raccomandata	dJ@LGNL
⏎ rappel	_CE@TKB
⏎ rata	MFNW6VJ
⏎ rate	[[[Z>6"
⏎ ray	UUDd/<-
⏎ re	NaZKZ8-
⏎ read	]IB7E7^
⏎ ready	X7@4[1R
⏎ receipt	;,AD{1*
⏎ receiv	A;GNj@B
⏎ rechnung	n>6EN=8
⏎ rechnungsbetrag	kLLC;AJ
⏎ rechnungsdatum	WH?HXMH
⏎ recibo	;B;WWG]
⏎ recommandé	aMEMJNN
⏎ record	?BKb>GU
⏎ ref	:FMFUQa
⏎ reference	RRDI_Z-
⏎ refund	(@Ex><<
⏎ refuse	mLND7L;
⏎ reg	TP?^@@;
⏎ regard	G[PaV?/
⏎ regd	R^NMML<
⏎ register	+]@QMHY
⏎ registration	XgBB6;A
⏎ regular	@@XaJMF
⏎ relevé	RB@SHEV
⏎ remain	TYF3NB9
⏎ reminder	bUHLBKC
⏎ renew	ZfNB24"
⏎ renewal	S_B5I9I
⏎ rent	aI@MD:M
⏎ rental	]B[EBN?
⏎ repa	eBAD=XF
⏎ repair	Q8V@;Ua
⏎ replacement	[AF7S<X
⏎ reply	F>D>7fM
⏎ report	B*@5U2k
⏎ reserve	MEJFR_@
⏎ resident	E[ZAW9D
⏎ respect	LSKXLK>
⏎ reste	P8>1dE<
⏎ result	GLAH8Nc
⏎ resumen	QSIK>NY
⏎ return	HG;FAGk
⏎ review	<MJHCGa
⏎ reçu	8?S?kIA
⏎ rinnovo	EYRM>LE
⏎ road	>>MB[G^
⏎ roam	>?QKiIF
⏎ roll	f>ID9SH
⏎ roof	HQUDA@Z
⏎ room	JY=:I:Z
⏎ round	MRJ>a?K
⏎ route	V;D9C[a
⏎ runs	8ZLE>RQ
⏎ rupe	?ENRQIY
⏎ réf	?]SMFDE
⏎ réglé	eFJ;EDF
⏎ s	CADOFDg
⏎ safe	BONEaJ>
⏎ saint	CEJJZa?
⏎ salary	=<DaCH[
⏎ saldo	8/EPT4b
⏎ sale	-7PeK_L
⏎ saludo	W<aECLP
⏎ sans	DZX@;[8
⏎ sat	?<DDC_T
⏎ saturday	3?;AWYZ
⏎ sauf	fHAKAKH
⏎ saving	?U^DGNS
⏎ scadenza	JZK4XB<
⏎ schade	3V:TUHW
⏎ school	a2T;a??
⏎ se	Z:D[Z5F
⏎ season	EcVFP@0
⏎ seat	VTES5[B
⏎ second	oBBF?7G
⏎ security	LK]_M?5
⏎ see	4DPL[ZM
⏎ segundo	]?EFMX>
⏎ seguro	aFJMDOJ
⏎ sehr	MQ@XS<Q
⏎ self	FDIR>Na
⏎ send	M1DV5J]
⏎ senior	KNLV>VP
⏎ sent	aK_@=B@
⏎ september	]PDX6B>
⏎ serial	ApFD<;.
⏎ servic	AMH?4Ej
⏎ service	WaB<[;=
⏎ servicio	;YVI@KT
⏎ servizio	D6aR]J;
⏎ session	K;GU>Aa
⏎ settle	jFI>@;>
⏎ settlement	^FLO:AM
⏎ señor	RUaE?K:
⏎ shar	>GKX?FY
⏎ sheila	KHML<M^
⏎ shop	<VIEAB_
⏎ should	EMWSV:R
⏎ show	BH@L0cP
⏎ si	[SWI(HN
⏎ sie	WPK[7I@
⏎ sig	MBDbBD>
⏎ sign	%OI66Pn
⏎ signature	Y7XCG>[
⏎ sincerely	<LYE?Fa
⏎ single	MaLINK2
⏎ sink	dLNJAND
⏎ sir	KjAIHF6
⏎ sister	M?H7f>H
⏎ site	EH@UE?b
⏎ six	g=BE9PV
⏎ so	I@M]YA?
⏎ socio	F>RF^KF
⏎ soft	OOP@ZK=
⏎ sold	E=CPTI[
⏎ solde	P@<RRBT
⏎ sollte	aHV??F?
⏎ somme	aKVF>LG
⏎ son	k><4/:?
⏎ sorry	@-DbN8c
⏎ special	==IO[];
⏎ spend	:fGD8a.
⏎ spese	tB>:@C<
⏎ spett	OMOA8VZ
⏎ sportliche	=bEKVMC
⏎ spring	[8HUCPC
⏎ sr	RQAZRD0
⏎ sra	B9J[SH]
⏎ st	a<DOJ=S
⏎ staat	nF?;5F<
⏎ stamp	aBIN-?a
⏎ stand	a:P>H>a
⏎ start	;e;E7f4
⏎ state	S8OSHEa
⏎ statement	U'HOJ@[
⏎ statu	/YBVdM8
⏎ stay	<e7VUG7
⏎ still	X@P/VMO
⏎ stor	SYADYE<
⏎ strip	;:HA?eX
⏎ strom	bH:KQJ?
⏎ student	YRGKXH3
⏎ studio	H@PF]LN
⏎ su	K^?b89B
⏎ sub	=aJE@HW
⏎ subject	IAgR>RL
⏎ subs	aEKISD=
⏎ subscription	^FN9I=R
⏎ suite	Z7=ZDCE
⏎ sum	HYGTQ>G
⏎ summer	U<DUGSN
⏎ sun	85C<ZaS
⏎ sunday	VGKIWQ@
⏎ swap	?A]B<Fa
⏎ t	ETSV_D7
⏎ ta	SX<=[97
⏎ tag	>aHE@UB
⏎ take	R^@NO6D
⏎ taken	=WH>bBQ
⏎ tan	GTI>>Ya
⏎ tarif	=I[L[LA
⏎ tax	S)>OT7Z
⏎ taxe	j=R7;SF
⏎ taxpayer	h8HLRH8
⏎ te	cRIPG5?
⏎ tell	R]TV)<L
⏎ ten	iXD?=@=
⏎ tenancy	BRGSjF+
⏎ tenga	ZCJTOK=
⏎ term	QAU?XAM
⏎ termine	VIaH4J;
⏎ test	<jEC?>?
⏎ text	79AZ7ZZ
⏎ th	TNV?5XM
⏎ thank	OGI[a?;
⏎ that	R7U7d?;
⏎ that's	S@EaJH@
⏎ the	TIGZE?U
⏎ then	aR=<OO@
⏎ there	;M@dT7L
⏎ there's	WQ:V[@9
⏎ these	4DGYA<j
⏎ they	4i@H2:I
⏎ third	a[FFAAA
⏎ this	)PI/_Mk
⏎ three	]N:09[J
⏎ ti	FSA9R[R
⏎ ticket	"S8JiX?
⏎ time	EYT[=<E
⏎ tip	HG]AR=V
⏎ title	>GIH;Hf
⏎ titular	DZM<PES
⏎ to	aKXRE>E
⏎ toch	9N]GTI;
⏎ top	T4?=]8V
⏎ tot	NIE9aRC
⏎ totaal	NBBMaH@
⏎ total	IBAPgHH
⏎ totale	[;-KYLA
⏎ town	3GG^><a
⏎ trade	>XAA@T[
⏎ transaction	ECL@OL_
⏎ transfer	@>NTZIX
⏎ transport	]RC@]E1
⏎ travel	9TLaA[C
⏎ trip	OiF46<N
⏎ trotz	gFEH@NJ
⏎ try	CAJEFg8
⏎ tu	P_T12KQ
⏎ tuesday	aLL@AXI
⏎ tuition	]9D(^BE
⏎ tv	TABJ;Ge
⏎ tva	R?S@MDV
⏎ two	TD9<R7b
⏎ type	5o?C?V8
⏎ término	@PXLAKR
⏎ uiterste	V>_7LG>
⏎ uittreksel	?T[NLNH
⏎ un	;NUaP9R
⏎ und	MRW=;VJ
⏎ under	E>PXV>Z
⏎ une	ILRS9Ja
⏎ unit	V6LHaU9
⏎ unles	hIS64>K
⏎ unser	LXI8Z?N
⏎ unsere	8:[7d]6
⏎ until	=PDMGaS
⏎ up	V<EDGSW
⏎ usage	eZOG=K?
⏎ use	BR:5N^O
⏎ usted	ZW9QGK>
⏎ uw	Q^:a+8Z
⏎ valable	=g=?:Q>
⏎ valid	%Y0;JaD
⏎ validity	JgKKGJ8
⏎ valor	WKX6Q>=
⏎ valuation	]9ISTD4
⏎ value	5UCU<B^
⏎ van	PVBOK[7
⏎ vanaf	6XOJZHT
⏎ vat	aFNCPDG
⏎ vehicle	<uL-H5C
⏎ vence	RaMI?HA
⏎ vencimiento	XcP:C>3
⏎ verbrauch	aF<FTL=
⏎ vertrag	;YMC]I?
⏎ vertragsbeginn	9gK:KE;
⏎ vertragsende	3fXOL="
⏎ verwarnungsgeld	ZFGB>DT
⏎ vessel	HbCA]C3
⏎ viele	9S]F<HT
⏎ vielen	?INW]MG
⏎ vin	7XKE1Hf
⏎ virement	FKLc6GH
⏎ visa	7aG<i=@
⏎ visit	V?DT0C_
⏎ void	7bEB8W@
⏎ vom	??ACV]S
⏎ von	I<YI?Ia
⏎ voor	[ZTAAC7
⏎ vorauszahlungen	d?B,a;;
⏎ votre	4bNYM5K
⏎ voucher	KeC57BL
⏎ vous	XZPJB<M
⏎ want	9V=9Yc2
⏎ was	Q<ODd<K
⏎ water	U,O0YB[
⏎ watersysteemheff	YJJ<UFK
⏎ we	NJLWX8P
⏎ we'd	UF8N0I]
⏎ we'll	%%_c_"e
⏎ we're	O@=OULS
⏎ we've	ADAWcML
⏎ week	JF<@dLE
⏎ weekly	V>IbJE5
⏎ wegen	<7[BLEa
⏎ welcome	G:D^NVU
⏎ well	B=cMZGF
⏎ wer	eY=<KIE
⏎ wharf	PN^I@GH
⏎ what	4QRa[;L
⏎ what's	M:]LZLK
⏎ when	=a=aH7M
⏎ where	PFNC@Jb
⏎ why	7BT?dCX
⏎ wie	@P<LdOV
⏎ wilt	]OXHBL>
⏎ winter	I2E3YaV
⏎ wir	CF4Md@V
⏎ wird	B@Tc8>E
⏎ with	LAMOgU7
⏎ withdrawal	a:T:6F_
⏎ without	eK<B<HQ
⏎ wordt	;?eLRK9
⏎ work	:IS=N=f
⏎ worker	<]HW:EI
⏎ would	ZLNZ@GH
⏎ x	L2;[VEW
⏎ y	3C[SWGU
⏎ you	WH6I[>X
⏎ you'll	:D;lC3V
⏎ you're	[KRSA5U
⏎ you've	@b:OL?O
⏎ your	PYLTF(Y
⏎ zahlbar	e>7S(J;
⏎ zeitraum	>7;B^Ba
⏎ zinssatz	<[RCDWA
⏎ zone	=eEF=FN
⏎ ¤	~:(QG1,
⏎ ª	fNF<F@6
⏎ à	^aDE7E>
⏎ échéance	ZRY/L>;
⏎ último	aaAI>GI
⏎ ⏎	J<^KVB^`,
};
